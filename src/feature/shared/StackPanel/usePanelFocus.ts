import type { ComponentRef, RefObject } from 'react'
import type { View } from 'react-native'

/** On a phone's system a screen reader goes on to what has opened by itself. */
export function usePanelFocus(
  _panel: RefObject<ComponentRef<typeof View> | null>,
  _isOpen: boolean,
) {}
