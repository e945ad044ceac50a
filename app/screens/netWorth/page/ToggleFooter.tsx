/*
 * Draws a row with a title, an info button and a switch. The row keeps no state: the switch shows
 * `isOn`, and a press only reports the wanted value through `onChange`, so the parent must pass
 * the new value back.
 */
import {
  Box,
  hapticFeedback,
  Icon,
  Pressable,
  Row,
  Spinner,
  Switch,
  Text,
} from '~/component-library';

interface Props {
  title: string;
  isOn: boolean;
  /**
   * Replaces the switch with a spinner, so the user cannot press again until the parent clears it.
   */
  isLoading?: boolean;
  onChange: (isOn: boolean) => void;
  openInfoModal: () => void;
}

export const InfoButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityLabel="Press for more information" hitSlop={14} ml={1} onPress={onPress}>
    <Icon name="info" size={16} color="qz-color-icon-subtle" />
  </Pressable>
);

export const ToggleFooter = ({
  title,
  isOn,
  isLoading = false,
  onChange,
  openInfoModal,
}: Props) => (
  <Row p={2} minHeight={56} gap={1} alignItems="center" backgroundColor="qz-color-fill-accent">
    <Row flex={1} alignItems="center">
      <Box flexShrink={1}>
        <Text.LabelSmall color="qz-color-text-subtle">{title}</Text.LabelSmall>
      </Box>
      <InfoButton onPress={openInfoModal} />
    </Row>
    {isLoading ? (
      <Spinner size="small" />
    ) : (
      <Switch
        accessibilityLabel={title}
        isToggled={isOn}
        onToggle={(value) => {
          hapticFeedback.selection();
          onChange(value);
        }}
      />
    )}
  </Row>
);
