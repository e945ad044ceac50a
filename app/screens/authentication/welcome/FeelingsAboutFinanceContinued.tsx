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

/** Answers the feelings with some encouragement, or passes itself over. */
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
