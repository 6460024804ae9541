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
    // A navigator that mounts together with this screen sets its initial state after this effect.
    // Params set before that would be lost.
    queueMicrotask(() => navigation.setParams({ title, leftIcon, rightIcon, isLeftTitle }))
  }, [navigation, title, leftIcon, rightIcon, isLeftTitle])
}
