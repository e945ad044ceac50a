/**
 * The style of texts and icons in the system bars. "dark" means dark icons, for a light background.
 */
export const colorsStatusBarLight = {
  'qz-utility-statusBar-alwaysDark': 'dark',
  'qz-utility-statusBar-alwaysLight': 'light',
  'qz-utility-statusBar-default': 'dark',
} as const;
