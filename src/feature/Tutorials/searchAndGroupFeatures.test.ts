/*
 * Writes each result as one string, so that the order of the groups and of the features within
 * them is checked too. The cases cover a blank search, missing accents, swapped letters, a wrong
 * letter and no match.
 */
import type { TutorialFeature } from '@/core/types/tutorial'
import { searchAndGroupFeatures } from './searchAndGroupFeatures'

const feature = (type: string, featureName: string): TutorialFeature => ({
  _id: featureName,
  featureName,
  description: '',
  steps: 1,
  type,
})
/**
 * The two `Common` features are apart here, so the blank search also shows that grouping joins
 * them.
 */
const LIST = [
  feature('Common', 'Chia hoá đơn'),
  feature('Group', 'Nhóm bạn'),
  feature('Common', 'Ghi chép'),
]

test.each([
  ['  ', 'Common: Chia hoá đơn, Ghi chép | Group: Nhóm bạn'],
  ['ghi chep', 'Common: Ghi chép'],
  ['ghi chpe', 'Common: Ghi chép, Chia hoá đơn'],
  ['nhón', 'Group: Nhóm bạn | Common: Chia hoá đơn'],
  ['777', ''],
])('lists the best matches for "%s" first: "%s"', (searchText, expected) => {
  const groups = searchAndGroupFeatures(LIST, searchText).map(
    ({ group, items }) => `${group}: ${items.map(({ featureName }) => featureName).join(', ')}`,
  )
  expect(groups.join(' | ')).toBe(expected)
})
