/*
 * Builds the samples for chips, logos, tiles, media, pagination and gradients. The two chip sheets
 * are derived from `chipVariantConfig` and split by variant name; the other samples are written
 * out by hand. One inline SVG serves as the picture, either as markup or as a data URI, so showing
 * it takes no request. The elements are made once at load, which is why the moving pagination,
 * which needs hooks, is a component of its own.
 */
import { useEffect } from 'react';
import { Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { Rect, Svg } from 'react-native-svg';
import { CarouselPagination, type CarouselPaginationProps } from '../chip/CarouselPagination';
import { Chip } from '../chip/Chip';
import { type ChipVariant, chipVariantConfig } from '../chip/chipVariantConfig';
import { DotPatternBackground } from '../gradient/DotPatternBackground';
import { GradientBorderAlwaysSunbeam } from '../gradient/GradientBorderAlwaysSunbeam';
import { GradientFillAlwaysSunbeam } from '../gradient/GradientFillAlwaysSunbeam';
import { MoonriseGradient_Deprecated } from '../gradient/MoonriseGradient_Deprecated';
import { IconContained } from '../image/IconContained';
import { Icon } from '../icons/Icon';
import { AdaptiveMedia } from '../media/AdaptiveMedia';
import { useReducedMotion } from '../media/useReducedMotion';
import { ImageBackground } from '../image/ImageBackground';
import { Image } from '../image/Image';
import { StaticMedia } from '../image/StaticMedia';
import { InstitutionLogoUI } from '../logo/InstitutionLogoUI';
import { ServiceLogoUI } from '../logo/ServiceLogoUI';
import { TextIcon } from '../logo/TextIcon';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

const ignore = () => {};

/**
 * Passed as it stands to `StaticMedia`, and through `PICTURE` to the samples that take a URL. It
 * has a `viewBox` but no width or height, so the drawing scales to its box: at a size of 80 one
 * unit is 2 wide, and the stroke of 3 becomes 6.
 */
const MARKUP =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="#5B2C3F"/><path d="M12 30V20a8 8 0 0 1 16 0v10" fill="none" stroke="#fff" stroke-width="3"/></svg>';
const PICTURE = `data:image/svg+xml;utf8,${MARKUP}`;

/**
 * Read from the config, so a new chip variant joins the gallery without an edit here; the cast
 * restores the union that `Object.keys` widens to `string`.
 */
const VARIANTS = Object.keys(chipVariantConfig) as ChipVariant[];
/**
 * The suffix alone decides the sheet. The two filters in `family` are opposites, so a variant
 * lands on exactly one of them, and a variant for dark ground named without the suffix would turn
 * up on the plain sheet.
 */
const isOnDark = (variant: ChipVariant) => variant.endsWith('OnDark');

/**
 * The variant's name is both key and label, so a chip can be traced back to its config entry.
 */
const Chips = ({ variants }: { variants: ChipVariant[] }) => (
  <Row wrap gap={1}>
    {variants.map((variant) => (
      <Chip key={variant} variant={variant} label={variant} iconLeft="info" onPress={ignore} />
    ))}
  </Row>
);

/**
 * There is no carousel to scroll here, so the component drives `progress` itself. `props` are
 * spread last and can replace `data` or `progress`; with other data, the end value 2 below has to
 * match the new last index.
 */
function Pages(props: Partial<CarouselPaginationProps>) {
  const progress = useSharedValue(0);
  const isStill = useReducedMotion();
  useEffect(() => {
    // With reduced motion on from the start, the shared value rests at 0, the first of the three
    // pages.
    if (isStill) return;
    // Runs from 0 to 2, the last index of three pages, in 4 seconds; -1 repeats it without end,
    // and `true` makes it run back instead of jumping to 0. Linear easing gives a page 2 seconds:
    // after 1 second the value is 0.5, and after 6 it is back at 1.
    progress.set(withRepeat(withTiming(2, { duration: 4000, easing: Easing.linear }), -1, true));
  }, [progress, isStill]);
  return <CarouselPagination data={['Spend', 'Worth', 'Goals']} progress={progress} {...props} />;
}

/**
 * A component rather than a string, to show that form of `source`. Incoming props are spread after
 * `viewBox`, so they reach the `Svg` and can override it. The lower strip starts at 28 and is 12
 * high, which ends it at 40, the bottom edge.
 */
const Horizon = (props: object) => (
  <Svg viewBox="0 0 80 40" {...props}>
    <Rect width={80} height={40} fill="#E7E2F2" />
    <Rect y={28} width={80} height={12} fill="#298540" />
  </Svg>
);

/**
 * The `Aldergate` chip has a picture but null for both colours, while the `Juniper` chip has null
 * for its logo and just a name to go by. `AdaptiveMedia` gets two different icons, so that a
 * change of scheme is plain to see.
 */
export const family: GalleryFamily = {
  title: 'Logos and chips',
  variants: {
    chips: <Chips variants={VARIANTS.filter((variant) => !isOnDark(variant))} />,
    'chips on dark': (
      <OnCover>
        <Chips variants={VARIANTS.filter(isOnDark)} />
      </OnCover>
    ),
    'chip parts': (
      <Row wrap gap={1}>
        <Chip label="Plain" />
        <Chip label="$12.50" strikethrough />
        <Chip label="Remove" iconRight="close" onPress={ignore} />
        <Chip
          label="Aldergate"
          logo={{
            institution: {
              icon_url: PICTURE,
              light_color: null,
              primary_color: null,
              short_name: 'Aldergate',
            },
          }}
        />
        <Chip label="Juniper" logo={{ service: { id: '1', name: 'Juniper', square_logo: null } }} />
      </Row>
    ),
    'service logos': (
      <Row wrap gap={1} alignItems="center">
        {[18, 24, 36, 48, 64, 80].map((size) => (
          <ServiceLogoUI key={size} name="Juniper" serviceColor="#8A5A00" size={size} />
        ))}
        <ServiceLogoUI name="Juniper" isPayroll size={36} />
        <ServiceLogoUI name="Juniper" isInactive size={36} />
        <ServiceLogoUI name="Juniper" logoURL={PICTURE} size={36} hasBorder />
        <ServiceLogoUI name="Juniper" logoURL={PICTURE} size={36} isInactive />
        <ServiceLogoUI name="Lost" logoURL="/missing.svg" size={36} serviceColor="#CBC996" />
      </Row>
    ),
    'institution logos': (
      <Row wrap gap={1} alignItems="center">
        <InstitutionLogoUI size={36} />
        <InstitutionLogoUI size={36} institutionColor="#CBC996" hasBorder />
        <InstitutionLogoUI size={36} isInactive />
        <InstitutionLogoUI size={36} logoURL={PICTURE} hasBorder />
      </Row>
    ),
    'letter tiles': (
      <Row wrap gap={1} alignItems="center">
        <TextIcon text="A" color="qz-component-creditFactorGrade-A" />
        <TextIcon text="B" color="qz-component-creditFactorGrade-B" size={24} />
        <TextIcon text="C" color="qz-component-creditFactorGrade-C" size={64} />
        <TextIcon
          text="+12"
          charCount={3}
          rounded
          size={36}
          color="qz-color-fill-accent"
          textColor="qz-color-text-default"
        />
      </Row>
    ),
    'contained icons': (
      <Row wrap gap={1} alignItems="center">
        <IconContained name="accountBalance" />
        <IconContained
          name="diningDrinks"
          variant="spendingCategory"
          containerColor="qz-color-category-spending-diningDrinks"
        />
        <IconContained name="pets" variant="transactionTag" containerColor="#2999EB" size={64} />
      </Row>
    ),
    media: (
      <Row wrap gap={1}>
        <StaticMedia source={Horizon} height={80} width={120} />
        <StaticMedia source={MARKUP} height={80} width={80} accessibilityLabel="An arch" />
        <StaticMedia mediaType="image" source={{ uri: PICTURE }} width={80} imageFit="cover" />
        <Image source={{ uri: PICTURE }} size={80} borderRadius={16} />
        <ImageBackground source={{ uri: PICTURE }} width={80} height={80}>
          <Text.CaptionRegular align="center" color="qz-color-text-alwaysLight">
            Over it
          </Text.CaptionRegular>
        </ImageBackground>
        <AdaptiveMedia
          flex={0}
          accessibilityLabel="A picture for each scheme"
          static={{
            light: <Icon name="visibility" size={80} />,
            dark: <Icon name="visibilityOff" size={80} />,
          }}
        />
      </Row>
    ),
    pagination: <Pages placement="cardCarousel" />,
    'pagination on dark': (
      <OnCover>
        <Pages variant="primaryOnDark" placement="cardCarousel" />
      </OnCover>
    ),
    gradients: (
      <Box gap={2}>
        <GradientBorderAlwaysSunbeam>
          <Text.LabelRegular p={2}>A ring</Text.LabelRegular>
        </GradientBorderAlwaysSunbeam>
        <Row gap={2} height={56}>
          <GradientFillAlwaysSunbeam borderRadius={16} />
          <MoonriseGradient_Deprecated borderRadius={16} />
          <Box color="qz-color-data-primary" borderRadius={{ topLeft: 16 }}>
            <DotPatternBackground width={56} height={56} borderRadius={{ topLeft: 16 }} />
          </Box>
        </Row>
      </Box>
    ),
  },
};
