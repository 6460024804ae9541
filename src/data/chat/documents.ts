/*
 * Defines the GraphQL fragments, queries and mutations for reading, writing and marking chat
 * messages. The fragments build on each other: a transaction is part of a transaction list, both
 * are part of a payload, and the payload is part of the pages of the main chat and of a thread.
 * Each document gets the fragments that it spreads in an array when the module loads, so a
 * fragment must stand above its users. The result types follow from these texts: chatRecord.ts
 * derives the type of a message from GET_LIST_CHAT_RESPONSE, so removing a field here also removes
 * it there.
 */
import { graphql } from '@/core/server/graphql'
import { EDITABLE_TRANSACTION, TRANSACTION_PARTIES } from '@/data/transaction/documents'

export const CHAT_TRANSACTION = graphql(
  `
    fragment chatTransaction on Transaction @_unmask {
      ...editableTransaction
      userId
      accountProfileId
      budgets {
        type
        amount
      }
      ...transactionParties
      isDeleted
      disableAction
      transactionEdit {
        type
        userId
        userProfileName
        createdAt
      }
    }
  `,
  [EDITABLE_TRANSACTION, TRANSACTION_PARTIES],
)

/**
 * nextPage belongs to the transactions inside one message. It is separate from the nextPage of a
 * page of messages, so the two must not be mixed up when loading more.
 */
const CHAT_TRANSACTION_LIST = graphql(
  `
    fragment chatTransactionList on ChatTransactionList @_unmask {
      nextPage
      totalIncome
      totalExpense
      currency
      timeFilter {
        name
        code
        from
        to
      }
      paidBy
      paidFor
      sentTo
      receivedFrom
      transactions {
        ...chatTransaction
      }
    }
  `,
  [CHAT_TRANSACTION],
)

/**
 * Requests the fields for every kind of message at once, and payloadType tells the kinds apart.
 * CHAT_TRANSACTION is passed in addition to the list because previousTransaction and
 * editedTransaction spread it directly. The two notifications that ChatRecordContent adds are not
 * requested here.
 */
const CHAT_PAYLOAD = graphql(
  `
    fragment chatPayload on ChatPayload @_unmask {
      payloadType
      actions {
        type
        language
      }
      disableAction
      texts
      transactionMembers {
        userId
        emailAddress
        nickname
        userProfileAvatar
        userProfileName
        inviterId
        amount
        isSelected
        state
        role
      }
      transactionList {
        ...chatTransactionList
      }
      transactionReport {
        from
        to
        currency
        amountsByType
        amountsByCategory
        reportFilter
        filter
        timeFilter {
          name
          code
          from
          to
        }
        expense
        sendBy
        received
        paidBy
        paidFor
      }
      previousTransaction {
        ...chatTransaction
      }
      editedTransaction {
        ...chatTransaction
      }
      accountProfile {
        _id
        name
        profileType
      }
      actionFrom {
        _id
        emailAddress
        name
      }
      actionTo {
        _id
        emailAddress
        name
      }
      previousInfo
      editedInfo
      amount
      currency
    }
  `,
  [CHAT_TRANSACTION, CHAT_TRANSACTION_LIST],
)

/**
 * The common answer of the mutations that update a message or mark messages of the main chat or a
 * thread as read. The mutations that create messages select their own fields, because their
 * callers get other ids back.
 */
const RESULT = graphql(`
  fragment chatResult on Result @_unmask {
    _id
    isSuccess
    message
    statusCode
  }
`)

/**
 * The source of the type ChatRecord. CHAT_TRANSACTION is passed here for processedTransactions,
 * which lies outside the payload.
 */
export const GET_LIST_CHAT_RESPONSE = graphql(
  `
    query getChatList($pagination: PaginationInput!, $chatFilter: ChatFilterInput!) {
      getChatList(pagination: $pagination, chatFilter: $chatFilter) {
        chatMessages {
          _id
          createdAt
          chatType
          userId
          senderId
          senderProfileName
          receiverId
          accountProfileId
          threadMessageCount
          newThreadMessageCount
          lastMessageAt
          threadSummary
          payload {
            ...chatPayload
          }
          isUserRead
          processedTransactions {
            ...chatTransaction
          }
        }
        nextPage
      }
    }
  `,
  [CHAT_PAYLOAD, CHAT_TRANSACTION],
)

/**
 * Requests fewer fields than the main chat: no userId, no message counts and no
 * processedTransactions. Code that handles messages from both queries must expect these to be
 * undefined. The filter also has another input type, so the filter of the main chat cannot simply
 * be reused.
 */
export const GET_CHAT_THREAD = graphql(
  `
    query getChatThreadMessages(
      $pagination: PaginationInput!
      $chatFilter: ChatReplyFilterInput!
    ) {
      getChatThreadMessages(pagination: $pagination, chatFilter: $chatFilter) {
        nextPage
        chatMessages {
          _id
          accountProfileId
          chatHistoryId
          createdAt
          chatType
          isUserRead
          receiverId
          senderId
          senderProfileName
          threadSummary
          payload {
            ...chatPayload
          }
        }
      }
    }
  `,
  [CHAT_PAYLOAD],
)

/**
 * Returns only a text. GENERATE_CHAT_MISC_RESPONSE takes the same variables, but is a mutation and
 * returns a message with an id.
 */
export const GET_MISC_RESPONSE = graphql(`
  query getMiscResponse($message: String!, $accountProfileId: String) {
    getMiscResponse(message: $message, accountProfileId: $accountProfileId) {
      responseMessage
    }
  }
`)

/**
 * The list is required, but the type allows null as an entry, so the compiler does not reject one.
 */
export const CREATE_CHAT_MESSAGE = graphql(`
  mutation createChatMessages($chatMessages: [ChatMessageInput]!) {
    createChatMessages(chatMessages: $chatMessages) {
      _id
      isSuccess
      message
    }
  }
`)

/**
 * Adds replies to a message that already exists, so its id must be known before the call.
 * CREATE_CHAT_MESSAGE_AND_REPLY covers the case in which there is no such id yet.
 */
export const CREATE_CHAT_THREAD = graphql(`
  mutation createChatReplies($chatReplies: [ChatMessageInput]!, $chatHistoryId: String!) {
    createChatReplies(chatReplies: $chatReplies, chatHistoryId: $chatHistoryId) {
      ids
      threadSummary
    }
  }
`)

/**
 * The type lets a caller set isChatReply without originChatHistoryId. The caller has to make sure
 * that a reply also names the first message of its thread.
 */
export const USER_CREATE_GLOBAL_CHAT_MESSAGES = graphql(`
  mutation userCreateGlobalChatMessages(
    $globalChatMessages: [UserGlobalChatMessageInput]!
    $isChatReply: Boolean
    $originChatHistoryId: String
  ) {
    userCreateGlobalChatMessages(
      globalChatMessages: $globalChatMessages
      isChatReply: $isChatReply
      originChatHistoryId: $originChatHistoryId
    ) {
      isSuccess
      ids
    }
  }
`)

/**
 * Creates a message and its reply in one request and returns both ids, so the reply does not have
 * to wait for the id of the message.
 */
export const CREATE_CHAT_MESSAGE_AND_REPLY = graphql(`
  mutation CreateChatMessageAndReply($chatMessage: ChatMessageInput, $chatReply: ChatMessageInput) {
    createChatMessageAndReply(chatMessage: $chatMessage, chatReply: $chatReply) {
      chatHistoryId
      chatReplyId
      threadSummary
    }
  }
`)

export const UPDATE_CHAT_MESSAGE = graphql(
  `
    mutation updateChatMessage($chatMessage: ChatMessageInput!) {
      updateChatMessage(chatMessage: $chatMessage) {
        ...chatResult
      }
    }
  `,
  [RESULT],
)

/**
 * The variable is called id, but the server's argument is _id. Callers pass id.
 */
export const UPDATE_CHAT_TRANSACTION_MEMBERS = graphql(
  `
    mutation UpdateChatTransactionMembers(
      $id: String!
      $isChatReply: Boolean
      $transactionMembers: [ChatTransactionMemberInput]!
    ) {
      updateChatTransactionMembers(
        _id: $id
        isChatReply: $isChatReply
        transactionMembers: $transactionMembers
      ) {
        ...chatResult
      }
    }
  `,
  [RESULT],
)

/**
 * The answer contains only ids and texts. It lacks fields such as createdAt and chatType, so it is
 * not a complete message for a list.
 */
export const GENERATE_CHAT_MISC_THREAD_RESPONSE = graphql(`
  mutation generateMiscThreadResponse($miscThreadInput: ChatMiscThreadInput!) {
    generateMiscThreadResponse(miscThreadInput: $miscThreadInput) {
      _id
      chatHistoryId
      payload {
        texts
      }
    }
  }
`)

export const GENERATE_CHAT_MISC_RESPONSE = graphql(`
  mutation generateMiscResponse($message: String!, $accountProfileId: String) {
    generateMiscResponse(message: $message, accountProfileId: $accountProfileId) {
      _id
      payload {
        texts
      }
    }
  }
`)

/**
 * The answer has no id. It describes a transaction as read from a text and does not refer to a
 * stored one.
 */
export const ANALYZE_TRANSACTION_MESSAGE = graphql(`
  mutation AnalyzeTransactionMessage($transactionMessageInput: TransactionMessageInput!) {
    analyzeTransactionMessage(transactionMessageInput: $transactionMessageInput) {
      amount
      description
      type
      category
      date
      currency
      tags
    }
  }
`)

/**
 * Selects a smaller payload than CHAT_PAYLOAD, with only the type, the actions and the list. A
 * field that is added to CHAT_PAYLOAD therefore does not appear in this answer.
 */
export const CHAT_LIST_TRANSACTION = graphql(
  `
    mutation chatListTransaction(
      $params: ChatListTransactionInput!
      $pagination: PaginationInput!
      $isGroup: Boolean
    ) {
      chatListTransaction(params: $params, pagination: $pagination, isGroup: $isGroup) {
        _id
        createdAt
        userId
        accountProfileId
        chatType
        payload {
          payloadType
          actions {
            type
            language
          }
          transactionList {
            ...chatTransactionList
          }
        }
        isUserRead
      }
    }
  `,
  [CHAT_TRANSACTION_LIST],
)

/**
 * Three mutations mark everything as read, and they differ in scope: this one names no part of the
 * chat, the next one is for the main chat, and the third is for the thread whose first message is
 * given.
 */
export const USER_READ_ALL_CHAT_MESSAGES = graphql(
  `
    mutation userReadAllChatMessages($accountProfileId: String) {
      userReadAllChatMessages(accountProfileId: $accountProfileId) {
        ...chatResult
      }
    }
  `,
  [RESULT],
)

export const USER_READ_ALL_MAIN_CHAT_MESSAGES = graphql(
  `
    mutation userReadAllMainChatMessages($accountProfileId: String) {
      userReadAllMainChatMessages(accountProfileId: $accountProfileId) {
        ...chatResult
      }
    }
  `,
  [RESULT],
)

export const USER_READ_ALL_THREAD_CHAT_MESSAGES = graphql(
  `
    mutation userReadAllThreadChatMessages(
      $originChatHistoryId: String!
      $accountProfileId: String
    ) {
      userReadAllThreadChatMessages(
        originChatHistoryId: $originChatHistoryId
        accountProfileId: $accountProfileId
      ) {
        ...chatResult
      }
    }
  `,
  [RESULT],
)

/**
 * Marks single messages, unlike the mutations above. The variable ids becomes the argument _ids
 * here and in the mutation for threads, but stays ids in the one for global messages.
 */
export const USER_READ_MAIN_CHAT_MESSAGES = graphql(
  `
    mutation userReadMainChatMessages($ids: [String]!, $accountProfileId: String) {
      userReadMainChatMessages(_ids: $ids, accountProfileId: $accountProfileId) {
        ...chatResult
      }
    }
  `,
  [RESULT],
)

/**
 * Needs the id of the thread's first message in addition to the ids of the replies.
 */
export const USER_READ_THREAD_CHAT_MESSAGES = graphql(
  `
    mutation userReadThreadChatMessages(
      $ids: [String]!
      $originChatHistoryId: String!
      $accountProfileId: String
    ) {
      userReadThreadChatMessages(
        _ids: $ids
        originChatHistoryId: $originChatHistoryId
        accountProfileId: $accountProfileId
      ) {
        ...chatResult
      }
    }
  `,
  [RESULT],
)

/**
 * One mutation serves both the main chat and threads, with isChatReply to tell them apart. It
 * returns only isSuccess, so chatResult is not used.
 */
export const USER_READ_GLOBAL_CHAT_MESSAGES = graphql(`
  mutation markGlobalChatMessageRead(
    $ids: [String]!
    $isChatReply: Boolean
    $originChatHistoryId: String
  ) {
    markGlobalChatMessageRead(
      ids: $ids
      isChatReply: $isChatReply
      originChatHistoryId: $originChatHistoryId
    ) {
      isSuccess
    }
  }
`)
