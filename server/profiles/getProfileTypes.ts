/*
 * Holds the texts that describe the profile types in English and Vietnamese, and picks those of
 * one language on request. The texts are constants, so an answer depends on nothing but the
 * language passed in. Each type carries both languages side by side, and the compiler reports an
 * entry that lacks one of them.
 */
import type { Language } from '../../src/core/constants/languages.ts'
import type { ProfileType } from '../../src/core/types/accountProfile.ts'

interface ProfileTypeText {
  name: string
  description: string
  /**
   * A tuple, so a text with two or four features does not compile.
   */
  features: [string, string, string]
}

/** The names and descriptions of the profile types, in the order in which the app shows them. */
const TYPES: { code: ProfileType; en: ProfileTypeText; vi: ProfileTypeText }[] = [
  {
    code: 'PERSONAL',
    en: {
      name: 'Personal',
      description: 'Your own money diary, kept on this device only.',
      features: [
        'Works without a connection',
        'Record by chat or form',
        'Reports and exchange rates',
      ],
    },
    vi: {
      name: 'Cá nhân',
      description: 'Sổ thu chi của riêng bạn, chỉ lưu trên thiết bị này.',
      features: [
        'Dùng được khi không có mạng',
        'Ghi chép bằng chat hoặc biểu mẫu',
        'Báo cáo và tỷ giá',
      ],
    },
  },
  {
    code: 'PERSONAL_PREMIUM',
    en: {
      name: 'Personal Premium',
      description: 'Your money on every device, shared out over six jars.',
      features: ['Safe on the server', 'Six budget jars', 'Warnings when a jar runs low'],
    },
    vi: {
      name: 'Cá nhân cao cấp',
      description: 'Tiền bạc của bạn trên mọi thiết bị, chia vào sáu chiếc hũ.',
      features: ['Lưu an toàn trên máy chủ', 'Sáu hũ ngân sách', 'Cảnh báo khi hũ sắp cạn'],
    },
  },
  {
    code: 'FAMILY',
    en: {
      name: 'Family',
      description: 'One household budget that everybody at home keeps together.',
      features: ['Up to 10 members', 'Shared jars and reports', 'See who changed what'],
    },
    vi: {
      name: 'Gia đình',
      description: 'Một ngân sách chung để cả nhà cùng ghi chép.',
      features: ['Tối đa 10 thành viên', 'Dùng chung hũ và báo cáo', 'Biết ai đã thay đổi gì'],
    },
  },
  {
    code: 'GROUP',
    en: {
      name: 'Group',
      description: 'Split bills among friends and always know who owes whom.',
      features: ['Up to 10 members', 'Split every bill your way', 'Debts worked out for you'],
    },
    vi: {
      name: 'Nhóm',
      description: 'Chia hoá đơn với bạn bè và luôn biết ai nợ ai.',
      features: ['Tối đa 10 thành viên', 'Chia hoá đơn theo ý bạn', 'Tự tính các khoản nợ'],
    },
  },
]

/**
 * The language code doubles as the key of the text, so it has to be one of the supported
 * languages. For 'vi', the third entry becomes { _id: 'FAMILY', code: 'FAMILY', name: 'Gia đình',
 * ... }. The code also serves as the _id, which stays the same in both languages.
 */
export const getProfileTypes = (language: Language) =>
  TYPES.map((type) => ({ _id: type.code, code: type.code, ...type[language] }))
