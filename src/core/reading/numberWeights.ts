// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `bcaW< ! !
cdXX< # #
WiVa< # %
gXZX< # (
afXX< # +
dUYg< # ,
dZYa< # -
bdXZ< # .
ceXX< # :
beVZ< # =
eaYY< # a
gWaY< # adults
UiXb< # am
iZXW< # and
aPjc< # at
bdWa< # b
WgYa< # ba
XeZa< # bag
ViXa< # bags
YfXa< # bai
fbUa< # ban
XfYZ< # bananas
VjWa< # bao
XgXa< # bat
ccWa< # be
VeeX< # beer
XhYZ< # beers
acaZ< # bia
WhXa< # bich
caYa< # binh
VjVa< # bo
eZXa< # bong
WiZY< # bonus
XhXZ< # books
XfZZ< # bowl
WafZ< # boxes
XfYa< # bread
WgZZ< # breakfast
XfZZ< # brushes
WgXa< # bua
XfaY< # buoi
UjaX< # bus
gXaY< # by
WhXa< # ca
XiZX< # cab
biQb< # cai
WgZZ< # cake
XiWZ< # can
YeYa< # candles
VhZZ< # cap
XeZZ< # card
WfZZ< # carrots
bdWa< # cay
aeXZ< # chai
YdZZ< # cheese
fYXa< # chi
eZZY< # chia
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
XfYa< # cuoc
bdWa< # cuon
YfYZ< # d
WhXa< # days
dbYY< # dc
WhXa< # dem
cZZa< # dien
XfZa< # dinner
ceXW< # do
dcVa< # doi
ZfWa< # don
bcXZ< # dong
bfUa< # dua
VZfa< # duoc
WiYX< # eggs
XfZZ< # entry
dYaZ< # euro
fXaZ< # f
WkYW< # feb
WWiZ< # film
XeaZ< # fitting
ldVR< # for
gXaX< # from
WfZa< # fuel
aeWZ< # g
ZdYa< # game
dbYZ< # games
afWZ< # gb
adWa< # gia
XgYa< # glasses
XeaZ< # gloves
agVZ< # goi
dZZZ< # got
XeaZ< # groceries
lYTZ< # h
XfaZ< # headphones
UkWa< # het
iVYa< # hip
caZY< # hop
bYWf< # hours
afVZ< # hrs
XfYa< # hu
hXZX< # in
ebWa< # inch
WfZa< # internet
YfZY< # is
WgYZ< # jars
fcZV< # k
WkWY< # kg
XgXa< # khach
VgZa< # khoi
bbbX< # kids
dcWZ< # km
deVZ< # ky
agWY< # l
gXXa< # la
eWcY< # lan
WgXa< # lang
dcXY< # lb
WfZa< # lbs
WbfY< # limes
YiVZ< # lit
VbfZ< # litres
ZfZX< # litter
WiWa< # lo
WgXa< # loc
cdWZ< # lon
XfYa< # lunch
YfYa< # luot
ceVZ< # ly
VmYV< # m
XfYa< # mam
bdYY< # mat
XfXa< # mau
XeYa< # met
XbeY< # mieng
caZY< # miles
bdWa< # ml
YgXZ< # mm
XgXa< # mon
WgYa< # months
adXa< # mui
bdZX< # n
ViYY< # nam
XfZZ< # nappies
iWaW< # ngan
aiVY< # ngay
gfPa< # nguoi
fYXZ< # nhan
Waea< # nights
XfXa< # nop
nSXY< # of
fXaY< # on
nSYY< # over
XfZa< # p
ViWa< # pack
YfYa< # packs
VhYa< # paid
XgXZ< # pairs
WhZZ< # parking
XfYa< # pcs
VeWf< # people
YeYa< # phan
fZWZ< # phong
WgYa< # phut
XgYa< # pillows
YeYa< # pints
XeYa< # pizzas
XgYZ< # pk
YeYa< # plants
beYW< # plus
XfZa< # popcorn
WhXa< # qua
XfXa< # quyen
iVZY< # r
Xdaa< # rice
gVZZ< # room
WgYa< # s
XfYZ< # sandwiches
YgXZ< # sao
XeZa< # shirts
YeZZ< # shoes
TjYZ< # show
XeZa< # soap
XeaZ< # socks
XfZZ< # sponges
XfZZ< # stamps
XgXa< # suat
XfXb< # sugars
YdaZ< # sushi
VgZa< # ta
ebXY< # tam
hXYY< # tan
oVWV< # tang
Xeaa< # tea
eZXZ< # th
gbXX< # thang
XfYZ< # thu
dbXZ< # thung
WgZa< # thuong
WddY< # tickets
ZgWZ< # tieng
gXZZ< # till
XfaY< # tip
hdUW< # to
XfYa< # toi
gXaX< # tr
Weaa< # tra
XgXa< # trai
adXa< # trang
jXaU< # trieu
VgZa< # trung
hcUX< # tuan
WfYa< # tuoi
cbXa< # tuyp
eYZZ< # vay
UjXa< # ve
adXZ< # vi
VhXa< # vien
XdZa< # vitamins
gYXZ< # voi
YeYZ< # w
acYZ< # was
VgaZ< # water
WgYZ< # wine
XfaY< # wipes
XfYa< # wks
bKih< # x
ZeYa< # xe
XfZa< # xoi
XfZZ< # yoga
YeYa< % =
UkWa< % con
XfYa< % duoc
WhXa< % la
hVYa< % of
gXZZ< ' m
gZYX< ' s
kTXa< ( goc
iVYa< ( was
hWYa< ( were
YeaY< + tip
XfZZ< , #
Weaa< , a
gXZZ< , about
cbZY< , and
XdaZ< , another
cZZa< , balance
XeZa< , bim
XfYa< , bread
VhZZ< , ca
YdaZ< , candles
YfXa< , cf
YeZZ< , cheese
XeZZ< , com
XYae< , di
WgZa< , dien
YdZa< , dinner
Vgaa< , dua
YdZa< , duoc
VgZZ< , earned
XeZa< , extra
eYaZ< , first
UhZZ< , gas
XeZa< , giay
ZaYe< , got
Xeaa< , het
daZX< , hoa
caZZ< , internet
XeaZ< , medicine
eZaX< , mua
iVZZ< , no
XfZZ< , nuoc
fYYZ< , only
WfZa< , paid
YeZa< , petrol
XfZa< , phi
XfYa< , pho
WfaZ< , pin
WhZZ< , r
XfZZ< , rau
XfZa< , ship
gXaY< , size
UkYX< , so
XfaY< , soap
XeZa< , takeaway
XfZZ< , tea
gXZX< , the
TmYX< , then
WfZZ< , thit
UiXb< , thu
WfZZ< , thuoc
UiYa< , thuong
UjYZ< , tip
WiYY< , tips
TiZa< , tong
XeZa< , total
XfZZ< , toys
cZaZ< , trung
WfZa< , vay
WfZa< , vo
qOXY< , was
daYZ< , water
XfZZ< , wine
VgZa< , xang
Xeaa< , xoi
ZdaY< - #
Ydaa< - eleven
beYY< . #
QlaZ< . +
gXZY< . -
eZaY< . a
XeZa< . accountant
SjZZ< . add
WfZa< . adobe
Ycaa< . allowance
Vgaa< . and
ZfaW< . anh
ZeaX< . ao
Ycaa< . app
Ycaa< . auto
iWYY< . ba
XZaf< . babysitter
Xdaa< . babysitting
dYaZ< . bac
mTaU< . ban
YeYa< . batteries
ZeaX< . beer
gXZZ< . bench
Xeaa< . benefits
bgZV< . bia
VgaZ< . bim
Xeaa< . bingo
Weaa< . boba
XhZX< . boi
Weaa< . bonus
Xdaa< . books
dYWd< . bought
UaiX< . bread
XfZa< . breakfast
hUZa< . btc
TiZZ< . bun
iZXW< . bus
gXZY< . bust
XhZX< . ca
YfZY< . candles
Vfaa< . cashback
hVaX< . cat
Ycaa< . cf
gWaZ< . chapter
YdZa< . cheese
XiZW< . chi
XfaZ< . childcare
hVaY< . cho
XeZa< . chocolate
iVZY< . chu
VgZa< . chuyen
WfZZ< . cinema
bWad< . cleaned
XfZZ< . clothes
WfaY< . coat
ViZY< . coffee
ddYX< . com
ZdaY< . commission
mRZY< . con
gYaW< . cong
Xdaa< . costco
XgYZ< . cot
Xeaa< . curtains
gWaY< . day
fXZZ< . deadline
ZcZZ< . dentist
XeaZ< . detergent
iVaX< . di
WfZZ< . diapers
bWae< . did
XeZa< . dien
UiZa< . diesel
XfZa< . dinner
Wfaa< . dividend
Weaa< . dividends
WjWZ< . do
kSaY< . doi
eZaX< . don
Ugaa< . donated
WfaZ< . drinks
SkZZ< . dua
VfaZ< . earned
XeZa< . elec
YdZa< . electric
WfZa< . electricity
UiZZ< . expense
XeaZ< . eyebrows
gXaX< . flat
XfZZ< . flights
XfaY< . flowers
fXZZ< . flyers
ZdaZ< . food
XeZa< . formula
UhaZ< . found
XgYY< . fruit
VhZZ< . fuel
XfZa< . games
YeZa< . gao
beYY< . gas
Uhaa< . gave
WfZa< . ghi
gWaY< . giam
eZZY< . giay
WhaY< . gloves
Vgaa< . gop
WjYX< . got
XfaZ< . grab
XgYZ< . groceries
bcaY< . gym
WgYa< . haircut
fXaZ< . has
bYYd< . hay
gWaY< . he
WfZa< . headshots
gXZZ< . hen
VhYa< . het
hWZZ< . hit
gXaX< . hive
VgZZ< . hoa
WbfY< . hotel
hVaZ< . house
acaX< . ice
eXaZ< . icloud
iVZZ< . im
Weaa< . income
XeZa< . insurance
Xeaa< . interest
VgZa< . internet
eXaZ< . invoice
gWaX< . iphone
WfaZ< . jacket
Uhaa< . just
XceX< . karaoke
XgaY< . kem
hVaX< . lanh
gWaZ< . laptop
WgYZ< . lau
bcaX< . laundromat
XiZX< . laundry
YVah< . lay
fXaY< . level
Xeaa< . limit
WhZZ< . load
nPZZ< . lop
ccZY< . lost
Weaa< . lottery
ZeZY< . lunch
TjaZ< . luong
Wfaa< . macbook
TjZY< . made
WhZY< . makeup
XfaZ< . medicine
aeZY< . milk
iUaZ< . minh
Wfaa< . mortgage
XeZa< . mot
dWZd< . mua
hXbW< . mung
XeZa< . museum
hXZW< . my
Xeaa< . nails
mSXY< . nam
Ydaa< . nappies
hVaY< . nay
jUaY< . need
gUaZ< . nem
Xdaa< . netflix
cZaZ< . new
WfaZ< . nha
iVaY< . nhac
UiYa< . nhan
lTbV< . nhap
Xeaa< . nhau
iWZY< . no
jSZZ< . nong
XeaZ< . noodles
VgZa< . nuoc
WfZa< . o
iUZY< . only
eXaZ< . other
hWZX< . our
ZhXX< . paid
VhZZ< . paint
XhYZ< . parking
WfZa< . paycheck
Vfaa< . paying
Xdaa< . pension
YeZZ< . petrol
Weaa< . pharmacy
YfaY< . pho
WfZa< . phone
mTXY< . phong
VgZa< . pin
fYaX< . ps
ZgYY< . put
ViZY< . quat
Ycaa< . quolo
cZZa< . r
bbaY< . ramen
gWaZ< . ran
UiaY< . rau
hVaX< . read
UjZZ< . received
Weaa< . recieved
Wfaa< . record
UhZa< . refund
Vfaa< . refunded
RlWc< . rent
acaY< . rice
kUXY< . room
Ycaa< . royalties
UhaZ< . sach
Xdaa< . salad
UjZY< . salary
Xdaa< . sallary
Vfaa< . salry
XeZa< . sandwich
Uhaa< . save
SjaZ< . saved
Wfaa< . scholarship
ZXea< . scooter
cZZZ< . send
UhaZ< . sent
adaX< . shampoo
hYZW< . ship
WgaY< . shoes
ZeaX< . sim
gWaY< . sinh
XfYa< . sip
iXZW< . size
WfaZ< . socks
WVfd< . sold
SnZW< . spent
Xeaa< . spotify
cbZY< . stamps
Xdaa< . stipend
ViaX< . sua
Weaa< . subscription
WgZY< . sunscreen
XfaZ< . sushi
WfZa< . swimming
WfZZ< . takeaway
YfYY< . taxi
Xdaa< . tesco
gWaY< . thang
hWbW< . thay
ecWY< . the
Vfaa< . them
WfZa< . therapy
eXaZ< . thim
ZeYZ< . thit
cfZU< . thu
XfZZ< . thuoc
Ydaa< . thuong
VWdg< . tickets
VgZa< . tieu
VgaZ< . tips
gWaY< . toan
hVaY< . toi
WddY< . tolls
cbZY< . tom
WfZa< . ton
TfYe< . took
Vgaa< . total
WgZZ< . toys
ZdaZ< . tra
XfaY< . train
VgaZ< . tram
UhaZ< . transferred
mQZZ< . troi
bcaX< . trung
fWaZ< . tuan
WfaZ< . tv
WfaZ< . uber
UhaZ< . used
aWad< . va
VgYa< . vay
jUYY< . ve
XeZa< . vegetables
Xeaa< . vet
XeaZ< . vitamin
ZdaZ< . vo
WgZa< . wages
gVaZ< . waited
aYad< . walked
Xdaa< . watch
VhaZ< . water
gWZZ< . whats
cbaW< . whey
XfZZ< . wifi
WhZY< . wine
VjYY< . won
XiXX< . xang
agYW< . xe
WgXa< . xoi
WgZY< . yoga
Wfaa< . zorblax
ZeZX< / #
bdWa< : #
Ycaa< : luong
Xeaa< : salary
gaXY< a #
WgYZ< a bag
Weaa< a bet
XfZa< a bike
XfZZ< a burger
Xdaa< a cab
WgZY< a card
WgZZ< a chair
ViYZ< a charger
WhYZ< a concert
WhZX< a course
XfZZ< a donation
UhZZ< a dress
Ycaa< a friend
XeZa< a haircut
XfYa< a hotel
VhYZ< a jacket
ViYZ< a lamp
WgZZ< a magazine
XfZZ< a massage
XgYY< a movie
XgZY< a museum
fXZZ< a new
Xeaa< a painting
WgZZ< a pan
YeZa< a pint
XfZZ< a pizza
YfZZ< a present
Xdaa< a roll
Vfaa< a room
XeZa< a sandwich
ViZZ< a taxi
dYaY< a translation
WgZZ< a watch
XeZZ< account ,
Xeaa< add income
Ycaa< afternoon ,
Vfaa< afternoon for
VgZZ< again ,
YdZa< ago ,
WfZa< ago for
YdZa< aid batteries
XeZa< airbnb payout
YdZa< aldi run
ebYY< am ,
XeaZ< an ca
aeZX< an dam
eWaa< an dc
Weaa< an duoc
TkYZ< an meo
XdZa< an pho
bgYV< an sang
TbYi< an toi
TkaX< an trua
WgYZ< an umbrella
WgYa< an uong
UiZZ< an vat
ZeZY< and a
Xdaa< and back
YdaZ< and books
YdZa< and childcare
UiZa< and got
WfaZ< and paid
Vfaa< and spent
YfaY< and then
Weaa< anh dua
Xdaa< anh duoc
adYZ< anh em
cbWa< anh nam
Ycaa< anna for
WfaZ< ao cu
acZZ< ao dai
YfXa< ao het
WiYY< ao khoac
WfaZ< ao mua
adZY< ao phao
gWaY< ao sale
lQZZ< appt tues
fYaY< at no
kSZZ< at number
dbYY< b ,
YdZa< ba cho
XfZa< ba muon
acYZ< ba ngoai
Weaa< ba noi
WgZZ< baby food
ZdZZ< back ,
WgZZ< back the
Ycaa< bag ,
eXaY< bag for
ddYX< bags ,
YZgX< balls at
VgaZ< ban chai
YaZd< ban dc
WbYf< ban duoc
Weaa< ban hang
hWbX< ban het
dYaZ< ban iphone
YdZa< ban lai
Ydaa< ban muon
caZZ< ban nhac
XcYd< ban tru
WfZa< ban xoi
cZaZ< bang keo
Tiaa< bang the
eYaY< banh can
WiZX< banh kem
WcfX< banh mi
eYaY< banh tet
Vfaa< bank fee
eYYa< bao gia
ViZY< bao hiem
UhYa< bao tho
dXaa< bao ve
XfZa< base pay
YfXa< bat bun
WgXa< bath towels
Xdaa< bay het
Vgaa< be na
jTaY< be nang
XeZa< beer was
YfYZ< beers for
fYZY< before the
dZaZ< benh vien
UiYa< bi da
Xdaa< bi phat
Xdaa< bi tru
YfXa< bia het
YdZa< bieu ba
WeZa< big shop
XdZa< bike ,
dXaa< bike for
XeaY< bike was
Weaa< bill ,
VgaZ< bill for
Ugaa< bill is
TjZZ< bill was
Xdaa< binh gas
dZaY< binh sua
Xdaa< birthday ,
WfaZ< birthday money
hWYZ< blood pressure
adaY< bo cho
Weaa< bo gui
XdaZ< bo het
caaY< bo hoa
XeaZ< bo me
TiZa< bo ra
ZcaZ< bo thang
kRaZ< bo thuoc
WfZa< bo vo
Xdaa< boi duong
Ycaa< boi thuong
XgZY< bong den
Sjaa< bonus of
XfZZ< book ,
Ycaa< books ,
WgaY< books for
Wfaa< booth rent
WgaY< boots for
XeZZ< boss sent
VhZZ< bot giat
Ydaa< bot het
YdaZ< bought childcare
eYaZ< box of
WXah< boxes at
eZXa< bread ,
VgaZ< bread for
dYaa< bread was
YdZa< breakfast ,
Xdaa< brother covered
Wfaa< brought in
Xdaa< bu them
bbYa< bua nay
XeZa< bubble tea
dbYY< bun bo
ZfZY< bun cha
XeZa< bun hen
VbZf< bun rieu
Xdaa< burger ,
bbaY< burger for
VgZa< bus for
kRZZ< bus leaves
XeZa< bus pass
gXaY< but got
kTZY< buyt so
VhZZ< by card
eXZZ< by the
VhZa< ca chua
fYaX< ca dem
Xdaa< ca duoc
VgZa< ca nam
dXaa< ca nha
cdXY< ca phe
cbaX< ca thu
XhWa< cai ao
VhYZ< cai ban
WfZa< cai ghe
XfYa< cai khac
VgZa< cai quat
VgZa< cai tu
eVgW< cai x
Xdaa< cake was
Xeaa< cam on
VgZZ< came ,
Sjaa< came in
RlZa< came to
WXed< camp ,
kSZZ< can mua
Xdaa< candles ,
Xdaa< candles for
Xdaa< cao dan
dYaY< cao su
gVZa< cao thu
Ycaa< car insurance
XfZZ< car park
WjZX< car wash
Xeaa< card bill
Xeaa< card for
Ugaa< cash out
VhYa< cat co
ZfYY< cat food
UiZY< cat toc
Xdaa< cay het
WfZa< cha ca
Ycaa< chai duoc
WgXa< chai nuoc
Xeaa< chair ,
adaX< chair for
WeaZ< chan het
Weaa< change oil
ccZX< chao luon
UiZZ< charged me
YeZZ< charger -
WfZa< charger for
Xdaa< charger was
WfaZ< chau cho
XfZZ< chay grab
hUaZ< chay luc
Xeaa< cheese for
VhaY< chi co
cZaZ< chi lan
Wfaa< chi tieu
VhYa< chi vang
XeZZ< child benefit
XeZa< child support
XdZa< childcare ,
XeZa< childcare was
Tiaa< chipped in
hVaY< cho anh
ZhWZ< cho ba
XhYY< cho be
Xdaa< cho bo
ccaX< cho chau
dYaZ< cho chi
Ydaa< cho chong
gWaY< cho chu
fXZa< cho co
UfYd< cho con
WhXa< cho dem
fXaY< cho di
XeZa< cho het
agZV< cho khach
Ycaa< cho linh
Vgaa< cho ma
Wfaa< cho me
gWZZ< cho meo
acYa< cho minh
eXaY< cho ong
Xdaa< cho sep
WiZY< cho them
XeZa< cho thit
cVfX< cho thue
WfZa< cho tien
VhZa< cho toi
Weaa< cho tuan
Vgaa< cho vay
ZcaZ< cho vo
Zcaa< choi het
Xdaa< choir subs
YeZa< chong cho
UhaZ< chong dua
WhYa< chong nang
Weaa< chong tang
Ycaa< chong vay
Xdaa< chu cho
dXZa< chu nhat
VkXY< chu tu
UiYa< chung cu
hXYY< chup anh
YdZZ< chup hinh
WgZZ< chuyen can
XeZa< chuyen khoan
VbZe< chuyen nham
Xdaa< cigarettes for
YhYX< cinema tickets
Zcaa< ck lai
YdYb< class ,
XeaZ< cleaner ,
Xeaa< cleaner for
Weaa< client paid
adZX< clothes for
YdaZ< club entry
Xdaa< co dau
Weaa< co hanh
VgZZ< co lan
Weaa< co tuc
WhXa< coc che
VhYa< coc truoc
XeZa< coffee ,
XeZa< coffee was
gWbX< coffee with
WgYa< com ga
XfZZ< com hop
TkXa< com tam
WeZa< com trua
mTWZ< comes at
Ycaa< con :
WfaZ< con be
gWYa< con co
YfYZ< con duoc
XeZa< con ga
YfZZ< con gai
gWaZ< con minh
Uhaa< con trai
XgYa< concert ,
Ycaa< concert ticket
fXaY< cong #
fYaX< cong chung
Weaa< cong duc
gXaW< cong lam
Xeaa< cong ship
Ycaa< cong truong
jVaW< cong x
SlYZ< cost me
Wfaa< cost us
XeZa< cough syrup
VhZZ< council tax
XcYd< course ,
Weaa< cream was
VgZa< cu duoc
YhVa< cu hanh
Ycaa< cu het
gXXa< cua ba
dYaZ< cua chu
Vgaa< cua toi
XeZa< cuoi ban
Ycaa< cuoi het
SlXa< cuoi nam
lUYX< cuoi nhau
dZaZ< cuoi tuan
XfZY< cuong luc
Ycaa< curtains ,
Weaa< curtains for
WgYa< da ,
bbaX< da cay
Vgaa< da chi
ZcaZ< da day
Xdaa< da het
eWdW< da lat
TiZa< da nang
XeZa< da ve
eYaX< da vien
fWaZ< dai di
XfaY< dai hoc
Vfaa< dai ly
acaY< dam cuoi
Weaa< dam gio
UiYZ< danh rang
Wfaa< danh roi
VgZZ< dao cao
Xeaa< dat ,
UhZa< dat coc
dXaZ< dau an
dYaZ< dau ghe
TjZZ< dau goi
XeZa< dau het
Weaa< dau nanh
acZZ< dau phu
bcaX< dau tay
Ycaa< daughter transferred
ZaXe< day ,
Xeaa< day binh
XbeY< day rate
iUYa< day sac
XcZc< day them
eYaY< day tro
XbdZ< days ,
VWfe< days at
eZYZ< de danh
WgYa< dem duoc
ZcZa< den het
fXaZ< den led
WgZZ< dentist ,
bbaY< dentist for
XeZa< deposit ,
Uhaa< deposit back
Xdaa< detergent was
WfYa< di bien
iTaZ< di bo
VgZa< di cho
bcaY< di lam
WgYa< di sau
XeaZ< diapers for
XeZa< dich thuat
XeZa< dich vu
XgaX< dien nuoc
dZaY< dien thang
aeYY< dien thoai
bdZX< dinner for
Wfaa< dinner was
Ycaa< direct deposit
hWZY< divided by
TjZZ< do choi
WfYa< do cu
ZdaY< doan phi
hVZZ< doc duoc
bcZY< doc duong
XeZa< doctor ,
XeaZ< doctor for
WgZZ< dog food
WddY< dog walker
Xeaa< domain renewal
caZY< donation ,
XeZa< donation for
Weaa< donation was
XfYa< done ,
Ycaa< dong ho
Ycaa< dong hoc
caaZ< dong phuc
adaX< door ,
VgYa< dot #
fXaX< dot lo
jVWb< down from
hVZZ< down to
Xdaa< dress cost
Wfaa< drinks for
Zcaa< driver salary
dZaY< du lich
Wfaa< dua lai
Ycaa< dua luong
SjYa< dua minh
WgYb< dua t
Wfaa< dua them
oPXb< dua to
UhYa< dua truoc
Xeaa< dua vo
VhYa< dui cho
Xeaa< duoc cho
ViaY< duoc tang
Xdaa< duoc thuong
UhZa< duoc tra
Zcaa< duong bo
WUZl< each for
YeYa< eggs ,
Xdaa< electricity ,
XeaZ< electricity for
XeaY< electricity was
Vgaa< em gai
dYaa< em trai
YcZa< etsy deposit
Weaa< evening class
XeZa< exam fee
Wfaa< expense list
SjaZ< expense of
Xdaa< extra hours
Xdaa< extra income
XeaZ< eye test
YfYa< f #
Siaa< fine of
WeZa< first half
WfaZ< first payment
XeZa< flat #
dYZa< flat ,
Weaa< flat white
WfZa< flight for
lRYZ< flight lands
WfaZ< flowers for
WhZY< food ,
Ycaa< food cost
WhaX< food for
Vfaa< food was
iYXX< for a
fYaX< for all
WfaZ< for biscuit
Ycaa< for candles
Weaa< for dad
Ycaa< for drinks
cZaZ< for gen
daZY< for her
eXaZ< for his
Ydaa< for lunch
Ugaa< for march
WgZa< for me
Ycaa< for petrol
nTYW< for the
WfZa< for two
Xdaa< for work
WeaZ< forget taxi
Wfaa< found a
Ycaa< freelance work
Xdaa< friday ,
Wfaa< from amazon
gXYZ< from the
Weaa< from work
YdZa< front ,
ZdaY< fuel for
XfYa< full set
ZZda< fund ,
VfZa< ga duoc
hVaY< ga r
ZeXa< ga ran
dZaY< ga ta
VhYa< gai cho
gVaZ< gai co
Xdaa< gai muon
Vgaa< gai tang
XbZd< game ,
YdZa< games ,
WgZY< games for
YeYa< gao het
hVZZ< gao st
YeYa< gas ,
Ycaa< gas bill
Xdaa< gas for
ZcZa< gas het
VgZZ< gave back
WgZY< gave her
XeZa< gave him
Ycaa< gave kevin
UhbY< gave me
Xdaa< gave mom
Xeaa< gave the
Wfaa< gave us
VgZa< ghi thu
WfaZ< gia han
adaX< giam con
kTaY< giam duoc
nQXa< giam tu
dYaZ< gian giao
XdZa< giao hang
YdZa< giao trinh
WfZa< giat het
XgWa< giay #
Weaa< giay het
Ycaa< gift card
UhaZ< gift of
Ycaa< gioi han
XeZa< giong het
WfaZ< giu xe
VcZe< giup viec
dZZZ< give me
XgYZ< glasses ,
YeZa< glasses for
daaY< goi cho
aeYY< goi dau
XfXa< goi mi
Wfaa< goi ve
cbYY< gon lay
XfZZ< got a
Xdaa< got lunch
UhZa< got me
Vgaa< got paid
Weaa< got the
ZcaZ< grab bike
Xeaa< groceries for
WfZa< groceries was
cZaY< gui gop
VhYa< gui lai
Weaa< gui len
Vfaa< gui me
WfZa< gui minh
WfZa< gui tien
Weaa< gui ve
VgZa< gui vo
VfeW< gui xe
Weaa< guitar for
YfXa< gym ,
WgZY< gym -
WgaY< gym for
Xeaa< gym het
Ycaa< gym membership
XfXa< h duoc
WgYa< h sang
ZdZY< ha noi
XfZZ< ha sot
dZaY< hai ca
XeZa< hai la
Wfaa< hair removal
XgZY< haircut and
WdZd< hall ,
Wfaa< ham cau
gVZZ< han #
Xdaa< han muc
Ydaa< hang duoc
Ycaa< hang shopee
Xeaa< hanh ngo
Wfaa< have received
Wfaa< have spent
jUYZ< he nam
XeZa< headphones for
Xdaa< headphones was
Xeaa< heo dat
fWZa< her for
Ugaa< hiem co
Ycaa< hiem het
Ycaa< hiem la
Ycaa< hiem tra
bYdX< hit ,
Zcaa< ho khach
XeaZ< ho tro
Weaa< hoa la
VgZa< hoa qua
Weaa< hoa xanh
Wfaa< hoan lai
YdaZ< hoan tien
Wfaa< hoc bong
XeaZ< hoc het
UiZZ< hoc phi
caZY< hoc viec
aeZX< hoi cho
Ycaa< hoi nuoc
Xdaa< holiday pay
XhZX< hom nay
VgZa< hom qua
lSaX< hom thu
fXaY< hop giay
iTZZ< hop luc
daXZ< hop sua
XgZY< hot dog
Xdaa< hot hui
XfaY< hotel for
WjWa< hours ,
bWgY< hours at
gVZa< hpg gia
YfWa< hrs ,
WXiZ< hrs at
bdYZ< hu tieu
Weaa< hut bui
Xeaa< huy sent
fWaZ< i am
Vfaa< i bought
RkaZ< i earned
Wfaa< i found
UhaZ< i gave
fYYZ< i get
dgYT< i got
fZYY< i have
UhaZ< i lent
gVaZ< i lost
SkaZ< i made
VgaZ< i paid
Weaa< i put
Wfaa< i received
Vfaa< i send
fWaZ< i slept
SlZZ< i spent
gVaZ< i walked
SjaZ< i won
WgZZ< ice cream
YfZZ< ice creams
Ycaa< iced coffee
TiZZ< in ,
Xeaa< in .
dZYZ< in a
iWXZ< in at
WfZa< income :
Weaa< income list
UhaZ< income of
Ydaa< income tax
Wfaa< income today
beYY< inner tube
kTWa< instead of
YeZZ< insurance ,
Xdaa< insurance paid
ZeZZ< internet for
Xdaa< internet was
nTWZ< is at
jSaZ< is number
YeYZ< it ,
UdZe< it for
XfZY< it was
Xeaa< jacket ,
eYZZ< jacket for
eWaa< jacket was
Wfaa< just spent
acYZ< k #
WfZa< k +
fcaU< k ,
VkYY< k =
WfZa< k ca
fXaY< k di
yJUa< k dua
VhZZ< k gao
WgaZ< k grab
Wfaa< k nuoc
gXaW< k q
ZdaY< k quat
Vgaa< k quay
Weaa< k rac
WhXa< k run
UiZZ< k ship
WgZZ< k thit
mQaZ< k thoi
VgZa< k thuong
WhXa< k tv
SXXo< k x
WfaZ< k xoi
Xdaa< ke duoc
VgZZ< kem het
kSZZ< ket xe
XaYe< kg ,
aeWa< kg ban
YfYa< kg gao
gWdV< kg x
Ycaa< khach ck
YdZa< khach lay
VjYY< khach san
Vfaa< khach tra
UkYY< kham benh
cbYZ< kham rang
adaW< khau trang
Weaa< khoa cua
ZdaY< khoa duoi
TiZZ< khoa hoc
Wfaa< khoan chi
Uhaa< khoan thu
ZdZZ< khu hoi
WhXa< ki #
fWaa< ki nay
Ycaa< kia tieu
cYcY< kids ,
WfZa< kiem duoc
ViXa< ky #
WhXa< ky duoc
eaaW< ky han
dbWZ< ky nay
Ycaa< ky thit
bdYY< lach tray
XeZa< lai duoc
UhZa< lai minh
Zcaa< lai quat
Weaa< lai t
eYYZ< lai vay
eaZX< lam them
XYfa< lam toc
XfZZ< lamp ,
acaY< lamp for
WfaZ< lan cho
Weaa< lanh luong
Weaa< laptop for
Ydaa< laptop moi
Zcaa< laundry ,
XeaZ< laundry for
VhZZ< lay cong
gWYa< le phi
WiYZ< left me
Weaa< lent me
Weaa< lent tom
XfYa< level #
XcYc< li xi
WgZZ< library fine
bbZY< lien quan
WfZa< light bill
cWYe< light bulbs
dYZZ< limit of
WfZZ< linh cho
XeaZ< loan payment
Ycaa< loaned kevin
XeZa< loi duoc
XhWa< lon bia
dZaY< long xuyen
XeZa< lop xe
dZaX< lunch for
ZdaZ< lunch was
Ydaa< luong :
Weaa< luong cung
Ycaa< luong huu
Xeaa< luong kho
iVbW< luong t
iWaX< luong thang
Xdaa< luong tuan
Wfaa< luong ve
eZYY< m #
Vfaa< m het
bbYZ< ma cho
dbZW< ma het
cZaZ< macbook m
Xdaa< machine service
ZeZY< magazine for
UhaZ< mai con
dXaa< mai nha
bbaY< makeup for
Xeaa< makeup was
cZaZ< man hinh
YdZa< marathon entry
WhXa< march #
Xeaa< maria sent
aYeX< market ,
hUaZ< married for
XeYa< massage ,
Vfaa< mat toi
Xdaa< maternity pay
gWaY< mau nuoc
WgYa< may anh
UjXZ< may bay
Xeaa< may giat
WfZa< may in
YeaY< may lanh
WfZa< me ,
ZdZa< me a
VhZZ< me back
VgaZ< me cho
aeXa< me con
VhaY< me for
Xeaa< me gui
Uhaa< me my
Uafb< me the
WeZa< meal deal
WfaZ< medicine for
Xdaa< medicine was
mTWZ< meeting at
Ycaa< mi het
WfZa< mi ly
dbYY< mi tom
eXaa< mia has
YeZZ< milk ,
XhZY< milk for
Wfaa< milk tea
YeYa< mine ,
Vgaa< minh chi
Ycaa< minh gop
Uhaa< minh la
Ycaa< minh muon
Vfaa< minh tieu
Zcaa< minh vay
YUja< moi buoi
XUja< moi cai
WkUa< moi chuyen
RejX< moi dua
XZiW< moi nguoi
aeXZ< moi thang
Wfaa< mom sent
fWaa< mom turned
Zcaa< mon bai
Xdaa< monday ,
Vgaa< monday for
Weaa< monday was
XeaZ< money ,
Wfaa< money back
Xeaa< monthly income
dYZZ< more than
XbdZ< morning ,
gYaX< mot trieu
YfXa< movie tickets
Xdaa< movie was
Ydaa< mua ao
Ycaa< mua bia
Xeaa< mua boi
hWaY< mua cho
Ugaa< mua dat
Xdaa< mua gas
Xeaa< mua het
Weaa< mua hoa
Xdaa< mua internet
eWaZ< mua iphone
Wfaa< mua lai
Ycaa< mua pho
Ycaa< mua rau
Ycaa< mua sach
XeaZ< mua sua
ZWag< mua them
WfZa< mua thuoc
cZaa< mua vo
WfaZ< mua xang
Weaa< mua xe
Xdaa< muc in
gVZa< much is
Xeaa< mum was
eXaZ< mung tho
Xdaa< mung tuoi
XeZa< museum for
XfaZ< my aunt
XeaY< my bike
Xeaa< my boss
Weaa< my brother
XeZa< my camera
XfaZ< my cousin
Xdaa< my dad
Xeaa< my daughter
WeZa< my flatmate
XeZZ< my guitar
Xeaa< my husband
WfZa< my laptop
UhaZ< my last
XeaZ< my neighbour
Xdaa< my niece
XeZa< my part
VhYZ< my pham
Xdaa< my salary
Weaa< my savings
XeZa< my share
Weaa< my shift
Weaa< my sister
dZaZ< my son
Xeaa< my tenant
Xdaa< my uncle
VfaZ< my wife
Xdaa< n back
WeZa< nam cho
fYYZ< nam duoc
bcYZ< nam nay
Weaa< nam vay
gWZZ< nang spf
Ycaa< nanny salary
Ydaa< nap game
Xeaa< nap them
jTaZ< nay chay
WgYa< nay dc
WgYa< nay duoc
Xeaa< nay het
Thaa< nay la
Wfaa< nay tieu
YfXa< nd hand
YeZZ< neighbour ,
Ydaa< new glasses
WhYZ< new one
XeZa< new ones
UiZZ< new phone
WfZZ< new tyres
Vgaa< ngan hang
cYXd< ngay x
Zcaa< nghe het
gXaX< nghin ,
WfZa< ngoai cho
kTaY< ngu duoc
XaXg< nguoi ,
XfYa< nguoi duoc
gcSb< nguoi het
cbaX< nguoi ta
YXhY< nguoi x
jUaW< nha co
UiXa< nha duoc
eXaY< nha hang
Weaa< nha het
qMaZ< nha so
dZaY< nha thang
gWaZ< nhac chi
Xeaa< nhan cuoi
VgZa< nhan duoc
YdaZ< nhan luong
Xeaa< nhan phong
ZdZZ< nhan tho
WeZa< nhan vien
Xeaa< nhap them
Wfaa< nhat duoc
Xdaa< nhat la
iUZZ< nhat minh
fXaY< nhat n
Ycaa< nhat tieu
lTYY< nhau #
XbZd< night for
Ycaa< night prize
WcdZ< nights ,
WXiZ< nights at
kVYX< no .
Ydaa< no binh
VgZa< no dua
ThZa< no nam
XhWa< noi bai
WhZY< noi cho
UiaY< noi com
dXaZ< noi duoc
XeZZ< noodles for
eYYa< now ,
VhYa< nua can
WeZa< nua ky
Ugaa< nua thang
Ydaa< nuoc da
WfZa< nuoc het
Ycaa< nuoc leo
gXaY< nuoc mam
ZeYZ< nuoc mia
Ycaa< nuoc moi
ZeYZ< nuoc ngot
ZcaZ< nuoc suoi
Zcaa< o het
Uhaa< o to
XfYa< of #
Xaea< of em
YfYa< of socks
bYcY< of the
VkVa< of us
XgXa< of wine
WgYa< off ,
iTZa< offered me
Ycaa< office chair
XeZa< old clothes
XfZZ< old phone
hWZY< on a
XeZa< on arrival
gXaY< on march
lRZZ< on page
hXXY< on the
YgYY< one ,
YdZa< ong cau
Vfaa< ong noi
YdaZ< ong nuoc
UjYZ< out ,
oSWZ< out of
Ugaa< out today
Xeaa< overtime pay
Vgaa< owed ,
UhZZ< owed me
lRYa< owes me
eXYa< p #
XfZa< pad thai
WfZa< paid ,
Vfaa< paid back
aXZd< paid for
cZaZ< paid his
QidZ< paid me
ceZW< paid my
VhZZ< paid off
UhaZ< paid out
Xdaa< paid rent
Xdaa< paid sam
iUZZ< paid the
XeaZ< pan for
ZeZZ< paper for
YdZa< paper round
XeZa< parking ticket
VgZa< pay ,
Weaa< pay day
Uhaa< paycheck was
Vgaa< payday ,
Siaa< payment of
XgYZ< pens for
Weaa< pension came
XccZ< people ,
ccZX< per diem
Ugaa< phai tra
XeZa< phan em
Weaa< phan mem
VhYa< phan minh
WgYa< phan t
cbZY< phe goi
fXaZ< phi #
Ydaa< phi gui
Ycaa< phi het
acaY< phim co
XgYa< phim het
XeZa< pho het
Xeaa< phone ,
WgZZ< phone bill
ViZX< phone case
Xeaa< phone for
VYha< phong #
XgXa< phong bi
gYaW< phong so
fXaY< phong t
WfaZ< photo editing
Ydaa< photo shoot
fXaY< photos ,
fZaW< phu ho
bcZY< phu huynh
VgZa< phu quan
bXdZ< phu quoc
ZeaX< phuc vu
YeYa< pizza ,
Xdaa< pizza for
Xeaa< pizza was
XhYY< pizzas for
daZY< place ,
VhZZ< please note
Weaa< plus delivery
UfZd< pocket money
acaY< present for
XhXZ< price ,
WgZY< priya and
Xeaa< put down
dZYa< put in
gYXZ< q #
Xdaa< qua la
XfYa< qua tet
Xdaa< qua tieu
WhWb< qua trung
ViZZ< quan ao
Ycaa< quan duoc
YeYa< quan jean
XeZa< quang ech
Zcaa< quat duoc
bbaX< que han
TjYa< quet the
gWZZ< quit smoking
WgYa< quy #
dbXY< quy lop
Xdaa< quyen gop
XgWa< quyen sach
cZaa< ra san
dZaY< rang dot
ZeZY< rau muong
cZaZ< received #
Xeaa< received package
YfZY< red bull
jVWa< reduced from
TiaZ< refund of
UhZZ< refunded me
Xdaa< reimbursed tom
adZY< rent ,
Xdaa< rent received
YdZa< repairs ,
bcaY< repairs for
XeZa< repairs was
WfZa< returned my
SjaZ< returned the
YeYZ< rice ,
XfZZ< rice for
XfZa< roi ,
XgZY< roll ,
Ycaa< roof replaced
YdZa< room #
YgYZ< room ,
dZaZ< royal canin
XfYa< rua chen
UiYa< rua xe
bbaY< ruou ngo
eXZa< s ,
hXYZ< s at
Xeaa< s grave
Zcaa< s salary
Ycaa< s wages
caaY< sach cu
Ycaa< sach het
Weaa< salary ,
Sjaa< salary is
Weaa< salary march
TiaZ< salary of
Xdaa< salary received
VgaZ< salary was
TiZa< sale con
ThaZ< sale for
Weaa< salery came
WfZa< sales today
gVaZ< sam is
Wafa< san bay
XeZa< san het
WhZY< sandwich ,
XgZZ< sang duoc
caaY< sang gio
XeZa< sang het
fXaY< sang nay
YYae< sat for
XfaY< saturday ,
gWYZ< saturday at
Vfaa< saturday for
WfZa< sau cho
VhYa< sau dua
Ydaa< school dinners
WiZY< school supplies
XfYa< second hand
cZaZ< sent #
Xeaa< sent back
Xdaa< sent his
Xeaa< sent home
ShcY< sent me
Vgaa< sent the
WfZa< sep cho
Ycaa< sep thuong
pNZZ< set for
YeYa< shampoo ,
Weaa< shampoo for
fZaW< shift x
XfaZ< ship -
dcXY< shoes ,
XfZZ< shoes and
WfZZ< shoes for
adYZ< shop ,
Weaa< shop refunded
Zcaa< shopee hoan
YZYf< show ,
XeZa< sick pay
ZcZa< side job
ZdaY< sieu am
WhYa< sieu thi
Ycaa< sim card
kTYZ< sinh nam
aeYY< sinh nhat
Vfaa< sister was
ZgWZ< size #
fYZY< size l
bbYa< size m
caaY< ski pass
Xdaa< slipped me
YdZa< snacks ,
YeaZ< snacks for
XfZa< snacks was
VjXZ< so #
adYa< so ,
caaZ< so mi
ZcaZ< so sinh
beYY< soap for
Ycaa< soat ve
YfXa< socks ,
ZdaY< socks for
Weaa< sofa for
Wfaa< software update
RkaZ< sold for
XfYa< son ,
Xdaa< son earned
jTZZ< son turned
XeaZ< spend over
eYaY< spent #
Tiaa< spent about
adYZ< spf #
eXaZ< st #
Ycaa< staff salaries
Ycaa< stall fee
cbYZ< stamps ,
beYY< stamps for
dYaY< steam sale
Ugaa< sua anh
TiZZ< sua bot
gXZY< sua chua
YdZa< sua het
Xdaa< sua la
Xdaa< sua may
XhYY< sua xe
aeYY< sunday ,
WfZa< supplies for
Ydaa< sushi for
dZZY< swimming ,
acaY< swimming for
XeZa< swimming was
TlWa< t #
WfZa< ta duoc
Weaa< table ,
jWaU< table for
acaY< tac phi
ViZX< tai nghe
YeZa< takeaway and
dbZX< tang ca
QlZZ< tang len
XfZZ< tap gym
Uhaa< tax refund
Xeaa< taxi ,
Xdaa< tay tip
XeYa< te #
XeZa< tea ,
WfZa< tenant paid
XfYa< th ,
WiWa< thang #
XgYZ< thang co
Xeaa< thang cu
Weaa< thang minh
WgaZ< thang nay
eYaY< thang phu
fYZZ< thanh hoa
YfYZ< thay nhot
YdZa< the airport
caZY< the babysitter
Weaa< the bank
Ycaa< the battery
cbZY< the bike
WgZZ< the bus
RnXa< the cao
VgZZ< the car
Ycaa< the chain
YhYY< the cleaner
YeYa< the crew
YfaY< the dentist
YgZY< the doctor
VhYa< the door
ZdZZ< the first
VhZZ< the flat
XgYZ< the flight
Ydaa< the girls
ViZY< the gym
WgYZ< the internet
ZcXd< the kids
Ydaa< the lad
eVZd< the last
Xdaa< the locks
Xdaa< the missus
Weaa< the month
adZX< the mower
Xdaa< the neighbour
fXaX< the neighbours
hVaY< the nho
XaZe< the office
Ycaa< the oil
gXaY< the old
YeZZ< the pizza
XYae< the pub
Xeaa< the roof
XbXe< the school
Tiaa< the shop
XeZa< the sofa
YdYa< the team
bcZY< the twins
Xdaa< the tyres
XeZa< the van
XhZY< the vet
Wfaa< the viettel
WfaZ< the week
Ycaa< the weekend
faXY< them ,
Vgaa< them duoc
YdZa< them nuoc
WYZh< there are
XfYa< they gave
hUaZ< they lost
Wfaa< they paid
Wfaa< thi het
Xdaa< thiet ke
VhYa< this month
UedZ< this week
fWZa< thit bo
bdZW< thit heo
VZah< tho ho
iTZZ< thoai con
Xdaa< thoai cu
ZdYZ< thong gia
dbVa< thu #
Ycaa< thu :
YfaY< thu duoc
WgYa< thu hai
XfZZ< thu nhap
XeZa< thu ve
YfYa< thu vien
Weaa< thu y
Ydaa< thuat duoc
Ycaa< thuc tap
Xdaa< thue nha
dYaZ< thue tncn
fXaX< thue xe
YeZa< thung bia
eYaY< thuoc cam
XeYa< thuoc het
Xeaa< thuoc ho
TjZZ< thuoc la
gWaY< thuong cuoi
VhYa< thuong nong
eZaX< thuong quy
dbYY< thuong tet
Xdaa< thuong them
bdYZ< ticket ,
WgbX< tickets ,
XiXY< tickets for
XeZa< tien an
XeZa< tien boi
YdZa< tien cho
Ydaa< tien coc
cXZd< tien com
YdZa< tien cong
Xeaa< tien dien
Zcaa< tien gas
Weaa< tien hang
Ydaa< tien hoc
Ydaa< tien lai
Ycaa< tien luong
WfZa< tien mang
adaX< tien mat
UhZa< tien minh
TjZZ< tien nha
VcZe< tien nhau
WfZa< tien nuoc
VhZZ< tien phong
gZXY< tien san
hVaY< tien thang
ZeaX< tien tro
Ydaa< tien vay
Xeaa< tien ve
Vfaa< tien xang
XfYa< tieng dc
XgXa< tieng duoc
ZeZY< tiet kiem
WeZa< tieu go
gWXa< tieu qua
eYZZ< till the
Weaa< tin dung
iXZW< tinh gium
VgZa< tip ,
XeZa< tip jar
SnXY< tip of
XfZa< tipped me
WfZa< tips tonight
eZYa< to #
kTWa< to be
UhZa< to log
XfXa< to loi
Weaa< to lunch
Weaa< to me
WgZZ< to office
cZaZ< to ong
cbYY< to pay
faYY< to roi
gWYa< to the
Weaa< toc het
VgZZ< toc moi
ebaV< today ,
cVgX< today at
Xdaa< today for
dbZY< toi :
iTZa< toi luc
iVYZ< toi nay
Vgaa< toi qua
daZY< toi thu
ViYZ< toilet paper
Xeaa< tom back
eZaX< tom nhay
XeZa< tong cong
Ycaa< tools ,
VhZZ< top up
XeYa< tot nghiep
gXaX< toy story
Ydaa< toys ,
WfZa< toys for
jVaX< tr #
gXaW< tr ,
cZaZ< tr lai
dYaZ< tra chi
ZeaY< tra cong
bfXY< tra da
WXkY< tra dao
cbYY< tra lai
cVZf< tra luong
VgZa< tra minh
TkYZ< tra no
Vfaa< tra not
ZgXY< tra sua
WfaZ< tra tac
XfYa< tra them
XeZa< tra tien
XfZZ< tra truoc
iUaZ< traffic for
gUaa< trai cao
UiZZ< trai cay
XeaZ< trai cho
UiXa< trai dua
Weaa< trai phieu
Xdaa< train ,
WhZY< train ticket
XgXa< train tickets
caaZ< trang nuong
VgYa< trang tron
Vfaa< transferred me
Vfaa< tro dau
iTZZ< troi nong
hVaY< trong #
Vacd< trousers ,
YdZa< tru luong
Weaa< trua ,
Xeaa< trua :
Wfaa< trua het
VgZa< trua nay
gYaW< trua thu
YdaZ< trun chi
aVae< trung ga
XeZa< trung het
Weaa< trung thu
Ycaa< trung thuong
mQZZ< truoc co
mQYa< truoc do
UhZa< tu cho
adZZ< tu duoc
VhZa< tu lanh
Weaa< tu muon
fYaX< tu thang
VgZa< tu thien
XeZZ< tuan cho
ZgZW< tuan nay
UjZY< tui xach
Ycaa< tuition fee
Ycaa< tv licence
Ycaa< twitch payout
Ydaa< ty thuong
bdZX< tyres ,
ZcZZ< uber eats
eYaY< uc ga
Ydaa< umbrella ,
XgZY< umbrella for
Xeaa< ung ho
Vfaa< ung truoc
Weaa< union dues
Ycaa< universal credit
YgYY< up ,
dZaZ< up a
fWZZ< up at
VhZa< up paying
fZYZ< up to
WgYa< us ,
VgZa< va lop
fYaX< va xe
Ycaa< van insurance
UiXb< van phong
ZeZX< vang ma
fXaX< vay cuoi
Xdaa< vay me
VgZa< ve chai
Ycaa< ve concert
eXaZ< ve duoc
jUaX< ve may
Ycaa< ve nha
Vgaa< ve paid
fYYZ< ve que
Vfaa< ve roi
ZgYX< ve sinh
ZgZW< ve so
Wfaa< ve spent
ViZY< ve tau
WgZa< ve tet
Xdaa< ve xe
XgZY< vegetables ,
ZeaX< vegetables for
Xdaa< venmoed me
XeaZ< vet for
Sjaa< vi co
XfYa< via he
VYai< viet bai
XeZa< vitamin het
Xdaa< vitamins for
Xdaa< vitamins was
WgaZ< vo cho
eXaa< vo duoc
Xeaa< vo het
Xdaa< vo lon
acaZ< voi bo
Weaa< voi nuoc
YdZa< vs ban
Weaa< vua chi
Vfaa< vua chuyen
Ycaa< vua tieu
Weaa< vua tra
Sjaa< wage is
VgZa< was only
Weaa< was paid
ZeZY< wash for
XgYZ< watch and
bcaX< watch for
Weaa< water bill
WfaZ< water for
Xdaa< water was
Wfaa< way home
WgYZ< ways so
Vfaa< we paid
VhZZ< we sold
Vfaa< we spent
kUXZ< we won
aYYd< wedding ,
dZYa< week ,
bYfX< week at
XfZa< weekend ,
Weaa< weekend for
XgXa< weeks ,
VgaZ< went for
daYY< went from
Xeaa< windscreen wipers
Ycaa< wine cost
XgZZ< wine for
Xeaa< wine was
Ycaa< with mom
XeZZ< won ,
ZYfZ< words at
ZjWV< x #
YhXY< x coffee
Ycaa< xach het
Vfaa< xai qua
Ydaa< xay nha
bdZY< xe buyt
WfZa< xe cu
XgZY< xe dap
YeZa< xe het
Xdaa< xe khach
adaW< xe may
Xeaa< xe moi
acaZ< xe om
ZcaZ< xe thang
dYaa< xe wave
YgZX< xem phim
dZYZ< xi mang
Xeaa< xoa bop
Xdaa< xoa seo
Wfaa< xoa xam
YeYZ< xoi mo
Ycaa< xoi xeo
ZcZa< xong kem
fYaW< xuat chuong
XeZa< xuc xich
caaX< y te
Vfaa< yesterday for
Vgaa< you add
Weaa< you record
Ycaa< youtube tra
agZV<!
Weaa<"
cfWX<#
WiWa<%
cdXY<'
UiYa<(
Uccd<)
aiXV<+
Wcba<,
biWW<-
iWZX</
VkUa<:
bfaV<<!
bdZX<<#
ibSZ<<%
caZZ<<&
gZYX<<'
pRWZ<<(
YhYX<<+
dcVZ<<,
gaYW<<-
RfWj<</
YhXY<<:
YgYZ<<;
XkXW<<a
XfZZ<<account
XfZZ<<add
fYYZ<<after
bbYa<<afternoon
UhZZ<<again
hVYa<<agency
bgVY<<ago
XeZa<<aid
YfaY<<air
WfZa<<airbnb
XeZa<<aldi
YfZZ<<all
WgZY<<also
UgXd<<an
ZkWV<<and
fdXW<<anh
acZZ<<anna
dYaY<<anniversary
YfcV<<ao
eYaY<<ap
XeZa<<app
Xdaa<<apprentice
lRZZ<<appt
kVbV<<at
Ydaa<<atm
kWWZ<<b
XiWZ<<ba
YgYY<<baby
WgZZ<<babysitter
YgXa<<bac
WhZY<<back
cbZY<<bag
YZcb<<bags
eaZY<<bai
XfZa<<baking
XZgY<<bales
ZYfX<<balls
YZWh<<ban
YeaY<<banana
YgXZ<<bananas
aeZY<<band
fbXX<<bang
XfeV<<banh
UiaZ<<bank
cZdV<<bao
XgZY<<bap
ccXY<<bar
WfZa<<base
aZeX<<bat
ceXY<<bath
bfXX<<batteries
YfZY<<battery
cdYX<<bay
YdaZ<<bday
cXVg<<be
dbYY<<bedroom
UiZZ<<beer
XgXZ<<beers
gXZY<<before
Vgaa<<ben
dZZY<<benh
WfZa<<bep
dYaZ<<bet
Wfaa<<between
aeXa<<bi
bgXW<<bia
bcZY<<bien
ZeZZ<<bieu
WfZa<<big
YfZZ<<bike
UjYZ<<bill
bcYY<<bim
bcZY<<bin
XfaZ<<bingo
bdXY<<binh
YfZY<<birthday
ZeZY<<bit
ZYZe<<block
faXY<<blood
Weaa<<blue
cbaX<<bo
XeaZ<<boa
XeaZ<<board
eZYZ<<boat
ccZW<<boc
bbYa<<boi
cbaX<<boiler
caaY<<bom
WfZa<<bon
Xdaa<<bonds
ebYW<<bong
VhaY<<bonus
bdZW<<book
eYaY<<bookies
UiZY<<books
WgZZ<<boot
dYZa<<booth
bcZX<<boots
bdYY<<boss
ZgZW<<bot
WcYe<<both
WhZZ<<bottle
XgYZ<<bottles
ccZX<<bought
ZeZY<<box
XWbg<<boxes
fYaX<<boy
XeZa<<bp
bdaX<<braids
ZeZY<<brake
fZXZ<<bread
VgZZ<<breakfast
bbZY<<brother
ZeZY<<brought
WgZY<<brush
XgZZ<<btc
YeZY<<bu
TYch<<bua
XeZa<<bubble
ZcVe<<bun
dZaY<<bung
VcWg<<buoi
WiYY<<burger
hZXY<<bus
dYaZ<<business
aeYY<<but
Ycaa<<buu
bcZZ<<buy
Xdaa<<buying
iWZX<<buyt
aeYY<<by
aZXe<<c
ZeVc<<ca
XgYa<<cab
ZafW<<cai
ViZZ<<cake
baYa<<call
YiYX<<cam
QnZY<<came
Xdaa<<camera
XXdd<<camp
hXYX<<can
VgWd<<candles
cbZZ<<canh
daZX<<canteen
daYY<<cao
YgWZ<<cap
VlYX<<car
WiZX<<card
gXaX<<carer
WceY<<case
UhZZ<<cash
YeXc<<cat
dcaW<<cau
ebWY<<cay
dYZa<<centre
UiYa<<cha
fXYa<<chac
UiXa<<chai
YeYa<<chain
XhZX<<chair
aeaW<<chan
cbYZ<<change
WagX<<chao
TdeZ<<charged
YgYX<<charger
ZeYZ<<chau
eVYd<<chay
bfXX<<che
ebYY<<check
Weaa<<cheese
XfZZ<<cheque
ZeaX<<chess
XdVf<<chi
VeWf<<chia
bdYY<<chicken
bbXa<<chieu
WgZZ<<child
WiZX<<childcare
daZY<<chin
Weaa<<chinh
Tiaa<<chipped
YfYa<<chips
aeZX<<chocolate
adZY<<choir
aeYY<<chong
eYaY<<chot
XfYa<<christening
VgZa<<christmas
ZhXW<<chu
VhYa<<chua
eVfW<<chuc
XiYX<<chung
hYYX<<chup
fYXZ<<church
dYXd<<chuyen
VgZa<<cigarettes
ZgXX<<cinema
VgZa<<ck
Xdaa<<class
WhZZ<<cleaner
WeYc<<cleaning
adYY<<client
ZgZW<<clothes
WeYc<<club
ceYW<<co
ZfXY<<coc
agXW<<coffee
dbaW<<coi
XfXa<<cold
YjXW<<com
mTWZ<<comes
VeYd<<commission
iVZY<<con
TiWe<<concert
Ycaa<<condo
bcYY<<conference
dWYd<<cong
fWZZ<<contact
Weaa<<contribution
bcYa<<corsa
TkYZ<<cost
XfZY<<cotton
XeZa<<cough
hUZa<<could
ccYZ<<council
YcYd<<course
bcZY<<court
daZY<<cousin
VhaY<<cream
VgZa<<cty
ecWY<<cu
iYXX<<cua
fYYa<<cuc
XgZY<<cung
bdXZ<<cuoc
eeVY<<cuoi
XgZY<<cuong
VhZa<<curtains
gXaX<<customer
WcZe<<cut
eYYa<<d
bbcV<<da
Ugaa<<dad
WeaZ<<dads
dbYY<<dai
cbaX<<dam
haZV<<dan
cbYZ<<dang
ZfZX<<danh
ZfXZ<<dao
gWYa<<dap
dbZX<<dat
bhZU<<dau
dZaY<<daughter
YVag<<day
TYgd<<days
WfZa<<dc
hYYY<<de
Yaad<<deal
WgYZ<<delivery
aYWg<<dem
adYZ<<den
ZfYY<<dentist
eZYZ<<dep
ZdZZ<<deposit
Xdaa<<desk
ViZY<<detergent
dcYX<<di
WfYa<<dia
XeaY<<diapers
XaeY<<dich
ZcaZ<<did
bdXa<<diem
ccZX<<dien
eYaX<<dieu
dZaX<<dinh
cdYX<<dinner
Xdaa<<direct
hWZY<<divided
gYVa<<do
XYgZ<<doan
XfZZ<<doanh
hXYY<<doc
WhZY<<doctor
Tecb<<dog
eeXV<<doi
Ydaa<<domain
cYdX<<don
bcZY<<donation
XfYa<<done
YcXc<<dong
ccZY<<door
YgYY<<dot
ZeZY<<double
kUWa<<down
VhZY<<dress
XfYa<<drill
VhZZ<<drinks
XfZa<<drive
Zcaa<<driver
YaZd<<driving
YeXa<<dropped
Xdaa<<dry
ZfXZ<<du
eXfV<<dua
XfZZ<<duc
hWYZ<<due
VhYa<<dui
fWaZ<<dung
dZZZ<<duoc
fXaY<<duoi
XeaZ<<dust
YfZZ<<e
TWbk<<each
XfaZ<<earned
Weaa<<ebay
adaY<<ed
ZXae<<editor
XeWe<<eggs
VhZY<<electricity
XaeZ<<elm
gaYW<<em
Xdaa<<emergency
XeYa<<end
eYYa<<energy
ZeaX<<english
Xeaa<<enter
acYa<<entry
YeZa<<envelope
YeZZ<<etf
WfZa<<etsy
ccYY<<exam
hUaa<<excel
RkaZ<<expense
VgaZ<<extra
WhZY<<eye
ZeYZ<<f
WgaY<<face
WgZa<<fair
acaY<<family
YeYa<<farm
eYZZ<<fee
eZZX<<feeding
bdZW<<fees
WhZY<<film
Siaa<<fine
YhXY<<first
XeZa<<fish
Ycaa<<fishing
cbYZ<<flat
bcYY<<flatmate
iXXX<<flight
Xeaa<<floor
VhaZ<<flowers
WgYa<<foam
UkZX<<food
WgaZ<<football
ffWU<<for
WfaZ<<forget
Weaa<<found
XdXd<<foundation
adZY<<fpt
Xeaa<<free
cYXd<<friday
XeZa<<fridge
daZY<<friend
XfYa<<friends
aeaW<<from
YdZa<<front
bdYY<<fruit
hZWY<<ft
XhYY<<fuel
UiYa<<full
Xada<<fund
Weaa<<funeral
ccXZ<<g
ceXX<<ga
dZYZ<<gai
dWYd<<game
WhYY<<games
dcYY<<gao
XhXY<<gas
cXWe<<gate
SjcY<<gave
eaXY<<gb
cdYX<<gel
Ycaa<<german
ccZX<<ghe
VgZa<<ghi
bdZY<<gia
fbYW<<giai
kRWc<<giam
dYaZ<<gian
adaW<<giang
UiZZ<<giao
eWeW<<giat
fZXZ<<giay
UhaZ<<gift
cbYZ<<gig
gaXX<<gio
eaZW<<gioi
dZZZ<<giong
dYbY<<girls
daZY<<giu
UeZe<<giup
ZfXY<<glasses
daYZ<<go
gVZa<<goes
ZhYW<<goi
hTaa<<going
fWZZ<<gold
hWaW<<golf
YdaZ<<gom
dbYY<<gon
ZZeZ<<gone
cbaY<<good
XeaZ<<google
beXY<<gop
YhYW<<got
bbZY<<grab
gXYa<<gran
dZZZ<<grandma
Weaa<<grant
WcYe<<green
ViZZ<<groceries
WaXg<<group
fZYY<<guest
SidX<<gui
ZeYZ<<guitar
eZYZ<<guy
XfYa<<guys
ebYX<<gym
gdUX<<h
agZV<<ha
cbaX<<had
WjYX<<hai
XhYY<<hair
VjYY<<haircut
ZdaY<<halal
aeWZ<<half
VcZf<<hall
YfaX<<ham
dZZZ<<han
XfYZ<<hand
dbYY<<handed
XeZa<<hands
cbZY<<hang
fZaW<<hanh
dYZZ<<have
iXYX<<he
ViZY<<headphones
Ycaa<<health
eaYY<<hedge
cbZX<<hem
YdWd<<hen
ZeZZ<<heo
fYYZ<<het
XhZX<<hiem
Xdaa<<him
eYZZ<<hinh
dcZX<<hire
YfZY<<his
cYdX<<hit
hcWV<<ho
ddXW<<hoa
YeaZ<<hoan
WfZa<<hoang
bfZV<<hoc
ceYW<<hoi
Xeaa<<holiday
fZZX<<hom
aeZX<<home
ccZY<<honey
faZW<<hong
ZeZY<<hoof
jYWX<<hop
WfZZ<<hose
XgYZ<<hospital
WcZc<<hostel
WiYX<<hot
ViZY<<hotel
YagX<<hours
aeXZ<<house
VZbg<<houses
fVZa<<hpg
VbgY<<hrs
VdWg<<hu
eZZY<<hui
eYZZ<<huong
dbZY<<husband
fXaZ<<hut
YdaZ<<huu
fYYa<<huy
cdXY<<i
VjYY<<ice
Ydaa<<iced
XeZa<<ielts
iYWY<<inch
SjZZ<<income
beYY<<inner
kTWa<<instead
aeYZ<<insurance
WhZY<<internet
XeZZ<<interview
iVZY<<invoice
acZa<<iphone
rQWY<<is
acVd<<it
gYYY<<jacket
eZYZ<<job
eYZY<<jumper
gXYa<<june
Wfaa<<just
hSTi<<k
XgZZ<<karaoke
UhaZ<<ke
YfZY<<kem
aWae<<keo
jTZZ<<ket
WgYa<<key
ZWcd<<kg
cdYX<<kh
bhYU<<khach
ZfYY<<kham
eYaY<<khan
agYX<<khau
bdYY<<kho
afZW<<khoa
XfaZ<<khoac
WfaZ<<khoai
XeZZ<<khoan
YeZZ<<khong
ccZX<<khu
cbZY<<khuyen
gYXZ<<ki
hVZZ<<kia
badV<<kids
VgZa<<kiem
XgZZ<<kilo
beZW<<kim
fYaX<<kinh
VfWe<<kitchen
YfYa<<km
aeZX<<knee
gWbW<<ky
adXZ<<la
WhXZ<<lac
bdYY<<lach
YeZZ<<ladder
dbYY<<lady
ZfYY<<lai
dYeV<<lam
XgZY<<lamp
dbXZ<<lan
eWaa<<landlord
ZdaZ<<lang
jWYX<<lanh
eYaY<<lao
dZZZ<<laptop
Xdaa<<last
WaZf<<lat
bcYY<<late
WgZY<<lau
UiZZ<<laundry
Weaa<<law
eYaY<<lawn
bdYY<<lay
XYcd<<lb
hXXZ<<le
caZZ<<leave
ViYZ<<left
jWZW<<len
YgYZ<<lent
XbfX<<lessons
XfYa<<level
XdYc<<li
ZeZY<<library
Wfaa<<licence
Ycaa<<license
gYYY<<lich
ebZV<<lien
dZaZ<<lifeguard
YYbd<<lift
ZZYe<<light
eYZZ<<limit
adZY<<linh
Wfaa<<lip
XfYa<<lit
VgYa<<little
jWZX<<lo
adaY<<loan
Xeaa<<loaned
daaX<<loc
WcdY<<lock
daaX<<logitech
UhZa<<loi
YhXY<<lon
fZZX<<long
deYW<<lop
iXYX<<lua
fXaY<<luat
gXYZ<<luc
YgZX<<lunch
acaY<<lung
jXaV<<luoi
dcZW<<luong
WgYa<<luot
eYaY<<luu
ccaX<<luyen
beWZ<<ly
gWWc<<m
iXZW<<ma
cZaZ<<macbook
aadX<<machine
XdaZ<<made
ZfZY<<magazine
ZfZX<<makeup
fbYW<<mam
hYaW<<man
dZaY<<mang
cbXZ<<marathon
eaWZ<<march
adZY<<maria
YZgX<<market
hUaZ<<married
beZX<<massage
fYYY<<mat
Xdaa<<match
Xdaa<<maternity
dXcX<<maths
hXXY<<mau
caXb<<may
YecW<<me
ccZY<<meal
UiaY<<meat
UgaZ<<medicine
mUWZ<<meeting
Wfaa<<membership
cZaZ<<men
YYfZ<<meo
ZaZd<<merch
YfYZ<<metro
bfYW<<mi
caZZ<<mia
YgYZ<<mic
gXYZ<<mien
acaY<<mieng
UhXc<<milk
XeZa<<mine
daYY<<minh
YZeZ<<mini
faXY<<mm
ZdZZ<<mo
fYaX<<moc
XVqR<<moi
cZZZ<<mom
Xdaa<<mon
cbYZ<<monday
TiZZ<<money
acZZ<<mong
XeYa<<month
Wfaa<<monthly
XfYa<<months
dZYZ<<more
WbdZ<<morning
Vgaa<<mortgage
ceYW<<mot
WhYZ<<movie
Xeaa<<mpesa
iWYY<<mr
aeZW<<mrs
bbZY<<mu
acXb<<mua
cdXX<<muc
gVZa<<much
ZdYa<<mui
WhZZ<<mum
ZeYZ<<mung
adaX<<muoi
bdZX<<muon
WgZZ<<museum
UkZX<<my
XjXY<<n
XgYa<<nail
jYWW<<nam
adZZ<<nang
Ycaa<<nanny
VhZZ<<nap
XfZa<<nasi
aeZY<<nau
faXX<<nay
ViWa<<nd
WgYZ<<neck
bdZY<<neighbour
XbeZ<<neighbours
hXZX<<nem
acZZ<<net
dbYY<<netflix
ZiXW<<new
eYaY<<next
bbaY<<ngan
dVba<<ngay
adZX<<nghe
ebZW<<nghi
XYaf<<nghiep
hZZW<<nghin
acaY<<ngo
bbYa<<ngoai
daaY<<ngoi
VhYa<<ngot
iXXY<<ngu
WTic<<nguoi
eZZY<<nguyen
nTWY<<nha
mSYX<<nhac
WhZY<<nhan
ZfZX<<nhang
aYZe<<nhap
daZY<<nhat
jVYY<<nhau
dZZZ<<nhiet
ccXZ<<nho
ZeXZ<<nhot
WeZa<<nien
XcWe<<night
YYiW<<nights
fbYX<<no
YdWe<<noi
Ycaa<<nong
WhYZ<<noodles
eaXZ<<not
hYXY<<notice
fYXa<<now
XgYa<<nua
cdXY<<nuoc
cbaY<<nuoi
XfZa<<nursery
deXX<<o
ecYX<<oat
cYaZ<<oc
Xeaa<<october
acdV<<of
ZfXZ<<off
iTZa<<offered
daZY<<office
ZgZX<<oil
TgeX<<old
ZfYY<<om
lWWW<<on
dcXX<<one
cbZY<<ong
WaXg<<online
hYZX<<only
ZfYY<<op
WfZa<<open
eZaY<<order
Wfaa<<our
jYVY<<out
Xeaa<<overtime
lQZa<<owe
SkZZ<<owed
lRYa<<owes
WfZa<<own
hYXX<<p
bYdY<<packs
WfZa<<pad
WbeZ<<pages
YdaZ<<paid
WgZZ<<paint
Xdaa<<painting
ViYY<<pan
ZgYY<<paper
XgYZ<<park
TgdY<<parking
YfYZ<<part
fZaX<<party
beYX<<pass
ViZZ<<pay
UhaZ<<paycheck
VgaZ<<payday
TjaZ<<payment
XgYZ<<pens
VgaZ<<pension
dWeX<<people
dcZX<<per
aeYX<<petrol
ZcaZ<<phai
ZfZX<<pham
ahWX<<phan
XgZY<<phat
bdZX<<phe
ceYW<<phi
fZaW<<phien
eaYY<<phieu
ccYY<<phim
cYeW<<pho
WjYX<<phone
dadT<<phong
WfaZ<<photo
gWaY<<photos
cddS<<phu
YfaX<<phuc
WfaZ<<phung
cZaY<<phuong
dcZW<<piano
ebXY<<pin
acZZ<<pint
ViYZ<<pizza
XhYY<<pizzas
ccYX<<place
VgZZ<<please
dZYa<<plumber
UlYX<<plus
iXXZ<<pm
XdYd<<pocket
acaY<<pokemon
Xeaa<<policy
dZaY<<polish
ZgYY<<pool
eYaX<<postage
dYaa<<pram
YfZY<<present
bbaY<<pressure
VkWZ<<price
dZYa<<printer
bdZX<<priya
gYaX<<propane
XgZX<<pub
WfaZ<<pump
Weaa<<purchase
daYZ<<put
gYXZ<<q
dYbX<<qua
adcV<<quan
TgWe<<quang
Ydaa<<quarterly
YeZY<<quat
WgaZ<<quay
hWaY<<que
YgZW<<quen
TjYa<<quet
fWZZ<<quit
XiXZ<<quiz
Vfaa<<quoc
bfWY<<quy
YfYZ<<quyen
cZaZ<<r
jVWa<<ra
aeZY<<raffle
dYaZ<<rain
eYZY<<ram
eaYX<<ramen
gXYZ<<ran
cdYX<<rang
gVZa<<rao
ZhXX<<rau
eaYY<<re
eZaY<<received
ZfYY<<red
jVWa<<reduced
ViaY<<refund
TiZZ<<refunded
daZY<<registration
Vgaa<<reimbursed
aaYc<<relief
Xeaa<<removal
WfZZ<<renewal
afXX<<rent
cbZX<<rental
YeZZ<<repair
XhYY<<repairs
SkZZ<<returned
WhYZ<<rice
ZeYZ<<ring
eaYY<<rl
Xdaa<<ro
WhZZ<<roi
beYY<<roll
eYZY<<roof
afYX<<room
caZa<<rot
Xdaa<<round
cZaZ<<royal
UjYa<<rua
XeZa<<run
YeYa<<ruoi
daaX<<ruou
XeaZ<<rut
bgVY<<s
YhWY<<sa
dbZW<<sach
XaZe<<safety
RlZZ<<salary
ddXX<<sale
Wfaa<<salery
VfZa<<sales
cbYZ<<sam
dYaZ<<samsung
bZeV<<san
cbZY<<sandwich
haVY<<sang
fXZZ<<sanh
cbZY<<sap
dXWe<<sat
cdXY<<saturday
ceWY<<sau
WfZa<<sausage
XgYa<<savings
Xabb<<school
ZdZY<<scrap
WgYa<<screen
YdZa<<season
VhYa<<second
eXaa<<see
eXaZ<<seller
dcYX<<sen
XfcW<<sent
XeZa<<sep
dcYY<<service
nQYY<<set
XZeZ<<sets
XbZd<<settled
ViYZ<<shampoo
XfZZ<<share
XdZa<<shares
ceXW<<she
gZaW<<shift
XhZX<<ship
XcdZ<<shirts
XhZY<<shoe
afXX<<shoes
WiXY<<shop
ZdZY<<shopee
XbYe<<show
WgaZ<<shower
ceaV<<si
XeZa<<sick
XfYa<<side
YfYY<<sieu
cZaa<<sim
gZXY<<sinh
Xdaa<<sis
dZZZ<<sister
cfWX<<size
WhZX<<ski
dZZZ<<skin
bbZY<<sleeve
Weaa<<slipped
bbaY<<smoke
WhZZ<<snacks
kWWY<<so
YdZa<<soan
dbYY<<soap
Ycaa<<soat
XiXY<<socks
XgYZ<<sofa
bYeX<<soft
Wfaa<<software
ZaXd<<sold
acYZ<<soldering
WfZa<<some
haXW<<son
YdaZ<<spend
UiaY<<spent
bdYZ<<spf
ecYW<<split
XfZZ<<spring
XgZY<<squeegee
cbYY<<st
ViZZ<<staff
ViYZ<<stall
ZhXY<<stamps
Weaa<<standing
hWYZ<<station
fXaY<<steam
XfZZ<<sticker
fVaa<<still
YeZa<<store
Wfaa<<student
cYaa<<studio
bbaY<<study
iWbW<<su
WiYX<<sua
dcYY<<sunday
Ydaa<<sung
XfZZ<<sunscreen
XeZa<<suon
UiZZ<<supplies
XfYa<<sushi
ZgYX<<swimming
XeZa<<switch
faWZ<<t
gaYW<<ta
iYZV<<table
gWaX<<tac
VdXe<<tai
caaZ<<take
VhZZ<<takeaway
ebXY<<tam
VcXg<<tan
agYW<<tang
agYW<<tap
eZYZ<<tat
UjYZ<<tau
UiZZ<<tax
XgZY<<taxi
XgZX<<tay
ceXX<<te
cbYZ<<tea
cZZa<<temp
Ydaa<<temple
ZcZZ<<ten
ZfZX<<tenant
WhZY<<tent
eYZa<<test
aeYY<<tet
XfYZ<<textbook
faZW<<th
YgZX<<thai
faZX<<tham
YhYY<<than
XiYY<<thang
hYZW<<thanh
ebZX<<thao
dbXY<<that
beYW<<thay
XfXc<<the
VfdX<<their
abdW<<them
WjXY<<then
daaX<<theo
VcWg<<there
iUWc<<they
hWZY<<thi
Xeaa<<thiet
dZZZ<<thieu
XdcX<<this
cfXV<<thit
dUXf<<tho
gXYZ<<thoai
VcfY<<thoi
aeYZ<<thong
Wfaa<<threw
eaYZ<<thrifted
cdXX<<thu
UhYa<<thua
Xdaa<<thuat
bcZX<<thuc
cfYU<<thue
gXcW<<thung
agYW<<thuoc
ecYW<<thuong
fYYa<<thursday
aeZX<<thuy
YdaZ<<ti
ceXX<<ticket
WchV<<tickets
fWaZ<<tiem
ZeYZ<<tien
YgbW<<tieng
ZeZY<<tiet
gYYY<<tieu
daYZ<<till
XgXZ<<times
hVaY<<tin
kYXV<<tinh
ZhWX<<tip
XfZa<<tipped
VgZa<<tips
eYeU<<to
faaW<<toan
cbZZ<<toc
Xacb<<today
lUXY<<toi
XiYY<<toilet
dZYZ<<toll
fbYW<<tom
WgaY<<tomato
ZcaZ<<ton
VhZa<<tong
VeYd<<too
fZYX<<took
XgZZ<<tools
WfaZ<<tooth
ViYZ<<top
XeYa<<tot
gXaW<<toy
ViZY<<toys
gaZU<<tr
XbdZ<<tra
Xeaa<<track
fXaZ<<traffic
ZeYZ<<trai
WedX<<train
aeYZ<<training
XgWb<<tram
dYaa<<tran
YgXZ<<trang
Vfaa<<transferred
Xeaa<<trau
XeZa<<travel
XgZZ<<tre
TkXa<<tren
YdZZ<<treo
eaaX<<tri
iVZY<<trieu
Ycaa<<trinh
fYYY<<trip
fbZW<<tro
jTZZ<<troi
hXYZ<<tron
hXZX<<trong
VZed<<trousers
jVYZ<<tru
WiZX<<trua
eZaX<<truc
Vgaa<<truck
XfZa<<trun
aaXc<<trung
rNYY<<truoc
XfaZ<<truong
ecWX<<tu
bfYW<<tuan
bbaX<<tuc
ViZY<<tui
XaZe<<tuition
eZZZ<<tuoi
Ydaa<<tuong
XeaZ<<turned
Xdaa<<tv
Xdaa<<twitch
UfgV<<two
ZgYX<<tyres
bfXW<<uber
ccYY<<uc
WhZX<<umbrella
VgZa<<uncle
Ugaa<<ung
Vfaa<<uni
VeYd<<uniform
Vfaa<<union
Ycaa<<universal
YdaZ<<uon
haWY<<up
bdYY<<us
daaX<<usd
WhYa<<used
YfZY<<ut
ZdYZ<<v
dbYX<<va
caYa<<vai
deWX<<van
YhZX<<vang
hYZW<<vao
ccYX<<vat
cfVX<<vay
ZcZZ<<vcb
ddWZ<<ve
XhZX<<vegetables
Xdaa<<venmoed
Ydaa<<venue
YhYX<<vet
dbYY<<vi
XfYa<<via
faaV<<vien
TdXg<<viet
WhZY<<vinted
VhZZ<<visa
bYXe<<vit
eaZY<<vitamin
WgZa<<vitamins
ZbdX<<vo
WkXY<<voi
hZWY<<vong
Xdaa<<vot
WgYa<<vs
bcZY<<vu
UhZa<<vua
caZZ<<vun
Weaa<<vung
fXYa<<vuon
WjXY<<w
Sjaa<<wage
YgYY<<wages
XgZZ<<was
WhYZ<<wash
WfaZ<<washing
XiYX<<watch
UhXc<<water
WgZa<<way
WgZa<<ways
gaYX<<we
caWc<<wedding
cZdW<<week
VhZZ<<weekend
Ycaa<<weekly
VXde<<weeks
ccYY<<went
fYaY<<white
XhZX<<wifi
iUYZ<<will
eYZa<<window
Xeaa<<windscreen
VjYY<<wine
WiXZ<<with
WgZZ<<won
ZdZY<<wood
bbYa<<wool
cWeY<<words
bbaY<<work
Xdaa<<workshop
ZjZU<<x
ZeZY<<xa
WgZa<<xach
Vfaa<<xai
fXaY<<xam
ccZY<<xang
ZYZf<<xay
afZW<<xe
YgYY<<xem
ViYZ<<xi
WfYa<<xien
faZW<<xin
dZZZ<<xit
cbZX<<xo
WfZa<<xoa
bbaY<<xoai
ZfYY<<xoi
XgZY<<xong
fYaW<<xuat
VhZZ<<xuc
dcWZ<<xuong
cdYY<<y
caaY<<year
ZfaX<<yen
daXZ<<yesterday
WgYZ<<yoga
bbYZ<<you
Xdaa<<youtube
XfaZ<<zip
XfYa<<zoo
bgUY<=
bcXa<> ! .
XebY<> ! each
Weaa<> ! to
XkWX<> # #
ViXa<> # ,
YjUZ<> # .
adXa<> # and
hWZZ<> # cai
gWaZ<> # cay
hXaW<> # days
gWZZ<> # gb
gXaY<> # kg
fXZZ<> # nay
fYaW<> # nguoi
faYX<> # roi
iUaY<> # to
WiVa<> % .
PmZb<> ( )
VhZZ<> ) .
aeYY<> + .
Vgaa<> + etsy
TiaZ<> + from
Weaa<> + invoice
Wfaa<> + tips
cZZa<> , !
VjYZ<> , #
fYZZ<> , %
dbXY<> , +
cgVY<> , ,
WmUY<> , .
VUkb<> , /
SWie<> , a
Wfaa<> , after
WgZZ<> , all
ViXa<> , altogether
ddWX<> , and
UYcg<> , at
VhZZ<> , back
cYfV<> , bags
YVed<> , boxes
Wfaa<> , came
XgXa<> , cash
gXYZ<> , day
ZVdd<> , days
gXZY<> , degrees
WfZa<> , down
XXgZ<> , each
XlVW<> , for
VmVX<> , from
bcZX<> , glasses
UiZZ<> , gone
hWZY<> , h
cXYd<> , hours
dXYc<> , hrs
WhYZ<> , if
SnWY<> , in
hYZX<> , kg
aYYe<> , kids
fXYZ<> , km
gYYY<> , miles
VTlb<> , mot
YYYh<> , nguoi
Vgaa<> , nhe
cYZa<> , nights
cbVb<> , of
VlXX<> , on
bXZc<> , pairs
XcXe<> , per
ceXX<> , plus
fYaX<> , quyen
afXZ<> , the
UiZZ<> , this
YXZh<> , tickets
VjYY<> , to
VhaZ<> , today
VgZa<> , together
WhXa<> , total
gZZX<> , weeks
VhYa<> , with
XZXh<> , x
fWaZ<> - #
UnXX<> - ,
YjWX<> - .
hVaY<> - do
Ugaa<> - lunch
ZiWX<> . #
jTaY<> . %
ZeZZ<> . ,
XfYZ<> . .
jUXa<> . /
UpWV<> . a
gXaX<> . am
UcZf<> . ao
QmaY<> . at
Tiaa<> . back
XWec<> . bags
XXZg<> . balls
eabW<> . ban
bdaW<> . bananas
aeaW<> . bao
fXaX<> . beers
adbW<> . books
Weaa<> . breakfast
WjWZ<> . cab
Xdaa<> . cafe
kXaS<> . cai
SjaZ<> . came
WgaY<> . car
fXaY<> . cay
hXaW<> . chai
fXaX<> . cho
hXaW<> . chuyen
fYaW<> . coc
gVaa<> . coffee
bXac<> . coffees
Weaa<> . com
hYaV<> . cu
XfaY<> . curtains
hXaW<> . day
lTaW<> . days
iUaZ<> . degrees
hWbW<> . doi
ZYZe<> . dozen
Xeaa<> . drinks
hYbV<> . dua
iWXY<> . eggs
iTaZ<> . emails
UmZW<> . for
QoZX<> . from
XfaZ<> . gas
hWZY<> . gio
bdZX<> . glasses
ZdaY<> . goi
XfaY<> . gui
lRaX<> . h
VgZa<> . hai
cYZb<> . heads
hXaW<> . hours
gYaW<> . hr
gXaX<> . ice
QjYd<> . in
ViZZ<> . into
iWaV<> . k
fYaX<> . kg
iUZZ<> . km
gXaW<> . ky
gUaa<> . la
fYaX<> . lb
fZZY<> . litres
eZaX<> . lon
kUaW<> . ly
dYaZ<> . marathon
cfaU<> . me
gWaY<> . mm
fXaY<> . moi
lSaY<> . more
gYaW<> . movie
Tiaa<> . mua
Vgaa<> . nasi
hVaX<> . nay
hXaW<> . nd
XcXe<> . new
jTaY<> . ngay
bXZd<> . nights
cWac<> . of
WfZZ<> . off
PpZX<> . on
YYae<> . packs
kUYY<> . people
Wfaa<> . phi
WfaZ<> . phone
eYaX<> . pillows
hXaW<> . pints
gXaX<> . pizzas
afbV<> . qua
fZaW<> . quyen
XeZa<> . rent
fXaX<> . sandwiches
gWbX<> . seats
eZaX<> . shirts
XfZZ<> . shoes
Thaa<> . spent
eXaY<> . th
gVaY<> . thang
YfZX<> . the
Weaa<> . thit
cWac<> . tickets
TjaZ<> . tien
XkZV<> . to
hWaX<> . towels
YebX<> . tra
ccaW<> . trai
iVZY<> . train
mSYY<> . tuan
hWaX<> . up
dcZW<> . ve
RkZZ<> . was
iUaZ<> . weeks
Siaa<> . went
fXaY<> . words
fYWb<> . x
XeZa<> . xang
Weaa<> . xoi
iVZX<> / .
Xdaa<> : !
ToWX<> : ,
SmXY<> : .
XeZa<> : for
TnVZ<> = .
UQme<> @ .
gXaX<> a #
ZeXa<> a .
ZcZZ<> a bonus
ZcZZ<> a for
eYZZ<> a hr
WiZY<> a in
daZY<> a on
gUaa<> about .
TiZa<> about on
Xeaa<> add expense
TiZZ<> add for
Wfaa<> add income
VgaZ<> add to
WfYa<> after .
VgZa<> again .
eYaY<> all of
Wfaa<> allowance .
ViXa<> am .
fWaZ<> am years
Wfaa<> amazon .
VgYa<> an .
gaXX<> and .
WjWY<> and a
XeZa<> and back
eXaZ<> and eggs
VmWX<> and for
UmXX<> and from
WgYa<> and in
aeZY<> and of
UoWW<> and on
WfYa<> and to
fWaZ<> and train
XgaX<> anh #
gXYZ<> anh .
YeaZ<> anh cho
eXaZ<> anh di
eXaZ<> anh duoc
gWaY<> anh gui
YdaY<> anh tra
Ydaa<> anna .
dYaZ<> another .
VgaZ<> ao (
ViYZ<> ao ,
eZWa<> ao .
Weaa<> app .
Xdaa<> arrived .
fYZY<> at #
gYYZ<> at %
kSdW<> at ,
dAoi<> at .
aTcf<> at a
iYZV<> at am
ZVgb<> at each
hWXZ<> at on
eXaZ<> at percent
fZZY<> at pm
dYZZ<> at time
XfaZ<> aunt .
Ycaa<> auto .
eaYY<> b .
fXaZ<> ba #
ZYfZ<> ba .
fXaY<> ba ban
Xdaa<> baby .
Weaa<> babysitter .
fWaZ<> bac #
WfZZ<> back .
Uhaa<> back for
XdZa<> bag ,
XfYZ<> bag .
VjXZ<> bags .
XfYa<> bai ,
VWia<> bai .
eXZa<> balance .
XeZa<> balls .
YXgZ<> ban .
fXaZ<> ban ky
eZaX<> ban ta
WgZZ<> ban va
XgYZ<> bananas .
VhZa<> banh .
Vgaa<> bank .
WfZa<> bao ,
Uceb<> bao .
WgXa<> bap .
WfYa<> bar .
YfXa<> bat .
Wfaa<> batteries .
Wfaa<> battery .
UjXa<> bay .
bcYZ<> be ,
gUdX<> be .
YeYa<> beans .
XdZa<> bed .
WiYZ<> beer .
YeZZ<> beers .
Xdaa<> belt .
caZa<> ben .
fXZZ<> bench kg
Xdaa<> benefit .
Weaa<> benefits .
WfZa<> benh ,
VhZa<> benh .
Weaa<> bet .
XgXa<> bi .
VgYa<> bia ,
ViXa<> bia .
VhXa<> bich .
YeYa<> bien .
Wfaa<> bieu .
XeZa<> bike ,
XfZZ<> bike .
fYZY<> bike days
XeZa<> bill ,
UhZa<> bill .
XeZa<> bills .
XdZa<> bim ,
VgZa<> bim .
Weaa<> bin .
WgZa<> binh .
eXaZ<> binh kg
XeZa<> bit .
Xdaa<> bitcoin .
kTYZ<> bo #
VgZa<> bo ,
RmYa<> bo .
iTaZ<> bo km
Ycaa<> boa .
Xdaa<> boba .
XfYa<> boi ,
VhZZ<> boi .
XdZa<> boi cho
Weaa<> boiler .
UiYa<> bong .
ViZY<> bonus .
WfZa<> book .
XfZZ<> books ,
XgYa<> books .
Xdaa<> books and
XfYa<> boots .
Xdaa<> bop .
UhaZ<> borrowed from
XeZa<> boss .
VgZa<> bot .
XeZa<> bottle .
XfYa<> bottles .
VgZa<> bought .
VeXe<> bought of
aYac<> bought shares
fXaY<> bought stamps
XeZZ<> bowl .
XeYa<> box .
WiWa<> boxes .
Xdaa<> boys .
WiXZ<> bread ,
XgZZ<> bread .
YWhZ<> bread x
WgZZ<> breakfast .
Xdaa<> broadband .
Ydaa<> brother .
Xdaa<> brother for
XdaZ<> brushes .
XgXa<> bua .
WfZa<> buffet .
Weaa<> bui .
XgZY<> bulb .
VfaZ<> bulbs .
WhXa<> bun .
VgaZ<> bun dua
Tagb<> buoi .
XfZa<> burger ,
XeZa<> burger .
TlZX<> bus .
YdZa<> bus and
kUXZ<> bus feb
jSaa<> bus is
dbXa<> but .
VfZa<> buyt .
iYYX<> by .
dYaZ<> ca #
TiaZ<> ca ,
daWa<> ca .
fWaZ<> ca mau
gXaX<> ca tieng
XeZa<> cab .
XhZX<> cab sandwich
Vfaa<> cafe .
VgZa<> cai ,
ZZeY<> cai .
XfZZ<> cake ,
XgYa<> cake .
WgYa<> cam .
Uhaa<> came .
WfZa<> camera .
WfZa<> camp .
UgZa<> can ,
eaWa<> can .
eXaZ<> can tan
Ycaa<> candles ,
WgZZ<> candles .
XfZa<> canh .
dZaZ<> canin kg
VhYa<> cao ,
oPYZ<> cao .
UiZZ<> cap .
VhZa<> car .
YeZZ<> car and
YeZZ<> card ,
VhZZ<> card .
XfZZ<> card a
VhZZ<> cards .
WhaY<> case instead
XfYa<> cash .
Vgaa<> cashback .
Weaa<> cat .
ViWa<> cau .
UiZY<> cay ,
ViXa<> cay .
Ydaa<> certificate .
WgXa<> cf .
Weaa<> cha .
UiYa<> chai .
Xdaa<> chain .
XfZa<> chair ,
WfZa<> chair .
VhZY<> chan .
gVaZ<> chapter is
Ugaa<> charge .
Wfaa<> charger .
YfYZ<> charger a
Xdaa<> charges .
VfZa<> chau .
Ydaa<> chau tien
WeZa<> chay .
iTZZ<> chay cay
WhYa<> che .
Wfaa<> check .
WgZY<> cheese .
YeYa<> chen .
Xdaa<> cheque .
Sdeb<> chi .
SkaY<> chi cho
ViWa<> chia .
gYZX<> chia moi
XfYa<> chicken .
XeYa<> chiec .
Ycaa<> chien .
WgYa<> chieu .
Xdaa<> childcare ,
XfZZ<> childcare .
Ycaa<> chim .
YdZa<> chips .
fXaY<> cho #
TkZY<> cho ,
UiYa<> cho .
ZdZZ<> cho an
VgZa<> cho do
XfXa<> cho mua
gXaX<> cho ngay
mWbS<> cho nguoi
caZZ<> cho tien
Xdaa<> cho tieu
TlZX<> cho va
fWaZ<> cho vay
WfZa<> cho vi
WgZa<> chocolate .
VgZa<> choi .
VhYa<> chong .
fYZY<> chu #
dbXZ<> chu .
eWaZ<> chu cho
dYaZ<> chu dua
eXaZ<> chu tra
VgYa<> chua .
WfZa<> chuc .
Weaa<> chung .
fYaW<> chuong con
aYdY<> chuyen .
VgZa<> chuyen cho
WfZa<> chuyen tien
WgZa<> cigarettes .
XeZa<> cinema .
Xeaa<> ck .
cbZY<> class .
XfZa<> cleaner .
Xdaa<> cleaning .
XeZa<> close .
WfZa<> clothes .
WfaZ<> club .
WcdY<> club a
VhYa<> cm .
hWYZ<> co ,
iXVa<> co .
eYaY<> co cai
lTYY<> co con
kVZW<> co nguoi
XfYa<> co thoi
WgaY<> coat down
WhXa<> coc .
hWXZ<> code .
XeZa<> coffee ,
WiXZ<> coffee .
XfaY<> coffee lunch
ViXa<> coffees .
WhZY<> coke .
WcZd<> collected from
gXaY<> com #
ccYX<> com .
Tiaa<> commission .
jTZZ<> con %
VgZa<> con ,
WiXZ<> con .
ZWae<> con con
gXaX<> con ky
lTZY<> con ngay
VhYZ<> concert .
cYaa<> cong #
SlWa<> cong .
Xdaa<> copay .
UiZa<> cost .
UkYY<> cost and
Ycaa<> costco .
UhZa<> course .
XfaZ<> cousin .
Xdaa<> cousin for
TjZZ<> covered of
Ydaa<> crackers .
WfaZ<> cream .
XeaZ<> creams .
XeZa<> credit .
Ycaa<> credited .
YeYa<> crew .
Ycaa<> cty .
VhZa<> cu ,
UiZa<> cu .
VhZZ<> cu va
eXZZ<> cua #
VgZa<> cua .
Xdaa<> cuc .
Vfaa<> cung ,
Ycaa<> cung .
XfXa<> cuoc .
fWaY<> cuoi #
VgZa<> cuoi .
UiXa<> cuon .
Xdaa<> curry .
Xeaa<> curtains ,
XfaZ<> curtains .
cZZa<> cut .
eYaZ<> d #
UhYa<> d .
jUYa<> da #
RmYZ<> da .
gWaY<> da khoi
Vfaa<> da nhe
Vfaa<> dad .
fXXb<> dai .
XfYa<> dam .
VgZa<> dan .
Tiaa<> danh .
XgYa<> dao .
WWkY<> dao x
YeYa<> dap .
RkZa<> dat .
WfZa<> dau ,
UhZa<> dau .
Ycaa<> daughter .
UjXa<> day .
WhXa<> days .
bfVa<> dc .
fXZZ<> deadline h
Xdaa<> deal .
Wfaa<> delivery .
ViXa<> dem .
WgZa<> den ,
UiYa<> den .
XeZa<> dentist .
XeZa<> dep .
Vgaa<> deposit .
Xdaa<> desk .
Xdaa<> detergent .
dZaY<> di #
hXaX<> di ca
eXaZ<> di cho
dYaZ<> di chuyen
dYaZ<> di dua
dYaZ<> di gui
fXaY<> di km
eYaZ<> di li
eXaZ<> di tra
XeZa<> dia .
XeZa<> diapers ,
WfZa<> diapers .
Wfaa<> diem .
WfZa<> dien ,
caZZ<> dien .
WgZa<> dien nuoc
Weaa<> dien roi
Xdaa<> diesel .
XeZa<> dieu .
Weaa<> dinh .
WgYa<> dinner .
Ydaa<> dinners .
Ycaa<> distribution .
Weaa<> dividend .
Ydaa<> dividends .
kVVa<> do .
XhXZ<> do xang
hXZX<> doan nguoi
XfZZ<> doctor .
XfZY<> dog .
TkXa<> doi .
iUaZ<> doi phut
ViXa<> don .
Xdaa<> donated .
UgaZ<> donated to
XeZa<> donation ,
WfZa<> donation .
Vbfa<> dong .
daYa<> door .
gYaW<> dot #
Xdaa<> down .
Xeaa<> down for
XeZa<> dress ,
VgaZ<> dress .
WgYa<> drinks .
XfYa<> dryer .
Xeaa<> dt .
UiYa<> du .
WafZ<> dua ,
jTcW<> dua .
bbaY<> dua bao
SkZZ<> dua cho
ViYY<> dua khoi
jTXa<> dua thoi
VgZa<> duc .
Wfaa<> dues .
XfZa<> dui .
Vfaa<> dung .
WhXa<> duoc .
iXbU<> duoc cai
VgZZ<> duoc cua
lTYY<> duoc diem
gRZe<> duoc ky
XfZa<> duoc nam
jTaY<> duoc tieng
iUZZ<> duoc trang
Xdaa<> duoi .
UhZa<> duong .
dYaZ<> duong kg
dcXY<> each .
cbZZ<> earned .
Ugaa<> earned and
VgaZ<> earned from
TiaZ<> earned this
Weaa<> earned today
Xdaa<> earned yesterday
WfaZ<> editing .
WjZX<> eggs .
XfZa<> elec water
XfZa<> electric .
Xdaa<> electricity .
XeZa<> eleven .
Vbea<> em .
WgZZ<> entry .
XdZa<> exam .
XeZa<> expense a
YdZa<> extra .
Xdaa<> extra for
eYaY<> f #
Xeaa<> fair .
Weaa<> family .
Xdaa<> fb .
YiYW<> feb .
WhYZ<> fee ,
SkZZ<> fee .
WfZa<> fee for
Xdaa<> feed .
Wfaa<> fees .
XWjZ<> film each
Wfaa<> filter .
Ydaa<> finance .
Ycaa<> fine .
dYaZ<> first #
WgZZ<> fitting .
XeZa<> flakes .
fXaY<> flat #
eZZX<> flat .
Xdaa<> flatmate for
Xdaa<> flight .
Wfaa<> flowers .
Vfaa<> flyers .
Xdaa<> food ,
ViZY<> food .
XeaZ<> food and
XfZZ<> food litter
eYaY<> for #
WgaY<> for (
fZZX<> for ,
ZdUe<> for .
RjXd<> for and
aiXV<> for at
iUaZ<> for but
bUea<> for days
hVaY<> for dinner
eYaY<> for fifty
hYaW<> for hours
kTZY<> for minutes
fXaX<> for months
XWZi<> for nights
gTZc<> for of
dbXZ<> for on
lWZV<> for people
VhaZ<> for this
WhZY<> for to
YfaY<> for today
iXaV<> for weeks
iUaY<> for years
Wfaa<> found .
Xdaa<> found in
Vgaa<> found on
eZYa<> fridge .
Ydaa<> friend .
pSVZ<> from .
fZYY<> from to
YcZa<> fruit ,
XfZZ<> fruit .
WfZa<> fuel ,
WhZZ<> fuel .
Vfaa<> fund .
VhXa<> g .
gXXa<> ga ,
WgYa<> ga .
fYaX<> ga kg
XeYa<> ga q
TiZa<> gai .
Wfaa<> gai tien
XfYa<> game .
WgYa<> games .
Vgaa<> gan .
TkYZ<> gao .
fXaY<> gao kg
dZYa<> gas ,
UiaZ<> gas .
fXZZ<> gas a
WfZa<> gas on
UhZa<> gave .
Weaa<> gave for
TiaZ<> gave to
Zcaa<> gay .
aeWa<> gb .
gWZZ<> gb gb
WfaZ<> gel .
VgYa<> ghe .
fWaZ<> ghe lit
VfZa<> ghi tien
aeWa<> gia .
jVWa<> gia /
gVaY<> giam %
WgXa<> giao .
XfZa<> giat ,
VgZa<> giat .
dYaZ<> giat kg
iUaY<> giay #
UhZa<> giay .
gWaZ<> giay cai
gXZY<> giay giam
UiZa<> gio .
Ycaa<> gioi .
Xeaa<> girl .
XeYa<> girls .
XfZZ<> glasses ,
WgYa<> glasses .
WfaZ<> gloves .
XhZY<> glue .
WeZa<> go ,
kTXa<> goc )
Vfaa<> goc .
UjXa<> goi .
kVaV<> goi buoi
UhZa<> gop .
UhZa<> gop tien
SfXg<> got .
hWaX<> got at
YfYZ<> got back
iVaX<> got coffees
TiZa<> got for
SmYY<> got from
YdaZ<> got in
UhZa<> got off
iYYV<> got out
Vgaa<> got selling
TiaZ<> got today
WeZa<> grab ,
VhZZ<> grab .
Xdaa<> grandma .
Xeaa<> grave .
XfZZ<> grease .
XeZZ<> groceries .
Xdaa<> guests .
UiXa<> gui .
ZdZZ<> gui me
Weaa<> guide .
XfZa<> guitar and
WhZY<> gun .
Xeaa<> guy .
WgZa<> gym ,
VgZa<> gym .
hVaY<> gym thang
caYZ<> h ,
hZUa<> h .
dXaa<> had .
VgZa<> had off
WgYa<> hai .
YdZa<> haircut ,
WfYa<> haircut .
bcYZ<> half .
XeZa<> hall .
Thaa<> han .
eYaY<> han nam
gXaX<> han thang
WgYa<> hand .
VgZa<> hang .
UjXa<> hanh .
gWaZ<> has bugs
iUaY<> has cats
eXaa<> has fever
iTaZ<> have kids
cVZe<> hay bales
gWaY<> he #
Ydaa<> he .
WfZZ<> headphones .
gWZY<> hen h
XeZa<> heo .
VgZa<> her .
hXYY<> her of
dbWZ<> het ,
TkXZ<> het .
VgZa<> het tien
gWbX<> het to
UjZZ<> het va
Xeaa<> het voi
WfZa<> hiem ,
UhZa<> hiem .
WhYa<> him .
XeZa<> hinh .
XfaZ<> hire .
dYZa<> his .
WfZa<> his back
VgZa<> his for
gXZY<> his of
VhYa<> ho .
XXag<> ho ngay
VhZZ<> hoa ,
dbYY<> hoa .
UhZa<> hoan .
Xeaa<> hoan vi
UhZa<> hoc .
XeZa<> hoi .
UhaZ<> home .
Zcaa<> homestay .
Xeaa<> hon .
fWaZ<> hong %
UhZa<> hong .
VgZa<> hop ,
Scfb<> hop .
Ydaa<> hosting .
XgYa<> hotel .
WgaZ<> hotel breakfast
VhYa<> hour .
UjYa<> hours .
VgZZ<> house .
iUaZ<> house has
XeZa<> hpg .
UjXa<> hrs .
WgXa<> hu .
Ycaa<> hue .
Ydaa<> hui .
Zcaa<> huong .
Xdaa<> husband .
Ycaa<> huu .
UhZa<> huy .
Weaa<> ice .
jTYZ<> im .
cbYZ<> in .
ZdZZ<> in for
UjXa<> inch .
Vgaa<> income .
VgYa<> instalment .
VgZa<> insurance .
Xdaa<> insurance this
WfZa<> interest .
UhZZ<> internet .
eXaZ<> invoice paid
eXaZ<> iphone #
eYaZ<> iphone cu
eWaZ<> iphone gia
acYa<> is #
gWYa<> is ,
bdYZ<> is .
iUYa<> is a
fVaa<> is in
mQaY<> is today
Xdaa<> isa .
VhXa<> it .
YdZa<> jacket ,
XeaZ<> jacket .
WfaZ<> jacket reduced
Xeaa<> jar .
WgYZ<> jars .
Weaa<> job .
YdZa<> juice .
UhZa<> just for
acZZ<> k #
VhYa<> k .
gWaY<> k ly
hVaY<> k to
XfYa<> karaoke .
Vfaa<> ke .
WfZa<> kem ,
VgZa<> kem .
Xdaa<> kem va
UhZZ<> keo .
WgXa<> ket .
XfaZ<> kevin .
WgYa<> kg ,
TkXa<> kg .
XfYa<> khac .
UhZa<> khach ,
UiYa<> khach .
VhZa<> kho .
VhYa<> khoa .
XeZa<> khoac ,
WfZa<> khoac .
XeZa<> khoan .
Weaa<> khoang .
VgZa<> khoi .
hXaW<> ki #
Weaa<> ki .
WhXa<> kids .
Weaa<> kids for
Wfaa<> kiem .
iVbX<> kiem thang
YeYa<> kieu .
Ydaa<> kim .
XeZa<> kitchen .
Weaa<> knocked off
XfaY<> kombucha .
hWZX<> ky #
SlWa<> ky .
dZaX<> ky :
TkXa<> l .
fXaZ<> l mieng
VhXa<> la ,
bbYa<> la .
Xdaa<> lac .
Ycaa<> lad .
gWaY<> lai %
XgYa<> lai .
Vfaa<> lai cho
VhYa<> lai tien
XfYa<> lam .
iXaV<> lam ngay
XfZa<> lamp +
Weaa<> lamp ,
WgYZ<> lamp .
VjWa<> lan .
Uhaa<> landed .
kRZZ<> lands .
WeZa<> lang ,
WgYa<> lang .
TiZa<> lanh ,
TjYa<> lanh .
jTaZ<> lanh do
TiZa<> laptop .
iTaZ<> laptop giam
VgaZ<> last on
kUZY<> lat n
Weaa<> latte .
UiZa<> lau .
WeZa<> laundry .
TkXa<> lay .
WfYa<> lb .
UjYa<> le .
kSZZ<> leaves .
WfaY<> left .
fVZa<> len .
gaVa<> len mot
daXZ<> len roi
UhaZ<> lent to
Ycaa<> leo .
Xdaa<> lesson .
eYaY<> level #
Wfaa<> licence .
Xdaa<> lidl .
XfYa<> lieu .
XfaY<> light .
Xeaa<> limit .
Vfaa<> linh .
UgaZ<> list .
VjWa<> lit .
VceZ<> litres .
WiZX<> litter .
UjXa<> lo .
Ydaa<> loa .
WgXa<> loc .
eYaZ<> locker .
Xeaa<> locks .
UhZa<> log for
WhXa<> loi .
VgZa<> lol .
UiYa<> lon .
Ycaa<> long .
eYaZ<> lop #
UhZa<> lop .
iWYY<> lop a
mPZZ<> lop chieu
gVaZ<> lost kilos
hUaZ<> lost nil
UiZa<> lost on
jTaZ<> lost this
Xeaa<> lottery .
YeZa<> lua .
VhYa<> luc .
kRZZ<> luc gio
kSZZ<> luc h
UiYa<> lunch .
Wfaa<> lunch ty
YeZa<> lung .
UjXa<> luon .
bbZY<> luong ,
WfZa<> luong .
WgZZ<> luong thang
VgaZ<> luong thuong
XfYa<> luot .
XeZa<> lut .
TkXa<> ly .
cZaZ<> m #
TlYY<> m .
jSZZ<> m now
Vfaa<> macbook .
Weaa<> machine .
XfYa<> made .
XeaZ<> made at
VhaY<> made from
Weaa<> made last
Vgaa<> made on
Ugaa<> made selling
Weaa<> made this
UiZZ<> made today
XdZa<> magazine .
VhXa<> mai .
iWYY<> mai h
XgZZ<> makeup ,
Xdaa<> makeup .
UiYa<> mam .
gYXa<> man .
XfYa<> mang .
gXaY<> march #
XeaZ<> march .
XdZa<> maria .
XeYa<> marketplace .
YeZa<> massage .
bbXa<> mat .
UhZa<> mat tien
WfZa<> mattress .
VhXa<> mau .
eYaY<> may #
eZYY<> may .
fYaW<> may bo
eYaY<> may di
cZaa<> may het
dZaY<> may ngay
XdZa<> mbb .
bcYa<> me ,
aacY<> me .
TkYY<> me and
XgYZ<> me at
XhXZ<> me for
Weaa<> me interest
Xeaa<> me last
VgZa<> me on
VgaZ<> me this
VgZa<> me to
Vgaa<> me today
Xdaa<> me yesterday
ViYa<> meat .
Xdaa<> medicine ,
WgZZ<> medicine .
Weaa<> mem .
Ycaa<> membership .
WfZa<> meo ,
VhYa<> meo .
XeYa<> met .
Xdaa<> meter .
VhYa<> mi ,
UkWa<> mi .
UiZZ<> mi dua
Weaa<> mia .
XiVb<> mieng .
VgZa<> milk .
YfYa<> mince .
XfYa<> minh .
lRZZ<> minh tuoi
fWaZ<> minus out
Xdaa<> missus .
ViXa<> ml .
UjXa<> mm .
Xeaa<> mo .
agVZ<> moi .
Weaa<> mom .
YfXa<> mon .
UiZZ<> money .
WgYa<> monitor .
UhZa<> month .
VgZa<> monthly .
XfZa<> months .
XfaY<> morning .
Vfaa<> mortgage .
XahX<> mot .
XeZZ<> movie .
WfYa<> mower .
UiYa<> mua .
iYbU<> mua cai
eYaY<> mua can
gXaX<> mua chai
hYaU<> mua chi
caaX<> mua co
fZaW<> mua con
hWbX<> mua cp
YVah<> mua kg
eZaX<> mua lon
gYaW<> mua ly
kSZZ<> mua qua
Vgaa<> muc .
XgXa<> mui .
VgZa<> mum .
Ugaa<> mung .
gWZZ<> mung moi
eYYa<> muoi .
UhZa<> muon .
Vfaa<> muon mua
XeZa<> museum ,
WfZa<> museum .
eYZa<> my .
Uhaa<> my back
cZZZ<> my for
ddYW<> my of
WfZZ<> myself .
WfZa<> n .
hVaY<> n d
Xdaa<> na .
XfaZ<> nachos .
iYVZ<> nam .
TiYa<> nang .
jTaZ<> nang ky
Weaa<> nanh .
ZdYa<> nay .
dYaZ<> nay do
jSZZ<> nay gio
hUaZ<> need eggs
Xdaa<> needles .
XeaZ<> neighbour .
fWaZ<> nem #
YdZa<> net .
Ycaa<> netflix .
eYaZ<> new #
dbYZ<> new .
XeZa<> ngan .
eXaZ<> ngan ky
fbUa<> ngay .
VhYa<> nghe .
XgXb<> nghi .
WfZa<> nghiep .
WgYa<> ngo .
cZYa<> ngoai .
caYa<> ngot .
fTfX<> nguoi ,
Qega<> nguoi .
XeYa<> nguyen .
SjZa<> nha ,
ZdZZ<> nha .
Xeaa<> nha roi
gWaY<> nhac h
fYYa<> nhan .
UiYa<> nhan tu
UhZa<> nhap .
eYaY<> nhap thung
TkXZ<> nhap tu
UhZa<> nhat .
hUaZ<> nhat tuoi
WgZZ<> nhau .
lUYX<> nhau nam
Xdaa<> nhiet .
Weaa<> nho .
hVaY<> nho gb
VgZa<> nhot .
WgYa<> nhua .
fXaZ<> nhua cai
Wfaa<> nhung .
Xeaa<> nhuom .
WfYa<> ni .
Xdaa<> night .
WhWa<> nights .
fXaZ<> no #
fYaY<> no ,
bcXa<> no .
gWYZ<> no paid
Wfaa<> noi ,
UhZa<> noi .
Xdaa<> noi tien
UhYa<> nong .
mQZZ<> nong do
WhYZ<> noodles .
XeZa<> nop .
fYYZ<> not .
VgZZ<> note for
VhYa<> nua .
fXZZ<> number ,
mPZZ<> number .
UhYa<> nuoc ,
TjZZ<> nuoc .
WfZa<> nuoc thang
Xdaa<> nuong .
VgZa<> o ,
UiZZ<> o .
fXZY<> of #
jVYY<> of ,
gbVY<> of .
gVZa<> of a
eXZZ<> of for
SjaZ<> of from
mTWZ<> of in
VhZZ<> off of
Ycaa<> office .
VjYY<> oil .
fXZZ<> oil l
Xeaa<> om .
cbYa<> on ,
dZYa<> on .
bcXZ<> one .
WgYa<> ones .
VgZa<> ong .
XfYa<> onions .
Vgaa<> online .
UiYa<> only .
gVaZ<> only hours
fWaZ<> only more
Weaa<> order .
iWZX<> our of
UiZa<> out .
UhaZ<> out for
kTYZ<> over .
hUZZ<> over on
WgZZ<> over this
XfZa<> overtime .
fWaZ<> p #
eYZZ<> p .
VjXa<> pack .
Xeaa<> package .
XeYa<> packs .
lRZZ<> page .
WhXa<> paid ,
SjZa<> paid .
UhaZ<> paid at
QnYZ<> paid for
VgZa<> paid rent
caZZ<> paint .
Xeaa<> painting .
XeaZ<> pan .
WjYY<> paper .
Xdaa<> paracetamol .
WhZZ<> parking .
VhYa<> part .
XeYa<> parts .
VhYa<> pass .
gWaZ<> past .
SkZa<> pay .
bcYZ<> pay for
Wfaa<> paycheck .
UiZZ<> paying for
VgZa<> payment .
cbaX<> payment of
Xeaa<> payout .
XdZa<> payout for
WfYa<> pcs .
Xdaa<> pension .
VkXZ<> people .
Xdaa<> permit .
WfZZ<> petrol ,
WgZa<> petrol .
Xeaa<> petrol and
WgYa<> pham .
XfYa<> phan .
Xdaa<> pharmacy .
Xdaa<> phat .
jTYZ<> phe #
Vgaa<> phe ,
UjXa<> phe .
Siaa<> phe dua
hXaW<> phe ly
gWZZ<> phi #
UiYa<> phi .
Ycaa<> phieu .
WgZa<> phim ,
WhWa<> phim .
Vfaa<> phim chieu
VgZa<> pho ,
WhYa<> pho .
TiaZ<> pho dua
WfZa<> phone ,
caZZ<> phone .
fWaZ<> phong #
VhYa<> phong ,
cWdY<> phong .
jVXZ<> phong tang
dYaZ<> phong tra
eZaY<> phong tuan
XfaY<> photos .
Weaa<> phu .
XgYa<> phuc .
XeZa<> phuong .
XfYa<> phut .
WfaY<> picks .
XdZa<> pie .
VgaZ<> pin ,
Vfaa<> pin .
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
fXaZ<> plot b
Xdaa<> plugs .
YdZa<> plumber .
XgZY<> plus tip
XeaY<> pot .
dYaY<> potatoes kg
Xeaa<> prescription .
Xdaa<> present .
hWYZ<> pressure over
cbYZ<> price .
Weaa<> priya .
XfYa<> prize .
gXZX<> pump .
Xdaa<> put .
UhZa<> put down
SjaZ<> put in
VgaZ<> put into
Weaa<> put on
dZaY<> q #
gXaW<> q .
TjZa<> qua .
Vfaa<> qua tuan
eZXa<> quan .
Weaa<> quarterly .
VhZa<> quat ,
VhZa<> quat .
Vgaa<> quay .
ViXa<> que .
Weaa<> quoc .
Ycaa<> quolo .
hUaa<> quoted for
gYaW<> quy #
XfXa<> quyen .
RkZa<> r .
WgYa<> ra .
Tiaa<> ra mua
Xdaa<> rac .
WgaZ<> raffle .
Wfaa<> ram .
eXaZ<> ram gb
XeZa<> ramen .
XfYa<> ran .
gVaZ<> ran km
VhYZ<> rang ,
eYXa<> rang .
XeZa<> rau ,
VhZZ<> rau .
VgaZ<> rau dua
hWaX<> read pages
Xdaa<> rebate .
Ugaa<> received .
Vgaa<> received from
Xdaa<> received on
Xeaa<> received today
XfZZ<> received two
Xeaa<> recieved from
VgZa<> record for
UhZa<> refund for
Uhaa<> refunded .
Ydaa<> registration .
Weaa<> removal .
Ugaa<> renewal .
WgZZ<> rent ,
Uhaa<> rent .
VgaZ<> rent a
Xeaa<> rent for
WiZY<> rent now
WgZZ<> rental .
WfZa<> repair .
XeZa<> repairs .
Wfaa<> replaced .
Xeaa<> resoled .
UhZa<> returned .
XeaZ<> ribbon .
WiXY<> rice .
Xdaa<> robux .
ZdYa<> roi .
Vfaa<> roll .
XeaY<> rolls .
Wfaa<> roof .
fYYZ<> room $
iVYZ<> room ,
dZYZ<> room .
hUaa<> room is
eXaZ<> room paid
WfYa<> round .
Xdaa<> royalties .
ViXa<> run .
Xdaa<> ruou .
UiYa<> s .
kRZa<> s and
fWaZ<> s degrees
QlZa<> s for
dYaZ<> s of
iUZa<> sac #
Ydaa<> sac .
WgYa<> sach ,
ViYa<> sach .
Xdaa<> sach tien
Ycaa<> salaries .
WhZZ<> salary ,
Vgaa<> salary .
WhZY<> salary bonus
gWaY<> sale %
Vfaa<> sale .
Xeaa<> sallary .
Vgaa<> salry .
Vfaa<> sam .
eYZY<> san #
YdaZ<> san ,
WgZa<> san .
XfYZ<> sandwich .
ViXa<> sang .
ZWZf<> sang me
YfXa<> sanh .
XfYa<> sao .
VgZa<> sat .
Weaa<> saturday .
YfXa<> sau ,
TjYa<> sau .
gXaX<> sau thang
XeaZ<> sauce .
Uhaa<> save for
Weaa<> saved on
Vfaa<> saved this
Wfaa<> savings .
WfZa<> say .
Vfaa<> scholarship .
XfYa<> school .
YeYa<> scooter .
cYaa<> screen .
XfZZ<> screenwash .
Vfaa<> send for
Vfaa<> sent .
Weaa<> sent back
TiZZ<> sent for
Xeaa<> sent home
VgaZ<> sent this
UhaZ<> sent to
XfZZ<> sent two
Xeaa<> seo .
Xdaa<> sep .
Ydaa<> sep tien
Vgaa<> service .
VgZa<> shampoo .
WfZa<> share .
Xdaa<> sheets .
Wfaa<> shift .
UiZZ<> ship .
Xdaa<> shirt .
YdaZ<> shoes (
YeaY<> shoes ,
WgZZ<> shoes .
Xdaa<> shoot ,
caZZ<> shop .
Xdaa<> shopee .
UjZZ<> show .
Xdaa<> show total
Ycaa<> sim .
gWaY<> sinh #
VhYa<> sinh .
adaX<> sinh may
Xdaa<> sister .
jVZX<> size #
gXaX<> size ,
eYZY<> size .
gVaZ<> slept hours
fWZZ<> smoking weeks
XfaZ<> snacks .
gYaW<> so #
lYVX<> so .
UkYZ<> so for
fXbX<> so to
kSZZ<> so tre
XfaY<> soap .
WhYY<> socks .
Xeaa<> sofa .
UkWa<> sold .
ZYdb<> sold jars
ViZZ<> sold worth
Xeaa<> som .
Vgaa<> son .
VgZa<> spent .
VgaZ<> spent at
XiYX<> spent on
WeaZ<> spent this
XeZa<> spent two
Xdaa<> spent yesterday
gWZZ<> spf #
WfaZ<> sponges .
Xdaa<> spotify .
hVZZ<> st #
XfZY<> stall .
WhYZ<> stamps .
Weaa<> station .
Weaa<> stipend .
gXaW<> story tickets
Weaa<> strings .
Xeaa<> strips .
XeZa<> stuff .
VgZa<> su .
UiaY<> sua ,
UjXa<> sua .
XgXa<> suat .
WfZa<> sub .
Weaa<> subs .
Vfaa<> subscription .
XfXb<> sugars .
Xeaa<> suit .
WgZZ<> supplies .
Ycaa<> support .
XfaZ<> sushi ,
WfZZ<> sushi .
Xdaa<> sv .
WgYa<> swimming .
iXaW<> t #
afXY<> t .
Xeaa<> t tien
VgZa<> ta .
Wfaa<> tablets .
Weaa<> tac .
Xdaa<> tai .
YdZa<> takeaway .
WfYa<> tam ,
TjYa<> tam .
cbXa<> tan .
kXXW<> tang .
WgYa<> tap .
XfaZ<> tape .
VhYa<> tat .
VhYa<> tau .
VgZa<> tax .
UhZZ<> taxi .
WgYa<> tay .
hVaY<> te #
XeYa<> te .
UiZZ<> tea .
Xdaa<> team .
eXYa<> ten .
Weaa<> tenant .
XeZa<> test ,
Weaa<> test .
VgZa<> tet .
caYa<> th .
Xdaa<> thai .
hXaX<> thang #
WgZY<> thang ,
fcWX<> thang .
gWaX<> thang :
fXaX<> thang da
eYaY<> thang nhan
dYaa<> thang ve
cZZa<> thay .
lUXY<> the .
UhZa<> the back
iVWa<> the bus
Tiaa<> the chieu
iWYY<> the film
Tbfa<> the for
Vgaa<> the from
Vfaa<> the he
TjZZ<> the i
fYaX<> the of
jTXa<> the show
hWZY<> the st
mUXX<> the th
VgZa<> the ve
cZaZ<> the year
TkYZ<> them .
adaX<> them chi
Xeaa<> them the
Weaa<> them tien
UlYX<> then on
WfZa<> theo .
WgZa<> thi .
WgYa<> thieu .
WgZZ<> thing .
XfYa<> thit ,
VgZZ<> thit .
bdXZ<> tho .
Vfaa<> thoai ,
UhZa<> thoai .
jSZa<> thoai sale
mQaZ<> thoi .
Weaa<> thru .
hYaW<> thu #
ecWX<> thu .
cZaZ<> thu kiem
eYaY<> thu la
jWaW<> thu luc
eYaY<> thu minh
XfZZ<> thu tien
WfZa<> thua .
WfZa<> thuat .
UiXa<> thue .
VhYa<> thung .
hVYZ<> thung chai
fWaZ<> thung goi
dYaZ<> thuoc #
TiZa<> thuoc .
kRaZ<> thuoc tuan
XeZa<> thuoc va
UhZa<> thuong .
WgZZ<> ticket .
VkVa<> tickets .
XfZZ<> tickets and
eVfW<> tickets each
XYXi<> tickets x
Xdaa<> tiem .
VhZa<> tien .
VjXa<> tieng .
Xeaa<> tieu .
Vgaa<> tieu cho
VgZa<> tieu o
VgZa<> tieu vao
fXZY<> till ,
Weaa<> till .
WfZa<> time .
Xdaa<> tin .
TlYY<> tip .
XfZY<> tipped .
UjZY<> tips .
Ycaa<> tires .
Xdaa<> tithe .
Xdaa<> tncn .
dcWZ<> to ,
kYUY<> to .
iVXa<> to a
Xeaa<> to at
iUYa<> to from
Weaa<> to on
QlaZ<> to this
Weaa<> to today
WgXa<> toan .
WeaZ<> toc ,
VgZa<> toc .
SkYa<> today .
YXfa<> today each
WeaZ<> toi ,
TjYZ<> toi .
jWZX<> toi h
VgZa<> toi tien
Weaa<> toll .
UiYa<> tom .
eYaY<> tom thung
WgZa<> ton .
WfZa<> ton de
bcYa<> tong .
Weaa<> tonight .
XhYY<> took .
UiaZ<> took at
Xeaa<> took for
eYaY<> took off
YdZa<> tools .
WgYa<> total .
Vgaa<> total for
WhXa<> towels .
WgZZ<> toys .
XfYa<> toys and
WfaZ<> tra ,
UjXa<> tra .
Vgaa<> tra cho
Wfaa<> tra no
YfZZ<> tra roi
YfZY<> tra tien
UiYa<> trai .
YdZa<> train .
UhaZ<> tram .
ViYa<> trang .
TiaZ<> transferred to
VfZa<> tre .
Ycaa<> tri .
jYaT<> trieu nguoi
XeZa<> trinh .
Wfaa<> tro .
dbZW<> tro phong
mQZZ<> troi do
fYZY<> trong nam
ViXa<> tru .
TiZZ<> trua #
UiaY<> trua ,
VgZa<> trua .
XfZa<> truck .
WgZa<> trung ,
TkXa<> trung .
gVaZ<> trung qua
gWaY<> trung vi
eZXa<> truoc .
Xeaa<> truong .
lUVa<> tu .
RlYa<> tuan .
Weaa<> tuc .
lRZZ<> tues .
ViXa<> tui .
UhYa<> tuoi .
Weaa<> tuong .
gVaa<> turned on
gUaZ<> turned this
jTZZ<> turned yesterday
WgXa<> tuyp .
WgaZ<> tv ,
VhYa<> tv .
WfZa<> two .
VgZa<> tyres .
eYaZ<> u s
WfaZ<> uber to
Ydaa<> umbrella .
VgZa<> ung .
WfZa<> unit .
hWZZ<> up %
TjZZ<> up .
caZa<> up for
VgaZ<> update .
YdZa<> upstairs .
UkWa<> us .
Xeaa<> us for
UhaZ<> used for
WgZZ<> va .
VjWa<> va cho
Wfaa<> vai .
Vgaa<> van .
fZYY<> vang .
XfZa<> vat .
Weaa<> vay ,
UhZa<> vay .
UhZa<> ve ,
SkYa<> ve .
jUYZ<> ve khuyen
YdZa<> vegetables ,
XfZY<> vegetables .
XfZZ<> vet .
VhYa<> vi .
XeZa<> viec .
TjYa<> vien .
Weaa<> viettel goi
Ycaa<> visa .
XfYa<> vit .
Vgaa<> vitamin .
XeZZ<> vitamins .
WfZa<> vo ,
VhYa<> vo .
VgZa<> vo tien
dbWa<> voi .
XfYa<> von .
Ycaa<> vot .
WfZa<> vu .
Zcaa<> vuon .
XeaZ<> vy .
YfXa<> w .
Wfaa<> wage .
VgZa<> wages .
gVZZ<> waited minutes
hVaZ<> walked miles
Ydaa<> wallet .
hVZZ<> want for
ZcaZ<> wanted for
gVZZ<> wants for
hVYa<> was )
iUZZ<> was ,
ZfYZ<> was .
TlZX<> was and
SkZZ<> was for
Sjaa<> was in
hVZY<> was last
TiaZ<> was this
Xdaa<> wash ,
WgZZ<> wash .
Ydaa<> wash please
YcaZ<> watch ,
WgZZ<> watch .
dZZa<> water ,
TjZZ<> water .
Weaa<> water internet
VfZa<> wave .
Weaa<> wedding .
TiZa<> week .
Vfaa<> weekend .
XfYa<> weeks .
gVaZ<> weighs kilos
hWYa<> were )
eYaY<> whey lbs
Wfaa<> white .
Weaa<> wife .
Xdaa<> wife for
WfZa<> wifi .
dZYa<> win .
YeYa<> wine ,
VhYZ<> wine .
WfZa<> wipers .
XgaY<> wipes .
RkZZ<> with .
fXbY<> with sugars
XfYa<> wks .
baYa<> won .
VgaZ<> won at
Vgaa<> won in
bdXa<> won on
Wfaa<> won this
kUXZ<> won to
VhZa<> work .
mWUY<> x #
bXXe<> x ,
SIom<> x .
oXVV<> x =
eXYb<> x and
WYZh<> x at
gZYX<> x cm
hZXW<> x x
VgZa<> xa .
Xeaa<> xach ,
XeZa<> xach .
VgZa<> xam .
VgYa<> xang ,
WiWa<> xang di
hWaX<> xang lit
Wfaa<> xanh .
UjXa<> xe ,
SkZa<> xe .
fXaZ<> xe banh
hWaY<> xe cho
dYaZ<> xe gac
gXaX<> xe lo
gXaW<> xe ngay
kSZZ<> xe phut
Ycaa<> xeo .
WfZa<> xi .
Xeaa<> xin .
XeZa<> xl .
Ydaa<> xoay .
UhZa<> xoi .
Xeaa<> xom .
Weaa<> y .
Xdaa<> year .
VgaZ<> yoga .
Wfaa<> zorblax .
WPmd<@
Tfac<@alcohol and going out
fZWa<@asking
UidU<@baby things
SjZZ<@benefits and allowances
afVa<@bills phone and internet
bYZb<@buying
XfcX<@car fuel and parts
ZiXX<@clothes and shoes
eZUe<@correcting
WkZU<@cosmetics and hair
XcZb<@deleting
YkXW<@drinks
cdVZ<@electronics
abaY<@family
cZYa<@feelings and greetings
Ugba<@friends and flatmates
XgeU<@games music and films
XeXc<@gifts and occasions
ZcZa<@giving money
WgbX<@groceries
eZYZ<@health and units
ZdWb<@hobbies and garden
XgZY<@household things
ZgaW<@insurance taxes and fees
adYa<@loans and debts
WlXX<@meals and snacks
ahZU<@medicine and doctors
YecX<@people and firms that pay
XfaY<@people one pays
VeYd<@pets
beXX<@places
acZZ<@receiving money
ccYX<@refunds and paybacks
bgXW<@religion and donations
ZcXd<@rent and housing
YgWa<@repairs and services
ceYX<@savings and investments
WfZb<@school and books
ZhWY<@shops and brands
ZgYY<@sports
YhYX<@subscriptions
dZZa<@times and dates
cfWX<@tools and materials
WfZa<@transport
ZfaW<@travel
XgYZ<@wages and income
gaYW<@weather and sport results
gVUf<@wishing and planning
WdZc<@work done for others
ibZT<a
hWYY<abou*
hWYZ<about
XeZa<acco*
XeZa<accountant
RkZZ<add
XeZa<adob*
WfZa<adobe
VeYe<ads
iWZX<adul*
hWZX<adults
agYW<afte*
bfYW<after
XeXc<agai*
YeXb<again
bdZY<agen*
adZY<agency
ZeaX<airb*
YeaY<airbnb
WfZZ<airp*
WfaZ<airport
dbYY<albu*
eaYY<album
eXYc<all
Vgaa<allo*
Wfaa<allowance
WdYd<alte*
gZXZ<am
Wfaa<amaz*
Vfaa<amazon
edXV<an
dmUS<and
dcZW<anh
Wfaa<anna
afZW<anot*
aeYX<another
ZfYX<anti*
bdZX<antibiotics
ecXW<ao
dYaZ<ap
cZaZ<app
WfZa<appl*
acZY<apro*
WfZa<apron
XgZY<aqua*
XgZY<aquarium
eTXg<are
YfZY<arri*
XeZa<arrival
Xdaa<arrived
hTaa<aski*
hTaa<asking
dbZY<asse*
cbZY<assessment
hAni<at
fZZY<audi*
XfaZ<aunt
Ycaa<auto
iaXV<b
badW<ba
Xeaa<baby
XaXg<baby*
ZZYe<babysitter
acZY<babysitting
faZW<bac
WiYZ<back
XiYY<bag
afXY<bags
TVgg<bai
ZeZY<bake*
WgZZ<bakery
dZYa<bala*
WgYa<bale*
XgZY<ball*
XgaY<balloons
XeZa<balls
eTeY<ban
XiXY<bana*
XgYZ<bananas
bcZY<band
XhYY<band*
YfZY<bands
afZW<bang
gZYX<banh
UiYa<bank
Sgda<bao
VhYa<bap
bcZY<bar
YdZa<barb*
XdZa<barber
Ycaa<bask*
YgXa<bat
YhYY<batt*
VhYa<batteries
bbaY<battery
dZaY<bau
ZcdW<bay
eYaY<bbq
hUdW<be
bcXa<bean*
bcYa<beans
XfYa<bed
WefV<beer
XgYZ<beer*
XgYZ<beers
WfZZ<belt
caZa<ben
hWYZ<benc*
gXYZ<bench
VgaZ<bene*
XfZZ<benefit
Wfaa<benefits
aeYY<benh
ZXZf<bep
Ugaa<bet
hWaY<betw*
hWaY<between
hWZY<bhxh
ViXa<bi
ZjYV<bia
fYXa<bib
ViXa<bich
afYY<bien
VgZZ<bieu
gXaY<big
YhYX<bike
YgXY<bill
XfZa<bill*
XfZa<bills
UjZY<bim
fYZY<bin
Weaa<bing*
Weaa<bingo
XaXg<binh
bXeY<bird*
aXeY<birds
Xeaa<birt*
bcZY<biry*
bbZY<biryani
Xdaa<biscuits
XfZa<bit
Xdaa<bitc*
Xdaa<bitcoin
eZZY<blac*
YaeY<blad*
YbeX<blades
XfZa<blea*
XfZa<bleach
ebYX<bloc*
hWaX<block
gaWY<bo
Ugaa<boa
WfZa<boat
Weaa<boba
ThXd<boi
acZZ<boil*
acZZ<boiler
ZdaZ<bom
beZX<bon
beYX<bong
ViZY<bonu*
ViZY<bonus
YgYY<book
XiYX<book*
VjYY<books
Tccd<boot*
WYde<bootcamp
VhYa<boots
Xdaa<bop
UhaZ<borrowed
WhXa<boss
ceZW<bot
afXY<bott*
XgYZ<bottle
XfYa<bottles
cYWd<boug*
dYWd<bought
UjYZ<bowl
WhXa<box
Vafa<boxe*
Vbea<boxes
Vfaa<boy
XbYe<boys
Xeaa<bran*
SfhW<brea*
SehW<bread
VhYZ<breakfast
XfYa<broa*
XeZa<broadband
Xeaa<brot*
Xeaa<brother
XZfZ<brou*
XafZ<brought
WfZZ<brow*
XeZa<brun*
YdZa<brunch
XfZZ<brus*
XfZZ<brushes
fXZZ<btc
jVXa<bu
fbXX<bua
WhYY<buck*
XfZY<bucket
eZYZ<buff*
eZYZ<buffet
Weaa<bui
WhZY<bulb
aYYe<bulb*
aYYe<bulbs
YgZY<bull
aeXZ<bun
WfaZ<buns
ZYgX<buoi
WhYa<burg*
VhYa<burger
fdXV<bus
WgaY<busk*
gXZY<bust
dcXY<but
ZeYZ<butc*
ZeYZ<butcher
YfZY<butt*
acZZ<butter
acYZ<buy
bcZY<buyt
jXXW<by
aeYY<c
egVV<ca
WiYY<cab
eWeW<cabi*
eWeW<cabin
bcZY<cabl*
ZdZZ<cable
dZaZ<cables
adaY<cafe
YXbe<cai
YhYY<cake
Weaa<call*
XfYa<calp*
XfYa<calpol
WYde<calv*
WYde<calves
bgZV<cam
bfZV<came
ZdZY<came*
ZeZY<camera
WfZa<camp
XfZa<camp*
fdWW<can
UidW<cand*
VgcW<candles
ZfZY<canh
dZaZ<cani*
cZaZ<canin
WddX<cans
dbYX<canv*
pQVZ<cao
kXYW<cap
XhZY<car
UkYX<card
ccYY<card*
dcYY<cards
WgaZ<carr*
VgZZ<carrots
ZaYe<cart*
ZXae<cartridges
VjZX<case
XgYZ<cash
UhZa<cash*
Vgaa<cashback
fbaU<cat
ceXX<cau
XfWc<cay
WfZa<cent*
XZae<cert*
Xdaa<certificate
bdXZ<cf
XhZX<cha
bcZZ<chac
XgXZ<chai
WhYY<chai*
ZdZY<chain
UiYZ<chair
XfZZ<chal*
WeXd<chan
YgXZ<chan*
bcZZ<chanh
iUaY<chap*
iUaY<chapter
dcYY<char*
VjYZ<charger
Weaa<charges
ZeZY<chau
jVZX<chay
agXX<che
VgZa<chec*
Wfaa<check
VjYY<chee*
VjYY<cheese
WgZZ<chem*
WgZZ<chemist
WhXa<chen
Xdaa<cheq*
Xeaa<cheque
ZdcW<chi
fcWX<chia
gZYX<chic*
adYZ<chicken
bdWa<chie*
XeYa<chiec
Ycaa<chien
ccWZ<chieu
UeeY<chil*
WhZY<childcare
Ycaa<chim
WgYZ<chip*
XdZa<chips
bcWa<chiu
XeXc<cho
ViYa<choc*
VhYa<chocolate
agZV<choi
eaYZ<chon*
daYZ<chong
ZeaX<chot
Vgaa<chri*
gZYX<chu
ccYX<chua
WfZa<chuc
ZdcW<chun*
acdV<chung
YbWe<chuo*
XfXa<chuoi
ZWae<chuong
WddY<chuy*
WddY<chuyen
ZfYY<ciga*
ZfYX<cigarettes
WgZZ<cine*
WgZZ<cinema
WiXY<ck
VhYa<clam*
abWd<clas*
aZXd<class
beWa<clea*
fZaX<clean
ZbYd<cleaned
afYX<cleaner
Weaa<cleaning
ZdZZ<cleared
gZWZ<clip
WfZa<close
WhYZ<clot*
WhYZ<clothes
Wcca<club
ViXa<cm
lXUY<co
WcYd<coac*
WhZY<coat
VjYZ<coc
WgYa<cock*
kUYY<code
YiWX<coff*
XjXX<coffee
beXZ<coffees
WhZY<coke
ThWe<coll*
VeXe<collected
fYYZ<colo*
eYYa<colour
XdXe<com
cZaZ<comb*
ZeaY<comm*
bbaY<commission
cZZa<comp*
Xeaa<company
dXYc<con
ddXY<conc*
WiYZ<concert
caXa<cond*
YbhU<cong
Wfaa<cons*
UiYa<cont*
Weaa<contribution
fVaa<conv*
VgZZ<copa*
VhZZ<copay
WgYa<copi*
fXZY<copp*
fXZY<copper
ZcaZ<cors*
ZcaZ<corsa
XgYY<cost
dcZW<cost*
ecZV<costco
XgYZ<cot
bdXZ<coun*
WgYa<coup*
acWc<cour*
YdXc<course
WfaZ<cous*
WfaZ<cousin
ZfYX<cove*
ZgYX<covered
Ycaa<crac*
Ycaa<crackers
YhYX<crea*
VjYY<cream
XfZZ<creams
dZZZ<creatine
VhYa<cred*
XeZa<credit
Xeaa<credited
YeYa<crew
XfZa<crib
XfaY<cris*
XfaY<crisps
WgZa<croi*
bcYZ<ct
VfZa<cty
afYY<cu
hTeW<cua
beYX<cuc
WgaY<cung
ZfXZ<cuoc
ceYW<cuoi
ZeWa<cuon
YfXa<cupc*
Xdaa<curr*
Xdaa<curry
UjZY<curt*
VhZY<curtains
bdYY<cust*
eaYZ<cut
daYZ<d
afXY<da
eZZY<dac
Wfaa<dad
iYXX<dai
dcYX<dam
ddXW<dan
gXXa<dang
fZYY<danh
aWjV<dao
YgZX<dap
dXXd<dat
YhYX<dau
Xdaa<daug*
Xeaa<daughter
fcXW<day
WhXa<days
ccUc<dc
jVZY<de
gXZZ<dead*
gXZZ<deadline
VgZa<deal
ZbeW<deli*
VhZZ<delivery
ahWW<dem
ZgZX<den
XgZY<dent*
XgZY<dentist
VfZa<dep
TheW<depo*
UjZY<deposit
Weaa<desk
XfZY<dete*
XgZZ<detergent
hVYa<di
dbZX<dia
ViYY<diap*
VjYY<diapers
eYaY<dich
YcXd<did
hXZW<diem
ddWX<dien
ZfXZ<dies*
ZfYZ<diesel
XfZZ<dieu
bbaY<dinh
YhYX<dinn*
YhYX<dinner
Xdaa<dinners
Weaa<dist*
Ycaa<distribution
Vgaa<divi*
Vgaa<dividend
Weaa<dividends
dWba<do
hYZX<doan
YgZY<doct*
XgZX<doctor
WhZY<dog
iZVY<doi
ddXX<don
VjZX<dona*
Ugaa<donated
VhZZ<donation
fYYZ<done
dYeW<dong
bdYY<door
WgYa<door*
ibYS<dot
YeZZ<down
bbYZ<dres*
acYZ<dress
fWaa<dril*
fWaa<drill
aeYZ<drin*
aeYZ<drinks
WceY<driv*
WgZa<drop*
Xeaa<dropped
aeYZ<drye*
aeYZ<dryer
Xeaa<dt
ecXX<du
eUac<dua
gYZX<duc
gWZY<due
VhaY<dues
VgZa<dui
jXXX<dung
bZYc<duoc
YeaY<duoi
dbZX<duon*
dcZX<duong
daZX<e
ccYY<each
XgYZ<earn*
UjYZ<earned
ZcZZ<eats
XdZa<ech
YcYc<edit*
WfaZ<editing
bXZd<editor
XfZY<egg
VkYX<eggs
XeZa<elec
UjYZ<elec*
WgZZ<electric
UiZZ<electricity
XeZa<elev*
XeZa<eleven
eYZZ<elix*
eYZZ<elixir
XbfX<em
dZZZ<engl*
RiXe<entr*
ShXe<entry
XeZa<enve*
Xdaa<envelope
dYaZ<euro
bWeZ<even*
dZaY<ever*
cbZY<exam
acZZ<expe*
UhZZ<expense
WhYZ<extr*
VhYZ<extra
XfaZ<eyeb*
XfaZ<eyebrows
iVZY<f
YfZY<fair
Weaa<fami*
Weaa<family
gZXY<fb
ahYW<feb
ZiXW<fee
XeZa<feed
Vgaa<fees
WgZZ<felt
bdYY<ferr*
cdYX<ferry
ZcaZ<fill*
VZiX<film
VhZZ<filt*
WgZZ<filter
ZgYX<fina*
aeYX<finally
Xeaa<finance
UiZZ<fine
cdZW<fire*
daZY<firs*
daZY<first
Weaa<fish
afXY<fitt*
WfZZ<fitting
XeZa<flak*
WeZa<flakes
YeZZ<flas*
hZZV<flat
caZZ<flat*
XeZa<flatmate
YhXY<flig*
WiYZ<flight
aeYY<flights
beYY<flou*
beYX<flour
VjZX<flow*
ViZY<flowers
dbYZ<flye*
dbYZ<flyers
WgYZ<foam
beYX<food
daYZ<foot*
ccUd<for
acZa<form*
bbYa<formula
Tiaa<foun*
UhaZ<found
eYaY<fpt
WhZY<fri
hWYZ<frid*
eXaa<friday
eYYa<fridge
XhYY<frie*
Ydaa<friend
WfaZ<fries
oQbV<from
WiYY<frui*
WiYY<fruit
ZgYY<fuel
XeYa<full
Vfaa<fund
ddWY<g
eXWd<ga
fXaZ<gach
XgZZ<gai
YZeZ<gall*
VhYa<game
ZgXY<game*
YgXZ<games
Vgaa<gan
YhYY<gao
caaZ<gap
ZadX<gara*
ZaeX<garage
YdZZ<gard*
ZgYX<gas
jVXa<gate
RlYa<gave
Ycaa<gay
beWZ<gb
XgZY<gel
cZaZ<gen
kVXY<get
ccYX<ghe
VgZa<ghi
iXVa<gia
iXaV<giai
hVaY<giam
dbaX<gian*
daaX<giang
gYYZ<giao
XgZY<giat
eaYY<giay
fWaZ<gien*
gWaZ<gieng
XeaZ<gift
WiYY<gig
iYXX<gio
Ycaa<gioi
fXaY<gion*
fXaY<giong
Xeaa<girl
YadZ<girl*
XbdZ<girls
VaZg<giu
kUZW<gium
gVaZ<giuo*
gVaZ<giuong
ZfZY<give
Weaa<give*
Xdaa<given
ZgXX<glas*
YgXZ<glasses
WfaZ<glaz*
WhaX<glov*
WiaX<gloves
WhZY<glue
XfZY<go
hWXZ<goc
XeZa<gogg*
XfYa<goggles
efXU<goi
dWeX<golf
bcaX<gom
bcYZ<gop
beZW<got
XeZa<gown
ViZY<grab
dbYY<grad*
VbfZ<gran*
Xeaa<grandma
Xeaa<grant
Weaa<grav*
Xeaa<grave
WhZY<grea*
XfZZ<grease
WiXZ<groc*
WiYZ<groceries
WgYa<groo*
ZfZX<grou*
Xada<gues*
Xada<guests
dcXY<gui
bdZY<guid*
adYY<guide
afZX<guit*
afYX<guitar
WgYa<gumt*
WgYa<gumtree
dbYY<gun
UhZa<gung
ZeZY<guy
XfYa<guys
aiWW<gym
lXTY<h
WhXa<ha
dbZX<had
ddXX<hai
ZYgX<hair
WhYa<hair*
WhYa<haircut
adXZ<half
XeZa<hall
Weaa<hall*
adYZ<hamm*
acYZ<hammer
dcZV<han
WjXY<hand
aeXZ<hand*
aeaW<hang
ZgWa<hanh
kSZY<has
XiYX<hat
acaY<haul
gZYY<have
dXWe<hay
aeYY<he
TiWe<head*
ViZY<headphones
WgZa<headshots
daZY<heat*
baYb<hem
fYYY<hen
WcXf<heo
ZddV<her
hVYa<here
YgWZ<het
WiZY<hiem
daYZ<hieu
daaX<high*
ViYa<him
ecXW<hinh
iVYa<hip
ZiYV<hire
cdYX<his
cbZY<hit
ccZX<hive
YcWe<ho
fWVe<hoa
ZeZY<hoan
ZfZW<hoc
hXZX<hoi
ZeZY<home
Xdaa<home*
Ydaa<homestay
Xeaa<hon
bXgW<hone*
cXgW<honey
eZYZ<hong
cYeW<hop
YfZX<host*
bbaY<hostel
WgZZ<hosting
TgdY<hote*
SgeY<hotel
daXa<hour
ZbWe<hour*
ZbWe<hours
aaWd<hous*
eaZY<house
XeZa<hpg
ceVZ<hrs
bcXa<hu
UhZa<hue
Vfaa<hui
bcZZ<huon*
acZZ<huong
Xeaa<husb*
Xeaa<husband
ZeZY<hut
Ycaa<huu
acZZ<huy
adZY<huye*
cbZX<huyen
ccZX<huyn*
ccZY<huynh
ZeaX<ice
bbaY<iclo*
kTYZ<im
gcXV<in
ebVa<inch
UiZa<inco*
UhZa<income
ZeZY<ink
XgYZ<insp*
XgYZ<inspection
aeYY<inst*
bdYY<instalment
TjYa<insu*
TjYa<insurance
ViYY<inte*
UhZa<interest
XgYY<internet
kUZX<invo*
kUZX<invoice
fWaY<ip
kUaW<ipho*
kUaW<iphone
dYaZ<iron
mSbV<is
WfZZ<isa
aeXZ<it
ebYY<its
VjYY<jack*
VjYY<jacket
XfZa<jar
abWd<jars
YeYa<jean
eaYY<job
VhZZ<juic*
VgZZ<juice
aeZY<jump*
WgZZ<jumper
eaZY<june
UgZa<just
gbZU<k
UhdV<kara*
WedX<karaoke
YfaY<ke
XfZZ<keba*
XfZZ<kebab
VgYb<kem
dbZX<keo
XfYa<ket
ZdZZ<kett*
WfZZ<kettle
WgaZ<kevi*
WgaZ<kevin
ZdZZ<keyb*
ZcZZ<keyboard
WkWY<kg
XfYa<khac
eaYX<khac*
eaYX<khach
bbYa<kham
fYZY<khau
hXYY<kho
ceYW<khoa
XhYY<khoa*
WiYY<khoac
eZZY<khoan
VfZa<khoang
YfZY<khoi
Vgaa<khon*
Vfaa<khong
beZV<ki
ZdaZ<kid
ZcYb<kids
XgaY<kiem
YeYa<kieu
ZadY<kim
gXYY<kinh
WhZY<kit
WfZa<kitc*
WfZa<kitchen
jXXX<km
Wfaa<knoc*
Xeaa<knocked
XfaY<komb*
XfaY<kombucha
YdaY<ktx
eeWV<ky
bfWX<l
bcYZ<la
VdYd<labo*
Ugaa<lac
XfZa<lad
WZcd<lady
bfXX<lai
deZV<lam
ZgXY<lamp
Xabc<lan
hSeX<land*
XceX<landed
lRYa<lands
deYV<lang
fbYW<lanh
aeaW<lao
eYZZ<lapt*
eYZZ<laptop
XfZZ<lash*
XfZZ<lashes
bZYc<last
eWdW<lat
Wfaa<latt*
Weaa<latte
bfYW<lau
XjYW<laun*
bcaX<laundromat
WjYX<laundry
YbVg<lay
dcXY<lb
WfZa<lbs
hZYW<le
WhZY<lead
lTYY<leav*
XfZY<leave
lSYZ<leaves
fXaY<led
UjZX<left
XgZZ<lemo*
mWVY<len
bYXe<leng*
UhaZ<lent
Weaa<leo
XcXe<less*
WeXd<lesson
aYZd<lessons
hWaW<leve*
hWaW<level
UiZZ<lice*
VhZZ<licence
bdYY<lich
XfZa<lidl
eXYa<lids
aeXZ<lien
bcYZ<lieu
ccYX<ligh*
WiYY<light
YdaZ<lightroom
lTXZ<like
WceY<lime*
WceY<limes
Weaa<limi*
Xeaa<limit
XfYa<line
VgaZ<list
YiVZ<lit
VbfZ<litr*
VceZ<litres
ZgZW<litt*
YhZW<litter
fZZW<live
ZeZY<live*
iZWW<lo
Ydaa<loa
dbYY<load
WcWf<loc
adaY<lock*
bcaY<locker
Weaa<locks
TiZa<log
XZZe<logs
ceXY<loi
VgZa<lol
dfXW<lon
ZZgW<long
jXYW<lop
fZYY<lost
fZXY<lot
YfaY<lott*
Wfaa<lottery
ZfYY<lua
kUYY<luc
VfXc<lunc*
XhYY<lunch
WhYa<lung
XYaf<luoi
cZWe<luon
XdYc<luon*
XdYc<luong
YfXa<luot
acZY<lut
edWX<ly
edXV<m
dcXY<ma
Vfaa<macb*
Vgaa<macbook
Vgaa<mach*
VgaZ<machine
TkYY<made
WhZZ<maga*
WhZZ<magazine
cZZa<magn*
cUdc<mai
beYX<make*
WhZZ<makeup
ccXY<mam
XeZa<mama
dcXY<man
ebYY<mang
aeZX<marc*
aeZX<march
WfZa<mari*
Xdaa<maria
abWe<mark*
ZZYe<market
VgYa<marketplace
WgZZ<mass*
WgZZ<massage
beYX<mat
ccYY<matt*
ccYY<mattress
gZXX<mau
aYYd<may
XdZa<mbb
YebX<me
UjYY<meat
XhZX<medi*
ViZY<medicine
gXYZ<meet*
Xeaa<mem
Xdaa<memb*
Xdaa<membership
eaYZ<meo
XfYZ<merc*
ddYW<met
XfZa<mete*
WfZa<meter
WdeY<metr*
VfeW<mi
ZeYZ<mia
XeZa<micr*
eXaZ<mien
XbeZ<mien*
XbeY<mieng
ebZW<mile*
cbZY<miles
fYaX<milestone
YeWd<milk
XdYc<milk*
YfYa<minc*
YfYa<mince
ccYZ<mine
fYXZ<minh
hVZY<minu*
hVZY<minus
cZaZ<miss*
Xdaa<missus
bdWa<ml
YgXZ<mm
XgYZ<mo
caZY<moc
fdWW<moi
XfaY<mom
WhXZ<mon
hVaZ<mond*
hVaZ<monday
UhXc<mone*
VhYb<money
afZX<mong
XfYa<moni*
XfYa<monitor
ZeZZ<mons*
beXY<mont*
bdYY<month
WgYa<months
XfaY<morn*
XeaZ<morning
VfaZ<mort*
Vfaa<mortgage
WcgX<mot
dZaZ<moto*
dZZZ<motor
Wfaa<move*
XhYZ<movi*
WhZY<movie
XdXd<mowe*
bdZX<mower
dVYe<mua
cdZX<muc
YdZa<muff*
YdZa<muffin
gaXY<mui
VhYa<mum
kVZV<mung
daXa<muoi
SiYc<muon
YfZY<muon*
YfZY<muong
WhZY<muse*
WhZY<museum
edYV<my
WfaZ<myse*
XfZZ<myself
edZV<n
ViYa<na
XeaZ<nach*
XfaZ<nachos
WgZZ<nail*
WgZZ<nails
iaVY<nam
YeaY<nan
gXYY<nang
Wfaa<nanh
bbaY<nap
WhZZ<napp*
XgZZ<nappies
faYX<nay
lSaX<need
XhZX<need*
YgZY<needed
WgaZ<needles
dcZW<neig*
WfaZ<neighbour
fYaY<neighbours
gWaY<nem
VgZa<nen
XgZZ<net
Xeaa<netf*
Xeaa<netflix
faXY<new
bdXZ<ng
gZZV<ngan
dXaa<ngan*
dXaa<ngang
kYVX<ngay
eaYY<nghe
eZaY<nghe*
dZaX<ngheo
feWV<nghi
ebZX<nghi*
ZdYa<nghiep
aeYY<ngo
ecWY<ngoa*
fbWY<ngoai
ZeYZ<ngot
hXZX<ngu
daaX<ngua
XYdc<nguo*
XYdc<nguoi
ZfXY<nguy*
afXY<nguyen
YcXc<nha
hWZY<nhac
XZZe<nham
cdXY<nhan
caZa<nhan*
dcZW<nhap
beZW<nhat
eWWe<nhau
eYaX<nhay
WfZa<nhi
fZYZ<nhie*
ZcaY<nhiet
fWaZ<nhieu
eaaW<nho
YfYY<nhot
faYX<nhua
Weaa<nhun*
Weaa<nhung
Xdaa<nhuo*
XeZa<nhuom
faXZ<ni
Xdaa<niec*
Xdaa<niece
UfeX<nigh*
VjYZ<night
Vbea<nights
jYWX<no
bdZY<noi
WgYa<non
kTYZ<nong
YgYY<nood*
YgYY<noodles
ZeYZ<nop
gYXZ<not
VgZZ<note
bcYY<now
WZZg<nu
VgYa<nua
oQYY<numb*
oQZY<number
agYW<nuoc
dbYX<nuon*
dcYY<nuong
acaZ<nurs*
acaZ<nursery
dZZZ<nuts
ZZWf<o
VgaZ<oc
kWUa<of
VjYZ<off
iUYa<offe*
gWYa<offering
UgXe<offi*
UgXd<office
agXX<oil
fZYY<old
eZaX<om
jSUf<on
ZfXZ<one
XgYa<ones
edWX<ong
bdXZ<onio*
bdXZ<onions
VgYb<onli*
VfYc<online
gZXY<only
WfZa<op
iWYY<orde*
gXYY<order
VdfX<ot
fYYZ<othe*
gYYZ<other
gYZX<our
ZcWd<out
jWYX<over
WdXe<over*
XcXe<overtime
fZYY<p
ViXa<pack
bdXZ<pack*
Xeaa<package
YfYa<packs
WhZZ<pads
lQZZ<page
UiZZ<paid
YhXX<pain*
ZgYX<paint
eaZY<painting
WedY<pair*
WecY<pairs
ZeZZ<pan
dZaY<pana*
daaX<panadol
ViYa<pane*
WgZa<panel
bfXX<pape*
beXX<paper
Xdaa<para*
Weaa<paracetamol
XeZa<parc*
ZeZZ<park
YiXX<park*
YiXX<parking
ZgYY<part
XgXZ<part*
XfYZ<parts
VlWY<pass
VddZ<pass*
hWZZ<past
ZdZZ<past*
VYag<pate
WfZa<patr*
Ycaa<patreon
gZXY<pay
WfZa<payc*
VfZa<paycheck
UiZa<payi*
TiZa<paying
ZgYX<paym*
YhYX<payment
WfZa<payo*
VgZa<payout
eUXf<pays
XfYa<pcs
caaZ<pell*
caaZ<pellets
XfZa<pens
Xeaa<pens*
Xdaa<pension
VfWf<peop*
VfWf<people
WfZa<perm*
WfZa<permit
cbYZ<pers*
bdXZ<petr*
XgYZ<petrol
fXYa<ph
bcZX<pha
YgYY<pham
adYZ<phan
ZdZY<phao
cbaY<phar*
bbaY<pharmacy
WgaY<phat
cdXY<phe
fZYY<phi
XfaY<phie*
Wfaa<phieu
ZgXY<phim
afYX<pho
eZcV<phon*
YgYY<phone
gXcW<phong
afZW<phot*
bbaY<photo
WhZY<photos
ccZX<phu
cdYY<phuc
beYX<phuo*
ZfYY<phuong
WgYa<phut
aeZY<pick*
XfaY<picks
WeZa<pie
XgYZ<piec*
YfYZ<piece
WfZa<pier*
afXY<pill*
aeYY<pillows
YhZW<pin
YeZa<pint
XfXa<pint*
XfXa<pints
ddXX<pitc*
ddXX<pitch
VjXZ<pizz*
VjYZ<pizza
YeYa<pizzas
XgYZ<pk
Weaa<plac*
Weaa<place
UhWd<plan*
XgYY<plants
aeYX<plas*
WgaY<plasters
dXeW<plat*
WgZZ<plate
iVaY<platform
XceX<play
fXaZ<plot
baaY<plug*
baaY<plugs
WeZa<plum*
WeZa<plumber
XkYV<plus
YeZY<pole
XgYZ<poli*
XgYZ<polish
ZeZZ<pood*
ZeZZ<poodle
XeZa<popc*
XfZa<popcorn
gaWY<port
Udcb<port*
XgZZ<post
YcXc<post*
dZaY<postage
XeaY<pot
cbaY<pota*
eYaY<potatoes
adYZ<powd*
bcYZ<powder
XeZa<powe*
YeZa<power
YdZa<prem*
YdZa<premium
ZcdW<pres*
Wafa<prescription
YfYZ<present
iWYZ<pressure
Weaa<pret
eZYZ<pric*
eaYY<price
ZgZW<prin*
adaX<printing
Wfaa<priy*
Wfaa<priya
WgYa<priz*
WgYa<prize
gYXZ<pro
adZY<prot*
jWaW<ps
WZZg<pub
gYZX<pump
YhYX<put
kWZU<q
fbWY<qua
gbYV<quan
fZZX<quan*
fZZX<quang
Vfaa<quar*
Weaa<quarterly
WiZX<quat
YeZZ<quay
eaXZ<que
aXdZ<quoc
Ycaa<quol*
Ydaa<quolo
jTZZ<quot*
iTZa<quoted
gaaT<quy
XfXa<quye*
XfXa<quyen
dfXW<r
beYX<ra
WcfY<rac
adZY<rach
WfZa<radi*
WfZa<radio
ZgZW<raff*
ZfZW<raffle
cbZZ<ram
adZY<rame*
aeZY<ramen
jUYZ<ran
ZfXZ<rang
VdeX<rate
TjZZ<rau
XfaY<ray
hWaX<read
XeZa<reba*
XeZa<rebate
XgYZ<rece*
SjZZ<received
XgYZ<recert
Xeaa<reci*
Xeaa<recieved
VgZa<reco*
UhZa<record
YeaY<redb*
YeaY<redbull
WfZa<refr*
WfZa<refresher
XgZY<refu*
ZdZZ<refund
SiaZ<refunded
WgZa<regi*
VgZa<registration
acaY<rego
VhZZ<remo*
Wfaa<removal
dbYZ<rene*
dbYY<renewal
RkXb<rent
adZY<rent*
beZX<rental
WiYY<repa*
VhYZ<repair
WgZZ<repairs
Ugaa<repl*
Vfaa<replaced
WgZZ<reso*
WfaZ<resoled
VgZZ<rest*
Xeaa<restock
WjYX<retu*
YiYX<returned
hWaX<revi*
hXZY<ri
XeaZ<ribb*
XeaZ<ribbon
YhXY<rice
XfYa<ride*
caYa<rien*
cZYa<rieng
VbZf<rieu
eYZZ<robu*
cZaa<robux
ccYY<roi
XgYZ<roll
VjYX<roll*
WhZY<rollers
WhZY<rolls
ZdaY<rom
fWaZ<rong
Wfaa<roof
lVXX<room
VgaZ<rope
XgYZ<roun*
XhYY<round
hWZZ<rout*
hWZZ<route
Weaa<roya*
Xeaa<royalties
XgaY<rubb*
eaYY<rug
VjXa<run
bbaY<rung
adYZ<ruoi
Xeaa<ruou
gZYX<s
gXYZ<sac
bdXY<sach
TjZZ<sala*
Xdaa<salad
Ydaa<salaries
TjZZ<salary
jVZX<sale
ZfZX<sale*
YfZX<sales
Xdaa<sall*
Xdaa<sallary
Xeaa<salo*
Vgaa<salr*
Vfaa<salry
XfZY<salt
caZZ<sam
eeYV<san
ZfXY<sand*
WhYZ<sandwich
XfYa<sandwiches
YfVd<sang
YfXa<sanh
aeXZ<sao
XfWc<sat
VhZa<satu*
WfZa<saturday
ddWY<sau
WgZZ<sauc*
WgaZ<sauce
XadZ<saus*
cbZZ<save
cdYX<save*
caZY<saved
Ugaa<savi*
Vgaa<savings
eaZY<say
jTZY<says
WcdZ<scar*
XeZa<sche*
Xdaa<scheme
Ucbd<scho*
Vfaa<scholarship
Wacd<school
YZeZ<scoo*
YZeZ<scooter
VhZY<scra*
ddYX<scre*
fYaY<screen
XfZZ<screenwash
Weaa<seas*
eaYY<seat
XeZZ<seat*
daYZ<seco*
eXaZ<second
XfaY<seed*
PnZZ<sent
Xdaa<seo
Wfaa<sep
bdYZ<serv*
ccYZ<service
dbYX<sess*
eZaY<session
aadW<set
XfZa<shak*
XeZa<shake
afZX<sham*
ZfZX<shampoo
VdcZ<shar*
WjYX<share
ZfYX<shee*
bcaY<sheets
WgZZ<shif*
YeZZ<shift
ZgZW<ship
ZfYY<shir*
acZY<shirt
WfZZ<shirts
UjZY<shoe*
UkZY<shoes
XeZa<shoo*
Xeaa<shoot
aeYZ<shop
dbYY<shop*
dZaY<shopee
TjZZ<show
XgZZ<side
XeZa<sign*
aeZY<sili*
afZX<sim
gVaZ<sinc*
gVaZ<since
cfXW<sinh
WgYa<sip
dZaY<sis
Weaa<sist*
Wfaa<sister
gXYZ<site
YdaZ<sitt*
YdaZ<sitter
qSYU<size
XgZY<skat*
ZfZX<slee*
ZfZX<sleeves
gXaY<slep*
hWaY<slept
hVZZ<smok*
fWZZ<smoking
aeYY<snac*
WgZY<snacks
iYUb<so
VjYY<soap
UkYY<sock*
VjYY<socks
WfZa<sofa
XeZa<soft*
WZec<sold
daaY<som
bdZX<son
gXYZ<sot
WiZX<spen*
WiZX<spent
hVZZ<spf
fYYZ<spli*
fYYZ<split
ViZY<spon*
ViZY<sponges
WgZZ<spot*
WgZZ<spotify
bbYa<squa*
gYZY<st
faZX<stag*
fZZX<stage
XfZY<stal*
XfZY<stall
ZgXY<stam*
bfXX<stamps
gYaX<star*
gVaZ<starts
daYZ<stat*
dZZa<station
YiYW<stic*
WgaY<stickers
gXYZ<stil*
gXYZ<still
ZcaZ<stin*
ZcaZ<sting
Weaa<stip*
Weaa<stipend
gXaX<stor*
gXaW<story
VkXZ<stra*
acaY<stre*
caaY<stream
XhXY<stri*
WhZY<strings
dYZa<strips
dXdX<stud*
eZZY<studio
WfZa<stuf*
XfYa<stuff
gYaW<su
YeXb<sua
beWZ<suat
WfZa<sub
ThdW<subs
Vfaa<subs*
Vfaa<subscription
ZfXZ<suga*
ZdZZ<sugar
XfXb<sugars
Xeaa<suit
WhZY<suns*
WhZY<sunscreen
ZcaZ<suoi
acYa<suon
ZdYa<suon*
acYa<suong
ccXY<supe*
ViYY<supp*
WhZY<supplies
XeZa<support
WjYY<surv*
WhZY<sush*
WhZY<sushi
ZcaZ<sv
XeZa<swee*
VhYZ<swim*
VhYZ<swimming
XeZa<syru*
XeZa<syrup
hcYT<t
bdZY<ta
dbYY<tabl*
cbZY<table
caZa<tablets
XfZZ<tac
ZfZX<tai
fWaZ<take
cfXW<take*
ViZZ<takeaway
iXZX<takes
XgYZ<taki*
WgYZ<takings
ecWZ<tam
gYXZ<tan
iYbT<tang
caZZ<tao
cdZX<tap
ViZY<tape
VhYa<tat
VlXX<tau
YhYX<tax
Ydaa<taxe*
Xdaa<taxes
VjYY<taxi
WiYY<tay
afXY<te
TkYZ<tea
YeaZ<teac*
YdaZ<teaching
ZhXX<team
eYYa<ten
Wfaa<tena*
Weaa<tenant
cZaZ<tent
cZZa<teo
Xdaa<tesc*
Xdaa<tesco
WiYX<test
bfXW<tet
ZdaY<text*
acaY<textbook
eaYY<th
XgZY<thai
daYZ<than
gbYW<than*
gbXW<thang
fXaY<that*
fYaY<thats
iVXa<thau
gXZX<thay
hYYX<the
VgWc<them
ZiWW<then
VgZa<theo
SjXc<ther*
XeZa<therapy
WhZY<there
ZhYW<thi
bbWc<thie*
YhYX<thien
gaXW<thieu
fWaZ<thim
cbYZ<thin*
ViYZ<thing
WiYZ<thit
fcXW<tho
bdYY<thoa*
bdYY<thoai
mQZZ<thoi
XeZa<thom
ZfZY<thre*
Weaa<thru
eZbW<thu
eaYY<thua
acZZ<thua*
acZZ<thuat
dXgU<thue
gYXY<thun*
hYXY<thung
bbYZ<thuo*
eZYZ<thuoc
VhZZ<thuong
eXaZ<thur*
fWaa<thursday
XgaX<thuy
SfZd<tick*
UlXY<ticket
Vbbe<tickets
fXaY<tiem
ZeZY<tien
ZgWZ<tien*
ZgWZ<tieng
ZeYa<tieu
aeaW<tigh*
aeaW<tights
bcYZ<tikt*
ccYZ<tiktok
iWYY<til
eZZY<till
dWXe<time
Xdaa<tin
jWYW<tinh
SmYX<tip
ViZY<tipp*
WhZY<tipped
TkYY<tips
XeZa<tire
Ydaa<tire*
Ydaa<tires
Xdaa<tith*
Xdaa<tithe
cYaZ<tncn
kaUW<to
gZXX<toan
WgZZ<toas*
VdeX<toc
VdgW<toda*
VdgW<today
abWd<toi
VbZe<toll
WdcY<toll*
WddY<tolls
ceYW<tom
ccZX<toma*
UhZa<ton
bdXa<tong
ViYZ<toni*
WgYa<tonight
Uecb<took
XfZZ<tool*
XfZZ<tools
VgaZ<toot*
dcYW<top
bcZY<tort*
bcZY<tortillas
UiYa<tota*
UiYa<total
ZZYe<tour
afWZ<towe*
bdXZ<towels
VjYY<toys
gXaX<tr
UjYZ<tra
ZZXf<trai
WgZY<trai*
WhZY<train
faaW<tram
caZa<tran
YeXc<tran*
cgYV<trang
XeYa<tranh
eXaZ<transfer
SjZZ<transferred
ZXae<translation
adYY<tray
Ugaa<trc
gZaV<tre
XeaZ<trea*
eYaY<tri
daaX<tric*
cbaX<trich
jYaT<trie*
kXaT<trieu
XeZa<trin*
XeZa<trinh
eYZZ<trip
ZfZW<tro
lSYZ<troi
XfYa<tron
iVZY<tron*
jVZY<trong
WhYa<trou*
WgYa<trousers
dXWe<tru
XiYX<trua
adYZ<truc*
adYZ<truck
ebXZ<trun*
ebXZ<trung
beWZ<truo*
cdWZ<truoc
Wfaa<truong
kWVZ<tu
haVX<tuan
aeYY<tube
Weaa<tuc
mRYZ<tues
eYaY<tues*
jXWZ<tui
dbYY<tuoi
eZZX<tuon*
eaZX<tuong
oPYY<turn*
pPZY<turned
Xdaa<tuto*
cbXa<tuyp
YgYY<tv
ZfZX<twin*
bcZY<twins
WgZa<two
caZZ<tyre
UiZZ<tyre*
VhZZ<tyres
iWZX<u
VhZZ<uber
bdaW<ui
WhYZ<umbr*
WgYZ<umbrella
Xeaa<uncl*
Xeaa<uncle
hVYZ<unde*
iVYZ<under
ZfZX<ung
dYaZ<unif*
dYaZ<uniform
haYV<unit
gXaX<uon
eaYZ<uong
fbXX<up
VfaZ<upda*
Vgaa<update
XfZa<upgr*
YdZa<upst*
YdZa<upstairs
TmWa<us
YfZZ<used
Xeaa<usua*
Xdaa<usual
daZZ<v
YfVc<va
VWff<vai
gaZV<van
ecXX<vang
XhYX<vat
XgYZ<vay
daYZ<vbuc*
daYZ<vbucks
ccXZ<ve
VjYY<vege*
WjYX<vegetables
dZaY<venu*
caaY<venue
WiZY<vet
hXXZ<vi
Weaa<vica*
aaZc<viec
fdWW<vien
XfXa<vien*
fXXa<viet
Wfaa<viet*
Wfaa<viettel
Ycaa<visa
WgZZ<visi*
ccYY<vit
TjZZ<vita*
VgZa<vitamin
VhZZ<vitamins
Wfaa<vk
gXZY<vn
eXaZ<vnm
XiYW<vo
haXV<voi
XfYa<von
fZZY<vong
cZaZ<vot
UfXe<vu
Xeaa<vy
gaXX<w
ZeaY<wage
VhZa<wage*
VgZa<wages
bcYZ<wais*
eZaX<wait*
hVaZ<waited
YXcd<walk*
eUZd<walked
WddX<walker
Weaa<wall*
WfaZ<wallet
jVYZ<want
hYYX<want*
bcZY<wanted
kUYY<wants
bgWX<was
UlYX<wash
WbYf<wash*
WbYf<washed
WgZZ<watc*
WhZZ<watch
ceXX<wate*
cdYX<water
ZfZX<wax
caZZ<wedd*
caZZ<wedding
XddW<week
VhYa<week*
Vfaa<weekend
XfYa<weeks
hUaZ<weig*
gVaZ<weighs
XeZa<well*
XeZa<wellies
eaXY<were
WgZZ<west*
gXXZ<what*
gWZZ<whats
acYa<whee*
bbYa<wheels
bcaW<whey
WjZX<whis*
VgaZ<wife
WeXd<wifi
YfXZ<win
UmXX<wine
YfZX<wipe*
WfZa<wipers
ZeaX<wipes
deYV<with
Weaa<with*
daaY<wk
XfYa<wks
dcWY<won
XhZX<wool
UiZa<work
cdZX<work*
WeZa<worm*
cFjk<x
XfZZ<xa
UiZY<xach
ebZW<xam
afXY<xang
eYaY<xanh
adbV<xe
XeZa<xeo
acaZ<xep
XdYc<xi
YdZa<xich
VgZa<xin
XeZa<xl
WgZa<xoay
ZgYX<xoi
adZY<xom
gcZT<xong
fYaX<xop
hUaY<xuon*
hVaY<xuong
dZaY<xuye*
dZaY<xuyen
Weaa<y
aeaX<year
caaZ<yeas*
beXY<yen
eZaX<yeu
XjYV<yoga
Wfaa<zorb*
Wfaa<zorblax
ZeXZ> ! !
acZZ> ! .
UnXW> # #
fXaZ> # ,
eXaZ> # -
ieWS> # .
XgYZ> # and
fXaY> # aud
cZaZ> # ban
eaYY> # cai
gXZZ> # cay
dZaY> # d
dYaZ> # dong
fXaZ> # gb
fXaY> # h
gZZV> # k
fZYY> # kg
mRXZ> # ly
hWZY> # ngan
hWaX> # nghin
UkWa> # nguoi
hWXa> # thang
lTXZ> # to
lTZW> # tr
iWaW> # trieu
eYZa> # tuoi
gXZY> # x
iXYY> $ #
lTaW> % #
gWaY> % ,
kVYY> % .
gXZY> % =
iTZa> % battery
iUaY> % con
fXaY> % duoc
hVaY> % la
fXaY> % of
hWXZ> % off
jTZZ> % pin
ZfYZ> ( #
WgaZ> ( goc
XeaZ> ( was
WgaY> ( were
ecWY> ) .
XjWX> + #
XfZa> + a
ZcaZ> + dien
WfZa> + tra
YaeY> , #
fXaX> , $
UlXX> , a
UiYZ> , an
ViZY> , and
VgZa> , ao
acYa> , ba
Xdaa> , baby
TiZa> , ban
TkYY> , banh
QlZa> , bao
WgYa> , bia
WfZa> , bim
XfaZ> , bong
TiZa> , bot
XeZa> , bread
gXYa> , bring
WfZa> , bus
TkXa> , ca
WhZY> , cat
VhaY> , cf
XfaZ> , cheese
daZY> , chi
gXXa> , co
WeaZ> , coffee
WgZa> , com
UcfZ> , con
WhYa> , cong
VhYa> , dau
VgZa> , di
SkZZ> , dien
YdZa> , dinner
VgZa> , do
fXYa> , dong
XeZa> , drinks
acZZ> , dua
ZcaZ> , em
bcZZ> , forty
WhYa> , gas
caYa> , gave
VhZa> , giay
WgZa> , goi
UiaY> , gui
YZYf> , half
WfZa> , hanh
UiYa> , he
Weaa> , his
adYZ> , hoa
WhZZ> , hoc
WfZa> , hoi
daZZ> , i
WfZa> , internet
ZcZa> , it
WfZZ> , karaoke
UhZa> , keo
XgZY> , khach
Weaa> , kham
XfYa> , lau
WfZa> , me
XeZa> , medicine
gaXX> , moi
Vfaa> , mu
Uhaa> , mua
VfaZ> , my
caZZ> , new
YeYa> , no
TkXa> , nuoc
Ugaa> , ong
SjZZ> , paid
XeaZ> , paint
XfZZ> , petrol
fXZa> , phan
UhaZ> , phi
WgYa> , pho
Vgaa> , phu
VgZa> , pin
Vgaa> , quan
XfYa> , quat
VgZa> , quy
UjYZ> , rau
XeZa> , rua
ZeYY> , she
VgaZ> , ship
WfZa> , sieu
XeZa> , soap
UjYa> , sua
eZYa> , t
XfZZ> , takeaway
WgYa> , tap
XfZZ> , tea
YiYX> , the
UjYY> , then
bZcY> , they
VhYa> , thit
caZZ> , tho
VgaZ> , thuc
VhZZ> , thue
VhZZ> , thuoc
SkZZ> , thuong
UiYa> , tien
TkYY> , tip
XgZZ> , tips
jUXa> , tong
XeZa> , toys
UjYa> , tra
UhZa> , trung
TiZa> , truoc
XfYa> , tui
YgYY> , two
XgXa> , used
XeZZ> , va
VgZa> , vang
XfYa> , vay
TjYa> , ve
WiYZ> , was
ccYY> , water
YdZa> , wine
Wfaa> , xang
WgYa> , xe
WfZa> , xoi
fYaX> , £
gXaX> - #
eaYY> . #
ZcZZ> . .
XfZa> . a
VgZa> . i
eZXZ> . im
VfaZ> . the
UXja> / buoi
hWYa> / h
aYdZ> / kg
dTfZ> / ky
jUYa> / ly
fYYa> / mo
ViXa> / nam
eTgX> / ngay
bVgY> / nguoi
Sfda> / thang
kVaW> : #
mZUV> = #
dUXg> a #
WdeX> a bag
WgZa> a burger
XhYY> a charger
WiYX> a concert
WgZZ> a course
WWgc> a day
XfYZ> a donation
hVYa> a gallon
VXjZ> a head
WhaY> a hotel
XeZa> a lamp
fbWX> a month
XeYa> a movie
WfZa> a museum
WhYa> a new
cSiX> a night
WiYY> a pizza
XfYZ> a sandwich
XhZX> a watch
iYXX> a week
gXaX> adults #
XeZa> after fees
Weaa> after tax
eYZZ> again .
bdXZ> all in
WgZZ> also a
UiYa> altogether .
gWaX> am #
hXZX> am ,
jWZX> am .
hTdX> an hour
XhYZ> an sang
XeZa> an tet
VhaY> an toi
YeZZ> an trua
XhYZ> an umbrella
Wfaa> an vat
WhYa> an voi
biVW> and #
WmYV> and a
XeZZ> and an
XeZZ> and books
XfaZ> and childcare
YdZa> and games
Ugaa> and gave
gXYY> and i
Wfaa> and it
WiYY> and my
YfZY> and noodles
WfZa> and one
Vfaa> and paid
XeZZ> and socks
XeaZ> and sushi
UlYX> and the
cbZZ> and then
eUXe> and they
bVZe> ao ,
WhYZ> ao khoac
WWee> apiece .
TUbm> at #
agYW> at the
iUaY> b #
YfaX> ba #
Wfaa> back ,
WiYZ> back .
ThZa> back for
YdZZ> back from
Wfaa> back on
cbYY> bag #
mUZV> bags #
aVfb> bags of
hXaW> bai #
YYYh> balls at
jVaW> ban #
fWaZ> ban duoc
ccZW> bananas #
SmXZ> bang .
fXaZ> banh #
VgZa> banh mi
nSbU> bao #
XfaY> bao hiem
iWaV> bat #
hXaV> bat bun
XeZa> batteries #
kUbW> be #
VbXg> beer #
bbaY> beers #
gXaX> beers for
WgYa> bi da
YeZZ> bia #
iWaW> bich #
WfZa> bim #
gWaY> binh #
lTaV> bo #
iXaV> bo ao
Wfaa> bob .
eYaY> bong #
bbaY> bong den
WhZY> bonus #
Tiaa> bonus .
hWaX> books #
WgYZ> bot giat
fYaX> bottles of
aeZY> bowl #
fbYW> boxes #
WYgb> boxes at
WfaZ> bread #
VhZZ> breakfast #
XfZZ> brushes #
hXaW> bua #
fWaZ> bugs .
Weaa> bun bo
pTaS> buoi #
aWae> buoi ,
aWZe> buoi .
hXXZ> bus #
hUaZ> but didnt
XeZa> butter #
hWYZ> by #
bcYZ> by the
bfZV> ca #
VhYa> ca chua
XgZY> ca phe
WjWZ> cab #
Xdaa> cafe .
qQaT> cai #
bVZg> cai ,
XWZh> cai .
bWae> cai ao
hYaV> cai but
iWbV> cai cho
adaX> cai dam
XWZh> cai x
WgaZ> cake #
Wfaa> came back
Sjaa> came in
dcaU> can #
XhZY> candles #
ZdZZ> cap #
WhZY> car wash
XgZZ> card #
WgZY> carrots #
UjYZ> cash .
XfYa> cash in
WhZX> cat food
XfYa> cat toc
iTaY> cats .
mTaV> cay #
eYYa> cay .
iTaZ> cay so
gZZW> chai #
bebU> chai nuoc
UhZa> chan .
iVbW> chi #
Vfaa> chi tieu
kWbU> chi vang
gXaX> chia #
gWaY> chiec #
fXaY> chieu #
eZZZ> chieu nay
jXYW> cho #
Weaa> cho an
VgZa> cho ba
XdZa> cho banh
gVaY> cho be
Weaa> cho bun
bcYY> cho ca
bcZY> cho co
cbaX> cho con
Ydaa> cho dau
YeZZ> cho gao
WeaZ> cho goi
Ycaa> cho hoa
ZcaZ> cho khach
XeZa> cho kham
WgZa> cho me
UiZZ> cho minh
YdYa> cho nuoc
Weaa> cho ong
Ydaa> cho qua
Xdaa> cho rua
YdZa> cho sach
YdZa> cho sua
WfaZ> cho thay
Xdaa> cho thuc
YeaX> cho tien
YdZa> cho trung
Xdaa> cho vay
VhZZ> chu nhat
gWaY> chuyen #
cZaZ> chuyen cho
YeaY> chuyen khoan
XgZZ> cinema tickets
iWZX> cm #
bcZY> co #
iVaX> coc #
iWaV> coc che
ZdZZ> coffee #
gVaa> coffee .
kUaV> coffees #
VgZa> com tam
lUaV> con #
gWaY> con /
fYaW> con ga
fYaW> con heo
lTZY> con meo
ebaW> cong #
aZac> cong x
gWZZ> ct #
iVaX> cu #
gZaV> cu hanh
Ydaa> cua chong
hWaX> cuoc #
iWaW> cuon #
hVaY> d #
dYaZ> da ve
ZiVX> dai te
WfaZ> dau #
adaX> day #
fYZY> day .
Xeaa> daylight robbery
kWaV> days #
dXYc> days ,
ZTcf> days .
nUZT> days ago
UXff> days at
iTaZ> days until
iXYX> dc #
WfZa> de mua
eXaZ> degrees .
hUaZ> degrees and
eXaZ> degrees in
fWaZ> degrees outside
mUaT> dem #
WgXa> deposit .
WeZa> deposit for
ZgWZ> di #
UiZZ> di cho
Weaa> di choi
eYaY> di da
fWaZ> di kham
kUZY> diem toan
acaZ> dien #
eZZY> dinner #
gXYZ> divided by
gYXY> do #
bfXX> do .
VgZZ> do choi
iTaZ> do luon
Vfaa> do xang
XfZY> dog food
ccaV> doi #
jVaW> don #
fYaX> done ,
gWaX> dong #
dZYZ> dong hoc
eaZX> dong tien
UhZa> down for
WfaY> down from
aZeX> dozen eggs
WfaY> drinks .
ZiaT> dua #
dWZd> dua .
acaY> dua minh
XXag> dua moi
dZaY> dua tien
UiZZ> dua to
kUaW> duoc #
aZhU> each ,
SSod> each .
ZXiW> each for
iXXY> each way
gaXY> eggs #
fXaX> eggs ,
hUZZ> eggs for
iTaZ> emails to
adZY> entry #
Vgaa> etsy .
WhYZ> even .
Xdaa> every month
Xeaa> expense .
ViYZ> extra .
iUZZ> f #
kVXY> feb #
eWaa> fever .
eYaY> fifty five
iWYY> film #
XfYa> fitted .
XfZa> fitting #
kdUT> for #
bfYW> for a
XeZa> for an
XeaZ> for baby
Xdaa> for babysitting
WgZZ> for batteries
XfZZ> for beer
Weaa> for books
WgXa> for both
WfZa> for bread
Vfaa> for breakfast
WgZZ> for cake
Xeaa> for car
Xeaa> for cat
XeZa> for cheese
WfaZ> for childcare
Xeaa> for chocolate
Ycaa> for christmas
WfaZ> for cigarettes
XfZa> for cinema
XfZa> for clothes
Weaa> for coffee
Weaa> for curtains
Xeaa> for detergent
WeaZ> for diapers
XeZa> for dinner
Vgaa> for dog
Wfaa> for drinks
Ycaa> for driving
XeaZ> for electricity
Xdaa> for extra
Xeaa> for flowers
cZZZ> for food
Xeaa> for fruit
YeZa> for fuel
VgZZ> for games
VgZa> for gas
Xdaa> for glasses
WfZa> for groceries
Xdaa> for headphones
Weaa> for helping
WhZY> for her
aeYZ> for his
Weaa> for ice
WfaZ> for insurance
Vgaa> for it
Weaa> for laundry
WfZZ> for makeup
WdXd> for me
Weaa> for meat
WfZa> for milk
RlZZ> for my
cZaa> for new
WfaZ> for noodles
Vgaa> for october
Xdaa> for paint
Xeaa> for parking
WfZa> for petrol
Weaa> for rent
Wfaa> for repairs
VgYa> for rice
XeaZ> for school
Weaa> for shampoo
ViYa> for shoes
XfZZ> for snacks
Vfaa> for soap
Weaa> for socks
XeaZ> for stamps
YdZa> for swimming
VhYZ> for takeaway
Xeaa> for tea
Xdaa> for teaching
aeaV> for the
cbZZ> for this
WfZa> for toilet
Weaa> for tools
XfZa> for toys
Ycaa> for tutoring
YgYY> for two
Weaa> for vegetables
Xdaa> for vitamins
Vfaa> for water
WgZZ> for wine
Xeaa> for yoga
fYXa> from #
UiaY> from a
XfZY> from anna
Xeaa> from babysitting
Xeaa> from delivering
Xdaa> from dog
Xdaa> from driving
XfZZ> from grandma
XeZZ> from huy
fXZZ> from last
YeYa> from linh
TiaZ> from me
WgZa> from mom
UiZZ> from mum
SnXY> from my
WiYY> from priya
WgaY> from sam
UhaZ> from selling
Thaa> from side
ZfYY> from the
Wfaa> from them
XgYZ> from tom
Xeaa> from tutoring
Vgaa> from work
WfZZ> fuel #
WfaZ> fuel .
kTZY> g #
dYaZ> gac cho
eYaY> game #
adZX> games #
ZeYZ> gao #
XfZZ> gas #
adZY> gave me
eaZW> gb #
kUZX> gia #
mPZZ> giam con
SlaY> giam tu
WfZa> giay #
WfaZ> giay ve
gXaY> gio #
lRZZ> gio .
jSZZ> gio da
iVZY> gio sang
eZaX> glasses #
XgZZ> gloves #
gZaV> goi #
fYaX> goi mi
fWZa> goi ve
TiZZ> gone .
fZYZ> got #
VhZZ> grab #
ZeYZ> gui cho
eXaY> gui lai
fVaZ> gui tien
UiZY> gui xe
mTZV> h #
nSWZ> h .
gWaY> h chieu
dYaY> h duoc
mRaW> h sang
hWZZ> h toi
VjXY> hai nguoi
hXaV> hai tram
eYaZ> hai trieu
jTZZ> hang thang
iUaZ> has been
daZY> hay #
YeZa> headphones #
oRZW> het #
WfZa> hic .
fWaZ> hip #
UhaZ> hoc phi
WhYZ> hom qua
UiYa> hom thu
Weaa> home to
fSad> hop #
iWaV> hop sua
gXaX> hour #
cXgV> hours #
lYZT> hours ,
jVaW> hours .
ZYYf> hours at
hVaY> hours of
lVaU> hrs #
iYaU> hrs ,
cXYd> hrs .
WYah> hrs at
jWaV> hu #
fXYa> huhu .
UhaZ> i lent
TiZa> i owed
WfZZ> i paid
XeZZ> ice cream
adZY> ice creams
fYYZ> if i
ebYX> in #
UiYa> in .
bbYa> in a
Weaa> in coins
WfYa> in hand
ZcZZ> in it
Vfaa> in lottery
TjZZ> in my
XfYa> in quarters
bcVd> in the
UjZY> in tips
XgYZ> in total
iUaX> inch #
Wfaa> income from
WhaY> instead of
Wfaa> interest .
WfZZ> internet #
Xeaa> internet .
UhZZ> into my
VhZZ> into the
Weaa> invoice paid
gVaa> is boring
iTaa> is late
iTaZ> is on
dcZX> jars #
ZXiW> jars at
gXaW> k run
fYaX> k tv
acaZ> kem #
WfaZ> kem danh
oQZX> kg #
ZYfY> kg ,
hYYY> kg .
iWaW> kg gao
eXaZ> kg roi
ZXYg> kg x
gWaY> khach #
hWaX> khach ,
aeXa> khach lay
VhZZ> khach san
WgYa> khoa hoc
iVaX> khoi #
ViYY> khoi thoi
fYYZ> khu hoi
jUYZ> khuyen mai
dXZc> kids #
cXYd> kids ,
jTaY> kids .
cZaZ> kiem duoc
iTZZ> kilos .
kTZY> km .
dXaa> km last
iUZZ> km on
dXaa> km this
eXaZ> km today
nTaU> ky #
YXZg> ky ,
mRZY> ky .
gWZY> ky duoc
ViYZ> ky han
gXZX> ky roi
WfaZ> kč .
nSYX> l #
iWaW> la #
iUYa> la bao
ViZY> lai #
aZZc> lan #
dUZe> lan .
iWaW> lang #
iVZY> last month
VjYY> last night
XfZZ> lau #
iWYX> lb #
dYZZ> lbs #
beYY> li xi
VeYe> limes #
mSaW> lit #
dVYe> litres #
WgYZ> litter #
iWaW> lo #
iWaW> loc #
VhaY> lol .
jVZW> lon #
iXaV> lon bia
fdXV> luc #
WhaX> lunch #
acZZ> lunch .
hWaX> luot #
lUaV> ly #
gYaW> ly ca
hXaW> ly tra
fZXZ> ma chua
hXaW> mam #
hVaY> mat #
hVaX> mau #
XfZZ> me #
ZfaW> me chuyen
bVZe> me con
fYaX> met vuong
jVaX> mieng #
eXZZ> miles #
hVZZ> miles .
iWYY> min .
dYaZ> minh ban
fZYY> minutes .
hVZZ> minutes for
jUZY> ml #
jUZY> mm #
afZX> moi #
eZaX> moi chuyen
jXXX> moi dua
hWaW> mon #
Vfaa> monthly .
fXaY> months #
eYaX> months .
jSaZ> more days
fWaZ> more shifts
gZVa> mot ky
dUfY> mot nguoi
ViXa> mot thang
gYaW> movie tickets
Wfaa> mua do
Weaa> mua sua
Ydaa> mua thuoc
VhZZ> muc #
gXaX> mui #
gWaY> muon #
XeZZ> muon hoi
WfZa> my pham
ecXX> n #
jVaV> nam #
eYaY> nam ,
gXZY> nam .
XfZZ> nam nay
lUYX> nam roi
XfaZ> nappies #
Vfaa> nasi lemak
eYaZ> nay #
hWaX> nd hand
eZaX> nd place
Weaa> net .
XgZY> new tyres
kYZT> ngay #
hYZW> ngay ,
bVYg> ngay .
XXaf> ngay cong
lTZY> ngay nua
iUaZ> ngay qua
gWaY> ngoai #
oWaQ> nguoi #
kYZT> nguoi ,
WXYj> nguoi .
mVbS> nguoi het
UZah> nguoi x
WgYa> nha .
Tiaa> nha ban
hXZX> nhan #
YeYZ> nhe .
cVae> nights #
bYZc> nights ,
WYZh> nights at
gYaW> nights on
hUaZ> nil .
VgZZ> noi com
fYaX> nop #
beYX> now ,
lRYZ> now .
bgWX> nua .
VhYa> nuoc #
XeaZ> nuoc .
YeZa> nuoc mia
WfZa> nuoc ngot
aeZX> o #
ZeZZ> o .
dUZf> o banh
VgZa> o sieu
edaU> of #
gWZY> of a
aWYf> of em
ZdZZ> of insurance
cbZY> of it
Tceb> of my
hZYW> of the
YWag> of them
iSYb> of us
bdYZ> off a
Xdaa> off grandma
VgZa> off me
acZY> off my
Vgaa> off the
hVZa> on #
WjXY> on a
XeaZ> on batteries
Xeaa> on books
XeaZ> on bread
Xdaa> on candles
XeaZ> on car
Xdaa> on cat
XeZa> on childcare
Xdaa> on cigarettes
cZZa> on coffee
XfZZ> on detergent
XeZa> on drinks
XfZZ> on electricity
XfYa> on food
YdaZ> on friday
XeZa> on fruit
Xdaa> on fuel
XfZZ> on games
YeaY> on glasses
caaY> on groceries
Ydaa> on ice
Uhaa> on lunch
WgZY> on makeup
XeZa> on meat
Xdaa> on medicine
YeZZ> on milk
TjZa> on monday
hXYY> on my
XeaZ> on new
XeZa> on noodles
YeYa> on parking
Weaa> on petrol
XeaY> on rent
YeZZ> on repairs
XfYa> on rice
bcZY> on saturday
YdaZ> on school
XfaY> on shampoo
Xeaa> on shoes
YdZZ> on snacks
WfZZ> on socks
XgZY> on stamps
gWaZ> on sunday
XfZY> on takeaway
XfZZ> on tea
afYX> on the
VhYZ> on top
YeZa> on vegetables
WfZa> on vitamins
XfaZ> on water
Vfaa> ouch .
gbYV> out of
jVXZ> over #
lUaW> pack #
hWaX> packs #
ZYae> packs of
eXaa> pages on
eXaZ> pages this
dYaZ> pages today
hWaY> paid #
WfZa> paid .
Ugaa> paid by
aWae> pairs #
hYaV> pairs of
XgYa> parking #
fXaY> pcs #
gXaX> pens for
hVfU> people #
dXXd> people ,
iTZZ> people came
fWaZ> percent .
hWaX> phan #
Wfaa> phi chung
Weaa> phone bill
ebZV> phong #
iUaY> phut #
lSYY> phut .
iTaZ> phut roi
eYaX> pillows #
Wfaa> pin #
YfbW> pints #
dYaY> pizzas #
fYaX> pizzas for
gXZY> pk #
eYaX> plants #
Vfaa> please .
bgWY> plus #
hXaW> pm ,
jWYX> pm .
WfZZ> popcorn #
jWZX> price ,
XfYa> q #
iVaW> qua #
ViYZ> qua .
WhaY> qua sinh
lTaW> qua trung
caaX> quan #
WgaY> quan ao
XfYa> quat #
XeZa> quay #
fXaX> quyen #
hYaV> quyen sach
fWaZ> r #
WeZa> rac #
ViYZ> received .
adaX> reduced from
UedY> rent .
XfYa> return .
QlZZ> roi ,
ceXY> roi .
WgZa> roi nha
WfZZ> rua xe
gWZZ> s #
Wfaa> sac dien
kSZZ> sale con
WiZX> sandwich .
gXaY> sandwiches #
hWaW> sao #
bcZY> sat .
dZYa> sau #
YdaZ> school supplies
gXbX> seats for
YeaY> second hand
Vfaa> selling a
Vfaa> selling my
Xdaa> selling some
YXae> shares of
VhYa> ship #
fXaY> shirts #
WfZa> shoes #
kTXa> show #
VgZa> sieu thi
ZeYZ> size #
caZa> snacks #
Weaa> snacks .
caZZ> so i
XeaZ> soap #
YeZZ> socks #
Tiaa> spent on
adZY> sponges #
XeZa> spotify #
gXYY> st .
adZY> stamps #
fXaY> stamps for
WfaZ> sua bot
XfZa> sua dau
WgaY> sua xe
jVbV> suat #
fXbX> sugars #
hXaV> ta #
XfaZ> tai nghe
iWZX> tam #
iVaW> tan #
lUXY> tang #
VgaZ> tap gym
XfZa> tea #
hWZZ> th #
hXZY> th ,
jVYY> th .
ddZU> thang #
cZXc> thang .
caaY> thang nay
gWZY> thang nua
UhaZ> thanks .
WfZa> thay nhot
XfZZ> the bus
VfZa> the cao
YfYZ> the cleaner
YdZa> the dentist
Xeaa> the dien
XfZZ> the doctor
YeZZ> the gym
WgZZ> the internet
YeYZ> the vet
eXaZ> thieu #
ViYZ> this afternoon
OoaZ> this month
ZfZY> this morning
cbZY> this week
UiZZ> thit #
jTXa> thoi #
RkYa> thoi .
bcaX> thu #
hWaW> thung #
hYaW> thung mi
XeaZ> thuoc #
XfZZ> thuoc la
VgaZ> thuong #
abYb> tickets #
hXZW> tickets ,
cXab> tickets for
ccZY> tien an
Wfaa> tien ban
WfZa> tien banh
Ydaa> tien bun
Weaa> tien ca
Xeaa> tien chan
Xdaa> tien chay
Xeaa> tien chup
Ycaa> tien com
WhZY> tien cong
XeZa> tien di
Ydaa> tien dich
Vfaa> tien dien
Xeaa> tien gao
Ycaa> tien giay
Ydaa> tien goi
Xeaa> tien gui
Weaa> tien hoc
Ydaa> tien internet
WfZa> tien kham
Xdaa> tien khoa
Xdaa> tien lam
UiYa> tien mat
adZY> tien nha
YcZa> tien noi
WgYa> tien nuoc
Xdaa> tien phu
Wfaa> tien qua
XfYa> tien rau
Ycaa> tien rua
Xeaa> tien ship
XeZa> tien sua
Ycaa> tien tai
Xdaa> tien tang
Zcaa> tien taxi
Wfaa> tien thiet
eYaZ> tien thuc
Xeaa> tien thuoc
Xdaa> tien tien
Weaa> tien tra
Xdaa> tien trai
Xdaa> tien tro
VfZa> tien ve
UhZa> tien viet
Xdaa> tien vo
WgXa> tien xang
Xdaa> tien xe
Wfaa> tien xoi
kWaU> tieng #
hYaV> tieng ,
eSZf> tieng .
eZaX> tieng dc
gYaX> tieng duoc
Wfaa> tieu vat
gXaX> till #
XeZa> tip #
UlZX> tip .
VhZZ> tips .
nTYW> to #
fXaY> to .
dcaW> to a
WfaZ> to airport
Vfaa> to charity
XeZa> to get
Ydaa> to grandma
Weaa> to huy
hVbX> to loi
Xeaa> to maria
UhaZ> to me
eXaa> to mum
YeZZ> to my
Ydaa> to priya
Wfaa> to sam
UfWe> to the
hYaV> to ve
ZfZX> today ,
ZdXb> today .
VgaZ> today from
XgZY> together .
aeaW> toi #
XeaZ> toilet paper
gYXZ> tong #
UjXa> total .
Xdaa> towards the
eaaW> towels #
hVaY> tra #
TkYZ> tra da
cZaZ> tra minh
YeaY> tra no
iUaY> tra tien
kUaX> trai #
UiZZ> trai cay
hWYZ> train cost
iVaW> train tickets
hVaX> trang #
iTZZ> trang .
kSZZ> tre .
YdZa> troi oi
ZeZZ> trong #
VjZX> trua nay
YfZY> trung #
Zcaa> tu ban
VgZa> tu con
kWaV> tuan #
gXZX> tuan .
ZdaY> tuan nay
lSYY> tuan nua
kRaZ> tuan roi
Weaa> tui xach
eXaY> tuoi #
oOZY> tuoi .
jUYZ> tuoi roi
iXaW> tuyp #
WjXY> two days
Vfaa> ty !
hWZY> units .
fWaZ> up a
dZaY> up front
UhaZ> usdt .
fWaZ> v #
WgZZ> va an
XfZa> va bao
ViYZ> va cai
WfaZ> va do
VhaY> va em
XdZa> va nuoc
XfYa> va ve
daZY> vay #
kUaV> ve #
fYaX> ve .
WfZa> ve tau
ddZV> ve xem
iVbW> vi #
Ugaa> vi lam
jTaX> vien #
ZcZa> vitamin #
XeZZ> vitamins #
bfWY> voi #
Xeaa> voi chi
XfZZ> voi nuoc
Vfaa> voucher .
Thaa> vs con
iUZY> w #
iVaX> was #
RkZZ> was for
WgZZ> water #
YdaZ> water .
fXaY> ways so
fYaY> weeks #
gZZW> weeks ,
fYaX> weeks .
gWZZ> weeks ago
iUZZ> weeks to
Siaa> went on
caZa> went to
WgZZ> wine #
XfZZ> wipes #
VhYa> with my
Wfaa> with the
gXaX> wks #
YYae> words at
XeZa> worth .
VhZZ> worth today
aIli> x #
iZYU> x coffee
hWaW> xe #
VhaZ> xoi #
Weaa> xoi .
Xdaa> xong kem
dZaY> year .
hVaY> years .
gVaZ> years old
ZeZY> yesterday .
WfZZ> yoga #
gWaY> yr old
hXYY> £ #
afXY>!
ibXV>#
iXXY>$
tMYW>%
gXZY>'
SnXX>(
daVc>)
cWYe>*s
UoWW>+
XjYW>,
fZZX>-
ZcaZ>.
YUoT>/
ddZV>:
cYaa>;
kcTV>=
cdYX>>!
dbZY>>#
WeXd>>$
XgZY>>&
bdZW>>'
XfaZ>>(
ebYX>>)
ZfZX>>+
dTad>>,
dcYX>>-
gYZX>>/
gaZV>>:
lVZV>>=
RVfk>>@
ZjXV>>a
WhZY>>after
ViYZ>>afternoon
daZZ>>again
nTZU>>ago
WfaZ>>airport
ZfXZ>>all
ccaX>>am
XkYU>>an
fhXR>>and
agYX>>anh
XfZZ>>anna
XZcc>>ao
eYaY>>as
RKlp>>at
gXZY>>aud
hXYY>>b
ceYW>>ba
agXW>>baby
XeZZ>>babysitting
ZfYY>>back
XddW>>bag
afYX>>bags
beZW>>ban
ecYX>>bang
acVe>>banh
badX>>bao
YgZX>>bap
fUeY>>bat
VhZZ>>batteries
iTaa>>battery
kVXY>>bay
bZeW>>be
ZfYY>>because
iTaZ>>been
VjZX>>beer
gWZY>>before
caZa>>ben
Ydaa>>benh
bdYY>>bi
deYU>>bia
dZaY>>bien
bdZX>>bike
bcaX>>bill
XhZX>>bim
dbYY>>binh
XcYc>>bo
VhYa>>boi
fYaX>>bon
XiZW>>bong
UhZZ>>books
gUaa>>boring
Vfaa>>borrowed
eaYY>>bot
VjXZ>>both
ZeZY>>bottle
XiYX>>bread
VgZa>>breakfast
fXYa>>bring
XfZZ>>bulb
cfYV>>bun
XWiZ>>buoi
fXaY>>buon
VhZZ>>burger
WhZY>>bus
beaV>>but
gYYY>>by
fcXW>>ca
bXhW>>cai
VjZX>>cake
ZfaW>>cam
fVXd>>came
dbXZ>>can
VhYa>>candles
ZfXZ>>canh
adYY>>cao
bfXX>>cap
WhZZ>>car
ViXZ>>card
bdYX>>cards
ZaYd>>cash
UjYY>>cat
ZgXY>>cay
VhaY>>cf
beYX>>cha
XgZZ>>chair
ebYX>>chan
gXZY>>change
daZY>>chao
XhYY>>charger
Vfaa>>charity
iVYY>>chay
hYaV>>che
iVYZ>>check
VjYY>>cheese
fbYW>>chi
iXaV>>chia
eaZX>>chieu
UkYY>>childcare
gXZZ>>chiu
hcYT>>cho
VhaY>>chocolate
UkXZ>>choi
XgaX>>chong
Ycaa>>christmas
ZgYX>>chu
ebXZ>>chua
ZeZZ>>chuc
caYa>>chung
fYaX>>chuoi
aeYZ>>chup
afaV>>chuyen
UiZZ>>cigarettes
ViZZ>>cinema
ZdaX>>city
eaZX>>class
WhYZ>>cleaner
caZZ>>cleaning
adYZ>>clothes
jYYV>>co
ZeaX>>coc
efXU>>coffee
Weaa>>coins
XhZX>>com
jQbb>>con
XiYY>>concert
ScWk>>cong
hWZZ>>cost
ZeZY>>course
WiZY>>cream
adZY>>creams
WiWa>>cty
gYZW>>cu
fZZW>>cua
faYY>>cung
dcaV>>cuoi
WgZZ>>curtains
hWaY>>d
ceYX>>da
Xdaa>>dad
fYZX>>dai
ebYY>>dam
ZeZY>>dan
VhZZ>>danh
gXaX>>dao
bdaW>>dat
YgYY>>dau
YWga>>day
edWX>>days
lVaU>>dc
hXXZ>>de
Xeaa>>delivering
dZYa>>delivery
eWfV>>dem
YgZX>>den
XdZa>>dentist
WhZY>>detergent
bgYW>>di
VhZZ>>diapers
TdZf>>dich
gWZZ>>didnt
bfXX>>dien
WhYZ>>dinner
bfYW>>do
fYaX>>doanh
XfZZ>>doctor
UiZZ>>dog
kWXX>>doi
caaY>>don
WiYY>>donation
gUXc>>dong
ZdYZ>>dont
fWZZ>>door
WiZX>>drinks
Weaa>>driving
dcYX>>du
lXXV>>dua
jVXZ>>due
iUZZ>>dung
nVZT>>duoc
ViZY>>duong
eXaY>>e
dXXd>>each
dcZX>>early
ZaeX>>eggs
VhZZ>>electricity
dYXc>>em
fXYa>>entry
Vgaa>>extra
XhYY>>fee
VhZa>>fees
Vfaa>>finally
XfZY>>five
ZdYa>>flat
WgZa>>flowers
YhXX>>food
cagS>>for
adZZ>>forty
XgaY>>free
Xdaa>>freelance
XfZZ>>friday
YdZa>>from
ZYZe>>front
UiYZ>>fruit
XgYZ>>fuel
eaaW>>ga
hVYa>>gallon
YhYX>>games
ecZV>>gao
Xdaa>>gardening
ccWZ>>gas
ZfYY>>gave
fXaZ>>gb
YfZX>>gel
YeZa>>get
YcXd>>ghe
eaZX>>gia
iVZZ>>giam
ceXY>>giao
WgYZ>>giat
YfZY>>giay
ZeYY>>gio
XgXZ>>giu
YhZW>>glasses
bYdY>>go
UhaY>>goc
aeZX>>goi
bVae>>gop
fbYW>>got
XhYZ>>grab
WfaZ>>gran
VhZZ>>grandma
acZZ>>groceries
YhYW>>gui
WiZY>>gym
iVYY>>h
XeaZ>>ha
jVaW>>hai
ZaWe>>half
aeYY>>han
ceYW>>hand
eaZX>>hang
deZV>>hanh
fWZZ>>have
agXX>>he
YWjX>>head
XfZZ>>headphones
Wfaa>>helping
dbaW>>heo
YiXY>>her
daYZ>>here
oUZS>>het
XfaY>>hiem
afXY>>his
XiZW>>ho
cfXW>>hoa
XjWY>>hoc
fbWY>>hoi
daZY>>hom
caZY>>hong
gUeX>>hop
XgaY>>hotel
eRcd>>hour
iUbX>>hpg
eSgY>>hr
YXhY>>hu
XfZa>>hue
WfZZ>>huy
hbWW>>i
UiZZ>>ice
fZXZ>>im
gdWU>>in
cbaX>>instalment
ZgYX>>insurance
YhXY>>internet
ddXX>>it
eYZZ>>its
YeaX>>jean
gWaY>>job
ZdZZ>>june
hZZW>>k
VhZZ>>karaoke
XgZZ>>ke
VkXY>>kem
TjZa>>keo
WgZY>>kevin
bVcc>>kg
fcaU>>khach
ZfYY>>kham
cbYZ>>kho
ZgYW>>khoa
WhYZ>>khoac
YeaY>>khoan
lUZX>>khong
WfYa>>kia
VceZ>>kid
ebZW>>kids
hXYY>>ko
gVdX>>ky
gaYW>>la
ecZV>>lac
ecYW>>lai
cbYZ>>lam
WgYa>>lamp
cWeY>>lan
eYaY>>lanh
eXcW>>last
kUYY>>late
XhYX>>lau
VhZZ>>laundry
iaXV>>lay
bdZY>>left
Vfaa>>lemak
ZfZY>>len
UhaZ>>lent
fXaY>>lets
eaZX>>lich
caZZ>>like
XgYa>>linh
ebXZ>>lo
hYZX>>loi
ZhZV>>lon
cbYZ>>lost
ebYX>>lot
Vfaa>>lottery
iXZW>>lua
YhYY>>lunch
gWZZ>>luon
cdZW>>luong
oSWY>>ly
daZY>>m
kYXV>>ma
iWXZ>>mai
ViZY>>makeup
YaXe>>mam
dbYX>>man
XfZZ>>maria
WgaY>>massage
faYX>>mat
iZYW>>may
bcVc>>me
VgZa>>meat
WgZa>>medicine
mTZX>>meo
daXZ>>met
dfYU>>mi
YeZa>>mia
VhYZ>>milk
ccYZ>>mine
dbYY>>minh
fZYZ>>mo
YWUm>>moi
VgZa>>mom
UiZZ>>monday
dZaZ>>money
fYaY>>monitor
ZhWX>>month
ZeZY>>morning
bdYX>>mot
XfYa>>movie
YgZW>>mu
YgZX>>mua
adYZ>>mum
daZX>>muoi
cbaX>>muon
WfZa>>museum
UgaZ>>my
afZW>>n
deWX>>nam
gXYZ>>nao
bdYX>>nay
ZdYa>>ne
cbaW>>nem
UiYa>>nen
eYaY>>net
VfZa>>never
bdXY>>new
jTaZ>>next
jVaX>>ngan
fVeV>>ngay
ZcaZ>>nghe
ZgYX>>nghi
cbaX>>nghin
cZaa>>ngon
WfZa>>ngot
fYaX>>ngu
bXhV>>nguoi
ebZW>>nha
gVaZ>>nhac
WfZa>>nham
edYW>>nhan
VhZY>>nhat
bbaY>>nhe
acZa>>nho
XfZZ>>nhot
VajW>>night
haXW>>no
UiYa>>noi
WiZY>>noodles
eeWW>>nop
faXX>>not
acZZ>>nothing
gZYX>>now
jXYW>>nu
nSYX>>nua
YkWV>>nuoc
aYfW>>o
caZZ>>october
dYYb>>of
iYXX>>off
VhYa>>oi
WjYX>>oil
fYZX>>old
eYaX>>om
gcXV>>on
WfcW>>one
WiaW>>ong
cbaY>>only
YcXd>>out
fWaZ>>outside
SjZa>>owed
WYhZ>>pack
XfZa>>pads
XgWb>>paid
WgZZ>>paint
WfZa>>pair
WfaZ>>paper
ViYY>>parking
YgZY>>pass
gYZY>>pay
dbaX>>payment
ViYZ>>petrol
WfZa>>pham
fZYY>>phan
fXZZ>>phat
XgYY>>phe
YhYX>>phi
ceYV>>pho
fZZX>>phong
WfZa>>photos
XhZX>>phu
gYZY>>pin
XiYX>>pizza
fYaX>>place
ViYY>>priya
ZdcW>>qua
YiXY>>quan
WgYa>>quarters
VhYZ>>quat
WfaZ>>que
YgZX>>quy
hWYZ>>r
iXYX>>ra
UkXY>>rau
VgaY>>rent
ViZY>>repairs
YiXX>>rice
Xdaa>>robbery
hVVd>>roi
UjXa>>rua
eZaX>>run
iWZX>>ruoi
ViZZ>>sac
YjYV>>sach
VhaY>>sam
YfYZ>>san
XgYZ>>sandwich
kXYW>>sang
adZY>>saturday
kVZW>>sau
eXaZ>>says
XiYX>>school
bcZY>>second
UhaZ>>selling
WcYd>>sent
WfaZ>>sep
hUaa>>september
dWeY>>set
ViZY>>shampoo
ZafW>>share
afXY>>she
hXZY>>shift
fWaZ>>shifts
TkYZ>>ship
UjYZ>>shoes
YfZZ>>shop
dcYX>>side
TjZZ>>sieu
XiaV>>sinh
aeZX>>size
XhZX>>snacks
iaXV>>so
UjZY>>soap
UkZY>>socks
cZYb>>sold
XfZZ>>some
cdaW>>son
dZYa>>st
bdZX>>stamps
gVaZ>>still
VmYV>>sua
gWaY>>sunday
WfaZ>>sunscreen
Ycaa>>supplies
hXYY>>supply
XgZY>>sushi
XhZX>>swimming
fZXY>>t
WgaY>>ta
UjYZ>>tai
UkYY>>takeaway
bfYV>>tam
ZeZY>>tang
ahWW>>tap
WhZY>>tape
afaV>>tat
XfZZ>>tau
ebYX>>tax
ViZZ>>taxi
ZdZZ>>tay
aiVX>>te
XiYW>>tea
Xeaa>>teaching
caaZ>>ten
VfZa>>term
YfZZ>>tet
dbaX>>thang
gYZY>>that
UkYZ>>thay
ZgXY>>the
XfZZ>>their
YZZe>>them
agYX>>then
dUad>>they
lVYW>>thi
WfZa>>thiet
edYV>>thieu
dUWg>>this
XhYY>>thit
edWX>>tho
XiYY>>thoi
YgYY>>three
WfZa>>thru
dgXV>>thu
dbaX>>thua
XgaY>>thuc
dbaW>>thue
WhZY>>thuoc
afZW>>thuong
cZXb>>tickets
afZV>>tien
VgaZ>>tieu
VgZa>>time
UlXY>>tip
SlYY>>tips
fUeX>>to
hYZW>>toan
bbYa>>toc
bYVh>>today
kYWW>>toi
VjYY>>toilet
agZW>>tom
fYaX>>tomorrow
kVYX>>tong
ZdZY>>took
WhaY>>tools
XhYY>>top
beYX>>total
WiYY>>toys
lTZW>>tr
egXT>>tra
ZgZX>>trai
XeZa>>train
fbaU>>tram
eaXZ>>trang
bYXe>>tray
kWaU>>trieu
ZcaZ>>tro
caaY>>troi
bdZX>>trong
eaZX>>tru
cdZW>>trua
ddYW>>trung
aeZX>>truoc
ahYW>>tu
aaUf>>tuan
cZaZ>>tuc
ahXW>>tui
hXZY>>tuoi
Weaa>>tutoring
gYaX>>tv
YiXX>>two
WhZY>>tyres
XgYZ>>umbrella
UiYa>>ung
iTaZ>>until
fZZW>>uong
iXWY>>up
iVXa>>us
gYXa>>used
XeZZ>>va
UcYf>>vai
bcYZ>>van
haZU>>vang
gYZY>>vao
bcYY>>vat
WhYZ>>vay
deXW>>ve
ViZZ>>vegetables
ZeYZ>>vet
eZZZ>>vi
ecYX>>viet
hYYX>>vit
Wfaa>>vitamin
WhZZ>>vitamins
ZfYY>>vo
ZXWi>>voi
ccZX>>vong
gYaX>>vuong
XjXX>>was
WhZX>>wash
afYX>>watch
ZhXX>>water
Ydaa>>wave
hZXX>>way
daZY>>we
gaXW>>week
fYZX>>went
WgaY>>were
caZZ>>what
VhZZ>>wine
aXZe>>with
WfaZ>>wk
UhaZ>>work
adYZ>>worth
VPco>>x
Weaa>>xach
UlYY>>xang
VhXb>>xe
fcYV>>xem
beYX>>xi
eYZY>>xin
YgZY>>xoi
hVaZ>>xong
dZXa>>year
eaaW>>yen
VhZZ>>yoga
ZZXf>>£
ZeaX>>€
dYZa>?
WkVZ>@alcohol and going out
hdWV>@asking
YgVa>@baby things
aiXV>@bills phone and internet
hWVc>@buying
UeeZ>@car fuel and parts
XdYb>@clothes and shoes
ddXX>@correcting
agVZ>@cosmetics and hair
acVd>@deleting
XjZV>@drinks
afWa>@electronics
eXUf>@family
gbUZ>@feelings and greetings
ZVbf>@friends and flatmates
edUa>@games music and films
adZY>@gifts and occasions
bcXa>@giving money
ZdWc>@groceries
kOYe>@health and units
dgWW>@hobbies and garden
ZfYZ>@household things
ZiYW>@insurance taxes and fees
ceYW>@loans and debts
YlWV>@meals and snacks
dhWU>@medicine and doctors
eYUe>@people and firms that pay
bhWW>@people one pays
bdUc>@pets
eeXV>@places
dbWa>@receiving money
bgWW>@refunds and paybacks
ebXY>@religion and donations
ZbfU>@rent and housing
YkYV>@repairs and services
baWc>@savings and investments
bfVZ>@school and books
cXac>@selling and takings
fbYW>@shops and brands
cbVb>@sports
YgYY>@subscriptions
fXXb>@times and dates
ZhVY>@tools and materials
acXb>@transport
afVa>@travel
ajXU>@wages and income
daUd>@weather and sport results
hcVV>@wishing and planning
ZeUd>@work done for others
WTkb>a
gXaX>adul*
gXaY>adults
YiXW>afte*
WiYY>after
fXZZ>agai*
fXYZ>again
ZgXZ>all
VjYY>also
UjXa>alto*
UjXa>altogether
oTYV>am
ZdcW>an
YlUY>and
jVZX>anh
YYXh>ao
YUgd>apie*
YUfc>apiece
Vgaa>arrived
ZcaZ>as
UaXk>at
kVYX>b
XeXc>ba
UkYZ>back
dbYY>bag
dRfb>bags
ZUah>bai
dUXg>bale*
dUXg>bales
abWd>ball*
ZaXd>balls
cUXh>ban
ecZV>bana*
ecZV>bananas
bfWY>bang
dcYW>banh
YcZb>bao
cUZe>bat
bfXX>batt*
WiZX>batteries
faYY>bay
WgYa>bc
aSZi>be
VkYX>beca*
VkZX>because
hXZX>bedr*
gXaY>bedroom
UfXe>beer
fZaV>beer*
faaV>beers
ZgXY>befo*
afYY>before
hYYX>ben
eYYa>betw*
eZYa>between
dcXY>bi
ZeZY>bia
iWaW>bich
YeYa>bieu
aeZX>bill*
WgZa>bim
gYaW>binh
jYaT>bo
adZY>bob
WhaX>boi
eZZY>bong
aeZY>bonu*
aeZY>bonus
dYaY>book
afaV>book*
dcaV>books
gXYZ>bot
jWaW>bott*
iWaW>bottles
ZeZY>bowl
ZWcd>boxe*
aVdc>boxes
UkZX>brea*
VhaZ>bread
VhZZ>breakfast
XfZZ>brus*
XfZZ>brushes
hWZY>btc
iSYd>bua
ZfZX>buck*
fWaZ>bugs
VhYa>bun
cPZj>buoi
beZW>burg*
ccaX>burgers
hYXY>bus
kUYY>but
XeZa>butt*
XeZa>butter
gaWY>by
cjWT>ca
WjWZ>cab
WeZa>cafe
iOXh>cai
WhZY>cake
dcXY>call*
VgZZ>cam
TjaY>came
WhYZ>camp*
fdaT>can
WdcZ>cand*
XccZ>candles
WjZW>canh
fXaY>cao
ceZW>cap
ZfYX>car
WiYY>card
VjZY>carr*
WhZY>carrots
TmWZ>cash
VjYY>cat
iUaY>cats
caaY>cau
lVaU>cay
acaX>cha
gbZT>chai
TjZZ>chan
iVbW>chau
VhYa>che
WhYZ>chee*
XgYZ>cheese
eYYa>chi
iYYW>chia
ZeZY>chic*
ecZV>chie*
gXaX>chiec
dcZW>chieu
ZaZc>chil*
Weaa>childcare
aXad>children
hXaW>chin
VhaY>chip*
agYW>cho
WgZZ>choc*
XeZa>chocolate
gbXW>chu
bdXZ>chua
ccZY>chup
ebaV>chuy*
ebaV>chuyen
XgYZ>cine*
WgYZ>cinema
UaYi>ck
hXaW>clas*
gXaX>classes
bcZX>clea*
kWbU>clip
WfaZ>clot*
WfaZ>clothes
nTYW>cm
hbWW>co
jWaV>coc
dZYb>coff*
bbZY>coffee
eXYb>coffees
acZZ>coll*
VhZa>com
Vfaa>comp*
fbXX>con
XfZZ>cond*
caXa>cong
daYY>cont*
bYYd>copi*
bXZd>copies
XgYa>cos
XfZZ>cott*
XfZZ>cotton
acZZ>coun*
VgZZ>council
jVbW>cp
WfZa>crea*
ccaW>cred*
XfZY>cris*
XfZY>crisps
hVZZ>ct
jXYV>cu
YeZZ>cua
gXaW>cuc
lUbU>cuoc
lVaU>cuon
bWZf>cupc*
XfaY>curt*
XfaY>curtains
hXZX>cuts
Wfaa>cuz
kVaV>d
ceXX>da
chVX>dai
daYZ>dan
fYZY>dang
eZZZ>dao
gYaW>dat
agZU>dau
jaXU>day
Ydaa>dayl*
Xeaa>daylight
fMef>days
jWYX>dc
VjYZ>de
mSZY>degr*
lTZY>degrees
cYYc>dem
YeaZ>den
ZfXZ>depo*
afXZ>deposit
ddXY>di
mSYY>diem
YeZZ>dien
WgZZ>dies*
WgZZ>diesel
beYX>dinn*
afYX>dinner
gWYZ>divi*
gWYZ>divided
gdWV>do
YgYY>dog
fWYb>dogs
haZV>doi
iaZT>don
beZW>done
gZYW>dong
Ugaa>dont
TkZZ>down
ZWec>doze*
ZVdc>dozen
aeYX>dres*
VhaY>drin*
VhaY>drinks
deXW>du
cYVf>dua
gZXY>due
eaWZ>dung
lUaV>duoc
ZfZX>duon*
ZeZX>duong
WQoa>each
aeZY>earl*
aeYX>early
XgYZ>earn*
XgZZ>earned
lUXX>eggs
UiYZ>elec*
Wfaa>electricity
hVYa>em
iTaZ>emai*
iTaZ>emails
ccXZ>entr*
bcYY>entry
Vfaa>etsy
WhYZ>even
YYZf>even*
ZYZe>evenings
UhZZ>ever*
UhZa>every
dZaX>exam
Weaa>expe*
Xeaa>expense
ZhYW>extr*
ZhYW>extra
jUZY>f
kUXY>feb
ZfZW>fee
eXaa>feve*
eXaa>fever
eYaY>fift*
eYaY>fifty
hWYY>film
cZaZ>fina*
caZZ>finally
dZaY>firs*
dZaY>first
YgYY>fitt*
aeYY>fitted
XfZa>fitting
YeZY>flig*
VjYY>foam
WfaZ>food
XfaY>foot
ZiXW>for
daaX>frie*
YjWY>from
WgZZ>frui*
WfZa>fruit
lWXW>ft
ViZY>fuel
oQZX>g
YeZa>ga
eYaZ>gac
hWZY>gal
eYaY>game
dcZW>game*
ebZW>games
ZgYY>gao
VjYY>gas
bcZY>gave
hZYW>gb
iWaW>ghe
kWYX>gia
iWZY>giam
dcYX>giat
TjZZ>giay
pPZX>gio
WWdf>girl*
XWcf>girls
WfZZ>giu
ceYV>glas*
ceYV>glasses
XgZZ>glov*
XgZZ>gloves
hVZY>go
gVZZ>goc
jXZV>goi
WgYa>gom
TkYZ>gone
fbaU>gop
ebXY>got
UiYZ>grab
WhZY>groc*
WiZY>groceries
cdZW>groo*
bXZd>gues*
bXZc>guests
cdYX>gui
hXaW>guys
sQXW>h
haXW>hai
UfYd>hair*
WfZa>haircut
acYa>half
ZdaX>hand
hWZY>hang
TjZZ>hanh
gWZY>has
hXaW>hats
daZY>hay
ZgYX>he
WZdc>head*
XeZa>headphones
ZVec>heads
fZZX>hen
nSYW>het
WfZa>hic
fWaZ>hip
ZeZX>hit
iVaX>ho
cbZY>hoa
ViaY>hoc
ahYW>hom
VgZa>home
fQaf>hop
VhZZ>host*
aZXe>hot
XfZZ>hote*
XgZZ>hotel
iWaW>hour
gQdb>hour*
fQdc>hours
WWhb>hous*
WWhc>houses
cVZe>hr
gSYe>hrs
ZWYh>hu
fYXa>huhu
XhXY>i
afZW>ice
iXXY>if
eZYZ>im
ddTa>in
nTYV>inch
Wfaa>inco*
Wfaa>income
VhaY>inst*
VhaY>instead
VhaZ>insu*
VhZZ>insurance
UjYZ>inte*
WgZZ>interest
VgZZ>internet
TkZZ>into
WfZa>invo*
WfZa>invoice
kTZX>is
XYfa>jars
hXZX>june
jWaV>k
dbZX>kara*
cbZX>karaoke
ZeYY>kem
gWaX>ket
eaYY>keu
iMdd>kg
feXU>khac*
eeYU>khach
Ycaa>kham
ccYY>khoa
fYaY>khoa*
ddYX>khoi
cZZa>khon*
cZZa>khong
fYYZ>khu
jUYZ>khuy*
jUYZ>khuyen
eYaZ>ki
fYaY>kid
hWWa>kids
cZaZ>kiem
jWYX>kilo
jUZY>kilo*
jUZY>kilos
oQZY>km
fXaY>kwh
iRYd>ky
WfaZ>kč
oRYW>l
kUZX>la
aeYX>lai
eZZY>lam
dWXd>lan
iWaW>lang
hZYX>lanh
bfXX>last
XgYZ>lau
iXZX>lay
eRec>lb
iXZW>lbs
fbYW>le
faXY>left
eYaY>lemo*
eYaZ>lemons
iWYX>leng*
hXYX>lengths
cVZf>less*
bVZf>lessons
afYY>li
gYYY>ligh*
VeYd>lime*
VeYd>limes
pQaV>lit
gUXd>litr*
fUXe>litres
WgYZ>litt*
XgYZ>litter
gaaV>lo
VbZg>load*
eVeX>loav*
eWdX>loaves
dbZW>loc
bcZY>lol
mVaT>lon
ecaU>lop
haXW>luc
YgYY>lunc*
YgYX>lunch
WfZZ>luon*
WfZZ>luong
kVaW>luot
mVaT>ly
jZVX>ma
jVbV>mam
hXYY>man
eYaY>mara*
eYaY>marathon
hWZY>marc*
gXZY>march
fbYX>mat
XfaY>mats
XgYZ>matt*
hWaX>mau
gZaV>may
ZeWb>me
VfaZ>meat
kVZW>met
WbZe>metr*
hWYZ>mg
ZeaX>mi
fZZX>mien*
faZW>mieng
iYYW>mile*
kVYX>miles
oUXW>min
dXWf>minh
jXXX>minu*
eaYZ>minus
iXYX>minutes
mUXX>ml
oTYW>mm
iZaS>moi
hWaW>mon
hZZV>mont*
YeaY>month
acZZ>monthly
jWaV>months
jXYX>more
ZXiV>mot
gYaW>movi*
fYaW>movie
WgYa>mu
ZgXY>mua
XiZX>muc
iWaV>mui
eZaY>mum
eZYZ>mung
beZW>muon
XgZY>my
bgWX>n
lYXU>nam
bdZX>napp*
aeZX>nappies
Vgaa>nasi
mTZW>nay
oTZU>nd
daZY>ne
VhaY>net
XfWc>new
YVYj>ng
jSYb>ngay
hUaZ>nghe
hYaW>ngoa*
gYaW>ngoai
XhWa>ngoi
dVXg>nguo*
cVXg>nguoi
beYX>nha
jVYY>nhac
aVZh>nhan
YfYZ>nhe
ahXW>nho
cZaZ>ni
aYWg>nigh*
bVXg>nights
hUaZ>nil
ebXY>no
bhXV>noi
hWaX>nop
hZYW>now
edVX>nua
SlYZ>nuoc
eWXd>o
bYab>of
ZhXX>off
eaZX>old
ajVV>on
hXaX>ong
YfZY>only
Vfaa>ouch
hcXU>out
hYXY>over
iWYY>oz
iRYd>pack
fUYe>pack*
dVYe>packs
fUYd>page*
gUYd>pages
ecYW>paid
YfZY>pain*
hXZX>pair
cVZe>pair*
dVZd>pairs
bdYX>pape*
hWaX>parc*
gWaX>parcels
WiYZ>park*
WhYZ>parking
ZeYY>part
WcZd>pass*
hWaX>pcs
bdaW>pens
fQdc>peop*
gQdb>people
YZXg>per
hVZY>perc*
iUZZ>percent
mUZV>phan
XhZX>phi
ZaWf>phon*
VgaZ>phone
aYWf>phong
bcZY>phu
oPZY>phut
jWZW>piec*
fYaX>piece
hXaX>pieces
ZeZY>pill*
eYaY>pillows
ZeaX>pin
aebV>pint*
bebV>pints
gZZW>pizz*
hXaW>pizzas
hWZX>pk
gXaX>plan*
fYaX>plants
Vgaa>plea*
Vgaa>please
akVU>plus
nUYV>pm
WfZZ>popc*
WfZZ>popcorn
aeYX>post*
bXZd>ppl
kVZW>pric*
kVZW>price
bcXb>prin*
cYYc>prints
XfYa>q
gWWc>qua
ZfaW>quan
WgYZ>quat
UiYa>quay
iXaV>quye*
iXaV>quyen
lTZX>r
ZeYZ>ra
XeZa>rac
WgZZ>raff*
WgZZ>raffle
bbaY>ram
VjYY>rau
iWaW>rd
WgYZ>re
YhXY>rece*
ViYZ>received
bdYX>red
adaX>redu*
adaX>reduced
VgcX>rent
WfaY>repa*
WfaZ>repairs
YfYY>retu*
WfYa>return
bdZX>returned
WgZZ>rice
hWZX>rl
fdWW>roi
daZX>roll*
eYYa>room
jXXY>room*
iXXX>rooms
XfZY>rua
mUXX>s
XeZZ>sac
YdaZ>sach
kRZZ>sale
agYV>sand*
WjYX>sandwich
hWaX>sandwiches
eaYY>sang
lUYW>sao
ZeZY>sat
ccXY>sau
VeYd>scar*
fbZW>scho*
YdaZ>school
abWd>scre*
jWZW>seat*
iWaW>seats
gaYW>seco*
ccZX>second
hXYY>seconds
aeYZ>sell*
Tiaa>selling
bdYY>sent
XfaY>serv*
WgZZ>service
gXaX>sess*
gXaX>sessions
cVZe>set
YXag>sets
bWZe>shar*
bWZe>shares
VgZa>she
cUZe>shee*
dYaZ>shif*
dXaZ>shifts
UiYZ>ship
eXYb>shir*
fWZb>shirts
XgZX>shoe*
XgZY>shoes
fYZX>shor*
kTXa>show
XgZY>show*
VhZa>sieu
caYa>sinc*
caYa>since
UiYa>sinh
ZeYY>size
YgZY>slee*
ZeZZ>snac*
gbYV>so
XfZZ>soap
ZgZW>sock*
ZgZW>socks
VXee>sold
daaY>some*
gWaY>something
WhZY>spen*
ViZY>spent
iUZZ>spli*
iUZZ>split
bcZY>spon*
bcZY>sponges
XeZa>spot*
XeZa>spotify
WfZa>spri*
lUZW>st
dcYX>stam*
ddYW>stamps
WhYZ>stic*
hWYZ>stil*
hWYZ>still
YgZW>stra*
gXZY>stre*
beYX>stri*
cdZX>stro*
gXaX>stroke
ZXZf>stud*
YXZf>students
WhZY>sua
jVaV>suat
eZaX>suga*
gWbY>sugars
XeZa>sush*
WfZa>sushi
Weaa>swim*
Weaa>swimming
fbXX>t
jWaU>ta
iWZX>tabl*
gXZY>tables
XeaZ>tai
ZfYY>take*
XgZZ>takeaway
hZYW>tam
mTaV>tan
hbXW>tang
ahYV>tap
XeZa>tax
WfZa>taxi
WgZZ>tea
mUZW>tet
rRXV>th
dbYX>than*
faYX>thang
TiaZ>thanks
eaYY>that
bcYY>thay
biWV>the
WjYY>them
XjXX>then
XgYY>ther*
XgZY>there
ViYZ>they
hZXX>thi
iWZX>thie*
gYaX>thien
eXZZ>thieu
XhYY>this
WhZY>thit
hYZX>tho
ecWY>thoi
Vfaa>thro*
fZYY>thu
adZY>thue
fUab>thun*
fVab>thung
YgZX>thuo*
YeZZ>thuoc
ZeaY>thuong
ZcWd>tick*
aZWe>tickets
ccZW>tiec
UkYY>tien
iQZd>tien*
iQZd>tieng
XeaZ>tieu
ZgZX>till
dYaZ>time
dTXg>time*
eUXg>times
eYYZ>tin
eXaZ>tinh
jWYX>tins
SmYX>tip
ViZZ>tips
dcVb>to
fYaY>toan
ZcWc>toda*
acWc>today
XfZY>toge*
XfZY>together
ahYV>toi
Xdaa>toil*
XeaZ>toilet
gYYY>tong
UeeY>toni*
XfYa>tool*
XfYa>tools
UkWa>tota*
VjWa>total
UjZY>towa*
WfZa>toward
UiaY>towards
aeaW>towe*
eaaW>towels
afZW>tra
fbZV>trai
fbYW>trai*
fbZW>train
VceY>tram
gXaX>tran
kUZX>tran*
lSaX>trang
kTZY>tre
WfZa>troi
eaaW>tron
YfZX>tron*
YgZX>trong
YYZf>trou*
XYZg>trousers
jWWZ>tru
UkZX>trua
cdZX>trun*
ccZX>trung
daYZ>truo*
dZYZ>truoc
SmXZ>tu
lWZV>tuan
adaY>tui
qNZY>tuoi
jWaV>tuyp
WlWX>two
caZY>ty
fYaX>tyre*
fYaX>tyres
aeZX>uber
fYaX>ung
hWZY>unit*
hWZY>units
eaZX>uong
beZW>up
ZdaY>usdt
gWaY>v
NrYY>va
aeZX>van
UjZZ>vao
ZeZX>vay
fdYU>ve
cgXV>vi
mTZW>vien
YfZZ>vita*
cbZZ>vitamin
WfZZ>vitamins
XiaV>vo
biWV>voi
hYZX>vong
ZdZZ>vouc*
adZZ>voucher
XgYY>vs
bcaY>vu
gZXY>w
afZX>was
VjZY>wate*
ViZY>water
hWaX>ways
ZdaZ>week
dVeY>week*
fRea>weeks
gXZY>well*
WgZZ>went
Vgaa>what
Xeaa>whil*
Weaa>while
dZYZ>wifi
acaY>will
ViYZ>wine
YfYY>wipe*
XfZZ>wipes
beXY>with
hXaW>wks
fVXe>word*
eVXe>words
UjYZ>wort*
UjYZ>worth
YJkj>x
XhXZ>xang
ddYW>xe
ViZY>xoi
UkXZ>xong
dZaZ>year
lTZX>year*
kTZX>years
ZeZY>yest*
ZeZY>yesterday
VhZZ>yoga
hWaY>yr
gXYY>£
bbXbbeside cents
eYXbbeside cents & among things
VgTgbeside cents & before things
abYbbeside cents & behind things
hWYZbeside cents & beside currency
aebWbeside cents & cents
ZhaVbeside cents & currency
aaWfbeside cents & end
cbVcbeside cents & first
bbXcbeside cents & last
daVdbeside cents & of 2
ZcbYbeside cents & of 3
ddXYbeside cents & of 4
cZVebeside cents & round
dYaZbeside cents & scaled
cZWebeside cents & start
aYcabeside currency
cXabbeside currency & among things
ZebWbeside currency & before things
ZYcbbeside currency & behind things
bfVZbeside currency & cents
VoWVbeside currency & currency
Wdbbbeside currency & end
YbcZbeside currency & few
aXdabeside currency & first
bdZXbeside currency & last
aacZbeside currency & of 2
dVbcbeside currency & of 3
fZZYbeside currency & of 4
ZWccbeside currency & round
Wdbbbeside currency & scaled
YfWbbeside currency & start
caYbbeside sure
baYbbeside sure & among things
beaWbeside sure & before things
dZXabeside sure & behind things
bdYYbeside sure & beside cents
aYcabeside sure & beside currency
aeXabeside sure & cents
WgaXbeside sure & currency
dVacbeside sure & few
dZXbbeside sure & first
aaYcbeside sure & last
caXbbeside sure & of 2
cZaabeside sure & of 3
fbXYbeside sure & of 4
acYabeside sure & round
bcYYbeside sure & scaled
bcXabeside sure & start
adbXcents
YecWcents & among things
WffTcents & before things
YecWcents & behind things
XfYZcents & currency
cbYacents & of 1
YeeVcents & of 2
aebUcents & of 3
WgaYcents & of 4
dZXbcents & round
Ycaacurrency
VfcXcurrency & among things
YcZacurrency & before things
Wabdcurrency & behind things
Uebbcurrency & of 2
aYcZcurrency & of 3
ZdYacurrency & of 4
ZcZZend
XeaZend & among things
bcZYend & cents
UfZdend & currency
YeZZend & of 1
Zcaaend & of 3
adbXend & of 4
ZcaZend & round
bXabfew & among things
caaZfew & behind things
aceUfew & cents
YeXbfew & currency
dcYXfew & of 1
bYbbfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYZcfew & round
fVbZfew & scaled
bbYZfirst
bYZbfirst & among things
XcZcfirst & before things
cbXZfirst & behind things
acZZfirst & cents
acZZfirst & currency
YeZZfirst & end
cZZafirst & few
bcYYfirst & last
bcYYfirst & of 1
dcVafirst & of 3
gZWZfirst & of 4
acYafirst & round
acZZfirst & scaled
abaYform 
YgYYform .00
caWbform 0
hWZZform 0,0
XcfWform 0,00
bbVdform 0,000
gVaaform 0,000,000
QmYaform 0,000.00
tPVXform 0.0
WeeVform 0.00
daXaform 0.000
Ugaaform 0.000,00
SkYaform 0.000.000
bcZYform 00
TedZform 00,00
lTXYform 00,000
oRXYform 00.0
ZeYYform 00.00
XfYaform 00.000
Vfaaform 00.000.000
ccYYform 000
XeZaform 000,00
iScYform 000,000
VfbZform 000.00
TjZaform 000.000
iaVYform 0000
dbYYform 0000.00
kXWXform 00000
eYZaform 0000000
TjZZform 00000000
Vfaaform 00000000000
deYVformer 0 away
bcZYformer 1 away
abbYformer 2 away
adXaformer larger
cbbVformer smaller
kTTeglued <
ebbVglued >
acaYlargest
ZbdWlargest & among things
aZcZlargest & before things
abbYlargest & behind things
aYVhlargest & beside cents
bcgRlargest & beside currency
bcXZlargest & cents
YcbZlargest & currency
acaZlargest & end
abcWlargest & few
acZYlargest & first
bcaYlargest & last
bcYYlargest & of 1
abcXlargest & of 2
YbdXlargest & of 3
abbYlargest & of 4
bcYYlargest & smallest
cacWlast & before things
acaYlast & cents
ZcZZlast & end
bcYYlast & of 1
bbaYlast & scaled
eaaVlater 0 away
dbYYlater 1 away
acYalater 2 away
baYblater 3 away
daVblater larger
ZcbXlater smaller
bcYYof 1
Ybbaof 2 & before things
ccYYof 3
dYZZof 3 & among things
cfXXof 3 & before things
beYXof 3 & behind things
ddXXof 4
ebYXof 4 & among things
eSccof 4 & before things
bgXWof 4 & behind things
YeaYround & before things
acaZround & behind things
aYcZround & currency
bcZZround & of 1
bcaXround & of 3
ceXXround & of 4
ZcaZround & scaled
TWgfsays apiece
KMmssays each
ZeZYsays every
iaVXsays gia
TNimsays moi
Saedsays per
iaWWsays tong
gfWSsays total
WLilsays x
abaYscaled
bbbYscaled & among things
cbYYscaled & before things
acaYscaled & behind things
gZXYscaled & currency
acZZscaled & of 1
acbXscaled & of 2
ZdaXscaled & of 4
cXZcsize 1 & among things
ZcYasize 1 & beside cents
XccZsize 1 & beside currency
dVacsize 1 & beside sure
ZdeUsize 1 & cents
adWbsize 1 & currency
caYasize 1 & first
acaXsize 1 & largest
ddYXsize 1 & of 1
bYabsize 1 & of 2
dbYZsize 1 & of 3
daYZsize 1 & of 4
fVbZsize 1 & scaled
cZZbsize 1 & smallest
bcZYsize 2
acdWsize 2 & before things
cdZWsize 2 & behind things
daXasize 2 & beside cents
fZaWsize 2 & beside currency
caYbsize 2 & beside sure
bcYYsize 2 & cents
WdcZsize 2 & currency
YeaZsize 2 & end
aXcasize 2 & few
ccYZsize 2 & first
acbWsize 2 & largest
bcaYsize 2 & last
cdXYsize 2 & of 1
babYsize 2 & of 2
ceWYsize 2 & of 3
ggXSsize 2 & of 4
bbaYsize 2 & round
ccYYsize 2 & scaled
ccWasize 2 & smallest
bbbYsize 2 & start
ccYYsize 3
dcZVsize 3 & among things
adYZsize 3 & before things
bbYZsize 3 & behind things
gXUdsize 3 & beside cents
eSbdsize 3 & beside currency
aaYbsize 3 & beside sure
UgbZsize 3 & cents
Yabbsize 3 & currency
ZcbYsize 3 & end
cbXasize 3 & first
bcZYsize 3 & largest
bcaXsize 3 & last
bcZZsize 3 & of 1
ccZYsize 3 & of 2
ccZWsize 3 & of 3
ecYVsize 3 & of 4
bbaYsize 3 & round
ZdYZsize 3 & scaled
ccYYsize 3 & smallest
gYXasize 3 & start
cbZZsize 4
cZZZsize 4 & among things
bZYcsize 4 & before things
ebZWsize 4 & behind things
dXXdsize 4 & beside cents
hZWXsize 4 & beside currency
dZaYsize 4 & beside sure
bbVdsize 4 & cents
bcZYsize 4 & currency
dbYZsize 4 & end
bcXasize 4 & first
dYaZsize 4 & largest
dbZYsize 4 & last
acZZsize 4 & of 1
daYZsize 4 & of 2
dbcUsize 4 & of 3
cdWZsize 4 & of 4
WdeXsize 4 & scaled
ZeZYsize 4 & smallest
baXcsize 4 & start
ZcaZsize 5
accXsize 5 & among things
XhYZsize 5 & before things
ZcbYsize 5 & behind things
dbYXsize 5 & beside cents
XeZasize 5 & beside currency
aeYYsize 5 & beside sure
eZXasize 5 & cents
eYXasize 5 & currency
acZZsize 5 & end
ZdZZsize 5 & first
ZcZasize 5 & of 1
YccYsize 5 & of 2
cbaXsize 5 & of 3
ZeXasize 5 & of 4
ZcaZsize 5 & round
YcbZsize 5 & scaled
ZdZZsize 5 & smallest
YfYZsize 5 & start
ZcaZsize 6
YddWsize 6 & among things
agUasize 6 & before things
YgZYsize 6 & beside cents
ccUcsize 6 & beside sure
cZaZsize 6 & cents
dWbZsize 6 & currency
ZcaZsize 6 & end
Xcabsize 6 & first
acZZsize 6 & last
ZdZZsize 6 & of 1
Xcabsize 6 & of 3
XcdYsize 6 & of 4
ZcaZsize 6 & round
YcaZsize 6 & scaled
YeZZsize 6 & smallest
ZdZasize 6 & start
acYZsize 7
adZXsize 7 & among things
XiWZsize 7 & before things
bcYZsize 7 & behind things
faZXsize 7 & beside cents
cbYYsize 7 & beside sure
bbYasize 7 & cents
fXYasize 7 & currency
acZasize 7 & end
acZZsize 7 & largest
ZdZZsize 7 & last
adZZsize 7 & of 2
ccYYsize 7 & of 3
afXZsize 7 & of 4
adZZsize 7 & round
acZZsize 7 & scaled
acZZsize 7 & smallest
VgYasize 7 & start
cbXZsize 8
ecVZsize 8 & among things
ZeXZsize 8 & behind things
adZYsize 8 & beside cents
cbYZsize 8 & beside sure
WfZasize 8 & cents
Ugaasize 8 & currency
ZdYasize 8 & end
cbZZsize 8 & first
dbXZsize 8 & largest
bcYZsize 8 & last
cZaZsize 8 & of 1
bdWZsize 8 & of 2
ddXYsize 8 & of 3
ccXZsize 8 & round
cbXZsize 8 & scaled
caaZsize 8 & smallest
SiaZsize 8 & start
bbYasmallest
dZXcsmallest & among things
YdYcsmallest & before things
cbYasmallest & behind things
caaYsmallest & beside cents
cYZbsmallest & beside sure
ZccXsmallest & cents
bcXasmallest & currency
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bcYZsmallest & last
bcYYsmallest & of 1
caXbsmallest & of 2
ccZXsmallest & of 3
cbXZsmallest & of 4
acYasmallest & round
bbZYsmallest & scaled
gVZastart & among things
Wcacstart & before things
XkWXstart & cents
dcaVstart & currency
cYaastart & end
bbZYstart & of 1
fbXXstart & of 3
faaUstart & of 4
ccXZstart & round
iWZXunit a
VgZaunit aed
Uhaaunit and
ddVZunit aud
jXZUunit ba
Vagaunit baht
gWaXunit bath
hYYXunit bay
ZfYYunit bon
RlYZunit bucks
aYeYunit c
VjVaunit cad
Ydaaunit canada
eXZaunit canh
XeZaunit cedis
PnZZunit cents
Weaaunit chai
Xdaaunit chf
YgXZunit chin
eaYZunit chuc
dZYaunit cu
Xcbaunit d
dbXZunit do
dcXYunit dollar
XgYZunit dollars
hUcWunit dong
UffWunit eight
daYZunit eleven
beVZunit euro
aeXZunit euros
Vfaaunit fifteen
YfYZunit fifty
XfWcunit five
SkZZunit fiver
YeYZunit forty
aZWfunit four
dXZaunit grand
bbYaunit hai
jTgTunit half
caZZunit hundred
YcbZunit k
Ycaaunit kd
Xeaaunit ksh
Zcaaunit lakh
acYaunit lam
Ycaaunit lit
uNVYunit m
Ycaaunit man
fVaaunit million
gbXWunit mot
VhYaunit n
ZcZaunit naira
iXYXunit nam
Xeaaunit ng
WhXaunit nghin
Ycaaunit ngin
fbYXunit nine
Xeaaunit nineteen
VhYaunit ninety
iOkUunit nua
qTYUunit one
OrZWunit p
caZaunit pesos
Weaaunit php
gYYYunit pound
hXVbunit pounds
fXUeunit quid
YZYgunit rand
eXYaunit rm
VhZZunit rs
acZZunit ruoi
WcdZunit rupees
iYWXunit sau
Xeaaunit seventy
abYcunit six
VgZaunit sixty
fbYWunit tam
cZZaunit te
ebZXunit ten
RidZunit tenner
XfZaunit thb
WgYZunit thirty
dYaaunit thousand
YdUfunit three
WgZZunit tr
XfYaunit tram
ZcZZunit trieu
mTZWunit tu
WgYaunit twd
ViYZunit twelve
YeZaunit twenty
dVVhunit two
hVYZunit ty
WgYaunit uc
Rhdaunit usd
Weaaunit vnd
eYYZunit won
VgZaunit xi
adXaunit yen`
