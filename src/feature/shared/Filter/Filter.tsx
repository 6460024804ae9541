/*
 * Keeps a draft of the filter options, which every section reads and changes through one merge
 * function. An effect passes the draft to onChangeOptions after the first render and after each
 * change, so the parent has the current options by the time the button calls hide. A reset from
 * outside arrives through the ref and takes the same path. Both the profile type and isReport
 * decide which sections appear.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { FilterPanelProps } from '@/components/BottomSheetProvider/featurePanels'
import { Button } from '@/components/Button/Button'
import { DateRangePicker } from '@/components/DateRangePicker/DateRangePicker'
import { panelStyles } from '@/components/SheetPanels/panelStyles'
import { COLORS, SCALEHEIGHT, SPACING, TIME_LIST, TIME_OBJECT } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import type { FilterOptions } from '@/core/types/filterOptions'
import { DEFAULT_FILTERS } from '@/data/transaction/transactionView'
import { CategoryFilterOptions } from './CategoryFilterOptions'
import { MemberFilterOptions } from './MemberFilterOptions'
import { SwitchRow } from './SwitchRow'
import { TagFilterOptions } from './TagFilterOptions'

/**
 * The filter sheet of a list or report. Changes take effect when the user presses the button at the
 * bottom.
 */
export function Filter({
  filterOptions: { isReport, ...applied },
  onChangeOptions,
  hide,
  ref,
}: FilterPanelProps) {
  const { t } = useTranslate()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  // Only the first render reads the applied options; later changes to the prop do not touch the
  // draft. isReport is split off beforehand, so it is not part of what gets reported.
  const [options, setOptions] = useState<FilterOptions>(applied)
  // Merges into the previous state rather than the rendered one, so that two changes before the
  // next render do not overwrite each other.
  const change = (changes: Partial<FilterOptions>) =>
    setOptions((previous) => ({ ...previous, ...changes }))

  // Calls the latest onChangeOptions without making it a dependency. Otherwise a parent that
  // passes a new function on each render would trigger the effect again even though the options
  // are the same.
  const reportOptions = useEffectEvent(onChangeOptions)
  useEffect(() => reportOptions(options), [options])

  useImperativeHandle(ref, () => ({
    // Replaces the whole draft instead of merging, so no earlier choice survives. A report falls
    // back to this year, other lists to all time.
    onReset: () =>
      setOptions({
        ...DEFAULT_FILTERS,
        dateRange: TIME_OBJECT[isReport ? 'this-year' : 'all-the-time'],
      }),
  }))

  // Groups get member filters where other profiles get categories. Reports have no switches, and
  // the one for no longer involved also needs a group. The footer is outside the scroll view, so
  // the button stays in view while the sections scroll.
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={[panelStyles.list, styles.list]}
        contentContainerStyle={styles.sections}
      >
        <DateRangePicker
          label={t('filter.dateRange')}
          currentRange={options.dateRange}
          timeLists={TIME_LIST}
          onChangeRange={(dateRange) => change({ dateRange })}
        />
        {isGroup ? (
          <MemberFilterOptions options={options} onChange={change} />
        ) : (
          <CategoryFilterOptions options={options} onChange={change} />
        )}
        <TagFilterOptions options={options} onChange={change} isGroup={isGroup} />
        {!isReport && (
          <SwitchRow
            label={t('filter.showDeletedTransactions')}
            value={options.showDeletedTransactions}
            onChange={(showDeletedTransactions) => change({ showDeletedTransactions })}
          />
        )}
        {!isReport && isGroup && (
          <SwitchRow
            label={t('filter.showNoLongerInvolved')}
            value={options.showNoLongerInvolved}
            onChange={(showNoLongerInvolved) => change({ showNoLongerInvolved })}
          />
        )}
      </ScrollView>
      <View style={[panelStyles.footer, styles.footer]}>
        <Button label={t('filter.apply')} onPress={hide} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  /** Limits the height, so that the content behind the sheet stays visible. */
  list: { maxHeight: SCALEHEIGHT(72) },
  sections: { gap: SPACING.SPACING_24, padding: SPACING.SPACING_20 },
  footer: { paddingTop: SPACING.SPACING_12, borderTopWidth: 1, borderTopColor: COLORS.NEUTRAL20 },
})
