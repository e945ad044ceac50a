const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

// Settings for React Native's HTTP client, which has no time limits by default:
// - `pingInterval` detects connections that were lost while the phone slept. Without it, all
//   further requests would fail until the app restarts. Do not shorten it, because a large upload
//   delays the response to a ping.
// - `connectTimeout` limits the wait for one address of a server. The client then tries the next
//   address, for example if IPv6 does not work.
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
