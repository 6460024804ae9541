/*
 * Opens every kind of overlay from a button: dialogs, the update notice, bottom sheets, a side
 * panel and toasts. Dialogs and toasts are requested by a function call with their content as an
 * argument, and nothing for them is rendered here. The update notice and the sheets are mounted
 * here but opened through refs, while the side panel follows a boolean in state. The dialog
 * samples differ only in the options they pass.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { ModalizeManager } from '@/components/ModalizeManager/ModalizeManager'
import type { OverlayHandle } from '@/components/overlays/overlayHandle'
import { ModalProviderService, UpdateRequiredPopupRef } from '@/components/overlays/references'
import { SidePanel } from '@/components/SidePanel/SidePanel'
import { Text } from '@/components/Text/Text'
import { showToast } from '@/components/ToastMessage/showToast'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { UpdateRequiredPopup } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

export default function Overlays() {
  const { t } = useTranslate()
  const [isBeside, setIsBeside] = useState(false)

  // Covers a dialog with two buttons and a danger style for the confirming one. Confirming only
  // shows a toast; no transaction is touched.
  const confirm = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('transactionDetail.deleteLabel'),
      content: t('transactionDetail.deleteDescription'),
      labelButtonNo: t('transactionDetail.cancel'),
      labelButtonYes: t('transactionDetail.delete'),
      typeButtonYesProps: 'danger',
      onPressYes: () => showToast({ type: 'success', text1: t('toast.transactionDeletedSuccess') }),
    })
  // Has just one button, as no label for a "no" button is passed. The two description flags take
  // the place of a content string.
  const inform = () =>
    ModalProviderService.show({
      iconName: 'info',
      iconProps: { color: COLORS.INFO50 },
      title: t('report.totalBudget'),
      isTotalBudgetDesc: true,
      isGroupExpenseDesc: true,
      labelButtonYes: t('button.continue'),
    })
  // Passes an initial input value, which makes this the dialog with a text field. Presses on the
  // backdrop are disabled, so a stray tap does not discard what was typed.
  const rename = () =>
    ModalProviderService.show({
      title: t('menu.userName'),
      inputValue: 'Lan Anh',
      labelButtonNo: t('transactionDetail.cancel'),
      labelButtonYes: t('imagePicker.done'),
      isDisableBackdropPress: true,
      // The parameter is called text1 so that it can be passed on under that name; the toast then
      // shows the text that the dialog handed over.
      onChangeValue: (text1) => showToast({ type: 'info', text1 }),
    })
  // Replaces the usual pair of buttons with a column of its own and adds a check box, whose text
  // is a long translation with an inserted address. The handlers are empty because the sample is
  // about the layout.
  const choose = () =>
    ModalProviderService.show({
      content: t('modal.noteBeforeUsingAppleID'),
      checkBoxContent: t('toast.emailVerifyLinkHasSent', { email: 'lan@example.vn' }),
      customButtonsLayout: {
        direction: 'column',
        buttons: [
          { labelButton: t('button.continue'), typeButton: 'primary', onPressButton: () => {} },
          { labelButton: t('button.setUpLater'), typeButton: 'secondary', onPressButton: () => {} },
        ],
      },
    })

  return (
    <>
      <Specimen row name="dialog">
        <Button secondary textType="h6" label="Confirm" onPress={confirm} />
        <Button secondary textType="h6" label="Inform" onPress={inform} />
        <Button secondary textType="h6" label="Rename" onPress={rename} />
        <Button secondary textType="h6" label="Choose" onPress={choose} />
      </Specimen>
      <Specimen row name="notice of a new version">
        <Button
          secondary
          textType="h6"
          label="Open"
          onPress={() => UpdateRequiredPopupRef.current?.show()}
        />
        <UpdateRequiredPopup />
      </Specimen>
      <Specimen row name="bottom sheet as high as its content, which scrolls in a low window">
        {[3, 30].map((count) => (
          <SampleSheet key={count} count={count} />
        ))}
      </Specimen>
      <Specimen row name="side panel, for tablets">
        <Button secondary textType="h6" label="Open" onPress={() => setIsBeside(true)} />
        <SidePanel
          isVisible={isBeside}
          title={t('screenName.editQuickPins')}
          height={80}
          onClose={() => setIsBeside(false)}
        >
          {null}
        </SidePanel>
      </Specimen>
      <Specimen row name="toasts">
        {(['success', 'error', 'info', 'warning'] as const).map((type) => (
          <Button
            key={type}
            secondary
            textType="h6"
            label={type}
            onPress={() =>
              showToast({
                type,
                text1: t('toast.emailVerifyLinkHasSent', { email: 'lan@example.vn' }),
              })
            }
          />
        ))}
      </Specimen>
    </>
  )
}

/**
 * A component of its own, so that each sheet in the list has its own ref and opens independently
 * of the other. The count decides the height: 3 lines make a short sheet, 30 lines a tall one that
 * may need to scroll.
 */
function SampleSheet({ count }: { count: number }) {
  const { t } = useTranslate()
  // Null until ModalizeManager has filled it through its refs prop, hence the optional calls. The
  // button shows the sheet and the close prop hides it through this same handle.
  const sheet = useRef<OverlayHandle<object>>(null)

  return (
    <>
      <Button
        secondary
        textType="h6"
        label={`${count} lines`}
        onPress={() => sheet.current?.show()}
      />
      <ModalizeManager
        refs={sheet}
        label={t('screenName.tutorials')}
        close={() => sheet.current?.hide()}
      >
        <View style={styles.sheet}>
          {Array.from({ length: count }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the order of the lines never changes
            <Text key={index} type="body1">
              {t('instruction.descStepOne')}
            </Text>
          ))}
        </View>
      </ModalizeManager>
    </>
  )
}

const styles = StyleSheet.create({
  sheet: { gap: SPACING.SPACING_8, padding: SPACING.SPACING_20 },
})
