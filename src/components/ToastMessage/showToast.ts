import Toast from 'react-native-toast-message'

interface ToastRequest {
  type: 'success' | 'error' | 'info' | 'warning'
  /** Translated already. */
  text1: string
  /** Milliseconds, 2,000 when absent. */
  visibilityTime?: number
}

export const showToast = (request: ToastRequest) => Toast.show(request)
