/*
 * Lets the user tick the credit cards that the plan should cover. `useCardSelection` supplies the
 * cards, the ticked ones and the loading states, and this screen turns them into checkboxes, a
 * banner and a button for adding cards. Continue writes the choice to the shared setup atoms,
 * which later steps read, and then picks the next step by the number of cards.
 */
import { useStore } from 'jotai';
import {
  BannerInline,
  Box,
  Button,
  Card,
  CardSelectable,
  SkeletonContentRow,
} from '~/component-library';
import { chooseCards } from '~/models/debtPaydown/planAccounts';
import {
  DebtPaydownPlanOnboardingStep,
  DebtPaydownScreenName,
} from '~/models/debtPaydown/setUpNames';
import { DebtPaydownOnboardingAccountRow } from '../shared/DebtPaydownOnboardingAccountRow';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { DebtPaydownOnboardingScreen } from './DebtPaydownOnboardingScreen';
import { type StepProps, useGoToStep } from './stepNavigation';
import { useCardSelection } from './useCardSelection';

/**
 * Built once, since the placeholders depend on no props.
 */
const PLACEHOLDERS = [1, 2, 3].map((key) => (
  <Card key={key} variant="secondary">
    <SkeletonContentRow variant="c" />
  </Card>
));

export function DebtPaydownOnboardingConfirmCards(screen: StepProps) {
  const { params } = screen.route;
  const { cards, ticked, isBusy, isAdding, isAnyMasterAccountWaiting, toggle, addCards } =
    useCardSelection(params?.entryPoint);
  // The atoms are only written here, so the store is used directly and their changes do not render
  // this screen again.
  const store = useStore();
  const goTo = useGoToStep(screen);

  // Both atoms are set before navigating, so the next step starts at the first card of the new
  // list.
  const goOn = () => {
    store.set(debtPaydownPlanOnboarding.currentAccountIndex, 0);
    // `chooseCards` also receives the list as it was before, which matters when the user comes
    // back to this step and continues again.
    store.set(debtPaydownPlanOnboarding.userAccountList, (before) => chooseCards(ticked, before));
    // Three ticked cards lead to the ordering step; a single card has no order to choose and goes
    // straight to data entry. Zero cannot get here, because Continue is disabled then.
    if (ticked.length > 1) goTo(DebtPaydownPlanOnboardingStep.SequenceCards);
    else goTo(DebtPaydownPlanOnboardingStep.CollectCardData, { ...params, jumpToCard: 0 });
  };
  const choices = cards.map((account) => {
    // `includes` compares by reference, so `ticked` must hold the same objects as `cards`, not
    // copies with equal ids.
    const selected = ticked.includes(account);
    return (
      <CardSelectable
        key={account.id}
        variant="secondary"
        control="checkbox"
        cardContent="slot"
        slot={<DebtPaydownOnboardingAccountRow account={account} />}
        formProps={{
          selected,
          onChange: () => toggle(account.id),
          accessibilityLabel: `${selected ? 'Deselect' : 'Select'} account ${account.name}`,
          accessibilityHint: `Toggles selection of account ${account.name}`,
        }}
      />
    );
  });

  // The banner can appear below listed cards while an account is still being processed. If there
  // are no cards either, the processing text takes precedence over the one about finding none.
  return (
    <DebtPaydownOnboardingScreen
      title="Which cards are you interested in paying off?"
      description="Select all that apply."
      content={
        <Box ph={2} gap={1.5}>
          {isBusy ? PLACEHOLDERS : choices}
          {!isBusy && (isAnyMasterAccountWaiting || cards.length === 0) && (
            <BannerInline
              variant="informational"
              icon="info"
              hasLoader={isAnyMasterAccountWaiting}
              body={
                isAnyMasterAccountWaiting
                  ? 'Once your bank is done processing your data, your cards will show up here.'
                  : 'We found no credit cards with transactions. Add one to build your plan.'
              }
            />
          )}
        </Box>
      }
      footer={
        <Button
          label="Add credit cards"
          variant="secondary"
          width="full-width"
          isLoading={isAdding}
          isDisabled={isBusy}
          onPress={addCards}
        />
      }
      disableContinue={isBusy || ticked.length === 0}
      onContinue={goOn}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_CONFIRM_CARDS}
    />
  );
}
