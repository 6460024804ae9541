/*
 * Shows a fading scroll view, a list with thousands of rows and the four states of the ordinary
 * section list. All of them draw the same fruit names through renderRow, and both section lists
 * share renderHeader. The large list is told its heights in advance, so the sizes it receives and
 * the styles of the rows have to agree.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { FadingScrollView } from '@/components/FadingScrollView/FadingScrollView'
import { SectionFlashList } from '@/components/SectionList/SectionFlashList'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { SectionList } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

const FRUIT = ['apple', 'pear', 'mango', 'durian', 'lychee', 'rambutan', 'longan']
/**
 * Splits the seven names into three for the first section and four for the second.
 */
const SECTIONS = [
  { title: 'Monday', data: FRUIT.slice(0, 3) },
  { title: 'Tuesday', data: FRUIT.slice(3) },
]
/**
 * One entry for each state, spread straight into SectionList as props. The two empty lists differ
 * only in searchWords.
 */
const STATES: { sections: typeof SECTIONS; loading?: boolean; searchWords?: string }[] = [
  { sections: SECTIONS },
  { sections: SECTIONS, loading: true },
  { sections: [] },
  { sections: [], searchWords: 'plum' },
]
/**
 * Drops zero to four names in turn, so sections have 7, 6, 5, 4 or 3 rows. That averages five,
 * which makes 25,000 rows in 5,000 sections. The number in the title keeps titles distinct, as
 * getKey uses them as keys.
 */
const THOUSANDS = Array.from({ length: 5_000 }, (_, index) => ({
  title: `Section ${index + 1}`,
  data: FRUIT.slice(index % 5),
}))

const renderHeader = ({ title }: { title: string }) => (
  <Text type="h5" style={styles.header}>
    {title}
  </Text>
)
/**
 * The key is needed where FRUIT.map puts the rows directly into the scroll view.
 */
const renderRow = (name: string) => (
  <Text key={name} type="body2" style={styles.row}>
    {name}
  </Text>
)

export default function Lists() {
  // Counts the presses of Reverse. Odd counts show the sections in reverse order, with the rows
  // inside each section unchanged, and the list gets a new view string on every press.
  const [view, setView] = useState(0)

  return (
    <>
      <Specimen name="page that fades out while there is more content below">
        <FadingScrollView style={styles.page}>{FRUIT.map(renderRow)}</FadingScrollView>
      </Specimen>
      <Specimen name="thousands of rows of equal height">
        <View style={styles.frame}>
          <SectionFlashList
            sections={view % 2 ? THOUSANDS.toReversed() : THOUSANDS}
            sizes={{ header: HEADER, row: ROW }}
            view={String(view)}
            getRows={({ data }) => data}
            getKey={({ title }) => title}
            renderHeader={renderHeader}
            renderItem={renderRow}
          />
        </View>
        <Button type="secondary" label="Reverse" onPress={() => setView(view + 1)} />
      </Specimen>
      <Specimen name="with rows, loading, empty, without search results">
        {STATES.map((list, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the order of the lists never changes
          <View key={index} style={styles.frame}>
            <SectionList
              {...list}
              renderSectionHeader={({ section }) => renderHeader(section)}
              renderItem={({ item }) => renderRow(item)}
            />
          </View>
        ))}
      </Specimen>
    </>
  )
}

/**
 * Both heights feed the sizes of the large list as well as the styles below, so change them here
 * and not in one place alone. They must stay above the styles, which read them while the module
 * loads; the component reads them only when it renders.
 */
const HEADER = SPACING.SPACING_32
const ROW = SPACING.SPACING_40

const styles = StyleSheet.create({
  page: { height: 120 },
  frame: {
    height: 300,
    marginBottom: SPACING.SPACING_8,
    borderWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
  header: { height: HEADER, paddingHorizontal: SPACING.SPACING_16, backgroundColor: COLORS.INFO10 },
  row: { height: ROW, paddingHorizontal: SPACING.SPACING_16, backgroundColor: COLORS.NEUTRAL0 },
})
