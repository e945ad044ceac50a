/*
 * Lists the user's subscriptions under an active and an inactive heading and reports the one that
 * is pressed. It holds no state of its own: the parent passes the id of the subscription being
 * assigned, and that row swaps its "Assign" text for a spinner.
 */
import type { ReactElement } from 'react';
import { SectionList } from 'react-native';
import {
  Box,
  ContentRow,
  SectionHeader,
  ServiceLogo,
  SkeletonContentRow,
  SkeletonLineOfText,
  SkeletonScreen,
} from '~/component-library';
import { useSubscriptions } from '~/components/recurring/useSubscriptions';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import { ASSIGNING } from './useAssignTransaction';

type Subscription = ReturnType<typeof useSubscriptions>['subscriptions'][number];

interface Props {
  header?: ReactElement;
  footer?: ReactElement;
  onSelect: (subscription: Subscription) => void;
  /**
   * Null while no assignment is running, so that no row shows a spinner.
   */
  mutatingSubscriptionId: string | null;
}

/**
 * The order here is the order on screen. isActive both selects the subscriptions of a section and
 * greys the state of their logos.
 */
const SECTIONS = [
  { key: 'active', title: 'Active Services', isActive: true },
  { key: 'inactive', title: 'Inactive Services', isActive: false },
];

export function SubscriptionsList({ header, footer, onSelect, mutatingSubscriptionId }: Props) {
  // network-only asks the server rather than settling for cached data.
  const { fetching, subscriptions } = useSubscriptions({ requestPolicy: 'network-only' });
  // The skeleton replaces the whole list, including the header and footer that the parent passed
  // in.
  if (fetching) {
    return (
      <SkeletonScreen>
        <SkeletonLineOfText />
        {[1, 2, 3, 4, 5].map((row) => (
          <SkeletonContentRow key={row} variant="c" />
        ))}
      </SkeletonScreen>
    );
  }

  // A section without subscriptions is dropped, so its heading doesn't stand above nothing.
  const sections = SECTIONS.map((section) => ({
    ...section,
    data: subscriptions.filter(({ active }) => active === section.isActive),
  })).filter(({ data }) => data.length > 0);

  // SectionList skips rendering when its props are shallowly equal, so extraData has to carry the
  // id for the spinner to appear and go. As for initialNumToRender, 7 subscriptions in 2 sections
  // give 7 + 2 * 2 = 11.
  return (
    <SectionList
      sections={sections}
      extraData={mutatingSubscriptionId}
      keyExtractor={({ id }) => id}
      // The number of all rows, so that the whole list renders at once. React Native also counts a
      // header and a footer for each section.
      initialNumToRender={subscriptions.length + sections.length * 2}
      stickySectionHeadersEnabled
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      renderSectionHeader={({ section }) => <SectionHeader label={section.title} />}
      renderItem={({ item, index, section }) => (
        <Box backgroundColor="qz-color-surface-default">
          <ContentRow
            logo={<ServiceLogo subscription={item} size={36} isInactive={!section.isActive} />}
            label={item.custom_name ?? ''}
            description={item.frequency ? formatFrequency(item.frequency) : null}
            {...(item.id === mutatingSubscriptionId ? { spinner: ASSIGNING } : { value: 'Assign' })}
            border={index < section.data.length - 1}
            onPress={() => onSelect(item)}
          />
        </Box>
      )}
    />
  );
}
