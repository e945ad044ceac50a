const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

// React Native's HTTP client has no time limits. Many networks drop connections while the phone
// sleeps, and the client would send all further requests into a dropped one until the app restarts.
// Pings find such a connection, and the next requests open a new one.
//
// A large upload delays the response to a ping. So the interval is half of a query's time limit,
// not shorter.
//
// The client would also wait forever for a server's first address. A phone with a broken IPv6 route
// would never try the IPv4 address.
//
// All clients share one cache, because two caches in one folder would destroy each other's files.
const FIND_LIVE_CONNECTIONS = `    val httpCache = okhttp3.Cache(java.io.File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(
      com.facebook.react.modules.network.OkHttpClientFactory {
        com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
          .cache(httpCache)
          .connectTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
          .pingInterval(15, java.util.concurrent.TimeUnit.SECONDS)
          .build()
      }
    )`;

/**
 * Lets requests succeed after the phone has slept or changed its network, and without working IPv6.
 */
module.exports = (config) =>
  withMainApplication(config, (application) => {
    application.modResults.contents = CodeGenerator.mergeContents({
      src: application.modResults.contents,
      newSrc: FIND_LIVE_CONNECTIONS,
      tag: 'live-connections',
      anchor: /^ {4}loadReactNative\(this\)$/,
      offset: 0,
      comment: '//',
    }).contents;
    return application;
  });
