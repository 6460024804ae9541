import { toLanguage } from '../../src/core/constants/languages.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { legalPage } from './legal.ts'
import { listFeatures, tutorialOf } from './tutorials.ts'

export const pageOperations = {
  getStaticPageByName: ({ params }: { params: Input<'GetStaticPageInput'> }) => ({
    contents: legalPage(params.name, toLanguage(params.language)) ?? refuse('Not found'),
  }),

  getListFeature: (args: { keySearch?: string | null; language?: string | null }) =>
    listFeatures(toLanguage(args.language), args.keySearch ?? ''),

  getTutorialByFeatureId({ featureId }: { featureId: string }) {
    const tutorials = tutorialOf(featureId) ?? refuse('Not found')
    return { count: tutorials.length, tutorials }
  },
}
