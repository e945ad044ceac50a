/*
 * Maps spending category names to web drawings, all of them imported statically. No loader is
 * involved: the twenty-five components are evaluated before the table is built, and each entry
 * refers to one directly. A list showing many categories can therefore render its icons without a
 * separate request for each.
 */
import { AutoTransport } from '../drawings/AutoTransport';
import { BillsUtilities } from '../drawings/BillsUtilities';
import { Business } from '../drawings/Business';
import { CashChecks } from '../drawings/CashChecks';
import { CharitableDonations } from '../drawings/CharitableDonations';
import { DiningDrinks } from '../drawings/DiningDrinks';
import { Education } from '../drawings/Education';
import { EntertainmentRec } from '../drawings/EntertainmentRec';
import { EverythingElse } from '../drawings/EverythingElse';
import { FamilyCare } from '../drawings/FamilyCare';
import { Fees } from '../drawings/Fees';
import { Gift } from '../drawings/Gift';
import { Groceries } from '../drawings/Groceries';
import { HealthWellness } from '../drawings/HealthWellness';
import { HomeGarden } from '../drawings/HomeGarden';
import { Legal } from '../drawings/Legal';
import { LoanRepayment } from '../drawings/LoanRepayment';
import { Medical } from '../drawings/Medical';
import { PersonalCare } from '../drawings/PersonalCare';
import { Pets } from '../drawings/Pets';
import { Shopping } from '../drawings/Shopping';
import { SoftwareTech } from '../drawings/SoftwareTech';
import { Taxes } from '../drawings/Taxes';
import { TravelVacation } from '../drawings/TravelVacation';
import { Uncategorized } from '../drawings/Uncategorized';

/**
 * The cost of static imports is that anything importing this table also pulls in all the drawings.
 * Values are the components themselves, so their props types come straight from the drawing
 * modules, and a missing export fails type checking.
 */
export const spendingCategoryIcons = {
  autoTransport: AutoTransport,
  billsUtilities: BillsUtilities,
  business: Business,
  cashChecks: CashChecks,
  charitableDonations: CharitableDonations,
  diningDrinks: DiningDrinks,
  education: Education,
  entertainmentRec: EntertainmentRec,
  everythingElse: EverythingElse,
  familyCare: FamilyCare,
  fees: Fees,
  gift: Gift,
  groceries: Groceries,
  healthWellness: HealthWellness,
  homeGarden: HomeGarden,
  legal: Legal,
  loanRepayment: LoanRepayment,
  medical: Medical,
  personalCare: PersonalCare,
  pets: Pets,
  shopping: Shopping,
  softwareTech: SoftwareTech,
  taxes: Taxes,
  travelVacation: TravelVacation,
  uncategorized: Uncategorized,
};
