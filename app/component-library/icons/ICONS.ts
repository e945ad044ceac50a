/*
 * Builds the single lookup table from icon names to drawing components. `baseIcons` supplies the
 * drawings under their own names, and the category maps give some of them a second name, the key
 * that a category uses. All of them are merged into `registry`, from which both the type
 * `IconName` and the frozen `ICONS` come. `Icon` looks names up there and falls back to the entry
 * `other`, so that key must stay.
 */
import type { ComponentType } from 'react';
import type { DrawingProps } from './createDrawing';
import { baseIcons } from './generated/baseIcons';

/**
 * The icons that users can choose for their own categories. Never rename a key, because saved
 * categories contain it.
 */
export const CATEGORYCUSTOMICONS = {
  alien: baseIcons.alien,
  atom: baseIcons.atom,
  baby_bottle: baseIcons.babyBottle,
  badge: baseIcons.badge,
  balloon: baseIcons.balloon,
  basketball: baseIcons.basketball,
  beer: baseIcons.beer,
  bike: baseIcons.bike,
  bitcoin: baseIcons.bitcoin,
  bookcase: baseIcons.bookcase,
  books: baseIcons.books,
  box: baseIcons.box,
  burger: baseIcons.burger,
  camera: baseIcons.camera,
  candle: baseIcons.candle,
  cards: baseIcons.cards,
  carriage: baseIcons.carriage,
  case: baseIcons.case,
  cat: baseIcons.cat,
  catholic: baseIcons.catholic,
  coffee: baseIcons.coffee,
  compass: baseIcons.compass,
  computer: baseIcons.computer,
  construction: baseIcons.construction,
  construction_cone: baseIcons.constructionCone,
  couch: baseIcons.couch,
  cloud: baseIcons.networkCloud,
  dumbbell: baseIcons.dumbbell,
  fishing: baseIcons.fishing,
  fries: baseIcons.fries,
  game_controller: baseIcons.gameController,
  gas: baseIcons.gas,
  gift: baseIcons.gift,
  happy: baseIcons.happy,
  hat: baseIcons.hat,
  headphones: baseIcons.headphones,
  house_love: baseIcons.houseLove,
  jesus_fish: baseIcons.ichthys,
  jewish_star: baseIcons.starOfDavid,
  love: baseIcons.love,
  map: baseIcons.map,
  mechanic: baseIcons.mechanic,
  medical_star: baseIcons.medicalStar,
  money_shield: baseIcons.moneyShield,
  music: baseIcons.music,
  ornament: baseIcons.ornament,
  paint: baseIcons.paint,
  peace: baseIcons.peace,
  piggy_bank: baseIcons.piggyBank,
  pill: baseIcons.pill,
  place: baseIcons.place,
  plant: baseIcons.plant,
  ring: baseIcons.ring,
  router: baseIcons.router,
  science: baseIcons.science,
  scooter: baseIcons.scooter,
  security_camera: baseIcons.securityCamera,
  ship: baseIcons.ship,
  shirt: baseIcons.shirt,
  shoe: baseIcons.shoe,
  stapler: baseIcons.stapler,
  star: baseIcons.star,
  star_crescent: baseIcons.starCrescent,
  stethoscope: baseIcons.stethoscope,
  stiletto: baseIcons.stiletto,
  suitcase: baseIcons.suitcase,
  tombstone: baseIcons.tombstone,
  truck: baseIcons.truck,
  umbrella: baseIcons.umbrella,
  vault: baseIcons.vault,
  video_camera: baseIcons.videoCamera,
  workout_bike: baseIcons.workoutBike,
  ying_yang: baseIcons.yinYang,
};

/**
 * Icons for categories that are not ordinary spending. Keys and drawing names may differ:
 * `transfer` shows `internalTransfer`, for example.
 */
export const CATEGORYNONSPENDINGICONS = {
  credit_card_payment: baseIcons.creditCardPayment,
  income: baseIcons.income,
  transfer: baseIcons.internalTransfer,
  investment: baseIcons.investment,
  reimbursement: baseIcons.reimbursement,
  savings_transfer: baseIcons.savingsTransfer,
  ignore: baseIcons.ignore,
  // The API misspells this key, so the app must use the same spelling.
  tax_deductable: baseIcons.taxDeductible,
};

/**
 * Here too the key is the category's and the value is the drawing's name, so a drawing can be
 * swapped without touching the key: `gifts_donations` shows `charitableDonations`.
 */
export const CATEGORYSPENDINGICONS = {
  auto_transport: baseIcons.autoTransport,
  bills_utilities: baseIcons.billsUtilities,
  business_expense: baseIcons.business,
  cash_checks: baseIcons.cashChecks,
  dining_drinks: baseIcons.diningDrinks,
  gifts_donations: baseIcons.charitableDonations,
  education: baseIcons.education,
  entertainment_recreation: baseIcons.entertainmentRec,
  family_care: baseIcons.familyCare,
  fees: baseIcons.fees,
  gift: baseIcons.gift,
  groceries: baseIcons.groceries,
  health_fitness: baseIcons.healthWellness,
  home_housing: baseIcons.homeGarden,
  legal: baseIcons.legal,
  loan_repayment: baseIcons.loanRepayment,
  medical: baseIcons.medical,
  personal_care: baseIcons.personalCare,
  pets: baseIcons.pets,
  shopping: baseIcons.shopping,
  software: baseIcons.softwareTech,
  taxes: baseIcons.taxes,
  travel_vacation: baseIcons.travelVacation,
};

/**
 * The icons for transactions without a category, and for spending that no category of a budget
 * covers.
 */
export const CATEGORYEXTRAICONS = {
  'everything-else': baseIcons.everythingElse,
  other: baseIcons.uncategorized,
  everything: baseIcons.everythingElse,
  uncategorized: baseIcons.uncategorized,
};

/**
 * The order matters, because a later spread replaces an earlier entry with the same key. The
 * category maps must therefore come after `baseIcons`. Among the category maps, `gift` occurs
 * twice, but both entries use the same drawing.
 */
const registry = {
  ...baseIcons,
  ...CATEGORYCUSTOMICONS,
  ...CATEGORYNONSPENDINGICONS,
  ...CATEGORYSPENDINGICONS,
  ...CATEGORYEXTRAICONS,
};

/**
 * Derived from the merged object, so a new key in one of the maps becomes a valid name without
 * further changes, and removing a key turns its typed uses into compile errors.
 */
export type IconName = keyof typeof registry;

/**
 * All icons by name. If a category and an icon have the same name, the name shows the category's
 * icon.
 */
export const ICONS: Readonly<Record<IconName, ComponentType<DrawingProps>>> =
  Object.freeze(registry);

/**
 * `Icon` holds the same default color and size in its own code and does not read them from here,
 * so a new default has to be set in both places.
 */
export const IconMetricsConfig = {
  defaults: ['color', 'size'],
  color: 'qz-color-icon-default',
  size: 24,
} as const;
