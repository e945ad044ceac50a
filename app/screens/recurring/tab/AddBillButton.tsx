/*
 * Draws the header's add button, whose press opens the modal of add options; `void` drops what
 * `openModal` returns, so the press waits for nothing.
 */
import { ScreenHeaderButton_Deprecated } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export const AddBillButton = () => (
  <ScreenHeaderButton_Deprecated
    icon="addCircle"
    color="qz-color-icon-alwaysLight"
    accessibilityLabel="Add a bill"
    accessibilityHint="Press to add a bill or subscription, or track a free trial"
    testID="add_bill"
    onPress={() => void openModal(Route.AppModal_AddBillOptions)}
  />
);
