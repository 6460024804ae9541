/** A CSS selector for all elements that accept text input. */
export const TEXT_FIELD_SELECTOR = 'input, textarea, [contenteditable]'
