/*
 * Shows an optional title above an optional label, with colors chosen by `variant`, and dims both
 * when the control is disabled.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { Text } from '../text/Text';
import {
  contentVariantConfig,
  type ControlSize,
  type ControlVariant,
} from './contentVariantConfig';

/**
 * The flex properties go to the outer `Box`, so that `ControlFrame` can let the texts fill the
 * width beside the control.
 */
export interface ControlContentProps extends Pick<BoxProps, 'flex' | 'flexGrow' | 'flexShrink'> {
  title?: string | undefined;
  label?: string | undefined;
  size?: ControlSize | undefined;
  variant?: ControlVariant | undefined;
  isDisabled?: boolean | undefined;
}

/** The texts next to a radio button, checkbox or switch. */
export function ControlContent({
  title,
  label,
  size = 'medium',
  variant = 'primary',
  isDisabled = false,
  ...flex
}: ControlContentProps) {
  const colors = contentVariantConfig[variant];
  const Label = size === 'small' ? Text.CaptionRegular : Text.ParagraphRegular;
  // An empty title or label becomes `null`. With `&&`, the empty string itself would be a child of
  // the `Box`, and React Native expects strings inside a `Text`.
  return (
    <Box {...flex} opacity={isDisabled ? 'qz-utility-opacity-state-disabled' : undefined}>
      {title ? (
        <Text.LabelSmall color={colors.title} mb={label ? 0.75 : 0}>
          {title}
        </Text.LabelSmall>
      ) : null}
      {label ? <Label color={colors.label}>{label}</Label> : null}
    </Box>
  );
}
