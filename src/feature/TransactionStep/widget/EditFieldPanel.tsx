import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components/BottomSheetProvider/Header'
import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { COLORS } from '@/core/constants'
import type { LabelKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { EditedValue } from '@/core/types/editedField'

interface EditFieldPanelProps {
  label: string
  /** Closes the panel. If a new value is passed, the caller saves it. */
  hide: (value?: EditedValue) => void
  value: EditedValue | undefined
  /** Whether the value can be returned. */
  isReady: boolean
  /** Shown when the user presses "Done". */
  error?: LabelKey
  /** False while a keypad covers the button. */
  isFooterShown?: boolean
  children: ReactNode
}

/** Panel for editing a field, with a title and the "Done" button. */
export function EditFieldPanel({
  label,
  hide,
  value,
  isReady,
  error = '',
  isFooterShown = true,
  children,
}: EditFieldPanelProps) {
  const { t } = useTranslate()
  const [shownError, setShownError] = useState(error)
  const canPress = isReady || error !== ''

  return (
    <View style={styles.panel}>
      <Header label={label} leftButton="close" onPressLeftButton={() => hide()} />
      <View style={styles.field}>{children}</View>
      {isFooterShown && (
        <FooterButton
          labelRightButton={t('transactionCRUD.done')}
          typeRightButton={canPress ? 'default' : 'secondary'}
          errorText={shownError === error ? t(error) : ''}
          onPressRight={canPress ? () => (error ? setShownError(error) : hide(value)) : undefined}
          style={FOOTER_SHADOW}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  field: { flex: 1 },
})
