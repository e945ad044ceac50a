import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const beliefIcons = {
  catholic: onDemand<DrawingProps>(() => require('../drawings/Catholic').Catholic),
  ichthys: onDemand<DrawingProps>(() => require('../drawings/Ichthys').Ichthys),
  peace: onDemand<DrawingProps>(() => require('../drawings/Peace').Peace),
  starCrescent: onDemand<DrawingProps>(() => require('../drawings/StarCrescent').StarCrescent),
  starOfDavid: onDemand<DrawingProps>(() => require('../drawings/StarOfDavid').StarOfDavid),
  yinYang: onDemand<DrawingProps>(() => require('../drawings/YinYang').YinYang),
};
