/*
 * Explains the six budget jars and the two kinds of income in Vietnamese. Each key that ends in
 * `Label` holds a question, and the key without this ending holds its answer, so the two must be
 * changed together.
 */
import type { whatIs as en } from '@/core/translation/en/whatIs'

/**
 * The suggested shares of the jars add up to the whole income: 55% + 10% + 10% + 10% + 10% + 5% =
 * 100%. If one share changes, another has to change with it. The percentages are plain text
 * without placeholders, so they do not follow the `incomeAutoSplitPercent` of a user's jars. The
 * answers about active and passive income name no share, because they describe where money comes
 * from and not how it is divided.
 */
export const whatIs: typeof en = {
  necessitiesLabel: '"Cần thiết" là gì?',
  necessities:
    'Đây là những khoản bạn không thể thiếu trong cuộc sống: tiền nhà, ăn uống, điện nước, đi lại, khám chữa bệnh. Hũ này thường chiếm phần lớn nhất trong thu nhập, khoảng 55%. Nếu hũ thường xuyên cạn, hãy tìm khoản có thể cắt giảm trước khi dùng đến các hũ khác.',
  playLabel: '"Hưởng thụ" là gì?',
  play: 'Đây là khoản để bạn tận hưởng mà không phải áy náy: một bữa tối ngon, một chuyến đi cuối tuần, một món quà cho chính mình. Hãy dành khoảng 10% thu nhập và tiêu hết mỗi tháng. Biết tự thưởng cho mình thì tiết kiệm cũng dễ hơn nhiều.',
  educationLabel: '"Giáo dục" là gì?',
  education:
    'Đây là khoản bạn đầu tư cho chính mình: sách, khoá học, hội thảo, một ngoại ngữ mới. Bạn có thể bắt đầu với khoảng 10% thu nhập. Kiến thức luôn theo bạn và thường đáng giá hơn bất cứ thứ gì bạn mua.',
  financialFreedomLabel: '"Tự do tài chính" là gì?',
  financialFreedom:
    'Tự do tài chính là khi tiền của bạn sinh lời đủ để trang trải cuộc sống. Hũ này là hạt giống: chỉ dùng cho những khoản đầu tư mang lại thêm thu nhập như gửi tiết kiệm, cổ phiếu hay kinh doanh nhỏ. Hãy dành khoảng 10% thu nhập và đừng tiêu vào việc khác.',
  longTermLabel: '"Tiết kiệm dài hạn" là gì?',
  longTerm:
    'Đây là khoản dành cho những kế hoạch lớn cần thời gian: mua nhà, mua xe, đám cưới, việc học của con. Đây cũng là chỗ dựa khi có chuyện bất ngờ. Hãy dành khoảng 10% thu nhập và để khoản này lớn dần.',
  giveLabel: '"Từ thiện" là gì?',
  give: 'Đây là khoản dành cho người khác: quyên góp, giúp bạn bè lúc khó khăn, mua quà cho người thân. Chỉ khoảng 5% thu nhập cũng đã rất ý nghĩa.',
  activeIncomeLabel: '"Thu nhập chủ động" là gì?',
  activeIncome:
    'Đây là số tiền bạn kiếm được bằng thời gian và công sức: lương, tiền công, tiền boa, hoa hồng, việc làm thêm. Khi bạn ngừng làm việc, khoản thu này cũng dừng lại.',
  passiveIncomeLabel: '"Thu nhập thụ động" là gì?',
  passiveIncome:
    'Đây là khoản thu vẫn đều đặn đổ về mà không cần bạn làm việc mỗi ngày: tiền cho thuê nhà, lãi tiết kiệm, cổ tức, tiền bản quyền. Khoản này càng nhiều, bạn càng gần với tự do tài chính.',
}
