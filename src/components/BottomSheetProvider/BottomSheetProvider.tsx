/*
 * Connects the shared ref to the one sheet on screen and decides what its opener gets back. `show`
 * opens it, the panel may store a choice while it is open, and closing goes through `hide`, which
 * delivers a result, or `dismiss`, which drops it. `storedResult` links these steps and is emptied
 * on each opening and closing, so a choice cannot leak into the next sheet.
 */
import { useImperativeHandle, useRef } from 'react'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { BottomSheetProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { useTranslate } from '@/core/translation/useTranslate'
import { BottomSheet } from './BottomSheet'
import type { FeaturePanels } from './featurePanels'
import { SHEET_DEFAULTS, type SheetOptions } from './sheetOptions'
import { getSheetStyles, isFullHeightPanel } from './sheetStyles'

interface BottomSheetProviderProps {
  panels: FeaturePanels
}

/** Renders the bottom sheet that all screens share. The app must mount it exactly once. */
export function BottomSheetProvider({ panels }: BottomSheetProviderProps) {
  const { t } = useTranslate()
  const overlay = useOverlay(undefined, SHEET_DEFAULTS)
  const { isVisible, options, opening } = overlay
  // A ref, because a new choice needs no render here and `hide` must read the latest value.
  const storedResult = useRef<unknown>(undefined)

  const show = (newOptions: SheetOptions) => {
    storedResult.current = undefined
    overlay.show(newOptions)
  }
  const dismiss = () => {
    storedResult.current = undefined
    overlay.hide()
  }
  const hide = (result?: unknown) => {
    // An empty string clears a transaction's note. In any other panel, it means that the user chose nothing.
    const isNoteCleared = options.type === 'transactionStep' && result === ''
    // After a panel stored `['Fri', 'Mon']`, `hide()` delivers that list, while `hide(x)` with a
    // truthy `x` delivers `x` instead.
    const finalResult = isNoteCleared ? result : result || storedResult.current
    // Runs after `finalResult` is read, because it empties the ref. It also runs before the
    // callback: if the callback opens another sheet, a later `overlay.hide` would close that one.
    dismiss()
    if (finalResult || isNoteCleared) options.onChangeOptions(finalResult as never)
  }

  // Without a dependency list, the handle is renewed on each render, so `hide` sees the options of
  // the current sheet.
  useImperativeHandle(BottomSheetProviderRef, () => ({ show, hide }))

  return (
    <ModalManager
      isVisible={isVisible}
      // Only the time picker has no header.
      label={options.labelHeader || t('modal.chooseTime.title')}
      contentKey={opening}
      onBackdropPress={dismiss}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      backdropColor={getSheetStyles(options.type).backdropColor}
      avoidKeyboard={!isFullHeightPanel(options.type)}
      style={{ margin: 0 }}
    >
      <BottomSheet
        options={options}
        panels={panels}
        storeResult={(result) => {
          storedResult.current = result
        }}
        hide={hide}
        dismiss={dismiss}
      />
    </ModalManager>
  )
}
