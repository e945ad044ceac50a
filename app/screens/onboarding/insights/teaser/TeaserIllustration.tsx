/*
 * Draws a fixed picture, with no props or state, on an accent-coloured band that is 190 high. All
 * shapes share one 360 by 190 drawing space, and later ones paint over earlier ones, so the
 * statement comes first and the magnifier and coin follow. The statement's outline runs down to y
 * 194, past the drawing space, so the sheet seems to continue below the band.
 */
import { Path, Rect } from 'react-native-svg';
import { Box } from '~/component-library';
import { At, InkBadge, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { Coin, Magnifier, Receipt, Sparkle, SubscriptionCard } from '~/components/pictures/objects';

/**
 * Used for the two bottom corners only, which leaves the top edge of the band square.
 */
const LARGE = 'qz-dimension-border-radius-large';

/** A bank statement under a magnifying glass, with the findings on both sides. */
export const TeaserIllustration = () => (
  <Box
    height={190}
    overflow="hidden"
    backgroundColor="qz-color-fill-accent"
    borderRadius={{ bottomLeft: LARGE, bottomRight: LARGE }}
  >
    <Sheet viewBox="0 0 360 190">
      <Path d="M122 194V54Q122 44 132 44H228Q238 44 238 54V194" fill={WHITE} />
      <Path d="M134 60H180" />
      {[72, 102, 132, 162].map((y) => (
        <At key={y} x={132} y={y}>
          <Rect width={96} height={22} rx={6} fill={y === 102 ? WHITE : PANEL} />
          <Path d="M10 11H44M74 11H86" />
        </At>
      ))}
      <Magnifier x={214} y={113} r={27} />
      <Coin x={217} y={116} r={12} />
      <At x={32} y={76}>
        <SubscriptionCard />
        <InkBadge symbol="repeat" />
      </At>
      <At x={264} y={70}>
        <Receipt />
        <InkBadge symbol="down" />
      </At>
      <Sparkle x={96} y={58} r={8} />
      <Sparkle x={266} y={52} />
    </Sheet>
  </Box>
);
