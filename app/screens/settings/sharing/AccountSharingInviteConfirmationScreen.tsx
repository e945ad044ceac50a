/*
 * Tells the user that the account has been shared, naming the partner and the email address given
 * in the props. On mount it empties the right side of the header, which leaves the Done button as
 * this screen's own way to close the modal.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { Box, Button, CardMedia, Text } from '~/component-library';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { AccountSharingPictogram } from './sharingPictures';

interface Props {
  name: string;
  email: string;
  setNavigationOptions: SetNavigationOptions;
}

export function AccountSharingInviteConfirmationScreen({
  name,
  email,
  setNavigationOptions,
}: Props) {
  const closeModal = useCloseModal();
  // Wrapping the setter in an effect event lets the effect below keep an empty dependency list and
  // still call the latest setNavigationOptions.
  const removeClose = useEffectEvent(() => setNavigationOptions({ headerRight: () => null }));
  // A layout effect runs before the screen is painted, so the header item doesn't flash up first.
  useLayoutEffect(() => removeClose(), []);
  return (
    <Box
      flex={1}
      p={3}
      pb={10}
      gap={2}
      alignItems="center"
      justifyContent="center"
      backgroundColor="qz-color-surface-default"
    >
      <CardMedia
        mediaType="pictoTop"
        isCustomPicto={<AccountSharingPictogram width={120} height={120} />}
        accessibilityLabel="Your account has been shared"
      />
      <Text.HeadingLarge accessibilityRole="header">Shared!</Text.HeadingLarge>
      <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
        {`Your account has been shared with ${name} (${email}). They’ll receive an email to set up their account.`}
      </Text.ParagraphLarge>
      <Button
        mt={2}
        label="Done"
        width="auto"
        alignSelf="center"
        onPress={() => void closeModal()}
      />
    </Box>
  );
}
