import { onDemand } from '~/component-library/icons/onDemand';

export const reactionPictograms = {
  agree: onDemand(() => require('../drawings/Agree').Agree),
  basicNo: onDemand(() => require('../drawings/BasicNo').BasicNo),
  basicYes: onDemand(() => require('../drawings/BasicYes').BasicYes),
  celebrate: onDemand(() => require('../drawings/Celebrate').Celebrate),
  emotion: onDemand(() => require('../drawings/Emotion').Emotion),
  employed: onDemand(() => require('../drawings/Employed').Employed),
  innovation: onDemand(() => require('../drawings/Innovation').Innovation),
  jobLoss: onDemand(() => require('../drawings/JobLoss').JobLoss),
  logic: onDemand(() => require('../drawings/Logic').Logic),
  retirement: onDemand(() => require('../drawings/Retirement').Retirement),
  rewards: onDemand(() => require('../drawings/Rewards').Rewards),
  rewardsRibbon: onDemand(() => require('../drawings/RewardsRibbon').RewardsRibbon),
  thumbsDown: onDemand(() => require('../drawings/ThumbsDown').ThumbsDown),
};
