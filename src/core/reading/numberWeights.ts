// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `cdaW< ! !
ddXX< # #
XiVa< # %
gXZX< # (
agYX< # +
dUXf< # ,
dZYa< # -
ccXZ< # .
deWX< # :
cdWZ< # =
faYY< # a
fXaY< # adults
VhXa< # am
jZXW< # and
dOia< # at
bdWa< # b
WgYa< # ba
XeZa< # bag
ViXa< # bags
YfXa< # bai
fbUa< # ban
XgYZ< # bananas
VjVa< # bao
XgXa< # bat
bdWa< # be
WeeW< # beer
XgYZ< # beers
cZaZ< # bia
VhXa< # bich
caYa< # binh
WjVa< # bo
WfYa< # boi
eZXa< # bong
WgZZ< # bonus
XhYZ< # books
XgZZ< # bowl
VafZ< # boxes
XfYa< # bread
WgZZ< # breakfast
XfZZ< # brushes
WgXa< # bua
XebY< # buoi
ViaX< # bus
fXaY< # by
UiXa< # ca
WhZX< # cab
bjQb< # cai
WfZZ< # cake
XiWZ< # can
YfYa< # candles
VhZZ< # cap
YeZZ< # card
WfaZ< # carrots
bdWa< # cay
adXZ< # chai
YdZZ< # cheese
fYXa< # chi
eZYZ< # chia
XeYa< # chiec
XfYa< # chieu
YhWZ< # cho
XhWa< # chuyen
ViXa< # cm
WgXa< # coc
YdZa< # coffee
cdXZ< # coffees
ZfXZ< # con
eZYZ< # cong
bbYZ< # ct
ccXa< # cu
XfXa< # cuoc
bdWa< # cuon
adYa< # d
WhXa< # days
dbYY< # dc
WhXa< # dem
cZZa< # dien
WfZa< # dinner
ceXW< # do
dbVa< # doi
aeWa< # don
ccXZ< # dong
bgUZ< # dua
VZga< # duoc
WiZX< # eggs
XfZZ< # entry
dYaZ< # euro
fWZZ< # f
VlYW< # feb
XWiZ< # film
WeaZ< # fitting
keVR< # for
gXaX< # from
XeZa< # fuel
aeWa< # g
ZdYa< # game
dbYZ< # games
WfZa< # gas
beWZ< # gb
adXa< # gia
YfYZ< # glasses
XeaZ< # gloves
agVZ< # goi
dZZZ< # got
Ydaa< # groceries
lYTY< # h
XfaY< # headphones
UkXa< # het
iVYa< # hip
caaY< # hop
bZWf< # hours
afVZ< # hrs
XfXa< # hu
hXZX< # in
eaWa< # inch
WfZa< # internet
XfZZ< # is
WhYZ< # jars
fbZV< # k
XjWY< # kg
WgYa< # khach
VgZa< # khoi
bbbX< # kids
ddUZ< # ky
ZgWY< # l
fYXa< # la
eWcX< # lan
WgXa< # lang
ddXY< # lb
XfZa< # lbs
WcfY< # limes
YiVZ< # lit
VbfZ< # litres
aeZX< # litter
WiWa< # lo
WgXa< # loc
dcWZ< # lon
XgYa< # lunch
YfYa< # luot
beVZ< # ly
WlYV< # m
XfYa< # mam
aeYY< # mat
XgXa< # mau
XfYa< # met
WbeZ< # mieng
daZY< # miles
bcWa< # ml
ZfXZ< # mm
XfXa< # mon
WgYa< # months
ZeXa< # mui
bdZX< # n
ViYY< # nam
XfZZ< # nappies
iWaW< # ngan
YiVZ< # ngay
gfPa< # nguoi
gXXZ< # nhan
Waea< # nights
XgXa< # nop
gWYa< # o
nSXY< # of
fXaY< # on
mSYY< # over
XfZa< # p
WiXa< # pack
YfYa< # packs
VhYa< # paid
XhXZ< # pairs
WgZZ< # parking
WfYa< # pcs
UeWf< # people
ZeYa< # phan
fZWZ< # phong
WgYa< # phut
XgYZ< # pillows
YeYa< # pints
XeYa< # pizzas
XgYZ< # pk
YfYa< # plants
beYX< # plus
XeZa< # popcorn
ViXa< # qua
XfXa< # quyen
jVZY< # r
Ydaa< # rice
gWZZ< # room
XgYa< # s
XfYZ< # sandwiches
XgYZ< # sao
XeZa< # shirts
XeZZ< # shoes
TjZZ< # show
YdZa< # soap
XdaZ< # socks
XfZZ< # sponges
XfZZ< # stamps
XgXa< # suat
YfXa< # sugars
YdaZ< # sushi
VgZa< # ta
dcXY< # tam
gYYY< # tan
Xeaa< # tea
eaXZ< # th
fbXX< # thang
XgYZ< # thu
dbXZ< # thung
WfYa< # thuong
WddY< # tickets
ZgWZ< # tieng
gXZY< # till
XfaY< # tip
feUY< # to
XfYa< # toi
gXaX< # tr
Weaa< # tra
XgXa< # trai
adXa< # trang
jXaU< # trieu
XfYa< # trung
VjWa< # tuan
WgYa< # tuoi
bcXa< # tuyp
bcZZ< # v
eYYZ< # vay
UjXa< # ve
aeXa< # vi
ViXa< # vien
XdZa< # vitamins
gYXZ< # voi
ZeYZ< # w
adYZ< # was
VgaZ< # water
WfZZ< # wine
XfaY< # wipes
WgYa< # wks
bKih< # x
dZZa< # xang
adXZ< # xe
XfZZ< # yoga
YeYa< % =
UkWa< % con
XfYa< % duoc
WhXa< % la
hVYa< % of
bcZZ< ' m
ebYX< ' s
kTXa< ( goc
hVYa< ( was
hWYa< ( were
YeaY< + tip
XfZZ< , #
Weaa< , a
hWYZ< , about
dbZX< , and
Ydaa< , another
cZZa< , balance
YeYa< , bread
YdaZ< , candles
XfXa< , cf
WfZa< , chan
XeZZ< , cheese
WfZa< , com
TiaZ< , dien
YdZa< , dinner
Vfaa< , dua
YdZa< , duoc
Uhaa< , earned
XeZa< , extra
eYaZ< , first
YfZZ< , gao
WgZZ< , gas
YaYe< , got
VgaZ< , grab
Xeaa< , het
eaZY< , hoa
dYaZ< , internet
WfZa< , lau
XfaY< , medicine
eZaX< , mua
cZaZ< , new
iVYZ< , no
YeZZ< , nuoc
eZYZ< , only
YdZa< , petrol
XeZa< , phi
Xeaa< , pho
WgYa< , quat
WhZZ< , r
YeYZ< , rau
XeZa< , ship
fXaY< , size
VkYY< , so
XfaY< , soap
WhZZ< , sua
YdZa< , takeaway
XfaY< , tea
gXaX< , the
UlYX< , then
WfZZ< , thit
ViXb< , thu
VhYa< , thuong
UjYZ< , tips
TiZa< , tong
WfZa< , total
XfZZ< , toys
qPXY< , was
daYZ< , water
YeZZ< , wine
VhYa< , xang
acaY< - #
Xdaa< - eleven
bdYY< . #
QlaZ< . +
hXZY< . -
daaY< . a
Xdaa< . accountant
TiZZ< . add
WfZa< . adobe
Zcaa< . allowance
Vgaa< . and
hVaY< . anh
ZeaX< . ao
Ycaa< . auto
iWYY< . ba
WZaf< . babysitter
dYaZ< . bac
mTbU< . ban
ZdaX< . beer
gXYZ< . bench
Xdaa< . benefits
agZV< . bia
XgaX< . bim
Xeaa< . bingo
Weaa< . boba
VgZZ< . boi
Weaa< . bonus
Xdaa< . books
dYWd< . bought
VaiY< . bread
XeZa< . breakfast
hUZa< . btc
TiaZ< . bun
gbXW< . bus
gXZY< . bust
YgZX< . ca
YfZY< . candles
Vfaa< . cashback
hVaX< . cat
Ycaa< . cf
VgaZ< . chan
caaZ< . chanh
Ycaa< . cheese
YjYW< . chi
hVaY< . cho
YdZa< . chocolate
hVaY< . chu
UhZa< . chuyen
WfZZ< . cinema
bXZd< . cleaned
XfaZ< . coat
ViZY< . coffee
dcYW< . com
acaY< . commission
lTZX< . con
gYaW< . cong
XdZa< . costco
XgYZ< . cot
eXaY< . dan
gWaY< . day
gXZZ< . deadline
YdZa< . dentist
iVaX< . di
XeZZ< . diapers
bWad< . did
UiYa< . dien
UiYa< . diesel
XeZa< . dinner
Vfaa< . dividend
Xeaa< . dividends
WjWZ< . do
eZaW< . don
Xeaa< . donated
Xeaa< . drinks
RkZZ< . dua
Ugaa< . earned
XeZa< . elec
YcZa< . electric
WfaZ< . electricity
TiZZ< . expense
XfaZ< . eyebrows
gXaX< . flat
XgZZ< . flights
fXZZ< . flyers
ZcaY< . food
XeZa< . formula
UhaZ< . found
XgZY< . fruit
WfZZ< . fuel
afYY< . gao
cdYX< . gas
VgZa< . ghi
gWaY< . giam
fZZX< . giay
VhaY< . gloves
Vgaa< . gop
WkZW< . got
YdaY< . grab
XgYZ< . groceries
eXaZ< . gui
bbaX< . gym
WgYa< . haircut
fWaZ< . has
bXYd< . hay
gWaY< . he
WgZa< . headshots
fXZZ< . hen
VhYa< . het
hWZY< . hit
gXaX< . hive
UiZZ< . hoa
WbeY< . hotel
bbaY< . ice
dXaZ< . icloud
iUZZ< . im
Xeaa< . income
Xdaa< . insurance
Wfaa< . interest
Vfaa< . internet
eXaZ< . invoice
gXaX< . iphone
WfaZ< . jacket
YfaY< . kem
hWaW< . lanh
gVaZ< . laptop
WgaY< . lau
ccaX< . laundromat
XhZX< . laundry
YVah< . lay
fXaX< . level
Xdaa< . limit
WgZZ< . load
XgYZ< . lost
Xeaa< . lottery
YfZY< . lunch
TjaY< . luong
Vfaa< . macbook
UiZZ< . made
WhZY< . makeup
XeaZ< . medicine
bdZY< . milk
Wfaa< . mortgage
XeYa< . mot
dVZd< . mua
gXbW< . mung
XeZa< . museum
hXaW< . my
Ydaa< . nails
mSXZ< . nam
caaY< . nap
Xdaa< . nappies
hVaY< . nay
hVaZ< . nem
Xdaa< . netflix
cZaZ< . new
XeaZ< . nha
iVZY< . nhac
UiYa< . nhan
lUbV< . nhap
Ydaa< . nhau
iWZY< . no
WfaZ< . noodles
VgZZ< . nuoc
gWaZ< . only
fXaY< . other
iWZX< . our
caaY< . overtime
ZgXX< . paid
VhZZ< . paint
XhYY< . parking
WeZa< . paycheck
Xdaa< . pension
YdZZ< . petrol
Xdaa< . pharmacy
WhZZ< . pho
WfZa< . phone
jVZX< . phong
VhZZ< . pin
gXaX< . ps
afYX< . put
Wfaa< . quat
Ycaa< . quolo
caZa< . r
baaY< . ramen
UjXa< . rau
UhZZ< . received
Weaa< . recieved
Vfaa< . record
Uhaa< . refund
RlWc< . rent
ZdaY< . rice
jWXY< . room
Ycaa< . royalties
UiZZ< . sach
Ycaa< . salad
TkZY< . salary
Xdaa< . sallary
Vgaa< . salry
XeZa< . sandwich
Tiaa< . save
SjaZ< . saved
Wfaa< . scholarship
ZXea< . scooter
caZZ< . send
TjaZ< . sent
ZdaX< . shampoo
hXaW< . ship
WgaY< . shoes
ZeaX< . sim
fXaY< . sinh
XfYa< . sip
iWZW< . size
XeaZ< . socks
XVgd< . sold
RoZX< . spent
Xdaa< . spotify
cbZY< . stamps
Ydaa< . stipend
WhaY< . sua
Weaa< . subscription
WgZY< . sunscreen
WfaY< . sushi
XeZZ< . swimming
WfZZ< . takeaway
XhaW< . taxi
Xdaa< . tesco
hVaY< . thang
hWbW< . thay
fcWY< . the
Vfaa< . them
WeZa< . therapy
eXaZ< . thim
ZeZZ< . thit
eeYU< . thu
caZa< . thuoc
Ycaa< . thuong
VWch< . tickets
VhaY< . tips
gWaY< . toan
hVaY< . toi
WcdY< . tolls
daYZ< . tom
VgZa< . ton
TgYd< . took
XfZZ< . toys
YdaZ< . tra
XgaY< . train
UhaZ< . tram
UhaZ< . transferred
ZfZY< . trung
XfaY< . tv
Wfaa< . uber
UhaZ< . used
aWae< . va
jUYY< . ve
XeZa< . vegetables
Xdaa< . vet
XfaY< . vo
WfZa< . wages
bYZc< . walked
Ycaa< . watch
WfaZ< . water
gWZZ< . whats
dbaW< . whey
WfZZ< . wifi
XgZY< . wine
VjYY< . won
Xdaa< . work
XjXX< . xang
beYX< . xe
YgYY< . xoi
Weaa< . zorblax
adZX< / #
bdWa< : #
faXY< a #
XgYZ< a bag
YeZZ< a bike
WgZa< a burger
Ydaa< a cab
XgZY< a card
XgYa< a chair
ViYZ< a charger
WiYZ< a concert
XhZX< a course
WfZa< a donation
VhZZ< a dress
XeZa< a haircut
XfYa< a hotel
ViYZ< a jacket
WhYZ< a lamp
XfZZ< a magazine
XfZZ< a massage
XgZY< a movie
XgZY< a museum
fXZZ< a new
WfZZ< a pan
YeZZ< a pint
XfZZ< a pizza
YfZZ< a present
Ycaa< a roll
Vfaa< a room
XeZa< a sandwich
WgYZ< a taxi
WgZZ< a watch
XeZZ< account ,
Xeaa< add income
YcZa< afternoon ,
Weaa< afternoon for
VhZZ< again ,
YdZa< ago ,
WgZZ< ago for
YdZa< aid batteries
XeZa< airbnb payout
YdZa< aldi run
ebXY< am ,
XeaZ< an ca
aeZX< an dam
fWaa< an dc
Weaa< an duoc
TjZZ< an meo
XeZa< an pho
bhYV< an sang
SdYg< an toi
SlZX< an trua
XgYZ< an umbrella
XgYa< an uong
WhYa< an vat
ZeZY< and a
Xeaa< and back
YdaZ< and books
YeZa< and childcare
UhZa< and got
XfZZ< and maria
XeaZ< and paid
Weaa< and spent
XfaY< and then
Xdaa< anh dua
Xdaa< anh duoc
bcYZ< anh em
SkXa< anh nam
YeYa< ao cu
acZZ< ao dai
YeXa< ao het
ViYa< ao khoac
WfaZ< ao mua
ZdZY< ao phao
gWaY< ao sale
fXZY< at no
cbYZ< b ,
XeZa< ba cho
WgZZ< ba ngoai
Weaa< ba noi
WfaZ< baby food
bcZZ< back ,
XfZZ< back the
Ycaa< bag ,
cdYW< bags ,
XeZa< bai duoc
YYgY< balls at
VgaZ< ban chai
XbZc< ban dc
XaYf< ban duoc
Xdaa< ban hang
hWbX< ban het
Xeaa< ban huy
dYaZ< ban iphone
YdZa< ban lai
Ycaa< ban muon
XcYd< ban tru
XfZa< ban xoi
Ugaa< bang the
eYaY< banh can
afYX< banh kem
XceY< banh mi
eYaY< banh tet
Xeaa< bank fee
eXYa< bao gia
VkYX< bao hiem
UhYa< bao tho
eXaa< bao ve
XfZZ< base pay
XhWa< bat bun
WgXa< bath towels
Vgaa< be na
XeZa< beer was
YfYZ< beers for
fYZY< before the
dYaZ< benh vien
VhZZ< bi da
Ydaa< bi phat
Xdaa< bi tru
YdZa< bieu ba
WfZa< big shop
YdZa< bike ,
eXaa< bike for
Wfaa< bill for
dZaY< binh sua
Ycaa< birthday ,
XfaZ< birthday money
hWYZ< blood pressure
Xdaa< bo cho
Xeaa< bo gui
dZaY< bo hoa
XeaZ< bo me
TiZa< bo ra
ZcaZ< bo thang
WfZa< bo vo
Zcaa< boi :
Ycaa< boi duong
Zcaa< boi thuong
WgZZ< bong den
RkaZ< bonus of
WfZZ< book ,
Zcaa< books ,
XfaY< books for
Wfaa< booth rent
WgaY< boots for
VjZX< bot giat
ZcaZ< bought childcare
eXaZ< box of
XXag< boxes at
eZXa< bread ,
XeaZ< bread for
dYaa< bread was
Wfaa< brought in
Xdaa< bu them
cbXa< bua nay
XeZa< bubble tea
dbYZ< bun bo
YfZY< bun cha
WfZa< bun hen
UbZf< bun rieu
caaY< burger for
Xdaa< bus for
YeZa< bus pass
fXaY< but got
fZaW< buyt so
UhZZ< by card
eYZZ< by the
VhZa< ca chua
fXaX< ca dem
VgZa< ca nam
dXaa< ca nha
ceXY< ca phe
cbaY< ca thu
ViVb< cai ao
WhWb< cai but
VhZZ< cai ghe
XfYa< cai khac
WfZa< cai quat
UiXa< cai tu
eVfW< cai x
XeZa< cam on
VhaZ< came ,
Uhaa< came in
RlZa< came to
XXed< camp ,
XfXb< can cam
Ycaa< candles ,
Xdaa< candles for
Xeaa< cao dan
eYaZ< cao su
gVZZ< cao thu
Ycaa< car insurance
XfZZ< car park
WiYX< car wash
Xdaa< card bill
Ydaa< card for
Vgaa< cash out
VhYa< cat co
aeYY< cat food
UiZZ< cat toc
VgZa< cha ca
WgYa< chai nuoc
cbaX< chair for
Xdaa< change oil
bcZX< chao luon
UiZZ< charged me
YeZZ< charger -
XeZa< charger for
Xdaa< charger was
Weaa< chau cho
XfZZ< chay grab
Xeaa< chi lan
TiZa< chi tieu
VhYa< chi vang
Xdaa< chieu nay
XeZZ< child benefit
YeZa< child support
Tiaa< chipped in
fXaY< cho anh
ZgWZ< cho ba
WhYY< cho be
bcaX< cho chau
Ydaa< cho chong
eYaZ< cho chu
eXZa< cho co
UfYd< cho con
WgXa< cho dem
eYaY< cho di
XeZa< cho het
afZW< cho khach
Ugaa< cho ma
Wfaa< cho me
gWZZ< cho meo
UiYa< cho minh
dYaZ< cho ong
Ydaa< cho sep
ViZY< cho them
XeZa< cho thit
cWfX< cho thue
VgZa< cho toi
Weaa< cho tuan
Vgaa< cho vay
acaZ< cho vo
WeaZ< choi het
Ycaa< choir subs
WfaZ< chong cho
VgaZ< chong dua
XgYZ< chong nang
Xeaa< chu cho
dYZa< chu nhat
SjYa< chu tu
UjYZ< chung cu
fZYY< chup anh
YeZZ< chup hinh
WgZZ< chuyen can
XdZa< chuyen khoan
Wbae< chuyen nham
YhXX< cinema tickets
Zcaa< ck lai
ZdXb< class ,
Xeaa< client paid
Ycaa< clothes ,
ccZX< clothes for
YeaZ< club entry
Ydaa< co dau
Xdaa< co hanh
WgZZ< co lan
Wfaa< co tuc
WgXa< coc che
VhYa< coc truoc
XeZa< coffee ,
YdZa< coffee was
gWbX< coffee with
WgYa< com ga
XfZZ< com hop
ViYZ< com tam
WeZa< com trua
Ycaa< con :
VgaZ< con be
gWYa< con co
ZeYY< con duoc
UiYa< con ga
ZeYZ< con gai
caZa< con thieu
WfZa< con trai
XfYa< concert ,
Ycaa< concert ticket
eYaY< cong #
fYaX< cong chung
Vfaa< cong duc
Xdaa< cong ship
Ycaa< cong truong
iVaX< cong x
TlXZ< cost me
YdZa< cough syrup
VhZZ< council tax
XcYd< course ,
Weaa< cream was
Vfaa< cu duoc
YgWa< cu hanh
eXaZ< cua anh
gXYa< cua ba
XeZa< cuoi ban
Zcaa< cuoi het
dYaZ< cuoi tuan
XfZY< cuong luc
Weaa< curtains for
YdZa< da :
bbaX< da cay
Uhaa< da chi
ZcaZ< da day
eWdW< da lat
UhZa< da nang
XeZa< da ve
eYaX< da vien
YeZa< dad ,
XfaY< dai hoc
Vfaa< dai ly
acaY< dam cuoi
Weaa< dam gio
ViZY< danh rang
ZcZZ< dao cao
Xdaa< dap duoc
Xeaa< dat ,
TiZa< dat coc
dYaZ< dau an
eXaZ< dau ghe
UjXa< dau goi
Weaa< dau het
Xeaa< dau nanh
acZZ< dau phu
bcaX< dau tay
YaXf< day ,
Xeaa< day binh
XbeY< day rate
hUYa< day sac
ZYad< day them
eYaY< day tro
XaeZ< days ,
VWfe< days at
eZYZ< de danh
WgYa< dem duoc
fXaY< den led
XdZa< dentist ,
XeZa< deposit ,
Ugaa< deposit back
XfYa< di bien
VhZZ< di cho
caaY< di lam
WgYa< di sau
WfYa< dich thuat
XfZa< dich vu
XgaX< dien nuoc
dYaY< dien thang
cbYZ< dien thoai
ccZX< dinner for
Weaa< dinner was
Zcaa< direct deposit
hWZY< divided by
UiYa< do choi
YeZa< do cu
Zcaa< do xang
acaY< doan phi
bbaY< doc duong
XeZa< doctor ,
XdaZ< doctor for
XfZZ< dog food
WdeX< dog walker
XbZd< dog walking
YeYa< doi tat
Xeaa< domain renewal
Weaa< donation was
XfYa< done ,
WfZa< dong dien
Ydaa< dong hoc
caaZ< dong phuc
adZX< door ,
VhYa< dot #
fYaX< dot lo
jUWb< down from
hVZZ< down to
Xdaa< dress cost
dZaY< du lich
Vfaa< dua lai
Ycaa< dua luong
UhYa< dua minh
WgYb< dua t
Weaa< dua them
oPWa< dua to
UhYa< dua truoc
Xeaa< dua vo
WgYa< dui cho
Xdaa< duoc thuong
Uhaa< duoc tra
Zcaa< duong bo
VUZl< each for
YeYa< eggs ,
XeaZ< electricity for
XeaY< electricity was
Wfaa< em gai
Xdaa< em trai
YdZa< etsy deposit
Xeaa< evening class
YeZa< exam fee
Wfaa< expense list
TiaZ< expense of
YdaZ< eye test
YfYa< f #
Sjaa< fine of
WeZa< first half
WfaZ< first payment
XeZa< flat #
dYZa< flat ,
Weaa< flat white
WhZY< food ,
YcZa< food cost
XgaX< food for
Wfaa< food was
iYXX< for a
fYaX< for all
WfaZ< for biscuit
Xeaa< for dad
cZaZ< for gen
daZY< for her
eYaY< for his
Ycaa< for lunch
WfZa< for me
nTYW< for the
WgYa< for two
Xeaa< for work
WeaZ< forget taxi
Weaa< found a
Ycaa< friday ,
WfaZ< friday for
YeZa< friend and
gXYZ< from the
XeZa< front ,
adaY< fuel for
WgYa< full set
ZZca< fund ,
Vgaa< ga duoc
iVaY< ga r
ZeXa< ga ran
dYaY< ga ta
WfaZ< gai cho
Ycaa< gai muon
XbZd< game ,
XfZY< games for
YdYa< gao het
gWZZ< gao st
YeYa< gas ,
Ycaa< gas het
WgZZ< gave back
XfZZ< gave her
XeZa< gave him
Ycaa< gave kevin
VgcX< gave me
Xdaa< gave mom
Weaa< gave the
Vfaa< gave us
UhZa< ghi thu
WfaZ< gia han
bcaX< giam con
oQXa< giam tu
dXaZ< gian giao
YdZa< giao trinh
caaY< giat la
XgXa< giay #
UhaZ< gift of
XeZa< giong het
VfaZ< giu xe
VcZe< giup viec
dZZZ< give me
XgYZ< glasses ,
YdZa< glasses for
bbaY< goi cho
aeYY< goi dau
WfaZ< goi ve
cbYY< gon lay
acZZ< got a
Ydaa< got lunch
XfYa< got me
Uhaa< got paid
Weaa< got the
ZcaZ< grab bike
Ycaa< grab duoc
WfZa< groceries was
cZaY< gui gop
WfZa< gui lai
Xeaa< gui len
Vgaa< gui me
WgYa< gui minh
Xeaa< gui ve
VgZa< gui vo
UffX< gui xe
WgYa< gym ,
XeaY< gym for
XfXa< h duoc
WgYa< h sang
adZY< ha noi
XfZZ< ha sot
dZaY< hai ca
XgZY< haircut and
WdZd< hall ,
WfZa< ham cau
gWZZ< han #
Ycaa< han muc
Ycaa< hang duoc
Ycaa< hang shopee
Weaa< hanh ngo
kUYZ< he nam
XeZa< headphones for
Xeaa< headphones was
Weaa< heo dat
fWZa< her for
Ydaa< hiem tra
bYdX< hit ,
XeaZ< ho tro
WeaZ< hoa het
VgZa< hoa qua
Xeaa< hoa xanh
Weaa< hoan lai
acaY< hoan tien
Xeaa< hoc bong
UjZZ< hoc phi
cbZY< hoc viec
aeZX< hoi cho
Xeaa< holiday pay
Ydaa< hom kia
aeaX< hom nay
UhZa< hom qua
jUaX< hom thu
fXaY< hop giay
eZYa< hop sua
XgZY< hot dog
Xeaa< hot hui
XfaZ< hotel for
VjWa< hours ,
bVgY< hours at
gVaa< hpg gia
YfWa< hrs ,
WXha< hrs at
adYZ< hu tieu
Weaa< hut bui
VgaY< huy cho
Wfaa< i bought
VhZZ< i earned
Xeaa< i found
UhaZ< i gave
fYYZ< i get
dgYT< i got
aeYY< i have
TjaZ< i made
WfZZ< i paid
Xdaa< i put
Vfaa< i received
Vfaa< i send
SlZZ< i spent
TjZZ< i won
XgZZ< ice cream
XfZZ< ice creams
Zcaa< iced coffee
UhZZ< in ,
Xeaa< in .
daYZ< in a
iWXZ< in at
WeaZ< income list
UhaZ< income of
Ycaa< income tax
bdYY< inner tube
kUWa< instead of
Weaa< insurance paid
bcZZ< internet for
hXXZ< is at
YeZa< it ,
VcZe< it for
bcYY< it was
Wfaa< jacket ,
gWZZ< jacket for
eWaa< jacket was
Wfaa< just spent
acYZ< k #
WfZa< k +
gcaS< k ,
VjXY< k =
WfZZ< k ca
fXaY< k di
xJTa< k dua
Wfaa< k giay
WfaZ< k grab
WfaZ< k internet
VgaZ< k nuoc
fYaW< k q
VgaZ< k quay
Weaa< k rac
WhXa< k run
VgaZ< k ship
lQaZ< k thoi
VgaZ< k thuong
WhXa< k tv
SYXo< k x
XeaZ< kem :
Ycaa< kem het
XaYe< kg ,
bdWa< kg ban
gVeV< kg x
ZdYa< khach lay
WiYY< khach san
VfZa< khach tra
ViZY< kham benh
UhZZ< kham rang
aeaW< khau trang
YdaY< khoa duoi
UiYZ< khoa hoc
Wfaa< khoan chi
Vfaa< khoan thu
acZZ< khu hoi
VhXa< ki #
fWaa< ki nay
cYcZ< kids ,
Weaa< kiem duoc
VhXa< ky #
VhXa< ky duoc
eaaX< ky han
dbWZ< ky nay
Ycaa< ky thit
YdZa< la het
bdYY< lach tray
XeZa< lai duoc
WfZa< lai minh
Vfaa< lai t
eYYZ< lai vay
Ycaa< lam lai
dbZX< lam them
WYfa< lam toc
XfZZ< lamp ,
Xdaa< lan cho
Xdaa< lanh luong
XdaZ< lau het
XdaZ< laundry for
VhYZ< lay cong
gWYa< le phi
ViYZ< left me
Weaa< lent me
Xeaa< lent tom
XeYa< level #
XdYc< li xi
XfZZ< library fine
bcaX< lien quan
WfZZ< light bill
dZZZ< limit of
XeaZ< loan payment
XeZa< loi duoc
XhXZ< lon bia
dZaY< long xuyen
fYaX< lunch for
ZdaZ< lunch was
Weaa< luong cung
Xeaa< luong kho
hWbW< luong t
iVaX< luong thang
Ycaa< luong tuan
Weaa< luong ve
fYZY< m #
Vfaa< m het
caZZ< ma cho
cZaZ< macbook m
Ycaa< machine service
adZY< magazine for
VgaZ< mai con
eWaa< mai nha
bbaY< makeup for
Weaa< makeup was
YdZa< marathon entry
VhXa< march #
bYeX< market ,
YeYa< massage ,
Vfaa< mat toi
Xdaa< maternity pay
gWaZ< mau nuoc
VgZa< may anh
TlXa< may bay
Ycaa< may giat
WfZa< may in
ZeaY< may lanh
XeZa< me ,
ZdZa< me a
UhZZ< me back
VgZa< me cho
adXa< me con
XfaZ< me for
Xeaa< me gui
Tiaa< me my
Vafa< me the
XeZa< meal deal
Xeaa< medicine for
Xdaa< medicine was
WgYa< mi ly
ccYY< mi tom
eXaa< mia has
YeZZ< milk ,
YgYY< milk for
WfZa< milk tea
YeZa< mine ,
Uhaa< minh chi
WfZa< minh cho
Vfaa< minh la
Vfaa< minh tieu
Ycaa< minh vay
YUja< moi buoi
XUka< moi cai
WkTa< moi chuyen
ReiW< moi dua
YZiW< moi nguoi
beXZ< moi thang
Ycaa< mom sent
Zcaa< mon bai
Xdaa< monday ,
WfaZ< monday for
Xeaa< monday was
XeaZ< money ,
Ydaa< monthly income
eXZZ< more than
Xaea< morning ,
gXaX< mot trieu
YfXa< movie tickets
Ycaa< mua ao
Ugaa< mua dat
WeaZ< mua gao
Ycaa< mua het
fWaZ< mua iphone
Xdaa< mua karaoke
Wfaa< mua lai
ZcZa< mua rau
Zcaa< mua sua
YWag< mua them
XeaZ< mua vay
cYaa< mua vo
XeZa< mua xang
Weaa< mua xe
Xeaa< muc in
gVaZ< much is
Ydaa< mum sent
Weaa< mum was
dYaZ< mung tho
Xdaa< mung tuoi
XeZa< museum for
XeZa< my aunt
Xdaa< my brother
Xdaa< my cousin
WeZa< my daughter
Xeaa< my flatmate
XeZa< my husband
caaY< my job
WfaZ< my laptop
UhaZ< my last
Xdaa< my niece
XeZa< my part
VhZZ< my pham
Ycaa< my salary
Xeaa< my savings
YdZa< my share
Xeaa< my sister
dZaZ< my son
XfZa< my uncle
Xeaa< my wife
Xdaa< n back
VhZZ< nam cho
WeZa< nam vay
fWZZ< nang spf
Ycaa< nanny salary
Xdaa< nap game
Xeaa< nap them
WgYa< nay dc
WfYa< nay duoc
Xdaa< nay het
Tiaa< nay la
Xdaa< nay tieu
YfXa< nd hand
YdZa< new glasses
WhYZ< new one
XfZa< new ones
ViYZ< new phone
XfZZ< new tyres
Vfaa< ngan hang
bYXd< ngay x
XfZa< ngoai cho
Ycaa< ngoai duoc
XZXg< nguoi ,
XfYa< nguoi duoc
gbSb< nguoi het
cbaX< nguoi ta
YXhY< nguoi x
VhYa< nha duoc
gWaY< nha hang
eZaY< nha thang
gWaZ< nhac chi
Xdaa< nhan cuoi
Uhaa< nhan duoc
Ycaa< nhan luong
Xeaa< nhan phong
YeZZ< nhan tho
XeZa< nhan vien
Xeaa< nhat duoc
fXaY< nhat n
Xdaa< nhat tieu
Zcaa< nho mat
YZad< night for
Ycaa< night prize
WddZ< nights ,
XWiZ< nights at
kVZX< no .
Ycaa< no binh
VgZa< no dua
ThZa< no nam
YgWa< noi bai
VgZZ< noi cho
UjZY< noi com
YeZZ< noodles for
eYYa< now ,
VhYa< nua can
WfZa< nua ky
Thaa< nua thang
Ycaa< nuoc da
YeYa< nuoc het
Ycaa< nuoc leo
eYaY< nuoc mam
ZeYZ< nuoc mia
acYZ< nuoc ngot
ZcaZ< nuoc suoi
Ugaa< o to
XfYa< of #
XaeZ< of em
YeYa< of socks
cYcY< of the
VkVa< of us
YfXa< of wine
WgYa< off ,
iTZa< offered me
Ycaa< office chair
YeaY< old clothes
WgZZ< old fridge
YeaY< old phone
hWZZ< on a
XdZa< on arrival
fXaY< on march
iWYY< on the
YgXY< one ,
XdZa< ong cau
Wfaa< ong noi
YeaZ< ong nuoc
UiYZ< out ,
jUXZ< out of
Xdaa< overtime pay
Vgaa< owed me
lRYa< owes me
eYYa< p #
XfZZ< pad thai
WfZa< paid ,
Ugaa< paid back
bXZd< paid for
QjdY< paid me
bfYW< paid my
VhZZ< paid off
UhaZ< paid out
Ydaa< paid rent
Xdaa< paid sam
hUZZ< paid the
YdaZ< pan for
adZZ< paper for
YdZa< paper round
YeYa< parking ticket
Xdaa< pay day
Weaa< payday ,
XgYZ< pens for
Vfaa< pension came
XccZ< people ,
dbZX< per diem
Ugaa< phai tra
XfYa< phan em
WgXa< phan minh
WgYa< phan t
Xdaa< phe :
bcZY< phe goi
fWaZ< phi #
Ycaa< phi gui
Xdaa< phi het
WgYa< phim ,
dYaY< phim co
Ycaa< phim het
Ydaa< phone ,
WgZZ< phone bill
ViZX< phone case
Xdaa< phone for
WYga< phong #
WgXa< phong bi
hXaW< phong so
fXaY< phong t
fXaY< photos ,
fYaW< phu ho
ccZY< phu huynh
WeZa< phu quan
bXdZ< phu quoc
ZeaX< phuc vu
YeYa< pizza ,
Xeaa< pizza was
XgYY< pizzas for
cbZY< place ,
VgZZ< please note
Weaa< plus delivery
UeZd< pocket money
WiXZ< price ,
YeZZ< priya ,
Weaa< put down
dZYa< put in
gYXZ< q #
Xdaa< qua la
XfYa< qua tet
Xdaa< qua tieu
XgWb< qua trung
TjYa< quan ao
Zcaa< quan duoc
YeYa< quan jean
YdZa< quang ech
Ycaa< quat duoc
bbaY< que han
TjZa< quet the
WgYa< quy #
ebYY< quy lop
YeYa< quyen sach
cZaa< ra san
dZaY< rang dot
YdZa< rang het
YfZY< rau muong
Xdaa< received package
YfZY< red bull
jVWa< reduced from
SjaZ< refund of
UhZa< refunded me
Xdaa< reimbursed tom
adZY< rent ,
Weaa< rent received
Ydaa< repairs ,
WfZa< repairs was
WfZa< returned my
SjaZ< returned the
YeYZ< rice ,
YeZZ< rice for
XfZa< roi ,
XgZY< roll ,
YdZZ< room #
YgYZ< room ,
cZaZ< royal canin
XfXa< rua chen
XgZY< rua xe
bbaY< ruou ngo
eYZa< s ,
hXYZ< s at
Xeaa< s grave
ZeaX< sach cu
WeaZ< sach het
XeZa< salary ,
Sjaa< salary is
Wfaa< salary march
ThaZ< salary of
UgaZ< salary was
TiZa< sale con
UhaZ< sale for
Weaa< salery came
VfZa< sales today
YeZY< sam ,
Vafa< san bay
Xdaa< san het
XgZY< sandwich ,
YfZZ< sang duoc
daaX< sang gio
fXaY< sang nay
ZYae< sat for
ZeZY< saturday ,
Ycaa< saturday for
XeZa< sau cho
Ycaa< school dinners
WiZY< school supplies
XfYa< second hand
Xeaa< sent back
Xdaa< sent his
Xdaa< sent home
ShdY< sent me
Vgaa< sent the
YdZa< sep cho
YeYa< shampoo ,
fZaW< shift x
dcXY< shoes ,
XeZZ< shoes and
XeZZ< shoes for
ZeYZ< shop ,
Xeaa< shop refunded
Ycaa< shopee hoan
YZYf< show ,
XeZa< sick pay
adaY< sieu am
TiZZ< sieu thi
Ycaa< sim card
lSYa< sinh nam
bcYY< sinh nhat
Weaa< sister was
ZgWZ< size #
fYZY< size l
caYa< size m
caaY< ski pass
Xdaa< slipped me
YdZa< snacks ,
ZcaZ< snacks for
VjXZ< so #
adYa< so ,
ZcaZ< so sinh
bdYY< soap for
YfXa< socks ,
acaY< socks for
Weaa< sofa for
Ydaa< son ,
ZcaZ< spend over
SjZa< spent about
acYZ< spf #
eXaZ< st #
Ycaa< staff salaries
Ycaa< stall fee
bcYZ< stamps ,
bdYY< stamps for
eYaY< steam sale
YeYa< sua :
UhZa< sua bot
gXZY< sua chua
YfXa< sua het
Ycaa< sua may
WhZY< sua xe
aeYX< sunday ,
XfZa< supplies for
Ycaa< sushi for
dZZZ< swimming ,
bbaY< swimming for
XeZa< swimming was
TlXa< t #
XeZa< ta duoc
iYaV< table for
bbaY< tac phi
UiZZ< tai nghe
XeZa< takeaway and
ccZX< tang ca
PmZa< tang len
VhZY< tap gym
Ydaa< tau het
VgZa< tax refund
Xeaa< taxi ,
Xdaa< tay tip
YeYa< te #
XfYa< tea ,
WfZa< tenant paid
XfYa< th ,
XgXa< thang #
XgYZ< thang co
Weaa< thang cu
Ydaa< thang minh
WgaZ< thang nay
eYaY< thang phu
gXZZ< thanh hoa
YgYY< thay nhot
YdZa< the airport
eYZZ< the babysitter
Xeaa< the bank
WgZZ< the bus
ViZY< the cao
YgYY< the cleaner
YdYa< the crew
YfaY< the dentist
YgZX< the doctor
VhYa< the door
ZdaZ< the first
UhZZ< the flat
XgYZ< the flight
Ycaa< the girls
WhZY< the gym
WgYZ< the internet
YbXe< the kids
Ycaa< the lad
eVZc< the last
Ydaa< the missus
Weaa< the month
bdZX< the mower
Xeaa< the neighbour
fYaX< the neighbours
hVaY< the nho
YZZe< the office
gWaY< the old
YeZZ< the pizza
XXaf< the pub
XcXe< the school
Weaa< the shop
XfZZ< the sofa
YeYa< the team
bcZY< the twins
XeZa< the van
WhZY< the vet
Wfaa< the viettel
WfaZ< the week
Ycaa< the weekend
faXY< them ,
Weaa< them duoc
WYZh< there are
XfYa< they gave
Wfaa< they paid
Xeaa< thi het
UedZ< this week
fWZa< thit bo
beZW< thit heo
VZah< tho ho
XfaZ< thoai cu
Ycaa< thoai het
ZdZa< thong gia
dbVa< thu #
YeaY< thu duoc
WfYa< thu hai
YeZY< thu nhap
XeZa< thu ve
YeYa< thu vien
Xdaa< thu y
Ycaa< thuc tap
Ydaa< thue nha
dYaZ< thue tncn
fXaY< thue xe
YeYa< thung bia
eYaY< thuoc cam
Xeaa< thuoc ho
UiZY< thuoc la
VgYa< thuong nong
eZaX< thuong quy
dbYY< thuong tet
Xdaa< thuong them
bcYZ< ticket ,
XgaX< tickets ,
WiYY< tickets for
XeZa< tien an
YdZa< tien cho
Ycaa< tien coc
aYZd< tien com
YdZa< tien cong
Ycaa< tien dien
Ycaa< tien giay
Weaa< tien hang
Xeaa< tien lai
adaX< tien mat
TjZZ< tien nha
WbZf< tien nhau
WfZa< tien nuoc
VhZZ< tien phong
fZXY< tien san
Zcaa< tien sua
YdZa< tien taxi
iVaY< tien thang
Xeaa< tien ve
Wfaa< tien xang
XfYa< tieng dc
XfXa< tieng duoc
ZeaY< tiet kiem
WeZa< tieu go
gWXa< tieu qua
eYZZ< till the
Xeaa< tin dung
hXZX< tinh gium
UhZa< tip ,
XfYZ< tip jar
XeZa< tipped me
XeZa< tips tonight
dZYa< to #
lTWa< to be
UhZa< to log
XfXa< to loi
Weaa< to me
WgZZ< to office
cZaZ< to ong
cbYZ< to pay
eaYX< to roi
hWYa< to the
Zcaa< toan pho
Ycaa< toc het
dbaV< today ,
aXgX< today at
Ycaa< today for
ccYY< toi nay
Weaa< toi qua
dZZY< toi thu
VjYY< toilet paper
Xeaa< tom back
eZaX< tom nhay
WfZa< tong cong
VhYZ< top up
XeYa< tot nghiep
fYaX< toy story
Ycaa< toys ,
iVaX< tr #
cZaZ< tr lai
dYaZ< tra chi
YeZY< tra cong
agXY< tra da
WXkY< tra dao
dbYY< tra lai
dUZe< tra luong
WfZa< tra minh
TjYZ< tra no
Vfaa< tra not
ZhXX< tra sua
Vfaa< tra tac
XfYa< tra them
XeZa< tra truoc
UiYZ< trai cay
VgZZ< trai cho
Weaa< trai phieu
Ydaa< train ,
XgZY< train ticket
XfXa< train tickets
caaZ< trang nuong
WgYa< trang tron
Vgaa< transferred me
Ycaa< tre duoc
Vgaa< tro dau
iTZZ< troi nong
hVaY< trong #
Vbbd< trousers ,
YeZa< tru luong
Vfaa< trua ,
Xeaa< trua :
Wfaa< trua het
WfZa< trua nay
gYaW< trua thu
Ydaa< trun chi
aVae< trung ga
Weaa< trung thu
Ycaa< trung thuong
lQZZ< truoc co
mQYa< truoc do
XeZa< tu cho
VhYa< tu lanh
WfZa< tu muon
eYaY< tu thang
WfZa< tu thien
XeZa< tu vay
XfZZ< tuan cho
YhZW< tuan nay
UiZZ< tui xach
Ycaa< tv licence
Zcaa< twitch payout
bdZX< tyres ,
ZcZZ< uber eats
eZaY< uc ga
Ydaa< umbrella ,
YfZY< umbrella for
Xdaa< ung ho
Weaa< ung truoc
Xeaa< union dues
Ycaa< universal credit
XhYY< up ,
dZaY< up a
fWZa< up at
UhZa< up paying
fYYZ< up to
WgYa< us ,
WfZa< va lop
gYZX< va xe
Ycaa< van insurance
UiXb< van phong
ZeZY< vang ma
gWbX< vay cuoi
WeaZ< vay het
Ycaa< vay me
Xdaa< ve chai
eYaY< ve cho
Ycaa< ve concert
eWaZ< ve duoc
jUaX< ve may
Ydaa< ve nha
fYYZ< ve que
Vfaa< ve roi
ZgZX< ve sinh
beZW< ve so
Vfaa< ve spent
TkYZ< ve tau
WgYa< ve tet
Xeaa< ve xe
XgZY< vegetables ,
Xdaa< venmoed me
XfYa< via he
VZYi< viet bai
Ycaa< vitamin het
Xdaa< vitamins was
YdZa< vo cho
VgZa< vo dua
Ydaa< vo lon
YdZa< vs ban
Weaa< vua chi
WgYa< vua chuyen
Siaa< wage is
Vfaa< was paid
acZY< wash for
YfYZ< watch and
caaY< watch for
Xdaa< water bill
XeaZ< water for
Xdaa< water was
Weaa< way home
WgYa< ways so
Wfaa< we paid
VhZZ< we sold
Vfaa< we spent
aZYd< wedding ,
dZXa< week ,
bYeX< week at
WfZa< weekend ,
Xdaa< weekend for
XgXa< weeks ,
VhaZ< went for
eZYY< went from
Ycaa< wine cost
XfZZ< wine for
dZaY< won #
XfZZ< won ,
YYfZ< words at
ZjXW< x #
XiXY< x coffee
Vfaa< xai qua
Ydaa< xay nha
bcaX< xe buyt
XeZa< xe cu
ZdZZ< xe dap
XeaZ< xe het
Xdaa< xe khach
bdaW< xe may
acaY< xe om
ZcaZ< xe thang
eXaa< xe wave
ZfYY< xem phim
daYZ< xi mang
Xdaa< xoa xam
YfYZ< xoi mo
Ycaa< xoi xeo
fYaW< xuat chuong
XeZa< xuc xich
cbaY< y te
XeaZ< yesterday for
Uhaa< you add
Xdaa< youtube tra
agZV<!
Weaa<"
cgVX<#
WiVa<%
cdXY<'
UiXa<(
Ubcd<)
aiXV<+
Xcba<,
biVV<-
iWZX</
WjUb<:
beZV<<!
bdZX<<#
hbSZ<<%
daZZ<<&
dcYW<<'
oRWZ<<(
YhYX<<+
dcVa<<,
hZYW<<-
RfWj<</
ZhWY<<:
XgYZ<<;
YkWW<<a
XeaZ<<account
WfZZ<<add
fYYZ<<after
VgZa<<afternoon
VhZZ<<again
hWYZ<<agency
VkYY<<ago
XeZa<<aid
YfaY<<air
WfZa<<airbnb
XfZa<<aldi
YfZZ<<all
WgZY<<also
ThXc<<an
ajWV<<and
cgXV<<anh
XeZa<<anna
dZaY<<anniversary
XedW<<ao
dYaZ<<ap
XdZa<<app
Ycaa<<apprentice
hYbU<<at
Ycaa<<atm
Weaa<<aunt
kVWZ<<b
UkXZ<<ba
YfYY<<baby
XeZZ<<babysitter
YgXa<<bac
WhZY<<back
eZZY<<bag
eaZX<<bai
XeZa<<baking
XYgY<<bales
ZYgX<<balls
YYWh<<ban
YeaY<<banana
XhXZ<<bananas
bdZY<<band
gaYX<<bang
YedV<<banh
UiZZ<<bank
bbeU<<bao
XgZY<<bap
cdXY<<bar
XfZZ<<base
YaeX<<bat
ceXY<<bath
ceXX<<batteries
dcYX<<bay
XdaZ<<bday
ZZVg<<be
dbZY<<bedroom
WgZZ<<beer
XgYZ<<beers
gXZY<<before
Ugaa<<ben
eYaY<<benh
WfZa<<bep
eXaZ<<bet
Xeaa<<between
aeYZ<<bi
ZhZV<<bia
cbZY<<bien
adZY<<bieu
WgZa<<big
YfYZ<<bike
adYZ<<bill
cbXZ<<bim
acZY<<bin
XfaZ<<bingo
cdXY<<binh
ZeZY<<birthday
ZeZY<<bit
ZYYe<<block
gaXY<<blood
Weaa<<blue
aeaW<<bo
XeZZ<<boa
XfaZ<<board
fZYZ<<boat
cdaW<<boc
bcZY<<boi
cbaY<<boiler
caaY<<bom
XeZa<<bon
Xdaa<<bonds
fbYW<<bong
WhaY<<bonus
cdZW<<book
eYaY<<bookies
WhZY<<books
WgZZ<<boot
dYaa<<booth
bcaX<<boots
Vfaa<<boss
YiZV<<bot
WcYe<<both
XfZY<<bottle
XgYZ<<bottles
ccZX<<bought
ZdZY<<box
XWbg<<boxes
fYaX<<boy
XeZa<<bp
bcaX<<braids
ZdZY<<brake
fYYZ<<bread
WgZZ<<breakfast
VhZa<<brother
YeZY<<brought
WgZY<<brush
WgZZ<<btc
YfZY<<bu
UYbh<<bua
XeZa<<bubble
acUe<<bun
dZaY<<bung
VcWh<<buoi
XhYY<<burger
YhXX<<bus
dYaZ<<business
aeZX<<but
Zcaa<<buu
bbZY<<buy
ZgZX<<buyt
aeZY<<by
aZXd<<c
aeVc<<ca
XfYa<<cab
ZbfW<<cai
VhZZ<<cake
caYa<<call
YiXX<<cam
SmZY<<came
XXed<<camp
ebXX<<can
VhWc<<candles
cbZZ<<canh
eaaX<<canteen
cbZY<<cao
YgWZ<<cap
VkYX<<car
XhZX<<card
gXaX<<carer
WdeX<<case
UhZZ<<cash
ZdWc<<cat
dcaW<<cau
fbWZ<<cay
dYZa<<centre
bcZZ<<cf
UjYa<<cha
fXYa<<chac
ViXa<<chai
YfZX<<chair
cdZX<<chan
eZYa<<change
XagX<<chao
TdfZ<<charged
YgYY<<charger
ZeYZ<<chau
cXYe<<chay
beYX<<che
ebYY<<check
Xeaa<<cheese
XfZZ<<cheque
ZfZX<<chess
XdVf<<chi
WdWf<<chia
ccYY<<chicken
cbXa<<chieu
XgZZ<<child
XiYY<<childcare
eZZY<<chin
Weaa<<chinh
SjZa<<chipped
YfYa<<chips
bbaY<<cho
afZW<<chocolate
YeaY<<choi
adZY<<choir
UkYX<<chong
eYaY<<chot
XfYa<<christening
VgZa<<christmas
ZgYX<<chu
VgYa<<chua
eVfW<<chuc
WjYX<<chung
faYY<<chup
gYXZ<<church
eWXd<<chuyen
WgYa<<cigarettes
agXX<<cinema
VgZa<<ck
Xcba<<class
WgYa<<cleaner
XdYc<<cleaning
bdYZ<<client
ZgZW<<clothes
WeYc<<club
ceYW<<co
afXY<<coc
bgXW<<coffee
ccZX<<coi
XgXa<<cold
ahYV<<com
VdZd<<commission
jVZY<<con
UhWe<<concert
Ydaa<<condo
bcYY<<conference
dVYe<<cong
fWZa<<contact
Weaa<<contribution
acYa<<corsa
TlXZ<<cost
XfZZ<<cotton
YdZa<<cough
hUZa<<could
bdYY<<council
YcYc<<course
bdZY<<court
ZeZX<<cousin
WhaY<<cream
VgZa<<cty
ecWZ<<cu
jXXX<<cua
fYYa<<cuc
XfZY<<cung
bdXZ<<cuoc
bfWY<<cuoi
YfZY<<cuong
WgZa<<curtains
hWaX<<customer
WcZe<<cut
eZYZ<<d
cbcV<<da
VhYa<<dad
WeaZ<<dads
dbYY<<dai
dbaX<<dam
haZU<<dan
ccYZ<<dang
cdZW<<danh
ccXZ<<dao
fXYa<<dap
ebZX<<dat
cgYU<<dau
dbZX<<daughter
ZVag<<day
UXge<<days
WfZa<<dc
hYYY<<de
Xaad<<deal
XgYZ<<delivery
bXWg<<dem
adZY<<den
bdYZ<<dentist
eZYZ<<dep
acZZ<<deposit
Xdaa<<desk
WgZY<<detergent
ZhYW<<di
WfZa<<dia
acaY<<diapers
XafY<<dich
adXa<<diem
daZY<<dien
eZaX<<dieu
eZaX<<dinh
ddYX<<dinner
Xdaa<<direct
hWZX<<divided
hXVb<<do
XYgZ<<doan
YeZZ<<doanh
ccYY<<doc
WgZZ<<doctor
Udcb<<dog
eeXV<<doi
Ydaa<<domain
cYdX<<don
dbZY<<donation
XfYa<<done
YcXc<<dong
dbZY<<door
YgYY<<dot
adZY<<double
lUWa<<down
VhZY<<dress
XfYa<<drill
XfZZ<<drinks
XeZa<<drive
Zcaa<<driver
ZZZd<<driving
adXa<<dropped
Xdaa<<dry
ZgXY<<du
eWfV<<dua
XfZZ<<duc
hWZZ<<due
VgYa<<dui
fWaZ<<dung
gXYZ<<duoc
gWaY<<duoi
caaZ<<duong
XeaZ<<dust
YeZZ<<e
TWcj<<each
XeaZ<<earned
Ydaa<<ebay
adaY<<ed
aXad<<editor
XdWe<<eggs
WgZY<<electricity
XaeZ<<elm
gaYW<<em
Ydaa<<emergency
XeZa<<end
eYZa<<energy
ZeaX<<english
ZdYa<<entry
YeZa<<envelope
YdZa<<etf
WfZa<<etsy
caaZ<<evening
cbZY<<exam
gUaa<<excel
SjaZ<<expense
Weaa<<extra
XgZY<<eye
ZfXZ<<f
WfaZ<<face
WfZa<<fair
acaY<<family
YeYa<<farm
eZZZ<<fee
fYZX<<feeding
cdZW<<fees
VhZY<<film
Sjaa<<fine
YhXY<<first
XfZa<<fish
Ycaa<<fishing
ccYZ<<flat
WgZZ<<flatmate
ecYX<<flight
Weaa<<floor
VgaZ<<flowers
XgYa<<foam
VkYW<<food
VgaZ<<football
heVU<<for
XeaZ<<forget
Weaa<<found
XdXd<<foundation
adZY<<fpt
Xdaa<<free
ZbXd<<friday
WhYa<<friend
YeYa<<friends
bdbV<<from
YdZa<<front
bdYY<<fruit
hZWY<<ft
YgYY<<fuel
UhYa<<full
Yada<<fund
Weaa<<funeral
cdXY<<g
ddXX<<ga
UhaZ<<gai
eVYd<<game
WhYY<<games
ebYY<<gao
YhXY<<gas
dXWe<<gate
TjbX<<gave
eaXY<<gb
cdYX<<gel
Ycaa<<german
cbZX<<ghe
UhZa<<ghi
bdZX<<gia
fbYW<<giai
iTWd<<giam
eXaZ<<gian
adaW<<giang
VhZa<<giao
eWfV<<giat
eaXY<<giay
TiaZ<<gift
cbYZ<<gig
haXX<<gio
faZW<<gioi
dZZZ<<giong
dYbY<<girls
daZY<<giu
VdZd<<giup
ZfXY<<glasses
eZYZ<<go
gVZa<<goes
YiYW<<goi
iTZa<<going
fXZZ<<gold
iWbW<<golf
ZcaZ<<gom
daZY<<gon
ZZdZ<<gone
caaX<<good
Xeaa<<google
beXY<<gop
agYW<<got
bbaY<<grab
gXYa<<gran
WfZa<<grandma
Weaa<<grant
WcYe<<green
VhZZ<<groceries
WaXg<<group
gYYY<<guest
RjdX<<gui
ZdYZ<<guitar
eZYZ<<guy
WfYa<<guys
ebYX<<gym
gcVX<<h
ZgZV<<ha
daaW<<had
WkYX<<hai
ZfYY<<hair
VjYY<<haircut
ZdaY<<halal
bfWZ<<half
VbZf<<hall
XgaX<<ham
dZZZ<<han
XgYZ<<hand
daYZ<<handed
XeZa<<hands
dbZY<<hang
ceZV<<hanh
gVaZ<<have
iXYX<<he
ViZY<<headphones
Zcaa<<health
eaYY<<hedge
ccZX<<hem
XeWd<<hen
ZdZZ<<heo
caYZ<<her
fYYZ<<het
bdYY<<hiem
Xdaa<<him
fXZZ<<hinh
dbZX<<hire
ZfZY<<his
bYdX<<hit
hcWW<<ho
deXW<<hoa
YeaZ<<hoan
WfZa<<hoang
bfaU<<hoc
cdYW<<hoi
Weaa<<holiday
eaZX<<hom
beZX<<home
cbYY<<honey
faZW<<hong
ZdZY<<hoof
iZWX<<hop
WfZZ<<hose
XfYZ<<hospital
XbZd<<hostel
WiYX<<hot
VhZY<<hotel
ZafX<<hours
aeXZ<<house
VZbg<<houses
fVaa<<hpg
UbgZ<<hrs
VdXg<<hu
eZZY<<hui
fYZZ<<huong
YdaZ<<husband
fXaZ<<hut
XdaZ<<huu
bcYZ<<huy
ceWY<<i
WiXZ<<ice
Ycaa<<iced
XeZa<<ielts
hYWY<<inch
TiZZ<<income
aeYY<<inner
kUWa<<instead
aeXZ<<insurance
XgZY<<internet
XeZZ<<interview
iVZY<<invoice
oSWY<<is
dZVd<<it
gYYZ<<jacket
fYYZ<<job
fYZY<<jumper
gXXa<<june
Vgaa<<just
iSTh<<k
YeZZ<<karaoke
VgaZ<<ke
XhZX<<kem
aWZe<<keo
VgZa<<kevin
WgYa<<key
ZVce<<kg
cdYY<<kh
bhYU<<khach
TkZY<<kham
eYaY<<khan
afYW<<khau
aeYY<<kho
beYX<<khoa
XeaZ<<khoac
WfaZ<<khoai
YdZZ<<khoan
YeaZ<<khong
dbZX<<khu
cbZY<<khuyen
gXYZ<<ki
hVZZ<<kia
badV<<kids
WfZa<<kiem
XgZZ<<kilo
bfZW<<kim
fYaX<<kinh
VeXe<<kitchen
YeYa<<km
bdZX<<knee
gXbW<<ky
aeYZ<<la
XhXZ<<lac
bcYY<<lach
YeZZ<<ladder
ccYY<<lady
bcYZ<<lai
eXeV<<lam
YfZY<<lamp
ZfXZ<<lan
eWaa<<landlord
ZdaZ<<lang
kVYX<<lanh
eYaY<<lao
dYaZ<<laptop
Ycaa<<last
VaZf<<lat
bcYY<<late
WfZa<<lau
VhZZ<<laundry
Weaa<<law
eYaY<<lawn
adYY<<lay
XYcd<<lb
iWXa<<le
caZZ<<leave
ViXZ<<left
jWZW<<len
ZfYY<<lent
XbfX<<lessons
XfYa<<level
XdYc<<li
adZY<<library
Wfaa<<licence
Ycaa<<license
hXYY<<lich
ebZW<<lien
eYaZ<<lifeguard
YXbd<<lift
aZYe<<light
eYZZ<<limit
adZY<<linh
Xeaa<<lip
XfYa<<lit
WgYa<<little
jVZX<<lo
ZdaX<<loan
daaX<<loc
WcdY<<lock
dbaX<<logitech
UhZa<<loi
YhXY<<lon
fZZX<<long
deXW<<lop
iXYX<<lua
fXaY<<luat
gXYZ<<luc
ZgYX<<lunch
bcaY<<lung
jXaU<<luoi
dcZV<<luong
WgYZ<<luot
cbaX<<luyen
beWY<<ly
gWWd<<m
fcZV<<ma
cZaZ<<macbook
bacX<<machine
YdaZ<<made
ZeZY<<magazine
caZY<<mai
ZfZX<<makeup
ecYX<<mam
hYZW<<man
dZaY<<mang
cbYZ<<marathon
ebWa<<march
XfZa<<maria
XZgX<<market
cdYW<<massage
gYYY<<mat
Xdaa<<match
Xdaa<<maternity
dXdX<<maths
hXYY<<mau
cbWb<<may
ZecW<<me
ccYY<<meal
ViaX<<meat
VgaZ<<medicine
dYaZ<<men
ZXfa<<meo
ZZZd<<merch
XgYZ<<metro
bgXW<<mi
dZZZ<<mia
YfYZ<<mic
gXYZ<<mien
ZdZY<<mieng
VgXc<<milk
XfYa<<mine
dbYY<<minh
YZeZ<<mini
faXY<<mm
acZZ<<mo
fYaW<<moc
YVqR<<moi
Weaa<<mom
Ydaa<<mon
VgaZ<<monday
UiaZ<<money
YeYa<<month
Weaa<<monthly
XgYa<<months
dZZZ<<more
WbeZ<<morning
ceYW<<mot
WhXZ<<movie
Xeaa<<mpesa
iWYY<<mr
beZW<<mrs
bcaY<<mu
abXc<<mua
cdXX<<muc
hVZZ<<much
ZdYa<<mui
VgZZ<<mum
aeXZ<<mung
ZeaX<<muoi
bdZX<<muon
WgYZ<<museum
UkYX<<my
XjXY<<n
XfYa<<nail
iZWW<<nam
ZdZZ<<nang
Ycaa<<nanny
UiZZ<<nap
XfZa<<nasi
adZY<<nau
fbXX<<nay
WiWa<<nd
XgYZ<<neck
VgZa<<neighbour
YbeY<<neighbours
gYZY<<nem
adZZ<<net
dbXY<<netflix
ahWX<<new
eYaY<<next
cbaY<<ngan
eVaa<<ngay
YfZY<<nghe
eaZX<<nghi
WZaf<<nghiep
fZZW<<nghin
adaY<<ngo
UiYa<<ngoai
dZaY<<ngoi
YgYX<<ngot
ecXY<<ngu
WUjb<<nguoi
eYZZ<<nguyen
fcXX<<nha
mTYX<<nhac
WiZY<<nhan
ZfZX<<nhang
cVZe<<nhap
bdZX<<nhat
dZZZ<<nhiet
cbXZ<<nho
adZY<<nhot
caaZ<<nhuan
WfZa<<nien
TgXe<<night
ZXhW<<nights
faYW<<no
YcWe<<noi
XgYY<<noodles
eaXZ<<not
hYXY<<notice
hWXa<<now
XgYa<<nua
dcXY<<nuoc
daaX<<nuoi
XeZa<<nursery
deXX<<o
ebYX<<oat
cZaZ<<oc
Xeaa<<october
accV<<of
afXY<<off
iTZa<<offered
eZZY<<office
ZgZX<<oil
TgfW<<old
afYY<<om
jZWW<<on
ddXY<<one
daZY<<ong
WZYg<<online
hYZX<<only
ZgYY<<op
WfZa<<open
daaY<<order
Weaa<<our
haWX<<out
Xdaa<<overtime
lQZa<<owe
UhZZ<<owed
lSYa<<owes
XfZa<<own
hYXY<<p
bYcY<<packs
WfZZ<<pad
XaeZ<<pages
ZdZZ<<paid
YfZZ<<paint
Weaa<<painting
ViZZ<<pan
ZgYY<<paper
YfYZ<<park
TgdY<<parking
YfYZ<<part
fYaX<<party
bdYX<<pass
WhZY<<pay
Vfaa<<payday
XgYZ<<pens
VgaZ<<pension
dWeX<<people
dbZX<<per
afYX<<petrol
ZcaZ<<phai
agWX<<phan
YfZY<<phat
bdZX<<phe
cfXW<<phi
eZaX<<phien
eZYZ<<phieu
dbYY<<phim
bZeW<<pho
WjYX<<phone
dbdT<<phong
gWaY<<photos
cddS<<phu
ZeaX<<phuc
WfaZ<<phung
dZaY<<phuong
dbZX<<piano
dcYX<<pin
acZY<<pint
WhYZ<<pizza
WiXY<<pizzas
ccYX<<place
VgZZ<<please
eZXa<<plumber
UlYX<<plus
hXXZ<<pm
WdYd<<pocket
acaY<<pokemon
Weaa<<policy
eYaY<<polish
ZfYY<<pool
eYaX<<postage
dXaa<<pram
ZeZY<<present
bbaY<<pressure
WkWZ<<price
eYYa<<printer
adZY<<priya
gYaW<<propane
XgZY<<pub
WfaZ<<pump
daYZ<<put
gYXZ<<q
eXcX<<qua
aecV<<quan
TgXe<<quang
Ydaa<<quarterly
ZeaX<<quat
VgaZ<<quay
hVaY<<que
ZgZW<<quen
UiZa<<quet
XhXZ<<quiz
Vfaa<<quoc
bfWY<<quy
YfYZ<<quyen
cZaZ<<r
jVWa<<ra
aeYY<<raffle
dYaZ<<rain
eYZZ<<ram
faYX<<ramen
gXYZ<<ran
dcXX<<rang
gVZa<<rao
YhYX<<rau
faYY<<re
eYaY<<received
ZfYY<<red
jVWa<<reduced
UiZY<<refund
TiZa<<refunded
caZY<<registration
Vfaa<<reimbursed
aaYc<<relief
Xdaa<<removal
WfZa<<renewal
beYX<<rent
ccZX<<rental
ZeZY<<repair
YhYY<<repairs
SkZZ<<returned
XgYZ<<rice
adZZ<<ring
daYY<<rl
Ydaa<<ro
WgZZ<<roi
aeYY<<roll
eYZY<<roof
afYX<<room
Xdaa<<round
cZaZ<<royal
XhXZ<<rua
XeZa<<run
XfYa<<ruoi
daaX<<ruou
XeaZ<<rut
cfVX<<s
YhWY<<sa
ZgZW<<sach
YaZe<<safety
RlZZ<<salary
ecXX<<sale
Wfaa<<salery
WfZa<<sales
ViZZ<<sam
dYaZ<<samsung
dYeV<<san
daZY<<sandwich
iaWX<<sang
fXZZ<<sanh
cbZY<<sap
dXWf<<sat
WhZX<<saturday
bfXY<<sau
XfZa<<sausage
XfYa<<savings
Yaca<<school
ZdZY<<scrap
XfYa<<screen
YdZa<<season
VhYa<<second
eWaa<<see
eXaZ<<seller
ecYW<<sen
YfcW<<sent
XeZa<<sep
dbYY<<service
bcZY<<set
XZeZ<<sets
XbZe<<settled
WgYa<<shampoo
XeZZ<<share
YdZa<<shares
deYW<<she
gYaW<<shift
YgZY<<ship
WbdZ<<shirts
XhZY<<shoe
agXX<<shoes
WiXY<<shop
ZeZY<<shopee
XcXe<<show
WfaZ<<shower
ceZU<<si
XeZa<<sick
WfZa<<side
ViZY<<sieu
cZaa<<sim
gZWY<<sinh
Xdaa<<sis
acZZ<<sister
ceWY<<size
XhZY<<ski
dZZZ<<skin
cbaY<<sleeve
Wfaa<<slipped
cbaY<<smoke
WgZZ<<snacks
kWWY<<so
YdZa<<soan
eaYY<<soap
XhXZ<<socks
XgZZ<<sofa
cYdX<<soft
bYXe<<sold
adYZ<<soldering
ZcZZ<<some
bfYW<<son
ZcaZ<<spend
TjZY<<spent
bcYZ<<spf
ecXX<<split
YfZY<<spring
XgaY<<squeegee
dbZY<<st
VhZZ<<staff
ViYY<<stall
ZhXY<<stamps
Xeaa<<standing
hXYZ<<station
eYaY<<steam
XfZZ<<sticker
gVaa<<still
XeZa<<store
Wfaa<<student
cYaa<<studio
hXbW<<su
YhYX<<sua
dbYY<<sunday
Ydaa<<sung
YfZZ<<sunscreen
XeZa<<suon
UiZZ<<supplies
XfYa<<sushi
afYY<<swimming
XeZa<<switch
faWZ<<t
gaYW<<ta
iYaV<<table
gWaY<<tac
VdYe<<tai
WgYZ<<takeaway
ddXY<<tam
UcXg<<tan
ZgYW<<tang
ZiYV<<tap
eYZZ<<tat
UhZa<<tau
UiZZ<<tax
WgZZ<<taxi
XgZX<<tay
beXX<<te
daYZ<<tea
cYaa<<temp
Ycaa<<temple
acZZ<<ten
agYW<<tenant
WgZY<<tent
eYZa<<test
afXY<<tet
YfYZ<<textbook
ebYX<<th
YgZX<<thai
faZW<<tham
YgYY<<than
WiYX<<thang
iYZW<<thanh
dbZX<<thao
dbXZ<<that
bfYW<<thay
XeWc<<the
VfcX<<their
cZcW<<them
WjXY<<then
daaX<<theo
VdWg<<there
hVWd<<they
hWZY<<thi
dZZZ<<thieu
ZcbX<<this
deYV<<thit
dUXg<<tho
XgZY<<thoai
VcfY<<thoi
adYY<<thong
Weaa<<threw
eaYZ<<thrifted
ddXX<<thu
VhZa<<thua
bcaX<<thuc
cfYU<<thue
gXcV<<thung
ZhaV<<thuoc
edYW<<thuong
fYXa<<thursday
afZW<<thuy
ZcaZ<<ti
deWX<<ticket
XbhV<<tickets
fWaZ<<tiem
ZdYZ<<tien
ZgaW<<tieng
ZdZY<<tiet
gYYY<<tieu
daZZ<<till
XgYZ<<times
hVaY<<tin
kXXW<<tinh
ebXY<<tip
XeZa<<tipped
WgZa<<tips
eYeT<<to
eaaW<<toan
bcZY<<toc
Xacb<<today
jYXW<<toi
XiXY<<toilet
dZYa<<toll
faYX<<tom
WgaY<<tomato
ZcaZ<<ton
UhZa<<tong
WdXe<<too
fZZX<<took
XgZZ<<tools
WfaZ<<tooth
VhYZ<<top
XeYa<<tot
gXaX<<toy
WhZY<<toys
iYZV<<tr
XbdZ<<tra
SlXZ<<trai
XddX<<train
aeYY<<training
XgXb<<tram
eXaa<<tran
YgXZ<<trang
Ugaa<<transferred
Xeaa<<trau
XdZa<<travel
WhZZ<<tre
caZZ<<tree
UkXa<<tren
YdaZ<<treo
eaaW<<tri
iVZZ<<trieu
Ycaa<<trinh
fYYY<<trip
faYW<<tro
jTZZ<<troi
gXYY<<tron
hXZX<<trong
VYec<<trousers
jUYY<<tru
WiZX<<trua
eZaX<<truc
Uhaa<<truck
XfZa<<trun
cZXc<<trung
rNYY<<truoc
XeaZ<<truong
ecWY<<tu
bfYW<<tuan
cbaX<<tuc
WhZY<<tui
XaZd<<tuition
eZZZ<<tuoi
Ydaa<<tuong
Xdaa<<tv
Ydaa<<twitch
VffV<<two
cZaZ<<ty
agYX<<tyres
bfYX<<uber
ccYY<<uc
YgZX<<umbrella
Vgaa<<uncle
Vfaa<<ung
Weaa<<uni
VdYe<<uniform
Vfaa<<union
Ycaa<<universal
YeaY<<uon
hZWX<<up
ccYY<<us
cbaX<<usd
WhYa<<used
YeZY<<ut
acYZ<<v
cdYX<<va
cZYa<<vai
ddWX<<van
XhZX<<vang
hYZW<<vao
ZfZX<<vat
ZhWX<<vay
ZcZZ<<vcb
dcWZ<<ve
YgZX<<vegetables
Xdaa<<venmoed
Ydaa<<venue
agYX<<vet
gZXY<<vi
XfYa<<via
faaV<<vien
UeWg<<viet
WhaX<<vinted
WgZZ<<visa
cXXe<<vit
daZZ<<vitamin
WfZa<<vitamins
WdeX<<vo
VkWY<<voi
gZWZ<<vong
Xdaa<<vot
WgXa<<vs
bcZY<<vu
UiYa<<vua
caZZ<<vun
Zcaa<<vung
fXYa<<vuon
WjXY<<w
Sjaa<<wage
YgYY<<wages
YfYZ<<was
YgYY<<wash
YhYX<<watch
VhWc<<water
WfZa<<way
WfZa<<ways
ccZX<<we
cZWd<<wedding
cYdW<<week
UhZZ<<weekend
VXde<<weeks
ccYY<<went
fXZY<<white
Weaa<<wife
XgZY<<wifi
iVYZ<<will
dYZa<<window
WiYY<<wine
XhXY<<with
XgZY<<won
adZY<<wood
bcYZ<<wool
dVeY<<words
caaY<<work
Xdaa<<workshop
ajZT<<x
YfZY<<xa
WfYa<<xach
Vfaa<<xai
gXaY<<xam
dbYY<<xang
YYZf<<xay
agZW<<xe
YgYY<<xem
VhZZ<<xi
WgYa<<xien
ebZW<<xin
eYZZ<<xit
cbZY<<xo
XeZa<<xoa
bbaY<<xoai
ZfYY<<xoi
ZeZY<<xong
fYaW<<xuat
VhZZ<<xuc
dbWZ<<xuong
cdYY<<y
cZaZ<<year
YfaX<<yen
WfZa<<yesterday
WgYZ<<yoga
caYZ<<you
Xdaa<<youtube
XeaZ<<zip
WfZa<<zoo
cgUY<=
cbXa<> ! .
XebZ<> ! each
Vfaa<> ! to
XjWX<> # #
ViXa<> # ,
ZiUZ<> # .
bcYa<> # and
hVZZ<> # cai
gVaZ<> # cay
hXaW<> # days
gWZZ<> # gb
gXaY<> # kg
fXZZ<> # nay
gYaW<> # nguoi
iUaY<> # to
XiVa<> % .
PmYb<> ( )
VhZZ<> ) .
aeYY<> + .
Vgaa<> + etsy
TiaZ<> + from
Weaa<> + invoice
Wfaa<> + tips
caZa<> , !
VjXZ<> , #
fYZZ<> , %
dcYY<> , +
cfUY<> , ,
WlUY<> , .
VUkb<> , /
SVie<> , a
Vfaa<> , after
VhYZ<> , all
ViXa<> , altogether
XfYa<> , an
ecWX<> , and
UZbf<> , at
UhZZ<> , back
cYfV<> , bags
YWdd<> , boxes
VfaZ<> , came
WhXa<> , cash
gXYZ<> , day
ZVdd<> , days
fXZY<> , degrees
WfZa<> , down
XXga<> , each
WmVW<> , for
VmWY<> , from
bdZX<> , glasses
UiZZ<> , gone
hXZY<> , h
cXYd<> , hours
eXYb<> , hrs
WiXZ<> , if
SnWY<> , in
hXZX<> , kg
bXYd<> , kids
fXZZ<> , km
gXaW<> , ly
gXYY<> , miles
VTlb<> , mot
YXYg<> , nguoi
Vgaa<> , nhe
bYZb<> , nights
ccVc<> , of
VlXY<> , on
bXZc<> , pairs
XbYe<> , per
ceXX<> , plus
ZgXZ<> , the
WgZZ<> , this
YXYh<> , tickets
YiYW<> , to
TiZZ<> , together
ViXa<> , total
gYaW<> , weeks
VhYa<> , with
WZXi<> , x
eWaZ<> - #
UnWX<> - ,
YjWX<> - .
gWaY<> - do
Ugaa<> - lunch
YjWX<> . #
fXaY<> . %
YeZZ<> . ,
YfYZ<> . .
jUXa<> . /
VpWU<> . a
gXaX<> . am
Weaa<> . at
TiaZ<> . back
XXfc<> . bags
YYZg<> . balls
fZbW<> . ban
bdaW<> . bananas
Weaa<> . banh
iXaV<> . bat
fXaY<> . beers
adbW<> . books
VjWZ<> . cab
Xeaa<> . cafe
kYaS<> . cai
SjaZ<> . came
fZaW<> . can
VgaZ<> . cat
fXaY<> . cay
fXaY<> . cho
gYaW<> . chuyen
eZaX<> . coc
gVaa<> . coffee
bXac<> . coffees
hYaV<> . cu
WfaY<> . curtains
gXaX<> . day
hXaW<> . days
fWaZ<> . degrees
YYZe<> . dozen
hYbV<> . dua
iWXY<> . eggs
UmZW<> . for
RoZX<> . from
hVZY<> . gio
bdZX<> . glasses
dcaW<> . goi
YdaY<> . gui
iVaX<> . h
VgZa<> . hai
bYZc<> . heads
hYaU<> . hop
hXaW<> . hours
gYaW<> . hr
gXaX<> . ice
QiYd<> . in
VhZZ<> . into
iXaV<> . k
fYaX<> . kg
gYbW<> . ky
gUaa<> . la
fXaY<> . lb
fYZX<> . litres
jVaW<> . ly
dYaZ<> . marathon
ceaU<> . me
gWaY<> . mm
fYaX<> . movie
Siaa<> . mua
Vfaa<> . nasi
gWaY<> . nay
hXaW<> . nd
XcXe<> . new
jTaY<> . ngay
bXZd<> . nights
cbaW<> . noi
gabT<> . o
dWZc<> . of
XfZZ<> . off
QpZX<> . on
YYae<> . packs
XeaZ<> . phi
eYaY<> . pillows
gXaW<> . pints
gXaX<> . pizzas
ebaV<> . qua
gXaX<> . sandwiches
gWbX<> . seats
fZaW<> . shirts
XgZZ<> . shoes
Tiaa<> . spent
Ydaa<> . sua
eXaY<> . th
gWaY<> . thang
XhZX<> . the
bWad<> . tickets
TjaZ<> . tien
VkZW<> . to
hWbX<> . towels
daaX<> . tra
iWYY<> . train
gXaY<> . up
XfaY<> . ve
RkZZ<> . was
Siaa<> . went
fXZY<> . words
eYXb<> . x
XeZa<> . xang
hWZX<> / .
Xeaa<> : !
TnXX<> : ,
TmXY<> : .
XeZa<> : for
TnVZ<> = .
TQme<> @ .
gXaX<> a #
aeXa<> a .
YdZZ<> a for
eYZZ<> a hr
WhZY<> a in
daZY<> a on
hUaa<> about .
SjZa<> about on
Xeaa<> add expense
TiZZ<> add for
Wfaa<> add income
XfYa<> after .
VgYa<> again .
fYaX<> all of
Weaa<> allowance .
UiXa<> am .
VgYa<> an .
gaXY<> and .
XjWY<> and a
XeZa<> and back
eXaZ<> and eggs
UnWX<> and for
VkXY<> and from
WgYa<> and in
adZY<> and of
UoWV<> and on
WfZa<> and to
fWaZ<> and train
eYaY<> anh #
gXZY<> anh .
dXaa<> anh cho
eXaZ<> anh tra
eYaY<> anh vua
eXaZ<> another .
VgaZ<> ao (
VhXa<> ao ,
eaWa<> ao .
Xdaa<> app .
cZaZ<> are now
Xdaa<> arrived .
fZZX<> at #
gXYZ<> at %
kRdV<> at ,
YFoj<> at .
aTbg<> at a
iXZW<> at am
YVgb<> at each
hWXZ<> at on
fZZY<> at pm
eYZZ<> at time
XeZa<> aunt .
Ycaa<> auto .
fZXY<> b .
eXZZ<> ba #
aYeZ<> ba .
fYaY<> ba ban
Ycaa<> baby .
fWaZ<> bac #
YdZZ<> back .
UhaZ<> back for
Ydaa<> bag ,
XgZZ<> bag .
UjXZ<> bags .
WgYZ<> bai ,
VXia<> bai .
eXZa<> balance .
XeZa<> balls .
YYgY<> ban .
eXaZ<> ban ky
eZaX<> ban ta
YfYZ<> bananas .
VgYa<> banh .
Wfaa<> bank .
VgZa<> bao ,
Ubeb<> bao .
VhYa<> bap .
XeZa<> bar .
YfXa<> bat .
Xdaa<> batteries .
Xeaa<> battery .
WfYa<> bay ,
TjXa<> bay .
bcYa<> be ,
gUcY<> be .
YeYa<> beans .
XdZa<> bed .
XhYY<> beer .
YeZZ<> beers .
Xeaa<> belt .
caZa<> ben .
gXZZ<> bench kg
Xdaa<> benefit .
Xdaa<> benefits .
WgYa<> benh .
XfXa<> bi .
WfZa<> bia ,
UjYZ<> bia .
WhXa<> bich .
YeYa<> bien .
VgZa<> bieu .
YeZa<> bike ,
XeYa<> bike .
XfZa<> bill ,
WfZa<> bill .
XeZa<> bills .
WfZa<> bim .
Weaa<> bin .
WgZa<> binh .
eXaZ<> binh kg
XeZa<> bit .
Ycaa<> bitcoin .
kTYZ<> bo #
TiZa<> bo ,
SlXa<> bo .
Ycaa<> boa .
Ycaa<> boba .
WgZa<> boi ,
VhaZ<> boi .
UiYa<> bong .
VhZZ<> bonus .
WeZa<> book .
XgZZ<> books ,
WgYa<> books .
XfYa<> boots .
VhaZ<> borrowed from
YdZa<> boss .
VgZa<> bot .
WgYa<> bottle .
XeYa<> bottles .
Wfaa<> bought .
VeXe<> bought of
aYac<> bought shares
fXaX<> bought stamps
XeZa<> bowl .
XeYa<> box .
WiXa<> boxes .
Ycaa<> boys .
WiXZ<> bread ,
YfZZ<> bread .
YXhZ<> bread x
XfZZ<> breakfast .
Xdaa<> broadband .
Ycaa<> brother .
Ydaa<> brother for
YdaZ<> brushes .
WgXa<> bua .
WfZa<> buffet .
Weaa<> bui .
XgZY<> bulb .
WhWa<> bun .
UgaZ<> bun dua
Tbgb<> buoi .
XfZa<> burger ,
YdZa<> burger .
UkaW<> bus .
XdZa<> bus and
kUXZ<> bus feb
eZWb<> but .
WfaZ<> buyt .
iXYX<> by .
cZaZ<> ca #
UhYa<> ca ,
eaWa<> ca .
eXaZ<> ca mau
gXaX<> ca tieng
XeZa<> cab .
XhZX<> cab sandwich
Wfaa<> cafe .
VgZa<> cai ,
aZdY<> cai .
XeZZ<> cake ,
WgYa<> cake .
VgYa<> cam .
Thaa<> came .
WfZa<> camp .
VgZa<> can ,
daWa<> can .
eWaZ<> can tan
Xdaa<> candles ,
XfZY<> candles .
XeZa<> canh .
cZaZ<> canin kg
Wfaa<> cao ,
VgZZ<> cao .
VhZZ<> cap .
WfZa<> car .
XeZZ<> card ,
VhZZ<> card .
WfZZ<> card a
VhYZ<> cards .
WgaY<> case instead
XfYa<> cash .
VfZa<> cashback .
Weaa<> cat .
UjWa<> cau .
UjZY<> cay ,
UjXa<> cay .
Ycaa<> certificate .
WgXa<> cf .
Weaa<> cha .
UiYa<> chai .
XeZa<> chair ,
XfZa<> chair .
ViaY<> chan .
Wfaa<> charge .
Xeaa<> charger .
XfZZ<> charger a
Xdaa<> charges .
WfZa<> chau .
WeZa<> chay .
WhXa<> che .
Weaa<> check .
XgZY<> cheese .
XfYa<> chen .
Xdaa<> cheque .
Tceb<> chi .
TkZZ<> chi cho
UjWa<> chia .
gYZW<> chia moi
XfYb<> chicken .
XeYa<> chiec .
Ycaa<> chien .
WgYa<> chieu .
Weaa<> childcare ,
XfZZ<> childcare .
Ycaa<> chim .
XeZa<> chips .
fYaY<> cho #
SmYY<> cho ,
UiZZ<> cho .
ZdZZ<> cho an
XgYa<> cho mua
gXaX<> cho ngay
lWbS<> cho nguoi
fYZY<> cho tien
Xdaa<> cho tieu
TkZY<> cho va
eXaZ<> cho vay
VgZa<> cho vi
XfZZ<> chocolate .
VhZa<> choi .
XfYa<> chong .
dZaZ<> chu #
WgXa<> chu .
cYaZ<> chu muon
eYaZ<> chu tra
cYaZ<> chu vay
WgZa<> chua .
XfZa<> chuc .
Xdaa<> chung .
fYaX<> chuong con
aZdY<> chuyen .
VgYa<> chuyen cho
VgZa<> chuyen tien
WfZa<> cigarettes .
Xdaa<> cinema .
Xdaa<> ck .
dbZY<> class .
XeZa<> cleaner .
WeZa<> close .
XeaZ<> clothes .
XfaZ<> club .
WceY<> club a
VhYa<> cm .
hWYZ<> co ,
kWVZ<> co .
dYaY<> co cai
XfaY<> coat down
WhXa<> coc .
hWXZ<> code .
WiXY<> coffee .
WgaY<> coffee lunch
ViYa<> coffees .
XgZY<> coke .
WcZd<> collected from
fXaY<> com #
dcYX<> com .
Ugaa<> commission .
VgZa<> con ,
XhXZ<> con .
ZXae<> con con
hXaX<> con ky
iVZY<> con ngay
WgZZ<> concert .
cYaa<> cong #
TkXa<> cong .
Ycaa<> copay .
UhZa<> cost .
VjYY<> cost and
Ycaa<> costco .
WfZa<> course .
Xdaa<> cousin for
SjZa<> covered of
Ycaa<> crackers .
XfZZ<> cream .
YeaZ<> creams .
XeZa<> credit .
Ycaa<> credited .
YdYa<> crew .
Ycaa<> cty .
UiYa<> cu .
VjYY<> cu va
eXZa<> cua #
XeZa<> cua .
Ycaa<> cuc .
Wfaa<> cung ,
XgXa<> cuoc .
WgZa<> cuoi .
UjXa<> cuon .
Ydaa<> curry .
XeaZ<> curtains .
dYZa<> cut .
eYaZ<> d #
UiYa<> d .
jTYa<> da #
VhZZ<> da ,
RmYZ<> da .
gWaY<> da khoi
Weaa<> da nha
Weaa<> dad .
fYXb<> dai .
XfYa<> dam .
VgZa<> dan .
Tiaa<> danh .
XgXa<> dao .
WWkY<> dao x
Ycaa<> dap .
RkZa<> dat .
XfZa<> dau ,
UiZa<> dau .
ZcZa<> daughter .
UjXa<> day .
ViXa<> days .
afVa<> dc .
fXZZ<> deadline h
Xdaa<> deal .
Weaa<> delivery .
ViXa<> dem .
WgZa<> den ,
TjZa<> den .
XdZa<> dentist .
XeZa<> dep .
Vgaa<> deposit .
Xdaa<> desk .
eYaY<> di #
Vfaa<> di .
fWaZ<> di cho
eYaY<> di dua
fXaY<> di gui
fXaY<> di km
cZaZ<> di tra
YdZa<> dia .
XeZa<> diapers ,
XeZa<> diapers .
Weaa<> diem .
VfZa<> dien ,
dZZZ<> dien .
WfZa<> dien nuoc
Ycaa<> diesel .
XeZa<> dieu .
Weaa<> dinh .
WgYa<> dinner .
Ycaa<> dinners .
Ycaa<> distribution .
Vfaa<> dividend .
Ycaa<> dividends .
jVVa<> do .
XhWa<> do xang
hYYX<> doan nguoi
XfZZ<> doctor .
XfZZ<> dog .
TkXa<> doi .
WhXa<> don .
Xeaa<> donated to
XeZa<> donation ,
XeZa<> donation .
Vafa<> dong .
cbYa<> door .
gYaW<> dot #
Xdaa<> down .
Weaa<> down for
XeZa<> dress ,
VgaZ<> dress .
WgYa<> drinks .
XfYa<> dryer .
Xdaa<> dt .
UhYa<> du .
Wafa<> dua ,
jTcW<> dua .
baaY<> dua bao
RkZZ<> dua cho
ViYY<> dua khoi
jUXa<> dua thoi
UgZa<> duc .
Wfaa<> dues .
XfZa<> dui .
Wfaa<> dung .
XgXa<> duoc .
jXbU<> duoc cai
TiZZ<> duoc cua
cUae<> duoc ky
XeZa<> duoc nam
Xdaa<> duoi .
UgZa<> duong .
dYaZ<> duong kg
ebXY<> each .
caZZ<> earned .
Xdaa<> earned at
Ugaa<> earned from
Xdaa<> earned last
Weaa<> earned on
WjZX<> eggs .
XfZa<> elec water
XeZa<> electric .
YcZa<> electricity .
XeZa<> eleven .
Ubea<> em .
WhZZ<> entry .
YdZa<> exam .
WeZa<> expense a
YdZa<> extra .
Xdaa<> extra for
eYaY<> f #
Weaa<> fair .
Xeaa<> family .
Xdaa<> fb .
ZhYW<> feb .
WhZZ<> fee ,
SjZZ<> fee .
WfZa<> fee for
YdZa<> feed .
Weaa<> fees .
XWiZ<> film each
Xeaa<> filter .
Xdaa<> finance .
Ycaa<> fine .
dYaZ<> first #
WfZZ<> fitting .
Xeaa<> flakes .
fXaY<> flat #
fZZX<> flat .
Xdaa<> flatmate for
Ydaa<> flight .
Xeaa<> flowers .
Weaa<> flyers .
XeZa<> food ,
ViZZ<> food .
XfaZ<> food and
XgYZ<> food litter
eYaY<> for #
WgaY<> for (
faYX<> for ,
VgUf<> for .
SjXd<> for and
aiXV<> for at
hUaZ<> for but
cUea<> for days
hVaY<> for dinner
eYaY<> for fifty
hXaW<> for hours
hWZY<> for minutes
eYaY<> for months
XWZi<> for nights
gTZc<> for of
ebXZ<> for on
lWZV<> for people
VfaZ<> for this
VhaY<> for to
bcaY<> for today
iXaV<> for weeks
Xeaa<> found .
Xdaa<> found in
VgaZ<> found on
eYYZ<> fridge .
pSVZ<> from .
gZYY<> from to
YcZa<> fruit ,
XfZY<> fruit .
WfZa<> fuel ,
WgZZ<> fuel .
Weaa<> fund .
ViXa<> g .
gXXa<> ga ,
UiXa<> ga .
fYaX<> ga kg
XfYa<> ga q
VgZa<> gai .
XfYa<> game .
WgYa<> games .
UiYa<> gao .
eXaY<> gao kg
dZYa<> gas ,
WhaY<> gas .
eXZa<> gas a
WfZa<> gas on
VhZa<> gave .
Wfaa<> gave for
TiaZ<> gave to
Ycaa<> gay .
aeWa<> gb .
fWZa<> gb gb
XeaZ<> gel .
WfZa<> ghe .
gVaZ<> ghe lit
WgaZ<> ghe va
VgZa<> ghi tien
ZeWa<> gia .
jVWa<> gia /
hVaY<> giam %
WgYa<> giao .
Weaa<> giat ,
WfZa<> giat .
eXaZ<> giat kg
iUaY<> giay #
Vfaa<> giay ,
UhZa<> giay .
fWaZ<> giay cai
gXZY<> giay giam
UhZa<> gio .
Ycaa<> gioi .
Xdaa<> girl .
XeYa<> girls .
YeZa<> glasses ,
WgYa<> glasses .
XeaZ<> gloves .
XgZY<> glue .
Weaa<> go ,
kTXa<> goc )
Vfaa<> goc .
TkXa<> goi .
jWaV<> goi buoi
UhYa<> gop .
TiZa<> gop tien
TfXg<> got .
gWaY<> got at
YeYZ<> got back
iVaX<> got coffees
SjZa<> got for
SnZW<> got from
ZcaZ<> got in
UhZa<> got off
dbYY<> got out
UgaZ<> got selling
VgZZ<> grab .
YdZa<> grandma .
Xeaa<> grave .
XfZZ<> grease .
XeaZ<> groceries .
Xdaa<> guests .
ViXa<> gui .
ZeZY<> gui me
Xdaa<> guide .
WgZY<> gun .
Xeaa<> guy .
VgZZ<> gym ,
WgYa<> gym .
hVaY<> gym thang
daYZ<> h ,
hZUa<> h .
dXaa<> had .
VhZa<> had off
WgYa<> hai .
YdZa<> haircut ,
WfYa<> haircut .
cbYZ<> half .
XeZa<> hall .
Uhaa<> han .
eYaY<> han nam
fXaX<> han thang
XgYa<> hand .
Vgaa<> hang .
UkWa<> hanh .
fWaZ<> has bugs
eWaa<> has fever
cVZe<> hay bales
gWaY<> he #
Ycaa<> he .
WgZZ<> headphones .
gXZZ<> hen h
XeZa<> heo .
UhZa<> her .
gXYY<> her of
bdXZ<> het ,
UkWa<> het .
Vgaa<> het tien
hWbX<> het to
UiZY<> het va
Weaa<> het voi
Wfaa<> hiem ,
VhZa<> hiem .
caZZ<> hiem cai
WhYa<> him .
XfaY<> hire .
dYZa<> his .
WfZa<> his back
UhZa<> his for
gXZY<> his of
WgYa<> ho .
YXaf<> ho ngay
UjaY<> hoa ,
cbZY<> hoa .
VgZa<> hoan .
Wfaa<> hoan vi
VgZa<> hoc .
XeZa<> hoi .
UgaZ<> home .
eXaZ<> hong %
UhZa<> hong .
WfZa<> hop ,
Scfb<> hop .
Ydaa<> hosting .
WgYa<> hotel .
WgaZ<> hotel breakfast
WhXa<> hour .
UjYa<> hours .
XfaZ<> house .
XdZa<> hpg .
TkXa<> hrs .
WgXa<> hu .
Ycaa<> hue .
Ycaa<> hui .
YdZa<> husband .
Zcaa<> huu .
Weaa<> huy .
Weaa<> ice .
jTYZ<> im .
eaXZ<> in .
ZdZZ<> in for
UjXa<> inch .
Vgaa<> income .
WgYa<> instalment .
WfZa<> insurance .
Ydaa<> insurance this
WfZa<> interest .
UhZa<> internet .
eXaa<> invoice paid
dYaZ<> iphone #
eYaZ<> iphone cu
eWaZ<> iphone gia
acYa<> is #
hWYa<> is ,
eaYZ<> is .
jUYa<> is a
fVaa<> is in
Xdaa<> isa .
VhXa<> it .
XeaZ<> jacket ,
WfaZ<> jacket .
WfaZ<> jacket reduced
Xeaa<> jar .
WhZZ<> jars .
Xdaa<> job ,
Ydaa<> job .
eZaY<> job days
YdZa<> juice .
ZdZZ<> k #
VhYa<> k .
gWaY<> k ly
gVaY<> k to
XfYa<> karaoke .
Wfaa<> ke .
XfYa<> kem .
TiZZ<> keo .
XgYa<> ket .
Xdaa<> kevin .
VgZa<> kg ,
UkXa<> kg .
XfYa<> khac .
UhZa<> khach ,
UhYa<> khach .
VhZa<> kho .
WgXa<> khoa .
WfaZ<> khoac .
XdZa<> khoan .
WfZa<> khoi .
hXaW<> ki #
Weaa<> ki .
Xdaa<> kia .
WhXb<> kids .
Weaa<> kids for
Weaa<> kiem .
hVbX<> kiem thang
YeYa<> kieu .
Ycaa<> kim .
XeZa<> kitchen .
Weaa<> knocked off
XfaY<> kombucha .
iWZX<> ky #
SlWa<> ky .
eZaX<> ky :
TkXa<> l .
fWaZ<> l mieng
VhYa<> la ,
daYa<> la .
Xdaa<> lac .
Ycaa<> lad .
gWaY<> lai %
XfYZ<> lai .
Weaa<> lai cho
WfZa<> lai tien
XfYa<> lam .
XeZa<> lamp +
Weaa<> lamp ,
WgZZ<> lamp .
VjXa<> lan .
Vgaa<> landed .
WeZa<> lang ,
WgYa<> lang .
TiZa<> lanh ,
TiYa<> lanh .
iTaZ<> lanh do
Uhaa<> laptop .
hTaZ<> laptop giam
UhaZ<> last on
kTZY<> lat n
Xdaa<> latte .
VgZa<> lau .
XdZa<> laundry .
TkXa<> lay .
WgYa<> lb .
UiYa<> le .
XfaZ<> left .
fVaa<> len .
gZVa<> len mot
dbXa<> len roi
Ycaa<> leo .
Xdaa<> lesson .
eYaY<> level #
Wfaa<> licence .
Ycaa<> lidl .
XfYa<> lieu .
XfaZ<> light .
Xdaa<> limit .
XeZa<> linh .
VgaZ<> list .
VjWa<> lit .
VbfZ<> litres .
WiZX<> litter .
UkWa<> lo .
Ydaa<> loa .
WhXa<> loc .
eXaZ<> locker .
UhZa<> log for
WhXa<> loi .
WfZa<> lol .
UiXa<> lon .
Ycaa<> long .
fXaZ<> lop #
UhZa<> lop .
jVYY<> lop a
VhYa<> lost on
Weaa<> lottery .
YeZa<> lua .
WhYa<> luc .
iVZY<> luc h
VhYa<> lunch .
Vgaa<> lunch ty
XeZa<> lung .
UiXa<> luon .
cbZY<> luong ,
WfZa<> luong .
VhZZ<> luong thang
VhZZ<> luong thuong
WgYa<> luot .
XdZa<> lut .
TkXa<> ly .
cZaZ<> m #
TlYY<> m .
cZZa<> ma .
Vfaa<> macbook .
Xdaa<> machine .
XfYa<> made .
VhZZ<> made from
Vgaa<> made on
Wfaa<> made selling
Xdaa<> made this
UjZZ<> made today
Xeaa<> magazine .
VhXa<> mai .
iWYY<> mai h
XgZZ<> makeup ,
Ydaa<> makeup .
UiYa<> mam .
fYXa<> man .
XfYa<> mang .
fXaY<> march #
XgZZ<> maria .
XeYa<> marketplace .
YeZZ<> massage .
cbWa<> mat .
Ugaa<> mat tien
WfZa<> mattress .
WiXa<> mau .
eYaY<> may #
eaYY<> may .
fZaW<> may bo
fXaY<> may di
dZaY<> may ngay
YdZa<> mbb .
bbYa<> me ,
bZcY<> me .
UkZY<> me and
WgZZ<> me at
YhXZ<> me for
WgZa<> me on
WfaZ<> me this
WgZa<> me to
Weaa<> me today
VhYa<> meat .
Ydaa<> medicine ,
XgZZ<> medicine .
Wfaa<> meo ,
VgZa<> meo .
YeYa<> met .
Xeaa<> meter .
WhXa<> mi ,
TlVa<> mi .
UiZZ<> mi dua
Weaa<> mia .
XiUb<> mieng .
WfZa<> milk .
YfYa<> mince .
UiYa<> minh .
gWaZ<> minus out
Ydaa<> missus .
ViXa<> ml .
UjXa<> mm .
Xeaa<> mo .
deVZ<> moi .
Xdaa<> mom .
XfXa<> mon .
UhZZ<> money .
WfYa<> monitor .
VgZa<> month .
VfZa<> monthly .
XfZa<> months .
XfaZ<> morning .
Weaa<> mortgage .
WagX<> mot .
XeZZ<> movie .
XeZa<> mower .
VhYa<> mua .
iXaV<> mua cai
dZaY<> mua can
iYaU<> mua chi
caaY<> mua co
fZaW<> mua coc
fZaW<> mua con
gWbX<> mua cp
hXaV<> mua doi
YWah<> mua kg
Vgaa<> muc .
XfYa<> mui .
XfZa<> mum .
Vgaa<> mung .
fXZZ<> mung moi
eYYa<> muoi .
UhZa<> muon .
Vgaa<> muon mua
YdZa<> museum ,
XeZa<> museum .
eXZa<> my .
Uhaa<> my back
caZZ<> my for
ddYW<> my of
XfZZ<> myself .
VfZa<> n .
hVaY<> n d
Ydaa<> na .
YeaZ<> nachos .
jXVZ<> nam .
UiZa<> nang .
Weaa<> nanh .
caYa<> nay .
eYaZ<> nay do
Xdaa<> needles .
fWaZ<> nem #
YeZa<> net .
Ycaa<> netflix .
eYaZ<> new #
dbYZ<> new .
XeZa<> ngan .
fXaZ<> ngan ky
gZUa<> ngay .
WfZa<> nghe .
XgXa<> nghi .
XfZa<> nghiep .
WgYa<> ngo .
dZYa<> ngoai .
bbYZ<> ngot .
gTfW<> nguoi ,
Rdga<> nguoi .
XeYa<> nguyen .
RkZa<> nha ,
acZa<> nha .
gWaY<> nhac h
gXXa<> nhan .
UiYa<> nhan tu
UhZa<> nhap .
dZaY<> nhap thung
TkXZ<> nhap tu
UiZa<> nhat .
hUaZ<> nhat tuoi
YeZZ<> nhau .
Xdaa<> nhiet .
Xeaa<> nho .
gWaY<> nho gb
VhYa<> nhot ,
Xeaa<> nhot .
WgYb<> nhua .
fWaY<> nhua cai
XeZa<> nhuom .
XfYa<> ni .
Ycaa<> night .
WhWa<> nights .
eXaZ<> no #
eYaY<> no ,
bcXa<> no .
gWYZ<> no paid
Vfaa<> noi ,
VhZa<> noi .
UhYa<> nong .
kRZZ<> nong do
WgZZ<> noodles .
YdZa<> nop .
fXYZ<> not .
VgZZ<> note for
VhYa<> nua .
gXZZ<> number ,
UjYZ<> nuoc .
WfZa<> nuoc thang
Ycaa<> nuong .
TjZZ<> o .
fXZZ<> of #
jVZY<> of ,
jYWY<> of .
gVZa<> of a
eYZZ<> of for
SjaZ<> of from
VhZZ<> off of
Ycaa<> office .
VjYY<> oil .
fXZZ<> oil l
Weaa<> om .
caYa<> on ,
daYa<> on .
bdXa<> one .
XfYa<> ones .
UhZa<> ong .
XeYa<> onions .
UhaZ<> online .
gWaZ<> only more
Weaa<> order .
iWZX<> our of
UhZa<> out .
UhaZ<> out for
kTYZ<> over .
hUZZ<> over on
YeZZ<> over this
XfYa<> overtime .
fWZZ<> p #
fYZZ<> p .
ViWa<> pack .
Xdaa<> package .
XeYa<> packs .
WgYa<> paid ,
UiZa<> paid .
TiaZ<> paid at
RnYZ<> paid for
WfZa<> paid rent
dZYZ<> paint .
YdaZ<> pan .
VjYY<> paper .
Ydaa<> paracetamol .
WgZZ<> parking .
VhYa<> part .
XeYa<> parts .
VhYa<> pass .
gWZZ<> past .
SjZa<> pay .
cbYZ<> pay for
Weaa<> paycheck .
UhZZ<> paying for
WfZa<> payment .
ccaX<> payment of
Xdaa<> payout .
XeZa<> payout for
WfZa<> pcs .
Ycaa<> pension .
VjXZ<> people .
Xdaa<> permit .
WfZZ<> petrol ,
VgZa<> petrol .
WeZa<> pham ,
Xeaa<> pham .
XfYa<> phan .
Xdaa<> pharmacy .
Xdaa<> phat .
kTYZ<> phe #
SlXa<> phe .
VgaZ<> phe /
SjaZ<> phe dua
gXaX<> phe ly
gWZZ<> phi #
UjYa<> phi .
WhZZ<> phim ,
WhXa<> phim .
Xdaa<> phim chieu
UjYZ<> pho ,
VgZa<> pho .
TiaZ<> pho dua
WeZa<> phone ,
caZZ<> phone .
XeaZ<> phone and
fXaZ<> phong #
VhYa<> phong ,
dVdY<> phong .
dYaZ<> phong tra
eYaY<> phong tuan
XfaY<> photos .
Xdaa<> phu .
XgXa<> phuc .
YdZa<> phuong .
XeYa<> phut .
XfaY<> picks .
YdZa<> pie .
WfZa<> pin .
Ycaa<> pint .
YfYa<> pints .
eYaY<> pitch .
XeZa<> pizza ,
XfZZ<> pizza .
YdZa<> pizzas and
XgYZ<> pk .
Ycaa<> place .
XfaY<> plasters .
Weaa<> plate .
hVaY<> platform .
fXaZ<> plot b
Xeaa<> plugs .
YcZa<> plumber .
WgZY<> plus tip
XeaY<> pot .
dYaY<> potatoes kg
Ydaa<> prescription .
Xdaa<> present .
hWYZ<> pressure over
dbYZ<> price .
Xeaa<> priya .
XfYa<> prize .
hXZX<> pump .
Ydaa<> put .
VhZa<> put down
SjaZ<> put in
UhaZ<> put into
Weaa<> put on
eZaY<> q #
gYaW<> q .
UiZa<> qua .
Vfaa<> qua tuan
eZXa<> quan .
Weaa<> quarterly .
VgZa<> quat .
Vgaa<> quay .
VhXa<> que .
Weaa<> quoc .
Ycaa<> quolo .
gUaa<> quoted for
gZaW<> quy #
XfXa<> quyen .
SkZZ<> r .
WfYa<> ra .
TiZa<> ra mua
Xeaa<> rac .
WgaZ<> raffle .
Wfaa<> ram .
fXaZ<> ram gb
YeZa<> ramen .
XfYa<> ran .
VgZa<> rang ,
VgZa<> rang .
WfZa<> rau ,
VhYa<> rau .
UgaZ<> rau dua
Xdaa<> rebate .
Weaa<> received .
Vfaa<> received from
Weaa<> received on
Weaa<> recieved from
Wfaa<> record for
cZaZ<> refund .
Uhaa<> refund for
Wfaa<> refunded .
Ycaa<> registration .
Ugaa<> renewal .
VgZZ<> rent ,
VgZa<> rent .
UhaZ<> rent a
Weaa<> rent for
WiZY<> rent now
WgZZ<> rental .
WfZa<> repair .
XeZa<> repairs .
Xdaa<> resoled .
VhZa<> returned .
XeaZ<> ribbon .
WiYZ<> rice .
Ydaa<> robux .
acYa<> roi .
Wfaa<> roll .
YeaY<> rolls .
fXYZ<> room $
hVYZ<> room ,
eYYZ<> room .
eXaZ<> room paid
XfYa<> round .
Ydaa<> royalties .
ViXa<> run .
Ydaa<> ruou .
UiYa<> s .
Rjaa<> s for
eYaZ<> s of
hVZa<> sac #
Ydaa<> sac .
WgZa<> sach ,
VhYa<> sach .
Ycaa<> salaries .
VhZZ<> salary ,
WfZa<> salary .
ViZY<> salary bonus
gWaY<> sale %
Vfaa<> sale .
Xdaa<> sallary .
Vgaa<> salry .
WfZZ<> sam .
eYZY<> san #
Zcaa<> san ,
VhYa<> san .
gYaW<> san nguoi
XgYZ<> sandwich .
UiXa<> sang .
aWaf<> sang me
YfXa<> sanh .
XfYa<> sao .
UhZa<> sat .
Xdaa<> saturday .
YfXa<> sau ,
UjYa<> sau .
gYaX<> sau thang
XeaZ<> sauce .
Tiaa<> save for
Xdaa<> saved on
Vgaa<> saved this
Xeaa<> savings .
WfZa<> say .
Weaa<> scholarship .
YeZa<> school .
YeYa<> scooter .
XgZZ<> screenwash .
Vfaa<> send for
caZZ<> send to
Wfaa<> sent .
Weaa<> sent back
UhZZ<> sent for
Xdaa<> sent home
UiaZ<> sent to
Xdaa<> sep .
Vfaa<> service .
WfZa<> shampoo .
WfZa<> share .
Ydaa<> sheets .
Ydaa<> shift .
UiZZ<> ship .
Xdaa<> shirt .
XeaZ<> shoes (
XfZZ<> shoes .
cZZZ<> shop .
Xdaa<> shopee .
TjZZ<> show .
Xdaa<> show total
Ycaa<> sim .
fWaY<> sinh #
UhZa<> sinh .
adaX<> sinh may
Ydaa<> sister .
jVZX<> size #
gXaY<> size ,
fXaY<> size .
XfZZ<> snacks .
gXaW<> so #
gcVX<> so .
UkXZ<> so for
gXaX<> so to
XfaY<> soap .
WhYZ<> socks .
XeZa<> sofa .
UkWa<> sold .
YYdb<> sold jars
VhZZ<> sold worth
Xdaa<> som .
Vfaa<> son .
VgZa<> spent .
WjYX<> spent on
gWZZ<> spf #
WfaZ<> sponges .
Xdaa<> spotify .
hVaZ<> st #
bbaY<> st .
XfZY<> stall .
WhYZ<> stamps .
Xeaa<> station .
Xeaa<> stipend .
gXaX<> story tickets
Xeaa<> strings .
Xdaa<> strips .
YeYa<> stuff .
VfZa<> su .
WhYZ<> sua ,
TkXa<> sua .
XgXa<> suat .
WfZa<> sub .
Xdaa<> subs .
Vfaa<> subscription .
YfXa<> sugars .
Xdaa<> suit .
WgZZ<> supplies .
Ycaa<> support .
XeaZ<> sushi ,
XeZZ<> sushi .
Xdaa<> sv .
WgZa<> swimming .
hXaV<> t #
beXY<> t .
Weaa<> t tien
VgZa<> ta .
Xeaa<> tablets .
Weaa<> tac .
Xdaa<> tai .
YcZa<> takeaway .
WfYa<> tam ,
TjYa<> tam .
daXb<> tan .
WfYa<> tap .
XeaZ<> tape .
VhYa<> tat .
VgaZ<> tau ,
WhYa<> tau .
VgZa<> tax .
YdZa<> taxi ,
UiZZ<> taxi .
WgYa<> tay .
hVaY<> te #
XeZa<> te .
UiZZ<> tea .
Xdaa<> team .
eYYa<> ten .
XeZa<> test ,
Xeaa<> test .
VgZa<> tet .
daXa<> th .
Xdaa<> thai .
hXaX<> thang #
WgZY<> thang ,
gbWW<> thang .
gWaY<> thang :
fXaX<> thang da
eYaY<> thang nhan
eXaZ<> thang ve
dZZa<> thay .
lUXY<> the .
TiZa<> the back
iVWa<> the bus
Ugaa<> the chieu
iWYY<> the film
Tbfb<> the for
Vgaa<> the from
Vgaa<> the he
TjZZ<> the i
fYaX<> the of
jUXa<> the show
hWZY<> the st
mUXX<> the th
cZaZ<> the year
TkYZ<> them .
ZeaY<> them chi
Xeaa<> them the
Weaa<> them tien
UmYX<> then on
WfZa<> theo .
VgZa<> thi .
WgYa<> thieu .
WgZa<> thing .
VgZZ<> thit ,
WfZa<> thit .
bcXZ<> tho .
UhZa<> thoai .
iTZZ<> thoai sale
lQaZ<> thoi .
Xdaa<> thru .
hXaV<> thu #
ddWX<> thu .
dYaY<> thu la
iWaW<> thu luc
eYaY<> thu nhan
XfZZ<> thu tien
WfZa<> thua .
WgZa<> thuat .
ViXa<> thue .
VhYb<> thung .
hWYZ<> thung chai
fWaZ<> thung goi
eXaZ<> thuoc #
TiZa<> thuoc .
UhZa<> thuong .
WgZZ<> ticket .
WkUa<> tickets .
XfYa<> tickets and
dWfW<> tickets each
XYXj<> tickets x
Xdaa<> tiem .
VhZa<> tien .
UjXa<> tieng .
Vfaa<> tieu cho
Ydaa<> tieu tra
VgZa<> tieu vao
fXZY<> till ,
Xdaa<> till .
WfZa<> time .
Ydaa<> tin .
daZZ<> tinh .
UjZX<> tip .
XgZY<> tipped .
UjYZ<> tips .
Xdaa<> tithe .
Ycaa<> tncn .
ebWZ<> to ,
jXUa<> to .
iVXa<> to a
Weaa<> to at
iUYa<> to from
Xeaa<> to on
QlaZ<> to this
Weaa<> to today
XgXa<> toan .
WgZa<> toc .
VhXa<> today .
YYeZ<> today each
WgZZ<> toi ,
VhYa<> toi .
jWZX<> toi h
UhZa<> toi tien
Ydaa<> toll .
VhYa<> tom .
eZaY<> tom thung
WgZa<> ton .
VfZa<> ton de
bcYa<> tong .
Weaa<> tonight .
WiYY<> took .
UiaY<> took at
Weaa<> took for
dZaY<> took off
WhYa<> total .
WhXa<> towels .
XfZZ<> toys .
YeZa<> toys and
VgaZ<> tra ,
UiXa<> tra .
Ugaa<> tra cho
VfZa<> tra no
ZeYY<> tra roi
YfZY<> tra tien
ViYa<> trai .
YdZa<> train .
UhaZ<> tram .
ViXa<> trang .
UhaZ<> transferred to
VgZa<> tre .
Ycaa<> tri .
kXaT<> trieu nguoi
XeZa<> trinh .
Xeaa<> tro .
ccZW<> tro phong
gYZY<> trong nam
WhXa<> tru .
TjZZ<> trua #
UhaY<> trua ,
WfZa<> trua .
WfZa<> truck .
UjXa<> trung .
hVaY<> trung qua
gWaZ<> trung vi
eZXa<> truoc .
Xeaa<> truong .
lUVa<> tu .
UjYa<> tuan .
Wfaa<> tuc .
VjXa<> tui .
VhYa<> tuoi .
Weaa<> tuong .
WgXa<> tuyp .
VgaZ<> tv ,
VhYa<> tv .
WfZa<> two .
WfZa<> tyres .
eYaY<> u s
WfaZ<> uber to
Ycaa<> umbrella .
WfZa<> ung .
WfZa<> unit .
gWZY<> up %
TjZZ<> up .
caZa<> up for
YdZa<> upstairs .
VkVa<> us .
Wfaa<> us for
UhaZ<> used for
WfZZ<> va .
UlXY<> va cho
Weaa<> vai .
VfZa<> van .
fZYY<> vang .
WgYa<> vat .
UiZa<> vay .
VhZa<> ve ,
SkYa<> ve .
jUYZ<> ve khuyen
YfZY<> vegetables .
YeZZ<> vet .
VhYa<> vi .
YdZa<> viec .
UjYa<> vien .
Weaa<> viettel goi
Ycaa<> visa .
YfYa<> vit .
Ydaa<> vitamin .
XeZa<> vitamins .
VgZa<> vo .
VgZa<> vo tien
dbWa<> voi .
XfYa<> von .
Zcaa<> vot .
WfZa<> vu .
Ycaa<> vuon .
Xdaa<> vy .
XfXa<> w .
Xeaa<> wage .
WgZa<> wages .
Xdaa<> walking ,
Ycaa<> wallet .
hVZZ<> want for
YdaZ<> wanted for
gVZZ<> wants for
hVYa<> was )
iUZZ<> was ,
afXY<> was .
TlZX<> was and
SiaZ<> was in
hWZY<> was last
VgaZ<> was this
XeaZ<> wash ,
XgZY<> wash .
YdaZ<> watch ,
WfZZ<> watch .
dZZZ<> water ,
TjZZ<> water .
XeaZ<> water internet
WfZa<> wave .
Xeaa<> wedding .
TiZa<> week .
Wfaa<> weekend .
XfYa<> weeks .
hWYa<> were )
dYaY<> whey lbs
Xeaa<> white .
Ycaa<> wife .
Xdaa<> wife for
WfZa<> wifi .
dZYa<> win .
YfYa<> wine ,
VhYZ<> wine .
WgaY<> wipes .
SkZZ<> with .
fXbX<> with sugars
XfYa<> wks .
cZYa<> won .
WfaZ<> won at
Vgaa<> won in
Wfaa<> won last
cbXa<> won on
Weaa<> won this
YeZa<> won two
Xeaa<> work ,
WfYa<> work .
mXUY<> x #
bXXf<> x ,
SInm<> x .
oXUV<> x =
eXYc<> x and
WZZg<> x at
fZZY<> x cm
iZXX<> x x
WfZa<> xa .
WgZa<> xach .
Xeaa<> xam .
UhZa<> xang ,
XhWa<> xang di
gWaX<> xang lit
Wfaa<> xanh .
VhYa<> xe ,
SkYa<> xe .
fWaZ<> xe banh
hVaY<> xe cho
dYaZ<> xe gac
gXaX<> xe lo
hXaW<> xe ngay
gXaX<> xe nguoi
Ycaa<> xeo .
WgZa<> xi .
Xdaa<> xin .
XeZa<> xl .
YcZa<> xoay .
WfZa<> xoi .
Xdaa<> xom .
Weaa<> y .
Xeaa<> year .
WfaZ<> yoga .
Weaa<> zorblax .
WOmd<@
Sgac<@alcohol and going out
gZWa<@asking
VidU<@baby things
TjZZ<@benefits and allowances
aeVb<@bills phone and internet
bYZb<@buying
YfcW<@car fuel and parts
ZiXW<@clothes and shoes
fYTe<@correcting
XjaU<@cosmetics and hair
YcZb<@deleting
ZkWV<@drinks
ddVZ<@electronics
dZZZ<@feelings and greetings
Ufba<@friends and flatmates
YgdU<@games music and films
XeXb<@gifts and occasions
acZa<@giving money
WgbX<@groceries
daZY<@health and units
ZdXb<@hobbies and garden
XgZY<@household things
agZV<@insurance taxes and fees
bcXa<@loans and debts
WlXW<@meals and snacks
ahZU<@medicine and doctors
YecW<@people and firms that pay
XfaY<@people one pays
VeYd<@pets
ceYX<@places
bcZZ<@receiving money
ccYX<@refunds and paybacks
cgXW<@religion and donations
YcXd<@rent and housing
ZfVb<@repairs and services
cdYX<@savings and investments
VfZb<@school and books
ZgWZ<@shops and brands
ZgYX<@sports
YhYX<@subscriptions
dZZa<@times and dates
dfWX<@tools and materials
VgZa<@transport
ZeaX<@travel
XgYZ<@wages and income
fbZW<@weather and sport results
gVUf<@wishing and planning
WcZd<@work done for others
jaZS<a
iWYY<abou*
iVYZ<about
XdZa<acco*
Xdaa<accountant
SjZZ<add
WfZa<adob*
WfZa<adobe
VdYe<ads
iWZX<adul*
iXZX<adults
bfYW<afte*
ceYW<after
ZeXb<agai*
YeXc<again
adZY<agen*
bcZY<agency
ZeaY<airb*
ZdaY<airbnb
WfZZ<airp*
XfZZ<airport
ebYY<albu*
ebYY<album
eWYc<all
Vfaa<allo*
Wfaa<allowance
XdXd<alte*
faXZ<am
edXV<an
dlTS<and
kUZX<anh
Weaa<anna
afZW<anot*
afZX<another
afYX<anti*
adaY<antibiotics
edWW<ao
dYaZ<ap
dYaZ<app
WfZa<appl*
acZY<apro*
WfZa<apron
XgZY<aqua*
XgZY<aquarium
fTXf<are
YeZY<arri*
YdZa<arrival
Xdaa<arrived
hTaa<aski*
hUaa<asking
cbZY<asse*
cbZY<assessment
gBmh<at
gYZY<audi*
XeZa<aunt
Ycaa<auto
iaYV<b
aaeW<ba
Xeaa<baby
YYYg<baby*
aYYe<babysitter
faZW<bac
XhXZ<back
XiXY<bag
bfXY<bags
TVgg<bai
ZeZY<bake*
WgZZ<bakery
dZYZ<bala*
caZa<balance
WgYa<bale*
XhZY<ball*
WgaY<balloons
XeZa<balls
fTdY<ban
XhXY<bana*
XgYZ<bananas
acZY<band
XgYY<band*
YfZY<bands
afZW<bang
hYYX<banh
VhYa<bank
Sgca<bao
WhYa<bap
ccYY<bar
XdZa<barb*
XdZa<barber
Ycaa<bask*
XgXa<bat
YgYY<batt*
ViXa<batteries
bbaY<battery
dZaY<bau
YecW<bay
eYaY<bbq
iUdW<be
bcYZ<bean*
bcXa<beans
XeZa<bed
XdfV<beer
XgYZ<beer*
XgYZ<beers
WfZZ<belt
caYa<ben
iWYZ<benc*
gXZY<bench
WfZZ<bene*
XfZZ<benefit
Xeaa<benefits
bdYY<benh
ZXZf<bep
hWaY<betw*
hVaY<between
hWZY<bhxh
VjXa<bi
bhYV<bia
eYYa<bib
ViXa<bich
aeYY<bien
VhZZ<bieu
fXaY<big
WgYZ<bike
ZgXY<bill
XeZa<bill*
XeZa<bills
WiZX<bim
fYZY<bin
Weaa<bing*
Xeaa<bingo
XaXg<binh
bXeY<bird*
bXeY<birds
Xeaa<birt*
bbZY<biry*
cbZY<biryani
caZZ<biscuit
XdZa<biscuits
XeZa<bit
Ydaa<bitc*
Ycaa<bitcoin
dZZY<blac*
ZbeX<blad*
ZbdX<blades
XeZa<blea*
XfZZ<bleach
ebYW<bloc*
hXZX<block
fbWY<bo
Vgaa<boa
WfZa<boat
Weaa<boba
SiXd<boi
ZdaZ<bom
bdZX<bon
beYX<bong
WhZY<bonu*
VhZY<bonus
YgYY<book
YiXX<book*
WjYY<books
Uccd<boot*
WXdd<bootcamp
VhYa<boots
UhaZ<borrowed
XgXa<boss
ecZW<bot
bfXY<bott*
YfYZ<bottle
XeYa<bottles
cYWd<boug*
cYWe<bought
UiYZ<bowl
WgYa<box
Vafa<boxe*
Wbea<boxes
Wfaa<boy
XbYe<boys
Xdaa<bran*
SfhW<brea*
SehW<bread
WhYZ<breakfast
XfYa<broa*
XfZa<broadband
Xeaa<brot*
Xdaa<brother
XZfZ<brou*
WafZ<brought
WgZZ<brow*
YdZa<brun*
YdZa<brunch
XfZZ<brus*
XfZZ<brushes
fXZZ<btc
iUXa<bu
faXX<bua
XhYY<buck*
XfZY<bucket
eZYZ<buff*
eZYZ<buffet
Xeaa<bui
WiZY<bulb
bXYe<bulb*
bXYe<bulbs
YfZY<bull
ZgWZ<bun
WfaZ<buns
ZXhX<buoi
ViYa<burg*
VhYa<burger
efXU<bus
XfaY<busk*
gXZY<bust
ebWZ<but
ZeYZ<butc*
ZeYZ<butcher
ZfZY<butt*
bcZY<butter
adYZ<buy
bcaX<buyt
kXYW<by
aeYY<c
geVV<ca
WiYX<cab
eVeW<cabi*
eWeW<cabin
bcZY<cabl*
ZdZZ<cable
dYaY<cables
ZdaY<cafe
YXbd<cai
YhYX<cake
Xeaa<call*
XfYa<calp*
XeYa<calpol
WYde<calv*
WYde<calves
bhYV<cam
beZW<came
YeZY<came*
YfZY<camera
XfZa<camp
XeZZ<camp*
edWX<can
UicW<cand*
VhcW<candles
ZfZY<canh
cZaZ<cani*
cZaZ<canin
WedX<cans
daZY<canv*
caaZ<canx*
ebYY<cao
jXYV<cap
ZfZY<car
VkYX<card
cdYY<card*
ccYY<cards
VgaZ<carr*
WgaZ<carrots
ZaYd<cart*
ZXae<cartridges
ViZY<case
WgYZ<cash
VgZa<cash*
VgZa<cashback
fbaU<cat
ceXX<cau
YeWc<cay
XeZa<cent*
XZae<cert*
Ydaa<certificate
bdXY<cf
XhZX<cha
cbYZ<chac
YgXZ<chai
XiXY<chai*
adZY<chain
ViYZ<chair
XgZY<chal*
VeYd<chan
YgXZ<chan*
bcZZ<chanh
dcYY<char*
ViYY<charger
Weaa<charges
WhZY<chau
hXZW<chay
bfXX<che
VgZa<chec*
Weaa<check
WiYY<chee*
ViYY<cheese
WgZZ<chem*
WgZZ<chemist
WhXa<chen
Xdaa<cheq*
Xdaa<cheque
adbW<chi
fcWX<chia
hZYX<chic*
bdXZ<chicken
beWZ<chie*
XeYa<chiec
Ycaa<chien
ccWZ<chieu
VdeY<chil*
XgYZ<childcare
Ycaa<chim
WgYZ<chip*
XeZa<chips
bdXa<chiu
XeXc<cho
WhYZ<choc*
WhYZ<chocolate
bfYW<choi
aeYY<chon*
aeYY<chong
ZeaX<chot
Vgaa<chri*
faYX<chu
cdYX<chua
WfZa<chuc
acdV<chun*
acdV<chung
ZbWe<chuo*
XfXa<chuoi
aWae<chuong
WddY<chuy*
WddY<chuyen
ZfYX<ciga*
ZfZX<cigarettes
WgZZ<cine*
WgZZ<cinema
VjXY<ck
WhYZ<clam*
aaWd<clas*
aZXd<class
beWa<clea*
fYaX<clean
abXd<cleaned
ZgYX<cleaner
ZdZZ<cleared
gZWZ<clip
WfZa<close
XhZY<clot*
XhZX<clothes
Wcca<club
ViXa<cm
nXTX<co
WcYd<coac*
WhZZ<coat
VjYZ<coc
WgYa<cock*
kUXZ<code
YjWX<coff*
XjXX<coffee
bdXZ<coffees
WgZY<coke
UhWe<coll*
VdXe<collected
fYYZ<colo*
dZYa<colour
XdWe<com
cZaZ<comb*
adaX<comm*
bcaY<commission
Xeaa<company
bYYd<con
cdXY<conc*
WiYZ<concert
caXa<cond*
YchU<cong
Weaa<cons*
ViYa<cont*
Weaa<contribution
gVaa<conv*
VhZZ<copa*
VhZZ<copay
WgYa<copi*
fXaY<copp*
gXZY<copper
ZcaZ<cors*
ZcaZ<corsa
YgYY<cost
faZW<cost*
ecZV<costco
XgYZ<cot
bdXZ<coun*
WfYa<coup*
adWc<cour*
ZdWc<course
Weaa<cous*
Weaa<cousin
bdYX<cove*
aeYY<covered
Ycaa<crac*
Ycaa<crackers
YhYX<crea*
VjYY<cream
XfZZ<creams
dZZZ<creatine
VhYa<cred*
XfYa<credit
Xeaa<credited
YeYa<crew
WfZa<crib
XeaY<cris*
XfaY<crisps
WgZa<croi*
acYZ<ct
WfZa<cty
ZgXY<cu
hTeW<cua
beYX<cuc
XgaY<cung
YgXZ<cuoc
bfYW<cuoi
aeWa<cuon
YfXa<cupc*
Ycaa<curr*
Ycaa<curry
ViYY<curt*
VhZY<curtains
bdYY<cust*
fZYZ<cut
eaYZ<d
agXX<da
eZZY<dac
Wfaa<dad
iYWY<dai
dcYX<dam
ddYW<dan
hWXa<dang
fZZY<danh
aWjW<dao
adZY<dap
dXXd<dat
YgYX<dau
XeZa<daug*
XdZa<daughter
fbXW<day
VhXa<days
ccUd<dc
jVYY<de
gXZZ<dead*
gXZZ<deadline
VfZa<deal
ZbeW<deli*
WgZZ<delivery
bhWW<dem
ZfZX<den
XfZY<dent*
XgZY<dentist
WfZa<dep
UhdW<depo*
TjZY<deposit
XeZa<desk
YfZY<dete*
YfZY<detergent
fVYb<di
eaZY<dia
ViYY<diap*
ViYY<diapers
eYaY<dich
YcXd<did
iXZW<diem
edWY<dien
ZfXZ<dies*
ZfYZ<diesel
XeZZ<dieu
bbaY<dinh
YiYX<dinn*
YhYX<dinner
Ydaa<dinners
Xeaa<dist*
Ycaa<distribution
Vgaa<divi*
Ugaa<dividend
Xeaa<dividends
eVba<do
hYYX<doan
YgZX<doct*
YgZX<doctor
WhZX<dog
iZVX<doi
edXX<don
XhYX<dona*
Weaa<donated
VhYZ<donation
fYYZ<done
dXeW<dong
bdYY<door
WgYa<door*
ibYT<dot
ZdZZ<down
acYZ<dres*
eWaa<dril*
eWaa<drill
bdYZ<drin*
bdYZ<drinks
XbdY<driv*
WgZa<drop*
Weaa<dropped
adYZ<drye*
adYZ<dryer
Xdaa<dt
fcYW<du
eUbc<dua
gYZX<duc
gWZY<due
WfaZ<dues
WgZa<dui
kWXX<dung
ZaYc<duoc
YeaY<duoi
ccZX<duon*
dbZX<duong
eaZX<e
dcXY<each
aeYZ<earn*
XhYZ<earned
acZZ<eats
XdZa<ech
aYZd<edit*
aXad<editor
XgZY<egg
VkYX<eggs
XeZa<elec
UjYY<elec*
WgZZ<electric
VhZZ<electricity
XeZa<elev*
XeZa<eleven
eYZZ<elix*
eYZZ<elixir
YafX<em
dZZZ<engl*
SiWe<entr*
RiWe<entry
XeZa<enve*
Xdaa<envelope
dYaZ<euro
cWdZ<even*
dZaY<ever*
caZY<exam
UiZZ<expense
VhYZ<extr*
VhYZ<extra
XfaY<eyeb*
XeaZ<eyebrows
iWZX<f
YfZY<fair
Xeaa<fami*
Weaa<family
hYXY<fb
agYW<feb
ZiXW<fee
WfZa<feed
Vfaa<fees
WgYZ<felt
cdYX<ferr*
cdYX<ferry
ZcaZ<fill*
VZiY<film
WgZZ<filt*
WgaZ<filter
ZgYX<fina*
bdYY<finally
Xeaa<finance
UiZZ<fine
dcZW<fire*
daZY<firs*
daZY<first
Xeaa<fish
afXX<fitt*
WgZZ<fitting
Xdaa<flak*
Xeaa<flakes
YeZZ<flas*
hZZV<flat
Weaa<flatmate
YhXY<flig*
WiYZ<flight
adYY<flights
beYX<flou*
beYX<flour
WiZY<flow*
WiZY<flowers
daYZ<flye*
daYZ<flyers
WgYZ<foam
beYX<food
eaYZ<foot*
ccUd<for
UhaZ<foun*
ThaZ<found
eYaX<fpt
WgZZ<fri
gXYZ<frid*
fWaa<friday
daYZ<fridge
WhYY<frie*
WfaZ<fries
oRbV<from
WhYY<frui*
ViYY<fruit
ZgYY<fuel
XfZa<full
Wfaa<fund
ddXY<g
dYWd<ga
fWaZ<gach
XgZZ<gai
YZeZ<gall*
VhYa<game
ZgXY<game*
ZgXY<games
XjYX<gao
caaZ<gap
ZbdX<gara*
ZaeX<garage
agXW<gas
jVXZ<gate
SkYZ<gave
Ycaa<gay
cdVZ<gb
WgZY<gel
cZaZ<gen
kVXY<get
afYX<ghe
VhZa<ghi
hYVa<gia
iWaW<giai
hVaY<giam
daaX<gian*
dbaX<giang
gYYZ<giao
YhZX<giat
dcXY<giay
fWaZ<gien*
gWaZ<gieng
WeaZ<gift
WhYY<gig
hYXX<gio
Ycaa<gioi
gXaY<gion*
fXaY<giong
Xdaa<girl
Xada<girl*
XadZ<girls
VaZg<giu
kUZW<gium
gWaZ<giuo*
gVaZ<giuong
ZfZY<give
Vfaa<give*
Xeaa<given
ZgYY<glas*
XhXZ<glasses
WfaZ<glaz*
XhaX<glov*
WhZX<gloves
WiZX<glue
XgZY<go
iWXZ<goc
XfYa<gogg*
XfYa<goggles
gdWV<goi
dWeX<golf
cbaW<gom
bcXZ<gop
afZW<got
XeZa<gown
VjZX<grab
dbYY<grad*
UcfZ<gran*
XeZa<grandma
Xdaa<grant
Xeaa<grav*
Xeaa<grave
WgZY<grea*
XfZZ<grease
WiYZ<groc*
WiYZ<groceries
XgYa<groo*
ZfZX<grou*
Xada<gues*
Yada<guests
dcXY<gui
bdZY<guid*
adYY<guide
beYX<guit*
beZX<guitar
WfYa<gumt*
WfYa<gumtree
eaYY<gun
VhZa<gung
ZeZY<guy
XfYa<guys
ZiWX<gym
lYTY<h
ViXa<ha
eaZX<had
ddXX<hai
ZXgY<hair
VhYa<hair*
WhYa<haircut
bdYZ<half
XeYa<hall
Wfaa<hall*
acZZ<hamm*
acYZ<hammer
dcZV<han
WjXY<hand
beXZ<hand*
beaW<hang
afWa<hanh
hUaY<has
XhYY<hat
adaY<haul
ccYY<have
dXWd<hay
aeYY<he
SjWd<head*
ViZY<headphones
WfZa<headshots
cbZY<heat*
baYb<hem
fYYY<hen
WcXf<heo
ZddV<her
hVYa<here
YhWZ<het
VkYX<hiem
dZYZ<hieu
cbaX<high*
UiYa<him
fbXW<hinh
iVYa<hip
ZiYV<hire
cdYY<his
cbZY<hit
ccZX<hive
YbWf<ho
eWVf<hoa
adZY<hoan
agYW<hoc
hXZX<hoi
ZeZY<home
Xdaa<home*
Xdaa<homestay
bXgW<hone*
bXgW<honey
eZYZ<hong
cYeW<hop
YgZY<host*
bbaY<hostel
WfZZ<hosting
TgdY<hote*
SgdY<hotel
daXa<hour
ZaWf<hour*
aaWf<hours
VeXe<hous*
WgZZ<house
XeZa<hpg
ceVZ<hrs
bcXa<hu
UhZa<hue
Weaa<hui
acZZ<huon*
acZZ<huong
XdZa<husb*
XeZa<husband
ZeZY<hut
Zcaa<huu
Wfaa<huy
adZX<huye*
bcZY<huyen
ccZX<huyn*
ccZX<huynh
adaX<ice
bbaY<iclo*
lSYZ<im
hcXV<in
ebWa<inch
UhZa<inco*
VhZa<income
ZeZZ<ink
XfZZ<insp*
WgYZ<inspection
aeYY<inst*
bcYY<instalment
TjYa<insu*
TjYa<insurance
UjYY<inte*
VgZa<interest
XhYY<internet
jUZX<invo*
jUZY<invoice
fWaY<ip
kUaW<ipho*
kUaW<iphone
dYaZ<iron
nQcV<is
WfZZ<isa
aeXZ<it
faYX<its
VjZY<jack*
VjYY<jacket
XfZZ<jar
aaWd<jars
YeYa<jean
eaYY<job
WgZZ<juic*
WgZZ<juice
adZY<jump*
WgZZ<jumper
eZZY<june
gbZU<k
VgcW<kara*
XddX<karaoke
YfaX<ke
XfZZ<keba*
XfZZ<kebab
YdXc<kem
dbZX<keo
XfYa<ket
ZdZZ<kett*
WfZZ<kettle
Weaa<kevi*
Xeaa<kevin
ZdZZ<keyb*
ZdZZ<keyboard
XjWY<kg
XfYa<khac
ebYX<khac*
ebYX<khach
caYa<kham
fYZY<khau
hXYY<kho
ddYW<khoa
XgYZ<khoa*
VhYa<khoac
eZZY<khoan
WfZa<khoang
XgZY<khoi
Vfaa<khon*
Wfaa<khong
beZV<ki
Xeaa<kia
acZY<kid
abYb<kids
XgaY<kiem
YeYa<kieu
ZadY<kim
gXYZ<kinh
WhZY<kit
XfZa<kitc*
XeZa<kitchen
jXWX<km
Weaa<knoc*
Weaa<knocked
XeaY<komb*
XfaY<kombucha
YdaY<ktx
feWV<ky
bfWX<l
adYZ<la
WdYd<labo*
Vfaa<lac
XfZa<lad
WZcd<lady
ceXX<lai
ceYW<lam
ZgXY<lamp
Xbbb<lan
bXfY<land*
XafY<landed
deYV<lang
gZYX<lanh
aeaW<lao
daZZ<lapt*
dZZZ<laptop
XfZa<lash*
WfZZ<lashes
bZYc<last
eWdW<lat
XeZa<latt*
Xdaa<latte
bfYV<lau
YiYW<laun*
ccZX<laundromat
WiYX<laundry
YcVf<lay
dcXY<lb
XfZa<lbs
hZYW<le
WhZY<lead
hXYY<leav*
ZeZY<leave
hWZZ<leaves
fWaY<led
UjZY<left
XfZZ<lemo*
mVVY<len
bXXe<leng*
Weaa<leo
XcXe<less*
WdYd<lesson
aYZd<lessons
iWaW<leve*
iWaW<level
UhZZ<lice*
VgZZ<licence
bdXY<lich
XfZa<lidl
fXYa<lids
adXZ<lien
bcYZ<lieu
dcYX<ligh*
WhYY<light
YdaZ<lightroom
lTXZ<like
WcfY<lime*
VceY<limes
Xdaa<limi*
Xdaa<limit
YeYa<line
WfZa<linh
UgaZ<list
YiVZ<lit
VceZ<litr*
VbeZ<litres
ZgZW<litt*
ZgZW<litter
faZW<live
ZeZY<live*
iaWW<lo
Ydaa<loa
ccYY<load
WdWg<loc
bcaY<lock*
bcaY<locker
UhZa<log
XZae<logs
ceXY<loi
UhZa<lol
efWV<lon
ZagW<long
hbYV<lop
ZeYY<lost
gZXY<lot
YfaY<lott*
Vfaa<lottery
ZfYX<lua
hZXW<luc
VfXd<lunc*
YhYY<lunch
ViXa<lung
XYaf<luoi
bZWe<luon
XdYc<luon*
WdYc<luong
YfXa<luot
bcZY<lut
ecWX<ly
bgXV<m
ceXY<ma
Vfaa<macb*
Vfaa<macbook
Wfaa<mach*
Wfaa<machine
WiYY<made
WhZZ<maga*
WhZZ<magazine
dYZa<magn*
bUdc<mai
beYX<make*
ViZZ<makeup
ccXZ<mam
XeZa<mama
ecWY<man
eaYY<mang
bdZX<marc*
bcZX<march
XgYZ<mari*
XgZZ<maria
aaXd<mark*
YZYf<market
XfYa<marketplace
XgZZ<mass*
XfZZ<massage
ceXX<mat
ccYY<matt*
ccYY<mattress
hZXX<mau
bYYe<may
YdZa<mbb
ZebW<me
ViYY<meat
YhYX<medi*
WhZY<medicine
gXYZ<meet*
cbYZ<meo
XfYZ<merc*
ddYW<met
XfZa<mete*
WfZa<meter
WceY<metr*
WfdW<mi
ZeYZ<mia
XeZa<micr*
eXaZ<mien
XbeZ<mien*
XaeY<mieng
ecZW<mile*
cbZY<miles
fYaX<milestone
YdWc<milk
XeYb<milk*
YfYa<minc*
YfYa<mince
ccYZ<mine
cbXa<minh
iVZZ<minu*
iVZY<minus
dYaZ<miss*
Ydaa<missus
bdWa<ml
ZfXZ<mm
XgYZ<mo
daZY<moc
gcVW<moi
ZdaY<mom
WhXa<mon
hVZZ<mond*
gVaZ<monday
VhXc<mone*
VgYc<money
aeYX<mong
WgYa<moni*
XfYa<monitor
adZZ<mons*
cdXY<mont*
ccYY<month
caZZ<monthly
WgYa<months
XfaY<morn*
YeaZ<morning
Wfaa<mort*
Wfaa<mortgage
WcgW<mot
dZaZ<moto*
dZaZ<motor
Wfaa<move*
XhYZ<movi*
WhZY<movie
XdXd<mowe*
aeZX<mower
cXYd<mua
cdZX<muc
YdZa<muff*
YdZa<muffin
faXY<mui
VhZa<mum
lVZV<mung
caXa<muoi
RjYd<muon
ZeZY<muon*
ZeZY<muong
WhZY<muse*
XhZY<museum
eeYV<my
XfZZ<myse*
XfZZ<myself
ecZV<n
VhYa<na
XeaZ<nach*
XeaZ<nachos
WgZZ<nail*
VhZZ<nails
iZVY<nam
YeaY<nan
fZXZ<nang
Weaa<nanh
bbaY<nap
WhZZ<napp*
WgZZ<nappies
faYX<nay
jUaX<need
XhZX<need*
YgZY<needed
WgaZ<needles
eaaW<neig*
Xeaa<neighbour
fYaX<neighbours
gWaY<nem
VhZa<nen
XgZZ<net
Xeaa<netf*
Xdaa<netflix
faYY<new
bdXZ<ng
hZZV<ngan
eWaa<ngan*
eXaa<ngang
lXVX<ngay
daYZ<nghe
eYaY<nghe*
daaX<ngheo
fdXV<nghi
dcYX<nghi*
ZdYa<nghiep
aeYY<ngo
ecWY<ngoa*
ecWY<ngoai
acYZ<ngot
iWZX<ngu
eZaX<ngua
YZcc<nguo*
XYdc<nguoi
ZfXY<nguy*
afXY<nguyen
ZcXc<nha
hWZY<nhac
YYZe<nham
cdXY<nhan
caZa<nhan*
dcZW<nhap
cdZW<nhat
VeYe<nhau
eZaX<nhay
WfZZ<nhi
fZYZ<nhie*
ZcaZ<nhiet
fWaZ<nhieu
eaaW<nho
YgYY<nhot
ebYX<nhua
XeZa<nhuo*
Xdaa<nhuom
gZXZ<ni
Xdaa<niec*
Xdaa<niece
UfeX<nigh*
ViYZ<night
Vafa<nights
iZWX<no
bcZY<noi
WgYa<non
jUYZ<nong
ZfZY<nood*
YfYY<noodles
ZfYZ<nop
gYXZ<not
VgZZ<note
dcXY<now
WaZf<nu
ViYa<nua
kWYX<numb*
kVYX<number
ahYV<nuoc
dcYX<nuon*
dcYX<nuong
ZcaZ<nurs*
dZaZ<nuts
YaWg<o
VgaZ<oc
kVUb<of
UjYZ<off
iUYa<offe*
gWYa<offering
UgXd<offi*
UfXe<office
bfXX<oil
faYY<old
eZaX<om
jSVe<on
afXZ<one
XgYa<ones
edWX<ong
bdYZ<onio*
ccXZ<onions
VfYc<onli*
VgXc<online
hZXY<only
WfZZ<op
iWYY<orde*
gXZY<order
WeeX<ot
fYYZ<othe*
fYYZ<other
gYZX<our
abWd<out
kVYX<over
XcXd<over*
XbYe<overtime
fYYY<p
VjWa<pack
bdXZ<pack*
Xdaa<package
YfYa<packs
VhZZ<pads
UhZa<paid
ahXX<pain*
ZfYY<paint
WedY<pair*
WedY<pairs
ZdZZ<pan
daaX<pana*
daaX<panadol
ViYa<pane*
WgZa<panel
bfXX<pape*
beXY<paper
Xdaa<para*
Xdaa<paracetamol
XeZa<parc*
ZeYZ<park
YiXX<park*
YiXX<parking
ZfYY<part
WhXa<part*
XfYZ<parts
WkWY<pass
UedZ<pass*
hVZZ<past
acaZ<past*
WYag<pate
WfZa<patr*
Zcaa<patreon
gZXY<pay
WeZa<payc*
WeZa<paycheck
UhZZ<payi*
UhZa<paying
ZgYX<paym*
ZgYX<payment
VfZa<payo*
WfZa<payout
eUXf<pays
WfYa<pcs
cZZZ<pell*
cZaZ<pellets
WfZa<pens
Xdaa<pens*
Xeaa<pension
UeXf<peop*
UfWf<people
WfZa<perm*
WeZa<permit
bcYZ<pers*
ccXZ<petr*
WhYZ<petrol
fXYZ<ph
bdZX<pha
WgaY<pham
adYZ<phan
ZdZY<phao
caaY<phar*
bbaY<pharmacy
XgaY<phat
ceXY<phe
faYX<phi
XeaY<phie*
Wfaa<phieu
ZgXZ<phim
YhZX<pho
eZdU<phon*
YgYY<phone
fXdV<phong
beZW<phot*
bbaX<photo
WhZY<photos
bdZX<phu
dcYX<phuc
beYY<phuo*
ZfYY<phuong
VgYa<phut
adZY<pick*
XfaY<picks
XeZa<pie
XgYZ<piec*
ZeYZ<piece
WfZa<pier*
afXY<pill*
bdYZ<pillows
ZhZW<pin
YeZZ<pint
XfYa<pint*
XfXa<pints
ddXX<pitc*
ddXX<pitch
VjXZ<pizz*
WiYZ<pizza
XeYa<pizzas
XgYZ<pk
Weaa<plac*
Xdaa<place
UhWd<plan*
XgYY<plants
afYX<plas*
WgaY<plasters
eVeW<plat*
WgZZ<plate
iVaY<platform
YbeX<play
fXaZ<plot
cZaY<plug*
caaZ<plugs
WfZa<plum*
XeZa<plumber
XjYW<plus
YeZZ<pole
XhYY<poli*
XhYY<polish
ZeZY<pood*
ZdZZ<poodle
XfZa<popc*
XeZa<popcorn
gaWY<port
Uccc<port*
XgZZ<post
YcXd<post*
caaY<postage
XeaY<pot
caaY<pota*
eYaY<potatoes
adYZ<powd*
adYZ<powder
XeZa<powe*
XeZa<power
YdZa<prem*
XeZa<premium
ZbeW<pres*
WZfa<prescription
YfYZ<present
iWYZ<pressure
XeZa<pret
dbYZ<pric*
eZYY<price
afYX<prin*
bcaX<printing
Xeaa<priy*
Xeaa<priya
XfYa<priz*
WgYa<prize
gYXZ<pro
adZY<prot*
iWaV<ps
WZZg<pub
hXZX<pump
YgYX<put
kWZU<q
gbWY<qua
fcXW<quan
fZZX<quan*
fZZX<quang
Weaa<quar*
Weaa<quarterly
YgYY<quat
ZdZZ<quay
eaWZ<que
aYdZ<quoc
Ycaa<quol*
Ycaa<quolo
iTaa<quot*
iTaZ<quoted
gaaT<quy
XfXa<quye*
XfXa<quyen
dfXV<r
cdXX<ra
WbfY<rac
adZY<rach
XeZa<radi*
WfZa<radio
afZW<raff*
ZgZW<raffle
cbZZ<ram
adZY<rame*
adZY<ramen
gWYZ<ran
TlZY<rang
WdeY<rate
UkXZ<rau
YfaY<ray
XeZa<reba*
XeZa<rebate
YfYZ<rece*
TjZZ<received
XgYZ<recert
Weaa<reci*
Weaa<recieved
VgZa<reco*
Wfaa<record
YeaY<redb*
YeaY<redbull
cZaZ<refi*
WfZa<refr*
WfZa<refresher
YfZY<refu*
YdZZ<refund
Uhaa<refunded
VgZa<regi*
VgZa<registration
acaY<rego
cZaZ<reim*
XfZZ<remo*
cbYZ<rene*
dbYZ<renewal
SkXb<rent
bdYY<rent*
bdYX<rental
XiYX<repa*
VhYZ<repair
XgZZ<repairs
WgaZ<reso*
WfaZ<resoled
WgaZ<rest*
Weaa<restock
YiYX<retu*
YiXX<returned
hVaX<revi*
hWZY<ri
XeaZ<ribb*
XeaZ<ribbon
YhXY<rice
WgYa<ride*
caYa<rien*
caYa<rieng
VbZf<rieu
fXZY<robu*
dYaa<robux
dbYY<roi
YgYZ<roll
VkYX<roll*
XhZY<rollers
WhZY<rolls
ZdaY<rom
fWaZ<rong
lWXW<room
WgZZ<rope
XgYY<roun*
XhYY<round
gWZZ<rout*
hWZZ<route
Xdaa<roya*
Xdaa<royalties
XfZY<rubb*
faYY<rug
UjXa<run
bbaY<rung
adYZ<ruoi
Xdaa<ruou
fbXX<s
gYYY<sac
cdXY<sach
TkZY<sala*
Ycaa<salad
Ycaa<salaries
TkZY<salary
jVZX<sale
ZeZX<sale*
YfZY<sales
Xdaa<sall*
Xdaa<sallary
Xdaa<salo*
Vfaa<salr*
Vgaa<salry
XfaY<salt
daZZ<sam
edYV<san
ZfXY<sand*
WhYZ<sandwich
XfYZ<sandwiches
XgVc<sang
YfXa<sanh
afXY<sao
YeWc<sat
WfZa<satu*
WgZa<saturday
ddWY<sau
WgaZ<sauc*
WfZZ<sauce
YZeZ<saus*
caYZ<save
cdYX<save*
caZZ<saved
Vgaa<savi*
Vgaa<savings
daZY<say
kTYZ<says
WcdZ<scar*
XeZa<sche*
Xdaa<scheme
Vbbd<scho*
Weaa<scholarship
Wabd<school
YZeZ<scoo*
YZeZ<scooter
VhZY<scra*
ecYW<scre*
gWaY<screen
XfZZ<screenwash
Weaa<seas*
eaYY<seat
YeZZ<seat*
daXZ<seco*
eYaZ<second
XfaY<seed*
QlZZ<sent
Xeaa<sep
ccYZ<serv*
ccYZ<service
ccZX<sess*
eZaX<session
aadX<set
XeZa<shak*
XeZa<shake
afZW<sham*
aeZW<shampoo
VddZ<shar*
WjYX<share
ZfYX<shee*
bcZX<sheets
YfZZ<shif*
adZZ<shift
beZW<ship
ZfYY<shir*
bcZY<shirt
WgZZ<shirts
UjZY<shoe*
UjZY<shoes
aeXY<shop
dbYX<shop*
eZaX<shopee
TjZZ<show
XgZZ<side
XeZa<sign*
aeZY<sili*
afZW<sim
gVaZ<sinc*
gVaZ<since
ceXW<sinh
WfYa<sip
dYaZ<sis
Xeaa<sist*
Xeaa<sister
gXYZ<site
YeaZ<sitt*
XeaZ<sitter
qSYU<size
WhYY<skat*
ZfZX<slee*
ZeZX<sleeves
eZaX<slep*
eZaX<slept
eXZa<smok*
adYY<snac*
WhZY<snacks
fcUZ<so
ViYY<soap
ViYY<sock*
ViYY<socks
WgZZ<sofa
YdZa<soft*
WYdc<sold
dZaY<som
bdZX<son
gXYZ<sot
XhZX<spen*
YhYX<spent
iVZZ<spf
gXZZ<spli*
gXYZ<split
VhZY<spon*
ViZY<sponges
WgZa<spot*
WfZa<spotify
cbYa<squa*
gXZY<st
fZZX<stag*
gYZX<stage
XfaY<stal*
XfaY<stall
ZgXY<stam*
afXX<stamps
fYaX<star*
gVaZ<starts
daYZ<stat*
dZZa<station
YhYX<stic*
WgaY<stickers
fXYZ<stil*
gXYZ<still
YdaZ<stin*
YdaZ<sting
Weaa<stip*
Weaa<stipend
gXaX<stor*
gXaX<story
VjXZ<stra*
bcaY<stre*
daaY<stream
YhXY<stri*
VhZY<strings
dYZa<strips
eWdX<stud*
fYZY<studio
XeZa<stuf*
XfZa<stuff
gYZX<su
YeWb<sua
beWZ<suat
WfZa<sub
UgdX<subs
Wfaa<subs*
Vfaa<subscription
ZeXZ<suga*
ZdZZ<sugar
YfXa<sugars
Xeaa<suit
WhZY<suns*
WgZY<sunscreen
ZcaZ<suoi
adYZ<suon
acYa<suon*
acYa<suong
bdYZ<supe*
VjYY<supp*
ViZY<supplies
XeZa<support
WjYY<surv*
WhZY<sush*
WhZY<sushi
ZcaY<sv
XeZa<swee*
WhYZ<swim*
WhYZ<swimming
XdZa<syru*
YdZa<syrup
hcYT<t
bcZX<ta
dbZY<tabl*
cbZY<table
cZZa<tablets
XfZZ<tac
aeZX<tai
fWaZ<take
ceXW<take*
WhZZ<takeaway
iWZX<takes
WgYZ<taki*
XgYZ<takings
hZWY<tam
hYXY<tan
gZdT<tang
cZZZ<tao
cdZW<tap
ViZY<tape
ViYa<tat
TlXZ<tau
YgZX<tax
Xdaa<taxe*
Ydaa<taxes
VjZX<taxi
WiYY<tay
afXY<te
SlYZ<tea
Xeaa<teac*
ZgXY<team
eYYa<ten
Xdaa<tena*
Ydaa<tenant
cZaZ<tent
cZaa<teo
Xdaa<tesc*
Xdaa<tesco
WiYY<test
bgXX<tet
ZdaY<text*
acaY<textbook
eaXY<th
XgZY<thai
eaYZ<than
gbXW<than*
gbXV<thang
fXaY<that*
fXaY<thats
iVXa<thau
gXZX<thay
hXZX<the
VgWd<them
ZiXW<then
VgZa<theo
TjXc<ther*
XeZa<therapy
WhZY<there
WjZW<thi
bcWc<thie*
YhYX<thien
gaXW<thieu
fXaZ<thim
cbYZ<thin*
ViYZ<thing
ViYZ<thit
fbXW<tho
cbYZ<thoa*
caYZ<thoai
lQZZ<thoi
XeZa<thom
YfYY<thre*
Xdaa<thru
fZbW<thu
faYY<thua
ZeZZ<thua*
aeZY<thuat
dXfV<thue
hYXY<thun*
hYXY<thung
adYZ<thuo*
cbYZ<thuoc
WhZY<thuong
fXZZ<thur*
eWaa<thursday
XgaX<thuy
Tead<tick*
UlXY<ticket
Vbbe<tickets
fXaY<tiem
adZY<tien
ZgWZ<tien*
ZgWZ<tieng
ZeYZ<tieu
aeaW<tigh*
aeaW<tights
bdXY<tikt*
ccYY<tiktok
jVYY<til
eZZY<till
dWXe<time
Xdaa<tin
jWYW<tinh
TlZY<tip
ViZY<tipp*
ViZY<tipped
UkYY<tips
XfZZ<tire
Xdaa<tith*
Xdaa<tithe
dYaZ<tncn
kZTX<to
gaXY<toan
XfZZ<toas*
VdfY<toc
WcgW<toda*
WcgW<today
ZcWe<toi
VaZf<toll
WddY<toll*
WddY<tolls
deYW<tom
ccZX<toma*
UhZa<ton
bcXa<tong
WhYZ<toni*
WgYa<tonight
Udca<took
XfZY<tool*
WgZY<tools
Vfaa<toot*
dcYW<top
bcZY<tort*
bcZY<tortillas
VhYa<tota*
VhYa<total
ZYYe<tour
afXZ<towe*
bdXZ<towels
WiYZ<toys
gXaX<tr
UkYY<tra
aZXf<trai
WgZY<trai*
XgZY<train
gZZW<tram
cZZa<tran
ZdWc<tran*
cfYW<trang
XeYa<tranh
eXaa<transfer
SjZZ<transferred
YYZe<translation
adYY<tray
Vgaa<trc
gZZV<tre
XeaZ<trea*
dYaY<tri
daaX<tric*
cbaX<trich
kXaT<trie*
kWaT<trieu
XeZa<trin*
XeZa<trinh
fXZZ<trip
ZfZW<tro
XfYa<tron
iVZY<tron*
iVZY<trong
WgYa<trou*
WgYa<trousers
baaY<trow*
caaY<trowel
dXWe<tru
XiYX<trua
adYZ<truc*
adYZ<truck
ebWZ<trun*
ebXZ<trung
beWZ<truo*
cdWZ<truoc
Vfaa<truong
kVVZ<tu
ebWY<tuan
aeYY<tube
Wfaa<tuc
fXaZ<tues*
iWWZ<tui
eaYY<tuoi
eZYY<tuon*
eaZY<tuong
iVaY<turn*
acaZ<tuto*
cbXa<tuyp
YgYY<tv
ZfZX<twin*
bcZY<twins
WfZa<two
cZZa<tyre
WhZZ<tyre*
WgYZ<tyres
iWZX<u
WgZZ<uber
bdaW<ui
XgYZ<umbr*
XgYZ<umbrella
WfZa<uncl*
XfZa<uncle
hWYZ<unde*
hVZZ<under
aeZX<ung
dYaZ<unif*
dYaZ<uniform
hZYW<unit
gXaX<uon
daYZ<uong
fbXX<up
XeZa<upgr*
YdZa<upst*
YdZa<upstairs
UlWa<us
YfZZ<used
Xdaa<usua*
Xdaa<usual
daZY<v
WgWc<va
VWff<vai
gaZV<van
fcXX<vang
afYX<vat
WhYY<vay
eZYZ<vbuc*
dZYZ<vbucks
ccXZ<ve
XiYX<vege*
WiYX<vegetables
dZaY<venu*
cZaY<venue
WiZY<vet
hXXZ<vi
Weaa<vica*
ZZZd<viec
gdWW<vien
YfXa<vien*
fYXa<viet
Weaa<viet*
Wfaa<viettel
Ycaa<visa
VhZZ<visi*
dcYY<vit
UiZZ<vita*
VhZZ<vitamin
WfZZ<vitamins
Weaa<vk
gXZY<vn
eXaZ<vnm
WjZW<vo
haXW<voi
XfYa<von
fZZY<vong
eYaZ<vot
UfXe<vu
ZcaZ<vuon
Xdaa<vy
gaXX<w
ZeaY<wage
VhZZ<wage*
VhZZ<wages
ccYY<wais*
Wacc<walk*
cXZc<walked
WdeY<walker
XbZd<walking
XeZZ<wall*
XeZZ<wallet
jVYZ<want
iXYX<want*
bcZY<wanted
kTZY<wants
dfVX<was
UlZW<wash
WbYf<wash*
WaYf<washed
VhZZ<watc*
VhZZ<watch
cdYX<wate*
cdXX<water
ZfZX<wax
caZZ<wedd*
daZZ<wedding
YddW<week
VgYa<week*
Vfaa<weekend
YeYa<weeks
XeZa<well*
XeZa<wellies
eZYY<were
WfZZ<west*
gXXZ<what*
hWZZ<whats
caZa<wheels
ccaW<whey
XiYW<whis*
WfaZ<wife
VeXd<wifi
ZeXa<win
UmXX<wine
ZfZX<wipe*
ZeaX<wipes
acZZ<wire
edYV<with
Xeaa<with*
dZaY<wk
XfYa<wks
beXZ<won
XiZX<wool
WhZZ<work
cdZX<work*
Xeaa<worm*
cFjk<x
YfZZ<xa
UiZZ<xach
faZW<xam
agXY<xang
fYaY<xanh
YfdU<xe
XeZa<xeo
XdYc<xi
XeZa<xich
VgZa<xin
YeZa<xl
WfZa<xoay
ahXW<xoi
adZY<xom
fcZT<xong
gXZX<xop
hVaY<xuon*
hVaY<xuong
dZaY<xuye*
dZaY<xuyen
Xdaa<y
aeaX<year
dcXY<yen
fYaX<yeu
YjZV<yoga
Wfaa<zorb*
Wfaa<zorblax
ZeYZ> ! !
TnXX> # #
fXaZ> # ,
eYaZ> # -
ieWS> # .
WgZZ> # and
eYaZ> # aud
cZaZ> # ban
eaYY> # cai
gXZZ> # cay
cZaY> # d
dYaZ> # dong
fXaY> # gb
fXaY> # h
iXZW> # k
fZYY> # kg
mRXZ> # ly
cZaZ> # n
iVZY> # ngan
iVaX> # nghin
UkWa> # nguoi
hXXa> # thang
lTXZ> # to
lTZW> # tr
iWaW> # trieu
gWZY> # x
jWXY> $ #
kTaW> % #
gWaY> % ,
jVYY> % .
gXaY> % =
iUaY> % con
fXaY> % duoc
gWaY> % la
fXaY> % of
hXYZ> % off
YfYZ> ( #
WgaZ> ( goc
XeaZ> ( was
WgaY> ( were
ebWY> ) .
XjXX> + #
XfZZ> + a
Xeaa> + com
ZdaZ> + dien
ZZeY> , #
fYaX> , $
UlYX> , a
VhZZ> , an
UiZZ> , and
VgZa> , ao
bbYa> , ba
Ydaa> , baby
TiZa> , ban
TkYZ> , banh
QlZa> , bao
WfZa> , bi
XeZa> , bia
VgZZ> , bim
WgYa> , bong
TiZa> , bot
XeZa> , bread
gXXa> , bring
XeZa> , bus
UiZZ> , ca
WgZY> , cat
VgaY> , cf
WfZa> , chan
XeaZ> , cheese
cbZY> , chi
gXXa> , co
WfaZ> , coffee
UfeX> , con
VhYa> , cong
UhZa> , dau
XeZa> , di
SjZa> , dien
YeZa> , dinner
VgZa> , do
fXYa> , dong
XeZZ> , drinks
acZZ> , dua
ZdaZ> , em
bcZZ> , forty
UjYZ> , gao
WgYa> , gas
caZa> , gave
ViYZ> , giay
WfZa> , goi
WgYa> , grab
TiZZ> , gui
YYZf> , half
WfZa> , hanh
UiYa> , he
Weaa> , his
ZeZZ> , hoa
VgaZ> , hoc
WeZa> , hoi
dZZZ> , i
WgZa> , internet
VhZa> , keo
VjYY> , khach
VgZZ> , lau
VgZa> , me
XeZa> , medicine
faYX> , moi
VgaZ> , mu
Ugaa> , mua
Vfaa> , my
caZZ> , new
YeYa> , no
VhaZ> , noi
TjXa> , nuoc
VgZa> , ong
TiZZ> , paid
XeaZ> , paint
YeZZ> , petrol
fWYa> , phan
WfYa> , pho
Wfaa> , phu
VgZa> , quan
WhZZ> , quat
WfZa> , quy
UjYZ> , rau
WfZa> , rua
ZfYZ> , she
VgaZ> , ship
WfZa> , sieu
XfZa> , soap
UjYZ> , sua
dZYa> , t
XfZZ> , takeaway
XgXa> , tap
UhZa> , taxi
XfZZ> , tea
WfZa> , thang
Xdaa> , thay
YhYX> , the
UjYY> , then
cZcY> , they
WgZa> , thit
VgZZ> , thue
VhZZ> , thuoc
UjZY> , thuong
TiYa> , tien
XgZZ> , tips
iUYa> , tong
XfZa> , toys
TlXZ> , tra
XfaZ> , trai
VgZa> , trung
TiZa> , truoc
XhYY> , two
XgXa> , used
XeZZ> , va
VfZa> , vang
SlZZ> , ve
caZZ> , vo
WhYZ> , was
ccYY> , water
YdZa> , wine
VgaZ> , xang
fYaW> , £
gYaX> - #
eaYY> . #
ZcaZ> . .
WfZa> . a
VgZa> . i
eaXZ> . im
VWja> / buoi
hVYa> / h
bYcZ> / kg
eTeZ> / ky
iUYa> / ly
eYYa> / mo
WiWb> / nam
dUgX> / ngay
aVhY> / nguoi
Rfea> / thang
kVaV> : #
mZUV> = #
eUXf> a #
WddX> a bag
XeZa> a burger
XhYY> a charger
WiYY> a concert
WgZZ> a course
WWgc> a day
XfYZ> a donation
hVZa> a gallon
VXkZ> a head
XgaY> a hotel
XeZa> a lamp
fbWX> a month
XfYa> a movie
WfZa> a museum
XgYa> a new
bSjY> a night
WiZY> a pizza
XgYZ> a sandwich
iXXY> a week
gXaY> adults #
XeZa> after fees
Weaa> after tax
caZZ> after the
eYZZ> again .
aeXZ> all in
WgZZ> also a
UiYa> altogether .
fXaY> am #
hXZX> am ,
jWYX> am .
hTdX> an hour
ViYZ> an sang
WfZa> an tet
WfaZ> an trua
XgYZ> an umbrella
WfZa> an vat
WhXa> an voi
biVW> and #
WlYV> and a
YdZZ> and an
XeZZ> and books
XfaY> and childcare
YdZa> and games
VhYZ> and i
Weaa> and it
XeZZ> and maria
ViYY> and my
YeZY> and noodles
WfZa> and one
YeaZ> and socks
WfaZ> and sushi
UlYX> and the
eUYe> and they
cWZe> ao ,
ZeZZ> ao khoac
VWfe> apiece .
TUbm> at #
ddYW> at the
iUaY> b #
XgaX> ba #
Wfaa> back ,
WhYZ> back .
SjZa> back for
XfaZ> back from
Wfaa> back on
daYY> bag #
lUZV> bags #
aVfa> bags of
hXaW> bai #
XYYh> balls at
jVaW> ban #
cdaW> bananas #
SlXZ> bang .
fWaY> banh #
YcaZ> banh kem
WfZa> banh mi
oRbU> bao #
WhZY> bao hiem
jWaV> bat #
iXaU> bat bun
WfZa> batteries #
kUbV> be #
VbYg> beer #
caaY> beers #
fXaX> beers for
adYZ> bia #
iWaW> bich #
fXaY> bieu #
YdZa> bim #
gWaY> binh #
lTaW> bo #
hYaV> bo ao
Wfaa> bob .
UiYa> boi #
eYZY> bong #
ViZY> bonus #
hWaX> books #
WfZa> bot giat
fYaX> bottles of
ZeZY> bowl #
fbYW> boxes #
WXga> boxes at
WfaZ> bread #
VhZZ> breakfast #
XeZZ> brushes #
gXaW> bua #
fWaZ> bugs .
WgZZ> bun bo
pUaS> buoi #
ZWaf> buoi ,
aXZe> buoi .
hXXZ> bus #
hUaZ> but didnt
XeZa> butter #
hWYZ> by #
cbYZ> by the
ceZV> ca #
VhYa> ca chua
WgZa> ca phe
WjWZ> cab #
Xdaa> cafe .
qPaU> cai #
bVZg> cai ,
XXZh> cai .
bWZe> cai ao
gYaV> cai but
hXbW> cai cho
aeaX> cai dam
XWZh> cai x
WfaZ> cake #
WfaZ> came back
TiaZ> came in
ceaU> can #
fZaW> can cam
XhZY> candles #
ZeZZ> cap #
XhZY> car wash
XgZZ> card #
WhZY> carrots #
ViYZ> cash .
WgYa> cash in
WhZY> cat food
Vfaa> cat toc
lTaV> cay #
eYYa> cay .
faZV> chai #
cdaV> chai nuoc
VgZa> chan .
iVbW> chi #
Vgaa> chi tieu
jXbU> chi vang
gXaX> chia #
fXaY> chiec #
gWaY> chieu #
ThZa> chieu nay
iYYW> cho #
XeZa> cho an
WfZa> cho ba
Weaa> cho banh
gWaY> cho be
bcZY> cho co
adaX> cho con
Xdaa> cho dau
XfaY> cho gao
XfZZ> cho giay
XfYa> cho hoc
Xdaa> cho karaoke
Ycaa> cho kem
acaY> cho khach
Xdaa> cho kham
TjZa> cho minh
XeaZ> cho nuoc
Wfaa> cho ong
XeZa> cho sach
XeYa> cho ship
Xdaa> cho sieu
XfYa> cho sua
XeZa> cho thay
cZaZ> cho tien
XeZa> cho tra
Ydaa> cho trai
Xdaa> cho vo
Ydaa> cho xe
WhZZ> chu nhat
gWaY> chuyen #
caaY> chuyen khoan
XgYZ> cinema tickets
iWZX> cm #
hWaX> coc #
hXaV> coc che
adZZ> coffee #
fVaa> coffee .
kVaV> coffees #
lVaU> con #
gWaY> con /
VhaY> con an
gYaW> con ga
fYaW> con heo
eaaW> cong #
aZac> cong x
hVZZ> ct #
iVaX> cu #
gZaV> cu hanh
YdaZ> cua con
hVbX> cuoc #
iWaW> cuon #
hVaY> d #
dYaZ> da ve
aiVX> dai te
XfaZ> dau #
ZeYZ> dau goi
adaX> day #
fYZX> day .
Xeaa> daylight robbery
jWaV> days #
dXYc> days ,
aTcg> days .
nUaU> days ago
UXef> days at
iWYX> dc #
VgZa> de mua
eYaZ> degrees .
eWaZ> degrees in
mUaT> dem #
WhXa> deposit .
WfZa> deposit for
ZgWZ> di #
ViZZ> di cho
Weaa> di choi
eYaY> di da
fWaZ> di kham
eZZY> dinner #
gWYZ> divided by
hYXY> do #
ZhXX> do .
XfYa> do choi
Vfaa> do xang
YgYY> dog food
cdaV> doi #
jVaW> don #
gXaX> done ,
hWaX> dong #
dZYZ> dong hoc
daZX> dong tien
UiZa> down for
XfaY> down from
aZeX> dozen eggs
aiaT> dua #
dWZd> dua .
YeaY> dua minh
XXag> dua moi
UiZZ> dua to
kUaW> duoc #
ZZiU> each ,
SSoc> each .
ZXiW> each for
iXXX> each way
hZXY> eggs #
fYaX> eggs ,
bcYZ> entry #
Vgaa> etsy .
XgYZ> even .
Weaa> every month
Xeaa> expense .
ViZY> extra .
iUZZ> f #
lUXY> feb #
eWaa> fever .
eYaY> fifty five
iWYY> film #
XfYa> fitted .
XeZa> fitting #
jdUU> for #
ceXW> for a
XeZa> for an
WfaZ> for baby
VgZa> for batteries
XfZZ> for beer
Xeaa> for books
WgYa> for both
WfZa> for bread
Weaa> for breakfast
VgaZ> for cake
VgaZ> for car
Xeaa> for cat
YdZa> for cheese
XfaZ> for childcare
Xeaa> for chocolate
Ycaa> for christmas
WgaY> for cigarettes
WfZa> for cinema
cZaZ> for cleaning
XeZa> for clothes
Wfaa> for coffee
Weaa> for curtains
XeZa> for detergent
Weaa> for diapers
XeZa> for dinner
Ugaa> for dog
Weaa> for drinks
WfaZ> for electricity
Ycaa> for extra
Weaa> for flowers
caZZ> for food
Xeaa> for freelance
WgZa> for games
Xdaa> for gardening
VgZa> for gas
Xdaa> for glasses
WfZa> for groceries
Ydaa> for headphones
Weaa> for helping
ViZY> for her
adYZ> for his
Weaa> for ice
VgaZ> for insurance
VfZa> for it
Xeaa> for laundry
dZZZ> for lunch
WfZZ> for makeup
XdXd> for me
Vfaa> for meat
XeZa> for milk
SkZZ> for my
XfaZ> for noodles
Ugaa> for october
Xdaa> for paint
Wfaa> for parking
XfZa> for petrol
Xeaa> for rent
Vfaa> for repairs
WfZa> for rice
Xeaa> for school
Xeaa> for shampoo
VhYZ> for shoes
XeZZ> for snacks
VgaZ> for soap
Xdaa> for socks
XeaZ> for stamps
XeaZ> for sushi
YdZa> for swimming
WhYZ> for takeaway
Ydaa> for tea
Xdaa> for teaching
aebV> for the
caZZ> for this
XeZa> for toilet
Xeaa> for tools
XfZa> for toys
bcYZ> for two
Wfaa> for vegetables
Xeaa> for vitamins
Vfaa> for water
XfZZ> for wine
Ycaa> for work
Weaa> for yoga
fYXZ> from #
TjaY> from a
WfaZ> from anna
Wfaa> from cleaning
Weaa> from delivering
Xeaa> from dog
Weaa> from freelance
WgZZ> from grandma
WeaZ> from huy
XfYZ> from kevin
gXZZ> from last
Wfaa> from linh
XfZY> from maria
UiaZ> from me
WgYZ> from mom
UiZa> from mum
SpXW> from my
WgZZ> from priya
XfZZ> from sam
TiaZ> from selling
Uhaa> from side
Weaa> from teaching
ZfYY> from the
Wfaa> from them
WfaZ> from tom
Wfaa> from tutoring
Ydaa> from work
XfZZ> fuel #
XfaZ> fuel .
lTZY> g #
dYaZ> gac cho
eYaY> game #
bdZX> games #
XfZa> gao #
WgaY> gas #
adZY> gave me
faZW> gb #
lTZX> gia #
nPZZ> giam con
RlaY> giam tu
VgZa> giay #
Xeaa> giay ve
gXaY> gio #
iVZY> gio sang
eaaW> glasses #
XgZZ> gloves #
gYaV> goi #
ViYa> goi dau
hXaW> goi mi
fWZa> goi ve
TjZZ> gone .
eYaY> gop #
fYYZ> got #
WfZZ> grab #
aeYY> gui cho
ViYZ> gui xe
nTZV> h #
mTWZ> h .
gWaY> h chieu
dYaY> h duoc
lUaW> h sang
gWZZ> h toi
WjXY> hai nguoi
hXaW> hai tram
eYaZ> hai trieu
jTZZ> hang thang
dZZY> hay #
XeZa> headphones #
nSZW> het #
WfZa> hic .
fXaZ> hip #
WgZZ> hoc phi
caXa> hom nay
WhXZ> hom qua
VgZa> hom thu
Wfaa> home to
fSac> hop #
kWbT> hop sua
gXaX> hour #
cXgV> hours #
lYZS> hours ,
iXaW> hours .
ZXYg> hours at
lVaU> hrs #
iYaU> hrs ,
bXYd> hrs .
WYah> hrs at
jWaU> hu #
fXZa> huhu .
UhaZ> i lent
TiZa> i owed
WgZZ> i paid
XeZZ> ice cream
bdZX> ice creams
fXYZ> if i
faYX> in #
UiYa> in .
Xeaa> in coins
WfZa> in hand
acZa> in it
Vfaa> in lottery
TjZZ> in my
WgYa> in quarters
YeWc> in the
TkZY> in tips
XgYZ> in total
iVaX> inch #
Wfaa> income from
WhaY> instead of
Xdaa> interest .
VhZZ> internet #
Xeaa> internet .
UhaZ> into my
VhZZ> into the
Weaa> invoice paid
cdZW> jars #
aXhW> jars at
gXaW> k run
fYaX> k tv
XfZa> kem danh
oQZX> kg #
ZZfY> kg ,
hYYX> kg .
hWaX> kg gao
eXaZ> kg roi
aYXf> kg x
gWaY> khach #
gWbX> khach ,
aeXZ> khach lay
Vgaa> khach san
Xeaa> kham rang
VgaZ> khoa hoc
iUaX> khoi #
ViYY> khoi thoi
fZXZ> khu hoi
jUYZ> khuyen mai
eXZb> kids #
cXYd> kids ,
iVZX> km .
nTaU> ky #
XXZg> ky ,
hWaY> ky .
gWaY> ky duoc
VhYZ> ky han
gXaX> ky roi
VgaZ> kč .
nSZX> l #
hWaW> la #
iUYa> la bao
UiZY> lai #
aZZc> lan #
dUZe> lan .
iWaW> lang #
iVZY> last month
TkYY> last night
iWYX> lb #
eYZZ> lbs #
cdYX> li xi
VeYd> limes #
mSaV> lit #
cVZe> litres #
WgYZ> litter #
iWaW> lo #
iWaX> loc #
WhaY> lol .
kVaW> lon #
gYaW> lon bia
edXW> luc #
WgaY> lunch #
cbYZ> lunch .
gXaX> luot #
kVaW> ly #
hYaV> ly ca
gYaX> ly tra
fYXa> ma chua
hXaW> mam #
hWaY> mat #
iVaX> mau #
ZdZZ> me #
afaW> me chuyen
cUae> me con
fYaX> met vuong
jVaX> mieng #
eYZZ> miles #
hXYY> min .
dbXZ> minutes .
jUZY> ml #
jUYY> mm #
afZX> moi #
iXYX> moi dua
hWaW> mon #
Wfaa> monthly .
fXaX> months #
eYaX> months .
fWaZ> more shifts
gZVa> mot ky
dUeY> mot nguoi
VhXa> mot thang
gYaW> movie tickets
XgYa> mu bao
Vgaa> mua nuoc
Vfaa> mua sua
Ydaa> mua thuoc
VhZZ> muc #
fYaW> mui #
fWaZ> muon #
YeZZ> muon hoi
ZcZZ> my pham
ecXX> n #
jVaV> nam #
eYZY> nam ,
gXZY> nam .
YfZZ> nam nay
WfaZ> nappies #
Vfaa> nasi lemak
eYaY> nay #
hWaX> nd hand
eZaX> nd place
Weaa> net .
XhZY> new tyres
kYZT> ngay #
hYaV> ngay ,
bVYg> ngay .
YXaf> ngay cong
gXZY> ngay nua
hUaZ> ngay qua
gWaY> ngoai #
oWaQ> nguoi #
kYZT> nguoi ,
TbXj> nguoi .
nUbS> nguoi het
UZah> nguoi x
WgYa> nha .
TiZa> nha ban
hXZX> nhan #
eYaY> nhan luong
YeYZ> nhe .
bVae> nights #
bYZc> nights ,
caZZ> nights .
VYZi> nights at
gYaW> nights on
VhaZ> noi com
fYaX> nop #
beYX> now ,
hVYZ> now .
ahWX> nua .
ViYa> nuoc #
Xeaa> nuoc .
XeZa> nuoc mia
WfZa> nuoc ngot
ZfYX> o #
dTZf> o banh
ddaU> of #
caZY> of a
bXYf> of em
dbZY> of it
Tcec> of my
iYYW> of the
YWbf> of them
jTYa> of us
bdYY> off a
VgZa> off me
acZZ> off my
Vfaa> off the
hVZa> on #
WjXY> on a
YeZZ> on batteries
Xeaa> on books
XeaY> on bread
Xdaa> on candles
XeZZ> on car
Weaa> on cat
XfZZ> on childcare
dYaa> on coffee
XeZa> on drinks
XeZZ> on electricity
XfYa> on food
WfaZ> on friday
XeZZ> on fruit
Ycaa> on fuel
YeZZ> on games
XeaY> on glasses
caaY> on groceries
Xeaa> on ice
Tiaa> on lunch
XfZZ> on makeup
YdZa> on meat
Xdaa> on medicine
YeZZ> on milk
VhZa> on monday
hXYY> on my
YeaY> on new
XeZa> on noodles
YeYa> on parking
Weaa> on petrol
XeaY> on rent
YeZZ> on repairs
XeZa> on rice
ZeZY> on saturday
YdZa> on school
XeaY> on shampoo
YeZZ> on snacks
XfZZ> on socks
WgZY> on stamps
gWaZ> on sunday
XfZZ> on takeaway
YeZZ> on tea
bfYX> on the
VhYZ> on top
YeZa> on vegetables
XfZa> on vitamins
XeaZ> on water
Vfaa> ouch .
ddYX> out of
jVXZ> over #
lUaW> pack #
hXaX> packs #
ZYad> packs of
hVaY> paid #
VgZa> paid .
bXad> pairs #
hYaV> pairs of
XfYa> parking #
gWaY> pcs #
gXaW> pens for
gVfU> people #
dXXd> people ,
gWaX> phan #
VgaZ> phi chung
ecZV> phong #
iUaY> phut #
iWYY> phut .
eYaY> pillows #
ZfbW> pints #
dYaY> pizzas #
eYaX> pizzas for
gXZY> pk #
eYaX> plants #
bgWX> plus #
hXaW> pm ,
jWYX> pm .
WfZZ> popcorn #
iWZX> price ,
XfYa> q #
iVaX> qua #
ViYZ> qua .
Vfaa> qua sinh
hXaW> qua trung
daaX> quan #
VhZa> quan ao
WfZa> quay #
fXaX> quyen #
gYaW> quyen sach
fWaZ> r #
XeZa> rac #
WfaY> rau #
UjXZ> received .
adaX> reduced from
UedY> rent .
WfZa> return .
QmZa> roi ,
ZgXY> roi .
XeZa> roi nha
VhZZ> roi thuoc
WfZa> rua xe
gWZZ> s #
WfZZ> sac dien
jTZZ> sale con
XhZX> sandwich .
fXaY> sandwiches #
VhYa> sang nay
iWaW> sao #
eYYa> sau #
Xdaa> school supplies
gWbX> seats for
YeaY> second hand
Weaa> selling a
Vgaa> selling my
Wfaa> selling some
Weaa> selling the
ZXad> shares of
WfYa> ship #
Xeaa> ship .
fXaY> shirts #
WfZa> shoes #
jUXa> show #
VhYa> sieu thi
ZeZY> size #
cZZa> snacks #
cZZZ> so i
XeaZ> soap #
XfZZ> socks #
UhaZ> spent on
adZY> sponges #
XeZa> spotify #
gXZY> st .
adZY> stamps #
fXaX> stamps for
XeYa> sua .
VhZZ> sua bot
XeZa> sua dau
WfZa> sua xe
jWbV> suat #
gXbX> sugars #
hXaV> ta #
Weaa> tai nghe
iWZX> tam #
iVaW> tan #
VgaZ> tap gym
XfZa> tea #
hWYZ> th #
hWZY> th ,
jVYY> th .
deZU> thang #
baXc> thang .
caaY> thang nay
hWZY> thang nua
XfZZ> the bus
WhZY> the cao
XfYZ> the cleaner
XdZa> the dentist
Xeaa> the dien
XfaZ> the doctor
WgZZ> the internet
ZeYZ> the vet
eYZZ> thieu #
ViYZ> this afternoon
OnaZ> this month
bcZY> this morning
WhZY> this week
VgZZ> thit #
jUXa> thoi #
bcZX> thu #
VhZZ> thuc an
hWaW> thung #
gYaV> thung mi
VgZa> thuoc #
Ydaa> thuoc la
VhaZ> thuong #
abYb> tickets #
hYZX> tickets ,
cXab> tickets for
cbZY> tien an
Vgaa> tien ban
Weaa> tien banh
Ydaa> tien bao
Weaa> tien chan
Vgaa> tien chup
ViYY> tien cong
WfZa> tien di
Wfaa> tien dich
Vfaa> tien dien
Xdaa> tien giay
Xdaa> tien goi
dZaZ> tien grab
Xdaa> tien gui
Weaa> tien hoc
Ydaa> tien kem
YdZa> tien kham
Vfaa> tien lam
VhYa> tien mat
adaX> tien nha
VhYa> tien nuoc
Ydaa> tien phi
Xeaa> tien phu
VgZa> tien qua
WgYa> tien rau
Ydaa> tien sach
Xdaa> tien sieu
Xdaa> tien sua
Xeaa> tien tang
Xdaa> tien thuoc
Vfaa> tien tra
Xeaa> tien trong
VgZa> tien ve
UhZa> tien viet
WhXa> tien xang
Xeaa> tien xe
kWaU> tieng #
hYaV> tieng ,
ZWZg> tieng .
eZaX> tieng dc
gYaW> tieng duoc
Vfaa> tieu vat
hXaX> till #
XeZa> tip #
UlZX> tip .
VhZZ> tips .
mUYW> to #
fXaY> to .
eaaW> to a
WfaZ> to airport
YeZa> to get
Xdaa> to huy
hVbX> to loi
Xdaa> to maria
acaZ> to my
iWaW> to pho
VfWe> to the
hXaV> to ve
aeZX> today ,
YdXc> today .
VgaZ> today from
YfZY> together .
aeaW> toi #
WhYZ> toi qua
XdaZ> toilet paper
gYYZ> tong #
VjWa> total .
Xeaa> towards the
eaaW> towels #
gWaY> tra #
UjYa> tra da
ZcaZ> tra minh
eXaY> tra no
Vfaa> tra sua
hVaY> tra tien
jUaX> trai #
TjYZ> trai cay
hWYZ> train cost
iVaX> train tickets
iVaX> trang #
XeZa> troi oi
ZdZZ> trong #
XeaZ> trua nay
ZeZY> trung #
XeZa> tu lam
XeZa> tu thiet
kVaU> tuan #
hWZX> tuan .
acaY> tuan nay
VgZa> tui xach
eYaY> tuoi #
hWYZ> tuoi roi
iWaW> tuyp #
VjXZ> two days
Vfaa> ty !
hWZY> units .
eXaZ> up a
dZaY> up front
UhaZ> usdt .
fWaZ> v #
ZdYZ> va #
XfaY> va an
WfaZ> va ba
XeZa> va ban
WhYa> va cai
XeZa> va di
XfZa> va dien
Xeaa> va tra
XfZa> va ve
XeaZ> va xe
ccaW> vay #
lUaV> ve #
fYaX> ve .
VhaY> ve tau
YgaW> ve xem
jUbW> vi #
Ugaa> vi lam
kTaX> vien #
XfZZ> vitamins #
bfWY> voi #
Weaa> voi chi
Vfaa> voucher .
Uhaa> vs con
dYaY> vua chuyen
eXaZ> vua gui
jUZY> w #
iVaX> was #
SkZZ> was for
WgZZ> water #
fXaY> ways so
gXaY> weeks #
hZZV> weeks ,
gYaX> weeks .
Tiaa> went on
cZZa> went to
WfZZ> wine #
XfZZ> wipes #
Vfaa> with the
gXaX> wks #
YYae> words at
XeZa> worth .
UiZZ> worth today
aIki> x #
jZZU> x coffee
VgaZ> xang #
iWaW> xe #
Xeaa> xoi #
cZaZ> year .
VhZZ> yesterday .
WfaZ> yoga #
hWaX> yr old
hXYX> £ #
aeYY>!
ibXU>#
iXXY>$
tNYW>%
gXZY>'
TnXX>(
daVc>)
cWYe>*s
UoWW>+
YjYW>,
eZZX>-
ZcZZ>.
YVoT>/
ecZV>:
kbTV>=
cdXX>>!
dbZY>>#
WdXe>>$
XgZZ>>&
cdZW>>'
YeaZ>>(
fbXX>>)
YgZX>>+
eTad>>,
dcYX>>-
ZcaZ>>.
gYYX>>/
gaZV>>:
lVZU>>=
RVek>>@
ajXV>>a
VhZY>>after
UjYZ>>afternoon
cbYZ>>again
nUaT>>ago
WfaZ>>airport
ZfXZ>>all
ccaX>>am
WlZU>>an
giXQ>>and
ZfYX>>anh
WfaZ>>anna
aXbc>>ao
eZaY>>as
RKko>>at
fYZY>>aud
hWYY>>b
ceYW>>ba
agXX>>baby
YgYY>>back
XecX>>bag
afYX>>bags
beZW>>ban
ebYX>>bang
abWc>>banh
cYcY>>bao
XhZX>>bap
eUeY>>bat
VhZZ>>batteries
jVYY>>bay
bZeW>>be
YfYY>>because
ViZX>>beer
hWZY>>before
dZZa>>ben
ZeZY>>benh
adZX>>bi
ecYW>>bia
dZaY>>bien
bdYY>>bike
WhZY>>bim
dbYY>>binh
XcYc>>bo
UiYa>>boi
fYaX>>bon
YiXX>>bong
VgZZ>>books
Vfaa>>borrowed
dbYY>>bot
ViYZ>>both
ZfZY>>bottle
XiYX>>bread
VgZa>>breakfast
gXXa>>bring
XfZZ>>bulb
agaU>>bun
XWiZ>>buoi
fXaY>>buon
WfZZ>>burger
WhYZ>>bus
afaV>>but
jWXY>>by
fdYV>>ca
cWgW>>cai
ViZY>>cake
afaV>>cam
bYXe>>came
dbYZ>>can
VhYa>>candles
afXZ>>canh
ZfYX>>cao
bfXX>>cap
WhZZ>>car
WiXZ>>card
dcYX>>cards
aZYd>>cash
VjZY>>cat
ZgXX>>cay
VhaY>>cf
afYX>>cha
WgZZ>>chair
bdZX>>chan
gXZY>>change
daZY>>chao
XhYX>>charger
dZZZ>>chau
hXYY>>chay
gZaV>>che
iWYZ>>check
WiYY>>cheese
gaYX>>chi
jXaV>>chia
faZX>>chieu
UkYY>>childcare
gWZZ>>chiu
ibYT>>cho
ViZY>>chocolate
VkXZ>>choi
ZgZX>>chong
Ycaa>>christmas
afYW>>chu
dbXZ>>chua
ZdZZ>>chuc
bcYZ>>chung
gXaX>>chuoi
bdYZ>>chup
afaV>>chuyen
ViZY>>cigarettes
VhZZ>>cinema
YeaX>>city
eaZX>>class
XgYZ>>cleaner
bdYZ>>clothes
jYXV>>co
ZeaX>>coc
eeYU>>coffee
Xeaa>>coins
XiZW>>com
hRbb>>con
WiYY>>concert
ScWk>>cong
hWYZ>>cost
ZfZY>>course
ViZY>>cream
adZY>>creams
XhWa>>cty
gYZW>>cu
fZaW>>cua
fZYY>>cung
cdaV>>cuoi
WgZZ>>curtains
hWaX>>d
YiXW>>da
Weaa>>dad
fYZY>>dai
dbYY>>dam
adZY>>dan
VhZa>>danh
gXaX>>dao
cdaW>>dat
WiXY>>dau
ZUgb>>day
XjXY>>days
kVaU>>dc
hXXZ>>de
Wfaa>>delivering
dZYa>>delivery
fWfU>>dem
WiZX>>den
XeZa>>dentist
WhZY>>detergent
bgYV>>di
VhZZ>>diapers
SfYf>>dich
gWaZ>>didnt
ceYX>>dien
XgYZ>>dinner
dcYW>>do
fYaX>>doanh
WfaZ>>doctor
UjZY>>dog
kWYX>>doi
dZaY>>don
WiZY>>donation
gTYd>>dong
ZeYZ>>dont
gWZZ>>door
YgZX>>drinks
Weaa>>driving
ddYX>>du
lXXV>>dua
jVXZ>>due
iUZZ>>dung
oUZT>>duoc
ViZY>>duong
eYaY>>e
dXXd>>each
dcZX>>early
ZaeX>>eggs
WhZZ>>electricity
fVXd>>em
fXYa>>entry
Vgaa>>extra
XhYY>>fee
UhZa>>fees
Vfaa>>finally
YgZY>>five
ZdYa>>flat
XfZa>>flowers
ZhYX>>food
bahS>>for
acZZ>>forty
XgZY>>free
Vfaa>>freelance
UhaZ>>friday
YeZZ>>from
YZZe>>front
UiYZ>>fruit
XgZZ>>fuel
eaaW>>ga
hVYa>>gallon
XhYX>>games
ceZW>>gao
Xeaa>>gardening
dcWZ>>gas
bcYY>>gave
fXaY>>gb
YfZX>>gel
XeZa>>get
XdXd>>ghe
eaZX>>gia
iVZZ>>giam
ccXY>>giao
UhZa>>giat
XiYX>>giay
bdZY>>gio
XgXa>>giu
YhZW>>glasses
bYdY>>go
VhaY>>goc
ZgYX>>goi
bVae>>gop
gaYW>>got
ccYY>>grab
WgaY>>gran
VhZZ>>grandma
bcZY>>groceries
ZhYW>>gui
WhZY>>gym
iWYY>>h
XeaZ>>ha
jVaW>>hai
aaWf>>half
aeYY>>han
ceYW>>hand
eZZX>>hang
ddZV>>hanh
gWZZ>>have
agXY>>he
ZWjX>>head
XfZZ>>headphones
Wfaa>>helping
dbaW>>heo
ZhXX>>her
fYYZ>>here
nVaS>>het
WgZY>>hiem
bfXX>>his
XiZW>>ho
bgYV>>hoa
XiXY>>hoc
fbWY>>hoi
daZY>>hom
cbZY>>hong
gUdX>>hop
XgaY>>hotel
dRcd>>hour
hVbX>>hpg
eTgY>>hr
YXhY>>hu
XfZa>>hue
XfaZ>>huy
gcWW>>i
ViZZ>>ice
eaYZ>>im
hdWU>>in
cbaX>>instalment
ZgYX>>insurance
XhZX>>internet
ecXX>>it
fYZY>>its
YfaX>>jean
gXaY>>job
ZdZZ>>june
iXZW>>k
UiaY>>karaoke
XgZY>>ke
WiXZ>>kem
TiZa>>keo
WgYa>>kevin
cWbc>>kg
deZU>>khach
XhZX>>kham
ccYZ>>kho
agYX>>khoa
ZeZZ>>khoac
bbaY>>khoan
kUZW>>khong
WgYa>>kia
Vbea>>kid
dbZX>>kids
hXYY>>ko
fVdX>>ky
hZYW>>la
ebZV>>lac
ebYX>>lai
bcYZ>>lam
WgZa>>lamp
bXeY>>lan
eYaY>>lanh
eXdW>>last
hXXY>>late
YgYX>>lau
WgZZ>>laundry
iZXW>>lay
ccZY>>left
Vgaa>>lemak
ZfZX>>len
UhaZ>>lent
gXaY>>lets
eaZW>>lich
dZZZ>>like
VgaZ>>linh
ebXZ>>lo
hYYX>>loi
ZgZW>>lon
cbYZ>>lost
ebYX>>lot
Vfaa>>lottery
iYZW>>lua
YgYY>>lunch
Vfaa>>luon
ZfaW>>luong
oSWY>>ly
dZaY>>m
kYXV>>ma
iWXZ>>mai
ViZY>>makeup
YaXe>>mam
dcYY>>man
ViZY>>maria
WgaY>>massage
faYW>>mat
jXXW>>may
ccVc>>me
WfZa>>meat
WfZZ>>medicine
hYaV>>meo
eZXZ>>met
cgZT>>mi
XeZa>>mia
WhYZ>>milk
cbYZ>>mine
ccYY>>minh
fYXZ>>mo
YWUm>>moi
WhZZ>>mom
TiZa>>monday
fXaY>>monitor
agWX>>month
bdZY>>morning
beYX>>mot
XfYa>>movie
WiaW>>mu
XgZY>>mua
cbZX>>muoi
cbaX>>muon
WfZa>>museum
VhZZ>>my
afZW>>n
deWX>>nam
fXYZ>>nao
bdYY>>nay
adYa>>ne
dbaW>>nem
TjYa>>nen
dZaY>>net
WfZa>>never
cdXY>>new
iTaZ>>next
jVZX>>ngan
fWfV>>ngay
ZcaZ>>nghe
ZgYW>>nghi
ccaX>>nghin
cZaa>>ngon
WfZa>>ngot
fYaX>>ngu
bXhV>>nguoi
fbZW>>nha
hUaZ>>nhac
WfZa>>nham
edXW>>nhan
WhZZ>>nhat
bbaY>>nhe
ZdYa>>nho
XgaY>>nhot
WZjW>>night
iYXW>>no
UjYZ>>noi
ViZY>>noodles
feVW>>nop
gaXY>>not
gYZY>>now
jXZW>>nu
kWYW>>nua
YkXV>>nuoc
bYfW>>o
dYZb>>of
iXXX>>off
VhYa>>oi
WiYX>>oil
hYYX>>old
fYaX>>om
efXU>>on
WfcW>>one
XhZW>>ong
bbaY>>only
ZbXd>>out
TiZa>>owed
WYhZ>>pack
XfZa>>pads
XgWb>>paid
WgaZ>>paint
WfZa>>pair
WfaZ>>paper
ViYY>>parking
YgZY>>pass
gYZX>>pay
fXaY>>payment
UjYZ>>petrol
ZcZZ>>pham
fZYY>>phan
fXZZ>>phat
WgZa>>phe
bfXX>>phi
agZV>>pho
eaZX>>phong
WfZa>>photos
XhZX>>phu
ccYY>>pin
XiYX>>pizza
fYaX>>place
WgZZ>>priya
ZebW>>qua
WkXX>>quan
WfYa>>quarters
WhZY>>quat
WgaZ>>que
YgYX>>quy
iVYZ>>r
hXZX>>ra
WgYa>>rang
UlXY>>rau
VgaY>>rent
VjZY>>repairs
ZhXX>>rice
Xeaa>>robbery
eYUf>>roi
VhYa>>rua
fZaW>>run
iWZX>>ruoi
VhaZ>>sac
WiaW>>sach
VhZZ>>sam
ZeYa>>san
XgYZ>>sandwich
jZYV>>sang
ZeZY>>saturday
kVZW>>sau
dYaZ>>says
WiZX>>school
bcZY>>second
ThaZ>>selling
WcZd>>sent
WfaZ>>sep
gUaa>>september
dWeY>>set
VhZY>>shampoo
ZaeW>>share
beXY>>she
hXZY>>shift
fWaZ>>shifts
UkXY>>ship
VjYY>>shoes
YfZZ>>shop
dcYX>>side
TiZa>>sieu
ZgZV>>sinh
aeZX>>size
XhYY>>snacks
hbXV>>so
ViZY>>soap
VjYY>>socks
baYb>>sold
WgZZ>>some
cdaW>>son
dZYa>>st
bdZX>>stamps
hVaZ>>still
VnZU>>sua
gWaZ>>sunday
XeZa>>sunscreen
Xeaa>>supplies
gXYY>>supply
XgZY>>sushi
YhZX>>swimming
fZYY>>t
WgaX>>ta
WiYZ>>tai
UkYY>>takeaway
cfYV>>tam
adZY>>tang
XkWW>>tap
XgZY>>tape
afaW>>tat
VhaY>>tau
eaYY>>tax
YfYY>>taxi
acZZ>>tay
aiVX>>te
XiYW>>tea
Wfaa>>teaching
dZaZ>>ten
VfZa>>term
YfYY>>tet
daaX>>thang
gYZX>>that
UjYZ>>thay
agWY>>the
XfZZ>>their
YZZe>>them
bfXX>>then
eUad>>they
lVYW>>thi
XeZa>>thiet
edYV>>thieu
dVWg>>this
UkZX>>thit
edWX>>tho
XiYY>>thoi
YgYX>>three
Wfaa>>thru
efWU>>thu
dbaX>>thua
VgZZ>>thuc
eaZX>>thue
VjZY>>thuoc
afaV>>thuong
dZXb>>tickets
ceZW>>tien
VgaZ>>tieu
Vgaa>>time
WiXZ>>tip
TkZY>>tips
eVfW>>to
bWVh>>today
nVWX>>toi
WiYY>>toilet
aeaW>>tom
eZaX>>tomorrow
kVYX>>tong
acZY>>took
WhaY>>tools
XhYY>>top
aeYX>>total
WjYY>>toys
lTZW>>tr
dhWU>>tra
XhZX>>trai
XfZa>>train
fbaU>>tram
eaXZ>>trang
aaXd>>tray
lWaT>>trieu
dZaY>>troi
bcZX>>trong
fZZX>>tru
ZfZW>>trua
YkYV>>trung
aeYX>>truoc
ZhYW>>tu
bZVf>>tuan
caaZ>>tuc
agYW>>tui
gXZY>>tuoi
Wfaa>>tutoring
fYaX>>tv
agXX>>two
XhZY>>tyres
WhXZ>>umbrella
VhYa>>ung
fZZX>>uong
iXWY>>up
hWYZ>>us
gXXa>>used
XeZZ>>va
UdYf>>vai
cbYZ>>van
iZZU>>vang
fYYY>>vao
cbZY>>vat
ZfYY>>vay
bhXV>>ve
UiZZ>>vegetables
YeYZ>>vet
eYZZ>>vi
dcYX>>viet
hZYX>>vit
Wfaa>>vitamin
WhZY>>vitamins
ccYY>>vo
ZXWi>>voi
cbZX>>vong
fYaX>>vuong
XjXW>>was
WiZX>>wash
ZfYX>>watch
agXX>>water
YdaZ>>wave
hZXX>>way
daZY>>we
fcXX>>week
fYZY>>went
WgaY>>were
eZYZ>>what
WhZZ>>wine
bWZe>>with
VgaZ>>wk
XeZZ>>work
adYZ>>worth
VPco>>x
VgZa>>xach
TlXY>>xang
WgXb>>xe
bfYW>>xem
ecYW>>xi
eZZY>>xin
XhYX>>xoi
hVaZ>>xong
caYa>>year
dbaW>>yen
VhZZ>>yoga
ZZXf>>£
YeaX>>€
eYZa>?
WkVZ>@alcohol and going out
idVV>@asking
ZgVb>@baby things
aiXV>@bills phone and internet
hWVc>@buying
UeeZ>@car fuel and parts
XdZb>@clothes and shoes
deXW>@correcting
agVZ>@cosmetics and hair
bcVd>@deleting
XjaU>@drinks
aeWa>@electronics
eXUf>@family
haUZ>@feelings and greetings
ZVcf>@friends and flatmates
edUZ>@games music and films
ZeZY>@gifts and occasions
ccWa>@giving money
ZdWc>@groceries
kOYe>@health and units
dgWW>@hobbies and garden
YfYZ>@household things
ahYV>@insurance taxes and fees
deYV>@loans and debts
ZkVW>@meals and snacks
dhWU>@medicine and doctors
eXVf>@people and firms that pay
bhXV>@people one pays
ZfUc>@pets
fdXV>@places
dbWa>@receiving money
cgWX>@refunds and paybacks
dbXY>@religion and donations
aafV>@rent and housing
ZiYV>@repairs and services
baWd>@savings and investments
ceVZ>@school and books
bXZd>@selling and takings
fbYW>@shops and brands
cbVb>@sports
ZfYY>@subscriptions
fXXb>@times and dates
ZhWY>@tools and materials
bbYa>@transport
ZgVa>@travel
ajXU>@wages and income
cbUd>@weather and sport results
hcWV>@wishing and planning
ZeUd>@work done for others
WTkb>a
gXaY>adul*
gXaY>adults
YiXW>afte*
WiYY>after
fXYZ>agai*
gXYZ>again
agWY>all
ViYY>also
ViXa>alto*
ViXa>altogether
nUYV>am
abdW>an
XmTX>and
jVZX>anh
ZXXi>ao
YUgd>apie*
XUgd>apiece
Vgaa>arrived
ZcaZ>as
VYXk>at
kVYX>b
XeXc>ba
UkYY>back
eaYY>bag
eQga>bags
ZVZh>bai
dUXg>bale*
dUXg>bales
aaWd>ball*
ZaYd>balls
dTXh>ban
fcZV>bana*
ecZU>bananas
bfWY>bang
cdZW>banh
YcYc>bao
dUae>bat
beXY>batt*
WhZY>batteries
faYX>bay
VgYa>bc
aTai>be
WjYX>beca*
WjYX>because
hXZX>bedr*
gXaX>bedroom
TfXf>beer
faaV>beer*
faaV>beers
afXY>befo*
ZfXY>before
gYYX>ben
eYYa>betw*
eZYa>between
fbXX>bi
adZZ>bia
hXaW>bich
bcYY>bieu
aeZX>bill*
YdZZ>bim
gYaW>binh
iZaT>bo
ccZY>bob
UiYa>boi
ccZX>bong
bcZY>bonu*
ccZX>bonus
eYaY>book
afaV>book*
dbaV>books
hWYZ>bot
iXaW>bott*
iXaW>bottles
aeZY>bowl
ZWcd>boxe*
aVdc>boxes
VjZX>brea*
VhZZ>bread
VhZZ>breakfast
XfZZ>brus*
XfZZ>brushes
hWZY>btc
iTXc>bua
ZfZX>buck*
fWaZ>bugs
ViYZ>bun
dQZj>buoi
beZX>burg*
cbaX>burgers
hYXY>bus
kUYZ>but
XeZa>butt*
XeZa>butter
hZXX>by
cjWT>ca
VjWZ>cab
WeZa>cafe
iOXg>cai
WhZY>cake
dcYY>call*
VhZZ>cam
UiaY>came
XgYZ>camp*
gcaT>can
XdcZ>cand*
XccZ>candles
XjYW>canh
fXaZ>cao
ceZW>cap
afYX>car
ViYY>card
ViZY>carr*
WhZY>carrots
SnWY>cash
VjZX>cat
cbZY>cau
lWZT>cay
bcaX>cha
hbZU>chai
TiZa>chan
jVbW>chau
VhYa>che
XgYZ>chee*
XfYZ>cheese
eYZa>chi
iYYW>chia
ZeZY>chic*
cfZU>chie*
gXaX>chiec
bgZV>chieu
aZZc>chil*
aXZd>children
hXaW>chin
VhaY>chip*
afYW>cho
WgZZ>choc*
XeZa>chocolate
hbXW>chu
ccXZ>chua
fbaU>chuy*
fbaU>chuyen
WhYZ>cine*
WgYZ>cinema
VZYi>ck
hWaX>clas*
gXaX>classes
bdZX>clea*
jWaU>clip
nTYV>cm
hbWW>co
jWaV>coc
caYa>coff*
bbZY>coffee
dXYb>coffees
acZZ>coll*
WfZa>com
Vfaa>comp*
dcYX>con
WfZZ>cond*
cZYb>cong
daYZ>cont*
bYZd>copi*
bYZd>copies
WgYa>cos
XfZZ>cott*
XfZZ>cotton
bcZZ>coun*
iVbW>cp
WgZa>crea*
gYaW>cred*
XfZY>cris*
XfZY>crisps
hVZZ>ct
iYZV>cu
YfZY>cua
hXaW>cuc
mTbU>cuoc
lVaU>cuon
bVYf>cupc*
XfaZ>curt*
WfaZ>curtains
hXZX>cuts
WfaZ>cuz
kVaV>d
ceXW>da
cgUX>dai
caZZ>dan
fYZY>dang
eZZZ>dao
gXaX>dat
ahYU>dau
iaXV>day
Xeaa>dayl*
Xeaa>daylight
eOee>days
jWYX>dc
VjYZ>de
kUYX>degr*
jVYX>degrees
cYXc>dem
YeaZ>den
afXZ>depo*
ZgWZ>deposit
ecXX>di
jUZX>diem
ZeZZ>dien
WgZZ>dies*
WgZZ>diesel
beYW>dinn*
bfYX>dinner
gXYZ>divi*
gXYZ>divided
hdWU>do
YfYZ>dog
fWZb>dogs
hZZV>doi
iZZT>don
bdZX>done
faZW>dong
Ugaa>dont
TjZZ>down
ZWdc>doze*
ZVec>dozen
aeYX>dres*
WgaY>drin*
WgaY>drinks
ddYW>du
cXVg>dua
gZXY>due
eaXZ>dung
lUaW>duoc
ZeZX>duon*
ZeZX>duong
WPoa>each
aeYY>earl*
adZY>early
XgZZ>earn*
XgZZ>earned
jXXX>eggs
VhYZ>elec*
hUXc>em
bdYZ>entr*
bdYY>entry
Vgaa>etsy
ViYZ>even
ZXZe>even*
YXZf>evenings
UhZa>ever*
UhZa>every
eZaX>exam
Weaa>expe*
Weaa>expense
ahYW>extr*
ahYW>extra
jTZY>f
lUXY>feb
ZgZW>fee
eXaa>feve*
fWaa>fever
eYaY>fift*
eYaY>fifty
iWYY>film
cZZZ>fina*
cZZZ>finally
dZaY>firs*
eZaY>first
YgYY>fitt*
ZeYY>fitted
WgYa>fitting
YeZY>flig*
VjYY>foam
WfaZ>food
YfaY>foot
aiWW>for
daaX>frie*
YjWX>from
WgYa>frui*
WgYZ>fruit
lWXW>ft
ViZY>fuel
oRZX>g
YeZa>ga
eYaZ>gac
hWZY>gal
eYaY>game
dcZW>game*
ddZW>games
VgZa>gao
WiYY>gas
bcZY>gave
haXW>gb
jVaW>ghe
kWYW>gia
iVZY>giam
ccYX>giat
TjZZ>giay
oTYV>gio
WVdf>girl*
WVdf>girls
WfZZ>giu
deYV>glas*
ceYW>glasses
XgYZ>glov*
XgYZ>gloves
hWZY>go
hVZY>goc
iZZU>goi
WhYa>gom
TkYZ>gone
ecZU>gop
ebXX>got
WgZZ>grab
WhZY>groc*
XhZY>groceries
ccZW>groo*
bYZd>gues*
bYZd>guests
cdYY>gui
hXaW>guys
sRXV>h
gbXW>hai
UfYd>hair*
WfZa>haircut
acZa>half
ZdaY>hand
hWZY>hang
TjZZ>hanh
dZZZ>has
iWaW>hats
daZY>hay
afYX>he
XZcc>head*
XeZa>headphones
YVdd>heads
fZZX>hen
oSYW>het
WfZa>hic
fWaZ>hip
aeZX>hit
iUaX>ho
cbZY>hoa
WhZX>hoc
cgWW>hom
VgZa>home
fRae>hop
VhZZ>host*
aZXe>hot
XgZZ>hote*
XgZZ>hotel
iWaX>hour
eRdb>hour*
fReb>hours
VWhc>hous*
VWhc>houses
cVZe>hr
gSYe>hrs
ZWYh>hu
fYXa>huhu
XiXY>i
afZW>ice
jWXY>if
eZYZ>im
ceUa>in
oTYV>inch
Wfaa>inco*
Wfaa>income
WhaY>inst*
WgaY>instead
VgZZ>insu*
WgZZ>insurance
TjYZ>inte*
XeaZ>interest
UiZZ>internet
TkZZ>into
WfZa>invo*
WfZa>invoice
hXZX>is
XYfa>jars
hXZX>june
jVaV>k
bdYY>kem
hWaX>ket
eZYY>keu
jLdd>kg
fdYU>khac*
feYU>khach
XfZY>kham
bcaX>khoa
fXaY>khoa*
ddYX>khoi
cYZa>khon*
cZZa>khong
fYYZ>khu
jUYZ>khuy*
jUYZ>khuyen
eYaZ>ki
fXaY>kid
fYWa>kids
jWYX>kilo
hWZY>kilo*
iWZY>kilos
lUZX>km
fXZY>kwh
hTYd>ky
WgaZ>kč
oSYW>l
kVZX>la
aeYY>lai
eaZX>lam
dWXe>lan
hXaW>lang
fZZX>lanh
ceYX>last
iXZX>lay
dSeb>lb
iXZW>lbs
fcXW>le
gZXY>left
eYZZ>lemo*
eYaY>lemons
iXYX>leng*
hYYX>lengths
cVZe>less*
aVZf>lessons
cdYX>li
hYYY>ligh*
VeYd>lime*
VeYd>limes
oRaV>lit
gTXe>litr*
gUXe>litres
XgYZ>litt*
WgYZ>litter
gaaV>lo
VbZg>load*
eVeX>loav*
eVeX>loaves
ebZW>loc
bcZY>lol
mVaT>lon
ecaU>lop
haXW>luc
YgYX>lunc*
YgYX>lunch
WfZZ>luon*
WfZZ>luong
kVaV>luot
mVaT>ly
jZVX>ma
kVbV>mam
hXYY>man
eYaY>mara*
eYaY>marathon
hXZY>marc*
hXZY>march
faYX>mat
WgaY>mats
WgZZ>matt*
hWaX>mau
gZaV>may
ZeWc>me
VgaZ>meat
kVZW>met
XbZe>metr*
iWXZ>mg
ZfaX>mi
faZW>mien*
faZW>mieng
iYXW>mile*
kWYX>miles
oUXV>min
cXWf>minh
haWX>minu*
fZYZ>minus
gaXX>minutes
mUYX>ml
oSYW>mm
iaaS>moi
hXaW>mon
iYZV>mont*
YeaY>month
caZZ>monthly
jWaV>months
gZYW>more
ZXiV>mot
fYaX>movi*
fYaW>movie
WhYa>mu
ZgXY>mua
WiZX>muc
iXaV>mui
dZaX>mum
eZZY>mung
aeZX>muon
YfZY>my
bgWX>n
ibXU>nam
adZY>napp*
adZX>nappies
Ugaa>nasi
mTZW>nay
nUZU>nd
daZY>ne
VhaY>net
XfWc>new
YVZi>ng
jSXc>ngay
hUaa>nghe
gYaW>ngoa*
gYaW>ngoai
XhWa>ngoi
cVXg>nguo*
cVXg>nguoi
ceYX>nha
jVYY>nhac
bVZg>nhan
ZeYZ>nhe
ahXX>nho
aYWg>nigh*
bVXh>nights
fbXY>no
ZiXV>noi
hVaX>nop
fcYW>now
fdVX>nua
SlXZ>nuoc
eXWd>o
bXbc>of
ZhXX>off
eaZX>old
bjVV>on
iXaW>ong
YfZY>only
Vfaa>ouch
edXW>out
hXXZ>over
iWYX>oz
iRYc>pack
fUYe>pack*
dVYe>packs
dWYd>page*
dWYd>pages
fcYW>paid
YfZX>pain*
hXZX>pair
cWZe>pair*
bWZe>pairs
bdZX>pape*
gWaX>parc*
gWaY>parcels
WhYZ>park*
ViXZ>parking
ZfYY>part
XbZd>pass*
hWaX>pcs
bdaW>pens
eRdb>peop*
fRdb>people
YZXf>per
gWZZ>perc*
gWZZ>percent
mUZV>phan
WiZX>phi
adZY>pho
aZWf>phon*
aYXf>phong
mTYX>phut
jWZW>piec*
gXaY>piece
hXaW>pieces
ZeZY>pill*
eYaY>pillows
aebV>pint*
bebV>pints
gZYX>pizz*
gXaW>pizzas
hXZY>pk
gXaX>plan*
fXaX>plants
akVV>plus
mVYV>pm
XfZZ>popc*
WfZZ>popcorn
afYX>post*
aYZd>ppl
kVZW>pric*
jWZW>price
bcXa>prin*
cYYc>prints
XeYa>q
fXWc>qua
beZW>quan
WfZa>quat
UiYZ>quay
hXaV>quye*
hYaV>quyen
lTZX>r
ZeYZ>ra
XeZa>rac
WgZZ>raff*
WgZZ>raffle
bbaY>ram
WjXY>rau
iWaW>rd
WhYZ>re
YhXY>rece*
ViYZ>received
beYX>red
adaX>redu*
adaX>reduced
VfdX>rent
WfaY>repa*
WgaY>repairs
ZfYX>retu*
WfZa>return
bcZY>returned
WgZZ>rice
hWZX>rl
fdWW>roi
dbZX>roll*
eYYa>room
jXXY>room*
iXXY>rooms
YeZZ>rua
mUXY>s
XfZZ>sac
VhZa>sach
kSZZ>sale
agYV>sand*
VjYX>sandwich
hWaX>sandwiches
eaYY>sang
kVYX>sao
adZY>sat
dbXY>sau
VeYd>scar*
fbZW>scho*
Xeaa>school
abWc>scre*
jWZW>seat*
hXaW>seats
hZYW>seco*
ccZX>second
hXYY>seconds
adYZ>sell*
TiaZ>selling
bdYY>sent
XgZY>serv*
WfZZ>service
gXaX>sess*
gXaX>sessions
cXZd>set
YXZg>sets
bWZe>shar*
bWZe>shares
VgZa>she
dUZe>shee*
eXaZ>shif*
dXaa>shifts
VgYa>ship
eYYb>shir*
eWZb>shirts
XhZY>shoe*
XhYY>shoes
fZZX>shor*
kTXa>show
WgZY>show*
VhYa>sieu
caYa>sinc*
caYa>since
VhYa>sinh
ZeZY>size
YgYY>slee*
ZeZY>snac*
haYV>so
XgZZ>soap
YgZX>sock*
YgZX>socks
VWef>sold
daaY>some*
gWaY>something
WhaX>spen*
WhaY>spent
hVZZ>spli*
hUZZ>split
adZY>spon*
adZY>sponges
XeZa>spot*
XeZa>spotify
WfZa>spri*
lUYW>st
dcYW>stam*
dcZW>stamps
ViYY>stic*
hWYZ>stil*
hWYZ>still
YgZX>stra*
gXZY>stre*
beZX>stri*
ccZX>stro*
gXaX>stroke
ZXZf>stud*
ZXZf>students
VjYZ>sua
jVbV>suat
eZaX>suga*
gWbX>sugars
WeZa>sush*
WfZa>sushi
faXX>t
kWaU>ta
iWZX>tabl*
gXZY>tables
Weaa>tai
ZfYY>take*
WgZY>takeaway
iYYW>tam
lUaV>tan
edYV>tang
ahYV>tap
XeZa>tax
XgZZ>taxi
WgZZ>tea
jVaW>tet
qSXV>th
faYX>than*
faZW>thang
eZYZ>that
adZY>thay
biWV>the
WjYW>them
WjXX>then
XgZY>ther*
YfZY>there
UiYZ>they
hZXY>thi
hXaX>thie*
fYaX>thien
eXZZ>thieu
UkYY>this
YfZY>thit
gZZX>tho
fbWY>thoi
Wfaa>thro*
gZYY>thu
ViYZ>thuc
adZY>thue
fUab>thun*
eUab>thung
YgZY>thuo*
YfZZ>thuoc
YfaY>thuong
abWd>tick*
aZWe>tickets
dbZX>tiec
VjYY>tien
iQZd>tien*
iQZc>tieng
WfaZ>tieu
agYW>till
dYZZ>time
eUXf>time*
fUXe>times
fYYZ>tin
eXaZ>tinh
jWYX>tins
SnYX>tip
VhZZ>tips
dbUb>to
fYaY>toan
ZcWd>toda*
ZdWc>today
YfZY>toge*
YfZY>together
ahYU>toi
XdaZ>toil*
XdaZ>toilet
gYYY>tong
UeeY>toni*
XfYa>tool*
XfYa>tools
UlWa>tota*
UkXa>total
TjZZ>towa*
XeZa>toward
UiaY>towards
aeaW>towe*
eaaW>towels
dcYX>tra
gbZV>trai
fbYW>trai*
ebYW>train
VceY>tram
gXaX>tran
jWZW>tran*
kUaW>trang
VgZa>troi
eZaW>tron
YgZX>tron*
YgZX>trong
XYZf>trou*
XYZf>trousers
jWWZ>tru
WgZZ>trua
dbZX>trun*
dbZX>trung
daYZ>truo*
daYZ>truoc
SmXZ>tu
hbZT>tuan
YfZY>tui
nSYW>tuoi
jWZV>tuyp
VlXY>two
daZY>ty
fXaY>tyre*
gXaX>tyres
aeZX>uber
gXaX>ung
hWZY>unit*
hWZY>units
eaZX>uong
ccZX>up
ZdaY>usdt
gWaY>v
OqYY>va
bdZX>van
ViYZ>vao
afYX>vay
feYU>ve
cgXV>vi
mSZW>vien
VhZZ>vita*
XeZa>vitamin
XfZZ>vitamins
ZgaV>vo
biWV>voi
hYZW>vong
acZZ>vouc*
acZZ>voucher
XgYY>vs
bbaY>vu
fXaY>vua
hZWY>w
aeZX>was
ViZY>wate*
WiZY>water
hWaX>ways
ZdaZ>week
bYeX>week*
dUfZ>weeks
gXZY>well*
YfZZ>went
Vgaa>what
Weaa>whil*
Xeaa>while
daZZ>wifi
bcaX>will
WhYZ>wine
ZfYY>wipe*
WgZZ>wipes
dcXY>with
hXaW>wks
eVXe>word*
eVXe>words
TkYZ>wort*
UjYZ>worth
YJkj>x
UkXZ>xang
ddYW>xe
YfZY>xoi
RnYX>xong
cZaZ>year
jVZX>year*
iVZX>years
VhZZ>yest*
VhZZ>yesterday
VhZZ>yoga
gWaY>yr
hXYY>£
bcZZbehind things
bbXbbeside cents
eYXabeside cents & among things
VgTgbeside cents & before things
abYabeside cents & behind things
gWYZbeside cents & beside currency
adbWbeside cents & cents
ZhaUbeside cents & currency
bZVfbeside cents & end
cbWbbeside cents & first
bbXcbeside cents & last
daVdbeside cents & of 2
ZcaYbeside cents & of 3
cdWYbeside cents & of 4
baVebeside cents & round
dYaYbeside cents & scaled
dZVdbeside cents & start
aYbabeside currency
cXabbeside currency & among things
ZeaWbeside currency & before things
aZcZbeside currency & behind things
bfVZbeside currency & cents
UpWVbeside currency & currency
Wcbbbeside currency & end
YbcZbeside currency & few
aYdZbeside currency & first
cdYXbeside currency & last
ZacZbeside currency & of 2
dVacbeside currency & of 3
eZZYbeside currency & of 4
aXccbeside currency & round
Wcbbbeside currency & scaled
YfWbbeside currency & start
caYabeside sure
baYbbeside sure & among things
beZWbeside sure & before things
dZXabeside sure & behind things
ccYYbeside sure & beside cents
aYcabeside sure & beside currency
ZeYZbeside sure & cents
WgbXbeside sure & currency
eVacbeside sure & few
dZXbbeside sure & first
aaZcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbXYbeside sure & of 4
bcYabeside sure & round
bdYYbeside sure & scaled
bcXabeside sure & start
adbXcents
YecWcents & among things
XffTcents & before things
adcWcents & behind things
YfYZcents & currency
cbYacents & of 1
ZddVcents & of 2
bebVcents & of 3
XgZYcents & of 4
eZWccents & round
Ybaacurrency
WfcXcurrency & among things
ZdYacurrency & before things
Wabdcurrency & behind things
Vebacurrency & of 2
ZdYacurrency & of 4
ZcaZend
YdaZend & among things
ZdaYend & cents
VeZdend & currency
Ybabend & few
YeZZend & of 1
ZcZaend & of 3
bdaWend & of 4
ZcaZend & round
ZcaZend & scaled
bXacfew & among things
caaZfew & behind things
ZdeUfew & cents
ZeXbfew & currency
dcYXfew & of 1
bYabfew & of 2
cbYZfew & of 3
daYZfew & of 4
cXZcfew & round
fVbZfew & scaled
bbYafirst
bYZbfirst & among things
Wcacfirst & before things
cbXZfirst & behind things
acZZfirst & cents
adZZfirst & currency
YeZZfirst & end
cZZafirst & few
bcYYfirst & last
bcYYfirst & of 1
dcVafirst & of 3
faWZfirst & of 4
acYafirst & round
abaYform 
YgYYform .00
caWcform 0
hWZYform 0,0
XdfVform 0,00
bbVdform 0,000
fVaaform 0,000,000
QmYaform 0,000.00
uPVWform 0.0
VffVform 0.00
daXZform 0.000
Ugaaform 0.000,00
TjYaform 0.000.000
bcZYform 00
UeeZform 00,00
lUXYform 00,000
pQXYform 00.0
ZfZYform 00.00
XgXaform 00.000
WfZaform 00.000.000
ccYYform 000
XeZaform 000,00
iScYform 000,000
VfcZform 000.00
TkYaform 000.000
iaVXform 0000
dbYZform 0000.00
kXWXform 00000
fXZaform 0000000
SkZZform 00000000
Vgaaform 00000000000
deYVformer 0 away
bdZYformer 1 away
abbYformer 2 away
aabYformer 3 away
adWaformer larger
cbcVformer smaller
kTTfglued <
ebbVglued >
acaYlargest
ZbdWlargest & among things
ZZdZlargest & before things
abbYlargest & behind things
aYVhlargest & beside cents
bcgRlargest & beside currency
acaZlargest & beside sure
bcYZlargest & cents
YbbZlargest & currency
ZcaZlargest & end
abdWlargest & few
acZYlargest & first
bbaYlargest & last
bcYYlargest & of 1
abcXlargest & of 2
YbdXlargest & of 3
bbbYlargest & of 4
bcYYlargest & smallest
cabWlast & before things
bbbXlast & cents
ZcaZlast & end
bcYYlast & of 1
abaYlast & round
bbaYlast & scaled
eaaVlater 0 away
dbYYlater 1 away
acYalater 2 away
bbYblater 3 away
daVblater larger
acbXlater smaller
bcYYof 1
Ybbaof 2 & before things
ccYYof 3
dYZZof 3 & among things
cfXXof 3 & before things
beYXof 3 & behind things
ddXXof 4
ebYXof 4 & among things
eScdof 4 & before things
bgXWof 4 & behind things
YeaYround & before things
acaYround & behind things
aZcZround & currency
bcYZround & of 1
bcZXround & of 3
ceXWround & of 4
ZcaZround & scaled
TXffsays apiece
LMmssays each
aeYYsays every
jaUXsays gia
TNimsays moi
Saedsays per
iaWWsays tong
hfWSsays total
WLilsays x
abaYscaled
bbbYscaled & among things
bcYZscaled & before things
acaYscaled & behind things
gaXYscaled & currency
acZZscaled & of 1
acbXscaled & of 2
ZdaXscaled & of 4
caZasize 1
cXZcsize 1 & among things
ZcYbsize 1 & beside cents
XccZsize 1 & beside currency
eUacsize 1 & beside sure
YeeUsize 1 & cents
ZdWbsize 1 & currency
Ybabsize 1 & end
caZasize 1 & few
caYasize 1 & first
acaXsize 1 & largest
ddYWsize 1 & of 1
bYabsize 1 & of 2
dbXZsize 1 & of 3
daYZsize 1 & of 4
ZbYbsize 1 & round
fVbZsize 1 & scaled
cZZbsize 1 & smallest
bcZYsize 2
acdWsize 2 & before things
cdZWsize 2 & behind things
daXasize 2 & beside cents
fZbWsize 2 & beside currency
caYbsize 2 & beside sure
bcYYsize 2 & cents
VecZsize 2 & currency
YeaYsize 2 & end
aXcbsize 2 & few
ccXZsize 2 & first
accWsize 2 & largest
bcaXsize 2 & last
cdXYsize 2 & of 1
babYsize 2 & of 2
ceXYsize 2 & of 3
ggXSsize 2 & of 4
bbaYsize 2 & round
dbYYsize 2 & scaled
cdVasize 2 & smallest
abbYsize 2 & start
ccZYsize 3
dcaVsize 3 & among things
bbYZsize 3 & behind things
gXUdsize 3 & beside cents
eSbdsize 3 & beside currency
aaYbsize 3 & beside sure
VgbZsize 3 & cents
Yabbsize 3 & currency
acbYsize 3 & end
cbXasize 3 & first
bcZYsize 3 & largest
bcaXsize 3 & last
bcZYsize 3 & of 1
bcZYsize 3 & of 2
cbZXsize 3 & of 3
ecYWsize 3 & of 4
acaYsize 3 & round
ZdYZsize 3 & scaled
ccYYsize 3 & smallest
hWWbsize 3 & start
cbZZsize 4
cZaZsize 4 & among things
aZZcsize 4 & before things
dcZWsize 4 & behind things
dXWesize 4 & beside cents
haWXsize 4 & beside currency
dZaYsize 4 & beside sure
bbVdsize 4 & cents
acZYsize 4 & currency
dbXZsize 4 & end
bcXasize 4 & first
dYaZsize 4 & largest
cbZYsize 4 & last
caYasize 4 & of 2
eacUsize 4 & of 3
dbWZsize 4 & of 4
VdfXsize 4 & scaled
aeZYsize 4 & smallest
cYXdsize 4 & start
ZcaZsize 5
ZccXsize 5 & among things
XfZZsize 5 & before things
ZcbYsize 5 & behind things
eaYYsize 5 & beside cents
WfZasize 5 & beside currency
aeYYsize 5 & beside sure
faWasize 5 & cents
eYXasize 5 & currency
bbYZsize 5 & end
ZcaZsize 5 & first
acZasize 5 & of 1
YccYsize 5 & of 2
ccaXsize 5 & of 3
ZfXZsize 5 & of 4
ZcaZsize 5 & round
YcbZsize 5 & scaled
ZdZZsize 5 & smallest
ZeXZsize 5 & start
ZcaZsize 6
YddWsize 6 & among things
bfUZsize 6 & before things
XhYYsize 6 & beside cents
ccUcsize 6 & beside sure
eXaZsize 6 & cents
eWbZsize 6 & currency
ZcaZsize 6 & end
YcZbsize 6 & first
acZZsize 6 & last
ZdYZsize 6 & of 1
Xcbbsize 6 & of 3
XddXsize 6 & of 4
Zcaasize 6 & round
YcaZsize 6 & scaled
ZeYZsize 6 & smallest
ZdZZsize 6 & start
acZZsize 7
adZYsize 7 & among things
XiWZsize 7 & before things
bcYZsize 7 & behind things
gZYXsize 7 & beside cents
dbYYsize 7 & beside sure
cZYasize 7 & cents
fWYasize 7 & currency
YdZasize 7 & end
bbYZsize 7 & first
acZZsize 7 & largest
ZdZZsize 7 & last
ZcZasize 7 & of 1
adZZsize 7 & of 2
cbZYsize 7 & of 3
aeXZsize 7 & of 4
adZZsize 7 & round
adZZsize 7 & scaled
ZcZZsize 7 & smallest
VgYasize 7 & start
ccXZsize 8
ecVZsize 8 & among things
ZeXZsize 8 & behind things
bcZYsize 8 & beside cents
dbYZsize 8 & beside sure
VfZasize 8 & cents
Vgaasize 8 & currency
ZdYasize 8 & end
cbZZsize 8 & first
dbXZsize 8 & largest
bcYZsize 8 & last
cZaZsize 8 & of 1
bdWZsize 8 & of 2
ddWYsize 8 & of 3
ccXZsize 8 & round
dbXZsize 8 & scaled
caaZsize 8 & smallest
Siaasize 8 & start
cbXasmallest
dZXcsmallest & among things
YcZbsmallest & before things
cbYasmallest & behind things
caaYsmallest & beside cents
cYZbsmallest & beside sure
ZcdWsmallest & cents
bcXasmallest & currency
YcZasmallest & end
cZYbsmallest & few
cbXZsmallest & first
bcYasmallest & last
bcYYsmallest & of 1
caXbsmallest & of 2
ccZXsmallest & of 3
cbXZsmallest & of 4
adYZsmallest & round
bcZYsmallest & scaled
gUabstart & among things
Xcacstart & before things
YjWXstart & cents
ecZVstart & currency
dYaastart & end
fbXXstart & of 3
kVaVstart & of 4
ccXZstart & round
iWZXunit a
VgZaunit aed
Thaaunit and
ddVZunit aud
kXZUunit ba
Vagaunit baht
hWaXunit bath
hYYXunit bay
ZfYYunit bon
SlYZunit bucks
aXfYunit c
VkWaunit cad
Xdaaunit canada
eXZaunit canh
Xdaaunit cedis
QnZYunit cents
Xdaaunit chai
Weaaunit chf
YgXZunit chin
daYZunit chuc
eYYaunit cu
Xcbaunit d
daXZunit do
hYXYunit dollar
YfYZunit dollars
hVcWunit dong
VeeWunit eight
acZaunit eighty
daYZunit eleven
bbZYunit eur
bfVZunit euro
adXZunit euros
Wfaaunit fifteen
YeYaunit fifty
XfWcunit five
SlZZunit fiver
ZeYZunit forty
aYWgunit four
eXZaunit grand
bbYaunit hai
iTgSunit half
YcbZunit k
Ydaaunit kd
Wfaaunit ksh
bcXaunit lam
Ycaaunit lit
rQVYunit m
Ycaaunit man
fVaaunit million
gbXWunit mot
VgZaunit n
ZcZaunit naira
kVYXunit nam
Weaaunit ng
XhWaunit nghin
Ycaaunit ngin
fbYWunit nine
Xeaaunit nineteen
WgYaunit ninety
gQkUunit nua
qTYUunit one
OsZVunit p
Weaaunit php
gZYYunit pound
dbWaunit pounds
fYUdunit quid
YZYgunit rand
fXYaunit rm
VhZZunit rs
bbYZunit ruoi
WcdZunit rupees
iZWXunit sau
WfaZunit seventy
abXcunit six
VgZaunit sixty
ecYWunit tam
cZZaunit te
faZXunit ten
QidZunit tenner
XfZZunit thb
XgYZunit thirty
cYaaunit thousand
YdUfunit three
WfZZunit tr
XfYaunit tram
mTZWunit tu
WgYaunit twd
ViYZunit twelve
ZdYaunit twenty
bYUhunit two
iVYZunit ty
WhYaunit uc
ShcZunit usd
Weaaunit vnd
eZYZunit won
Wfaaunit xi
aeXaunit yen`
