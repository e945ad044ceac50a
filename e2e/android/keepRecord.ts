import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const HELP = 'Not as recorded. If you meant that, e2e/android/record/README.md tells how to go on.';

const LONGEST = 200;

/** Begins the line of a control that has come only with the press of another one. */
export const UNFOLDED = 'then: ';

/** Where a control leads after what it asks for. */
const MOVES = /(?=, (?:pop|go_back|navigate|push|replace|reset)(?: [A-Z]|,|$))/;

/** The rest of a long part is what another page gets to know of an object. */
const shorten = (part: string): string =>
  part.length > LONGEST ? `${part.slice(0, LONGEST)}…` : part;

const cut = (line: string): string =>
  line
    .split(' → ')
    .map((part) => part.split(MOVES).map(shorten).join(''))
    .join(' → ');

/** Of each entry, under its title, the lines that the table's file has for it. */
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

/** Another state of a page is told by what differs from the page's first entry. */
function findDifference(lines: string[], first: string[]): string[] {
  const before = new Set(first.flatMap((line) => [line, shownBy(line)]));
  const now = new Set(lines.map(shownBy));
  const news = lines.filter((line) => !before.has(line));
  // What a page that looks the same unfolds depends on what the app has kept of it.
  const isOther = news.some((line) => !line.startsWith(UNFOLDED));
  return [
    ...(isOther ? news : []),
    ...first
      .filter((line) => !now.has(shownBy(line)) && !line.startsWith(UNFOLDED))
      .map((line) => `without: ${shownBy(line)}`),
  ];
}

/**
 * What the screens of a table show and do. It is compared where the table has a file, and written anew
 * with `RECORD=new`.
 */
export function keepRecord(table: string) {
  const file = path.join(__dirname, `record/${table}.txt`);
  const isNew = process.env.RECORD === 'new';
  const record = isNew ? new Map<string, string[]>() : readFile(file);
  const firsts = new Map<string, string>();
  const tell = (title: string, lines: string[]): string[] => {
    const first = firsts.get(title)!;
    return first === title ? lines : findDifference(lines, record.get(first) ?? []);
  };
  return {
    /** Whether there is anything to compare, or to write. */
    isKept: isNew || record.size > 0,
    /** The `first` entry of the same page may be this one. */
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
      // The order of the visits is another whenever one of them needs a start of its own.
      writeFileSync(file, `${parts.sort().join('\n\n')}\n`);
    },
  };
}
