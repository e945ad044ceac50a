/*
 * Merges the pictogram groups into one flat catalogue, which `getPictogramByName` searches by name
 * and whose keys form the type `PictogramName`. The imports carry no platform suffix, so the
 * bundler picks the variant of each group that fits the platform.
 */
import { organizePictograms } from './groups/organizePictograms';
import { actionPictograms } from './groups/actionPictograms';
import { alertPictograms } from './groups/alertPictograms';
import { dashboardPictograms } from './groups/dashboardPictograms';
import { recurringPictograms } from './groups/recurringPictograms';
import { offerPictograms } from './groups/offerPictograms';
import { creditPictograms } from './groups/creditPictograms';
import { supportPictograms } from './groups/supportPictograms';
import { cardPictograms } from './groups/cardPictograms';
import { devicePictograms } from './groups/devicePictograms';
import { documentPictograms } from './groups/documentPictograms';
import { featurePictograms } from './groups/featurePictograms';
import { homePictograms } from './groups/homePictograms';
import { objectPictograms } from './groups/objectPictograms';
import { securityPictograms } from './groups/securityPictograms';
import { reactionPictograms } from './groups/reactionPictograms';
import { placePictograms } from './groups/placePictograms';

/**
 * Spreading copies the wrapped entries and calls no loader. If two groups shared a key, the later
 * one would win without an error: a `home` in `placePictograms` would replace the one from
 * `homePictograms`.
 */
export const pictograms = {
  ...organizePictograms,
  ...actionPictograms,
  ...alertPictograms,
  ...dashboardPictograms,
  ...recurringPictograms,
  ...offerPictograms,
  ...creditPictograms,
  ...supportPictograms,
  ...cardPictograms,
  ...devicePictograms,
  ...documentPictograms,
  ...featurePictograms,
  ...homePictograms,
  ...objectPictograms,
  ...securityPictograms,
  ...reactionPictograms,
  ...placePictograms,
};
