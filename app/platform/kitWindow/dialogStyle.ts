/**
 * Copies of the theme's colors. The theme is in a layer above this one, so it can't be imported
 * here. A test checks that the copies match the theme.
 */
export const DIALOG_COLORS = {
  light: {
    page: '#FFFFFF',
    card: '#FFFFFF',
    text: '#111111',
    subtle: '#545454',
    button: '#023719',
    label: '#FFFFFF',
  },
  dark: {
    page: '#121A16',
    card: '#1C2722',
    text: '#F4F3EA',
    subtle: '#B7BFB9',
    button: '#F4F3EA',
    label: '#111111',
  },
};

/** Styles `<dialog>` elements so that they look like the app's own alerts and buttons. */
export const DIALOG_STYLE = `
  dialog {
    box-sizing: border-box;
    border: none;
    color: var(--text);
    font: 400 16px/24px 'ZUDO Text', system-ui, sans-serif;
  }
  dialog.page {
    width: 100%;
    height: 100%;
    max-width: none;
    max-height: none;
    padding: 0;
    background: var(--page);
  }
  dialog.card {
    width: calc(100% - 32px);
    max-width: 480px;
    padding: 24px;
    border-radius: 24px;
    background: var(--card);
  }
  dialog::backdrop {
    background: rgba(0, 0, 0, 0.7);
  }
  dialog strong {
    font-weight: 600;
  }
  dialog p {
    margin: 16px 0 0;
    color: var(--subtle);
    overflow-wrap: anywhere;
  }
  dialog button {
    display: block;
    height: 48px;
    padding: 0 23px;
    border: 1px solid transparent;
    border-radius: 24px;
    background: none;
    color: inherit;
    font: inherit;
    font-weight: 500;
    cursor: pointer;
    /* Ignores the second tap of a double tap on the button that opened the dialog. */
    animation: 400ms hold-presses;
  }
  dialog button:active {
    opacity: 0.3;
  }
  dialog button:focus-visible {
    outline: 2px solid var(--button);
    outline-offset: 2px;
  }
  dialog.card button {
    width: 100%;
    margin-top: 16px;
    border-color: var(--button);
  }
  dialog.card button.primary {
    background: var(--button);
    color: var(--label);
  }
  @keyframes hold-presses {
    from,
    to {
      pointer-events: none;
    }
  }
`;
