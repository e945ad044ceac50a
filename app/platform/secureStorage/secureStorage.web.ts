import { isOvertaken } from '../otherTabs/otherTabs.web';
import { createMemorySecureStorage } from './createMemorySecureStorage';
import type { Credentials, SecureStorage } from './types';

const SECRETS = 'secrets';
const ALGORITHM = 'AES-GCM';

interface Secret {
  /** The browser stores this key and never reveals its value to scripts. */
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

/**
 * Opens a new connection for each access, because old ones may be dead after a phone has suspended
 * the page.
 */
const open = (): Promise<IDBDatabase> =>
  new Promise((resolve, reject) => {
    const request = indexedDB.open('velmor-money');
    request.onupgradeneeded = () => request.result.createObjectStore(SECRETS);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const ask = <Answer>(
  database: IDBDatabase,
  mode: IDBTransactionMode,
  question: (secrets: IDBObjectStore) => IDBRequest<Answer>,
): Promise<Answer> =>
  new Promise((resolve, reject) => {
    const transaction = database.transaction(SECRETS, mode);
    const request = question(transaction.objectStore(SECRETS));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
    // Does not interrupt the transaction, because the browser waits for its end before it closes
    // the connection.
    database.close();
  });

async function encrypt(credentials: Credentials): Promise<Secret> {
  const key = await crypto.subtle.generateKey({ name: ALGORITHM, length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(JSON.stringify(credentials));
  return { key, iv, data: await crypto.subtle.encrypt({ name: ALGORITHM, iv }, key, text) };
}

async function decrypt({ key, iv, data }: Secret): Promise<Credentials> {
  const text = await crypto.subtle.decrypt({ name: ALGORITHM, iv }, key, data);
  return JSON.parse(new TextDecoder().decode(text)) as Credentials;
}

/**
 * Contains the secrets that the browser can't store, for example because its storage is full. They
 * are lost when the app reloads.
 */
const memory = createMemorySecureStorage();

async function remove(server: string): Promise<void> {
  if (!isOvertaken()) await ask(await open(), 'readwrite', (secrets) => secrets.delete(server));
}

const encrypted: SecureStorage = {
  isLasting: true,
  async setInternetCredentials(server, username, password) {
    try {
      const secret = await encrypt({ username, password });
      const database = await open();
      if (!isOvertaken()) await ask(database, 'readwrite', (all) => all.put(secret, server));
      await memory.resetInternetCredentials(server);
    } catch {
      await memory.setInternetCredentials(server, username, password);
      // Deletes the older secret from the browser's storage, so that the app does not read it after
      // a reload.
      await remove(server).catch(() => {});
    }
    return true;
  },
  async getInternetCredentials(server) {
    const held = await memory.getInternetCredentials(server);
    const database = held ? null : await open().catch(() => null);
    if (!database || isOvertaken()) return held;
    const secret = await ask<Secret | undefined>(database, 'readonly', (all) => all.get(server));
    return secret ? decrypt(secret) : null;
  },
  async resetInternetCredentials(server) {
    await memory.resetInternetCredentials(server);
    await remove(server);
  },
  resetGenericPassword: memory.resetGenericPassword,
};

/** A page that was loaded over plain HTTP can't encrypt, so it keeps secrets only in memory. */
export const secureStorage = isSecureContext ? encrypted : memory;
