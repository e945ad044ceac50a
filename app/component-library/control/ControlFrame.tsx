import type { ReactNode } from 'react';
import type { AccessibilityState } from 'react-native';
import { ControlLinks } from '../link/ControlLinks';
import type { InlineLinks } from '../link/InlineLink';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { ControlContent } from './ControlContent';
import type { ControlSize, ControlVariant } from './contentVariantConfig';
import { getControlAccessibility } from './getControlAccessibility';

type PressProps = Pick<
  PressableProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'testID' | 'hitSlop'
>;

/** The properties that radio buttons and checkboxes share. */
export interface ControlProps
  extends PressProps, Omit<BoxProps, 'children' | 'ref' | keyof PressProps> {
  variant?: ControlVariant | undefined;
  /** The text size of the label. The title and the control keep their sizes. */
  size?: ControlSize | undefined;
  /** Use `top` for a label with several lines. */
  verticalAlign?: 'middle' | 'top' | undefined;
  isDisabled?: boolean | undefined;
  title?: string | undefined;
  label?: string | undefined;
  layout?: 'stacked' | 'wrapped' | 'row' | undefined;
  inlineLinks?: InlineLinks | undefined;
}

interface Props extends ControlProps {
  role: 'radio' | 'checkbox';
  isChecked: AccessibilityState['checked'];
  onPress: (() => void) | undefined;
  /**
   * Renders the circle of a radio button or the box of a checkbox. `marginRight` separates it from
   * the title and label, if there are any.
   */
  renderControl: (marginRight: number | undefined) => ReactNode;
}

const TEXT_GAP = 2;

// Enlarges the touch area, because the control and a line of text are too small for a finger.
const HIT_SLOP = {
  bare: { top: 10, bottom: 10, left: 10, right: 10 },
  withText: { top: 12, bottom: 12, left: 0, right: 0 },
};

export function ControlFrame({
  role,
  isChecked,
  onPress,
  renderControl,
  variant = 'primary',
  size,
  verticalAlign = 'middle',
  isDisabled = false,
  title,
  label,
  layout,
  inlineLinks,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = role,
  testID,
  hitSlop,
  ...box
}: Props) {
  const hasText = Boolean(title || label);
  return (
    <Box {...box}>
      <Pressable
        isDisabled={isDisabled}
        onPress={isDisabled ? undefined : onPress}
        accessibilityRole={accessibilityRole}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ checked: isChecked, disabled: isDisabled }}
        testID={testID}
        hitSlop={hitSlop ?? (hasText ? HIT_SLOP.withText : HIT_SLOP.bare)}
        {...getControlAccessibility(accessibilityRole)}
      >
        <Row alignItems={verticalAlign === 'middle' ? 'center' : 'flex-start'}>
          {renderControl(hasText ? TEXT_GAP : undefined)}
          {hasText && (
            <ControlContent
              variant={variant}
              size={size}
              title={title}
              label={label}
              isDisabled={isDisabled}
              flexGrow={1}
              flexShrink={1}
            />
          )}
        </Row>
      </Pressable>
      {inlineLinks && inlineLinks.length > 0 && (
        <ControlLinks ml={4.625} variant={variant} layout={layout} inlineLinks={inlineLinks} />
      )}
    </Box>
  );
}
