import type { CardThread } from '@/feature/Chat/card/CardProps'

/** The props that a thread passes to its latest card. The callbacks are mocks. */
export const cardThread = {
  chatHistoryId: 't',
  isThread: true,
  isGlobal: false,
  isOldMessage: false,
  isLatestPayment: true,
  isFocus: false,
  onSend: jest.fn(),
  retractMessage: jest.fn(),
  setMessages: jest.fn(),
  setTyping: jest.fn(),
  goToThread: jest.fn(),
  clearOpeningAction: jest.fn(),
  handleDisableTransaction: jest.fn(),
  handleDeleteTransaction: jest.fn(),
} satisfies CardThread
