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
import { useDeepLinking } from './useDeepLinking'

jest.mock('@/core/platform/links', () => ({
  listenLinks: jest.fn(() => () => {}),
  isVisitContinued: () => true,
}))

const mockJoin = jest.fn()
jest.mock('@/data/accountProfile/useAccountProfileAPI', () => ({
  useAccountProfileAPI: () => ({ joinAccountProfilePartnerWithToken: mockJoin }),
}))

jest.mock('./askToJoin', () => ({ askToJoin: (_email: string, join: () => void) => join() }))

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
  await act(() => new Promise((resolve) => setTimeout(resolve)))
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
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)))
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

test('an invitation waits until an account has come in', async () => {
  const invitation = toAppLink('/invite-group/token=a1&email=an@mail.test')
  store.dispatch(updateUserInfo({ _id: trialUserId }))
  await follow(invitation, 'signIn', 'main')
  expect(mockJoin).not.toHaveBeenCalled()
  await cleanup()

  // After a restart, and with the link of another mail in between.
  store.dispatch(updateUserInfo({ _id: 'an' }))
  await follow(toAppLink('/verify-email', 'token=b2'), 'signIn', 'profile')
  const link = { token: 'a1', emailAddr: 'an@mail.test', memberId: 'an' }
  expect(mockJoin.mock.calls).toEqual([[link]])
})
