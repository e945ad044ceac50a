import type { PictogramName } from '~/component-library';

const PICTURES: Record<string, PictogramName> = {
  Fingerprint: 'enableTouchId',
  TouchID: 'enableTouchId',
  Passcode: 'phoneLocked',
};

/** The picture of a way to unlock the device: the face wherever there is no closer one. */
export const getImageSource = (type: string): PictogramName =>
  Object.hasOwn(PICTURES, type) ? PICTURES[type]! : 'enableFaceId';
