import { useEffect } from 'react';
import { fetchCreditScoreNavigationState } from '~/state/credit/fetchCreditScoreNavigationState';
import { syncCreditScoreApi } from '~/state/credit/syncCreditScoreApi';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';

/** So that "Credit Score" in the menu knows at once where it leads. */
export function useCreditWarmUp(): void {
  const appearance = useColorSchemeSetting();
  useEffect(() => {
    syncCreditScoreApi();
    void fetchCreditScoreNavigationState({ isCacheWarming: true });
  }, [appearance]);
}
