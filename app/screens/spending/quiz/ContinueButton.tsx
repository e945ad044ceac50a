import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useOnce } from '~/utilities/react/useOnce';
import { useLinkFromQuiz } from './useLinkFromQuiz';
import type { DataState } from './useSpendingQuiz';

export interface ContinueProps {
  onContinue: () => void;
  /** Whether the data for the next question has loaded, and whether there is enough of it. */
  dataState: DataState;
}

/**
 * Continues to the next question, or asks the user to link more accounts if there is not enough
 * data for it. If the data is still loading, waits for it first.
 */
export function ContinueButton({
  label,
  onContinue,
  dataState,
}: ContinueProps & { label: string }) {
  const linkAccounts = useLinkFromQuiz();
  const isLoading = dataState === 'loading';
  const [presses, setPresses] = useState(0);
  const [wasLoading, setWasLoading] = useState(isLoading);
  const [isWaiting, setIsWaiting] = useState(false);
  if (wasLoading !== isLoading) {
    setWasLoading(isLoading);
    if (isWaiting) setPresses(presses + 1);
    setIsWaiting(false);
  }

  const once = useOnce();
  const act = useEffectEvent(() => {
    if (dataState === 'hasData') return once(onContinue);
    void showAlert({
      title: 'Not enough spending data',
      message:
        'It looks like you don’t have enough spending data to take the quiz. Please link additional accounts and try again.',
      canClose: true,
      buttons: [
        { text: 'Link accounts', variant: 'primary', shouldWait: false, onPress: linkAccounts },
      ],
    });
  });
  useEffect(() => {
    if (presses > 0) act();
  }, [presses]);

  return (
    <Button
      mt={3}
      mh={3}
      label={label}
      isLoading={isWaiting}
      onPress={() => (isLoading ? setIsWaiting(true) : setPresses(presses + 1))}
    />
  );
}
