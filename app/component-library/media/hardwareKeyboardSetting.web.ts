import { createDeviceSetting } from '../accessibility/createDeviceSetting';

/** Browsers don't say whether a keyboard is connected; its first key press does. */
export const hardwareKeyboardSetting = createDeviceSetting({
  initial: false,
  watch: (report) => {
    const onKeyDown = ({ code }: KeyboardEvent) => {
      // On-screen keyboards leave the physical key out.
      if (!code) return;
      document.removeEventListener('keydown', onKeyDown, true);
      report(true);
    };
    document.addEventListener('keydown', onKeyDown, true);
  },
});
