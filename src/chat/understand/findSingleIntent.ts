import { isModelLoaded } from '@/core/analysis/loadModel'
import type { IntentType } from './intents'
import { MessageAnalyzer } from './MessageAnalyzer'

/** Returns the intent of a text. Returns undefined if the text has several parts, or while the model is loading. */
export function findSingleIntent(text: string): IntentType | undefined {
  if (!isModelLoaded()) return undefined
  const [part, ...others] = MessageAnalyzer.getAction(text, 'en')
  return others.length ? undefined : part?.actions[0]?.type
}
