/*
 * Flattens the English and Vietnamese dictionaries into dotted keys and compares them. The first
 * test looks for keys that one language lacks, the second for different placeholders in texts that
 * both have. Both expect an exact list of exceptions, so a new gap fails, and so does a closed gap
 * that is still listed.
 */
import { en } from './en'
import type { Dictionary } from './lookUpText'
import { vi } from './vi'

/**
 * The path grows with each level: `title` in `chooseTime` in `modal` becomes
 * "modal.chooseTime.title". An empty group yields nothing.
 */
function listTexts(group: Dictionary, path = ''): [key: string, text: string][] {
  return Object.entries(group).flatMap(([name, entry]) =>
    typeof entry === 'string' ? [[path + name, entry]] : listTexts(entry, `${path}${name}.`),
  )
}

const english = new Map(listTexts(en))
const vietnamese = new Map(listTexts(vi))

test('both languages have the same keys, except for a few that only one of them uses', () => {
  const onlyIn = (texts: Map<string, string>, others: Map<string, string>) =>
    [...texts.keys()].filter((key) => !others.has(key)).sort()

  expect(onlyIn(english, vietnamese)).toEqual([
    'alert.err',
    'alert.userCancel',
    'chart.expense',
    'chart.income',
    'chart.unit',
  ])
  expect(onlyIn(vietnamese, english)).toEqual([
    'button.yes',
    'error.confirmPasswordNotMatch',
    'messagesReply.featureNotAvailable',
    'tab.more',
    'tab.report',
    'tab.spendinglimit',
    'tab.transaction',
  ])
})

test('both languages have the same placeholders, except for the English plural ending', () => {
  // Sorted because word order can differ between languages. Repeated names are kept, so their
  // number must match too.
  const placeholders = (text: string) =>
    [...text.matchAll(/{{\s*(\w+)\s*}}/g)].map(([, name]) => name).sort()
  const differing = [...english].flatMap(([key, text]) => {
    // A missing key is left to the first test.
    const translated = vietnamese.get(key)
    if (translated === undefined) return []
    const values = placeholders(text)
    const translatedValues = placeholders(translated)
    return values.join() === translatedValues.join() ? [] : [{ key, values, translatedValues }]
  })

  expect(differing).toEqual([
    {
      key: 'messagesReply.message',
      values: ['plural', 'threadMessageCount'],
      translatedValues: ['threadMessageCount'],
    },
    {
      key: 'messagesReply.newMessage',
      values: ['numberMessage', 'plural'],
      translatedValues: ['numberMessage'],
    },
  ])
})
