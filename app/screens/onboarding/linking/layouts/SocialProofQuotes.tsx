/*
 * Supplies three fixed user quotes to the social proof component, in two versions that differ only
 * in how the stars are drawn.
 */
import type { ReactNode } from 'react';
import { Box, Row, Text } from '~/component-library';
import { SocialProof, type Proof } from '~/components/socialProof/SocialProof';
import { FiveStars, Stars } from '../../Stars';

const QUOTES = [
  ['Totally got me out of debt.', 'Maya R.'],
  ["Best app I've ever used.", 'Jordan T.'],
  ['Saved me over $200 in the first week alone!', 'Elena P.'],
];

/**
 * Takes the stars as a finished element, so the quotes and their layout exist once for both
 * versions. The same element is placed beside each signature.
 */
const toProofs = (stars: ReactNode): Proof[] =>
  QUOTES.map(([quote, signature]) => ({
    icon: 'message',
    iconColor: 'qz-color-icon-default',
    color: 'gray800',
    component: (
      <Box gap={0.5}>
        <Text.ParagraphRegular weight="medium">{`“${quote}”`}</Text.ParagraphRegular>
        <Row alignItems="center" justifyContent="space-evenly">
          <Text.LabelSmall color="qz-color-text-subtle">{signature}</Text.LabelSmall>
          {stars}
        </Row>
      </Box>
    ),
  }));

/**
 * Both lists are built once when the module loads, so re-rendering passes the same array instead
 * of a new one.
 */
const WITH_YELLOW_STARS = toProofs(<Stars rating={5} />);
const WITH_ICON_STARS = toProofs(<FiveStars />);

export const SocialProofs = () => <SocialProof proofs={WITH_YELLOW_STARS} />;
export const SocialProofQuotes = () => <SocialProof proofs={WITH_ICON_STARS} />;
