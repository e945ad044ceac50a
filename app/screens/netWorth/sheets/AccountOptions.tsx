/*
 * Lists debt accounts as rows and saves the one the user presses. A press records the account's
 * id, waits for the parent's save and then closes the sheet. Meanwhile, the pressed row shows a
 * spinner in place of its chevron.
 */
import { useState } from 'react';
import { ContentRow, InstitutionLogo } from '~/component-library';
import { ICON_SIZE } from '~/components/netWorth/look';
import { useBusy } from '~/utilities/react/useBusy';
import { getFormattedValue } from '../getFormattedValue';
import type { DebtRow_DebtFragment } from '../debts/DebtRow.generated';
import type { Closable } from './sheetParts';

type Debt = DebtRow_DebtFragment;

interface RowProps {
  debtAccount: Debt;
  /**
   * Without a handler, the row shows no chevron.
   */
  onSelect?: (() => void) | undefined;
  isSaving?: boolean;
  hasBorder: boolean;
}

export const AccountOptionRow = ({
  debtAccount: { name, institution, balanceCents },
  onSelect,
  isSaving = false,
  hasBorder,
}: RowProps) => (
  <ContentRow
    label={{ text: name, numberOfLines: 2 }}
    description={institution?.name}
    value={getFormattedValue(balanceCents)}
    border={hasBorder}
    onPress={onSelect}
    logo={institution ? <InstitutionLogo institution={institution} size={ICON_SIZE} /> : undefined}
    indicator={onSelect && !isSaving ? 'chevronRight' : undefined}
    spinner={isSaving ? { variant: 'primary', size: 'small' } : undefined}
  />
);

interface Props extends Closable {
  debts: readonly Debt[];
  onSelectAccount: (debt: Debt) => Promise<void>;
}

/** Lets the user choose one account. The sheet closes once the choice is saved. */
export function AccountOptions({ debts, onSelectAccount, onRequestClose }: Props) {
  const [isSaving, run] = useBusy();
  // Tells which row gets the spinner. The id stays set after saving ends, so the rows also check
  // isSaving.
  const [chosenId, setChosenId] = useState<string | null>(null);
  // Closing comes after the awaited save. If the save rejects, onRequestClose is not reached and
  // the sheet stays open.
  const select = (debt: Debt) =>
    run(async () => {
      setChosenId(debt.id);
      await onSelectAccount(debt);
      onRequestClose();
    });
  // Each row but the last has a border: with three debts, those at index 0 and 1.
  return debts.map((debt, index) => (
    <AccountOptionRow
      key={debt.id}
      debtAccount={debt}
      onSelect={() => void select(debt)}
      isSaving={isSaving && debt.id === chosenId}
      hasBorder={index < debts.length - 1}
    />
  ));
}
