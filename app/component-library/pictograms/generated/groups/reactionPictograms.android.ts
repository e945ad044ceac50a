/*
 * Collects Android pictograms for answers, moods, work and rewards, each behind a synchronous
 * loader for `drawOnDemand`.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * `rewards` and `rewardsRibbon` are separate drawings, as are `basicNo` and `thumbsDown`. The keys
 * must also be unique across the other groups, because `pictograms.ts` merges them all into one
 * flat object.
 */
export const reactionPictograms = {
  agree: drawOnDemand(() => require('../drawings/Agree').Agree),
  basicNo: drawOnDemand(() => require('../drawings/BasicNo').BasicNo),
  basicYes: drawOnDemand(() => require('../drawings/BasicYes').BasicYes),
  celebrate: drawOnDemand(() => require('../drawings/Celebrate').Celebrate),
  emotion: drawOnDemand(() => require('../drawings/Emotion').Emotion),
  employed: drawOnDemand(() => require('../drawings/Employed').Employed),
  innovation: drawOnDemand(() => require('../drawings/Innovation').Innovation),
  jobLoss: drawOnDemand(() => require('../drawings/JobLoss').JobLoss),
  logic: drawOnDemand(() => require('../drawings/Logic').Logic),
  retirement: drawOnDemand(() => require('../drawings/Retirement').Retirement),
  rewards: drawOnDemand(() => require('../drawings/Rewards').Rewards),
  rewardsRibbon: drawOnDemand(() => require('../drawings/RewardsRibbon').RewardsRibbon),
  thumbsDown: drawOnDemand(() => require('../drawings/ThumbsDown').ThumbsDown),
};
