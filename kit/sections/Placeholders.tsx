/*
 * Shows the loading placeholders, from single lines up to whole pages. Those that need no props
 * are listed by name and looked up in Skeleton, while the ones shown with props or in groups are
 * written out. Whole pages stand side by side in a horizontal scroll view.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { SCREEN_WIDTH, SPACING } from '@/core/constants/deviceScale'
import { Skeleton } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

/**
 * Each name serves as the lookup in Skeleton, the React key and the visible title. The const
 * assertion keeps the names literal, so a name that Skeleton lacks is a type error.
 */
const PAGES = [
  'AddProfile',
  'PinPage',
  'ProfileSettings',
  'JarBudgeting',
  'JarsBudgetManagement',
  'TransactionDetail',
  'TutorialItem',
  'TutorialDetail',
  'IncomeAutoSplit',
  'LowBudgetWarning',
  'ProfileSharing',
  'SimpleList',
] as const

const PIECES = ['Line', 'TransactionOverview', 'Messages', 'SearchBar', 'Tags'] as const

export default function Placeholders() {
  return (
    <>
      <Specimen name="list">
        <Skeleton.Line />
        <Skeleton.TransactionItem />
        <Skeleton.TransactionItem />
        <Skeleton.TransactionItem />
      </Specimen>
      {PIECES.map((name) => {
        // Needs a capitalised variable, as JSX has no syntax for a computed tag and would take a
        // lower-case name for a built-in element.
        const Piece = Skeleton[name]
        return (
          <Specimen key={name} name={name}>
            <Piece />
          </Specimen>
        )
      })}
      <Specimen row name="QuickPins, Circle, Categories">
        <Skeleton.QuickPins />
        <Skeleton.Circle width={100} />
        <Skeleton.Categories />
      </Specimen>
      <Specimen row name="BarChart, PieChart">
        <Skeleton.BarChart />
        <Skeleton.BarChart isFull />
        <Skeleton.PieChart />
      </Specimen>
      <ScrollView horizontal contentContainerStyle={styles.pages}>
        {PAGES.map((name) => {
          const Page = Skeleton[name]
          return (
            <Specimen key={name} name={name}>
              <View style={styles.page}>
                <Page />
              </View>
            </Specimen>
          )
        })}
      </ScrollView>
    </>
  )
}

/**
 * Each page gets the width of the screen and a fixed height, so a placeholder has the room it
 * would have as a real page.
 */
const styles = StyleSheet.create({
  pages: { gap: SPACING.SPACING_16 },
  page: { width: SCREEN_WIDTH, height: 700 },
})
