/**
 * Maps each variant of the search field to its color tokens, outline and spinner variant. Both
 * variants share the caret colors, and `HeaderSearchInput` picks an entry by name.
 */
const caret = {
  selectionColorAndroid: 'qz-component-input-cursor-android',
  selectionColoriOS: 'qz-component-input-cursor-ios',
  cursorColor: 'qz-component-input-cursor-ios',
} as const;

/**
 * The keys form the type of the `variant` prop. An `outline` of null adds no props when it is
 * spread into the row.
 */
export const searchInputConfig = {
  white: {
    ...caret,
    backgroundColor: 'qz-component-input-fill-default',
    // Makes the field visible on pages with nearly the same color.
    outline: { borderWidth: 1, borderColor: 'qz-color-icon-placeholder' },
    iconBackground: 'qz-color-fill-iconContainer',
    iconColor: 'qz-color-icon-default',
    placeholderTextColor: 'qz-color-text-placeholder',
    inputTextColor: 'qz-color-text-default',
    spinnerVariant: 'primary',
  },
  clear: {
    ...caret,
    backgroundColor: 'qz-component-headerSearchInput-fill-clear',
    outline: null,
    iconBackground: 'qz-component-headerSearchInput-fill-clear-iconContainer',
    iconColor: 'qz-color-icon-alwaysLight',
    placeholderTextColor: 'qz-color-text-alwaysLight-subtle',
    inputTextColor: 'qz-color-text-alwaysLight',
    spinnerVariant: 'primaryOnDark',
  },
} as const;
