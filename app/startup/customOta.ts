import { boolean, catch as orElse, number, object, type infer as Infer } from 'zod/mini';
import { BUILD_VARIABLES } from '~/config/buildVariables';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { addOtaLogEntry } from './otaLog';

const flag = orElse(boolean(), false);

const METADATA = object({
  reprimeMetadataOnAppStateActive: flag,
  ignoreRecentCheckOnAppStateActive: flag,
});
const STORED = object({ fetchedAt: number(), metadata: METADATA });

type StoredMetadata = Infer<typeof STORED>;

const KEY = 'custom-ota-metadata';
const DEFAULTS = {
  reprimeMetadataOnAppStateActive: false,
  ignoreRecentCheckOnAppStateActive: false,
};

let stored: StoredMetadata | null = null;
let isInvalid = false;

async function readStored(): Promise<StoredMetadata | null> {
  const text = await keyValueStorage.getItem(KEY);
  return text === null ? null : STORED.parse(JSON.parse(text));
}

async function fetchAnew(reason: string): Promise<void> {
  const url = getUrl();
  if (!url) return;
  addOtaLogEntry(`Fetching the update metadata: ${reason}`, { code: 'Metadata' });
  try {
    const response = await fetch(url);
    if (!response.ok) throw new Error(`The answer was ${response.status}`);
    stored = { fetchedAt: Date.now(), metadata: METADATA.parse(await response.json()) };
    isInvalid = false;
    await keyValueStorage.setItem(KEY, JSON.stringify(stored));
  } catch (error) {
    // The previous metadata still applies.
    addOtaLogEntry(`Fetching the update metadata failed: ${String(error)}`, { code: 'Metadata' });
  }
}

const getUrl = (): string | undefined => BUILD_VARIABLES.OTA_METADATA_URL;

/**
 * Loads the metadata for updates from the device. Requests it from the service if the device has
 * none, or after a call of `invalidate`.
 */
async function prime(reason: string): Promise<void> {
  if (!getUrl()) return;
  stored ??= await readStored().catch(() => null);
  if (!stored || isInvalid) await fetchAnew(reason);
}

/**
 * Returns the metadata that controls how often the app checks for updates. It comes from a service,
 * so it can change without a new release.
 */
export const getCustomOtaMetadata = Object.assign(
  async () => {
    await prime('asked for');
    return stored?.metadata ?? null;
  },
  {
    getUrl,
    getCurrentStorageData: (): StoredMetadata | null => stored,
    prime,
    reprime: fetchAnew,
    /**
     * Makes the next call of `prime` request new metadata. The current metadata applies until the
     * response arrives.
     */
    invalidate(reason: string): void {
      addOtaLogEntry(`Invalidating the update metadata: ${reason}`, { code: 'Metadata' });
      isInvalid = true;
    },
  },
);

export const loadCustomOtaConfig = (): Promise<void> => prime('start');

export const getCustomOtaConfig = () => stored?.metadata ?? DEFAULTS;
