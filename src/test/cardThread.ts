import type { CardThread } from '@/feature/Chat/card/CardProps'

/** The thread of a card under test, which is the newest card there. The callbacks are mocks. */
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
