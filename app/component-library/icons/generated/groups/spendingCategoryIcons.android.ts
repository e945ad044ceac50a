import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const spendingCategoryIcons = {
  autoTransport: onDemand<DrawingProps>(() => require('../drawings/AutoTransport').AutoTransport),
  billsUtilities: onDemand<DrawingProps>(
    () => require('../drawings/BillsUtilities').BillsUtilities,
  ),
  business: onDemand<DrawingProps>(() => require('../drawings/Business').Business),
  cashChecks: onDemand<DrawingProps>(() => require('../drawings/CashChecks').CashChecks),
  charitableDonations: onDemand<DrawingProps>(
    () => require('../drawings/CharitableDonations').CharitableDonations,
  ),
  diningDrinks: onDemand<DrawingProps>(() => require('../drawings/DiningDrinks').DiningDrinks),
  education: onDemand<DrawingProps>(() => require('../drawings/Education').Education),
  entertainmentRec: onDemand<DrawingProps>(
    () => require('../drawings/EntertainmentRec').EntertainmentRec,
  ),
  everythingElse: onDemand<DrawingProps>(
    () => require('../drawings/EverythingElse').EverythingElse,
  ),
  familyCare: onDemand<DrawingProps>(() => require('../drawings/FamilyCare').FamilyCare),
  fees: onDemand<DrawingProps>(() => require('../drawings/Fees').Fees),
  gift: onDemand<DrawingProps>(() => require('../drawings/Gift').Gift),
  groceries: onDemand<DrawingProps>(() => require('../drawings/Groceries').Groceries),
  healthWellness: onDemand<DrawingProps>(
    () => require('../drawings/HealthWellness').HealthWellness,
  ),
  homeGarden: onDemand<DrawingProps>(() => require('../drawings/HomeGarden').HomeGarden),
  legal: onDemand<DrawingProps>(() => require('../drawings/Legal').Legal),
  loanRepayment: onDemand<DrawingProps>(() => require('../drawings/LoanRepayment').LoanRepayment),
  medical: onDemand<DrawingProps>(() => require('../drawings/Medical').Medical),
  personalCare: onDemand<DrawingProps>(() => require('../drawings/PersonalCare').PersonalCare),
  pets: onDemand<DrawingProps>(() => require('../drawings/Pets').Pets),
  shopping: onDemand<DrawingProps>(() => require('../drawings/Shopping').Shopping),
  softwareTech: onDemand<DrawingProps>(() => require('../drawings/SoftwareTech').SoftwareTech),
  taxes: onDemand<DrawingProps>(() => require('../drawings/Taxes').Taxes),
  travelVacation: onDemand<DrawingProps>(
    () => require('../drawings/TravelVacation').TravelVacation,
  ),
  uncategorized: onDemand<DrawingProps>(() => require('../drawings/Uncategorized').Uncategorized),
};
