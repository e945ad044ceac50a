/*
 * Converts Markdown to React nodes in two passes. First the flat tokens of `markdown-it` become a
 * tree: a stack holds the elements that are still open, an opening token pushes one, and a closing
 * token pops it. Then the tree is drawn from the leaves up, each entry receiving its drawn
 * children and its plain text.
 */
import MarkdownIt, { type Token } from 'markdown-it';
import { Fragment, type ReactNode } from 'react';
import {
  HEADINGS,
  image,
  link,
  listItem,
  paragraph,
  rule,
  strongEmphasis,
  STYLES,
  type Draw,
} from './styleEntries';

/**
 * Only the root has no `tokenType`. The others keep it to match their closing token and to tell
 * their children what they are in.
 */
interface Entry {
  draw: Draw;
  children: (string | Entry)[];
  tokenType?: string;
}

const parser = new MarkdownIt({ breaks: true, html: false, linkify: false, typographer: true });

function fail(message: string): never {
  throw new Error(message);
}

const getStackTop = (stack: Entry[]): Entry => stack.at(-1) ?? fail('Stack underflow');

/**
 * Adds an entry without opening it, which suits a rule or a picture, as no closing token follows
 * them. `pushToStack` opens it as well.
 */
function append(stack: Entry[], tokenType: string, draw: Draw): Entry {
  const entry = { draw, children: [], tokenType };
  getStackTop(stack).children.push(entry);
  return entry;
}

const pushToStack = (stack: Entry[], { type }: Pick<Token, 'type'>, draw: Draw): void =>
  void stack.push(append(stack, type, draw));

function addText(stack: Entry[], text: string): void {
  // Skipping empty text leaves `children` empty where nothing was written, for example after a
  // picture that ends its paragraph.
  if (text) getStackTop(stack).children.push(text);
}

function emphasize(stack: Entry[], token: Token): void {
  // Looks only at the directly enclosing element: in `**bold *both* bold**`, "both" gets the
  // combined style.
  const isInside = ['strong_open', 'em_open'].includes(getStackTop(stack).tokenType ?? '');
  pushToStack(stack, token, isInside ? strongEmphasis : STYLES[token.type]!);
}

const STEPS: Partial<Record<string, (stack: Entry[], token: Token) => void>> = {
  // An `inline` token is just a container, so its children go straight into the element that is
  // open.
  inline: (stack, { children }) =>
    children?.forEach((child) => processMarkdownParsedToken(stack, child)),
  text: (stack, { content }) => addText(stack, content),
  softbreak: (stack) => addText(stack, ' '),
  hardbreak: (stack) => addText(stack, '\n'),
  heading_open: (stack, token) =>
    pushToStack(stack, token, HEADINGS[token.tag] ?? fail(`Unknown heading level - ${token.tag}`)),
  strong_open: emphasize,
  em_open: emphasize,
  hr: (stack, { type }) => void append(stack, type, rule),
  list_item_open(stack, token) {
    // The number comes from the items already in the list: the first has 0 before it and gets
    // "1.", whatever the source says.
    const { tokenType, children } = getStackTop(stack);
    if (!tokenType) fail('Cannot add list item to root node');
    pushToStack(
      stack,
      token,
      listItem(tokenType === 'bullet_list_open' ? '•' : `${children.length + 1}.`),
    );
  },
  // `||` rejects an empty target as well as a missing one.
  link_open: (stack, token) =>
    pushToStack(
      stack,
      token,
      link(token.attrGet('href') || fail('Link is missing target'), token.attrGet('title')),
    ),
  image(stack, token) {
    const draw = image(
      token.attrGet('src') || fail('Image is missing source'),
      token.attrGet('title'),
      token.content,
    );
    // A picture cannot stay within the text of a paragraph, so the paragraph is closed, the
    // picture is added beside it and a new paragraph is opened. That one takes the rest of the
    // text and gives the later `paragraph_close` something to match.
    const splitsParagraph = getStackTop(stack).tokenType === 'paragraph_open';
    if (splitsParagraph) stack.pop();
    append(stack, token.type, draw);
    if (splitsParagraph) pushToStack(stack, { type: 'paragraph_open' }, paragraph);
  },
};

function processMarkdownParsedToken(stack: Entry[], token: Token): void {
  const { type } = token;
  const [step, style] = [STEPS[type], STYLES[type]];
  // A step of its own comes before a plain style. A closing token must fit the top of the stack,
  // as `em_close` fits `em_open`; anything else throws instead of being dropped.
  if (step) step(stack, token);
  else if (style) pushToStack(stack, token, style);
  else if (!type.endsWith('_close')) fail(`Unknown token type: ${type}`);
  else if (getStackTop(stack).tokenType?.replace('_open', '_close') === type) stack.pop();
  else fail(`Unexpected close token: ${type}`);
}

const toText = (entry: string | Entry): string =>
  typeof entry === 'string' ? entry : entry.children.map(toText).join('');

/**
 * Children are drawn before their parent. The index is enough as a key, because the tree is built
 * anew for each parse.
 */
function collapseStackEntryChild(entry: string | Entry, place: number): ReactNode {
  if (typeof entry === 'string') return entry;
  return (
    <Fragment key={place}>
      {entry.draw(entry.children.map(collapseStackEntryChild), toText(entry))}
    </Fragment>
  );
}

/**
 * Converts Markdown to components. Throws if the text contains something that the app cannot
 * render, such as code. Use `inline` for text that the caller puts into a text component of its
 * own.
 */
export function parseMarkdownContent(content: string, inline: boolean): ReactNode {
  // The root adds no wrapper, and without a `tokenType` no closing token can pop it.
  const root: Entry = { draw: (children) => children, children: [] };
  const stack = [root];
  // `parseInline` creates no paragraph around the text, so the pieces land directly in the root.
  for (const token of inline ? parser.parseInline(content, {}) : parser.parse(content, {})) {
    processMarkdownParsedToken(stack, token);
  }
  return collapseStackEntryChild(root, 0);
}
