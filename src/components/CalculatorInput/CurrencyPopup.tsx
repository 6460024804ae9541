/*
 * Shows the currency of an amount on a button and lets the user replace it from a list. The button
 * decides which code to show and passes the same code to `CurrencyList` as the selected one, so
 * the two agree. A choice travels back through `select`, which informs the parent and closes the
 * list. Only the visibility is stored here; the new currency appears when the parent passes it in
 * `currencyCode`.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { IconImage } from '@/components/IconImage/IconImage'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { CURRENCIES } from '@/core/constants/currencies'
import { SPACING } from '@/core/constants/deviceScale'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { useTranslate } from '@/core/translation/useTranslate'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { CurrencyList } from './CurrencyList'

interface CurrencyPopupProps {
  currencyCode?: string
  onSelected: (code: string) => void
}

/** A button with the currency of an amount. Pressing it opens a list of the profile's currencies. */
export function CurrencyPopup({ currencyCode, onSelected }: CurrencyPopupProps) {
  const { t } = useTranslate()
  // Without a selected profile the list is empty, and the button can still show a known
  // `currencyCode`.
  const currencies = useAppSelector(getSelectedAccountProfile)?.currencies ?? []
  const [isVisible, setIsVisible] = useState(false)
  // Refers to the outer view, to which the popover is anchored. `collapsable={false}` keeps
  // Android from removing that view, which would leave nothing to measure.
  const button = useRef<ComponentRef<typeof View>>(null)

  // Looks up the code in all currencies, because the profile may no longer use the currency of an old amount.
  const isKnown = CURRENCIES.some(({ code }) => code === currencyCode)
  // If the profile has VND and USD, a known code such as EUR is shown, but no row in the list is
  // checked. A missing or unknown code shows VND, the first one. This fallback is for display only
  // and does not call `onSelected`.
  const shownCode = (isKnown ? currencyCode : currencies[0]?.code) ?? ''
  const { code, flag } = getCurrencyByCode(shownCode)

  const close = () => setIsVisible(false)
  // Also runs when the user presses the currency that is already selected, so `onSelected` can
  // receive an unchanged code.
  const select = (chosen: string) => {
    onSelected(chosen)
    close()
  }

  return (
    <View ref={button} collapsable={false} style={styles.place}>
      <Touchable
        accessibilityLabel={`${t('transactionCRUD.currency')}: ${code}`}
        accessibilityState={{ expanded: isVisible }}
        onPress={() => setIsVisible(true)}
        style={styles.button}
      >
        <IconImage source={flag} size={SPACING.SPACING_20} />
        <Text type="h6">{code}</Text>
        <Icon name="chevron_down" size={SPACING.SPACING_18} color={COLORS.NEUTRAL50} />
      </Touchable>
      <CurrencyList
        isVisible={isVisible}
        close={close}
        anchor={button}
        currencyList={currencies}
        selectedCurrency={shownCode}
        onSelectCurrency={select}
      />
    </View>
  )
}

/**
 * The outer view stretches to the height of its row and the button grows to fill it, so the full
 * height can be pressed.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'stretch' },
  button: {
    flexGrow: 1,
    minHeight: SPACING.SPACING_40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_6,
    paddingHorizontal: SPACING.SPACING_12,
  },
})
