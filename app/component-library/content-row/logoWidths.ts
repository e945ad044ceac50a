/** Widths of the icon or logo at the start of a row, in px. */
export const logoWidths = { medium: 36, large: 64, xlarge: 100 } as const;

export type LogoWidth = keyof typeof logoWidths;
