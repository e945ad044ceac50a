/*
 * Lays out a toast's card as a row of icon, text column and action. The variant picks the colors
 * and the icon's label from one table and the default icon from another. The component keeps no
 * state and sets no timer: it hands `fadeOut` to `ToastAction`, whose buttons call it.
 */
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import { ToastAction, type ToastActionConfig } from './ToastAction';
import { toastIconMap, toastThemeConfig, type ToastVariant } from './toastThemeConfig';

export interface ToastContent {
  variant?: ToastVariant | undefined;
  /** `true` shows the icon of the variant. */
  icon?: boolean | IconName | undefined;
  /**
   * A missing, null or empty title leaves out the title line.
   */
  title?: string | null | undefined;
  /** If empty, the toast shows only the title. */
  description: string;
  action?: ToastActionConfig | null | undefined;
}

export function ToastUI({
  variant = 'informational',
  icon = true,
  title,
  description,
  action,
  fadeOut,
}: ToastContent & { fadeOut: () => void }) {
  const colors = toastThemeConfig[variant];
  // The spacing depends on which parts are present: without an icon, the text has no left padding,
  // without an action no right padding, and a description has a top margin only below a title.
  return (
    <Row
      p={2}
      b={1}
      borderColor={colors.borderColor}
      backgroundColor={colors.backgroundColor}
      borderRadius="qz-dimension-border-radius-medium"
      shadow="shadow03"
      alignItems="center"
    >
      {icon !== false && (
        <Icon
          alignSelf="flex-start"
          name={typeof icon === 'string' ? icon : toastIconMap[variant]}
          color={colors.iconColor}
          accessibilityLabel={colors.accessibilityLabel}
        />
      )}
      <Box flex={1} pl={icon === false ? 0 : 2} pr={action ? 2 : 0}>
        {Boolean(title) && <Text.LabelSmall color={colors.labelColor}>{title}</Text.LabelSmall>}
        {description !== '' && (
          <Text.ParagraphRegular color={colors.labelColor} mt={title ? 1 : 0}>
            {description}
          </Text.ParagraphRegular>
        )}
      </Box>
      <ToastAction action={action} fadeOut={fadeOut} />
    </Row>
  );
}
