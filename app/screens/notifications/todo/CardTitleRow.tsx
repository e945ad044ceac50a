/*
 * Lays out the top row of a card, where the title takes the free width and an optional badge keeps
 * its own.
 */
import { DateTime } from 'luxon';
import { Row, Text } from '~/component-library';
import { formatEnglish } from '~/utilities/dates/formatEnglish';

/**
 * Takes an ISO day: 2027-03-01 becomes “Mar 1”.
 */
export const toBadgeDate = (day: string): string => formatEnglish(DateTime.fromISO(day), 'MMM d');

interface Props {
  title: string | null | undefined;
  badgeText?: string | null | undefined;
}

export const CardTitleRow = ({ title, badgeText }: Props) => (
  <Row ph={2} pt={2} pb={1} gap={1}>
    <Text.ParagraphRegular flex={1} weight="demibold">
      {title}
    </Text.ParagraphRegular>
    {badgeText ? (
      <Text.ParagraphRegular color="qz-color-text-subtle">{badgeText}</Text.ParagraphRegular>
    ) : null}
  </Row>
);
