import { StyleSheet, View } from 'react-native'
import { IconImage } from '@/components/IconImage/IconImage'
import { RESOURCES } from '@/core/constants/resources'
import { TAB_BAR_SIZE } from './tabBarSize'

/** The picture includes a shadow, so it is larger than the visible button. */
const PICTURE_SIZE = TAB_BAR_SIZE.CHAT_BUTTON * (300 / 216)

/** The picture on the chat button. The tutorial shows it too. */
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
