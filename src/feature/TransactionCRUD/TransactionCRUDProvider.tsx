/*
 * Hosts the transaction form in a modal that other code opens through TransactionCRUDProviderRef.
 * The form's state lives in FormDialog, between the overlay's state above and the modal's content
 * below, so it lasts for one opening and survives a temporary hiding.
 */
import { StyleSheet, View } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { useDelayedUnmount } from '@/components/ModalManager/useDelayedUnmount'
import { TransactionCRUDProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { COLORS, normalize } from '@/core/constants'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { useIsScreenCovered } from '@/core/navigation/useIsScreenCovered'
import { useBackPress } from '@/core/platform/useBackPress'
import { TransactionFormSteps } from '@/feature/TransactionCRUD/widget/TransactionFormSteps'
import { type TransactionForm, useTransactionCRUD } from './useTransactionCRUD'
import { Header } from './widget/Header'

const NO_PARAMS: TransactionFormParams = {}

/** Dialog that edits a transaction on a tablet. */
export function TransactionCRUDProvider() {
  const { isVisible, options, opening, hide } = useOverlay(TransactionCRUDProviderRef, NO_PARAMS)
  // Stays true for a while after closing, so that the dialog can animate out. The form's state is
  // discarded when it unmounts.
  const isMounted = useDelayedUnmount(isVisible)

  // A new value of opening remounts the dialog, so each opening starts with a fresh form, even
  // with the same params.
  return isMounted ? (
    <FormDialog key={opening} isVisible={isVisible} params={options} onClose={hide} />
  ) : null
}

interface FormDialogProps {
  isVisible: boolean
  params: TransactionFormParams
  onClose: () => void
}

/** Keeps the form's state while the currency settings cover the dialog. */
function FormDialog({ isVisible, params, onClose }: FormDialogProps) {
  const form = useTransactionCRUD(params)
  // Covering only hides the modal. FormDialog stays mounted, and the form reappears as it was.
  const isCovered = useIsScreenCovered(onClose)

  return (
    <ModalManager isVisible={isVisible && !isCovered} label={form.label} onBackdropPress={onClose}>
      <DialogContent form={form} />
    </ModalManager>
  )
}

function DialogContent({ form }: { form: TransactionForm }) {
  // Active only after the first step. On step 0 the back press is not redirected to the form.
  useBackPress(form.currentStep > 0, form.onPrevStep)

  return (
    <View style={styles.dialog}>
      <Header label={form.label} />
      <TransactionFormSteps form={form} />
    </View>
  )
}

/**
 * In a window lower than the scaled height of 600, the dialog shrinks to fit. Clipping the
 * overflow keeps the content inside the rounded corners.
 */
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
