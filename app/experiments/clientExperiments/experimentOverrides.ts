/**
 * Functions that choose an experiment's variant by a rule. If one returns undefined, the variant is
 * random.
 */
export const experimentOverrides: Record<string, () => string | undefined> = {};
