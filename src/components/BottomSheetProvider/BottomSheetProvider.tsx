import { useImperativeHandle, useRef, useState } from 'react'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { BottomSheetProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { BottomSheet } from './BottomSheet'
import type { FeaturePanels } from './featurePanels'
import { SHEET_DEFAULTS, type SheetOptions } from './sheetOptions'
import { isWholePanel, sheetShape } from './sheetShape'

interface BottomSheetProviderProps {
  panels: FeaturePanels
}

/** The host of the app-wide bottom sheet, mounted once. */
export function BottomSheetProvider({ panels }: BottomSheetProviderProps) {
  const overlay = useOverlay(undefined, SHEET_DEFAULTS)
  const { isVisible, options } = overlay
  const [opening, setOpening] = useState(0)
  const lastReport = useRef<unknown>(undefined)

  const show = (given?: Partial<SheetOptions>) => {
    lastReport.current = undefined
    setOpening(opening + 1)
    overlay.show(given)
  }
  const dismiss = () => {
    lastReport.current = undefined
    overlay.hide()
  }
  const hide = (result?: unknown) => {
    const handedBack = result || lastReport.current
    dismiss()
    if (handedBack) options.onChangeOptions(handedBack)
  }

  useImperativeHandle(BottomSheetProviderRef, () => ({ show, hide, isVisible }))

  return (
    <ModalManager
      isVisible={isVisible}
      onBackdropPress={dismiss}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      backdropColor={sheetShape(options.type).backdropColor}
      avoidKeyboard={!isWholePanel(options.type)}
      style={{ margin: 0 }}
    >
      <BottomSheet
        // Every opening starts its panel anew.
        key={opening}
        options={options}
        panels={panels}
        report={(result) => {
          lastReport.current = result
        }}
        hide={hide}
        dismiss={dismiss}
      />
    </ModalManager>
  )
}
