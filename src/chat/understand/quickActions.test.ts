import { TIME_LIST_IN_CHAT } from '@/core/constants/dateRanges'
import type { Language } from '@/core/constants/languages'
import { en } from '@/core/translation/en'
import type { TranslationKey } from '@/core/translation/keys'
import { lookUpText } from '@/core/translation/lookUpText'
import { vi } from '@/core/translation/vi'
import { MessageAnalyzer } from './MessageAnalyzer'
import { convertToPeriodKey } from './periodNames'
import {
  MESSAGE_SKIP_ACTION,
  SUGGEST_GROUP_QUICK_ACTIONS,
  SUGGEST_QUICK_ACTIONS,
} from './quickActions'
import { TransactionAnalyzer } from './TransactionAnalyzer'

const LANGUAGES: [Language, typeof en | typeof vi][] = [
  ['en', en],
  ['vi', vi],
]

const getIntent = (text: string, language: Language) =>
  MessageAnalyzer.getAction(text, language)[0]?.actions[0]

describe.each(LANGUAGES)('in "%s"', (language, dictionary) => {
  const getText = (key: TranslationKey) => lookUpText([dictionary], key).text

  // Buttons send their translated texts to the assistant.
  test.each<[TranslationKey, string]>([
    ['chat.help', 'HELP'],
    ['chat.addIncome', 'TUTORIAL_ADD_INCOME'],
    ['chat.addExpense', 'TUTORIAL_ADD_EXPENSE'],
    ['chat.sendMoney', 'SEND_MONEY'],
    ['chat.sentMoney', 'SEND_MONEY'],
    ['chat.editTransaction', 'UPDATE'],
    ['chat.deleteTransaction', 'DELETE'],
    ['chat.transactionReport', 'REPORT_TRANSACTIONS'],
    ['chat.transactionHistory', 'LIST'],
    ['chat.expenseHistory', 'LIST_EXPENSE'],
    ['chat.incomeHistory', 'LIST_INCOME'],
    ['chat.sentMoneyHistory', 'LIST_SEND_MONEY'],
    ['button.cancel', 'CANCEL'],
    ['messagesReply.changeCategory', 'CHANGE_CATEGORY'],
    ['messagesReply.addTags', 'ADD_TAGS'],
    ['messagesReply.changeTags', 'ADD_TAGS'],
    ['messagesReply.addNote', 'EDIT_NOTE'],
    ['messagesReply.changeNote', 'EDIT_NOTE'],
    ['messagesReply.changeJarBudgeting', 'CHANGE_JAR'],
    ['messagesReply.notTypeExpense', 'IS_EXPENSE'],
    ['messagesReply.notTypeIncome', 'IS_INCOME'],
  ])('finds in the text of %s the intent %s', (key, type) => {
    expect(getIntent(getText(key), language)).toEqual({ type, language })
  })

  test('recognizes the translated names of the periods', () => {
    for (const { label } of TIME_LIST_IN_CHAT) {
      expect(convertToPeriodKey(getText(label).toUpperCase())).toBe(label)
    }
  })

  test('ignores the texts of buttons whose cards do the work', () => {
    const editKeys = ['messagesReply.changeInfo', 'messagesReply.changeMember'] as const
    const answerKeys = ['button.accept', 'button.decline'] as const
    for (const key of [...editKeys, ...answerKeys])
      expect(MESSAGE_SKIP_ACTION).toContain(getText(key))
  })

  test('analyzes each example of the tutorials as a payment', () => {
    const examples = Object.entries(dictionary.messagesReply).flatMap(([key, text]) =>
      /^example.*(Expense|Income|SendMoney)/.test(key)
        ? text.split('\n').map((line) => line.replace('{{ currency }}', 'THB'))
        : [],
    )
    expect(examples.length).toBeGreaterThan(15)
    for (const example of examples) {
      expect([example, getIntent(example, language)?.type]).toEqual([
        example,
        expect.stringMatching(/^ADD_/),
      ])
      expect([example, TransactionAnalyzer.analyze(example)?.amount]).toEqual([
        example,
        expect.any(Number),
      ])
    }
  })
})

test('offers groups "Send money" in place of "Add income"', () => {
  const titles = SUGGEST_QUICK_ACTIONS.map(({ title }) => title)
  expect(SUGGEST_GROUP_QUICK_ACTIONS.map(({ title }) => title)).toEqual(
    titles.with(1, 'chat.sendMoney'),
  )
  expect(titles[1]).toBe('chat.addIncome')
})
