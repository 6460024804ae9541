/*
 * Shows the tiles for pinned pages in each of their states, and the editor that opens for a pin.
 * Three tiles share one sample pin and differ only in their props, which makes the states easy to
 * compare. The editor is opened through a service call, and its provider is mounted here inside a
 * GuestSession.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { PinPageProviderService } from '@/components/overlays/references'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PinTile } from '@/core/types/pinnedPage'
import {
  PinPageProvider,
  QuickPinItem,
  QuickPinItemEmpty,
  QuickPinItemLoading,
} from '@/shell/sharedComponents'
import { GuestSession } from '../GuestSession'
import { Specimen } from '../Specimen'

/**
 * A quarter each, so the four tiles fill exactly one row.
 */
const WIDTH = '25%'

export default function Pins() {
  const { t } = useTranslate()
  // Lets the removable tile go back and forth: openQuickAccessActions marks it as deleted and
  // handleRemoveQuickPin clears the mark. No stored pin changes.
  const [isDeleted, setIsDeleted] = useState(false)
  // Built during render because the title is translated. The colour is the name of a colour, not
  // its value, and the screen name is the same one that the editor is opened with.
  const pin: PinTile = {
    _id: 'report',
    type: 'CUSTOM',
    title: t('report.label'),
    iconName: 'report',
    color: 'INFO50',
    screen: { name: 'REPORT' },
  }

  return (
    <>
      <Specimen name="quick pins: active, inactive, removable, empty">
        <View style={styles.row}>
          <QuickPinItem pin={pin} width={WIDTH} onPress={() => {}} />
          <QuickPinItem isInactive pin={pin} width={WIDTH} />
          <QuickPinItem
            pin={pin}
            width={WIDTH}
            action="remove"
            isDeleted={isDeleted}
            openQuickAccessActions={() => setIsDeleted(true)}
            handleRemoveQuickPin={() => setIsDeleted(false)}
          />
          <QuickPinItemEmpty width={WIDTH} />
        </View>
      </Specimen>
      <Specimen name="quick pins: loading">
        <QuickPinItemLoading />
      </Specimen>
      <Specimen row name="editor of a pin, for tablets">
        <Button
          secondary
          textType="h6"
          label="Open"
          onPress={() => PinPageProviderService.show({ screen: { name: 'REPORT' } })}
        />
        <GuestSession>
          <PinPageProvider />
        </GuestSession>
      </Specimen>
    </>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
