/*
 * Provides the row types shared by the update panel: IDs that can be copied, plain facts and
 * manifests. They all take their description through `useDescribe`, so it follows the panel's
 * switch.
 */
import { ContentRow, ContentRowExpandable } from '~/component-library';
import { copiedToast, copyToClipboard } from '../blocks/copyToClipboard';
import { ValueInspector } from '../inspector/ValueInspector';
import { toValue } from './toValue';
import { useDescribe } from './useDescribe';

type Id = string | null | undefined;

const KINDS = {
  id: { label: 'Update Id', name: 'update ID' },
  group: { label: 'Update Group', name: 'update group' },
};

/**
 * The short form has 8 + 1 + 4 = 13 characters, so IDs up to that length stay whole. An ID of 36
 * characters keeps its first eight and last four.
 */
const shorten = (id: Id) => (id && id.length > 13 ? `${id.slice(0, 8)}…${id.slice(-4)}` : id);

/**
 * Copies the full ID, not the short form. Without an ID the result is `undefined`, which removes
 * both the copy icon and the press handler.
 */
const useCopyToClipboard = (value: Id, name: string) =>
  value ? () => void copyToClipboard(value, copiedToast(name)) : undefined;

interface IdRowProps {
  kind: keyof typeof KINDS;
  id: Id;
  description: string;
  /** Shown if there is no id. */
  fallback?: string | undefined;
}

export function IdRow({ kind, id, description, fallback }: IdRowProps) {
  const { label, name } = KINDS[kind];
  const copy = useCopyToClipboard(id, name);
  // The final `?? id` lets `toValue` tell null from undefined if there is no fallback either.
  return (
    <ContentRow
      border
      label={label}
      value={toValue(shorten(id) ?? fallback ?? id)}
      description={useDescribe()(description)}
      indicator={copy && 'contentCopy'}
      onPress={copy}
    />
  );
}

interface FactRowProps {
  label: string;
  value: Parameters<typeof toValue>[0];
  description: string;
}

export const FactRow = ({ label, value, description }: FactRowProps) => (
  <ContentRow
    border
    label={label}
    value={toValue(value)}
    description={useDescribe()(description)}
  />
);

export function ManifestRow({ manifest }: { manifest: object | null | undefined }) {
  const describe = useDescribe();
  // Must stay below the hook call, since hooks have to run in the same order on each render.
  if (!manifest) return null;
  return (
    <ContentRowExpandable
      border
      label="Manifest"
      icon="note"
      description={describe('The Expo Updates manifest')}
    >
      <ValueInspector value={manifest} />
    </ContentRowExpandable>
  );
}
