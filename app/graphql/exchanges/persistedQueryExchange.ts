import { persistedExchange } from '@urql/exchange-persisted';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

const hashes = new Map<string, Promise<string>>();

function hashText(text: string): Promise<string> {
  let hash = hashes.get(text);
  if (!hash) {
    // In a browser, hashes can only be created on secure pages. On other pages, the request
    // contains the full text.
    hash = digestStringAsync(CryptoDigestAlgorithm.SHA256, text).catch(() => '');
    hashes.set(text, hash);
  }
  return hash;
}

/**
 * Sends a short hash instead of an operation's full text. Sends the text only if the service does
 * not know the hash yet.
 */
export const persistedQueryExchange = persistedExchange({
  preferGetForPersistedQueries: false,
  enableForMutation: true,
  generateHash: hashText,
});
