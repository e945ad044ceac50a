/*
 * Maps the names of dashboard pictograms to drawings on Android, each behind a deferred `require`.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The dancers are four separate drawings. `dancer` is the first one, without a number.
 */
export const dashboardPictograms = {
  dancer: drawOnDemand(() => require('../drawings/Dancer').Dancer),
  dancer2: drawOnDemand(() => require('../drawings/Dancer2').Dancer2),
  dancer3: drawOnDemand(() => require('../drawings/Dancer3').Dancer3),
  dancer4: drawOnDemand(() => require('../drawings/Dancer4').Dancer4),
  companion: drawOnDemand(() => require('../drawings/Companion').Companion),
  payday: drawOnDemand(() => require('../drawings/Payday').Payday),
  watchlist: drawOnDemand(() => require('../drawings/Watchlist').Watchlist),
};
