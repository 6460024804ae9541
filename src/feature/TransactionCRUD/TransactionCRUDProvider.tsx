import { StyleSheet, View } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { TransactionCRUDProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { useBackPress } from '@/core/platform/useBackPress'
import { useTranslate } from '@/core/translation/useTranslate'
import { formTitle } from './formSteps'
import { useTransactionCRUD } from './useTransactionCRUD'
import { FormPages } from './widget/FormPages'
import { Header } from './widget/Header'

const NO_PARAMS: TransactionFormParams = {}

/** On a tablet a transaction is changed in a dialog over the screen that shows it. */
export function TransactionCRUDProvider() {
  const { t } = useTranslate()
  const { isVisible, options, opening, hide } = useOverlay(TransactionCRUDProviderRef, NO_PARAMS)

  return (
    <ModalManager
      isVisible={isVisible}
      label={t(formTitle(options))}
      contentKey={opening}
      onBackdropPress={hide}
    >
      <View style={styles.dialog}>
        <DialogForm params={options} />
      </View>
    </ModalManager>
  )
}

function DialogForm({ params }: { params: TransactionFormParams }) {
  const form = useTransactionCRUD(params)
  useBackPress(form.currentStep > 0, form.onPrevStep)

  return (
    <>
      <Header label={form.label} />
      <FormPages form={form} />
    </>
  )
}

const styles = StyleSheet.create({
  dialog: {
    alignSelf: 'center',
    overflow: 'hidden',
    width: normalize(536),
    height: normalize(600),
    maxHeight: '100%',
    borderRadius: normalize(16),
    backgroundColor: COLORS.NEUTRAL0,
  },
})
