/*
 * Draws the toolbar form of the call to action as a single row. The whole row is the tap target,
 * not just the chevron, and it keeps no state.
 */
import { Icon, Pressable, Row, Text } from '~/component-library';

export const UnsupportedInstitutionToolbar = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityLabel="Not seeing your institution?" onPress={onPress}>
    <Row
      ph={3}
      pv={1.5}
      alignItems="center"
      justifyContent="space-between"
      backgroundColor="qz-color-surface-default"
      shadow="shadow08"
    >
      <Text.ParagraphLarge weight="demibold">Not seeing your institution?</Text.ParagraphLarge>
      <Icon name="chevronRight" />
    </Row>
  </Pressable>
);
