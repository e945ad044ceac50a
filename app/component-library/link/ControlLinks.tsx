/*
 * Shows a group of links below each other, in one row or in a row that wraps. Each label is also
 * the React key, so two links in a group must not share one.
 */
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { WithLinkInline } from '../text/WithLinkInline';
import { type InlineLinks, presentLinks } from './InlineLink';
import { LinkInline } from './LinkInline';
import type { LinkVariant } from './linkThemeConfig';

interface Props extends Omit<BoxProps, 'children'> {
  inlineLinks: InlineLinks;
  variant?: LinkVariant | undefined;
  layout?: 'stacked' | 'wrapped' | 'row' | undefined;
}

/** The links under a radio button, checkbox or switch. */
export function ControlLinks({
  inlineLinks,
  variant = 'primary',
  layout = 'stacked',
  ...container
}: Props) {
  // Removes absent entries before the margins are chosen, so the last visible link gets none. With
  // three links in a wrapped layout, only the first two have a margin.
  const links = presentLinks(inlineLinks);
  const isWrapped = layout === 'wrapped';
  // `row` and `wrapped` share this container, but only `wrapped` adds line wrapping and gaps.
  const Container = layout === 'stacked' ? Box : Row;
  return (
    <Container {...(isWrapped && { wrap: true })} {...container}>
      {links.map(({ label, ...link }, index) => (
        <Row key={label}>
          <LinkInline
            {...link}
            textType="LabelSmall"
            flexShrink={1}
            mt={0.5}
            pv={0.25}
            mr={isWrapped && index < links.length - 1 ? 1.5 : 0}
          >
            <WithLinkInline variant={variant}>{label}</WithLinkInline>
          </LinkInline>
        </Row>
      ))}
    </Container>
  );
}
