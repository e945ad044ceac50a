import type { ReactNode } from 'react';
import {
  Box,
  KeyboardAvoidingView,
  SafeAreaBox,
  ScreenTitle,
  ScrollBox,
  ScrollBoxIfNeeded,
} from '~/component-library';

interface Props {
  isKeyboardAvoiding?: boolean;
  /** Without it the step scrolls only where large text leaves no choice. */
  isScrollable?: boolean;
  title: string;
  subtitle?: string;
  body: ReactNode;
  footer?: ReactNode;
}

export function StepScreenWrapper({
  isKeyboardAvoiding = false,
  isScrollable = false,
  title,
  subtitle,
  body,
  footer,
}: Props) {
  const Scroller = isScrollable ? ScrollBox : ScrollBoxIfNeeded;
  return (
    <KeyboardAvoidingView
      flex={1}
      behavior="padding"
      enabled={isKeyboardAvoiding}
      backgroundColor="qz-color-surface-default"
    >
      <Box flex={1}>
        <Scroller keyboardShouldPersistTaps="handled">
          <ScreenTitle title={title} description={subtitle} ph={3} pt={2} pb={3} />
          {body}
          {!footer && <Box height={16} />}
        </Scroller>
      </Box>
      {footer && (
        <SafeAreaBox edges={['bottom']} ph={3} pt={1} pb={3}>
          {footer}
        </SafeAreaBox>
      )}
    </KeyboardAvoidingView>
  );
}
