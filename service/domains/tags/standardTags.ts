import { TAX_DEDUCTIBLE_TAG } from '../transactions/transactionFilter.ts';

/**
 * Returns the tags that every user has. A transaction has the tag "Tax Deductible" if its column
 * `tax_deductible` is 1.
 */
export function standardTags() {
  return [
    {
      __typename: 'SyntheticTransactionTag',
      id: TAX_DEDUCTIBLE_TAG,
      syntheticTagType: 'taxDeductible',
      name: 'Tax Deductible',
      ignore_from: null,
      color: 'qz-color-category-nonSpending-taxDeductible',
      created_at: '2020-01-01T00:00:00.000Z',
    },
  ];
}
