const INACTIVE = ['unsupported', 'deprecated', 'migrated'];

/** Nothing will arrive through this connection any more: its bank is shown in grey. */
export const isInactive = (status: string): boolean => INACTIVE.includes(status);
