import type { CardThread } from '@/feature/Chat/card/CardProps'

/** The place of a thread's newest card, which records what the card does there. */
export const cardThread = {
  chatHistoryId: 't',
  isThread: true,
  isGlobal: false,
  isOldMessage: false,
  isLatestPayment: true,
  isFocus: false,
  onSend: jest.fn(),
  takeBack: jest.fn(),
  setMessages: jest.fn(),
  setTyping: jest.fn(),
  goToThread: jest.fn(),
  endOpeningAction: jest.fn(),
  handleDisableTransaction: jest.fn(),
  handleDeleteTransaction: jest.fn(),
} satisfies CardThread
