/** The icon, title and color that the page header shows for a group of categories. */
export const metaCategoryHeaderProps = {
  earned: { iconKey: 'moneyBag', title: 'Income', colors: { base: 'qz-color-icon-default' } },
  ignored: {
    iconKey: 'ignore',
    title: 'Ignored',
    colors: { base: 'qz-color-category-nonSpending-ignore' },
  },
  taxDeductible: {
    iconKey: 'tax_deductable',
    title: 'Tax Deductible',
    colors: { base: 'qz-color-category-nonSpending-taxDeductible' },
  },
  spent: { iconKey: 'wallet', title: 'Spending', colors: { base: 'qz-color-icon-default' } },
} as const;
