// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `aebW< ! !
fbXX< # #
agVZ< # %
gXaY< # (
bfYW< # +
bWXg< # ,
dZYa< # -
ZeXa< # .
ZiXX< # :
afVa< # =
faYX< # a
fXaY< # adults
UiXb< # am
iaWW< # and
iWYY< # anh
aQjb< # at
ZfWa< # b
WgYa< # ba
XeZa< # bag
UiXa< # bags
hYWa< # bai
ddUa< # ban
XfYa< # bananas
TlVa< # bao
WhXb< # bat
ZeXa< # be
dZYa< # bed
VfeW< # beer
XfYZ< # beers
VjWa< # bich
eZYa< # binh
YhVZ< # bo
dZYa< # bong
XgZY< # bonus
WgYZ< # books
WgZZ< # bowl
Vbfa< # boxes
XeZa< # bread
WgZZ< # breakfast
XfZZ< # brushes
WgXb< # bua
adZY< # buoi
VjZX< # bus
acZa< # butter
hWZY< # by
acYa< # c
UiXa< # ca
WiZX< # cab
ZkQb< # cai
WgYZ< # cake
WjWZ< # can
ZdYa< # canh
VhZZ< # cap
XfZZ< # card
WfZZ< # carrots
aeVa< # cay
YgXZ< # chai
eYZY< # chau
gYXZ< # chi
daYZ< # chia
XeYa< # chiec
WgYa< # chieu
XiWZ< # cho
WiVb< # chuyen
ViXa< # cm
kUYY< # co
WgXa< # coc
XeZa< # coffee
aeXZ< # coffees
cdWY< # con
cbXZ< # cong
ZeYZ< # ct
cbXa< # cu
XfYa< # cuoc
ZeWa< # cuon
cbXa< # d
VhXa< # days
hWXZ< # dc
ccWa< # dem
cZZa< # dien
XeZa< # dinner
ibXU< # do
beVa< # doi
ViWa< # don
ZfYY< # dong
cgUY< # dua
Taga< # duoc
YiYW< # eggs
XfZZ< # entry
dYaZ< # euro
gWZZ< # f
VlYW< # feb
XWiZ< # film
WfaZ< # fitting
jfVQ< # for
gXZY< # from
ZfWZ< # g
YeYa< # game
bcYZ< # games
WgZa< # gas
ZfWZ< # gb
adWa< # gia
gXXa< # gio
XeaZ< # gloves
WkVa< # goi
caZZ< # got
kZTY< # h
hZWY< # hay
TlWa< # het
hVYa< # hip
gWZZ< # hoa
aZWe< # hours
bfVZ< # hrs
XfYa< # hu
jVZX< # in
ccWa< # inch
VgZa< # internet
XgZZ< # is
WhYZ< # jars
fcZV< # k
XfXa< # ket
YjWX< # kg
bdYZ< # khach
VgZa< # khoi
YdbX< # kids
ddXX< # km
gcUZ< # ky
ZgWY< # l
fZWa< # la
dYdW< # lan
WgYa< # lang
aeXY< # lb
XfZa< # lbs
VcfY< # limes
XiVa< # lit
UcfZ< # litres
ZgZX< # litter
beVa< # lo
WgXa< # loc
ZdYa< # loi
beWZ< # lon
fWZa< # luc
WgXa< # lunch
XgXa< # luot
ceVZ< # ly
UnYW< # m
VgYa< # mam
ZfYY< # mat
fZWb< # mau
XfYa< # met
TdeZ< # mieng
bbZY< # miles
gXXa< # min
ZeWa< # ml
XhXZ< # mm
gYWb< # mon
WgYa< # months
YeYa< # mui
adZX< # n
WiYY< # nam
XfYZ< # nappies
aeXZ< # ng
jVaX< # ngan
bgVZ< # ngay
fgPa< # nguoi
fYYZ< # nhan
Vbea< # nights
dZaY< # no
WgYa< # nop
iVYZ< # not
jUXa< # o
pRXX< # of
gWZZ< # on
hXYY< # or
oRXY< # over
caYa< # p
UjXa< # pack
YfYa< # packs
VhYa< # paid
XgXa< # pairs
WhZZ< # parking
WgYa< # pcs
WdXf< # people
daXa< # phan
faWZ< # phong
bdXZ< # phut
bbXa< # pin
XeYa< # pints
XgYZ< # pk
jVYZ< # platform
afYW< # plus
XfZa< # popcorn
VhXb< # qua
WgXa< # quyen
jUZY< # r
lTZY< # room
VhYa< # s
XgYZ< # sao
XfZZ< # shoes
TkZZ< # show
cbZY< # so
WfaZ< # socks
XfZZ< # sponges
WgXa< # suat
WgXb< # sugars
UhZa< # ta
afXY< # tam
gXYY< # tan
iZXW< # tang
caYZ< # tap
XfYa< # tb
Xeaa< # tea
bcXZ< # th
fbXX< # thang
fYXa< # then
gXaX< # thieu
VhYa< # thu
dbXZ< # thung
VfZa< # thuong
VeeY< # tickets
beWZ< # tieng
gXZZ< # till
XfaY< # tip
feUW< # to
hXXZ< # toi
hWaY< # tr
bbYa< # tra
VhYa< # trai
fZWa< # trang
mSVb< # tren
jXaU< # trieu
WfZa< # trung
agVZ< # tuan
VhXa< # tuoi
bcXa< # tuyp
acZZ< # v
TlWb< # ve
aeXa< # vi
aeWa< # vien
YdZa< # vitamins
gZXY< # voi
ZeYZ< # w
XfYZ< # was
VgZZ< # water
XgZZ< # wine
XfaY< # wipes
iWYY< # with
WgYa< # wks
cKih< # x
ZeYa< # xe
XfYa< % =
TlWa< % con
WgYa< % duoc
UiXb< % la
iUYa< % of
fXZZ< ' m
hZXX< ' s
kTXa< ( goc
hVYa< ( was
hVYa< ( were
WfaY< + tip
WgZZ< , #
YeaY< , a
gXYZ< , about
adaY< , and
Xeaa< , another
XfZa< , bread
eXaZ< , cat
WgXb< , cf
XfZZ< , com
hYXY< , con
XYaf< , di
UhZZ< , dien
Ugaa< , dua
WfZa< , duoc
Vgaa< , earned
XeZa< , extra
dYaZ< , first
iWYY< , gio
YbYd< , got
Weaa< , het
fYZY< , hoa
hXaV< , mua
iUYZ< , no
WgaZ< , nuoc
caYa< , only
VgZa< , paid
XfZa< , phi
eYZZ< , quan
ViZZ< , r
WgZZ< , rau
XeaZ< , rent
Xeaa< , ship
fXaZ< , size
XhXY< , so
XfZZ< , taxi
gWYa< , thang
hXaX< , the
ZeYZ< , then
TjXb< , thu
ViYa< , thuong
ViYa< , tip
WgZZ< , tips
baYa< , tong
XfZa< , total
WgZZ< , tra
caaZ< , trung
pPXZ< , was
acYZ< , water
XfYa< , wine
Vfaa< , xang
YdaY< - #
Ydaa< - eleven
aeYX< . #
QlaZ< . +
eZZY< . -
eZZY< . a
Xeaa< . accountant
Siaa< . add
WfZa< . adobe
aYad< . all
Xdaa< . allowance
Vfaa< . and
hVaY< . anh
WfaZ< . antibiotics
afaV< . ao
Xdaa< . app
gVaZ< . ate
Xdaa< . auto
hWZY< . ba
WaZf< . babysitter
gWZZ< . bac
nSaU< . ban
XfZa< . batteries
gVZa< . bau
fYZZ< . bench
Xeaa< . benefits
XjZV< . bia
VgaZ< . bim
Weaa< . bingo
Weaa< . boba
Xeaa< . bonus
hWYZ< . bot
baWc< . bought
bbaY< . bowling
TchX< . bread
hUZa< . btc
YeaY< . btw
TiaZ< . bun
hZXW< . bus
gXZY< . bust
bbaY< . butter
aeaW< . ca
WfZa< . calpol
dZaZ< . can
Vfaa< . cashback
hVaX< . cat
Weaa< . cf
gVaZ< . chapter
iWZY< . chay
XjZV< . chi
Xeaa< . childcare
hWaX< . cho
hVaY< . chu
iVYZ< . chup
acZZ< . chuyen
VgZZ< . cinema
hVaY< . class
bWad< . cleaned
WgaY< . coat
gWbY< . coc
ViZY< . coffee
bdZX< . com
ZeaY< . commission
mRYZ< . con
iWaW< . cong
XeZa< . costco
WhYZ< . cot
Xeaa< . croissant
XfaY< . curtains
ZdaY< . dau
kUaX< . day
fXZZ< . deadline
ZcZZ< . dentist
WfZa< . detergent
iVZX< . di
dUae< . did
daaY< . dien
YeYZ< . diesel
Wfaa< . dividend
Wfaa< . dividends
XjWZ< . do
kSaY< . doi
eaaX< . don
Vgaa< . donated
eXaZ< . dong
fWaZ< . drank
XfZZ< . drinks
WhXa< . dua
iTaZ< . duoc
Wfaa< . earned
Xeaa< . eggs
XfZa< . elec
Ydaa< . electric
Weaa< . electricity
Wfaa< . expense
XfaZ< . eyebrows
gVaa< . fever
gWaX< . flat
XfZZ< . flights
fXZZ< . flyers
XfZa< . formula
WfaZ< . found
Weaa< . fuel
ZdYZ< . gao
dcXY< . gas
gVZZ< . gate
Ugaa< . gave
Uhaa< . ghi
gWaZ< . giam
eZaX< . giay
VhaY< . gloves
hUaZ< . goi
Vfaa< . gop
ZgYX< . got
ViZY< . grab
gWaY< . gui
YeaX< . gym
ccZX< . had
WgYa< . haircut
fWaZ< . hang
eWaZ< . has
ZaZd< . hay
fWaY< . he
WgZa< . headshots
fXaY< . hen
UhYa< . het
bbaY< . hey
fWaa< . highway
gWZY< . hit
gXaX< . hive
UhZZ< . hoa
hWYZ< . hop
VceY< . hotel
dYaZ< . house
adaX< . ice
eXaZ< . icloud
hVZZ< . im
hWaY< . in
Weaa< . income
Wfaa< . interest
gWaY< . invoice
gVaZ< . ip
iWaX< . iphone
hVYa< . is
WgaZ< . jacket
ZeZY< . just
VedX< . karaoke
fWaZ< . lam
aXfY< . landed
iWbW< . lanh
eXaZ< . laptop
WfaZ< . lau
adaX< . laundromat
XgZX< . laundry
XWah< . lay
fXZZ< . len
gVaZ< . lens
gWaY< . level
Ycaa< . lidl
Vfaa< . limit
VhZa< . load
jTYZ< . lop
bcYZ< . lost
Weaa< . lottery
YfaX< . lunch
TjZY< . luong
gWaY< . m
Vgaa< . macbook
UiZZ< . made
fVaa< . mai
hWZY< . mang
ZcZZ< . mat
jVZX< . may
gWYa< . meeting
Xdaa< . mi
ZeaY< . milk
fWaZ< . minus
hWYY< . moi
Ugaa< . mortgage
XeYa< . mot
dVYe< . mua
hXbW< . mung
XfZa< . museum
jWaW< . my
Xdaa< . nails
lSXZ< . nam
bcZY< . nap
Xeaa< . nappies
iUaY< . nay
hVaY< . need
gVaZ< . nem
Weaa< . netflix
cZaZ< . new
hWYZ< . ngay
YhaW< . nha
hVaY< . nhac
lUbV< . nhap
Xeaa< . nhau
hWZY< . no
hUaa< . nong
fXZa< . number
WfaZ< . nuoc
iUaZ< . only
fXaZ< . order
fXaZ< . other
fXaY< . our
abaY< . overtime
gVaZ< . page
ZfXZ< . paid
XgYZ< . paint
ViYY< . parking
XeZa< . paycheck
ZcaZ< . paying
Weaa< . pension
XfZZ< . petrol
Weaa< . pharmacy
adXZ< . pho
Vfaa< . phone
mSYY< . phong
gVaY< . photo
WgZZ< . pin
WeZa< . pizza
Xdaa< . plumber
gYaW< . ps
XhYY< . put
Weaa< . quolo
eXaZ< . ram
acaY< . ramen
fXYa< . ran
TiaZ< . rau
fXaY< . read
WgaZ< . received
Xeaa< . recieved
Xeaa< . record
Vfaa< . refund
Xdaa< . refunded
QlXc< . rent
ZdaY< . rice
hYXY< . room
Weaa< . royalties
YdZa< . sach
Xeaa< . salad
ViZY< . salary
dXaa< . sale
Weaa< . sallary
Thaa< . salry
ccaX< . san
WeZa< . sandwich
VgZa< . saved
gVZZ< . saw
Weaa< . scholarship
ZYea< . scooter
fXZa< . score
gVaZ< . season
UhaZ< . sent
hWYZ< . server
bbaY< . shampoo
gaZW< . ship
WfaZ< . shoes
ZeaX< . sim
hVaY< . sinh
WgYa< . sip
jWZW< . size
WWfd< . sold
iVYZ< . sot
SlZY< . spent
Weaa< . spotify
gYYZ< . squat
hXaW< . stage
gWYZ< . still
Weaa< . stipend
WfaZ< . strings
Xeaa< . subscription
Xeaa< . swimming
hWaX< . tang
gXaY< . tap
WgaX< . taxi
eXaa< . temperature
Weaa< . tesco
hVaY< . thang
hWbW< . thay
hZWY< . the
Thaa< . them
WfZa< . therapy
eXaZ< . thim
dYaZ< . thit
deZU< . thu
fXaY< . thue
UWdh< . tickets
gWaX< . tiet
Weaa< . tieu
VhaY< . tips
fWaZ< . tivi
hVZY< . toan
acYZ< . today
gWaZ< . toi
WddY< . tolls
adZZ< . tom
Weaa< . ton
aaYc< . took
Weaa< . total
bcZY< . train
adZY< . tram
Vfaa< . transferred
hUaa< . troi
hWYZ< . trung
WgaY< . tv
WfaZ< . uber
VgaZ< . um
gXaX< . unit
gVaZ< . uong
Vfaa< . used
aWae< . va
bbYa< . van
gVaa< . vang
bcaX< . vay
kTYZ< . ve
WhYZ< . vegetables
Wfaa< . vet
bbaX< . vo
VgZa< . wages
fWaa< . waited
cXZd< . walked
Weaa< . watch
fXaZ< . watched
UhaZ< . water
hUaY< . week
Ydaa< . well
gWZZ< . whats
bcaW< . whey
VgZZ< . wifi
WfaZ< . wine
TkYZ< . won
gWaZ< . worked
XjXX< . xang
ceYW< . xe
fWaa< . xem
Vfaa< . zorblax
ZdaY< / #
ZfWa< : #
Vfaa< : luong
Wfaa< : rau
Xdaa< : salary
ebXY< a #
WgaZ< a bag
Vfaa< a bet
WgYa< a bike
Weaa< a cab
Weaa< a card
XeZa< a chair
WgZa< a concert
WgaY< a course
XfaY< a donation
Wfaa< a dress
Xeaa< a haircut
WgaZ< a jacket
WfZZ< a lamp
YdaZ< a magazine
WfZZ< a massage
cZaa< a minh
XeZa< a movie
XfZZ< a museum
fWZZ< a new
VhYZ< a pan
XfZa< a pint
Ycaa< a pizza
Xeaa< a present
Weaa< a roll
Thaa< a room
Xeaa< a sandwich
VgZa< a taxi
WfZa< a watch
WgaZ< account ,
Weaa< add income
Xeaa< afternoon ,
acZZ< again ,
WgZZ< ago for
XeZa< aid batteries
XdZa< airbnb payout
XeZa< aldi run
dcYY< am ,
XeaZ< an ca
Ydaa< an cho
YfZX< an dam
fXaY< an dc
Weaa< an duoc
VhZa< an meo
WeZa< an pho
ahZU< an sang
ScZh< an toi
TlaX< an trua
XfYZ< an umbrella
VhYa< an uong
VgZa< an vat
YeZY< and a
Weaa< and back
YdZa< and dinner
UhZZ< and got
WfaZ< and paid
Ugaa< and spent
XgaY< and then
WfaZ< and water
Wfaa< anh dua
Weaa< anh duoc
ZdYa< anh em
Weaa< anna for
XfZZ< ao dai
TjYa< ao khoac
VgaZ< ao mua
ZeZY< ao phao
gWaY< ao sale
fWZa< appointment at
iTZa< appt tues
hWXa< arrives at
fXaZ< at no
hVaZ< at number
bcYZ< b ,
YdZa< ba cho
YeZZ< ba ngoai
YdZZ< ba noi
WgaY< baby food
dXaa< baby weighs
dYZa< bac nam
VgZa< bac tu
XfZZ< back ,
XeaZ< back the
cYaa< bag for
bfYX< bags ,
YZgX< balls at
UhaZ< ban chai
VeZc< ban dc
UeXf< ban duoc
Tiaa< ban hang
gWbX< ban het
gVaZ< ban hoc
dYaZ< ban iphone
WfZa< ban lai
Ugaa< ban muon
acZZ< ban nhac
Xeaa< ban pho
iUZZ< ban ra
ZaXe< ban tru
gWZa< ban xe
WfZa< ban xoi
Siaa< bang the
daaY< banh can
XiZX< banh kem
YafY< banh mi
eZaY< banh tet
Vfaa< bank fee
caYa< bao gia
XiYX< bao hiem
bXdZ< bao tang
VgZa< bao tho
dXaa< bao ve
WfZa< base pay
WhXa< bath towels
Weaa< batteries for
iUZa< bay gio
gXaX< be lop
Ugaa< be na
hVaY< be nang
dXaa< been here
fYZY< before the
iUYa< ben do
cZaZ< benh vien
Ugaa< bi phat
Vfaa< bi tru
WeZa< bieu ba
XeaY< bieu bo
Weaa< big shop
caZZ< bike for
dXaa< bill ,
UhZa< bill was
Xeaa< binh gas
dZaY< binh sua
Weaa< birthday ,
caZZ< birthday card
WgaY< birthday money
iVYZ< blood pressure
hTaa< blood sugar
WfZa< bo cho
dZYa< bo duoc
Vfaa< bo gui
caaY< bo hoa
XeaZ< bo me
TiZa< bo ra
dYaa< bo rau
YdaZ< bo thang
hUaa< bo thuoc
Wfaa< bo vo
ZcaZ< boc xep
Vgaa< boi duong
Weaa< boi thuong
YeZZ< bong den
Tiaa< bonus of
WfaZ< book ,
ViYY< books for
Wfaa< booth rent
WgaY< boots for
iTaZ< born in
VgZa< bot giat
eXaZ< box of
WXbh< boxes at
dZXa< bread ,
Vgaa< brought in
Weaa< bu them
faXZ< bua nay
XeZa< bubble tea
fYYZ< bun bo
XgZY< bun cha
Ydaa< bun dau
VgZa< bun hen
UbZg< bun rieu
Weaa< bus fare
ZcaZ< bus for
hTaa< bus leaves
XeZa< bus pass
eZaY< but got
hVaY< buyt so
VgZa< by card
gWZZ< by the
UhZa< ca chua
gXaX< ca dem
VgZa< ca nam
dYZa< ca nha
cdXY< ca phe
ZdaY< ca thu
YeaZ< ca tuan
ZXfZ< cai ,
iVYa< cai dam
Wfaa< cai ghe
WgYa< cai khac
fWaa< cai noi
Uhaa< cai quat
TjXa< cai tu
dVfW< cai x
WfaZ< cam on
UhaZ< came ,
gXZY< came at
Vgaa< came in
QmYa< came to
WXdd< camp ,
XeYa< can cam
hUaZ< can mua
XeZa< candles ,
gYYY< canh luc
Weaa< cao dan
bbaY< cao su
fWaa< cao thu
Xdaa< cao tuoi
cZaa< car ,
Xdaa< car insurance
WgZZ< car park
WiZY< car wash
Weaa< card bill
Vfaa< cash out
VhYZ< cat co
aeYZ< cat food
TjZa< cat toc
VgZa< cha ca
WgZa< chai nuoc
caZZ< chan ga
Weaa< change oil
adaX< chao luon
UhZa< charged me
UhZa< chau cho
gWZa< chay duoc
fWaa< chay luc
YfZY< chi co
Weaa< chi lan
Ugaa< chi tieu
SkYa< chi vang
bcYY< chieu nay
WfaZ< child benefit
WfZa< child support
bdZX< childcare for
Tiaa< chipped in
eXaZ< cho anh
YgXZ< cho ba
WjYY< cho be
Vfaa< cho bo
ZeaX< cho chau
eXaY< cho chu
fXZa< cho co
RiXd< cho con
VhYa< cho dem
fXaY< cho di
eXaa< cho em
XeZa< cho het
afaV< cho khach
Sjaa< cho ma
Ugaa< cho me
gWZZ< cho meo
SjZa< cho minh
cZZa< cho muon
fWaY< cho ong
Vfaa< cho sep
ZfZX< cho t
XhZX< cho them
XeZa< cho thit
aWgY< cho thue
WfZa< cho tien
TiZa< cho toi
Thaa< cho vay
ZcaZ< cho vo
Weaa< choir subs
Tiaa< chong dua
Wfaa< chong het
ViYa< chong nang
Vfaa< chu cho
VgYa< chu tu
beYY< chung cu
eZYZ< chup anh
YeZZ< chup hinh
VgZZ< chuyen can
Uhaa< chuyen khoan
UeZd< chuyen nham
WiYY< cinema tickets
Wfaa< ck lai
YdXc< class ,
WgaY< cleaner for
Weaa< client paid
iVYZ< closes at
XeaZ< club entry
Xeaa< co dau
Vfaa< co hanh
VhZZ< co lan
Xdaa< co phieu
ZcZa< co tuc
UiYa< coc truoc
fWZa< code is
Xeaa< coffee ,
fWbY< coffee with
WgYa< com ga
XfZZ< com hop
SkYa< com tam
Xdaa< com thuong
VfZa< com trua
iWXZ< comes at
Weaa< con :
Ugaa< con be
caYa< con bo
acaY< con cho
iVXa< con co
YfYZ< con duoc
YeZZ< con gai
fWaa< con luc
cYaa< con minh
iSaa< con sot
Weaa< con trai
fWaZ< conan tap
Weaa< concert ticket
cbYZ< cong #
daaX< cong chung
Vfaa< cong duc
fYaX< cong lam
Weaa< cong ship
bdaX< cong so
Weaa< cong truong
iVbW< cong x
TlXZ< cost me
Weaa< cost us
XeZa< cough syrup
VhZZ< council tax
WeYd< course ,
baYa< cty tra
Uhaa< cu duoc
XhWb< cu hanh
fXYZ< cua ba
Siaa< cua toi
Xeaa< cung duong
Vgaa< cuoi ban
Xeaa< cuoi het
bcYa< cuoi nam
iWZY< cuoi nhau
XgZY< cuong luc
bcaY< curtains for
ZdaX< da cay
Ugaa< da chi
ZcaZ< da cua
XeaZ< da day
VgZa< da het
dWeX< da lat
SjZa< da nang
VfZa< da ve
eZaX< da vien
VgaY< dai hoc
ZdYa< dai ly
acaY< dam cuoi
cZaa< dam gio
UjYZ< danh rang
Weaa< danh roi
VgZZ< dao cao
Weaa< dat ,
UiZa< dat coc
dYaZ< dau an
Weaa< dau gio
SjZa< dau goi
WfZa< dau nanh
ZdZZ< dau phu
ZeaY< dau tay
mTYX< day #
XcXf< day ,
Xeaa< day binh
WdeY< day rate
hUZa< day sac
XaZd< day them
dZaY< day tro
aadX< days ,
UWfe< days at
bcYZ< de danh
aeXY< de lai
VhYa< dem duoc
Thaa< den do
XeZa< den het
eYaY< den led
XeZa< deposit ,
Ugaa< deposit back
WgYa< di bien
gUaa< di bo
UhZa< di cho
YeaY< di lam
fXZZ< di luc
VgYa< di sau
fYaW< di tre
dZYZ< dich vu
WhaY< dien nuoc
eYaY< dien thang
bdXZ< dien thoai
dcZW< dinner for
Xdaa< direct deposit
gXZY< divided by
gVaa< do am
TiYa< do choi
acZZ< do co
hVXa< do man
YeaY< doan phi
dYaZ< doc duoc
WhYZ< doc duong
WgZZ< dog food
VeeX< dog walker
WdYd< dog walking
iUXa< dollar is
Weaa< domain renewal
ZfXZ< done ,
eXaa< dong ho
Wfaa< dong hoc
Ydaa< dong nghiep
gYYZ< dong them
bcaY< door ,
TiYa< dot #
eYaX< dot lo
fWaZ< down for
iVWa< down from
jTZa< down to
Xdaa< driver salary
eYaY< driving lesson
gVYa< dropped to
bbaY< du lich
Vfaa< dua lai
Weaa< dua luong
TiZa< dua minh
WgXb< dua t
Vfaa< dua them
oPWb< dua to
TjZa< dua truoc
Weaa< dua vo
UhZa< dui cho
Ugaa< duoc cho
fWaZ< duoc co
ZcaZ< duoc hoan
XgaY< duoc tang
Weaa< duoc thuong
Sjaa< duoc tra
Weaa< duong bo
hWXa< duong huyet
Xdaa< duong sinh
VUZl< each for
Xdaa< electricity ,
Uhaa< em gai
Vfaa< em trai
YcZa< etsy deposit
Weaa< evening class
XeZa< exam fee
VfaZ< expense list
Uhaa< expense of
Xdaa< extra income
WfaZ< eye test
XgYa< f #
iTaa< fever ,
fVaa< fever of
Uhaa< fine of
XeZa< first half
WfaZ< first payment
WfZa< flat #
eXZa< flat ,
Wfaa< flat white
iTZa< flight lands
XgYY< flowers ,
XfYa< food ,
aeaX< food for
Xeaa< football boots
hZXX< for a
gYaX< for all
WeaZ< for biscuit
Vfaa< for dad
cZaZ< for gen
cbZY< for her
fXaZ< for his
Ycaa< for lunch
Wfaa< for march
VgZa< for me
oSZW< for the
WgYa< for two
Weaa< for work
Wfaa< forget taxi
Weaa< found a
Weaa< friday for
Weaa< from amazon
gXZY< from the
Vfaa< from work
XeZa< front ,
WgYa< full set
YZda< fund ,
UhZa< ga duoc
iUaY< ga r
YfYa< ga ran
caaY< ga ta
hUaa< gai duoc
XcZc< game ,
WhZY< games for
iUaY< gao st
fVaa< gap luc
Xdaa< gas bill
cbXZ< gate ,
VhZZ< gave back
WgZZ< gave her
VgZa< gave him
SicY< gave me
Wfaa< gave mom
Weaa< gave the
ccZX< gave us
kRaZ< ghe so
Ugaa< ghi thu
VfaZ< gia han
VhaX< giam con
hUaY< giam duoc
fWaZ< giam gia
nQXa< giam tu
dYaZ< gian giao
XeZa< giao trinh
eZaX< giat say
VhXb< giay #
dYZa< giay a
jSaZ< giay so
Xdaa< gift card
VgaZ< gift of
gXaY< gio cap
lUVa< gio phong
Weaa< gioi han
VgZa< giong het
hUaY< giu lai
VgaZ< giu xe
XZZf< giup viec
eYZZ< give me
Wfaa< glasses for
fVaa< goes to
caaY< goi cho
YgYY< goi dau
UhaZ< goi ve
acaY< gom duoc
ZeZY< gon lay
ZdaZ< gone for
bcZY< got a
Weaa< got lunch
UhZa< got me
Ugaa< got paid
Vfaa< got the
ZcaZ< grab bike
ZdaY< gui gop
VgYa< gui lai
Thaa< gui len
Uhaa< gui me
VhZa< gui minh
WfZa< gui tien
cZaa< gui ve
UiZa< gui vo
VdfX< gui xe
hWYa< h den
WgYa< h duoc
UhYa< h sang
hWZY< h thu
WgaZ< ha noi
VgZZ< ha sot
daaX< hai ca
Xdaa< hair removal
VeZd< hall ,
Wfaa< ham cau
fWZZ< han #
Wfaa< han muc
Ugaa< hang duoc
Xeaa< hang shopee
acaY< hanh ly
Vfaa< hanh ngo
Weaa< have received
Vfaa< have spent
eYaY< he is
jUYZ< he nam
Ycaa< health insurance
iTZZ< heart rate
fWaa< hen luc
Vfaa< heo dat
fXZa< her for
ZcZZ< hey tavi
Vgaa< hiem tra
fWaZ< hiem xe
ZaeX< hit ,
iVZY< hit dat
Xdaa< ho khach
Vfaa< ho tro
Xdaa< hoa het
YeaZ< hoa hong
VgZa< hoa qua
Ugaa< hoa xanh
Weaa< hoan lai
XfaY< hoan tien
Weaa< hoc het
ViZY< hoc phi
acZY< hoc viec
XgZX< hoi cho
Xdaa< hoi nuoc
Wfaa< holiday pay
cbaY< hom nay
YeZZ< hom qua
iVaX< hom thu
iVXZ< home at
fXaY< hop giay
gVaa< hop luc
bcYZ< hop sua
WgaY< hot dog
Weaa< hot hui
UkVa< hours ,
ZWgZ< hours at
fVaa< hpg gia
YfXa< hrs ,
VYia< hrs at
ZdYZ< hu tieu
ZcaZ< huong duong
lRZY< huyet ap
fWaa< i am
Vfaa< i bought
fWaY< i did
XeaZ< i earned
fWaZ< i failed
Vfaa< i found
UhaZ< i gave
caYa< i get
ZhYV< i got
jTZZ< i had
dbYY< i have
Vgaa< i lent
eWaa< i lost
Thaa< i made
VgaZ< i paid
YdaZ< i put
Weaa< i received
iVYZ< i said
Ugaa< i send
cYaa< i slept
RmaY< i spent
eXaa< i walked
dXaa< i weigh
Tiaa< i won
XfZZ< ice cream
WhYZ< ice creams
Ycaa< iced coffee
bbaY< in #
UiZa< in ,
Weaa< in .
fYYZ< in a
jWXY< in at
ZdYa< in the
WfZa< income :
Vfaa< income list
Vfaa< income of
Weaa< income tax
Xdaa< income today
bdYY< inner tube
jVXZ< instead of
Weaa< insurance paid
YdZa< iphone #
caZZ< is #
jVXZ< is at
hUaa< is number
dXaa< is the
fVaa< is turning
WgYa< it ,
bXYe< it for
YfZY< it was
eXaZ< jacket for
VgaY< just spent
daZY< k #
WfZa< k +
edaT< k ,
UkYY< k =
gZaW< k cho
fXaY< k di
yJTa< k dua
Weaa< k nuoc
gYbW< k q
Uhaa< k quay
Weaa< k rac
ViXa< k run
lQaZ< k thoi
VhXa< k tv
SXXo< k x
Xdaa< kem het
gVaa< ket xe
XbYe< kg ,
aeWa< kg ban
gWdW< kg x
WfZa< khach bo
Xdaa< khach ck
gWaY< khach dat
WgZa< khach lay
UjZY< khach san
SjZa< khach tra
VjYY< kham benh
UhZZ< kham rang
YfbW< khau trang
WgaY< khoa duoi
UhZZ< khoa hoc
Vfaa< khoan chi
Siaa< khoan thu
WgZZ< khu hoi
ViXa< ki #
gVaa< ki nay
ZZcZ< kids ,
hVXb< kids at
Ugaa< kiem duoc
cYaZ< kinh can
fXaY< kinh lao
dZYZ< km ,
WhXa< ky #
UiYa< ky duoc
ccaW< ky han
bdXZ< ky nay
fYZZ< ky niem
Weaa< ky thit
ZeZY< lach tray
Ugaa< lai duoc
Ugaa< lai minh
Vgaa< lai t
dZaZ< lai tra
acZZ< lai vay
Xdaa< lai xe
gXZY< lam duoc
Xdaa< lam lai
Ugaa< lam ngoai
aeZX< lam them
VZga< lam toc
ZcZa< lamp was
Xdaa< lanh luong
fXYa< later at
VhZa< lay cong
eXYa< le phi
iVXZ< leaves at
UjYZ< left me
eXaZ< len #
hWaX< len lai
Weaa< lent me
Wfaa< lent tom
WgXa< level #
VfYc< li xi
XfZZ< library fine
ZeaY< lien quan
WfZa< light bill
bWZe< light bulbs
acZZ< limit of
eXZa< lives at
WeaZ< loan payment
fYYY< loi duoc
bbaY< long xuyen
caYa< lop #
Weaa< lunch ,
caaY< lunch for
WfaZ< lunch was
Vfaa< luong :
Weaa< luong cung
Xdaa< luong huu
Ugaa< luong kho
iVbW< luong t
jUaX< luong thang
Weaa< luong tuan
Vgaa< luong ve
cbZY< m #
Vgaa< m het
caaZ< macbook m
Xdaa< machine service
UhaZ< mai con
dXZa< mai nha
XeZa< marathon entry
VhXa< march #
aZeX< market ,
eXaa< married for
fVaa< mat mang
Siaa< mat toi
Weaa< maternity pay
eXaZ< mau nuoc
VgYa< may anh
UjYa< may bay
Wfaa< may giat
UgZa< may in
YfaX< may lanh
VgZa< me ,
XeZa< me a
jVXa< me at
UhaZ< me back
dZYa< me cho
XfXa< me con
ZeZY< me for
Wfaa< me gui
Ugaa< me my
Sdfa< me the
WeZa< meal deal
hVYa< meeting at
XgYZ< mi het
VgZa< mi ly
cbYY< mi tom
dXaa< mia has
VgZa< milk tea
dZYa< mine ,
Thaa< minh chi
Rjaa< minh la
fVaa< minh nang
Ugaa< minh tieu
XUja< moi buoi
WUka< moi cai
VjWa< moi chuyen
hYUa< moi co
QfjX< moi dua
dcXY< moi ngay
WaiW< moi nguoi
beWZ< moi thang
Xeaa< mom sent
Vfaa< mon bai
Wfaa< money ,
Weaa< money back
Weaa< monthly income
cZZZ< more than
dYbX< morning ,
fYaX< mot trieu
gWZa< moved to
XfaY< movie ,
ZfXa< movie tickets
Weaa< mua ao
Thaa< mua dat
cZaZ< mua giay
Weaa< mua het
fVaZ< mua iphone
Wfaa< mua lai
Ydaa< mua rau
Xeaa< mua sua
ZVag< mua them
Thaa< mua xe
Wfaa< muc in
caaY< muc tieu
gVaa< much is
Xdaa< mum sent
eXaZ< mung tho
Wfaa< mung tuoi
WfZa< my aunt
cZaZ< my brother
Weaa< my cousin
Xdaa< my flatmate
Xdaa< my husband
Vfaa< my last
Xeaa< my niece
WfZa< my part
WfaZ< my pham
Ydaa< my salary
Xeaa< my savings
XeZa< my share
Weaa< my shift
cZaZ< my son
Weaa< my tenant
Weaa< my uncle
Weaa< n back
VgZa< nam cho
dbXZ< nam nay
Uhaa< nam vay
gWaZ< nang spf
Xdaa< nanny salary
Xdaa< nap #
Weaa< nap game
Vfaa< nap them
gVaZ< nay chay
UhYa< nay dc
iTaZ< nay di
VgYa< nay duoc
Vgaa< nay het
Rjaa< nay la
gVaZ< nay lam
caXa< nay thu
Ugaa< nay tieu
XgXa< nd hand
dXaZ< neighbour called
XdZa< new glasses
ViYZ< new one
XeZa< new ones
XeZa< new phone
WfaZ< new tyres
RkZa< ngan hang
ZfYY< ngay ,
jUZZ< ngay thu
bYXd< ngay x
VfZa< ngoai cho
gUaa< ngoai troi
gWaZ< ngu duoc
XaXg< nguoi ,
WfYa< nguoi duoc
gaUa< nguoi het
adaX< nguoi ta
cdXY< nguoi thu
YXhZ< nguoi x
jTaY< nha co
ViYa< nha duoc
caaY< nha hang
lRaY< nha so
eYaY< nha thang
fWaZ< nhac chi
Sjaa< nhan duoc
Weaa< nhan hang
Uhaa< nhan luong
Uhaa< nhan phong
XeZZ< nhan tho
caZZ< nhan vien
Vfaa< nhap them
eWaa< nhat duoc
fWaZ< nhat minh
fXaY< nhat n
hVaZ< nhau #
hUZa< nhiet do
kSZa< nhip tim
YdaZ< nho mat
ZcaZ< nhuan but
eXaZ< niem #
XeZa< night ,
XbZd< night for
Xdaa< night prize
WcdZ< nights ,
WXiY< nights at
jVZX< no .
Wfaa< no binh
UgZa< no dua
SiZa< no nam
WiWa< noi bai
YfYZ< noi cho
ZeZY< noi com
fWaa< noi luc
fXYa< now ,
WgYa< nua can
VfZa< nua ky
Ugaa< nua thang
jTZZ< number is
Xeaa< nuoc da
Xdaa< nuoc het
Vfaa< nuoc leo
eYaY< nuoc mam
XgYZ< nuoc mia
YeZZ< nuoc ngot
YdaZ< nuoc suoi
Xdaa< o cho
dXaZ< o cung
iVZY< o day
Thaa< o to
WfYa< of #
XadZ< of em
XeYa< of socks
cYdY< of the
VjXa< of us
ZdYa< off ,
iTZa< offered me
Weaa< office chair
dYZZ< olive oil
iVZY< on a
XeZa< on arrival
gXaX< on march
hUaZ< on page
jVYX< on the
XhXY< one ,
XdZa< ong cau
ZcaZ< ong noi
XeaZ< ong nuoc
caaY< ong rung
UjYZ< out ,
gXYZ< out at
nSVZ< out of
Vfaa< out today
Wfaa< overtime pay
hUaa< owe me
Uhaa< owed ,
Uhaa< owed me
lRYa< owes me
eYYa< p #
XfZa< pad thai
VgZa< paid ,
Vfaa< paid back
aXZd< paid for
QjdY< paid me
gXZX< paid my
WgaZ< paid off
UhaZ< paid out
Xeaa< paid rent
fWZZ< paid the
WfZa< paper round
XeZa< parking ticket
cdZW< party ,
VhZa< pay ,
Vfaa< pay day
Vfaa< paycheck was
Vgaa< payday ,
Ugaa< payment of
Weaa< pension came
XccZ< people ,
fXZY< people and
ccZX< per diem
Uhaa< phai tra
XeZa< phan em
Weaa< phan mem
UiYa< phan minh
VhYa< phan t
adZY< phe goi
eXaZ< phi #
Vfaa< phi gui
fXaY< phim co
WfYa< phim het
WfaZ< phone bill
ViZY< phone case
UZga< phong #
ViXa< phong bi
Weaa< phong homestay
gYaW< phong so
fXaY< phong t
hWYZ< phong tro
WfaZ< photo editing
fXaY< photos ,
dbaW< phu ho
bdZY< phu huynh
Vfaa< phu quan
bXdY< phu quoc
YfaX< phuc vu
eYZZ< pieces ,
bcZY< place ,
Vgaa< please note
ZdaY< pls add
Xdaa< plus delivery
UeZd< pocket money
WiYY< price ,
Wfaa< put down
acYa< put in
eZXZ< q #
Ycaa< qua cuoi
Wfaa< qua la
WgYa< qua tet
Weaa< qua tieu
XhWa< qua trung
TjZZ< quan ao
XfYa< quan jean
WfZa< quang ech
acaX< que han
SjZa< quet the
eXaa< quit smoking
dYaa< quoc te
acXa< quy #
cdYY< quy lop
Ugaa< quyen gop
WgXb< quyen sach
cZaa< ra san
gXaY< rained for
dZaY< rang dot
eXaZ< rang so
XgZY< rau muong
Weaa< received package
YfZY< record :
YgZY< red bull
iVWb< reduced from
YdaZ< refund of
Vfaa< refunded me
Weaa< reimbursed tom
bbZY< rent ,
Wfaa< rent received
gUaa< resting pulse
VgZa< returned my
SjaZ< returned the
XeYa< rice ,
Uhaa< rice was
daYZ< roi ,
WhZY< roll ,
XeZa< room #
XhYY< room ,
iTZa< rot con
dYaZ< royal canin
bcXa< rua chen
WiZY< rua xe
acaY< ruou ngo
bcYa< s ,
kUXZ< s at
Wfaa< s grave
gVaZ< s on
Xdaa< s salary
Xdaa< s wages
cbZX< sach cu
cZYa< salary ,
Weaa< salary is
Vfaa< salary march
Thaa< salary of
Weaa< salary received
Vfaa< salary was
fXYa< sale ,
YeYZ< sale con
VgaZ< sale for
Vfaa< salery came
Weaa< sales today
WafZ< san bay
Weaa< san het
gWaY< san so
XfYZ< sang duoc
acaX< sang gio
eZaY< sang nay
YYae< sat for
YeaY< saturday ,
VgZa< sau cho
cZZa< sau rieng
Ycaa< school dinners
WgZa< school supplies
gUaa< seat is
WgYa< second hand
Xeaa< sent back
Weaa< sent his
Xdaa< sent home
ShdY< sent me
Xeaa< sent mum
Ugaa< sent the
Ugaa< sep cho
Tiaa< sep thuong
kRaZ< set for
fZaX< shift x
XeaZ< ship het
iTaa< shoe size
WfaZ< shoes for
XfYZ< shop ,
Xdaa< shop refunded
Weaa< shopee hoan
XaYf< show ,
WeZa< sick pay
ZdaY< sieu am
UiYa< sieu thi
Weaa< sim card
nRXZ< sinh nam
ZeYY< sinh nhat
YgXZ< size #
fZYY< size l
bbYa< size m
bbaY< ski pass
Xdaa< slipped me
UkXZ< so #
ZdYa< so ,
ZcaZ< so mi
XeaZ< so sinh
WgaZ< soap for
Weaa< soat ve
Vfaa< sofa for
Weaa< software update
WcXf< sold at
ThaZ< sold for
gUaa< son turned
XeaZ< spend over
Uhaa< spent about
ZeYZ< spf #
eXaZ< st #
Xdaa< staff salaries
Xdaa< stall fee
ZcZZ< stamps ,
iUYa< starts at
eYaY< steam sale
YdaZ< storage unit
UgZa< sua anh
UjYZ< sua bot
gXZY< sua chua
Xdaa< sua het
Weaa< sua may
UiYa< sua xe
YfYY< sunday ,
Wfaa< supermarket ,
bbaY< swimming for
QnXa< t #
VgZa< ta duoc
iZaU< table for
ZdaY< tac phi
dZZa< tai nghe
hVZZ< take the
bdZX< tang ca
Pmaa< tang len
adYY< tap gym
Uhaa< tax refund
Wfaa< taxi ,
Weaa< tay tip
WgZa< te #
WgYa< tea ,
gVaa< team scored
gVaa< temperature is
iTaZ< temperature was
Weaa< tenant paid
fYXa< th ,
hXXY< th at
UjXa< thang #
WhZZ< thang co
Wfaa< thang cu
WhZZ< thang nay
eYaY< thang phu
hVYZ< thang truoc
eYZZ< thanh hoa
iVaY< thanh ly
ZdZa< thanh toan
YfZZ< thay nhot
eZaX< thay pin
XdZa< the airport
Xeaa< the bank
acZZ< the bike
WgZa< the bus
TjaY< the cao
Weaa< the car
YeaZ< the cleaner
XeZa< the crew
WfZa< the dentist
XgXa< the doctor
UiYa< the door
ZdaZ< the first
UhaZ< the flat
XeaZ< the flight
Xdaa< the girls
XeZa< the gym
Xeaa< the internet
ZbXd< the kids
Xdaa< the lad
eVZd< the last
Weaa< the missus
Weaa< the month
aeZX< the mower
Weaa< the neighbour
fYaX< the neighbours
iVaY< the nho
XaZe< the office
gWaX< the old
XeZZ< the pizza
XYaf< the pub
WcYe< the school
Vgaa< the shop
Xeaa< the shops
XgZY< the sofa
YdYa< the team
Weaa< the tent
bcZY< the twins
Xdaa< the tyres
WeZa< the van
ZeZZ< the vet
Vfaa< the viettel
UhaZ< the week
Xdaa< the weekend
dcXY< them ,
Tiaa< them duoc
ZVZh< there are
fWaZ< there were
WfYa< they gave
fVaa< they lost
Vfaa< they paid
gVaa< they want
Vfaa< thi het
fYaY< thieu dung
VgYa< this month
ShdY< this week
fWZa< thit bo
cdZW< thit heo
VfZa< thit het
UbZg< tho ho
gVaa< thoai con
Vfaa< thoai cu
YeZa< thong gia
dcVa< thu #
Vgaa< thu :
WhaY< thu duoc
XfZZ< thu nhap
WfZa< thu ve
WgYa< thu vien
Weaa< thu y
Xeaa< thuc tap
fWZa< thuc tu
Ugaa< thue nha
dYaZ< thue tncn
eYaY< thue xe
XeZa< thung bia
dbXZ< thung mi
eYaY< thuoc cam
Xeaa< thuoc ho
SjaY< thuoc la
acZZ< thuoc nam
dYaZ< thuong cuoi
UhYa< thuong nong
eZaX< thuong quy
ZfYY< thuong tet
Weaa< thuong them
dbYZ< ticket ,
Wfaa< ticket was
WfcY< tickets ,
UhZa< tien an
eWaa< tien cho
Weaa< tien coc
XaZd< tien com
YeZa< tien cong
Ycaa< tien dien
Weaa< tien gao
Weaa< tien gas
Uhaa< tien hang
Weaa< tien lai
Weaa< tien luong
WfZa< tien mang
YfaX< tien mat
UgZa< tien minh
RkZa< tien nha
VdZe< tien nhau
WfZa< tien nuoc
UiZZ< tien phong
Xdaa< tien rau
eaXY< tien san
iUaY< tien thang
YfaX< tien tro
Weaa< tien ve
ZeXa< tieng dc
XhXa< tieng duoc
aeaX< tiet kiem
VgZa< tieu go
eYYa< tieu qua
eYZZ< till the
Thaa< tin dung
hYZX< tinh gium
Wfaa< tip ,
XfZa< tip jar
UjZY< tip of
iWYY< tip on
WfZa< tipped me
UgZa< tips tonight
dZZa< to #
eXaZ< to a
lTXa< to be
Vgaa< to log
XfXa< to loi
Xeaa< to lunch
Weaa< to me
WgZZ< to office
daZY< to pay
hXXZ< to roi
iUYa< to the
XeaZ< toan not
ebaV< today ,
acZZ< today :
YXgY< today at
fWZa< toi luc
fZYY< toi nay
Ugaa< toi qua
bcZY< toi thu
XeZa< toilet paper
Vfaa< tom back
cbaX< tom nhay
WeZa< tong cong
VgZa< tools was
TjZZ< top up
bcYZ< tot nghiep
gYaW< toy story
jVaW< tr #
acaZ< tr lai
eYaZ< tra chi
ZfYY< tra cong
agXX< tra da
XWjY< tra dao
aeYY< tra lai
bVZf< tra luong
VgYa< tra minh
SlYZ< tra no
Uhaa< tra not
ccZX< tra sua
Vfaa< tra tac
VgYa< tra them
Vgaa< tra tien
VgZa< tra truoc
fVaa< traffic for
WgZa< trai cay
Vfaa< trai cho
Wfaa< trai phieu
Weaa< train ,
hYYY< train at
XfZZ< train ticket
XeZa< train tickets
ZcaZ< trang nuong
UiYa< trang tron
Vfaa< transferred me
Ugaa< tro dau
iSaa< troi nong
eYZY< tron goi
gWaY< trong #
Vbbd< trousers ,
WfZa< tru luong
Vfaa< trua ,
Wfaa< trua :
Vfaa< trua het
WgYa< trua nay
gYaW< trua thu
XeaZ< trun chi
aVae< trung ga
VhaZ< trung thu
Weaa< trung thuong
lRZZ< truoc co
lRYa< truoc do
ZdZa< tu lanh
fWaY< tu thang
VgZa< tu thien
WfaZ< tuan cho
VjZW< tuan nay
VhYa< tui xach
Xdaa< tuition fee
Xdaa< tv licence
Ydaa< twitch payout
Weaa< ty thuong
WgaY< tyres for
YdaZ< uber eats
eZaY< uc ga
Weaa< ung ho
Ydaa< ung luong
Vfaa< ung truoc
Weaa< union dues
Ydaa< universal credit
eXZa< until the
WiYY< up ,
dZaZ< up a
hVYZ< up at
UhZa< up paying
gVaa< up since
gXYZ< up to
VgYa< us ,
VgZa< va lop
fYZX< va xe
Xdaa< van insurance
TkXb< van phong
ViZY< vang ma
gXaX< vay cuoi
Vfaa< vay me
Ycaa< ve chai
Xeaa< ve concert
iVaX< ve may
Xeaa< ve nha
Xeaa< ve paid
daYZ< ve que
Ugaa< ve roi
XhZW< ve sinh
YhZW< ve so
UiZZ< ve tau
ZdYa< ve tet
cZaZ< ve xe
Xdaa< venmoed me
Siaa< vi co
WgYa< via he
Xdaa< vien phi
fWaZ< vitamin d
TiZa< vo dua
Weaa< vo lon
VgaZ< vo muon
Weaa< voi nuoc
Wfaa< vs ban
Vfaa< vua chi
Vfaa< vua chuyen
Xdaa< vua tieu
Vfaa< vua tra
cZZa< vung tau
Uhaa< wage is
fXaY< waiting for
VhYa< was only
Weaa< was paid
ZdZZ< watch ,
XfZZ< water ,
Weaa< water bill
Wfaa< water for
Weaa< way home
WgYa< ways so
Vfaa< we sold
Ugaa< we spent
gWYZ< we won
ZaYe< wedding ,
daXa< week ,
dWeX< week at
VgZa< weekend ,
WgXa< weeks ,
hUaa< weight is
UiaZ< went for
gWZZ< went from
dYZa< what is
fWaZ< will be
ZeZY< wine for
WfZZ< won ,
YYfZ< words at
gUaa< would be
YkXW< x #
XhXY< x coffee
Uhaa< xai qua
Wfaa< xay nha
daYa< xe #
afXY< xe buyt
Weaa< xe cu
VhYZ< xe dap
eXaZ< xe giuong
Weaa< xe khach
YfaX< xe may
ZeaY< xe om
hUaZ< xe so
YdaZ< xe thang
eXZa< xe wave
bcYZ< xem phim
iUaY< xep hang
Ydaa< xi chau
fYXZ< xi mang
bcZZ< xo dua
Wfaa< xoa bop
Wfaa< xoa seo
Vgaa< xoa xam
Xdaa< xoi het
WgYZ< xoi mo
Weaa< xoi xeo
fZaW< xuat chuong
XdZa< xuc xich
acaY< y te
cYaa< year ,
Vfaa< you add
iVYZ< you at
Wfaa< you record
fWaa< youtube tra
YgaV<!
Xeaa<"
cfVX<#
ZhWY<%
aeXZ<'
VhXa<(
Sdcd<)
YjYV<+
Wcbb<,
biWV<-
bbYa<.
iVZX</
YiUa<:
afaV<<!
fWZa<<"
bdZW<<#
fcTa<<%
hZXX<<'
oRWZ<<(
YhYX<<+
dcVa<<,
beZW<<-
baYa<<.
ReWj<</
bfWY<<:
XgYZ<<;
ZkWV<<a
caZY<<account
ZdZY<<add
daYZ<<after
UhaY<<afternoon
ZdZZ<<again
gWYa<<agency
YgYY<<ago
WfZa<<aid
bcZY<<air
VfZa<<airbnb
caaY<<album
WfZa<<aldi
VgZZ<<all
fXZZ<<alo
XgYZ<<also
YcZa<<am
ThXc<<an
XmXU<<and
edYV<<anh
adYZ<<anniversary
ZddV<<ao
cbZY<<ap
daYZ<<app
fWZa<<appointment
Xdaa<<apprentice
iTZa<<appt
hXZY<<are
Ydaa<<arrived
hVXa<<arrives
cZaa<<ask
hYaU<<at
Weaa<<atm
daZY<<aunt
jXVZ<<b
VkXY<<ba
YgYY<<baby
Vfaa<<babysitter
ebWZ<<bac
ZgYX<<back
dYYa<<bag
Wbcb<<bags
ccZX<<bai
WfZa<<baking
XZhY<<bales
YZgX<<balls
bXVh<<ban
YeaY<<banana
YfZY<<band
gZXX<<bang
YfdU<<banh
UiZZ<<bank
cbeU<<bao
XgZY<<bap
aeXZ<<bar
WfZa<<base
YafX<<bat
afXY<<bath
XgaX<<batteries
cbZY<<battery
gZYX<<bay
XeaZ<<bday
cYVg<<be
dbYY<<bedroom
hVZY<<been
VfZa<<beer
fYZY<<before
mUWY<<ben
bbaY<<benh
UhZa<<bep
acZZ<<between
fYXa<<bi
agZW<<bia
deXW<<bien
WgZZ<<bieu
VgZa<<big
XgYZ<<bike
ZdZZ<<bill
eZYZ<<bim
YeZZ<<bin
YeZZ<<bingo
ZgXY<<binh
adZY<<birthday
YfZY<<bit
ZXZe<<block
iWXY<<blood
Weaa<<blue
bdaW<<bo
WfZZ<<boa
WfaZ<<board
daYY<<boat
afaW<<boc
gWaY<<body
cZZZ<<boi
ZeaY<<boiler
dZZY<<bom
VgZa<<bon
Vfaa<<bonds
gaYX<<bong
ZeZY<<bonus
ZfZW<<book
caaY<<bookies
acaZ<<booking
UjYY<<books
fVaa<<boom
WgZZ<<boot
cZaa<<booth
ZfZX<<boots
kTYZ<<born
faZX<<bot
VeYe<<both
VhZZ<<bottle
XgYZ<<bottles
eXZa<<bottom
dcYX<<bought
adZY<<box
WWcg<<boxes
daaY<<boy
XeZa<<bp
adaX<<braids
adZY<<brake
eaXa<<bread
YdaZ<<broke
YfZY<<brother
WgZY<<brought
WgZZ<<brush
WgZZ<<btc
WfaZ<<btw
VhaZ<<bu
YVah<<bua
XeZa<<bubble
ZcUf<<bun
gZZX<<bung
UeVg<<buoi
UjYZ<<burger
ddYX<<bus
cZaZ<<business
bcZY<<but
eXaa<<buu
beXX<<buy
eZZX<<buyt
bcZY<<by
cYXd<<c
ZfVb<<ca
WgYa<<cab
iTZa<<cach
dYeV<<cai
VhZa<<cake
acYa<<call
YiXX<<cam
WkYX<<came
Weaa<<camera
XXdd<<camp
ebYX<<can
VgWd<<candles
fZYY<<canh
dbZX<<canteen
daYY<<cao
YgWZ<<cap
afYX<<car
ZgYY<<card
gXaX<<carer
YbeX<<case
UhaZ<<cash
YdWc<<cat
fbXX<<cau
ddVY<<cay
gWYZ<<cf
TkYa<<cha
eZZZ<<chac
bcYa<<chai
WfZa<<chair
cYdX<<chairs
dbZY<<cham
ZfaW<<chan
adYZ<<change
WbgX<<chao
VceZ<<charged
XgZY<<charger
ZeZX<<charity
bdYY<<chau
eVXe<<chay
ceYW<<che
bdYY<<check
Xdaa<<chem
XfZZ<<cheque
YfZX<<chess
XeUf<<chi
YbVg<<chia
gXaX<<chich
afYX<<chicken
afWZ<<chieu
WhZZ<<child
XhZX<<childcare
bbZY<<chin
cYaa<<chinh
Thaa<<chipped
XgYa<<chips
ZdZY<<cho
ZgYX<<chocolate
ceXX<<choi
YfaY<<choir
YgYY<<chong
eaZX<<chot
WgYa<<christening
UhZa<<christmas
cdXX<<chu
hXXa<<chua
cWgW<<chuc
afYW<<chung
acaY<<chuot
gZXX<<chup
daYZ<<church
eXXd<<chuyen
WiYY<<cinema
Vdca<<class
YgZX<<cleaner
WeYc<<cleaning
YgXZ<<client
eaXY<<closed
iVYZ<<closes
YfZX<<clothes
VfYc<<club
fYXb<<cm
gbXW<<co
YhYY<<coc
hVZZ<<code
ZhYW<<coffee
dbaW<<coi
WgYa<<cold
cZZa<<colour
chXV<<com
iWXZ<<comes
VdYd<<commission
hYZW<<con
gWaZ<<conan
XdWe<<concert
Xdaa<<condo
adYY<<conference
cYXd<<cong
dYaZ<<contact
Vfaa<<contribution
ZdYa<<corsa
SmXZ<<cost
XfZZ<<cotton
XeZa<<cough
iTZa<<could
adYZ<<council
adZY<<counter
YbYd<<course
ZeZY<<court
gWaY<<cousin
Vfaa<<cream
WgZa<<cty
edWY<<cu
jXXX<<cua
eYYZ<<cuc
adZY<<cung
ecWY<<cuoc
cfWY<<cuoi
XgZY<<cuong
ZfYX<<curtains
gWaY<<customer
VeYd<<cut
iWXY<<d
bdcV<<da
YeZZ<<dad
Wfaa<<dads
YgYY<<dai
cbaX<<dam
fbZV<<dan
dbYY<<dang
agYW<<danh
aeXZ<<dao
fXYZ<<dap
faYX<<dat
bgYU<<dau
adZY<<daughter
YVbg<<day
YXfb<<days
gaXX<<de
eUZc<<deal
WgYZ<<delivery
YaWf<<dem
dbYY<<den
cbYZ<<dentist
daYZ<<dep
XfZZ<<deposit
edXW<<di
WgYa<<dia
daZY<<diapers
aYeX<<dich
dYaZ<<did
cdXY<<diem
ebYX<<dien
daaX<<dieu
hVaY<<dinh
ccZX<<dinner
Weaa<<direct
ZeYa<<discord
gXZY<<divided
gYVa<<do
aXfY<<doan
WgZY<<doanh
faXY<<doc
Weaa<<doctor
Wdba<<dog
iaXV<<doi
iUXa<<dollar
Xeaa<<domain
fXcV<<don
dcXZ<<done
acWd<<dong
daZY<<door
adYY<<dot
cbZY<<double
lTXa<<down
ViaX<<dress
adYZ<<drill
WfaZ<<drinks
XfZa<<drive
Xdaa<<driver
aYYd<<driving
acYa<<dropped
Wfaa<<dry
cbZZ<<dt
ebXY<<du
bZgU<<dua
aeXZ<<duc
iUYa<<due
UhZa<<dui
gXaX<<dung
cbZY<<duoc
fXYZ<<duoi
fYYZ<<duong
WfaZ<<dust
beYX<<e
TXbj<<each
Wfaa<<ebay
YeaY<<ed
ZXae<<editor
VfWe<<eggs
Vgaa<<electricity
XbeZ<<elm
hZYW<<em
Weaa<<emergency
XfYa<<end
eYYa<<energy
YfaX<<english
Xdaa<<enter
YeYa<<entry
WfZa<<envelope
XeZZ<<etf
WfZa<<etsy
ZcaZ<<evening
dZaZ<<ex
dbYY<<exam
gUaa<<excel
SjaZ<<expense
caZa<<extra
bdZX<<eye
YfYZ<<f
UhaY<<face
VgZa<<fair
YeaY<<family
bcXZ<<farm
caYa<<feed
eZZY<<feeding
aeZW<<fees
kRZa<<fever
VhZY<<film
TiaZ<<fine
YXaf<<finished
WhXZ<<first
WfZa<<fish
Xeaa<<fishing
eZYZ<<flat
Wfaa<<flatmate
hYXY<<flight
gWZa<<flights
bbYa<<floor
VjYY<<flowers
WhYa<<foam
WjYX<<food
VhaY<<football
dhWU<<for
Wfaa<<forget
Vfaa<<found
XdXd<<foundation
XgZY<<fpt
eZYZ<<free
ZcXc<<friday
VgZZ<<fridge
dZZZ<<friend
WgYa<<friends
Weaa<<fringe
YgbW<<from
XeZa<<front
WgZZ<<fruit
gaWY<<ft
Weaa<<fuel
XhYZ<<full
Wbda<<fund
Vfaa<<funeral
hZXX<<g
bfXX<<ga
YdaZ<<gac
YeZZ<<gai
cXYd<<game
WhYY<<games
cdYX<<gao
fXZZ<<gap
afXY<<gas
bYWe<<gate
TjcW<<gave
dcWZ<<gb
aeZX<<gel
Xdaa<<german
hWZZ<<getting
fYZY<<ghe
dbZY<<gia
ecYW<<giai
gVXd<<giam
dYaZ<<gian
ZebW<<giang
WgYa<<giao
aZgU<<giat
faXZ<<giay
UhaZ<<gift
cbYZ<<gig
mVVY<<gio
eaaW<<gioi
caZZ<<giong
bZcY<<girls
eYaY<<giu
dZZZ<<giuong
XcXe<<giup
caZZ<<give
YdZZ<<glasses
dbYZ<<go
hUaa<<goes
ceYX<<goi
iSaa<<going
fWaZ<<gold
hXaW<<golf
bcaX<<gom
adYY<<gon
ZadY<<gone
adaY<<good
Wfaa<<google
XhYY<<gop
ZgYX<<got
bdYY<<grab
eYYa<<gran
Wfaa<<grandma
Vfaa<<grant
VdYe<<green
WgZZ<<groceries
VdXg<<group
eZZY<<guest
UgdX<<gui
YeZZ<<guitar
dZYZ<<guy
WgYa<<guys
eYYa<<gym
mWUY<<h
ceZW<<ha
adaX<<had
WkYX<<hai
ZeYY<<hair
XhYY<<haircut
YeaY<<halal
YgXZ<<half
YaYf<<hall
YfaX<<ham
acZZ<<han
XfZZ<<hand
cbYZ<<handed
WgZa<<hands
cdYX<<hang
gZZW<<hanh
hXZY<<has
eaZX<<hat
gXYZ<<have
jWYW<<he
cbYZ<<head
Wfaa<<headphones
Ycaa<<health
iTZZ<<heart
dbYY<<hedge
cZaZ<<hello
adaX<<hem
eWWe<<hen
cbYZ<<heo
bbYZ<<her
gWZa<<here
gXYZ<<het
YfZZ<<hey
fXaY<<hiem
gVZa<<hien
gXXa<<hieu
eWaa<<high
ZdaY<<him
eXaZ<<hinh
bdZX<<hire
XfZY<<his
gUeW<<hit
iaWW<<ho
cfXW<<hoa
WgaY<<hoan
VgZa<<hoang
bgZU<<hoc
hYYX<<hoi
cZaZ<<holiday
eaZX<<hom
fbXY<<home
lTYY<<hon
bdZY<<honey
dcZW<<hong
YeZY<<hoof
gbWW<<hop
YdZa<<horse
XfZZ<<hose
WhYZ<<hospital
XbZd<<hostel
YhYX<<hot
VhZZ<<hotel
YagX<<hours
ZeXZ<<house
Uabf<<houses
fWaa<<hpg
UdgY<<hrs
UdXg<<hu
hUaZ<<hua
acaY<<hui
gXZZ<<huong
eYaZ<<hut
ZdaY<<huu
dZYa<<huy
lRZY<<huyet
cdWZ<<i
VjXY<<ice
Xdaa<<iced
YdaZ<<id
YdZa<<ielts
dZZZ<<im
bcZZ<<in
gaWY<<inch
SjZZ<<income
bdYY<<inner
kUXZ<<instead
WgYa<<insurance
dYZa<<insurer
TiZa<<internet
WfZZ<<interview
gXZY<<invoice
ZdZa<<iphone
pQXY<<is
eZWc<<it
eXZa<<its
fYZZ<<jacket
eZZZ<<job
eZZY<<jumper
gXXa<<june
ZeaY<<just
hTTi<<k
bcZY<<karaoke
eYZZ<<ke
ZeZY<<kem
ZYZe<<keo
fWZa<<ket
dZZZ<<kevin
VgZa<<key
YXcd<<kg
bdZY<<kh
chYU<<khach
YhYY<<kham
eZaY<<khan
beYX<<khau
ccZY<<kho
afZX<<khoa
WfaZ<<khoac
WfaZ<<khoai
YeZZ<<khoan
gVaZ<<khoe
gYaX<<khoi
gYZY<<khong
ZfZX<<khu
adZY<<khuyen
gYXZ<<ki
kTYZ<<kia
eYeV<<kids
YfZY<<kiem
XgZZ<<kilo
daYZ<<kilos
cdYX<<kim
daaX<<kinh
UgXd<<kitchen
hYWY<<km
YfZY<<knee
fYcV<<ky
hWXZ<<l
hYWZ<<la
beXY<<lac
adYY<<lach
daYZ<<ladder
bdYY<<lady
bdYY<<lai
cZeU<<lam
YeZZ<<lamp
eaWZ<<lan
eWaa<<landlord
XeaZ<<lang
fbXW<<lanh
caaY<<lao
acaZ<<laptop
Xdaa<<last
XZZg<<lat
ZeZY<<late
fXYa<<later
eaYY<<lau
WgZa<<laundry
dYaa<<law
caaZ<<lawn
ZfYY<<lay
WYce<<lb
hXWZ<<le
iVXZ<<leaves
bdXZ<<left
jXXX<<len
WhYY<<lent
gWZY<<leo
WcfX<<lessons
aeYY<<level
WeYc<<li
YfZY<<library
Vfaa<<licence
Xdaa<<license
faYX<<lich
beaW<<lien
cZZZ<<lifeguard
YYbd<<lift
YaYe<<light
eYZZ<<limit
eZZY<<linh
Vgaa<<lip
fZXZ<<lit
VhYa<<little
fXZa<<lives
cZaa<<ll
jWZX<<lo
eXaZ<<loa
acaY<<loan
fZaX<<loc
VedY<<lock
daaX<<logitech
fZYY<<loi
XiXY<<lon
hXZX<<long
gbXW<<lop
iWZX<<lua
gWaY<<luat
fYYZ<<luc
adaX<<lucky
YfZX<<lunch
XfaY<<lung
jXaV<<luoi
dcZW<<luong
YhYY<<luot
acaY<<luu
adaX<<luyen
ecVZ<<ly
eXVd<<m
iYYV<<ma
cZaZ<<macbook
ZbdX<<machine
XeaZ<<made
bdZX<<mai
XgZY<<makeup
beYW<<mam
hYZW<<man
hXYZ<<mang
ZeXa<<marathon
bdWa<<march
Xeaa<<maria
WbgW<<market
eWaZ<<married
YhYX<<massage
jWXY<<mat
Weaa<<match
Weaa<<maternity
bYdY<<maths
jVYY<<mau
bcXa<<may
bcbW<<me
aeZY<<meal
ViYZ<<meat
WfZa<<medicine
iVYa<<meeting
cZaZ<<men
UdfY<<meo
YbYd<<merch
iXYX<<met
gVaa<<meter
bdYY<<metro
bgXW<<mi
eZZZ<<mia
XgYZ<<mic
fYYZ<<mien
acaZ<<mieng
WdYd<<milk
caYa<<mine
hYXY<<minh
XaeY<<mini
gYZX<<minutes
iWYY<<ml
ebXY<<mm
cbZZ<<mo
hXaW<<moc
YVrQ<<moi
Xeaa<<mom
Weaa<<momo
bdXZ<<mon
SkZZ<<money
ZdaZ<<mong
acYZ<<month
Vfaa<<monthly
VhYa<<months
caZZ<<more
eYbX<<morning
acZa<<mortgage
ddXX<<mot
gWYa<<moved
VjXY<<movie
Vfaa<<mpesa
gXYY<<mr
ZfZW<<mrs
ZeZY<<mu
ZdWc<<mua
ebYX<<muc
gVaa<<much
XeZa<<mui
YfZY<<mum
YfYZ<<mung
fZZX<<muoi
dbZX<<muon
eZZY<<muong
UjYZ<<museum
VjYY<<my
UlXY<<n
WgYa<<nail
ZdYZ<<nails
iZWW<<nam
YfZZ<<nang
Xdaa<<nanny
TjZZ<<nap
WgZa<<nasi
ceYW<<nau
fbXX<<nay
YhWa<<nd
cbYZ<<ne
WhYZ<<neck
gWZa<<need
ZeZY<<neighbour
WddX<<neighbours
fZYY<<nem
YeZZ<<net
dbYX<<netflix
XjXX<<new
eYaY<<next
fbZW<<ng
UgZa<<nga
gXaX<<ngam
cbZX<<ngan
eWbZ<<ngay
eXaZ<<nghe
dcZW<<nghi
ZWZg<<nghiep
eaaX<<nghin
YeaY<<ngo
YeYZ<<ngoai
fYZX<<ngoi
UjXa<<ngot
gZXX<<ngu
fXaX<<ngua
VVjb<<nguoi
daZY<<nguyen
iZXW<<nha
lSYY<<nhac
hVZZ<<nham
ZgXY<<nhan
dbYY<<nhang
XcZd<<nhap
fZYY<<nhat
eYZY<<nhau
adaX<<nhi
hVZZ<<nhiet
hWYa<<nhin
lSYZ<<nhip
ZeYZ<<nho
daZZ<<nhot
ZcaZ<<nhuan
UhZa<<nhuom
gVaZ<<niem
VfZa<<nien
ShWf<<night
WZiX<<nights
gbXW<<no
eXUe<<noi
dYZa<<nong
XfYa<<noodles
cbZY<<nop
hZXY<<not
gYXY<<notice
iXXZ<<now
VhYa<<nua
kSZZ<<number
dcXX<<nuoc
dZaY<<nuoi
WfZa<<nursery
cgXW<<o
dcYX<<oat
cZaZ<<oc
Vfaa<<october
XeeV<<of
ZhXX<<off
jSZa<<offered
caZY<<office
Weaa<<oh
dYZZ<<oi
YgZX<<oil
UgeW<<old
dYZZ<<olive
YgYY<<om
iZXW<<on
ddXX<<one
bdZY<<ong
WaYg<<online
hYZX<<only
YgYY<<op
ZfYY<<open
fYZY<<order
Wfaa<<our
iaVY<<out
Weaa<<overtime
kRZa<<owe
RkZZ<<owed
lRYa<<owes
VgZa<<own
hYYY<<p
aYdZ<<packs
WgZa<<pad
ZaeX<<pages
Vfba<<paid
ZfZX<<paint
YfZZ<<paper
fYYY<<parcel
XgYY<<park
ShdY<<parking
afXY<<part
eZaX<<party
gZYX<<pass
ZcZZ<<passport
ZfYZ<<pay
Ugaa<<paycheck
UhaZ<<payment
UhaZ<<pension
bYeX<<people
bdZX<<per
ZeZY<<petrol
fYZY<<phai
adaY<<pham
YjWX<<phan
dcYX<<phat
ZgYX<<phe
ecYX<<phi
eaaW<<phien
dbYZ<<phieu
dbZX<<phim
aZfW<<pho
Xeaa<<phoi
WkYW<<phone
bddT<<phong
Vfaa<<photo
fXaY<<photos
bddS<<phu
YgaX<<phuc
UhaZ<<phung
caaY<<phuong
bfYW<<piano
daZZ<<piece
fXZZ<<pieces
beYX<<pin
adZZ<<pint
ZcaZ<<pitch
TiaZ<<pizza
bdYY<<place
afXY<<plants
Vgaa<<please
YeaY<<pls
cbXa<<plumber
UlYY<<plus
hXXZ<<pm
VfYd<<pocket
fWaa<<podcast
adZY<<points
cbZY<<pokemon
Wfaa<<policy
caaY<<polish
XhYY<<pool
acaZ<<post
eZaX<<postage
fWYa<<power
Wfaa<<present
adaY<<pressure
VkXY<<price
eYYa<<printer
cbaY<<priya
Zcaa<<pro
gYaX<<propane
acXa<<ps
WhZY<<pub
WeZa<<pump
dbYZ<<put
eZXZ<<q
dccU<<qua
aecV<<quan
ShWe<<quang
Xdaa<<quarterly
XfaY<<quat
VhaZ<<quay
hWaY<<que
XhaX<<quen
TjYa<<quet
eWaa<<quit
XhXZ<<quiz
iTaZ<<quote
ZhWY<<quy
ViYa<<quyen
caaY<<r
hXXZ<<ra
ZfYY<<raffle
hVaY<<rained
eXZa<<raise
eYZZ<<ram
ccYX<<ramen
eYZZ<<ran
ebXX<<rang
fWZa<<rao
beXY<<rau
kVXY<<re
ZcZa<<reader
dXaa<<reading
caaY<<received
YfZY<<record
XgZY<<red
iVWb<<reduced
fXZZ<<ref
YeaY<<refund
Ugaa<<refunded
daZY<<registration
Ugaa<<reimbursed
ZbYc<<relief
Wfaa<<removal
WgZa<<renewal
dcYX<<rent
bcaX<<rental
XfZZ<<repair
gUaa<<resting
ZcaZ<<return
SkZa<<returned
UkYY<<rice
gYXZ<<ring
cbYY<<rl
Xdaa<<ro
fZYZ<<roi
beYY<<roll
dZaY<<roof
ZgYX<<room
eXZa<<rot
Xeaa<<round
cZaZ<<royal
aeYY<<rua
adYZ<<run
YeYa<<ruoi
fYZX<<ruou
VgaZ<<rut
gcUX<<s
XjXY<<sa
gXaX<<sac
ZgaV<<sach
WbZe<<safety
hVaX<<sai
daZZ<<said
UjYZ<<salary
cdXX<<sale
Vfaa<<salery
Weaa<<sales
XfZa<<sam
eXaZ<<samsung
cadV<<san
fcWW<<sang
eYZZ<<sanh
eXYa<<sao
bdZX<<sap
aZWf<<sat
UjZX<<saturday
bfXX<<sau
WgZa<<sausage
WgYa<<savings
Xacb<<school
fWaa<<scooter
YeZY<<scrap
XgYZ<<screen
dYZa<<sea
XdZa<<season
gVaZ<<seat
VhYa<<second
eWZa<<see
eXaZ<<seller
beYY<<sen
XfcX<<sent
cZZa<<sep
ccYY<<service
jVYY<<set
ZZeY<<sets
WcYd<<settled
Weaa<<shampoo
caYZ<<share
cZZa<<shares
fbXX<<she
gXaX<<shift
bcZY<<ship
fZYY<<shoe
ZgXY<<shoes
agXY<<shop
YeZY<<shopee
gUaa<<should
WdXe<<show
VgaZ<<shower
beaV<<si
XeZa<<sick
WhZY<<sieu
dbYZ<<sign
hYWY<<sinh
Wfaa<<sis
caZZ<<sister
cfWY<<size
ViZX<<ski
caZZ<<skin
eXaa<<sleep
acaY<<sleeve
gVaZ<<slept
Weaa<<slipped
acaY<<smoke
Ycaa<<sn
WhZY<<snacks
iYWY<<so
VgZa<<soan
YfZY<<soap
Weaa<<soat
WgYa<<socks
YfZZ<<sofa
bYeX<<soft
Weaa<<software
YcXe<<sold
ZdYZ<<soldering
Wfaa<<some
gaYW<<son
eZZY<<soy
XeaZ<<spend
YgYZ<<spent
ZeYZ<<spf
dcYX<<split
YfZZ<<spring
WgaY<<squeegee
bdZY<<st
UiZZ<<staff
WiYY<<stall
XgYZ<<stamps
Vfaa<<standing
hVZZ<<start
jTYa<<starts
gXYZ<<station
eYaY<<steam
WgZZ<<sticker
hVZa<<still
daYZ<<stock
YdaZ<<storage
WfZa<<store
fWaZ<<street
Vgaa<<student
cZaa<<studio
ZcaY<<study
iWbW<<su
ZfYY<<sua
bcaY<<sun
aeYY<<sunday
Weaa<<sung
WgYa<<sunscreen
beZW<<suon
Wfaa<<supermarket
bdZY<<swimming
XfZa<<switch
ebWZ<<t
gaYW<<ta
gbZU<<table
hXZY<<tables
fYaX<<tac
aYXf<<tai
gWYZ<<take
VhYa<<takeaway
cdXY<<tam
UeXg<<tan
beYX<<tang
bgYW<<tap
daZY<<tat
bdZX<<tau
Wfaa<<tavi
UiZZ<<tax
bbYZ<<taxi
eaZY<<tay
beYY<<te
bcYZ<<tea
gVaa<<team
jSaZ<<temperature
Weaa<<temple
ZfZX<<tenant
WgZY<<tent
YeZZ<<tesla
caYa<<test
eZYZ<<tet
WgZZ<<textbook
jYWX<<th
XhaW<<thai
ebZW<<tham
aeYY<<than
afXY<<thang
hYZX<<thanh
bdZX<<thao
bdXZ<<that
beZW<<thay
UhWc<<the
VgcX<<their
badW<<them
bdXZ<<then
cbaX<<theo
cVXh<<there
gWWc<<they
iXYY<<thi
iVZY<<thieu
XddX<<this
ZiYV<<thit
cVXg<<tho
cbaY<<thoai
cYdX<<thoi
YfZZ<<thong
Weaa<<threw
cbXZ<<thrifted
ecXX<<thu
YeYZ<<thua
gYYY<<thuc
ZiZU<<thue
fZbW<<thung
ZhYV<<thuoc
ddYW<<thuong
daXa<<thursday
daZX<<thuy
XeaZ<<ti
bfXX<<ticket
UdhW<<tickets
cZaZ<<tiem
YeYZ<<tien
ZfaW<<tieng
aeaX<<tiet
dbYX<<tieu
fYZZ<<till
iTaa<<tim
dZaZ<<time
XgYZ<<times
gXaY<<tin
kXWW<<tinh
ZhXX<<tip
XfZa<<tipped
VgZa<<tips
dZeT<<to
fZaW<<toan
dcYX<<toc
Vcda<<today
jXXX<<toi
YgYZ<<toilet
cbYa<<toll
fZZX<<tom
WhaY<<tomato
hWXa<<tomorrow
ZdaZ<<ton
VgZa<<tong
eXYa<<tonight
VeYd<<too
fZZX<<took
VhaY<<tools
Vfaa<<tooth
TjZZ<<top
ccYZ<<tot
ZdZZ<<tour
gYaX<<toy
Vfaa<<toys
jXZV<<tr
VddZ<<tra
YhXZ<<trai
YddW<<train
XgYZ<<training
ZeWb<<tram
dcWY<<trang
Vfaa<<transferred
Wfaa<<trau
XeZa<<travel
WhZZ<<tre
ZdZZ<<tree
VjXY<<tren
XfZZ<<treo
dbaW<<tri
hWZY<<trieu
Weaa<<trinh
hXYY<<trip
ddYW<<tro
hUZZ<<troi
fZYZ<<tron
faZW<<trong
UZec<<trousers
gXYY<<tru
UkYX<<trua
ebZW<<truc
Uhaa<<truck
WgZa<<trun
abXc<<trung
pPYY<<truoc
eaZX<<truong
fWaZ<<truot
ibWV<<tu
ecYW<<tuan
aeaW<<tuc
ZgYX<<tui
XbZd<<tuition
bbYa<<tung
iYWY<<tuoi
Weaa<<tuong
WfaZ<<turned
iTaa<<tut
eXaa<<tv
cYaa<<twice
Xeaa<<twitch
UgfV<<two
abaY<<ty
WiZW<<tyres
agYW<<uber
cdYX<<uc
dZZZ<<um
XeaZ<<umbrella
Ycaa<<uncle
TiZa<<ung
YfZZ<<uni
VeYe<<uniform
Vgaa<<union
Ydaa<<universal
gVZa<<until
fYaX<<uoc
cZaZ<<uon
fYaY<<uong
gaWY<<up
aeYY<<us
fZaX<<usd
VhYa<<used
XgZY<<ut
bcYZ<<v
beZW<<va
ZcZa<<vai
edWX<<van
ddXX<<vang
faZW<<vao
dbYY<<vat
ceWY<<vay
WfZa<<vcb
cdWZ<<ve
WfYa<<vegetables
Xeaa<<venmoed
caZa<<venue
ccYY<<vet
dcXZ<<vi
WgYa<<via
acZZ<<viec
gZZW<<vien
XYXi<<viet
VhaY<<vinted
UhZZ<<visa
aZXe<<vit
dbYZ<<vitamin
badX<<vo
XlXV<<voi
iYWY<<vong
Xdaa<<vot
ViYa<<vs
eZZX<<vu
WgZZ<<vua
caZZ<<vun
dZYa<<vuon
WkXX<<w
Thaa<<wage
WiZY<<wages
gWaY<<waiting
cbYZ<<was
XeaZ<<wash
XeaZ<<washing
ZdZZ<<watch
WfWc<<water
WfZa<<way
WgYa<<ways
iYXX<<we
baWd<<wedding
badW<<week
adYZ<<weekend
Ycaa<<weekly
UYee<<weeks
gUaa<<weight
cZaa<<well
bcZY<<went
dYZZ<<were
dYZZ<<what
caaY<<white
WhZY<<wifi
iUYa<<will
Ycaa<<win
eXaa<<window
WhZY<<wine
ZcaZ<<winter
beXZ<<with
ZdZZ<<won
acZY<<wood
acYa<<wool
dVeY<<words
ZdaY<<work
Weaa<<workshop
fWZZ<<world
iUYa<<would
YjaT<<x
ccZX<<xa
hTaa<<xai
eYaY<<xam
ccZX<<xang
XaYf<<xay
ceYW<<xe
ZeYZ<<xem
eYaY<<xep
XgYZ<<xi
WgYa<<xien
iWaW<<xin
caZZ<<xit
cbZY<<xo
VhZZ<<xoa
ccaX<<xoai
bdYY<<xoi
fYZY<<xom
dcXY<<xong
fZaW<<xuat
VhZZ<<xuc
hYXY<<xuong
aeYY<<y
fYZZ<<year
YgaX<<yen
WgZZ<<yesterday
gWYa<<yeu
Ydaa<<yoga
gZXY<<you
fWZa<<youtube
WfaZ<<zip
WgYa<<zoo
bhUY<=
ZeXa<> ! .
XebY<> ! each
Vfaa<> ! to
ZiWX<> # #
WiXZ<> # ,
aiTZ<> # .
YeYa<> # and
hVZY<> # cai
gWZZ<> # cay
dZZa<> # co
gXaX<> # days
hVZZ<> # gb
gXaY<> # kg
fXaY<> # ky
eXZZ<> # nay
gYaW<> # nguoi
dbYX<> # roi
gWZa<> # thang
acZZ<> # tien
iUaY<> # to
UkWb<> % .
QkYc<> ( )
VhZZ<> ) .
afYX<> + .
Vfaa<> + etsy
WfaZ<> + from
Wfaa<> + invoice
Vfaa<> + tips
cZZa<> , !
ViYZ<> , #
gWZY<> , %
faXY<> , +
bhUY<> , ,
ZkTZ<> , .
VUkb<> , /
RYid<> , a
Vfaa<> , after
WhYZ<> , all
ViYa<> , altogether
ecWY<> , and
UYcg<> , at
UiZZ<> , back
bYfW<> , bags
YWed<> , boxes
iXZW<> , cai
Vgaa<> , came
WhXa<> , cash
fXZZ<> , cm
gXYZ<> , day
YVed<> , days
fXZY<> , degrees
VgZa<> , down
bWXg<> , dua
XXgZ<> , each
XmWW<> , for
UmXY<> , from
VgZa<> , gone
jWXY<> , h
Vfaa<> , haha
bXYe<> , hours
dXYc<> , hrs
WhYa<> , if
XkWX<> , in
hXZX<> , kg
bXYe<> , kids
fXZZ<> , km
hXYY<> , miles
fXZZ<> , min
UUlb<> , mot
gYZY<> , nd
XYYh<> , nguoi
Vgaa<> , nhe
dYZa<> , nights
XeZZ<> , nuoc
bdUc<> , of
UlYY<> , on
YgYY<> , out
dXYc<> , people
WdXe<> , per
beXY<> , plus
fYYZ<> , pm
ZfXZ<> , the
ViYZ<> , this
ZWYh<> , tickets
UjYY<> , to
ccZX<> , today
Vgaa<> , together
ViXa<> , total
gZaW<> , weeks
VhYa<> , with
WZXi<> , x
fWaa<> - #
TmYX<> - ,
ceWX<> - .
gWaZ<> - do
Ugaa<> - lunch
cbYY<> . !
YiXX<> . #
mRZY<> . %
XfZZ<> . ,
UiYa<> . .
kTXa<> . /
afYX<> . a
hWaX<> . am
gWYZ<> . and
SkaX<> . at
Ugaa<> . back
XXfc<> . bags
YYZg<> . balls
bcbW<> . ban
ZdaX<> . bananas
hTaa<> . bang
YgbV<> . bao
ZeaY<> . books
XZaf<> . buoi
XfaY<> . bus
ZeZY<> . ca
VkWZ<> . cab
Wfaa<> . cafe
jVbV<> . cai
Tiaa<> . came
fXaX<> . cay
dWZd<> . chairs
ZcaZ<> . chi
gXZY<> . cho
fVaa<> . coffee
aXad<> . coffees
hXZX<> . con
hXbV<> . cong
iXaV<> . cu
fZaW<> . cuoc
gXaW<> . day
kUaW<> . days
gWaZ<> . degrees
fXYZ<> . do
gXaX<> . don
YYae<> . dozen
jWaV<> . dua
iWYY<> . eggs
fVaa<> . emails
bfYW<> . for
QnZY<> . from
eXaZ<> . g
jTaZ<> . gio
XgaX<> . goi
acaX<> . gui
kUaW<> . h
UhZa<> . hai
bYZc<> . heads
gWaY<> . hour
kVaV<> . hours
gYaV<> . hr
fYaX<> . hrs
gYaW<> . ice
VfXd<> . in
UiZZ<> . into
hUaY<> . is
iXaV<> . k
hXaW<> . kg
gWaY<> . km
fYaW<> . ky
gUaa<> . la
fYaX<> . lb
gVaZ<> . likes
eZaX<> . litres
gZaV<> . ly
fWaZ<> . ma
hWaX<> . man
eXaZ<> . marathon
cfaT<> . me
gXaX<> . min
fXaY<> . mm
jUaX<> . more
eXaa<> . mosquito
gYaW<> . movie
Tiaa<> . mua
hVZY<> . nam
Vgaa<> . nasi
iWZY<> . nay
hXaW<> . nd
cTZg<> . new
jUaY<> . ngay
iXaV<> . nguoi
bWad<> . nights
iWbV<> . o
dZZZ<> . of
XfZY<> . off
UlYX<> . on
XYaf<> . packs
eZaW<> . pairs
Vfaa<> . parking
lVXY<> . people
Ugaa<> . phi
XYZh<> . phong
gXaW<> . pints
gXaW<> . qua
fXaY<> . rd
gWbX<> . seats
Vfaa<> . spent
fXaY<> . st
fWZZ<> . steps
fWaa<> . tabs
fWaY<> . th
hWaX<> . thang
afZW<> . the
gZZW<> . thung
ZXad<> . tickets
SjaZ<> . tien
hUaa<> . tin
VkYW<> . to
hWbX<> . towels
eYaY<> . tra
aeaW<> . trai
hWYZ<> . train
Wfaa<> . tu
iUZZ<> . tuan
fWaZ<> . tuoi
fVaa<> . unread
gXaY<> . up
Uhaa<> . was
hVaY<> . weeks
Vgaa<> . went
fXaY<> . words
gXWb<> . x
VhZZ<> . xang
iUaY<> . years
iVaY<> / .
Vfaa<> : !
TlYY<> : ,
ZfWZ<> : .
WgZZ<> : for
YjVZ<> = .
TRme<> @ .
gXaX<> a #
gWYa<> a ,
ecYX<> a .
Zcaa<> a bonus
XfZZ<> a for
eYZZ<> a hr
XhZX<> a in
dZZY<> a on
fWaa<> about .
Thaa<> about on
Weaa<> add expense
TjaY<> add for
Weaa<> add income
Vgaa<> add to
acYa<> after .
UhZa<> again .
fYaY<> all of
Vfaa<> allowance .
gVZZ<> am %
UiXa<> am .
fWZa<> am do
dXaa<> am years
Weaa<> amazon .
acYa<> an .
iYWY<> and .
WfZa<> and back
UmWY<> and for
VjYY<> and from
VhYa<> and in
dcYX<> and of
ToYW<> and on
cbYa<> and to
eZYZ<> anh .
dYaa<> anh cho
eWaZ<> anh tra
gZYW<> anh x
cZaZ<> another .
VhaZ<> ao (
VgZa<> ao ,
fYWb<> ao .
fVZa<> ap .
gXZY<> ap tren
Wfaa<> app .
YWag<> are of
Xeaa<> arrived .
gZYX<> at #
hWYZ<> at %
jReV<> at ,
cAoj<> at .
YUdg<> at a
hYZW<> at am
hXYY<> at and
gWZa<> at btw
XVgc<> at each
iVXa<> at for
hXYY<> at in
eXZa<> at next
jVXZ<> at on
fXZa<> at park
dYZZ<> at percent
hXYY<> at platform
fZZY<> at pm
eYZZ<> at time
aXYf<> at to
eWaa<> at today
gVaZ<> ate cookies
Xdaa<> auto .
hYXZ<> b .
fXZZ<> ba #
cVfY<> ba .
fXaY<> ba ban
eYZZ<> ba tuoi
Weaa<> baby .
fXaZ<> bac #
XeZa<> back .
Vgaa<> back for
VhZZ<> bag .
TkXa<> bags .
WhYZ<> bai ,
cUgY<> bai .
dYZa<> balance .
XeZa<> balls .
aXfY<> ban .
eYaY<> ban con
fXaY<> ban ky
eZaX<> ban ta
caYa<> banh .
Vfaa<> bank .
dYZa<> bao ,
Wcda<> bao .
ZdXb<> bao mot
ViYa<> bap .
WfYa<> bar .
XfYa<> bat .
gaYW<> bat x
Vfaa<> batteries .
Vfaa<> battery .
iTZZ<> bau tuan
cbXa<> bay ,
ccWa<> bay .
Xeaa<> bbq .
cbYZ<> be ,
eWcY<> be .
fVaa<> be from
fXaY<> be tuoi
WfYa<> beans .
cZYa<> bed .
VgZa<> bedroom .
WhYZ<> beer .
Wfaa<> belt .
fYZZ<> bench kg
Wfaa<> benefit .
Xdaa<> benefits .
VhYa<> benh .
hVaY<> between and
VhYa<> bi .
WfZa<> bia ,
ViXa<> bia .
UjXa<> bich .
WfZa<> bien .
Wfaa<> bieu .
XeZa<> bike ,
XfZa<> bike .
WgZZ<> bill ,
Thaa<> bill .
XeZa<> bills .
Vgaa<> bin .
TiZa<> binh .
eXaZ<> binh kg
Xdaa<> biscuits .
XfZa<> bit .
Xeaa<> bitcoin .
jTYZ<> bo #
UhaZ<> bo ,
YfXa<> bo .
fWaZ<> bo km
Xeaa<> boa .
Weaa<> boba .
Vfaa<> boi .
TkYa<> bong .
VgZa<> bonus .
WfZa<> book .
XeZa<> books ,
WfZa<> books .
WfYa<> boots .
Wfaa<> bop .
VgaZ<> borrowed from
YdZa<> boss .
UhZa<> bot .
WfYa<> bottle .
XfYa<> bottles .
Uhaa<> bought .
TfXe<> bought of
bYab<> bought shares
WfZa<> bowl .
XeZa<> box .
ViXa<> boxes .
Xeaa<> boys .
WiXa<> bread ,
XfZZ<> bread .
XXhZ<> bread x
WgZZ<> breakfast .
Xeaa<> broadband .
Vfaa<> brother .
Xdaa<> brushes .
WgXb<> bua .
VgZa<> buffet .
Tiaa<> bui .
XhYY<> bulb .
VhXb<> bun .
TiaZ<> bun dua
iWYZ<> buoi ,
Pchc<> buoi .
Xeaa<> burger .
TlZW<> bus .
kUXZ<> bus feb
fVaa<> bus is
hUaZ<> bus was
caYa<> but .
XdZa<> buyt .
YdaZ<> by ,
iWYX<> by .
dYaZ<> ca #
ccWa<> ca .
fXaY<> ca mau
gXaX<> ca tieng
WfZa<> cab .
WiZX<> cab sandwich
Uhaa<> cafe .
VgZa<> cai ,
XaeZ<> cai .
XfYa<> cake .
fWaZ<> called times
WeZa<> calpol .
UiYa<> cam .
Siaa<> came .
fXaY<> came rd
WgZa<> camp .
UhZa<> can ,
eaWa<> can .
fWaZ<> can do
eWaZ<> can tan
VhaZ<> candles .
WgYa<> canh .
dZaZ<> canin kg
jUYZ<> cao .
aeZX<> cap .
UhZa<> car .
ViZZ<> cards .
VhaY<> case instead
WfYa<> cash .
Vgaa<> cashback .
Vfaa<> cat .
fWaZ<> cat khoi
TkXa<> cau .
UiZY<> cay ,
UjXa<> cay .
Xeaa<> certificate .
UiXa<> cf .
Vfaa<> cha .
hUZa<> chac .
SkYa<> chai .
XfZa<> chair ,
Wfaa<> chair .
ViaY<> chan .
eXaa<> chapter is
gVaa<> chapter tonight
Uhaa<> charge .
Weaa<> charges .
Thaa<> chau .
ZdZZ<> chay .
fWaa<> chay cay
hVaZ<> chay km
WhYa<> che .
Vfaa<> check .
XfYa<> cheese .
WgYa<> chen .
Xeaa<> cheque .
dYaZ<> chi #
Reeb<> chi .
SmZY<> chi cho
TkXb<> chia .
gYaX<> chia moi
WgYa<> chicken .
XfYa<> chiec .
Weaa<> chien .
acXa<> chieu .
gVZZ<> chieu h
Xdaa<> childcare .
Vfaa<> chim .
XeZa<> chips .
eYaY<> cho #
YfZY<> cho ,
cbYa<> cho .
XgZY<> cho an
VgYa<> cho mua
Vgaa<> cho ne
gXaX<> cho ngay
kWaT<> cho nguoi
daZY<> cho tien
Wfaa<> cho tieu
UiZY<> cho va
dXaZ<> cho vay
Ugaa<> cho vi
XeZa<> chocolate .
eYXb<> choi .
WgYa<> chong .
cZaZ<> chu #
WgYa<> chu .
dYaZ<> chu tra
VgZa<> chua .
WgZa<> chuc .
Vfaa<> chung .
fZaW<> chuong con
iVYZ<> chup tam
dVeY<> chuyen .
Tiaa<> chuyen cho
UhZa<> chuyen tien
Wfaa<> cinema .
Vfaa<> ck .
adZY<> class .
fXaX<> class b
gVaZ<> class has
XeZa<> cleaner .
WfZa<> close .
VgaZ<> club .
WdeY<> club a
UiYa<> cm .
gVYa<> co #
kTYZ<> co ,
iYVZ<> co .
fYaX<> co cai
hUaZ<> co con
eZZY<> co dua
hVYa<> co ma
iWZX<> co nguoi
hUaZ<> co tap
TiZa<> co thoi
gWZZ<> co tieng
bdZY<> coach .
Weaa<> coat .
WgaY<> coat down
UkXa<> coc .
gWaX<> coc thang
gYXZ<> code .
UkXZ<> coffee .
WgaY<> coffee lunch
ViXa<> coffees .
WhZY<> coke .
WdZc<> collected from
fXaY<> com #
VhaZ<> com ,
XhYZ<> com .
Ugaa<> commission .
hUaa<> con %
jVXZ<> con ,
cdWZ<> con .
beYY<> con cai
YXaf<> con con
gXaX<> con ky
jTZY<> con ngay
fWaZ<> con thang
eXaZ<> con trang
Vgaa<> concert .
gXYZ<> cong #
RnWa<> cong .
Weaa<> copay .
UhZa<> cost .
WhZY<> cost and
Xdaa<> costco .
UiaZ<> course .
Weaa<> cousin for
Uhaa<> covered of
Xdaa<> crackers .
VgaZ<> cream .
XgZZ<> creams .
XeZa<> credit .
Xdaa<> credited .
XeYa<> crew .
Xeaa<> cty .
cZZa<> cu #
RlZa<> cu .
eXZa<> cua #
UhZa<> cua .
Wfaa<> cuc .
Wfaa<> cung ,
Xdaa<> cung .
eXaZ<> cung tb
WgXa<> cuoc .
fXaZ<> cuoi #
TiZa<> cuoi .
UjXa<> cuon .
Xdaa<> curry .
XfaY<> curtains .
dYaZ<> d #
YfXa<> d .
jTYa<> da #
RmYY<> da .
gWaY<> da khoi
VhaZ<> dad .
gXXa<> dai .
TiYa<> dam .
UhZa<> dan .
bbYa<> danh .
eXZa<> dao #
WgYa<> dao .
WWkY<> dao x
Xdaa<> dap .
QlZa<> dat .
adaX<> dat bo
iVZY<> dat cai
YeYa<> dau .
bcXa<> day .
jVYY<> day nam
iUZZ<> day of
VhXa<> days .
bfVa<> dc .
iTaa<> de .
fXZZ<> deadline h
Xeaa<> deal .
Xdaa<> delivery .
SkXa<> dem .
SjZa<> den .
gWYZ<> den h
WfZa<> dentist ,
XeZa<> dentist .
WfZa<> dep .
Thaa<> deposit .
cZaZ<> desk .
dZaZ<> di #
YeZY<> di .
iTaa<> di buoc
eXaZ<> di cho
fXaY<> di km
WfZa<> dia .
eXaY<> did hours
gVaZ<> did push
eXaZ<> did squats
Wfaa<> diem .
UiYa<> dien ,
dZZZ<> dien .
WgZa<> dien nuoc
Vfaa<> diesel .
XeZa<> dieu .
Ugaa<> dinh .
WgYa<> dinner .
Xeaa<> dinners .
Xdaa<> distribution .
Weaa<> dividend .
Weaa<> dividends .
fWaa<> do ,
jYWX<> do .
dZaY<> do lan
WhXa<> do xang
Ugaa<> doan .
gXZX<> doan nguoi
WgaZ<> dog .
kSYa<> doi ,
RlXa<> doi .
gVaa<> doi phut
eZWb<> don .
Xdaa<> donated .
Wfaa<> donated to
WfZa<> donation .
YZeZ<> dong .
bcYa<> door .
gYaW<> dot #
Wfaa<> down for
fWaZ<> drank coffees
XeZa<> dress .
XgZZ<> drinks .
WgYa<> dryer .
Weaa<> dt .
acXa<> du .
VbfZ<> dua ,
iUcW<> dua .
ZcaY<> dua bao
TjZa<> dua cho
UkYY<> dua khoi
jUYa<> dua thoi
UgZa<> duc .
Vgaa<> dues .
VgZa<> dui .
caZZ<> dung .
fYaX<> dung con
eXaZ<> dung tieng
VhZZ<> duoc ,
ZgWa<> duoc .
jXbU<> duoc cai
TiZa<> duoc cua
jUYZ<> duoc diem
eTYf<> duoc ky
iTZZ<> duoc like
WgZa<> duoc nam
dYaZ<> duoc thang
gVaZ<> duoc tieng
fVaa<> duoc trang
gVaZ<> duoi .
dYaZ<> duong kg
dZYa<> e .
dcXY<> each .
Vfaa<> earned and
Weaa<> earned from
Weaa<> earned on
Vgaa<> earned this
WeaZ<> editing .
WfZa<> eggs ,
VkZX<> eggs .
XeZa<> elec water
VgZa<> electric .
XeZa<> eleven .
Tdea<> em .
ViYZ<> entry .
WgYa<> exam .
hVaZ<> exit .
XeZa<> extra .
Xeaa<> extra for
eZaX<> f #
gVaZ<> failed tests
Wfaa<> fair .
Vfaa<> family .
Wfaa<> fb .
WjYW<> feb .
ViYZ<> fee ,
RlZZ<> fee .
XeZa<> fee for
Weaa<> feed .
Vfaa<> fees .
hUaa<> fever .
XWiZ<> film each
Vgaa<> filter .
Weaa<> finance .
Weaa<> fine .
dXaZ<> first #
WgZZ<> fitting .
WfZa<> flakes .
fXaY<> flat #
cbZY<> flat .
XeaZ<> flight .
WfZZ<> flowers .
Vgaa<> flyers .
UkYY<> food .
WgZZ<> food litter
fXaY<> for #
VhaY<> for (
gZYX<> for ,
YeTg<> for .
TjXc<> for and
aiXV<> for at
iTaZ<> for but
cTec<> for days
gVaY<> for dinner
eYaY<> for fifty
iWaW<> for hours
cYaZ<> for in
gVZa<> for min
jUZY<> for minutes
eYaY<> for months
YWZi<> for nights
cVZd<> for of
faXY<> for on
iXZW<> for people
Wfaa<> for tbh
VgaZ<> for this
ZdaY<> for to
iXZW<> for weeks
gWaY<> for years
Wfaa<> found .
Wfaa<> found in
UhaZ<> found on
eXaa<> friday .
oSVZ<> from .
iVYZ<> from to
VhZZ<> fuel .
Vgaa<> fund .
VhYa<> g .
fVaZ<> g thang
eYYa<> ga ,
WgYa<> ga .
eYaX<> ga kg
XfYa<> ga q
UhZa<> gai .
WgYa<> game .
WfYa<> games .
Vfaa<> gan .
ViWa<> gao .
gWaY<> gao kg
UhZa<> gas .
WgZa<> gas on
UiYa<> gave .
Vfaa<> gave for
UhaZ<> gave to
dZZa<> gay .
YgWa<> gb .
gVZZ<> gb gb
VgaZ<> gel .
TiZa<> ghe .
fWaZ<> ghe lit
iUaZ<> ghi ban
Uhaa<> ghi tien
fVaa<> gia %
gVZa<> gia ,
aeWb<> gia .
iVXa<> gia /
eWaa<> gia ma
iVZZ<> giam %
VhYb<> giao .
Weaa<> giat .
dYaZ<> giat kg
iUaY<> giay #
VgZa<> giay ,
Siaa<> giay .
fWaZ<> giay cai
fYZY<> giay giam
eXZa<> gio #
ZeYa<> gio .
Xeaa<> gioi .
Weaa<> girl .
XfZa<> girls .
WeZa<> glasses .
VgaZ<> gloves .
WhZY<> glue .
bbYa<> go ,
kTXa<> goc )
Ugaa<> goc .
aeWa<> goi .
kVaV<> goi buoi
hUaZ<> goi cuoc
eZYa<> gop .
UiYa<> gop tien
RgXg<> got .
eXaZ<> got and
gWaY<> got at
YfYZ<> got back
hVaX<> got coffees
SjZa<> got for
SlZY<> got from
fWaZ<> got hours
Vgaa<> got off
faYX<> got out
Vfaa<> got selling
UhaZ<> got today
WfaZ<> grab .
Wfaa<> grave .
WfZZ<> grease .
Vfaa<> guests .
eZYa<> gui ,
SkYa<> gui .
YeaY<> gui me
Vfaa<> guide .
WhZY<> gun .
Weaa<> guy .
UhZa<> gym .
iVaX<> gym thang
acYZ<> h ,
hZUa<> h .
gXYZ<> h moi
dYZa<> had .
VgZa<> had off
WgYa<> haircut .
adYZ<> half .
cbYZ<> hall .
Rjaa<> han .
eYaY<> han nam
gXaX<> han thang
WgYa<> hand .
hVaY<> hang nguoi
UjWa<> hanh .
fWaZ<> has bugs
fWaZ<> has cats
dXaa<> has fever
gWZZ<> has kids
gXaX<> hat bai
fXYZ<> have .
fVaZ<> have kids
bVZe<> hay bales
fWaY<> he #
Xeaa<> he .
iWYY<> hen h
WfZa<> heo .
UhZa<> her .
hXZY<> her of
eXaa<> here years
Ugaa<> het !
ebXZ<> het ,
WhXa<> het .
UhZa<> het do
Thaa<> het tien
gWbX<> het to
UjaX<> het va
Vfaa<> het voi
TiZa<> hiem .
eWaa<> highway is
VhYa<> him .
WgaZ<> hire .
dZZZ<> his .
WfZa<> his back
VgZa<> his for
gWZY<> his of
bcXa<> ho .
XXaf<> ho ngay
TjZZ<> hoa ,
adYY<> hoa .
SiZa<> hoan .
Vfaa<> hoan vi
dYZa<> hoc .
cZZa<> hoi ,
fWZa<> hoi .
VgaZ<> home .
Vfaa<> homestay .
gWYa<> hon .
fWaZ<> hong %
VgZa<> hong .
VgZa<> hop ,
Rdfc<> hop .
hXYY<> hop gio
Xeaa<> hosting .
XeZa<> hotel .
WgaZ<> hotel breakfast
UhYa<> hour .
UiYa<> hours .
VhaZ<> house .
gVaZ<> house has
VgZa<> hpg .
SlXa<> hrs .
WgXa<> hu .
Xdaa<> hue .
Vfaa<> hui .
Xdaa<> huong .
Wfaa<> huu .
Vgaa<> huy .
jRaa<> huyet .
Vgaa<> ice .
XfYa<> icloud .
iUZZ<> im .
fWaZ<> in !
gVZZ<> in ,
fZXZ<> in .
gYZX<> in days
YeZZ<> in for
fYZY<> in go
eYaY<> in hours
UjXa<> inch .
Ugaa<> income .
Vfaa<> ink .
UhZa<> instalment .
UhZa<> insurance .
Xdaa<> insurance this
UgZa<> interest .
UhZZ<> internet .
eXaa<> invoice paid
eXaZ<> iphone #
dYaZ<> iphone cu
fWaZ<> iphone gia
ZdYa<> is #
dYaa<> is %
gWZa<> is ,
iWXZ<> is .
jUYZ<> is a
fWZZ<> is and
eXZa<> is cm
fVaa<> is in
eZYZ<> is kg
dYaa<> is miles
eXaY<> is months
eXaa<> is now
fVaa<> is on
iTaY<> is today
Weaa<> isa .
UiXa<> it .
Weaa<> jacket .
WgaZ<> jacket reduced
Weaa<> jar .
WhZY<> jars .
Weaa<> job .
XeZa<> juice .
Ugaa<> just for
ZdZZ<> k #
TiYa<> k .
eYaZ<> k cai
dYaY<> k ky
gWaY<> k ly
dYaY<> k ngay
dYaZ<> k thang
hWaX<> k to
XfXa<> karaoke .
acYZ<> kem .
TiaZ<> keo .
VhXa<> ket .
WfZZ<> kettle .
iSaa<> keu .
VhYa<> kg ,
ZfWa<> kg .
VgYa<> khac .
UhZa<> khach ,
SjZa<> khach .
fVZa<> khi .
SjZa<> kho .
VhYa<> khoa .
WfZa<> khoac .
UhZa<> khoan .
fWaa<> khoang .
gWaY<> khoang nguoi
VgZa<> khoi .
hXaW<> ki #
Wfaa<> ki .
ViXa<> kids .
Vgaa<> kiem .
jUaX<> kiem thang
XfYa<> kieu .
Weaa<> kim .
XfZa<> kitchen .
Wfaa<> knocked off
XfaY<> kombucha .
Xdaa<> ktx .
iWaX<> ky #
ddUZ<> ky .
eYaX<> ky :
TkXa<> l .
hVZY<> l mieng
adXa<> la ,
bbXa<> la .
Weaa<> lac .
Xdaa<> lad .
gWaY<> lai %
adXa<> lai .
Ugaa<> lai cho
UhYa<> lai tien
cbXa<> lam .
gYaW<> lam ngay
iTaZ<> lam tieng
XfZZ<> lamp .
faVa<> lan .
Tiaa<> landed .
gUZa<> lands .
WfZa<> lang ,
VhYa<> lang .
Sjaa<> lanh ,
ZdYa<> lanh .
iTaZ<> lanh do
fXaY<> lao do
Siaa<> laptop .
iTaZ<> laptop giam
Vgaa<> last on
lTZY<> lat n
Weaa<> latte .
TiYa<> lau .
XeZa<> laundry .
eZYZ<> lay ,
bdWa<> lay .
aWZf<> lay o
WgYa<> lb .
SjYa<> le .
hUZa<> leaves .
WgaY<> left .
Xdaa<> lego .
iUYa<> len .
ebVa<> len mot
cbXa<> len roi
iTYa<> len tu
Vgaa<> lenses .
Ugaa<> lent to
Vfaa<> leo .
Ugaa<> lesson .
dZaY<> level #
fVaa<> level done
Vgaa<> licence .
Weaa<> lidl .
fZXa<> lieu .
WgaY<> light .
jUYa<> like .
Vfaa<> limit .
XfaZ<> linh .
UhaZ<> list .
UkWa<> lit .
UdeZ<> litres .
VjZX<> litter .
SlXb<> lo .
Xeaa<> loa .
ViXa<> loc .
Ugaa<> log for
Weaa<> logo .
TkXa<> loi .
UhZa<> lol .
TjYa<> lon .
Weaa<> long .
eYaZ<> lop #
YfZY<> lop .
jWYY<> lop a
kRaa<> lop chieu
fWaa<> lost kilos
gVaa<> lost nil
UiYa<> lost on
jSaa<> lost this
XeaZ<> lost to
Weaa<> lottery .
WfZa<> lua .
ViYa<> luc .
mRZY<> luc gio
kUYZ<> luc h
UiYa<> lunch .
Vfaa<> lunch ty
WfZa<> lung .
UjXa<> luon .
cbaX<> luong ,
SjZa<> luong .
TjZZ<> luong thang
WgZZ<> luong thuong
WgXa<> luot .
Weaa<> lut .
QmXa<> ly .
cZaZ<> m #
ZhYX<> m .
gVaa<> m now
eYZa<> ma .
fXaZ<> ma h
Ugaa<> macbook .
Vfaa<> machine .
WgYa<> made .
Weaa<> made at
Wfaa<> made from
Vfaa<> made on
Weaa<> made selling
ViZZ<> made today
UiYa<> mai .
hWZY<> mai h
WfZa<> makeup ,
Weaa<> makeup .
TjYa<> mam .
cbXa<> man .
VhYa<> mang .
fXZZ<> mang bao
fWaa<> mang tieng
gWaX<> march #
XeaZ<> march .
Xeaa<> market .
WfYa<> marketplace .
dbWb<> mat .
Thaa<> mat tien
WfZa<> mattress .
bdWa<> mau .
XfaY<> may #
ZdZZ<> may .
gYaW<> may bo
hWZY<> may cat
gWaY<> may di
eXaY<> may ngay
WeZa<> mbb .
bcYa<> me ,
ZbcY<> me .
TjZY<> me and
XgYZ<> me at
YhWZ<> me for
Xeaa<> me interest
VgZa<> me on
dZYa<> me since
Vgaa<> me this
WfZa<> me to
XeZa<> meat .
hVYa<> meeting room
Xdaa<> mem .
TiZa<> meo .
XfYa<> met .
Weaa<> meter .
SkXa<> mi .
TjZZ<> mi dua
Wfaa<> mia .
fbTc<> mieng .
UhZa<> milk .
XfYa<> mince .
acYa<> minh .
Vfaa<> minh tien
jTaY<> minh tuoi
eWaa<> minus out
Xdaa<> missus .
UjXa<> ml .
UiYa<> mm .
Uhaa<> mo .
gVZa<> moi ,
YhWZ<> moi .
Vfaa<> mom .
VhXb<> mon .
TjZa<> money .
WgYa<> monitor .
VgZa<> month .
VgZa<> monthly .
XfZa<> months .
XfaZ<> morning .
Vgaa<> mortgage .
VbhX<> mot .
WfZa<> mower .
XfYa<> mu .
dcXY<> mua .
gXaW<> mua cai
eYaX<> mua can
iYaU<> mua chi
abaY<> mua co
fZaW<> mua con
hVbX<> mua cp
YWag<> mua kg
iUaY<> mua ngay
hUaZ<> mua qua
Tiaa<> muc .
WgYa<> mui .
VgZa<> mum .
acYa<> mums th
ebZX<> mung .
gWZZ<> mung moi
dZYb<> muoi .
Ugaa<> muon mua
XeaZ<> museum .
dZZa<> my .
Ugaa<> my back
eaZX<> my of
VgZZ<> myself .
VgZa<> n .
hVaY<> n d
Weaa<> na .
XeaZ<> nachos .
hZVZ<> nam .
bbYZ<> nang .
iUaY<> nang ky
WfZa<> nanh .
XfZZ<> nappies .
caXa<> nay .
cZaZ<> nay do
gUaa<> nay gio
hXXY<> nay h
fXYa<> nay tuoi
fWaa<> need eggs
fWaY<> need more
Wfaa<> needles .
fWaZ<> nem #
fWZa<> nen .
dYYa<> net .
Weaa<> netflix .
eXaZ<> new #
bcYZ<> new .
VgZa<> ngan .
eXaZ<> ngan ky
eXZa<> ngang .
iVXa<> ngay ,
fbUa<> ngay .
fYaX<> ngay lan
fWaa<> ngay thang
bbYa<> nghe .
WgXb<> nghi .
VgZa<> nghiep .
VhYa<> ngo .
gXZZ<> ngoi tieng
eTgX<> nguoi ,
Qdha<> nguoi .
WfYa<> nguyen .
XeZa<> nha ,
caZa<> nha .
fWaZ<> nhac h
fYYZ<> nhan .
TjYa<> nhan tu
acZa<> nhap .
dZaY<> nhap thung
TjYa<> nhap tu
dZYa<> nhat .
gVaZ<> nhat tuoi
VhYZ<> nhau .
hWZY<> nhau nam
Wfaa<> nhiet .
Ugaa<> nho .
hVaY<> nho gb
Vfaa<> nhot ,
WfZa<> nhot .
VgYa<> nhua .
fXaY<> nhua cai
Weaa<> nhung .
VfZa<> nhuom .
VhYa<> ni .
fYZZ<> niem nam
Xeaa<> night .
WhXb<> nights .
eXaZ<> no #
acaY<> no ,
daXa<> no .
hWYZ<> no paid
Uhaa<> noi ,
dZYa<> noi .
TiYa<> nong .
mQaZ<> nong do
VgZa<> noodles .
WfZa<> nop .
hXXZ<> not .
Vgaa<> note for
acZZ<> now .
VgZa<> nua .
fXZZ<> number ,
iSaa<> number .
WgYa<> nuoc ,
SkZZ<> nuoc .
fXZZ<> nuoc lit
UgZa<> nuoc thang
Wfaa<> nuong .
daYZ<> o .
fXZZ<> of #
jVZY<> of ,
iaVY<> of .
gVaa<> of a
eXaZ<> of for
UhaZ<> of from
kUXa<> of in
dZYa<> off .
VgaZ<> off of
Weaa<> office .
UkYZ<> oil .
fXZZ<> oil l
Vgaa<> om .
dYaZ<> on %
ZdYa<> on ,
eYYZ<> on .
aeXZ<> one .
WgYa<> ones .
UhZa<> ong .
WfZa<> onions .
Ugaa<> online .
UiYa<> only .
eWaZ<> only days
eXaa<> only hours
fWaZ<> only more
eXaZ<> only pages
Ugaa<> order .
ZeZY<> our of
TiZa<> out .
Vgaa<> out for
lTXa<> over .
gVaZ<> over on
XfZZ<> over this
WgZa<> overtime .
fXaZ<> p #
fYYZ<> p .
ViXa<> pack .
Wfaa<> package .
XfYa<> packs .
jSaZ<> page .
ViXa<> paid ,
RkZa<> paid .
Vfaa<> paid at
RnYY<> paid for
Weaa<> paid rent
cZZa<> paint .
WhYZ<> paper .
Weaa<> paracetamol .
UiZZ<> parking .
UhYa<> part .
WfYa<> parts .
UiYa<> pass .
hVaZ<> past .
QlZa<> pay .
fXZZ<> pay for
Vfaa<> paycheck .
ZdZZ<> paying for
VgZa<> payment .
bcaX<> payment of
Weaa<> payout .
YdZa<> payout for
hUaZ<> pays for
WgYa<> pcs .
Weaa<> pension .
WiXZ<> people .
Weaa<> permit .
VgZZ<> petrol ,
VfZa<> petrol .
jWYX<> phai .
WfaZ<> pham .
WgYa<> phan .
Weaa<> pharmacy .
UgZa<> phat .
kTYZ<> phe #
SlXa<> phe .
Tiaa<> phe dua
gXaX<> phe ly
gVZZ<> phi #
RlYa<> phi .
Weaa<> phieu .
WhXa<> phim .
Ugaa<> phim chieu
TiZa<> pho ,
ThZa<> pho .
RkaZ<> pho dua
dYaa<> phone .
fWaZ<> phong #
UhYa<> phong ,
dWdY<> phong .
eXaZ<> phong dong
iVaY<> phong nguoi
gXYa<> phong tang
dYaZ<> phong tra
eYaY<> phong tuan
WgZZ<> photos .
Weaa<> phu .
XgYa<> phuc .
VgYa<> phuong .
fYXa<> phut .
WfaY<> picks .
Weaa<> pie .
VfZa<> pin .
bcYZ<> pin thay
Wfaa<> pint .
XfXa<> pints .
fYaY<> pitch .
WgZa<> pizza .
XgYZ<> pk .
Weaa<> place .
WgaY<> plasters .
Vfaa<> plate .
jVZY<> platform .
fXaZ<> plot b
Weaa<> plugs .
WfZa<> plumber .
WgaY<> plus tip
XdZa<> popcorn .
baaY<> pot .
dYaY<> potatoes kg
Wfaa<> prescription .
Weaa<> present .
iWYZ<> pressure over
bcYZ<> price .
WgYa<> prize .
gUaa<> pulse .
gYZX<> pump .
Weaa<> put .
VgZa<> put down
Rkaa<> put in
Wfaa<> put into
Vfaa<> put on
eZaY<> q #
hXaW<> q .
SkYa<> qua .
Ugaa<> qua tuan
fYXa<> quan .
Vfaa<> quarterly .
Vfaa<> quat ,
VgZa<> quat .
cZZZ<> quay .
TjXb<> que .
Vgaa<> quoc .
Weaa<> quolo .
hTaa<> quoted for
gZaW<> quy #
Xeaa<> quy .
WgYa<> quyen .
QlZa<> r .
hWXa<> ra .
gWZY<> ra cai
YdZZ<> ra mua
Xeaa<> rac .
VhaY<> raffle .
Uhaa<> ram .
fWaY<> ram gb
WfZa<> ramen .
WgYb<> ran .
fWaZ<> ran km
VgZa<> rang ,
UhZa<> rang .
hVZa<> rate .
acZZ<> rau ,
TjZZ<> rau .
UhaZ<> rau dua
gWaY<> read pages
Xeaa<> rebate .
Uhaa<> received .
Vfaa<> received from
Xeaa<> recieved from
Vfaa<> record for
Vfaa<> refund for
Ugaa<> refunded .
Xdaa<> registration .
Xdaa<> removal .
Thaa<> renewal .
UiZZ<> rent ,
SjZa<> rent .
VhaZ<> rent a
Xeaa<> rent for
WhZY<> rent now
VhZZ<> rental .
VgZa<> repair .
WgZZ<> repairs ,
Vfaa<> replaced .
Weaa<> resoled .
VhYa<> returned .
WfaZ<> ribbon .
XfYa<> rice .
Xeaa<> robux .
XfYa<> roi .
Uhaa<> roll .
WfaY<> rolls .
Weaa<> roof .
fXYa<> room $
hVZZ<> room ,
fYYY<> room .
fVaa<> room is
eXaZ<> room paid
VgZa<> rot .
bbYa<> round .
Vfaa<> royalties .
TkXa<> run .
Weaa<> rung .
WgXa<> ruoi .
Vfaa<> ruou .
fWaZ<> s ,
ccXZ<> s .
gWYa<> s a
fVaa<> s an
iUaZ<> s and
dXaa<> s degrees
Sjaa<> s for
eXaZ<> s min
dYaZ<> s of
eWaa<> s outside
dYaY<> s th
hUZa<> sac #
Weaa<> sac .
eXZa<> sach ,
TjZZ<> sach .
Xdaa<> salad .
Xdaa<> salaries .
WgZZ<> salary ,
ThZa<> salary .
WgZZ<> salary bonus
gWaY<> sale %
Uhaa<> sale .
eWaa<> sale percent
Weaa<> sallary .
Thaa<> salry .
eXZZ<> san #
dZXa<> san .
VhZZ<> sandwich .
UjXa<> sang .
YWaf<> sang me
XfXb<> sanh .
WfZa<> sao .
UhZa<> sat .
Weaa<> saturday .
adXa<> sau ,
TjYa<> sau .
gXaX<> sau thang
WfaZ<> sauce .
Uhaa<> save for
Vfaa<> saved on
Weaa<> savings .
VgZa<> say .
hVYa<> says ,
gUaa<> says .
XfZa<> scarf .
Xdaa<> scholarship .
WgZa<> school .
XfYa<> scooter .
fXYa<> score to
gVaa<> scored .
fWaZ<> scored goals
dZaY<> screen .
XgZZ<> screenwash .
fWaa<> season is
hVYa<> seat .
Ugaa<> send for
Ugaa<> sent .
Weaa<> sent back
Thaa<> sent for
Weaa<> sent home
UhaZ<> sent to
Xeaa<> seo .
Ugaa<> sep .
Thaa<> service .
WZfb<> set .
cZZa<> sh .
WgZa<> share .
Xdaa<> sheets .
Vgaa<> shift .
UhaZ<> ship .
Weaa<> shirt .
XeaZ<> shoes (
VhZZ<> shoes .
Vfaa<> shopee .
Weaa<> shops .
TjZZ<> show .
Xeaa<> show total
Xdaa<> sim .
hUZa<> since .
eWaa<> since and
hVaY<> sinh #
VhZa<> sinh .
adaX<> sinh may
Vfaa<> sister .
iWaX<> size #
iVYY<> size ,
jUZY<> size .
gXZY<> size nappies
eWaa<> slept hours
dZaY<> slept hrs
eXaa<> smoking weeks
WgZZ<> snacks .
hXaW<> so #
lYVX<> so .
TlYZ<> so for
dZaY<> so het
hVaZ<> so nha
gXbW<> so to
jSaZ<> so tre
bYXe<> so x
ViYY<> socks .
cZZZ<> sofa .
TlWa<> sold .
YXeb<> sold jars
VgaZ<> sold worth
Wfaa<> som .
Uhaa<> son .
oQXZ<> sot do
VgZa<> spent .
Vfaa<> spent at
ZgZX<> spent on
gVZZ<> spf #
WgaZ<> sponges .
Weaa<> spotify .
iUZZ<> st #
acaY<> st .
WgZY<> stall .
WhXa<> stamps .
Weaa<> station .
Vfaa<> stipend .
gYaW<> story tickets
Vfaa<> strings .
Vfaa<> strips .
XeZa<> stuff .
XfZZ<> su .
VhYa<> sua ,
SkZZ<> sua .
WhXa<> suat .
UhZa<> sub .
cZZa<> subs .
Wfaa<> subscription .
eXaa<> sugar .
XgXb<> sugars .
Wfaa<> suit .
XeZa<> supplies .
dXaa<> support .
Xeaa<> sushi .
Vfaa<> sv .
WfYa<> swimming .
hXaV<> t #
aeXZ<> t .
Wfaa<> t tien
UhZa<> ta .
UiaZ<> tablets .
Wfaa<> tac .
Vfaa<> tai .
WfZa<> takeaway .
cbXa<> tam .
adXa<> tan .
eXaa<> tang %
gZYX<> tang .
UhZa<> tap .
WfaZ<> tape .
Vgaa<> tat .
WgZa<> tau .
Uhaa<> tax .
TiaZ<> taxi .
TjYa<> tay .
XfYa<> tb .
gVaY<> te #
fYXb<> te .
UiZZ<> tea .
Weaa<> team .
eXaa<> temperature ,
eYYa<> ten .
Weaa<> tenant .
Weaa<> tent .
Wfaa<> test ,
Ugaa<> test .
dZZa<> tet .
cbYa<> th .
Vfaa<> thai .
hXaX<> thang #
cbXZ<> thang ,
deXW<> thang .
iVaX<> thang :
gXaX<> thang da
gVZa<> thang ngay
eYaY<> thang nhan
eXaZ<> thang ve
eYZa<> thay .
fXYa<> the ,
jWWZ<> the .
Thaa<> the back
iVXa<> the bus
Siaa<> the chieu
iWYY<> the film
Vbea<> the for
YeYZ<> the from
Vgaa<> the he
TjZZ<> the i
gXZY<> the nd
gXaW<> the of
jUXa<> the show
iWZY<> the st
nTXX<> the th
dYaZ<> the year
cZaa<> them ,
afXY<> them .
WhaY<> them chi
Vfaa<> them the
Vfaa<> them tien
iUYa<> then .
UjYZ<> then on
VgZa<> theo .
VhYa<> thi .
iUYa<> thieu ,
ZfYZ<> thieu .
VgZZ<> thing .
WfZa<> thit ,
Vgaa<> thit .
aeXZ<> tho .
TiZa<> thoai .
jSaZ<> thoai sale
lQaZ<> thoi .
Wfaa<> thru .
hXaW<> thu #
fWaa<> thu %
dbYY<> thu ,
fdWW<> thu .
iTZa<> thu an
dYaY<> thu dong
iWaW<> thu luc
eYaY<> thu minh
WgaZ<> thu tien
cZZa<> thua .
VfZa<> thuat .
eXaZ<> thuc h
eZXb<> thue .
eYaY<> thue ngay
UiYa<> thung .
hVYZ<> thung chai
gVaZ<> thung goi
dYaa<> thuoc #
SjYa<> thuoc .
hUaa<> thuoc tuan
RlZa<> thuong .
TiaZ<> ticket .
WjVZ<> tickets .
eVfW<> tickets each
XYWj<> tickets x
Vfaa<> tiem .
fXaY<> tiem in
ZdYa<> tien .
aeWa<> tieng .
Ugaa<> tieu .
Ugaa<> tieu cho
UgZa<> tieu o
VfZa<> tieu vao
hWXZ<> til .
fXZZ<> till ,
dXaa<> till .
kSZa<> tim .
WfZa<> time .
Ugaa<> tin .
hUaY<> tinh ,
ZdZZ<> tinh .
TlZX<> tip .
WgZY<> tipped .
TiZa<> tips .
Weaa<> tithe .
Weaa<> tncn .
dcXZ<> to ,
kXVY<> to .
gWYa<> to a
caZZ<> to and
hUZa<> to from
Sjaa<> to this
VhXb<> toan .
WeZa<> toast .
TiZa<> toc .
TjYa<> today .
ZXea<> today each
gaWY<> toi .
kVYX<> toi h
Ugaa<> toi tien
Weaa<> toll .
TjYa<> tom .
eYaY<> tom thung
VhZa<> ton .
Vgaa<> ton de
cbYa<> tong .
VjYZ<> took .
UhaZ<> took at
Wfaa<> took for
caaY<> took off
hUaZ<> took photos
ZdZZ<> top .
WgYa<> total .
Weaa<> total for
ViXa<> towels .
cZaa<> tr nam
fXZY<> tra ,
aeWa<> tra .
ThZa<> tra cho
Vgaa<> tra no
UiZZ<> tra roi
YeZa<> tra thang
ViZY<> tra tien
TjYa<> trai .
WfZa<> train .
TiaZ<> tram .
aeWZ<> trang .
UhaZ<> transferred to
Uhaa<> tre .
eZaX<> tre phut
lTVb<> tren .
Vfaa<> tri .
jYaT<> trieu nguoi
WfZa<> trinh .
VgYa<> trip .
Thaa<> tro .
adaX<> tro phong
kRaZ<> troi do
gVZa<> trong .
eYZZ<> trong nam
eZaX<> trong ngay
SkXa<> tru .
TjZZ<> trua #
UiaY<> trua ,
VgZa<> trua .
WfZa<> truck .
YeYZ<> trung ,
RlXa<> trung .
hVaY<> trung qua
gVaY<> trung vi
gYXa<> truoc .
gWYa<> truoc h
Ugaa<> truong .
lUVa<> tu .
gXZZ<> tu gio
hWYY<> tu h
aeXZ<> tuan .
Thaa<> tuc .
iTZa<> tues .
ZgXY<> tui .
fXaY<> tui thang
TiYa<> tuoi .
Vfaa<> tuong .
gUaa<> turned yesterday
Weaa<> tutor .
VhXa<> tuyp .
UhaZ<> tv ,
VhYa<> tv .
Weaa<> twins .
WgZa<> two .
eXZa<> ty .
Wfaa<> tyre .
WfZa<> tyres .
fXaY<> u s
Wfaa<> uber to
WeZa<> umbrella .
bcYZ<> under s
Uhaa<> ung .
adYZ<> unit .
iTZa<> uong ly
hUZZ<> up %
YeZZ<> up .
Wfaa<> update .
XeZa<> upstairs .
aeXZ<> us .
Vfaa<> us for
Vfaa<> used for
VgZZ<> va .
VjYZ<> va cho
Vgaa<> vai .
UhZa<> van .
bdYY<> vang .
VhZa<> vat .
caZa<> vay .
UhZa<> ve ,
YfXa<> ve .
jUZZ<> ve khuyen
XfZZ<> vegetables .
Weaa<> vet .
VhYa<> vi .
Ugaa<> viec .
RlYa<> vien .
Vfaa<> viettel goi
Weaa<> visa .
XfYa<> vit .
Xdaa<> vitamin .
WfZa<> vitamins .
TiZa<> vo .
Vgaa<> vo tien
caaZ<> voi ,
eaWa<> voi .
XfYa<> von .
fVZa<> vot .
Weaa<> vps .
UiZa<> vu .
Xdaa<> vuon .
Weaa<> vy .
YfXa<> w .
Vfaa<> wage .
UhZa<> wages .
eWaa<> waited minutes
eXaZ<> walked miles
Weaa<> wallet .
hVZZ<> want for
Wfaa<> wanted for
gVZZ<> wants for
hVYa<> was )
kSZZ<> was ,
beXY<> was .
Vfaa<> was again
VhZY<> was and
eXaZ<> was degrees
TiZa<> was for
ZdaZ<> was in
iVZY<> was last
Vfaa<> was thanks
YeaZ<> was this
VhaZ<> wash .
UhZa<> watch .
gWaZ<> watched episodes
dZZZ<> water ,
adZY<> water .
Weaa<> water internet
VgZa<> wave .
Vfaa<> wedding .
bbYa<> week .
hUaa<> week of
Ugaa<> weekend .
XfYa<> weeks .
dXaa<> weigh kilos
fWaa<> weighs kilos
hVYa<> were )
eWaa<> were people
eYaY<> whey lbs
Wfaa<> white .
bbYa<> win .
XgXa<> wine ,
VgZZ<> wine .
WgaY<> wipes .
XfZZ<> with .
gWbX<> with sugars
WgYa<> wks .
caYa<> won .
WfaZ<> won at
Vgaa<> won in
ZeYa<> won on
gWYa<> won to
Wfaa<> wool .
TiZa<> work .
XfaY<> workbook .
fXaZ<> worked hours
mWUY<> x #
bXXf<> x ,
SIom<> x .
oWVV<> x =
dXYc<> x and
WYZg<> x at
fZZY<> x cm
iZXW<> x x
UhZa<> xa .
Wfaa<> xam .
VhYa<> xang ,
ZcZa<> xang .
WiWa<> xang di
hWaX<> xang lit
Thaa<> xanh .
TjYa<> xe ,
PmZa<> xe .
eXaZ<> xe banh
lTZX<> xe cho
dYaZ<> xe gac
gXaX<> xe lo
gXaX<> xe ngay
gUaa<> xe phut
hUaZ<> xem tap
Weaa<> xeo .
Wfaa<> xi .
WfZa<> xin .
WfZa<> xl .
Weaa<> xoay .
VgZa<> xoi .
Weaa<> xom .
VgZa<> xong .
Vfaa<> y .
Weaa<> year .
Wfaa<> yoga .
Vgaa<> zorblax .
VPnd<@
Tfbb<@alcohol and going out
gZVa<@asking
WhdU<@baby things
RkZZ<@benefits and allowances
afVa<@bills phone and internet
XfcW<@car fuel and parts
ZiXW<@clothes and shoes
gYTd<@correcting
WlZU<@cosmetics and hair
ZkWV<@drinks
bdWZ<@electronics
bbaY<@family
cZYa<@feelings and greetings
TgbZ<@friends and flatmates
XgeT<@games music and films
YdXc<@gifts and occasions
ZcZa<@giving money
XfbX<@groceries
eZYY<@health and units
acXb<@hobbies and garden
YfZY<@household things
ZhaV<@insurance taxes and fees
bcXa<@loans and debts
WkXX<@meals and snacks
ahaT<@medicine and doctors
XfbX<@people and firms that pay
WgZZ<@people one pays
XdYc<@pets
ceXX<@places
acYZ<@receiving money
ceXX<@refunds and paybacks
ZjXW<@religion and donations
YcXd<@rent and housing
YhVa<@repairs and services
cdYX<@savings and investments
WeZb<@school and books
YiWY<@shops and brands
YfZY<@sports
YiYW<@subscriptions
cZZa<@times and dates
cgVX<@tools and materials
Uhaa<@transport
adaW<@travel
YfXZ<@wages and income
faYW<@weather and sport results
gWUe<@wishing and planning
WdZc<@work done for others
iaZS<a
hYYX<abou*
gYYX<about
Xeaa<acco*
Xeaa<accountant
TjaY<add
VfZa<adob*
WfZa<adobe
VeYe<ads
iWZX<adul*
hXZX<adults
ddYW<afte*
ddYW<after
WgXb<agai*
XfXb<again
adZY<agen*
adZY<agency
YcaZ<agent
YeaY<airb*
ZeaY<airbnb
VgZZ<airp*
WfZZ<airport
dbYY<albu*
dcYY<album
dYYb<all
Uhaa<allo*
Vgaa<allowance
XfZZ<also
WeXd<alte*
ebXY<am
Weaa<amaz*
Vfaa<amazon
ZeZY<amp
fcXV<an
elTR<and
fbYV<anh
YgZW<anot*
ZgZW<another
YgYY<anti*
YfaX<antibiotics
cfYV<ao
kTZY<ap
WgZa<appl*
eYZZ<appo*
eYZZ<appointment
YeZY<apro*
VgZa<apron
WhZY<aqua*
XgZY<aquarium
gSXf<are
gUaa<arou*
gUaa<around
XfZY<arri*
XeZa<arrival
Weaa<arrived
eYaY<arti*
iTZa<aski*
iTZa<asking
ccZY<asse*
cbZY<assessment
gAoj<at
hVaY<ate
daZY<audi*
WfZa<aunt
Xdaa<auto
fXYa<away
jZXV<b
aaeW<ba
Wfaa<baby
XZYg<baby*
YZZe<babysitter
Weaa<babysitting
iXZW<bac
WiXZ<back
YcaZ<back*
WiYY<bag
ZgXY<bags
WTfg<bai
ZeZY<bake*
WgaZ<bakery
WgYa<bale*
WiZY<ball*
WgaY<balloons
XeZa<balls
dVdZ<ban
XgYZ<bana*
XfYa<bananas
ZdZY<band
XhYY<band*
YgZY<bands
YhZW<bang
gZYX<banh
VhXa<bank
cZbY<bao
UiYa<bap
adZY<bar
XeZa<barb*
XeZa<barber
Vfaa<bask*
dgVW<bat
XgYY<batt*
WhYa<batteries
acaY<battery
iUZY<bau
acdV<bay
caaY<bbq
ZcaZ<bday
gWdW<be
YeYa<bean*
ZdYa<beans
dbXZ<bed
cZZa<bedr*
cZZa<bedroom
XdfV<beer
XfYZ<beer*
XfYZ<beers
gWZZ<befo*
gWZZ<before
WgZZ<belt
ZcZa<ben
iVYZ<benc*
hWZZ<bench
VgaZ<bene*
WfaZ<benefit
Xeaa<benefits
ZgYX<benh
cUYg<bep
YdaZ<bet
iUaX<betw*
jUaX<between
fXZY<bhxh
agVZ<bi
YjYV<bia
fYXa<bib
UjWa<bich
ccYY<bien
UhZZ<bieu
fXaY<big
WiYZ<bike
ViYZ<bill
XeZa<bill*
XeZa<bills
ViZY<bim
dbZY<bin
Weaa<bing*
Weaa<bingo
YaXg<binh
ZYeZ<bird*
aYeZ<birds
Weaa<birt*
adZY<biry*
adZY<biryani
acZZ<bisc*
Vfaa<biscuits
XfZa<bit
Weaa<bitc*
Xdaa<bitcoin
fYZY<blac*
XceX<blad*
YcdX<blades
XfZa<blea*
XfZa<bleach
cdYX<bloc*
hWaX<block
hUYa<bmi
gbWX<bo
Uhaa<boa
XeZa<boat
Weaa<boba
SiWe<boi
ZcZZ<boil*
ZcaZ<boiler
YeaZ<bom
aeZX<bon
bgYV<bong
UjZY<bonu*
UiZY<bonus
ZfYX<book
XiYX<book*
VhYZ<books
Secc<boot*
WYdd<bootcamp
VhYa<boots
Weaa<bop
dYaZ<borr*
Vgaa<borrowed
YfYZ<boss
deYW<bot
YgXY<bott*
WhYZ<bottle
WfYa<bottles
baWd<boug*
aaWd<bought
TjYa<bowl
fXaZ<bowl*
bbaY<bowling
WhYa<box
Ubea<boxe*
Ucfa<boxes
Wfaa<boy
WcYe<boys
Weaa<bran*
UehV<brea*
RfhX<bread
WiZY<breakfast
VgYa<broa*
WfZa<broadband
cZaZ<brot*
cZaZ<brother
WafZ<brou*
WafZ<brought
WgZZ<brow*
XeZa<brun*
XeZa<brunch
XfZZ<brus*
XgZZ<brushes
eXZZ<btc
YeaY<btw
iVYZ<bu
gcWW<bua
ViYY<buck*
WgZY<bucket
eZXZ<buff*
eZXZ<buffet
VjYY<bulb
ZZYe<bulb*
YZYe<bulbs
YgZY<bull
ccXZ<bun
WfaZ<buns
aXgX<buoi
VgYa<burg*
WfZa<burger
efXV<bus
WgaY<busk*
gXZZ<bust
eaYY<but
ZeYY<butc*
ZeYY<butcher
XgZY<butt*
adZZ<butter
bdYY<buy
afXY<buyt
jXYW<by
cdYX<c
hdVV<ca
WiYY<cab
dVfX<cabi*
eVfX<cabin
adZY<cabl*
ZeZZ<cable
caaY<cables
ZeaY<cafe
YWce<cai
YhYY<cake
caaZ<call*
fWaZ<called
WfYa<calp*
WfYa<calpol
VZde<calv*
VYde<calves
ahZV<cam
YgaW<came
YeZZ<came*
YeZZ<camera
WfZa<camp
XfZa<camp*
fdWW<can
TidW<cand*
WfaZ<candle
VfdW<candles
YfZY<canh
dZaZ<cani*
dZaZ<canin
WedX<cans
bdZY<canv*
lTXY<cao
kXYW<cap
WhZY<car
WiYY<card
beYY<card*
bdYY<cards
WgaZ<carr*
WgaZ<carrots
YcWe<cart*
ZeXa<carton
ZXae<cartridges
VjZX<case
WgYZ<cash
Uhaa<cash*
Vgaa<cashback
fcZU<cat
bfXW<cau
YeWc<cay
WfZa<cent*
WbZe<cert*
Weaa<certificate
dbXZ<cf
WiZX<cha
eZYZ<chac
bdXZ<chai
WiYY<chai*
ZdZY<chain
UiZZ<chair
WgZY<chal*
VeYd<chan
XhXY<chan*
ZdYZ<chang
adZZ<chanh
jTaY<chap*
jTaY<chapter
ccYY<char*
cZZZ<charge
VhaY<charger
Vfaa<charges
ZhZV<chau
jWYX<chay
ZgYX<che
UhZa<chec*
Vfaa<check
VhYZ<chee*
WhYZ<cheese
XgZY<chem*
WgZZ<chemist
dbWa<chen
Weaa<cheq*
Weaa<cheque
ZecV<chi
gbWX<chia
ebYX<chic*
ZeYa<chicken
bfXY<chie*
XfYa<chiec
bdaX<chien
aeWZ<chieu
UdeY<chil*
WgYa<childcare
eWaa<chim
WgYa<chip*
XeZa<chips
YfXa<chiu
XdWe<cho
VhYa<choc*
WgYa<chocolate
ecYX<choi
YgYY<chon*
ZfYY<chong
YfaX<chot
Vgaa<chri*
dcZW<chu
afXX<chua
ZdYa<chuc
bbcW<chun*
cbcV<chung
ZbWe<chuo*
WgXa<chuoi
aVaf<chuong
iVYZ<chup
YbdX<chuy*
YbeX<chuyen
ZfZX<ciga*
YfZX<cigarettes
VhZZ<cine*
WgZZ<cinema
XhYZ<ck
caaZ<clai*
cZaZ<claim
VhYZ<clam*
abWd<clas*
aaXd<class
afWZ<clea*
eZZX<clean
ZbYd<cleaned
ZfZY<cleaner
YeZZ<cleared
fZXZ<clip
ZdZY<clos*
WfZa<close
Ueca<club
UjXa<cm
lXUX<co
ZbYd<coac*
ccZX<coach
ViZY<coat
WjYX<coc
VhYa<cock*
kUXY<code
XkWX<coff*
WkXX<coffee
aeXZ<coffees
bdZX<coi
WhZY<coke
TiWe<coll*
UfXe<collected
daYZ<colo*
dZYa<colour
YcWe<com
bbaY<comb*
ZeaX<comm*
adaX<commission
Weaa<company
fXWc<con
ccXY<conc*
UiZa<concert
adYa<cond*
abgT<cong
Vgaa<cons*
VhYa<cont*
Wfaa<contribution
fWaa<conv*
UiZZ<copa*
UiZZ<copay
WgZa<copi*
fYZY<copp*
fYZY<copper
YdaZ<cors*
YdaZ<corsa
XhZY<cost
dcZW<cost*
ecZV<costco
cdWZ<cot
eaXY<coun*
cZaZ<counted
VgYa<coup*
ZdWc<cour*
YcXd<course
Weaa<cous*
Wfaa<cousin
ccYY<cove*
adYY<covered
Xdaa<crac*
Xdaa<crackers
XiXY<crea*
VjYY<cream
XgYZ<creams
caZZ<creatine
UiYa<cred*
WfZa<credit
Xdaa<credited
XeZa<crew
WfZa<crib
XfaY<cris*
XfaY<crisps
VgZa<croi*
Weaa<croissant
adYZ<ct
VfZa<cty
ZhXX<cu
hTeW<cua
dbYX<cuc
ZeZY<cung
XgYZ<cuoc
agYW<cuoi
YgWa<cuon
hXYY<cuon*
hXYY<cuong
dZZY<cup
XgXa<cupc*
Weaa<curr*
Weaa<curry
VjYY<curt*
ViZY<curtains
adZY<cust*
cbYZ<cut
dbYZ<d
bgXX<da
cbZY<dac
UhaZ<dad
jXWY<dai
hYXY<dam
cfYW<dan
jWVa<dang
gZYY<danh
ZWjW<dao
daYZ<dap
cYXd<dat
ZgYX<dau
iZXW<day
ViXa<days
dbUc<dc
oRXY<de
hVZZ<dead*
fXZZ<deadline
VgZa<deal
dYaZ<deal*
fYaX<dela*
YceW<deli*
WgZZ<delivery
bgWX<dem
agYW<den
XgZZ<dent*
XgZZ<dentist
XfZZ<dep
SieW<depo*
SkaY<deposit
eYZZ<desk
WhZZ<dete*
VhZZ<detergent
hVYb<di
dbYY<dia
WgZZ<diap*
WgZZ<diapers
dZaY<dich
baWd<did
gYZW<diem
deWX<dien
ZfYZ<dies*
ZfYZ<diesel
WfaZ<dieu
adaX<dinh
XiYX<dinn*
XhYY<dinner
Xeaa<dinners
Vfaa<dist*
Xdaa<distribution
Uhaa<divi*
Vfaa<dividend
Wfaa<dividends
fVbZ<do
iXYX<doan
XgXa<doct*
XgXa<doctor
gVaZ<does
ViZY<dog
iaVY<doi
hYWY<don
UjZX<dona*
Ugaa<donated
VhZZ<donation
eaYZ<done
cZeV<dong
aeYY<door
bcYZ<door*
fdZT<dot
fYYZ<down
gVaZ<dran*
gVaZ<drank
caZa<dres*
baYa<dress
cYaZ<dril*
dYaZ<drill
YhYY<drin*
ZgYY<drinks
VedY<driv*
WgZZ<drop*
acZZ<dropped
fXaZ<drov*
fXaZ<drove
ZeYZ<drye*
ZeYZ<dryer
Zcaa<dt
fdXV<du
bWbb<dua
fYZX<duc
hVZZ<due
UiaZ<dues
UhZa<dui
kXXW<dung
aaYc<duoc
jVXZ<duoi
eXaa<duol*
eXaa<duolingo
ddXX<duon*
dcXX<duong
fbYW<e
bdXY<each
aeYY<earn*
WiYZ<earned
hUaZ<earns
ZdaZ<eats
WfZa<ech
XdYc<edit*
WfaZ<editing
bWad<editor
WgZY<egg
WkXX<eggs
XfZa<elec
TjYZ<elec*
VhZZ<electric
Xdaa<electrician
VgZa<electricity
XeZa<elev*
XeZa<eleven
dZZZ<elix*
dZZZ<elixir
bYeX<em
caZZ<engl*
RkWd<entr*
QjWe<entry
WeZa<enve*
Weaa<envelope
iVZY<ep
WfZa<essa*
dYaZ<euro
aXeZ<even*
hWYY<ever*
hWYZ<every
dcYY<exam
hVaZ<exit
ZcZa<expe*
UgZa<expense
UhZa<extr*
VhYa<extra
WgaZ<eyeb*
XfaZ<eyebrows
jVYX<f
fWaZ<fail*
fWaZ<failed
XfZY<fair
Vfaa<fami*
Vfaa<family
gWZa<fan
Weaa<fare
faXZ<fb
YjYW<feb
VlYW<fee
WfZa<feed
Uhaa<fees
WhYZ<felt
cdYX<ferr*
beYX<ferry
hTaa<feve*
iTaa<fever
ZdZZ<fill*
VaiY<film
UhaZ<filt*
UhaZ<filter
XhYY<fina*
ZfZY<finally
Weaa<finance
UiZZ<fine
beZW<fire*
cbZY<firs*
cbZY<first
Wfaa<fish
ZgYY<fitt*
WfZZ<fitting
Yaac<fixe*
ZZac<fixed
WfZa<flak*
WfZa<flakes
XfZZ<flas*
gaZV<flat
Xdaa<flatmate
WiYY<flig*
VhZZ<flight
ZeYY<flights
afXX<flou*
beXX<flour
ViZY<flow*
ViZY<flowers
cbYZ<flye*
bcYZ<flyers
WhYZ<foam
agXX<food
acZZ<foot
bbYZ<foot*
bbUd<for
ZdZZ<form*
ZdZZ<formula
XfaZ<foun*
WfaY<found
eXaY<fpt
VhZZ<fri
hWZZ<frid*
dYZa<friday
VjYY<frie*
Xdaa<friend
WfaZ<fries
oPcV<from
VhYZ<frui*
WhZZ<fruit
XhYY<fuel
WfZa<full
Ugaa<fund
ceXY<g
cZWd<ga
ZcZa<gac
iXXY<gach
WiYY<gai
XadZ<gall*
WhYZ<game
cdXZ<game*
cdXZ<games
cZaa<gan
agXX<gao
eZaX<gap
XceX<gara*
XbeX<garage
cdXY<gas
daaX<gat
kUXZ<gate
SlYZ<gave
dZZZ<gay
ZfWZ<gb
VhZZ<gel
fZaW<gen
kVXY<get
fbYW<ghe
ccZY<ghep
iVYZ<ghi
faVZ<gia
jWaV<giai
nRXZ<giam
bcaX<gian*
ccaX<giang
eZYZ<giao
XgZY<giat
ebXY<giay
dYaY<gien*
dZaY<gieng
WfaZ<gift
WiZY<gig
nTWY<gio
Xdaa<gioi
eYaY<gion*
fXaY<giong
Weaa<girl
Xbda<girl*
Wbda<girls
cUYg<giu
kVZW<gium
gVZZ<giuo*
gWZZ<giuong
bbZY<give
XdZa<give*
Vfaa<given
ZgYX<glas*
XgYY<glasses
VgaZ<glaz*
ViaX<glov*
ViZY<gloves
ViZX<glue
bdYY<go
iWXa<goc
WfZa<gogg*
WgZa<goggles
ibWV<goi
gUeW<golf
bdaW<gom
fWaZ<good
ccXZ<gop
bdZX<got
Wfaa<gown
gVZa<gpa
VlYX<grab
ccZY<grad*
hVaX<grade
UcfZ<gran*
Xeaa<grant
Vfaa<grav*
Wfaa<grave
WhZY<grea*
XfZa<grease
VhYZ<groc*
WgYZ<groceries
VhYa<groo*
XeZa<groomer
ZfZX<grou*
eYZZ<group
cXdY<gues*
Wbda<guests
ceXY<gui
ZeYZ<guid*
ZeYY<guide
cdYX<guit*
cdYX<guitar
WgYa<gumt*
WgYa<gumtree
ccYY<gun
UhZa<gung
YfZY<guy
WfYa<guys
ahWW<gym
lYTY<h
ViXa<ha
fbYW<had
ceYX<hai
ZYgY<hair
ViYa<hair*
UiYa<haircut
aeYY<half
eZYZ<hall
Vgaa<hall*
XfZZ<ham
ZdZZ<hamm*
ZdZa<hammer
dcaV<han
VkXY<hand
YfXZ<hand*
fZZW<hang
XhWa<hanh
nSXY<has
YiYW<hat
ZdaY<haul
hYYX<have
hWUd<hay
YfYY<he
UgWd<head*
WfZa<headshots
ccZY<heat*
bZYc<hem
gYYY<hen
VdXf<heo
YecW<her
iUYZ<here
ZiVY<het
cbaY<hey
XiYX<hiem
caYZ<hieu
dZaY<high*
eWaa<highway
XgYZ<him
ddYW<hinh
hVYa<hip
XkYV<hire
bfYX<his
fZZY<hit
beZX<hive
ZbVf<ho
eXVf<hoa
cbYZ<hoan
ddYX<hoc
mTYX<hoi
gVaZ<hold*
gVaZ<holds
YfZX<home
eXZa<home*
eXZa<homestay
kUXZ<hon
aXhW<hone*
bXhW<honey
ccXZ<hong
dZfU<hop
XgZY<host*
ZdaY<hostel
WfZZ<hosting
ShdY<hote*
ShdY<hotel
bbXa<hour
YcWf<hour*
YbWf<hours
XdWe<hous*
bcZY<house
ceVZ<hrs
adXa<hu
UhZa<hue
Ugaa<hui
bcYZ<huon*
bcYZ<huong
Xdaa<husb*
Xdaa<husband
dbZW<hut
Weaa<huu
hXXY<huye*
YfZY<huyen
hWXa<huyet
cdZX<huyn*
ccZX<huynh
YfaY<ice
bcZZ<iclo*
bcZZ<icloud
acZZ<ielts
kTZZ<im
ibXV<in
cdWa<inch
TiZZ<inco*
TiZa<income
YeZZ<ink
XgYZ<insp*
WgYZ<inspection
cdXY<inst*
ZfYY<instalment
XgYZ<insu*
eXaa<insulin
SkYa<insurance
UkZX<inte*
TiZa<interest
WhZY<internet
kUZX<invo*
kUZX<invoice
iUaY<ip
lSaW<ipho*
kTaW<iphone
fXZZ<iron
mSbV<is
VgaZ<isa
beXY<it
faYY<its
hWZY<j
ZcaZ<jab
ZeZY<jack*
UkZY<jacket
WfZa<jar
YcWe<jars
XeYa<jean
ccYZ<job
VhZZ<juic*
VhZZ<juice
dbZY<jump*
VgZZ<jumper
cbZY<june
ZeZY<just
gbZU<k
TieV<kara*
UgdW<karaoke
cbZY<ke
XgZZ<keba*
WgZZ<kebab
abYb<kem
ccZX<keo
VhYa<ket
XfZZ<kett*
Vfaa<kettle
lUYY<keu
YdZZ<keyb*
YdaZ<keyboard
XjWX<kg
WgYa<khac
ebZW<khac*
dcZW<khach
ccYZ<kham
dYaa<khan
hWZY<khau
fVZa<khi
hYYX<kho
ZhYW<khoa
ccYZ<khoa*
UiYa<khoac
eYZZ<khoan
dZZZ<khoang
XgZY<khoi
Ugaa<khon*
Ugaa<khong
hWZZ<khu
afaV<ki
jVXZ<kia
YeZZ<kid
YcZb<kids
XhaX<kiem
fYYZ<kien
ebXY<kien*
ebXY<kieng
WfYa<kieu
XcdY<kim
gXZY<kinh
ViZY<kit
WfZa<kitc*
WgZa<kitchen
iaXW<km
Wfaa<knoc*
Wfaa<knocked
XgaY<komb*
XfaY<kombucha
YeaY<ktx
gdVW<ky
bgWX<l
fbVZ<la
VdYd<labo*
Ugaa<lac
WfZa<lad
Vbcc<lady
bfXX<lai
fbYW<lam
YhYY<lamp
XZbc<lan
eVeX<land*
XbeY<landed
iUYa<lands
cfYW<lang
ecYW<lanh
aeaW<lao
XfZa<lash*
WfZa<lashes
bYYc<last
eYZZ<last*
eYZZ<lasted
fVeW<lat
Vgaa<latt*
Vgaa<latte
deZU<lau
WjYX<laun*
adaX<laundromat
WiZX<laundry
cZUe<lay
beXY<lb
WfZa<lbs
gbYW<le
VhZY<lead
dYZa<leas*
iWYY<leav*
XgaY<leave
jUYZ<leaves
hWZY<lech
eYaY<led
WiYY<left
dYaa<lego
WgZZ<lemo*
nUVY<len
bYXe<leng*
fVaZ<lens
acZZ<lens*
ZcZZ<lenses
Ugaa<lent
ebZX<leo
YbXf<less*
YbXd<lesson
ZZZd<lessons
dYZa<lett*
jUaX<leve*
jUaX<level
TiZZ<lice*
UhZa<licence
aeYZ<lich
WgZa<lidl
dYZa<lids
ZeYa<lien
fZXa<lieu
afYX<ligh*
ViZX<light
XeaZ<lightroom
oRXX<like
VdeY<lime*
VdfY<limes
Vfaa<limi*
Vfaa<limit
daZY<line
XgZY<linh
WfaZ<list
XiVa<lit
UcfZ<litr*
UcfZ<litres
YhZW<litt*
XiZW<litter
ccaW<live
aeZW<live*
faaW<livestream
hbWW<lo
Xeaa<loa
bdYY<load
fYaX<loai
WbWg<loc
bdZX<lock*
bcaX<locker
Ugaa<log
YdaZ<logo
XaZe<logs
fZXZ<loi
UhZa<lol
dfXW<lon
bZfV<long
iaYU<lop
eZZY<lost
dbXY<lot
WgaY<lott*
Vgaa<lottery
afYY<lua
jWXX<luc
ThXc<lunc*
VjYY<lunch
ViXa<lung
XZae<luoi
abWd<luon
ZbXc<luon*
ZbXc<luong
XfYa<luot
adZY<lut
gWaY<lv
fXaY<lvl
hbVY<ly
eeYU<m
jaVW<ma
hXaW<mac
Ugaa<macb*
Ugaa<macbook
Vgaa<mach*
Ugaa<machine
UkXZ<made
WfZZ<maga*
WfZZ<magazine
aVdb<mai
daZY<make*
UiZZ<makeup
cdXZ<mam
WeZa<mama
bfXY<man
hYXY<mang
acZa<mara*
acZa<marathon
ZfaX<marc*
ZfaX<march
YcWe<mark*
YaYf<market
WgZa<marketplace
WgZZ<mass*
WgZZ<massage
bfXX<mat
XfYa<matc*
bdYY<matt*
bdYY<mattress
jXWY<mau
iUYZ<max
aaYd<may
WeZa<mbb
WfcW<me
ViYY<meat
YfZY<medi*
WfZZ<medicine
fZXZ<meet*
bcYZ<meeting
Xdaa<mem
Xeaa<memb*
Xeaa<membership
eaYY<meo
XgYZ<merc*
ceYW<met
VgZa<mete*
WgZa<meter
VdeY<metr*
XeeV<mi
XgYZ<mia
WfZa<micr*
fWaZ<mien
bYdY<mien*
bYdY<mieng
dcZW<mile*
bbZY<miles
gYaX<milestone
VgXd<milk
XeYc<milk*
gXYa<min
XfYa<minc*
YfYa<mince
ZeYZ<mine
eaXZ<minh
gWZZ<minu*
gWZZ<minus
cZaZ<miss*
Xdaa<missus
aeWa<ml
XhXZ<mm
cbXZ<mo
caZY<moc
efVW<moi
dbWa<mon
gVaZ<mond*
fVaZ<monday
TiXc<mone*
TiXc<money
afZX<mong
WgYa<moni*
WgYa<monitor
YeZY<mons*
ZfXY<mont*
ZeYY<month
ZcZa<monthly
WgYa<months
WfaZ<morn*
XfaY<morning
Vgaa<mort*
Vgaa<mortgage
VdgW<mot
caZZ<moto*
caaZ<motor
Vfaa<move*
WgYa<movi*
WfZa<movie
WfXc<mowe*
ZeZX<mower
XfYa<mu
cYXd<mua
bdZX<muc
XeZa<muff*
XeZa<muffin
gaXX<mui
UiZa<mum
acYa<mums
jYZU<mung
fZXZ<muoi
VeYd<muon
adYZ<muon*
adYZ<muong
WhYZ<muse*
WhYZ<museum
edYV<my
edZV<n
UjYa<na
XfaZ<nach*
XfaZ<nachos
VhZY<nail*
WgZZ<nails
hZVY<nam
YeaY<nan
fZYY<nang
VfZa<nanh
aeZY<nap
WhYZ<napp*
WgYZ<nappies
haXX<nay
eWaZ<near*
eWaZ<nearly
lTaX<need
ZfZX<need*
XgZY<needed
VgaZ<needles
gVaZ<needs
cdZW<neig*
WfZa<neighbour
fYaX<neighbours
fXaY<nem
caYZ<nen
fXaY<nep
bcYZ<net
Wfaa<netf*
Wfaa<netflix
dbYY<new
ZeXZ<ng
ZdYa<nga
caZZ<ngam
faaV<ngan
gWZZ<ngan*
gWZZ<ngang
dXaa<ngap
kYUX<ngay
hXYY<nghe
cbaX<nghe*
ccaX<ngheo
fdXV<nghi
cdYX<nghi*
adYZ<nghiep
ZgYX<ngo
ddWY<ngoa*
ecWY<ngoai
jWZW<ngoi
ZdZZ<ngot
jVZX<ngu
bcaY<ngua
VZec<nguo*
VZdc<nguoi
YgXY<nguy*
ZgXY<nguyen
ZcXc<nha
fYZY<nhac
eTZe<nham
ZfYY<nhan
acZa<nhan*
cdZV<nhap
ebZW<nhat
aZXe<nhau
ccaW<nhay
WfZZ<nhi
cbYZ<nhie*
ZeaY<nhiet
fWaZ<nhieu
ccaW<nho
eYZY<nhom
XgZY<nhot
hWYZ<nhu
dbYX<nhua
Weaa<nhun*
Weaa<nhung
fWZa<nhuo*
WfZa<nhuom
gZWZ<ni
Weaa<niec*
Weaa<niece
eYZZ<niem
VfeW<nigh*
WiYY<night
Vbea<nights
jZXW<no
dcXY<noi
WgYa<non
iVYZ<nong
YfZY<nood*
XgZY<noodles
ZfYY<nop
gYXZ<not
UgaZ<note
faXY<now
WaZf<nu
XhYZ<nua
mSZX<numb*
nSZX<number
ahYV<nuoc
ebYY<nuon*
dbYY<nuong
ZdZZ<nurs*
ZdZZ<nursery
caZZ<nuts
bXWg<o
YdZZ<oc
kWTb<of
ZeYZ<off
lSYZ<offe*
iTaZ<offered
eXYa<offering
ThXe<offi*
TgXd<office
YdaZ<oi
agXY<oil
Ycaa<ok
faYY<old
eaaW<om
kSUe<on
afXZ<one
WgYa<ones
deXX<ong
ZeYZ<onio*
ZfYZ<onions
VgXc<onli*
VgXc<online
faXY<only
VhaZ<op
dZYZ<open*
jWYX<or
hXYY<orde*
eYZZ<order
UfeX<ot
eZYY<othe*
eZYY<other
ZeZY<our
WeWd<out
lVWY<over
XcXe<over*
WcYe<overtime
fZYY<p
UjXa<pack
afXY<pack*
acaY<package
YfYa<packs
ViZZ<pads
kSZZ<page
SjaZ<paid
YiXX<pain*
YgYY<paint
WedX<pair*
WedY<pairs
YfYZ<pan
cbaX<pana*
cbaX<panadol
ViYa<pane*
WgZa<panel
ZfXY<pape*
aeXY<paper
Weaa<para*
Weaa<paracetamol
VgZa<parc*
XgZZ<park
YhYX<park*
WkYX<parking
WhYY<part
WhYa<part*
XfYa<parts
XjWY<pass
UedZ<pass*
iUZZ<past
ZdaZ<past*
VZag<pate
Vfaa<patr*
Xdaa<patreon
faYX<pay
Vgaa<payc*
VgZa<paycheck
ZdZZ<payi*
acZZ<paying
XhZX<paym*
XhYX<payment
VgZa<payo*
VgZa<payout
gSYe<pays
WgYa<pcs
VhZa<pens
Weaa<pens*
Weaa<pension
VeWf<peop*
VeXf<people
WfZa<perm*
WfZa<permit
adYZ<pers*
ZfXY<petr*
WhZY<petrol
fWZa<ph
dcZW<pha
kVYX<phai
ZeaY<pham
fZXZ<phan
YfZY<phao
acaY<phar*
ZdaY<pharmacy
caZZ<phat
cdXY<phe
ecXX<phi
YfYZ<phie*
fXYZ<phien
Uhaa<phieu
afXY<phim
cdXY<pho
eZcV<phon*
XgZY<phone
fYcV<phong
YhZW<phot*
acaX<photo
ViZZ<photos
aeZX<phu
afYY<phuc
cbYY<phuo*
XhYY<phuong
fWaZ<phuot
iYWZ<phut
Xdaa<phys*
YfZY<pick*
WgaY<picks
WfZa<pie
WhYZ<piec*
XfYZ<piece
VgZa<pier*
aeYX<pill*
bfYW<pin
WfZa<pint
XfXa<pint*
XgXa<pints
ccXY<pitc*
cdXY<pitch
ViYZ<pizz*
ViYZ<pizza
XgYZ<pk
Weaa<plac*
Vfaa<place
aaWd<plan*
YgYY<plas*
WgaY<plasters
eWeW<plat*
VhZZ<plate
lTYY<platform
XdeX<play
YeaY<play*
fXaZ<plot
abaY<plug*
cbXa<plum*
VgZa<plumber
WkYW<plus
YeZZ<pole
WhYZ<poli*
WhYZ<polish
YeZZ<pood*
YeZZ<poodle
WgZa<popc*
WfZa<popcorn
cdWZ<port
Tdcc<port*
XfZZ<post
XeXd<post*
caaY<postage
acaY<pot
acaY<pota*
eYaY<potatoes
adYZ<powd*
ZeYZ<powder
XeZa<powe*
XeZa<power
XeZa<prem*
XeZa<premium
ZcdX<pres*
Vbea<prescription
Wfaa<present
jUYZ<pressure
WfZa<pret
cbYZ<pric*
dbYY<price
ZhZW<prin*
eZaY<print
adZY<printed
adaX<printing
WgYa<priz*
VhYa<prize
eaXZ<pro
ZeZY<prot*
jWaV<ps
ZYYe<pt
WaZf<pub
iUZZ<puls*
iTZZ<pulse
gYZX<pump
YhYX<put
kWZU<q
ddXY<qua
fcYW<quan
eaZX<quan*
eaZX<quang
Vfaa<quar*
Wfaa<quarterly
VjZY<quat
fcXV<quay
gZWZ<que
hXZX<quen
ZZeY<quoc
Weaa<quol*
Weaa<quolo
jSaZ<quot*
jSaa<quoted
gZaU<quy
bcXa<quye*
WgYa<quyen
aiXW<r
iaWW<ra
VcfY<rac
ZfZY<rach
WfZa<radi*
WfZa<radio
ZgZW<raff*
ZgZW<raffle
cbZX<ram
YfZY<rame*
ZeZY<ramen
iWXZ<ran
SlYZ<rang
eXZZ<rao
dXdX<rate
WgZZ<rau
XgaY<ray
ebXY<re
hVYa<reac*
eZaY<read
ZcZZ<real
XeZa<reba*
XeZa<rebate
WhYZ<rece*
SkaZ<received
WgYa<recert
Weaa<reci*
Xeaa<recieved
Uhaa<reco*
Ugaa<record
XfaY<redb*
XfaY<redbull
Vgaa<refr*
Vfaa<refresher
WhZY<refu*
YdZZ<refund
TiaZ<refunded
VgZa<regi*
UhZa<registration
ZdaY<rego
ecXY<rem
UhZZ<remo*
Xdaa<removal
bcYZ<rene*
bcYZ<renewal
PmXc<rent
ZfZX<rent*
ZfZY<rental
ebXY<rep
VjYY<repa*
VhYa<repair
WgZZ<repairs
Vgaa<repl*
Wfaa<replaced
VgaZ<reso*
WfaZ<resoled
VhZZ<rest*
Weaa<restock
WjYX<retu*
XiYX<returned
gWaY<revi*
hWaY<ri
XfaZ<ribb*
WfaY<ribbon
afXY<rice
WgYa<ride*
dZYa<rien*
daYa<rieng
UcZf<rieu
eWaZ<ring
dZaY<robu*
cYaa<robux
fbXY<roi
aeYY<roll
UkZX<roll*
WhZY<rollers
VhZY<rolls
YeaY<rom
fWaZ<rong
Wfaa<roof
kWXX<room
UhaZ<rope
cbYa<rose*
caYa<roses
cZYa<rot
aeYZ<roun*
aeYZ<round
fXZZ<rout*
fXZZ<route
hVaZ<row
Wfaa<roya*
Weaa<royalties
WgZY<rubb*
dcXY<rug
XhWa<run
adaY<rung
fWaZ<runn*
fWaZ<running
YgXa<ruoi
gaXX<s
iWYZ<sac
ecXY<sach
mTYX<said
SkZZ<sala*
Xdaa<salad
Xdaa<salaries
TkZZ<salary
hXZX<sale
YfZY<sale*
YfZY<sales
Wfaa<sall*
Vfaa<sallary
Xdaa<salo*
Uhaa<salr*
Uhaa<salry
XgZY<salt
dZZZ<sam
fcYV<san
ZfYZ<sand*
ViYZ<sandwich
XfVd<sang
XfXb<sanh
YgYZ<sao
gXaX<sapa
WgWd<sat
VhZa<satu*
VgZa<saturday
fdUY<sau
VgaZ<sauc*
WgaZ<sauce
WbeZ<saus*
cbZZ<save
cdYY<save*
caZZ<saved
Ugaa<savi*
Vgaa<savings
gVZZ<saw
ccZY<say
nSXX<says
XcdZ<scar*
XeZa<scarf
WfZa<sche*
Xeaa<scheme
Tccd<scho*
Weaa<scholarship
Vbcd<school
XaeZ<scoo*
XbeZ<scooter
kTZZ<scor*
gWYa<score
iUaZ<scored
UiZY<scra*
cdYW<scre*
fXaY<screen
WgZZ<screenwash
gXZX<se
dZaZ<seas*
eXaZ<season
fZXY<seat
ZdZZ<seat*
cZaZ<seats
adYa<seco*
dYaZ<second
XfaY<seed*
YeZZ<send
PmZZ<sent
Weaa<seo
adYa<sep
edWX<serv*
iWYY<server
ZfYZ<service
ccZX<sess*
daaX<session
YbeX<set
dXaZ<sg
cZZa<sh
WfZa<shak*
WfZa<shake
afYX<sham*
ZeZX<shampoo
UfcZ<shar*
VjYY<share
YgZX<shee*
adaX<sheets
caYa<shel*
WhZZ<shif*
XfZZ<shift
ZhYW<ship
YgZY<shir*
ZdZY<shirt
WgZa<shirts
UkYY<shoe*
TkYY<shoes
YgYZ<shop
bdZY<shop*
dZaX<shopee
Xeaa<shops
WgZZ<shor*
SkZZ<show
acaY<show*
hVZZ<si
XgZZ<side
WfZa<sign*
ZeZY<sili*
afZW<sim
jTZZ<sinc*
jTZZ<since
ZgYW<sinh
VgZa<sip
eYYZ<site
YeaZ<sitt*
XeaZ<sitter
pTYU<size
WhYZ<skat*
VgZa<skin
YgZX<slee*
YfZX<sleeves
eYaY<slep*
eYaY<slept
fXZa<smok*
eXaa<smoking
aeYY<snac*
VhZZ<snacks
jYUZ<so
WgZZ<soap
ViYZ<sock*
ViYZ<socks
gYYY<sofa
WfZa<soft*
Uadc<sold
ZdaY<som
ZfZX<son
gXYa<song
jWXZ<sot
aeaX<spee*
ZgYX<spen*
XhZX<spent
iUZZ<spf
fYYZ<spli*
fYYZ<split
ViZY<spon*
ViaY<sponges
WgZZ<spot*
VgZZ<spotify
eaXY<squa*
gYYZ<squat
fZZX<st
dcZW<stag*
ebZW<stage
WgZY<stal*
WgZY<stall
ZgYY<stam*
ZgYY<stamps
YdaZ<stan*
hXZX<star*
iUZZ<starts
caYa<stat*
dZZa<station
daaX<stea*
daZX<steak
XiYX<stic*
WgaY<stickers
adaY<sticks
gXYZ<stil*
gXYZ<still
YdaZ<stin*
YdaZ<sting
Vfaa<stip*
Vfaa<stipend
fXaY<stop
iWaW<stor*
iWaW<story
TlXZ<stra*
caaY<stre*
bbaY<stream
WjXY<stri*
VhZZ<strings
cZZa<strips
Vfaa<stuc*
Vfaa<stuck
bZdX<stud*
eZZY<studio
WfZa<stuf*
WfZa<stuff
hXZX<su
ZcXc<sua
afWZ<suat
UhZa<sub
WfcX<subs
Wfaa<subs*
Weaa<subscription
eZXa<suga*
eXZZ<sugar
WgXb<sugars
Wfaa<suit
bcZY<suns*
WhZY<sunscreen
YdaZ<suoi
ZdYa<suon
YeYa<suon*
YeYa<suong
aeYY<supe*
adYZ<supp*
WgZa<supplies
caZa<support
WjYY<surv*
XgZY<sush*
WgZZ<sushi
YeaY<sv
WfZa<swee*
gYZY<swel*
gYZY<swell
WhYZ<swim*
WgYZ<swimming
WfZa<syru*
WeZa<syrup
hbYT<t
bcZY<ta
cdXX<tabl*
ebYY<table
YeZZ<tablets
XfaZ<tac
ZeZY<tai
gWaZ<take
faYX<take*
VhYa<takeaway
jVZX<takes
WgYZ<taki*
WhYZ<takings
gaWY<tam
fZXZ<tan
fZcU<tang
ecYW<tap
ViZY<tape
Vgaa<tat
VkYX<tau
XhZX<tax
Ydaa<taxe*
Xdaa<taxes
TkZX<taxi
dcXX<tay
WfZa<tb
faWZ<te
SkZY<tea
cfXX<team
hUZa<temp*
gVaa<temperature
dYYa<ten
Weaa<tena*
Wfaa<tenant
Weaa<tesc*
Weaa<tesco
VjYX<test
ddXX<tet
YeaY<text*
ZdaY<textbook
dbYY<th
iWYY<tha
ZfZY<thai
ccXZ<than
gbXW<than*
fbYW<thang
fYaX<that*
eZaY<thats
iVXa<thau
gYZX<thay
gXZY<the
ZcWd<them
fcVY<then
UhZa<theo
VgWc<ther*
WfZa<therapy
WiZY<there
YiYW<thi
eZVc<thie*
VjYY<thien
kXWW<thieu
fWaZ<thim
adYZ<thin*
UjYZ<thing
XgYZ<thit
deXW<tho
aeXZ<thoa*
adXZ<thoai
nQYZ<thoi
WfZa<thom
YgYY<thre*
Vfaa<thru
gYbW<thu
faYY<thua
acaZ<thua*
adaY<thuat
gWaY<thuc
eXfU<thue
faXY<thun*
faXY<thung
dcXZ<thuo*
gYZY<thuoc
bdXZ<thuong
fWZa<thur*
eWaa<thursday
VhaY<thuy
Tead<tick*
YhWY<ticket
Tcbe<tickets
hYZX<tiem
ZeYY<tien
beVZ<tien*
ceVZ<tieng
gZYX<tiet
YfYZ<tieu
ZfaW<tigh*
ZfaW<tights
bdYZ<tikt*
bcYY<tiktok
jVXZ<til
ZdZZ<tile*
ZdZZ<tiles
eYZY<till
mRYa<tim
aZYd<time
jXXX<tinh
XiYX<tip
ViZY<tipp*
ViZY<tipped
TkZY<tips
XfZa<tire
Xeaa<tith*
Weaa<tithe
gVaZ<tivi
dYaZ<tncn
kZVW<to
gWaY<toa
ecXX<toan
VhZZ<toas*
WfZa<toast
WfaZ<toaster
YbeX<toc
UdgW<toda*
UegW<today
eZUe<toi
VbZf<toll
VddY<toll*
VecY<tolls
beYW<tom
bdZX<toma*
UjZY<ton
adXa<tong
aeYZ<toni*
acYZ<tonight
Vdca<took
Wfaa<tool*
Weaa<tools
Ugaa<toot*
ddYW<top
adZY<tort*
bcZY<tortillas
UiYa<tota*
UiYa<total
YaYe<tour
ZcZa<tour*
ZcZa<tournament
YhWZ<towe*
adXZ<towels
WgYa<toys
gWaY<tr
afWY<tra
eZZY<trac*
ZZXf<trai
ZfZY<trai*
bdZY<train
Zcaa<trainers
ebZW<tram
dZYZ<tran
ZdWc<tran*
edXW<trang
XfYa<tranh
dYaZ<transfer
SjZZ<transferred
YZae<translation
ZeYZ<tray
Ugaa<trc
haYV<tre
WfaZ<trea*
mTWZ<tren
gWZZ<treo
cbaY<tri
adaW<tric*
adaX<trich
iXbU<trie*
jWbU<trieu
aeZX<trin*
ZeZY<trinh
cbYZ<trip
cdYX<tro
iUZa<troi
afYX<tron
iWZX<tron*
kUZX<trong
VhYa<trou*
WhYa<trousers
ZcaZ<trow*
ZcaY<trowel
fWVe<tru
WjYX<trua
ZfYZ<truc*
ZeYY<truck
gaWY<trun*
gaWY<trung
ceXY<truo*
ceXX<truoc
lVVZ<tu
fcWX<tuan
bdYY<tube
ZcZa<tuc
iTZa<tues
cZaZ<tues*
kWWY<tui
cdXY<tuoi
eaYY<tuon*
eaZX<tuong
mSZY<turn*
lRZZ<turned
gVaa<turning
fXaY<turns
Weaa<tuto*
Weaa<tutor
iVZY<tuye*
jVYY<tuyen
adXa<tuyp
WiYY<tv
YfZX<twin*
adaY<twins
WgYa<two
dZZZ<ty
VhZZ<tyre*
VhZZ<tyres
hXZX<u
VhZZ<uber
iVZY<uc
ZfaW<ui
VgaZ<um
WhYZ<umbr*
WhYZ<umbrella
Xdaa<uncl*
Xeaa<uncle
gXYY<unde*
hXYY<under
YgZX<ung
cZaZ<unif*
cZaZ<uniform
hZYW<unit
gXaX<uon
hXYY<uong
ecYX<up
Weaa<upda*
Weaa<update
WfZa<upgr*
XeZa<upst*
XeZa<upstairs
XiXY<us
YeZZ<used
Weaa<usua*
Xeaa<usual
cbZY<v
VhWc<va
UXff<vai
hZYV<van
gZXX<vang
dYaZ<vao
aeZX<vat
beXY<vay
caYZ<vbuc*
cbYa<vbucks
cdXZ<ve
WhYZ<vege*
WhYZ<vegetables
caaY<venu*
caaY<venue
ZcaZ<vest
XfZZ<vet
gZXY<vi
Wfaa<vica*
ZZYd<viec
eeWW<vien
WgYa<vien*
eZXa<viet
WgaY<viet*
Vfaa<viettel
hUZa<vip
eWaZ<visa
ViZZ<visi*
bdYY<vit
UiYZ<vita*
Vfaa<vitamin
VhYZ<vitamins
Ugaa<vk
fXZY<vn
cZaZ<vnm
VkZW<vo
hbXV<voi
ZeYZ<von
eaZX<vong
gVZZ<vot
jUZY<vouc*
jUZY<voucher
bcaX<vps
XbXf<vu
XdaZ<vuon
gaZV<vuon*
gaZW<vuong
Wfaa<vy
dcXX<w
XfaY<wage
UiZa<wage*
UiZa<wages
bcYY<wais*
fXaZ<waist
cbaX<wait*
fWaa<waited
Wacd<walk*
dVZd<walked
VdeY<walker
WdZd<walking
Wfaa<wall*
WfaZ<wallet
jUYZ<want
gZYX<want*
ZeaY<wanted
lTYY<wants
dfVX<was
TmZX<wash
VcYf<wash*
VcYf<washed
TiZa<watch
gVaZ<watched
beYX<wate*
beYX<water
eaZX<wave
ZfZX<wax
acZZ<wedd*
acZZ<wedding
badW<week
UiYa<week*
Ugaa<weekend
XfYa<weeks
hUZa<weig*
dXaa<weigh
gVZa<weighs
YdaZ<well
XfZa<well*
XeZa<wellies
dbYY<were
WgZZ<west*
gYXZ<what*
gWZZ<whats
ZdZa<whee*
acZa<wheels
bcaW<whey
WiZX<whis*
Ydaa<whit*
Ycaa<white
Wfaa<wife
ZbXd<wifi
aeXZ<win
TmXY<wine
XgZX<wipe*
YfaX<wipes
ZdZZ<wire
iaXV<with
Wfaa<with*
bbaY<wk
XfYa<wks
beXY<won
XhZX<wool
acZZ<work
bdZX<work*
XfaZ<workbook
eYaY<worked
Vgaa<worm*
gWYa<wort*
gVYa<worth
bFjk<x
beZW<xa
YhYX<xach
bfYW<xai
afaV<xam
beXY<xang
caaY<xanh
dbXZ<xay
cbcV<xe
hVaZ<xem
VfZa<xeo
YdaZ<xep
YdXc<xi
XeZa<xich
UhZa<xin
WfZa<xl
ZeZY<xoai
VhZa<xoay
bfZW<xoi
ZeZY<xom
gcZU<xong
eZaX<xop
kUXZ<xuon*
kUXZ<xuong
bbaY<xuye*
bbaY<xuyen
Weaa<y
beZW<year
caaZ<yeas*
caaZ<yeast
afYY<yen
eaZX<yeu
ZhYV<yoga
iVXb<you
Vfaa<zorb*
Vgaa<zorblax
XhXZ> ! !
dbXZ> ! .
YjXW> # #
gWZY> # ,
gXZZ> # -
hfXS> # .
eXZa> # /
ZeYZ> # and
eYaY> # aud
cYaZ> # ban
eaYY> # cai
fXZZ> # cay
eYaY> # d
dYaZ> # dong
fXaZ> # gb
hWZY> # h
hZZV> # k
faYY> # kg
hWXa> # ky
mRXZ> # ly
dYaY> # n
hWZY> # ngan
eaWa> # ngay
hWaX> # nghin
ZgWa> # nguoi
iVYZ> # thang
mSWZ> # to
lTZW> # tr
iWaW> # trieu
gXZY> # x
iWXY> $ #
lTaW> % #
hVaY> % ,
mSXZ> % .
fXaY> % =
eWaa> % and
eWaa> % battery
iVaX> % con
gWaY> % duoc
fVaa> % humidity
hWZY> % la
gWaY> % of
jUYZ> % off
eWaa> % on
gUaa> % pin
fXZY> % thi
YfYZ> ( #
YdZZ> ( finally
VgaZ> ( goc
XeaZ> ( was
WgaY> ( were
ebWZ> ) .
ZiWX> + #
YdaZ> + dien
YafY> , #
fXaX> , $
UlYY> , a
aeYY> , an
TjZZ> , and
VgaZ> , ao
dZYa> , ba
fVaa> , bac
RkZa> , ban
TkYZ> , banh
SkZY> , bao
UhZa> , bot
WgZY> , bread
hVYa> , bring
WfZa> , bus
ViYZ> , ca
VhaY> , cf
YeZY> , chi
nQXa> , chua
XeaZ> , cinema
fXXb> , co
UhYa> , com
XcdX> , con
UiYa> , cong
fXYa> , dang
UhZa> , dau
lRXa> , de
WgZZ> , dien
Ycaa> , don
YdaZ> , dua
hUZa> , em
ZdZZ> , forty
UhZa> , giay
iTZZ> , gio
gWZa> , goi
YdZa> , gui
XaZf> , half
VgZa> , hanh
ZeYZ> , he
Wfaa> , his
XfZZ> , hoa
UiZZ> , hoc
VgZa> , hoi
gYYY> , i
YeaZ> , it
VgaZ> , kem
UiZa> , keo
bcZY> , khach
UgZa> , kham
VgZa> , me
jTZa> , minh
gaXX> , moi
ThaZ> , mua
ZcYa> , my
jTYa> , nha
YfYa> , no
gWYa> , not
TlXZ> , nuoc
Uhaa> , ong
ZcaZ> , only
TiZZ> , paid
eXZa> , phan
VgZa> , phi
Ugaa> , phu
caYa> , quan
VhZa> , quy
TkYa> , rau
Xeaa> , rent
bdYY> , she
WfaZ> , ship
Weaa> , sieu
gWYa> , so
eWaa> , staying
TjYa> , sua
bcYa> , t
VhYa> , tap
UhZa> , taxi
acYa> , thang
bfXY> , the
WhZY> , then
bYdY> , they
VgZa> , thit
daYZ> , tho
kSZZ> , thoi
adYZ> , thu
UhZZ> , thue
UhZa> , thuoc
SkaY> , thuong
TiZa> , tien
TkZY> , tip
XfZZ> , tips
dYZa> , toi
iVYa> , tong
fVaa> , too
SkXa> , tra
WeaZ> , trai
UhZa> , trung
SjZa> , truoc
hXXa> , tui
WiYY> , two
WgXa> , used
XeZZ> , va
VgZa> , vang
gXYZ> , vao
VhZZ> , ve
afXY> , was
cbYZ> , water
hVZa> , we
WfaZ> , wine
VgaZ> , xe
fYaX> , £
hXaX> - #
daYY> . #
ZcZZ> . .
eXZa> . for
bcXa> . i
daYZ> . im
ZUiZ> / buoi
dUdZ> / cai
hVYa> / h
dVeZ> / hr
XadZ> / kg
eTeZ> / ky
iUYa> / ly
dZYa> / mo
UjXb> / nam
dThX> / ngay
WYhY> / nguoi
UfcZ> / thang
lUaW> : #
UkXZ> : )
laUU> = #
fWZa> ? .
fTWf> a #
hVYZ> a ,
ceVZ> a .
WccZ> a bag
XXga> a day
gVZa> a gallon
VYjY> a head
fWZa> a kilo
gbWX> a month
ZTjY> a night
jXXY> a week
hWaX> adults #
XeZa> after fees
Wfaa> after tax
adYY> again .
YfXZ> all in
XgXa> altogether .
gWaX> am #
gXZX> am ,
jVZX> am .
iWXa> an .
iRdY> an hour
hUZa> an kieng
ViYZ> an sang
VgZa> an tet
ViYa> an voi
ciVV> and #
XlXV> and a
Vfaa> and gave
fZYY> and i
bdYY> and my
VgZa> and one
Weaa> and paid
bbYa> and she
hUZa> and still
ZgYX> and the
bcZY> and then
fUXf> and they
XeaZ> and water
gWZY> anh #
iWaX> anh em
cVZe> ao ,
VWfe> apiece .
UTbl> at #
bgXW> at the
iUaY> b #
fWaZ> b .
XgaX> ba #
Vfaa> back ,
XiXY> back .
Vfaa> back for
XeaZ> back from
Vfaa> back on
cbYZ> bag #
mUZV> bags #
ZVfb> bags of
iXaV> bai #
XYZh> balls at
kUaW> ban #
iUaZ> ban .
adaX> bananas #
XiXZ> bang .
fWaZ> banh #
VgZa> banh mi
oRbU> bao #
ZWYh> bao ,
XfaY> bao hiem
jWaV> bat #
kUbW> be #
ZeaX> bed #
VcYg> beer #
bbaY> beers #
jWaV> bich #
hWaX> binh #
mTbV> bo #
iXaV> bo ao
Vfaa> bob .
eZaY> bong #
WgZY> bonus #
Thaa> bonus .
cbaX> books #
gXaX> books for
ZeZY> bowl #
fbYW> boxes #
VXgb> boxes at
WeaZ> bread #
WgZZ> breakfast #
XfZa> brushes #
XgYY> btw .
gXaW> bua #
eWaZ> bugs .
iTZa> buoc .
pTaR> buoi #
cVZf> buoi ,
ZWZf> buoi .
gZXZ> bus #
gVaZ> but didnt
dZYa> but i
XeZa> butter #
jUXZ> by #
daYZ> by the
ceZV> ca #
VgYa> ca chua
VkWZ> cab #
Weaa> cafe .
qPaU> cai #
bVZf> cai ,
bTZh> cai .
ZWaf> cai ao
eYaY> cai ban
hWaW> cai banh
hXbW> cai cho
ZeaX> cai dam
hXZX> cai ghe
hYYY> cai la
ccYY> cai quan
ZVZh> cai x
YfaX> cake #
Wfaa> came back
VgaZ> came in
ddaU> can #
ZdZZ> cap #
XgZZ> car wash
XgZZ> card #
WhZY> carrots #
UjYZ> cash .
WgYa> cash in
hWZY> cat canh
fWaZ> cats .
hWZY> cau ,
mTaW> cay #
dZZa> cay .
hUaZ> cay so
gXaY> cay vang
eYaY> cha con
gaaV> chai #
gVZa> chai ,
ZdaY> chai nuoc
YeZZ> chan .
gXYZ> chau #
jVaW> chi #
Uhaa> chi tieu
kWbU> chi vang
gXaX> chia #
fXaY> chiec #
gXaX> chieu #
gXaX> chieu .
iXYX> cho #
TiZa> cho ba
Vgaa> cho banh
hVaY> cho be
adYY> cho ca
YeZY> cho co
adaX> cho con
acaY> cho dau
WhaY> cho khach
Wfaa> cho kham
SiZa> cho minh
jUaY> cho moi
Vfaa> cho noi
Weaa> cho sua
fWaZ> cho tien
UhZa> chu nhat
dXaa> chua tinh
hVYa> chup hinh
gWaY> chuyen #
XfaY> chuyen khoan
jVZX> cm #
eXZa> cm ,
hVZZ> cm .
eXaa> cm tall
dcYX> co #
ZdaZ> co .
iVaX> coc #
hXaW> coc che
YeZZ> coffee #
fVaa> coffee .
jVaV> coffees #
fWaZ> coffees ,
mUZW> con #
fXaX> con ,
gWaY> con /
YeaY> con cho
fYaW> con ga
hXbW> con heo
jUaW> con meo
gXZY> con vit
eaaW> cong #
ZZac> cong x
eWaa> cookies .
hVZZ> ct #
hWaX> cu #
hYaV> cu hanh
hWaX> cuoc #
gVaa> cuoc khong
jVaW> cuon #
iUaY> d #
gWZY> da .
dYaZ> da ve
XkVY> dai te
XfaZ> dau #
acaX> day #
fYaX> day .
Xeaa> daylight robbery
kWaV> days #
dYYc> days ,
aScg> days .
kWaV> days ago
UXef> days at
eYaY> days in
eYaY> days late
eWaZ> days left
gVaZ> days to
fWaZ> days until
jWYX> dc #
Uhaa> de mua
eYZZ> degrees ,
eXaZ> degrees .
eWaZ> degrees and
eWaa> degrees in
dXaa> degrees outside
nUaT> dem #
WXah> dem .
WgXa> deposit .
Xeaa> deposit for
XhWZ> di #
ZeZY> di cho
Weaa> di choi
eXaY> di da
gVaY> di kham
gWZY> di luc
gXYZ> diem ,
gVaZ> diem .
hVaY> diem toan
YdZa> dien #
cbZX> dinner #
gWZZ> divided by
lVWY> do #
fYZZ> do ,
YiWY> do .
gUaa> do lanh
gUaa> do luon
hUZZ> do ma
fXaY> do ruoi
Vfaa> do xang
beaV> doi #
jVaW> don #
fYaX> done ,
iVYY> done .
gWaX> dong #
daaX> dong tien
VgZa> down for
YeZY> down from
aZfX> dozen eggs
aiaS> dua #
dTZe> dua .
XWbg> dua moi
TjZZ> dua to
kUaW> duoc #
ZZiU> each ,
RSod> each .
YXjW> each for
iXYY> each way
dcXY> eggs #
fWaY> eggs for
fWaa> emails to
acZZ> entry #
gVZZ> episodes .
Vfaa> etsy .
WhYZ> even .
Wfaa> every month
Weaa> expense .
ViZY> extra .
hUaZ> f #
kUXZ> feb #
dXaa> fever .
eYaY> fifty five
iWYY> film #
WgYa> fitted .
WfZa> fitting #
jeUU> for #
fbXX> for a
WgYa> for both
VgZZ> for bread
Xdaa> for candles
Wfaa> for carrying
Xeaa> for christmas
Wfaa> for coffee
XeZZ> for drinks
WfZa> for fuel
Xdaa> for gardening
VgZa> for gas
XeZa> for glasses
Weaa> for helping
ViZY> for her
YfYZ> for his
Weaa> for insurance
VfZa> for it
VeXd> for me
WgZZ> for medicine
WgZZ> for my
Vgaa> for october
eZXa> for one
XeZa> for paint
WfZa> for petrol
Vfaa> for school
Weaa> for soap
Weaa> for sunscreen
WfYa> for swimming
eWaa> for that
YgbV> for the
ZdZZ> for this
YfYZ> for two
Xeaa> for vegetables
XfZa> for wine
Xeaa> for yoga
gYYZ> from #
VhZZ> from a
eYZZ> from last
WfZZ> from maria
UhaZ> from me
XeZa> from mom
UiZZ> from mum
RnYY> from my
fVaa> from next
Vgaa> from selling
gUaa> from september
Thaa> from side
beXX> from the
Wfaa> from them
Wfaa> from work
kTZY> g #
dYaZ> gac cho
dZaY> game #
eXaY> games #
VgZa> gao #
WhZY> gas #
adZY> gave me
ebZW> gb #
fXZZ> gb .
hYZX> gia #
mPZZ> giam con
RlaY> giam tu
WgaY> giay ve
gWaX> gio #
lSYY> gio .
gUaa> gio da
iVYZ> gio kham
gWZa> gio nhe
hXYY> gio phong
hVaY> gio sang
hUaa> gio ve
SlYZ> giup minh
WhYZ> gloves #
eWaa> goals .
hXaV> goi #
VgaZ> goi dau
fWZa> goi ve
VgZZ> gone .
fXaY> gop #
eZYZ> got #
UiYa> gui xe
oRYW> h #
gXZX> h ,
mTWZ> h .
hWZY> h chieu
fXZZ> h dem
hWZY> h den
dYaY> h duoc
fYZY> h ma
mSaX> h sang
fXZZ> h thu
gWZY> h toi
bdYY> haha .
VjXZ> hai nguoi
hXaV> hai tram
eYaY> hai trieu
fWaZ> hang thang
gVaZ> has been
hUaZ> has the
gaYW> hay #
oRZW> het #
VgZa> hic .
eXaZ> hip #
dbYY> hoa #
XgXa> hom nay
VhYa> hom qua
Vfaa> home to
gTYd> hop #
iWaV> hop sua
fYaX> hour #
eXaY> hour shift
cWgV> hours #
lYZS> hours ,
jWZW> hours .
dXaZ> hours already
aWYg> hours at
iUaY> hours of
eYaY> hours to
fWaZ> hours today
mUaU> hrs #
hYaU> hrs ,
bWZe> hrs .
YXZg> hrs at
iXaU> hu #
cbYZ> huhu .
Vgaa> i lent
Uhaa> i owed
Ydaa> i paid
bdZX> ice creams
eYZZ> if i
jXXX> in #
UiYa> in .
bbYZ> in a
Vfaa> in coins
XeZa> in hand
acZZ> in it
eXaZ> in june
Vfaa> in lottery
YgYY> in my
WgYa> in quarters
ZdVc> in the
UiZY> in tips
XfYZ> in total
jUaX> inch #
eXaZ> inch .
Weaa> income from
XgZY> instead of
Weaa> interest .
WfZa> internet #
Vgaa> into my
UiZZ> into the
Wfaa> invoice paid
hWaX> is #
eWaa> is boring
fWaZ> is closed
fVaa> is late
gUaa> is on
fVaa> is out
fWZa> is too
cdZX> jars #
ZYiW> jars at
gYaW> k run
fYaX> k tv
gXaW> ket #
oQZW> kg #
ZYgX> kg ,
hXZX> kg .
hWaX> kg gao
dYZZ> kg of
dXaa> kg roi
ZXYg> kg x
hVZY> khach #
hWbX> khach ,
XgXa> khach lay
jUaX> khoi #
UkYY> khoi thoi
iUYa> khong .
cbYZ> khu hoi
jUZZ> khuyen mai
cWZc> kids #
cXYd> kids ,
iUaY> kids .
eYaY> kilos ,
gVaa> kilos .
fYZZ> km #
gXZY> km ,
jUZY> km .
fWaa> km on
dXaZ> km today
eYZZ> km with
nTaU> ky #
ZWZg> ky ,
mSYY> ky .
eXaZ> ky ca
gWaY> ky duoc
UjZZ> ky han
eXZZ> ky ma
fYaX> ky roi
VgaZ> kč .
nRYX> l #
iXaV> la #
iTYa> la bao
ViZY> lai #
aaYd> lan #
kWYW> lan ,
cVYe> lan .
hXaW> lang #
iVZY> last month
UhZa> last night
iWZX> lb #
eYZZ> lbs #
cZYa> left on
fWaZ> len #
aeYY> li xi
hTaZ> like .
gVaZ> likes on
VeXe> limes #
mSaV> lit #
dVZe> litres #
WgYZ> litter #
jVaW> lo #
iVaX> loc #
XgZY> lol .
jVaW> lon #
deXW> luc #
VhaY> lunch #
YeZY> lunch .
WhZY> luon .
hWaX> luot #
lUaW> ly #
iWZW> ly ca
bdZY> ly den
adYa> ma chua
iUZZ> ma minh
kWXX> ma moi
fWaZ> ma no
hXaW> mam #
cZaZ> marathon entry
gWaZ> march .
jVYY> mat #
iVaX> mau #
fWZa> mau .
gVaZ> may ,
iVZZ> may .
YeZZ> me #
fYaX> me cho
ZfaW> me chuyen
dUae> me con
hYXY> met vuong
jVaX> mieng #
eXZZ> miles #
gWZZ> miles .
gXZZ> mill lane
fXZZ> min #
kUYY> min .
gXYZ> minh ban
cbYY> minutes .
hVZa> minutes for
kTZY> ml #
gXXa> ml .
jUZY> mm #
afZX> moi #
fYZY> moi co
jWXX> moi dua
iWaW> mon #
Vfaa> monthly .
fXaY> months #
eYaX> months .
dZaY> months behind
eXZa> months old
hUaa> more days
fWaZ> more shifts
hVZZ> mosquito bites
bVfZ> mot cai
hZUa> mot ky
bbYa> mot luong
caZa> mot nam
jUWa> mot ngay
bVfZ> mot nguoi
ebVa> mot thang
ZXea> mot to
fYaW> movie tickets
Vgaa> mua nuoc
Wfaa> mua sua
Xeaa> mua thuoc
VgZZ> muc #
fYaX> mui #
fXaY> muon #
WfZZ> muon hoi
ecXX> n #
jVaW> nam #
fXZZ> nam ,
jVYX> nam .
WfZZ> nam nay
jVYY> nam roi
XeaZ> nappies #
Vfaa> nasi lemak
gWaY> nay #
dZaY> nd floor
hWaX> nd hand
dZaX> nd place
ZeXa> ne .
Zcaa> net .
gUaZ> new messages
eXZa> next month
iWZX> ng ma
jZZT> ngay #
kWZW> ngay ,
dUYg> ngay .
XXbg> ngay cong
fXaY> ngay la
hUaZ> ngay lien
kUZY> ngay nua
hUaZ> ngay qua
hVZZ> ngay roi
gVaY> ngoai #
oWaP> nguoi #
lYZT> nguoi ,
WWYk> nguoi .
jXbT> nguoi het
hXYX> nguoi ma
jVaW> nguoi toi
UZag> nguoi x
beWZ> nha .
ViZZ> nha ban
XeZZ> nha em
hXZX> nhan #
XgYZ> nhe .
cVae> nights #
bYZc> nights ,
WYZh> nights at
gYaW> nights on
fXaY> nil .
hWYZ> no #
fYaX> nop #
gWZY> not #
eXaZ> now #
afYX> now ,
kSYZ> now .
ZiXX> nua .
gWYa> nua la
YeYZ> nuoc #
VhaY> nuoc .
XeZa> nuoc mia
VhZZ> nuoc ngot
bcZX> o #
hXYY> o '
bUag> o banh
VgZa> o sieu
hbZT> of #
acZY> of a
bWYf> of em
bcZY> of it
YXeb> of my
iXYW> of the
YVbg> of them
iSYb> of us
ZeYY> off a
VhZa> off me
ZdaY> off my
Ugaa> off the
YfYZ> ok .
iVZY> on #
WjXY> on a
WgZZ> on books
XeZa> on drinks
acZY> on friday
cYaa> on groceries
Thaa> on lunch
XfaZ> on meat
YeZZ> on monday
gYXZ> on my
ZdYa> on saturday
Weaa> on shampoo
WgZZ> on socks
hUaZ> on sunday
cdXX> on the
ViYZ> on top
eWaa> on wednesdays
hXZY> or #
Vfaa> ouch .
hcXU> out of
eWaa> out there
fWaa> outside ,
jVXZ> over #
lTaW> pack #
hWaX> packs #
ZYae> packs of
eXaZ> pages left
dXaa> pages on
hVaY> paid #
Vgaa> paid .
Weaa> paid by
bWad> pairs #
gYaV> pairs of
eXZa> park road
WhYa> parking #
fXaY> pcs #
dWfW> people #
cYYd> people ,
gXYZ> people and
fWZZ> people are
ZYZe> people at
hWZZ> people came
hXYY> people in
fXZZ> percent .
dXaa> percent off
gWaY> phan #
hWaY> phan ,
iVYZ> phan .
hUaZ> phan tram
ddZV> phong #
gVaZ> photos .
iUaY> phut #
iVYZ> phut ,
nTXX> phut .
hVaY> phut roi
eZaX> pieces ,
VhZZ> pin #
YfbW> pints #
gWZY> pk #
hXXY> platform #
YdZa> please .
YeYZ> pls .
agWY> plus #
eaZY> plus the
gXaX> pm ,
jVYX> pm .
eXaZ> pm and
gWZZ> points .
WfZZ> popcorn #
gXZY> price ,
gVaZ> push ups
WfYa> q #
jUaW> qua #
WhYY> qua .
kUaW> qua trung
caaY> quan #
XeZa> quay #
fXaX> quyen #
gYaW> quyen sach
fWZZ> r #
hVZZ> r .
XeZa> rac #
ViYZ> received .
ZeaY> reduced from
YeZZ> rent #
WcdZ> rent .
WfYa> return .
bdYY> roi ,
ZhXX> roi .
UhZa> roi nha
gXXZ> room #
gVZZ> s #
gWZa> s .
kSZZ> sale con
WiZX> sandwich .
caYa> sang nay
hWaX> sao #
gWaZ> sao .
bbYa> sau #
hWbX> seats for
XfaY> second hand
Weaa> selling my
Weaa> selling the
ZXae> shares of
WfZa> shoes #
jUXa> show #
ZeZZ> size #
dbYY> so #
fVaZ> so .
gXaX> so dien
ZcZZ> so i
WgZZ> socks #
Ugaa> spent on
adZY> sponges #
XeZa> spotify #
eWaZ> squats .
gWZZ> st .
eXaZ> st of
fWaZ> steps today
VhaY> sua bot
WfZa> sua dau
jVbV> suat #
fXbX> sugars #
hXaV> ta #
gVaZ> tabs open
iWZW> tam #
hWZZ> tam hinh
hWaX> tan #
iWYY> tang #
iUYZ> tap .
hUaa> tap phim
dYaY> tb #
UiZZ> tbh .
XeZa> tea #
fVaZ> tests .
iVZY> th #
bcZY> th ,
kTYZ> th .
gYYX> th at
eXZa> th of
cfZU> thang #
daaX> thang ,
abYb> thang .
gVaZ> thang luong
ZeZY> thang nay
fWaZ> thang nua
gVaZ> thang roi
iTaa> thang tuoi
ViZY> thanks .
caZY> that was
XfaZ> thay nhot
Vfaa> the dien
cbZY> then #
hUaa> there .
iWXZ> thieu #
UiZZ> this afternoon
QlaZ> this month
bcZY> this morning
YhYX> this week
TiZZ> thit #
jTYa> thoi #
ebXZ> thoi .
bcaX> thu #
adaY> thuc an
hWaX> thung #
gWaY> thung bia
hYZW> thung mi
fYZY> thung nuoc
WgZZ> thuong #
bbYb> tickets #
aXad> tickets for
YfZY> tien an
Weaa> tien ban
Weaa> tien banh
ViZY> tien cong
Weaa> tien di
Weaa> tien dien
XeZa> tien gao
Weaa> tien hoc
Vfaa> tien lam
TjYa> tien mat
YfZX> tien nha
UiXa> tien nuoc
WfZa> tien rau
Ugaa> tien sua
Wfaa> tien thiet
Xeaa> tien thuoc
Weaa> tien tra
VgZa> tien vay
Uhaa> tien ve
VgZa> tien viet
VhYa> tien xang
kWaU> tieng #
iYZV> tieng ,
eSYg> tieng .
eZaX> tieng dc
gYaW> tieng duoc
gUaa> tieng met
fWaZ> tieng roi
Uhaa> tieu vat
hXaX> till #
XXaf> times ,
jVYX> times .
fYZY> times and
iTaZ> tin nhan
XeZa> tip #
TlZX> tip .
VhZZ> tips .
rPYW> to #
YWZh> to ,
fWaY> to .
aeaW> to a
WfaZ> to airport
Weaa> to anna
Weaa> to charity
YeZa> to get
gYXa> to go
hVbX> to loi
Vgaa> to me
acZZ> to my
Vfaa> to sam
VfWe> to the
hYaV> to ve
aeZX> today ,
ZdXb> today .
Weaa> today from
XfZZ> together .
cdZV> toi #
fXaZ> toi .
gYYZ> tong #
daZZ> tonight .
UjXa> total .
Xeaa> towards the
daaW> towels #
jUaY> tra #
TjYZ> tra da
XeaZ> tra minh
fWaY> tra no
hVaY> tra tien
kUaW> trai #
TiZa> trai cay
fZaW> trai dua
hWYY> train cost
gXaX> train tickets
iUaX> trang #
gVaa> trang .
eXaZ> trang nua
iTaa> tre .
gXZY> tren #
XeZa> troi oi
bcYZ> trong #
Vfaa> trua nay
ZeZY> trung #
ZcZa> trung .
gWaY> tu #
Xeaa> tu ban
kVaV> tuan #
jUZX> tuan .
XfaY> tuan nay
iUZZ> tuan nua
iUaY> tuan roi
gXaX> tuoi #
lSZY> tuoi .
gXaX> tuoi moi
hVYa> tuoi roi
iWaW> tuyp #
WjXY> two days
Vfaa> ty !
WgZZ> ugh .
hWZY> units .
fVaa> unread messages
Xeaa> up .
eXaZ> up a
cbaY> up front
Uhaa> usdt .
fWaZ> v #
WhZZ> va do
hVaX> vay #
mTaV> ve #
daaX> ve .
Tiaa> ve roi
YgaV> ve xem
jUbW> vi #
Ugaa> vi lam
kTaX> vien #
iTZa> view .
bgWX> voi #
Vfaa> voi chi
Vfaa> voucher .
Uhaa> vs con
eYaY> vua gui
jTaY> w #
hWaY> was #
Thaa> was for
gVaa> was late
WfZZ> water #
XeaZ> water .
fXaY> ways so
fXaY> weeks #
hYaV> weeks ,
hXZX> weeks .
eWaa> weeks ago
fVaa> weeks pregnant
fWaZ> weeks to
Tiaa> went on
bbaY> went out
fWZa> when i
VgZa> wine #
WfZZ> wipes #
hXXY> with #
VhYa> with my
ZcaZ> with the
gXaX> wks #
YYae> words at
WfZa> worth .
Wfaa> worth today
aHli> x #
iZZU> x coffee
WfaZ> xang #
iVaX> xe #
VhYa> xong .
WgYZ> xx .
dYaZ> year .
gXaY> years .
fXaZ> years at
eXaa> years old
YgYZ> yesterday .
gXaY> yr old
hXYY> £ #
WiYZ> 😭 .
afWY>!
hbXV>#
iWXY>$
sOYX>%
hWZX>'
TmXX>(
daVc>)
cWZe>*s
VnVW>+
bgXW>,
fZZX>-
ZcZZ>.
ZTpT>/
ZiZV>:
jcUU>=
agXY>>!
dbZX>>#
XcXe>>$
XgZY>>&
agYW>>'
ZdaY>>(
YiXX>>)
XgZY>>+
gQae>>,
dbYX>>-
acZZ>>.
fYZY>>/
ecZV>>:
lVZV>>=
fXZZ>>?
RVek>>@
dhVV>>a
hWZX>>ae
adZY>>after
TjZZ>>afternoon
fZXZ>>again
lVZV>>ago
XeaZ>>airport
ZgXZ>>all
hVaZ>>already
ZeaX>>am
bgYV>>an
ifXQ>>and
WiZY>>anh
XeZa>>anna
WZcc>>ao
gVaZ>>are
eYaY>>as
RKlo>>at
gXZY>>aud
gXYZ>>b
hZXY>>ba
agXX>>baby
kSZY>>bac
afYY>>back
XebY>>bag
ZfYX>>bags
bgYV>>ban
cdYX>>bang
ZbWe>>banh
YddW>>bao
XhZX>>bap
eVeX>>bat
eWaa>>battery
hYYY>>bay
cZeV>>be
XgYY>>because
gVaZ>>been
ViZY>>beer
hVZY>>before
fXaY>>behind
eZZY>>ben
cbYY>>benh
fYZY>>between
daaX>>bi
ddZW>>bia
bbaY>>bien
gWZZ>>biet
bcYZ>>bike
acaX>>bill
bbaX>>bim
ccYY>>binh
hVZZ>>bites
abXc>>bo
daaX>>bon
dcZX>>bong
UiZZ>>books
eWaa>>boring
Ugaa>>borrowed
fZYY>>bot
UjXZ>>both
YfZY>>bottle
WjYX>>bread
iVYa>>bring
ZeZY>>bulb
agZV>>bun
ZViY>>buoi
eYaY>>buon
WhYZ>>bus
fZaW>>but
fZXY>>by
gdXU>>ca
dXfV>>cai
fWZZ>>calls
hYZX>>cam
cYWd>>came
fZYY>>can
fWaZ>>cancelled
ViZY>>candles
cfWX>>canh
dbYY>>cao
ZgXY>>cap
Weaa>>car
WhZY>>card
aeYX>>cards
Weaa>>carrying
YbYd>>cash
XhYY>>cat
gXYZ>>cau
bdYY>>cay
VhaY>>cf
ZfZX>>cha
hUZa>>chac
WgZZ>>chair
eaZY>>chan
fYZY>>change
adZY>>chao
Weaa>>charity
adZY>>chau
fZYY>>chay
eaaW>>che
hWYZ>>check
WhZY>>cheese
gaXX>>chi
jXaU>>chia
ebYX>>chieu
WhaX>>childcare
hVZZ>>chinh
dZZZ>>chiu
hdXT>>cho
VhaY>>chocolate
UjXa>>choi
daZY>>chong
afYX>>chu
hYWY>>chua
eYYZ>>chuc
acYa>>chung
gXaW>>chuoi
fXZZ>>chup
ZgaV>>chuyen
ViYZ>>cinema
YeaX>>city
dbZY>>class
fXaZ>>closed
bbZY>>clothes
jZYU>>co
YgaX>>coc
hWaY>>code
dfYT>>coffee
Zcaa>>coins
WkYW>>com
hSba>>con
WaUl>>cong
hWYY>>cost
aeYY>>course
YeZY>>cream
bcZX>>creams
WiXa>>cty
faZW>>cu
dcZW>>cua
fZYY>>cung
eXZZ>>cuoc
ZgaV>>cuoi
acaZ>>cuong
WhZY>>curtains
hWaX>>d
ZhYW>>da
Weaa>>dad
hYYX>>dai
beYX>>dam
bbZY>>dan
gYZX>>dang
WhYZ>>danh
iVaX>>dao
gZYX>>dat
cfWX>>dau
bUga>>day
bfXX>>days
mUZV>>dc
kVXY>>de
Weaa>>delivering
cbYY>>delivery
fVfV>>dem
ahYW>>den
fYYZ>>dep
fcXW>>di
gYaX>>dia
VfaZ>>diapers
TdZf>>dich
eXaZ>>didnt
bfYX>>dien
baaY>>dieu
VhaY>>dinner
eeXV>>do
eZaX>>doanh
ViYa>>dog
kVXY>>doi
hWaY>>don
dXYd>>dong
bcZZ>>dont
eXaZ>>door
cbZY>>down
YgYX>>drinks
Wfaa>>driving
fbXX>>du
jZXV>>dua
iVYZ>>due
kUYY>>dung
oUaT>>duoc
cdXX>>duong
dZaY>>e
cYXc>>each
eaZX>>early
ZaeW>>eggs
eXWd>>em
fXYa>>entry
fWaZ>>every
VgaZ>>extra
gVaZ>>f
XhYY>>fee
UhZa>>fees
WgZZ>>finally
YfZY>>five
YeYa>>flat
gXZY>>floor
XgYY>>flowers
YgaW>>food
aahT>>for
acZZ>>forty
WgaY>>free
bcZY>>friday
ZcZZ>>from
YaZe>>front
WgaY>>fruit
WhYZ>>fuel
eZaW>>ga
hVZa>>gallon
ZeaX>>games
fcZV>>gao
Xdaa>>gardening
cbXZ>>gas
XgZY>>gave
fWaZ>>gb
YgZX>>gel
XeZa>>get
ZbWe>>ghe
eaZX>>gia
hVaY>>giam
ceXX>>giao
UiYa>>giat
XhYY>>giay
hZXX>>gio
jVYZ>>giong
WhYa>>giu
XiZX>>glasses
cYdX>>go
bcaY>>goc
cdZX>>goi
aVaf>>gop
ecZV>>got
XhZY>>grab
WgaZ>>gran
caZa>>groceries
ceZV>>gui
WgaZ>>gym
jVYY>>h
aeXZ>>ha
ZdaY>>had
jVaW>>hai
bdZX>>haircut
aZWe>>half
ccYX>>han
agZW>>hand
dcaW>>hang
ceZV>>hanh
daZY>>has
fWZZ>>have
jVYY>>hay
ebXX>>he
YWjX>>head
Wfaa>>helping
hWXa>>hen
gZZW>>heo
WjXY>>her
cbYZ>>here
mWZT>>het
XfaY>>hiem
lSYZ>>hinh
XhYX>>his
fbYW>>ho
aiYV>>hoa
ZiWY>>hoc
ceXX>>hoi
cbZY>>hom
gXXZ>>hon
eZaY>>hong
bZdW>>hop
eQce>>hour
ZeYa>>hours
hVbX>>hpg
eSgY>>hr
XZhX>>hu
XfZa>>hue
fVaa>>humidity
hWYZ>>huong
gbWX>>i
WhYZ>>ice
daYZ>>im
hdWU>>in
bcaX>>instalment
XhZX>>insurance
ViYY>>internet
gXYZ>>is
ddXX>>it
dYZZ>>its
XgaX>>jean
fWaY>>job
dZZZ>>june
hZZV>>k
ZfYZ>>karaoke
VhZZ>>ke
XkXV>>kem
SjZa>>keo
YYbc>>kg
gXZZ>>khac
hbZU>>khach
dcYX>>kham
WfZa>>khan
ccYY>>kho
ZgZW>>khoa
YfaY>>khoan
kTZZ>>khoc
fZXZ>>khoi
lTYY>>khong
VdeZ>>kid
dcZX>>kids
hUZa>>kieng
fWZa>>kilo
gXYZ>>ko
fWdX>>ky
lYYU>>la
ceZU>>lac
fbYW>>lai
cdYX>>lam
fUeX>>lan
gXZZ>>lane
gXaX>>lanh
bZdW>>last
kVYY>>late
WiZX>>lau
WhZY>>laundry
gbXV>>lay
daZY>>left
Ugaa>>lemak
hYYX>>len
Vgaa>>lent
fXaY>>lets
ccZW>>lich
eYaY>>lien
eaZY>>like
YeaY>>line
acYZ>>linh
hVYa>>lit
ebWY>>lo
faZW>>loi
gZYX>>lol
YhZW>>lon
ZcaZ>>long
fXaZ>>lop
ZdYa>>lost
ccYX>>lot
Vgaa>>lottery
hYaW>>lua
iaXV>>luc
ZfYY>>lunch
caZZ>>luon
hXZX>>luong
lUWZ>>ly
kVXZ>>m
mXWU>>ma
YfYZ>>mac
hWaY>>made
jVXZ>>mai
VgZa>>makeup
bZWf>>mam
ccYX>>man
iXaV>>mang
WfZZ>>maria
fcXX>>mat
dVYe>>maths
jXYW>>may
adVc>>me
XgaX>>meat
VhZZ>>medicine
kUaW>>meo
iTaZ>>messages
daXa>>met
cgYU>>mi
XeZa>>mia
VgZa>>milk
adYZ>>mine
gaXX>>minh
gWaY>>minute
eZXZ>>mo
bUSn>>moi
WfZa>>mom
YeZZ>>monday
ZcaZ>>money
fYaY>>monitor
ahWX>>month
bcZY>>morning
faXX>>mot
beaV>>mu
beYX>>mua
XgZZ>>mum
ZdZa>>mung
hXZX>>muoi
bcaX>>muon
YeZa>>my
YgZW>>n
edWX>>nam
dZZa>>nao
aeYX>>nau
beXY>>nay
bdZY>>ne
fYYa>>need
ZeaW>>nem
acYZ>>nen
bbaY>>net
bcZY>>new
jSaZ>>next
fZXY>>ng
iWaX>>ngan
hVfU>>ngay
lSZZ>>nghe
ZhYX>>nghi
dbaW>>nghin
fWYa>>ngo
gXaX>>ngoai
VhZZ>>ngot
hVaX>>ngu
ZYhV>>nguoi
gaYW>>nha
gVaZ>>nhac
WfZa>>nham
haXW>>nhan
WhZY>>nhat
ZdaY>>nhau
dZZZ>>nhe
fXYa>>nhieu
iVXZ>>nhin
XfZa>>nho
XfZY>>nhot
fYXa>>nhu
XYjW>>night
iZXX>>no
ccXY>>noi
hXYZ>>nong
VhZZ>>noodles
efWW>>nop
fbXX>>not
ZdZZ>>nothing
hYYX>>now
jXZW>>nu
lUYX>>nua
XkWX>>nuoc
bXgW>>o
dYZa>>of
hYYX>>off
WhZY>>oi
YiXX>>oil
bcaX>>ok
jUZY>>old
cbaX>>om
gcYU>>on
eYZZ>>once
ZdcW>>one
bcaX>>ones
afZX>>ong
acaY>>only
iUaZ>>open
gXZZ>>or
bbZY>>order
cZXc>>out
fWaa>>outside
eYaY>>overtime
Thaa>>owed
WZgZ>>pack
XeZa>>pads
WgXb>>paid
WfZa>>paint
WgZa>>pair
YeYZ>>parking
XgZY>>pass
hXYX>>pay
bcaX>>payment
ViYa>>petrol
iWYZ>>phai
dbYY>>phan
eYaZ>>phat
bfYW>>phi
hUaa>>phim
cdYW>>pho
kVYX>>phong
WfZa>>photos
ZgZX>>phu
bcaX>>pin
fYaX>>place
dYaa>>please
fWaa>>pregnant
adZY>>put
accW>>qua
bfWY>>quan
WgZa>>quarters
WhZY>>quat
fZYY>>quay
UhaZ>>que
ccYY>>quy
iVYZ>>r
kWYX>>ra
eaXZ>>ram
bdXZ>>rang
TmXZ>>rau
Weaa>>rent
VgaZ>>repairs
afZW>>rice
fXZa>>road
Xeaa>>robbery
fWVe>>roi
UiYa>>rua
dbaW>>run
lUZW>>ruoi
XhXZ>>sac
WlXW>>sach
fZYY>>said
caaY>>salary
eZXZ>>sale
Vfaa>>sam
XgYZ>>san
hbYV>>sang
hWYY>>sap
ZdYa>>saturday
lUZW>>sau
eXaZ>>says
YgZY>>school
ZdZY>>second
VgaZ>>selling
WdYd>>sent
hUaa>>september
bWeY>>set
UhaZ>>shampoo
bZeW>>share
beXY>>she
gWZY>>shift
fWaZ>>shifts
UkXZ>>ship
XhZX>>shoes
bdZY>>shop
afYX>>side
SkYa>>sieu
eXaZ>>since
fZaW>>sinh
aeZX>>size
XgZY>>snacks
iaXV>>so
WgZZ>>soap
ViYZ>>socks
ZbYc>>sold
ZfaW>>son
caZa>>st
adaX>>stamps
fVaa>>staying
jTZZ>>still
VlYV>>sua
YfXa>>suat
gWZZ>>summer
ZeYY>>sun
iUaZ>>sunday
Vfaa>>sunscreen
gXYY>>supply
YgZY>>swimming
ccYY>>t
YfZY>>ta
acZZ>>tablets
YgXZ>>tai
eXaa>>tall
deYU>>tam
fXZY>>tang
WkYX>>tap
bcZY>>tape
fYXa>>tat
YeaZ>>tau
cdYX>>tax
TiZa>>taxi
adYZ>>tay
YjVY>>te
XhYX>>tea
Ydaa>>tell
caaZ>>ten
VgZa>>term
XfZZ>>tet
iTaZ>>than
hYZX>>thang
gXYY>>that
aeXZ>>thay
agXY>>the
WfZZ>>their
XaZe>>them
cdYW>>then
eYZZ>>there
cUbd>>they
kWYW>>thi
ZcZZ>>thiet
fcYV>>thieu
bXWg>>this
XhZX>>thit
dfWW>>tho
jXYW>>thoi
XhZY>>three
Wfaa>>thru
icWV>>thu
cbaX>>thua
ZeYZ>>thuc
ccaW>>thue
cbXZ>>thung
aeZW>>thuoc
afaV>>thuong
dYZa>>tickets
agZV>>tien
YgZX>>tieu
YeaY>>time
iVZY>>tinh
SnXY>>tip
UkZY>>tips
fVeV>>to
dbaW>>toan
YeZY>>toast
eZYZ>>toc
ZYVh>>today
lWXW>>toi
dXaa>>told
dbaW>>tom
eZaX>>tomorrow
gWaX>>ton
jVYX>>tong
hUZZ>>too
adZY>>took
VjYY>>top
beZX>>total
lTZW>>tr
geWU>>tra
WiZX>>trai
XhYZ>>train
hYaV>>tram
eaXZ>>trang
XgZY>>trau
aaXd>>tray
hWZZ>>tre
aVZg>>tren
kWaU>>trieu
daZY>>troi
iWXY>>trong
dbZX>>tru
aeZX>>trua
deYV>>trung
ZhYX>>truoc
ZiYV>>tu
aaVf>>tuan
fbXX>>tui
kTZY>>tuoi
fYaX>>tv
XjXX>>two
dZZZ>>ty
UiYa>>ung
gWaZ>>until
ebZX>>uong
gaWY>>up
gVaZ>>ups
gXYa>>us
fXaY>>usd
fZWa>>used
WfZa>>va
TeYf>>vai
eaYX>>van
kXZV>>vang
gXZY>>vao
ccYY>>vat
gZXY>>vay
eeWW>>ve
WhZY>>vegetables
hWYZ>>vi
ceYW>>viet
hZYW>>vit
VhZZ>>vitamins
faYX>>vo
ZWWj>>voi
bdZX>>vong
bbZY>>vu
dbXZ>>vua
iXXY>>vuong
gWaY>>wait
eXaa>>walked
deXW>>was
WgZY>>wash
adYZ>>watch
bfXX>>water
Ycaa>>wave
gaXX>>way
fZYY>>we
eWaa>>wednesdays
edWW>>week
fYZY>>went
WgaY>>were
fZZX>>what
fWaY>>when
VhZZ>>wine
eVYe>>with
gVaa>>without
UgaZ>>wk
caZZ>>won
XfaZ>>work
YeYZ>>worth
VPco>>x
TmXY>>xang
UiXc>>xe
cfZU>>xem
dcYX>>xi
caaY>>xin
ZfZY>>xoi
nRZY>>xong
bcYZ>>xuat
gWZa>>xuong
adZZ>>xx
eZYZ>>year
eaaW>>yen
WhZY>>yoga
fZZY>>you
ZaXf>>£
YfaX>>€
eYZZ>?
XiVa>@alcohol and going out
gdVW>@asking
XhVb>@baby things
ZjYU>@bills phone and internet
fYVc>@buying
XccZ>@car fuel and parts
XdZb>@clothes and shoes
deWW>@correcting
cfVY>@cosmetics and hair
bcUd>@deleting
WjaV>@drinks
bcWb>@electronics
eXUf>@family
deVY>@feelings and greetings
XXbe>@friends and flatmates
edUa>@games music and films
YeZZ>@gifts and occasions
ccWZ>@giving money
adVc>@groceries
jOYe>@health and units
eeWW>@hobbies and garden
ZeYZ>@household things
cfYV>@insurance taxes and fees
ddYW>@loans and debts
YlWW>@meals and snacks
dgXU>@medicine and doctors
eYUe>@people and firms that pay
cgWW>@people one pays
aeUc>@pets
gcXV>@places
dcWa>@receiving money
bgWW>@refunds and paybacks
faXZ>@religion and donations
ZbfU>@rent and housing
ZjXU>@repairs and services
cbWc>@savings and investments
cdUa>@school and books
bYac>@selling and takings
edYV>@shops and brands
dZWc>@sports
ZfXY>@subscriptions
eYXb>@times and dates
beWZ>@tools and materials
ZdYb>@transport
bdVb>@travel
ZjXU>@wages and income
daVc>@weather and sport results
hcVV>@wishing and planning
ZeUd>@work done for others
WRjd>a
hWaX>adul*
hXaX>adults
YiYX>afte*
XhYY>after
ebYX>agai*
cbYY>again
ccYZ>air
ZgWY>all
WhYZ>also
XhXa>alto*
XhXa>altogether
oTZV>am
accW>an
bjTX>and
kVZW>anh
ZXWi>ao
XUgd>apie*
WUgd>apiece
ZdZZ>arri*
Vgaa>arrived
adYZ>as
UZXj>at
acaY>away
kVZW>b
XcXd>ba
hWaX>babi*
gWaY>babies
TlXY>back
cbYY>bag
dQgb>bags
aTZi>bai
cUYg>bale*
cUYg>bales
abWe>ball*
ebYY>balloons
YcXd>balls
dSXi>ban
afZW>bana*
bdaW>bananas
ZgWY>bang
beYW>banh
abYc>bao
caZZ>bar
dUae>bat
bdXZ>batt*
adXZ>batteries
dcYX>bay
WgYa>bc
bSZi>be
WiYX>beca*
XiZX>because
adZX>bed
iWZW>bedr*
gXaY>bedroom
TgXe>beer
cbaX>beer*
cbaX>beers
afXY>befo*
afXY>before
jWYX>ben
gXaY>benh
daYZ>betw*
eZYZ>between
jUYY>bi
iWaV>bich
aeZX>bill*
iWZW>binh
kXaT>bo
YfZY>bob
beZW>bong
ZeZY>bonu*
ZdZY>bonus
bbaY>book
beaV>book*
eaaV>books
gYXZ>bot
iWaW>bott*
iWaW>bottles
ZeZY>bowl
ZVdd>boxe*
ZVdc>boxes
ViZX>brea*
VgaZ>bread
VhZZ>breakfast
XfZZ>brus*
XfZZ>brushes
hWZY>btc
XgYZ>btw
jSYc>bua
ebYX>buc
ZfZY>buck*
fWaZ>bugs
UhYa>bun
lSYa>buoc
cQZj>buoi
WhZZ>burg*
gZXY>bus
lUXY>but
XeZa>butt*
XeZa>butter
hZWY>by
bkWT>ca
VkWZ>cab
VfZa>cafe
jOXh>cai
YgZY>cake
aeYY>call*
UhZa>cam
VjZX>came
WhYZ>camp*
edaS>can
Zaca>cand*
Wbda>candles
ZhZV>canh
fWaZ>cao
afZV>cap
XgYZ>car
WiYY>card
dbYY>card*
cbYY>cards
UjZY>carr*
WgZY>carrots
ZWZg>cars
VkWZ>cash
agYW>cat
iWZY>cats
kXYW>cau
mVaU>cay
bcaY>cha
iSaa>chac
iZZU>chai
eWYc>chai*
eWYb>chairs
VgZZ>chan
caaY>chan*
caZY>chang
YaZd>char*
kUZW>chau
daYY>chay
UiYa>che
caaZ>chee*
mVYW>chen
fXXa>chi
iZYW>chia
ZeZY>chic*
deZV>chie*
iWZX>chiec
afZW>chieu
bZYd>chil*
aXad>children
hXaW>chin
VhaY>chip*
eeXV>cho
WfZa>choc*
hXZX>choi
hZXW>chu
ccXZ>chua
gXYZ>chup
ddaU>chuy*
ddaU>chuyen
XfZZ>cine*
XfZZ>cinema
TbYi>ck
hXaW>clas*
gXaX>classes
ZeaX>clea*
kWbT>clip
pSYV>cm
kYWW>co
hYaV>coc
daXa>coff*
bdZX>coffee
eXYb>coffees
fWaa>coi
YdZZ>coll*
VhZa>com
gWZZ>come*
gWZZ>comes
Vgaa>comp*
hZXY>con
WgZZ>cond*
eZXa>cong
bcYZ>cont*
gVaZ>cook*
gVaZ>cookies
bXZd>copi*
bYYd>copies
WgYa>cos
XfZZ>cott*
XfZZ>cotton
aeYY>coun*
VgZZ>council
jUbW>cp
WgZa>crea*
fYaW>cred*
hWaX>credits
XgZY>cris*
XfZY>crisps
fXZY>croi*
hVZZ>ct
jXZV>cu
hXZX>cua
iWaX>cuc
eZYZ>cung
mTaV>cuoc
ccYY>cuoi
lUaV>cuon
cVYf>cupc*
fcXW>cups
WgaY>curt*
WgaY>curtains
gXaX>cuts
Wfaa>cuz
kVaV>d
agYW>da
aiVX>dai
bcYZ>dan
jVZY>dang
cbZY>dao
ebZW>dat
ZiZU>dau
iaYV>day
Xeaa>dayl*
Xeaa>daylight
eMfg>days
jWYX>dc
beWZ>de
kTZY>degr*
kUZY>degrees
cZXc>dem
YhXZ>depo*
XhXZ>deposit
ceXX>di
oQXY>diem
XfZZ>dien
VhZZ>dies*
WgZZ>diesel
cbZY>dinn*
cbZX>dinner
fXZZ>divi*
gWYZ>divided
fdWW>do
eWZb>dogs
gaZV>doi
jZZT>don
dcYX>done
ebYW>dong
Uhaa>dont
YgZX>down
YWec>doze*
YWed>dozen
aeYX>dres*
WgaY>drin*
WgaY>drinks
hWaY>drop*
hVaY>drops
ebYX>du
baVf>dua
fZYY>due
jVWZ>dung
mSaW>duoc
YfZX>duon*
ZfZX>duong
UQpb>each
ZeZY>earl*
ZeZY>early
WgZZ>earn*
WgZZ>earned
iZXW>eggs
UiYa>elec*
hTYb>em
fVaa>emai*
fWaa>emails
aeYZ>entr*
aeYZ>entry
gWZZ>epis*
gWZZ>episodes
Vgaa>etsy
ViYZ>even
YYZf>even*
YYZf>evenings
WhZY>ever*
VhZY>every
bcaX>exam
Wfaa>expe*
Weaa>expense
YiYW>extr*
YiYW>extra
iUaZ>f
kUXZ>feb
YgZX>fee
dXaa>feve*
dXaa>fever
eYaY>fift*
eYaY>fifty
bcaX>fill*
iWYY>film
cZaZ>finally
dZaY>firs*
dZaY>first
YgYY>fitt*
ZeYY>fitted
WfZa>fitting
ZdZY>flig*
bbaY>flights
eaYX>floo*
VjYY>foam
jUZY>foll*
iVZY>follow
XgZY>foot
ZiXW>for
daZX>frie*
XjVZ>from
kWXX>ft
VhZZ>fuel
pPYY>g
WfZa>ga
eXaZ>gac
iWZY>gal
fYZX>game
eaZW>game*
eaZW>games
VhZa>gao
ebXY>gap
VjYY>gas
acZY>gave
iYYV>gb
fWZZ>get
iXbV>ghe
gaYW>gia
hXZX>giam
aeYX>giat
ZfYY>giay
qOZX>gio
WVdg>girl*
XVdf>girls
WfZZ>giu
XhYZ>giup
WhZY>glov*
XgZZ>gloves
bdYY>glue
iUZZ>go
fVaZ>goal*
fWaZ>goals
gXZY>goc
gbaU>goi
VhYa>gom
ViZZ>gone
bfaU>gop
dcXY>got
ccZW>groo*
dZZY>gros*
dZZZ>gross
dXYd>gues*
dWYd>guests
afYX>gui
fXaZ>guy
hXaW>guys
rQXW>h
ccYY>haha
ecYV>hai
TgYe>hair*
WgZa>haircut
acZa>half
ZdaY>hand
ZdaY>hand*
faZW>hang
TjZZ>hanh
hWZY>has
bcYZ>hat
hXaW>hats
gaYW>hay
YhYX>he
XWed>head*
YWed>heads
hXZX>hen
iVZZ>here
nSYW>het
VgZa>hic
fXaZ>hip
YfaY>hit
jUaX>ho
cdYY>hoa
ZdaX>hoc
YjXW>hom
VgZa>home
jVXY>hon
jUYZ>hong
hRYe>hop
VhZZ>host*
aZXe>hot
WgZZ>hote*
XgZZ>hotel
jUaX>hour
gPec>hour*
gPdc>hours
VXgb>hous*
VWhc>houses
cVZe>hr
hRYe>hrs
aWXh>hu
ccXa>huhu
YhXY>i
cdZW>ice
iXXZ>if
fZXZ>im
eeTa>in
oSZV>inch
Xdaa>inco*
Xeaa>income
XhZY>inst*
XgZY>instead
WgZZ>insu*
WgZZ>insurance
TjYZ>inte*
WgZZ>interest
VgZa>internet
TkZZ>into
XfaY>invo*
WfZa>invoice
kVZX>is
fYZZ>it
XXga>jars
hWZZ>job
gXZY>june
kVaV>k
WgZZ>ke
VhaY>kem
ZdYa>keo
iVaX>ket
eaYY>keu
hLed>kg
fdXU>khac*
feXU>khach
VgZa>kham
XeaZ>khi
gWaX>khoa
eYaY>khoa*
deWX>khoi
daYa>khon*
eZYa>khong
fZWZ>khu
jUZZ>khuy*
jUZZ>khuyen
eXaY>kid
gXWa>kids
kWYX>kilo
iUZY>kilo*
iUZY>kilos
dZZZ>kim
oQYY>km
YdZZ>ko
fXaY>kwh
iSXc>ky
VgaZ>kč
oRYW>l
mUYW>la
YgYY>lai
ccYY>lam
gVWd>lan
hXaW>lang
ebYX>lanh
bdZX>last
fWaZ>late
gWaZ>late*
dcYY>lau
gZZW>lay
dReb>lb
iXZW>lbs
ceYW>le
hZXX>left
dZaZ>lemo*
eYaZ>lemons
acaY>len
jWZX>leng*
iWZX>lengths
cZaZ>less
aWZf>less*
aWaf>lessons
aeYY>li
gZYY>ligh*
lSZY>like
hUaZ>like*
hUaZ>likes
VeXe>lime*
VeXe>limes
pQZV>lit
fTYe>litr*
gUXd>litres
WgYZ>litt*
WgYZ>litter
haaU>lo
UbZg>load*
eVeX>loav*
dVeY>loaves
ccaW>loc
hWaX>loi
ZfZY>lol
nUaT>lon
fdYT>lop
gbXW>luc
ZgZX>lunc*
WhZX>lunch
XgZY>luon
XfaY>luon*
XgaY>luong
kUaW>luot
nVYU>ly
jVZY>m
mYUW>ma
dYaa>mac
lUbV>mam
gZYW>man
fXaY>mara*
fXaY>marathon
hWZY>marc*
hWZY>march
gbXX>mat
XfaY>mats
WhYZ>matt*
iWZX>mau
gaZV>may
hVZY>mb
ZeWb>me
mUXX>met
XaZe>metr*
aXZe>metres
jVXZ>mg
XgaX>mi
fbYW>mien*
faZW>mieng
hYYX>mile*
lUYX>miles
VhZZ>milk
gXZZ>mill
pRYW>min
dXVf>minh
jVYY>mins
iZXX>minu*
dbYZ>minus
jXXX>minutes
fWaa>miss*
oSYX>ml
oSYW>mm
gbbS>moi
kWaV>mon
gaZV>mont*
bdaX>month
lUaW>months
iYZW>more
hVZZ>mosq*
hVZZ>mosquito
cXhV>mot
gVaZ>move*
fYaW>movi*
fYaW>movie
YhYX>mua
WiZX>muc
mWYV>mui
dZaY>mum
adZZ>mung
dcYX>muon
iWYX>muon*
iWYX>muong
XhZY>my
ahWW>n
kYXV>nam
fYYZ>nang
bdZX>napp*
bdZX>nappies
Vfaa>nasi
YfYZ>nau
mTZW>nay
oTZU>nd
bgYU>ne
bbZY>need*
aeYY>net
bZXe>new
hUZZ>next
bTXi>ng
kRYb>ngay
kTXa>nghe
faaW>ngoa*
faaW>ngoai
ddWZ>ngoi
fXaY>ngua
cUXh>nguo*
dUXg>nguoi
edXX>nha
iVZY>nhac
bUYh>nhan
WhYZ>nhe
hVZZ>nhie*
hUaZ>nhin
ddWX>nho
cbZY>nhu
YdaZ>ni
aYWg>nigh*
aVYh>nights
hVaY>nil
cdYX>no
cgYV>noi
WfZZ>nood*
XfaZ>noodles
kWYW>nop
hWZY>not
gbXW>now
hcVX>nua
SmYY>nuoc
gWVd>o
bXac>of
ZhXX>off
YfYZ>ok
dbZX>old
adaX>oliv*
bjVW>on
kVZX>ong
XgZY>only
iWZY>or
Wfaa>ouch
gdXU>out
gVaa>outs*
eWaa>outside
fZXY>over
hWZY>oz
iRYd>pack
fTYe>pack*
cVYe>packs
gTYd>page*
gTYd>pages
ddXX>paid
adaX>pain*
hXZX>pair
cVZe>pair*
cVZe>pairs
bdZX>pape*
hWaY>parc*
hWaY>parcels
fXZa>park
YgXY>park*
YgYY>parking
beYX>part
ZbYc>pass*
hVYa>past
gWaY>pcs
fPec>peop*
fPec>people
ZZWg>per
hWZZ>perc*
hVZZ>percent
gXaX>pers*
oSYV>phan
jUZY>phat
XhZX>phi
gZZW>phie*
cZWe>phon*
WfaZ>phone
cXWe>phong
gXZX>phot*
gXZX>photos
WgZZ>phu
rPXX>phut
fXaY>pian*
acZa>pick*
jWZW>piec*
hWaX>piece
hXZX>pieces
XiZW>pin
aebV>pint*
aebV>pints
eaYY>pizz*
iWZY>pk
fXaX>plan*
fYaX>plants
cWXf>plat*
hYYY>platform
YeZZ>plea*
YeZZ>please
YeYZ>pls
bjVV>plus
oTYV>pm
gXYY>poin*
iVZZ>points
WfZZ>popc*
WfZZ>popcorn
afYX>post*
acZZ>pota*
bXZd>ppl
iWZX>pric*
jWZX>price
acXb>prin*
cYYc>prints
gVaZ>push
XfYa>q
fXXb>qua
beaW>quan
TjYa>quay
iWaV>quye*
iXaV>quyen
kTZY>r
bcXZ>ra
XeZa>rac
WgZZ>raff*
WgZZ>raffle
ZdaY>ram
VjXZ>rau
kUZX>rd
adYZ>re
XiXY>rece*
UiYZ>received
beYX>red
ZeaX>redu*
ZdaY>reduced
UgdX>rent
YgZY>retu*
WfZa>return
adaX>returned
hWaX>rl
haWX>roi
ccZY>roll*
hXXZ>room
iXXY>room*
iXXX>rooms
iVYZ>ruoi
jYWX>s
YfYY>sac
kSZZ>sale
WjYW>sand*
VjYY>sandwich
fZYY>sang
mTZW>sao
gXaX>sap
bcZY>sat
beYX>sau
WeYd>scar*
faZW>scho*
abWd>scre*
eYZZ>screws
jVZW>seat*
iVaW>seats
ecYW>seco*
aeZX>second
hWYZ>seconds
hXYZ>secs
adYZ>sell*
Ugaa>selling
ccYY>sent
XgaY>serv*
WfZZ>service
hXaX>sess*
gXaX>sessions
bWZe>set
YXZf>sets
bWZe>shar*
bWae>shares
YdZZ>she
cUZe>shee*
dXaa>shif*
dYaa>shifts
VgYa>ship
bZYc>shir*
dXZc>shirts
YfZY>shoe*
YfZY>shoes
gYZX>shor*
hVYa>short
jUXa>show
YfZY>show*
UhaZ>sieu
fYZZ>sinc*
fYYZ>since
UhYa>sinh
YeZZ>size
YgZY>slee*
YfZY>snac*
acZZ>snacks
jaWV>so
WgZZ>soap
ccZX>sock*
ccZX>socks
UYee>sold
bbaY>some*
hWaY>something
eYXa>song
YgaX>spen*
YgaW>spent
hUZZ>spli*
hVZZ>split
adZZ>spon*
adZY>sponges
gXZY>spoo*
XeZa>spot*
XeZa>spotify
WfZa>spri*
hXYZ>squa*
eWaZ>squats
lUZW>st
bdZX>stam*
aeZX>stamps
gVaZ>star
gWYZ>star*
fWaZ>stars
hVZZ>step*
gWZZ>steps
ViYZ>stic*
hVYZ>stil*
hVYa>still
XhZW>stra*
gXZY>stre*
bdYX>stri*
aeZX>stro*
gXaX>stroke
ZWZg>stud*
ZXZg>students
TjZY>sua
jVbV>suat
eaaX>suga*
fWbY>sugars
dcXX>t
lVZV>ta
jWYX>tabl*
hXZX>tables
gVaZ>tabs
afYY>take*
WhZY>takeaway
iZYW>tam
mTaV>tan
fdXV>tang
jYXW>tap
WfZa>tax
VhZZ>taxi
fYYZ>tay
eXaZ>tb
TjZZ>tbh
VhYZ>tea
fWaZ>test*
fWaZ>tests
lUaW>tet
oUXV>th
dcYX>than*
eaYX>thang
ViZY>thanks
faYY>that
cdYX>thay
ajXV>the
TlZY>them
deXW>then
ZfYY>ther*
ZeZY>there
aeYZ>they
gaXX>thi
kWYX>thie*
gYaW>thien
iWXZ>thieu
hWYY>thin*
WjYX>this
WhZX>thit
gYZX>tho
gbVY>thoi
Vfaa>thro*
eZZY>thu
ZfYY>thuc
eZZY>thue
gUab>thun*
gTab>thung
ZfZX>thuo*
XfZZ>thuoc
bcZY>thuong
aaWf>tick*
ZeZX>ticket
aZXf>tickets
adZX>tiec
UkYY>tien
jQZc>tien*
jPZc>tieng
VgaY>tieu
ZeZX>til
bdZX>till
gXZY>time
gRXg>time*
gRXg>times
iXYY>tin
gWaY>tinh
jWYX>tins
SnYX>tip
VhZZ>tips
dcUb>to
eZaY>toan
ZcWd>toda*
ZdVd>today
XfZY>toge*
XfZY>together
eeYU>toi
eXZa>tomo*
eXZa>tomorrow
gYXZ>tong
ZaeX>toni*
bbYZ>tonight
gWaX>tonn*
fXaY>tonnes
Xdaa>too
ZeYY>top
UlWa>tota*
UkWa>total
TjZY>towa*
WfZa>toward
TiaY>towards
aeaW>towe*
daaX>towels
cdYW>tra
iZYV>trai
ebYW>trai*
ecYW>train
VdeY>tram
hVaX>tran
kUZX>tran*
lSaX>trang
lSZY>tre
hXZX>tren
UhZa>troi
gXaW>tron
bdYY>tron*
bdYY>trong
XYZf>trou*
YYZf>trousers
hXWZ>tru
VgaZ>trua
ebYW>trun*
ebYW>trung
cbYZ>truo*
cbYZ>truoc
edWX>tu
iaZU>tuan
qPZW>tuoi
jWZW>tuyp
WkXX>two
eZZX>ty
fXaY>tyre*
gXaY>tyres
ZeZX>uber
WhZY>ugh
ccZX>unde*
cbZX>under
gXaX>ung
iVZY>unit*
iVZY>units
gVaZ>unre*
gVaZ>unread
adZX>uong
ddYW>up
YeaY>usdt
gWaY>v
OrYX>va
gWaX>vai
faYX>van
TkYZ>vao
ccYX>vay
dgYT>ve
ZiXV>vi
mTZW>vien
iUYa>view
hVZZ>view*
gVZa>views
VhaY>vita*
Weaa>vitamin
WgaY>vitamins
ebZW>vo
chVV>voi
kVZW>vong
ZdZZ>vouc*
ZdZZ>voucher
ViZY>vs
ZeaX>vu
eYaY>vua
hZWY>w
eWaa>want*
eWaa>wants
dbZX>was
ViZY>wate*
ViZY>water
iVaX>ways
ZdaZ>week
cWeY>week*
fRfa>weeks
hWZY>well*
WhZX>went
Vfaa>what
iUYa>when
Weaa>whil*
Weaa>while
daZZ>wifi
ZdaY>will
ViYZ>wine
YgYY>wipe*
XfZZ>wipes
ddWX>with
hWaW>wks
fUXe>word*
fUXd>words
TjYZ>wort*
TjYZ>worth
ZJki>x
UkXZ>xang
ceYW>xe
YdZa>xin
bbYa>xiu
gWaZ>xl
XfZY>xoi
dcXY>xong
hVaY>xuon*
hVZY>xuong
ZeYZ>xx
cXYc>yard*
cXYd>yards
gWaY>year
kTaX>year*
lTaX>years
acZZ>yes
XhYY>yest*
XhYY>yesterday
gWaY>yr
hXYY>£
WiYZ>😭
bbXbbeside cents
dZYabeside cents & among things
VgShbeside cents & before things
abYabeside cents & behind things
gYYYbeside cents & beside currency
ccaWbeside cents & cents
agaUbeside cents & currency
aZVfbeside cents & end
cbWbbeside cents & first
aaXcbeside cents & last
caVdbeside cents & of 2
YdbYbeside cents & of 3
ddWYbeside cents & of 4
baVebeside cents & round
caaYbeside cents & scaled
baWdbeside cents & start
aZcZbeside currency
cXabbeside currency & among things
YgaWbeside currency & before things
Zacabeside currency & behind things
edUZbeside currency & cents
akVUbeside currency & currency
XbcZbeside currency & few
aYdZbeside currency & first
bcZYbeside currency & last
aZcZbeside currency & of 2
bYacbeside currency & of 3
ccZYbeside currency & of 4
aWccbeside currency & round
Xbbbbeside currency & scaled
XgWbbeside currency & start
caYbbeside sure
aaYbbeside sure & among things
ZeZXbeside sure & before things
dZXabeside sure & behind things
ccYYbeside sure & beside cents
aYcabeside sure & beside currency
ZeXabeside sure & cents
ZeaXbeside sure & currency
dVacbeside sure & few
cZXbbeside sure & first
ZZYdbeside sure & last
baXbbeside sure & of 2
cZaabeside sure & of 3
fbXXbeside sure & of 4
acYabeside sure & round
bdYYbeside sure & scaled
caXabeside sure & start
acbXcents
XedWcents & among things
ZefTcents & before things
ZecVcents & behind things
ZeYZcents & currency
cbXacents & of 1
YddVcents & of 2
ZfcVcents & of 3
YfaXcents & of 4
dZWccents & round
Zcaacurrency
XdbYcurrency & among things
YdYacurrency & before things
Wabdcurrency & behind things
Xcbacurrency & of 2
Yacacurrency & of 3
YeYacurrency & of 4
ZcaZend
Xdaaend & among things
bcZYend & cents
WdYdend & currency
Ybabend & few
ZdZZend & of 1
ZcZaend & of 3
adbWend & of 4
ZcaZend & round
ZcaZend & scaled
cXacfew & among things
acdUfew & cents
YfXbfew & currency
dcYXfew & of 1
bXabfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYYcfew & round
fVbZfew & scaled
bbYZfirst
cYZbfirst & among things
Ybacfirst & before things
cbYZfirst & behind things
acZYfirst & cents
adZZfirst & currency
ZdZZfirst & end
ccYYfirst & last
ccYYfirst & of 1
dcVafirst & of 3
faWZfirst & of 4
acYafirst & round
bcZZfirst & scaled
abaYform 
XgYYform .00
caWbform 0
fYZYform 0,0
WefVform 0,00
abVeform 0,000
fWaaform 0,000,000
OoZaform 0,000.00
tNWYform 0.0
WfeVform 0.00
eaXaform 0.000
Uhaaform 0.000,00
QlZaform 0.000.000
cbZYform 00
SgdZform 00,00
jUYYform 00,000
qNXZform 00.0
ZeYYform 00.00
ZfWaform 00.000
Uhaaform 00.000.000
ccYYform 000
WfZaform 000,00
jScYform 000,000
UgbZform 000.00
PnYaform 000.000
haVYform 0000
cbYZform 0000.00
lVWXform 00000
lRZZform 000000
fXZZform 0000000
ZeZYform 00000000
UhaZform 00000000000
ddYWformer 0 away
bcZYformer 1 away
abbYformer 2 away
cZbYformer 3 away
bdWaformer larger
cbbVformer smaller
kTTfglued <
eabVglued >
bbaXlargest
abdWlargest & among things
bZcYlargest & before things
abbYlargest & behind things
ZYVilargest & beside cents
cagSlargest & beside currency
acaZlargest & beside sure
bcXalargest & cents
ZcbZlargest & currency
acaYlargest & end
bbcWlargest & few
bcZYlargest & first
cbZXlargest & last
ccYYlargest & of 1
abbXlargest & of 2
ZbcXlargest & of 3
bbbXlargest & of 4
abbYlargest & round
ccYYlargest & smallest
dacVlast & before things
acaXlast & cents
ZcZZlast & end
ccYYlast & of 1
baYalast & of 3
abaYlast & round
bbaYlast & scaled
cbZYlast & start
eaaWlater 0 away
dbZYlater 1 away
ZcYalater 2 away
baYblater 3 away
daVblater larger
acbXlater smaller
ccYYof 1
ccYYof 3
dZZZof 3 & among things
ceXWof 3 & before things
beXXof 3 & behind things
ddYWof 4
ebYXof 4 & among things
eUbbof 4 & before things
bgXWof 4 & behind things
ZcaZround & before things
aZcZround & currency
bcYZround & of 1
bcaXround & of 3
ceXWround & of 4
acaYround & scaled
SXggsays apiece
INnssays each
ddYXsays every
ibVXsays gia
VNhlsays moi
UYedsays per
hbWWsays tong
fhWSsays total
VNiksays x
abaYscaled
babYscaled & among things
adZZscaled & before things
acbYscaled & behind things
faXYscaled & currency
acZZscaled & of 1
acbXscaled & of 2
adaXscaled & of 4
caZasize 1
dXZcsize 1 & among things
ZcYasize 1 & beside cents
XbdZsize 1 & beside currency
dVacsize 1 & beside sure
ZdeUsize 1 & cents
ZeWbsize 1 & currency
caYasize 1 & few
caYasize 1 & first
ccaXsize 1 & largest
ddYXsize 1 & of 1
cYabsize 1 & of 2
dbXZsize 1 & of 3
daYZsize 1 & of 4
aaZcsize 1 & round
fVbZsize 1 & scaled
cZZbsize 1 & smallest
ccZYsize 2
bbdWsize 2 & before things
dcZWsize 2 & behind things
caXbsize 2 & beside cents
dbbVsize 2 & beside currency
cZYbsize 2 & beside sure
ccYYsize 2 & cents
WdbZsize 2 & currency
ZdaYsize 2 & end
aYcasize 2 & few
ccXZsize 2 & first
bcbWsize 2 & largest
cbaXsize 2 & last
ccXYsize 2 & of 1
babYsize 2 & of 2
deWXsize 2 & of 3
gfXSsize 2 & of 4
baaYsize 2 & round
aeZYsize 2 & scaled
dcVasize 2 & smallest
babYsize 2 & start
ccZYsize 3
dcaVsize 3 & among things
cbXZsize 3 & before things
cbYZsize 3 & behind things
hXUdsize 3 & beside cents
eSbdsize 3 & beside currency
abYbsize 3 & beside sure
WecYsize 3 & cents
ZcbYsize 3 & end
cbXasize 3 & first
bcZYsize 3 & largest
bcaXsize 3 & last
bcZYsize 3 & of 1
ccYYsize 3 & of 2
dcZXsize 3 & of 3
edXWsize 3 & of 4
acZZsize 3 & round
ZeZZsize 3 & scaled
ccYYsize 3 & smallest
gXWasize 3 & start
caZYsize 4
dZZZsize 4 & among things
abYbsize 4 & before things
dcZWsize 4 & behind things
dXWdsize 4 & beside cents
fbWXsize 4 & beside currency
caaYsize 4 & beside sure
ZcVdsize 4 & cents
ZdaYsize 4 & currency
dbYZsize 4 & end
cbXasize 4 & first
dZaZsize 4 & largest
dbZYsize 4 & last
cbYZsize 4 & of 1
caYasize 4 & of 2
dacUsize 4 & of 3
faWZsize 4 & of 4
YbeXsize 4 & scaled
bdYXsize 4 & smallest
baXcsize 4 & start
ZcaYsize 5
accWsize 5 & among things
XgZYsize 5 & before things
YdbYsize 5 & behind things
ebXYsize 5 & beside cents
fXYasize 5 & beside currency
beYYsize 5 & beside sure
faVasize 5 & cents
daWasize 5 & currency
acZZsize 5 & end
acZZsize 5 & first
bbYasize 5 & of 1
ZccYsize 5 & of 2
adbXsize 5 & of 3
ZgWasize 5 & of 4
ZcaYsize 5 & round
ZcbYsize 5 & scaled
adYZsize 5 & smallest
ccXZsize 5 & start
ZcaZsize 6
accWsize 6 & among things
ceVZsize 6 & before things
Ycabsize 6 & behind things
XhZYsize 6 & beside cents
bdUcsize 6 & beside sure
eXaZsize 6 & cents
eWbZsize 6 & currency
YcbZsize 6 & end
acZZsize 6 & last
acZZsize 6 & of 1
acaZsize 6 & of 2
Xcabsize 6 & of 3
WddYsize 6 & of 4
ZcaZsize 6 & round
YcaZsize 6 & scaled
adZZsize 6 & smallest
cbYZsize 6 & start
bcYZsize 7
ZeZYsize 7 & among things
fbVZsize 7 & before things
ccXZsize 7 & behind things
eZZYsize 7 & beside cents
ccYYsize 7 & beside sure
ZdYasize 7 & cents
gVYasize 7 & currency
YdZasize 7 & end
bcZZsize 7 & first
bcYZsize 7 & largest
bbYZsize 7 & last
adZYsize 7 & of 2
ccZYsize 7 & of 3
afXZsize 7 & of 4
bcYZsize 7 & round
bcZZsize 7 & scaled
WhYZsize 7 & start
dbXZsize 8
ecVZsize 8 & among things
gVaZsize 8 & before things
bdXZsize 8 & behind things
ZdZYsize 8 & beside cents
cbYZsize 8 & beside sure
Vgaasize 8 & cents
Thaasize 8 & currency
ZdYasize 8 & end
daZZsize 8 & first
dbXZsize 8 & largest
cbYZsize 8 & last
cZaZsize 8 & of 1
cdWZsize 8 & of 2
dbXYsize 8 & of 3
dYZasize 8 & of 4
dbXZsize 8 & round
dbXZsize 8 & scaled
caaZsize 8 & smallest
ZcaZsize 8 & start
cbXasmallest
cZXcsmallest & among things
ZcZasmallest & before things
cbYasmallest & behind things
bbaYsmallest & beside cents
cYZbsmallest & beside sure
ZbdWsmallest & cents
acXasmallest & currency
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
cbYZsmallest & last
ccYYsmallest & of 1
caXbsmallest & of 2
bdZXsmallest & of 3
cbXasmallest & of 4
acYasmallest & round
bcZYsmallest & scaled
fVZastart & among things
YbZcstart & before things
bgWXstart & cents
ddaUstart & currency
Ydaastart & end
bbZYstart & of 1
dcXXstart & of 3
jWaVstart & of 4
bcXastart & round
acZZstart & scaled
fZZXunit a
UgZaunit aed
Siaaunit and
YhWZunit aud
hZZUunit ba
aYeYunit baht
gXaXunit bath
gaYXunit bay
XhYYunit bon
UjYZunit bucks
dVeXunit c
TmWaunit cad
Weaaunit canada
cZZaunit canh
Weaaunit cedis
PoYZunit cents
Ugaaunit chai
Vfaaunit chf
YgXZunit chin
bcYZunit chuc
acYaunit cu
ZcaZunit d
cbXZunit do
ebYXunit dollar
ZfYZunit dollars
kScWunit dong
TheWunit eight
YdZaunit eighty
cbYZunit eleven
ZdZZunit eur
ceWYunit euro
YgXZunit euros
Vgaaunit fifteen
VhZZunit fifty
WgWcunit five
QlZZunit fiver
XgYZunit forty
ZZWhunit four
gVZaunit grand
ZdYaunit hai
hVgSunit half
acZZunit hundred
ZcbZunit k
Xdaaunit kd
Wfaaunit ksh
eXaaunit lakh
XfYaunit lam
Xeaaunit lit
qQVYunit m
Weaaunit man
dYZaunit mil
kSYaunit million
deYWunit mot
acaZunit muoi
QlYaunit n
XeZaunit naira
iWYXunit nam
eYYaunit ng
UjXaunit nghin
Xdaaunit ngin
ddYXunit nine
Weaaunit nineteen
UhYaunit ninety
iPjUunit nua
oUYTunit one
SoZUunit p
fYXaunit pesos
Vfaaunit php
fZYYunit pound
cbWbunit pounds
caUeunit quid
XaYfunit rand
dYZaunit rm
TiZZunit rs
acZZunit ruoi
VddZunit rupees
haXXunit sau
WfaZunit seventy
ZcZaunit sgd
ZcXcunit six
VgZaunit sixty
deXWunit tam
daZYunit te
cdYXunit ten
PjdZunit tenner
XfZaunit thb
VhYZunit thirty
WfUfunit three
ZdZZunit tr
WfZaunit tram
ZdZZunit trieu
lVYWunit tu
TjYaunit twd
UjZZunit twelve
WgZaunit twenty
ZaUgunit two
iUYZunit ty
TjYaunit uc
VgcYunit usd
Ugaaunit vnd
eZYZunit won
Thaaunit xi
ebWZunit yen`
