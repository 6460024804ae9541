import { createRef } from 'react'
import type { SheetOptions } from '@/components/BottomSheetProvider/sheetOptions'
import type { DialogOptions } from '@/components/ModalProvider/dialogOptions'
import type { PinPageParams, TransactionFormParams } from '@/core/navigation/routeParams'
import type { AccountProfile } from '@/core/types/accountProfile'
import { createOverlayRef, createOverlayService, type OverlayHandle } from './overlayHandle'

/**
 * References to the overlays that all screens share, such as dialogs and the bottom sheet. To open an
 * overlay, use its service if it has one, otherwise its reference.
 */

type NoOptions = Record<never, never>

export const ModalProviderRef = createOverlayRef<DialogOptions>()
export const ModalProviderService = createOverlayService(ModalProviderRef)

export const LoadingProviderRef = createOverlayRef<NoOptions>()

export const VoiceChatTutorialRef = createOverlayRef<NoOptions>()
export const VoiceChatTutorialService = createOverlayService(VoiceChatTutorialRef)

export interface InstructionsOptions {
  /** Called after the instructions have closed. */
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

/**
 * On tablets, the form for a transaction and the form for a pinned page open as overlays. On phones, they are
 * screens with the same params.
 */
export const TransactionCRUDProviderRef = createOverlayRef<TransactionFormParams>()
export const TransactionCRUDProviderService = createOverlayService(TransactionCRUDProviderRef)
export const PinPageProviderRef = createOverlayRef<PinPageParams>()
export const PinPageProviderService = createOverlayService(PinPageProviderRef)

interface BottomSheetHandle {
  show: (options: SheetOptions) => void
  /** Closes the sheet and returns `result`. If it is missing, returns the user's current choice. */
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

/** The chat, the menu and the profile settings. On tablets, they open beside the current screen. */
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
