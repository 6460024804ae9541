import { MutationObserver, onlineManager } from '@tanstack/react-query'
import { queryClient } from './queryClient'

test('a write without a connection fails instead of waiting for one', async () => {
  onlineManager.setOnline(false)
  const mutationFn = () => Promise.reject(new Error('The server gave no answer'))
  const write = new MutationObserver(queryClient, { mutationFn })
  await expect(write.mutate()).rejects.toThrow('The server gave no answer')
})
