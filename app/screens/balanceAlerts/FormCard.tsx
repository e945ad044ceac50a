import { CardClickable, ContentRow, type ContentRowProps } from '~/component-library';

interface Props extends Pick<ContentRowProps, 'label' | 'description' | 'logo'> {
  onPress: () => void;
}

/** Shows a value of the form. Pressing it opens the page on which the user can change it. */
export const FormCard = ({ onPress, ...row }: Props) => (
  <CardClickable onPress={onPress}>
    <ContentRow {...row} indicator="chevronRight" />
  </CardClickable>
);
