import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { LayoutAnimator } from '@/components/LayoutAnimator/LayoutAnimator'
import { hiddenContentProps } from '@/components/StepPager/hiddenContentProps'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import {
  getAccessToken,
  getSocialType,
  getSyncTrialUser,
  getUserInfo,
} from '@/core/store/selectors/user'
import { setDeviceToken } from '@/core/store/slices/app'
import { setTokenHeader } from '@/data/auth/signInToAccount'
import { useNotifications } from '@/data/notification/useNotifications'
import { ForceUpdateScreen } from '@/feature/ForceUpdate/ForceUpdateScreen'
import { MaintenanceScreen } from '@/feature/Maintenance/MaintenanceScreen'
import { chooseStack } from './chooseStack'
import { LoadingCover } from './LoadingCover'
import { AuthStack } from './stacks/AuthStack'
import { useCheckAppVersion } from './useCheckAppVersion'
import { useDeepLinking } from './useDeepLinking'
import { useSignedInApp } from './useSignedInApp'

const SIGNED_OUT_STACKS = {
  forceUpdate: ForceUpdateScreen,
  maintenance: MaintenanceScreen,
  signIn: AuthStack,
}

let lastToken: string | null = null

/**
 * Sets the token for requests to the server. Call this while rendering: in an effect, it would run after the
 * first request of a new screen.
 */
function updateTokenHeader(token: string | null) {
  if (token === lastToken) return
  lastToken = token
  if (token) setTokenHeader(token)
}

/**
 * Shows the screens for the current session, for example the sign-in or the home screen. After signing in or
 * out, the screens change automatically.
 */
export function AppNavigator() {
  const dispatch = useAppDispatch()
  const accessToken = useAppSelector(getAccessToken)
  const userInfo = useAppSelector(getUserInfo)
  const accountProfiles = useAppSelector(getAccountProfiles)
  const syncTrialUser = useAppSelector(getSyncTrialUser)
  const socialType = useAppSelector(getSocialType)
  const { role } = useRole()
  const { getFCMToken } = useNotifications()
  const versionGate = useCheckAppVersion()
  const signedInApp = useSignedInApp()
  useDeepLinking()
  updateTokenHeader(accessToken)

  // biome-ignore lint/correctness/useExhaustiveDependencies: requests the device token only once
  useEffect(() => {
    getFCMToken().then((token) => dispatch(setDeviceToken(token ?? '')))
  }, [])

  const stackName = chooseStack({
    ...versionGate,
    accessToken,
    userInfo,
    accountProfiles,
    isTrial: role().isTrial,
    isSynchronizationPending: Boolean(syncTrialUser && socialType),
  })
  const stacks = { ...SIGNED_OUT_STACKS, ...signedInApp?.SIGNED_IN_STACKS }
  // Keeps the sign-in screen visible until the rest of the app is loaded.
  const isWaiting = !stacks[stackName]
  const Stack = stacks[stackName] ?? AuthStack
  return (
    <View role="main" style={styles.app}>
      <View {...(isWaiting && hiddenContentProps)} style={styles.app}>
        <LayoutAnimator trigger={Stack}>
          <Stack />
        </LayoutAnimator>
      </View>
      {isWaiting && <LoadingCover />}
    </View>
  )
}

const styles = StyleSheet.create({ app: { flex: 1 } })
