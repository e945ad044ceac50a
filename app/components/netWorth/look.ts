/**
 * Holds the sizes and color tokens that the net worth components share.
 */
export const ICON_SIZE = 36;
export const EMOJI_SIZE = 22;

export const VELMOR_ASSET_COLOR = 'qz-color-data-primary-areafill';
export const VELMOR_DEBT_COLOR = 'qz-color-data-primary-areafill';
export const VELMOR_NET_WORTH_COLOR = 'qz-color-data-primary-areafill';
