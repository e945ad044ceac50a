/*
 * Shows the rows that change how a transaction is named, dated and classified. The component holds
 * no state: the switches reflect the `transaction` prop, and a toggle only calls the handler from
 * the parent, which has to supply new data before a switch can change. Optional handlers also
 * decide which rows exist.
 */
import {
  type ColorName,
  ContentRow,
  ContentRowSelectable,
  type IconName,
  SectionHeader,
} from '~/component-library';
import { isHiddenSubscription } from '~/models/transactions/isHiddenSubscription';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';
import { ChangeDateRow } from './ChangeDateRow';
import { RenameRow } from './RenameRow';

interface Props {
  iconColor: ColorName;
  transaction: Pick<TransactionDetail_TransactionFragment, 'subscription' | 'taxDeductible'>;
  handleRecurring: () => void;
  /**
   * Without this handler, the tax deductible row is left out.
   */
  handleTaxDeductible?: (() => void) | undefined;
  handleChangeDate: () => void;
  sectionHeader?: string | undefined;
  shortenedNames: boolean;
  isIncome: boolean;
  /**
   * Also gives the "Ignore" row its bottom border, since that row comes last when the date row is
   * hidden.
   */
  showChangeDateRow: boolean;
  /**
   * The parent prepares the text and the handler, so this section doesn't need to know the ignore
   * setting itself.
   */
  ignoreRow: {
    ignoreDescription: string;
    handleIgnore: () => void;
    /**
     * If undefined, a downward chevron is shown.
     */
    ignoreIndicator?: IconName | undefined;
  };
  /**
   * Without this handler, the rename row is left out.
   */
  onPressRenameRow?: (() => void) | undefined;
  isV2_3: boolean;
}

/**
 * The short form is the same for income and spending. The long form asks "Is Paycheck?" for income
 * and "Is Recurring?" for the rest.
 */
function getRecurringLabel(shortenedNames: boolean, isIncome: boolean): string {
  if (shortenedNames) return 'Recurring';
  return isIncome ? 'Is Paycheck?' : 'Is Recurring?';
}

/**
 * Shows the rows that rename a transaction, change its date, or mark it as recurring, tax
 * deductible or ignored.
 */
export function MarkAsSection({
  iconColor: color,
  transaction: { subscription, taxDeductible },
  handleRecurring,
  handleTaxDeductible,
  handleChangeDate,
  sectionHeader,
  shortenedNames,
  isIncome,
  showChangeDateRow,
  ignoreRow: { ignoreDescription, handleIgnore, ignoreIndicator = 'chevronDown' },
  onPressRenameRow,
  isV2_3,
}: Props) {
  // A hidden subscription counts as not recurring, so the switch is off even though `subscription`
  // isn't null.
  const isRecurring = subscription !== null && !isHiddenSubscription(subscription);
  // `isRecurring` includes the null check, and TypeScript narrows `subscription` through it as
  // long as it stays a `const`. An empty name leaves the row without a description, just as null
  // does.
  const recurringName = isRecurring ? subscription.custom_name : null;
  return (
    <>
      {sectionHeader && <SectionHeader label={sectionHeader} />}
      {onPressRenameRow && <RenameRow color={color} onPressRenameRow={onPressRenameRow} />}
      <ContentRowSelectable
        input="switch"
        formProps={{ selected: isRecurring, onToggle: handleRecurring }}
        icon={{ name: isV2_3 ? 'history' : 'event', color }}
        label={getRecurringLabel(shortenedNames, isIncome)}
        description={recurringName ? { text: recurringName, numberOfLines: 1 } : null}
        value={subscription && formatFrequency(subscription.frequency)}
        border
      />
      {handleTaxDeductible && (
        <ContentRowSelectable
          input="switch"
          formProps={{ selected: taxDeductible, onToggle: handleTaxDeductible }}
          icon={{ name: 'taxDeductible', color }}
          label={shortenedNames ? 'Tax Deductible' : 'Is Tax Deductible?'}
          border
        />
      )}
      <ContentRow
        icon={{ name: 'ignoreAction', color }}
        label="Ignore"
        value={{ text: ignoreDescription, color: 'qz-color-text-default' }}
        indicator={ignoreIndicator}
        border={showChangeDateRow}
        onPress={handleIgnore}
      />
      {showChangeDateRow && <ChangeDateRow color={color} onPressChangeDateRow={handleChangeDate} />}
    </>
  );
}
