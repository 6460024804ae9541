/*
 * Runs `askToJoin` with a mocked chat and a `join` that fails, and reads the dialogs from a spy on
 * the modal service. Each case checks the title, that nothing is joined before the yes button is
 * pressed, and that the failure opens a second dialog.
 */
import { ModalProviderService } from '@/components/overlays/references'
import { meteorCore } from '@/core/server/meteorCore'
import TranslateService from '@/core/translation/TranslateService'
import { askToJoin } from './askToJoin'

const invitation = (name: string, emailAddress: string, disableAction = false) => ({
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

const answered = invitation('Trip', 'an@mail.test', true)
const ofOthers = invitation('Club', 'chi@mail.test')
const home = invitation('Home', 'An@mail.test')

test.each([
  ['the one that the app knows of', [answered, ofOthers, home], 'Do you want to join Home?'],
  [
    'one that is not for this address',
    [answered, ofOthers],
    'Do you want to join a shared profile?',
  ],
  [
    'one of several',
    [home, invitation('Work', 'an@mail.test')],
    'Do you want to join a shared profile?',
  ],
  ['one for somebody else', [home], 'This invitation is for an@mail.test', false],
])(
  'whoever follows an invitation is asked first: %s',
  async (_, records, title, isInvited = true) => {
    TranslateService.apply('en')
    // The list is never empty, so the wait ends at the first look and not after 3000 ms.
    jest.spyOn(meteorCore.client, 'list').mockReturnValue(records)
    const show = jest.spyOn(ModalProviderService, 'show')
    const join = jest.fn(async () => false)
    await askToJoin({ email: 'an@mail.test', isInvited, join })
    expect(show.mock.lastCall?.[0]).toMatchObject({ title })
    expect(join).not.toHaveBeenCalled()
    show.mock.lastCall?.[0]?.onPressYes?.()
    expect(join).toHaveBeenCalledTimes(1)
    // `onPressYes` awaits the same promise and started first, so its notice is shown before the
    // next line reads the last call.
    await join.mock.results[0]?.value
    expect(show.mock.lastCall?.[0]).toMatchObject({ title: "Couldn't join the profile" })
  },
)
