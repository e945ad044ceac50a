/*
 * Draws the bottom area of a card, with buttons, a link or both arranged as `footerType` says.
 * `CardFooter` first restyles the link to suit the card's background, then `drawContent` places
 * it, and a padded box with an optional top border surrounds the result.
 */
import { cloneElement, type ReactElement, type ReactNode } from 'react';
import type { LinkProps } from '../link/Link';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import type { CardVariant } from './containerVariantConfig';
import { useIsOnDark } from './useIsOnDark';

export interface CardFooterProps {
  footerType:
    | 'singleButton'
    | 'doubleButtonVertical'
    | 'doubleButtonHorizontal'
    | 'buttonWithLinkVertical'
    | 'buttonWithLinkHorizontal'
    | 'linkLeftAligned'
    | 'linkCentered';
  button?: ReactNode;
  topButton?: ReactNode;
  bottomButton?: ReactNode;
  leftButton?: ReactNode;
  rightButton?: ReactNode;
  link?: ReactElement<LinkProps> | undefined;
  hasBorder?: boolean | undefined;
  variant?: CardVariant | undefined;
}

/**
 * The restyled link comes in as the second parameter. `parts` still contains the caller's own
 * `link`, so the cases must use the parameter to get the right colors and icons.
 */
function drawContent(
  { footerType, button, ...parts }: CardFooterProps,
  link: ReactElement<LinkProps> | undefined,
): ReactNode {
  switch (footerType) {
    case 'singleButton':
      return button;
    case 'doubleButtonVertical':
      return (
        <>
          {parts.topButton}
          <Box mt={1.5}>{parts.bottomButton}</Box>
        </>
      );
    case 'doubleButtonHorizontal':
      return (
        <Row alignItems="center" justifyContent="space-between">
          <Box flexShrink={1} mr={2}>
            {parts.leftButton}
          </Box>
          <Box flexShrink={1}>{parts.rightButton}</Box>
        </Row>
      );
    case 'buttonWithLinkVertical':
      return (
        <>
          {button}
          <Row mt={2} justifyContent="center">
            {link}
          </Row>
        </>
      );
    case 'buttonWithLinkHorizontal':
      return (
        <Row alignItems="center" justifyContent="space-between">
          <Box flexShrink={1} mr={2}>
            {link}
          </Box>
          {button}
        </Row>
      );
    case 'linkLeftAligned':
      return <Row>{link}</Row>;
    case 'linkCentered':
      return <Row justifyContent="center">{link}</Row>;
    // An unknown type gives no content, but the caller still draws the padded box around it.
    default:
      return null;
  }
}

export function CardFooter(props: CardFooterProps) {
  const { footerType, link, hasBorder = false, variant } = props;
  const isOnDark = useIsOnDark(variant);
  const isLinkOnly = footerType === 'linkLeftAligned' || footerType === 'linkCentered';
  // The clone overrides the caller's icons and variant, so links look the same in all footers of
  // one type. Without a link, the result stays undefined and there is nothing to clone.
  const dressedLink =
    link &&
    cloneElement(link, {
      iconLeft: undefined,
      iconRight: footerType === 'linkLeftAligned' ? 'arrowForward' : undefined,
      variant: isOnDark ? 'primaryOnDark' : 'primary',
    });
  // Space above grows from 1 to 2 with a border, so that the content keeps its distance from the
  // line. A footer with only a link gets 2 below instead of 2.5.
  return (
    <Box
      pt={hasBorder ? 2 : 1}
      ph={2.5}
      pb={isLinkOnly ? 2 : 2.5}
      {...(hasBorder && { bt: 1, borderColor: 'qz-color-border-default' })}
    >
      {drawContent(props, dressedLink)}
    </Box>
  );
}
