import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components/BottomSheetProvider/Header'
import { FooterButton } from '@/components/FooterButton/FooterButton'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { COLORS } from '@/core/constants'
import type { LabelKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { EditedValue } from '@/core/types/editedField'

interface PanelProps {
  label: string
  /** Closes the sheet, and with a value hands that to the opener. */
  hide: (value?: EditedValue) => void
  value: EditedValue | undefined
  /** The value can be handed back: it is a new one, and a right one. */
  isReady: boolean
  /** What is wrong with it, for who wants to be done. */
  error?: LabelKey
  /** A keypad may take the place of the button. */
  isFooterShown?: boolean
  children: ReactNode
}

/** One field under its title, with the button that hands back what has become of it. */
export function Panel({
  label,
  hide,
  value,
  isReady,
  error = '',
  isFooterShown = true,
  children,
}: PanelProps) {
  const { t } = useTranslate()
  const [toldError, setToldError] = useState(error)
  const canPress = isReady || error !== ''

  return (
    <View style={styles.panel}>
      <Header label={label} leftButton="close" onPressLeftButton={() => hide()} />
      <View style={styles.field}>{children}</View>
      {isFooterShown && (
        <FooterButton
          labelRightButton={t('transactionCRUD.done')}
          typeRightButton={canPress ? 'default' : 'secondary'}
          errorText={toldError === error ? t(error) : ''}
          onPressRight={canPress ? () => (error ? setToldError(error) : hide(value)) : undefined}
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
