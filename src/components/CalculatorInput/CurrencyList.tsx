/*
 * Shows the currencies of a profile as radio rows in a popover, with a settings link below them.
 * The parent owns both the visibility and the selection: a pressed row only reports its code
 * through `onSelectCurrency`, and the checked row changes when `selectedCurrency` does. The
 * settings link is the one action here that closes the popover by itself before it continues.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { IconImage } from '@/components/IconImage/IconImage'
import { OptionRow } from '@/components/OptionRow/OptionRow'
import { Popover, type PopoverProps } from '@/components/Popover/Popover'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'

interface CurrencyListProps extends Pick<PopoverProps, 'isVisible' | 'anchor'> {
  close: () => void
  /**
   * The codes serve as React keys, so they must be unique. With an empty list, only the settings
   * link remains.
   */
  currencyList: readonly AccountProfileCurrency[]
  /**
   * Compared exactly with each code. If the list does not contain it, no row is checked.
   */
  selectedCurrency: string
  /**
   * Must also close the popover if a selection should do so, because pressing a row does not call
   * `close`.
   */
  onSelectCurrency: (code: string) => void
}

/** A popover for selecting one of a profile's currencies, with a link to the currency settings. */
export function CurrencyList({
  isVisible,
  anchor,
  close,
  currencyList,
  selectedCurrency,
  onSelectCurrency,
}: CurrencyListProps) {
  const { t } = useTranslate()

  const openSettings = () => {
    // Navigating does not reset the parent's `isVisible`, so without this call the popover would
    // still be marked as open if that screen stays mounted.
    close()
    navigate(MAIN_BOTTOM_TAB_ROUTE.CURRENCY_SETTING)
  }

  return (
    <Popover
      isVisible={isVisible}
      label={t('transactionCRUD.currency')}
      anchor={anchor}
      width={normalize(200)}
      onClose={close}
    >
      <RadioGroup isSelectedOnlyByPress label={t('transactionCRUD.currency')} style={styles.list}>
        <ScrollView>
          {currencyList.map(({ code }) => (
            <OptionRow
              key={code}
              label={getCurrencyByCode(code).code}
              isChecked={code === selectedCurrency}
              onPress={() => onSelectCurrency(code)}
            >
              <IconImage source={getCurrencyByCode(code).flag} size={SPACING.SPACING_20} />
            </OptionRow>
          ))}
        </ScrollView>
      </RadioGroup>
      <Touchable
        accessibilityLabel={t('transactionCRUD.currencySettings')}
        onPress={openSettings}
        style={styles.settings}
      >
        <Text type="body2">{t('transactionCRUD.currencySettings')}</Text>
      </Touchable>
    </Popover>
  )
}

/**
 * The list may shrink and has a maximum height, so a long list scrolls inside it and the settings
 * link stays visible below.
 */
const styles = StyleSheet.create({
  list: { flexShrink: 1, maxHeight: SCALEWIDTH(67) },
  settings: {
    justifyContent: 'center',
    minHeight: normalize(44),
    paddingHorizontal: SPACING.SPACING_20,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL20,
    // The card cuts off an outer outline.
    outlineOffset: -2,
  },
})
