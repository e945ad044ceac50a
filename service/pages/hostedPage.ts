import type { Answer } from '../service.ts';
import { guardPage } from './guardPage.ts';

const DARK = `color-scheme: dark; --page: #121A16; --card: #1C2722; --field: #101814; --ink: #F4F3EA;
  --quiet: #B7BFB9; --line: #87928B; --bold: #F4F3EA; --on-bold: #111111; --error: #F1878F;`;

const STYLE = `
  @font-face { font-family: Inter; font-weight: 400; font-display: swap;
    src: url(/static/fonts/inter-regular.ttf); }
  @font-face { font-family: Inter; font-weight: 500; font-display: swap;
    src: url(/static/fonts/inter-medium.ttf); }
  @font-face { font-family: Newsreader; font-weight: 500; font-display: swap;
    src: url(/static/fonts/newsreader-medium.ttf); }
  :root { color-scheme: light; --page: #FFFFFF; --card: #FFFFFF; --field: #F6F5EE; --ink: #111111;
    --quiet: #545454; --line: #7E7E74; --bold: #023719; --on-bold: #FFFFFF; --error: #C12A36; }
  :root[data-theme='dark'] { ${DARK} }
  @media (prefers-color-scheme: dark) { :root[data-theme='device'] { ${DARK} } }
  * { box-sizing: border-box; }
  body { margin: 0; padding: 32px 24px; background: var(--page); color: var(--ink);
    font: 400 16px/24px Inter, Roboto, system-ui, sans-serif; }
  main { max-width: 412px; margin: 0 auto; }
  .brand { margin: 0 0 32px; color: var(--bold); font: 500 20px/24px Newsreader, Georgia, serif; }
  h1 { margin: 0 0 8px; font: 500 28px/36px Inter, Roboto, system-ui, sans-serif; }
  h2 { margin: 32px 0 8px; font: 500 20px/28px Inter, Roboto, system-ui, sans-serif; }
  .breadcrumb { margin: -16px 0 24px; color: var(--quiet); font-size: 14px; }
  p { margin: 0 0 24px; color: var(--quiet); }
  label { display: block; margin: 0 0 16px; }
  label span { display: block; margin-bottom: 4px; color: var(--quiet); font-size: 14px; }
  input { width: 100%; height: 56px; padding: 0 16px; border: 1px solid var(--line);
    border-radius: 16px; background: var(--field); color: var(--ink); font: inherit; }
  input:focus { outline: none; border: 2px solid var(--bold); padding: 0 15px; }
  button { width: 100%; height: 56px; margin: 8px 0 24px; border: 0; border-radius: 28px;
    background: var(--bold); color: var(--on-bold); font: inherit; font-weight: 500; cursor: pointer; }
  button:focus-visible, a:focus-visible { outline: 2px solid var(--bold); outline-offset: 3px; }
  a { color: var(--bold); text-underline-offset: 4px; }
  .notice { margin: -16px 0 24px; padding: 12px 16px; border: 1px solid var(--line);
    border-radius: 16px; background: var(--card); color: var(--ink); font-size: 14px; line-height: 20px; }
  .links { display: grid; gap: 16px; justify-items: center; }
  .error { margin: 0 0 16px; color: var(--error); }
  ul { margin: 0 0 24px; padding: 0; list-style: none; }
  li { border-bottom: 1px solid color-mix(in srgb, var(--line) 30%, transparent); }
  li > * { display: flex; justify-content: space-between; gap: 16px; padding: 16px 0; }
  li a { color: inherit; text-decoration: none; }
  li small { color: var(--quiet); font-size: 14px; }
  li:has(img) > * { align-items: center; }
  li img { width: 40px; height: 40px; border-radius: 50%; }
  li img + span { flex: 1; font-weight: 500; }
`;

// The browser app shows these pages in a frame. If they come from another port than the app, it
// cannot read the frame's content. So each page reports its own address and height.
const REPORT = `
  if (window.parent !== window) document.documentElement.style.scrollbarWidth = 'none';
  const parentOrigin = (location.ancestorOrigins && location.ancestorOrigins[0]) || location.origin;
  const report = () => {
    if (window.parent === window || new URL(parentOrigin).hostname !== location.hostname) return;
    window.parent.postMessage(
      { type: 'velmor-page', url: location.href, height: document.documentElement.scrollHeight },
      parentOrigin,
    );
  };
  addEventListener('load', report);
  addEventListener('resize', report);
`;

// Sets the focus, because browsers ignore `autofocus` in a frame while something outside the frame
// has the focus.
const FOCUS = `
  addEventListener('DOMContentLoaded', () => document.querySelector('[autofocus]')?.focus());
`;

// Ignores a second tap on the button, because sending the form twice would show an error instead of
// the result.
const SEND_ONCE = `
  let isSent = false;
  addEventListener('pageshow', () => (isSent = false));
  addEventListener('submit', (event) => {
    if (isSent) event.preventDefault();
    isSent = true;
  });
`;

const SANDBOX = 'sandbox allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

export interface Field {
  name: string;
  label: string;
  type: 'email' | 'password' | 'text';
  value?: string;
  /**
   * For the password of another service, such as a bank, use "new-password". With any other value,
   * the browser may fill in the user's password for this service.
   */
  autocomplete: string;
  isCode?: boolean;
}

export interface HostedPage {
  title: string;
  text?: string;
  error?: string | null;
  /**
   * Whether to use dark colors, as the app does. If undefined, the page follows the device's
   * setting.
   */
  isDark?: boolean;
  status?: number;
  form?: {
    action: string;
    method?: 'get' | 'post';
    hidden: Record<string, string>;
    fields: Field[];
    button: string;
  };
  /** If `leaves` is set, the link opens in a new window. */
  links?: { href: string; text: string; leaves?: boolean }[];
  /** A note above everything else on the page. */
  notice?: string;
  /**
   * Whether to keep the page from reading the app's data, even if the page is opened outside the
   * app's frame.
   */
  isSandboxed?: boolean;
  /** The name above the title. Defaults to the company's name. */
  brand?: string;
  /** The page to which this one belongs, shown as a link above the title. */
  parent?: { href: string; text: string };
  /** Text with optional headings. If a section has an `id`, links can lead directly to it. */
  sections?: { id?: string; heading?: string; paragraphs: string[] }[];
  /** The rows of a list. Rows with an `href` are links. */
  items?: { text: string; detail?: string | undefined; href?: string; logo?: string }[];
  /**
   * A script that runs on the page. It can use `parentOrigin`, the origin of the app that shows the
   * page in a frame.
   */
  script?: string;
}

function fieldHtml(field: Field, index: number): string {
  const attributes = [
    `name="${field.name}" type="${field.type}" autocomplete="${field.autocomplete}" required`,
    `value="${escapeHtml(field.value ?? '')}"`,
    // Allows spaces, because a code that is copied from an email may contain them.
    field.isCode ? String.raw`inputmode="numeric" pattern="\s*([0-9]\s*){6}"` : 'maxlength="254"',
    index === 0 ? 'autofocus' : '',
  ];
  return `<label><span>${escapeHtml(field.label)}</span><input ${attributes.join(' ')}></label>`;
}

function formHtml({
  action,
  method = 'post',
  hidden,
  fields,
  button,
}: NonNullable<HostedPage['form']>): string {
  const kept = Object.entries(hidden).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`,
  );
  // The first empty field gets the focus.
  const empty = fields.findIndex((field) => !field.value);
  const shown = fields.map((field, index) => fieldHtml(field, index === empty ? 0 : 1));
  return `<form method="${method}" action="${action}">${kept.join('')}${shown.join('')}
    <button type="submit">${escapeHtml(button)}</button></form>`;
}

function itemHtml(item: NonNullable<HostedPage['items']>[number]): string {
  const { text, detail = '', href, logo } = item;
  const picture = logo ? `<img src="${escapeHtml(logo)}" alt="">` : '';
  const content = `${picture}<span>${escapeHtml(text)}</span><small>${escapeHtml(detail)}</small>`;
  return `<li>${href ? `<a href="${escapeHtml(href)}">${content}</a>` : `<div>${content}</div>`}</li>`;
}

function sectionHtml({
  id,
  heading,
  paragraphs,
}: NonNullable<HostedPage['sections']>[number]): string {
  const anchor = id ? ` id="${escapeHtml(id)}"` : '';
  const title = heading ? `<h2${anchor}>${escapeHtml(heading)}</h2>` : '';
  return title + paragraphs.map((text) => `<p>${escapeHtml(text)}</p>`).join('');
}

const breadcrumbHtml = ({ href, text }: NonNullable<HostedPage['parent']>): string =>
  `<nav class="breadcrumb"><a href="${escapeHtml(href)}">${escapeHtml(text)}</a></nav>`;

function getTheme({ isDark }: HostedPage): string {
  if (isDark === undefined) return 'device';
  return isDark ? 'dark' : 'light';
}

export function hostedPage(page: HostedPage): Answer {
  const { nonce, headers } = guardPage(
    "font-src 'self'",
    "img-src 'self'",
    ...(page.isSandboxed ? [SANDBOX] : []),
  );
  const links = (page.links ?? []).map(
    ({ href, text, leaves }) =>
      `<a href="${escapeHtml(href)}"${leaves ? ' target="_blank" rel="noopener"' : ''}>${escapeHtml(text)}</a>`,
  );
  return {
    status: page.status ?? 200,
    headers,
    body: `<!doctype html>
<html lang="en" data-theme="${getTheme(page)}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(page.title)}</title>
<style nonce="${nonce}">${STYLE}</style>
<script nonce="${nonce}">${REPORT}${FOCUS}${SEND_ONCE}${page.script ?? ''}</script>
</head>
<body><main>
${page.notice ? `<p class="notice" role="note">${escapeHtml(page.notice)}</p>` : ''}
<div class="brand header">${escapeHtml(page.brand ?? 'Velmor')}</div>
${page.parent ? breadcrumbHtml(page.parent) : ''}
<h1>${escapeHtml(page.title)}</h1>
${page.text ? `<p>${escapeHtml(page.text)}</p>` : ''}
${page.error ? `<div class="error" role="alert">${escapeHtml(page.error)}</div>` : ''}
${page.sections?.map(sectionHtml).join('') ?? ''}
${page.form?.method === 'get' ? formHtml(page.form) : ''}
${page.items ? `<ul>${page.items.map(itemHtml).join('')}</ul>` : ''}
${page.form && page.form.method !== 'get' ? formHtml(page.form) : ''}
<div class="links">${links.join('')}</div>
</main></body>
</html>`,
  };
}
