import type { Language } from '../../src/core/constants/languages.ts'
import { toSearchText } from '../base/text.ts'

interface Topic {
  /** Matches English and Vietnamese phrases, in lower case and without accents. */
  phrases: RegExp
  replies: Record<Language, string>
}

const TOPICS: Topic[] = [
  {
    phrases: /\b(who are you|what are you|your name|ban la ai|ten (ban|gi))\b/,
    replies: {
      en: 'I am Tavi Ro, your money assistant. Tell me what you spent and I will write it down.',
      vi: 'Mình là Tavi Ro, trợ lý tài chính của bạn. Kể mình nghe bạn đã chi gì, mình sẽ ghi lại.',
    },
  },
  {
    phrases: /\b(thanks|thank you|thx|cam on|cam on ban)\b/,
    replies: { en: "You're welcome!", vi: 'Không có gì đâu bạn!' },
  },
  {
    phrases: /\b(bye|goodbye|good night|see you|tam biet|hen gap lai|chuc ngu ngon)\b/,
    replies: { en: 'Goodbye! Talk to you soon.', vi: 'Tạm biệt! Hẹn gặp lại bạn nhé.' },
  },
  {
    phrases: /\b(hi|hello|hey|good (morning|afternoon|evening)|chao|xin chao|alo)\b/,
    replies: { en: 'Hello! What did you spend today?', vi: 'Chào bạn! Hôm nay bạn đã chi gì?' },
  },
]

/** Returns a reply to small talk, such as a greeting, or undefined for other messages. */
export const replyToSmallTalk = (message: string, language: Language) =>
  TOPICS.find((topic) => topic.phrases.test(toSearchText(message)))?.replies[language]
