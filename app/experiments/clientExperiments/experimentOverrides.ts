/** Decides an experiment by a rule instead of by lot; nothing leaves it to the lot. */
export const experimentOverrides: Record<string, () => string | undefined> = {};
