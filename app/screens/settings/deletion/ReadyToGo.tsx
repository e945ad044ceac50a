/*
 * Shows the last page before the deletion, with a picture of a ticked checklist and the button
 * that deletes the account. Pressing the button opens a confirmation, and only its confirm button
 * runs `deleteAndLogOut` with the user id from the store.
 */
import { Path, Rect } from 'react-native-svg';
import { Box, Button, ScreenLoader } from '~/component-library';
import { InkBadge, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { useQuery } from '~/graphql/useQuery';
import { useRedux } from '~/state/store/useRedux';
import { ChecklistPage } from './ChecklistPage';
import { deleteAndLogOut } from './deleteAndLogOut';
import { ReadyToGoDocument } from './ReadyToGo.generated';
import { showDeleteAccountModal } from './showDeleteAccountModal';

/**
 * Drawn in order, so the clip and the ticks lie on top of the white sheet. The single path holds
 * three rows, each a tick and a line, 13 units apart at 29, 42 and 55.
 */
const ChecklistCompletePictogram = () => (
  <Sheet>
    <Rect x={11} y={12} width={44} height={58} rx={5} fill={WHITE} />
    <Rect x={23} y={7} width={20} height={10} rx={4} fill={PANEL} />
    <Path d="M18 29l3 3l5 -6M31 29H48M18 42l3 3l5 -6M31 42H44M18 55l3 3l5 -6M31 55H39" />
    <InkBadge symbol="check" />
  </Sheet>
);

export function ReadyToGo() {
  const userId = useRedux((state) => state.session.userId);
  // The result serves only as a gate: the loader stays until data arrives.
  const [{ data }] = useQuery({ query: ReadyToGoDocument, isEssential: true });
  if (!data) return <ScreenLoader loading />;

  const deleteAccountFunc = async (): Promise<void> => {
    // The returned boolean can be dropped, because `deleteAndLogOut` shows its own alert when it
    // fails.
    if (userId) await deleteAndLogOut(userId);
  };
  return (
    <ChecklistPage
      picture={
        <Box
          width={142}
          height={160}
          mv={5}
          accessible
          accessibilityRole="image"
          accessibilityLabel="A checklist with every item ticked"
        >
          <ChecklistCompletePictogram />
        </Box>
      }
      title="You’re ready to go!"
      text="You’ve addressed all of the items you need to in order to delete your account."
      button={
        <Button
          variant="warning"
          label="Delete My Account"
          width="full-width"
          onPress={() => showDeleteAccountModal({ handleOnPress: deleteAccountFunc })}
        />
      }
    />
  );
}
