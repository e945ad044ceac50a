import { md5 } from 'js-md5';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';

/** Returns a number from 0 to 1, which is always the same for one experiment on one device. */
export const randomWithSeed = (slug: string): number =>
  Number.parseInt(md5(`${slug}_${deviceInfo.uniqueId}`).slice(0, 2), 16) / 255;
