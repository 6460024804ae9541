import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, cleanup, render } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { trialUserId } from '@/core/constants'
import { navigateReplace, navigationRef } from '@/core/navigation/navigationRef'
import { toAppLink } from '@/core/platform/appLink'
import { type AppLink, listenLinks } from '@/core/platform/links'
import { removeItem } from '@/core/platform/protectedStore'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { settle } from '@/test/settle'
import { askToJoin } from './askToJoin'
import { useDeepLinking } from './useDeepLinking'
import { readWaitingLinks } from './waitingLinks'

jest.mock('@/core/platform/links', () => ({
  listenLinks: jest.fn(() => () => {}),
  isVisitContinued: () => true,
}))

const mockJoin = jest.fn()
jest.mock('@/data/accountProfile/useAccountProfileAPI', () => ({
  useAccountProfileAPI: () => ({ joinAccountProfilePartnerWithToken: mockJoin }),
}))

jest.mock('./askToJoin')

beforeEach(() => removeItem('waitingLinks'))
afterAll(() => persistor.flush())

/** A stack whose screens do not move. */
function StillStack({ children }: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children })
  return (
    <NavigationContent>
      {descriptors[state.routes[state.index]?.key ?? '']?.render()}
    </NavigationContent>
  )
}
const { Navigator, Screen } = createNavigatorFactory(StillStack)()
const Nothing = () => null

const STACKS = {
  signIn: ['SIGN_IN', 'UPDATE_PASSWORD', 'EMAIL_VERIFY_STATUS'],
  language: ['AUTHENTICATE_LANGUAGE'],
  profile: ['ADD_PROFILE'],
  main: ['MAIN_BOTTOM_TAB', 'ADD_PROFILE', 'MAIN_UPDATE_PASS', 'EMAIL_VERIFY_STATUS'],
}

function App({ stack }: { stack: keyof typeof STACKS }) {
  useDeepLinking()
  return (
    <Navigator key={stack}>
      {STACKS[stack].map((name) => (
        <Screen key={name} name={name} component={Nothing} />
      ))}
    </Navigator>
  )
}

const draw = (stack: keyof typeof STACKS) => (
  <NavigationContainer ref={navigationRef}>
    <App stack={stack} />
  </NavigationContainer>
)

/** Opens a link at one step, then takes the next one. */
async function follow(link: AppLink, early: keyof typeof STACKS, late: keyof typeof STACKS) {
  const { rerender } = await render(draw(early))
  await act(async () => jest.mocked(listenLinks).mock.lastCall?.[0](link))
  const before = navigationRef.getCurrentRoute()?.name
  await rerender(draw(late))
  await settle()
  return [before, navigationRef.getCurrentRoute()?.name]
}

test.each([
  ['/reset-password', 'language', 'main', 'AUTHENTICATE_LANGUAGE', 'MAIN_UPDATE_PASS'],
  ['/verify-email', 'profile', 'main', 'ADD_PROFILE', 'EMAIL_VERIFY_STATUS'],
  ['/reset-password', 'signIn', 'signIn', 'UPDATE_PASSWORD', 'UPDATE_PASSWORD'],
] as const)('%s at the step "%s" is followed in "%s"', async (path, early, late, ...screens) => {
  expect(await follow(toAppLink(path, 'token=a1'), early, late)).toEqual(screens)
})

test('the screen for a new password has its link again after a restart, until it is left', async () => {
  const link = toAppLink('/reset-password', 'token=a1')
  await follow(link, 'signIn', 'signIn')
  for (const name of ['UPDATE_PASSWORD', 'SIGN_IN']) {
    await cleanup()
    await render(draw('signIn'))
    await settle()
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name })
    await act(async () => navigateReplace('SIGN_IN'))
    await settle()
  }
})

test('an invitation waits for the person it was sent to, whoever signs in before', async () => {
  mockJoin.mockResolvedValue(true)
  const signIn = (_id: string) =>
    store.dispatch(
      updateUserInfo({ _id, emails: [{ address: `${_id}@mail.test`, verified: true }] }),
    )
  /** Each opens the app anew. The link of another mail comes in between. */
  const visit = async () => {
    await cleanup()
    jest.mocked(askToJoin).mockClear()
    await follow(toAppLink('/verify-email', 'token=b2'), 'signIn', 'profile')
    return jest.mocked(askToJoin).mock.calls.map(([question]) => question)
  }
  store.dispatch(updateUserInfo({ _id: trialUserId }))
  await follow(toAppLink('/invite-group/token=a1&email=An@mail.test'), 'signIn', 'main')
  expect(askToJoin).not.toHaveBeenCalled()

  signIn('binh')
  const [forOther] = await visit()
  expect(forOther).toMatchObject({ email: 'An@mail.test', isInvited: false })
  expect(await visit()).toEqual([])

  signIn('an')
  const [question] = await visit()
  expect(question).toMatchObject({ isInvited: true })
  expect(await visit()).toEqual([])
  await question?.join()
  const link = { token: 'a1', emailAddr: 'An@mail.test', memberId: 'an' }
  expect(mockJoin.mock.calls).toEqual([[link]])
})

test('an invitation with which somebody else has joined waits no longer', async () => {
  mockJoin.mockResolvedValue(true)
  store.dispatch(updateUserInfo({ _id: 'chi' }))
  const invitation = toAppLink('/invite-group/token=a1&email=an@mail.test')
  await follow(invitation, 'main', 'main')
  await jest.mocked(askToJoin).mock.lastCall?.[0].join()
  expect(await readWaitingLinks()).toEqual({})
})
