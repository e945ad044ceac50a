/*
 * Draws the card that the category tiles share, with an icon above a label. It keeps no state:
 * callers decide when it is selected or busy. A busy tile still passes on presses, so callers have
 * to ignore the ones they do not want.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, CardSelectable, Spinner, Text } from '~/component-library';

interface Props {
  label: string;
  width: number;
  icon: ReactNode;
  isSelected?: boolean;
  isBusy?: boolean;
  onPress: () => void;
}

/**
 * The spinner sits in a box of the same height as the icon and label, so the tile does not change
 * size when it becomes busy.
 */
const HEIGHT = 114;
/**
 * Leaves 114 - 54 = 60 px for the icon, enough for one of 48 px. Three lines of text get 18 px
 * each.
 */
const LABEL_HEIGHT = 54;
/**
 * Compared with the window height, not the width. At exactly 700 px, the label still gets the
 * narrower padding.
 */
const TALL_SCREEN = 700;

export function Tile({ label, width, icon, isSelected = false, isBusy = false, onPress }: Props) {
  const { height } = useWindowDimensions();
  return (
    <Box width={width}>
      <CardSelectable
        control="none"
        cardContent="slot"
        formProps={{ selected: isSelected, onPress, accessibilityLabel: label }}
        slot={
          <Box height={HEIGHT} alignItems="center" justifyContent="center">
            {isBusy ? (
              <Spinner accessibilityLabel="Loading" />
            ) : (
              <>
                {icon}
                <Box
                  height={LABEL_HEIGHT}
                  ph={height > TALL_SCREEN ? 1.5 : 1}
                  justifyContent="center"
                >
                  <Text.CaptionRegular align="center" numberOfLines={3}>
                    {label}
                  </Text.CaptionRegular>
                </Box>
              </>
            )}
          </Box>
        }
      />
    </Box>
  );
}
