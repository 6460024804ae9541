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

interface CurrentToast {
  request: ToastShowParams
  endsAt: number
}

/**
 * Shows short messages, called toasts, at the top of the screen. Each modal also renders this component,
 * because the modal would cover the toasts of the app. Only the component that was mounted last is active.
 * When it unmounts, the previous one shows the remaining toast.
 */
export function ToastMessage() {
  const currentToast = useRef<CurrentToast>(null)

  useEffect(
    () => () => {
      const visibilityTime = (currentToast.current?.endsAt ?? 0) - Date.now()
      if (currentToast.current && visibilityTime > 0)
        Toast.show({ ...currentToast.current.request, visibilityTime })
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
        currentToast.current = { request, endsAt: Date.now() + visibilityTime }
      }}
      onHide={() => {
        currentToast.current = null
      }}
    />
  )
}
