import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { Amount } from './Amount'
import { Card, type CardProps, caption } from './Card'
import { CARD_HEIGHT } from './cardHeight'
import { groupPart } from './groupPart'
import { IconFrame } from './IconFrame'
import { LastChange } from './LastChange'
import { Parties } from './Parties'

/** A transaction between members, as the signed-in one sees it. */
export const Group = memo(function Group({ isSorting = false, ...card }: CardProps) {
  const { t, dateFormatter } = useTranslate()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const { transaction } = card
  const part = groupPart(transaction, userId)
  const look = category(part.kind)
  const isDeleted = transaction.isDeleted === true
  const isOver = transaction.isNoLongerInvolvedUser === true
  const isDimmed = isDeleted || isOver
  const hasParties = part.others.length > 0
  const amount = { currency: transaction.currency, lineThrough: isDeleted }

  return (
    <Card
      {...card}
      height={CARD_HEIGHT.GROUP}
      mark={
        <View style={styles.mark}>
          <IconFrame name={look.icon} color={isDimmed ? COLORS.NEUTRAL40 : look.color} />
          {part.splitBetween !== undefined && <MemberCount count={part.splitBetween} />}
        </View>
      }
      amounts={
        <View style={styles.amounts}>
          <Amount
            {...amount}
            type="h5"
            value={part.amount}
            color={isDimmed ? COLORS.NEUTRAL40 : look.typeColor}
          />
          {part.secondAmount !== undefined && (
            <Amount
              {...amount}
              type="caption"
              value={part.secondAmount}
              color={part.kind === 'self-paid' && !isDimmed ? COLORS.WARNING50 : COLORS.NEUTRAL40}
            />
          )}
        </View>
      }
    >
      <View style={styles.parties}>
        {isOver && <Text {...caption}>{t('transactionHistory.noLongerInvolved')}</Text>}
        {!isOver && hasParties && (
          <Parties
            {...caption}
            style={styles.names}
            caption={t(part.caption)}
            members={part.others}
          />
        )}
        {isSorting && (
          <Text {...caption} style={styles.date}>
            {(hasParties ? '- ' : '') + dateFormatter(transaction.date, 'date')}
          </Text>
        )}
      </View>
      <LastChange transaction={transaction} isNameless={isOver} />
    </Card>
  )
})

/** Read aloud, it would be a part of the name: "4 pizza". */
const MemberCount = ({ count }: { count: number }) => (
  <View aria-hidden style={styles.count}>
    <Icon name="account" size={SPACING.SPACING_10} color={COLORS.NEUTRAL100} />
    <Text {...caption}>{count}</Text>
  </View>
)

const styles = StyleSheet.create({
  mark: { alignItems: 'center', gap: SPACING.SPACING_2 },
  amounts: { alignItems: 'flex-end' },
  count: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_2 },
  parties: { flexDirection: 'row', gap: SPACING.SPACING_4 },
  names: { flexShrink: 1 },
  date: { flexShrink: 0 },
})
