/*
 * Asks for confirmation before a goal is paused, showing what the user could save by carrying on.
 * The same cents and months feed a picture card in the header and the message, whose wording
 * depends on whether the estimate rests on the current savings rate. The pause callback belongs to
 * the first button; the second has no callback, so declining changes nothing here.
 */
import { StyleSheet } from 'react-native';
import { Box, Icon, Row, Text } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { centsToDollars } from '~/utilities/money/centsToDollars';
import { formatDollars } from '~/utilities/money/formatDollars';
import { OpportunityCostPicture } from '../pictures/OpportunityCostPicture';

interface Cost {
  opportunityCostCents: number;
  months: number;
}

/**
 * The card has a fixed height of 200, so its text does not grow with the system font size.
 */
const FIXED = { color: 'qz-color-text-alwaysLight', allowFontScaling: false } as const;

const OpportunityCostCard = ({ opportunityCostCents, months }: Cost) => (
  <Box
    m={3}
    mb={0}
    height={200}
    p={3}
    b={1}
    borderColor="white20"
    borderRadius="qz-dimension-border-radius-small"
    overflow="hidden"
  >
    <Box style={StyleSheet.absoluteFill}>
      <OpportunityCostPicture />
    </Box>
    <Row mt={3} gap={0.5} alignItems="center">
      <Icon name="arrowCircleUp" color="qz-color-icon-alwaysLight" />
      <Text.LabelRegular
        {...FIXED}
        weight="demibold"
        size={20}
      >{`+${formatDollars(centsToDollars(opportunityCostCents), { shorten: 'scale' })}`}</Text.LabelRegular>
    </Row>
    <Text.ParagraphRegular
      {...FIXED}
      size={12}
    >{`Est. ${months} Month Savings`}</Text.ParagraphRegular>
  </Box>
);

export function showOpportunityCostModal({
  isBasedOnCurrentSavingsRate,
  onPause,
  ...cost
}: Cost & { isBasedOnCurrentSavingsRate: boolean; onPause: () => unknown }): void {
  // 1 gives "1 month", while 0 and 3 give "0 months" and "3 months".
  const time = `${cost.months} month${cost.months === 1 ? '' : 's'}`;
  const amount = formatDollars(centsToDollars(cost.opportunityCostCents));
  // The result is discarded, so the caller learns of the choice through onPause alone.
  void showAlert({
    header: <OpportunityCostCard {...cost} />,
    title: 'Are you sure you want to pause your goal?',
    message: isBasedOnCurrentSavingsRate
      ? `Based on your current savings rate, you could have up to ${amount} in this account in ${time}.`
      : `You have not started yet, but you could have up to ${amount} in ${time}.`,
    buttons: [
      { text: 'Yes, pause anyway', variant: 'primary', shouldWait: false, onPress: onPause },
      { text: 'No, keep saving', variant: 'secondary' },
    ],
  });
}
