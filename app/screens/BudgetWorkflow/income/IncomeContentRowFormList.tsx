/*
 * Draws income sections, each a header above its checkbox rows, with icons that follow the ticks.
 */
import { Box, ContentRowSelectable, SectionHeader } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import type { IncomeSection } from './useUIBudgetWorkflowTransactionState';

/**
 * Pairs of icon and colour key, in the order in which getCategoryIcon takes them.
 */
const INCOME_ICON = ['income', 'nonSpendingIncome'] as const;
const UNCATEGORIZED_ICON = ['uncategorized', 'spendingUncategorized'] as const;

const IncomeContentRowForm = ({ sectionHeader, contentRows }: IncomeSection) => (
  <Box>
    <SectionHeader label={sectionHeader.leftLabel} description={sectionHeader.rightLabel} />
    {contentRows.map(({ key, formProps, ...row }, index) => {
      // A ticked row shows as income at once, an unticked one as uncategorized. Of three rows,
      // those at index 0 and 1 get a border and the last does not.
      const [icon, color] = formProps.selected ? INCOME_ICON : UNCATEGORIZED_ICON;
      return (
        <ContentRowSelectable
          key={key}
          input="checkbox"
          label={row.incomeName}
          description={row.incomeDate}
          value={row.incomeValue}
          icon={getCategoryIcon(icon, color)}
          formProps={formProps}
          border={index < contentRows.length - 1}
        />
      );
    })}
  </Box>
);

/**
 * The left label is the React key, so no two sections may share one.
 */
export const IncomeContentRowFormList = ({ uiSections }: { uiSections: IncomeSection[] }) =>
  uiSections.map((section) => (
    <IncomeContentRowForm key={section.sectionHeader.leftLabel} {...section} />
  ));
