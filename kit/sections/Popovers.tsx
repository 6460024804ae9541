/*
 * Places four menu buttons near the corners of the section to show how a popover positions itself
 * in each case. Every button has its own state and anchor, so the menus work independently. A
 * press opens the popover next to the button, and either dismissing it or choosing an option
 * closes it.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Popover } from '@/components/Popover/Popover'
import { PinOptions } from '@/components/SheetPanels/PinOptions'
import { normalize } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { Specimen } from '../Specimen'

export default function Popovers() {
  return (
    <Specimen name="opens next to its button and stays inside the window">
      <View style={styles.corners}>
        <SampleMenu label="Left" />
        <SampleMenu label="Right" />
      </View>
      <View style={styles.room} />
      <View style={styles.corners}>
        <SampleMenu label="Lower left" />
        <SampleMenu label="Lower right" />
      </View>
    </Specimen>
  )
}

function SampleMenu({ label }: { label: string }) {
  const { t } = useTranslate()
  const [isVisible, setIsVisible] = useState(false)
  // Refers to the View around the button. The ref itself is passed on, not its current value,
  // because that is still null during the first render.
  const button = useRef<ComponentRef<typeof View>>(null)
  // Used for dismissing and for all three options, so choosing one does nothing except close the
  // menu.
  const close = () => setIsVisible(false)

  return (
    <View ref={button}>
      <Button secondary textType="h6" label={label} onPress={() => setIsVisible(true)} />
      <Popover
        isVisible={isVisible}
        label={label}
        anchor={button}
        width={normalize(220)}
        onClose={close}
      >
        <PinOptions
          pinOptions={[
            { id: 'edit', icon: 'edit', label: t('button.edit'), onPress: close },
            { id: 'share', icon: 'share', label: t('button.share'), onPress: close },
            { id: 'delete', icon: 'delete', label: t('button.delete'), onPress: close },
          ]}
        />
      </Popover>
    </View>
  )
}

/**
 * The corners style pushes two buttons to opposite edges, and room keeps the two rows far enough
 * apart for the lower menus to open from a different height.
 */
const styles = StyleSheet.create({
  corners: { flexDirection: 'row', justifyContent: 'space-between' },
  room: { height: normalize(420) },
})
