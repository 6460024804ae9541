// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `cdaW< ! !
cdYX< # #
WiVa< # %
hWaX< # (
bfXX< # +
dVXf< # ,
daYa< # -
adXZ< # .
cfWX< # :
cdVZ< # =
eaYY< # a
gXaY< # adults
VhXb< # am
hbWW< # and
aQjb< # at
bdXa< # b
WgYa< # ba
XeZa< # bag
ViXa< # bags
YgXa< # bai
fcUa< # ban
VkWa< # bao
XgXa< # bat
bdWa< # be
VefW< # beer
XgYZ< # beers
ViXa< # bich
bbYa< # binh
VkVa< # bo
dZXa< # bong
WgYa< # bonus
XeYa< # books
WgZZ< # bowl
VbfZ< # boxes
XfYa< # bread
WgZZ< # breakfast
XfZZ< # brushes
WgXb< # bua
XeaY< # buoi
UjaW< # bus
gXaY< # by
ViXa< # ca
WiZX< # cab
ajQb< # cai
XgYZ< # cake
XiWZ< # can
VhZZ< # cap
XeZZ< # card
WfaZ< # carrots
cdVa< # cay
ZeXZ< # chai
fYXa< # chi
eZYY< # chia
XfYa< # chiec
XfYa< # chieu
ZgWZ< # cho
XhVb< # chuyen
ViXa< # cm
WhXa< # coc
YeZa< # coffee
bdXZ< # coffees
YgXZ< # con
eZXZ< # cong
acYZ< # ct
bcXa< # cu
XfXa< # cuoc
aeWa< # cuon
YfYZ< # d
VhXa< # days
eaYY< # dc
WhXa< # dem
dYZa< # dien
XfZZ< # dinner
mZXT< # do
ebVa< # doi
ZfWa< # don
bdXZ< # dong
bfUZ< # dua
VZga< # duoc
WiYX< # eggs
XfZZ< # entry
dYaZ< # euro
fWaZ< # f
WkYW< # feb
XWiZ< # film
WfaZ< # fitting
keVR< # for
gXaX< # from
ZfWa< # g
YdYa< # game
daYZ< # games
aeWZ< # gb
aeXa< # gia
XeaZ< # gloves
ZhVZ< # goi
dZZZ< # got
kYTY< # h
UkXa< # het
hVYa< # hip
bbaY< # hop
bZWf< # hours
ZgVZ< # hrs
XfXa< # hu
hXaX< # in
dbWa< # inch
WfZa< # internet
XgZZ< # is
WhYZ< # jars
fcZV< # k
WkWY< # kg
WgXa< # khach
VhZa< # khoi
acbX< # kids
ibUX< # ky
ZhWY< # l
fYXa< # la
dXdY< # lan
WgXa< # lang
cdXY< # lb
XfZa< # lbs
WceY< # limes
YiVZ< # lit
VceZ< # litres
ZfZX< # litter
WiWa< # lo
WgXa< # loc
dcWZ< # lon
WgYa< # lunch
YfXa< # luot
ceVZ< # ly
WlYV< # m
XfYa< # mam
beYY< # mat
XfXa< # mau
XeYa< # met
WbeZ< # mieng
cbZY< # miles
bdWa< # ml
YgXZ< # mm
YfXa< # mon
WgYa< # months
adXa< # mui
bdZX< # n
UjYY< # nam
XfZZ< # nappies
iWaW< # ngan
bhUY< # ngay
ffPa< # nguoi
fYXZ< # nhan
Waea< # nights
XfXa< # nop
ZdZZ< # nuoc
nSXY< # of
fWaZ< # on
pRWY< # over
WfZa< # p
ViWa< # pack
YfYa< # packs
VgYa< # paid
XgXZ< # pairs
WgZZ< # parking
WfYa< # pcs
XfYa< # pens
VfWf< # people
YfYa< # phan
eaXa< # phong
WgYa< # phut
XdZa< # pillows
WfaZ< # pin
XeYa< # pints
XgYZ< # pk
lUYY< # platform
ceYW< # plus
XeZa< # popcorn
WhXa< # qua
XfXa< # quyen
jUZY< # r
mTYY< # room
WgYa< # s
XeYa< # sandwiches
YgXZ< # sao
WgYZ< # shirts
XeZZ< # shoes
TkZZ< # show
WgZY< # soap
XfZZ< # socks
XfZZ< # sponges
XgZY< # stamps
XgWa< # suat
WgXb< # sugars
VgZa< # ta
dcXY< # tam
hXYY< # tan
lXXW< # tang
Xdaa< # tea
daYZ< # th
fbXX< # thang
XfYZ< # thu
dbXZ< # thung
YeZa< # thuong
WedX< # tickets
ZgWZ< # tieng
fXZZ< # till
XfaY< # tip
icUW< # to
XfYa< # toi
XeZa< # toys
hWaX< # tr
Weaa< # tra
XgXa< # trai
gZWZ< # trang
pRUa< # tren
jXaU< # trieu
XfYa< # trung
deVY< # tuan
WgYa< # tuoi
ccXa< # tuyp
acZZ< # v
eYZZ< # vay
UjWa< # ve
aeXa< # vi
ViXa< # vien
gYXZ< # voi
YfYZ< # w
ZdYZ< # was
WgZZ< # water
WfZa< # wine
XfaY< # wipes
WfYa< # wks
bKih< # x
adXa< # xe
YeYa< % =
VjWa< % con
XfYa< % duoc
VhXa< % la
hVYa< % of
eZZY< ' m
faZX< ' s
kTXa< ( goc
hVYa< ( was
hWYa< ( were
YeaY< + tip
YeZZ< , #
Weaa< , a
gXYZ< , about
cbaY< , and
ZcaZ< , another
cZZa< , balance
XeZa< , bread
XeaZ< , candles
XfXa< , cf
XfZZ< , com
UhaZ< , dien
Vgaa< , dua
YeYa< , duoc
WfZa< , earned
XeZa< , extra
eYaZ< , first
WfZa< , gas
ZaYe< , got
XeZa< , grab
Xdaa< , het
gXZY< , hoa
eZaX< , mua
iVZZ< , no
YeaZ< , nuoc
eZXa< , only
XeZa< , paid
XeZa< , phi
VhZZ< , r
YeZZ< , rau
fXaY< , size
TlYY< , so
hXZX< , the
ViZY< , then
UiXb< , thu
ZcaZ< , thuoc
XfYa< , thuong
ViYZ< , tip
WhYZ< , tips
TjZa< , tong
XfYa< , total
acaZ< , tra
bcZY< , trung
XfaY< , vegetables
VgZa< , vo
qOXY< , was
dZZZ< , water
VgZa< , xang
YeaY< - #
Xdaa< - eleven
adYY< . #
RkaZ< . +
fYZY< . -
fZaX< . a
YdZa< . accountant
TiaZ< . add
WeZa< . adobe
Ycaa< . allowance
bbaY< . also
adaW< . anh
YfaX< . ao
Ycaa< . app
gUaa< . ate
Ycaa< . auto
iWYY< . ba
WZaf< . babysitter
dYaZ< . bac
mTbU< . ban
hUZZ< . bau
fXZZ< . bench
Xdaa< . benefits
ahYV< . bia
WgaZ< . bim
Weaa< . bingo
Weaa< . boba
WhYa< . boi
Xdaa< . bonus
cYXd< . bought
UaiX< . bread
XfYa< . breakfast
hVZa< . btc
ZeaX< . btw
TiZZ< . bun
hZXW< . bus
gXZY< . bust
ZeaX< . ca
Ugaa< . cashback
hVaX< . cat
Ydaa< . cf
WgYa< . chan
caaZ< . chanh
hUaZ< . chapter
WgaY< . cheese
agZW< . chi
WhYZ< . childcare
gVaY< . cho
gWaY< . chu
jVYZ< . chup
VfZa< . chuyen
WgZZ< . cinema
gVaZ< . class
bWad< . cleaned
WfaY< . coat
UjZY< . coffee
cdYX< . com
ZeaY< . commission
mRZY< . con
gYaV< . cong
XdZa< . costco
XgYZ< . cot
bbaY< . dau
kTZY< . day
gXZZ< . deadline
YdZa< . dentist
gXaY< . di
eTae< . did
VgaZ< . dien
UiYa< . diesel
Wfaa< . dividend
Weaa< . dividends
WiWa< . do
kSaY< . doi
eZaW< . don
VgaZ< . donated
gVaZ< . drank
XfZZ< . drinks
UiZZ< . dua
jTZY< . duoc
Weaa< . earned
XeZa< . elec
Ydaa< . electric
Weaa< . electricity
VgZa< . expense
XfaZ< . eyebrows
iTaZ< . fever
gXaX< . flat
XfZZ< . flights
fXZZ< . flyers
WhYZ< . food
XeZa< . formula
VgaZ< . found
WgZZ< . fruit
Weaa< . fuel
VgaY< . gao
ccYY< . gas
UhaZ< . gave
gWaY< . giam
gYZX< . giay
VhaY< . gloves
jTaZ< . goi
Wfaa< . gop
XiYX< . got
XfaY< . grab
XgYZ< . groceries
adaX< . gym
WfYa< . haircut
fWaZ< . has
aYYd< . hay
gWaY< . he
WgZa< . headshots
fXZZ< . hen
WgYa< . het
Weaa< . hey
ZfYY< . hi
fWaa< . highway
hWZY< . hit
gXaX< . hive
XgZX< . hoa
jWXY< . hop
WceY< . hotel
fWaZ< . house
adaX< . ice
eXaZ< . icloud
iVZZ< . im
Weaa< . income
Wfaa< . interest
Xdaa< . internet
eXaZ< . invoice
gXaX< . iphone
WgaZ< . jacket
XfaY< . just
YaeY< . karaoke
caaY< . kem
gVaZ< . khoang
fVaZ< . lam
hVaX< . lanh
fWaZ< . laptop
XeaZ< . lau
bdaX< . laundromat
WhZX< . laundry
YVah< . lay
hVaY< . level
Zcaa< . lidl
Weaa< . limit
VhYa< . load
kSZZ< . lop
bcYZ< . lost
Weaa< . lottery
adZY< . lunch
UiaY< . luong
Vfaa< . macbook
TjZZ< . made
ZcZa< . mat
hXZX< . may
gWYa< . meeting
ZdaX< . milk
hUaZ< . minh
Wfaa< . mortgage
XeZa< . mot
dVZd< . mua
gXbW< . mung
XeZa< . museum
hYZW< . my
Xeaa< . nails
lTXY< . nam
XdZa< . nappies
cbaX< . nay
iUaY< . need
gVaZ< . nem
Xeaa< . netflix
cZaZ< . new
XfaY< . nha
iVaY< . nhac
VgZa< . nhan
lUbV< . nhap
Xdaa< . nhau
iWZY< . no
iTaa< . nong
VgZa< . nuoc
XeaZ< . oh
jTaY< . only
eYaZ< . other
fXaY< . our
baaY< . overtime
jSaZ< . page
ZfXY< . paid
WgZZ< . paint
XgYY< . parking
XeZa< . paycheck
Xeaa< . paying
Xeaa< . pension
YeZZ< . petrol
Weaa< . pharmacy
WhaY< . pho
Wfaa< . phone
mTYX< . phong
VgZa< . pin
gXaX< . ps
ZfYY< . put
Ydaa< . quolo
caZa< . r
eWaZ< . ran
UhaZ< . rau
fWaZ< . read
VgZa< . received
Weaa< . recieved
Weaa< . record
VgZa< . refund
Weaa< . refunded
RlWc< . rent
jWXY< . room
Xdaa< . royalties
WgZa< . sach
Xdaa< . salad
UiZY< . salary
dXaa< . sale
Weaa< . sallary
Vgaa< . salry
XeZa< . sandwich
Vgaa< . save
Tiaa< . saved
Xeaa< . scholarship
aXeZ< . scooter
hWYZ< . score
gVaZ< . season
UhaZ< . sent
caaY< . shampoo
iWaW< . ship
WfaZ< . shoes
ZeaX< . sim
gWaY< . sinh
WgYa< . sip
iXZX< . size
XfYa< . soap
Xeaa< . socks
WWfd< . sold
iVXZ< . sot
SmZY< . spent
Xeaa< . spotify
bcZY< . stamps
Xdaa< . stipend
Xdaa< . subscription
XgZY< . sunscreen
YfaY< . taxi
eWaa< . temperature
Xdaa< . tesco
hVaY< . thang
hWaW< . thay
fbWY< . the
Vfaa< . them
WfZa< . therapy
eXaZ< . thim
XeaZ< . thit
edZU< . thu
XfZZ< . thuoc
Ydaa< . thuong
VWch< . tickets
Wfaa< . tieu
VhaY< . tips
hWaY< . toan
XgYZ< . today
gVaY< . toi
WddY< . tolls
daZZ< . tom
Weaa< . ton
bXYe< . took
XfZZ< . tools
Vfaa< . total
acaZ< . tra
XgaY< . train
VgaZ< . tram
Wfaa< . transferred
kRaZ< . troi
dZaY< . trung
gWaZ< . tuan
XfaY< . tv
XeaZ< . uber
caZZ< . um
hTaa< . uong
Vfaa< . used
bWad< . va
jUYY< . ve
Xeaa< . vet
YeaZ< . vitamins
ZdaY< . vo
WfZa< . wages
fWaa< . waited
aXad< . walked
Weaa< . watch
gVaZ< . watched
Vfaa< . water
iUaY< . week
YhZX< . well
gWZZ< . whats
bcaX< . whey
WfZZ< . wifi
XeaZ< . wine
UjYY< . won
hVaY< . worked
XjXY< . xang
fbXW< . xe
hUaa< . xem
bcZY< . yesterday
Vfaa< . zorblax
YgZX< / #
aeWa< : #
Ycaa< : luong
Weaa< : salary
faXY< a #
WgZZ< a bag
Weaa< a bet
XgYZ< a bike
YdZa< a burger
Xeaa< a cab
WgZZ< a card
XeZa< a chair
ZcaZ< a charger
WhYZ< a concert
XfZZ< a course
YfZZ< a donation
WgZa< a dress
XdZa< a friend
YdaZ< a haircut
XeaZ< a hotel
VgZZ< a jacket
WhZZ< a lamp
XgYY< a magazine
XeaZ< a massage
XgYa< a movie
XgZZ< a museum
gWZZ< a new
XfZZ< a pint
XgZY< a pizza
YeYa< a present
Xdaa< a roll
Ugaa< a room
WfZZ< a sandwich
XfaZ< a table
VhZY< a taxi
WfZa< a watch
XfZZ< account ,
Xdaa< add income
VfaZ< afternoon for
VgZZ< again ,
XeZa< aid batteries
XeZa< airbnb payout
YdZa< aldi run
ebYY< am ,
Xeaa< an ca
ZeZX< an dam
eWaa< an dc
Wfaa< an duoc
UhZa< an meo
XeZa< an pho
cgYU< an sang
UZZi< an toi
UkaX< an trua
XfZZ< an umbrella
WgYa< an uong
XhYY< an vat
ZeZY< and a
Wfaa< and back
XfYa< and beer
UhZa< and got
WfZa< and paid
Wfaa< and spent
XfaY< and then
Xdaa< anh dua
acYZ< anh em
YfXa< anh nam
Ydaa< anna for
Xeaa< ao cu
acZZ< ao dai
WgYa< ao khoac
XeaZ< ao mua
ZdZY< ao phao
gWaY< ao sale
hVYa< appointment at
jSZa< appt tues
iVYY< arrives at
gXZY< at no
iUaZ< at number
dbYZ< b ,
WfZa< ba cho
fYYa< ba duoc
WgZZ< ba ngoai
Xeaa< ba noi
YdZa< baby food
dXaa< baby weighs
ZdZZ< back ,
XeZZ< back the
cdYX< bags ,
WfZa< bai duoc
YYfY< balls at
VgaZ< ban chai
YaZc< ban dc
VcYf< ban duoc
Xeaa< ban hang
hWbX< ban het
Xeaa< ban huy
dYaZ< ban iphone
YdZa< ban lai
Ycaa< ban muon
XcXd< ban tru
XfZa< ban xoi
Siaa< bang the
eYaY< banh can
WiZY< banh kem
XceY< banh mi
eYaY< banh tet
Weaa< bank fee
eYYa< bao gia
WiYX< bao hiem
UhYa< bao tho
dXaa< bao ve
WfZa< base pay
WgXa< bat bun
WgXa< bath towels
Vgaa< be na
jUZY< be nang
fWaZ< been here
fYZY< before the
dZaZ< benh vien
VhaZ< bi da
Xdaa< bi phat
Ydaa< bi tru
YdZa< bieu ba
WfZa< big shop
Ycaa< bike ,
Weaa< bill ,
Wfaa< bill for
Ugaa< bill is
UiaZ< bill was
Weaa< binh gas
dZaY< binh sua
Xdaa< birthday ,
XfaZ< birthday money
jVYZ< blood pressure
jSaZ< blood sugar
UiZZ< bo cho
Weaa< bo gui
caaY< bo hoa
WfaZ< bo me
UhZa< bo ra
ZcaZ< bo thang
iSaZ< bo thuoc
XeZa< bo vo
Xdaa< boi duong
Wfaa< boi het
Ycaa< boi thuong
YfZY< bong den
Siaa< bonus of
XfZZ< book ,
Ycaa< books ,
Wfaa< booth rent
WhaY< boots for
kSZZ< born in
YeZa< boss ,
VgZa< bot giat
fXaZ< box of
WXag< boxes at
eZXa< bread ,
Vgaa< brought in
Xdaa< bu them
bbYa< bua nay
XeZa< bubble tea
gYXZ< bun bo
YfZY< bun cha
XeZa< bun hen
VbZf< bun rieu
XfYZ< burgers for
iSaa< bus leaves
XeZa< bus pass
fXaY< but got
iVaY< buyt so
VgZa< by card
eYZZ< by the
UhZa< ca chua
fXaX< ca dem
UhZa< ca nam
dXaa< ca nha
ddWY< ca phe
cbaY< ca thu
acaZ< ca tuan
WhXb< cai ao
WgYa< cai ban
WgYa< cai ghe
XfYa< cai khac
WgaY< cai quat
UiXa< cai tu
eVfW< cai x
Xeaa< cake ,
WeaZ< cake for
WeZa< cam on
VgaZ< came ,
Sjaa< came in
RlYa< came to
XXdd< camp ,
XfYa< can cam
jTaZ< can mua
Ycaa< candles ,
hWYZ< canh luc
Xdaa< cao dan
dYaY< cao su
gVaa< cao thu
Ydaa< car insurance
XfZZ< car park
ViZY< car wash
Xdaa< card bill
Vgaa< cash out
VhYa< cat co
bdYY< cat food
VjZX< cat toc
WgZZ< cay het
VgZa< cha ca
XeZa< chai nuoc
XfZZ< chair and
Xeaa< chair for
Weaa< change oil
bcaX< chao luon
VhZa< charged me
XeZa< charger and
ZdaY< charger for
WgaZ< chau cho
XdZa< chau het
Zcaa< chau vay
XeZZ< chay grab
gVaZ< chay luc
ZdaX< cheese for
XeaZ< chi co
Weaa< chi lan
WfZa< chi tieu
ViYa< chi vang
Vfaa< chieu nay
WfZZ< child benefit
YdZa< child support
bbaY< childcare for
WfaY< childcare was
Thaa< chipped in
fXaY< cho anh
ZgWZ< cho ba
XhYY< cho be
Ydaa< cho bo
cbaX< cho chau
Xdaa< cho chong
eXaZ< cho chu
eXZa< cho co
UfYd< cho con
WgXa< cho dem
fXaY< cho di
bfZV< cho khach
Weaa< cho linh
Wfaa< cho ma
Wfaa< cho me
gWZZ< cho meo
TiZa< cho minh
fXaY< cho ong
Xdaa< cho sep
WiZX< cho them
XeZa< cho thit
cVfX< cho thue
WfZa< cho tien
ViYa< cho toi
Vgaa< cho vay
ZdaZ< cho vo
Ycaa< choi het
kVZX< choi mung
Xdaa< choir subs
UhaZ< chong dua
VhYa< chong nang
Weaa< chu cho
dYZa< chu nhat
VgZa< chu tu
VhYa< chung cu
hXYY< chup anh
YdZZ< chup hinh
WfZZ< chuyen can
Xeaa< chuyen khoan
VbZe< chuyen nham
XfZZ< cinema tickets
Zcaa< ck lai
ZdXb< class ,
Wfaa< client paid
jVXZ< closes at
XeaZ< club entry
Xdaa< co dau
cZaa< co hanh
VgZZ< co lan
WeZa< co tuc
VhYa< coc truoc
Xdaa< coffee ,
gWbX< coffee with
XfYa< com ga
XfZZ< com hop
ViYa< com tam
Xeaa< com trua
jUXZ< comes at
Ycaa< con :
VfaZ< con be
gWYa< con co
YeYZ< con duoc
VgZZ< con ga
XfYZ< con gai
gVaa< con luc
eXaZ< con minh
jSaa< con sot
Xeaa< con trai
Xdaa< concert ticket
eXaY< cong #
fYaX< cong chung
Vfaa< cong duc
fYaW< cong lam
Vgaa< cong ship
Ycaa< cong truong
iWaW< cong x
TlXZ< cost me
Weaa< cost us
XdZa< cough syrup
VhZZ< council tax
VfXd< course ,
cYaa< cousin ran
XhXZ< creams for
Vfaa< cu duoc
YhVa< cu hanh
gWYa< cua ba
dYaZ< cua chu
Vgaa< cua toi
WfZa< cuoi ban
Ycaa< cuoi het
bcXa< cuoi nam
kVYX< cuoi nhau
dYaZ< cuoi tuan
XfZY< cuong luc
XeZa< curtains ,
acaX< da cay
Vgaa< da chi
XeaZ< da day
WfaZ< da het
eWdW< da lat
TiZa< da nang
XeZa< da ve
eYaX< da vien
XfaY< dai hoc
Vfaa< dai ly
bbaY< dam cuoi
Weaa< dam gio
ViZY< danh rang
Weaa< danh roi
WgZa< dao cao
Xeaa< dat ,
UhZa< dat coc
eXaZ< dau an
eYaZ< dau ghe
TjZZ< dau goi
Xdaa< dau het
Weaa< dau nanh
acZZ< dau phu
bcaX< dau tay
oSYW< day #
YaXf< day ,
Xeaa< day binh
WdeY< day rate
iUZa< day sac
XcZc< day them
eYaY< day tro
YbdZ< days ,
VWfe< days at
eZYZ< de danh
Xdaa< delivering food
WgYa< dem duoc
XfaZ< den :
fXaY< den led
XfZa< deposit ,
Vgaa< deposit back
XfYa< di bien
hUaZ< di bo
VgZZ< di cho
adaY< di lam
gWYZ< di luc
VgYa< di sau
XfZa< dich vu
XgZX< dien nuoc
eYaY< dien thang
dbYZ< dien thoai
dbZX< dinner for
Ycaa< direct deposit
hWZY< divided by
hUaa< do am
TkYZ< do choi
WfZa< do cu
Zcaa< do xang
ZdaY< doan phi
fWaZ< doc duoc
bcZY< doc duong
XfYa< doctor ,
WdeX< dog walker
YeYa< doi tat
kUWa< dollar is
Xeaa< domain renewal
eZZY< donation ,
XdZa< donation for
VfZa< donation was
XfYa< done ,
Ycaa< dong gas
Ycaa< dong ho
Ycaa< dong hoc
cZaZ< dong phuc
ZdaY< door ,
UhYa< dot #
fXaX< dot lo
fWaZ< down for
jVWb< down from
gVZZ< down to
YeYa< drinks ,
Weaa< drinks for
Ycaa< driver salary
dZaY< du lich
Vfaa< dua lai
Ycaa< dua luong
UiYa< dua minh
WgXb< dua t
Wfaa< dua them
oPXb< dua to
UhYa< dua truoc
Weaa< dua vo
VgZa< dui cho
Vfaa< duoc cho
fWaZ< duoc co
XgZY< duoc tang
Weaa< duoc thuong
Uhaa< duoc tra
Ycaa< duong bo
jTZZ< duong huyet
Ydaa< duong sinh
VUZl< each for
Wfaa< em trai
YcZa< etsy deposit
Weaa< evening class
XeZa< exam fee
Weaa< expense list
Tiaa< expense of
Xdaa< extra income
XeaZ< eye test
YfYa< f #
kRaa< fever ,
hTaa< fever of
Uhaa< fine of
XeZa< first half
WfaZ< first payment
XfZa< flat #
dYZa< flat ,
Weaa< flat white
jSYa< flight lands
WfYa< food ,
XeZa< food -
WhaX< food for
Weaa< food was
jYXX< for a
fYaX< for all
XeaZ< for biscuit
Weaa< for dad
cZaZ< for gen
cbZY< for her
fXaY< for his
Ycaa< for lunch
Ugaa< for march
VgZa< for me
YdaZ< for milk
oSYW< for the
XfYa< for two
Xdaa< for work
WfaZ< forget taxi
Weaa< found a
iWYY< friday at
Xeaa< friday for
Weaa< from amazon
gXYY< from the
Vgaa< from work
XeZa< front ,
Xdaa< fruit was
XfYa< full set
ZZda< fund ,
hVaY< ga r
YfXa< ga ran
dZaY< ga ta
eWaa< gai chay
XfZa< gai cho
hUaZ< gai duoc
gVaZ< gai ghi
XbZc< game ,
YdYa< games ,
WeZa< games for
ZdZa< gao het
hVZZ< gao st
fVaa< gap luc
XeZa< gas ,
WgZZ< gave back
WgZZ< gave her
XfZa< gave him
Xdaa< gave linh
UhcY< gave me
Xdaa< gave mom
Weaa< gave the
Vgaa< gave us
mPZZ< ghe so
VgZa< ghi thu
XeaZ< gia han
adaX< giam con
jUaY< giam duoc
gVaZ< giam gia
oQXa< giam tu
cYaZ< gian giao
Weaa< giao hang
YdZa< giao trinh
eYZZ< giat la
ViWb< giay #
lQaZ< giay so
Ycaa< gift card
Vgaa< gift of
nTVY< gio phong
Ycaa< gioi han
XeZa< giong het
WfaZ< giu xe
VdZe< giup viec
caZZ< give me
YeYa< glasses ,
caaY< goi cho
bdZY< goi dau
Ycaa< goi het
WfaZ< goi ve
cbYZ< gon lay
ZdZZ< got a
Xdaa< got lunch
VgZa< got me
Vfaa< got paid
Weaa< got the
daaY< gui gop
VgZa< gui lai
Weaa< gui len
Vfaa< gui me
Wfaa< gui minh
XeZa< gui tien
Xeaa< gui ve
VhZa< gui vo
SgfW< gui xe
XfXa< gym ,
YdZa< gym :
XfXa< h duoc
WgYa< h sang
adZY< ha noi
XfZZ< ha sot
dZaX< hai ca
YeYa< hai tieu
Weaa< hair removal
XgZY< haircut and
VeZd< hall ,
WfZa< ham cau
gVZZ< han #
Xdaa< han muc
Xdaa< hang duoc
Ycaa< hang shopee
WgZZ< hanh cho
Weaa< hanh ngo
Wfaa< have received
Vfaa< have spent
jUYZ< he nam
kSZZ< heart rate
gUaZ< hen luc
WfZa< heo dat
fWZa< her for
fWaZ< hey tavi
Weaa< hiem het
Vfaa< hiem tra
aZeX< hit ,
jUZY< hit dat
Zcaa< ho het
XeaZ< ho tro
acaZ< hoa hong
VgZa< hoa qua
Xeaa< hoa xanh
Weaa< hoan lai
XfZY< hoan tien
Xeaa< hoc bong
ViZZ< hoc phi
cbZY< hoc viec
aeZX< hoi cho
Ycaa< hoi nuoc
Xeaa< holiday pay
ZfZY< hom nay
ZdYa< hom qua
kUaX< hom thu
jUYZ< home at
fXaY< hop giay
gVaa< hop luc
dbXZ< hop sua
XgZY< hot dog
Xeaa< hot hui
VkVa< hours ,
aWgY< hours at
gVZa< hpg gia
YfXa< hrs ,
WXiZ< hrs at
bdYZ< hu tieu
Wfaa< hut bui
mRZY< huyet ap
fVaa< i am
Vgaa< i bought
gVaZ< i did
TiaZ< i earned
gVaZ< i failed
Weaa< i found
UhaZ< i gave
fZYZ< i get
bgYU< i got
ebYY< i have
Vfaa< i lent
fWaZ< i lost
TiZZ< i made
VgaZ< i paid
Weaa< i put
Weaa< i received
Vfaa< i send
eXaZ< i slept
SlZY< i spent
gVaZ< i walked
fWaa< i weigh
Tiaa< i won
XfZZ< ice cream
WgYZ< ice creams
Ycaa< iced coffee
TiZa< in ,
Weaa< in .
dZZZ< in a
iWXZ< in at
WfZa< income :
Wfaa< income list
UgaZ< income of
Xdaa< income tax
WeZa< income today
bdYY< inner tube
kUWa< instead of
Weaa< insurance ,
dZaY< insurance for
Weaa< insurance paid
Wfaa< internet was
kUXZ< is at
jSZa< is number
gVaZ< is turning
YeYZ< it ,
UcZe< it for
XgZY< it was
WfZa< jacket ,
eYaZ< jacket for
cZaa< jacket was
fXYa< june at
Wfaa< just spent
adYZ< k #
WfZa< k +
ddZV< k ,
VkXY< k =
WgZZ< k ca
fXaY< k di
xJTa< k dua
WfZa< k gao
WfaZ< k gas
Wfaa< k nuoc
gYaW< k q
VgaZ< k quay
Weaa< k rac
WhXa< k run
XeZa< k thit
lQaZ< k thoi
WfaZ< k thuong
VhYa< k tv
SYWo< k x
XeZa< karaoke het
Weaa< ke duoc
jTZZ< ket xe
YaYf< kg ,
aeWa< kg ban
fWdV< kg x
Zcaa< khach ck
YdYa< khach lay
WhZY< khach san
UhZa< khach tra
UjZY< kham benh
VhYZ< kham rang
YfaW< khau trang
ZdaY< khoa duoi
TjZZ< khoa hoc
Vfaa< khoan chi
Ugaa< khoan thu
ZdZZ< khu hoi
VhYa< ki #
fVaa< ki nay
Ycaa< kia tieu
aZcZ< kids ,
jUXa< kids at
eXaa< kids is
VgZa< kiem duoc
UiXa< ky #
WgXa< ky duoc
eaaW< ky han
dbXZ< ky nay
Ycaa< ky thit
bcYY< lach tray
WfZa< lai duoc
WgYa< lai minh
Wfaa< lai t
cZZZ< lai vay
Vfaa< lai xe
Zcaa< lam lai
eaZX< lam them
WYfa< lam toc
Ycaa< lan cho
Weaa< lanh luong
Weaa< laptop for
VhZZ< lay cong
gWYa< le phi
jVXZ< leaves at
ViYZ< left me
Wfaa< lent me
Weaa< lent tom
XfYa< level #
XdYc< li xi
XfZZ< library fine
bcaY< lien quan
WfZa< light bill
aYZd< light bulbs
cZZZ< limit of
gWZZ< lives at
XeaZ< loan payment
XeZa< loi duoc
XgYZ< lon bia
dZaY< long xuyen
Xdaa< lunch ,
eaaX< lunch for
YdaZ< lunch was
Xdaa< luong :
Xeaa< luong cung
Ycaa< luong huu
Weaa< luong kho
iVbX< luong t
iVaW< luong thang
Xdaa< luong tuan
Weaa< luong ve
eZYY< m #
WfaZ< m het
adYZ< ma cho
dcZW< ma het
cZaZ< macbook m
Xdaa< machine service
VgaZ< mai con
eXZa< mai nha
cZaZ< man hinh
YdZa< marathon entry
WhYa< march #
aYeX< market ,
fWaZ< married for
hUaZ< mat mang
VgZa< mat toi
Xdaa< maternity pay
fXaZ< mau nuoc
Ugaa< may anh
ViXa< may bay
Xdaa< may giat
WfZa< may in
YfaY< may lanh
VgZa< me ,
YeZa< me a
kUWZ< me at
VgZZ< me back
VgZa< me cho
adXa< me con
VgaZ< me for
Xeaa< me gui
Thaa< me my
Ubfa< me the
WeZa< meal deal
iWXZ< meeting at
YdZa< mi het
WfZa< mi ly
dbYY< mi tom
eXaa< mia has
WfZZ< milk for
Wfaa< milk tea
YeYa< mine ,
UhYa< minh chi
Ycaa< minh gop
Uhaa< minh la
hUZZ< minh nang
Ugaa< minh tieu
YUia< moi buoi
XUja< moi cai
XhVa< moi chuyen
ReiX< moi dua
XaiV< moi nguoi
beXZ< moi thang
XgYY< mom ,
Xdaa< mom sent
Ycaa< mon bai
XeaZ< money ,
Wfaa< money back
iVYa< month at
Weaa< monthly income
dYZZ< more than
Wbda< morning ,
fZaX< mot trieu
Weaa< movie ,
YfXa< movie tickets
Xdaa< mua ao
Ycaa< mua bia
Ugaa< mua dat
XfaY< mua giay
Ycaa< mua het
eXaZ< mua iphone
Weaa< mua lai
Xdaa< mua sua
YWag< mua them
Weaa< mua xe
Xeaa< muc in
gVZa< much is
eXaa< mum is
eXaZ< mung tho
Xdaa< mung tuoi
Xeaa< my boss
Weaa< my brother
Xdaa< my camera
Weaa< my cousin
Weaa< my dad
Xdaa< my daughter
Xdaa< my flatmate
Ycaa< my guitar
Xdaa< my husband
WfZa< my laptop
Vgaa< my last
Xdaa< my niece
WeZa< my part
VhYa< my pham
Xdaa< my salary
Weaa< my savings
XeZa< my share
Xeaa< my shift
WgZZ< my sister
dYaZ< my son
Weaa< my tenant
Xdaa< my uncle
Xeaa< n back
eYYa< nam cho
XeZa< nam muon
acYZ< nam nay
Weaa< nam vay
gWZZ< nang spf
Ydaa< nanny salary
Zcaa< nap #
Xdaa< nap game
Xeaa< nap them
hUaZ< nay chay
VhYa< nay dc
jSaZ< nay di
XfYa< nay duoc
Ugaa< nay het
Siaa< nay la
hUaZ< nay lam
Vfaa< nay tieu
XfXa< nd hand
XdZa< new glasses
WhYZ< new one
XeZa< new ones
VhaZ< new phone
WgZZ< new tyres
Ugaa< ngan hang
iUZZ< ngay thu
bYXd< ngay x
Weaa< ngoai cho
Xdaa< ngoai duoc
hUaa< ngoai troi
iUaY< ngu duoc
XaXg< nguoi ,
XfYa< nguoi duoc
haTb< nguoi het
bbaX< nguoi ta
YXhY< nguoi x
kTZX< nha co
ViYa< nha duoc
eYaY< nha hang
Weaa< nha het
mQaZ< nha so
eZaY< nha thang
gVaZ< nhac chi
Xdaa< nhan cuoi
Uhaa< nhan duoc
Xeaa< nhan luong
Wfaa< nhan phong
ZdZZ< nhan tho
WfZa< nhan vien
Weaa< nhap them
Ugaa< nhat duoc
hUaZ< nhat minh
fWaY< nhat n
jUZZ< nhau #
jSZa< nhiet do
mRZZ< nhip tim
YcaZ< nho mat
Xdaa< nhot moi
XeZa< night ,
gWYZ< night at
WcZd< night for
Xdaa< night prize
WcdZ< nights ,
XXiZ< nights at
kUZX< no .
Ydaa< no binh
UgZa< no dua
TiZa< no nam
XhWa< noi bai
VhZZ< noi cho
VgZa< noi com
eXaZ< noi duoc
hVZZ< noi luc
XeZa< noodles for
eYYa< now ,
VhYa< nua can
VgZa< nua ky
Ugaa< nua thang
kRZZ< number is
Xdaa< nuoc da
Zcaa< nuoc het
Ydaa< nuoc leo
fXaY< nuoc mam
YfYZ< nuoc mia
bcYa< nuoc ngot
ZcaZ< nuoc suoi
jVYY< o day
Thaa< o to
XfYa< of #
XadZ< of em
YcZa< of socks
bYdY< of the
VjWa< of us
YfYZ< of wine
WgZa< off ,
iTZa< offered me
Xdaa< office chair
XeZa< old phone
hWZY< on a
XdZa< on arrival
fXaY< on march
jSaa< on page
lUYY< on the
YgXY< one ,
YdZa< ong cau
Xeaa< ong noi
YdaZ< ong nuoc
UjYZ< out ,
nSWZ< out of
Vgaa< out today
Weaa< overtime pay
Vgaa< owed ,
VgaZ< owed me
lRYa< owes me
eXZa< p #
cbaX< p ,
XeZZ< pad thai
WgZa< paid ,
Vgaa< paid back
aXZd< paid for
QjdY< paid me
gXZX< paid my
UhZZ< paid off
Tiaa< paid out
Xdaa< paid rent
hVZZ< paid the
XfZZ< paper ,
Weaa< paper for
YdZa< paper round
YdZa< parking ,
WeZa< parking for
YeZZ< parking ticket
WfZa< parking was
WgYa< pay ,
Weaa< pay day
Vfaa< paycheck was
Wfaa< payday ,
UhaZ< payment of
Wfaa< pension came
XdcZ< people ,
cdZX< per diem
ZcaY< petrol for
Wfaa< phai tra
XeZa< phan em
Xeaa< phan mem
WgYa< phan minh
VgYa< phan t
bcZY< phe goi
fXaZ< phi #
Xdaa< phi gui
cZaZ< phi thang
hVaY< phim co
Vgaa< pho co
XfZZ< phone bill
ViZX< phone case
ZeaY< phone for
VYga< phong #
XgXa< phong bi
gYaW< phong so
fXaY< phong t
Wfaa< photo editing
gXaY< photos ,
fZaW< phu ho
bcZY< phu huynh
Ycaa< phu quan
cXdZ< phu quoc
ZeaX< phuc vu
XeZZ< pizza and
cbZY< place ,
Vfaa< please note
acZZ< pls add
Xdaa< plus delivery
UfZd< pocket money
bdXZ< price ,
Weaa< put down
acYa< put in
fYXZ< q #
XfYa< qua tet
WhXb< qua trung
UiZa< quan ao
YeYa< quan jean
XeZa< quang ech
Ydaa< quat moi
acaX< que han
UiYa< quet the
fWaa< quit smoking
VhYa< quy #
dbYY< quy lop
Weaa< quyen gop
cZaa< ra san
iVaY< rained for
dZaY< rang dot
YfZY< rau muong
Weaa< received package
cZaY< record :
YgZY< red bull
jVWa< reduced from
Tiaa< refund of
Wfaa< refunded me
Weaa< reimbursed tom
adZY< rent ,
XfaZ< rent for
Weaa< rent received
adaX< repairs for
iTaZ< resting pulse
WfZa< returned my
SiaZ< returned the
YdZa< rice for
WfZa< roi ,
XgZY< roll ,
YdZZ< room #
XhYZ< room ,
cZaZ< royal canin
XfYa< rua chen
TkYZ< rua xe
bcaY< ruou ngo
dYZa< s ,
hXYZ< s at
Xdaa< s grave
Ycaa< s salary
Ydaa< s wages
YfaX< sach cu
XfYa< sach het
Wfaa< salary ,
Tiaa< salary is
Weaa< salary march
Uhaa< salary of
Ydaa< salary received
VgaZ< salary was
TiZa< sale con
TiaZ< sale for
Weaa< salery came
Wfaa< sales today
Vafa< san bay
WfaZ< sandwich ,
XfZY< sang duoc
daaX< sang gio
fXaY< sang nay
YYae< sat for
YeaY< saturday ,
Weaa< saturday for
Xdaa< saturday was
XeZa< sau cho
Ycaa< school dinners
VjZY< school supplies
iTaZ< seat is
WfYa< second hand
Xeaa< sent back
Xdaa< sent his
Xdaa< sent home
TgdY< sent me
Vgaa< sent the
Wfaa< sep cho
Xdaa< sep thuong
lQaZ< set for
fZZW< shift x
XhYZ< shirts for
jSZa< shoe size
daYZ< shoes ,
ZeYZ< shop ,
Xdaa< shop refunded
Ycaa< shopee hoan
YZYf< show ,
XeZa< sick pay
ZdaY< sieu am
WfZa< sieu thi
Xdaa< sim card
pQWZ< sinh nam
ZfZY< sinh nhat
ZgWZ< size #
gYZY< size l
caYa< size m
cbaY< ski pass
Xeaa< slipped me
YfaY< snacks for
VjXZ< so #
acYZ< so ,
ZcaZ< so sinh
Ycaa< soat ve
YeYa< socks ,
Weaa< sofa for
WfaZ< software update
TiaZ< sold for
ZdaY< some books
iTaZ< son turned
XeaZ< spend over
Uhaa< spent about
adYZ< spf #
eXaZ< st #
Xdaa< staff salaries
Ydaa< stall fee
iUXa< starts at
dZaY< steam sale
Ugaa< sua anh
VgZa< sua bot
gXZY< sua chua
XeaZ< sua het
Xdaa< sua may
Ycaa< sua quan
VhYa< sua xe
aeYY< sunday ,
Vfaa< supermarket ,
XfZZ< sushi and
TlWa< t #
WfZa< ta duoc
kVaV< table for
acaY< tac phi
XgZX< tai nghe
ccZX< tang ca
SjaZ< tang len
WgaY< tap gym
VgZa< tax refund
Xeaa< taxi ,
WgZa< taxi was
Ycaa< tay tip
XeZa< te #
XfYa< tea ,
XgaX< tea for
iTaa< team scored
gUaa< temperature is
iTaZ< temperature was
WfZa< tenant paid
XfYa< th ,
gXZY< th at
WiWa< thang #
XgYZ< thang co
Weaa< thang cu
Xdaa< thang minh
WgaZ< thang nay
eYaY< thang phu
fYZY< thanh hoa
acZZ< thanh toan
ZeYZ< thay nhot
YdZa< the airport
daZX< the babysitter
Wfaa< the bank
bcZZ< the bike
YgYY< the bus
TkYZ< the cao
VgaZ< the car
Ycaa< the chain
XgZY< the cleaner
YeZa< the crew
Wfaa< the dentist
YgZY< the doctor
UhYa< the door
ZcZZ< the first
UhaZ< the flat
XfZZ< the flight
Xdaa< the girls
VhYZ< the gym
WfZZ< the internet
ZbXd< the kids
Ydaa< the lad
fVZc< the last
Xdaa< the locks
Xdaa< the missus
Xeaa< the month
aeZX< the mower
Xeaa< the neighbour
fYaX< the neighbours
hVaY< the nho
XaZe< the office
gXaY< the old
YeZZ< the pizza
XYaf< the pub
XcXe< the school
Weaa< the screen
Ugaa< the shop
Xeaa< the shops
XfaZ< the sofa
YeYa< the team
bcZY< the twins
Ycaa< the tyres
WfZa< the van
XfaY< the vet
Weaa< the viettel
VfaZ< the week
Ycaa< the weekend
faXY< them ,
Ugaa< them duoc
aVYg< there are
hWZY< there were
WfYa< they gave
gVaZ< they lost
Vfaa< they paid
Weaa< thi het
Xdaa< thiet ke
VgYa< this month
ShdY< this week
fWZa< thit bo
beZW< thit heo
VZag< tho ho
hVaZ< thoai con
XeZa< thoai cu
ZdYa< thong gia
dcVb< thu #
Ycaa< thu :
WgaY< thu duoc
XfZZ< thu nhap
hWYa< thu sau
XeZa< thu ve
XeYa< thu vien
Weaa< thu y
Ycaa< thuc tap
hVYZ< thuc tu
Xdaa< thue nha
cYaZ< thue tncn
fYaY< thue xe
YeZa< thung bia
eYaY< thuoc cam
YdZa< thuoc het
Xeaa< thuoc ho
SjZZ< thuoc la
acaZ< thuoc nam
XfaY< thuong cuoi
VgYa< thuong nong
eZaX< thuong quy
dbYY< thuong tet
Ycaa< thuong them
aeXZ< ticket ,
XfbX< tickets ,
XeZZ< tickets and
XgZZ< tickets for
XeZa< tien an
Weaa< tien cho
Ycaa< tien coc
ZYZe< tien com
YdZa< tien cong
Ydaa< tien dien
XeZa< tien gas
Weaa< tien hang
Xdaa< tien hoc
Wfaa< tien lai
Zcaa< tien luong
WeZa< tien mang
bcaX< tien mat
VgZa< tien minh
TkYa< tien nha
VbZe< tien nhau
WfZa< tien nuoc
TjZZ< tien phong
gZXY< tien san
iUaY< tien thang
adaX< tien tro
Xdaa< tien ve
YfXa< tieng dc
XgXa< tieng duoc
ZeZX< tiet kiem
WfZa< tieu go
gWXa< tieu qua
eYZZ< till the
Weaa< tin dung
hXZX< tinh gium
WfZZ< tip ,
XfZZ< tip jar
TlYY< tip of
XeZa< tipped me
WfZa< tips tonight
dZYa< to #
kTXa< to be
VgaZ< to log
YfXa< to loi
Weaa< to lunch
Xdaa< to me
WgZZ< to office
cZaZ< to ong
daZY< to pay
faYY< to roi
gWYa< to the
WgaZ< toc het
dcaV< today ,
Weaa< today :
ZXgY< today at
Xdaa< toi het
hVYa< toi luc
gYYY< toi nay
Ugaa< toi qua
cbZY< toi thu
ViYZ< toilet paper
Weaa< tom back
eZaX< tom nhay
gWYa< tomorrow at
WeZa< tong cong
XgaY< tools for
UiZZ< top up
XeYa< tot nghiep
gYaX< toy story
Weaa< toys for
iVaW< tr #
caZZ< tr lai
dYaZ< tra chi
YeZY< tra cong
bfXX< tra da
WXjY< tra dao
cbYY< tra lai
cUZf< tra luong
WfZa< tra minh
TkYZ< tra no
Vfaa< tra not
ZgZW< tra sua
Vfaa< tra tac
XfYa< tra them
XeZa< tra tien
XfZZ< tra truoc
hUaZ< traffic for
UhZa< trai cay
WfaZ< trai cho
Weaa< trai phieu
Xdaa< train ,
iXXZ< train at
XfYa< train ticket
XhXZ< train tickets
WgYa< trang tron
Vfaa< transferred me
Ycaa< tre duoc
Vgaa< tro dau
iTZa< troi nong
gVaY< trong #
WeZa< trong tre
Wacd< trousers ,
YeZa< tru luong
Weaa< trua ,
Xdaa< trua :
Wfaa< trua het
VgZa< trua nay
gYaW< trua thu
YdaZ< trun chi
aVaf< trung ga
Wfaa< trung thu
Xdaa< trung thuong
lQZZ< truoc co
mQYa< truoc do
XeZa< tu cho
VhYZ< tu lanh
fYaY< tu thang
WfZa< tu thien
VgaZ< tuan cho
YhZX< tuan nay
bbYa< tuan sau
WhYZ< tui xach
Zcaa< tuition fee
Ycaa< tv licence
Ycaa< twitch payout
Ydaa< ty thuong
ZdZZ< uber eats
eYaY< uc ga
Xdaa< umbrella was
Ycaa< ung ho
Ydaa< ung luong
Vfaa< ung truoc
Weaa< union dues
Ycaa< universal credit
WhYY< up ,
dZaY< up a
fWZa< up at
WgZZ< up paying
iSaa< up since
fYYZ< up to
WgYa< us ,
VgZa< va lop
VgaZ< va o
fYZX< va xe
Xdaa< van insurance
TjXb< van phong
aeZX< vang ma
fXbY< vay cuoi
Ycaa< vay me
YdZa< ve chai
Zcaa< ve concert
eXaZ< ve duoc
iVaX< ve may
Ydaa< ve nha
Xdaa< ve paid
fYYZ< ve que
Ugaa< ve roi
afZW< ve sinh
ZgZW< ve so
Vfaa< ve spent
UiZZ< ve tau
WgYa< ve tet
Xdaa< ve xe
Xdaa< venmoed me
XfZY< vet ,
Sjaa< vi co
XfYa< via he
eWaa< vo duoc
Xdaa< vo lon
acaZ< voi bo
eXaZ< voi chu
XdZa< vs ban
Wfaa< vua chi
Weaa< vua chuyen
Ydaa< vua tieu
Xdaa< vua tra
Tiaa< wage is
fWaZ< waiting for
VhYa< was only
Weaa< was paid
Weaa< water bill
Weaa< way home
WgYa< ways so
Weaa< we paid
VgaZ< we sold
Weaa< we spent
iVYZ< we won
aYZd< wedding ,
daXa< week ,
eVeX< week at
XgYa< weeks ,
iSaa< weight is
WgaZ< went for
adYY< went from
XfZZ< won ,
YYfZ< words at
ZjWW< x #
XiXY< x coffee
Xdaa< xach het
Vfaa< xai qua
Xdaa< xay nha
ZgYX< xe buyt
WfZa< xe cu
YeZZ< xe dap
Xdaa< xe khach
aeaX< xe may
ZdZY< xe om
jTZZ< xe so
dYZa< xe wave
ZfYY< xem phim
jUaX< xep hang
daYZ< xi mang
XeZa< xoa bop
Weaa< xoa seo
Weaa< xoa xam
YfYZ< xoi mo
Xdaa< xoi xeo
fYaW< xuat chuong
Xdaa< xuc xich
caaY< y te
XfZZ< yoga for
Vfaa< you add
jUXa< you at
Wfaa< you record
Ycaa< youtube tra
agZV<!
Xeaa<"
dfVX<#
WjVa<%
cdXY<'
VhXa<(
Tbcd<)
ZiXV<+
Wcba<,
biVW<-
iWZX</
WjUa<:
beZW<<!
bdZX<<#
hbSa<<%
caZZ<<&
faYX<<'
oRWZ<<(
XiYW<<+
dcVa<<,
fbYW<<-
RdXj<</
afXY<<:
XfYZ<<;
YlWV<<a
WfZZ<<account
ZeZY<<add
fYYZ<<after
bcYZ<<afternoon
UhZZ<<again
hWYa<<agency
WhYZ<<ago
WfZa<<aid
YeaY<<air
WfZa<<airbnb
WfZa<<aldi
WgZZ<<all
WgaY<<alo
aeXY<<also
VfXd<<an
akWV<<and
dfXV<<anh
cbZZ<<anna
dZaZ<<anniversary
XfdV<<ao
eYaY<<ap
WeZa<<app
hVYa<<appointment
Xdaa<<apprentice
jSZa<<appt
jVYZ<<arrives
iXaV<<at
Xdaa<<atm
YeaY<<aunt
kWWY<<b
YiVZ<<ba
adYZ<<baby
XgXa<<bac
WiZY<<back
bcYZ<<bag
YZbb<<bags
daZX<<bai
WfZa<<baking
XZgY<<bales
ZXgX<<balls
ZYWh<<ban
YdaY<<banana
aeYY<<band
fbXX<<bang
XeeV<<banh
UhZZ<<bank
cadU<<bao
XgZY<<bap
bdXZ<<bar
WfZa<<base
ZaeX<<bat
beXY<<bath
agXX<<batteries
dcYX<<bay
XeaZ<<bday
cXVg<<be
eaYX<<bedroom
fWaZ<<been
Weaa<<beer
WhYZ<<beers
hXZY<<before
Vgaa<<ben
daZZ<<benh
WfZa<<bep
cZaZ<<bet
Vfaa<<between
WhYZ<<bi
bfYW<<bia
adZY<<bien
YfZY<<bieu
VgZa<<big
YeYZ<<bike
TkZY<<bill
eZYa<<bim
ZeZY<<bin
XfaY<<bingo
beXY<<binh
YfZY<<birthday
YfZY<<bit
ZYZe<<block
lUXY<<blood
Vfaa<<blue
bdaW<<bo
YeaZ<<boa
XeaZ<<board
eaYY<<boat
ccaW<<boc
bcaY<<boiler
dZaY<<bom
XeZa<<bon
Weaa<<bonds
fbYW<<bong
WgaY<<bonus
aeZW<<book
eZaY<<bookies
WhZY<<books
VhZZ<<boot
cYaa<<booth
aeZX<<boots
kSZZ<<born
dbYZ<<boss
aeZX<<bot
WdYd<<both
VhZZ<<bottle
XgYZ<<bottles
cbZX<<bought
ZeZY<<box
WWcg<<boxes
eZaX<<boy
XeZa<<bp
bcaX<<braids
adZY<<brake
iWYY<<bread
ZeZY<<brought
WgZY<<brush
XfZZ<<btc
bdZX<<btw
XfZY<<bu
UYch<<bua
XeZa<<bubble
abUe<<bun
dZaY<<bung
WcWh<<buoi
UjYZ<<burger
XhXZ<<burgers
ebYX<<bus
dYaZ<<business
ZeZY<<but
Ycaa<<buu
ZdZZ<<buy
Weaa<<buying
gXZY<<buyt
aeZY<<by
aZXd<<c
aeVc<<ca
XfZa<<cab
YbfW<<cai
UhaZ<<cake
bbYa<<call
XiYX<<cam
RnZY<<came
WfaZ<<camera
XXdd<<camp
gZYX<<can
VgXd<<candles
gZXY<<canh
dbaX<<canteen
ccYY<<cao
YhWZ<<cap
UlYX<<car
XgZX<<card
gXZX<<carer
WceY<<case
UhZZ<<cash
XeWc<<cat
beZW<<cau
ceWY<<cay
dYZa<<centre
dbYY<<cents
bcZZ<<cf
UjYa<<cha
eXYa<<chac
UiYa<<chai
XeYa<<chain
VhZZ<<chair
ccaW<<chan
bbYZ<<change
XbgW<<chao
Ucfa<<charged
YhYX<<charger
fXZZ<<chau
dWYe<<chay
beYX<<che
ebXY<<check
ZdaX<<cheese
XeZZ<<cheque
ZfaX<<chess
XdVf<<chi
WdWf<<chia
cdYX<<chicken
adYa<<chieu
WgZZ<<child
WhaX<<childcare
daZY<<chin
Weaa<<chinh
Tiaa<<chipped
YfYa<<chips
acaZ<<cho
YgZX<<chocolate
lWXX<<choi
YeaY<<choir
beYY<<chong
eYaX<<chot
XgYa<<christening
Vfaa<<christmas
bfXX<<chu
VhYa<<chua
dWgW<<chuc
XiYX<<chung
jXXX<<chup
eZXZ<<church
dYXd<<chuyen
VhZZ<<cigarettes
YfZY<<cinema
UgZa<<ck
Xcca<<class
VhZZ<<cleaner
WdYd<<cleaning
aeXZ<<client
jVXZ<<closes
beYX<<clothes
WfYc<<club
ceYV<<co
adYY<<coc
bgYW<<coffee
ccZW<<coi
XfXa<<cold
ZiYV<<com
jUXZ<<comes
VdYd<<commission
iVZY<<con
VfXe<<concert
Ydaa<<condo
bdYY<<conference
dWXe<<cong
eXaa<<contact
Weaa<<contribution
cbYa<<corsa
TlXZ<<cost
XgZY<<cotton
XdZa<<cough
hUZa<<could
bcYZ<<council
WeXc<<course
adZY<<court
daZY<<cousin
XgXa<<creams
VgZa<<cty
ecWY<<cu
haXX<<cua
fYYZ<<cuc
XfZY<<cung
beXZ<<cuoc
fcVY<<cuoi
XgZY<<cuong
XfZZ<<curtains
hWaX<<customer
UeZd<<cut
eZYZ<<d
bccV<<da
YdaZ<<dad
WfaZ<<dads
dcYY<<dai
cbaX<<dam
haZV<<dan
bcYZ<<dang
ZgZW<<danh
aeXZ<<dao
gWYa<<dap
faZX<<dat
bhYU<<dau
dZaY<<daughter
aTah<<day
UXfd<<days
WfZa<<dc
hYYX<<de
Yaad<<deal
Xdaa<<delivering
WgYZ<<delivery
aYWg<<dem
adZX<<den
acZZ<<dentist
daYZ<<dep
YeZZ<<deposit
Xeaa<<desk
WfZa<<detergent
deXW<<di
XfYa<<dia
ZdZZ<<diapers
XZfY<<dich
adXa<<diem
ebYX<<dien
eZaX<<dieu
daaX<<dinh
dcYX<<dinner
Xdaa<<direct
hWZY<<divided
gYVb<<do
XYgZ<<doan
XeZZ<<doanh
gXYY<<doc
WhYY<<doctor
Tecb<<dog
eeXV<<doi
lTWa<<dollar
Ydaa<<domain
cYdX<<don
adZY<<donation
XfYa<<done
XdXc<<dong
ccYY<<door
YgYY<<dot
ZeZY<<double
mTWa<<down
VhZZ<<dress
WfYa<<drill
VhYa<<drinks
XfZa<<drive
Ycaa<<driver
YZZd<<driving
YfXa<<dropped
Weaa<<dry
ZgXZ<<du
eXeV<<dua
XfZZ<<duc
hWYZ<<due
VhYa<<dui
fWaZ<<dung
eZZY<<duoc
fXaY<<duoi
iUZZ<<duong
XfaZ<<dust
YfZZ<<e
TWcj<<each
Weaa<<ebay
ZdaY<<ed
ZXae<<editor
XdWe<<eggs
Vfaa<<electricity
XaeZ<<elm
gbYV<<em
Xeaa<<emergency
XfYa<<end
dYYa<<energy
ZeaX<<english
Xdaa<<enter
acYa<<entry
XeZa<<envelope
YeZa<<etf
VfZa<<etsy
acaZ<<evening
ccYY<<exam
hTaa<<excel
RkaZ<<expense
Vgaa<<extra
WhZY<<eye
ZfYZ<<f
VhaY<<face
VgZa<<fair
adaY<<family
YfYa<<farm
dZZZ<<fee
eZZY<<feeding
cdZW<<fees
mPZa<<fever
WhZY<<film
Siaa<<fine
YgXZ<<first
WfZa<<fish
Xdaa<<fishing
ccYZ<<flat
caZY<<flatmate
iXYY<<flight
Weaa<<floor
VhZZ<<flowers
WgYa<<foam
TkZY<<food
VgaZ<<football
ffWU<<for
WeaZ<<forget
Weaa<<found
XcXd<<foundation
adZY<<fpt
Weaa<<free
eXWd<<friday
WfZa<<fridge
dYaZ<<friend
XfYa<<friends
ZgaW<<from
XeZa<<front
WhYZ<<fruit
hZWY<<ft
VhYa<<fuel
UiYa<<full
Xbda<<fund
Weaa<<funeral
bdXY<<g
ceXX<<ga
cbZZ<<gai
dVYd<<game
WgYa<<games
ceWX<<gao
fXZZ<<gap
WiXY<<gas
cXXe<<gate
SjcX<<gave
ebXY<<gb
cdYX<<gel
Xdaa<<german
lTYZ<<ghe
WgaY<<ghi
aeZX<<gia
ebYW<<giai
kRWd<<giam
eXaZ<<gian
adaX<<giang
UiZa<<giao
cYfV<<giat
lUWZ<<giay
Vgaa<<gift
cbYZ<<gig
lXVX<<gio
faZW<<gioi
dZZZ<<giong
dYcY<<girls
daaY<<giu
XaYe<<giup
ZgYY<<glasses
eaYZ<<go
gVZa<<goes
YhYW<<goi
hTaa<<going
fWaZ<<gold
hWaW<<golf
YdaZ<<gom
daYY<<gon
ZZeZ<<gone
cbaX<<good
Wfaa<<google
beXY<<gop
XiYX<<got
bcZY<<grab
fXYa<<gran
caaZ<<grandma
Wfaa<<grant
VdYe<<green
VhZZ<<groceries
WaXg<<group
eZYY<<guest
QkdX<<gui
YeZZ<<guitar
dZYZ<<guy
WgYa<<guys
fZXZ<<gym
gdVX<<h
ZgZV<<ha
cbaX<<had
WjYX<<hai
XhYY<<hair
VjYY<<haircut
ZdaY<<halal
ZfWZ<<half
VcZe<<hall
XgaX<<ham
caZZ<<han
XfZZ<<hand
cbYZ<<handed
WfZa<<hands
ccZY<<hang
faZW<<hanh
dYaZ<<have
hXYX<<he
WgZZ<<headphones
Ycaa<<health
kSZZ<<heart
eZYY<<hedge
YdaZ<<hello
bdZX<<hem
baXc<<hen
ZeZZ<<heo
cbZZ<<her
eZYZ<<het
acZZ<<hey
caZZ<<hi
XgaX<<hiem
Xdaa<<him
dYaZ<<hinh
ccZX<<hire
YfZY<<his
iTdW<<hit
gdWV<<ho
ceXW<<hoa
XfZY<<hoan
WfZa<<hoang
bgZU<<hoc
ceYW<<hoi
Weaa<<holiday
ebZX<<hom
gZXX<<home
ccYY<<honey
eaZW<<hong
ZeZY<<hoof
haWW<<hop
WgZZ<<hose
XgYZ<<hospital
WcZc<<hostel
XiYX<<hot
VgZZ<<hotel
XagX<<hours
aeXZ<<house
VZbf<<houses
fVZa<<hpg
VcgY<<hrs
VcXg<<hu
dZZY<<hui
fYZZ<<huong
YeZY<<husband
eYaZ<<hut
YdaZ<<huu
faXZ<<huy
mRZY<<huyet
cdWY<<i
VjXY<<ice
Xdaa<<iced
XeZa<<ielts
hZWY<<inch
TjZZ<<income
bdYY<<inner
kUWa<<instead
bcYY<<insurance
UjXa<<internet
XeZZ<<interview
hWZY<<invoice
qQWY<<is
ZdWd<<it
daZY<<jacket
dZYZ<<job
fYaY<<jumper
iWXa<<june
ZdZa<<just
iSSi<<k
ZdZZ<<karaoke
UhaZ<<ke
adZX<<kem
aXZe<<keo
hUZZ<<ket
cZaZ<<kevin
VgZa<<key
ZWce<<kg
ccZX<<kh
bhXU<<khach
TkZY<<kham
eYaY<<khan
ZgYX<<khau
bdYY<<kho
YiZW<<khoa
ZcaZ<<khoac
WfaZ<<khoai
XeZZ<<khoan
YeaZ<<khong
cbZX<<khu
cbZY<<khuyen
fYXZ<<ki
hVYZ<<kia
eXeV<<kids
UhZa<<kiem
WhZZ<<kilo
beZW<<kim
fYaX<<kinh
VfWe<<kitchen
YeYa<<km
aeZX<<knee
hWbW<<ky
bcYZ<<la
WhXZ<<lac
bdYY<<lach
ZeZZ<<ladder
ccYY<<lady
ccYY<<lai
eXeV<<lam
WfaZ<<lamp
gYXZ<<lan
dXaa<<landlord
YdaZ<<lang
jWYX<<lanh
eYaY<<lao
Ydaa<<last
YYZg<<lat
bdYY<<late
WfZZ<<lau
YgZX<<laundry
Weaa<<law
eYaY<<lawn
bdYY<<lay
XYcd<<lb
hXXZ<<le
caZZ<<leave
jVXZ<<leaves
VjYZ<<left
jWZW<<len
YgYY<<lent
WcfX<<lessons
XfYa<<level
XdYc<<li
ZeZY<<library
Vfaa<<licence
Ycaa<<license
gZYX<<lich
ebZW<<lien
dZaZ<<lifeguard
YYbe<<lift
ZaYe<<light
dYZZ<<limit
eaYY<<linh
Wfaa<<lip
XfYa<<lit
VhYa<<little
gWZZ<<lives
iWZX<<lo
ZeaX<<loan
Wfaa<<loaned
daaX<<loc
WddY<<lock
daaX<<logitech
VhZa<<loi
YhXY<<lon
faZX<<long
deYW<<lop
jWYX<<lua
gXaY<<luat
gXYZ<<luc
XhZW<<lunch
ZdaY<<lung
jXaV<<luoi
ecZV<<luong
WgYZ<<luot
ccaX<<luyen
bfWZ<<ly
fWWd<<m
iYZV<<ma
cZaZ<<macbook
ZbcX<<machine
YdaZ<<made
WgZZ<<magazine
bbZY<<mai
ZhYX<<makeup
fbYX<<mam
gYZW<<man
dZaY<<mang
bbYa<<marathon
dbWZ<<march
XagX<<market
fWaZ<<married
ZeaX<<massage
hXYY<<mat
Weaa<<match
Xdaa<<maternity
dXdX<<maths
hYYY<<mau
caXb<<may
bcbW<<me
bdZY<<meal
WhZZ<<meat
XgZZ<<medicine
iWXY<<meeting
cZaZ<<men
ZYfY<<meo
YaZd<<merch
XfYZ<<metro
afYW<<mi
cbZZ<<mia
YfYY<<mic
gXYZ<<mien
ZdZY<<mieng
VeXd<<milk
XeZa<<mine
eaYY<<minh
YaeZ<<mini
fZXY<<mm
adZZ<<mo
fYaW<<moc
XVrR<<moi
afXY<<mom
Xeaa<<mon
XeZa<<monday
TiaZ<<money
acZZ<<mong
hWXa<<month
Vfaa<<monthly
XgYa<<months
caYZ<<more
bYcZ<<morning
bfYW<<mot
ViXZ<<movie
Weaa<<mpesa
hXYZ<<mr
afZW<<mrs
adZY<<mu
ZdWc<<mua
ceXX<<muc
gVZa<<much
YdYa<<mui
caZY<<mum
ZeYZ<<mung
adaX<<muoi
cdZX<<muon
ViYZ<<museum
TlZY<<my
WkXY<<n
WgYa<<nail
lXWX<<nam
ZdZZ<<nang
Xdaa<<nanny
UiZZ<<nap
XfZa<<nasi
aeZY<<nau
gZXX<<nay
VjWa<<nd
iWXY<<ne
WhYZ<<neck
eYZZ<<neighbour
XcdY<<neighbours
gYYY<<nem
adZZ<<net
dbXY<<netflix
ZiXX<<new
dZaY<<next
bcaY<<ngan
fUba<<ngay
YeaY<<nghe
dbZX<<nghi
WYaf<<nghiep
hXZX<<nghin
ZdaY<<ngo
eZYZ<<ngoai
caaY<<ngoi
XgXa<<ngot
gZXY<<ngu
WTjc<<nguoi
eZZY<<nguyen
jWXX<<nha
mSYY<<nhac
WhZY<<nhan
ZeZX<<nhang
ZYZd<<nhap
daZX<<nhat
hWZY<<nhau
jSZZ<<nhiet
nRYY<<nhip
bcXZ<<nho
acZZ<<nhot
WfZa<<nien
XdWf<<night
YYiW<<nights
fbYW<<no
dXVg<<noi
Ycaa<<nong
WgYa<<noodles
eaXZ<<not
hYXY<<notice
fYXa<<now
WgYa<<nua
kRZZ<<number
ddXY<<nuoc
caaX<<nuoi
XfZa<<nursery
edXX<<o
ebYX<<oat
cYaZ<<oc
Weaa<<october
ZddV<<of
afWY<<off
iTZa<<offered
daZY<<office
XeZZ<<oh
daYZ<<oi
ZfZX<<oil
cbZY<<ok
UfeY<<old
ZfYY<<om
kYWW<<on
cdXY<<one
cbZY<<ong
WaYh<<online
gZZW<<only
YgYY<<op
WgZa<<open
eZaY<<order
Wfaa<<our
jZVX<<out
Weaa<<overtime
kRZa<<owe
SjZZ<<owed
lSYa<<owes
WfZa<<own
fbXX<<p
bXdY<<packs
WgZZ<<pad
WcdZ<<pages
Ycaa<<paid
YfYZ<<paint
XfaY<<pan
YgYY<<paper
XgYZ<<park
SgdY<<parking
YfZZ<<part
eYaX<<party
aeYX<<pass
ViYZ<<pay
Ugaa<<paycheck
Vgaa<<payday
RkaZ<<payment
VgaZ<<pension
cXeX<<people
ccYX<<per
bdYY<<petrol
bdaW<<pham
ahXX<<phan
YfaY<<phat
aeaW<<phe
bfYW<<phi
eZaW<<phien
eaYZ<<phieu
ccYX<<phim
bZeW<<pho
XjYW<<phone
dbdU<<phong
VfaZ<<photo
gWaY<<photos
cddS<<phu
ZeaX<<phuc
WfaZ<<phung
cZaY<<phuong
dcZW<<piano
ebXY<<pin
bcZY<<pint
UiZZ<<pizza
ccYX<<place
beXY<<plants
Vfaa<<please
ZdZY<<pls
daXa<<plumber
UlYX<<plus
hXXZ<<pm
VeYd<<pocket
ZdaY<<pokemon
Weaa<<policy
dZaY<<polish
YgYY<<pool
eYaX<<postage
cYaa<<pram
WhXZ<<present
bcaY<<pressure
agWZ<<price
eYYa<<printer
gYaX<<propane
XfZY<<pub
WfZZ<<pump
Xdaa<<purchase
cbYZ<<put
fYXZ<<q
dZcX<<qua
acdV<<quan
ShXe<<quang
Ycaa<<quarterly
XgaX<<quat
VgaZ<<quay
gWaY<<que
YgaX<<quen
VhYa<<quet
eWaZ<<quit
XhXZ<<quiz
Wfaa<<quoc
bgWY<<quy
XgYa<<quyen
cZaZ<<r
jVWa<<ra
ZeZY<<raffle
cZaa<<rain
iVaY<<rained
eYZZ<<ram
ebYX<<ramen
fXYZ<<ran
ecYX<<rang
gVZa<<rao
YhYX<<rau
eaYY<<re
eZaY<<received
caaY<<record
ZfYY<<red
jVWa<<reduced
UiaY<<refund
UhZa<<refunded
daZY<<registration
Ugaa<<reimbursed
ZaYc<<relief
Weaa<<removal
WfZa<<renewal
ZhXX<<rent
cbaX<<rental
YeZZ<<repair
ZeaX<<repairs
iTaZ<<resting
SjZa<<returned
VhYa<<rice
ZeZZ<<ring
dbYY<<rl
Xdaa<<ro
VhZZ<<roi
bdYY<<roll
eYZY<<roof
agYX<<room
caZa<<rot
Xdaa<<round
cZaZ<<royal
UkXZ<<rua
XeYa<<run
YfYa<<ruoi
daaX<<ruou
XfaZ<<rut
bhVY<<s
YhXY<<sa
ZgYW<<sach
XbZe<<safety
QmZZ<<salary
ceXX<<sale
Weaa<<salery
Weaa<<sales
eZYa<<sam
cZaZ<<samsung
bZeV<<san
caZZ<<sandwich
gcWX<<sang
fXaY<<sanh
cbZY<<sap
cXWf<<sat
ZfYY<<saturday
cfWX<<sau
WfZa<<sausage
WgYa<<savings
Xbca<<school
ZdZY<<scrap
WfYa<<screen
YdZa<<season
iUaZ<<seat
VhYa<<second
dXaa<<see
eYaZ<<seller
cdYX<<sen
XfcW<<sent
fWaa<<sep
ccYY<<service
kTYZ<<set
XaeZ<<sets
XbZe<<settled
Vfaa<<shampoo
WfZZ<<share
XeZa<<shares
cfXW<<she
gZaW<<shift
YfZY<<ship
WddY<<shirts
hXYY<<shoe
cbYY<<shoes
VjYY<<shop
ZeZY<<shopee
WcYe<<show
WgaZ<<shower
beaV<<si
XeZa<<sick
YfZY<<sieu
jWWZ<<sinh
Xdaa<<sis
daZY<<sister
cfWY<<size
WiZX<<ski
dZZZ<<skin
bbZY<<sleeve
Vfaa<<slipped
acaY<<smoke
WhZX<<snacks
jXWY<<so
YdZa<<soan
ZfYY<<soap
Ycaa<<soat
VhZZ<<socks
WgYZ<<sofa
bXeX<<soft
VfaZ<<software
ZbWd<<sold
acYZ<<soldering
YeaY<<some
fbYW<<son
XeaZ<<spend
UhaZ<<spent
aeYZ<<spf
ddXX<<split
YfZY<<spring
WgZY<<squeegee
ccYY<<st
UiZZ<<staff
ViYZ<<stall
ZeZX<<stamps
Weaa<<standing
kTXa<<starts
hXYZ<<station
eYaY<<steam
XfZZ<<sticker
fVaa<<still
XfZa<<store
Vgaa<<student
cZaa<<studio
iWbV<<su
YgYY<<sua
dcYY<<sunday
Xdaa<<sung
XeZa<<suon
Vfaa<<supermarket
XgYZ<<supplies
WgZZ<<sushi
bdYY<<swimming
YdZa<<switch
fbWZ<<t
gaYW<<ta
haZU<<table
fXaY<<tac
WbYe<<tai
VhZa<<takeaway
dbXY<<tam
VcXg<<tan
ZhYW<<tang
ahYV<<tap
eYZZ<<tat
VgZa<<tau
fVaZ<<tavi
VhZZ<<tax
VjZY<<taxi
XgZX<<tay
ceXX<<te
afYX<<tea
iTaa<<team
cZaa<<temp
kRaZ<<temperature
Ydaa<<temple
ZdZZ<<ten
aeZX<<tenant
WgZY<<tent
dYZa<<test
afYY<<tet
XfYZ<<textbook
gaXX<<th
YgZX<<thai
faZW<<tham
YhYY<<than
XiYX<<thang
hZZW<<thanh
dbZX<<thao
dcXZ<<that
ceYW<<thay
WgXc<<the
VfcX<<their
ZcdW<<them
WjYX<<then
daaX<<theo
aXXg<<there
hUWd<<they
gXZY<<thi
Xdaa<<thiet
dZZZ<<thieu
WfcX<<this
cfYV<<thit
dUXf<<tho
fXZZ<<thoai
WbfY<<thoi
ZeZZ<<thong
Weaa<<threw
daYZ<<thrifted
ecXX<<thu
UhZa<<thua
gZYX<<thuc
cgYU<<thue
gXcV<<thung
ZhZV<<thuoc
bgYV<<thuong
eZXa<<thursday
afZX<<thuy
YdaZ<<ti
ceWX<<ticket
VbhW<<tickets
fWaZ<<tiem
YfYZ<<tien
YfbW<<tieng
ZeZY<<tiet
gZYY<<tieu
cbYY<<till
YgYZ<<times
gWaY<<tin
jYXW<<tinh
ZhXX<<tip
WfZa<<tipped
VgZa<<tips
eZeT<<to
aeaV<<toan
bdYY<<toc
Wbcb<<today
lVXX<<toi
WiYY<<toilet
dZYZ<<toll
ebZW<<tom
WhaY<<tomato
jUXa<<tomorrow
ZcaZ<<ton
VgZa<<tong
VeYd<<too
fZZX<<took
WgaY<<tools
Wfaa<<tooth
ViZZ<<top
XeYa<<tot
gXaW<<toy
UiZZ<<toys
jWZV<<tr
XbdZ<<tra
Xdaa<<track
dYaZ<<traffic
YgWZ<<trai
adcW<<train
ZeYY<<training
WhWb<<tram
dYaa<<tran
XhXZ<<trang
Vgaa<<transferred
Xeaa<<trau
XeZa<<travel
WhZZ<<tre
TlXa<<tren
XeZZ<<treo
eaaW<<tri
iVZY<<trieu
Ydaa<<trinh
fYYY<<trip
fbYW<<tro
jTZZ<<troi
gYYZ<<tron
hXZX<<trong
VZed<<trousers
iVYZ<<tru
ViZX<<trua
eZaX<<truc
Uhaa<<truck
XeZZ<<trun
bZXc<<trung
rNYY<<truoc
WfaZ<<truong
ecWY<<tu
ecYX<<tuan
bcaX<<tuc
WiZY<<tui
XaZe<<tuition
eZZY<<tuoi
Ycaa<<tuong
XeaZ<<turned
Xeaa<<tv
Xdaa<<twitch
UgfV<<two
caaZ<<ty
YgZY<<tyres
bfXX<<uber
bdYY<<uc
daaX<<um
XgZY<<umbrella
WfaZ<<uncle
VgZa<<ung
Weaa<<uni
VeYe<<uniform
Vgaa<<union
Ycaa<<universal
ZdaZ<<uon
iYWX<<up
bdYY<<us
cbaX<<usd
VhYa<<used
YeZY<<ut
ZdYa<<v
cdZW<<va
caYa<<vai
cfXX<<van
YhZX<<vang
gZZW<<vao
ccZX<<vat
bgVY<<vay
ZcZZ<<vcb
cdVa<<ve
WgZa<<vegetables
Xdaa<<venmoed
YdaZ<<venue
XiXX<<vet
aeYY<<vi
WgYa<<via
gaaV<<vien
TdXh<<viet
VhZY<<vinted
VgZZ<<visa
cYXe<<vit
cbZZ<<vitamin
XceX<<vo
WkWY<<voi
gZWZ<<vong
Xdaa<<vot
WgYa<<vs
bcZY<<vu
UhZa<<vua
caZZ<<vun
Weaa<<vung
fXYa<<vuon
WjXY<<w
Tiaa<<wage
XhYY<<wages
gVaZ<<waiting
VhYZ<<was
UiaY<<wash
WeaZ<<washing
WfYa<<watch
VgXc<<water
WgZa<<way
WgYa<<ways
gaYX<<we
caWc<<wedding
dYdW<<week
WgZa<<weekend
Zcaa<<weekly
VXde<<weeks
iTaa<<weight
ZdZZ<<well
ZfZY<<went
eYaY<<white
ZdYZ<<wife
XhZY<<wifi
iUYa<<will
dYZa<<window
WgZa<<wine
XiXY<<with
WgZZ<<won
adZY<<wood
bcYZ<<wool
cVeY<<words
bbaY<<work
Xdaa<<workshop
YjZU<<x
ZeZY<<xa
VfZa<<xach
Vfaa<<xai
fXaX<<xam
ccZX<<xang
YYZf<<xay
beYX<<xe
YgXZ<<xem
hXaX<<xep
ViZZ<<xi
WgYa<<xien
faZW<<xin
dZZZ<<xit
cbZY<<xo
VgZa<<xoa
bbaX<<xoai
ZfYY<<xoi
fYaW<<xuat
VhZZ<<xuc
dbWZ<<xuong
ccYY<<y
caaY<<year
ZfaW<<yen
acZZ<<yesterday
UiZZ<<yoga
hYXZ<<you
Ydaa<<youtube
XfaZ<<zip
WgZa<<zoo
YfaX<<€
cgUY<=
bcXa<> ! .
XdbY<> ! each
Weaa<> ! to
WkWX<> # #
ViYa<> # ,
aiTZ<> # .
adYa<> # and
hVZZ<> # cai
gVZZ<> # cay
gYaX<> # days
gWZZ<> # gb
gXaY<> # kg
fWZZ<> # nay
fZaW<> # nguoi
gaXX<> # roi
hVaY<> # to
WiVa<> % .
QkYc<> ( )
VhZZ<> ) .
afYY<> + .
Vgaa<> + etsy
SiaZ<> + from
Weaa<> + invoice
Wfaa<> + tips
cZZa<> , !
VjXZ<> , #
eYZY<> , %
dbXY<> , +
bgVY<> , ,
XlTY<> , .
VUkb<> , /
SWie<> , a
Wfaa<> , after
WgZZ<> , all
ViYa<> , altogether
ecWX<> , and
UZcg<> , at
VhZZ<> , back
cYfV<> , bags
YWec<> , boxes
VgaZ<> , came
WhXa<> , cash
gXYZ<> , day
ZVdd<> , days
fXZY<> , degrees
WfZa<> , down
XXga<> , each
XmVW<> , for
VlXX<> , from
VhZZ<> , gone
hXZY<> , h
WfZa<> , haha
cXYe<> , hours
dXYb<> , hrs
WhXa<> , if
SnWY<> , in
hYZX<> , kg
bYYd<> , kids
fXZZ<> , km
hXYY<> , miles
VUlb<> , mot
YYYg<> , nguoi
Vgaa<> , nhe
cYZb<> , nights
cbUc<> , of
Weaa<> , ok
VlXY<> , on
aYZd<> , pairs
XcXe<> , per
cdXX<> , plus
Weaa<> , thanks
ZgXZ<> , the
UiZZ<> , this
aVYg<> , tickets
UjYY<> , to
VgZZ<> , together
WhYa<> , total
gYaW<> , weeks
WgYa<> , with
WZXi<> , x
YdaZ<> , xx
Xeaa<> , 😭
fWaa<> - #
UlXX<> - ,
YhWY<> - .
gWaY<> - do
Ugaa<> - lunch
YjWX<> . #
kSaZ<> . %
ZdZZ<> . ,
WgYZ<> . .
jUXa<> . /
WmXW<> . a
gXaX<> . am
SkZY<> . at
Uhaa<> . back
XWec<> . bags
YYZf<> . balls
eabW<> . ban
fXbX<> . beers
fYaX<> . bottles
WjWZ<> . cab
Xdaa<> . cafe
jXaU<> . cai
Thaa<> . came
fXaY<> . cay
fXaY<> . cho
gXaW<> . chuyen
gXaX<> . co
dYaa<> . coffee
aXac<> . coffees
hYaV<> . cu
gXaX<> . day
jUaX<> . days
gVaZ<> . degrees
YYZe<> . dozen
hYaV<> . dua
jWXY<> . eggs
gUaa<> . emails
UlZW<> . for
RnZX<> . from
kSaZ<> . gio
WfaZ<> . gui
kTaX<> . h
UhZa<> . hai
cXZb<> . heads
WgYZ<> . hoa
jWZW<> . hours
hYaV<> . hr
bdaW<> . ice
QjYd<> . in
ViZZ<> . into
hUaY<> . is
iWaV<> . k
fYaX<> . kg
gVaZ<> . km
eYaX<> . ky
gUaa<> . la
eZaX<> . lb
gVaZ<> . likes
fYZX<> . litres
iWaW<> . ly
dYaZ<> . marathon
bfaU<> . me
gWaY<> . mm
jTaY<> . more
hUaZ<> . mosquito
fYaX<> . movie
Uhaa<> . mua
Vfaa<> . nasi
gWaY<> . nay
hXaW<> . nd
dTZf<> . new
lSZY<> . ngay
kXYV<> . nguoi
bXZc<> . nights
iWbU<> . o
bXZc<> . of
WfZZ<> . off
PqZW<> . on
YYae<> . packs
kUYY<> . people
hXaW<> . pints
Wfaa<> . rent
gWbX<> . seats
hYaV<> . shirts
UhaZ<> . spent
gVaZ<> . steps
hUaZ<> . tabs
fXaY<> . th
gWaY<> . thang
XiYX<> . the
XeZa<> . thuoc
aXad<> . tickets
SjaY<> . tien
iTaZ<> . tin
VkaV<> . to
hWbW<> . towels
fYaX<> . tra
iWZY<> . train
Ycaa<> . tu
kTYZ<> . tuan
gVaZ<> . unread
gWaX<> . up
dcaV<> . ve
Thaa<> . was
iUaZ<> . weeks
Uhaa<> . went
gXZY<> . words
fYWa<> . x
XfZa<> . xang
hWZY<> . years
hWaX<> / .
Xdaa<> : !
TmYX<> : ,
SmWa<> : .
WfZa<> : for
XeaZ<> : from
SoVZ<> = .
URmd<> @ .
gXaX<> a #
YfXa<> a .
ZdZZ<> a for
eYZZ<> a hr
XhZX<> a in
dZZY<> a on
gVaa<> about .
Uhaa<> about on
Xeaa<> add expense
UhZZ<> add for
Xeaa<> add income
VhaZ<> add to
WfYa<> after .
VgYa<> again .
eYaY<> all of
Wfaa<> allowance .
gUaa<> am %
UiXa<> am .
eWaa<> am years
Weaa<> amazon .
VgYa<> an .
fbXX<> and .
XfZa<> and back
WlWX<> and for
VkYY<> and from
WgYa<> and in
ZeZY<> and of
UnXW<> and on
fWaZ<> and sandwiches
WfZa<> and to
fXaY<> anh #
eXZZ<> anh .
VgaZ<> anh cho
dYaZ<> anh gop
hVaZ<> anh tra
dYaZ<> another .
VgaZ<> ao (
VhYa<> ao ,
eZWb<> ao .
jSZZ<> ap .
hWZX<> ap tren
Xeaa<> app .
bVZf<> are of
Weaa<> arrived .
fWZZ<> at !
fZZX<> at #
gYYZ<> at %
jSdW<> at ,
dApj<> at .
ZUbg<> at a
hYZW<> at am
YVfc<> at each
eXZa<> at next
iWXZ<> at on
gWZZ<> at park
dXaa<> at percent
iXXZ<> at platform
fZYY<> at pm
eWZa<> at soon
fWZa<> at tbh
gVZa<> at thanks
dZZZ<> at time
gVZa<> at today
fWZa<> at ugh
iTaZ<> ate cookies
Ycaa<> auto .
eaXY<> b .
eXZZ<> ba #
aXeY<> ba .
fYaY<> ba ban
Xeaa<> baby .
XfaY<> babysitter .
fWaZ<> bac #
XeZa<> back .
Vgaa<> back for
WgZZ<> bag .
UjXa<> bags .
XgYZ<> bai ,
VXia<> bai .
dXZa<> balance .
WfZa<> balls .
ZXgZ<> ban .
fYaX<> ban kg
eXaZ<> ban ky
eZaX<> ban ta
WgYa<> banh .
Vfaa<> bank .
VgZa<> bao ,
Tcdb<> bao .
WgYa<> bap .
WfZa<> bar .
XfXa<> bat .
Xeaa<> batteries .
Wfaa<> battery .
jSZZ<> bau tuan
WgYa<> bay ,
UjXa<> bay .
acYa<> be ,
fUdY<> be .
XeYa<> beans .
XeZa<> bed .
WhZY<> beer .
Weaa<> belt .
caZa<> ben .
gXZY<> bench kg
Weaa<> benefit .
Xdaa<> benefits .
Weaa<> benh .
Weaa<> bet .
XgXa<> bi .
VhYa<> bia ,
VhXa<> bia .
WgXa<> bich .
YeZa<> bien .
Xeaa<> bieu .
YeZa<> bike ,
Xdaa<> bike .
Uhaa<> bill .
XeZa<> bills .
WgYa<> bim ,
WfZa<> bim .
Wfaa<> bin .
WgZa<> binh .
fXaZ<> binh kg
XfYa<> bit .
Xdaa<> bitcoin .
kTYZ<> bo #
QmXa<> bo .
gUaZ<> bo km
Xdaa<> boa .
Xeaa<> boba .
WfaZ<> boi .
UiXa<> bong .
VhYZ<> bonus .
Weaa<> book .
XeaZ<> books ,
WgYa<> books .
XfYa<> boots .
Xdaa<> bop .
VgaZ<> borrowed from
XeZa<> boss .
VgZa<> bot .
XfYa<> bottle .
XfYa<> bottles .
Ugaa<> bought .
VeXe<> bought of
bYab<> bought shares
XfZZ<> bowl .
XeZa<> box .
WiXa<> boxes .
Xdaa<> boys .
WhXZ<> bread ,
XfZZ<> bread .
XXhZ<> bread x
WgZZ<> breakfast .
Xdaa<> broadband .
Xdaa<> brother .
YdaZ<> brushes .
XgXb<> bua .
WfZa<> buffet .
Vfaa<> bui .
XgZY<> bulb .
VgaZ<> bulbs .
WgYa<> bun .
VgaZ<> bun dua
Tcfb<> buoi .
XeZa<> burger .
TlaW<> bus .
kUXZ<> bus feb
hUaa<> bus is
jTaZ<> bus was
daXa<> but .
XfYa<> buyt .
hYYX<> by .
dYaZ<> ca #
UhZa<> ca ,
dbWa<> ca .
eXaZ<> ca mau
gXaX<> ca tieng
WfZa<> cab .
WiZX<> cab sandwich
Vfaa<> cafe .
WfYa<> cai ,
ZZdY<> cai .
XeZa<> cake .
hVaY<> called times
WgYa<> cam .
Thaa<> came .
Xdaa<> camera .
WfZa<> camp .
UgZa<> can ,
daWa<> can .
eXaZ<> can tan
XeaZ<> candles .
XfZa<> canh .
cZaZ<> canin kg
kSYZ<> cao .
VhZZ<> cap .
VgZa<> car .
XeZa<> card ,
UhZa<> card .
WhYZ<> cards .
WgaY<> case instead
XfYa<> cash .
Vfaa<> cashback .
Weaa<> cat .
UjWa<> cau .
ViZY<> cay ,
UjXa<> cay .
Xdaa<> certificate .
WhXa<> cf .
Wfaa<> cha .
UiYa<> chai .
Weaa<> chain .
XfZa<> chair ,
WfZa<> chair .
WgaY<> chan .
fWaa<> chapter is
hUaZ<> chapter tonight
UhaZ<> charge .
Weaa<> charges .
VgZa<> chau .
VfZa<> chay .
hUaa<> chay cay
hVZZ<> chay km
WfZa<> che .
Wfaa<> check .
XfYa<> cheese .
XeYa<> chen .
Xeaa<> cheque .
Tceb<> chi .
TkZY<> chi cho
UjWa<> chia .
gYZX<> chia moi
WgYa<> chicken .
XeYa<> chiec .
Ydaa<> chien .
WgYa<> chieu .
Ycaa<> childcare .
Xdaa<> chim .
XeZa<> chips .
eYaY<> cho #
TkZY<> cho ,
SkZZ<> cho .
ZeZZ<> cho an
VgZa<> cho do
XfYa<> cho mua
gXaX<> cho ngay
lWbT<> cho nguoi
dZaY<> cho tien
Ycaa<> cho tieu
ccYY<> cho va
eXaZ<> cho vay
VfZa<> cho vi
XfYa<> chocolate .
WfaZ<> choi ,
UiZZ<> choi .
XfYa<> chong .
cZaZ<> chu #
bdXZ<> chu .
fWaY<> chu cho
VgZa<> chua .
WfZa<> chuc .
Xdaa<> chung .
fYaW<> chuong con
jVYY<> chup tam
bXeY<> chuyen .
Wfaa<> chuyen cho
XeZa<> chuyen tien
XeZa<> cigarettes ,
XeaZ<> cigarettes .
Xeaa<> cinema .
Xeaa<> ck .
adZY<> class .
iTaZ<> class has
WfYa<> cleaner .
WfZa<> close .
XeZa<> clothes .
XfaZ<> club .
WceY<> club a
ViYa<> cm .
hWYZ<> co ,
iXVa<> co .
eYaY<> co cai
kUYY<> co con
hYYY<> co dua
hXZX<> co nguoi
jSaZ<> co tap
YeYa<> co thoi
hVaZ<> co tieng
WgaY<> coat down
WiXa<> coc .
hWXZ<> code .
WjXY<> coffee .
WgaY<> coffee lunch
ViXa<> coffees .
WhZY<> coke .
WdZc<> collected from
fXaY<> com #
ccYX<> com .
Uhaa<> commission .
hUZZ<> con %
VgZa<> con ,
ViXZ<> con .
aWae<> con con
hXaX<> con ky
lTZY<> con ngay
fWZZ<> con trang
XfZZ<> concert .
dYaa<> cong #
SlWa<> cong .
Xdaa<> copay .
VhZa<> cost .
VhZY<> cost and
Ycaa<> costco .
UhZa<> course .
Weaa<> cousin for
UhZZ<> covered of
Ycaa<> crackers .
XfZZ<> cream .
XfaZ<> creams .
XeZa<> credit .
Ydaa<> credited .
YeZa<> crew .
Ycaa<> cty .
TjZa<> cu .
WhXa<> cu va
eXZa<> cua #
XeZa<> cua .
Xdaa<> cuc .
Wfaa<> cung ,
Ycaa<> cung .
XgXa<> cuoc .
XfaY<> cuoi #
VgYa<> cuoi .
UjXa<> cuon .
Xdaa<> curry .
WfZa<> curtains .
caZa<> cut .
eXaZ<> d #
UhYa<> d .
iUYa<> da #
WgYa<> da ,
TkYZ<> da .
gWaY<> da khoi
Vfaa<> dad .
fYXb<> dai .
XfYa<> dam .
VgZa<> dan .
Ugaa<> danh .
XgXa<> dao .
WWkY<> dao x
RkZa<> dat .
jUZY<> dat cai
TiZa<> dau .
SkXa<> day .
kUYY<> day nam
jTZZ<> day of
VhXa<> days .
ZgVa<> dc .
fXZZ<> deadline h
Weaa<> deal .
Xdaa<> delivery .
ViXa<> dem .
TjZa<> den .
Ycaa<> dentist .
WeZa<> dep .
Ugaa<> deposit .
Weaa<> desk .
XeZa<> detergent ,
dYaZ<> di #
Uhaa<> di .
jSZZ<> di buoc
eXaZ<> di cho
fXaY<> di km
eYaZ<> di tra
XdZa<> dia .
XdZa<> diapers .
gWaY<> did hours
hVaZ<> did push
gVaZ<> did squats
Vfaa<> diem .
WfZa<> dien ,
eYZZ<> dien .
WfZa<> dien nuoc
Xdaa<> diesel .
XeZa<> dieu .
Weaa<> dinh .
WhYZ<> dinner .
Ydaa<> dinners .
Xdaa<> distribution .
Weaa<> dividend .
Xdaa<> dividends .
mVWW<> do .
XgXa<> do xang
hYZX<> doan nguoi
WgZZ<> dog .
SkXa<> doi .
hUaZ<> doi phut
VhXa<> don .
Wfaa<> donated .
Wfaa<> donated to
WfZa<> donation .
Ubfa<> dong .
cbYa<> door .
gYaW<> dot #
Weaa<> down .
Weaa<> down for
hUaZ<> drank coffees
XdZa<> dress .
WgYa<> drinks .
XfYa<> dryer .
Xeaa<> dt .
UiYa<> du .
Waea<> dua ,
jUcW<> dua .
baaY<> dua bao
UiZZ<> dua cho
ViYY<> dua khoi
jUXa<> dua thoi
VgZa<> duc .
Vfaa<> dues .
WfZa<> dui .
Vfaa<> dung .
WhXa<> duoc .
Ycaa<> duoc :
jXbU<> duoc cai
Vgaa<> duoc cua
jUZY<> duoc diem
eSZe<> duoc ky
kSZZ<> duoc like
XfZa<> duoc nam
VhYa<> duoc nha
gVZZ<> duoc thang
iUaZ<> duoc tieng
hUaZ<> duoc trang
Xdaa<> duoi .
UhZa<> duong .
eXaZ<> duong kg
dcXY<> each .
caYZ<> earned .
Wfaa<> earned and
Xdaa<> earned at
Xeaa<> earned from
Ydaa<> earned on
Vgaa<> earned this
Weaa<> editing .
WjYX<> eggs .
XeZa<> elec water
WfZa<> electric .
XdZa<> electricity .
XeZa<> eleven .
Ucda<> em .
VhZZ<> entry .
YdZa<> exam .
Weaa<> expense a
YeZa<> extra .
Xdaa<> extra for
eYaX<> f #
gVaZ<> failed tests
Weaa<> fair .
Weaa<> family .
Xeaa<> fb .
XjYW<> feb .
WhYZ<> fee ,
SkZZ<> fee .
XeZa<> fee for
Xeaa<> feed .
Vfaa<> fees .
iTaa<> fever .
XWiZ<> film each
Vfaa<> filter .
Xdaa<> finance .
Ycaa<> fine .
dYaZ<> first #
WgZZ<> fitting .
XeZa<> flakes .
fXaY<> flat #
dbZX<> flat .
XeaZ<> flight .
XdZa<> flowers .
Vfaa<> flyers .
WgZZ<> food ,
ViYY<> food .
XgYZ<> food litter
VgaZ<> for !
eXaY<> for #
VhaY<> for (
gZZX<> for ,
XeTg<> for .
SjXd<> for and
aiXV<> for at
WfaZ<> for btw
iTaZ<> for but
dSeb<> for days
hVaY<> for dinner
eYaY<> for fifty
kVaW<> for hours
jUZY<> for minutes
eYaY<> for months
XWZi<> for nights
dVZc<> for of
ZcaZ<> for ok
dbYZ<> for on
iXZV<> for people
bdYY<> for please
WfZZ<> for tbh
UhaZ<> for this
VhaY<> for to
adaX<> for today
WgYa<> for ugh
iXaV<> for weeks
gVaZ<> for years
Vgaa<> for yesterday
Weaa<> found .
Xdaa<> found in
VfaZ<> found on
YdZa<> friend .
oSVZ<> from .
dcYY<> from to
YeZZ<> fruit .
XeaZ<> fuel ,
VhZZ<> fuel .
Vfaa<> fund .
VhXa<> g .
gWYa<> ga ,
VhYa<> ga .
fYaX<> ga kg
YeYa<> ga q
TiZa<> gai .
gWaZ<> gai tuoi
XfYa<> game .
VhYa<> games .
Xeaa<> gan .
ViYa<> gao .
fXaY<> gao kg
caZZ<> gas ,
TiZZ<> gas .
WfZa<> gas on
VhYa<> gave .
Wfaa<> gave for
UiaZ<> gave to
Ycaa<> gay .
ZfWa<> gb .
gWZZ<> gb gb
WgaZ<> gel .
WgYa<> ghe .
fWaZ<> ghe lit
kTZY<> ghi ban
UgZa<> ghi tien
gVaa<> gia %
aeWa<> gia .
jVWa<> gia /
gWaY<> giam %
WgYa<> giao .
VfZa<> giat .
dYaZ<> giat kg
jTaY<> giay #
Ugaa<> giay .
gVaZ<> giay cai
gXZY<> giay giam
Weaa<> giay hom
UhZa<> gio .
Ycaa<> gioi .
Xeaa<> girl .
XfYa<> girls .
WgYa<> glasses .
VfaZ<> gloves .
XgZY<> glue .
XeZa<> go ,
kTXa<> goc )
Vfaa<> goc .
TkXa<> goi .
kWaV<> goi buoi
iSZa<> goi cuoc
TiYa<> gop .
VhZa<> gop tien
TgWf<> got .
gWaY<> got at
ZeYZ<> got back
iVaX<> got coffees
TiZa<> got for
SlYY<> got from
hUaZ<> got hours
Tiaa<> got off
iYYW<> got out
VgaZ<> got selling
UhaZ<> got today
Xdaa<> grab .
Weaa<> grave .
WfZZ<> grease .
XeZa<> groceries .
Xeaa<> guests .
UiXa<> gui .
ZdaY<> gui me
Weaa<> guide .
Xdaa<> guitar .
XgZY<> gun .
Xeaa<> guy .
WfZa<> gym ,
WfZa<> gym .
hVaY<> gym thang
daYZ<> h ,
hZUa<> h .
cYaa<> had .
VgZa<> had off
XfZZ<> haircut .
bdYZ<> half .
XeZa<> hall .
Thaa<> han .
dYaY<> han nam
gXaX<> han thang
WgYa<> hand .
Ugaa<> hang .
jUaX<> hang nguoi
UkWa<> hanh .
fWaZ<> has bugs
hUaZ<> has cats
eXaa<> has fever
gVaZ<> has kids
hUaZ<> have kids
cVZd<> hay bales
gWaY<> he #
Ydaa<> he .
gWZZ<> hen h
XeZa<> heo .
UhZa<> her .
gYYY<> her of
fWaZ<> here years
ebWZ<> het ,
TlXa<> het .
UiZZ<> het do
VgZa<> het nha
Vgaa<> het tien
hWbX<> het to
ViZZ<> het va
Xeaa<> het voi
UiZa<> hiem .
gVaa<> highway is
WgYa<> him .
XeZa<> hinh .
WgaY<> hire .
cZZa<> his .
WfZa<> his back
VgZa<> his for
gXZY<> his of
VhYa<> ho .
XXag<> ho ngay
UiZZ<> hoa ,
ccYY<> hoa .
UhZa<> hoan .
Weaa<> hoan vi
VgZa<> hoc .
Xeaa<> hoi .
VgaZ<> home .
XeZa<> hon .
fWaZ<> hong %
UhZa<> hong .
WfZa<> hop ,
Scfb<> hop .
iWXY<> hop gio
Ydaa<> hosting .
Xeaa<> hotel ,
XfYa<> hotel .
WgaZ<> hotel breakfast
VhYa<> hour .
UiYZ<> hours .
VgaZ<> house .
gVaZ<> house has
XeZa<> hpg .
UjXa<> hrs .
WgXa<> hu .
Ycaa<> hue .
Xdaa<> hui .
Zcaa<> huong .
Ycaa<> huu .
Xdaa<> huy .
jSZZ<> huyet .
Wfaa<> ice .
jTZZ<> im .
gXXZ<> in .
ZdZZ<> in for
UjXa<> inch .
Ugaa<> income .
VgYa<> instalment .
VhZa<> insurance .
Xdaa<> insurance this
WfZa<> interest .
VhZa<> internet .
eXZZ<> invoice paid
eXaZ<> iphone #
eYaY<> iphone cu
fWaZ<> iphone gia
acZa<> is #
gWYa<> is ,
jWXZ<> is .
iUYa<> is a
fWaZ<> is cm
fVaa<> is in
fWaZ<> is months
fWaa<> is tbh
jTaY<> is today
Weaa<> isa .
ViXa<> it .
Xeaa<> jacket .
WfaZ<> jacket reduced
Weaa<> jar .
XgZZ<> jars .
Weaa<> job .
XeZa<> juice .
Vgaa<> just for
acZZ<> k #
VhYa<> k .
hWaY<> k ly
hVaY<> k to
XfYa<> karaoke .
Vfaa<> ke .
VhYa<> kem .
UiZZ<> keo .
XgXa<> ket .
VgYa<> kg ,
TkXa<> kg .
WfYa<> khac .
VhZa<> khach ,
UiYa<> khach .
UhZa<> kho .
WgXa<> khoa .
XeZa<> khoan .
Xeaa<> khoang .
hVaY<> khoang nguoi
WfZa<> khoi .
iXaW<> ki #
Weaa<> ki .
UjXa<> kids .
Xeaa<> kiem .
iUbX<> kiem thang
YeYa<> kieu .
Xdaa<> kim .
XeZa<> kitchen .
Weaa<> knocked off
XfaY<> kombucha .
hXZX<> ky #
hcUY<> ky .
eZaX<> ky :
UkXa<> l .
fWaZ<> l mieng
VhXa<> la ,
daXa<> la .
Vfaa<> la a
Weaa<> lac .
Ycaa<> lad .
gWaY<> lai %
XgYa<> lai .
Wfaa<> lai cho
XeZa<> lai hom
WgZa<> lai tien
WgYa<> lam .
gZaV<> lam ngay
jTZZ<> lam tieng
WgZa<> lamp ,
WhZY<> lamp .
VjWa<> lan .
Uhaa<> landed .
hTZa<> lands .
XeZa<> lang ,
WgYa<> lang .
TiZa<> lanh ,
TjYa<> lanh .
iTaZ<> lanh do
Tiaa<> laptop .
hTaZ<> laptop giam
Vfaa<> last on
kTZY<> lat n
Xeaa<> latte .
UiYa<> lau .
TkXa<> lay .
WfYa<> lb .
UiYa<> le .
hUZa<> leaves .
XfaY<> left .
fVZa<> len .
gZUa<> len mot
eZYa<> len roi
VgaZ<> lent to
Ydaa<> leo .
Weaa<> lesson .
eYaY<> level #
gVZa<> level done
Wfaa<> licence .
Weaa<> lidl .
XfYa<> lieu .
WgaY<> light .
Weaa<> limit .
Vgaa<> linh .
UhaZ<> list .
UjWa<> lit .
VbfZ<> litres .
WiZX<> litter .
TkWb<> lo .
Xdaa<> loa .
WhXa<> loc .
eYaZ<> locker .
Xdaa<> locks .
WfaZ<> log for
VhXa<> loi .
VgZa<> lol .
UiXa<> lon .
Ycaa<> long .
eYaY<> lop #
UhZa<> lop .
jWYY<> lop a
kRaa<> lop chieu
fWaZ<> lost kilos
hUaZ<> lost nil
UiYa<> lost on
jSaZ<> lost this
Weaa<> lottery .
YeZa<> lua .
ViYZ<> luc .
oPYZ<> luc gio
jUYZ<> luc h
UhYa<> lunch .
Vfaa<> lunch ty
YeZa<> lung .
UjXa<> luon .
Xdaa<> luong !
caaY<> luong ,
WfZa<> luong .
Xdaa<> luong nha
VhZZ<> luong thang
VgaZ<> luong thuong
XgXa<> luot .
XeZa<> lut .
TkXa<> ly .
cZaZ<> m #
TlYY<> m .
iTaZ<> m now
cZZa<> ma .
Vgaa<> macbook .
Weaa<> machine .
XfYa<> made .
VfaZ<> made from
Vgaa<> made on
Weaa<> made selling
Weaa<> made this
VhZZ<> made today
Weaa<> made yesterday
Ydaa<> magazine .
VhXa<> mai .
iWYY<> mai h
XeZa<> makeup ,
XeZa<> makeup .
UjXa<> mam .
fZXa<> man .
WgYa<> mang .
hUaZ<> mang tieng
fXaY<> march #
XeaZ<> march .
XeZa<> marketplace .
ccWb<> mat .
VgZa<> mat tien
WfZa<> mattress .
ViXa<> mau .
dZaZ<> may #
cbYZ<> may .
fZaW<> may bo
iWZX<> may cat
fXaY<> may di
dZaY<> may ngay
YdZa<> mbb .
Xeaa<> me !
bcYa<> me ,
aacY<> me .
TjZY<> me and
XfZZ<> me at
YhXZ<> me for
Xeaa<> me interest
VgZa<> me on
VgaZ<> me this
WgZa<> me to
Weaa<> me today
Xdaa<> me xx
XfYa<> meat .
XgYa<> medicine .
hWXa<> meeting room
Xeaa<> mem .
WgZa<> meo .
YeYa<> met .
Weaa<> meter .
UlVa<> mi .
TjZZ<> mi dua
Xdaa<> mia .
XiVb<> mieng .
Vgaa<> milk .
YfYa<> mince .
TjYa<> minh .
Vfaa<> minh huhu
UiYa<> minh nha
kSZZ<> minh tuoi
fWaZ<> minus out
Xdaa<> missus .
ViXa<> ml .
ViXa<> mm .
Weaa<> mo .
beVZ<> moi .
WfZa<> mom .
XfXa<> mon .
UiZZ<> money .
WgYa<> monitor .
VgZa<> month .
VgZa<> monthly .
XfYa<> months .
XfaZ<> morning .
Wfaa<> mortgage .
XagX<> mot .
YdZa<> movie .
XfZa<> mower .
UiYa<> mua .
iXaV<> mua cai
eZaY<> mua can
iYaU<> mua chi
bbaX<> mua co
fZaW<> mua con
hWbX<> mua cp
XVah<> mua kg
jTZZ<> mua ngay
iTaZ<> mua qua
UhaZ<> muc .
XfYa<> mui .
WgZa<> mum .
fZZX<> mung .
gXZZ<> mung moi
eYYa<> muoi .
ThZa<> muon .
Vfaa<> muon mua
YeZZ<> museum .
dYZa<> my .
Ugaa<> my back
cZZa<> my for
eaZX<> my of
XfZZ<> myself .
WfZa<> n .
hVaY<> n d
Xdaa<> na .
XeaZ<> nachos .
jWVZ<> nam .
TiYa<> nang .
lSZY<> nang ky
Weaa<> nanh .
acYa<> nay .
dYaZ<> nay do
hUaZ<> nay gio
Weaa<> nay nha
gVaZ<> need eggs
Weaa<> needles .
fWaZ<> nem #
XeZa<> net .
Ydaa<> netflix .
eXaZ<> new #
cbYZ<> new .
XeZa<> ngan .
fXaZ<> ngan ky
gaUa<> ngay .
VgZa<> nghe .
XgXb<> nghi .
WfYa<> nghiep .
WgYa<> ngo .
cZZa<> ngoai .
daYa<> ngot .
fSgW<> nguoi ,
RegZ<> nguoi .
XeYa<> nguyen .
SjZa<> nha ,
acZa<> nha .
fWaY<> nhac h
fYYZ<> nhan .
UiZa<> nhan tu
UhZa<> nhap .
dZaY<> nhap thung
VhYa<> nhap tu
UhZa<> nhat .
hUaZ<> nhat tuoi
WgZZ<> nhau .
kUYX<> nhau nam
Xdaa<> nhiet .
Wfaa<> nho .
hVaY<> nho gb
WgZa<> nhot ,
VgZa<> nhot .
WgYb<> nhua .
fWaZ<> nhua cai
Xeaa<> nhung .
Xdaa<> nhuom .
WfYa<> ni .
Xdaa<> night .
WhWa<> nights .
fXaY<> no #
eYaY<> no ,
bcXa<> no .
hWYZ<> no paid
Weaa<> noi ,
VhYa<> noi .
UiYa<> nong .
lQZZ<> nong do
WgYa<> noodles .
XeZa<> nop .
fYYZ<> not .
Wfaa<> note for
VhYa<> nua .
fXZZ<> number ,
lQZZ<> number .
XfYa<> nuoc ,
TjZZ<> nuoc .
WfZa<> nuoc thang
Xdaa<> nuong .
TiaZ<> o .
fYZY<> of #
jUYY<> of ,
iZVY<> of .
gVZa<> of a
eXZZ<> of for
SjaZ<> of from
kUXZ<> of in
UhZZ<> off of
Ydaa<> office .
VjYY<> oil .
fXZZ<> oil l
Weaa<> om .
caYa<> on ,
caYa<> on .
bdXa<> one .
XgYa<> ones .
UhYa<> ong .
XeYa<> onions .
Xeaa<> online .
UiYa<> only .
gVaZ<> only days
fWaZ<> only hours
fWaZ<> only more
fWaZ<> only pages
Vfaa<> order .
gXZY<> our of
TjZa<> out .
VgaZ<> out for
nRWZ<> over .
hUaZ<> over on
WfZZ<> over this
WgYa<> overtime .
fWaZ<> p #
dZZZ<> p .
VjWa<> pack .
Weaa<> package .
YeYa<> packs .
lQZZ<> page .
WgYa<> paid ,
SkZa<> paid .
WfaZ<> paid at
SmYY<> paid for
Wfaa<> paid rent
dZZZ<> paint .
XgYZ<> paper .
Weaa<> paracetamol .
XeZa<> parking ,
WgZZ<> parking .
VhYa<> part .
XeYa<> parts .
UhZa<> pass .
gWaZ<> past .
SkZa<> pay .
caZZ<> pay for
Wfaa<> paycheck .
UhZZ<> paying for
VgZa<> payment .
bcaX<> payment of
Xeaa<> payout .
XdZa<> payout for
XfYa<> pcs .
Xdaa<> pension .
WiXZ<> people .
Weaa<> permit .
WfZZ<> petrol ,
VgZa<> petrol .
Ycaa<> pham .
XeYa<> phan .
Xdaa<> pharmacy .
Xdaa<> phat .
jTZZ<> phe #
VhYa<> phe ,
SlXa<> phe .
SjaZ<> phe dua
gXaX<> phe ly
gWZZ<> phi #
TjYa<> phi .
Ycaa<> phieu .
Xeaa<> phim ,
WiWa<> phim .
Vfaa<> phim chieu
ViXa<> pho ,
VhZZ<> pho .
TiaZ<> pho dua
caZZ<> phone .
fWaZ<> phong #
VhYa<> phong ,
eWdX<> phong .
jUZY<> phong nguoi
iVXZ<> phong tang
dYaZ<> phong tra
eYaY<> phong tuan
XfaY<> photos .
Xeaa<> phu .
XfYa<> phuc .
XeZa<> phuong .
XeYa<> phut .
XfaY<> picks .
Xeaa<> pie .
Vfaa<> pin .
Xdaa<> pint .
YfYa<> pints .
dZaZ<> pitch .
XeZa<> pizza ,
XgYZ<> pizza .
XgYZ<> pk .
Xdaa<> place .
WgaY<> plasters .
Wfaa<> plate .
jUZX<> platform .
fXaY<> plot b
Weaa<> plugs .
YdZa<> plumber .
WgZY<> plus tip
XfaY<> pot .
dYaY<> potatoes kg
Weaa<> prescription .
XdZa<> present .
jVYZ<> pressure over
cbYZ<> price .
XgYa<> prize .
iTaZ<> pulse .
fZZX<> pump .
Xeaa<> put .
VgZa<> put down
Sjaa<> put in
Wfaa<> put into
Wfaa<> put on
eZaY<> q #
gYaW<> q .
SkZa<> qua .
Vfaa<> qua tuan
eYXa<> quan .
Weaa<> quarterly .
WfaZ<> quat ,
XeZa<> quat .
Vfaa<> quay .
ViXa<> que .
Weaa<> quoc .
Ydaa<> quolo .
gUaa<> quoted for
gYaW<> quy #
XfXa<> quyen .
RkZa<> r .
WgYa<> ra .
Uhaa<> ra mua
Xeaa<> rac .
WgaY<> raffle .
Wfaa<> ram .
fXaZ<> ram gb
XeZa<> ramen .
XfYa<> ran .
gVaZ<> ran km
WgZZ<> rang ,
WgYa<> rang .
iUZZ<> rate .
XeZa<> rau ,
UiZa<> rau .
VgaZ<> rau dua
fWaZ<> read pages
Xdaa<> rebate .
Vgaa<> received .
Vfaa<> received from
Weaa<> received this
Ycaa<> received yesterday
Weaa<> recieved from
Vgaa<> record for
WfZa<> refund for
Ugaa<> refunded .
Ydaa<> registration .
Weaa<> removal .
Uhaa<> renewal .
WgZZ<> rent ,
UhaZ<> rent .
VgaZ<> rent a
Xeaa<> rent for
WiZX<> rent now
WhZZ<> rental .
WfZa<> repair .
Weaa<> replaced .
Weaa<> resoled .
VhYa<> returned .
XfaY<> ribbon .
XeYa<> rice .
WfZa<> rice and
Xdaa<> robux .
adYa<> roi .
Vgaa<> roll .
XeaY<> rolls .
Weaa<> roof .
fXYa<> room $
hWYZ<> room ,
iXXY<> room .
gUaa<> room is
eXaZ<> room paid
WfYa<> round .
Weaa<> royalties .
UjXa<> run .
Xdaa<> ruou .
UiYa<> s .
jSaa<> s and
eXaZ<> s degrees
Rjaa<> s for
dYaZ<> s of
hVaZ<> s outside
hUYa<> sac #
Xdaa<> sac .
VgYa<> sach .
Ycaa<> salad .
Ydaa<> salaries .
WgZZ<> salary ,
UgZa<> salary .
ViaY<> salary bonus
gWaY<> sale %
Ugaa<> sale .
eWaa<> sale percent
Weaa<> sallary .
Ugaa<> salry .
eYZZ<> san #
WgYa<> san .
XgZZ<> sandwich .
XeYa<> sandwiches .
ViWa<> sang .
ZXZf<> sang me
YfXa<> sanh .
WfYa<> sao .
VgZa<> sat .
Weaa<> saturday .
XgXa<> sau ,
TjYa<> sau .
hVYa<> sau gio
gXaX<> sau thang
XfaZ<> sauce .
Vgaa<> save for
Xeaa<> savings .
WfZa<> say .
Xdaa<> scholarship .
XfYa<> school .
XfYa<> scooter .
hWYZ<> score to
hUaa<> scored .
gVaZ<> scored goals
dYaa<> screen .
XgZZ<> screenwash .
gVaZ<> season is
Vgaa<> send for
caZZ<> send to
Vfaa<> sent .
Weaa<> sent back
Uhaa<> sent for
Xdaa<> sent home
Vgaa<> sent last
UhaZ<> sent to
Xdaa<> seo .
Weaa<> sep .
Vgaa<> service .
WfZa<> shampoo .
WfZa<> share .
Xdaa<> sheets .
Weaa<> shift .
TjaZ<> ship .
Xdaa<> shirt .
XeZZ<> shirts .
XeaZ<> shoes (
XeZa<> shoes ,
WgZZ<> shoes .
Ydaa<> shopee .
Xeaa<> shops .
UjZZ<> show .
Ydaa<> show total
Xdaa<> sim .
iTaa<> since .
iVaY<> sinh #
WfZa<> sinh .
aeaX<> sinh may
XfZZ<> sister .
jVZX<> size #
hXZX<> size ,
jUZY<> size .
fWaZ<> slept hours
eXaZ<> smoking weeks
XfaZ<> snacks .
gYaW<> so #
nWVX<> so .
TkYZ<> so for
fXbW<> so to
lRZZ<> so tre
Xeaa<> soap .
VhZZ<> socks .
XeaZ<> sofa .
TlWa<> sold .
ZXdb<> sold jars
VgZZ<> sold worth
Xeaa<> som .
Vgaa<> son .
pQWZ<> sot do
VfZa<> spent .
Vgaa<> spent at
XhYX<> spent on
Weaa<> spent this
hWZZ<> spf #
WgaZ<> sponges .
Xeaa<> spotify .
hVZZ<> st #
bbaY<> st .
XfZZ<> stall .
YeZZ<> stamps ,
XgYa<> stamps .
Xeaa<> station .
Weaa<> stipend .
gXaW<> story tickets
Xeaa<> strings .
Weaa<> strips .
XeZa<> stuff .
VgZa<> su .
VjYZ<> sua ,
UiYa<> sua .
XgXa<> suat .
VgZa<> sub .
Weaa<> subs .
Weaa<> subscription .
gVaZ<> sugar .
WgXb<> sugars .
Weaa<> suit .
YeZa<> supplies ,
YeaY<> supplies .
Ycaa<> support .
Weaa<> sushi .
Xdaa<> sv .
WgYa<> swimming .
iXaV<> t #
afXY<> t .
Xeaa<> t tien
VfZa<> ta .
Vfaa<> tablets .
Wfaa<> tac .
Xdaa<> tai .
Xeaa<> takeaway .
TjYa<> tam .
daXb<> tan .
iYYW<> tang .
WgYa<> tap .
XeaZ<> tape .
VgYa<> tat .
XfYa<> tau .
Uhaa<> tax .
UhaZ<> taxi .
WgYa<> tay .
gVaY<> te #
XeZa<> te .
UiZZ<> tea .
Xdaa<> team .
fVaa<> temperature ,
eYYa<> ten .
Xeaa<> tenant .
WeZa<> test ,
Wfaa<> test .
VgZa<> tet .
daXa<> th .
Xeaa<> thai .
hWaX<> thang #
WgZY<> thang ,
fcWX<> thang .
hVaX<> thang :
fXaX<> thang da
eYaY<> thang nhan
dXaa<> thang ve
cZZa<> thay .
lUXY<> the .
UhZa<> the back
iVXa<> the bus
Siaa<> the chieu
iWYY<> the film
Tcfa<> the for
Vfaa<> the from
Vgaa<> the he
TjZZ<> the i
fYaX<> the of
jTXa<> the show
hWZY<> the st
mUXX<> the th
cZaZ<> the year
SkYZ<> them .
adaX<> them chi
Xeaa<> them the
Weaa<> them tien
ViZY<> then on
WfZa<> theo .
XfZa<> thi .
WgYa<> thieu .
VgZZ<> thing .
WfZa<> thit ,
Weaa<> thit .
bcXZ<> tho .
TjaZ<> thoai .
iTZZ<> thoai sale
lQaZ<> thoi .
Weaa<> thru .
iXaV<> thu #
cfWX<> thu .
jTZZ<> thu an
iWaW<> thu luc
XfZZ<> thu tien
dYaY<> thu tieu
Vfaa<> thua .
VfZa<> thuat .
ViXa<> thue .
UhYb<> thung .
iVYZ<> thung chai
fWaZ<> thung goi
eXaZ<> thuoc #
TjYa<> thuoc .
jSaa<> thuoc tuan
UhZa<> thuong .
XfXa<> thuong nha
YdZa<> ticket ,
VgZa<> ticket .
WkVZ<> tickets .
eWfW<> tickets each
XYXi<> tickets x
Weaa<> tiem .
UiZa<> tien .
UjXa<> tieng .
Weaa<> tieu .
Wfaa<> tieu cho
Vfaa<> tieu o
VgZa<> tieu vao
gXZZ<> till ,
Weaa<> till .
iTZZ<> tim .
WfZa<> time .
Xeaa<> tin .
UkYX<> tip .
XgZY<> tipped .
UjYZ<> tips .
Xdaa<> tithe .
Xdaa<> tncn .
dcWZ<> to ,
kYUY<> to .
iVXa<> to a
iUYa<> to from
Rjaa<> to this
Weaa<> to today
WgXb<> toan .
WgZa<> toc .
TiYa<> today .
ZXfa<> today each
UjYa<> toi .
jWZX<> toi h
Vfaa<> toi tien
Weaa<> toll .
VhXa<> tom .
eYaY<> tom thung
VhZa<> ton .
Weaa<> ton de
cbXa<> tong .
Vfaa<> tonight .
VjXY<> took .
UiaY<> took at
Wfaa<> took for
dZaY<> took off
jTaZ<> took photos
XeaZ<> tools .
WgYa<> total .
Wfaa<> total for
VhXa<> towels .
WfZa<> toys .
WfaZ<> tra ,
TkXa<> tra .
Vfaa<> tra cho
Wfaa<> tra no
XfZZ<> tra roi
ZeZY<> tra tien
UiYa<> trai .
Xeaa<> trai tien
XdZa<> train .
VgaZ<> tram .
ebWZ<> trang .
TiaZ<> transferred to
UhZa<> tre .
oRUb<> tren .
Ydaa<> tri .
jYaT<> trieu nguoi
XeZa<> trinh .
Weaa<> tro .
dbZW<> tro phong
Weaa<> tro roi
mQZZ<> troi do
fYZY<> trong nam
ViXa<> tru .
UiZZ<> trua #
UiaY<> trua ,
WfZa<> trua .
WfZa<> truck .
VgZa<> trung ,
VjWb<> trung .
gVaZ<> trung qua
gVaY<> trung vi
eZXa<> truoc .
Weaa<> truong .
kUVa<> tu .
hWYZ<> tu gio
fXZZ<> tuan #
aeWa<> tuan .
XeZa<> tuc .
iTZa<> tues .
VjXa<> tui .
UhYa<> tuoi .
Weaa<> tuong .
fVaa<> turned on
hTaZ<> turned yesterday
WhXa<> tuyp .
WgaZ<> tv ,
VhYa<> tv .
VgZa<> two .
XfZa<> tyres .
eYaZ<> u s
XeaZ<> uber to
Xdaa<> umbrella .
VgZa<> ung .
WfZa<> unit .
jSaa<> uong ly
hWZZ<> up %
SjZZ<> up .
caZa<> up for
Weaa<> update .
YdZa<> upstairs .
ViWa<> us .
Weaa<> us for
Vgaa<> used for
VgZZ<> va .
WjYY<> va cho
Wfaa<> vai .
VgZa<> van .
eaYY<> vang .
WfZa<> vat .
TiZa<> vay .
VgZa<> ve ,
SkYa<> ve .
jUYZ<> ve khuyen
Xeaa<> vegetables .
Ydaa<> vet .
VhYa<> vi .
XeZa<> viec .
SkYa<> vien .
Weaa<> viettel goi
Ycaa<> visa .
XfYa<> vit .
XeZa<> vitamin .
WeaZ<> vitamins ,
Wfaa<> vitamins .
Vfaa<> vo ,
UhZa<> vo .
Vfaa<> vo tien
dbWa<> voi .
XfYa<> von .
Ycaa<> vot .
WgZa<> vu .
Ycaa<> vuon .
Xeaa<> vy .
XfXa<> w .
Wfaa<> wage .
VgZa<> wages .
gVaa<> waited minutes
gVaZ<> walked miles
Xdaa<> wallet .
hVZZ<> want for
YcaZ<> wanted for
gVZa<> wants for
hVYa<> was )
iUZZ<> was ,
ZgXY<> was .
UjYZ<> was and
TjaY<> was for
Thaa<> was in
hVZY<> was last
Weaa<> was please
XfZZ<> wash .
VgZa<> watch .
gVaZ<> watched episodes
dZZa<> water ,
TjZZ<> water .
Weaa<> water internet
VfZa<> wave .
Weaa<> wedding .
TiZa<> week .
jTZZ<> week of
Vgaa<> weekend .
XfYa<> weeks .
eWaa<> weigh kilos
fWaa<> weighs kilos
XeaZ<> well from
hWYa<> were )
gWaZ<> were people
eYaY<> whey lbs
Wfaa<> white .
WfZa<> wifi .
cZYa<> win .
WhYZ<> wine ,
WgYZ<> wine .
WgaY<> wipes .
TjZZ<> with .
fXbX<> with sugars
WgYa<> wks .
dZYa<> won .
Wfaa<> won at
Ugaa<> won in
bcXa<> won on
jVYZ<> won to
Weaa<> won yesterday
VhZa<> work .
gWaY<> worked hours
mWUY<> x #
bXXf<> x ,
SJnn<> x .
oXVV<> x =
eWYb<> x and
WZZg<> x at
gZYY<> x cm
hZXX<> x x
VgZa<> xa .
XfYZ<> xach .
WfZa<> xam .
VhZa<> xang ,
acYa<> xang .
XhWa<> xang di
gXaX<> xang lit
Vfaa<> xanh .
TjYZ<> xe ,
SkZa<> xe .
fXaZ<> xe banh
nSZW<> xe cho
dYaZ<> xe gac
gXaX<> xe lo
hXaW<> xe ngay
Weaa<> xe nhe
iUZZ<> xe phut
iTZZ<> xem tap
Ydaa<> xeo .
WfZa<> xi .
Xdaa<> xin .
XeZa<> xl .
XeZa<> xoay .
VgZa<> xoi .
Weaa<> xom .
Weaa<> y .
Weaa<> year .
Vfaa<> zorblax .
WOmd<@
TgZc<@alcohol and going out
gZWa<@asking
UjeU<@baby things
SkZZ<@benefits and allowances
ZfWa<@bills phone and internet
bYZb<@buying
XfcW<@car fuel and parts
ZiWW<@clothes and shoes
dZUe<@correcting
WkaU<@cosmetics and hair
YcZb<@deleting
YkWV<@drinks
cdWZ<@electronics
abaY<@family
caZZ<@feelings and greetings
Tgba<@friends and flatmates
XgeU<@games music and films
XfXc<@gifts and occasions
ZcZa<@giving money
WgbX<@groceries
eZYZ<@health and units
ZeXb<@hobbies and garden
XgZY<@household things
ZgaV<@insurance taxes and fees
aeXa<@loans and debts
WlXW<@meals and snacks
ahaT<@medicine and doctors
XfcW<@people and firms that pay
WgaY<@people one pays
UeZc<@pets
bfXX<@places
acZZ<@receiving money
cdYX<@refunds and paybacks
ahXW<@religion and donations
ZbXd<@rent and housing
YhVa<@repairs and services
ceYX<@savings and investments
WfYb<@school and books
YhWY<@shops and brands
YfYY<@sports
XhYX<@subscriptions
dZYa<@times and dates
cgWX<@tools and materials
WgZa<@transport
YfaX<@travel
WgYZ<@wages and income
gZZW<@weather and sport results
gWUf<@wishing and planning
Vdac<@work done for others
ibZT<a
hWYZ<abou*
hWYZ<about
Xdaa<acco*
XeZa<accountant
UjZY<add
WeZa<adob*
WfZa<adobe
VeYe<ads
jWZX<adul*
iWZX<adults
bgYW<afte*
bfYW<after
YfXb<agai*
XeXb<again
bdZY<agen*
adZY<agency
ZeaX<airb*
YeaY<airbnb
WfZZ<airp*
XfZZ<airport
ebYY<albu*
ebYY<album
dXYc<all
Ugaa<allo*
Vgaa<allowance
ZeZY<also
WeXd<alte*
gYXZ<am
Vfaa<amaz*
Vfaa<amazon
edXV<an
dlUS<and
gZZW<anh
afZW<anot*
afZW<another
ZfYX<anti*
ZeaX<antibiotics
fbXW<ao
mRZY<ap
cZaZ<app
WgZa<appl*
ZeZY<apro*
WfZa<apron
XgZY<aqua*
XgZY<aquarium
gSXf<are
YfZY<arri*
XeZa<arrival
Xdaa<arrived
hUaa<aski*
hTaa<asking
cbZY<asse*
cbZY<assessment
hAni<at
hUaZ<ate
fZZY<audi*
Ycaa<auto
iaYU<b
aaeW<ba
Weaa<baby
YaXf<baby*
ZZYe<babysitter
fZZW<bac
WiYZ<back
WiYY<bag
bfWY<bags
TVgg<bai
adZY<bake*
WgZZ<bakery
dZZa<bala*
WgXa<bale*
XhZY<ball*
WgaY<balloons
XeZa<balls
fUdY<ban
XhYY<bana*
bcZY<band
XhYZ<band*
YfZY<bands
ZgZW<bang
gZYX<banh
ViXa<bank
Sgda<bao
VhYa<bap
bdYY<bar
XeZa<barb*
XeZa<barber
Xdaa<bask*
XfXa<bat
YfZY<batt*
VgYa<batteries
abaY<battery
jTaY<bau
ZcdW<bay
eZaY<bbq
hUdW<be
adYa<bean*
adYa<beans
WfZa<bed
WefV<beer
YfYZ<beer*
YfYZ<beers
WgZZ<belt
hWYZ<benc*
fXZY<bench
WgZZ<bene*
XfZZ<benefit
Xdaa<benefits
ZeZY<benh
ZXZf<bep
Ugaa<bet
hWaY<betw*
hWaY<between
hWZY<bhxh
ViWa<bi
ajXV<bia
fYXa<bib
ViXa<bich
ZgYY<bien
VhZZ<bieu
fXaY<big
WiYY<bike
ZfXY<bill
XfZa<bill*
XeZa<bills
TlYY<bim
eZZY<bin
Weaa<bing*
Weaa<bingo
XbXg<binh
aYeZ<bird*
aXeY<birds
Weaa<birt*
bcZY<biry*
bbZY<biryani
acZZ<bisc*
caZZ<biscuit
Xeaa<biscuits
XfYa<bit
Xdaa<bitc*
Xdaa<bitcoin
eZZY<blac*
YbdY<blad*
YbdX<blades
WfZa<blea*
XfZa<bleach
ebYX<bloc*
hWZX<block
gaWY<bo
Ugaa<boa
XeZa<boat
Weaa<boba
ThWd<boi
acZZ<boil*
ZdZZ<boiler
YdaZ<bom
bdZX<bon
bfYX<bong
ViYZ<bonu*
VhYZ<bonus
YgYY<book
YhYX<book*
WiZY<books
Tccd<boot*
WXde<bootcamp
VhYa<boots
XeZa<bop
VgaZ<borrowed
XgXa<boss
faZW<bot
afXY<bott*
WgYZ<bottle
XfYa<bottles
cZWe<boug*
bZWe<bought
ViYZ<bowl
WgYa<box
Vbfa<boxe*
VbfZ<boxes
Weaa<boy
WcYe<boys
Weaa<bran*
RggW<brea*
RfhW<bread
VjYZ<breakfast
WfYa<broa*
WfZa<broadband
Wfaa<brot*
Weaa<brother
WafZ<brou*
WZfZ<brought
WgZZ<brow*
XeZa<brun*
XeZa<brunch
XfZZ<brus*
XfZZ<brushes
fXZZ<btc
adaX<btw
jUXa<bu
fbXX<bua
WhYZ<buck*
XfZY<bucket
fZYZ<buff*
eaYZ<buffet
Wfaa<bui
WiZY<bulb
ZYYe<bulb*
ZZYe<bulbs
YgZY<bull
ZgWZ<bun
WfaZ<buns
ZYhX<buoi
WgYa<burg*
WgYa<burger
feXU<bus
XfaY<busk*
gXZY<bust
eaXZ<but
aeYZ<butc*
ZeYY<butcher
YfZY<butt*
acZY<butter
adYZ<buy
ZfYX<buyt
iYYW<by
ZfYY<c
ffVV<ca
WjYX<cab
dWeW<cabi*
eWeW<cabin
bdZY<cabl*
adZZ<cable
caaY<cables
ZdaY<cafe
YXbe<cai
YhXY<cake
fYZY<call*
hVaY<called
XfYa<calp*
XfYa<calpol
WYce<calv*
WYde<calves
ahZV<cam
ZgZV<came
YdaY<came*
YdaY<camera
WfZa<camp
XeZZ<camp*
eeWW<can
UhdW<cand*
VgdW<candles
ZfZY<canh
dZaZ<cani*
dZaZ<canin
WedY<cans
ccZY<canv*
nRXZ<cao
jXYW<cap
WhZY<car
UkYY<card
cdYY<card*
ccYX<cards
WgZZ<carr*
WgaZ<carrots
ZaYd<cart*
ZXae<cartridges
ViZY<case
WgYZ<cash
UhZa<cash*
UgZa<cashback
ecaU<cat
ceXX<cau
YeWc<cay
WeZa<cent*
XaZe<cert*
Xdaa<certificate
beXY<cf
XhZX<cha
bcZZ<chac
XhXZ<chai
XiYY<chai*
ZeZY<chain
VhYa<chair
XgZY<chal*
WeWd<chan
XhXZ<chan*
adZZ<chanh
jTZZ<chap*
jTZY<chapter
eZYY<char*
XeaZ<charger
Vfaa<charges
WhZX<chau
jUZY<chay
cdYX<che
VgZa<chec*
Vfaa<check
ViYY<chee*
WiYY<cheese
WgZZ<chem*
WgZZ<chemist
WhXa<chen
Weaa<cheq*
Xdaa<cheque
ZdcW<chi
fcWX<chia
faYX<chic*
ZdYa<chicken
bdWa<chie*
XfYa<chiec
Ydaa<chien
ccWZ<chieu
VfdX<chil*
WiXZ<childcare
Xdaa<chim
WgYa<chip*
XeZa<chips
bdWa<chiu
XdXd<cho
WhYZ<choc*
VhYZ<chocolate
ZhYV<choi
YfYY<chon*
YgYY<chong
ZeaW<chot
Vfaa<chri*
gZYX<chu
ccYX<chua
WfZa<chuc
ZddV<chun*
ZddW<chung
YbWf<chuo*
XgXa<chuoi
ZWaf<chuong
jVYY<chup
VceY<chuy*
WceY<chuyen
YgZX<ciga*
YgZX<cigarettes
WgZZ<cine*
WgZZ<cinema
VjXY<ck
WhYZ<clam*
cZWe<clas*
cXXd<class
aeWa<clea*
fZZX<clean
aaYc<cleaned
ZfZX<cleaner
ZdZZ<cleared
fZXZ<clip
acZa<clos*
WfZa<close
YeZZ<clot*
YfZZ<clothes
Vdca<club
VjXa<cm
mXUY<co
WdYd<coac*
WhZZ<coat
VjXZ<coc
WgYZ<cock*
jUXZ<code
YjWX<coff*
WkXX<coffee
beXZ<coffees
WhZY<coke
UhWe<coll*
VeXe<collected
eYYZ<colo*
eYYa<colour
YcXe<com
cZaZ<comb*
ZdaX<comm*
bcaX<commission
Weaa<company
cXYd<con
dcXY<conc*
WhYZ<concert
bbXa<cond*
YbhU<cong
Vfaa<cons*
VhYa<cont*
Wfaa<contribution
fVaa<conv*
VhZZ<copa*
VhZZ<copay
WfYa<copi*
eYaY<copp*
fXaY<copper
ZcaZ<cors*
ZcaZ<corsa
YfZY<cost
dbZW<cost*
ecZV<costco
XgYZ<cot
aeXZ<coun*
WgYa<coup*
acWd<cour*
ZcXd<course
Weaa<cous*
Weaa<cousin
afYY<cove*
ZfYY<covered
Ydaa<crac*
Ycaa<crackers
XiYX<crea*
VjYY<cream
XgZZ<creams
dZZZ<creatine
VhYa<cred*
WfYa<credit
Xdaa<credited
YeYa<crew
WfZa<crib
WfaY<cris*
XeaY<crisps
WfZa<croi*
bcYZ<ct
WfZa<cty
afXY<cu
hTeW<cua
ceYW<cuc
WgaY<cung
ZeXZ<cuoc
ZhYW<cuoi
ZeWa<cuon
YfXa<cupc*
Xdaa<curr*
Xdaa<curry
ViYZ<curt*
WhYZ<curtains
aeYY<cust*
daYZ<cut
daYZ<d
ahXX<da
eZZY<dac
Vgaa<dad
iZWX<dai
cdYX<dam
ddYW<dan
gXXa<dang
fZYY<danh
aWiV<dao
aeZY<dap
eWXd<dat
YhZX<dau
Weaa<daug*
Xeaa<daughter
iYXX<day
VhXa<days
bcUd<dc
jVZY<de
gXZZ<dead*
gXZZ<deadline
VfZa<deal
YbeW<deli*
WgZZ<delivery
ZiWW<dem
agYW<den
WgZa<dent*
WfZa<dentist
WfZa<dep
TheW<depo*
TjaY<deposit
Weaa<desk
WgYa<dete*
WgYa<detergent
jTYa<di
dbZX<dia
ZdZZ<diap*
ZdZZ<diapers
eYaY<dich
aaXd<did
hXZX<diem
bfXY<dien
YfYZ<dies*
YfYZ<diesel
XeZZ<dieu
bbaY<dinh
XiYX<dinn*
YhYX<dinner
Xdaa<dinners
Wfaa<dist*
Ydaa<distribution
VgaZ<divi*
Ugaa<dividend
Weaa<dividends
gVbY<do
hYYX<doan
YfZY<doct*
YfZY<doctor
WhZY<dog
iaVY<doi
ddXX<don
WjZX<dona*
UgaZ<donated
WhZZ<donation
fYXZ<done
dYeV<dong
bdYY<door
WgYa<door*
jbYS<dot
Xeaa<down
hVaZ<dran*
hVaZ<drank
bbYZ<dres*
cbYZ<dress
eXaa<dril*
fWaa<drill
XhYY<drin*
XgYY<drinks
WddY<driv*
VgZa<drop*
Weaa<dropped
aeYZ<drye*
aeYZ<dryer
Xeaa<dt
edYW<du
eUac<dua
gYZX<duc
gWZZ<due
VgaZ<dues
VgZa<dui
kWXX<dung
bZYc<duoc
YeaY<duoi
ccZX<duon*
ccZX<duong
dbZX<e
cdXY<each
YfYZ<earn*
ViYZ<earned
YdaZ<eats
XeZa<ech
XdYc<edit*
Vfaa<editing
bWZd<editor
XgZY<egg
VkYX<eggs
XeZa<elec
UkZY<elec*
WgZa<electric
ViZY<electricity
XeZa<elev*
XeZa<eleven
dYZZ<elix*
eYZZ<elixir
XbfX<em
dZZZ<engl*
SiXe<entr*
RiXe<entry
WeZa<enve*
Xdaa<envelope
dYaZ<euro
bXdZ<even*
caaY<ever*
cbZY<exam
UhZa<expense
VhYZ<extr*
VhZZ<extra
XfaZ<eyeb*
XfaZ<eyebrows
iVZY<f
hVaZ<fail*
gVaZ<failed
YfZY<fair
Weaa<fami*
Weaa<family
gZXY<fb
ZiYW<feb
YiXW<fee
XeZa<feed
Vgaa<fees
WgZZ<felt
cdYX<ferr*
cdYX<ferry
jSaZ<feve*
jSaZ<fever
ZcaZ<fill*
VZiX<film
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
WgZZ<fitting
XeZa<flak*
WeZa<flakes
YeZZ<flas*
haZV<flat
Weaa<flatmate
YhYY<flig*
WhZY<flight
aeYY<flights
beYY<flou*
beYX<flour
ViYY<flow*
ViYY<flowers
cbYZ<flye*
cbYZ<flyers
WgYZ<foam
agXX<food
cbYZ<foot*
bcUd<for
acZZ<form*
acZa<formula
UhaZ<foun*
UhaZ<found
eYaY<fpt
WgZZ<fri
hVZZ<frid*
eXaa<friday
WhYZ<frie*
Xeaa<friend
WfaZ<fries
lTbV<from
ViYZ<frui*
WiYY<fruit
XhYY<fuel
XeZa<full
Vfaa<fund
ddWY<g
dYWd<ga
fXaZ<gach
YfYZ<gai
XaeZ<gall*
ViYa<game
ZgXY<game*
YhXY<games
Xeaa<gan
VkZW<gao
ZaeY<gara*
ZaeX<garage
beXY<gas
jVXZ<gate
RlYZ<gave
Ycaa<gay
afWZ<gb
WgZZ<gel
cZaZ<gen
jVXY<get
ceXX<ghe
hWZY<ghi
iXVa<gia
hYaV<giai
hVaY<giam
cbaX<gian*
dbaX<giang
gYXZ<giao
ZeZY<giat
dcYX<giay
fXaZ<gien*
fWaZ<gieng
WfaZ<gift
WiYY<gig
iYXX<gio
Ycaa<gioi
fXaX<gion*
fXaX<giong
Weaa<girl
XbdZ<girl*
Xbda<girls
VaZg<giu
kUZW<gium
gVaZ<giuo*
gWaZ<giuong
ZfZY<give
Wfaa<give*
Weaa<given
aeYY<glas*
XgYZ<glasses
WfaZ<glaz*
WhaX<glov*
WiaX<gloves
ViZY<glue
XgZY<go
iWXZ<goc
XfYa<gogg*
XfYa<goggles
hcWV<goi
dWeX<golf
bcaW<gom
bcXZ<gop
beZW<got
WfZa<gown
WhZY<grab
ccYY<grad*
UcfZ<gran*
Xdaa<grandma
Xeaa<grant
Xeaa<grav*
Xeaa<grave
WhZY<grea*
WfZZ<grease
WhYZ<groc*
VhYZ<groceries
WfYa<groo*
YgZX<grou*
Xada<gues*
Xada<guests
ccXY<gui
adZY<guid*
adYY<guide
beZX<guit*
beZX<guitar
WgYa<gumt*
WfYa<gumtree
ccYY<gun
VgZa<gung
YfZY<guy
XfYa<guys
aiWW<gym
lYTY<h
VhXa<ha
ccZX<had
dcYX<hai
ZXgY<hair
ViYZ<hair*
WhYZ<haircut
adYZ<half
XeZa<hall
Wfaa<hall*
acYZ<hamm*
acYZ<hammer
ddZV<han
WkXY<hand
aeXZ<hand*
ccaW<hang
ZfWa<hanh
lSaY<has
XhYY<hat
ZdaY<haul
ebYY<have
dYWe<hay
aeYY<he
ThWd<head*
WgaY<headphones
WfZa<headshots
dbZY<heat*
abYb<hem
fYYY<hen
WcYf<heo
YddV<her
jUYZ<here
YhWZ<het
Weaa<hey
aeYY<hi
XiYX<hiem
daYZ<hieu
fXaY<high*
gVaa<highway
ViYa<him
ecXX<hinh
hVYa<hip
YjYV<hire
cdYY<his
ccZY<hit
cdYX<hive
YcWf<ho
fWVe<hoa
ZeZY<hoan
XiZW<hoc
hXZX<hoi
ZeZY<home
Xdaa<home*
Xdaa<homestay
WfZa<hon
bWgW<hone*
cWgW<honey
eaYZ<hong
dXeW<hop
YfZY<host*
bbZY<hostel
WgZZ<hosting
TgeY<hote*
TgeY<hotel
caXa<hour
ZbWf<hour*
ZaWe<hours
ZcXd<hous*
daZY<house
XeZa<hpg
ceVZ<hrs
cbXa<hu
UhZa<hue
Vfaa<hui
adZZ<huon*
acZZ<huong
Xdaa<husb*
Xdaa<husband
ZfYY<hut
Ycaa<huu
WfaZ<huy
jUYY<huye*
YfZY<huyen
jTZZ<huyet
ccZX<huyn*
ccZX<huynh
ZeaX<ice
bbaY<iclo*
lSYZ<im
hbXV<in
ebWa<inch
VhZa<inco*
VhZa<income
ZdZZ<ink
XgYZ<insp*
XgYZ<inspection
aeYY<inst*
bdYY<instalment
TjYa<insu*
TjYa<insurance
WiYY<inte*
UhZa<interest
YfZY<internet
kTZX<invo*
kUZX<invoice
gWaY<ip
jUaX<ipho*
jUaW<iphone
cZaZ<iron
mRbW<is
WfZa<isa
aeXZ<it
ebXX<its
ViZY<jack*
ViZY<jacket
WfZZ<jar
abWd<jars
XfYa<jean
daYZ<job
WgZZ<juic*
WgZZ<juice
ZeZY<jump*
WgZZ<jumper
eaZY<june
XfaY<just
gbZU<k
VhdV<kara*
WedX<karaoke
YfaY<ke
XfZZ<keba*
XfZZ<kebab
VgYb<kem
dbZX<keo
XgXa<ket
YeZZ<kett*
WfZZ<kettle
ZcaZ<keyb*
YdZZ<keyboard
WkWY<kg
XfYa<khac
ebYX<khac*
eaYX<khach
caYa<kham
fYZY<khau
hXYX<kho
ceYX<khoa
aeXY<khoa*
WgYa<khoac
caZZ<khoan
caZZ<khoang
YfZY<khoi
Vfaa<khon*
Vfaa<khong
beZV<ki
YdaZ<kid
ZcYb<kids
XgaX<kiem
YeYa<kieu
ZadY<kim
fYZZ<kinh
WhZX<kit
WfZa<kitc*
XfZa<kitchen
iYXX<km
Weaa<knoc*
Weaa<knocked
XfaY<komb*
XgaY<kombucha
YeaY<ktx
icVW<ky
bfWX<l
aeXZ<la
VdYd<labo*
Vgaa<lac
XfZa<lad
Wacc<lady
afYX<lai
gaYW<lam
YhYY<lamp
Xacb<lan
fUeX<land*
WceX<landed
jSYa<lands
dfYV<lang
ebYX<lanh
aeaW<lao
eYZZ<lapt*
dZZZ<laptop
XfZZ<lash*
XfZZ<lashes
cYYc<last
gWdW<lat
Wfaa<latt*
Weaa<latte
ceZW<lau
YiYW<laun*
bdaX<laundromat
XiZX<laundry
XcVf<lay
cdXY<lb
XeZa<lbs
haYW<le
WhZY<lead
jUYY<leav*
YfZY<leave
kTYZ<leaves
fXaY<led
UkZX<left
XfZZ<lemo*
mVVY<len
bYXe<leng*
acZZ<lenses
VgaZ<lent
Weaa<leo
WdXe<less*
WeXd<lesson
aZZd<lessons
jUaX<leve*
jVaX<level
UhZZ<lice*
VhZZ<licence
bdXY<lich
XfZa<lidl
eXYa<lids
ZeXa<lien
acYZ<lieu
cdYX<ligh*
WiZX<light
YdaZ<lightroom
lTXZ<like
VcfY<lime*
VcfY<limes
Weaa<limi*
Weaa<limit
XfZa<line
Vgaa<linh
VgaZ<list
YiVZ<lit
VceZ<litr*
UcfZ<litres
ZgZW<litt*
YhZW<litter
faZW<live
ZeZY<live*
iaWW<lo
Xdaa<loa
ccYY<load
VdWg<loc
adaY<lock*
acaY<locker
Xdaa<locks
VgZZ<log
XaZe<logs
ceXY<loi
VgZa<lol
dfWW<lon
ZagW<long
iYYV<lop
fZYY<lost
fZXY<lot
XfaY<lott*
Vgaa<lottery
ZfYY<lua
lUXY<luc
UgXd<lunc*
XhYY<lunch
WhYa<lung
XYae<luoi
baVe<luon
WdYc<luon*
XdYc<luong
YfYa<luot
acZY<lut
edWX<ly
dfXV<m
ceXY<ma
Vgaa<macb*
Vfaa<macbook
Vgaa<mach*
Ugaa<machine
VjXZ<made
WiYY<maga*
WhYY<magazine
cZZa<magn*
cUdc<mai
ccYX<make*
WgZZ<makeup
cdXY<mam
XeZa<mama
cdXY<man
gYYY<mang
aeZX<marc*
aeZX<march
WfYa<mari*
abWd<mark*
YZYe<market
WgZa<marketplace
WfaZ<mass*
XeZZ<massage
bfXX<mat
ccYY<matt*
ccYY<mattress
gaXY<mau
bYYd<may
YdZa<mbb
XfcW<me
VkXY<meat
XhYY<medi*
VhYZ<medicine
iWXZ<meet*
fYXZ<meeting
Xeaa<mem
fZYZ<meo
XfYZ<merc*
ddYW<met
WfZa<mete*
WfZa<meter
WdeY<metr*
VfeW<mi
YeYZ<mia
XfZZ<micr*
fXaZ<mien
WbeZ<mien*
XbeZ<mieng
ebZW<mile*
caaY<miles
fYaX<milestone
XeXc<milk
YdYb<milk*
YfYa<minc*
YfYa<mince
cbXZ<mine
eZXZ<minh
hVZZ<minu*
hVZZ<minus
cZaZ<miss*
Xdaa<missus
aeWa<ml
YgXZ<mm
XgYZ<mo
caZY<moc
feWW<moi
XgZY<mom
WhXa<mon
gVaZ<mond*
gVaZ<monday
VhXc<mone*
UhXc<money
afZW<mong
WfYa<moni*
WfYa<monitor
ZeZZ<mons*
aeXY<mont*
aeYY<month
WgYa<months
XfZY<morn*
XfZY<morning
Vfaa<mort*
Wfaa<mortgage
VcgX<mot
caaZ<moto*
cZaZ<motor
Weaa<move*
WhXa<movi*
WgYZ<movie
WeYd<mowe*
aeZX<mower
eWXd<mua
ccZX<muc
XeZa<muff*
YeZa<muffin
fbXY<mui
UhYa<mum
mVZU<mung
daXa<muoi
RiYc<muon
YfZY<muon*
YfZY<muong
WhYZ<muse*
WhYZ<museum
fcYV<my
WfZZ<myse*
XfZZ<myself
ecZV<n
ViYa<na
XfaZ<nach*
XfaZ<nachos
WgZZ<nail*
WgZY<nails
jZVY<nam
YeaY<nan
hYYY<nang
Weaa<nanh
bcaY<nap
WhZZ<napp*
WgZZ<nappies
ecYX<nay
lSaY<need
XhZX<need*
YfZY<needed
WfaZ<needles
eaaW<neig*
Xdaa<neighbour
eYaX<neighbours
gWaY<nem
VhZZ<nen
XgZZ<net
Weaa<netf*
Weaa<netflix
eaYY<new
aeXZ<ng
gZZW<ngan
dYaa<ngan*
dXaa<ngang
kZVX<ngay
eZZY<nghe
dZaY<nghe*
daaX<ngheo
feWV<nghi
cdYW<nghi*
ZdYa<nghiep
aeYY<ngo
edWY<ngoa*
dcWY<ngoai
cbYa<ngot
iWZX<ngu
eZaX<ngua
XZcc<nguo*
WZdc<nguoi
ZfXY<nguy*
afXY<nguyen
ZcXc<nha
hWZY<nhac
XZZe<nham
aeXY<nhan
caZa<nhan*
dcZW<nhap
bfZV<nhat
cXWe<nhau
dZaX<nhay
WfZZ<nhi
eZXZ<nhie*
acaZ<nhiet
fWaZ<nhieu
eaZX<nho
ZeYY<nhot
ebYX<nhua
Wfaa<nhun*
Vfaa<nhung
Xdaa<nhuo*
XeZa<nhuom
faXZ<ni
Xdaa<niec*
Xeaa<niece
UfeX<nigh*
VjYZ<night
Vafa<nights
jYWX<no
bdZY<noi
WgYa<non
jTYZ<nong
ZeYZ<nood*
ZeYZ<noodles
ZeYZ<nop
gYXZ<not
Vgaa<note
bcYY<now
WaZf<nu
YgXZ<nua
oQZX<numb*
oQZX<number
agYW<nuoc
dcYX<nuon*
dcYX<nuong
acZZ<nurs*
acZZ<nursery
cZaZ<nuts
ZaXf<o
VgaZ<oc
kXTa<of
TjYZ<off
iUYa<offe*
gWYa<offering
UgXd<offi*
UfXd<office
XeaZ<oh
agXX<oil
cZaa<ok
fZYY<old
eaZX<om
jTUe<on
ZfXZ<one
XgYa<ones
deWX<ong
bdXZ<onio*
bdXZ<onions
VgXc<onli*
UgYc<online
hYXY<only
VgZZ<op
iWYY<orde*
fYZZ<order
WdeX<ot
gYYZ<othe*
fYYZ<other
daZY<our
ZcWd<out
lVWY<over
WeXe<over*
XcYe<overtime
eZYY<p
VjWa<pack
aeXZ<pack*
Weaa<package
YfYa<packs
VhZZ<pads
mPZZ<page
TiZZ<paid
agXX<pain*
ZfYX<paint
WecY<pair*
WecY<pairs
ZdaY<pan
daaY<pana*
daaX<panadol
ViYa<pane*
WgZa<panel
agWY<pape*
bfXY<paper
Weaa<para*
Weaa<paracetamol
XeZa<parc*
aeYY<park
YiXX<park*
YiYX<parking
YgYY<part
WhXa<part*
XfYZ<parts
VlWY<pass
VddZ<pass*
hVZZ<past
ZcaZ<past*
WYag<pate
WfZa<patr*
Ycaa<patreon
gZXY<pay
Wfaa<payc*
WfZa<paycheck
VhZZ<payi*
VhZZ<paying
ZgYX<paym*
ZgYX<payment
VfZa<payo*
VgZa<payout
eVXe<pays
XfYa<pcs
WgYa<pens
Xeaa<pens*
Xeaa<pension
VfWf<peop*
UfWf<people
WfZa<perm*
WfZa<permit
bcYZ<pers*
beXY<petr*
WiYZ<petrol
fXYZ<ph
bdZX<pha
YfZY<pham
adYZ<phan
ZeZY<phao
cbaX<phar*
acaY<pharmacy
XgaY<phat
ddWY<phe
faXY<phi
XfaY<phie*
Wfaa<phieu
ZgWZ<phim
YhYX<pho
fZcV<phon*
XfYZ<phone
hXbV<phong
afZW<phot*
bbaX<photo
VhZY<photos
bdZX<phu
beXY<phuc
aeYY<phuo*
ZeYY<phuong
WgYa<phut
YfZY<pick*
WgaY<picks
WfZa<pie
XhYZ<piec*
YfYZ<piece
WfZa<pier*
aeYX<pill*
ZgZW<pin
YeZa<pint
XfYa<pint*
XfXa<pints
cdXY<pitc*
cdXX<pitch
VkXY<pizz*
VjXY<pizza
XgYZ<pk
Weaa<plac*
Weaa<place
UgXd<plan*
ZgYX<plas*
WgaY<plasters
gVdV<plat*
VgZZ<plate
lTYX<platform
XceX<play
fXaY<plot
bbaY<plug*
WfZa<plum*
WfZa<plumber
YjYV<plus
YfZZ<pole
WhYZ<poli*
WhYZ<polish
ZdZZ<pood*
ZeZY<poodle
XfYa<popc*
XfZa<popcorn
faWZ<port
Uccc<port*
XfZZ<post
YcXd<post*
caaY<postage
XfaY<pot
bbaY<pota*
dYaY<potatoes
adYZ<powd*
adYZ<powder
XeZa<powe*
XeZa<power
XeZa<prem*
XdZa<premium
ZbdX<pres*
Vafa<prescription
XfYZ<present
iVYZ<pressure
WeZa<pret
eaYZ<pric*
eaYY<price
YhYX<prin*
bcaX<printing
Weaa<priy*
Xdaa<priya
WgYa<priz*
WgYa<prize
gZXZ<pro
ZeZY<prot*
jWaV<ps
WZZf<pub
iTaZ<puls*
iTaZ<pulse
eaZX<pump
XhYY<put
kWZU<q
gbWY<qua
fbXW<quan
eZZX<quan*
fZZX<quang
Vfaa<quar*
Weaa<quarterly
WiaW<quat
YeZZ<quay
faWZ<que
aXeZ<quoc
Ydaa<quol*
Ydaa<quolo
iSaa<quot*
iSZa<quoted
gaaT<quy
XfXa<quye*
XfXa<quyen
dfXV<r
deXX<ra
WbfY<rac
aeZY<rach
XeZa<radi*
WfZa<radio
YhZW<raff*
ZgZW<raffle
cbZZ<ram
ZeZY<rame*
ZdZY<ramen
iVYZ<ran
TlYY<rang
gVeW<rate
TkZZ<rau
XfaX<ray
fXaZ<read
XfZa<reba*
XeZa<rebate
XgYZ<rece*
Sjaa<received
XgYZ<recert
Weaa<reci*
Weaa<recieved
Ugaa<reco*
Vgaa<record
XfaY<redb*
YeaY<redbull
VfZa<refr*
WfZa<refresher
XgZY<refu*
YeZZ<refund
TiaZ<refunded
VhZa<regi*
VgZa<registration
ZdaY<rego
cZaZ<reim*
VgZZ<remo*
Weaa<removal
cbYZ<rene*
dbYZ<renewal
RlXb<rent
aeZY<rent*
aeYX<rental
WiYY<repa*
VhYa<repair
WfZZ<repairs
UgaZ<repl*
VgaZ<replaced
WgaZ<reso*
WfaZ<resoled
VhaZ<rest*
Vfaa<restock
WjYX<retu*
YiYX<returned
hVaY<revi*
hWZX<ri
WfaZ<ribb*
XeaZ<ribbon
ZgXY<rice
XfYa<ride*
caZa<rien*
cZZa<rieng
UbZf<rieu
eZZY<robu*
cZaa<robux
bdYY<roi
XgYZ<roll
UkZX<roll*
WhZY<rollers
WgZY<rolls
ZdaZ<rom
gWaZ<rong
Weaa<roof
lVXW<room
VgZZ<rope
XgYZ<roun*
XgYZ<round
gWZZ<rout*
gWZZ<route
Wfaa<roya*
Wfaa<royalties
WgZY<rubb*
dbYY<rug
UjXa<run
bbaY<rung
adYZ<ruoi
Weaa<ruou
gaXX<s
fYYZ<sac
cfWY<sach
TkaY<sala*
Xdaa<salad
Ycaa<salaries
TkaY<salary
jVZX<sale
YfZX<sale*
YfZY<sales
Xeaa<sall*
Xdaa<sallary
Xeaa<salo*
Vgaa<salr*
Ugaa<salry
XfaY<salt
cZZZ<sam
fdYU<san
ZfXY<sand*
ViYZ<sandwich
XeYa<sandwiches
YfVc<sang
YfXa<sanh
ZfXY<sao
XfWd<sat
VhZa<satu*
WgZa<saturday
ecWY<sau
WgaZ<sauc*
WgaZ<sauce
XbdZ<saus*
daZZ<save
dcYX<save*
dZZZ<saved
Ugaa<savi*
Uhaa<savings
daZY<say
kTZZ<says
WbeZ<scar*
XeZa<sche*
Xeaa<scheme
Ucbd<scho*
Xeaa<scholarship
Vacd<school
YZdZ<scoo*
YZeZ<scooter
lRYZ<scor*
hVYZ<score
jSZZ<scored
ViZZ<scra*
ddXX<scre*
fXaY<screen
XfZZ<screenwash
dYaZ<seas*
eXaZ<season
fZYY<seat
YeZZ<seat*
daXa<seco*
eXaZ<second
WfaY<seed*
acZZ<send
PmZZ<sent
Weaa<seo
Weaa<sep
aeYY<serv*
bcYZ<service
dbZX<sess*
eZaX<session
aadX<set
XeZa<shak*
XeZa<shake
bdaX<sham*
adZX<shampoo
VecZ<shar*
WjYY<share
ZgYX<shee*
bcaX<sheets
WgZZ<shif*
YfZZ<shift
afZW<ship
YgYY<shir*
adZY<shirt
WhYZ<shirts
TkZY<shoe*
TkZY<shoes
ZfXY<shop
aeZY<shop*
eZaX<shopee
Vfaa<shops
TjZZ<show
XgZZ<side
WfZa<sign*
ZeZY<sili*
aeZW<sim
jSZa<sinc*
jSZa<since
cdYW<sinh
WfYa<sip
caaZ<sis
XfZZ<sist*
WgZZ<sister
fYYZ<site
XeaZ<sitt*
YeaZ<sitter
qRZU<size
XhZY<skat*
ZfZX<slee*
ZfZX<sleeves
fXaY<slep*
gXaX<slept
gWZa<smok*
fWaZ<smoking
bdYY<snac*
WhZZ<snacks
kXUa<so
VjYY<soap
UjZY<sock*
UjZY<socks
WgZZ<sofa
WfZa<soft*
VZec<sold
caaY<som
bdZX<son
mUWZ<sot
XhZY<spen*
XhZY<spent
iVZZ<spf
fYYZ<spli*
fYYZ<split
VhZY<spon*
ViZY<sponges
WfZZ<spot*
WgZZ<spotify
acYa<squa*
gXZY<st
eaZX<stag*
eZZX<stage
WgZY<stal*
XfaZ<stall
YiXX<stam*
YhXX<stamps
fYaX<star*
gVaZ<starts
daYa<stat*
dZZa<station
YiYX<stic*
WgaY<stickers
fXYZ<stil*
fXYZ<still
ZcaZ<stin*
ZcaZ<sting
Weaa<stip*
Weaa<stipend
gXaW<stor*
gXaX<story
VjXZ<stra*
adaY<stre*
daaY<stream
XiXY<stri*
WhZZ<strings
dYZa<strips
dXcY<stud*
eZZY<studio
WfZa<stuf*
WfZa<stuff
hXZW<su
YeWb<sua
beWZ<suat
VgZa<sub
UhdX<subs
Vfaa<subs*
Wfaa<subscription
gYXa<suga*
gWZZ<sugar
WgXb<sugars
Weaa<suit
WhYY<suns*
WhYY<sunscreen
ZcaZ<suoi
adXa<suon
acYa<suon*
bcYa<suong
cdYY<supe*
VjYY<supp*
WiZX<supplies
XeZa<support
WjYY<surv*
WhYZ<sush*
WgYZ<sushi
ZdaZ<sv
XeZa<swee*
WhYZ<swim*
WhYZ<swimming
XdZa<syru*
XeZa<syrup
hcYT<t
bdZX<ta
ccYY<tabl*
bcZY<table
XfaZ<tac
ZfZX<tai
fXaZ<take
ddYW<take*
XgZZ<takeaway
hXZX<takes
WgYZ<taki*
XgYZ<takings
ebWY<tam
gYXZ<tan
gZcT<tang
dZZZ<tao
cdZW<tap
ViZY<tape
VhYa<tat
VjXZ<tau
eXaZ<tavi
YgYX<tax
Xdaa<taxe*
Xdaa<taxes
VjYX<taxi
WiYY<tay
afXY<te
UkYY<tea
YdaZ<teac*
ZhXX<team
gVaa<temp*
gVaa<temperature
eYYa<ten
Wfaa<tena*
Wfaa<tenant
Xeaa<tesc*
Xdaa<tesco
WiYX<test
cfXW<tet
ZdZY<text*
acaY<textbook
eaXY<th
XgZY<thai
cbYZ<than
gbYV<than*
gbYV<thang
eYaY<that*
eYaY<thats
iVXa<thau
hXZX<thay
gXZY<the
VgWc<them
bfXX<then
VgZa<theo
SjXc<ther*
WfZa<therapy
WhZX<there
ZhYW<thi
bcWc<thie*
YhYY<thien
gaXW<thieu
fWaZ<thim
bcYZ<thin*
ViYZ<thing
WhYZ<thit
edXW<tho
dbYZ<thoa*
cbXZ<thoai
mQZZ<thoi
XeZa<thom
YfYY<thre*
Wfaa<thru
fYaW<thu
eaYY<thua
adZZ<thua*
acZZ<thuat
dYgU<thue
hYXY<thun*
gZXY<thung
cbYZ<thuo*
eZYZ<thuoc
ViZZ<thuong
eXaa<thur*
eWaa<thursday
XgaY<thuy
Sfad<tick*
UkXY<ticket
Ubbe<tickets
fXaY<tiem
YfZY<tien
ZgWZ<tien*
ZgWZ<tieng
ZeYZ<tieu
ZfaW<tigh*
aeaW<tights
ccYY<tikt*
ccXY<tiktok
iVYY<til
eaZY<till
mRZZ<tim
cWXe<time
Xdaa<tin
kWYX<tinh
TmYX<tip
WiZY<tipp*
WhZY<tipped
TlYY<tips
XfZa<tire
Xdaa<tith*
Xdaa<tithe
dYaZ<tncn
kaUW<to
hZXX<toan
WgZZ<toas*
VfeW<toc
TehW<toda*
TehW<today
abWd<toi
VbZe<toll
WddZ<toll*
WddY<tolls
bfYW<tom
bcZX<toma*
UhZa<ton
bdWa<tong
ViYZ<toni*
WgZa<tonight
Xbcb<took
WgZY<tool*
XgZY<tools
Vgaa<toot*
cdYX<top
bcZY<tort*
bcZY<tortillas
UiYa<tota*
UiYa<total
ZZYe<tour
ZgXZ<towe*
aeXZ<towels
WhZZ<toys
hWaX<tr
UkYY<tra
XbXe<trai
WhZY<trai*
WhZY<train
dbaW<tram
baYa<tran
ZdWc<tran*
deXW<trang
XeYa<tranh
dXaa<transfer
TjZZ<transferred
ZYZe<translation
bdYY<tray
Vgaa<trc
fbZV<tre
XeaZ<trea*
oRVa<tren
eZaY<tri
cbaX<tric*
daaX<trich
iYaU<trie*
jYaU<trieu
XeZa<trin*
XeZa<trinh
eYaZ<trip
ZfZX<tro
jTZZ<troi
YfYa<tron
iVZY<tron*
iVZY<trong
WhYa<trou*
WgYa<trousers
acaZ<trow*
abaY<trowel
dXWe<tru
YiYX<trua
adYZ<truc*
aeYZ<truck
fbWY<trun*
fbWY<trung
aeWZ<truo*
beWZ<truoc
Vfaa<truong
kWVZ<tu
gbVY<tuan
aeYY<tube
WfZa<tuc
kSZa<tues
dYaY<tues*
jXWZ<tui
ccYY<tuoi
eaZX<tuon*
eaZX<tuong
nQZY<turn*
mQZY<turned
hUaZ<turning
Xdaa<tuto*
cbXa<tuyp
XhYY<tv
ZeZX<twin*
bcZY<twins
WfZa<two
cZZa<tyre
VhZZ<tyre*
VhYZ<tyres
iWZY<u
WgZZ<uber
bdaW<ui
caZZ<um
WgZZ<umbr*
XfZZ<umbrella
Xdaa<uncl*
Xdaa<uncle
hWZZ<unde*
iVZZ<under
ZfZX<ung
dZaZ<unif*
dZaZ<uniform
haYW<unit
gXaX<uon
iWYZ<uong
ecXX<up
VfaZ<upda*
VfaZ<update
WfZa<upgr*
YdZa<upst*
YeYa<upstairs
TlWa<us
YeZZ<used
Xeaa<usua*
Xeaa<usual
caZZ<v
WhWc<va
VWff<vai
faZW<van
ecXX<vang
cdYX<vat
YgXZ<vay
caYZ<vbuc*
caYZ<vbucks
ccXZ<ve
ViZY<vege*
ViYY<vegetables
caaY<venu*
caaY<venue
acaZ<vest
WgaY<vet
hXXZ<vi
Weaa<vica*
ZaYd<viec
fdWV<vien
XfYa<vien*
fXXa<viet
Wfaa<viet*
Wfaa<viettel
Ycaa<visa
VhZZ<visi*
ccYY<vit
ViZY<vita*
WfZa<vitamin
VhZY<vitamins
Wfaa<vk
gXZY<vn
dXaZ<vnm
XiZW<vo
hbXV<voi
XfYa<von
fYZX<vong
cYaZ<vot
UfXe<vu
Zcaa<vuon
Xeaa<vy
ecXX<w
YeaY<wage
VhZa<wage*
VhZa<wages
bcYZ<wais*
daaX<wait*
gVaa<waited
XYcd<walk*
dVZd<walked
WdeX<walker
WfaZ<wall*
XeaZ<wallet
iVYZ<want
hYYX<want*
bcZY<wanted
kTZY<wants
chVX<was
UlYX<wash
VcYf<wash*
VcYf<washed
daYZ<watc*
WgZa<watch
gVaZ<watched
cdYX<wate*
cdYX<water
afZX<wax
caZZ<wedd*
caZZ<wedding
badW<week
VhYa<week*
Vgaa<weekend
XfYa<weeks
iTaZ<weig*
eWaa<weigh
gVaa<weighs
YhZX<well
WfZa<well*
XeZa<wellies
eaYY<were
WgZZ<west*
gXXZ<what*
gWZZ<whats
ZdYa<whee*
ccaW<whey
XiYX<whis*
Zcaa<whit*
Xeaa<wife
VfXd<wifi
XgYZ<win
VlXX<wine
YfZX<wipe*
ZfaX<wipes
ZcZZ<wire
cfYV<with
Wfaa<with*
caaY<wk
WgYa<wks
dcWY<won
XhZX<wool
UiZa<work
cdZW<work*
fXaY<worked
WfZa<worm*
cFjk<x
XfZZ<xa
WhYZ<xach
ebZW<xam
beXY<xang
eYaY<xanh
aebV<xe
jTZZ<xem
XeZa<xeo
ZcaZ<xep
XdYc<xi
Xdaa<xich
VgZa<xin
YdZZ<xl
VgZa<xoay
afYW<xoi
adZY<xom
fcZT<xong
fYaX<xop
hUaY<xuon*
hVaY<xuong
dZaY<xuye*
dZaY<xuyen
Weaa<y
ZeaX<year
ceXY<yen
adYY<yest*
bdZY<yesterday
eZZX<yeu
afaV<yoga
Wfaa<zorb*
Wfaa<zorblax
ZgXZ> ! !
aeXZ> ! .
UnXW> # #
fXaZ> # ,
eYaZ> # -
ieWS> # .
XgYZ> # and
fXaY> # aud
cZaZ> # ban
daYY> # cai
gXZZ> # cay
eYaY> # d
dYaZ> # dong
fXaZ> # gb
hWZY> # gio
fXaY> # h
gZZV> # k
faXY> # kg
mRXZ> # ly
hWZY> # ngan
iVaX> # nghin
UkWa> # nguoi
gWYa> # thang
lTXZ> # to
lTZW> # tr
iWaW> # trieu
dYaZ> # tuoi
hWZY> # x
jWXY> $ #
lTaW> % #
gXZY> % ,
lTYY> % .
gXZY> % =
gVaa> % battery
iUaY> % con
fWaY> % duoc
gVaa> % humidity
gWaY> % la
fYaY> % of
jUYZ> % off
hUaZ> % pin
YeYZ> ( #
ccXY> ( finally
VhaZ> ( goc
XeaZ> ( was
WgaY> ( were
fbWY> ) .
YjWX> + #
XfZZ> + a
XeZa> + an
ZcaZ> + dien
WfZa> + tra
ZYeY> , #
fXaX> , $
UlYX> , a
VhYa> , an
UiZZ> , and
baYa> , ba
SjZa> , ban
UjZZ> , banh
PmZa> , bao
WgYa> , bong
VhYa> , bot
XeZa> , bread
fXYa> , bring
WfZa> , bus
TjZZ> , ca
XfZZ> , candles
VhZZ> , cat
VhaY> , cf
cbZY> , chi
dbXZ> , co
UhZZ> , com
UdeY> , con
WhYa> , cong
WfZa> , dau
RkZa> , dien
WgYa> , do
fWYa> , dong
acZZ> , dua
bcZZ> , forty
Wfaa> , gas
caZa> , gave
VgZa> , giay
XfZa> , goi
TiaZ> , gui
YZYf> , half
WfZa> , hanh
ViYa> , he
XfZZ> , headphones
Wfaa> , his
adYZ> , hoa
ViYa> , hoc
XeZa> , hoi
daZZ> , i
WgZZ> , internet
ZcZa> , it
VgZa> , keo
XgZY> , khach
VhZZ> , kham
WfZa> , me
eaXY> , moi
Weaa> , mu
Uhaa> , mua
Vfaa> , my
bcYZ> , new
WgYa> , no
XfaZ> , noi
UjXa> , nuoc
VgZa> , o
Vgaa> , ong
UhZa> , paid
fXYa> , phan
XeYa> , pho
WfZa> , phu
VgaZ> , quan
WfZa> , quy
UjYa> , rau
XfXa> , rua
WgYa> , sac
ZeYZ> , she
XeZa> , ship
fVaa> , staying
UiYa> , sua
dZYa> , t
WgYa> , tap
XfZa> , thay
ZfYY> , the
WhYZ> , then
bZcY> , they
WgZa> , thit
UhZZ> , thue
VhZZ> , thuoc
UiaY> , thuong
UiZa> , tien
UjYZ> , tip
XfZZ> , tips
iUYa> , tong
TkXa> , tra
VhYa> , trung
TiZa> , truoc
WgYa> , tui
YhYY> , two
XgXa> , used
XeZZ> , va
VgZa> , vang
VgZa> , ve
YeZa> , vegetables
ViYZ> , was
daYZ> , water
WfZa> , xang
WgYZ> , xe
fYaX> , £
fXaX> - #
fZYY> . #
ZcaZ> . .
VgZa> . i
daYZ> . im
WhYa> / a
VWja> / buoi
gWYa> / h
aZdZ> / kg
dTeZ> / ky
jUXa> / ly
eYYa> / mo
ViXb> / nam
eTgX> / ngay
aWgY> / nguoi
Rfda> / thang
lUaW> : #
WiXZ> : )
mZUV> = #
eUXf> a #
XkWX> a .
WgZZ> a concert
WWhb> a day
WgZZ> a donation
hVZa> a gallon
VXjZ> a head
fbWX> a month
XgYY> a museum
XfZZ> a new
bTiY> a night
XhZY> a present
XeZa> a sandwich
iXXY> a week
gXaY> adults #
XdZa> after fees
Xeaa> after tax
bdXY> again .
adXZ> all in
ViYa> altogether .
gXaY> am #
hWZX> am ,
jVYX> am .
gTdX> an hour
iTZZ> an kieng
VhYZ> an sang
WfZa> an tet
VfZa> an trua
WhYa> an voi
biVV> and #
XlXW> and a
WgaY> and beer
Wfaa> and gave
fYYZ> and i
Wfaa> and it
ViYY> and my
WfZa> and one
WeaZ> and paid
VjYY> and the
bcZZ> and then
eUYe> and they
XeZa> and tools
cVZe> ao ,
WWfe> apiece .
TTcm> at #
agYW> at the
iUaY> b #
XgaX> ba #
Vfaa> back ,
VjXZ> back .
Uhaa> back for
YdaZ> back from
Vfaa> back on
ccYY> bag #
mUZV> bags #
ZVeb> bags of
hXaW> bai #
YYYg> balls at
jUaW> ban #
iVZY> ban .
TmXZ> bang .
fXaY> banh #
VgZa> banh kem
WfZZ> banh mi
oSbU> bao #
iWaV> bat #
kXaU> bat bun
kUbW> be #
WcYf> beer #
ZdaY> beers #
YeZZ> bia #
hWaW> bich #
gWaX> binh #
mTaV> bo #
hYaV> bo ao
Wfaa> bob .
eZaY> bong #
WfZa> bong den
WhaY> bonus #
Thaa> bonus .
acaY> books #
eYaY> bottles of
aeZX> bowl #
gaYW> boxes #
WYga> boxes at
WfZZ> bread #
VhZZ> breakfast #
XfZZ> brushes #
ZeYY> btw .
gXaW> bua #
fWaZ> bugs .
iTZZ> buoc .
qTaR> buoi #
ZXae> buoi ,
aXZe> buoi .
gXaX> burgers for
hXXZ> bus #
hUaZ> but didnt
XeZa> butter #
hWYZ> by #
bcYZ> by the
beZV> ca #
WgYa> ca chua
WgZZ> ca phe
WjWZ> cab #
Xdaa> cafe .
qQaU> cai #
aVZg> cai ,
dSYh> cai .
aWae> cai ao
hWaW> cai cho
adaX> cai dam
XWZh> cai x
WgaY> cake #
Wfaa> came back
Thaa> came in
ddaU> can #
ZdZZ> cap #
WhYZ> car wash
XgZZ> card #
WhZY> carrots #
ViYZ> cash .
WgYa> cash in
iWZX> cat canh
XfaY> cat food
YeaZ> cat toc
gVaZ> cats .
mTaV> cay #
eXZa> cay .
hUaZ> cay so
gZZV> chai #
VhYZ> chan .
iVbW> chi #
Vgaa> chi tieu
kWbU> chi vang
gXaX> chia #
fXaY> chiec #
fXaY> chieu #
eXZZ> chieu nay
WeZa> childcare .
beZW> cho #
VgZa> cho ba
gVaZ> cho be
ccYY> cho ca
bbaY> cho co
adaX> cho con
Wfaa> cho giay
XeYa> cho kem
ZdaZ> cho khach
XgYZ> cho minh
mSZX> cho moi
Weaa> cho nuoc
caaY> cho tien
WfaZ> cho tra
VhYa> chu nhat
gWaY> chuyen #
dYaZ> chuyen cho
YeaZ> chuyen khoan
eXaZ> chuyen tien
XgZZ> cinema tickets
jVZX> cm #
eWaa> cm tall
dbaX> co #
iVaX> coc #
ZeZY> coffee #
dYaa> coffee .
jVaV> coffees #
gVaZ> coffees ,
mUaU> con #
gWaY> con /
fYaW> con ga
fYaW> con heo
kUZY> con meo
eaaW> cong #
ZZac> cong x
hUaZ> cookies .
gVZZ> ct #
iVaX> cu #
hZaV> cu hanh
hWaX> cuoc #
jSZa> cuoc khong
iWaW> cuon #
gWaY> d #
dYaZ> da ve
ZiVY> dai te
XfaZ> dau #
ZdaX> day #
fYaX> day .
Xdaa> daylight robbery
jWaV> days #
dXYd> days ,
aScg> days .
mUZU> days ago
TXef> days at
hVaZ> days left
gVaZ> days to
hUaZ> days until
iXYX> dc #
Wfaa> de mua
fXaZ> degrees .
gVaZ> degrees and
eXaa> degrees in
eXaa> degrees outside
mUaT> dem #
XgXa> deposit .
WfZa> deposit for
ZgWZ> di #
VhZZ> di cho
Xeaa> di choi
dYaZ> di da
fXaZ> di kham
jUZY> diem toan
ZcaZ> dien #
WhXa> dien .
cbZY> dinner #
gXYZ> divided by
lVWY> do #
ZhXX> do .
hUaa> do lanh
hTaa> do luon
Wfaa> do xang
bdaV> doi #
jVaW> don #
fYaX> done ,
gVZZ> done .
gWaX> dong #
daYa> dong hoc
daaX> dong tien
VgZa> down for
XgaY> down from
aYfX> dozen eggs
ZiaT> dua #
fTYe> dua .
XeaY> dua minh
XXag> dua moi
eXaY> dua tien
UiZZ> dua to
lUaV> duoc #
ZZiV> each ,
RSod> each .
YXiW> each for
iXXY> each way
gaXY> eggs #
gVaZ> eggs for
hUaZ> emails to
bcZY> entry #
gVaZ> episodes .
Vgaa> etsy .
WhYZ> even .
Xeaa> every month
Xeaa> expense .
ViYY> extra .
iTaZ> f #
kUXZ> feb #
eXaa> fever .
eYaY> fifty five
hWYY> film #
WfYa> fitted .
XfZa> fitting #
XfYa> food .
kdUT> for #
bfXX> for a
WfZa> for an
Xdaa> for baby
Xdaa> for batteries
Ydaa> for beer
WgXa> for both
Wfaa> for breakfast
WfZa> for candles
Weaa> for car
Xeaa> for cat
YdZa> for childcare
Xdaa> for chocolate
Ycaa> for christmas
WgZa> for cinema
Weaa> for clothes
Xdaa> for curtains
WgaY> for detergent
Xdaa> for diapers
XeaZ> for dinner
Weaa> for dog
YdaZ> for flowers
dYaa> for food
YdaZ> for fruit
WfZa> for games
WfaZ> for glasses
Xeaa> for groceries
Weaa> for helping
ViZY> for her
ZeYZ> for his
Xeaa> for insurance
WfZa> for it
WgZZ> for laundry
Vfaa> for makeup
WdXd> for me
Ydaa> for medicine
SjZZ> for my
dYaa> for new
Vgaa> for october
Weaa> for paint
Weaa> for parking
WfZZ> for petrol
XgaX> for rent
Xdaa> for repairs
Weaa> for rice
WgZZ> for school
Ydaa> for shampoo
Xeaa> for swimming
Weaa> for teaching
ZfbV> for the
cbZZ> for this
WfaZ> for toilet
XfYa> for tools
XeZa> for toys
YfYY> for two
Wfaa> for vegetables
XeZa> for vitamins
Weaa> for water
XfZZ> for wine
Xdaa> for yoga
eZYZ> from #
Vfaa> from a
XfZZ> from anna
Weaa> from cleaning
Xdaa> from delivering
Xeaa> from dog
XfZZ> from grandma
WfZa> from kevin
fXZZ> from last
WgaY> from linh
UhaZ> from me
WiYY> from mom
ViYa> from mum
SnYY> from my
Vgaa> from selling
Uhaa> from side
ZfYY> from the
Wfaa> from them
XeZa> from tom
Weaa> from tutoring
Wfaa> from work
lTZY> g #
dYaZ> gac cho
eYaY> game #
eYaY> games #
WgYa> gao #
XgZZ> gas #
Xeaa> gas .
bcZY> gave me
ebZW> gb #
kUZX> gia #
nPZZ> giam con
RlaY> giam tu
fXYa> gio !
gXaY> gio #
mRYZ> gio .
hUaZ> gio da
fWZa> gio haha
kTYZ> gio kham
gVaa> gio nhe
jWYY> gio phong
hVaY> gio sang
jSaa> gio ve
SkYa> giup minh
XgYZ> gloves #
fWaZ> goals .
hYaV> goi #
hXaX> goi mi
fWZa> goi ve
UhZZ> gone .
gXaY> gop #
fYYZ> got #
gVaZ> gui tien
UiZZ> gui xe
mTZV> h #
nTWY> h .
hVaY> h chieu
eYaY> h duoc
nSaW> h sang
gWZZ> h toi
XhYY> haha .
WjXY> hai nguoi
hXaW> hai tram
eYaZ> hai trieu
iTZZ> hang thang
hUaZ> has been
iTaZ> has the
daZY> hay #
nSZW> het #
WfZa> hic .
fWaZ> hip #
daZY> hoa #
bfWY> hom nay
UiYa> hom qua
WgYa> hom thu
Wfaa> home to
fTad> hop #
jWbU> hop sua
gXaX> hour #
bXgV> hours #
lYZS> hours ,
jVaW> hours .
fWaZ> hours already
bWYg> hours at
jUaY> hours of
gWaY> hours today
lUaU> hrs #
hYaU> hrs ,
cXYd> hrs .
WYah> hrs at
jWaV> hu #
ebXY> huhu .
Vfaa> i lent
Thaa> i owed
WfZZ> i paid
Wfaa> ice cream
faZW> ice creams
fXYZ> if i
eaYX> in #
VhYa> in .
bbYa> in a
Weaa> in coins
XfYa> in hand
ZcZa> in it
Vfaa> in lottery
TjZZ> in my
WgYa> in quarters
adVc> in the
UjZY> in tips
YfYZ> in total
jUaX> inch #
Wfaa> income from
VhaY> instead of
Xeaa> interest .
WgZZ> internet #
XeaZ> internet .
Vgaa> into my
WhYZ> into the
Weaa> invoice paid
hVaX> is #
eWaa> is boring
gVaa> is closed
hUaa> is late
gUaa> is on
gVaZ> is out
cdZW> jars #
aXhW> jars at
gXaW> k run
fYaX> k tv
cbZZ> kem #
caaZ> kem danh
oQZW> kg #
ZYfY> kg ,
hXYY> kg .
hVaX> kg gao
eWaa> kg roi
aXYf> kg x
fXaY> khach #
hWbX> khach ,
ZfXa> khach lay
WhaX> kham rang
jUaY> khoi #
ViYY> khoi thoi
fYYZ> khu hoi
jUYZ> khuyen mai
dXZb> kids #
cXYd> kids ,
jTaZ> kids .
hUaZ> kilos .
kSZY> km .
gVZZ> km on
cYaa> km this
dXaa> km today
nTaU> ky #
YXZg> ky ,
lRZY> ky .
gWZY> ky duoc
ViZZ> ky han
gXaX> ky roi
VgaZ> kč .
nSZX> l #
iWaW> la #
iUYa> la bao
ViZY> lai #
aZZd> lan #
dVZe> lan .
hXaW> lang #
jUZY> last month
XgYZ> last night
iWYY> lb #
dYZZ> lbs #
beYY> li xi
jTZZ> like .
iUaZ> likes on
VeYd> limes #
mSaV> lit #
dVYe> litres #
WgYZ> litter #
jVaW> lo #
iVaX> loc #
XfZY> lol .
jWaW> lon #
gYaW> lon bia
fcXW> luc #
WgaY> lunch #
acZY> lunch .
ZhXX> luon .
gXaX> luot #
kUaV> ly #
kVaW> ly ca
fYXa> ma chua
hXaW> mam #
iVaX> mat #
iVaX> mau #
YeZZ> me #
ZgaW> me chuyen
cVae> me con
fYaX> met vuong
iVaX> mieng #
fXZZ> miles #
gWZZ> miles .
hXYY> min .
eaYZ> minutes .
gVaa> minutes for
kUZX> ml #
kUYY> mm #
ZfZX> moi #
jWXX> moi dua
hWaW> mon #
Vfaa> monthly .
fXaX> months #
eYaX> months .
eWaa> months old
iTaZ> more days
fWaZ> more shifts
hUaZ> mosquito bites
gZVa> mot ky
dUfY> mot nguoi
ViXa> mot thang
gYaW> movie tickets
Wfaa> mua nuoc
Wfaa> mua sua
Xeaa> mua thuoc
VgZZ> muc #
gXaW> mui #
fWaZ> muon #
YeZZ> muon hoi
ecXX> n #
jVaW> nam #
eYZY> nam ,
jVYY> nam .
XfZZ> nam nay
fYZY> nam nha
lTYX> nam roi
XeaZ> nappies #
Ugaa> nasi lemak
eXaZ> nay #
hWaX> nd hand
eZaX> nd place
ccYZ> ne .
Weaa> net .
iTaZ> new messages
eXaa> next month
kYZT> ngay #
hYaW> ngay ,
aVYh> ngay .
XXbg> ngay cong
iUZZ> ngay lien
mSYY> ngay nua
hUaZ> ngay qua
gWaY> ngoai #
oXaQ> nguoi #
iZZT> nguoi ,
YWXj> nguoi .
lWbS> nguoi het
lVYW> nguoi toi
UZah> nguoi x
ZfWZ> nha .
caZZ> nha ban
UiZZ> nha em
hXZX> nhan #
bdWZ> nhe .
bVae> nights #
cYZb> nights ,
caZZ> nights .
WZZh> nights at
gYaW> nights on
gVaZ> nil .
fYaX> nop #
beYX> now ,
jUYZ> now .
bhVX> nua .
UiYa> nuoc #
XeZa> nuoc .
XeZa> nuoc mia
YeaZ> nuoc ngot
ccZY> o #
dUZe> o banh
Vgaa> o sieu
edZU> of #
daZY> of a
aWYf> of em
ccZY> of it
aVdc> of my
kWYW> of the
XXbf> of them
jTYa> of us
bcYY> off a
VgZa> off me
ZdZY> off my
Vfaa> off the
YfZY> ok .
hVYa> on #
WkXX> on a
Xdaa> on an
Wfaa> on books
XeYa> on cat
Xeaa> on dinner
XgZY> on drinks
XgYZ> on friday
YfYZ> on fuel
dXaa> on groceries
Uhaa> on lunch
XfaZ> on medicine
ZcZZ> on monday
gXYZ> on my
XfZa> on new
XeaY> on noodles
YeaY> on school
gWaY> on sunday
XfaY> on sushi
XfZZ> on tea
beXY> on the
VhYZ> on top
Weaa> on water
XfZZ> on wine
Wfaa> ouch .
gbXV> out of
gWaZ> outside ,
jVXZ> over #
lUaV> pack #
hWaX> packs #
ZYae> packs of
fWaZ> pages left
eWaa> pages on
hWaY> paid #
Vfaa> paid .
Vgaa> paid by
bWZd> pairs #
gYaW> pairs of
gWZZ> park road
XgYa> parking #
fXaX> pcs #
ZeaX> pens #
fVfV> people #
dXXd> people ,
hUZZ> people are
gVaZ> people came
jWXY> people in
eXaa> percent .
eWaa> percent off
gWaY> phan #
ecZV> phong #
iUaZ> photos .
iUaY> phut #
lTYY> phut .
gVaZ> phut roi
fXaY> pillows #
WfZa> pin #
ZfbW> pints #
gXZY> pk #
iXXZ> platform #
YfYY> please .
YfZY> pls .
bfWY> plus #
fYYY> plus the
hXaW> pm ,
iWYX> pm .
WfZZ> popcorn #
bdZX> price ,
hVaZ> push ups
XfYa> q #
iVaW> qua #
ViYZ> qua .
jTaY> qua trung
bbaX> quan #
XeZa> quay #
fXaX> quyen #
gYaW> quyen sach
fWZZ> r #
XeZa> rac #
VgaZ> rau #
ViYZ> received .
adaX> reduced from
UfdY> rent .
WfZa> return .
SjZZ> roi ,
deWY> roi .
WgZa> roi nha
hWXZ> room #
hWZZ> s #
kSZZ> sale con
WiYX> sandwich .
gWaY> sandwiches #
hWaW> sao #
adZZ> sat .
dZYa> sau #
gXbX> seats for
ZdaY> second hand
Wfaa> selling my
Vfaa> selling the
ZXae> shares of
WfYa> ship #
iWaX> shirts #
gYaW> shirts for
WgYa> shoes #
jUXa> show #
ZeZY> size #
cbZZ> so #
XgZZ> soap #
WfZZ> socks #
eWZa> soon .
UhaZ> spent on
adZY> sponges #
XeZa> spotify #
fWaZ> squats .
gXZY> st .
adZX> stamps #
gVaZ> steps today
WfZa> sua dau
jWbV> suat #
gXbX> sugars #
hXaV> ta #
iTaZ> tabs open
hWZX> tam #
iVYZ> tam hinh
iVaW> tan #
jVXY> tang #
jTaZ> tap .
VhaY> tap gym
jTZZ> tap phim
afYX> tbh .
XfZa> tea #
fWaZ> tests .
iWZY> th #
hXYY> th ,
kUYY> th .
fZYY> th at
deZU> thang #
aaYc> thang .
caaY> thang nay
gWZY> thang nua
jTZZ> thang tuoi
YfYZ> thanks .
VgZZ> thay nhot
WgZY> the cao
XfZZ> the cleaner
Xdaa> the dien
YgYY> the vet
XfZZ> then the
eYZZ> thieu #
WgZZ> this afternoon
PnaZ> this month
ccZX> this morning
aeYY> this week
VgZZ> thit #
jUXa> thoi #
SjYa> thoi .
bcaX> thu #
hWaW> thung #
gYaV> thung mi
XeZa> thuoc la
VhaZ> thuong #
baYa> tickets #
aYad> tickets for
bbZY> tien an
Xeaa> tien banh
Vgaa> tien ca
WhYZ> tien cong
XeaZ> tien dien
Ycaa> tien do
Weaa> tien hoc
Ycaa> tien kham
Ugaa> tien lam
UiYa> tien mat
ZfaX> tien nha
WgYa> tien nuoc
Xdaa> tien pho
Xdaa> tien phu
Weaa> tien quat
XeZa> tien sac
Xeaa> tien thiet
Xeaa> tien thuoc
VgZa> tien tra
XeZa> tien trai
Ydaa> tien trung
VgZa> tien ve
VgZa> tien viet
YdZa> tien vitamin
WgYa> tien xang
kWaU> tieng #
hYaV> tieng ,
eRZg> tieng .
eZaY> tieng dc
fYaX> tieng duoc
hUZZ> tieng met
hUaZ> tieng roi
dYaY> tieu #
Wfaa> tieu vat
hXaX> till #
iWYX> times .
jSZZ> tin nhan
XeZa> tip #
UlZX> tip .
VhaZ> tips .
mVXV> to #
gWaY> to .
ccaW> to a
XeaZ> to airport
Wfaa> to charity
YeZa> to get
WeaZ> to linh
hWbX> to loi
VgaZ> to me
cZaZ> to mum
YeZZ> to my
UgWe> to the
hYaV> to ve
aeZX> today ,
ZcXc> today .
Wfaa> today from
XfZY> together .
aeaW> toi #
fXaY> toi luc
WgZZ> toi qua
gYXZ> tong #
VjWa> total .
Xeaa> towards the
eaaW> towels #
XfZZ> toys #
gWaY> tra #
UiYa> tra da
bbaY> tra lai
fXaY> tra no
hVaY> tra tien
jUaW> trai #
UhZa> trai cay
iVYZ> train cost
gXaX> train tickets
iVaX> trang #
gVaZ> trang .
fWZZ> trang nua
kSZZ> tre .
hWZX> tren #
YdZa> troi oi
ZdZZ> trong #
ZeZY> trung #
WfZa> tu co
XfYa> tu day
kWaU> tuan #
kUZX> tuan .
ZdaY> tuan nay
kTYZ> tuan nua
iTaa> tuan roi
eYaY> tuoi #
mQZZ> tuoi .
hVYZ> tuoi roi
iWaW> tuyp #
XiWZ> two days
Vfaa> ty !
aeYY> ugh .
hWZY> units .
gVaZ> unread messages
fWaZ> up a
caaY> up front
UhaZ> usdt .
fWaZ> v #
XfZZ> va bo
WgYa> va o
fYZY> vay #
WfZa> vay .
lUaV> ve #
fYaX> ve .
YdaZ> ve tau
ZhaV> ve xem
jVbW> vi #
Vfaa> vi lam
kTaX> vien #
bgWY> voi #
Xeaa> voi chi
Wfaa> voucher .
Thaa> vs con
jUZY> w #
hVaY> was #
Siaa> was for
hUaZ> was late
XfZZ> water #
fXaY> ways so
eYaY> weeks #
gZaW> weeks ,
fYaX> weeks .
fWaZ> weeks ago
gVaZ> weeks pregnant
gVaZ> weeks to
Tiaa> went on
cZZa> went to
WfZa> wine #
XfZZ> wipes #
VhYa> with my
Vgaa> with the
gYaX> wks #
YYae> words at
XeZa> worth .
VgZZ> worth today
ZIli> x #
jZYU> x coffee
hWaX> xe #
WgYZ> xong .
YgYY> xx .
dZaZ> year .
hVaY> years .
gWaY> years at
fVaa> years old
YgYY> yesterday .
gXaY> yr old
hXYY> £ #
XgYZ> 😭 .
ZgWY>!
ibXU>#
iWXY>$
tMYX>%
gXZY>'
YjWX>(
dZUd>)
cWYe>*s
VnVX>+
XjYW>,
fZZX>-
ZcZZ>.
ZUoU>/
ahYV>:
cZaa>;
laUV>=
ddXY>>!
dbZY>>#
XcXe>>$
XgZY>>&
beZW>>'
YeaY>>(
afWY>>)
YgZX>>+
eTae>>,
dcZX>>-
acZZ>>.
fZZX>>/
hZZV>>:
lVZV>>=
RVek>>@
ajWU>>a
WhZY>>after
VhZZ>>afternoon
cbYZ>>again
mUZU>>ago
WeaZ>>airport
ZfXZ>>all
fWaZ>>already
ccaX>>am
ZjYV>>an
fhXR>>and
YgYY>>anh
WgZZ>>anna
YWdd>>ao
iUZZ>>are
eYaX>>as
RKlo>>at
fYZY>>aud
gXYY>>b
afYW>>ba
agYX>>baby
Weaa>>babysitting
YgZY>>back
XcdY>>bag
afYX>>bags
ebZW>>ban
ddYX>>bang
ZdWc>>banh
bZdX>>bao
XhYX>>bap
fUeY>>bat
XgaY>>batteries
hUaa>>battery
jVYY>>bay
aaeX>>be
YgYY>>because
gVaZ>>been
WhaY>>beer
hVZY>>before
caZa>>ben
Xeaa>>benh
dbYZ>>bi
bfZV>>bia
dZaY>>bien
adYZ>>bike
cbaX>>bill
adZY>>bim
dbYX>>binh
hUaZ>>bites
WfXc>>bo
WgZZ>>boi
fYaX>>bon
XiXX>>bong
VgaY>>books
eWaa>>boring
Vgaa>>borrowed
eaXY>>bot
VjXZ>>both
ZfZY>>bottle
XhYX>>bread
Wfaa>>breakfast
fXYa>>bring
dXaZ>>btw
XfZZ>>bulb
cgZT>>bun
WWiZ>>buoi
eYaY>>buon
XfYZ>>bus
beaW>>but
hYXY>>by
fcYV>>ca
cWgW>>cai
Weaa>>cake
afaW>>cam
dWXe>>came
cbYZ>>can
ViYZ>>candles
deWX>>canh
ZgYX>>cao
afXX>>cap
XfZZ>>car
VgZZ>>card
bdYX>>cards
ZaYe>>cash
TkYZ>>cat
afYY>>cay
VhaY>>cf
beYX>>cha
XgYZ>>chair
bdaX>>chan
gXZY>>change
cbZY>>chao
Wfaa>>charity
cZaZ>>chau
hWZY>>chay
hWYZ>>check
WhZY>>cheese
gaYX>>chi
iXaV>>chia
eaZX>>chieu
XfYa>>childcare
gWZZ>>chiu
ibYT>>cho
WgZZ>>chocolate
UjXa>>choi
aeZX>>chong
Ycaa>>christmas
ZgYW>>chu
dcXZ>>chua
ZdZZ>>chuc
gXaW>>chuoi
caYZ>>chup
afaV>>chuyen
WfZZ>>cigarettes
WfZa>>cinema
ZdaX>>city
eZZY>>class
XgZZ>>cleaner
gVaa>>closed
cbZY>>clothes
hbXV>>co
ZfaX>>coc
chYU>>coffee
Weaa>>coins
WiZX>>com
hQbb>>con
WgZZ>>concert
ScWk>>cong
hVZZ>>cost
ZeZY>>course
ViZZ>>cream
ebZW>>creams
XhWa>>cty
gYZW>>cu
eaaW>>cua
eaYY>>cung
ccaW>>cuoi
WhZZ>>curtains
hWaX>>d
cdYX>>da
Xeaa>>dad
fYZX>>dai
ebYX>>dam
ZeZY>>dan
YeZZ>>danh
gXaW>>dao
ccaW>>dat
YgYY>>dau
YVgb>>day
ecWY>>days
lVaU>>dc
hXXZ>>de
Xdaa>>delivering
caYa>>delivery
eXfV>>dem
XhZX>>den
WgaY>>detergent
cfYW>>di
WgZZ>>diapers
TcZf>>dich
gWaZ>>didnt
beYX>>dien
ViZZ>>dinner
cfYW>>do
fYaX>>doanh
UhZZ>>dog
kVYX>>doi
caaY>>don
VjZX>>donation
fUXd>>dong
ZeYZ>>dont
fWZZ>>door
YgZX>>drinks
ddXX>>du
lXYU>>dua
jUXZ>>due
hUZZ>>dung
oVZT>>duoc
ViZY>>duong
fYaY>>e
dXXc>>each
ddYX>>early
ZaeX>>eggs
XfZa>>electricity
cZXc>>em
fXYa>>entry
Vfaa>>extra
XhYY>>fee
VgZa>>fees
aeXY>>finally
XgZY>>five
ZdYa>>flat
WfZZ>>flowers
ZgYX>>food
bahT>>for
bbZY>>forty
XgaY>>free
XhYY>>friday
YdaZ>>from
ZZZe>>front
VjZX>>fruit
WjYY>>fuel
eZaW>>ga
hVZa>>gallon
YfZY>>games
ecYW>>gao
afXY>>gas
ZeYY>>gave
fXaZ>>gb
YgZX>>gel
YeZa>>get
XdXe>>ghe
eaZX>>gia
hVZZ>>giam
ddXY>>giao
ZfYY>>giay
beYX>>gio
XgXZ>>giu
WiZW>>glasses
bYdY>>go
UhaY>>goc
afXY>>goi
aVaf>>gop
fbYV>>got
Vfaa>>grab
WgaY>>gran
XfZZ>>grandma
afZW>>gui
ViaY>>gym
iWYY>>h
WeaZ>>ha
hVZZ>>haha
jWaV>>hai
bdYY>>haircut
aZWe>>half
adYY>>han
ceYW>>hand
daZX>>hang
edZV>>hanh
fWZZ>>have
ZhXX>>he
YWjX>>head
WhYZ>>headphones
Wfaa>>helping
dbaW>>heo
YiXY>>her
eaYZ>>here
nVZT>>het
iVYY>>hinh
afYX>>his
XiZW>>ho
cgXW>>hoa
YiWY>>hoc
fbXY>>hoi
gYYY>>hom
caZY>>hong
fUeX>>hop
dRce>>hour
hVbX>>hpg
eSgY>>hr
YXhX>>hu
XeZa>>hue
gVaa>>humidity
WgYa>>huy
gbWX>>i
VgZZ>>ice
eZYZ>>im
gdWU>>in
cbaX>>instalment
ZeZX>>insurance
YgYY>>internet
ddXX>>it
daZZ>>its
YfaX>>jean
gWaY>>job
hZZV>>k
XgZY>>karaoke
VgZZ>>ke
WjXY>>kem
TiZa>>keo
WfZa>>kevin
bVbc>>kg
gcYU>>khach
ebXY>>kham
cbYZ>>kho
agYW>>khoa
XfaZ>>khoan
mSZX>>khong
VbeZ>>kid
dcZX>>kids
jTZZ>>kieng
hXYZ>>ko
fVdX>>ky
faYW>>la
fbZV>>lac
dcYW>>lai
bdYY>>lam
WgZZ>>lamp
bXeY>>lan
hVaY>>lanh
eXdW>>last
lTYY>>late
ZgYX>>lau
WgZZ>>laundry
hbXW>>lay
eaZX>>left
Vfaa>>lemak
ZfZX>>len
Vfaa>>lent
fXaY>>lets
dbZW>>lich
gWZY>>lien
cZZZ>>like
VhaY>>linh
ebXZ>>lo
hYZW>>loi
hYYX>>lol
ZhZW>>lon
ZcaZ>>long
bbYa>>lost
ebYX>>lot
Wfaa>>lottery
gYZW>>lua
hbXV>>luc
XhYY>>lunch
gWZZ>>luon
bdZW>>luong
nSWZ>>ly
daZY>>m
kYXV>>ma
iWXZ>>mai
VgZa>>makeup
ZaXe>>mam
dcYX>>man
fYaW>>mang
XeZa>>maria
ebYX>>mat
kWYW>>may
acVc>>me
WfaZ>>meat
WiZX>>medicine
lUZX>>meo
kSaZ>>messages
gYXZ>>met
bfZV>>mi
XeZa>>mia
VgZa>>milk
bcYZ>>mine
aeYY>>minh
fZXZ>>mo
bTUm>>moi
VjYY>>mom
ZcZZ>>monday
caaZ>>money
fYaX>>monitor
ahWX>>month
ccZX>>morning
beYX>>mot
XhaW>>mu
YgZX>>mua
ZeYZ>>mum
dbZX>>muoi
bbaX>>muon
XgYY>>museum
Vfaa>>my
ZgZW>>n
deWX>>nam
gXYa>>nao
cdXY>>nay
adYZ>>ne
ccaW>>nem
UiYa>>nen
dZaY>>net
WfZa>>never
beXY>>new
iTaZ>>next
jVaX>>ngan
fVfV>>ngay
ZgYW>>nghi
cbaX>>nghin
cYaa>>ngon
YeaZ>>ngot
fXaX>>ngu
bWhW>>nguoi
gZZW>>nha
gVaZ>>nhac
WfZa>>nham
iYYW>>nhan
ViYZ>>nhat
gXZY>>nhe
ZdZa>>nho
WgZZ>>nhot
XYjW>>night
iYYW>>no
WhZX>>noi
WiaX>>noodles
feVW>>nop
faXY>>not
ZdZZ>>nothing
fZYX>>now
jXZW>>nu
nSYX>>nua
VlXX>>nuoc
aYgW>>o
caZa>>october
dXZb>>of
kWYX>>off
VhYa>>oi
XiYX>>oil
fXaZ>>ok
hWZX>>old
fYaX>>om
fdXV>>on
XfcX>>one
XhaW>>ong
bbaY>>only
iUaZ>>open
aZXd>>out
eWaa>>outside
UhZa>>owed
WYhZ>>pack
XeZa>>pads
XgWb>>paid
VhZZ>>paint
WfZa>>pair
WhaX>>paper
ViaY>>parking
YgZY>>pass
gYZX>>pay
gXaY>>payment
VjYZ>>petrol
fZYY>>phan
eXZZ>>phat
WgYZ>>phe
ZhYX>>phi
iTaZ>>phim
ZfZX>>pho
cbYZ>>phone
jXYW>>phong
XfZa>>photos
XhZX>>phu
hWZY>>pin
aeZX>>pizza
fZaX>>place
dZYa>>please
gUaZ>>pregnant
XhZY>>present
XfcW>>qua
XjWY>>quan
WgYa>>quarters
WgYa>>quat
VhZZ>>que
YgYX>>quy
hWYZ>>r
hXYX>>ra
WiYY>>rang
UkXZ>>rau
WhZY>>rent
Xeaa>>repairs
YgaX>>rice
gWZZ>>road
Xdaa>>robbery
gWVd>>roi
ViXZ>>rua
eaaW>>run
jWZX>>ruoi
VhYa>>sac
XjZW>>sach
Weaa>>sam
acYa>>san
XfZa>>sandwich
iZYV>>sang
lUZW>>sau
dYaZ>>says
WiZW>>school
bcZY>>second
Vgaa>>selling
WcZd>>sent
gUaa>>september
dWdY>>set
WgZZ>>shampoo
ZaeW>>share
afXY>>she
hXZY>>shift
fWaZ>>shifts
UkXZ>>ship
ViZZ>>shoes
XfZZ>>shop
dcYX>>side
UhZa>>sieu
aiXV>>sinh
aeZX>>size
WhZY>>snacks
iaXV>>so
WfZZ>>soap
VhYZ>>socks
baYb>>sold
bdZW>>son
dZYa>>st
ccZX>>stamps
hUZa>>staying
gVaZ>>still
XkZU>>sua
gWaZ>>sunday
WfZa>>sunscreen
gXYY>>supply
WhZZ>>sushi
XhYX>>swimming
gYXZ>>t
XfaX>>ta
VhYZ>>tai
WhZZ>>takeaway
eXaZ>>tall
deYV>>tam
bcZY>>tang
ZhXX>>tap
WgZZ>>tape
ceZV>>tat
YdaY>>tau
eaYX>>tax
VjYY>>taxi
ZdZZ>>tay
XdaZ>>tbh
ZiVX>>te
XjYW>>tea
Weaa>>teaching
caaZ>>ten
VgZa>>term
YfZY>>tet
cbbW>>thang
cZaZ>>thanks
gYZX>>that
UjYZ>>thay
agWY>>the
XfZZ>>their
XZZe>>them
beXX>>then
dUac>>they
kVYW>>thi
Wfaa>>thiet
edYW>>thieu
cVWg>>this
YgZX>>thit
edWX>>tho
XiYX>>thoi
YgYY>>three
WfZa>>thru
efWV>>thu
cbaX>>thua
Wfaa>>thuc
ebZW>>thue
VjZX>>thuoc
afaV>>thuong
cbXa>>tickets
beZV>>tien
VgaZ>>tieu
Vfaa>>time
TmXZ>>tip
UkYY>>tips
eWfW>>to
fZZX>>toan
ZdZZ>>toc
cXVh>>today
oUWW>>toi
ViZZ>>toilet
aeaW>>tom
eZaX>>tomorrow
kVYX>>tong
adZY>>took
VhYZ>>tools
XiYY>>top
cdYX>>total
WfZZ>>toys
mTZW>>tr
dgWU>>tra
ZgYX>>trai
XgYZ>>train
faaV>>tram
eZXZ>>trang
aaXd>>tray
lWaU>>trieu
caaY>>troi
bcaX>>trong
eZZX>>tru
cdZW>>trua
deWX>>trung
ZfZY>>truoc
YiYW>>tu
bZVf>>tuan
cZaZ>>tuc
YiYW>>tui
kTZY>>tuoi
Weaa>>tutoring
gYaW>>tv
YiXX>>two
Weaa>>tyres
dZZZ>>ugh
VhYa>>ung
hUaZ>>until
fZZW>>uong
iYWY>>up
hUaZ>>ups
iVXZ>>us
gYXa>>used
XeZa>>va
UcYf>>vai
acYZ>>van
hZZU>>vang
gYYY>>vao
aeZY>>vat
VhZY>>vay
gbXW>>ve
ViZY>>vegetables
YgYZ>>vet
eYZZ>>vi
cdYW>>viet
hYYX>>vit
WfZa>>vitamin
VhYa>>vitamins
ddXY>>vo
ZXWi>>voi
ccZX>>vong
fYaX>>vuong
XjXW>>was
ViZY>>wash
cdYX>>water
XdaZ>>wave
hZXX>>way
cbZY>>we
edXW>>week
fYZY>>went
WhaY>>were
caZZ>>what
XgZY>>wine
aXZe>>with
Vgaa>>wk
XfaZ>>work
adYZ>>worth
VPco>>x
TlYY>>xang
WhWb>>xe
bgZU>>xem
cdYX>>xi
eZZY>>xin
YgYY>>xoi
hVaZ>>xong
fYZZ>>xx
dZYa>>year
dbaW>>yen
ZcaZ>>yesterday
WgZa>>yoga
aYXf>>£
YfaY>>€
dYaZ>>😭
eYZa>?
WkVZ>@alcohol and going out
hcWV>@asking
XiVa>@baby things
aiWW>@bills phone and internet
gWVc>@buying
TdeZ>@car fuel and parts
XdZb>@clothes and shoes
deXW>@correcting
ahVY>@cosmetics and hair
adVc>@deleting
WiaW>@drinks
bdWa>@electronics
eXUf>@family
deVX>@feelings and greetings
ZVbf>@friends and flatmates
edUZ>@games music and films
ZeYZ>@gifts and occasions
cdWZ>@giving money
ZeVc>@groceries
kOYe>@health and units
dfWW>@hobbies and garden
YeYa>@household things
agYV>@insurance taxes and fees
ceYV>@loans and debts
akVW>@meals and snacks
biXU>@medicine and doctors
eXUf>@people and firms that pay
bhXW>@people one pays
adVc>@pets
eeXV>@places
dcWa>@receiving money
bgWW>@refunds and paybacks
dbXY>@religion and donations
aafV>@rent and housing
ZiYV>@repairs and services
caWc>@savings and investments
ceVa>@school and books
bYac>@selling and takings
fcYV>@shops and brands
caWc>@sports
XgYY>@subscriptions
fXXb>@times and dates
agWX>@tools and materials
acXa>@transport
afVa>@travel
ajXU>@wages and income
daVc>@weather and sport results
hcVW>@wishing and planning
ZeUd>@work done for others
VUkc>a
hWaX>adul*
gXaY>adults
XjXW>afte*
ViYZ>after
cbYY>agai*
dbXY>again
ZgWZ>all
VjZX>also
UiXa>alto*
ViXa>altogether
oTYV>am
abcW>an
YmTY>and
jVaX>anh
ZXXi>ao
YUgd>apie*
YUgc>apiece
Vfaa>arrived
ZcaZ>as
UaXk>at
kVYX>b
XeXc>ba
UkXY>back
ccYY>bag
dQgb>bags
YVZh>bai
cUXg>bale*
dUXf>bales
abXd>ball*
ZbXc>balls
eTXh>ban
cdZW>bana*
ccaW>bananas
agWY>bang
afZW>banh
YbYd>bao
eUZd>bat
cdXZ>batt*
fZYY>bay
WgYa>bc
aSai>be
WjYX>beca*
VjZX>because
hWZX>bedr*
gXaY>bedroom
TfXf>beer
dbaW>beer*
ebaW>beers
YgYY>befo*
ZfXY>before
gYYX>ben
eZYa>betw*
dZYa>between
ZdZZ>bia
iWaW>bich
aeZX>bill*
gYaW>binh
jYaT>bo
adZY>bob
daZY>bong
aeZY>bonu*
aeZX>bonus
dZaY>book
YgaX>book*
ZeaX>books
eYZZ>bot
hXaW>bott*
iXaW>bottles
aeZX>bowl
aVdc>boxe*
ZWdc>boxes
VjZX>brea*
WgZZ>bread
VhZZ>breakfast
XfZZ>brus*
XfZZ>brushes
gWZY>btc
ZfYY>btw
iSYc>bua
ZfYY>buck*
fWaZ>bugs
VhYa>bun
kSZZ>buoc
dPZj>buoi
bfYW>burg*
cdaV>burgers
gZXY>bus
kUYZ>but
XeZa>butt*
XdZa>butter
gaXY>by
bkWT>ca
VkWZ>cab
XeZa>cafe
iOYg>cai
WhaY>cake
dcXY>call*
VgZZ>cam
UiZY>came
WhYZ>camp*
fcaT>can
Xbca>cand*
YZcb>candles
WkYW>canh
fXZZ>cao
ceZW>cap
ZfYY>car
WhYY>card
ViZX>carr*
XgZY>carrots
SnWZ>cash
ZhYW>cat
gVaZ>cats
cbZY>cau
lWaT>cay
adaX>cha
gbZU>chai
UjZZ>chan
iVbW>chau
bdZX>chay
VhYa>che
WfZZ>chee*
XeZZ>cheese
eYZa>chi
iYYW>chia
ZeYY>chic*
ecZV>chie*
gXaX>chiec
dcZW>chieu
ZbYc>chil*
Xeaa>childcare
aXad>children
hXaW>chin
VhaY>chip*
cfYW>cho
hbWW>chu
bdXZ>chua
ebaV>chuy*
fbaU>chuyen
XfZZ>ciga*
XfZY>cigarettes
XhYZ>cine*
WgYZ>cinema
UaYi>ck
hXaW>clas*
gYaX>classes
adaX>clea*
kWaU>clip
nTYW>cm
hbWW>co
jVaW>coc
dZXb>coff*
bdZY>coffee
fWYb>coffees
ZcZZ>coll*
WfZa>com
Vfaa>comp*
ebXY>con
WgZZ>cond*
baXb>cong
cbYZ>cont*
iTaZ>cook*
iTaZ>cookies
aYYd>copi*
bXYd>copies
WhYa>cos
XfZZ>cott*
XfZZ>cotton
VgZa>council
iVbW>cp
WfZa>crea*
ccaW>cred*
XfZY>cris*
XgZY>crisps
iVZZ>ct
jYZV>cu
YdaZ>cua
hXaW>cuc
mSaV>cuoc
lUaV>cuon
bWZf>cupc*
hXZW>cuts
Wfaa>cuz
kVaV>d
deXW>da
bhVY>dai
cbZZ>dan
fZZY>dang
eZZZ>dao
gXaX>dat
bgZV>dau
iaYV>day
Xdaa>dayl*
Xeaa>daylight
fMef>days
jWYX>dc
VjYZ>de
mSZY>degr*
kTYY>degrees
cYXd>dem
YeaZ>den
YgXZ>depo*
ZgXZ>deposit
ddXX>di
lTYY>diem
YfXZ>dien
WgZZ>dies*
WgZZ>diesel
cdYX>dinn*
cdYY>dinner
hWYZ>divi*
gXYZ>divided
gdWV>do
eWZb>dogs
haZU>doi
haZT>don
eaZX>done
faZW>dong
Uhaa>dont
TjZY>down
ZVec>doze*
ZVdc>dozen
aeYX>dres*
ddYW>du
cXVg>dua
gZXY>due
eaXZ>dung
lUZV>duoc
ZeZX>duon*
ZfZX>duong
WQpa>each
aeZY>earl*
adZY>early
XfZZ>earn*
XgZZ>earned
kVXY>eggs
VhZZ>elec*
WfaZ>electricity
hVYb>em
hUaZ>emai*
hUaZ>emails
adYY>entr*
bdYZ>entry
hVaZ>epis*
hVaZ>episodes
Vfaa>etsy
ViYZ>even
ZXZf>even*
ZXZf>evenings
UgZa>ever*
UhZa>every
cbaX>exam
Weaa>expe*
Weaa>expense
ZhYW>extr*
ZhYW>extra
jUZY>f
lTXZ>feb
YgZX>fee
dXaa>feve*
eXaa>fever
eYaY>fift*
eYaY>fifty
iWYY>film
caaZ>fina*
caaZ>finally
eYaY>firs*
dZaY>first
XhYY>fitt*
aeZY>fitted
XfZa>fitting
ZeZY>flig*
XhYY>flow*
XhYY>flowers
ViYY>foam
XgYa>food
XfaY>foot
ZiXW>for
dbZX>frie*
YjVY>from
lWXW>ft
WgZZ>fuel
oRZX>g
XeZa>ga
eXaZ>gac
iWZX>gal
eYaY>game
hWaX>game*
hWaX>games
VjYX>gao
VjYZ>gas
bcZY>gave
haXW>gb
jVaW>ghe
kWYX>gia
jVZY>giam
ccYX>giat
UkZX>giay
rNYY>gio
XWcf>girl*
WVdf>girls
XfZZ>giu
ZeXa>giup
adaX>glas*
adaX>glasses
XgYZ>glov*
XgYZ>gloves
hVZY>go
fWaZ>goal*
fWaZ>goals
hVZZ>goc
haZU>goi
WgYa>gom
UjYZ>gone
fcaU>gop
ebYY>got
WhZY>groc*
WhZY>groceries
cdZW>groo*
cXZc>gues*
bXZd>guests
bdYY>gui
hXaW>guys
rQXV>h
YgYY>haha
gbXW>hai
UfYd>hair*
WgZa>haircut
bbYa>half
ZdaX>hand
hWZY>hang
TjZZ>hanh
iUZY>has
hXaW>hats
cbZY>hay
ZgYX>he
Wacb>head*
YVdd>heads
fZZX>hen
nSYW>het
WfZa>hic
fWaZ>hip
ZeZX>hit
jUaX>ho
ccYY>hoa
XgZY>hoc
bgXW>hom
WgZa>home
gQae>hop
WhZZ>host*
aZXe>hot
XfZZ>hote*
XfZZ>hotel
iWaW>hour
gOdc>hour*
hOdc>hours
WWhb>hous*
VWhb>houses
dVZe>hr
gSYf>hrs
aWYh>hu
ebXZ>huhu
XiXY>i
ceZV>ice
jWWY>if
eZXZ>im
ceTa>in
nTYV>inch
Weaa>inco*
Weaa>income
VhaY>inst*
VhaY>instead
WfZZ>insu*
WfZZ>insurance
UjYZ>inte*
WfZZ>interest
VhaZ>internet
TjZZ>into
WfZa>invo*
WfZa>invoice
kUaW>is
XYfa>jars
hXYX>june
jWaV>k
ecXX>kara*
ecXX>karaoke
bcZY>kem
hWaX>ket
eaYY>keu
iLed>kg
gdYU>khac*
gdYU>khach
WhaX>kham
fYaX>khoa
eYaY>khoa*
cdYX>khoi
cZZa>khon*
cZZa>khong
fYYZ>khu
jUYZ>khuy*
jUYZ>khuyen
eYaZ>ki
fXaY>kid
hWWa>kids
kWYW>kilo
jUZY>kilo*
jUZY>kilos
nRYY>km
fXaY>kwh
iRYc>ky
VgaZ>kč
oSYW>l
kVZX>la
ZfYY>lai
eaZX>lam
dWXe>lan
hXaW>lang
gZYX>lanh
ddYX>last
iXZX>lay
eSeb>lb
iXZW>lbs
ecXW>le
faWY>left
eYaZ>lemo*
eYaZ>lemons
iXYX>leng*
hYZX>lengths
bVZf>less*
aVaf>lessons
beYY>li
gYYY>ligh*
kSZZ>like
hUaZ>like*
hUaZ>likes
VeXd>lime*
VeXe>limes
pQaV>lit
gUXd>litr*
fUXe>litres
WgYZ>litt*
WgYZ>litter
gaaU>lo
VbYg>load*
eVeX>loav*
eVeX>loaves
dbZW>loc
adYY>lol
mVaT>lon
ddaU>lop
fcXW>luc
YgZY>lunc*
XhZX>lunch
agXX>luon
WfaZ>luon*
XfaZ>luong
kVaV>luot
mVaT>ly
jYVX>ma
XgZY>make*
XgZY>makeup
kVbV>mam
hXYX>man
eXaZ>mara*
eXaZ>marathon
hWZY>marc*
hWZY>march
ecYX>mat
XfaY>mats
XgYZ>matt*
iWaX>mau
faZV>may
YfWb>me
kVZW>met
WcZe>metr*
iWYZ>mg
ZeaX>mi
eaZW>mien*
ebZW>mieng
iYYX>mile*
lUYX>miles
oUXW>min
dXWf>minh
iYXX>minu*
daYZ>minus
hYXY>minutes
mTXX>ml
nTYW>mm
iaaT>moi
hWaW>mon
hZZV>mont*
ZdaY>month
acZZ>monthly
kUaW>months
hYYW>more
hUaZ>mosq*
hUaZ>mosquito
ZXiV>mot
gYaW>movi*
gYaW>movie
YeaZ>mu
ZgXX>mua
WiZX>muc
hXaV>mui
caaY>mum
eZZY>mung
aeZW>muon
XhYY>my
ahWX>n
lYXV>nam
adZY>napp*
adZY>nappies
Vfaa>nasi
mSZX>nay
nUZU>nd
fdYU>ne
VgaY>net
cZWd>new
hVZZ>next
YVYi>ng
kRYb>ngay
hUaa>nghe
gZZW>ngoa*
gZZW>ngoai
XhWa>ngoi
dTXg>nguo*
dTXh>nguoi
beXY>nha
iWZX>nhac
aUZh>nhan
beXZ>nhe
ahXW>nho
aXWg>nigh*
bVXh>nights
hUaZ>nil
dcXY>no
cgXV>noi
hWaX>nop
gbXW>now
fdVX>nua
UkYZ>nuoc
fVXd>o
cVbc>of
YhXX>off
YfZY>ok
eaZX>old
bkUV>on
hXaX>ong
YfZY>only
Vfaa>ouch
hcXV>out
gVaZ>outs*
gVaZ>outside
gYXY>over
iWYY>oz
iRYc>pack
fTYd>pack*
dVYe>packs
gTZc>page*
gTYd>pages
ecYW>paid
YeaY>pain*
hXZX>pair
cVZd>pair*
bVZe>pairs
cdYX>pape*
gWaX>parc*
gWaX>parcels
gWZZ>park
WhYZ>park*
WhYa>parking
ZfYZ>part
XcZd>pass*
gXaX>pcs
ZeaX>pens
gPdc>peop*
fPec>people
ZZXg>per
iUZZ>perc*
iUZZ>percent
mUZV>phan
XgZY>phi
aZXe>phon*
aZXf>phong
hWZZ>phot*
hWZZ>photos
YeZZ>phu
oQZY>phut
jXZV>piec*
gXaX>piece
hXaX>pieces
bdZX>pill*
hWaX>pillows
YfZX>pin
aebV>pint*
bebV>pints
eaYY>pizz*
hXZX>pk
gXaX>plan*
eWWf>plat*
iXWZ>platform
ZeYY>plea*
ZfYY>please
YgZY>pls
alVV>plus
nUYV>pm
WfZZ>popc*
WfZZ>popcorn
afYX>post*
bXZd>ppl
dcYW>pric*
dcYW>price
bcXb>prin*
cYZb>prints
hVaZ>push
XfYa>q
hVVd>qua
cdaW>quan
ViXa>quat
ViYa>quay
iXaV>quye*
iXaV>quyen
lTZX>r
ZeYZ>ra
WeZa>rac
WgZZ>raff*
WgZZ>raffle
bbaY>ram
WiYZ>rau
iWaW>rd
VhYZ>re
YgXY>rece*
UjXZ>received
beYX>red
adaX>redu*
adaX>reduced
VfdX>rent
ZfYY>retu*
WfYa>return
adZY>returned
WgZZ>rice
hWZX>rl
fcWW>roi
cbZY>roll*
iWXZ>room
jXXX>room*
iXYX>rooms
mUXX>s
kSZZ>sale
ZhYW>sand*
VkYX>sandwich
hVaX>sandwiches
ccYY>sang
lUYW>sao
bcZY>sat
ccYY>sau
WeYc>scar*
afZV>scho*
abWd>scre*
jWZW>seat*
iWaW>seats
gbYW>seco*
bdZX>second
hXYY>seconds
aeYZ>sell*
TiaZ>selling
bcYY>sent
XgaY>serv*
WfZZ>service
gXaX>sess*
gXaX>sessions
bWZe>set
YXZg>sets
bWZe>shar*
bWZe>shares
VgZa>she
dUZe>shee*
cYaa>shif*
dXaa>shifts
WgYa>ship
fXYb>shir*
fWYb>shirts
YfYY>shoe*
YfYY>shoes
fYZY>shor*
jUXa>show
WhZY>show*
VhZZ>sieu
bbYa>sinc*
caYa>since
VhYa>sinh
ZeZY>size
YgZX>slee*
adZZ>snac*
haYV>so
XfZZ>soap
aeZX>sock*
ZfZX>socks
VXee>sold
dZaY>some*
gWaY>something
eXZa>soon
WhaY>spen*
WhaY>spent
hUZZ>spli*
iUZZ>split
acZY>spon*
adZY>sponges
XeZa>spot*
XdZa>spotify
WfZa>spri*
fXZY>squa*
gVaZ>squats
lVZW>st
bdYX>stam*
bdZX>stamps
gVaZ>step*
gVaZ>steps
WhYZ>stic*
hWYa>stil*
hWYZ>still
YhZX>stra*
gXZY>stre*
aeYX>stri*
ccZX>stro*
gXaX>stroke
YXZg>stud*
YXZf>students
XhYZ>sua
jWbU>suat
eZZX>suga*
fXbY>sugars
faXX>t
jWaU>ta
iWZX>tabl*
gXZY>tables
hUaZ>tabs
ZfYY>take*
jXYW>tam
lUaV>tan
gcXW>tang
gaYW>tap
XeZa>tax
UiZZ>taxi
aeYY>tbh
WgZZ>tea
gVaZ>test*
gVaZ>tests
lUaW>tet
rRWV>th
dbYY>than*
fZYY>thang
YgYZ>thanks
daYY>that
ZeYY>thay
aiWV>the
XiXY>them
XjWY>then
XhZY>ther*
XgZY>there
ViYZ>they
iYXX>thi
hXaW>thie*
gYaX>thien
eXZZ>thieu
YiYW>this
XgZY>thit
gYZX>tho
ecWY>thoi
Wfaa>thro*
gYYY>thu
adZY>thue
fUaa>thun*
fVab>thung
ZfZX>thuo*
YfZZ>thuoc
ZeaY>thuong
abVd>tick*
bZWe>tickets
dbZW>tiec
UlYY>tien
kPZc>tien*
jOad>tieng
YeaY>tieu
afYX>till
dZZZ>time
fSXg>time*
fSXg>times
jUYZ>tin
eXaZ>tinh
jWYX>tins
TmYX>tip
ViZZ>tips
ccUc>to
fYaY>toan
ZdWd>toda*
ZdWc>today
YfZY>toge*
YfZY>together
ahZU>toi
fWYa>tomo*
fWZa>tomorrow
gXYZ>tong
ZaeX>toni*
XgZZ>tool*
XgZZ>tools
UkWa>tota*
UjXa>total
UjZY>towa*
WfZa>toward
UhaY>towards
aeaW>towe*
eaaW>towels
XgZZ>toys
dcYX>tra
gaaV>trai
fbYW>trai*
ebZW>train
WddY>tram
gXaX>tran
kUZX>tran*
lSaX>trang
lRZY>tre
fZZX>tren
WfZa>troi
fZaW>tron
YfZX>tron*
YfZX>trong
XYZg>trou*
YYZf>trousers
jWWZ>tru
WgaZ>trua
dbZX>trun*
dbZX>trung
daYZ>truo*
daYZ>truoc
SlXZ>tu
lVZV>tuan
qOZY>tuoi
jWZV>tuyp
WkWY>two
cbZY>ty
fXaX>tyre*
gXaY>tyres
aeZX>uber
aeYY>ugh
gXaX>ung
hWZY>unit*
hWZY>units
gVaZ>unre*
gVaZ>unread
eaZX>uong
beZW>up
ZdaY>usdt
gWaY>v
UnVY>va
aeZX>van
ViYZ>vao
bdYY>vay
feYT>ve
cgXV>vi
mTZW>vien
XfYZ>vita*
XfZZ>vitamin
ZgZV>vo
biWV>voi
gYZW>vong
acZZ>vouc*
ZdZZ>voucher
WhZZ>vs
cbaX>vu
gZXY>w
dbZX>was
WhZY>wate*
WiZY>water
iVaX>ways
ZcaZ>week
dVdZ>week*
fRea>weeks
hXZY>well*
WgZZ>went
Vgaa>what
Weaa>whil*
Weaa>while
dZZZ>wifi
adaX>will
VhYZ>wine
afXY>wipe*
XfZZ>wipes
beXY>with
hXaW>wks
eVXe>word*
eVXf>words
UiYZ>wort*
TjYZ>worth
YJkj>x
XhWZ>xang
ddYW>xe
ZfZY>xoi
TlYY>xong
afYY>xx
dZaZ>year
lTZX>year*
lSZX>years
XgYY>yest*
XhYY>yesterday
gWaY>yr
hXYY>£
YgYY>😭
bbXbbeside cents
eZXabeside cents & among things
VgTgbeside cents & before things
abYbbeside cents & behind things
hWZYbeside cents & beside currency
aeaWbeside cents & cents
ZgaVbeside cents & currency
aaVfbeside cents & end
cbVbbeside cents & first
aaXcbeside cents & last
daVdbeside cents & of 2
ZcaZbeside cents & of 3
ddWYbeside cents & of 4
baVebeside cents & round
dYaZbeside cents & scaled
cZWdbeside cents & start
aYbabeside currency
cWabbeside currency & among things
aeaWbeside currency & before things
ZZcabeside currency & behind things
bgVYbeside currency & cents
alVVbeside currency & currency
Xbbbbeside currency & end
YbcZbeside currency & few
aXdZbeside currency & first
bcZYbeside currency & last
aacZbeside currency & of 2
cWacbeside currency & of 3
eZZYbeside currency & of 4
aWcdbeside currency & round
Wcbbbeside currency & scaled
YgWbbeside currency & start
caYbbeside sure
baYbbeside sure & among things
beZWbeside sure & before things
dZXbbeside sure & behind things
bdYXbeside sure & beside cents
aZcZbeside sure & beside currency
ZeYabeside sure & cents
XfbXbeside sure & currency
dVacbeside sure & few
cZXbbeside sure & first
ZaYcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbXYbeside sure & of 4
bcYabeside sure & round
bdYYbeside sure & scaled
bcXabeside sure & start
acbXcents
YecWcents & among things
WfgTcents & before things
ZecVcents & behind things
XfYZcents & currency
cbXacents & of 1
XedVcents & of 2
aebVcents & of 3
XfbYcents & of 4
eZWccents & round
Ycaacurrency
WecYcurrency & among things
ZdZacurrency & before things
Wabdcurrency & behind things
Wdbacurrency & of 2
ZZcZcurrency & of 3
ZeYacurrency & of 4
ZcaZend
Ydaaend & among things
bcZYend & cents
UeZdend & currency
ZdZZend & of 1
Ycaaend & of 3
ZdbWend & of 4
ZcaZend & round
ZcaZend & scaled
bXabfew & among things
aZacfew & before things
acdUfew & cents
YfXbfew & currency
dcYXfew & of 1
bXbbfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYZcfew & round
fVbZfew & scaled
bbYafirst
Xcacfirst & before things
cbXZfirst & behind things
bcZZfirst & cents
ZdZZfirst & currency
ZdZZfirst & end
cZZafirst & few
ccYYfirst & last
ccYYfirst & of 1
dcVafirst & of 3
faWZfirst & of 4
acYafirst & round
acZZfirst & scaled
abaYform 
YgYYform .00
caWcform 0
hWZYform 0,0
XdfWform 0,00
bbVeform 0,000
fVaaform 0,000,000
QmYaform 0,000.00
tQVWform 0.0
WfeVform 0.00
daXaform 0.000
Ugaaform 0.000,00
SjZaform 0.000.000
bcZYform 00
TfdZform 00,00
lUXYform 00,000
rMYZform 00.0
ZfYYform 00.00
WgXaform 00.000
Vfaaform 00.000.000
ccYYform 000
XeZaform 000,00
jSbYform 000,000
UgbZform 000.00
SkYaform 000.000
haVYform 0000
daYZform 0000.00
mVVXform 00000
eXZaform 0000000
SkZZform 00000000
Vfaaform 00000000000
edYVformer 0 away
bcZYformer 1 away
abbYformer 2 away
adWaformer larger
cbcVformer smaller
jTTeglued <
eabVglued >
acaYlargest
ZbdWlargest & among things
aZdZlargest & before things
abbYlargest & behind things
aYVilargest & beside cents
cbgRlargest & beside currency
bcXalargest & cents
YcbZlargest & currency
acaYlargest & end
abcWlargest & few
bcZYlargest & first
bcaYlargest & last
ccYYlargest & of 1
abcXlargest & of 2
YceXlargest & of 3
bbbYlargest & of 4
ccYYlargest & smallest
dabWlast & before things
acbXlast & cents
ZcaZlast & end
ccYYlast & of 1
abaYlast & round
acaYlast & scaled
cbZYlast & start
eaaVlater 0 away
dbYYlater 1 away
acYalater 2 away
baYblater 3 away
eaVblater larger
ZcbXlater smaller
ccYYof 1
ccYYof 3
dZZZof 3 & among things
cfWXof 3 & before things
beXXof 3 & behind things
ddXXof 4
ebYXof 4 & among things
eTbcof 4 & before things
cgXWof 4 & behind things
YebXround & before things
aYdZround & currency
bcYZround & of 1
bcaXround & of 3
ceXXround & of 4
ZcaZround & scaled
TWfgsays apiece
JNmssays each
YfYYsays every
iaUXsays gia
TNimsays moi
Sbedsays per
ibWWsays tong
hfWSsays total
WMilsays x
abaYscaled
bbbYscaled & among things
ccYYscaled & before things
acaYscaled & behind things
faXYscaled & currency
acZZscaled & of 1
bcbXscaled & of 2
adaXscaled & of 4
caZasize 1
cXZcsize 1 & among things
ZcYasize 1 & beside cents
XbcZsize 1 & beside currency
dVacsize 1 & beside sure
YeeUsize 1 & cents
ZeWbsize 1 & currency
caYasize 1 & first
bcaXsize 1 & largest
ddXXsize 1 & of 1
bYabsize 1 & of 2
cbXZsize 1 & of 3
dbYZsize 1 & of 4
ZbYbsize 1 & round
fVbZsize 1 & scaled
cZZbsize 1 & smallest
ccZYsize 2
abeVsize 2 & before things
cdZWsize 2 & behind things
daWasize 2 & beside cents
eaaWsize 2 & beside currency
caYasize 2 & beside sure
ccYYsize 2 & cents
VebZsize 2 & currency
ZdaYsize 2 & end
aXcbsize 2 & few
ccXZsize 2 & first
bcbWsize 2 & largest
bcaXsize 2 & last
ccXYsize 2 & of 1
aabYsize 2 & of 2
ceWYsize 2 & of 3
ggXRsize 2 & of 4
baaYsize 2 & round
cdYYsize 2 & scaled
ccVasize 2 & smallest
bbbXsize 2 & start
ccZYsize 3
dcaVsize 3 & among things
adYZsize 3 & before things
bcYasize 3 & behind things
fYUdsize 3 & beside cents
fSadsize 3 & beside currency
aaYbsize 3 & beside sure
UgcZsize 3 & cents
ZcbYsize 3 & end
cbXasize 3 & first
bcaYsize 3 & largest
bdaXsize 3 & last
bcZZsize 3 & of 1
bcZYsize 3 & of 2
ccZXsize 3 & of 3
edYVsize 3 & of 4
acZYsize 3 & round
ZdYZsize 3 & scaled
ccYYsize 3 & smallest
hWWbsize 3 & start
cbZZsize 4
caaYsize 4 & among things
bZYcsize 4 & before things
ebZWsize 4 & behind things
eWWdsize 4 & beside cents
haWXsize 4 & beside currency
dZaYsize 4 & beside sure
acVdsize 4 & cents
bcZYsize 4 & currency
cbXZsize 4 & end
ccXasize 4 & first
cZZasize 4 & largest
cbYYsize 4 & last
bcZZsize 4 & of 1
caZZsize 4 & of 2
eacUsize 4 & of 3
ebWZsize 4 & of 4
XceXsize 4 & scaled
ZeZYsize 4 & smallest
bZXcsize 4 & start
ZcaZsize 5
accXsize 5 & among things
YgYZsize 5 & before things
ZcbYsize 5 & behind things
dcYYsize 5 & beside cents
WfZasize 5 & beside currency
aeYYsize 5 & beside sure
eaWasize 5 & cents
eYYasize 5 & currency
bbYasize 5 & end
ZdaZsize 5 & first
ZdZasize 5 & of 1
YccYsize 5 & of 2
cbaXsize 5 & of 3
ZfWasize 5 & of 4
ZcaZsize 5 & round
YdbZsize 5 & scaled
ZdZZsize 5 & smallest
ZeXasize 5 & start
ZcaZsize 6
YddWsize 6 & among things
bfVZsize 6 & before things
WhYYsize 6 & beside cents
ccUcsize 6 & beside sure
dYaZsize 6 & cents
eWbZsize 6 & currency
ZcaZsize 6 & end
Xcabsize 6 & first
acZZsize 6 & last
ZdZZsize 6 & of 1
acaZsize 6 & of 2
Xcbbsize 6 & of 3
XcdYsize 6 & of 4
ZcaZsize 6 & round
YcaZsize 6 & scaled
YeZZsize 6 & smallest
ZeYasize 6 & start
acZZsize 7
adZYsize 7 & among things
XhWZsize 7 & before things
bcYZsize 7 & behind things
fZYXsize 7 & beside cents
dbYYsize 7 & beside sure
abYasize 7 & cents
gWYasize 7 & currency
ZdZasize 7 & end
acZZsize 7 & largest
ZdZZsize 7 & last
ZcZasize 7 & of 1
ZdZZsize 7 & of 2
dbYYsize 7 & of 3
afXZsize 7 & of 4
acZZsize 7 & round
adZZsize 7 & scaled
ZcZZsize 7 & smallest
VgYasize 7 & start
ccXZsize 8
ecVZsize 8 & among things
ZfXZsize 8 & behind things
bcZYsize 8 & beside cents
cbYZsize 8 & beside sure
VfZasize 8 & cents
Vgaasize 8 & currency
YeYasize 8 & end
cbZZsize 8 & first
cbXZsize 8 & largest
bcYZsize 8 & last
cZaZsize 8 & of 1
bdWZsize 8 & of 2
dcWYsize 8 & of 3
ccXZsize 8 & round
dbXZsize 8 & scaled
Siaasize 8 & start
cbXasmallest
cZXcsmallest & among things
YcZbsmallest & before things
caYasmallest & behind things
bbaYsmallest & beside cents
cYZbsmallest & beside sure
ZbdXsmallest & cents
acXasmallest & currency
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bcYZsmallest & last
ccYYsmallest & of 1
caXcsmallest & of 2
ccZXsmallest & of 3
dbXZsmallest & of 4
acYasmallest & round
bbZYsmallest & scaled
gUZbstart & among things
XcZcstart & before things
WlWXstart & cents
ddZVstart & currency
cbZYstart & of 1
faXXstart & of 3
kVaVstart & of 4
ccXZstart & round
iWZXunit a
VgZaunit aed
Tiaaunit and
ceVZunit aud
jXZUunit ba
Vagaunit baht
hWaWunit bath
hZYXunit bay
YgYYunit bon
RlYZunit bucks
ZYfYunit c
TlVaunit cad
Xdaaunit canada
eYZaunit canh
Xeaaunit cedis
PoYZunit cents
Weaaunit chai
Xeaaunit chf
YgXZunit chin
daYZunit chuc
dZYaunit cu
XdbZunit d
dbXZunit do
gZYXunit dollar
XgYZunit dollars
hVcWunit dong
UffWunit eight
cbYZunit eleven
acZZunit eur
bfWZunit euro
aeXZunit euros
VfZaunit fifteen
YeYaunit fifty
XfWcunit five
SkZZunit fiver
YfYZunit forty
ZZWgunit four
eXZaunit grand
bcYaunit hai
iTgSunit half
cbZZunit hundred
XcbZunit k
Ycaaunit kd
Weaaunit ksh
Zcaaunit lakh
ZdYaunit lam
Ycaaunit lit
tOVYunit m
Ycaaunit man
fVaaunit million
gbXWunit mot
TiZaunit n
YdZaunit naira
jWYXunit nam
Xdaaunit ng
acaYunit ngan
YgWaunit nghin
Ycaaunit ngin
ecYWunit nine
Xeaaunit nineteen
VgYaunit ninety
kNjUunit nua
pTYUunit one
OrZWunit p
jVWaunit pesos
Xeaaunit php
hYYYunit pound
gXWbunit pounds
fYUeunit quid
YZYfunit rand
eXZaunit rm
VhZZunit rs
bcZZunit ruoi
WcdZunit rupees
jZWXunit sau
Weaaunit seventy
bbYbunit six
VgZaunit sixty
fcYWunit tam
eaYXunit ten
QidZunit tenner
XfZZunit thb
WgYZunit thirty
dYaaunit thousand
XeUfunit three
WgZZunit tr
WgZaunit tram
acZZunit trieu
lUZWunit tu
WgYaunit twd
ViYZunit twelve
ZdZaunit twenty
bYUhunit two
hVYZunit ty
VhYaunit uc
Qidaunit usd
Weaaunit vnd
eYYZunit won
VgZaunit xi
aeWaunit yen`
