/** Who connects the banks. */
export const BANK_LINK_PARTNER = { address: 'plaid.com' };
