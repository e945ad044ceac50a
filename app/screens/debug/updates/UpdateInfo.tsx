/*
 * Shows one update record, either available or downloaded, as an expandable row that starts open.
 * The content depends on the record's own `kind`, which is separate from the `kind` prop that
 * picks the label and icon.
 */
import { ContentRow, ContentRowExpandable } from '~/component-library';
import { extractExpoUpdateGroup } from '~/platform/updates/extractExpoUpdateGroup';
import type { UpdateRecord } from '~/platform/updates/types';
import { FactRow, IdRow, ManifestRow } from './rows';
import { toValue } from './toValue';

/**
 * The keys also begin the row's label, as in "Available update", so renaming one changes the
 * visible text.
 */
const ICONS = { Available: 'cloudDownload', Downloaded: 'cloudDone' } as const;

/**
 * The check for "new" narrows the record's type before its IDs are read. Other records, such as a
 * rollback, show just the date and the manifest.
 */
const UpdateInfoContent = ({ update }: { update: UpdateRecord }) => (
  <>
    {update.kind === 'new' && (
      <>
        <IdRow
          kind="group"
          id={extractExpoUpdateGroup(update.manifest)}
          description="The unique identifier of the update group for this new update"
        />
        <IdRow
          kind="id"
          id={update.updateId}
          description="The unique identifier of the new update"
        />
      </>
    )}
    <FactRow
      label="Date"
      value={update.createdAt}
      description="The date and time when this update was created"
    />
    <ManifestRow manifest={update.manifest} />
  </>
);

interface Props {
  kind: keyof typeof ICONS;
  update: UpdateRecord | undefined;
}

export function UpdateInfo({ kind, update }: Props) {
  const label = `${kind} update`;
  // Without a record there is nothing to expand, so a plain row shows "(undefined)".
  if (!update) return <ContentRow border label={label} value={toValue(update)} />;
  return (
    <ContentRowExpandable
      border
      isOpenByDefault
      label={label}
      icon={ICONS[kind]}
      value={update.kind === 'rollback' && 'Rollback'}
    >
      <UpdateInfoContent update={update} />
    </ContentRowExpandable>
  );
}
