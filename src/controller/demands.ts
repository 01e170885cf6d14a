/** Things asked for in random order: the shop's goods, the jewels, the friends' acts. */
export function checkComplete(): void {
}
