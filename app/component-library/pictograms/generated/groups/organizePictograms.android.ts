/*
 * Provides Android pictograms for organizing accounts and transactions, with a synchronous
 * `require` per drawing that waits until its loader is called.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const organizePictograms = {
  bankPrimary: drawOnDemand(() => require('../drawings/BankPrimary').BankPrimary),
  createCategory: drawOnDemand(() => require('../drawings/CreateCategory').CreateCategory),
  createRule: drawOnDemand(() => require('../drawings/CreateRule').CreateRule),
  transactionExportSuccess: drawOnDemand(
    () => require('../drawings/TransactionExportSuccess').TransactionExportSuccess,
  ),
};
