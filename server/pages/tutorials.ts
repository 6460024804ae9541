/*
 * Holds the tutorials in both languages and serves them in two stages. The lists are flattened
 * once, when the module loads, into entries that carry their language. A search filters these
 * entries by language and name and returns only the number of steps. The steps themselves, with
 * their pictures, follow when the app asks for one tutorial by its id, so the picture files are
 * not read for a mere list.
 */
import { readFileSync } from 'node:fs'
import { type Language, SUPPORTED_LANGUAGE } from '../../src/core/constants/languages.ts'
import { toSearchText } from '../base/text.ts'

interface Step {
  /**
   * The file name of the picture, without its extension. Pictures contain
   * no text, so all languages use the same ones.
   */
  picture: string
  /**
   * The texts of a step are translated, unlike its picture.
   */
  title: string
  content: string
}

interface Tutorial {
  /** Each translation has its own id, because the app requests the steps by this id alone. */
  _id: string
  /**
   * Passed on to the app with the search results. Nothing here filters by it.
   */
  type: 'Common' | 'Personal' | 'Family' | 'Group'
  featureName: string
  description: string
  steps: Step[]
}

/**
 * The order here is the order of the search results, and the order of the steps decides their
 * numbers. Each picture needs a webp file of the same name in the pictures folder.
 */
const ENGLISH: Tutorial[] = [
  {
    _id: 'record-by-chat-en',
    type: 'Common',
    featureName: 'Record by chat',
    description: 'Tell Tavi Ro what you spent, in your own words.',
    steps: [
      {
        picture: 'open-chat',
        title: 'Open the chat',
        content: 'Press the round button in the middle of the tab bar.',
      },
      {
        picture: 'write-message',
        title: 'Write it down',
        content: 'Write "coffee 3.50" or "salary 1000". The amount can go anywhere.',
      },
      {
        picture: 'correct-card',
        title: 'Fix mistakes',
        content: "Change the category, note or tags on the card in Tavi Ro's reply.",
      },
    ],
  },
  {
    _id: 'budget-jars-en',
    type: 'Personal',
    featureName: 'Six jars',
    description: 'Give every part of your income a purpose.',
    steps: [
      {
        picture: 'income-to-jars',
        title: 'Record your income',
        content: 'It is split across six jars, using the percentages you choose.',
      },
      {
        picture: 'watch-jars',
        title: 'Watch the jars',
        content:
          'Each expense comes out of the jar for its category. Set a limit to get a warning when a jar runs low.',
      },
    ],
  },
  {
    _id: 'family-budget-en',
    type: 'Family',
    featureName: 'A budget for the family',
    description: 'Everyone at home records, and everyone sees the full picture.',
    steps: [
      {
        picture: 'add-profile',
        title: 'Add a family profile',
        content: 'Open the profile list and press "Add profile".',
      },
      {
        picture: 'invite',
        title: 'Invite your family',
        content: 'Open "Profile Sharing" and enter an email address.',
      },
    ],
  },
  {
    _id: 'split-bills-en',
    type: 'Group',
    featureName: 'Split a bill',
    description: 'Pay once and let the app work out who owes what.',
    steps: [
      {
        picture: 'enter-bill',
        title: 'Enter the bill',
        content: 'In a group profile, tell Tavi Ro "dinner 60".',
      },
      {
        picture: 'choose-members',
        title: 'Choose the members',
        content: "Split it equally, or enter each person's share.",
      },
      {
        picture: 'settle-up',
        title: 'Settle up',
        content: 'Use "Send money" when you have paid somebody back.',
      },
    ],
  },
]

/**
 * Repeats the English tutorials in the same order, with the same pictures and with ids that end in
 * "vi". No code links a translation to its counterpart, so a tutorial that is added to one list
 * alone is simply absent from searches in the other language.
 */
const VIETNAMESE: Tutorial[] = [
  {
    _id: 'record-by-chat-vi',
    type: 'Common',
    featureName: 'Ghi chép bằng chat',
    description: 'Kể cho Tavi Ro bạn đã chi gì, theo cách của bạn.',
    steps: [
      {
        picture: 'open-chat',
        title: 'Mở cửa sổ chat',
        content: 'Nhấn nút tròn ở giữa thanh điều hướng.',
      },
      {
        picture: 'write-message',
        title: 'Nhắn khoản thu chi',
        content: 'Nhắn "cà phê 30k" hoặc "lương 15tr". Số tiền đặt ở đâu cũng được.',
      },
      {
        picture: 'correct-card',
        title: 'Chỉnh lại cho đúng',
        content: 'Đổi danh mục, ghi chú hoặc thẻ ngay trong câu trả lời.',
      },
    ],
  },
  {
    _id: 'budget-jars-vi',
    type: 'Personal',
    featureName: 'Sáu chiếc hũ',
    description: 'Chia thu nhập cho từng mục đích.',
    steps: [
      {
        picture: 'income-to-jars',
        title: 'Ghi một khoản thu',
        content: 'Khoản thu được chia vào sáu hũ theo tỷ lệ bạn chọn.',
      },
      {
        picture: 'watch-jars',
        title: 'Theo dõi các hũ',
        content:
          'Mỗi khoản chi được trừ vào hũ cùng danh mục. Đặt mức cảnh báo để biết khi hũ sắp cạn.',
      },
    ],
  },
  {
    _id: 'family-budget-vi',
    type: 'Family',
    featureName: 'Ngân sách gia đình',
    description: 'Cả nhà cùng ghi, ai cũng nắm được thu chi.',
    steps: [
      {
        picture: 'add-profile',
        title: 'Thêm hồ sơ gia đình',
        content: 'Mở danh sách hồ sơ và nhấn "Thêm hồ sơ".',
      },
      {
        picture: 'invite',
        title: 'Mời người thân',
        content: 'Mở "Chia sẻ hồ sơ" và nhập email của người thân.',
      },
    ],
  },
  {
    _id: 'split-bills-vi',
    type: 'Group',
    featureName: 'Chia hoá đơn',
    description: 'Một người trả trước, ứng dụng tính ai nợ ai.',
    steps: [
      {
        picture: 'enter-bill',
        title: 'Nhập hoá đơn',
        content: 'Trong hồ sơ nhóm, nhắn Tavi Ro "ăn tối 600k".',
      },
      {
        picture: 'choose-members',
        title: 'Chọn thành viên',
        content: 'Chia đều hoặc nhập phần của từng người.',
      },
      {
        picture: 'settle-up',
        title: 'Thanh toán',
        content: 'Khi đã trả lại tiền cho ai, hãy ghi bằng "Chuyển tiền".',
      },
    ],
  },
]

/**
 * The record type demands a list for each language, so a new language does not compile without
 * one.
 */
const TUTORIALS: Record<Language, Tutorial[]> = { en: ENGLISH, vi: VIETNAMESE }

/**
 * A tutorial that knows its language, which it needs once both lists are merged into one.
 */
export interface Feature extends Tutorial {
  language: Language
}

/**
 * One flat list lets getTutorialSteps find an id without being told the language. Ids must
 * therefore be unique across all languages: with a duplicate, only the first entry could be
 * opened.
 */
export const ALL_TUTORIALS: Feature[] = SUPPORTED_LANGUAGE.flatMap((language) =>
  TUTORIALS[language].map((tutorial) => ({ ...tutorial, language })),
)

/**
 * Both texts pass through toSearchText, so they are compared in the same form. Only the feature
 * name is searched, so a word that occurs just in a description or a step finds nothing. In the
 * result, steps is a number instead of a list: "Split a bill" has steps: 3.
 */
export const searchTutorials = (language: Language, searchText: string) =>
  ALL_TUTORIALS.filter(
    (feature) =>
      feature.language === language &&
      toSearchText(feature.featureName).includes(toSearchText(searchText.trim())),
  ).map((feature) => ({ ...feature, steps: feature.steps.length }))

/** Returns the picture as a data URL, so that it also loads on devices that cannot reach this server. */
const toDataUrl = (picture: string) =>
  `data:image/webp;base64,${readFileSync(`server/pages/pictures/${picture}.webp`, 'base64')}`

/**
 * Step numbers start at 1 and also form the ids, so the second step of split-bills-en is
 * split-bills-en-2. Inserting a step shifts the ids after it. The pictures are read synchronously
 * on each call, from a path relative to the working directory, so the server must be started from
 * the project root, and a missing file makes the call throw. An unknown id gives undefined, which
 * the operation turns into a refusal.
 */
export const getTutorialSteps = (featureId: string) =>
  ALL_TUTORIALS.find((feature) => feature._id === featureId)?.steps.map(
    ({ picture, title, content }, index) => ({
      _id: `${featureId}-${index + 1}`,
      step: index + 1,
      title,
      content,
      attachments: [toDataUrl(picture)],
    }),
  )
