import type { ReactNode } from 'react';
import {
  Box,
  FooterShadow,
  KeyboardAvoidingView,
  SafeAreaBox,
  ScreenTitle,
  ScrollBox,
  ScrollBoxIfNeeded,
  useOverflow,
} from '~/component-library';

interface Props {
  isKeyboardAvoiding?: boolean;
  /**
   * Whether the user can always scroll. By default, this is possible only if the step does not fit
   * on the screen.
   */
  isScrollable?: boolean;
  title: string;
  subtitle?: string;
  body: ReactNode;
  footer?: ReactNode;
  /** Pass this instead of `footer` if the keyboard may cover the footer. */
  footerBar?: ReactNode;
}

export function StepScreenWrapper({
  isKeyboardAvoiding = false,
  isScrollable = false,
  title,
  subtitle,
  body,
  footer,
  footerBar,
}: Props) {
  const Scroller = isScrollable ? ScrollBox : ScrollBoxIfNeeded;
  const { isOverflowing, ...measures } = useOverflow();
  return (
    <>
      <KeyboardAvoidingView
        flex={1}
        behavior="padding"
        enabled={isKeyboardAvoiding}
        backgroundColor="qz-color-surface-default"
      >
        <Box flex={1}>
          <Scroller {...measures} keyboardShouldPersistTaps="handled">
            <ScreenTitle title={title} description={subtitle} ph={3} pt={2} pb={3} />
            {body}
            {!footer && <Box height={16} />}
          </Scroller>
        </Box>
        {footer && (
          <FooterShadow isShown={isOverflowing}>
            <SafeAreaBox edges={['bottom']} ph={3} pt={1} pb={3}>
              {footer}
            </SafeAreaBox>
          </FooterShadow>
        )}
      </KeyboardAvoidingView>
      {footerBar && <FooterShadow isShown={isOverflowing}>{footerBar}</FooterShadow>}
    </>
  );
}
