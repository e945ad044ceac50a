const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

// Lines for the generated activity, so that the app neither repeats nor loses a link. When the user
// returns to an app that Android has ended, Android passes the link that once started it. React
// Native would follow that link again, and drop a new link that arrives before JavaScript runs.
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
    newSrc: `    // The link was followed when it came.
    val isFromRecentApps = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) {
      intent = Intent(Intent.ACTION_MAIN)
    }`,
  },
];

/**
 * Inserts the additions. Fails if the activity no longer contains the lines that mark their places.
 */
const keepLatestLink = (activity) =>
  ADDITIONS.reduce(
    (src, addition) =>
      CodeGenerator.mergeContents({ ...addition, src, offset: 0, comment: '//' }).contents,
    activity,
  );

/** Lets the app follow the latest link that opened it, and each link only once. */
module.exports = (config) =>
  withMainActivity(config, (main) => {
    main.modResults.contents = keepLatestLink(main.modResults.contents);
    return main;
  });
