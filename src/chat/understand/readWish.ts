import { hasWeights } from '@/core/reading/learnedWeights'
import type { IntentType } from './intents'
import { MessageAnalyzer } from './MessageAnalyzer'

/** What a text asks for, if that is one thing and the app can read by now. */
export function readWish(text: string): IntentType | undefined {
  if (!hasWeights()) return undefined
  const [part, ...others] = MessageAnalyzer.getAction(text, 'en')
  return others.length ? undefined : part?.actions[0]?.type
}
