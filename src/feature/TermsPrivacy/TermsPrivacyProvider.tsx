/*
 * Shows a titled HTML page in a modal card. Callers open it through TermsPrivacyProviderRef with a
 * label and the HTML, which useOverlay returns as options. The backdrop and the button both close
 * it through the same hide function.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { HtmlView } from '@/components/HtmlView/HtmlView'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { TermsPrivacyProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { Text } from '@/components/Text/Text'
import { COLORS, COLUMN, DeviceScale, pxScale, SCALEHEIGHT, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { convertedHtml } from '@/core/utils/convertedHtml'

/**
 * Used while no page has been requested. The empty label also suppresses the heading, so no blank
 * title is rendered.
 */
const NO_PAGE = { label: '', html: '' }
const RESET_DELAY = 350

const isTablet = DeviceScale.isTablet()
/**
 * Shared by the card and the HTML page, so that the content is laid out for the width of the card.
 * On a phone, the page gets no explicit width.
 */
const TABLET_WIDTH = pxScale.wp(600)

/** Dialog that shows the terms of service or the privacy policy. */
export function TermsPrivacyProvider() {
  const { t } = useTranslate()
  const { isVisible, options, hide } = useOverlay(TermsPrivacyProviderRef, NO_PAGE, RESET_DELAY)

  return (
    <ModalManager
      isVisible={isVisible}
      label={options.label}
      onBackdropPress={hide}
      animationIn="zoomIn"
      animationOut="zoomOut"
    >
      <View style={styles.card}>
        {options.label !== '' && (
          <Text type="h4" centered accessibilityRole="header" aria-level={2} style={styles.title}>
            {options.label}
          </Text>
        )}
        <HtmlView
          title={options.label}
          html={convertedHtml(options.html, isTablet)}
          pageWidth={isTablet ? TABLET_WIDTH : undefined}
        />
        <Button type="secondary" label={t('menu.cancel')} onPress={hide} style={styles.cancel} />
      </View>
    </ModalManager>
  )
}

/**
 * The tablet width is spread after COLUMN.SHEET and therefore overrides any width from it. On a
 * phone the condition is false, and spreading false adds nothing.
 */
const styles = StyleSheet.create({
  card: {
    ...COLUMN.SHEET,
    ...(isTablet && { width: TABLET_WIDTH }),
    height: SCALEHEIGHT(isTablet ? 80 : 70),
    // Keeps the button in view if the phone has been rotated since the app started.
    maxHeight: '100%',
    paddingTop: SPACING.SPACING_20,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
  title: { marginBottom: SPACING.SPACING_8 },
  cancel: { margin: SPACING.SPACING_12 },
})
