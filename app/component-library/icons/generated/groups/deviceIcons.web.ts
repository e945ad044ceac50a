/*
 * Maps the same device and media keys for web, all through dynamic imports. With no static drawing
 * import, the map itself stays small and each drawing is fetched once its loader is called.
 */
import { drawOnDemand } from '../../drawOnDemand';

/**
 * The wrapping parentheses matter: await must finish before the export is read, as in (await
 * import(path)).Camera. Without them the property would be read from the promise, giving
 * undefined. A failed chunk download rejects the loader's promise, so the failure surfaces through
 * drawOnDemand and not while this map is being imported.
 */
export const deviceIcons = {
  camera: drawOnDemand(async () => (await import('../drawings/Camera')).Camera),
  cancelPresentation: drawOnDemand(
    async () => (await import('../drawings/CancelPresentation')).CancelPresentation,
  ),
  computer: drawOnDemand(async () => (await import('../drawings/Computer')).Computer),
  gameController: drawOnDemand(async () => (await import('../drawings/GameController')).GameController),
  headphones: drawOnDemand(async () => (await import('../drawings/Headphones')).Headphones),
  mediaPlay: drawOnDemand(async () => (await import('../drawings/MediaPlay')).MediaPlay),
  mobile: drawOnDemand(async () => (await import('../drawings/Mobile')).Mobile),
  pause: drawOnDemand(async () => (await import('../drawings/Pause')).Pause),
  play: drawOnDemand(async () => (await import('../drawings/Play')).Play),
  podcast: drawOnDemand(async () => (await import('../drawings/Podcast')).Podcast),
  radio: drawOnDemand(async () => (await import('../drawings/Radio')).Radio),
  replay: drawOnDemand(async () => (await import('../drawings/Replay')).Replay),
  router: drawOnDemand(async () => (await import('../drawings/Router')).Router),
  securityCamera: drawOnDemand(async () => (await import('../drawings/SecurityCamera')).SecurityCamera),
  television: drawOnDemand(async () => (await import('../drawings/Television')).Television),
  videoCamera: drawOnDemand(async () => (await import('../drawings/VideoCamera')).VideoCamera),
  volumeOff: drawOnDemand(async () => (await import('../drawings/VolumeOff')).VolumeOff),
  volumeUp: drawOnDemand(async () => (await import('../drawings/VolumeUp')).VolumeUp),
};
