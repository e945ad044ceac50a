/**
 * Keys the label map and limits what a connection's source can map to.
 */
export type AppleProduct = 'appleCard' | 'appleSavings';
