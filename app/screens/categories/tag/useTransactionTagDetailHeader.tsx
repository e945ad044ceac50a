/*
 * Puts the tag's name, the watchlist star and the filter button into the navigation header. The
 * screen calls it on each render with the viewer it has so far, and the effect sets the header
 * again when one of its inputs changes. A synthetic tag gets no star, and its meta category goes
 * to the filter button instead.
 */
import { useLayoutEffect } from 'react';
import { Row } from '~/component-library';
import { useWatchListEntitlements } from '~/components/watchlist/useWatchListEntitlements';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { HeaderTitle } from '../HeaderTitle';
import { FilterButton } from '../filters/FilterButton';
import { WatchListHeaderButton } from '../star/WatchListHeaderButton';
import type { TransactionTagDetailsQuery } from './TransactionTagDetails.generated';

const INK = { base: 'qz-color-icon-default' };

export function useTransactionTagDetailHeader(
  navigation: ScreenProps<Route.HomeStack_TransactionTagDetails>['navigation'],
  viewer: TransactionTagDetailsQuery['viewer'] | undefined,
): void {
  const tag = viewer?.transactionTag;
  const isStandard = tag?.__typename === 'SyntheticTransactionTag';
  const ownMetaCategory = isStandard ? tag.syntheticTagType : undefined;
  // The hook stands to the left of `&&`, so that it runs on each render. On the right, it would be
  // skipped for synthetic tags.
  const canWatch =
    useWatchListEntitlements().canManageWatchListItemFromTransactionTagScreen && !isStandard;

  // A layout effect runs before the screen is painted, so the header does not appear a moment
  // after the content. Without a viewer, the header stays as it is.
  useLayoutEffect(() => {
    if (!viewer) return;
    navigation.setOptions({
      headerTitle: () => tag && <HeaderTitle label={tag.tagName} iconKey="tag" colors={INK} />,
      headerRight: () => (
        <Row alignItems="center" gap={0.5}>
          {tag && canWatch && (
            <WatchListHeaderButton
              viewerFragment={viewer}
              transactionTagId={tag.id}
              label={tag.tagName}
            />
          )}
          <FilterButton screenName="tag" spendingTabMetaCategory={ownMetaCategory} />
        </Row>
      ),
    });
  }, [navigation, viewer, tag, canWatch, ownMetaCategory]);
}
