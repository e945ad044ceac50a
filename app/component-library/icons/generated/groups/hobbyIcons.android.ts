import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const hobbyIcons = {
  balloon: onDemand<DrawingProps>(() => require('../drawings/Balloon').Balloon),
  basketball: onDemand<DrawingProps>(() => require('../drawings/Basketball').Basketball),
  cards: onDemand<DrawingProps>(() => require('../drawings/Cards').Cards),
  dumbbell: onDemand<DrawingProps>(() => require('../drawings/Dumbbell').Dumbbell),
  fishing: onDemand<DrawingProps>(() => require('../drawings/Fishing').Fishing),
  influencer: onDemand<DrawingProps>(() => require('../drawings/Influencer').Influencer),
  music: onDemand<DrawingProps>(() => require('../drawings/Music').Music),
  ornament: onDemand<DrawingProps>(() => require('../drawings/Ornament').Ornament),
  paint: onDemand<DrawingProps>(() => require('../drawings/Paint').Paint),
  trumpet: onDemand<DrawingProps>(() => require('../drawings/Trumpet').Trumpet),
  wand: onDemand<DrawingProps>(() => require('../drawings/Wand').Wand),
  workoutBike: onDemand<DrawingProps>(() => require('../drawings/WorkoutBike').WorkoutBike),
};
