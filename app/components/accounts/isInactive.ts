const INACTIVE = ['unsupported', 'deprecated', 'migrated'];

/**
 * Returns whether a bank connection will never deliver data again. The bank's logo is then gray.
 */
export const isInactive = (status: string): boolean => INACTIVE.includes(status);
