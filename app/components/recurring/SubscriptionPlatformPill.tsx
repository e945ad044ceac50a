/*
 * Renders a rounded chip that names a store, with the store's logo in front of the text if there
 * is one.
 */
import { Image, Row, Text } from '~/component-library';

interface Props {
  /**
   * If the logo URL is null, the pill shows only the text.
   */
  platform: { name: string; square_logo_url: string | null };
}

/**
 * The width and height of the logo in px. Half of it is the corner radius, so a square image
 * appears as a circle.
 */
const SIZE = 16;

/** Shows the store through which the user bought a subscription. */
export const SubscriptionPlatformPill = ({ platform }: Props) => (
  <Row
    alignItems="center"
    justifyContent="center"
    ph={1.5}
    pv={0.75}
    borderRadius="qz-dimension-border-radius-round"
    backgroundColor="qz-component-chip-fill-secondary"
  >
    {platform.square_logo_url && (
      <Image
        source={{ uri: platform.square_logo_url }}
        style={{ width: SIZE, height: SIZE, borderRadius: SIZE / 2 }}
      />
    )}
    <Text.ParagraphRegular>
      {' Purchased on '}
      <Text.ParagraphRegular weight="medium">{platform.name}</Text.ParagraphRegular>
    </Text.ParagraphRegular>
  </Row>
);
