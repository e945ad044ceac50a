/*
 * Maps the names of card and purchase pictograms to drawings on Android, with one deferred
 * `require` for each drawing.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The paths are written out in full because the bundler resolves `require` calls at build time. A
 * path built from the key would not be found. Keep the keys equal to those in the web file.
 */
export const cardPictograms = {
  cardAction: drawOnDemand(() => require('../drawings/CardAction').CardAction),
  cardAlert: drawOnDemand(() => require('../drawings/CardAlert').CardAlert),
  cardApplication: drawOnDemand(() => require('../drawings/CardApplication').CardApplication),
  cardConfirmation: drawOnDemand(() => require('../drawings/CardConfirmation').CardConfirmation),
  cardSecurity: drawOnDemand(() => require('../drawings/CardSecurity').CardSecurity),
  cashBackPurchases: drawOnDemand(() => require('../drawings/CashBackPurchases').CashBackPurchases),
  declinedPurchase: drawOnDemand(() => require('../drawings/DeclinedPurchase').DeclinedPurchase),
  paymentFlexibility: drawOnDemand(
    () => require('../drawings/PaymentFlexibility').PaymentFlexibility,
  ),
  reviewCardApplication: drawOnDemand(
    () => require('../drawings/ReviewCardApplication').ReviewCardApplication,
  ),
  signatureCard: drawOnDemand(() => require('../drawings/SignatureCard').SignatureCard),
};
