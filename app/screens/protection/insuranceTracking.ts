/**
 * Returns the tracking parameters that identify the user and the FendWell page to the insurance
 * partner.
 */
export const insuranceTracking = (userId: string) => ({
  external_partner_id: userId,
  utm_content: '104',
  utm_term: 'insurance_detected',
  utm_medium: 'fendwell',
  utm_source: 'carvolin',
});
