import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const HELP =
  'The screen differs from its snapshot. If you meant that, see e2e/android/record/README.md.';

const LONGEST = 200;

/** Marks a control that appeared only after another one was pressed. */
export const UNFOLDED = 'then: ';

/**
 * Matches the start of a navigation in a line, such as `, navigate Home_Dashboard`. Each part
 * between these places is shortened separately, so that the pages' names remain.
 */
const MOVES = /(?=, (?:pop|go_back|navigate|push|replace|reset)(?: [A-Z]|,|$))/;

/**
 * Shortens a part of a line. The end of a long part usually only lists the data that a press passes
 * to another page.
 */
const shorten = (part: string): string =>
  part.length > LONGEST ? `${part.slice(0, LONGEST)}…` : part;

const cut = (line: string): string =>
  line
    .split(' → ')
    .map((part) => part.split(MOVES).map(shorten).join(''))
    .join(' → ');

/** Reads a snapshot file. Returns the lines of each entry, by the entry's title. */
function readFile(file: string): Map<string, string[]> {
  const parts = existsSync(file)
    ? readFileSync(file, 'utf8')
        .trimEnd()
        .split(/\n+(?=\S)/)
    : [];
  return new Map(
    parts.map((part) => {
      const [title, ...lines] = part.split('\n');
      return [title!, lines.map((line) => line.trim())];
    }),
  );
}

export const shownBy = (line: string): string => line.split(' → ')[0]!;

/**
 * Compares a screen with another state of the same page. Returns only the new and the missing
 * lines.
 */
function findDifference(lines: string[], first: string[]): string[] {
  const before = new Set(first.flatMap((line) => [line, shownBy(line)]));
  const now = new Set(lines.map(shownBy));
  const news = lines.filter((line) => !before.has(line));
  // If the only new lines are controls that appeared after a press, leaves them out. Such controls
  // vary with the data that the app has stored.
  const isOther = news.some((line) => !line.startsWith(UNFOLDED));
  return [
    ...(isOther ? news : []),
    ...first
      .filter((line) => !now.has(shownBy(line)) && !line.startsWith(UNFOLDED))
      .map((line) => `without: ${shownBy(line)}`),
  ];
}

/**
 * Opens the snapshot of the screens in the file `table` of `../tour/tables`. With `RECORD=new`,
 * starts an empty snapshot, which `close` saves.
 */
export function openSnapshot(table: string) {
  const file = path.join(__dirname, `record/${table}.txt`);
  const isNew = process.env.RECORD === 'new';
  const record = isNew ? new Map<string, string[]>() : readFile(file);
  const firsts = new Map<string, string>();
  const tell = (title: string, lines: string[]): string[] => {
    const first = firsts.get(title)!;
    return first === title ? lines : findDifference(lines, record.get(first) ?? []);
  };
  return {
    /**
     * If false, `compare` does nothing, because there is no stored snapshot and no new one is being
     * written.
     */
    isKept: isNew || record.size > 0,
    /**
     * Checks the lines of a screen against the snapshot, or records them with `RECORD=new`. If
     * `first` is the title of another screen, the snapshot contains only the differences from that
     * screen.
     */
    compare(title: string, first: string, all: string[]): void {
      const lines = all.map(cut);
      firsts.set(title, first);
      if (isNew) record.set(title, lines);
      else if (record.size > 0) {
        expect({ [HELP]: tell(title, lines) }).toEqual({ [HELP]: record.get(title) ?? [] });
      }
    },
    close(): void {
      if (!isNew) return;
      const parts = [...record].flatMap(([title, all]) => {
        const lines = tell(title, all);
        return lines.length > 0 ? [title, ...lines.map((line) => `  ${line}`)].join('\n') : [];
      });
      // Sorts the entries, because the tests visit them in a varying order. Otherwise, the file
      // could change although all screens are the same.
      writeFileSync(file, `${parts.sort().join('\n\n')}\n`);
    },
  };
}
