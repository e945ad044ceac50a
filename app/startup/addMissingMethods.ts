/**
 * Adds `toSorted`, because the phone's JavaScript engine lacks it. Neither TypeScript nor the tests
 * would notice that it is missing.
 */
if (!('toSorted' in Array.prototype)) {
  // Uses `defineProperty`, because a simple assignment would make the method appear in `for...in`
  // loops over arrays.
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value: function toSorted<Item>(this: Item[], compare?: (a: Item, b: Item) => number): Item[] {
      return Array.from(this).sort(compare);
    },
  });
}

// Safari lacks both functions. `didTimeout` tells the callback to do its work immediately.
globalThis.requestIdleCallback ??= (run) =>
  Number(setTimeout(run, 1, { didTimeout: true, timeRemaining: () => 0 }));
globalThis.cancelIdleCallback ??= clearTimeout;

// Adds `randomUUID` and `subtle`, which browsers provide only on HTTPS pages and on `localhost`.
const { crypto } = globalThis;
if (process.env.EXPO_OS === 'web' && !crypto.subtle) {
  const randomUUID = () => {
    const bytes = crypto.getRandomValues(new Uint8Array(16));
    // Sets the UUID's version and variant.
    bytes[6] = (bytes[6]! % 16) + 0x40;
    bytes[8] = (bytes[8]! % 64) + 0x80;
    const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
    return digits.replace(/(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
  };
  const digest = async (_algorithm: 'SHA-256', data: ArrayBuffer) =>
    (await import('js-sha256')).sha256.arrayBuffer(data);
  Object.assign(crypto, { randomUUID, subtle: { digest } });
}

export {};
