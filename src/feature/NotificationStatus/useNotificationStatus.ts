import { useEffect, useEffectEvent } from 'react'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useNotificationSettings } from '@/data/notification/useNotificationSettings'

export function useNotificationStatus() {
  const { type } = useRouteParams<'TUTORIALS_STATUS' | 'UPDATE_STATUS'>()
  const { settings, isLoading, load, save } = useNotificationSettings()
  const settingKey = type === 'UPDATE' ? 'updateRemind' : 'tutorialRemind'

  // The server may not have stored any settings yet, so save the displayed defaults once.
  const isCurrent = settings !== undefined && !isLoading
  const saveUnchanged = useEffectEvent(() => save({}))
  useEffect(() => {
    if (isCurrent) saveUnchanged()
  }, [isCurrent])

  return {
    /** Undefined until the settings are loaded. */
    value: settings?.[settingKey],
    setValue: (isOn: boolean) => save({ [settingKey]: isOn }),
    isLoading,
    load,
  }
}
