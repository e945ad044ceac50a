/*
 * Builds the bar at the top of a screen from three columns in a row, with optional content under
 * them. The sides accept ready-made nodes or descriptions of actions, which become ScreenNavAction
 * elements, and CenterContent does the same kind of work for the middle. The bar's variant is
 * handed to all three columns so that they match.
 */
import { memo, type ReactNode } from 'react';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SafeAreaBox } from '../primitives/SafeAreaBox';
import type { ColorName } from '../tokens/ColorName';
import { CenterContent, type CenterContentConfig } from './CenterContent';
import { isReadyMade } from './isReadyMade';
import { ScreenNavAction, type ScreenNavActionProps } from './ScreenNavAction';
import type { ScreenNavigationVariant } from './screenNavigationVariantConfig';

type LeftAction = Pick<
  ScreenNavActionProps,
  'icon' | 'onPress' | 'hitSlop' | 'accessibilityLabel' | 'accessibilityHint' | 'testID'
>;

export interface ScreenNavigationProps {
  variant?: ScreenNavigationVariant | undefined;
  backgroundColor?: ColorName | undefined;
  /**
   * Either value colors the bottom line. Without one, the line is transparent but keeps its width,
   * so the bar's height stays the same.
   */
  border?: 'dynamic' | 'persistent' | undefined;
  leftAction?: LeftAction | ReactNode;
  centerContent?: CenterContentConfig;
  rightActions?: readonly ScreenNavActionProps[] | ScreenNavActionProps | ReactNode;
  /** Shown under the title and the buttons, but above the bar's bottom border. */
  bottomContent?: ReactNode;
}

const EDGES = ['top', 'left', 'right'] as const;

function renderLeft(action: ScreenNavigationProps['leftAction'], variant: ScreenNavigationVariant) {
  if (action == null || typeof action === 'boolean') return null;
  if (isReadyMade(action)) return action;
  // Only these fields are read, so a label or a badge on a left action is ignored.
  const { icon, onPress, hitSlop, accessibilityLabel, accessibilityHint, testID } =
    action as LeftAction;
  // The icon is the only visible part of a left action, so without it there would be an invisible
  // button.
  return icon ? (
    <ScreenNavAction
      {...{ variant, icon, onPress, hitSlop, accessibilityLabel, accessibilityHint, testID }}
    />
  ) : null;
}

function renderRight(
  actions: ScreenNavigationProps['rightActions'],
  variant: ScreenNavigationVariant,
) {
  if (actions == null || typeof actions === 'boolean') return null;
  // Entries of a list are read as descriptions of actions and not as elements, so this check has
  // to come before isReadyMade.
  if (Array.isArray(actions)) {
    return (actions as ScreenNavActionProps[]).map((action, index) => (
      // The index works as a key, because the actions never change their order.
      <ScreenNavAction key={index} variant={variant} {...action} />
    ));
  }
  if (isReadyMade(actions)) return actions;
  // The variant stands before the spread here and in the list, so a right action can replace it. A
  // left action always takes the bar's variant.
  return <ScreenNavAction variant={variant} {...(actions as ScreenNavActionProps)} />;
}

/** The navigation bar at the top of a screen. */
export const ScreenNavigation = memo(function ScreenNavigation({
  variant = 'primary',
  backgroundColor = 'transparent',
  border,
  leftAction,
  centerContent,
  rightActions,
  bottomContent,
}: ScreenNavigationProps) {
  // The columns start from a width of zero and share the space 1:2:1, so 360 px after the margins
  // become 90, 180 and 90. The side columns stay even when empty, which keeps the title in the
  // middle.
  return (
    <SafeAreaBox edges={EDGES} backgroundColor={backgroundColor}>
      <Box
        bb={1}
        borderColor={border ? 'qz-color-border-default' : 'transparent'}
        pv={0.5}
        justifyContent="center"
      >
        <Row justifyContent="space-between" alignItems="center" minHeight={40}>
          <Box flex={1} ml={0.75} alignItems="flex-start">
            {renderLeft(leftAction, variant)}
          </Box>
          <Box flexGrow={2} flexShrink={1} flexBasis={0} alignItems="center">
            <CenterContent content={centerContent} variant={variant} />
          </Box>
          <Row flex={1} mr={0.75} alignItems="center" justifyContent="flex-end">
            {renderRight(rightActions, variant)}
          </Row>
        </Row>
        {bottomContent}
      </Box>
    </SafeAreaBox>
  );
});
