/*
 * Draws a phone as one SVG, with a spending total, a chart that compares two months, and a list of
 * sample payments. Everything is placed in fixed view box units and scaled to the window, so
 * positions depend on each other and not on the device. Most colors come from the theme at render
 * time, which lets the picture follow a change of color scheme. The picture is decoration and is
 * hidden from screen readers.
 */
import { createElement, useId } from 'react';
import {
  Circle,
  ClipPath,
  Defs,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
  Text,
} from 'react-native-svg';
import {
  fontStyles,
  getVariantColors,
  ICONS,
  useMediaQueries,
  useTheme,
  type ColorName,
  type IconName,
} from '~/component-library';

/**
 * SVG text does not inherit the app's text styles, so the font family is passed to each `Text`
 * below.
 */
const { fontFamily } = fontStyles.getFontStyle({ family: 'ZUDO Text' });

/**
 * The names also serve as React keys, so they must differ. The amounts are finished strings and
 * are not added up or formatted.
 */
const ROWS: { icon: IconName; color: ColorName; name: string; amount: string }[] = [
  {
    icon: 'groceries',
    color: 'qz-color-category-spending-groceries',
    name: 'Groceries',
    amount: '$86.20',
  },
  {
    icon: 'bills_utilities',
    color: 'qz-color-category-spending-billsUtilities',
    name: 'Electric bill',
    amount: '$64.10',
  },
  {
    icon: 'entertainment_recreation',
    color: 'qz-color-category-spending-entertainmentRec',
    name: 'Streaming',
    amount: '$15.49',
  },
];

/** A picture of the app on a phone, with sample data. */
export function Slim() {
  const theme = useTheme();
  const { screenWidth, screenHeight, isSmallScreen } = useMediaQueries();
  // The ids of the gradients and the clip path carry this suffix, so two pictures on one page do
  // not share definitions. `useId` can return punctuation such as colons, which is removed because
  // the ids are used inside `url(#…)`.
  const id = useId().replace(/\W/g, '');
  // These four colors change with the scheme. The phone's body and the white text on the cover are
  // fixed values and look the same in both.
  const ground = theme.color('qz-color-surface-default');
  const ink = theme.color('qz-color-text-default');
  const quiet = theme.color('qz-color-text-subtle');
  const card = theme.color('qz-color-fill-default');
  // On a window 800 high, the picture is 800 × 0.55 = 440 high, or 384 on a small screen. The
  // phone spans x 37 to 283 of 320, which leaves 37 free on both sides. Its body and clip path run
  // past the view box's lower edge at 460, so the phone looks cut off instead of showing its lower
  // corners. The fade is measured in view box units: it starts at y 310 and is opaque from 310 +
  // 0.75 × 150 = 422.5.
  return (
    <Svg
      width={screenWidth}
      height={screenHeight * (isSmallScreen ? 0.48 : 0.55)}
      viewBox="0 0 320 460"
      fill="none"
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      <Defs>
        <LinearGradient id={`cover-${id}`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={theme.color('qz-color-surface-sunbeam-start')} />
          <Stop offset="1" stopColor={theme.color('qz-color-surface-sunbeam-end')} />
        </LinearGradient>
        <LinearGradient
          id={`fade-${id}`}
          gradientUnits="userSpaceOnUse"
          x1="0"
          y1="310"
          x2="0"
          y2="460"
        >
          <Stop offset="0" stopColor={ground} stopOpacity={0} />
          <Stop offset="0.75" stopColor={ground} />
        </LinearGradient>
        <ClipPath id={`screen-${id}`}>
          <Rect x={44} y={8} width={232} height={600} rx={30} />
        </ClipPath>
      </Defs>
      <Rect x={37} y={1} width={246} height={520} rx={37} fill="#111111" />
      <Rect x={38} y={2} width={244} height={520} rx={36} stroke="#7E7E74" strokeWidth={1} />
      <G clipPath={`url(#screen-${id})`}>
        <Rect x={44} y={8} width={232} height={460} fill={theme.color('qz-color-surface-subtle')} />
        <Rect x={44} y={8} width={232} height={180} fill={`url(#cover-${id})`} />
        <Rect x={130} y={18} width={60} height={14} rx={7} fill="#111111" />
        <Text x={62} y={72} fontFamily={fontFamily} fontSize={12} fill="#FFFFFF">
          Spent this month
        </Text>
        <Text
          x={62}
          y={104}
          fontFamily={fontFamily}
          fontSize={30}
          fontWeight="500"
          letterSpacing={-0.8}
          fill="#FFFFFF"
        >
          $1,842
        </Text>
        <Rect x={56} y={126} width={208} height={132} rx={18} fill={card} />
        <Text x={72} y={152} fontFamily={fontFamily} fontSize={12} fill={quiet}>
          $214 less than last month
        </Text>
        <Path d="M72 242H248" stroke={theme.color('qz-color-border-default')} />
        {/* Draws last month's spending as a dotted line. The next path is this month's
            spending, which is lower. */}
        <Path
          d="M72 236C90 230 98 214 116 210C138 205 146 196 164 190C184 183 200 176 216 174C230 172 238 168 248 166"
          stroke={theme.color('qz-color-data-tertiary')}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeDasharray="1 4"
        />
        <Path
          d="M72 240C92 236 96 226 116 224C138 222 142 212 164 209C178 207 184 200 196 198"
          stroke={theme.color('qz-color-data-primary')}
          strokeWidth={3}
          strokeLinecap="round"
        />
        <Circle cx={196} cy={198} r={5} fill={theme.color('qz-color-data-primary')} />
        <Rect x={56} y={272} width={208} height={220} rx={18} fill={card} />
        {ROWS.map(({ icon, color, name, amount }, index) => {
          // The rows are centred at y 306, 354 and 402. A fourth would be at 450, where the dark
          // mode fade is already opaque.
          const y = 306 + index * 48;
          // Returns color names, not color values, so both results still go through `theme.color`.
          const { iconColor, containerColor } = getVariantColors(
            theme,
            'spendingCategory',
            color,
            color,
          );
          // The circle is centred at (84, y). The icon starts 9 units left of and above that
          // point, so a drawing of 24 units, scaled by 0.75 to 18, sits in the middle. Text is
          // placed by its baseline, and the 4 extra units bring it level with the icon. Amounts
          // are anchored at their end, so they line up at x 248 whatever their length.
          return (
            <G key={name}>
              <Circle cx={84} cy={y} r={14} fill={theme.color(containerColor)} />
              <G transform={`translate(75 ${y - 9}) scale(0.75)`}>
                {createElement(ICONS[icon], { color: theme.color(iconColor) })}
              </G>
              <Text x={106} y={y + 4} fontFamily={fontFamily} fontSize={13} fill={ink}>
                {name}
              </Text>
              <Text
                x={248}
                y={y + 4}
                textAnchor="end"
                fontFamily={fontFamily}
                fontSize={13}
                fontWeight="500"
                fill={ink}
              >
                {amount}
              </Text>
            </G>
          );
        })}
      </G>
      {/* Fades out the bottom of the picture in dark mode. In light mode, `WelcomeUI` draws the
          fade. Covers the whole phone, because a tall and narrow window also shows what is below
          the view box. */}
      {theme.colorScheme === 'dark' && (
        <Rect y={310} width={320} height={220} fill={`url(#fade-${id})`} />
      )}
    </Svg>
  );
}
