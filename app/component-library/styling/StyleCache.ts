import type { Theme } from '../theme/Theme';

// Values that follow a finger or a measurement could fill a cache without end.
const MAX_ENTRIES = 3000;

/** Keeps what was computed for a theme under a key made of the properties it depends on. */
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
