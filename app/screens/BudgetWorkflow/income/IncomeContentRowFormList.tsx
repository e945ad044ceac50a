import { Box, ContentRowSelectable, SectionHeader } from '~/component-library';
import { getCategoryIcon } from '~/components/budget/getCategoryIcon';
import type { RecentIncomeTransaction, Records } from '~/models/budget/workflowRecords';
import { getIncomeSections } from './getIncomeSections';

const INCOME_ICON = ['income', 'nonSpendingIncome'] as const;
const UNCATEGORIZED_ICON = ['uncategorized', 'spendingUncategorized'] as const;

interface Props {
  transactions: Records<RecentIncomeTransaction>;
  toggleTransaction: (id: string) => void;
  hidesTotals?: boolean;
}

export const IncomeContentRowFormList = ({ transactions, toggleTransaction, hidesTotals }: Props) =>
  getIncomeSections(transactions).map(
    ({ sectionHeader: { leftLabel, rightLabel }, contentRows }) => (
      <Box key={leftLabel}>
        <SectionHeader label={leftLabel} description={hidesTotals ? null : rightLabel} />
        {contentRows.map(({ key, selected, ...row }, index) => {
          const [icon, color] = selected ? INCOME_ICON : UNCATEGORIZED_ICON;
          return (
            <ContentRowSelectable
              key={key}
              input="checkbox"
              label={row.incomeName}
              description={row.incomeDate}
              value={row.incomeValue}
              icon={getCategoryIcon(icon, color)}
              formProps={{ selected, onChange: () => toggleTransaction(key) }}
              border={index < contentRows.length - 1}
            />
          );
        })}
      </Box>
    ),
  );
