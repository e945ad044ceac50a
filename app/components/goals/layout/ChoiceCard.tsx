import { CardSelectable, ContentRow, type ContentRowProps } from '~/component-library';

interface Props extends Pick<ContentRowProps, 'label' | 'description' | 'icon' | 'logo'> {
  selected: boolean;
  onPress: () => void;
  /** Screen readers receive this text both as the label and as the hint. */
  spoken?: string;
}

/** A card with a radio button, for one of a few options. */
export const ChoiceCard = ({ selected, onPress, spoken, ...row }: Props) => (
  <CardSelectable
    variant="secondary"
    control="radio"
    cardContent="slot"
    formProps={{ selected, onPress, accessibilityLabel: spoken, accessibilityHint: spoken }}
  >
    <ContentRow {...row} />
  </CardSelectable>
);
