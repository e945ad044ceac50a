/*
 * Renders one bank as a row that can be pressed, with its logo, name, optional URL, status badge
 * and an arrow or spinner. A press hands the institution and its index to `onSelect`, so the list
 * can give the same function to all its rows. The row is memoized, which saves work only as long
 * as the parent passes the same `institution` object and `onSelect` function again.
 */
import { memo } from 'react';
import { Box, Icon, InstitutionLogo, Pressable, Row, Spinner, Text } from '~/component-library';
import type { SelectableInstitution } from '~/components/linking/SelectableInstitution';
import { StatusBadgeDown } from './StatusBadgeDown';
import { StatusBadgeLimited } from './StatusBadgeLimited';

interface Props {
  institution: SelectableInstitution;
  /** The institution's index in the list. */
  position: number;
  /** The number of institutions in the list. */
  count: number;
  isLoading?: boolean;
  /**
   * Receives the index counted from zero. Only the row's accessibility label adds one, so index 0
   * in a list of 12 becomes “Position 1 of 12”.
   */
  onSelect: (institution: SelectableInstitution, position: number) => void;
}

/**
 * A status without an entry gives `undefined`, for which React renders nothing, so such a bank has
 * no badge.
 */
const BADGES: Record<string, React.JSX.Element> = {
  degraded: <StatusBadgeLimited text="Known Issues" />,
  down: <StatusBadgeDown />,
};

export const InstitutionItem = memo(function InstitutionItem({
  institution,
  position,
  count,
  isLoading = false,
  onSelect,
}: Props) {
  const { name, url, status } = institution;
  return (
    <Pressable
      accessibilityLabel={`Connect to ${name}`}
      onPress={() => onSelect(institution, position)}
    >
      <Row
        minHeight={72}
        ph={3}
        pv={1.5}
        gap={2}
        alignItems="center"
        accessibilityLabel={`${name} Position ${position + 1} of ${count} in list`}
      >
        <InstitutionLogo institution={institution} size={40} accessibilityLabel="" />
        <Box flex={1}>
          <Text.ParagraphLarge weight="medium" numberOfLines={1}>
            {name}
          </Text.ParagraphLarge>
          {url && (
            <Text.CaptionRegular color="qz-color-text-subtle" numberOfLines={1}>
              {url}
            </Text.CaptionRegular>
          )}
        </Box>
        {BADGES[status]}
        {isLoading ? <Spinner size="small" /> : <Icon name="chevronRight" />}
      </Row>
    </Pressable>
  );
});
