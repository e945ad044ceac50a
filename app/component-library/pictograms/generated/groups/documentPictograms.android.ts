/*
 * Maps the names of document and report pictograms to drawings on Android. An entry passes
 * `drawOnDemand` a function that requires the drawing's module and returns its component without a
 * promise.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * To add a drawing, add the same key here and in the web file, or the name will be unknown on one
 * platform. The key starts with a small letter, and the module and its export with a capital.
 * Check the export name by hand, because `require` returns an untyped value.
 */
export const documentPictograms = {
  application: drawOnDemand(() => require('../drawings/Application').Application),
  applicationDenied: drawOnDemand(() => require('../drawings/ApplicationDenied').ApplicationDenied),
  conditionallyApproved: drawOnDemand(
    () => require('../drawings/ConditionallyApproved').ConditionallyApproved,
  ),
  documents: drawOnDemand(() => require('../drawings/Documents').Documents),
  excelTemplates: drawOnDemand(() => require('../drawings/ExcelTemplates').ExcelTemplates),
  futurePlan: drawOnDemand(() => require('../drawings/FuturePlan').FuturePlan),
  guide: drawOnDemand(() => require('../drawings/Guide').Guide),
  letterhead: drawOnDemand(() => require('../drawings/Letterhead').Letterhead),
  notes: drawOnDemand(() => require('../drawings/Notes').Notes),
  report: drawOnDemand(() => require('../drawings/Report').Report),
  research: drawOnDemand(() => require('../drawings/Research').Research),
  resultsPresented: drawOnDemand(() => require('../drawings/ResultsPresented').ResultsPresented),
  signedOffer: drawOnDemand(() => require('../drawings/SignedOffer').SignedOffer),
  spendingInsights: drawOnDemand(() => require('../drawings/SpendingInsights').SpendingInsights),
  spendReport: drawOnDemand(() => require('../drawings/SpendReport').SpendReport),
  studentLoanPayment: drawOnDemand(
    () => require('../drawings/StudentLoanPayment').StudentLoanPayment,
  ),
  task: drawOnDemand(() => require('../drawings/Task').Task),
  templates: drawOnDemand(() => require('../drawings/Templates').Templates),
};
