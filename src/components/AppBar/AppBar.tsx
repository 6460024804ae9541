import { StyleSheet, View } from 'react-native'
import { AvatarProfile } from '@/components/AvatarProfile/AvatarProfile'
import { Iconography } from '@/components/Iconography/Iconography'
import { normalize } from '@/core/constants/deviceScale'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'

/** The top bar with the menu button and the profile picker. The home screen has its own version. */
export const AppBar = () => (
  <View style={styles.bar}>
    <Iconography
      name="menu"
      size={BUTTON_SIZE}
      iconSize={normalize(20)}
      borderRadius={BUTTON_SIZE / 2}
      onPress={() => navigate(MAIN_BOTTOM_TAB_ROUTE.MENU)}
    />
    <AvatarProfile />
  </View>
)

const BUTTON_SIZE = normalize(40)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
