/*
 * Turns one member into a row: a picture or a substitute icon, the name, the address, the state of
 * the invitation and an optional menu button. The row keeps no state of its own and hands the
 * whole member back when the menu button is pressed. Because it is wrapped in `memo`, it skips a
 * render only while all props are identical by reference.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { avatarList, COLORS, normalize, SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'

interface SharedProfileItemProps {
  member: SharedMember
  /** Position in the section. It determines the icon of members without a picture. */
  index: number
  /**
   * The last row drops its separator and rounds its lower corners. A single row has index 0 and is
   * also last, so all four corners are rounded.
   */
  isLast: boolean
  isShowMoreAction: boolean
  /**
   * Pass a stable function here. A new one on every render of the list would make `memo` useless.
   */
  onOpenShareOption: (member: SharedMember) => void
}

interface StateLabel {
  /**
   * This is a key and not a text, because the constants below are created once, before a language
   * is known to them. The row translates the key when it renders.
   */
  label: TranslationKey
  color: string
}

const PENDING: StateLabel = { label: 'profileSharing.pending', color: COLORS.WARNING50 }
const DECLINED: StateLabel = { label: 'profileSharing.declined', color: COLORS.DANGER50 }

/** All other states are shown as pending. */
const STATES = new Map<SharedMember['state'], StateLabel>([
  ['Accepted', { label: 'profileSharing.accepted', color: COLORS.SUCCESS50 }],
  ['Declined', DECLINED],
  ['DeclinedFormer', DECLINED],
  ['AccountWiped', { label: 'profileSharing.wipedAccount', color: COLORS.DANGER50 }],
])

/** Row with a member or an invited user, and the state of the invitation. */
export const SharedProfileItemMemo = memo(function SharedProfileItem({
  member,
  index,
  isLast,
  isShowMoreAction,
  onOpenShareOption,
}: SharedProfileItemProps) {
  const { t } = useTranslate()
  const { userProfileName, userProfileAvatar, emailAddress } = member
  // For example, `DeclinedFormer` gives the same label as `Declined`, while a state that is not in
  // the map falls back to `PENDING`. The owner gets a value too, but the row does not show it.
  const state = STATES.get(member.state) ?? PENDING

  // The remainder keeps the icon index within the list: with 5 icons, index 7 uses icon 2. The
  // name uses `||`, so an empty name also becomes a dash.
  return (
    <View style={[styles.row, index === 0 && styles.first, isLast && styles.last]}>
      {userProfileAvatar ? (
        <Avatar avatarUri={userProfileAvatar} width={PICTURE_SIZE} height={PICTURE_SIZE} />
      ) : (
        <Icon
          name={avatarList[index % avatarList.length] ?? avatarList[0]}
          size={PICTURE_SIZE}
          color={member.color ?? COLORS.NEUTRAL0}
        />
      )}
      <View style={styles.texts}>
        <Text type="h6" numberOfLines={1}>
          {userProfileName || '-'}
        </Text>
        <View style={styles.line}>
          <Text type="body2" numberOfLines={1} color={COLORS.NEUTRAL60} style={styles.address}>
            {emailAddress}
          </Text>
          {member.role !== 'Owner' && (
            <Text type="body2" color={state.color} style={styles.state}>
              • {t(state.label)}
            </Text>
          )}
        </View>
      </View>
      {isShowMoreAction && (
        <ButtonIcon
          name="more_vertical"
          size={SPACING.SPACING_20}
          color={COLORS.NEUTRAL60}
          accessibilityLabel={`${t('profileSharing.more')}: ${userProfileName || emailAddress}`}
          onPress={() => onOpenShareOption(member)}
        />
      )}
    </View>
  )
})

/**
 * The component above can use this constant and the styles because it reads them when it renders,
 * after the module has been evaluated.
 */
const PICTURE_SIZE = normalize(32)

/**
 * Only the address may shrink, so a long one is cut off while the state beside it stays readable.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    minHeight: normalize(60),
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
    borderBottomWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  first: { borderTopLeftRadius: SPACING.SPACING_12, borderTopRightRadius: SPACING.SPACING_12 },
  last: {
    borderBottomWidth: 0,
    borderBottomLeftRadius: SPACING.SPACING_12,
    borderBottomRightRadius: SPACING.SPACING_12,
  },
  texts: { flex: 1, gap: SPACING.SPACING_2 },
  line: { flexDirection: 'row', gap: SPACING.SPACING_4 },
  address: { flexShrink: 1 },
  state: { flexShrink: 0 },
})
