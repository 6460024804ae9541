import { analyzeText } from '@/core/analysis/analyzeText'
import { loadModel } from '@/core/analysis/loadModel'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { MessageAnalyzer } from './MessageAnalyzer'

// The first analysis also unpacks the model, which can take noticeable time on slow phones.
const steps = [
  () => analyzeText('coffee 5'),
  () => MessageAnalyzer.getAction('coffee 5, tea 4', 'en'),
]

function runNextStep() {
  const step = steps.shift()
  if (!step) return
  runAfterInteractions(() => {
    step()
    runNextStep()
  })
}

/** Loads and unpacks the model while the app is idle, so that the first message is processed without a delay. */
export const preloadModel = () => loadModel().then(runNextStep)
