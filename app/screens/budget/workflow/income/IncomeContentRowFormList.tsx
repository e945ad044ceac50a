/*
 * Draws each month of deposits as a header followed by checkbox rows. The rows keep no state of
 * their own: formProps brings the tick and its change handler from the hook that built the
 * sections.
 */
import { Box, ContentRowSelectable, SectionHeader } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import type { IncomeSection } from './useUIBudgetWorkflowTransactionState';

const INCOME_ICON = ['income', 'nonSpendingIncome'] as const;
const UNCATEGORIZED_ICON = ['uncategorized', 'spendingUncategorized'] as const;

interface Options {
  /**
   * Whether to show each deposit's account instead of an icon. In search results, the account helps
   * more to recognize a deposit.
   */
  showsAccounts?: boolean;
}

const IncomeContentRowForm = ({
  sectionHeader,
  contentRows,
  showsAccounts = false,
}: IncomeSection & Options) => (
  <Box>
    <SectionHeader label={sectionHeader.leftLabel} description={sectionHeader.rightLabel} />
    {contentRows.map(({ key, formProps, ...row }, index) => {
      // The icon follows the tick, so a deselected deposit looks uncategorized at once, although
      // its stored category is unchanged.
      const [icon, color] = formProps.selected ? INCOME_ICON : UNCATEGORIZED_ICON;
      return (
        <ContentRowSelectable
          key={key}
          input="checkbox"
          label={{ text: row.incomeName, numberOfLines: 2 }}
          description={
            showsAccounts && row.accountName
              ? `${row.incomeDate} | ${row.accountName}`
              : row.incomeDate
          }
          value={row.incomeValue}
          icon={!showsAccounts && getCategoryIcon(icon, color)}
          formProps={formProps}
          border={index < contentRows.length - 1}
        />
      );
    })}
  </Box>
);

/**
 * The month label serves as the key and holds no year, so one list must not contain the same month
 * of two years.
 */
export const IncomeContentRowFormList = ({
  uiSections,
  ...options
}: Options & { uiSections: IncomeSection[] }) =>
  uiSections.map((section) => (
    <IncomeContentRowForm key={section.sectionHeader.leftLabel} {...section} {...options} />
  ));
