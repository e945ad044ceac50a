/*
 * Shows the "Everything Else" budget as a pressable row with a ring, the amount left, the amount
 * spent and a chevron. The row keeps no open state: the parent passes `showEverythingElse` and
 * changes it through `toggleEverythingElse`. While closed, the row adds a stack of category icons
 * below. While open, it drops the stack and turns the chevron upside down.
 */
import { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  Icon,
  Pressable,
  Row,
  Text,
  useMediaQueries,
  useValueWrapping,
} from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getLeftToSpendText } from '~/models/budget/budgetTile';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { CategoryIconStack } from '../CategoryIconStack';
import { BudgetRing } from './BudgetRing';
import { EverythingElseCategoriesFragmentDoc as Document } from './CategoryBudgets.generated';

interface Props {
  toggleEverythingElse: () => void;
  everythingElseBudgetAmount: number;
  everythingElseAmountSpent: number;
  showEverythingElse: boolean;
  isPastMonth: boolean;
  everythingElseCategoriesFragment: readonly FragmentType<typeof Document>[];
}

/**
 * Lets the text take the free width, which pushes the value to the right edge. Applies only if the
 * row does not wrap.
 */
const GROWING = { flex: 1 } as const;

export function EverythingElseRow({
  toggleEverythingElse,
  everythingElseBudgetAmount: budgetAmount,
  everythingElseAmountSpent: amountSpent,
  showEverythingElse: isOpen,
  isPastMonth,
  everythingElseCategoriesFragment,
}: Props) {
  // The number of places in the icon stack, including the one for the "+ n" count.
  const most = useMediaQueries().isSmallScreen ? 6 : 8;
  // Keeps the order of the received categories, so the icons that do not fit are those at the end.
  const icons = getFragment(Document, everythingElseCategoriesFragment).map(
    ({ transactionCategory: { iconKey, colors } }) => ({
      iconType: iconKey,
      iconColor: colors.base,
    }),
  );
  // If there are too many icons, one place goes to the count. With 6 places, 6 icons all appear,
  // but 9 icons become 5 icons and "+ 4". The count is therefore at least 2, since a single extra
  // icon already costs a second place.
  const shown = icons.length > most ? most - 1 : icons.length;
  const left = getLeftToSpendText({ budgetAmount, amountSpent, isPastMonth });
  const value = formatWholeAmount(amountSpent);
  // Undefined means that the texts stay on one line with the value. Otherwise the row wraps, and
  // the result supplies the props of the text box in place of `GROWING`.
  const wrapping = useValueWrapping(true, 'Everything', left);
  // The rotation is animated inside the style, so a change of `isOpen` alone starts the turn of
  // 200 ms. No handler has to trigger it.
  const turn = useAnimatedStyle(() => ({
    transform: [
      { rotate: withTiming(isOpen ? '180deg' : '0deg', { duration: 200, easing: Easing.linear }) },
    ],
  }));

  return (
    <Pressable
      ph={2}
      pv={1.5}
      accessibilityLabel={`Everything Else, ${value} spent, ${left}`}
      accessibilityState={{ expanded: isOpen }}
      onPress={toggleEverythingElse}
    >
      <Row alignItems="center" justifyContent="flex-end" wrap={wrapping !== undefined}>
        <Box mh={-0.25}>
          <BudgetRing
            category="everything-else"
            color="spendingEverythingElse"
            budget={budgetAmount}
            spent={amountSpent}
          />
        </Box>
        <Box {...(wrapping ?? GROWING)} ml={2} gap={0.5}>
          <Text.ParagraphLarge>Everything Else</Text.ParagraphLarge>
          <Text.ParagraphRegular color="qz-color-text-subtle">{left}</Text.ParagraphRegular>
        </Box>
        <Row alignItems="center">
          <Text.LabelRegular numberOfLines={1} mh={1}>
            {value}
          </Text.LabelRegular>
          <BoxAnimated style={turn}>
            <Icon name="chevronDown" />
          </BoxAnimated>
        </Row>
      </Row>
      {!isOpen && icons.length > 0 && (
        <Box ml={6.5} mt={1}>
          <CategoryIconStack
            icons={icons.slice(0, shown)}
            count={shown < icons.length ? `+ ${icons.length - shown}` : undefined}
            fill="qz-color-fill-subtle"
          />
        </Box>
      )}
    </Pressable>
  );
}
