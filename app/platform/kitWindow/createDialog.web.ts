import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { onSessionEnd } from '~/utilities/session/currentSession';
import { DIALOG_STYLE, DIALOG_COLORS } from './dialogStyle';

// Closes all dialogs at logout, so that they do not cover the next user's screen.
onSessionEnd(() => {
  for (const dialog of document.querySelectorAll('dialog'))
    dialog.dispatchEvent(new Event('cancel'));
});

/**
 * Creates a modal dialog in front of the app. A "card" is a small box, and a "page" fills the
 * window.
 */
export function createDialog(title: string, look: 'card' | 'page'): HTMLDialogElement {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', title);
  dialog.className = look;
  const scheme = convertColorSchemeSetting(useThemeStore.getState().colorScheme);
  dialog.style.colorScheme = scheme;
  for (const [name, color] of Object.entries(DIALOG_COLORS[scheme])) {
    dialog.style.setProperty(`--${name}`, color);
  }
  const style = document.createElement('style');
  style.textContent = DIALOG_STYLE;
  dialog.append(style);
  return dialog;
}
