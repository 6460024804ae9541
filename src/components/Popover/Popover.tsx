import type { ReactNode } from 'react'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { COLORS } from '@/core/constants/colors'
import { PopoverCard, type PopoverCardProps } from './PopoverCard'

export interface PopoverProps extends PopoverCardProps {
  isVisible: boolean
  /** Screen readers announce this name when the popover opens. */
  label: string
  /** Called when the user presses outside the popover, Escape or the device's back button. */
  onClose: () => void
  children: ReactNode
}

/** A small card that appears next to the button that opens it. */
export function Popover({ isVisible, label, onClose, ...card }: PopoverProps) {
  return (
    <ModalManager
      isVisible={isVisible}
      label={label}
      onBackdropPress={onClose}
      animationIn="fadeIn"
      animationOut="fadeOut"
      avoidKeyboard={false}
      backdropColor={COLORS.TRANSPARENT}
      style={{ margin: 0 }}
    >
      <PopoverCard {...card} />
    </ModalManager>
  )
}
