const hosts = require('../../config/linkHosts.json');

const claim = (names, part = {}) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['DEFAULT', 'BROWSABLE'],
  data: names.map((host) => ({ scheme: 'https', host, ...part })),
});

/**
 * Links in mails open the app instead of the browser. Of the sites it takes one page only: their
 * other pages are what the app itself sends the user to.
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
