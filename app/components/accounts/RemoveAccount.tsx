/*
 * Explains what removing an account means for its data and offers the link that does it. The
 * source of the account decides both the text and the action, so the two must change together.
 */
import { Box, Link, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { deleteAccount } from './deleteAccount';
import { getAccountTypeLabel } from './getAccountTypeLabel';
import { hideAccount } from './hideAccount';

interface Props {
  id: string;
  name: string;
  customType: string;
  source: string;
}

/**
 * The link that removes an account. An account of a bank is only hidden, but a manual account is
 * deleted.
 */
export function RemoveAccount({ id, name, customType, source }: Props) {
  const appName = useAppName();
  // Any source other than `manual` takes the path that hides the account.
  const isManual = source === 'manual';
  const remove = (): void =>
    isManual
      ? deleteAccount(id)
      : hideAccount({
          account: { id, name },
          // Handed to `hideAccount` instead of being called here, so pressing the link does not
          // leave the screen by itself.
          onHidden: () => jumpToHomeScreen(Route.Home_Dashboard),
        });
  return (
    <Box gap={1} alignItems="flex-start">
      <Text.CaptionRegular color="qz-color-text-subtle">
        {`Want to remove this account from ${appName}? ${
          isManual
            ? 'You added this account manually, so you’ll lose any data you’ve added.'
            : 'You’ll have the option to keep your transaction history.'
        }`}
      </Text.CaptionRegular>
      <Link label={`Remove ${getAccountTypeLabel(customType)}`} onPress={remove} />
    </Box>
  );
}
