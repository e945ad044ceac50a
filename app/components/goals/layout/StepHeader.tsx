/*
 * Draws the header of a step, with an optional back arrow on the left and an optional close
 * control on the right. Each control appears only if its handler is given, so a step hides one by
 * passing null or undefined. A `closeLabel` turns the close icon into a text button, but has no
 * effect without `onCloseButtonPress`.
 */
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
  /** Replaces the close icon. */
  closeLabel?: string | undefined;
}

/**
 * An empty `title` is passed on as undefined.
 */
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
    // Calls `onCloseButtonPress` without the press event. Some handlers close the flow without a
    // confirmation if they receive any argument.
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
