import { useState } from 'react'
import { Button } from '@/components/Button/Button'
import { ModalProviderService } from '@/components/overlays/references'
import { SidePanel } from '@/components/SidePanel/SidePanel'
import { showToast } from '@/components/ToastMessage/showToast'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'
import { Specimen } from '../Specimen'

export default function Overlays() {
  const { t } = useTranslate()
  const [isBeside, setIsBeside] = useState(false)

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
  const inform = () =>
    ModalProviderService.show({
      iconName: 'info',
      iconProps: { color: COLORS.INFO50 },
      title: t('report.totalBudget'),
      isTotalBudgetDesc: true,
      isGroupExpenseDesc: true,
      labelButtonYes: t('button.continue'),
    })
  const rename = () =>
    ModalProviderService.show({
      title: t('menu.userName'),
      inputValue: 'Lan Anh',
      labelButtonNo: t('transactionDetail.cancel'),
      labelButtonYes: t('imagePicker.done'),
      isDisableBackdropPress: true,
      onChangeValue: (text1) => showToast({ type: 'info', text1 }),
    })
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
      <Specimen row name="panel beside a tablet's screen">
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
