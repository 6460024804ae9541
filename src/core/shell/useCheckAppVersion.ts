import { useEffect, useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { listenAppState } from '@/core/platform/appState'
import { getConfigValue } from '@/core/platform/buildConfig'
import { deviceInfo } from '@/core/platform/deviceInfo'
import { fetchRemoteValue } from '@/core/platform/remoteConfig'
import { fetchStoreVersion } from '@/core/platform/storeVersion'
import { LoggerService } from '@/core/utils/logger'
import { compareVersions } from './versions'

async function isUpdateNeeded() {
  if (getConfigValue('ENV') !== 'production') return false
  const latest = await fetchStoreVersion()
  return latest !== '' && compareVersions(deviceInfo.appVersion, latest) < 0
}

/** The configured version and all before it are closed for the time being. */
async function isUnderMaintenance() {
  const closedUpTo = await fetchRemoteValue('app_version_maintenance')
  return compareVersions(deviceInfo.appVersion, closedUpTo) <= 0
}

/** Whether this version may be used at all, asked at the start and on each return to the app. */
export function useCheckAppVersion() {
  const [isNeededUpdate, setIsNeededUpdate] = useState(false)
  const [isMaintenance, setIsMaintenance] = useState(false)

  useEffect(() => {
    /** A check that fails leaves its gate as it was. */
    async function check(name: string, ask: () => Promise<boolean>, set: (is: boolean) => void) {
      try {
        const isClosed = await ask()
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
        set(isClosed)
      } catch (error) {
        LoggerService({ funcName: `useCheckAppVersion.${name}`, text: error })
      }
    }
    const checkBoth = () => {
      check('onCheckUpdated', isUpdateNeeded, setIsNeededUpdate)
      check('onCheckMaintenance', isUnderMaintenance, setIsMaintenance)
    }
    checkBoth()
    return listenAppState((state) => {
      if (state === 'active') checkBoth()
    })
  }, [])

  return { isNeededUpdate, isMaintenance }
}
