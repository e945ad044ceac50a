/*
 * Lays out links in a wrapping row, aligned to the left or centered, and skips absent entries.
 * Labels serve as React keys and must differ within the group. Other row props are applied last,
 * so a `justifyContent` from the caller overrides `alignment`.
 */
import { Row, type RowProps } from '../primitives/Row';
import { WithLinkInline } from '../text/WithLinkInline';
import { type InlineLinks, presentLinks } from './InlineLink';
import { LinkInline } from './LinkInline';
import type { LinkVariant } from './linkThemeConfig';

interface Props extends Omit<RowProps, 'children'> {
  inlineLinks: InlineLinks;
  variant?: LinkVariant | undefined;
  alignment?: 'left' | 'center' | undefined;
}

export const FooterLinkInlineGroup = ({
  inlineLinks,
  variant = 'primary',
  alignment = 'left',
  ...row
}: Props) => (
  <Row wrap justifyContent={alignment === 'left' ? 'flex-start' : 'center'} {...row}>
    {presentLinks(inlineLinks).map(({ label, ...link }) => (
      <LinkInline key={label} {...link} textType="CaptionRegular" mr={1.5} pv={0.25}>
        <WithLinkInline variant={variant}>{label}</WithLinkInline>
      </LinkInline>
    ))}
  </Row>
);
