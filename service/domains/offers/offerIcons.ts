/** By file name, the pictogram that each shows. `scripts/media/offerIcons.mjs` draws them. */
export const OFFER_ICONS = {
  'clean-energy': 'energyGreen',
  'lower-bills': 'lowerBills',
  'interest-card': 'cardApplication',
  'cashback-card': 'cashBackPurchases',
  'student-loans': 'studentLoanPayment',
  'car-insurance': 'car',
  outage: 'generator',
  'car-refinance': 'refi',
};

export const OFFER_ICONS_PATH = '/static/images/offers/icons';
