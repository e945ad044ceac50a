/*
 * Shows the custom OTA metadata and config in two expandable rows that load on demand. Both rows
 * invalidate the metadata before they fetch, so opening one does not simply repeat the answer
 * stored earlier.
 */
import { getCustomOtaConfig, getCustomOtaMetadata } from '~/startup/customOta';
import { ValueInspector } from '../inspector/ValueInspector';
import { ContentRowExpandableLoader } from './ContentRowExpandableLoader';
import { useDescribe } from './useDescribe';

const invalidate = () => getCustomOtaMetadata.invalidate('Manual invalidation from debug UI');

/**
 * Adds the stored record's other fields to the fetched metadata for display. It reads storage
 * during render, after the loader has delivered its value.
 */
function withBookkeeping(fetched: object | null | undefined) {
  const stored = getCustomOtaMetadata.getCurrentStorageData();
  if (!stored) return fetched;
  // Drops the stored copy of the metadata, because the fetched one is shown instead. Fetched
  // fields are spread last and win if a name occurs in both. Before the first answer `fetched` is
  // `undefined`, which spreads to nothing and leaves the bookkeeping alone.
  const { metadata: _, ...bookkeeping } = stored;
  return { ...bookkeeping, ...fetched };
}

export function MetadataInfo() {
  const describe = useDescribe();
  return (
    <>
      <ContentRowExpandableLoader
        border
        label="Metadata"
        icon="note"
        description={describe(`Fetched from ${getCustomOtaMetadata.getUrl() ?? '(not set)'}`)}
        fetch={getCustomOtaMetadata}
        invalidate={invalidate}
      >
        {(metadata) => <ValueInspector value={withBookkeeping(metadata)} />}
      </ContentRowExpandableLoader>
      <ContentRowExpandableLoader
        border
        label="Config"
        icon="settingsGear"
        description={describe(
          'Configuration which may alter runtime behavior of over-the-air updates within the app',
        )}
        fetch={getCustomOtaConfig}
        invalidate={invalidate}
      >
        {(config) => <ValueInspector value={config} />}
      </ContentRowExpandableLoader>
    </>
  );
}
