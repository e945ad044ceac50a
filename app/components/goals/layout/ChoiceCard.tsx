import { CardSelectable, ContentRow, type ContentRowProps } from '~/component-library';

interface Props extends Pick<ContentRowProps, 'label' | 'description' | 'icon' | 'logo'> {
  selected: boolean;
  onPress: () => void;
  /** Spoken as label and hint. */
  spoken?: string;
}

/** One of a few choices, as a card with a radio button. */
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
