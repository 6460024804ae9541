/*
 * Tests when the two buttons for new messages appear, using a simulated list and divider. The
 * helper performs the layout and both measurements, then returns functions that scroll and read
 * the buttons' visibility. The tests pass in only the divider's position and derive the expected
 * results from it.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { HostInstance, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useHandleScrollableMessages } from './useHandleScrollableMessages'

// The hook measures again after a delay of 1000 ms, which renderList skips by advancing the clock.
jest.useFakeTimers()

const chatListRef = {
  current: { scrollToBottom: jest.fn(), scrollToNewest: jest.fn(), scrollToOffset: jest.fn() },
}

/** Renders a list with a height of 600, and the divider at the given position in the window. */
async function renderList(divider: number) {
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
  // During the first measurement, the chat is still sliding in.
  const slideOffsets = [300]
  // The first call takes 300 from the array and later calls add 0. For a divider at -500, the hook
  // first stores -200 and then corrects it to -500.
  const measureInWindow = (callback: (x: number, y: number) => void) =>
    callback(0, divider + (slideOffsets.pop() ?? 0))
  result.current.measureRef.current = { measureInWindow } as HostInstance
  const layout = { x: 0, y: 0, width: 300, height: 600 }
  await act(async () => {
    result.current.getLayoutScreenHeight({ nativeEvent: { layout } } as never)
    result.current.getOffSetMeasure()
    jest.advanceTimersByTime(1000)
  })
  const getToasts = () => [result.current.isVisibleTopToast, result.current.isVisibleBottomToast]
  const scroll = (y: number) =>
    act(async () =>
      result.current.onScroll({
        nativeEvent: { contentOffset: { x: 0, y }, layoutMeasurement: { width: 300, height: 600 } },
      } as NativeSyntheticEvent<NativeScrollEvent>),
    )
  return { result, rerender, getToasts, scroll }
}

test('shows where the new messages begin if they are outside the visible area, and scrolls there', async () => {
  const { result, rerender, getToasts, scroll } = await renderList(-500)
  expect(getToasts()).toEqual([true, false])
  // With the divider at -500 and a phone's margin of 100, the top button needs an offset below
  // 600, and the bottom one an offset above 600 + 500 + 100 = 1200. At 700, neither applies.
  await scroll(700)
  expect(getToasts()).toEqual([false, false])
  await scroll(1300)
  expect(getToasts()).toEqual([false, true])
  // The target is 600 / 2.5 + 500 = 740, which places the divider 240 below the top of the list.
  result.current.scrollToOffset()
  expect(chatListRef.current.scrollToOffset).toHaveBeenCalledWith(740)
  // The status -1 closes the chat, which hides both buttons and forgets the measured position.
  await rerender(-1)
  expect(getToasts()).toEqual([false, false])
})

// 200 lies between 0 and the list's height of 600, so neither limit is crossed.
test('shows no button if the new messages are visible', async () => {
  expect((await renderList(200)).getToasts()).toEqual([false, false])
})
