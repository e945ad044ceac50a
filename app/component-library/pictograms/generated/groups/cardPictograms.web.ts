/*
 * Maps the names of card and purchase pictograms to drawings in browsers, with one dynamic
 * `import` for each drawing.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The literal paths let the bundler find each drawing at build time and split it from the main
 * code. Unlike `require`, `import` is typed, so a misspelled export name is a type error here. A
 * new key must be added to the Android file, too.
 */
export const cardPictograms = {
  cardAction: drawOnDemand(async () => (await import('../drawings/CardAction')).CardAction),
  cardAlert: drawOnDemand(async () => (await import('../drawings/CardAlert')).CardAlert),
  cardApplication: drawOnDemand(
    async () => (await import('../drawings/CardApplication')).CardApplication,
  ),
  cardConfirmation: drawOnDemand(
    async () => (await import('../drawings/CardConfirmation')).CardConfirmation,
  ),
  cardSecurity: drawOnDemand(async () => (await import('../drawings/CardSecurity')).CardSecurity),
  cashBackPurchases: drawOnDemand(
    async () => (await import('../drawings/CashBackPurchases')).CashBackPurchases,
  ),
  declinedPurchase: drawOnDemand(
    async () => (await import('../drawings/DeclinedPurchase')).DeclinedPurchase,
  ),
  paymentFlexibility: drawOnDemand(
    async () => (await import('../drawings/PaymentFlexibility')).PaymentFlexibility,
  ),
  reviewCardApplication: drawOnDemand(
    async () => (await import('../drawings/ReviewCardApplication')).ReviewCardApplication,
  ),
  signatureCard: drawOnDemand(
    async () => (await import('../drawings/SignatureCard')).SignatureCard,
  ),
};
