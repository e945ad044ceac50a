import { Icon } from '../icons/Icon';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';

/** The error message of a field. Screen readers speak it when it appears. */
export const FieldMessage = ({ message, nativeID }: { message: string; nativeID?: string }) => (
  <Row mt={1} ph={0.5} gap={0.75} accessibilityLiveRegion="polite">
    <Icon name="errorOutline" size={20} color="qz-component-input-text-error" />
    <Text.ParagraphRegular flex={1} color="qz-component-input-text-error" nativeID={nativeID}>
      {message}
    </Text.ParagraphRegular>
  </Row>
);
