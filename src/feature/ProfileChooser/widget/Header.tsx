/*
 * Lays out the top bar of the dialog, with a close button on the left and the logo and title in
 * the middle. A transparent copy of the button on the right balances the left one, so that
 * space-between keeps the middle part centred.
 */
import { Image, StyleSheet, View } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, normalize, RESOURCES, SPACING } from '@/core/constants'

interface HeaderProps {
  /**
   * An empty string, as in the chooser's default options, leaves out the heading and keeps the
   * logo.
   */
  title: string
  hide: () => void
}

export const Header = ({ title, hide }: HeaderProps) => (
  <View style={styles.header}>
    <Iconography {...BUTTON} name="close" backgroundColor={COLORS.NEUTRAL10} onPress={hide} />
    <View style={styles.title}>
      <Image source={LOGO} style={styles.logo} />
      {title !== '' && (
        <Text type="h4" accessibilityRole="header" aria-level={2}>
          {title}
        </Text>
      )}
    </View>
    <Iconography
      {...BUTTON}
      name="close"
      backgroundColor={COLORS.TRANSPARENT}
      iconColor={COLORS.TRANSPARENT}
    />
  </View>
)

const { ICON } = RESOURCES
/**
 * Chosen once when the module loads, not on each render.
 */
const LOGO = DeviceScale.isTablet() ? ICON.TAVI_RO_LOGO_TABLET : ICON.TAVI_RO
/**
 * Shared by both buttons so that their widths stay equal. A radius of half the size makes them
 * round.
 */
const BUTTON = { size: normalize(35), iconSize: normalize(18), borderRadius: normalize(35) / 2 }

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: SPACING.SPACING_12,
    borderBottomWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  logo: { width: normalize(32), height: normalize(32) },
})
