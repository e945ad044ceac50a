import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const placeIcons = {
  apartment: onDemand<DrawingProps>(() => require('../drawings/Apartment').Apartment),
  beach: onDemand<DrawingProps>(() => require('../drawings/Beach').Beach),
  construction: onDemand<DrawingProps>(() => require('../drawings/Construction').Construction),
  forSale: onDemand<DrawingProps>(() => require('../drawings/ForSale').ForSale),
  globe: onDemand<DrawingProps>(() => require('../drawings/Globe').Globe),
  home: onDemand<DrawingProps>(() => require('../drawings/Home').Home),
  house: onDemand<DrawingProps>(() => require('../drawings/House').House),
  necessarySpending: onDemand<DrawingProps>(
    () => require('../drawings/NecessarySpending').NecessarySpending,
  ),
  houseLove: onDemand<DrawingProps>(() => require('../drawings/HouseLove').HouseLove),
  key: onDemand<DrawingProps>(() => require('../drawings/Key').Key),
  map: onDemand<DrawingProps>(() => require('../drawings/Map').Map),
  multiFamilyHome: onDemand<DrawingProps>(
    () => require('../drawings/MultiFamilyHome').MultiFamilyHome,
  ),
  place: onDemand<DrawingProps>(() => require('../drawings/Place').Place),
  realEstate: onDemand<DrawingProps>(() => require('../drawings/RealEstate').RealEstate),
  tombstone: onDemand<DrawingProps>(() => require('../drawings/Tombstone').Tombstone),
};
