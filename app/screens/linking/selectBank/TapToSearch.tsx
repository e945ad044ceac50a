/*
 * Shows a centred hint for a user whose institution is not listed and reports taps to the caller.
 */
import { LinkInline, Text } from '~/component-library';

export const TapToSearch = ({ onPress }: { onPress: () => void }) => (
  <LinkInline textType="ParagraphRegular" align="center" ph={3} pv={3} onPress={onPress}>
    {"Don't see your institution? "}
    <Text.WithLinkInline>Tap to search</Text.WithLinkInline>.
  </LinkInline>
);
