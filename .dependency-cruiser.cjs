// Imports may only point down: from navigators to screens, then to frames and components, the
// component library, and the rest. Lazy imports (`import()`) may point anywhere, because the app's
// shell loads the screens that way. But the utilities import nothing else even lazily, and every
// lazy circle must include a navigator.

const BASE =
  '^app/(models|mutations|graphql|state|sso|api|analytics|experiments|config|utilities|platform)/';

const rule = (name, comment, from, to) => ({
  name,
  comment,
  severity: 'error',
  from: { pathNot: '\\.test\\.tsx?$', ...from },
  to: { dependencyTypesNot: ['dynamic-import'], ...to },
});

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
      comment: 'Two modules that need each other are one, also where an import is lazy.',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { pathNot: '^app/navigation/navigators/' } },
    },
    {
      name: 'utilities-import-nothing-above',
      comment: 'Everything stands on the utilities, so they know no other part of the app.',
      severity: 'error',
      from: { path: '^app/utilities/' },
      to: { path: '^app/', pathNot: '^app/utilities/' },
    },
    rule(
      'base-knows-no-interface',
      'Models, data and platform code know neither screens nor components.',
      { path: BASE },
      { path: '^app/(screens|components|component-library|navigation/(navigators|frames|links))/' },
    ),
    rule(
      'library-knows-no-feature',
      'The design system knows no feature.',
      { path: '^app/component-library/' },
      { path: '^app/(screens|components|mutations|navigation/(navigators|frames|links))/' },
    ),
    rule(
      'components-know-no-screen',
      'What several features show must not depend on one of them.',
      { path: '^app/(components|navigation/frames)/' },
      { path: '^app/(screens|navigation/(navigators|links))/' },
    ),
    rule(
      'screens-know-no-navigator',
      'A screen opens others by route.',
      { path: '^app/screens/' },
      { path: '^app/navigation/(navigators|links)/' },
    ),
    rule(
      'features-stay-apart',
      'What two features need moves to components or models.',
      { path: '^app/screens/([^/]+)/' },
      { path: '^app/screens/', pathNot: '^app/screens/$1/' },
    ),
    rule(
      'helpers-import-nothing-above',
      'Everything calls the navigation helpers, so they stand on the base alone.',
      { path: '^app/navigation/helpers/' },
      {
        path: '^app/(screens|components|component-library|navigation/(navigators|frames|links))/',
      },
    ),
    rule(
      'cards-load-on-demand',
      "A card's code comes only when it is switched on: its entry in dashboard/cards imports it lazily.",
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
      "Every entry is in the first screen's code, so it names its card only inside onDemand.",
      { path: '^app/components/dashboard/cards/' },
      {
        pathNot:
          '^app/(components/dashboard/(cardTypes|loaders)|models/dashboard/|utilities/react/onDemand)',
      },
    ),
    rule(
      'kits-stay-behind-platform',
      'Outside kits are reached through app/platform, where tests can replace them.',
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
