/*
 * Shows the settings card that starts the deletion of the account, either by a press on its link
 * or at once when `initiateDelete` is set. Users with unresolved issues are sent to the checklist
 * modal; the others get the confirmation, which deletes the account and then closes the drawer.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Card, CardFooter, CardText, Link } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { closeSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import { deleteAndLogOut } from './deleteAndLogOut';
import { SettingsProfileDeleteAndSecretAdminCard_ViewerFragmentDoc as ViewerDoc } from './SettingsProfileDeleteAndSecretAdminCard_viewer.generated';
import { showDeleteAccountModal } from './showDeleteAccountModal';

interface Props {
  viewer: FragmentType<typeof ViewerDoc>;
  initiateDelete: boolean;
}

export function SettingsProfileDeleteAndSecretAdminCard({ viewer, initiateDelete }: Props) {
  const { _id, selfDeleteIssues, secondary } = getFragment(ViewerDoc, viewer);
  // A ref changes at once, without waiting for a render, so a second press in the same moment is
  // already stopped. It is reset only after a failure, to allow another attempt.
  const isDeleting = useRef(false);

  const handleOnPress = async (): Promise<void> => {
    if (isDeleting.current) return;
    isDeleting.current = true;
    if (await deleteAndLogOut(_id)) void closeSettingsDrawer();
    else isDeleting.current = false;
  };
  const begin = (): void =>
    selfDeleteIssues.length > 0
      ? void openModal(Route.AppModal_DeleteAppAccount)
      : showDeleteAccountModal({ handleOnPress });

  // The effect also runs where the card renders nothing, so `secondary` must be checked here as
  // well.
  const beginFromLink = useEffectEvent(() => !secondary && begin());
  // Runs on mount and when the flag changes, not when the viewer data does. Otherwise a refetch
  // could open the dialog again.
  useEffect(() => {
    if (initiateDelete) beginFromLink();
  }, [initiateDelete]);

  if (secondary) return null;
  return (
    <Card
      text={
        <CardText description="Refrain from tapping below unless you wish to permanently delete your account. Deleting your account is irreversible." />
      }
      footer={
        <CardFooter
          footerType="linkCentered"
          link={<Link label="Delete My Account" onPress={begin} />}
        />
      }
    />
  );
}
