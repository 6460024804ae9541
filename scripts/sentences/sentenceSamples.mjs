// What a message asks for, and what a payment is for.
import './appModules.mjs'
import { vary } from './messages.mjs'

const { markAmounts } = await import('../../src/core/reading/analyzeAmount.ts')
const { featuresOfSentence } = await import('../../src/core/reading/sentenceFeatures.ts')

/** By the names of the intents. */
export const SENTENCE_KINDS = [
  'ADD_EXPENSE',
  'ADD_INCOME',
  'LIST',
  'REPORT_TRANSACTIONS',
  'UPDATE',
  'DELETE',
  'HELP',
  'CANCEL',
  'MISC',
]
const OTHER_NAMES = { REPORT: 'REPORT_TRANSACTIONS', OTHER: 'MISC', SMALL_TALK: 'MISC' }

const samplesOf = (text, kind) =>
  vary(text).map((varied) => ({
    kind,
    features: featuresOfSentence(markAmounts(varied)),
    isVaried: varied !== text,
  }))

export const sentenceSamples = (rows) =>
  rows.flatMap(({ text, kind }) => samplesOf(text, OTHER_NAMES[kind] ?? kind))

export const CATEGORIES = [
  'necessities',
  'play',
  'education',
  'financial-freedom',
  'long-term',
  'give',
  'active-income',
  'passive-income',
]

export const categorySamples = (rows) =>
  rows.filter(({ category }) => category).flatMap(({ text, category }) => samplesOf(text, category))
