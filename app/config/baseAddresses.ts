/*
 * Holds the service addresses that a build can define for each environment, and the paths that
 * replace them if it defines none. `getConfig` looks in `BASE_ADDRESSES` under the current
 * environment, then under `production`, and finally joins the default origin with the entry in
 * `SERVICE_PATHS`. Only an undefined variable makes it go on to the next step. For example, if
 * only `EXPO_PUBLIC_WWW_URL` is set, staging uses that value for `wwwUrl`, but `/client-api` on
 * the default origin for `baseClientApiUrl`.
 */
import type { Environment } from './environments';

/**
 * Both tables below are records over these names, so a new name does not compile until it has a
 * path and an entry in each environment.
 */
export type BaseAddress =
  | 'baseClientApiUrl'
  | 'baseSecureApiUrl'
  | 'baseUrl'
  | 'wwwUrl'
  | 'baseStaticUrl'
  | 'baseSsoUrl'
  | 'baseEventsUrl';

/** The path of each service if all of them run on the same origin. */
export const SERVICE_PATHS: Record<BaseAddress, string> = {
  baseClientApiUrl: '/client-api',
  baseSecureApiUrl: '/secure-api',
  baseUrl: '',
  wwwUrl: '/www',
  baseStaticUrl: '/static',
  baseSsoUrl: '/sso',
  baseEventsUrl: '/events',
};

/**
 * Each `process.env.NAME` is written out in full, because the bundler cannot replace a computed
 * name with its value.
 */
export const BASE_ADDRESSES: Record<Environment, Record<BaseAddress, string | undefined>> = {
  production: {
    baseClientApiUrl: process.env.EXPO_PUBLIC_CLIENT_API_URL,
    baseSecureApiUrl: process.env.EXPO_PUBLIC_SECURE_API_URL,
    baseUrl: process.env.EXPO_PUBLIC_BASE_URL,
    wwwUrl: process.env.EXPO_PUBLIC_WWW_URL,
    baseStaticUrl: process.env.EXPO_PUBLIC_STATIC_URL,
    baseSsoUrl: process.env.EXPO_PUBLIC_SSO_URL,
    baseEventsUrl: process.env.EXPO_PUBLIC_EVENTS_URL,
  },
  staging: {
    baseClientApiUrl: process.env.EXPO_PUBLIC_STAGING_CLIENT_API_URL,
    baseSecureApiUrl: process.env.EXPO_PUBLIC_STAGING_SECURE_API_URL,
    baseUrl: process.env.EXPO_PUBLIC_STAGING_BASE_URL,
    wwwUrl: process.env.EXPO_PUBLIC_STAGING_WWW_URL,
    baseStaticUrl: process.env.EXPO_PUBLIC_STAGING_STATIC_URL,
    baseSsoUrl: process.env.EXPO_PUBLIC_STAGING_SSO_URL,
    baseEventsUrl: process.env.EXPO_PUBLIC_STAGING_EVENTS_URL,
  },
  development: {
    baseClientApiUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_CLIENT_API_URL,
    baseSecureApiUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_SECURE_API_URL,
    baseUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_BASE_URL,
    wwwUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_WWW_URL,
    baseStaticUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_STATIC_URL,
    baseSsoUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_SSO_URL,
    baseEventsUrl: process.env.EXPO_PUBLIC_DEVELOPMENT_EVENTS_URL,
  },
};
