import { Path, Svg } from 'react-native-svg';
import { Box, Row, Text, useTheme } from '~/component-library';

const STARS = [1, 2, 3, 4, 5];
const STAR = 'M8 1.2L10.1 5.6L14.9 6.2L11.4 9.5L12.3 14.2L8 11.9L3.7 14.2L4.6 9.5L1.1 6.2L5.9 5.6Z';

/** The shape of a leaf, and the positions of all leaves on the branch. */
const LEAF = 'M0 0C5 -6 5 -13 0 -19C-5 -13 -5 -6 0 0Z';
const LEAVES = [
  'translate(26 70) rotate(-78)',
  'translate(19 60) rotate(-62)',
  'translate(14 49) rotate(-46)',
  'translate(12 37) rotate(-30)',
  'translate(14 25) rotate(-12)',
  'translate(24 66) rotate(-8)',
  'translate(18 53) rotate(6)',
  'translate(17 40) rotate(18)',
];

function Branch({ color }: { color: string }) {
  return (
    <Svg width={42} height={72} viewBox="-6 5 42 72">
      <Path
        d="M32 76C20 66 13 50 14 24"
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
        fill="none"
      />
      {LEAVES.map((place) => (
        <Path key={place} d={LEAF} fill={color} transform={place} />
      ))}
    </Svg>
  );
}

/**
 * Shows how much members have saved, between two laurel branches. Ignores the user's text size,
 * because the badge is a drawing, and there is no room for a larger one on many phones.
 */
export function AppSocialRatingsZoomedLaurels() {
  const color = useTheme().color('qz-color-icon-brand');
  return (
    <Row
      alignItems="center"
      gap={2}
      accessible
      accessibilityRole="image"
      accessibilityLabel="Five stars: 2.5 billion dollars saved by members"
    >
      <Branch color={color} />
      <Box alignItems="center">
        <Row>
          {STARS.map((star) => (
            <Svg key={star} width={16} height={16} viewBox="0 0 16 16">
              <Path d={STAR} fill={color} />
            </Svg>
          ))}
        </Row>
        <Text.HeadingXLarge align="center" lineHeight={36} allowFontScaling={false}>
          $2.5B
        </Text.HeadingXLarge>
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle" allowFontScaling={false}>
          saved by members
        </Text.ParagraphRegular>
      </Box>
      <Box style={MIRRORED}>
        <Branch color={color} />
      </Box>
    </Row>
  );
}

const MIRRORED = { transform: [{ scaleX: -1 }] };
