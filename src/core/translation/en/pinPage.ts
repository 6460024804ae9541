/**
 * Texts for pinning a page with a title, icon and color, and for editing or unpinning it later.
 */
export const pinPage = {
  title: 'Pin Page',
  editPinPage: 'Edit Pinned Page',
  inputLabel: 'Page Title',
  inputPlaceholder: 'Please fill in page title',
  chooseIcon: 'Choose icon',
  chooseColor: 'Choose color',
  actions: 'Actions',
  editPinedPage: 'Edit pinned page',
  unPin: 'Unpin',
  unpinLabel: 'Are  you sure you want to unpin this page? ',
  to: 'to',
}
