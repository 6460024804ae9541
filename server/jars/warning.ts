/*
 * Warns the members of a profile about one jar, by push and in the chat. A single news object
 * carries the facts; the callback given to tellMembers turns it into a sentence for the push and
 * also returns it, unworded, with the chat notice.
 */
import type { Language } from '../../src/core/constants/languages.ts'
import { type Account, languageOf } from '../accounts/account.ts'
import { toAmount } from '../base/money.ts'
import { tellMembers } from '../chat/memberNotices.ts'
import { ASSISTANT } from '../chat/records.ts'
import { tell } from '../chat/sentences.ts'
import { push } from '../notices/pushes.ts'
import { mainCurrency, type Profile } from '../profiles/profile.ts'
import type { Jar } from './jar.ts'
import { amountIn } from './jars.ts'

const TITLES: Record<Language, string> = { en: 'Low budget', vi: 'Ngân sách sắp cạn' }

/** Warns all members of a profile that a jar has fallen below its threshold. */
export function warnOfLowJar(profile: Profile, jar: Jar, actor: Account, transactionId: string) {
  const currency = mainCurrency(profile)
  // The jar's money is keyed by currency, so it is first brought to one total in the currency that
  // the news names.
  const left = toAmount(amountIn(currency, jar.money))
  const news = { event: 'lowJar', jar: jar.type, left, currency } as const
  tellMembers(profile, ASSISTANT, (reader) => {
    const { text = '' } = tell(news, reader)
    const data = { type: 'low-budget-warning' } as const
    // The title and the body are both chosen per reader, which is why the push happens inside the
    // callback.
    push(reader, { title: TITLES[languageOf(reader)], body: text, data })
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
