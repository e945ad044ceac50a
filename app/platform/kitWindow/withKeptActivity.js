const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

const ONLY_OLD_ANDROID = 'Build.VERSION.SDK_INT <= Build.VERSION_CODES.R';
const EVERY_ANDROID = 'Build.VERSION.SDK_INT <= Build.VERSION_CODES.CUR_DEVELOPMENT';

/**
 * Keeps the app open when the user goes back from its first screen. Newer Android versions do this
 * only for the activity that the icon opens. Here, that is a launcher activity, because it keeps a
 * bank's page in front of the app.
 *
 * Without this change, the app would start from scratch each time the user returns.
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

// Android restarts the activity after each change that the manifest doesn't list, and the user loses what
// they have typed. Connecting a keyboard changes `navigation`. Larger and bold text change `fontScale` and
// `fontWeightAdjustment`.
const FURTHER_CHANGES = ['navigation', 'fontScale', 'fontWeightAdjustment'];

const surviveChanges = (config) =>
  withAndroidManifest(config, (android) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    const listed = $['android:configChanges']?.split('|') ?? [];
    $['android:configChanges'] = [...new Set([...listed, ...FURTHER_CHANGES])].join('|');
    return android;
  });

/** Keeps the app's screens open, with everything that the user has typed. */
module.exports = (config) => surviveChanges(surviveBack(config));
