import type { ReactNode } from 'react';
import {
  Box,
  CloseButton_Deprecated,
  HeaderArrow,
  HeaderButton_Deprecated,
} from '~/component-library';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';

export interface StepControls {
  onBackButtonPress?: (() => void) | null | undefined;
  onCloseButtonPress?: (() => void) | null | undefined;
  /** Shown in place of the cross. */
  closeLabel?: string | undefined;
}

export const StepHeader = ({
  title,
  onBackButtonPress,
  onCloseButtonPress,
  closeLabel,
}: StepControls & { title?: ReactNode }) => (
  <HomeScreenPseudoHeader
    headerColor="qz-component-screenNavigation-fill-primary"
    title={title || undefined}
    titleColor="qz-color-text-default"
    headerLeft={
      onBackButtonPress && (
        <Box ml={1}>
          <HeaderArrow onPress={() => onBackButtonPress()} />
        </Box>
      )
    }
    // Without an argument: to a flow, any argument means "don't ask".
    headerRight={
      onCloseButtonPress &&
      (closeLabel ? (
        <HeaderButton_Deprecated label={closeLabel} onPress={() => onCloseButtonPress()} />
      ) : (
        <CloseButton_Deprecated onPress={() => onCloseButtonPress()} />
      ))
    }
  />
);
