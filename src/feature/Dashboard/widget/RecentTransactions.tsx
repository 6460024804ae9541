/*
 * Shows the latest transactions in a column whose header stays in place while one of three bodies
 * is drawn below it: skeletons, a message or the scrolling rows. A hook delivers the rows and
 * their flags, and the type of the selected profile chooses the card for the rows. Pressing a row
 * or the header's link leads to the transaction history.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { EmptyListMessage } from '@/components/SectionList/EmptyListMessage'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SCALEHEIGHT, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { retryFailedQueries } from '@/data/dashboard/retryFailedQueries'
import { useRecentTransactions } from '@/feature/Dashboard/useRecentTransactions'
import { TransactionCard } from '@/feature/shared/TransactionCard/TransactionCard'

/**
 * Needs nothing from the component, so it lives outside and stays the same function on each
 * render. It passes the id of the pressed transaction along, while the header's link opens the
 * same tab without one.
 */
const showInHistory = (id: string) => navigate(BOTTOM_TAB.TRANSACTION_HISTORY, { id })

/** Column with the latest transactions, shown on tablets only. */
export function RecentTransactions() {
  const { t } = useTranslate()
  const { isPaidRole } = useRole()
  // Undefined if no profile is selected. The rows then use the personal card with
  // `isShowHistoryEdit` off, because only a family turns it on.
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  // `hasFailed` counts only when there are no rows to show. Rows that are present are drawn even
  // after a failure, without a message.
  const { recentTransactions, loading, hasFailed } = useRecentTransactions()
  // Makes the three bodies exclude each other. While loading this is false even if the list
  // already has entries, so skeletons never appear together with rows. Once loading ends, an empty
  // list leads to the retry message or the empty text.
  const hasRows = !loading && recentTransactions.length > 0

  // The header's link needs both rows and a paid role, so it also disappears during a reload.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text type="h5" accessibilityRole="header" aria-level={2}>
          {t('dashboard.recentTransactions')}
        </Text>
        {hasRows && isPaidRole && (
          <Touchable
            hitSlop={SPACING.SPACING_10}
            onPress={() => navigate(BOTTOM_TAB.TRANSACTION_HISTORY)}
          >
            <Text type="h5" color={COLORS.PRIMARY80}>
              {t('dashboard.viewAll')}
            </Text>
          </Touchable>
        )}
      </View>
      {loading && (
        <View style={styles.body}>
          {Array.from({ length: 7 }, (_, index) => index).map((index) => (
            <Skeleton.TransactionItem key={index} />
          ))}
        </View>
      )}
      {!loading && !hasRows && (
        <View style={[styles.body, styles.empty]}>
          {hasFailed ? <LoadFailure onRetry={retryFailedQueries} /> : <EmptyListMessage />}
        </View>
      )}
      {hasRows && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.body}>
            {recentTransactions.map((transaction, index) => {
              // Props that both kinds of card share. Rows 1, 3, 5 and so on get the darker
              // background; for the others `style` is `false`, which React Native treats as no
              // style.
              const row = {
                transaction,
                style: index % 2 === 1 && styles.odd,
                onPress: showInHistory,
              }
              // `key` is passed by itself and not inside `row`, because React warns about a key in
              // spread props.
              return profileType === 'GROUP' ? (
                <TransactionCard.Group key={transaction._id} {...row} />
              ) : (
                <TransactionCard.Personal
                  key={transaction._id}
                  {...row}
                  isShowHistoryEdit={profileType === 'FAMILY'}
                />
              )
            })}
          </View>
        </ScrollView>
      )}
    </View>
  )
}

/**
 * `flex: 1` limits the column's height, so that the list scrolls instead of growing. `card` clips
 * the header at the rounded top corners, and `body` needs its own `overflow` to clip the last
 * row's background at the bottom ones.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: SPACING.SPACING_16,
    borderTopRightRadius: SPACING.SPACING_16,
  },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: SPACING.SPACING_16,
    borderBottomWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  body: {
    overflow: 'hidden',
    borderBottomLeftRadius: SPACING.SPACING_16,
    borderBottomRightRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
  // Keeps the last row above the tab bar, which overlays the screen.
  content: { paddingBottom: normalize(100) },
  // Must be darker than the screen's background. Otherwise every second row looks like a gap.
  odd: { backgroundColor: COLORS.NEUTRAL20 },
  empty: { height: SCALEHEIGHT(50) },
})
