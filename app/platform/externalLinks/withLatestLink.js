const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

// Android keeps the activity's place among the recent apps after it has ended the process, and then
// hands it the link that it once started with. React Native reads that one as the initial URL, and
// drops a new link that arrives before JavaScript runs.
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

/** Fails where the activity no longer has the lines that the additions go before. */
const keepLatestLink = (activity) =>
  ADDITIONS.reduce(
    (src, addition) =>
      CodeGenerator.mergeContents({ ...addition, src, offset: 0, comment: '//' }).contents,
    activity,
  );

/** Lets the app follow the link that it was last opened with, and each link once. */
module.exports = (config) =>
  withMainActivity(config, (main) => {
    main.modResults.contents = keepLatestLink(main.modResults.contents);
    return main;
  });
