/*
 * Draws progress as an arc over a full track, with an optional second arc and a badge once
 * progress reaches 100. One geometry object feeds the arcs, the mask and the badge, which keeps
 * them aligned. The badge has three layers: a mask cuts a hole in the ring, a smaller filled
 * circle sits in the hole, and the icon lies above the SVG. The frame then stacks the drawing, the
 * icon and the children.
 */
import { memo, type ReactNode } from 'react';
import { Circle, G } from 'react-native-svg';
import {
  Box,
  type ColorName,
  Icon,
  type IconName,
  type IconProps,
  useTheme,
} from '~/component-library';
import { DEFAULT_RING_COLOR, DEFAULT_RING_STROKE, DEFAULT_TRACK_COLOR } from './ringDefaults';
import { getCircleProps, RingFrame, RingMask, useMaskId } from './ringParts';
import { type RingGeometry, useRingGeometry } from './useRingGeometry';

export interface DebtPaydownRingProps {
  /**
   * On a scale of 0 to 100; the geometry clamps values outside it when drawing.
   */
  percentage: number;
  size?: number;
  strokeWidth?: number;
  ringColor?: ColorName;
  ringStroke?: 'round' | 'butt';
  trackColor?: ColorName;
  /** Appears in a badge at the top of the ring once the ring is complete. */
  icon?: IconName | IconProps;
  /**
   * The outer diameter of the badge. Padding and border are taken from it, so the icon itself is
   * smaller.
   */
  iconSize?: number;
  iconColor?: ColorName;
  iconFillColor?: ColorName;
  iconPadding?: number;
  iconBorderWidth?: number;
  highlightRing?: boolean;
  highlightColor?: ColorName;
  /**
   * Ignored unless `highlightRing` is set.
   */
  highlightPercentage?: number;
  children?: ReactNode;
}

interface ArcProps {
  geometry: RingGeometry;
  percentage: number;
  stroke: string;
  cap: 'round' | 'butt';
}

/**
 * One dash as long as the whole circle is shifted back by the offset, so only its first part
 * shows. At 40% without an icon, the offset is 60% of the circumference. A full circle gets no
 * dash pattern, which leaves no seam at the top.
 */
const Arc = memo(function Arc({ geometry, percentage, stroke, cap }: ArcProps) {
  return (
    <Circle
      {...getCircleProps(geometry)}
      stroke={stroke}
      strokeLinecap={cap}
      strokeDasharray={percentage < 100 ? geometry.circumference : undefined}
      strokeDashoffset={geometry.toDashOffset(percentage)}
    />
  );
});

export function DebtPaydownRing({
  percentage,
  size = 160,
  strokeWidth = 10,
  ringColor = DEFAULT_RING_COLOR,
  ringStroke = DEFAULT_RING_STROKE,
  trackColor = DEFAULT_TRACK_COLOR,
  icon,
  iconColor = 'qz-color-icon-inverse',
  iconFillColor = ringColor,
  highlightRing = false,
  highlightColor = 'qz-color-data-secondary',
  highlightPercentage = 0,
  children,
  ...iconSizes
}: DebtPaydownRingProps) {
  const { color } = useTheme();
  // `iconSizes` holds the size, padding and border of the icon as passed in. Those left out are
  // undefined, so the defaults in the hook apply.
  const geometry = useRingGeometry({ size, strokeWidth, hasIcon: Boolean(icon), ...iconSizes });
  const maskId = useMaskId('completionRingClip');
  const { midPoint, halfStroke, halfIconSize, resolvedIconBorderWidth: gap } = geometry;
  // A bare name becomes an object so that it can be spread into `Icon` below. Under 100, the mask,
  // the filled circle and the overlay all disappear together.
  const badge =
    icon && percentage >= 100 ? (typeof icon === 'string' ? { name: icon } : icon) : null;
  // SVG paints later shapes on top, so the longer arc comes first and the shorter one stays
  // visible: with progress 60 and highlight 20, the highlight covers the first 20. Shares of 0 are
  // dropped, because a round cap could still leave a dot.
  const arcs = [
    { key: 'progress', share: percentage, token: ringColor },
    { key: 'highlight', share: highlightRing ? highlightPercentage : 0, token: highlightColor },
  ]
    .filter(({ share }) => share > 0)
    .sort((a, b) => b.share - a.share);

  // The hole is wider than the badge by the border. With the default stroke of 10, the radii are
  // 10 and 8, and the background shows through the 2 between them.
  const drawing = (
    <>
      {badge && (
        <RingMask id={maskId} geometry={geometry}>
          <Circle cx={midPoint} cy={halfStroke} r={halfIconSize} fill="black" />
        </RingMask>
      )}
      <G mask={badge ? `url(#${maskId})` : undefined}>
        <Arc geometry={geometry} percentage={100} stroke={color(trackColor)} cap="butt" />
        {arcs.map(({ key, share, token }) => (
          <Arc
            key={key}
            geometry={geometry}
            percentage={share}
            stroke={color(token)}
            cap={ringStroke}
          />
        ))}
      </G>
      {badge && (
        <Circle cx={midPoint} cy={halfStroke} r={halfIconSize - gap} fill={color(iconFillColor)} />
      )}
    </>
  );
  // The frame starts half a stroke above the drawing's zero line. By default the icon is 8 high
  // with its top at 6, so its centre is at 10, matching the badge circle at 5 plus the offset of
  // 5.
  const overlay = badge && (
    <Box
      position="absolute"
      top={geometry.iconPadding + gap}
      left={midPoint - geometry.halfFinalIconSize}
      testID="debt-paydown-completion-checkmark"
    >
      <Icon {...badge} size={geometry.finalIconSize} color={iconColor} />
    </Box>
  );
  return (
    <RingFrame geometry={geometry} drawing={drawing} overlay={overlay}>
      {children}
    </RingFrame>
  );
}
