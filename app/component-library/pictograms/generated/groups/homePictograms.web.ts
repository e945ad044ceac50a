import { onDemand } from '~/component-library/icons/onDemand';

export const homePictograms = {
  apartment: onDemand(async () => (await import('../drawings/Apartment')).Apartment),
  bathroomReno: onDemand(async () => (await import('../drawings/BathroomReno')).BathroomReno),
  cashBackMortgage: onDemand(
    async () => (await import('../drawings/CashBackMortgage')).CashBackMortgage,
  ),
  cashTowardHome: onDemand(async () => (await import('../drawings/CashTowardHome')).CashTowardHome),
  condominium: onDemand(async () => (await import('../drawings/Condominium')).Condominium),
  confirmAddress: onDemand(async () => (await import('../drawings/ConfirmAddress')).ConfirmAddress),
  digitalMortgageExperience: onDemand(
    async () => (await import('../drawings/DigitalMortgageExperience')).DigitalMortgageExperience,
  ),
  favHomes: onDemand(async () => (await import('../drawings/FavHomes')).FavHomes),
  firstTimeHomeBuyerNo: onDemand(
    async () => (await import('../drawings/FirstTimeHomeBuyerNo')).FirstTimeHomeBuyerNo,
  ),
  home: onDemand(async () => (await import('../drawings/Home')).Home),
  homeBuyerGuide: onDemand(async () => (await import('../drawings/HomeBuyerGuide')).HomeBuyerGuide),
  homeChimney: onDemand(async () => (await import('../drawings/HomeChimney')).HomeChimney),
  homeEquity: onDemand(async () => (await import('../drawings/HomeEquity')).HomeEquity),
  homeRenovation: onDemand(async () => (await import('../drawings/HomeRenovation')).HomeRenovation),
  homeRepair: onDemand(async () => (await import('../drawings/HomeRepair')).HomeRepair),
  housePayment: onDemand(async () => (await import('../drawings/HousePayment')).HousePayment),
  investmentProperty: onDemand(
    async () => (await import('../drawings/InvestmentProperty')).InvestmentProperty,
  ),
  location: onDemand(async () => (await import('../drawings/Location')).Location),
  manufacturedHome: onDemand(
    async () => (await import('../drawings/ManufacturedHome')).ManufacturedHome,
  ),
  multiFamilyHouse: onDemand(
    async () => (await import('../drawings/MultiFamilyHouse')).MultiFamilyHouse,
  ),
  primaryResidence: onDemand(
    async () => (await import('../drawings/PrimaryResidence')).PrimaryResidence,
  ),
  realEstateAgent: onDemand(
    async () => (await import('../drawings/RealEstateAgent')).RealEstateAgent,
  ),
  refi: onDemand(async () => (await import('../drawings/Refi')).Refi),
  secondaryHome: onDemand(async () => (await import('../drawings/SecondaryHome')).SecondaryHome),
  singleFamilyHouse: onDemand(
    async () => (await import('../drawings/SingleFamilyHouse')).SingleFamilyHouse,
  ),
  solar: onDemand(async () => (await import('../drawings/Solar')).Solar),
  townhouse: onDemand(async () => (await import('../drawings/Townhouse')).Townhouse),
  upgradeAppliance: onDemand(
    async () => (await import('../drawings/UpgradeAppliance')).UpgradeAppliance,
  ),
};
