/*
 * Shows a checkbox for every day of the week and one above them that sets or clears them all. The
 * selection lives here; frequencyOptions only provides its first value. An effect passes each new
 * selection to the parent, so there is no confirm step.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView } from 'react-native'
import { OptionRow } from '@/components/OptionRow/OptionRow'
import { DAY_OF_WEEK, type WeekDay } from '@/core/constants/weekDays'
import { useTranslate } from '@/core/translation/useTranslate'
import { lowerCase } from '@/core/utils/text'
import { panelStyles } from './panelStyles'

export interface FrequencyProps {
  frequencyOptions?: { frequency?: readonly WeekDay[] }
  onChangeOptions: (days: readonly WeekDay[]) => void
}

const EVERY_DAY = DAY_OF_WEEK.map(({ key }) => key)

/** Lets the user select the weekdays on which a reminder appears. */
export function Frequency({ frequencyOptions, onChangeOptions }: FrequencyProps) {
  const { t } = useTranslate()
  const [days, setDays] = useState(frequencyOptions?.frequency ?? [])
  // Comparing lengths is enough as long as no day occurs twice, which toggle ensures by removing a
  // day that is already present.
  const isEveryDay = days.length === EVERY_DAY.length

  // Always calls the latest onChangeOptions without making it a dependency, so a new callback from
  // the parent doesn't trigger another report. The effect also runs on mount and reports the
  // initial selection.
  const reportChange = useEffectEvent(onChangeOptions)
  useEffect(() => reportChange(days), [days])

  // A newly checked day goes to the end, so the array is in the order of the taps, not of the
  // week.
  const toggle = (day: WeekDay) =>
    setDays(days.includes(day) ? days.filter((other) => other !== day) : [...days, day])

  return (
    <ScrollView style={panelStyles.list}>
      <OptionRow
        accessibilityRole="checkbox"
        label={t('dayOfWeek.everyDay')}
        isChecked={isEveryDay}
        onPress={() => setDays(isEveryDay ? [] : EVERY_DAY)}
      />
      {EVERY_DAY.map((day) => (
        <OptionRow
          key={day}
          accessibilityRole="checkbox"
          label={t(`dayOfWeek.${lowerCase(day)}`)}
          isChecked={days.includes(day)}
          onPress={() => toggle(day)}
        />
      ))}
    </ScrollView>
  )
}
