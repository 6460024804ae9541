import {
  isAccountLinking,
  isAddExpense,
  isAddIncome,
  isExpenseLimitSet,
  SENDS_AMOUNT,
} from './addingRules'
import { createParser } from './createParser'

const MILK_OR_BARK = /sủa|sữa/i
const POLITE = /lịch sự/i

/**
 * The rules for Vietnamese, with the few English words that its speakers use too. A wish holds no digits,
 * or "xem phim 120k chiều nay" would be one to see the expenses ("xem ... chi").
 */
export const VietnameseParser = createParser('vi', {
  isExpenseLimitSet,
  isUpdate: {
    intent: 'UPDATE',
    matches: [
      /^\D*(sua|chinh sua|thay doi|cap nhat)\D*$/,
      // "Thay đổi ăn trưa 50k"
      /^(chinh sua|thay doi|cap nhat)\b/,
      // Whoever says only "sửa" and an amount has had something repaired, unless a new amount is named
      // or the thing cannot be repaired.
      /^(sua|doi)\b.*\b(thanh|lai|con|sang|len|xuong) *\$\d/,
      /^sua (an|uong|com|pho|bun|ca phe|cafe|tra sua|taxi|grab|xang|luong|tien|khoan|giao dich)\b/,
    ],
    exceptWritten: MILK_OR_BARK,
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
      'isUpdateExpense',
      'isUpdateIncome',
      'isEditNote',
    ],
  },
  isUpdateExpense: {
    intent: 'UPDATE_EXPENSE',
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat)\s*chi tieu\D*$/],
    exceptWritten: MILK_OR_BARK,
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
    ],
  },
  isUpdateIncome: {
    intent: 'UPDATE_INCOME',
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat)\s*thu nhap\D*$/],
    exceptWritten: MILK_OR_BARK,
    unless: [
      'isChangeLanguage',
      'isSetSubscription',
      'isAddTag',
      'isChangeCategory',
      'isChangeJar',
    ],
  },
  isDelete: {
    intent: 'DELETE',
    matches: [
      /^\D*\b(xoa|bo\s*chi\s*tieu|loai\s*bo)\b\D*$/,
      // "Xoá cà phê 30k", but a massage, a tattoo or a spot that is removed costs something.
      /^(xoa(?! (bop|dau|xam|mun|not|seo|nam|tham)\b)|bo chi tieu|loai bo)\b/,
    ],
    except: /han\s*muc|gioi\s*han/,
  },
  isListTransactions: {
    intent: 'LIST',
    matches: [
      /^\D*\b(lich su|liet ke|sao ke|danh sach|thu chi)\b\D*$/,
      /^\D*(xem|hien thi)\s*giao dich\D*$/,
    ],
    except: /xoa|sua|thay doi|cap nhat|them/,
    exceptWritten: POLITE,
    unless: ['isListIncome', 'isListExpense', 'isListSendMoney'],
  },
  isListExpense: {
    intent: 'LIST_EXPENSE',
    matches: [/^\D*\b(lich su|liet ke|sao ke|xem|danh sach|bang)\b\D*(chi|tieu)\D*$/],
    exceptWritten: POLITE,
    unless: ['isListIncome', 'isShowExpenseLimit', 'isListSendMoney'],
  },
  isListIncome: {
    intent: 'LIST_INCOME',
    matches: [/^\D*\b(lich su|liet ke|sao ke|xem|danh sach|bang)\b\D*(thu nhap|luong)\D*$/],
    exceptWritten: POLITE,
    unless: ['isListSendMoney'],
  },
  isReportTransactions: {
    intent: 'REPORT_TRANSACTIONS',
    matches: [/^\D*(bao cao|thong ke|tong hop|tong|so du|so tien)\D*$/, /(con lai).*(bao nhieu)/],
    except: /bao loi|bao bug|bao cao loi/,
    unless: ['isReportIncome', 'isReportExpense'],
  },
  isListSendMoney: {
    intent: 'LIST_SEND_MONEY',
    matches: [
      /^(?=\D*\b(lich\s*su|liet\s*ke|sao\s*ke|xem|tong\s*hop|bao\s*cao|danh\s*sach|bang)\b\D+$)\D+\b(chuyen\s*tien|tra\s*tien|gui\s*tien)\b\D*$/,
    ],
  },
  isReportExpense: {
    intent: 'REPORT_EXPENSE',
    matches: [
      /^\s*(chi\s*tieu|tieu\s*xai|tieu\s*dung)\b\D*$/,
      /^\D*(chi|tieu|xai).*(bao nhieu|nhieu|nhiu)\D*$/,
      /^\D*\b(bao\s*cao|thong\s*ke|tong|tong\s*hop)\b\D*\b(chi\s*tieu|tieu\s*xai|tieu\s*dung)\b\D*$/,
    ],
    except: /bao loi|bao bug|bao cao loi|gioi han|han muc/,
    // "Chi nhiều quá" is a sigh, no question.
    exceptWritten: /nhiều/,
    unless: [
      'isReportIncome',
      'isAddExpense',
      'isListExpense',
      'isExpenseLimitSet',
      'isShowExpenseLimit',
      'isTutorialAddExpenseTransaction',
      'isListSendMoney',
      'isUpdate',
      'isUpdateExpense',
      'isExpense',
    ],
  },
  isReportIncome: {
    intent: 'REPORT_INCOME',
    matches: [
      /^\s*thu\s*nhap\b\D*$/,
      /^\D*\b(bao\s*cao|thong\s*ke|tong|tong\s*hop)\b\D*\bthu\s*nhap\b\D*$/,
    ],
    except: /bao loi|bao bug|bao cao loi|\bla\b\s*thu\s*nhap/,
    unless: [
      'isAddIncome',
      'isListIncome',
      'isTutorialAddIncomeTransaction',
      'isUpdate',
      'isUpdateIncome',
      'isIncome',
    ],
  },
  isReportBug: {
    intent: 'REPORT_BUG',
    matches: [/^\D*(bao cao loi|bao cao bug|bao loi|bao bug|bi loi|co loi)\D*$/],
  },
  isShowExpenseLimit: {
    intent: 'SHOW_LIMIT',
    matches: [/^\D*((xem|dua|kiem tra).*(gioi han|han muc))\D*$/],
  },
  isRemoveExpenseLimit: {
    intent: 'REMOVE_LIMIT',
    matches: [/^\D*(\b(huy|xoa|bo)\b.*(gioi han|han muc))\D*$/],
  },
  isTutorialLimit: {
    intent: 'TUTORIAL_LIMIT',
    matches: [/(gioi han|han muc)\D*$/],
    unless: ['isExpenseLimitSet', 'isShowExpenseLimit', 'isRemoveExpenseLimit'],
  },
  isHelp: {
    intent: 'HELP',
    matches: [
      /^\D*(giup|lam sao|the nao|menu|help|lam\D*gi|ho tro|huong dan|chi\D*xai|quan ly tai chinh)\D*$/,
    ],
  },
  isTutorialAddExpenseTransaction: {
    intent: 'TUTORIAL_ADD_EXPENSE',
    matches: [/^\D*them\D*(chi tieu|giao dich)\D*$/],
  },
  isTutorialAddIncomeTransaction: {
    intent: 'TUTORIAL_ADD_INCOME',
    matches: [/^\D*them\D*(thu nhap|giao dich)\D*$/],
  },
  isAddIncome,
  isAddExpense,
  isChangeLanguage: {
    intent: 'POSTBACK_SET_LANGUAGE',
    matches: [
      /\b(ngon ngu|tieng viet|vietnamese|tieng anh|english)\b/,
      /(doi|chuyen|noi).*(ngon ngu|tieng viet|vietnamese|tieng anh|english)/,
    ],
    except: /\d/,
  },
  isAccountLinking,
  isSetSubscription: {
    intent: 'SET_SUBSCRIPTION',
    matches: [/^\D*(thong bao|nhac nho|canh bao)\D*$/],
    unless: ['isUnsubscribe'],
  },
  isUnsubscribe: {
    intent: 'UNSUBSCRIBE',
    matches: [/^\D*\b(tat|dung)\D*\b(thong\s*bao|nhac\s*nho|canh\s*bao)\D*$/],
  },
  isExpense: {
    intent: 'IS_EXPENSE',
    matches: [
      /^\D*\bla\b\D*(khoan\s*chi|mon\s*chi|tieu\s*xai|tieu\s*pha|tieu\s*dung|chi\s*tieu)\D*$/,
    ],
    unless: [
      'isAddExpense',
      'isListExpense',
      'isShowExpenseLimit',
      'isTutorialAddExpenseTransaction',
    ],
  },
  isIncome: {
    intent: 'IS_INCOME',
    matches: [/^\D*\bla\b\D*(thu\s*nhap|khoan\s*thu)\D*$/],
    unless: ['isAddIncome', 'isListIncome', 'isShowExpenseLimit', 'isTutorialAddIncomeTransaction'],
  },
  isChangeCategory: {
    intent: 'CHANGE_CATEGORY',
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat)\D*danh muc\D*$/],
  },
  isAddTag: {
    intent: 'ADD_TAGS',
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat|them)\D*the\D*$/],
  },
  isChangeJar: {
    intent: 'CHANGE_JAR',
    matches: [/^\D*ngan sach\D*$/],
  },
  isSendMoney: {
    intent: 'SEND_MONEY',
    matches: [/^\D*(chuyen|gui|tra)\D*tien\D*$/, SENDS_AMOUNT],
    except: /^\D*(lich su|liet ke)\D*$/,
  },
  isCancel: {
    intent: 'CANCEL',
    matches: [/^\D*\b(thoi|huy|thoat|bo\s*qua|dung\s*lai)\D*$/],
  },
  isEditNote: {
    intent: 'EDIT_NOTE',
    matches: [/^\D*\b(them|sua|thay doi)\b\D*\bghi\s*chu\b\D*$/, /^\D*\b(ghi\s*chu)\s+moi\b\D*$/],
  },
  isAccept: {
    intent: 'ACCEPT',
    matches: [/^\s*(toi)?\s*(chap\s*nhan|dong\s*y)\s*$/],
  },
  isDecline: {
    intent: 'DECLINE',
    matches: [/^\s*(toi)?\s*(tu\s*choi)\s*$/],
  },
})
