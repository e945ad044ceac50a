import { enum as oneOf } from 'zod/mini';

import { createStore } from '../createStore';

export const COLOR_SCHEME_SETTINGS = ['light-mode', 'dark-mode', 'system', 'unset'] as const;

export type ColorSchemeSetting = (typeof COLOR_SCHEME_SETTINGS)[number];

export const THEME_STORE_SCHEMA_SHAPE = { colorScheme: oneOf(COLOR_SCHEME_SETTINGS) };

/** The color scheme belongs to the device, so it survives a logout. */
export const useThemeStore = createStore<{ colorScheme: ColorSchemeSetting }>(
  {
    id: 'theme',
    persistToDeviceStorage: true,
    resetOnLogout: false,
    schema: THEME_STORE_SCHEMA_SHAPE,
  },
  () => ({ colorScheme: 'unset' }),
);
