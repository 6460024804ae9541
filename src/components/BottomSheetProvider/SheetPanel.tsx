import type { ReactNode, Ref } from 'react'
import { Frequency, type FrequencyProps } from '@/components/SheetPanels/Frequency'
import { PinOptions, type PinOptionsProps } from '@/components/SheetPanels/PinOptions'
import { SelectMember, type SelectMemberProps } from '@/components/SheetPanels/SelectMember'
import { Sort, type SortProps } from '@/components/SheetPanels/Sort'
import { TimePicker, type TimePickerProps } from '@/components/SheetPanels/TimePicker'
import type { FeaturePanels, FilterHandle } from './featurePanels'
import type { SheetOptions, SheetType } from './sheetOptions'

interface SheetPanelProps {
  options: SheetOptions
  panels: FeaturePanels
  filterRef: Ref<FilterHandle>
  report: (result: unknown) => void
  hide: (result?: unknown) => void
}

interface PanelProps extends Omit<SheetPanelProps, 'options'> {
  label: string
  params: unknown
  /** For panels that use it as a press handler: the press itself is no result. */
  close: () => void
}

/** Each kind has its panel. What its opener passes as `params` is the panel's to know. */
const PANELS: Record<SheetType, (props: PanelProps) => ReactNode> = {
  filter: ({ panels, params, filterRef, report, close }) => (
    <panels.filter ref={filterRef} filterOptions={params} onChangeOptions={report} hide={close} />
  ),
  sort: ({ params, report, close }) => (
    <Sort sortOptions={params as SortProps['sortOptions']} onChangeOptions={report} hide={close} />
  ),
  pinOptions: ({ params }) => <PinOptions pinOptions={params as PinOptionsProps['pinOptions']} />,
  selectMember: ({ params, hide }) => (
    <SelectMember data={params as SelectMemberProps['data']} hide={hide} />
  ),
  'time-picker': ({ params, hide }) => (
    <TimePicker timeOptions={params as TimePickerProps['timeOptions']} onChange={hide} />
  ),
  frequency: ({ params, report }) => (
    <Frequency
      frequencyOptions={params as FrequencyProps['frequencyOptions']}
      onChangeOptions={report}
    />
  ),
  transactionStep: ({ panels, label, params, hide }) => (
    <panels.transactionStep label={label} transaction={params} hide={hide} />
  ),
  addExchangeRateCurrencies: ({ panels, label, params, close }) => (
    <panels.addExchangeRateCurrencies label={label} exchangeRateOptions={params} hide={close} />
  ),
}

export function SheetPanel({ options, ...props }: SheetPanelProps) {
  const { type, labelHeader, params } = options
  return PANELS[type]({ ...props, label: labelHeader, params, close: () => props.hide() })
}
