/*
 * Checks the typing effect with fake timers: text present at mounting appears whole, while a later
 * `content` is typed from its first character, one more per 100 ms.
 */
import { act, render, screen } from '@testing-library/react-native'
import { TypeWriterEffect } from './TypeWriterEffect'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('shows the initial text at once and types each new text', async () => {
  const onTypingEnd = jest.fn()
  const { rerender } = await render(<TypeWriterEffect content="Tavi Ro" />)
  expect(screen.getByText('Tavi Ro')).toBeTruthy()

  await rerender(<TypeWriterEffect content="Báo cáo 💬" onTypingEnd={onTypingEnd} />)
  expect(screen.getByText('B')).toBeTruthy()
  expect(onTypingEnd).not.toHaveBeenCalled()

  // The text changes before it is complete, so only the last text reports its end.
  await act(() => jest.advanceTimersByTime(100))
  await rerender(<TypeWriterEffect content="Ghim 💬" onTypingEnd={onTypingEnd} />)
  expect(screen.getByText('G')).toBeTruthy()
  // "Ghim 💬" has six characters if the emoji counts as one. The first is already shown, so five
  // steps complete the text.
  for (let character = 1; character < 6; character++) {
    await act(() => jest.advanceTimersByTime(100))
  }
  expect(screen.getByText('Ghim 💬')).toBeTruthy()
  expect(onTypingEnd).toHaveBeenCalledTimes(1)
})
