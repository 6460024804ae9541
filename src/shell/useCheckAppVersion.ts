import { useEffect, useEffectEvent, useState } from 'react'
import { listenAppState } from '@/core/platform/appState'
import { appVersion } from '@/core/platform/appVersion'
import { getConfigValue } from '@/core/platform/buildConfig'
import { fetchRemoteValue } from '@/core/platform/remoteConfig'
import { fetchStoreVersion } from '@/core/platform/storeVersion'
import { compareVersions } from '@/core/utils/compareVersions'
import { LoggerService } from '@/core/utils/logger'

async function isUpdateNeeded() {
  if (getConfigValue('ENV') !== 'production') return false
  const latest = await fetchStoreVersion()
  return latest !== '' && compareVersions(appVersion, latest) < 0
}

/** The configured version and all before it are closed for the time being. */
async function isUnderMaintenance() {
  const closedUpTo = await fetchRemoteValue('app_version_maintenance')
  return compareVersions(appVersion, closedUpTo) <= 0
}

/** Asks at the start and on each return to the app. A check that fails leaves the gate as it was. */
function useGate(check: () => Promise<boolean>, name: string) {
  const [isClosed, setIsClosed] = useState(false)

  const ask = useEffectEvent(async () => {
    try {
      setIsClosed(await check())
    } catch (error) {
      LoggerService({ funcName: `useCheckAppVersion.${name}`, text: error })
    }
  })
  useEffect(() => {
    ask()
    return listenAppState((state) => {
      if (state === 'active') ask()
    })
  }, [])

  return isClosed
}

/** Whether this version may be used at all. */
export const useCheckAppVersion = () => ({
  isNeededUpdate: useGate(isUpdateNeeded, 'onCheckUpdated'),
  isMaintenance: useGate(isUnderMaintenance, 'onCheckMaintenance'),
})
