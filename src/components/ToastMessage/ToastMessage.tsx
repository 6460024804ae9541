import { useEffect, useRef } from 'react'
import Toast, { type ToastConfig, type ToastShowParams } from 'react-native-toast-message'
import { ToastBar } from './ToastBar'

const VISIBILITY_TIME = 2000

const config: ToastConfig = {
  success: (toast) => <ToastBar kind="success" {...toast} />,
  error: (toast) => <ToastBar kind="error" {...toast} />,
  info: (toast) => <ToastBar kind="info" {...toast} />,
  warning: (toast) => <ToastBar kind="warning" {...toast} />,
}

interface ShownToast {
  request: ToastShowParams
  endsAt: number
}

/**
 * A host of the toasts, which show in the host that was mounted last: a modal has one of its own,
 * so that they appear above it. A toast that a modal leaves behind goes on in the host beneath.
 */
export function ToastMessage() {
  const shown = useRef<ShownToast>(null)

  useEffect(
    () => () => {
      const visibilityTime = (shown.current?.endsAt ?? 0) - Date.now()
      if (shown.current && visibilityTime > 0)
        Toast.show({ ...shown.current.request, visibilityTime })
    },
    [],
  )

  return (
    <Toast
      config={config}
      position="top"
      topOffset={60}
      visibilityTime={VISIBILITY_TIME}
      onShow={(request) => {
        const { visibilityTime = VISIBILITY_TIME } = request
        shown.current = { request, endsAt: Date.now() + visibilityTime }
      }}
      onHide={() => {
        shown.current = null
      }}
    />
  )
}
