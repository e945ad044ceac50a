/*
 * Maps the same pictogram names as the Android file to drawings for browsers, where each drawing
 * is loaded with a dynamic `import`.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * Each loader resolves to the component itself, not to its module. If the download fails, the
 * promise that `drawOnDemand` receives rejects.
 */
export const actionPictograms = {
  customize: drawOnDemand(async () => (await import('../drawings/Customize')).Customize),
  distribute: drawOnDemand(async () => (await import('../drawings/Distribute')).Distribute),
  experimenting: drawOnDemand(
    async () => (await import('../drawings/Experimenting')).Experimenting,
  ),
  manageSubscriptions: drawOnDemand(
    async () => (await import('../drawings/ManageSubscriptions')).ManageSubscriptions,
  ),
  reviewApplication: drawOnDemand(
    async () => (await import('../drawings/ReviewApplication')).ReviewApplication,
  ),
  vectors: drawOnDemand(async () => (await import('../drawings/Vectors')).Vectors),
  verifyID: drawOnDemand(async () => (await import('../drawings/VerifyID')).VerifyID),
};
