/*
 * Builds the samples for toasts, action sheets, tooltips and banners. Most are still pictures: the
 * toast and banner elements are drawn in place with handlers that do nothing. The `in motion`
 * group shows the live side, where a press calls `Toast.show`, opens the action sheet or sets the
 * state behind the tooltip. The action sheet and the tooltip need hooks, so they are small
 * components and not inline elements.
 */
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { Text } from '../text/Text';
import { Tooltip } from '../tooltip/Tooltip';
import { ActionSheetProvider } from '../action-sheet/ActionSheetProvider';
import { useActionSheet } from '../action-sheet/useActionSheet';
import { BannerFixed } from '../banner/BannerFixed';
import { BannerInline } from '../banner/BannerInline';
import { Button } from '../button/Button';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Toast } from '../toast/Toast';
import { ToastUI } from '../toast/ToastUI';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

/**
 * Handed over wherever a callback is wanted; in `fadeOut` and `dismissOnPress` it means that
 * nothing here takes the sample away.
 */
const ignore = () => {};

/**
 * Used by the still toast and by `Toast.show`, so both offer the same action. `as const` keeps
 * `actionType` as the literal `'button'`; otherwise it would widen to `string` and no longer tell
 * the kinds of action apart.
 */
const undo = { actionType: 'button', button: { label: 'Undo', onPress: ignore } } as const;

/**
 * A component of its own so that the hook runs below the `ActionSheetProvider` wrapped around it
 * in `in motion`. Hooks look for context upwards from the component that calls them, so a call
 * beside the provider would not find it.
 */
function ActionSheetButton() {
  const { showActionSheetWithOptions } = useActionSheet();
  // The two indexes count from 0 into `options`: 2 is `Delete` and 3 is `Cancel`. They have to
  // move along when an option is added or reordered, or the wrong row is marked as destructive.
  // The choice itself goes to `ignore`.
  const open = () =>
    showActionSheetWithOptions(
      {
        title: 'Select an option',
        message: 'Corner Cafe, $24.50',
        options: ['Rename', 'Change category', 'Delete', 'Cancel'],
        destructiveButtonIndex: 2,
        cancelButtonIndex: 3,
      },
      ignore,
    );
  return <Button label="Show action sheet" variant="secondary" onPress={open} />;
}

/**
 * The tooltip stays in the tree and is switched through `visible`. Its own request to close and
 * the `Got it` button both go through `hide`, so the state here is the one place that says whether
 * it is open.
 */
function Tip() {
  // Put on the box around the button, which gives the tooltip something to point at. It is null
  // until that box has mounted; a press can come only after that.
  const anchor = useRef<HostInstance>(null);
  const [isShown, setIsShown] = useState(false);
  const hide = () => setIsShown(false);
  return (
    <Box ref={anchor}>
      <Button label="Show tip" variant="secondary" onPress={() => setIsShown(true)} />
      <Tooltip
        anchorRef={anchor}
        visible={isShown}
        onRequestClose={hide}
        content={
          <Box p={2} gap={1} alignItems="flex-start">
            <Text.ParagraphRegular>Balances are as of this morning.</Text.ParagraphRegular>
            <Button label="Got it" size="medium" onPress={hide} />
          </Box>
        }
      />
    </Box>
  );
}

/**
 * The toasts differ in which parts they leave out: one has no title, another has `icon={false}`
 * and an empty description. The `BannerInline` samples likewise pass `icon` as a name, as an
 * object with its own accessibility label, or not at all beside `hasLoader`.
 */
export const family: GalleryFamily = {
  title: 'Messages',
  variants: {
    toasts: (
      <Box gap={2}>
        <ToastUI
          variant="success"
          title="Category changed"
          description="Corner Cafe is now in Dining & Drinks."
          action={undo}
          fadeOut={ignore}
        />
        <ToastUI
          variant="warning"
          title="Harbor Credit Union"
          description="Sign in again so we can keep balances up to date."
          action={{ actionType: 'dismiss' }}
          fadeOut={ignore}
        />
        <ToastUI description="Your accounts are syncing." fadeOut={ignore} />
        <ToastUI icon={false} title="Saved" description="" fadeOut={ignore} />
      </Box>
    ),
    'in motion': (
      <Row wrap gap={1.5}>
        <Button
          label="Show toast"
          onPress={() =>
            Toast.show({
              variant: 'success',
              title: 'Category changed',
              description: 'Corner Cafe is now in Dining & Drinks.',
              action: undo,
            })
          }
        />
        <ActionSheetProvider>
          <ActionSheetButton />
        </ActionSheetProvider>
        <Tip />
      </Row>
    ),
    'fixed banners': (
      <Box gap={2}>
        <BannerFixed label="Your trial ends on June 30" />
        <BannerFixed
          label="Harbor Credit Union needs a new sign-in"
          variant="warning"
          indicator="chevronRight"
          onPress={ignore}
        />
        <BannerFixed label="Balances are as of this morning" variant="informational" />
      </Box>
    ),
    'fixed banner on dark': (
      <OnCover>
        <BannerFixed label="You are looking at sample data" variant="primaryOnDark" />
      </OnCover>
    ),
    'inline banners': (
      <Box gap={2}>
        <BannerInline
          title="Split with someone?"
          body="{Tip:, {weight: medium}} you can split a transaction into several categories."
          icon="info"
          link={{ label: 'Learn more', onPress: ignore }}
          isDismissible
          dismissOnPress={ignore}
        />
        <BannerInline
          variant="informational"
          hasLoader
          body="We are still processing your data, so you may be missing some info."
        />
        <BannerInline
          variant="success"
          icon="checkCircle"
          body="Your budget has been updated."
          link={{ label: 'Undo', onPress: ignore }}
        />
        <BannerInline
          variant="systemWarning"
          icon={{ name: 'errorOutline', accessibilityLabel: 'Warning' }}
          title="We can’t reach your bank"
          body="Balances may be out of date."
          isDismissible
          dismissOnPress={ignore}
        />
        <BannerInline
          variant="metricWarning"
          icon="warning"
          body="You spent $64 more than planned on Dining & Drinks."
        />
      </Box>
    ),
  },
};
