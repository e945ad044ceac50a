/*
 * Wraps the browser drawings for offers in `drawOnDemand`, with promise-based loaders under the
 * same keys as on Android.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const offerPictograms = {
  billLower: drawOnDemand(async () => (await import('../drawings/BillLower')).BillLower),
  energyGreen: drawOnDemand(async () => (await import('../drawings/EnergyGreen')).EnergyGreen),
  savePiggyBank: drawOnDemand(
    async () => (await import('../drawings/SavePiggyBank')).SavePiggyBank,
  ),
};
