/**
 * Returns the tracking parameters that the insurance partner receives for a user from the FendWell
 * page.
 */
export const insuranceTracking = (userId: string) => ({
  external_partner_id: userId,
  utm_content: '104',
  utm_term: 'insurance_detected',
  utm_medium: 'fendwell',
  utm_source: 'carvolin',
});
