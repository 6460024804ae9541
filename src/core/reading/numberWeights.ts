// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `ccaW< ! !
cdXX< # #
WiVa< # %
gXaX< # (
afXX< # +
dUXf< # ,
dZYa< # -
bdXZ< # .
ceXX< # :
cdWZ< # =
eaYX< # a
gXaY< # adults
ViXb< # am
iaXW< # and
bQjb< # at
bcWa< # b
WgYa< # ba
XeZa< # bag
ViXa< # bags
YgXa< # bai
fcUa< # ban
XgYZ< # bananas
VkVa< # bao
XgXa< # bat
bdWa< # be
WeeW< # beer
XgYZ< # beers
acZZ< # bia
WhXa< # bich
caYa< # binh
WjVa< # bo
eZXa< # bong
WhZY< # bonus
ViYZ< # books
XgZZ< # bowl
WaeZ< # boxes
XfYa< # bread
WgZZ< # breakfast
XfZZ< # brushes
XgXa< # bua
XfaY< # buoi
VjaX< # bus
gXaY< # by
ViXa< # ca
XhZX< # cab
bjQb< # cai
XfZZ< # cake
XiWZ< # can
YeYa< # candles
VhZZ< # cap
XeZZ< # card
WfaZ< # carrots
bdVa< # cay
aeXZ< # chai
YeZZ< # cheese
fXXa< # chi
eZYZ< # chia
XeYa< # chiec
XfYa< # chieu
ZgWZ< # cho
XhWa< # chuyen
ViXa< # cm
WgXa< # coc
YdZa< # coffee
bdXZ< # coffees
YgXZ< # con
eZYZ< # cong
bcYZ< # ct
bcXa< # cu
XfXa< # cuoc
adWa< # cuon
YfYZ< # d
WhXa< # days
dbYY< # dc
WhXa< # dem
bbYa< # dien
XfZa< # dinner
ceYW< # do
dbVa< # doi
ZfWa< # don
bdXZ< # dong
cfUa< # dua
VZga< # duoc
WiZX< # eggs
XeZZ< # entry
dYaZ< # euro
gWZZ< # f
VlYW< # feb
XWiZ< # film
WfaZ< # fitting
ldVR< # for
gXaX< # from
XfZa< # fuel
aeWa< # g
ZdYa< # game
dbYZ< # games
beWZ< # gb
aeWa< # gia
XgYa< # glasses
XeaZ< # gloves
afVZ< # goi
cZZZ< # got
Ydaa< # groceries
lXTY< # h
XfaY< # headphones
UjXa< # het
hVYa< # hip
caaY< # hop
bYWf< # hours
afVZ< # hrs
XfXa< # hu
hXZX< # in
ebVa< # inch
WgZa< # internet
YfZY< # is
WhYZ< # jars
fbZV< # k
WkWY< # kg
WgYa< # khach
VgZa< # khoi
bbbX< # kids
dcWZ< # km
ddVZ< # ky
ZgXY< # l
fYXa< # la
eWcY< # lan
WgXa< # lang
dcXY< # lb
WfZa< # lbs
WcfY< # limes
YiVZ< # lit
VceZ< # litres
ZfZX< # litter
WiWa< # lo
WgXa< # loc
dcWZ< # lon
WgXa< # lunch
YeYa< # luot
beVZ< # ly
WlYV< # m
XfYa< # mam
aeXY< # mat
XgXa< # mau
YeYa< # met
WbeZ< # mieng
caZY< # miles
bdWa< # ml
YgXZ< # mm
XfXa< # mon
WgYa< # months
ZeXa< # mui
bcZX< # n
VjYY< # nam
XfZZ< # nappies
iWaW< # ngan
aiVX< # ngay
ffPa< # nguoi
gYXZ< # nhan
Wafa< # nights
XfXa< # nop
gXXa< # o
nSXY< # of
fXaY< # on
nSYY< # over
WgZa< # p
WiXa< # pack
YfYZ< # packs
ZdZY< # pages
VhYa< # paid
XgYZ< # pairs
WgZZ< # parking
WfYa< # pcs
VfVf< # people
ZeYa< # phan
fZWZ< # phong
WgYa< # phut
WgYa< # pillows
YeYa< # pints
XeYa< # pizzas
XgYZ< # pk
YfYa< # plants
bfYW< # plus
XfYa< # popcorn
WhXa< # qua
XfXa< # quyen
jVZX< # r
WfZa< # rau
Ydaa< # rice
gWZZ< # room
WgYa< # s
XfYa< # sandwiches
YgYZ< # sao
XeZa< # shirts
XeZZ< # shoes
UjZZ< # show
XeZa< # soap
XeaZ< # socks
YeZZ< # sponges
XfZZ< # stamps
XgWa< # suat
XfXb< # sugars
XeaZ< # sushi
VgZa< # ta
dcXY< # tam
gXYY< # tan
mWWW< # tang
XeZa< # tea
eaXZ< # th
fbXX< # thang
XfYZ< # thu
dbXZ< # thung
WhXa< # thuong
WddY< # tickets
ZgWZ< # tieng
fXZZ< # till
XeaY< # tip
hdUW< # to
XfYa< # toi
gXaX< # tr
Xeaa< # tra
XfXa< # trai
adXa< # trang
jXaU< # trieu
XeZa< # trung
hbUX< # tuan
WgYa< # tuoi
cbXa< # tuyp
UjXa< # ve
adXZ< # vi
UiXa< # vien
Xdaa< # vitamins
gYXZ< # voi
ZeYZ< # w
adYZ< # was
VgaZ< # water
XfZa< # wine
XfaY< # wipes
WgYa< # wks
bKih< # x
aeXa< # xe
WfaZ< # yoga
YeYa< % =
VkWa< % con
XfYa< % duoc
VhXa< % la
iVYa< % of
fXZZ< ' m
fZZX< ' s
kTXa< ( goc
hVYa< ( was
hWYa< ( were
XeaY< + tip
XfZZ< , #
Vfaa< , a
gWZZ< , about
cbZX< , and
Ydaa< , another
cZZa< , balance
WfYa< , bim
XeYa< , bread
YdaZ< , candles
XgXa< , cf
XfZZ< , cheese
XfZZ< , com
YYae< , di
UhaZ< , dien
Xdaa< , dinner
Vgaa< , dua
YdZa< , duoc
Ugaa< , earned
XeZa< , extra
eYaZ< , first
YdZZ< , gao
VgZa< , gas
ZaYe< , got
Xeaa< , het
fYYY< , hoa
WfZa< , kem
Weaa< , lau
XfaZ< , medicine
eZaX< , mua
iVZZ< , no
XfZZ< , nuoc
eZYZ< , only
YdZa< , petrol
XeZa< , phi
WfZa< , pho
WfZa< , pin
WgZa< , quat
WhYZ< , r
ZfYZ< , rau
XdZa< , ship
fXaY< , size
UlYY< , so
WgaY< , soap
Wfaa< , sua
XeZa< , takeaway
ZcZZ< , taxi
XfZZ< , tea
hXZX< , the
UmYW< , then
XfYa< , thit
ViXb< , thu
XeZa< , thuoc
VhYa< , thuong
UkYY< , tip
ViYZ< , tips
TjZa< , tong
XfZa< , total
WgZZ< , toys
XeZa< , vay
XeZZ< , vitamin
qPXY< , was
daYZ< , water
XeZZ< , wine
UiZZ< , xang
ZdaY< - #
Xdaa< - eleven
bdYY< . #
QlaZ< . +
gXZY< . -
daaY< . a
Xdaa< . accountant
TiZZ< . add
WfZa< . adobe
Ycaa< . allowance
Ugaa< . and
YgaV< . anh
ZeaX< . ao
Ycaa< . app
Ycaa< . auto
iWYY< . ba
WZaf< . babysitter
dYaZ< . bac
mTbU< . ban
ZeaX< . beer
gXZZ< . bench
Wfaa< . benefits
YiYV< . bia
WfaZ< . bim
Xeaa< . bingo
Weaa< . boba
WgZZ< . boi
Weaa< . bonus
Xdaa< . books
dXWd< . bought
UbhY< . bread
XfZa< . breakfast
hUZa< . btc
TiZZ< . bun
iZXW< . bus
gXZY< . bust
WiZX< . ca
XgZY< . candles
Vgaa< . cashback
iVaX< . cat
Ycaa< . cf
hVaZ< . chapter
YdZa< . cheese
XjYW< . chi
gWaY< . cho
XeZa< . chocolate
iWaX< . chu
UhZa< . chuyen
WgZZ< . cinema
bXad< . cleaned
XfaZ< . coat
ViZY< . coffee
dcZX< . com
adaY< . commission
nRZY< . con
gYaW< . cong
Ydaa< . costco
XgYZ< . cot
Xeaa< . curtains
caaZ< . dau
gWaY< . day
gXZZ< . deadline
hWaX< . di
XeaZ< . diapers
bWad< . did
Ugaa< . dien
UiYa< . diesel
XfZa< . dinner
Weaa< . dividend
Xeaa< . dividends
WiWZ< . do
lRaY< . doi
fYaW< . don
Xeaa< . donated
Wfaa< . drinks
SkYZ< . dua
Vgaa< . earned
XfZa< . elec
Ydaa< . electric
XeZZ< . electricity
UhZZ< . expense
XfaZ< . eyebrows
gXaX< . flat
XfZZ< . flights
fXZZ< . flyers
ZdaY< . food
XeZa< . formula
UhaZ< . found
XgZY< . fruit
WfZZ< . fuel
WfZZ< . gao
cdXY< . gas
VgZa< . ghi
fWaY< . giam
daZX< . giay
VhaY< . gloves
VfZa< . gop
XjYW< . got
XgZY< . grab
XgYZ< . groceries
fXaY< . gui
bcaX< . gym
WfZa< . haircut
fWaZ< . has
aYYd< . hay
gWaY< . he
XfZa< . headshots
fXZZ< . hen
VhYa< . het
hWZZ< . hit
gXaX< . hive
XhaW< . hoa
WceY< . hotel
gVaZ< . house
adaX< . ice
eXaZ< . icloud
hVZZ< . im
Weaa< . income
Xeaa< . insurance
Wfaa< . interest
Xeaa< . internet
eXaZ< . invoice
gXaY< . iphone
XfaZ< . jacket
XceY< . karaoke
YeaZ< . kem
iVbW< . lanh
gVaZ< . laptop
WfaZ< . lau
bcZX< . laundromat
WiZX< . laundry
YVah< . lay
fXaY< . level
Weaa< . limit
WgZa< . load
mRZZ< . lop
bcYY< . lost
Weaa< . lottery
ZeZY< . lunch
TiaZ< . luong
Wfaa< . macbook
VgaZ< . made
WgZZ< . makeup
Zcaa< . mat
XeaZ< . medicine
adZY< . milk
iUaZ< . minh
Wfaa< . mortgage
XeZa< . mot
dWZd< . mua
gXbW< . mung
XeZa< . museum
hWaX< . my
Xeaa< . nails
mSXY< . nam
caaY< . nap
Ydaa< . nappies
hVaY< . nay
jUaY< . need
hUaZ< . nem
Xdaa< . netflix
cZaZ< . new
WfaZ< . nha
hVaY< . nhac
TiYa< . nhan
lUbV< . nhap
Xeaa< . nhau
jVZX< . no
jSZZ< . nong
XfaZ< . noodles
jTZY< . only
fXaY< . other
hWZX< . our
caaY< . overtime
YhXY< . paid
VhZZ< . paint
XhYZ< . parking
VfZa< . paycheck
Xdaa< . pension
YeZZ< . petrol
Xdaa< . pharmacy
XgZY< . pho
Wfaa< . phone
lUXY< . phong
VgaZ< . pin
gYaX< . ps
ZgYY< . put
XgZX< . quat
Ycaa< . quolo
caZa< . r
baaY< . ramen
gWZZ< . ran
UiYZ< . rau
hWZY< . read
UhaZ< . received
Weaa< . recieved
Vfaa< . record
Vgaa< . refund
RlWc< . rent
adaY< . rice
kVXY< . room
Xdaa< . royalties
YfaY< . sach
Xdaa< . salad
UjZY< . salary
Xdaa< . sallary
Vfaa< . salry
XeZa< . sandwich
Thaa< . save
TiaZ< . saved
Wfaa< . scholarship
ZXea< . scooter
caZZ< . send
TiaZ< . sent
adaX< . shampoo
dcaV< . ship
VgaY< . shoes
YeaX< . sim
gWaY< . sinh
WfYa< . sip
iWZW< . size
WeaZ< . socks
XVgd< . sold
SnYX< . spent
Xeaa< . spotify
cbZY< . stamps
Ydaa< . stipend
VhZY< . sua
Vfaa< . subscription
WgZY< . sunscreen
XfaY< . sushi
WfZa< . swimming
XfaZ< . takeaway
YfaX< . taxi
Xdaa< . tesco
hVaY< . thang
hWaX< . thay
fcWY< . the
Vgaa< . them
XfZa< . therapy
eXaZ< . thim
cbaY< . thit
dfYU< . thu
Xdaa< . thuong
VWdh< . tickets
VgaZ< . tips
gWaY< . toan
gVaY< . toi
WcdY< . tolls
daYY< . tom
Vfaa< . ton
ShYd< . took
XfYZ< . toys
ZcaZ< . tra
XfaY< . train
VgaZ< . tram
VgaZ< . transferred
mPZZ< . troi
bdYY< . trung
fWaZ< . tuan
XfaY< . tv
WfaZ< . uber
UhaZ< . used
bWad< . va
WfZa< . vay
jUYY< . ve
XeZa< . vegetables
Xdaa< . vet
XeZa< . vitamin
cbZX< . vo
VgZa< . wages
gVZZ< . waited
aYad< . walked
Ydaa< . watch
VgaZ< . water
hWZZ< . whats
ccaW< . whey
WfZa< . wifi
WgaY< . wine
VjYY< . won
YhXY< . xang
afYX< . xe
WgZY< . yoga
Wfaa< . zorblax
ZfZY< / #
bdWa< : #
faXY< a #
WhYZ< a bag
YeZa< a bike
WfZa< a burger
Xdaa< a cab
WhZY< a card
XgYZ< a chair
ViYZ< a charger
WhYZ< a concert
XhZY< a course
WfZZ< a donation
VhZZ< a dress
XeZa< a haircut
XfYa< a hotel
VhZZ< a jacket
WhYZ< a lamp
WgZZ< a magazine
XfZZ< a massage
XgZY< a movie
XgZY< a museum
gWZZ< a new
WgZZ< a pan
YfZZ< a pint
XfZZ< a pizza
YfZY< a present
Ydaa< a roll
Vfaa< a room
XeZa< a sandwich
VhYa< a table
WgZZ< a taxi
WgZZ< a watch
XfZZ< account ,
Xdaa< add income
YdZa< afternoon ,
Weaa< afternoon for
VhZZ< again ,
YeZa< ago ,
iWVa< ago at
WfZa< ago for
YdZa< aid batteries
XeZa< airbnb payout
YdZa< aldi run
ebYY< am ,
XeaZ< an ca
aeZX< an dam
fWaa< an dc
Weaa< an duoc
UiZY< an meo
XdZa< an pho
ceZV< an sang
UaYi< an toi
SmZX< an trua
WgYZ< an umbrella
XgYa< an uong
UiZZ< an vat
ZeZY< and a
Xeaa< and back
YdaZ< and books
YeZa< and childcare
UiZZ< and got
WfaZ< and paid
Weaa< and spent
YfaY< and then
Weaa< anh dua
Xdaa< anh duoc
bcYZ< anh em
adXa< anh nam
YeZZ< anna ,
Xdaa< anna for
XeZZ< ao cu
WgZa< ao khoac
XfaZ< ao mua
adZY< ao phao
gWaY< ao sale
lQZa< appt tues
fXaY< at no
kSaZ< at number
cbYZ< b ,
WgYa< ba cho
WgZZ< ba ngoai
Xdaa< ba noi
WfaZ< baby food
ZdZZ< back ,
WfZZ< back the
Ydaa< bag ,
ddYX< bags ,
XfZa< bai duoc
YZgX< balls at
VfaZ< ban chai
XbZd< ban dc
WbYf< ban duoc
WeZa< ban hang
hWbX< ban het
cZaZ< ban huy
dYaZ< ban iphone
YdZa< ban lai
Ycaa< ban muon
XcXe< ban tru
XfZa< ban xoi
SjZa< bang the
eYaY< banh can
YgZY< banh kem
WbfY< banh mi
eYaY< banh tet
Wfaa< bank fee
eXYa< bao gia
WjYX< bao hiem
UhYa< bao tho
dXaa< bao ve
WfZZ< base pay
WgXa< bath towels
Vgaa< be na
jTaY< be nang
XeZa< beer was
XgYZ< beers for
fYZY< before the
VfaZ< benh het
eYZZ< benh vien
VjYY< bi da
Xdaa< bi phat
Xdaa< bi tru
XfYa< bieu ba
Ycaa< bieu ma
Zcaa< bieu me
Wfaa< big shop
XdZa< bike ,
dYaa< bike for
XfaY< bike was
Vfaa< bill for
TjZZ< bill was
Xdaa< binh gas
dZaY< binh sua
Xdaa< birthday ,
WfaZ< birthday money
hWYZ< blood pressure
XgZY< bo cho
fYYa< bo duoc
Weaa< bo gui
Weaa< bo het
caaY< bo hoa
XeaZ< bo me
TiZa< bo ra
ZcaZ< bo thang
kRaZ< bo thuoc
WeZa< bo vo
Xdaa< boi duong
Ycaa< boi thuong
WhYZ< bong den
SjaZ< bonus of
WfaZ< book ,
Xdaa< books ,
WgaY< books for
Wfaa< booth rent
WgaY< boots for
YeZZ< boss ,
ViYa< bot giat
ZcaZ< bought childcare
eYaZ< box of
WXag< boxes at
eZYa< bread ,
WfaZ< bread for
dYaa< bread was
Vfaa< brought in
Xdaa< bu them
caYa< bua nay
XeZa< bubble tea
ccYY< bun bo
ZfZY< bun cha
WeZa< bun hen
VbZf< bun rieu
bbaY< burger for
WfZa< bus for
kRZZ< bus leaves
WfYa< bus pass
fXaY< but got
kTaY< buyt so
VhZZ< by card
eYZZ< by the
VgZa< ca chua
fXaX< ca dem
Xdaa< ca duoc
VgZa< ca nam
dXaa< ca nha
cdXY< ca phe
cbaY< ca thu
WjVb< cai ao
WfZa< cai ban
XhWa< cai but
WhXa< cai ghe
XfYa< cai khac
XfYa< cai quat
VhYa< cai tu
dVgW< cai x
Xdaa< cake was
WeZa< cam on
VhZZ< came ,
Siaa< came in
RlYa< came to
WXed< camp ,
WgYa< can cam
jSZZ< can mua
Ydaa< candles ,
Xeaa< candles for
Xeaa< cao dan
eYaY< cao su
gVZa< cao thu
Ycaa< car insurance
XfZZ< car park
WiYX< car wash
Xdaa< card bill
Xeaa< card for
Vgaa< cash out
ViYa< cat co
ZeYY< cat food
WhZY< cat toc
Wfaa< cay het
WfZa< cha ca
Xdaa< chai duoc
XfYa< chai nuoc
adaX< chair for
XfZa< chan het
Weaa< change oil
bcZX< chao luon
UiZZ< charged me
YeZZ< charger -
WeZa< charger for
Xdaa< charger was
WfZZ< chau cho
Vgaa< chau dua
XfZZ< chay grab
iUZZ< chay luc
UhaZ< chi tieu
UiYa< chi vang
XeaZ< child benefit
XeZa< child support
Tiaa< chipped in
gWaY< cho anh
ZgWZ< cho ba
XhYY< cho be
Weaa< cho bo
ccaX< cho chau
Xdaa< cho chong
eXaZ< cho chu
fXZa< cho co
UfYd< cho con
WgXa< cho dem
fXaY< cho di
YdZa< cho het
afZV< cho khach
Ycaa< cho linh
Vfaa< cho ma
Wfaa< cho me
gWZZ< cho meo
bbYa< cho minh
eYaZ< cho ong
Xeaa< cho sep
WiZY< cho them
XeZa< cho thit
cVgX< cho thue
VgZa< cho toi
Wfaa< cho tuan
Vgaa< cho vay
ZcaZ< cho vo
Ycaa< choi het
Ydaa< choir subs
Weaa< chong cho
Uhaa< chong dua
XfYa< chong nang
Ycaa< chong vay
Xeaa< chu cho
dYZa< chu nhat
XgXZ< chu tu
WgYa< chung cu
hXYY< chup anh
YeZZ< chup hinh
WgZZ< chuyen can
gWaY< chuyen cho
XeZa< chuyen khoan
WbZe< chuyen nham
YhXY< cinema tickets
Zcaa< ck lai
YdYb< class ,
Vfaa< client paid
aeaX< clothes for
XeaZ< club entry
Ydaa< co dau
Weaa< co hanh
VgZZ< co lan
Weaa< co tuc
XfYa< coc che
VhYa< coc truoc
XeZa< coffee ,
Xeaa< coffee was
gWbX< coffee with
XfYa< com ga
YfZY< com hop
TkXa< com tam
Weaa< com trua
mTWZ< comes at
Ycaa< con :
Vfaa< con be
gWYa< con co
YeYZ< con duoc
WgZZ< con ga
ZfYZ< con gai
gWaZ< con minh
ZcaZ< con trai
YfYa< concert ,
Ycaa< concert ticket
eXaY< cong #
fYaX< cong chung
Vfaa< cong duc
hXaW< cong lam
Wfaa< cong ship
Ycaa< cong truong
iWaW< cong x
TlXZ< cost me
XeZa< cough syrup
VhYZ< council tax
XcYd< course ,
Weaa< cream was
Weaa< cu duoc
YhVa< cu hanh
gXXa< cua ba
eXaZ< cua chu
Xdaa< cua moi
WeZa< cuoi ban
Ycaa< cuoi het
lUYX< cuoi nhau
cZaZ< cuoi tuan
XfZY< cuong luc
Weaa< curtains for
bcaX< da cay
Ugaa< da chi
YdaZ< da day
XeZa< da het
eWdW< da lat
TiZa< da nang
XeZa< da ve
eZaX< da vien
XfaY< dai hoc
Vfaa< dai ly
acaY< dam cuoi
Weaa< dam gio
UiZZ< danh rang
VgZZ< dao cao
Xdaa< dap duoc
Weaa< dat ,
UhZa< dat coc
eXaZ< dau an
dYaZ< dau ghe
UjYZ< dau goi
WeaZ< dau het
Weaa< dau nanh
acZZ< dau phu
bcaX< dau tay
YaXf< day ,
Xeaa< day binh
XbfY< day rate
hVYa< day sac
YZad< day them
eYaY< day tro
XaeZ< days ,
VWfe< days at
fYYZ< de danh
WgYa< dem duoc
fXaY< den led
XeZa< dentist ,
XeZa< deposit ,
Vgaa< deposit back
Weaa< detergent was
WfYa< di bien
jSaZ< di bo
VhZZ< di cho
bcaY< di lam
XgYZ< di sau
WfZa< dich thuat
XeZa< dich vu
Xdaa< dien het
XgZX< dien nuoc
dYaY< dien thang
bcYZ< dien thoai
bdZX< dinner for
Wfaa< dinner was
Ycaa< direct deposit
hWZY< divided by
SkZZ< do choi
WfaZ< do cu
adaY< doan phi
hVZZ< doc duoc
acZY< doc duong
XeZa< doctor ,
WeaZ< doctor for
XeZZ< dog food
WdeY< dog walker
XfYa< doi tat
Weaa< domain renewal
Weaa< donation was
XfYa< done ,
WfZa< dong dien
Ycaa< dong ho
Ycaa< dong hoc
cZaZ< dong phuc
adaX< door ,
VhYa< dot #
fXaX< dot lo
jUVb< down from
hVZZ< down to
Xdaa< dress cost
Ycaa< driver salary
dZaY< du lich
Vfaa< dua lai
Ycaa< dua luong
TiZa< dua minh
XfXa< dua t
Weaa< dua them
oPXb< dua to
UiZa< dua truoc
Xeaa< dua vo
VgYa< dui cho
cZaZ< duoc hoan
Xdaa< duoc thuong
Uhaa< duoc tra
ZcaZ< duong bo
Zcaa< duong sinh
VUal< each for
YeaZ< earned #
YeYa< eggs ,
XfaZ< electricity for
WfaY< electricity was
Wfaa< em gai
Ycaa< em trai
YcZa< etsy deposit
Xdaa< evening class
XeZa< exam fee
Weaa< expense list
Sjaa< expense of
XeaZ< eye test
YfYa< f #
Siaa< fine of
XeZa< first half
WeaZ< first payment
XeZa< flat #
dYZa< flat ,
Weaa< flat white
lRYa< flight lands
Zcaa< flowers ,
XgZY< food ,
Ydaa< food cost
XhaX< food for
Vfaa< food was
iYXX< for a
gYaX< for all
WfaZ< for biscuit
Weaa< for dad
cZaZ< for gen
cbZY< for her
eYaZ< for his
Xdaa< for lunch
WgZa< for me
nTYW< for the
WfZa< for two
Weaa< for work
XeaZ< forget taxi
Weaa< found a
Xdaa< friday ,
gXYZ< from the
Ycaa< from work
XeZa< front ,
ZdaY< fuel for
XfYa< full set
ZZda< fund ,
Vgaa< ga duoc
hVaY< ga r
ZeYa< ga ran
dZaY< ga ta
WfaZ< gai cho
XbZd< game ,
WgaY< games for
gWZZ< gao st
YeYa< gas ,
Xeaa< gas la
WgZZ< gave back
XfZZ< gave her
XeZa< gave him
Ycaa< gave kevin
VhcX< gave me
Xdaa< gave mom
Weaa< gave the
Vfaa< gave us
UgZa< ghi thu
WeaZ< gia han
ZeaX< giam con
jUaY< giam duoc
oQXa< giam tu
dYaZ< gian giao
XeZa< giao hang
YdZa< giao trinh
Weaa< giat het
XgWa< giay #
UhaZ< gift of
Ycaa< gioi han
XeZa< giong het
WfaZ< giu xe
VcZe< giup viec
caZZ< give me
XgYZ< glasses ,
XeYa< glasses for
cbaY< goi cho
YfaX< goi dau
Xdaa< goi het
XgWa< goi mi
Wfaa< goi ve
cbYZ< gon lay
Xdaa< got lunch
XfYa< got me
Vgaa< got paid
Weaa< got the
Ycaa< grab duoc
WfZa< groceries was
YeYa< gui ba
cZaY< gui gop
VhYa< gui lai
Weaa< gui len
Vgaa< gui me
Xdaa< gui minh
Xeaa< gui ve
WgZa< gui vo
TgfW< gui xe
XgZY< gym -
WfaY< gym for
XfXa< h duoc
WgYa< h sang
adZY< ha noi
XfZZ< ha sot
daaY< hai ca
Wfaa< hair removal
XgZY< haircut and
WdZc< hall ,
Weaa< ham cau
gVZZ< han #
Xdaa< han muc
Xdaa< hang duoc
Ycaa< hang shopee
WfZa< hanh cho
Weaa< hanh ngo
jUYZ< he nam
XfZZ< headphones for
Xeaa< headphones was
Weaa< heo dat
fWZa< her for
WfYa< hiem het
Xdaa< hiem tra
bYdX< hit ,
Ycaa< ho khach
XeaZ< ho tro
VgZa< hoa qua
Weaa< hoa xanh
Xeaa< hoan lai
ZdaZ< hoan tien
Xeaa< hoc bong
ViYZ< hoc phi
bbZY< hoc viec
bdZX< hoi cho
Zcaa< hoi nuoc
Xeaa< holiday pay
ZeaX< hom nay
UhZa< hom qua
lSaX< hom thu
fXaY< hop giay
iTZZ< hop luc
dZYa< hop sua
XgZY< hot dog
Xeaa< hot hui
XeaZ< hotel for
WjWa< hours ,
bVgY< hours at
gVaa< hpg gia
YfWa< hrs ,
WXhZ< hrs at
bcYZ< hu tieu
caaZ< huong duong
Wfaa< hut bui
fWaZ< i am
Vfaa< i bought
UiZZ< i earned
Wfaa< i found
TiaZ< i gave
eZYZ< i get
chYT< i got
fZYY< i have
gVaZ< i lost
SlZY< i made
WfaZ< i paid
Weaa< i put
Wfaa< i received
Vfaa< i send
fWaZ< i slept
SkZZ< i spent
gVaZ< i walked
SjaZ< i won
XgZZ< ice cream
XfZZ< ice creams
Ycaa< iced coffee
TjZZ< in ,
Weaa< in .
daZZ< in a
iWXZ< in at
Weaa< income list
Uhaa< income of
Xdaa< income tax
bdYY< inner tube
kTWa< instead of
Weaa< insurance paid
Ycaa< internet -
adZZ< internet for
nSWZ< is at
jSZZ< is number
YeYa< it ,
UdZe< it for
YfZY< it was
Xeaa< jacket ,
gWZZ< jacket for
eWaa< jacket was
Weaa< just spent
bcYZ< k #
WfZa< k +
fcaT< k ,
VjXY< k =
WgZZ< k ca
VgaZ< k chan
gXaW< k cho
fXaY< k di
yJTa< k dua
WfaZ< k gao
Xeaa< k nuoc
hXbW< k q
VgaZ< k quay
Xeaa< k rac
WiXa< k run
lQaZ< k thoi
VgaZ< k thuoc
WfaZ< k thuong
VhXa< k tv
SXXo< k x
UhZZ< k xang
VgaZ< k xoi
Ycaa< ke duoc
YdZa< kem het
Ydaa< kem la
jTZZ< ket xe
YaYe< kg ,
aeWa< kg ban
XhXZ< kg gao
gWdV< kg x
Zcaa< khach ck
ZdYa< khach lay
VjYY< khach san
VgZa< khach tra
UkaW< kham benh
WgYa< kham rang
adaW< khau trang
YdaY< khoa duoi
WgXa< khoa hoc
Vfaa< khoan chi
Thaa< khoan thu
adZZ< khu hoi
VhXa< ki #
fWaa< ki nay
cYcZ< kids ,
VgZa< kiem duoc
UiXa< ky #
VhXa< ky duoc
eaaW< ky han
dbXZ< ky nay
Ycaa< ky thit
bcYY< lach tray
Xdaa< lai bo
WeZa< lai duoc
VgZa< lai minh
Weaa< lai t
eZYZ< lai vay
Vfaa< lai xe
Zcaa< lam lai
daZY< lam them
WYfa< lam toc
XfZZ< lamp ,
abaY< lamp for
Ycaa< lan cho
Wfaa< lanh luong
Ycaa< laundry ,
XeaZ< laundry for
VhYZ< lay cong
gVYa< le phi
WhYZ< left me
Weaa< lent me
Weaa< lent tom
XfXa< level #
XdYb< li xi
XfZZ< library fine
bcaX< lien quan
WfZZ< light bill
bXYe< light bulbs
dYZZ< limit of
YdZa< linh cho
Zcaa< linh muon
XeaZ< loan payment
XeZa< loi duoc
dZaY< long xuyen
XeZa< lop xe
eYaY< lunch for
YdaZ< lunch was
Weaa< luong cung
Ycaa< luong huu
Weaa< luong kho
iVbW< luong t
hVaX< luong thang
Xdaa< luong tuan
Weaa< luong ve
eZYY< m #
Vfaa< m het
iSaa< ma cao
cZaZ< macbook m
Xdaa< machine service
adZY< magazine for
VgaZ< mai con
eXaa< mai nha
abaY< makeup for
Weaa< makeup was
caaZ< man hinh
YdZa< marathon entry
WhXa< march #
YeZZ< maria ,
aZeX< market ,
hVaZ< married for
XeYa< massage ,
Vfaa< mat toi
Xdaa< maternity pay
fWaZ< mau nuoc
ViYZ< may anh
UkWa< may bay
Ydaa< may giat
WfZa< may in
ZdaY< may lanh
XeZa< me ,
ZcZa< me a
UhZZ< me back
VgaZ< me cho
adXa< me con
WgaZ< me for
Xeaa< me gui
UhZa< me my
VZfa< me the
WeZa< meal deal
Xeaa< medicine for
Xdaa< medicine was
mTWZ< meeting at
XeYa< mi het
WfYa< mi ly
dbYY< mi tom
fWaa< mia has
XfZZ< milk ,
XhZY< milk for
Vfaa< milk tea
YdZa< mine ,
Uhaa< minh chi
Xdaa< minh cho
Vgaa< minh la
Vgaa< minh tieu
YUja< moi buoi
XUja< moi cai
WlTa< moi chuyen
RejW< moi dua
YZiW< moi nguoi
beXZ< moi thang
Xdaa< mom sent
Zcaa< mon bai
Ydaa< monday ,
WfaZ< monday for
Weaa< monday was
XeaZ< money ,
Wfaa< monthly income
dYZZ< more than
Xbda< morning ,
Vgaa< morning for
fYaX< mot trieu
YfXa< movie tickets
Xdaa< movie was
Ycaa< mua ao
Ugaa< mua dat
Xdaa< mua het
Xeaa< mua hoa
fWaZ< mua iphone
YcZa< mua karaoke
Wfaa< mua lai
Xeaa< mua rau
Ycaa< mua sua
ZVag< mua them
Weaa< mua xe
Xeaa< muc in
gVZa< much is
Weaa< mum was
eXaZ< mung tho
Xdaa< mung tuoi
XeZa< museum for
Ydaa< my boss
Xeaa< my brother
XeZa< my cousin
XfZa< my daughter
WgaY< my flatmate
Xdaa< my job
WfZa< my laptop
UhaZ< my last
Xdaa< my niece
XeZa< my part
VgZa< my pham
Xdaa< my salary
Weaa< my savings
YeZa< my share
Weaa< my shift
Wfaa< my sister
dYaZ< my son
Xeaa< my uncle
XeZa< my wife
Xdaa< n back
acZZ< nam nay
Weaa< nam vay
fXaZ< nang spf
Ycaa< nanny salary
YdZa< nap game
Weaa< nap them
jTaZ< nay chay
WgYa< nay dc
WgYa< nay duoc
Wfaa< nay het
Thaa< nay la
Ydaa< nay tieu
XfXa< nd hand
Ydaa< new glasses
WiYZ< new one
XeZa< new ones
ViZZ< new phone
WgZZ< new tyres
Wfaa< ngan hang
cYXd< ngay x
Ycaa< nghe het
WfZa< ngoai cho
jUaY< ngu duoc
XZXg< nguoi ,
XfYa< nguoi duoc
gbSb< nguoi het
cbaX< nguoi ta
YXhY< nguoi x
jUaX< nha co
ViXa< nha duoc
eXaY< nha hang
Vfaa< nha het
qMZZ< nha so
dZaY< nha thang
gVaZ< nhac chi
Weaa< nhan cuoi
UhZa< nhan duoc
Xdaa< nhan luong
Weaa< nhan phong
ZdZZ< nhan tho
XeZa< nhan vien
Weaa< nhat duoc
Ydaa< nhat het
hUaZ< nhat minh
gWaY< nhat n
Xdaa< nhat tieu
kTYY< nhau #
Zcaa< nho mat
Xaad< night for
Ycaa< night prize
WcdZ< nights ,
WXiZ< nights at
kUZX< no .
Ycaa< no binh
VgZa< no dua
TiZa< no nam
XhWa< noi bai
ViYZ< noi cho
fWaZ< noi co
ViYZ< noi com
XfZZ< noodles for
eYYa< now ,
VhYa< nua can
WeZa< nua ky
Uhaa< nua thang
Ycaa< nuoc da
YeYa< nuoc het
Ycaa< nuoc leo
fXaY< nuoc mam
ZeYZ< nuoc mia
Xdaa< nuoc moi
YfYZ< nuoc ngot
acaZ< nuoc suoi
Uhaa< o to
WfYa< of #
XadZ< of em
XfYa< of socks
cYcY< of the
VkVa< of us
YfYa< of wine
WgZa< off ,
iTZa< offered me
Ydaa< office chair
XgYZ< old fridge
hWZY< on a
XeZa< on arrival
fXaY< on march
lRZZ< on page
iXXY< on the
XhYY< one ,
YdZa< ong cau
Weaa< ong noi
YdaZ< ong nuoc
UjYZ< out ,
oSWZ< out of
Xdaa< overtime pay
Vfaa< owed me
lRYa< owes me
fXYa< p #
XeZZ< pad thai
WfZa< paid ,
Vfaa< paid back
aYZe< paid for
caaZ< paid his
QjdY< paid me
cdYW< paid my
VhZZ< paid off
TiZZ< paid out
Xdaa< paid rent
Xdaa< paid sam
iUZZ< paid the
XeaZ< pan for
ZeZZ< paper for
XdZa< paper round
YeZa< parking ticket
Weaa< pay day
Weaa< payday ,
XgYZ< pens for
Vfaa< pension came
XccZ< people ,
ccYX< per diem
Vgaa< phai tra
XeZa< phan em
Xeaa< phan mem
VhXa< phan minh
VgYa< phan t
bcZY< phe goi
XfXa< phe het
eXaZ< phi #
Xdaa< phi gui
Xeaa< phi het
caaY< phim co
YeZa< phim het
WfZa< pho het
Xdaa< phone ,
WgYZ< phone bill
WiZX< phone case
Xdaa< phone for
VYgb< phong #
WhXa< phong bi
gYaW< phong so
fXaY< phong t
Zcaa< phong tro
VfaZ< photo editing
ZdaZ< photo shoot
fXaY< photos ,
fZaW< phu ho
bcZY< phu huynh
Weaa< phu quan
bXdZ< phu quoc
ZeaX< phuc vu
Ycaa< pin het
YeYa< pizza ,
Xdaa< pizza was
XhYY< pizzas for
cbZY< place ,
VgZZ< please note
Wfaa< plus delivery
UeZd< pocket money
XhXZ< price ,
Weaa< put down
caYa< put in
gYXZ< q #
Weaa< qua la
XfYa< qua tet
Xeaa< qua tieu
UkWa< qua trung
TjZZ< quan ao
XeYa< quan jean
XdZa< quang ech
bbaY< que han
TjZa< quet the
fWZZ< quit smoking
WhXa< quy #
dbYY< quy lop
XgWa< quyen sach
cZaa< ra san
dZaY< rang dot
XeaZ< rau -
ZeZY< rau muong
Xeaa< received package
YfZY< red bull
jVWa< reduced from
Sjaa< refund of
Ugaa< refunded me
Xeaa< reimbursed tom
adZY< rent ,
Weaa< rent received
Xdaa< repairs ,
WfZa< repairs was
WfZa< returned my
TiaZ< returned the
YeYZ< rice ,
XfZZ< rice for
XeZa< roi ,
WhZY< roll ,
Ycaa< roof replaced
YdZa< room #
XgYZ< room ,
cZaZ< royal canin
XfYa< rua chen
WhYa< rua xe
bbaX< ruou ngo
dYZa< s ,
gXYZ< s at
Xeaa< s grave
Ycaa< s salary
Ycaa< s wages
adaX< sach cu
XfYa< sach het
Weaa< salary ,
Rkaa< salary is
Vfaa< salary march
Tiaa< salary of
UgaZ< salary was
TiZa< sale con
ThaZ< sale for
Vfaa< salery came
Vfaa< sales today
Wafa< san bay
XfZY< sandwich ,
XfZZ< sang duoc
daaX< sang gio
fXaY< sang nay
YYae< sat for
ZeZY< saturday ,
Vfaa< saturday for
WfZa< sau cho
Ycaa< school dinners
ViZY< school supplies
XfYa< second hand
Xeaa< sent back
Xeaa< sent his
Xeaa< sent home
ShdY< sent me
Vfaa< sent the
XeaZ< sep cho
Xdaa< sep thuong
pNZZ< set for
YeYa< shampoo ,
fZaW< shift x
dbYY< shoes ,
XfZZ< shoes and
WfZZ< shoes for
ZeYZ< shop ,
Xeaa< shop refunded
Ycaa< shopee hoan
YZYf< show ,
XeZa< sick pay
ZdaY< sieu am
UjYY< sieu thi
Ycaa< sim card
kSYa< sinh nam
aeYY< sinh nhat
YfZY< sister ,
Vfaa< sister was
ZgWZ< size #
fYZY< size l
caYa< size m
caaY< ski pass
Xdaa< slipped me
YdZa< snacks ,
YdaZ< snacks for
XfZa< snacks was
WiXZ< so #
adYZ< so ,
caaZ< so mi
YdaZ< so sinh
adYY< soap for
Ycaa< soat ve
YfXa< socks ,
ZdaY< socks for
Wfaa< software update
Xdaa< son ,
iTZZ< son turned
XeaZ< spend over
TiZa< spent about
adYZ< spf #
eXaZ< st #
Xdaa< staff salaries
Ycaa< stall fee
bcYa< stamps ,
beYY< stamps for
dYaY< steam sale
Ugaa< sua anh
UiZZ< sua bot
gXZY< sua chua
XfYa< sua het
Ycaa< sua laptop
Xdaa< sua may
UhZa< sua xe
aeZY< sunday ,
XfZa< supplies for
Ydaa< sushi for
dZZZ< swimming ,
ZcaY< swimming for
WeZa< swimming was
TlWa< t #
XeZa< ta duoc
hZaU< table for
acaY< tac phi
ViYZ< tai nghe
XeYa< takeaway and
XdZa< tam -
ccZX< tang ca
PmZZ< tang len
WgZZ< tap gym
UhZa< tax refund
Xdaa< taxi ,
Ycaa< taxi het
Xdaa< tay tip
XeYa< te #
XfYa< tea ,
WfZa< tenant paid
XgXa< th ,
XhXa< thang #
XgYZ< thang co
Xeaa< thang cu
Weaa< thang minh
WgZZ< thang nay
eYaY< thang phu
fYZZ< thanh hoa
XhYY< thay nhot
YdZa< the airport
eZZZ< the babysitter
Wfaa< the bank
Ycaa< the battery
bcZZ< the bike
WgZa< the bus
SmXZ< the cao
VgZa< the car
Ycaa< the chain
YgYY< the cleaner
YeYa< the crew
XfZY< the dentist
YgZX< the doctor
VhYa< the door
ZdaZ< the first
UhaZ< the flat
XfYZ< the flight
Xdaa< the girls
ViZY< the gym
XgYZ< the internet
YdXc< the kids
Ycaa< the lad
eVZc< the last
Xdaa< the locks
Xdaa< the missus
Weaa< the month
bdZX< the mower
Xdaa< the neighbour
fYaX< the neighbours
hVaY< the nho
XaZe< the office
Ycaa< the oil
gWaY< the old
XeZZ< the pizza
XXaf< the pub
Xeaa< the roof
XcYd< the school
Weaa< the shop
Xeaa< the sofa
YeYa< the team
bcZY< the twins
Xdaa< the tyres
XeZa< the van
WhYY< the vet
Weaa< the viettel
WfaZ< the week
Ycaa< the weekend
fbXY< them ,
WfZa< them duoc
WYZh< there are
WfYa< they gave
iUaZ< they lost
Vfaa< they paid
Xeaa< thi het
fWZa< thi la
Xdaa< thiet ke
TfeZ< this week
eXZa< thit bo
gYaW< thit cho
cdZW< thit heo
VZag< tho ho
iTZZ< thoai con
Xeaa< thoai cu
Xeaa< thoai moi
ZdYZ< thong gia
dbVb< thu #
YfaY< thu duoc
XfYa< thu hai
ZeZZ< thu nhap
WeZa< thu ve
YfYa< thu vien
Weaa< thu y
Ycaa< thuc tap
Xdaa< thue nha
dYaZ< thue tncn
fXaY< thue xe
YeYa< thung bia
XeZZ< thuoc :
eYaY< thuoc cam
Xdaa< thuoc ho
TjYa< thuoc la
VgYa< thuong nong
eZaX< thuong quy
dbYZ< thuong tet
Xdaa< thuong them
bcXZ< ticket ,
WgbX< tickets ,
XiXY< tickets for
XeZa< tien an
Ydaa< tien bim
Ycaa< tien ca
YdZa< tien cho
Xdaa< tien coc
bXZd< tien com
YdZa< tien cong
Ydaa< tien gas
Weaa< tien hang
Weaa< tien lai
adaX< tien mat
TjaZ< tien nha
VcZe< tien nhau
XeZa< tien nuoc
VhZZ< tien phong
gZYY< tien san
iUaY< tien thang
XeZa< tien ve
YeYa< tieng dc
XgXa< tieng duoc
ZeZY< tiet kiem
WfZa< tieu go
gWXa< tieu qua
eYZY< till the
Weaa< tin dung
hXZX< tinh gium
VgZa< tip ,
YeZa< tip jar
SnYY< tip of
XfZa< tipped me
XeZa< tips tonight
dZZa< to #
lTXa< to be
TiZa< to log
XfXa< to loi
Weaa< to me
WgZZ< to office
dYaZ< to ong
cbZY< to pay
faYY< to roi
gWYa< to the
Wfaa< toc moi
dcaV< today ,
dVfX< today at
Vfaa< today for
bcaX< toi :
iUYa< toi luc
iVYZ< toi nay
Ugaa< toi qua
cbZY< toi thu
ViYZ< toilet paper
Weaa< tom back
eZaX< tom nhay
WeZa< tong cong
VhZZ< top up
XeYa< tot nghiep
gXaX< toy story
Ycaa< toys ,
XeZa< toys for
kUaW< tr #
cZaZ< tr lai
WfaZ< tr thuong
dYaZ< tra chi
ZeaY< tra cong
ZhYX< tra da
WWkY< tra dao
ebYY< tra lai
dUZe< tra luong
VhYa< tra minh
UjYZ< tra no
Vfaa< tra not
YhYX< tra sua
Vfaa< tra tac
XfYa< tra them
XeZa< tra truoc
hUaZ< traffic for
ViZY< trai cay
VhZa< trai cho
Ycaa< trai muon
Wfaa< trai phieu
Ycaa< train ,
XhYY< train ticket
XgXa< train tickets
caaZ< trang nuong
VgYa< trang tron
VgZa< transferred me
Ydaa< tre duoc
Vgaa< tro dau
iTZZ< troi nong
hVaY< trong #
Vbbd< trousers ,
YeZa< tru luong
Wfaa< trua ,
Xeaa< trua :
Vfaa< trua het
VgZa< trua nay
gYaW< trua thu
YdaZ< trun chi
aWaf< trung ga
Ycaa< trung het
Wfaa< trung thu
Ydaa< trung thuong
lRZZ< truoc co
nQYa< truoc do
Ycaa< tu bieu
VgZZ< tu cho
VhYa< tu lanh
eYaY< tu thang
WfZa< tu thien
YhZX< tuan nay
ViYZ< tui xach
Ycaa< tuition fee
Ycaa< tv licence
Ycaa< twitch payout
adZX< tyres ,
ZcaZ< uber eats
eYaY< uc ga
Ydaa< umbrella ,
XgZY< umbrella for
Xdaa< ung ho
Zcaa< ung luong
Weaa< ung truoc
Weaa< union dues
Ycaa< universal credit
YgYY< up ,
dZaZ< up a
fWZZ< up at
VhZa< up paying
fZYZ< up to
WgYa< us ,
eXaZ< va chu
VgZa< va lop
XeZa< va trung
fYaX< va xe
Xdaa< van insurance
UjXb< van phong
aeZX< vang ma
fXbX< vay cuoi
Xdaa< vay me
Weaa< ve chai
dYaZ< ve cho
Ycaa< ve concert
dXaa< ve duoc
jUaX< ve may
Ydaa< ve nha
fXYZ< ve que
Ugaa< ve roi
beYX< ve sinh
ZgZW< ve so
Vfaa< ve spent
TjZZ< ve tau
VgYa< ve tet
Xdaa< ve xe
XfZZ< vegetables ,
Xdaa< venmoed me
XfYa< via he
VYah< viet bai
Xdaa< vitamins was
WfZa< vo cho
Xdaa< vo lon
XeaZ< vo muon
XeZa< vs ban
Wfaa< vua chi
VgZa< vua chuyen
Rjaa< wage is
Weaa< was paid
ZeZY< wash for
YfYZ< watch and
bcaY< watch for
Xdaa< water bill
WfaZ< water for
Xdaa< water was
Weaa< way home
WgZa< ways so
Vfaa< we paid
VhZZ< we sold
Vfaa< we spent
kUXZ< we won
aYYe< wedding ,
eZXa< week ,
bXeX< week at
WfZa< weekend ,
WfaZ< weekend for
XgXa< weeks ,
VhaZ< went for
eZYY< went from
Xeaa< windscreen wipers
Ycaa< wine cost
XfZZ< wine for
Weaa< wine was
XfZZ< won ,
YYfZ< words at
Xdaa< work paid
ZjWW< x #
YhXY< x coffee
Vfaa< xai qua
XfZa< xang het
Ycaa< xay nha
ccYY< xe buyt
Ydaa< xe cu
ZdZZ< xe dap
XdZa< xe khach
ZeaX< xe may
ZcaZ< xe om
ZcaZ< xe thang
dXZa< xe wave
bcXZ< xem phim
eZYZ< xi mang
Weaa< xoa bop
Xeaa< xoa seo
Wfaa< xoa xam
WfaZ< xoi het
ZeYZ< xoi mo
Ycaa< xoi xeo
fYaW< xuat chuong
Xdaa< xuc xich
caaY< y te
WfaZ< yesterday for
Vgaa< you add
Ydaa< youtube tra
agZV<!
Weaa<"
cgWX<#
WiVa<%
bdXY<'
UjXa<(
Tccd<)
aiXV<+
Xcba<,
biWV<-
iWZX</
WkUa<:
bfZV<<!
bdZX<<#
hbTZ<<%
caZZ<<&
gZYX<<'
oRWZ<<(
YhYX<<+
dcVa<<,
faYW<<-
ReVj<</
ZhWY<<:
YgYY<<;
YlWV<<a
XfZZ<<account
WfZZ<<add
fYYZ<<after
eaYZ<<afternoon
VhZZ<<again
hWYa<<agency
deUZ<<ago
XeZa<<aid
XfaY<<air
WfZa<<airbnb
XeZa<<aldi
XfZZ<<all
WgaY<<also
UgXc<<an
ZkWV<<and
eeXV<<anh
dbYY<<anna
dZaY<<anniversary
XedV<<ao
dYaY<<ap
XdZa<<app
Ydaa<<apprentice
lQZa<<appt
kVaV<<at
Xdaa<<atm
bcaY<<aunt
kWWY<<b
YhWZ<<ba
XgYY<<baby
WfZZ<<babysitter
XgXa<<bac
WhZY<<back
daZY<<bag
eaZX<<bai
XeZa<<baking
XZgY<<bales
ZYgX<<balls
YZWh<<ban
YeaY<<banana
XhXZ<<bananas
adZY<<band
fbXX<<bang
YedV<<banh
UiZZ<<bank
caeU<<bao
XhZY<<bap
cdXZ<<bar
WfZZ<<base
aZeX<<bat
cdXY<<bath
ceXX<<batteries
YfZY<<battery
dcYX<<bay
YdaZ<<bday
cWVg<<be
dbYY<<bedroom
VgZZ<<beer
XhXZ<<beers
gXZY<<before
Vgaa<<ben
bcaY<<benh
WfZa<<bep
dZaZ<<bet
Vfaa<<between
ZgXY<<bi
bfYW<<bia
bcZY<<bien
ZeYZ<<bieu
WfZa<<big
YfYY<<bike
WhYZ<<bill
eZYa<<bim
acZY<<bin
XeaZ<<bingo
bdXY<<binh
YfZY<<birthday
YeZY<<bit
aYYe<<block
faXY<<blood
Weaa<<blue
dbZX<<bo
YdaZ<<boa
XfaZ<<board
eZYY<<boat
ccaW<<boc
YeZZ<<boi
cbaY<<boiler
dZaY<<bom
WfZa<<bon
Xeaa<<bonds
ecYW<<bong
VhaY<<bonus
beZW<<book
eZaY<<bookies
ViZY<<books
WgZZ<<boot
dYZa<<booth
adZX<<boots
eaYY<<boss
bfYX<<bot
WdXd<<both
WhZZ<<bottle
XgYZ<<bottles
ccZX<<bought
ZdaY<<box
XWbg<<boxes
fYaX<<boy
XdZa<<bp
bcaX<<braids
ZeZY<<brake
fZXZ<<bread
WgZZ<<breakfast
ZeZY<<brought
WgZY<<brush
WgZZ<<btc
YfZY<<bu
TZbh<<bua
WfZa<<bubble
ZdUe<<bun
dZaY<<bung
VdWg<<buoi
WiYY<<burger
hYXY<<bus
cYaZ<<business
aeZY<<but
Ycaa<<buu
acZZ<<buy
iVYY<<buyt
ZfZY<<by
aZYd<<c
ZeVc<<ca
XfYa<<cab
aZeX<<cai
UiZZ<<cake
caYa<<call
YiXX<<cam
RnZY<<came
Weaa<<camera
XXec<<camp
hYYY<<can
UhXd<<candles
eaZX<<canteen
daZY<<cao
YhWZ<<cap
VlYX<<car
XhZX<<card
gXaX<<carer
WcfY<<case
VhZZ<<cash
YdXc<<cat
ccZW<<cau
ecWY<<cay
dXZa<<centre
UiYa<<cha
eXYa<<chac
UiYa<<chai
YdYa<<chain
YgZX<<chair
cdYX<<chan
cbYZ<<change
XagX<<chao
TeeZ<<charged
YgYY<<charger
ZeYZ<<chau
eVYd<<chay
beXX<<che
ebYY<<check
Weaa<<cheese
YeZZ<<cheque
ZeZX<<chess
YdUf<<chi
WdWf<<chia
beYX<<chicken
bcXa<<chieu
WgZZ<<child
XhYY<<childcare
daZY<<chin
Weaa<<chinh
Tiaa<<chipped
YfYa<<chips
afZW<<chocolate
bbaY<<choi
ZdaY<<choir
VjZY<<chong
eYaY<<chot
XfYa<<christening
VgZa<<christmas
agXX<<chu
UhYa<<chua
eVfW<<chuc
YgYY<<chung
hYYX<<chup
fZXZ<<church
cYXd<<chuyen
WgZa<<cigarettes
ZgXX<<cinema
UhZa<<ck
Xcba<<class
WgYa<<cleaner
WdYc<<cleaning
ZfYY<<client
YgZX<<clothes
WeYc<<club
ceYW<<co
aeXY<<coc
bgYW<<coffee
ccaX<<coi
XfXa<<cold
YiYW<<com
mTWZ<<comes
VeZd<<commission
iVZY<<con
ThWe<<concert
Ycaa<<condo
bdYY<<conference
dVYd<<cong
eXZa<<contact
Weaa<<contribution
acYa<<corsa
TlXZ<<cost
XfZZ<<cotton
XdZa<<cough
hUZa<<could
ccYZ<<council
XcYd<<course
adZY<<court
bcaX<<cousin
VhaY<<cream
VgZa<<cty
dcWZ<<cu
iYXX<<cua
fYYa<<cuc
XgZY<<cung
cdXZ<<cuoc
gcVX<<cuoi
XfZY<<cuong
VgZa<<curtains
hWaX<<customer
VdZd<<cut
eYYa<<d
cacW<<da
YfZY<<dad
Weaa<<dads
dbYY<<dai
cbaX<<dam
haZV<<dan
cbYZ<<dang
aeZX<<danh
ZeXZ<<dao
fXYa<<dap
dbZX<<dat
bhYU<<dau
bdZX<<daughter
YVah<<day
TXfe<<days
VfZa<<dc
hYYY<<de
Xaad<<deal
WgYZ<<delivery
aYWg<<dem
bcZY<<den
adYZ<<dentist
eZYZ<<dep
ZdZZ<<deposit
Xdaa<<desk
WhZY<<detergent
dcYX<<di
WfYa<<dia
YdaZ<<diapers
XbeY<<dich
abaY<<did
adXa<<diem
cbZX<<dien
eYaX<<dieu
dZaX<<dinh
ddYX<<dinner
Xdaa<<direct
hWZY<<divided
gZVb<<do
XYgZ<<doan
YfZZ<<doanh
gXZY<<doc
VhZZ<<doctor
Tdcc<<dog
eeXV<<doi
Ydaa<<domain
bZdX<<don
ccZY<<donation
XfYa<<done
YdXc<<dong
cbZY<<door
YgYY<<dot
ZeZY<<double
kUWa<<down
ViaY<<dress
WgYa<<drill
WgZZ<<drinks
XfZa<<drive
Ycaa<<driver
YaZd<<driving
YfXa<<dropped
Xdaa<<dry
ZfXY<<du
eWfV<<dua
XfZZ<<duc
hWYZ<<due
VhYa<<dui
fWaZ<<dung
eYZZ<<duoc
fXaZ<<duoi
XeaZ<<dust
YfZZ<<e
TWbj<<each
XfaY<<earned
Weaa<<ebay
ZdaY<<ed
aWae<<editor
XdWe<<eggs
VhZZ<<electricity
XafZ<<elm
gaYW<<em
Xdaa<<emergency
XfYa<<end
dZZa<<energy
ZeaX<<english
acYa<<entry
YeZa<<envelope
YeZZ<<etf
WfZa<<etsy
ccZY<<exam
hUaa<<excel
SjaZ<<expense
WfaZ<<extra
WhZY<<eye
ZfXZ<<f
WgaY<<face
WfZa<<fair
acaY<<family
YeYa<<farm
eZZZ<<fee
eZZX<<feeding
bdZW<<fees
VhaY<<film
Sjaa<<fine
YhXY<<first
WfZa<<fish
Ydaa<<fishing
cbYZ<<flat
bcZY<<flatmate
jXXX<<flight
Weaa<<floor
VgaZ<<flowers
WgYa<<foam
VkZW<<food
VgaZ<<football
gfVU<<for
WeaZ<<forget
Weaa<<found
XdXd<<foundation
adZY<<fpt
Xdaa<<free
bZXd<<friday
cbZY<<friend
XfYa<<friends
aebW<<from
XeZa<<front
bdYY<<fruit
gZWY<<ft
XhYY<<fuel
UiYa<<full
Xada<<fund
Weaa<<funeral
bdXY<<g
ceWX<<ga
ZdZZ<<gai
eWYd<<game
WhYY<<games
dbZX<<gao
acaZ<<gap
XiXY<<gas
dWWe<<gate
SjcX<<gave
eaXZ<<gb
cdYX<<gel
Ycaa<<german
ccZY<<ghe
UhZa<<ghi
bdZX<<gia
fbYX<<giai
jSWd<<giam
eYaZ<<gian
ZeaX<<giang
VhZa<<giao
dYeV<<giat
faXZ<<giay
UhaZ<<gift
cbYZ<<gig
gaXW<<gio
faZW<<gioi
dZZZ<<giong
dXcY<<girls
daZY<<giu
UdZe<<giup
afXY<<glasses
eaYZ<<go
gVZa<<goes
YiYW<<goi
hTaa<<going
fWZZ<<gold
hWbW<<golf
ZdaZ<<gom
daYY<<gon
ZZdZ<<gone
cbaY<<good
Wfaa<<google
bfXY<<gop
agYW<<got
caaY<<grab
fXYa<<gran
caZZ<<grandma
Wfaa<<grant
VcYe<<green
VhZZ<<groceries
XaXg<<group
fYYY<<guest
RjdX<<gui
YeZZ<<guitar
dZYZ<<guy
WgYa<<guys
eaYX<<gym
gdUX<<h
ZgZV<<ha
dbaW<<had
XjYX<<hai
XhYY<<hair
VjYY<<haircut
ZdaY<<halal
afWZ<<half
VcZe<<hall
YfaX<<ham
dZZZ<<han
XgYZ<<hand
cbYZ<<handed
XeZa<<hands
ccZY<<hang
ceZV<<hanh
gVaZ<<have
iXYX<<he
ViZY<<headphones
Ycaa<<health
fZYY<<hedge
ccZX<<hem
YeWc<<hen
ZdZZ<<heo
cbZZ<<her
eZYZ<<het
adZY<<hiem
Xdaa<<him
dZZZ<<hinh
dbZX<<hire
ZfZY<<his
bYdX<<hit
gcWV<<ho
deXW<<hoa
YeaZ<<hoan
WfZa<<hoang
ceZU<<hoc
ceYW<<hoi
Weaa<<holiday
gYZX<<hom
afZX<<home
ccYY<<honey
fZZW<<hong
ZeZY<<hoof
jYWX<<hop
WfZZ<<hose
XgYZ<<hospital
XcZc<<hostel
XiYX<<hot
ViZY<<hotel
YagX<<hours
aeXZ<<house
VZbg<<houses
gVZa<<hpg
UbgY<<hrs
VdXg<<hu
eZZY<<hui
fYZZ<<huong
dZZZ<<husband
fXaZ<<hut
YdaZ<<huu
eZYa<<huy
cdWY<<i
WiXZ<<ice
Ycaa<<iced
WfZa<<ielts
hYWY<<inch
TiZZ<<income
adYY<<inner
kUWa<<instead
aeXZ<<insurance
XgZY<<internet
WfZZ<<interview
hWZY<<invoice
rQVY<<is
bbVd<<it
gYYZ<<jacket
eZYZ<<job
fYZY<<jumper
gXXa<<june
Vfaa<<just
hTTi<<k
XeaZ<<karaoke
VgaZ<<ke
XgZY<<kem
aWZf<<keo
iUZZ<<ket
daYY<<kevin
WgYa<<key
ZWcd<<kg
ccZX<<kh
aiYU<<khach
TlZX<<kham
eYaY<<khan
afYX<<khau
bdYY<<kho
beYX<<khoa
Zcaa<<khoac
WfaZ<<khoai
XeZZ<<khoan
YeaZ<<khong
dbZX<<khu
cbZY<<khuyen
gYYZ<<ki
gWZZ<<kia
baeV<<kids
VhZa<<kiem
WgZZ<<kilo
beZW<<kim
fYaX<<kinh
VfXd<<kitchen
YfYa<<km
adZX<<knee
hWbW<<ky
ZeYZ<<la
XhXZ<<lac
bcYY<<lach
YfYZ<<ladder
ccYY<<lady
bcYY<<lai
eYeV<<lam
XgZY<<lamp
ccXZ<<lan
eXaa<<landlord
ZdaZ<<lang
jXXX<<lanh
eYaY<<lao
dZaZ<<laptop
Ycaa<<last
WaZf<<lat
bdYY<<late
XeZa<<lau
UhZZ<<laundry
Weaa<<law
eYaY<<lawn
aeYY<<lay
XYbe<<lb
iWXa<<le
ViYZ<<left
jWZW<<len
XgYY<<lent
XbfX<<lessons
XfXa<<level
XdYc<<li
ZeZY<<library
Wfaa<<licence
Ycaa<<license
gYYX<<lich
ebZV<<lien
dYaZ<<lifeguard
YXbd<<lift
ZZYe<<light
eYZZ<<limit
adZY<<linh
Wfaa<<lip
XgYa<<lit
WgYa<<little
jVZX<<lo
ZdaY<<loan
daaX<<loc
WddY<<lock
daaX<<logitech
UhZa<<loi
ZhXX<<lon
gZZX<<long
deYW<<lop
iXYX<<lua
gWaY<<luat
gXYZ<<luc
YhYX<<lunch
bcaX<<lung
jXaV<<luoi
ecZV<<luong
WgYZ<<luot
ccaX<<luyen
ceWZ<<ly
fWWd<<m
jXZV<<ma
cZaZ<<macbook
aadX<<machine
YdaZ<<made
YfZY<<magazine
ZfaX<<makeup
ebYW<<mam
gYZW<<man
dZaY<<mang
ccYZ<<marathon
dbWa<<march
eZYY<<maria
XZgX<<market
gVaZ<<married
beZW<<massage
fYYY<<mat
Xdaa<<match
Xdaa<<maternity
dWdX<<maths
hXYY<<mau
bcWb<<may
XfcV<<me
ccYY<<meal
ViaX<<meat
VgaZ<<medicine
mTWZ<<meeting
cZaZ<<men
YZfY<<meo
ZaZd<<merch
YfYZ<<metro
agYW<<mi
daZZ<<mia
YfYZ<<mic
gXYZ<<mien
adZY<<mieng
UhXd<<milk
YeZa<<mine
fZYY<<minh
YZeZ<<mini
fZXY<<mm
acZZ<<mo
fZaW<<moc
XVqR<<moi
ZcaZ<<mom
Xeaa<<mon
UhaZ<<monday
UiZZ<<money
YeYa<<month
Vfaa<<monthly
WgYa<<months
dZZZ<<more
cZcX<<morning
bfYW<<mot
XhXZ<<movie
Xeaa<<mpesa
hWYY<<mr
beZW<<mrs
bcZY<<mu
acXc<<mua
cdXX<<muc
gVZa<<much
ZdYa<<mui
adZY<<mum
aeYZ<<mung
adaX<<muoi
bdZX<<muon
WgYZ<<museum
UkYY<<my
XjXY<<n
XfYa<<nail
kXWW<<nam
ZdZZ<<nang
Ydaa<<nanny
UiZZ<<nap
XfZa<<nasi
adZY<<nau
fbXX<<nay
ViWa<<nd
WgYZ<<neck
YeZZ<<neighbour
XbeY<<neighbours
gYYY<<nem
adZZ<<net
dbXY<<netflix
ZiXW<<new
dZaY<<next
cbaY<<ngan
eWba<<ngay
YeZZ<<nghe
ebZX<<nghi
XYaf<<nghiep
hYZW<<nghin
adaY<<ngo
YfYa<<ngoai
caaY<<ngoi
WhXa<<ngot
iXXY<<ngu
VUjc<<nguoi
dZZY<<nguyen
lVXX<<nha
mTYY<<nhac
WhZY<<nhan
ZfZX<<nhang
aWae<<nhap
dbZY<<nhat
jVYY<<nhau
dZZZ<<nhiet
bcXZ<<nho
bbYZ<<nhot
WeZa<<nien
ShWe<<night
YYiW<<nights
fbXX<<no
bZUf<<noi
Ycaa<<nong
WhYY<<noodles
eaXZ<<not
hYXY<<notice
fYXa<<now
XfYa<<nua
ceWY<<nuoc
cbaY<<nuoi
XfZa<<nursery
ceXX<<o
ebYX<<oat
cZaZ<<oc
Weaa<<october
acdV<<of
afXY<<off
iTZa<<offered
daZY<<office
ZfZX<<oil
TgeX<<old
afXY<<om
kXWW<<on
ddXX<<one
cbZY<<ong
WbXg<<online
hYZX<<only
ZfYY<<op
WfZa<<open
eZaY<<order
Weaa<<our
kXVY<<out
Xdaa<<overtime
lQZa<<owe
UhZa<<owed
kSYa<<owes
WfZa<<own
gaXX<<p
bYdY<<packs
XfZZ<<pad
XaeZ<<pages
ZdaY<<paid
XfZZ<<paint
WeaZ<<painting
ViYZ<<pan
YgYY<<paper
XfYZ<<park
TgdY<<parking
XfYZ<<part
eZaX<<party
beYX<<pass
WhYZ<<pay
Vfaa<<payday
XgYZ<<pens
VgaZ<<pension
dWeX<<people
ccZX<<per
aeYX<<petrol
ZcaZ<<phai
cbZY<<pham
ahWX<<phan
YfZY<<phat
dcYX<<phe
ceYV<<phi
fZaW<<phien
eaYZ<<phieu
cbYY<<phim
aZeW<<pho
WiYX<<phone
dadU<<phong
WgaY<<photo
gWaY<<photos
cecS<<phu
ZfaX<<phuc
XeaZ<<phung
dZaY<<phuong
dcZW<<piano
ebYY<<pin
acZY<<pint
ViYZ<<pizza
XiYY<<pizzas
ccZX<<place
VgZZ<<please
eZXa<<plumber
UlYX<<plus
iWXZ<<pm
XdYd<<pocket
ZcaY<<pokemon
Weaa<<policy
dZaY<<polish
ZgYY<<pool
eYaX<<postage
cYaa<<pram
ZeZY<<present
bbaY<<pressure
VkWZ<<price
dZZa<<printer
cbZY<<priya
gXaX<<propane
YfZX<<pub
WfaZ<<pump
dbYZ<<put
gYXZ<<q
eYbY<<qua
YecV<<quan
ThWe<<quang
Ycaa<<quarterly
ZeaY<<quat
WgaZ<<quay
gWaY<<que
YgZW<<quen
TjYa<<quet
gVZZ<<quit
WiXZ<<quiz
Vfaa<<quoc
bgWY<<quy
YgXZ<<quyen
cZaZ<<r
jVWa<<ra
adYY<<raffle
dYaa<<rain
fXZZ<<ram
ebYX<<ramen
fXYZ<<ran
ddYX<<rang
gVZa<<rao
YhYX<<rau
eaYY<<re
dZaY<<received
ZgYX<<red
jVWa<<reduced
UjaY<<refund
UhZa<<refunded
daZY<<registration
Vgaa<<reimbursed
aaYd<<relief
Weaa<<removal
WfZa<<renewal
afYX<<rent
ccZX<<rental
YfZY<<repair
YhYY<<repairs
SkZa<<returned
WhYZ<<rice
adZZ<<ring
dbYY<<rl
Xdaa<<ro
XhYZ<<roi
aeYY<<roll
eYZY<<roof
afXX<<room
caZa<<rot
Xdaa<<round
cZaZ<<royal
ViXa<<rua
XeZa<<run
XfYa<<ruoi
daaX<<ruou
XfaZ<<rut
bgVX<<s
YhWY<<sa
cdZW<<sach
XaZe<<safety
QmZZ<<salary
cdYX<<sale
Wfaa<<salery
Wfaa<<sales
YdZa<<sam
dYaZ<<samsung
baeV<<san
daZY<<sandwich
hbWX<<sang
fXZY<<sanh
cbZY<<sap
dXWe<<sat
ZfYY<<saturday
dcXY<<sau
XfZa<<sausage
XfYa<<savings
Yaca<<school
ZdZY<<scrap
WfYa<<screen
YdZa<<season
WhYa<<second
dXaa<<see
eXaZ<<seller
ddYW<<sen
XfbX<<sent
eWaZ<<sep
dbYY<<service
nQZY<<set
XZeZ<<sets
XcZd<<settled
VhYa<<shampoo
XfZZ<<share
XdZa<<shares
cfXW<<she
fZaW<<shift
ZfZX<<ship
WbdZ<<shirts
WhZY<<shoe
afXX<<shoes
WiYY<<shop
ZeZY<<shopee
XcYe<<show
WfaZ<<shower
ceZV<<si
XeZa<<sick
WfZa<<side
VjYY<<sieu
faXY<<sinh
Xeaa<<sis
ccZY<<sister
ceWY<<size
WiZX<<ski
dZZZ<<skin
cbaY<<sleeve
Weaa<<slipped
cbaY<<smoke
WhZZ<<snacks
kXWY<<so
XdZa<<soan
dbYY<<soap
Ycaa<<soat
XhXY<<socks
XfZZ<<sofa
bYeX<<soft
WfaZ<<software
aZXe<<sold
adYZ<<soldering
WhZY<<some
fcYW<<son
XeaZ<<spend
TjaZ<<spent
adYZ<<spf
dcYX<<split
YfZZ<<spring
WgaY<<squeegee
dbZY<<st
UiZZ<<staff
ViYY<<stall
ZhXY<<stamps
Weaa<<standing
hWYZ<<station
eYaY<<steam
XfZZ<<sticker
fVaa<<still
XeZa<<store
WfaZ<<student
cYaa<<studio
abaY<<study
iWbW<<su
WiZX<<sua
dcYY<<sunday
Xdaa<<sung
XfZZ<<sunscreen
XeZa<<suon
UiZZ<<supplies
XfYa<<sushi
afYX<<swimming
YdZa<<switch
faWZ<<t
gaYW<<ta
hZaU<<table
gXaY<<tac
WcXe<<tai
WgYZ<<takeaway
dcXY<<tam
VcXg<<tan
ZgYX<<tang
ahYW<<tap
eZYZ<<tat
UjXa<<tau
UhZZ<<tax
XgZZ<<taxi
XgZX<<tay
ceXX<<te
cbZZ<<tea
cYZa<<temp
Ydaa<<temple
acZZ<<ten
afZX<<tenant
WgZY<<tent
dYZa<<test
aeYY<<tet
XfYZ<<textbook
eaZW<<th
YgZW<<thai
fZZW<<tham
YhYY<<than
WiYX<<thang
hYZW<<thanh
dbZX<<thao
dbXY<<that
agYW<<thay
WfXc<<the
VfdX<<their
cadW<<them
VkXY<<then
daaX<<theo
VcWg<<there
iUWc<<they
hXYY<<thi
Xdaa<<thiet
dZZZ<<thieu
XdcX<<this
deXV<<thit
dUXg<<tho
gWZZ<<thoai
VbfY<<thoi
ZeYZ<<thong
Weaa<<threw
eaYZ<<thrifted
ecXX<<thu
UhYa<<thua
bcZX<<thuc
cfYU<<thue
gXcV<<thung
agZV<<thuoc
edYW<<thuong
fYXa<<thursday
afZX<<thuy
ZcaZ<<ti
ceWX<<ticket
VchV<<tickets
fWaZ<<tiem
ZdYa<<tien
YfaW<<tieng
ZeZY<<tiet
hYXY<<tieu
cbYZ<<till
YgYZ<<times
gVaY<<tin
jYXW<<tinh
YiWX<<tip
XfZa<<tipped
VgZa<<tips
eZeT<<to
ebaV<<toan
dZZZ<<toc
XZcb<<today
lVXX<<toi
XiXY<<toilet
dZYZ<<toll
faZX<<tom
WgaY<<tomato
ZcaZ<<ton
UhZa<<tong
VdYe<<too
fZZX<<took
XgZZ<<tools
WfaZ<<tooth
ViZZ<<top
XeYa<<tot
gXaX<<toy
VhZY<<toys
fbZV<<tr
WcdZ<<tra
eYaZ<<traffic
ZgXZ<<trai
WeeW<<train
aeYY<<training
WhWb<<tram
dYaa<<tran
YgXZ<<trang
VgZa<<transferred
Xeaa<<trau
XdZa<<travel
WhZZ<<tre
cbZZ<<tree
UkXa<<tren
ZdZZ<<treo
eaaX<<tri
iVZY<<trieu
Ycaa<<trinh
fYYY<<trip
faYW<<tro
jTZZ<<troi
gXYZ<<tron
iXZX<<trong
VZec<<trousers
jVYY<<tru
WjZW<<trua
eZaX<<truc
Ugaa<<truck
XfZZ<<trun
cZXc<<trung
qOYY<<truoc
WfaZ<<truong
ecWY<<tu
ebYX<<tuan
cbaX<<tuc
WiYY<<tui
XaZe<<tuition
eYZZ<<tuoi
Ycaa<<tuong
XeaZ<<turned
Xdaa<<tv
Xdaa<<twitch
UfgU<<two
cZaZ<<ty
ZgYX<<tyres
beYX<<uber
ccYY<<uc
WhZX<<umbrella
VhZZ<<uncle
Vgaa<<ung
Vfaa<<uni
VeYe<<uniform
Wfaa<<union
Ycaa<<universal
ZdaZ<<uon
gaWX<<up
ccYY<<us
daaX<<usd
VhYa<<used
ZeZY<<ut
acYZ<<v
dcXX<<va
caYa<<vai
deWX<<van
XhZX<<vang
hYZW<<vao
beYX<<vat
cfWX<<vay
YdZZ<<vcb
ddWY<<ve
YhZX<<vegetables
Xdaa<<venmoed
XeaZ<<venue
YhYX<<vet
gZXY<<vi
XgYa<<via
faaV<<vien
TdXh<<viet
WhZY<<vinted
VgZZ<<visa
cYXe<<vit
daXZ<<vitamin
WfZa<<vitamins
ZbdX<<vo
WkXY<<voi
gZWY<<vong
Xdaa<<vot
WgXa<<vs
bcZY<<vu
UiZa<<vua
caZZ<<vun
Weaa<<vung
fXYa<<vuon
WjXY<<w
Rkaa<<wage
YhYY<<wages
Ycaa<<walking
YfYZ<<was
XhYY<<wash
WfaZ<<washing
XhYX<<watch
UhXc<<water
WgZa<<way
WgZa<<ways
gaYW<<we
caWd<<wedding
cYdX<<week
bcXZ<<weekend
Ycaa<<weekly
VYdf<<weeks
bdYY<<went
eYZY<<white
cbYZ<<wife
XhZY<<wifi
iUYa<<will
dYZa<<window
Xeaa<<windscreen
ViYY<<wine
XiXY<<with
VgZZ<<won
adZY<<wood
bcYZ<<wool
cWeY<<words
bbaY<<work
Xdaa<<workshop
ZjYU<<x
YeZY<<xa
WfZa<<xach
Vgaa<<xai
gXaX<<xam
beYX<<xang
YYZg<<xay
bfYW<<xe
beXZ<<xem
VhZZ<<xi
WgYa<<xien
eaZW<<xin
eZZZ<<xit
cbZX<<xo
VfZa<<xoa
bbaY<<xoai
YfYY<<xoi
aeXZ<<xong
fYaW<<xuat
VhZZ<<xuc
dcWZ<<xuong
bdYY<<y
cZaZ<<year
ZfZX<<yen
VgZZ<<yesterday
WgZZ<<yoga
caZZ<<you
Xdaa<<youtube
WfaZ<<zip
WgZa<<zoo
bhUY<=
bcXa<> ! .
XdbY<> ! each
Weaa<> ! to
WkXX<> # #
ViYa<> # ,
YjUZ<> # .
adYa<> # and
hVZZ<> # cai
gWaZ<> # cay
gYaX<> # days
gWZZ<> # gb
gWaX<> # kg
fXZZ<> # nay
fYaW<> # nguoi
eaYY<> # roi
acZa<> # tien
hVaY<> # to
WiWa<> % .
PmZb<> ( )
VhZZ<> ) .
afYY<> + .
Vgaa<> + etsy
SiaZ<> + from
Weaa<> + invoice
Vfaa<> + tips
cZZa<> , !
ViYZ<> , #
eYZZ<> , %
dbYY<> , +
cgUY<> , ,
WmUY<> , .
VVjb<> , /
SVie<> , a
Vfaa<> , after
WgYZ<> , all
ViYa<> , altogether
edWX<> , and
UYbg<> , at
VhZZ<> , back
cYfV<> , bags
YWec<> , boxes
WfaZ<> , came
WhXa<> , cash
gXYZ<> , day
aVdc<> , days
gXZZ<> , degrees
WeZa<> , down
YYgZ<> , each
XlVW<> , for
VmWX<> , from
bcZX<> , glasses
UiZZ<> , gone
hXZY<> , h
cXYe<> , hours
eXYb<> , hrs
WhXZ<> , if
SnWY<> , in
hYZW<> , kg
aXZe<> , kids
fXZZ<> , km
fYaX<> , ly
gXYY<> , miles
VTlb<> , mot
YYYh<> , nguoi
Vgaa<> , nhe
cYZa<> , nights
cbVc<> , of
VlXY<> , on
bXZd<> , pairs
XbYe<> , per
ceXY<> , plus
afWZ<> , the
VgZZ<> , this
XXZh<> , tickets
VjYY<> , to
VgZa<> , together
ViXa<> , total
gYaW<> , weeks
VhYa<> , with
WZXh<> , x
fWaa<> - #
VlXX<> - ,
YjWX<> - .
hVaY<> - do
Ugaa<> - lunch
YiWX<> . #
iTaZ<> . %
YeZZ<> . ,
XgYZ<> . .
iUXa<> . /
VpWU<> . a
gXaX<> . am
ViYZ<> . an
Wfaa<> . at
Tiaa<> . back
XXec<> . bags
YYZf<> . balls
eabW<> . ban
bdaW<> . bananas
WfaZ<> . banh
dcZW<> . bao
fXaX<> . beers
aebW<> . books
dZZY<> . bot
Xdaa<> . bun
XeaY<> . ca
WjWZ<> . cab
Xdaa<> . cafe
hXaV<> . cai
SjaZ<> . came
eYaX<> . can
fXaY<> . cay
gXaX<> . chai
fXaY<> . cho
fZaW<> . coc
fVaa<> . coffee
bXac<> . coffees
Xeaa<> . com
hYaV<> . cu
WfaY<> . curtains
gXaX<> . day
kTaW<> . days
iTaZ<> . degrees
hWbW<> . doi
ZYZe<> . dozen
hYaV<> . dua
iWXY<> . eggs
hUaZ<> . emails
TmZW<> . for
RnYY<> . from
hVZY<> . gio
bdZY<> . glasses
dcaW<> . goi
bbaX<> . gui
mRaX<> . h
UgZa<> . hai
cXZc<> . heads
iXaW<> . hours
gXaW<> . hr
gXaW<> . ice
QjYd<> . in
VhZZ<> . into
iWaV<> . k
hYaW<> . kg
hUaZ<> . km
fXaX<> . ky
gUaa<> . la
fYaX<> . lb
eZZX<> . litres
kVaV<> . ly
dYaZ<> . marathon
bfaU<> . me
fXaY<> . mm
lSaY<> . more
gYaW<> . movie
Sjaa<> . mua
Vgaa<> . nasi
gWaY<> . nay
hXaW<> . nd
XcXd<> . new
jTaZ<> . ngay
bXad<> . nights
cXZc<> . of
WfZZ<> . off
QpZX<> . on
YYae<> . packs
lUXY<> . people
eYaX<> . pillows
gXaW<> . pints
gXaX<> . pizzas
faZX<> . qua
fZaX<> . quyen
fXaX<> . sandwiches
gWbX<> . seats
eZaX<> . shirts
XfZZ<> . shoes
Tiaa<> . spent
XgZY<> . sua
eXaY<> . th
hVaY<> . thang
YgZX<> . the
bWad<> . tickets
TjaZ<> . tien
VkZW<> . to
hWbX<> . towels
fYaX<> . tra
aeaW<> . trai
iWYY<> . train
Zcaa<> . tu
mSYY<> . tuan
hVaX<> . up
ceZV<> . ve
RkZZ<> . was
iUaZ<> . weeks
Sjaa<> . went
fYaY<> . words
fYXa<> . x
XfZa<> . xang
WfaZ<> . xoi
iWZX<> / .
Xeaa<> : !
TnXY<> : ,
SmXZ<> : .
XeZa<> : for
SnVZ<> = .
TQne<> @ .
gXaX<> a #
ZeYa<> a .
ZdZZ<> a for
eYZZ<> a hr
WhZY<> a in
daZY<> a on
gUaa<> about .
TiZa<> about on
Xeaa<> add expense
TjZZ<> add for
Wfaa<> add income
XfYa<> after .
VhYa<> again .
eYaY<> all of
Weaa<> allowance .
UiXa<> am .
fVaZ<> am years
VhYa<> an .
gaXY<> and .
XjWY<> and a
XeZa<> and back
eXaZ<> and eggs
VmWX<> and for
UlXY<> and from
WgZa<> and in
adZY<> and of
UnWW<> and on
WfZa<> and to
fWaZ<> and train
eYaY<> anh #
eYYa<> anh .
fVaZ<> anh cho
WfaZ<> anh gui
gWaY<> anh mua
YeaY<> anh tra
WgaY<> anh va
dYaZ<> another .
WgaZ<> ao (
VhYa<> ao ,
fYVb<> ao .
Weaa<> app .
Xdaa<> arrived .
fZZX<> at #
gXYZ<> at %
kSdW<> at ,
dAoj<> at .
aTcf<> at a
iYZW<> at am
YVgb<> at each
hWYZ<> at on
fWaZ<> at percent
fZZY<> at pm
dZZZ<> at time
Ycaa<> auto .
eaXY<> b .
eXaZ<> ba #
YZeZ<> ba .
fXaY<> ba ban
fXYa<> ba tuoi
Xdaa<> baby .
Xdaa<> babysitting .
fWaZ<> bac #
WfZa<> back .
Uhaa<> back for
Xdaa<> bag ,
WhYZ<> bag .
UjXa<> bags .
XgYZ<> bai ,
VXia<> bai .
dXZa<> balance .
XeZa<> balls .
ZXfY<> ban .
eXaZ<> ban ky
eZaX<> ban ta
XgYZ<> bananas .
WgYa<> banh .
Ugaa<> bank .
VgZa<> bao ,
Tceb<> bao .
VhYa<> bap .
XeYa<> bar .
YfYa<> bat .
Xeaa<> batteries .
Wfaa<> battery .
UkWa<> bay .
bcYa<> be ,
fVdY<> be .
XeYa<> beans .
XdZa<> bed .
XhYY<> beer .
YeZZ<> beers .
Xeaa<> belt .
cZZa<> ben .
fXZZ<> bench kg
Xeaa<> benefit .
Wfaa<> benefits .
WfZa<> benh .
XgXa<> bi .
VgZa<> bia ,
ViXa<> bia .
WhXa<> bich .
YeZa<> bien .
WfZa<> bieu .
XeZa<> bike ,
XeZa<> bike .
WfZa<> bill ,
VgZa<> bill .
XeZa<> bills .
XgXa<> bim .
Weaa<> bin .
WgZa<> binh .
eXaZ<> binh kg
XeZa<> bit .
Xdaa<> bitcoin .
kTYZ<> bo #
VhZa<> bo ,
TkXa<> bo .
iTaZ<> bo km
Ydaa<> boa .
Xdaa<> boba .
XeZa<> boi ,
WgZa<> boi .
Vfaa<> boiler .
UiYa<> bong .
ViZY<> bonus .
WeZa<> book .
XgZZ<> books ,
XgYZ<> books .
XeYa<> boots .
Weaa<> bop .
UhaZ<> borrowed from
XeZa<> boss .
WfZa<> bot .
XfZa<> bottle .
XfYa<> bottles .
Vgaa<> bought .
UeXe<> bought of
aYac<> bought shares
fXaY<> bought stamps
XeZa<> bowl .
XeYa<> box .
WiWa<> boxes .
Xdaa<> boys .
WiXZ<> bread ,
XfZZ<> bread .
YWhZ<> bread x
XfZZ<> breakfast .
Xdaa<> broadband .
Ycaa<> brother .
Xdaa<> brother for
Ydaa<> brushes .
XgXa<> bua .
XeZa<> buffet .
Wfaa<> bui .
XgZY<> bulb .
VgaZ<> bulbs .
WgXa<> bun .
VgaZ<> bun dua
Tagb<> buoi .
XfYa<> burger ,
XeZa<> burger .
TlZW<> bus .
XdZa<> bus and
kUXZ<> bus feb
iTaZ<> bus is
daWb<> but .
Ydaa<> buyt .
hYYX<> by .
cZaZ<> ca #
UiZa<> ca ,
dbWa<> ca .
eXaZ<> ca mau
hXaX<> ca tieng
XeZa<> cab .
WiZX<> cab sandwich
Vfaa<> cafe .
VgZa<> cai ,
aZeY<> cai .
XeZZ<> cake ,
WgYa<> cake .
UiYa<> cam .
Uhaa<> came .
XfZa<> camp .
UgZa<> can ,
eaWa<> can .
eWaZ<> can tan
Ydaa<> candles ,
WgZY<> candles .
XeZa<> canh .
dZaZ<> canin kg
oQXa<> cao .
UiaZ<> cap .
UhZa<> car .
XeZZ<> card ,
UhZa<> card .
WfZZ<> card a
WhZZ<> cards .
WhaY<> case instead
XfYa<> cash .
Vgaa<> cashback .
Weaa<> cat .
VjWa<> cau .
ViZY<> cay ,
ViXa<> cay .
Ydaa<> certificate .
WhXa<> cf .
Wfaa<> cha .
UjYa<> chai .
Xdaa<> chain .
XfZa<> chair ,
WfZa<> chair .
XfYa<> chan ,
UjZY<> chan .
gVaa<> chapter is
Vgaa<> charge .
Xeaa<> charger .
XgYZ<> charger a
Xdaa<> charges .
UhZa<> chau .
WeZa<> chay .
iTZa<> chay cay
WgYa<> che .
Wfaa<> check .
XgZY<> cheese .
YeYa<> chen .
Xeaa<> cheque .
Tceb<> chi .
SlZY<> chi cho
UjWa<> chia .
gYZX<> chia moi
XfYa<> chicken .
XeYa<> chiec .
Ycaa<> chien .
WgYa<> chieu .
XeaZ<> childcare ,
XfZZ<> childcare .
Ydaa<> chim .
XeZa<> chips .
eYaY<> cho #
TkYZ<> cho ,
TiZZ<> cho .
ZdZZ<> cho an
adXa<> cho mua
gXaX<> cho ngay
lWbS<> cho nguoi
daZY<> cho tien
Ydaa<> cho tieu
UkYY<> cho va
eXaZ<> cho vay
Vgaa<> cho vi
WgZa<> chocolate .
WgZa<> choi .
VgYa<> chong .
eYaY<> chu #
adXZ<> chu .
cYaZ<> chu bieu
eXaZ<> chu cho
dZaY<> chu moi
cYaZ<> chu tra
VgYa<> chua .
XfZa<> chuc .
Weaa<> chung .
fYaW<> chuong con
aZdY<> chuyen .
UhZa<> chuyen cho
VgZa<> chuyen tien
WfZa<> cigarettes .
Xeaa<> cinema .
Xdaa<> ck .
cbZX<> class .
XfYa<> cleaner .
WfZa<> close .
XdZa<> clothes .
WfaZ<> club .
WcdY<> club a
VhYa<> cm .
hWYZ<> co ,
kWVZ<> co .
dYaZ<> co cai
lSZY<> co con
kUZX<> co nguoi
XfaY<> coat down
WiXa<> coc .
hWXZ<> code .
XdZa<> coffee ,
WiXZ<> coffee .
WgaY<> coffee lunch
ViXa<> coffees .
WhZY<> coke .
WdZd<> collected from
gXaX<> com #
WfaZ<> com ,
ebYX<> com .
Tiaa<> commission .
iTZZ<> con %
WfZa<> con ,
WiXa<> con .
ZXae<> con con
hXaX<> con ky
lTYY<> con ngay
VhZZ<> concert .
cYaa<> cong #
TlXa<> cong .
Xdaa<> copay .
UhZa<> cost .
VjYY<> cost and
Ycaa<> costco .
VgZa<> course .
YdZa<> cousin .
Xdaa<> cousin for
TjZZ<> covered of
Ycaa<> crackers .
WfZZ<> cream .
XfaZ<> creams .
YeYa<> credit .
Ycaa<> credited .
YdYa<> crew .
Ycaa<> cty .
UiYa<> cu .
VhaZ<> cu va
eXZa<> cua #
XeZa<> cua .
Ydaa<> cuc .
Weaa<> cung ,
Ycaa<> cung .
XgXa<> cuoc .
VhYa<> cuoi .
UiXa<> cuon .
Xdaa<> curry .
Xeaa<> curtains ,
XfaZ<> curtains .
cZZa<> cut .
eYaY<> d #
UhYa<> d .
jUYa<> da #
VhZZ<> da ,
SlYZ<> da .
gWaY<> da khoi
Wfaa<> dad .
fYXb<> dai .
WfYa<> dam .
VgZa<> dan .
Siaa<> danh .
XgXa<> dao .
XWkY<> dao x
Xeaa<> dap .
RkZa<> dat .
VgaZ<> dau ,
TiZa<> dau .
YdZa<> daughter .
UjXa<> day .
WhXa<> days .
afVa<> dc .
fXZZ<> deadline h
Xeaa<> deal .
Weaa<> delivery .
UiXa<> dem .
WgYa<> den ,
UiZa<> den .
XeZa<> dentist .
dYaZ<> dentist days
XeZa<> dep .
Vgaa<> deposit .
Xeaa<> desk .
fXaY<> di #
ZdZZ<> di .
eXaZ<> di cho
gWaY<> di km
XeZa<> dia .
Xeaa<> diapers ,
XeZa<> diapers .
Wfaa<> diem .
WfZa<> dien ,
dZZZ<> dien .
WfZa<> dien nuoc
Ydaa<> diesel .
XeZa<> dieu .
Weaa<> dinh .
WgYa<> dinner .
Ydaa<> dinners .
Ydaa<> distribution .
Wfaa<> dividend .
Xdaa<> dividends .
jWVa<> do .
XgXa<> do xang
hXYX<> doan nguoi
WgZZ<> doctor .
XfZZ<> dog .
TkXa<> doi .
iUaZ<> doi phut
ViWa<> don .
Weaa<> donated to
XeZa<> donation ,
WfZa<> donation .
Uaga<> dong .
cbYa<> door .
gYaW<> dot #
Xdaa<> down .
Weaa<> down for
WeZa<> dress ,
VgaZ<> dress .
VgYa<> drinks .
YeYa<> dryer .
Xeaa<> dt .
UiYa<> du .
WbfZ<> dua ,
jUbW<> dua .
baaY<> dua bao
SkYa<> dua cho
ViYY<> dua khoi
jUXa<> dua thoi
UhZa<> duc .
Vfaa<> dues .
WfZa<> dui .
Vfaa<> dung .
ViXa<> duoc .
jXbU<> duoc cai
UiZa<> duoc cua
lSZY<> duoc diem
fRZe<> duoc ky
WfZa<> duoc nam
kTaY<> duoc tieng
iTZZ<> duoc trang
Xdaa<> duoi .
UgZa<> duong .
dYaZ<> duong kg
dbYY<> each .
Ugaa<> earned and
XeaZ<> earned at
Vgaa<> earned from
Ycaa<> earned on
Xdaa<> earned this
XeZa<> earned two
VfaZ<> editing .
WjZX<> eggs .
XfZa<> elec water
WfZa<> electric .
Ydaa<> electricity .
XeZa<> eleven .
Ucea<> em .
ViZZ<> entry .
YdZa<> exam .
WeZa<> expense a
YdZa<> extra .
Xdaa<> extra for
eYaY<> f #
Weaa<> fair .
Weaa<> family .
Xdaa<> fb .
ZhYW<> feb .
WhYZ<> fee ,
SkZZ<> fee .
WeZa<> fee for
Xeaa<> feed .
Vfaa<> fees .
XWiZ<> film each
Vfaa<> filter .
Xdaa<> finance .
Ycaa<> fine .
dYaZ<> first #
WfZZ<> fitting .
WeZa<> flakes .
fXaY<> flat #
daZX<> flat .
YeaY<> flatmate .
Xdaa<> flatmate for
Xdaa<> flight .
Weaa<> flowers .
Wfaa<> flyers .
Xeaa<> food ,
ViZZ<> food .
XfaY<> food and
XfZZ<> food litter
eYaY<> for #
WgaY<> for (
fZZX<> for ,
adTe<> for .
SjXd<> for and
ZjXV<> for at
iUaZ<> for but
cUea<> for days
hVaY<> for dinner
eYaY<> for fifty
hYaW<> for hours
kTZY<> for minutes
fYaY<> for months
XWZi<> for nights
gUZc<> for of
ebXZ<> for on
kWZV<> for people
VgaZ<> for this
VhaY<> for to
ZdaY<> for today
iXaV<> for weeks
hUaZ<> for years
Vfaa<> found .
Weaa<> found in
Vgaa<> found on
dZYZ<> fridge .
Ycaa<> friend .
pSVZ<> from .
fZYY<> from to
YdZa<> fruit ,
XfZY<> fruit .
XeZa<> fuel ,
WgZZ<> fuel .
Vfaa<> fund .
ViXa<> g .
gXYa<> ga ,
XfYa<> ga .
fYaX<> ga kg
YeYa<> ga q
WfaZ<> ga va
UhZa<> gai .
XfYa<> game .
VgYa<> games .
ViYZ<> gao ,
UjYZ<> gao .
fXaY<> gao kg
eYZa<> gas ,
VhZZ<> gas .
eXZa<> gas a
XfZa<> gas on
UiZa<> gave .
Wfaa<> gave for
UhaZ<> gave to
Ycaa<> gay .
aeWa<> gb .
gVZZ<> gb gb
WfaZ<> gel .
ViXa<> ghe .
fWaZ<> ghe lit
VgZa<> ghi tien
aeWa<> gia .
jVWa<> gia /
gWaY<> giam %
WgXa<> giao .
VgYa<> giat .
eXaZ<> giat kg
iUaY<> giay #
TiaZ<> giay .
gVaZ<> giay cai
gXZY<> giay giam
UhZa<> gio .
Ycaa<> gioi .
Xdaa<> girl .
XeYa<> girls .
XfZa<> glasses ,
WgYa<> glasses .
WfaZ<> gloves .
WhZY<> glue .
Weaa<> go ,
kTXa<> goc )
Vgaa<> goc .
WfYa<> goi ,
UjXa<> goi .
kVaV<> goi buoi
UiYa<> gop .
TiZa<> gop tien
SfXg<> got .
gWaY<> got at
YfYZ<> got back
hVaX<> got coffees
TjZa<> got for
SmZX<> got from
YdZZ<> got in
TiZa<> got off
jZYV<> got out
Ugaa<> got selling
UhaZ<> grab .
YdZa<> grandma .
Weaa<> grave .
XfZZ<> grease .
XeZZ<> groceries .
Xeaa<> guests .
cZaZ<> gui #
UjXa<> gui .
ZdZY<> gui me
Xdaa<> guide .
WhZY<> gun .
Xeaa<> guy .
VhZa<> gym ,
VhYa<> gym .
hVbX<> gym thang
daYZ<> h ,
iZUa<> h .
dXaa<> had .
VgZa<> had off
WgYa<> hai .
XdZa<> haircut ,
WgYa<> haircut .
bdYZ<> half .
XeZa<> hall .
Thaa<> han .
eYaY<> han nam
gXaX<> han thang
WgXa<> hand .
VgZa<> hang .
UjXa<> hanh .
fWaZ<> has bugs
iTaY<> has cats
eXaa<> has fever
iTaZ<> have kids
cVZe<> hay bales
gWaY<> he #
Ydaa<> he .
WgZZ<> headphones .
gXZY<> hen h
XeZa<> heo .
UhZa<> her .
gXYY<> her of
bdXZ<> het ,
TlXa<> het .
Vgaa<> het tien
hVbX<> het to
UjYZ<> het va
Xeaa<> het voi
XeZa<> hiem ,
UiYa<> hiem .
caZZ<> hiem cai
WhYa<> him .
VgZa<> hinh .
XfaZ<> hire .
dXZa<> his .
WfZa<> his back
VgZa<> his for
gWZY<> his of
VhYa<> ho .
XXag<> ho ngay
UiaY<> hoa ,
cbYY<> hoa .
WgaY<> hoa va
UhZa<> hoan .
Weaa<> hoan vi
VhYa<> hoc .
WeZa<> hoi .
UhaZ<> home .
Zcaa<> homestay .
fWaZ<> hong %
TiZa<> hong .
VgZa<> hop ,
Scfb<> hop .
Ydaa<> hosting .
XfYa<> hotel .
WgaZ<> hotel breakfast
VhYa<> hour .
UiYa<> hours .
Vgaa<> house .
hUaZ<> house has
XeZa<> hpg .
UjXa<> hrs .
WgXa<> hu .
Ycaa<> hue .
Ycaa<> hui .
Ycaa<> huong .
Ycaa<> huu .
Ugaa<> huy .
Weaa<> ice .
kTYZ<> im .
dbYZ<> in .
ZdZZ<> in for
UiXa<> inch .
Ugaa<> income .
WgYa<> instalment .
VgZa<> insurance .
Xdaa<> insurance this
VgZa<> interest .
UhZa<> internet .
eXaZ<> invoice paid
dXaZ<> iphone #
dYaZ<> iphone cu
fWaZ<> iphone gia
acYa<> is #
hVYa<> is ,
bcYZ<> is .
iUYa<> is a
fVaa<> is in
mRaY<> is today
Xeaa<> isa .
VhXa<> it .
XdaZ<> jacket ,
XeaZ<> jacket .
WfaZ<> jacket reduced
Xeaa<> jar .
WhYZ<> jars .
Wfaa<> job .
YdZa<> juice .
ZdZZ<> k #
VhYa<> k .
gWaY<> k ly
gWaY<> k to
WgXa<> karaoke .
Vfaa<> ke .
VhZa<> kem .
WfaZ<> kem va
TiZZ<> keo .
XgYa<> ket .
WeZa<> kevin .
VgZa<> kg ,
TkXa<> kg .
XfYa<> khac .
UhZa<> khach ,
UhYa<> khach .
UhZa<> kho .
VhYa<> khoa .
YeZa<> khoac ,
Xdaa<> khoac .
XeZa<> khoan .
WfZa<> khoi .
hXaW<> ki #
Weaa<> ki .
WiXZ<> kids .
Xeaa<> kids for
Vfaa<> kiem .
iVbX<> kiem thang
YeYa<> kieu .
Xdaa<> kim .
XeZa<> kitchen .
Weaa<> knocked off
XfaY<> kombucha .
hWZX<> ky #
SlWa<> ky .
eZaX<> ky :
UjXa<> l .
fXaZ<> l mieng
VhXa<> la ,
caYa<> la .
Xeaa<> lac .
Ydaa<> lad .
fXaY<> lai %
XgYZ<> lai .
Vfaa<> lai cho
VgYa<> lai tien
WfYa<> lam .
iXaV<> lam ngay
YeZa<> lamp +
Weaa<> lamp ,
XfYZ<> lamp .
VjWa<> lan .
Uhaa<> landed .
kRZa<> lands .
XeZa<> lang ,
WgYa<> lang .
TiZa<> lanh ,
TiYa<> lanh .
jTaZ<> lanh do
TiZa<> laptop .
iTaZ<> laptop giam
UhaZ<> last on
kUZY<> lat n
Xdaa<> latte .
VhZa<> lau .
XeZa<> laundry .
TkXa<> lay .
WfYa<> lb .
TjYa<> le .
kSZa<> leaves .
XfaY<> left .
fVaa<> len .
gaVa<> len mot
daYa<> len roi
Ycaa<> leo .
Xdaa<> lesson .
eYaY<> level #
Vfaa<> licence .
Xdaa<> lidl .
XfYa<> lieu .
XgaY<> light .
Xeaa<> limit .
WgaZ<> linh .
UgaZ<> list .
VjWa<> lit .
VbfZ<> litres .
WiZX<> litter .
UjWa<> lo .
Xdaa<> loa .
WhXa<> loc .
eYaZ<> locker .
Xdaa<> locks .
UhZa<> log for
WhXa<> loi .
VgZa<> lol .
UjXa<> lon .
Ydaa<> long .
eYaZ<> lop #
UhZa<> lop .
iWYY<> lop a
lQZZ<> lop chieu
gVaZ<> lost kilos
hUaZ<> lost nil
UiYa<> lost on
iTaZ<> lost this
Xeaa<> lottery .
YeZa<> lua .
ViYa<> luc .
kRZZ<> luc gio
jTYZ<> luc h
UiYa<> lunch .
Vfaa<> lunch ty
YeZa<> lung .
UjXa<> luon .
daZY<> luong ,
WfZa<> luong .
VhZZ<> luong thang
VhaZ<> luong thuong
WgXa<> luot .
XeZa<> lut .
TjXa<> ly .
cZaZ<> m #
TlYY<> m .
jSZZ<> m now
cZZa<> ma .
Vfaa<> macbook .
Wfaa<> machine .
XfYa<> made .
Vgaa<> made from
Wfaa<> made on
Vgaa<> made selling
Weaa<> made this
UjZY<> made today
Weaa<> magazine .
VhXa<> mai .
iWYY<> mai h
WgZZ<> makeup ,
Ydaa<> makeup .
UiYa<> mam .
fYXa<> man .
XfYa<> mang .
fXaY<> march #
XfYa<> marketplace .
YdZa<> massage .
bcXa<> mat .
Uhaa<> mat tien
XeZa<> mattress .
ViXa<> mau .
eYaY<> may #
fZZX<> may .
fYaW<> may bo
eYaY<> may di
dZaY<> may ngay
XdZa<> mbb .
bcYa<> me ,
aacY<> me .
TlZX<> me and
XhYZ<> me at
YhXZ<> me for
WgYa<> me on
Vgaa<> me this
WfZa<> me to
Weaa<> me today
VhYZ<> meat .
Xdaa<> medicine ,
WgZZ<> medicine .
Xeaa<> mem .
VhZZ<> meo .
XeYa<> met .
Xdaa<> meter .
VgZa<> mi ,
UkWa<> mi .
UiZZ<> mi dua
Xeaa<> mia .
XiVb<> mieng .
VgZa<> milk .
XfYa<> mince .
YeYa<> minh .
Weaa<> minh tien
kSaZ<> minh tuoi
fWaZ<> minus out
Xdaa<> missus .
ViXa<> ml .
UjXa<> mm .
Weaa<> mo .
agVZ<> moi .
Xdaa<> mom .
XfXa<> mon .
UiZZ<> money .
WfYa<> monitor .
VgZa<> month .
VgZa<> monthly .
XeYa<> months .
XfaY<> morning .
Weaa<> mortgage .
WahX<> mot .
XeZZ<> movie .
XeZa<> mower .
VhYa<> mua .
jYbT<> mua cai
fYaX<> mua can
iYaU<> mua chi
bbaY<> mua co
fZaW<> mua con
gXbX<> mua cp
YVah<> mua kg
lTaW<> mua qua
Vgaa<> muc .
XfYa<> mui .
WfZa<> mum .
Ugaa<> mung .
gWZZ<> mung moi
eYYa<> muoi .
UhZa<> muon .
Vfaa<> muon mua
XeZa<> museum ,
WfZa<> museum .
eYZa<> my .
UhZa<> my back
cZZZ<> my for
edYW<> my of
WfZZ<> myself .
WfZa<> n .
hVaY<> n d
Xeaa<> na .
XfaZ<> nachos .
jXVZ<> nam .
TjYa<> nang .
jTaY<> nang ky
Wfaa<> nanh .
acYa<> nay .
dYaZ<> nay do
iTZZ<> nay gio
hUaZ<> need eggs
Xeaa<> needles .
fWaZ<> nem #
YeZa<> net .
Ycaa<> netflix .
eYaZ<> new #
dbXZ<> new .
XeZa<> ngan .
eXaZ<> ngan ky
ecUa<> ngay .
VhZa<> nghe .
WgXb<> nghi .
WfZa<> nghiep .
WgYa<> ngo .
dZZa<> ngoai .
bbYZ<> ngot .
fTfX<> nguoi ,
Refa<> nguoi .
XeYa<> nguyen .
Rkaa<> nha ,
ZdZa<> nha .
fXaZ<> nhac h
fYYa<> nhan .
VhYa<> nhan tu
TiZa<> nhap .
dZaY<> nhap thung
UjXa<> nhap tu
UhZa<> nhat .
hUaZ<> nhat tuoi
WgZZ<> nhau .
lUYX<> nhau nam
Ydaa<> nhiet .
Wfaa<> nho .
hVaY<> nho gb
WgYa<> nhot ,
VhYa<> nhot .
WfYa<> nhua .
fXaY<> nhua cai
XeZa<> nhuom .
XfYa<> ni .
Xdaa<> night .
WhWa<> nights .
fXaY<> no #
eYaY<> no ,
bcXa<> no .
gWZZ<> no paid
Wfaa<> noi ,
VhZa<> noi .
UiYa<> nong .
mQZZ<> nong do
WgZZ<> noodles .
XeZa<> nop .
fXYZ<> not .
UhZZ<> note for
UiYa<> nua .
fXZZ<> number ,
mPZZ<> number .
VhZa<> nuoc ,
TjYZ<> nuoc .
WfZa<> nuoc thang
Xdaa<> nuong .
UjYa<> o .
fXZZ<> of #
jVYY<> of ,
hbVY<> of .
fVZa<> of a
eYZZ<> of for
SjZZ<> of from
mTXZ<> of in
VhZZ<> off of
Ycaa<> office .
UkYY<> oil .
fXZZ<> oil l
Weaa<> om .
cbYa<> on ,
caYa<> on .
bdXa<> one .
XgYa<> ones .
UhZa<> ong .
XeYa<> onions .
Ugaa<> online .
gVaZ<> only hours
fWaZ<> only more
Wfaa<> order .
hWZX<> our of
TiZa<> out .
UhaZ<> out for
kTYZ<> over .
hUZZ<> over on
WgZZ<> over this
XfYa<> overtime .
fXaZ<> p #
eZZZ<> p .
ViXa<> pack .
Weaa<> package .
XeYa<> packs .
lQZZ<> page .
dZaY<> pages days
XgYa<> paid ,
SjZa<> paid .
UhaZ<> paid at
RmYZ<> paid for
WfZa<> paid rent
dZZa<> paint .
XeaZ<> pan .
WiYY<> paper .
Xdaa<> paracetamol .
WgZZ<> parking .
VhYa<> part .
XfYa<> parts .
VhYa<> pass .
gWaZ<> past .
SkZa<> pay .
cbYZ<> pay for
Vfaa<> paycheck .
VhZZ<> paying for
VgZa<> payment .
cbaX<> payment of
Xeaa<> payout .
XdZa<> payout for
WfYa<> pcs .
Ycaa<> pension .
WjWZ<> people .
Xeaa<> permit .
WfZZ<> petrol ,
VgZa<> petrol .
Xdaa<> petrol and
Weaa<> pham ,
XfZa<> pham .
XfYa<> phan .
Xdaa<> pharmacy .
Xeaa<> phat .
kTYZ<> phe #
SlYa<> phe .
Tiaa<> phe dua
hXaX<> phe ly
gWZZ<> phi #
SkYa<> phi .
Ycaa<> phieu .
WiWa<> phim .
Uhaa<> phim chieu
UhZa<> pho ,
VgZa<> pho .
TiaZ<> pho dua
WfZa<> phone ,
eYZa<> phone .
fWaZ<> phong #
UhYa<> phong ,
cWeZ<> phong .
jVXZ<> phong tang
dYaZ<> phong tra
eZaY<> phong tuan
WfaY<> photos .
Xeaa<> phu .
XfXa<> phuc .
XeZa<> phuong .
XfYa<> phut .
XfaY<> picks .
XdZa<> pie .
VgZa<> pin .
Ydaa<> pint .
XfYa<> pints .
eYaY<> pitch .
XeZa<> pizza ,
XfZZ<> pizza .
XdZa<> pizzas and
XgYZ<> pk .
Xdaa<> place .
WgaY<> plasters .
Wfaa<> plate .
hVaY<> platform .
fXaZ<> plot b
Weaa<> plugs .
YdZa<> plumber .
XgZY<> plus tip
XfaY<> pot .
dYaY<> potatoes kg
Weaa<> prescription .
Xdaa<> present .
hWYZ<> pressure over
cbYY<> price .
XeZa<> priya .
XfYa<> prize .
gYZX<> pump .
Xdaa<> put .
VhZa<> put down
Rkaa<> put in
VgaZ<> put into
Weaa<> put on
dZaY<> q #
hXaW<> q .
TiZa<> qua .
Vgaa<> qua tuan
eYXa<> quan .
Weaa<> quarterly .
VgZa<> quat ,
XgYa<> quat .
UgaZ<> quay .
ViXa<> que .
Wfaa<> quoc .
Ycaa<> quolo .
hUaa<> quoted for
gZaW<> quy #
ZcZZ<> quy .
XfXa<> quyen .
RkZa<> r .
WgYa<> ra .
TiZa<> ra mua
Xdaa<> rac .
WgaZ<> raffle .
Wfaa<> ram .
fXaZ<> ram gb
XeZa<> ramen .
XfXa<> ran .
gWZZ<> ran km
VhZZ<> rang ,
ViYa<> rang .
Xdaa<> rang nhe
XfYa<> rau ,
UhZa<> rau .
VfaZ<> rau dua
iVZY<> read pages
Xdaa<> rebate .
Wfaa<> received .
Wfaa<> received from
Xdaa<> received last
Wfaa<> received on
Xeaa<> recieved from
Vgaa<> record for
Uhaa<> refund for
Vfaa<> refunded .
Ydaa<> registration .
Wfaa<> removal .
Ugaa<> renewal .
VgZZ<> rent ,
UhZa<> rent .
VgaZ<> rent a
Xdaa<> rent for
ViZY<> rent now
WgZZ<> rental .
WfZa<> repair .
XeZa<> repairs .
Vfaa<> replaced .
Xdaa<> resoled .
UhZa<> returned .
XeaZ<> ribbon .
WiYZ<> rice .
Xdaa<> robux .
ZdYa<> roi .
Vgaa<> roll .
XeaY<> rolls .
Wfaa<> roof .
fYYa<> room $
iVYZ<> room ,
eZYZ<> room .
iTaa<> room is
eXaZ<> room paid
WfYa<> round .
Weaa<> royalties .
ViXa<> run .
Xdaa<> ruou .
TiYa<> s .
lQZa<> s and
fWaZ<> s degrees
RkZa<> s for
eYaZ<> s of
hVYa<> sac #
Ycaa<> sac .
WhYa<> sach ,
UiYa<> sach .
Ycaa<> salaries .
WhZY<> salary ,
WfZa<> salary .
WhZZ<> salary bonus
gWaY<> sale %
Vfaa<> sale .
Xdaa<> sallary .
Vgaa<> salry .
Weaa<> sam .
eYZY<> san #
ZcZa<> san ,
WgYa<> san .
WgZZ<> sandwich .
VhZZ<> sang ,
UjYa<> sang .
ZXaf<> sang me
YfXa<> sanh .
XfYa<> sao .
VgZa<> sat .
Xdaa<> saturday .
YfXa<> sau ,
TjYa<> sau .
gXaW<> sau thang
XeaZ<> sauce .
Tiaa<> save for
Weaa<> saved on
Wfaa<> saved this
Weaa<> savings .
WfZa<> say .
Weaa<> scholarship .
XeZa<> school .
XfYa<> scooter .
cZaa<> screen .
XfZZ<> screenwash .
Vgaa<> send for
Vfaa<> sent .
Weaa<> sent back
TiZZ<> sent for
Xdaa<> sent home
TiaZ<> sent to
Xeaa<> seo .
Weaa<> sep .
Vfaa<> service .
WfZa<> shampoo .
WfZa<> share .
Xdaa<> sheets .
Wfaa<> shift .
UhaZ<> ship .
Xeaa<> shirt .
XeaZ<> shoes (
XfaY<> shoes ,
XfZZ<> shoes .
XeZa<> shoot .
cZZZ<> shop .
Xdaa<> shopee .
UjZZ<> show .
Xeaa<> show total
Ycaa<> sim .
gWaY<> sinh #
Wfaa<> sinh .
ZeaX<> sinh may
XeZa<> sister .
iVZX<> size #
gXaX<> size ,
fXaY<> size .
gVaZ<> slept hours
fWZZ<> smoking weeks
XfaZ<> snacks .
gYaW<> so #
mXVX<> so .
TkYZ<> so for
fXbX<> so to
kSZZ<> so tre
XfaY<> soap .
VhYZ<> socks .
UkWa<> sold .
ZXdb<> sold jars
UiZZ<> sold worth
Xdaa<> som .
Vgaa<> son .
VgZa<> spent .
WjYX<> spent on
gWZZ<> spf #
WfaZ<> sponges .
Xdaa<> spotify .
hVZZ<> st #
acaZ<> st .
WfaZ<> stall .
WhYZ<> stamps .
Weaa<> station .
Weaa<> stipend .
gXaX<> story tickets
Wfaa<> strings .
Weaa<> strips .
XeYa<> stuff .
VgZa<> su .
UiYa<> sua ,
TjYa<> sua .
VhZZ<> sua voi
XgWa<> suat .
WgZa<> sub .
Weaa<> subs .
Vfaa<> subscription .
XfXb<> sugars .
Xeaa<> suit .
WgZZ<> supplies .
Ycaa<> support .
XfaZ<> sushi ,
XfZZ<> sushi .
Xdaa<> sv .
WgYa<> swimming .
iXaV<> t #
afXY<> t .
Weaa<> t tien
VgZa<> ta .
eaYZ<> table .
Wfaa<> tablets .
WeZa<> tac .
Xdaa<> tai .
YdZa<> takeaway .
UjXa<> tam .
daXb<> tan .
oTXW<> tang .
WgYa<> tap .
XeaZ<> tape .
VgYa<> tat .
XfYa<> tau .
Vgaa<> tax .
XeaZ<> taxi ,
UiZZ<> taxi .
WgYa<> tay .
hUaY<> te #
XeZa<> te .
UiZZ<> tea .
Xdaa<> team .
eXYa<> ten .
XeZa<> test ,
Weaa<> test .
UgZa<> tet .
cbXa<> th .
Xdaa<> thai .
hXaX<> thang #
WhZY<> thang ,
fcWX<> thang .
gWaX<> thang :
gXaX<> thang da
eYaY<> thang nhan
dYaa<> thang ve
cZZa<> thay .
lUXY<> the .
UhZa<> the back
iVXa<> the bus
SjZa<> the chieu
iWYY<> the film
Ubfb<> the for
Vfaa<> the from
Vfaa<> the he
UjZZ<> the i
fYaX<> the of
kTXa<> the show
hWZY<> the st
mUXX<> the th
Xeaa<> the vo
cZaZ<> the year
TkYZ<> them .
ZdaX<> them chi
Weaa<> them the
Weaa<> them tien
UlYX<> then on
WfZa<> theo .
WgZZ<> thi .
WgYa<> thieu .
WgZa<> thing .
VgZa<> thit ,
XfYa<> thit .
bcXa<> tho .
VgZa<> thoai .
jTZZ<> thoai sale
lQaZ<> thoi .
Weaa<> thru .
hXaW<> thu #
ddWY<> thu .
jVaW<> thu luc
dYaY<> thu minh
eXaY<> thu nhan
dZaZ<> thu quen
XfZZ<> thu tien
VfZa<> thua .
VgZa<> thuat .
UiYa<> thue .
VhYa<> thung .
hVZZ<> thung chai
fWaZ<> thung goi
dYaZ<> thuoc #
TjZa<> thuoc .
jSaa<> thuoc tuan
UiZa<> thuong .
WgZZ<> ticket .
WkVa<> tickets .
XfYZ<> tickets and
eVfW<> tickets each
XYXj<> tickets x
Xdaa<> tiem .
UhZa<> tien .
VjWa<> tieng .
Ycaa<> tieu .
Ugaa<> tieu cho
VgZa<> tieu vao
fXZZ<> till ,
Weaa<> till .
WfZa<> time .
Xdaa<> tin .
caZZ<> tinh .
TlZX<> tip .
XgZY<> tipped .
UjYZ<> tips .
Xdaa<> tires .
Xdaa<> tithe .
Xdaa<> tncn .
dcWZ<> to ,
kYUY<> to .
iVXa<> to a
Weaa<> to at
iUZa<> to from
Weaa<> to on
QlaZ<> to this
Weaa<> to today
WgXa<> toan .
XeZa<> toc ,
VgZa<> toc .
VhYa<> today .
ZYeZ<> today each
YfYa<> toi ,
UjXZ<> toi .
jWZX<> toi h
UhZa<> toi tien
Xeaa<> toll .
VhYa<> tom .
eYaY<> tom thung
VgZa<> ton .
Vgaa<> ton de
cbYa<> tong .
Wfaa<> tonight .
WiYZ<> took .
UiaY<> took at
Weaa<> took for
dYaZ<> took off
WgYa<> total .
VhXa<> towels .
XhYY<> toys .
XfZa<> toys and
VgaZ<> tra ,
UjXa<> tra .
Ugaa<> tra cho
Wfaa<> tra no
YfYZ<> tra roi
ZfZY<> tra tien
UiYa<> trai .
YdZa<> train .
UhaZ<> tram .
VhYa<> trang .
UhaZ<> transferred to
WfZa<> tre .
Ycaa<> tri .
jYaT<> trieu nguoi
XeZa<> trinh .
Weaa<> tro .
dcZW<> tro phong
mPZZ<> troi do
fYZY<> trong nam
ViXa<> tru .
TiZZ<> trua #
UiaY<> trua ,
Wfaa<> trua .
XfZa<> truck .
UiZZ<> trung ,
SmXa<> trung .
gVaZ<> trung qua
hVaY<> trung vi
eZXa<> truoc .
Weaa<> truong .
kVVa<> tu .
SkYa<> tuan .
Weaa<> tuc .
lQZa<> tues .
ViXa<> tui .
UhYa<> tuoi .
Weaa<> tuong .
hUaZ<> turned on
fWaa<> turned today
jSaZ<> turned yesterday
WhXa<> tuyp .
WgaZ<> tv ,
VhXa<> tv .
WfZa<> two .
VgZa<> tyres .
eXaZ<> u s
XeaZ<> uber to
Ydaa<> umbrella .
VgZa<> ung .
WfZa<> unit .
hWZY<> up %
TjZZ<> up .
cZZa<> up for
VgaZ<> update .
YdZa<> upstairs .
VkVa<> us .
Weaa<> us for
UhaZ<> used for
WgZZ<> va .
VkXY<> va cho
Wfaa<> vai .
Vgaa<> van .
eZYY<> vang .
XeZa<> vat ,
WfZZ<> vat .
VhZa<> vay .
UhZa<> ve ,
SkYa<> ve .
jUYZ<> ve khuyen
XdZa<> vegetables ,
XfZY<> vegetables .
XfZZ<> vet .
VhYa<> vi .
Xeaa<> viec .
TjYa<> vien .
Xeaa<> viettel goi
Ycaa<> visa .
YfXa<> vit .
Wfaa<> vitamin ,
WfZa<> vitamin .
Xeaa<> vitamins .
VgZa<> vo ,
UiZa<> vo .
Vgaa<> vo tien
dbWa<> voi .
YfYa<> von .
Ycaa<> vot .
WfZa<> vu .
Ycaa<> vuon .
Xeaa<> vy .
YfXa<> w .
Weaa<> wage .
VgZa<> wages .
gVZZ<> waited minutes
gVaZ<> walked miles
Ydaa<> wallet .
hVZZ<> want for
YdaZ<> wanted for
gVZZ<> wants for
hVYa<> was )
iUZZ<> was ,
ZfXY<> was .
TlZX<> was and
SkZZ<> was for
Sjaa<> was in
iVZY<> was last
VgaZ<> was this
XeaZ<> wash ,
WhZY<> wash .
YdaZ<> watch ,
XfZa<> watch .
dYZa<> water ,
UiZZ<> water .
XeaZ<> water internet
VfZa<> wave .
Weaa<> wedding .
TjZa<> week .
Vfaa<> weekend .
XfYa<> weeks .
gWaZ<> weighs kilos
hVYa<> were )
dYaY<> whey lbs
Weaa<> white .
Xeaa<> wife .
Ydaa<> wife for
WeZa<> wifi .
caYa<> win .
YeYa<> wine ,
WhYZ<> wine .
WfZa<> wipers .
XgaY<> wipes .
RkZZ<> with .
fXbX<> with sugars
XfYa<> wks .
caZa<> won .
WfaZ<> won at
Ugaa<> won in
adXa<> won on
kUXZ<> won to
Wfaa<> won yesterday
WgYa<> work .
lXUX<> x #
bXXf<> x ,
SIom<> x .
oWUV<> x =
eXYc<> x and
WZZh<> x at
gZYX<> x cm
iYXW<> x x
VgZa<> xa .
WgaY<> xach ,
YcZa<> xach .
Xdaa<> xach nhe
VfZa<> xam .
VhYa<> xang ,
caYa<> xang .
XhWa<> xang di
hWaX<> xang lit
Vfaa<> xanh .
UjYZ<> xe ,
TjZa<> xe .
fXaZ<> xe banh
hVaY<> xe cho
eYaZ<> xe gac
gXaX<> xe lo
iXaW<> xe ngay
jTZZ<> xe phut
Ydaa<> xeo .
WgZa<> xi .
XeZa<> xin .
WfZa<> xl .
YdZa<> xoay .
VhYa<> xoi .
Weaa<> xom .
Weaa<> y .
Weaa<> year .
WfaZ<> yoga .
Wfaa<> zorblax .
XPmd<@
Tfac<@alcohol and going out
fZWa<@asking
UjdU<@baby things
SkZZ<@benefits and allowances
afVa<@bills phone and internet
bYZb<@buying
XfcW<@car fuel and parts
ZiXW<@clothes and shoes
eZUe<@correcting
XkaU<@cosmetics and hair
YcZb<@deleting
YkWV<@drinks
ddVZ<@electronics
abaY<@family
daZZ<@feelings and greetings
Ugba<@friends and flatmates
YgdU<@games music and films
XfXb<@gifts and occasions
acZa<@giving money
WgbX<@groceries
eZZY<@health and units
ZeXa<@hobbies and garden
XgZY<@household things
ZgZV<@insurance taxes and fees
adYZ<@loans and debts
WkXX<@meals and snacks
ahaU<@medicine and doctors
XecX<@people and firms that pay
XfaY<@people one pays
VeZc<@pets
beXX<@places
bcZZ<@receiving money
cdYX<@refunds and paybacks
bgXW<@religion and donations
ZcXc<@rent and housing
YgWa<@repairs and services
cdYX<@savings and investments
WfZa<@school and books
ZhWZ<@shops and brands
YgYY<@sports
XhYX<@subscriptions
dZYa<@times and dates
cfWX<@tools and materials
WfZZ<@transport
ZeaX<@travel
XgYZ<@wages and income
faYW<@weather and sport results
gWUe<@wishing and planning
WdZd<@work done for others
jaZT<a
hWYZ<abou*
iWYZ<about
Xdaa<acco*
Xeaa<accountant
SjZZ<add
WfZa<adob*
WfZa<adobe
VeYe<ads
iWZX<adul*
hXZX<adults
bgYW<afte*
beYW<after
YeXb<agai*
YfXb<again
bdZY<agen*
bdZY<agency
ZeaX<airb*
ZeaX<airbnb
WfZZ<airp*
WfZZ<airport
dbYY<albu*
dbYY<album
eXYc<all
Vgaa<allo*
Wfaa<allowance
XcYd<alte*
gYXZ<am
edXV<an
dmUS<and
ddZV<anh
Xeaa<anna
beZX<anot*
afZW<another
afYX<anti*
bdaX<antibiotics
deXW<ao
dYaZ<ap
cZaZ<app
WfZa<appl*
ZdZZ<apro*
WfZa<apron
XgZY<aqua*
XgZY<aquarium
eTXg<are
YfZY<arri*
XeZa<arrival
Xdaa<arrived
hTaa<aski*
hTaa<asking
cbZY<asse*
dbZY<assessment
hAni<at
fYZY<audi*
Ycaa<auto
iaYV<b
badW<ba
Xeaa<baby
YYYg<baby*
ZYYf<babysitter
Xdaa<babysitting
faZW<bac
WhYZ<back
XhXY<bag
bfXY<bags
TVgg<bai
ZeZY<bake*
WfaZ<bakery
dZZa<bala*
WgYa<bale*
XhZY<ball*
WgaY<balloons
XeZa<balls
fTdZ<ban
XhYY<bana*
XgYZ<bananas
acZY<band
XhYY<band*
YfZY<bands
afZW<bang
gYYX<banh
UiYa<bank
UedZ<bao
VhYa<bap
bdYY<bar
XeZa<barb*
XdZa<barber
Xdaa<bask*
XgXa<bat
YgXY<batt*
ViXa<batteries
acaZ<battery
dZaY<bau
ZcdW<bay
eZaY<bbq
hUdW<be
adYa<bean*
adYa<beans
XfZa<bed
WefV<beer
XgYZ<beer*
XgYZ<beers
WfZa<belt
hWYZ<benc*
gXZY<bench
WgZZ<bene*
XfaZ<benefit
Wfaa<benefits
ZfZX<benh
ZXZf<bep
hWaY<betw*
hVaY<between
gWZY<bhxh
ViXa<bi
aiXV<bia
fYXa<bib
ViXa<bich
ZfYY<bien
VhZZ<bieu
fXaY<big
XgYY<bike
YgXY<bill
XeZa<bill*
XeZa<bills
WiYY<bim
eZZY<bin
Xeaa<bing*
Weaa<bingo
XaXg<binh
aXeY<bird*
bXeY<birds
Xeaa<birt*
bbZY<biry*
cbZY<biryani
caZZ<biscuit
Xeaa<biscuits
XfZa<bit
Ydaa<bitc*
Xdaa<bitcoin
eZZY<blac*
ZbdX<blad*
ZbdX<blades
XfZa<blea*
XfZa<bleach
ebZX<bloc*
hWaX<block
gaWY<bo
Uhaa<boa
XeZa<boat
Weaa<boba
UgXe<boi
ZdaZ<bom
bdZX<bon
ceYX<bong
ViZY<bonu*
VjZY<bonus
YgYX<book
XjYX<book*
UkYY<books
Tccd<boot*
WYde<bootcamp
VhYa<boots
Xeaa<bop
UhaZ<borrowed
WgXa<boss
ceYW<bot
afXY<bott*
WgYZ<bottle
XeYa<bottles
dYWd<boug*
cYWe<bought
UiYZ<bowl
WgYa<box
VbfZ<boxe*
Vbea<boxes
Weaa<boy
XcYe<boys
Xeaa<bran*
SghW<brea*
SeiW<bread
WhYZ<breakfast
WfYa<broa*
XfZa<broadband
Xeaa<brot*
Xeaa<brother
WafZ<brou*
WafZ<brought
WfZZ<brow*
XeZa<brun*
XeZa<brunch
XfZZ<brus*
XfZZ<brushes
fXZZ<btc
jVXa<bu
fbXX<bua
ViYY<buck*
XfaY<bucket
eaXZ<buff*
eaXZ<buffet
Wfaa<bui
WiZY<bulb
aXYe<bulb*
aYYe<bulbs
YgZY<bull
ZeXZ<bun
WfaZ<buns
ZYgW<buoi
ViYa<burg*
WhYa<burger
feXV<bus
XfaY<busk*
gXZY<bust
ebXZ<but
ZeYZ<butc*
ZeYZ<butcher
YgZY<butt*
bcZY<butter
adYZ<buy
ccYY<buyt
jYYW<by
aeYY<c
feVV<ca
WiYY<cab
eWeW<cabi*
eWeW<cabin
bcZY<cabl*
ZdZZ<cable
dZaZ<cables
acaY<cafe
YXbe<cai
YhXX<cake
Weaa<call*
XfYa<calp*
XeYa<calpol
WYce<calv*
WYce<calves
bgYV<cam
agZW<came
ZeaY<came*
ZdaY<camera
XfZa<camp
XeZa<camp*
fdWW<can
UidW<cand*
VgdW<candles
ZfZY<canh
dZaZ<cani*
cZaZ<canin
WedX<cans
dbZY<canv*
pRWZ<cao
kXYW<cap
XhYZ<car
VkYX<card
cdYY<card*
ccYY<cards
WgaZ<carr*
VgaZ<carrots
ZaYe<cart*
ZXae<cartridges
ViZY<case
WgYZ<cash
VgZa<cash*
Vgaa<cashback
fbaU<cat
cfXX<cau
XeWd<cay
WeZa<cent*
XZae<cert*
Xdaa<certificate
bdXZ<cf
YgZX<cha
acYZ<chac
YgXZ<chai
XhXY<chai*
ZdZY<chain
UiYZ<chair
XgZY<chal*
WfWd<chan
YgXZ<chan*
bcZZ<chanh
hUaZ<chap*
iUaY<chapter
ccYY<char*
VjYZ<charger
Wfaa<charges
XgZY<chau
jUZX<chay
ceYX<che
VgZa<chec*
Vfaa<check
VjYY<chee*
ViYY<cheese
WgZZ<chem*
WgZZ<chemist
WhXa<chen
Xeaa<cheq*
Xdaa<cheque
ZdbW<chi
fcWX<chia
gaYX<chic*
adYZ<chicken
beWa<chie*
XeYa<chiec
Ycaa<chien
cdXZ<chieu
VeeX<chil*
WhYY<childcare
Ydaa<chim
XgYZ<chip*
XeZa<chips
adWa<chiu
XeXc<cho
ViYZ<choc*
VhYZ<chocolate
ahYV<choi
bcYZ<chon*
bcYZ<chong
ZeaX<chot
Vfaa<chri*
faYW<chu
cdYX<chua
XeZa<chuc
acdV<chun*
ZcdV<chung
ZbWe<chuo*
YfXa<chuoi
aWae<chuong
WdcY<chuy*
VecY<chuyen
ZfYY<ciga*
YgYY<cigarettes
WgZZ<cine*
WgZZ<cinema
VjXZ<ck
VhYZ<clam*
abWd<clas*
aZXd<class
beWa<clea*
fZaX<clean
ZbYd<cleaned
ZgYX<cleaner
Xdaa<cleaning
ZeZZ<cleared
fZXZ<clip
WeZa<close
WhYY<clot*
WiYY<clothes
Vdba<club
WhXa<cm
nWUY<co
WcYd<coac*
VhZZ<coat
VjYZ<coc
WgYZ<cock*
jUXZ<code
YjWX<coff*
XjXX<coffee
bdXZ<coffees
WhZY<coke
ThWe<coll*
VeXe<collected
eYYZ<colo*
eYYa<colour
ZbWe<com
cZaZ<comb*
adaY<comm*
bcaY<commission
Weaa<company
dXYc<con
ddXY<conc*
ViYZ<concert
cbYa<cond*
YcgU<cong
Wfaa<cons*
VhYa<cont*
Wfaa<contribution
fWaa<conv*
VhZZ<copa*
VhZZ<copay
WgYa<copi*
fXaY<copp*
fXaY<copper
ZcaZ<cors*
ZcaZ<corsa
YhYY<cost
ebZW<cost*
ebZV<costco
XhYZ<cot
bdXZ<coun*
WgYa<coup*
ZdWc<cour*
ZdXc<course
XeZa<cous*
WfZa<cousin
afYX<cove*
YgYY<covered
Ycaa<crac*
Ycaa<crackers
YhXY<crea*
ViYY<cream
XfZZ<creams
dZZZ<creatine
VhYa<cred*
XeZa<credit
Xdaa<credited
YeYa<crew
WfZa<crib
XfaY<cris*
XeaY<crisps
WfZa<croi*
acYZ<ct
WfZa<cty
afYY<cu
hTeV<cua
beYX<cuc
XfaY<cung
ZeXZ<cuoc
bfYW<cuoi
ZeWa<cuon
XgXa<cupc*
Xdaa<curr*
Xdaa<curry
ViYY<curt*
WhZY<curtains
bdYY<cust*
eZYZ<cut
dbYY<d
ZhXW<da
eZZY<dac
Vgaa<dad
hZXX<dai
dcYX<dam
ddYX<dan
gXXa<dang
fZZY<danh
aWjV<dao
adZY<dap
dXXd<dat
YhZW<dau
XeZa<daug*
XeZa<daughter
fcXW<day
ViXa<days
bcUc<dc
jVZY<de
gXZZ<dead*
gXZZ<deadline
WfZa<deal
ZbeW<deli*
VhZZ<delivery
ahWW<dem
ZgYX<den
YgZY<dent*
YfZY<dentist
WfZa<dep
UhdW<depo*
TjaY<deposit
Xeaa<desk
ZeZY<dete*
YfZY<detergent
gWYb<di
eaZX<dia
ViYY<diap*
ViYY<diapers
eYaY<dich
YdXd<did
iXZW<diem
edWX<dien
YgXZ<dies*
YgYZ<diesel
XfZZ<dieu
caaY<dinh
YhYX<dinn*
YhYX<dinner
Xdaa<dinners
Weaa<dist*
Ycaa<distribution
Uhaa<divi*
Vgaa<dividend
Weaa<dividends
eWba<do
hYYX<doan
YgZX<doct*
YgZX<doctor
WhZY<dog
iZVY<doi
ddXX<don
WiYX<dona*
Xdaa<donated
VhZZ<donation
fYXZ<done
dYdV<dong
ccYY<door
WgYa<door*
jaYS<dot
XeZa<down
acYZ<dres*
bbYZ<dress
eXaa<dril*
fWaa<drill
aeYY<drin*
bdYY<drinks
VddZ<driv*
VhZa<drop*
Weaa<dropped
adYZ<drye*
adYZ<dryer
Xdaa<dt
fcYW<du
eTac<dua
hXZX<duc
gWZZ<due
VgaZ<dues
VgZa<dui
kWXX<dung
bZYc<duoc
XeaY<duoi
ccZX<duon*
dcZX<duong
eaZX<e
dcXY<each
YfYZ<earn*
ViYZ<earned
ZcaZ<eats
YdZa<ech
YcYc<edit*
WfaZ<editing
bXZd<editor
XgZY<egg
VlYX<eggs
WfZa<elec
UjYY<elec*
WgZa<electric
VhZY<electricity
XdZa<elev*
XeZa<eleven
dYaZ<elix*
eYZZ<elixir
XafX<em
dZZZ<engl*
SiXd<entr*
SiWe<entry
XeZa<enve*
Xdaa<envelope
dYaZ<euro
bWdZ<even*
dZaY<ever*
daZY<exam
ZdZZ<expe*
UhZZ<expense
VhYZ<extr*
VhYa<extra
XfaZ<eyeb*
XfaZ<eyebrows
iWZY<f
YfZY<fair
Weaa<fami*
Weaa<family
gYXZ<fb
ZhYW<feb
ZiXW<fee
XeZa<feed
Vfaa<fees
WhYZ<felt
ccYY<ferr*
cdYX<ferry
ZcaZ<fill*
VZiY<film
VhZZ<filt*
WgaZ<filter
ZfYX<fina*
aeYX<finally
Xeaa<finance
UiZZ<fine
cdZW<fire*
daZY<firs*
daZY<first
Weaa<fish
afXX<fitt*
WgZZ<fitting
Xeaa<flak*
XeZa<flakes
YfZZ<flas*
hZZV<flat
bcaY<flat*
XgaY<flatmate
YiXY<flig*
WiYZ<flight
adYY<flights
ceXX<flou*
ceXY<flour
ViZY<flow*
ViZY<flowers
cbYZ<flye*
dbYZ<flyers
WgYZ<foam
bfYX<food
dbYZ<foot*
cbUd<for
acZa<form*
bbYa<formula
TiaZ<foun*
UhaZ<found
eYaY<fpt
WgZZ<fri
fYYZ<frid*
fWaa<friday
cbYZ<fridge
WhYZ<frie*
Ycaa<friend
WfaZ<fries
nQcV<from
ViYY<frui*
WhYY<fruit
ZfYY<fuel
XeZa<full
Wfaa<fund
dcWY<g
dZWd<ga
fWaZ<gach
WgZZ<gai
YZeZ<gall*
VhYa<game
ZfXZ<game*
ZgXZ<games
VjYY<gao
caaZ<gap
ZaeX<gara*
ZaeX<garage
WeZa<gard*
Xdaa<gardening
afYY<gas
jVXZ<gate
SlYZ<gave
Ycaa<gay
beWZ<gb
WgZY<gel
cZaZ<gen
kVXY<get
ddXX<ghe
VgZa<ghi
iYVa<gia
iWaV<giai
hVaY<giam
daaX<gian*
daaX<giang
gYYZ<giao
YgYY<giat
dbYX<giay
gWaZ<gien*
gWaZ<gieng
WfaZ<gift
WhYY<gig
iYXX<gio
Ycaa<gioi
gWaY<gion*
fXaY<giong
Xeaa<girl
XbdZ<girl*
XadZ<girls
VZZg<giu
kUZW<gium
gVaZ<giuo*
gVaZ<giuong
ZeZY<give
Vfaa<give*
Weaa<given
ZgYX<glas*
XhXZ<glasses
WfaZ<glaz*
WhaX<glov*
XhaX<gloves
WhZX<glue
XgZY<go
hWXZ<goc
XfZa<gogg*
XfZa<goggles
efWV<goi
dWeX<golf
ccaW<gom
bcXZ<gop
bfZV<got
XeZa<gown
VjYY<grab
dbYY<grad*
VcfZ<gran*
XeZa<grandma
Xdaa<grant
Xeaa<grav*
Weaa<grave
WhZY<grea*
XeZZ<grease
WiYZ<groc*
WiXZ<groceries
XfYa<groo*
ZgZX<grou*
Xada<gues*
Xaea<guests
dcXY<gui
adYY<guid*
bdZY<guide
beZX<guit*
beZX<guitar
WgYa<gumt*
WgYa<gumtree
dbYY<gun
UhZa<gung
ZeZY<guy
XfYa<guys
aiWW<gym
lYTY<h
ViXa<ha
dbZX<had
ecXX<hai
ZXgY<hair
WhXa<hair*
WhYa<haircut
aeYZ<half
XeZa<hall
Vfaa<hall*
acYZ<hamm*
adYZ<hammer
dcZV<han
WjXY<hand
beXZ<hand*
aeaW<hang
ZgWa<hanh
kSZY<has
XhYY<hat
ZdaY<haul
fZYY<have
dXWd<hay
bdYY<he
SiWd<head*
ViZY<headphones
XfZa<headshots
daZY<heat*
bbYb<hem
fYZY<hen
WbYf<heo
ZddW<her
hVYa<here
YhWZ<het
WjYX<hiem
daYZ<hieu
cbaX<high*
UiYa<him
ecXW<hinh
hVYa<hip
ZiYV<hire
cdYX<his
cbZY<hit
dcZW<hive
ZbWe<ho
eWVe<hoa
adZY<hoan
afYX<hoc
iWZX<hoi
YfZY<home
Xeaa<home*
Xdaa<homestay
bXgW<hone*
cWgW<honey
eZYZ<hong
cYeW<hop
YfZY<host*
acaY<hostel
WfZZ<hosting
TgdY<hote*
TgdY<hotel
dZYa<hour
YbWf<hour*
ZbWe<hours
baWd<hous*
eaZY<house
XeZa<hpg
ceVZ<hrs
bcXa<hu
UhZa<hue
Weaa<hui
acZZ<huon*
acZZ<huong
ZeYY<hut
Ycaa<huu
bdZY<huye*
bcZY<huyen
cbZX<huyn*
dbZX<huynh
ZeaX<ice
caaZ<icloud
lSYZ<im
gcXV<in
ebVa<inch
VgZa<inco*
VgZa<income
ZeZY<ink
XgZZ<insp*
XfYZ<inspection
aeYY<inst*
bcYY<instalment
TjYa<insu*
TjYa<insurance
WiYY<inte*
VgZa<interest
YfYY<internet
kUZX<invo*
kUZX<invoice
fWaY<ip
jVaW<ipho*
kUaW<iphone
dYaZ<iron
nRcV<is
WfZZ<isa
aeXZ<it
ebYX<its
UkYY<jack*
UjYY<jacket
XfZa<jar
aaWd<jars
YeYa<jean
daYZ<job
WgZZ<juic*
VgZZ<juice
aeYY<jump*
WgZZ<jumper
eaZY<june
gbZU<k
VhdW<kara*
VedX<karaoke
YfaY<ke
XfZZ<keba*
XfZZ<kebab
XeYb<kem
dbZX<keo
WgYa<ket
YeZZ<kett*
WfZZ<kettle
WfZa<kevi*
WeZa<kevin
YdZZ<keyb*
ZdZZ<keyboard
XjWY<kg
XfYa<khac
ebYX<khac*
ebYX<khach
bbYa<kham
fYZY<khau
hXYY<kho
ceYX<khoa
YgYZ<khoa*
WgZa<khoac
dZZY<khoan
XeZa<khoang
YfZY<khoi
Vfaa<khon*
Vfaa<khong
ceZV<ki
ZdZZ<kid
ZcYb<kids
XgZY<kiem
YeYa<kieu
YbdY<kim
gXYY<kinh
XhZX<kit
XfZa<kitc*
WfZa<kitchen
iYXX<km
Wfaa<knoc*
Weaa<knocked
XfaY<komb*
XfaY<kombucha
YdaY<ktx
feWW<ky
bgWX<l
bdXZ<la
WdYd<labo*
Vfaa<lac
XfZa<lad
WZcd<lady
bfXX<lai
deZV<lam
ZgXY<lamp
Xbac<lan
hSeX<land*
XceX<landed
lRYa<lands
deYV<lang
fbYW<lanh
aeaW<lao
dZZZ<lapt*
dZZZ<laptop
WfZZ<lash*
XfZZ<lashes
aZYc<last
eWeW<lat
Weaa<latt*
Xeaa<latte
agZV<lau
XiYX<laun*
bcaX<laundromat
VjZX<laundry
YbVg<lay
ddXY<lb
WfZa<lbs
hZYW<le
WhZY<lead
lTYY<leav*
YfZY<leave
lSYZ<leaves
fWaY<led
UjZX<left
XgZZ<lemo*
mVVY<len
cXXe<leng*
acZZ<lenses
Weaa<leo
WcXe<less*
WdXd<lesson
ZZZd<lessons
iWaW<leve*
iWaW<level
UiZZ<lice*
UhZa<licence
bdXY<lich
WfZa<lidl
eYYa<lids
ZeXZ<lien
bcYZ<lieu
ccYX<ligh*
WiZX<light
YdaZ<lightroom
lTXZ<like
WceY<lime*
WceY<limes
Xeaa<limi*
Weaa<limit
XeYa<line
bbZY<linh
UgaZ<list
YhVZ<lit
VbfZ<litr*
VceZ<litres
ZgZW<litt*
YhZW<litter
faZW<live
ZeZY<live*
iaWW<lo
Xdaa<loa
dcYY<load
VdWg<loc
adaY<lock*
acaY<locker
Weaa<locks
UiZa<log
XZZe<logs
cdXY<loi
VgZa<lol
dfWV<lon
YZgW<long
jXYW<lop
fZYY<lost
gZXY<lot
YfaX<lott*
Wfaa<lottery
ZfYX<lua
kUYY<luc
VfXd<lunc*
YhYX<lunch
VhXa<lung
XYaf<luoi
cZVe<luon
XdYc<luon*
WdYc<luong
YfXa<luot
bcZY<lut
ecWX<ly
eeXV<m
beXY<ma
Vfaa<macb*
Wfaa<macbook
Vgaa<mach*
Vgaa<machine
UkYY<made
VhZZ<maga*
WgZZ<magazine
cZZa<magn*
bUdc<mai
afYX<make*
VhZZ<makeup
dbXZ<mam
XeZa<mama
dcXY<man
eaYY<mang
bdaX<marc*
bdaX<march
XeZa<mari*
ZbWd<mark*
ZZYe<market
WgYa<marketplace
WgZZ<mass*
XgZZ<massage
beXX<mat
cdYY<matt*
ccYY<mattress
gaXX<mau
aYYe<may
YdZa<mbb
YebW<me
VjYY<meat
XhYX<medi*
ViZY<medicine
gXYZ<meet*
Xeaa<mem
cbYY<meo
XfYZ<merc*
ddYW<met
WfZa<mete*
XfZa<meter
WceY<metr*
WfdW<mi
ZeYZ<mia
XeZa<micr*
fWaZ<mien
XbeZ<mien*
XbeZ<mieng
ebZW<mile*
cbZY<miles
gYaW<milestone
YeWc<milk
XeYb<milk*
YfYa<minc*
YfYa<mince
ccXZ<mine
gXXa<minh
hVZZ<minu*
hVZZ<minus
cZaZ<miss*
Xdaa<missus
aeWa<ml
ZfXZ<mm
XgYZ<mo
caZY<moc
eeWW<moi
YeaY<mom
XgXa<mon
gVaZ<mond*
gVaZ<monday
VhXb<mone*
UhXc<money
afYX<mong
XfYa<moni*
WgYa<monitor
ZeZZ<mons*
bdXY<mont*
cdYY<month
XfYa<months
XfaZ<morn*
XfaY<morning
Vfaa<mort*
Wfaa<mortgage
WcgW<mot
dZaZ<moto*
dZaZ<motor
Wfaa<move*
WhYY<movi*
WhZY<movie
XdXd<mowe*
aeZX<mower
dVYd<mua
cdZX<muc
XeZa<muff*
XeZa<muffin
gaXY<mui
VhZa<mum
kVZV<mung
caYa<muoi
RjYc<muon
YfZY<muon*
YeZY<muong
XgZY<muse*
XgZY<museum
eeYV<my
XfZZ<myse*
XfZZ<myself
ddZV<n
ViYa<na
XeaZ<nach*
XfaZ<nachos
WgZZ<nail*
WgZZ<nails
iZVY<nam
YeaY<nan
hXYY<nang
Wfaa<nanh
bbaY<nap
WhZZ<napp*
XgZZ<nappies
faYX<nay
lSaY<need
XhZX<need*
YfZY<needed
WfaZ<needles
ebZW<neig*
XeZa<neighbour
fYaX<neighbours
gWaY<nem
VgZZ<nen
XfZZ<net
Xdaa<netf*
Xdaa<netflix
eaYY<new
beXZ<ng
hZZV<ngan
dXaa<ngan*
dXaa<ngang
lYVX<ngay
eZYZ<nghe
eZaX<nghe*
dZaX<ngheo
fdWV<nghi
ccYX<nghi*
ZdYZ<nghiep
aeYY<ngo
ddWY<ngoa*
dcWY<ngoai
YfYZ<ngot
iWZX<ngu
eZaX<ngua
WZdc<nguo*
XZcc<nguoi
ZfXZ<nguy*
afXY<nguyen
YcXc<nha
hWZY<nhac
YZZe<nham
beXY<nhan
caZa<nhan*
ebZW<nhap
beZW<nhat
dWWe<nhau
dZaX<nhay
WfZZ<nhi
eZYZ<nhie*
ZcaZ<nhiet
fWaZ<nhieu
eZaX<nho
XhYX<nhot
eaYX<nhua
XeZa<nhuo*
XeZa<nhuom
eaXZ<ni
Xdaa<niec*
Xdaa<niece
UfeX<nigh*
VjYZ<night
Vbea<nights
iYWX<no
bdZY<noi
XgYa<non
kTYZ<nong
XgYY<nood*
YfYY<noodles
ZfYZ<nop
fYYZ<not
VgZZ<note
ccYY<now
WZZf<nu
VhYa<nua
oQYY<numb*
oQYY<number
bgXW<nuoc
dbYY<nuon*
dcYX<nuong
acaZ<nurs*
acaZ<nursery
dZZZ<nuts
YbVf<o
VgaZ<oc
kWUa<of
UjYZ<off
iUYa<offe*
gWYa<offering
UgXd<offi*
UgXd<office
agXX<oil
fZYY<old
fZaX<om
jSUf<on
afXZ<one
XfYa<ones
deWX<ong
bdXZ<onio*
bdXZ<onions
VgXc<onli*
VgYc<online
iYXY<only
VgZZ<op
iWYY<orde*
gXZY<order
VdfX<ot
fYYZ<othe*
fYYZ<other
gYZX<our
ZcWd<out
jWYX<over
WcXe<over*
XbYe<overtime
fZYY<p
UjXa<pack
bdXZ<pack*
Xeaa<package
YfYa<packs
WhZZ<pads
lQZZ<page
adZY<page*
adZY<pages
TiaZ<paid
ZhXW<pain*
ZgYX<paint
WedY<pair*
WddY<pairs
adYZ<pan
daaX<pana*
daaY<panadol
UiYa<pane*
WfZa<panel
bfXX<pape*
bfXX<paper
Xeaa<para*
Xdaa<paracetamol
XfYa<parc*
ZeYY<park
YiXX<park*
YhXX<parking
YgYY<part
XgXZ<part*
YfYZ<parts
VkWY<pass
VddZ<pass*
gWZZ<past
ZcZZ<past*
WYag<pate
WeZa<patr*
Ycaa<patreon
gaXX<pay
VfZa<payc*
VgZa<paycheck
VhZa<payi*
UiZa<paying
YhYX<paym*
ZgYX<payment
VgZa<payo*
WfZa<payout
eUXf<pays
WfYa<pcs
caaZ<pell*
caZZ<pellets
WfZa<pens
Xdaa<pens*
Xeaa<pension
UfWf<peop*
VfVf<people
WfZa<perm*
WfZa<permit
bcYZ<pers*
bdXZ<petr*
XgYZ<petrol
fXYa<ph
adZX<pha
YfZY<pham
adYZ<phan
ZdZY<phao
caaX<phar*
acaY<pharmacy
WgaY<phat
cdXY<phe
gZXY<phi
WfaZ<phie*
Wfaa<phieu
afWZ<phim
YgZX<pho
eZcV<phon*
ZfYY<phone
fXdV<phong
afZW<phot*
bbaY<photo
ViZY<photos
ccZX<phu
bdXY<phuc
beYX<phuo*
ZfYY<phuong
WgYa<phut
aeZY<pick*
XfaY<picks
WfZa<pie
XgYZ<piec*
YfYZ<piece
WgZa<pier*
afXX<pill*
bdYZ<pillows
ZgZW<pin
YeZZ<pint
XfXa<pint*
XfXa<pints
dcXX<pitc*
ddXX<pitch
UkXZ<pizz*
VjYZ<pizza
XeYa<pizzas
XgYZ<pk
Xeaa<plac*
Weaa<place
UhWd<plan*
XgYZ<plants
ZfYX<plas*
WgaY<plasters
dXeX<plat*
WgZZ<plate
iVaY<platform
YbeX<play
fXaZ<plot
baaY<plugs
XfZa<plum*
WfZa<plumber
YjYV<plus
YeZZ<pole
XgYZ<poli*
XhYZ<polish
ZdZZ<pood*
ZeZZ<poodle
XeZa<popc*
XfZa<popcorn
faWZ<port
Uccc<port*
XfZZ<post
YdXc<post*
dZaY<postage
XfaY<pot
bbaY<pota*
eYaY<potatoes
bcYZ<powd*
adYZ<powder
XeZa<powe*
XeZa<power
XdZa<prem*
YdZa<premium
ZccX<pres*
Vafa<prescription
YfZZ<present
hWYZ<pressure
WfZa<pret
eaYZ<pric*
eaYY<price
ZgYX<prin*
bcaX<printing
XeZa<priy*
WfZa<priya
WgYa<priz*
WgYa<prize
gZXZ<pro
adZY<prot*
jWaV<ps
WZZg<pub
gYZX<pump
XhYX<put
kWZV<q
fbWY<qua
gbYW<quan
fZZX<quan*
fZZX<quang
Vfaa<quar*
Weaa<quarterly
ZgYX<quat
YeZZ<quay
eaWZ<que
aYdZ<quoc
Ycaa<quol*
Ydaa<quolo
iTZa<quot*
iTZa<quoted
gaaU<quy
XfXa<quye*
XfXa<quyen
dfXV<r
beYX<ra
WbfY<rac
adZY<rach
WfZa<radi*
WfZa<radio
ZfZW<raff*
ZfZW<raffle
cbZZ<ram
aeZY<rame*
aeZY<ramen
iVYZ<ran
SkYZ<rang
VeeX<rate
TkYZ<rau
XfaY<ray
hWZY<read
XeZa<reba*
XeZa<rebate
YfYZ<rece*
TiaZ<received
XgYZ<recert
Weaa<reci*
Xeaa<recieved
VgZa<reco*
Vgaa<record
YeaY<redb*
YeaY<redbull
cZaZ<refi*
Vfaa<refr*
WfZa<refresher
YfZY<refu*
ZdZZ<refund
UhaZ<refunded
VgZa<regi*
VgZa<registration
ZdaY<rego
VgZZ<remo*
Wfaa<removal
cbYZ<rene*
dbYZ<renewal
RkXc<rent
adZY<rent*
bdZY<rental
XhYY<repa*
VhYa<repair
XgZZ<repairs
Vgaa<repl*
Vfaa<replaced
WgaZ<reso*
WfaZ<resoled
VgZZ<rest*
Weaa<restock
XiYX<retu*
YhYX<returned
iVaX<revi*
gXZY<ri
XeaZ<ribb*
WfaZ<ribbon
YhXY<rice
XfYa<ride*
dZYa<rien*
caYa<rieng
UbZf<rieu
eYZZ<robu*
dYaa<robux
cbYY<roi
XgYZ<roll
UkYX<roll*
WhZY<rollers
WgZZ<rolls
YeaY<rom
fVaZ<rong
Wfaa<roof
kWXX<room
VgZZ<rope
XgYY<roun*
WhYZ<round
gXZZ<rout*
gWZZ<route
Xdaa<roya*
Xdaa<royalties
WgaY<rubb*
ebYY<rug
ViXa<run
bbaY<rung
ZeYZ<ruoi
Xeaa<ruou
gZYX<s
fYYZ<sac
ddXY<sach
TjZZ<sala*
Xdaa<salad
Ycaa<salaries
TkZZ<salary
jVZX<sale
ZfZX<sale*
ZeZX<sales
Xdaa<sall*
Xdaa<sallary
Xdaa<salo*
Vfaa<salr*
Ugaa<salry
XfaY<salt
dZZZ<sam
dfYU<san
afXY<sand*
WhYZ<sandwich
XfYZ<sandwiches
YeVd<sang
YfXa<sanh
afXY<sao
XfWd<sat
VgZa<satu*
WgZa<saturday
ddWX<sau
WgZZ<sauc*
WgZZ<sauce
XaeZ<saus*
cbYZ<save
cdYX<save*
bbZY<saved
Vgaa<savi*
Vgaa<savings
daZY<say
kTYZ<says
WbdZ<scar*
WfZa<sche*
Xdaa<scheme
Ucbd<scho*
Weaa<scholarship
Vabd<school
YaeZ<scoo*
YadZ<scooter
ViZY<scra*
dcXX<scre*
fXaY<screen
XfZZ<screenwash
Weaa<seas*
faYY<seat
YeZZ<seat*
cbYZ<seco*
eXaZ<second
WgaY<seed*
QmZZ<sent
Xeaa<seo
Vfaa<sep
bdYZ<serv*
bcYZ<service
dcZX<sess*
eZaX<session
aadX<set
XeZa<shak*
XeZa<shake
ZfZX<sham*
afZW<shampoo
VdcZ<shar*
VjYX<share
ZfYX<shee*
bcZX<sheets
XgZZ<shif*
YeZZ<shift
agZV<ship
YfYY<shir*
bbZY<shirt
WgZZ<shirts
UjZY<shoe*
UkZY<shoes
YeaZ<shoo*
YeZZ<shoot
afXY<shop
dbYX<shop*
dZaX<shopee
TjZZ<show
XgZZ<side
XeZa<sign*
ZeZY<sili*
aeZX<sim
gVaZ<sinc*
gVaZ<since
ddXX<sinh
WfYa<sip
dZaZ<sis
Wfaa<sist*
Wfaa<sister
fXYZ<site
YeaZ<sitt*
YeaZ<sitter
qSYU<size
XhYY<skat*
ZfZX<slee*
aeZX<sleeves
gWaY<slep*
gXaX<slept
gVZZ<smok*
fWZZ<smoking
bdYY<snac*
WgZY<snacks
iYUa<so
VjYY<soap
VjYY<sock*
VjYY<socks
WfZa<sofa
XeZa<soft*
WZeb<sold
caaX<som
bcZX<son
hXXY<sot
WiYX<spen*
WiYX<spent
iVZZ<spf
fYYZ<spli*
fYYZ<split
ViaY<spon*
ViZY<sponges
WgZZ<spot*
WgZa<spotify
bbYa<squa*
gXZY<st
eaZX<stag*
fZZX<stage
XfZY<stal*
XgZY<stall
afXY<stam*
afXY<stamps
fYaX<star*
gVaZ<starts
dZYa<stat*
dZYa<station
YhYX<stic*
WgaY<stickers
fXZZ<stil*
gXYZ<still
YdaZ<stin*
YdaZ<sting
Weaa<stip*
Weaa<stipend
gXaW<stor*
hXaW<story
VjXZ<stra*
acaY<stre*
daaY<stream
XiXY<stri*
WgZZ<strings
dYZa<strips
dXcX<stud*
fYZY<studio
WfZa<stuf*
WfZa<stuff
gYZW<su
YeWb<sua
aeWZ<suat
VgZa<sub
UhdX<subs
Vfaa<subs*
Wfaa<subscription
ZeXa<suga*
ZcZZ<sugar
XfXb<sugars
Xeaa<suit
WhZY<suns*
WhZY<sunscreen
adYa<suon
acYa<suon*
acYa<suong
bdYZ<supe*
VjYY<supp*
WiZY<supplies
XeZa<support
WiYY<surv*
WgZY<sush*
WhZY<sushi
ZdaZ<sv
XeZa<swee*
VhYZ<swim*
VhYZ<swimming
XeZa<syru*
XdZa<syrup
hcYT<t
adZY<ta
ccYY<tabl*
ccYY<table
cZZa<tablets
XfZZ<tac
ZfZX<tai
fWaZ<take
cfYW<take*
WhZZ<takeaway
iWZX<takes
WgYZ<taki*
XgYZ<takings
gaVZ<tam
iXXY<tan
kWbT<tang
cdZW<tap
ViZY<tape
VhYa<tat
TlYY<tau
YgZX<tax
Xdaa<taxe*
Xdaa<taxes
VkZW<taxi
VjYY<tay
afXY<te
TkYZ<tea
ZhXX<team
eYYa<ten
Xdaa<tena*
Xdaa<tenant
cZaZ<tent
Xdaa<tesc*
Xdaa<tesco
WiYY<test
cfXX<tet
ZdaY<text*
ZcaY<textbook
fZYY<th
XhZY<thai
daYZ<than
gbYV<than*
gbXV<thang
fYaX<that*
fXaY<thats
iVXa<thau
hXZX<thay
gXZY<the
VgWd<them
aiXW<then
VgZa<theo
TjWc<ther*
XeZa<therapy
WhZX<there
WjZW<thi
bbWc<thie*
XhYY<thien
haXW<thieu
gWaZ<thim
cbYZ<thin*
UjYZ<thing
XhXY<thit
fcXW<tho
bcYZ<thoa*
bcYZ<thoai
mQZZ<thoi
XeZa<thom
ZfYY<thre*
Weaa<thru
fYbW<thu
eaYY<thua
ZdZZ<thua*
adZZ<thuat
dXfU<thue
hYXY<thun*
hYXY<thung
cbYZ<thuo*
eYZZ<thuoc
ViYZ<thuong
eXaZ<thur*
fWaa<thursday
XgaY<thuy
TfZd<tick*
UlXY<ticket
Vabe<tickets
fXaY<tiem
adZY<tien
ZgWZ<tien*
ZgWZ<tieng
ZeYZ<tieu
aeaW<tigh*
ZeaW<tights
ccYZ<tikt*
bdXY<tiktok
iVYY<til
eZZY<till
cWXe<time
Xdaa<tin
kWXX<tinh
SmYY<tip
ViZY<tipp*
WiZY<tipped
TkYY<tips
XeZa<tire
Ydaa<tire*
Ycaa<tires
Xdaa<tith*
Xdaa<tithe
dYaZ<tncn
kaUW<to
hZXX<toan
WgZZ<toas*
WceX<toc
WdgW<toda*
WbhW<today
baWd<toi
VbZf<toll
WddY<toll*
WddY<tolls
ceYW<tom
ccZX<toma*
VhZa<ton
aeXa<tong
WhYZ<toni*
WgYa<tonight
Uebb<took
XfZY<tool*
XfZY<tools
Vgaa<toot*
ddYW<top
bbZY<tort*
bcZY<tortillas
VhYa<tota*
WhYa<total
ZZYe<tour
afXZ<towe*
adXZ<towels
VkYY<toys
gXaX<tr
UkYZ<tra
ZZXf<trai
WgZY<trai*
WgZY<train
faaW<tram
caYa<tran
YeXb<tran*
bfYV<trang
XeYa<tranh
dXaa<transfer
TiZZ<transferred
XaZe<translation
beYY<tray
Vgaa<trc
hZaV<tre
XeaZ<trea*
dZaY<tri
dbaX<tric*
daaX<trich
jYaT<trie*
kXaT<trieu
XeZa<trin*
XeZa<trinh
eYZZ<trip
afZW<tro
lSYZ<troi
YeYa<tron
iVZY<tron*
jUZY<trong
WhYa<trou*
WgYa<trousers
dXWe<tru
WjYX<trua
adYZ<truc*
adYZ<truck
ebWZ<trun*
ebWZ<trung
aeWZ<truo*
cdWZ<truoc
Vfaa<truong
kWVZ<tu
gbVX<tuan
aeYY<tube
Weaa<tuc
lRYa<tues
dYaY<tues*
iXWZ<tui
dbYY<tuoi
eaZY<tuon*
eaZY<tuong
nQZY<turn*
oPZY<turned
Xeaa<tuto*
cbXa<tuyp
YgYY<tv
ZfZX<twin*
bcZY<twins
WfZa<two
cZZa<tyre
ViZZ<tyre*
VhZZ<tyres
iWZX<u
VhZZ<uber
bdaW<ui
WgYa<umbr*
WhYZ<umbrella
Xeaa<uncl*
Weaa<uncle
hVZZ<unde*
iVZZ<under
ZfZX<ung
dYaZ<unif*
dYaZ<uniform
hZYV<unit
hXaX<uon
daYZ<uong
ebXX<up
VfaZ<upda*
WfaZ<update
XfZa<upgr*
YdZa<upst*
YdZa<upstairs
TlVa<us
YeZZ<used
Xeaa<usua*
Xdaa<usual
caZZ<v
VhVc<va
VWff<vai
gaYW<van
ecXX<vang
YgZX<vat
YfYZ<vay
daYa<vbuc*
caYa<vbucks
ccXZ<ve
WjYX<vege*
WjYX<vegetables
caaY<venu*
dZaY<venue
WiYY<vet
hXXZ<vi
Weaa<vica*
ZZZd<viec
gdWW<vien
XfYa<vien*
fXXa<viet
Wfaa<viet*
Wfaa<viettel
Ycaa<visa
VhZZ<visi*
ccYY<vit
TkZZ<vita*
UiZZ<vitamin
WgZZ<vitamins
Wfaa<vk
gXZY<vn
eXaZ<vnm
XiZW<vo
haXV<voi
XfYa<von
fZZY<vong
dYaZ<vot
UeXf<vu
Zcaa<vuon
XeaZ<vy
gaXX<w
YeaY<wage
VhZa<wage*
VhZa<wages
bcYZ<wais*
eZaY<wait*
hVZZ<waited
YXcd<walk*
eVZc<walked
WdeY<walker
XfZZ<wall*
XeZZ<wallet
jVYZ<want
iXYX<want*
acZY<wanted
kTYY<wants
cgWX<was
UlYX<wash
WbYf<wash*
WbYf<washed
VhZZ<watc*
VhZZ<watch
ceXX<wate*
cdYX<water
ZfZX<wax
caZZ<wedd*
caZZ<wedding
XddW<week
WgYa<week*
Vfaa<weekend
XfYa<weeks
hUaZ<weig*
gWaZ<weighs
WfZa<well*
XfZa<wellies
eaXY<were
WgZZ<west*
hXXZ<what*
hWZZ<whats
abYa<whee*
bbYa<wheels
cbaW<whey
WiYX<whis*
Zcaa<whit*
Zcaa<white
WfZa<wife
WeXd<wifi
YfXZ<win
UlXX<wine
YfZX<wipe*
WeZa<wipers
ZeaX<wipes
acZZ<wire
deYV<with
Weaa<with*
caaY<wk
XfYa<wks
ddWY<won
XhZX<wool
WgZZ<work
bdZX<work*
WeZa<worm*
cFjk<x
XfZZ<xa
ViYZ<xach
ebZW<xam
ZgXY<xang
fYaY<xanh
adcV<xe
XeZa<xeo
XdYc<xi
XdZa<xich
VgZa<xin
YeZa<xl
WgZa<xoay
ZgYX<xoi
ZdZY<xom
fcZT<xong
gYaX<xop
hVaY<xuon*
hUaY<xuong
dZaY<xuye*
dZaY<xuyen
Weaa<y
adaX<year
caaZ<yeast
cdXY<yen
eZaX<yeu
YjYV<yoga
Wfaa<zorb*
Wfaa<zorblax
ZeXZ> ! !
acZZ> ! .
TnXX> # #
eXaZ> # ,
eXaZ> # -
ieWS> # .
WhYZ> # and
fXZY> # aud
cZaZ> # ban
eaYY> # cai
gXZY> # cay
dZaY> # d
dYaZ> # dong
fXaZ> # gb
fXaY> # h
hYZW> # k
gZXY> # kg
mRXZ> # ly
eYaY> # n
hWZY> # ngan
iVaX> # nghin
UkWa> # nguoi
hWYa> # thang
lTXZ> # to
lTZW> # tr
iWaW> # trieu
eYaY> # tuoi
gXZY> # x
iXXY> $ #
kUaW> % #
gWZY> % ,
jVYY> % .
gXZY> % =
iTaa> % battery
iUZY> % con
gWaY> % duoc
gVaY> % la
fXaY> % of
hWYZ> % off
jSZZ> % pin
YeYZ> ( #
VgaZ> ( goc
XeaZ> ( was
WgaY> ( were
ebWY> ) .
YjXX> + #
XfZZ> + a
ZdaZ> + dien
Xdaa> + the
ZaeY> , #
fYaX> , $
UlYX> , a
VhZZ> , an
ViZY> , and
UhZZ> , ao
bbYa> , ba
Ydaa> , baby
TjZa> , ban
TkYZ> , banh
QlZa> , bao
WeaZ> , bim
WfZa> , bong
UhZa> , bot
WfZa> , bread
gXXa> , bring
WfYa> , bun
XfZa> , bus
TjZa> , ca
WhZY> , cat
VgaY> , cf
XeaZ> , cheese
cbZY> , chi
fZWa> , co
WeaZ> , coffee
UdfZ> , con
VhYa> , cong
VhZa> , dau
VhZZ> , di
RkZa> , dien
YeZa> , dinner
VhYa> , do
fXYa> , dong
XeZZ> , drinks
acaZ> , dua
acZZ> , forty
WfZa> , gao
UiYZ> , gas
caZa> , gave
VgZa> , giay
XfYa> , goi
UhZa> , gui
YYZf> , half
WgYa> , hanh
ViYa> , he
Weaa> , his
ZeYZ> , hoa
XeZa> , hoi
daZZ> , i
acZa> , it
VhZZ> , kem
UhZa> , keo
XhYX> , khach
VhZZ> , kham
VgZa> , lau
VgZa> , me
XeZa> , medicine
fZYY> , moi
WfZa> , mu
Uhaa> , mua
Weaa> , my
caZa> , new
YeYa> , no
Xeaa> , noi
TkXa> , nuoc
UhZZ> , ong
UhZa> , paid
XeaZ> , paint
XfZZ> , petrol
fXYa> , phan
VgZZ> , pho
Vgaa> , phu
WgYa> , pin
WgZZ> , qua
VhZZ> , quan
WfZZ> , quat
WfZa> , quy
UjYZ> , rau
ZeYZ> , she
WfZa> , ship
WgZZ> , sieu
XfZa> , soap
UiZa> , sua
dZYa> , t
XfZZ> , takeaway
WgYa> , tap
WfZa> , taxi
WfZa> , tea
WfZa> , thang
WhYZ> , thay
YhYX> , the
VjYY> , then
bZcY> , they
VhZa> , thit
UhZZ> , thue
VhYa> , thuoc
TjZZ> , thuong
UhYa> , tien
TkYZ> , tip
WgZY> , tips
iUXa> , tong
YeZa> , toys
TkXa> , tra
ZeYZ> , trai
UiYa> , trung
TiZa> , truoc
Wfaa> , tui
YgYY> , two
XfXa> , used
YdaZ> , va
VgZa> , vang
TjZY> , ve
WhYZ> , vitamin
dYaZ> , vo
WiYZ> , was
bcYZ> , water
YdZa> , wine
WfYa> , xang
fYaX> , £
gXaX> - #
fZYY> . #
ZcaZ> . .
WfZa> . a
VgZa> . i
eZYZ> . im
UWja> / buoi
hVXa> / h
aZdZ> / kg
dTeZ> / ky
jUXa> / ly
eYYa> / mo
ViXb> / nam
dTgX> / ngay
bVgY> / nguoi
Rgda> / thang
kVaV> : #
maUV> = #
eUXf> a #
WddY> a bag
XfZa> a burger
XhYY> a charger
WiYY> a concert
WgZZ> a course
WWgc> a day
XfZZ> a donation
hVZa> a gallon
VXkZ> a head
XgaY> a hotel
XeZa> a lamp
gbWX> a month
YeYa> a movie
WfZa> a museum
XgYa> a new
cSiX> a night
WiZY> a pizza
XgYZ> a sandwich
hYXY> a week
gXaY> adults #
XeZa> after fees
Weaa> after tax
eYZZ> again .
adXZ> all in
WgZZ> also a
UiXa> altogether .
gWaX> am #
hXZX> am ,
jWYX> am .
hTdX> an hour
XgYZ> an sang
XeZa> an tet
UhaZ> an toi
WfaZ> an trua
WgYZ> an umbrella
WgYa> an vat
WhYa> an voi
biVW> and #
VmYV> and a
XeZZ> and an
XeZZ> and books
XfaZ> and childcare
YdZa> and games
Ugaa> and gave
hXYZ> and i
Vfaa> and it
WiYY> and my
YeZZ> and noodles
WfZa> and one
YdZZ> and socks
XfYZ> and some
XeaZ> and sushi
UkYX> and the
eUYe> and they
bWZe> ao ,
VWfe> apiece .
TTcm> at #
deYW> at the
jTaY> b #
XgaX> ba #
Wfaa> back ,
WhYZ> back .
SiZa> back for
ZdaZ> back from
Wfaa> back on
caZZ> bag #
lUZV> bags #
aVfb> bags of
hXaW> bai #
XYYh> balls at
iVaW> ban #
ccaW> bananas #
SmXZ> bang .
fXaY> banh #
XfZZ> banh mi
nTbT> bao #
XgZY> bao hiem
jWaV> bat #
gYaV> bat bun
XfZZ> batteries #
kUbV> be #
VcXg> beer #
bbaY> beers #
gXaX> beers for
WgaY> bi da
XfaZ> bia #
iWaW> bich #
dYaZ> bieu #
gWaY> binh #
lTaV> bo #
hXaV> bo ao
Wfaa> bob .
eYZY> bong #
WhZZ> bonus #
gWaX> books #
UiaY> bot giat
fYaX> bottles of
aeZY> bowl #
gaYW> boxes #
WYgb> boxes at
WgaZ> bread #
VhZZ> breakfast #
XfZZ> brushes #
gXaW> bua #
gWaZ> bugs .
Xeaa> bun bo
qTaR> buoi #
aXae> buoi ,
aWZe> buoi .
hXXZ> bus #
gVaZ> but didnt
XeZa> butter #
hWYZ> by #
bcYZ> by the
ceZV> ca #
WgYa> ca chua
VhYa> ca phe
WjWZ> cab #
Xdaa> cafe .
rQaU> cai #
bVZg> cai ,
XWZh> cai .
aVaf> cai ao
hYaV> cai but
hWbW> cai cho
adaX> cai dam
XWZh> cai x
WfaZ> cake #
Weaa> came back
SjaZ> came in
dcaV> can #
gXaW> can cam
WhZY> candles #
dZaZ> cao #
ZdZZ> cap #
WhZY> car wash
WgZZ> card #
WhZY> carrots #
WhYZ> cash .
XfYa> cash in
WhZX> cat food
WgZa> cat toc
jTaY> cats .
lUaV> cay #
dYZa> cay .
jSZZ> cay so
gZaV> chai #
aeaW> chai nuoc
Vgaa> chan #
VgZa> chan .
iVbW> chi #
Vfaa> chi tieu
kVbU> chi vang
gXaX> chia #
fXaY> chiec #
fXaY> chieu #
fXZZ> chieu nay
iYYW> cho #
XfYa> cho anh
Wfaa> cho ao
UhZa> cho ba
Weaa> cho banh
XeZa> cho bao
gVaY> cho be
daYY> cho ca
bbZY> cho co
bcaX> cho con
Vgaa> cho em
YeXa> cho goi
WfaZ> cho hoa
Ycaa> cho kem
acaZ> cho khach
Xdaa> cho kham
cbXa> cho minh
Zcaa> cho my
Ydaa> cho nuoc
Wfaa> cho pin
VhaY> cho qua
Ycaa> cho thay
Xdaa> cho the
XfYa> cho thuc
Xdaa> cho thuoc
eZYZ> cho tien
acaY> cho ve
XfZa> cho vitamin
Xeaa> cho xang
Xdaa> cho xe
ViZZ> chu nhat
gWaY> chuyen #
baaY> chuyen khoan
XfYa> cinema tickets
jVZX> cm #
dbZY> co #
iVaX> coc #
hWaW> coc che
ZdZY> coffee #
fVaa> coffee .
kVaV> coffees #
WgZa> com tam
mUaU> con #
gWaY> con /
gYaW> con ga
gYaW> con heo
lSZY> con meo
daaW> cong #
ZZac> cong x
gWZZ> ct #
iVaX> cu #
hZaV> cu hanh
hVaX> cuoc #
jVaW> cuon #
hVaY> d #
dXaZ> da ve
ZiVX> dai te
XfaZ> dau #
XfaZ> dau goi
acaX> day #
fYZX> day .
Xdaa> daylight robbery
kVaV> days #
dXYd> days ,
aTcf> days .
nUZU> days ago
UXef> days at
iUaZ> days until
jWYX> dc #
Vgaa> de mua
fXaZ> degrees .
gUaZ> degrees and
eWaa> degrees in
fWaZ> degrees outside
mVaT> dem #
WhXa> deposit .
XeZa> deposit for
ZgWZ> di #
ViZZ> di cho
Xeaa> di choi
dYaZ> di da
gVaY> di kham
kTZY> diem toan
YdZZ> dien #
eZZY> dinner #
gXYZ> divided by
hYYY> do #
afYX> do .
WfZa> do choi
jSZZ> do luon
Vgaa> do xang
YfYY> dog food
cdaV> doi #
fZaW> doi tat
jVaW> don #
fYaX> done ,
hWaX> dong #
eZYZ> dong hoc
daaX> dong tien
VhZa> down for
XfaY> down from
aZfX> dozen eggs
aiaT> dua #
cWZd> dua .
XfaY> dua minh
XXag> dua moi
eXaZ> dua tien
UiZZ> dua to
kUaW> duoc #
ZZiU> each ,
SSod> each .
ZXjW> each for
iXXX> each way
gaXY> eggs #
fXaX> eggs ,
hUaZ> eggs for
hUaZ> emails to
bcYY> entry #
Vgaa> etsy .
WhYZ> even .
Xeaa> every month
Xeaa> expense .
WiYY> extra .
iTZZ> f #
kUXZ> feb #
eXaa> fever .
eYaY> fifty five
iWYY> film #
WfYa> fitted .
WfZa> fitting #
kdUT> for #
cfYW> for a
YdZa> for an
VgaZ> for baby
Xeaa> for babysitting
WfZa> for batteries
XfZZ> for beer
Weaa> for books
XgXa> for both
WgZa> for bread
Weaa> for breakfast
VgZZ> for cake
Xeaa> for car
Wfaa> for cat
XeZa> for cheese
WfaZ> for childcare
Xdaa> for chocolate
Ycaa> for christmas
WgaZ> for cigarettes
WfZa> for cinema
VgZa> for clothes
Xeaa> for coffee
Xeaa> for curtains
Weaa> for detergent
Xeaa> for diapers
XeZa> for dinner
Vgaa> for dog
Xeaa> for drinks
Xdaa> for driving
WfaZ> for electricity
Xdaa> for flowers
Xdaa> for freelance
VgZa> for games
WfZa> for gas
Xeaa> for glasses
VgZa> for groceries
Xdaa> for headphones
Weaa> for helping
VhZY> for her
ZeYZ> for his
Weaa> for ice
WfaZ> for insurance
WfZa> for it
Xeaa> for laundry
WfZZ> for makeup
WdXd> for me
Vfaa> for meat
WfZa> for milk
RkZZ> for my
cZaa> for new
WfaZ> for noodles
Vgaa> for october
Xdaa> for paint
Wfaa> for parking
WeZa> for petrol
Weaa> for rent
Weaa> for repairs
VgZa> for rice
Xdaa> for school
WfaZ> for shampoo
WgYZ> for shoes
XeZZ> for snacks
Vfaa> for soap
Weaa> for socks
XeaZ> for stamps
Xdaa> for sunscreen
XeaZ> for sushi
WgZZ> for takeaway
aebV> for the
caZZ> for this
WfZa> for toilet
XfZa> for toys
XgYY> for two
Weaa> for vegetables
Xeaa> for vitamins
Vgaa> for water
WgZZ> for wine
Xeaa> for yoga
fZXZ> from #
UhZa> from a
XgYZ> from anna
Xeaa> from babysitting
Weaa> from cleaning
Weaa> from delivering
Xeaa> from driving
Xeaa> from freelance
XeZa> from grandma
VhaY> from huy
fXZZ> from last
XeZZ> from maria
TiaZ> from me
WgZZ> from mom
UjYa> from mum
SoYW> from my
XfZZ> from priya
WgZZ> from sam
ThaZ> from selling
Uhaa> from side
Wfaa> from teaching
ZfXY> from the
Wfaa> from them
WhYZ> from tom
Xdaa> from tutoring
Weaa> from work
XfZZ> fuel #
WfaZ> fuel .
lTZY> g #
dYaZ> gac cho
eYaY> game #
adZX> games #
VhXa> gao #
XfZZ> gas #
XfZZ> gas .
adZY> gave me
faZW> gb #
kUZX> gia #
nPZZ> giam con
SlaY> giam tu
YdZZ> giay #
VgaZ> giay ve
gXaX> gio #
lRZZ> gio .
jSZZ> gio da
hVZY> gio sang
eZaX> glasses #
XgYZ> gloves #
hYaV> goi #
WfZa> goi dau
iXaV> goi mi
gVZa> goi ve
UiZZ> gone .
fYYZ> got #
WhZY> gui cho
gWaX> gui lai
TjYa> gui xe
nTZV> h #
nTWZ> h .
gWaY> h chieu
dYaY> h duoc
nRaX> h sang
gWZZ> h toi
WjXY> hai nguoi
hXaV> hai tram
eYaZ> hai trieu
jTZZ> hang thang
iUaZ> has been
caZY> hay #
XeZa> headphones #
oSZW> het #
VgZa> hic .
fWaZ> hip #
daZY> hoa #
WhXZ> hom qua
UiYa> hom thu
Weaa> home to
fTac> hop #
hWbW> hop sua
gXaX> hour #
dWgV> hours #
lYZS> hours ,
kVaW> hours .
ZYYg> hours at
hVaY> hours of
lUaU> hrs #
iYaU> hrs ,
bXYd> hrs .
WYag> hrs at
iXaU> hu #
eXZa> huhu .
Uhaa> i lent
TiZa> i owed
VhZZ> i paid
XeZZ> ice cream
bcZX> ice creams
fXYZ> if i
eaYX> in #
UiYa> in .
Wfaa> in coins
XfZa> in hand
ZcZZ> in it
Vfaa> in lottery
TjZZ> in my
XfZa> in quarters
bcUd> in the
UjZY> in tips
XfYZ> in total
iVaX> inch #
Wfaa> income from
VhaY> instead of
Xdaa> interest .
UhaZ> internet #
VgZZ> into my
VhZZ> into the
Weaa> invoice paid
gVaa> is boring
iTaZ> is late
hTaa> is on
cdZX> jars #
ZXiW> jars at
gXaX> k run
fYaX> k tv
WfaZ> karaoke #
Xdaa> karaoke .
acaY> kem #
XfZZ> kem danh
oQZW> kg #
ZYgY> kg ,
iXYY> kg .
iVaW> kg gao
eWaa> kg roi
aXYf> kg x
gWaY> khach #
hWbX> khach ,
bdXa> khach lay
TjZZ> khach san
XeaZ> kham benh
XgZY> khoa hoc
jUaX> khoi #
ViYY> khoi thoi
fYYZ> khu hoi
jUYZ> khuyen mai
eXYb> kids #
cXYd> kids ,
iTaZ> kids .
iUZZ> kilos .
kSZY> km .
hUaZ> km on
dYaZ> km this
mTaU> ky #
YXZg> ky ,
mQZY> ky .
hWZY> ky duoc
UiYZ> ky han
gXZX> ky roi
VgaZ> kč .
nSYX> l #
iWaW> la #
iUYa> la bao
UiZY> lai #
XeaZ> lam them
aZZc> lan #
dUZe> lan .
hXaW> lang #
jUZY> last month
TlYZ> last night
iWYY> lb #
eYZZ> lbs #
beYY> li xi
VeYd> limes #
nRaW> lit #
dUYe> litres #
WgYZ> litter #
iWaW> lo #
iWaX> loc #
VhaY> lol .
jVaW> lon #
hYaV> lon bia
edXW> luc #
WgaY> lunch #
acZY> lunch .
gXaX> luot #
kUaW> ly #
hYaV> ly ca
gXaW> ly tra
fYXZ> ma chua
hXaW> mam #
hVaY> mat #
hVaX> mau #
XfZZ> me #
afaW> me chuyen
cVZe> me con
fYaX> met vuong
iVaX> mieng #
eYZZ> miles #
hVZZ> miles .
iWYY> min .
eZYZ> minutes .
gVZZ> minutes for
jUZY> ml #
jUZY> mm #
aeZX> moi #
gXaY> moi chuyen
jXXX> moi dua
hWaW> mon #
Vfaa> monthly .
gXaY> months #
fYaX> months .
kRZZ> more days
fWaZ> more shifts
gZVa> mot ky
eUeY> mot nguoi
VhXa> mot thang
gYaW> movie tickets
VgZa> mu bao
Vfaa> mua nuoc
Weaa> mua sua
Ydaa> mua thuoc
XdZa> mua xang
UhZZ> muc #
gXaW> mui #
gWaY> muon #
XfZZ> muon hoi
WgZZ> my pham
dcXX> n #
jWaV> nam #
eYaZ> nam ,
fXZY> nam .
XfZZ> nam nay
lUYX> nam roi
WfaZ> nappies #
Vgaa> nasi lemak
fXaY> nay #
hWaX> nd hand
eZaY> nd place
Weaa> net .
XgZY> new tyres
kYZT> ngay #
hYaV> ngay ,
bVYg> ngay .
XXag> ngay cong
kUYY> ngay nua
iTaZ> ngay qua
fWaY> ngoai #
oWaQ> nguoi #
kYaT> nguoi ,
WXYj> nguoi .
nVbS> nguoi het
UZah> nguoi x
XfYa> nha .
TiZa> nha ban
hXZX> nhan #
fYaY> nhan luong
YeZZ> nhe .
cVad> nights #
bYZc> nights ,
VZZh> nights at
gYaW> nights on
hUaZ> nil .
fYaX> nop #
beYX> now ,
lSYZ> now .
ahWX> nua .
WgYa> nuoc #
Weaa> nuoc .
XeZa> nuoc mia
WfZa> nuoc ngot
YhZW> o #
cTZf> o banh
ecaU> of #
bcZY> of a
bWYf> of em
daZY> of it
Tcdb> of my
jYYW> of the
YWbf> of them
jSYa> of us
bcYY> off a
VhZa> off me
adZY> off my
Vgaa> off the
hVYa> on #
WkXY> on a
YeZZ> on batteries
XeZa> on books
YeaY> on bread
Ydaa> on candles
XeaZ> on car
Weaa> on cat
XfZa> on childcare
dYZa> on coffee
XeZa> on drinks
XeZZ> on electricity
XfYa> on food
ZcZZ> on friday
XeZa> on fruit
Ycaa> on fuel
YfZZ> on games
XeaY> on glasses
caaY> on groceries
XeaZ> on ice
Uhaa> on lunch
XfaZ> on makeup
XeZa> on meat
Xdaa> on medicine
XfZZ> on milk
UiZa> on monday
gYXY> on my
XeaY> on new
XeZa> on noodles
YeYa> on parking
Xdaa> on petrol
XeaY> on rent
XfZZ> on repairs
XeZa> on rice
adZY> on saturday
YdZa> on school
XfaY> on shampoo
YeZa> on snacks
XfZZ> on socks
WgZY> on stamps
gWaZ> on sunday
XfZZ> on takeaway
XfZZ> on tea
ZfYX> on the
ViYZ> on top
YeZa> on vegetables
WfZa> on vitamins
XeaZ> on water
Vfaa> ouch .
gbYV> out of
jVXZ> over #
lTaV> pack #
hWaX> packs #
ZYae> packs of
eXaZ> pages on
eYZZ> pages two
iVaY> paid #
WfZa> paid .
bXZd> pairs #
gYaV> pairs of
XgYa> parking #
gXaX> pcs #
gXaX> pens for
gVfU> people #
dXXd> people ,
iUZZ> people came
gVaZ> percent .
gWaY> phan #
Weaa> phi chung
fbZV> phong #
iUaY> phut #
mSYY> phut .
iUaZ> phut roi
eYaY> pillows #
ZfbW> pints #
dYaY> pizzas #
eYaX> pizzas for
gXZY> pk #
eYaY> plants #
bfWY> plus #
hXaX> pm ,
jWYX> pm .
WfZZ> popcorn #
iWZX> price ,
XeYa> q #
iVaX> qua #
ViYZ> qua .
ViXZ> qua sinh
lTaW> qua trung
daaX> quan #
VhZZ> quan ao
XeZa> quay #
dYaZ> quen ghi
fXaX> quyen #
gYaW> quyen sach
fWaZ> r #
Xeaa> rac #
VgaZ> rau #
ViXZ> received .
adaX> reduced from
UfdY> rent .
WfYa> return .
QlZZ> roi ,
faXY> roi .
XfZa> roi nha
WgaZ> rua xe
gWZZ> s #
kSZZ> sale con
XhZX> sandwich .
gXaY> sandwiches #
iWaW> sao #
adZZ> sat .
dZYa> sau #
XeaZ> school supplies
gWbX> seats for
ZdaY> second hand
Weaa> selling a
Weaa> selling my
Weaa> selling some
Wfaa> selling the
ZXae> shares of
XeZa> ship #
fXaY> shirts #
WfZa> shoes #
jTXa> show #
ZeZY> size #
caZa> snacks #
caZZ> so i
XeaZ> soap #
XfZZ> socks #
Thaa> spent on
adYY> sponges #
XeZa> spotify #
hXZY> st .
adZY> stamps #
fXaX> stamps for
WgaY> sua bot
XeZa> sua dau
XfYa> sua xe
iWbV> suat #
gWbX> sugars #
hXaV> ta #
hWZX> tam #
hWaX> tan #
lUXY> tang #
XeaZ> tang ca
VgZZ> tap gym
Weaa> taxi .
WfZa> tea #
hWZZ> th #
hXZY> th ,
jUYY> th .
deaU> thang #
bZXc> thang .
cbaY> thang nay
gWaY> thang nua
VgaZ> thay nhot
XfZZ> the bus
XfYZ> the cleaner
YdZa> the dentist
Xeaa> the dien
XfaZ> the doctor
WgZZ> the internet
ZeYZ> the vet
eXZZ> thieu #
YgYZ> this afternoon
OoaZ> this month
ZeZY> this morning
eaZY> this week
VhZZ> thit #
jUXa> thoi #
bcZX> thu #
WhYa> thuc an
hWaW> thung #
gYaW> thung mi
VgZa> thuoc #
Xeaa> thuoc la
VhaY> thuong #
abYb> tickets #
hXZX> tickets ,
cXab> tickets for
caZY> tien an
Weaa> tien ban
Vfaa> tien banh
Ydaa> tien bi
YdZa> tien boi
Weaa> tien bong
Weaa> tien bot
Xeaa> tien bun
Wfaa> tien ca
Vgaa> tien chay
Vfaa> tien chup
XdZa> tien com
WiYY> tien cong
Xeaa> tien day
Xdaa> tien di
Ugaa> tien dien
Wfaa> tien gao
Xdaa> tien goi
Xdaa> tien hoc
Xdaa> tien internet
XeZa> tien kem
Ycaa> tien kham
Vgaa> tien lam
VhYa> tien mat
Ycaa> tien my
adaX> tien nha
WhYa> tien nuoc
acaZ> tien o
Weaa> tien phu
Weaa> tien qua
XfYa> tien rau
Xeaa> tien ship
XeZa> tien sua
Weaa> tien tang
Xdaa> tien thiet
Xdaa> tien tra
VgZa> tien ve
VgZa> tien viet
WgYa> tien xang
Xdaa> tien xe
kWaU> tieng #
hYaV> tieng ,
dSZg> tieng .
eYaX> tieng dc
gYaX> tieng duoc
Vfaa> tieu vat
hWaX> till #
XeZa> tip #
TlZX> tip .
VhZZ> tips .
nTYW> to #
fXaY> to .
eaaW> to a
WfaZ> to airport
YeZa> to get
Xdaa> to huy
hVbX> to loi
Xdaa> to maria
ZdaZ> to my
UgWe> to the
hXbV> to ve
aeZX> today ,
bbXb> today .
VgaZ> today from
XfZY> together .
aeaW> toi #
fXaY> toi luc
XfYa> toi qua
Xeaa> toilet paper
gYYZ> tong #
VjWa> total .
Xeaa> towards the
eaaX> towels #
hVaY> tra #
UiYa> tra da
caaY> tra minh
iUaY> tra no
WfaZ> tra sua
ZfZX> tra tien
jUaX> trai #
UhZa> trai cay
hWYZ> train cost
iVaW> train tickets
hVaX> trang #
iUZZ> trang .
kSZZ> tre .
XeZa> troi oi
ZdZZ> trong #
ZeZY> trung #
XeZa> tu ban
XeZa> tu em
XeZa> tu phu
jWaU> tuan #
hXZX> tuan .
YeaY> tuan nay
mSYY> tuan nua
jRaa> tuan roi
fXaY> tuoi #
oPYY> tuoi .
iVYZ> tuoi roi
iWaW> tuyp #
WjXY> two days
Vfaa> ty !
hWYY> units .
fXaZ> up a
eZZY> up front
UgaZ> usdt .
fWaZ> v #
WfaZ> va an
XeZa> va ba
WfaZ> va bi
UiaY> va cai
XgZZ> va con
WfaZ> va nuoc
YeYa> va pho
VgaZ> va trung
WgZZ> va ve
fYaX> vay #
kVaV> ve #
fYaX> ve .
ViYa> ve may
VhZZ> ve tau
edYV> ve xem
jUbW> vi #
Vgaa> vi lam
jTaX> vien #
WfZa> vitamin #
XeZZ> vitamins #
XfZZ> vo #
caZZ> vo .
bgWY> voi #
Xeaa> voi chi
Vfaa> voucher .
Thaa> vs con
gXaX> vua chuyen
jUZY> w #
hWaX> was #
RkZZ> was for
WgYZ> water #
fYaY> ways so
fYaY> weeks #
gZZV> weeks ,
fYaX> weeks .
gWZZ> weeks ago
iTaZ> weeks to
Sjaa> went on
cZZa> went to
WgZZ> wine #
XfZZ> wipes #
Wfaa> with the
gXaX> wks #
YYae> words at
XeZa> worth .
UhZZ> worth today
aIki> x #
iZZU> x coffee
XfZZ> xang #
iVaW> xe #
WgaZ> xoi #
WgZZ> xoi .
dZaY> year .
hVaY> years .
gVaZ> years old
ZeZY> yesterday .
WfZZ> yoga #
gWaY> yr old
gYZY> £ #
aeYY>!
ibXV>#
hXXY>$
uMYW>%
gXZY>'
SnXX>(
daVc>)
cWZe>*s
VoWW>+
XjYW>,
faZX>-
ZcaZ>.
YUpT>/
ecZV>:
cZaa>;
kbUV>=
beXX>>!
dbYY>>#
WeXd>>$
XgZY>>&
cdZW>>'
XeaZ>>(
ebXX>>)
ZfZX>>+
eTae>>,
dbZX>>-
gYZX>>/
ebZV>>:
lVZV>>=
RVek>>@
ajXV>>a
WhZY>>after
XhYY>>afternoon
daYZ>>again
mUZU>>ago
WfaZ>>airport
ZfXZ>>all
ccaX>>am
YkXV>>an
fhXQ>>and
YgYX>>anh
WhYZ>>anna
YYcb>>ao
eZaY>>as
RKlp>>at
fYZY>>aud
hXYY>>b
cdYX>>ba
ahXW>>baby
Wfaa>>babysitting
YgYY>>back
XedX>>bag
afYX>>bags
beZW>>ban
ecXX>>bang
baWd>>banh
bZcY>>bao
XhZX>>bap
eUeY>>bat
WhZZ>>batteries
iTaa>>battery
jVXY>>bay
bZdW>>be
ZfYY>>because
iUaZ>>been
WiZX>>beer
gWZY>>before
dZYa>>ben
XeaZ>>benh
YgZX>>bi
bfYV>>bia
dZaY>>bien
bdZY>>bike
WhaX>>bim
dbYY>>binh
XeYb>>bo
VhYZ>>boi
fYZX>>bon
XhZX>>bong
VhZZ>>books
gVaZ>>boring
Vgaa>>borrowed
fZYY>>bot
ViYZ>>both
ZfZX>>bottle
XiYX>>bread
WfZa>>breakfast
fXYa>>bring
XfZZ>>bulb
ceZV>>bun
WXiZ>>buoi
eYaY>>buon
WgZa>>burger
XgYZ>>bus
afaU>>but
jWYY>>by
edYV>>ca
aYgV>>cai
VjZY>>cake
beZV>>cam
fVXe>>came
eaXZ>>can
VhYa>>candles
afWZ>>canh
aeYY>>cao
bfXX>>cap
WgZZ>>car
WiXZ>>card
bdYX>>cards
ZaYd>>cash
ViZY>>cat
ZfYY>>cay
VgaY>>cf
beYX>>cha
WgZZ>>chair
bdZX>>chan
gXZY>>change
daZY>>chao
XhYY>>charger
dZZZ>>chau
hXYY>>chay
gYaW>>che
iVYZ>>check
VjYY>>cheese
faYX>>chi
jWaV>>chia
eaZX>>chieu
VjYY>>childcare
gXZZ>>chiu
gdYT>>cho
ViaY>>chocolate
UjXa>>choi
adZX>>chong
Ycaa>>christmas
ZgYX>>chu
dbXZ>>chua
ZdZZ>>chuc
dZYa>>chung
gXaX>>chuoi
cbYZ>>chup
beaV>>chuyen
ViZY>>cigarettes
VhZZ>>cinema
ZdaX>>city
daZX>>class
XgYZ>>cleaner
cZZZ>>cleaning
bcYZ>>clothes
jZXV>>co
ZfaX>>coc
efYU>>coffee
Wfaa>>coins
XhZW>>com
iQbb>>con
WiYY>>concert
ScWk>>cong
iVYZ>>cost
ZeZY>>course
ViZY>>cream
adZX>>creams
WhWa>>cty
gYZW>>cu
fZZW>>cua
faYY>>cung
cdaV>>cuoi
WfZZ>>curtains
hWaX>>d
dcYX>>da
Xeaa>>dad
fYZY>>dai
dbYY>>dam
adZY>>dan
VhZZ>>danh
gYaW>>dao
ccaW>>dat
YgYZ>>dau
ZUgb>>day
fbXX>>days
kWaU>>dc
hXXZ>>de
Wfaa>>delivering
caYa>>delivery
fWfV>>dem
XhYX>>den
XdZa>>dentist
ViZY>>detergent
bgYW>>di
UiZZ>>diapers
TeYf>>dich
fWaZ>>didnt
cdXX>>dien
WhYZ>>dinner
edXW>>do
fYaX>>doanh
XfaZ>>doctor
UiZY>>dog
kVXX>>doi
dZaY>>don
WiZY>>donation
fUXd>>dong
ZeYZ>>dont
fWZZ>>door
XgZY>>drinks
Wfaa>>driving
dcXX>>du
mWYU>>dua
jVXZ>>due
iUZZ>>dung
nVZT>>duoc
ViZY>>duong
fXaY>>e
eWXd>>each
dcZW>>early
aaeX>>eggs
ViZZ>>electricity
eXWd>>em
fXYa>>entry
Vfaa>>extra
YhYY>>fee
UhZa>>fees
Vfaa>>finally
XgZY>>five
ZdYa>>flat
WfZa>>flowers
YiXX>>food
bagS>>for
bcZZ>>forty
XgaY>>free
Weaa>>freelance
ZdZZ>>friday
YeZZ>>from
ZZZd>>front
UiYZ>>fruit
XgZZ>>fuel
eaaW>>ga
gVZa>>gallon
YhYX>>games
bfZW>>gao
afXY>>gas
ZfYY>>gave
fXaY>>gb
YgZX>>gel
XeZa>>get
XdXd>>ghe
cZaZ>>ghi
eaZX>>gia
hVZZ>>giam
cdXY>>giao
UjaX>>giat
aeYZ>>giay
aeZY>>gio
XgXa>>giu
YhZW>>glasses
cYcY>>go
VhaY>>goc
afXY>>goi
bVaf>>gop
fbYW>>got
XfYZ>>grab
WfaZ>>gran
WhZY>>grandma
adZY>>groceries
afYW>>gui
ViZY>>gym
iVYY>>h
WfaZ>>ha
jVaW>>hai
aaWf>>half
aeYY>>han
ceZW>>hand
eZaX>>hang
deZV>>hanh
fWZZ>>have
ZgXX>>he
ZWiX>>head
WgZZ>>headphones
Wfaa>>helping
ebaW>>heo
YiXX>>her
eZYZ>>here
oVaS>>het
XfaY>>hiem
afXX>>his
XiZW>>ho
bgYV>>hoa
XjWX>>hoc
fbXY>>hoi
cbZY>>hom
daZY>>hong
gUeX>>hop
XgaY>>hotel
eRcd>>hour
hVbX>>hpg
eSgX>>hr
YXiX>>hu
XeZa>>hue
VhaY>>huy
haWW>>i
UiZY>>ice
eZYZ>>im
gdWU>>in
cbaX>>instalment
ZgYX>>insurance
WhYY>>internet
ddXX>>it
eYZZ>>its
YfaX>>jean
gWaY>>job
ZdZZ>>june
iXZW>>k
XfZa>>karaoke
WgZZ>>ke
UkXY>>kem
TiZa>>keo
WgaY>>kevin
bWbc>>kg
edZU>>khach
XgZY>>kham
cbYZ>>kho
XiZW>>khoa
caaY>>khoan
kUZX>>khong
VceZ>>kid
dcZW>>kids
hXYY>>ko
fVdX>>ky
gZYX>>la
fbZV>>lac
fbYW>>lai
bcYZ>>lam
WgZa>>lamp
cWfX>>lan
eYaY>>lanh
eXdW>>last
kVYY>>late
ZgYX>>lau
WgZZ>>laundry
iZXW>>lay
bcZY>>left
Vgaa>>lemak
ZfZX>>len
Ugaa>>lent
fXaY>>lets
eaZW>>lich
cZZZ>>like
VhZZ>>linh
eaXZ>>lo
hYZX>>loi
ZgZW>>lon
cbYa>>lost
ebYX>>lot
Vfaa>>lottery
iXZW>>lua
fbXW>>luc
XhYY>>lunch
fWZZ>>luon
cdZW>>luong
oSWZ>>ly
daZY>>m
jZXV>>ma
iWXZ>>mai
ViZY>>makeup
ZaXe>>mam
dcYX>>man
WgZZ>>maria
WgZY>>massage
faYX>>mat
iZXW>>may
bcVc>>me
VgZa>>meat
VgZa>>medicine
lTZX>>meo
eaXZ>>met
cfZT>>mi
YeZa>>mia
VhYZ>>milk
cbYZ>>mine
fZYY>>minh
fYXZ>>mo
YWUm>>moi
WhZY>>mom
UiZa>>monday
caaZ>>money
fYaY>>monitor
ZhWX>>month
ZeZY>>morning
beYX>>mot
YeYa>>movie
XiZW>>mu
YgZX>>mua
adXZ>>mum
dbZX>>muoi
daaX>>muon
WfZa>>museum
UhaZ>>my
afZW>>n
deWX>>nam
gXYZ>>nao
ccYY>>nay
adYa>>ne
dbaW>>nem
UiYa>>nen
eYaY>>net
WfZa>>never
ccXY>>new
iTaZ>>next
iWaW>>ngan
fWfV>>ngay
ZhYW>>nghi
bcaX>>nghin
cYaa>>ngon
WfZa>>ngot
fXaX>>ngu
bXhW>>nguoi
ebZW>>nha
gVaZ>>nhac
WfZa>>nham
ecYW>>nhan
ViYY>>nhat
bcaY>>nhe
ZdYa>>nho
XgZZ>>nhot
UajW>>night
iYXX>>no
TjZZ>>noi
WiZY>>noodles
feWW>>nop
faXX>>not
acZZ>>nothing
fZYX>>now
iXYW>>nu
nSYX>>nua
WmXW>>nuoc
ZagV>>o
caZZ>>october
dYZb>>of
iYXX>>off
VhYa>>oi
WiYX>>oil
iWZY>>old
eZaX>>om
fcXV>>on
XfcX>>one
WiaW>>ong
bbaY>>only
ZbXd>>out
fWaZ>>outside
TiZa>>owed
WYhZ>>pack
XfZa>>pads
YfWb>>paid
VgZZ>>paint
XfZa>>pair
WfaZ>>paper
WiYY>>parking
YfYY>>pass
gXZX>>pay
fXaY>>payment
UkYZ>>petrol
WgZZ>>pham
fZYY>>phan
fXZZ>>phat
VhYa>>phe
afYX>>phi
YhYW>>pho
fZaX>>phong
XeZa>>photos
WiYX>>phu
fYYY>>pin
XiZW>>pizza
fYaX>>place
XfZZ>>priya
ZecV>>qua
WjXY>>quan
WfYa>>quarters
UhZZ>>quat
VgaZ>>que
YgYX>>quy
hWYZ>>r
hXYX>>ra
WhYa>>rang
UkXY>>rau
VgaY>>rent
ViZY>>repairs
YhXX>>rice
Xeaa>>robbery
gVWd>>roi
UjZY>>rua
fZaW>>run
iWZX>>ruoi
ViYa>>sac
ZhZW>>sach
UiZZ>>sam
XgYZ>>san
XgYZ>>sandwich
jXYV>>sang
adYY>>saturday
kVZW>>sau
eYaZ>>says
XiYX>>school
bcZY>>second
UhaZ>>selling
WcYd>>sent
gUaa>>september
dWdY>>set
VhZY>>shampoo
aaeW>>share
afXY>>she
hXZY>>shift
fWaZ>>shifts
UjYZ>>ship
VjYZ>>shoes
YfZZ>>shop
ecYX>>side
ViYZ>>sieu
YiYV>>sinh
aeZX>>size
XhZX>>snacks
iaXV>>so
ViZY>>soap
UjYY>>socks
baYb>>sold
WhYZ>>some
ccaW>>son
dZYa>>st
bdZX>>stamps
hVaZ>>still
TmZW>>sua
gVaZ>>sunday
XeZa>>sunscreen
YdaZ>>supplies
hXYY>>supply
XgZY>>sushi
XhZX>>swimming
fZXZ>>t
WgaY>>ta
ViYZ>>tai
UkYY>>takeaway
bgYV>>tam
ZeZY>>tang
XjXW>>tap
WhZY>>tape
YgaW>>tat
WhZY>>tau
eaYY>>tax
VjZX>>taxi
ZdZZ>>tay
aiVX>>te
XiYW>>tea
Wfaa>>teaching
dZZZ>>ten
VfZa>>term
ZeZY>>tet
dbaX>>thang
gXZX>>that
TlYZ>>thay
agXY>>the
XfZZ>>their
YZad>>them
bfXX>>then
dUad>>they
jWZW>>thi
Xdaa>>thiet
edYV>>thieu
dUWh>>this
UkaW>>thit
edWX>>tho
XhYY>>thoi
XgYY>>three
Wfaa>>thru
dgWV>>thu
dbaW>>thua
VjXZ>>thuc
eaaW>>thue
XhZY>>thuoc
beaW>>thuong
dZYb>>tickets
bfYW>>tien
WgaZ>>tieu
VgZa>>time
TmXZ>>tip
TlZY>>tips
fUfX>>to
hXZX>>toan
acZa>>toc
bYVg>>today
kXWW>>toi
ViYZ>>toilet
agZW>>tom
fZaX>>tomorrow
kVYX>>tong
acZY>>took
WhaY>>tools
XhXY>>top
aeYX>>total
WiYY>>toys
lTZW>>tr
ehWT>>tra
YhXX>>trai
XfZa>>train
faaV>>tram
eZYZ>>trang
aaXd>>tray
kWaU>>trieu
caaY>>troi
ccZX>>trong
eZZX>>tru
bdZW>>trua
deYV>>trung
ZfZX>>truoc
ZhYW>>tu
cZUg>>tuan
cZaZ>>tuc
agYW>>tui
iWZX>>tuoi
Xeaa>>tutoring
fYaX>>tv
YiXX>>two
WhZY>>tyres
XhYZ>>umbrella
VhYa>>ung
hUaZ>>until
fZZX>>uong
iXWZ>>up
iWXZ>>us
gXXa>>used
YeZZ>>va
TdYg>>vai
bcYZ>>van
hZZU>>vang
gYYY>>vao
ccYY>>vat
WgaZ>>vay
aiXV>>ve
ViYZ>>vegetables
YeYZ>>vet
eYZZ>>vi
ebYW>>viet
hYYX>>vit
ViYZ>>vitamin
WhZZ>>vitamins
cdYY>>vo
ZXWi>>voi
cbZX>>vong
fYaX>>vuong
XjXW>>was
WiZX>>wash
afYX>>watch
agXX>>water
YdaZ>>wave
hZXX>>way
daZY>>we
haXX>>week
fYZY>>went
WgaY>>were
caZZ>>what
WhYZ>>wine
aXZd>>with
Wfaa>>wk
WfaZ>>work
adYZ>>worth
VPco>>x
TlYY>>xang
WgXb>>xe
fcXV>>xem
ceYX>>xi
eZZY>>xin
XhZX>>xoi
hVaZ>>xong
daYa>>year
ebaW>>yen
VhZZ>>yoga
ZYXf>>£
YeaX>>€
eYZa>?
WkVZ>@alcohol and going out
hdWV>@asking
YgVb>@baby things
ajXV>@bills phone and internet
gXVc>@buying
UeeY>@car fuel and parts
XdYb>@clothes and shoes
ceXX>@correcting
agVY>@cosmetics and hair
bcVd>@deleting
XjaU>@drinks
aeWb>@electronics
eXUf>@family
gbUZ>@feelings and greetings
ZVbf>@friends and flatmates
edUZ>@games music and films
bdYY>@gifts and occasions
ccWa>@giving money
ZdWc>@groceries
kOYe>@health and units
dfWW>@hobbies and garden
YeZZ>@household things
ahYV>@insurance taxes and fees
deXW>@loans and debts
YkWV>@meals and snacks
ciWU>@medicine and doctors
eYUe>@people and firms that pay
bhXW>@people one pays
adUc>@pets
eeXV>@places
dbWZ>@receiving money
bgWX>@refunds and paybacks
eaXY>@religion and donations
ZafV>@rent and housing
ZjYV>@repairs and services
baWd>@savings and investments
ceVZ>@school and books
bXZc>@selling and takings
fcYV>@shops and brands
daVc>@sports
YgYY>@subscriptions
fXXb>@times and dates
ZhWX>@tools and materials
acYa>@transport
afVa>@travel
ajXU>@wages and income
daUd>@weather and sport results
hcVV>@wishing and planning
ZeUd>@work done for others
WUka>a
gXaY>adul*
gXaY>adults
YjYW>afte*
VjYY>after
fXZZ>agai*
fXZZ>again
afWY>all
ViYZ>also
UjXa>alto*
ViXa>altogether
nUYV>am
ZdcW>an
YlUY>and
jVZX>anh
ZVYi>ao
YUgd>apie*
YUgd>apiece
Vgaa>arrived
YdaZ>as
UZXk>at
kVYX>b
XeXc>ba
UkYY>back
ccYY>bag
eQga>bags
ZVZh>bai
dUXg>bale*
cUXg>bales
abWd>ball*
ZbXd>balls
dUWh>ban
ecZV>bana*
ecZU>bananas
agWY>bang
cdZW>banh
YbYd>bao
cUae>bat
beXY>batt*
WhZX>batteries
faYY>bay
WgYa>bc
aTai>be
WjYX>beca*
WjYX>because
hWZX>bedr*
gXaY>bedroom
UfXe>beer
faaV>beer*
fZaW>beers
ZfYY>befo*
ZgYY>before
gYYX>ben
eZYa>betw*
eYYa>between
eaYX>bi
XfaY>bia
iWaW>bich
ZeYa>bieu
aeZX>bill*
gYaW>binh
jYaT>bo
bcZY>bob
dbYY>bong
ccYY>bonu*
ccYY>bonus
eYaY>book
afaV>book*
dbaW>books
dbZX>bot
jWZW>bott*
iWZW>bottles
ZeZY>bowl
aVdd>boxe*
ZVdd>boxes
VjZX>brea*
VhZZ>bread
ViZZ>breakfast
XeZa>brus*
XfZa>brushes
gWZY>btc
iTXc>bua
aeYY>buck*
fWaZ>bugs
UhZa>bun
cPZj>buoi
bdZW>burg*
bdaW>burgers
hYXY>bus
jUYZ>but
XeZa>butt*
XdZa>butter
gaXY>by
cjWT>ca
WiXZ>cab
WeZa>cafe
iOYg>cai
WhZY>cake
ebXY>call*
VgZa>cam
UjaY>came
WhYZ>camp*
fdaT>can
VdcZ>cand*
Xcba>candles
XjYW>canh
gWaY>cao
cdZW>cap
ZfYY>car
WiYY>card
ViZY>carr*
WgZZ>carrots
TmWZ>cash
VkYX>cat
iUaY>cats
caaY>cau
lVaU>cay
adaX>cha
gbZU>chai
TjZZ>chan
jVbW>chau
VhYa>che
WgYZ>chee*
XgYZ>cheese
eYZa>chi
iZXW>chia
ZeYY>chic*
ecZV>chie*
gXaX>chiec
ebZW>chieu
ZZZd>chil*
aXad>children
hXaW>chin
VhaY>chip*
bfYW>cho
WgZZ>choc*
XeZa>chocolate
fdXV>chu
bdXZ>chua
fbaU>chuy*
fbaU>chuyen
WhYZ>cine*
WhYZ>cinema
UbXh>ck
hXaX>clas*
gXaX>classes
bdaX>clea*
kVbU>clip
nTYW>cm
hbWW>co
kVaV>coc
dZYb>coff*
bbZY>coffee
dYYb>coffees
ZdZZ>coll*
VgZZ>com
Vgaa>comp*
ebXY>con
WfZZ>cond*
caYa>cong
daZY>cont*
bYZc>copi*
aYZd>copies
WgYa>cos
XeZZ>cott*
XeZZ>cotton
iVbW>cp
WgZa>crea*
gYaW>cred*
XfZY>cris*
XgZZ>crisps
hVZZ>ct
jYYV>cu
XeZZ>cua
hXaW>cuc
lUbV>cuoc
lVaU>cuon
bWZf>cupc*
WfaZ>curt*
XfaZ>curtains
gYZW>cuts
Wfaa>cuz
jVaV>d
ceXX>da
bhVX>dai
cbYZ>dan
fZZY>dang
eZZZ>dao
gYaX>dat
ahZU>dau
iaXV>day
Xdaa>dayl*
Xeaa>daylight
eNef>days
iWZX>dc
VjYZ>de
lSZY>degr*
kTZY>degrees
cXYd>dem
YeaZ>den
ZfXZ>depo*
ZgXZ>deposit
ddXY>di
nRYY>diem
YfYZ>dien
WgZZ>dies*
WgZZ>diesel
bfYW>dinn*
afZW>dinner
gXYZ>divi*
gXYZ>divided
gcWV>do
YfZY>dog
eWZc>dogs
haZV>doi
iaZT>don
beZX>done
gZYX>dong
Uhaa>dont
TkZZ>down
ZVdc>doze*
ZVdc>dozen
afZX>dres*
WhaX>drin*
WhaY>drinks
ddXW>du
cYVf>dua
gYYY>due
ebWZ>dung
lTZW>duoc
ZeZX>duon*
ZeZX>duong
VQob>each
aeZY>earl*
aeYY>early
XgZZ>earn*
XgZZ>earned
lVXX>eggs
UiYa>elec*
hVYb>em
iUaZ>emai*
iTaZ>emails
bcYZ>entr*
adYY>entry
Vgaa>etsy
WhYZ>even
YYZe>even*
ZXZe>evenings
UhZa>ever*
VgZa>every
dZaY>exam
Weaa>expe*
Weaa>expense
ZhYW>extr*
ZhYW>extra
jTZY>f
lUXY>feb
ZfZW>fee
eWaa>feve*
eXaa>fever
eYaY>fift*
eYaY>fifty
iWYY>film
cZZZ>fina*
cZZZ>finally
dZaY>firs*
eZaY>first
YgYY>fitt*
ZeYY>fitted
WfZa>fitting
YeZZ>flig*
VjYY>foam
WfaZ>food
XfaY>foot
ZiXW>for
dbZX>frie*
YjWX>from
WgYZ>frui*
WgZZ>fruit
lWXW>ft
ViYY>fuel
oRYX>g
YdZa>ga
eXaZ>gac
hWZX>gal
dZaY>game
dcZW>game*
dcZW>games
ViXa>gao
VjYY>gas
adZY>gave
hZYW>gb
jWaV>ghe
kWYW>gia
iVYY>giam
dcYX>giat
UiYZ>giay
pPZX>gio
XWdf>girl*
XWdf>girls
WfZZ>giu
ceYW>glas*
deYW>glasses
XgYZ>glov*
XgYZ>gloves
hVZY>go
hVaZ>goc
jXZU>goi
VhYa>gom
TkYZ>gone
ddaU>gop
ebXY>got
VhaY>grab
WiZY>groc*
WhZX>groceries
ccZW>groo*
bYZd>gues*
bYZc>guests
ZgYX>gui
hXaW>guys
sPXW>h
ZcZa>haha
gbXW>hai
UfYd>hair*
WfZa>haircut
acZa>half
ZdaY>hand
hWZY>hang
TjZZ>hanh
gWZY>has
hXaW>hats
daZY>hay
ZgYY>he
XZdb>head*
XeZa>headphones
YWdd>heads
fZZX>hen
oSYW>het
VgZa>hic
fWaZ>hip
adZY>hit
jUaX>ho
bcYY>hoa
ZdaY>hoc
ahXW>hom
VgZa>home
fQae>hop
VhZZ>host*
aZXf>hot
XfZZ>hote*
XfZZ>hotel
iWaW>hour
fReb>hour*
fQdb>hours
WXhb>hous*
VWhc>houses
dVZd>hr
fSYe>hrs
ZWYh>hu
eZXa>huhu
XiXY>i
afZW>ice
iXWY>if
eZYZ>im
ddTa>in
oTYV>inch
Weaa>inco*
Wfaa>income
WhaY>inst*
WhaY>instead
WgZZ>insu*
WfZZ>insurance
UjZZ>inte*
XeaZ>interest
UhaZ>internet
TjZZ>into
WfZa>invo*
WfZa>invoice
kTZX>is
WYfa>jars
hXZX>june
jWaV>k
ZfZX>kara*
ZfZX>karaoke
ZeZY>kem
hWaX>ket
eZYY>keu
iLdd>kg
efYU>khac*
efYU>khach
VgaZ>kham
dcZX>khoa
fXaY>khoa*
ddYW>khoi
cZZa>khon*
cZZa>khong
fYYZ>khu
jUYZ>khuy*
jUYZ>khuyen
dYaZ>ki
fXaY>kid
hWXa>kids
jWYX>kilo
kTZY>kilo*
kUZY>kilos
oQZY>km
gWaY>kwh
iRYc>ky
WfaZ>kč
oSYW>l
kVZX>la
aeYY>lai
eZZX>lam
dWXe>lan
hXaW>lang
hYYW>lanh
bfXX>last
Vgaa>lau
iXZW>lay
eRdb>lb
iXZW>lbs
fbXW>le
faXY>left
eYaY>lemo*
eYZZ>lemons
iXYX>leng*
iXYX>lengths
cVZf>less*
bWZe>lessons
beXY>li
hYYY>ligh*
VfXd>lime*
VeYd>limes
pQaV>lit
gUXe>litr*
fUWf>litres
WgYZ>litt*
WgYZ>litter
gbZU>lo
VbZg>load*
eVeX>loav*
eVdX>loaves
dbZW>loc
acZY>lol
nUaT>lon
edaU>lop
haXW>luc
YgYY>lunc*
YgYY>lunch
WfaZ>luon*
WgZZ>luong
kVaW>luot
lWaT>ly
jZVX>ma
kVbV>mam
hXYY>man
eYaY>mara*
eYaY>marathon
gXZY>marc*
hWZY>march
fbYX>mat
WfaY>mats
WgYZ>matt*
hWaX>mau
gaaV>may
ZeWb>me
WfaZ>meat
kUZW>met
WbZe>metr*
iWYZ>mg
ZeaX>mi
eaZW>mien*
faZW>mieng
iYYX>mile*
lUYX>miles
oUXV>min
cXWf>minh
iYXX>minu*
daYZ>minus
iXYY>minutes
mTXX>ml
nTYW>mm
iaaT>moi
hWaW>mon
hZZV>mont*
ZdaY>month
jWaV>months
iXYW>more
aXiV>mot
gYaW>movi*
gYaW>movie
VhZZ>mu
ZgXX>mua
WiZX>muc
hXaW>mui
daaX>mum
eZYY>mung
aeZX>muon
XhYY>my
bgXX>n
kZXU>nam
aeZX>napp*
adZX>nappies
Vgaa>nasi
mTYW>nay
nTZU>nd
daZY>ne
VhaZ>net
XfWc>new
YVYi>ng
jSXc>ngay
hUaZ>nghe
hYaV>ngoa*
hYaV>ngoai
XhWa>ngoi
cUXg>nguo*
dUXg>nguoi
beYX>nha
jWYY>nhac
aUZh>nhan
YfYZ>nhe
ahXX>nho
aYWg>nigh*
bVXh>nights
iUaZ>nil
ebXY>no
bgXV>noi
hWaX>nop
gaYW>now
fdVX>nua
TlYZ>nuoc
eWWd>o
aYac>of
YhYX>off
eaZX>old
bjVV>on
hXaW>ong
YfZY>only
Vfaa>ouch
hcXU>out
hXXZ>over
iWYX>oz
iRYc>pack
eUYe>pack*
dVYe>packs
gTYd>page*
fUYd>pages
fbYW>paid
YfZY>pain*
hXZX>pair
cVZe>pair*
cVZd>pairs
beZX>pape*
gWaY>parc*
gWaX>parcels
ViYZ>park*
WhYZ>parking
ZeYY>part
XcZd>pass*
gWaY>pcs
beaW>pens
gQdb>peop*
fQdb>people
YZXg>per
hVZZ>perc*
hVZZ>percent
mUZV>phan
WiZX>phi
XfaY>pho
ZaWf>phon*
aYWg>phong
acZZ>phu
oPZY>phut
jWZW>piec*
gXaX>piece
hXaW>pieces
adZY>pill*
eYaY>pillows
ccZX>pin
bebV>pint*
aebV>pints
gZZX>pizz*
hXaW>pizzas
iWZY>pk
gXaX>plan*
fYaX>plants
alVV>plus
nTYV>pm
WfZZ>popc*
WfZZ>popcorn
afYX>post*
bYZd>ppl
kVZW>pric*
kVZW>price
bcXa>prin*
cYYb>prints
XeYa>q
hWVc>qua
afZV>quan
Vfaa>quat
VhYZ>quay
cZaZ>quen
hXaV>quye*
iXaV>quyen
lTZX>r
adYZ>ra
Xeaa>rac
WgZZ>raff*
WgZZ>raffle
bbaY>ram
UjXZ>rau
iWaW>rd
WhYZ>re
YhXY>rece*
VjXZ>received
beYX>red
adaY>redu*
adaX>reduced
VfdX>rent
WgaY>repa*
WfaZ>repairs
ZfYY>retu*
WfZa>return
bcZY>returned
WgZZ>rice
hWZX>rl
eeWV>roi
dbZY>roll*
fYYa>room
jXXX>room*
iXXX>rooms
WgaY>rua
mUXX>s
kSZZ>sale
ahYV>sand*
VjZY>sandwich
iWaW>sandwiches
ccYY>sang
lUYW>sao
adZY>sat
dcXY>sau
VeYd>scar*
faZW>scho*
YdaZ>school
abWd>scre*
jWZW>seat*
iWaW>seats
gaYW>seco*
ccZX>second
hXYY>seconds
aeYZ>sell*
TiaZ>selling
bdYY>sent
XgZY>serv*
WfZZ>service
gXaX>sess*
gXaX>sessions
cWZe>set
YXZf>sets
bWZe>shar*
bWZe>shares
VgZa>she
dUZd>shee*
dXaZ>shif*
eXaZ>shifts
WfZa>ship
eXYb>shir*
fWZa>shirts
XhZY>shoe*
XhZY>shoes
fZZX>shor*
kTXa>show
XgZY>show*
UhaZ>sieu
baYa>sinc*
caYa>since
UiYa>sinh
ZeZY>size
YgZY>slee*
ZeZY>snac*
acZa>snacks
gaYV>so
XgZZ>soap
YgZX>sock*
YgZX>socks
VXee>sold
daaY>some*
gWaY>something
ViaY>spen*
WhaX>spent
hUZZ>spli*
hVZZ>split
adZY>spon*
adZZ>sponges
XeZa>spot*
XeZa>spotify
WfZa>spri*
lUZW>st
ddYW>stam*
dcZW>stamps
WiYZ>stic*
hWYZ>stil*
hWYZ>still
YhZW>stra*
gXZY>stre*
aeZX>stri*
cdZW>stro*
gXaX>stroke
YXZg>stud*
YXZg>students
XhYY>sua
jWbU>suat
eZaX>suga*
fXbY>sugars
XeZa>sush*
WeZa>sushi
fbXX>t
jWaU>ta
iWZX>tabl*
gXZY>tables
ZfYY>take*
WgZY>takeaway
hZYW>tam
mTaW>tan
haXW>tang
ahYW>tap
XeZa>tax
WgZZ>taxi
VhZZ>tea
mTZW>tet
qSXV>th
eaYY>than*
ebYX>thang
eaYY>that
bcZY>thay
biWV>the
WiYY>them
XjXX>then
XgYY>ther*
XfZY>there
ViYZ>they
hZXX>thi
hWaX>thie*
gYaW>thien
eXZZ>thieu
XhYX>this
YfZY>thit
hYZW>tho
fbWY>thoi
Vfaa>thro*
fZYY>thu
VjXa>thuc
adZY>thue
fUab>thun*
fUab>thung
YfZX>thuo*
ZdZZ>thuoc
YgaX>thuong
ZbWe>tick*
bZWe>tickets
ccZX>tiec
UkYY>tien
iPZd>tien*
iQZd>tieng
XfaZ>tieu
afYX>till
dYZZ>time
eTXg>time*
eTXg>times
eYYZ>tin
eXaZ>tinh
jWYX>tins
TmYX>tip
VhZZ>tips
dbUc>to
fYaY>toan
acWd>toda*
acWc>today
YfZY>toge*
XfZZ>together
ahYV>toi
XeaZ>toil*
Xdaa>toilet
gYXZ>tong
UeeX>toni*
XfYa>tool*
XfYa>tools
VkWa>tota*
UjWa>total
TjZY>towa*
WfZa>toward
VhaZ>towards
aeaW>towe*
eaaX>towels
beYW>tra
gaaV>trai
faYW>trai*
fbYW>train
VceY>tram
gXaX>tran
kUZX>tran*
lSaX>trang
kTZY>tre
VgZa>troi
eaaW>tron
YgZX>tron*
YfZX>trong
XYZg>trou*
YYZf>trousers
jWWZ>tru
WgZZ>trua
dbZX>trun*
dbZX>trung
dZYZ>truo*
caYZ>truoc
SlXZ>tu
lVZU>tuan
qOZY>tuoi
jWZV>tuyp
VlXX>two
cbZZ>ty
gXaX>tyre*
fXaY>tyres
beZX>uber
gXaX>ung
hWYY>unit*
hWYY>units
eaZX>uong
aeZX>up
ZdaY>usdt
gVaZ>v
NrYY>va
aeZX>van
UiYZ>vao
cdXX>vay
feYT>ve
cgXW>vi
mTZW>vien
VhZZ>vita*
WfZa>vitamin
XfZZ>vitamins
ZhZV>vo
biWV>voi
hYZW>vong
ZdZZ>vouc*
ZdZZ>voucher
YgYY>vs
bbaY>vu
gXaX>vua
gZWY>w
afZX>was
WiZY>wate*
WiZY>water
iWaW>ways
YdaZ>week
dVdZ>week*
fSeZ>weeks
hXZY>well*
WgZZ>went
Vgaa>what
Xeaa>whil*
Xeaa>while
daZZ>wifi
adaY>will
WhYZ>wine
ZgXY>wipe*
XfZZ>wipes
cdXX>with
hXaW>wks
eVWf>word*
fVWe>words
TkYZ>wort*
TkYZ>worth
YJkj>x
WiXZ>xang
ddYW>xe
XhYY>xoi
TmYX>xong
dZaZ>year
lTZY>year*
lSZX>years
ZeZY>yest*
ZeZY>yesterday
VhZZ>yoga
gWaY>yr
gYYY>£
bbXbbeside cents
eYXabeside cents & among things
WfTgbeside cents & before things
abYabeside cents & behind things
gWYZbeside cents & beside currency
aebWbeside cents & cents
agaVbeside cents & currency
aZWfbeside cents & end
cbWbbeside cents & first
abXcbeside cents & last
daVcbeside cents & of 2
ZcbYbeside cents & of 3
ddWXbeside cents & of 4
bZVebeside cents & round
dYaZbeside cents & scaled
dYWebeside cents & start
cXabbeside currency & among things
ZdbXbeside currency & before things
ZYdabeside currency & behind things
bgVZbeside currency & cents
UoWVbeside currency & currency
Wcbbbeside currency & end
Xbcabeside currency & few
aXdZbeside currency & first
bdZXbeside currency & last
aacZbeside currency & of 2
cVbcbeside currency & of 3
eZZYbeside currency & of 4
ZWdcbeside currency & round
Vcbbbeside currency & scaled
XgWbbeside currency & start
caYbbeside sure
baYbbeside sure & among things
aeaWbeside sure & before things
dZXabeside sure & behind things
ccYYbeside sure & beside cents
adXabeside sure & cents
VgbXbeside sure & currency
eVacbeside sure & few
cZXbbeside sure & first
aZYcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbXYbeside sure & of 4
acYabeside sure & round
ccYYbeside sure & scaled
bcXabeside sure & start
acbXcents
YecWcents & among things
XffTcents & before things
ZecWcents & behind things
XfYZcents & currency
cbXacents & of 1
YedVcents & of 2
aecVcents & of 3
XgZYcents & of 4
eZWccents & round
Ycaacurrency
WfcXcurrency & among things
YdYacurrency & before things
WZbdcurrency & behind things
Uebbcurrency & of 2
aYcZcurrency & of 3
ZdYacurrency & of 4
ZcaZend
Xeaaend & among things
bcZYend & cents
UfZdend & currency
ZdZZend & of 1
ZcZaend & of 3
adaXend & of 4
ZcaZend & round
acaZend & scaled
bXacfew & among things
aceUfew & cents
YeXbfew & currency
dcYXfew & of 1
bYabfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYZcfew & round
fVbZfew & scaled
bbYafirst
bYZcfirst & among things
XcZcfirst & before things
cbYZfirst & behind things
acZYfirst & cents
acZZfirst & currency
ZdZZfirst & end
cZZafirst & few
ccYYfirst & last
ccYYfirst & of 1
dcVafirst & of 3
gZWafirst & of 4
acYafirst & round
acZZfirst & scaled
abaYform 
YgYYform .00
caWcform 0
gXZYform 0,0
XcgVform 0,00
bbVdform 0,000
fVaaform 0,000,000
QmYaform 0,000.00
tPVWform 0.0
WeeVform 0.00
dbXZform 0.000
Vgaaform 0.000,00
SkZaform 0.000.000
bcZYform 00
TeeZform 00,00
lUYYform 00,000
oRXYform 00.0
ZeYYform 00.00
YfXaform 00.000
VfZaform 00.000.000
ccYYform 000
XeZaform 000,00
iScYform 000,000
UgbZform 000.00
TjYaform 000.000
iaVXform 0000
dbYYform 0000.00
kXWXform 00000
eXZaform 0000000
SkZZform 00000000
Vgaaform 00000000000
deYVformer 0 away
bcZYformer 1 away
abbYformer 2 away
aacYformer 3 away
adWaformer larger
cbbVformer smaller
kTTeglued <
ebbVglued >
acaYlargest
ZbdWlargest & among things
aZcZlargest & before things
acbYlargest & behind things
aYVhlargest & beside cents
bbgRlargest & beside currency
bcXZlargest & cents
YcbZlargest & currency
acaYlargest & end
abdWlargest & few
acZYlargest & first
bcaYlargest & last
bcYYlargest & of 1
abcXlargest & of 2
YbdXlargest & of 3
abbYlargest & of 4
bcYYlargest & smallest
cabWlast & before things
acbXlast & cents
ZcaZlast & end
bcYYlast & of 1
abaYlast & round
acaYlast & scaled
cbZZlast & start
eaaVlater 0 away
dbYYlater 1 away
acYalater 2 away
bbYblater 3 away
daVblater larger
ZcbXlater smaller
bcYYof 1
Ybbaof 2 & before things
ccYYof 3
dYZZof 3 & among things
cfWXof 3 & before things
beYXof 3 & behind things
ddXWof 4
fbYXof 4 & among things
eSccof 4 & before things
bgXWof 4 & behind things
YeaYround & before things
acaZround & behind things
aZcZround & currency
bcYZround & of 1
bcaXround & of 3
ceXXround & of 4
ZcaZround & scaled
TWffsays apiece
KMmssays each
ZeZYsays every
jaVXsays gia
TNimsays moi
Safdsays per
jZWWsays tong
hfWSsays total
WLilsays x
abaYscaled
babYscaled & among things
cbYYscaled & before things
abaYscaled & behind things
gaXYscaled & currency
acZZscaled & of 1
bcbXscaled & of 2
ZdaXscaled & of 4
cXZcsize 1 & among things
ZcYasize 1 & beside cents
XccZsize 1 & beside currency
eVacsize 1 & beside sure
YdeUsize 1 & cents
ZeXbsize 1 & currency
Ybabsize 1 & end
caYasize 1 & first
acaXsize 1 & largest
ddXXsize 1 & of 1
bYabsize 1 & of 2
cbXZsize 1 & of 3
daYZsize 1 & of 4
ZbYbsize 1 & round
fVbZsize 1 & scaled
cZYbsize 1 & smallest
bcZYsize 2
ZcdWsize 2 & before things
cdZWsize 2 & behind things
daXasize 2 & beside cents
fZaVsize 2 & beside currency
caYasize 2 & beside sure
bdYYsize 2 & cents
WdcZsize 2 & currency
YeaYsize 2 & end
aXcasize 2 & few
ccYZsize 2 & first
acbWsize 2 & largest
bcaXsize 2 & last
ccXYsize 2 & of 1
aabYsize 2 & of 2
ceWYsize 2 & of 3
ggXRsize 2 & of 4
bbaYsize 2 & round
ccZYsize 2 & scaled
ccWasize 2 & smallest
bbbYsize 2 & start
ccYYsize 3
dcaVsize 3 & among things
bcYasize 3 & before things
bcYZsize 3 & behind things
gYUcsize 3 & beside cents
eSbdsize 3 & beside currency
aaYbsize 3 & beside sure
VfcZsize 3 & cents
ZcbYsize 3 & end
cbXasize 3 & first
bcZYsize 3 & largest
bcaXsize 3 & last
bcZZsize 3 & of 1
ccYYsize 3 & of 2
ccZXsize 3 & of 3
edXWsize 3 & of 4
acaZsize 3 & round
ZdYZsize 3 & scaled
ccYYsize 3 & smallest
gXWbsize 3 & start
cbZZsize 4
cZaZsize 4 & among things
cYYcsize 4 & before things
dcZWsize 4 & behind things
eWWdsize 4 & beside cents
iZWXsize 4 & beside currency
dZaYsize 4 & beside sure
bcVdsize 4 & cents
bcZYsize 4 & currency
cbYZsize 4 & end
ccXasize 4 & first
cZaZsize 4 & largest
dbZYsize 4 & last
acZZsize 4 & of 1
caYasize 4 & of 2
eacUsize 4 & of 3
dcWZsize 4 & of 4
WceXsize 4 & scaled
ZeZYsize 4 & smallest
bZXdsize 4 & start
ZcaZsize 5
ZccXsize 5 & among things
YfZZsize 5 & before things
ZcbYsize 5 & behind things
ebYYsize 5 & beside cents
WeZasize 5 & beside currency
aeYYsize 5 & beside sure
fZWasize 5 & cents
eZXasize 5 & currency
acYZsize 5 & end
ZdaZsize 5 & first
ZcZasize 5 & of 1
YccYsize 5 & of 2
cbaXsize 5 & of 3
ZfXasize 5 & of 4
ZcaZsize 5 & round
YcbZsize 5 & scaled
ZdZZsize 5 & smallest
ZeXasize 5 & start
ZcaZsize 6
YddWsize 6 & among things
ahUZsize 6 & before things
YgYYsize 6 & beside cents
ccUcsize 6 & beside sure
dYaZsize 6 & cents
dWbZsize 6 & currency
ZcbZsize 6 & end
Xcabsize 6 & first
acZZsize 6 & last
ZdYZsize 6 & of 1
acaZsize 6 & of 2
Xcabsize 6 & of 3
XcdYsize 6 & of 4
ZcaZsize 6 & round
YcaZsize 6 & scaled
YeZZsize 6 & smallest
ZeYZsize 6 & start
acZZsize 7
adZXsize 7 & among things
XiWZsize 7 & before things
bcYZsize 7 & behind things
fZYXsize 7 & beside cents
cbZYsize 7 & beside sure
bbYasize 7 & cents
fXYasize 7 & currency
acZasize 7 & end
bbYZsize 7 & first
acZZsize 7 & largest
ZdZZsize 7 & last
adZZsize 7 & of 2
ccYYsize 7 & of 3
afXYsize 7 & of 4
acZZsize 7 & round
acZZsize 7 & scaled
acZZsize 7 & smallest
VhYasize 7 & start
ccXZsize 8
ecVZsize 8 & among things
ZeXZsize 8 & behind things
bcZYsize 8 & beside cents
dbYZsize 8 & beside sure
VfZasize 8 & cents
Vgaasize 8 & currency
ZeYasize 8 & end
cbZZsize 8 & first
cbXZsize 8 & largest
bcYZsize 8 & last
cZaZsize 8 & of 1
bdWZsize 8 & of 2
ddWYsize 8 & of 3
ccXZsize 8 & round
cbXZsize 8 & scaled
Siaasize 8 & start
bbXasmallest
dZXcsmallest & among things
YdYbsmallest & before things
cbYasmallest & behind things
caaYsmallest & beside cents
bZYbsmallest & beside currency
cYZbsmallest & beside sure
ZccXsmallest & cents
acXasmallest & currency
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bcYZsmallest & last
ccYYsmallest & of 1
caXbsmallest & of 2
ccZXsmallest & of 3
ccXZsmallest & of 4
acYZsmallest & round
bbZYsmallest & scaled
gUaastart & among things
Wcacstart & before things
XkWXstart & cents
dcaVstart & currency
cZaastart & end
bYaastart & few
faXYstart & of 3
jVaVstart & of 4
ccXZstart & round
iWZXunit a
VgZaunit aed
Thaaunit and
ceVZunit aud
jXZUunit ba
Vagaunit baht
hWaXunit bath
hYYXunit bay
ZfYYunit bon
RlYZunit bucks
aYeYunit c
VkWaunit cad
Xdaaunit canada
eXZaunit canh
Xeaaunit cedis
QnZZunit cents
Wfaaunit chai
Xdaaunit chf
YhXZunit chin
daYZunit chuc
dZYaunit cu
Xccaunit d
dbYZunit do
hYXYunit dollar
YgYZunit dollars
hUdWunit dong
UffWunit eight
daYZunit eleven
bfVZunit euro
aeXZunit euros
Vgaaunit fifteen
XfZZunit fifty
XfWbunit five
SkZZunit fiver
YfYZunit forty
aYWgunit four
eXZaunit grand
cbYaunit hai
iTgTunit half
caZZunit hundred
YcbZunit k
Ycaaunit kd
Weaaunit ksh
Zcaaunit lakh
bbXaunit lam
Ycaaunit lit
tNVYunit m
Ycaaunit man
fVaaunit million
gbXWunit mot
VhZaunit n
YdZaunit naira
jXYXunit nam
Weaaunit ng
XhWaunit nghin
Ycaaunit ngin
fbYWunit nine
Xeaaunit nineteen
VgYaunit ninety
iOjUunit nua
qTYUunit one
OsZWunit p
Xdaaunit php
gYXYunit pound
hXVaunit pounds
fXUdunit quid
XZYgunit rand
eXYaunit rm
VhZZunit rs
WcdZunit rupees
iZWXunit sau
XeaZunit seventy
aaXcunit six
WgZaunit sixty
ecYWunit tam
cZZaunit te
dbZXunit ten
RidYunit tenner
XeZaunit thb
WhYZunit thirty
cYaaunit thousand
XdUfunit three
WgZZunit tr
XfYaunit tram
ZcZZunit trieu
mTZWunit tu
WgYaunit twd
ViYZunit twelve
ZdYaunit twenty
cVVhunit two
hVYZunit ty
WgYaunit uc
RhdZunit usd
Wfaaunit vnd
eZYZunit won
Vgaaunit xi
bdXaunit yen`
