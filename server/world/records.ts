import type { PersonKey } from './people.ts'

/** One kind of payment that comes again and again. */
export interface Habit {
  who: readonly [PersonKey, ...PersonKey[]]
  /** Days of the month, or the distance in days between two payments. */
  on?: readonly number[]
  every?: number
  hour: number
  /** Each time one of these, in turn. */
  texts: readonly [string, ...string[]]
  amounts: readonly [number, ...number[]]
  category?: string
  type?: 'INCOME'
  currency?: string
  tags?: readonly string[]
}

/** An's own money, in dollars. */
export const OWN: Habit[] = [
  {
    who: ['an'],
    on: [1],
    hour: 9,
    texts: ['Salary'],
    amounts: [3200],
    type: 'INCOME',
    tags: ['salary'],
  },
  {
    who: ['an'],
    on: [15],
    hour: 8,
    texts: ['Interest'],
    amounts: [12.4, 12.85, 13.1],
    type: 'INCOME',
    category: 'passive-income',
    tags: ['deposit interest'],
  },
  { who: ['an'], on: [2], hour: 10, texts: ['Rent'], amounts: [780], tags: ['rentals'] },
  {
    who: ['an'],
    on: [8],
    hour: 19,
    texts: ['Electricity and water'],
    amounts: [58.2, 71.35, 64.9],
  },
  { who: ['an'], on: [10], hour: 8, texts: ['Internet'], amounts: [18], tags: ['internet bill'] },
  {
    who: ['an'],
    every: 4,
    hour: 18,
    texts: ['Groceries', 'Supermarket', 'Fruit and vegetables'],
    amounts: [42.3, 35.75, 18.6, 51.2],
    tags: ['food & beverage'],
  },
  {
    who: ['an'],
    every: 3,
    hour: 12,
    texts: ['Lunch with colleagues', 'Coffee', 'Bánh mì'],
    amounts: [8.5, 3.2, 2.4, 11],
    tags: ['food & beverage'],
  },
  {
    who: ['an'],
    every: 9,
    hour: 22,
    texts: ['Taxi home', 'Petrol'],
    amounts: [6.8, 14.5],
    tags: ['transportation'],
  },
  {
    who: ['an'],
    on: [12, 26],
    hour: 20,
    texts: ['Cinema', 'Concert'],
    amounts: [14, 45],
    category: 'play',
  },
  {
    who: ['an'],
    on: [5],
    hour: 21,
    texts: ['Online course', 'Books'],
    amounts: [49, 32.5],
    category: 'education',
  },
  {
    who: ['an'],
    on: [3],
    hour: 9,
    texts: ['Index fund'],
    amounts: [250],
    category: 'financial-freedom',
  },
  {
    who: ['an'],
    on: [4],
    hour: 9,
    texts: ['Savings account'],
    amounts: [200],
    category: 'long-term',
  },
  {
    who: ['an'],
    on: [20],
    hour: 11,
    texts: ['Birthday gift', 'Donation'],
    amounts: [30, 25],
    category: 'give',
  },
]

/** The household, in dong; everybody writes in the language of their own. */
export const FAMILY: Habit[] = [
  {
    who: ['binh'],
    on: [3],
    hour: 9,
    texts: ['Tiền nhà'],
    amounts: [14_000_000],
    tags: ['hoá đơn'],
  },
  {
    who: ['binh'],
    on: [5],
    hour: 9,
    texts: ['Lương tháng'],
    amounts: [22_000_000],
    type: 'INCOME',
    tags: ['lương'],
  },
  {
    who: ['chi'],
    on: [10],
    hour: 9,
    texts: ['Lương'],
    amounts: [18_500_000],
    type: 'INCOME',
    tags: ['lương'],
  },
  {
    who: ['an'],
    on: [1],
    hour: 10,
    texts: ['My share of the month'],
    amounts: [400],
    currency: 'USD',
    type: 'INCOME',
  },
  {
    who: ['chi', 'binh', 'an'],
    every: 3,
    hour: 17,
    texts: ['Đi chợ', 'Siêu thị', 'Groceries for the week'],
    amounts: [215_000, 480_000, 362_000, 150_000],
    tags: ['ăn uống'],
  },
  {
    who: ['binh'],
    on: [7],
    hour: 20,
    texts: ['Tiền điện'],
    amounts: [980_000, 1_120_000, 1_345_000],
    tags: ['hoá đơn'],
  },
  {
    who: ['binh'],
    on: [8],
    hour: 20,
    texts: ['Tiền nước'],
    amounts: [165_000, 180_000],
    tags: ['hoá đơn'],
  },
  {
    who: ['chi'],
    on: [6],
    hour: 8,
    texts: ['Học phí của bé'],
    amounts: [3_500_000],
    category: 'education',
  },
  {
    who: ['chi'],
    on: [14, 28],
    hour: 19,
    texts: ['Cả nhà xem phim', 'Ăn tối cuối tuần'],
    amounts: [420_000, 760_000],
    category: 'play',
  },
  {
    who: ['an'],
    on: [22],
    hour: 18,
    texts: ['Birthday cake', 'Flowers for grandma'],
    amounts: [350_000, 280_000],
    category: 'give',
  },
  {
    who: ['binh'],
    on: [11],
    hour: 9,
    texts: ['Gửi tiết kiệm'],
    amounts: [3_000_000],
    category: 'long-term',
  },
]

/** What the group pays together; shared equally among its four members. */
export const GROUP: Habit[] = [
  {
    who: ['an', 'dung', 'binh', 'chi'],
    every: 8,
    hour: 21,
    texts: ['Ăn lẩu', 'Pizza night', 'Badminton court', 'Cà phê cuối tuần'],
    amounts: [840_000, 620_000, 300_000, 260_000],
  },
  {
    who: ['dung'],
    on: [18],
    hour: 15,
    texts: ['Bus to Da Lat', 'Homestay'],
    amounts: [1_200_000, 2_400_000],
  },
]

/** Debts that are paid back, from one member to another. */
export const TRANSFERS: {
  from: PersonKey
  to: PersonKey
  on: number
  amount: number
  text: string
}[] = [
  { from: 'an', to: 'dung', on: 21, amount: 300_000, text: 'For the bus' },
  { from: 'chi', to: 'an', on: 24, amount: 250_000, text: 'Trả tiền ăn lẩu' },
]
