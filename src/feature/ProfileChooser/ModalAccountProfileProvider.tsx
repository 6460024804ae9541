/*
 * Shows the profiles in a card between a header and a footer. `useProfileChooser` holds the
 * visibility, the rows and the actions; this component only connects them, and pressing the
 * backdrop calls the same `hide` as the header.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { STACK_PROVIDER_HEIGHT, STACK_PROVIDER_WIDTH } from '@/components/StackHeader/panelSize'
import { COLORS, COLUMN, DeviceScale, normalize, SCALEHEIGHT, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useProfileChooser } from './useProfileChooser'
import { Footer } from './widget/Footer'
import { Header } from './widget/Header'
import { ProfileItem } from './widget/ProfileItem'

/** Dialog that switches to another profile, opens the profile settings or adds a profile. */
export function ModalAccountProfileProvider() {
  const { t } = useTranslate()
  const chooser = useProfileChooser()
  const { isVisible, title, profiles, hide } = chooser

  // The first and last rows are marked by position, so a single profile is both.
  return (
    <ModalManager isVisible={isVisible} label={t('menu.switchProfile')} onBackdropPress={hide}>
      <View style={styles.card}>
        <Header title={title} hide={hide} />
        <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
          {profiles.map((profile, index) => (
            <ProfileItem
              key={String(profile._id)}
              profile={profile}
              isFirst={index === 0}
              isLast={index === profiles.length - 1}
              onPress={() => chooser.chooseProfile(profile._id)}
              goToProfileSettings={chooser.goToProfileSettings}
            />
          ))}
        </ScrollView>
        <Footer onPressAddProfile={chooser.onPressAddProfile} />
      </View>
    </ModalManager>
  )
}

const isTablet = DeviceScale.isTablet()

/**
 * The tablet width comes after `COLUMN.PAGE` in order to override it. `flexGrow: 0` keeps the card
 * as short as its rows, and `flexShrink: 1` makes the list scroll once the card reaches
 * `maxHeight`, leaving the header and footer visible.
 */
const styles = StyleSheet.create({
  card: {
    ...COLUMN.PAGE,
    ...(isTablet && { width: normalize(STACK_PROVIDER_WIDTH) }),
    overflow: 'hidden',
    maxHeight: isTablet
      ? Math.min(normalize(STACK_PROVIDER_HEIGHT), SCALEHEIGHT(60))
      : SCALEHEIGHT(60),
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
  list: { flexGrow: 0, flexShrink: 1 },
})
