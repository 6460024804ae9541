/*
 * Vietnamese texts for dialogs: choosing a period, pinning, deleting a transaction, and problems
 * with the session or the stored data. A key with the ending Content holds the explanation for the
 * title of the same name, so the two should be changed together. The type also covers the nested
 * groups, so a key missing from timeList does not compile.
 */
import type { modal as en } from '@/core/translation/en/modal'

/**
 * The explanations tell users what happens to their data, so they must match what the app does:
 * after sessionEnded and sessionLost the records stay on the device, while accountWiped says that
 * they are deleted there too. The first two share a title and differ in the reason, a password
 * changed elsewhere or a session that is no longer valid. The keys in timeList have no hyphens,
 * "lastweek" instead of "last-week", so the shared periods cannot be spread here.
 */
export const modal: typeof en = {
  chooseTime: {
    title: 'Chọn thời gian',
    timeList: {
      yesterday: 'Hôm qua',
      today: 'Hôm nay',
      lastweek: 'Tuần trước',
      last7days: '7 ngày gần nhất',
      lastmonth: 'Tháng trước',
      thismonth: 'Tháng này',
      lastquarter: 'Quý trước',
      thisquarter: 'Quý này',
      lastyear: 'Năm trước',
      last365days: '365 ngày gần nhất',
      thisyear: 'Năm nay',
      allthetime: 'Tất cả',
      custom: 'Tuỳ chỉnh',
    },
  },
  calendar: {
    startDate: 'Ngày bắt đầu',
    endDate: 'Ngày kết thúc',
    cancel: 'Huỷ',
    done: 'Xong',
  },
  unPin: 'Bỏ ghim',
  confirmUnPin: 'Bạn có chắc muốn bỏ ghim trang này?',
  updateCurrentPin: 'Cập nhật ghim hiện tại',
  createNewPin: 'Tạo ghim mới',
  confirmDeleteTransaction: 'Bạn có chắc muốn xoá giao dịch này?',
  confirmDeleteTransactionContent: 'Thao tác này không thể hoàn tác.',
  requireSignOut: 'Bạn cần đăng xuất để thực hiện thao tác này',
  sessionEnded: 'Vui lòng đăng nhập lại',
  sessionEndedContent:
    'Bạn đã bị đăng xuất vì mật khẩu được đổi trên thiết bị khác. Dữ liệu bạn đã ghi trên thiết bị này vẫn an toàn.',
  accountWiped: 'Tài khoản của bạn đã bị xoá',
  accountWipedContent: 'Dữ liệu riêng của bạn cũng đã bị xoá theo, kể cả trên thiết bị này.',
  sessionLost: 'Vui lòng đăng nhập lại',
  sessionLostContent:
    'Phiên đăng nhập của bạn không còn hiệu lực. Dữ liệu bạn đã ghi trên thiết bị này vẫn an toàn.',
  linkOutdated: 'Đường dẫn này không còn hiệu lực',
  linkOutdatedContent:
    'Đường dẫn đặt lại mật khẩu chỉ dùng được một lần, trong một ngày, và hết hiệu lực khi bạn yêu cầu đường dẫn khác. Chúng tôi có thể gửi cho bạn đường dẫn mới.',
  guestRecords: 'Giao dịch ghi khi chưa có tài khoản',
  guestRecordsContent:
    'Trên thiết bị này có giao dịch được ghi khi chưa có tài khoản. Nếu đó là của bạn, bạn có thể chuyển sang tài khoản này. Nếu không, sau khi đăng xuất, bạn vẫn xem được trong “Tiếp tục không cần tài khoản”.',
  nothingStays: 'Trình duyệt này không lưu dữ liệu của bạn',
  nothingStaysContent:
    'Bạn đang dùng cửa sổ ẩn danh hoặc đã chặn dữ liệu trang web. Những gì bạn ghi khi chưa đăng nhập hoặc trong hồ sơ cá nhân sẽ mất khi bạn đóng hoặc tải lại trang này.',
  lostRecords: 'Trình duyệt đã xoá dữ liệu của bạn',
  lostRecordsContent:
    'Những gì bạn ghi ở đây khi chưa đăng nhập hoặc trong hồ sơ cá nhân đã mất. Trình duyệt có thể xoá dữ liệu khi hết dung lượng hoặc khi tệp bị hỏng. Dữ liệu trong các hồ sơ khác vẫn còn, bạn chỉ cần đăng nhập.',
  damagedRecords: 'Một số dữ liệu bị hỏng',
  damagedRecordsContent:
    'Một phần dữ liệu trên thiết bị này không đọc được nên không hiển thị. Bạn hãy xem lại các giao dịch và ghi bổ sung những gì còn thiếu.',
  noteBeforeUsingAppleID:
    'Bạn nên chọn “Chia sẻ email của tôi”. \nNếu không, bạn có thể không dùng được các tính năng cần chia sẻ email. \n\rNếu không thấy lựa chọn “Chia sẻ email của tôi”, hãy chọn “Dừng sử dụng Apple ID” trong phần cài đặt của điện thoại rồi thử lại',
}
