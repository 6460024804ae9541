/*
 * Answers the requests for legal pages and tutorials. The language of a request goes through
 * toSupportedLanguage before any lookup, and lookups that find nothing end in a refusal.
 */
import { toSupportedLanguage } from '../../src/core/constants/languages.ts'
import { refuse } from '../base/refusal.ts'
import type { Input } from '../base/schemaTypes.ts'
import { getLegalPage } from './getLegalPage.ts'
import { getTutorialSteps, searchTutorials } from './tutorials.ts'

export const pageOperations = {
  getStaticPageByName: ({ params }: { params: Input<'GetStaticPageInput'> }) => ({
    contents:
      getLegalPage(params.name, toSupportedLanguage(params.language)) ?? refuse('Not found'),
  }),

  getListFeature: (args: { keySearch?: string | null; language?: string | null }) =>
    searchTutorials(toSupportedLanguage(args.language), args.keySearch ?? ''),

  getTutorialByFeatureId({ featureId }: { featureId: string }) {
    // Steps are requested without a language, because the id already implies it.
    const tutorials = getTutorialSteps(featureId) ?? refuse('Not found')
    return { count: tutorials.length, tutorials }
  },
}
