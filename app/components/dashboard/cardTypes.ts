import type { ComponentType, RefObject } from 'react';
import type { HostInstance } from 'react-native';
import type { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import type { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import type { OnDemand } from '~/utilities/react/onDemand';
import type {
  DashboardQueryQuery,
  SwipeyCardContainer_ViewerFragment,
} from './DashboardQuery.generated';

export type DashboardViewer = NonNullable<DashboardQueryQuery['viewer']>;

export interface CardVisibility {
  /** Whether the center of the view with `cardRef` is inside the window. */
  isCardVisible: boolean;
  cardRef: RefObject<HostInstance | null>;
}

export interface DashboardCardProps {
  /** Undefined until a response contains the card's data. */
  viewer: DashboardViewer | undefined;
  /**
   * Only set for cards that must know when they become visible. `useDashboardCardProps` lists these
   * cards.
   */
  props?: CardVisibility | undefined;
}

/**
 * A card of the dashboard's card list. It adds its own margins, so that a card without content
 * takes no space.
 */
export interface SystemDashboardCard {
  cardType: DashboardCardType;
  label: string;
  renderItem: OnDemand<ComponentType<DashboardCardProps>>;
  renderLoader?: ComponentType;
  isEnabled: boolean;
}

export interface ChartCardProps {
  viewer: SwipeyCardContainer_ViewerFragment;
}

/**
 * A card of the dashboard's carousel. All cards are `CARD_HEIGHT` high, unless the user has set a
 * large text size.
 */
export interface SystemSwipeyCard {
  cardType: SwipeyCardsType;
  label: string;
  getComponent: OnDemand<ComponentType<ChartCardProps>>;
  isEnabled: boolean;
}
