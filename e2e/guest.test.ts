/*
 * Follows guests who have no account through restarts, the menu and the first steps of signing up.
 * Much of it checks that going back in the browser closes one screen at a time and never costs the
 * guest the session.
 */
import { prepareJourney, TABLET } from './journey'

const { newUser } = prepareJourney()

test('keeps a guest signed in after a restart, and after starting to sign up', async () => {
  const guest = await newUser()
  await guest.startsAsGuest()
  await guest.open()
  await guest.sees('Total Budget')

  await guest.presses('Menu')
  await guest.sees('Sign Out')
  await guest.page.goBack()
  await guest.sees('Total Budget')

  await guest.presses('Menu')
  await guest.presses('Sign Out')
  await guest.presses('Yes, sign up now')
  await guest.presses(/Sign In$/)
  await guest.sees('Welcome back to the app')
  // Each step back undoes one screen: from the sign-in to "Getting started", and from there to the
  // home screen, where the guest is still signed in.
  await guest.page.goBack()
  await guest.sees('Getting started')
  await guest.page.goBack()
  await guest.sees('Total Budget')
})

test('shows Vietnamese texts if the device uses them, and opens the menu beside the home screen of a tablet', async () => {
  const guest = await newUser({ size: TABLET, language: 'vi' })
  await guest.presses('Tiếp tục không cần tài khoản')
  await guest.presses('Tiếng Việt')
  await guest.presses('Tiếp tục')
  await guest.presses(/Vietnamese Dong/)
  await guest.presses('Tiếp tục')
  await guest.sees('Chưa có giao dịch')

  await guest.presses('Menu')
  await guest.presses(/^Ngôn ngữ/)
  await guest.sees('English')
  await guest.presses('Quay lại')
  await guest.sees('Đăng xuất')
  await guest.presses(/^Thông tin/)
  await guest.sees('Phiên bản')
  await guest.page.goBack()
  await guest.sees('Đăng xuất')
  // Taps at 974, 384, near the right edge and so beside the menu, which must close it. The
  // touchscreen works only because devices have touch by default.
  await guest.page.touchscreen.tap(TABLET.width - 50, TABLET.height / 2)
  await guest.page.getByText('Đăng xuất').waitFor({ state: 'hidden' })
})
