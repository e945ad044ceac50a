const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

// React Native's HTTP client waits for ever, so it never finds out that a network has dropped a
// connection, as many do while the phone sleeps. Every further request would go into that connection
// and time out, until the app is restarted. Pings find out, and move waiting requests to a new one.
// All clients share one cache, because two would destroy each other's files.
const PING_CONNECTIONS = `    val httpCache = okhttp3.Cache(java.io.File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(
      com.facebook.react.modules.network.OkHttpClientFactory {
        com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
          .cache(httpCache)
          .pingInterval(10, java.util.concurrent.TimeUnit.SECONDS)
          .build()
      }
    )`;

/** Lets requests succeed again after the phone has slept or changed its network. */
module.exports = (config) =>
  withMainApplication(config, (application) => {
    application.modResults.contents = CodeGenerator.mergeContents({
      src: application.modResults.contents,
      newSrc: PING_CONNECTIONS,
      tag: 'live-connections',
      anchor: /^ {4}loadReactNative\(this\)$/,
      offset: 0,
      comment: '//',
    }).contents;
    return application;
  });
