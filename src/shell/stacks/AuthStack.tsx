/*
 * Builds the stack of screens for signing in, signing up, recovering a password and verifying an
 * email address. Screens take the shared options and override them one by one, so a header shows
 * just on sign-up, password recovery and email verification. The custom router compares the route
 * names in the existing state with the new ones; if one list has SIGN_IN and the other lacks it,
 * the stack begins again from its initial state.
 */
import { createStackNavigator } from '@react-navigation/stack'
import { COLORS } from '@/core/constants'
import type { RouteParams } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE as AUTH, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { CongratulationScreen } from '@/feature/Congratulation/CongratulationScreen'
import { EmailVerifyScreen } from '@/feature/EmailVerify/EmailVerifyScreen'
import { EmailVerifyStatusScreen } from '@/feature/EmailVerifyStatus/EmailVerifyStatusScreen'
import { ForceUpdateScreen } from '@/feature/ForceUpdate/ForceUpdateScreen'
import { PasswordRecoveryScreen } from '@/feature/PasswordRecovery/PasswordRecoveryScreen'
import { SignInScreen } from '@/feature/SignIn/SignInScreen'
import { SignUpScreen } from '@/feature/SignUp/SignUpScreen'
import { UpdatePasswordScreen } from '@/feature/UpdatePassword/UpdatePasswordScreen'
import { createHeaderRenderer } from './createHeaderRenderer'
import { resetOnSessionChange } from './resetOnSessionChange'
import { stackPresets } from './stackPresets'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

/**
 * Built once at module level, so the header function stays the same between renders. A screen's
 * own `options` win over these.
 */
const screenOptions = { ...stackPresets.default, header: createHeaderRenderer(COLORS.NEUTRAL0) }
const noHeader = { headerShown: false }

export function AuthStack() {
  // `initialParams` are merged beneath the params passed when navigating, so `email` and
  // `meteorToken` exist even if a caller leaves them out. UPDATE_PASSWORD needs no `noHeader`,
  // because its preset already hides the header.
  return (
    <Navigator
      initialRouteName={AUTH.SIGN_IN}
      screenOptions={screenOptions}
      UNSTABLE_router={resetOnSessionChange}
    >
      <Screen name={AUTH.SIGN_IN} component={SignInScreen} options={noHeader} />
      <Screen name={AUTH.SIGN_UP} component={SignUpScreen} />
      <Screen name={AUTH.PASSWORD_RECOVERY} component={PasswordRecoveryScreen} />
      <Screen
        name={AUTH.UPDATE_PASSWORD}
        component={UpdatePasswordScreen}
        options={stackPresets.fadeFromBottom}
      />
      <Screen
        name={AUTH.EMAIL_VERIFY}
        component={EmailVerifyScreen}
        initialParams={{ email: '' }}
      />
      <Screen
        name={AUTH.EMAIL_VERIFY_STATUS}
        component={EmailVerifyStatusScreen}
        options={noHeader}
        initialParams={{ meteorToken: '' }}
      />
      <Screen
        name={MAIN_BOTTOM_TAB_ROUTE.CONGRATULATION}
        component={CongratulationScreen}
        options={noHeader}
      />
      <Screen name={AUTH.FORCE_UPDATE} component={ForceUpdateScreen} options={noHeader} />
    </Navigator>
  )
}
