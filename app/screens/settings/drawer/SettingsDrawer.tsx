/*
 * Lays out the settings drawer: a greeting with a quote, the settings rows and the log-out row,
 * all in one scroll box. `useSettingsDrawerData` supplies the content and the open state, so this
 * component only arranges them. The debug chip appears for admins only.
 */
import { memo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Box,
  Chip,
  CVStatusBar,
  Pressable,
  usePxToBaseUnits,
  Row,
  ScrollBox,
  Text,
} from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { closeSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import { useViewRef } from '~/navigation/helpers/useViewRef';
import { LogOutRow } from './LogOutRow';
import { SettingsRows } from './SettingsRows';
import { useSettingsDrawerData } from './useSettingsDrawerData';

/**
 * Takes no props, so a render of the parent doesn't render the drawer again; changes arrive
 * through its hooks.
 */
export const SettingsDrawer = memo(function SettingsDrawer() {
  // The drawer can be rendered while closed. It therefore sets the status bar only when
  // `isDrawerOpen` is true, and otherwise leaves it to the screen.
  const { settingsRows, highlightSectionIndex, isAdmin, userName, quote, author, isDrawerOpen } =
    useSettingsDrawerData();
  const viewRef = useViewRef('settingsDrawerView');
  const { top, bottom } = useSafeAreaInsets();
  // Insets come in pixels but the spacing props use base units. A top inset of 0 still gives a
  // margin of 1, and one worth 6 units gives 6. The bottom inset is added to the padding instead,
  // so 4 units give 6.
  const pxToBaseUnits = usePxToBaseUnits();
  return (
    <Box ref={viewRef} flex={1} backgroundColor="qz-color-surface-default">
      {isDrawerOpen && <CVStatusBar config="qz-utility-statusBar-default" />}
      <ScrollBox flex={1} bounces={false}>
        <Box ph={2} mt={Math.max(1, pxToBaseUnits(top))} pb={2 + pxToBaseUnits(bottom)} gap={2}>
          <Box gap={0.5}>
            <Row justifyContent={isAdmin ? 'space-between' : 'flex-end'} alignItems="center">
              {isAdmin && (
                <Chip
                  variant="primary"
                  label="Debug"
                  onPress={() => void openModal(Route.AppModal_Debug)}
                />
              )}
              {/* Only screen readers and keyboards can use this button. Other users close the
                  drawer by pressing next to it. */}
              <Box pointerEvents="none">
                <Pressable
                  style={{ width: 30, height: 30 }}
                  accessibilityLabel="Close Settings Drawer"
                  accessibilityHint="Closes the settings drawer and returns to the previous screen"
                  onPress={() => void closeSettingsDrawer()}
                />
              </Box>
            </Row>
            <Text.LabelRegular accessibilityRole="header">{`Hi ${userName ?? ''}`}</Text.LabelRegular>
            <Text.CaptionRegular color="qz-color-text-subtle">{`“${quote ?? ''}” - ${author ?? ''}`}</Text.CaptionRegular>
          </Box>
          <SettingsRows settingsRows={settingsRows} highlightSectionIndex={highlightSectionIndex} />
          <LogOutRow />
        </Box>
      </ScrollBox>
    </Box>
  );
});
