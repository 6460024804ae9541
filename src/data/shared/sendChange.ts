import { MutationObserver, type MutationOptions } from '@tanstack/react-query'
import { randomUUID } from '@/core/platform/randomId'
import { queryClient } from '@/core/server/queryClient'
import { retryOnce } from '@/core/server/retryOnce'
import { ServerError } from '@/core/server/ServerError'
import { SessionOverError } from '@/core/server/SessionOverError'
import { useAppSelector } from '@/core/store/hooks'
import { presentSession } from '@/core/store/presentSession'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  dropTry,
  leaveChange,
  noteChange,
  noteTry,
  type SentChange,
  settleChange,
} from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import { takingTurns } from '@/core/utils/takingTurns'

type Kind = 'transaction' | 'jars' | 'profile' | 'pin' | 'user'

/** What is changed, with its id on the server. */
export type Thing = `${Kind}/${string}`

/** Has to go to the server with the change, by which ours knows one that comes too late. */
export interface ChangeOrder {
  changeId: string
  /** Earlier tries to set the same, never answered: should one still arrive, it is not to be done. */
  overtakes: string[]
}

type Sent<Fields> = readonly Partial<Fields>[]

interface Change<Fields extends object, Answer> extends Pick<MutationOptions, 'retry'> {
  thing: Thing
  /** Whose change it is. Only who is still on the way in has to be named. */
  userId?: string
  /**
   * The fields to set, each whole. The server may have any of what was `tried`, although no answer came: what an
   * editor shows goes along when it differs from that, too.
   */
  choose: (tried: Sent<Fields>) => Fields
  /** Its requests also say what they leave as it is: any that comes late would undo a later change. */
  isWhole?: boolean
  /**
   * Asks the server when the turn has come. Of what was asked for before, this is still without an answer, and that
   * was `made` meanwhile: neither is anybody else's doing.
   */
  request: (
    fields: Fields,
    order: ChangeOrder,
    tried: Sent<Fields>,
    made: Sent<Fields>,
  ) => Promise<Answer>
}

/** Our server has refused it, since the same person has asked for a later one in another tab. */
const isOvertaken = (error: Error) =>
  error instanceof ServerError && error.message.includes('Overtaken')

/** How it is tried again: once, in the same turn, after a failure that came soon. */
const repeatOnce = (failures: number, error: Error) =>
  !isOvertaken(error) && retryOnce(failures, error)

/** The changes of one thing, one behind the other. Nobody waits for those of another session. */
const lines = new Map<string, ReturnType<typeof takingTurns>>()

function lineOf(thing: Thing) {
  const name = `${presentSession()} ${thing}`
  const line = lines.get(name) ?? takingTurns()
  lines.set(name, line)
  return line
}

const ownId = () => getUserInfo(store.getState())?._id

const sentFor = (thing: Thing, changes: readonly SentChange[], userId: string | undefined) =>
  changes.filter((change) => change.thing === thing && change.userId === userId)

const fieldsOf = <Fields>(changes: readonly SentChange[]) =>
  changes.map(({ fields }) => fields as Partial<Fields>)

/** What was sent for a thing and not answered, for an editor that says whether there is anything to save. */
export function useTried<Fields>(thing: Thing) {
  const changes = useAppSelector(({ outbox }) => outbox.changes)
  return fieldsOf<Fields>(sentFor(thing, changes, ownId()))
}

/**
 * What is still on its way was wanted a moment ago: who changes something else leaves it alone, and only who
 * changes nothing wants back what the editor shows.
 */
function chooseFields<Fields extends object>(
  choose: Change<Fields, never>['choose'],
  earlier: readonly SentChange[],
) {
  const fields = choose(fieldsOf(earlier.filter(({ isSending }) => !isSending)))
  return Object.keys(fields).length ? fields : choose(fieldsOf(earlier))
}

const namesOf = (fields: object) =>
  Object.entries(fields).flatMap(([name, value]) => (value === undefined ? [] : name))

/**
 * The one way to set values on the server. The changes of one thing take turns, so that none overtakes a later one.
 * What is wanted is on the device before, and stays there until the server has answered: only then is it known what
 * the server has.
 */
export function sendChange<Fields extends object, Answer>({
  thing,
  userId = ownId(),
  choose,
  isWhole,
  request,
  ...repetition
}: Change<Fields, Answer>): Promise<Answer> {
  const session = presentSession()
  const earlier = sentFor(thing, store.getState().outbox.changes, userId)
  const wanted = chooseFields(choose, earlier)
  const names = namesOf(wanted)
  const _id = randomUUID()
  const ids = [...earlier.map((change) => change._id), _id]
  const fields = Object.fromEntries(names.map((name) => [name, wanted[name as keyof Fields]]))
  store.dispatch(noteChange({ _id, userId, thing, fields }))

  const setsSame = (change: SentChange) =>
    isWhole || !names.length || names.some((name) => name in change.fields)

  async function send() {
    // After a long wait somebody else may have signed in.
    if (presentSession() !== session) throw new SessionOverError()
    const open = store.getState().outbox.changes.filter((change) => ids.includes(change._id))
    const tried = open.filter(({ tries }) => tries.length)
    const made = earlier.filter((change) => !open.some((one) => one._id === change._id))
    const changeId = randomUUID()
    const overtakes = tried.filter(setsSame).flatMap(({ tries }) => tries)
    store.dispatch(noteTry({ _id, tryId: changeId }))
    await persistor.flush()
    try {
      return await request(wanted, { changeId, overtakes }, fieldsOf(tried), fieldsOf(made))
    } catch (error) {
      if (error instanceof ServerError) store.dispatch(dropTry({ _id, tryId: changeId }))
      throw error
    }
  }

  const options = { mutationFn: send, retry: repeatOnce, ...repetition }
  return lineOf(thing)(async () => {
    try {
      const answer = await new MutationObserver(queryClient, options).mutate()
      store.dispatch(settleChange({ ids, fields: names }))
      return answer
    } catch (error) {
      store.dispatch(leaveChange(_id))
      throw error
    }
  })
}
