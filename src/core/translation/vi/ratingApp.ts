/*
 * Vietnamese texts that ask for a rating, thank the user, and ask for a store review or for more
 * feedback.
 */
import type { ratingApp as en } from '@/core/translation/en/ratingApp'

export const ratingApp: typeof en = {
  yourOpinion: 'Ý kiến của bạn rất quan trọng',
  descOpinion: 'Chúng tôi luôn nỗ lực để phục vụ bạn tốt hơn. Bạn đánh giá ứng dụng thế nào?',
  thankYou: 'Cảm ơn bạn đã đánh giá ứng dụng.',
  rateOnStore: 'Bạn đánh giá giúp chúng tôi trên cửa hàng ứng dụng nhé?',
  sendFeedback: 'Bạn góp ý thêm cho chúng tôi nhé?',
}
