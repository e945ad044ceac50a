/*
 * Maps belief icon keys to drawings for Android, requiring each one inside its own loader.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * The type argument states the props explicitly, because a require result carries no type from
 * which they could be inferred.
 */
export const beliefIcons = {
  catholic: drawOnDemand<DrawingProps>(() => require('../drawings/Catholic').Catholic),
  ichthys: drawOnDemand<DrawingProps>(() => require('../drawings/Ichthys').Ichthys),
  peace: drawOnDemand<DrawingProps>(() => require('../drawings/Peace').Peace),
  starCrescent: drawOnDemand<DrawingProps>(() => require('../drawings/StarCrescent').StarCrescent),
  starOfDavid: drawOnDemand<DrawingProps>(() => require('../drawings/StarOfDavid').StarOfDavid),
  yinYang: drawOnDemand<DrawingProps>(() => require('../drawings/YinYang').YinYang),
};
