/** Sizes of a row's leading slot in px. */
export const logoWidths = { medium: 36, large: 64, xlarge: 100 } as const;

export type LogoWidth = keyof typeof logoWidths;
