/*
 * Merges the log of the updates client with the app's own OTA log into one list, newest first. The
 * client's entries are fetched by the loader when the row appears or is opened, whereas the app's
 * entries come from a hook.
 */
import { useMemo } from 'react';
import { updates } from '~/platform/updates/updates';
import { type OtaLogEntry, useOtaLogEntries } from '~/startup/otaLog';
import { ValueInspector } from '../inspector/ValueInspector';
import { ContentRowExpandableLoader } from './ContentRowExpandableLoader';
import { toValue } from './toValue';

interface ShownEntry {
  time: Date;
  code: string | undefined;
  message: string;
}

/**
 * Checks for a `time` key and nothing else. Values without one get `undefined` from
 * `renderCollapsed`.
 */
const isEntry = (value: unknown): value is ShownEntry =>
  typeof value === 'object' && value !== null && 'time' in value;

const renderCollapsed = (value: unknown) =>
  isEntry(value) ? `${toValue(value.time)} ${value.message}` : undefined;

/**
 * Numbers the entries from the oldest, so that an open entry stays open when new ones appear at the
 * top.
 */
const calculateKey = (_value: unknown, _key: unknown, parent: unknown, index: number) =>
  Array.isArray(parent) ? String(parent.length - index) : undefined;

/**
 * Entries with the code "None" are left out of the list.
 */
const fetchClientEntries = async () =>
  (await updates.readLogEntries()).filter(({ code }) => code !== 'None');

function LogEntriesContent({ clientEntries }: { clientEntries: OtaLogEntry[] | undefined }) {
  const appEntries = useOtaLogEntries();
  // The spread creates a new array, so sorting in place does not touch either source. Sorting
  // keeps the order of equal timestamps and the reversal flips it, which puts an app entry above a
  // client entry of the same moment. Among five entries the newest has index 0 and key "5".
  const entries = useMemo(
    () =>
      [...(clientEntries ?? []), ...appEntries]
        .sort((a, b) => a.timestamp - b.timestamp)
        .map(({ timestamp, code, message }) => ({ time: new Date(timestamp), code, message }))
        .reverse(),
    [clientEntries, appEntries],
  );
  return (
    <ValueInspector value={entries} calculateKey={calculateKey} renderCollapsed={renderCollapsed} />
  );
}

export const LogEntries = () => (
  <ContentRowExpandableLoader label="Log entries" icon="book" fetch={fetchClientEntries}>
    {(clientEntries) => <LogEntriesContent clientEntries={clientEntries} />}
  </ContentRowExpandableLoader>
);
