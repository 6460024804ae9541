import { createRef } from 'react'
import type { SheetOptions } from '@/components/BottomSheetProvider/sheetOptions'
import type { DialogOptions } from '@/components/ModalProvider/dialogOptions'
import type { PinPageParams, TransactionFormParams } from '@/core/navigation/routeParams'
import type { AccountProfile } from '@/core/types/accountProfile'
import { createOverlayRef, type OverlayHandle, overlayService } from './overlayHandle'

/**
 * The app-wide overlays. Each has one host, which binds itself to its reference with `useOverlay`;
 * any part of the app opens it through its service or, where it has none, through the reference.
 */

type NoOptions = Record<never, never>

export const ModalProviderRef = createOverlayRef<DialogOptions>()
export const ModalProviderService = overlayService(ModalProviderRef)

export const LoadingProviderRef = createOverlayRef<NoOptions>()

export const VoiceChatTutorialRef = createOverlayRef<NoOptions>()
export const VoiceChatTutorialService = overlayService(VoiceChatTutorialRef)

export interface InstructionsOptions {
  /** Called when the instructions are gone, read or skipped. */
  handleReadTutorial: () => void
}
export const InstructionsForUseRef = createOverlayRef<InstructionsOptions>()

/** @toCome */
export const UpdateRequiredPopupRef = createOverlayRef<NoOptions>()

export const QuickPinsProviderRef = createOverlayRef<NoOptions>()

interface LegalPageOptions {
  label: string
  html: string
}
export const TermsPrivacyProviderRef = createOverlayRef<LegalPageOptions>()

/** The transaction form and the pinned-page editor of tablets take the params of their screens. */
export const TransactionCRUDProviderRef = createOverlayRef<TransactionFormParams>()
export const TransactionCRUDProviderService = overlayService(TransactionCRUDProviderRef)
export const PinPageProviderRef = createOverlayRef<PinPageParams>()
export const PinPageProviderService = overlayService(PinPageProviderRef)

interface BottomSheetHandle {
  show: (options: SheetOptions) => void
  /** Hands the result to the opener; without one, what the panel last reported. */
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
  ...overlayService(ModalAccountProfileProviderRef),
  update: (accountProfiles: AccountProfile[]) =>
    ModalAccountProfileProviderRef.current?.updateOptions(accountProfiles),
}

/** Sheets that lie beside the app, with nothing to pass to them: the chat, and the panels of a tablet's home. */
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
