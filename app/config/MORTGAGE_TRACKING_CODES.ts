/** Codes by loan purpose. They tell the mortgage service that an applicant comes from this app. */
export const MORTGAGE_TRACKING_CODES = { refinance: 'VMA_refinance', cashOut: 'VMA_cashout' };
