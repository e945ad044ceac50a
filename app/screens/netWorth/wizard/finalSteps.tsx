/*
 * Ends the wizard: saves the home with a typed or an estimated value, then confirms the result.
 * `AddHomeValue` and `HomeEstimate` both put the price into the property mortgage store and save
 * through `useSave`, which sends the whole store state to `savePropertyMortgage`. The IDs that
 * come back go through `navigateToComplete`, and `Complete` uses them to choose its text and the
 * screen to open next. The store must stay filled until the save has succeeded, so it is emptied
 * only when `Complete` unmounts.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  Box,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useConfetti,
  useReducedMotion,
} from '~/component-library';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';
import { handleMutationError } from '~/graphql/handleMutationError';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import {
  resetPropertyMortgageState,
  setCurrentPrice,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useBusy } from '~/utilities/react/useBusy';
import { VelmorHomeValuesDisclaimer } from '../details/detailParts';
import { getPropertyMortgageFormProps } from './getPropertyMortgageFormProps';
import { StepButtons } from './PresentationScreen';
import { AmountStep } from './questionSteps';
import { type AssetAccountIds, savePropertyMortgage } from './savePropertyMortgage';

/**
 * `navigateToComplete` runs only after a successful save. A failed one leaves the user on the same
 * step.
 */
interface Saving {
  navigateToComplete: (result: AssetAccountIds) => void;
}

/**
 * Saves the home, with one request at a time. After a failure, the user's input stays in the store
 * for another try.
 */
function useSave({ navigateToComplete }: Saving) {
  const [isBusy, run] = useBusy();
  // Keeps the IDs in state instead of navigating as soon as they arrive. At that moment `isBusy`
  // can still be true, and `usePreventRemove` would still be holding the screen.
  const [result, setResult] = useState<AssetAccountIds | null>(null);
  // Blocks going back during the request, because the previous step could save the same home again.
  usePreventRemove(isBusy, () => undefined);
  // Lets the effect call the latest callback without listing it as a dependency. Otherwise, a
  // parent that passes a new function on each render would trigger the navigation again.
  const complete = useEffectEvent(navigateToComplete);
  useEffect(() => {
    // Both conditions are needed: `result` shows that the save succeeded, and `!isBusy` that the
    // screen may be left. The empty object returned for an updated home is truthy, so it passes
    // too.
    if (result && !isBusy) complete(result);
  }, [result, isBusy]);
  // Reads the store when the button is pressed, not when the component renders, so the save
  // includes a value that was set just before. A rejected save goes to `handleMutationError` and
  // leaves `result` as it was.
  const save = () =>
    void run(() =>
      savePropertyMortgage(usePropertyMortgageStore.getState()).then(
        setResult,
        handleMutationError,
      ),
    );
  return { isBusy, save };
}

export function AddHomeValue(props: Saving) {
  const { isBusy, save } = useSave(props);
  const currentPrice = usePropertyMortgageStore((state) => state.currentPrice);
  return (
    <AmountStep
      formProps={getPropertyMortgageFormProps(currentPrice, setCurrentPrice)}
      headingText="Add your estimated home value"
      paragraphText="This value will be used to calculate how your home impacts your net worth"
      label="Home Value"
      isBusy={isBusy}
      onContinue={save}
    />
  );
}

export function HomeEstimate({
  estimatedValue,
  navigateToAddHomeValue,
  ...saving
}: Saving & { estimatedValue: number; navigateToAddHomeValue: () => void }) {
  // `saving` holds the remaining prop, `navigateToComplete`, which `useSave` needs.
  const { isBusy, save } = useSave(saving);
  const { confettiNode } = useConfetti({ startImmediately: !useReducedMotion() });
  const accept = () => {
    // Saves the estimate, even if the user entered another value earlier.
    setCurrentPrice(formatWholeAmount(estimatedValue));
    // Must come after `setCurrentPrice`, because `save` takes the price from the store and not
    // from an argument.
    save();
  };
  return (
    <>
      <ScrollBoxWithFooter_Deprecated
        disablePadding
        footer={
          <StepButtons
            isBusy={isBusy}
            primaryButtonText="Looks Good, Continue"
            primaryButtonAction={accept}
            secondaryButtonText="Edit Value Manually"
            secondaryButtonAction={navigateToAddHomeValue}
          />
        }
      >
        <Box flexGrow={1} p={3} gap={3} alignItems="center" justifyContent="center">
          <Text.HeadingRegular align="center" accessibilityRole="header">
            We estimate your home is worth
          </Text.HeadingRegular>
          <Box
            ph={4}
            pv={2}
            borderRadius="qz-dimension-border-radius-round"
            backgroundColor="qz-color-fill-semantic-success-subtle"
          >
            <Text.HeadingXLarge testID="home estimate" color="qz-color-text-semantic-success-bold">
              {formatWholeAmount(estimatedValue)}
            </Text.HeadingXLarge>
          </Box>
          <VelmorHomeValuesDisclaimer />
        </Box>
      </ScrollBoxWithFooter_Deprecated>
      {confettiNode}
    </>
  );
}

/**
 * Both IDs can be undefined. A home without a mortgage has no `accountNodeId`, and an updated home
 * has neither ID.
 */
interface CompleteProps {
  assetAccountIds: AssetAccountIds;
  navigateToNetWorth: () => Promise<void>;
  navigateBack: () => void;
}

export function Complete({
  assetAccountIds: { assetNodeId, accountNodeId },
  navigateToNetWorth,
  navigateBack,
}: CompleteProps) {
  const [, run] = useBusy();
  const finish = () =>
    void run(async () => {
      // Without an asset ID there is no asset screen to open, so the user just goes back. This is
      // the path after an existing home was updated.
      if (!assetNodeId) return navigateBack();
      // Waits for this navigation to finish before the next one opens the detail screen.
      await navigateToNetWorth();
      // With a mortgage, opens the loan screen, which takes both IDs. Otherwise, the asset screen
      // needs only the home's ID.
      return accountNodeId
        ? navigateHomeStack(Route.HomeStack_AssetBackedLoanScreen, {
            assetNodeId,
            accountNodeId,
            mode: 'equity',
          })
        : navigateHomeStack(Route.HomeStack_AssetScreen, { assetNodeId });
    });
  // Deletes the user's input when this last step closes. Otherwise, it would appear in the wizard
  // for the next home.
  useEffect(() => resetPropertyMortgageState, []);
  return (
    <ScrollBoxWithFooter_Deprecated
      disablePadding
      footer={<StepButtons primaryButtonText="Done" primaryButtonAction={finish} />}
    >
      <Box flexGrow={1} p={3} gap={2} alignItems="center" justifyContent="center">
        <SuccessIcon width={120} height={120} />
        <Text.HeadingRegular accessibilityRole="header">Complete</Text.HeadingRegular>
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
          {`We’ve successfully added your ${accountNodeId ? 'mortgage and ' : ''}home valuation to net worth.`}
        </Text.ParagraphRegular>
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
