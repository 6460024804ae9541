/*
 * Shows one history entry as a line that says who did what and when. Creations and deletions stay
 * plain, while other entries can be pressed to unfold the changed values underneath. The open
 * state lives in each row, so several rows can be open at once, and the details are mounted only
 * while their row is open.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionEditHistory } from '@/core/types/transaction'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { useMemberLookup } from '@/feature/shared/Members/useMemberLookup'
import { ChangedFields } from './ChangedFields'

interface ItemChangedProps {
  history: TransactionEditHistory
  categoryType: string
  currency: string
}

/** Describes each type of edit. The translated texts are joined with spaces. */
const ACTIONS: Partial<Record<string, TranslationKey[]>> = {
  new: ['transactionDetail.created'],
  info: ['changed', 'transactionCRUD.info'],
  category: ['changed', 'transactionCRUD.category'],
  tags: ['changed', 'transactionDetail.tags'],
  'jar-budgeting': ['changed', 'transactionDetail.jarBudgeting'],
  'transaction-type': ['changed', 'transactionDetail.transactionType'],
  delete: ['transactionDetail.deleted'],
  recipient: ['transactionDetail.changedRecipient'],
  'split-for': ['transactionDetail.changeMember'],
}

/** Row of the history. Pressing it shows the new and the old values. */
export function ItemChanged({ history, categoryType, currency }: ItemChangedProps) {
  const { t, dateFormatter } = useTranslate()
  const { isFormer } = useMemberLookup()
  // Only the name is taken from the result; the details below still receive the entry as it was
  // passed in.
  const { userProfileName } = useNamesakes().addEmailsToNamesakes(history)
  const [isExpand, setIsExpand] = useState(false)

  const { type, userId, createdAt } = history
  // Each key is translated and lowercased before joining, so 'info' gives two texts with a space
  // between them. A type that is not in the table gives an empty text instead of an error.
  const action = (ACTIONS[type] ?? []).map((key) => t(key).toLowerCase()).join(' ')
  // Excludes two types rather than listing the others, so an unknown type can be unfolded too.
  const hasChanges = type !== 'new' && type !== 'delete'

  const toggle = () => {
    // Has to come before the state update, because it is the layout caused by that update that
    // should be animated.
    animateNextLayout()
    setIsExpand(!isExpand)
  }

  // Built once and used by both the plain and the pressable form of the row, so they look the
  // same.
  const header = (
    <>
      <Icon name="history" size={normalize(20)} color={COLORS.INFO50} />
      <View style={styles.texts}>
        <Text type="body3">
          <Text type="h6">{userProfileName}</Text>
          {userId && isFormer(userId) && (
            <Text type="body3" color={COLORS.NEUTRAL50}>
              {' '}
              ({t('transactionDetail.deactivated')})
            </Text>
          )}{' '}
          {action}
        </Text>
        <Text type="caption" color={COLORS.NEUTRAL60}>
          {dateFormatter(createdAt, 'time-date')}
        </Text>
      </View>
    </>
  )
  // This return must stay below all hooks, since React needs them to run in the same order on
  // every render.
  if (!hasChanges) return <View style={styles.head}>{header}</View>

  return (
    <>
      <Touchable
        accessibilityState={{ expanded: isExpand }}
        debounceTime={0}
        onPress={toggle}
        style={styles.head}
      >
        {header}
        <Animated.View
          style={[rotation, { transform: [{ rotate: isExpand ? '180deg' : '0deg' }] }]}
        >
          <Icon name="chevron_down" size={normalize(20)} />
        </Animated.View>
      </Touchable>
      {isExpand && (
        <View style={styles.changes}>
          <ChangedFields history={history} categoryType={categoryType} currency={currency} />
        </View>
      )}
    </>
  )
}

/**
 * Makes Reanimated turn the chevron over 200 ms whenever `transform` changes between 0 and 180
 * degrees, without any shared value.
 */
const rotation = { transitionProperty: 'transform', transitionDuration: 200 } as const

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  texts: { flex: 1 },
  changes: {
    gap: SPACING.SPACING_12,
    marginTop: SPACING.SPACING_12,
    padding: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_8,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
