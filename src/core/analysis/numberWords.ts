// The words that `findNumbers` recognizes, in lower case. Most words are also listed without accents, because many
// users omit them. A word is missing without accents if it would equal another common word.

const words = (list: string) => list.trim().split(/\s+/)

function table<Meaning>(rows: [meaning: Meaning, list: string][]): ReadonlyMap<string, Meaning> {
  return new Map(rows.flatMap(([meaning, list]) => words(list).map((word) => [word, meaning])))
}

/** The factor of each unit, such as 1,000 for "k" and 1,000,000 for "triệu" (million). */
export const UNIT_SCALES = table([
  [1e9, 'tỷ tỉ ty ti billion bn'],
  [1e6, 'triệu trieu tr m mil mio million millions juta jt'],
  [1e5, 'lakh lakhs'],
  [1e3, 'nghìn nghin ngàn ngan ngìn ngin ng n k thousand grand cành'],
  [0.01, 'cent cents ¢ c pence p'],
])

/** Units that must directly follow the digits, as in "50n" and "99p". In "25 n 30", "n" means "and". */
export const UNITS_WITHOUT_SPACE = new Set(words('n c p'))

/** Units that users also write without a number. "Triệu rưỡi" (million and a half) means 1.5 million. */
export const UNITS_WITHOUT_NUMBER = new Set(
  words('triệu trieu tr tỷ nghìn nghin ngàn ngan củ xị xi lít'),
)

interface Slang {
  scale: number
  currencies?: readonly string[]
  /** Whether the word always means money. Other slang means money only after words such as "hết" (cost). */
  isClear?: boolean
  /** Whether the name of an item can follow, as in "nửa củ tiền bida" (half a million for billiards). */
  isAnywhere?: boolean
}

/** Names of banknotes. */
export const BANKNOTES = table([
  [5, 'fiver'],
  [10, 'tenner'],
])

/** Slang for units of money, as in "5 củ" (5 million), "2 xị" (200,000) and "3 man" (30,000 yen). */
export const SLANG_UNITS = table<Slang>([
  [{ scale: 1e6, isClear: true, isAnywhere: true }, 'củ'],
  [{ scale: 1e6, isClear: true }, 'cu'],
  [{ scale: 1e6 }, 'chai'],
  [{ scale: 1e5, isClear: true, isAnywhere: true }, 'xị'],
  [{ scale: 1e5, isClear: true }, 'xi'],
  [{ scale: 1e5 }, 'lít lit'],
  [{ scale: 1e4, currencies: ['JPY'], isClear: true }, 'man'],
])

/** Words that come before a price, such as "trả" (paid) and "hết" (cost). */
export const WORDS_BEFORE_PRICES = new Set(
  words('trả tra hết het mất mat tốn ton phạt phat giá gia'),
)

/** Names of root vegetables. Before these words, "5 củ" means five pieces and not 5 million. */
export const ROOT_VEGETABLES = new Set(words('hành tỏi gừng nghệ khoai sắn cà su cải dền sen'))

/** Before these words, "k" does not mean money, as in "4k tv", "5k run" and "10k steps". */
export const MEASURED_IN_K = new Set(words('tv monitor screen video run race steps followers km'))

/**
 * Words that are typical of messages about billions, such as "nhà" (house) and "nợ" (debt). In other messages, "ty"
 * means "thank you" and not "tỷ" (billion).
 */
export const WORDS_ABOUT_BILLIONS = new Set(
  words('mua ban bán nha nhà dat đất can căn ho hộ chung xe von vốn vay no nợ lo lỗ trung trúng'),
)

/** "And a half", as in "2 triệu rưỡi" (2.5 million). */
export const HALF_WORDS = new Set(words('rưỡi ruoi rưởi rươi'))

/** Words that can follow a complete amount, as in "một triệu hai cho mẹ" (1.2 million for mum). */
export const WORDS_AFTER_AMOUNTS = new Set(
  words(
    `tiền tien và với vs cho để mỗi một nhé nha rồi trừ được trả đưa còn luôn thôi nữa của ở tại lấy mua cộng
    thêm hết`,
  ),
)

/**
 * Number words that have another meaning without their accents. For example, "nam" can be "năm" (five) or the name
 * Nam.
 */
export const AMBIGUOUS_NUMERALS = new Set(words('sau nam bay lam'))

interface NumeralWord {
  /** The value of the word, such as 20 for "twenty". */
  plus?: number
  /** The factor for the number before the word, such as 100 for "hundred". */
  times?: number
}

/** Numbers below a thousand in words. */
export const NUMBER_WORDS = table<NumeralWord>([
  [{ plus: 0.5 }, 'nửa nua half'],
  [{ plus: 1 }, 'một mot mốt one'],
  [{ plus: 2 }, 'hai two'],
  [{ plus: 3 }, 'ba three'],
  [{ plus: 4 }, 'bốn bon tư tu four'],
  [{ plus: 5 }, 'năm nam lăm lam nhăm five'],
  [{ plus: 6 }, 'sáu sau six'],
  [{ plus: 7 }, 'bảy bẩy bay seven'],
  [{ plus: 8 }, 'tám tam eight'],
  [{ plus: 9 }, 'chín chin nine'],
  [{ plus: 10 }, 'mười muoi ten'],
  [{ plus: 11 }, 'eleven'],
  [{ plus: 12 }, 'twelve'],
  [{ plus: 13 }, 'thirteen'],
  [{ plus: 14 }, 'fourteen'],
  [{ plus: 15 }, 'fifteen'],
  [{ plus: 16 }, 'sixteen'],
  [{ plus: 17 }, 'seventeen'],
  [{ plus: 18 }, 'eighteen'],
  [{ plus: 19 }, 'nineteen'],
  [{ plus: 20 }, 'twenty hăm'],
  [{ plus: 30 }, 'thirty'],
  [{ plus: 40 }, 'forty'],
  [{ plus: 50 }, 'fifty'],
  [{ plus: 60 }, 'sixty'],
  [{ plus: 70 }, 'seventy'],
  [{ plus: 80 }, 'eighty'],
  [{ plus: 90 }, 'ninety'],
  [{ times: 10 }, 'mươi chục chuc'],
  [{ times: 100 }, 'trăm tram hundred'],
])

/**
 * Words for ones that only follow tens. The number before them means tens, even without the word "mươi" (tens): "hai
 * lăm" (two five) is 25.
 */
export const ONES_AFTER_TENS = new Set(words('lăm lam nhăm mốt tư'))

/** English numbers from ten to ninety. They can be cents, as in "two fifty" (2.50). */
export const ENGLISH_TENS =
  /^(ten|eleven|twelve|[a-z]+teen|(twen|thir|for|fif|six|seven|eigh|nine)ty)$/

/** Things that usually cost hundreds. "Rent nine fifty" means 950, but "coffee nine fifty" means 9.50. */
export const PRICED_IN_HUNDREDS = new Set(
  words('rent mortgage payment insurance tuition deposit loan flight flights salary paycheck'),
)

/** Names of meals. "Dinner for two fifty five" means that two people ate for 55. */
export const MEALS = new Set(words('breakfast brunch lunch dinner meal table'))

/** Words that connect hundreds with the rest of a number, as in "một trăm lẻ năm" and "a hundred and five". */
export const NUMBER_CONJUNCTIONS = new Set(words('lẻ le linh and'))

const DOLLARS = [
  'USD',
  ...words('AUD CAD SGD HKD NZD TWD TTD XCD BBD JMD FJD NAD BSD BZD GYD LRD BND'),
]

const RUPEES = words('INR PKR LKR NPR MUR')

/**
 * Currency signs and codes, which can come before or after an amount. If several currencies share a sign, the most
 * common one comes first.
 */
export const CURRENCY_SIGNS = table<readonly string[]>([
  [DOLLARS, '$'],
  [['USD'], 'usd us$'],
  [['AUD'], 'aud a$'],
  [['CAD'], 'cad c$'],
  [['SGD'], 'sgd s$'],
  [['HKD'], 'hkd hk$'],
  [['NZD'], 'nzd nz$'],
  [['TWD'], 'twd nt$'],
  [['EUR'], '€ eur'],
  [['GBP'], '£ gbp'],
  [['JPY', 'CNY'], '¥'],
  [['JPY'], 'jpy'],
  [['CNY'], 'cny rmb'],
  [['KRW'], '₩ krw'],
  [['THB'], '฿ thb'],
  [['MYR'], 'myr rm'],
  [['IDR'], 'idr rp'],
  [['PHP'], '₱ php'],
  [['RUB'], '₽'],
  [['TRY'], '₺'],
  [['ILS'], '₪'],
  [['BRL'], 'r$ brl'],
  [['INR'], '₹ inr rs'],
  [['CHF'], 'chf'],
  [['VND'], '₫ vnd vnđ'],
  [['PLN'], 'pln zł'],
  [['CZK'], 'czk kč'],
  [['NGN'], '₦ ngn'],
  [['KES'], 'kes ksh'],
  [['GHS'], 'ghs ghc ₵'],
  [['KWD'], 'kwd'],
  [['QAR'], 'qar'],
  [['TTD'], 'ttd tt$'],
  [['XCD'], 'xcd ec$'],
  [['BBD'], 'bbd'],
  [['USD'], 'usdt'],
  [['SEK', 'NOK', 'DKK'], 'kr'],
  // These currencies are recognized only by their codes.
  ...words(
    `sek nok dkk huf mxn zar aed sar khr lak mmk ugx tzs lkr pkr bdt npr zmw bwp pgk jmd fjd nad omr
    bhd jod`,
  ).map((code): [string[], string] => [[code.toUpperCase()], code]),
])

/** Names of currencies. They count only after an amount, because "won" is a verb in "won 50". */
export const CURRENCY_NAMES = table<readonly string[]>([
  [DOLLARS, 'đô dollar dollars buck bucks'],
  [['EUR'], 'euro euros'],
  [['GBP'], 'quid pound pounds'],
  [RUPEES, 'rupee rupees'],
  [['MYR'], 'ringgit'],
  [['IDR'], 'rupiah'],
  [['CHF'], 'franc francs'],
  [['JPY'], 'yen yên'],
  [['CNY'], 'tệ yuan'],
  [['KRW'], 'won'],
  [['THB'], 'baht bath'],
  [['NGN'], 'naira'],
  [['ZAR'], 'rand'],
  [['PHP', 'MXN', 'COP'], 'peso pesos'],
  [['AED'], 'dirham dirhams dhs'],
  [['LAK'], 'kip kíp'],
  [['KES', 'UGX', 'TZS'], 'shilling shillings shs'],
  [['KES'], 'bob'],
  [['GHS'], 'cedi cedis'],
  [['ZMW', 'MWK'], 'kwacha'],
  [['BWP'], 'pula'],
  [['GMD'], 'dalasi'],
  [['BDT'], 'taka'],
  [['PLN'], 'zloty'],
  [['CZK'], 'korun koruna'],
  [['RUB'], 'rúp rouble roubles rubles'],
  [['SAR', 'QAR', 'OMR'], 'riyal riyals rial'],
  [['BHD', 'KWD', 'JOD'], 'dinar dinars'],
  [['TRY'], 'lira'],
  [['SEK', 'NOK', 'DKK'], 'kronor kroner'],
  [['HUF'], 'forint'],
  [['BRL'], 'reais'],
  [['CAD'], 'toonie toonies loonies'],
  [['AUD'], 'aussie'],
  [['USD'], 'us'],
  [['VND'], 'đồng dong đ d'],
])

/** Countries that can specify the kind of dollar, as in "210 đô Úc" and "120 Canadian dollars". */
export const DOLLAR_COUNTRIES = table<readonly string[]>([
  [['AUD'], 'úc uc australian'],
  [['USD'], 'mỹ my us american'],
  [['SGD'], 'sing singapore'],
  [['CAD'], 'canada can canadian'],
  [['HKD'], 'hongkong hk'],
  [['TWD'], 'đài'],
])

/** The sign of the South African rand. It comes directly before the amount, as in "R350". */
export const RAND_SIGN = 'r'

/** Short forms of "đồng". After a number below 100, they mean days, nights or dimensions instead, as in "3d". */
export const SHORT_DONG = new Set(words('đ d'))

/**
 * After one of these words, a number is not money, unless it is larger than the given maximum. For example, "tháng 3"
 * is March, but "lương tháng 15000000" is a monthly salary.
 */
export const NUMBERED_WORDS = table([
  [4, 'quý quy quarter'],
  [7, 'thứ thu'],
  [12, 'tháng thang month quận quan lớp lop cấp cap cat'],
  [
    31,
    `ngày ngay mùng mung mồng mong day jan january feb february march april may june july aug august
    sept sep september oct october nov november dec december`,
  ],
  [53, 'tuần tuan week'],
  [60, 'size iphone ipad windows flat galaxy macbook giờ gio phút phut lúc luc'],
  [
    99,
    `lần đợt dot kỳ kì ky ki tầng tang tập mũi môn toán
    season episode level lv part unit phase gate dock platform exit terminal track series no vol wk row`,
  ],
  [9999, 'room phòng p căn lô'],
])

/**
 * Before one of these words, a number is a quantity, unless it is larger than the given maximum. For example, "2 ly"
 * means 2 glasses, but in "rent 900 month by month", 900 is money.
 */
export const COUNTED_WORDS = table([
  [36, 'tháng thang month months mth'],
  [48, 'giờ gio hour hours hr hrs h am pm'],
  [99, 'năm tuổi tuoi year years yrs tuần tuan week weeks tiếng x st nd rd th'],
  [2, 'chiều'],
  [30, 'đêm night nights'],
  [365, 'ngày ngay hôm day days phút phut min mins minute minutes'],
  [
    999,
    `người nguoi ng đứa dua cai goi hộp hop vợ mẹ bố em cái chiếc chiec con ly cốc coc chai lon bát
    tô đĩa suất suat phần phan kg kí ký ki cân lạng g gr gram gam lít lit l ml km mét met cm mm
    inch gb mb lần vé bộ đôi gói quả trái thùng thung cuốn quyển tờ túi bao cây bịch bó ổ miếng lọ
    hũ vỉ viên phòng bàn chỗ món buổi buoi mâm people persons person pax guys kids adults lb lbs oz
    miles mile times pcs pc pieces packs bottles cups boxes tickets items bags games holes seats
    pints nights rounds trays yard yards lengths pack pairs slices litres litre liters liter
    gallons gallon cans bars balls rolls cartons copies sheets tins jars tubs tablets pills sugars
    shares stops drops shifts trips rides pages trang lỗ khối khoi tạ ta tấn giao khoản khoan cuốc
    ca thợ`,
  ],
])

/** Words and signs that connect an item with its price, as in "lunch for $12", "phở hết 50k" and "50k: phở". */
export const PRICE_CONNECTORS = new Set(words('for at on hết het giá : = - –'))
