/*
 * Renders one entry of the savings history, with a banner that gives the reason if the request
 * failed. The words come from `describeRecord`; the card itself decides only which parts to show.
 */
import type { DateTime } from 'luxon';
import { BannerInline, Box, Card, Chip, Icon, Row, Text } from '~/component-library';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { RecordWords } from './describeRecord';

/**
 * An amount of 0 keeps its chip but does not get the success variant.
 */
const HistorySavingsCallout = ({ totalSavings }: { totalSavings: number }) => (
  <Chip
    variant={totalSavings > 0 ? 'success' : 'secondary'}
    label={`Saved ${formatWholeAmount(totalSavings)}`}
  />
);

interface Props extends RecordWords {
  /**
   * Null leaves out the date line.
   */
  date: DateTime | null;
  savingsAmount: number;
  successful: boolean;
}

/**
 * `failureNote` is passed for successful records too and is ignored there. The service name uses a
 * ternary because `&&` would pass on an empty string, which React Native does not accept outside a
 * text component.
 */
export const HistoryCard = ({
  icon,
  title,
  date,
  serviceName,
  savingsAmount,
  successful,
  failureNote,
}: Props) => (
  <Card>
    <Box p={2} gap={2}>
      <Row gap={1.5} alignItems="flex-start">
        <Icon name={icon} size={24} />
        <Box flex={1}>
          <Row gap={1} alignItems="flex-start">
            <Box flex={1}>
              <Text.LabelRegular weight="demibold">{title}</Text.LabelRegular>
              {date && (
                <Text.ParagraphRegular color="qz-color-text-subtle">
                  {formatEnglish(date, 'DDD')}
                </Text.ParagraphRegular>
              )}
            </Box>
            <HistorySavingsCallout totalSavings={savingsAmount} />
          </Row>
          {serviceName ? (
            <Text.HeadingXXSmall mt={0.5} color="qz-color-text-subtle">
              {serviceName}
            </Text.HeadingXXSmall>
          ) : null}
        </Box>
      </Row>
      {!successful && <BannerInline body={failureNote} />}
    </Box>
  </Card>
);
