import { createDeviceSetting } from '../accessibility/createDeviceSetting';

/**
 * Whether a physical keyboard is connected. Browsers do not report this, so the value is false
 * until the first key press.
 */
export const hardwareKeyboardSetting = createDeviceSetting({
  initial: false,
  watch: (report) => {
    const onKeyDown = ({ code }: KeyboardEvent) => {
      // Ignores on-screen keyboards, which report no physical key.
      if (!code) return;
      document.removeEventListener('keydown', onKeyDown, true);
      report(true);
    };
    document.addEventListener('keydown', onKeyDown, true);
  },
});
