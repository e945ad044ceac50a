const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

// React Native's HTTP client has no time limits. It keeps a connection that the network has dropped, as
// many networks do while the phone sleeps. Every further request would go into it and time out, until
// the app is restarted. Pings find such a connection, and its requests move to a new one.
// The client also waits for a server's first address for ever, so a phone with a broken IPv6 route
// would never try the IPv4 address.
// All clients share one cache, because two would destroy each other's files.
const FIND_LIVE_CONNECTIONS = `    val httpCache = okhttp3.Cache(java.io.File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(
      com.facebook.react.modules.network.OkHttpClientFactory {
        com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
          .cache(httpCache)
          .connectTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
          .pingInterval(10, java.util.concurrent.TimeUnit.SECONDS)
          .build()
      }
    )`;

/** Lets requests find a way that works, also after the phone has slept or changed its network. */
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
