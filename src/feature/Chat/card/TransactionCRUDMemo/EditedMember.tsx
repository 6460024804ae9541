import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { SumBeside } from '@/components/Sum/SumBeside'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useMembers } from '@/feature/shared/Members/useMembers'
import type { ChangedShare } from './whatChanged'

interface EditedMemberProps {
  share: ChangedShare
  /** Of the bill after the change and before it. */
  newCurrency: string
  oldCurrency: string
}

/** One member's share of a bill. Who has stayed in it also has the former one. */
export function EditedMember({ share, newCurrency, oldCurrency }: EditedMemberProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { lookOf, isFormer } = useMembers()
  const { member, state, oldAmount } = share
  const { name, picture } = lookOf(member)
  const money = (value: number | null | undefined, currencyCode: string) =>
    `+${formatCurrencyIncludeUnitAndSymbol({ value: value ?? 0, currencyCode })}`

  return (
    <View style={styles.row}>
      <Avatar avatarUri={picture} width={PICTURE} height={PICTURE} defaultAvatarSize={PICTURE} />
      <SumBeside
        sum={
          <>
            <Text
              type="body3"
              bold
              primary={state === 'added'}
              danger={state === 'removed'}
              lineThrough={state === 'removed'}
            >
              {money(member.amount, state === 'removed' ? oldCurrency : newCurrency)}
            </Text>
            {state === 'unChanged' && (
              <Text type="caption" danger lineThrough>
                {money(oldAmount, oldCurrency)}
              </Text>
            )}
          </>
        }
      >
        <View style={styles.names}>
          <Text
            type="body3"
            numberOfLines={1}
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
      </SumBeside>
    </View>
  )
}

const PICTURE = SPACING.SPACING_20

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  names: { flexDirection: 'row', gap: SPACING.SPACING_4 },
  name: { flexShrink: 1 },
})
