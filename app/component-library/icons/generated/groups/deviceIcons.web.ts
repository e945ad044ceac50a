import { onDemand } from '~/component-library/icons/onDemand';

export const deviceIcons = {
  camera: onDemand(async () => (await import('../drawings/Camera')).Camera),
  cancelPresentation: onDemand(
    async () => (await import('../drawings/CancelPresentation')).CancelPresentation,
  ),
  computer: onDemand(async () => (await import('../drawings/Computer')).Computer),
  gameController: onDemand(async () => (await import('../drawings/GameController')).GameController),
  headphones: onDemand(async () => (await import('../drawings/Headphones')).Headphones),
  mediaPlay: onDemand(async () => (await import('../drawings/MediaPlay')).MediaPlay),
  mobile: onDemand(async () => (await import('../drawings/Mobile')).Mobile),
  pause: onDemand(async () => (await import('../drawings/Pause')).Pause),
  play: onDemand(async () => (await import('../drawings/Play')).Play),
  podcast: onDemand(async () => (await import('../drawings/Podcast')).Podcast),
  radio: onDemand(async () => (await import('../drawings/Radio')).Radio),
  replay: onDemand(async () => (await import('../drawings/Replay')).Replay),
  router: onDemand(async () => (await import('../drawings/Router')).Router),
  securityCamera: onDemand(async () => (await import('../drawings/SecurityCamera')).SecurityCamera),
  television: onDemand(async () => (await import('../drawings/Television')).Television),
  videoCamera: onDemand(async () => (await import('../drawings/VideoCamera')).VideoCamera),
  volumeOff: onDemand(async () => (await import('../drawings/VolumeOff')).VolumeOff),
  volumeUp: onDemand(async () => (await import('../drawings/VolumeUp')).VolumeUp),
};
