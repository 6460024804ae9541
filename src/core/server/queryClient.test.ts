/*
 * Tests how the shared query client behaves without a connection and when a refetch overlaps a
 * pending request.
 */
import { MutationObserver, onlineManager, QueryObserver } from '@tanstack/react-query'
import { queryClient } from './queryClient'

test('a mutation without a connection fails instead of waiting', async () => {
  onlineManager.setOnline(false)
  const mutationFn = () => Promise.reject(new Error('The server gave no answer'))
  const mutation = new MutationObserver(queryClient, { mutationFn })
  await expect(mutation.mutate()).rejects.toThrow('The server gave no answer')
})

test('refetching ignores the result of an earlier request that is still pending', async () => {
  const oldResponse = Promise.withResolvers<string>()
  const queryFn = jest.fn().mockReturnValueOnce(oldResponse.promise).mockResolvedValue('new')
  const observer = new QueryObserver(queryClient, { queryKey: ['records'], queryFn, gcTime: 0 })
  // Subscribing starts the first request, which stays pending on `oldResponse`.
  const unsubscribe = observer.subscribe(() => undefined)
  // With `cancelRefetch: false` this joins the pending request, so `queryFn` has still run only
  // once.
  const first = observer.refetch({ cancelRefetch: false })
  expect(queryFn).toHaveBeenCalledTimes(1)

  // `cancelRefetch` defaults to true, so the cache drops the pending request and the second call
  // of `queryFn` returns 'new'.
  expect(await observer.refetch()).toMatchObject({ data: 'new', isSuccess: true })
  oldResponse.resolve('old')
  expect(await first).toMatchObject({ data: 'new' })
  expect(observer.getCurrentResult()).toMatchObject({ data: 'new', isFetching: false })
  unsubscribe()
})
