import { onDemand } from '~/component-library/icons/onDemand';

export const organizePictograms = {
  bankPrimary: onDemand(() => require('../drawings/BankPrimary').BankPrimary),
  createCategory: onDemand(() => require('../drawings/CreateCategory').CreateCategory),
  createRule: onDemand(() => require('../drawings/CreateRule').CreateRule),
  transactionExportSuccess: onDemand(
    () => require('../drawings/TransactionExportSuccess').TransactionExportSuccess,
  ),
};
