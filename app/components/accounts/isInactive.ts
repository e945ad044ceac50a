const INACTIVE = ['unsupported', 'deprecated', 'migrated'];

/** Returns whether a bank connection will never deliver data again. */
export const isInactive = (status: string): boolean => INACTIVE.includes(status);
