/*
 * Offers the home and mortgage pictograms to browsers under the same keys as on Android. Building
 * the object starts no import by itself: each entry passes `drawOnDemand` an async function, and
 * the drawing is requested when that function runs. The function then waits for the module and
 * picks out its one named export, so the promise yields a component. Repeated imports of a loaded
 * module share one module instance.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The parentheses around `await import(...)` matter: without them, the export would be read from
 * the promise, which has no such property, and the result would be undefined. For `solar`, the
 * module is awaited first and `Solar` is read from it afterwards. Unlike `require` in the Android
 * variant, `import()` with a literal path is typed, so the compiler can check both the path and
 * the export name.
 */
export const homePictograms = {
  apartment: drawOnDemand(async () => (await import('../drawings/Apartment')).Apartment),
  bathroomReno: drawOnDemand(async () => (await import('../drawings/BathroomReno')).BathroomReno),
  cashBackMortgage: drawOnDemand(
    async () => (await import('../drawings/CashBackMortgage')).CashBackMortgage,
  ),
  cashTowardHome: drawOnDemand(
    async () => (await import('../drawings/CashTowardHome')).CashTowardHome,
  ),
  condominium: drawOnDemand(async () => (await import('../drawings/Condominium')).Condominium),
  confirmAddress: drawOnDemand(
    async () => (await import('../drawings/ConfirmAddress')).ConfirmAddress,
  ),
  digitalMortgageExperience: drawOnDemand(
    async () => (await import('../drawings/DigitalMortgageExperience')).DigitalMortgageExperience,
  ),
  favHomes: drawOnDemand(async () => (await import('../drawings/FavHomes')).FavHomes),
  firstTimeHomeBuyerNo: drawOnDemand(
    async () => (await import('../drawings/FirstTimeHomeBuyerNo')).FirstTimeHomeBuyerNo,
  ),
  home: drawOnDemand(async () => (await import('../drawings/Home')).Home),
  homeBuyerGuide: drawOnDemand(
    async () => (await import('../drawings/HomeBuyerGuide')).HomeBuyerGuide,
  ),
  homeChimney: drawOnDemand(async () => (await import('../drawings/HomeChimney')).HomeChimney),
  homeEquity: drawOnDemand(async () => (await import('../drawings/HomeEquity')).HomeEquity),
  homeRenovation: drawOnDemand(
    async () => (await import('../drawings/HomeRenovation')).HomeRenovation,
  ),
  homeRepair: drawOnDemand(async () => (await import('../drawings/HomeRepair')).HomeRepair),
  housePayment: drawOnDemand(async () => (await import('../drawings/HousePayment')).HousePayment),
  investmentProperty: drawOnDemand(
    async () => (await import('../drawings/InvestmentProperty')).InvestmentProperty,
  ),
  location: drawOnDemand(async () => (await import('../drawings/Location')).Location),
  manufacturedHome: drawOnDemand(
    async () => (await import('../drawings/ManufacturedHome')).ManufacturedHome,
  ),
  multiFamilyHouse: drawOnDemand(
    async () => (await import('../drawings/MultiFamilyHouse')).MultiFamilyHouse,
  ),
  primaryResidence: drawOnDemand(
    async () => (await import('../drawings/PrimaryResidence')).PrimaryResidence,
  ),
  realEstateAgent: drawOnDemand(
    async () => (await import('../drawings/RealEstateAgent')).RealEstateAgent,
  ),
  refi: drawOnDemand(async () => (await import('../drawings/Refi')).Refi),
  secondaryHome: drawOnDemand(
    async () => (await import('../drawings/SecondaryHome')).SecondaryHome,
  ),
  singleFamilyHouse: drawOnDemand(
    async () => (await import('../drawings/SingleFamilyHouse')).SingleFamilyHouse,
  ),
  solar: drawOnDemand(async () => (await import('../drawings/Solar')).Solar),
  townhouse: drawOnDemand(async () => (await import('../drawings/Townhouse')).Townhouse),
  upgradeAppliance: drawOnDemand(
    async () => (await import('../drawings/UpgradeAppliance')).UpgradeAppliance,
  ),
};
