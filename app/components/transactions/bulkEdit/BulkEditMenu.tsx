/*
 * Shows a floating menu with two rows of two actions while bulk edit mode is on. The outer
 * component decides from the store whether the menu is mounted, and the inner one slides it with
 * the shared menu value. Both must agree on timing, because the menu has to stay mounted until it
 * has slid out.
 */
import { useState } from 'react';
import { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BoxAnimated, useBaseToPxUnits } from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import { useTimeout } from '~/utilities/react/useTimeout';
import { BulkEditMenuRow } from './BulkEditMenuRow';
import { useBulkEditAnimations } from './useBulkEditAnimations';
import { useBulkEditTransactionsStore } from './useBulkEditTransactionsStore';
import { useHandleApplyTags } from './useHandleApplyTags';
import { useHandleChangeCategory } from './useHandleChangeCategory';
import { useHandleChangeDate } from './useHandleChangeDate';
import { useHandleIgnore } from './useHandleIgnore';
import { useHandleRename } from './useHandleRename';

/** The menu's height and its distances from the edges of the screen, in units of 8 px. */
const HEIGHT = 16;
const BOTTOM_GAP = 4;
const SIDE_GAP = 2;

/**
 * Has to outlast the spring that moves the menu out, which starts without delay when the mode
 * ends. A shorter time would cut the movement off.
 */
const LEAVING_MS = 500;

function FloatingMenu() {
  const { bulkEditMenuTransition } = useBulkEditAnimations();
  const bulkEditCohort = useAbTest('bulkEdit');
  const { bottom } = useSafeAreaInsets();
  // How far down the menu moves to be out of sight: 2 * 16 + 4 = 36 units, or 288 px, plus the
  // safe area at the bottom.
  const hiddenOffset = useBaseToPxUnits()(2 * HEIGHT + BOTTOM_GAP) + bottom;
  const changeCategory = useHandleChangeCategory();
  const applyTags = useHandleApplyTags();
  const ignore = useHandleIgnore();
  const changeDate = useHandleChangeDate();
  const rename = useHandleRename();
  // A value of 0 puts the menu in place and 1 puts it at hiddenOffset. The spring can overshoot
  // slightly below 0, and EXTEND lets the menu follow it: with an offset of 300, a value of -0.02
  // lifts the menu by 6 px. Clamping would swallow this bounce.
  const slide = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(
          bulkEditMenuTransition.get(),
          [0, 1],
          [0, hiddenOffset],
          Extrapolation.EXTEND,
        ),
      },
    ],
  }));

  return (
    <BoxAnimated
      position="absolute"
      bottom={BOTTOM_GAP * 8 + bottom}
      left={SIDE_GAP * 8}
      right={SIDE_GAP * 8}
      overflow="hidden"
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor="qz-color-fill-bold"
      style={slide}
    >
      <BulkEditMenuRow
        top
        menuItems={[
          { name: 'customizeDashboard', label: 'Category', onPress: changeCategory },
          { name: 'tag', label: 'Tags', onPress: applyTags },
        ]}
      />
      <BulkEditMenuRow
        top={false}
        menuItems={[
          { name: 'ignoreAction', label: 'Ignore', onPress: ignore },
          bulkEditCohort === 'bulk-edit_date'
            ? { name: 'calendarToday', label: 'Date', onPress: changeDate }
            : { name: 'pencil', label: 'Rename', onPress: rename },
        ]}
      />
    </BoxAnimated>
  );
}

/**
 * The menu for editing the selected transactions. A hidden menu is not rendered, because keyboards
 * and screen readers would still find it.
 */
export function BulkEditMenu() {
  const isOn = useBulkEditTransactionsStore((state) => state.isInBulkEditMode);
  const [isDrawn, setIsDrawn] = useState(isOn);
  // Set during rendering, so the menu is mounted without waiting for an effect. It starts off
  // screen, since its value is still 1 until the delay for the tab bar has passed.
  if (isOn && !isDrawn) setIsDrawn(true);
  // The delay is null while the mode is on, so the menu is only removed after the mode has been
  // off for LEAVING_MS.
  useTimeout(() => setIsDrawn(false), isOn ? null : LEAVING_MS);
  return isDrawn ? <FloatingMenu /> : null;
}
