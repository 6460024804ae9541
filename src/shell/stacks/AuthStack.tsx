import { createStackNavigator } from '@react-navigation/stack'
import { COLORS } from '@/core/constants'
import type { RouteParams } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE as AUTH, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import * as screens from '@/shell/screens'
import { appHeader } from './appHeader'
import { stackPresets } from './stackPresets'
import { startAnew } from './startAnew'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

const screenOptions = { ...stackPresets.default, header: appHeader(COLORS.NEUTRAL0) }
const noHeader = { headerShown: false }

export function AuthStack() {
  return (
    <Navigator
      initialRouteName={AUTH.SIGN_IN}
      screenOptions={screenOptions}
      UNSTABLE_router={startAnew}
    >
      <Screen name={AUTH.SIGN_IN} component={screens.SignInScreen} options={noHeader} />
      <Screen name={AUTH.SIGN_UP} component={screens.SignUpScreen} />
      <Screen name={AUTH.PASSWORD_RECOVERY} component={screens.PasswordRecoveryScreen} />
      <Screen
        name={AUTH.UPDATE_PASSWORD}
        component={screens.UpdatePasswordScreen}
        options={stackPresets.fadeFromBottom}
      />
      <Screen
        name={AUTH.EMAIL_VERIFY}
        component={screens.EmailVerifyScreen}
        initialParams={{ email: '' }}
      />
      <Screen
        name={AUTH.EMAIL_VERIFY_STATUS}
        component={screens.EmailVerifyStatusScreen}
        options={noHeader}
        initialParams={{ meteorToken: '' }}
      />
      <Screen
        name={MAIN_BOTTOM_TAB_ROUTE.CONGRATULATION}
        component={screens.CongratulationScreen}
        options={noHeader}
      />
      <Screen name={AUTH.FORCE_UPDATE} component={screens.ForceUpdateScreen} options={noHeader} />
    </Navigator>
  )
}
