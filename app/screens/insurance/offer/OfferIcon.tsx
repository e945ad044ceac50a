/*
 * Draws an offer's round icon with a smaller mark at its top right: a number badge or a
 * subscription's logo. All sizes derive from size, apart from the badge's fixed shift.
 */
import { Box, Image, ServiceLogo, Text, useTheme, type AnyColor } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getRemoteImageSource } from '~/config/getRemoteImageSource';
import { OfferIcon_SubscriptionFragmentDoc } from './Offer.generated';

interface Props {
  color: AnyColor;
  iconUrl: string;
  /** If positive, a badge with this number replaces the subscription's logo in the corner. */
  count?: number;
  subscription?: FragmentType<typeof OfferIcon_SubscriptionFragmentDoc> | null | undefined;
  size?: number;
}

const CENTRED = { alignItems: 'center', justifyContent: 'center' } as const;

export function OfferIcon({ color, iconUrl, count = 0, subscription, size = 48 }: Props) {
  const { fade } = useTheme();
  const half = size / 2;
  // Places a box of half the icon's size, pushed out of the corner by shift. At size 48, the badge
  // is 24 wide, 4 px out and fully round, because its radius equals its width. The logo's box is
  // also 24 wide, but 4.8 px out with a radius of 6.
  const corner = (shift: number, borderRadius: number) =>
    ({
      position: 'absolute',
      top: -shift,
      right: -shift,
      width: half,
      height: half,
      borderRadius,
    }) as const;
  return (
    <Box
      {...CENTRED}
      style={{ width: size, height: size, borderRadius: half, backgroundColor: fade(color, 0.9) }}
    >
      <Image source={getRemoteImageSource(iconUrl)} width={half} height={half} />
      {count > 0 ? (
        <Box {...CENTRED} style={corner(4, half)} color="green600">
          <Text.CaptionRegular weight="demibold" color="qz-color-text-alwaysLight">
            {count}
          </Text.CaptionRegular>
        </Box>
      ) : (
        <Box {...CENTRED} style={corner(size / 10, size / 8)} overflow="hidden">
          {subscription && (
            <ServiceLogo
              subscription={getFragment(OfferIcon_SubscriptionFragmentDoc, subscription)}
              size={half}
            />
          )}
        </Box>
      )}
    </Box>
  );
}
