import type { Tour } from '../steps.ts';

export const tour: Tour = { AppModal_AdvertiserDisclosure: {} };
