import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './tools.mjs';

const SCRIPTS = '_expo/static/js';
const BUNDLED = `/${SCRIPTS}/web/`;

/** Matches the list of files that a lazy import needs, as the bundler writes it into the code. */
const NEEDED_FILES = /\["\/_expo\/static\/js\/web\/[^\]]+"\]/g;

/** Matches the tag of a bundled script in the page, and captures the file's name. */
const SCRIPT = /<script src="\/_expo\/static\/js\/web\/([^"]+)"[^>]*><\/script>/g;

/** The modules that the dashboard needs before it can show its first amount. */
const DASHBOARD = ['AppModalNavigator', 'DashboardTab', 'CurrentSpendCard', 'AccountsCard'];

/** The modules that load at the start of the app, so that no later screen has to wait for them. */
const START = [...DASHBOARD, 'SimpleSpendLimitCard', 'WelcomeScreen'];

/**
 * Users open the tabs often. So a tab counts as much as 40 other screens when this script decides
 * which files to join.
 */
const TABS = ['RecurringTab', 'SpendingTab', 'TransactionsTab', 'GoalsTab', 'NetWorthTab'];
const TAB_WEIGHT = 40;

/**
 * The icons share one file. Loading all of them takes no longer than loading the few on one screen
 * separately.
 */
const ICONS = readdirSync(path.join(root, 'app/component-library/icons/generated/drawings')).map(
  (file) => path.parse(file).name,
);

/**
 * The number of files into which the entry bundle is divided. Browsers load and parse several files
 * at the same time.
 */
const ENTRY_FILES = 3;

/**
 * The cost of one more request, given as the number of bytes that a browser loads in the same time.
 */
const REQUEST_BYTES = 40_000;

function countBits(word) {
  const pairs = word - ((word >>> 1) & 0x55555555);
  const fours = (pairs & 0x33333333) + ((pairs >>> 2) & 0x33333333);
  return (((fours + (fours >>> 4)) & 0x0f0f0f0f) * 0x01010101) >>> 24;
}

/**
 * Returns how much is gained, in bytes, if two groups of files become a single file. Screens that
 * need both groups save a request. Screens that need only one group load the other one
 * unnecessarily.
 */
function gain(a, b) {
  let [both, onlyA, onlyB] = [0, 0, 0];
  for (let index = 0; index < a.users.length; index += 1) {
    both += countBits(a.users[index] & b.users[index]);
    onlyA += countBits(a.users[index] & ~b.users[index]);
    onlyB += countBits(b.users[index] & ~a.users[index]);
  }
  return both * REQUEST_BYTES - onlyA * b.size - onlyB * a.size;
}

function bestPartner(group, others) {
  let best = { most: 0 };
  for (const other of others) {
    const bytes = other === group ? 0 : gain(group, other);
    if (bytes > best.most) best = { partner: other, most: bytes };
  }
  return best;
}

/**
 * Joins two groups of files at a time, first the pair that saves the most bytes. Stops when no pair
 * saves any.
 */
function joinWhatGains(groups) {
  const open = new Map(groups.map((group) => [group, bestPartner(group, groups)]));
  for (;;) {
    const [[first, { partner, most }] = [null, { most: 0 }]] = [...open].sort(
      ([, a], [, b]) => b.most - a.most,
    );
    if (most === 0) return [...open.keys()];
    open.delete(first);
    open.delete(partner);
    const joined = {
      names: [...first.names, ...partner.names],
      size: first.size + partner.size,
      users: first.users.map((word, index) => word | partner.users[index]),
    };
    for (const [group, choice] of open) {
      const bytes = gain(group, joined);
      if (choice.partner === first || choice.partner === partner) {
        open.set(group, bestPartner(group, [...open.keys(), joined]));
      } else if (bytes > choice.most) open.set(group, { partner: joined, most: bytes });
    }
    open.set(joined, bestPartner(joined, open.keys()));
  }
}

const nameOf = (file) => file.replace(/-[0-9a-f]{32}\.js$/, '');
const isFor = (screens) => (imported) => imported.some((file) => screens.includes(nameOf(file)));

/** Groups all files that lazy imports need. Each group becomes one file. */
function plan(imports, codes) {
  const group = (files, users) =>
    joinWhatGains(
      [...files].map((file) => {
        const bits = new Int32Array(Math.ceil(users.length / 32));
        users.forEach((needed, user) => {
          if (needed.includes(file)) bits[user >> 5] |= 1 << (user & 31);
        });
        return { names: [file], size: codes.get(file).length, users: bits };
      }),
    ).map(({ names }) => names);

  const known = new Set(imports.flat().map(nameOf));
  const unknown = [...START, ...TABS].filter((screen) => !known.has(screen));
  if (unknown.length > 0) throw new Error(`No file of the build is called ${unknown.join(', ')}.`);

  const atStart = imports.filter(isFor(START));
  const later = imports.filter((needed) => !atStart.includes(needed));
  const tabs = later.filter(isFor(TABS));
  const started = new Set(atStart.flat());
  const icons = new Set(
    later
      .filter(isFor(ICONS))
      .flat()
      .filter((file) => !started.has(file)),
  );
  const added = new Set(later.flat().filter((file) => !started.has(file) && !icons.has(file)));
  return [
    ...group(started, atStart),
    [...icons],
    ...group(added, [...later, ...Array.from({ length: TAB_WEIGHT - 1 }, () => tabs).flat()]),
  ];
}

/**
 * Joins chunks into one. Each chunk ends with the same line, which tells the loader that the whole
 * file has run. So only one of these lines is kept.
 */
function concatenate(codes) {
  const parts = codes.map((code) => {
    const end = code.trimEnd().lastIndexOf('\n');
    return { modules: code.slice(0, end), last: code.slice(end).trim() };
  });
  const [last, ...others] = new Set(parts.map((part) => part.last));
  if (others.length > 0 || !last.includes('document.currentScript')) {
    throw new Error('The chunks no longer end as the joining of them expects.');
  }
  return [...parts.map(({ modules }) => modules), last].join('\n');
}

/**
 * Divides the modules of the entry bundle into files of similar size, because browsers load and
 * parse several at the same time.
 */
function divide(code) {
  const modules = code.split(/^(?=__d\()/m);
  const parts = Array.from({ length: ENTRY_FILES }, () => '');
  let read = 0;
  for (const module of modules) {
    parts[Math.floor((read / code.length) * ENTRY_FILES)] += module;
    read += module.length;
  }
  return parts;
}

/**
 * Joins small files of the build that are mostly needed together. Otherwise the dashboard would
 * need a hundred requests.
 */
export function joinChunks(output) {
  const folder = path.join(output, SCRIPTS, 'web');
  const codes = new Map(
    readdirSync(folder).map((file) => [file, readFileSync(path.join(folder, file), 'utf8')]),
  );
  const lists = new Set([...codes.values()].flatMap((code) => code.match(NEEDED_FILES) ?? []));
  const filesIn = (list) => JSON.parse(list).map((url) => path.posix.basename(url));

  const newNames = new Map();
  const joined = new Map();
  const add = (files, code) => {
    const own = files.map(nameOf).filter((name) => !name.startsWith('__shared'));
    const name = own[0] ?? 'shared';
    const isTaken = (candidate) => joined.has(`${candidate}.js`);
    let free = name;
    for (let count = 2; isTaken(free); count += 1) free = `${name}${count}`;
    joined.set(`${free}.js`, code);
    for (const file of files) newNames.set(file, `${free}.js`);
  };
  for (const files of plan([...lists].map(filesIn), codes)) {
    add(files, concatenate(files.map((file) => codes.get(file))));
  }
  for (const [file, code] of codes) if (!newNames.has(file)) add([file], code);

  // The browser fetches the dashboard's files while it is still reading the entry bundle, because
  // users need them right after they sign in.
  const ahead = DASHBOARD.flatMap((name) => [...lists].map(filesIn).find(isFor([name])));
  const links = [...new Set(ahead.map((file) => newNames.get(file)))].map(
    (file) => `<link rel="prefetch" as="script" href="${BUNDLED}${file}" />\n`,
  );

  const page = path.join(output, 'index.html');
  const rename = (text) =>
    text.replace(NEEDED_FILES, (list) => {
      const files = new Set(filesIn(list).map((file) => newNames.get(file)));
      return JSON.stringify([...files].map((file) => BUNDLED + file));
    });
  const texts = new Map([...joined].map(([file, code]) => [file, rename(code)]));
  const entry = divide(texts.get('entry.js')).map((code, index) => [`entry${index + 1}.js`, code]);
  texts.delete('entry.js');
  for (const [file, code] of entry) texts.set(file, code);
  const filesOf = (script) => (script === 'entry.js' ? entry.map(([file]) => file) : [script]);

  // Browsers cache these files forever, so the files of each build need a new address.
  const build = createHash('sha256');
  for (const [file, text] of texts) build.update(file).update(text);
  const home = `/${SCRIPTS}/${build.digest('hex').slice(0, 16)}/`;
  const move = (text) => text.replaceAll(BUNDLED, home);

  rmSync(folder, { recursive: true });
  mkdirSync(path.join(output, home));
  for (const [file, text] of texts) writeFileSync(path.join(output, home, file), move(text));
  const html = readFileSync(page, 'utf8')
    .replace(SCRIPT, (tag, file) =>
      filesOf(newNames.get(file))
        .map((name) => tag.replace(file, name))
        .join(''),
    )
    .replace('</head>', `${links.join('')}</head>`);
  writeFileSync(page, move(html));
}
