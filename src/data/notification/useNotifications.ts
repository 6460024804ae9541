/*
 * Gives components one object with the permission request, the push token, the press listener and
 * the functions of the reminder module. A press goes from the platform's subscription to
 * openNotification, which picks the screen by the type in the notification's data. Asking for
 * permission and fetching the token log their failures instead of throwing them.
 */
import DeviceScale from '@/core/constants/deviceScale'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import {
  requestExactAlarmsAtStart,
  requestNotificationPermission,
  subscribeToNotificationPress,
} from '@/core/platform/notifications'
import { getPushToken } from '@/core/platform/pushMessages'
import { LoggerService } from '@/core/utils/logger'
import {
  batteryOptimizationEnabled,
  cancelAllNotification,
  createTriggerNotification,
} from './reminder'

/** Opens the screen to which a pressed notification refers. A pressed reminder only opens the app. */
function openNotification({ type, featureId, featureName }: Record<string, unknown>) {
  if (type === 'tutorial') {
    // The values arrive as unknown, so they are turned into text for the route: an id of 12
    // becomes '12'.
    navigate(MAIN_BOTTOM_TAB_ROUTE.TUTORIAL_DETAIL, {
      featureId: String(featureId),
      featureName: String(featureName),
    })
  } else if (type === 'low-budget-warning') {
    navigate(MAIN_BOTTOM_TAB_ROUTE.JARS_BUDGETING_MANAGEMENT)
  }
}

async function getFCMToken() {
  try {
    return await getPushToken()
  } catch (error) {
    LoggerService({ funcName: 'useNotifications.getFCMToken', text: error })
    // Callers have to expect null, which means that no token could be fetched.
    return null
  }
}

/** Asks for the permission that reminders need: notifications on iOS, and exact alarms on Android. */
async function askForNotifications() {
  try {
    if (DeviceScale.isiOS()) await requestNotificationPermission()
    if (DeviceScale.isAndroid()) await requestExactAlarmsAtStart()
  } catch (error) {
    LoggerService({ funcName: 'useNotifications.askForNotifications', text: error })
  }
}

/**
 * Built once for the module, so the hook returns the same functions on each render and effects
 * that depend on them do not run again.
 */
const notifications = {
  askForNotifications,
  batteryOptimizationEnabled,
  cancelAllNotification,
  createTriggerNotification,
  getFCMToken,
  listenNotifeeInForeground: () => subscribeToNotificationPress(openNotification),
}

export const useNotifications = () => notifications
