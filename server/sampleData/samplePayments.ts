/*
 * Lists the payments of the sample profiles as plain data, without any calculation. A regular
 * payment combines a schedule with payers and purchases that take turns, so a few rows describe
 * many different transactions. The personal, family and group lists share this form, while
 * transfers between two members have their own, because they need a receiver. Some rows belong
 * together across the lists, so a change to one can make another wrong.
 */
import type { SampleUserKey } from './sampleUsers.ts'

/**
 * The amount is positive for income and for spending alike, and the type of the payment tells them
 * apart. The currency is not part of the pair either: 400 means dollars in one list and would mean
 * dong in another.
 */
type Purchase = readonly [text: string, amount: number]

/** Payments that are made regularly. */
export interface RegularPayment {
  /** The members who pay. Each payment uses the next payer and the next purchase, and starts again after the last. */
  payers: readonly [SampleUserKey, ...SampleUserKey[]]
  /**
   * The type requires at least one purchase and one payer, so there is a next one to choose for
   * each payment. Both lists advance together: with 3 payers and 6 purchases, as for the family's
   * groceries, the first payer gets purchases 1 and 4, and the pattern repeats after 6 payments.
   * With a number of purchases that is not a multiple of the payers, the pairs would change from
   * round to round.
   */
  purchases: readonly [Purchase, ...Purchase[]]
  /** The days of the month on which a payment is made. If undefined, `dayInterval` is used. */
  daysOfMonth?: readonly number[]
  /** The number of days from one payment to the next. */
  dayInterval?: number
  /**
   * The hour applies to both kinds of schedule and orders the payments of a day: on the 1st, An's
   * salary at 9 comes before the share for the home at 10. Each payment below has either days of
   * the month or an interval, but the type does not enforce this.
   */
  hour: number
  /**
   * Category and tags are independent of each other. The interest has both, the cinema only a
   * category, the phone bill only a tag and the group's bills neither.
   */
  category?: string
  /**
   * Only income is marked. A payment without a type is money spent, which in the group's list
   * means a shared bill.
   */
  type?: 'INCOME'
  /**
   * Only needed where a payment differs from the currency of its list. The family's one case is
   * An's share of 400 dollars, which is also an expense in An's personal list on the same day and
   * hour. Both rows have to be changed together.
   */
  currency?: string
  tags?: readonly string[]
}

/** An's personal payments, in dollars. */
export const PERSONAL_PAYMENTS: RegularPayment[] = [
  {
    payers: ['an'],
    purchases: [['Salary', 2400]],
    daysOfMonth: [1],
    hour: 9,
    type: 'INCOME',
    tags: ['salary'],
  },
  {
    payers: ['an'],
    purchases: [
      ['Interest', 12.4],
      ['Interest', 12.85],
      ['Interest', 13.1],
    ],
    daysOfMonth: [15],
    hour: 8,
    type: 'INCOME',
    category: 'passive-income',
    tags: ['deposit interest'],
  },
  { payers: ['an'], purchases: [['My share at home', 400]], daysOfMonth: [1], hour: 10 },
  { payers: ['an'], purchases: [['Phone', 12]], daysOfMonth: [10], hour: 8, tags: ['phone bill'] },
  {
    payers: ['an'],
    purchases: [['Health insurance', 46.5]],
    daysOfMonth: [8],
    hour: 19,
    tags: ['insurances'],
  },
  {
    payers: ['an'],
    purchases: [
      ['Lunch with colleagues', 8.5],
      ['Coffee', 3.2],
      ['Bánh mì', 2.4],
      ['Noodle soup', 4.5],
    ],
    dayInterval: 2,
    hour: 12,
    tags: ['food & beverage'],
  },
  {
    payers: ['an'],
    purchases: [
      ['Groceries', 42.3],
      ['Fruit and vegetables', 18.6],
      ['Dinner with Dung', 27],
    ],
    dayInterval: 5,
    hour: 18,
    tags: ['food & beverage'],
  },
  {
    payers: ['an'],
    purchases: [
      ['Taxi home', 6.8],
      ['Petrol', 14.5],
    ],
    dayInterval: 9,
    hour: 22,
    tags: ['transportation'],
  },
  {
    payers: ['an'],
    purchases: [
      ['Cinema', 14],
      ['Concert', 45],
    ],
    daysOfMonth: [12, 26],
    hour: 20,
    category: 'play',
  },
  {
    payers: ['an'],
    purchases: [
      ['Online course', 49],
      ['Books', 32.5],
    ],
    daysOfMonth: [5],
    hour: 21,
    category: 'education',
  },
  {
    payers: ['an'],
    purchases: [['Index fund', 200]],
    daysOfMonth: [3],
    hour: 9,
    category: 'financial-freedom',
  },
  {
    payers: ['an'],
    purchases: [['Savings account', 180]],
    daysOfMonth: [4],
    hour: 9,
    category: 'long-term',
  },
  {
    payers: ['an'],
    purchases: [
      ['Birthday gift', 30],
      ['Donation', 25],
    ],
    daysOfMonth: [20],
    hour: 11,
    category: 'give',
  },
]

/** The payments of the sample family. Amounts are in Vietnamese dong if no currency is given. */
export const FAMILY_PAYMENTS: RegularPayment[] = [
  {
    payers: ['an'],
    purchases: [['My share of the month', 400]],
    daysOfMonth: [1],
    hour: 10,
    currency: 'USD',
    type: 'INCOME',
  },
  {
    payers: ['binh'],
    purchases: [['Lương tháng', 22_000_000]],
    daysOfMonth: [5],
    hour: 9,
    type: 'INCOME',
    tags: ['lương'],
  },
  {
    payers: ['chi'],
    purchases: [['Lương', 18_500_000]],
    daysOfMonth: [10],
    hour: 9,
    type: 'INCOME',
    tags: ['lương'],
  },
  {
    payers: ['binh'],
    purchases: [['Tiền nhà', 14_000_000]],
    daysOfMonth: [3],
    hour: 9,
    tags: ['hoá đơn'],
  },
  {
    payers: ['binh'],
    purchases: [
      ['Tiền điện', 980_000],
      ['Tiền điện', 1_120_000],
      ['Tiền điện', 1_345_000],
    ],
    daysOfMonth: [7],
    hour: 20,
    tags: ['hoá đơn'],
  },
  {
    payers: ['binh'],
    purchases: [
      ['Tiền nước', 165_000],
      ['Tiền nước', 180_000],
    ],
    daysOfMonth: [8],
    hour: 20,
    tags: ['hoá đơn'],
  },
  {
    payers: ['chi', 'binh', 'an'],
    purchases: [
      ['Đi chợ', 215_000],
      ['Siêu thị', 480_000],
      ['Groceries for the week', 362_000],
      ['Cá và rau', 150_000],
      ['Gạo và dầu ăn', 310_000],
      ['Pizza for everybody', 420_000],
    ],
    dayInterval: 2,
    hour: 17,
    tags: ['ăn uống'],
  },
  {
    payers: ['chi'],
    purchases: [['Học phí của bé', 3_500_000]],
    daysOfMonth: [6],
    hour: 8,
    category: 'education',
  },
  {
    payers: ['chi'],
    purchases: [
      ['Cả nhà xem phim', 420_000],
      ['Công viên nước', 760_000],
    ],
    daysOfMonth: [14, 28],
    hour: 19,
    category: 'play',
  },
  {
    payers: ['an'],
    purchases: [
      ['Birthday cake', 350_000],
      ['Flowers for grandma', 280_000],
    ],
    daysOfMonth: [22],
    hour: 18,
    category: 'give',
  },
  {
    payers: ['binh'],
    purchases: [['Gửi tiết kiệm', 3_000_000]],
    daysOfMonth: [11],
    hour: 9,
    category: 'long-term',
  },
]

/** The bills of four friends, who share them equally. */
export const GROUP_BILLS: RegularPayment[] = [
  {
    payers: ['an', 'dung', 'binh', 'chi'],
    purchases: [
      ['Hot pot', 840_000],
      ['Pizza night', 620_000],
      ['Sân cầu lông', 300_000],
      ['Cà phê cuối tuần', 260_000],
      ['Karaoke', 720_000],
      ['Barbecue', 980_000],
      ['Xem bóng đá', 450_000],
      ['Ăn ốc', 540_000],
    ],
    dayInterval: 6,
    hour: 21,
  },
  {
    payers: ['dung'],
    purchases: [
      ['Bus to Da Lat', 1_200_000],
      ['Homestay', 2_400_000],
    ],
    daysOfMonth: [18],
    hour: 15,
  },
]

/** Money that one member of the group sends to another every month. */
export const GROUP_TRANSFERS: {
  /**
   * The sender and the receiver have to be different members. The type would also accept the same
   * person twice.
   */
  from: SampleUserKey
  to: SampleUserKey
  /**
   * Like all days in these lists, it is no later than 28, so the day exists in every month,
   * including February.
   */
  dayOfMonth: number
  /**
   * Positive in each row, because from and to already give the direction: An sends 500,000 to Dung
   * and gets 250,000 from Chi.
   */
  amount: number
  text: string
}[] = [
  { from: 'an', to: 'dung', dayOfMonth: 21, amount: 500_000, text: 'For the trip' },
  { from: 'chi', to: 'an', dayOfMonth: 24, amount: 250_000, text: 'Trả tiền ăn lẩu' },
]
