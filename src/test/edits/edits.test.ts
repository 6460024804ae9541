/*
 * Plays random stories from consecutive seeds, five by default, and fails with the logs of those
 * that ended with differences.
 */
import { EditStory } from './EditStory'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/components/ToastMessage/showToast')

// For a longer search: EDIT_STORIES=500 EDIT_SEED=1 npm run unit -- edits
const STORIES = Number(process.env.EDIT_STORIES ?? 5)
const FIRST_SEED = Number(process.env.EDIT_SEED ?? 1)

test('all devices show the latest edit of each field, whatever happens to the requests', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const differentStories: string[] = []
  for (let seed = FIRST_SEED; seed < FIRST_SEED + STORIES; seed++) {
    const story = new EditStory(seed)
    await story.run()
    // Goes on after a difference, so that one run can report several seeds, each of which can be
    // replayed with EDIT_SEED.
    if (story.differenceCount) differentStories.push([`Seed ${seed}`, ...story.log].join('\n'))
  }
  expect(differentStories).toEqual([])
}, 3_600_000)
