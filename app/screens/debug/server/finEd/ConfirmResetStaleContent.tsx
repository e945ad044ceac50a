/*
 * Asks for confirmation and then passes an empty map to `setViews`, which leaves no content with
 * recorded viewport views. The views are read from the Redux store, so this dialog takes no
 * `refetch`, unlike the ones that run a mutation.
 */
import { setViews } from '~/state/slices/finEdContent/setViews';
import { forDebugUsers } from '../../blocks/forDebugUsers';
import { ConfirmChange } from './ConfirmChange';

export const ConfirmResetStaleContent = forDebugUsers(
  ({ onRequestClose }: { onRequestClose: () => void }) => (
    <ConfirmChange
      heading="Do you want to reset all viewport views and stale content for this user?"
      paragraphs={[
        "This means that any viewport events will be destroyed and all content that has previously been marked stale will be marked as fresh and can re-enter a user's content set again.",
      ]}
      confirmLabel="Yes, Reset Stale Content"
      onConfirm={() => setViews({})}
      success="Successfully reset stale content"
      onClose={onRequestClose}
    />
  ),
);
