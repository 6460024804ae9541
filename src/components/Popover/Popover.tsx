import type { ReactNode } from 'react'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { COLORS } from '@/core/constants/colors'
import { PopoverCard, type PopoverCardProps } from './PopoverCard'

export interface PopoverProps extends PopoverCardProps {
  isVisible: boolean
  /** The name of what opens, for who hears the screen. */
  label: string
  /** Called by a press beside it, the back button and Escape. */
  onClose: () => void
  children: ReactNode
}

/** A small card beside the button that opens it. */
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
