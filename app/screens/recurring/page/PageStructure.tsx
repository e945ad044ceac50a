/*
 * Arranges a page as a scroll area that can be pulled to refresh, with a header on the page's own
 * color and a body above a panel in a second color. The status of the linked accounts is checked
 * first and can replace the whole page. Otherwise, the scroll area appears once there is a viewer,
 * while the loader follows a flag of its own.
 */
import type { ReactNode, Ref } from 'react';
import type { HostInstance, ScrollViewInstance } from 'react-native';
import {
  Box,
  type ColorName,
  ScreenLoader,
  type ScrollBoxProps,
  Spinner,
} from '~/component-library';
import { MasterAccountWaiting } from '~/components/linking/MasterAccountWaiting';
import { NoMasterAccounts } from '~/components/linking/NoMasterAccounts';
import { ScreenName } from '~/components/linking/ScreenName';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { RefreshableScrollBox } from '~/components/refresh/RefreshableScrollBox';

interface Props {
  ref?: Ref<ScrollViewInstance> | undefined;
  /**
   * Takes its type from the hook that reads it, so the two cannot drift apart.
   */
  viewer: Parameters<typeof useMasterAccountStatus>[0];
  titleElements?: ReactNode;
  headerElements?: ReactNode;
  bodyElements: ReactNode;
  refetching: boolean;
  refetch: () => void;
  /**
   * Holds back the messages about linked accounts and marks the page as busy for screen readers.
   * The loader depends on `showLoadingScreen`, so a page that wants both has to set both.
   */
  isLoading?: boolean;
  showLoadingScreen?: boolean;
  /** How far the page's `backgroundColor` reaches from the header into the body. */
  headerMarginSize?: keyof typeof HEADER_MARGINS | undefined;
  headerRef?: Ref<HostInstance>;
  /** Shows a spinner instead of the header's elements and the body. */
  fetching?: boolean;
  onScroll?: ScrollBoxProps['onScroll'];
  backgroundColor?: ColorName;
  /** Whether the page has content, such as manual bills, even if no bank is linked. */
  hasOwnContent?: boolean;
}

/**
 * The distance from the top of the body to the panel, before `PANEL_OVERLAP` is subtracted. The
 * resulting offsets are -30 for `small`, 0 for `medium` and 135 for `large`. Without a size, the
 * offset is -40.
 */
const HEADER_MARGINS = { small: 10, medium: 40, large: 175 };
const PANEL_OVERLAP = 40;
const PANEL_COLOR = 'qz-color-surface-subtle';
/**
 * Lets short content grow to the height of the screen, so that the panel, which ends at the bottom
 * of the body, reaches the lower edge.
 */
const FILLING = { flexGrow: 1 };

/**
 * The layout of the recurring pages. Shows a message instead if no linked bank has delivered data
 * yet.
 */
export function PageStructure({ viewer, refetching, refetch, isLoading = false, ...page }: Props) {
  const { isNoMasterAccount, areAllMasterAccountsWaiting } = useMasterAccountStatus(viewer);
  const { headerMarginSize, fetching } = page;

  // `isNoMasterAccount` matters only inside this branch, where it chooses between linking a bank
  // and waiting for one. Both messages therefore give way while the page is loading or has content
  // of its own.
  if (!isLoading && !page.hasOwnContent && areAllMasterAccountsWaiting) {
    return (
      <Box flex={1} backgroundColor={PANEL_COLOR}>
        {isNoMasterAccount ? (
          <NoMasterAccounts screen={ScreenName.Recurring} refetch={refetch} />
        ) : (
          <MasterAccountWaiting screen="Recurring" onRefresh={refetch} isRefreshing={refetching} />
        )}
      </Box>
    );
  }

  // The header needs its `zIndex` because the body comes later and its panel can start above the
  // body's top edge, where it would cover the header. The panel stands before `bodyElements`, so
  // it is painted behind them.
  return (
    <Box flex={1} backgroundColor={page.backgroundColor} accessibilityState={{ busy: isLoading }}>
      {viewer && (
        <RefreshableScrollBox
          ref={page.ref}
          refreshing={refetching}
          onRefresh={refetch}
          onScroll={page.onScroll}
          scrollEventThrottle={16}
          contentContainerStyle={FILLING}
        >
          <Box ref={page.headerRef} zIndex={1}>
            {page.titleElements}
            {fetching ? (
              <Box p={4} alignItems="center">
                <Spinner variant="primaryOnDark" />
              </Box>
            ) : (
              page.headerElements
            )}
          </Box>
          {!fetching && (
            <Box flexGrow={1}>
              <Box
                position="absolute"
                top={(headerMarginSize ? HEADER_MARGINS[headerMarginSize] : 0) - PANEL_OVERLAP}
                left={0}
                right={0}
                bottom={0}
                backgroundColor={PANEL_COLOR}
              />
              {page.bodyElements}
            </Box>
          )}
        </RefreshableScrollBox>
      )}
      <ScreenLoader loading={page.showLoadingScreen} />
    </Box>
  );
}
