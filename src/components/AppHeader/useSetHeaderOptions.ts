import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import type { HeaderParams } from '@/core/navigation/routeParams'

/** Sets a screen's title and header icons as route params, where `AppHeader` reads them. */
export function useSetHeaderOptions({
  title = '',
  leftIcon = 'arrow_left',
  rightIcon,
  isLeftTitle,
}: Omit<HeaderParams, 'isChat'>) {
  const navigation = useNavigation()

  useEffect(() => {
    // Delays the update. If the navigator mounts together with this screen, it sets its initial state after
    // this effect and would discard the params.
    queueMicrotask(() => navigation.setParams({ title, leftIcon, rightIcon, isLeftTitle }))
  }, [navigation, title, leftIcon, rightIcon, isLeftTitle])
}
