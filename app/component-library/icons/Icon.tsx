import { createElement, useMemo, type ComponentProps } from 'react';
import { Svg } from 'react-native-svg';
import { Row } from '~/component-library/primitives/Row';
import { useTheme } from '~/component-library/theme/useTheme';
import type { ColorName } from '~/component-library/tokens/ColorName';
import { logger } from '~/utilities/logger/logger';
import { ICONS, type IconName } from './ICONS';

type RowProps = ComponentProps<typeof Row>;

export interface IconProps extends Omit<RowProps, 'children' | 'color'> {
  /**
   * A key of `ICONS`. Any other name, such as a new category icon from the API, shows the icon
   * `other`.
   */
  name: IconName | (string & {}) | null | undefined;
  /** A color token or the name of a palette color. */
  color?: ColorName | null;
  /** The icon's width and height in px. */
  size?: number;
}

// Creates a stacking context, so that browsers do not paint the icon again whenever something near
// it moves.
const CACHED_LAYER = [{ position: 'relative', zIndex: 0 } as const];

const isIconName = (name: unknown): name is IconName =>
  typeof name === 'string' && Object.hasOwn(ICONS, name);

function drawingFor(name: IconProps['name']) {
  if (isIconName(name)) return ICONS[name];
  logger.error('Icon: Unknown name', {
    name,
    error: new Error(`Icon tried to render unknown icon: ${String(name)}`),
  });
  return ICONS.other;
}

export function Icon({
  name,
  color,
  size = 24,
  accessibilityLabel,
  accessibilityHint,
  testID,
  ...layout
}: IconProps) {
  const theme = useTheme();
  const drawing = useMemo(
    () => createElement(drawingFor(name), { color: theme.color(color ?? 'qz-color-icon-default') }),
    [theme, name, color],
  );

  const surface = (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={CACHED_LAYER}>
      {drawing}
    </Svg>
  );

  const isBare =
    !accessibilityLabel &&
    !accessibilityHint &&
    !testID &&
    Object.values(layout).every((value) => value === undefined);
  if (isBare) return surface;

  const isLabelled = Boolean(accessibilityLabel);
  return (
    <Row
      accessible={isLabelled}
      accessibilityElementsHidden={!isLabelled}
      importantForAccessibility={isLabelled ? 'auto' : 'no-hide-descendants'}
      accessibilityRole={isLabelled ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      testID={testID}
      justifyContent="center"
      alignItems="center"
      {...layout}
    >
      {surface}
    </Row>
  );
}
