/*
 * Opens an alert that explains the savings projection. The alert's message is a container
 * component, which runs `useSavingsTargetModal` on the values and passes the resulting texts and
 * variants to a body that only lays them out.
 */
import { BannerInline, Box, Chip, Row, Text } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { type SavingsTargetModalValues, useSavingsTargetModal } from './useSavingsTargetModal';

function SavingsTargetModalBody(body: ReturnType<typeof useSavingsTargetModal>) {
  // The names also serve as React keys below, so they must differ from each other.
  const figures = [
    ['Left in the month', body.daysRemainingText],
    ['Left for spending', body.leftForSpendingText],
    ['30-day average', body.thirtyDayAvgText],
  ];
  return (
    <Box gap={2}>
      <Chip alignSelf="flex-start" variant={body.chipStatus} label={body.chipText} />
      <Text.ParagraphLarge>{body.statusText}</Text.ParagraphLarge>
      <Box gap={1}>
        {figures.map(([name, value]) => (
          <Row key={name} justifyContent="space-between" gap={2}>
            <Text.ParagraphLarge color="qz-color-text-subtle">{name}</Text.ParagraphLarge>
            <Text.LabelRegular>{value}</Text.LabelRegular>
          </Row>
        ))}
      </Box>
      <BannerInline variant={body.bannerStatus} icon="piggyBank" body={body.projectedSavingsText} />
    </Box>
  );
}

const SavingsTargetModalContainer = (values: SavingsTargetModalValues) => (
  <SavingsTargetModalBody {...useSavingsTargetModal(values)} />
);

/**
 * The values are fixed when the alert opens. If the tile's figures change later, an open alert
 * keeps showing the old ones.
 */
export const openSavingsTargetModalContainer = (values: SavingsTargetModalValues): Promise<void> =>
  showAlert({
    message: <SavingsTargetModalContainer {...values} />,
    buttons: [{ text: 'Got It, Thanks!', variant: 'primary' }],
  });
