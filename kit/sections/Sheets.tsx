import { useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Toast from 'react-native-toast-message'
import { BottomSheetProvider } from '@/components/BottomSheetProvider/BottomSheetProvider'
import type {
  FeaturePanels,
  FilterPanelProps,
} from '@/components/BottomSheetProvider/featurePanels'
import { Header } from '@/components/BottomSheetProvider/Header'
import type { SheetType } from '@/components/BottomSheetProvider/sheetDefinitions'
import type { SheetOptions } from '@/components/BottomSheetProvider/sheetOptions'
import { Button } from '@/components/Button/Button'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { Text } from '@/components/Text/Text'
import { TIME_LIST, TIME_OBJECT } from '@/core/constants/dateRanges'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { DEFAULT_FILTERS } from '@/data/transaction/transactionView'
import { DateRangePicker, Switch } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

/** Simple substitutes for the panels that features provide in the app. */
const panels: FeaturePanels = {
  filter: SampleFilter,
  transactionStep: ({ label, hide }) => <SampleFullPanel label={label} hide={hide} />,
  addExchangeRateCurrencies: ({ label, hide }) => <SampleFullPanel label={label} hide={hide} />,
}

export default function Sheets() {
  const { t } = useTranslate()
  // Unknown, because each type of sheet may report a value of another shape. It is only turned
  // into JSON for display. Pass data to setResult, not a function: React would call a function as
  // a state updater.
  const [result, setResult] = useState<unknown>()
  const [isOn, setIsOn] = useState(true)

  // Works in two stages: open(options) runs on every render and only builds a handler, and the
  // sheet is shown when that handler is called. onChangeOptions comes after the spread, so it
  // replaces one given in options.
  const open = (options: SheetOptions) => () =>
    BottomSheetProviderService.show({ ...options, onChangeOptions: setResult })
  // Shared by the three pin actions, so whichever is pressed closes the sheet and shows the same
  // message. No pin is changed.
  const runAction = () => {
    BottomSheetProviderService.close()
    Toast.show({ type: 'success', text1: t('toast.pinnedPageUpdated') })
  }

  // The Record type demands an entry for every SheetType, so a new type fails the type check until
  // it is added here. The keys also serve as button labels, in the order written. The object is
  // rebuilt on each render, which keeps the translated labels current.
  const sheets: Record<SheetType, () => void> = {
    sort: open({ type: 'sort', labelHeader: t('sort.sort'), leftIconName: 'close' }),
    filter: open({
      type: 'filter',
      labelHeader: t('filter.filter'),
      leftIconName: 'close',
      rightIconName: 'restart',
      params: { ...DEFAULT_FILTERS, isReport: false },
    }),
    selectMember: open({
      type: 'selectMember',
      labelHeader: t('transactionCRUD.selectRecipient'),
      rightIconName: 'close',
      params: { members: MEMBERS, indexMemberSelected: 1 },
    }),
    pinOptions: open({
      type: 'pinOptions',
      labelHeader: t('pinPage.actions'),
      rightIconName: 'close',
      params: [
        { id: 1, icon: 'edit', label: t('modal.updateCurrentPin'), onPress: runAction },
        { id: 2, icon: 'add-pin', label: t('modal.createNewPin'), onPress: runAction },
        { id: 3, icon: 'unpin', label: t('modal.unPin'), onPress: runAction },
      ],
    }),
    frequency: open({
      type: 'frequency',
      labelHeader: t('notification.frequency'),
      rightIconName: 'close',
      params: { frequency: ['Mon', 'Fri'] },
    }),
    'time-picker': open({ type: 'time-picker' }),
    transactionStep: open({
      type: 'transactionStep',
      labelHeader: t('transactionCRUD.editTag'),
      params: { tagsAdded: [] },
    }),
    addExchangeRateCurrencies: open({
      type: 'addExchangeRateCurrencies',
      labelHeader: t('exchangeRate.addCurrency'),
      params: { selectedCurrencies: [], handleDoneSelectCurrencies: setResult },
    }),
  }

  // JSON.stringify gives undefined for undefined, so the dash appears until a sheet reports
  // something. A reported null would be printed as "null" and an empty list as "[]".
  return (
    <>
      <Specimen row name="types of the bottom sheet">
        {Object.entries(sheets).map(([name, show]) => (
          <Button key={name} secondary textType="h6" label={name} onPress={show} />
        ))}
      </Specimen>
      <Specimen name="last result">
        <Text type="body3">{JSON.stringify(result) ?? '–'}</Text>
      </Specimen>
      <Specimen name="switch">
        <Switch value={isOn} onChange={setIsOn}>
          <Text type="subhead">{t('sort.groupBy')}</Text>
        </Switch>
      </Specimen>
      <BottomSheetProvider panels={panels} />
    </>
  )
}

/**
 * The name doubles as the id: "Tom" becomes { userId: 'Tom', userProfileName: 'Tom' }. Names must
 * therefore differ for the ids to be unique.
 */
const MEMBERS = ['Lan Anh', 'Nguyễn Hoàng Phương Thảo Nguyên Minh Châu', 'Bảo', 'Tom'].map(
  (userProfileName) => ({ userId: userProfileName, userProfileName }),
)

/**
 * A function declaration is hoisted, which lets the panels constant at the top refer to it. An
 * arrow function in a const here would fail when the module loads.
 */
function SampleFilter({ ref, filterOptions, onChangeOptions, hide }: FilterPanelProps) {
  const { t } = useTranslate()
  // The picker's range is local and starts at "all-the-time" whatever filterOptions contains.
  const [range, setRange] = useState(TIME_OBJECT['all-the-time'])
  // Gives the owner of the ref an onReset method. It puts the displayed range back but does not
  // call onChangeOptions, so the last result stays as it was.
  useImperativeHandle(ref, () => ({ onReset: () => setRange(TIME_OBJECT['all-the-time']) }))

  return (
    <View style={styles.panel}>
      <DateRangePicker
        label={t('filter.dateRange')}
        currentRange={range}
        timeLists={TIME_LIST}
        onChangeRange={(next) => {
          // Two updates are needed: this one moves the picker, the next one reports the choice.
          // The spread keeps the other filter options and replaces only dateRange.
          setRange(next)
          onChangeOptions({ ...filterOptions, dateRange: next })
        }}
      />
      <Button label={t('filter.apply')} onPress={hide} />
    </View>
  )
}

function SampleFullPanel({ label, hide }: { label: string; hide: () => void }) {
  const { t } = useTranslate()
  // The empty middle view takes the space left over, which pushes the button to the bottom. The
  // arrow functions around hide keep the press event from being passed to it.
  return (
    <View style={styles.whole}>
      <Header label={label} leftButton="close" onPressLeftButton={() => hide()} />
      <View style={styles.whole} />
      <View style={styles.panel}>
        <Button label={t('transactionCRUD.done')} onPress={() => hide()} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { gap: SPACING.SPACING_16, padding: SPACING.SPACING_20 },
  whole: { flex: 1 },
})
