import { getConfigValue } from '@/core/platform/buildConfig'

/** Where the server is and what it wants to be told; "" for what the build was not given. */
export function getUrlByVersion() {
  return {
    meteorRequest: getConfigValue('METEOR_CONNECT_URL'),
    urlRequest: getConfigValue('API_URL'),
    appSecret: getConfigValue('API_APP_SECRET'),
    apiVersion: getConfigValue('API_APP_VERSION'),
  }
}
