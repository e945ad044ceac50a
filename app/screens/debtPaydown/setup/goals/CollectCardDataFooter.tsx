/*
 * Shows the page dots and the total monthly payment below the card carousel. The dots appear only
 * for two or more cards, since a single card leaves nothing to turn to.
 */
import { useAtomValue } from 'jotai';
import type { SharedValue } from 'react-native-reanimated';
import { Box } from '~/component-library';
import { CarouselDots } from '~/components/carousel/CarouselDots';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import { DebtPaydownTotalPaymentChip } from '../../shared/DebtPaydownTotalPaymentChip';

interface Props {
  progressTracker: SharedValue<number>;
  /**
   * In cents.
   */
  commitmentValue: number;
  index: number;
  /**
   * Receives a relative step, not a page number. The parent adds it to the current index before it
   * scrolls.
   */
  onTurn: (by: 1 | -1) => void;
}

export function CollectCardDataFooter({ progressTracker, commitmentValue, index, onTurn }: Props) {
  const cards = useAtomValue(debtPaydownPlanOnboarding.userAccountList);
  return (
    <Box>
      {cards.length > 1 && (
        <CarouselDots
          data={cards}
          progress={progressTracker}
          placement="screenCarousel"
          mt={-2}
          index={index}
          accessibilityLabel="Cards in your plan"
          pageLabel={cards[index]?.account.name}
          onTurn={onTurn}
        />
      )}
      <DebtPaydownTotalPaymentChip totalPaymentCents={commitmentValue} />
    </Box>
  );
}
