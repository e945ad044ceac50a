import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const deviceIcons = {
  camera: onDemand<DrawingProps>(() => require('../drawings/Camera').Camera),
  cancelPresentation: onDemand<DrawingProps>(
    () => require('../drawings/CancelPresentation').CancelPresentation,
  ),
  computer: onDemand<DrawingProps>(() => require('../drawings/Computer').Computer),
  gameController: onDemand<DrawingProps>(
    () => require('../drawings/GameController').GameController,
  ),
  headphones: onDemand<DrawingProps>(() => require('../drawings/Headphones').Headphones),
  mediaPlay: onDemand<DrawingProps>(() => require('../drawings/MediaPlay').MediaPlay),
  mobile: onDemand<DrawingProps>(() => require('../drawings/Mobile').Mobile),
  pause: onDemand<DrawingProps>(() => require('../drawings/Pause').Pause),
  play: onDemand<DrawingProps>(() => require('../drawings/Play').Play),
  podcast: onDemand<DrawingProps>(() => require('../drawings/Podcast').Podcast),
  radio: onDemand<DrawingProps>(() => require('../drawings/Radio').Radio),
  replay: onDemand<DrawingProps>(() => require('../drawings/Replay').Replay),
  router: onDemand<DrawingProps>(() => require('../drawings/Router').Router),
  securityCamera: onDemand<DrawingProps>(
    () => require('../drawings/SecurityCamera').SecurityCamera,
  ),
  television: onDemand<DrawingProps>(() => require('../drawings/Television').Television),
  videoCamera: onDemand<DrawingProps>(() => require('../drawings/VideoCamera').VideoCamera),
  volumeOff: onDemand<DrawingProps>(() => require('../drawings/VolumeOff').VolumeOff),
  volumeUp: onDemand<DrawingProps>(() => require('../drawings/VolumeUp').VolumeUp),
};
