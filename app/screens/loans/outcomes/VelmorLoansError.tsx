/*
 * Tells the user that submitting the form failed and offers one way on, a button that calls
 * `navigateToVelmorLoansWebview`. The message can scroll, while the button stays below the scroll
 * box.
 */
import { Path, Rect } from 'react-native-svg';
import { Button, SafeAreaBox, ScreenTitle, ScrollBox } from '~/component-library';
import { ACCENT, PANEL, Sheet, WHITE } from '~/components/pictures/ink';

/**
 * The exclamation mark is two strokes in one path. Its dot is a line of only half a unit, from 44
 * to 44.5.
 */
const WarningSign = () => (
  <Sheet>
    <Rect x={37} y={50} width={6} height={18} fill={WHITE} />
    <Rect x={26} y={66} width={28} height={7} rx={3.5} fill={PANEL} />
    <Path d="M36.5 10Q40 5 43.5 10L66 47Q68.5 53 62 53H18Q11.5 53 14 47Z" fill={ACCENT} />
    <Path d="M40 23V37M40 44V44.5" strokeWidth={3} />
  </Sheet>
);

interface Props {
  navigateToVelmorLoansWebview: () => void;
}

/**
 * Without `flexGrow`, the content would be only as tall as the message, and `justifyContent` would
 * have no spare height in which to centre it.
 */
const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

export const VelmorLoansError = ({ navigateToVelmorLoansWebview }: Props) => (
  <SafeAreaBox edges={['bottom']} flex={1} p={3} gap={2} backgroundColor="qz-color-surface-default">
    <ScrollBox contentContainerStyle={CENTRED}>
      <ScreenTitle
        align="center"
        pictogram={{
          size: 'large',
          isCustomPicto: <WarningSign />,
          accessibilityLabel: 'Warning Sign',
        }}
        title="We encountered an error when submitting your form."
        description="Please proceed directly to our partner's website and resubmit your application. Unfortunately we can’t save your progress. We apologize for the inconvenience."
      />
    </ScrollBox>
    <Button label="Go To Velmor Loans" onPress={navigateToVelmorLoansWebview} />
  </SafeAreaBox>
);
