import { onDemand } from '~/component-library/icons/onDemand';

export const reactionPictograms = {
  agree: onDemand(async () => (await import('../drawings/Agree')).Agree),
  basicNo: onDemand(async () => (await import('../drawings/BasicNo')).BasicNo),
  basicYes: onDemand(async () => (await import('../drawings/BasicYes')).BasicYes),
  celebrate: onDemand(async () => (await import('../drawings/Celebrate')).Celebrate),
  emotion: onDemand(async () => (await import('../drawings/Emotion')).Emotion),
  employed: onDemand(async () => (await import('../drawings/Employed')).Employed),
  innovation: onDemand(async () => (await import('../drawings/Innovation')).Innovation),
  jobLoss: onDemand(async () => (await import('../drawings/JobLoss')).JobLoss),
  logic: onDemand(async () => (await import('../drawings/Logic')).Logic),
  retirement: onDemand(async () => (await import('../drawings/Retirement')).Retirement),
  rewards: onDemand(async () => (await import('../drawings/Rewards')).Rewards),
  rewardsRibbon: onDemand(async () => (await import('../drawings/RewardsRibbon')).RewardsRibbon),
  thumbsDown: onDemand(async () => (await import('../drawings/ThumbsDown')).ThumbsDown),
};
