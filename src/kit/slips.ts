/** A clip that is sent to a label or frame that it lacks stays as it is, and a child plays on. Tests and tools want to know. */
export const slips = { report: null as ((slip: string) => void) | null };
