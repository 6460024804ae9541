import { act, renderHook } from '@testing-library/react-native'
import type { HostInstance, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useHandleScrollableMessages } from './useHandleScrollableMessages'

jest.useFakeTimers()

const chatListRef = { current: { scrollToBottom: jest.fn(), scrollToOffset: jest.fn() } }

/** A list that is 600 high, with the divider at the given place of the window. */
async function showList(divider: number) {
  const { result, rerender } = await renderHook(
    (chatModalStatus: number) =>
      useHandleScrollableMessages({
        chatListRef,
        chatModalStatus,
        isGlobalChat: false,
        minInputToolbarHeight: 60,
      }),
    { initialProps: 0 },
  )
  // The first time the sheet is still on its way up.
  const way = [300]
  const measureInWindow = (tell: (x: number, y: number) => void) =>
    tell(0, divider + (way.pop() ?? 0))
  result.current.measureRef.current = { measureInWindow } as HostInstance
  const layout = { x: 0, y: 0, width: 300, height: 600 }
  await act(async () => {
    result.current.getLayoutScreenHeight({ nativeEvent: { layout } } as never)
    result.current.getOffSetMeasure()
    jest.advanceTimersByTime(1000)
  })
  const toasts = () => [result.current.isVisibleTopToast, result.current.isVisibleBottomToast]
  const scroll = (y: number) =>
    act(async () =>
      result.current.onScroll({
        nativeEvent: { contentOffset: { x: 0, y }, layoutMeasurement: { width: 300, height: 600 } },
      } as NativeSyntheticEvent<NativeScrollEvent>),
    )
  return { result, rerender, toasts, scroll }
}

test('the notice says on which side of what is seen the new messages begin, and leads there', async () => {
  const { result, rerender, toasts, scroll } = await showList(-500)
  expect(toasts()).toEqual([true, false])
  await scroll(700)
  expect(toasts()).toEqual([false, false])
  await scroll(1300)
  expect(toasts()).toEqual([false, true])
  result.current.scrollToOffset()
  expect(chatListRef.current.scrollToOffset).toHaveBeenCalledWith(740)
  await rerender(-1)
  expect(toasts()).toEqual([false, false])
})

test('new messages in sight need no notice', async () => {
  expect((await showList(200)).toasts()).toEqual([false, false])
})
