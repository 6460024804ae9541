import type { Language } from '../../src/core/constants/languages.ts'
import { fold } from '../base/text.ts'

interface Topic {
  /** Words of both languages, without accents. */
  words: RegExp
  answers: Record<Language, string>
}

const TOPICS: Topic[] = [
  {
    words: /\b(who are you|what are you|your name|ban la ai|ten (ban|gi))\b/,
    answers: {
      en: 'I am Tavi Ro, your money assistant. Tell me what you spent and I will write it down.',
      vi: 'Mình là Tavi Ro, trợ lý tài chính của bạn. Kể mình nghe bạn đã chi gì, mình sẽ ghi lại.',
    },
  },
  {
    words: /\b(thanks|thank you|thx|cam on|cam on ban)\b/,
    answers: { en: "You're welcome!", vi: 'Không có gì đâu bạn!' },
  },
  {
    words: /\b(bye|goodbye|good night|see you|tam biet|hen gap lai|chuc ngu ngon)\b/,
    answers: { en: 'Goodbye! Talk to you soon.', vi: 'Tạm biệt! Hẹn gặp lại bạn nhé.' },
  },
  {
    words: /\b(hi|hello|hey|good (morning|afternoon|evening)|chao|xin chao|alo)\b/,
    answers: { en: 'Hello! What did you spend today?', vi: 'Chào bạn! Hôm nay bạn đã chi gì?' },
  },
]

/** An answer to a few things that people say to be polite; to all else the app has its own. */
export const answerSmallTalk = (message: string, language: Language) =>
  TOPICS.find((topic) => topic.words.test(fold(message)))?.answers[language]
