import { onDemand } from '~/component-library/icons/onDemand';

export const placeIcons = {
  apartment: onDemand(async () => (await import('../drawings/Apartment')).Apartment),
  beach: onDemand(async () => (await import('../drawings/Beach')).Beach),
  construction: onDemand(async () => (await import('../drawings/Construction')).Construction),
  forSale: onDemand(async () => (await import('../drawings/ForSale')).ForSale),
  globe: onDemand(async () => (await import('../drawings/Globe')).Globe),
  home: onDemand(async () => (await import('../drawings/Home')).Home),
  house: onDemand(async () => (await import('../drawings/House')).House),
  necessarySpending: onDemand(
    async () => (await import('../drawings/NecessarySpending')).NecessarySpending,
  ),
  houseLove: onDemand(async () => (await import('../drawings/HouseLove')).HouseLove),
  key: onDemand(async () => (await import('../drawings/Key')).Key),
  map: onDemand(async () => (await import('../drawings/Map')).Map),
  multiFamilyHome: onDemand(
    async () => (await import('../drawings/MultiFamilyHome')).MultiFamilyHome,
  ),
  place: onDemand(async () => (await import('../drawings/Place')).Place),
  realEstate: onDemand(async () => (await import('../drawings/RealEstate')).RealEstate),
  tombstone: onDemand(async () => (await import('../drawings/Tombstone')).Tombstone),
};
