/*
 * Gives the web build the feeling and rating icons, each behind a dynamic import. The async arrow
 * awaits the module and then picks out the named component, so drawOnDemand receives a promise of
 * the component and not of the module namespace. Nothing is fetched while the table is being
 * built.
 */
import { drawOnDemand } from '../../drawOnDemand';

/**
 * Keys match the Android table, so shared code can use either one. Props types are inferred from
 * the imported drawings, which is why no type argument appears here.
 */
export const feelingIcons = {
  dissatisfied: drawOnDemand(async () => (await import('../drawings/Dissatisfied')).Dissatisfied),
  favorite: drawOnDemand(async () => (await import('../drawings/Favorite')).Favorite),
  handshake: drawOnDemand(async () => (await import('../drawings/Handshake')).Handshake),
  happy: drawOnDemand(async () => (await import('../drawings/Happy')).Happy),
  insertEmoticon: drawOnDemand(async () => (await import('../drawings/InsertEmoticon')).InsertEmoticon),
  largeStar: drawOnDemand(async () => (await import('../drawings/LargeStar')).LargeStar),
  love: drawOnDemand(async () => (await import('../drawings/Love')).Love),
  neutral: drawOnDemand(async () => (await import('../drawings/Neutral')).Neutral),
  satisfiedAlt: drawOnDemand(async () => (await import('../drawings/SatisfiedAlt')).SatisfiedAlt),
  star: drawOnDemand(async () => (await import('../drawings/Star')).Star),
  starBorder: drawOnDemand(async () => (await import('../drawings/StarBorder')).StarBorder),
  streakFlame: drawOnDemand(async () => (await import('../drawings/StreakFlame')).StreakFlame),
  thumbDown: drawOnDemand(async () => (await import('../drawings/ThumbDown')).ThumbDown),
  thumbUp: drawOnDemand(async () => (await import('../drawings/ThumbUp')).ThumbUp),
  thumbsUpDown: drawOnDemand(async () => (await import('../drawings/ThumbsUpDown')).ThumbsUpDown),
  trophy_experiment: drawOnDemand(
    async () => (await import('../drawings/TrophyExperiment')).TrophyExperiment,
  ),
};
