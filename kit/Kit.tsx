/*
 * Draws one page with a link for each section, the sections themselves and a button that switches
 * the language. The query string only sets the starting point: after loading, the chosen section
 * lives in state and the language in the translation service. The links write the selection, and
 * the filter below them reads it. The hosts for modals and toasts are mounted once beside the
 * scroll view, for all sections together.
 */
import { useFonts } from 'expo-font'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Button } from '@/components/Button/Button'
import { Link } from '@/components/Link/Link'
import { Text } from '@/components/Text/Text'
import { ToastMessage } from '@/components/ToastMessage/ToastMessage'
import { FONT_FILES } from '@/core/assets/fontFiles'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import TranslateService from '@/core/translation/TranslateService'
import { useTranslate } from '@/core/translation/useTranslate'
import { ModalProvider } from '@/shell/sharedComponents'
import { sections } from './sections'

// For screenshots: "?section=Buttons&lang=vi" shows a single section in the given language.
const query = new URLSearchParams(location.search)
// Runs while the module loads, so the language is requested before the first render. Without
// `lang` it is English.
TranslateService.apply(query.get('lang') ?? 'en')

/** Shows every component of the interface kit in all its states. */
export function Kit() {
  const [hasFonts] = useFonts(FONT_FILES)
  // `i18n.language` decides both the label of the button and its effect: at 'vi' it reads
  // "English" and applies 'en', and at anything else it offers Vietnamese.
  const { i18n } = useTranslate()
  // Null stands for all sections. The "All" link has the name '', which `name || null` turns into
  // null on a press, and `selectedSection ?? ''` turns null back into '' to highlight that link.
  // With "?section=Buttons" the filter keeps one section, whose own title is left out because the
  // bar shows it already.
  const [selectedSection, setSelectedSection] = useState(query.get('section'))
  // Stays below the hooks, because React needs the same hook calls in every render, including
  // those before the fonts are loaded.
  if (!hasFonts) return null

  return (
    <GestureHandlerRootView style={styles.fill}>
      <KeyboardProvider>
        <SafeAreaProvider>
          <ScrollView style={styles.page} contentContainerStyle={styles.content}>
            <View style={styles.bar}>
              <Text type="h2">{selectedSection ?? 'Interface kit'}</Text>
              <Button
                secondary
                textType="h6"
                style={styles.language}
                label={i18n.language === 'vi' ? 'English' : 'Tiếng Việt'}
                onPress={() => TranslateService.apply(i18n.language === 'vi' ? 'en' : 'vi')}
              />
            </View>
            <View style={styles.names}>
              {['', ...sections.map(({ name }) => name)].map((name) => (
                <Link
                  key={name}
                  type="body3"
                  primary={name === (selectedSection ?? '')}
                  bold={name === (selectedSection ?? '')}
                  onPress={() => setSelectedSection(name || null)}
                >
                  {name || 'All'}
                </Link>
              ))}
            </View>
            {sections
              .filter(({ name }) => !selectedSection || name === selectedSection)
              .map(({ name, Section }) => (
                <View key={name} style={styles.section}>
                  {!selectedSection && <Text type="h3">{name}</Text>}
                  <Section />
                </View>
              ))}
          </ScrollView>
          <ModalProvider />
          <ToastMessage />
        </SafeAreaProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: COLORS.NEUTRAL0 },
  content: { gap: SPACING.SPACING_24, padding: SPACING.SPACING_16 },
  language: { paddingVertical: SPACING.SPACING_6 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.SPACING_12 },
  section: { gap: SPACING.SPACING_16, paddingBottom: SPACING.SPACING_24 },
})
