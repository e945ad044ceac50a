const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

// Settings for React Native's HTTP client:
// - `pingInterval` detects connections that were lost while the phone slept. Without it, all
//   further requests would fail until the app restarts. A shorter interval would interrupt large
//   uploads, because they delay the response to a ping.
// - `connectTimeout` limits the wait for one address of a server, which is unlimited by default. If
//   IPv6 does not work, the client then tries the server's IPv4 address.
// - `cache` is the same for all clients, because two caches in one folder would damage each other's
//   files.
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
 * Lets requests succeed after the phone has slept or switched networks, and when IPv6 does not
 * work.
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
