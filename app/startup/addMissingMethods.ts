/**
 * The phone's engine can copy an array reversed or with a change, but not sorted. The types have
 * either all of these or none, and tests run on an engine that has the method.
 */
if (!('toSorted' in Array.prototype)) {
  // Not enumerable, as the engine's own methods are.
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value: function toSorted<Item>(this: Item[], compare?: (a: Item, b: Item) => number): Item[] {
      return Array.from(this).sort(compare);
    },
  });
}

// Safari has neither. Whoever asks how much time is left is to do its work now.
globalThis.requestIdleCallback ??= (run) =>
  Number(setTimeout(run, 1, { didTimeout: true, timeRemaining: () => 0 }));
globalThis.cancelIdleCallback ??= clearTimeout;

// Browsers keep these from a page that comes over plain http, such as another machine's address.
const { crypto } = globalThis;
if (process.env.EXPO_OS === 'web' && !crypto.subtle) {
  const randomUUID = () => {
    const bytes = crypto.getRandomValues(new Uint8Array(16));
    // The version, and the variant of its layout.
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
