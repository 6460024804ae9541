/**
 * Asks for a rating, thanks the user and invites a store rating or more feedback.
 */
export const ratingApp = {
  yourOpinion: 'Your opinion matters to us',
  descOpinion:
    'We work super hard to serve you better and would love to know how would you rate our app?',
  thankYou: 'Thank you for rating our app.',
  rateOnStore: 'Could you please rate our app in the store?',
  sendFeedback: 'Could you please give us more feedback?',
}
