/*
 * Rates a new password by its length alone and shows the result as three colored segments. The
 * level selects both the colors and the label for screen readers.
 */
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';

const MIN_LENGTH = 6;

const TRACK = 'qz-color-fill-track';

/**
 * Without a label, the empty level is no accessible element, so screen readers get no message
 * before the user types.
 */
const LEVELS = {
  empty: { colors: [TRACK, TRACK, TRACK], label: undefined },
  short: { colors: ['orange700', TRACK, TRACK], label: 'Password is too short' },
  enough: { colors: ['green500', 'green500', 'green500'], label: 'Password is long enough' },
} as const;

/**
 * 0 is empty, 1 to 5 are too short, and 6 or more are enough. `length` counts UTF-16 units, so one
 * emoji can count as two or more.
 */
const getLevel = (length: number): keyof typeof LEVELS => {
  if (length === 0) return 'empty';
  return length < MIN_LENGTH ? 'short' : 'enough';
};

/** The bar under the field for a new password. It shows whether the password is long enough. */
export function PasswordMeter({ currentPassword }: { currentPassword: string }) {
  const { colors, label } = LEVELS[getLevel(currentPassword.length)];
  return (
    <Box
      mt={1}
      height={7}
      width="100%"
      overflow="hidden"
      accessible={label !== undefined}
      accessibilityLabel={label}
    >
      <Row height="100%" justifyContent="space-between">
        {colors.map((color, index) => (
          <Box
            // oxlint-disable-next-line react/no-array-index-key -- the segments never change their order
            key={index}
            width="32%"
            height="100%"
            backgroundColor={color}
            style={ROUNDED}
          />
        ))}
      </Row>
    </Box>
  );
}

const ROUNDED = { borderRadius: 21 };
