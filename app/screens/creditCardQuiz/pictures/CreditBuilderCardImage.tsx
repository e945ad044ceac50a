/*
 * Picks the illustration for a quiz result and sizes it from the screen width.
 */
import { useMediaQueries } from '~/component-library';
import type { CardResult } from '~/models/offers/creditCardQuiz';
import { CardPicture, type CardPictureName } from './CardPicture';

/**
 * Keys must equal the result's name exactly, including case. Other names get the general card
 * picture.
 */
const PICTURES: Partial<Record<string, CardPictureName>> = {
  travel: 'travel_card',
  'balance transfer': 'balance_transfer_card',
  'credit builder': 'credit_builder_card',
  'cash back': 'cash_back_card',
};

interface Props {
  cardResult: CardResult;
  isSingleResult: boolean;
}

export function CreditBuilderCardImage({ cardResult, isSingleResult }: Props) {
  // On a screen 400 wide, a single result measures 352 by 200, and one of several measures 340 by
  // 180.
  const { screenWidth } = useMediaQueries();
  return (
    <CardPicture
      name={PICTURES[cardResult.name] ?? 'credit_card_graphic'}
      width={screenWidth * (isSingleResult ? 0.88 : 0.85)}
      height={screenWidth * (isSingleResult ? 0.5 : 0.45)}
      maxWidth="100%"
      alignSelf="center"
      borderRadius="qz-dimension-border-radius-medium"
    />
  );
}
