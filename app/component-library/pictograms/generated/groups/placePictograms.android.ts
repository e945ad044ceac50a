import { onDemand } from '~/component-library/icons/onDemand';

export const placePictograms = {
  appointment: onDemand(() => require('../drawings/Appointment').Appointment),
  map: onDemand(() => require('../drawings/Map').Map),
  saveTime: onDemand(() => require('../drawings/SaveTime').SaveTime),
  sessionExpired: onDemand(() => require('../drawings/SessionExpired').SessionExpired),
  waitObjection: onDemand(() => require('../drawings/WaitObjection').WaitObjection),
  worldEvent: onDemand(() => require('../drawings/WorldEvent').WorldEvent),
};
