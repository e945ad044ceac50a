/*
 * Reports the tap with the screen's name, then shows the alert and reports when it is dismissed.
 */
import { showTopPriorityAlert } from '../shared/showTopPriorityAlert';
import { trackTopPriorityInfoIconClosed, trackTopPriorityInfoIconTapped } from '../shared/tracking';

export function explainTopPriority(screenName: string): void {
  trackTopPriorityInfoIconTapped({ screenName });
  showTopPriorityAlert({ onDismiss: trackTopPriorityInfoIconClosed });
}
