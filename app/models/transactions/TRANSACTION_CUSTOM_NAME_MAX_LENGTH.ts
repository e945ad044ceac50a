/** The API refuses longer names. */
export const TRANSACTION_CUSTOM_NAME_MAX_LENGTH = 255;
