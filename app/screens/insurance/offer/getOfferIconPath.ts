/**
 * Maps an offer's name to the path of its icon; the lookup is case-sensitive, and a name listed
 * under two icons would get the earlier one.
 */
const OFFERS_BY_ICON = {
  'clean-energy': ['Arbor', 'ArborNoService'],
  'lower-bills': ['BillNegotiation', 'BillNegotiations', 'Haggleray'],
  'interest-card': ['CapitalOneBalanceTransfer', 'Chime'],
  'cashback-card': ['CardRatingsRewards'],
  'student-loans': ['Credible'],
  'car-insurance': ['Gabi', 'TrellisCarInsurance', 'Trellis', 'TrellisGas'],
  outage: ['Outages'],
  'car-refinance': ['MotoRefi'],
};

export function getOfferIconPath(offerName: string): string | undefined {
  // For 'Gabi' this finds 'car-insurance' and gives '/images/offers/icons/car-insurance.png'. An
  // unknown name falls back to the empty array, so `icon` is undefined.
  const [icon] =
    Object.entries(OFFERS_BY_ICON).find(([, names]) => names.includes(offerName)) ?? [];
  return icon && `/images/offers/icons/${icon}.png`;
}
