/*
 * Maps hobby and leisure icon names to Android drawings. Each arrow wraps a require, which keeps
 * the drawing modules unevaluated until drawOnDemand calls for them.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * Paths must stay literal strings, since the bundler resolves require calls at build time. A path
 * assembled from the key, such as one built from 'balloon', could not be found that way.
 */
export const hobbyIcons = {
  balloon: drawOnDemand<DrawingProps>(() => require('../drawings/Balloon').Balloon),
  basketball: drawOnDemand<DrawingProps>(() => require('../drawings/Basketball').Basketball),
  cards: drawOnDemand<DrawingProps>(() => require('../drawings/Cards').Cards),
  dumbbell: drawOnDemand<DrawingProps>(() => require('../drawings/Dumbbell').Dumbbell),
  fishing: drawOnDemand<DrawingProps>(() => require('../drawings/Fishing').Fishing),
  influencer: drawOnDemand<DrawingProps>(() => require('../drawings/Influencer').Influencer),
  music: drawOnDemand<DrawingProps>(() => require('../drawings/Music').Music),
  ornament: drawOnDemand<DrawingProps>(() => require('../drawings/Ornament').Ornament),
  paint: drawOnDemand<DrawingProps>(() => require('../drawings/Paint').Paint),
  trumpet: drawOnDemand<DrawingProps>(() => require('../drawings/Trumpet').Trumpet),
  wand: drawOnDemand<DrawingProps>(() => require('../drawings/Wand').Wand),
  workoutBike: drawOnDemand<DrawingProps>(() => require('../drawings/WorkoutBike').WorkoutBike),
};
