const hosts = require('../../config/linkHosts.json');

const claim = (names, part = {}) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['DEFAULT', 'BROWSABLE'],
  data: names.map((host) => ({ scheme: 'https', host, ...part })),
});

/**
 * Makes links in emails open the app instead of the browser. On the public websites, only
 * `/activate` does so, because the app itself sends users to their other pages.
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
