/*
 * Lays out the bank picker from props and reports user actions through callbacks. Under the search
 * field it shows one of three things: a failure message with a retry, the list, or an empty state.
 * The failure is checked first, so it also replaces the list that onboarding otherwise keeps when
 * there are no results. Onboarding adds a button for unsupported banks at the bottom, while the
 * other flows put their hints in the list's footer.
 */
import type { Ref, RefObject } from 'react';
import {
  Keyboard,
  type FlatList as NativeFlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import {
  Box,
  FlatList,
  HeaderSearchInput,
  KeyboardAvoidingView,
  LinkInline,
  Pressable,
  SafeAreaBox,
  type SearchFieldHandle,
  Text,
} from '~/component-library';
import { LoadFailed } from '~/components/emptyState/LoadFailed';
import type { SelectableInstitution } from '~/components/linking/SelectableInstitution';
import { SCROLLVIEW_KEYBOARD_PROPS } from '~/config/SCROLLVIEW_KEYBOARD_PROPS';
import { UnsupportedInstitutionCTA } from '../unsupportedInstitution/UnsupportedInstitutionCTA';
import { EmptyState } from './EmptyState';
import { HeaderShadow } from './HeaderShadow';
import { InstitutionItem } from './InstitutionItem';

/**
 * Appears below the popular banks outside onboarding, as long as no term has been entered.
 */
const TapToSearch = ({ onPress }: { onPress: () => void }) => (
  <LinkInline textType="ParagraphRegular" align="center" ph={3} pv={3} onPress={onPress}>
    {"Don't see your institution? "}
    <Text.WithLinkInline>Tap to search</Text.WithLinkInline>.
  </LinkInline>
);

/** Replaces only the list, so that the search field above keeps its text. */
const SearchFailed = ({ onRetry }: { onRetry: () => void }) => (
  <LoadFailed
    title="The institutions didn’t load"
    description="Check your connection, then try again."
    onRetry={onRetry}
  />
);

interface Props {
  searchInput: RefObject<SearchFieldHandle | null>;
  /**
   * Lets the parent scroll to the top when a new set of results arrives.
   */
  list: Ref<NativeFlatList<SelectableInstitution>>;
  /**
   * A Reanimated shared value, so the shadow can fade during scrolling without rendering the
   * picker again.
   */
  shadowOpacity: SharedValue<number>;
  /**
   * Null or empty means that no search is active, in which case the list is headed "Most Popular".
   */
  searchTerm: string | null;
  /**
   * While true, the empty state receives null instead of the term. A search for "first" passes
   * null until fetching ends, then "first".
   */
  isSearching: boolean;
  institutions: SelectableInstitution[];
  /** The institution that the user selected, until its sign-in window opens. */
  busyInstitutionId: string | null;
  isOnboarding: boolean;
  /** Null unless the search has failed and there are no results to show. */
  onRetry: (() => void) | null;
  onSearch: (searchTerm: string | null) => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /**
   * `position` is the zero-based index in the current results, so the same bank can have another
   * position after another search.
   */
  onSelect: (institution: SelectableInstitution, position: number) => void;
  onTapToSearch: () => void;
  onModalClosed: () => void;
  flaContinue: () => void;
  presentationMode: 'full-screen' | 'sheet';
  autoFocusSearchInput: boolean;
}

/**
 * Passed to the field as its debounce, so that typing does not report a term on each key press. A
 * reported term changes the query and is tracked, so a shorter delay means more of both.
 */
const SEARCH_DEBOUNCE_MS = 450;
/**
 * Defined once, so that the footer receives the same array on each render.
 */
const BOTTOM = ['bottom'] as const;

/**
 * Stands at module level because a component created during rendering would have a new type each
 * time, and React would remount the separators.
 */
const Separator = () => <Box height={1} backgroundColor="qz-color-border-default" />;

/** Renders the bank picker. `SelectBank` provides the data. */
export function SelectBankUI(props: Props) {
  // `onRetry` doubles as the failure flag: null means that there is nothing to retry.
  const { searchTerm, institutions, isOnboarding, presentationMode, onRetry } = props;
  const { searchInput, shadowOpacity, busyInstitutionId, onSelect } = props;
  // A sheet leaves out the "Select your account" heading and uses a different background.
  const isSheet = presentationMode === 'sheet';
  // The header shadow gets the same colour as the page, so the two must change together.
  const background = isSheet ? 'qz-color-fill-default' : 'qz-color-surface-default';
  // The user can request a missing bank only after the search has ended, because the search may
  // still find it.
  const missingTerm = props.isSearching ? null : searchTerm;
  // With zero results, onboarding still renders the list, but without a footer. The other flows
  // render the empty state instead, inside an area that dismisses the keyboard when tapped and is
  // hidden from accessibility as an element of its own.
  const hasList = isOnboarding || institutions.length > 0;

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Keeps the button for unsupported banks above the keyboard. Only onboarding has this button.
      enabled={isOnboarding}
      flex={1}
      backgroundColor={background}
    >
      <Box ph={3} pt={isSheet ? 1 : 0} gap={2}>
        {!isSheet && (
          <Text.HeadingRegular accessibilityRole="header">Select your account</Text.HeadingRegular>
        )}
        <HeaderSearchInput
          ref={searchInput}
          variant="white"
          placeholder="Search all institutions"
          debounce={SEARCH_DEBOUNCE_MS}
          onQueryChange={props.onSearch}
          autoFocus={props.autoFocusSearchInput}
        />
      </Box>
      <HeaderShadow opacity={shadowOpacity} background={background} />
      {onRetry ? (
        <SearchFailed onRetry={onRetry} />
      ) : hasList ? (
        <FlatList
          ref={props.list}
          flex={1}
          safeBottom={isOnboarding}
          data={institutions}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <InstitutionItem
              institution={item}
              position={index}
              count={institutions.length}
              isLoading={item.id === busyInstitutionId}
              onSelect={onSelect}
            />
          )}
          ItemSeparatorComponent={Separator}
          {...SCROLLVIEW_KEYBOARD_PROPS}
          onScroll={props.onScroll}
          scrollEventThrottle={16}
          ListHeaderComponent={
            searchTerm ? undefined : (
              <Text.CaptionRegular
                color="qz-color-text-subtle"
                accessibilityRole="header"
                style={CAPTION}
              >
                Most Popular
              </Text.CaptionRegular>
            )
          }
          ListFooterComponent={
            isOnboarding || institutions.length === 0 ? undefined : (
              <SafeAreaBox edges={BOTTOM}>
                {searchTerm ? (
                  <EmptyState searchTerm={missingTerm} />
                ) : (
                  <TapToSearch onPress={props.onTapToSearch} />
                )}
              </SafeAreaBox>
            )
          }
        />
      ) : (
        <Pressable
          flex={1}
          pressedStyle="none"
          accessible={false}
          accessibilityRole="none"
          onPress={() => Keyboard.dismiss()}
        >
          <EmptyState searchTerm={missingTerm} />
        </Pressable>
      )}
      {isOnboarding && (
        <UnsupportedInstitutionCTA
          query={searchTerm}
          onBeforeModalOpen={() => searchInput.current?.blur()}
          onModalClosed={props.onModalClosed}
          onModalContinue={props.flaContinue}
        />
      )}
    </KeyboardAvoidingView>
  );
}

/**
 * Can stand below the component because it is read during rendering, after the module has been
 * evaluated.
 */
const CAPTION = { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 8 };
