/*
 * Lists the two directions a balance alert can watch. Choosing one reports it through
 * `setDirection` and returns to the previous screen, so there is no separate confirmation.
 */
import { Card, ContentRow, ScrollBox, Text } from '~/component-library';
import type { ChooseDirectionParams } from './BalanceAlertOpeners';
import { PICKER_CONTENT } from './PICKER_CONTENT';

/**
 * The border check compares with this list's length, so the last row has no line below it.
 */
const DIRECTIONS = [
  { label: 'Below', value: 'below' },
  { label: 'Above', value: 'above' },
] as const;

interface Props extends ChooseDirectionParams {
  goBack: () => void;
}

export const BalanceAlertChooseDirection = ({ setDirection, goBack }: Props) => (
  <ScrollBox flex={1} safeBottom contentContainerStyle={PICKER_CONTENT}>
    <Text.HeadingRegular accessibilityRole="header">Choose balance direction</Text.HeadingRegular>
    <Card>
      {DIRECTIONS.map(({ label, value }, index) => (
        <ContentRow
          key={value}
          label={label}
          indicator="chevronRight"
          border={index < DIRECTIONS.length - 1}
          onPress={() => {
            // The choice is handed over before this screen closes.
            setDirection(value);
            goBack();
          }}
        />
      ))}
    </Card>
  </ScrollBox>
);
