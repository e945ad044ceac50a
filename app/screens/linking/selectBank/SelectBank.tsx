/*
 * Keeps the state behind the bank picker and hands it to a UI component through props. A reported
 * search term becomes the query's input, and a completed query scrolls the list back to the top. A
 * tap on a bank goes to the selection hook, which waits for the query's answer before it decides
 * how to link. Leaving through `flaContinue` also closes the modal.
 */
import { useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { trackEvent } from '~/analytics/trackEvent';
import type { SearchFieldHandle } from '~/component-library';
import type { SelectableInstitution } from '~/components/linking/SelectableInstitution';
import { useSelectBankQuery } from '~/components/linking/useSelectBankQuery';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useRedux } from '~/state/store/useRedux';
import type { SelectBankProps } from './SelectBankOptions';
import { SelectBankUI } from './SelectBankUI';
import { useInstitutionSelection } from './useInstitutionSelection';
import { useOnQueryCompleted } from './useOnQueryCompleted';

const SHADOW_MS = 250;
const DUPLICATE_COHORT = 'limit-duplicate-master-accounts-with-intent-screen-march-2026_on';

export function SelectBank(props: SelectBankProps) {
  const closeModal = useCloseModal();
  const { institutionConnectPurpose, presentationMode = 'full-screen' } = props;
  const [searchTerm, setSearchTerm] = useState<string | null>(null);
  const isOnboarding = useRedux((state) => state.onboarding.isOnboarding);
  const searchInput = useRef<SearchFieldHandle>(null);
  const list = useRef<FlatList<SelectableInstitution>>(null);

  const search = useSelectBankQuery({ query: searchTerm, institutionConnectPurpose });
  useOnQueryCompleted(search, () => list.current?.scrollToOffset({ offset: 0, animated: false }));

  // Null, the first value and the one set after the request modal closes, sends no event, and
  // neither does an emptied field.
  useEffect(() => {
    if (searchTerm) trackEvent('Onboarding User Searched For Institution', { searchTerm });
  }, [searchTerm]);

  const shadowOpacity = useSharedValue(0);
  // Starts as null so that the first scroll event differs from both targets. A ref suffices,
  // because nothing rendered depends on it.
  const shadowTarget = useRef<0 | 1 | null>(null);
  const moveShadow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const target = nativeEvent.contentOffset.y > 0 ? 1 : 0;
    // Without this check, each scroll event would restart the fade. Offsets 0, 12 and 40 give
    // targets 0, 1 and 1, so the third event stops here.
    if (target === shadowTarget.current) return;
    shadowTarget.current = target;
    shadowOpacity.set(withTiming(target, { duration: SHADOW_MS }));
  };

  const { flaContinue } = props;
  const leave = (): void => {
    // Does not wait until the picker is closed, because onboarding continues behind it.
    void closeModal();
    flaContinue?.();
  };

  // The answer is awaited on selection, because a tap can come before it has arrived. With no
  // answer, the bank counts as not linked and the user as outside the cohort.
  const { select, busyInstitutionId } = useInstitutionSelection(props, async () => {
    const answer = await search.waitForAnswer();
    return {
      linkedInstitutionIds: answer?.linkedInstitutionIds ?? [],
      isDuplicateCohort:
        answer?.viewer?.limitDuplicateMasterAccountsWithIntentScreenCohort.slug ===
        DUPLICATE_COHORT,
    };
  });
  // Results that are still on screen take precedence over an error, and a running retry hides the
  // failure message.
  const hasFailed = !!search.error && !search.fetching && search.institutions.length === 0;

  return (
    <SelectBankUI
      searchInput={searchInput}
      list={list}
      shadowOpacity={shadowOpacity}
      searchTerm={searchTerm}
      isSearching={search.fetching}
      institutions={search.institutions}
      busyInstitutionId={busyInstitutionId}
      isOnboarding={isOnboarding}
      onRetry={hasFailed ? () => search.execute() : null}
      onSearch={setSearchTerm}
      onScroll={moveShadow}
      onSelect={(institution, position) => void select(institution, position)}
      onTapToSearch={() => searchInput.current?.focus()}
      onModalClosed={() => {
        // The field holds its own text, so the term and the field are reset separately.
        setSearchTerm(null);
        searchInput.current?.clear();
      }}
      flaContinue={leave}
      presentationMode={presentationMode}
      autoFocusSearchInput={props.autoFocusSearchInput ?? false}
    />
  );
}
