import { onDemand } from '~/component-library/icons/onDemand';

export const cardPictograms = {
  cardAction: onDemand(async () => (await import('../drawings/CardAction')).CardAction),
  cardAlert: onDemand(async () => (await import('../drawings/CardAlert')).CardAlert),
  cardApplication: onDemand(
    async () => (await import('../drawings/CardApplication')).CardApplication,
  ),
  cardConfirmation: onDemand(
    async () => (await import('../drawings/CardConfirmation')).CardConfirmation,
  ),
  cardSecurity: onDemand(async () => (await import('../drawings/CardSecurity')).CardSecurity),
  cashBackPurchases: onDemand(
    async () => (await import('../drawings/CashBackPurchases')).CashBackPurchases,
  ),
  declinedPurchase: onDemand(
    async () => (await import('../drawings/DeclinedPurchase')).DeclinedPurchase,
  ),
  paymentFlexibility: onDemand(
    async () => (await import('../drawings/PaymentFlexibility')).PaymentFlexibility,
  ),
  reviewCardApplication: onDemand(
    async () => (await import('../drawings/ReviewCardApplication')).ReviewCardApplication,
  ),
  signatureCard: onDemand(async () => (await import('../drawings/SignatureCard')).SignatureCard),
};
