/*
 * Builds the link samples: single links, a link inside running text, and groups below a control
 * and in a footer. The samples are finished elements made when the module loads, and their presses
 * lead nowhere.
 */
import { ControlLinks } from '../link/ControlLinks';
import { FooterLinkInlineGroup } from '../link/FooterLinkInlineGroup';
import { Link } from '../link/Link';
import { LinkInline } from '../link/LinkInline';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

const ignore = () => {};

/**
 * Shared by both `ControlLinks` layouts and the footer group. The null between the two entries
 * shows how they deal with an empty slot, so keep it when editing the labels.
 */
const LINKS = [
  { label: 'Terms of Service', onPress: ignore },
  null,
  { label: 'Privacy Policy', onPress: ignore },
];

/**
 * The `primaryOnDark` link is put in `OnCover`, apart from the first group, whose links keep the
 * default variant.
 */
export const family: GalleryFamily = {
  title: 'Links',
  variants: {
    links: (
      <Row wrap gap={3} alignItems="center">
        <Link label="Create account" onPress={ignore} />
        <Link label="Disabled" isDisabled onPress={ignore} />
        <Link label="Add" iconLeft="add" onPress={ignore} />
        <Link label="More" iconRight="chevronRight" onPress={ignore} />
      </Row>
    ),
    'on dark': (
      <OnCover>
        <Row>
          <Link label="Forgot password?" variant="primaryOnDark" onPress={ignore} />
        </Row>
      </OnCover>
    ),
    'inside a text': (
      <LinkInline textType="ParagraphRegular" onPress={ignore}>
        By continuing you agree to our <Text.WithLinkInline>Terms of Service</Text.WithLinkInline>
      </LinkInline>
    ),
    'under a control': (
      <Box gap={1}>
        <ControlLinks inlineLinks={LINKS} />
        <ControlLinks inlineLinks={LINKS} layout="wrapped" />
      </Box>
    ),
    'in a footer': <FooterLinkInlineGroup inlineLinks={LINKS} alignment="center" />,
  },
};
