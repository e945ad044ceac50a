import { CardSelectable, ContentRow, type ContentRowProps } from '~/component-library';

interface Props extends Pick<ContentRowProps, 'label' | 'description' | 'icon' | 'logo'> {
  selected: boolean;
  onPress: () => void;
  /** The text that screen readers read instead of the card's content. */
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
