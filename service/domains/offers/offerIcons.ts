/** The pictogram for each file name. `scripts/media/offerIcons.mjs` creates the files. */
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
