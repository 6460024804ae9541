import { StyleSheet, View } from 'react-native'
import { IconImage } from '@/components/IconImage/IconImage'
import { RESOURCES } from '@/core/constants/resources'
import { TAB_BAR_SIZE } from './tabBarSize'

/** The picture is larger than the disc, because it includes the shadow. */
const PICTURE_SIZE = TAB_BAR_SIZE.CHAT_BUTTON * (300 / 216)

/** The chat button's picture. The tutorial shows a copy of it. */
export function ChatButtonPicture() {
  return (
    <View style={styles.disc}>
      <IconImage source={RESOURCES.ICON.TAVI_RO} size={PICTURE_SIZE} />
    </View>
  )
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: TAB_BAR_SIZE.CHAT_BUTTON,
    height: TAB_BAR_SIZE.CHAT_BUTTON,
  },
})
