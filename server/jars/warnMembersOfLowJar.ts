/*
 * Turns one low jar into a push message and a chat notice for members of its profile. The
 * remaining amount is worked out once, before the members are visited; the callback given to
 * notifyMembers then words it for each reader, so the text can follow that reader's language.
 */
import type { Language } from '../../src/core/constants/languages.ts'
import { type Account, getLanguage } from '../accounts/account.ts'
import { toAmount } from '../base/money.ts'
import { describeEvent } from '../chat/describeEvent.ts'
import { notifyMembers } from '../chat/memberNotices.ts'
import { ASSISTANT_ID } from '../chat/records.ts'
import { sendPushMessage } from '../notices/sendPushMessage.ts'
import { getMainCurrency, type Profile } from '../profiles/profile.ts'
import type { Jar } from './jar.ts'
import { convertAndSumAmounts } from './jars.ts'

const TITLES: Record<Language, string> = { en: 'Low budget', vi: 'Ngân sách sắp cạn' }

/** Warns all members of a profile that a jar has fallen below its threshold. */
export function warnMembersOfLowJar(
  profile: Profile,
  jar: Jar,
  actor: Account,
  transactionId: string,
) {
  const currency = getMainCurrency(profile)
  // A jar can hold several currencies. They are reduced to one total here, so left and currency
  // have to be passed on together.
  const left = toAmount(convertAndSumAmounts(currency, jar.money))
  const news = { event: 'lowJar', jar: jar.type, left, currency } as const
  notifyMembers(profile, ASSISTANT_ID, (reader) => {
    const { text = '' } = describeEvent(news, reader)
    const data = { type: 'low-budget-warning' } as const
    sendPushMessage(reader, { title: TITLES[getLanguage(reader)], body: text, data })
    // The member who caused the warning gets the notice as already read. The push call above makes
    // no such distinction.
    return {
      isUserRead: reader._id === actor._id,
      news,
      payload: {
        payloadType: 'LOW_BUDGET_WARNING',
        texts: ['', JSON.stringify({ _id: transactionId })],
      },
    }
  })
}
