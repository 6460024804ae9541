import { useInfiniteQuery, useMutation } from '@tanstack/react-query'
import type { TadaDocumentNode } from 'gql.tada'
import { randomUUID } from '@/core/platform/randomId'
import { client } from '@/core/server/client'
import type { VariablesOf } from '@/core/server/graphql'
import { retryOnce } from '@/core/server/retryOnce'
import { LoggerService } from '@/core/utils/logger'
import {
  ANALYZE_TRANSACTION_MESSAGE,
  CHAT_LIST_TRANSACTION,
  CREATE_CHAT_MESSAGE,
  CREATE_CHAT_MESSAGE_AND_REPLY,
  CREATE_CHAT_THREAD,
  GENERATE_CHAT_MISC_RESPONSE,
  GENERATE_CHAT_MISC_THREAD_RESPONSE,
  GET_LIST_CHAT_RESPONSE,
  GET_MISC_RESPONSE,
  UPDATE_CHAT_MESSAGE,
  UPDATE_CHAT_TRANSACTION_MEMBERS,
  USER_CREATE_GLOBAL_CHAT_MESSAGES,
  USER_READ_ALL_CHAT_MESSAGES,
  USER_READ_ALL_MAIN_CHAT_MESSAGES,
  USER_READ_ALL_THREAD_CHAT_MESSAGES,
  USER_READ_GLOBAL_CHAT_MESSAGES,
  USER_READ_MAIN_CHAT_MESSAGES,
  USER_READ_THREAD_CHAT_MESSAGES,
} from './documents'
import { requestThread } from './requestThread'

// Every request of the chat, a hook each. A failure is only logged here: what it means to the person
// depends on who asked.

/** One message as the server takes it. */
export type ChatMessageInput = VariablesOf<typeof UPDATE_CHAT_MESSAGE>['chatMessage']

/** Of a main chat. */
export const MESSAGES_PER_PAGE = 20

interface ChatPage {
  /** Without fields it stands for the global chat. */
  chatFilter: VariablesOf<typeof GET_LIST_CHAT_RESPONSE>['chatFilter']
  /** Counted from 1. */
  page: number
}

export const requestMainChat = ({ chatFilter, page }: ChatPage) =>
  client.request(GET_LIST_CHAT_RESPONSE, {
    chatFilter,
    pagination: { page, limit: MESSAGES_PER_PAGE },
  })

/** Sends the document with whatever variables it takes. */
const send =
  <Answer, Given extends object>(document: TadaDocumentNode<Answer, Given>) =>
  (given: Given) =>
    client.request(document as TadaDocumentNode<Answer, object>, given)

const log = (hook: string) => (error: Error) =>
  LoggerService({ funcName: `useChatAPI.${hook}`, text: error })

const useRequest = <Given, Answer>(hook: string, mutationFn: (given: Given) => Promise<Answer>) =>
  useMutation({ mutationFn, retry: retryOnce, onError: log(hook) })

/** What somebody said is sent only once, and stays where it is shown. */
const useWrite = <Given, Answer>(hook: string, mutationFn: (given: Given) => Promise<Answer>) =>
  useMutation({ mutationFn, retry: 0, onError: log(hook) })

export const useCreateChatMessageAPI = () =>
  useWrite('useCreateChatMessageAPI', (chatMessages: ChatMessageInput[]) =>
    client.request(CREATE_CHAT_MESSAGE, { chatMessages }),
  )

export const useCreateThreadAPI = () => useWrite('useCreateThreadAPI', send(CREATE_CHAT_THREAD))

export const useCreateGlobalMessageAPI = () =>
  useWrite('useCreateGlobalMessageAPI', send(USER_CREATE_GLOBAL_CHAT_MESSAGES))

/** @toCome */
export const useUpdateChatMessageAPI = () =>
  useWrite('useUpdateChatMessageAPI', (chatMessage: ChatMessageInput) =>
    client.request(UPDATE_CHAT_MESSAGE, { chatMessage }),
  )

/** @toCome */
export const useCreateChatMessageAndReplyAPI = () =>
  useWrite('useCreateChatMessageAndReplyAPI', send(CREATE_CHAT_MESSAGE_AND_REPLY))

/** Keeps whom the user has chosen on a card. */
export const useUpdateChatTransactionMembers = () =>
  useWrite('useUpdateChatTransactionMembers', send(UPDATE_CHAT_TRANSACTION_MEMBERS))

type SmallTalk = VariablesOf<typeof GENERATE_CHAT_MISC_THREAD_RESPONSE>['miscThreadInput']

/** The server keeps what was said, and its answer, if it has one. */
export const useGenerateMiscThreadResponse = () =>
  useRequest('useGenerateMiscThreadResponse', (miscThreadInput: SmallTalk) =>
    client.request(GENERATE_CHAT_MISC_THREAD_RESPONSE, { miscThreadInput }),
  )

/** @toCome */
export const useGenerateMiscResponse = () =>
  useRequest('useGenerateMiscResponse', send(GENERATE_CHAT_MISC_RESPONSE))

/** @toCome */
export const useMutationGetMiscMessage = () =>
  useRequest('useMutationGetMiscMessage', send(GET_MISC_RESPONSE))

type TransactionMessage = VariablesOf<typeof ANALYZE_TRANSACTION_MESSAGE>['transactionMessageInput']

export const useAnalyzeTransactionMessage = () =>
  useRequest('useAnalyzeTransactionMessage', (transactionMessageInput: TransactionMessage) =>
    client.request(ANALYZE_TRANSACTION_MESSAGE, { transactionMessageInput }),
  )

type ListRequest = VariablesOf<typeof CHAT_LIST_TRANSACTION>

const creationIds = new WeakMap<ListRequest, string>()

/** The server also keeps the list in the thread where it was asked for: once, also when it is asked a second time. */
export const useMutationGetChatListTransactions = () =>
  useRequest('useMutationGetChatListTransactions', (wanted: ListRequest) => {
    const creationId = creationIds.get(wanted) ?? randomUUID()
    creationIds.set(wanted, creationId)
    return client.request(CHAT_LIST_TRANSACTION, wanted, { creationId })
  })

/** One page of a main chat. */
export const useMutationGetChatList = () => useRequest('useMutationGetChatList', requestMainChat)

export const useMutationGetChatThreadList = () =>
  useRequest('useMutationGetChatThreadList', requestThread)

/**
 * A main chat, page by page as `data`. It asks only when its owner fetches.
 * @toCome
 */
export const useGetChatList = ({ chatFilter, page }: ChatPage) =>
  useInfiniteQuery({
    queryKey: [`${JSON.stringify(chatFilter)}${page}`],
    queryFn: async ({ pageParam }) =>
      (await requestMainChat({ chatFilter, page: pageParam })).getChatList,
    initialPageParam: 1,
    getNextPageParam: (last) => last?.nextPage,
    select: ({ pages }) => pages,
    enabled: false,
    gcTime: 0,
    retry: 1,
    meta: { onError: log('getChatList') },
  })

export const useUserReadAllChatMessages = () =>
  useRequest('useUserReadAllChatMessages', send(USER_READ_ALL_CHAT_MESSAGES))

/** @toCome */
export const useUserReadAllMainChatMessages = () =>
  useRequest('useUserReadAllMainChatMessages', send(USER_READ_ALL_MAIN_CHAT_MESSAGES))

export const useUserReadAllThreadChatMessages = () =>
  useRequest('useUserReadAllThreadChatMessages', send(USER_READ_ALL_THREAD_CHAT_MESSAGES))

/** @toCome */
export const useUserReadMainChatMessages = () =>
  useRequest('useUserReadMainChatMessages', send(USER_READ_MAIN_CHAT_MESSAGES))

/** @toCome */
export const useUserReadThreadChatMessages = () =>
  useRequest('useUserReadThreadChatMessages', send(USER_READ_THREAD_CHAT_MESSAGES))

export const useUserReadGlobalChatMessages = () =>
  useRequest('useUserReadGlobalChatMessages', send(USER_READ_GLOBAL_CHAT_MESSAGES))
