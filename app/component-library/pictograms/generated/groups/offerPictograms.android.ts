import { onDemand } from '~/component-library/icons/onDemand';

export const offerPictograms = {
  billLower: onDemand(() => require('../drawings/BillLower').BillLower),
  energyGreen: onDemand(() => require('../drawings/EnergyGreen').EnergyGreen),
  savePiggyBank: onDemand(() => require('../drawings/SavePiggyBank').SavePiggyBank),
};
