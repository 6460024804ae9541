/*
 * Picks the panel for the open sheet from a table keyed by type and translates the common props
 * into the names that each panel expects. Panels return a choice in two ways: they store it with
 * `storeResult` while the user edits, or they pass it to `hide` when they finish. The table is
 * checked per type, while `SheetPanel` itself handles the params as unknown.
 */
import type { ReactNode, Ref } from 'react'
import { Frequency } from '@/components/SheetPanels/Frequency'
import { PinOptions } from '@/components/SheetPanels/PinOptions'
import { SelectMember } from '@/components/SheetPanels/SelectMember'
import { Sort } from '@/components/SheetPanels/Sort'
import { TimePicker } from '@/components/SheetPanels/TimePicker'
import type { FeaturePanels, FilterHandle } from './featurePanels'
import type { SheetParams, SheetResult, SheetType } from './sheetDefinitions'
import type { OpenSheet } from './sheetOptions'

interface SheetPanelProps {
  options: OpenSheet
  panels: FeaturePanels
  filterRef: Ref<FilterHandle>
  storeResult: (result: unknown) => void
  hide: (result?: unknown) => void
}

interface PanelProps<Type extends SheetType> extends Pick<SheetPanelProps, 'panels' | 'filterRef'> {
  label: string
  params: SheetParams<Type>
  storeResult: (result: SheetResult<Type>) => void
  hide: (result?: SheetResult<Type>) => void
  /**
   * Closes the sheet without a result. Press handlers must use it instead of `hide`, which would return the
   * press event.
   */
  close: () => void
}

/**
 * The mapped type demands an entry for each `SheetType`, so a new sheet does not compile until it
 * has a panel here.
 */
const PANELS: { [Type in SheetType]: (props: PanelProps<Type>) => ReactNode } = {
  filter: ({ panels, params, filterRef, storeResult, close }) => (
    <panels.filter
      ref={filterRef}
      filterOptions={params}
      onChangeOptions={storeResult}
      hide={close}
    />
  ),
  sort: ({ params, storeResult, close }) => (
    <Sort sortOptions={params} onChangeOptions={storeResult} hide={close} />
  ),
  pinOptions: ({ params }) => <PinOptions pinOptions={params} />,
  // Gets the real `hide` and no `storeResult`. A member that is selected but not applied is
  // therefore unknown to the provider, and closing the sheet by the header returns nothing.
  selectMember: ({ params, hide }) => <SelectMember data={params} hide={hide} />,
  'time-picker': ({ params, hide }) => <TimePicker timeOptions={params} onChange={hide} />,
  // Has no way to close the sheet itself. The choice is stored on each change and delivered when
  // the header's right "close" button is pressed.
  frequency: ({ params, storeResult }) => (
    <Frequency frequencyOptions={params} onChangeOptions={storeResult} />
  ),
  // `hide` is passed on unwrapped, so that an empty string from the panel reaches the provider.
  transactionStep: ({ panels, label, params, hide }) => (
    <panels.transactionStep label={label} transaction={params} hide={hide} />
  ),
  addExchangeRateCurrencies: ({ panels, label, params, close }) => (
    <panels.addExchangeRateCurrencies label={label} exchangeRateOptions={params} hide={close} />
  ),
}

export function SheetPanel({ options, ...props }: SheetPanelProps) {
  const { type, labelHeader, params } = options
  // The cast is safe, because `SheetOptions` only allows params that match the type.
  const Panel = PANELS[type] as (props: object) => ReactNode
  // The entry is called as a plain function, so entries must not use hooks: those would belong to
  // `SheetPanel` and change with the type. `close` drops any argument, so the provider falls back
  // to the stored choice. When `Sort` has stored its options and then calls `close`, the opener
  // receives them.
  return Panel({ ...props, label: labelHeader, params, close: () => props.hide() })
}
