/*
 * Wraps the Android drawings for offers in `drawOnDemand`, so that importing the group does not
 * evaluate them.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const offerPictograms = {
  billLower: drawOnDemand(() => require('../drawings/BillLower').BillLower),
  energyGreen: drawOnDemand(() => require('../drawings/EnergyGreen').EnergyGreen),
  savePiggyBank: drawOnDemand(() => require('../drawings/SavePiggyBank').SavePiggyBank),
};
