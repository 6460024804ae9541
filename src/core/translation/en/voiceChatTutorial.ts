/**
 * Two tutorial steps, each a title with its description, about voice chat.
 */
export const voiceChatTutorial = {
  title1: 'Tap to open voice chat menu',
  desc1: 'Using voice chat',
  title2: 'Hold to switch microphone',
  desc2: 'You can choose to use default mic or Google mic',
}
