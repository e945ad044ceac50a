/*
 * Asks a user with a low balance to link another account, and moves on without a press once a
 * checking account holds enough. The query supplies the balances, the component picks the two
 * largest checking accounts, and an effect watches whether one of them passes the limit. Linking
 * another account triggers a delayed refetch, which feeds the same calculation again. Skipping and
 * the picker's continue action lead to the same `onContinue`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  Box,
  Card,
  CardSectionHeader,
  ContentRow,
  InstitutionLogo,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  useConfetti,
  useReducedMotion,
} from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useQuery } from '~/graphql/useQuery';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useDebouncedAction } from '~/utilities/react/useDebouncedAction';
import { OnboardingLinkAccountsLowBalanceDocument } from './Linking.generated';
import { PURPOSE } from './useLowFrictionFLAExperiment';

/**
 * The comparison is strict, so a balance of exactly 5000 still counts as low.
 */
const LOW_BALANCE = 5000;

export function OnboardingLinkAccountsLowBalance({ onContinue }: { onContinue: () => void }) {
  const [{ data }, refetch] = useQuery({
    query: OnboardingLinkAccountsLowBalanceDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const { connectNewMasterAccount } = useConnectAccount();
  const { startConfetti, confettiNode } = useConfetti();
  const isReducedMotion = useReducedMotion();
  const [linking, setLinking] = useState(false);
  // Delays the reload by 1000 ms after linking. It asks for `network-only` again, since a cached
  // answer would still lack the new account.
  const refetchSoon = useDebouncedAction<void>(
    () => refetch({ requestPolicy: 'network-only' }),
    1000,
  );

  // Flattens the accounts of all connections, keeps the checking ones and takes the two largest.
  // Balances of 200, 7000 and 4000 give 7000 and 4000. A missing balance counts as 0, and each
  // account carries its bank along for the logo and description. Sorting must come before the cut,
  // or the largest account could be dropped.
  const checking = (data?.viewer?.masterAccounts.edges ?? [])
    .flatMap(({ node: { institution, accounts } }) =>
      accounts.edges.map(({ node }) => ({
        ...node,
        institution,
        amount: node.displayedBalance ?? 0,
      })),
    )
    .filter(({ customType }) => customType === 'checking')
    .sort((a, b) => b.amount - a.amount)
    .slice(0, 2);

  // Looking at two accounts is enough, because the list is sorted and the largest balance of all
  // is in it.
  const holdsEnough = checking.some(({ amount }) => amount > LOW_BALANCE);
  // Gives the effect the current `onContinue` without making it a dependency. Otherwise a parent
  // that passes a new function on each render would trigger the effect again.
  const moveOn = useEffectEvent(onContinue);
  // Also fires right after the first load if the balance is already high enough, so such a user
  // passes through without pressing anything.
  useEffect(() => {
    if (holdsEnough) moveOn();
  }, [holdsEnough]);

  const addAccount = () =>
    void connectNewMasterAccount({
      institutionConnectPurpose: PURPOSE,
      shouldPromptForAnotherLink: false,
      flaContinue: onContinue,
      onLoading: setLinking,
      // Confetti is left out for users who prefer reduced motion; the refetch happens either way.
      onSuccess() {
        if (!isReducedMotion) startConfetti();
        refetchSoon();
      },
    });

  return (
    <>
      <ScrollBoxWithFooter_Deprecated
        footer={
          <>
            <OnboardingFooterButton variant="secondary" label="Skip for now" onPress={onContinue} />
            <OnboardingFooterButton
              mt={-1.5}
              background="transparent"
              label="Add another account"
              onPress={addAccount}
            />
          </>
        }
      >
        <Box ph={3} pb={2} gap={3}>
          <ScreenTitle
            pictogram={{ name: 'lowBalanceAlert', size: 'large' }}
            title="Let’s find more insights"
            description="Velmor Money works best if you add your main checking account or the one you use the most."
          />
          {checking.length > 0 && (
            <Card variant="secondary" sectionHeader={<CardSectionHeader label="Already linked" />}>
              {checking.map(({ id, name, number, institution, amount }, index) => (
                <ContentRow
                  key={id}
                  border={index < checking.length - 1}
                  logo={<InstitutionLogo institution={institution} size={36} />}
                  label={name}
                  description={number ? `••••${number} | ${institution.name}` : institution.name}
                  value={formatCurrency({ amount })}
                />
              ))}
            </Card>
          )}
        </Box>
      </ScrollBoxWithFooter_Deprecated>
      <ScreenLoader loading={!data || linking} />
      {confettiNode}
    </>
  );
}
