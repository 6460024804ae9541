/*
 * Calls `confirmInvitation` with a chat list from a mock, then presses the yes button by calling
 * the `onPressYes` that the dialog received. `join` resolves to false, so every row also covers
 * the notice about a failed join.
 */
import { ModalProviderService } from '@/components/overlays/references'
import { meteorCore } from '@/core/server/meteorCore'
import TranslateService from '@/core/translation/TranslateService'
import { confirmInvitation } from './confirmInvitation'

/**
 * Creates a chat message with a single invitation. `name` serves as both the message's ID and the
 * profile's name, which the title shows.
 */
const createInvitation = (name: string, emailAddress: string, disableAction = false) => ({
  _id: name,
  payload: [
    {
      payloadType: 'ADD_ACCOUNT_PROFILE_PARTNER',
      accountProfile: { name },
      actionFrom: { name: 'Bình' },
      actionTo: { emailAddress },
      disableAction,
    },
  ],
})

/**
 * Has the right address, but `disableAction` excludes it. In the first row, this leaves Home as
 * the only match, so the dialog can name it.
 */
const answeredInvitation = createInvitation('Trip', 'an@mail.test', true)
const otherInvitation = createInvitation('Club', 'chi@mail.test')
const homeInvitation = createInvitation('Home', 'An@mail.test')

test.each([
  [
    'names the profile of a known invitation',
    [answeredInvitation, otherInvitation, homeInvitation],
    'Do you want to join Home?',
  ],
  [
    'names no profile if the invitation for this address is unknown',
    [answeredInvitation, otherInvitation],
    'Do you want to join a shared profile?',
  ],
  [
    'names no profile if there are several invitations',
    [homeInvitation, createInvitation('Work', 'an@mail.test')],
    'Do you want to join a shared profile?',
  ],
  [
    'warns a user with another address',
    [homeInvitation],
    'This invitation is for an@mail.test',
    false,
  ],
])('asks before joining a profile and %s', async (_, messages, title, isInvited = true) => {
  // The expected titles are English texts, so the language must be set before the dialog is built.
  TranslateService.apply('en')
  jest.spyOn(meteorCore.client, 'list').mockReturnValue(messages)
  const show = jest.spyOn(ModalProviderService, 'show')
  const join = jest.fn(async () => false)
  await confirmInvitation({ email: 'an@mail.test', isInvited, join })
  expect(show.mock.lastCall?.[0]).toMatchObject({ title })
  expect(join).not.toHaveBeenCalled()
  // Not awaited, because `join` is called before the handler first pauses, so the count is already
  // 1 on the next line.
  show.mock.lastCall?.[0]?.onPressYes?.()
  expect(join).toHaveBeenCalledTimes(1)
  await join.mock.results[0]?.value
  expect(show.mock.lastCall?.[0]).toMatchObject({ title: "Couldn't join the profile" })
})
