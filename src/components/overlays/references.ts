import { createRef } from 'react'
import type { SheetOptions } from '@/components/BottomSheetProvider/sheetOptions'
import type { DialogOptions } from '@/components/ModalProvider/dialogOptions'
import type { PinPageParams, TransactionFormParams } from '@/core/navigation/routeParams'
import type { AccountProfile } from '@/core/types/accountProfile'
import { createOverlayRef, createOverlayService, type OverlayHandle } from './overlayHandle'

/**
 * The app-wide overlays. Each is mounted once and registers itself in its reference with `useOverlay`. Open
 * it through its service or, if it has none, through the reference.
 */

type NoOptions = Record<never, never>

export const ModalProviderRef = createOverlayRef<DialogOptions>()
export const ModalProviderService = createOverlayService(ModalProviderRef)

export const LoadingProviderRef = createOverlayRef<NoOptions>()

export const VoiceChatTutorialRef = createOverlayRef<NoOptions>()
export const VoiceChatTutorialService = createOverlayService(VoiceChatTutorialRef)

export interface InstructionsOptions {
  /** Called when the instructions have closed, whether the user has read or skipped them. */
  handleReadTutorial: () => void
}
export const InstructionsForUseRef = createOverlayRef<InstructionsOptions>()

export const UpdateRequiredPopupRef = createOverlayRef<NoOptions>()

export const QuickPinsProviderRef = createOverlayRef<NoOptions>()

interface LegalPageOptions {
  label: string
  html: string
}
export const TermsPrivacyProviderRef = createOverlayRef<LegalPageOptions>()

/** On tablets, the transaction form and the pinned-page editor are overlays with the params of their screens. */
export const TransactionCRUDProviderRef = createOverlayRef<TransactionFormParams>()
export const TransactionCRUDProviderService = createOverlayService(TransactionCRUDProviderRef)
export const PinPageProviderRef = createOverlayRef<PinPageParams>()
export const PinPageProviderService = createOverlayService(PinPageProviderRef)

interface BottomSheetHandle {
  show: (options: SheetOptions) => void
  /** Closes the sheet and returns `result` or, without it, the last result that the panel reported. */
  hide: (result?: unknown) => void
}
export const BottomSheetProviderRef = createRef<BottomSheetHandle>()
export const BottomSheetProviderService = {
  show: (options: SheetOptions) => BottomSheetProviderRef.current?.show(options),
  close: () => BottomSheetProviderRef.current?.hide(),
}

export interface ProfileChooserOptions {
  title: string
  accountProfiles: AccountProfile[]
  onSwitchProfile: (accountProfileId: string) => void
}
interface ProfileChooserHandle extends OverlayHandle<ProfileChooserOptions> {
  updateOptions: (accountProfiles: AccountProfile[]) => void
}
export const ModalAccountProfileProviderRef = createRef<ProfileChooserHandle>()
export const ModalAccountProfileProviderService = {
  ...createOverlayService(ModalAccountProfileProviderRef),
  update: (accountProfiles: AccountProfile[]) =>
    ModalAccountProfileProviderRef.current?.updateOptions(accountProfiles),
}

/** Sheets next to the app that need no options: the chat, and the panels of the home screen on tablets. */
export interface SideSheetHandle {
  expand: () => void
  close: () => void
}
export const MenuProviderRef = createRef<SideSheetHandle>()
export const ProfileProviderRef = createRef<SideSheetHandle>()
export const ChatProviderRef = createRef<SideSheetHandle>()
export const ChatProviderService = {
  show: () => ChatProviderRef.current?.expand(),
  close: () => ChatProviderRef.current?.close(),
}
