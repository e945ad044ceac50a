import { Children, isValidElement, type ReactNode } from 'react';

import { Box, type ColorName, Text } from '~/component-library';

export interface SubscriptionBillBadgeInnerProps {
  children?: ReactNode;
  backgroundColor?: ColorName | undefined;
  labelColor?: ColorName | undefined;
  size?: number | undefined;
  /**
   * The distance between the badge and the edges of the logo, in px. Despite the name, a positive
   * value keeps the badge inside the logo.
   */
  negativeMargin?: number | undefined;
  negativeTop?: number | undefined;
  negativeRight?: number | undefined;
  negativeBottom?: number | undefined;
  negativeLeft?: number | undefined;
  /** The corner of the logo where the badge appears. "right" and "left" mean the upper corners. */
  position?:
    'right' | 'left' | 'top-right' | 'top-left' | 'bottom-right' | 'bottom-left' | undefined;
  borderWidth?: number | undefined;
  borderColor?: ColorName | undefined;
  shadow?: boolean | undefined;
}

const RAISED = { elevation: 3 };

export function SubscriptionBillBadgeInner({
  children,
  labelColor = 'qz-color-text-alwaysLight',
  size = 16,
  negativeMargin = 3,
  negativeTop: top = negativeMargin,
  negativeRight: right = negativeMargin,
  negativeBottom: bottom = negativeMargin,
  negativeLeft: left = negativeMargin,
  position = 'right',
  borderWidth = 0,
  borderColor = 'qz-component-badge-border',
  ...look
}: SubscriptionBillBadgeInnerProps) {
  const isPlainText = !Children.toArray(children).some(isValidElement);
  return (
    <Box
      position="absolute"
      {...(position.startsWith('bottom') ? { bottom } : { top })}
      {...(position.endsWith('right') ? { right } : { left })}
      width={size}
      height={size}
      borderRadius={size / 2}
      borderWidth={borderWidth}
      borderColor={borderColor}
      alignItems="center"
      justifyContent="center"
      style={RAISED}
      {...look}
    >
      {isPlainText ? (
        <Text.CaptionSmall
          size={size / 2}
          weight="demibold"
          color={labelColor}
          allowFontScaling={false}
        >
          {children}
        </Text.CaptionSmall>
      ) : (
        children
      )}
    </Box>
  );
}
