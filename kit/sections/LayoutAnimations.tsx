/*
 * Demonstrates two ways to animate a layout change. In the first, a handler calls
 * animateNextLayout() by hand just before it changes the list. In the second, LayoutAnimator
 * receives the changing value as its trigger, so the button only has to flip the state. The
 * closing text sits below the animator to show that content outside it moves too.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { LayoutAnimator } from '@/components/LayoutAnimator/LayoutAnimator'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { Specimen } from '../Specimen'

const JARS = ['Necessities', 'Play', 'Education', 'Give']

export default function LayoutAnimations() {
  const [jars, setJars] = useState(JARS)
  const [isOpen, setIsOpen] = useState(false)

  // Returns a press handler for a list that was already worked out during render. The animation is
  // requested before the state changes, because it concerns the layout that this change causes.
  // The callers pass copies, from spread, slice and toReversed, so neither the current state nor
  // JARS is mutated. Removing from an empty list just gives another empty list.
  const animateTo = (next: string[]) => () => {
    animateNextLayout()
    setJars(next)
  }

  return (
    <>
      <Specimen name="animateNextLayout(): new and removed rows fade, the others move">
        <View style={styles.buttons}>
          <Button
            secondary
            textType="h6"
            label="Add"
            onPress={animateTo([...jars, `${jars.length}`])}
          />
          <Button secondary textType="h6" label="Remove" onPress={animateTo(jars.slice(1))} />
          <Button secondary textType="h6" label="Reverse" onPress={animateTo(jars.toReversed())} />
        </View>
        <View style={styles.card}>
          {jars.map((jar) => (
            <Text key={jar} type="body1">
              {jar}
            </Text>
          ))}
        </View>
      </Specimen>
      <Specimen name="LayoutAnimator: animates the layout when its content changes">
        <Button secondary textType="h6" label="Hint" onPress={() => setIsOpen(!isOpen)} />
        <LayoutAnimator trigger={isOpen}>
          {isOpen && <Text type="body1">At least 8 letters, a number and a special character</Text>}
        </LayoutAnimator>
      </Specimen>
      <Text type="body1">This text moves when the hint appears.</Text>
    </>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACING.SPACING_8 },
  card: {
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
