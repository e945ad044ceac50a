import type { Theme } from '../theme/Theme';

// Limits the cache, because constantly changing values, such as the position of a dragged view,
// would fill the memory.
const MAX_ENTRIES = 3000;

/**
 * Caches values by theme and key. The key must contain all properties on which the value depends.
 */
export class StyleCache<Value> {
  private readonly byTheme = new WeakMap<Theme, Map<string, Value>>();

  get(theme: Theme, key: string, compute: () => Value): Value {
    let entries = this.byTheme.get(theme);
    if (!entries) {
      entries = new Map();
      this.byTheme.set(theme, entries);
    }
    let value = entries.get(key);
    if (value === undefined) {
      if (entries.size >= MAX_ENTRIES) entries.clear();
      value = compute();
      entries.set(key, value);
    }
    return value;
  }
}
