import type { ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, ContentRowExpandable, type IconName } from '~/component-library';

interface Props {
  icon: IconName;
  label: string;
  description?: string;
  value: string;
  children?: ReactNode;
  onPress?: () => void;
  hasBorder?: boolean;
  accessibilityLabel?: string;
}

/**
 * Shows the total of one type of account, such as “Savings”. The user can expand the row to see the
 * accounts.
 */
export function AccountTypeRow({ icon, children, onPress, hasBorder = true, ...row }: Props) {
  const onToggleOpen = (isOpen: boolean) => {
    if (onPress) onPress();
    else if (children) {
      trackEvent(`Dashboard_AccountsCard Row ${isOpen ? 'Expanded' : 'Collapsed'}`, {
        type: row.label,
      });
    }
  };
  return (
    <ContentRowExpandable
      accessibilityLabel={`${row.label}, ${row.value}`}
      {...row}
      icon={{ name: icon, containerColor: 'qz-color-fill-iconContainer' }}
      border={hasBorder}
      onToggleOpen={onToggleOpen}
    >
      <Box color="qz-color-fill-subtle">{children}</Box>
    </ContentRowExpandable>
  );
}
