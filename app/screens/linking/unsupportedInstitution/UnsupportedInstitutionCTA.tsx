/*
 * Shows a toolbar while the keyboard is visible and a footer otherwise. Both run the same `press`,
 * which opens the modal and hands it the caller's callbacks.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { useKeyboardVisible } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { UnsupportedInstitutionFooter } from './UnsupportedInstitutionFooter';
import { UnsupportedInstitutionToolbar } from './UnsupportedInstitutionToolbar';

interface Props {
  query: string | null;
  onModalClosed: () => void;
  onModalContinue?: (() => void) | undefined;
  onBeforeModalOpen?: (() => void) | undefined;
}

/**
 * Lets new users continue if their bank cannot be linked. Appears with the first search and then
 * stays.
 */
export function UnsupportedInstitutionCTA(props: Props) {
  const { query, onModalClosed, onModalContinue, onBeforeModalOpen } = props;
  const isKeyboardVisible = useKeyboardVisible();
  const [hasSearched, setHasSearched] = useState(false);
  // Sets the state during rendering, so React renders again at once with the new value. The
  // `!hasSearched` check is needed to stop this from looping. A null or empty `query` does not
  // count as a search.
  if (query && !hasSearched) setHasSearched(true);
  if (!hasSearched) return null;

  const press = (): void => {
    onBeforeModalOpen?.();
    Keyboard.dismiss();
    // `isKeyboardVisible` is the value from the last render, so the placement is still right
    // although the keyboard has just been told to close.
    trackEvent('Onboarding User Not Seeing Institution', {
      placement: isKeyboardVisible ? 'above keyboard' : 'footer',
      searchTerm: query,
    });
    void openModal(Route.AppModal_OnboardingUnsupportedInstitution, {
      onClosed: onModalClosed,
      onContinue: onModalContinue,
    });
  };
  return isKeyboardVisible ? (
    <UnsupportedInstitutionToolbar onPress={press} />
  ) : (
    <UnsupportedInstitutionFooter onPress={press} />
  );
}
