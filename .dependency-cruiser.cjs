// Imports may only point down: from navigators to screens, then to frames and components, the
// component library, and the rest. Lazy imports (`import()`) may point anywhere, because the app's
// shell loads the screens that way. But the utilities may import nothing else, not even lazily, and
// every circle of lazy imports must include a navigator.

const BASE =
  '^app/(models|mutations|graphql|state|sso|api|analytics|experiments|config|utilities|platform)/';

/**
 * Builds a rule that skips test files and lazy imports unless told otherwise. The spreads come
 * last, so a key in `from` or `to` replaces the default instead of adding to it. With `{ path:
 * BASE }`, the rule keeps the default `pathNot` for tests. With a `pathNot` of its own, the
 * default is gone, which is why `sdks-only-in-platform` repeats the test pattern in its list. In
 * the same way, `cards-load-on-demand` must repeat `dynamic-import` when it adds `type-only`.
 */
const rule = (name, comment, from, to) => ({
  name,
  comment,
  severity: 'error',
  from: { pathNot: '\\.test\\.tsx?$', ...from },
  to: { dependencyTypesNot: ['dynamic-import'], ...to },
});

// Rules written as plain objects also apply to lazy imports, unlike those from `rule`. `viaOnly`
// must hold for the whole circle: one lazy import exempts a circle from `no-circular`, but
// `no-hidden-circle` still rejects it unless it passes through a navigator. In
// `features-stay-apart`, `$1` is the folder captured in `from`, so `app/screens/budget/` may
// import from itself but not from `app/screens/accounts/`. `tsPreCompilationDeps` makes type
// imports count too, so a rule that permits them must say so. The order of `extensions` decides
// which platform's file an import without an extension resolves to: Android, then web, then the
// shared one.
module.exports = {
  forbidden: [
    {
      name: 'no-circular',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['dynamic-import'] } },
    },
    {
      name: 'no-hidden-circle',
      comment:
        'Modules that import each other belong together, even if one of the imports is lazy.',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { pathNot: '^app/navigation/navigators/' } },
    },
    {
      name: 'utilities-import-nothing-above',
      comment: 'All parts of the app use the utilities, so these must not import any other part.',
      severity: 'error',
      from: { path: '^app/utilities/' },
      to: { path: '^app/', pathNot: '^app/utilities/' },
    },
    rule(
      'base-knows-no-interface',
      'Code for data, calculations and the device must not import screens or components.',
      { path: BASE },
      { path: '^app/(screens|components|component-library|navigation/(navigators|frames|links))/' },
    ),
    rule(
      'library-knows-no-feature',
      'The design system must not import the code of a feature.',
      { path: '^app/component-library/' },
      { path: '^app/(screens|components|mutations|navigation/(navigators|frames|links))/' },
    ),
    rule(
      'components-know-no-screen',
      'Several features use the components and frames, so these must not import screens.',
      { path: '^app/(components|navigation/frames)/' },
      { path: '^app/(screens|navigation/(navigators|links))/' },
    ),
    rule(
      'screens-know-no-navigator',
      'A screen opens other screens by their routes, so it does not need the navigators.',
      { path: '^app/screens/' },
      { path: '^app/navigation/(navigators|links)/' },
    ),
    rule(
      'features-stay-apart',
      'Move code that several features need to app/components or app/models.',
      { path: '^app/screens/([^/]+)/' },
      { path: '^app/screens/', pathNot: '^app/screens/$1/' },
    ),
    rule(
      'helpers-import-nothing-above',
      'All layers use the navigation helpers, so these must not import screens or components.',
      { path: '^app/navigation/helpers/' },
      {
        path: '^app/(screens|components|component-library|navigation/(navigators|frames|links))/',
      },
    ),
    rule(
      'cards-load-on-demand',
      'A dashboard card must only load if the user has enabled it. So only its file in components/dashboard/cards may import it, with import().',
      {
        path: '^app/(components/dashboard|screens/dashboard)/',
        pathNot: '^app/screens/dashboard/(money|setup|features)/',
      },
      {
        path: '^app/(screens/dashboard/(money|setup|features)|components/[^/]+/dashboardCard)/',
        dependencyTypesNot: ['dynamic-import', 'type-only'],
      },
    ),
    rule(
      'card-entries-stay-light',
      'The first screen loads all of these files. So they must import their cards only inside onDemand.',
      { path: '^app/components/dashboard/cards/' },
      {
        pathNot:
          '^app/(components/dashboard/(cardTypes|loaders)|models/dashboard/|utilities/react/onDemand)',
      },
    ),
    rule(
      'sdks-only-in-platform',
      'Import device and third-party SDKs only in app/platform, so that tests can replace them.',
      { path: '^app/', pathNot: ['^app/platform/', '\\.test\\.tsx?$'] },
      {
        path: 'node_modules/(expo-(secure-store|local-authentication|notifications|updates|store-review|web-browser|haptics|sharing|document-picker|cellular|device|application|video)|@react-native-async-storage|@react-native-community/netinfo|react-native-webview|pdfjs-dist)/',
      },
    ),
    {
      name: 'service-stands-alone',
      severity: 'error',
      from: { path: '^app/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(service|e2e|scripts)/' },
    },
    {
      name: 'not-to-unresolvable',
      severity: 'error',
      from: {},
      to: { couldNotResolve: true, pathNot: '\\.generated$' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.generated\\.ts$' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'node', 'default', 'types'],
      extensions: [
        '.android.tsx',
        '.android.ts',
        '.web.tsx',
        '.web.ts',
        '.tsx',
        '.ts',
        '.js',
        '.json',
        '.mjs',
        '.cjs',
        '.d.ts',
      ],
      mainFields: ['react-native', 'module', 'main', 'types'],
    },
  },
};
