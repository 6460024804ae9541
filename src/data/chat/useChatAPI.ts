import { useInfiniteQuery, useMutation } from '@tanstack/react-query'
import type { TadaDocumentNode } from 'gql.tada'
import { randomUUID } from '@/core/platform/randomId'
import { client } from '@/core/server/client'
import type { VariablesOf } from '@/core/server/graphql'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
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
import { requestThreadMessages } from './requestThreadMessages'

// Hooks that send the chat's requests. They only log errors, because the caller decides whether to show them.

/** A message in the server's format. */
export type ChatMessageInput = VariablesOf<typeof UPDATE_CHAT_MESSAGE>['chatMessage']

/** The number of messages on a page of a main chat. */
export const MESSAGES_PER_PAGE = 20

interface ChatPage {
  /** Empty for the global chat. */
  chatFilter: VariablesOf<typeof GET_LIST_CHAT_RESPONSE>['chatFilter']
  /** The first page is 1. */
  page: number
}

export const requestMainChatPage = ({ chatFilter, page }: ChatPage) =>
  client.request(GET_LIST_CHAT_RESPONSE, {
    chatFilter,
    pagination: { page, limit: MESSAGES_PER_PAGE },
  })

/** Returns a function that sends a GraphQL document with the given variables. */
const createRequest =
  <Answer, Given extends object>(document: TadaDocumentNode<Answer, Given>) =>
  (variables: Given) =>
    client.request(document as TadaDocumentNode<Answer, object>, variables)

const createLogger = (hook: string) => (error: Error) =>
  LoggerService({ funcName: `useChatAPI.${hook}`, text: error })

const useRequest = <Given, Answer>(
  hook: string,
  mutationFn: (variables: Given) => Promise<Answer>,
) => useMutation({ mutationFn, retry: shouldRetryOnce, onError: createLogger(hook) })

/**
 * Never retries, because the server might store the message twice. The chat lets the user send a failed message again.
 */
const useMessageMutation = <Given, Answer>(
  hook: string,
  mutationFn: (variables: Given) => Promise<Answer>,
) => useMutation({ mutationFn, retry: 0, onError: createLogger(hook) })

export const useCreateChatMessageAPI = () =>
  useMessageMutation('useCreateChatMessageAPI', (chatMessages: ChatMessageInput[]) =>
    client.request(CREATE_CHAT_MESSAGE, { chatMessages }),
  )

export const useCreateThreadAPI = () =>
  useMessageMutation('useCreateThreadAPI', createRequest(CREATE_CHAT_THREAD))

export const useCreateGlobalMessageAPI = () =>
  useMessageMutation('useCreateGlobalMessageAPI', createRequest(USER_CREATE_GLOBAL_CHAT_MESSAGES))

/** @toCome */
export const useUpdateChatMessageAPI = () =>
  useMessageMutation('useUpdateChatMessageAPI', (chatMessage: ChatMessageInput) =>
    client.request(UPDATE_CHAT_MESSAGE, { chatMessage }),
  )

/** @toCome */
export const useCreateChatMessageAndReplyAPI = () =>
  useMessageMutation(
    'useCreateChatMessageAndReplyAPI',
    createRequest(CREATE_CHAT_MESSAGE_AND_REPLY),
  )

/** Saves the members that the user has selected on a card. */
export const useUpdateChatTransactionMembers = () =>
  useMessageMutation(
    'useUpdateChatTransactionMembers',
    createRequest(UPDATE_CHAT_TRANSACTION_MEMBERS),
  )

type SmallTalk = VariablesOf<typeof GENERATE_CHAT_MISC_THREAD_RESPONSE>['miscThreadInput']

/** Saves a message without a specific request, such as "Thank you". Returns the server's reply if there is one. */
export const useGenerateMiscThreadResponse = () =>
  useRequest('useGenerateMiscThreadResponse', (miscThreadInput: SmallTalk) =>
    client.request(GENERATE_CHAT_MISC_THREAD_RESPONSE, { miscThreadInput }),
  )

/** @toCome */
export const useGenerateMiscResponse = () =>
  useRequest('useGenerateMiscResponse', createRequest(GENERATE_CHAT_MISC_RESPONSE))

/** @toCome */
export const useMutationGetMiscMessage = () =>
  useRequest('useMutationGetMiscMessage', createRequest(GET_MISC_RESPONSE))

type TransactionMessage = VariablesOf<typeof ANALYZE_TRANSACTION_MESSAGE>['transactionMessageInput']

export const useAnalyzeTransactionMessage = () =>
  useRequest('useAnalyzeTransactionMessage', (transactionMessageInput: TransactionMessage) =>
    client.request(ANALYZE_TRANSACTION_MESSAGE, { transactionMessageInput }),
  )

type ListRequest = VariablesOf<typeof CHAT_LIST_TRANSACTION>

const creationIds = new WeakMap<ListRequest, string>()

/**
 * Loads a list of transactions, which the server also adds to the thread. All attempts send the same id, so that a
 * retry does not add the list twice.
 */
export const useMutationGetChatListTransactions = () =>
  useRequest('useMutationGetChatListTransactions', (variables: ListRequest) => {
    const creationId = creationIds.get(variables) ?? randomUUID()
    creationIds.set(variables, creationId)
    return client.request(CHAT_LIST_TRANSACTION, variables, { creationId })
  })

/** Loads one page of a main chat. */
export const useMutationGetChatList = () =>
  useRequest('useMutationGetChatList', requestMainChatPage)

export const useMutationGetChatThreadList = () =>
  useRequest('useMutationGetChatThreadList', requestThreadMessages)

/**
 * Loads a main chat page by page, when `fetchNextPage` or `refetch` is called.
 * @toCome
 */
export const useGetChatList = ({ chatFilter, page }: ChatPage) =>
  useInfiniteQuery({
    queryKey: [`${JSON.stringify(chatFilter)}${page}`],
    queryFn: async ({ pageParam }) =>
      (await requestMainChatPage({ chatFilter, page: pageParam })).getChatList,
    initialPageParam: 1,
    getNextPageParam: (last) => last?.nextPage,
    select: ({ pages }) => pages,
    enabled: false,
    gcTime: 0,
    retry: 1,
    meta: { onError: createLogger('getChatList') },
  })

export const useUserReadAllChatMessages = () =>
  useRequest('useUserReadAllChatMessages', createRequest(USER_READ_ALL_CHAT_MESSAGES))

/** @toCome */
export const useUserReadAllMainChatMessages = () =>
  useRequest('useUserReadAllMainChatMessages', createRequest(USER_READ_ALL_MAIN_CHAT_MESSAGES))

export const useUserReadAllThreadChatMessages = () =>
  useRequest('useUserReadAllThreadChatMessages', createRequest(USER_READ_ALL_THREAD_CHAT_MESSAGES))

/** @toCome */
export const useUserReadMainChatMessages = () =>
  useRequest('useUserReadMainChatMessages', createRequest(USER_READ_MAIN_CHAT_MESSAGES))

/** @toCome */
export const useUserReadThreadChatMessages = () =>
  useRequest('useUserReadThreadChatMessages', createRequest(USER_READ_THREAD_CHAT_MESSAGES))

export const useUserReadGlobalChatMessages = () =>
  useRequest('useUserReadGlobalChatMessages', createRequest(USER_READ_GLOBAL_CHAT_MESSAGES))
