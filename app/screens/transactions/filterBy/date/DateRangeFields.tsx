import type { ComponentProps } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Box, Icon, Input } from '~/component-library';
import type { useFilterTransactionsByDate } from './useFilterTransactionsByDate';

interface Props extends Pick<ReturnType<typeof useFilterTransactionsByDate>, 'formProps'> {
  onLayout: (event: LayoutChangeEvent) => void;
}

const FORMAT = 'MM/dd/yyyy';

/**
 * The width in pixels that both fields need next to each other, at the default font size. Narrower
 * screens would cut off the years.
 */
const ROOM_FOR_BOTH = 400;

/**
 * Shows the fields for a custom range of dates, next to each other if the screen is wide enough.
 */
export function DateRangeFields({ formProps, onLayout }: Props) {
  const { width, fontScale } = useWindowDimensions();
  const isRow = width >= ROOM_FOR_BOTH * fontScale;
  const renderField = (label: string, props: ComponentProps<typeof Input.Date>['formProps']) => (
    <Box flex={isRow ? 1 : undefined}>
      <Input.Date label={label} format={FORMAT} allowFutureDates formProps={props} />
    </Box>
  );
  return (
    <Box
      ph={2}
      pb={2}
      flexDirection={isRow ? 'row' : 'column'}
      alignItems={isRow ? 'center' : 'stretch'}
      gap={1}
      onLayout={onLayout}
    >
      {renderField('From', formProps.custom_min)}
      {isRow && <Icon name="arrowRightAlt" />}
      {renderField('To', formProps.custom_max)}
    </Box>
  );
}
