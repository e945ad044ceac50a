/*
 * Maps home, property and location icon names to Android drawings. Each drawing stays unevaluated
 * until its arrow runs the require, so an icon that is not used costs only a small closure and its
 * wrapper.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * necessarySpending sits between the house entries and, like its neighbours, requires the drawing
 * of its own name. Map is read as a property of the required module, so the built-in Map is not
 * shadowed here.
 */
export const placeIcons = {
  apartment: drawOnDemand<DrawingProps>(() => require('../drawings/Apartment').Apartment),
  beach: drawOnDemand<DrawingProps>(() => require('../drawings/Beach').Beach),
  construction: drawOnDemand<DrawingProps>(() => require('../drawings/Construction').Construction),
  forSale: drawOnDemand<DrawingProps>(() => require('../drawings/ForSale').ForSale),
  globe: drawOnDemand<DrawingProps>(() => require('../drawings/Globe').Globe),
  home: drawOnDemand<DrawingProps>(() => require('../drawings/Home').Home),
  house: drawOnDemand<DrawingProps>(() => require('../drawings/House').House),
  necessarySpending: drawOnDemand<DrawingProps>(
    () => require('../drawings/NecessarySpending').NecessarySpending,
  ),
  houseLove: drawOnDemand<DrawingProps>(() => require('../drawings/HouseLove').HouseLove),
  key: drawOnDemand<DrawingProps>(() => require('../drawings/Key').Key),
  map: drawOnDemand<DrawingProps>(() => require('../drawings/Map').Map),
  multiFamilyHome: drawOnDemand<DrawingProps>(
    () => require('../drawings/MultiFamilyHome').MultiFamilyHome,
  ),
  place: drawOnDemand<DrawingProps>(() => require('../drawings/Place').Place),
  realEstate: drawOnDemand<DrawingProps>(() => require('../drawings/RealEstate').RealEstate),
  tombstone: drawOnDemand<DrawingProps>(() => require('../drawings/Tombstone').Tombstone),
};
