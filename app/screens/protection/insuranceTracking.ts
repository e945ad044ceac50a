/** What the insurance partner is told about a user who comes from the hub. */
export const insuranceTracking = (userId: string) => ({
  external_partner_id: userId,
  utm_content: '104',
  utm_term: 'insurance_detected',
  utm_medium: 'fendwell',
  utm_source: 'carvolin',
});
