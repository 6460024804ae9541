import { readFileSync } from 'node:fs'
import { type Language, SUPPORTED_LANGUAGE } from '../../src/core/constants/languages.ts'
import { fold } from '../base/text.ts'

interface Step {
  /** The name of its drawing, which needs no translation. */
  picture: string
  title: string
  content: string
}

interface Tutorial {
  /** Every language has one of its own: its steps are asked for by this id alone. */
  _id: string
  type: 'Common' | 'Personal' | 'Family' | 'Group'
  featureName: string
  description: string
  steps: Step[]
}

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
        content: 'Write "coffee 30k" or "salary 15m". The amount may stand anywhere.',
      },
      {
        picture: 'correct-card',
        title: 'Put it right',
        content: 'Change the category, the note or the tags on the card that answers you.',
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
        title: 'Record an income',
        content: 'It is shared out over six jars by the percentages that you choose.',
      },
      {
        picture: 'watch-jars',
        title: 'Watch the jars',
        content: 'Every expense is taken from the jar of its category. Set a limit to be warned.',
      },
    ],
  },
  {
    _id: 'family-budget-en',
    type: 'Family',
    featureName: 'A budget for the family',
    description: 'Everybody at home records, everybody sees the whole.',
    steps: [
      {
        picture: 'add-profile',
        title: 'Add a family profile',
        content: 'Open the profile list and press "Add profile".',
      },
      {
        picture: 'invite',
        title: 'Invite your family',
        content: 'Open the sharing page and enter an e-mail address.',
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
        content: 'Write "dinner 600k" to Tavi Ro in a group profile.',
      },
      {
        picture: 'choose-members',
        title: 'Choose the members',
        content: 'Share it equally or enter what each has to bear.',
      },
      {
        picture: 'settle-up',
        title: 'Settle up',
        content: 'Use "Send money" when you have paid somebody back.',
      },
    ],
  },
]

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
        title: 'Viết ra',
        content: 'Viết "cà phê 30k" hoặc "lương 15tr". Số tiền có thể đứng ở bất kỳ đâu.',
      },
      {
        picture: 'correct-card',
        title: 'Chỉnh lại cho đúng',
        content: 'Đổi loại, ghi chú hoặc thẻ ngay trên câu trả lời.',
      },
    ],
  },
  {
    _id: 'budget-jars-vi',
    type: 'Personal',
    featureName: 'Sáu chiếc hũ',
    description: 'Để mỗi phần thu nhập đều có mục đích.',
    steps: [
      {
        picture: 'income-to-jars',
        title: 'Ghi một khoản thu',
        content: 'Khoản thu được chia vào sáu hũ theo tỷ lệ bạn chọn.',
      },
      {
        picture: 'watch-jars',
        title: 'Theo dõi các hũ',
        content: 'Mỗi khoản chi được lấy từ hũ cùng loại. Đặt hạn mức để được cảnh báo.',
      },
    ],
  },
  {
    _id: 'family-budget-vi',
    type: 'Family',
    featureName: 'Ngân sách gia đình',
    description: 'Cả nhà cùng ghi, ai cũng thấy toàn cảnh.',
    steps: [
      {
        picture: 'add-profile',
        title: 'Thêm hồ sơ gia đình',
        content: 'Mở danh sách hồ sơ và nhấn "Thêm hồ sơ".',
      },
      {
        picture: 'invite',
        title: 'Mời người thân',
        content: 'Mở trang chia sẻ và nhập địa chỉ email.',
      },
    ],
  },
  {
    _id: 'split-bills-vi',
    type: 'Group',
    featureName: 'Chia hoá đơn',
    description: 'Trả một lần, ứng dụng tính ai nợ ai.',
    steps: [
      {
        picture: 'enter-bill',
        title: 'Nhập hoá đơn',
        content: 'Viết "ăn tối 600k" cho Tavi Ro trong hồ sơ nhóm.',
      },
      {
        picture: 'choose-members',
        title: 'Chọn thành viên',
        content: 'Chia đều hoặc nhập phần của từng người.',
      },
      {
        picture: 'settle-up',
        title: 'Thanh toán',
        content: 'Dùng "Chuyển tiền" khi bạn đã trả lại cho ai đó.',
      },
    ],
  },
]

const TUTORIALS: Record<Language, Tutorial[]> = { en: ENGLISH, vi: VIETNAMESE }

export interface Feature extends Tutorial {
  language: Language
}

export const FEATURES: Feature[] = SUPPORTED_LANGUAGE.flatMap((language) =>
  TUTORIALS[language].map((tutorial) => ({ ...tutorial, language })),
)

export const listFeatures = (language: Language, searchText: string) =>
  FEATURES.filter(
    (feature) =>
      feature.language === language && fold(feature.featureName).includes(fold(searchText.trim())),
  ).map((feature) => ({ ...feature, steps: feature.steps.length }))

/** The picture itself as its address: it shows wherever the app runs. */
const addressOf = (picture: string) =>
  `data:image/webp;base64,${readFileSync(`server/pages/pictures/${picture}.webp`, 'base64')}`

export const tutorialOf = (featureId: string) =>
  FEATURES.find((feature) => feature._id === featureId)?.steps.map(
    ({ picture, title, content }, index) => ({
      _id: `${featureId}-${index + 1}`,
      step: index + 1,
      title,
      content,
      attachments: [addressOf(picture)],
    }),
  )
