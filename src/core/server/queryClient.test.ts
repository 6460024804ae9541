import { MutationObserver, onlineManager, QueryObserver } from '@tanstack/react-query'
import { queryClient } from './queryClient'

test('a write without a connection fails instead of waiting for one', async () => {
  onlineManager.setOnline(false)
  const mutationFn = () => Promise.reject(new Error('The server gave no answer'))
  const write = new MutationObserver(queryClient, { mutationFn })
  await expect(write.mutate()).rejects.toThrow('The server gave no answer')
})

test('who asks anew after a change does not get the first answer, which is from before it', async () => {
  const old = Promise.withResolvers<string>()
  const queryFn = jest.fn().mockReturnValueOnce(old.promise).mockResolvedValue('new')
  const screen = new QueryObserver(queryClient, { queryKey: ['records'], queryFn, gcTime: 0 })
  const leave = screen.subscribe(() => undefined)
  const first = screen.refetch({ cancelRefetch: false })
  expect(queryFn).toHaveBeenCalledTimes(1)

  expect(await screen.refetch()).toMatchObject({ data: 'new', isSuccess: true })
  old.resolve('old')
  expect(await first).toMatchObject({ data: 'new' })
  expect(screen.getCurrentResult()).toMatchObject({ data: 'new', isFetching: false })
  leave()
})
