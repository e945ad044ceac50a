/*
 * Draws the pictures for the onboarding questions from shared ink shapes. In `Chart`, the arc
 * starts at the top and runs clockwise for 0.8 × 360 = 288 degrees, ending at (11.5, 57.8), so a
 * different share needs a new end point.
 */
import { Circle, Path } from 'react-native-svg';
import { ACCENT, At, InkBadge, PANEL, Sheet, SYMBOLS, WHITE } from '~/components/pictures/ink';
import { Coin, PiggyBank } from '~/components/pictures/objects';

/** A ring chart that is four fifths full. */
export const Chart = ({ size = 197 }: { size?: number }) => (
  <Sheet width={size} height={size} viewBox="0 0 160 160">
    <Circle cx={80} cy={80} r={72} fill={WHITE} />
    <Path d="M80 80V8A72 72 0 1 1 11.5 57.8Z" fill={PANEL} />
    <Circle cx={80} cy={80} r={38} fill={ACCENT} />
    <At x={80} y={80} scale={2.5}>
      <Path d={SYMBOLS.trend} />
    </At>
  </Sheet>
);

const Savings = () => (
  <Sheet width={160} height={160}>
    <Coin x={33} y={15} r={9} />
    <PiggyBank />
    <InkBadge symbol="check" x={62} y={60} />
  </Sheet>
);

const Blocked = () => (
  <Sheet width={160} height={160}>
    <Coin x={40} y={22} r={13} />
    <Path d="M17 50H23V72H17ZM57 50H63V72H57Z" fill={WHITE} />
    <Path d="M8 38H72V54H8Z" fill={WHITE} />
    <Path d="M22 38H32L22 54H12ZM42 38H52L42 54H32ZM62 38H72L62 54H52Z" fill={PANEL} />
  </Sheet>
);

/**
 * The keys must match `imagePath` in `UserSegmentQuestion`, which `UserSegmentsQuestion` uses to
 * look up the picture.
 */
export const SEGMENT_PICTURES = { Savings, Blocked };
