/*
 * Renders one member's avatar, name, percentage and amount as a single pressable row. The share
 * comes in through the props, while the store tells whether the member is the current user and
 * whether the member is inactive. A press hands the member's id and displayed name to the parent.
 */
import { StyleSheet, View } from 'react-native'
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { isInactiveMember } from '@/core/constants/memberStates'
import { formatNumber, getNumberLocale } from '@/core/money/numberFormat'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { FilterMember } from '@/core/types/transaction'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { MemberPart } from '@/data/report/getGroupTotal'

interface MemberDetailProps {
  /**
   * The amount and the percentage arrive already calculated; the row only formats them.
   */
  member: MemberPart
  /** Whether the row is in a chat card, where large amounts are abbreviated. */
  isInChat: boolean
  onPress: (member: FilterMember) => void
}

/** A row with one member's share of a group's total. */
export function MemberDetail({
  member: { _id, userProfileName, userProfileAvatar, amount, percentAmount },
  isInChat,
  onPress,
}: MemberDetailProps) {
  const { t, i18n } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Without user info in the store the left side is undefined, so a row that has an id is not
  // marked as the user's.
  const isYou = useAppSelector(getUserInfo)?._id === _id
  // The state is looked up by id because the member part does not supply it here. If the group has
  // no such member, `state` is undefined and `isInactiveMember` decides what that means.
  const state = useAppSelector(getGroupMembers).find(({ userId }) => userId === _id)?.state
  const isFormer = isInactiveMember(state)
  // A missing name becomes an empty string, so `userName` in the press callback is a string in
  // either case. The callback gets the name exactly as this row shows it.
  const name = userProfileName ?? ''

  // Unlike the header's amount, a row stays pressable when its amount is 0. The percentage is
  // formatted for the current language, separately from the money format.
  return (
    <Touchable onPress={() => onPress({ userId: _id, userName: name })} style={styles.row}>
      <MemberAvatar uri={userProfileAvatar} size={PICTURE_SIZE} />
      <LabelWithAmount
        amount={
          <Text type="body2" bold>
            {formatCurrencyIncludeUnitAndSymbol({
              value: amount,
              formatQuery: isInChat ? undefined : '0,0[.]00',
            })}
          </Text>
        }
      >
        <View style={styles.names}>
          <Text type="body2" numberOfLines={3} lineThrough={isFormer} style={styles.name}>
            {name}
          </Text>
          {isYou && <Text type="body2">({t('filter.you')})</Text>}
          {isFormer && (
            <Text type="caption" color={COLORS.NEUTRAL60}>
              ({t('profileSharing.deactivated')})
            </Text>
          )}
          <Text type="body3" bold color={COLORS.SUCCESS50}>
            ({formatNumber(percentAmount, '0,0[.]00', getNumberLocale(i18n.language))}%)
          </Text>
        </View>
      </LabelWithAmount>
      <Icon name="chevron_right" size={normalize(16)} color={COLORS.NEUTRAL60} />
    </Touchable>
  )
}

const PICTURE_SIZE = normalize(32)

/**
 * The row has a minimum height instead of a fixed one, so it can grow with a name of up to three
 * lines. `flexShrink` lets a long name wrap within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    minHeight: normalize(52),
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    outlineOffset: -2,
  },
  /** If a note such as "(you)" does not fit next to the name, it wraps below the name. */
  names: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SPACING.SPACING_4,
  },
  name: { flexShrink: 1 },
})
