/*
 * Defines the types for learning items on top of the generated GraphQL fragment, and unmasks lists
 * of such items. Cards, tracking and navigation pass these types along, mostly wrapped in an
 * opening that adds where the item was shown.
 */
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import {
  FinEdContentItemFieldsFragmentDoc,
  type FinEdContentItemFieldsFragment,
} from './FinEdContentItemFields.generated';

export type FinEdItem = FinEdContentItemFieldsFragment;

/**
 * Picks the member of the union by its type name: 'Video' selects
 * `FinancialEducationVideoContentItem`. A kind that the fragment lacks gives `never`.
 */
type OfKind<Kind extends string> = Extract<
  FinEdItem,
  { __typename: `FinancialEducation${Kind}ContentItem` }
>;

export type ArticleItem = OfKind<'Article'>;
export type VideoItem = OfKind<'Video'>;
export type SlideshowItem = OfKind<'Slideshow'>;
export type Slide = SlideshowItem['content']['slides'][number];

/** A learning item and the place where the user opened it, for analytics events. */
export interface ItemOpening<Item = FinEdItem> {
  item: Item;
  entryPoint: 'Dashboard' | 'Learning' | 'CategoryL2' | 'AllContent';
  carousel?: string | undefined;
  carouselPosition?: number | undefined;
}

/**
 * A list that has not loaded gives an empty array, so callers need only check the length.
 */
export const readItems = (
  items: readonly FragmentType<typeof FinEdContentItemFieldsFragmentDoc>[] | undefined,
): FinEdItem[] => (items ?? []).map((item) => getFragment(FinEdContentItemFieldsFragmentDoc, item));
