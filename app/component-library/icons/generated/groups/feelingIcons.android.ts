/*
 * Maps feeling and rating icon names to drawings that the Android build loads on demand. Each
 * entry hands drawOnDemand an arrow function, so building the table runs no require for a drawing.
 * A drawing's module is evaluated when its arrow first runs, and later requires of the same path
 * get the cached module.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * The type argument supplies the props type because require gives an untyped value, so a
 * misspelled export compiles and yields undefined at run time. Key and export usually differ only
 * in their first letter, but trophy_experiment reads TrophyExperiment.
 */
export const feelingIcons = {
  dissatisfied: drawOnDemand<DrawingProps>(() => require('../drawings/Dissatisfied').Dissatisfied),
  favorite: drawOnDemand<DrawingProps>(() => require('../drawings/Favorite').Favorite),
  handshake: drawOnDemand<DrawingProps>(() => require('../drawings/Handshake').Handshake),
  happy: drawOnDemand<DrawingProps>(() => require('../drawings/Happy').Happy),
  insertEmoticon: drawOnDemand<DrawingProps>(
    () => require('../drawings/InsertEmoticon').InsertEmoticon,
  ),
  largeStar: drawOnDemand<DrawingProps>(() => require('../drawings/LargeStar').LargeStar),
  love: drawOnDemand<DrawingProps>(() => require('../drawings/Love').Love),
  neutral: drawOnDemand<DrawingProps>(() => require('../drawings/Neutral').Neutral),
  satisfiedAlt: drawOnDemand<DrawingProps>(() => require('../drawings/SatisfiedAlt').SatisfiedAlt),
  star: drawOnDemand<DrawingProps>(() => require('../drawings/Star').Star),
  starBorder: drawOnDemand<DrawingProps>(() => require('../drawings/StarBorder').StarBorder),
  streakFlame: drawOnDemand<DrawingProps>(() => require('../drawings/StreakFlame').StreakFlame),
  thumbDown: drawOnDemand<DrawingProps>(() => require('../drawings/ThumbDown').ThumbDown),
  thumbUp: drawOnDemand<DrawingProps>(() => require('../drawings/ThumbUp').ThumbUp),
  thumbsUpDown: drawOnDemand<DrawingProps>(() => require('../drawings/ThumbsUpDown').ThumbsUpDown),
  trophy_experiment: drawOnDemand<DrawingProps>(
    () => require('../drawings/TrophyExperiment').TrophyExperiment,
  ),
};
