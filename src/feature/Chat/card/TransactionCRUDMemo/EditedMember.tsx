/*
 * Draws one row of an edited bill: picture, name and share. The `state` of the share decides the
 * colours, what is crossed out, and whether a second amount appears. Amounts are formatted in the
 * currency of the bill they belong to, because an edit can change it.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useMemberLookup } from '@/feature/shared/Members/useMemberLookup'
import type { ChangedShare } from './transactionChange'

interface EditedMemberProps {
  share: ChangedShare
  /**
   * Used for members who are added or stay in the bill.
   */
  newCurrency: string
  /**
   * Used for a removed member's share, and for the earlier share of a member who stays.
   */
  oldCurrency: string
}

/**
 * Shows a member's share of a bill. If the member already had a share, the old one is crossed out
 * below it.
 */
export function EditedMember({ share, newCurrency, oldCurrency }: EditedMemberProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // A former member keeps the row, with a note after the name.
  const { getMemberInfo, isFormer } = useMemberLookup()
  // Despite its name, `unChanged` does not mean an equal amount: it is the state in which
  // `oldAmount` is shown below the new share.
  const { member, state, oldAmount } = share
  const { name, picture } = getMemberInfo(member)
  // A missing share counts as 0, so the row still shows an amount, with the plus sign in front.
  const formatShare = (value: number | null | undefined, currencyCode: string) =>
    `+${formatCurrencyIncludeUnitAndSymbol({ value: value ?? 0, currencyCode })}`

  return (
    <View style={styles.row}>
      <Avatar
        avatarUri={picture}
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
        defaultAvatarSize={PICTURE_SIZE}
      />
      <LabelWithAmount
        amount={
          <>
            <Text
              type="body3"
              bold
              primary={state === 'added'}
              danger={state === 'removed'}
              lineThrough={state === 'removed'}
            >
              {formatShare(member.amount, state === 'removed' ? oldCurrency : newCurrency)}
            </Text>
            {state === 'unChanged' && (
              <Text type="caption" danger lineThrough>
                {formatShare(oldAmount, oldCurrency)}
              </Text>
            )}
          </>
        }
      >
        <View style={styles.names}>
          <Text
            type="body3"
            numberOfLines={3}
            primary={state === 'added'}
            lineThrough={state === 'removed'}
            style={styles.name}
          >
            {name}
          </Text>
          {isFormer(member.memberId) && (
            <Text type="body3" color={COLORS.NEUTRAL50}>
              ({t('profileSharing.deactivated')})
            </Text>
          )}
        </View>
      </LabelWithAmount>
    </View>
  )
}

/**
 * Can stand below the component, because it is read only when the component renders.
 */
const PICTURE_SIZE = SPACING.SPACING_20

/**
 * `flexShrink` lets a long name wrap, up to its three lines, instead of pushing the note beside it
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  names: { flexDirection: 'row', gap: SPACING.SPACING_4 },
  name: { flexShrink: 1 },
})
