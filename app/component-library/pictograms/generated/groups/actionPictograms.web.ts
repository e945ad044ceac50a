import { onDemand } from '~/component-library/icons/onDemand';

export const actionPictograms = {
  customize: onDemand(async () => (await import('../drawings/Customize')).Customize),
  distribute: onDemand(async () => (await import('../drawings/Distribute')).Distribute),
  experimenting: onDemand(async () => (await import('../drawings/Experimenting')).Experimenting),
  manageSubscriptions: onDemand(
    async () => (await import('../drawings/ManageSubscriptions')).ManageSubscriptions,
  ),
  reviewApplication: onDemand(
    async () => (await import('../drawings/ReviewApplication')).ReviewApplication,
  ),
  vectors: onDemand(async () => (await import('../drawings/Vectors')).Vectors),
  verifyID: onDemand(async () => (await import('../drawings/VerifyID')).VerifyID),
};
