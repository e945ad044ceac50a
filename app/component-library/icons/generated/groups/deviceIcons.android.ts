/*
 * Maps device and media icon keys to drawings for Android, one deferred require per key. Control
 * passes from the key to the drawOnDemand wrapper, then to the loader, and last to the drawing
 * module, whose createDrawing call runs when it is first required.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * Modules are cached after their first require, so a loader that runs again gets the same drawing
 * object. Keep each require inside its arrow function: moved out to the top level, it would
 * evaluate that drawing as soon as this map is imported.
 */
export const deviceIcons = {
  camera: drawOnDemand<DrawingProps>(() => require('../drawings/Camera').Camera),
  cancelPresentation: drawOnDemand<DrawingProps>(
    () => require('../drawings/CancelPresentation').CancelPresentation,
  ),
  computer: drawOnDemand<DrawingProps>(() => require('../drawings/Computer').Computer),
  gameController: drawOnDemand<DrawingProps>(
    () => require('../drawings/GameController').GameController,
  ),
  headphones: drawOnDemand<DrawingProps>(() => require('../drawings/Headphones').Headphones),
  mediaPlay: drawOnDemand<DrawingProps>(() => require('../drawings/MediaPlay').MediaPlay),
  mobile: drawOnDemand<DrawingProps>(() => require('../drawings/Mobile').Mobile),
  pause: drawOnDemand<DrawingProps>(() => require('../drawings/Pause').Pause),
  play: drawOnDemand<DrawingProps>(() => require('../drawings/Play').Play),
  podcast: drawOnDemand<DrawingProps>(() => require('../drawings/Podcast').Podcast),
  radio: drawOnDemand<DrawingProps>(() => require('../drawings/Radio').Radio),
  replay: drawOnDemand<DrawingProps>(() => require('../drawings/Replay').Replay),
  router: drawOnDemand<DrawingProps>(() => require('../drawings/Router').Router),
  securityCamera: drawOnDemand<DrawingProps>(
    () => require('../drawings/SecurityCamera').SecurityCamera,
  ),
  television: drawOnDemand<DrawingProps>(() => require('../drawings/Television').Television),
  videoCamera: drawOnDemand<DrawingProps>(() => require('../drawings/VideoCamera').VideoCamera),
  volumeOff: drawOnDemand<DrawingProps>(() => require('../drawings/VolumeOff').VolumeOff),
  volumeUp: drawOnDemand<DrawingProps>(() => require('../drawings/VolumeUp').VolumeUp),
};
