/*
 * Provides the same organizing pictograms to browsers. Each loader awaits its drawing's module and
 * returns the named component, so `drawOnDemand` gets a promise here.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const organizePictograms = {
  bankPrimary: drawOnDemand(async () => (await import('../drawings/BankPrimary')).BankPrimary),
  createCategory: drawOnDemand(
    async () => (await import('../drawings/CreateCategory')).CreateCategory,
  ),
  createRule: drawOnDemand(async () => (await import('../drawings/CreateRule')).CreateRule),
  transactionExportSuccess: drawOnDemand(
    async () => (await import('../drawings/TransactionExportSuccess')).TransactionExportSuccess,
  ),
};
