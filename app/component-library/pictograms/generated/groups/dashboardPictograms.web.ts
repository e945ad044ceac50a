import { onDemand } from '~/component-library/icons/onDemand';

export const dashboardPictograms = {
  dancer: onDemand(async () => (await import('../drawings/Dancer')).Dancer),
  dancer2: onDemand(async () => (await import('../drawings/Dancer2')).Dancer2),
  dancer3: onDemand(async () => (await import('../drawings/Dancer3')).Dancer3),
  dancer4: onDemand(async () => (await import('../drawings/Dancer4')).Dancer4),
  companion: onDemand(async () => (await import('../drawings/Companion')).Companion),
  payday: onDemand(async () => (await import('../drawings/Payday')).Payday),
  watchlist: onDemand(async () => (await import('../drawings/Watchlist')).Watchlist),
};
