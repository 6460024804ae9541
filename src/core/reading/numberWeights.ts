// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `bdbW< ! !
cdXX< # #
WiVa< # %
gXaX< # (
agXW< # +
cUYg< # ,
dZYa< # -
ccXZ< # .
ceWX< # :
cdWZ< # =
faYX< # a
fXaY< # adults
ViXb< # am
iaXV< # and
aQjb< # at
bdXa< # b
WgYa< # ba
XeZa< # bag
ViXa< # bags
YfXa< # bai
fbUa< # ban
VkVa< # bao
XgXa< # bat
bdWa< # be
WeeW< # beer
XfYZ< # beers
WhXa< # bich
cbYa< # binh
WjVa< # bo
dZYa< # bong
XgZY< # bonus
XgYZ< # books
XfYZ< # bowl
Vafa< # boxes
XeZa< # bread
WgYZ< # breakfast
XfZZ< # brushes
WgXa< # bua
XfbY< # buoi
VjaX< # bus
gXaY< # by
UiXa< # ca
XiZX< # cab
bjQb< # cai
XfZZ< # cake
YiWZ< # can
WgZZ< # cap
XfZZ< # card
XfaZ< # carrots
beWa< # cay
aeXZ< # chai
fYXa< # chi
eZYZ< # chia
XeYa< # chiec
XfYa< # chieu
YhWZ< # cho
XhVa< # chuyen
ViXa< # cm
WgXa< # coc
YdZa< # coffee
bdXZ< # coffees
YgXZ< # con
eaXZ< # cong
acYZ< # ct
bcXa< # cu
XfXa< # cuoc
aeWa< # cuon
YfYZ< # d
VhXa< # days
eaYY< # dc
WhXa< # dem
dZZa< # dien
XfZa< # dinner
jaXU< # do
dcVa< # doi
aeWa< # don
bdXZ< # dong
bfUa< # dua
UZga< # duoc
WjYX< # eggs
XfZZ< # entry
eYaZ< # euro
fWZZ< # f
VlYW< # feb
XWjZ< # film
WfaZ< # fitting
keVR< # for
gXaX< # from
afWa< # g
ZdYa< # game
cbYZ< # games
XfZa< # gas
afWZ< # gb
aeWa< # gia
XeaZ< # gloves
ZhVZ< # goi
dZZZ< # got
kYTZ< # h
UjXa< # het
hVYa< # hip
bZWf< # hours
afVa< # hrs
XfXa< # hu
hXaX< # in
ebWa< # inch
WfZa< # internet
XfYZ< # is
WhYZ< # jars
fbZV< # k
WkWY< # kg
WgYa< # khach
VgZa< # khoi
acbX< # kids
dbWa< # km
hbTY< # ky
ZgWZ< # l
fYXa< # la
eWcY< # lan
VhXa< # lang
cdXY< # lb
XfZa< # lbs
WceY< # limes
YhVZ< # lit
VbfZ< # litres
afZX< # litter
WiWa< # lo
WgXa< # loc
cdWZ< # lon
WgXa< # lunch
YfXa< # luot
ceVZ< # ly
VlYV< # m
XfYa< # mam
beYY< # mat
XgXa< # mau
XeYa< # met
XbeZ< # mieng
cbZY< # miles
aeWa< # ml
ZgXZ< # mm
XgXa< # mon
WgYa< # months
ZdXa< # mui
bcZX< # n
VjYY< # nam
XfZZ< # nappies
iVaX< # ngan
bhVY< # ngay
gfPa< # nguoi
fYXZ< # nhan
Vafa< # nights
XfYa< # nop
nSXY< # of
fXaZ< # on
pRWY< # over
WfZa< # p
WiWa< # pack
YeYZ< # packs
VhYa< # paid
XgYZ< # pairs
WhZZ< # parking
WfYa< # pcs
WdWf< # people
YeYa< # phan
dbWa< # phong
VgYa< # phut
YeYa< # pints
XgYZ< # pk
jVYZ< # platform
beYW< # plus
XfZa< # popcorn
WhXa< # qua
XfXa< # quyen
jUZY< # r
kTZY< # room
WgYa< # s
XhXZ< # sao
YeZZ< # shoes
TkYZ< # show
XeaZ< # socks
YeZZ< # sponges
XgXa< # suat
XgXb< # sugars
VhZa< # ta
dcXY< # tam
gYYY< # tan
jYXW< # tang
Xdaa< # tea
eZXZ< # th
gbXX< # thang
XgYZ< # thu
dbXZ< # thung
XeZa< # thuong
VedY< # tickets
agWZ< # tieng
fXZZ< # till
XfaY< # tip
hdUW< # to
XfYa< # toi
gWaX< # tr
Weaa< # tra
XgXa< # trai
faWZ< # trang
mSVb< # tren
jXaU< # trieu
XeZa< # trung
cfVY< # tuan
WfYa< # tuoi
bcXa< # tuyp
bcZZ< # v
UjXa< # ve
aeXa< # vi
ViXa< # vien
XeZa< # vitamins
gYXZ< # voi
aeYZ< # w
ZeYZ< # was
WgaZ< # water
XgZZ< # wine
WgaY< # wipes
XfYa< # wks
bKih< # x
ZeXa< # xe
YeYa< % =
VjVa< % con
XfYa< % duoc
VhXa< % la
hVYa< % of
dZZY< ' m
faYX< ' s
kTXa< ( goc
hVYa< ( was
hWYa< ( were
XfaY< + tip
XeZZ< , #
Weaa< , a
gXZZ< , about
cbZY< , and
YdaZ< , another
XeYa< , bread
XfXa< , cf
YeZZ< , com
XYae< , di
UhZZ< , dien
VfZa< , dua
YeYa< , duoc
Vfaa< , earned
XeZa< , extra
dYaZ< , first
YaYe< , got
Xdaa< , het
gXZY< , hoa
eZaX< , mua
iVZZ< , no
YeZZ< , nuoc
eZXa< , only
WfZa< , paid
XfZa< , phi
VhZZ< , r
XfZZ< , rau
XfaZ< , rent
Weaa< , ship
fXaZ< , size
TlYY< , so
XfZY< , taxi
gXaX< , the
ViYZ< , then
UjXb< , thu
ZcaZ< , thuoc
WgYa< , thuong
WhYa< , tip
XgYZ< , tips
TjZa< , tong
XfZa< , total
caaZ< , trung
qPXY< , was
caYZ< , water
YeZa< , wine
Wfaa< , xang
ZdaY< - #
Xdaa< - eleven
aeYY< . #
QlaZ< . +
gXZY< . -
eZaY< . a
XeZa< . accountant
Tiaa< . add
WfZa< . adobe
Ycaa< . allowance
Weaa< . and
iVaX< . anh
YfaX< . ao
Ycaa< . app
gVaZ< . ate
Ycaa< . auto
iVYY< . ba
WaZf< . babysitter
dYaZ< . bac
nTbU< . ban
XeYa< . batteries
gVaa< . bau
fYZY< . bench
Xdaa< . benefits
XiZV< . bia
WfaZ< . bim
Weaa< . bingo
Weaa< . boba
Xeaa< . bonus
cYXd< . bought
UbiY< . bread
hUZa< . btc
ZdaY< . btw
TiZZ< . bun
iZXW< . bus
gXZY< . bust
adaX< . ca
Vfaa< . cashback
hVaX< . cat
Xeaa< . cf
gVaZ< . chapter
YiYV< . chi
Xdaa< . childcare
fXaY< . cho
gWaY< . chu
iVYZ< . chup
VgZa< . chuyen
WfZZ< . cinema
gVaZ< . class
bXad< . cleaned
WgaY< . coat
ViZY< . coffee
ccZX< . com
ZdaY< . commission
lSZY< . con
gYaV< . cong
YdZa< . costco
XgYZ< . cot
XfaY< . curtains
bbaY< . dau
iUaY< . day
gXZZ< . deadline
acZZ< . dentist
XeYa< . detergent
hWaX< . di
eUZd< . did
WfaZ< . dien
VhYa< . diesel
Weaa< . dividend
Weaa< . dividends
WiWa< . do
jSaY< . doi
eZaW< . don
Vfaa< . donated
fWaZ< . drank
XfZZ< . drinks
UhZZ< . dua
jTZZ< . duoc
Weaa< . earned
XfZa< . elec
Ydaa< . electric
Xdaa< . electricity
Vfaa< . expense
XfaZ< . eyebrows
gVaa< . fever
gXaX< . flat
XfZZ< . flights
fXZZ< . flyers
XeZa< . formula
VgaZ< . found
Weaa< . fuel
XfYa< . gao
ccXY< . gas
Vfaa< . gave
Vgaa< . ghi
gWaY< . giam
gYZX< . giay
VhaY< . gloves
hVaZ< . goi
Weaa< . gop
YhYW< . got
WhZY< . grab
ZdaX< . gym
WgYa< . haircut
fWaZ< . has
aYYd< . hay
fXaY< . he
WgZa< . headshots
fXZZ< . hen
WgYa< . het
dZaY< . hey
fWaa< . highway
gWZZ< . hit
gXaX< . hive
VgZZ< . hoa
iWYZ< . hop
WceY< . hotel
eXaZ< . house
bcaX< . ice
eXaZ< . icloud
hVZZ< . im
Xdaa< . income
Xeaa< . interest
eXaZ< . invoice
gXaX< . iphone
WfaZ< . jacket
adZY< . just
WedX< . karaoke
gVaa< . lam
iVbW< . lanh
fWaZ< . laptop
YeaZ< . lau
bdZX< . laundromat
YgZX< . laundry
YVah< . lay
gWaY< . level
Ycaa< . lidl
Weaa< . limit
WgZa< . load
jUZZ< . lop
adYZ< . lost
Weaa< . lottery
YeaY< . lunch
UiZY< . luong
Wfaa< . macbook
UiZZ< . made
fVaZ< . mai
iWZX< . may
fXYa< . meeting
Ycaa< . mi
adaX< . milk
Wfaa< . mortgage
XeYa< . mot
dWZd< . mua
gXbW< . mung
XfYa< . museum
hYZW< . my
YdZa< . nails
mSXZ< . nam
caaZ< . nap
Xdaa< . nappies
iUaY< . nay
hVaY< . need
hUaZ< . nem
Xdaa< . netflix
dZaZ< . new
fXaZ< . ngay
WfaZ< . nha
iUaY< . nhac
lTbV< . nhap
Xdaa< . nhau
hWZY< . no
hUaa< . nong
iUaY< . only
fXaY< . other
fXaY< . our
baaY< . overtime
hUaZ< . page
bdXZ< . paid
WgZZ< . paint
XhYY< . parking
XeZa< . paycheck
Weaa< . paying
Xeaa< . pension
YeZZ< . petrol
Xdaa< . pharmacy
XfZZ< . pho
VfZa< . phone
lUYX< . phong
WfZa< . pin
fYaW< . ps
ZfYX< . put
Ydaa< . quolo
baaY< . ramen
dXaa< . ran
UiaZ< . rau
gXaY< . read
WgZZ< . received
Weaa< . recieved
Xdaa< . record
Weaa< . refund
Xdaa< . refunded
RlXc< . rent
jWXY< . room
Xdaa< . royalties
WfZa< . sach
Xdaa< . salad
VhZY< . salary
dXaa< . sale
Xdaa< . sallary
Vgaa< . salry
XeZa< . sandwich
VgZa< . saved
XeaZ< . scholarship
aXeZ< . scooter
gXYa< . score
fVaa< . season
caZZ< . send
Vgaa< . sent
bbaY< . shampoo
hZZW< . ship
WfaZ< . shoes
YeaX< . sim
gWaY< . sinh
WfYa< . sip
iWZW< . size
XWfd< . sold
iVYZ< . sot
TlZY< . spent
Weaa< . spotify
Xdaa< . stipend
Wfaa< . subscription
Weaa< . swimming
XgaX< . taxi
fWaa< . temperature
Xdaa< . tesco
hVaY< . thang
hWbW< . thay
hZWY< . the
Wfaa< . them
XeZa< . therapy
eXaZ< . thim
cZaZ< . thit
gcYU< . thu
Ycaa< . thuong
VWdg< . tickets
Xeaa< . tieu
WgaY< . tips
gWaY< . toan
bcZZ< . today
hVaY< . toi
WddY< . tolls
cbZZ< . tom
Xdaa< . ton
ZZYe< . took
Weaa< . total
acaZ< . tra
XgaY< . train
UhaZ< . tram
Wfaa< . transferred
iTaZ< . troi
cbZY< . trung
XfaY< . tv
XeaZ< . uber
VgaZ< . um
Wfaa< . used
bWad< . va
YfZX< . vay
jUYY< . ve
XgYZ< . vegetables
Xeaa< . vet
XfZa< . wages
fWaa< . waited
aXad< . walked
Xdaa< . watch
eXaZ< . watched
VhaZ< . water
iUaY< . week
gWZZ< . whats
ccaW< . whey
WfZZ< . wifi
WfaZ< . wine
VjYY< . won
fWaZ< . worked
YiXX< . xang
ddYW< . xe
fVaa< . xem
Vfaa< . zorblax
YfZX< / #
aeWa< : #
Weaa< : luong
Weaa< : rau
Xdaa< : salary
ebXY< a #
WgZZ< a bag
Weaa< a bet
XgYa< a bike
Weaa< a cab
Ydaa< a card
XdZa< a chair
WfZa< a concert
WgaY< a course
XfaY< a donation
Weaa< a dress
Ydaa< a haircut
XfaZ< a jacket
XeZZ< a lamp
YdaZ< a magazine
XfZZ< a massage
dYaa< a minh
XeZa< a movie
XfaZ< a museum
fXZZ< a new
WhYZ< a pan
XfZa< a pint
Zcaa< a pizza
Ydaa< a present
Xdaa< a roll
Ugaa< a room
XeaZ< a sandwich
WgZa< a taxi
WfZa< a watch
XeZZ< account ,
Xeaa< add income
XeZa< afternoon ,
WfZZ< again ,
WgZZ< ago for
XeZa< aid batteries
XeZa< airbnb payout
YdZa< aldi run
ebYY< am ,
XeaZ< an ca
aeZX< an dam
eWaa< an dc
Weaa< an duoc
VhZa< an meo
XeZa< an pho
bgYU< an sang
UaZh< an toi
TlaX< an trua
XfYZ< an umbrella
WhYa< an uong
WgZZ< an vat
ZdZY< and a
Weaa< and back
YdZa< and dinner
VhZZ< and got
XfaY< and paid
Vgaa< and spent
XfaY< and then
XeaZ< and water
Xdaa< anh dua
Weaa< anh duoc
bcYZ< anh em
Xdaa< anna for
VhYZ< ao khoac
WfaZ< ao mua
adZY< ao phao
gWaY< ao sale
gWZZ< appointment at
iSZa< appt tues
iVXa< arrives at
fXaY< at no
hVaZ< at number
cbYY< b ,
ZcZa< ba cho
ZeZZ< ba ngoai
Xeaa< ba noi
XgaY< baby food
cYaa< baby weighs
ZdZZ< back ,
XfZZ< back the
dXaa< bag for
ddYX< bags ,
YZfY< balls at
VgaZ< ban chai
YaZd< ban dc
WbYf< ban duoc
Xeaa< ban hang
hWbX< ban het
dZaZ< ban huy
dYaZ< ban iphone
YdZa< ban lai
Ydaa< ban muon
caZZ< ban nhac
Zcaa< ban pho
XcXd< ban tru
WfZa< ban xoi
Thaa< bang the
eZaY< banh can
YhYX< banh kem
XafX< banh mi
eYaY< banh tet
Vfaa< bank fee
fXYa< bao gia
XiXY< bao hiem
VgYa< bao tho
eXaa< bao ve
WfZa< base pay
WhXa< bath towels
WeaZ< batteries for
Ugaa< be na
iVZY< be nang
eXaa< been here
fYZY< before the
dZaZ< benh vien
Xdaa< bi phat
Xdaa< bi tru
YdZa< bieu ba
YeaZ< bieu bo
Wfaa< big shop
dZZZ< bike for
Xdaa< bill ,
UhZa< bill was
Xdaa< binh gas
daaY< binh sua
Xdaa< birthday ,
XfaY< birthday money
iWYZ< blood pressure
iTaa< blood sugar
WfZa< bo cho
eYYa< bo duoc
Weaa< bo gui
bbaY< bo hoa
WfaZ< bo me
VhZa< bo ra
ZcaZ< bo thang
hUaa< bo thuoc
WfZa< bo vo
Xdaa< boi duong
Ycaa< boi thuong
ZdZZ< bong den
Thaa< bonus of
XfaZ< book ,
ViYY< books for
Wfaa< booth rent
WgaY< boots for
iTaZ< born in
XfZa< bot giat
eXaZ< box of
WXag< boxes at
eZXa< bread ,
Vfaa< brought in
Xdaa< bu them
cbYa< bua nay
XeZa< bubble tea
eaYZ< bun bo
YfZY< bun cha
XeZa< bun hen
UbZf< bun rieu
YeaY< bus for
iTaa< bus leaves
XfZa< bus pass
fXaX< but got
hWaX< buyt so
WeZa< by card
eXZZ< by the
VgZa< ca chua
fXaX< ca dem
VgZa< ca nam
dXaa< ca nha
dcWY< ca phe
bbaY< ca thu
ZcaZ< ca tuan
Xdaa< cai ghe
XfYa< cai khac
WeaZ< cai quat
VhXa< cai tu
dVgW< cai x
Weaa< cam on
VgaZ< came ,
Uhaa< came in
SkYa< came to
XXed< camp ,
XeYa< can cam
hUaZ< can mua
YdZa< candles ,
hXYY< canh luc
Xeaa< cao dan
eYaY< cao su
gVaa< cao thu
Ycaa< car insurance
XfZZ< car park
XgZY< car wash
Xdaa< card bill
Wfaa< cash out
VhYa< cat co
ZeYZ< cat food
UhZa< cat toc
VgZa< cha ca
WfZa< chai nuoc
caZZ< chan ga
Weaa< change oil
bcaX< chao luon
UhZa< charged me
XeZa< chau cho
gVaa< chay luc
YeaZ< chi co
Vfaa< chi tieu
UiYa< chi vang
XeZZ< child benefit
XeZa< child support
bdYX< childcare for
UhZa< chipped in
eXaZ< cho anh
ZgXZ< cho ba
XhYY< cho be
Weaa< cho bo
ccaX< cho chau
eYaY< cho chu
gWZa< cho co
UfYe< cho con
WgXa< cho dem
fXaY< cho di
XeYa< cho het
bfZV< cho khach
Vgaa< cho ma
Weaa< cho me
gWZZ< cho meo
TiZa< cho minh
eXaZ< cho ong
Xdaa< cho sep
WhZX< cho them
XeZa< cho thit
cVfX< cho thue
WfZa< cho tien
VgZa< cho toi
Vgaa< cho vay
Xdaa< choir subs
Uhaa< chong dua
Weaa< chong het
VhYa< chong nang
Xeaa< chu cho
dYZa< chu nhat
WfYa< chu tu
VhZZ< chung cu
fYYY< chup anh
YeZZ< chup hinh
WgZZ< chuyen can
Xeaa< chuyen khoan
WbZe< chuyen nham
XhYY< cinema tickets
Ycaa< ck lai
YdXb< class ,
XfaY< cleaner for
Xeaa< client paid
hWYZ< closes at
XeaZ< club entry
Ycaa< co dau
Xdaa< co hanh
VgZZ< co lan
Weaa< co tuc
VhYa< coc truoc
Xeaa< coffee ,
gWbX< coffee with
XfYa< com ga
XfZZ< com hop
TjYa< com tam
Wfaa< com trua
hVXa< comes at
Ydaa< con :
VfaZ< con be
gWYa< con co
YfYZ< con duoc
ZeYY< con gai
fWaa< con luc
dYaZ< con minh
iTaa< con sot
Xeaa< con trai
Xdaa< concert ticket
eXaY< cong #
fYaX< cong chung
Vfaa< cong duc
eZaX< cong lam
Wfaa< cong ship
Ydaa< cong truong
iVaW< cong x
UlXZ< cost me
Weaa< cost us
YdZa< cough syrup
WgYZ< council tax
WeYd< course ,
Vfaa< cu duoc
YhVa< cu hanh
gXYa< cua ba
Xdaa< cua toi
XeZa< cuoi ban
Ycaa< cuoi het
TiZa< cuoi nam
iWYX< cuoi nhau
dZaZ< cuoi tuan
XgZY< cuong luc
bbaY< curtains for
adaX< da cay
Ugaa< da chi
XeaZ< da day
WfZa< da het
eWdX< da lat
TiZa< da nang
XeZa< da ve
eZaX< da vien
XeaY< dai hoc
Vfaa< dai ly
acaY< dam cuoi
Weaa< dam gio
UjYZ< danh rang
Ydaa< danh roi
XfZZ< dao cao
Ycaa< dat ,
VhYa< dat coc
dXaZ< dau an
dYaZ< dau ghe
TiZa< dau goi
Weaa< dau nanh
ZcZZ< dau phu
acaX< dau tay
nTYW< day #
XbXf< day ,
Xeaa< day binh
WdeY< day rate
hUZa< day sac
ZZac< day them
eYaY< day tro
YbdY< days ,
VWfe< days at
eZYY< de danh
WgYa< dem duoc
YcZa< den het
fWaY< den led
XeZa< deposit ,
Vfaa< deposit back
XeYa< di bien
hUaa< di bo
XeZa< di cho
acaY< di lam
gXYZ< di luc
WgYa< di sau
XfZa< dich vu
XgaX< dien nuoc
dZaY< dien thang
bcXZ< dien thoai
ebZX< dinner for
Ycaa< direct deposit
hWZY< divided by
fWaa< do am
VgYa< do choi
YdaZ< do xang
ZdaY< doan phi
eXaZ< doc duoc
acZY< doc duong
XgYZ< dog food
WdeX< dog walker
XcZd< dog walking
jUXa< dollar is
Xeaa< domain renewal
XfYa< done ,
Ycaa< dong ho
Ydaa< dong hoc
cZaZ< dong phuc
adaY< door ,
VhYa< dot #
fYaX< dot lo
eWaZ< down for
jVWb< down from
hVZZ< down to
Ycaa< driver salary
dZaY< du lich
Vfaa< dua lai
Ycaa< dua luong
UhZa< dua minh
WgXb< dua t
Weaa< dua them
oPXb< dua to
UiYa< dua truoc
Xeaa< dua vo
VhYa< dui cho
Vfaa< duoc cho
eXaZ< duoc co
YfZY< duoc tang
Ycaa< duoc thuong
Vgaa< duoc tra
Ydaa< duong bo
iTZZ< duong huyet
Ydaa< duong sinh
WVZl< each for
Xdaa< electricity ,
Wfaa< em gai
Weaa< em trai
YcZa< etsy deposit
Weaa< evening class
XdZa< exam fee
VfaZ< expense list
Uhaa< expense of
Ycaa< extra income
XeaZ< eye test
YfYa< f #
iSaa< fever ,
gUaa< fever of
Vgaa< fine of
WeZa< first half
WfaZ< first payment
XeZa< flat #
dYZa< flat ,
Weaa< flat white
iTYa< flight lands
XhYY< flowers ,
XfYa< food ,
bdaX< food for
iYXX< for a
gYaX< for all
XfaZ< for biscuit
Weaa< for dad
cZaZ< for gen
dbZY< for her
eXaZ< for his
Ycaa< for lunch
Vfaa< for march
VgZa< for me
nTYW< for the
WfZa< for two
Xdaa< for work
WeaZ< forget taxi
Weaa< found a
Weaa< friday for
Xdaa< from amazon
gXYY< from the
Xeaa< from work
XeZa< front ,
WgYa< full set
ZZda< fund ,
VgZa< ga duoc
iVaY< ga r
ZeXa< ga ran
dYaY< ga ta
gUaa< gai duoc
XbZc< game ,
XgZY< games for
gVZZ< gao st
fWaa< gap luc
VhZZ< gave back
XfZZ< gave her
WfZa< gave him
UgcX< gave me
Xeaa< gave mom
Weaa< gave the
Vgaa< gave us
kRaZ< ghe so
Vgaa< ghi thu
WfaZ< gia han
ZeaX< giam con
iVaY< giam duoc
fWaZ< giam gia
nQXa< giam tu
dYaZ< gian giao
YeZa< giao trinh
WiWa< giay #
jSaZ< giay so
Ycaa< gift card
WfaZ< gift of
lTVa< gio phong
Ycaa< gioi han
XeZa< giong het
WfaZ< giu xe
VdZe< giup viec
dZZZ< give me
Wfaa< glasses for
caaY< goi cho
bdYY< goi dau
WfaZ< goi ve
cbYY< gon lay
ZdZZ< got a
Xdaa< got lunch
VgZa< got me
Vfaa< got paid
Weaa< got the
ZcaZ< grab bike
caaY< gui gop
WgYa< gui lai
Weaa< gui len
Wfaa< gui me
XfYa< gui minh
XeZa< gui tien
Xeaa< gui ve
VgYa< gui vo
TffX< gui xe
XfXa< h duoc
WgYa< h sang
adZY< ha noi
XfZZ< ha sot
daaX< hai ca
Xdaa< hair removal
VdZd< hall ,
Weaa< ham cau
gWZZ< han #
Ydaa< han muc
Vfaa< hang duoc
Ycaa< hang shopee
Weaa< hanh ngo
Xeaa< have received
Weaa< have spent
jUYZ< he nam
iTaZ< heart rate
fVaZ< hen luc
WfZa< heo dat
fWZa< her for
Ycaa< hiem tra
bZdX< hit ,
iVZY< hit dat
XdaZ< ho tro
Ycaa< hoa het
YeaZ< hoa hong
VgZa< hoa qua
Weaa< hoa xanh
Xdaa< hoan lai
ZdaY< hoan tien
Xdaa< hoc bong
Xeaa< hoc het
WhZY< hoc phi
caZY< hoc viec
aeZX< hoi cho
Ycaa< hoi nuoc
Weaa< holiday pay
ZfaX< hom nay
YdZZ< hom qua
hWaX< hom thu
iVYZ< home at
fXaY< hop giay
gUaa< hop luc
dbXZ< hop sua
XgZY< hot dog
Weaa< hot hui
WjWa< hours ,
aVgY< hours at
gVaa< hpg gia
YfXa< hrs ,
WYhZ< hrs at
adYZ< hu tieu
Weaa< hut bui
lRZY< huyet ap
dXaa< i am
Vgaa< i bought
fWaZ< i did
UhaZ< i earned
fWaZ< i failed
Weaa< i found
UhaZ< i gave
eZYZ< i get
cfYV< i got
dbYY< i have
Vfaa< i lent
eWaa< i lost
Uhaa< i made
VgaZ< i paid
Weaa< i put
Xeaa< i received
Vfaa< i send
dYaa< i slept
SkZY< i spent
eWaZ< i walked
dXaa< i weigh
UhaZ< i won
YfZZ< ice cream
XgYZ< ice creams
Ycaa< iced coffee
VgZZ< in ,
Xeaa< in .
daZZ< in a
hWXZ< in at
XeZa< income :
WfaZ< income list
Vgaa< income of
Xdaa< income tax
Xdaa< income today
ccYY< inner tube
kUWa< instead of
Weaa< insurance paid
jVXZ< is at
hTaZ< is number
fVaa< is turning
XeZa< it ,
UdZe< it for
ZfZY< it was
fWaZ< jacket for
WfaY< just spent
adYZ< k #
WfZa< k +
fdaT< k ,
VjXY< k =
fXaY< k di
xJUa< k dua
Wfaa< k nuoc
fYaW< k q
WfaZ< k quay
Xeaa< k rac
WhXa< k run
mQaZ< k thoi
VhYa< k tv
SYWo< k x
Ycaa< kem het
iTZa< ket xe
XaYf< kg ,
bdWa< kg ban
gWdV< kg x
ZdZa< khach lay
VhZY< khach san
WfZa< khach tra
XiYY< kham benh
VhZZ< kham rang
YfaW< khau trang
ZdaY< khoa duoi
VhZZ< khoa hoc
Weaa< khoan chi
Uhaa< khoan thu
ZdZZ< khu hoi
VhXa< ki #
fVaa< ki nay
bZcZ< kids ,
iVWb< kids at
Weaa< kiem duoc
UiXa< ky #
VhXa< ky duoc
eaaW< ky han
dbXZ< ky nay
Ydaa< ky thit
bcYY< lach tray
WfZa< lai duoc
Wfaa< lai minh
Wfaa< lai t
dZZa< lai vay
Ycaa< lam lai
Ugaa< lam ngoai
daZX< lam them
XYfa< lam toc
WfZa< lamp was
Ycaa< lanh luong
gXYa< later at
VhZZ< lay cong
gVYa< le phi
iVYZ< leaves at
ViYZ< left me
Weaa< lent me
Xeaa< lent tom
XfYa< level #
WeYc< li xi
XfZZ< library fine
bcaX< lien quan
WfZa< light bill
bXZe< light bulbs
cZZZ< limit of
fWZa< lives at
XdaZ< loan payment
XeZa< loi duoc
dZaY< long xuyen
Xdaa< lunch ,
cZaY< lunch for
XeaZ< lunch was
Weaa< luong :
Weaa< luong cung
Ycaa< luong huu
Weaa< luong kho
iVbX< luong t
iWaX< luong thang
Xdaa< luong tuan
Weaa< luong ve
eZZY< m #
VfaZ< m het
cZaZ< macbook m
Xdaa< machine service
UhaZ< mai con
eWZa< mai nha
YdZa< marathon entry
VhXa< march #
aZeX< market ,
eWaZ< married for
fWaZ< mat mang
VgZa< mat toi
Xdaa< maternity pay
fXaY< mau nuoc
WgYa< may anh
ViYa< may bay
Xeaa< may giat
WfZa< may in
ZeaX< may lanh
VgZa< me ,
YdZa< me a
jVWa< me at
WgZZ< me back
UgZa< me cho
ZeXa< me con
VhaY< me for
Weaa< me gui
Vgaa< me my
Uafa< me the
WeZa< meal deal
hVYa< meeting at
XgYZ< mi het
XfYa< mi ly
dbZY< mi tom
eWaa< mia has
WfZa< milk tea
XfYa< mine ,
Vfaa< minh chi
Ugaa< minh la
gVaZ< minh nang
Wfaa< minh tieu
YUja< moi buoi
XUka< moi cai
XhWa< moi chuyen
QeiX< moi dua
YZiV< moi nguoi
ZfXZ< moi thang
Xdaa< mom sent
Ycaa< mon bai
WeaZ< money ,
Wfaa< money back
Xdaa< monthly income
dZZZ< more than
XbdZ< morning ,
fYaX< mot trieu
XeZZ< movie ,
YfXa< movie tickets
Xdaa< mua ao
Thaa< mua dat
cZaZ< mua giay
Ydaa< mua het
fWaZ< mua iphone
Weaa< mua lai
Ycaa< mua sua
ZWag< mua them
Vfaa< mua xe
Xeaa< muc in
gVZa< much is
Xdaa< mum sent
eXaZ< mung tho
Xeaa< mung tuoi
XeZa< my aunt
Xdaa< my brother
Xdaa< my cousin
Xdaa< my flatmate
Xdaa< my husband
Vfaa< my last
Xeaa< my niece
WfZa< my part
WfaZ< my pham
Ycaa< my salary
Xeaa< my savings
XeZa< my share
Xeaa< my shift
Weaa< my sister
dZaZ< my son
Ydaa< my tenant
Xdaa< my uncle
Weaa< n back
VgZa< nam cho
acYZ< nam nay
Wfaa< nam vay
fWZZ< nang spf
Xdaa< nanny salary
Ycaa< nap #
YdZa< nap game
Xeaa< nap them
hVaZ< nay chay
WgYa< nay dc
jTaZ< nay di
WgYa< nay duoc
Wfaa< nay het
Siaa< nay la
gVaZ< nay lam
Vgaa< nay tieu
YfXa< nd hand
eXaZ< neighbour called
YdZa< new glasses
WiYZ< new one
XeYa< new ones
WfZa< new phone
WfaZ< new tyres
ThZa< ngan hang
iUZa< ngay thu
bYXd< ngay x
XeZa< ngoai cho
gVaa< ngoai troi
hVaY< ngu duoc
XZXg< nguoi ,
XfYa< nguoi duoc
gZUa< nguoi het
bcaX< nguoi ta
YXhY< nguoi x
jTaY< nha co
VhXa< nha duoc
eYaY< nha hang
lRaZ< nha so
eZaY< nha thang
gVaZ< nhac chi
Weaa< nhan cuoi
UhZa< nhan duoc
Xeaa< nhan luong
Wfaa< nhan phong
YdZZ< nhan tho
XeZa< nhan vien
Xdaa< nhap them
Weaa< nhat duoc
fWaZ< nhat minh
fXaY< nhat n
iVZY< nhau #
iTZa< nhiet do
lRZZ< nhip tim
ZcaZ< nho mat
YeZa< night ,
Xaad< night for
Ydaa< night prize
WcdZ< nights ,
WXiZ< nights at
kUZX< no .
Ydaa< no binh
VgZa< no dua
TiZa< no nam
XhWa< noi bai
WfZa< noi cho
WhZY< noi com
gVaZ< noi luc
eYYa< now ,
VhYa< nua can
VgZa< nua ky
Ugaa< nua thang
jSZZ< number is
Xdaa< nuoc da
Zcaa< nuoc het
Ydaa< nuoc leo
fYaY< nuoc mam
ZeYZ< nuoc mia
acZZ< nuoc ngot
ZcaZ< nuoc suoi
iWYY< o day
Ugaa< o to
WfYa< of #
XaeZ< of em
cYcY< of the
WiWa< of us
WgZa< off ,
iUZa< offered me
Xdaa< office chair
hWYZ< on a
XdZa< on arrival
gXaX< on march
gVaZ< on page
kVYX< on the
YhYY< one ,
XdZa< ong cau
Weaa< ong noi
XeaZ< ong nuoc
UjYZ< out ,
mTWZ< out of
Weaa< out today
Weaa< overtime pay
Vfaa< owed ,
Vgaa< owed me
lRYa< owes me
eYYa< p #
XeZa< pad thai
WfZa< paid ,
Weaa< paid back
ZXZe< paid for
QjdY< paid me
fYZY< paid my
WgZZ< paid off
UhaZ< paid out
Xdaa< paid rent
hVZZ< paid the
XeZa< paper round
YeZZ< parking ticket
WgZa< pay ,
Weaa< pay day
Vfaa< paycheck was
Weaa< payday ,
Ugaa< payment of
Weaa< pension came
XccZ< people ,
dcZX< per diem
WfZa< phai tra
XeZa< phan em
Xdaa< phan mem
VhYa< phan minh
VgYa< phan t
bcZY< phe goi
fXaZ< phi #
Xdaa< phi gui
gWaY< phim co
XfYa< phim het
WfaZ< phone bill
ViZY< phone case
WYga< phong #
WhXa< phong bi
gYaW< phong so
fXaY< phong t
WeaZ< photo editing
gXaY< photos ,
eaaW< phu ho
ccZY< phu huynh
Xdaa< phu quan
bXdZ< phu quoc
ZeaX< phuc vu
cbZY< place ,
WfaZ< please note
ZeaY< pls add
Ydaa< plus delivery
UeZc< pocket money
WiYY< price ,
Xeaa< put down
baYa< put in
fYXZ< q #
Xdaa< qua la
WfYa< qua tet
Xeaa< qua tieu
WiWa< qua trung
UiZZ< quan ao
YeYa< quan jean
XeZa< quang ech
bbaY< que han
UiYa< quet the
eXaa< quit smoking
VhXa< quy #
dbYY< quy lop
Xeaa< quyen gop
XgXa< quyen sach
cZaa< ra san
gWaY< rained for
dZaY< rang dot
ZeZY< rau muong
Weaa< received package
ZeZY< record :
YgZY< red bull
jVWa< reduced from
Ugaa< refund of
Vfaa< refunded me
Weaa< reimbursed tom
ZeZY< rent ,
Weaa< rent received
hUaZ< resting pulse
WfZa< returned my
TiaZ< returned the
YeYa< rice ,
Vgaa< rice was
XeZa< roi ,
XgZY< roll ,
XeZZ< room #
XgYZ< room ,
dZaZ< royal canin
XfYa< rua chen
XgZY< rua xe
bcaY< ruou ngo
eXZa< s ,
hXYZ< s at
Weaa< s grave
Ycaa< s salary
Ycaa< s wages
dbZY< sach cu
Xeaa< salary ,
Ugaa< salary is
Vfaa< salary march
Ugaa< salary of
Xeaa< salary received
Wfaa< salary was
UiZa< sale con
VgaZ< sale for
Weaa< salery came
Weaa< sales today
Vafa< san bay
Xdaa< san het
XfZZ< sang duoc
caaX< sang gio
eXaY< sang nay
ZYad< sat for
ZdaY< saturday ,
WfZa< sau cho
Ydaa< school dinners
XfZa< school supplies
hUaa< seat is
WfYa< second hand
Xeaa< sent back
Xdaa< sent his
Xeaa< sent home
TgcY< sent me
Ycaa< sent mum
Ugaa< sent the
Vfaa< sep cho
Wfaa< sep thuong
kRaZ< set for
fZaX< shift x
XeaZ< ship het
iTaa< shoe size
WeaZ< shoes for
ZeYZ< shop ,
Xdaa< shop refunded
Ycaa< shopee hoan
YZYf< show ,
XeZa< sick pay
ZeaY< sieu am
VgYa< sieu thi
Ydaa< sim card
mRXZ< sinh nam
cbYZ< sinh nhat
ZgWZ< size #
gXZY< size l
caYa< size m
caaY< ski pass
Xdaa< slipped me
WiXZ< so #
adYa< so ,
ZdaZ< so sinh
XfaY< soap for
Wfaa< sofa for
Weaa< software update
ThaZ< sold for
hUaa< son turned
YdaZ< spend over
Ugaa< spent about
adYZ< spf #
eXaZ< st #
Ydaa< staff salaries
Ydaa< stall fee
acZZ< stamps ,
hVYa< starts at
dZaY< steam sale
VfZa< sua anh
ViYZ< sua bot
gXZY< sua chua
Ycaa< sua het
Ydaa< sua may
WgYa< sua xe
aeZY< sunday ,
Wfaa< supermarket ,
baaY< swimming for
TlXa< t #
WfZa< ta duoc
iYaV< table for
acaY< tac phi
WfZa< tai nghe
ccZX< tang ca
Sjaa< tang len
XfZZ< tap gym
VgZa< tax refund
Xeaa< taxi ,
Xdaa< tay tip
XeYa< te #
XfYa< tea ,
gUaa< team scored
fVaa< temperature is
iTaZ< temperature was
Weaa< tenant paid
XfXa< th ,
iXXY< th at
WhXa< thang #
XgYZ< thang co
Xeaa< thang cu
WgaZ< thang nay
eYaY< thang phu
fXZY< thanh hoa
acZa< thanh toan
ZeZY< thay nhot
YdZa< the airport
Xeaa< the bank
WfZa< the bus
TjaY< the cao
Weaa< the car
YeaZ< the cleaner
YeYa< the crew
XeZa< the dentist
XgXa< the doctor
UiYa< the door
YdZZ< the first
VhaZ< the flat
WfaZ< the flight
Xdaa< the girls
XeZa< the gym
XdZa< the internet
ZaXd< the kids
Xdaa< the lad
eVZd< the last
Xeaa< the missus
Xeaa< the month
adZX< the mower
Xdaa< the neighbour
fYaX< the neighbours
hVaY< the nho
XaZe< the office
gXaY< the old
XfZZ< the pizza
XXaf< the pub
XcXe< the school
Vgaa< the shop
Xeaa< the shops
YeZY< the sofa
YeYa< the team
bcZY< the twins
Ydaa< the tyres
XeZa< the van
ZeZZ< the vet
Weaa< the viettel
VgaZ< the week
Ydaa< the weekend
ebXY< them ,
Ugaa< them duoc
ZVZh< there are
gWZY< there were
WgYa< they gave
gVaZ< they lost
Wfaa< they paid
Vfaa< thi het
VgZa< this month
TfdY< this week
fWZa< thit bo
bdZW< thit heo
WfZa< thit het
VZah< tho ho
gVaa< thoai con
Wfaa< thoai cu
ZeYZ< thong gia
dbVb< thu #
Xdaa< thu :
YfaY< thu duoc
XfZZ< thu nhap
XeZa< thu ve
YeYa< thu vien
Weaa< thu y
Ycaa< thuc tap
fXZZ< thuc tu
Xdaa< thue nha
dYaZ< thue tncn
eYaY< thue xe
YeZa< thung bia
eYaY< thuoc cam
Xeaa< thuoc ho
UiaZ< thuoc la
dYaZ< thuong cuoi
VgYa< thuong nong
eZaX< thuong quy
cbYY< thuong tet
Xdaa< thuong them
bdXZ< ticket ,
Wfaa< ticket was
XfbX< tickets ,
XeZa< tien an
Ycaa< tien cho
Xdaa< tien coc
YZZd< tien com
YdZa< tien cong
Ydaa< tien gao
Xdaa< tien gas
Wfaa< tien hang
Ycaa< tien lai
Xdaa< tien luong
XeZa< tien mang
bdaX< tien mat
WfZa< tien minh
TiZa< tien nha
VbZf< tien nhau
WfZa< tien nuoc
VhZZ< tien phong
Ycaa< tien rau
fZYY< tien san
iUaY< tien thang
adaX< tien tro
Xdaa< tien ve
YfXa< tieng dc
XgXa< tieng duoc
ZeZX< tiet kiem
WfZa< tieu go
gWXa< tieu qua
fYZZ< till the
Weaa< tin dung
hXZX< tinh gium
WfZa< tip ,
XeZa< tip jar
UjZY< tip of
XfZa< tipped me
WfZa< tips tonight
dZYa< to #
kTXa< to be
Vfaa< to log
XfXa< to loi
Xeaa< to lunch
Weaa< to me
WgZZ< to office
caaZ< to ong
eZZZ< to pay
ebYY< to roi
gWYa< to the
ebaV< today ,
acZZ< today :
ZYgY< today at
gWYa< toi luc
gXYZ< toi nay
Vfaa< toi qua
cbZY< toi thu
YeZa< toilet paper
Wfaa< tom back
eZaX< tom nhay
YdZa< tong cong
WfZa< tools was
VhZZ< top up
XeYa< tot nghiep
gYaW< toy story
iWaW< tr #
caaZ< tr lai
dYaZ< tra chi
YeZY< tra cong
bfXX< tra da
WWkY< tra dao
ccYY< tra lai
cUZf< tra luong
XeYa< tra minh
SkYZ< tra no
Vfaa< tra not
afZX< tra sua
VfaZ< tra tac
XfYa< tra them
Xeaa< tra tien
YeZZ< tra truoc
gVaZ< traffic for
WgZa< trai cay
Wfaa< trai cho
Weaa< trai phieu
Xdaa< train ,
hYXY< train at
XfZZ< train ticket
YeZZ< train tickets
WgYa< trang tron
Wfaa< transferred me
Vgaa< tro dau
iTZa< troi nong
gWaY< trong #
Vacd< trousers ,
YdZa< tru luong
Weaa< trua ,
Xdaa< trua :
Vfaa< trua het
VfZa< trua nay
fYaX< trua thu
YdaZ< trun chi
ZVaf< trung ga
Wfaa< trung thu
Ycaa< trung thuong
mQZZ< truoc co
mQYa< truoc do
VhZZ< tu lanh
eYaY< tu thang
WfZa< tu thien
WfaZ< tuan cho
YhZW< tuan nay
VhYa< tui xach
Ycaa< tv licence
Ycaa< twitch payout
Ycaa< ty thuong
XgaY< tyres for
ZdZZ< uber eats
eYaY< uc ga
Ycaa< ung ho
Wfaa< ung truoc
Xeaa< union dues
Ycaa< universal credit
XhYY< up ,
dZaY< up a
fWZa< up at
VgZa< up paying
hUaa< up since
gXYZ< up to
WgYa< us ,
VgZa< va lop
fYZY< va xe
Ycaa< van insurance
TjXb< van phong
ZeZY< vang ma
gXbX< vay cuoi
Ycaa< vay me
Ycaa< ve concert
eXaZ< ve duoc
iVaX< ve may
Ydaa< ve nha
Weaa< ve paid
fYYZ< ve que
Vfaa< ve roi
YhZW< ve sinh
ZgZW< ve so
Weaa< ve spent
ViZZ< ve tau
VgYa< ve tet
Xdaa< ve xe
Xdaa< venmoed me
Thaa< vi co
XfYa< via he
ThZa< vo dua
Xeaa< vo lon
WfaZ< vo muon
Weaa< voi nuoc
XdZa< vs ban
Xeaa< vua chi
Ycaa< vua chuyen
Zcaa< vua tieu
Xeaa< vua tra
Uhaa< wage is
eXaZ< waiting for
WgYa< was only
Xdaa< was paid
XfZZ< water ,
Weaa< water bill
Xdaa< water for
Wfaa< way home
WgYa< ways so
Weaa< we paid
Wfaa< we sold
Weaa< we spent
hWYZ< we won
aYYd< wedding ,
eZXa< week ,
dWeX< week at
WgZa< weekend ,
XgXa< weeks ,
hUaa< weight is
VhaY< went for
gWYa< went from
aeZY< wine for
WfZZ< won ,
YYfZ< words at
ZjXW< x #
XiXY< x coffee
Wfaa< xai qua
Xdaa< xay nha
bfXY< xe buyt
Xdaa< xe cu
YfYZ< xe dap
Xdaa< xe khach
ZeaW< xe may
ZdZY< xe om
iUaZ< xe so
ZcaZ< xe thang
dYZZ< xe wave
ccYZ< xem phim
iVaY< xep hang
eaYZ< xi mang
acZZ< xo dua
XeZa< xoa bop
Xeaa< xoa seo
Wfaa< xoa xam
Zcaa< xoi het
XfYZ< xoi mo
Xdaa< xoi xeo
fYaW< xuat chuong
XdZa< xuc xich
cbaX< y te
Ugaa< you add
hWYZ< you at
Wfaa< you record
Ycaa< youtube tra
bfZV<!
Xeaa<"
cfVX<#
XiVa<%
bdXY<'
WgXa<(
Tbce<)
ZiXV<+
Wcba<,
biVV<-
iWZX</
XjUa<:
bfZV<<!
beZW<<#
hbSa<<%
caZZ<<&
faYX<<'
oRWZ<<(
XiYY<<+
dcVa<<,
fbYW<<-
QfWj<</
agWY<<:
YgYY<<;
ajWV<<a
XfaZ<<account
bdZY<<add
fZYZ<<after
VhaY<<afternoon
VhZZ<<again
hWYa<<agency
ZgYY<<ago
WfZa<<aid
YeaY<<air
WfZa<<airbnb
WfZa<<aldi
XfZZ<<all
fXZZ<<alo
ZeYZ<<also
UgXd<<an
ZlWU<<and
deXV<<anh
dZaZ<<anniversary
XfdV<<ao
dYaY<<ap
XeZa<<app
fWZZ<<appointment
Xdaa<<apprentice
iSZa<<appt
Zcaa<<arrived
hVXa<<arrives
iXaV<<at
Xdaa<<atm
bdYY<<aunt
kWWZ<<b
VkWY<<ba
YfYY<<baby
Weaa<<babysitter
XgXa<<bac
XhZY<<back
caZZ<<bag
Yabb<<bags
eaZX<<bai
WeZa<<baking
WZgY<<bales
ZYfX<<balls
ZYWh<<ban
YeaY<<banana
aeZY<<band
fbXX<<bang
YeeU<<banh
UiZZ<<bank
dZeU<<bao
XgZY<<bap
bdXZ<<bar
WfZZ<<base
aZeX<<bat
ceXX<<bath
ZfZX<<batteries
cdYX<<bay
XeaZ<<bday
bYVg<<be
dbYY<<bedroom
fWaZ<<been
WfZa<<beer
gXZY<<before
Vgaa<<ben
dZZY<<benh
WfZa<<bep
cZaZ<<bet
Vfaa<<between
bcYa<<bi
bfYV<<bia
adZY<<bien
XfZZ<<bieu
WfZa<<big
adYZ<<bike
WhZZ<<bill
eYYa<<bim
adZY<<bin
XfaY<<bingo
bdXY<<binh
XgZY<<birthday
YfZY<<bit
aYYe<<block
kVXY<<blood
Weaa<<blue
dbZW<<bo
XeaZ<<boa
XfaZ<<board
eZYY<<boat
cdaW<<boc
acaY<<boiler
caaY<<bom
XeZa<<bon
Weaa<<bonds
hZYW<<bong
XfaY<<bonus
aeZW<<book
dZaY<<bookies
WiYY<<books
WgZZ<<boot
cZaa<<booth
aeaX<<boots
iTaZ<<born
dZZZ<<boss
beZW<<bot
WdXe<<both
WhZZ<<bottle
XgYZ<<bottles
ccZX<<bought
ZeZY<<box
WWbg<<boxes
fYaX<<boy
XeZa<<bp
adaX<<braids
aeZY<<brake
gYXa<<bread
ZdZY<<brother
YfZY<<brought
WgZY<<brush
XfZZ<<btc
XfaZ<<btw
YfZY<<bu
TYch<<bua
XeZa<<bubble
ZcVe<<bun
dZaY<<bung
VcWg<<buoi
UiYZ<<burger
ecXX<<bus
dYaZ<<business
ZeZX<<but
Ycaa<<buu
acZY<<buy
gYZX<<buyt
adZY<<by
aZXd<<c
aeVc<<ca
WfYa<<cab
YbfW<<cai
VgZa<<cake
bbYa<<call
XiYX<<cam
RmZY<<came
XYdd<<camp
gZYX<<can
WfWd<<candles
faXY<<canh
dbaX<<canteen
ccYY<<cao
YgXZ<<cap
VkYX<<car
XiYX<<card
gXaX<<carer
WdeY<<case
VgZZ<<cash
ZdWd<<cat
bdaW<<cau
fbWY<<cay
dYZa<<centre
bcZY<<cf
UiYa<<cha
eXYa<<chac
VhYa<<chai
XfZa<<chair
ZfaW<<chan
cbYZ<<change
YagX<<chao
Tcfa<<charged
YgZY<<charger
ZeYZ<<chau
cXYd<<chay
beYX<<che
ebYY<<check
XeZZ<<cheque
ZeaX<<chess
XdUf<<chi
VeWf<<chia
bdYY<<chicken
bcXa<<chieu
WgZZ<<child
XhZX<<childcare
daZX<<chin
Weaa<<chinh
Thaa<<chipped
YfYa<<chips
acZY<<cho
bfXX<<chocolate
fcXX<<choi
ZeZY<<choir
beYY<<chong
eZaX<<chot
XgYa<<christening
VgZa<<christmas
agXX<<chu
VgYa<<chua
dWfW<<chuc
XhZX<<chung
hZXX<<chup
eZXZ<<church
cYXd<<chuyen
XhYX<<cinema
UhZa<<ck
Wdca<<class
WhaY<<cleaner
XdYc<<cleaning
aeYZ<<client
hWYZ<<closes
ZfZX<<clothes
WeYc<<club
cfYV<<co
aeXY<<coc
bgYW<<coffee
ccZW<<coi
XfXa<<cold
YjYV<<com
iVXa<<comes
VeYd<<commission
jVZX<<con
VgWd<<concert
Ydaa<<condo
bcYY<<conference
cWZd<<cong
fWaZ<<contact
Weaa<<contribution
cbYa<<corsa
TlXZ<<cost
XfZZ<<cotton
XeZa<<cough
hUaa<<could
ccYZ<<council
YbYd<<course
adZY<<court
fXaY<<cousin
Weaa<<cream
VgZa<<cty
edVY<<cu
jXXX<<cua
eYYZ<<cuc
XgZY<<cung
beXZ<<cuoc
deVY<<cuoi
XfZY<<cuong
afYY<<curtains
hWaX<<customer
UeYd<<cut
eZYZ<<d
bccV<<da
ZcZZ<<dad
WfaZ<<dads
ZfYY<<dai
cbaX<<dam
gaZU<<dan
cbYZ<<dang
afYX<<danh
aeXZ<<dao
fWYa<<dap
ecYW<<dat
cgZU<<dau
bcZY<<daughter
aTag<<day
UYfd<<days
XeZa<<dc
hYXY<<de
Yaad<<deal
WgYZ<<delivery
aYWf<<dem
bcZY<<den
acZZ<<dentist
eZYZ<<dep
ZeZZ<<deposit
Xdaa<<desk
ceXW<<di
XfYa<<dia
dZaY<<diapers
YZfY<<dich
adaY<<did
adXa<<diem
dcXY<<dien
eZaX<<dieu
daaX<<dinh
dbZX<<dinner
Xdaa<<direct
hWZY<<divided
hXVb<<do
XYgZ<<doan
XfZZ<<doanh
fZYY<<doc
Xeaa<<doctor
Tecb<<dog
eeXV<<doi
jUXa<<dollar
Xdaa<<domain
cYdX<<don
XfYa<<done
YdXc<<dong
ccZY<<door
YgYY<<dot
ZeZY<<double
kUWa<<down
VhaY<<dress
XfYa<<drill
WfaZ<<drinks
XfZa<<drive
Ycaa<<driver
ZaYd<<driving
YfXa<<dropped
Weaa<<dry
ZfXY<<du
eWfV<<dua
WgZZ<<duc
hWYZ<<due
VgYa<<dui
fWaZ<<dung
fYYY<<duoc
fXaZ<<duoi
iUZZ<<duong
XfaZ<<dust
YeZZ<<e
TXbj<<each
Weaa<<ebay
ZdaY<<ed
ZXae<<editor
XeVe<<eggs
Vfaa<<electricity
XaeZ<<elm
fcYV<<em
Xeaa<<emergency
XfYa<<end
dZYa<<energy
ZeaX<<english
Xdaa<<enter
ZdYa<<entry
XeYa<<envelope
YeZZ<<etf
WfZa<<etsy
ccZY<<exam
hUaa<<excel
TiaZ<<expense
Wfaa<<extra
WhZY<<eye
YfXZ<<f
VgaZ<<face
WgZa<<fair
ZdaY<<family
YeYa<<farm
daZZ<<fee
eZZY<<feeding
cdZW<<fees
kRZa<<fever
WhZY<<film
ThaZ<<fine
YfYZ<<first
XfZa<<fish
Xdaa<<fishing
bcYZ<<flat
Xeaa<<flatmate
iXYY<<flight
Weaa<<floor
VjYY<<flowers
WgYa<<foam
XjYX<<food
VgaY<<football
gfVU<<for
WfaZ<<forget
Weaa<<found
XdXd<<foundation
adZY<<fpt
Weaa<<free
ZaXd<<friday
WfZZ<<fridge
eZYZ<<friend
XfYa<<friends
ZfaW<<from
XeZa<<front
WgZZ<<fruit
hZWY<<ft
Xdaa<<fuel
VhYa<<full
Xada<<fund
Weaa<<funeral
bdXY<<g
ceXX<<ga
dWYd<<game
WiYY<<games
dcYX<<gao
eXZZ<<gap
WiXY<<gas
cXWf<<gate
SjcX<<gave
ebXY<<gb
bdYX<<gel
Xdaa<<german
hWZY<<ghe
cZZZ<<ghi
aeYX<<gia
fbYX<<giai
kSWd<<giam
eYZZ<<gian
adaX<<giang
UhZa<<giao
cYfV<<giat
jWWZ<<giay
VgaZ<<gift
cbYZ<<gig
lWVX<<gio
faZW<<gioi
caZZ<<giong
dYbY<<girls
caZY<<giu
XcXe<<giup
acZZ<<give
acZZ<<glasses
daYZ<<go
gVZa<<goes
ZgYW<<goi
hUaa<<going
eXaZ<<gold
hWbW<<golf
YdaZ<<gom
daZY<<gon
ZZdZ<<gone
cbaX<<good
Wfaa<<google
ceXY<<gop
YhYX<<got
bcZY<<grab
fXYa<<gran
XeaZ<<grandma
Vfaa<<grant
VdYe<<green
XfaZ<<groceries
XaXg<<group
eZYY<<guest
RjeX<<gui
YfYZ<<guitar
eZYZ<<guy
WgYa<<guys
fXYa<<gym
gdUX<<h
ZgZV<<ha
bcaX<<had
WjYX<<hai
XhZY<<hair
VjYX<<haircut
YeaY<<halal
afWZ<<half
VcZf<<hall
XgaX<<ham
caZZ<<han
XgYZ<<hand
cbYY<<handed
XeZa<<hands
ccZY<<hang
hYZX<<hanh
eYaZ<<have
hYYW<<he
WfaZ<<headphones
Ycaa<<health
iTZZ<<heart
eZYY<<hedge
dXaZ<<hello
bdZX<<hem
ZbWd<<hen
YeZY<<heo
bcYZ<<her
fYYZ<<het
YeZY<<hey
caZZ<<hi
bcaX<<hiem
Weaa<<him
eYaZ<<hinh
ccYX<<hire
YfZY<<his
hUdW<<hit
feWV<<ho
cfXW<<hoa
YeaY<<hoan
WfZa<<hoang
bgZU<<hoc
ceYW<<hoi
Weaa<<holiday
dbZW<<hom
gZXX<<home
ccYY<<honey
eaZX<<hong
ZeZY<<hoof
haWX<<hop
WfZZ<<hose
XgYZ<<hospital
WcZc<<hostel
WiYX<<hot
WgZZ<<hotel
XagX<<hours
ZeXZ<<house
VZbg<<houses
fVaa<<hpg
UbgY<<hrs
VdWg<<hu
daZY<<hui
fYZZ<<huong
cZZZ<<husband
eYaZ<<hut
YdaZ<<huu
fYXa<<huy
mRZY<<huyet
cdWZ<<i
WiXZ<<ice
Xdaa<<iced
XeZa<<ielts
hYWY<<inch
TiZZ<<income
bdYY<<inner
jUWa<<instead
XfYa<<insurance
VhYa<<internet
XeZa<<interview
gXZY<<invoice
pRWY<<is
ZcWd<<it
gWZZ<<jacket
eZYZ<<job
fYZY<<jumper
gXXa<<june
ZdaY<<just
iSSi<<k
XeaZ<<karaoke
UhaZ<<ke
ZeZY<<kem
ZXZe<<keo
hVZa<<ket
eZZZ<<kevin
VhYa<<key
YWce<<kg
bdYY<<kh
biYU<<khach
TlYY<<kham
eYaY<<khan
ZgYX<<khau
aeYY<<kho
ZgZW<<khoa
WfaZ<<khoai
YeZZ<<khoan
YeZZ<<khong
dbZX<<khu
bcZY<<khuyen
fZXZ<<ki
iUZZ<<kia
eXeV<<kids
VgZa<<kiem
WhZZ<<kilo
bfZW<<kim
fYaX<<kinh
VfXd<<kitchen
YfYa<<km
aeZX<<knee
gXbW<<ky
bcYZ<<la
XhXZ<<lac
bcYY<<lach
YfZZ<<ladder
ccYY<<lady
ccYY<<lai
eYeV<<lam
VgZZ<<lamp
ccXZ<<lan
dXaa<<landlord
YdaZ<<lang
iYXX<<lanh
eYaY<<lao
Xdaa<<last
XYYg<<lat
bdYY<<late
gXYa<<later
XfYa<<lau
XfYa<<laundry
Weaa<<law
eYaY<<lawn
aeYY<<lay
XYbd<<lb
hXWa<<le
iVXZ<<leaves
VjXZ<<left
jWZW<<len
XgYY<<lent
XbfX<<lessons
XfYa<<level
WeYc<<li
ZeZY<<library
Vfaa<<licence
Ydaa<<license
gYYY<<lich
ebZV<<lien
dZaZ<<lifeguard
YYae<<lift
ZZYe<<light
dZZZ<<limit
fYZY<<linh
Wfaa<<lip
XfYa<<lit
VhYa<<little
fWZa<<lives
iWZX<<lo
ZeaY<<loan
daaX<<loc
WddY<<lock
daaX<<logitech
UhZa<<loi
YhXY<<lon
fZZX<<long
ceYV<<lop
jWZX<<lua
gWaY<<luat
gXYZ<<luc
XhaX<<lunch
adaX<<lung
iYaU<<luoi
dcZV<<luong
WgYZ<<luot
caaY<<luu
ccaX<<luyen
agVZ<<ly
fWWd<<m
gbZV<<ma
cZaZ<<macbook
ZbdX<<machine
XdaZ<<made
cbZY<<mai
YfZY<<makeup
ebYW<<mam
hYZW<<man
daaY<<mang
cbYZ<<marathon
dbWa<<march
YdZZ<<maria
XagX<<market
fWaZ<<married
afYX<<massage
hXYY<<mat
Weaa<<match
Xdaa<<maternity
dXdX<<maths
hYYY<<mau
cbXb<<may
bccV<<me
bdYY<<meal
WiYZ<<meat
XeZa<<medicine
hVYa<<meeting
dZaZ<<men
WbfY<<meo
YaZd<<merch
YfYZ<<metro
ZhYW<<mi
caZZ<<mia
YfZZ<<mic
gXYZ<<mien
adZY<<mieng
VeXd<<milk
WfZa<<mine
fZXY<<minh
YZeY<<mini
faXY<<mm
ZdZZ<<mo
fYaW<<moc
YVrR<<moi
ZcZa<<mom
Xdaa<<mon
TiaZ<<money
acZZ<<mong
bbYZ<<month
Wfaa<<monthly
WgYa<<months
caZZ<<more
cYcY<<morning
bfYW<<mot
XiXY<<movie
Weaa<<mpesa
hWYY<<mr
aeZW<<mrs
adZY<<mu
acWc<<mua
cdXX<<muc
gVZZ<<much
YdYa<<mui
ZfYY<<mum
ZeYZ<<mung
bdaX<<muoi
beZW<<muon
ViYZ<<museum
UlYX<<my
WkXY<<n
XgYa<<nail
kYWW<<nam
ZeZZ<<nang
Xdaa<<nanny
UiZZ<<nap
XfZa<<nasi
adZY<<nau
iZWX<<nay
VjWa<<nd
eaXZ<<ne
WhYZ<<neck
adZY<<neighbour
XcdY<<neighbours
gYYX<<nem
adZZ<<net
dbXY<<netflix
ZiWX<<new
dZaY<<next
cbZX<<ngan
fVaa<<ngay
XfaZ<<nghe
ebZW<<nghi
WZaf<<nghiep
gZZW<<nghin
adaY<<ngo
ZdYa<<ngoai
caaY<<ngoi
ViXa<<ngot
faXY<<ngu
WTjc<<nguoi
eZZY<<nguyen
jXXX<<nha
mSYX<<nhac
WiZY<<nhan
ZfZX<<nhang
XbZd<<nhap
bdaX<<nhat
gXZZ<<nhau
iTZa<<nhiet
mRYZ<<nhip
bcXZ<<nho
caZZ<<nhot
WfZa<<nien
ThWe<<night
YYiW<<nights
fbYW<<no
baVf<<noi
Ycaa<<nong
XfYa<<noodles
dbXZ<<not
hYXY<<notice
fYYa<<now
XgYa<<nua
jSZZ<<number
ddXX<<nuoc
daaX<<nuoi
XeZa<<nursery
edWX<<o
ecYX<<oat
cZaZ<<oc
Weaa<<october
ZcdV<<of
afWZ<<off
iTZa<<offered
daZY<<office
XeaZ<<oh
fXZZ<<oi
ZgZX<<oil
UgeW<<old
ZfYY<<om
jZWW<<on
cdXX<<one
dbZY<<ong
XaYg<<online
gZZW<<only
YgYY<<op
WfZa<<open
eZZY<<order
Weaa<<our
iZVY<<out
Weaa<<overtime
kRZa<<owe
TjZZ<<owed
kSYa<<owes
WfZa<<own
iWYY<<p
bYdY<<packs
WfZa<<pad
XaeZ<<pages
YdaZ<<paid
XhZX<<paint
adYY<<paper
YfYZ<<park
UgdY<<parking
XfZZ<<part
eZaX<<party
aeYX<<pass
ViYZ<<pay
Vfaa<<paycheck
Vgaa<<payday
VhaZ<<payment
VgaZ<<pension
cXeX<<people
ccZX<<per
bcYY<<petrol
ZcZZ<<phai
XgZX<<pham
ahWX<<phan
YgZX<<phat
beYX<<phe
deXW<<phi
fZaW<<phien
eaYZ<<phieu
gXYY<<phim
bZeW<<pho
WjZX<<phone
dadU<<phong
WfaZ<<photo
gWaY<<photos
cddS<<phu
YfaX<<phuc
WfaZ<<phung
caaY<<phuong
cdZW<<piano
ebXY<<pin
acZY<<pint
UhaZ<<pizza
ccYX<<place
cdXY<<plants
WfaZ<<please
YeaY<<pls
dZXa<<plumber
UkYY<<plus
iXXZ<<pm
WeXd<<pocket
ZdaY<<pokemon
Weaa<<policy
dZaY<<polish
YgYY<<pool
eYaX<<postage
dYaa<<pram
Weaa<<present
bcaY<<pressure
VkXY<<price
dZYa<<printer
dZaY<<priya
gXaX<<propane
XgZY<<pub
XfZZ<<pump
cbYZ<<put
gYXZ<<q
dYbX<<qua
YfcV<<quan
ShXe<<quang
Ycaa<<quarterly
ZdaY<<quat
VgaZ<<quay
gWaY<<que
YgaW<<quen
VhYa<<quet
eXaa<<quit
XhXZ<<quiz
Vfaa<<quoc
agWY<<quy
WgYa<<quyen
cZaZ<<r
jVWa<<ra
aeYY<<raffle
cZaZ<<rain
hVaY<<rained
fYZZ<<ram
ebYX<<ramen
fXYZ<<ran
dcYX<<rang
gVZa<<rao
YiYX<<rau
eaYY<<re
dZaY<<received
ZeZY<<record
YgYY<<red
jVWa<<reduced
WgaY<<refund
Ugaa<<refunded
daZY<<registration
Ugaa<<reimbursed
aaYc<<relief
Weaa<<removal
WfZa<<renewal
beYX<<rent
ccaX<<rental
YeZZ<<repair
hUaZ<<resting
TjZa<<returned
VjYY<<rice
ZeZZ<<ring
dbYY<<rl
Xdaa<<ro
XgZZ<<roi
aeYY<<roll
eYZY<<roof
agYX<<room
Xdaa<<round
cZaZ<<royal
XiXY<<rua
YeZa<<run
YeYa<<ruoi
daaX<<ruou
WfaZ<<rut
bhVX<<s
YhXY<<sa
afaV<<sach
XbZe<<safety
RlZZ<<salary
ceYX<<sale
Wfaa<<salery
Xeaa<<sales
ZcZa<<sam
dYaZ<<samsung
bZeV<<san
hbVX<<sang
fXZY<<sanh
ccYY<<sap
cXWf<<sat
VjZX<<saturday
agWY<<sau
XfZa<<sausage
WgYa<<savings
YZcb<<school
ZeZY<<scrap
XfYa<<screen
YdZa<<season
hUaZ<<seat
VhYa<<second
dYaa<<see
eXaZ<<seller
ceYW<<sen
WfcW<<sent
eXZa<<sep
dbYY<<service
jVZY<<set
XaeZ<<sets
XbZd<<settled
Xeaa<<shampoo
WgZZ<<share
XeZa<<shares
bfYW<<she
fZaW<<shift
YgZY<<ship
gZYX<<shoe
afXY<<shoes
VjYY<<shop
ZeZY<<shopee
WcYe<<show
WgaZ<<shower
beaV<<si
XeZa<<sick
YgYY<<sieu
jWWZ<<sinh
Weaa<<sis
eZYZ<<sister
cfWX<<size
WiZX<<ski
dZZZ<<skin
cbaY<<sleeve
Vfaa<<slipped
bbaY<<smoke
XgZY<<snacks
jYWX<<so
XeZa<<soan
ZeZY<<soap
WfYa<<socks
XgZZ<<sofa
bYeX<<soft
Weaa<<software
ZaXd<<sold
acYZ<<soldering
Weaa<<some
gaYW<<son
YdaZ<<spend
Uhaa<<spent
adYZ<<spf
ecYX<<split
YfZY<<spring
WgaY<<squeegee
ccYY<<st
UiZY<<staff
VjYY<<stall
XgYY<<stamps
Weaa<<standing
iUYa<<starts
hXYZ<<station
eYaY<<steam
XfZZ<<sticker
fWaa<<still
XeZa<<store
Vgaa<<student
cZaa<<studio
acaY<<study
hXbV<<su
XiYX<<sua
ccYY<<sunday
Ydaa<<sung
XgYa<<sunscreen
YdZa<<suon
Weaa<<supermarket
dbYX<<swimming
XeZa<<switch
fbWZ<<t
fbYW<<ta
hZZU<<table
gXaX<<tac
XbYf<<tai
WgYa<<takeaway
cdXY<<tam
VcXg<<tan
afYX<<tang
bhXV<<tap
eZZZ<<tat
VgZa<<tau
XeaZ<<tavi
TjZZ<<tax
WgZZ<<taxi
XgZX<<tay
ceXX<<te
cbYZ<<tea
gUaZ<<team
cZaa<<temp
jSaZ<<temperature
Xdaa<<temple
ZdZZ<<ten
ZfZX<<tenant
WgZY<<tent
dYZa<<test
aeYY<<tet
XfYZ<<textbook
iaWW<<th
YgZX<<thai
faZW<<tham
YhYY<<than
YhYX<<thang
hZZW<<thanh
dbZY<<thao
dcXY<<that
ceZW<<thay
WgWc<<the
VfcY<<their
badW<<them
XhYY<<then
daaX<<theo
ZZXg<<there
hVWc<<they
gXZY<<thi
dZZZ<<thieu
XecX<<this
bgXV<<thit
dUXg<<tho
eYaY<<thoai
WbfY<<thoi
ZeYZ<<thong
Weaa<<threw
eaXZ<<thrifted
edXW<<thu
UiZa<<thua
fZZX<<thuc
cgYU<<thue
gXcV<<thung
YhaV<<thuoc
edYW<<thuong
fZXa<<thursday
afZW<<thuy
YdaZ<<ti
ceXX<<ticket
WchV<<tickets
fWaZ<<tiem
ZeYZ<<tien
YfaW<<tieng
aeZX<<tiet
faYY<<tieu
cbYY<<till
XgXZ<<times
hVaY<<tin
jYXW<<tinh
agXX<<tip
XfYa<<tipped
VgZa<<tips
eYeT<<to
fbZV<<toan
eaYZ<<toc
Xacb<<today
lVWX<<toi
YgYY<<toilet
dZYZ<<toll
faZX<<tom
WgaY<<tomato
ZcaZ<<ton
VgZa<<tong
fXYa<<tonight
VdYe<<too
fZZX<<took
WhZY<<tools
WfaZ<<tooth
UiYZ<<top
XeYa<<tot
gXaW<<toy
Weaa<<toys
jXZV<<tr
XbdZ<<tra
dYaZ<<traffic
ZfWa<<trai
ZcdV<<train
afXY<<training
WgXb<<tram
cZaa<<tran
XhXZ<<trang
Wfaa<<transferred
Weaa<<trau
XeZa<<travel
WhZY<<tre
TkXa<<tren
YdaZ<<treo
eaaW<<tri
hVZZ<<trieu
Xdaa<<trinh
fYZY<<trip
fbZW<<tro
jTZZ<<troi
gYYY<<tron
hXZX<<trong
VYed<<trousers
iVYY<<tru
ViZX<<trua
eZaX<<truc
Ugaa<<truck
XfZa<<trun
baXc<<trung
qOYY<<truoc
WfaZ<<truong
fcVX<<tu
ebYW<<tuan
bcaY<<tuc
XhYY<<tui
XaZe<<tuition
dZZY<<tuoi
Ydaa<<tuong
YeaZ<<turned
Xdaa<<tv
Xdaa<<twitch
VfgU<<two
XiZW<<tyres
bfYX<<uber
bdYY<<uc
dYZZ<<um
XeaZ<<umbrella
VgZa<<ung
Wfaa<<uni
VeYe<<uniform
Vgaa<<union
Ycaa<<universal
YdaY<<uon
iYWX<<up
ccYY<<us
dbaX<<usd
WhYa<<used
YeZY<<ut
ZdYZ<<v
dcYX<<va
caYa<<vai
cfXX<<van
XiZW<<vang
gYZW<<vao
ccYX<<vat
bgWX<<vay
ZdZZ<<vcb
cdWZ<<ve
WgZa<<vegetables
Xdaa<<venmoed
Zcaa<<venue
ZfYX<<vet
dbYY<<vi
XfYa<<via
faaV<<vien
TdXh<<viet
WhaY<<vinted
VhZZ<<visa
bYXe<<vit
daYZ<<vitamin
cYdX<<vo
WjXX<<voi
hYXZ<<vong
Xdaa<<vot
WgXa<<vs
bcZY<<vu
UhZa<<vua
caZZ<<vun
Xeaa<<vung
fYYa<<vuon
VkXY<<w
Uhaa<<wage
XhYY<<wages
gVaZ<<waiting
XgYZ<<was
XeaZ<<wash
XeaZ<<washing
WfZa<<watch
VgWd<<water
WgZa<<way
WgYa<<ways
faYX<<we
caWc<<wedding
dYcX<<week
bcYZ<<weekend
VYde<<weeks
hUaa<<weight
dYZa<<well
bcYY<<went
eYZY<<white
caZZ<<wife
XgZX<<wifi
iUYa<<will
dYZa<<window
WhZY<<wine
WiXY<<with
VgZZ<<won
ZdZY<<wood
acYa<<wool
cVfY<<words
bbaY<<work
Xdaa<<workshop
ZjZU<<x
ZeZY<<xa
Vfaa<<xai
fXaY<<xam
aeZW<<xang
ZYYf<<xay
cdXX<<xe
bdXZ<<xem
gXaY<<xep
ViYZ<<xi
WgYa<<xien
faZW<<xin
dZZZ<<xit
cbZX<<xo
UhZa<<xoa
bbaX<<xoai
afYY<<xoi
ZeYZ<<xong
fYaW<<xuat
VhZZ<<xuc
dcWZ<<xuong
bdYY<<y
baaY<<year
YfaW<<yen
WgZa<<yesterday
Weaa<<yoga
gYXZ<<you
Xdaa<<youtube
WfaZ<<zip
WfZa<<zoo
bhUY<=
bcWa<> ! .
XdbY<> ! each
Weaa<> ! to
WkXX<> # #
ViXa<> # ,
aiTZ<> # .
adYa<> # and
hVZZ<> # cai
gVaZ<> # cay
fYaX<> # days
gWZZ<> # gb
gXaY<> # kg
fXZZ<> # nay
gYaW<> # nguoi
ebYX<> # roi
iUaY<> # to
WiVa<> % .
RjYc<> ( )
VhZZ<> ) .
ZfYX<> + .
Vfaa<> + etsy
TiaZ<> + from
Weaa<> + invoice
Vfaa<> + tips
VjXZ<> , #
fYZY<> , %
dbYY<> , +
bgVY<> , ,
XlTY<> , .
VVjb<> , /
SWjd<> , a
Wfaa<> , after
WgYZ<> , all
WhYa<> , altogether
edWY<> , and
UYcg<> , at
VhZZ<> , back
dYfV<> , bags
YWec<> , boxes
Wfaa<> , came
XgYa<> , cash
gXYZ<> , day
ZUed<> , days
fXZY<> , degrees
WfZa<> , down
XYgZ<> , each
XmVW<> , for
VlXX<> , from
WfZZ<> , gone
hWZX<> , h
Wfaa<> , haha
cXYd<> , hours
dXYc<> , hrs
WhXa<> , if
SoWY<> , in
hYZX<> , kg
bYYd<> , kids
fXZZ<> , km
gXYY<> , miles
VTlb<> , mot
YYYh<> , nguoi
Vgaa<> , nhe
cYZa<> , nights
YeZZ<> , nuoc
ccVb<> , of
UkYY<> , on
WcXe<> , per
ceXX<> , plus
aeXZ<> , the
ViYZ<> , this
ZXYg<> , tickets
VjYY<> , to
VgZa<> , together
ViXa<> , total
gYaW<> , weeks
VhYa<> , with
WZXi<> , x
fWaa<> - #
VkYX<> - ,
ZhXX<> - .
hVaY<> - do
Ugaa<> - lunch
YjWX<> . #
jTaY<> . %
YeZZ<> . ,
WhYZ<> . .
jUYa<> . /
YhYX<> . a
gXaX<> . am
SjaZ<> . at
Vgaa<> . back
WXfc<> . bags
YYZg<> . balls
eabW<> . ban
ZfaW<> . bao
acaY<> . books
ZdZY<> . ca
WkWZ<> . cab
Xeaa<> . cafe
Uhaa<> . came
fWaY<> . cay
eYaY<> . cho
fVaa<> . coffee
aXac<> . coffees
hYaU<> . cu
hXaW<> . day
jUaX<> . days
gVaZ<> . degrees
ZYZe<> . dozen
hYaV<> . dua
jWXY<> . eggs
gVaa<> . emails
UlZX<> . for
RmZY<> . from
jTZY<> . gio
YgaX<> . goi
bcaX<> . gui
kTaX<> . h
VgZa<> . hai
bYZc<> . heads
iXZW<> . hours
hYaV<> . hr
gYaW<> . ice
QjYd<> . in
ViZZ<> . into
hVaY<> . is
iWaW<> . k
fYaX<> . kg
gWZZ<> . km
gYaW<> . ky
gUaa<> . la
fYaX<> . lb
fVaZ<> . likes
fZZX<> . litres
iXaV<> . ly
dYaZ<> . marathon
bfaU<> . me
gWaY<> . mm
iUaY<> . more
eWaa<> . mosquito
fYaX<> . movie
Thaa<> . mua
Vgaa<> . nasi
gWaX<> . nay
gXaW<> . nd
dUZf<> . new
kTZY<> . ngay
jXZV<> . nguoi
bXZd<> . nights
bXZc<> . of
WfZZ<> . off
QnYY<> . on
YYae<> . packs
Weaa<> . parking
jVXZ<> . people
Wfaa<> . phi
gXaW<> . pints
hYaW<> . qua
fXbX<> . seats
Vfaa<> . spent
eWaZ<> . steps
fVaZ<> . tabs
eXaY<> . th
gWaY<> . thang
XhZW<> . the
aXad<> . tickets
TjaZ<> . tien
hUaZ<> . tin
WkZV<> . to
hWaX<> . towels
fYaX<> . tra
dcaW<> . trai
iWYY<> . train
Zcaa<> . tu
iUZZ<> . tuan
fVaZ<> . unread
hVaX<> . up
Ugaa<> . was
hVaZ<> . weeks
Vfaa<> . went
fXaY<> . words
gXWa<> . x
WgZZ<> . xang
gWZY<> . years
hWZX<> / .
XeZa<> : !
UjZY<> : ,
SmXZ<> : .
WgZZ<> : for
TnVZ<> = .
UQme<> @ .
gXaX<> a #
YfYa<> a .
ZdZZ<> a for
eYZZ<> a hr
WhZY<> a in
dZZY<> a on
gUaa<> about .
Uhaa<> about on
Xeaa<> add expense
UhaY<> add for
Xeaa<> add income
WfaZ<> add to
WfZa<> after .
VhZa<> again .
eYaY<> all of
Weaa<> allowance .
fVaa<> am %
UiXb<> am .
eXaa<> am years
Xdaa<> amazon .
VhYa<> an .
fbXX<> and .
XfZa<> and back
WlWX<> and for
VjYY<> and from
WgYa<> and in
aeZY<> and of
VmXW<> and on
XfYa<> and to
gXYZ<> anh .
dYaa<> anh cho
eXaZ<> anh tra
cZaZ<> another .
WfaY<> ao (
VgZa<> ao ,
fYWb<> ao .
hTZa<> ap .
hWZY<> ap tren
Weaa<> app .
caaZ<> are now
ZWZf<> are of
Xdaa<> arrived .
fZZX<> at #
gYYZ<> at %
jSdW<> at ,
dAoj<> at .
ZUbg<> at a
hYZW<> at am
fWZa<> at btw
YVfb<> at each
eXZa<> at next
iWXZ<> at on
fWZa<> at park
dYaa<> at percent
hYXY<> at platform
fZZY<> at pm
eYZZ<> at time
gVaZ<> ate cookies
Ycaa<> auto .
faXY<> b .
eXZZ<> ba #
aXfZ<> ba .
fXaY<> ba ban
Xeaa<> baby .
fWaZ<> bac #
XeZa<> back .
Vfaa<> back for
VhZZ<> bag .
VjXa<> bags .
XgYZ<> bai ,
VXia<> bai .
dYZa<> balance .
XeYa<> balls .
ZXgZ<> ban .
eXaZ<> ban ky
eZaX<> ban ta
VhYa<> banh .
Vfaa<> bank .
VgZa<> bao ,
Tceb<> bao .
VhYa<> bap .
XfYa<> bar .
YfXa<> bat .
Xeaa<> batteries .
Wfaa<> battery .
iUZZ<> bau tuan
ViXa<> bay .
acYa<> be ,
gUdX<> be .
XfYa<> beans .
XdZa<> bed .
WiYY<> beer .
Xeaa<> belt .
caZa<> ben .
fXZZ<> bench kg
Xeaa<> benefit .
Xdaa<> benefits .
XfYa<> benh .
XgXa<> bi .
WfYa<> bia ,
WhXa<> bia .
VhXa<> bich .
YeYa<> bien .
Weaa<> bieu .
XeZa<> bike ,
XeZa<> bike .
XfZZ<> bill ,
Vgaa<> bill .
XeZa<> bills .
Weaa<> bin .
WgZa<> binh .
eXaZ<> binh kg
XfZa<> bit .
Xdaa<> bitcoin .
kTYZ<> bo #
VgaZ<> bo ,
SkXa<> bo .
gUaa<> bo km
Xdaa<> boa .
Xdaa<> boba .
Weaa<> boi .
UiYa<> bong .
VhZa<> bonus .
WfZa<> book .
YeZa<> books ,
XfZa<> books .
XfYa<> boots .
Xeaa<> bop .
Ugaa<> borrowed from
YdZa<> boss .
VgYa<> bot .
XfZa<> bottle .
XfYa<> bottles .
Ugaa<> bought .
VeXe<> bought of
cYaa<> bought shares
XfZZ<> bowl .
XeZa<> box .
WiWa<> boxes .
Xdaa<> boys .
WhXa<> bread ,
XfZZ<> bread .
YXhZ<> bread x
XfZZ<> breakfast .
Xeaa<> broadband .
Ydaa<> brother .
XeaZ<> brushes .
WgXb<> bua .
WfZa<> buffet .
Wfaa<> bui .
XhZY<> bulb .
WhXa<> bun .
UhaZ<> bun dua
Tbgb<> buoi .
Xdaa<> burger .
TlaW<> bus .
kUXZ<> bus feb
gVaa<> bus is
hVaZ<> bus was
eYYa<> but .
YdZa<> buyt .
iYYX<> by .
cZaZ<> ca #
UhaZ<> ca ,
eaWa<> ca .
eXaZ<> ca mau
gXaX<> ca tieng
XeZa<> cab .
XiZX<> cab sandwich
Vgaa<> cafe .
WfZa<> cai ,
ZZeY<> cai .
XfYa<> cake .
fWaZ<> called times
VhYa<> cam .
Thaa<> came .
WfZa<> camp .
UgZa<> can ,
eaWa<> can .
eXaZ<> can tan
WgaZ<> candles .
XeZa<> canh .
dZaZ<> canin kg
jUYZ<> cao .
VhaZ<> cap .
UhZa<> car .
UhZa<> card .
ViZZ<> cards .
WgaY<> case instead
XfYa<> cash .
Vfaa<> cashback .
Weaa<> cat .
ViXa<> cau .
ViZY<> cay ,
VjXa<> cay .
Xdaa<> certificate .
WgYa<> cf .
Weaa<> cha .
UiYa<> chai .
XfZa<> chair ,
Weaa<> chair .
WhaY<> chan .
eWaa<> chapter is
gVaa<> chapter tonight
Vgaa<> charge .
Xeaa<> charges .
VfZa<> chau .
WeZa<> chay .
gVaa<> chay cay
gWZZ<> chay km
WhYa<> che .
Wfaa<> check .
XeYa<> cheese .
XeYa<> chen .
Xdaa<> cheque .
Seeb<> chi .
SlZY<> chi cho
UjWb<> chia .
gYaX<> chia moi
WfYb<> chicken .
XeYa<> chiec .
Ydaa<> chien .
WgYa<> chieu .
Xdaa<> childcare .
Xdaa<> chim .
XeZa<> chips .
eYaY<> cho #
ViZY<> cho ,
TjZa<> cho .
YeZZ<> cho an
XgYa<> cho mua
Ugaa<> cho ne
gXaX<> cho ngay
jXbT<> cho nguoi
dZZY<> cho tien
Ydaa<> cho tieu
VhZZ<> cho va
eXaZ<> cho vay
WfZa<> cho vi
YeZa<> chocolate .
WgYa<> choi .
XfYa<> chong .
dZaZ<> chu #
WgXa<> chu .
cYaZ<> chu tra
VgYa<> chua .
XfZa<> chuc .
Xdaa<> chung .
gYaW<> chuong con
iVYZ<> chup tam
aYeY<> chuyen .
Wfaa<> chuyen cho
Weaa<> chuyen tien
XeZa<> cinema .
Xdaa<> ck .
bdZY<> class .
gVaZ<> class has
XeYa<> cleaner .
WfZa<> close .
WfaZ<> club .
XcdY<> club a
ViYa<> cm .
hWYZ<> co ,
jWVa<> co .
eYaY<> co cai
iUaY<> co con
fYZY<> co dua
iWYY<> co nguoi
iUZZ<> co tap
ZdYa<> co thoi
gWaZ<> co tieng
WgaY<> coat down
ViXa<> coc .
hWXZ<> code .
VkXY<> coffee .
WgaY<> coffee lunch
WiXa<> coffees .
WhZY<> coke .
WdZc<> collected from
gXaY<> com #
WgaZ<> com ,
ZeYY<> com .
Vfaa<> commission .
hUZa<> con %
VgZa<> con ,
ViXZ<> con .
aWae<> con con
hXaX<> con ky
lTZY<> con ngay
eXZZ<> con trang
Wfaa<> concert .
dYaa<> cong #
SlWa<> cong .
Xdaa<> copay .
UhZa<> cost .
WhZY<> cost and
Ycaa<> costco .
VhZZ<> course .
Xeaa<> cousin for
Ugaa<> covered of
Ycaa<> crackers .
WfaZ<> cream .
XgYZ<> creams .
XeZa<> credit .
Xdaa<> credited .
YeYa<> crew .
Ycaa<> cty .
TjYa<> cu .
eXZa<> cua #
WfZa<> cua .
Ydaa<> cuc .
Weaa<> cung ,
Ycaa<> cung .
XgXa<> cuoc .
eYaZ<> cuoi #
VgZa<> cuoi .
UjXa<> cuon .
Xdaa<> curry .
XgaY<> curtains .
cZZa<> cut .
dYaZ<> d #
VhYa<> d .
jUYa<> da #
SmYY<> da .
fWaY<> da khoi
WgaZ<> dad .
fYXb<> dai .
WfYa<> dam .
VgZa<> dan .
Vgaa<> danh .
XgXa<> dao .
XWjY<> dao x
Zcaa<> dap .
RkZa<> dat .
iVZY<> dat cai
TiZa<> dau .
SkXa<> day .
iWYY<> day nam
hUZZ<> day of
ViXa<> days .
afVa<> dc .
gXZZ<> deadline h
Xeaa<> deal .
Ycaa<> delivery .
ViXa<> dem .
TiYa<> den .
XeZa<> dentist ,
XdZa<> dentist .
WeZa<> dep .
UgaZ<> deposit .
Xdaa<> desk .
dYaZ<> di #
ZdZZ<> di .
iTZa<> di buoc
eXaZ<> di cho
fXaY<> di km
XdZa<> dia .
gWaY<> did hours
gVaZ<> did push
fWaZ<> did squats
Weaa<> diem .
WfZa<> dien ,
eYZZ<> dien .
WfZa<> dien nuoc
Xdaa<> diesel .
XeZa<> dieu .
Wfaa<> dinh .
WgYa<> dinner .
Ydaa<> dinners .
Xdaa<> distribution .
Xdaa<> dividend .
Xdaa<> dividends .
mVWX<> do .
XhXa<> do xang
gYZX<> doan nguoi
WgZZ<> dog .
SkXa<> doi .
hUaa<> doi phut
WhWa<> don .
Xdaa<> donated .
Wfaa<> donated to
WfZa<> donation .
Ubfa<> dong .
bcYa<> door .
gYaW<> dot #
Weaa<> down .
Weaa<> down for
fWaZ<> drank coffees
Xdaa<> dress .
XfYZ<> drinks .
XfYa<> dryer .
Xeaa<> dt .
UiYa<> du .
WafZ<> dua ,
jUcW<> dua .
caaY<> dua bao
UhZa<> dua cho
WiYY<> dua khoi
jUXa<> dua thoi
UgZa<> duc .
Vfaa<> dues .
WfZa<> dui .
Vfaa<> dung .
XhWa<> duoc .
jXbU<> duoc cai
WfZa<> duoc cua
iUaY<> duoc diem
dTae<> duoc ky
jSZZ<> duoc like
WfZa<> duoc nam
fWaZ<> duoc thang
hVaY<> duoc tieng
gVaZ<> duoc trang
Xdaa<> duoi .
UhZa<> duong .
dYaZ<> duong kg
ccXY<> each .
caZZ<> earned .
Wfaa<> earned and
Xeaa<> earned from
Xdaa<> earned on
Weaa<> earned this
XeaZ<> editing .
XeZa<> eggs ,
WjYX<> eggs .
XeZa<> elec water
WfZa<> electric .
XeZa<> eleven .
Vbea<> em .
VhZZ<> entry .
YdZa<> exam .
YdZa<> extra .
Xdaa<> extra for
eYaX<> f #
fVaZ<> failed tests
Xeaa<> fair .
Wfaa<> family .
Xdaa<> fb .
YiYW<> feb .
XhYZ<> fee ,
SkZZ<> fee .
XeZa<> fee for
XeZa<> feed .
Vfaa<> fees .
hTaa<> fever .
XWiZ<> film each
Vgaa<> filter .
Xdaa<> finance .
Xdaa<> fine .
dXaZ<> first #
WgZZ<> fitting .
WeZa<> flakes .
fXaY<> flat #
eaZX<> flat .
YdaZ<> flight .
WfZZ<> flowers .
Wfaa<> flyers .
VjYY<> food .
XfZZ<> food litter
eYaY<> for #
VhaY<> for (
fZYX<> for ,
YdTg<> for .
SiYc<> for and
aiXU<> for at
iTaZ<> for but
dTea<> for days
hVaY<> for dinner
dYaY<> for fifty
iWaW<> for hours
jUZY<> for minutes
fXaY<> for months
XWZi<> for nights
dWZd<> for of
eaXZ<> for on
hYZW<> for people
Wfaa<> for tbh
WfaZ<> for this
VhaY<> for to
iXaV<> for weeks
gVaZ<> for years
Xeaa<> found .
Xeaa<> found in
WfaZ<> found on
oSVZ<> from .
iWYZ<> from to
VhZZ<> fuel .
Vfaa<> fund .
VhXa<> g .
gXXa<> ga ,
WgYa<> ga .
fYaX<> ga kg
XfYa<> ga q
VgZa<> gai .
XfYa<> game .
XfYa<> games .
Ycaa<> gan .
VhXa<> gao .
fXaY<> gao kg
VhZa<> gas .
WfZZ<> gas on
UiYa<> gave .
Weaa<> gave for
VgaZ<> gave to
Ycaa<> gay .
aeWa<> gb .
gVaZ<> gb gb
WfaZ<> gel .
WgZa<> ghe .
gWaZ<> ghe lit
jTZY<> ghi ban
Vgaa<> ghi tien
fWZa<> gia %
bdWb<> gia .
jVWa<> gia /
gWaY<> giam %
WfYa<> giao .
Xeaa<> giat .
dYaZ<> giat kg
hVaY<> giay #
VgZa<> giay ,
SiZa<> giay .
fWaZ<> giay cai
gYZY<> giay giam
TiZa<> gio .
Ycaa<> gioi .
Xeaa<> girl .
XfYa<> girls .
XeZa<> glasses .
WfaZ<> gloves .
XhZY<> glue .
Weaa<> go ,
kTXa<> goc )
Vfaa<> goc .
TkXa<> goi .
kWaU<> goi buoi
hTaa<> goi cuoc
TjYa<> gop .
WgYa<> gop tien
TfXf<> got .
gWaY<> got at
ZeYZ<> got back
hVaX<> got coffees
TiZa<> got for
TkYY<> got from
gVaZ<> got hours
Vgaa<> got off
gZYW<> got out
Wfaa<> got selling
VgaZ<> got today
VgaZ<> grab .
Xeaa<> grave .
XfZZ<> grease .
Xeaa<> guests .
UjXa<> gui .
ZdZY<> gui me
Weaa<> guide .
WhZY<> gun .
Xeaa<> guy .
VgZa<> gym .
gWaX<> gym thang
daYZ<> h ,
hZUa<> h .
dYaa<> had .
VgZa<> had off
WfYa<> haircut .
ccYZ<> half .
XeZa<> hall .
Thaa<> han .
eYaY<> han nam
fYaX<> han thang
WgXa<> hand .
Uhaa<> hang .
iVaY<> hang nguoi
UjWa<> hanh .
fWaZ<> has bugs
gVaZ<> has cats
eXaa<> has fever
fWaZ<> has kids
gVaZ<> have kids
cVZe<> hay bales
fXaY<> he #
Ydaa<> he .
gWZZ<> hen h
WfZa<> heo .
UhZa<> her .
hXYY<> her of
eXaZ<> here years
Vfaa<> het !
eZXa<> het ,
TkXa<> het .
VgZa<> het do
Vgaa<> het tien
gWbX<> het to
UjaX<> het va
Xeaa<> het voi
UhZa<> hiem .
acZZ<> hiem cai
fWaa<> highway is
WhYa<> him .
WgaY<> hire .
dYZa<> his .
WfZa<> his back
VgZa<> his for
gXZY<> his of
VgYa<> ho .
XXag<> ho ngay
VhZZ<> hoa ,
ccYY<> hoa .
VgZa<> hoan .
Xeaa<> hoan vi
VfZa<> hoc .
WeZa<> hoi .
VgaZ<> home .
Zcaa<> homestay .
Weaa<> hon .
fWaZ<> hong %
WfZa<> hong .
WfZa<> hop ,
Scfb<> hop .
iXYY<> hop gio
Ydaa<> hosting .
YeYa<> hotel .
WgaY<> hotel breakfast
VhXa<> hour .
UjYZ<> hours .
VhaZ<> house .
gVaZ<> house has
XeZa<> hpg .
UjXa<> hrs .
WgXa<> hu .
Ycaa<> hue .
Ydaa<> hui .
Ycaa<> huong .
Ycaa<> huu .
Vfaa<> huy .
jSaZ<> huyet .
Vfaa<> ice .
jTYZ<> im .
eaXZ<> in .
ZdZZ<> in for
UjXa<> inch .
Vfaa<> income .
VgYa<> instalment .
VgZa<> insurance .
Xdaa<> insurance this
VfZa<> interest .
UhZZ<> internet .
fWZZ<> invoice paid
dYaZ<> iphone #
eYaZ<> iphone cu
eWaZ<> iphone gia
ZdYa<> is #
gVYa<> is ,
jVXZ<> is .
iUYa<> is a
eXaa<> is cm
fVaa<> is in
eXaZ<> is months
iUaY<> is today
Xeaa<> isa .
ViXa<> it .
Xdaa<> jacket .
WfaZ<> jacket reduced
Wfaa<> jar .
WgYZ<> jars .
Weaa<> job .
XdZa<> juice .
Uhaa<> just for
ZdZZ<> k #
VhYa<> k .
hWaY<> k ly
hVaY<> k to
XfYa<> karaoke .
Wfaa<> ke .
bbYZ<> kem .
UhZZ<> keo .
WgYa<> ket .
VhYa<> kg ,
TkXa<> kg .
WfYa<> khac .
UhZa<> khach ,
UiYa<> khach .
UhZa<> kho .
WhXa<> khoa .
YdZa<> khoac .
XeZa<> khoan .
Xdaa<> khoang .
hVaY<> khoang nguoi
VgZa<> khoi .
hXaW<> ki #
Weaa<> ki .
VhXa<> kids .
Xdaa<> kiem .
iUbX<> kiem thang
YeYa<> kieu .
Xdaa<> kim .
XeZa<> kitchen .
Wfaa<> knocked off
XfaY<> kombucha .
hXZX<> ky #
fcUZ<> ky .
eZaX<> ky :
TkXa<> l .
gWaZ<> l mieng
WhXa<> la ,
eaXa<> la .
Weaa<> lac .
Xdaa<> lad .
fWaY<> lai %
YfXa<> lai .
Vfaa<> lai cho
WgYa<> lai tien
WgYa<> lam .
fYaW<> lam ngay
iTaZ<> lam tieng
YeZZ<> lamp .
VjWa<> lan .
Ugaa<> landed .
gUZa<> lands .
WeZa<> lang ,
WgYa<> lang .
TiZa<> lanh ,
UiYa<> lanh .
jSaZ<> lanh do
Thaa<> laptop .
iTaZ<> laptop giam
Vfaa<> last on
jUZY<> lat n
Xdaa<> latte .
UhYa<> lau .
XeZa<> laundry .
TkXa<> lay .
WfYa<> lb .
TjYa<> le .
iUZa<> leaves .
WfaY<> left .
fVaa<> len .
gaVa<> len mot
eZXa<> len roi
Vfaa<> lent to
Ycaa<> leo .
Weaa<> lesson .
eYaY<> level #
gVaa<> level done
Vfaa<> licence .
Xeaa<> lidl .
XfYa<> lieu .
WgaY<> light .
Weaa<> limit .
XeaZ<> linh .
UhaZ<> list .
UjWa<> lit .
UceZ<> litres .
WiZX<> litter .
UkWb<> lo .
Xdaa<> loa .
WgXa<> loc .
eYaZ<> locker .
Vfaa<> log for
VhXa<> loi .
VfZa<> lol .
UiXa<> lon .
Ydaa<> long .
eYaY<> lop #
UhZa<> lop .
jVYY<> lop a
jSaZ<> lop chieu
fWaa<> lost kilos
gVaZ<> lost nil
ViYa<> lost on
jSaa<> lost this
Weaa<> lottery .
XeZa<> lua .
ViYZ<> luc .
nRYY<> luc gio
jUYZ<> luc h
UiYa<> lunch .
Vfaa<> lunch ty
XeZa<> lung .
UiXa<> luon .
daaY<> luong ,
WgZa<> luong .
WgaY<> luong thang
WfZZ<> luong thuong
XgXa<> luot .
XeZa<> lut .
TkXa<> ly .
cZaZ<> m #
TkYY<> m .
hUaa<> m now
cZZa<> ma .
Wfaa<> macbook .
Weaa<> machine .
XfYa<> made .
XeaZ<> made at
WfaZ<> made from
Weaa<> made on
Weaa<> made selling
WhZZ<> made today
ViXa<> mai .
iWYY<> mai h
XeZa<> makeup ,
Weaa<> makeup .
ViYa<> mam .
fYXa<> man .
WgYa<> mang .
fVaZ<> mang tieng
fXaY<> march #
ZcaZ<> march .
XfYa<> marketplace .
ccWa<> mat .
Vgaa<> mat tien
WfZa<> mattress .
WhXa<> mau .
dYaZ<> may #
cbYZ<> may .
fYaW<> may bo
iWYY<> may cat
fXaY<> may di
dZaY<> may ngay
YdZa<> mbb .
bbYa<> me ,
aacY<> me .
UjZY<> me and
XgYZ<> me at
YgXZ<> me for
Xdaa<> me interest
VgYa<> me on
Vfaa<> me this
WgZa<> me to
XeZa<> meat .
gWYZ<> meeting room
Ycaa<> mem .
VgZa<> meo .
XeYa<> met .
Weaa<> meter .
UjXa<> mi .
UiZZ<> mi dua
Xeaa<> mia .
XhVb<> mieng .
WfZa<> milk .
YfYa<> mince .
SkYa<> minh .
Weaa<> minh tien
jTZZ<> minh tuoi
fWaZ<> minus out
Xdaa<> missus .
UjXa<> ml .
UjXa<> mm .
Weaa<> mo .
cfVZ<> moi .
Xeaa<> mom .
XfXa<> mon .
UiZa<> money .
WfYa<> monitor .
VgZa<> month .
VgZa<> monthly .
XeZa<> months .
XfaY<> morning .
Vfaa<> mortgage .
WbhX<> mot .
WfZa<> mower .
UiYa<> mua .
fXaX<> mua cai
eZaX<> mua can
iYaU<> mua chi
caaX<> mua co
fZaW<> mua con
hWbX<> mua cp
YVah<> mua kg
iUaY<> mua ngay
hUaZ<> mua qua
UhaZ<> muc .
XfYa<> mui .
WgZa<> mum .
Ugaa<> mung .
gWZZ<> mung moi
eYYa<> muoi .
VgZa<> muon .
Vfaa<> muon mua
XeaZ<> museum .
eYZa<> my .
Vgaa<> my back
dZZa<> my for
faZX<> my of
WfZZ<> myself .
VfZa<> n .
hVaY<> n d
Xdaa<> na .
XeaZ<> nachos .
jXVZ<> nam .
TiZa<> nang .
jUZY<> nang ky
WfZa<> nanh .
acYa<> nay .
cZaZ<> nay do
gVaa<> nay gio
eWaZ<> need eggs
Xdaa<> needles .
fWaZ<> nem #
XeZa<> net .
Ycaa<> netflix .
eXaZ<> new #
dbYZ<> new .
XeZa<> ngan .
fXaZ<> ngan ky
gbUa<> ngay .
VgZa<> nghe .
XgXb<> nghi .
XeZa<> nghiep .
WgYa<> ngo .
dZZa<> ngoai .
fTfX<> nguoi ,
Rdga<> nguoi .
XeYa<> nguyen .
SjZa<> nha ,
gWaY<> nhac h
fYYZ<> nhan .
WgYa<> nhan tu
VhZa<> nhap .
dZaY<> nhap thung
WgYa<> nhap tu
UiYa<> nhat .
gVaZ<> nhat tuoi
XfZZ<> nhau .
iWYY<> nhau nam
Xdaa<> nhiet .
Weaa<> nho .
hVaY<> nho gb
Vfaa<> nhot ,
XeZa<> nhot .
VgYb<> nhua .
fWaY<> nhua cai
Ydaa<> nhung .
XeZa<> nhuom .
XfYa<> ni .
Xdaa<> night .
XgXa<> nights .
fXaY<> no #
eYaY<> no ,
bcXa<> no .
gWYZ<> no paid
Wfaa<> noi ,
VhYa<> noi .
UhYa<> nong .
lQZZ<> nong do
WgZZ<> noodles .
XeZa<> nop .
fYYZ<> not .
WfaZ<> note for
WgZa<> nua .
fXZZ<> number ,
jSaa<> number .
WfYa<> nuoc ,
TjZZ<> nuoc .
WfZa<> nuoc thang
Xdaa<> nuong .
WgaZ<> o .
fXZY<> of #
jVZY<> of ,
iZVY<> of .
gVZa<> of a
eXZZ<> of for
UhaZ<> of from
jUXZ<> of in
WfZZ<> off of
Ycaa<> office .
VjYY<> oil .
fXZZ<> oil l
Weaa<> om .
bbYa<> on ,
caYa<> on .
adXZ<> one .
WgYa<> ones .
VgYa<> ong .
XeYa<> onions .
Wfaa<> online .
VhYa<> only .
fWaZ<> only days
eWaa<> only hours
fWaZ<> only more
eXaZ<> only pages
Wfaa<> order .
YfZY<> our of
UiZa<> out .
Vgaa<> out for
mSWZ<> over .
hUZZ<> over on
WfZZ<> over this
WgYa<> overtime .
fWZZ<> p #
eZZZ<> p .
ViWa<> pack .
Weaa<> package .
XeYa<> packs .
jSaZ<> page .
WgXa<> paid ,
TjYa<> paid .
Weaa<> paid at
RmYY<> paid for
Xeaa<> paid rent
WhYZ<> paper .
Xdaa<> paracetamol .
WgZZ<> parking .
VhZa<> part .
XeYa<> parts .
UhZa<> pass .
gWaZ<> past .
RkZa<> pay .
dZZZ<> pay for
Weaa<> paycheck .
UhZZ<> paying for
VgZa<> payment .
bcaX<> payment of
Weaa<> payout .
YdZa<> payout for
WfYa<> pcs .
Xdaa<> pension .
WiXZ<> people .
Weaa<> permit .
WgZZ<> petrol ,
WfZa<> petrol .
WfaZ<> pham .
XfYa<> phan .
Xdaa<> pharmacy .
Xdaa<> phat .
jTYZ<> phe #
SlXa<> phe .
Sjaa<> phe dua
gXaX<> phe ly
gWZZ<> phi #
TjYa<> phi .
Ycaa<> phieu .
WhWa<> phim .
Ugaa<> phim chieu
VgZa<> pho ,
WfZa<> pho .
TiaZ<> pho dua
dXaa<> phone .
eXaZ<> phong #
UhYa<> phong ,
fUdY<> phong .
hVaY<> phong nguoi
hWXa<> phong tang
dYaZ<> phong tra
dZaY<> phong tuan
XfaZ<> photos .
Xdaa<> phu .
XgXa<> phuc .
XeZa<> phuong .
XfYa<> phut .
WfaY<> picks .
XdZa<> pie .
WeZa<> pin .
Xdaa<> pint .
XfXa<> pints .
eYaY<> pitch .
WfZa<> pizza .
XgYZ<> pk .
Xdaa<> place .
WgaY<> plasters .
Wfaa<> plate .
kUYY<> platform .
fXaZ<> plot b
Weaa<> plugs .
XeZa<> plumber .
XgZY<> plus tip
XeaY<> pot .
dYaY<> potatoes kg
Xeaa<> prescription .
Xdaa<> present .
iWYZ<> pressure over
cbYY<> price .
WgYa<> prize .
hUaZ<> pulse .
gYZX<> pump .
Xdaa<> put .
WgZZ<> put down
RkaZ<> put in
Wfaa<> put into
Weaa<> put on
eZaY<> q #
hXaW<> q .
UiYa<> qua .
Wfaa<> qua tuan
eYXa<> quan .
Weaa<> quarterly .
Wfaa<> quat ,
WgYa<> quat .
Ugaa<> quay .
ViXa<> que .
Wfaa<> quoc .
Ydaa<> quolo .
hUaa<> quoted for
gZaW<> quy #
XfXa<> quyen .
RkZa<> r .
XfYa<> ra .
Vgaa<> ra mua
Xdaa<> rac .
WgaZ<> raffle .
Wfaa<> ram .
fXaZ<> ram gb
YeZa<> ramen .
XfXa<> ran .
fWaZ<> ran km
WfZZ<> rang ,
WgZa<> rang .
iUZZ<> rate .
WfZa<> rau ,
UhZZ<> rau .
VgaZ<> rau dua
gXaX<> read pages
Xeaa<> rebate .
Ugaa<> received .
Wfaa<> received from
Weaa<> recieved from
Vgaa<> record for
Wfaa<> refund for
Vfaa<> refunded .
Xdaa<> registration .
Xdaa<> removal .
Thaa<> renewal .
VhZZ<> rent ,
UiZZ<> rent .
VhaZ<> rent a
Xeaa<> rent for
WhZX<> rent now
VhZZ<> rental .
VfZa<> repair .
XfZZ<> repairs ,
Weaa<> replaced .
Xeaa<> resoled .
VhYa<> returned .
XfaY<> ribbon .
XfYa<> rice .
Xdaa<> robux .
acYa<> roi .
Wfaa<> roll .
XfaY<> rolls .
Weaa<> roof .
fXYa<> room $
hVYZ<> room ,
gYYZ<> room .
fVaa<> room is
dXaZ<> room paid
WgYa<> round .
Weaa<> royalties .
VjXa<> run .
Xdaa<> ruou .
UiYa<> s .
iTaa<> s and
dYaa<> s degrees
Tiaa<> s for
dYaZ<> s of
fVaa<> s outside
hVYa<> sac #
Xdaa<> sac .
VhZZ<> sach .
Ycaa<> salad .
Ycaa<> salaries .
WgZZ<> salary ,
VgZa<> salary .
XgZY<> salary bonus
gWaY<> sale %
Vgaa<> sale .
eWaa<> sale percent
Xdaa<> sallary .
Ugaa<> salry .
eYZZ<> san #
WgYa<> san .
WgZZ<> sandwich .
ViXa<> sang .
ZXZf<> sang me
YfXa<> sanh .
XfZa<> sao .
VgZa<> sat .
Weaa<> saturday .
XgXa<> sau ,
UiYa<> sau .
gXaX<> sau thang
XeaZ<> sauce .
Ugaa<> save for
Xeaa<> saved on
Xdaa<> savings .
WfZa<> say .
Xdaa<> scholarship .
XfZa<> school .
XfYa<> scooter .
gXYa<> score to
gVaZ<> scored .
fWaa<> scored goals
cZaa<> screen .
XgZZ<> screenwash .
fVaa<> season is
Vfaa<> send for
caZZ<> send to
Vgaa<> sent .
Xeaa<> sent back
Uhaa<> sent for
Xdaa<> sent home
UhaZ<> sent to
Ydaa<> seo .
Weaa<> sep .
Ugaa<> service .
WfZa<> share .
Xdaa<> sheets .
Weaa<> shift .
UhaZ<> ship .
Weaa<> shirt .
WfaZ<> shoes (
WgZZ<> shoes .
Xdaa<> shopee .
Xdaa<> shops .
TjZZ<> show .
XeZa<> show total
Xdaa<> sim .
hUaa<> since .
hVaY<> sinh #
VgYa<> sinh .
aeaX<> sinh may
Xdaa<> sister .
iWZX<> size #
gXZX<> size ,
jUZY<> size .
fWaa<> slept hours
eXaa<> smoking weeks
WgZZ<> snacks .
gYaW<> so #
nWUX<> so .
TkYZ<> so for
fXbX<> so to
jSZZ<> so tre
VhZY<> socks .
XeZa<> sofa .
UkXa<> sold .
YYdb<> sold jars
Vgaa<> sold worth
Xdaa<> som .
VgZa<> son .
oQXZ<> sot do
WfZa<> spent .
Weaa<> spent at
YhZX<> spent on
gWZZ<> spf #
WfaZ<> sponges .
Weaa<> spotify .
hVZZ<> st #
bbaY<> st .
XfZZ<> stall .
WhYa<> stamps .
Weaa<> station .
Weaa<> stipend .
gXaW<> story tickets
Wfaa<> strings .
Weaa<> strips .
XeZa<> stuff .
VgZa<> su .
ViYa<> sua ,
TjZZ<> sua .
XgXa<> suat .
WgZa<> sub .
Weaa<> subs .
Weaa<> subscription .
fWaa<> sugar .
XgXb<> sugars .
Xeaa<> suit .
YdZa<> supplies .
Ycaa<> support .
XeZa<> sushi .
Xdaa<> sv .
XfYa<> swimming .
iXaV<> t #
afXY<> t .
Xeaa<> t tien
VgZa<> ta .
Vfaa<> tablets .
WfZa<> tac .
Xeaa<> tai .
XeZa<> takeaway .
UjYa<> tam .
daXb<> tan .
iXYX<> tang .
WgYa<> tap .
XeaZ<> tape .
Vgaa<> tat .
WgYa<> tau .
VgZa<> tax .
UhaZ<> taxi .
WgYa<> tay .
hVaY<> te #
XeZa<> te .
UiZZ<> tea .
Xdaa<> team .
fWaa<> temperature ,
eYYa<> ten .
Xeaa<> tenant .
Xeaa<> test ,
Weaa<> test .
VgZa<> tet .
cbXa<> th .
Xdaa<> thai .
hWaX<> thang #
WgZY<> thang ,
fcWX<> thang .
hWaX<> thang :
gXaX<> thang da
eYaY<> thang nhan
dYaZ<> thang ve
cZZa<> thay .
lTWZ<> the .
TiZa<> the back
iVXa<> the bus
Tiaa<> the chieu
iWYY<> the film
Tbfb<> the for
Vgaa<> the from
Vgaa<> the he
VhZZ<> the i
fYaX<> the of
kTXa<> the show
iWYY<> the st
mUXX<> the th
cZaZ<> the year
TkYZ<> them .
adaX<> them chi
Xeaa<> them the
Weaa<> them tien
WhYZ<> then on
WfZa<> theo .
WgYa<> thi .
WgYa<> thieu .
VhZZ<> thing .
WfZa<> thit ,
Wfaa<> thit .
bdXZ<> tho .
TiZa<> thoai .
jTZZ<> thoai sale
lQaZ<> thoi .
Weaa<> thru .
hYaW<> thu #
deWX<> thu .
iUZa<> thu an
iWaW<> thu luc
eYaY<> thu minh
YeaY<> thu tien
VfZa<> thua .
WfZa<> thuat .
ViXa<> thue .
VhYb<> thung .
hVZZ<> thung chai
fWaZ<> thung goi
dYaa<> thuoc #
UiZa<> thuoc .
hUaa<> thuoc tuan
UiZa<> thuong .
VgaZ<> ticket .
WjVZ<> tickets .
eVfW<> tickets each
XYXi<> tickets x
Xeaa<> tiem .
UhZa<> tien .
UjXa<> tieng .
Vfaa<> tieu .
Wfaa<> tieu cho
WfZa<> tieu o
WfZa<> tieu vao
gXZZ<> till ,
Weaa<> till .
kRZa<> tim .
WfZa<> time .
Xdaa<> tin .
UkYY<> tip .
XgZY<> tipped .
VhZa<> tips .
Xdaa<> tithe .
Ydaa<> tncn .
ebWZ<> to ,
jZUY<> to .
iVXa<> to a
iUZa<> to from
Tiaa<> to this
WgXa<> toan .
VhZa<> toc .
UiYa<> today .
ZXfa<> today each
UjYZ<> toi .
jWZW<> toi h
VfZa<> toi tien
Xeaa<> toll .
UiYa<> tom .
eYaY<> tom thung
WgYa<> ton .
Weaa<> ton de
bbYa<> tong .
Wfaa<> tonight .
WiXZ<> took .
VgaY<> took at
Weaa<> took for
dZaY<> took off
hUaZ<> took photos
WgYa<> total .
Weaa<> total for
VhXa<> towels .
VgaZ<> tra ,
TkXa<> tra .
Wfaa<> tra cho
WfZa<> tra no
XfZY<> tra roi
YfZY<> tra tien
VhXa<> trai .
XdZa<> train .
UhaZ<> tram .
dcWZ<> trang .
UhaZ<> transferred to
VfZa<> tre .
mSVb<> tren .
Ycaa<> tri .
iYaT<> trieu nguoi
XeZa<> trinh .
Weaa<> tro .
dcZW<> tro phong
kRaZ<> troi do
gXZY<> trong nam
ViXa<> tru .
TiZZ<> trua #
UiaY<> trua ,
XfZa<> trua .
XfYa<> truck .
WgYa<> trung ,
TlWa<> trung .
gWaZ<> trung qua
gVaY<> trung vi
eaXa<> truoc .
Weaa<> truong .
lTWa<> tu .
gWZZ<> tu gio
YgXZ<> tuan .
Weaa<> tuc .
iSZa<> tues .
VjXa<> tui .
UhYa<> tuoi .
Weaa<> tuong .
gUaa<> turned yesterday
WgXa<> tuyp .
WgaZ<> tv ,
VhYa<> tv .
WfZa<> two .
WfZa<> tyres .
fXaY<> u s
Weaa<> uber to
YdZa<> umbrella .
VfZa<> ung .
WfZa<> unit .
jTZa<> uong ly
gWZY<> up %
SkZZ<> up .
cZZa<> up for
Weaa<> update .
YdZa<> upstairs .
VhXa<> us .
Wfaa<> us for
Vfaa<> used for
VgZZ<> va .
VjYY<> va cho
Wfaa<> vai .
VgZa<> van .
fZYY<> vang .
WgZZ<> vat .
UhZa<> vay .
UhZa<> ve ,
SkYa<> ve .
jUYZ<> ve khuyen
XfZZ<> vegetables .
Xeaa<> vet .
VgYa<> vi .
XeZa<> viec .
SkYa<> vien .
Weaa<> viettel goi
Ycaa<> visa .
YfYa<> vit .
Ycaa<> vitamin .
XfYa<> vitamins .
UgZa<> vo .
VfZa<> vo tien
dbWa<> voi .
XfYa<> von .
Ycaa<> vot .
WfZa<> vu .
Ycaa<> vuon .
Xeaa<> vy .
XfXa<> w .
Weaa<> wage .
VgZa<> wages .
gVaa<> waited minutes
fWaZ<> walked miles
Xdaa<> wallet .
hVZZ<> want for
YdaZ<> wanted for
gVZa<> wants for
hVYa<> was )
iUZZ<> was ,
ceWZ<> was .
Wfaa<> was again
UiZZ<> was and
UhZa<> was for
Uhaa<> was in
hWZY<> was last
Weaa<> was thanks
acaZ<> was this
WgaZ<> wash .
VgZa<> watch .
gWaZ<> watched episodes
dZZZ<> water ,
UiZZ<> water .
Xeaa<> water internet
VfZa<> wave .
Wfaa<> wedding .
TiZa<> week .
hUZZ<> week of
Vgaa<> weekend .
XfYa<> weeks .
dXaa<> weigh kilos
fVaa<> weighs kilos
gWYa<> were )
fWaZ<> were people
eYaY<> whey lbs
Wfaa<> white .
WgZa<> wifi .
caYa<> win .
XfYa<> wine ,
WfZZ<> wine .
WgaY<> wipes .
UiZZ<> with .
gWbX<> with sugars
WfYa<> wks .
dYYa<> won .
WeaZ<> won at
Vfaa<> won in
adXZ<> won on
hWYZ<> won to
VgZa<> work .
fWaZ<> worked hours
lWUY<> x #
bXXf<> x ,
SInm<> x .
oXVV<> x =
eWYc<> x and
WYZh<> x at
fZYX<> x cm
cZZb<> x ngay
iZXW<> x x
VgZa<> xa .
WfZa<> xam .
VhYa<> xang ,
WiWa<> xang di
gWaX<> xang lit
Vfaa<> xanh .
UhYa<> xe ,
RlZa<> xe .
eXaZ<> xe banh
lTZX<> xe cho
dYaZ<> xe gac
gXaX<> xe lo
hXaW<> xe ngay
hUZa<> xe phut
hUaZ<> xem tap
Xdaa<> xeo .
Xeaa<> xi .
Xeaa<> xin .
XeZa<> xl .
XdZa<> xoay .
WfZa<> xoi .
Weaa<> xom .
Weaa<> y .
Weaa<> year .
Xeaa<> yoga .
Wfaa<> zorblax .
WOnd<@
Sgac<@alcohol and going out
gYWa<@asking
VidU<@baby things
TjZZ<@benefits and allowances
afVa<@bills phone and internet
XfcW<@car fuel and parts
aiWW<@clothes and shoes
eZTe<@correcting
WkZU<@cosmetics and hair
Xcab<@deleting
ZjWV<@drinks
cdWZ<@electronics
acaY<@family
caZa<@feelings and greetings
Tgba<@friends and flatmates
XgeT<@games music and films
XeWc<@gifts and occasions
ZcZa<@giving money
WfbX<@groceries
eZYY<@health and units
ZeXb<@hobbies and garden
XgaY<@household things
ZgaV<@insurance taxes and fees
bdXZ<@loans and debts
WkXW<@meals and snacks
aiZT<@medicine and doctors
XfcX<@people and firms that pay
WgZZ<@people one pays
UeZc<@pets
bfYX<@places
acZZ<@receiving money
cdYX<@refunds and paybacks
ahXW<@religion and donations
ZbXd<@rent and housing
YhVa<@repairs and services
ddXX<@savings and investments
Vfab<@school and books
ZhWY<@shops and brands
ZgYY<@sports
YhYX<@subscriptions
dZYa<@times and dates
cfWX<@tools and materials
VgZa<@transport
YfaX<@travel
XhYZ<@wages and income
faYW<@weather and sport results
fWUf<@wishing and planning
WdZc<@work done for others
hbZS<a
hWYY<abou*
gXYZ<about
XdZa<acco*
Xeaa<accountant
TjaY<add
WfZa<adob*
WfZa<adobe
VdYe<ads
iWZX<adul*
iWZX<adults
bgYW<afte*
bfYW<after
XfXb<agai*
YeXb<again
adZY<agen*
acZY<agency
ZeaX<airb*
YeaX<airbnb
WfZZ<airp*
WfZZ<airport
dbYY<albu*
dbYY<album
eXYc<all
Vgaa<allo*
Vfaa<allowance
YeZZ<also
WdYe<alte*
gZXZ<am
Weaa<amaz*
Weaa<amazon
fdXV<an
dlTS<and
gZYW<anh
afYW<anot*
aeZW<another
ZfYX<anti*
adaX<antibiotics
ddYW<ao
lSZY<ap
cZaZ<app
WfZa<appl*
ZdZZ<apro*
WfZa<apron
XgZY<aqua*
XgZY<aquarium
fTXf<are
YeZY<arri*
XeZa<arrival
Xdaa<arrived
hUaa<aski*
hTaa<asking
cbZY<asse*
cbZY<assessment
hAni<at
gVaZ<ate
eZZY<audi*
WfZa<aunt
Ycaa<auto
iaXV<b
baeW<ba
Weaa<baby
XZYg<baby*
ZYZe<babysitter
eaZW<bac
WiYY<back
ZcaZ<back*
XhXY<bag
afXY<bags
TVgg<bai
ZeZY<bake*
WgZZ<bakery
dZYa<bala*
WgYa<bale*
XhZY<ball*
WhaY<balloons
XeYa<balls
eUeZ<ban
XgYY<bana*
acZY<band
WhYY<band*
YfZY<bands
ZgZW<bang
gZYX<banh
WgYa<bank
Rgda<bao
ViYa<bap
bdZY<bar
XeZa<barb*
XdZa<barber
Xdaa<bask*
XgXa<bat
YgYZ<batt*
WhYa<batteries
abaY<battery
iUaY<bau
ZddW<bay
eYZY<bbq
hUdW<be
ZeYa<bean*
adXa<beans
XfYa<bed
YceV<beer
XfYZ<beer*
YfYZ<beers
WgZa<belt
hWYY<benc*
gYZY<bench
WgZZ<bene*
WfaZ<benefit
Xeaa<benefits
beXY<benh
ZXZf<bep
UhaZ<bet
hWaY<betw*
hWaY<between
hVZY<bhxh
VjWa<bi
aiXV<bia
eYXa<bib
ViXa<bich
ZgYY<bien
VhZZ<bieu
fXaY<big
XhXY<bike
YgYY<bill
XeZa<bill*
XfZa<bills
WhZY<bim
fZZY<bin
Weaa<bing*
Weaa<bingo
XbXf<binh
aXeZ<bird*
aXeY<birds
Weaa<birt*
bcZY<biry*
bcZY<biryani
acZZ<bisc*
Xeaa<biscuits
XfZa<bit
Xdaa<bitc*
Xdaa<bitcoin
eZZY<blac*
YbdX<blad*
YbdX<blades
XfZa<blea*
XfZa<bleach
ebYX<bloc*
hWZX<block
fbWY<bo
Vgaa<boa
WfZa<boat
Weaa<boba
UgWe<boi
YdaZ<bom
bdZX<bon
bfYW<bong
ViZY<bonu*
ViZY<bonus
YgYY<book
YhYX<book*
WhYZ<books
Tdcd<boot*
WYde<bootcamp
VhYa<boots
XeZa<bop
VgaZ<borrowed
XgXa<boss
deYW<bot
afXY<bott*
WgYZ<bottle
XeYa<bottles
bZWd<boug*
bZWe<bought
ViYa<bowl
WgYa<box
Vbea<boxe*
Vbfa<boxes
Weaa<boy
XcYe<boys
Xdaa<bran*
RgiV<brea*
SdiX<bread
WiZY<breakfast
XfYa<broa*
XfZa<broadband
Xdaa<brot*
Ycaa<brother
XZfZ<brou*
XafZ<brought
WgZZ<brow*
XeZa<brun*
XeZa<brunch
XfZZ<brus*
XfZZ<brushes
fXZZ<btc
ZdaY<btw
jVXa<bu
fbXX<bua
WhYZ<buck*
WgZY<bucket
eZXZ<buff*
eZXZ<buffet
Weaa<bui
WiZY<bulb
aYYe<bulb*
aYYe<bulbs
YgZY<bull
ZfXZ<bun
XfaZ<buns
ZYgX<buoi
WgYa<burg*
WfZa<burger
eeXV<bus
XfaY<busk*
gXZY<bust
eaYY<but
ZeYZ<butc*
ZeYZ<butcher
YfZY<butt*
bcZY<butter
adYZ<buy
afXY<buyt
iZXW<by
ZfYY<c
geVV<ca
WiYX<cab
eWeW<cabi*
eWeW<cabin
bcZY<cabl*
ZdZZ<cable
caaY<cables
ZeaX<cafe
YXbe<cai
YgYY<cake
dZaZ<call*
gWaZ<called
XfYa<calp*
XfYa<calpol
WYce<calv*
WYce<calves
bgZV<cam
afZW<came
ZeZZ<came*
YeZZ<camera
WfZa<camp
XfZZ<camp*
eeWW<can
UgdW<cand*
WedW<candles
ZfZY<canh
cZaZ<cani*
cZaZ<canin
WedX<cans
ccZX<canv*
lTYY<cao
jYYV<cap
XgZY<car
VjYY<card
bdXY<card*
ccYY<cards
WgaZ<carr*
VgaZ<carrots
YbYd<cart*
ZXae<cartridges
ViZX<case
WgYZ<cash
VgZa<cash*
Vgaa<cashback
ecaU<cat
bfXX<cau
ZdWc<cay
WfZa<cent*
Xaae<cert*
Xdaa<certificate
beXY<cf
XhZX<cha
bcYZ<chac
XhXZ<chai
XhXY<chai*
adZY<chain
VhYZ<chair
XgZY<chal*
WdYd<chan
XhXZ<chan*
acZZ<chanh
jTZY<chap*
jTaY<chapter
dbYY<char*
VhaY<charger
Wfaa<charges
XgZX<chau
iWZX<chay
bfYW<che
VgZa<chec*
Vfaa<check
WhYZ<chee*
WgYZ<cheese
XgZZ<chem*
XfZZ<chemist
WhWa<chen
Xdaa<cheq*
Xdaa<cheque
adcV<chi
fcWX<chia
faYW<chic*
ZdYZ<chicken
aeWa<chie*
XfYa<chiec
Ydaa<chien
ccXZ<chieu
UdeZ<chil*
WgYa<childcare
Xdaa<chim
XgYZ<chip*
XeZa<chips
bdWa<chiu
XdWd<cho
WgYa<choc*
WgYa<chocolate
ceYW<choi
ZfYY<chon*
ZfYY<chong
ZeaX<chot
Vfaa<chri*
fbYW<chu
cdYX<chua
XfZa<chuc
ZddV<chun*
ZddV<chung
YcWe<chuo*
XgXa<chuoi
ZWae<chuong
iVYY<chup
WceY<chuy*
WceY<chuyen
aeZX<ciga*
aeZX<cigarettes
WgZZ<cine*
WgZZ<cinema
WiXZ<ck
WhYZ<clam*
bZWe<clas*
bYXd<class
beWa<clea*
fZaX<clean
aaYc<cleaned
ZeYY<cleaner
ZeZZ<cleared
fZWZ<clip
acZa<clos*
WfZa<close
Vdba<club
ViXa<cm
mXUY<co
VdYd<coac*
VhZY<coat
VjXZ<coc
WhYZ<cock*
jUYZ<code
YjWX<coff*
YiXX<coffee
aeXZ<coffees
WhZY<coke
ThWe<coll*
VeXe<collected
eYYZ<colo*
eYYa<colour
WeWe<com
cZaZ<comb*
ZeaX<comm*
adaY<commission
Weaa<company
cXYd<con
ebXY<conc*
WgYa<concert
bbXa<cond*
YchU<cong
Weaa<cons*
UiYa<cont*
Wfaa<contribution
fWaa<conv*
VhZZ<copa*
VhZZ<copay
WfYa<copi*
fXZY<copp*
fXZY<copper
ZcaZ<cors*
ZcaZ<corsa
ZfYY<cost
dbZW<cost*
ecZV<costco
XgYZ<cot
aeXZ<coun*
VgYa<coup*
acWc<cour*
YdXc<course
Weaa<cous*
Weaa<cousin
ccYY<cove*
bdYY<covered
Ycaa<crac*
Ydaa<crackers
XiXY<crea*
ViYY<cream
XgYZ<creams
dZZZ<creatine
VhYa<cred*
XeZa<credit
Xdaa<credited
XeZa<crew
WfZa<crib
XfaY<cris*
XfaY<crisps
VgZa<croi*
bcYZ<ct
WfZa<cty
afYY<cu
hTeV<cua
ceYX<cuc
WgaY<cung
YfXZ<cuoc
cfYW<cuoi
ZfWa<cuon
XgXa<cupc*
Xdaa<curr*
Xdaa<curry
WiZY<curt*
WhZY<curtains
adYY<cust*
daYZ<cut
cbYZ<d
ceXX<da
dZZY<dac
VhZZ<dad
haWX<dai
cdYX<dam
ddYX<dan
hXXa<dang
fZYY<danh
aWiW<dao
aeYY<dap
dWXd<dat
YhYX<dau
iZXX<day
WhXa<days
ccUc<dc
iVZY<de
gXZZ<dead*
fXZY<deadline
VfZa<deal
ZbeW<deli*
WgZZ<delivery
ZiWW<dem
afYX<den
XfZZ<dent*
XfYZ<dentist
VfZa<dep
TidW<depo*
TjZY<deposit
Weaa<desk
WgZZ<dete*
VhYZ<detergent
iTXb<di
dbZY<dia
XfZY<diap*
XfZZ<diapers
eYaY<dich
aaXd<did
hXZW<diem
bgWX<dien
YgYZ<dies*
YgXZ<diesel
XeZZ<dieu
bbaY<dinh
XiYX<dinn*
YhYX<dinner
Xeaa<dinners
Weaa<dist*
Ydaa<distribution
Uhaa<divi*
Vgaa<dividend
Xeaa<dividends
gVbY<do
hYYX<doan
XgXa<doct*
XgYa<doctor
WhZY<dog
iaVX<doi
ceXX<don
VjZX<dona*
Vgaa<donated
VhZZ<donation
fZXZ<done
cYeV<dong
bdYY<door
WgYa<door*
jaYT<dot
Xeaa<down
fWaZ<dran*
gWaZ<drank
caZa<dres*
caZa<dress
eXaa<dril*
fWaa<drill
ZgXY<drin*
ZgYY<drinks
VdeY<driv*
WgZa<drop*
Vfaa<dropped
aeYZ<drye*
aeYZ<dryer
Xeaa<dt
edYW<du
eUac<dua
gYZX<duc
gWZZ<due
VgaZ<dues
VgZa<dui
kXXX<dung
aZZc<duoc
YeaY<duoi
ccZX<duon*
ccZX<duong
ebZW<e
dcXY<each
ZfYZ<earn*
ViYZ<earned
ZdZZ<eats
XeZa<ech
YcYc<edit*
WeaZ<editing
bWZe<editor
XgZY<egg
VlXX<eggs
WfZa<elec
TjYZ<elec*
WgZa<electric
WgZa<electricity
XeZa<elev*
XeZa<eleven
eYZZ<elix*
eYZZ<elixir
XbfX<em
dZZZ<engl*
SiWe<entr*
SiWe<entry
WeZa<enve*
Weaa<envelope
dYaZ<euro
bWeZ<even*
caaY<ever*
cbZY<exam
UhZa<expense
VhYa<extr*
VhYa<extra
XfaY<eyeb*
XfaZ<eyebrows
iWZY<f
gWaZ<fail*
gWaZ<failed
YfZY<fair
Weaa<fami*
Weaa<family
gZXY<fb
ZiYW<feb
XjXW<fee
XeZa<feed
Vgaa<fees
WgYZ<felt
cdYY<ferr*
ccYY<ferry
iTaZ<feve*
iTaZ<fever
acaZ<fill*
VZjY<film
UhaZ<filt*
VhaZ<filter
ZfYY<fina*
aeYX<finally
Xdaa<finance
UhZZ<fine
cdZW<fire*
dbZY<firs*
dbZY<first
Xeaa<fish
afXX<fitt*
WgZZ<fitting
XeZa<flak*
WeZa<flakes
ZeZY<flas*
gaZV<flat
cZaZ<flat*
Xdaa<flatmate
YhYY<flig*
WhZY<flight
aeYY<flights
beYX<flou*
ceXX<flour
WiZY<flow*
ViZY<flowers
cbYZ<flye*
cbYZ<flyers
WhYZ<foam
bfXX<food
caYZ<foot*
bcUd<for
acZa<form*
acYZ<formula
UhaZ<foun*
UhaZ<found
eYaX<fpt
WgZZ<fri
gVZZ<frid*
eXaa<friday
WiYY<frie*
Ydaa<friend
WfaZ<fries
oQbV<from
WhZZ<frui*
WhYZ<fruit
XhYY<fuel
XfZa<full
Vfaa<fund
cdWY<g
dYVd<ga
fXaZ<gach
WgYZ<gai
XaeZ<gall*
VhYa<game
beXY<game*
aeXZ<games
Weaa<gan
YhYY<gao
ZbdX<gara*
ZbeX<garage
cdXY<gas
iVXZ<gate
SlYZ<gave
Ycaa<gay
afWZ<gb
WgZY<gel
dZaZ<gen
jWXY<get
cdYX<ghe
hWZY<ghi
iYVa<gia
iXaW<giai
hVaY<giam
cbaX<gian*
dbaX<giang
fZYZ<giao
ZfZX<giat
faXY<giay
fXaZ<gien*
gWaZ<gieng
XeaZ<gift
WiYY<gig
iYXX<gio
Ycaa<gioi
fXaY<gion*
fXaY<giong
Weaa<girl
XbdZ<girl*
Xada<girls
VaZg<giu
kUZW<gium
gWaZ<giuo*
gWaZ<giuong
ZfZY<give
Wfaa<give*
Xdaa<given
ZfYX<glas*
XgYY<glasses
WfaZ<glaz*
WhaX<glov*
WhaX<gloves
ViZY<glue
XgZY<go
hWXZ<goc
WfYa<gogg*
XfYa<goggles
hcWV<goi
eWeX<golf
bdaX<gom
ccXZ<gop
beYX<got
Xeaa<gown
VlXX<grab
cbZY<grad*
UbfZ<gran*
Weaa<grant
Weaa<grav*
Weaa<grave
XgZY<grea*
WfZZ<grease
WhYZ<groc*
XgYZ<groceries
WgYa<groo*
YgZX<grou*
Xbda<gues*
Xada<guests
cdXY<gui
bdYY<guid*
bdYY<guide
beYX<guit*
beYX<guitar
WgYa<gumt*
WgYa<gumtree
dbYY<gun
VhZa<gung
YfZY<guy
XeYa<guys
bgXW<gym
kYTY<h
WhXa<ha
ccZY<had
ecXX<hai
ZYfY<hair
ViXa<hair*
VhYa<haircut
bdXZ<half
XeZa<hall
Vfaa<hall*
ZdYZ<hamm*
adYZ<hammer
ddZV<han
WjXX<hand
aeXZ<hand*
dcaV<hang
YgVa<hanh
kTaY<has
XiYY<hat
ZdaY<haul
dcYY<have
dXWd<hay
adYY<he
UgXd<head*
WgZa<headshots
dbZY<heat*
abYb<hem
fYYY<hen
WcXe<heo
YddV<her
iUYZ<here
ZhVZ<het
daaY<hey
XiXX<hiem
daYZ<hieu
fYaY<high*
fWaa<highway
ViYa<him
fcXW<hinh
hVYa<hip
YjYV<hire
bdYX<his
ccZY<hit
ccZX<hive
ZcVe<ho
fWVe<hoa
ZeZY<hoan
ZgZW<hoc
hXZX<hoi
ZeZY<home
Xeaa<home*
Ydaa<homestay
Vfaa<hon
bXgW<hone*
bXgW<honey
dbYZ<hong
dYdW<hop
YfZY<host*
acZY<hostel
WgZZ<hosting
TgeX<hote*
TgeX<hotel
caXa<hour
aaWe<hour*
ZaWf<hours
YcWd<hous*
cbZY<house
XeZa<hpg
ceVZ<hrs
ccXa<hu
VhZa<hue
Wfaa<hui
acZZ<huon*
adZZ<huong
Xeaa<husb*
Weaa<husband
ZfYY<hut
Ycaa<huu
dYaZ<huy
jUZY<huye*
ZfZY<huyen
jTZZ<huyet
ccZX<huyn*
ccZX<huynh
ZeaX<ice
lSYZ<im
hcXV<in
ebWa<inch
UhZZ<inco*
VhZZ<income
ZdZZ<ink
XgYZ<insp*
XgYZ<inspection
ZfYY<inst*
bdYY<instalment
UjYa<insu*
UjYa<insurance
VjYY<inte*
VgZa<interest
XgZY<internet
kUZX<invo*
kUZX<invoice
fWaY<ip
jUaW<ipho*
jUaX<iphone
cYaZ<iron
nRbV<is
WfaZ<isa
aeXZ<it
ebYY<its
VjZY<jack*
UjZY<jacket
XfZa<jar
abWd<jars
XeYa<jean
daYZ<job
VgZZ<juic*
WgZZ<juice
adZY<jump*
WgZZ<jumper
eaZY<june
ZeZY<just
gbZU<k
UidV<kara*
VfdW<karaoke
XgaX<ke
XgZZ<keba*
XfZZ<kebab
baXb<kem
cbZX<keo
WgYa<ket
ZdZZ<kett*
WfZZ<kettle
YdZZ<keyb*
YdZZ<keyboard
WkWY<kg
WfYa<khac
ebZX<khac*
faYX<khach
caYa<kham
fYZY<khau
hYYY<kho
ceYW<khoa
ZfYY<khoa*
VhYa<khoac
daZY<khoan
caZY<khoang
YfZY<khoi
Vgaa<khon*
Vfaa<khong
beZV<ki
Weaa<kia
ZdaZ<kid
abXb<kids
XhZX<kiem
YeYa<kieu
YbdY<kim
gYZY<kinh
WhZY<kit
WfZa<kitc*
WfZa<kitchen
iYXX<km
Weaa<knoc*
Wfaa<knocked
XfaY<komb*
XfaY<kombucha
YeaY<ktx
hcVW<ky
bgWY<l
bdXZ<la
WdYd<labo*
Vfaa<lac
XfZa<lad
Wacd<lady
bfXX<lai
faYW<lam
ZgYY<lamp
Wbbb<lan
eUeX<land*
XbeX<landed
iTYa<lands
deYV<lang
ebYW<lanh
afaW<lao
dYZZ<lapt*
eYZZ<laptop
XfZZ<lash*
XfZZ<lashes
cYYc<last
gWdW<lat
Wfaa<latt*
Weaa<latte
ddZV<lau
YiYW<laun*
bdZX<laundromat
XiYX<laundry
XcWg<lay
cdXY<lb
WfZa<lbs
hZYW<le
WhZY<lead
jVYY<leav*
YfZY<leave
jUYZ<leaves
fXaY<led
UjZY<left
XfZZ<lemo*
mVVY<len
bYXe<leng*
acZZ<lens*
Ugaa<lent
Weaa<leo
WdXe<less*
WeYd<lesson
aYZd<lessons
jVaW<leve*
iVaW<level
UhZZ<lice*
VgZa<licence
bdXY<lich
XfZa<lidl
eXYa<lids
ZeXa<lien
bdYZ<lieu
cdYX<ligh*
WiYY<light
YdaZ<lightroom
lTYZ<like
WceY<lime*
VceY<limes
Weaa<limi*
Weaa<limit
XeZa<line
ZeZY<linh
UgaZ<list
YiVZ<lit
VbfZ<litr*
UceZ<litres
YhZW<litt*
YhZW<litter
eaZX<live
adZY<live*
iaWW<lo
Xdaa<loa
ccYY<load
VdWg<loc
adaY<lock*
bcaY<locker
Vgaa<log
XaZe<logs
beXY<loi
UhZa<lol
dfXW<lon
YagW<long
iZYV<lop
fYYY<lost
fZXY<lot
YfaY<lott*
Wfaa<lottery
afYY<lua
lVXX<luc
VgXc<lunc*
XiYY<lunch
WgYa<lung
XYaf<luoi
bZVe<luon
XdYc<luon*
XdYc<luong
YfXa<luot
acZY<lut
edWX<ly
cfXV<m
dcXY<ma
Vfaa<macb*
Vgaa<macbook
Vgaa<mach*
Vgaa<machine
WiXY<made
WfZZ<maga*
XfZZ<magazine
cZZa<magn*
cUdc<mai
ccYY<make*
VgZZ<makeup
cdXY<mam
XeZa<mama
ceWY<man
gYYY<mang
aeZX<marc*
adZX<march
ZbWd<mark*
ZZYe<market
WgYa<marketplace
WfZZ<mass*
WgZZ<massage
bfXX<mat
cdYY<matt*
ccYY<mattress
gaXX<mau
aZXd<may
XdZa<mbb
YfbW<me
ViYY<meat
YfZY<medi*
WfZZ<medicine
iWXZ<meet*
eZYZ<meeting
Xdaa<mem
Xdaa<memb*
Xdaa<membership
eaYZ<meo
XgYZ<merc*
ddYW<met
WfZa<mete*
WfZa<meter
WceY<metr*
WeeW<mi
ZeYZ<mia
XeZa<micr*
fWaZ<mien
WbeZ<mien*
WbeZ<mieng
ecZW<mile*
cbZY<miles
gYaW<milestone
WfXc<milk
XeYb<milk*
YfYa<minc*
YfYa<mince
bcXZ<mine
fYXZ<minh
hVZY<minu*
hVZY<minus
cZaZ<miss*
Xdaa<missus
bdWa<ml
ZgXZ<mm
XgYZ<mo
bbZY<moc
eeWW<moi
YeaY<mom
WhXZ<mon
gVaZ<mond*
gVaZ<monday
UhXb<mone*
VhXb<money
afZW<mong
WfYa<moni*
XfYa<monitor
ZeZZ<mons*
beXY<mont*
bdYY<month
WgYa<months
XfaY<morn*
XfZY<morning
Vfaa<mort*
Wfaa<mortgage
WcgW<mot
dZaZ<moto*
cZaZ<motor
Weaa<move*
XfYa<movi*
WfZa<movie
XeYc<mowe*
aeZX<mower
cWYe<mua
cdZW<muc
YeZa<muff*
YdZa<muffin
fbWY<mui
UiZa<mum
kVZV<mung
caXa<muoi
SiXd<muon
YfZY<muon*
YeZY<muong
WhYZ<muse*
WgYZ<museum
ecYW<my
WfaZ<myse*
WfZZ<myself
ddZV<n
ViYa<na
YeaZ<nach*
XeaZ<nachos
WgZZ<nail*
WgZZ<nails
jZVY<nam
ZeaY<nan
gYYY<nang
WeZa<nanh
acaY<nap
WhZZ<napp*
WgZY<nappies
fbYX<nay
kTaY<need
XhZX<need*
XgZY<needed
WfaZ<needles
dcZW<neig*
WfZa<neighbour
fYaX<neighbours
gWaY<nem
VhZa<nen
XfZZ<net
Weaa<netf*
Xeaa<netflix
eaYY<new
bdXZ<ng
gZZV<ngan
dYaa<ngan*
eXaa<ngang
kYVX<ngay
fXYZ<nghe
eZaX<nghe*
eZaX<ngheo
feWV<nghi
ccYX<nghi*
YdYa<nghiep
ZfYY<ngo
ddWY<ngoa*
ecWY<ngoai
iXZW<ngu
daaX<ngua
XYdc<nguo*
XYdc<nguoi
ZfXY<nguy*
afXY<nguyen
ZcXc<nha
hWZY<nhac
XZZe<nham
bdXY<nhan
caZZ<nhan*
ecZV<nhap
cdZW<nhat
aYXf<nhau
eZaX<nhay
WfZZ<nhi
eZYZ<nhie*
acaY<nhiet
fWaZ<nhieu
eaaW<nho
ZfZY<nhot
eaYX<nhua
Xdaa<nhun*
Xdaa<nhung
XdZa<nhuo*
XeZa<nhuom
faXZ<ni
Xdaa<niec*
Xdaa<niece
UgeX<nigh*
ViYZ<night
Vaea<nights
jZWX<no
bdZY<noi
WgXa<non
jUYZ<nong
YgZY<nood*
YgZY<noodles
ZfYZ<nop
gYYZ<not
VgaZ<note
ccYY<now
WaZf<nu
YfYZ<nua
mSYX<numb*
mSYX<number
ahYW<nuoc
dcYX<nuon*
dcXY<nuong
ZcaZ<nurs*
acZZ<nursery
dZZZ<nuts
aYXg<o
UhaZ<oc
kWTa<of
ViYZ<off
jUYa<offe*
gWYa<offering
TgXe<offi*
UfXe<office
agXX<oil
faYY<old
eaaX<om
jTUe<on
afXZ<one
XgYa<ones
deWX<ong
bdXZ<onio*
bdXZ<onions
VfXc<onli*
VfXc<online
hYXY<only
VgZZ<op
iWYY<orde*
fXZZ<order
WdeX<ot
fYYZ<othe*
fYYY<other
ZeZY<our
ZbWe<out
lVWY<over
WdXe<over*
WcYe<overtime
fZYY<p
WiWa<pack
aeXZ<pack*
Weaa<package
YfYZ<packs
WhZZ<pads
kSaZ<page
ThZa<paid
agXX<pain*
afYX<paint
WecY<pair*
WdcY<pairs
YfYZ<pan
daaY<pana*
daaX<panadol
ViXa<pane*
WgZa<panel
beXY<pape*
cdXY<paper
Weaa<para*
Wfaa<paracetamol
XfZa<parc*
ZeZY<park
XjYX<park*
XjYX<parking
YgYY<part
WhYa<part*
XfYa<parts
VkXY<pass
UecZ<pass*
hVZZ<past
acaZ<past*
WYag<pate
WfZa<patr*
Ycaa<patreon
gZXY<pay
Wfaa<payc*
WfZa<paycheck
VhZZ<payi*
UhZZ<paying
YhYX<paym*
YgYX<payment
VgZa<payo*
VfZa<payout
eVXe<pays
WfYa<pcs
caZZ<pellets
WfZa<pens
Xeaa<pens*
Xeaa<pension
VdWf<peop*
VdXf<people
WfZa<perm*
Wfaa<permit
bcYZ<pers*
beXY<petr*
WhYY<petrol
fXYZ<ph
ccZX<pha
adaY<pham
bcYZ<phan
ZeZY<phao
cbaY<phar*
acaY<pharmacy
WgaY<phat
dcWY<phe
ebYX<phi
XfaZ<phie*
Vfaa<phieu
beWZ<phim
YgYX<pho
fZcV<phon*
YgYY<phone
gWcV<phong
afZW<phot*
bbaX<photo
WhZY<photos
bdZX<phu
afXY<phuc
aeYY<phuo*
ZfYY<phuong
WgYa<phut
YfZY<pick*
XfaY<picks
WfZa<pie
XhYZ<piec*
YfYZ<piece
WgZa<pier*
bdYX<pill*
ZhYW<pin
XfZZ<pint
XfYa<pint*
XfYa<pints
cdYY<pitc*
bdXY<pitch
WiXZ<pizz*
ViXZ<pizza
YfYZ<pk
Xeaa<plac*
Weaa<place
UhXc<plan*
ZfYY<plas*
WgaY<plasters
fWeV<plat*
WgZZ<plate
lUYY<platform
XceX<play
fXaZ<plot
bbaY<plug*
WfZa<plum*
WfZa<plumber
XkYV<plus
YeZZ<pole
WhYZ<poli*
WhYZ<polish
ZdZZ<pood*
ZdZZ<poodle
XfZa<popc*
XfZa<popcorn
fbWY<port
Uccc<port*
XfZZ<post
YdXc<post*
daaY<postage
XfaY<pot
bbaY<pota*
dYaY<potatoes
adYZ<powd*
adYZ<powder
XeZa<powe*
XeZa<power
XeZa<prem*
YdZa<premium
ZbdX<pres*
Wafa<prescription
Xdaa<present
iWYZ<pressure
WfZa<pret
eaYY<pric*
eaYY<price
YhYX<prin*
adZX<printing
XfYa<priz*
WgYa<prize
gYXZ<pro
adZY<prot*
jWaV<ps
WZZg<pub
hUaZ<puls*
hUaZ<pulse
fYZX<pump
YhYX<put
kWZU<q
fbWX<qua
fcYV<quan
fZZX<quan*
fZZX<quang
Vfaa<quar*
Xeaa<quarterly
YhYX<quat
YfZZ<quay
faWZ<que
aXeZ<quoc
Ydaa<quol*
Ydaa<quolo
iTZa<quot*
iTZa<quoted
gbaT<quy
XfXa<quye*
XfXa<quyen
cgXV<r
ceXX<ra
WceY<rac
aeZY<rach
WfZa<radi*
WfZa<radio
ZgZW<raff*
ZgZW<raffle
cbZZ<ram
ZeZY<rame*
aeZY<ramen
iWYZ<ran
SmYZ<rang
caZZ<rao
eWeX<rate
TjZY<rau
XfaY<ray
eYZY<read
XeZa<reba*
XeZa<rebate
XhXZ<rece*
SjZZ<received
XgYZ<recert
Weaa<reci*
Weaa<recieved
Vgaa<reco*
Vfaa<record
XeaY<redb*
YeaZ<redbull
Wfaa<refr*
Wfaa<refresher
YfZY<refu*
ZdZZ<refund
UiaZ<refunded
VhZa<regi*
VgZa<registration
ZdaY<rego
cZaZ<reim*
WgZZ<remo*
Xdaa<removal
cbYZ<rene*
dbYZ<renewal
RkXb<rent
aeYY<rent*
aeYY<rental
WiYY<repa*
VhYa<repair
WgYZ<repairs
Vgaa<repl*
Wfaa<replaced
WfaZ<reso*
WfaZ<resoled
VgZZ<rest*
Weaa<restock
XiYX<retu*
XiYX<returned
iVaX<revi*
hWZY<ri
XeaZ<ribb*
XeaZ<ribbon
ZgXY<rice
WgYa<ride*
dZZa<rien*
caYa<rieng
UbZf<rieu
eYaY<robu*
cYaa<robux
cbYY<roi
WhYZ<roll
VkYX<roll*
WhZY<rollers
WhZY<rolls
ZdaY<rom
fWaZ<rong
Weaa<roof
lWXW<room
VhaZ<rope
XgYZ<roun*
XgYZ<round
gXZZ<rout*
hWZZ<route
Weaa<roya*
Weaa<royalties
WgaY<rubb*
dbXY<rug
UjXa<run
bcaY<rung
adYZ<ruoi
Weaa<ruou
fbXX<s
fYYZ<sac
ceXY<sach
TjZZ<sala*
Xdaa<salad
Xdaa<salaries
UiZZ<salary
jVZX<sale
YfZX<sale*
YfZX<sales
Xdaa<sall*
Xeaa<sallary
Xeaa<salo*
Vgaa<salr*
Vgaa<salry
XfZY<salt
cZZZ<sam
fdYU<san
beXY<sand*
ViYZ<sandwich
XgVc<sang
YfXa<sanh
afXY<sao
XfVc<sat
VhZa<satu*
WgYa<saturday
edWX<sau
WgZZ<sauc*
WfZZ<sauce
XaeZ<saus*
daZZ<save
dcYX<save*
daZZ<saved
Vgaa<savi*
Vgaa<savings
daZY<say
jTZZ<says
WcdZ<scar*
WfZa<sche*
Xeaa<scheme
Udbd<scho*
Xeaa<scholarship
Vabd<school
YZeZ<scoo*
YZeZ<scooter
jTYZ<scor*
gWYa<score
iTaZ<scored
ViZY<scra*
ddYX<scre*
fXaY<screen
XgZZ<screenwash
dYaZ<seas*
eXaa<season
fZYY<seat
YeZZ<seat*
cbYZ<seco*
eXaZ<second
XfaY<seed*
RkZZ<sent
Xeaa<seo
Vfaa<sep
bdYZ<serv*
ccYY<service
dbZX<sess*
daaX<session
ZbdX<set
XfZa<shak*
XeZa<shake
beZX<sham*
aeZX<shampoo
VddZ<shar*
WjYY<share
ZfYY<shee*
bdaX<sheets
WhZZ<shif*
YfZZ<shift
bfZW<ship
ZfYY<shir*
acZY<shirt
WgZZ<shirts
UkYY<shoe*
UjYY<shoes
ZfXY<shop
bdZX<shop*
dZaX<shopee
Xeaa<shops
TkZZ<show
XgZZ<side
WfZa<sign*
ZeZY<sili*
aeZW<sim
iTaZ<sinc*
iTaZ<since
beYW<sinh
XfYa<sip
cZaZ<sis
Xeaa<sist*
Weaa<sister
fXYZ<site
YeaZ<sitt*
XeaZ<sitter
qSYU<size
WhYY<skat*
ZfZX<slee*
ZfZX<sleeves
fYaX<slep*
fYaX<slept
gWZa<smok*
eXaa<smoking
bdYY<snac*
WhZZ<snacks
jXUa<so
XgZZ<soap
VhZZ<sock*
WhZY<socks
YfZY<sofa
XeZa<soft*
WZdc<sold
caaY<som
bdZX<son
lUWZ<sot
YhZX<spen*
XhZX<spent
iVZZ<spf
fYZY<spli*
fYZY<split
ViZY<spon*
WhZY<sponges
WgZZ<spot*
WgZa<spotify
bbYa<squa*
gYZY<st
eaZX<stag*
fZZX<stage
XgZY<stal*
WgZY<stall
ZgYY<stam*
aeYY<stamps
fYaX<star*
gWaZ<starts
daYa<stat*
cZZa<station
YhYX<stic*
WgaY<stickers
fXYZ<stil*
fXYZ<still
YdaZ<stin*
YdaZ<sting
Weaa<stip*
Weaa<stipend
gXaW<stor*
gYaW<story
VkXZ<stra*
adaY<stre*
daaY<stream
XiXY<stri*
VhZY<strings
dYZa<strips
dYcX<stud*
eZZY<studio
WfZa<stuf*
WfZa<stuff
gYZW<su
acXc<sua
beXZ<suat
VgZa<sub
UhcX<subs
Wfaa<subs*
Wfaa<subscription
fZXZ<suga*
fXZZ<sugar
WgXb<sugars
Xeaa<suit
WgZY<suns*
WgZY<sunscreen
ZcaZ<suoi
adYa<suon
acYa<suon*
acYa<suong
bdXZ<supe*
WhYZ<supp*
XfZa<supplies
XeZa<support
WjYY<surv*
XfZZ<sush*
WgZZ<sushi
ZdaZ<sv
WeZa<swee*
WgZZ<swim*
WhYZ<swimming
XdZa<syru*
XdZa<syrup
hcYT<t
bdZX<ta
ccYY<tabl*
ccYY<table
XfZZ<tac
ZfZX<tai
fXaZ<take
ecXW<take*
WgYa<takeaway
hXZX<takes
XgYZ<taki*
XgYZ<takings
fbWY<tam
hYXZ<tan
gZcT<tang
caZZ<tao
cdZW<tap
ViZY<tape
Vgaa<tat
VkYY<tau
YhZX<tax
Xdaa<taxe*
Xdaa<taxes
UjZX<taxi
WiZY<tay
afXY<te
TjZZ<tea
ZhXY<team
fVaa<temp*
fVaa<temperature
eYYa<ten
Weaa<tena*
Xeaa<tenant
cZaZ<tent
Xeaa<tesc*
Xdaa<tesco
WjYX<test
bfXX<tet
adZY<text*
acaY<textbook
eaYY<th
XgZY<thai
cbYZ<than
gbXW<than*
gbXV<thang
fYaX<that*
fYaX<thats
iVXa<thau
hXZX<thay
hXZY<the
VgWc<them
beXX<then
VgZa<theo
SkXc<ther*
XeZa<therapy
WhZX<there
ZhYW<thi
acWc<thie*
XhYY<thien
gbXW<thieu
fXaZ<thim
bcYZ<thin*
ViYZ<thing
XgYZ<thit
edXW<tho
ccXZ<thoa*
cdXZ<thoai
mQZZ<thoi
XeZa<thom
ZfYY<thre*
Weaa<thru
fYaW<thu
eaYY<thua
bbZY<thua*
bcZY<thuat
dYfU<thue
gZXY<thun*
gZXY<thung
ccYZ<thuo*
gWZZ<thuoc
UjYY<thuong
eXaa<thur*
fWaa<thursday
XfaY<thuy
Sfad<tick*
UlXY<ticket
Ubbe<tickets
fXaY<tiem
YfZY<tien
ZgWZ<tien*
ZgWZ<tieng
adYZ<tieu
ZfaW<tigh*
aeaW<tights
bcYZ<tikt*
bdYZ<tiktok
iVYY<til
eZZY<till
lRYZ<tim
cWYe<time
Xeaa<tin
kWYW<tinh
SmYY<tip
WhZY<tipp*
ViZY<tipped
UkZY<tips
XfZa<tire
Xdaa<tith*
Xdaa<tithe
dYaZ<tncn
laUW<to
gaXX<toan
WgZZ<toas*
VcfY<toc
VdgW<toda*
VdgW<today
ZbWd<toi
VbZf<toll
VedY<toll*
WddY<tolls
bfYW<tom
ccZX<toma*
UhYa<ton
bdWa<tong
ViYZ<toni*
VgZa<tonight
Wcbb<took
Weaa<tool*
Weaa<tools
Vgaa<toot*
ceYX<top
bcZY<tort*
bcZY<tortillas
UiYa<tota*
UiYa<total
ZZYe<tour
ZgWZ<towe*
bdXZ<towels
XfYa<toys
hWaX<tr
TlXY<tra
ZaWf<trai
WhZY<trai*
WgZY<train
ebaW<tram
baYa<tran
ZdWc<tran*
deXV<trang
XfYa<tranh
dYaZ<transfer
TjZZ<transferred
YYae<translation
bdYY<tray
Ugaa<trc
gZZV<tre
XeaZ<trea*
mSVb<tren
eYaY<tri
cbaX<tric*
cbaX<trich
jYaT<trie*
jYaT<trieu
XeZa<trin*
XeZa<trinh
eYaZ<trip
ZfZX<tro
jTZZ<troi
XfYa<tron
iVZY<tron*
jVZY<trong
WgYa<trou*
WgYa<trousers
dYWe<tru
XiYW<trua
aeYZ<truc*
aeYZ<truck
gZWZ<trun*
faWZ<trung
beWZ<truo*
beWZ<truoc
Vfaa<truong
lVVZ<tu
gbVX<tuan
bdYY<tube
Wfaa<tuc
jSZa<tues
dYaY<tues*
jWWZ<tui
cbYY<tuoi
eaZY<tuon*
eaZY<tuong
mSZY<turn*
lRZY<turned
hUaZ<turning
bcXa<tuyp
XhYY<tv
ZeZY<twin*
acZY<twins
WfZa<two
caZa<tyre
VhZY<tyre*
WgZZ<tyres
iWZX<u
WgZZ<uber
bdaW<ui
VgaZ<um
XfYZ<umbr*
XgYZ<umbrella
Xdaa<uncl*
Xdaa<uncle
hVZZ<unde*
hVZZ<under
ZfZX<ung
dZaY<unif*
cZaZ<uniform
haYW<unit
gXaX<uon
iWXZ<uong
ecXX<up
Xeaa<upda*
Xeaa<update
XfZa<upgr*
YeZa<upst*
YdZa<upstairs
UkXa<us
ZdZZ<used
Xdaa<usua*
Xdaa<usual
cbZZ<v
WgWc<va
VWff<vai
fbZV<van
ecXX<vang
bdZX<vat
ZgXY<vay
caYZ<vbuc*
caYZ<vbucks
ccXZ<ve
WhYZ<vege*
WhYZ<vegetables
caaY<venu*
caaY<venue
abaY<vest
YfZY<vet
hXXZ<vi
Weaa<vica*
ZZZd<viec
fdWW<vien
YfXa<vien*
fYXa<viet
Wfaa<viet*
Wfaa<viettel
Ycaa<visa
VhZZ<visi*
cdYY<vit
UiYZ<vita*
Vfaa<vitamin
WhYZ<vitamins
Weaa<vk
gXZY<vn
dYaZ<vnm
WjZW<vo
hbXV<voi
XfYa<von
fZZX<vong
dYaZ<vot
UfXe<vu
ZcaZ<vuon
Xeaa<vy
ecXX<w
YfaY<wage
VhZa<wage*
VhYZ<wages
cbZZ<wais*
cbaX<wait*
fWaa<waited
XZcd<walk*
dWZc<walked
WdeX<walker
WcYd<walking
XeaZ<wall*
XeaZ<wallet
jVYZ<want
hYYX<want*
bcZY<wanted
kTYY<wants
dfVX<was
UkYX<wash
VcYf<wash*
VcYf<washed
caZZ<watc*
UhZa<watch
gVaZ<watched
beYX<wate*
beYX<water
afZX<wax
caZZ<wedd*
caZZ<wedding
badW<week
VhYa<week*
Vfaa<weekend
XfYa<weeks
gVaZ<weig*
dXaa<weigh
eWaa<weighs
acaZ<well
XeZa<well*
XeZa<wellies
eaYY<were
WgZZ<west*
gYXZ<what*
gWZZ<whats
ZcYa<whee*
ccaW<whey
XiYX<whis*
Wfaa<wife
VeXd<wifi
YfYa<win
UlXX<wine
YgZX<wipe*
ZeZX<wipes
acZZ<wire
eeYV<with
Wfaa<with*
cbaY<wk
WgYa<wks
ceWY<won
XhZX<wool
WgZZ<work
ccZX<work*
fXaY<worked
Wfaa<worm*
cFjk<x
XfZZ<xa
WhYa<xach
cdZV<xam
ceWY<xang
eYaY<xanh
bccU<xe
iTaZ<xem
XeZa<xeo
ZcaZ<xep
XeYc<xi
XeZa<xich
UhZa<xin
XeZa<xl
WgZa<xoay
beZW<xoi
ZdZY<xom
fcZU<xong
fYaX<xop
hUaY<xuon*
hVaY<xuong
caaY<xuye*
caaY<xuyen
Weaa<y
ZeaX<year
cdXY<yen
eZZX<yeu
ZhZV<yoga
Vfaa<zorb*
Vfaa<zorblax
XgXZ> ! !
ebXZ> ! .
TnXW> # #
fXaZ> # ,
eXaZ> # -
ieWS> # .
XgYZ> # and
fYaY> # aud
cZaZ> # ban
cbYY> # cai
gXZY> # cay
dZaY> # d
cZaZ> # dong
fXaY> # gb
fXaY> # h
iYZV> # k
fZXY> # kg
mSXZ> # ly
dYaY> # n
hWZY> # ngan
hWaX> # nghin
UkWa> # nguoi
gWXa> # thang
lTXZ> # to
lTZW> # tr
hWaW> # trieu
hWZY> # x
iXXY> $ #
lTaW> % #
gWaY> % ,
lTYY> % .
gXZY> % =
fWaa> % battery
iUaY> % con
fWaY> % duoc
gVaa> % humidity
gWaY> % la
fYaY> % of
iVYZ> % off
hUZZ> % pin
ZeYZ> ( #
ZdZZ> ( finally
VgaZ> ( goc
XeaZ> ( was
WgaY> ( were
gaWY> ) .
YjWX> + #
ZdaZ> + dien
aYeZ> , #
fXaX> , $
VjYX> , a
VhZZ> , an
ViZZ> , and
VgaZ> , ao
acYa> , ba
UiZa> , ban
TjYZ> , banh
PnaY> , bao
WfZa> , bot
XfZY> , bread
fXYa> , bring
XfZa> , bus
TjYa> , ca
Xdaa> , cat
UhaY> , cf
cbZY> , chi
XeaZ> , cinema
gWXa> , co
VgYa> , com
UdfZ> , con
VhYa> , cong
VgZa> , dau
SjZZ> , dien
fWYa> , dong
acZZ> , dua
bcZZ> , forty
caZa> , gave
VgZa> , giay
UhZa> , gui
YYYf> , half
WgZa> , hanh
ViXa> , he
Weaa> , his
adYZ> , hoa
UjYZ> , hoc
WfZa> , hoi
daZZ> , i
acZa> , it
WgaZ> , kem
UhZa> , keo
YfZY> , khach
WfZa> , kham
VgZa> , me
faYX> , moi
Ugaa> , mua
WgYa> , my
XfYa> , no
Weaa> , noi
TlXZ> , nuoc
Vgaa> , ong
UiZZ> , paid
fWYa> , phan
VgZa> , phi
WfZa> , phu
Wfaa> , quan
WfZa> , quy
UjXZ> , rau
WeZa> , rent
ZfYY> , she
XeaZ> , ship
Wfaa> , sieu
fWaa> , staying
ViYa> , sua
dZYa> , t
WgYa> , tap
WfZa> , taxi
ZgXY> , the
WgZY> , then
bZcY> , they
WfZa> , thit
caZZ> , tho
UhZZ> , thue
VgZa> , thuoc
UjaY> , thuong
VhZa> , tien
UjZY> , tip
XeZZ> , tips
iUXa> , tong
UjXa> , tra
YdaZ> , trai
UhZa> , trung
UhZa> , truoc
YgYZ> , two
XfXa> , used
XeZZ> , va
VgZa> , vang
TjZZ> , ve
ViYZ> , was
bcYZ> , water
WfZZ> , wine
VgaZ> , xe
fYaX> , £
fYaX> - #
eaYY> . #
ZcaZ> . .
VgZa> . i
daXa> . im
VXia> / buoi
hWYa> / h
aYdZ> / kg
dTeZ> / ky
iVYa> / ly
dZYa> / mo
ViXa> / nam
eUgX> / ngay
aWgY> / nguoi
Rfea> / thang
lUaW> : #
VjXZ> : )
mZUV> = #
eUXf> a #
TmWZ> a .
XccZ> a bag
VXhb> a day
hVZa> a gallon
VXjY> a head
ecXX> a month
bTiX> a night
hYXY> a week
gXaY> adults #
Xeaa> after fees
Weaa> after tax
bcYY> again .
aeXZ> all in
ViXa> altogether .
gWaY> am #
hXZX> am ,
jWYX> am .
gTdY> an hour
iUZa> an kieng
WhYZ> an sang
VgZa> an tet
WhXa> an voi
chVW> and #
XkXW> and a
Wfaa> and gave
daYZ> and i
Wfaa> and it
WiYY> and my
WfZa> and one
Xeaa> and paid
WiYY> and the
bcZZ> and then
eUYe> and they
XeaZ> and water
bWZe> ao ,
VWfe> apiece .
TUbm> at #
bfYW> at the
iUaY> b #
XgaX> ba #
Wfaa> back ,
WiXZ> back .
Vfaa> back for
YdaZ> back from
Vfaa> back on
cbYZ> bag #
lVZV> bags #
ZVfb> bags of
hXaW> bai #
XYYh> balls at
jUaW> ban #
jTZZ> ban .
TlXZ> bang .
eXaZ> banh #
WfZa> banh mi
nSbU> bao #
YdaZ> bao hiem
iWaV> bat #
kUbV> be #
WbYg> beer #
bbaY> beers #
iWaW> bich #
gWaY> binh #
lTaV> bo #
iXaV> bo ao
Wfaa> bob .
fYaY> bong #
WgZZ> bonus #
Ugaa> bonus .
daaX> books #
fYaX> books for
aeZY> bowl #
gaYW> boxes #
WXgb> boxes at
XeaZ> bread #
WgZZ> breakfast #
XfZa> brushes #
ZfYY> btw .
gXaW> bua #
fWaZ> bugs .
iTZZ> buoc .
qTaR> buoi #
ZXae> buoi ,
aWZe> buoi .
gYXZ> bus #
hUaZ> but didnt
XeZa> butter #
hWYZ> by #
bcYZ> by the
ceZV> ca #
WgYa> ca chua
WkWZ> cab #
Xdaa> cafe .
qQaT> cai #
aVZg> cai ,
bTYh> cai .
ZWaf> cai ao
hXaW> cai cho
adaX> cai dam
XWah> cai x
XfaZ> cake #
Wfaa> came back
Ugaa> came in
ddaU> can #
ZdZZ> cap #
XfZZ> car wash
XgZZ> card #
WgZY> carrots #
UiYZ> cash .
WgYa> cash in
iWZX> cat canh
gVaZ> cats .
mSaV> cay #
eYZa> cay .
hUaZ> cay so
gZaV> chai #
VgZa> chan .
jVbW> chi #
Vfaa> chi tieu
kWbU> chi vang
hWaX> chia #
fXaY> chiec #
gXaX> chieu #
dZZZ> chieu nay
hZYW> cho #
VgZa> cho ba
Vfaa> cho banh
hUaZ> cho be
bcYY> cho ca
bcaY> cho co
cbaX> cho con
XfaY> cho khach
Xeaa> cho kham
UgZa> cho minh
lTZX> cho moi
Ydaa> cho noi
Xdaa> cho sua
fXaY> cho tien
VfZa> chu nhat
gWaY> chuyen #
ZdaY> chuyen khoan
iVZX> cm #
eXaa> cm tall
iVaX> coc #
gXaX> coc che
YeZY> coffee #
gUaa> coffee .
jVaV> coffees #
gVaZ> coffees ,
lVaU> con #
hVaY> con /
fYaW> con ga
fYaW> con heo
iUaX> con meo
eaaW> cong #
aZac> cong x
fWaZ> cookies .
gWZZ> ct #
hWaX> cu #
hZaV> cu hanh
gWaX> cuoc #
hUaa> cuoc khong
jVaW> cuon #
hVaY> d #
dYaZ> da ve
ZiVY> dai te
XfaY> dau #
adaX> day #
fYZY> day .
Xdaa> daylight robbery
kVaV> days #
dYXc> days ,
aRdg> days .
kWZV> days ago
UXef> days at
fWaZ> days left
gVaZ> days to
gWaZ> days until
iXYX> dc #
Wfaa> de mua
eXaZ> degrees .
fWaZ> degrees and
eWaa> degrees in
dXaa> degrees outside
lVaU> dem #
WgXa> deposit .
XeZa> deposit for
ZgWZ> di #
WiZY> di cho
Xdaa> di choi
eYaY> di da
eXaZ> di kham
gXZY> di luc
iUaY> diem toan
ZcZa> dien #
daZY> dinner #
gXYZ> divided by
kVWY> do #
ZgYX> do .
gUaa> do lanh
hUaa> do luon
Vfaa> do xang
beaV> doi #
jVaW> don #
fYaX> done ,
gVZZ> done .
gWaX> dong #
dZYa> dong hoc
daZX> dong tien
WgZZ> down for
WgaY> down from
aZfX> dozen eggs
ZiaT> dua #
fTZd> dua .
XXag> dua moi
UiZZ> dua to
lTaW> duoc #
ZZhU> each ,
RSod> each .
YXjW> each for
iXYY> each way
hZWY> eggs #
gWaY> eggs for
gVaa> emails to
bcZZ> entry #
gVaZ> episodes .
Vfaa> etsy .
WhYZ> even .
Weaa> every month
Xeaa> expense .
ViZY> extra .
hUZZ> f #
kUXZ> feb #
eXaa> fever .
eYaY> fifty five
iWYY> film #
XfZa> fitted .
WfZa> fitting #
kdUU> for #
ddXX> for a
WgYa> for both
WgZZ> for bread
Xdaa> for candles
Ydaa> for christmas
Weaa> for clothes
Xeaa> for coffee
XeZZ> for drinks
cYaa> for food
WfZa> for fuel
Xdaa> for gardening
VgZa> for gas
XeZa> for glasses
Weaa> for helping
ViZY> for her
adYZ> for his
Weaa> for insurance
Vgaa> for it
cZaa> for lunch
WeXe> for me
WgZZ> for medicine
SjZZ> for my
cZaa> for new
Vfaa> for october
Xeaa> for paint
Weaa> for parking
XeZa> for petrol
Weaa> for school
Weaa> for soap
Weaa> for sunscreen
WfZa> for swimming
agaV> for the
aeYZ> for two
Xeaa> for vegetables
XeZa> for wine
Xdaa> for yoga
fYXZ> from #
WhZZ> from a
fXZZ> from last
XfZZ> from maria
UhaZ> from me
XeZa> from mom
UiYZ> from mum
SnYY> from my
VgaZ> from selling
UhaZ> from side
ZfYY> from the
WfaZ> from them
Wfaa> from work
kTZY> g #
dYaZ> gac cho
eYaY> game #
fXaY> games #
VgZa> gao #
WgZY> gas #
bcZY> gave me
faZW> gb #
lTZX> gia #
nPZZ> giam con
RlaY> giam tu
XfaY> giay ve
fXaY> gio #
mSYY> gio .
gVaa> gio da
kVXY> gio kham
gWZa> gio nhe
hXYY> gio phong
iVaY> gio sang
iTaZ> gio ve
VjXZ> giup minh
XgYZ> gloves #
fWaa> goals .
hYaV> goi #
VgaZ> goi dau
gVZa> goi ve
VgZZ> gone .
fXaY> gop #
eYYZ> got #
UiYa> gui xe
nTZV> h #
nTWZ> h .
hVaY> h chieu
eYaY> h duoc
mSaX> h sang
gWZZ> h toi
ccYY> haha .
WjXY> hai nguoi
hXaW> hai tram
eYaZ> hai trieu
iUZZ> hang thang
gVaZ> has been
gVaZ> has the
daZY> hay #
nSZW> het #
WfZa> hic .
fWaZ> hip #
ebYY> hoa #
YfXa> hom nay
YfYZ> hom qua
Wfaa> home to
fTac> hop #
iWbV> hop sua
gXaX> hour #
bXgV> hours #
lYZS> hours ,
iWaW> hours .
dYaZ> hours already
aWYf> hours at
iUaY> hours of
gWaZ> hours today
lUaU> hrs #
iYaU> hrs ,
bXYd> hrs .
WYah> hrs at
jXaU> hu #
eZYZ> huhu .
Vfaa> i lent
Uhaa> i owed
Ycaa> i paid
ccZX> ice creams
fXYZ> if i
ebYX> in #
UhYa> in .
abYa> in a
Weaa> in coins
XfZa> in hand
acZa> in it
fWaZ> in june
Vfaa> in lottery
TjZZ> in my
WfZa> in quarters
ZeVc> in the
ViZY> in tips
YeYZ> in total
jUaX> inch #
Xdaa> income from
WhaY> instead of
Weaa> interest .
WfZZ> internet #
Vfaa> into my
ViZY> into the
Weaa> invoice paid
hWaX> is #
eWaa> is boring
eWaa> is closed
gVaa> is late
fWaa> is on
fVaa> is out
ccZX> jars #
ZXiW> jars at
gXaX> k run
fYaX> k tv
oQZW> kg #
ZYfY> kg ,
hXYY> kg .
gXaW> kg gao
eWaa> kg roi
ZYXf> kg x
gWaY> khach #
hWaX> khach ,
aeXa> khach lay
jUaX> khoi #
WiYY> khoi thoi
fXYZ> khu hoi
jUYZ> khuyen mai
dXZc> kids #
dXYc> kids ,
hVaZ> kids .
gVaZ> kilos .
jUZY> km .
fWaZ> km on
eXaZ> km today
nTaU> ky #
XXZg> ky ,
lSZY> ky .
hWZY> ky duoc
ViYZ> ky han
hXZX> ky roi
WfaZ> kč .
mSYX> l #
iWaW> la #
iTYa> la bao
VhZY> lai #
aaYc> lan #
dVZe> lan .
hXaW> lang #
iVZY> last month
VgZZ> last night
iWYX> lb #
dYZZ> lbs #
cdXY> li xi
iTZZ> like .
fVaZ> likes on
VeXd> limes #
mSaV> lit #
cVZf> litres #
WgYZ> litter #
jVaW> lo #
iVaX> loc #
XhZY> lol .
jVaW> lon #
fdWW> luc #
VhaX> lunch #
adZY> lunch .
YgYY> luon .
hWaX> luot #
lUaV> ly #
jVZW> ly ca
fYXa> ma chua
hXaW> mam #
hVaX> mat #
hVaX> mau #
YfZZ> me #
ZfZW> me chuyen
cVae> me con
fYaX> met vuong
jVaX> mieng #
fXZZ> miles #
gWZZ> miles .
hXYY> min .
dYaZ> minh ban
dbXZ> minutes .
fWaa> minutes for
kTZY> ml #
kUYY> mm #
ZfZX> moi #
jWXX> moi dua
hWaW> mon #
Vfaa> monthly .
fXaY> months #
eZaX> months .
eXaa> months old
hUaa> more days
fWaZ> more shifts
hVaZ> mosquito bites
gZVa> mot ky
dUfY> mot nguoi
ViXa> mot thang
fYaX> movie tickets
Vfaa> mua nuoc
Weaa> mua sua
Ydaa> mua thuoc
VhZZ> muc #
gXaW> mui #
eXaY> muon #
YeZZ> muon hoi
ecXX> n #
jVaV> nam #
fYZY> nam ,
iWYY> nam .
XfZZ> nam nay
jWYX> nam roi
WfaZ> nappies #
Vfaa> nasi lemak
eYaY> nay #
iWaX> nd hand
eZaX> nd place
adXa> ne .
Weaa> net .
hUaZ> new messages
eXZa> next month
kYZT> ngay #
hYaV> ngay ,
bVYh> ngay .
XXbg> ngay cong
hVaZ> ngay lien
lTYX> ngay nua
hUaZ> ngay qua
gVaY> ngoai #
oXaQ> nguoi #
jYaT> nguoi ,
XWYj> nguoi .
jXaT> nguoi het
kUZX> nguoi toi
UZah> nguoi x
bfWY> nha .
XgZZ> nha ban
acZZ> nha em
hXZX> nhan #
ZeYZ> nhe .
bVae> nights #
cYZb> nights ,
VYZi> nights at
gYaW> nights on
eWaa> nil .
fYaX> nop #
beYX> now ,
kTYZ> now .
ahWX> nua .
YeYZ> nuoc #
VhaY> nuoc .
YeZa> nuoc mia
WgZZ> nuoc ngot
ccZX> o #
bUaf> o banh
WfZa> o sieu
edZU> of #
bcZY> of a
aXYf> of em
dbZY> of it
aWdb> of my
jWYW> of the
YWbf> of them
jTYa> of us
bdYY> off a
VgZa> off me
acaY> off my
Wfaa> off the
ZdYZ> ok .
gVZa> on #
VkXY> on a
WfZZ> on books
XeZa> on drinks
cbZY> on friday
dXaa> on groceries
Uhaa> on lunch
XeaZ> on meat
UhZa> on monday
hXXZ> on my
acYa> on saturday
Xdaa> on shampoo
WgZZ> on socks
gWaZ> on sunday
ZfYY> on the
ViYZ> on top
Wfaa> ouch .
fcYV> out of
fVaa> outside ,
jVXZ> over #
lTaW> pack #
hWaX> packs #
ZYad> packs of
eXaZ> pages left
hVaY> paid #
WfZa> paid .
Vfaa> paid by
bWad> pairs #
gYaV> pairs of
fWZa> park road
XgXa> parking #
fXaY> pcs #
eWeV> people #
dXXc> people ,
gVZZ> people are
gVaZ> people came
iXYY> people in
dXaa> percent .
eWaa> percent off
hVaY> phan #
ebZV> phong #
hUaZ> photos .
iUaY> phut #
kUZY> phut .
gUaa> phut roi
UhZZ> pin #
YfbW> pints #
gXZY> pk #
gYXY> platform #
ZcZa> please .
adYZ> pls .
bgWY> plus #
fZYY> plus the
hWaX> pm ,
iWZX> pm .
WfZZ> popcorn #
gXZX> price ,
gVaZ> push ups
YeYa> q #
iVaW> qua #
ViYZ> qua .
jVaW> qua trung
cbaY> quan #
XeZa> quay #
fXaX> quyen #
gYaW> quyen sach
fWZZ> r #
XeZa> rac #
ViXZ> received .
adaX> reduced from
YfaY> rent #
WbdZ> rent .
XfZa> return .
SjZa> roi ,
bgWX> roi .
WfZa> roi nha
gXXZ> room #
gWZZ> s #
kSZZ> sale con
XiZX> sandwich .
iWaW> sao #
acZZ> sat .
eZYa> sau #
gWbX> seats for
ZdaY> second hand
Xeaa> selling my
Weaa> selling the
ZXae> shares of
WfZa> shoes #
kTXa> show #
YfZY> size #
XfZZ> socks #
Vfaa> spent on
adZY> sponges #
XeZa> spotify #
fWaZ> squats .
gXZY> st .
fWaZ> steps today
VhaY> sua bot
XeZa> sua dau
jWbV> suat #
fXbX> sugars #
hXaV> ta #
gVaZ> tabs open
iWZX> tam #
hVYZ> tam hinh
iWaX> tan #
iWYY> tang #
hUaZ> tap .
hUaZ> tap phim
UiZZ> tbh .
XfZa> tea #
fWaZ> tests .
hWZY> th #
hXYY> th ,
kUYY> th .
gYZX> th at
deaU> thang #
baXc> thang .
caaY> thang nay
gWaY> thang nua
iTaZ> thang tuoi
WhZX> thanks .
XeaZ> thay nhot
Xeaa> the dien
eYZZ> thieu #
UiZZ> this afternoon
QmaZ> this month
cbZY> this morning
afYX> this week
VhZZ> thit #
jUXa> thoi #
UiYa> thoi .
bcZY> thu #
ZdaY> thuc an
hWaW> thung #
gYaW> thung mi
WfZZ> thuong #
baYb> tickets #
bbZY> tien an
Weaa> tien ban
Xeaa> tien banh
WhYZ> tien cong
Xdaa> tien di
Vfaa> tien dien
YdZa> tien gao
XeZa> tien hoc
Wfaa> tien lam
VhYa> tien mat
aeZX> tien nha
WhXa> tien nuoc
XfYa> tien rau
Wfaa> tien sua
Xeaa> tien thiet
Ydaa> tien thuoc
Ydaa> tien tra
XeZa> tien vay
Vgaa> tien ve
UgZa> tien viet
WgYa> tien xang
kWaU> tieng #
iYaV> tieng ,
dSZg> tieng .
eZaY> tieng dc
fYaX> tieng duoc
hUaZ> tieng met
gVaZ> tieng roi
Wfaa> tieu vat
hWaX> till #
iWZX> times .
iTaZ> tin nhan
XeZa> tip #
UlZW> tip .
VhZZ> tips .
qRYW> to #
gWaY> to .
ccaW> to a
WeaZ> to airport
Xeaa> to anna
Weaa> to charity
XeZa> to get
hVbX> to loi
Vfaa> to me
ZcaZ> to my
Vfaa> to sam
UfWe> to the
hXaV> to ve
aeZX> today ,
ZcXc> today .
Weaa> today from
YfZY> together .
ZfaW> toi #
gYYZ> tong #
dZZZ> tonight .
UjXa> total .
Xeaa> towards the
eaaW> towels #
hVaY> tra #
UjYZ> tra da
ZcaZ> tra minh
fXaY> tra no
gWaY> tra tien
kUaW> trai #
VhZa> trai cay
hWYZ> train cost
hWaX> train tickets
hWaX> trang #
gVaZ> trang .
eXZZ> trang nua
iTZZ> tre .
gXZY> tren #
YeZa> troi oi
adZZ> trong #
Weaa> trua nay
adZY> trung #
cZZa> trung .
Ycaa> tu ban
kVaV> tuan #
kUZX> tuan .
ZdaY> tuan nay
iVZZ> tuan nua
gUaa> tuan roi
eYaY> tuoi #
lRZY> tuoi .
hVYZ> tuoi roi
iWaW> tuyp #
XiXX> two days
Wfaa> ty !
YfZY> ugh .
hWYY> units .
fVaa> unread messages
fWaZ> up a
eZaY> up front
UgaZ> usdt .
fWaZ> v #
WhZZ> va do
hWaX> vay #
kUaV> ve #
fYaX> ve .
YgaV> ve xem
jVbW> vi #
Vgaa> vi lam
jUaX> vien #
agWY> voi #
Weaa> voi chi
Vfaa> voucher .
Uhaa> vs con
eYaY> vua gui
jUZY> w #
hVaY> was #
Uhaa> was for
gVaa> was late
WgZZ> water #
XeaY> water .
fXaY> ways so
eYaY> weeks #
gZZV> weeks ,
gXaX> weeks .
eXZa> weeks ago
gVaZ> weeks pregnant
gVaZ> weeks to
Uhaa> went on
cZZa> went to
WgYZ> wine #
XfZZ> wipes #
WgYa> with my
Wfaa> with the
gXaX> wks #
YYae> words at
XfZa> worth .
Wfaa> worth today
ZIli> x #
jZYU> x coffee
WfaZ> xang #
jVaX> xe #
XfYa> xong .
YeYZ> xx .
dZaZ> year .
gWaY> years .
gWaY> years at
fWaa> years old
ZeYY> yesterday .
gXaY> yr old
gXYY> £ #
YgYZ> 😭 .
bfWY>!
ibXU>#
iXXY>$
tMYW>%
gXZY>'
UlXY>(
eYUd>)
cWZe>*s
VoVW>+
YjYW>,
fZZX>-
ZcaZ>.
ZToT>/
aiYV>:
lbUV>=
bfXX>>!
dbYX>>#
XdXd>>$
XgZY>>&
beZW>>'
acaY>>(
ahWX>>)
YfZY>>+
eSae>>,
dbZX>>-
fZZX>>/
fbYV>>:
lVZU>>=
RVek>>@
bjWU>>a
WhZY>>after
UiZZ>>afternoon
daYZ>>again
kWZV>>ago
WfaZ>>airport
ZfXZ>>all
eXaZ>>already
ccaX>>am
ZjYU>>an
fiXQ>>and
ZfYY>>anh
XeZa>>anna
XYdc>>ao
hVZZ>>are
eYaX>>as
RKlo>>at
fYYY>>aud
hXYZ>>b
ceYW>>ba
bfXX>>baby
YgYY>>back
XebY>>bag
afYX>>bags
ceZV>>ban
dcYX>>bang
aaWe>>banh
abdX>>bao
XhZX>>bap
eUeY>>bat
fVaa>>battery
jVYY>>bay
aaeX>>be
YgYY>>because
gVaZ>>been
ViZY>>beer
gWZY>>before
caZa>>ben
Xdaa>>benh
caaY>>bi
dcZW>>bia
caaY>>bien
bcYY>>bike
cbaX>>bill
caaX>>bim
dbYY>>binh
hVaZ>>bites
XfXb>>bo
eZaX>>bon
ZgZX>>bong
VhZZ>>books
eWaa>>boring
Vgaa>>borrowed
fZZY>>bot
VjYZ>>both
ZfZY>>bottle
XiYX>>bread
gXYa>>bring
YfZZ>>bulb
afZV>>bun
XWiZ>>buoi
fYaY>>buon
XgYZ>>bus
ZfaV>>but
hYYY>>by
gaXW>>ca
dVgW>>cai
ZfaW>>cam
dWXd>>came
dbYZ>>can
WhZY>>candles
deWX>>canh
aeYY>>cao
afXX>>cap
Xdaa>>car
WhZY>>card
beYX>>cards
ZaYd>>cash
VjYY>>cat
afYY>>cay
VhaY>>cf
beZX>>cha
WgZa>>chair
fYZY>>chan
fXZY>>change
cbZY>>chao
Weaa>>charity
acZZ>>chau
gXZY>>chay
fZaW>>che
hWYZ>>check
WhZY>>cheese
gaYW>>chi
iXaV>>chia
eaZX>>chieu
WhaX>>childcare
gXZZ>>chiu
hcYT>>cho
VhaY>>chocolate
UjXa>>choi
ZeZX>>chong
Ydaa>>christmas
afYX>>chu
dcXZ>>chua
ZeYZ>>chuc
dZYa>>chung
gYaW>>chuoi
daYZ>>chup
afZW>>chuyen
ViYY>>cinema
YebX>>city
dbZY>>class
fWaa>>closed
iaYV>>co
ZfaW>>coc
efYU>>coffee
Weaa>>coins
WiZX>>com
iPcb>>con
ScWk>>cong
iVYZ>>cost
adYY>>course
ccZX>>creams
XhWa>>cty
gYZW>>cu
eaZW>>cua
eaYY>>cung
cdaV>>cuoi
WhZY>>curtains
hWaX>>d
bfYW>>da
Xeaa>>dad
fYZX>>dai
dbYY>>dam
ZeZY>>dan
VgZa>>danh
gXaW>>dao
bdaW>>dat
WhYY>>dau
YVga>>day
ceXX>>days
kVaU>>dc
hXXZ>>de
Weaa>>delivering
caYa>>delivery
eWfV>>dem
WiZX>>den
cfYV>>di
XeaZ>>diapers
TdZf>>dich
fWZZ>>didnt
ceYW>>dien
VhaY>>dinner
cfYV>>do
eZaX>>doanh
VhYa>>dog
jWXY>>doi
caaY>>don
fUYd>>dong
ZdYZ>>dont
fWZZ>>door
YgYX>>drinks
Xeaa>>driving
cdYX>>du
lXYU>>dua
jVXZ>>due
hVZZ>>dung
nVZT>>duoc
ViZY>>duong
eXaY>>e
dYXc>>each
dcZW>>early
aaeW>>eggs
fWWd>>em
fXYa>>entry
VgaZ>>extra
XhYY>>fee
UhZa>>fees
WfZZ>>finally
XgZY>>five
ZdYa>>flat
YgZY>>flowers
WiZW>>food
bagT>>for
acZZ>>forty
XfZY>>free
adZY>>friday
ZeZZ>>from
YZZe>>front
WfaZ>>fruit
VhYZ>>fuel
eaaW>>ga
hVZa>>gallon
adaX>>games
fbZW>>gao
Xdaa>>gardening
eaXZ>>gas
ZeYY>>gave
gXaY>>gb
YfZX>>gel
YeZa>>get
XdXd>>ghe
dbZX>>gia
hVZY>>giam
ceXX>>giao
VhYa>>giat
YfYY>>giay
beYX>>gio
XgYZ>>giu
YhYX>>glasses
bYdY>>go
VhaY>>goc
YgZX>>goi
bVae>>gop
fbZV>>got
WhYZ>>grab
WgaY>>gran
caZa>>groceries
bfZV>>gui
WgaZ>>gym
iWYZ>>h
WfaZ>>ha
cZaZ>>haha
jWaV>>hai
ccZX>>haircut
aZWf>>half
aeYY>>han
ceZW>>hand
daZX>>hang
deZV>>hanh
fWZZ>>have
ZhXX>>he
YXiX>>head
Wfaa>>helping
dbaW>>heo
YhXY>>her
eZXZ>>here
mVaT>>het
YeaZ>>hiem
hVZZ>>hinh
afXX>>his
XiZW>>ho
bgYV>>hoa
YiWY>>hoc
fbXX>>hoi
eaZY>>hom
cbZY>>hong
fUeX>>hop
dRce>>hour
iVbX>>hpg
eSgY>>hr
YYhY>>hu
XfZa>>hue
fWaa>>humidity
fcWX>>i
WhZZ>>ice
fZXZ>>im
gdWU>>in
cbaX>>instalment
YgZX>>insurance
XhYY>>internet
ceXX>>it
eZZZ>>its
YfaX>>jean
gWaY>>job
dYZZ>>june
iYZV>>k
XgZZ>>ke
VkYY>>kem
TiZa>>keo
bWbc>>kg
edaT>>khach
ebYX>>kham
ccYZ>>kho
ceZW>>khoa
ZdaY>>khoan
lTZX>>khong
VceZ>>kid
dcZW>>kids
iUZa>>kieng
hXYY>>ko
fVdW>>ky
gaYW>>la
fbZU>>lac
ddYW>>lai
cbYZ>>lam
bXeY>>lan
hVaY>>lanh
eYdW>>last
kUYY>>late
YgZX>>lau
WhZY>>laundry
haXW>>lay
ebYY>>left
Vfaa>>lemak
ZfZX>>len
Vfaa>>lent
gXaY>>lets
dbZW>>lich
gWaY>>lien
caZZ>>like
WgZZ>>linh
dbXZ>>lo
gYZX>>loi
gZYX>>lol
ZhZW>>lon
ZcaZ>>long
bbYa>>lost
ebYX>>lot
Vfaa>>lottery
hXZW>>lua
haXW>>luc
XgYY>>lunch
fXZZ>>luon
beZW>>luong
nTWZ>>ly
caZY>>m
kYXV>>ma
iWXY>>mai
WfZa>>makeup
YbXe>>mam
dbYY>>man
XfZZ>>maria
fbYW>>mat
iZXW>>may
bdVc>>me
XfaY>>meat
VhZZ>>medicine
jVaW>>meo
jTaZ>>messages
fZXZ>>met
cgYU>>mi
YeZa>>mia
WfZa>>milk
bbYZ>>mine
beXX>>minh
fZXZ>>mo
aUUm>>moi
XfZa>>mom
UhZa>>monday
fXaY>>monitor
ahWX>>month
cbZY>>morning
aeYX>>mot
cdaW>>mu
XhZX>>mua
ZeYZ>>mum
cbZX>>muoi
bcaX>>muon
Wfaa>>my
afZW>>n
deWX>>nam
gWYa>>nao
cdYY>>nay
cbYZ>>ne
cdaW>>nem
UiYa>>nen
caZY>>net
WfZa>>never
cbZY>>new
iTaZ>>next
jVaW>>ngan
fWeV>>ngay
ZhXW>>nghi
cbaW>>nghin
cZaa>>ngon
WgZZ>>ngot
fXaX>>ngu
bXhV>>nguoi
gZYW>>nha
gVaZ>>nhac
WfZa>>nham
hZYW>>nhan
VgZZ>>nhat
fYZY>>nhe
ZdZa>>nho
XfZY>>nhot
XXjX>>night
iYYW>>no
UiZZ>>noi
WgZZ>>noodles
feVW>>nop
ebXX>>not
acaZ>>nothing
fZYX>>now
jXZW>>nu
mUYX>>nua
VlXX>>nuoc
bXgW>>o
dYYa>>of
jXXX>>off
VhYa>>oi
WiYX>>oil
iVZY>>old
eZaX>>om
fdXV>>on
WgcW>>one
WiaW>>ong
bbaY>>only
hVaZ>>open
aaXd>>out
dXaa>>outside
Uhaa>>owed
WYhZ>>pack
XeZa>>pads
YfXb>>paid
Wfaa>>paint
WfZa>>pair
WhYZ>>parking
YgZX>>pass
gYZX>>pay
daaX>>payment
WhYa>>petrol
fZYY>>phan
eYZZ>>phat
beYX>>phi
hUaZ>>phim
ecYW>>pho
hYYX>>phong
WfZa>>photos
YhZX>>phu
daZX>>pin
fZaX>>place
eXaa>>please
gVaZ>>pregnant
ZdcW>>qua
YhXY>>quan
WgZa>>quarters
WhYZ>>quat
UhZZ>>que
YhYX>>quy
hWYZ>>r
hXYY>>ra
WgXa>>rang
VkXZ>>rau
XeZa>>rent
WfaZ>>repairs
ZfaX>>rice
fWZa>>road
Xdaa>>robbery
fWVe>>roi
VhYa>>rua
dbaW>>run
iWaW>>ruoi
aiWW>>sach
Wfaa>>sam
YeYa>>san
jYXV>>sang
acYa>>saturday
lVZW>>sau
dYaZ>>says
ZfZY>>school
bcZY>>second
VgaZ>>selling
WdYd>>sent
gUaa>>september
cWeY>>set
VhaZ>>shampoo
aaeW>>share
afXY>>she
hXZY>>shift
fWaZ>>shifts
WiXZ>>ship
WhZY>>shoes
YfZZ>>shop
ddYX>>side
TjYa>>sieu
agZV>>sinh
aeZX>>size
YfZZ>>snacks
hbXV>>so
WhZZ>>soap
WhYZ>>socks
baYc>>sold
cdaW>>son
dZZa>>st
adaX>>stamps
gVaa>>staying
hUaZ>>still
UmYW>>sua
gVaZ>>sunday
Vfaa>>sunscreen
gXYY>>supply
YgZX>>swimming
fZYY>>t
WgaY>>ta
VhYZ>>tai
eWaa>>tall
cfYV>>tam
daZX>>tang
YiXX>>tap
WgZY>>tape
YdaZ>>tau
dcYX>>tax
UgZa>>taxi
ZdZZ>>tay
ZiVY>>te
YhYW>>tea
caaZ>>ten
Wfaa>>term
YfZY>>tet
ccaX>>thang
gYZX>>that
UiYa>>thay
agXY>>the
XfZZ>>their
YaZe>>them
beYX>>then
dUad>>they
kVZW>>thi
WfZa>>thiet
edYV>>thieu
cWVh>>this
WiZX>>thit
deWX>>tho
XiYX>>thoi
YgYY>>three
WfZa>>thru
dgXU>>thu
dbaX>>thua
XgYZ>>thuc
dbaW>>thue
YfZY>>thuoc
afaV>>thuong
dYZa>>tickets
ceZW>>tien
XgaY>>tieu
Vgaa>>time
UlXY>>tip
UjYY>>tips
eWfV>>to
eaaW>>toan
bYVg>>today
nUWW>>toi
cbaW>>tom
eZaX>>tomorrow
kVYX>>tong
adZZ>>took
XiYX>>top
cdYX>>total
lTZW>>tr
efWU>>tra
XhZX>>trai
XgYY>>train
fbaU>>tram
eaXZ>>trang
bZXd>>tray
lWaU>>trieu
caaY>>troi
ccZX>>trong
eZZX>>tru
dcZW>>trua
cfXW>>trung
ZeZY>>truoc
YjYV>>tu
bZVf>>tuan
ZhYW>>tui
kTZY>>tuoi
fYaX>>tv
ZhXX>>two
VhYa>>ung
fWaZ>>until
gZZV>>uong
hYWY>>up
gVaZ>>ups
hVXa>>us
gYXa>>used
XeZZ>>va
UdZf>>vai
bcYZ>>van
iZZU>>vang
fYYY>>vao
ZeZY>>vat
WfZZ>>vay
dfXV>>ve
WhZY>>vegetables
fYZZ>>vi
ecYW>>viet
hYYX>>vit
WgZZ>>vitamins
eaYY>>vo
ZXWi>>voi
bdZX>>vong
fYaX>>vuong
XjYW>>was
WgZY>>wash
bdXZ>>watch
bfYX>>water
YdaZ>>wave
gaXX>>way
daZY>>we
eeXW>>week
fYZY>>went
WgaY>>were
daZZ>>what
WgZZ>>wine
ZXZe>>with
Wfaa>>wk
WgaZ>>work
aeYZ>>worth
VPco>>x
UlXY>>xang
WgXb>>xe
bgYV>>xem
ddYX>>xi
eZZY>>xin
aeZY>>xoi
hVaZ>>xong
acZY>>xx
caYa>>year
dbaW>>yen
Ycaa>>yesterday
WhZY>>yoga
ZaXf>>£
YeaY>>€
dYZa>?
WkVZ>@alcohol and going out
hdVV>@asking
XiVa>@baby things
aiXV>@bills phone and internet
hWUc>@buying
UeeZ>@car fuel and parts
XeYb>@clothes and shoes
ceXX>@correcting
ahVY>@cosmetics and hair
bcVc>@deleting
WjaV>@drinks
bdWa>@electronics
eXUf>@family
eeUY>@feelings and greetings
YWbe>@friends and flatmates
ddUZ>@games music and films
ZdZY>@gifts and occasions
ccWa>@giving money
ZdWc>@groceries
jOYe>@health and units
cgWV>@hobbies and garden
YfYZ>@household things
ZhYV>@insurance taxes and fees
deYV>@loans and debts
YlVW>@meals and snacks
chWV>@medicine and doctors
eXUe>@people and firms that pay
bhXV>@people one pays
afVb>@pets
feXV>@places
dcWa>@receiving money
cgWW>@refunds and paybacks
dbYY>@religion and donations
ZbfV>@rent and housing
ZjXV>@repairs and services
cbWc>@savings and investments
ceVa>@school and books
bXac>@selling and takings
fcYW>@shops and brands
eYWc>@sports
YgYY>@subscriptions
fXXb>@times and dates
agVY>@tools and materials
acXb>@transport
ZgVa>@travel
akXT>@wages and income
daVd>@weather and sport results
hcWV>@wishing and planning
ZeUd>@work done for others
WSjd>a
gXaY>adul*
gXaY>adults
YjXW>afte*
WiYZ>after
dbYY>agai*
cbYY>again
agWZ>all
WhYZ>also
ViYa>alto*
ViXa>altogether
oTYV>am
badW>an
YmSX>and
jVZX>anh
XaWh>ao
YUgd>apie*
YUgd>apiece
Vgaa>arrived
ZcaZ>as
UZXk>at
kVYX>b
XeXc>ba
UkXY>back
dbYY>bag
dQgb>bags
ZVah>bai
dUYg>bale*
dUXf>bales
abWd>ball*
ZbXd>balls
eTWh>ban
beYX>bana*
cdZX>bananas
agWY>bang
ceYW>banh
YcZc>bao
dUae>bat
bdXZ>batt*
eaYY>bay
VgYa>bc
aSai>be
VjYX>beca*
VjYX>because
hWZX>bedr*
gXaY>bedroom
TfXf>beer
cbaX>beer*
cbaX>beers
ZfYY>befo*
afYY>before
gZYX>ben
eZYa>betw*
eYYa>between
hXYY>bi
caZZ>bia
iWaW>bich
aeZX>bill*
gYaW>binh
iZaT>bo
adZY>bob
adZX>bong
adZY>bonu*
bcZY>bonus
eYaY>book
cdZV>book*
fZaW>books
gYXZ>bot
iWZW>bott*
iXZW>bottles
ZeZY>bowl
aVdc>boxe*
ZWcd>boxes
WiZX>brea*
WfaZ>bread
VhZY>breakfast
WfZa>brus*
XfZa>brushes
hWYY>btc
YfYY>btw
iSXc>bua
aeYY>buck*
fWaZ>bugs
VhYa>bun
jTZZ>buoc
cPZj>buoi
XgZZ>burg*
gZXY>bus
jUYZ>but
XeZa>butt*
XeZa>butter
gaXY>by
cjWT>ca
WkWZ>cab
WeZa>cafe
iPYg>cai
XgZZ>cake
dcXY>call*
VgZa>cam
UiaY>came
WhYZ>camp*
fdaT>can
Xbca>cand*
YZda>candles
VkYW>canh
fXaY>cao
ceZW>cap
ZeYZ>car
ViYY>card
ViZY>carr*
WgZZ>carrots
SmXZ>cash
ZhYW>cat
gWaZ>cats
cbaY>cau
kXaT>cay
bcaX>cha
gbZU>chai
TiZa>chan
jVbV>chau
bcZX>chay
VhYa>che
eYYa>chi
hZYW>chia
ZeYY>chic*
deZV>chie*
gXaX>chiec
ddZW>chieu
abYc>chil*
aXad>children
hXaW>chin
VhaY>chip*
cfXV>cho
WfZa>choc*
haXW>chu
bdXZ>chua
ecaU>chuy*
ebaU>chuyen
WfZZ>cine*
XfZZ>cinema
VaYi>ck
hXaW>clas*
gYaX>classes
adaX>clea*
jWbU>clip
nTYW>cm
gcWW>co
jWaV>coc
eZXa>coff*
bcZY>coffee
fWYb>coffees
ZdZZ>coll*
WgZa>com
Vfaa>comp*
fZXY>con
WfZZ>cond*
caYa>cong
dbYY>cont*
gVaZ>cook*
hUaZ>cookies
bYZd>copi*
bYZd>copies
WgYa>cos
XeZZ>cott*
XfZZ>cotton
ZdZZ>coun*
VgZZ>council
iVbW>cp
WgZa>crea*
fYaW>cred*
XfZY>cris*
XfZY>crisps
iVZY>ct
jYYV>cu
XeZZ>cua
gXaW>cuc
mSaV>cuoc
lVaU>cuon
bWZe>cupc*
XfaY>curt*
WfaY>curtains
hXZX>cuts
Wfaa>cuz
jWaV>d
ceXW>da
bhVX>dai
cbYZ>dan
fYZY>dang
eZZY>dao
gYaW>dat
bgZU>dau
hbYV>day
Xdaa>dayl*
Xeaa>daylight
eNef>days
jWYX>dc
VjXZ>de
lTZY>degr*
kVYX>degrees
cYYc>dem
YeaZ>den
ZgXZ>depo*
YgXZ>deposit
dcXX>di
kTZY>diem
ZeYZ>dien
WgZZ>dies*
WgZZ>diesel
cbZY>dinn*
daZX>dinner
gXYZ>divi*
gWYZ>divided
fdWV>do
fWZb>dogs
gaYV>doi
haaT>don
eaZX>done
fZYX>dong
Ugaa>dont
UjZY>down
ZWdc>doze*
ZWdc>dozen
aeYX>dres*
WgaY>drin*
WgaY>drinks
ddXW>du
cYVf>dua
gYXY>due
eaWZ>dung
lUaV>duoc
ZeZX>duon*
ZeZX>duong
VQob>each
aeZY>earl*
aeZY>early
XgZZ>earn*
XfZZ>earned
kWXW>eggs
VhYa>elec*
gVYb>em
gVaa>emai*
fVaa>emails
bdYZ>entr*
adYZ>entry
gWaZ>epis*
gWaZ>episodes
Vfaa>etsy
ViYZ>even
YYZf>even*
YYZf>evenings
UhZa>ever*
VgZa>every
daaX>exam
Weaa>expe*
Xeaa>expense
ZhYW>extr*
ZhYW>extra
jTaY>f
lTXZ>feb
ZgZW>fee
eXaa>feve*
dXaa>fever
eYaY>fift*
eYaY>fifty
hWYY>film
caaZ>finally
eZaY>firs*
eZaY>first
YgYY>fitt*
ZeZY>fitted
WfZa>fitting
YeZY>flig*
VjYY>foam
XfaY>foot
aiWW>for
dbZX>frie*
YiVZ>from
lWXW>ft
WhZZ>fuel
nRZX>g
YeZa>ga
eXaZ>gac
hXZX>gal
eYaY>game
fZZW>game*
eaZX>games
VgZa>gao
WiYY>gas
bcZY>gave
haXW>gb
jWaW>ghe
kWYW>gia
iWYY>giam
ccYX>giat
ViZY>giay
rOYX>gio
XWdf>girl*
XVdf>girls
WfZZ>giu
bcXZ>giup
XfZZ>glov*
XgYZ>gloves
hVZY>go
fWaZ>goal*
eWaZ>goals
gWaZ>goc
haaU>goi
WhYa>gom
UiYZ>gone
edZU>gop
ecXY>got
ccZW>groo*
bYZd>gues*
bXZc>guests
bdXY>gui
hXaW>guys
rRXV>h
bdYX>haha
gbXW>hai
TgYd>hair*
XfZa>haircut
acZa>half
ZdaY>hand
hWZY>hang
TjZZ>hanh
hWZY>has
iXaW>hats
caZY>hay
ZgYX>he
YWdd>head*
YWdc>heads
fZZX>hen
nTYW>het
WfZa>hic
fWaZ>hip
ZeZX>hit
iVaX>ho
ccYY>hoa
XgaX>hoc
ahXW>hom
VgZa>home
fQaf>hop
VhZZ>host*
aZXe>hot
XfZZ>hote*
XfZZ>hotel
iWaW>hour
gPeb>hour*
gPcc>hours
WXhb>hous*
VWhb>houses
cVYe>hr
gSYe>hrs
ZWYh>hu
eaWa>huhu
YgXY>i
dcZW>ice
jXWY>if
eZYZ>im
deTa>in
nTYV>inch
Xdaa>inco*
Xeaa>income
WhZY>inst*
WhZY>instead
WgZZ>insu*
WgZZ>insurance
UiYZ>inte*
WfZa>interest
VgZa>internet
UjZZ>into
WfZa>invo*
WfZa>invoice
kVaW>is
XYfa>jars
hXZX>june
jWaV>k
WgaY>kem
hWaX>ket
daYY>keu
hMdd>kg
feYU>khac*
feXU>khach
WfZa>kham
gXaX>khoa
fYaY>khoa*
ceYW>khoi
cZZa>khon*
cZZa>khong
fYYZ>khu
jUYY>khuy*
jUYZ>khuyen
eYaY>ki
fXaY>kid
hXWa>kids
jWYX>kilo
jUZY>kilo*
iVZY>kilos
nRYY>km
gXaY>kwh
hSYd>ky
WfaZ>kč
oRYW>l
kVZX>la
ZfYY>lai
daZX>lam
dWXe>lan
hXaW>lang
gZZX>lanh
cdYX>last
iXZW>lay
dSec>lb
iXZW>lbs
ecYW>le
faXY>left
dZaZ>lemo*
eYaY>lemons
iXYX>leng*
hXZX>lengths
bVZf>less*
bWZe>lessons
beXY>li
gYYY>ligh*
jSZZ>like
gVaZ>like*
gVaZ>likes
VfXd>lime*
VeXe>limes
pQaV>lit
gUXd>litr*
gUWe>litres
WgYZ>litt*
WgYZ>litter
gaaV>lo
UbYg>load*
eVeX>loav*
eWdX>loaves
dbZW>loc
aeYY>lol
nUaT>lon
edaU>lop
gcXW>luc
XhZX>lunc*
XhZX>lunch
ZfZY>luon
WfaZ>luon*
WfaZ>luong
kVaV>luot
mVaU>ly
jZVX>ma
kVbV>mam
hXYY>man
eYaZ>mara*
eYaZ>marathon
gXZY>marc*
hXZY>march
ebYX>mat
WgaY>mats
XgYZ>matt*
hXaX>mau
gaZV>may
ZeWb>me
kVZW>met
XbZd>metr*
iWYZ>mg
YeaX>mi
ebZW>mien*
ebZW>mieng
iYXX>mile*
kVYX>miles
WgZZ>milk
oUXW>min
cXWf>minh
hZWX>minu*
eaYZ>minus
hYXY>minutes
mTXX>ml
oSYW>mm
iZaS>moi
hXaW>mon
hZZV>mont*
YeaY>month
acYZ>monthly
jVaV>months
hZYW>more
hUaZ>mosq*
hVaZ>mosquito
ZXiW>mot
gYaW>movi*
gYaW>movie
ZhXX>mua
WiZX>muc
iXaW>mui
daaY>mum
eZYY>mung
ZeaX>muon
YfZY>my
bgWX>n
kZXU>nam
bdZX>napp*
adZY>nappies
Vgaa>nasi
mTZW>nay
nTZU>nd
deYV>ne
VhaY>net
baWd>new
gVZa>next
YVYi>ng
jSYb>ngay
hUaa>nghe
fZaW>ngoa*
fZaW>ngoai
XhWa>ngoi
dUXg>nguo*
dUXg>nguoi
cfXX>nha
jWYY>nhac
aVZg>nhan
ZeYZ>nhe
ahXX>nho
aYWg>nigh*
bVXh>nights
gVaZ>nil
ebXY>no
ahXV>noi
WfZZ>nood*
WfZZ>noodles
hWaX>nop
fbYW>now
fdVX>nua
TlYY>nuoc
eWXd>o
bVbc>of
YiXX>off
ZdYZ>ok
eaZX>old
bjUW>on
hXaW>ong
YfZY>only
Vfaa>ouch
fdXV>out
fVaa>outs*
fWaa>outside
gYXY>over
iXYX>oz
iSYc>pack
fTYe>pack*
dVYe>packs
fUYd>page*
fUYd>pages
ecYX>paid
hXZX>pair
cVZe>pair*
dVZd>pairs
cdZX>pape*
gWaY>parc*
gWaY>parcels
fWZa>park
VhYa>park*
ViYa>parking
ZfYY>part
XcZd>pass*
gXaX>pcs
eQdc>peop*
fQdb>people
ZZXf>per
iVZZ>perc*
hVZZ>percent
mUZV>phan
WhZX>phi
ZaWf>phon*
aYXf>phong
fXZZ>phot*
gWZZ>photos
YeZZ>phu
nQYY>phut
jWZW>piec*
gXaX>piece
hXaW>pieces
WiZX>pin
aebV>pint*
aebV>pints
fZYY>pizz*
iWZY>pk
fXaX>plan*
fYaX>plants
bXXf>plat*
gYYY>platform
ZdYa>plea*
ZdZa>please
ZdYZ>pls
bkUV>plus
nTYV>pm
WgZZ>popc*
WfZZ>popcorn
ZgYX>post*
bXZd>ppl
jWZW>pric*
iWZX>price
adXa>prin*
cYYc>prints
hUaZ>push
YeYa>q
gVWc>qua
cdaW>quan
ViYZ>quay
iXaW>quye*
iWaW>quyen
lTZY>r
ZeYZ>ra
WeZa>rac
WgZZ>raff*
WgZZ>raffle
bbaY>ram
ViXa>rau
iWaW>rd
VhYZ>re
XhYY>rece*
UjYZ>received
beYX>red
adaX>redu*
ZdaX>reduced
VfdX>rent
YfYY>retu*
WfYa>return
bcZY>returned
hWaX>rl
hcWW>roi
dbZY>roll*
gXXZ>room
iXYX>room*
jXXX>rooms
mUXX>s
YfYa>sac
kSZZ>sale
XiYW>sand*
WjYX>sandwich
eaYY>sang
lVYW>sao
adZY>sat
dcXY>sau
VeYc>scar*
ecZV>scho*
acWd>scre*
jWZW>seat*
iWaW>seats
faYW>seco*
cdZW>second
hXYY>seconds
bcYZ>sell*
Ugaa>selling
bdYY>sent
XfaY>serv*
WgZZ>service
gXaX>sess*
gXaX>sessions
cWZd>set
YXZg>sets
aWZe>shar*
bWZe>shares
VgZa>she
dVZe>shee*
dYaZ>shif*
eYaZ>shifts
WfZa>ship
cYYc>shir*
dXZb>shirts
XgZX>shoe*
XgZX>shoes
gYZX>shor*
jUXa>show
WgZY>show*
VgZZ>sieu
caYa>sinc*
baYa>since
VhYa>sinh
ZeZY>size
YhYY>slee*
YfZY>snac*
gbZU>so
XfYZ>soap
aeZX>sock*
aeZX>socks
VXef>sold
caaY>some*
hVaY>something
XfaY>spen*
XfaY>spent
hVZZ>spli*
hVZZ>split
adZZ>spon*
adZY>sponges
XeZa>spot*
XeZa>spotify
XfZa>spri*
fYZY>squa*
fWaZ>squats
mTYW>st
ccYX>stam*
bdZX>stamps
fWaZ>step*
fWaZ>steps
WhYZ>stic*
hWYZ>stil*
hWYZ>still
YgZX>stra*
gXZY>stre*
aeZX>stri*
ccZX>stro*
gXaX>stroke
YXZg>stud*
ZXaf>students
ViZY>sua
kVbU>suat
eZZX>suga*
gWbX>sugars
fbXX>t
jWaU>ta
iWZX>tabl*
gXZY>tables
gVaZ>tabs
ZgYX>take*
XhYY>takeaway
iYYW>tam
mTaV>tan
fdXV>tang
gaXW>tap
XeZa>tax
ViZY>taxi
UiZZ>tbh
WhZZ>tea
fWaZ>test*
fWaZ>tests
kUaW>tet
rRXV>th
dcYX>than*
fZYX>thang
ViZY>thanks
eaYY>that
bcZY>thay
aiXV>the
UjZY>them
YhXY>then
XhYY>ther*
XfZY>there
ViYZ>they
hZWX>thi
iWZW>thie*
gXaX>thien
dYZZ>thieu
XjYX>this
XgZX>thit
hYZX>tho
ebWY>thoi
Vfaa>thro*
fZYY>thu
aeYY>thuc
aeZY>thue
gUaa>thun*
fUab>thung
ZfZX>thuo*
ZeZZ>thuoc
aeZY>thuong
ZcVd>tick*
aZWf>tickets
eaZX>tiec
UkYY>tien
iPZd>tien*
iPZd>tieng
YeaY>tieu
afYW>till
eYaZ>time
eTXg>time*
eTXf>times
iVYZ>tin
eXaZ>tinh
jWYX>tins
TmYX>tip
VhZZ>tips
ccUb>to
eYaY>toan
ZdWd>toda*
ZdVd>today
YfZY>toge*
YeZY>together
ahYU>toi
gYXZ>tong
YbeX>toni*
UlWa>tota*
UkWa>total
TjZY>towa*
WfZa>toward
UiaY>towards
beaW>towe*
eaaW>towels
cdYX>tra
gZZV>trai
fbYW>trai*
ebYW>train
WceY>tram
gXaY>tran
jVZW>tran*
lTaX>trang
kSaY>tre
eZZY>tren
WfZa>troi
eZaW>tron
YgZX>tron*
XgZX>trong
XYZf>trou*
YYZf>trousers
jWWZ>tru
WgaZ>trua
dbZX>trun*
dbZX>trung
daYZ>truo*
daYZ>truoc
TkXZ>tu
kXZU>tuan
pPZX>tuoi
jWZV>tuyp
WkXX>two
daZZ>ty
gXaX>tyre*
fXaY>tyres
ZfZX>uber
XfZY>ugh
gXaX>ung
hWZY>unit*
hWZY>units
gVaa>unre*
gVaa>unread
daZX>uong
aeZW>up
YdaY>usdt
gWaY>v
PqXX>va
adZX>van
ViYZ>vao
bdZX>vay
feYT>ve
chXV>vi
lTZW>vien
VhaY>vita*
Weaa>vitamin
WgaY>vitamins
ZgaV>vo
dhVV>voi
gYZW>vong
acZZ>vouc*
ZdZZ>voucher
XgYY>vs
cbaX>vu
eYaY>vua
gZXY>w
faZX>was
WiZY>wate*
ViZY>water
iWaW>ways
ZdaZ>week
cWeY>week*
fRfZ>weeks
hXZY>well*
XfZY>went
Vgaa>what
Xeaa>whil*
Weaa>while
dZZZ>wifi
adaX>will
ViYZ>wine
ZfYY>wipe*
XfZZ>wipes
ceXY>with
hXaW>wks
fVXe>word*
fVXe>words
UiYZ>wort*
UjYa>worth
YJkj>x
WiXZ>xang
deYW>xe
aeZY>xoi
UkXY>xong
aeYY>xx
dZaZ>year
kTZX>year*
kTZX>years
XhYY>yest*
XhYY>yesterday
gWaX>yr
hXYY>£
XhYZ>😭
bcZZbehind things
bbXbbeside cents
eYXbbeside cents & among things
WgSgbeside cents & before things
abYbbeside cents & behind things
gXYZbeside cents & beside currency
aeaWbeside cents & cents
ZgaVbeside cents & currency
aZVfbeside cents & end
cbVbbeside cents & first
bbXcbeside cents & last
daVdbeside cents & of 2
ZcbZbeside cents & of 3
ddWYbeside cents & of 4
caUfbeside cents & round
cZaYbeside cents & scaled
caVdbeside cents & start
aZcZbeside currency
cXabbeside currency & among things
ZeaWbeside currency & before things
ZZdabeside currency & behind things
bgVZbeside currency & cents
ZlVVbeside currency & currency
Xcabbeside currency & end
YadZbeside currency & few
aYdZbeside currency & first
bdaXbeside currency & last
cWacbeside currency & of 3
eZZYbeside currency & of 4
ZXccbeside currency & round
Vdbbbeside currency & scaled
XgWbbeside currency & start
caXbbeside sure
baYbbeside sure & among things
beZWbeside sure & before things
dZXbbeside sure & behind things
ccYYbeside sure & beside cents
YeXabeside sure & cents
XgaXbeside sure & currency
dVacbeside sure & few
dZXcbeside sure & first
aaYcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbXXbeside sure & of 4
bcXabeside sure & round
bdYYbeside sure & scaled
bcXabeside sure & start
acbXcents
YecWcents & among things
WgfTcents & before things
ZecVcents & behind things
XfYZcents & currency
cbXacents & of 1
YedVcents & of 2
aebUcents & of 3
XfaYcents & of 4
dZWccents & round
Ycaacurrency
XecYcurrency & among things
adYacurrency & before things
Wabdcurrency & behind things
Wdbacurrency & of 2
ZZdZcurrency & of 3
ZdYacurrency & of 4
ZcaZend
Xdaaend & among things
bcZYend & cents
UeYdend & currency
ZdZZend & of 1
Ycaaend & of 3
adbWend & of 4
ZcaZend & round
acaZend & scaled
cXacfew & among things
aZacfew & before things
aceUfew & cents
YfXbfew & currency
ecXXfew & of 1
bYbbfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYZcfew & round
fVbZfew & scaled
bbYafirst
bYZbfirst & among things
Xcacfirst & before things
cbYZfirst & behind things
acZYfirst & cents
adZZfirst & currency
ZdZZfirst & end
cZZafirst & few
ccYYfirst & last
ccYYfirst & of 1
dbVafirst & of 3
fZVafirst & of 4
abYafirst & round
acZZfirst & scaled
abaYform 
ZfYYform .00
caWbform 0
hWZYform 0,0
WdfWform 0,00
bbVdform 0,000
fVaaform 0,000,000
QmYaform 0,000.00
sPWWform 0.0
WffUform 0.00
daXaform 0.000
Ugaaform 0.000,00
SkYaform 0.000.000
bcZYform 00
SfdZform 00,00
kVXYform 00,000
qNYZform 00.0
ZfYYform 00.00
YgWaform 00.000
Wfaaform 00.000.000
ccYYform 000
XeYaform 000,00
iScYform 000,000
UgcZform 000.00
SlYaform 000.000
iaVXform 0000
daYZform 0000.00
kXWXform 00000
eXZaform 0000000
SkZZform 00000000
VfaZform 00000000000
eeXVformer 0 away
bcZYformer 1 away
abbYformer 2 away
aacYformer 3 away
adXaformer larger
cbbVformer smaller
kTTeglued <
ebbVglued >
acaYlargest
ZbdWlargest & among things
ZZdZlargest & before things
acbYlargest & behind things
aYVilargest & beside cents
cbgRlargest & beside currency
acaZlargest & beside sure
bcXalargest & cents
YcbZlargest & currency
acaYlargest & end
abcWlargest & few
bcZYlargest & first
bcaYlargest & last
ccYYlargest & of 1
abcXlargest & of 2
YbdXlargest & of 3
bbbXlargest & of 4
ccYYlargest & smallest
cabXlast & before things
bcbXlast & cents
ZcaZlast & end
ccYYlast & of 1
ZbYblast & of 3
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
dYZZof 3 & among things
ceXWof 3 & before things
beXXof 3 & behind things
ddXXof 4
ebXXof 4 & among things
dTbcof 4 & before things
cgWWof 4 & behind things
ZcbYround & before things
ZZcZround & currency
bcYZround & of 1
bcaXround & of 3
ceXWround & of 4
ZcaYround & scaled
TXffsays apiece
KNmssays each
YfZYsays every
ibUWsays gia
TNimsays moi
Safdsays per
iaWVsays tong
hfWSsays total
WMilsays x
abaYscaled
babYscaled & among things
bdYYscaled & before things
acbYscaled & behind things
gZXYscaled & currency
acZZscaled & of 1
acbXscaled & of 2
ZdbXscaled & of 4
cXZcsize 1 & among things
ZcYasize 1 & beside cents
XbcZsize 1 & beside currency
dVacsize 1 & beside sure
YeeUsize 1 & cents
ZeWbsize 1 & currency
caZasize 1 & few
caYasize 1 & first
bcaXsize 1 & largest
ddXXsize 1 & of 1
bYabsize 1 & of 2
cbXZsize 1 & of 3
dbYZsize 1 & of 4
ZaZcsize 1 & round
fVbZsize 1 & scaled
cZZbsize 1 & smallest
bcZYsize 2
abdWsize 2 & before things
cdZWsize 2 & behind things
daXasize 2 & beside cents
fabVsize 2 & beside currency
cZYbsize 2 & beside sure
ccYYsize 2 & cents
WdcZsize 2 & currency
ZdaYsize 2 & end
aXcbsize 2 & few
ccXZsize 2 & first
bccWsize 2 & largest
bcaXsize 2 & last
ccXYsize 2 & of 1
aabYsize 2 & of 2
ceWXsize 2 & of 3
ggXRsize 2 & of 4
baaYsize 2 & round
bdYYsize 2 & scaled
dcVasize 2 & smallest
babYsize 2 & start
ccYYsize 3
dcaVsize 3 & among things
bbYZsize 3 & behind things
hXTcsize 3 & beside cents
eSbdsize 3 & beside currency
aaYbsize 3 & beside sure
TgcZsize 3 & cents
Ybbbsize 3 & currency
ZcbYsize 3 & end
ccXasize 3 & first
bcZYsize 3 & largest
bdaXsize 3 & last
bcZZsize 3 & of 1
bcYZsize 3 & of 2
dbZXsize 3 & of 3
ecZVsize 3 & of 4
ZeYZsize 3 & scaled
ccYYsize 3 & smallest
hWWbsize 3 & start
cbZYsize 4
caZZsize 4 & among things
aaZcsize 4 & before things
ebZWsize 4 & behind things
dXWdsize 4 & beside cents
hZWXsize 4 & beside currency
dZaYsize 4 & beside sure
acVcsize 4 & cents
acZYsize 4 & currency
cbYZsize 4 & end
bcXasize 4 & first
cZaasize 4 & largest
cbZYsize 4 & last
bcZZsize 4 & of 1
caYasize 4 & of 2
dadUsize 4 & of 3
eaWZsize 4 & of 4
WdeXsize 4 & scaled
ZeZYsize 4 & smallest
baXcsize 4 & start
ZcaYsize 5
accXsize 5 & among things
YfZYsize 5 & before things
ZcbYsize 5 & behind things
fbXYsize 5 & beside cents
WfZasize 5 & beside currency
aeXYsize 5 & beside sure
gZVasize 5 & cents
eZXasize 5 & currency
bcYZsize 5 & end
ZdaZsize 5 & first
ZcZasize 5 & of 1
YccYsize 5 & of 2
cbaXsize 5 & of 3
ZfWasize 5 & of 4
ZcbZsize 5 & round
YcbZsize 5 & scaled
ZeYZsize 5 & smallest
aeXasize 5 & start
ZcaZsize 6
YddWsize 6 & among things
bfUasize 6 & before things
XhZYsize 6 & beside cents
ccTcsize 6 & beside sure
eYZZsize 6 & cents
dXbZsize 6 & currency
ZcaZsize 6 & end
Xcabsize 6 & first
acZZsize 6 & last
ZdZZsize 6 & of 1
acaZsize 6 & of 2
Xcabsize 6 & of 3
XcdYsize 6 & of 4
ZcaZsize 6 & round
YcaZsize 6 & scaled
YeZZsize 6 & smallest
ZeYasize 6 & start
acZZsize 7
adZYsize 7 & among things
YhWZsize 7 & before things
bcYZsize 7 & behind things
gYZXsize 7 & beside cents
cbYYsize 7 & beside sure
bbYasize 7 & cents
gWYasize 7 & currency
YdZasize 7 & end
bcZZsize 7 & first
acZZsize 7 & largest
ZdZZsize 7 & last
ZcZasize 7 & of 1
adZZsize 7 & of 2
dbYYsize 7 & of 3
aeXZsize 7 & of 4
acZZsize 7 & round
adZZsize 7 & scaled
ZcZZsize 7 & smallest
VgYasize 7 & start
ccXZsize 8
ebVZsize 8 & among things
ZeXZsize 8 & behind things
bcZYsize 8 & beside cents
cbYZsize 8 & beside sure
VfZasize 8 & cents
Vfaasize 8 & currency
YeYasize 8 & end
cbZZsize 8 & first
cbXZsize 8 & largest
bcYZsize 8 & last
cZaZsize 8 & of 1
bdWZsize 8 & of 2
ddXYsize 8 & of 3
ccXZsize 8 & round
cbXZsize 8 & scaled
Siaasize 8 & start
cbXasmallest
cZXcsmallest & among things
YcZbsmallest & before things
cbYasmallest & behind things
caaYsmallest & beside cents
cYZbsmallest & beside sure
ZbdWsmallest & cents
acXasmallest & currency
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bbYasmallest & last
ccYYsmallest & of 1
cZXcsmallest & of 2
ccZXsmallest & of 3
dbXZsmallest & of 4
acYasmallest & round
bcZYsmallest & scaled
gVZbstart & among things
Xcacstart & before things
XkWXstart & cents
dcZVstart & currency
cbZYstart & of 1
fbWYstart & of 3
iXaVstart & of 4
ccWastart & round
iWZXunit a
VgZaunit aed
Tiaaunit and
ceVZunit aud
jYZUunit ba
Vagaunit baht
hWaXunit bath
gZYXunit bay
YgYYunit bon
SlYZunit bucks
aYfYunit c
UkWaunit cad
Xdaaunit canada
dYZaunit canh
Xeaaunit cedis
QnYZunit cents
Weaaunit chai
Weaaunit chf
YgXZunit chin
dbYZunit chuc
dZYaunit cu
XdbZunit d
cbYZunit do
gZXXunit dollar
XgXZunit dollars
hUcWunit dong
UgeWunit eight
cbYZunit eleven
bcZZunit eur
bfVZunit euro
ZeXZunit euros
WfZaunit fifteen
XgYaunit fifty
WgWcunit five
SkZZunit fiver
YfYZunit forty
aZWfunit four
eXZaunit grand
bcYaunit hai
iUgSunit half
caZZunit hundred
XcbZunit k
Ycaaunit kd
Weaaunit ksh
Zcaaunit lakh
YeYaunit lam
Ycaaunit lit
sPVYunit m
Ycaaunit man
fVaaunit million
gbXWunit mot
UjYaunit n
YdZaunit naira
jWYXunit nam
Weaaunit ng
YgWaunit nghin
Ycaaunit ngin
ecYWunit nine
Xeaaunit nineteen
VgYaunit ninety
jOjTunit nua
pTYUunit one
PrZUunit p
iWXaunit pesos
Weaaunit php
gYYYunit pound
fYVbunit pounds
eYUdunit quid
YZYfunit rand
fXYaunit rm
VhZZunit rs
bcYZunit ruoi
WcdZunit rupees
jZWWunit sau
WeaZunit seventy
bbYbunit six
VgZaunit sixty
ecYWunit tam
cZZaunit te
dcZXunit ten
RidZunit tenner
XfZZunit thb
WhYZunit thirty
dYaaunit thousand
XeUfunit three
WgZZunit tr
WgYaunit tram
acZZunit trieu
lVZWunit tu
VhYaunit twd
ViZZunit twelve
YeYaunit twenty
bYUgunit two
hVYZunit ty
VhYaunit uc
Rhdaunit usd
Weaaunit vnd
eZYZunit won
VgZaunit xi
aeXaunit yen`
