import Toast from 'react-native-toast-message'

interface ToastRequest {
  type: 'success' | 'error' | 'info' | 'warning'
  /** The translated message. */
  text1: string
  /** In milliseconds. Defaults to 2,000. */
  visibilityTime?: number
}

export const showToast = (request: ToastRequest) => Toast.show(request)
