import { onDemand } from '~/component-library/icons/onDemand';

export const placePictograms = {
  appointment: onDemand(async () => (await import('../drawings/Appointment')).Appointment),
  map: onDemand(async () => (await import('../drawings/Map')).Map),
  saveTime: onDemand(async () => (await import('../drawings/SaveTime')).SaveTime),
  sessionExpired: onDemand(async () => (await import('../drawings/SessionExpired')).SessionExpired),
  waitObjection: onDemand(async () => (await import('../drawings/WaitObjection')).WaitObjection),
  worldEvent: onDemand(async () => (await import('../drawings/WorldEvent')).WorldEvent),
};
