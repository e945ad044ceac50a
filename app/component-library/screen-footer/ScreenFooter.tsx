/*
 * Lays out a screen's footer as one column whose order is set by the markup and not by the caller.
 * A part whose property is missing is left out. The variant is looked up once to give the buttons,
 * the link and the checkbox their default styles, while the disclaimers receive the variant itself
 * and look up their own colors.
 */
import { memo, type ReactNode } from 'react';
import { Button, type ButtonProps } from '../button/Button';
import { Chip, type ChipProps } from '../chip/Chip';
import { Checkbox, type CheckboxProps } from '../control/Checkbox';
import { Link, type LinkProps } from '../link/Link';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { SafeAreaBox } from '../primitives/SafeAreaBox';
import { useToastFloor } from '../toast/useToastFloor';
import type { ColorName } from '../tokens/ColorName';
import { type Disclaimer, DisclaimerText } from './DisclaimerText';
import { screenFooterVariantConfig, type ScreenFooterVariant } from './screenFooterVariantConfig';

export interface ScreenFooterProps {
  variant?: ScreenFooterVariant | undefined;
  backgroundColor?: ColorName | undefined;
  hasBorder?: boolean | undefined;
  hasRoundedCorners?: boolean | undefined;
  slot?: ReactNode;
  chip?: ChipProps | undefined;
  /**
   * The two texts are compared with null instead of being tested for truth, so an empty string
   * still renders a disclaimer.
   */
  disclaimerType?:
    { topText?: Disclaimer; bottomText?: Disclaimer; checkbox?: CheckboxProps } | undefined;
  topButton?: ButtonProps | undefined;
  bottomButton?: ButtonProps | undefined;
  link?: LinkProps | undefined;
}

/**
 * The top edge is left out, because the screen's content lies above the footer.
 */
const EDGES = ['left', 'right', 'bottom'] as const;
const ROUNDED = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

/** The fixed footer of a screen, with its buttons and the terms that the user accepts with them. */
export const ScreenFooter = memo(function ScreenFooter({
  variant = 'primary',
  backgroundColor = 'qz-color-surface-default',
  hasBorder = false,
  hasRoundedCorners = false,
  slot,
  chip,
  disclaimerType: { topText, bottomText, checkbox } = {},
  topButton,
  bottomButton,
  link,
}: ScreenFooterProps) {
  // Each default stands before the spread of the part's own properties, so a variant set on a
  // button, the link or the checkbox wins.
  const defaults = screenFooterVariantConfig[variant];
  // Both the outer and the inner box get these corners, so that the border follows the curve of
  // the background.
  const corners = hasRoundedCorners ? ROUNDED : undefined;
  // The markup calls the hook useToastFloor, so an early return must not be added above this
  // point: hooks have to run in the same order on each render.
  return (
    <SafeAreaBox
      edges={EDGES}
      backgroundColor={backgroundColor}
      borderRadius={corners}
      onLayout={useToastFloor()}
    >
      <Box
        gap={2}
        pt={3}
        ph={3}
        pb={4}
        bt={hasBorder ? 1 : 0}
        borderColor={defaults.border}
        borderRadius={corners}
      >
        {slot}
        {chip && (
          <Row justifyContent="center">
            <Chip {...chip} />
          </Row>
        )}
        {topText != null && <DisclaimerText disclaimer={topText} variant={variant} />}
        {checkbox && <Checkbox variant={defaults.checkbox} {...checkbox} />}
        {topButton && <Button variant={defaults.topButton} {...topButton} />}
        {bottomButton && <Button variant={defaults.bottomButton} {...bottomButton} />}
        {link && (
          <Row justifyContent="center">
            <Link variant={defaults.link} {...link} />
          </Row>
        )}
        {bottomText != null && <DisclaimerText disclaimer={bottomText} variant={variant} />}
      </Box>
    </SafeAreaBox>
  );
});
