/*
 * Shows the history toolbar and transaction cards for personal, family and group profiles. The
 * cards are variations of one sample: bill extends expense, and single props are overridden where
 * a card is drawn, so a change to expense reaches them all. The toolbar keeps its own search and
 * filter state and does not filter these cards.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionRow } from '@/core/types/transaction'
import { ToolBar, TransactionCard } from '@/shell/sharedComponents'
import { createSampleTransaction } from '@/test/samples'
import { SampleStoreProvider } from '../SampleStoreProvider'
import { Specimen } from '../Specimen'

/**
 * Kept at module level so that the navigator's component types stay the same between renders and
 * its state survives.
 */
const { Navigator, Screen } = createStackNavigator()

/**
 * Months count from zero, so 0 means January. The time is midnight in the device's time zone,
 * given in milliseconds.
 */
const DATE = new Date(2027, 0, 2).getTime()
/**
 * The sample's own fields come first, and transactionEdit then replaces any that it has. Creation
 * and last change share the same time.
 */
const expense: TransactionRow = {
  ...createSampleTransaction('noodles', { date: DATE }),
  transactionEdit: { type: 'new', userProfileName: 'Lan Anh', createdAt: DATE },
}
/**
 * The same object serves as payer and as a share of the split.
 */
const an = { memberId: 'an', userProfileName: 'An', amount: 30_000 }
const lanAnh = { memberId: 'lan', userProfileName: 'Lan Anh', amount: 15_000 }
/**
 * Inherits the date and transactionEdit from expense. The two shares add up to 30,000 + 15,000 =
 * 45,000; nothing here compares that sum with the sample's amount.
 */
const bill: TransactionRow = {
  ...expense,
  type: 'GROUP_EXPENSE',
  category: 'group-expense',
  paidBy: an,
  splitFor: [an, lanAnh],
}

/**
 * A component of its own because the stack navigator renders it as a screen. The state lives here,
 * so typing does not render the cards again.
 */
function HistoryToolBar() {
  const { t } = useTranslate()
  const [searchWords, setSearchWords] = useState('')
  // One flag feeds both the badge and the filter list, which keeps them consistent: true gives 1
  // and one entry, false gives 0 and an empty list. Removing the filter clears the flag, and
  // pressing the filter button sets it again.
  const [hasFilter, setHasFilter] = useState(true)

  return (
    <ToolBar
      isSearch
      isFilter
      isSort
      isShowLeftIcon={false}
      label={t('transactionHistory.history')}
      searchWords={searchWords}
      onChangeWords={setSearchWords}
      badgeFilter={hasFilter ? 1 : 0}
      filterOptions={hasFilter ? [{ type: 'date', label: t('dateRange.this-month') }] : []}
      onPressFilter={() => setHasFilter(true)}
      onPressRemoveFilter={() => setHasFilter(false)}
      pinStatus={{ hasPin: true, available: true, hasPinned: false }}
    />
  )
}

export default function Transactions() {
  // The deleted card and the second group card use spread copies, so expense and bill stay
  // unchanged for the others. The second group card changes only the payer and keeps the same
  // split.
  return (
    <SampleStoreProvider>
      <Specimen name="toolbar of the history, with a filter">
        <View style={styles.toolBar}>
          <NavigationContainer>
            <Navigator screenOptions={{ headerShown: false }}>
              <Screen name="TRANSACTION_HISTORY" component={HistoryToolBar} />
            </Navigator>
          </NavigationContainer>
        </View>
      </Specimen>
      <Specimen name="personal profile: expense, search match, deleted">
        <TransactionCard.Personal transaction={expense} />
        <TransactionCard.Personal transaction={expense} searchWords="pho" />
        <TransactionCard.Personal transaction={{ ...expense, isDeleted: true }} />
      </Specimen>
      <Specimen name="family profile, with the last change">
        <TransactionCard.Personal isShowHistoryEdit transaction={expense} />
      </Specimen>
      <Specimen name="group: paid by the user, paid by another member">
        <TransactionCard.Group transaction={bill} />
        <TransactionCard.Group transaction={{ ...bill, paidBy: lanAnh }} />
      </Specimen>
    </SampleStoreProvider>
  )
}

/**
 * The navigator fills its parent, so without a fixed height it would have no space of its own in
 * the page.
 */
const styles = StyleSheet.create({ toolBar: { height: 120 } })
