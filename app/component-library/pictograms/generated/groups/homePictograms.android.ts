/*
 * Maps names of home and mortgage pictograms to lazily required drawings for Android. The object
 * is built when the module is first imported, and at that point `drawOnDemand` receives one small
 * function per entry. A drawing's module is evaluated when its function is called, and later calls
 * get it from the module cache.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * Each key is the export name with a lower-case first letter, and the drawing's file has the
 * export's name: `refi` loads `../drawings/Refi` and reads `Refi`. `require` gives the compiler no
 * type to check here, so a misspelled export would reach `drawOnDemand` as undefined at run time.
 * Change key, path and export name together, and make the same change to the keys of the web
 * variant.
 */
export const homePictograms = {
  apartment: drawOnDemand(() => require('../drawings/Apartment').Apartment),
  bathroomReno: drawOnDemand(() => require('../drawings/BathroomReno').BathroomReno),
  cashBackMortgage: drawOnDemand(() => require('../drawings/CashBackMortgage').CashBackMortgage),
  cashTowardHome: drawOnDemand(() => require('../drawings/CashTowardHome').CashTowardHome),
  condominium: drawOnDemand(() => require('../drawings/Condominium').Condominium),
  confirmAddress: drawOnDemand(() => require('../drawings/ConfirmAddress').ConfirmAddress),
  digitalMortgageExperience: drawOnDemand(
    () => require('../drawings/DigitalMortgageExperience').DigitalMortgageExperience,
  ),
  favHomes: drawOnDemand(() => require('../drawings/FavHomes').FavHomes),
  firstTimeHomeBuyerNo: drawOnDemand(
    () => require('../drawings/FirstTimeHomeBuyerNo').FirstTimeHomeBuyerNo,
  ),
  home: drawOnDemand(() => require('../drawings/Home').Home),
  homeBuyerGuide: drawOnDemand(() => require('../drawings/HomeBuyerGuide').HomeBuyerGuide),
  homeChimney: drawOnDemand(() => require('../drawings/HomeChimney').HomeChimney),
  homeEquity: drawOnDemand(() => require('../drawings/HomeEquity').HomeEquity),
  homeRenovation: drawOnDemand(() => require('../drawings/HomeRenovation').HomeRenovation),
  homeRepair: drawOnDemand(() => require('../drawings/HomeRepair').HomeRepair),
  housePayment: drawOnDemand(() => require('../drawings/HousePayment').HousePayment),
  investmentProperty: drawOnDemand(
    () => require('../drawings/InvestmentProperty').InvestmentProperty,
  ),
  location: drawOnDemand(() => require('../drawings/Location').Location),
  manufacturedHome: drawOnDemand(() => require('../drawings/ManufacturedHome').ManufacturedHome),
  multiFamilyHouse: drawOnDemand(() => require('../drawings/MultiFamilyHouse').MultiFamilyHouse),
  primaryResidence: drawOnDemand(() => require('../drawings/PrimaryResidence').PrimaryResidence),
  realEstateAgent: drawOnDemand(() => require('../drawings/RealEstateAgent').RealEstateAgent),
  refi: drawOnDemand(() => require('../drawings/Refi').Refi),
  secondaryHome: drawOnDemand(() => require('../drawings/SecondaryHome').SecondaryHome),
  singleFamilyHouse: drawOnDemand(() => require('../drawings/SingleFamilyHouse').SingleFamilyHouse),
  solar: drawOnDemand(() => require('../drawings/Solar').Solar),
  townhouse: drawOnDemand(() => require('../drawings/Townhouse').Townhouse),
  upgradeAppliance: drawOnDemand(() => require('../drawings/UpgradeAppliance').UpgradeAppliance),
};
