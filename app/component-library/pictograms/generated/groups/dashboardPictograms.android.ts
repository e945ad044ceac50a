import { onDemand } from '~/component-library/icons/onDemand';

export const dashboardPictograms = {
  dancer: onDemand(() => require('../drawings/Dancer').Dancer),
  dancer2: onDemand(() => require('../drawings/Dancer2').Dancer2),
  dancer3: onDemand(() => require('../drawings/Dancer3').Dancer3),
  dancer4: onDemand(() => require('../drawings/Dancer4').Dancer4),
  companion: onDemand(() => require('../drawings/Companion').Companion),
  payday: onDemand(() => require('../drawings/Payday').Payday),
  watchlist: onDemand(() => require('../drawings/Watchlist').Watchlist),
};
