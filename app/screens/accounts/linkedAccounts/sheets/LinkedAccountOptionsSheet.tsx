/*
 * Offers the actions for one linked account: open it, edit it, and hide it or show it again.
 * Whether the account is enabled decides which rows appear. Opening and editing share one
 * navigation helper, while hiding and unhiding report to the caller once they have succeeded.
 */
import { Box, ContentRow, type IconName, Text } from '~/component-library';
import { hideAccount } from '~/components/accounts/hideAccount';
import { handleMutationError } from '~/graphql/handleMutationError';
import { requestEnableAccount } from '~/mutations/accounts/requestEnableAccount';
import { navigateToAccountScreen } from '~/navigation/helpers/navigateToAccountScreen';

interface Props {
  account: {
    id: string;
    name: string;
    number?: string | null;
    enabled: boolean;
    institution: { name: string };
  };
  /** Called after the account has been hidden or shown again. */
  onLinkSuccess: () => void;
}

/**
 * The fields are spread onto ContentRow, so their names must match its props.
 */
interface Option {
  label: string;
  icon: IconName;
  onPress: () => void;
}

export function LinkedAccountOptionsSheet({ account, onLinkSuccess }: Props) {
  const { id, name, number, enabled, institution } = account;

  const unhide = async (): Promise<void> => {
    try {
      await requestEnableAccount({ accountId: id });
    } catch (error) {
      handleMutationError(error);
      // Without this return, a failed request would still be reported through onLinkSuccess. The
      // sheet stays as it is, so the user can press “Unhide” again.
      return;
    }
    onLinkSuccess();
  };

  const view: Option = {
    label: 'View',
    icon: 'subdirectoryArrowRight',
    onPress: () => void navigateToAccountScreen(account),
  };
  const edit: Option = {
    label: 'Edit',
    icon: 'pencil',
    onPress: () => void navigateToAccountScreen(account, { edit: true }),
  };
  // Hiding asks the user about past data first, and hideAccount calls onLinkSuccess later through
  // onHidden. Unhiding sends its request at once.
  const visibility: Option = enabled
    ? {
        label: 'Hide',
        icon: 'visibilityOff',
        onPress: () => hideAccount({ account, onHidden: onLinkSuccess }),
      }
    : { label: 'Unhide', icon: 'visibility', onPress: () => void unhide() };
  // A hidden account has no “View” row. The labels serve as keys below, so they must differ within
  // the list.
  const options = enabled ? [view, edit, visibility] : [edit, visibility];

  return (
    <Box pt={3} pb={2}>
      <Box ph={3} pb={2} gap={0.5}>
        <Text.HeadingXXSmall accessibilityRole="header">
          {`${name} ${number ? `•••${number}` : ''}`}
        </Text.HeadingXXSmall>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {institution.name}
        </Text.ParagraphRegular>
      </Box>
      {options.map((option, index) => (
        <ContentRow
          key={option.label}
          {...option}
          indicator="chevronRight"
          border={index < options.length - 1}
        />
      ))}
    </Box>
  );
}
