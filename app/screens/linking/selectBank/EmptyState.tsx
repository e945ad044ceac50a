/*
 * Renders a note about the coverage of the bank linking partner and, if there is a search term, a
 * `TapToRequest` for it. The term is also the key of `TapToRequest`, so React mounts a new one
 * whenever the term changes, and state kept for one name does not carry over to the next. A term
 * that is null or empty leaves only the note.
 */
import { Box, Icon, Row, Text } from '~/component-library';
import { TapToRequest } from './TapToRequest';

const BANK_LINK_PARTNER = { address: 'plaid.com' };

/** Explains what to do if an institution is not in the list. */
export const EmptyState = ({ searchTerm }: { searchTerm: string | null }) => (
  <Box backgroundColor="qz-color-surface-subtle">
    <Row gap={2} ph={3} pv={3} bb={1} borderColor="qz-color-border-default">
      <Icon name="accountBalance" size={24} color="qz-color-icon-subtle" />
      <Box flex={1} gap={0.5}>
        <Text.ParagraphLarge weight="medium">{"Don't see your institution?"}</Text.ParagraphLarge>
        <Text.CaptionRegular color="qz-color-text-subtle">
          Our bank linking partner (
          <Text.CaptionRegular weight="medium" color="qz-color-text-subtle">
            {BANK_LINK_PARTNER.address}
          </Text.CaptionRegular>
          {
            ") supports 1000's of institutions and is constantly working to increase their coverage."
          }
        </Text.CaptionRegular>
      </Box>
    </Row>
    {searchTerm && <TapToRequest key={searchTerm} searchTerm={searchTerm} />}
  </Box>
);
