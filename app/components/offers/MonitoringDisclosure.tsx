/*
 * Shows a small centered notice that transactions are monitored to find savings, with a link to
 * the advertiser disclosure. A tap goes to the caller's onPress, so the caller decides what opens.
 */
import { LinkInline, Text } from '~/component-library';
import { useAppName } from '~/config/useAppName';

interface Props {
  onPress: () => void;
  /** Keeps the link on the same line as the word before it. */
  isJoined?: boolean;
}

export function MonitoringDisclosure({ onPress, isJoined = false }: Props) {
  const appName = useAppName();
  return (
    <LinkInline
      textType="CaptionRegular"
      color="qz-color-text-subtle"
      align="center"
      onPress={onPress}
    >
      {appName} monitors your transactions to identify ways to save you money. Tap for
      {isJoined ? '\u00A0' : ' '}
      <Text.WithLinkInline>Advertiser Disclosure</Text.WithLinkInline>
    </LinkInline>
  );
}
