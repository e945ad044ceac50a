/** The current step of the tutorial that shows how to edit a transaction directly in its row. */
export interface TooltipExpProps {
  tooltipStep: 'idle' | 'showSwipeRow' | 'showCategoryTap';
  showTooltip: boolean;
  tooltipText: string;
  dismissableText?: string | undefined;
  onDismissTooltip: () => unknown;
  forceDismissTooltip: () => unknown;
}
