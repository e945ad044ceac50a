import { onDemand } from '~/component-library/icons/onDemand';

export const organizePictograms = {
  bankPrimary: onDemand(async () => (await import('../drawings/BankPrimary')).BankPrimary),
  createCategory: onDemand(async () => (await import('../drawings/CreateCategory')).CreateCategory),
  createRule: onDemand(async () => (await import('../drawings/CreateRule')).CreateRule),
  transactionExportSuccess: onDemand(
    async () => (await import('../drawings/TransactionExportSuccess')).TransactionExportSuccess,
  ),
};
