/*
 * Renders the card for a user who has a plan: the amount still to pay, the number of cards left
 * and a ring for the share already paid. The figures arrive as props, and the card only words them
 * and scales the ring. A press on the row first reports the tap and then opens the plan screen.
 * Remaining layout props pass through to the outer card.
 */
import { DateTime } from 'luxon';
import {
  Box,
  Card,
  CardTitle,
  ContentRow,
  Row,
  type SpacingProps,
  Text,
} from '~/component-library';
import { countCards } from '~/models/debtPaydown/countCards';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { DebtPaydownRing } from '../ring/DebtPaydownRing';
import { ENTRY_CARD_TITLE, type EntryPointPlace, trackEntryPointCardTapped } from './entryPoint';

interface Props extends EntryPointPlace, SpacingProps {
  leftToPayCards: number;
  /**
   * In cents, so 12000 appears as $120.
   */
  leftToPayCents: number;
  /**
   * A fraction rather than a percentage: 0.6 reaches the ring as 60, because the ring expects a
   * scale of 0 to 100.
   */
  percentageComplete: number;
}

function useDebtPaydownActiveEntrypointMessage({ leftToPayCards }: { leftToPayCards: number }) {
  // The full month name in the device's time zone, read again on each render.
  const month = DateTime.local().toFormat('LLLL');
  return {
    title: `${month} debt pay down`,
    body: `${countCards(leftToPayCards)} left to pay in ${month}`,
  };
}

export function DebtPaydownActiveEntrypointCard({
  location,
  entryPoint,
  leftToPayCards,
  leftToPayCents,
  percentageComplete,
  ...layout
}: Props) {
  const { title, body } = useDebtPaydownActiveEntrypointMessage({ leftToPayCards });
  const open = () => {
    // `location` serves analytics only, while `entryPoint` travels on to the plan screen.
    trackEntryPointCardTapped({ screenName: location, hasPlan: true });
    void navigateHomeStack(Route.HomeStack_DebtManagerPaydownPlan, { entryPoint });
  };
  return (
    <Card title={<CardTitle title={ENTRY_CARD_TITLE} />} testID="debt-paydown-card" {...layout}>
      <ContentRow
        label={title}
        icon={{ name: 'creditCardLoan', containerColor: 'qz-color-fill-iconContainer' }}
        indicator="chevronRight"
        accessibilityLabel="Visit your pay down plan"
        border
        onPress={open}
      />
      <Row p={3} gap={2} alignItems="center">
        <Box flex={1} gap={0.5}>
          <Text.CaptionRegular color="qz-color-text-subtle">Left to pay</Text.CaptionRegular>
          <Text.HeadingLarge numberOfLines={1} adjustsFontSizeToFit>
            {formatWholeAmount(leftToPayCents)}
          </Text.HeadingLarge>
          <Text.ParagraphRegular color="qz-color-text-subtle">{body}</Text.ParagraphRegular>
        </Box>
        <DebtPaydownRing percentage={percentageComplete * 100} size={72} icon="check" />
      </Row>
    </Card>
  );
}
