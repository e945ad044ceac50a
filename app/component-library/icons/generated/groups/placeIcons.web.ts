/*
 * Maps home, property and location icon names to web drawings. All fifteen entries are deferred,
 * so the first use of each one has to wait for its dynamic import to resolve.
 */
import { drawOnDemand } from '../../drawOnDemand';

/**
 * Reading Map off the awaited module avoids a local binding of that name. A static import of Map
 * would shadow the built-in Map throughout this module.
 */
export const placeIcons = {
  apartment: drawOnDemand(async () => (await import('../drawings/Apartment')).Apartment),
  beach: drawOnDemand(async () => (await import('../drawings/Beach')).Beach),
  construction: drawOnDemand(async () => (await import('../drawings/Construction')).Construction),
  forSale: drawOnDemand(async () => (await import('../drawings/ForSale')).ForSale),
  globe: drawOnDemand(async () => (await import('../drawings/Globe')).Globe),
  home: drawOnDemand(async () => (await import('../drawings/Home')).Home),
  house: drawOnDemand(async () => (await import('../drawings/House')).House),
  necessarySpending: drawOnDemand(
    async () => (await import('../drawings/NecessarySpending')).NecessarySpending,
  ),
  houseLove: drawOnDemand(async () => (await import('../drawings/HouseLove')).HouseLove),
  key: drawOnDemand(async () => (await import('../drawings/Key')).Key),
  map: drawOnDemand(async () => (await import('../drawings/Map')).Map),
  multiFamilyHome: drawOnDemand(
    async () => (await import('../drawings/MultiFamilyHome')).MultiFamilyHome,
  ),
  place: drawOnDemand(async () => (await import('../drawings/Place')).Place),
  realEstate: drawOnDemand(async () => (await import('../drawings/RealEstate')).RealEstate),
  tombstone: drawOnDemand(async () => (await import('../drawings/Tombstone')).Tombstone),
};
