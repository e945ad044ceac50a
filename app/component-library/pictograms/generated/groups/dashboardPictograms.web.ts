/*
 * Maps the names of dashboard pictograms to drawings in browsers, each behind a dynamic `import`.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The dancers load separately, so a page that shows one of them need not download the other three.
 */
export const dashboardPictograms = {
  dancer: drawOnDemand(async () => (await import('../drawings/Dancer')).Dancer),
  dancer2: drawOnDemand(async () => (await import('../drawings/Dancer2')).Dancer2),
  dancer3: drawOnDemand(async () => (await import('../drawings/Dancer3')).Dancer3),
  dancer4: drawOnDemand(async () => (await import('../drawings/Dancer4')).Dancer4),
  companion: drawOnDemand(async () => (await import('../drawings/Companion')).Companion),
  payday: drawOnDemand(async () => (await import('../drawings/Payday')).Payday),
  watchlist: drawOnDemand(async () => (await import('../drawings/Watchlist')).Watchlist),
};
