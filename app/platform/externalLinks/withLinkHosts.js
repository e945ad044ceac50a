const hosts = require('../../config/linkHosts.json');

const claim = (names, part = {}) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['DEFAULT', 'BROWSABLE'],
  data: names.map((host) => ({ scheme: 'https', host, ...part })),
});

/**
 * Makes Android open certain links in the app instead of the browser. Of the public websites, only
 * `/activate` opens in the app, because the app shows their other pages in the browser.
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
