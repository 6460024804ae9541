// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `ccaW< ! !
ddXX< # #
XiVa< # %
gXaX< # (
agXX< # +
dUXg< # ,
dZYa< # -
bdXZ< # .
deWX< # :
beWZ< # =
fZYY< # a
fXaY< # adults
VhXb< # am
iZXW< # and
bQjb< # at
ccWa< # b
WgYa< # ba
XeZa< # bag
ViXa< # bags
XgXa< # bai
fbUa< # ban
WhYZ< # bananas
UkVa< # bao
XgXa< # bat
bdWa< # be
VeeW< # beer
XgYZ< # beers
ViXa< # bich
caYa< # binh
VkVa< # bo
eZXa< # bong
ViYZ< # bonus
WiYZ< # books
XgZZ< # bowl
Vaea< # boxes
XfYa< # bread
WgZZ< # breakfast
XfZZ< # brushes
WgXa< # bua
WfaY< # buoi
VjZX< # bus
acZa< # butter
gXaY< # by
ViXa< # ca
XhZX< # cab
bjQb< # cai
WgZZ< # cake
YiWY< # can
XfYa< # candles
VgZZ< # cap
YeZZ< # card
WfaZ< # carrots
bdWa< # cay
aeXZ< # chai
YeZZ< # cheese
fYXa< # chi
eZYZ< # chia
XeYa< # chiec
XfYa< # chieu
YhWZ< # cho
XhWa< # chuyen
ViXa< # cm
XgXa< # coc
YdZa< # coffee
bdXZ< # coffees
YgXZ< # con
eZXZ< # cong
bcYZ< # ct
bcXa< # cu
YfYa< # cuoc
aeWa< # cuon
bcYZ< # d
WhXa< # days
dbYY< # dc
WhXa< # dem
dZZa< # dien
XfZa< # dinner
ceYW< # do
dcVa< # doi
ZeWa< # don
ccXZ< # dong
cfUZ< # dua
VZga< # duoc
WiYX< # eggs
XfZZ< # entry
eYaZ< # euro
gWZZ< # f
WkYW< # feb
XWiZ< # film
WfaZ< # fitting
ldVR< # for
gXZY< # from
XfYa< # fuel
aeWa< # g
ZdYa< # game
dbYZ< # games
XfZa< # gas
beWZ< # gb
adWa< # gia
XfYa< # glasses
XeaZ< # gloves
agVZ< # goi
cZZZ< # got
XeaZ< # groceries
lYTY< # h
XfaY< # headphones
UjXa< # het
hVYa< # hip
fXYZ< # hoa
caaY< # hop
aZWf< # hours
agVZ< # hrs
XfXa< # hu
hWZX< # in
ebWa< # inch
WgZa< # internet
YfZZ< # is
WhYZ< # jars
fbZV< # k
XkWY< # kg
XfYa< # khach
VgZa< # khoi
bbbX< # kids
dcWZ< # km
deUZ< # ky
agWY< # l
fYXa< # la
fWcY< # lan
WgXa< # lang
dcXY< # lb
XfZa< # lbs
WceY< # limes
YiVZ< # lit
UceZ< # litres
ZfZX< # litter
WiWa< # lo
XgXa< # loc
dcWZ< # lon
WgXa< # lunch
YfXa< # luot
ddVZ< # ly
VmYV< # m
XfYa< # mam
beYY< # mat
XgXa< # mau
YeYa< # met
XbeY< # mieng
cbZY< # miles
bdXa< # ml
YgXZ< # mm
XgXa< # mon
WgYa< # months
ZdXa< # mui
bdZX< # n
ViYY< # nam
XfZZ< # nappies
hWaX< # ngan
aiVX< # ngay
fgPa< # nguoi
gYXZ< # nhan
Waea< # nights
XfYa< # nop
adYa< # nuoc
nSXY< # of
fXaZ< # on
mSYY< # over
XfYa< # p
ViWa< # pack
YfYa< # packs
WgYa< # paid
XgXZ< # pairs
WgZZ< # parking
WfYa< # pcs
UfWf< # people
YeYa< # phan
fZWa< # phong
VgYa< # phut
XgYa< # pillows
YeYa< # pints
YeYa< # pizzas
XgYZ< # pk
YeYa< # plants
beYW< # plus
XeZa< # popcorn
WhXa< # qua
XfXa< # quyen
jVZX< # r
Ydaa< # rice
gWZZ< # room
WgYa< # s
WgYa< # sandwiches
XgYZ< # sao
XeZa< # shirts
XeZZ< # shoes
TjZZ< # show
XeZa< # soap
XeaZ< # socks
XfZZ< # sponges
XfZZ< # stamps
XgXa< # suat
XfXb< # sugars
YeaZ< # sushi
VgZa< # ta
dcXY< # tam
gXYY< # tan
mWWV< # tang
Xeaa< # tea
eaYZ< # th
gbXX< # thang
WfYa< # thit
XfYZ< # thu
dbXZ< # thung
XfYa< # thuong
VddY< # tickets
agWZ< # tieng
fXZZ< # till
XfaY< # tip
hdUW< # to
XfYa< # toi
fYaX< # tr
Wfaa< # tra
XgXa< # trai
adXa< # trang
jXaU< # trieu
XeZa< # trung
hcUX< # tuan
WfYa< # tuoi
cbXa< # tuyp
caZZ< # vay
UjXa< # ve
adXa< # vi
ViXa< # vien
Xdaa< # vitamins
gYXZ< # voi
ZeYZ< # w
acYZ< # was
VgaZ< # water
WgZZ< # wine
XfaY< # wipes
WgYa< # wks
bKih< # x
adYZ< # xe
XfZZ< # yoga
YeYa< % =
VjWa< % con
XfYa< % duoc
WhXa< % la
hVYa< % of
fXZY< ' m
gZYX< ' s
kTXa< ( goc
hVYa< ( was
hWYa< ( were
YeaY< + tip
XfZZ< , #
Vfaa< , a
gXZZ< , about
cbZX< , and
Ydaa< , another
cZZa< , balance
acYZ< , bia
XeZa< , bread
YeaZ< , candles
YfXa< , cf
XfZZ< , chan
XfZZ< , cheese
ZdZZ< , com
YYae< , di
UhaZ< , dien
Ydaa< , dinner
Vfaa< , dua
YdZa< , duoc
UhZa< , earned
XeZa< , extra
eYaZ< , first
VgZZ< , gas
YaYe< , got
Xdaa< , het
gWZY< , hoa
caZZ< , internet
Xeaa< , lau
XfaZ< , medicine
eZaW< , mua
iVYZ< , no
WgZZ< , nuoc
eZXa< , only
XeZa< , petrol
XeZa< , phi
YdZa< , pho
WhZZ< , r
WhYZ< , rau
Xdaa< , ship
fXaY< , size
TlYY< , so
WgaY< , soap
WgZa< , sua
YdZa< , takeaway
XfZZ< , tea
hXZX< , the
UmYX< , then
VgZZ< , thit
ViXb< , thu
ZcaZ< , thuoc
VhYa< , thuong
VjYY< , tips
TjZa< , tong
XfZa< , total
WfZZ< , toys
dYaZ< , trung
qOXY< , was
caYa< , water
XeZZ< , wine
Vfaa< , xang
WgYa< , xoi
ZdaY< - #
XdZa< - eleven
bdYY< . #
QlaZ< . +
gXZY< . -
dZaY< . a
YdZa< . accountant
TiZZ< . add
WfZa< . adobe
Ycaa< . allowance
Vgaa< . and
hWaX< . anh
ZeaX< . ao
Ycaa< . app
Ycaa< . auto
iWYY< . ba
WZae< . babysitter
Xeaa< . babysitting
dYaZ< . bac
mTbU< . ban
ZdaY< . beer
fXZZ< . bench
Wfaa< . benefits
YiZV< . bia
VgaY< . bim
Weaa< . bingo
Weaa< . boba
WfaY< . boi
Weaa< . bonus
Xdaa< . books
dYWd< . bought
UaiY< . bread
XeZa< . breakfast
hUZa< . btc
TiaZ< . bun
iZXW< . bus
gXZY< . bust
afXY< . ca
YfZY< . candles
Vgaa< . cashback
hVaY< . cat
Ydaa< . cf
VhYa< . chan
hVaZ< . chapter
YcZa< . cheese
XjZV< . chi
fWaY< . cho
XeZa< . chocolate
iVaX< . chu
VgZa< . chuyen
WgZZ< . cinema
bXZd< . cleaned
WfaY< . coat
ViZY< . coffee
ebYW< . com
ZdaY< . commission
mRZY< . con
gYaW< . cong
Xdaa< . costco
XgYZ< . cot
hWaY< . day
gWZZ< . deadline
acZZ< . dentist
hWaX< . di
WfZZ< . diapers
bWad< . did
UhaZ< . dien
VhYa< . diesel
YeZa< . dinner
Weaa< . dividend
Xeaa< . dividends
WjWZ< . do
kSaY< . doi
eZaX< . don
Weaa< . donated
XeaZ< . drinks
TjYZ< . dua
fWaY< . duoc
VgaZ< . earned
XfZa< . elec
Ycaa< . electric
WfZa< . electricity
UiZZ< . expense
XfaZ< . eyebrows
gXaX< . flat
XfZZ< . flights
fXZZ< . flyers
YdaY< . food
XeZa< . formula
UhaZ< . found
XgZY< . fruit
WgZZ< . fuel
WgYZ< . gao
beYX< . gas
Wfaa< . ghi
gWaY< . giam
gYZY< . giay
WhaY< . gloves
Vgaa< . gop
WjYW< . got
XeaY< . grab
XgXa< . groceries
acaX< . gym
WfYa< . haircut
fWaZ< . has
aYYd< . hay
gWaY< . he
WfZa< . headshots
fXZZ< . hen
VhYa< . het
gWZZ< . hit
gXaX< . hive
UjZY< . hoa
WceY< . hotel
hVaZ< . house
bcaX< . ice
eXaZ< . icloud
hVZZ< . im
Weaa< . income
Xeaa< . insurance
Vfaa< . interest
acaY< . internet
eXaZ< . invoice
gWaX< . iphone
WfaZ< . jacket
VedX< . karaoke
XgaY< . kem
iWbW< . lanh
gVaZ< . laptop
VhZY< . lau
bdZX< . laundromat
XhZX< . laundry
YVah< . lay
fXaY< . level
Zcaa< . lidl
Xeaa< . limit
VgZa< . load
nQZZ< . lop
bdYY< . lost
Wfaa< . lottery
YfZY< . lunch
UiZZ< . luong
Vfaa< . macbook
UhaZ< . made
WhZY< . makeup
Zcaa< . mat
XeaZ< . medicine
adZY< . milk
iTaZ< . minh
Wfaa< . mortgage
XeYa< . mot
dWZc< . mua
gXbW< . mung
YeZa< . museum
hWaX< . my
Xeaa< . nails
mSXZ< . nam
caaZ< . nap
Ydaa< . nappies
hUaY< . nay
jUaY< . need
gUaZ< . nem
Xdaa< . netflix
cZaZ< . new
WfaZ< . nha
hVaY< . nhac
VhYa< . nhan
lUaV< . nhap
Xeaa< . nhau
iVYY< . no
jSZZ< . nong
WfaZ< . noodles
XfaY< . nuoc
ViaX< . o
iUZY< . only
eYaY< . other
iWZX< . our
caaY< . overtime
ZhXX< . paid
WgZZ< . paint
XhYY< . parking
VfZa< . paycheck
Xdaa< . pension
YeZZ< . petrol
Weaa< . pharmacy
XhZX< . pho
WfZa< . phone
lUXY< . phong
Wfaa< . pin
gXaW< . ps
ZgYY< . put
VgZa< . quat
Ycaa< . quolo
caZa< . r
bbaY< . ramen
gWZZ< . ran
VgaZ< . rau
hWaY< . read
UhaZ< . received
Weaa< . recieved
Vfaa< . record
UhZa< . refund
RlWc< . rent
ZdaY< . rice
kVXY< . room
Xdaa< . royalties
XhYY< . sach
Xdaa< . salad
UjZY< . salary
Xdaa< . sallary
Vfaa< . salry
XeZa< . sandwich
Tiaa< . save
TjaZ< . saved
Weaa< . scholarship
ZXea< . scooter
caZZ< . send
TiaZ< . sent
acaX< . shampoo
iWaW< . ship
WgaY< . shoes
ZeaX< . sim
gWaY< . sinh
WfYa< . sip
iXZW< . size
XeaZ< . socks
WVfd< . sold
RoYX< . spent
Xeaa< . spotify
cbZY< . stamps
Xdaa< . stipend
YfZZ< . sua
Weaa< . subscription
XgZY< . sunscreen
WgaY< . sushi
XfZZ< . swimming
WfZZ< . takeaway
YfaX< . taxi
Xeaa< . tesco
gVaY< . thang
hWaX< . thay
fcVY< . the
Vfaa< . them
XeZa< . therapy
eXaZ< . thim
caYZ< . thit
deYU< . thu
Ycaa< . thuong
VWch< . tickets
VgaZ< . tips
gWaY< . toan
gVaY< . toi
WddY< . tolls
cbYZ< . tom
Wfaa< . ton
SgYd< . took
XfZZ< . toys
YeaZ< . tra
XgaY< . train
UhaZ< . tram
VgaZ< . transferred
mPZZ< . troi
ZfYY< . trung
XfaY< . tv
WfaZ< . uber
UhaZ< . used
bWad< . va
jUYZ< . ve
XeZa< . vegetables
Ydaa< . vet
WfZZ< . vitamin
cbYZ< . vo
WfZa< . wages
hUZZ< . waited
aYad< . walked
Xdaa< . watch
WfaY< . water
gWZZ< . whats
ccaW< . whey
XfZZ< . wifi
WgaY< . wine
VjYY< . won
YiWY< . xang
afYX< . xe
VgZa< . xoi
Wfaa< . zorblax
YeaY< / #
bdWa< : #
gaXY< a #
WhYa< a bag
XeZa< a bike
WgZa< a burger
Xdaa< a cab
VhZY< a card
WhYZ< a chair
ViYZ< a charger
WhYZ< a concert
XgZY< a course
WfZa< a donation
UhZZ< a dress
YdZa< a friend
WfZa< a haircut
XgYa< a hotel
WhYZ< a jacket
ViYZ< a lamp
WgZZ< a magazine
XfZZ< a massage
XgZY< a movie
XfZZ< a museum
fWZZ< a new
XfZZ< a pan
XfYZ< a pint
XfZZ< a pizza
YfZY< a present
Ycaa< a roll
Vgaa< a room
XeZa< a sandwich
WhYZ< a taxi
WgZZ< a watch
XeZZ< account ,
Xdaa< add income
YdZa< afternoon ,
Wfaa< afternoon for
VgZZ< again ,
YeZa< ago ,
jXVZ< ago at
VhZZ< ago for
XeZa< aid batteries
XdZa< airbnb payout
YdZa< aldi run
ebYY< am ,
XdaZ< an ca
aeZX< an dam
fWaa< an dc
Weaa< an duoc
UjZZ< an meo
XeZa< an pho
ahZU< an sang
TbYh< an toi
TlZX< an trua
WgYZ< an umbrella
XgYZ< an uong
ViYa< an vat
YeaY< and a
Xeaa< and back
YdaZ< and books
YeZa< and childcare
TiZa< and got
WfaZ< and paid
Xeaa< and spent
XfaY< and then
Xdaa< anh dua
Xdaa< anh duoc
bcYZ< anh em
ViXa< anh nam
Ycaa< anna for
XeZa< ao cu
acZZ< ao dai
XfYa< ao het
VhZZ< ao khoac
XeaZ< ao mua
adZY< ao phao
gWaY< ao sale
lQZa< appt tues
fYaY< at no
kSZZ< at number
dbYY< b ,
WgYa< ba cho
dZZZ< ba duoc
ZdZZ< ba ngoai
Xeaa< ba noi
WfaZ< baby food
ZdZZ< back ,
WfZZ< back the
Ycaa< bag ,
ceYX< bags ,
XeZa< bai duoc
YZgX< balls at
VgaZ< ban chai
YbZc< ban dc
WaYg< ban duoc
XeZa< ban hang
gWbX< ban het
cZaZ< ban iphone
YdZa< ban lai
Ydaa< ban muon
XcYd< ban tru
XfZa< ban xoi
TiZa< bang the
eYaY< banh can
YgZX< banh kem
WcfX< banh mi
eYaY< banh tet
Weaa< bank fee
eXYa< bao gia
WjYX< bao hiem
UhYa< bao tho
dXaa< bao ve
XfZZ< base pay
WhXa< bath towels
Vgaa< be na
jTaZ< be nang
XeZa< beer was
XgYZ< beers for
fYZY< before the
dZZZ< benh vien
WiZX< bi da
Xeaa< bi phat
Xdaa< bi tru
XeZa< bieu ba
Weaa< big shop
XeZa< bike ,
dYaZ< bike for
Wfaa< bill for
TjZZ< bill was
dZaY< binh sua
Xdaa< birthday ,
WfaZ< birthday money
hWYZ< blood pressure
Wfaa< bo cho
fXYa< bo duoc
Weaa< bo gui
caaY< bo hoa
WfaZ< bo me
TiZa< bo ra
YdaZ< bo thang
jSaZ< bo thuoc
XeZa< bo vo
Ydaa< boi duong
Ycaa< boi thuong
XhZX< bong den
RkaZ< bonus of
XfaZ< book ,
XfZZ< books for
Weaa< booth rent
WhaY< boots for
dYaa< boss weighs
WhXa< bot giat
ZcaZ< bought childcare
eYaZ< box of
WXbg< boxes at
eZXa< bread ,
WfaZ< bread for
dXaa< bread was
Vfaa< brought in
Xdaa< bu them
bbXa< bua nay
XeZa< bubble tea
eaYY< bun bo
YfZY< bun cha
XeZa< bun hen
YfXa< bun het
UbZf< bun rieu
bbaY< burger for
WfZa< bus for
lRZa< bus leaves
WfYa< bus pass
fYaY< but got
kTaY< buyt so
UhZZ< by card
eYZZ< by the
VhZa< ca chua
fYaX< ca dem
Xdaa< ca duoc
WfaZ< ca het
VgZa< ca nam
dXaa< ca nha
cdWY< ca phe
cbaY< ca thu
ZcaZ< ca tuan
WiWb< cai ao
WhXa< cai but
XeZa< cai ghe
XfYa< cai khac
WfZa< cai quat
dVgW< cai x
WeZa< cam on
VhaZ< came ,
TiaZ< came in
QmZa< came to
XXdd< camp ,
WgYa< can cam
kSZZ< can mua
Xdaa< candles ,
Xdaa< candles for
Xeaa< cao dan
eYaY< cao su
gVZa< cao thu
Ycaa< car insurance
XfZZ< car park
WiYX< car wash
Ycaa< card bill
Xeaa< card for
Vgaa< cash out
VhYa< cat co
ZfYY< cat food
ViYa< cat toc
VgZa< cha ca
XfXa< chai nuoc
adaX< chair for
Xdaa< chan het
Xeaa< change oil
ccaX< chao luon
UhZZ< charged me
YeZZ< charger -
XeZa< charger for
Xdaa< charger was
WgZZ< chau cho
XfZZ< chay grab
iTZZ< chay luc
Ydaa< chi lan
UhaZ< chi tieu
UiYa< chi vang
XfZZ< child benefit
XeZa< child support
TiZa< chipped in
dYaZ< cho anh
ZgWZ< cho ba
XhYY< cho be
Weaa< cho bo
bcaX< cho chau
Xdaa< cho chong
fXaY< cho chu
fXZa< cho co
UfYd< cho con
WgXa< cho dem
hWaX< cho di
XeZa< cho het
afZV< cho khach
Ydaa< cho linh
Vfaa< cho ma
WfZa< cho me
gVZZ< cho meo
UiZa< cho minh
eXaZ< cho ong
Weaa< cho sep
WhZY< cho them
XeZa< cho thit
cVgX< cho thue
VfZa< cho toi
Ycaa< cho tuan
Vgaa< cho vay
ZcaZ< cho vo
Xdaa< choi het
Xdaa< choir subs
YdZa< chong cho
Vgaa< chong dua
XgYZ< chong nang
Xeaa< chu cho
dYZa< chu nhat
XhXa< chu tu
Vfaa< chung cu
gYYY< chup anh
YeZZ< chup hinh
VgZZ< chuyen can
Xeaa< chuyen khoan
VbZe< chuyen nham
YhXX< cinema tickets
Zcaa< ck lai
YdXb< class ,
Weaa< client paid
bcaX< clothes for
XeaZ< club entry
Ydaa< co dau
cZaZ< co hanh
VgZZ< co lan
Weaa< co tuc
XgXb< coc che
VhYa< coc truoc
XeZa< coffee ,
XeZa< coffee was
gXbX< coffee with
WgYa< com ga
YeZZ< com hop
TjYa< com tam
XeZa< com trua
mTVa< comes at
Ycaa< con :
VfaZ< con be
gWYa< con co
ZeYZ< con duoc
WfZa< con ga
YfZZ< con gai
fWaZ< con minh
XfYa< concert ,
Ycaa< concert ticket
eXaY< cong #
fYaX< cong chung
Vfaa< cong duc
gYaW< cong lam
Weaa< cong ship
Ycaa< cong truong
jVaW< cong x
TlXZ< cost me
XeZa< cough syrup
VhZZ< council tax
XcYd< course ,
Weaa< cream was
Weaa< cu duoc
YgWa< cu hanh
XeZa< cu het
Xdaa< cu la
gXYZ< cua ba
eXaZ< cua chu
WeZa< cuoi ban
Ycaa< cuoi het
lUYX< cuoi nhau
caaZ< cuoi tuan
XfZY< cuong luc
WfaZ< curtains for
XeaZ< da :
bcaX< da cay
UgZa< da chi
YdaZ< da day
YdZa< da het
eWdW< da lat
TiZa< da nang
XeZa< da ve
fYaX< da vien
WfaY< dai hoc
Vgaa< dai ly
acaY< dam cuoi
Weaa< dam gio
UiZZ< danh rang
VgZZ< dao cao
Weaa< dat ,
VhZa< dat coc
dYaZ< dau an
dYaZ< dau ghe
UiXa< dau goi
Xeaa< dau nanh
acZZ< dau phu
bcaX< dau tay
fXaY< daughter got
YaXf< day ,
Xeaa< day binh
XbeY< day rate
hVYa< day sac
ZYad< day them
eYaY< day tro
YadZ< days ,
VWfe< days at
dZZZ< de danh
WhYa< dem duoc
Ycaa< den het
fXaY< den led
XeZa< dentist ,
XeZa< deposit ,
Ugaa< deposit back
WgYa< di bien
iTaZ< di bo
TiZZ< di cho
acaY< di lam
aeXa< di sau
XdZa< dich thuat
XeZa< dich vu
Xdaa< dien het
XgZX< dien nuoc
dZaY< dien thang
dbYZ< dien thoai
beZX< dinner for
Weaa< dinner was
Ycaa< direct deposit
hWZX< divided by
UhZa< do choi
UhZa< do cu
Ycaa< do xang
adaY< doan phi
hVaZ< doc duoc
acZY< doc duong
XeZa< doctor ,
XeaZ< doctor for
WfZZ< dog food
VdeY< dog walker
XcZd< dog walking
XfYa< doi tat
Xeaa< domain renewal
Weaa< donation was
XfYa< done ,
WfZa< dong dien
Ycaa< dong ho
Ycaa< dong hoc
caaZ< dong phuc
adaX< door ,
VhYa< dot #
eYaY< dot lo
jUWb< down from
hVZZ< down to
Xdaa< dress cost
Ycaa< driver salary
dZaY< du lich
Vfaa< dua lai
Ycaa< dua luong
TjZa< dua minh
WgXb< dua t
Wfaa< dua them
oPXb< dua to
UhZa< dua truoc
Xeaa< dua vo
VgYa< dui cho
Wfaa< duoc thuong
Vgaa< duoc tra
Zcaa< duong bo
VUZl< each for
YdaZ< earned #
YeYa< eggs ,
XeaZ< electricity for
XeaY< electricity was
ZcZZ< em gai
Ycaa< em trai
YcZa< etsy deposit
Weaa< evening class
YeZa< exam fee
Wfaa< expense list
Sjaa< expense of
XeaZ< eye test
YfYa< f #
Siaa< fine of
WfZa< first half
WfaZ< first payment
XeZa< flat #
dYZa< flat ,
Weaa< flat white
lRYa< flight lands
Ycaa< flowers ,
XgZY< food ,
Ydaa< food cost
XhaX< food for
Weaa< food was
iXXX< for a
gYaX< for all
WfaZ< for biscuit
Weaa< for dad
cZaZ< for gen
cbZY< for her
eYaZ< for his
Xdaa< for lunch
VgZa< for me
oTYW< for the
WfZa< for two
Xeaa< for work
XeaZ< forget taxi
Weaa< found a
ZcaZ< freelance work
Xdaa< friday ,
gWYZ< friday at
gXYZ< from the
Ycaa< from work
XeZa< front ,
ZdaY< fuel for
XfYa< full set
ZZda< fund ,
WfZa< ga duoc
hVaY< ga r
YfXa< ga ran
dZaZ< ga ta
Ycaa< gai bieu
VhaZ< gai cho
XbZd< game ,
XgaY< games for
XfYa< gao het
hVZZ< gao st
XfYa< gas ,
VgZZ< gave back
XfZZ< gave her
XeZa< gave him
Ycaa< gave kevin
UgcX< gave me
Xdaa< gave mom
Weaa< gave the
Wfaa< gave us
Ycaa< ghe duoc
UhZa< ghi thu
WeaZ< gia han
adaX< giam con
jTaY< giam duoc
oQXa< giam tu
dYaZ< gian giao
Xdaa< giao hang
YeZa< giao trinh
XgXa< giay #
XeZa< giay het
Zcaa< gift card
UhaZ< gift of
Ycaa< gioi han
XeZa< giong het
WfaZ< giu xe
VcZe< giup viec
caZZ< give me
XgYZ< glasses ,
XeZa< glasses for
caaZ< goi cho
aeZY< goi dau
WfaZ< goi ve
cbYZ< gon lay
Xdaa< got lunch
XeYa< got me
Vgaa< got paid
Weaa< got the
WfZa< groceries was
dYaZ< gui anh
eXaZ< gui di
dZaY< gui gop
VhYa< gui lai
Weaa< gui len
Vgaa< gui me
Xdaa< gui minh
Xeaa< gui ve
VgZa< gui vo
TffW< gui xe
Xdaa< guitar for
WgZY< gym -
XfaY< gym for
XfXa< h duoc
WgYa< h sang
ZdZY< ha noi
XfZZ< ha sot
dZaY< hai ca
WfZa< hai la
YeYa< hai tieu
XgZY< haircut and
WdZc< hall ,
WfZa< ham cau
gWZZ< han #
Xdaa< han muc
XdZa< hang duoc
Ycaa< hang shopee
Xdaa< hanh cho
Xeaa< hanh ngo
kUYZ< he nam
WfZa< headphones for
Xeaa< headphones was
Xeaa< heo dat
fXZa< her for
XfYZ< hiem :
XdZa< hiem het
Ydaa< hiem tra
bZeX< hit ,
Ycaa< ho khach
Xeaa< ho tro
XfaY< hoa :
ZcZa< hoa het
VgZa< hoa qua
Xeaa< hoa xanh
Weaa< hoan lai
ZcaZ< hoan tien
Weaa< hoc bong
Xdaa< hoc het
WgYa< hoc phi
caZY< hoc viec
bdZX< hoi cho
Xeaa< holiday pay
ZeaX< hom nay
VgZa< hom qua
kTaX< hom thu
fXaY< hop giay
iTaZ< hop luc
cdWZ< hop sua
XgZY< hot dog
Xdaa< hot hui
XeaZ< hotel for
WjWa< hours ,
bVfY< hours at
fVaa< hpg gia
ZfWa< hrs ,
WYhZ< hrs at
bdYZ< hu tieu
Weaa< hut bui
Xdaa< huy cho
eWaZ< huy is
Xeaa< huy muon
gVaZ< i am
Vfaa< i bought
TiZZ< i earned
Xeaa< i found
UhaZ< i gave
fYYZ< i get
chYT< i got
fZYY< i have
gVaZ< i lost
SkaZ< i made
VgaZ< i paid
Weaa< i put
Vfaa< i received
Vfaa< i send
fWZZ< i slept
SkZZ< i spent
gVaZ< i walked
RkZZ< i won
WgZZ< ice cream
XfZZ< ice creams
Ycaa< iced coffee
TiZa< in ,
Weaa< in .
daYZ< in a
iWXZ< in at
Weaa< income list
UhaZ< income of
Xdaa< income tax
bdYY< inner tube
kUWa< instead of
Xeaa< insurance paid
acZZ< internet for
YcZa< internet het
mTWZ< is at
jTaZ< is number
YeYZ< it ,
UdZe< it for
ZeZY< it was
Weaa< jacket ,
fXZZ< jacket for
eXaa< jacket was
Vfaa< just spent
adYZ< k #
WfZa< k +
fcaT< k ,
VjYY< k =
VgaZ< k boi
gYaW< k cho
fXaY< k di
yJTa< k dua
Ycaa< k gao
Weaa< k nuoc
gYaW< k q
Vfaa< k quay
Xdaa< k rac
WhXa< k run
WgaY< k sua
XfZZ< k thit
lQaZ< k thoi
TiaZ< k thuoc
VgaZ< k thuong
WhXa< k tv
ZdaZ< k va
SXXo< k x
Xeaa< karaoke het
Ydaa< ke duoc
YdZa< kem -
Ycaa< kem het
kSZZ< ket xe
XaYf< kg ,
bdWa< kg ban
WiXZ< kg gao
gVdW< kg x
Ycaa< khach ck
YdZa< khach lay
VhZZ< khach san
VgZa< khach tra
VjZX< kham benh
XhZX< kham rang
adaW< khau trang
YdaY< khoa duoi
UiZa< khoa hoc
Wfaa< khoan chi
Uhaa< khoan thu
adZZ< khu hoi
WhXa< ki #
eWaa< ki nay
cYcY< kids ,
Wfaa< kiem duoc
UiXa< ky #
VhXa< ky duoc
eaaW< ky han
dbXZ< ky nay
Zcaa< ky thit
bdYY< lach tray
Wfaa< lai duoc
VgZa< lai minh
Vfaa< lai t
eZZZ< lai vay
Zcaa< lam lai
Vfaa< lam ngoai
fZZX< lam them
WYfa< lam toc
XfZZ< lamp ,
Weaa< lanh luong
Ycaa< laundry ,
WeaZ< laundry for
VhYZ< lay cong
gVYa< le phi
ViYZ< left me
Weaa< lent me
Xeaa< lent tom
XfYa< level #
XdYc< li xi
XfZZ< library fine
bcZY< lien quan
WfZa< light bill
dZZZ< limit of
WfaZ< linh cho
XdaZ< loan payment
YeZa< loi duoc
XhXa< lon bia
cZaY< long xuyen
eZbX< lunch for
YdaZ< lunch was
Weaa< luong cung
Ycaa< luong huu
Weaa< luong kho
iVbW< luong t
iVaX< luong thang
Xdaa< luong tuan
Weaa< luong ve
fZYY< m #
Wfaa< m het
dYZa< ma cho
gVaZ< ma co
cZaZ< macbook m
Xdaa< machine service
ZeZY< magazine for
VgaZ< mai con
eXZa< mai nha
acaY< makeup for
Xeaa< makeup was
YdZa< marathon entry
WhXa< march #
bZeX< market ,
gVaZ< married for
YeYa< massage ,
Vfaa< mat toi
Xdaa< maternity pay
fXZY< mau nuoc
VgZa< may anh
UkXY< may bay
Ydaa< may giat
WeZa< may in
ZdaY< may lanh
WfZa< me ,
ZdZa< me a
UiZZ< me back
UhZa< me cho
ZdXa< me con
VhaY< me for
Weaa< me gui
UhZa< me my
VZga< me the
WeZa< meal deal
XeaZ< medicine for
Xdaa< medicine was
mTWZ< meeting at
WfYa< mi ly
cbYY< mi tom
eXaa< mia has
XfZZ< milk ,
XhZY< milk for
Wfaa< milk tea
XeYa< mine ,
Uhaa< minh chi
XeZa< minh cho
Xdaa< minh gop
Thaa< minh la
Vfaa< minh tieu
Xdaa< minh vay
YUia< moi buoi
XUja< moi cai
VkVa< moi chuyen
RejW< moi dua
YZhV< moi nguoi
beXZ< moi thang
Xdaa< mom sent
Zcaa< mon bai
Xdaa< monday ,
VgaZ< monday for
Weaa< monday was
XeaZ< money ,
Wfaa< monthly income
dYZZ< more than
XbdZ< morning ,
fYaX< mot trieu
YfXa< movie tickets
Ycaa< mua ao
XeaZ< mua bia
Ugaa< mua dat
acaZ< mua giay
Xdaa< mua het
fWaZ< mua iphone
Wfaa< mua lai
WfZa< mua ship
ZWag< mua them
YeaZ< mua vo
Weaa< mua xe
Xeaa< muc in
gVZa< much is
Xdaa< mum sent
Weaa< mum was
eXaZ< mung tho
Xeaa< mung tuoi
XeZa< museum for
XgZY< my bike
Xeaa< my brother
Xeaa< my cousin
XfZZ< my daughter
XeZa< my flatmate
VgaZ< my last
Xdaa< my niece
XeZa< my part
VhZa< my pham
Xdaa< my salary
Xeaa< my savings
YeZa< my share
Weaa< my shift
Wfaa< my sister
cZaZ< my son
Xeaa< my uncle
Xeaa< my wife
Xeaa< n back
dYZa< nam cho
acYZ< nam nay
Wfaa< nam vay
fWZZ< nang spf
Ycaa< nanny salary
Ydaa< nap game
Xeaa< nap them
jTaZ< nay chay
VhYa< nay dc
WgYa< nay duoc
Wfaa< nay het
Thaa< nay la
Xdaa< nay tieu
XfXa< nd hand
YdZa< new glasses
WhYZ< new one
XeZa< new ones
ViZZ< new phone
WfZZ< new tyres
Vgaa< ngan hang
cYXd< ngay x
XeaZ< nghe het
VhZa< ngoai cho
jTaY< ngu duoc
XZXg< nguoi ,
XfYa< nguoi duoc
haSb< nguoi het
cbaX< nguoi ta
YWiY< nguoi x
jUaX< nha co
ViXa< nha duoc
eYaY< nha hang
qMZZ< nha so
dZaY< nha thang
gWaZ< nhac chi
Xdaa< nhan cuoi
UhZa< nhan duoc
Ydaa< nhan luong
WeZa< nhan phong
YeZZ< nhan tho
XeZa< nhan vien
Vfaa< nhat duoc
Ycaa< nhat mat
hUaZ< nhat minh
fXaY< nhat n
kTYY< nhau #
XbZd< night for
Ydaa< night prize
WceZ< nights ,
WXiZ< nights at
kVYX< no .
Ydaa< no binh
VgZa< no dua
ThZa< no nam
YgWa< noi bai
WfZa< noi cho
UhZZ< noi com
XfZZ< noodles for
eYYa< now ,
VhYa< nua can
WfZa< nua ky
Ugaa< nua thang
Ycaa< nuoc da
Ydaa< nuoc leo
fXaY< nuoc mam
ZeYZ< nuoc mia
adXa< nuoc ngot
ZcaZ< nuoc suoi
Uhaa< o to
WfYa< of #
XaeZ< of em
YeYa< of socks
cYcY< of the
VkVa< of us
XgXa< of wine
WgZa< off ,
iTZa< offered me
Ycaa< office chair
YeZZ< old fridge
hWZY< on a
XeZa< on arrival
fXaY< on march
lQZZ< on page
hXYY< on the
YgYY< one ,
YdZa< ong cau
Vfaa< ong noi
YdaZ< ong nuoc
UjYZ< out ,
oSWZ< out of
Xdaa< overtime pay
Wfaa< owed me
lRYa< owes me
fXYa< p #
XfZZ< pad thai
WfZa< paid ,
Wfaa< paid back
aXZd< paid for
QidZ< paid me
ceZW< paid my
WgZZ< paid off
UiZZ< paid out
Xdaa< paid rent
Xdaa< paid sam
iUZZ< paid the
XeaZ< pan for
ZeZZ< paper for
YdZa< paper round
XfYZ< parking ticket
Weaa< pay day
Wfaa< payday ,
XfYZ< pens for
Vfaa< pension came
XdbZ< people ,
ccZX< per diem
Vgaa< phai tra
XeZa< phan em
VhXa< phan minh
WgYa< phan t
bbZY< phe goi
fXaZ< phi #
Xdaa< phi gui
caaY< phim co
Xdaa< phone ,
WgZZ< phone bill
ViZX< phone case
VXhb< phong #
WhXa< phong bi
gYaW< phong so
fXaY< phong t
ZdaZ< photo shoot
fXaY< photos ,
eZaX< phu ho
ccZX< phu huynh
Xdaa< phu quan
bXdZ< phu quoc
ZeaX< phuc vu
YeYa< pizza ,
Xdaa< pizza was
XhYZ< pizzas for
cbZY< place ,
VgZZ< please note
Wfaa< plus delivery
UeZd< pocket money
WiXZ< price ,
XeZa< priya ,
Xeaa< put down
caYa< put in
gYXZ< q #
XfYa< qua tet
Xeaa< qua tieu
TjZZ< quan ao
Weaa< quan duoc
YeYa< quan jean
YdZa< quang ech
Zcaa< quat duoc
bbaY< que han
TjZa< quet the
eXZZ< quit smoking
WgYa< quy #
dbYY< quy lop
XhXa< quyen sach
dZaY< rang dot
YdZa< rau het
ZeZY< rau muong
Weaa< received package
YgZY< red bull
jUWa< reduced from
Sjaa< refund of
UgZa< refunded me
Xdaa< reimbursed tom
adZY< rent ,
Vfaa< rent received
Ydaa< repairs ,
XeZa< repairs was
WfZa< returned my
TjaZ< returned the
YfYZ< rice ,
XfZZ< rice for
XfZa< roi ,
XhZY< roll ,
YdZZ< room #
YgYZ< room ,
cZaZ< royal canin
XfYa< rua chen
VhYa< rua xe
bbaX< ruou ngo
eYZa< s ,
gYYZ< s at
Xeaa< s grave
Ycaa< s salary
Ycaa< s wages
ZfZX< sach cu
WfZa< salary ,
Sjaa< salary is
Vfaa< salary march
Sjaa< salary of
VgaZ< salary was
TjZa< sale con
ThaZ< sale for
Weaa< salery came
WfZa< sales today
WgYa< san -
VZga< san bay
XfaY< sandwich ,
XfZZ< sang duoc
daaX< sang gio
fXaY< sang nay
YYae< sat for
ZeZY< saturday ,
Vfaa< saturday for
VhZa< sau muon
Ycaa< school dinners
WiZY< school supplies
XfYa< second hand
Xeaa< sent back
Xdaa< sent his
Xeaa< sent home
ShdY< sent me
Vfaa< sent the
VgaZ< sep cho
Xdaa< sep thuong
oOaY< set for
YeYa< shampoo ,
fZZX< shift x
dbXY< shoes ,
XfZZ< shoes and
XfZZ< shoes for
ZeYZ< shop ,
Weaa< shop refunded
Ycaa< shopee hoan
YZYf< show ,
XeZa< sick pay
ZdaY< sieu am
VgZa< sieu thi
Ycaa< sim card
lSYa< sinh nam
aeZY< sinh nhat
Ycaa< sister returned
Vfaa< sister was
ZgXZ< size #
fYZY< size l
caYa< size m
caaY< ski pass
Xeaa< slipped me
YdZa< snacks ,
YdaZ< snacks for
WiXZ< so #
acYa< so ,
ZcaZ< so sinh
aeYY< soap for
Ycaa< soat ve
YfXa< socks ,
ZdaY< socks for
YdZa< sofa ,
Xdaa< son ,
Xdaa< son earned
iTaZ< son turned
XeaZ< spend over
Siaa< spent about
adYZ< spf #
eXaZ< st #
Ycaa< staff salaries
Ydaa< stall fee
bcYZ< stamps ,
adYY< stamps for
eYaY< steam sale
VhZZ< sua bot
gXZY< sua chua
YeYa< sua het
Xdaa< sua may
TjZZ< sua xe
aeYX< sunday ,
WfZa< supplies for
Ydaa< sushi for
dZZY< swimming ,
acaY< swimming for
XdZa< swimming was
TlWa< t #
WfZa< ta duoc
Weaa< table ,
iXaV< table for
adaY< tac phi
ViYZ< tai nghe
XeZa< takeaway and
ccZX< tang ca
RlZZ< tang len
WgZY< tap gym
UgZa< tax refund
Xdaa< taxi ,
YdaZ< taxi het
Xdaa< tay tip
XeZa< te #
XfYa< tea ,
VfZa< tenant paid
XfXa< th ,
XhXa< thang #
XgYZ< thang co
Xeaa< thang cu
Xdaa< thang minh
WgZZ< thang nay
eYaY< thang phu
gXZY< thanh hoa
XgZY< thay nhot
YdZa< the airport
dZZZ< the babysitter
Wfaa< the bank
cbZY< the bike
WgZZ< the bus
RmYZ< the cao
XeZa< the car
XhYY< the cleaner
YeYa< the crew
YeaY< the dentist
YgZX< the doctor
UiYa< the door
YdaZ< the first
UhaZ< the flat
XgYZ< the flight
Ydaa< the girls
ViZY< the gym
WgYa< the internet
ZbXd< the kids
Ydaa< the lad
fVZb< the last
Xdaa< the missus
Weaa< the month
aeZX< the mower
Xdaa< the neighbour
fYaX< the neighbours
hVaY< the nho
XaZe< the office
gXaY< the old
YeZa< the pizza
XYaf< the pub
XcXe< the school
Weaa< the shop
XeaZ< the sofa
YeYa< the team
bcZY< the twins
XeZa< the van
WhZY< the vet
Wfaa< the viettel
WfaZ< the week
Ycaa< the weekend
faXY< them ,
WeZa< them duoc
Zcaa< them kem
WYZh< there are
XfYa< they gave
iUaZ< they lost
Vfaa< they paid
fWZa< thi la
Xdaa< thiet ke
TfdY< this week
eXZa< thit bo
bdZW< thit heo
VZag< tho ho
jTZZ< thoai con
VgZZ< thoai cu
Wfaa< thoai het
ZdYZ< thong gia
dbVb< thu #
YfaY< thu duoc
XeYa< thu hai
YeZZ< thu nhap
XeZa< thu ve
YeYa< thu vien
Weaa< thu y
Xdaa< thuat duoc
Ycaa< thuc tap
Xeaa< thue nha
dYaZ< thue tncn
gXaX< thue xe
YeZa< thung bia
eYaY< thuoc cam
Xdaa< thuoc ho
UkXa< thuoc la
VgYa< thuong nong
eZaX< thuong quy
dbYY< thuong tet
Xdaa< thuong them
adYZ< ticket ,
WgbX< tickets ,
XiXY< tickets for
XeZa< tien an
Xdaa< tien cho
Xdaa< tien coc
YZZd< tien com
YdZa< tien cong
Zcaa< tien dien
Weaa< tien hang
Xdaa< tien lai
Zcaa< tien lau
bdaX< tien mat
TjZZ< tien nha
VcZe< tien nhau
WfZa< tien nuoc
Zcaa< tien o
UiZZ< tien phong
gZYY< tien san
Xdaa< tien taxi
iVaY< tien thang
Xeaa< tien ve
Vfaa< tien xang
YeYa< tieng dc
XgXa< tieng duoc
ZeZY< tiet kiem
WfZa< tieu go
gWXa< tieu qua
eYZZ< till the
Weaa< tin dung
hXZX< tinh gium
UhZa< tip ,
XfZZ< tip jar
XfZa< tipped me
XeZa< tips tonight
dZYa< to #
kTXa< to be
UhZa< to log
YfXa< to loi
Weaa< to me
WgZZ< to office
cZaZ< to ong
cbZY< to pay
XeYa< to pho
eaYY< to roi
hVYa< to the
dcaV< today ,
bWgX< today at
Xdaa< today for
jTYa< toi luc
iVYZ< toi nay
Vgaa< toi qua
daZY< toi thu
ViYZ< toilet paper
Weaa< tom back
dZaX< tom nhay
WfZa< tong cong
VhZZ< top up
XeYa< tot nghiep
gXaX< toy story
Ycaa< toys ,
XeZa< toys for
iVaW< tr #
fYaX< tr ,
cZaZ< tr lai
dYaZ< tra chi
YeZY< tra cong
bfXY< tra da
WXjY< tra dao
dbYY< tra lai
cUZe< tra luong
WfZa< tra minh
TkYa< tra no
Vfaa< tra not
YhYX< tra sua
VgaZ< tra tac
XfYa< tra them
Zcaa< tra tien
XfZZ< tra truoc
iTaZ< traffic for
TjZZ< trai cay
VhZZ< trai cho
Xdaa< trai gop
Wfaa< trai phieu
Ydaa< train ,
WgZZ< train ticket
XfXa< train tickets
caaZ< trang nuong
WgYa< trang tron
Ugaa< transferred me
Vfaa< tro dau
iTZZ< troi nong
gVaY< trong #
VfZa< trong tre
Vbbd< trousers ,
YdZa< tru luong
Weaa< trua ,
Xeaa< trua :
Wfaa< trua het
VfZa< trua nay
gYaW< trua thu
YdaZ< trun chi
aVaf< trung ga
XfYa< trung het
Weaa< trung thu
Xdaa< trung thuong
lQZZ< truoc co
mQYa< truoc do
WfZa< tu cho
Weaa< tu duoc
VhZa< tu lanh
fXaY< tu thang
VgZa< tu thien
VfZa< tuan cho
YgZX< tuan nay
ViYZ< tui xach
Ycaa< tuition fee
Ycaa< tv licence
Ycaa< twitch payout
bdZX< tyres ,
acZZ< uber eats
eYaY< uc ga
Xdaa< umbrella ,
YgZY< umbrella for
Xdaa< uncle covered
Weaa< ung ho
Zcaa< ung luong
Wfaa< ung truoc
Weaa< union dues
Ycaa< universal credit
YgYY< up ,
dZaY< up a
fWZa< up at
UhZa< up paying
fZYZ< up to
WgYa< us ,
VgZa< va lop
gXZX< va xe
Xdaa< van insurance
TjXb< van phong
aeZY< vang ma
gXaX< vay cuoi
Zcaa< vay het
Xdaa< vay me
Ycaa< ve chai
Ycaa< ve concert
eXaZ< ve duoc
hWaX< ve may
Ydaa< ve nha
fYYZ< ve que
Vgaa< ve roi
agYX< ve sinh
ZgZW< ve so
Vgaa< ve spent
VjZX< ve tau
VhYa< ve tet
Xdaa< ve xe
XgZY< vegetables ,
Xdaa< venmoed me
XfYa< via he
VaYh< viet bai
Xdaa< vitamins was
XeZa< vo cho
VgZa< vo dua
WfaZ< vo het
Xdaa< vo lon
XeaZ< vo muon
ZcaZ< voi bo
cZaZ< voi chu
XdZa< vs ban
Weaa< vua chi
WgYa< vua chuyen
Rjaa< wage is
Weaa< was paid
YeaY< wash for
XfYZ< watch and
bbaY< watch for
Weaa< water bill
WfaZ< water for
Xdaa< water was
Wfaa< way home
WfZa< ways so
Vfaa< we paid
UhZZ< we sold
Vfaa< we spent
kUXZ< we won
aYYe< wedding ,
eZXa< week ,
bXeX< week at
XeZa< weekend ,
Weaa< weekend for
XgXa< weeks ,
VgaZ< went for
eaYY< went from
Ycaa< wine cost
XfZZ< wine for
WfZZ< won ,
YYfZ< words at
ZjXV< x #
XiXY< x coffee
Ycaa< xach het
Vgaa< xai qua
Xdaa< xay nha
ZfZX< xe buyt
XeZa< xe cu
XfZY< xe dap
Ydaa< xe het
Xdaa< xe khach
adaW< xe may
acaY< xe om
ZcaZ< xe thang
dYaa< xe wave
aeYY< xem phim
eZYZ< xi mang
Xeaa< xoa xam
YfYZ< xoi mo
Ydaa< xoi xeo
fYaW< xuat chuong
XdZa< xuc xich
caaY< y te
WfaZ< yesterday for
Vgaa< you add
Ydaa< youtube tra
agaV<!
Weaa<"
cgVX<#
WiVa<%
cdXY<'
UiYa<(
Tbce<)
aiXV<+
Xcba<,
biWV<-
iWZX</
WkUa<:
beZV<<!
bdZW<<#
hcSZ<<%
daZZ<<&
gZYX<<'
pRWZ<<(
YhYX<<+
dcVZ<<,
gaYW<<-
QfWj<</
ZhWY<<:
XfYZ<<;
YlWV<<a
XfZZ<<account
WfZZ<<add
fYYZ<<after
bbYa<<afternoon
VhZZ<<again
hVYa<<agency
chUX<<ago
XeZa<<aid
YeaY<<air
WeZa<<airbnb
XfZa<<aldi
XfZZ<<all
WgaY<<also
Yabb<<am
UhXc<<an
ZkWV<<and
cgXV<<anh
ZeYZ<<anna
dZaZ<<anniversary
XfdV<<ao
dYaY<<ap
XeZa<<app
Xdaa<<apprentice
lRZa<<appt
jVbV<<at
Xdaa<<atm
bcZZ<<aunt
kVWZ<<b
VkWZ<<ba
XgYY<<baby
XfZZ<<babysitter
YeYa<<babysitting
XgXa<<bac
WhZY<<back
daZY<<bag
ZZcb<<bags
daZY<<bai
XeZa<<baking
XYgY<<bales
ZYgX<<balls
YYWh<<ban
YeaY<<banana
XhXZ<<bananas
adZY<<band
fbXX<<bang
YedV<<banh
UhZZ<<bank
caeU<<bao
XgZY<<bap
ccXZ<<bar
XfZZ<<base
ZaeX<<bat
cdXX<<bath
beXX<<batteries
cdYX<<bay
XdaZ<<bday
cWVg<<be
daYY<<bedroom
WgZZ<<beer
XgYZ<<beers
hWZY<<before
Ugaa<<ben
dZZY<<benh
WfZa<<bep
cZaZ<<bet
Wfaa<<between
ZfYY<<bi
bfZW<<bia
bcZY<<bien
ZeYZ<<bieu
WgZa<<big
YgYY<<bike
WiYY<<bill
daYa<<bim
adZY<<bin
XeaZ<<bingo
bdXY<<binh
YfZY<<birthday
ZfZY<<bit
aYYd<<block
faXY<<blood
Weaa<<blue
daZX<<bo
XeZZ<<boa
XfaZ<<board
eaYY<<boat
ccZW<<boc
bbaY<<boiler
dZaY<<bom
XeZa<<bon
Xeaa<<bonds
ddYV<<bong
UiaY<<bonus
bdaW<<book
eZaY<<bookies
ViZY<<books
WgZZ<<boot
dYaa<<booth
adZX<<boots
bcZZ<<boss
beYX<<bot
WcYe<<both
WhZY<<bottle
XgYZ<<bottles
ccZX<<bought
ZeZY<<box
XWbg<<boxes
fYaX<<boy
XeZa<<bp
bdaX<<braids
ZeZY<<brake
eZXZ<<bread
WgZZ<<breakfast
bbYZ<<brother
YfZY<<brought
WgZY<<brush
WgZZ<<btc
YfZY<<bu
TYbh<<bua
XeZa<<bubble
acUe<<bun
dZaY<<bung
VcWh<<buoi
WiYY<<burger
hYXY<<bus
dYaZ<<business
ZfYY<<but
Ycaa<<buu
acZZ<<buy
iWZY<<buyt
ZeYY<<by
bZXd<<c
aeVb<<ca
XfYa<<cab
ZafX<<cai
ViZZ<<cake
bbYa<<call
XiXX<<cam
RnZY<<came
XXdc<<camp
gZYX<<can
VhWd<<candles
daaX<<canteen
daZY<<cao
YhXZ<<cap
UlYX<<car
XhZX<<card
gXaX<<carer
VdeY<<case
UhZZ<<cash
ZdWc<<cat
dcaW<<cau
fcVY<<cay
dYZa<<centre
bcZZ<<cf
UiYa<<cha
eXYa<<chac
ViXa<<chai
ZfZX<<chair
beaW<<chan
dZYZ<<change
XagX<<chao
TdfZ<<charged
YgYY<<charger
cbYY<<chau
eVYd<<chay
beYX<<che
eaYY<<check
Wfaa<<cheese
XeZZ<<cheque
ZfZX<<chess
XdVg<<chi
VeWf<<chia
cdYX<<chicken
bcXa<<chieu
WgZZ<<child
XhYY<<childcare
daZY<<chin
Weaa<<chinh
TiZa<<chipped
YfYa<<chips
acZZ<<cho
aeZW<<chocolate
afZX<<choi
ZdZY<<choir
WiYY<<chong
eYaY<<chot
XfYa<<christening
VgZa<<christmas
agXX<<chu
UhZa<<chua
dVfW<<chuc
YfZX<<chung
gZYX<<chup
eZXZ<<church
dYXc<<chuyen
WfYa<<cigarettes
ZgYX<<cinema
VgZa<<ck
Xcba<<class
WgYa<<cleaner
XeYc<<cleaning
aeYY<<client
ZgZW<<clothes
WeYc<<club
ceYW<<co
aeXY<<coc
agXW<<coffee
ccaX<<coi
XgXa<<cold
ZhYW<<com
mTVZ<<comes
VdYd<<commission
iWZY<<con
ThWd<<concert
Ydaa<<condo
bcYY<<conference
dVYd<<cong
eXaZ<<contact
Weaa<<contribution
acXa<<corsa
TlXZ<<cost
XfZZ<<cotton
XeZa<<cough
hUZa<<could
bcYZ<<council
XcYd<<course
bcZY<<court
adaX<<cousin
WhaY<<cream
WgZa<<cty
fcVY<<cu
iYXX<<cua
fYYa<<cuc
XgZY<<cung
bdXZ<<cuoc
fcVX<<cuoi
XgZY<<cuong
VgZa<<curtains
gWaY<<customer
VdZe<<cut
eYYa<<d
bbcV<<da
XgZY<<dad
WfaZ<<dads
dbYY<<dai
cbaX<<dam
haZV<<dan
cbYZ<<dang
beYX<<danh
ZfXZ<<dao
fWYa<<dap
dbZX<<dat
cgYU<<dau
dbYY<<daughter
YVbg<<day
UXfd<<days
WfZa<<dc
gYYY<<de
Xaad<<deal
XgYZ<<delivery
bYWg<<dem
adYZ<<den
adYZ<<dentist
eZYZ<<dep
adZZ<<deposit
Xdaa<<desk
WgZY<<detergent
ddYX<<di
XfYa<<dia
ZdaY<<diapers
YZfY<<dich
aeXa<<diem
eaYY<<dien
eZaX<<dieu
daaX<<dinh
ddYX<<dinner
Xdaa<<direct
hXZY<<divided
hYVa<<do
XYgZ<<doan
XfZY<<doanh
gXZY<<doc
WgZZ<<doctor
Udcb<<dog
deXW<<doi
Ydaa<<domain
bYdX<<don
cbZY<<donation
XfYa<<done
YcXd<<dong
ccZY<<door
YgYY<<dot
adZY<<double
kUWa<<down
VhZY<<dress
XfYa<<drill
WgZZ<<drinks
XeZa<<drive
Ycaa<<driver
YaZe<<driving
YfXa<<dropped
Xdaa<<dry
ZfXY<<du
eWfV<<dua
XfZa<<duc
hWYZ<<due
VhYa<<dui
fWaZ<<dung
eYYZ<<duoc
fXaZ<<duoi
XeaZ<<dust
YfZY<<e
TWbj<<each
XfaZ<<earned
Weaa<<ebay
acaY<<ed
ZXae<<editor
XeVe<<eggs
VhZY<<electricity
XaeZ<<elm
gaYW<<em
Xdaa<<emergency
XfYa<<end
dZYa<<energy
ZeaX<<english
ZcYa<<entry
YeZa<<envelope
YeZZ<<etf
VgZa<<etsy
cbYY<<exam
gUaa<<excel
SjaZ<<expense
Wfaa<<extra
WhZY<<eye
ZfXZ<<f
VgaY<<face
VgZa<<fair
acaY<<family
XeYa<<farm
eZZZ<<fee
fZZX<<feeding
cdZW<<fees
WhZY<<film
Sjaa<<fine
YhXY<<first
WfZa<<fish
Ydaa<<fishing
cbYZ<<flat
ZcaZ<<flatmate
jXXX<<flight
Xeaa<<floor
VgaZ<<flowers
WgYa<<foam
UlZW<<food
WgaZ<<football
gfVU<<for
WeaZ<<forget
Weaa<<found
XdXd<<foundation
adZY<<fpt
Xdaa<<free
cbaY<<freelance
dXXd<<friday
acaY<<friend
XfYa<<friends
aeaW<<from
YdZa<<front
bdYY<<fruit
hZWY<<ft
XhYY<<fuel
UiYa<<full
Xada<<fund
Wfaa<<funeral
cdXY<<g
ceXX<<ga
dVYd<<game
WhYY<<games
cdYX<<gao
XhXY<<gas
cXXe<<gate
TjbX<<gave
eaXZ<<gb
cdYX<<gel
Ycaa<<german
ccZX<<ghe
UhZa<<ghi
bdZX<<gia
fbYW<<giai
kRWd<<giam
dYaZ<<gian
adaX<<giang
UhZZ<<giao
eWfV<<giat
gZWZ<<giay
TiaZ<<gift
cbYZ<<gig
hZXX<<gio
fbZV<<gioi
dZZZ<<giong
dYbY<<girls
daZY<<giu
UeZd<<giup
ZfXY<<glasses
daYZ<<go
gVZa<<goes
ZhYW<<goi
iTaa<<going
fXZZ<<gold
hWbW<<golf
ZcaZ<<gom
daZY<<gon
ZZdZ<<gone
caaX<<good
Xeaa<<google
beXY<<gop
bfYW<<got
bdZX<<grab
fYYa<<gran
daYZ<<grandma
Wfaa<<grant
VcYe<<green
VhZZ<<groceries
XaXg<<group
fZYY<<guest
SjdX<<gui
YeYZ<<guitar
eZYZ<<guy
XfYa<<guys
dbYX<<gym
gcVX<<h
ZgZV<<ha
ccaW<<had
WjYX<<hai
YgYY<<hair
ViYY<<haircut
YeaY<<halal
aeWZ<<half
VcZf<<hall
XgaX<<ham
cZZZ<<han
XfYZ<<hand
cbYZ<<handed
WfZa<<hands
ccZY<<hang
cfZU<<hanh
gVaZ<<have
iXYX<<he
UiZY<<headphones
Ycaa<<health
eZYY<<hedge
ccZX<<hem
XeWd<<hen
ZeZZ<<heo
cbZZ<<her
fYYZ<<het
afZX<<hiem
Xdaa<<him
eYaZ<<hinh
dcZX<<hire
YfZY<<his
bYdX<<hit
gcWV<<ho
cfXW<<hoa
YeaZ<<hoan
WfZa<<hoang
cfZU<<hoc
beYW<<hoi
Xeaa<<holiday
fZZX<<hom
aeZX<<home
ccYY<<honey
faZW<<hong
ZeZY<<hoof
jZWX<<hop
WgZZ<<hose
XgYZ<<hospital
XcZc<<hostel
WiYX<<hot
ViZY<<hotel
XagX<<hours
ZeXZ<<house
VZbf<<houses
fWaa<<hpg
VbgY<<hrs
VcXg<<hu
dZZY<<hui
eYZZ<<huong
fXaZ<<hut
XeaZ<<huu
gXYZ<<huy
cdWY<<i
VjYZ<<ice
Ydaa<<iced
XeZa<<ielts
iYWY<<inch
TjZZ<<income
beYY<<inner
kUWa<<instead
aeXZ<<insurance
WhZY<<internet
XeZZ<<interview
hWZY<<invoice
rQWY<<is
bbVd<<it
gYYZ<<jacket
eZZZ<<job
fYZY<<jumper
gXYa<<june
Vfaa<<just
hSTh<<k
YdaZ<<karaoke
VgaZ<<ke
afZX<<kem
aWZf<<keo
iUZZ<<ket
adYa<<kevin
VhYa<<key
ZXcd<<kg
bdYY<<kh
bhYV<<khach
UlZW<<kham
fYaY<<khan
afYX<<khau
bdYY<<kho
afZX<<khoa
XfYZ<<khoac
WfaZ<<khoai
YeZZ<<khoan
YeaZ<<khong
dbZX<<khu
cbZY<<khuyen
gYXZ<<ki
hVZZ<<kia
cZeV<<kids
VgZa<<kiem
XgYZ<<kilo
beZW<<kim
fYaX<<kinh
VfXd<<kitchen
YfYa<<km
adZX<<knee
hXbW<<ky
bcYZ<<la
XhXa<<lac
bcYY<<lach
YfYZ<<ladder
ccYY<<lady
ccYY<<lai
dYeU<<lam
XgZY<<lamp
bdXZ<<lan
eXaa<<landlord
ZdaZ<<lang
jWXY<<lanh
eZaY<<lao
dYaZ<<laptop
Xdaa<<last
VaZf<<lat
bcYY<<late
YgYX<<lau
UiZZ<<laundry
Xeaa<<law
eYaZ<<lawn
bdYY<<lay
XYce<<lb
hWXZ<<le
caZZ<<leave
ViYZ<<left
jWZW<<len
XgYY<<lent
XbfW<<lessons
XfYa<<level
XdYc<<li
ZeZY<<library
Wfaa<<licence
Ycaa<<license
gYYY<<lich
ebZV<<lien
dZaZ<<lifeguard
XYbe<<lift
aZYd<<light
eYZZ<<limit
YeZY<<linh
Vfaa<<lip
XfYa<<lit
WgYa<<little
iWZX<<lo
ZdaY<<loan
eaaX<<loc
WcdZ<<lock
daaX<<logitech
UhZa<<loi
YhXY<<lon
fZZX<<long
deXW<<lop
iWYX<<lua
fXaY<<luat
gXYZ<<luc
YhZX<<lunch
acaY<<lung
iYaV<<luoi
dcZV<<luong
WgYZ<<luot
ccaX<<luyen
beWZ<<ly
fWWd<<m
gbZU<<ma
cZaZ<<macbook
aadX<<machine
YfZY<<magazine
caZZ<<mai
ZfZX<<makeup
ebYW<<mam
hYZW<<man
eZaY<<mang
cbYZ<<marathon
dbWa<<march
daZY<<maria
XZgX<<market
hUaZ<<married
beZW<<massage
fZYY<<mat
Xeaa<<match
Xdaa<<maternity
dXdX<<maths
hXYY<<mau
ccWb<<may
ZdcW<<me
ccZY<<meal
ViaY<<meat
VgaZ<<medicine
mTWZ<<meeting
dZaZ<<men
aYeY<<meo
ZaZd<<merch
XfYZ<<metro
afYW<<mi
cbZZ<<mia
YfYY<<mic
gXYZ<<mien
adZY<<mieng
UhXd<<milk
XfYa<<mine
eaYY<<minh
YZeZ<<mini
eaXY<<mm
acZZ<<mo
fYaW<<moc
XVrS<<moi
caZZ<<mom
Xdaa<<mon
acYZ<<monday
TiZZ<<money
XeYa<<month
Wfaa<<monthly
XfYa<<months
dZYZ<<more
bZcY<<morning
bfYW<<mot
XgXZ<<movie
Xeaa<<mpesa
hWYY<<mr
aeZW<<mrs
bcaY<<mu
ZdXb<<mua
cdXY<<muc
gVZZ<<much
YdYa<<mui
aeYZ<<mung
adaX<<muoi
beZW<<muon
WgYZ<<museum
TkZY<<my
WjXY<<n
XgYa<<nail
kXWX<<nam
ZeZZ<<nang
Ycaa<<nanny
UiZZ<<nap
XfZa<<nasi
adZY<<nau
fbXX<<nay
WiWa<<nd
WgYZ<<neck
cZZZ<<neighbour
XbdY<<neighbours
gYYY<<nem
adZZ<<net
dbXY<<netflix
ZiWW<<new
eYaY<<next
cbZY<<ngan
eVaa<<ngay
WhZY<<nghe
ebZW<<nghi
XYaf<<nghiep
dbZW<<nghin
acaY<<ngo
cbXa<<ngoai
dZaY<<ngoi
VhYa<<ngot
iXXY<<ngu
WTjc<<nguoi
eZZY<<nguyen
mUXY<<nha
mTYX<<nhac
WhZY<<nhan
ZfZX<<nhang
aXae<<nhap
cbaX<<nhat
jVYY<<nhau
dZZZ<<nhiet
bcXZ<<nho
WeZa<<nien
TgWf<<night
YYiX<<nights
fbYW<<no
YcWf<<noi
Ycaa<<nong
WhYZ<<noodles
eaXZ<<not
hYXY<<notice
fYXa<<now
WgYa<<nua
ddXY<<nuoc
cbaY<<nuoi
XeZa<<nursery
ceXX<<o
ecXX<<oat
dZaZ<<oc
Weaa<<october
accV<<of
afWZ<<off
iTZa<<offered
eaZY<<office
ZfZX<<oil
UgeX<<old
afXY<<om
kXWW<<on
ddXX<<one
cbZY<<ong
WaXg<<online
hYZX<<only
ZfYY<<op
WgZa<<open
eZaY<<order
Weaa<<our
kYVY<<out
Xeaa<<overtime
lRZa<<owe
VhZZ<<owed
lSYa<<owes
WfZa<<own
hZXY<<p
bYdY<<packs
XfZZ<<pad
XbeZ<<pages
YdaZ<<paid
YfZZ<<paint
Weaa<<painting
ViZY<<pan
ZgYY<<paper
XfZZ<<park
TgdY<<parking
XfYZ<<part
eYaX<<party
beYY<<pass
WiYZ<<pay
Vfaa<<payday
XgYZ<<pens
VhaZ<<pension
dWeX<<people
ccZX<<per
aeYX<<petrol
ZcaZ<<phai
daaY<<pham
ahWX<<phan
YfZY<<phat
ceXX<<phe
ddYV<<phi
fZaW<<phien
eZYZ<<phieu
daZX<<phim
cYeW<<pho
WjYX<<phone
dadU<<phong
YeaZ<<photo
gWZY<<photos
cddS<<phu
ZfaX<<phuc
WfaZ<<phung
cZaY<<phuong
dcZW<<piano
eaYY<<pin
adZY<<pint
UjYZ<<pizza
XhXY<<pizzas
ccYX<<place
VgZZ<<please
daXa<<plumber
UlYX<<plus
hXXZ<<pm
WdYd<<pocket
ZcaY<<pokemon
Xeaa<<policy
dZaY<<polish
ZfYY<<pool
eYaX<<postage
cYaa<<pram
ZeZY<<present
bcaY<<pressure
VlWZ<<price
dZYa<<printer
cbZZ<<priya
gYaX<<propane
XgaY<<pub
WfZZ<<pump
daYZ<<put
gYXZ<<q
eXcX<<qua
ZecV<<quan
TgXe<<quang
Xdaa<<quarterly
YfZY<<quat
VgaZ<<quay
hVaY<<que
YgaW<<quen
UiYZ<<quet
fXZZ<<quit
XhXZ<<quiz
Vfaa<<quoc
bgWY<<quy
XgXZ<<quyen
cZaZ<<r
jVWa<<ra
ZeZY<<raffle
dYaZ<<rain
eYZZ<<ram
ebYX<<ramen
fXZZ<<ran
ebYX<<rang
gVZa<<rao
YhYX<<rau
eaYY<<re
eYaY<<received
ZfYY<<red
jVWa<<reduced
UjZY<<refund
TiZa<<refunded
caZY<<registration
Ugaa<<reimbursed
aaYc<<relief
Weaa<<removal
WfZa<<renewal
afYX<<rent
ccZX<<rental
YeZZ<<repair
XhYY<<repairs
SkZZ<<returned
XhYZ<<rice
ZdYZ<<ring
dbYY<<rl
Xdaa<<ro
XgYZ<<roi
beYY<<roll
fXZY<<roof
afYX<<room
Ydaa<<round
cZaZ<<royal
UjXa<<rua
YdZa<<run
XeYa<<ruoi
daaX<<ruou
WfaZ<<rut
bgVX<<s
ZhXY<<sa
ZgZW<<sach
XaZe<<safety
RmYZ<<salary
cdXX<<sale
Weaa<<salery
VfZa<<sales
bcYZ<<sam
dYaZ<<samsung
badV<<san
daZY<<sandwich
gcVY<<sang
fXaY<<sanh
ccZY<<sap
dXWe<<sat
bdYY<<saturday
ecXY<<sau
XfZa<<sausage
XgYa<<savings
Yaca<<school
ZdZY<<scrap
WfYa<<screen
YdZa<<season
WgYa<<second
dYaa<<see
eXaZ<<seller
ddYX<<sen
WgbX<<sent
dYaZ<<sep
dbYY<<service
nRZY<<set
YZfZ<<sets
XbZd<<settled
VhYa<<shampoo
WgZZ<<share
XeZa<<shares
cfXW<<she
fZZW<<shift
YgYY<<ship
WcdZ<<shirts
WiZY<<shoe
agXX<<shoes
VjYY<<shop
ZeZY<<shopee
WcXe<<show
WgaZ<<shower
ceaV<<si
XeZa<<sick
WfZa<<side
XgZY<<sieu
gZXY<<sinh
Xeaa<<sis
daYY<<sister
cfWX<<size
WhZX<<ski
dZZZ<<skin
cbaY<<sleeve
Vfaa<<slipped
bbaY<<smoke
WhZZ<<snacks
kXWY<<so
YdZa<<soan
dbYY<<soap
Ycaa<<soat
XhYY<<socks
WgZZ<<sofa
bYeX<<soft
aZXe<<sold
bcYZ<<soldering
XfZZ<<some
fbYW<<son
XeaZ<<spend
UiZZ<<spent
adYZ<<spf
ecYX<<split
YfZZ<<spring
WgZY<<squeegee
dbYY<<st
UiZY<<staff
ViYY<<stall
ZgXY<<stamps
Weaa<<standing
gXYZ<<station
eYaY<<steam
XfZZ<<sticker
fWaa<<still
XeZa<<store
Wfaa<<student
cYaa<<studio
acaY<<study
iWbV<<su
XiYX<<sua
dcYY<<sunday
Xdaa<<sung
XfZZ<<sunscreen
XeZa<<suon
UiZZ<<supplies
XfYa<<sushi
ZfYX<<swimming
YdZa<<switch
faWZ<<t
gaYW<<ta
hYZV<<table
fXaY<<tac
VeXe<<tai
XgYZ<<takeaway
dcXY<<tam
VcXg<<tan
YhYX<<tang
aiYV<<tap
eZYZ<<tat
VgZa<<tau
UiZa<<tax
WhYY<<taxi
XgZX<<tay
ceXX<<te
cbYZ<<tea
cYaa<<temp
Ydaa<<temple
ZcZZ<<ten
aeYX<<tenant
XgZY<<tent
dYZa<<test
afYY<<tet
XfYZ<<textbook
ebZW<<th
YgZX<<thai
faZX<<tham
XhYY<<than
WiYX<<thang
hYZW<<thanh
dbZX<<thao
ebXY<<that
bfYW<<thay
WfXc<<the
VfcX<<their
bbcW<<them
VkXY<<then
daaX<<theo
VcXg<<there
iUWc<<they
hXZY<<thi
Xdaa<<thiet
dZZZ<<thieu
YdcX<<this
ceYW<<thit
dUYg<<tho
fYZY<<thoai
VcfY<<thoi
adYZ<<thong
Wfaa<<threw
eaXZ<<thrifted
ddXX<<thu
UhZa<<thua
Ydaa<<thuat
ccZX<<thuc
cfYU<<thue
gXcV<<thung
bgXW<<thuoc
edYW<<thuong
fYXa<<thursday
aeZW<<thuy
ZcaZ<<ti
ceWX<<ticket
XchV<<tickets
fWaZ<<tiem
ZeYZ<<tien
ZfaW<<tieng
ZeaY<<tiet
gYYY<<tieu
cbYZ<<till
XgXZ<<times
hVaY<<tin
jYXW<<tinh
dcXY<<tip
XfZa<<tipped
WgZa<<tips
eZeT<<to
dcaV<<toan
daZZ<<toc
Xacb<<today
lVXX<<toi
XjXY<<toilet
dZYZ<<toll
faZX<<tom
WgaY<<tomato
ZcaZ<<ton
UhZa<<tong
WdYd<<too
fZZX<<took
XgZY<<tools
Weaa<<tooth
ViZZ<<top
XeYa<<tot
gXaW<<toy
ViZY<<toys
hZZV<<tr
XbdZ<<tra
fXaZ<<traffic
ZfXZ<<trai
WedX<<train
aeYY<<training
XgXb<<tram
dYaa<<tran
YgXZ<<trang
Uhaa<<transferred
Xeaa<<trau
XeZa<<travel
WhZZ<<tre
TkXa<<tren
YeZZ<<treo
eaaX<<tri
hVZY<<trieu
Ycaa<<trinh
fYZZ<<trip
fbZW<<tro
jTZZ<<troi
hXYZ<<tron
hXZX<<trong
VZdd<<trousers
jVYY<<tru
WiZX<<trua
eZaX<<truc
Uhaa<<truck
WfZZ<<trun
baXb<<trung
qOYY<<truoc
WfaZ<<truong
ecWY<<tu
cdYW<<tuan
cbaX<<tuc
WiYY<<tui
XaZd<<tuition
eZZY<<tuoi
Ydaa<<tuong
XeaZ<<turned
Xdaa<<tv
Xdaa<<twitch
VfgV<<two
cZaZ<<ty
ZgYX<<tyres
afYX<<uber
ccYY<<uc
WiZX<<umbrella
ZeYY<<uncle
Ugaa<<ung
Wfaa<<uni
VdYe<<uniform
Vgaa<<union
Ycaa<<universal
YdaZ<<uon
gaXX<<up
bdYY<<us
cbaX<<usd
WgYa<<used
YeZY<<ut
ZdYZ<<v
dcYY<<va
caYa<<vai
deWX<<van
XhZX<<vang
hYZW<<vao
ZgYX<<vat
bgWX<<vay
ZcZZ<<vcb
ddWZ<<ve
YhYW<<vegetables
Xdaa<<venmoed
Xdaa<<venue
ZgYX<<vet
fZXY<<vi
XfYa<<via
faaV<<vien
TeXh<<viet
WhaY<<vinted
VgZZ<<visa
bYXe<<vit
faZX<<vitamin
WfZa<<vitamins
ZbdX<<vo
WkWY<<voi
hYWY<<vong
Xdaa<<vot
WgYa<<vs
bcZY<<vu
UiYa<<vua
caZZ<<vun
Weaa<<vung
fXYa<<vuon
WjXY<<w
Rkaa<<wage
YgYY<<wages
YfYZ<<was
XgYZ<<wash
XhYX<<watch
UhWc<<water
WfZa<<way
WgZa<<ways
gZYX<<we
caWc<<wedding
bZdW<<week
UhZZ<<weekend
Ycaa<<weekly
VYde<<weeks
bdYY<<went
fXaY<<white
cZaZ<<wife
XhZX<<wifi
iUYZ<<will
dYZa<<window
ViYY<<wine
XiXY<<with
XgZY<<won
adZY<<wood
acYa<<wool
cVfY<<words
bbaY<<work
Xdaa<<workshop
ZjYU<<x
ZeZY<<xa
WiYY<<xach
Vgaa<<xai
fXaY<<xam
ccZX<<xang
YYZf<<xay
ZgZW<<xe
aeYZ<<xem
ViZZ<<xi
WfYa<<xien
faZW<<xin
dZZZ<<xit
cbZY<<xo
XeZa<<xoa
cbaY<<xoai
aeYY<<xoi
ZeZY<<xong
fYaW<<xuat
VhZZ<<xuc
dcWZ<<xuong
bdYY<<y
caaZ<<year
ZeaX<<yen
aeYY<<yesterday
WgYZ<<yoga
caZZ<<you
Xdaa<<youtube
XfaZ<<zip
WgYa<<zoo
cgUY<=
cbXa<> ! .
XebZ<> ! each
Wfaa<> ! to
XkWX<> # #
ViYZ<> # ,
ZiUZ<> # .
ZdYa<> # and
hWZZ<> # cai
gWaZ<> # cay
gXaX<> # days
gWZZ<> # gb
gXaY<> # kg
fXZZ<> # nay
fYaW<> # nguoi
faYX<> # roi
hVaY<> # to
XhWa<> % .
PmYb<> ( )
WgZZ<> ) .
aeYY<> + .
Vgaa<> + etsy
TiaZ<> + from
Weaa<> + invoice
Wfaa<> + tips
cZZa<> , !
VjYZ<> , #
fYZY<> , %
dbYY<> , +
cfVY<> , ,
WmUY<> , .
VUkb<> , /
SWie<> , a
Weaa<> , after
WhYZ<> , all
ViXa<> , altogether
WgXa<> , an
edWX<> , and
UZcg<> , at
VhZZ<> , back
cYfV<> , bags
YWed<> , boxes
Wfaa<> , came
WhXa<> , cash
gXYZ<> , day
ZVdd<> , days
fXZY<> , degrees
WfZa<> , down
XXgZ<> , each
XlVX<> , for
VmVY<> , from
bcZY<> , glasses
UiZZ<> , gone
hWZY<> , h
bYYd<> , hours
dXYb<> , hrs
WhXZ<> , if
SnWY<> , in
iXZW<> , kg
bYZd<> , kids
fYYZ<> , km
eYaX<> , lon
gXZY<> , miles
VTlb<> , mot
YYYg<> , nguoi
Vgaa<> , nhe
cYZb<> , nights
ccVc<> , of
WlXX<> , on
bXZd<> , pairs
XcXe<> , per
beXX<> , plus
ZgWZ<> , the
WgZZ<> , this
XXYh<> , tickets
afYX<> , to
VhZZ<> , together
ViXa<> , total
gYaW<> , weeks
WhYa<> , with
XZXh<> , x
eXaZ<> - #
UmWY<> - ,
YjXX<> - .
hVaY<> - do
Ugaa<> - lunch
YiWX<> . #
iTaY<> . %
ZeZZ<> . ,
XgYZ<> . .
jUYa<> . /
VpWU<> . a
fXaY<> . am
WfZa<> . an
Weaa<> . at
TiaZ<> . back
YXfb<> . bags
YYYg<> . balls
eabW<> . ban
bdaX<> . bananas
YfbW<> . bao
iYaU<> . bat
fXaX<> . beers
adaW<> . books
dYZZ<> . bot
WjWZ<> . cab
Xdaa<> . cafe
jYaT<> . cai
SiaZ<> . came
eYaX<> . can
fXaY<> . cay
eXaY<> . cho
fYaX<> . chuyen
fZaW<> . coc
gVaa<> . coffee
bXac<> . coffees
hYaV<> . cu
WfaZ<> . curtains
gXaX<> . day
lTaW<> . days
hUaZ<> . degrees
hVaX<> . doi
ZYZe<> . dozen
hXbV<> . dua
jWXY<> . eggs
iTaZ<> . emails
TmZW<> . for
QoaX<> . from
XeaY<> . gas
VgaZ<> . giay
gWZY<> . gio
bdZX<> . glasses
XdaZ<> . gui
mRaX<> . h
VgZa<> . hai
cYZc<> . heads
iXaU<> . hop
iXaW<> . hours
gYaW<> . hr
gXaW<> . ice
QjYd<> . in
ViZZ<> . into
iWaW<> . k
fYaX<> . kg
iUZZ<> . km
fYbW<> . ky
gUaa<> . la
fYaX<> . lb
fYZX<> . litres
dZaY<> . lon
jVaW<> . ly
dYaZ<> . marathon
ceaV<> . me
gWaX<> . mm
lSaY<> . more
gYaW<> . movie
Qkaa<> . mua
Vfaa<> . nasi
gWaX<> . nay
gXaW<> . nd
XcXe<> . new
iTaZ<> . ngay
bXZd<> . nights
hWbW<> . o
cWac<> . of
XfZZ<> . off
QpZX<> . on
YYae<> . packs
lTXY<> . people
eYaY<> . pillows
gXaW<> . pints
gXaX<> . pizzas
eZaX<> . quyen
Xdaa<> . rua
fXaX<> . sandwiches
fXbX<> . seats
eYaX<> . shirts
XfZZ<> . shoes
Tiaa<> . spent
eXaY<> . th
gWaY<> . thang
YgZY<> . the
WfaZ<> . thit
bWad<> . tickets
TiaZ<> . tien
UkZW<> . to
hWaW<> . towels
eZZX<> . tra
iVYY<> . train
Zcaa<> . tu
lSZY<> . tuan
hWaX<> . up
dcaW<> . ve
RkZZ<> . was
iUaZ<> . weeks
Tiaa<> . went
fXaY<> . words
fYXb<> . x
WfZa<> . xang
WgaZ<> . xoi
hWZX<> / .
Xeaa<> : !
TnXX<> : ,
SnXY<> : .
Xeaa<> : for
SnVZ<> = .
TQme<> @ .
gXaX<> a #
YfYa<> a .
ZdZZ<> a for
eYZZ<> a hr
WhZY<> a in
daZY<> a on
gUaa<> about .
Tiaa<> about on
Xeaa<> add expense
TiZa<> add for
Wfaa<> add income
WgYa<> after .
VhYa<> again .
eYaY<> all of
Wfaa<> allowance .
UiXa<> am .
gVaZ<> am years
VhYa<> an .
gaXY<> and .
WjXY<> and a
XfZa<> and back
fXaZ<> and eggs
VmWX<> and for
VlWY<> and from
WgYa<> and in
adZY<> and of
UoWW<> and on
WfYa<> and to
fWaZ<> and train
gWaY<> anh #
fXZZ<> anh .
XdaZ<> anh cho
dXaZ<> anh tra
XfZZ<> anna .
dYaZ<> another .
VgaZ<> ao (
VgZa<> ao ,
dbWa<> ao .
Weaa<> app .
caaZ<> are now
Xdaa<> arrived .
fYZX<> at #
gYYZ<> at %
kSdW<> at ,
dAoj<> at .
aTcf<> at a
hYZW<> at am
ZVgb<> at each
hWYZ<> at on
eXaZ<> at percent
fYZY<> at pm
eYZZ<> at time
Ycaa<> auto .
eaXY<> b .
fXZZ<> ba #
aXeZ<> ba .
fXaY<> ba ban
eYYa<> ba tuoi
Xdaa<> baby .
eXaZ<> bac #
WfZZ<> back .
Uhaa<> back for
Ydaa<> bag ,
WgZZ<> bag .
VjXa<> bags .
XgYa<> bai ,
VXia<> bai .
dXZa<> balance .
XeZa<> balls .
ZXfZ<> ban .
eXaZ<> ban ky
eZaX<> ban ta
XgYZ<> bananas .
VgYa<> banh .
Ugaa<> bank .
WfZa<> bao ,
Tceb<> bao .
WhYa<> bap .
XfYa<> bar .
YfXa<> bat .
Xeaa<> batteries .
Weaa<> battery .
UjXa<> bay .
acYa<> be ,
gUdX<> be .
XeYa<> beans .
XeZa<> bed .
WhYZ<> beer .
XeZZ<> beers .
Xeaa<> belt .
caZa<> ben .
gXZZ<> bench kg
Xdaa<> benefit .
Wfaa<> benefits .
XeZa<> benh ,
Vgaa<> benh .
XgXa<> bi .
WfZa<> bia ,
ViXa<> bia .
WhXa<> bich .
YeYa<> bien .
Vgaa<> bieu .
XeZa<> bike ,
XfYa<> bike .
WfZa<> bill ,
UgZa<> bill .
XeZa<> bills .
XeZa<> bim .
Weaa<> bin .
WgYa<> binh .
fXaZ<> binh kg
XfZa<> bit .
Ycaa<> bitcoin .
kTYZ<> bo #
UhZa<> bo ,
RlYa<> bo .
iTaZ<> bo km
Ydaa<> boa .
Ydaa<> boba .
XfYa<> boi ,
WfYa<> boi .
UiYa<> bong .
UiZZ<> bonus .
WfZa<> book .
WgZZ<> books ,
WgYa<> books .
XeaZ<> books and
XfYa<> boots .
UhaZ<> borrowed from
YeZa<> boss .
VgZa<> bot .
XfYa<> bottle .
XfYa<> bottles .
VgZa<> bought .
VeXe<> bought of
aYab<> bought shares
fXaY<> bought stamps
XeZZ<> bowl .
XeYa<> box .
WiXa<> boxes .
Xdaa<> boys .
WiXZ<> bread ,
XgZZ<> bread .
XWhZ<> bread x
XfZZ<> breakfast .
Xdaa<> broadband .
Ycaa<> brother .
Xdaa<> brother for
XeaZ<> brushes .
WgXa<> bua .
WfZa<> buffet .
Weaa<> bui .
YfZY<> bulb .
WhXa<> bun .
VgaZ<> bun dua
Tbgb<> buoi .
XfYa<> burger ,
XeZa<> burger .
UlZW<> bus .
XdZa<> bus and
kUXZ<> bus feb
iSaa<> bus is
dYYa<> but .
Xeaa<> buyt .
iXYX<> by .
cZaZ<> ca #
Uhaa<> ca ,
dbWa<> ca .
eXaZ<> ca mau
hXaX<> ca tieng
XfZa<> cab .
WiZX<> cab sandwich
Vfaa<> cafe .
VgZa<> cai ,
aZdY<> cai .
XfZZ<> cake ,
XfYa<> cake .
WgYa<> cam .
Thaa<> came .
WfZa<> camp .
VgZa<> can ,
daWa<> can .
eWaZ<> can tan
Ycaa<> candles ,
WgZY<> candles .
XeZa<> canh .
cZaZ<> canin kg
nQXZ<> cao .
UhaZ<> cap .
WfZa<> car .
XfYa<> car and
XeZZ<> card ,
VhZZ<> card .
XfZZ<> card a
WhYZ<> cards .
WhaY<> case instead
XfYa<> cash .
VgZa<> cashback .
Weaa<> cat .
UjWa<> cau .
UiZY<> cay ,
ViXa<> cay .
Xdaa<> certificate .
WgXa<> cf .
Weaa<> cha .
UiYa<> chai .
XfZa<> chair ,
WfZZ<> chair .
WgYa<> chan ,
VhaY<> chan .
gVaa<> chapter is
Vgaa<> charge .
Xeaa<> charger .
YfYZ<> charger a
Xdaa<> charges .
VfZa<> chau .
WeZa<> chay .
iTZa<> chay cay
WgYa<> che .
Wfaa<> check .
XgZY<> cheese .
YeYa<> chen .
Xeaa<> cheque .
Tceb<> chi .
SlaY<> chi cho
UjWa<> chia .
gYZX<> chia moi
XfYa<> chicken .
XeYa<> chiec .
Ycaa<> chien .
WgYa<> chieu .
XeaZ<> childcare ,
XfZZ<> childcare .
Ydaa<> chim .
YdZa<> chips .
fXaY<> cho #
UiYZ<> cho ,
XfZZ<> cho .
YeZZ<> cho an
cdYY<> cho mua
gXaX<> cho ngay
mVbS<> cho nguoi
bbZY<> cho tien
Xdaa<> cho tieu
SlZX<> cho va
eXaZ<> cho vay
WfZa<> cho vi
WgYa<> chocolate .
UhYa<> choi .
VhYa<> chong .
eYaY<> chu #
bdXZ<> chu .
eWaZ<> chu cho
dYaZ<> chu tra
VgYa<> chua .
WfZa<> chuc .
Weaa<> chung .
gYaW<> chuong con
aYeY<> chuyen .
WgYa<> chuyen cho
WfZa<> chuyen tien
XfZa<> cigarettes .
Xeaa<> cinema .
Xdaa<> ck .
cbZY<> class .
XfYa<> cleaner .
Weaa<> cleaning .
WeZa<> close .
XeZa<> clothes .
XfaZ<> club .
WddY<> club a
VhXa<> cm .
hWYZ<> co ,
kWVZ<> co .
eYaY<> co cai
lSZY<> co con
lUZW<> co nguoi
WfaZ<> coat down
WiXa<> coc .
hWXZ<> code .
WiXY<> coffee .
WfaY<> coffee lunch
ViXZ<> coffees .
WgZY<> coke .
WdZc<> collected from
gXaY<> com #
WfaZ<> com ,
YfYY<> com .
Thaa<> commission .
iTZZ<> con %
WfZa<> con ,
ViXZ<> con .
ZWaf<> con con
hXaX<> con ky
lSZY<> con ngay
VhZZ<> concert .
cYaa<> cong #
TlWa<> cong .
Xdaa<> copay .
TiZa<> cost .
VjYY<> cost and
Ycaa<> costco .
VgZa<> course .
Xdaa<> cousin for
TiZZ<> covered of
Ycaa<> crackers .
XfZZ<> cream .
XeaZ<> creams .
XeZa<> credit .
Ycaa<> credited .
YdZa<> crew .
Ycaa<> cty .
SkZa<> cu .
VhYa<> cu va
eXZa<> cua #
WeZa<> cua .
Ydaa<> cuc .
Wfaa<> cung ,
Ycaa<> cung .
XfXa<> cuoc .
VgZa<> cuoi .
ViXa<> cuon .
Xdaa<> curry .
YeZZ<> curtains .
dZZa<> cut .
eYaZ<> d #
UiYa<> d .
jTYa<> da #
SlYZ<> da .
gWaY<> da khoi
Vfaa<> dad .
fYXb<> dai .
WfYa<> dam .
VgZa<> dan .
Siaa<> danh .
XgXa<> dao .
XWkY<> dao x
Ycaa<> dap .
SkZa<> dat .
SjZZ<> dau .
YfZZ<> daughter .
UjXa<> day .
ViXa<> days .
agVa<> dc .
gXZZ<> deadline h
Weaa<> deal .
Wfaa<> delivery .
ViXa<> dem .
VhZZ<> den ,
UiYa<> den .
XeZa<> dentist .
eYaZ<> dentist days
WeZa<> dep .
Vgaa<> deposit .
Xeaa<> desk .
gXZY<> di #
Vgaa<> di .
eXaZ<> di cho
fXaY<> di km
dYaZ<> di muon
gWaY<> di tien
dYaZ<> di tra
XeZa<> dia .
XeZa<> diapers ,
XfZa<> diapers .
Wfaa<> diem .
WeZa<> dien ,
dYZZ<> dien .
XfZa<> dien nuoc
Xdaa<> diesel .
XeZa<> dieu .
Weaa<> dinh .
VhYa<> dinner .
Ydaa<> dinners .
Ydaa<> distribution .
Weaa<> dividend .
Xdaa<> dividends .
kVVa<> do .
XhXa<> do xang
hXYX<> doan nguoi
XfZZ<> doctor .
XfaZ<> dog .
SkXa<> doi .
iTaZ<> doi phut
ViWa<> don .
Xeaa<> donated to
XdZa<> donation ,
WfZa<> donation .
Uaga<> dong .
cbYa<> door .
gYaW<> dot #
Xdaa<> down .
Weaa<> down for
WfZa<> dress ,
WfaZ<> dress .
WgYa<> drinks .
WfYa<> dryer .
Xeaa<> dt .
UhYa<> du .
WafZ<> dua ,
jUbW<> dua .
baaY<> dua bao
TjYa<> dua cho
WiZY<> dua khoi
jTXa<> dua thoi
UgZa<> duc .
Wfaa<> dues .
WfZa<> dui .
Vfaa<> dung .
WhXa<> duoc .
jXbU<> duoc cai
dZZZ<> duoc cho
UhZZ<> duoc cua
kTZY<> duoc diem
gSZd<> duoc ky
WfZa<> duoc nam
jUaY<> duoc tieng
iTaZ<> duoc trang
Xdaa<> duoi .
UhZa<> duong .
eYaZ<> duong kg
dcXY<> each .
bbYZ<> earned .
Vgaa<> earned and
Vfaa<> earned from
Weaa<> earned this
Wfaa<> earned today
XeZa<> earned two
WjZX<> eggs .
XeZa<> elec water
WfZa<> electric .
Ydaa<> electricity .
XdZa<> eleven .
Vafa<> em .
VhZZ<> entry .
XdZa<> exam .
XeZa<> expense a
YdZa<> extra .
Xeaa<> extra for
eYaY<> f #
Xeaa<> fair .
Weaa<> family .
Xdaa<> fb .
YiYW<> feb .
WhYZ<> fee ,
SkZZ<> fee .
XeZa<> fee for
Xdaa<> feed .
Wfaa<> fees .
XWiZ<> film each
Wfaa<> filter .
Xdaa<> finance .
Ycaa<> fine .
dYaZ<> first #
WfaZ<> fitting .
Weaa<> flakes .
fXaY<> flat #
eaZX<> flat .
Xdaa<> flatmate for
XeZa<> flight .
Weaa<> flowers .
Vfaa<> flyers .
Weaa<> food ,
ViZZ<> food .
XfaZ<> food and
WgYZ<> food litter
eYaY<> for #
WgaY<> for (
faZX<> for ,
ZdTf<> for .
RjXd<> for and
ajXV<> for at
iTaZ<> for but
cUeb<> for days
hVaY<> for dinner
eYaY<> for fifty
hXaW<> for hours
kTZY<> for minutes
fXaY<> for months
XXZi<> for nights
gTZb<> for of
dbXZ<> for on
lVZV<> for people
VgaZ<> for this
WhaY<> for to
ZdaY<> for today
iXaV<> for weeks
hUaZ<> for years
Weaa<> found .
Xdaa<> found in
VgaZ<> found on
YdZa<> friend .
pSVZ<> from .
fZYY<> from to
YdZa<> fruit ,
XfZZ<> fruit .
XeZa<> fuel ,
WgZZ<> fuel .
Vfaa<> fund .
VhXa<> g .
fXXa<> ga ,
VhYa<> ga .
fYaX<> ga kg
XfYa<> ga q
TiZa<> gai .
XfYa<> game .
WfYa<> games .
VhZZ<> gao ,
UjXZ<> gao .
fXaY<> gao kg
dZZZ<> gas ,
VhZY<> gas .
fXZa<> gas a
XeZa<> gas on
UiZa<> gave .
Weaa<> gave for
UhaZ<> gave to
Ycaa<> gay .
aeWa<> gb .
fWZa<> gb gb
WfaZ<> gel .
WgZa<> ghe .
fWaZ<> ghe lit
Wfaa<> ghi tien
ZeWa<> gia .
jVWa<> gia /
gWaY<> giam %
WgYa<> giao .
WfYa<> giat .
dYaZ<> giat kg
iUaY<> giay #
Tiaa<> giay .
gVaZ<> giay cai
gXZY<> giay giam
UhZa<> gio .
Ycaa<> gioi .
Xeaa<> girl .
XeYa<> girls .
XeZZ<> glasses ,
XfYa<> glasses .
WfaZ<> gloves .
WhZY<> glue .
Weaa<> go ,
kTXa<> goc )
Wfaa<> goc .
VgYa<> goi ,
TkXa<> goi .
kVaV<> goi buoi
UiYa<> gop .
UiZa<> gop tien
SfXg<> got .
gWaY<> got at
YeYZ<> got back
hVaX<> got coffees
TjZa<> got for
SnYX<> got from
Zcaa<> got in
Uhaa<> got off
iYYV<> got out
Uhaa<> got selling
VgZa<> grab .
XeZa<> grandma .
Xdaa<> grave .
XfZZ<> grease .
XeZZ<> groceries .
Xdaa<> guests .
UiXa<> gui .
ZeZY<> gui me
Weaa<> guide .
WhZY<> gun .
Xeaa<> guy .
VgZa<> gym ,
VhYa<> gym .
hVbY<> gym thang
caYZ<> h ,
hZUa<> h .
dXaa<> had .
VgZa<> had off
WgYa<> hai .
YdZa<> haircut ,
WfYa<> haircut .
ccXZ<> half .
XeZa<> hall .
Thaa<> han .
eYaY<> han nam
gXaX<> han thang
WgYa<> hand .
Vgaa<> hang .
UjWa<> hanh .
fWaZ<> has bugs
iTaZ<> has cats
eWaa<> has fever
iTaZ<> have kids
cVZe<> hay bales
gWaY<> he #
Ydaa<> he .
WfZa<> headphones .
gWZY<> hen h
XeZa<> heo .
VgZa<> her .
gXYY<> her of
ccWZ<> het ,
TlWa<> het .
Vgaa<> het tien
hVbX<> het to
UjZY<> het va
Weaa<> het voi
VhYZ<> hiem ,
VhYa<> hiem .
caZZ<> hiem cai
WgYa<> him .
XfaZ<> hire .
dYZa<> his .
WfZa<> his back
VgZa<> his for
gWZY<> his of
VhZa<> ho .
YXaf<> ho ngay
UiaZ<> hoa ,
bcZY<> hoa .
UhZa<> hoan .
Weaa<> hoan vi
VgZa<> hoc .
Weaa<> hoi .
UhaZ<> home .
fWaZ<> hong %
UiZa<> hong .
WfZa<> hop ,
Sceb<> hop .
Ydaa<> hosting .
XfYa<> hotel .
WgaZ<> hotel breakfast
VhYa<> hour .
UjYa<> hours .
VhaZ<> house .
hUaZ<> house has
XeZa<> hpg .
UjXa<> hrs .
WgYa<> hu .
Ycaa<> hue .
Ycaa<> hui .
Ycaa<> huong .
Ycaa<> huu .
WfZa<> huy .
Weaa<> ice .
kTYZ<> im .
dbYZ<> in .
ZdZZ<> in for
UjXa<> inch .
Vfaa<> income .
VgYa<> instalment .
VgZa<> insurance .
Ydaa<> insurance this
VfZa<> interest .
VhYa<> internet .
fXZZ<> invoice paid
dXaZ<> iphone #
dYaZ<> iphone cu
fWaZ<> iphone gia
acYa<> is #
gWYa<> is ,
cbYZ<> is .
jUYa<> is a
fVaa<> is in
lRaY<> is today
Weaa<> isa .
VhXa<> it .
Ydaa<> jacket ,
XeaZ<> jacket .
WfaZ<> jacket reduced
Weaa<> jar .
XgYZ<> jars .
Weaa<> job .
YdZa<> juice .
ZdZZ<> k #
VgYa<> k .
hWaY<> k ly
hVaY<> k to
XfZa<> karaoke .
Vgaa<> ke .
WeaZ<> kem ,
VhZZ<> kem .
Xeaa<> kem va
TiZZ<> keo .
XgYa<> ket .
Xdaa<> kevin .
VgZa<> kg ,
TkXa<> kg .
XfYa<> khac .
VgZa<> khach ,
UiYa<> khach .
UhZa<> kho .
WhXa<> khoa .
YeZa<> khoac .
XeZa<> khoan .
WfZa<> khoi .
hXaW<> ki #
Weaa<> ki .
WhXb<> kids .
Xeaa<> kids for
Vfaa<> kiem .
iUbX<> kiem thang
YeYa<> kieu .
Ydaa<> kim .
XeZa<> kitchen .
Weaa<> knocked off
XfaY<> kombucha .
hWZX<> ky #
TlWa<> ky .
dZaX<> ky :
TkXa<> l .
fWaZ<> l mieng
ViXa<> la ,
caYa<> la .
Xdaa<> lac .
Ycaa<> lad .
gWaY<> lai %
XfYZ<> lai .
Wfaa<> lai cho
VhYa<> lai tien
XfYa<> lam .
iXaV<> lam ngay
XeZa<> lamp +
Wfaa<> lamp ,
WgYZ<> lamp .
VjWa<> lan .
Uhaa<> landed .
kRZa<> lands .
WeZa<> lang ,
WgYa<> lang .
TiZa<> lanh ,
TiYa<> lanh .
jTaZ<> lanh do
Tiaa<> laptop .
hTaZ<> laptop giam
UhaZ<> last on
kTZY<> lat n
Xdaa<> latte .
Wfaa<> lau ,
VhZa<> lau .
XeZa<> laundry .
TkXa<> lay .
WfYa<> lb .
UiYa<> le .
kSZa<> leaves .
XfaY<> left .
fVZa<> len .
gaVa<> len mot
cbXa<> len roi
Ycaa<> leo .
Xeaa<> lesson .
eYaY<> level #
Wfaa<> licence .
Xdaa<> lidl .
XfYa<> lieu .
XgaY<> light .
Xeaa<> limit .
Vgaa<> linh .
UhaZ<> list .
UjWa<> lit .
VbfZ<> litres .
ViZX<> litter .
UkWa<> lo .
Xdaa<> loa .
WgXa<> loc .
eXaZ<> locker .
UhZa<> log for
VhXa<> loi .
VfZa<> lol .
UjXa<> lon .
Ycaa<> long .
eYaY<> lop #
UgZa<> lop .
iWYY<> lop a
lQZZ<> lop chieu
gVaZ<> lost kilos
iUaZ<> lost nil
UiYa<> lost on
hUaZ<> lost this
Weaa<> lottery .
YeZa<> lua .
VhYa<> luc .
kSZZ<> luc gio
kTYZ<> luc h
ViYa<> lunch .
Vfaa<> lunch ty
XeZa<> lung .
UiXa<> luon .
caZZ<> luong ,
WfZa<> luong .
VhZZ<> luong thang
VhZZ<> luong thuong
WgXa<> luot .
Xdaa<> lut .
TkXa<> ly .
cZaZ<> m #
SlYY<> m .
jTaZ<> m now
cZZa<> ma .
Vfaa<> macbook .
Xeaa<> machine .
XfYa<> made .
UhaZ<> made from
Wfaa<> made on
Vfaa<> made selling
Xeaa<> made this
UjYZ<> made today
Xeaa<> magazine .
VhXa<> mai .
iWYY<> mai h
WgZZ<> makeup ,
Xdaa<> makeup .
UiYa<> mam .
fYXa<> man .
XfYa<> mang .
fXaX<> march #
ZcaZ<> march .
XfZZ<> maria .
XfYa<> marketplace .
YeZa<> massage .
cbWa<> mat .
Thaa<> mat tien
XfZa<> mattress .
ViWa<> mau .
fXaY<> may #
caYZ<> may .
fYaW<> may bo
eYaY<> may di
dZaY<> may ngay
XdZa<> mbb .
bbYa<> me ,
aacY<> me .
UkYY<> me and
WgYZ<> me at
XhXZ<> me for
WgZa<> me on
Vfaa<> me this
WgZa<> me to
Weaa<> me today
VhYa<> meat .
Ydaa<> medicine ,
XfZZ<> medicine .
XeZa<> meo ,
UiYa<> meo .
YeYa<> met .
Xdaa<> meter .
ViXa<> mi ,
TlVa<> mi .
UiZZ<> mi dua
Weaa<> mia .
XhVb<> mieng .
VgZa<> milk .
YfYa<> mince .
SkZa<> minh .
Weaa<> minh tien
kRaZ<> minh tuoi
fWaZ<> minus out
Xdaa<> missus .
UjXa<> ml .
UiXa<> mm .
Weaa<> mo .
ceVZ<> moi .
XfaY<> mom .
XfXa<> mon .
TiZZ<> money .
WfYa<> monitor .
VgZa<> month .
VgZa<> monthly .
XfYa<> months .
XfaY<> morning .
Weaa<> mortgage .
XahX<> mot .
YeZZ<> movie .
XfZa<> mower .
UiYa<> mua .
hXaV<> mua cai
dZaY<> mua can
fXaX<> mua chai
iYaU<> mua chi
caaY<> mua co
fZaW<> mua con
gWbX<> mua cp
gXaW<> mua doi
YVag<> mua kg
kSZZ<> mua qua
gYaV<> mua to
Vgaa<> muc .
XfYa<> mui .
WgZa<> mum .
Uhaa<> mung .
gWZZ<> mung moi
eYYa<> muoi .
Thaa<> muon .
Vgaa<> muon mua
XeZa<> museum ,
XeZa<> museum .
dYZa<> my .
Uhaa<> my back
cZZa<> my for
ddYW<> my of
XfZZ<> myself .
WfZa<> n .
hVaY<> n d
Xdaa<> na .
XeaZ<> nachos .
iYVZ<> nam .
TiYa<> nang .
jTaZ<> nang ky
Weaa<> nanh .
acYa<> nay .
dYaZ<> nay do
jTZZ<> nay gio
hUaZ<> need eggs
Xdaa<> needles .
fWaZ<> nem #
XeZa<> net .
Ycaa<> netflix .
eYaZ<> new #
dbXZ<> new .
XeZa<> ngan .
eXaZ<> ngan ky
fbUa<> ngay .
WfZa<> nghe .
WgXb<> nghi .
WfZa<> nghiep .
WfYa<> ngo .
cZZa<> ngoai .
bcXa<> ngot .
gTfW<> nguoi ,
Qega<> nguoi .
XeYa<> nguyen .
RkaZ<> nha ,
ZcZa<> nha .
gWaY<> nhac h
gXYa<> nhan .
VhYa<> nhan tu
TiZa<> nhap .
dYaY<> nhap thung
UjXa<> nhap tu
UhaZ<> nhat ,
TiZa<> nhat .
hUaZ<> nhat tuoi
WgZZ<> nhau .
lUYX<> nhau nam
Xdaa<> nhiet .
Weaa<> nho .
hVaY<> nho gb
WfZZ<> nhot ,
WgZa<> nhot .
WgYa<> nhua .
gWaY<> nhua cai
XeZa<> nhuom .
XfYa<> ni .
Ydaa<> night .
WhWa<> nights .
eXaY<> no #
eYaY<> no ,
bcXa<> no .
gWYZ<> no paid
Wfaa<> noi ,
VhZa<> noi .
UiYa<> nong .
lQZZ<> nong do
WgYa<> noodles .
XdZa<> nop .
fYYZ<> not .
VgZZ<> note for
VhYa<> nua .
eXZZ<> number ,
mQZZ<> number .
WfZa<> nuoc ,
UjYZ<> nuoc .
VgZa<> nuoc thang
Xdaa<> nuong .
WgaY<> o +
WgYa<> o .
eYZZ<> of #
jVYY<> of ,
iYWZ<> of .
gVZa<> of a
eYZZ<> of for
SjaZ<> of from
mTWZ<> of in
VhZZ<> off of
Ycaa<> office .
ViYZ<> oil .
fXZZ<> oil l
Weaa<> om .
bbYa<> on ,
dZYa<> on .
bdXZ<> one .
XgYa<> ones .
UhZa<> ong .
XeYa<> onions .
Ugaa<> online .
hVaY<> only hours
fWaZ<> only more
Vfaa<> order .
iWZX<> our of
TiZa<> out .
UhaZ<> out for
kTYZ<> over .
hUZZ<> over on
WgZZ<> over this
XfYa<> overtime .
fWaZ<> p #
eYZZ<> p .
ViXa<> pack .
Xeaa<> package .
XfYa<> packs .
lQZZ<> page .
WgYa<> paid ,
TjZa<> paid .
UhaZ<> paid at
RmYZ<> paid for
VfZa<> paid rent
caZZ<> paint .
Ydaa<> pan .
VjYY<> paper .
Xdaa<> paracetamol .
WgZZ<> parking .
VhYa<> part .
XeYa<> parts .
VhZa<> pass .
fWaZ<> past .
SkZa<> pay .
cbYZ<> pay for
Wfaa<> paycheck .
VgZa<> paying for
VgZa<> payment .
bcaX<> payment of
Xdaa<> payout .
XdZa<> payout for
WfYa<> pcs .
Ycaa<> pension .
WjXZ<> people .
Xdaa<> permit .
WfZZ<> petrol ,
VgZa<> petrol .
Xeaa<> pham ,
XeZa<> pham .
Ycaa<> pham nhe
XfYa<> phan .
Xdaa<> pharmacy .
Xeaa<> phat .
kTYZ<> phe #
UjXa<> phe .
SjaZ<> phe dua
gXaX<> phe ly
gWZZ<> phi #
TkYa<> phi .
Ycaa<> phieu .
WfZa<> phim ,
UjXa<> phim .
Ugaa<> phim chieu
VhZa<> pho ,
UiYa<> pho .
XfZa<> pho /
UhaZ<> pho dua
WfZa<> phone ,
dYZa<> phone .
XfaZ<> phone and
fWaZ<> phong #
VhYa<> phong ,
cWdZ<> phong .
jVXZ<> phong tang
dYaZ<> phong tra
eYaY<> phong tuan
XfaY<> photos .
Xdaa<> phu .
XgXa<> phuc .
XeZa<> phuong .
XeYa<> phut .
XfaY<> picks .
Xdaa<> pie .
VhZZ<> pin .
Ydaa<> pint .
XfXa<> pints .
eYaY<> pitch .
XeZa<> pizza ,
XfZZ<> pizza .
YdZa<> pizzas and
XgYZ<> pk .
Xdaa<> place .
WgaY<> plasters .
Wfaa<> plate .
hVaY<> platform .
fXaY<> plot b
Xeaa<> plugs .
YdZa<> plumber .
WgZY<> plus tip
XeaY<> pot .
dYaY<> potatoes kg
Xeaa<> prescription .
Xdaa<> present .
iWYZ<> pressure over
cbYY<> price .
Xdaa<> priya .
XfYa<> prize .
gYZX<> pump .
Xdaa<> put .
UhZa<> put down
SjaZ<> put in
UhZZ<> put into
Weaa<> put on
eZaY<> q #
hXaW<> q .
TjZa<> qua .
Vfaa<> qua tuan
eYXa<> quan .
Weaa<> quarterly .
WgZa<> quat .
YeZa<> quat va
Vgaa<> quay .
ViXa<> que .
Wfaa<> quoc .
Ycaa<> quolo .
gUaa<> quoted for
gZaW<> quy #
XfXa<> quyen .
RkZa<> r .
WfYa<> ra .
Tiaa<> ra mua
Xdaa<> rac .
WgaY<> raffle .
Wfaa<> ram .
fXaZ<> ram gb
YeZa<> ramen .
XfXa<> ran .
gWaZ<> ran km
WgYa<> rang ,
VhZa<> rang .
WfZa<> rau ,
WgZa<> rau .
VgaZ<> rau dua
hWaY<> read pages
Xdaa<> rebate .
Vfaa<> received .
Wfaa<> received from
Xdaa<> received on
Weaa<> received this
Weaa<> recieved from
Wfaa<> record for
UhZa<> refund for
Wfaa<> refunded .
Ycaa<> registration .
Ugaa<> renewal .
VgZZ<> rent ,
UhZa<> rent .
VgaZ<> rent a
Xeaa<> rent for
WiZX<> rent now
WgZZ<> rental .
WfZa<> repair .
YeZa<> repairs .
Xdaa<> resoled .
UhZa<> returned .
XeaZ<> ribbon .
XiXZ<> rice .
Xdaa<> robux .
adYa<> roi .
Vfaa<> roll .
XeaY<> rolls .
fXYa<> room $
hWZZ<> room ,
dZYZ<> room .
iTaZ<> room is
eXaZ<> room paid
XfYa<> round .
Xeaa<> royalties .
UiXa<> run .
Ydaa<> ruou .
UiYa<> s .
lQZa<> s and
fWaZ<> s degrees
QkZa<> s for
eYaZ<> s of
hUYa<> sac #
Xdaa<> sac .
VgZa<> sach ,
ViYa<> sach .
Ycaa<> salaries .
WhZY<> salary ,
Vfaa<> salary .
ViZY<> salary bonus
gWaY<> sale %
Vgaa<> sale .
Xdaa<> sallary .
Vgaa<> salry .
Weaa<> sam .
eYZY<> san #
Ycaa<> san ,
VhYa<> san .
XfYa<> sandwich .
WfZa<> sang ,
ViXa<> sang .
ZWaf<> sang me
XfZa<> sang va
YfXa<> sanh .
XfYa<> sao .
VgZa<> sat .
Xdaa<> saturday .
XfXa<> sau ,
SkXa<> sau .
gXaX<> sau thang
XeaZ<> sauce .
Thaa<> save for
Xeaa<> saved on
Vgaa<> saved this
Weaa<> savings .
WfZa<> say .
Weaa<> scholarship .
XfZa<> school .
XfYa<> scooter .
XfZZ<> screenwash .
Vfaa<> send for
caZZ<> send to
Vfaa<> sent .
Xeaa<> sent back
TiZZ<> sent for
Xdaa<> sent home
UiaZ<> sent to
Xeaa<> sep .
Vfaa<> service .
WfZa<> shampoo .
WfZa<> share .
Xdaa<> sheets .
Weaa<> shift .
UhZZ<> ship .
Xdaa<> shirt .
XeaZ<> shoes (
XfZZ<> shoes .
cZZa<> shop .
Xdaa<> shopee .
TjZZ<> show .
Xdaa<> show total
Xdaa<> sim .
gWaY<> sinh #
WfZa<> sinh .
bdaX<> sinh may
Xeaa<> sister .
iVZX<> size #
hWZY<> size ,
fXaY<> size .
gVaZ<> slept hours
gVZZ<> smoking weeks
XfZZ<> snacks .
hYaW<> so #
mXVX<> so .
UkYZ<> so for
fXaX<> so to
jTZZ<> so tre
XfaY<> soap .
ViZY<> socks .
Xdaa<> sofa .
UkWa<> sold .
YYdb<> sold jars
VhZZ<> sold worth
Xeaa<> som .
VgZa<> son .
VgZa<> spent .
WjZX<> spent on
gWZZ<> spf #
WfaZ<> sponges .
Xdaa<> spotify .
hVZZ<> st #
bbaY<> st .
XfZY<> stall .
XgYZ<> stamps .
Xeaa<> station .
Weaa<> stipend .
gXaX<> story tickets
Weaa<> strings .
Weaa<> strips .
XeZa<> stuff .
VfZa<> su .
VhZZ<> sua ,
TlXa<> sua .
XgXa<> suat .
WfZa<> sub .
Xeaa<> subs .
Wfaa<> subscription .
XfXb<> sugars .
Xeaa<> suit .
WgZZ<> supplies .
Ycaa<> support .
XeaZ<> sushi ,
XfZZ<> sushi .
Xdaa<> sv .
WgYa<> swimming .
hXaV<> t #
afXY<> t .
Weaa<> t tien
VgZa<> ta .
Vfaa<> tablets .
WeZa<> tac .
Xdaa<> tai .
YcZa<> takeaway .
WfZa<> tam ,
TjXa<> tam .
cbXb<> tan .
oTYW<> tang .
WfYa<> tap .
XfaZ<> tape .
VgYa<> tat .
Weaa<> tau ,
VhYa<> tau .
VgZa<> tax .
XeaZ<> taxi ,
UiYZ<> taxi .
WgYa<> tay .
hVaY<> te #
XeZa<> te .
UiZZ<> tea .
Xdaa<> team .
eXYa<> ten .
Xeaa<> test ,
Weaa<> test .
UgZa<> tet .
caXa<> th .
Xeaa<> thai .
hXaX<> thang #
WhZY<> thang ,
fcWX<> thang .
gWaX<> thang :
gXaX<> thang da
eYaY<> thang nhan
dXaZ<> thang ve
cZZa<> thay .
kUXZ<> the .
TiZa<> the back
iVXa<> the bus
Siaa<> the chieu
iWYY<> the film
Tbgb<> the for
Wfaa<> the from
Vgaa<> the he
TjZZ<> the i
gYaX<> the of
jUXa<> the show
iWZY<> the st
mUXX<> the th
cZaZ<> the year
TkYZ<> them .
adaX<> them chi
Xeaa<> them the
Weaa<> them tien
UlYX<> then on
WfZa<> theo .
Weaa<> thi ,
VhYa<> thi .
WgYa<> thieu .
WgZZ<> thing .
WfZa<> thit ,
VgYa<> thit .
bcXZ<> tho .
TjYa<> thoai .
iTZZ<> thoai sale
lQaZ<> thoi .
Weaa<> thru .
hXaV<> thu #
cdWY<> thu .
eYaY<> thu la
iWaW<> thu luc
XfZZ<> thu tien
eYaY<> thu tieu
VfZa<> thua .
WfZa<> thuat .
ViYa<> thue .
UhYb<> thung .
iVYZ<> thung chai
fWaZ<> thung goi
dYaZ<> thuoc #
TiZa<> thuoc .
jSaZ<> thuoc tuan
TiZZ<> thuong .
VgZZ<> ticket .
WkUa<> tickets .
XfZZ<> tickets and
eVfW<> tickets each
XYXi<> tickets x
Xdaa<> tiem .
UhZa<> tien .
VjXa<> tieng .
Ycaa<> tieu .
Vfaa<> tieu cho
VhZa<> tieu vao
gXZZ<> till ,
Weaa<> till .
WfZa<> time .
Xdaa<> tin .
caZZ<> tinh .
ViZX<> tip .
XfZY<> tipped .
UkYY<> tips .
Xdaa<> tithe .
Xdaa<> tncn .
ebWZ<> to ,
kYUY<> to .
iVXa<> to a
Weaa<> to at
iUYa<> to from
Xeaa<> to on
QlaZ<> to this
Weaa<> to today
WgXa<> toan .
VgYa<> toc .
VhYa<> today .
YYeZ<> today each
UkYZ<> toi .
jWZW<> toi h
VgZa<> toi tien
Xeaa<> toll .
UiYa<> tom .
dZaY<> tom thung
UhZa<> ton .
WfZa<> ton de
cbYa<> tong .
Wfaa<> tonight .
WiYZ<> took .
TjaY<> took at
Wfaa<> took for
dYaZ<> took off
WgYa<> total .
WgXa<> towels .
XfYZ<> toys .
XfZZ<> toys and
WfaZ<> tra ,
UjXa<> tra .
Vgaa<> tra cho
Wfaa<> tra no
ZeZZ<> tra roi
YfZY<> tra tien
UiYa<> trai .
YdZa<> train .
UhaZ<> tram .
UiXa<> trang .
UhaZ<> transferred to
UhZa<> tre .
Ycaa<> tri .
jYaT<> trieu nguoi
XeZa<> trinh .
Wfaa<> tro .
dbZW<> tro phong
mPZZ<> troi do
gXZY<> trong nam
ViXa<> tru .
TiZZ<> trua #
UiZY<> trua ,
WeZa<> trua .
XfZa<> truck .
WgYa<> trung ,
UkXa<> trung .
gVaZ<> trung qua
gVaY<> trung vi
eZXa<> truoc .
Weaa<> truong .
kVVa<> tu .
SkYa<> tuan .
Weaa<> tuc .
lQZa<> tues .
ViXa<> tui .
UhYa<> tuoi .
Weaa<> tuong .
iTaZ<> turned this
iTaZ<> turned yesterday
WhXa<> tuyp .
WgaZ<> tv ,
VhYa<> tv .
WfZa<> two .
WfZa<> tyres .
eYaY<> u s
WfaZ<> uber to
Ycaa<> umbrella .
VgZa<> ung .
WgZa<> unit .
gWZZ<> up %
SkZZ<> up .
caZa<> up for
YdZa<> upstairs .
VkWa<> us .
Weaa<> us for
UhaZ<> used for
WfZZ<> va .
YhWZ<> va cho
Wfaa<> vai .
Vfaa<> van .
fZYY<> vang .
WgYa<> vat .
UhZa<> vay .
UhZa<> ve ,
SkYa<> ve .
jUYZ<> ve khuyen
XgZY<> vegetables .
XeZZ<> vet .
VhYa<> vi .
XeZa<> viec .
TjYa<> vien .
Weaa<> viettel goi
Ycaa<> visa .
YfYa<> vit .
YeYa<> vitamin ,
Xdaa<> vitamin .
XeaZ<> vitamins .
UiYa<> vo .
Vfaa<> vo tien
dbWa<> voi .
XfYa<> von .
Ycaa<> vot .
WgZa<> vu .
Ycaa<> vuon .
Xeaa<> vy .
XfXa<> w .
Weaa<> wage .
VgZa<> wages .
hUZZ<> waited minutes
gVaZ<> walked miles
Ydaa<> wallet .
hVZZ<> want for
YcaZ<> wanted for
gVZZ<> wants for
hVYa<> was )
iUZZ<> was ,
ZfXZ<> was .
TlZX<> was and
SkZZ<> was for
Sjaa<> was in
hVZY<> was last
VgaZ<> was this
Xeaa<> wash ,
WgZY<> wash .
YcaZ<> watch ,
WfZa<> watch .
dZZa<> water ,
UiZZ<> water .
WfaZ<> water internet
WfZa<> wave .
Weaa<> wedding .
TiZa<> week .
Vfaa<> weekend .
XfYa<> weeks .
fWaZ<> weighs kilos
hWYa<> were )
eYaY<> whey lbs
Weaa<> white .
Ydaa<> wife .
Xdaa<> wife for
WfZa<> wifi .
dZYa<> win .
YfYa<> wine ,
VhYZ<> wine .
XgaY<> wipes .
RlZZ<> with .
gWbX<> with sugars
XfYa<> wks .
caZa<> won .
WfaZ<> won at
Vgaa<> won in
adXZ<> won on
Vfaa<> won this
kUXZ<> won to
VgYa<> work .
mWUY<> x #
bXXf<> x ,
SIom<> x .
oXVV<> x =
eXYc<> x and
WYZh<> x at
fZYY<> x cm
hZXX<> x x
VgZa<> xa .
WfYa<> xach .
WeZa<> xam .
VhYa<> xang ,
bbYa<> xang .
WiWa<> xang di
gWaX<> xang lit
Vfaa<> xanh .
ViYa<> xe ,
TjZa<> xe .
fWaZ<> xe banh
hVaY<> xe cho
eYaZ<> xe gac
gXaX<> xe lo
hXaW<> xe ngay
jSZZ<> xe phut
XfYa<> xe va
Xdaa<> xeo .
VgZa<> xi .
Xeaa<> xin .
XeZa<> xl .
Ydaa<> xoay .
VgZZ<> xoi .
Weaa<> xom .
Weaa<> y .
Weaa<> year .
WfaZ<> yoga .
Weaa<> zorblax .
XOmd<@
Tgac<@alcohol and going out
fZWa<@asking
UjdU<@baby things
SkZZ<@benefits and allowances
ZgVa<@bills phone and internet
bYZb<@buying
XfcW<@car fuel and parts
ZiXW<@clothes and shoes
eYTe<@correcting
WkaU<@cosmetics and hair
YcZc<@deleting
YkWV<@drinks
ddVY<@electronics
cZYa<@feelings and greetings
Tgba<@friends and flatmates
XgdU<@games music and films
XfXc<@gifts and occasions
ZcZa<@giving money
WgbX<@groceries
eZZY<@health and units
ZdXb<@hobbies and garden
XgZY<@household things
ZgZV<@insurance taxes and fees
adYZ<@loans and debts
WkXW<@meals and snacks
ahZU<@medicine and doctors
XecX<@people and firms that pay
XfaY<@people one pays
VeYd<@pets
beXX<@places
bcZZ<@receiving money
ccYX<@refunds and paybacks
bgXW<@religion and donations
ZcXd<@rent and housing
ZgVa<@repairs and services
cdYX<@savings and investments
WfZb<@school and books
ZhWZ<@shops and brands
YgZX<@sports
XiYX<@subscriptions
dZYa<@times and dates
cfWX<@tools and materials
Vgaa<@transport
ZfaX<@travel
XgYZ<@wages and income
faYW<@weather and sport results
gVUe<@wishing and planning
WdZc<@work done for others
jaYT<a
hXYZ<abou*
hWYY<about
XeZa<acco*
XeZa<accountant
SjZZ<add
WfZa<adob*
WfZa<adobe
VeXe<ads
iWZX<adul*
hWZY<adults
bgYW<afte*
bfYW<after
YfXb<agai*
YeWb<again
adZY<agen*
bdZY<agency
YeaY<airb*
ZeaY<airbnb
WfZZ<airp*
WfZZ<airport
ebYY<albu*
ebXY<album
eWYc<all
Vgaa<allo*
Vfaa<allowance
XcYd<alte*
gZXZ<am
edXV<an
dmUS<and
iXZW<anh
WgZZ<anna
afZX<anot*
afZX<another
afYY<anti*
adaY<antibiotics
ddXX<ao
dYaZ<ap
cZaZ<app
WfZa<appl*
adZY<apro*
WfZa<apron
XgZY<aqua*
XgZY<aquarium
eUXf<are
ZfZY<arri*
XeZa<arrival
Xdaa<arrived
hTaa<aski*
hTaa<asking
dbZY<asse*
cbZY<assessment
hAmi<at
gYYY<audi*
Ycaa<auto
iaYU<b
aaeW<ba
Weaa<baby
YZYg<baby*
ZYYe<babysitter
Xeaa<babysitting
fZZW<bac
WiYZ<back
XhXY<bag
afXY<bags
TVgg<bai
ZeZY<bake*
WgZZ<bakery
dYZa<bala*
WgYa<bale*
XhZY<ball*
WhaY<balloons
XeZa<balls
fUdY<ban
XhYY<bana*
XgYZ<bananas
bcZY<band
XhYY<band*
YfZY<bands
ZgZW<bang
gZYX<banh
UiYa<bank
UfdZ<bao
VhYa<bap
bdYY<bar
XeZa<barb*
XeZa<barber
Ycaa<bask*
XgXa<bat
XhYY<batt*
WhXa<batteries
bbaY<battery
dZaY<bau
YedV<bay
eZaY<bbq
hUcW<be
adYZ<bean*
bcYa<beans
XeYa<bed
WefV<beer
XgYZ<beer*
XgYZ<beers
WfZZ<belt
caZa<ben
hWYZ<benc*
fXZZ<bench
UhZZ<bene*
XfZZ<benefit
Wfaa<benefits
ZfZX<benh
ZXZf<bep
hVaY<betw*
gWaY<between
hWZY<bhxh
ViXa<bi
ZjYU<bia
eYYa<bib
ViXa<bich
ZfYY<bien
VhZZ<bieu
fXaY<big
XhYX<bike
ZfXY<bill
XeZa<bill*
XeZa<bills
VjZX<bim
eZZY<bin
Weaa<bing*
Xdaa<bingo
XaXg<binh
aXeZ<bird*
aXeY<birds
Weaa<birt*
bbZY<biry*
bbZY<biryani
XeZa<biscuits
XeZa<bit
Ydaa<bitc*
Ydaa<bitcoin
eZZY<blac*
YaeY<blad*
YbdY<blades
WfZa<blea*
XfZa<bleach
ebYW<bloc*
hWZX<block
gaWY<bo
Ugaa<boa
XfZa<boat
Wfaa<boba
TiWd<boi
ZcaZ<bom
bdZX<bon
beYX<bong
WhYZ<bonu*
WhZZ<bonus
YgYY<book
XiYX<book*
VjYY<books
Uccd<boot*
WYdd<bootcamp
VhYa<boots
UhaZ<borrowed
WgXa<boss
ebZW<bot
ZfXY<bott*
XgYZ<bottle
XeYa<bottles
cYWe<boug*
dYWd<bought
ViYZ<bowl
WgYa<box
Vbea<boxe*
Vafa<boxes
Wfaa<boy
XcYe<boys
Xeaa<bran*
SghW<brea*
SfhW<bread
WhYZ<breakfast
XfYa<broa*
XeZa<broadband
Xeaa<brot*
Xdaa<brother
WafZ<brou*
XaeZ<brought
XfZZ<brow*
YeZa<brun*
YdZa<brunch
XfZZ<brus*
XfZZ<brushes
fXZZ<btc
jUXa<bu
fbXX<bua
XhYY<buck*
XfZZ<bucket
daXZ<buff*
daXZ<buffet
Wfaa<bui
WiZY<bulb
bXYe<bulb*
bXYe<bulbs
YfZY<bull
ZfWZ<bun
WfaZ<buns
aXgX<buoi
VhYa<burg*
WhYa<burger
feXV<bus
XfaY<busk*
gXZY<bust
dcXY<but
ZeYZ<butc*
ZeYY<butcher
YfZY<butt*
bcZY<butter
bcYZ<buy
ZfZX<buyt
jYXW<by
aeYY<c
geVV<ca
XhYY<cab
eWeW<cabi*
eWeW<cabin
bcZY<cabl*
ZdZZ<cable
dZaZ<cables
adaX<cafe
YXce<cai
YhXY<cake
Xeaa<call*
YeYa<calp*
XfYa<calpol
WYce<calv*
WYce<calves
ZhZV<cam
agZV<came
ZcaZ<came*
acaZ<camera
WfZa<camp
XeZa<camp*
fdWW<can
UidW<cand*
VgdW<candles
ZfZY<canh
dZaZ<cani*
dZaZ<canin
WecX<cans
ccZX<canv*
nRXZ<cao
jXYW<cap
YfYY<car
UkYX<card
cdYY<card*
dcYY<cards
VgaZ<carr*
WgaZ<carrots
ZaXe<cart*
aXad<cartridges
VjZX<case
WgYZ<cash
VgZa<cash*
Vgaa<cashback
fcaU<cat
ceXX<cau
XeWd<cay
XeZa<cent*
XZae<cert*
Xdaa<certificate
bdXY<cf
XhZX<cha
adYZ<chac
XgYZ<chai
XiXY<chai*
adZY<chain
UjYZ<chair
WgZY<chal*
VgXd<chan
YgXZ<chan*
bcZZ<chanh
iUaY<chap*
iUaY<chapter
ccXY<char*
ViYZ<charger
Weaa<charges
WhZY<chau
jUZX<chay
bfXX<che
WgZa<chec*
Vfaa<check
ViYY<chee*
VjYY<cheese
WgZZ<chem*
WgZZ<chemist
WhXa<chen
Xeaa<cheq*
Xdaa<cheque
ZdcW<chi
fcWX<chia
gZYX<chic*
bcYZ<chicken
bdWZ<chie*
XfYa<chiec
Ycaa<chien
bdXZ<chieu
WdeX<chil*
XgYZ<childcare
Ycaa<chim
WhYZ<chip*
XeZa<chips
adWa<chiu
XeXc<cho
WhYZ<choc*
VhYZ<chocolate
ceYW<choi
daYZ<chon*
eaYZ<chong
ZeaX<chot
Vfaa<chri*
gZYW<chu
cdYX<chua
XeZa<chuc
ZcdV<chun*
addV<chung
ZbWe<chuo*
XfXa<chuoi
ZWae<chuong
WddY<chuy*
WdeY<chuyen
ZfZY<ciga*
ZfYY<cigarettes
WgZZ<cine*
WgZZ<cinema
VjYY<ck
WhYZ<clam*
bbWd<clas*
aZXd<class
aeWa<clea*
fZZX<clean
aaYc<cleaned
ZgYX<cleaner
Xeaa<cleaning
ZdZZ<cleared
fZXZ<clip
WeZa<close
WhYY<clot*
WhYZ<clothes
Vdba<club
ViXa<cm
nWTY<co
WcYe<coac*
WhZZ<coat
ViYZ<coc
WgYa<cock*
kUYZ<code
YjWX<coff*
XjXX<coffee
cdXZ<coffees
WgZY<coke
ThWe<coll*
VeXe<collected
eYYa<colo*
dZYa<colour
WeXe<com
cZaZ<comb*
ZeaX<comm*
bcaY<commission
cZZa<comp*
Xeaa<company
dXYd<con
ddXY<conc*
ViYZ<concert
cbYa<cond*
YbhU<cong
Weaa<cons*
VhYa<cont*
Weaa<contribution
fVaa<conv*
WhZZ<copa*
VhZZ<copay
WfYa<copi*
gXaY<copp*
fXZY<copper
ZcaZ<corsa
XhYY<cost
dcZW<cost*
ebZV<costco
XgYZ<cot
bdXZ<coun*
WgYa<coup*
adWc<cour*
ZdXc<course
Weaa<cous*
Weaa<cousin
afYX<cove*
ZgYY<covered
Ycaa<crac*
Ycaa<crackers
XiXY<crea*
WiYY<cream
XfZZ<creams
dZZZ<creatine
VhYa<cred*
XeZa<credit
Xeaa<credited
YdZa<crew
WfZa<crib
XfaY<cris*
XeaY<crisps
WfZa<croi*
bcYZ<ct
WfZa<cty
afYY<cu
iTeV<cua
beYX<cuc
WfaY<cung
ZfXZ<cuoc
cfYW<cuoi
ZfWa<cuon
YfXa<cupc*
Xdaa<curr*
Xdaa<curry
ViYY<curt*
WhZY<curtains
adYY<cust*
eaYZ<cut
daYY<d
agXX<da
eZZY<dac
Wfaa<dad
iZWX<dai
dcYX<dam
ddYW<dan
gYXa<dang
fYZY<danh
aWjV<dao
ZfZX<dap
dXXd<dat
ZgZX<dau
XfZZ<daug*
XfZZ<daughter
fcXW<day
VhXa<days
bcUd<dc
jVZY<de
gWZZ<dead*
gXZZ<deadline
VgZa<deal
ZbeW<deli*
VgZZ<delivery
ahWW<dem
ZhZW<den
XfZY<dent*
YfZY<dentist
WfZa<dep
TheW<depo*
TjaY<deposit
WeZa<desk
YfZY<dete*
YeZY<detergent
gWYa<di
eaZX<dia
ViYY<diap*
ViYY<diapers
eYaY<dich
YcXc<did
hXZX<diem
ceXX<dien
YfYZ<dies*
YgYZ<diesel
WfZZ<dieu
bcaY<dinh
YhXX<dinn*
YhYX<dinner
Xdaa<dinners
Weaa<dist*
Ycaa<distribution
Vgaa<divi*
Wfaa<dividend
Weaa<dividends
eVba<do
hYYX<doan
YgZX<doct*
YgZX<doctor
WhZY<dog
iZVY<doi
ddXX<don
XiZX<dona*
Xeaa<donated
VhYa<donation
fZXZ<done
dYeV<dong
ccYY<door
WgYa<door*
ibYS<dot
XeaZ<down
bbYZ<dres*
acYZ<dress
fWaa<dril*
eWaa<drill
bdYZ<drin*
adYZ<drinks
WceY<driv*
WfZa<drop*
Weaa<dropped
adYZ<drye*
adYZ<dryer
Xeaa<dt
ecXW<du
eUac<dua
hXZX<duc
gWZZ<due
VgaZ<dues
VgZa<dui
kWXX<dung
bZYc<duoc
YeaY<duoi
ccZX<duon*
dcZW<duong
eaZX<e
dcXX<each
XgYZ<earn*
ViYZ<earned
ZcZZ<eats
YdZa<ech
aZZd<edit*
bXZd<editor
XgZY<egg
VkYX<eggs
XeZa<elec
UjYZ<elec*
WgZa<electric
VhZZ<electricity
XeZa<elev*
XeZa<eleven
eYZZ<elix*
eYZZ<elixir
XbfX<em
cZZZ<engl*
SiWe<entr*
SiXe<entry
XeZa<enve*
Xdaa<envelope
dYaZ<euro
cWdZ<even*
caaZ<ever*
caZY<exam
ZcZZ<expe*
UiZZ<expense
WhYZ<extr*
VhYZ<extra
XeaZ<eyeb*
WfaZ<eyebrows
iWZY<f
YfZY<fair
Weaa<fami*
Weaa<family
gZXY<fb
ZhYW<feb
YiXW<fee
WfZa<feed
Vgaa<fees
WgZZ<felt
cdYY<ferr*
ccYY<ferry
ZcaZ<fill*
VZiX<film
WgZZ<filt*
VhaZ<filter
ZgYX<fina*
aeYX<finally
Xeaa<finance
UiZZ<fine
cdZW<fire*
daZY<firs*
daZY<first
Weaa<fish
afYX<fitt*
WfZZ<fitting
Xeaa<flak*
Xeaa<flakes
YfZY<flas*
hZYW<flat
XeZa<flatmate
YhXY<flig*
ViYZ<flight
adYY<flights
cdYY<flou*
beYX<flour
ViZX<flow*
ViZY<flowers
cbYZ<flye*
daYZ<flyers
WhYZ<foam
bfYX<food
daYZ<foot*
cbUd<for
acZa<form*
acYa<formula
UhaZ<foun*
Uhaa<found
fYaY<fpt
WgZZ<fri
gXYZ<frid*
fWaa<friday
eYZZ<fridge
WiYY<frie*
YeZa<friend
WfZZ<fries
oRbV<from
VjYY<frui*
WiYY<fruit
ZfYY<fuel
XfZa<full
Vfaa<fund
ddWY<g
dYWd<ga
fXaZ<gach
YfZZ<gai
YadZ<gall*
VhYa<game
ZfXY<game*
ZgXZ<games
WkXX<gao
caaZ<gap
ZaeX<gara*
ZaeX<garage
XeZa<gard*
ZhYX<gas
iVXa<gate
SlYZ<gave
Ycaa<gay
afWZ<gb
WgZY<gel
cZaZ<gen
kVXY<get
cdYX<ghe
WfZa<ghi
iXVa<gia
iXaW<giai
hVaY<giam
daaX<gian*
dbaX<giang
fYYZ<giao
ZfYY<giat
eaYY<giay
fXaZ<gien*
gWaZ<gieng
WfaZ<gift
WiYY<gig
iYXX<gio
Ycaa<gioi
fXaY<gion*
fXaY<giong
Xdaa<girl
Xada<girl*
XbdZ<girls
WZZg<giu
lUZW<gium
gVaZ<giuo*
gVaZ<giuong
ZeZY<give
Vfaa<give*
Weaa<given
ZgXX<glas*
XhYZ<glasses
WfaZ<glaz*
WhaX<glov*
WhaX<gloves
WiZX<glue
XgZY<go
iWXZ<goc
XeZa<gogg*
XfYa<goggles
gdWV<goi
dWeX<golf
cbaW<gom
ccXZ<gop
ceYW<got
XeZa<gown
VjZY<grab
dbYY<grad*
UcfZ<gran*
XeZa<grandma
Xeaa<grant
Weaa<grav*
Xeaa<grave
WhZY<grea*
XfZZ<grease
WiXZ<groc*
WiXZ<groceries
WgYa<groo*
ZgZX<grou*
Xada<gues*
Xada<guests
dcXY<gui
aeYY<guid*
bcYY<guide
bfYX<guit*
afYX<guitar
WgYa<gumt*
WgYa<gumtree
dbYY<gun
UhZa<gung
ZeZY<guy
XfYa<guys
ZjWW<gym
lYTY<h
ViXa<ha
dbZX<had
dcXX<hai
ZYfX<hair
VhYa<hair*
VhYa<haircut
aeYZ<half
XeZa<hall
Wfaa<hall*
acZZ<hamm*
acYZ<hammer
ddZV<han
WjXY<hand
aeXZ<hand*
aeaW<hang
beWa<hanh
lSZY<has
WiYY<hat
adaY<haul
fZYY<have
dXWd<hay
aeYY<he
TiWd<head*
WhZZ<headphones
WfZa<headshots
cbZY<heat*
baYb<hem
fYYY<hen
WcXf<heo
ZddV<her
hVYa<here
YhWZ<het
WjYX<hiem
daYZ<hieu
cbaX<high*
ViYa<him
fbXW<hinh
hVYa<hip
ZiYV<hire
bdYX<his
ccZY<hit
cdYX<hive
YbWf<ho
dXVe<hoa
ZeZY<hoan
YhZW<hoc
hXZX<hoi
YfZY<home
Xeaa<home*
Xdaa<homestay
bXgW<hone*
cXgV<honey
eZYZ<hong
cYeW<hop
YfZX<host*
bcaY<hostel
WfZZ<hosting
TgdY<hote*
TgdY<hotel
daXa<hour
ZaWf<hour*
ZaWf<hours
abWd<hous*
eZZY<house
XeZa<hpg
ddVZ<hrs
bcXa<hu
UhZa<hue
Wfaa<hui
acZZ<huon*
bcZZ<huong
ZfYY<hut
Ycaa<huu
WfZa<huy
adZX<huye*
bcZX<huyen
ccZX<huyn*
ccZX<huynh
adaX<ice
bbaY<iclo*
bbaY<icloud
lSYZ<im
gcXV<in
ebWa<inch
VgZa<inco*
VhZa<income
ZeZZ<ink
XfYZ<insp*
XgYZ<inspection
aeYY<inst*
bcYY<instalment
TjYa<insu*
UjYa<insurance
WiYY<inte*
UhZa<interest
ZgYY<internet
kUZX<invo*
kUZX<invoice
fXaY<ip
jUaW<ipho*
kUaX<iphone
cZaa<iron
nRbV<is
WfZZ<isa
aeXZ<it
ebYX<its
VjYY<jack*
VjYY<jacket
XfZZ<jar
aaWe<jars
YeYa<jean
daYZ<job
WgZZ<juic*
WgZZ<juice
aeYY<jump*
WgZZ<jumper
daZY<june
gbZU<k
UheW<kara*
VgdX<karaoke
XfaY<ke
XfZZ<keba*
XfZZ<kebab
WeYc<kem
dbZX<keo
WgXa<ket
ZdZZ<kett*
XfZZ<kettle
Xeaa<kevi*
Xeaa<kevin
ZdaZ<keyb*
ZdaZ<keyboard
WkWY<kg
XfYa<khac
ebYX<khac*
eaYX<khach
caYa<kham
fYZY<khau
hXYY<kho
ceYX<khoa
WhYY<khoa*
VhZZ<khoac
eZZY<khoan
WfZa<khoang
XgZY<khoi
Vfaa<khon*
Vfaa<khong
beZV<ki
ZdZZ<kid
abYb<kids
XgZY<kiem
YeYa<kieu
ZbdY<kim
fYZY<kinh
WhZY<kit
WfZa<kitc*
XfZa<kitchen
jYXX<km
Weaa<knoc*
Weaa<knocked
XfaY<komb*
XfaY<kombucha
YeaY<ktx
feWW<ky
bfWY<l
bdXZ<la
WdYd<labo*
Vfaa<lac
XfZa<lad
WZcd<lady
bfXX<lai
ddZV<lam
ZgXY<lamp
Xabc<lan
hSeX<land*
WceY<landed
lRYa<lands
deYV<lang
faYW<lanh
aeaW<lao
eZZZ<lapt*
eYZZ<laptop
WfZZ<lash*
XfZa<lashes
bZYc<last
eXdW<lat
Weaa<latt*
Weaa<latte
agZV<lau
XiYW<laun*
ccZX<laundromat
WjYX<laundry
YcVf<lay
cdXY<lb
XeZa<lbs
hZYW<le
ViZY<lead
lTYY<leav*
XfZY<leave
mRYZ<leaves
fXaY<led
UjZX<left
XfZZ<lemo*
mVVY<len
cYXe<leng*
Wfaa<leo
XcXf<less*
WdYd<lesson
aYZd<lessons
hWaW<leve*
iWaW<level
UiZZ<lice*
VgZZ<licence
bdXY<lich
XfZa<lidl
fXYa<lids
aeXZ<lien
bcYZ<lieu
cdYX<ligh*
WiYX<light
YdaZ<lightroom
lTXZ<like
WceY<lime*
WceY<limes
Xeaa<limi*
Xeaa<limit
XfYa<line
UgaZ<list
YhVZ<lit
VceZ<litr*
VbfZ<litres
ZgZW<litt*
YhZW<litter
faZW<live
adZY<live*
iZWW<lo
Xdaa<loa
ccYY<load
VdWf<loc
bcaY<lock*
bcaY<locker
UhZa<log
XaZe<logs
ceXY<loi
VgZa<lol
dfWW<lon
ZZgW<long
jYYV<lop
fZYY<lost
gZXY<lot
YfaY<lott*
Wfaa<lottery
ZfYX<lua
kVYY<luc
VgXc<lunc*
XhYY<lunch
WhXa<lung
XYae<luoi
cZWd<luon
XdYc<luon*
WdYc<luong
YfYa<luot
acZY<lut
ecWX<ly
eeXV<m
ceXY<ma
Vfaa<macb*
Vgaa<macbook
Vgaa<mach*
Vfaa<machine
VjYZ<made
VhZZ<maga*
VhZZ<magazine
cZZa<magn*
cUdc<mai
beYX<make*
ViZZ<makeup
ccXY<mam
XeZa<mama
ecWY<man
eaYY<mang
bdZX<marc*
bdaX<march
XfYZ<mari*
XfZZ<maria
abWd<mark*
YZYe<market
WgYa<marketplace
XfZZ<mass*
XfZZ<massage
beXX<mat
ccYY<matt*
ccYY<mattress
haXX<mau
ZYYe<may
XdZa<mbb
YebX<me
UjYY<meat
XhZX<medi*
ViZY<medicine
fYYZ<meet*
dbYY<meo
XfYZ<merc*
ceYW<met
WfZa<mete*
WfZa<meter
WceY<metr*
WeeW<mi
ZeYZ<mia
XeZZ<micr*
fXaZ<mien
WbeZ<mien*
XaeZ<mieng
ebZW<mile*
cbZY<miles
fYaX<milestone
YeWc<milk
XeYb<milk*
YfYa<minc*
YeYa<mince
bcXZ<mine
gXYa<minh
hVZY<minu*
hVZY<minus
cZaZ<miss*
Xdaa<missus
bdWa<ml
YgXZ<mm
XgYZ<mo
caaY<moc
gdVW<moi
XfaY<mom
XhXZ<mon
gVaZ<mond*
gVaZ<monday
VgXc<mone*
UhXc<money
ZfZX<mong
XfYa<moni*
XfYa<monitor
ZeZZ<mons*
cdXY<mont*
ccYY<month
WfYa<months
XfaY<morn*
XfaY<morning
Vfaa<mort*
Wfaa<mortgage
WcgW<mot
dZaZ<moto*
cZaZ<motor
Weaa<move*
XhYY<movi*
WhZY<movie
XdXc<mowe*
aeZY<mower
dWYd<mua
bdZX<muc
YdZa<muff*
YeZa<muffin
faXY<mui
VhZa<mum
lVZV<mung
daXa<muoi
RiYc<muon
YeZY<muon*
YfZY<muong
WhZZ<muse*
WhZY<museum
deYV<my
XfZZ<myse*
XfZZ<myself
ecZV<n
ViYZ<na
XeaZ<nach*
XeaZ<nachos
WgZZ<nail*
WgZY<nails
iZVY<nam
YeaY<nan
hXYZ<nang
Xeaa<nanh
acaY<nap
WhZZ<napp*
WgZZ<nappies
faYX<nay
lRaY<need
XhZX<need*
YgZY<needed
WgaZ<needles
faaW<neig*
Xeaa<neighbour
fYaX<neighbours
gWaY<nem
VgZa<nen
XgZZ<net
Weaa<netf*
Xeaa<netflix
faYY<new
beXZ<ng
gZZW<ngan
dYaa<ngan*
dYaa<ngang
kYVX<ngay
cbXZ<nghe
eZaY<nghe*
daaX<ngheo
fdWV<nghi
dcZX<nghi*
ZdZZ<nghiep
aeYY<ngo
ebXY<ngoa*
ddXY<ngoai
adXa<ngot
iWZX<ngu
eZaX<ngua
XYcc<nguo*
WZdc<nguoi
ZfXY<nguy*
afXY<nguyen
ZcXc<nha
hWZY<nhac
YYZe<nham
bdXY<nhan
caZa<nhan*
ebZW<nhap
beaV<nhat
dXWe<nhau
eYaX<nhay
WfZZ<nhi
eZYZ<nhie*
ZcaZ<nhiet
fWaZ<nhieu
eaaX<nho
XgZY<nhot
faYX<nhua
XeZa<nhuo*
XdZa<nhuom
faXZ<ni
Xdaa<niec*
Xdaa<niece
UfeX<nigh*
ViYZ<night
Vbea<nights
iZWX<no
bdZY<noi
WgYa<non
kTYZ<nong
ZfYY<nood*
YfYY<noodles
ZfYZ<nop
gYXZ<not
UhZZ<note
ccYY<now
WaZf<nu
VhYa<nua
oQZY<numb*
oQYY<number
ahYW<nuoc
dcYX<nuon*
dcYX<nuong
acaZ<nurs*
acaZ<nursery
dZZZ<nuts
YaWf<o
UhaZ<oc
lVUa<of
VjYZ<off
iUYa<offe*
gWYa<offering
UgXd<offi*
UfYd<office
agXY<oil
fZYY<old
fZaX<om
jSUe<on
afXZ<one
WgYa<ones
eeWX<ong
bdXZ<onio*
bdYZ<onions
VgXc<onli*
VgXc<online
iYWY<only
VgZZ<op
iWYY<orde*
gXYZ<order
WdfW<ot
gYYZ<othe*
gYYY<other
fYZX<our
ZcWd<out
jWYX<over
WdYd<over*
XcYe<overtime
fZYY<p
VjXa<pack
bdXZ<pack*
Weaa<package
YfYa<packs
WhZZ<pads
lQZZ<page
TiZa<paid
ZhXX<pain*
YgYX<paint
fZZX<painting
WecY<pair*
WdcY<pairs
acYZ<pan
daaX<pana*
daaY<panadol
ViYa<pane*
WgZa<panel
afXX<pape*
ceXX<paper
Xdaa<para*
Xdaa<paracetamol
XeZa<parc*
ZeZZ<park
YiXX<park*
YiXX<parking
YgYY<part
WhYZ<part*
XfYa<parts
VkWY<pass
VddZ<pass*
hVZZ<past
ZcaZ<past*
WYag<pate
WfZa<patr*
Ycaa<patreon
gaXY<pay
VfZa<payc*
VgZa<paycheck
VhZa<payi*
VhZa<paying
ZgYX<paym*
YgYX<payment
WfZa<payo*
WfZa<payout
eUXf<pays
WfYa<pcs
caZZ<pell*
caaZ<pellets
WfZa<pens
Xeaa<pens*
Xeaa<pension
VeWf<peop*
VfWf<people
WfZa<perm*
WfZa<permit
bcYZ<pers*
bdXZ<petr*
WhYZ<petrol
fXYZ<ph
bdZX<pha
XgZY<pham
adYZ<phan
ZeZY<phao
bbaY<phar*
bbaY<pharmacy
XgaY<phat
cdWY<phe
gZYY<phi
XfaY<phie*
Vfaa<phieu
afWZ<phim
ZgYX<pho
eZcV<phon*
YgYY<phone
fXdV<phong
afZW<phot*
bbaX<photo
VhZY<photos
bdZX<phu
bdXY<phuc
aeYY<phuo*
ZfYY<phuong
WgYa<phut
aeZY<pick*
XfaY<picks
WeZa<pie
XgYZ<piec*
YeYZ<piece
WgZa<pier*
afXX<pill*
aeYY<pillows
ZgZW<pin
XfZa<pint
XfYa<pint*
XfYa<pints
cdXY<pitc*
cdXY<pitch
VjXZ<pizz*
VjYZ<pizza
XeYa<pizzas
XgYZ<pk
Xeaa<plac*
Weaa<place
UhWd<plan*
XgYY<plants
ZfYX<plas*
WgaY<plasters
eWeW<plat*
VgZZ<plate
iVaY<platform
YbeX<play
fXaZ<plot
bbaY<plug*
caaY<plugs
XeZa<plum*
WfZa<plumber
XkYV<plus
YfZZ<pole
WhYY<poli*
XgYY<polish
ZdZZ<pood*
ZeZY<poodle
XfZa<popc*
WfZa<popcorn
faWY<port
Uccc<port*
XfZZ<post
YcXd<post*
daaY<postage
WfaY<pot
caaY<pota*
eYaY<potatoes
adYZ<powd*
acYZ<powder
XeZa<powe*
XeZa<power
XdZa<prem*
YdZa<premium
ZcdW<pres*
Waea<prescription
XgZZ<present
hWYZ<pressure
WeZa<pret
fZYY<pric*
eaYY<price
ZgYX<prin*
bcaX<printing
Weaa<priy*
Weaa<priya
WgYa<priz*
WgYa<prize
gYXY<pro
adZY<prot*
jVaV<ps
WZZg<pub
gYZX<pump
XhYY<put
kWZV<q
gbWY<qua
fcXW<quan
fZZX<quan*
fZZX<quang
Vfaa<quar*
Weaa<quarterly
ZfYY<quat
YeZZ<quay
eaXZ<que
aXeZ<quoc
Ydaa<quol*
Ycaa<quolo
iTaa<quot*
jTZa<quoted
gaaT<quy
XfXa<quye*
XfXa<quyen
dfXV<r
ceYX<ra
WbfY<rac
aeZY<rach
WfZa<radi*
WfZa<radio
afZW<raff*
ZgZW<raffle
cbZZ<ram
aeZY<rame*
adZY<ramen
iVYZ<ran
UkYY<rang
VdeY<rate
UjYZ<rau
XfaY<ray
gWaY<read
XeZa<reba*
XeZa<rebate
YgYZ<rece*
SjaZ<received
XgYZ<recert
Weaa<reci*
Weaa<recieved
VgZa<reco*
Vgaa<record
XfaY<redb*
XfaY<redbull
WfZa<refr*
Wfaa<refresher
YfZY<refu*
ZdZZ<refund
TiaZ<refunded
VgZa<regi*
VhZa<registration
acaY<rego
WfZZ<remo*
ccYZ<rene*
dbYY<renewal
RkXb<rent
aeZX<rent*
bdYY<rental
XhYY<repa*
VhYZ<repair
XfZZ<repairs
VgaZ<reso*
WfaZ<resoled
VhZZ<rest*
Weaa<restock
XiYX<retu*
YhYX<returned
hVaX<revi*
hXZY<ri
XfaZ<ribb*
XfaZ<ribbon
YhXY<rice
XgYa<ride*
caZa<rien*
caZa<rieng
UcZf<rieu
dZZY<robu*
dYaa<robux
dbYY<roi
XgYZ<roll
UkZX<roll*
WhZY<rollers
WgZY<rolls
YeaY<rom
fWaZ<rong
lVXX<room
VgZZ<rope
XgYY<roun*
XgYY<round
gWZZ<rout*
gWZZ<route
Weaa<roya*
Xdaa<royalties
XfZY<rubb*
ebYY<rug
UjXa<run
bbaY<rung
ZeYZ<ruoi
Xeaa<ruou
gZYX<s
gYYZ<sac
cdXY<sach
SkZY<sala*
Xdaa<salad
Ycaa<salaries
SkZY<salary
jWZX<sale
YfZX<sale*
YfZY<sales
Xdaa<sall*
Xdaa<sallary
Xdaa<salo*
Vgaa<salr*
Vgaa<salry
XfaY<salt
dZZZ<sam
fcYV<san
ZfXY<sand*
WhYZ<sandwich
XfZa<sandwiches
WgVc<sang
YfXa<sanh
ZfXY<sao
XfWd<sat
VgZa<satu*
WgZa<saturday
ddWY<sau
WgZZ<sauc*
WgaZ<sauce
XaeZ<saus*
beYX<save*
bbZY<saved
Vgaa<savi*
Ugaa<savings
daZY<say
kTYZ<says
WcdZ<scar*
XeZa<sche*
Xdaa<scheme
Ucbd<scho*
Weaa<scholarship
Vacd<school
XZeZ<scoo*
YZeZ<scooter
VhZY<scra*
ecXW<scre*
gWaY<screen
XfZZ<screenwash
Weaa<seas*
fZYY<seat
XfZZ<seat*
cbYZ<seco*
eYaZ<second
XfaY<seed*
acZZ<send
QlZZ<sent
Weaa<sep
adYZ<serv*
ccYZ<service
ccYY<sess*
eZaX<session
aaeX<set
XeZa<shak*
XeZa<shake
ZfZX<sham*
ZfZX<shampoo
VedZ<shar*
VjYY<share
afYX<shee*
bcaY<sheets
WgZZ<shif*
XfZZ<shift
beZW<ship
ZfYY<shir*
bcZY<shirt
WgZZ<shirts
UkZY<shoe*
UkZY<shoes
YeaY<shoo*
YeZZ<shoot
aeYY<shop
dbYY<shop*
eZaX<shopee
TjZZ<show
XgZZ<side
XeZa<sign*
ZeZY<sili*
aeZW<sim
gUaZ<sinc*
gVaZ<since
ceXX<sinh
XfYa<sip
dZaZ<sis
Weaa<sist*
Weaa<sister
gXYZ<site
YeaZ<sitt*
YeaY<sitter
qSYU<size
WgYZ<skat*
afZX<slee*
ZeZX<sleeves
hWZY<slep*
gXaX<slept
hWZZ<smok*
gVZZ<smoking
bdYY<snac*
VhZZ<snacks
iYUa<so
VjYY<soap
VjYY<sock*
VjYY<socks
WfZZ<sofa
XeZa<soft*
WZec<sold
caaY<som
bdZX<son
gYXZ<sot
XiYX<spen*
WiYX<spent
hVZZ<spf
fYYZ<spli*
fYYZ<split
ViZY<spon*
VhZY<sponges
WfZa<spot*
WgZa<spotify
bbYa<squa*
gXZY<st
fZZX<stag*
fZZX<stage
XfZY<stal*
XfZZ<stall
agXY<stam*
afXY<stamps
gXaX<star*
gVaZ<starts
daYZ<stat*
dZZa<station
YhYX<stic*
WgaY<stickers
fXYZ<stil*
gXYZ<still
ZcaZ<stin*
YdaZ<sting
Weaa<stip*
Weaa<stipend
gXaX<stor*
gXaX<story
VjXZ<stra*
acaY<stre*
caaY<stream
XiXY<stri*
WhZZ<strings
dYZa<strips
dXcX<stud*
fYZY<studio
WfZa<stuf*
WfZa<stuff
gYZW<su
YfWc<sua
bdXZ<suat
VgZa<sub
UhdX<subs
Vfaa<subs*
Wfaa<subscription
aeXa<suga*
ZdZZ<sugar
XfXb<sugars
Xeaa<suit
WhZY<suns*
WhZY<sunscreen
ZcaZ<suoi
adYa<suon
acYa<suon*
acYa<suong
bdYZ<supe*
VjYY<supp*
WiZY<supplies
XeZa<support
WjYY<surv*
VhZY<sush*
WgZY<sushi
ZdaZ<sv
XeZa<swee*
VhYZ<swim*
WhYZ<swimming
XdZa<syru*
XdZa<syrup
hcYT<t
bcZX<ta
dbYY<tabl*
cbYY<table
XfZZ<tac
aeZX<tai
fWaZ<take
ceYW<take*
ViZZ<takeaway
iXZW<takes
WgYZ<taki*
XgYZ<takings
faWZ<tam
hXXZ<tan
jWcS<tang
caZZ<tao
dcZW<tap
ViZY<tape
VhYa<tat
VkYX<tau
YgZX<tax
Xdaa<taxe*
Xdaa<taxes
UkYY<taxi
WiYY<tay
afXY<te
TkYZ<tea
YdaZ<teac*
ZdaZ<teaching
ZhXX<team
eYYa<ten
Xdaa<tena*
Xdaa<tenant
cZaZ<tent
cZaa<teo
Xdaa<tesc*
Xdaa<tesco
WiYY<test
bfXW<tet
ZeaY<text*
acaY<textbook
eaYY<th
XgZY<thai
daYZ<than
gbXW<than*
gbXW<thang
fXaY<that*
fXaX<thats
iVXa<thau
hXZX<thay
gXZY<the
VgWc<them
aiWW<then
VgZa<theo
TjXc<ther*
XeZa<therapy
WhZY<there
YhYX<thi
bcWc<thie*
YhYX<thien
gaXW<thieu
fXaZ<thim
cbYZ<thin*
ViYZ<thing
ViYZ<thit
ecXW<tho
dbYZ<thoa*
dbYZ<thoai
mQZZ<thoi
XeZa<thom
ZfYY<thre*
Weaa<thru
fZbV<thu
eaYY<thua
bbZY<thua*
bbZY<thuat
dYfU<thue
gZXY<thun*
gZXY<thung
eYZZ<thuoc
UiZZ<thuong
eXaa<thur*
fWaa<thursday
XgaY<thuy
Tead<tick*
UlXY<ticket
Waae<tickets
fXaY<tiem
adZY<tien
ZgWZ<tien*
ZgWZ<tieng
ZfXZ<tieu
ZeaW<tigh*
aeaX<tights
ccYY<tikt*
bcYY<tiktok
iWYY<til
daZY<till
cWYe<time
Xdaa<tin
jWYX<tinh
TlZX<tip
WiZY<tipp*
WhZY<tipped
TlYY<tips
YeZa<tire
Xdaa<tith*
Xdaa<tithe
cYaZ<tncn
kaUW<to
hZXX<toan
WgZZ<toas*
WceY<toc
VdgW<toda*
WcgW<today
ZbWd<toi
VbZf<toll
WdcZ<toll*
WddZ<tolls
ceYW<tom
ccZX<toma*
UiZa<ton
bdWa<tong
WiYZ<toni*
WgZa<tonight
Ueca<took
XgZY<tool*
XfZY<tools
Vgaa<toot*
ddYX<top
bcZY<tort*
bcZY<tortillas
VhYa<tota*
WhYa<total
ZZYe<tour
afXZ<towe*
bdXZ<towels
UjYZ<toys
fXaX<tr
UkYZ<tra
aYXf<trai
WhZY<trai*
WgZY<train
faaW<tram
baYa<tran
YeXb<tran*
bgYV<trang
YeYa<tranh
dXaZ<transfer
TiZZ<transferred
YZZe<translation
bdYY<tray
Vfaa<trc
fbZV<tre
XeaZ<trea*
dZaY<tri
caaX<tric*
caaX<trich
jXaT<trie*
jXaT<trieu
XeZa<trin*
XeZa<trinh
eYZZ<trip
afZW<tro
lRZZ<troi
XfYa<tron
iVZY<tron*
jVZY<trong
WhYa<trou*
WhYa<trousers
dXWd<tru
YiYW<trua
adYZ<truc*
adYZ<truck
fbWZ<trun*
ebWY<trung
beWZ<truo*
bdWZ<truoc
Vfaa<truong
kWVZ<tu
hbVX<tuan
aeYY<tube
Weaa<tuc
lRYZ<tues
eYaZ<tues*
jXWZ<tui
dbYY<tuoi
eZZY<tuon*
eaZY<tuong
oPZY<turn*
oPZY<turned
Xeaa<tuto*
cbXa<tuyp
YgYZ<tv
ZfZX<twin*
bcZY<twins
WfZa<two
cZZa<tyre
WhZZ<tyre*
WhYZ<tyres
iWZX<u
WgZZ<uber
bdZW<ui
WgZZ<umbr*
XgYZ<umbrella
Xeaa<uncl*
Xeaa<uncle
hVZZ<unde*
hVZZ<under
ZfZX<ung
cZaZ<unif*
dYaZ<uniform
hZYW<unit
gXaX<uon
daYZ<uong
ebXX<up
WfZa<upgr*
YdZa<upst*
YdZa<upstairs
TlWa<us
YeZZ<used
Xdaa<usua*
Xdaa<usual
caZZ<v
YeVc<va
VWef<vai
gaZV<van
ecXX<vang
beXY<vat
WgYZ<vay
caYa<vbuc*
daYZ<vbucks
ccXZ<ve
WiYY<vege*
WjYX<vegetables
caaY<venu*
dZaY<venue
WiYY<vet
hXXZ<vi
Weaa<vica*
ZZZd<viec
gcWW<vien
XfXa<vien*
fYXa<viet
Wfaa<viet*
Weaa<viettel
Ycaa<visa
VhZZ<visi*
ccYY<vit
UiYZ<vita*
VhYa<vitamin
WgZZ<vitamins
Weaa<vk
gXZY<vn
eXaZ<vnm
XiYW<vo
hbXV<voi
XfYa<von
fZZY<vong
cZaZ<vot
UfXe<vu
ZcaZ<vuon
XeaZ<vy
gaXX<w
YeaY<wage
UhZa<wage*
VgZa<wages
bcYZ<wais*
eZaX<wait*
hUZZ<waited
YYcd<walk*
dVZd<walked
WdeY<walker
WcZd<walking
Xeaa<wall*
XeZa<wallet
jVYZ<want
hXYX<want*
adZY<wanted
kUYY<wants
cgWX<was
UlYX<wash
WbYf<wash*
VbYf<washed
VhZZ<watc*
VhZZ<watch
ceXX<wate*
cdXX<water
afZX<wax
caZZ<wedd*
XedW<week
VhYa<week*
Vfaa<weekend
XfYa<weeks
hUaZ<weig*
gWaZ<weighs
XeZa<well*
XfZa<wellies
eaXY<were
WgZZ<west*
gYXZ<what*
gWZZ<whats
acZa<whee*
bbYa<wheels
ccaW<whey
XiYX<whis*
Wfaa<wife
WeXd<wifi
ZfXa<win
UmXX<wine
ZfZX<wipe*
ZeaX<wipes
acZZ<wire
deYV<with
Weaa<with*
caZY<wk
XfYa<wks
ddWY<won
XhZX<wool
WgZZ<work
beZX<work*
WfZa<worm*
cFjk<x
XfZZ<xa
VhYZ<xach
faZV<xam
ceXY<xang
eYaY<xanh
ZecV<xe
XeZa<xeo
ZcaZ<xep
XdYc<xi
XeZa<xich
VgZa<xin
YeZa<xl
WgZa<xoay
agXX<xoi
adZY<xom
fcZT<xong
fYaX<xop
hVaY<xuon*
hVaY<xuong
dZaY<xuye*
dZaY<xuyen
Weaa<y
ZeaX<year
cdXX<yen
eZZX<yeu
YjYV<yoga
Wfaa<zorb*
Weaa<zorblax
ZeYZ> ! !
UnXX> # #
eXaZ> # ,
eXaZ> # -
ieWS> # .
XgYZ> # and
fXaY> # aud
cZaZ> # ban
dbYY> # cai
gXZZ> # cay
cZaY> # d
dYaZ> # dong
fXaZ> # gb
fXaY> # h
hYZW> # k
faXY> # kg
mSXZ> # ly
cZaZ> # n
hWZY> # ngan
hWaX> # nghin
VkWZ> # nguoi
gXXa> # thang
lTXZ> # to
lTZW> # tr
hXaW> # trieu
eYaY> # tuoi
gWZY> # x
iXXY> $ #
lTaW> % #
gWaY> % ,
kVXY> % .
gXZY> % =
hTaa> % battery
iUaY> % con
gWaY> % duoc
gWaY> % la
eYaY> % of
gXXZ> % off
jSZZ> % pin
ZfYY> ( #
VgaZ> ( goc
XeaZ> ( was
WgaY> ( were
ebWY> ) .
XjXX> + #
XfYZ> + a
Xeaa> + an
acaZ> + dien
ZaeY> , #
fYaX> , $
UlYX> , a
TkYZ> , an
ViZZ> , and
WgYa> , ao
bbYa> , ba
Ydaa> , baby
TiZa> , ban
TkZY> , banh
PnZZ> , bao
VgZZ> , bia
Weaa> , bong
VhYa> , bot
XeZa> , bread
gWYa> , bring
XfZa> , bus
TjYa> , ca
VhZY> , cat
VhaY> , cf
WhXa> , chan
XfaZ> , cheese
cbZY> , chi
gXXa> , co
XeaZ> , coffee
VhYa> , com
UdeZ> , con
VhYa> , cong
VgZa> , dau
WfZa> , di
SjZa> , dien
YdZa> , dinner
VhZZ> , do
fWYa> , dong
XeZa> , drinks
bcZZ> , forty
WgYa> , gas
VfZa> , giay
WgYa> , goi
ThaZ> , gui
YZZf> , half
WfZa> , hanh
VhYa> , he
Wfaa> , his
adYZ> , hoa
XeZa> , hoi
caZZ> , i
WfZa> , internet
acZa> , it
XeZa> , kem
VgZa> , keo
YgYY> , khach
UiZZ> , kham
WgZZ> , khoa
UhZa> , lau
VgZa> , me
XeZa> , medicine
faXX> , moi
VhZZ> , mu
Vgaa> , mua
VfZa> , my
caZZ> , new
XfYa> , no
WfZa> , noi
TlWa> , nuoc
Vgaa> , ong
UhZZ> , paid
XeaZ> , paint
XfZZ> , petrol
gWZa> , phan
VhaY> , phi
XfYa> , pho
Vfaa> , phu
UjZZ> , quan
WfZa> , quy
UkYZ> , rau
WgZZ> , sach
ZfYY> , she
XfZa> , ship
VgZa> , sieu
XeZa> , soap
UjYa> , sua
dZYa> , t
XfZZ> , takeaway
VhYa> , tap
VgZa> , taxi
XfZZ> , tea
WgYa> , thang
WeZa> , thay
ZhYX> , the
VjYY> , then
aZdY> , they
VgZa> , thit
XfZZ> , thuc
VgZZ> , thue
VgZa> , thuoc
TjZZ> , thuong
UhZa> , tien
WhZY> , tips
iUYa> , tong
XeZa> , toys
TkXa> , tra
ZdaZ> , trai
VgZa> , trung
TiZa> , truoc
VgZZ> , tui
XhYY> , two
XfXa> , used
YdaZ> , va
VfZa> , vang
TjYa> , ve
caZZ> , vo
WiYZ> , was
bcYY> , water
YdZa> , wine
WfZa> , xang
WgZZ> , xoi
fYaX> , £
fYaX> - #
eaYY> . #
ZcaZ> . .
WfZa> . a
VgZa> . i
daYa> . im
Xeaa> . the
XfYa> / an
UXja> / buoi
hVYa> / h
aYdZ> / kg
eTfZ> / ky
jUYa> / ly
eYYa> / mo
ViXa> / nam
dUgX> / ngay
aVhY> / nguoi
Rgda> / thang
kVZV> : #
mZUV> = #
eUXf> a #
WddX> a bag
XeZa> a burger
XhZY> a charger
WiYY> a concert
WgZZ> a course
WWhb> a day
XfYZ> a donation
hVZa> a gallon
VXjZ> a head
XgaY> a hotel
XeZa> a lamp
fcWX> a month
XfYa> a movie
WfZa> a museum
XgYa> a new
cSiX> a night
WiZY> a pizza
XfYZ> a sandwich
hZXY> a week
gXaY> adults #
XeZa> after fees
Weaa> after tax
dYZZ> again .
adYZ> all in
WgZZ> also a
UjXa> altogether .
gXaX> am #
hXZX> am ,
jWYX> am .
hTdY> an hour
ViYZ> an sang
WfZa> an tet
VgZa> an toi
WhZZ> an trua
XgYZ> an umbrella
adZY> an vat
WhYa> an voi
biVW> and #
WlYW> and a
XeZZ> and an
XeZZ> and books
XfaZ> and childcare
XeZa> and games
Vgaa> and gave
hXXZ> and i
Wfaa> and it
ViYZ> and my
YeZY> and noodles
WfZa> and one
YeZZ> and socks
WfaZ> and sushi
VkYX> and the
bcZZ> and then
eUYe> and they
bWZe> ao ,
VWfe> apiece .
TUbm> at #
deYW> at the
iUaY> b #
XgaX> ba #
Weaa> back ,
ViYZ> back .
TiZa> back for
YdaZ> back from
Vfaa> back on
cbZY> bag #
mUZV> bags #
aVea> bags of
gXaW> bai #
YXYh> balls at
jVaW> ban #
ccaW> bananas #
SmXZ> bang .
fXaZ> banh #
VgZa> banh mi
nTbU> bao #
ZeaY> bao hiem
iWaV> bat #
iYaU> bat bun
XfZa> batteries #
kUbV> be #
VbXg> beer #
caaY> beers #
gXaX> beers for
VhaY> bi da
acZZ> bia #
iWaW> bich #
gWaY> binh #
mSaV> bo #
hYaV> bo ao
Weaa> bob .
VhZa> boi #
fYaY> bong #
WgZZ> bong den
ViZY> bonus #
hWaX> books #
Ugaa> bot giat
eYaX> bottles of
adZY> bowl #
faYW> boxes #
WXga> boxes at
WgaZ> bread #
VhZZ> breakfast #
XfZZ> brushes #
gXaW> bua #
fWaZ> bugs .
pUaR> buoi #
ZXae> buoi ,
aXZe> buoi .
hXXZ> bus #
hUaZ> but didnt
XeZa> butter #
hWYZ> by #
bcYZ> by the
cdZV> ca #
VhYa> ca chua
VgZa> ca phe
WjWZ> cab #
Xdaa> cafe .
qQaU> cai #
bVZf> cai ,
XXZh> cai .
cWZd> cai ao
hYaV> cai but
iWaW> cai cho
adaX> cai dam
YWZh> cai x
WfaZ> cake #
Xeaa> came back
Sjaa> came in
ddaV> can #
fYaW> can cam
WhZY> candles #
cZaZ> cao #
ZdZZ> cap #
WhZY> car wash
XgZZ> card #
WgZY> carrots #
VhYZ> cash .
WfYa> cash in
WhZX> cat food
jTaZ> cats .
mTaV> cay #
eYYa> cay .
iTZZ> cay so
gZZW> chai #
cdaV> chai nuoc
Ydaa> chan #
VgYa> chan .
iVbW> chi #
Vgaa> chi tieu
kWbU> chi vang
gXaX> chia #
gXaY> chiec #
fXaY> chieu #
eYZZ> chieu nay
ebZW> cho #
WfaZ> cho an
VhZa> cho ba
hVaY> cho be
XeZa> cho bim
dbYY> cho ca
bcZY> cho co
bcaX> cho con
Xeaa> cho dau
Wfaa> cho giay
Xdaa> cho grab
WfYa> cho hoc
Ycaa> cho karaoke
Ycaa> cho khoa
Ycaa> cho lau
UiYa> cho minh
Vfaa> cho ong
WfZa> cho sach
Ycaa> cho sua
Xeaa> cho thuoc
dYaZ> cho tien
Xeaa> cho trai
acaZ> cho ve
WgYa> chu nhat
gWaY> chuyen #
abaY> chuyen khoan
XfYZ> cinema tickets
iVZY> cm #
acaY> co #
hWaX> coc #
gXaW> coc che
ZdZZ> coffee #
gVaa> coffee .
jVaV> coffees #
WfYa> com tam
lUaV> con #
gWaY> con /
fYaW> con ga
fYaW> con heo
kTZY> con meo
dbaW> cong #
ZZad> cong x
gWZZ> ct #
iVaX> cu #
hYaV> cu hanh
Xdaa> cua co
Ycaa> cua vo
hWaX> cuoc #
iWaW> cuon #
hVaY> d #
dYaZ> da ve
aiVX> dai te
XfaY> dau #
VgaZ> dau goi
adaX> day #
fYZY> day .
Xeaa> daylight robbery
kVaV> days #
dXYc> days ,
aSdg> days .
nUaT> days ago
UXef> days at
hUaZ> days until
iWYX> dc #
VgZa> de mua
eXaZ> degrees .
hUaZ> degrees and
eWaa> degrees in
fWaZ> degrees outside
mUaT> dem #
WgXa> deposit .
XeZa> deposit for
ZgWZ> di #
UjYZ> di cho
Xeaa> di choi
eYaY> di da
gWaY> di kham
dYaZ> di xe
lTZY> diem toan
ZcaZ> dien #
eZZY> dinner #
gWYZ> divided by
gYXY> do #
afYX> do .
UiZZ> do choi
jSaZ> do luon
Vfaa> do xang
YgYY> dog food
ccaW> doi #
gXaW> doi tat
iVaW> don #
fYaX> done ,
gWaX> dong #
dZYZ> dong hoc
daaX> dong tien
VhZa> down for
WfaY> down from
aZeX> dozen eggs
ZiaT> dua #
dVZd> dua .
YdaY> dua minh
XXag> dua moi
UiZZ> dua to
kUaW> duoc #
ZZiU> each ,
SSoc> each .
ZXiW> each for
iXXX> each way
gZXY> eggs #
fXaX> eggs ,
hUaZ> eggs for
iTaZ> emails to
bcZY> entry #
Vgaa> etsy .
WhYZ> even .
Xeaa> every month
Xeaa> expense .
ViZY> extra .
iTZZ> f #
kUXZ> feb #
eWaa> fever .
eYaY> fifty five
iWYY> film #
XfYa> fitted .
XfZa> fitting #
kdUT> for #
cfYW> for a
XeZa> for an
XeaZ> for baby
WfZZ> for batteries
XfZZ> for beer
Xeaa> for books
XgXa> for both
XfZa> for bread
Xeaa> for breakfast
WgaZ> for cake
Ydaa> for candles
Xeaa> for car
Weaa> for cat
YdZa> for cheese
XfaZ> for childcare
Xeaa> for chocolate
Ycaa> for christmas
WgaZ> for cigarettes
VgZa> for cinema
XeZa> for clothes
Weaa> for coffee
Weaa> for curtains
Xeaa> for delivering
Xeaa> for detergent
Xdaa> for diapers
XeZa> for dinner
Vgaa> for dog
Xeaa> for drinks
WfaZ> for electricity
caZZ> for food
Xdaa> for fruit
WgZa> for games
VgZa> for gas
Ydaa> for glasses
VgZa> for groceries
Ydaa> for headphones
Weaa> for helping
VhZY> for her
adYZ> for his
Weaa> for ice
VgaZ> for insurance
WfZa> for it
Weaa> for laundry
WfZa> for makeup
WdXd> for me
Vfaa> for meat
Xeaa> for medicine
XeZa> for milk
SkZZ> for my
XeaZ> for noodles
Vgaa> for october
Xdaa> for paint
Xeaa> for parking
WfZa> for petrol
Weaa> for rent
Wfaa> for repairs
VgYa> for rice
Xeaa> for school
Xeaa> for shampoo
WhYZ> for shoes
XfZZ> for snacks
UgaZ> for soap
Weaa> for socks
XeaZ> for stamps
WfZa> for swimming
VhZZ> for takeaway
Xeaa> for teaching
aebV> for the
caZZ> for this
XfZa> for toilet
Xeaa> for tools
XeZa> for toys
YgYY> for two
Wfaa> for vegetables
Xeaa> for vitamins
Vgaa> for water
WgZZ> for wine
Ycaa> for work
Weaa> for yoga
fYYZ> from #
UiZY> from a
XgYZ> from anna
Weaa> from babysitting
Xeaa> from delivering
Wfaa> from dog
Weaa> from freelance
XgZZ> from grandma
WgaY> from kevin
fXZZ> from last
XfYa> from linh
XfYa> from maria
TiaZ> from me
WgZZ> from mom
UhZa> from mum
SnYX> from my
WgYa> from priya
WiZY> from sam
Uhaa> from selling
Uhaa> from side
Wfaa> from teaching
ZfYY> from the
Weaa> from them
XgZZ> from tom
Weaa> from tutoring
WfaZ> from work
XfZZ> fuel #
XeaZ> fuel .
kTZY> g #
dYaZ> gac cho
eYaY> game #
bdZX> games #
WhYa> gao #
VhZY> gas #
YdZa> gas .
bcZY> gave me
ebZW> gb #
kUZX> gia #
mPZZ> giam con
RlaY> giam tu
VgaY> giay #
XdZa> giay .
WfZa> giay ve
gXaY> gio #
kSZZ> gio .
jSZZ> gio da
iUZY> gio sang
eZaX> glasses #
XgYY> gloves #
hYaV> goi #
VhZZ> goi dau
gXaW> goi mi
gVZa> goi ve
UiZZ> gone .
eXaY> gop #
fZYZ> got #
eYaY> gui lai
VhYZ> gui xe
nTZV> h #
nSWZ> h .
hVaY> h chieu
dYaY> h duoc
mRaX> h sang
gWZZ> h toi
WjXY> hai nguoi
hXaW> hai tram
eYaZ> hai trieu
jTZZ> hang thang
iUaZ> has been
daZY> hay #
XfZa> headphones #
nSZW> het #
WgZa> hic .
fXaZ> hip #
adZY> hoa #
UhaZ> hoc phi
WgYZ> hom kia
bcZZ> hom nay
WgXa> hom qua
Wfaa> home to
fTac> hop #
jWaU> hop sua
gXaX> hour #
cXgV> hours #
lYZS> hours ,
jWaW> hours .
ZYYf> hours at
hVaY> hours of
mUaU> hrs #
iYaU> hrs ,
bXYd> hrs .
WYah> hrs at
iWaV> hu #
fXYa> huhu .
UhaZ> i lent
TiZa> i owed
WgZZ> i paid
XeaZ> ice cream
bdZX> ice creams
fXZZ> if i
ebYX> in #
UiYa> in .
abYa> in a
Weaa> in coins
WfYa> in hand
acZZ> in it
Vfaa> in lottery
TjZZ> in my
WfYa> in quarters
bcUc> in the
UjZY> in tips
XgYZ> in total
iVaX> inch #
Vfaa> income from
WhaY> instead of
Xdaa> interest .
VgZZ> internet #
UhaZ> into my
VhZZ> into the
Weaa> invoice paid
gVaa> is boring
iTaZ> is late
iTaZ> is on
cdZW> jars #
ZXiW> jars at
gXaX> k run
gYaX> k tv
Weaa> karaoke .
XfaY> kem #
pQZW> kg #
ZYgY> kg ,
hXYY> kg .
jWaU> kg gao
eWaa> kg roi
aYYf> kg x
gWaY> khach #
hWbX> khach ,
ZfXa> khach lay
XeZa> kham rang
iVaX> khoi #
ViYY> khoi thoi
fYYZ> khu hoi
jUYZ> khuyen mai
dXZc> kids #
cXYd> kids ,
iTaZ> kids .
iTaZ> kilos .
kTZY> km .
iUZZ> km on
eXaZ> km today
mTaU> ky #
XXZg> ky ,
mRZY> ky .
gWaY> ky duoc
UiYZ> ky han
gXaX> ky roi
WfaZ> kč .
nSYX> l #
iWaW> la #
jTYa> la bao
ViaY> lai #
aZZc> lan #
dVZe> lan .
hXaW> lang #
jVZY> last month
WiXY> last night
iWYY> lb #
eYZZ> lbs #
beYY> li xi
VeXe> limes #
lTaV> lit #
dVYe> litres #
WgZZ> litter #
iWaW> lo #
iWaX> loc #
WgaY> lol .
jVaW> lon #
hYaV> lon bia
edXW> luc #
WgaY> lunch #
ZdZZ> lunch .
gXaX> luot #
lUaW> ly #
hYaV> ly ca
fZXa> ma chua
hXaW> mam #
hWaX> mat #
hVaX> mau #
YeZZ> me #
ZfaW> me chuyen
cVae> me con
fYaX> met vuong
iVaX> mieng #
eYZZ> miles #
hVZZ> miles .
hXYY> min .
eaYZ> minutes .
gVZZ> minutes for
jUZY> ml #
kUYY> mm #
aeZX> moi #
jXXX> moi dua
hXaW> mon #
Wfaa> monthly .
gXaY> months #
fYaX> months .
kRaZ> more days
fWaZ> more shifts
gZVa> mot ky
dUfY> mot nguoi
VhXa> mot thang
fYaW> movie tickets
ZdaY> mua sua
Xdaa> mua thuoc
Weaa> mua vay
VhZZ> muc #
gYaW> mui #
eXaZ> muon #
YeZZ> muon hoi
Xeaa> my pham
ecXX> n #
iWaW> nam #
eYaY> nam ,
gXZY> nam .
YfZZ> nam nay
lUYX> nam roi
XfZZ> nappies #
Vgaa> nasi lemak
eYaY> nay #
hWaX> nd hand
eZaX> nd place
Weaa> net .
XgZY> new tyres
kYZT> ngay #
iYaV> ngay ,
bVYg> ngay .
XXag> ngay cong
kTZY> ngay nua
iTaZ> ngay qua
fWaZ> ngoai #
oWaQ> nguoi #
jYZT> nguoi ,
XWYj> nguoi .
nVbR> nguoi het
Uaah> nguoi x
WgYa> nha .
ThZa> nha ban
hXZX> nhan #
ZdYZ> nhe .
bVae> nights #
bYZb> nights ,
VZZh> nights at
gYaW> nights on
iUaZ> nil .
fYaX> nop #
beYX> now ,
lSYZ> now .
ahWX> nua .
VhZZ> nuoc #
Xeaa> nuoc .
YeZa> nuoc mia
XfZZ> nuoc ngot
bdZX> o #
XeaZ> o .
cUZf> o banh
ecaU> of #
ZdZY> of a
bXYe> of em
daZY> of it
Tceb> of my
iYYW> of the
YWbf> of them
jTYZ> of us
bdYY> off a
VhZa> off me
ZdZZ> off my
Vgaa> off the
gVZa> on #
WjXY> on a
YeaZ> on batteries
Ydaa> on books
XeaY> on bread
Xeaa> on candles
XeaZ> on car
Weaa> on cat
XfZZ> on childcare
dYZa> on coffee
XeZa> on drinks
XeZZ> on electricity
XfYa> on food
VgaZ> on friday
XfZZ> on fruit
Ydaa> on fuel
YeZZ> on games
XeaY> on glasses
cZaY> on groceries
Ydaa> on ice
Tiaa> on lunch
XfZZ> on makeup
XeZa> on meat
Xdaa> on medicine
XfZZ> on milk
YeYZ> on monday
hYYY> on my
XeaZ> on new
XeZa> on noodles
YeYa> on parking
Xdaa> on petrol
YeaY> on rent
YeZZ> on repairs
XeZa> on rice
adZY> on saturday
Ydaa> on school
XfaY> on shampoo
YeZa> on snacks
WfZZ> on socks
WgZY> on stamps
gWaZ> on sunday
XfZZ> on takeaway
XeZZ> on tea
ZfYX> on the
ViYZ> on top
YeZa> on vegetables
WfZa> on vitamins
XeaZ> on water
Vfaa> ouch .
hbYV> out of
jVXZ> over #
kUaW> pack #
hWaX> packs #
ZYae> packs of
eXaZ> pages on
dYaZ> pages this
hVaY> paid #
VfZa> paid .
aXad> pairs #
hYaV> pairs of
XfYa> parking #
fXaY> pcs #
gXaW> pens for
gVfU> people #
dXXd> people ,
iTaZ> people came
fWZZ> percent .
gWaY> phan #
ecZV> phong #
iUaY> phut #
mSZY> phut .
iTaZ> phut roi
eYaY> pillows #
YfbW> pints #
dYaZ> pizzas #
fYaX> pizzas for
hWZY> pk #
eYaY> plants #
bgWX> plus #
hXaW> pm ,
jWYX> pm .
WfZZ> popcorn #
iWZX> price ,
YeYa> q #
iVaX> qua #
ViYZ> qua .
lSaX> qua trung
cbaY> quan #
WgYa> quan ao
XeZa> quat #
XeZa> quay #
gXaX> quyen #
gYaW> quyen sach
fWaZ> r #
XeZa> rac #
ViYZ> received .
adaY> reduced from
VedY> rent .
WfYa> return .
QlZZ> roi ,
fbWX> roi .
XfZa> roi nha
UhaZ> rua xe
gWZZ> s #
WfZa> sac dien
jTZZ> sale con
XiZX> sandwich .
gWaY> sandwiches #
iWaW> sao #
acZY> sat .
daYa> sau #
XeaZ> school supplies
gXbX> seats for
YeaY> second hand
Wfaa> selling a
Wfaa> selling my
Ycaa> selling some
Weaa> selling the
ZXae> shares of
WfZa> ship #
fXaY> shirts #
WfZa> shoes #
jUXa> show #
UjYZ> sieu thi
ZfYY> size #
dZZa> snacks #
caZZ> so i
XeaZ> soap #
XfZZ> socks #
Tiaa> spent on
acZY> sponges #
XeZa> spotify #
hWYY> st .
adZY> stamps #
fXaY> stamps for
WfZa> sua #
WfZa> sua dau
ZcaZ> sua xe
jWbV> suat #
gWbX> sugars #
hXaV> ta #
WfaZ> tai nghe
iWZW> tam #
iWaW> tan #
kUXY> tang #
WfaZ> tap gym
XeZa> tea #
hVZY> th #
gXYY> th ,
kUYY> th .
deaU> thang #
aaXc> thang .
caaY> thang nay
hWZY> thang nua
XfZZ> thay nhot
YeZZ> the bus
adZY> the cao
XfYZ> the cleaner
YcZa> the dentist
Xeaa> the dien
XfaZ> the doctor
WgZZ> the internet
ZeYZ> the vet
eXZZ> thieu #
XgYZ> this afternoon
OoaZ> this month
aeZY> this morning
daZY> this week
UiZZ> thit #
jUYa> thoi #
bcZX> thu #
Wfaa> thuc an
hWaW> thung #
gYaW> thung mi
WfZa> thuoc #
Vgaa> thuoc la
VhZZ> thuong #
acYb> tickets #
hYZX> tickets ,
cXab> tickets for
cbZY> tien an
Vgaa> tien ban
YeaZ> tien banh
YdaZ> tien ca
Xeaa> tien chan
Weaa> tien chup
WhYY> tien cong
VgZa> tien day
Wfaa> tien di
Vfaa> tien dien
Xdaa> tien gao
Xeaa> tien giao
Xeaa> tien hoc
Xdaa> tien internet
Ycaa> tien kem
Xdaa> tien kham
Wfaa> tien lam
WgYa> tien mat
Ycaa> tien mu
bcaX> tien nha
VgYa> tien nuoc
Ycaa> tien phi
Weaa> tien phu
Wfaa> tien qua
Xdaa> tien quat
WfYa> tien rau
YdZa> tien sach
cZaZ> tien sieu
WfZa> tien sua
Xeaa> tien tang
Xdaa> tien tap
Ycaa> tien taxi
Ycaa> tien thuc
Xdaa> tien thuoc
YdZa> tien tien
Xdaa> tien tra
Xeaa> tien trong
Ydaa> tien tui
Vfaa> tien ve
VgZa> tien viet
WgYa> tien xang
Ycaa> tien xoi
kWaU> tieng #
hYaV> tieng ,
eRZg> tieng .
eZaX> tieng dc
gYaX> tieng duoc
eYaY> tieu #
Vfaa> tieu vat
gXaX> till #
XeZa> tip #
TlZX> tip .
VhZZ> tips .
oTYW> to #
fXaY> to .
eaaW> to a
WfaZ> to airport
YeZa> to get
Xdaa> to huy
hVbX> to loi
Xdaa> to maria
YdaZ> to my
hWbW> to pho
VfWe> to the
gYaW> to ve
aeZX> today ,
acXc> today .
VgaZ> today from
XfZY> together .
afaW> toi #
Xdaa> toilet paper
gXYZ> tong #
VjXa> total .
Xdaa> towards the
eaaW> towels #
hVaY> tra #
TkYZ> tra da
YdaZ> tra minh
eXaY> tra no
VgYa> tra sua
iVaY> tra tien
jUaX> trai #
UhYa> trai cay
hWYZ> train cost
iVaW> train tickets
hVaX> trang #
iTaZ> trang .
jTZZ> tre .
XeZa> troi oi
adZZ> trong #
UiaY> trua nay
ZeZY> trung #
cZaZ> trung .
WfZa> tu viet
kVaV> tuan #
hXZX> tuan .
ZdaY> tuan nay
lTYY> tuan nua
kRaZ> tuan roi
VhaZ> tui xach
fXaY> tuoi #
pOYZ> tuoi .
iUYZ> tuoi roi
iWaW> tuyp #
WjXZ> two days
Vfaa> ty !
hWYY> units .
fWaZ> up a
eZaY> up front
UgaZ> usdt .
fWaZ> v #
WfZa> va ba
WgaZ> va banh
WgZZ> va cai
WgYZ> va con
WgYa> va dien
XeYa> va do
XeZa> va giay
XeZa> va sua
XfaY> va thuc
daaX> vay #
kUaV> ve #
fYaX> ve .
WgZZ> ve may
VfZa> ve tau
afaV> ve xem
jVbW> vi #
Vgaa> vi lam
kTaX> vien #
XeZZ> vitamins #
XgZZ> vo .
bfWY> voi #
ZcaZ> voi chi
Vfaa> voucher .
Uhaa> vs con
fXaY> vua chuyen
jUZY> w #
hVaX> was #
RkZZ> was for
WgZZ> water #
fXaY> ways so
fXaY> weeks #
gZZV> weeks ,
gYaX> weeks .
gWZZ> weeks ago
iTaZ> weeks to
Siaa> went on
cZZa> went to
WgZZ> wine #
XfZZ> wipes #
Wfaa> with the
gXaX> wks #
YYae> words at
XeZa> worth .
UhZZ> worth today
ZHli> x #
jZYU> x coffee
Wfaa> xang .
iWaW> xe #
dZaZ> year .
iVaY> years .
gVaZ> years old
ZeZY> yesterday .
WfZZ> yoga #
gWaX> yr old
gXZY> £ #
aeXY>!
ibXU>#
jWXY>$
tMYW>%
fYZY>'
TnXX>(
daVc>)
cWZe>*s
UoWW>+
YjXW>,
eaZX>-
ZcaZ>.
ZToT>/
ddZV>:
cZaa>;
kbUV>=
cdYX>>!
dbZY>>#
WeXe>>$
XgZZ>>&
beZW>>'
YeaZ>>(
ebXX>>)
YgZX>>+
eTad>>,
dcYX>>-
fYYY>>/
fbZV>>:
lWZU>>=
RVek>>@
ZjXV>>a
WhZY>>after
XhYZ>>afternoon
daYZ>>again
nUZU>>ago
WfaZ>>airport
ZfXZ>>all
cbaX>>am
WlYV>>an
ghXQ>>and
YgYY>>anh
XhYY>>anna
YZcc>>ao
eYaX>>as
RKlo>>at
fYZY>>aud
gXYY>>b
beYX>>ba
agXX>>baby
Vfaa>>babysitting
YgYY>>back
XedX>>bag
afYX>>bags
afZW>>ban
ecXX>>bang
ZbWe>>banh
bZcY>>bao
YhZX>>bap
fUeY>>bat
VhZZ>>batteries
hTaa>>battery
kVYY>>bay
bZeW>>be
YgYY>>because
hUaZ>>been
ViZX>>beer
hWZZ>>before
caZa>>ben
YdaZ>>benh
YfaX>>bi
ceZV>>bia
dZaY>>bien
aeZY>>bike
XgZY>>bim
ebYY>>binh
XdYc>>bo
VhYZ>>boi
eZaY>>bon
XhZW>>bong
VhZZ>>books
gVaa>>boring
Vfaa>>borrowed
faXY>>bot
VjXZ>>both
ZeZX>>bottle
XiXX>>bread
WfZa>>breakfast
fXYa>>bring
XfZZ>>bulb
bfaU>>bun
XWiZ>>buoi
eYaY>>buon
WgZZ>>burger
XgYZ>>bus
afaV>>but
iWYY>>by
fcYV>>ca
bWhW>>cai
VjZX>>cake
ZfaW>>cam
fVXd>>came
dbYZ>>can
VhYa>>candles
afWZ>>canh
aeYX>>cao
bfXX>>cap
VhZZ>>car
WhXZ>>card
bdYX>>cards
ZaYd>>cash
UkZY>>cat
afXY>>cay
VhaY>>cf
aeYX>>cha
XgZZ>>chair
fbXY>>chan
gXZY>>change
daZY>>chao
XhYY>>charger
bbaY>>chau
jVZY>>chay
gZaW>>che
hWYZ>>check
VjYY>>cheese
gaYW>>chi
jWaV>>chia
eaZX>>chieu
VjYY>>childcare
gXZZ>>chiu
hcYT>>cho
VhZY>>chocolate
UkXZ>>choi
aeZX>>chong
Ycaa>>christmas
ZgYX>>chu
dcXZ>>chua
ZeZZ>>chuc
gXaX>>chuoi
cbYZ>>chup
afaV>>chuyen
ViZY>>cigarettes
VhZZ>>cinema
ZdaX>>city
daZY>>class
XgZY>>cleaner
caZZ>>cleaning
bdYZ>>clothes
jYYV>>co
ZfaX>>coc
efYU>>coffee
Weaa>>coins
XjYX>>com
iQbb>>con
WiYY>>concert
TcWk>>cong
hWYZ>>cost
ZfZY>>course
ViZY>>cream
adZX>>creams
XhXa>>cty
gYZW>>cu
fZZW>>cua
faYY>>cung
cdaV>>cuoi
WgZZ>>curtains
gXaX>>d
ceYW>>da
Xeaa>>dad
fYZY>>dai
dbYX>>dam
ZeZY>>dan
VhZa>>danh
gXaX>>dao
cdaW>>dat
XgYZ>>dau
YVgb>>day
fbWY>>days
lVaU>>dc
hYWZ>>de
Vfaa>>delivering
caYa>>delivery
fWfU>>dem
WiZX>>den
YdZa>>dentist
WhZY>>detergent
cfXW>>di
VhZZ>>diapers
TeYf>>dich
fWaZ>>didnt
bfXX>>dien
WhYZ>>dinner
cfXW>>do
fYaX>>doanh
XfaZ>>doctor
UjZY>>dog
kWXX>>doi
dZaY>>don
WiYY>>donation
fUXd>>dong
YeYZ>>dont
gWZZ>>door
XhZY>>drinks
ddXX>>du
lXXU>>dua
jVYZ>>due
iUZZ>>dung
nVZT>>duoc
ViZY>>duong
eYaY>>e
dYXc>>each
ccZX>>early
aaeX>>eggs
VhZZ>>electricity
eWXe>>em
fXYa>>entry
Vgaa>>extra
YhYY>>fee
VhZa>>fees
Vfaa>>finally
XgZY>>five
ZdYa>>flat
XfZa>>flowers
ZhXX>>food
cahR>>for
bcZZ>>forty
WgaY>>free
Weaa>>freelance
UhaZ>>friday
YeZZ>>from
YZZe>>front
UiYZ>>fruit
XgYZ>>fuel
fZaW>>ga
hVZa>>gallon
XhYX>>games
deZU>>gao
Xdaa>>gardening
dbWZ>>gas
ZeYY>>gave
fXaY>>gb
YgZY>>gel
XeZa>>get
XdXd>>ghe
eaZX>>gia
iVZZ>>giam
beXY>>giao
Uhaa>>giat
YfYZ>>giay
aeZY>>gio
XhXa>>giu
YhZW>>glasses
bYdY>>go
VgaY>>goc
afZX>>goi
bVaf>>gop
fbYW>>got
XfZZ>>grab
WfaZ>>gran
WhZZ>>grandma
adZY>>groceries
agYW>>gui
XgZY>>gym
iWYY>>h
WfaZ>>ha
jVaW>>hai
aaWe>>half
ZeYY>>han
ceZW>>hand
eaZX>>hang
deZV>>hanh
gWZZ>>have
ZgXX>>he
YWjX>>head
XfZZ>>headphones
Wfaa>>helping
dbaW>>heo
YiXX>>her
eZYZ>>here
nVaS>>het
ZeaX>>hiem
afXY>>his
WjZW>>ho
ahXV>>hoa
ZgWY>>hoc
fbXX>>hoi
cbZY>>hom
cbZY>>hong
fUeX>>hop
XgaY>>hotel
dRcd>>hour
hVbY>>hpg
eSgY>>hr
YXhY>>hu
XeZa>>hue
XgYZ>>huy
hbWW>>i
ViZY>>ice
eaXZ>>im
geWU>>in
bbaX>>instalment
ZgZX>>insurance
WhZY>>internet
ddXX>>it
eYZZ>>its
YeaX>>jean
gWaY>>job
ZdZZ>>june
iXZW>>k
VhYa>>karaoke
WgZZ>>ke
VjXY>>kem
TjZa>>keo
WhaY>>kevin
bWbc>>kg
cgZT>>khach
XgZY>>kham
cbYZ>>kho
XiZW>>khoa
bbaY>>khoan
kUZX>>khong
VhYZ>>kia
VbeZ>>kid
dcZX>>kids
hXYY>>ko
fVdX>>ky
fbYW>>la
fbZV>>lac
ecYW>>lai
ccYZ>>lam
VhYa>>lamp
bXeY>>lan
fXaY>>lanh
eXcW>>last
kUYY>>late
YgYX>>lau
VgZZ>>laundry
haXV>>lay
bcZY>>left
Vgaa>>lemak
YfZX>>len
UhaZ>>lent
fXaY>>lets
ebZW>>lich
caZZ>>like
VhYa>>linh
eaXZ>>lo
hYYX>>loi
ZhZV>>lon
ZcaZ>>long
cbYa>>lost
faZX>>lot
Vfaa>>lottery
iXZW>>lua
gZYX>>luc
YhYY>>lunch
gWZZ>>luon
ddZW>>luong
nSWZ>>ly
daaY>>m
jZXV>>ma
iWXZ>>mai
ViZY>>makeup
YaXe>>mam
dbYY>>man
WgYZ>>maria
WgaZ>>massage
faYW>>mat
iYXW>>may
bcVc>>me
VgZa>>meat
VgZa>>medicine
lTZX>>meo
daXZ>>met
dfYU>>mi
XeZa>>mia
VhYZ>>milk
cbYZ>>mine
dcYY>>minh
fZXZ>>mo
YWUm>>moi
WgZZ>>mom
ZeYZ>>monday
caaZ>>money
fYaY>>monitor
ahXX>>month
adZY>>morning
beYX>>mot
XfYa>>movie
XiaW>>mu
YgZX>>mua
acYZ>>mum
daZX>>muoi
daaX>>muon
WfZa>>museum
VhaZ>>my
afZW>>n
deWX>>nam
gXYZ>>nao
ccZX>>nay
adYa>>ne
cbaX>>nem
UiYa>>nen
eYaY>>net
VfZa>>never
bdXY>>new
iTaZ>>next
jVaX>>ngan
fWeV>>ngay
abaY>>nghe
ZhYW>>nghi
dbaW>>nghin
cZaa>>ngon
XfZZ>>ngot
fXaX>>ngu
bXhV>>nguoi
ebZW>>nha
gVaZ>>nhac
WfZa>>nham
ddYW>>nhan
WhYa>>nhat
bcaY>>nhe
ZcYa>>nho
YfZY>>nhot
WZjW>>night
iYXX>>no
VjYY>>noi
ViZY>>noodles
feWW>>nop
faXX>>not
fZYY>>now
jWYW>>nu
nSYX>>nua
XlXV>>nuoc
aYgV>>o
caZZ>>october
dYYb>>of
iXYX>>off
VhYa>>oi
WiYX>>oil
fZZX>>old
eZaX>>om
gcXV>>on
WfcW>>one
WiaW>>ong
cbaY>>only
ZbXd>>out
fWaZ>>outside
TiZa>>owed
WYgZ>>pack
XfZa>>pads
XgWc>>paid
VgZZ>>paint
XfZa>>pair
WfaZ>>paper
WiYY>>parking
YgZY>>pass
gYZX>>pay
fXaY>>payment
VjYZ>>petrol
Wfaa>>pham
fZYY>>phan
fXZZ>>phat
VgZa>>phe
YhZX>>phi
ZhYW>>pho
fZaW>>phong
XfZa>>photos
XhZY>>phu
faXY>>pin
XiZW>>pizza
fYaX>>place
WhYZ>>priya
ZebW>>qua
VkXY>>quan
WgYa>>quarters
VhZa>>quat
WfaZ>>que
YgYX>>quy
hWYZ>>r
hYYX>>ra
WhXa>>rang
UkXY>>rau
VhaY>>rent
ViZY>>repairs
YiXX>>rice
Xeaa>>robbery
gVVd>>roi
VhYa>>rua
eaaW>>run
iWZX>>ruoi
WgYZ>>sac
XjYW>>sach
VjZY>>sam
acYZ>>san
XgYZ>>sandwich
kXYV>>sang
adZY>>saturday
kVZW>>sau
dYaZ>>says
WiZX>>school
bcZY>>second
Uhaa>>selling
WcZd>>sent
XeZa>>sep
hUaa>>september
dWdY>>set
VhZY>>shampoo
ZaeW>>share
afXY>>she
hWZY>>shift
fWaZ>>shifts
XiYY>>ship
UjYZ>>shoes
YfZZ>>shop
dcYX>>side
WgZZ>>sieu
ZgaV>>sinh
bdZX>>size
WiZX>>snacks
iZXW>>so
ViZY>>soap
UjYY>>socks
baYb>>sold
XfZZ>>some
ccaW>>son
dZZa>>st
beZX>>stamps
hVaZ>>still
WlYU>>sua
hVaZ>>sunday
XeZa>>sunscreen
XdaZ>>supplies
hXYY>>supply
XgZY>>sushi
XhZX>>swimming
fZXY>>t
WgaY>>ta
VjYZ>>tai
UjYY>>takeaway
dfYV>>tam
aeZY>>tang
YjWX>>tap
WhZY>>tape
afaW>>tat
WgZZ>>tau
eaYX>>tax
ViZY>>taxi
acZZ>>tay
aiVX>>te
XiYX>>tea
Vgaa>>teaching
dZZZ>>ten
Vfaa>>term
YfZY>>tet
cbbW>>thang
gYZY>>that
TjYZ>>thay
agXY>>the
XfZZ>>their
YZZe>>them
bfXX>>then
dVZd>>they
lWXW>>thi
edYV>>thieu
dUWh>>this
UkaX>>thit
edWX>>tho
XiYX>>thoi
YgYY>>three
Wfaa>>thru
efXU>>thu
dbaX>>thua
ViZY>>thuc
eaZW>>thue
YgZY>>thuoc
beZW>>thuong
dZXb>>tickets
beZW>>tien
WfaZ>>tieu
Vgaa>>time
WiXZ>>tip
TkZX>>tips
eVeX>>to
hXZX>>toan
bXVh>>today
mWWW>>toi
ViYY>>toilet
afZW>>tom
eZaY>>tomorrow
kVYX>>tong
adZY>>took
WhaY>>tools
XiYX>>top
beYX>>total
WiYY>>toys
mTZW>>tr
dgXU>>tra
YgZX>>trai
XeZa>>train
fbaV>>tram
eZXZ>>trang
bZXd>>tray
lWaU>>trieu
dZaY>>troi
bdZX>>trong
eaZX>>tru
afZW>>trua
deWW>>trung
aeZY>>truoc
ahYW>>tu
bZVf>>tuan
caaZ>>tuc
YhYW>>tui
hXZX>>tuoi
Wfaa>>tutoring
fYaX>>tv
YiXX>>two
XhZY>>tyres
WhYZ>>umbrella
VhYa>>ung
iTaZ>>until
fZZX>>uong
iYWY>>up
hWXa>>us
gYXa>>used
XeZZ>>va
TcYg>>vai
bcYZ>>van
hZZU>>vang
gYYY>>vao
dbYY>>vat
VhYZ>>vay
dfXW>>ve
UiZZ>>vegetables
YeYZ>>vet
eZZZ>>vi
ecYW>>viet
hXYX>>vit
VhZa>>vitamin
WhZY>>vitamins
ZgXY>>vo
ZXWi>>voi
ccZX>>vong
fYaX>>vuong
XjXW>>was
WiZX>>wash
ZgYX>>watch
ZgYX>>water
YdaZ>>wave
hZXX>>way
daZY>>we
haXW>>week
fZZY>>went
WgaY>>were
caZZ>>what
WhYZ>>wine
aXZe>>with
VgaZ>>wk
WfaZ>>work
adYZ>>worth
VPbo>>x
VhaZ>>xach
UlXY>>xang
WgXb>>xe
cfYV>>xem
cdYW>>xi
eZZY>>xin
XhYY>>xoi
hVaZ>>xong
dZYa>>year
ebaW>>yen
eXaa>>yesterday
VhZZ>>yoga
ZZXf>>£
YeaY>>€
dYZa>?
WkVZ>@alcohol and going out
hdWV>@asking
YhVa>@baby things
aiXV>@bills phone and internet
gWVc>@buying
UeeZ>@car fuel and parts
XdYb>@clothes and shoes
deXW>@correcting
agVZ>@cosmetics and hair
bcVd>@deleting
XjaU>@drinks
aeVa>@electronics
eXUf>@family
hbUZ>@feelings and greetings
ZVbf>@friends and flatmates
edUZ>@games music and films
bdYY>@gifts and occasions
ccWa>@giving money
ZdWc>@groceries
kOYe>@health and units
cgWW>@hobbies and garden
YfYZ>@household things
agYW>@insurance taxes and fees
deYW>@loans and debts
ZlWV>@meals and snacks
chWU>@medicine and doctors
eXUe>@people and firms that pay
bhWW>@people one pays
bdUc>@pets
feXV>@places
dbWa>@receiving money
bgWW>@refunds and paybacks
dbXZ>@religion and donations
ZbfU>@rent and housing
YjYV>@repairs and services
baWd>@savings and investments
bfVZ>@school and books
aXad>@selling and takings
fcYV>@shops and brands
daVc>@sports
YgYY>@subscriptions
fXXb>@times and dates
ahWY>@tools and materials
abYa>@transport
ZfVa>@travel
ajXU>@wages and income
dZUd>@weather and sport results
hcVV>@wishing and planning
ZeUd>@work done for others
WTkb>a
gXaX>adul*
gXaY>adults
YjXW>afte*
WiYY>after
fXZZ>agai*
fXZZ>again
afXY>all
ViYY>also
UjYa>alto*
UjXa>altogether
oTYV>am
ZdcW>an
YmUX>and
iWZX>anh
YWXj>ao
XUgd>apie*
YUgd>apiece
Vgaa>arrived
YdaZ>as
UZXk>at
kVYX>b
XeXc>ba
UkYZ>back
dbYY>bag
dQga>bags
ZUah>bai
dUXg>bale*
dUXg>bales
abWd>ball*
ZbXd>balls
cUWh>ban
edZV>bana*
fbZV>bananas
agWY>bang
ecYW>banh
YcYc>bao
cUae>bat
beXX>batt*
WhZX>batteries
eaYY>bay
VgYa>bc
aTai>be
WjYX>beca*
WjYX>because
hXZX>bedr*
fXaY>bedroom
UfXf>beer
eaaW>beer*
fZaW>beers
ZgYY>befo*
afYY>before
gYYX>ben
dZYZ>betw*
eYYZ>between
faYX>bi
bbZY>bia
iWaW>bich
ZeYa>bieu
beZX>bill*
gYaX>binh
jYaT>bo
adZY>bob
VhZa>boi
ccZY>bong
ccYY>bonu*
bcYY>bonus
eYaY>book
afaV>book*
dcaV>books
gWZZ>bot
jWaW>bott*
iXaW>bottles
aeZY>bowl
ZVdc>boxe*
ZVdd>boxes
VjZX>brea*
VhaZ>bread
VhZZ>breakfast
XfZZ>brus*
XeZZ>brushes
hWZY>btc
iTXc>bua
aeYX>buck*
fWaZ>bugs
WgYa>bun
cPZk>buoi
aeZX>burg*
ccaX>burgers
hYXY>bus
jUYZ>but
XeZa>butt*
XeZa>butter
gZXY>by
cjWT>ca
WjWZ>cab
WfZa>cafe
iOXh>cai
WhZY>cake
ebYY>call*
VgZa>cam
TjaY>came
XgYZ>camp*
fcaT>can
WdcZ>cand*
XccY>candles
WjZW>canh
fXaY>cao
ceZV>cap
ZfZX>car
WiYY>card
ViZY>carr*
XgZY>carrots
TmWZ>cash
VjYY>cat
jTaZ>cats
daaY>cau
lVaU>cay
bcaX>cha
gbZT>chai
UiZa>chan
jVbW>chau
VhYa>che
WhYZ>chee*
XgZZ>cheese
dYZa>chi
iYYW>chia
ZdZY>chic*
ecZV>chie*
gXaX>chiec
dcZW>chieu
ZZZd>chil*
aXad>children
hXaW>chin
WhaY>chip*
agYW>cho
WfZZ>choc*
XeZa>chocolate
iaWW>chu
bcXZ>chua
fbaU>chuy*
fbaU>chuyen
WhYZ>cine*
WgYZ>cinema
VbXi>ck
iWaW>clas*
gXaX>classes
adZX>clea*
jWbU>clip
nTYW>cm
gbWW>co
jWaV>coc
caXb>coff*
bcZY>coffee
dXYb>coffees
acZZ>coll*
VhYa>com
Vfaa>comp*
fbXX>con
WgZZ>cond*
caXb>cong
daZY>cont*
bYZd>copi*
bYZd>copies
WgYa>cos
XfZZ>cott*
XfZZ>cotton
iVbW>cp
WfZa>crea*
gXaW>cred*
XfZY>cris*
XfZY>crisps
hVZZ>ct
jYYV>cu
XfZZ>cua
gXaW>cuc
mTbU>cuoc
kVaU>cuon
bVYf>cupc*
WfaZ>curt*
WfaY>curtains
hXZX>cuts
WfaZ>cuz
jVaV>d
ceXW>da
bhVX>dai
cbZZ>dan
fYZY>dang
eZZZ>dao
gYaW>dat
ahZU>dau
iaXV>day
Xdaa>dayl*
Xeaa>daylight
fNdf>days
jWYX>dc
VjYZ>de
mSZY>degr*
lTZY>degrees
cYXd>dem
YeaZ>den
ZfXZ>depo*
ZgXZ>deposit
ddXX>di
mSYY>diem
YeZZ>dien
WgZZ>dies*
WgZZ>diesel
aeYX>dinn*
bfYX>dinner
gWYZ>divi*
gWYZ>divided
gdWV>do
YgZY>dog
eWZb>dogs
gaZV>doi
haZT>don
beZX>done
gZZW>dong
Ugaa>dont
TkYZ>down
ZWec>doze*
ZVec>dozen
aeYX>dres*
WhaX>drin*
WhaX>drinks
edXW>du
cYVg>dua
fZYY>due
eaXZ>dung
lUaV>duoc
aeZX>duon*
ZeZX>duong
WPoa>each
aeZY>earl*
bdZY>early
XgZZ>earn*
WgZZ>earned
mVXX>eggs
VhYZ>elec*
hVYb>em
iTaZ>emai*
iTaZ>emails
adYY>entr*
adYY>entry
Vfaa>etsy
WhYZ>even
ZYZe>even*
ZYZe>evenings
VgZa>ever*
VgZa>every
eZaX>exam
Weaa>expe*
Xdaa>expense
ZhYW>extr*
ZhYW>extra
kTZY>f
lUXY>feb
ZgZW>fee
eXaa>feve*
eWaa>fever
eYaY>fift*
eYaY>fifty
iWYY>film
cZZZ>fina*
cZZZ>finally
dZaY>firs*
dZaY>first
YgYY>fitt*
ZfYY>fitted
XfZa>fitting
ZeZY>flig*
VjYY>foam
WfaZ>food
XfaY>foot
ZiXW>for
daaX>frie*
XkWX>from
WgYZ>frui*
WgYZ>fruit
lVXW>ft
ViZY>fuel
oQZX>g
XeZa>ga
eXaZ>gac
hXZX>gal
eYaY>game
dcZW>game*
dcZW>games
ViYa>gao
UkYY>gas
adZY>gave
jYXW>gb
iWaV>ghe
kWYW>gia
iWYY>giam
ccYX>giat
TkZZ>giay
pPZX>gio
XWcf>girl*
XWdf>girls
WfZZ>giu
ddYW>glas*
ceYW>glasses
XgZZ>glov*
XgZZ>gloves
hVZY>go
hVZY>goc
hZZV>goi
WgYa>gom
TkYZ>gone
edaU>gop
ebXX>got
VgZa>grab
WiZX>groc*
WiZX>groceries
cdZW>groo*
bXZd>gues*
aXZd>guests
cdXX>gui
hXaW>guys
sQXW>h
gbXW>hai
UfYd>hair*
WfZa>haircut
acZa>half
ZeaX>hand
hWZY>hang
TjZZ>hanh
hWZY>has
hXaW>hats
daZY>hay
ZfYX>he
XZcc>head*
XeZa>headphones
ZVec>heads
fZZX>hen
nSYW>het
WfZa>hic
fWaZ>hip
ZeZX>hit
iUaX>ho
adZY>hoa
WhaX>hoc
bgXW>hom
VgZa>home
gQae>hop
VhZZ>host*
ZZXf>hot
XfZZ>hote*
XfZZ>hotel
iWaW>hour
fQdc>hour*
fQeb>hours
WWgb>hous*
WWhb>houses
dVZd>hr
fSYe>hrs
ZWYh>hu
eZXa>huhu
XiXY>i
ZfZW>ice
jWWY>if
fZYZ>im
ddTb>in
nUYV>inch
Vfaa>inco*
Vfaa>income
VhaY>inst*
WhaY>instead
WgZZ>insu*
WgZZ>insurance
UiYZ>inte*
XeaZ>interest
UhZZ>internet
TjZZ>into
WfZa>invo*
WfZa>invoice
kTaX>is
XYfa>jars
hYZX>june
jVaV>k
cdZW>kara*
bdZX>karaoke
YfaY>kem
gXaX>ket
eaYZ>keu
iMdd>kg
fdYU>khac*
gdYU>khach
XfZa>kham
fYZX>khoa
eYaY>khoa*
ddYX>khoi
cZZa>khon*
cZaa>khong
fYYZ>khu
jUYZ>khuy*
jUYZ>khuyen
dYaZ>ki
fXaY>kid
hWWb>kids
jWYW>kilo
jTZY>kilo*
jUZY>kilos
oQZY>km
fXaY>kwh
iRYd>ky
WfaZ>kč
oSYW>l
jVZX>la
aeYX>lai
eaZX>lam
dWWe>lan
hXaW>lang
hZYX>lanh
ceXX>last
Vgaa>lau
iXZW>lay
eSdb>lb
iXZW>lbs
ecYW>le
faXY>left
fXaY>lemo*
eYaZ>lemons
iXYX>leng*
hYZX>lengths
cVZe>less*
aVZf>lessons
beYY>li
hYYY>ligh*
VeXd>lime*
VeXd>limes
pQaV>lit
gUXd>litr*
gUXe>litres
WgYZ>litt*
WgZZ>litter
gaZV>lo
VbYg>load*
eVeX>loav*
eVeX>loaves
dbZW>loc
acZZ>lol
nUaT>lon
ecaU>lop
haXW>luc
ZgYY>lunc*
YgYX>lunch
XfaZ>luon*
WfaZ>luong
lUaV>luot
lWaT>ly
jZVX>ma
kUbV>mam
hXYY>man
eYaY>mara*
eYaZ>marathon
hXZY>marc*
hXZY>march
fbYX>mat
XfaY>mats
WhYZ>matt*
hXaX>mau
gaaV>may
ZdWb>me
WfaZ>meat
jVZW>met
WbZe>metr*
iWYZ>mg
ZeaX>mi
faZX>mien*
faZX>mieng
hYYX>mile*
kUYX>miles
nUXW>min
dWWf>minh
iYXX>minu*
daYZ>minus
iXYY>minutes
nTXX>ml
oSYW>mm
iZaS>moi
hWaW>mon
hZZV>mont*
YeaY>month
acZZ>monthly
jWaW>months
iWYX>more
ZXiV>mot
gYaW>movi*
gYaW>movie
ZhYX>mua
WjZX>muc
iXaV>mui
daaY>mum
eZZY>mung
aeaX>muon
WgZY>my
bgWX>n
kZXU>nam
bdZY>napp*
adZY>nappies
Vgaa>nasi
nSZW>nay
nUZU>nd
daZY>ne
VhaY>net
XfWc>new
YVYi>ng
jSYb>ngay
hUaZ>nghe
hYaW>ngoa*
hYaV>ngoai
XhWa>ngoi
cUXg>nguo*
cUXg>nguoi
beYX>nha
jVYY>nhac
aUZh>nhan
YeYZ>nhe
ZhXX>nho
aYWg>nigh*
bVXh>nights
iTaZ>nil
dbXY>no
bgXV>noi
hWaX>nop
gaXW>now
fdVX>nua
TlYZ>nuoc
fUXe>o
bYab>of
ZhYX>off
faZX>old
bjVV>on
iWZW>ong
YfZY>only
Vfaa>ouch
hcWV>out
hYXZ>over
iWYX>oz
jSYc>pack
eUYe>pack*
dVYe>packs
fUYd>page*
fUYd>pages
fbXX>paid
YfZY>pain*
hWZX>pair
cVZd>pair*
cVZd>pairs
bdZX>pape*
gXaX>parc*
gWaX>parcels
ViXZ>park*
WhYZ>parking
aeYZ>part
WcZd>pass*
gWaY>pcs
bdaW>pens
gQdb>peop*
gQdb>people
YZXf>per
hVZY>perc*
hVZZ>percent
mUZV>phan
XhZX>phi
aZWf>phon*
aZXf>phong
XfZa>phu
oPZY>phut
jXZV>piec*
gXaX>piece
hXaX>pieces
ZeZY>pill*
eYaY>pillows
YfaX>pin
aebV>pint*
bebV>pints
faYX>pizz*
gXaX>pizzas
iWZX>pk
gXaX>plan*
fYaX>plants
alVV>plus
nTYV>pm
WfZZ>popc*
WgZZ>popcorn
afYX>post*
aYZd>ppl
kVZW>pric*
kVZW>price
ccXa>prin*
cYYc>prints
YeYa>q
hUWd>qua
cdYW>quan
WfZa>quat
UiYZ>quay
iWaV>quye*
hXaV>quyen
lTZX>r
ZdYZ>ra
Xeaa>rac
WgZZ>raff*
WgZZ>raffle
bbaY>ram
VjYZ>rau
iWaW>rd
WhYZ>re
YgXY>rece*
ViYZ>received
beYX>red
adaX>redu*
adaX>reduced
WfdX>rent
WfaZ>repa*
WfaZ>repairs
ZfYY>retu*
XfZa>return
acZY>returned
WgZZ>rice
hWaX>rl
fdWW>roi
dbZY>roll*
eYYa>room
jXXX>room*
iXXY>rooms
VhaY>rua
mTXY>s
YeZZ>sac
Vgaa>sach
jTZZ>sale
agYV>sand*
VjYX>sandwich
hWaX>sandwiches
gXZZ>sang
lUYW>sao
adZY>sat
dcXY>sau
VeYd>scar*
fbZV>scho*
XdaZ>school
abWc>scre*
jWZW>seat*
hWaW>seats
gZYW>seco*
cdZX>second
hXYY>seconds
adYZ>sell*
TiaZ>selling
bdYY>sent
XfZY>serv*
WgZZ>service
gXaX>sess*
hXaX>sessions
bWZe>set
YXaf>sets
bWZe>shar*
bWZe>shares
VgZa>she
dUZe>shee*
dXaZ>shif*
dXaa>shifts
VhYa>ship
eXYa>shir*
eWZb>shirts
YhZX>shoe*
XhYY>shoes
gYZY>shor*
jUXa>show
XgZY>show*
UjYZ>sieu
bbYa>sinc*
bbYa>since
VhYa>sinh
ZeZY>size
YgZX>slee*
ZdZZ>snac*
acZa>snacks
gbYU>so
XgZZ>soap
ZgZX>sock*
ZgZW>socks
VXee>sold
caaY>some*
gWaY>something
ViaY>spen*
ViaY>spent
hVZZ>spli*
hVZZ>split
bcZZ>spon*
adZZ>sponges
XeZa>spot*
XeZa>spotify
WfZa>spri*
lUZW>st
dcYW>stam*
ddYW>stamps
ViYZ>stic*
hWYZ>stil*
hWYZ>still
YhZW>stra*
gYZY>stre*
aeYX>stri*
ccZW>stro*
gXaX>stroke
ZXZf>stud*
YXZg>students
XhYZ>sua
jVbV>suat
fYaX>suga*
fWbY>sugars
XeZa>sush*
XeZa>sushi
gbXX>t
kWaU>ta
iWZX>tabl*
gXZY>tables
WfaZ>tai
afYY>take*
XgZY>takeaway
iYYW>tam
mTaV>tan
hbWW>tang
bgYW>tap
XeZa>tax
UiZa>taxi
VhZZ>tea
mTZW>tet
rRXV>th
ebYX>than*
ebYX>thang
eaYY>that
ccYY>thay
biWV>the
VkYY>them
XjXX>then
XhZY>ther*
XgZY>there
UjYZ>they
hZXY>thi
iWaW>thie*
hXaW>thien
eXZZ>thieu
YhYX>this
XiXY>thit
gYZX>tho
fbWY>thoi
Vfaa>thro*
fZYY>thu
WgYa>thuc
adZY>thue
fUaa>thun*
fUab>thung
XgZY>thuo*
XfZZ>thuoc
YeZY>thuong
ZbWe>tick*
bZWe>tickets
ccZX>tiec
UkYY>tien
iQZd>tien*
iQZd>tieng
YfaY>tieu
afYW>till
eYZZ>time
eTXg>time*
eTXg>times
eYZZ>tin
eYaZ>tinh
jWYX>tins
SnYX>tip
VhZZ>tips
dbUb>to
eYaY>toan
acWc>toda*
acWc>today
XgZY>toge*
XgZY>together
bgYU>toi
Ydaa>toil*
Xeaa>toilet
gYYZ>tong
UdfY>toni*
XfYa>tool*
XfYa>tools
UlWa>tota*
UkWa>total
UjZZ>towa*
WfZa>toward
UiaZ>towards
aeaW>towe*
eaaW>towels
cdYX>tra
hZZV>trai
fbYW>trai*
fbYW>train
VdeY>tram
hWaX>tran
kUZX>tran*
lSaX>trang
kTZY>tre
VgZa>troi
eaaW>tron
YfZX>tron*
YgaX>trong
XYZf>trou*
XYZg>trousers
jWWZ>tru
UiaY>trua
daZX>trun*
eaZX>trung
dZYZ>truo*
daYZ>truoc
TlXZ>tu
lWZV>tuan
XgaX>tui
qNZY>tuoi
jWZV>tuyp
VlWY>two
cbZZ>ty
gXaX>tyre*
gXaX>tyres
aeZX>uber
gXaX>ung
hWZY>unit*
iWZY>units
eaZX>uong
aeZW>up
ZdaY>usdt
gWaY>v
NrYY>va
bdZX>van
UjYZ>vao
beYX>vay
feYT>ve
cgXV>vi
mTZW>vien
VhZZ>vita*
VgZa>vitamin
WfZZ>vitamins
XjZV>vo
bjWV>voi
hYZW>vong
ZdZZ>vouc*
ZdZZ>voucher
XgYY>vs
bcaX>vu
fXaX>vua
hZXY>w
afZX>was
WiZY>wate*
WiZY>water
iWaW>ways
YdaZ>week
cWeY>week*
fSeZ>weeks
hXZY>well*
WgZZ>went
Vfaa>what
Xeaa>whil*
Xeaa>while
dZYZ>wifi
adaY>will
WiYZ>wine
ZfYY>wipe*
XfZZ>wipes
cdXY>with
gXaW>wks
eVXe>word*
eVXe>words
TjYZ>wort*
TkYZ>worth
YJkj>x
VjXZ>xang
ddYW>xe
YfZY>xoi
SmYX>xong
dZaY>year
lSZY>year*
kTZX>years
ZeZY>yest*
ZeZY>yesterday
VhZZ>yoga
gWaY>yr
gYZY>£
bbXbbeside cents
eYXbbeside cents & among things
VgTgbeside cents & before things
abYbbeside cents & behind things
gWYZbeside cents & beside currency
adbWbeside cents & cents
ZgaVbeside cents & currency
aZVfbeside cents & end
cbVbbeside cents & first
bbXcbeside cents & last
caVdbeside cents & of 2
ZcbYbeside cents & of 3
ddWXbeside cents & of 4
cZVebeside cents & round
dYbZbeside cents & scaled
cZVdbeside cents & start
aYbabeside currency
cXabbeside currency & among things
aeaWbeside currency & before things
ZZcabeside currency & behind things
bfVZbeside currency & cents
VoWVbeside currency & currency
Wdbbbeside currency & end
YbdZbeside currency & few
aXdabeside currency & first
bdZXbeside currency & last
aacZbeside currency & of 2
dWacbeside currency & of 3
eZZYbeside currency & of 4
ZWccbeside currency & round
Wcacbeside currency & scaled
XgWbbeside currency & start
caYbbeside sure
baYbbeside sure & among things
aeaWbeside sure & before things
dZXabeside sure & behind things
bdYYbeside sure & beside cents
aYcZbeside sure & beside currency
adXabeside sure & cents
VhbXbeside sure & currency
eVacbeside sure & few
dZXcbeside sure & first
aaZcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbWYbeside sure & of 4
bcYabeside sure & round
bcYYbeside sure & scaled
adXabeside sure & start
adbXcents
YecWcents & among things
WffTcents & before things
ZecVcents & behind things
XfYZcents & currency
cbXacents & of 1
YedVcents & of 2
aebVcents & of 3
XgaYcents & of 4
eYWccents & round
Ycaacurrency
VfcXcurrency & among things
YdZacurrency & before things
Xabdcurrency & behind things
Uebbcurrency & of 2
aYcZcurrency & of 3
acYacurrency & of 4
ZcaZend
Xdaaend & among things
bcZYend & cents
UeZdend & currency
ZeZZend & of 1
acaZend & of 2
ZcZaend & of 3
adbWend & of 4
ZcaZend & round
cXacfew & among things
ZZacfew & before things
acdUfew & cents
YeXbfew & currency
dcYXfew & of 1
bYbbfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYZcfew & round
fVbZfew & scaled
bbYZfirst
bYZbfirst & among things
Wcacfirst & before things
cbYZfirst & behind things
acZZfirst & cents
adZZfirst & currency
ZdZZfirst & end
cZZafirst & few
ccYYfirst & last
ccYYfirst & of 1
dbVafirst & of 3
fZWafirst & of 4
acYafirst & round
bcZZfirst & scaled
abaYform 
YgYYform .00
caWbform 0
hWZYform 0,0
XdfWform 0,00
bbVeform 0,000
fVaaform 0,000,000
QmYaform 0,000.00
tPVXform 0.0
WfeVform 0.00
eaXaform 0.000
Ugaaform 0.000,00
SjZaform 0.000.000
bcZYform 00
Teeaform 00,00
lUXYform 00,000
oRXYform 00.0
ZeYYform 00.00
YfXaform 00.000
WfZaform 00.000.000
ccYYform 000
XeZaform 000,00
iScYform 000,000
UfcZform 000.00
TkYaform 000.000
iaVXform 0000
dbYZform 0000.00
kXWXform 00000
dYZaform 0000000
SkZZform 00000000
Vfaaform 00000000000
deYVformer 0 away
bcZYformer 1 away
abbYformer 2 away
aabYformer 3 away
adWaformer larger
cbbVformer smaller
kTTeglued <
ebbVglued >
acaYlargest
ZbdWlargest & among things
aZdYlargest & before things
acbYlargest & behind things
aYVhlargest & beside cents
bcgRlargest & beside currency
acaZlargest & beside sure
bcXZlargest & cents
YcbZlargest & currency
acaYlargest & end
abcWlargest & few
acZYlargest & first
bcaYlargest & last
bcYYlargest & of 1
abcXlargest & of 2
YbdXlargest & of 3
bbbYlargest & of 4
bcYYlargest & smallest
cabWlast & before things
acbXlast & cents
ZcZZlast & end
ccYYlast & of 1
abaYlast & round
abaYlast & scaled
eaaWlater 0 away
dbYYlater 1 away
acYalater 2 away
baYblater 3 away
eaVblater larger
ZcbXlater smaller
bcYYof 1
Ybbaof 2 & before things
ccYYof 3
dYZZof 3 & among things
cfWXof 3 & before things
beXXof 3 & behind things
ddXXof 4
ebYXof 4 & among things
eScdof 4 & before things
bgXWof 4 & behind things
YeaYround & before things
acaZround & behind things
aZdZround & currency
bcYZround & of 1
bcaXround & of 3
ceXXround & of 4
ZcaZround & scaled
TXfgsays apiece
KMmssays each
ZfZYsays every
iaVXsays gia
TNimsays moi
Safdsays per
iaWWsays tong
hfWSsays total
WLilsays x
abaYscaled
bbbYscaled & among things
cbYZscaled & before things
acbYscaled & behind things
faXYscaled & currency
acZZscaled & of 1
acbXscaled & of 2
adaXscaled & of 4
cXZcsize 1 & among things
ZcYasize 1 & beside cents
XccZsize 1 & beside currency
eVacsize 1 & beside sure
YdeUsize 1 & cents
ZeWbsize 1 & currency
caYasize 1 & first
acaXsize 1 & largest
ddYXsize 1 & of 1
bYabsize 1 & of 2
cbYZsize 1 & of 3
daXasize 1 & of 4
fVbZsize 1 & scaled
cZZbsize 1 & smallest
bcZYsize 2
accWsize 2 & before things
cdZWsize 2 & behind things
daWasize 2 & beside cents
fZbVsize 2 & beside currency
caYasize 2 & beside sure
bcYYsize 2 & cents
VecZsize 2 & currency
YeaYsize 2 & end
aXcasize 2 & few
ccXZsize 2 & first
acbWsize 2 & largest
bcaYsize 2 & last
ccXYsize 2 & of 1
aabYsize 2 & of 2
ceWYsize 2 & of 3
ggXRsize 2 & of 4
bbaYsize 2 & round
ccYYsize 2 & scaled
dcVasize 2 & smallest
abbYsize 2 & start
ccYYsize 3
dcaVsize 3 & among things
bbYasize 3 & behind things
gXUdsize 3 & beside cents
eSbdsize 3 & beside currency
UgbZsize 3 & cents
Yabbsize 3 & currency
ZcbYsize 3 & end
cbXasize 3 & first
bcZYsize 3 & largest
bcaXsize 3 & last
bcZZsize 3 & of 1
ccZYsize 3 & of 2
dbZXsize 3 & of 3
edYWsize 3 & of 4
acZZsize 3 & round
ZdYZsize 3 & scaled
ccYYsize 3 & smallest
gXWbsize 3 & start
cbZYsize 4
cZaYsize 4 & among things
bYZcsize 4 & before things
ebZWsize 4 & behind things
eWXdsize 4 & beside cents
iZWXsize 4 & beside currency
dZZZsize 4 & beside sure
abVdsize 4 & cents
bcZYsize 4 & currency
cbYZsize 4 & end
ccXasize 4 & first
cZaZsize 4 & largest
cbZYsize 4 & last
acZZsize 4 & of 1
caYasize 4 & of 2
eacUsize 4 & of 3
dcWZsize 4 & of 4
ZcaZsize 4 & round
WdeXsize 4 & scaled
ZeZYsize 4 & smallest
cZXdsize 4 & start
ZcaZsize 5
ZccXsize 5 & among things
XgYZsize 5 & before things
ZcbYsize 5 & behind things
ebYXsize 5 & beside cents
WfZasize 5 & beside currency
aeYYsize 5 & beside sure
fZWasize 5 & cents
eYXasize 5 & currency
ZdaZsize 5 & first
ZcZasize 5 & of 1
YccYsize 5 & of 2
cbaXsize 5 & of 3
YfXasize 5 & of 4
ZcaZsize 5 & round
YdbZsize 5 & scaled
ZdZZsize 5 & smallest
ZeXZsize 5 & start
ZcaZsize 6
XddWsize 6 & among things
bfUasize 6 & before things
XgYYsize 6 & beside cents
ccUcsize 6 & beside sure
dYaZsize 6 & cents
eWbZsize 6 & currency
ZcaZsize 6 & end
Xcabsize 6 & first
acZZsize 6 & last
ZdZZsize 6 & of 1
acaZsize 6 & of 2
Xcbbsize 6 & of 3
YccYsize 6 & of 4
ZcaZsize 6 & round
Ycaasize 6 & scaled
YeZZsize 6 & smallest
ZdYasize 6 & start
acZZsize 7
adZYsize 7 & among things
XiWZsize 7 & before things
bcYZsize 7 & behind things
fZYXsize 7 & beside cents
cbYYsize 7 & beside sure
bbYasize 7 & cents
fWYasize 7 & currency
acZasize 7 & end
bcZZsize 7 & first
acYZsize 7 & largest
ZdZZsize 7 & last
adYZsize 7 & of 2
cbYYsize 7 & of 3
afXZsize 7 & of 4
acZZsize 7 & round
adYZsize 7 & scaled
acZZsize 7 & smallest
VhZasize 7 & start
cbXZsize 8
ecVZsize 8 & among things
ZeXZsize 8 & behind things
adZYsize 8 & beside cents
ccYZsize 8 & beside sure
WfZasize 8 & cents
Vfaasize 8 & currency
ZdYasize 8 & end
cbZZsize 8 & first
dbXZsize 8 & largest
bcYZsize 8 & last
caaZsize 8 & of 1
bdWZsize 8 & of 2
dcWYsize 8 & of 3
ccXZsize 8 & round
dbXZsize 8 & scaled
Siaasize 8 & start
bbXasmallest
dZXcsmallest & among things
YdYbsmallest & before things
cbYasmallest & behind things
caaYsmallest & beside cents
baYbsmallest & beside currency
cYZbsmallest & beside sure
ZcdXsmallest & cents
bcXasmallest & currency
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bcYasmallest & last
ccYYsmallest & of 1
caXbsmallest & of 2
ccZXsmallest & of 3
cbXZsmallest & of 4
adYZsmallest & round
bbZYsmallest & scaled
gVZbstart & among things
Wcacstart & before things
XkWXstart & cents
dcZVstart & currency
ebXXstart & of 3
fabUstart & of 4
ccXZstart & round
iWZXunit a
VhZaunit aed
Thaaunit and
deVZunit aud
kWZUunit ba
Vagaunit baht
hWaXunit bath
gYYXunit bay
ZfYYunit bon
RlYZunit bucks
aYfYunit c
VkVaunit cad
Xdaaunit canada
eXZaunit canh
Xeaaunit cedis
QnYZunit cents
Weaaunit chai
Xdaaunit chf
YgXZunit chin
daYZunit chuc
dZYaunit cu
YcbZunit d
daXZunit do
hZXYunit dollar
XgYZunit dollars
hVcWunit dong
UfeWunit eight
dZYZunit eleven
bfWZunit euro
bdXZunit euros
Wfaaunit fifteen
YeYZunit fifty
XfWcunit five
SkZZunit fiver
XfYZunit forty
aZWgunit four
dXZaunit grand
bbYaunit hai
jTgTunit half
caZZunit hundred
XcbZunit k
Ycaaunit kd
Xeaaunit ksh
Zcaaunit lakh
adXaunit lam
Ycaaunit lit
tNVYunit m
Ycaaunit man
fVaaunit million
gbXWunit mot
UiZaunit n
ZdZaunit naira
jWYXunit nam
Xeaaunit ng
WhXaunit nghin
Ycaaunit ngin
fcXWunit nine
Xeaaunit nineteen
VgYaunit ninety
iPkUunit nua
qTYUunit one
OrZVunit p
Weaaunit php
gZYYunit pound
hXVbunit pounds
eYUeunit quid
XZYgunit rand
fXYaunit rm
VhZZunit rs
bbYZunit ruoi
VcdZunit rupees
iZWWunit sau
Wfaaunit seventy
abXcunit six
WfZaunit sixty
ecYWunit tam
cZZaunit te
ebYXunit ten
RicZunit tenner
XfZaunit thb
WgYZunit thirty
cYaaunit thousand
XdVfunit three
WgZZunit tr
XfYaunit tram
ZcZZunit trieu
mTZWunit tu
VhYaunit twd
ViYZunit twelve
ZdZaunit twenty
dWVhunit two
iVYZunit ty
VhYaunit uc
RhcZunit usd
Weaaunit vnd
eZYZunit won
Vgaaunit xi
aeXaunit yen`
