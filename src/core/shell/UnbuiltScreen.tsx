import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useAppHeader } from '@/components/AppHeader/useAppHeader'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

/** Stands for a screen that is still to come and says which one. */
export function UnbuiltScreen() {
  const { name } = useRoute()
  const { screenNameTitle } = useAppHeader(name)

  return (
    <View style={styles.container}>
      <Text type="h3" centered>
        {screenNameTitle || name}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.SPACING_24,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
