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

/** Call this while rendering, so that the first request of a screen already includes the token. */
function updateTokenHeader(token: string | null) {
  if (token === lastToken) return
  lastToken = token
  if (token) setTokenHeader(token)
}

/** Shows the stack that matches the session. Signing in or out therefore needs no call to `navigate`. */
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
  // The sign-in stays visible until the rest of the app is loaded.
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
