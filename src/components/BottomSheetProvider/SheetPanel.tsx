import type { Ref } from 'react'
import { Frequency, type FrequencyProps } from '@/components/SheetPanels/Frequency'
import { PinOptions, type PinOptionsProps } from '@/components/SheetPanels/PinOptions'
import { SelectMember, type SelectMemberProps } from '@/components/SheetPanels/SelectMember'
import { Sort, type SortProps } from '@/components/SheetPanels/Sort'
import { TimePicker, type TimePickerProps } from '@/components/SheetPanels/TimePicker'
import type { FeaturePanels, FilterHandle } from './featurePanels'
import type { SheetOptions } from './sheetOptions'

interface SheetPanelProps {
  options: SheetOptions
  panels: FeaturePanels
  filterRef: Ref<FilterHandle>
  report: (result: unknown) => void
  hide: (result?: unknown) => void
}

/** The panel of the kind that the opener named. What it passes as `params` is the panel's to know. */
export function SheetPanel({ options, panels, filterRef, report, hide }: SheetPanelProps) {
  const { type, labelHeader, params } = options
  // For panels that use it as a press handler: the press itself is no result.
  const close = () => hide()

  switch (type) {
    case 'sort':
      return (
        <Sort
          sortOptions={params as SortProps['sortOptions']}
          onChangeOptions={report}
          hide={close}
        />
      )
    case 'pinOptions':
      return <PinOptions pinOptions={params as PinOptionsProps['pinOptions']} />
    case 'selectMember':
      return <SelectMember data={params as SelectMemberProps['data']} hide={hide} />
    case 'time-picker':
      return <TimePicker timeOptions={params as TimePickerProps['timeOptions']} onChange={hide} />
    case 'frequency':
      return (
        <Frequency
          frequencyOptions={params as FrequencyProps['frequencyOptions']}
          onChangeOptions={report}
        />
      )
    case 'transactionStep':
      return <panels.transactionStep label={labelHeader} transaction={params} hide={hide} />
    case 'addExchangeRateCurrencies':
      return (
        <panels.addExchangeRateCurrencies
          label={labelHeader}
          exchangeRateOptions={params}
          hide={close}
        />
      )
    default:
      return (
        <panels.filter
          ref={filterRef}
          filterOptions={params}
          onChangeOptions={report}
          hide={close}
        />
      )
  }
}
