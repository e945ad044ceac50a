import { onDemand } from '~/component-library/icons/onDemand';

export const hobbyIcons = {
  balloon: onDemand(async () => (await import('../drawings/Balloon')).Balloon),
  basketball: onDemand(async () => (await import('../drawings/Basketball')).Basketball),
  cards: onDemand(async () => (await import('../drawings/Cards')).Cards),
  dumbbell: onDemand(async () => (await import('../drawings/Dumbbell')).Dumbbell),
  fishing: onDemand(async () => (await import('../drawings/Fishing')).Fishing),
  influencer: onDemand(async () => (await import('../drawings/Influencer')).Influencer),
  music: onDemand(async () => (await import('../drawings/Music')).Music),
  ornament: onDemand(async () => (await import('../drawings/Ornament')).Ornament),
  paint: onDemand(async () => (await import('../drawings/Paint')).Paint),
  trumpet: onDemand(async () => (await import('../drawings/Trumpet')).Trumpet),
  wand: onDemand(async () => (await import('../drawings/Wand')).Wand),
  workoutBike: onDemand(async () => (await import('../drawings/WorkoutBike')).WorkoutBike),
};
