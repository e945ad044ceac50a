const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

// Code for Android's main activity that passes each link to JavaScript exactly once. Without this
// code, the app would follow an old link again after Android has ended and restarted it. It would
// also lose a link that arrives before JavaScript runs.
const ADDITIONS = [
  {
    tag: 'latest-link-import',
    anchor: /^import android\.os\.Bundle$/,
    newSrc: 'import android.content.Intent',
  },
  {
    tag: 'latest-link-new',
    anchor: /^ {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{$/,
    newSrc: `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
  {
    tag: 'latest-link-followed',
    anchor: /^ {4}super\.onCreate\(null\)$/,
    newSrc: `    // Drops the link, because the app has already opened it.
    val isFromRecentApps = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) {
      intent = Intent(Intent.ACTION_MAIN)
    }`,
  },
];

/**
 * Inserts `ADDITIONS` into the code of the activity. Throws if no line of that code matches an
 * addition's `anchor`.
 */
const keepLatestLink = (activity) =>
  ADDITIONS.reduce(
    (src, addition) =>
      CodeGenerator.mergeContents({ ...addition, src, offset: 0, comment: '//' }).contents,
    activity,
  );

/**
 * Makes the app follow each incoming link exactly once, even after Android has ended and restarted
 * the app.
 */
module.exports = (config) =>
  withMainActivity(config, (main) => {
    main.modResults.contents = keepLatestLink(main.modResults.contents);
    return main;
  });
