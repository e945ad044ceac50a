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

export {};
