/*
 * Shows the rows of a settings menu inside a real stack navigator, followed by a reminder switch
 * and a ring animation. The navigator has a single screen, Menu, which gives the rows a navigation
 * context to work in. Its header is hidden, so only the rows are visible.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { NavigatorButtons, RemindToggle, RingIndicatorWave } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

/**
 * Created once, outside the components. Doing this during render would give new component types
 * each time, and React would then remount the whole navigator.
 */
const { Navigator, Screen } = createStackNavigator()

/**
 * Common props of the rows that lead somewhere. The const assertion keeps the strings as literal
 * types instead of widening them to string.
 */
const opens = { isShow: true, rightIcon: 'chevron_right', routes: 'MENU' } as const

/**
 * Builds three groups of rows, covering a plain row, one with a value on the right, one with a
 * coloured warning and one that is disabled. The danger rows do not spread opens, so they have
 * neither the chevron nor a route. Labels are translated during render.
 */
function Menu() {
  const { t } = useTranslate()

  return (
    <NavigatorButtons
      contentContainerStyle={styles.menu}
      navigatorButtons={[
        {
          data: [
            { ...opens, leftIcon: 'account', leftLabel: t('menu.accountSettings') },
            { ...opens, leftIcon: 'notification', leftLabel: t('menu.notification') },
            {
              ...opens,
              leftIcon: 'language',
              leftLabel: t('menu.language'),
              rightLabel: t('currentLanguage'),
            },
          ],
        },
        {
          data: [
            {
              ...opens,
              leftIcon: 'low_budget',
              leftLabel: t('screenName.jarsBudgetManagement'),
              rightLabelIcon: 'warning',
              rightLabel: '2',
              rightLabelColor: COLORS.WARNING50,
            },
            { ...opens, isDisable: true, leftIcon: 'share', leftLabel: t('button.share') },
          ],
        },
        {
          data: [
            { isShow: true, isDanger: true, leftIcon: 'logout', leftLabel: t('menu.signOut') },
            { isShow: true, isDanger: true, leftIcon: 'delete', leftLabel: t('menu.wipeAccount') },
          ],
        },
      ]}
    />
  )
}

export default function MenuRows() {
  const [isReminded, setIsReminded] = useState(true)

  return (
    <>
      <View style={styles.screen}>
        <NavigationContainer>
          <Navigator screenOptions={{ headerShown: false }}>
            <Screen name="PROFILE_SETTINGS" component={Menu} />
          </Navigator>
        </NavigationContainer>
      </View>
      <Specimen name="switch for reminders">
        <RemindToggle value={isReminded} onChange={setIsReminded} />
      </Specimen>
      <Specimen name="ring wave">
        <View style={styles.wave}>
          <RingIndicatorWave />
        </View>
      </Specimen>
    </>
  )
}

/**
 * The fixed height of screen gives the navigator a definite space, as a stack fills its parent and
 * does not grow with its content.
 */
const styles = StyleSheet.create({
  screen: { height: 500 },
  menu: { padding: SPACING.SPACING_16, backgroundColor: COLORS.NEUTRAL10 },
  wave: { alignItems: 'center', justifyContent: 'center', height: SPACING.SPACING_56 },
})
