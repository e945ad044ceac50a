/*
 * Draws the header of the transactions tab and switches its buttons with the bulk edit state from
 * `useBulkEdit`. Normally the left side holds the home controls and the right side the actions.
 * During bulk edit the left side becomes a Back button and the right side is empty.
 */
import {
  BackButton_Deprecated,
  HomeScreenHeaderLeft_Deprecated,
  Row,
  TransactionsExportButton_Deprecated,
} from '~/component-library';
import { HomeStreakBadge } from '~/components/streaks/StreakBadge';
import { useBulkEdit } from '~/components/transactions/bulkEdit/useBulkEdit';
import { SystemBack } from '~/navigation/frames/SystemBack';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { HeaderRightAdd } from './HeaderRightAdd';
import { HeaderRightMore } from './HeaderRightMore';

const handleMorePress = (): void => void openModal(Route.AppModal_TransactionsListMoreOptions);
const handleAddPress = (): void => void openModal(Route.AppModal_TransactionAdd);

export function TransactionsHeader({ title }: { title: string }) {
  const { bulkEditAvailable, isInBulkEditMode, exitBulkEditMode } = useBulkEdit();

  // The order matters: the check for an active bulk edit must come first, or the options button
  // would stay visible during it. Without bulk edit, export and add get their own buttons, because
  // the options sheet that contains them is not offered.
  const renderRight = () => {
    if (isInBulkEditMode) return null;
    if (bulkEditAvailable) return <HeaderRightMore onPress={handleMorePress} />;
    return (
      <Row>
        <TransactionsExportButton_Deprecated />
        <HeaderRightAdd onPress={handleAddPress} />
      </Row>
    );
  };

  // `SystemBack` and the visible Back button share one handler, so both end bulk edit in the same
  // way. `SystemBack` is mounted only during bulk edit, so at other times it does not affect the
  // Back button.
  return (
    <HomeScreenPseudoHeader
      title={title}
      headerLeft={
        isInBulkEditMode ? (
          <SystemBack onPress={exitBulkEditMode}>
            <BackButton_Deprecated
              color="qz-color-icon-alwaysLight"
              accessibilityHint="Press to exit bulk edit mode"
              onPress={exitBulkEditMode}
            />
          </SystemBack>
        ) : (
          <HomeScreenHeaderLeft_Deprecated badge={<HomeStreakBadge />} />
        )
      }
      headerRight={renderRight()}
    />
  );
}
