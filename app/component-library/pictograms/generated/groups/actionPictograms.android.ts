/*
 * Maps pictogram names to drawings for Android, where `require` returns a module synchronously.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * Each `require` sits inside a function, so creating this object does not load the drawings. The
 * names must match those in the web file.
 */
export const actionPictograms = {
  customize: drawOnDemand(() => require('../drawings/Customize').Customize),
  distribute: drawOnDemand(() => require('../drawings/Distribute').Distribute),
  experimenting: drawOnDemand(() => require('../drawings/Experimenting').Experimenting),
  manageSubscriptions: drawOnDemand(
    () => require('../drawings/ManageSubscriptions').ManageSubscriptions,
  ),
  reviewApplication: drawOnDemand(() => require('../drawings/ReviewApplication').ReviewApplication),
  vectors: drawOnDemand(() => require('../drawings/Vectors').Vectors),
  verifyID: drawOnDemand(() => require('../drawings/VerifyID').VerifyID),
};
