/*
 * Shows one card of the plan with its goal field, minimum payment and advice, or a skeleton while
 * its data loads. The card comes from the shared list by index, and typed text goes up through
 * `onUpdate`, so the goal shown in the warning is the stored one. The form also focuses its own
 * field when its card becomes the current one, either at once or after the slide.
 */
import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import {
  BannerInline,
  Box,
  Card,
  Input,
  SkeletonBox,
  SkeletonContentRow,
  Text,
  type TextFieldHandle,
} from '~/component-library';
import type { CurrencyFormProps } from '~/component-library/input/currencyInputConfig';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useTimeout } from '~/utilities/react/useTimeout';
import { DebtPaydownAccountCard } from '../../shared/DebtPaydownAccountCard';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';

interface Props {
  index: number;
  formProps: CurrencyFormProps;
  /**
   * Receives the text as typed. The caller converts it to cents.
   */
  onUpdate: (text: string) => void;
  onBlur: () => void;
}

/**
 * The time in ms in which a card slides into view. If its field got the focus earlier, browsers
 * would scroll the carousel out of place.
 */
const SLIDE_MS = 400;

/**
 * `priority` and `other` exclude each other, while `tooLow` can appear in addition to either.
 */
const ADVICE = {
  priority:
    'Since this is your top priority card, make sure to pay your minimum + some extra each month to pay it off first.',
  other: 'We recommend paying the minimum payment for this card by your statement due date.',
  tooLow: 'This goal is below the minimum due. Pay at least the minimum to avoid late fees.',
};

export function UserAccountForm({ index, formProps, onUpdate, onBlur }: Props) {
  // Undefined if the list has no card at this index.
  const card = useAtomValue(debtPaydownPlanOnboarding.userAccountList)[index];
  const isCurrent = useAtomValue(debtPaydownPlanOnboarding.currentAccountIndex) === index;
  const field = useRef<TextFieldHandle>(null);
  // While the card is loading there is no field to focus. Waiting for `fetching` to end makes this
  // value change just as the field appears, which triggers the focus then.
  const takesFocus = useIsFocused() && isCurrent && !card?.fetching;
  // Covers the case of a closed keyboard, where focusing has to wait until the card has arrived.
  useTimeout(() => field.current?.focus(), takesFocus ? SLIDE_MS : null);
  // Moves the focus at once if the phone's keyboard is open. Otherwise, digits that the user types
  // while the card slides into view would go to the previous card.
  useEffect(() => {
    if (takesFocus && Keyboard.isVisible()) field.current?.focus();
  }, [takesFocus]);

  // Must stay below the hooks, because React needs the same hooks to run in each render.
  if (!card) return null;
  if (card.fetching) {
    return (
      <Card variant="secondary">
        <SkeletonContentRow variant="c" />
        <Box ph={2} pb={2} gap={1.5}>
          <SkeletonBox height={76} />
          <SkeletonBox height={16} width={120} />
          <SkeletonBox height={54} />
        </Box>
      </Card>
    );
  }

  // Both amounts are in cents.
  const { minimumPayment: minimum, monthlyPayment: goal } = card;
  // Warns only if both amounts are known. A goal of 2500 with a minimum of 3500 is too low, and a
  // goal equal to the minimum is not. This is only advice: "Continue" checks the general limits,
  // not the card's own minimum.
  const isTooLow = goal !== undefined && minimum !== undefined && goal < minimum;
  return (
    <DebtPaydownAccountCard debt={card}>
      <Box ph={2} pb={2} gap={1}>
        <Input.Text.Currency
          label="Monthly pay down goal"
          placeholder="Enter here..."
          autoComplete="off"
          maxLength={10}
          formProps={formProps}
          inputRefProp={field}
          onUpdate={onUpdate}
          onBlur={onBlur}
        />
        <Text.CaptionRegular color="qz-color-text-subtle">
          Minimum due: {minimum === undefined ? 'unavailable' : formatCurrency({ amount: minimum })}
        </Text.CaptionRegular>
        {isTooLow && (
          <BannerInline variant="systemWarning" icon="errorOutline" body={ADVICE.tooLow} />
        )}
        <BannerInline
          variant="informational"
          icon="info"
          body={card.isPriority ? ADVICE.priority : ADVICE.other}
        />
      </Box>
    </DebtPaydownAccountCard>
  );
}
