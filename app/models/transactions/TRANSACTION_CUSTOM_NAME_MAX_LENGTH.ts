/** The API rejects longer names. */
export const TRANSACTION_CUSTOM_NAME_MAX_LENGTH = 255;
