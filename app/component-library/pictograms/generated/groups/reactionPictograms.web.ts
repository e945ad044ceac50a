/*
 * Collects the same reaction pictograms for browsers, where a loader resolves to its component
 * after the drawing's module has arrived.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * An entry added here needs a twin in the Android variant. `pictograms.ts` imports the group
 * without a platform suffix, so a name found on one platform alone would make `getPictogramByName`
 * return null on the other.
 */
export const reactionPictograms = {
  agree: drawOnDemand(async () => (await import('../drawings/Agree')).Agree),
  basicNo: drawOnDemand(async () => (await import('../drawings/BasicNo')).BasicNo),
  basicYes: drawOnDemand(async () => (await import('../drawings/BasicYes')).BasicYes),
  celebrate: drawOnDemand(async () => (await import('../drawings/Celebrate')).Celebrate),
  emotion: drawOnDemand(async () => (await import('../drawings/Emotion')).Emotion),
  employed: drawOnDemand(async () => (await import('../drawings/Employed')).Employed),
  innovation: drawOnDemand(async () => (await import('../drawings/Innovation')).Innovation),
  jobLoss: drawOnDemand(async () => (await import('../drawings/JobLoss')).JobLoss),
  logic: drawOnDemand(async () => (await import('../drawings/Logic')).Logic),
  retirement: drawOnDemand(async () => (await import('../drawings/Retirement')).Retirement),
  rewards: drawOnDemand(async () => (await import('../drawings/Rewards')).Rewards),
  rewardsRibbon: drawOnDemand(
    async () => (await import('../drawings/RewardsRibbon')).RewardsRibbon,
  ),
  thumbsDown: drawOnDemand(async () => (await import('../drawings/ThumbsDown')).ThumbsDown),
};
