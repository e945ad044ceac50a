import { onDemand } from '~/component-library/icons/onDemand';

export const offerPictograms = {
  billLower: onDemand(async () => (await import('../drawings/BillLower')).BillLower),
  energyGreen: onDemand(async () => (await import('../drawings/EnergyGreen')).EnergyGreen),
  savePiggyBank: onDemand(async () => (await import('../drawings/SavePiggyBank')).SavePiggyBank),
};
