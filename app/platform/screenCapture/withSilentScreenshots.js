const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

// Stops `expo-screen-capture` from listening for screenshots, which the app does not need.
// Otherwise, Android would tell the user at each screenshot that the app has detected it.
const DECLINE_TO_LISTEN = `  @android.annotation.TargetApi(Build.VERSION_CODES.UPSIDE_DOWN_CAKE)
  override fun registerScreenCaptureCallback(
    executor: java.util.concurrent.Executor,
    callback: android.app.Activity.ScreenCaptureCallback
  ) = Unit

  @android.annotation.TargetApi(Build.VERSION_CODES.UPSIDE_DOWN_CAKE)
  override fun unregisterScreenCaptureCallback(
    callback: android.app.Activity.ScreenCaptureCallback
  ) = Unit
`;

/** Lets the user take screenshots without a message from Android. */
module.exports = (config) =>
  withMainActivity(config, (main) => {
    main.modResults.contents = CodeGenerator.mergeContents({
      src: main.modResults.contents,
      newSrc: DECLINE_TO_LISTEN,
      tag: 'silent-screenshots',
      anchor: /^ {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{$/,
      offset: 0,
      comment: '//',
    }).contents;
    return main;
  });
