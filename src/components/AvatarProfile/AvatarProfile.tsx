/*
 * Connects a one-row wheel to the selected profile in the store. The wheel's values are positions
 * in the profile list, not ids. A turn reports a position, `selectProfile` translates it into an
 * id and dispatches it, and the changed selection then moves the wheel's value.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { UnreadMark } from '@/components/UnreadMark/UnreadMark'
import { Wheel } from '@/components/Wheel/Wheel'
import { normalize } from '@/core/constants/deviceScale'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getAccountProfiles,
  getSelectedAccountProfile,
  getShowNotificationIcon,
} from '@/core/store/selectors/accountProfile'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'

/** A wheel with the pictures of all profiles. Turning it selects another profile. */
export function AvatarProfile() {
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const profiles = useAppSelector(getAccountProfiles)
  const selectedProfile = useAppSelector(getSelectedAccountProfile)
  const hasUnread = useAppSelector(getShowNotificationIcon)

  const selectProfile = (index: number) => {
    // A position outside the current list gives undefined, and the selection then stays as it is.
    const profile = profiles[index]
    if (profile) dispatch(setSelectedAccountProfileId(profile._id))
  }

  // `findIndex` yields -1 when no profile in the list is selected.
  return (
    <View style={styles.window}>
      <Wheel
        accessibilityLabel={t('menu.switchProfile')}
        items={profiles.map(({ name }, index) => ({ value: index, label: name }))}
        value={profiles.findIndex(({ _id }) => _id === selectedProfile?._id)}
        onChange={selectProfile}
        rowHeight={SIZE}
        visibleRows={1}
        renderRow={({ value }) => (
          <Avatar
            avatarUri={profiles[value]?.avatar}
            defaultAvatar={profiles[value]?.avatarDefault}
            width={SIZE}
            height={SIZE}
            defaultAvatarSize={SIZE}
          />
        )}
      />
      {hasUnread && <UnreadMark />}
    </View>
  )
}

/**
 * Row and window share this height, so exactly one picture shows. It must stay above `styles`,
 * which reads it while the module loads.
 */
const SIZE = normalize(32)

const styles = StyleSheet.create({ window: { width: SIZE, height: SIZE } })
