import { persistedExchange } from '@urql/exchange-persisted';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

const hashes = new Map<string, Promise<string>>();

function hashText(text: string): Promise<string> {
  let hash = hashes.get(text);
  if (!hash) {
    // Browsers digest on secure pages only. Without a hash the request carries the whole text.
    hash = digestStringAsync(CryptoDigestAlgorithm.SHA256, text).catch(() => '');
    hashes.set(text, hash);
  }
  return hash;
}

/** Names documents by their hash, and sends a text only when the service does not know it. */
export const persistedQueryExchange = persistedExchange({
  preferGetForPersistedQueries: false,
  enableForMutation: true,
  generateHash: hashText,
});
