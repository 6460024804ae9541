import { findRecipients } from './findRecipients'

const group = ['Lê Thị Chi', 'An Phạm', 'Nguyễn Bình', 'Trần Ngọc An'].map((userProfileName) => ({
  userProfileName,
}))
const few = group.slice(0, 3)

test.each([
  ['sent Chi 20k', few, 'Lê Thị Chi'],
  ['paid Chi back 50000', few, 'Lê Thị Chi'],
  ['trả An 30k', few, 'An Phạm'],
  ['tra an 30k', few, 'An Phạm'],
  ['chuyển khoản cho Chi 50k', few, 'Lê Thị Chi'],
  ['đã trả lại 50k cho bạn An', few, 'An Phạm'],
  ['ck binh 100k tien com', few, 'Nguyễn Bình'],
  ['gửi Nguyễn Bình 50k', few, 'Nguyễn Bình'],
  ['gửi chị An 50k', few, 'An Phạm'],
  ['trả Thị Chi 30k', few, 'Lê Thị Chi'],
  ['trả Ấn 30k', few, 'An Phạm'],
  // Two members share the name.
  ['trả An 30k', group, 'An Phạm, Trần Ngọc An'],
  ['trả An Phạm 30k', group, 'An Phạm'],
  ['sent Chi and Bình 20k', few, 'Lê Thị Chi, Nguyễn Bình'],
  // Bills
  ['trả tiền ăn 60k', few, ''],
  ['tra tien an 60k', few, ''],
  ['tra an trua 60k', few, ''],
  ['paid an electrician 50', few, ''],
  ["paid Chi's lunch 12", few, ''],
  ['lunch with Chi 20k', few, ''],
  ['chuyển tiền nhà 5tr', few, ''],
  ['Bình paid Chi 50k', few, ''],
  ['Chi trả mình 50k', few, ''],
])('finds the recipients in "%s" (%#)', (text, members, names) => {
  expect(
    findRecipients(text, members)
      .map(({ userProfileName }) => userProfileName)
      .join(', '),
  ).toBe(names)
})
