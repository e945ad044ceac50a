/*
 * Draws one selectable card per option and reports the id of a pressed card, while the selection
 * comes back in through the props.
 */
import {
  Box,
  CardSelectable,
  ContentRow,
  toAccessibilityLabel,
  useMediaQueries,
  type IconName,
} from '~/component-library';

export interface SelectorOption {
  /**
   * Serves as the React key and as the entry in selectedOptions, so it must be unique within the
   * list.
   */
  id: string;
  /**
   * May contain line breaks. The card shows them as spaces, so a label split over two lines
   * becomes one text that wraps by itself, up to two lines.
   */
  label: string;
  icon?: IconName | undefined;
  accessibilityHint?: string | undefined;
}

interface Props {
  options: readonly SelectorOption[];
  selectedOptions: ReadonlySet<string>;
  onSelect: (id: string) => void;
}

/**
 * A list of cards to choose from. The caller stores the selection, and decides whether the user can
 * select several cards.
 */
export function OnboardingMultiOptionSelector({ options, selectedOptions, onSelect }: Props) {
  const isLow = useMediaQueries().mediaHeight === 'small';
  return (
    <Box mt={isLow ? 2 : 3}>
      {options.map(({ id, label, icon, accessibilityHint }) => (
        <CardSelectable
          key={id}
          mb={1.5}
          variant="secondary"
          control="none"
          cardContent="slot"
          formProps={{
            selected: selectedOptions.has(id),
            // Also runs for a card that is already selected, so the caller can treat that as
            // deselecting.
            onPress: () => onSelect(id),
            accessibilityLabel: toAccessibilityLabel(label),
            accessibilityHint,
          }}
          slot={
            <ContentRow
              icon={icon}
              label={{ text: label.replaceAll('\n', ' '), numberOfLines: 2 }}
            />
          }
        />
      ))}
    </Box>
  );
}
