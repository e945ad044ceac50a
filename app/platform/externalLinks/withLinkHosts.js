const hosts = require('../../config/linkHosts.json');

const claim = (names, part = {}) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['DEFAULT', 'BROWSABLE'],
  data: names.map((host) => ({ scheme: 'https', host, ...part })),
});

/**
 * Makes Android open links to these hosts in the app instead of the browser. On the public
 * websites, this applies only to `/activate`, because the app has no screens for the other pages.
 */
module.exports = (config) => ({
  ...config,
  android: {
    ...config.android,
    intentFilters: [
      ...(config.android?.intentFilters ?? []),
      claim([
        hosts.velmorMoneyWebApp,
        ...hosts.otherWebApps,
        ...hosts.clickTracking,
        hosts.partnerJoin,
      ]),
      claim(hosts.sites, { path: '/activate' }),
    ],
  },
});
