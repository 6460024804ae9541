/*
 * Lays out the values and handlers of `useAccountSettings` and keeps no state of its own. The
 * avatar picker reports a selected picture and its progress to the hook, and the hook's
 * `isLoading` controls the overlay at the end of the page. Users without an account see the same
 * page, but cannot edit the name and get no password button.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { AvatarPicker } from '@/components/AvatarPicker/AvatarPicker'
import { COLORS, COLUMN, normalize, SPACING } from '@/core/constants'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'
import { ButtonItem } from '@/feature/shared/ButtonItem/ButtonItem'
import { InfoItem } from '@/feature/shared/InfoItem/InfoItem'
import { useAccountSettings } from './useAccountSettings'
import { Loading } from './widget/Loading'

/** Shows and edits the picture, name, email address and password of the account. */
export function AccountSettingsScreen() {
  const { t } = useTranslate()
  // Decides what can be edited. Without an account, the name row gets no `onPress` and the
  // password button is not rendered.
  const { isPaidRoleByUser: hasAccount } = useRole()
  const account = useAccountSettings()

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.column}>
      <AvatarPicker
        imageUri={{ thumbnail: account.picture }}
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
        defaultAvatarSize={PICTURE_SIZE * 0.7}
        avatarContainerStyle={styles.round}
        onSetImageUri={account.onSetImageUri}
        setLoading={account.setLoading}
        containerStyle={styles.picture}
      />
      <View>
        <InfoItem
          label={t('accountSettings.name')}
          value={account.name}
          isBorderTopRadius
          onPress={hasAccount ? account.onShowEditUserName : undefined}
        />
        <InfoItem label={t('accountSettings.email')} value={account.email} isBorderBottomRadius />
      </View>
      {hasAccount && (
        <ButtonItem
          label={account.passwordLabel}
          icon="password"
          onPress={account.goToChangeOrSetPassword}
        />
      )}
      <Loading isLoading={account.isLoading} />
    </ScrollView>
  )
}

/**
 * Shared by the picker and the `round` style, so that the picture fills its circle. It must stay
 * above `styles`, which reads it as soon as the module loads.
 */
const PICTURE_SIZE = normalize(96)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  column: {
    ...COLUMN.PAGE,
    gap: SPACING.SPACING_16,
    padding: SPACING.SPACING_16,
  },
  picture: { alignSelf: 'center' },
  round: { width: PICTURE_SIZE, height: PICTURE_SIZE, backgroundColor: COLORS.NEUTRAL0 },
})
