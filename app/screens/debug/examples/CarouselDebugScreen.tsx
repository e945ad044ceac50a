/*
 * Shows the onboarding widgets to debug users, with a completion callback that does nothing.
 */
import { OnboardingWidgets } from '~/components/onboarding/widgets/OnboardingWidgets';
import { forDebugUsers } from '../blocks/forDebugUsers';

export const CarouselDebugScreen = forDebugUsers(() => (
  <OnboardingWidgets onComplete={() => undefined} />
));
