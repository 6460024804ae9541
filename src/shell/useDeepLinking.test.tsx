/*
 * Hands links to useDeepLinking while the set of available screens changes, as it does during
 * sign-in and setup. openLink delivers a link in one stack, swaps in another and reports the
 * current screen of each. A restart is played by cleanup and a new render, so only saved links and
 * the shared store carry over. Saved links are removed before each test, but the signed-in user is
 * not, so tests that depend on the user set one first.
 */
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
import { createAppLink } from '@/core/platform/appLink'
import { type AppLink, subscribeToLinks } from '@/core/platform/links'
import { removeItem } from '@/core/platform/protectedStore'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { flushCallbacks } from '@/test/flushCallbacks'
import { confirmInvitation } from './confirmInvitation'
import { useDeepLinking } from './useDeepLinking'
import { readWaitingLinks } from './waitingLinks'

jest.mock('@/core/platform/links', () => ({
  subscribeToLinks: jest.fn(() => () => {}),
  // Makes restoreLinks put the link of an interrupted password form back among the waiting ones.
  // With false, the form would not return after the restart.
  isResumedSession: () => true,
}))

/**
 * Jest moves jest.mock calls above this line and lets their factories refer to outer variables
 * only if the name starts with `mock`.
 */
const mockJoin = jest.fn()
jest.mock('@/data/accountProfile/useAccountProfileAPI', () => ({
  useAccountProfileAPI: () => ({ joinAccountProfilePartnerWithToken: mockJoin }),
}))

jest.mock('./confirmInvitation')

beforeEach(() => removeItem('waitingLinks'))
afterAll(() => persistor.flush())

/** A stack without animations. */
function StaticStack({ children }: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children })
  return (
    <NavigationContent>
      {descriptors[state.routes[state.index]?.key ?? '']?.render()}
    </NavigationContent>
  )
}
const { Navigator, Screen } = createNavigatorFactory(StaticStack)()
const EmptyScreen = () => null

/**
 * The hook looks for these names in the root state before it opens a link. A password link
 * therefore waits in `language`, which has neither form, and opens MAIN_UPDATE_PASS in `main`.
 */
const STACKS = {
  signIn: ['SIGN_IN', 'UPDATE_PASSWORD', 'EMAIL_VERIFY_STATUS'],
  language: ['AUTHENTICATE_LANGUAGE'],
  profile: ['ADD_PROFILE'],
  main: ['MAIN_BOTTOM_TAB', 'ADD_PROFILE', 'MAIN_UPDATE_PASS', 'EMAIL_VERIFY_STATUS'],
}

function App({ stack }: { stack: keyof typeof STACKS }) {
  useDeepLinking()
  // A changed key replaces the navigator with all its routes, while App stays mounted and the hook
  // keeps its waiting links in refs.
  return (
    <Navigator key={stack}>
      {STACKS[stack].map((name) => (
        <Screen key={name} name={name} component={EmptyScreen} />
      ))}
    </Navigator>
  )
}

const renderStack = (stack: keyof typeof STACKS) => (
  <NavigationContainer ref={navigationRef}>
    <App stack={stack} />
  </NavigationContainer>
)

/** Opens a link in the first stack, then shows the second one. Returns the current screen in each stack. */
async function openLink(
  link: AppLink,
  firstStack: keyof typeof STACKS,
  secondStack: keyof typeof STACKS,
) {
  const { rerender } = await render(renderStack(firstStack))
  // Calls the listener that the hook registered last, as an arriving link would.
  await act(async () => jest.mocked(subscribeToLinks).mock.lastCall?.[0](link))
  const firstScreen = navigationRef.getCurrentRoute()?.name
  await rerender(renderStack(secondStack))
  // Waiting links open after the state event of the new stack, and only once interactions are
  // over, so the screen is read after the flush.
  await flushCallbacks()
  return [firstScreen, navigationRef.getCurrentRoute()?.name]
}

// The first two links have no screen in their first stack, which therefore stays as it is until
// `main` appears. The third opens at once and must still be there afterwards.
test.each([
  ['/reset-password', 'language', 'main', 'AUTHENTICATE_LANGUAGE', 'MAIN_UPDATE_PASS'],
  ['/verify-email', 'profile', 'main', 'ADD_PROFILE', 'EMAIL_VERIFY_STATUS'],
  ['/reset-password', 'signIn', 'signIn', 'UPDATE_PASSWORD', 'UPDATE_PASSWORD'],
] as const)(
  'opens the link %s from the stack "%s" in the stack "%s"',
  async (path, firstStack, secondStack, ...screens) => {
    expect(await openLink(createAppLink(path, 'token=a1'), firstStack, secondStack)).toEqual(
      screens,
    )
  },
)

test('restores the form for a new password after a restart, unless the user has left it', async () => {
  const link = createAppLink('/reset-password', 'token=a1')
  await openLink(link, 'signIn', 'signIn')
  // In the first round the form was open at cleanup, so its saved link brings it back.
  // navigateReplace then leaves the form, which makes the hook forget the link and save, so the
  // second round starts at SIGN_IN.
  for (const name of ['UPDATE_PASSWORD', 'SIGN_IN']) {
    await cleanup()
    await render(renderStack('signIn'))
    await flushCallbacks()
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name })
    await act(async () => navigateReplace('SIGN_IN'))
    // Lets the hook notice that the form was left, before the next round unmounts it.
    await flushCallbacks()
  }
})

test('keeps an invitation for the invited user if another user signs in first', async () => {
  mockJoin.mockResolvedValue(true)
  const signInAs = (_id: string) =>
    store.dispatch(
      updateUserInfo({ _id, emails: [{ address: `${_id}@mail.test`, verified: true }] }),
    )
  /** Restarts the app and opens another e-mail's link. Returns the questions about the invitation. */
  const restartApp = async () => {
    await cleanup()
    jest.mocked(confirmInvitation).mockClear()
    // The invitation must also survive the save that this second link causes. The `profile` stack
    // has ADD_PROFILE, without which the hook does not ask about invitations.
    await openLink(createAppLink('/verify-email', 'token=b2'), 'signIn', 'profile')
    return jest.mocked(confirmInvitation).mock.calls.map(([question]) => question)
  }
  store.dispatch(updateUserInfo({ _id: trialUserId }))
  // `main` has the needed screen, but a guest has no account, so the invitation waits without a
  // question.
  await openLink(createAppLink('/invite-group/token=a1&email=An@mail.test'), 'signIn', 'main')
  expect(confirmInvitation).not.toHaveBeenCalled()

  // Binh's address does not match, so the hook notes his id in the link's `askedIds` and keeps the
  // link. That is why the second restart asks nothing.
  signInAs('binh')
  const [otherQuestion] = await restartApp()
  expect(otherQuestion).toMatchObject({ email: 'An@mail.test', isInvited: false })
  expect(await restartApp()).toEqual([])

  signInAs('an')
  const [question] = await restartApp()
  expect(question).toMatchObject({ isInvited: true })
  expect(await restartApp()).toEqual([])
  await question?.join()
  const link = { token: 'a1', emailAddr: 'An@mail.test', memberId: 'an' }
  expect(mockJoin.mock.calls).toEqual([[link]])
})

test('discards an invitation after another user has joined with it', async () => {
  mockJoin.mockResolvedValue(true)
  store.dispatch(updateUserInfo({ _id: 'chi' }))
  const invitation = createAppLink('/invite-group/token=a1&email=an@mail.test')
  await openLink(invitation, 'main', 'main')
  // A question to somebody else leaves the invitation waiting. The successful join is what deletes
  // it and saves the remaining links, here none.
  await jest.mocked(confirmInvitation).mock.lastCall?.[0].join()
  expect(await readWaitingLinks()).toEqual({})
})
