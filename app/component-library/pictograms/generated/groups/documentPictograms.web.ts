import { onDemand } from '~/component-library/icons/onDemand';

export const documentPictograms = {
  application: onDemand(async () => (await import('../drawings/Application')).Application),
  applicationDenied: onDemand(
    async () => (await import('../drawings/ApplicationDenied')).ApplicationDenied,
  ),
  conditionallyApproved: onDemand(
    async () => (await import('../drawings/ConditionallyApproved')).ConditionallyApproved,
  ),
  documents: onDemand(async () => (await import('../drawings/Documents')).Documents),
  excelTemplates: onDemand(async () => (await import('../drawings/ExcelTemplates')).ExcelTemplates),
  futurePlan: onDemand(async () => (await import('../drawings/FuturePlan')).FuturePlan),
  guide: onDemand(async () => (await import('../drawings/Guide')).Guide),
  letterhead: onDemand(async () => (await import('../drawings/Letterhead')).Letterhead),
  notes: onDemand(async () => (await import('../drawings/Notes')).Notes),
  report: onDemand(async () => (await import('../drawings/Report')).Report),
  research: onDemand(async () => (await import('../drawings/Research')).Research),
  resultsPresented: onDemand(
    async () => (await import('../drawings/ResultsPresented')).ResultsPresented,
  ),
  signedOffer: onDemand(async () => (await import('../drawings/SignedOffer')).SignedOffer),
  spendingInsights: onDemand(
    async () => (await import('../drawings/SpendingInsights')).SpendingInsights,
  ),
  spendReport: onDemand(async () => (await import('../drawings/SpendReport')).SpendReport),
  studentLoanPayment: onDemand(
    async () => (await import('../drawings/StudentLoanPayment')).StudentLoanPayment,
  ),
  task: onDemand(async () => (await import('../drawings/Task')).Task),
  templates: onDemand(async () => (await import('../drawings/Templates')).Templates),
};
