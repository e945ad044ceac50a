/*
 * Shows the financial education state of the user and opens the dialogs that change it. The data
 * has two sources: the content set and the viewed items come from a GraphQL query, while the
 * viewport views come from the Redux store. That is why the dialogs for the first two receive
 * `refetch`, and the dialogs for stale content and viewport views are opened without parameters.
 * The dialogs do the changing, and this component only displays and navigates.
 */
import type { ReactNode } from 'react';
import { Box, ContentRow, ContentRowExpandable, SectionHeader, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useRedux } from '~/state/store/useRedux';
import { DebugActionButton, DebugActions } from '../../blocks/DebugActionButton';
import { SectionSpinner } from '../../blocks/DebugSection';
import { FinEdDebugDocument } from './FinEdDebug.generated';
import { contentViewsToArray, getStaleFill } from './viewCounts';

/**
 * Used for text on the fills from `getStaleFill`, for both the ID and the count.
 */
const ON_FILL = 'qz-color-text-alwaysDark';

const Ruled = ({ children }: { children: ReactNode }) => (
  <Box bb={1} borderColor="qz-color-border-default">
    {children}
  </Box>
);

/**
 * Lists how often each piece of content was in the viewport and colours the row by whether it
 * counts as stale. It rerenders from the store, so changes saved in a dialog appear without a
 * query.
 */
function ViewportViews() {
  // The conversion stays outside the selector because it builds a new array on each call. Returned
  // from the selector, that array would look like a change every time.
  const rows = contentViewsToArray(useRedux((state) => state.finEdContent.contentViews));
  return (
    <ContentRowExpandable label="Viewport Views">
      <SectionHeader label="Content ID" description="Num Views ( >2 = Stale)" />
      {rows.length === 0 && <ContentRow label="No viewport views tracked" />}
      {rows.map(({ contentId, numViews }) => (
        <Box key={contentId} backgroundColor={getStaleFill(numViews)}>
          <ContentRow
            label={{ text: contentId, color: ON_FILL, numberOfLines: 2 }}
            value={{ text: String(numViews), color: ON_FILL }}
          />
        </Box>
      ))}
    </ContentRowExpandable>
  );
}

export function FinEdActions() {
  const [{ data, fetching }, refetchQuery] = useQuery({
    query: FinEdDebugDocument,
    isEssential: true,
  });
  // Keeps the content while it reloads after a change. Otherwise, open rows would close.
  if (fetching && !data) return <SectionSpinner />;
  // Can be undefined when the query failed or there is no viewer, so the lines below need a
  // fallback for it.
  const center = data?.viewer?.financialEducationCenter;
  // Content with the IDs 101 and 102 gives "101,102", the same format that the override dialog
  // splits again on saving. It is undefined, not empty, when there is no center.
  const currContentSet = center?.financialEducationContent.map(({ id }) => id).join(',');
  // Drops null and empty IDs, because each remaining one serves as a React key and a label.
  const viewedIds = center?.viewedContentIds.filter(Boolean) ?? [];
  // The wrapper takes no arguments. A dialog passes it straight to `then`, and without the wrapper
  // the mutation result would reach `refetchQuery` as an argument.
  const refetch = () => refetchQuery();

  return (
    <>
      <Ruled>
        <DebugActions>
          <Text.LabelSmall accessibilityRole="header">
            {`Current Content Set: [${currContentSet ?? ''}]`}
          </Text.LabelSmall>
          <DebugActionButton
            label="Set Users Content Set"
            onPress={() =>
              void openModal(Route.AppModal_FinEdOverrideUserContentSet_Debug, {
                currContentSet,
                refetch,
              })
            }
          />
        </DebugActions>
      </Ruled>
      <Ruled>
        <DebugActions>
          <DebugActionButton
            label="Reset Viewed Content"
            onPress={() =>
              void openModal(Route.AppModal_FinEdResetViewedContent_Debug, { refetch })
            }
          />
        </DebugActions>
        <ContentRowExpandable label="Viewed Items">
          <SectionHeader label="Content ID" />
          {viewedIds.length === 0 && <ContentRow label="No views tracked" />}
          {viewedIds.map((id) => (
            <ContentRow key={id} label={{ text: id, numberOfLines: 2 }} />
          ))}
        </ContentRowExpandable>
        <Text.CaptionRegular mh={3} mb={2} color="qz-color-text-subtle">
          * these items will lag behind actual views, close and reopen app to update
        </Text.CaptionRegular>
      </Ruled>
      <DebugActions>
        <DebugActionButton
          label="Reset Stale Content/Viewport Views"
          onPress={() => void openModal(Route.AppModal_FinEdResetStaleContent_Debug)}
        />
        <DebugActionButton
          label="Increment Viewport Views"
          onPress={() => void openModal(Route.AppModal_FinEdIncrementViewportViews_Debug)}
        />
      </DebugActions>
      <ViewportViews />
    </>
  );
}
