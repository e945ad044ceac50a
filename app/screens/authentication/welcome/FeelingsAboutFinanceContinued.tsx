import { useEffect, useEffectEvent } from 'react';
import { useRedux } from '~/state/store/useRedux';
import {
  FeelingsAboutFinanceContinuedUI,
  type FeelingsVariant,
} from './FeelingsAboutFinanceContinuedUI';

interface Props {
  variant: 'off' | FeelingsVariant;
  onContinue: () => void;
}

/**
 * Encourages the user, depending on the feelings that they selected. The variant `off` skips this
 * screen.
 */
export function FeelingsAboutFinanceContinued({ variant, onContinue }: Props) {
  const feelings = useRedux((state) => state.goals.chosenFeelingsAboutFinance);
  const isOff = variant === 'off';
  const passOver = useEffectEvent(onContinue);
  useEffect(() => {
    if (isOff) passOver();
  }, [isOff]);
  if (isOff) return null;
  return (
    <FeelingsAboutFinanceContinuedUI
      variant={variant}
      feelings={feelings}
      onContinue={onContinue}
    />
  );
}
