/*
 * Draws one row of a split bill: a pressable checkbox area with picture and name, and beside it a
 * field with the member's share. The row keeps no copy of the bill. It renders `member` and
 * `typedShare`, and reports presses through the two callbacks. A defined `typedShare` switches the
 * row to its typing state, which decides the text, the colour and what `useKeptInSight` is told.
 */
import { StyleSheet, View } from 'react-native'
import { MemberPicture } from '@/components/Avatar/MemberPicture'
import { CheckBox } from '@/components/CheckBox/CheckBox'
import { KeypadField } from '@/components/KeypadPage/KeypadField'
import { useKeptInSight } from '@/components/KeypadPage/useKeptInSight'
import { SumBeside } from '@/components/Sum/SumBeside'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { writeAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { SplitMember } from '@/data/transaction/splitMembers'

interface MemberShareProps {
  member: SplitMember
  /** Of the bill's currency. */
  symbol: string
  /** Given while the share is being typed. */
  typedShare?: string
  /** Without it the row only shows how the bill was divided. */
  onPressCheckBox?: () => void
  /** Opens the keypad for the share. */
  onFocus?: () => void
}

/** One member of a group: whether that person takes part in the bill, and with how much. */
export function MemberShare({
  member,
  symbol,
  typedShare,
  onPressCheckBox,
  onFocus,
}: MemberShareProps) {
  const { t } = useTranslate()
  const { formatAmountCalculator } = useMoneyFormat()
  // An empty string still counts as typing, because only `undefined` means that this row is not
  // being edited.
  const isTyped = typedShare !== undefined
  const row = useKeptInSight(isTyped)

  const name = member.userProfileName ?? ''
  // `??` lets an empty typed text stand instead of falling back to the stored amount. With a
  // stored 3.33 and a typed "5", the row shows 5. A missing amount skips `writeAmount` and stays
  // falsy, so the field gets no lone currency symbol.
  const share = typedShare ?? (member.amount && writeAmount(member.amount))
  // If both flags are set, the "you" note wins. With neither, `note` is falsy, so the caption is
  // left out and the accessibility label is the bare name.
  const note =
    (member.isYou && t('transactionCRUD.you')) ||
    (member.isDeactivate && t('transactionDetail.deactivated'))

  // `collapsable={false}` keeps the native view on Android, which the ref needs. The two halves
  // are disabled separately: the checkbox when it has no callback, the field when the member is
  // not selected.
  return (
    <View ref={row} collapsable={false} style={styles.row}>
      <SumBeside
        least={LEAST}
        sum={
          <KeypadField
            label={name}
            text={share && `${formatAmountCalculator(share)} ${symbol}`}
            isTyped={isTyped}
            isWrong={member.isError}
            disabled={!member.isSelected}
            color={shareColor(member, isTyped)}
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
          <MemberPicture uri={member.userProfileAvatar} size={PICTURE} />
          <View style={styles.name}>
            <Text type="body3" numberOfLines={3}>
              {name}
            </Text>
            {note && (
              <Text type="caption" color={COLORS.NEUTRAL60}>
                ({note})
              </Text>
            )}
          </View>
        </Touchable>
      </SumBeside>
    </View>
  )
}

/**
 * The order of the checks matters: an error outranks typing, and typing or an edited share
 * outranks selection. A wrong share therefore stays in the danger colour even while it is typed.
 */
function shareColor({ isError, isEdit, isSelected }: SplitMember, isTyped: boolean) {
  if (isError) return COLORS.DANGER50
  if (isEdit || isTyped) return COLORS.PRIMARY80
  return isSelected ? COLORS.NEUTRAL100 : COLORS.NEUTRAL50
}

const PICTURE = normalize(32)
/** The box, the picture and the beginning of a name. */
const LEAST = normalize(132)

/**
 * The left padding belongs to `member`, inside the touchable, so a press there toggles the
 * checkbox too.
 */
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
    // Under a mouse all of it darkens, and not only the picture's own ground.
    backgroundColor: COLORS.NEUTRAL0,
  },
  name: { flex: 1 },
  share: { minWidth: normalize(110), minHeight: normalize(40), marginVertical: SPACING.SPACING_6 },
})
