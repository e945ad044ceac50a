import { onDemand } from '~/component-library/icons/onDemand';

export const cardPictograms = {
  cardAction: onDemand(() => require('../drawings/CardAction').CardAction),
  cardAlert: onDemand(() => require('../drawings/CardAlert').CardAlert),
  cardApplication: onDemand(() => require('../drawings/CardApplication').CardApplication),
  cardConfirmation: onDemand(() => require('../drawings/CardConfirmation').CardConfirmation),
  cardSecurity: onDemand(() => require('../drawings/CardSecurity').CardSecurity),
  cashBackPurchases: onDemand(() => require('../drawings/CashBackPurchases').CashBackPurchases),
  declinedPurchase: onDemand(() => require('../drawings/DeclinedPurchase').DeclinedPurchase),
  paymentFlexibility: onDemand(() => require('../drawings/PaymentFlexibility').PaymentFlexibility),
  reviewCardApplication: onDemand(
    () => require('../drawings/ReviewCardApplication').ReviewCardApplication,
  ),
  signatureCard: onDemand(() => require('../drawings/SignatureCard').SignatureCard),
};
