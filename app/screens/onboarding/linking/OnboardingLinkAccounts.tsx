/*
 * Runs the account linking step: it picks a layout from the experiment variant, opens the bank
 * picker and decides where "Continue" leads. The layouts only draw; connecting, checking and
 * navigation stay here and reach them as props. A press on "Continue" and the picker's own
 * continue action both end in the same check, which queries the backend and then opens one of
 * three next steps. The grouped accounts feed the layouts, the picker and that check.
 */
import { useEffect, useRef, useState } from 'react';
import { Box, ScreenLoader, Toast } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { allowedFLAAccountTypes } from '~/models/onboarding/groupAccountsByCustomType';
import { undismiss } from '~/state/dismissibles/undismiss';
import { markContinuedWithoutChecking } from '~/state/slices/onboarding/markContinuedWithoutChecking';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import * as image from './layouts/image';
import { Inner } from './layouts/Inner';
import type { ConnectOptions, Headings } from './layouts/parts';
import { ReengagementLinkAccounts } from './layouts/ReengagementLinkAccounts';
import * as search from './layouts/search';
import * as shortcut from './layouts/shortcut';
import * as types from './layouts/types';
import { OnboardingLinkAccountsContinueDocument } from './Linking.generated';
import { removeCheckingRequirement } from './removeCheckingRequirement';
import { useGroupedAccounts } from './useGroupedAccounts';
import { PURPOSE, useLowFrictionFLAExperiment } from './useLowFrictionFLAExperiment';

/**
 * The keys are the experiment variants. Each entry must supply a `Body` and a `Footer`, which is
 * why whole layout modules can be listed; `off` pairs its own body with the footer of `types`.
 */
const LAYOUTS = { types, shortcut, search, image, off: { Body: Inner, Footer: types.Footer } };
const REENGAGEMENT = { Body: ReengagementLinkAccounts, Footer: types.Footer };

function useLowFrictionFLA() {
  const { variant, loading } = useLowFrictionFLAExperiment();
  const isReturning = useRedux((state) => state.onboarding.isReturning);
  // The layout for returning users applies only when the experiment is off. A returning user in
  // the `search` variant still gets the `search` layout.
  const layout = variant === 'off' && isReturning ? REENGAGEMENT : LAYOUTS[variant];
  return { variant, loading, Body: layout.Body, Footer: layout.Footer };
}

interface Props extends Headings {
  /** Resolves once the backend has chosen the next step and the app has opened it. */
  onContinue: () => Promise<void>;
  navigateToLowBalance: () => void;
  navigateToUnsupportedInstitution: () => void;
}

export function OnboardingLinkAccounts(props: Props) {
  const { variant, loading, Body, Footer } = useLowFrictionFLA();
  // The `shortcut` variant narrows the accounts to checking, which affects the picker as well as
  // the layout.
  const accounts = useGroupedAccounts(
    variant === 'shortcut' ? ['checking'] : allowedFLAAccountTypes,
  );
  const { connectNewMasterAccount } = useConnectAccount(accounts);
  const [linkingBusy, setLinkingBusy] = useState(false);
  const [isLoading, run] = useBusy();
  // The bank picker calls a `check` that was created before the user linked accounts there. With
  // this ref, it still reads the current accounts.
  const latest = useRef(accounts);
  useEffect(() => {
    latest.current = accounts;
  });

  // Order matters: the query comes first, so a failed request changes nothing and the user can try
  // again. The checking requirement is lifted before any navigation, so the next step already sees
  // that.
  async function check() {
    const { hasCheckingAccounts, linkedAccounts } = latest.current;
    try {
      const { data, error } = await executeGraphQLQuery(OnboardingLinkAccountsContinueDocument);
      if (error) throw error;
      if (!hasCheckingAccounts) {
        markContinuedWithoutChecking();
        removeCheckingRequirement();
      }
      // Having no linked accounts wins over a low balance. `onContinue` is awaited, which keeps
      // the busy state on until the next step is open and sends its failures to the `catch` below.
      if (linkedAccounts.length === 0) props.navigateToUnsupportedInstitution();
      else if (data?.viewer?.hasLowAccountBalanceAfterFLA) props.navigateToLowBalance();
      else await props.onContinue();
    } catch (error) {
      logger.error('Error prefetching FLA data', { error });
      Toast.show({ variant: 'warning', description: 'Something went wrong. Please try again.' });
    }
  }

  function handleContinue() {
    undismiss('dashboardWelcome');
    void run(check);
  }

  // The caller's options are spread first, so they can't replace the purpose or the callbacks set
  // here. `onEnd` is taken out because it belongs to the layout: it runs when loading ends or when
  // linking never started.
  const connect = ({ onEnd, ...options }: ConnectOptions = {}) =>
    void connectNewMasterAccount({
      ...options,
      institutionConnectPurpose: PURPOSE,
      flaContinue: handleContinue,
      onLoading(isOpen) {
        setLinkingBusy(isOpen);
        if (!isOpen) onEnd?.();
      },
      onNotStarted: () => onEnd?.(),
      onSuccess: accounts.groupedAccountsRefetch,
    });

  // While the picker is busy, the loader replaces the layout and unmounts it, so state held inside
  // a layout is lost. State that must outlive linking belongs in this component, and its hooks
  // must stay above this return.
  if (loading || !accounts.hasLoaded || linkingBusy) return <ScreenLoader loading />;
  return (
    <Box flex={1}>
      <Body
        {...accounts}
        headerTitle={props.headerTitle}
        headerDescription={props.headerDescription}
        onConnectAccount={connect}
      />
      <Footer
        hasAccountsLinked={accounts.linkedAccounts.length > 0}
        hasCheckingAccounts={accounts.hasCheckingAccounts}
        isLoading={isLoading}
        onPress={handleContinue}
        onPressAddMore={() => connect()}
      />
    </Box>
  );
}

/**
 * Adds nothing to `OnboardingLinkAccounts`, because all layouts of that step already hide
 * "Continue" until a checking account is linked.
 */
export const OnboardingLinkAccountsV2RequiresChecking = (props: Props) => (
  <OnboardingLinkAccounts {...props} />
);
