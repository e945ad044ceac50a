/*
 * Loads the drawings about places and time asynchronously in browsers. As on Android, `Map` is
 * read from its module and not imported by name, which leaves the global `Map` usable in this
 * file.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const placePictograms = {
  appointment: drawOnDemand(async () => (await import('../drawings/Appointment')).Appointment),
  map: drawOnDemand(async () => (await import('../drawings/Map')).Map),
  saveTime: drawOnDemand(async () => (await import('../drawings/SaveTime')).SaveTime),
  sessionExpired: drawOnDemand(
    async () => (await import('../drawings/SessionExpired')).SessionExpired,
  ),
  waitObjection: drawOnDemand(
    async () => (await import('../drawings/WaitObjection')).WaitObjection,
  ),
  worldEvent: drawOnDemand(async () => (await import('../drawings/WorldEvent')).WorldEvent),
};
