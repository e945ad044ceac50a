/*
 * Asks for confirmation, deletes the viewed events through a mutation and then reloads the query
 * of the screen that opened it.
 */
import { resetViewedContentEvents } from '~/mutations/debug/resetViewedContentEvents';
import { forDebugUsers } from '../../blocks/forDebugUsers';
import { ConfirmChange } from './ConfirmChange';

interface Props {
  /**
   * Runs only after the mutation has succeeded. If the mutation fails, the rejection passes on to
   * `ConfirmChange`, which stays open.
   */
  refetch: () => void;
  onRequestClose: () => void;
}

export const ConfirmResetViewedContent = forDebugUsers(({ refetch, onRequestClose }: Props) => (
  <ConfirmChange
    heading="Do you want to reset all views for this user?"
    paragraphs={[
      "This means that all content that has previously been marked viewed will be marked as unviewed and all viewed events will be deleted. The content will also be able to re-enter a user's content set.",
    ]}
    confirmLabel="Yes, Reset Views"
    onConfirm={() => resetViewedContentEvents({}).then(refetch)}
    success="Successfully reset viewed content"
    onClose={onRequestClose}
  />
));
