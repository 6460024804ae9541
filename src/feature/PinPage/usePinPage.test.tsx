/*
 * Runs the hook against the app's store and database to check when a save closes the editor. One
 * test goes through three saves in a row: one that fails, one that succeeds, and one that finishes
 * after the editor is gone. The call counts add up across these steps.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { usePinPage } from './usePinPage'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')

const closeEditor = jest.fn()

async function openEditor() {
  store.dispatch(setAccountProfiles([createSampleProfile('home', { profileType: 'PERSONAL' })]))
  store.dispatch(setSelectedAccountProfileId('home'))
  const { result, unmount } = await renderHook(
    () => ({ realm: useRealm(), editor: usePinPage({ screen: { name: 'REPORT' } }, closeEditor) }),
    { wrapper: Providers },
  )
  // The result stays null until the providers render the hook.
  await waitFor(() => expect(result.current).not.toBeNull())
  const pins = () => result.current.realm.all(PinPagesCollection).map(({ title }) => title)
  return { result, unmount, pins }
}

test('closes the editor only after saving, and not if the user has already left it', async () => {
  const { result, unmount, pins } = await openEditor()
  jest.spyOn(console, 'log').mockReturnValueOnce()
  // Rejects only the next write. Later calls reach the real method again, so the second save
  // stores the pin.
  jest.spyOn(Database.prototype, 'write').mockRejectedValueOnce(new Error('The disk is full'))
  await act(() => result.current.editor.onSave())
  expect(pins()).toEqual([])
  expect(closeEditor).not.toHaveBeenCalled()

  await act(() => result.current.editor.onSave())
  expect(pins()).toEqual(['Report'])
  expect(closeEditor).toHaveBeenCalledTimes(1)

  // Replaced as soon as the promise is created, which lets the test decide when the write ends.
  let finishWriting = () => {}
  const write = new Promise<boolean>((resolve) => {
    finishWriting = () => resolve(true)
  })
  jest.spyOn(Database.prototype, 'write').mockReturnValueOnce(write)
  await act(async () => {
    // Not awaited, because this save cannot finish before `finishWriting` is called.
    result.current.editor.onSave()
  })
  await unmount()
  finishWriting()
  // The third toast, one for each save, shows that the last save ran on after unmounting. Only
  // then does the unchanged count below prove anything.
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(3))
  expect(closeEditor).toHaveBeenCalledTimes(1)
})
