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
  /** Whether the middle of the view with `cardRef` is within the window. */
  isCardVisible: boolean;
  cardRef: RefObject<HostInstance | null>;
}

export interface DashboardCardProps {
  /** Absent until an answer holds the card's fragment. */
  viewer: DashboardViewer | undefined;
  /** Only for the types that `useDashboardCardProps` follows. */
  props?: CardVisibility | undefined;
}

/** A card of the column. It brings its own margins, and has no height when it has nothing to show. */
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

/** A card of the carousel, `CARD_HEIGHT` high. */
export interface SystemSwipeyCard {
  cardType: SwipeyCardsType;
  label: string;
  getComponent: OnDemand<ComponentType<ChartCardProps>>;
  isEnabled: boolean;
}
