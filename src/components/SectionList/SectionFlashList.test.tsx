/*
 * Scrolls a list of 1,000 sections with simulated events and checks which rows exist afterwards.
 * One test runs all steps on the same list, so each step depends on the scroll position that the
 * previous one left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SectionFlashList } from './SectionFlashList'

const sizes = { header: 20, row: 50 }
const SECTIONS = Array.from({ length: 1_000 }, (_, day) => ({
  title: `day ${day}`,
  rows: [`${day} morning`, `${day} evening`],
}))

/**
 * Prints the index that `renderItem` receives, so the test also notices if a row loses its place
 * within its section.
 */
const List = ({ view = 'all', onEndReached = () => {} }) => (
  <SectionFlashList
    sections={SECTIONS}
    sizes={sizes}
    view={view}
    getRows={({ rows }) => rows}
    getKey={({ title }) => title}
    renderHeader={({ title }) => <Text>{title}</Text>}
    renderItem={(row, place) => <Text key={row}>{`${row}, place ${place}`}</Text>}
    onEndReached={onEndReached}
  />
)

const scroll = (y: number, height = 600) =>
  screen.root &&
  fireEvent.scroll(screen.root, {
    nativeEvent: { contentOffset: { y }, layoutMeasurement: { height } },
  })

test('renders the visible rows, keeps its position under another screen and resets it for a new view', async () => {
  const onEndReached = jest.fn()
  const { rerender } = await render(<List onEndReached={onEndReached} />)
  expect(screen.getByText('0 evening, place 1')).toBeOnTheScreen()
  expect(screen.queryByText('500 morning, place 0')).toBeNull()

  // Each day is 120 pixels high.
  await scroll(60_000)
  expect(screen.getByText('500 morning, place 0')).toBeOnTheScreen()
  expect(screen.queryByText('0 evening, place 1')).toBeNull()
  // A height of 0 stands for a covered list. The scroll handler ignores the event, so the offset
  // of 0 must not bring back the first rows.
  await scroll(0, 0)
  expect(screen.getByText('500 morning, place 0')).toBeOnTheScreen()

  expect(onEndReached).not.toHaveBeenCalled()
  await scroll(119_000)
  // The content ends at 1,000 * 120 = 120,000 pixels, and the callback runs once less than two
  // list heights remain below the scroll position.
  expect(onEndReached).toHaveBeenCalledTimes(1)
  await rerender(<List view="another" />)
  expect(screen.getByText('0 evening, place 1')).toBeOnTheScreen()
})
