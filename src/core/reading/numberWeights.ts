// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `ccbW< ! !
ecXY< # #
WiVa< # %
gXaX< # (
bfXX< # +
dUXg< # ,
daYa< # -
bdXZ< # .
ceWX< # :
cdVZ< # =
faYX< # a
gWaY< # adults
ViXb< # am
iaWW< # and
bPjb< # at
bdWa< # b
WgYa< # ba
XeZa< # bag
ViXa< # bags
YfXa< # bai
fbUa< # ban
VkVa< # bao
XgXa< # bat
bdWa< # be
WeeW< # beer
YfYZ< # beers
VhXa< # bich
caYa< # binh
VkVa< # bo
eYXa< # bong
WgYa< # bonus
YeYa< # books
XgYZ< # bowl
WaeZ< # boxes
XfYa< # bread
WgZZ< # breakfast
XfZZ< # brushes
XgXa< # bua
XeaY< # buoi
VjaX< # bus
gXaY< # by
ViXa< # ca
WiZX< # cab
ajQb< # cai
XgYZ< # cake
XiWZ< # can
VhZZ< # cap
YeZZ< # card
WfaZ< # carrots
bdVa< # cay
aeXZ< # chai
gXXa< # chi
eZYZ< # chia
XfYa< # chiec
XfYa< # chieu
YhWZ< # cho
XhVa< # chuyen
ViXa< # cm
XgXa< # coc
YeZa< # coffee
cdXZ< # coffees
YgXZ< # con
eZYZ< # cong
bbYZ< # ct
bcXa< # cu
XfXa< # cuoc
aeWa< # cuon
YeYZ< # d
WhXa< # days
dbYY< # dc
VhXa< # dem
caZZ< # dien
XfZZ< # dinner
ceXW< # do
ebVa< # doi
ZfWa< # don
bdXZ< # dong
cfUa< # dua
UZga< # duoc
XjYW< # eggs
XfZZ< # entry
dYaZ< # euro
fWZZ< # f
VlYW< # feb
WWiZ< # film
XeaZ< # fitting
keVR< # for
gXaX< # from
afWa< # g
ZdYa< # game
daYZ< # games
beWZ< # gb
bdWa< # gia
XeaZ< # gloves
agVZ< # goi
caZZ< # got
lYTY< # h
UkWa< # het
iVYa< # hip
caaY< # hop
aZWf< # hours
afVa< # hrs
XfXa< # hu
hXZX< # in
eaVa< # inch
WfZa< # internet
YfZZ< # is
WhYa< # jars
fcZV< # k
XjWY< # kg
WgXa< # khach
VgZa< # khoi
bcbX< # kids
dbWZ< # km
ddUZ< # ky
ZgWY< # l
fYXa< # la
fWbY< # lan
WhXa< # lang
cdXY< # lb
XeZa< # lbs
WceY< # limes
YiVZ< # lit
VcfZ< # litres
ZfZX< # litter
WiWa< # lo
WgXa< # loc
dcWZ< # lon
WgXa< # lunch
YeYa< # luot
ceVZ< # ly
VlYW< # m
XfYa< # mam
aeYY< # mat
XgXa< # mau
XeYa< # met
XbeZ< # mieng
caaY< # miles
bdWa< # ml
ZgXZ< # mm
XfXa< # mon
WgYa< # months
adXa< # mui
dbZX< # n
ViYY< # nam
XgZZ< # nappies
iWaX< # ngan
aiVY< # ngay
gfQa< # nguoi
fYXZ< # nhan
Waea< # nights
XfYa< # nop
acZZ< # nuoc
gWYa< # o
nSXY< # of
fXaY< # on
mSYY< # over
XfYa< # p
ViWa< # pack
YfYa< # packs
VhYa< # paid
XgXZ< # pairs
WgZZ< # parking
XfYa< # pcs
XfYa< # pens
VfWe< # people
YeYa< # phan
fZWa< # phong
WgYa< # phut
XeZa< # pillows
YeYa< # pints
XgYZ< # pk
beYW< # plus
XfZa< # popcorn
WhXa< # qua
XfXa< # quyen
jUZX< # r
gWZZ< # room
XgXa< # s
XfYa< # sandwiches
YfYZ< # sao
WgYZ< # shirts
XeZZ< # shoes
UjZZ< # show
XgZY< # soap
XeaZ< # socks
YeZZ< # sponges
XhZY< # stamps
XgWa< # suat
XfXb< # sugars
WgZa< # ta
dcXY< # tam
hXYY< # tan
mWWW< # tang
Xdaa< # tea
eZXZ< # th
gbXX< # thang
YfYa< # thu
dbXZ< # thung
XeZa< # thuong
VdeX< # tickets
ZfWZ< # tieng
fXZZ< # till
XeaY< # tip
icUX< # to
XfXa< # toi
YeZa< # toys
gXaX< # tr
Weaa< # tra
XgXa< # trai
adXa< # trang
jXaU< # trieu
XeZa< # trung
fcUY< # tuan
XfYa< # tuoi
ccXa< # tuyp
bcZZ< # v
UjWa< # ve
adXa< # vi
ViXa< # vien
gYYY< # voi
ZeYZ< # w
adYZ< # was
WgaZ< # water
XfZZ< # wine
XfaY< # wipes
XfYa< # wks
bKih< # x
adXZ< # xe
YeYa< % =
UkWa< % con
XfYa< % duoc
ViXa< % la
hVYa< % of
fYZY< ' m
fZYX< ' s
kTXa< ( goc
hVYa< ( was
hWYa< ( were
YeaZ< + tip
YeZZ< , #
Weaa< , a
hXYZ< , about
cbZY< , and
Ydaa< , another
cZZa< , balance
YdZa< , bread
XeaZ< , candles
XgXa< , cf
WfZZ< , com
YYae< , di
ThaZ< , dien
Ugaa< , dua
YeYa< , duoc
Wfaa< , earned
XeZa< , extra
dYaZ< , first
WgZa< , gas
YaYe< , got
Xdaa< , het
gWZY< , hoa
eZaX< , mua
iVYZ< , no
XfZZ< , nuoc
fYYa< , only
WfZa< , paid
XfZa< , phi
VhZZ< , r
YfYZ< , rau
Weaa< , ship
fXaY< , size
UlYY< , so
gXZX< , the
ViZY< , then
ViXb< , thu
VgaZ< , thuong
UjZZ< , tip
WhYZ< , tips
TjZa< , tong
XfYa< , total
YeaY< , vegetables
qOXY< , was
dZZZ< , water
Wfaa< , xang
ZdaZ< - #
Xdaa< - eleven
bdYY< . #
QlaZ< . +
gXZY< . -
dbZY< . a
XdZa< . accountant
TiaZ< . add
WeZa< . adobe
Ycaa< . allowance
hVaY< . anh
ZeaX< . ao
Ycaa< . app
Ycaa< . auto
iWYY< . ba
WZaf< . babysitter
dYaZ< . bac
mTbU< . ban
fXZZ< . bench
Weaa< . benefits
ZhZW< . bia
Weaa< . bingo
Xeaa< . boba
Xeaa< . bonus
cYWe< . bought
UbiX< . bread
YeYa< . breakfast
hVZa< . btc
bcaX< . btw
TiZZ< . bun
haXX< . bus
gXZY< . bust
adaX< . ca
Vfaa< . cashback
hVaX< . cat
Ydaa< . cf
fWaY< . chapter
WgaY< . cheese
YgaV< . chi
WhYZ< . childcare
gWaY< . cho
gXaX< . chu
VgZa< . chuyen
WfZZ< . cinema
bXad< . cleaned
WfaY< . coat
VjaX< . coffee
dcZW< . com
ZeaY< . commission
mRZY< . con
gYaW< . cong
XdZa< . costco
XgYZ< . cot
hVaY< . day
fXZZ< . deadline
YdZa< . dentist
gWaX< . di
bWad< . did
Ydaa< . dien
UiYa< . diesel
Xdaa< . dividend
Xeaa< . dividends
XiWZ< . do
kSaY< . doi
eZaW< . don
UhaZ< . donated
XfZZ< . drinks
UiZZ< . dua
Wfaa< . earned
XfZa< . elec
YdZa< . electric
Xdaa< . electricity
VgZa< . expense
XfaZ< . eyebrows
gXaX< . flat
XfZZ< . flights
fXZZ< . flyers
WhYZ< . food
XeZa< . formula
UhaZ< . found
XfZZ< . fruit
Weaa< . fuel
bdYY< . gas
UhaZ< . gave
ZeZZ< . ghi
gWaY< . giam
gYZX< . giay
VhaX< . gloves
Wfaa< . gop
XjYW< . got
ZcaZ< . grab
XgYZ< . groceries
fXaY< . gui
acaX< . gym
WgYa< . haircut
fWaZ< . has
bYYd< . hay
gWaY< . he
WfZa< . headshots
gXZZ< . hen
WhYa< . het
XgYY< . hi
gWZZ< . hit
gXaX< . hive
UhaZ< . hoa
VceY< . hotel
fWaZ< . house
bcaX< . ice
dXaZ< . icloud
iVZZ< . im
Weaa< . income
Xeaa< . interest
WfaZ< . internet
eXaZ< . invoice
gXaX< . iphone
WfaZ< . jacket
XfaY< . just
XaeY< . karaoke
WhaX< . kem
hWbW< . lanh
fWaZ< . laptop
ZdaZ< . lau
ccaX< . laundromat
WhZX< . laundry
YVah< . lay
fXaY< . level
Xeaa< . limit
WgZa< . load
lSZZ< . lop
cbYZ< . lost
Weaa< . lottery
adZY< . lunch
UiZZ< . luong
Wfaa< . macbook
TiaZ< . made
adaX< . milk
gVaZ< . minh
Wfaa< . mortgage
XeYa< . mot
cWZd< . mua
hXbW< . mung
XfZa< . museum
hXZW< . my
XdZa< . nails
mSXZ< . nam
Ydaa< . nappies
hUaY< . nay
iUaY< . need
hUaZ< . nem
Xdaa< . netflix
cZaZ< . new
XeaZ< . nha
iVaY< . nhac
VgZa< . nhan
lUbV< . nhap
Ydaa< . nhau
iWZY< . no
iTaZ< . nong
ViYZ< . nuoc
WiYY< . o
dXaa< . ok
iUaY< . only
fXaY< . other
fXZY< . our
baaY< . overtime
afXY< . paid
WgZZ< . paint
XgYZ< . parking
Wfaa< . paycheck
Weaa< . paying
Xeaa< . pension
YeZZ< . petrol
Weaa< . pharmacy
WfZZ< . pho
Wfaa< . phone
lUYX< . phong
fYaW< . ps
ZfYY< . put
WfaZ< . quat
Ycaa< . quolo
cZZa< . r
caaY< . ramen
gWaY< . ran
VhaZ< . rau
fXaY< . read
Vgaa< . received
Xeaa< . recieved
Wfaa< . record
VgZa< . refund
Xeaa< . refunded
RlWc< . rent
jWXY< . room
Xdaa< . royalties
Xdaa< . salad
ViaY< . salary
Xdaa< . sallary
Vgaa< . salry
XeZa< . sandwich
Vgaa< . save
Tiaa< . saved
Xdaa< . scholarship
aXeZ< . scooter
caZZ< . send
UhaZ< . sent
caaY< . shampoo
iXZW< . ship
WfaZ< . shoes
ZeaX< . sim
fWaY< . sinh
XfYa< . sip
iWZW< . size
YeaZ< . so
XeYa< . soap
Weaa< . socks
WVgd< . sold
TkZY< . spent
Xeaa< . spotify
bcZY< . stamps
Ydaa< . stipend
XeaZ< . sua
Ydaa< . subscription
WgZY< . sunscreen
XgZY< . taxi
Xdaa< . tesco
hVaY< . thang
hWbW< . thay
fbWY< . the
Vfaa< . them
XeZa< . therapy
eXaZ< . thim
dYaZ< . thit
edYV< . thu
Xdaa< . thuong
UWdh< . tickets
Vfaa< . tieu
VhaY< . tips
gWaY< . toan
WgYZ< . today
daaY< . toi
WddZ< . tolls
cbYZ< . tom
Xeaa< . ton
UeZe< . took
XfZZ< . tools
Vfaa< . total
ZdaZ< . tra
XgaY< . train
UhaZ< . tram
Wfaa< . transferred
kRZZ< . troi
ZeaY< . trung
XfaY< . tv
WfaZ< . uber
ZcZZ< . um
Wfaa< . used
aWad< . va
VhYa< . vay
jUYY< . ve
Weaa< . vet
WfaZ< . vitamin
ZdaY< . vitamins
XfaY< . vo
WfZa< . wages
fWaa< . waited
aYac< . walked
Xdaa< . watch
Wfaa< . water
gWZZ< . whats
bcaW< . whey
WfZa< . wifi
XeZZ< . wine
VjYY< . won
YcaZ< . work
ahXX< . xang
afYX< . xe
Wfaa< . zorblax
ZeZX< / #
bdWa< : #
Xeaa< : luong
Ycaa< : salary
gaXY< a #
WgZZ< a bag
Weaa< a bet
WgYZ< a bike
YdZa< a burger
Xdaa< a cab
WgZZ< a card
XdZa< a chair
WhYZ< a concert
WfZZ< a course
XfZZ< a donation
WfZa< a dress
Ycaa< a friend
XeaZ< a haircut
Xeaa< a hotel
WfZZ< a jacket
WhZZ< a lamp
XhYY< a magazine
XfaZ< a massage
XgYa< a movie
XgZZ< a museum
fWZZ< a new
XeaZ< a painting
XfZZ< a pint
XgZZ< a pizza
XfYZ< a present
Xdaa< a roll
Vgaa< a room
WfZZ< a sandwich
XeaZ< a table
WhZY< a taxi
XeZa< a watch
XfZZ< account ,
Xeaa< add income
WgZZ< again ,
XeZa< aid batteries
XeZa< airbnb payout
YdZa< aldi run
ebXY< am ,
Xeaa< an ca
aeZX< an dam
fWaa< an dc
Weaa< an duoc
UhZZ< an meo
XdZa< an pho
eeZU< an sang
VaZh< an toi
TlZX< an trua
XfZZ< an umbrella
WgYa< an uong
ViZZ< an vat
YeZY< and a
Weaa< and back
YeYZ< and beer
UhZa< and got
WeZa< and paid
Ycaa< and salary
Vfaa< and spent
XfaY< and then
Xeaa< anh dua
acYZ< anh em
acYa< anh nam
Ycaa< anna for
YdZa< ao :
Xdaa< ao cu
acZZ< ao dai
WhaY< ao khoac
XfaZ< ao mua
ZdaY< ao phao
gWaY< ao sale
kSZZ< appt tues
fXZY< at no
jTaZ< at number
cbYZ< b ,
YdZa< ba cho
XfZZ< ba ngoai
Weaa< ba noi
YdZa< baby food
ZdZZ< back ,
XeZa< back the
ddYX< bags ,
YZfY< balls at
VgaZ< ban chai
YaZd< ban dc
WbYf< ban duoc
Ydaa< ban hang
gWbX< ban het
Ycaa< ban huy
dYaZ< ban iphone
YdZa< ban lai
Ycaa< ban muon
XcYd< ban tru
XeZa< ban xoi
Siaa< bang the
eZaY< banh can
YgYY< banh kem
XceX< banh mi
eYaY< banh tet
Xdaa< bank fee
fXYa< bao gia
XjXX< bao hiem
VhYa< bao tho
dXaa< bao ve
XfZZ< base pay
XgXa< bath towels
XeZa< bay het
Vgaa< be na
iUaZ< be nang
fYZY< before the
dYaZ< benh vien
VgZZ< bi da
Weaa< bi phat
Ydaa< bi tru
XfYa< bieu ba
Weaa< big shop
Ycaa< bike ,
cZaZ< bike for
Weaa< bill ,
WfaZ< bill for
Ugaa< bill is
UiaY< bill was
Xdaa< binh gas
dZaY< binh sua
Xdaa< birthday ,
XeaZ< birthday money
iVYZ< blood pressure
XeZa< bo cho
gXYa< bo duoc
Weaa< bo gui
caaY< bo hoa
XeaZ< bo me
TiZa< bo ra
ZcaZ< bo thang
jTZZ< bo thuoc
WeZa< bo vo
Xdaa< boi duong
Ycaa< boi thuong
WhZY< bong den
Tiaa< bonus of
WfaZ< book ,
Weaa< booth rent
WgaY< boots for
XfaZ< boss sent
XgZY< bot giat
eXaZ< box of
WXbh< boxes at
eZXa< bread ,
Vfaa< brought in
Xdaa< bu them
cbYa< bua nay
XeZa< bubble tea
faXY< bun bo
YfZY< bun cha
WfZa< bun hen
VbZf< bun rieu
XgYZ< burgers for
jSZa< bus leaves
XfYa< bus pass
fXaY< but got
kTaY< buyt so
VgZa< by card
eYZZ< by the
VgZa< ca chua
fXaX< ca dem
Xdaa< ca het
UgZa< ca nam
dXaa< ca nha
beXY< ca phe
caaY< ca thu
XeZa< cai ghe
XfYa< cai khac
WeZa< cai quat
TjYa< cai tu
eVfW< cai x
Xdaa< cake ,
XeaZ< cake for
WeZa< cam on
WgaZ< came ,
Tiaa< came in
RlYZ< came to
XeaZ< camera for
XXed< camp ,
WhXa< can cam
iTaZ< can mua
Ycaa< candles ,
Xeaa< cao dan
dZaY< cao su
gVaa< cao thu
Zcaa< cao tuoi
Ycaa< car insurance
XfZZ< car park
WiZY< car wash
Xdaa< card bill
VgaZ< cash out
VhYa< cat co
adYY< cat food
VhZZ< cat toc
WfZa< cha ca
Zcaa< chai duoc
XeZa< chai nuoc
XfZZ< chair and
Wfaa< chair for
caZZ< chan ga
Xdaa< change oil
afXY< chao ban
cbaX< chao luon
VgZa< charged me
XeZa< charger and
adaX< charger for
ZcZa< chau het
hVaZ< chay luc
adaY< cheese for
XfaY< chi co
Xdaa< chi lan
VgZa< chi tieu
VhYa< chi vang
XeZZ< child benefit
XeZa< child support
baaY< childcare for
WgaY< childcare was
Tiaa< chipped in
caaZ< cho anh
ZgWZ< cho ba
XhYY< cho be
Xdaa< cho bo
bcaX< cho chau
dYaZ< cho chi
Weaa< cho chong
gWaY< cho chu
fXZa< cho co
UfYd< cho con
WgXa< cho dem
dYaY< cho di
WfZa< cho het
bfZV< cho khach
Xdaa< cho linh
Vfaa< cho ma
WfZa< cho me
gWZZ< cho meo
SkZa< cho minh
eXaZ< cho ong
Xeaa< cho sep
WiZY< cho them
XeZa< cho thit
cVfX< cho thue
WfZa< cho tien
VgZa< cho toi
Vfaa< cho vay
Ycaa< choi het
Ydaa< choir subs
VgaZ< chong dua
XgYZ< chong nang
Xdaa< chu cho
VhYa< chu tu
UiYZ< chung cu
gYYY< chup anh
YeZZ< chup hinh
WgZZ< chuyen can
XdZa< chuyen khoan
WbZe< chuyen nham
XfZZ< cinema tickets
Ycaa< ck lai
ZdYb< class ,
Weaa< client paid
cbaX< clothes for
YeaZ< club entry
Ydaa< co dau
dXaa< co hanh
VhZZ< co lan
WfZa< co tuc
VhYa< coc truoc
Ycaa< coffee ,
fXbY< coffee with
XfYa< com ga
XfZZ< com hop
VhYa< com tam
XeZa< com trua
kUWa< comes at
Ycaa< con :
VgaZ< con be
gWYa< con co
YeYZ< con duoc
WhYZ< con ga
YfYY< con gai
fWaZ< con minh
caZa< con thieu
Vfaa< con trai
Ydaa< concert ticket
fXaY< cong #
fYaX< cong chung
Vfaa< cong duc
gZaW< cong lam
WfYa< cong ship
Ycaa< cong truong
jVaW< cong x
UkXZ< cost me
Xeaa< cost us
XeZa< cough syrup
VhZZ< council tax
WeXd< course ,
gVaZ< cousin is
XgYZ< creams for
Vfaa< cu duoc
XhVa< cu hanh
gXYa< cua ba
dYaZ< cua di
Vfaa< cua toi
XeZa< cuoi ban
Ycaa< cuoi het
SkYa< cuoi nam
kVYX< cuoi nhau
dYaZ< cuoi tuan
XgZY< cuong luc
XeZa< curtains ,
bcaX< da cay
Vfaa< da chi
YdaZ< da day
eWdX< da lat
TiZa< da nang
XeZa< da ve
eZaX< da vien
XfaY< dai hoc
Ugaa< dai ly
acaY< dam cuoi
Xdaa< dam gio
UiZY< danh rang
Vfaa< danh roi
WgZZ< dao cao
Ycaa< dat ,
VhYa< dat coc
dYaZ< dau an
dYaZ< dau ghe
UhZa< dau goi
Weaa< dau nanh
ZcZZ< dau phu
acaY< dau tay
YaXf< day ,
Xeaa< day binh
XbeY< day rate
hUZa< day sac
YZad< day them
eXaY< day tro
XaeZ< days ,
VWfe< days at
eaYY< de danh
WgYa< dem duoc
fXaY< den led
XfZa< deposit ,
Uhaa< deposit back
WfYa< di bien
hUaZ< di bo
VgZZ< di cho
bbaY< di lam
WgYa< di sau
YdZa< dich thuat
XfZa< dich vu
XgZY< dien nuoc
eYaY< dien thang
bcZZ< dien thoai
dbZX< dinner for
Ycaa< direct deposit
iWZX< divided by
WiZY< do choi
Xeaa< do cu
Zcaa< do xang
adaY< doan phi
gVaZ< doc duoc
bcZY< doc duong
YfYa< doctor ,
WdeY< dog walker
WcZd< dog walking
XfYa< doi tat
Xeaa< domain renewal
eYZY< donation ,
XdZa< donation for
WfZa< donation was
XfYa< done ,
Ydaa< dong hoc
cZaZ< dong phuc
adZX< door ,
UiYa< dot #
eYaX< dot lo
jUWb< down from
hVZZ< down to
YeYa< drinks ,
Xeaa< drinks for
Ycaa< driver salary
dZaY< du lich
Vfaa< dua lai
Ycaa< dua luong
TiZa< dua minh
WgYa< dua t
Weaa< dua them
oPXa< dua to
UhYa< dua truoc
Weaa< dua vo
WgYa< dui cho
Xdaa< duoc cho
WgaY< duoc tang
Ydaa< duoc thuong
Vgaa< duoc tra
Ycaa< duong bo
Zcaa< duong sinh
VVZl< each for
cZaa< em gai
Weaa< em trai
YcZa< etsy deposit
Xeaa< evening class
XeZa< exam fee
Vfaa< expense list
Tiaa< expense of
Xdaa< extra income
XeaZ< eye test
YeYa< f #
Uhaa< fine of
WeZa< first half
WfaZ< first payment
XfZa< flat #
dYZa< flat ,
Weaa< flat white
kSYa< flight lands
WfYa< food ,
XeZa< food -
XgaX< food for
Weaa< food was
jYXX< for a
fYaX< for all
XeaZ< for biscuit
Xdaa< for dad
dZaZ< for gen
daZY< for her
eXaZ< for his
Ycaa< for lunch
Vgaa< for march
VgZa< for me
YdaZ< for milk
nTYW< for the
WfYa< for two
Xdaa< for work
XeaZ< forget taxi
Weaa< found a
Xdaa< friday for
Xdaa< from amazon
gXYY< from the
Wfaa< from work
XdZa< front ,
Xdaa< fruit was
WgYa< full set
ZYda< fund ,
Vfaa< ga duoc
hVaY< ga r
YeXa< ga ran
dZaY< ga ta
XfZZ< gai cho
Xdaa< gai muon
XbZd< game ,
YeYa< games ,
XeZa< games for
hVZZ< gao st
XeZa< gas ,
WhZZ< gave back
XfZZ< gave her
XeZa< gave him
Ydaa< gave linh
UhcX< gave me
Xdaa< gave mom
Weaa< gave the
Vfaa< gave us
VgZa< ghi thu
WeaZ< gia han
ZeaX< giam con
iUaY< giam duoc
nQXa< giam tu
dYaZ< gian giao
YdZa< giao trinh
XhWa< giay #
Vfaa< gift of
Ycaa< gioi han
XeZa< giong het
WfaZ< giu xe
VdZd< giup viec
dZZZ< give me
YeYa< glasses ,
caaZ< goi cho
daZY< goi dau
Wfaa< goi ve
cbYZ< gon lay
YeZZ< got a
Xdaa< got lunch
VhZZ< got me
Wfaa< got paid
Weaa< got the
ZcaZ< grab bike
Xdaa< grab duoc
cZaY< gui gop
WgYa< gui lai
Weaa< gui len
Vgaa< gui me
WfZa< gui minh
WfZa< gui tien
Xeaa< gui ve
VgZa< gui vo
TffX< gui xe
XfXa< gym ,
XfXa< h duoc
WgYa< h sang
adZY< ha noi
XfZZ< ha sot
caaY< hai ca
Xeaa< hair removal
XgZY< haircut and
WdZd< hall ,
WeZa< ham cau
gWZZ< han #
Ycaa< han muc
Ycaa< hang shopee
Weaa< hanh ngo
Wfaa< have received
Vgaa< have spent
kUYZ< he nam
WeZa< heo dat
fWZa< her for
YdZa< hiem het
Xeaa< hiem tra
bYeX< hit ,
Ycaa< ho khach
XdaZ< ho tro
Xdaa< hoa het
VfZa< hoa qua
Xeaa< hoa xanh
Xeaa< hoan lai
YeZZ< hoan tien
Wfaa< hoc bong
Zcaa< hoc het
ViYa< hoc phi
cbZY< hoc viec
aeZX< hoi cho
Ycaa< hoi nuoc
Xeaa< holiday pay
ZfaX< hom nay
WgZY< hom qua
jUaX< hom thu
gWaY< hop giay
hUaZ< hop luc
ccXa< hop sua
WgZY< hot dog
Weaa< hot hui
WjVa< hours ,
bVgY< hours at
gVaa< hpg gia
YfXa< hrs ,
WYha< hrs at
bcYZ< hu tieu
eWaa< husband has
Weaa< hut bui
fVaa< i am
Vfaa< i bought
TiZZ< i earned
Weaa< i found
UhaZ< i gave
fYYZ< i get
cgYU< i got
eaYY< i have
Vfaa< i lent
fWaZ< i lost
TjZZ< i made
WfaZ< i paid
Weaa< i put
Xdaa< i received
Vfaa< i send
fWaZ< i slept
SlZY< i spent
fWaZ< i walked
TjZZ< i won
XfZZ< ice cream
XgZZ< ice creams
Zcaa< iced coffee
TiZZ< in ,
Weaa< in .
daYZ< in a
iWYZ< in at
XeZa< income :
Weaa< income list
Vgaa< income of
Ydaa< income tax
Xdaa< income today
bdYY< inner tube
kUWa< instead of
Xeaa< insurance ,
dZaY< insurance for
Weaa< insurance paid
Weaa< internet was
mUWY< is at
hTaa< is number
YeZZ< it ,
UdZe< it for
YgZY< it was
WfZa< jacket ,
eYaZ< jacket for
cZaa< jacket was
Wfaa< just spent
bcZZ< k #
WfZa< k +
edZU< k ,
VkXY< k =
WgZZ< k ca
fXaY< k di
xJTa< k dua
Ydaa< k gao
Xeaa< k nuoc
gXaW< k q
XfaY< k quat
VgaZ< k quay
Xdaa< k rac
WhXa< k run
WfZa< k thit
lQaZ< k thoi
VhaY< k thuong
WhYa< k tv
SYWo< k x
ViaY< k xang
iTZZ< ket xe
YaYe< kg ,
bdWa< kg ban
XhXa< kg gao
fWeV< kg x
ZdZa< khach lay
ViZY< khach san
VgZa< khach tra
WgaY< kham benh
WgZa< kham rang
aeaW< khau trang
Ycaa< khoa cua
ZdaY< khoa duoi
UiaY< khoa hoc
Xeaa< khoan chi
Wfaa< khoan thu
ZdZZ< khu hoi
WhXa< ki #
fWaa< ki nay
bYcY< kids ,
XeZa< kiem duoc
UiXa< ky #
VhXa< ky duoc
eaaW< ky han
dbWa< ky nay
Ycaa< ky thit
ccYY< lach tray
XeZa< lai duoc
Ycaa< lai gas
WfZa< lai minh
Wfaa< lai t
eYYZ< lai vay
Ycaa< lam lai
Weaa< lam ngoai
fZZX< lam them
XYfa< lam toc
Xdaa< lanh luong
WgYa< lanh moi
Ycaa< lau het
VhZZ< lay cong
gVYa< le phi
ViYZ< left me
Weaa< lent me
Weaa< lent tom
XfYa< level #
XdYc< li xi
XfZZ< library fine
bcaY< lien quan
WfZa< light bill
aXYe< light bulbs
dZZZ< limit of
XeaZ< linh cho
XeaZ< loan payment
XeZa< loi duoc
dZaY< long xuyen
XeZa< lunch ,
eaaW< lunch for
YdaZ< lunch was
Xdaa< luong :
Xeaa< luong cung
Ycaa< luong huu
Weaa< luong kho
hVbX< luong t
jVaW< luong thang
Xdaa< luong tuan
Weaa< luong ve
eZYY< m #
Wfaa< m het
adaY< ma cho
Xdaa< ma muon
cZaZ< macbook m
Xdaa< machine service
UhaZ< mai con
eXaa< mai nha
YdZa< marathon entry
WhXa< march #
aYeX< market ,
gWaZ< married for
VfZa< mat toi
Xdaa< maternity pay
gWaZ< mau nuoc
UhaZ< may anh
UkWa< may bay
Wfaa< may giat
WeZa< may in
ZeaY< may lanh
WfZa< me ,
ZdZa< me a
WgZZ< me back
VgZa< me cho
adXa< me con
WgaZ< me for
Xeaa< me gui
Thaa< me my
Vafa< me the
XeZa< meal deal
kUWa< meeting at
WfYa< mi ly
dbYY< mi tom
eXaa< mia has
WfZZ< milk for
WfZa< milk tea
XeYa< mine ,
VfZa< minh chi
WgZa< minh cho
Ugaa< minh la
Wfaa< minh tieu
YUja< moi buoi
XUja< moi cai
XiVa< moi chuyen
gYZY< moi di
RfiX< moi dua
YZhW< moi nguoi
aeXZ< moi thang
YeYa< mom ,
Xeaa< mom sent
Ycaa< mon bai
Wfaa< monday for
WeaZ< money ,
Wfaa< money back
Xdaa< monthly income
dYZZ< more than
XbdZ< morning ,
fZaX< mot trieu
Weaa< movie ,
YfWa< movie tickets
Ydaa< mua ao
ZeYa< mua boi
Ugaa< mua dat
Xdaa< mua het
Wfaa< mua hoa
fWaZ< mua iphone
Wfaa< mua lai
Zcaa< mua rau
Zcaa< mua sua
ZWag< mua them
Weaa< mua thuoc
Ycaa< mua trung
dYaa< mua vo
Weaa< mua xe
Xeaa< muc in
gVZZ< much is
Xeaa< mum sent
dYaZ< mung tho
Xeaa< mung tuoi
WfZa< my boss
WfaZ< my brother
WfaZ< my cousin
Xeaa< my dad
Xeaa< my daughter
Xeaa< my flatmate
Vfaa< my last
Xdaa< my niece
XeZa< my part
WfYa< my pham
Ycaa< my salary
Ydaa< my savings
YeZa< my share
Xeaa< my shift
Wfaa< my sister
eYaZ< my son
Xdaa< my tenant
Xeaa< n back
bcYZ< nam nay
Xeaa< nam vay
gWZZ< nang spf
Ydaa< nanny salary
XdZa< nap game
Xeaa< nap them
jTaZ< nay chay
WgYa< nay dc
WgYa< nay duoc
Vfaa< nay het
Ugaa< nay la
Wfaa< nay tieu
XfXa< nd hand
YdZa< new glasses
WhYZ< new one
XfZa< new ones
VgaZ< new phone
WgZZ< new tyres
UgZa< ngan hang
cYXd< ngay x
XfZZ< ngoai cho
Ycaa< ngoai duoc
iUaY< ngu duoc
YZXg< nguoi ,
WfYa< nguoi duoc
gaTb< nguoi het
cbaX< nguoi ta
YXhY< nguoi x
hVaX< nha co
ViXa< nha duoc
eYaY< nha hang
Xdaa< nha het
oOaZ< nha so
dZaY< nha thang
gWaZ< nhac chi
Xdaa< nhan cuoi
UhaZ< nhan duoc
Ydaa< nhan luong
WeZa< nhan phong
ZdZZ< nhan tho
XeZa< nhan vien
Wfaa< nhap them
Vfaa< nhat duoc
hVZZ< nhat minh
fXaY< nhat n
Xdaa< nhat tieu
jUZY< nhau #
Zcaa< nho mat
Weaa< nhot moi
YeZa< night ,
XbZd< night for
Ydaa< night prize
WcdZ< nights ,
WXiZ< nights at
kVYX< no .
Ycaa< no binh
VgZa< no dua
TiZa< no nam
Ycaa< no vo
XgWa< noi bai
WgZZ< noi cho
VhZZ< noi com
XeZa< noodles for
eYYa< now ,
VhYa< nua can
WeZa< nua ky
Ugaa< nua thang
Ydaa< nuoc da
XfYa< nuoc het
Ycaa< nuoc leo
fXaY< nuoc mam
ZeYZ< nuoc mia
YgXZ< nuoc ngot
Uhaa< o to
XfYa< of #
YZeZ< of em
YcZa< of socks
cYdY< of the
VjWa< of us
XhXZ< of wine
WgYa< off ,
iTZa< offered me
Ycaa< office chair
WfZa< oi chi
XfYa< old phone
hWZY< on a
YdZa< on arrival
gWaY< on march
jTaZ< on page
iXXY< on the
YhYY< one ,
YdZa< ong cau
Wfaa< ong noi
XeaZ< ong nuoc
UjYZ< out ,
nSWZ< out of
Wfaa< out today
Xdaa< overtime pay
VgaZ< owed ,
UhaZ< owed me
lRYa< owes me
fYYa< p #
daaY< p ,
XeZZ< pad thai
WfZa< paid ,
Vfaa< paid back
aYZd< paid for
PkdY< paid me
gXZX< paid my
VgZa< paid off
TiaZ< paid out
Xdaa< paid rent
hUZZ< paid the
YeZZ< paper ,
Weaa< paper for
XeZa< paper round
YcZa< parking ,
XeZa< parking for
YeZZ< parking ticket
WfZa< parking was
WfZa< pay ,
Weaa< pay day
Vfaa< paycheck was
Vfaa< payday ,
Ugaa< payment of
Weaa< pension came
XccZ< people ,
ccZX< per diem
ZdaY< petrol for
Wfaa< phai tra
XeZa< phan em
Xeaa< phan mem
WgYa< phan minh
VgYa< phan t
bbZY< phe goi
fXaZ< phi #
Xdaa< phi gui
Xeaa< phi het
cZaY< phim co
XeZa< phone ,
YeZZ< phone bill
ViZX< phone case
acaY< phone for
WYga< phong #
WhXa< phong bi
gYaW< phong so
gXaY< phong t
Weaa< photo editing
fXaY< photos ,
fZaW< phu ho
ccZY< phu huynh
Xeaa< phu quan
bXdZ< phu quoc
ZeaX< phuc vu
XfZZ< pizza and
caZY< place ,
Vfaa< please note
WgZZ< pls add
Xeaa< plus delivery
UeZd< pocket money
ccXZ< price ,
YdZa< priya ,
Xeaa< put down
caYa< put in
gYXZ< q #
Xdaa< qua la
XfYa< qua tet
Xdaa< qua tieu
XgXa< qua trung
TjYZ< quan ao
XfYa< quan jean
XeZa< quang ech
bcaY< que han
UiYa< quet the
fWaZ< quit smoking
WgYa< quy #
dbYY< quy lop
Wfaa< quyen gop
cZaZ< ra san
dZaY< rang dot
ZfZY< rau muong
Weaa< received package
acaY< record :
YfZY< red bull
kUWa< reduced from
Thaa< refund of
Wfaa< refunded me
Xdaa< reimbursed tom
adZY< rent ,
XeaY< rent for
Weaa< rent received
adaX< repairs for
WfYa< returned my
TiaZ< returned the
YdZa< rice for
XfZa< roi ,
WhZY< roll ,
YdZa< room #
XgYZ< room ,
cZaZ< royal canin
XfYa< rua chen
UiYZ< rua xe
bcaY< ruou ngo
eYZa< s ,
hXYZ< s at
Xeaa< s grave
Ycaa< s salary
Ycaa< s wages
bbZY< sach cu
XfYa< salary ,
Thaa< salary is
Wfaa< salary march
UhaZ< salary of
Xdaa< salary received
Wfaa< salary was
TiZa< sale con
VgaZ< sale for
Weaa< salery came
Xeaa< sales today
Vafa< san bay
WfaZ< sandwich ,
XfZZ< sang duoc
caaX< sang gio
eXaY< sang nay
YYad< sat for
YeZY< saturday ,
Xdaa< saturday was
Ycaa< school dinners
WiZY< school supplies
XfYa< second hand
Xeaa< sent back
Xdaa< sent his
Xeaa< sent home
TgdY< sent me
Vgaa< sent the
Weaa< sep cho
Xdaa< sep thuong
lPZa< set for
fZaW< shift x
XgXZ< shirts for
daYZ< shoes ,
ZeYZ< shop ,
Weaa< shop refunded
Ycaa< shopee hoan
YZYf< show ,
WfZa< sick pay
ZeaY< sieu am
VhYa< sieu thi
Ydaa< sim card
kSYa< sinh nam
adZY< sinh nhat
ZgWZ< size #
fYZY< size l
caYa< size m
caaY< ski pass
Xdaa< slipped me
XfaY< snacks for
VjXZ< so #
acYa< so ,
caaZ< so mi
YdaZ< so sinh
YeYa< socks ,
Weaa< sofa for
WfaZ< software update
TjaZ< sold for
hUaZ< son turned
YdaZ< spend over
UhZa< spent about
bdYZ< spf #
eXaZ< st #
Ycaa< staff salaries
Ycaa< stall fee
dZaY< steam sale
Vfaa< sua anh
VkZW< sua bot
fXZZ< sua chua
XfYa< sua het
Ycaa< sua may
WiYZ< sua xe
aeYY< sunday ,
WfZZ< sushi and
TlWa< t #
WfZa< ta duoc
jWaU< table for
acaY< tac phi
ViXa< tai nghe
ccZX< tang ca
Qlaa< tang len
XfZZ< tap gym
UgZa< tax refund
Xeaa< taxi ,
XfZa< taxi was
Xdaa< tay tip
XeYa< te #
XfYa< tea ,
XgaX< tea for
WfZa< tenant paid
XgYa< th ,
WhWa< thang #
XgYZ< thang co
Weaa< thang cu
Weaa< thang minh
WgZZ< thang nay
eYaY< thang phu
gXZZ< thanh hoa
acZa< thanh toan
ZeYZ< thay nhot
YdZa< the airport
eaZX< the babysitter
Xdaa< the bank
bcZZ< the bike
YfYZ< the bus
UkXZ< the cao
Wfaa< the car
Ycaa< the chain
WgZY< the cleaner
YdYa< the crew
Weaa< the dentist
YfZY< the doctor
VhYa< the door
ZdaZ< the first
UhZZ< the flat
XfZZ< the flight
Ydaa< the girls
VhYZ< the gym
XfZZ< the internet
ZbXd< the kids
Ycaa< the lad
fVZc< the last
Xdaa< the locks
Xdaa< the missus
Xeaa< the month
bdZX< the mower
Xdaa< the neighbour
fYaX< the neighbours
hVaY< the nho
XaZe< the office
gWaY< the old
YdZZ< the pizza
XYaf< the pub
XdXe< the school
Weaa< the screen
Vgaa< the shop
YeYa< the team
bcZY< the twins
Ycaa< the tyres
XeZa< the van
XfaY< the vet
Weaa< the viettel
VfaZ< the week
Ycaa< the weekend
faXY< them ,
XfaZ< them bia
Uhaa< them duoc
WYZh< there are
XfYa< they gave
gUaZ< they lost
Wfaa< they paid
Vfaa< thi het
eXZa< thi la
Xeaa< thiet ke
VhYa< this month
UfdY< this week
fWZa< thit bo
bdZW< thit heo
XfYa< thit het
VZag< tho ho
iUZZ< thoai con
WfZa< thoai cu
Ydaa< thoai het
ZdYa< thong gia
dbVa< thu #
Ycaa< thu :
YfZX< thu duoc
VhZZ< thu nhap
XeZa< thu ve
YfYa< thu vien
Weaa< thu y
Ycaa< thuat duoc
Ycaa< thuc tap
Xdaa< thue nha
dYaZ< thue tncn
fXaY< thue xe
YdZa< thung bia
eYaY< thuoc cam
XeaZ< thuoc het
Xeaa< thuoc ho
WfZa< thuoc la
fXaZ< thuong cuoi
VgYa< thuong nong
eZaX< thuong quy
dbYY< thuong tet
Ydaa< thuong them
bdXZ< ticket ,
XebX< tickets ,
XfZZ< tickets and
XfZY< tickets for
XeZa< tien an
WfYa< tien cho
Ydaa< tien coc
aZZd< tien com
YdZa< tien cong
Ydaa< tien dien
Ycaa< tien gas
Weaa< tien hang
Wfaa< tien lai
Xeaa< tien luong
adaX< tien mat
WfZa< tien minh
UiZZ< tien nha
VbZf< tien nhau
VgZa< tien nuoc
VhZZ< tien phong
gZXY< tien san
XeZa< tien sua
iVaY< tien thang
adaX< tien tro
Xeaa< tien ve
Wfaa< tien xang
YfXa< tieng dc
XgXa< tieng duoc
ZeZY< tiet kiem
XeZa< tieu go
hWXa< tieu qua
eYZZ< till the
Weaa< tin dung
hXZX< tinh gium
VgZZ< tip ,
XeZa< tip jar
TlYX< tip of
XeZa< tipped me
XeZa< tips tonight
dZYa< to #
kTXa< to be
VgaZ< to log
YfXa< to loi
Weaa< to lunch
Weaa< to me
WgZZ< to office
dZaZ< to ong
dZZY< to pay
faYY< to roi
gWYa< to the
Weaa< toc moi
dcaV< today ,
YdZZ< today :
cVfX< today at
hUZa< toi luc
hWYZ< toi nay
Vfaa< toi qua
eaZY< toi thu
ViYZ< toilet paper
Weaa< tom back
eZaX< tom nhay
VgZa< tong cong
XgaY< tools for
VhYZ< top up
XeYa< tot nghiep
fYaX< toy story
Weaa< toys for
jVaW< tr #
caZZ< tr lai
dYaZ< tra chi
YfZY< tra cong
bfXX< tra da
WXkY< tra dao
dbYY< tra lai
cUZf< tra luong
XeZa< tra minh
TkYa< tra no
Vfaa< tra not
bfWY< tra sua
Vgaa< tra tac
XfYa< tra them
YeZa< tra tien
XfZZ< tra truoc
hUaZ< traffic for
VhYa< trai cay
XgXa< trai cho
Wfaa< trai phieu
Ycaa< train ,
XgYZ< train ticket
XhXZ< train tickets
VgYa< trang tron
Vgaa< transferred me
Ycaa< tre duoc
Vfaa< tro dau
jTZZ< troi nong
gWaY< trong #
Vbbd< trousers ,
YeZa< tru luong
Weaa< trua ,
Xdaa< trua :
VgZa< trua het
VfZa< trua nay
gYaW< trua thu
YdaZ< trun chi
aVaf< trung ga
Weaa< trung thu
Xdaa< trung thuong
lRZZ< truoc co
mQYa< truoc do
VhZa< tu lanh
fYaY< tu thang
WfZa< tu thien
Ydaa< tuan cho
YgZW< tuan nay
Xdaa< tui xach
Zcaa< tuition fee
Ycaa< tv licence
Ycaa< twitch payout
Xeaa< ty thuong
ZdZZ< uber eats
eYaY< uc ga
Xdaa< umbrella was
Xeaa< ung ho
Xdaa< ung luong
Wfaa< ung truoc
Xeaa< union dues
Ycaa< universal credit
XhYY< up ,
dZaY< up a
fWZZ< up at
WgZZ< up paying
gXYZ< up to
WgYa< us ,
VgZa< va lop
gXZX< va xe
Ycaa< van insurance
UiXb< van phong
ZeZY< vang ma
fXbX< vay cuoi
Ycaa< vay het
Ydaa< vay me
Xdaa< ve chai
dYaZ< ve cho
Zcaa< ve concert
dXaZ< ve duoc
iVaW< ve may
Ycaa< ve nha
Xeaa< ve paid
gXYZ< ve que
Vfaa< ve roi
beYX< ve sinh
ZgZW< ve so
Vfaa< ve spent
UjZY< ve tau
WgYa< ve tet
Xdaa< ve xe
Xdaa< venmoed me
XgZY< vet ,
Siaa< vi co
XfYa< via he
VaYh< viet bai
WhZY< vo cho
Xdaa< vo lon
XdZa< vs ban
Vfaa< vua chi
XfYa< vua chuyen
Ycaa< vua tieu
Xeaa< vua tra
Uhaa< wage is
VhZa< was only
Xdaa< was paid
Xeaa< water bill
Weaa< way home
WfYa< ways so
Wfaa< we paid
VgaZ< we sold
Vfaa< we spent
jUXZ< we won
aYYd< wedding ,
dZYa< week ,
bXfX< week at
Xdaa< weekend for
XgYa< weeks ,
VgaZ< went for
adZY< went from
XfZZ< won ,
YYfZ< words at
ZjXV< x #
YhXY< x coffee
Zcaa< xach het
Vfaa< xai qua
WfaZ< xang het
Ydaa< xay nha
ZeaX< xe buyt
VgZa< xe cu
ZdZZ< xe dap
XeZa< xe khach
adaX< xe may
acZZ< xe om
dYZa< xe wave
aeYZ< xem phim
dZYZ< xi mang
XeZa< xoa bop
Ydaa< xoa seo
Weaa< xoa xam
YfYZ< xoi mo
Ycaa< xoi xeo
fYaW< xuat chuong
XdZa< xuc xich
cbaY< y te
XfZZ< yoga for
Wfaa< you add
Xeaa< you record
YdZa< youtube tra
bfYV<!
Xdaa<"
cfVX<#
WiVa<%
cdXY<'
ViXa<(
Tbcd<)
aiXV<+
Xcba<,
biWW<-
iVZX</
XjUa<:
beZW<<!
beZW<<#
bcZZ<<$
hcSZ<<%
caZZ<<&
gZYX<<'
oRWZ<<(
YhYX<<+
dcVZ<<,
faYW<<-
ReWj<</
ZhWY<<:
XgZZ<<;
ZlWV<<a
XfZZ<<account
WgZY<<add
fYYZ<<after
XfZa<<afternoon
VgZZ<<again
hWYa<<agency
XfYa<<ago
WfZa<<aid
YeaY<<air
WfZa<<airbnb
XeZa<<aldi
XfZZ<<all
VfaZ<<alo
WiYZ<<also
Yabb<<am
UgYc<<an
akWV<<and
eeXV<<anh
dZaY<<anniversary
YedV<<ao
dYaY<<ap
XeZa<<app
Xdaa<<apprentice
kSZZ<<appt
jWaV<<at
Xdaa<<atm
acZZ<<aunt
kWWY<<b
XiWZ<<ba
ZeYZ<<baby
XgXa<<bac
XgYY<<back
cbYZ<<bag
eaZX<<bai
XeZa<<baking
WZgY<<bales
ZYgX<<balls
YYWi<<ban
YeaY<<banana
adYY<<band
fbXX<<bang
YedV<<banh
UhaZ<<bank
cadV<<bao
XgZY<<bap
cdXZ<<bar
XfZZ<<base
aYfX<<bat
cdXY<<bath
agXX<<batteries
ddXX<<bay
XdaZ<<bday
cWVg<<be
dbYY<<bedroom
Weaa<<beer
XgYZ<<beers
hXZY<<before
Ugaa<<ben
dZaY<<benh
WfZa<<bep
dYaZ<<bet
Wfaa<<between
ZeXZ<<bi
bfYW<<bia
cbZY<<bien
aeYZ<<bieu
VgZa<<big
ZdYZ<<bike
UjZY<<bill
ccYY<<bim
ZdZY<<bin
XfaZ<<bingo
bdXY<<binh
YfZY<<birthday
YfZY<<bit
aYYe<<block
faXY<<blood
Weaa<<blue
ccZX<<bo
XeaZ<<boa
XeaZ<<board
eZYY<<boat
ccaW<<boc
cbaY<<boiler
caaY<<bom
WfZa<<bon
Xdaa<<bonds
edYW<<bong
XgaY<<bonus
bdZW<<book
eZaY<<bookies
XgZY<<books
WgZZ<<boot
dYaa<<booth
adZX<<boots
YdaZ<<boss
ceZW<<bot
WdYd<<both
XgZZ<<bottle
XgYZ<<bottles
dbZX<<bought
ZdaY<<box
XWbg<<boxes
fYaX<<boy
Xeaa<<bp
bcaX<<braids
adZY<<brake
iWXZ<<bread
Weaa<<brother
ZeZY<<brought
WgZY<<brush
WgZZ<<btc
aeZY<<btw
YfZY<<bu
TYbh<<bua
XeZa<<bubble
abUe<<bun
dZaY<<bung
VcWg<<buoi
UjYZ<<burger
XhXZ<<burgers
gaXX<<bus
dYaZ<<business
aeYY<<but
Ycaa<<buu
acZZ<<buy
Weaa<<buying
iWYY<<buyt
aeZY<<by
aaXd<<c
aeVb<<ca
XfZa<<cab
aZfW<<cai
UhaZ<<cake
bbYa<<call
XiXX<<cam
RmZY<<came
WeaZ<<camera
XXdd<<camp
hYXY<<can
WfWd<<candles
bcZZ<<canh
eaaX<<canteen
daZY<<cao
ZgWZ<<cap
UlYX<<car
XgZX<<card
gXaX<<carer
WceY<<case
VhZZ<<cash
ZdWc<<cat
dcZW<<cau
fbWY<<cay
dYZa<<centre
eaYY<<cents
bcZZ<<cf
UiYa<<cha
fXYa<<chac
VhYa<<chai
YeYa<<chain
VgZZ<<chair
ccaX<<chan
daYZ<<change
XdfW<<chao
Ucea<<charged
YgZX<<charger
adYZ<<chau
dWXe<<chay
beYX<<che
eaYY<<check
adaX<<cheese
XfZZ<<cheque
ZfZX<<chess
WeVf<<chi
WeWf<<chia
cdYX<<chicken
bcXa<<chieu
WgZZ<<child
WiaX<<childcare
eZZY<<chin
Weaa<<chinh
Tiaa<<chipped
YfXa<<chips
acaZ<<cho
YfaX<<chocolate
bcZZ<<choi
adZY<<choir
UkYX<<chong
eYaX<<chot
YfYa<<christening
VgZa<<christmas
afXX<<chu
VhYa<<chua
eVfW<<chuc
XiYX<<chung
gZYY<<chup
fYYZ<<church
cYXd<<chuyen
VhZZ<<cigarettes
ZfZY<<cinema
UhZa<<ck
Xbca<<class
VhZZ<<cleaner
XdYc<<cleaning
aeXZ<<client
beYX<<clothes
WeYc<<club
ceYV<<co
aeYY<<coc
bgYW<<coffee
dcZW<<coi
YfXa<<cold
ahYW<<com
kUXa<<comes
VdYd<<commission
iVZX<<con
VfXe<<concert
Ydaa<<condo
bcYY<<conference
dWYd<<cong
fWaZ<<contact
Weaa<<contribution
acXa<<corsa
TlXZ<<cost
XfZZ<<cotton
YdZa<<cough
hUZa<<could
bdYZ<<council
XeXc<<course
adZY<<court
gWaY<<cousin
XgYZ<<creams
VgZa<<cty
ecVZ<<cu
jXXX<<cua
fXYa<<cuc
XgZY<<cung
beXZ<<cuoc
deVY<<cuoi
XfZY<<cuong
XfZZ<<curtains
hWaY<<customer
VcZe<<cut
eZYa<<d
cbcV<<da
acZZ<<dad
Weaa<<dads
dbYY<<dai
dbaX<<dam
gaZU<<dan
cbYZ<<dang
ZfZX<<danh
aeXZ<<dao
gWYa<<dap
faYX<<dat
cgYT<<dau
eYaY<<daughter
YVah<<day
UXfd<<days
WfZa<<dc
hYYY<<de
YZad<<deal
WgYZ<<delivery
aYWg<<dem
adZY<<den
ZdZZ<<dentist
eZYZ<<dep
adZZ<<deposit
Xdaa<<desk
WfZa<<detergent
ceYW<<di
XfYa<<dia
ZdZZ<<diapers
YafY<<dich
aeXa<<diem
ccYX<<dien
fYaX<<dieu
eZaX<<dinh
dbYX<<dinner
Xdaa<<direct
iWZY<<divided
hYVa<<do
XYgZ<<doan
XfZZ<<doanh
gYYY<<doc
ViYY<<doctor
Tebb<<dog
dfXV<<doi
Ycaa<<domain
cYdX<<don
bcYY<<donation
XfYa<<done
YdXd<<dong
cbZY<<door
YgYY<<dot
ZeZY<<double
lTWa<<down
VhZZ<<dress
WgYa<<drill
WhYa<<drinks
XfZa<<drive
Ycaa<<driver
YaZd<<driving
YfXa<<dropped
Xeaa<<dry
afXY<<du
eWeV<<dua
XfZZ<<duc
gWYZ<<due
VgYa<<dui
fWaZ<<dung
fYYZ<<duoc
fXaZ<<duoi
XeaZ<<dust
YfZZ<<e
TXbj<<each
Xeaa<<ebay
adaY<<ed
aXad<<editor
XdWe<<eggs
Vfaa<<electricity
XaeZ<<elm
haYV<<em
Xdaa<<emergency
XfYa<<end
eYYa<<energy
YeaX<<english
Ydaa<<enter
ZdYa<<entry
XeZa<<envelope
YeZZ<<etf
WeZa<<etsy
ccYY<<exam
hUaa<<excel
SjaZ<<expense
WfaZ<<extra
WhZY<<eye
ZfXZ<<f
WgaY<<face
VgZa<<fair
adaY<<family
YeYa<<farm
dZZZ<<fee
eZZX<<feeding
cdZW<<fees
WhZY<<film
Tiaa<<fine
ZgXY<<first
XfZa<<fish
Ydaa<<fishing
cbYZ<<flat
YdaZ<<flatmate
iWYX<<flight
Weaa<<floor
VhZZ<<flowers
WgYa<<foam
UjZY<<food
VgaZ<<football
gfVU<<for
WfaZ<<forget
Weaa<<found
XdXd<<foundation
adZY<<fpt
Xeaa<<free
aaXd<<friday
WfZa<<fridge
YeZY<<friend
XfYa<<friends
aeaW<<from
XeZa<<front
WhYZ<<fruit
hZWY<<ft
VhYa<<fuel
VhYa<<full
Xada<<fund
Weaa<<funeral
cdXY<<g
ceWX<<ga
ZcaZ<<gac
WgZZ<<gai
dVYd<<game
WgYa<<games
afXX<<gao
acaZ<<gap
XiXY<<gas
cXWe<<gate
SjbX<<gave
eaXY<<gb
cdYX<<gel
Ycaa<<german
bdZX<<ghe
VhZZ<<ghi
bdZX<<gia
fbYX<<giai
kRWd<<giam
dYaZ<<gian
ZeaX<<giang
VhZa<<giao
dXfV<<giat
gZWZ<<giay
Uhaa<<gift
cbYZ<<gig
gaXX<<gio
faZW<<gioi
dZZZ<<giong
dXbY<<girls
daZY<<giu
YZZe<<giup
ZgYY<<glasses
eaYZ<<go
gVZa<<goes
ZgYW<<goi
hUaa<<going
fWZZ<<gold
hWbW<<golf
ZcaZ<<gom
daZY<<gon
ZZeZ<<gone
caaY<<good
XeaZ<<google
beXY<<gop
XiYW<<got
bcYY<<grab
fYYa<<gran
eXaa<<grandma
Vfaa<<grant
VdYe<<green
WgZZ<<groceries
XaXg<<group
fZZY<<guest
RjdX<<gui
ZdZa<<guitar
eZYZ<<guy
WgYa<<guys
cbYZ<<gym
gcUX<<h
agZV<<ha
cbaX<<had
WjYX<<hai
XhYY<<hair
UjYY<<haircut
ZdZY<<halal
afWZ<<half
VcZf<<hall
YfaX<<ham
cZZZ<<han
XfYZ<<hand
daYZ<<handed
XfZa<<hands
dbZY<<hang
dcaW<<hanh
dYaZ<<have
iXYX<<he
WgZZ<<headphones
Ycaa<<health
eZYY<<hedge
WfZa<<hello
bdZX<<hem
XeWd<<hen
ZeZY<<heo
fYYZ<<het
XfaZ<<hey
Wfaa<<hi
YfZX<<hiem
Xdaa<<him
eXaZ<<hinh
dcZX<<hire
YfYY<<his
bYdX<<hit
gcWV<<ho
cfXW<<hoa
YeaZ<<hoan
WfZa<<hoang
cfZU<<hoc
ceYW<<hoi
Xeaa<<holiday
dbZW<<hom
afZX<<home
ccYY<<honey
faZW<<hong
ZeZY<<hoof
iZWW<<hop
WfZZ<<hose
XgYZ<<hospital
WcZd<<hostel
XiYY<<hot
WgZZ<<hotel
XbfX<<hours
aeXZ<<house
VZbf<<houses
fVZa<<hpg
UbgY<<hrs
VcXg<<hu
eZZY<<hui
eYZY<<huong
acZZ<<husband
fXaY<<hut
XeaZ<<huu
gYXZ<<huy
cdWZ<<i
ViXZ<<ice
Ycaa<<iced
XeZa<<ielts
hYWY<<inch
SjZZ<<income
bdYY<<inner
kUWa<<instead
ccYY<<insurance
UiYa<<internet
XeZZ<<interview
iVZY<<invoice
qRWX<<is
acVd<<it
eZYY<<jacket
eZZZ<<job
fYZY<<jumper
gXXa<<june
VgZa<<just
hTSi<<k
YeZZ<<karaoke
VgaZ<<ke
ZeZX<<kem
aXZe<<keo
iUZZ<<ket
cbZY<<kevin
VhZa<<key
ZXbd<<kg
ccYX<<kh
aiYU<<khach
UjZY<<kham
eYaY<<khan
afYX<<khau
bdYY<<kho
YhZW<<khoa
ZdZZ<<khoac
WfaZ<<khoai
ZdZZ<<khoan
YeaZ<<khong
cbZX<<khu
cbZY<<khuyen
fYYY<<ki
hVZZ<<kia
ZbeW<<kids
WfZa<<kiem
XgZZ<<kilo
beZW<<kim
fYaX<<kinh
VfXe<<kitchen
YfYa<<km
adZX<<knee
gWbW<<ky
adYZ<<la
WhXZ<<lac
bcYY<<lach
YfZZ<<ladder
cbYY<<lady
ccYY<<lai
eXeV<<lam
WfaZ<<lamp
fZXZ<<lan
eWaa<<landlord
ZdaZ<<lang
jXXX<<lanh
eYaY<<lao
dYaZ<<laptop
Ycaa<<last
WbZf<<lat
ccYY<<late
WhYY<<lau
YfZX<<laundry
Weaa<<law
eYaY<<lawn
bdYY<<lay
XYbd<<lb
hWXa<<le
cZZZ<<leave
VjYZ<<left
jWZW<<len
YfYY<<lent
XbfX<<lessons
XfYa<<level
YdYc<<li
ZeZY<<library
Wfaa<<licence
Ycaa<<license
gYYX<<lich
ebZW<<lien
dYaZ<<lifeguard
YYbe<<lift
ZZYe<<light
eYZZ<<limit
bdYY<<linh
Wfaa<<lip
XfYa<<lit
WgYa<<little
iWZX<<lo
ZdaX<<loan
Wfaa<<loaned
dbaW<<loc
WddY<<lock
cbaX<<logitech
VgZa<<loi
YhXY<<lon
fZZX<<long
deYW<<lop
iXYX<<lua
fXaY<<luat
gYYZ<<luc
YhZW<<lunch
acaX<<lung
iXaV<<luoi
dcZV<<luong
WgYZ<<luot
cbaX<<luyen
bfWZ<<ly
fWWd<<m
fcZU<<ma
cZaZ<<macbook
aZdX<<machine
WgZZ<<magazine
cbZY<<mai
ZgYX<<makeup
ebYW<<mam
hYZW<<man
dZaY<<mang
cbXa<<marathon
dbXZ<<march
ZdaY<<maria
XZhX<<market
gVaZ<<married
aeaX<<massage
fZYY<<mat
Xeaa<<match
Xdaa<<maternity
dXcX<<maths
iXYY<<mau
bcWb<<may
ZecW<<me
ccYY<<meal
WgZZ<<meat
XfZZ<<medicine
kUWa<<meeting
dYaZ<<men
ZYeZ<<meo
ZZZd<<merch
XfYZ<<metro
ZhYV<<mi
caZZ<<mia
YfYZ<<mic
gXYZ<<mien
adZY<<mieng
VeYd<<milk
XeYa<<mine
ccYY<<minh
YZeZ<<mini
faXY<<mm
ZdZZ<<mo
gYaW<<moc
YVrR<<moi
YeYZ<<mom
Xdaa<<mon
cbYa<<monday
TiaZ<<money
XeYa<<month
Wfaa<<monthly
WgYa<<months
dZZZ<<more
WcdZ<<morning
ceYW<<mot
WiXZ<<movie
Wfaa<<mpesa
iWYY<<mr
beZW<<mrs
bcaY<<mu
acWc<<mua
ddXX<<muc
gVZZ<<much
YdYa<<mui
bdZY<<mum
aeYZ<<mung
adaX<<muoi
ccZX<<muon
VhYZ<<museum
TkZY<<my
XjWY<<n
WgYa<<nail
kYWW<<nam
ZdZZ<<nang
Ycaa<<nanny
UhZZ<<nap
WfZa<<nasi
aeZY<<nau
edXW<<nay
WiWa<<nd
WgYZ<<neck
dYaa<<neighbour
YbdY<<neighbours
gYYY<<nem
acZZ<<net
dcXY<<netflix
ZiXX<<new
dZaY<<next
cbZY<<ngan
dWba<<ngay
WgaZ<<nghe
ebZW<<nghi
XYaf<<nghiep
gYZW<<nghin
adaY<<ngo
bcYZ<<ngoai
dZaY<<ngoi
XgXa<<ngot
iXXY<<ngu
WTjc<<nguoi
eZZY<<nguyen
lVWY<<nha
mTYY<<nhac
WhZY<<nhan
ZfZX<<nhang
ZXZe<<nhap
daZX<<nhat
iVZY<<nhau
dZZZ<<nhiet
bcXZ<<nho
adYZ<<nhot
WfZa<<nien
XcWf<<night
ZYiW<<nights
fbYW<<no
aaVf<<noi
Ycaa<<nong
XgYa<<noodles
ebWZ<<not
hYXY<<notice
gXXa<<now
YgYZ<<nua
cfXX<<nuoc
cbaX<<nuoi
XeZa<<nursery
deXX<<o
dcYX<<oat
cYaZ<<oc
Weaa<<october
ZddV<<of
afWY<<off
iTZa<<offered
eZZY<<office
YeZZ<<oh
adYZ<<oi
ZfZX<<oil
YgZX<<ok
TgeX<<old
afXY<<om
jYWW<<on
ddXX<<one
dbZY<<ong
XaYg<<online
hYZX<<only
ZfYY<<op
WfZa<<open
eZZY<<order
Wfaa<<our
iZVX<<out
Xdaa<<overtime
lQZa<<owe
SjZZ<<owed
lSYa<<owes
WfZa<<own
gaYW<<p
cYcY<<packs
WfZZ<<pad
XbeZ<<pages
ZcaZ<<paid
YfYZ<<paint
Xeaa<<painting
YeaY<<pan
YgYY<<paper
XgYZ<<park
TgdY<<parking
YfYZ<<part
fXaX<<party
beYX<<pass
ViYZ<<pay
Vgaa<<paycheck
Vfaa<<payday
TiaZ<<payment
WfaZ<<pension
dXeX<<people
ccZX<<per
aeYY<<petrol
ZcaZ<<phai
cbaY<<pham
ahWX<<phan
YfZX<<phat
bdZX<<phe
ceYW<<phi
fZaW<<phien
eaYZ<<phieu
eZZY<<phim
cYeW<<pho
XjYW<<phone
dbdU<<phong
Vfaa<<photo
gWaY<<photos
bedS<<phu
ZeaX<<phuc
WfaZ<<phung
cZaY<<phuong
dcZW<<piano
ebYY<<pin
bcZY<<pint
VhZZ<<pizza
ccYY<<place
beXY<<plants
Wfaa<<please
WgZZ<<pls
eZXa<<plumber
UkYY<<plus
hXXZ<<pm
WdYd<<pocket
ZdaY<<pokemon
Weaa<<policy
dZaY<<polish
YfYY<<pool
eYbX<<postage
dYaa<<pram
XhXZ<<present
bbaY<<pressure
bfWY<<price
eYYa<<printer
acZZ<<priya
gYaX<<propane
XgZX<<pub
XfaZ<<pump
Xdaa<<purchase
daYZ<<put
gYXZ<<q
eXcX<<qua
ZfcV<<quan
ShWe<<quang
Ycaa<<quarterly
XgZY<<quat
VgaZ<<quay
hWaY<<que
YgZW<<quen
UiYa<<quet
eXaZ<<quit
XhXZ<<quiz
Vfaa<<quoc
agWY<<quy
XgYZ<<quyen
cZaY<<r
jVWa<<ra
aeYY<<raffle
dYaZ<<rain
fYZZ<<ram
ebZX<<ramen
fXYZ<<ran
dcYX<<rang
gVZa<<rao
YhYX<<rau
eaYY<<re
eZaY<<received
adaY<<record
ZfYY<<red
jVWa<<reduced
XgaY<<refund
UhZa<<refunded
daZY<<registration
Vgaa<<reimbursed
aaYc<<relief
Xdaa<<removal
WfZa<<renewal
agXX<<rent
ccZX<<rental
YeZY<<repair
adaX<<repairs
SjZa<<returned
VhYa<<rice
adZZ<<ring
ebYY<<rl
Xdaa<<ro
WhYZ<<roi
beYY<<roll
fYZY<<roof
agXX<<room
caZa<<rot
Xdaa<<round
cZaZ<<royal
UjXZ<<rua
YeZa<<run
YfYa<<ruoi
daaX<<ruou
XeaZ<<rut
bgVY<<s
YhWY<<sa
bfYW<<sach
XaZe<<safety
RmYZ<<salary
ddXX<<sale
Weaa<<salery
Weaa<<sales
ZdYa<<sam
dYaZ<<samsung
cZeV<<san
caZZ<<sandwich
gcVX<<sang
fXZY<<sanh
ccZY<<sap
dXWe<<sat
aeYY<<saturday
bfXX<<sau
WgZa<<sausage
XfYa<<savings
Yaca<<school
acZY<<scrap
WfYa<<screen
YdZa<<season
VgYa<<second
dXaa<<see
eXaZ<<seller
ddYW<<sen
XfbX<<sent
eXaa<<sep
dbYY<<service
lSYZ<<set
XZeZ<<sets
WbZd<<settled
Weaa<<shampoo
XfZZ<<share
XeZa<<shares
ceYW<<she
fZaW<<shift
WhZY<<ship
WedY<<shirts
XhZY<<shoe
daYY<<shoes
WiYY<<shop
ZdaY<<shopee
XcYe<<show
WgaZ<<shower
ceZV<<si
XeZa<<sick
XgYY<<sieu
gZXY<<sinh
Xeaa<<sis
dYZZ<<sister
ceWY<<size
WhZX<<ski
dZZZ<<skin
cbaY<<sleeve
Weaa<<slipped
bbaY<<smoke
WhZX<<snacks
jXWY<<so
XdZa<<soan
aeYY<<soap
WhZZ<<socks
XfZZ<<sofa
bYeX<<soft
WfaZ<<software
abXd<<sold
bcYZ<<soldering
XfaY<<some
gaYW<<son
YdaZ<<spend
ViaY<<spent
bcYZ<<spf
ecXX<<split
YfZY<<spring
XfZZ<<squeegee
dbZY<<st
UiZZ<<staff
ViYZ<<stall
aeZY<<stamps
Weaa<<standing
gXYZ<<station
eYaY<<steam
XfZZ<<sticker
fWaa<<still
XeZa<<store
WfaZ<<student
cYaa<<studio
abaY<<study
iWbV<<su
XjYW<<sua
dbYY<<sunday
Xdaa<<sung
XeZa<<suon
YgYZ<<supplies
WgZZ<<sushi
bdYY<<swimming
XeZa<<switch
faWZ<<t
gbYW<<ta
iYaU<<table
gWaY<<tac
XdWe<<tai
WgZa<<takeaway
ebXY<<tam
WcXg<<tan
agYX<<tang
ahYV<<tap
eYZZ<<tat
VhZa<<tau
UhZZ<<tax
WhZY<<taxi
XgZX<<tay
ceXX<<te
ZfZX<<tea
cYaa<<temp
Ycaa<<temple
ZcZZ<<ten
aeZX<<tenant
XgZY<<tent
dYZa<<test
afYY<<tet
XfZZ<<textbook
fbYW<<th
YgZX<<thai
faZX<<tham
XhYY<<than
WiYX<<thang
hYZW<<thanh
dbZX<<thao
dbXY<<that
ceYW<<thay
XfXc<<the
VfcX<<their
bbdW<<them
VjYX<<then
daaX<<theo
VcXg<<there
hUWc<<they
gXZY<<thi
Xdaa<<thiet
dZZZ<<thieu
XecX<<this
cfXV<<thit
dUXg<<tho
caZZ<<thoai
VcfZ<<thoi
ZdZZ<<thong
Weaa<<threw
eaXZ<<thrifted
edXX<<thu
UiZa<<thua
Ycaa<<thuat
bdaX<<thuc
cfYU<<thue
gXcV<<thung
afZV<<thuoc
edYW<<thuong
eYXa<<thursday
afZW<<thuy
YdaZ<<ti
deWX<<ticket
WbhW<<tickets
fWaZ<<tiem
ZeYZ<<tien
YgaW<<tieng
ZeZY<<tiet
gYXY<<tieu
daZY<<till
XgXZ<<times
hVaY<<tin
jYXW<<tinh
ahWX<<tip
XeZa<<tipped
VgZa<<tips
eZeU<<to
ebZW<<toan
bcZY<<toc
Xacb<<today
lVXX<<toi
WiYY<<toilet
eZYZ<<toll
eaZX<<tom
WgaY<<tomato
ZdaZ<<ton
VhZa<<tong
VdXe<<too
fZYX<<took
WgaY<<tools
WfaZ<<tooth
ViYZ<<top
XeZa<<tot
gXaX<<toy
VhZZ<<toys
kWZV<<tr
XbdZ<<tra
Ycaa<<track
eXaZ<<traffic
afWa<<trai
WedX<<train
aeYY<<training
WgXb<<tram
dYaa<<tran
XhXZ<<trang
Vfaa<<transferred
Xeaa<<trau
YdZa<<travel
WhZY<<tre
TkXa<<tren
YdZZ<<treo
eaaX<<tri
iVZZ<<trieu
Ycaa<<trinh
fYZZ<<trip
faZW<<tro
jTZZ<<troi
gXYZ<<tron
iXZX<<trong
VZed<<trousers
jVYZ<<tru
VjZY<<trua
eZaX<<truc
Vgaa<<truck
XfZa<<trun
cZXc<<trung
rNXY<<truoc
WfaZ<<truong
ecWY<<tu
bfYW<<tuan
cbaY<<tuc
YfZY<<tui
XaZd<<tuition
eYZY<<tuoi
Ydaa<<tuong
Xdaa<<tv
Xdaa<<twitch
VfgV<<two
YgZX<<tyres
bfYX<<uber
ccYY<<uc
eZaX<<um
XfZZ<<umbrella
VhZa<<uncle
UhZa<<ung
Weaa<<uni
VdYe<<uniform
Vgaa<<union
Ycaa<<universal
ZdaZ<<uon
iZWX<<up
bdYY<<us
cbaX<<usd
WgYa<<used
YeZY<<ut
acYa<<v
ddXX<<va
caYa<<vai
deWX<<van
XhZX<<vang
iXZW<<vao
bdYX<<vat
ceWX<<vay
ZcZZ<<vcb
dcWY<<ve
VgZa<<vegetables
Xdaa<<venmoed
Ydaa<<venue
XiXX<<vet
bdYY<<vi
XfYa<<via
faaV<<vien
TeWh<<viet
WhZY<<vinted
VgZZ<<visa
bYXe<<vit
cbYZ<<vitamin
WeeW<<vo
WkWY<<voi
hYWZ<<vong
Xdaa<<vot
WgYa<<vs
bcZY<<vu
UiYa<<vua
cZZZ<<vun
Xeaa<<vung
fXYa<<vuon
WjXY<<w
Thaa<<wage
YgYY<<wages
XgYZ<<was
VhZY<<wash
XeaZ<<washing
XfZa<<watch
VgXc<<water
WgZa<<way
WgYa<<ways
gaYX<<we
caWc<<wedding
cZdW<<week
daYZ<<weekend
Ycaa<<weekly
VXdf<<weeks
ZdZZ<<well
ZeZY<<went
fXaY<<white
bbaY<<wife
XgZY<<wifi
iUYZ<<will
eXZa<<window
WfZa<<wine
XiXY<<with
XgZY<<won
ZdZY<<wood
bbYa<<wool
cVeY<<words
acaY<<work
Ydaa<<workshop
ZjZU<<x
ZeZY<<xa
Weaa<<xach
Vgaa<<xai
fXaX<<xam
ZfZX<<xang
ZXZf<<xay
afZW<<xe
afXZ<<xem
VhYZ<<xi
WgYa<<xien
faZW<<xin
eZZZ<<xit
cbZY<<xo
WfZa<<xoa
cbaY<<xoai
YgYX<<xoi
adYY<<xong
fYaW<<xuat
VhZZ<<xuc
dcXZ<<xuong
ccYY<<y
cZaZ<<year
ZfaX<<yen
cbYZ<<yesterday
VhZZ<<yoga
Ydaa<<youtube
XfaZ<<zip
WfZa<<zoo
YfaX<<€
cgUY<=
bcXa<> ! .
XdbY<> ! each
Wfaa<> ! to
XkWX<> # #
ViXa<> # ,
YjUZ<> # .
adYa<> # and
gWZZ<> # cai
gVZZ<> # cay
gYaX<> # days
gWZZ<> # gb
gXaY<> # kg
fXZZ<> # nay
gYaW<> # nguoi
faYX<> # roi
iUaY<> # to
XiVa<> % .
PlYb<> ( )
VhZZ<> ) .
afYY<> + .
Vfaa<> + etsy
SiaZ<> + from
Weaa<> + invoice
Vfaa<> + tips
dYZa<> , !
VjXZ<> , #
fYZZ<> , %
dbXY<> , +
cfVY<> , ,
WmTY<> , .
VUkb<> , /
SWie<> , a
Weaa<> , after
WhYZ<> , all
VhYa<> , altogether
ecWX<> , and
UYcg<> , at
VhZZ<> , back
dXfV<> , bags
YWdd<> , boxes
Wfaa<> , came
WhXa<> , cash
gXYZ<> , day
ZVdd<> , days
gXZZ<> , degrees
WfZa<> , down
XXga<> , each
WmVW<> , for
VmXX<> , from
VhZZ<> , gone
hXZY<> , h
cXYd<> , hours
dXYb<> , hrs
WhXZ<> , if
SnWY<> , in
gYZX<> , kg
aYYe<> , kids
fXZZ<> , km
gXZY<> , miles
VTlb<> , mot
YYYh<> , nguoi
Vgaa<> , nhe
cYZa<> , nights
ccVb<> , of
VkXY<> , on
ZYZd<> , pairs
XcXe<> , per
cdXX<> , plus
Weaa<> , thanks
aeXZ<> , the
UiYZ<> , this
aVYg<> , tickets
UjYY<> , to
VgZZ<> , together
VhXa<> , total
gYaW<> , weeks
VhYa<> , with
WZYi<> , x
Weaa<> , xx
fWaZ<> - #
VkXX<> - ,
agWY<> - .
dZZY<> - do
Ugaa<> - lunch
YiWX<> . #
iUaY<> . %
YeZZ<> . ,
XgYZ<> . .
iUYa<> . /
WmYV<> . a
gXaX<> . am
UiZZ<> . an
SkZY<> . at
Vfaa<> . back
XWfc<> . bags
YYZg<> . balls
fZbW<> . ban
fXaX<> . beers
fYaX<> . bottles
WjWZ<> . cab
Xdaa<> . cafe
hXaV<> . cai
UgaZ<> . came
gXaX<> . can
fXaY<> . cay
eXaY<> . cho
dXaa<> . coffee
bXac<> . coffees
hYaV<> . cu
gXaX<> . day
iVaX<> . days
hVaZ<> . degrees
YYZe<> . dozen
hYbV<> . dua
jWXY<> . eggs
gVaZ<> . emails
UlZW<> . for
SmYY<> . from
Xdaa<> . gas
hVaY<> . gio
ZfaX<> . goi
XeaZ<> . gui
lSaX<> . h
UhZa<> . hai
cXZb<> . heads
hXaW<> . hours
hYaV<> . hr
bdaW<> . ice
QjYd<> . in
VhZZ<> . into
iWaW<> . k
hYaV<> . kg
hUaZ<> . km
fYaW<> . ky
gUaa<> . la
fYaX<> . lb
fZZX<> . litres
jVaW<> . ly
dYaZ<> . marathon
bfaU<> . me
gWaY<> . mm
iUaY<> . more
gYaW<> . movie
Sjaa<> . mua
Vfaa<> . nasi
gWaY<> . nay
hXaW<> . nd
ZXZf<> . new
jTaY<> . ngay
bXZd<> . nights
cXZc<> . of
XfZZ<> . off
QpZW<> . on
YYae<> . packs
jVXY<> . people
gXaW<> . pints
eaaW<> . qua
Vfaa<> . rent
gXbX<> . seats
iYaV<> . shirts
UhaZ<> . spent
fXaY<> . th
gWaY<> . thang
YiXX<> . the
aXae<> . tickets
TjZZ<> . tien
VkZW<> . to
hWbX<> . towels
fXaX<> . tra
iWZY<> . train
Zcaa<> . tu
kTYZ<> . tuan
hWaX<> . up
XgaX<> . ve
Thaa<> . was
gVaZ<> . weeks
Uhaa<> . went
fXZY<> . words
fYXa<> . x
XfZa<> . xang
iWZX<> / .
Xdaa<> : !
TlYX<> : ,
TmWa<> : .
Xdaa<> : :
Wfaa<> : for
XeaZ<> : from
SnVZ<> = .
TQme<> @ .
gXaX<> a #
ZeXa<> a .
Zcaa<> a bonus
ZdZZ<> a for
eYZZ<> a hr
WhZY<> a in
dZZY<> a on
gUaa<> about .
TiZa<> about on
Weaa<> add expense
UiZZ<> add for
Weaa<> add income
Vgaa<> add to
XfYa<> after .
VhYa<> again .
eYaX<> all of
Weaa<> allowance .
UiXb<> am .
fWaa<> am years
Xdaa<> amazon .
VgYa<> an .
gbXX<> and .
WfZa<> and back
VlWX<> and for
VkXY<> and from
WgZa<> and in
aeZY<> and of
UnXV<> and on
fWaZ<> and sandwiches
WfZa<> and to
eYaY<> anh #
eYZY<> anh .
eXaZ<> anh gui
eXaZ<> anh tra
dYaZ<> another .
VgaZ<> ao (
WgZa<> ao ,
eZXa<> ao .
Weaa<> app .
caaZ<> are now
Xdaa<> arrived .
fZZX<> at #
gYXZ<> at %
kRdW<> at ,
bCoj<> at .
aTbf<> at a
iYZV<> at am
YVgb<> at each
hWYZ<> at on
dXaa<> at percent
fZZY<> at pm
dZZZ<> at time
Ycaa<> auto .
faXY<> b .
eXZZ<> ba #
aYeZ<> ba .
fXaY<> ba ban
Xdaa<> baby .
XfaY<> babysitter .
fWaZ<> bac #
YeZa<> back .
Ugaa<> back for
WgZZ<> bag .
UjXa<> bags .
XfYZ<> bai ,
WWia<> bai .
dXZa<> balance .
XeZa<> balls .
YXgZ<> ban .
eYaY<> ban kg
eXaZ<> ban ky
eZaX<> ban ta
VgYa<> banh .
Vfaa<> bank .
WfZa<> bao ,
Uceb<> bao .
VhYa<> bap .
XfYa<> bar .
YfXa<> bat .
Xeaa<> batteries .
Wfaa<> battery .
UjWa<> bay .
acYZ<> be ,
gUdX<> be .
XeYa<> beans .
XdZa<> bed .
WhZY<> beer .
Xeaa<> belt .
caZa<> ben .
gXZZ<> bench kg
Xdaa<> benefit .
Xdaa<> benefits .
Wfaa<> benh .
Weaa<> bet .
XgXa<> bi .
VgZa<> bia ,
WiXZ<> bia .
WhXa<> bich .
YeZa<> bien .
Xeaa<> bieu .
XeZa<> bike ,
Ycaa<> bike .
Ugaa<> bill .
XeZa<> bills .
XfYa<> bim .
Weaa<> bin .
WgZa<> binh .
fXaZ<> binh kg
XeYa<> bit .
Xdaa<> bitcoin .
kTYZ<> bo #
Vfaa<> bo ,
RmXa<> bo .
hUaZ<> bo km
Ydaa<> boa .
Xdaa<> boba .
VhZZ<> boi ,
Ydaa<> boi .
UjXa<> bong .
VgZa<> bonus .
XeZa<> book .
XeaZ<> books ,
WfYa<> books .
XfYa<> boots .
XdZa<> bop .
UhaZ<> borrowed from
XfYa<> boss .
XfYa<> bot .
XfYa<> bottle .
XfYa<> bottles .
Vgaa<> bought .
VeXe<> bought of
bYaa<> bought shares
XeZZ<> bowl .
XeYa<> box .
WiWa<> boxes .
Xdaa<> boys .
WiXa<> bread ,
XfZZ<> bread .
YWhZ<> bread x
WgZZ<> breakfast .
Xdaa<> broadband .
Ycaa<> brother .
Ydaa<> brushes .
XgXa<> bua .
WfZa<> buffet .
Wfaa<> bui .
XgZY<> bulb .
WgaZ<> bulbs .
WgYa<> bun .
UhaZ<> bun dua
Tbgb<> buoi .
XdZa<> burger .
UkaW<> bus .
kUXZ<> bus feb
iTaZ<> bus is
eZXb<> but .
Weaa<> buyt .
iYYX<> by .
cZaZ<> ca #
VgZa<> ca ,
daWa<> ca .
fWaZ<> ca mau
hXaX<> ca tieng
XfZa<> cab .
XiYX<> cab sandwich
Vfaa<> cafe .
VgZa<> cai ,
aZdY<> cai .
XeZa<> cake .
VhYa<> cam .
Thaa<> came .
WfZa<> camp .
UgZa<> can ,
eaWa<> can .
eXaZ<> can tan
XfaZ<> candles .
XfYa<> canh .
dZaZ<> canin kg
kSXa<> cao .
UhZZ<> cap .
UhZa<> car .
WfZa<> card ,
WgZa<> card .
WhYZ<> cards .
VhaY<> case instead
XfYa<> cash .
VgZa<> cashback .
Weaa<> cat .
UiXa<> cau .
UiZY<> cay ,
ViXa<> cay .
Ydaa<> certificate .
WgXa<> cf .
Weaa<> cha .
ViYa<> chai .
Xeaa<> chain .
XfZa<> chair ,
Xdaa<> chair .
WgaY<> chan .
fVaa<> chapter is
VgaZ<> charge .
Xdaa<> charges .
VgZa<> chau .
WfZa<> chay .
hUZa<> chay cay
VgZa<> che .
Wfaa<> check .
XfYa<> cheese .
YeYa<> chen .
Xdaa<> cheque .
Tdeb<> chi .
TkaY<> chi cho
VjWa<> chia .
gYaW<> chia moi
XfYa<> chicken .
XfYa<> chiec .
Ycaa<> chien .
WgYa<> chieu .
Xdaa<> childcare .
Ycaa<> chim .
XeZa<> chips .
XeaZ<> cho !
fXaY<> cho #
UjZY<> cho ,
TjZZ<> cho .
ZdZZ<> cho an
VgZa<> cho do
XfYa<> cho mua
gXaX<> cho ngay
lWbT<> cho nguoi
acaZ<> cho nha
Xdaa<> cho tieu
VkZX<> cho va
eXaZ<> cho vay
WfZa<> cho vi
XeZa<> chocolate .
WfZa<> choi .
WgYa<> chong .
dZaY<> chu #
WgXa<> chu .
dZaY<> chu dua
dYaZ<> chu tra
VgYa<> chua .
XfZa<> chuc .
Xdaa<> chung .
fYaW<> chuong con
bYdY<> chuyen .
XfYa<> chuyen cho
WfZa<> chuyen tien
XdZa<> cigarettes ,
XeaZ<> cigarettes .
Xeaa<> cinema .
Xdaa<> ck .
cbZX<> class .
WfYa<> cleaner .
WeZa<> close .
XeZa<> clothes .
WfaZ<> club .
WceY<> club a
VhYa<> cm .
hWYZ<> co ,
jXVa<> co .
eYaY<> co cai
kUZY<> co con
jVZX<> co nguoi
YeYa<> co thoi
WfaY<> coat down
WiXa<> coc .
hWXZ<> code .
WiXY<> coffee .
WgaY<> coffee lunch
ViXa<> coffees .
WgZY<> coke .
WdZc<> collected from
eYaY<> com #
WfaZ<> com ,
ebYX<> com .
Ugaa<> commission .
iTZZ<> con %
VgZa<> con ,
ViXZ<> con .
ZWae<> con con
gXaX<> con ky
kUYY<> con ngay
XeZZ<> concert .
dYaa<> cong #
SlWa<> cong .
Ydaa<> copay .
UhZa<> cost .
WhZY<> cost and
Ycaa<> costco .
VhZa<> course .
YdaZ<> cousin .
Weaa<> cousin for
TiZa<> covered of
Ycaa<> crackers .
XfZZ<> cream .
YeaZ<> creams .
XeYa<> credit .
Ycaa<> credited .
YeYa<> crew .
Ycaa<> cty .
TjYa<> cu .
VhZa<> cu va
eXZa<> cua #
WfZa<> cua .
Ydaa<> cuc .
Weaa<> cung ,
Ycaa<> cung .
XgXa<> cuoc .
fXaY<> cuoi #
VgYa<> cuoi .
UjXa<> cuon .
Xdaa<> curry .
XeZa<> curtains .
cZZa<> cut .
eXaZ<> d #
UhYa<> d .
jUYa<> da #
WgaZ<> da ,
TkYY<> da .
fWaY<> da khoi
Wfaa<> dad .
fYXb<> dai .
WfYa<> dam .
VgZa<> dan .
Uhaa<> danh .
XgXa<> dao .
WWkY<> dao x
Ydaa<> dap .
RkZa<> dat .
Tiaa<> dau .
UjXa<> day .
WhXa<> days .
afVa<> dc .
fXZZ<> deadline h
Xdaa<> deal .
Xdaa<> delivery .
ViXa<> dem .
WgYa<> den ,
UiZa<> den .
YeZZ<> den con
WeZa<> dep .
VgaZ<> deposit .
Xdaa<> desk .
XeZa<> detergent ,
dZaZ<> di #
caZZ<> di .
fWaZ<> di cho
eXaZ<> di chuyen
fXaY<> di km
cZaZ<> di tra
dZaZ<> di vua
XdZa<> dia .
YdZa<> diapers .
Wfaa<> diem .
WfZa<> dien ,
dYZZ<> dien .
WfZa<> dien nuoc
Xdaa<> diesel .
XeZa<> dieu .
Weaa<> dinh .
WhYZ<> dinner .
Ydaa<> dinners .
Ycaa<> distribution .
Xeaa<> dividend .
Xdaa<> dividends .
kVWa<> do .
XgXa<> do xang
hXZX<> doan nguoi
WgZY<> dog .
SkXa<> doi .
hVaZ<> doi phut
WhXa<> don .
Weaa<> donated .
VfaZ<> donated to
WfZa<> donation .
Ubfa<> dong .
cbYa<> door .
gYaW<> dot #
Xdaa<> down .
Wfaa<> down for
YdZa<> dress .
WgYa<> drinks .
XfYa<> dryer .
Xeaa<> dt .
UiYa<> du .
WbeZ<> dua ,
jTbW<> dua .
abaY<> dua bao
TjZa<> dua cho
ViZY<> dua khoi
jUXa<> dua thoi
UgZa<> duc .
Vfaa<> dues .
WfZa<> dui .
Vfaa<> dung .
WhXa<> duoc .
Weaa<> duoc :
jXbU<> duoc cai
VgZZ<> duoc cua
kUYY<> duoc diem
fSZe<> duoc ky
Xdaa<> duoc luon
XfZa<> duoc nam
Vgaa<> duoc roi
iUaY<> duoc tieng
gVaZ<> duoc trang
Xdaa<> duoi .
UhZa<> duong .
dYaZ<> duong kg
ebXY<> each .
daZZ<> earned .
Vfaa<> earned and
VgaZ<> earned from
UgaZ<> earned this
Weaa<> editing .
WjZX<> eggs .
XfZa<> elec water
XeZa<> electric .
Ydaa<> electricity .
XeZa<> eleven .
Ubea<> em .
WhZZ<> entry .
YdZa<> exam .
Weaa<> expense a
YdZa<> extra .
Xdaa<> extra for
eYaY<> f #
Weaa<> fair .
Weaa<> family .
Xeaa<> fb .
ZiYW<> feb .
WhYZ<> fee ,
SkZZ<> fee .
WfZa<> fee for
XdZa<> feed .
Vfaa<> fees .
XXiZ<> film each
Vfaa<> filter .
Xdaa<> finance .
Ycaa<> fine .
dYaZ<> first #
WgZZ<> fitting .
Weaa<> flakes .
fXaY<> flat #
daZY<> flat .
Ydaa<> flight .
YcZa<> flowers .
Vfaa<> flyers .
XfZZ<> food ,
ViYY<> food .
XfZZ<> food litter
Uhaa<> for !
eYaY<> for #
WhaY<> for (
faZX<> for ,
ZdTf<> for .
RjXe<> for and
aiXV<> for at
WfaZ<> for btw
iTaZ<> for but
bUeb<> for days
hVaX<> for dinner
eYaY<> for fifty
hYaW<> for hours
jUZY<> for minutes
eYaY<> for months
XWZi<> for nights
eVZc<> for of
ZcaZ<> for ok
dbXZ<> for on
jXZW<> for people
YfZY<> for please
XfZZ<> for tbh
UgaZ<> for this
VhaY<> for to
aeaX<> for today
XeZa<> for ugh
iXaW<> for weeks
hVaZ<> for years
Vfaa<> for yesterday
XfZa<> for 😭
Weaa<> found .
Xeaa<> found in
WfaZ<> found on
Ycaa<> friend .
pSVZ<> from .
dcYY<> from to
YeZZ<> fruit .
XfaZ<> fuel ,
VhZZ<> fuel .
Vfaa<> fund .
WhXa<> g .
gWYa<> ga ,
WgYa<> ga .
fYaX<> ga kg
XeYa<> ga q
VgZa<> gai .
XfYa<> game .
WgYa<> games .
Xdaa<> gan .
VhYa<> gao .
fXaY<> gao kg
caZZ<> gas ,
VgZa<> gas .
Zcaa<> gas nha
WfZa<> gas on
VhYa<> gave .
Weaa<> gave for
TiaZ<> gave to
Ycaa<> gay .
aeWa<> gb .
gVZZ<> gb gb
WfaZ<> gel .
WgYa<> ghe .
fWaZ<> ghe lit
WfZa<> ghi tien
aeWa<> gia .
jVWa<> gia /
hVaY<> giam %
WgYa<> giao .
WfZa<> giat .
dYaZ<> giat kg
iUaY<> giay #
Uhaa<> giay .
fWaZ<> giay cai
fYZY<> giay giam
Vgaa<> giay ne
UiZa<> gio .
Ycaa<> gioi .
Xdaa<> girl .
XeYa<> girls .
WgYa<> glasses .
WfaZ<> gloves .
WhZY<> glue .
Weaa<> go ,
kTXa<> goc )
Vfaa<> goc .
TjXa<> goi .
kWaU<> goi buoi
UiYa<> gop .
UhZa<> gop tien
TfXg<> got .
hWaX<> got at
YeYZ<> got back
iVaX<> got coffees
SjZa<> got for
TlZY<> got from
Uhaa<> got off
iYYW<> got out
Vfaa<> got selling
UhaZ<> got today
Xeaa<> grab .
XeZa<> grandma .
Xeaa<> grave .
XfZZ<> grease .
YdZa<> groceries .
Xeaa<> guests .
ViXa<> gui .
ZdZY<> gui me
Xdaa<> guide .
WhZY<> gun .
Xdaa<> guy .
VhZZ<> gym ,
WgYa<> gym .
hVaY<> gym thang
daYa<> h ,
iZUa<> h .
dXaa<> had .
VgZa<> had off
XeZa<> hai .
WgZZ<> haircut .
bcYZ<> half .
XeZa<> hall .
Uhaa<> han .
eYaY<> han nam
gXaX<> han thang
WgXa<> hand .
Vgaa<> hang .
UkWa<> hanh .
fWaZ<> has bugs
hUaZ<> has cats
eXaa<> has fever
hUaZ<> have kids
cVZe<> hay bales
gWaY<> he #
Ydaa<> he .
gXZZ<> hen h
XeZa<> heo .
VhZa<> her .
hXYY<> her of
WgYa<> het !
ccXZ<> het ,
TlXa<> het .
Weaa<> het :
VgZa<> het do
Xeaa<> het giup
WgYa<> het nha
Vfaa<> het roi
Vfaa<> het tien
gWbX<> het to
VhYZ<> het va
Xeaa<> het voi
VhYa<> hiem ,
VgZa<> hiem .
WgXa<> him .
XfaZ<> hire .
dYZa<> his .
WfZa<> his back
VgZa<> his for
gXZY<> his of
VgYa<> ho .
XXag<> ho ngay
UiZZ<> hoa ,
bdYX<> hoa .
VhZa<> hoan .
Weaa<> hoan vi
VfZa<> hoc .
XeZa<> hoi .
VgaZ<> home .
Wfaa<> hon .
fWaZ<> hong %
UhZa<> hong .
WfZa<> hop ,
Scfb<> hop .
Ydaa<> hosting .
Xeaa<> hotel ,
XeYa<> hotel .
VgaZ<> hotel breakfast
VhXa<> hour .
UiYa<> hours .
UhaZ<> house .
hUaZ<> house has
XeZa<> hpg .
UjXa<> hrs .
WgXa<> hu .
Ycaa<> hue .
Ydaa<> hui .
Ycaa<> huu .
XfZZ<> huy .
Wfaa<> ice .
kTYZ<> im .
daYZ<> in .
ZdZZ<> in for
UjXa<> inch .
Wfaa<> income .
VgYa<> instalment .
WgYa<> insurance .
Ydaa<> insurance this
WfZa<> interest .
WgZa<> internet .
fXZa<> invoice paid
eXaZ<> iphone #
dYaZ<> iphone cu
fWaZ<> iphone gia
bbYa<> is #
hVYa<> is ,
dbYZ<> is .
jTYa<> is a
fVaa<> is in
jTaY<> is today
Xeaa<> isa .
VhXa<> it .
Ydaa<> jacket .
YeaZ<> jacket and
WfaZ<> jacket reduced
Xdaa<> jar .
WhZZ<> jars .
Xeaa<> job .
YdZa<> juice .
Vgaa<> just for
acZZ<> k #
WgYa<> k .
hVaY<> k ly
hVaY<> k to
XfYa<> karaoke .
VfZa<> ke .
WgZa<> kem .
UhZZ<> keo .
XgXa<> ket .
VgYa<> kg ,
TkXa<> kg .
WgYa<> khac .
UhZa<> khach ,
UiYa<> khach .
UhZa<> kho .
WhYa<> khoa .
WfZa<> khoac .
XdZa<> khoan .
Xeaa<> khoang .
WfZa<> khoi .
hXaW<> ki #
Weaa<> ki .
VhXa<> kids .
Weaa<> kiem .
iVbX<> kiem thang
YdYa<> kieu .
Ydaa<> kim .
XeZa<> kitchen .
Weaa<> knocked off
XfaY<> kombucha .
hWZX<> ky #
SlWb<> ky .
eZaX<> ky :
TkXa<> l .
fWaZ<> l mieng
Xdaa<> la !
WhXa<> la ,
daXa<> la .
Xdaa<> lac .
Ycaa<> lad .
hVaY<> lai %
YfYa<> lai .
Vfaa<> lai cho
VgZa<> lai tien
XfYa<> lam .
gZaV<> lam ngay
WfZa<> lamp ,
XgZZ<> lamp .
VjWa<> lan .
Uhaa<> landed .
iTZa<> lands .
WeZa<> lang ,
WfYa<> lang .
UhZa<> lanh ,
UiYa<> lanh .
jTaZ<> lanh do
Thaa<> laptop .
iUaZ<> laptop giam
Vgaa<> last on
kTZY<> lat n
Xdaa<> latte .
VhYa<> lau .
TkXa<> lay .
WfYa<> lb .
TiYa<> le .
jSZa<> leaves .
XfaY<> left .
fWZa<> len .
hZUa<> len mot
fYYa<> len roi
VgaZ<> lent to
Ycaa<> leo .
Xeaa<> lesson .
eYaY<> level #
Wfaa<> licence .
Xdaa<> lidl .
XfYa<> lieu .
XfaY<> light .
Xeaa<> limit .
Weaa<> linh .
UhaZ<> list .
VjWa<> lit .
VbfZ<> litres .
WiZX<> litter .
UjWb<> lo .
Xdaa<> loa .
WhXa<> loc .
eXaZ<> locker .
Xdaa<> locks .
VgZZ<> log for
VhXa<> loi .
VgZa<> lol .
UiXa<> lon .
Ycaa<> long .
eYaZ<> lop #
UhZa<> lop .
jWYY<> lop a
kRaZ<> lop chieu
fWaZ<> lost kilos
gVaZ<> lost nil
UiYa<> lost on
jSaZ<> lost this
Weaa<> lottery .
YeZa<> lua .
ViYa<> luc .
kSZZ<> luc gio
jTZZ<> luc h
UhYa<> lunch .
Vfaa<> lunch ty
XeZa<> lung .
ViXa<> luon .
eZYa<> luong ,
WgZa<> luong .
Xdaa<> luong hom
VhaZ<> luong thang
WgZZ<> luong thuong
XfYa<> luot .
Xdaa<> lut .
TkXa<> ly .
cZaZ<> m #
TkYY<> m .
iUaZ<> m now
cZZa<> ma .
Vfaa<> macbook .
Weaa<> machine .
XfYa<> made .
XeaZ<> made at
VgZa<> made from
Vgaa<> made on
VgaZ<> made selling
TjZZ<> made today
Ydaa<> magazine .
ViXa<> mai .
hWYY<> mai h
Xeaa<> makeup ,
XeZa<> makeup .
UiYa<> mam .
fYXa<> man .
XfYa<> mang .
gXaY<> march #
YdaZ<> march .
XeYa<> marketplace .
cbWa<> mat .
Ugaa<> mat tien
XfZa<> mattress .
ViXa<> mau .
dZaY<> may #
daYY<> may .
fZaW<> may bo
eXaY<> may di
dZaY<> may ngay
YdZa<> mbb .
Weaa<> me !
bbYa<> me ,
bZcY<> me .
Xdaa<> me :
TkZZ<> me and
XgYZ<> me at
YgWZ<> me for
Xdaa<> me interest
WeZa<> me last
WfYa<> me on
UhaZ<> me this
WgZa<> me to
Vfaa<> me today
Ydaa<> me yesterday
WgYa<> meat .
WgYa<> medicine .
Ycaa<> mem .
WfZa<> meo ,
VgZa<> meo .
YeYa<> met .
Xdaa<> meter .
WgXa<> mi ,
TlWa<> mi .
UiZZ<> mi dua
Weaa<> mia .
XiVb<> mieng .
Vgaa<> milk .
XfYa<> mince .
SkYa<> minh .
kSZZ<> minh tuoi
fWaZ<> minus out
Xdaa<> missus .
ViWa<> ml .
UjYa<> mm .
Xeaa<> mo .
bfVZ<> moi .
Xdaa<> mom .
XfXa<> mon .
UiZZ<> money .
WgYa<> monitor .
VgZa<> month .
WfZa<> monthly .
XfYa<> months .
XfaY<> morning .
Weaa<> mortgage .
XahX<> mot .
YdZa<> movie .
XfZa<> mower .
UiYa<> mua .
fYaX<> mua cai
fYaX<> mua can
iYaU<> mua chi
bbaY<> mua co
fZaW<> mua con
gXbX<> mua cp
YVah<> mua kg
jTaY<> mua qua
Ugaa<> muc .
XfYa<> mui .
WgZa<> mum .
Ugaa<> mung .
gWZZ<> mung moi
dZYa<> muoi .
UhZa<> muon .
Vfaa<> muon mua
YeZZ<> museum .
eYZa<> my .
Ugaa<> my back
cZZa<> my for
gZZX<> my of
WfaZ<> myself .
WfZa<> n .
hVaY<> n d
Xdaa<> na .
YeaZ<> nachos .
iYVZ<> nam .
TiZa<> nang .
iTaZ<> nang ky
WeZa<> nanh .
bbYa<> nay .
dZaZ<> nay do
iTaZ<> nay gio
Weaa<> nay giup
gVaZ<> need eggs
Xeaa<> needles .
fVaZ<> nem #
YeZa<> net .
Ycaa<> netflix .
eYaZ<> new #
dbYZ<> new .
XeZa<> ngan .
fXaZ<> ngan ky
gaUa<> ngay .
VhYa<> nghe .
WgXb<> nghi .
WfZa<> nghiep .
WgYa<> ngo .
eXZa<> ngoai .
XeZa<> ngot ,
fTfX<> nguoi ,
Rega<> nguoi .
XeYa<> nguyen .
SjZa<> nha ,
gWaY<> nhac h
fXYa<> nhan .
VhZa<> nhan tu
UhZa<> nhap .
Weaa<> nhap nha
dZaY<> nhap thung
VgYa<> nhap tu
UiZa<> nhat .
gVaZ<> nhat tuoi
WgZZ<> nhau .
kVYX<> nhau nam
Xdaa<> nhiet .
Weaa<> nho .
hVaY<> nho gb
VfZa<> nhot ,
WeZa<> nhot .
WgYa<> nhua .
gWaY<> nhua cai
Ydaa<> nhung .
Xdaa<> nhuom .
XfYa<> ni .
Ydaa<> night .
WhWa<> nights .
eXaZ<> no #
eYaY<> no ,
bcXa<> no .
gWYZ<> no paid
Vfaa<> noi ,
VgYa<> noi .
Xdaa<> noi tien
UhYa<> nong .
mQZZ<> nong do
XfYa<> noodles .
XdZa<> nop .
fXYZ<> not .
Wfaa<> note for
VgYa<> nua .
fXZZ<> number ,
kRZZ<> number .
WgZZ<> nuoc ,
UjYZ<> nuoc .
WfZa<> nuoc thang
Ydaa<> nuong .
WgZa<> o .
WiYY<> o /
fXZZ<> of #
jVZY<> of ,
jYVY<> of .
gVZa<> of a
fXZZ<> of for
TiaZ<> of from
kUXZ<> of in
VgZa<> off of
Ycaa<> office .
UjYY<> oil .
fXZZ<> oil l
Weaa<> om .
caYa<> on ,
daYa<> on .
bdXa<> one .
WgYa<> ones .
UhZa<> ong .
XeYa<> onions .
Wfaa<> online .
UiYa<> only .
fWaZ<> only hours
fWaZ<> only more
Weaa<> order .
gXZY<> our of
TiZa<> out .
VgaZ<> out for
kTYZ<> over .
hUZZ<> over on
YeZZ<> over this
WfYa<> overtime .
fXaZ<> p #
eYZZ<> p .
VjWa<> pack .
Xdaa<> package .
XeYa<> packs .
iUaZ<> page .
WgYa<> paid ,
UiYa<> paid .
VgaZ<> paid at
SmYY<> paid for
WfZa<> paid rent
dYZZ<> paint .
XgYZ<> paper .
Xdaa<> paracetamol .
XeZa<> parking ,
WgZZ<> parking .
VhYa<> part .
XeYa<> parts .
VhYa<> pass .
gWZZ<> past .
RkZa<> pay .
caZZ<> pay for
Wfaa<> paycheck .
UhZZ<> paying for
VgZa<> payment .
bcaX<> payment of
Xdaa<> payout .
XdZa<> payout for
XfYa<> pcs .
Ydaa<> pension .
WiXZ<> people .
Xdaa<> permit .
XfZa<> petrol ,
WgZa<> petrol .
YcZa<> pham .
XfYa<> phan .
Xdaa<> pharmacy .
Xeaa<> phat .
kSYZ<> phe #
Vgaa<> phe ,
SlXa<> phe .
Sjaa<> phe dua
hWaX<> phe ly
gWZZ<> phi #
TjYa<> phi .
Wfaa<> phi roi
Ycaa<> phieu .
WhXa<> phim ,
XhXa<> phim .
Vfaa<> phim chieu
WgYa<> pho ,
VgZa<> pho .
TiaZ<> pho dua
bcYZ<> phone .
eXaZ<> phong #
VhYa<> phong ,
cWeY<> phong .
jVXZ<> phong tang
dYaZ<> phong tra
eZaY<> phong tuan
XfaY<> photos .
Xdaa<> phu .
XfYa<> phuc .
XeZa<> phuong .
XfYa<> phut .
XfaY<> picks .
Xeaa<> pie .
UhZZ<> pin ,
YdZa<> pin .
Ycaa<> pint .
XfXa<> pints .
eYaY<> pitch .
XeZa<> pizza ,
XgZZ<> pizza .
XgYZ<> pk .
Ycaa<> place .
WgaY<> plasters .
Weaa<> plate .
hVaY<> platform .
fXaZ<> plot b
Weaa<> plugs .
YdZa<> plumber .
XgZY<> plus tip
YeaY<> pot .
dYaY<> potatoes kg
Xeaa<> prescription .
YeZa<> present .
hWYZ<> pressure over
cbYZ<> price .
XfYa<> prize .
gYZX<> pump .
Xdaa<> put .
VgZa<> put down
SjaZ<> put in
VgZZ<> put into
Weaa<> put on
eZaY<> q #
hXaW<> q .
UiYa<> qua .
Vfaa<> qua tuan
fYXa<> quan .
Weaa<> quarterly .
Vgaa<> quat .
Vfaa<> quay .
ViXa<> que .
Weaa<> quoc .
Ycaa<> quolo .
gUaa<> quoted for
gZaW<> quy #
XfXa<> quyen .
RkZa<> r .
WfYa<> ra .
Thaa<> ra mua
Xeaa<> rac .
WgaZ<> raffle .
Vfaa<> ram .
fXaZ<> ram gb
YeZa<> ramen .
XfYa<> ran .
gWaY<> ran km
WgZZ<> rang ,
WgYa<> rang .
XfZa<> rau ,
VgZa<> rau .
VgaZ<> rau dua
hWZY<> read pages
Xdaa<> rebate .
Ugaa<> received .
Vgaa<> received from
Xeaa<> received on
Weaa<> recieved from
Vgaa<> record for
cZaZ<> refund .
Vgaa<> refund for
Vgaa<> refunded .
Ycaa<> registration .
Weaa<> removal .
Ugaa<> renewal .
WgZZ<> rent ,
UhaZ<> rent .
VgaZ<> rent a
Xeaa<> rent for
WiZY<> rent now
WhZZ<> rental .
WfZa<> repair .
XeaZ<> replaced .
Xeaa<> resoled .
UhYa<> returned .
XfaZ<> ribbon .
XeYa<> rice .
WfZa<> rice and
Xdaa<> robux .
acYa<> roi .
Vfaa<> roll .
YeaY<> rolls .
Weaa<> roof .
fXYa<> room $
hVYZ<> room ,
dZYZ<> room .
gUaa<> room is
eXaZ<> room paid
WfYa<> round .
Xdaa<> royalties .
UjXa<> run .
Ydaa<> ruou .
TjYa<> s .
jSZa<> s and
fWaa<> s degrees
Rkaa<> s for
eYaZ<> s of
hVZa<> sac #
Xdaa<> sac .
VhXa<> sach .
Ydaa<> salaries .
WgZZ<> salary ,
VgZa<> salary .
WhZY<> salary bonus
fWaY<> sale %
Vfaa<> sale .
Xdaa<> sallary .
Vfaa<> salry .
eYZY<> san #
YdaZ<> san ,
VhYa<> san .
XgZZ<> sandwich .
XeYa<> sandwiches .
VhXa<> sang .
YXaf<> sang me
YeXa<> sanh .
XfYa<> sao .
VgZa<> sat .
Xdaa<> saturday .
YfXa<> sau ,
TjYa<> sau .
gXaX<> sau thang
XeaZ<> sauce .
Ugaa<> save for
Xdaa<> savings .
WfZa<> say .
Weaa<> scholarship .
XfZa<> school .
XfYa<> scooter .
dYaa<> screen .
XfZZ<> screenwash .
Vgaa<> send for
caZZ<> send to
Vfaa<> sent .
Weaa<> sent back
Uhaa<> sent for
Xeaa<> sent home
Xdaa<> sent this
UhaZ<> sent to
Ydaa<> seo .
Xdaa<> sep .
Vgaa<> service .
WfZa<> shampoo .
WfZa<> share .
Ydaa<> sheets .
Weaa<> shift .
UiZZ<> ship .
Xdaa<> shirt .
XfZZ<> shirts .
XeaZ<> shoes (
XeZa<> shoes ,
XfZZ<> shoes .
cZZa<> shop .
Xdaa<> shopee .
TjZZ<> show .
Xdaa<> show total
Xdaa<> sim .
fWaY<> sinh #
VfZa<> sinh .
ZeaX<> sinh may
Ydaa<> sister .
iVZX<> size #
gXZY<> size ,
fXaY<> size .
gVaZ<> slept hours
eXaZ<> smoking weeks
XeaZ<> snacks .
gXaW<> so #
kZVW<> so .
UkYZ<> so for
Wfaa<> so from
gXbX<> so to
jTZZ<> so tre
Xdaa<> soap .
VhZY<> socks .
UkWa<> sold .
YYdb<> sold jars
VgaZ<> sold worth
Xdaa<> som .
VgZa<> son .
VgZa<> spent .
VgaZ<> spent at
XhYY<> spent on
Weaa<> spent this
gWZZ<> spf #
WfaZ<> sponges .
Xdaa<> spotify .
hVZZ<> st #
bbaY<> st .
XfaY<> stall .
YeZZ<> stamps ,
XfYa<> stamps .
Xdaa<> station .
Weaa<> stipend .
gYaX<> story tickets
Weaa<> strings .
Weaa<> strips .
XeZa<> stuff .
VfZa<> su .
VhYa<> sua ,
TkYa<> sua .
XgXa<> suat .
WgYa<> sub .
Weaa<> subs .
Xeaa<> subscription .
XfXb<> sugars .
Xeaa<> suit .
YeZa<> supplies ,
YdaY<> supplies .
Ycaa<> support .
XeZa<> sushi .
Xdaa<> sv .
WfYa<> swimming .
iXaV<> t #
afXY<> t .
Xeaa<> t tien
VgZa<> ta .
Wfaa<> tablets .
WeZa<> tac .
Xdaa<> tai .
XdZa<> takeaway .
TjXa<> tam .
cbXa<> tan .
hZXW<> tang .
WfYa<> tap .
XeaZ<> tape .
VgZa<> tat .
WgYa<> tau .
Vgaa<> tax .
UhZZ<> taxi .
WgYa<> tay .
gVaY<> te #
XeZa<> te .
VhZZ<> tea .
Ydaa<> team .
eYYa<> ten .
Xeaa<> tenant .
WeZa<> test ,
Weaa<> test .
VgZa<> tet .
daXa<> th .
Xdaa<> thai .
hWaX<> thang #
WgZY<> thang ,
gcWX<> thang .
hVaY<> thang :
gXaX<> thang da
eYaY<> thang nhan
dYaa<> thang ve
cZZa<> thay .
lTXZ<> the .
UhZa<> the back
iVWb<> the bus
Siaa<> the chieu
iWYY<> the film
Tbfb<> the for
Vgaa<> the from
Vgaa<> the he
UiZZ<> the i
fYaX<> the of
jTXa<> the show
iWZY<> the st
nTXX<> the th
cZaZ<> the year
TkYZ<> them .
adaX<> them chi
Xeaa<> them the
Xeaa<> them tien
ViZY<> then on
WfZa<> theo .
WfYa<> thi .
WgYa<> thieu .
VhZZ<> thing .
WfZa<> thit ,
Xeaa<> thit .
adXZ<> tho .
Weaa<> thoai .
jTZZ<> thoai sale
lQaZ<> thoi .
Weaa<> thru .
iXaV<> thu #
deWX<> thu .
eYaZ<> thu la
jWaW<> thu luc
XfZZ<> thu tien
Vgaa<> thua .
WfZa<> thuat .
UiYa<> thue .
VhYa<> thung .
hVYZ<> thung chai
gVaZ<> thung goi
dXaZ<> thuoc #
UhaZ<> thuoc ,
UhZa<> thuoc .
jSZa<> thuoc tuan
UhZa<> thuong .
YeZa<> thuong nha
YdZa<> ticket ,
VgZa<> ticket .
WkVZ<> tickets .
eVfW<> tickets each
WYXj<> tickets x
Xdaa<> tiem .
VhZa<> tien .
Ycaa<> tien nha
UjWa<> tieng .
Weaa<> tieu .
Vfaa<> tieu cho
Vgaa<> tieu o
WfZa<> tieu vao
fXZZ<> till ,
Weaa<> till .
WfZa<> time .
Xdaa<> tin .
caZZ<> tinh .
TkZX<> tip .
XgZY<> tipped .
VhZZ<> tips .
Xdaa<> tithe .
Xdaa<> tncn .
dcWZ<> to ,
kXUY<> to .
iVYa<> to a
iUYa<> to from
Sjaa<> to this
Weaa<> to today
WgXb<> toan .
VgZa<> toc .
UiYa<> today .
ZYea<> today each
UjYa<> toi .
jWZX<> toi h
VgZa<> toi tien
Xdaa<> toll .
ViYa<> tom .
dYaY<> tom thung
WfZa<> ton .
Wfaa<> ton de
cbYa<> tong .
Wfaa<> tonight .
WiXZ<> took .
UhaZ<> took at
Wfaa<> took for
dZaZ<> took off
XeaZ<> tools .
WgYa<> total .
Wfaa<> total for
WhXa<> towels .
XfZa<> toys .
VgaZ<> tra ,
UjXa<> tra .
Vfaa<> tra cho
Wfaa<> tra no
YfYY<> tra roi
ZeZY<> tra tien
UiYa<> trai .
YdZa<> train .
UhaZ<> tram .
WhXa<> trang .
TiaZ<> transferred to
VgZa<> tre .
Ycaa<> tri .
iYaT<> trieu nguoi
XeZa<> trinh .
WfZa<> tro .
dbZW<> tro phong
kRZZ<> troi do
gXZY<> trong nam
WiXa<> tru .
TjZZ<> trua #
UiaY<> trua ,
Weaa<> trua .
XfZa<> truck .
TkXa<> trung .
hVaZ<> trung qua
gVaY<> trung vi
eZXa<> truoc .
Xeaa<> truong .
lUVa<> tu .
SkYa<> tuan .
Xeaa<> tuc .
iTZZ<> tues .
ViXa<> tui .
VhYa<> tuoi .
Weaa<> tuong .
gVaa<> turned on
fVaa<> turned this
hUaZ<> turned yesterday
WgXa<> tuyp .
WgaZ<> tv ,
VhYa<> tv .
WfZa<> two .
XfZa<> tyres .
fXaY<> u s
WfaZ<> uber to
Xdaa<> umbrella .
VgZa<> ung .
WfZa<> unit .
gWZZ<> up %
SjZZ<> up .
Xeaa<> update .
YdZa<> upstairs .
ViXa<> us .
Wfaa<> us for
Vgaa<> used for
WgZZ<> va .
VjWa<> va cho
Wfaa<> vai .
Vgaa<> van .
fZYY<> vang .
WgZa<> vat .
UhZa<> vay .
UhZa<> ve ,
SkYa<> ve .
jUYZ<> ve khuyen
Xdaa<> vegetables .
Ycaa<> vet .
VhYa<> vi .
XeZa<> viec .
TjYa<> vien .
Xeaa<> viettel goi
Ycaa<> visa .
YeYa<> vit .
XeaZ<> vitamin .
XeaZ<> vitamins ,
WfaZ<> vitamins .
VhYa<> vo .
VfZa<> vo tien
cbWa<> voi .
XfYa<> von .
Ycaa<> vot .
WgZa<> vu .
Ycaa<> vuon .
XeaZ<> vy .
XfXa<> w .
Wfaa<> wage .
VgZa<> wages .
gVZZ<> waited minutes
gWaZ<> walked miles
Ydaa<> wallet .
hVZZ<> want for
YdaZ<> wanted for
gVZa<> wants for
hVYa<> was )
iUZZ<> was ,
beXY<> was .
UjZZ<> was and
TkaY<> was for
Uhaa<> was in
hWZY<> was last
Xdaa<> was please
UhaZ<> was this
XfZZ<> wash .
WfZa<> watch .
dZZZ<> water ,
TiZZ<> water .
XeaZ<> water internet
WfZa<> wave .
Weaa<> wedding .
TiZa<> week .
Vfaa<> weekend .
XfYa<> weeks .
fWaZ<> weighs kilos
hVYa<> were )
eYaY<> whey lbs
Wfaa<> white .
YeZa<> wife .
WfZa<> wifi .
dZYa<> win .
XgYZ<> wine ,
WgYZ<> wine .
WgaY<> wipes .
TiZZ<> with .
fXbY<> with sugars
WgYa<> wks .
dYYa<> won .
WeaZ<> won at
Vgaa<> won in
adXa<> won on
jUXZ<> won to
VhZa<> work .
lWUZ<> x #
aXYf<> x ,
SInm<> x .
oWUV<> x =
eXYc<> x and
WZZh<> x at
fZYY<> x cm
iZXX<> x x
VfZa<> xa .
Weaa<> xam .
WgYa<> xang ,
bbYa<> xang .
WhWa<> xang di
gWaX<> xang lit
Vfaa<> xanh .
ViYZ<> xe ,
SkYa<> xe .
fWaZ<> xe banh
hVaY<> xe cho
dYaZ<> xe gac
YdZa<> xe hom
gXaX<> xe lo
hXaW<> xe ngay
iTZZ<> xe phut
Ycaa<> xeo .
WgYa<> xi .
XeZa<> xin .
XeZa<> xl .
Ycaa<> xoay .
VfZa<> xoi .
Weaa<> xom .
Weaa<> y .
Xeaa<> year .
Wfaa<> zorblax .
WPmd<@
Tgac<@alcohol and going out
gZVa<@asking
UieU<@baby things
SkZZ<@benefits and allowances
afVZ<@bills phone and internet
bYZb<@buying
XfcW<@car fuel and parts
ZiWW<@clothes and shoes
eZTe<@correcting
XjaU<@cosmetics and hair
YcZb<@deleting
YlWV<@drinks
cdWZ<@electronics
caYZ<@feelings and greetings
Ugba<@friends and flatmates
YfdU<@games music and films
XeXc<@gifts and occasions
acZa<@giving money
WgbX<@groceries
eZYZ<@health and units
ZdXb<@hobbies and garden
XgZX<@household things
agZV<@insurance taxes and fees
adXa<@loans and debts
WlXW<@meals and snacks
ahZU<@medicine and doctors
YecX<@people and firms that pay
XfaY<@people one pays
UeZc<@pets
beYX<@places
bcZZ<@receiving money
ddXX<@refunds and paybacks
bgXW<@religion and donations
ZcWd<@rent and housing
YgVa<@repairs and services
ddYX<@savings and investments
WfYb<@school and books
ZhWY<@shops and brands
ZfYY<@sports
YhYX<@subscriptions
dZYa<@times and dates
cgWW<@tools and materials
VgaZ<@transport
ZfaW<@travel
XgYZ<@wages and income
gaYW<@weather and sport results
gVVe<@wishing and planning
WdZd<@work done for others
iaZT<a
hWYZ<abou*
hWYZ<about
XeZa<acco*
XeZa<accountant
SkZZ<add
WfZa<adob*
WfZa<adobe
WdYe<ads
iWZX<adul*
hWZY<adults
bfYW<afte*
bfYW<after
YeXb<agai*
YeXb<again
bdZY<agen*
acZY<agency
YeaX<airb*
ZeaY<airbnb
WfaZ<airp*
XeZZ<airport
dbYY<albu*
dbYY<album
eWYc<all
Vgaa<allo*
Wfaa<allowance
XgZY<also
WdYe<alte*
fZXZ<am
Weaa<amaz*
Weaa<amazon
edXV<an
dlVS<and
jWZW<anh
afZW<anot*
aeZW<another
afYY<anti*
adaX<antibiotics
ddYW<ao
dXaZ<ap
dYaZ<app
WfZa<appl*
adZY<apro*
WfZa<apron
WgZY<aqua*
XgZY<aquarium
fTXf<are
YeZY<arri*
YdZa<arrival
Xdaa<arrived
hTaa<aski*
hTaa<asking
cbZY<asse*
cbZY<assessment
hAmi<at
gYZY<audi*
Ycaa<auto
iaXV<b
abdW<ba
Weaa<baby
XaXg<baby*
ZZYe<babysitter
faaW<bac
XhYZ<back
XiYY<bag
bfXY<bags
TWfg<bai
ZeZY<bake*
WfaZ<bakery
dYYa<bala*
WgXa<bale*
XhZY<ball*
WgaY<balloons
XeYa<balls
fUdY<ban
XgYY<bana*
acZZ<band
XgYY<band*
YfZY<bands
agZW<bang
gZYX<banh
VhYa<bank
SfdZ<bao
VhYa<bap
bdZY<bar
XeZa<barb*
XeZa<barber
Xdaa<bask*
XgXa<bat
ZeYY<batt*
WgYa<batteries
baaY<battery
dZaY<bau
ZddW<bay
eYaY<bbq
hUdW<be
adYa<bean*
acYa<beans
WfZa<bed
XdfV<beer
XfYZ<beer*
XfYZ<beers
WgZZ<belt
caYa<ben
hWYZ<benc*
fXZZ<bench
WgZZ<bene*
WfZZ<benefit
Weaa<benefits
bcZY<benh
ZXZf<bep
Vgaa<bet
hWaY<betw*
hWaY<between
hVZY<bhxh
UjXa<bi
aiXV<bia
eYYa<bib
ViXa<bich
ZfYY<bien
WgZZ<bieu
fXaY<big
XhXY<bike
ZfYZ<bill
XeZa<bill*
XfZa<bills
WiZY<bim
fYZY<bin
Weaa<bing*
Weaa<bingo
XaXg<binh
aXeY<bird*
aXeY<birds
Xeaa<birt*
bbZY<biry*
cbZY<biryani
caaZ<biscuit
XeZa<biscuits
XeZa<bit
Xdaa<bitc*
Xdaa<bitcoin
dZZY<blac*
YbeX<blad*
YaeY<blades
XfZa<blea*
WfZZ<bleach
ebYX<bloc*
hWZX<block
haWY<bo
Vgaa<boa
XeZa<boat
Weaa<boba
ThXd<boi
acZZ<boil*
acZZ<boiler
ZcaZ<bom
bdZX<bon
bfYX<bong
VhZZ<bonu*
VhZZ<bonus
YgYY<book
YhYX<book*
ViZY<books
Tccd<boot*
WXde<bootcamp
VhYa<boots
XeZa<bop
VhaZ<borrowed
WhXa<boss
cfZU<bot
afXY<bott*
XgYZ<bottle
XfYa<bottles
cYWd<boug*
cYWe<bought
ViYZ<bowl
WgYa<box
Vafa<boxe*
Vbea<boxes
Wfaa<boy
XbYe<boys
Xdaa<bran*
RghW<brea*
RfhW<bread
ViXZ<breakfast
XfYa<broa*
XeZa<broadband
Weaa<brot*
Wfaa<brother
XZfZ<brou*
XZfZ<brought
WgZZ<brow*
XeZa<brun*
XdZa<brunch
XfZZ<brus*
XfZZ<brushes
eXZZ<btc
bbaX<btw
iVXa<bu
fbXX<bua
XgYY<buck*
XgZY<bucket
ZeYZ<bucks
eZXZ<buff*
eaXZ<buffet
Wfaa<bui
WiZY<bulb
aYYe<bulb*
aYYe<bulbs
YgZY<bull
ZeYZ<bun
XfaZ<buns
ZYhX<buoi
WgYa<burg*
WgYa<burger
feWV<bus
XfaY<busk*
gXZY<bust
eaXZ<but
ZeYZ<butc*
ZeYZ<butcher
YfZY<butt*
bcZY<butter
bcYZ<buy
ZeaX<buyt
jYYW<by
aeYY<c
hdVV<ca
WiYX<cab
eVeX<cabi*
eWeW<cabin
bcZY<cabl*
ZdZZ<cable
cZaY<cables
adaY<cafe
YXbe<cai
YhXY<cake
Xeaa<call*
XfYa<calp*
XeYa<calpol
WZce<calv*
VYde<calves
bhYV<cam
afZV<came
acaY<came*
ZdaY<camera
XeZa<camp
XeZZ<camp*
fdWW<can
UhdW<cand*
VfdW<candles
ZfZX<canh
cZaZ<cani*
cZaZ<canin
WedY<cans
dbYX<canv*
mTWZ<cao
kXYW<cap
XgZY<car
UkYY<card
beXY<card*
ccYX<cards
VgaZ<carr*
WgaZ<carrots
ZaYd<cart*
ZXae<cartridges
VjZX<case
WgYZ<cash
VgZa<cash*
VgZa<cashback
fbaU<cat
cfXX<cau
ZdVd<cay
YeZa<cent*
Xaae<cert*
Ydaa<certificate
bdXZ<cf
XhZX<cha
bcYZ<chac
YgXZ<chai
XhYY<chai*
ZeZY<chain
VhZa<chair
XgZY<chal*
VfXd<chan
XhXZ<chan*
bcYZ<chanh
hVaY<chap*
hVaY<chapter
fYYZ<char*
acZZ<charge
XeaZ<charger
Weaa<charges
adZY<chau
jUZX<chay
ceYW<che
WfZa<chec*
Vfaa<check
WiYY<chee*
ViYY<cheese
XgZZ<chem*
WgZZ<chemist
XhXa<chen
Xdaa<cheq*
Xdaa<cheque
adcV<chi
fcWX<chia
faYW<chic*
acYa<chicken
bdWZ<chie*
XfYa<chiec
Ycaa<chien
bdXZ<chieu
VfdX<chil*
WiYZ<childcare
Ycaa<chim
XgYZ<chip*
XeZa<chips
bdWa<chiu
XeWd<cho
WhYZ<choc*
WhYZ<chocolate
bfZV<choi
dbYZ<chon*
daYZ<chong
aeaX<chot
Vgaa<chri*
haYW<chu
cdYX<chua
WfZa<chuc
ZcdV<chun*
acdV<chung
ZbWe<chuo*
XfXa<chuoi
aWae<chuong
WcdY<chuy*
WdeY<chuyen
ZfZX<ciga*
YgZX<cigarettes
WgZZ<cine*
WgZZ<cinema
VjYZ<ck
WhYZ<clam*
abWd<clas*
aZXd<class
aeWa<clea*
fZaX<clean
aaYc<cleaned
ZfZX<cleaner
ZdZZ<cleared
fZXZ<clip
XeZa<close
YfYZ<clot*
YeYZ<clothes
Wdba<club
ViXa<cm
lXUY<co
WdYd<coac*
ViZY<coat
VjXZ<coc
WgYa<cock*
kUYZ<code
YjWX<coff*
XkXX<coffee
bdXZ<coffees
WhZY<coke
UhWe<coll*
VeWe<collected
fYYZ<colo*
eYYa<colour
YcWe<com
cZaZ<comb*
ZeaX<comm*
bcaY<commission
cZZa<comp*
Weaa<company
dYYc<con
ebXY<conc*
ViYZ<concert
bbYa<cond*
YchU<cong
Wfaa<cons*
UiYa<cont*
Vfaa<contribution
gVaa<conv*
VhZZ<copa*
VhZZ<copay
WgYa<copi*
fXZY<copp*
fXZY<copper
ZcaZ<cors*
ZcaZ<corsa
ZfZY<cost
faZV<cost*
ecZV<costco
XgYZ<cot
bdXZ<coun*
WgYa<coup*
ZcWd<cour*
ZcXc<course
WfaZ<cous*
WfaZ<cousin
beYX<cove*
aeYY<covered
Ycaa<crac*
Ycaa<crackers
XiYX<crea*
ViYY<cream
XfZZ<creams
dZZZ<creatine
VhYa<cred*
XeZa<credit
Xdaa<credited
YeYa<crew
WfZa<crib
XfaY<cris*
XfaY<crisps
WfZa<croi*
bcYZ<ct
WfZa<cty
afXY<cu
hTeV<cua
beYX<cuc
WgaY<cung
ZeXZ<cuoc
bfYW<cuoi
ZeWa<cuon
YfXa<cupc*
Xdaa<curr*
Xdaa<curry
VhYZ<curt*
WhYZ<curtains
bdYY<cust*
eZYZ<cut
daYY<d
bfXX<da
eZZY<dac
Vgaa<dad
hZXX<dai
cdYX<dam
ddYW<dan
hXXa<dang
fZYY<danh
aWiW<dao
bcZY<dap
cXXd<dat
ZgZW<dau
Xeaa<daug*
Weaa<daughter
fcXW<day
ViXa<days
ccUd<dc
jVZY<de
fXZZ<dead*
gXZZ<deadline
WfZa<deal
ZbeW<deli*
WfZZ<delivery
ahWW<dem
ZhZW<den
WfZa<dent*
VgZa<dentist
WfZa<dep
UhdW<depo*
TjaY<deposit
Xdaa<desk
WgYZ<dete*
VhYa<detergent
gWYa<di
dbZX<dia
acZZ<diap*
ZcZZ<diapers
eYaY<dich
ZcXc<did
iWZX<diem
ddWY<dien
ZfYZ<dies*
ZfYZ<diesel
XeZZ<dieu
bbaY<dinh
YhYX<dinn*
YhYX<dinner
Xdaa<dinners
Weaa<dist*
Ycaa<distribution
Ugaa<divi*
Vgaa<dividend
Xdaa<dividends
eVba<do
hYZX<doan
YgZY<doct*
YfZY<doctor
WhZY<dog
iZVY<doi
ddXX<don
WjYX<dona*
Uhaa<donated
WhYZ<donation
fYYZ<done
dYeV<dong
ccYY<door
WgYa<door*
ibYT<dot
YdZZ<down
bbYa<dres*
cbYZ<dress
eWaa<dril*
fWaa<drill
XgYY<drin*
YgYY<drinks
WddY<driv*
WfZa<drop*
Weaa<dropped
aeYZ<drye*
adYZ<dryer
Xdaa<dt
fcYW<du
eTac<dua
hXZX<duc
gWZZ<due
WgaZ<dues
WgZa<dui
kWXX<dung
bZYc<duoc
YeaY<duoi
ccZX<duon*
ccZX<duong
ebZX<e
dcXY<each
YfYZ<earn*
WiYZ<earned
ZcZZ<eats
XeZa<ech
XcYc<edit*
Wfaa<editing
bWae<editor
XfZY<egg
VkXX<eggs
XeZa<elec
UjZY<elec*
WfZa<electric
VhZY<electricity
XeZa<elev*
XeZa<eleven
eYZZ<elix*
eYZZ<elixir
XbfX<em
cZZZ<engl*
RiXe<entr*
SiXe<entry
XeZa<enve*
Xdaa<envelope
dYaZ<euro
bWeZ<even*
dZaY<ever*
daZY<exam
UhZa<expense
VhYZ<extr*
VhYZ<extra
XfaZ<eyeb*
XfaZ<eyebrows
iWZX<f
YfZY<fair
Weaa<fami*
Xeaa<family
hYXY<fb
ahYW<feb
ZiXW<fee
XfZa<feed
Vgaa<fees
WgZZ<felt
cdYY<ferr*
cdYX<ferry
ZcaZ<fill*
VaiX<film
VhaZ<filt*
VhaZ<filter
ZgYX<fina*
aeYX<finally
Xeaa<finance
UiZZ<fine
cdZW<fire*
daZY<firs*
daZY<first
Xeaa<fish
afXX<fitt*
WfZZ<fitting
XeZa<flak*
XeZa<flakes
YeZY<flas*
hZZV<flat
Weaa<flatmate
XiXY<flig*
ViYY<flight
adYY<flights
beXX<flou*
beXY<flour
WiYY<flow*
WiYY<flowers
cbYZ<flye*
dbYZ<flyers
WhYZ<foam
agXX<food
daYZ<foot*
cbUd<for
acYZ<form*
acZZ<formula
UhaZ<foun*
UhaZ<found
eYaY<fpt
WgZZ<fri
hVZZ<frid*
fWaZ<friday
WiYZ<frie*
Xdaa<friend
WfaZ<fries
mTaV<from
WiYY<frui*
WiYY<fruit
XhYY<fuel
XfYa<full
Wfaa<fund
ddWY<g
cZVe<ga
fWaZ<gach
ZeYZ<gai
XZeZ<gall*
VhYa<game
ZgXY<game*
ZgXY<games
Weaa<gan
XiXY<gao
ZaeX<gara*
ZaeX<garage
YeZZ<gard*
afXY<gas
iVXZ<gate
RlYZ<gave
Ycaa<gay
beWZ<gb
WgZY<gel
cZaZ<gen
kVXY<get
dcYX<ghe
YeZZ<ghi
hYVa<gia
iWaV<giai
hVaY<giam
dbaX<gian*
dbaX<giang
fYYZ<giao
ZgZX<giat
eaYY<giay
fWaZ<gien*
fWaZ<gieng
WfaZ<gift
WiYY<gig
iYXX<gio
Ycaa<gioi
fXaY<gion*
fXaY<giong
Xdaa<girl
Xada<girl*
Xada<girls
VZZg<giu
lUZX<gium
gVaZ<giuo*
gWaZ<giuong
ZfZY<give
Wfaa<give*
Weaa<given
bdYY<glas*
YfYZ<glasses
WfaZ<glaz*
WhZX<glov*
WhaX<gloves
WiZX<glue
XgZY<go
iWXZ<goc
XfYa<gogg*
XfYa<goggles
gdWV<goi
dWeX<golf
ccaW<gom
ccXZ<gop
beZX<got
XeZa<gown
WhZY<grab
ccYX<grad*
UcfZ<gran*
XfZa<grandma
Xdaa<grant
Weaa<grav*
Weaa<grave
WhZY<grea*
XfZZ<grease
WhYZ<groc*
WhYZ<groceries
WgYa<groo*
ZfZX<grou*
Xada<gues*
Xaea<guests
dcXY<gui
adYY<guid*
adZY<guide
afYX<guit*
afYX<guitar
WgYa<gumt*
XgYa<gumtree
dbYY<gun
VgZa<gung
ZeZY<guy
XfYa<guys
aiWW<gym
lYTY<h
WhXa<ha
dbZX<had
ebXX<hai
ZYgX<hair
WiYZ<hair*
WhYZ<haircut
adYZ<half
XeZa<hall
Wfaa<hall*
acYZ<hamm*
ZdYZ<hammer
ddZV<han
WkXX<hand
aeXZ<hand*
beaV<hang
beVa<hanh
kSaY<has
WiYY<hat
adaY<haul
fZYY<have
dXWd<hay
bdYY<he
TiWd<head*
WgaY<headphones
WfZa<headshots
daZY<heat*
aaYb<hem
fYYY<hen
WcXf<heo
ZddV<her
hVYa<here
ZhWY<het
XhYY<hi
WjXY<hiem
daYZ<hieu
cbaX<high*
VhYa<him
fbXX<hinh
iVYa<hip
ZiYV<hire
cdYX<his
dbZY<hit
cdYX<hive
YcVe<ho
fWVf<hoa
ZeZY<hoan
YhZW<hoc
hXZX<hoi
ZeZY<home
Xdaa<home*
Xdaa<homestay
Wfaa<hon
cXgW<hone*
bXgW<honey
eZYZ<hong
cYeW<hop
ZfZX<host*
bcaY<hostel
WfZZ<hosting
TgeY<hote*
TgeY<hotel
dZXa<hour
ZaWf<hour*
ZaWf<hours
aaXd<hous*
eaZY<house
XeZa<hpg
ceVZ<hrs
bcXa<hu
VgZa<hue
Wfaa<hui
acZZ<huon*
acZZ<huong
ZeYY<hut
Ycaa<huu
WgZZ<huy
bdZX<huye*
cbZX<huyen
ccZX<huyn*
ccZX<huynh
ZeaX<ice
bbaY<iclo*
bbaY<icloud
lSYZ<im
gcXV<in
eaVa<inch
UhZa<inco*
UhZa<income
ZdZY<ink
XgYZ<insp*
XgYZ<inspection
aeYY<inst*
bcYY<instalment
UjYa<insu*
UiYa<insurance
VjYY<inte*
UhZa<interest
XhZY<internet
kUZX<invo*
kUZX<invoice
fWaY<ip
kUaX<ipho*
kUaX<iphone
dYaa<iron
mScU<is
WfZZ<isa
aeXZ<it
ebYX<its
ViZY<jack*
ViZY<jacket
XfZa<jar
abWd<jars
YeYa<jean
daYZ<job
WgZZ<juic*
WgZZ<juice
ZeZY<jump*
WgZZ<jumper
eZZY<june
XgZY<just
gbZU<k
VhdV<kara*
WedX<karaoke
YfaY<ke
XgZZ<keba*
XfZZ<kebab
VgYb<kem
dbZX<keo
WgYa<ket
ZdZZ<kett*
XfZZ<kettle
YdZZ<keyb*
ZdZZ<keyboard
XkWY<kg
XfYa<khac
ebYW<khac*
faYW<khach
caYa<kham
fYZY<khau
hXYY<kho
ceYX<khoa
XgYY<khoa*
WgaY<khoac
eYZZ<khoan
VgZa<khoang
XgZY<khoi
Vfaa<khon*
Wfaa<khong
cdZV<ki
ZdZZ<kid
ZbYb<kids
XgZY<kiem
YdYa<kieu
YadY<kim
fXZY<kinh
WhZX<kit
XfZa<kitc*
WfZa<kitchen
jXXX<km
Wfaa<knoc*
Wfaa<knocked
XfaY<komb*
XfaY<kombucha
YdaY<ktx
feWV<ky
bgWX<l
cdXZ<la
WdYd<labo*
Vgaa<lac
WfZa<lad
WZcd<lady
bfXX<lai
ceYV<lam
YgYY<lamp
Xbbc<lan
gTeX<land*
WcfY<landed
kSYa<lands
dfXV<lang
faYW<lanh
afaW<lao
eYZZ<lapt*
eYZZ<laptop
XfZa<lash*
WfZa<lashes
cYYc<last
eWdW<lat
Weaa<latt*
Xeaa<latte
ceYV<lau
YiYW<laun*
ccaX<laundromat
WiZX<laundry
YcVf<lay
dcXY<lb
XfZa<lbs
hZXW<le
WhZY<lead
lTYY<leav*
YfZY<leave
lSYZ<leaves
eXaY<led
UjZY<left
XfZZ<lemo*
nVVY<len
bYXe<leng*
VgaZ<lent
Weaa<leo
XcXe<less*
WdYd<lesson
aZZd<lessons
iWaW<leve*
iWaW<level
UhZZ<lice*
UhZa<licence
bdXY<lich
XfZa<lidl
eXYa<lids
aeXZ<lien
acYZ<lieu
cdYX<ligh*
WiYX<light
YdaZ<lightroom
lTXZ<like
WceY<lime*
VceY<limes
Xeaa<limi*
Xeaa<limit
XfYa<line
Vfaa<linh
UgaZ<list
YiVZ<lit
VceZ<litr*
VbeZ<litres
ZgZW<litt*
YhZW<litter
eaZW<live
ZeZY<live*
iaWW<lo
Xdaa<loa
ccYY<load
VdWg<loc
bcaY<lock*
adaY<locker
Xdaa<locks
UhZZ<log
XaZe<logs
ceXY<loi
VgZa<lol
dfWV<lon
ZagW<long
jYYV<lop
gYYY<lost
fZXY<lot
YfaY<lott*
Vfaa<lottery
ZfYX<lua
kVYX<luc
VfXd<lunc*
YhXY<lunch
WhXa<lung
XYaf<luoi
cZWd<luon
XdYd<luon*
XcYd<luong
YfXa<luot
bcZY<lut
fcWX<ly
dfXV<m
beXX<ma
Vgaa<macb*
Vfaa<macbook
Vgaa<mach*
Vfaa<machine
WiXZ<made
WhYY<maga*
WhYZ<magazine
cZZa<magn*
bUdc<mai
ccYY<make*
XfZZ<makeup
dcXZ<mam
XeZa<mama
ddWY<man
ebYY<mang
adZX<marc*
adaX<march
XfZa<mari*
abXd<mark*
ZZYf<market
WfYa<marketplace
XfaZ<mass*
XfaZ<massage
beXX<mat
ccYY<matt*
ccYY<mattress
gaXX<mau
aZYd<may
XdZa<mbb
YebX<me
VkXY<meat
YgYY<medi*
WhYZ<medicine
gXYZ<meet*
Xdaa<mem
dbYY<meo
XfYZ<merc*
ddYW<met
XeZa<mete*
WfZa<meter
WceY<metr*
WeeW<mi
adYZ<mia
XeZZ<micr*
fWaZ<mien
XbeZ<mien*
XbdZ<mieng
ebZW<mile*
cbZY<miles
gYaX<milestone
YdXd<milk
XeYc<milk*
YfYa<minc*
YfYa<mince
ccYZ<mine
fZXZ<minh
hVZZ<minu*
hVZZ<minus
cZaZ<miss*
Xdaa<missus
bdWa<ml
ZgWZ<mm
WgYZ<mo
caZY<moc
fdVW<moi
XfaY<mom
WhXZ<mon
hVaZ<mond*
hVaZ<monday
VhXc<mone*
VgXb<money
ZgZX<mong
XfYa<moni*
XfYa<monitor
ZeZZ<mons*
beXY<mont*
aeYY<month
caZZ<monthly
WgYa<months
XfaY<morn*
XfaZ<morning
Vfaa<mort*
Wfaa<mortgage
WbhW<mot
dZaZ<moto*
cZaZ<motor
Weaa<move*
ViXa<movi*
WgYZ<movie
XdXd<mowe*
aeZX<mower
dWXd<mua
cdZX<muc
YdZa<muff*
YeZa<muffin
faXY<mui
VhZa<mum
kVZV<mung
dZYa<muoi
SiYc<muon
YfZY<muon*
ZeZY<muong
WhYZ<muse*
WhYZ<museum
gbYW<my
WfZZ<myse*
XfZZ<myself
ecZV<n
ViYZ<na
XfaZ<nach*
XfaY<nachos
WgZZ<nail*
WgZZ<nails
iZVY<nam
YeaY<nan
hXYZ<nang
Weaa<nanh
bcaY<nap
WhZZ<napp*
XgZZ<nappies
faYX<nay
lSZY<need
XhZX<need*
YfZY<needed
WfaZ<needles
dbaW<neig*
Xdaa<neighbour
fYaX<neighbours
gWaY<nem
UhZa<nen
XgZZ<net
Xeaa<netf*
Xdaa<netflix
eaYY<new
bdXZ<ng
hZZV<ngan
dYaa<ngan*
dXaa<ngang
lYUX<ngay
fZXZ<nghe
eZaX<nghe*
dZaX<ngheo
fdWV<nghi
cdYX<nghi*
ZdZZ<nghiep
ZeYY<ngo
ecWY<ngoa*
ecWY<ngoai
ZfXZ<ngot
iXZX<ngu
eZaX<ngua
XYdc<nguo*
XYdc<nguoi
ZfXY<nguy*
afXZ<nguyen
ZcXc<nha
hWZY<nhac
YYZe<nham
cdXY<nhan
dcZV<nhap
beZW<nhat
cWWf<nhau
eZaX<nhay
WfZZ<nhi
eZYZ<nhie*
acaY<nhiet
fWaZ<nhieu
eaaX<nho
ZeZY<nhot
fbYX<nhua
WfZa<nhun*
WfZa<nhung
XeZa<nhuo*
XeZa<nhuom
faXZ<ni
Xdaa<niec*
Xdaa<niece
UfeX<nigh*
ViYZ<night
Vbea<nights
jZWX<no
bdZY<noi
WgYa<non
jTYZ<nong
ZeYZ<nood*
ZeYZ<noodles
ZfYZ<nop
gYYZ<not
Vgaa<note
ccYY<now
WZZg<nu
WgYa<nua
nRYY<numb*
nRYX<number
agYW<nuoc
dcYX<nuon*
dcYX<nuong
acaZ<nurs*
acaZ<nursery
dZaZ<nuts
ZbVg<o
UhaZ<oc
kWTb<of
UiYa<off
iUYa<offe*
gWYa<offering
UgXe<offi*
UfXd<office
agXX<oil
dYaa<ok
fZYY<old
eZaX<om
jSUe<on
afWZ<one
WgYa<ones
deWX<ong
bdXZ<onio*
bdYZ<onions
VgXc<onli*
WfXc<online
gZXY<only
VgZZ<op
hWYY<orde*
gXZY<order
WdfX<ot
gYYZ<othe*
fYYY<other
fZZY<our
ZcWd<out
jWYX<over
WdYe<over*
XbYe<overtime
fZYY<p
UjWa<pack
aeXZ<pack*
Xeaa<package
YfYa<packs
WhZZ<pads
jTaZ<page
UiZa<paid
ZhXX<pain*
afYY<paint
dbYY<painting
WdcY<pair*
WedY<pairs
ZdaY<pan
daaY<pana*
caaY<panadol
ViYa<pane*
WgZa<panel
afXY<pape*
beXY<paper
Xeaa<para*
Xdaa<paracetamol
XeZa<parc*
ZeZY<park
YiXX<park*
YhYX<parking
YgYY<part
XgXa<part*
XfYZ<parts
VlXY<pass
UddZ<pass*
hVZZ<past
ZdaZ<past*
VYag<pate
WfZa<patr*
Ycaa<patreon
gZXY<pay
VgZa<payc*
VgZa<paycheck
UhZZ<payi*
UhZZ<paying
ZgYX<paym*
ZgYX<payment
VfZa<payo*
WfZa<payout
eUXe<pays
XfYa<pcs
cZaZ<pell*
WgYa<pens
Xeaa<pens*
Xeaa<pension
VeWf<peop*
VfWe<people
WfZa<perm*
WeZa<permit
cbYZ<pers*
beXY<petr*
XhYZ<petrol
fXYa<ph
bdZX<pha
YfZY<pham
adYZ<phan
ZeZY<phao
cbaX<phar*
bcaY<pharmacy
WgaY<phat
cdXY<phe
faXY<phi
XfaY<phie*
Wfaa<phieu
ZgWZ<phim
ZfZY<pho
eZcV<phon*
YfYZ<phone
fXdV<phong
afZW<phot*
bcaX<photo
WhZY<photos
cdZX<phu
bdYY<phuc
aeYY<phuo*
ZfYY<phuong
WgYa<phut
ZeZY<pick*
XfaY<picks
WfZa<pie
XgYZ<piec*
ZeYZ<piece
WgZa<pier*
beYX<pill*
YhZW<pin
XfZZ<pint
XfXa<pint*
XfXa<pints
cdXY<pitc*
dcXY<pitch
VjXY<pizz*
VjXY<pizza
XgYZ<pk
Xeaa<plac*
Weaa<place
UgXc<plan*
afYX<plas*
WgaY<plasters
eWeW<plat*
WgZZ<plate
iVaY<platform
YceX<play
fXaZ<plot
WfZa<plum*
WfZa<plumber
YjYW<plus
YeZZ<pole
XgZZ<poli*
WhYY<polish
YeZZ<pood*
ZdZZ<poodle
XfZa<popc*
XfZa<popcorn
gaWZ<port
Uccc<port*
XfZZ<post
YdXc<post*
caaY<postage
XfaY<pot
bbaY<pota*
dZaY<potatoes
adYZ<powd*
adYZ<powder
XeZZ<powe*
XeZZ<power
XeZa<prem*
XeZa<premium
abcX<pres*
Wafa<prescription
XfYa<present
hWYZ<pressure
WfZa<pret
eaYY<pric*
eaYY<price
ZgYX<prin*
adaX<printing
WgYa<priz*
XgYa<prize
fZXZ<pro
adZY<prot*
jWaV<ps
WZZg<pub
fZZX<pump
YgYY<put
lWZU<q
gbWX<qua
fbYW<quan
fZZX<quan*
fZZX<quang
Vfaa<quar*
Weaa<quarterly
WiZX<quat
YeZZ<quay
ebWZ<que
aYdZ<quoc
Ydaa<quol*
Ycaa<quolo
iTaa<quot*
iTaa<quoted
haaT<quy
XfXa<quye*
XgXa<quyen
dfXW<r
edXX<ra
WbfY<rac
aeYY<rach
WfZa<radi*
WfZa<radio
ZgZW<raff*
ZgZW<raffle
cbZZ<ram
aeZY<rame*
aeZY<ramen
iVYZ<ran
TkYZ<rang
caZZ<rao
VdeY<rate
SkZY<rau
XfaY<ray
hWZY<read
XeZa<reba*
XeZa<rebate
YfYZ<rece*
SjaZ<received
XgYZ<recert
Weaa<reci*
Weaa<recieved
VgZa<reco*
Vfaa<record
YeaY<redb*
YeaY<redbull
cZaZ<refi*
Wfaa<refr*
Wfaa<refresher
YfZY<refu*
ZdZZ<refund
TiaZ<refunded
VgZa<regi*
VgZa<registration
acaY<rego
VgZZ<remo*
Wfaa<removal
cbYZ<rene*
dbYZ<renewal
SkXb<rent
aeZX<rent*
bdZY<rental
XhYY<repa*
WgYa<repair
WfZZ<repairs
VgaZ<repl*
Wfaa<replaced
WgaZ<reso*
WfaZ<resoled
VgaZ<rest*
Weaa<restock
XiYX<retu*
ZhXX<returned
iVaX<revi*
hXZY<ri
XeaZ<ribb*
XeaZ<ribbon
ZgXY<rice
XfYa<ride*
caZZ<rien*
caZZ<rieng
UbZf<rieu
eYZY<robu*
dYaa<robux
ccYY<roi
XgYZ<roll
UkYX<roll*
XgZY<rollers
WhZY<rolls
YeaY<rom
fWaZ<rong
Weaa<roof
lWXX<room
VhZZ<rope
XgYY<roun*
XgYZ<round
gWZZ<rout*
hWZZ<route
Weaa<roya*
Xdaa<royalties
XgZY<rubb*
ebYY<rug
ViXa<run
bbaY<rung
adYZ<ruoi
Xeaa<ruou
gaYX<s
gYYZ<sac
dcXY<sach
TjZZ<sala*
Xdaa<salad
Ycaa<salaries
TjZY<salary
jVZX<sale
ZeZY<sale*
ZfZX<sales
Xdaa<sall*
Weaa<sallary
Xdaa<salo*
Vgaa<salr*
Vgaa<salry
XfaY<salt
dYZZ<sam
deYU<san
ZfXY<sand*
WiYZ<sandwich
XeYa<sandwiches
YfVc<sang
YfXa<sanh
ZfXY<sao
WfWd<sat
VgYa<satu*
WgYa<saturday
ddWX<sau
WfZZ<sauc*
XfaZ<sauce
XadZ<saus*
dZZZ<save
cdYX<save*
dZZZ<saved
Vgaa<savi*
Vgaa<savings
daZY<say
kTZZ<says
XcdZ<scar*
WfZa<sche*
Xdaa<scheme
Vbcd<scho*
Wfaa<scholarship
Vbcd<school
YaeZ<scoo*
XZeZ<scooter
VhZY<scra*
ddXX<scre*
fXaY<screen
XfZZ<screenwash
Weaa<seas*
fZYY<seat
YeZZ<seat*
daXZ<seco*
eXaZ<second
XfaY<seed*
acZZ<send
QmaY<sent
Ydaa<seo
ZdaZ<sep
bdYZ<serv*
bdYZ<service
dbYX<sess*
eZaY<session
aadX<set
XeZa<shak*
XeZa<shake
bdZX<sham*
bdZX<shampoo
VecZ<shar*
WjYX<share
ZfYX<shee*
bcaX<sheets
WgZZ<shif*
YfZZ<shift
agYW<ship
YhYY<shir*
adZY<shirt
ViYZ<shirts
TkYY<shoe*
UkZY<shoes
ZfYY<shop
dbYY<shop*
dZaY<shopee
TjZZ<show
XfZZ<side
XfZa<sign*
aeZY<sili*
aeZW<sim
gVaZ<sinc*
gVaZ<since
ddXX<sinh
XfYa<sip
dZaZ<sis
Weaa<sist*
Weaa<sister
gXYZ<site
YdaZ<sitt*
YeaZ<sitter
qSYU<size
WhZY<skat*
ZeZX<slee*
ZfZX<sleeves
gXaX<slep*
gXaX<slept
gWZZ<smok*
eXaZ<smoking
adYY<snac*
WgZZ<snacks
hZUZ<so
ViYZ<soap
ViZY<sock*
UiZY<socks
WfZa<sofa
XeZa<soft*
WZdc<sold
caaX<som
bdZX<son
gYYY<sot
YgZY<spen*
XgYY<spent
iVZZ<spf
gXYY<spli*
fYZZ<split
ViaY<spon*
ViZY<sponges
WfZZ<spot*
WgZZ<spotify
bbYa<squa*
gXZY<st
eaZX<stag*
gYZX<stage
XfZY<stal*
XfZY<stall
YhXX<stam*
YhXX<stamps
fYaX<star*
gVaZ<starts
daYa<stat*
dZZa<station
YhYX<stic*
WgaY<stickers
fXYZ<stil*
gXYZ<still
ZdaZ<stin*
YdaZ<sting
Weaa<stip*
Weaa<stipend
gXaX<stor*
gXaX<story
WjXZ<stra*
acaY<stre*
daaY<stream
XiXY<stri*
WhZZ<strings
dYZa<strips
dXdX<stud*
fYZZ<studio
XfYa<stuf*
WfZa<stuff
gYZW<su
bbWc<sua
beWZ<suat
WgZa<sub
UgdX<subs
Weaa<subs*
Weaa<subscription
ZfXa<suga*
ZdZZ<sugar
YfXb<sugars
Xeaa<suit
WhZY<suns*
WhZY<sunscreen
adYa<suon
acYa<suon*
acYa<suong
cdYY<supe*
VkYY<supp*
WiZY<supplies
XeZa<support
WjYY<surv*
WgYa<sush*
WhYZ<sushi
ZdaZ<sv
XeZa<swee*
WgYa<swim*
WgYZ<swimming
YdZa<syru*
XdZa<syrup
hcYT<t
adZX<ta
cbZY<tabl*
bcZY<table
caZa<tablets
XfZZ<tac
ZeZX<tai
fWaZ<take
ceYW<take*
WgZY<takeaway
hXZX<takes
XgYZ<taki*
XgYZ<takings
gaWZ<tam
gYXZ<tan
gZcT<tang
cZZZ<tao
cdZW<tap
WhZY<tape
VhYa<tat
UkXY<tau
YhZX<tax
Xdaa<taxe*
Xdaa<taxes
VjYX<taxi
WiYY<tay
aeXY<te
UjYY<tea
ZgXX<team
eYYa<ten
Wfaa<tena*
Weaa<tenant
cZaZ<tent
cZaa<teo
Xeaa<tesc*
Xdaa<tesco
WiYY<test
bfXX<tet
acaY<text*
acaY<textbook
eaXY<th
XgZY<thai
daYZ<than
gbXW<than*
gbXV<thang
fXaY<that*
fXaY<thats
jVXa<thau
hXZW<thay
hXZY<the
VgWc<them
bfXX<then
VgZa<theo
TjXc<ther*
XeZa<therapy
WiZX<there
ZhYW<thi
bcWc<thie*
YhYY<thien
gaYW<thieu
fXaZ<thim
cbYZ<thin*
ViYZ<thing
WhYZ<thit
fbXW<tho
bcZZ<thoa*
bcZZ<thoai
lQZZ<thoi
XeZa<thom
ZfYY<thre*
Weaa<thru
fabV<thu
eaYY<thua
bcZY<thua*
bcZY<thuat
dXfU<thue
gYXY<thun*
gZXY<thung
adYY<thuo*
daXZ<thuoc
UiZY<thuong
eXaa<thur*
eWaa<thursday
XgaX<thuy
Tead<tick*
VkWY<ticket
Ubae<tickets
gWaY<tiem
ZeZY<tien
ZgWZ<tien*
ZgWZ<tieng
ZeYZ<tieu
ZeaW<tigh*
ZeaW<tights
bdYZ<tikt*
bdYY<tiktok
iVYY<til
eZZY<till
cWXe<time
Xdaa<tin
kWYX<tinh
SmZX<tip
WiZY<tipp*
ViZY<tipped
UjZY<tips
XfZa<tire
Xdaa<tith*
Xdaa<tithe
cYaZ<tncn
lZUW<to
gZXX<toan
WgZZ<toas*
VcfY<toc
UegW<toda*
UegW<today
ZbWd<toi
VbZf<toll
WddY<toll*
WddY<tolls
ceYW<tom
ccZX<toma*
UiZa<ton
bcXa<tong
WhYZ<toni*
WgZa<tonight
Vdca<took
WgZY<tool*
WhZY<tools
Vgaa<toot*
dcYX<top
bcZY<tort*
bcZY<tortillas
UiYa<tota*
UiYa<total
ZYYf<tour
ZfXZ<towe*
bdXZ<towels
ViZZ<toys
hWaX<tr
UkXY<tra
ZaXf<trai
WhZY<trai*
WhZY<train
faaW<tram
cZZa<tran
YeXc<tran*
cgYV<trang
XeYa<tranh
eXaZ<transfer
SjZZ<transferred
YYZe<translation
aeYY<tray
Vfaa<trc
gaZV<tre
XeaZ<trea*
dZaY<tri
daaX<tric*
daaX<trich
iYaT<trie*
kXaT<trieu
XeZa<trin*
XeZa<trinh
eXaZ<trip
ZfZX<tro
jTYZ<troi
YeYa<tron
iVZY<tron*
jUZY<trong
WgYa<trou*
WhYa<trousers
dYWd<tru
YhYX<trua
ZeYZ<truc*
adYZ<truck
ebWZ<trun*
faWZ<trung
beWZ<truo*
beWZ<truoc
Vfaa<truong
kWVZ<tu
fcVX<tuan
adYY<tube
VfZa<tuc
kSYZ<tues
eYaY<tues*
iXWZ<tui
dbYY<tuoi
eaZY<tuon*
eaZX<tuong
nRZY<turn*
nQZY<turned
Weaa<tuto*
cbXa<tuyp
YgYY<tv
ZeZX<twin*
bcZY<twins
WfZa<two
dZZa<tyre
ViYZ<tyre*
WhYZ<tyres
iWZX<u
WgZZ<uber
beaW<ui
ZcaZ<um
XfZZ<umbr*
XfZZ<umbrella
iVZZ<unde*
hVZZ<under
ZfZX<ung
dYaZ<unif*
dYaZ<uniform
hZYV<unit
gXaX<uon
eaYZ<uong
fbXX<up
VfaZ<upda*
WfaZ<update
XeZa<upgr*
YdZa<upst*
YdZa<upstairs
TlWa<us
YeZZ<used
Xdaa<usua*
Xdaa<usual
daZZ<v
YfVc<va
VWff<vai
gaZW<van
ecXX<vang
ZgYX<vat
YgYZ<vay
caZa<vbuc*
caYZ<vbucks
ccXZ<ve
WiYY<vege*
WhYY<vegetables
dZaY<venu*
caaY<venue
WhaY<vet
hXXZ<vi
Weaa<vica*
ZaZd<viec
gdWW<vien
YfXa<vien*
fYXa<viet
Wfaa<viet*
Vfaa<viettel
Ycaa<visa
VhZZ<visi*
cdYY<vit
TjZY<vita*
UiaZ<vitamin
WgZY<vitamins
Wfaa<vk
gXZY<vn
dXaZ<vnm
WjZW<vo
haXV<voi
XfYa<von
fZZX<vong
dYaZ<vot
UfXe<vu
Zcaa<vuon
XeaZ<vy
gaXY<w
YeaY<wage
VhZa<wage*
VhZZ<wages
cbYZ<wais*
daaX<wait*
gVZZ<waited
XYcd<walk*
eVZd<walked
WdeX<walker
WcZd<walking
WfZZ<wall*
XeZZ<wallet
jVYZ<want
hXYX<want*
bbZY<wanted
kUYY<wants
cgVX<was
UkYX<wash
WbYf<wash*
VbYf<washed
WgZa<watc*
VgZa<watch
cdYX<wate*
dcYX<water
afYX<wax
caZZ<wedd*
caZZ<wedding
YddW<week
VhYa<week*
Vfaa<weekend
XfXa<weeks
gVaZ<weig*
fWaZ<weighs
XfZa<well*
XeZa<wellies
ebXY<were
WgZZ<west*
hXXZ<what*
hWZZ<whats
abYa<whee*
caYa<wheels
bcaW<whey
XiYX<whis*
XfZZ<wife
VfXd<wifi
ZeXa<win
VlXX<wine
ZfZX<wipe*
ZeaX<wipes
edYV<with
Weaa<with*
daaY<wk
XfYa<wks
ddWY<won
XhZX<wool
UiZZ<work
bdZX<work*
WeZa<worm*
cFjk<x
XfZZ<xa
Xdaa<xach
faZW<xam
agXX<xang
fYaY<xanh
ZecV<xe
XeZa<xeo
XcYc<xi
XeZa<xich
VhZa<xin
YeZa<xl
WfZa<xoay
YiYW<xoi
ZdZY<xom
fcZT<xong
gXZX<xop
hVaY<xuon*
hVaY<xuong
dZaY<xuye*
dZaY<xuyen
Weaa<y
aeZX<year
caaZ<yeas*
cdXX<yen
fZZX<yeu
beaW<yoga
Wfaa<zorb*
Wfaa<zorblax
XhXZ> ! !
WhYZ> ! .
UnXW> # #
fXaZ> # ,
eXaZ> # -
ieWS> # .
XgYZ> # and
fYaY> # aud
cZaZ> # ban
dbYY> # cai
fXZZ> # cay
dZaY> # d
dYaZ> # dong
fXaZ> # gb
fXaY> # h
hYZW> # k
fZXY> # kg
mRXZ> # ly
eYaY> # n
hWZY> # ngan
iVaX> # nghin
UkWa> # nguoi
hWXa> # thang
lTXZ> # to
mTZW> # tr
iWaW> # trieu
dYaZ> # tuoi
hWZY> # x
iXXY> $ #
lTaW> % #
gWZY> % ,
kVXY> % .
gXZY> % =
hUaa> % battery
iUaY> % con
fWaY> % duoc
gWaY> % la
fYaY> % of
hWYZ> % off
iUZZ> % pin
YfYZ> ( #
XgZZ> ( finally
VgaZ> ( goc
XeaZ> ( was
WgaY> ( were
faWY> ) .
YiXX> + #
XfZZ> + a
ZcaY> + dien
ZYeZ> , #
gXaX> , $
VlYX> , a
TjZZ> , an
UiZY> , and
bbYa> , ba
TjZa> , ban
TkYZ> , banh
QlZa> , bao
UgZa> , bot
XeZa> , bread
gXYa> , bring
VhYa> , bun
XfZa> , bus
SkYa> , ca
XfZZ> , candles
XgYZ> , cat
UhaY> , cf
cbZY> , chi
gWXa> , co
VgZZ> , com
UdeZ> , con
WhYa> , cong
WfZa> , dau
VgYa> , di
RjZa> , dien
VhYa> , do
fXYa> , dong
ZcaZ> , dua
bcZZ> , forty
VhaZ> , gao
VgZa> , gas
acZa> , gave
WgYa> , giay
UiZZ> , gui
YYZf> , half
WfZa> , hanh
VhYa> , he
XfZZ> , headphones
Weaa> , his
acYZ> , hoa
VgaZ> , hoc
WfZa> , hoi
caYZ> , i
ZcZa> , it
UhZa> , keo
XhZX> , khach
WgYa> , lau
WfZa> , me
faXY> , moi
VgZa> , mu
Uhaa> , mua
WfZa> , my
bcYZ> , new
YeYa> , no
Weaa> , noi
UkWa> , nuoc
UhaZ> , ong
UiZZ> , paid
fXYa> , phan
UiZZ> , phi
WgXa> , pho
Vgaa> , phu
VgZZ> , quan
WfZa> , quy
UjYZ> , rau
WgYa> , rua
ZeYZ> , she
XeZa> , ship
TkYZ> , sua
dZYa> , t
WfYa> , tap
WgZZ> , thang
aeYY> , the
WhZY> , then
bZcY> , they
VgZa> , thit
VhZZ> , thue
WfZa> , thuoc
ViYa> , thuong
UhZa> , tien
ViYZ> , tip
XfZZ> , tips
iUYa> , tong
SkXa> , tra
ZcaZ> , trai
VgZa> , trung
TiZa> , truoc
YgXZ> , two
XgXa> , used
XeZa> , va
VgZa> , vang
UhZa> , ve
YdZa> , vegetables
adYY> , vo
WiYZ> , was
cbYZ> , water
WgYa> , xoi
fYaX> , £
fXaX> - #
fZYY> . #
ZcaZ> . .
VfZa> . i
daXZ> . im
WhYa> / a
VXja> / buoi
hVYa> / h
aZdZ> / kg
dTeZ> / ky
jUYa> / ly
eYYa> / mo
ViWb> / nam
eUgX> / ngay
aWhY> / nguoi
Rfda> / thang
lUaV> : #
XhXZ> : )
mZUV> = #
dUXf> a #
SmWa> a .
WgZZ> a concert
VWhc> a day
XhYY> a donation
hVZa> a gallon
VXkZ> a head
fbWX> a month
XhYY> a museum
XgZZ> a new
cTiY> a night
XhZX> a present
WfZa> a sandwich
iXXY> a week
fXaY> adults #
XdZa> after fees
Wfaa> after tax
bdXY> again .
bdXZ> all in
ViYa> altogether .
gWaX> am #
hXZX> am ,
jWZX> am .
gTdX> an hour
WhYZ> an sang
XeZa> an tet
UiZZ> an toi
WgZa> an trua
VhYa> an voi
biVW> and #
XkXW> and a
WgaY> and beer
Vfaa> and gave
fYYZ> and i
Vfaa> and it
WiYY> and my
VfZa> and one
Wfaa> and paid
VjYX> and the
eUYe> and they
XeZa> and tools
bWZe> ao ,
VWee> apiece .
TTcm> at #
bfYW> at the
iUaY> b #
XgaX> ba #
Wfaa> back ,
XhYZ> back .
Uhaa> back for
ZcZZ> back from
Vfaa> back on
ccYY> bag #
mUZV> bags #
aVfa> bags of
hXaW> bai #
XXYh> balls at
jUaW> ban #
TlXZ> bang .
fWaY> banh #
WfZa> banh kem
VhZa> banh mi
oSbU> bao #
XgaX> bao hiem
iWaV> bat #
kUbV> be #
WbXg> beer #
adaX> beers #
iWaW> bich #
gWaX> binh #
lTaV> bo #
hYaU> bo ao
Wfaa> bob .
eZaY> bong #
WhZY> bonus #
Uhaa> bonus .
acaY> books #
ViYZ> bot giat
eYaY> bottles of
ZeZX> bowl #
gaYW> boxes #
WYgb> boxes at
WfZZ> bread #
VhZZ> breakfast #
XfZZ> brushes #
UiZZ> btw .
hXaW> bua #
fWaZ> bugs .
WgZZ> bun bo
qTaR> buoi #
ZWae> buoi ,
aWZe> buoi .
gXaX> burgers for
hYXZ> bus #
hUaZ> but didnt
XeZa> butter #
hWYZ> by #
bcYZ> by the
ceZV> ca #
VgYa> ca chua
WhZY> ca phe
WjWZ> cab #
Xdaa> cafe .
rQaT> cai #
bVZg> cai ,
XXZh> cai .
YWag> cai ao
hWbW> cai cho
adaX> cai dam
YWah> cai x
WgaY> cake #
Weaa> came back
UhaZ> came in
ddaV> can #
hXaV> can cam
ZdZZ> cap #
VhZZ> car wash
XgZY> card #
WgZY> carrots #
ViYZ> cash .
XfYa> cash in
XfaY> cat food
ViYZ> cat toc
hUaZ> cats .
mTaV> cay #
eXZa> cay .
iTZZ> cay so
gZZV> chai #
aeaW> chai nuoc
VgZa> chan .
iVbW> chi #
Vgaa> chi tieu
kWaU> chi vang
gXaX> chia #
fXaY> chiec #
fXaY> chieu #
fYYa> chieu nay
WeZa> childcare .
iYYW> cho #
Xeaa> cho an
UhZa> cho ba
Vfaa> cho ban
Xeaa> cho banh
hVaY> cho be
acZY> cho co
cbaX> cho con
Xdaa> cho kem
ZcaZ> cho khach
WhYZ> cho minh
dXaZ> cho tien
Xeaa> cho tra
caZZ> cho ve
ZfYY> chu nhat
gWaY> chuyen #
YeaY> chuyen khoan
XfZZ> cinema tickets
jVZX> cm #
iVaX> coc #
YeZY> coffee #
eXaa> coffee .
jVaV> coffees #
lUaU> con #
gWaY> con /
fYaW> con ga
fYaW> con heo
jUZX> con meo
dbaW> cong #
ZZac> cong x
gWZZ> ct #
iVaX> cu #
hYaU> cu hanh
Wfaa> cua con
hVaX> cuoc #
jVaW> cuon #
hVaY> d #
dYaZ> da ve
ZiVX> dai te
XfaZ> dau #
adaX> day #
fYZX> day .
Xeaa> daylight robbery
jWaV> days #
dXYc> days ,
aTcg> days .
mVZU> days ago
UXef> days at
hVaZ> days until
iWYX> dc #
Vfaa> de mua
eXaZ> degrees .
fVaZ> degrees and
eWaZ> degrees in
eWaa> degrees outside
mUaU> dem #
WgXa> deposit .
XeZa> deposit for
ZgWZ> di #
ViZY> di cho
Xeaa> di choi
dYaZ> di da
gWaY> di kham
iVYY> diem toan
ZcaZ> dien #
cbZX> dinner #
gXYZ> divided by
gYYY> do #
ZgXX> do .
hUaZ> do luon
Vfaa> do xang
ccaV> doi #
hXaX> doi tat
jVaW> don #
gXaX> done ,
hWaX> dong #
dZYZ> dong hoc
daaX> dong tien
VgZa> down for
WgaY> down from
aZfX> dozen eggs
ZiaT> dua #
dVZd> dua .
XXag> dua moi
fYaX> dua tien
UiZZ> dua to
lTaW> duoc #
ZZiU> each ,
SSod> each .
ZXiW> each for
iXXY> each way
gaXY> eggs #
gVaZ> eggs for
hVaZ> emails to
bcZZ> entry #
Vgaa> etsy .
WhYZ> even .
Weaa> every month
Xeaa> expense .
ViYZ> extra .
iTZZ> f #
kUXZ> feb #
eXaa> fever .
eYaY> fifty five
iWYY> film #
WgYa> fitted .
XfZa> fitting #
XfYa> food .
kdUU> for #
ceXX> for a
WeZa> for an
Xdaa> for babysitting
Ydaa> for batteries
Xdaa> for beer
WgXa> for both
Weaa> for bread
Wfaa> for breakfast
WfZa> for candles
Weaa> for cat
YdZa> for chocolate
Ydaa> for christmas
WfZa> for cinema
Weaa> for clothes
XeaY> for detergent
Xdaa> for diapers
WeaZ> for dinner
Weaa> for dog
YdaZ> for flowers
cYaa> for food
XeaZ> for fruit
WfZa> for games
VfaZ> for glasses
Wfaa> for groceries
Weaa> for helping
ViZY> for her
aeYZ> for his
Xeaa> for insurance
Vgaa> for it
WgZZ> for laundry
Wfaa> for makeup
WeXd> for me
SjZZ> for my
cZaa> for new
Ugaa> for october
Weaa> for paint
Weaa> for parking
WgZZ> for petrol
XgaY> for rent
Xeaa> for repairs
Xdaa> for rice
WfZZ> for school
Ycaa> for shampoo
Xdaa> for stamps
Xdaa> for swimming
aeaV> for the
caZZ> for this
WgaZ> for toilet
XfYa> for tools
XfZa> for toys
YfZY> for two
Weaa> for vegetables
XeZa> for vitamins
Wfaa> for water
XeZa> for wine
Xdaa> for yoga
eZXa> from #
VhYZ> from a
Xdaa> from babysitting
Xeaa> from driving
XeZa> from kevin
fXZZ> from last
WfZZ> from linh
UhZZ> from me
XgZY> from mom
UjZZ> from mum
TlYX> from my
YfYa> from priya
XfaZ> from sam
VgaZ> from selling
Uhaa> from side
Weaa> from teaching
ZfYY> from the
Wfaa> from them
XhYY> from tom
Wfaa> from work
kTZY> g #
dYaZ> gac cho
eYaY> game #
eYaY> games #
WgYa> gao #
WgaZ> gas #
XfYa> gas .
adZY> gave me
faZW> gb #
kUZX> gia #
nPZZ> giam con
RlaY> giam tu
WfZZ> giay #
fXaY> gio #
iUZZ> gio .
iTaZ> gio da
iVZY> gio sang
TkZZ> giup minh
XgZZ> gloves #
gYaV> goi #
YfZY> goi dau
gVZa> goi ve
UhZZ> gone .
eXaY> gop #
fYYZ> got #
YfYa> gui cho
gVaZ> gui tien
UiYa> gui xe
mTZV> h #
nTWY> h .
hVaY> h chieu
dYaY> h duoc
mSaW> h sang
gWZZ> h toi
WiYY> haha .
WjXY> hai nguoi
hXaW> hai tram
eYaZ> hai trieu
jTZZ> hang thang
hVaZ> has been
daZY> hay #
nSZW> het #
WfZa> hic .
fWaZ> hip #
dbYY> hoa #
ZcaZ> hoc phi
YeZa> hom kia
XgWa> hom nay
TkYZ> hom qua
WfZa> hom thu
Weaa> home to
fTac> hop #
kWbT> hop sua
gYaX> hour #
cXgW> hours #
lXZT> hours ,
iWaW> hours .
ZYYf> hours at
gWaY> hours of
lUaU> hrs #
hYaU> hrs ,
bXYd> hrs .
WYah> hrs at
jWaU> hu #
cbXa> huhu .
Vgaa> i lent
Tiaa> i owed
WfZZ> i paid
Wfaa> ice cream
faZW> ice creams
fYYZ> if i
eaYY> in #
UiYa> in .
Weaa> in coins
XfYa> in hand
acZZ> in it
Vfaa> in lottery
TjZZ> in my
WfZa> in quarters
acVc> in the
ViZY> in tips
YfYZ> in total
jUaX> inch #
Xdaa> income from
VhaY> instead of
Xeaa> interest .
VgZa> internet #
VgaZ> into my
WhZZ> into the
Weaa> invoice paid
fVaa> is boring
hTaa> is late
gUaa> is on
cdZW> jars #
ZYiW> jars at
gXaW> k run
gYaX> k tv
ZdaY> kem #
YfZY> kem danh
oQZW> kg #
ZYfY> kg ,
hYYY> kg .
iWaW> kg gao
eXaa> kg roi
aYYf> kg x
gWaY> khach #
hWbX> khach ,
ZeXZ> khach lay
iVaY> khoi #
ViYY> khoi thoi
fYYZ> khu hoi
jUYZ> khuyen mai
eXZb> kids #
cXYd> kids ,
hUaZ> kids .
hVaZ> kilos .
kTZY> km .
eXaZ> km at
fWaZ> km on
nTaU> ky #
XXZg> ky ,
lSZY> ky .
gWaY> ky duoc
ViYZ> ky han
gXZX> ky roi
WfaZ> kč .
nSYX> l #
iWaW> la #
iUYa> la bao
ViZY> lai #
aZZd> lan #
cVYe> lan .
hWaW> lang #
iVZY> last month
WhYZ> last night
iXYX> lb #
dYZZ> lbs #
beYY> li xi
VeXd> limes #
mTaV> lit #
dVZe> litres #
WgYZ> litter #
iWaW> lo #
iWaX> loc #
ViZZ> lol .
jVaW> lon #
edXW> luc #
WgaY> lunch #
acZY> lunch .
UkXZ> luon .
hWaX> luot #
lUaV> ly #
gYaW> ly ca
eZXa> ma chua
hXaW> mam #
hVaY> mat #
hWaX> mau #
YeZZ> me #
afaW> me chuyen
cUae> me con
fYaX> met vuong
iVaX> mieng #
eXZZ> miles #
gWZZ> miles .
hWYY> min .
eZYZ> minutes .
gVZZ> minutes for
kTZY> ml #
kVYY> mm #
aeZX> moi #
jWXX> moi dua
hXaW> mon #
Vfaa> monthly .
fXaY> months #
eYaX> months .
jSZZ> more days
fWaZ> more shifts
hYVa> mot ky
dUeY> mot nguoi
VhYa> mot thang
gYaW> movie tickets
Weaa> mua sua
Xdaa> mua thuoc
VhZZ> muc #
gYaX> mui #
eXaZ> muon #
YeZZ> muon hoi
ecXX> n #
kVaV> nam #
eYaY> nam ,
gXZY> nam .
XfZZ> nam nay
kVYX> nam roi
WfaZ> nappies #
Vgaa> nasi lemak
eYaY> nay #
hXaW> nd hand
eZaX> nd place
adYZ> ne .
Weaa> net .
kYZT> ngay #
hYaV> ngay ,
bVYg> ngay .
XXag> ngay cong
kUYY> ngay nua
iUaZ> ngay qua
fXaY> ngoai #
oWaQ> nguoi #
jYaT> nguoi ,
WYYj> nguoi .
kWbT> nguoi het
UZah> nguoi x
SlYa> nha .
TjYa> nha ban
TkYa> nha em
hXZX> nhan #
aeYY> nhe .
bVae> nights #
cYZb> nights ,
VYZi> nights at
gYaW> nights on
gVaZ> nil .
fYaX> nop #
bfYX> now ,
kTYZ> now .
bhWX> nua .
VhYa> nuoc #
Xeaa> nuoc .
XeZa> nuoc mia
WgYa> nuoc ngot
YgZX> o #
dTZf> o banh
Vgaa> o sieu
edZU> of #
ccZY> of a
bWYf> of em
dbZX> of it
Uaec> of my
hZYW> of the
YWag> of them
iUYa> of us
adYY> off a
VgZa> off me
bbZY> off my
Wfaa> off the
YfZY> ok .
hVZa> on #
WkXX> on a
Ydaa> on an
Weaa> on books
WfZa> on cat
Weaa> on dinner
XgZY> on drinks
ZeYY> on friday
XfYZ> on fuel
dXaa> on groceries
Thaa> on lunch
XfZZ> on medicine
XfZZ> on monday
hWYZ> on my
XeZa> on new
XeaY> on noodles
XeaY> on school
gWaZ> on sunday
XfaY> on sushi
XfZZ> on tea
aeYY> on the
ViYZ> on top
Wfaa> on water
XfZZ> on wine
Vfaa> ouch .
hbXV> out of
jVXZ> over #
lUaW> pack #
gXaX> packs #
ZYad> packs of
YYae> pages at
iVaY> paid #
Wfaa> paid .
Ugaa> paid by
aWad> pairs #
gYaW> pairs of
XgYa> parking #
gXaY> pcs #
ZeaX> pens #
fVeV> people #
dXXd> people ,
iUaZ> people came
eWaa> percent .
gWaY> phan #
ebZV> phong #
iUaY> phut #
lSYY> phut .
hUaZ> phut roi
eXaY> pillows #
YebW> pints #
gXZY> pk #
UjZY> please .
ZeZY> pls .
ceWY> plus #
fYZY> plus the
hXaW> pm ,
iWYX> pm .
WfZZ> popcorn #
bdZX> price ,
YeYa> q #
iVaW> qua #
VhYZ> qua .
kUaW> qua trung
cbaX> quan #
XfZa> quat #
XeZa> quay #
gXaX> quyen #
gYaV> quyen sach
fWZa> r #
XeZa> rac #
ViYZ> received .
adaX> reduced from
VedZ> rent .
WfZa> return .
RlZa> roi ,
ZgXY> roi .
XfZa> roi nha
WgaZ> rua xe
gWZZ> s #
VgaZ> sac dien
kSZZ> sale con
XiYX> sandwich .
gWaY> sandwiches #
iVaW> sao #
bcZZ> sat .
dZYa> sau #
gXbX> seats for
ZdaY> second hand
Wfaa> selling my
Wfaa> selling old
Xeaa> selling the
ZXae> shares of
WgZa> ship #
iWaW> shirts #
gYaX> shirts for
WgYa> shoes #
jTXa> show #
ZeYY> size #
XgYZ> soap #
XfZZ> socks #
UhaZ> spent on
adZY> sponges #
XeZa> spotify #
gXZY> st .
aeZX> stamps #
VgaY> sua bot
WfZa> sua dau
WfZZ> sua xe
iWbV> suat #
fXbY> sugars #
iXaV> ta #
VgZa> tai nghe
iWZX> tam #
iVaW> tan #
kVXY> tang #
WfaZ> tang ca
XhYY> tbh .
XeZa> tea #
hWZY> th #
hWZY> th ,
kUYY> th .
ddaU> thang #
cZYc> thang .
caaY> thang nay
hWZY> thang nua
SkYZ> thanks .
VgaZ> the cao
XfZZ> the cleaner
Xeaa> the dien
YfYZ> the vet
XfZZ> then the
eYZZ> thieu #
WgZZ> this afternoon
PmaZ> this month
cdZX> this morning
afYY> this week
VgaZ> thit #
jUXa> thoi #
UjYa> thoi .
bcaX> thu #
hXaW> thung #
gYaW> thung mi
VgaZ> thuoc #
WgZZ> thuong #
caYa> tickets #
aYad> tickets for
daZY> tien an
VgZa> tien banh
Wfaa> tien ca
Xeaa> tien chan
ViYZ> tien cong
WfZa> tien day
Weaa> tien dich
Vgaa> tien dien
Xdaa> tien gas
Xdaa> tien giay
Weaa> tien hoa
Xdaa> tien hoc
Ydaa> tien karaoke
Ycaa> tien kham
Ydaa> tien khoa
Wfaa> tien lam
UiYa> tien mat
adZX> tien nha
YdZa> tien noi
WgYa> tien nuoc
Xdaa> tien pho
XfYa> tien sach
Wfaa> tien sua
Xdaa> tien thiet
Xdaa> tien thuoc
Weaa> tien tra
Xdaa> tien trai
VgZa> tien ve
VgZa> tien viet
Ydaa> tien vo
WgYa> tien xang
kWaU> tieng #
hYaV> tieng ,
dTZf> tieng .
eZaX> tieng dc
fYaX> tieng duoc
Vfaa> tieu vat
gXaX> till #
XeZa> tip #
UlZX> tip .
VhaZ> tips .
mVYV> to #
gWaY> to .
dcaW> to a
WfaZ> to airport
Wfaa> to charity
YeZa> to get
WeaZ> to linh
hVbX> to loi
VgaZ> to me
cZaZ> to mum
ZdZZ> to my
VfWf> to the
hXaV> to ve
aeZX> today ,
ZcXc> today .
Wfaa> today from
YfZY> together .
ZfaW> toi #
fYYZ> tong #
UjXa> total .
Xdaa> towards the
eaaW> towels #
XfZZ> toys #
hVaY> tra #
TjYa> tra da
fXaY> tra no
hVaY> tra tien
jUaX> trai #
VhYZ> trai cay
iVYZ> train cost
gXaX> train tickets
iVaX> trang #
gVaZ> trang .
hUZZ> tre .
YdZa> troi oi
acZZ> trong #
WfYa> trua nay
adZY> trung #
YdZa> tu ban
XeZa> tu lam
jXaU> tuan #
hXZX> tuan .
ZdaY> tuan nay
lTYZ> tuan nua
jSZZ> tuan roi
eYaY> tuoi #
nQZY> tuoi .
iVYZ> tuoi roi
iWaV> tuyp #
UlXY> two days
Wfaa> ty !
UjYZ> ugh .
iWZY> units .
eXaZ> up a
daaY> up front
UgaZ> usdt .
fWaZ> v #
WfZa> va cai
XhYZ> va con
WgZZ> va thuoc
hWZY> vay #
lUaV> ve #
fYaX> ve .
XfaY> ve tau
cbaW> ve xem
kUbW> vi #
Ugaa> vi lam
kTaX> vien #
agWX> voi #
Weaa> voi chi
Vfaa> voucher .
Uhaa> vs con
dYaY> vua chuyen
eYaZ> vua gui
jTaY> w #
iVaY> was #
Tiaa> was for
XfZZ> water #
fXaY> ways so
fXaY> weeks #
hZZV> weeks ,
gYaX> weeks .
fWZZ> weeks ago
hUZZ> weeks to
Tiaa> went on
cZZa> went to
WgZa> wine #
XfZZ> wipes #
VhYZ> with my
Weaa> with the
gXaX> wks #
ZXae> words at
XeZa> worth .
VgaZ> worth today
ZIli> x #
jZZU> x coffee
VhZZ> xang #
Ydaa> xang .
hWaW> xe #
WiYY> xx .
dZaY> year .
hWaY> years .
gVaZ> years old
YgYY> yesterday .
gWaY> yr old
hXYY> £ #
YhXY> 😭 .
YiXY>!
ibXU>#
iXXY>$
uMYW>%
gXZY>'
TmXX>(
daVc>)
cWZe>*s
VoVW>+
XjYW>,
eZZX>-
ZcaZ>.
YUoT>/
bgYW>:
cZaa>;
laUV>=
beXY>>!
dbZX>>#
WdXe>>$
XgZY>>&
cdZW>>'
acaY>>(
bfWY>>)
YgZX>>+
eSae>>,
dcZX>>-
ZcaZ>>.
gYZY>>/
gZZV>>:
lVZV>>=
RVek>>@
bjWU>>a
WhZY>>after
WgZZ>>afternoon
adYZ>>again
mUZU>>ago
WfaZ>>airport
ZfXZ>>all
cbaX>>am
XkYU>>an
ghXR>>and
YhZX>>anh
XgYZ>>anna
XXcd>>ao
eYaY>>as
RKlo>>at
fYZY>>aud
hXYY>>b
cdYX>>ba
agXX>>baby
Weaa>>babysitting
YgYY>>back
XcdX>>bag
afYX>>bags
bfYW>>ban
dcYX>>bang
baWd>>banh
cZbY>>bao
XhZX>>bap
eUeY>>bat
XgaY>>batteries
hUaa>>battery
jVXY>>bay
bZeX>>be
YfYY>>because
hVaZ>>been
WgaY>>beer
hVZY>>before
cZZa>>ben
ZcZZ>>benh
adaX>>bi
ddYW>>bia
caaZ>>bien
bcYZ>>bike
caaX>>bill
XfaX>>bim
dbYY>>binh
XeXc>>bo
WfaZ>>boi
fYaX>>bon
XiZW>>bong
VgaY>>books
fVaa>>boring
Vfaa>>borrowed
eaYY>>bot
VjXZ>>both
ZfZY>>bottle
XiYX>>bread
Weaa>>breakfast
fXYa>>bring
eXaa>>btw
XfZZ>>bulb
ZfYY>>bun
XWjZ>>buoi
eYaY>>buon
WgYZ>>bus
afaV>>but
hXXY>>by
edXW>>ca
cVgW>>cai
Wfaa>>cake
ceZV>>cam
eVXd>>came
daYZ>>can
UiYZ>>candles
ZfXZ>>canh
YgZX>>cao
bfXX>>cap
XfZZ>>car
VhZZ>>card
beYX>>cards
ZaYd>>cash
ViYZ>>cat
agXX>>cay
VhaY>>cf
beYX>>cha
XgYZ>>chair
bcaX>>chan
gXZY>>change
daZY>>chao
Wfaa>>charity
cZaZ>>chau
jUZY>>chay
fYaX>>che
hWYZ>>check
WgZY>>cheese
gaYX>>chi
jWaV>>chia
eaZX>>chieu
XeZa>>childcare
gXZZ>>chiu
hcYT>>cho
XfZZ>>chocolate
VjXa>>choi
Ydaa>>christmas
ZhYX>>chu
dbXZ>>chua
ZdZZ>>chuc
fYaW>>chuoi
cbYZ>>chup
agaV>>chuyen
WfZZ>>cigarettes
WgZa>>cinema
ZdaX>>city
eaZY>>class
XgZY>>cleaner
cbZY>>clothes
jYYV>>co
ZeaX>>coc
chYT>>coffee
Wfaa>>coins
WiZX>>com
iQba>>con
XgZZ>>concert
ScWk>>cong
hWYZ>>cost
ZeZX>>course
ViZY>>cream
fbZW>>creams
WhWa>>cty
gZZW>>cu
fZZW>>cua
eaYY>>cung
dcaV>>cuoi
XgZZ>>curtains
hWaX>>d
bfYW>>da
Xdaa>>dad
gYZX>>dai
dbYX>>dam
ZeZY>>dan
XhYY>>danh
gXaW>>dao
cdZW>>dat
ZgYY>>dau
YVgb>>day
deWX>>days
lVaU>>dc
hXXZ>>de
Xdaa>>delivering
dZYa>>delivery
eWfV>>dem
XhYY>>den
XgaY>>detergent
dfWW>>di
WgZZ>>diapers
TdZf>>dich
gWZZ>>didnt
afYX>>dien
VhZZ>>dinner
dcYW>>do
fYaX>>doanh
VhZZ>>dog
jWYX>>doi
caaY>>don
VjYY>>donation
gUXd>>dong
ZeYZ>>dont
gWZZ>>door
YhZX>>drinks
Weaa>>driving
cdXX>>du
lXYU>>dua
jVXZ>>due
iUZZ>>dung
nVZT>>duoc
ViZY>>duong
eYaY>>e
dXXd>>each
dcYX>>early
ZafX>>eggs
XfZa>>electricity
dZWd>>em
fXYa>>entry
Wfaa>>extra
XiXY>>fee
UhZa>>fees
ViZZ>>finally
XgZY>>five
YdZa>>flat
WgZZ>>flowers
ZgZX>>food
cZhS>>for
bcZZ>>forty
XgaY>>free
YgYY>>friday
ZdZZ>>from
ZZZd>>front
ViZY>>fruit
VjYY>>fuel
eaaW>>ga
hVZa>>gallon
ZfYY>>games
dcaV>>gao
Xdaa>>gardening
cdXY>>gas
ZeYY>>gave
fWaZ>>gb
YfZX>>gel
YeZa>>get
XdXe>>ghe
eaZX>>gia
hVZZ>>giam
beXY>>giao
ViYZ>>giat
adYZ>>giay
adZY>>gio
XgYZ>>giu
WiZW>>glasses
bYdY>>go
VhaY>>goc
ccYX>>goi
bVae>>gop
fbZW>>got
VgaZ>>grab
WfaZ>>gran
acZZ>>groceries
agYW>>gui
XgaX>>gym
iVYZ>>h
WfaZ>>ha
jVaW>>hai
bdYY>>haircut
aaWf>>half
ZeYY>>han
ceYW>>hand
eaZX>>hang
deZV>>hanh
fWZZ>>have
ZhXX>>he
YWjX>>head
WhZZ>>headphones
Weaa>>helping
dbaW>>heo
ZhXX>>her
eaYZ>>here
nVZT>>het
XgaX>>hiem
afXX>>his
WjZW>>ho
bhXW>>hoa
ZhWY>>hoc
fbWY>>hoi
dcYY>>hom
caZY>>hong
gUeX>>hop
eRcd>>hour
hVbX>>hpg
eTgY>>hr
YYhY>>hu
XeZa>>hue
YfYZ>>huy
hbWW>>i
WgZZ>>ice
eZXZ>>im
geWU>>in
cbaX>>instalment
adZX>>insurance
ZdZZ>>internet
ddXX>>it
eYZZ>>its
YfaX>>jean
gWaY>>job
ZdZZ>>june
iXZW>>k
WgYa>>karaoke
VgZZ>>ke
WjXY>>kem
TiZa>>keo
WgZZ>>kevin
bWbc>>kg
edZU>>khach
ZeZY>>kham
cbYZ>>kho
XhZW>>khoa
YeaY>>khoan
kVZX>>khong
XfZa>>kia
VbeZ>>kid
ebZW>>kids
hXYZ>>ko
fVdX>>ky
gZYW>>la
fbZV>>lac
dcYW>>lai
cbYZ>>lam
WgZZ>>lamp
bXeY>>lan
fXaY>>lanh
eXdW>>last
kUYY>>late
ZgYX>>lau
VgZZ>>laundry
iaXV>>lay
bdZY>>left
Vgaa>>lemak
ZfZX>>len
Vfaa>>lent
fXaY>>lets
eaZW>>lich
cZZZ>>like
VhZZ>>linh
eaXZ>>lo
hYZX>>loi
ZhZV>>lon
ZcaZ>>long
cbYa>>lost
faZX>>lot
Vfaa>>lottery
iXZW>>lua
XiYY>>lunch
eYZZ>>luon
beZW>>luong
nSWZ>>ly
daaY>>m
kYXV>>ma
iWXY>>mai
VgZa>>makeup
ZaXe>>mam
dcYX>>man
fZaW>>mang
XeaZ>>maria
fbYX>>mat
jXXW>>may
bcVc>>me
XfZZ>>meat
WiZY>>medicine
kUaW>>meo
daXZ>>met
cgYU>>mi
YdZa>>mia
WgYa>>milk
cbYZ>>mine
afYY>>minh
fYXZ>>mo
YWUm>>moi
WhZY>>mom
XfZZ>>monday
caaZ>>money
eYaX>>monitor
ahWX>>month
beZX>>morning
beYX>>mot
WjaV>>mu
YgZX>>mua
ZeYZ>>mum
cbZY>>muoi
cbaX>>muon
XhYY>>museum
Vfba>>my
afZW>>n
deWX>>nam
gXYZ>>nao
cdWZ>>nay
eZYZ>>ne
dbaW>>nem
UiYa>>nen
dZaZ>>net
WfZa>>never
bdXY>>new
iTaZ>>next
jVaW>>ngan
fWfV>>ngay
YeZZ>>nghe
agXX>>nghi
ccaW>>nghin
cYaa>>ngon
WgYa>>ngot
fXaX>>ngu
aXhV>>nguoi
gaYW>>nha
gVaZ>>nhac
WfZa>>nham
ecYW>>nhan
YgYY>>nhat
dbZY>>nhe
ZdYa>>nho
YdaZ>>nhot
XXjW>>night
iYXX>>no
UiYZ>>noi
WiaW>>noodles
eeWW>>nop
faXX>>not
gYZX>>now
jXYW>>nu
nTYX>>nua
XkXW>>nuoc
bXgW>>o
caZZ>>october
dYYb>>of
iYXX>>off
VhYa>>oi
WjYX>>oil
eaZX>>old
eZaX>>om
fdXU>>on
XfcX>>one
WiaW>>ong
cbaY>>only
ZbXd>>out
eWaa>>outside
TiZa>>owed
XYhZ>>pack
XeZa>>pads
XfWb>>paid
VhZZ>>paint
WfZa>>pair
XhaX>>paper
VhaY>>parking
YgZY>>pass
gYZX>>pay
fXaY>>payment
UjYZ>>petrol
fZYY>>phan
fXZZ>>phat
WgZZ>>phe
agYX>>phi
ZfYY>>pho
daYZ>>phone
fZaW>>phong
XfZa>>photos
XhZX>>phu
gXZY>>pin
aeZX>>pizza
fYaX>>place
dZYa>>please
cYaa>>pls
XhZX>>present
XgYa>>priya
YecW>>qua
WjXY>>quan
WgYa>>quarters
VjYZ>>quat
VgaZ>>que
YgZX>>quy
hWYZ>>r
hXYX>>ra
WgXa>>rang
VkXY>>rau
XhZY>>rent
Weaa>>repairs
YgZX>>rice
Xdaa>>robbery
gVVe>>roi
VjYY>>rua
eaaW>>run
iWaX>>ruoi
XiZV>>sach
VgaZ>>sam
YeYa>>san
WfZa>>sandwich
jYYV>>sang
acZZ>>saturday
jVZW>>sau
dYaZ>>says
WiZX>>school
bcZY>>second
VgaZ>>selling
WdYd>>sent
gUaa>>september
dWdY>>set
WgZZ>>shampoo
ZaeW>>share
afXY>>she
hXZY>>shift
fWaZ>>shifts
VlWY>>ship
ViYZ>>shoes
XfZZ>>shop
dcYX>>side
YgZY>>sieu
agZV>>sinh
bdZX>>size
XgZY>>snacks
iaXV>>so
VgZZ>>soap
VhYZ>>socks
caYb>>sold
XfZZ>>some
cdaW>>son
eYYa>>st
cbZX>>stamps
hVaZ>>still
UoZT>>sua
gVaZ>>sunday
WgZa>>sunscreen
gYYY>>supply
WgZZ>>sushi
XhZX>>swimming
gZXZ>>t
WgaY>>ta
ViYZ>>tai
WhZZ>>takeaway
deYV>>tam
cbZY>>tang
aiWW>>tap
WhZZ>>tape
aeaW>>tat
XfaX>>tau
faYY>>tax
VjYY>>taxi
acZZ>>tay
aiVX>>te
XiYX>>tea
Wfaa>>teaching
cZaZ>>ten
WfZa>>term
YfYZ>>tet
cbbW>>thang
Weaa>>thanks
gYZX>>that
UjYa>>thay
ZgXY>>the
XfZZ>>their
YZZe>>them
ceYX>>then
eVZc>>they
jXYW>>thi
Xdaa>>thiet
edYV>>thieu
dVWg>>this
XhZX>>thit
edWX>>tho
XiYY>>thoi
YgYY>>three
Wfaa>>thru
efWV>>thu
dbaX>>thua
VhaY>>thuc
eaaW>>thue
YgZX>>thuoc
dcZW>>thuong
cbYZ>>tickets
beZV>>tien
VgaZ>>tieu
Vgaa>>time
VkXZ>>tip
UjZY>>tips
fVfW>>to
gYZX>>toan
ZeYZ>>toc
bZVg>>today
lXWW>>toi
WhZY>>toilet
agYW>>tom
eZaX>>tomorrow
kVYX>>tong
acaY>>took
VhYZ>>tools
XiYX>>top
ceYX>>total
VgZa>>toys
mTZW>>tr
ffWT>>tra
XhZX>>trai
XgYZ>>train
faaV>>tram
eZXZ>>trang
aZXd>>tray
kWaU>>trieu
dZaY>>troi
bcZX>>trong
eaZX>>tru
beZW>>trua
bgYV>>trung
aeZY>>truoc
ahYW>>tu
cZUg>>tuan
caaY>>tuc
agYW>>tui
hWZY>>tuoi
Wfaa>>tutoring
fYaX>>tv
ZiXX>>two
Xeaa>>tyres
WfZa>>ugh
VhYa>>ung
hUaZ>>until
fZZW>>uong
iXWY>>up
hWXZ>>us
gXWa>>used
YeaZ>>va
UdYf>>vai
bcYZ>>van
iZZU>>vang
gYYY>>vao
daZY>>vat
WhZY>>vay
cgWV>>ve
VhZY>>vegetables
YfYZ>>vet
fYZZ>>vi
ecYW>>viet
hYYX>>vit
XeaZ>>vitamin
WgYa>>vitamins
ZgXY>>vo
ZXWi>>voi
ccZX>>vong
fYaX>>vuong
XjXW>>was
ViZY>>wash
ceYX>>water
YdaZ>>wave
hZXX>>way
dbZY>>we
edXW>>week
fYZY>>went
WgaY>>were
daZZ>>what
WhYZ>>wine
aXZe>>with
VfaZ>>wk
WgaZ>>work
adYZ>>worth
VPco>>x
UlXY>>xang
WgXc>>xe
ebZW>>xem
cdYW>>xi
eYZY>>xin
YgYY>>xoi
gVaZ>>xong
daYa>>year
dbaW>>yen
WfZZ>>yoga
ZZXf>>£
YeaY>>€
Xeaa>>😭
eYZa>?
WkVZ>@alcohol and going out
hcWV>@asking
YiVZ>@baby things
ZjXV>@bills phone and internet
gXVc>@buying
UeeZ>@car fuel and parts
YdYb>@clothes and shoes
deXX>@correcting
ahUY>@cosmetics and hair
bcVc>@deleting
WjaU>@drinks
ZfWa>@electronics
eXUf>@family
deVY>@feelings and greetings
ZWbe>@friends and flatmates
edUZ>@games music and films
adYZ>@gifts and occasions
ccWa>@giving money
ZdWc>@groceries
kOYe>@health and units
dgWW>@hobbies and garden
YeZZ>@household things
agYV>@insurance taxes and fees
deYW>@loans and debts
ZlVV>@meals and snacks
chWV>@medicine and doctors
eXUe>@people and firms that pay
bgXW>@people one pays
bcVc>@pets
efXV>@places
dcWZ>@receiving money
cgWX>@refunds and paybacks
eaXY>@religion and donations
abfV>@rent and housing
ZiYV>@repairs and services
baWc>@savings and investments
afVa>@school and books
bXZd>@selling and takings
fbYV>@shops and brands
daWb>@sports
YgYY>@subscriptions
fXXb>@times and dates
ahVY>@tools and materials
bcXa>@transport
afVa>@travel
ajXU>@wages and income
daVc>@weather and sport results
hcWV>@wishing and planning
ZeUd>@work done for others
WTkb>a
gXaX>adul*
gXaY>adults
YjYW>afte*
WiYZ>after
ccXZ>agai*
dcXY>again
afWY>all
VjZX>also
UiYa>alto*
UiYa>altogether
oUYU>am
ZcdW>an
YmTX>and
jVZX>anh
ZVYi>ao
YUgc>apie*
YUfd>apiece
Vfaa>arrived
ZcaZ>as
UZXk>at
kVYX>b
XeXc>ba
UkXY>back
dbYY>bag
dQgb>bags
ZUah>bai
dUXf>bale*
dUXg>bales
abWd>ball*
ZbXc>balls
cUWh>ban
cdZW>bana*
cdaW>bananas
bfWY>bang
ceYW>banh
XcYc>bao
bUaf>bat
ccXZ>batt*
faYY>bay
VgYa>bc
aTZi>be
WjYX>beca*
WjYX>because
hXZX>bedr*
gXaY>bedroom
UfXe>beer
dbaW>beer*
dbaW>beers
afXY>befo*
ZfYY>before
gYYY>ben
daYZ>betw*
eZYZ>between
ccYX>bi
daZZ>bia
iWaW>bich
YeYa>bieu
aeZX>bill*
gXaW>binh
iZaT>bo
adZY>bob
Vfaa>boi
eaYY>bong
adZY>bonu*
adZY>bonus
eYaY>book
YgZX>book*
ZeaX>books
eaYY>bot
iWaW>bott*
hXaW>bottles
ZeZY>bowl
ZVcd>boxe*
ZWdd>boxes
VjZX>brea*
VgZZ>bread
VhZZ>breakfast
XeZZ>brus*
XfZZ>brushes
hWZY>btc
UiZZ>btw
iTYc>bua
afYX>buck*
fWaZ>bugs
UiYa>bun
cPZj>buoi
bfZW>burg*
ccaW>burgers
gZXZ>bus
kUYZ>but
XeZa>butt*
XeZa>butter
gaXY>by
cjXT>ca
WjWZ>cab
WeZa>cafe
iOXh>cai
WgaY>cake
dbYY>call*
VhZZ>cam
UjaY>came
WhYZ>camp*
fdaS>can
Wcca>cand*
YZda>candles
WjYW>canh
fXZY>cao
ceZV>cap
ZeYY>car
WiYY>card
ViZY>carr*
XgZY>carrots
SmWZ>cash
VkYY>cat
hUaZ>cats
caZY>cau
lWaU>cay
acaX>cha
gbZU>chai
Thaa>chan
jVbW>chau
VhYa>che
XfZZ>chee*
XeZZ>cheese
eYZZ>chi
iYYW>chia
ZeZY>chic*
ecYV>chie*
gXaX>chiec
ecYW>chieu
ZbYc>chil*
WfZa>childcare
bXad>children
hXaW>chin
WgaY>chip*
bgXW>cho
jZWW>chu
bdXZ>chua
ecaU>chuy*
ecaU>chuyen
WgZZ>ciga*
WgZZ>cigarettes
XgYZ>cine*
XgYZ>cinema
UaYi>ck
hWaW>clas*
gXaX>classes
adaX>clea*
kWbU>clip
nTYW>cm
hbWW>co
jVaV>coc
caXa>coff*
bcZY>coffee
dXYb>coffees
acZZ>coll*
Wfaa>com
Vgaa>comp*
fZXY>con
WfZZ>cond*
caXa>cong
cbYY>cont*
bXZd>copi*
bXZd>copies
WgYa>cos
XeZZ>cott*
XfZZ>cotton
bcZZ>coun*
WgZa>council
iVbW>cp
WgYa>crea*
dbaW>cred*
XfZZ>cris*
XfZZ>crisps
iVZY>ct
jYYV>cu
YeZZ>cua
hXaW>cuc
mTbU>cuoc
lVaU>cuon
bVYf>cupc*
gYZX>cuts
Wfaa>cuz
jVaV>d
ceXW>da
bhVX>dai
cbYZ>dan
gYZY>dang
eZZZ>dao
gYaW>dat
bgZU>dau
ibXU>day
Xdaa>dayl*
Xeaa>daylight
fNee>days
kVYX>dc
VjYZ>de
lTYY>degr*
lTYY>degrees
cZXc>dem
YeaZ>den
ZgWZ>depo*
ZfXZ>deposit
ddXX>di
lTYY>diem
XgZX>dien
WgZZ>dies*
WgZZ>diesel
cdYY>dinn*
cdYX>dinner
gXYZ>divi*
gXYZ>divided
gdWV>do
eWZb>dogs
haZV>doi
iaZT>don
bdZX>done
fZZX>dong
Uhaa>dont
TkZY>down
ZWdc>doze*
ZVec>dozen
afYX>dres*
ceXW>du
cYVf>dua
gZYY>due
eaWZ>dung
lUaV>duoc
ZfZX>duon*
ZeZX>duong
WQoa>each
adZY>earl*
adZY>early
XgZZ>earn*
WgZZ>earned
kVXX>eggs
VhZZ>elec*
XeaZ>electricity
gVYb>em
hUaZ>emai*
gVaZ>emails
bdYZ>entr*
bdYZ>entry
Vfaa>etsy
WhYZ>even
ZYZe>even*
ZXZf>evenings
UhZa>ever*
UhZa>every
eZaX>exam
Weaa>expe*
Weaa>expense
ZhYW>extr*
ZhYW>extra
jTZY>f
lTXZ>feb
ZgaW>fee
eXaa>feve*
eXaa>fever
eYaY>fift*
eYaY>fifty
iWYY>film
caaZ>fina*
caZZ>finally
eYaY>firs*
dZaY>first
YgYY>fitt*
ZeZY>fitted
XfZa>fitting
YeZY>flig*
XhYY>flow*
XhYY>flowers
ViYY>foam
XfYa>food
XfaY>foot
ZiXW>for
daaX>frie*
ZiVY>from
kWXW>ft
VhZZ>fuel
oQZX>g
XeZa>ga
eXaZ>gac
iWZX>gal
dYaY>game
hXaX>game*
hWaX>games
WhXa>gao
UjYZ>gas
bcZY>gave
hZXW>gb
jVaW>ghe
kWXX>gia
iWYY>giam
ccYX>giat
TjZZ>giay
pQZW>gio
XVdf>girl*
XWdf>girls
WfZZ>giu
acZZ>giup
adaX>glas*
adaX>glasses
XgYZ>glov*
XgZZ>gloves
iVZY>go
hVZZ>goc
iYZV>goi
WgYa>gom
UkYY>gone
edaU>gop
ebXY>got
WiZY>groc*
WhZY>groceries
bdZW>groo*
bXZd>gues*
bXZd>guests
cdYY>gui
hXaW>guys
rQXW>h
WiYY>haha
gbXW>hai
UfYd>hair*
XfZa>haircut
ZeaX>hand
hVZY>hang
TjZZ>hanh
gXYZ>has
hXaX>hats
caZY>hay
afYX>he
WZdc>head*
YVdd>heads
gZZX>hen
nSYW>het
WfZa>hic
fWaZ>hip
aeZX>hit
jUaX>ho
cdYY>hoa
ZeaY>hoc
ZiXX>hom
VgZa>home
gQae>hop
VhZZ>host*
aZXf>hot
XgZZ>hote*
XfZZ>hotel
iWaW>hour
fQeb>hour*
fQeb>hours
WWhb>hous*
WWhb>houses
cVZe>hr
gSYe>hrs
ZWYh>hu
ccWa>huhu
XhXY>i
ceZV>ice
iXWZ>if
eZYZ>im
ddTb>in
oTYV>inch
Xeaa>inco*
Xdaa>income
VhaY>inst*
WhaY>instead
WgZZ>insu*
WfZZ>insurance
VjYY>inte*
Wfaa>interest
WhZY>internet
TkZY>into
WfZa>invo*
WfZa>invoice
kUaX>is
WYfa>jars
hXZY>june
jWaV>k
ZeZY>kem
hWaX>ket
eaYY>keu
iMdd>kg
feYU>khac*
eeYU>khach
YdZZ>kham
gWaX>khoa
eYaY>khoa*
ddYX>khoi
cZZa>khon*
fYYZ>khu
jUYZ>khuy*
jUYZ>khuyen
eYaZ>ki
fXaY>kid
hWWb>kids
kWYX>kilo
jUZY>kilo*
jUZY>kilos
nRZX>km
fXaY>kwh
iRYd>ky
WfaZ>kč
oSYW>l
kVZX>la
aeYY>lai
daZX>lam
eWXe>lan
hXaW>lang
gZYW>lanh
cdYX>last
iXZX>lay
dRec>lb
iXZW>lbs
ecYW>le
faWY>left
eYaY>lemo*
eYaY>lemons
iWYX>leng*
hXYX>lengths
cVZe>less*
aWZf>lessons
afYY>li
hYYX>ligh*
VeXd>lime*
VeXe>limes
oQaV>lit
gUXe>litr*
fUXe>litres
XgZZ>litt*
WgYZ>litter
gaaV>lo
VbZg>load*
eVeX>loav*
eVeX>loaves
dbaW>loc
ZeYY>lol
mVaU>lon
ecaU>lop
haXW>luc
YgZX>lunc*
YgZX>lunch
WjXY>luon
WfZZ>luon*
WfZZ>luong
kVaV>luot
lWaT>ly
jZVX>ma
XgZY>make*
WhZY>makeup
kUbV>mam
hXYX>man
eXaZ>mara*
eXaZ>marathon
hWZY>marc*
gXZY>march
faYX>mat
XfaY>mats
XgYZ>matt*
hXaX>mau
faaV>may
ZfWb>me
kVZW>met
XbZe>metr*
iWYZ>mg
YfaX>mi
faZW>mien*
eaZX>mieng
iYYX>mile*
kVYX>miles
oUXW>min
dWWf>minh
iYXX>minu*
eaYZ>minus
iXXX>minutes
mTYX>ml
oSYW>mm
iZaT>moi
hXaW>mon
hZZV>mont*
ZdaY>month
kVaV>months
iXYW>more
aXiV>mot
fYaW>movi*
fYaX>movie
XgXa>mu
ZgXX>mua
WiZX>muc
hXaV>mui
daaX>mum
eZYY>mung
afZW>muon
XhYY>my
bhWX>n
kZXU>nam
bdZX>napp*
bdZX>nappies
Vfaa>nasi
mTZW>nay
nUZU>nd
ceYV>ne
VhaY>net
YeWc>new
YVYj>ng
jSYc>ngay
hUaZ>nghe
gZaW>ngoa*
gYaV>ngoai
WiWa>ngoi
cVXg>nguo*
cVXg>nguoi
YhXY>nha
iWYY>nhac
ZVZh>nhan
aeYY>nhe
ZhXX>nho
cZaZ>ni
ZYWg>nigh*
bVXh>nights
gUaZ>nil
ebXY>no
bgXV>noi
hWaX>nop
gbYW>now
fdVX>nua
TlXa>nuoc
eYWc>o
bWbc>of
ZhXX>off
YfZY>ok
eaZX>old
cjVU>on
hXaW>ong
YfZY>only
Vfaa>ouch
hcXU>out
hYXZ>over
iXYX>oz
iSYc>pack
fUYd>pack*
dVYe>packs
gUYc>page*
gTYd>pages
ecYW>paid
YeaY>pain*
hXZX>pair
cWZd>pair*
cWZe>pairs
bdZX>pape*
gWaX>parc*
gWaX>parcels
VhYZ>park*
VhYa>parking
ZfYY>part
WcZd>pass*
hWaX>pcs
adaX>pens
fRdb>peop*
fQeb>people
ZZWf>per
hWZZ>perc*
gWZZ>percent
mUZV>phan
XgZX>phi
aeXZ>pho
aZWf>phon*
aYWg>phong
WfZa>phu
nQZY>phut
jWZW>piec*
gXaX>piece
hXaX>pieces
ccZX>pill*
gWaY>pillows
aebV>pint*
bebV>pints
eaYY>pizz*
hWZY>pk
gXaX>plan*
UiZY>plea*
UjZY>please
YfZX>pls
akVV>plus
nTYV>pm
XfZZ>popc*
WfZZ>popcorn
agXX>post*
bYZd>ppl
dcYW>pric*
ecZW>price
bbXb>prin*
cYYc>prints
XfYa>q
hUWd>qua
beaV>quan
WfZa>quat
UiYZ>quay
hYaV>quye*
iXaV>quyen
kTZX>r
adYZ>ra
XeZa>rac
WgZZ>raff*
WgZZ>raffle
bbaY>ram
WiXZ>rau
iVaW>rd
WgYZ>re
YgXY>rece*
UjYZ>received
beYX>red
adaX>redu*
adaY>reduced
VgcX>rent
ZfZX>retu*
WfZa>return
ccZX>returned
WgZZ>rice
hWZY>rl
edWW>roi
cbZY>roll*
eYYa>room
jXXY>room*
iXXY>rooms
WgaY>rua
mTXX>s
VgaZ>sac
WgZZ>sach
kSZZ>sale
bgYW>sand*
VjYX>sandwich
hVbX>sandwiches
eaYY>sang
lUYX>sao
ZdZY>sat
ccYY>sau
VeYc>scar*
bfZV>scho*
bbWd>scre*
iWZW>seat*
iWaW>seats
gaYW>seco*
bdZX>second
hXYY>seconds
bdYZ>sell*
UhZZ>selling
ccYY>sent
XfaY>serv*
WgZZ>service
gXaX>sess*
gXaX>sessions
bWZe>set
YXZf>sets
bWZe>shar*
bWZe>shares
VgZa>she
dVZe>shee*
dXaa>shif*
eYaZ>shifts
WgZa>ship
eXYb>shir*
gVZb>shirts
YfYY>shoe*
YfYY>shoes
gYZX>shor*
jTXa>show
XgZY>show*
caYa>sinc*
caYa>since
VhYa>sinh
ZeZY>size
YgZY>slee*
adZZ>snac*
haYV>so
XfZZ>soap
ZeZX>sock*
ZfZX>socks
VXee>sold
dZaY>some*
gWaY>something
WhaX>spen*
WhaX>spent
hVZZ>spli*
hUZZ>split
adZY>spon*
adYY>sponges
XeZa>spot*
XeZa>spotify
WfZa>spri*
lUZW>st
ccYX>stam*
cdZX>stamps
ViYY>stic*
hWYZ>stil*
hWYZ>still
YhZX>stra*
gXZY>stre*
beZX>stri*
cdZX>stro*
gXaX>stroke
ZXZf>stud*
YXZg>students
ViZY>sua
jVaV>suat
eZZX>suga*
fXbY>sugars
fbXX>t
jXaU>ta
iWZX>tabl*
gYZY>tables
VgZa>tai
ZfYY>take*
hZYW>tam
mTaV>tan
gbXW>tang
bgYU>tap
XeZa>tax
XfZa>taxi
WiYX>tbh
WgZZ>tea
lUZW>tet
rRXV>th
dcYX>than*
faYX>thang
SkYZ>thanks
eZYY>that
daZY>thay
aiWV>the
WiZX>them
XjXX>then
XgZY>ther*
XfZY>there
ViYZ>they
hZXY>thi
hXZX>thie*
gYaX>thien
eXZZ>thieu
XiYX>this
XgZY>thit
gZZX>tho
ecWY>thoi
Vgaa>thro*
gYYY>thu
XfYa>thuc
bdZY>thue
fUab>thun*
fUab>thung
YgZX>thuo*
YfZY>thuoc
ZeZY>thuong
ZcVd>tick*
bYXe>tickets
dbZX>tiec
UkYY>tien
iQZc>tien*
iQZd>tieng
XeaZ>tieu
afYW>till
dZZZ>time
eUXg>time*
eUXg>times
eYYZ>tin
eYaZ>tinh
iXYX>tins
SnYX>tip
VhZZ>tips
ccUc>to
fYaY>toan
ZcWd>toda*
ZdWc>today
YfZY>toge*
YfZY>together
agZV>toi
gYYZ>tong
UefY>toni*
XgYZ>tool*
YfYZ>tools
TlWa>tota*
UkWa>total
UjZY>towa*
WfZa>toward
UiaY>towards
aeaW>towe*
eaaX>towels
XfZZ>toys
cdYX>tra
gbZV>trai
ebYW>trai*
ebYW>train
WceY>tram
hWaX>tran
kVZX>tran*
lTaX>trang
jUZY>tre
WfZa>troi
eZaW>tron
YgZX>tron*
YgZX>trong
XYaf>trou*
YYZf>trousers
jWWa>tru
WhYZ>trua
eaZX>trun*
eZZX>trung
daYZ>truo*
daYZ>truoc
TlXZ>tu
kXZU>tuan
pOZY>tuoi
jWZV>tuyp
UnXX>two
daZZ>ty
fXaX>tyre*
gXaY>tyres
aeZX>uber
UjYZ>ugh
gXaX>ung
hWZY>unit*
hWZY>units
eZZX>uong
beZW>up
ZdaY>usdt
gWaY>v
PrXX>va
adZX>van
ViYZ>vao
cbZY>vay
fdYU>ve
cgXV>vi
mTZW>vien
VgZa>vita*
VgZa>vitamin
XiaV>vo
chVV>voi
hYZX>vong
ZdZZ>vouc*
adZZ>voucher
XhYY>vs
bcaX>vu
fXaY>vua
hZXY>w
bdZX>was
WiZY>wate*
WiZY>water
hWaX>ways
ZcaZ>week
cWeY>week*
fSeZ>weeks
gXZY>well*
XfZZ>went
Vgaa>what
Weaa>whil*
Weaa>while
dZYZ>wifi
adaY>will
ViYZ>wine
YgYY>wipe*
XfZZ>wipes
beXY>with
hXaW>wks
eVXe>word*
eVXe>words
UiYZ>wort*
UjYZ>worth
YJkj>x
VjXZ>xang
ecYW>xe
XgZY>xoi
VkXZ>xong
ZgXY>xx
dZaY>year
kUZX>year*
kTZX>years
ZgYY>yest*
ZgYY>yesterday
gWaY>yr
hXYY>£
YhXY>😭
bbXbbeside cents
eZXabeside cents & among things
VfTgbeside cents & before things
abYbbeside cents & behind things
hWYZbeside cents & beside currency
aebWbeside cents & cents
agaVbeside cents & currency
aaVfbeside cents & end
cbVbbeside cents & first
bbXcbeside cents & last
daVdbeside cents & of 2
ZcbYbeside cents & of 3
ddWXbeside cents & of 4
baUebeside cents & round
dXaZbeside cents & scaled
dYWdbeside cents & start
cXabbeside currency & among things
ZfaWbeside currency & before things
ZZcabeside currency & behind things
bfVZbeside currency & cents
UpVWbeside currency & currency
Xcbabeside currency & end
YbdZbeside currency & few
aXdZbeside currency & first
bdZXbeside currency & last
ZacZbeside currency & of 2
cWacbeside currency & of 3
eZZYbeside currency & of 4
ZWdcbeside currency & round
Wcbcbeside currency & scaled
XgWbbeside currency & start
caYbbeside sure
baYbbeside sure & among things
afaVbeside sure & before things
dZXbbeside sure & behind things
bdYYbeside sure & beside cents
bYbabeside sure & beside currency
ZeXabeside sure & cents
VgbXbeside sure & currency
eVacbeside sure & few
dZXcbeside sure & first
aaZcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbWYbeside sure & of 4
bcYabeside sure & round
bdYYbeside sure & scaled
bcXabeside sure & start
acbXcents
YecWcents & among things
VfgTcents & before things
ZecVcents & behind things
XfZZcents & currency
cbXacents & of 1
YedVcents & of 2
aebVcents & of 3
XfaYcents & of 4
eYWccents & round
Ycaacurrency
WfcYcurrency & among things
ZeYacurrency & before things
Xabdcurrency & behind things
Vebbcurrency & of 2
aZcacurrency & of 3
ZdYacurrency & of 4
ZcaZend
Ydaaend & among things
bcZYend & cents
UfYdend & currency
YdZZend & of 1
ZcZaend & of 3
adbWend & of 4
ZcaZend & round
acaZend & scaled
bXabfew & among things
aZacfew & before things
aceUfew & cents
YeXbfew & currency
dcXXfew & of 1
bYbbfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYZcfew & round
fVbZfew & scaled
bbYafirst
Xcacfirst & before things
cbYZfirst & behind things
acZZfirst & cents
acZZfirst & currency
YeZZfirst & end
cZZafirst & few
bcYYfirst & last
bcYYfirst & of 1
dcVafirst & of 3
gZWZfirst & of 4
acYafirst & round
abaYform 
YgYYform .00
caWcform 0
hWZYform 0,0
XcfWform 0,00
bbVeform 0,000
fVaaform 0,000,000
QmZaform 0,000.00
tQVXform 0.0
WffVform 0.00
daXaform 0.000
Ugaaform 0.000,00
TjYaform 0.000.000
bcZYform 00
TedZform 00,00
lUXYform 00,000
oQXYform 00.0
ZeZYform 00.00
XhXaform 00.000
VfZaform 00.000.000
ccYYform 000
XeZaform 000,00
iSbYform 000,000
UfcZform 000.00
SkYaform 000.000
iaVXform 0000
daYZform 0000.00
kXWXform 00000
eXZaform 0000000
SkZZform 00000000
VgaZform 00000000000
edYVformer 0 away
bcZYformer 1 away
abbYformer 2 away
aabYformer 3 away
adWaformer larger
cbbVformer smaller
kTTeglued <
eabVglued >
acaYlargest
ZbdWlargest & among things
ZZdZlargest & before things
acbYlargest & behind things
aYVhlargest & beside cents
bbgRlargest & beside currency
bcXalargest & cents
YcbZlargest & currency
acaYlargest & end
abdWlargest & few
acZYlargest & first
bcaYlargest & last
ccYYlargest & of 1
abcXlargest & of 2
YbdXlargest & of 3
bbbYlargest & of 4
bcYYlargest & smallest
cacXlast & before things
acbXlast & cents
ZcaZlast & end
bcYYlast & of 1
abaYlast & round
acaYlast & scaled
bbZYlast & start
eaaWlater 0 away
dbYYlater 1 away
acYalater 2 away
bbYalater 3 away
daVblater larger
ZccXlater smaller
bcYYof 1
Yabbof 2 & before things
ccYYof 3
dZZZof 3 & among things
ceXXof 3 & before things
beXXof 3 & behind things
ddXXof 4
ebYXof 4 & among things
eTccof 4 & before things
cgWWof 4 & behind things
YebXround & before things
aYcZround & currency
bcYZround & of 1
bcaXround & of 3
ceXWround & of 4
ZcaZround & scaled
TWgfsays apiece
KMmssays each
ZfZYsays every
iaUXsays gia
TNilsays moi
Safdsays per
ibWVsays tong
hfWSsays total
WLilsays x
abaYscaled
bbbYscaled & among things
bcZYscaled & before things
acbYscaled & behind things
faXYscaled & currency
acZZscaled & of 1
acbXscaled & of 2
ZdaXscaled & of 4
cXZcsize 1 & among things
ZcYasize 1 & beside cents
XccZsize 1 & beside currency
eVacsize 1 & beside sure
ZeeUsize 1 & cents
ZeWbsize 1 & currency
YbZbsize 1 & end
caYasize 1 & few
caYasize 1 & first
acaXsize 1 & largest
ddXXsize 1 & of 1
bYabsize 1 & of 2
cbYZsize 1 & of 3
caYZsize 1 & of 4
ZbYbsize 1 & round
fVbZsize 1 & scaled
cZZbsize 1 & smallest
ccZYsize 2
ZcdWsize 2 & before things
cdZWsize 2 & behind things
daWasize 2 & beside cents
fabVsize 2 & beside currency
caYasize 2 & beside sure
bdZYsize 2 & cents
WdcZsize 2 & currency
YeaYsize 2 & end
aXcbsize 2 & few
ccXZsize 2 & first
accWsize 2 & largest
bcaXsize 2 & last
cdXYsize 2 & of 1
babYsize 2 & of 2
ceWYsize 2 & of 3
ggXRsize 2 & of 4
baaYsize 2 & round
ccYYsize 2 & scaled
ddVasize 2 & smallest
bbaYsize 2 & start
ccZYsize 3
dcaVsize 3 & among things
cbXasize 3 & before things
bcXZsize 3 & behind things
gYUcsize 3 & beside cents
eSbdsize 3 & beside currency
aaYbsize 3 & beside sure
UgbZsize 3 & cents
Yabbsize 3 & currency
acbYsize 3 & end
cbXasize 3 & first
bcZYsize 3 & largest
bdaXsize 3 & last
bcZYsize 3 & of 1
cbYZsize 3 & of 2
ccaWsize 3 & of 3
edYVsize 3 & of 4
acaZsize 3 & round
ZdYZsize 3 & scaled
ccYYsize 3 & smallest
hWWbsize 3 & start
cbZZsize 4
caaYsize 4 & among things
bZYcsize 4 & before things
dcZWsize 4 & behind things
eVWesize 4 & beside cents
iZWXsize 4 & beside currency
dZaYsize 4 & beside sure
bbVdsize 4 & cents
bcZYsize 4 & currency
dbXZsize 4 & end
bcXasize 4 & first
cZZZsize 4 & largest
dbZYsize 4 & last
bcZZsize 4 & of 1
caYasize 4 & of 2
eadUsize 4 & of 3
dbWZsize 4 & of 4
ZcaZsize 4 & round
VdeXsize 4 & scaled
ZeZYsize 4 & smallest
bZXdsize 4 & start
ZcaZsize 5
ZccXsize 5 & among things
YfYYsize 5 & before things
acbYsize 5 & behind things
faXYsize 5 & beside cents
WfZasize 5 & beside currency
aeYYsize 5 & beside sure
faVasize 5 & cents
eZXasize 5 & currency
bbYZsize 5 & end
ZcaZsize 5 & first
ZcZasize 5 & of 1
YccYsize 5 & of 2
cbaXsize 5 & of 3
ZfWasize 5 & of 4
ZcaZsize 5 & round
YcbZsize 5 & scaled
ZdZZsize 5 & smallest
aeXasize 5 & start
ZcaZsize 6
YddWsize 6 & among things
bfVasize 6 & before things
XgYYsize 6 & beside cents
ccUcsize 6 & beside sure
dYaZsize 6 & cents
eWbZsize 6 & currency
ZcaZsize 6 & end
Ycabsize 6 & first
acZZsize 6 & last
ZdYZsize 6 & of 1
acaZsize 6 & of 2
Ycaasize 6 & of 3
XcdXsize 6 & of 4
ZcaZsize 6 & round
YcaZsize 6 & scaled
YeZZsize 6 & smallest
YeYasize 6 & start
acZZsize 7
adZYsize 7 & among things
XhWZsize 7 & before things
bcYZsize 7 & behind things
eaZXsize 7 & beside cents
cbYYsize 7 & beside sure
bbYasize 7 & cents
fXYasize 7 & currency
ZdZasize 7 & end
bcYZsize 7 & first
acZZsize 7 & largest
ZdZZsize 7 & last
ZcZasize 7 & of 1
adYZsize 7 & of 2
ccYYsize 7 & of 3
afXZsize 7 & of 4
acZZsize 7 & round
acZZsize 7 & scaled
ZcZZsize 7 & smallest
WgYasize 7 & start
ccXZsize 8
ecVZsize 8 & among things
ZeXZsize 8 & behind things
bcZYsize 8 & beside cents
cbYZsize 8 & beside sure
WfZasize 8 & cents
Vgaasize 8 & currency
ZdYasize 8 & end
cbZZsize 8 & first
cbXZsize 8 & largest
bcYZsize 8 & last
cZaZsize 8 & of 1
bdWZsize 8 & of 2
dcXYsize 8 & of 3
ccXZsize 8 & round
cbXZsize 8 & scaled
Siaasize 8 & start
bbXasmallest
cZXcsmallest & among things
ZcYcsmallest & before things
caYasmallest & behind things
caaYsmallest & beside cents
cYZasmallest & beside sure
ZcdWsmallest & cents
bcXasmallest & currency
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bcYasmallest & last
bcYYsmallest & of 1
caXcsmallest & of 2
cdZXsmallest & of 3
dbXZsmallest & of 4
adYasmallest & round
bbZYsmallest & scaled
baYbsmallest & start
gUZbstart & among things
Xcabstart & before things
XkWXstart & cents
dcZVstart & currency
bbZYstart & of 1
faXYstart & of 3
lUaVstart & of 4
ccWZstart & round
iWZXunit a
VgZaunit aed
Thaaunit and
ddVZunit aud
jYZUunit ba
Vagaunit baht
gWaXunit bath
hYYXunit bay
ZfYYunit bon
RmYZunit bucks
aYfYunit c
VkVaunit cad
Ydaaunit canada
eXZaunit canh
Xdaaunit cedis
PoYYunit cents
Weaaunit chai
Xdaaunit chf
YhXZunit chin
daYZunit chuc
dZYaunit cu
XcbZunit d
dbXZunit do
eaXYunit dollar
XgYZunit dollars
hVcWunit dong
UffWunit eight
dbYZunit eleven
bfVZunit euro
aeXZunit euros
Wfaaunit fifteen
XfYaunit fifty
XfWcunit five
SkZZunit fiver
YfYZunit forty
aZWfunit four
eXZaunit grand
bcYaunit hai
jTgSunit half
caZZunit hundred
YcbZunit k
Ycaaunit kd
Weaaunit ksh
Zcaaunit lakh
acXaunit lam
Ycaaunit lit
tOVYunit m
Ycaaunit man
fVaaunit million
gbXWunit mot
UiYaunit n
ZdZaunit naira
kVYXunit nam
Xeaaunit ng
XhWaunit nghin
Ycaaunit ngin
fbYWunit nine
Xdaaunit nineteen
VhYaunit ninety
iPkTunit nua
pTYUunit one
OrZWunit p
Weaaunit php
hYYYunit pound
gYVbunit pounds
fYUdunit quid
YZYfunit rand
fXYaunit rm
VhZZunit rs
WcdZunit rupees
iZWXunit sau
XeaZunit seventy
abXcunit six
VgZaunit sixty
ecYWunit tam
cZZaunit te
eaZXunit ten
RidZunit tenner
XfZaunit thb
WgYZunit thirty
dXaaunit thousand
XeUfunit three
WgZZunit tr
WfYaunit tram
acZZunit trieu
mTZWunit tu
WgYaunit twd
UjYZunit twelve
YeZaunit twenty
bYUhunit two
iVYZunit ty
WgYaunit uc
RhcZunit usd
Weaaunit vnd
eYYaunit won
VgZaunit xi
ZeXaunit yen`
