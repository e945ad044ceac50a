/*
 * Offers to add a loan found in the credit report, or to ignore it. The account's facts are shown
 * in a card and also prefill the debt form, where the user can correct them. Both ways out use the
 * account's identifying hash, share one busy state and end in `onDone`. The form itself, with its
 * validation and submission, comes from `useAddDebtForm`.
 */
import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Card, Row, ScreenTitle, Text } from '~/component-library';
import { FormPage } from '~/components/formPage/FormPage';
import { handleMutationError } from '~/graphql/handleMutationError';
import { CloserLook } from '~/images/spending/CloserLook';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getAccountProgress } from '~/models/credit/getAccountProgress';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { getManualDebtTypeForCreditAccount } from '~/models/netWorth/creditReportLoans';
import { DEBT_TYPE_DISPLAY_MAP } from '~/models/netWorth/kinds';
import { ignoreCreditReportDebt } from '~/mutations/netWorth/ignoreCreditReportDebt';
import { dollarsToCents } from '~/utilities/money/dollarsToCents';
import { formatDollars } from '~/utilities/money/formatDollars';
import { useBusy } from '~/utilities/react/useBusy';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { useAddDebtForm } from '../forms/useAddDebtForm';

/**
 * `isSubsequentOfType` only changes the title's wording, and `allowIgnore` decides whether the
 * ignore link is there at all.
 */
interface Props {
  account: CreditAccount;
  onDone: () => void;
  allowIgnore?: boolean;
  isSubsequentOfType?: boolean;
}

/**
 * Null passes through, so an unknown amount leaves the field empty instead of claiming a zero
 * balance.
 */
const toCents = (dollars: number | null) => (dollars === null ? null : dollarsToCents(dollars));

/**
 * Keeps the zone written in the date. Otherwise midnight UTC on March 1 would turn into the last
 * day of February on a phone in New York. A missing or unreadable date gives null, which the card
 * shows as "Unknown".
 */
function getStartDate({ date_opened: opened }: CreditAccount): string | null {
  const day = DateTime.fromISO(opened ?? '', { setZone: true });
  return day.isValid ? day.toFormat('MM/dd/yyyy') : null;
}

function LoanDetailsBox({ account }: { account: CreditAccount }) {
  const { balance, loanAmountOrLimit: amount } = getAccountProgress(account);
  // The keys are the captions, and their order is the order of the columns. Amounts are compared
  // with null, so a balance of 0 is formatted as money and not shown as "Unknown".
  const facts = {
    Started: getStartDate(account),
    Amount: amount === null ? null : formatDollars(amount),
    Balance: balance === null ? null : formatDollars(balance),
  };
  return (
    <Card variant="secondary">
      <Box p={1.5} backgroundColor="qz-color-fill-accent">
        <Text.Tracked align="center">{getFormattedAccountName(account)}</Text.Tracked>
      </Box>
      <Row pv={2} ph={1}>
        {Object.entries(facts).map(([caption, value]) => (
          <Box key={caption} flex={1} alignItems="center" gap={0.5}>
            <Text.Tracked color="qz-color-text-subtle">{caption}</Text.Tracked>
            <Text.LabelSmall>{value ?? 'Unknown'}</Text.LabelSmall>
          </Box>
        ))}
      </Row>
    </Card>
  );
}

export function AddCreditReportLoan({
  account,
  onDone,
  allowIgnore = true,
  isSubsequentOfType = false,
}: Props) {
  const type = getManualDebtTypeForCreditAccount(account);
  // The kind 'other' is called "Loan", because its own label would say little in the title. The
  // same word is reported to analytics when the account is ignored.
  const subtype = type === 'other' ? 'Loan' : DEBT_TYPE_DISPLAY_MAP[type].label;
  // "Another" takes priority over the choice between "a" and "an". For the kind 'other' the title
  // reads "We found a loan", or "We found another loan" for a subsequent one.
  const article = isSubsequentOfType ? 'another' : type === 'auto' ? 'an' : 'a';
  // Ties the new debt, or the decision to ignore it, to this account of the report.
  const creditAccountUid = account.identifyingHash;
  const { balance, loanAmountOrLimit } = getAccountProgress(account);
  // The report gives dollars while the form works in cents, hence the conversion. The start date
  // is the same text that the card shows.
  const form = useAddDebtForm({
    type,
    onDone,
    creditAccountUid,
    initialValues: {
      name: getFormattedAccountName(account),
      initialBalance: toCents(loanAmountOrLimit),
      currentBalance: toCents(balance),
      startDate: getStartDate(account),
    },
  });
  const [isIgnoring, run] = useBusy();
  const finish = useWhileMounted(onDone);
  // Covers both actions, so the account cannot be ignored while it is being added, or the other
  // way round.
  const isBusy = form.isSubmitting || isIgnoring;

  // The returned promise lets `run` follow the request to its end. The error handler is the second
  // argument of `then`, so it handles a failed request but not an error thrown by `finish`. After
  // a failure the screen stays open, and both actions are available again.
  const onIgnore = () => {
    trackEvent('Dizo Account Ignored', { subtype });
    return ignoreCreditReportDebt({ creditAccountUid }).then(finish, handleMutationError);
  };
  return (
    <FormPage
      action={{
        label: 'Continue',
        isLoading: isBusy,
        isDisabled: isBusy || !form.areRequiredFieldsFilled,
        onPress: () => void form.handleSubmit(),
      }}
      link={
        allowIgnore
          ? { label: 'Ignore this account', isDisabled: isBusy, onPress: () => void run(onIgnore) }
          : undefined
      }
    >
      <Box gap={2} pb={3} bb={1} borderColor="qz-color-border-default">
        <Box alignItems="center">
          <CloserLook size={100} />
        </Box>
        <ScreenTitle title={`We found ${article} ${subtype.toLowerCase()}`} align="center" />
        <LoanDetailsBox account={account} />
      </Box>
      <Text.ParagraphRegular>Confirm your loan details below:</Text.ParagraphRegular>
      {form.formNode}
    </FormPage>
  );
}
