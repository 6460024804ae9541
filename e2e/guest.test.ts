import { prepareJourney, TABLET } from './journey'

const { newPerson } = prepareJourney()

test('a guest is home within a few steps, again after a restart, and after thinking better of an account', async () => {
  const guest = await newPerson()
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
  await guest.sees('Getting started')
  await guest.presses('Continue without account')
  await guest.sees('Total Budget')
})

test('a guest on a tablet reads Vietnamese when the device does', async () => {
  const guest = await newPerson({ size: TABLET, language: 'vi' })
  await guest.presses('Tiếp tục không cần tài khoản')
  await guest.presses('Tiếng Việt')
  await guest.presses('Tiếp tục')
  await guest.presses(/Vietnamese Dong/)
  await guest.presses('Tiếp tục')
  await guest.sees('Trang chủ')
})
