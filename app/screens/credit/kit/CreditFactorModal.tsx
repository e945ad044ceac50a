/*
 * Lays out a modal that pages through the periods of a credit factor. The modal holds no state:
 * the caller passes the period in `shown`, and an arrow reports the neighboring period through
 * `onStep`. The caller must then pass the new `shown`, `title` and `children` for the page to
 * change.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Arrow_Deprecated, Box, Pressable, Row, ScrollBox, Text } from '~/component-library';

interface HeaderProps {
  title: string;
  onPressBack: () => void;
  onPressForward: () => void;
  backDisabled: boolean;
  forwardDisabled: boolean;
}

const Chevron = ({
  direction,
  isDisabled,
  onPress,
}: {
  direction: 'left' | 'right';
  isDisabled: boolean;
  onPress: () => void;
}) => (
  <Pressable
    width={48}
    height={48}
    alignItems="center"
    justifyContent="center"
    accessibilityLabel={direction === 'left' ? 'Earlier' : 'Later'}
    {...{ isDisabled, onPress }}
  >
    <Arrow_Deprecated
      type="chevron"
      size="small"
      direction={direction}
      color={isDisabled ? 'qz-color-icon-disabled' : 'qz-color-icon-default'}
    />
  </Pressable>
);

/**
 * Both arrows stay in place when disabled, so the title does not shift at either end. The live
 * region lets Android announce the new title after a step.
 */
export const CreditFactorModalHeader = ({
  title,
  onPressBack,
  onPressForward,
  backDisabled,
  forwardDisabled,
}: HeaderProps) => (
  <Row
    p={1}
    alignItems="center"
    justifyContent="space-between"
    backgroundColor="qz-color-surface-subtle"
  >
    <Chevron direction="left" isDisabled={backDisabled} onPress={onPressBack} />
    <Text.ParagraphLarge
      weight="medium"
      accessibilityRole="header"
      accessibilityLiveRegion="polite"
      testID="credit-period"
    >
      {title}
    </Text.ParagraphLarge>
    <Chevron direction="right" isDisabled={forwardDisabled} onPress={onPressForward} />
  </Row>
);

interface Props {
  title: string;
  /** The periods that have entries, in ascending order. */
  periods: readonly number[];
  shown: number;
  onStep: (period: number) => void;
  children: ReactNode;
}

/**
 * Shows the entries of one month or year. The arrows in the header skip months or years without
 * entries.
 */
export function CreditFactorModal({ title, periods, shown, onStep, children }: Props) {
  // Relies on the ascending order: the last smaller and the first larger period are the nearest
  // ones. With periods 2022, 2024 and 2027 and 2024 shown, the arrows lead to 2022 and 2027.
  const earlier = periods.findLast((period) => period < shown);
  const later = periods.find((period) => period > shown);
  return (
    <Box maxHeight={useWindowDimensions().height - 200}>
      <CreditFactorModalHeader
        title={title}
        backDisabled={earlier === undefined}
        forwardDisabled={later === undefined}
        onPressBack={() => onStep(earlier ?? shown)}
        onPressForward={() => onStep(later ?? shown)}
      />
      <ScrollBox>{children}</ScrollBox>
    </Box>
  );
}
