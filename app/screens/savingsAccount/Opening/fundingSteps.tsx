/*
 * Covers the money part of onboarding: choosing the source account, setting the first deposit, and
 * agreeing to the disclosures. The first two steps store their answers with `updateData`; the
 * later ones use the stored account id to find the account again in the list from
 * `useSourceAccountSelectOptions`. Each step calls the flow's `onContinue` only when its own form,
 * warning or request has been dealt with.
 */
import { useState } from 'react';
import { Box, Checkbox, ContentRow, Card, Input, Link, useForm } from '~/component-library';
import { LinkSourceAccount } from '~/components/goals/LinkSourceAccount';
import { useSourceAccountSelectOptions } from '~/components/goals/useSourceAccountSelectOptions';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { URLS } from '~/config/URLS';
import { handleMutationError } from '~/graphql/handleMutationError';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import { trackConsentAgreement } from '~/mutations/savingsAccount/trackConsentAgreement';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBusy } from '~/utilities/react/useBusy';
import { formatSourceAccountLabel } from '../formatSourceAccountLabel';
import { HYSAAddMoneyOverdraftModal } from '../Transfer/HYSAAddMoneyOverdraftModal';
import { useHYSAOnboarding } from './HYSAOnboardingProvider';
import { Step, type StepProps } from './Step';

/**
 * Offers the accounts that can fund the savings, or a way to link one when there are none. Linking
 * triggers a refetch, which is how a new account gets into the list.
 */
export function HYSAOnboardingSourceAccountScreen(props: StepProps) {
  const { data, updateData } = useHYSAOnboarding();
  const { accounts, defaultSourceAccount, hasNoSourceAccountOptions, refetchAccounts, fetching } =
    useSourceAccountSelectOptions();
  // An account chosen earlier takes precedence over the default one, so returning to this step
  // keeps the user's choice.
  const { formProps, values, errors, handleSubmit } = useForm({
    inputs: {
      source: Input.Select.config({
        options: accounts.map((account) => ({
          value: account.id,
          label: formatSourceAccountLabel(account),
        })),
        required: 'Please select a source account',
        initialValue: data.sourceAccountId ?? defaultSourceAccount?.id,
      }),
    },
    onSubmit({ source }) {
      updateData({ sourceAccountId: source });
      props.onContinue();
    },
  });
  // The loader appears only while there is nothing to list. A refetch with accounts already loaded
  // leaves the form, and the selection in it, on the screen.
  if (fetching && accounts.length === 0) return <PageLoader />;
  return (
    <Step
      {...props}
      title="Which account should we use to fund your savings?"
      subtitle="We'll use your selected account to fund your new High Yield Savings account."
      isDisabled={!values.source || Boolean(errors.source)}
      onContinue={() => void handleSubmit()}
    >
      {hasNoSourceAccountOptions ? (
        <LinkSourceAccount onLinked={refetchAccounts} />
      ) : (
        <Input.Select
          formProps={formProps.source}
          label="Transfer From"
          title="Transfer From"
          placeholder="Select an account..."
        />
      )}
    </Step>
  );
}

/**
 * Asks for the first deposit, in cents, within the limits that come with the source accounts. An
 * amount above the account's balance needs an extra confirmation but is not forbidden.
 */
export function HYSAOnboardingInitialFundingScreen(props: StepProps) {
  const { data, updateData } = useHYSAOnboarding();
  const {
    accounts,
    hysaInitialFundingMinCents: minimum,
    hysaInitialFundingMaxCents: maximum,
  } = useSourceAccountSelectOptions();
  // Undefined while the accounts are loading, or if the stored id is not in the list.
  const source = accounts.find(({ id }) => id === data.sourceAccountId);
  // The displayed balance is used only when the available one is null or undefined. An available
  // balance of 0 counts as a real value and is kept.
  const available = source?.available_balance ?? source?.displayedBalance;
  const [isOverdraft, setIsOverdraft] = useState(false);
  const { formProps, values, errors, handleSubmit } = useForm({
    inputs: {
      amount: Input.Text.Currency.config({
        required: 'Amount is required',
        initialValue: data.initialFundingAmountCents,
        minimum,
        maximum,
      }),
    },
    onSubmit({ amount }) {
      // Saved before the balance is compared, so the amount is already stored when the user
      // confirms in the modal, which only has to continue.
      updateData({ initialFundingAmountCents: amount });
      // With 5000 available, a deposit of 7500 opens the warning, while exactly 5000 continues at
      // once. If no balance is known there is nothing to compare with, and the flow continues
      // without a warning.
      if (amount !== null && typeof available === 'number' && amount > available)
        setIsOverdraft(true);
      else props.onContinue();
    },
  });
  // The subtitle and the form need both limits, so the step waits for them. This return has to
  // stay below the hooks, which must run in the same order on every render.
  if (minimum === undefined || maximum === undefined) return <PageLoader />;
  // Takes cents, like the limits and the stored amount.
  const dollars = (amount: number) => formatCurrency({ amount, shorten: 'dollarsIfEven' });
  return (
    <Step
      {...props}
      title="How much would you like to start with?"
      subtitle={`Your first deposit can be anything from ${dollars(minimum)} to ${dollars(maximum)}.`}
      isDisabled={values.amount === null || Boolean(errors.amount)}
      onContinue={() => void handleSubmit()}
    >
      <Input.Text.Currency
        formProps={formProps.amount}
        label="First Deposit"
        placeholder="$0"
        autoFocus
      />
      <HYSAAddMoneyOverdraftModal
        visible={isOverdraft}
        sourceAccountLabel={formatShortAccountLabel({
          accountName: source?.institution.name,
          accountNumber: source?.number,
        })}
        onContinue={() => {
          // Closes the warning before moving on, so that it does not stay open on this screen.
          // Cancelling also closes it, but leaves the user here to change the amount.
          setIsOverdraft(false);
          props.onContinue();
        }}
        onCancel={() => setIsOverdraft(false)}
      />
    </Step>
  );
}

/**
 * Sums up the first deposit and its source, and asks for consent. The account itself is not
 * created here: this step records the agreement and then continues.
 */
export function HYSAOnboardingDisclosuresScreen(props: StepProps) {
  const { data } = useHYSAOnboarding();
  // Needed only for the summary; while it is undefined, the "From" row has no description.
  const source = useSourceAccountSelectOptions().accounts.find(
    ({ id }) => id === data.sourceAccountId,
  );
  // Starts unchecked, which keeps the button disabled until the user agrees.
  const [hasAgreed, setHasAgreed] = useState(false);
  const [isSending, runAlone] = useBusy();
  const agree = async () => {
    // Awaited first, so the flow can't go on to open the account before the consent is recorded.
    // If this call fails, `onContinue` is not reached.
    await trackConsentAgreement({ agreement: 'hysa_disclosures' });
    props.onContinue();
  };
  return (
    <Step
      {...props}
      title="Review and open your account"
      subtitle="We’ll make your first deposit as soon as the account is open."
      buttonLabel="Agree and Open Account"
      isDisabled={!hasAgreed}
      isLoading={isSending}
      onContinue={() => void runAlone(agree).catch(handleMutationError)}
    >
      <Box gap={3}>
        <Card variant="secondary">
          <ContentRow
            border
            icon="money"
            label="First deposit"
            description={formatCurrency({ amount: data.initialFundingAmountCents ?? 0 })}
          />
          <ContentRow
            icon="accountBalance"
            label="From"
            description={source && formatSourceAccountLabel(source)}
          />
        </Card>
        <Checkbox
          verticalAlign="top"
          size="small"
          isChecked={hasAgreed}
          onChange={setHasAgreed}
          label="I agree to the account’s disclosures and terms, and allow Velmor Money to make this deposit."
        />
        <Link
          alignSelf="flex-start"
          label="Disclosures and Terms"
          iconRight="exit"
          onPress={() => void openExternalLink(URLS.HYSA_DISCLOSURES)}
        />
      </Box>
    </Step>
  );
}
