/*
 * Settles which mortgage belongs to the home. After the interest rate, `AddInterestRate` asks the
 * backend for Plaid mortgages without a home: if there are some, `SelectMortgage` offers them,
 * otherwise `PlaidLinkMortgage` offers to connect one. The outcome is stored as the pair
 * `mortgageId` and `linkedNewMortgage`, which `getMortgageIdOrNull` reads during the save. A
 * picked mortgage is an ID with false, a newly linked one is null with true, and a skipped one is
 * null with false.
 */
import { useState } from 'react';
import { Box, Card, Input, Spinner } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { getFragment } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import {
  setInterestRate,
  setLinkedNewMortgage,
  setMortgageId,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { useBusy } from '~/utilities/react/useBusy';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { type DebtRow_DebtFragment, DebtRow_DebtFragmentDoc } from '../debts/DebtRow.generated';
import { HomeAddVector, HomeNotFoundVector } from '../pictures';
import { AccountOptionRow } from '../sheets/AccountOptions';
import { getPropertyMortgageFormProps } from './getPropertyMortgageFormProps';
import { findUnlinkedPlaidMortgages, getMortgagesWithoutAssets } from './mortgages';
import { PresentationScreen } from './PresentationScreen';
import { GetNetWorthDebtsDocument } from './wizard.generated';

export function AddInterestRate(props: {
  navigateToSelectMortgage: () => void;
  navigateToPlaidLink: () => void;
}) {
  const interestRate = usePropertyMortgageStore((state) => state.interestRate);
  // The rate stays text in the store and becomes a number only during the save. The Continue
  // button uses the same `parseFloat`, so "3.75" enables it, while "." gives NaN and keeps it
  // disabled.
  const formProps = getPropertyMortgageFormProps(interestRate, setInterestRate);
  const [isBusy, run] = useBusy();
  // The request in `goOn` can finish after the user has left this step, so both navigations go
  // through `useWhileMounted`.
  const toSelection = useWhileMounted(props.navigateToSelectMortgage);
  const toLink = useWhileMounted(props.navigateToPlaidLink);
  // Shared by Continue and Skip. If the request fails, neither navigation runs and the user can
  // press again. With one mortgage or more the selection opens, with none the Plaid step.
  const goOn = () =>
    void run(() =>
      getMortgagesWithoutAssets().then(
        ({ length }) => (length > 0 ? toSelection() : toLink()),
        handleMutationError,
      ),
    );
  return (
    <PresentationScreen
      headingText="Add your APR or interest rate"
      paragraphText="This is the interest rate associated with your mortgage"
      isBusy={isBusy}
      primaryButtonText="Continue"
      primaryButtonAction={goOn}
      disablePrimaryButton={Number.isNaN(parseFloat(formProps.value))}
      secondaryButtonText="Skip"
      secondaryButtonAction={() => {
        // Replaces a rate that was typed before Skip was pressed. It would otherwise still be sent
        // as `apr` with the save.
        formProps.onChange('');
        goOn();
      }}
    >
      <Input.Text.Decimal
        label="Interest Rate"
        placeholder="0.00%"
        formProps={formProps}
        indicator={formProps.value ? { element: '%', display: 'text' } : undefined}
      />
    </PresentationScreen>
  );
}

export function SelectMortgage({
  navigateToHomeIntro,
  navigateToPlaidLink,
}: {
  navigateToHomeIntro: () => void;
  navigateToPlaidLink: () => void;
}) {
  const balance = usePropertyMortgageStore((state) => state.remainingBalance) ?? '';
  // Uses the cached debts, because the previous step has just reloaded them.
  const [{ data }] = useQuery({ query: GetNetWorthDebtsDocument, isEssential: true });
  // Applies the same filter as `getMortgagesWithoutAssets`, so this list follows the rule that led
  // the user here. Until `data` is there, the list is empty.
  const mortgages = findUnlinkedPlaidMortgages(
    getFragment(DebtRow_DebtFragmentDoc, data?.viewer?.netWorth.debts ?? []),
  );
  // With several mortgages, the user taps a row. With just one, the rows get no `onSelect`, and
  // the primary button confirms `mortgages[0]`.
  const isChoice = mortgages.length > 1;
  const pick = (debt: DebtRow_DebtFragment | undefined) => {
    // Covers an empty list, where `mortgages[0]` is undefined, and a debt without an account.
    // Neither has an ID to store, so the user stays on this step.
    if (!debt?.account) return;
    setMortgageId(debt.account.id);
    // Clears the flag that an earlier visit to the Plaid step may have set, so that the stored
    // pair describes a picked mortgage.
    setLinkedNewMortgage(false);
    navigateToHomeIntro();
  };
  const words = isChoice
    ? {
        headingText: 'Select your mortgage',
        paragraphText: `Select the mortgage that has an approximate balance of ${balance}`,
        secondaryButtonText: 'It’s none of these',
      }
    : {
        headingText: 'Is this your mortgage?',
        paragraphText: `Is this your mortgage with an approximate balance of ${balance}?`,
        primaryButtonText: 'Yes, it is',
        secondaryButtonText: 'No, it isn’t',
      };
  return (
    <PresentationScreen
      {...words}
      primaryButtonAction={() => pick(mortgages[0])}
      secondaryButtonAction={navigateToPlaidLink}
    >
      <Card variant="secondary">
        {mortgages.map((debt, index) => (
          <AccountOptionRow
            key={debt.id}
            debtAccount={debt}
            hasBorder={index < mortgages.length - 1}
            onSelect={isChoice ? () => pick(debt) : undefined}
          />
        ))}
      </Card>
    </PresentationScreen>
  );
}

const INVITATION = {
  image: HomeAddVector,
  headingText: 'Let’s connect your mortgage via Plaid',
  paragraphText:
    'To get an accurate understanding of your net worth, let’s add your mortgage. Connect with Plaid to get automatic updates.',
  primaryButtonText: 'Connect mortgage via Plaid ',
};

/**
 * Takes the place of `INVITATION` after an error. The button action is the same in both cases, so
 * "Try again" simply starts the connection again.
 */
const FAILURE = {
  image: HomeNotFoundVector,
  headingText: 'We were unable to connect your mortgage via Plaid',
  paragraphText:
    'We ran into an issue connecting your mortgage via Plaid. If this problem persists you can always update the account manually.',
  primaryButtonText: 'Try again',
};

export function PlaidLinkMortgage({ navigateToHomeIntro }: { navigateToHomeIntro: () => void }) {
  const { connectNewMasterAccount } = useConnectAccount();
  // The setter is named `onLoading` because it is handed to `connectNewMasterAccount` under that
  // name.
  const [isLoading, onLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Returns a handler for either outcome. The ID has to be cleared in both cases, because
  // `getMortgageIdOrNull` prefers a stored ID. If the user had picked a mortgage, gone back and
  // linked another, the old pick would otherwise be saved with the home.
  const goOn = (linkedNewMortgage: boolean) => () => {
    setLinkedNewMortgage(linkedNewMortgage);
    setMortgageId(null);
    navigateToHomeIntro();
  };
  // With true and no ID, the save looks for the newest mortgage without a home that was created in
  // the last 15 minutes.
  const onSuccess = useWhileMounted(goOn(true));
  // The spinner is returned from the same component instead of being a separate step, so
  // `hasFailed` keeps its value while a new attempt is loading.
  if (isLoading)
    return (
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor="qz-color-surface-default"
      >
        <Spinner />
      </Box>
    );
  return (
    <PresentationScreen
      {...(hasFailed ? FAILURE : INVITATION)}
      secondaryButtonText="Skip for now"
      secondaryButtonAction={goOn(false)}
      primaryButtonAction={() =>
        void connectNewMasterAccount({
          institutionConnectPurpose: 'net_worth_debt',
          shouldPromptForAnotherLink: false,
          onLoading,
          onSuccess,
          // Changes only the text on the screen. The stored answers stay as they were until the
          // user links a mortgage or skips.
          onError: () => setHasFailed(true),
        })
      }
    />
  );
}
