import { useEffect, useEffectEvent } from 'react'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useNotificationSettings } from '@/data/notification/useNotificationSettings'

export function useNotificationStatus() {
  const { type } = useRouteParams<'TUTORIALS_STATUS' | 'UPDATE_STATUS'>()
  const { settings, isLoading, load, save } = useNotificationSettings()
  const notice = type === 'UPDATE' ? 'updateRemind' : 'tutorialRemind'

  // Who has seen the switch has chosen: from then on the server holds that for them.
  const isCurrent = settings !== undefined && !isLoading
  const saveUnchanged = useEffectEvent(() => save({}))
  useEffect(() => {
    if (isCurrent) saveUnchanged()
  }, [isCurrent])

  return {
    /** Missing until there are settings. */
    value: settings?.[notice],
    setValue: (isOn: boolean) => save({ [notice]: isOn }),
    isLoading,
    load,
  }
}
