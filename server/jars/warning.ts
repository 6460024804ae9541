import type { JarType } from '../../src/core/constants/categories.ts'
import type { Language } from '../../src/core/constants/languages.ts'
import { category as en } from '../../src/core/translation/en/category.ts'
import { category as vi } from '../../src/core/translation/vi/category.ts'
import { type Account, languageOf } from '../accounts/account.ts'
import { toAmount } from '../base/money.ts'
import { tellMembers } from '../chat/memberNotices.ts'
import { ASSISTANT } from '../chat/records.ts'
import { push } from '../notices/pushes.ts'
import { mainCurrency, type Profile } from '../profiles/profile.ts'
import type { Jar } from './jar.ts'
import { amountIn } from './jars.ts'

/** The app's own names of the jars. */
const NAMES: Record<Language, typeof en> = { en, vi }
const NAME_KEYS: Record<JarType, keyof typeof en> = {
  necessities: 'necessities',
  play: 'play',
  education: 'education',
  'financial-freedom': 'financialFreedom',
  'long-term': 'longTerm',
  give: 'give',
}

const TEXTS: Record<Language, { title: string; body: (jar: string, left: string) => string }> = {
  en: { title: 'Low budget', body: (jar, left) => `The jar ${jar} is low: ${left} left.` },
  vi: { title: 'Ngân sách sắp cạn', body: (jar, left) => `Hũ ${jar} sắp cạn: còn ${left}.` },
}

/** Warns everybody in the profile, once for each time that the jar falls below its threshold. */
export function warnOfLowJar(profile: Profile, jar: Jar, actor: Account, transactionId: string) {
  const currency = mainCurrency(profile)
  const left = toAmount(amountIn(currency, jar.money))
  tellMembers(profile, ASSISTANT, (reader) => {
    const language = languageOf(reader)
    const amount = new Intl.NumberFormat(language).format(left)
    const { title, body } = TEXTS[language]
    const text = body(NAMES[language][NAME_KEYS[jar.type]], `${amount} ${currency}`)
    push(reader, { title, body: text, data: { type: 'low-budget-warning' } })
    return {
      isUserRead: reader._id === actor._id,
      payload: {
        payloadType: 'LOW_BUDGET_WARNING',
        texts: [text, JSON.stringify({ _id: transactionId })],
      },
    }
  })
}
