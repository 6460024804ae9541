/*
 * Connects the GraphQL operations for ratings and notifications to the functions that store them.
 * The operations are split into two maps because ratings also accept guests, whose caller is
 * undefined, while the others read the caller's id without a check. Operations that only write
 * answer with a success flag, since a refusal ends the request earlier.
 */
import type { Account } from '../accounts/account.ts'
import type { Extensions } from '../base/extensions.ts'
import type { Input } from '../base/schemaTypes.ts'
import { deviceTokens } from './deviceTokens.ts'
import { getNotificationSettings, saveNotificationSettings } from './notificationSettings.ts'
import { findRatings, saveRating } from './ratings.ts'

export const ratingOperations = {
  addAppRating(
    args: Parameters<typeof saveRating>[1],
    caller: Account | undefined,
    extensions: Extensions,
  ) {
    saveRating(caller, args, extensions)
    return { isSuccess: true }
  },

  getAppRatings: ({ platform }: { platform?: string | null }, caller: Account | undefined) =>
    findRatings(caller, platform ?? ''),
}

export const noticeOperations = {
  notificationSettings: (_: object, caller: Account) => getNotificationSettings(caller),

  upsertNotificationSettings(
    args: { notificationSetting?: Input<'NotificationSettingInput'> | null },
    caller: Account,
    extensions: Extensions,
  ) {
    saveNotificationSettings(caller, args.notificationSetting, extensions)
    return { isSuccess: true }
  },

  saveDeviceToken(args: { token: string; platform?: string | null }, caller: Account) {
    const { token, platform } = args
    // The token is the record's id, so a sign-in with another account on the same device hands the
    // record over to that account.
    deviceTokens.put({ _id: token, accountId: caller._id, platform: platform ?? '' })
    return { _id: token, token }
  },

  /** Succeeds even if the token is unknown. Otherwise, the app could not sign out. */
  removeDeviceToken({ token }: { token: string }, caller: Account) {
    const deviceToken = deviceTokens.get(token)
    // A token that has since moved to another account stays, so a late sign-out does not silence
    // the new owner.
    if (deviceToken?.accountId === caller._id) deviceTokens.remove(deviceToken)
    return { isSuccess: true }
  },
}
