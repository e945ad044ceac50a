/*
 * Maps the same hobby and leisure names for web. Every entry is deferred, so importing this table
 * loads none of the drawings up front.
 */
import { drawOnDemand } from '../../drawOnDemand';

/**
 * A failed download rejects the promise returned by the arrow, so that failure reaches
 * drawOnDemand and not the code that imports this table. Keep the keys equal to those of the
 * Android table.
 */
export const hobbyIcons = {
  balloon: drawOnDemand(async () => (await import('../drawings/Balloon')).Balloon),
  basketball: drawOnDemand(async () => (await import('../drawings/Basketball')).Basketball),
  cards: drawOnDemand(async () => (await import('../drawings/Cards')).Cards),
  dumbbell: drawOnDemand(async () => (await import('../drawings/Dumbbell')).Dumbbell),
  fishing: drawOnDemand(async () => (await import('../drawings/Fishing')).Fishing),
  influencer: drawOnDemand(async () => (await import('../drawings/Influencer')).Influencer),
  music: drawOnDemand(async () => (await import('../drawings/Music')).Music),
  ornament: drawOnDemand(async () => (await import('../drawings/Ornament')).Ornament),
  paint: drawOnDemand(async () => (await import('../drawings/Paint')).Paint),
  trumpet: drawOnDemand(async () => (await import('../drawings/Trumpet')).Trumpet),
  wand: drawOnDemand(async () => (await import('../drawings/Wand')).Wand),
  workoutBike: drawOnDemand(async () => (await import('../drawings/WorkoutBike')).WorkoutBike),
};
