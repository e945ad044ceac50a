/*
 * Assembles the over-the-air update panel inside one expandable row. A switch at its top feeds a
 * context, through which the rows below decide whether to show their descriptions.
 */
import { useState } from 'react';
import { ContentRowExpandable, ContentRowSelectable } from '~/component-library';
import { updates } from '~/platform/updates/updates';
import { CurrentlyRunningInfo } from './CurrentlyRunningInfo';
import { LogEntries } from './LogEntries';
import { MetadataInfo } from './MetadataInfo';
import { UpdatesInfo } from './UpdatesInfo';
import { ShowDescriptionsContext } from './useDescribe';

function OverTheAirUpdatesContent() {
  // Kept in this component, so the descriptions are off again each time it is mounted anew.
  const [showsDescriptions, setShowsDescriptions] = useState(false);
  return (
    <ShowDescriptionsContext value={showsDescriptions}>
      <ContentRowSelectable
        border
        input="switch"
        label="Show Descriptions"
        formProps={{ selected: showsDescriptions, onToggle: setShowsDescriptions }}
      />
      <CurrentlyRunningInfo />
      <UpdatesInfo />
      <MetadataInfo />
      <LogEntries />
    </ShowDescriptionsContext>
  );
}

/**
 * A missing `updateId` is taken to mean that updates are disabled. This changes the icon and the
 * description, but the content is still rendered.
 */
export const OverTheAirUpdates = () => (
  <ContentRowExpandable
    hasBorderWhenOpen
    label="Over-the-air Updates"
    icon={updates.updateId ? 'cloud' : 'cloudOff'}
    description={!updates.updateId && 'Disabled in this environment'}
  >
    <OverTheAirUpdatesContent />
  </ContentRowExpandable>
);
