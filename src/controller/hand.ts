/** The hand that taps where the child has to press next. */
export function pointHand(): void {
}
