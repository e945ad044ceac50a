/*
 * Chooses a line drawing by the name of the biometric type and strokes it in the default icon
 * color. Names without a drawing fall back to the lock from the icon set, in the same size and
 * color.
 */
import Svg, { Path } from 'react-native-svg';
import { Icon } from '../icons/Icon';
import { useTheme } from '../theme/useTheme';

/**
 * The coordinates fit the 24 by 24 view box, which the SVG scales up to 32 px.
 */
const FACE =
  'M4 8v-2a2 2 0 0 1 2 -2h2M4 16v2a2 2 0 0 0 2 2h2M16 4h2a2 2 0 0 1 2 2v2M16 20h2a2 2 0 0 0 2 -2v-2' +
  'M9 10l.01 0M15 10l.01 0M9.5 15a3.5 3.5 0 0 0 5 0';
const FINGERPRINT =
  'M18.9 7a8 8 0 0 1 1.1 5v1a6 6 0 0 0 .8 3M8 11a4 4 0 0 1 8 0v1a10 10 0 0 0 2 6M12 11v2a14 14 0 0 0 2.5 8' +
  'M8 15a18 18 0 0 0 1.8 6M4.9 19a22 22 0 0 1 -.9 -7v-1a8 8 0 0 1 12 -6.95';

/**
 * Face and fingerprint are each listed under two names. The lookup is exact, so a different case
 * or spacing shows the lock.
 */
const DRAWINGS = new Map([
  ['Face ID', FACE],
  ['FaceID', FACE],
  ['Fingerprint', FINGERPRINT],
  ['TouchID', FINGERPRINT],
]);

const SIZE = 32;
const COLOR = 'qz-color-icon-default';

/** The icon for the device's biometric unlocking. An unknown type shows a lock. */
export function BiometricIcon({ type }: { type: string }) {
  // Must stay above the early return, because React needs the same hooks in each render even if
  // `type` changes.
  const { color } = useTheme();
  const drawing = DRAWINGS.get(type);
  if (!drawing) return <Icon name="lock" size={SIZE} color={COLOR} />;
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 24 24">
      <Path
        d={drawing}
        fill="none"
        stroke={color(COLOR)}
        strokeWidth={1}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
