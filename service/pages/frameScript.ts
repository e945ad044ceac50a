/*
 * On a wide screen, shows the app in an iframe of phone size, because the app's layout depends on
 * its window. This script runs at the start of the app's page. Its unclosed `<template>` keeps the
 * browser from also running the app outside the iframe.
 */

const FRAME_STYLE = `
  :root { color-scheme: light dark; --page: #F8F7F1; --edge: #E4E2D5; --card: #FFFFFF; }
  @media (prefers-color-scheme: dark) { :root { --page: #0D1411; --edge: #2E3B35; --card: #121A16; } }
  html, body { height: 100%; margin: 0; }
  body { display: grid; place-items: center; overflow: hidden; background: var(--page); }
  iframe { width: 412px; height: min(915px, 100dvh - 32px); border: 0; border-radius: 24px;
    background: var(--card); box-shadow: 0 0 0 1px var(--edge), 0 4px 20px rgba(0, 0, 0, 0.08); }
  @media (max-width: 600px) {
    iframe { width: 100vw; height: 100dvh; border-radius: 0; box-shadow: none; }
  }
`;

function frameApp(style: string): void {
  if (window.frameElement?.id === 'phone') {
    shareHistory(window, window.parent);
  } else if (window.top === window && screen.width > 600) {
    document.write(`<style>${style}</style><title>Velmor Money</title><body>
      <iframe id="phone" title="Velmor Money" allow="clipboard-read; clipboard-write"></iframe>
      <template>`);
    const frame = document.querySelector('iframe')!;
    frame.addEventListener('load', () => frame.focus());
    frame.src = location.href;
  }

  // Gives the page around the frame the app's address and history, so that reloading, copied links
  // and the back button work.
  function shareHistory(inner: Window, outer: Window): void {
    const replace = inner.history.replaceState.bind(inner.history);
    if (inner.location.href === outer.location.href) replace(outer.history.state, '');
    else outer.history.replaceState(inner.history.state, '', inner.location.href);
    for (const name of ['pushState', 'replaceState'] as const) {
      inner.history[name] = (state, title, url) => {
        replace(state, title, url);
        outer.history[name](state, title, inner.location.href);
      };
    }
    outer.onpopstate = ({ state }) => {
      replace(state, '', outer.location.href);
      inner.dispatchEvent(new PopStateEvent('popstate', { state }));
    };
  }
}

export const frameScript = `<script>(${frameApp.toString()})(${JSON.stringify(FRAME_STYLE)})</script>`;
