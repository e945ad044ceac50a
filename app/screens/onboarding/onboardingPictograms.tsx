/*
 * Composes the pictograms of onboarding from shared drawings, each wrapped by pictogram. SVG
 * paints children in order, so the main object must come first and the badge or symbol last, or it
 * would be covered.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, At, InkBadge, PANEL, WHITE } from '~/components/pictures/ink';
import {
  Bank,
  Calculator,
  Magnifier,
  Receipt,
  SubscriptionCard,
} from '~/components/pictures/objects';
import { pictogram } from '~/components/pictures/pictogram';

export const CancelForMePictogram = pictogram(
  <>
    <SubscriptionCard />
    <InkBadge symbol="scissors" />
  </>,
);
export const BudgetingPictogram = pictogram(
  <>
    <Calculator />
    <InkBadge symbol="dollar" />
  </>,
);
export const LowerBillPictogram = pictogram(
  <>
    <Receipt />
    <InkBadge symbol="down" y={23} />
  </>,
);
/**
 * A corner radius of 7 on a height of 14 gives the upper box fully round ends. The lower box ends
 * at x 56 and y 66, and the magnifier follows it so as to lie on top.
 */
export const SearchPictogram = pictogram(
  <>
    <Rect x={8} y={11} width={56} height={14} rx={7} fill={PANEL} />
    <Path d="M17 18H35" />
    <Rect x={8} y={30} width={48} height={36} rx={5} fill={WHITE} />
    <Path d="M16 40H38M16 48H32M16 56H27" />
    <Magnifier x={54} y={52} />
  </>,
);
export const BankLinkPictogram = pictogram(
  <>
    <Bank />
    <InkBadge symbol="link" />
  </>,
);
export const BankPrimaryPictogram = pictogram(
  <>
    <Bank />
    <InkBadge symbol="star" />
  </>,
);
/** A bank with a question mark for the missing account. */
export const MissingAccountPictogram = pictogram(
  <>
    <Bank />
    <At x={58} y={57}>
      <Circle r={14} fill={ACCENT} />
      <Path d="M-4 -3.5A4 4 0 1 1 1.5 0.2Q0 1 0 2.5M0 6.9V7.1" />
    </At>
  </>,
);
