/*
 * Summarizes the date, amount and account filters in three columns. `FormFilterCard` turns the
 * filters into display text and logo data, and `FilterCard` only lays them out. The category page
 * shows it when no month chart applies, for example because further filters are active.
 */
import type { ReactNode } from 'react';
import { Box, Row, Text } from '~/component-library';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { getAmountFilterDisplay } from '~/models/categories/getAmountFilterDisplay';
import { getDateFilterDisplay } from '~/models/categories/getDateFilterDisplay';
import { AccountsFilter } from './AccountsFilter';
import { useAccountLogoFilter } from './useAccountLogoFilter';

/**
 * Each column may shrink, so a long date range takes less room from its neighbours than it would
 * at full width.
 */
const Column = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <Box gap={0.5} flexShrink={1}>
    <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
    {children}
  </Box>
);

interface Props {
  /**
   * Already formatted for display, like `amounts`. The raw filters do not reach the layout
   * component.
   */
  dates: string;
  amounts: string;
  accountLogoData: ReturnType<typeof useAccountLogoFilter>;
}

function FilterCard({ dates, amounts, accountLogoData }: Props) {
  return (
    <Row
      justifyContent="space-between"
      gap={2}
      ph={2.5}
      pv={2}
      bb={1}
      borderColor="qz-color-border-default"
    >
      <Column caption="Dates">
        <Text.LabelSmall titlecase>{dates}</Text.LabelSmall>
      </Column>
      <Column caption="Amounts">
        <Text.LabelSmall>{amounts}</Text.LabelSmall>
      </Column>
      <Column caption="Accounts">
        <AccountsFilter accountLogoData={accountLogoData} />
      </Column>
    </Row>
  );
}

/** Shows the active filters in place of the chart. */
export function FormFilterCard({ filters }: { filters: TransactionListFilters }) {
  // The hook runs its own query for the accounts, so the dates and amounts can appear before the
  // logos are known.
  const accountLogoData = useAccountLogoFilter({ selectedAccountIds: filters.accountIds });
  return (
    <FilterCard
      dates={getDateFilterDisplay(filters)}
      amounts={getAmountFilterDisplay({ amountFilter: filters.amount })}
      accountLogoData={accountLogoData}
    />
  );
}
