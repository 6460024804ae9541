import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import type { Input } from '../base/schemaTypes.ts'
import { deviceTokens } from './deviceTokens.ts'
import { rate, ratingsOf } from './ratings.ts'
import { saveSettings, settingsOf } from './settings.ts'

export const ratingOperations = {
  addAppRating(
    args: Parameters<typeof rate>[1],
    caller: Account | undefined,
    extensions: Extensions,
  ) {
    rate(caller, args, extensions)
    return { isSuccess: true }
  },

  getAppRatings: ({ platform }: { platform?: string | null }, caller: Account | undefined) =>
    ratingsOf(caller, platform ?? ''),
}

export const noticeOperations = {
  notificationSettings: (_: object, caller: Account) => settingsOf(caller),

  upsertNotificationSettings(
    args: { notificationSetting?: Input<'NotificationSettingInput'> | null },
    caller: Account,
    extensions: Extensions,
  ) {
    saveSettings(caller, args.notificationSetting, extensions)
    return { isSuccess: true }
  },

  saveDeviceToken(args: { token: string; platform?: string | null }, caller: Account) {
    const { token, platform } = args
    deviceTokens.put({ _id: token, accountId: caller._id, platform: platform ?? '' })
    return { _id: token, token }
  },

  /** Also succeeds for an unknown token. Otherwise the app could not sign out. */
  removeDeviceToken({ token }: { token: string }, caller: Account) {
    const deviceToken = deviceTokens.get(token)
    if (deviceToken?.accountId === caller._id) deviceTokens.remove(deviceToken)
    return { isSuccess: true }
  },
}
