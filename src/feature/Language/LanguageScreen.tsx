/*
 * Shows a radio button for each supported language, and a button that applies the choice. A press
 * on a row only changes the selection in `useLanguage`; the language of the app stays the same
 * until `applyLanguage` runs. The hook also supplies the text of the button, which differs between
 * the first start and the settings.
 */
import { StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/ActionBar/ActionBar'
import { Button } from '@/components/Button/Button'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { LANGUAGE_DATA } from './languages'
import { useLanguage } from './useLanguage'
import { LanguageItem } from './widget/LanguageItem'

/** Lets the user select the app's language, on the first start and later in the settings. */
export function LanguageScreen() {
  const { t } = useTranslate()
  // `selectedItemLang` is undefined until the saved language has been read, so at first no row is
  // checked.
  const { selectedItemLang, setSelectedLangItem, applyLanguage, labelButton } = useLanguage()

  return (
    <View style={styles.screen}>
      <View style={styles.page}>
        <RadioGroup label={t('screenName.language')} style={styles.card}>
          {LANGUAGE_DATA.map((language, index) => (
            <LanguageItem
              key={language.value}
              label={language.label}
              isChecked={language.value === selectedItemLang?.value}
              isFirst={index === 0}
              onPress={() => setSelectedLangItem(language)}
            />
          ))}
        </RadioGroup>
      </View>
      <ActionBar>
        <Button label={labelButton} onPress={applyLanguage} />
      </ActionBar>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  page: { flex: 1, padding: SPACING.SPACING_16 },
  card: {
    ...COLUMN.PAGE,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
