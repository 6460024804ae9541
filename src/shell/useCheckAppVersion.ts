import { useEffect, useEffectEvent, useState } from 'react'
import { subscribeToAppState } from '@/core/platform/appState'
import { appVersion } from '@/core/platform/appVersion'
import { getConfigValue } from '@/core/platform/buildConfig'
import { fetchRemoteValue } from '@/core/platform/remoteConfig'
import { fetchStoreVersion } from '@/core/platform/storeVersion'
import { compareVersions } from '@/core/utils/compareVersions'
import { LoggerService } from '@/core/utils/logger'

async function isUpdateNeeded() {
  if (getConfigValue('ENV') !== 'production') return false
  const latestVersion = await fetchStoreVersion()
  return latestVersion !== '' && compareVersions(appVersion, latestVersion) < 0
}

/** The server specifies a version. That version and all earlier ones are under maintenance. */
async function isUnderMaintenance() {
  const lastClosedVersion = await fetchRemoteValue('app_version_maintenance')
  return compareVersions(appVersion, lastClosedVersion) <= 0
}

/**
 * Runs a check when the app starts and each time the user returns to it. If the check fails, keeps the
 * previous result.
 */
function useVersionCheck(check: () => Promise<boolean>, name: string) {
  const [result, setResult] = useState(false)

  const runCheck = useEffectEvent(async () => {
    try {
      setResult(await check())
    } catch (error) {
      LoggerService({ funcName: `useCheckAppVersion.${name}`, text: error })
    }
  })
  useEffect(() => {
    runCheck()
    return subscribeToAppState((state) => {
      if (state === 'active') runCheck()
    })
  }, [])

  return result
}

/** Returns whether the user must install an update, and whether the app is under maintenance. */
export const useCheckAppVersion = () => ({
  isNeededUpdate: useVersionCheck(isUpdateNeeded, 'onCheckUpdated'),
  isMaintenance: useVersionCheck(isUnderMaintenance, 'onCheckMaintenance'),
})
