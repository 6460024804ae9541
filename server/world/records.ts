/*
 * Holds the habits and transfers from which the sample payments are made. For a habit,
 * paymentsUntil picks the days and the time of day, and pay picks the person and the purchase by
 * the turn. When `on` is given it decides alone and `every` plays no part in the dates; the days
 * used here go up to 28, so no month lacks one. The share of 400 that one person pays into the
 * household stands in both OWN and FAMILY, on the same day and hour, so the two entries have to be
 * changed together to keep matching.
 */
import type { PersonKey } from './people.ts'

/**
 * The amount is in whole units, not thousands: 215_000 dong is written to the assistant as "215k".
 */
type Purchase = readonly [text: string, amount: number]

/** Payments that come again and again. */
export interface Habit {
  /** Each time the next one of these people pays the next one of these things. */
  who: readonly [PersonKey, ...PersonKey[]]
  /**
   * Starts again after its last entry: with three purchases, turn 3 gives the first one again. The
   * type demands at least one entry because inTurn falls back on the first.
   */
  what: readonly [Purchase, ...Purchase[]]
  /** Days of the month, or the distance in days between two payments. */
  on?: readonly number[]
  /**
   * Counted in days since the Unix epoch, not from the first payment: day 20,000 is due for a
   * distance of 5 but not of 6. Habits with the same distance therefore fall on the same days.
   * Without `on` and `every`, a habit is due daily.
   */
  every?: number
  /**
   * In local time; the minute follows as hour * 7 % 60, so 12 gives 12:24 and 17 gives 17:59.
   * Today's payment is left out while its time is still ahead.
   */
  hour: number
  category?: string
  /**
   * Left out for anything that isn't income. Payments in a group ignore it and become
   * GROUP_EXPENSE.
   */
  type?: 'INCOME'
  /**
   * Goes into the transaction only. The chat text uses the profile's main currency, so a different
   * one here suits habits with `on`, which send no message.
   */
  currency?: string
  tags?: readonly string[]
}

/** An's own money, in dollars. */
export const OWN: Habit[] = [
  {
    who: ['an'],
    what: [['Salary', 2400]],
    on: [1],
    hour: 9,
    type: 'INCOME',
    tags: ['salary'],
  },
  {
    who: ['an'],
    what: [
      ['Interest', 12.4],
      ['Interest', 12.85],
      ['Interest', 13.1],
    ],
    on: [15],
    hour: 8,
    type: 'INCOME',
    category: 'passive-income',
    tags: ['deposit interest'],
  },
  { who: ['an'], what: [['My share at home', 400]], on: [1], hour: 10 },
  { who: ['an'], what: [['Phone', 12]], on: [10], hour: 8, tags: ['phone bill'] },
  { who: ['an'], what: [['Health insurance', 46.5]], on: [8], hour: 19, tags: ['insurances'] },
  {
    who: ['an'],
    what: [
      ['Lunch with colleagues', 8.5],
      ['Coffee', 3.2],
      ['Bánh mì', 2.4],
      ['Noodle soup', 4.5],
    ],
    every: 2,
    hour: 12,
    tags: ['food & beverage'],
  },
  {
    who: ['an'],
    what: [
      ['Groceries', 42.3],
      ['Fruit and vegetables', 18.6],
      ['Dinner with Dung', 27],
    ],
    every: 5,
    hour: 18,
    tags: ['food & beverage'],
  },
  {
    who: ['an'],
    what: [
      ['Taxi home', 6.8],
      ['Petrol', 14.5],
    ],
    every: 9,
    hour: 22,
    tags: ['transportation'],
  },
  {
    who: ['an'],
    what: [
      ['Cinema', 14],
      ['Concert', 45],
    ],
    on: [12, 26],
    hour: 20,
    category: 'play',
  },
  {
    who: ['an'],
    what: [
      ['Online course', 49],
      ['Books', 32.5],
    ],
    on: [5],
    hour: 21,
    category: 'education',
  },
  {
    who: ['an'],
    what: [['Index fund', 200]],
    on: [3],
    hour: 9,
    category: 'financial-freedom',
  },
  { who: ['an'], what: [['Savings account', 180]], on: [4], hour: 9, category: 'long-term' },
  {
    who: ['an'],
    what: [
      ['Birthday gift', 30],
      ['Donation', 25],
    ],
    on: [20],
    hour: 11,
    category: 'give',
  },
]

/** The household, in dong; everybody writes in the language of their own. */
export const FAMILY: Habit[] = [
  {
    who: ['an'],
    what: [['My share of the month', 400]],
    on: [1],
    hour: 10,
    currency: 'USD',
    type: 'INCOME',
  },
  {
    who: ['binh'],
    what: [['Lương tháng', 22_000_000]],
    on: [5],
    hour: 9,
    type: 'INCOME',
    tags: ['lương'],
  },
  {
    who: ['chi'],
    what: [['Lương', 18_500_000]],
    on: [10],
    hour: 9,
    type: 'INCOME',
    tags: ['lương'],
  },
  { who: ['binh'], what: [['Tiền nhà', 14_000_000]], on: [3], hour: 9, tags: ['hoá đơn'] },
  {
    who: ['binh'],
    what: [
      ['Tiền điện', 980_000],
      ['Tiền điện', 1_120_000],
      ['Tiền điện', 1_345_000],
    ],
    on: [7],
    hour: 20,
    tags: ['hoá đơn'],
  },
  {
    who: ['binh'],
    what: [
      ['Tiền nước', 165_000],
      ['Tiền nước', 180_000],
    ],
    on: [8],
    hour: 20,
    tags: ['hoá đơn'],
  },
  {
    who: ['chi', 'binh', 'an'],
    what: [
      ['Đi chợ', 215_000],
      ['Siêu thị', 480_000],
      ['Groceries for the week', 362_000],
      ['Cá và rau', 150_000],
      ['Gạo và dầu ăn', 310_000],
      ['Pizza for everybody', 420_000],
    ],
    every: 2,
    hour: 17,
    tags: ['ăn uống'],
  },
  {
    who: ['chi'],
    what: [['Học phí của bé', 3_500_000]],
    on: [6],
    hour: 8,
    category: 'education',
  },
  {
    who: ['chi'],
    what: [
      ['Cả nhà xem phim', 420_000],
      ['Công viên nước', 760_000],
    ],
    on: [14, 28],
    hour: 19,
    category: 'play',
  },
  {
    who: ['an'],
    what: [
      ['Birthday cake', 350_000],
      ['Flowers for grandma', 280_000],
    ],
    on: [22],
    hour: 18,
    category: 'give',
  },
  {
    who: ['binh'],
    what: [['Gửi tiết kiệm', 3_000_000]],
    on: [11],
    hour: 9,
    category: 'long-term',
  },
]

/** What four friends pay together, in equal shares. */
export const GROUP: Habit[] = [
  {
    who: ['an', 'dung', 'binh', 'chi'],
    what: [
      ['Hot pot', 840_000],
      ['Pizza night', 620_000],
      ['Sân cầu lông', 300_000],
      ['Cà phê cuối tuần', 260_000],
      ['Karaoke', 720_000],
      ['Barbecue', 980_000],
      ['Xem bóng đá', 450_000],
      ['Ăn ốc', 540_000],
    ],
    every: 6,
    hour: 21,
  },
  {
    who: ['dung'],
    what: [
      ['Bus to Da Lat', 1_200_000],
      ['Homestay', 2_400_000],
    ],
    on: [18],
    hour: 15,
  },
]

/** Debts that are paid back, from one member to another. */
export const TRANSFERS: {
  from: PersonKey
  to: PersonKey
  /**
   * A single day of the month, which payBack puts into a list to use it like the `on` of a habit.
   */
  on: number
  /**
   * The same sum every month; it isn't worked out from what the members owe each other.
   */
  amount: number
  text: string
}[] = [
  { from: 'an', to: 'dung', on: 21, amount: 500_000, text: 'For the trip' },
  { from: 'chi', to: 'an', on: 24, amount: 250_000, text: 'Trả tiền ăn lẩu' },
]
