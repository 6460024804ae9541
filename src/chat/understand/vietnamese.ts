import { createIntentParser } from './createIntentParser'
import {
  isAccountLinking,
  isAddExpense,
  isAddIncome,
  isExpenseLimitSet,
  TRANSFER_WITH_AMOUNT,
} from './sharedRules'

const MILK_OR_BARK = /sủa|sữa/i
const POLITE = /lịch sự/i

/**
 * The rules for Vietnamese. They contain some English words, because Vietnamese users also use them. Most patterns
 * exclude digits. Otherwise, "xem phim 120k chiều nay" (watch a film) would match the request to see expenses ("xem
 * ... chi").
 */
export const VietnameseParser = createIntentParser('vi', {
  isExpenseLimitSet,
  isUpdate: {
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat)\D*$/],
    exceptOriginal: MILK_OR_BARK,
  },
  isUpdateExpense: {
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat)\s*chi tieu\D*$/],
    exceptOriginal: MILK_OR_BARK,
  },
  isUpdateIncome: {
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat)\s*thu nhap\D*$/],
    exceptOriginal: MILK_OR_BARK,
  },
  isDelete: {
    matches: [/^\D*\b(xoa|bo\s*chi\s*tieu|loai\s*bo)\b\D*$/],
    except: /han\s*muc|gioi\s*han/,
  },
  isListTransactions: {
    matches: [
      /^\D*\b(lich su|liet ke|sao ke|danh sach|thu chi)\b\D*$/,
      /^\D*(xem|hien thi)\s*giao dich\D*$/,
    ],
    except: /xoa|sua|thay doi|cap nhat|them/,
    exceptOriginal: POLITE,
  },
  isListExpense: {
    matches: [/^\D*\b(lich su|liet ke|sao ke|xem|danh sach|bang)\b\D*(chi|tieu)\D*$/],
    exceptOriginal: POLITE,
  },
  isListIncome: {
    matches: [
      /^\D*\b(lich su|liet ke|sao ke|xem|danh sach|bang)\b\D*(thu nhap|khoan thu|luong)\D*$/,
    ],
    exceptOriginal: POLITE,
  },
  isReportTransactions: {
    matches: [/^\D*(bao cao|thong ke|tong hop|tong|so du|so tien)\D*$/, /(con lai).*(bao nhieu)/],
    except: /bao loi|bao bug|bao cao loi/,
  },
  isListSendMoney: {
    matches: [
      /^(?=\D*\b(lich\s*su|liet\s*ke|sao\s*ke|xem|tong\s*hop|bao\s*cao|danh\s*sach|bang)\b\D+$)\D+\b(chuyen\s*tien|tra\s*tien|gui\s*tien)\b\D*$/,
    ],
  },
  isReportExpense: {
    matches: [
      /^\s*(chi\s*tieu|tieu\s*xai|tieu\s*dung)\b\D*$/,
      /^\D*(chi|tieu|xai).*(bao nhieu|nhieu|nhiu)\D*$/,
      /^\D*\b(bao\s*cao|thong\s*ke|tong|tong\s*hop)\b\D*\b(chi\s*tieu|tieu\s*xai|tieu\s*dung)\b\D*$/,
    ],
    except: /bao loi|bao bug|bao cao loi|gioi han|han muc/,
    // "Chi nhiều quá" (I spend too much) is a remark, not a request.
    exceptOriginal: /nhiều/,
  },
  isReportIncome: {
    matches: [
      /^\s*thu\s*nhap\b\D*$/,
      /^\D*\b(bao\s*cao|thong\s*ke|tong|tong\s*hop)\b\D*\bthu\s*nhap\b\D*$/,
    ],
    except: /bao loi|bao bug|bao cao loi|\bla\b\s*thu\s*nhap/,
  },
  isReportBug: {
    matches: [/^\D*(bao cao loi|bao cao bug|bao loi|bao bug|bi loi|co loi)\D*$/],
  },
  isShowExpenseLimit: {
    matches: [/^\D*((xem|dua|kiem tra).*(gioi han|han muc))\D*$/],
  },
  isRemoveExpenseLimit: {
    matches: [/^\D*(\b(huy|xoa|bo)\b.*(gioi han|han muc))\D*$/],
  },
  isTutorialLimit: {
    matches: [/(gioi han|han muc)\D*$/],
  },
  isHelp: {
    matches: [
      /^\D*(giup|lam sao|the nao|menu|help|lam\D*gi|ho tro|huong dan|chi\D*xai|quan ly tai chinh)\D*$/,
    ],
  },
  isTutorialAddExpenseTransaction: {
    matches: [/^\D*them\D*(chi tieu|giao dich)\D*$/, /^\D*\bchia\D*(hoa don|khoan chi)\D*$/],
  },
  isTutorialAddIncomeTransaction: {
    matches: [/^\D*them\D*(thu nhap|giao dich)\D*$/],
  },
  isAddIncome,
  isAddExpense,
  isChangeLanguage: {
    matches: [
      /\b(ngon ngu|tieng viet|vietnamese|tieng anh|english)\b/,
      /(doi|chuyen|noi).*(ngon ngu|tieng viet|vietnamese|tieng anh|english)/,
    ],
    except: /\d/,
  },
  isAccountLinking,
  isSetSubscription: {
    matches: [/^\D*(thong bao|nhac nho|canh bao)\D*$/],
  },
  isUnsubscribe: {
    matches: [/^\D*\b(tat|dung)\D*\b(thong\s*bao|nhac\s*nho|canh\s*bao)\D*$/],
  },
  isExpense: {
    matches: [
      /^\D*\bla\b\D*(khoan\s*chi|mon\s*chi|tieu\s*xai|tieu\s*pha|tieu\s*dung|chi\s*tieu)\D*$/,
    ],
  },
  isIncome: {
    matches: [/^\D*\bla\b\D*(thu\s*nhap|khoan\s*thu)\D*$/],
  },
  isChangeCategory: {
    matches: [/^\D*(sua|doi|cap nhat|sai|nham)\D*danh muc\D*$/],
  },
  isAddTag: {
    matches: [/^\D*(sua|chinh sua|thay doi|cap nhat|them)\D*the\D*$/],
  },
  isChangeJar: {
    matches: [/^\D*ngan sach\D*$/],
  },
  isSendMoney: {
    matches: [/^\D*(chuyen|gui|tra)\D*tien\D*$/, TRANSFER_WITH_AMOUNT],
    except: /^\D*(lich su|liet ke)\D*$/,
  },
  isCancel: {
    matches: [/^\D*\b(thoi|huy|thoat|bo\s*qua|dung\s*lai)\D*$/],
  },
  isEditNote: {
    matches: [/^\D*\b(them|sua|thay doi)\b\D*\bghi\s*chu\b\D*$/, /^\D*\b(ghi\s*chu)\s+moi\b\D*$/],
  },
  isAccept: {
    matches: [/^\s*(toi)?\s*(chap\s*nhan|dong\s*y)\s*$/],
  },
  isDecline: {
    matches: [/^\s*(toi)?\s*(tu\s*choi)\s*$/],
  },
})
