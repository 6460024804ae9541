/*
 * Edits one sort setting made of three codes: what to sort by, in which order, and how to group.
 * Every change goes through the local state, and an effect then reports the whole setting to the
 * parent. The sections depend on each other: the choice in the first decides which orders the
 * second offers and whether the third appears at all. The Apply button only closes the panel,
 * since the parent already has the latest setting.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Switch } from '@/components/Switch/Switch'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import {
  PIN_PAGES_GROUP_BY_TYPE,
  PIN_PAGES_ORDER_BY_TYPE,
  PIN_PAGES_SORT_TYPE,
} from '@/core/constants/sortCodes'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionSort } from '@/core/types/transaction'
import { panelStyles } from './panelStyles'
import { SortChoices } from './SortChoices'

export interface SortProps {
  /**
   * Read once, on mount, to fill the initial state. Missing fields get defaults.
   */
  sortOptions?: Partial<TransactionSort>
  onChangeOptions: (sort: TransactionSort) => void
  hide: () => void
}

/**
 * These three lines take the entries by position, so reordering the constant lists would silently
 * swap their meanings here.
 */
const [BY_DATE, BY_AMOUNT] = PIN_PAGES_SORT_TYPE
const [NEWEST_FIRST, OLDEST_FIRST, HIGHEST_FIRST, LOWEST_FIRST] = PIN_PAGES_ORDER_BY_TYPE
const [DAY, WEEK, MONTH] = PIN_PAGES_GROUP_BY_TYPE

/** The settings that apply when the user switches between sorting by date and by amount. */
const DATE_SORT = { sortBy: BY_DATE.value, orderBy: NEWEST_FIRST.value, groupBy: DAY.value }
/**
 * The orders by date and by amount are separate codes, so a switch must replace orderBy too.
 * Otherwise the order section would show no selected option.
 */
const AMOUNT_SORT = { sortBy: BY_AMOUNT.value, orderBy: HIGHEST_FIRST.value, groupBy: null }

/** Lets the user choose how to sort transactions. When sorted by amount, they can also be grouped. */
export function Sort({ sortOptions, onChangeOptions, hide }: SortProps) {
  const { t } = useTranslate()
  const [sort, setSort] = useState<TransactionSort>({
    sortBy: sortOptions?.sortBy ?? BY_DATE.value,
    orderBy: sortOptions?.orderBy ?? NEWEST_FIRST.value,
    groupBy: sortOptions?.groupBy ?? null,
  })
  const isByAmount = sort.sortBy === BY_AMOUNT.value
  // DAY counts as not grouped, because the switch offers only WEEK and MONTH. Turning the switch
  // on starts with WEEK, and turning it off stores null.
  const isGrouped = sort.groupBy !== null && sort.groupBy !== DAY.value

  // Keeps the effect dependent on sort alone while still calling the newest onChangeOptions. The
  // first run, on mount, reports the initial setting with its defaults filled in.
  const reportChange = useEffectEvent(onChangeOptions)
  useEffect(() => reportChange(sort), [sort])

  // Used for changes that can add or remove rows, such as the grouping section. A change of order
  // or of the grouping period keeps the same rows and calls setSort directly.
  const setAnimated = (next: TransactionSort) => {
    // Must come before the state update, since it prepares the animation for the layout that this
    // update causes.
    animateNextLayout()
    setSort(next)
  }

  return (
    <>
      <ScrollView style={panelStyles.list} contentContainerStyle={styles.sections}>
        <View>
          <Text type="subhead">{t('sort.sortBy')}</Text>
          <SortChoices
            label={t('sort.sortBy')}
            choices={PIN_PAGES_SORT_TYPE}
            selected={sort.sortBy}
            onSelect={(code) => setAnimated(code === BY_AMOUNT.value ? AMOUNT_SORT : DATE_SORT)}
          />
        </View>
        <View style={styles.divided}>
          <Text type="subhead">{t('sort.orderBy')}</Text>
          <SortChoices
            label={t('sort.orderBy')}
            choices={isByAmount ? [HIGHEST_FIRST, LOWEST_FIRST] : [NEWEST_FIRST, OLDEST_FIRST]}
            selected={sort.orderBy}
            onSelect={(orderBy) => setSort({ ...sort, orderBy })}
          />
        </View>
        {isByAmount && (
          <View style={styles.divided}>
            <Switch
              value={isGrouped}
              onChange={(isOn) => setAnimated({ ...sort, groupBy: isOn ? WEEK.value : null })}
            >
              <Text type="subhead">{t('sort.groupBy')}</Text>
            </Switch>
            {isGrouped && (
              <SortChoices
                label={t('sort.groupBy')}
                choices={[WEEK, MONTH]}
                selected={sort.groupBy}
                onSelect={(groupBy) => setSort({ ...sort, groupBy })}
              />
            )}
          </View>
        )}
      </ScrollView>
      <View style={panelStyles.footer}>
        <Button label={t('filter.apply')} onPress={hide} />
      </View>
    </>
  )
}

/**
 * The lists inside have no side padding of their own here, so the content container provides it
 * for all sections. A divided section draws its line above itself, which is why the first one goes
 * without.
 */
const styles = StyleSheet.create({
  sections: { paddingHorizontal: SPACING.SPACING_20, paddingTop: SPACING.SPACING_16 },
  divided: {
    marginTop: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_16,
    borderTopWidth: 1,
    borderTopColor: COLORS.NEUTRAL20,
  },
})
