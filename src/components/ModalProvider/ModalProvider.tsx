import { useEffect, useEffectEvent } from 'react'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { ModalProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import DeviceScale from '@/core/constants/deviceScale'
import { listenAppState } from '@/core/platform/appState'
import { Dialog } from './Dialog'
import { DIALOG_DEFAULTS } from './dialogOptions'

/** The host of the app-wide dialog, mounted once. */
export function ModalProvider() {
  const { isVisible, options, hide } = useOverlay(ModalProviderRef, DIALOG_DEFAULTS)
  const leaveForeground = useEffectEvent(hide)

  useEffect(() => {
    if (!DeviceScale.isiOS()) return
    return listenAppState((state) => {
      if (state !== 'active') leaveForeground()
    })
  }, [])

  return (
    <ModalManager
      isVisible={isVisible}
      onBackdropPress={options.isDisableBackdropPress ? undefined : hide}
    >
      <Dialog options={options} hide={hide} />
    </ModalManager>
  )
}
