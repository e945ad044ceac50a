/*
 * Maps spending category names to Android drawings. Each of the twenty-five entries wraps its
 * require in an arrow, so loading the table leaves every drawing module unevaluated until
 * drawOnDemand asks for it. The loader then returns the component synchronously, typed through the
 * DrawingProps argument.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * The web table has the same keys but imports every drawing up front, so a category icon added
 * here needs both an import and an entry there. The object is not annotated, which lets TypeScript
 * infer the exact set of keys: a lookup by a literal name outside that set is a compile error
 * under strict settings. An index by an arbitrary string needs its own check, since an unknown
 * name gives undefined.
 */
export const spendingCategoryIcons = {
  autoTransport: drawOnDemand<DrawingProps>(() => require('../drawings/AutoTransport').AutoTransport),
  billsUtilities: drawOnDemand<DrawingProps>(
    () => require('../drawings/BillsUtilities').BillsUtilities,
  ),
  business: drawOnDemand<DrawingProps>(() => require('../drawings/Business').Business),
  cashChecks: drawOnDemand<DrawingProps>(() => require('../drawings/CashChecks').CashChecks),
  charitableDonations: drawOnDemand<DrawingProps>(
    () => require('../drawings/CharitableDonations').CharitableDonations,
  ),
  diningDrinks: drawOnDemand<DrawingProps>(() => require('../drawings/DiningDrinks').DiningDrinks),
  education: drawOnDemand<DrawingProps>(() => require('../drawings/Education').Education),
  entertainmentRec: drawOnDemand<DrawingProps>(
    () => require('../drawings/EntertainmentRec').EntertainmentRec,
  ),
  everythingElse: drawOnDemand<DrawingProps>(
    () => require('../drawings/EverythingElse').EverythingElse,
  ),
  familyCare: drawOnDemand<DrawingProps>(() => require('../drawings/FamilyCare').FamilyCare),
  fees: drawOnDemand<DrawingProps>(() => require('../drawings/Fees').Fees),
  gift: drawOnDemand<DrawingProps>(() => require('../drawings/Gift').Gift),
  groceries: drawOnDemand<DrawingProps>(() => require('../drawings/Groceries').Groceries),
  healthWellness: drawOnDemand<DrawingProps>(
    () => require('../drawings/HealthWellness').HealthWellness,
  ),
  homeGarden: drawOnDemand<DrawingProps>(() => require('../drawings/HomeGarden').HomeGarden),
  legal: drawOnDemand<DrawingProps>(() => require('../drawings/Legal').Legal),
  loanRepayment: drawOnDemand<DrawingProps>(() => require('../drawings/LoanRepayment').LoanRepayment),
  medical: drawOnDemand<DrawingProps>(() => require('../drawings/Medical').Medical),
  personalCare: drawOnDemand<DrawingProps>(() => require('../drawings/PersonalCare').PersonalCare),
  pets: drawOnDemand<DrawingProps>(() => require('../drawings/Pets').Pets),
  shopping: drawOnDemand<DrawingProps>(() => require('../drawings/Shopping').Shopping),
  softwareTech: drawOnDemand<DrawingProps>(() => require('../drawings/SoftwareTech').SoftwareTech),
  taxes: drawOnDemand<DrawingProps>(() => require('../drawings/Taxes').Taxes),
  travelVacation: drawOnDemand<DrawingProps>(
    () => require('../drawings/TravelVacation').TravelVacation,
  ),
  uncategorized: drawOnDemand<DrawingProps>(() => require('../drawings/Uncategorized').Uncategorized),
};
