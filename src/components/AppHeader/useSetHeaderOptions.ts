import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import type { HeaderParams } from '@/core/navigation/routeParams'

/** Puts a screen's title and icons where `AppHeader` reads them: into the route's params. */
export function useSetHeaderOptions({
  title = '',
  leftIcon = 'arrow_left',
  rightIcon,
  isLeftTitle,
}: Omit<HeaderParams, 'isChat'>) {
  const navigation = useNavigation()

  useEffect(() => {
    // A navigator that is drawn together with its screen sets its first state after this effect.
    queueMicrotask(() => navigation.setParams({ title, leftIcon, rightIcon, isLeftTitle }))
  }, [navigation, title, leftIcon, rightIcon, isLeftTitle])
}
