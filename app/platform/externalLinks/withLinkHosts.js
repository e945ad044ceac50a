const hosts = require('../../config/linkHosts.json');

const claim = (names, part = {}) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['DEFAULT', 'BROWSABLE'],
  data: names.map((host) => ({ scheme: 'https', host, ...part })),
});

/**
 * Makes Android open certain links in the app instead of the browser. On the public websites, this
 * is only `/activate`. The app itself links to their other pages, and those links must not lead
 * back into the app.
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
