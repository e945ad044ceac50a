import type { PictogramName } from '~/component-library';

const PICTURES: Record<string, PictogramName> = {
  Fingerprint: 'enableTouchId',
  TouchID: 'enableTouchId',
  Passcode: 'phoneLocked',
};

/** Returns the picture for a way to unlock the device. Defaults to a face. */
export const getImageSource = (type: string): PictogramName =>
  Object.hasOwn(PICTURES, type) ? PICTURES[type]! : 'enableFaceId';
