/** A CSS selector for all elements that accept text input. */
export const TEXT_FIELDS = 'input, textarea, [contenteditable]'
