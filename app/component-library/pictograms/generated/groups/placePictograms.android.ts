/*
 * Lazily requires Android drawings about places and time. `Map` is read as a property of its
 * module, so the global `Map` is not shadowed here.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const placePictograms = {
  appointment: drawOnDemand(() => require('../drawings/Appointment').Appointment),
  map: drawOnDemand(() => require('../drawings/Map').Map),
  saveTime: drawOnDemand(() => require('../drawings/SaveTime').SaveTime),
  sessionExpired: drawOnDemand(() => require('../drawings/SessionExpired').SessionExpired),
  waitObjection: drawOnDemand(() => require('../drawings/WaitObjection').WaitObjection),
  worldEvent: drawOnDemand(() => require('../drawings/WorldEvent').WorldEvent),
};
