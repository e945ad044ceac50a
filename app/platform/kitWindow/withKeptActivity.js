const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

const ONLY_OLD_ANDROID = 'Build.VERSION.SDK_INT <= Build.VERSION_CODES.R';
const EVERY_ANDROID = 'Build.VERSION.SDK_INT <= Build.VERSION_CODES.CUR_DEVELOPMENT';

/**
 * Keeps the app running when the user presses Back on its first screen. The generated code does so
 * only up to Android 11. Later Android versions would end the app, because its icon opens
 * `BrowserLauncherActivity` instead of the main activity.
 */
const surviveBack = (config) =>
  withMainActivity(config, (main) => {
    const { contents } = main.modResults;
    if (!contents.includes(ONLY_OLD_ANDROID) && !contents.includes(EVERY_ANDROID)) {
      throw new Error('The generated activity no longer says what "back" does');
    }
    main.modResults.contents = contents.replace(ONLY_OLD_ANDROID, EVERY_ANDROID);
    return main;
  });

// Changes after which Android must not restart the activity, because the user would lose what they
// have typed. Connecting a keyboard changes `navigation`. Larger and bold text change `fontScale`
// and `fontWeightAdjustment`.
const FURTHER_CHANGES = ['navigation', 'fontScale', 'fontWeightAdjustment'];

const surviveChanges = (config) =>
  withAndroidManifest(config, (android) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    const listed = $['android:configChanges']?.split('|') ?? [];
    $['android:configChanges'] = [...new Set([...listed, ...FURTHER_CHANGES])].join('|');
    return android;
  });

/**
 * Keeps the screens and their input when the user presses Back, connects a keyboard or changes the
 * text size.
 */
module.exports = (config) => surviveChanges(surviveBack(config));
