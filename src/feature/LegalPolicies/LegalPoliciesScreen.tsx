/*
 * Lets the user switch between two legal texts and shows the selected one. `useLegalPolicies`
 * keeps the index and loads the page, while the title is taken from `titles` with the same index,
 * so their order has to match `STATIC_PAGES`.
 */
import { StyleSheet, View } from 'react-native'
import { HtmlView } from '@/components/HtmlView/HtmlView'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { SegmentedControl } from '@/components/SegmentedControl/SegmentedControl'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { STACK_PROVIDER_WIDTH } from '@/components/StackHeader/panelSize'
import { COLORS, COLUMN, DeviceScale, normalize, SCALEWIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { useLegalPolicies } from './useLegalPolicies'

/** Shows the terms of service and the privacy policy. */
export function LegalPoliciesScreen() {
  const { t } = useTranslate()
  const { unitControlIndex, setUnitControlIndex, html, loading, refetch } = useLegalPolicies()

  const titles = [t('menu.termsAndService'), t('menu.privacyAndPolicy')]

  // Exactly one of the text, the skeleton and the failure is shown. A text that is already loaded
  // stays visible while it is fetched again, because `loading` matters only without `html`.
  return (
    <View style={styles.screen}>
      <SegmentedControl
        segments={titles.map((textValue) => ({ textValue }))}
        currentIndex={unitControlIndex}
        onChange={setUnitControlIndex}
        widthOfItemTab={TAB_WIDTH}
      />
      <View style={styles.page}>
        {html !== undefined && <HtmlView title={titles[unitControlIndex] ?? ''} html={html} />}
        {html === undefined && loading && <Skeleton.SimpleList />}
        {html === undefined && !loading && <LoadFailure onRetry={refetch} />}
      </View>
    </View>
  )
}

/**
 * Calculated once, when the module is loaded. On a tablet, a panel 450 wide would give tabs of
 * 200.
 */
const TAB_WIDTH = DeviceScale.isTablet() ? normalize(STACK_PROVIDER_WIDTH) / 2.25 : SCALEWIDTH(45)

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: SPACING.SPACING_16, backgroundColor: COLORS.NEUTRAL10 },
  page: { ...COLUMN.PAGE, flex: 1 },
})
