/*
 * Lays out the view for an empty list: a picture, a text and a create button in the centre. The
 * two icon components supply pictures of equal size for the `picture` slot.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Button, Pictogram, ScrollBox, Text } from '~/component-library';

const SIZE = 160;

export const CreateCategoryIcon = () => (
  <Pictogram name="createCategory" size={SIZE} hasContainer />
);

export const CreateRuleIcon = () => <Pictogram name="createRule" size={SIZE} hasContainer />;

interface Props {
  picture: ReactNode;
  text: string;
  label: string;
  onCreate: () => void;
}

export const EmptyList = ({ picture, text, label, onCreate }: Props) => (
  <ScrollBox flex={1} p={4} gap={3} alignItems="center" contentContainerStyle={CENTRED}>
    {picture}
    <Text.ParagraphLarge align="center">{text}</Text.ParagraphLarge>
    <Button label={label} iconLeft="add" onPress={onCreate} />
  </ScrollBox>
);

/**
 * `flexGrow` stretches the content to at least the height of the scroll view, which gives
 * `justifyContent` room to centre it. Taller content can still scroll. The constant may stand
 * below `EmptyList` because it is read only at render time.
 */
const CENTRED: ViewStyle = { flexGrow: 1, justifyContent: 'center' };
