import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { onSessionEnd } from '~/utilities/session/currentSession';

// What was opened for one user would lie over the next one's screen.
onSessionEnd(() => {
  for (const dialog of document.querySelectorAll('dialog'))
    dialog.dispatchEvent(new Event('cancel'));
});

/** The browser's own modal: above everything the app shows, and the only thing that has focus. */
export function createDialog(title: string, style: Record<string, string>): HTMLDialogElement {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', title);
  Object.assign(dialog.style, {
    // The browser has paper and ink for either; it would follow the device, not the app.
    colorScheme: convertColorSchemeSetting(useThemeStore.getState().colorScheme),
    border: 'none',
    fontFamily: 'system-ui, sans-serif',
    ...style,
  });
  return dialog;
}
