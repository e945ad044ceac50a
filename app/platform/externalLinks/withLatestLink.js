const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

// Android may end the app's process but keep the app among the recent apps. When the user returns,
// Android passes the link that once started the app, and React Native would follow it again. React
// Native also drops a new link that arrives before JavaScript runs.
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
 * Inserts the additions. Fails if the activity no longer contains the lines that they go before.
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
