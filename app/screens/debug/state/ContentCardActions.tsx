/*
 * Radio list that picks which mock content cards the app should use. The choice lives in a Zustand
 * store, so the selected row follows the store and not local state.
 */
import { ContentRowSelectable } from '~/component-library';
import { setMockCards } from '~/state/stores/contentCardTest/setMockCards';
import { useContentCardTestStore } from '~/state/stores/contentCardTest/useContentCardTestStore';

/**
 * Pairs of label and stored value. The labels serve as React keys and must differ, and null stands
 * for no mocks. `as const` keeps the exact values for the type of `setMockCards`.
 */
const OPTIONS = [
  ['No Mock Cards (default)', null],
  ['Image Content Cards', 'image'],
  ['Classic Content Cards', 'classic'],
  ['Image Carousel Content Cards', 'imageCarousel'],
  ['Captioned Content Cards', 'caption'],
  ['Partnership Offer Content Cards', 'partnershipOffer'],
] as const;

export function ContentCardActions() {
  const chosen = useContentCardTestStore((state) => state.mockCards);
  return OPTIONS.map(([text, value]) => (
    <ContentRowSelectable
      key={text}
      border
      input="radio"
      label={{ text, numberOfLines: 2 }}
      formProps={{ selected: chosen === value, onPress: () => setMockCards(value) }}
    />
  ));
}
