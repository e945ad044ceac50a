/**
 * Lists the places where a marketing card can appear. A card belongs to a place only if its
 * `extras.placement` is exactly the same string, including case.
 */
export const PARTNERSHIP_OFFER_PLACEMENTS = [
  'Offer_Velmor',
  'Offer_Insurance',
  'Offer_Cash_Back',
  'Offer_Banking',
  'Offer_Bills',
  'Offer_Wellbeing',
  'Offer_Credit_Building',
] as const;

export const CONTENT_CARD_PLACEMENTS = [
  'Card_1',
  'Credit_score_1',
  'Credit_score_2',
  'Dashboard_1',
  'Dashboard_2',
  'Dashboard_3',
  'Dashboard_4',
  'Dashboard_5',
  'Dashboard_6',
  'Financial_Goals_1',
  'Notifications_1',
  'Notifications_2',
  'Recurring_1',
  'NetWorth_1',
  'Spending_1',
  'Transactions_1',
  ...PARTNERSHIP_OFFER_PLACEMENTS,
] as const;

/**
 * `as const` keeps the literal names, so this is a union of them and not just `string`.
 */
export type ContentCardPlacement = (typeof CONTENT_CARD_PLACEMENTS)[number];
