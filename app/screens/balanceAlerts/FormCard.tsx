import { CardClickable, ContentRow, type ContentRowProps } from '~/component-library';

interface Props extends Pick<ContentRowProps, 'label' | 'description' | 'logo'> {
  onPress: () => void;
}

/** One value of the form; a press leads to where it is chosen. */
export const FormCard = ({ onPress, ...row }: Props) => (
  <CardClickable onPress={onPress}>
    <ContentRow {...row} indicator="chevronRight" />
  </CardClickable>
);
