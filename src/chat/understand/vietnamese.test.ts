import { VietnameseParser } from './vietnamese'

test.each([
  ['Lịch sử giao dịch', 'LIST'],
  // "Lịch sự" (polite) equals "lịch sử" (history) without accents.
  ['lịch sự', ''],
  ['xem giao dịch', 'LIST'],
  ['lịch sử chuyển tiền', 'LIST_SEND_MONEY'],
  ['xem chi tiêu', 'LIST_EXPENSE'],
  ['lịch sử thu nhập', 'LIST_INCOME'],
  ['cho xem các khoản thu', 'LIST_INCOME'],
  ['chuyển tiền', 'SEND_MONEY'],
  ['sửa', 'UPDATE'],
  ['chó sủa', ''],
  ['sửa chi tiêu', 'UPDATE_EXPENSE'],
  ['sửa thu nhập', 'UPDATE_INCOME'],
  ['sửa danh mục', 'CHANGE_CATEGORY'],
  ['thêm thẻ', 'ADD_TAGS'],
  ['chi tiêu', 'REPORT_EXPENSE'],
  ['chi nhieu qua', 'REPORT_EXPENSE'],
  ['chi nhiều quá', ''],
  ['thu nhập', 'REPORT_INCOME'],
  ['là thu nhập', 'IS_INCOME'],
  ['là chi tiêu', 'IS_EXPENSE'],
  ['còn lại bao nhiêu', 'REPORT_TRANSACTIONS'],
  ['báo cáo', 'REPORT_TRANSACTIONS'],
  ['Báo cáo giao dịch', 'REPORT_TRANSACTIONS'],
  ['bị lỗi', 'REPORT_BUG'],
  ['ăn sáng 30k', 'ADD_EXPENSE'],
  ['50.000', 'ADD_EXPENSE'],
  ['Lương 10tr', 'ADD_INCOME'],
  ['hạn mức 5tr', 'SET_LIMIT'],
  ['hạn mức 0đ', ''],
  // "Limit" must come before the amount.
  ['500k limit', 'ADD_EXPENSE'],
  ['đừng tiêu quá 2tr', 'SET_LIMIT'],
  ['đừng quên mua sữa 50k', 'ADD_EXPENSE'],
  ['xem hạn mức', 'SHOW_LIMIT'],
  ['xóa hạn mức', 'REMOVE_LIMIT'],
  ['huỷ hạn mức', 'REMOVE_LIMIT CANCEL'],
  ['hạn mức', 'TUTORIAL_LIMIT'],
  ['đặt hạn mức', 'TUTORIAL_LIMIT'],
  ['xóa', 'DELETE'],
  ['lk123456', 'LINK_ACCOUNT'],
  ['tắt thông báo', 'UNSUBSCRIBE'],
  ['thông báo', 'SET_SUBSCRIPTION'],
  ['đổi ngôn ngữ', 'POSTBACK_SET_LANGUAGE'],
  ['tiếng anh', 'POSTBACK_SET_LANGUAGE'],
  ['ngân sách', 'CHANGE_JAR'],
  ['thôi', 'CANCEL'],
  ['hủy', 'CANCEL'],
  ['tôi đồng ý', 'ACCEPT'],
  ['Từ chối', 'DECLINE'],
  ['thêm ghi chú', 'EDIT_NOTE'],
  ['ghi chú mới', 'EDIT_NOTE'],
  ['giúp tôi', 'HELP'],
  ['Trợ giúp', 'HELP'],
  ['Thêm chi tiêu', 'TUTORIAL_ADD_EXPENSE'],
  ['chia hoá đơn', 'TUTORIAL_ADD_EXPENSE'],
  ['Thêm thu nhập', 'TUTORIAL_ADD_INCOME'],
  ['Thêm giao dịch', 'TUTORIAL_ADD_EXPENSE TUTORIAL_ADD_INCOME'],
  ['history', ''],
])('finds the intents of "%s"', (text, intents) => {
  const actions = VietnameseParser.getAction(text)
  expect(actions.map(({ type }) => type).join(' ')).toBe(intents)
  expect(actions.every(({ language }) => language === 'vi')).toBe(true)
})

test('returns the amount of a payment or a limit, and throws for other texts', () => {
  const { getAddTransactionParams, getLimitParams } = VietnameseParser
  const coffee = { amount: 30_000, description: 'cà phê', type: 'EXPENSE' }
  expect(getAddTransactionParams('cà phê 30k')).toEqual(coffee)
  expect(getAddTransactionParams('lương 10tr')?.type).toBe('INCOME')
  expect(() => getAddTransactionParams('xin chào')).toThrow(
    'This is not a message for adding transaction: xin chào',
  )
  expect(getLimitParams('hạn mức năm triệu')).toBe(5_000_000)
  expect(() => getLimitParams('cà phê 30k')).toThrow(
    'This is not a message for setting monthly expense limit: cà phê 30k',
  )
})
