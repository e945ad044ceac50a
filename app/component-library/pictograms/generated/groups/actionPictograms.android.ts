import { onDemand } from '~/component-library/icons/onDemand';

export const actionPictograms = {
  customize: onDemand(() => require('../drawings/Customize').Customize),
  distribute: onDemand(() => require('../drawings/Distribute').Distribute),
  experimenting: onDemand(() => require('../drawings/Experimenting').Experimenting),
  manageSubscriptions: onDemand(
    () => require('../drawings/ManageSubscriptions').ManageSubscriptions,
  ),
  reviewApplication: onDemand(() => require('../drawings/ReviewApplication').ReviewApplication),
  vectors: onDemand(() => require('../drawings/Vectors').Vectors),
  verifyID: onDemand(() => require('../drawings/VerifyID').VerifyID),
};
