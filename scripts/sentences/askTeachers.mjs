import { judge } from '../../src/core/reading/judgeMessage.ts'

/** So much counts what the teachers think, and the rest what the message's writer said. */
const TRUST = 0.6

const meanOf = (lists) =>
  lists[0].map((_, at) => lists.reduce((sum, list) => sum + list[at], 0) / lists.length)

const toShare = (score) => 1 / (1 + Math.exp(-score))

/** What nobody has said the teachers tell alone. */
const blend = (said, thought) =>
  said ? thought.map((share, at) => TRUST * share + (1 - TRUST) * said[at]) : thought

/** The same lesson, with what several nets make of the message besides what is expected. */
export function askTeachers(teachers, lesson) {
  const { description, wanted } = lesson
  const answers = teachers.map((weights) => judge(weights, description))
  return {
    description,
    wanted: {
      kinds: blend(wanted.kinds, meanOf(answers.map(({ kinds }) => kinds))),
      categories: blend(wanted.categories, meanOf(answers.map(({ categories }) => categories))),
      numbers: description.numberTokens.map((_, index) => {
        const said = wanted.numbers?.[index]
        const thought = answers.map(({ numbers }) => numbers[index])
        const [income] = meanOf(thought.map((number) => [toShare(number.income)]))
        return {
          roles: blend(said?.roles, meanOf(thought.map(({ roles }) => roles))),
          income: blend(said?.income === undefined ? undefined : [said.income], [income])[0],
        }
      }),
    },
  }
}
