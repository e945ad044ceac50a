/*
 * Draws the two overlapping category cards that serve as the icon of the category review. Both get
 * the same state and differ in isTop, which selects the icon, the color and the side to which the
 * card fans out. The motion comes from useAnimationStyles; the code here arranges the layers that
 * those styles move and fade.
 */
import { Box, BoxAnimated, IconContained, useMediaQueries } from '~/component-library';
import { useIsFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import { Route } from '~/navigation/helpers/Route';
import { useAnimationStyles } from './useAnimationStyles';

interface Props {
  isVisible: boolean;
  isUserCaughtUp: boolean;
}

const TOP = { icon: 'diningDrinks', color: 'spendingDiningDrinks' } as const;
const BOTTOM = { icon: 'entertainmentRec', color: 'spendingEntertainmentRecreation' } as const;

function SmallCard(props: Props & { isTop: boolean; isSmallScreen: boolean }) {
  // The hook holds back the check mark while this modal has focus, so the change plays once the
  // user has left the review.
  const isReviewCategoriesFocused = useIsFocusedScreenRoute(Route.AppModal_ReviewCategories);
  const styles = useAnimationStyles({ ...props, isReviewCategoriesFocused });
  const { icon, color } = props.isTop ? TOP : BOTTOM;
  const disc = (name: string) => (
    <IconContained
      name={name}
      variant="spendingCategory"
      color="qz-color-icon-alwaysDark"
      containerColor={color}
    />
  );
  // Both discs are absolute and centered, so they occupy the same spot. Their opacity and scale
  // run in opposite directions, which makes one turn into the other in place.
  return (
    <BoxAnimated
      position="absolute"
      width={44}
      height={52}
      alignItems="center"
      justifyContent="center"
      color="qz-color-surface-subtle"
      b={1}
      borderColor={color}
      borderRadius="qz-dimension-border-radius-small"
      style={styles.cardAnimationStyles}
    >
      <BoxAnimated position="absolute" style={styles.checkAnimationStyles}>
        {disc('check')}
      </BoxAnimated>
      <BoxAnimated position="absolute" style={styles.categoryAnimationStyles}>
        {disc(icon)}
      </BoxAnimated>
    </BoxAnimated>
  );
}

export function AnimatedCategoryCards(props: Props) {
  const { isSmallScreen } = useMediaQueries();
  // The later sibling is painted above the earlier one, so the bottom card must come first. The
  // narrower box on small screens goes with the hook, which does not enlarge the cards there.
  return (
    <Box width={isSmallScreen ? 76 : 90} height={84} alignItems="center" justifyContent="center">
      <SmallCard {...props} isSmallScreen={isSmallScreen} isTop={false} />
      <SmallCard {...props} isSmallScreen={isSmallScreen} isTop />
    </Box>
  );
}
