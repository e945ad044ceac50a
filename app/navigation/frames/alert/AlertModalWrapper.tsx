/*
 * Draws the alert card in a scroll view whose content is at least as tall as the window, so that a
 * short card is centred and a tall one scrolls. The area behind the card, the row above it and the
 * close button all call the same `onRequestClose`, and hiding the alert is left to the owner of
 * that callback.
 */
import { useState, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, KeyboardScrollBox, Pressable, Row, type ColorName } from '~/component-library';
import { CloseButton } from './CloseButton';
import { TapOutsideToClose } from './TapOutsideToClose';

export interface AlertLayoutProps {
  /**
   * If false, the row that holds the close button ignores taps as well.
   */
  canTapOutsideToClose: boolean;
  /**
   * If true, the area behind the card is hidden from screen readers, because the button already
   * offers them the same action.
   */
  closeButton: boolean;
  /** The padding inside the alert, in base units of 8 px. */
  p: number;
  color: ColorName;
}

interface Props extends AlertLayoutProps {
  onRequestClose: () => void;
  children: ReactNode;
}

const MIN_HEIGHT = 100;

export function AlertModalWrapper(props: Props) {
  const { canTapOutsideToClose, closeButton, color, onRequestClose, p, children } = props;
  // Stays 0 until the first layout. A card of 900 in a window of 800 then gives the button's row a
  // top margin of 3 instead of 0.
  const [cardHeight, setCardHeight] = useState(0);
  const { height } = useWindowDimensions();

  // The alert can always scroll, because large text can make even a short message taller than the
  // window.
  return (
    <KeyboardScrollBox
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ minHeight: height, flexGrow: 1, justifyContent: 'center' }}
    >
      {canTapOutsideToClose && (
        <TapOutsideToClose accessible={!closeButton} onRequestClose={onRequestClose} />
      )}
      <Box m={2} pointerEvents="box-none">
        {closeButton && (
          <Pressable
            accessible={false}
            accessibilityRole="none"
            isDisabled={!canTapOutsideToClose}
            pressedStyle="none"
            onPress={onRequestClose}
          >
            <Row justifyContent="flex-end" mb={1.5} mt={cardHeight > height ? 3 : 0}>
              <CloseButton color="qz-color-icon-alwaysLight" onPress={onRequestClose} />
            </Row>
          </Pressable>
        )}
        <Box
          p={p}
          backgroundColor={color}
          borderRadius="qz-dimension-border-radius-large"
          overflow="hidden"
          minHeight={MIN_HEIGHT}
          onLayout={(event) => setCardHeight(event.nativeEvent.layout.height)}
        >
          {children}
        </Box>
      </Box>
    </KeyboardScrollBox>
  );
}
