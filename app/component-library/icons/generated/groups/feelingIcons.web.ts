import { onDemand } from '~/component-library/icons/onDemand';

export const feelingIcons = {
  dissatisfied: onDemand(async () => (await import('../drawings/Dissatisfied')).Dissatisfied),
  favorite: onDemand(async () => (await import('../drawings/Favorite')).Favorite),
  handshake: onDemand(async () => (await import('../drawings/Handshake')).Handshake),
  happy: onDemand(async () => (await import('../drawings/Happy')).Happy),
  insertEmoticon: onDemand(async () => (await import('../drawings/InsertEmoticon')).InsertEmoticon),
  largeStar: onDemand(async () => (await import('../drawings/LargeStar')).LargeStar),
  love: onDemand(async () => (await import('../drawings/Love')).Love),
  neutral: onDemand(async () => (await import('../drawings/Neutral')).Neutral),
  satisfiedAlt: onDemand(async () => (await import('../drawings/SatisfiedAlt')).SatisfiedAlt),
  star: onDemand(async () => (await import('../drawings/Star')).Star),
  starBorder: onDemand(async () => (await import('../drawings/StarBorder')).StarBorder),
  streakFlame: onDemand(async () => (await import('../drawings/StreakFlame')).StreakFlame),
  thumbDown: onDemand(async () => (await import('../drawings/ThumbDown')).ThumbDown),
  thumbUp: onDemand(async () => (await import('../drawings/ThumbUp')).ThumbUp),
  thumbsUpDown: onDemand(async () => (await import('../drawings/ThumbsUpDown')).ThumbsUpDown),
  trophy_experiment: onDemand(
    async () => (await import('../drawings/TrophyExperiment')).TrophyExperiment,
  ),
};
