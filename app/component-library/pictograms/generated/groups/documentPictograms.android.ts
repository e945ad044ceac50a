import { onDemand } from '~/component-library/icons/onDemand';

export const documentPictograms = {
  application: onDemand(() => require('../drawings/Application').Application),
  applicationDenied: onDemand(() => require('../drawings/ApplicationDenied').ApplicationDenied),
  conditionallyApproved: onDemand(
    () => require('../drawings/ConditionallyApproved').ConditionallyApproved,
  ),
  documents: onDemand(() => require('../drawings/Documents').Documents),
  excelTemplates: onDemand(() => require('../drawings/ExcelTemplates').ExcelTemplates),
  futurePlan: onDemand(() => require('../drawings/FuturePlan').FuturePlan),
  guide: onDemand(() => require('../drawings/Guide').Guide),
  letterhead: onDemand(() => require('../drawings/Letterhead').Letterhead),
  notes: onDemand(() => require('../drawings/Notes').Notes),
  report: onDemand(() => require('../drawings/Report').Report),
  research: onDemand(() => require('../drawings/Research').Research),
  resultsPresented: onDemand(() => require('../drawings/ResultsPresented').ResultsPresented),
  signedOffer: onDemand(() => require('../drawings/SignedOffer').SignedOffer),
  spendingInsights: onDemand(() => require('../drawings/SpendingInsights').SpendingInsights),
  spendReport: onDemand(() => require('../drawings/SpendReport').SpendReport),
  studentLoanPayment: onDemand(() => require('../drawings/StudentLoanPayment').StudentLoanPayment),
  task: onDemand(() => require('../drawings/Task').Task),
  templates: onDemand(() => require('../drawings/Templates').Templates),
};
