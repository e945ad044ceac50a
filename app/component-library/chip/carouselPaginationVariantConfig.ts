/**
 * Maps each pagination variant to the color names of its active and inactive dots.
 */
export const carouselPaginationVariantConfig = {
  primary: {
    active: 'qz-color-fill-bold',
    inactive: 'qz-component-carouselPagination-fill-inactive',
  },
  primaryOnDark: {
    active: 'qz-color-fill-alwaysLight',
    inactive: 'qz-color-fill-translucent',
  },
} as const;
