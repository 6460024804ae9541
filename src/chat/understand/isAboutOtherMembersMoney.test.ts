import { isAboutOtherMembersMoney } from './isAboutOtherMembersMoney'

const members = ['An Phạm', 'Nguyễn Thị Bình', 'Lê Chi', 'Dũng'].map((userProfileName) => ({
  userProfileName,
}))

test.each([
  'An trả mình 50k',
  'an tra minh 50k',
  'chị An đã trả 50k',
  'An đưa mình 50k hôm qua',
  'taxi 200k Bình trả',
  'binh tra tien taxi 200k',
  'Thị Bình mua nước 30k',
  'Dũng bao cả nhóm trà sữa 200k',
  'dung ck minh 100k',
  'Binh đặt phòng 2tr',
  'An chi 200k mua đồ nướng',
  'An cho mình vay 100k',
  'mình nợ An 50k',
  'còn thiếu tiền chị Bình 50k',
  'mượn An 100k',
  'nhận 50k từ An',
  'An paid 200k for the taxi',
  'an paid 200k for the taxi',
  'An Phạm has already paid me back 50k',
  'An’s paid 50k',
  'I owe An 50k',
  'still owe binh 50k',
  'Binh gave me 40k',
  'Binh and Chi bought snacks 30k',
  'the taxi that An paid for 200k',
  'got 50k from An',
  'taxi 200k, paid by Binh',
])('finds another member’s money in "%s"', (text) => {
  expect(isAboutOtherMembersMoney(text, members)).toBe(true)
})

test.each([
  'dinner 300k',
  'lunch with An 200k',
  'ăn trưa với Bình 200k',
  'quà sinh nhật An 200k',
  "An's birthday cake 200k",
  "a ride from An's house 50k",
  'An and I had lunch 300k',
  'taxi đi Bình Thạnh 100k',
  'taxi từ Bình Thạnh về 100k',
  'an trua 50k',
  'an tra sua 50k',
  'An tra sua 50k',
  'ăn trả tiền 50k',
  'an dua hau 20k',
  'an iced coffee 45k',
  'paid an electrician 50k',
  'dung grab 50k',
  'thay bình gas 400k',
  'chi 50k mua rau',
  'Chi cho ăn uống 200k',
  'trả tiền nhà 5tr',
])('finds a bill of the user in "%s"', (text) => {
  expect(isAboutOtherMembersMoney(text, members)).toBe(false)
})
