/** Where the tutorial of the quick edits stands. */
export interface TooltipExpProps {
  tooltipStep: 'idle' | 'showSwipeRow' | 'showCategoryTap';
  showTooltip: boolean;
  tooltipText: string;
  dismissableText?: string | undefined;
  onDismissTooltip: () => unknown;
  forceDismissTooltip: () => unknown;
}
