import { Box, Chip, ContentRowSelectable, type IconName, Row } from '~/component-library';
import { truncate } from '~/utilities/text/truncate';

interface Props {
  label: string;
  icon: IconName;
  /** The current value as text. If empty, the switch is off. */
  filterLabel: string | undefined;
  /**
   * Called when the user turns the switch on or presses the current value. Opens the editor for the
   * value.
   */
  onToggle: () => void;
  onClear: () => void;
  border?: boolean | undefined;
}

const CHIP_LENGTH = 30;

export const RuleToggle = ({ label, icon, filterLabel, onToggle, onClear, border }: Props) => (
  <Box bb={border ? 1 : 0} borderColor="qz-color-border-default">
    <ContentRowSelectable
      input="switch"
      label={label}
      icon={icon}
      formProps={{ selected: Boolean(filterLabel), onToggle: filterLabel ? onClear : onToggle }}
    />
    {filterLabel ? (
      <Row ph={2} pb={2}>
        <Chip
          variant="primary"
          flexShrink={1}
          label={truncate(filterLabel, CHIP_LENGTH)}
          accessibilityLabel={filterLabel}
          iconRight="chevronRight"
          onPress={onToggle}
        />
      </Row>
    ) : null}
  </Box>
);
