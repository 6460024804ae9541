import { StyleSheet, View } from 'react-native'
import { AvatarProfile } from '@/components/AvatarProfile/AvatarProfile'
import { Iconography } from '@/components/Iconography/Iconography'
import { normalize } from '@/core/constants/deviceScale'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'

/** Opens the menu and switches between the profiles. The home screen has an app bar of its own. */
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
