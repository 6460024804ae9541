import { getUnsent } from '@/core/store/selectors/outbox'
import { awaitAnswer, putIntoOutbox } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import { sampleMessage } from '@/test/samples'
import { leaveWhatWasSaidHere, noteSaidHere } from './outbox'

test('marks only its own pending messages as failed when a tab closes', () => {
  for (const id of ['here', 'in another tab']) {
    const entry = { userId: 'an', message: sampleMessage(id), accountProfileId: 'home' }
    store.dispatch(awaitAnswer(entry))
    store.dispatch(putIntoOutbox(entry))
  }
  noteSaidHere('here')
  leaveWhatWasSaidHere()
  expect(getUnsent(store.getState()).map(({ message }) => message._id)).toEqual(['here'])
})
