import { StyleSheet, View } from 'react-native'
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { CheckBox } from '@/components/CheckBox/CheckBox'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { KeypadField } from '@/components/KeypadPage/KeypadField'
import { useScrollIntoView } from '@/components/KeypadPage/useScrollIntoView'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { formatPlainAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { SplitMember } from '@/data/transaction/splitMembers'

interface MemberShareRowProps {
  member: SplitMember
  /** The symbol of the bill's currency. */
  symbol: string
  /** The text while the user is typing this share, and otherwise undefined. */
  typedShare?: string
  /** Called to include or exclude the member. Without this function, the row is read-only. */
  onPressCheckBox?: () => void
  onFocus?: () => void
}

/** A row with a group member, a checkbox, and the member's share of a bill. */
export function MemberShareRow({
  member,
  symbol,
  typedShare,
  onPressCheckBox,
  onFocus,
}: MemberShareRowProps) {
  const { t } = useTranslate()
  const { formatAmountCalculator } = useMoneyFormat()
  const isActive = typedShare !== undefined
  const rowRef = useScrollIntoView(isActive)

  const name = member.userProfileName ?? ''
  const share = typedShare ?? (member.amount && formatPlainAmount(member.amount))
  const note =
    (member.isYou && t('transactionCRUD.you')) ||
    (member.isDeactivate && t('transactionDetail.deactivated'))

  return (
    <View ref={rowRef} collapsable={false} style={styles.row}>
      <LabelWithAmount
        minLabelWidth={name.includes('@') ? MIN_ADDRESS_WIDTH : MIN_LABEL_WIDTH}
        amount={
          <KeypadField
            label={name}
            text={share && `${formatAmountCalculator(share)} ${symbol}`}
            isActive={isActive}
            hasError={member.isError}
            disabled={!member.isSelected}
            color={getShareColor(member, isActive)}
            onPress={onFocus}
            style={styles.share}
          />
        }
      >
        <Touchable
          accessibilityRole="checkbox"
          accessibilityLabel={note ? `${name} (${note})` : name}
          accessibilityState={{ checked: member.isSelected, disabled: !onPressCheckBox }}
          disabled={!onPressCheckBox}
          onPress={onPressCheckBox}
          style={styles.member}
        >
          <CheckBox checked={member.isSelected} />
          <MemberAvatar uri={member.userProfileAvatar} size={PICTURE_SIZE} />
          <View style={styles.name}>
            <Text type="body3" numberOfLines={4}>
              {name}
            </Text>
            {note && (
              <Text type="caption" color={COLORS.NEUTRAL60}>
                ({note})
              </Text>
            )}
          </View>
        </Touchable>
      </LabelWithAmount>
    </View>
  )
}

function getShareColor({ isError, isEdit, isSelected }: SplitMember, isActive: boolean) {
  if (isError) return COLORS.DANGER50
  if (isEdit || isActive) return COLORS.PRIMARY80
  return isSelected ? COLORS.NEUTRAL100 : COLORS.NEUTRAL50
}

const PICTURE_SIZE = normalize(32)
/** Wide enough for the checkbox, the picture and the beginning of a name. */
const MIN_LABEL_WIDTH = normalize(132)
/** Wide enough for an email address, which is shown if two members have the same name. */
const MIN_ADDRESS_WIDTH = normalize(210)

const styles = StyleSheet.create({
  row: {
    paddingRight: SPACING.SPACING_8,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    minHeight: normalize(56),
    paddingVertical: SPACING.SPACING_6,
    paddingLeft: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_12,
    // Needs a background colour. Otherwise, hovering over the row would only darken the picture.
    backgroundColor: COLORS.NEUTRAL0,
  },
  name: { flex: 1 },
  share: { minWidth: normalize(110), minHeight: normalize(40), marginVertical: SPACING.SPACING_6 },
})
