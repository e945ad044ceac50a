import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const feelingIcons = {
  dissatisfied: onDemand<DrawingProps>(() => require('../drawings/Dissatisfied').Dissatisfied),
  favorite: onDemand<DrawingProps>(() => require('../drawings/Favorite').Favorite),
  handshake: onDemand<DrawingProps>(() => require('../drawings/Handshake').Handshake),
  happy: onDemand<DrawingProps>(() => require('../drawings/Happy').Happy),
  insertEmoticon: onDemand<DrawingProps>(
    () => require('../drawings/InsertEmoticon').InsertEmoticon,
  ),
  largeStar: onDemand<DrawingProps>(() => require('../drawings/LargeStar').LargeStar),
  love: onDemand<DrawingProps>(() => require('../drawings/Love').Love),
  neutral: onDemand<DrawingProps>(() => require('../drawings/Neutral').Neutral),
  satisfiedAlt: onDemand<DrawingProps>(() => require('../drawings/SatisfiedAlt').SatisfiedAlt),
  star: onDemand<DrawingProps>(() => require('../drawings/Star').Star),
  starBorder: onDemand<DrawingProps>(() => require('../drawings/StarBorder').StarBorder),
  streakFlame: onDemand<DrawingProps>(() => require('../drawings/StreakFlame').StreakFlame),
  thumbDown: onDemand<DrawingProps>(() => require('../drawings/ThumbDown').ThumbDown),
  thumbUp: onDemand<DrawingProps>(() => require('../drawings/ThumbUp').ThumbUp),
  thumbsUpDown: onDemand<DrawingProps>(() => require('../drawings/ThumbsUpDown').ThumbsUpDown),
  trophy_experiment: onDemand<DrawingProps>(
    () => require('../drawings/TrophyExperiment').TrophyExperiment,
  ),
};
