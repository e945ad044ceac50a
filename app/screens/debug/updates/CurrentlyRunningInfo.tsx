/*
 * Describes the update that the app is running now, as rows built from the `updates` object. The
 * values are read during render without a subscription, so this component does not rerender by
 * itself when they change. The date, launch duration and emergency rows appear only if there is
 * something to report.
 */
import { ContentRow } from '~/component-library';
import { extractExpoUpdateGroup } from '~/platform/updates/extractExpoUpdateGroup';
import { updates } from '~/platform/updates/updates';
import { FactRow, IdRow, ManifestRow } from './rows';

/**
 * An entry is spread into `FactRow`, so its keys must match the `value` and `description` props.
 */
const LAUNCH_TYPES = {
  embedded: {
    value: 'Embedded',
    description: 'This launch runs the update that is embedded in the installed app',
  },
  downloaded: {
    value: 'Over-the-air',
    description: 'This launch runs an update that was downloaded from the update service',
  },
  unknown: {
    value: 'Unknown',
    description:
      'There is no update id associated and the app was not built for development mode. This is an unexpected scenario.',
  },
};

export function CurrentlyRunningInfo() {
  // `createdAt` is tested for being truthy, but `launchDuration` is compared with null, so a
  // launch of 0 still gets its row and reads "0ms".
  const { updateId, manifest, createdAt, isEmbeddedLaunch, launchDuration } = updates;
  // Used only if there is an `updateId`. Without one the row says Unknown, whatever
  // `isEmbeddedLaunch` holds. The same flag supplies the "(embedded)" text for a group ID that is
  // missing.
  const launch = isEmbeddedLaunch ? LAUNCH_TYPES.embedded : LAUNCH_TYPES.downloaded;
  return (
    <>
      <FactRow
        label="Runtime version"
        value={updates.runtimeVersion}
        description="The runtime version of the current build"
      />
      <FactRow
        label="Channel"
        value={updates.channel}
        description="The channel name of the current build, if it is configured for the update service"
      />
      <IdRow
        kind="group"
        id={extractExpoUpdateGroup(manifest)}
        fallback={isEmbeddedLaunch ? '(embedded)' : undefined}
        description="The unique identifier of the currently running update group within the update service"
      />
      <IdRow
        kind="id"
        id={updateId}
        description="The unique identifier of the currently running update within the update service"
      />
      {createdAt && (
        <FactRow
          label="Date"
          value={createdAt}
          description="The date that the currently running update was created, as reported by the server"
        />
      )}
      <FactRow label="Launch type" {...(updateId ? launch : LAUNCH_TYPES.unknown)} />
      {launchDuration !== null && (
        <FactRow
          label="Launch duration"
          value={`${launchDuration}ms`}
          description="Number of milliseconds it took to launch"
        />
      )}
      {updates.isEmergencyLaunch && (
        <ContentRow
          border
          label="Emergency Launch"
          description={updates.emergencyLaunchReason ?? '(no reason provided)'}
        />
      )}
      <ManifestRow manifest={manifest} />
    </>
  );
}
