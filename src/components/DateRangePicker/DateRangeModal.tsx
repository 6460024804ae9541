/*
 * Shows a list of periods in a modal window and, beside it, the calendar for a custom period. The
 * parent controls both through separate visibility flags and receives every choice through
 * callbacks, so nothing is selected or closed here. When the list is laid out, it scrolls just far
 * enough to reveal the selected period. Tablets get a centred panel of a set size, and phones a
 * sheet at the bottom.
 */
import { useRef } from 'react'
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Header } from '@/components/BottomSheetProvider/Header'
import { CalendarModal } from '@/components/CalendarModal/CalendarModal'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { OPTION_ROW_HEIGHT } from '@/components/OptionRow/OptionRow'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { COLORS } from '@/core/constants/colors'
import type { Period } from '@/core/constants/dateRanges'
import DeviceScale, { pxScale, SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { DateRangeModalItem } from './DateRangeModalItem'

interface DateRangeModalProps {
  isVisibleDateRange: boolean
  isVisibleCalendar: boolean
  /**
   * Compared with the `id` of each period, so a copy of a period object still counts as selected.
   */
  itemIdSelected: number
  timeLists: readonly Period[]
  onCloseDateRange: () => void
  /**
   * Passed to the calendar as its `close` callback, so it must hide the calendar when it is called
   * from there.
   */
  onVisibleCalendar: () => void
  onSelectItem: (item: Period) => void
  onSelectItemCustom: (startDate: string, endDate: string) => void
}

/** A list of periods, such as "This month". The last option opens a calendar for a custom period. */
export function DateRangeModal({
  isVisibleDateRange,
  isVisibleCalendar,
  itemIdSelected,
  timeLists,
  onCloseDateRange,
  onVisibleCalendar,
  onSelectItem,
  onSelectItemCustom,
}: DateRangeModalProps) {
  const { t } = useTranslate()
  const insets = useSafeAreaInsets()
  const list = useRef<ScrollViewInstance>(null)

  // Runs whenever the list gets a new size, because the offset depends on the visible height. For
  // example, with rows of 50, a height of 400 and the selected row at index 8, the offset is 10 *
  // 50 - 400 = 100, which puts the bottom of row 9 at the lower edge. If no period matches, the
  // index is -1 and the offset stays negative in a list taller than one row.
  const scrollToSelected = ({ nativeEvent }: LayoutChangeEvent) => {
    const row = timeLists.findIndex(({ id }) => id === itemIdSelected)
    // Also shows the row below the selected one. Otherwise, the selected row would look like the end of the list.
    const offset = (row + 2) * OPTION_ROW_HEIGHT - nativeEvent.layout.height
    // A negative offset or zero means that the rows already fit. The jump is not animated, so the
    // list appears in its final position.
    if (offset > 0) list.current?.scrollTo({ y: offset, animated: false })
  }

  // The calendar is a sibling of the list's window, not its child, so it can stay open after the
  // list is hidden.
  return (
    <>
      <ModalManager
        isVisible={isVisibleDateRange}
        label={t('dateRange.label')}
        onBackdropPress={onCloseDateRange}
        animationIn="slideInUp"
        animationOut="slideOutDown"
        style={styles.window}
      >
        <View style={styles.panel}>
          <Header
            isTransparent
            label={t('dateRange.label')}
            leftButton={DeviceScale.isTablet() ? 'arrow_left' : 'close'}
            onPressLeftButton={onCloseDateRange}
          />
          <ScrollView
            ref={list}
            onLayout={scrollToSelected}
            contentContainerStyle={{ paddingBottom: insets.bottom + SPACING.SPACING_8 }}
          >
            <RadioGroup isSelectedOnlyByPress label={t('dateRange.label')}>
              {timeLists.map((item) => (
                <DateRangeModalItem
                  key={item.id}
                  item={item}
                  itemIdSelected={itemIdSelected}
                  onPress={onSelectItem}
                />
              ))}
            </RadioGroup>
          </ScrollView>
        </View>
      </ModalManager>
      <CalendarModal
        isVisible={isVisibleCalendar}
        close={onVisibleCalendar}
        onSelectDateCustom={onSelectItemCustom}
      />
    </>
  )
}

/**
 * Chosen once, when the module loads. On phones the panel is as tall as its content, and the top
 * margin keeps it from covering the whole screen. `flexShrink` lets a long list shrink to the
 * space that is left and scroll inside it.
 */
const styles = DeviceScale.isTablet()
  ? StyleSheet.create({
      window: { alignItems: 'center' },
      panel: {
        flexShrink: 1,
        width: pxScale.wp(480),
        height: pxScale.hp(720),
        borderRadius: SPACING.SPACING_16,
        backgroundColor: COLORS.NEUTRAL0,
      },
    })
  : StyleSheet.create({
      window: { justifyContent: 'flex-end', margin: 0 },
      panel: {
        flexShrink: 1,
        marginTop: SPACING.SPACING_56 + SPACING.SPACING_12,
        borderTopLeftRadius: SPACING.SPACING_20,
        borderTopRightRadius: SPACING.SPACING_20,
        backgroundColor: COLORS.NEUTRAL0,
      },
    })
