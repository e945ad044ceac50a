/*
 * Maps the names of document and report pictograms to drawings in browsers. An entry passes
 * `drawOnDemand` an asynchronous function that imports the drawing's module and resolves to its
 * component.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * Keep each `import` inside its function. At the top of the file, it would load all these drawings
 * together with this module, even for a page that shows none of them. The browser caches a module
 * after it has loaded, so calling a loader again resolves to the same component. The keys must
 * stay equal to those in the Android file, because callers use one set of names on both platforms.
 */
export const documentPictograms = {
  application: drawOnDemand(async () => (await import('../drawings/Application')).Application),
  applicationDenied: drawOnDemand(
    async () => (await import('../drawings/ApplicationDenied')).ApplicationDenied,
  ),
  conditionallyApproved: drawOnDemand(
    async () => (await import('../drawings/ConditionallyApproved')).ConditionallyApproved,
  ),
  documents: drawOnDemand(async () => (await import('../drawings/Documents')).Documents),
  excelTemplates: drawOnDemand(
    async () => (await import('../drawings/ExcelTemplates')).ExcelTemplates,
  ),
  futurePlan: drawOnDemand(async () => (await import('../drawings/FuturePlan')).FuturePlan),
  guide: drawOnDemand(async () => (await import('../drawings/Guide')).Guide),
  letterhead: drawOnDemand(async () => (await import('../drawings/Letterhead')).Letterhead),
  notes: drawOnDemand(async () => (await import('../drawings/Notes')).Notes),
  report: drawOnDemand(async () => (await import('../drawings/Report')).Report),
  research: drawOnDemand(async () => (await import('../drawings/Research')).Research),
  resultsPresented: drawOnDemand(
    async () => (await import('../drawings/ResultsPresented')).ResultsPresented,
  ),
  signedOffer: drawOnDemand(async () => (await import('../drawings/SignedOffer')).SignedOffer),
  spendingInsights: drawOnDemand(
    async () => (await import('../drawings/SpendingInsights')).SpendingInsights,
  ),
  spendReport: drawOnDemand(async () => (await import('../drawings/SpendReport')).SpendReport),
  studentLoanPayment: drawOnDemand(
    async () => (await import('../drawings/StudentLoanPayment')).StudentLoanPayment,
  ),
  task: drawOnDemand(async () => (await import('../drawings/Task')).Task),
  templates: drawOnDemand(async () => (await import('../drawings/Templates')).Templates),
};
