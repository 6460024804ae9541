import { getConfigValue } from '@/core/platform/buildConfig'

/** Returns the server's URLs and credentials from the build configuration. Missing values are empty strings. */
export function getUrlByVersion() {
  return {
    meteorRequest: getConfigValue('METEOR_CONNECT_URL'),
    urlRequest: getConfigValue('API_URL'),
    appSecret: getConfigValue('API_APP_SECRET'),
    apiVersion: getConfigValue('API_APP_VERSION'),
  }
}
