/*
 * Shows the card form and leaves the work to `useAddCard`: `CardField` reports changes to
 * `changeCard`, and the hook returns what decides whether a loader, a problem text or a retry
 * button appears. The screen itself keeps only the focus state, for the border. `onRequestClose`
 * is passed on to the hook and not called here.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  fontStyles,
  ScreenLoader,
  ScrollBox,
  Text,
  useTheme,
} from '~/component-library';
import { CardField } from '~/platform/cardPayments/CardField';
import type { AddPaymentParams } from './PaymentSelectorParams';
import { useAddCard } from './useAddCard';

interface Props {
  route: { params: AddPaymentParams };
  onRequestClose: () => void;
}

/**
 * Adds a payment card as soon as the user has filled in all its fields. A button appears only after
 * a failure, to try again.
 */
export function AddPaymentScreen({ route: { params }, onRequestClose }: Props) {
  const theme = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const { isSubmitting, canRetry, problem, changeCard, submit } = useAddCard({
    ...params,
    onRequestClose,
  });
  // The loader sits beside the form instead of replacing it, so `CardField` stays mounted while a
  // card is being submitted.
  return (
    <Box flex={1}>
      <ScrollBox
        flex={1}
        safeBottom
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={CONTENT}
      >
        <Text.HeadingRegular accessibilityRole="header">Add card</Text.HeadingRegular>
        <Text.ParagraphLarge color="qz-color-text-subtle" mt={1}>
          Enter your credit or debit card details into the box below
        </Text.ParagraphLarge>
        <CardField
          onCardChange={changeCard}
          numberPlaceholder="4242 4242 4242 4242"
          backgroundColor={theme.color('qz-component-input-fill-default')}
          textColor={theme.color('qz-color-text-default')}
          placeholderColor={theme.color('qz-color-text-placeholder')}
          fontFamily={fontFamily}
          onFocusChange={setIsFocused}
          style={[
            FIELD,
            isFocused
              ? { borderWidth: 2, borderColor: theme.color('qz-color-border-bold') }
              : { borderWidth: 1, borderColor: theme.color('qz-color-icon-placeholder') },
          ]}
        />
        {problem && (
          <Text.CaptionRegular
            mt={-2}
            accessibilityRole="alert"
            color="qz-component-input-text-error"
          >
            {problem}
          </Text.CaptionRegular>
        )}
        {canRetry && <Button label="Try again" width="full-width" onPress={() => void submit()} />}
      </ScrollBox>
      <ScreenLoader loading={isSubmitting} />
    </Box>
  );
}

/**
 * These constants may stand below the component because it reads them only when it renders, after
 * the module has loaded.
 */
const CONTENT = { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 24 };
/**
 * The vertical margin of 30 leaves room for the problem text, whose negative top margin moves it
 * up towards the field.
 */
const FIELD = {
  minHeight: 50,
  marginVertical: 30,
  paddingVertical: 12,
  paddingHorizontal: 12,
  borderRadius: 16,
};
/**
 * `CardField` takes a font family name instead of a text style, so the name is looked up once
 * here.
 */
const { fontFamily } = fontStyles.getFontStyle({ family: 'ZUDO Text' });
