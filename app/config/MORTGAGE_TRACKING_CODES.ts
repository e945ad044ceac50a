/** By loan purpose: how the mortgage service knows that an applicant came from the app. */
export const MORTGAGE_TRACKING_CODES = { refinance: 'VMA_refinance', cashOut: 'VMA_cashout' };
