/*
 * Generates sample data and draws it as bar charts for a week, a month, five weeks and twelve
 * months, plus one without data. Bars and row labels are created apart from each other, so their
 * counts have to be kept equal by hand.
 */
import { useState } from 'react'
import { BarChart } from '@/shell/sharedComponents'
import { SampleStoreProvider } from '../SampleStoreProvider'
import { Specimen } from '../Specimen'

/**
 * A sine instead of random numbers gives the same bars on every render. The results lie between 0
 * and 5: index 0 gives about 4.21 and index 1 about 2.14.
 */
const createAmounts = (count: number) =>
  Array.from({ length: count }, (_, index) => Math.abs(Math.sin(index * 1.7 + 1)) * 5)

/**
 * Months count from 0, so 2 is March, and a count of 31 covers exactly 1 to 31 March 2026.
 */
const createDays = (count: number) =>
  Array.from({ length: count }, (_, index) => new Date(2026, 2, 1 + index))
/**
 * Month numbers above 11 roll over into the next year: 6 is July 2025 and 17 is June 2026.
 */
const months = Array.from({ length: 12 }, (_, index) => new Date(2025, 6 + index, 1))

const createBars = (count: number, isTwoYear = false) =>
  createAmounts(count).map((amount, index) => ({ label: String(index + 1), amount, isTwoYear }))

const columnLabel = ['0.4', '0.8', '1.2', '1.6', '2']

export default function Charts() {
  const [presses, setPresses] = useState(0)
  const common = { columnLabel, onPress: () => setPresses(presses + 1) }

  return (
    <SampleStoreProvider>
      <Specimen row name={`days of a week and of a month: pressed ${presses} times`}>
        <BarChart type="EXPENSE" {...common} graphicData={createBars(7)} rowLabel={createDays(7)} />
        <BarChart
          type="INCOME"
          {...common}
          graphicData={createBars(31)}
          rowLabel={createDays(31)}
        />
      </Specimen>
      <Specimen row name="weeks, and months of two years">
        <BarChart
          type="EXPENSE"
          {...common}
          graphicData={createBars(5)}
          rowLabel={[9, 10, 11, 12, 13]}
        />
        <BarChart type="INCOME" {...common} graphicData={createBars(12, true)} rowLabel={months} />
      </Specimen>
      <Specimen row name="no data">
        <BarChart type="INCOME" {...common} />
      </Specimen>
    </SampleStoreProvider>
  )
}
