// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `bdaW< ! !
gaWX< # #
WiVa< # %
gXaX< # (
YiXX< # +
cWXg< # ,
bcYZ< # -
bcXZ< # .
bfXX< # :
beWZ< # =
fZYX< # a
gWaY< # adults
VhXb< # am
ibVW< # and
cPib< # at
eaWa< # b
WgYa< # ba
XfZa< # bag
VhYa< # bags
XgXa< # bai
fcUa< # ban
VkVa< # bao
XgXa< # bat
bcXa< # be
VeeW< # beer
WhXa< # bich
caYa< # binh
UkVb< # bo
dZXa< # bong
caYa< # boots
XgZZ< # bowl
Vafa< # boxes
XeZa< # bread
XgYZ< # breakfast
XfZZ< # brushes
ViXb< # bua
WfaZ< # buoi
VjaW< # bus
gXaY< # by
UjXa< # ca
WiYX< # cab
akQb< # cai
YiWZ< # can
VhZZ< # cap
YeZZ< # card
WfZZ< # carrots
beVa< # cay
adXZ< # chai
fZXZ< # chi
eZZY< # chia
XeYa< # chiec
XfYa< # chieu
XhWZ< # cho
fYXZ< # chu
WiVb< # chuyen
ViXa< # cm
WgXa< # coc
YdZa< # coffee
bdXZ< # coffees
XiXY< # con
eZYa< # cong
acYZ< # ct
bdXa< # cu
XgXa< # cuoc
bdWa< # cuon
adYZ< # d
WhXa< # days
eaYY< # dc
WhXa< # dem
cZZa< # dien
XfZa< # dinner
ceYW< # do
beVa< # doi
ZfWa< # don
ccYZ< # dong
ceUa< # dua
VZga< # duoc
WjYX< # eggs
WgZZ< # entry
eXaZ< # euro
gWaZ< # f
WlYW< # feb
WWiZ< # film
WfaZ< # fitting
hhVQ< # for
gXaX< # from
ZfWa< # g
YdYa< # game
dbYY< # games
beVZ< # gb
bdWa< # gia
XeaZ< # gloves
YiVZ< # goi
caZZ< # got
kYTZ< # h
TkWa< # het
hVYa< # hip
baaY< # hop
aZWf< # hours
ZgWa< # hrs
XgXa< # hu
gXaX< # in
eaVa< # inch
VgZa< # internet
XgZY< # is
cbXa< # its
WhYZ< # jars
edZV< # k
WkWY< # kg
XfYa< # khach
WgZa< # khoi
adbX< # kids
cfUZ< # ky
ZgWY< # l
daWa< # la
dXcY< # lan
WhXa< # lang
cdXY< # lb
WfZa< # lbs
WcfY< # limes
ZhVZ< # lit
Vbfa< # litres
ZgZX< # litter
VjWa< # lo
WgXa< # loc
bfVZ< # lon
XgXa< # lunch
YfXa< # luot
beVZ< # ly
VmYV< # m
XfYa< # mam
bdYY< # mat
XgXa< # mau
YeYa< # met
XaeZ< # mieng
cbZY< # miles
aeWa< # ml
afWZ< # mm
aeXZ< # mon
WgYa< # months
acXa< # mui
bcaX< # n
ViYY< # nam
XfZZ< # nappies
iVaW< # ngan
XjVZ< # ngay
gePa< # nguoi
fYXZ< # nhan
Vafa< # nights
kTYY< # no
XgYa< # nop
uMWZ< # not
mTXY< # of
fXaY< # on
WgYa< # ong
lTYX< # over
XfYa< # p
ViWa< # pack
YeYa< # packs
UiYa< # paid
XgXZ< # pairs
VhZZ< # parking
WfYa< # pcs
XaYf< # people
YeYa< # phan
fZWZ< # phong
WgYa< # phut
YeYa< # pints
XgYZ< # pk
ceYW< # plus
daYZ< # pm
XfZa< # popcorn
ViXa< # qua
XfXa< # quyen
jUZY< # r
fWZZ< # room
WgYa< # s
XgYZ< # sao
SkYZ< # show
dbZY< # so
XeaZ< # socks
YeZZ< # sponges
eXaZ< # st
XgXa< # suat
XfXb< # sugars
VgZa< # ta
ceXY< # tam
hXYY< # tan
Xdaa< # tea
dbXZ< # th
agXW< # thang
adXa< # thanh
XgYZ< # thu
ccXZ< # thung
WdeY< # tickets
ZfWZ< # tieng
gXZY< # till
XfaY< # tip
hbUY< # to
eaWa< # toi
gXaX< # tr
Wfaa< # tra
WhXa< # trai
ZeXa< # trang
jXaU< # trieu
XfXb< # trung
ViWb< # tuan
XfYa< # tuoi
ccXa< # tuyp
UjXb< # ve
ZfXZ< # vi
ViXb< # vien
kVWY< # voi
ZeYZ< # w
ZeYZ< # was
WgaZ< # water
XfZZ< # wine
XfaY< # wipes
WfYa< # wks
bKih< # x
adYa< # xe
YeYa< % =
VjWa< % con
XfYa< % duoc
VgYa< % la
hWYa< % of
daZZ< ' m
edXW< ' s
jUXa< ( goc
gWYa< ( was
gWYa< ( were
WfaZ< + tip
WgZZ< , #
Vfaa< , a
gXYZ< , about
adaX< , and
Xdaa< , another
cZZa< , balance
hZaV< , bo
hWZX< , bot
YeZa< , bread
XgXa< , cf
eaXZ< , co
WeaZ< , com
daXa< , con
XeZa< , cong
UhaZ< , dien
Vgaa< , dua
WgYa< , duoc
XeZa< , extra
dZaZ< , first
YdZa< , ghi
WcYe< , got
Weaa< , het
fYZY< , hoa
WfZZ< , its
fWaZ< , lose
acZa< , mat
fYaX< , mua
XeZa< , net
hVYZ< , no
lSYZ< , not
WgaZ< , nuoc
dZYa< , only
XeZa< , phi
VhZZ< , r
XfZZ< , rau
dYaZ< , remove
fXaZ< , size
TmYY< , so
cZaa< , sua
TjYa< , thanh
ZgYX< , the
UjXb< , thu
SjZa< , tong
VhYa< , total
ZdaZ< , tra
acZZ< , trung
pPYZ< , was
dZZZ< , water
Weaa< , xang
edYV< , xoa
ZdaY< - #
UjXa< - >
Xdaa< - eleven
aeYY< . #
WfaZ< . *
PmaZ< . +
eZZY< . -
dZaY< . a
XeZa< . accountant
iTaZ< . actually
UiZZ< . add
WfZa< . adobe
Xdaa< . allowance
fXaY< . anh
WhaX< . ao
Weaa< . app
Xdaa< . auto
iWZY< . ba
WbZe< . babysitter
dYaZ< . bac
nTaU< . ban
gXYZ< . bench
ZhZV< . bia
Weaa< . bingo
Wfaa< . bo
Weaa< . boba
VgZa< . bot
bYXe< . bought
UbiX< . bread
hUZa< . btc
TiZZ< . bun
haXW< . bus
gXZY< . bust
bbaY< . ca
hYXY< . cai
caZZ< . can
Weaa< . cashback
hVaY< . cat
Ydaa< . cf
aeZX< . chay
fYaW< . chi
hVaY< . cho
eZZZ< . chuyen
WgZZ< . cinema
bWad< . cleaned
eXaZ< . co
WgaY< . coat
ViZY< . coffee
beZW< . com
ZdaY< . commission
lSZY< . con
gYaW< . cong
XdZa< . costco
XgYa< . cot
bcYa< . cuoc
YdaY< . dau
gWaY< . day
gWZZ< . deadline
acaY< . delete
XeZa< . dentist
aWae< . did
Ydaa< . dien
TiZa< . diesel
Ycaa< . dividend
Wfaa< . dividends
WiWa< . do
gWaY< . doi
eaaW< . don
Weaa< . donated
ZcaZ< . dong
adaX< . e
XeZa< . elec
YdZa< . electric
Xdaa< . electricity
XfaZ< . eyebrows
gXaX< . flat
WgZZ< . flights
fXZa< . flyers
XeZa< . formula
VgaZ< . found
Weaa< . fuel
beYY< . gas
fYZY< . ghi
fXaY< . giam
gYZX< . giay
VhaY< . gloves
agXX< . got
YeZZ< . grab
YfaX< . gym
WgYa< . haircut
fWaZ< . has
ZZZd< . hay
gXaY< . he
WfZa< . headshots
fXZZ< . hen
WgYa< . het
gWZZ< . hit
gXaX< . hive
WfaZ< . hoa
hUaZ< . hom
VdeY< . hotel
adaX< . ice
eWaZ< . icloud
hVZZ< . im
Xdaa< . interest
fWaZ< . invoice
gXaX< . iphone
ZeZY< . its
WfaZ< . jacket
gYXZ< . khoan
iVaX< . lanh
gVaZ< . laptop
fVaZ< . last
ZdaY< . lau
aeZX< . laundromat
YgZX< . laundry
YVah< . lay
gXaX< . level
Zcaa< . lidl
Weaa< . limit
VgZa< . load
WgYZ< . lost
Weaa< . lottery
ZdaY< . lunch
YfaY< . luong
Vgaa< . macbook
Wfaa< . made
eXaZ< . man
Wfaa< . mi
adaY< . milk
Vgaa< . mortgage
XeYa< . mot
cWZe< . mua
gXaW< . mung
XfYa< . museum
iXaW< . my
Xdaa< . nails
mSXZ< . nam
caaY< . nap
XdZa< . nappies
hVaY< . nay
hVaY< . nem
Weaa< . netflix
cZaZ< . new
iTaZ< . ngay
XfaZ< . nha
hWaY< . nhac
kVaV< . nhap
Xeaa< . nhau
iVZY< . no
eWaZ< . not
hWaY< . only
hWZZ< . oops
eYaY< . other
baaY< . overtime
ccXZ< . paid
WhYY< . parking
Xeaa< . pension
XfZZ< . petrol
Weaa< . pharmacy
VhZZ< . pho
VgZa< . phone
jVZX< . phong
cbZY< . pizza
fYaX< . ps
XhZY< . put
eXaa< . q
Weaa< . quolo
fWaZ< . quy
bbaY< . ramen
UhaZ< . rau
Wfaa< . recieved
RkXc< . rent
jWXY< . room
Ydaa< . royalties
Xdaa< . salad
WfZa< . salary
Xdaa< . sallary
Ugaa< . salry
XfZa< . sandwich
ZXea< . scooter
Vgaa< . sent
bbaY< . shampoo
hWaW< . ship
WfaZ< . shoes
YfaX< . sim
fXaY< . sinh
VgYa< . sip
iXZX< . size
WWfd< . sold
XfaY< . son
TjZa< . spent
Xeaa< . spotify
Xdaa< . stipend
hWYY< . sua
iVaW< . t
ZdaZ< . take
YfaY< . taxi
Xdaa< . tesco
lRZY< . thang
YeZZ< . that
jUaX< . thay
ecWY< . the
Tiaa< . them
WfZa< . therapy
eXaZ< . thim
dYaZ< . thit
lUaV< . thu
WeaZ< . thuong
VWch< . tickets
bbZY< . tip
WgaZ< . tips
hVZY< . toan
hVaY< . toi
WddY< . tolls
bcYY< . tom
gVaZ< . top
XfaY< . train
UhaZ< . tram
cbZY< . trung
WfaY< . tv
WfaZ< . uber
ZXad< . va
jUYZ< . ve
Xeaa< . vet
cZaZ< . vo
XeZa< . wages
aYac< . walked
Xdaa< . watch
hVZZ< . whats
bcaW< . whey
WfZa< . wifi
UjYY< . won
WkXX< . xang
bfYX< . xe
ZfXZ< . xoa
Vfaa< . zorblax
ZfaX< / #
afVa< : #
cdYX< a #
Weaa< a cab
eXaZ< a new
mPaa< a nham
XfYa< a pint
Weaa< a roll
Thaa< a room
VgaZ< a taxi
XeZZ< account ,
WgZZ< again ,
YdZa< aid batteries
XdZa< airbnb payout
YdZa< aldi run
dXaa< all ,
eaYY< am ,
XeaZ< an ca
Ycaa< an cho
ZfZX< an dam
eXaa< an dc
Vfaa< an duoc
WfZa< an pho
deZU< an sang
WWah< an toi
SlaW< an trua
YeYa< an uong
YeZY< and a
Wfaa< and back
Xdaa< and paid
fWZZ< and the
XgaX< and then
Xeaa< anh dua
bcYZ< anh em
Vfaa< anna for
gVaa< anything over
ZdZZ< ao dai
Weaa< ao khoac
WfaZ< ao mua
ZdZY< ao phao
gWaY< ao sale
fXaY< at no
bcZZ< b ,
ZdZZ< ba ngoai
Xeaa< ba noi
acZZ< back ,
ZcZa< back the
cdYW< bags ,
YZfY< balls at
VgaZ< ban chai
YaZd< ban dc
YbXe< ban duoc
Ydaa< ban hang
gWbX< ban het
dYaZ< ban iphone
XeZa< ban lai
cZaa< ban le
Xdaa< ban muon
caZZ< ban nhac
Xdaa< ban pho
XdYd< ban tru
Zcaa< ban xe
XfZa< ban xoi
Ugaa< bang the
caaY< banh can
aeZX< banh kem
XafX< banh mi
eYaY< banh tet
eYYa< bao gia
XhZX< bao hiem
fWaZ< bao nhieu
VgYa< bao tho
eXaa< bao ve
WfZa< base pay
WgXa< bath towels
Xeaa< be na
fYZY< before the
cZaZ< benh vien
Weaa< bi tru
XeZa< bieu ba
XeZa< big shop
cYaa< bike for
Vfaa< bill was
Xdaa< birthday ,
iWYZ< blood pressure
ZdXa< bo cai
Weaa< bo gui
bcaY< bo hoa
Siaa< bo khoan
XeaZ< bo me
YdaZ< bo thang
Xeaa< bo vo
acaY< boi duong
Ycaa< boi thuong
ZcaZ< bong den
WfaZ< book ,
Wfaa< booth rent
WgaY< boots for
gWaX< bot cho
VhYa< bot con
eYaZ< box of
WXag< boxes at
dZXa< bread ,
Vgaa< brought in
WgaY< btc for
cZaZ< bu them
UeZd< bua com
cdZX< bua nay
hWaY< bua thu
XeZa< bubble tea
iVYa< bun bo
XgZY< bun cha
Weaa< bun dau
WfZa< bun hen
UcZf< bun rieu
XeZa< bus pass
fYaX< but got
Ydaa< buy in
fZaW< buyt so
dYaZ< by the
UhZa< ca chua
gWaX< ca dem
TcZg< ca loc
UhZa< ca nam
dXaa< ca nha
ceXY< ca phe
ZdaX< ca thu
eZaX< ca toi
cZaZ< ca tuan
kTXa< cai ao
WgYa< cai khac
Vgaa< cai quat
cVgX< cai x
YeZa< call it
WfZa< cam on
WfaZ< came ,
Vfaa< came in
TjYa< came to
XXec< camp ,
Ycaa< candles ,
WeZa< cao dan
gVaZ< cao quy
caaY< cao su
jSaa< cao thang
fWaa< cao thu
Xdaa< cao tuoi
Ycaa< car insurance
XgZZ< car park
XgZY< car wash
Xdaa< card bill
Weaa< card fee
VhYa< cat co
adYZ< cat food
VgZa< cat toc
VgZa< cha ca
Weaa< change oil
adZX< chao luon
WfZa< charged me
fVaa< chi thang
gVaZ< chi tieu
TiYa< chi vang
XfZZ< child benefit
XeZa< child support
Ugaa< chipped in
ZgXZ< cho ba
XgYY< cho be
bdaW< cho chau
VeYd< cho con
WgXa< cho dem
Ycaa< cho em
agZV< cho khach
Uhaa< cho ma
Wfaa< cho me
fXZZ< cho meo
eYaY< cho ong
TkZY< cho them
XeZa< cho thit
bWgX< cho thue
Vfaa< cho vay
ZdaZ< cho vo
Xdaa< choir subs
Uhaa< chong dua
XfYZ< chong nang
Xeaa< chu cho
gYYZ< chup anh
YeZZ< chup hinh
VgaZ< chuyen can
SjZa< chuyen khoan
TfZd< chuyen nham
Xdaa< ck lai
YdXb< class ,
Xdaa< client paid
WfaZ< club entry
Weaa< co dau
VhZZ< co lan
fXaY< co thue
Xdaa< co tuc
UiYa< coc truoc
dXaa< coc vuon
gXbX< coffee with
WgYa< com ga
dZaY< com hen
WgZZ< com hop
XeZa< com tam
Xdaa< com thuong
Weaa< com trua
Xdaa< con :
UiZa< con be
gWXa< con co
ZeYY< con duoc
ZeYZ< con gai
dZZZ< con thieu
Xdaa< concert ticket
fXaY< cong #
eZaX< cong chung
Vfaa< cong duc
XdaZ< cong thang
Xdaa< cong truong
ZdZZ< cong ty
jVaX< cong x
cbaX< congestion charge
UlXY< cost me
WfZa< cough syrup
VhZZ< council tax
XhWb< cu hanh
eaXZ< cua ba
gUaa< cua thang
WeZa< cuoi ban
Ycaa< cuoi het
Ugaa< cuoi la
cZaY< cuoi tuan
XgZY< cuong luc
ZdaX< da cay
XfaZ< da cua
YdaZ< da day
dXdW< da lat
TiZa< da nang
XeZa< da ve
daaX< da vien
WfaY< dai hoc
Vfaa< dai ly
YeaY< dam cuoi
WgZZ< danh rang
XeZZ< dao cao
XeZa< dat coc
eXaZ< dau an
cZaZ< dau ghe
Ydaa< dau gio
UgZa< dau goi
faaW< dau lay
WfZa< dau nanh
iUYa< dau phai
ZdZZ< dau phu
adaX< dau tay
XbXe< day ,
Weaa< day binh
XafY< day rate
iTYa< day sac
eYaY< day tro
XcdY< days ,
VWfe< days at
WgXa< days so
eYZZ< de danh
ccYY< de lai
cZaa< delete that
XgYZ< delete the
WgYa< dem duoc
fXaZ< den led
XeZa< deposit ,
Vgaa< deposit back
WfYa< di bien
Xdaa< di cho
bcaX< di lam
XfZa< dich vu
fVaa< did the
acZY< dien nuoc
dZaY< dien thang
dZZZ< dien thoai
ccZX< dinner for
Ycaa< direct deposit
hWZY< divided by
ZcaZ< do xang
YfaY< doan phi
bcZY< doc duong
VdeY< dog walker
UhZa< doi thanh
Xeaa< domain renewal
XfYa< done ,
eWaa< dong ho
Xdaa< dong hoc
Ycaa< dong nghiep
adZX< door ,
UiYa< dot #
eZaX< dot lo
fXaY< down as
jVWb< down from
cbZZ< down to
Ycaa< driver salary
dZaY< du lich
Ugaa< dua lai
Xdaa< dua luong
VhXb< dua t
fXZZ< dua them
oOXb< dua to
UhZa< dua truoc
Weaa< dua vo
VhYa< dui cho
Wfaa< dung tinh
cZaZ< duoc hoan
jSZa< duoc may
VgaZ< duoc tra
Ydaa< duong bo
Ydaa< duong sinh
VVak< each for
XeZa< end ,
YcZa< etsy deposit
Xdaa< evening class
gUaa< everything over
YdZa< exam fee
VfaZ< expense list
XeaZ< eye test
WfZa< first half
WfaZ< first payment
XeZa< flat #
dZZa< flat ,
Wfaa< flat white
iYXX< for a
gYaX< for all
WfaZ< for biscuit
Wfaa< for dad
gWaY< for flat
caaZ< for gen
bcZY< for her
eXaZ< for his
Zcaa< for lunch
VgZa< for me
fWaZ< for q
oSYW< for the
VgYa< for two
gWaY< for unit
Weaa< for work
WfaZ< forget taxi
Wfaa< found a
fXaY< from flat
hWZZ< from the
Ycaa< from work
XeZa< front ,
WfYa< full set
XbdZ< fund ,
iUaY< ga r
YeYa< ga ran
dZaY< ga ta
XbZc< game ,
hVZY< gao st
WgZZ< gave back
WgZZ< gave her
XeZa< gave him
UgcY< gave me
Weaa< gave mom
Wfaa< gave the
Vgaa< gave us
fWaZ< ghi du
dYaZ< ghi luc
daYZ< ghi nham
fXYa< ghi thanh
dYZZ< ghi them
WeaZ< gia han
adaX< giam con
nQXa< giam tu
dYaZ< gian giao
hVZZ< giao dich
XeZa< giao trinh
acZZ< giat ui
WhXa< giay #
eWaZ< giay a
Xdaa< gift card
Ycaa< gioi han
WfZa< giong het
WfaZ< giu xe
VcZe< giup viec
dYZZ< give me
fVaa< go over
acaY< goi cho
caaY< goi dau
WfaZ< goi ve
ccYY< gon lay
acZZ< got a
Wfaa< got lunch
WfZa< got me
Zcaa< got paid
eXaZ< got the
Ycaa< grab bike
acaY< gui gop
WgZa< gui lai
Weaa< gui len
ZcZa< gui me
Wfaa< gui ve
XeYa< gui vo
UegX< gui xe
XfYa< h duoc
WgYa< h sang
acaY< ha noi
XfZZ< ha sot
bbaY< hai ca
VeZd< hall ,
Weaa< ham cau
gWaZ< han #
Xdaa< han muc
Xdaa< hang shopee
Weaa< hanh ngo
cZaa< have been
gXaX< hay was
jUYZ< he nam
WeZa< heo dat
fWZa< her for
gVZa< het may
bYeX< hit ,
XeaZ< ho tro
dYaZ< hoa hong
VgZa< hoa qua
Xdaa< hoa xanh
hVaY< hoc ky
XdaZ< hoc phi
adZY< hoc viec
ZfZX< hoi cho
Ycaa< hoi nuoc
hUaZ< hoi thang
XeaZ< holiday pay
XhaX< hom nay
VgZa< hom qua
kSaY< hom thu
mSYZ< hong phai
fXaY< hop giay
caZZ< hop sua
WhZY< hot dog
Xeaa< hot hui
VjWa< hours ,
aWgY< hours at
bVad< houses ,
fWaa< hpg gia
YfXa< hrs ,
WXhZ< hrs at
YeYZ< hu tieu
dXaZ< hui thang
Vfaa< hut bui
kRZa< huy khoan
acaY< i bought
dbYZ< i get
WiYY< i got
YgYY< i have
eXaa< i meant
Wfaa< i pay
iVZX< i put
gVZZ< i said
UhaZ< i send
eXaZ< i write
jTYZ< i wrote
XeZZ< ice cream
YeZZ< ice creams
Ycaa< iced coffee
VhZa< in ,
Weaa< in .
bbYZ< in a
iWXZ< in at
gWaY< in q
VgaZ< income list
Weaa< income tax
beYX< inner tube
kUWa< instead of
Vfaa< insurance paid
iXXZ< is at
WgYa< it ,
TfYe< it for
gVZZ< it from
VgYa< it is
daZY< it says
haYW< it was
gVaZ< jacket for
adZY< k #
WgZa< k +
gZYW< k ,
VkYY< k =
fXaY< k di
xKUa< k dua
eYaY< k luc
kTZY< k ma
hXaW< k mua
gVZa< k not
Vfaa< k nuoc
lTYZ< k phai
gYaW< k q
WfaZ< k quay
Weaa< k rac
WiXa< k run
iVXa< k thanh
kRaZ< k thoi
VhYa< k tv
WiYY< k voi
SXXo< k x
XdXe< kg ,
aeWa< kg ban
fWeW< kg x
Ycaa< khach ck
YdZa< khach lay
WgaY< khach san
VgZa< khach tra
YfaW< khau trang
eaYY< khau tru
XfaZ< khoa duoi
jSZa< khoan duoi
eXaY< khoan thu
cZZa< khoan tren
ccXZ< khoan tu
oRXZ< khong phai
ZdZZ< khu hoi
VhXa< ki #
fWaa< ki nay
bYcY< kids ,
oRWZ< ko phai
UiXa< ky #
WhXa< ky duoc
dbaW< ky han
dbWa< ky nay
Weaa< ky thit
XfZZ< ky yeu
hVaY< la ngay
adYY< lach tray
VgZa< lai duoc
XeaZ< lai la
Vgaa< lai t
bbYa< lai vay
Ycaa< lai xe
eXaa< lam lai
bcZY< lam them
WZfa< lam toc
VgZa< lay cong
gWYa< le phi
eWaa< leave that
ViYZ< left me
Xdaa< lent me
Weaa< lent tom
XfYa< level #
XdYc< li xi
XfZZ< library fine
adaX< lien quan
WfZa< light bill
XeaZ< loan payment
WgYa< loi duoc
bbaY< long xuyen
WfZa< lose the
eYaY< lunch for
XfaZ< lunch was
Weaa< luong cung
Ycaa< luong huu
Ugaa< luong kho
hWbW< luong t
jVaW< luong thang
Ycaa< luong tuan
Uhaa< luong ve
eaZY< m #
VgaZ< m het
cZaZ< macbook m
Xdaa< machine service
VgaZ< mai con
dXaa< mai nha
ViYZ< make it
ZcaZ< make that
YgaX< mam ruoc
XeZa< marathon entry
WhXa< march #
ZaeX< market ,
UhZa< mat toi
Weaa< maternity pay
fXZZ< mau nuoc
Weaa< may giat
VgZa< may in
ZeaX< may lanh
WfZa< me ,
adYZ< me a
XeaZ< me back
Uhaa< me cho
bcXa< me con
XeaZ< me for
Zcaa< me gui
Vfaa< me my
VcfZ< me the
XeZa< meal deal
WfYa< mi ly
acaZ< mi quang
dbYY< mi tom
eWaa< mia has
WfaZ< milk tea
YeZa< mine ,
XTja< moi buoi
WUka< moi cai
gZVa< moi co
QfiX< moi dua
dbYY< moi ngay
YZiW< moi nguoi
XgXZ< moi thang
XfXa< moi tra
Xdaa< mom sent
Ydaa< mon bai
WeaZ< money ,
eYZZ< more than
XbdZ< morning ,
gYaX< mot trieu
bbYZ< moved to
XgWa< movie tickets
Vgaa< mua ao
Uhaa< mua dat
eXaZ< mua iphone
Ugaa< mua lai
Ycaa< mua rau
Weaa< mua sua
XXag< mua them
Wfaa< mua xe
Weaa< muc in
hUZa< much is
eXaZ< mung tho
Xeaa< mung tuoi
Xdaa< my niece
WfZa< my part
YeZa< my share
Weaa< my sister
dYaZ< my son
Weaa< n back
caZZ< nam nay
Weaa< nam vay
fWaZ< nang spf
Xdaa< nanny salary
kRaa< nao tren
Xdaa< nap #
Vgaa< nap them
ZdYa< nay dc
VgYa< nay duoc
ViZZ< nay la
XeZa< nay lai
XgZY< nay thu
XfXa< nd hand
VgZa< nen thanh
XdZa< new glasses
VjYZ< new one
XeZa< new ones
cZZa< ngan hang
jWZX< ngay mung
bYYd< ngay x
Xdaa< ngoai cho
XdVf< nguoi ,
XfYa< nguoi duoc
acaY< nguoi ta
eVfW< nguoi x
ViXa< nha duoc
fXaY< nha hang
gWaY< nha thang
fWaZ< nhac chi
Vfaa< nhan cuoi
Zcaa< nhan hang
Wfaa< nhan phong
ZdZZ< nhan tho
WfZa< nhan vien
gVaZ< nhap thang
Vfaa< nhat duoc
eYaY< nhat n
gVaY< nhat thang
fWaZ< nhieu khoan
ZcaZ< nho mat
cZaZ< nhuan but
Xdaa< night prize
WddY< nights ,
WXiZ< nights at
kQaa< no ,
hYYX< no .
Weaa< no binh
UhZa< no dua
SiZa< no nam
WiXZ< noi bai
VhZZ< noi cho
Zcaa< noi com
hWYZ< not the
dYYa< now ,
VhYa< nua can
VfZa< nua ky
Thaa< nua thang
VfZa< nua thanh
Vgaa< nuoc da
Xdaa< nuoc leo
eZaY< nuoc mam
YfYZ< nuoc mia
YdaZ< nuoc suoi
Ydaa< o cho
Uhaa< o to
WfYa< of #
Xada< of em
fYbW< of the
WgYa< of us
XfZa< off ,
iTZa< offered me
Ydaa< office chair
hWZZ< on a
XeZa< on arrival
gXaX< on march
jVYY< on the
afXY< one ,
eXaa< one by
VgZa< one was
XeZa< ong cau
XeaZ< ong nuoc
ViYZ< out ,
jUXa< out of
Thaa< out the
VhYa< out to
Weaa< overtime pay
gUaa< owe me
Vgaa< owed me
kSYa< owes me
eYYa< p #
XeZa< pad thai
WfZa< paid ,
ZYZe< paid for
RheY< paid me
Vgaa< paid out
Xdaa< paid rent
gVZZ< paid the
XeZa< paper round
YfYZ< parking ticket
XfaZ< parking was
Vfaa< pay day
YbcZ< people ,
dcZX< per diem
VhYa< phai la
iVYZ< phai thang
XeZa< phan em
VhYa< phan minh
UiYa< phan t
adZY< phe goi
fWaZ< phi #
Xdaa< phi gui
Vfaa< phi ship
cZaY< phim co
ViZY< phone case
VYga< phong #
WfaZ< phong ben
WhXa< phong bi
Zcaa< phong homestay
iWaW< phong so
fXaY< phong t
cZaa< phong tro
fXaY< photos ,
Uhaa< phu cap
eaaW< phu ho
bdZX< phu huynh
bXdZ< phu quoc
ZfaX< phuc vu
ZdYa< pieces ,
cbZY< place ,
VeZd< pocket money
Xeaa< put down
ZdYa< put in
gXXZ< q #
WVdh< qua ,
Xdaa< qua cuoi
XfYa< qua tet
XfYa< quan jean
WfZa< quang ech
bbaY< que han
XgXa< quy #
cdYY< quy lop
YeYa< r ,
cZaZ< ra san
dZaY< rang dot
XgZY< rau muong
Weaa< received package
YfZY< red bull
iVWa< reduced from
Weaa< reimbursed tom
bYZc< relief milker
Zcaa< remove that
YfYZ< remove the
ZdZY< rent ,
Weaa< rent to
WfZa< returned my
Thaa< returned the
VhYa< roi ,
XhZY< roll ,
WeZa< room #
XgYZ< room ,
dZaZ< royal canin
XfXa< rua chen
WfZa< rua xe
acaY< ruou ngo
eYZa< s ,
gXYZ< s at
Weaa< s grave
Ycaa< s salary
Xdaa< s wages
ZdaY< s was
kSYa< sai roi
Vfaa< salary march
bbYa< sale ,
TjZa< sale con
Vfaa< salery came
Tcfa< san bay
XfZZ< sang duoc
caaY< sang gio
fXaY< sang nay
YYad< sat for
ZdZY< saturday ,
dXaa< save that
Ydaa< school dinners
WfZa< second hand
Xeaa< sent back
WfaZ< sent his
XeZa< sent home
UfdY< sent me
Vgaa< sent the
YfYZ< shop ,
Weaa< shopee hoan
ddXY< should be
bcYZ< should read
UhZa< should say
XaYf< show ,
eXaZ< show last
XeZa< sick pay
YeaY< sieu am
Xdaa< sim card
kSYa< sinh nam
eYaY< sinh nhat
ZgXY< size #
fYZY< size l
baYa< size m
caaY< ski pass
bcZY< skip hire
Weaa< slipped me
YfXZ< so #
acZZ< so ,
YdaZ< so sinh
dZZa< so thats
Ycaa< soat ve
VeXf< sold at
WfZa< spend over
dXaa< spend since
adYZ< spf #
eYaZ< st #
Xdaa< staff salaries
Ydaa< stall fee
dZaY< steam sale
fYZZ< sua chua
UjYa< sua con
adYa< sua lai
Uhaa< sua may
iWWa< sua thanh
YeYa< sua xe
aeYY< sunday ,
TkXa< t #
WfZa< ta duoc
jVaV< table for
gVaZ< tac phi
WfZa< tai nghe
WfaZ< take the
bdZX< tang ca
Thaa< tang len
VfZa< tax refund
WeaZ< taxi ,
WfaZ< taxi was
Weaa< tay tip
XeYa< te #
XfYa< tea ,
dZZZ< term ,
aeXZ< th ,
ddWZ< thang #
WgYZ< thang co
Vfaa< thang cu
hVaY< thang cuoi
hWYZ< thang dau
WfZZ< thang nay
eYaY< thang phu
eYZZ< thanh hoa
YeZa< thanh toan
dXaa< that last
XgZZ< that was
bbZY< thay nhot
eZaX< the #
YdZa< the airport
XeYa< the crew
cYaa< the dentist
UiYa< the door
caZZ< the first
UhZZ< the flat
Xdaa< the girls
aZYd< the kids
Xdaa< the lad
iQZd< the last
Xdaa< the missus
Vfaa< the month
ZeZX< the mower
Weaa< the neighbour
fXaX< the neighbours
hVaY< the nho
XZZe< the office
iVaX< the old
cbZZ< the other
ZeZY< the pizza
XYaf< the pub
XcYe< the school
WfZa< the shop
fWaZ< the size
YeYa< the team
bcZY< the twins
fXaY< the u
XeZa< the van
YdZa< the vet
Vfaa< the viettel
VgaZ< the week
Xdaa< the weekend
dcXY< them ,
WYZh< there are
hWZX< there were
XfYa< they gave
Ugaa< they paid
ZdaY< they refunded
WfaZ< thing was
WddZ< this week
eXZa< thit bo
beZW< thit heo
UZah< tho ho
WhWa< thoi ,
XfYa< thong gia
cdUb< thu #
ZeaX< thu duoc
caYa< thu ngan
cZaZ< thu nhap
fVaa< thu phong
iTaZ< thu thang
WfZa< thu ve
XfYa< thu vien
Weaa< thu y
Vgaa< thuc nhan
Xdaa< thuc tap
VhYZ< thue con
dYaZ< thue tncn
fYaY< thue xe
XeZa< thung bia
dZaY< thuoc cam
VfZa< thuoc ho
ZcZZ< thuoc nam
VgYa< thuong nong
eZaX< thuong quy
bcYZ< thuong tet
Weaa< thuong them
bdYZ< ticket ,
WfcX< tickets ,
acZZ< tien an
dYaZ< tien cho
XbZd< tien com
XeZa< tien cong
Vfaa< tien hang
ZfaX< tien mat
UhaZ< tien nha
VbZe< tien nhau
VgZa< tien nuoc
bcZY< tien phong
ebXX< tien san
iVaY< tien thang
WfZa< tien thue
Weaa< tien ve
XfXa< tieng dc
XgXa< tieng duoc
adaX< tiet kiem
UgZa< tieu go
kTXa< tieu qua
eYZZ< till the
Wfaa< tin dung
iXZW< tinh gium
XfZa< tip jar
VgaZ< tip was
WfZa< tipped me
WfZa< tips tonight
UhaZ< tips were
bbYZ< to #
XYfa< to ,
iWWa< to be
YfXa< to loi
Wfaa< to me
WgZZ< to office
fXZY< to pay
ccYY< to roi
hVYa< to the
WfaZ< toan not
hYaV< today ,
aXgX< today at
bdYY< toi nay
Vfaa< toi qua
faYY< toi thu
Vfaa< tom back
cbaX< tom nhay
fVaa< tong chi
cZZa< tong la
UiZZ< top up
XeYa< tot nghiep
gXaW< toy story
iWaW< tr #
caZZ< tr lai
cZaZ< tra chi
WfaZ< tra co
YeaY< tra cong
bfXX< tra da
VWjZ< tra dao
eaXY< tra lai
cUZf< tra luong
RmYZ< tra no
Tiaa< tra not
ZfZX< tra sua
VgaZ< tra tac
dbYY< tra them
Zcaa< tra tien
YeZZ< tra truoc
XeZa< trai cay
Wfaa< trai phieu
Xdaa< train ,
Weaa< train was
ZcaZ< trang nuong
UhYa< trang tron
hVZZ< trieu trong
Vfaa< tro dau
jSZZ< troi nong
gWaY< trong #
dXZa< trong thang
Vbbd< trousers ,
ZdZZ< tru luong
Vfaa< trua ,
Weaa< trua :
Ugaa< trua het
VgZa< trua nay
gYaW< trua thu
WeaZ< trun chi
gWaY< trung binh
aVaf< trung ga
Thaa< trung thu
kRZZ< truoc co
mQYa< truoc do
mRYa< tu dau
UiZa< tu lanh
gWaX< tu mung
kTaX< tu thang
WgYa< tu thien
gWaY< tu thu
YgZW< tuan nay
Ycaa< tv licence
Ycaa< twitch payout
ZdaZ< uber eats
eZaY< uc ga
Weaa< ung truoc
Weaa< union dues
Ycaa< universal credit
XhYY< up ,
dZaY< up a
fWZZ< up at
iUYZ< up to
WgYa< us ,
VgZa< va lop
fYZY< va xe
Ycaa< van insurance
TjXb< van phong
XhZX< vang ma
eZaX< vay cuoi
Xeaa< vay me
XgWb< ve ,
Weaa< ve concert
cYaZ< ve duoc
gWaY< ve may
bdaX< ve nha
fYYZ< ve que
gXaX< ve sinh
afZW< ve so
VgZa< ve tet
VgZa< ve xe
Xdaa< venmoed me
XfYa< via he
Vfaa< vo lon
YdaZ< voi bo
jVYZ< voi thang
XeZa< vs ban
Xdaa< wages were
Vgaa< was actually
YgYY< was only
gVaZ< was the
Weaa< water bill
XfZa< ways so
ZZYd< wedding ,
eZXa< week ,
aYfX< week at
XgXa< weeks ,
ViaY< went for
XfZZ< won ,
YYfZ< words at
ZjWW< x #
XiXY< x coffee
Ugaa< xai qua
Xdaa< xay nha
fYaX< xe buyt
Xdaa< xe cu
YeZZ< xe dap
Xeaa< xe khach
WiaW< xe may
YeaY< xe om
Xdaa< xe thang
dYZa< xe wave
cbZY< xem phim
Ycaa< xi chau
daYZ< xi mang
adZZ< xo dua
gYaX< xoa bot
cdXZ< xoa cai
Tiaa< xoa khoan
Vfaa< xoa xam
XgYZ< xoi mo
Weaa< xoi xeo
fYaW< xuat chuong
XeZa< xuc xich
ZcaZ< xuong ong
caaY< y te
Xdaa< youtube tra
ZgZV<!
eYaY<"
bgWX<#
WiVa<%
beXY<'
ZdXc<(
Tccd<)
WgaZ<*
aiXV<+
Wcbb<,
gbXX<-
iWZX</
YiTa<:
afZW<<!
beZX<<#
fdTZ<<%
caZZ<<&
fdXW<<'
mSXZ<<(
WiYX<<+
ddVZ<<,
gbXW<<-
ReWj<</
VgeW<<:
XgYZ<<;
feVW<<a
WfaZ<<account
edWX<<ads
fZYZ<<after
VhZZ<<again
hWYa<<agency
WfZa<<aid
YeaY<<air
WfZa<<airbnb
XeZa<<aldi
caZZ<<all
acZZ<<allotment
Ybab<<am
UfYd<<an
akWU<<and
dgXV<<anh
Vfaa<<anna
cZaZ<<anniversary
hUaZ<<anything
XeeV<<ao
dZaY<<ap
ZcZa<<app
Xdaa<<apprentice
gZbU<<at
Xdaa<<atm
cbYZ<<ay
iXWY<<b
UlWZ<<ba
YfYZ<<baby
XhXY<<bac
XgZY<<back
eXaa<<bad
dZYa<<bag
Ybba<<bags
dbZY<<bai
gXaX<<bait
WfZa<<baking
bXfX<<bales
ZYfX<<balls
YZWh<<ban
YeaY<<banana
adZY<<band
fbXX<<bang
YfeT<<banh
VhZZ<<bank
daeU<<bao
XgZY<<bap
bdXY<<bar
WgZZ<<base
bXfX<<bat
beXY<<bath
dcZX<<bay
WfaZ<<bday
aaVg<<be
dbYY<<bedroom
gXZY<<before
Uhaa<<ben
dZaY<<benh
WfZa<<bep
dYaZ<<bet
Wfaa<<between
dYaZ<<bhyt
dbXY<<bi
bfZV<<bia
ZeZY<<bien
bcZY<<bieu
WfZa<<big
YeYZ<<bike
acZZ<<bill
fYYZ<<bim
ZeZY<<bin
XfZZ<<bingo
ebXY<<binh
ZeZY<<birthday
YgZY<<bit
XcYd<<block
faXY<<blood
Zcaa<<blue
ZgaW<<bo
acZZ<<boa
XfaZ<<board
eaZY<<boat
bdaW<<boc
acaY<<boi
bcaY<<boiler
bbaY<<bom
WfZa<<bon
Weaa<<bonds
haXW<<bong
bbaY<<bonus
ZfZW<<book
daaY<<bookies
WgZZ<<boot
dYaa<<booth
aeaX<<boots
bfZV<<bot
WdYd<<both
WhZY<<bottle
WhYZ<<bottles
hXZX<<bought
XfZY<<box
XWcf<<boxes
eYaX<<boy
XeZa<<bp
ZeaX<<braids
ZeZY<<brake
fYXa<<bread
YfZY<<brought
WgZY<<brush
VhZY<<btc
bbaY<<bu
YXag<<bua
XeZa<<bubble
ZdUe<<bun
caaY<<bung
YZWh<<buoi
WgYa<<burger
YgYX<<bus
dYaZ<<business
YhYX<<but
Xeaa<<buu
YeZZ<<buy
ZgZW<<buyt
cbZY<<by
aZXe<<c
ZeVb<<ca
XfYa<<cab
VfZa<<cafe
eXeW<<cai
Wfaa<<cake
bbYa<<call
YfYZ<<callout
YjYW<<cam
TlYY<<came
XXdd<<camp
faYX<<can
WfWd<<candles
acZY<<canh
daaX<<canteen
gXZY<<cao
YhXZ<<cap
UlYX<<car
WjYX<<card
dYaa<<care
gXaX<<carer
WbfY<<case
WgYa<<cases
XeZZ<<cash
WfaZ<<cashed
ZdWc<<cat
ZfaW<<cau
edWY<<cay
cZZa<<centre
dZZZ<<cf
TjYa<<cha
eYYa<<chac
UiYa<<chai
dbaX<<chan
eZYY<<change
WbgX<<chao
Vbea<<charged
XgaY<<charger
daZX<<charity
ZfYY<<chau
bYXe<<chay
aeYX<<che
cdYX<<check
WfZa<<chemist
XeZZ<<cheque
ZfZX<<chess
WfaZ<<chew
dZTe<<chi
UfWf<<chia
afYX<<chicken
adXa<<chieu
WgZZ<<child
cbZY<<chin
baaY<<chinh
Ugaa<<chipped
ZeYZ<<chips
ZdZY<<cho
acaZ<<choi
ZeZY<<choir
UkYX<<chong
fYaY<<chot
WgYa<<christening
UhZa<<christmas
ZgYW<<chu
WhYZ<<chua
ZZgW<<chuc
bdZX<<chung
fXaY<<chuot
faYX<<chup
fYXZ<<church
dYXd<<chuyen
UhZa<<ck
Wdba<<class
XdYc<<cleaning
ZeYZ<<client
Weaa<<clock
WfYb<<club
cfYV<<co
ebYY<<coc
bfYW<<coffee
hXZW<<coi
XgXa<<cold
aiXV<<com
VdYd<<commission
hXZX<<con
UfXd<<concert
Ydaa<<condo
bdYY<<conference
bXYe<<cong
cbaX<<congestion
fWZa<<contact
Weaa<<contribution
cbZY<<correction
bcXa<<corsa
ZgWY<<cost
XfZZ<<cotton
XeZa<<cough
hUZa<<could
bcYZ<<council
fWZa<<count
XbYd<<course
adZY<<court
Xdaa<<ctv
WgZZ<<cty
deVY<<cu
hZXX<<cua
daYZ<<cuc
XgZY<<cung
dcWZ<<cuoc
YhXY<<cuoi
XfZY<<cuong
gWaX<<customer
XbZe<<cut
gXYZ<<d
dacV<<da
Ugaa<<dad
WfaZ<<dads
bdYY<<dai
ccaW<<dam
fcZU<<dan
bcYZ<<dang
afZX<<danh
ZeXZ<<dao
fXYa<<dap
ecYW<<dat
cZaY<<date
efYU<<dau
gXaX<<daughter
WWbh<<day
Saee<<days
eYZa<<dc
hYYX<<de
Xaad<<deal
aeYZ<<delete
WgYZ<<delivery
aYWg<<dem
faXY<<den
ZeYZ<<dentist
daYY<<dep
adZZ<<deposit
Xdaa<<desk
bgXW<<di
WgYa<<dia
cXeX<<dich
fWaa<<did
adXZ<<diem
ccZX<<dien
ZdZZ<<diesel
dZaX<<dieu
cbaX<<dinh
faYX<<dinner
Xdaa<<direct
hWZY<<divided
iXVa<<do
WZgZ<<doan
XfZZ<<doanh
bdYY<<doc
Tdcb<<dog
cgWW<<doi
Xdaa<<domain
YbdX<<don
WgaY<<donate
XfYa<<done
abWc<<dong
bcZY<<door
WhYY<<dot
YfZY<<double
iXWY<<down
VhZY<<dress
XfYa<<drill
bdYY<<drive
Ycaa<<driver
YbZd<<driving
YeXa<<dropped
Weaa<<dry
eXaZ<<dt
YhXY<<du
eXfU<<dua
WfZZ<<duc
hWYZ<<due
UiYa<<dui
dcYX<<dung
kUXY<<duoc
gXaX<<duoi
ZcaZ<<duong
XfaZ<<dust
afYX<<e
WWai<<each
XfYa<<early
Weaa<<ebay
ZdaY<<ed
ZXae<<editor
YcXe<<eggs
Vfaa<<electricity
WaeZ<<elm
haXW<<em
Xdaa<<emergency
bcXa<<end
eYYa<<energy
ZeaX<<english
bbYa<<entry
XeZa<<envelope
YeZZ<<etf
WfZa<<etsy
ZdaZ<<evening
hUaZ<<everything
ccZY<<exam
fWaa<<excel
XgaX<<expense
Wfaa<<extra
WhZY<<eye
bcYZ<<f
WgaY<<face
VgZa<<fair
ZdaY<<family
XfYa<<farm
cbYY<<fee
eZZX<<feeding
ZfZW<<fees
fXZZ<<ferry
VhZY<<film
Weaa<<fine
ZfXZ<<first
XeZa<<fish
Ydaa<<fishing
cZZa<<fix
bdYZ<<flat
gZYX<<flight
Weaa<<floor
WfZZ<<flyers
WgYZ<<foam
YeaY<<food
VhaY<<football
gfVU<<for
WfZZ<<forget
Ycaa<<found
XdXd<<foundation
ZeZY<<fpt
Xdaa<<free
ZcXc<<friday
WgYa<<friends
aeaW<<from
XdZa<<front
bcYZ<<fry
hZWY<<ft
Weaa<<fuel
UiYa<<full
WccZ<<fund
Vgaa<<funeral
bdXY<<g
deXX<<ga
YdaZ<<gac
Vgaa<<gai
dWYd<<game
XfYa<<games
ccZX<<gao
acaZ<<gap
YeYa<<garage
YhYY<<gas
bYXe<<gate
RkcX<<gave
dbXY<<gb
beYX<<gel
Xdaa<<german
Wfaa<<get
bdZX<<ghe
lUXZ<<ghi
afYX<<gia
ebYX<<giai
iTWd<<giam
dYZZ<<gian
adaX<<giang
XgZZ<<giao
eVgV<<giat
ebXY<<giay
Vfaa<<gift
bcYZ<<gig
edXW<<gio
ebZW<<gioi
caZZ<<giong
cYcY<<girls
bbaY<<giu
dZaZ<<gium
TfYe<<giup
eaXZ<<go
fWZa<<goes
ceZW<<goi
hUZa<<going
fWaZ<<gold
iWaW<<golf
ZdaY<<gom
daZY<<gon
bXdY<<gone
cbaX<<good
Weaa<<google
ecWY<<gop
beYY<<got
acaY<<grab
gXYZ<<gran
Wfaa<<grant
VdYe<<green
XaXg<<group
fYYZ<<guest
SidX<<gui
ZdYa<<guitar
daYZ<<guy
WgYa<<guys
fVaa<<gym
eeVX<<h
ZhZV<<ha
eaYY<<had
afYX<<hai
YgYY<<hair
ViYY<<haircut
YeaY<<halal
afWZ<<half
VdYe<<hall
YfaX<<ham
XgYZ<<hand
cbYZ<<handed
WfZa<<hands
dbYY<<hang
beZV<<hanh
YfZY<<hat
eXZZ<<have
dVXe<<hay
iYXX<<he
Xaea<<heads
Ycaa<<health
daYY<<hedge
aeZX<<hem
ZfYY<<hems
WeWe<<hen
XgZY<<heo
bcYZ<<her
eXaa<<here
hWYZ<<het
gWaX<<hiem
dYZa<<hien
jVXZ<<hieu
Weaa<<him
eYaZ<<hinh
cdZX<<hire
YgZY<<his
bYdX<<hit
hbWW<<ho
deXW<<hoa
YeaY<<hoan
WfZa<<hoang
ecaU<<hoc
XeZa<<hockey
ceYX<<hoi
WfaZ<<holiday
eaZX<<hom
ZfZX<<home
cdYY<<honey
lUYX<<hong
ZeZY<<hoof
gbWX<<hop
WfZZ<<hose
XgYZ<<hospital
YbZd<<hostel
WjYX<<hot
ZeYZ<<hotel
XagX<<hours
ZfXZ<<house
XYaf<<houses
eWaa<<hpg
TdgY<<hrs
TfWg<<hu
daZY<<hui
eYZY<<huong
eYaZ<<hut
YdaZ<<huu
lSYZ<<huy
jWTc<<i
WhYZ<<ice
Xdaa<<iced
XeZa<<ielts
fbWY<<inch
ZdZZ<<income
bdYY<<inner
kUWa<<instead
acYa<<insurance
Wfaa<<interview
dXZa<<into
hWZY<<invoice
mVWX<<is
gYUc<<it
iUZZ<<jacket
eZYY<<job
gXZY<<jumper
fXXa<<june
YfZY<<just
iSSi<<k
eXaZ<<karaoke
caaY<<ke
adZY<<kem
aYZe<<keo
eYYa<<ket
VgYa<<key
YXcd<<kg
chYU<<khach
cbZY<<kham
dZaY<<khan
afZW<<khau
aeZY<<kho
aeZW<<khoa
WgaZ<<khoai
iXWY<<khoan
dXZa<<khoi
lTXY<<khong
ccZX<<khu
adZZ<<khuyen
fYYY<<ki
hXXZ<<kia
baeW<<kids
eYZZ<<kiem
WgZZ<<kilo
ZgZW<<kim
daaX<<kinh
VfXd<<kitchen
XfYa<<km
ZeZX<<knee
oQWZ<<ko
fXcW<<ky
gYXY<<la
XhXZ<<lac
adZY<<lach
WfZa<<lad
YfZZ<<ladder
bdYY<<lady
ebYY<<lai
fXeV<<lam
aeWZ<<lan
dXaa<<landlord
YdaZ<<lang
iYXX<<lanh
dZaY<<lao
cZaZ<<laptop
cYaa<<last
VbYf<<lat
adYY<<late
WeZa<<lau
Xdaa<<law
eYaY<<lawn
ZfZY<<lay
XZbd<<lb
gXXZ<<le
fYYZ<<leave
VjYZ<<left
WfZa<<lego
bgXX<<lemonade
iXZW<<len
XhYZ<<lent
WcgW<<lessons
XfXa<<level
XdYc<<li
adZY<<library
Vgaa<<licence
Xdaa<<license
cdYX<<lich
cdZV<<lien
dZaZ<<lifeguard
YYbd<<lift
ZZYe<<light
caZZ<<limit
adZY<<linh
Wfaa<<lip
WhXa<<lit
VhYa<<little
iWaW<<lo
XfaX<<loan
cbaX<<loc
WecY<<lock
cbaX<<logitech
gWYZ<<loi
gaXX<<lon
fZZX<<long
cfXV<<lop
WgYa<<lose
jVYX<<lua
fXaY<<luat
gXYZ<<luc
WiZX<<lunch
ZeaY<<lung
hZZV<<luoi
ceZV<<luong
WhYZ<<luot
agWZ<<ly
eXWd<<m
lXXW<<ma
caaZ<<macbook
aadY<<machine
Ydaa<<made
cbZY<<mai
beXZ<<make
beYW<<mam
faZW<<man
cbaX<<mang
adXa<<marathon
ccWa<<march
XafX<<market
daaY<<massage
dbYY<<mat
Weaa<<match
Xeaa<<maternity
dXdY<<maths
gYYX<<mau
dZYa<<may
ZfcV<<me
ZfYY<<meal
eYaZ<<men
cWeY<<meo
ZbZc<<merch
WgYZ<<metro
ZiYV<<mi
daZY<<mia
XfYZ<<mic
gXXZ<<mien
ZeaY<<mieng
VfXd<<milk
XeZa<<mine
fcYV<<minh
YaeY<<mini
ebXY<<mm
ccZY<<mo
fZaX<<moc
WVsR<<moi
Weaa<<mom
fYZY<<mon
WgZZ<<money
ZcZZ<<mong
adYZ<<month
WgYa<<months
dbYY<<more
XbdZ<<morning
ddYV<<mot
bbYZ<<moved
YgWa<<movie
Xeaa<<mpesa
hWYY<<mr
beZW<<mrs
YeZZ<<mu
bbWc<<mua
ddXX<<muc
hUZa<<much
YdZa<<mui
WgZZ<<mum
ZfYZ<<mung
adaX<<muoi
aeZX<<muon
WiYX<<my
VjXY<<n
cbYa<<nail
jZWW<<nam
ZdZZ<<nang
Xdaa<<nanny
jSZZ<<nao
VhZZ<<nap
WdYd<<nappies
WfZa<<nasi
YfZY<<nau
gdWW<<nay
ViWa<<nd
WgYZ<<neck
gUaa<<need
WceY<<neighbours
fZYX<<nem
ebXY<<nen
YfZZ<<net
dbYY<<netflix
ZiWX<<new
dZaY<<next
daZY<<ngan
fUba<<ngay
YeaY<<nghe
dcZW<<nghi
WZaf<<nghiep
gYaW<<nghin
ZdaY<<ngo
VgZa<<ngoai
caaY<<ngoi
beXY<<ngu
WUjb<<nguoi
daZZ<<nguyen
edXW<<nha
lTYY<<nhac
dbYX<<nham
ViYY<<nhan
ZfZX<<nhang
fTZd<<nhap
gXZY<<nhat
fbYW<<nhau
ZcaZ<<nhi
hUaZ<<nhieu
adXZ<<nho
caZZ<<nhot
caaZ<<nhuan
Wfaa<<nien
UgWe<<night
WaiW<<nights
iYXX<<no
bZVf<<noi
Ycaa<<nong
cZZZ<<nop
gZWZ<<not
hYXY<<notice
gYXZ<<now
WhXa<<nua
ceXX<<nuoc
daaX<<nuoi
XeZa<<nursery
bfXW<<o
ecYX<<oat
Weaa<<october
addU<<of
YiWY<<off
iTZa<<offered
cbZY<<office
aeYX<<oil
ZaeX<<old
YhYY<<om
gbXW<<on
YiXX<<one
eaYX<<ong
XaYg<<online
beYW<<only
ZgYY<<op
WfZa<<open
daaY<<order
Wfaa<<our
edWX<<out
Weaa<<overtime
kRZa<<owe
UhZZ<<owed
kSYa<<owes
WfZa<<own
iXYY<<p
aacY<<packs
WfZa<<pad
XbeZ<<pages
daZZ<<pair
ZeZY<<paper
XgYZ<<park
ThdX<<parking
XgZZ<<part
daaX<<party
ZgYY<<pass
acZZ<<passport
XgYZ<<pay
acZZ<<payment
fXZa<<payments
WgZZ<<payout
ZcaZ<<pen
VgaZ<<pension
cXeX<<people
dcZX<<per
bdZY<<petrol
hYWZ<<phai
ZjXW<<phan
WiZY<<phat
ccZX<<phe
ZhYV<<phi
eaaW<<phien
eaXY<<phieu
eZaY<<phim
aaeW<<pho
XfaZ<<phoi
XhYX<<phone
eZcU<<phong
gXaY<<photos
bedS<<phu
YfaX<<phuc
WfaZ<<phung
caaY<<phuong
cdZW<<piano
ZdYa<<pieces
ddXY<<pin
bcZY<<pint
eZYZ<<pints
WfaZ<<pizza
bdYY<<place
eZXa<<plumber
VjYY<<plus
hXXZ<<pm
WdYd<<pocket
cZaZ<<points
YeaY<<pokemon
Weaa<<policy
eYaY<<polish
YgYY<<pool
eYaX<<postage
Weaa<<poster
fXZZ<<pound
eXcX<<ppl
dYaa<<pram
ZdaY<<pressure
WhXa<<price
caYa<<printer
VhZa<<prize
gXaX<<propane
XgZY<<pub
fXaY<<publisher
XeZZ<<pump
bcYZ<<put
gYXZ<<q
bVZf<<qua
cbdU<<quan
SiWe<<quang
dXaa<<quarter
Xdaa<<quarterly
XfaX<<quat
VhaZ<<quay
gWaY<<que
YgZW<<quen
XfYa<<quet
WiXZ<<quiz
WfZa<<quoc
ceWY<<quy
WfaZ<<quyen
cbYZ<<r
iWWa<<ra
adZY<<raffle
eYZY<<ram
cdYX<<ramen
fYYZ<<ran
cdYX<<rang
gVZa<<rao
WeaZ<<rate
XiYX<<rau
eaYY<<re
XeZa<<receipt
fYaY<<received
ZgYY<<red
iVWa<<reduced
XfaY<<refund
Ugaa<<refunded
daZY<<registration
Ugaa<<reimbursed
aaYc<<relief
Weaa<<removal
cbYZ<<remove
VfZa<<renewal
afYX<<rent
ccZX<<rental
YeZZ<<repair
fWaZ<<report
TiZa<<returned
adZZ<<ring
dbYY<<rl
Xdaa<<ro
Xeaa<<road
ViYZ<<roi
ZfYY<<roll
fYZY<<roof
YhYX<<room
Xdaa<<round
dZaZ<<royal
VhYa<<rua
XeZa<<run
fZWZ<<ruoi
adZX<<ruou
VgaZ<<rut
cgVX<<s
edWY<<sa
gXZX<<sach
XaZe<<safety
kTZY<<sai
UiYZ<<salary
ddXX<<sale
Vfaa<<salery
ZcZa<<sam
dYaZ<<samsung
baeV<<san
gbWX<<sang
eYZY<<sanh
gWZZ<<sao
bdYY<<sap
cYWe<<sat
XgZY<<saturday
beXY<<sau
XfZa<<sausage
gVaa<<save
XfYa<<savings
ZYcb<<school
ZdZY<<scrap
XfYa<<screen
YcZa<<season
VhYa<<second
eXZa<<see
eXaZ<<seller
ceYX<<sen
caZZ<<send
YgbW<<sent
bcYY<<service
XfYa<<sessions
adZY<<set
WbeZ<<sets
XaZe<<settled
WhYZ<<share
WfYa<<shares
bgYW<<she
eZaX<<shift
XgZY<<ship
bYdY<<shirts
WhZY<<shoe
cbYY<<shoes
XiYX<<shop
YeZY<<shopee
ceWX<<should
baWd<<show
WgaZ<<shower
ceaV<<si
XeZa<<sick
adZY<<sieu
fVaZ<<since
iXXY<<sinh
Wfaa<<sis
cfWY<<size
WiZX<<ski
bbZY<<skip
cbaY<<sleeve
Weaa<<slip
Vfaa<<slipped
acaY<<smoke
Ycaa<<sn
iZXX<<so
XeZa<<soan
Ycaa<<soat
XgYZ<<sofa
cYeX<<soft
WfZa<<solar
ZbXd<<sold
adYZ<<soldering
YdYa<<something
agYW<<son
gVaZ<<song
adYZ<<spf
ecYX<<split
XfZZ<<spring
XfaY<<squeegee
ccYY<<st
UiZY<<staff
VjYY<<stall
Weaa<<standing
hXYZ<<station
fWaZ<<stay
eYaY<<steam
XfZZ<<sticker
fVaa<<still
ZcaZ<<storage
XfZa<<store
WfaZ<<student
cYaa<<studio
YdaY<<study
fWaa<<stuff
faaV<<su
gaWY<<sua
cbYa<<suat
ZgYY<<sunday
Weaa<<sung
XeZa<<suon
ebYX<<swimming
XeZa<<switch
deWX<<t
fbYW<<ta
iYaU<<table
iUaY<<tac
WcYf<<tai
adYY<<take
cdXY<<tam
UdXg<<tan
deYW<<tang
YdaZ<<tank
bgXW<<tap
caZZ<<tat
UhZa<<tau
ViZZ<<tax
adZY<<taxi
afZW<<tay
afYX<<te
bcYZ<<tea
cZaZ<<telly
dYaa<<temp
Xdaa<<temple
XfZZ<<ten
cdZX<<tenant
WhZY<<tent
dZYZ<<term
dYZa<<test
afYY<<tet
XfYZ<<textbook
dcYX<<th
YgZX<<thai
faZW<<tham
XhYY<<than
ceXX<<thang
iYYW<<thanh
ccZX<<thao
cdXY<<that
bfYW<<thay
YdXc<<the
VfcY<<their
eXdV<<them
daaX<<theo
XaWg<<there
fYWb<<they
iWYY<<thi
fZZX<<thieu
bYdY<<thing
fYaY<<things
YcdX<<this
cfYV<<thit
dUXg<<tho
bacX<<thoi
eZYZ<<thong
YZfY<<three
ZcZa<<threw
eaYZ<<thrifted
haWX<<thu
UiYa<<thua
ZgYY<<thuc
bhYU<<thue
fYcV<<thung
dcZW<<thuoc
bfYW<<thuong
eZXa<<thursday
ZfZX<<thuy
WfaZ<<ti
ddWX<<ticket
YZhW<<tickets
eXaZ<<tiem
cbXa<<tien
XhaW<<tieng
bcaX<<tiet
kVYX<<tieu
ZfYY<<till
Ydaa<<tim
beXY<<times
fXaY<<tin
lWXW<<tinh
beXY<<tip
WfZa<<tipped
UiZZ<<tips
fYdU<<to
ZgaW<<toan
dZZZ<<toc
YZcb<<today
kXWW<<toi
ZeYY<<toilet
WgZZ<<token
cbYZ<<toll
eaZX<<tom
WhaY<<tomato
ZdZZ<<ton
daYZ<<tong
WdYd<<too
hYZX<<took
WfaZ<<tooth
UiZZ<<top
XeYa<<tot
eXaZ<<total
gXaW<<toy
gaZV<<tr
WddY<<tra
UjXa<<trai
WceX<<train
ZfYY<<training
WhXb<<tram
afWZ<<trang
fXaY<<transactions
bVfY<<traps
ZdZZ<<trau
XeZa<<travel
YcWe<<trays
ViZY<<tre
caZZ<<tree
TkXa<<tren
ZfaX<<treo
gXaX<<tri
gXZY<<trieu
Weaa<<trinh
gXZY<<trip
ebZW<<tro
jTZZ<<troi
hWYZ<<tron
iWZW<<trong
WXed<<trousers
gXZY<<tru
UkZX<<trua
eaaW<<truc
Xdaa<<truck
WgZZ<<trun
caWc<<trung
qNYZ<<truoc
eYZZ<<truong
iZXX<<tu
bfYW<<tuan
adaY<<tuc
ZgYX<<tui
XaZe<<tuition
Xeaa<<tung
caZY<<tuoi
Xdaa<<tuong
Weaa<<turn
Xdaa<<tv
dYaZ<<twice
Ydaa<<twitch
UfgV<<two
ZcaZ<<typed
Weaa<<typo
agYX<<uber
dbZY<<uc
VgZa<<ung
Wfaa<<uni
UeYe<<uniform
Vgaa<<union
Ycaa<<universal
YeaZ<<uon
hZWX<<up
cdYY<<us
aeZX<<usd
WgYa<<used
XfZY<<ut
YeYa<<v
dcZX<<va
baYa<<vai
cfWW<<van
WjZX<<vang
iXZW<<vao
cdZX<<vat
edWX<<vay
YdZZ<<vcb
faVa<<ve
Xdaa<<venmoed
XdaZ<<venue
YgYX<<vet
gaXX<<vi
WgYa<<via
gZaW<<vien
TeXh<<viet
ViZY<<vinted
VhZZ<<visa
bZWe<<vit
daZZ<<vitamin
YceW<<vo
dfVY<<voi
gZWZ<<vong
Xdaa<<vot
dZYa<<voucher
VhYa<<vs
fZZX<<vu
ZdYZ<<vua
caZZ<<vun
Wfaa<<vung
eYYa<<vuon
VkXY<<w
WiYY<<wages
ebYX<<was
UgXd<<water
XfYa<<way
XfZa<<ways
fZZX<<we
cZWc<<wedding
cZdW<<week
Ycaa<<weekly
VYde<<weeks
VhaY<<went
YeaY<<were
eYZY<<white
XhZY<<wifi
iUYa<<will
dYZa<<window
WcZd<<wipes
afXZ<<with
VgZZ<<won
ZdZY<<wood
ZeYZ<<wool
cVeY<<words
bbZY<<work
Xeaa<<workshop
YfaY<<wrong
ajYT<<x
YfZY<<xa
gXaX<<xam
bdYY<<xang
ZYYf<<xay
afZW<<xe
dbYY<<xem
UjYZ<<xi
WgYa<<xien
dcZW<<xin
dZYZ<<xit
Weaa<<xmas
ccZY<<xo
ddXX<<xoa
adaY<<xoai
ZfYY<<xoi
cbZY<<xong
fYaW<<xuat
ViZZ<<xuc
ccXZ<<xuong
ceYW<<y
afaV<<yen
fYYZ<<you
Weaa<<youtube
XfaZ<<zip
WfZa<<zoo
bhUY<=
hYWa<>
adXa<> ! .
XebY<> ! each
Weaa<> ! to
YjWX<> # #
UjXZ<> # ,
ZiUZ<> # .
acYa<> # and
gWZZ<> # cai
gVaZ<> # cay
gWZZ<> # gb
fXZa<> # het
gXaX<> # kg
fWaZ<> # khi
hWYZ<> # nay
gXaW<> # nguoi
acZZ<> # tien
hVaY<> # to
WiWa<> % .
VfYd<> ( )
ViZZ<> ) .
YgYY<> + .
Vgaa<> + etsy
SjaZ<> + from
Weaa<> + invoice
Vfaa<> + tips
WjXZ<> , #
eYZY<> , %
dbYY<> , +
ahVY<> , ,
XmTY<> , .
VVkb<> , /
QXje<> , a
Wfaa<> , after
WhYZ<> , all
WgYa<> , altogether
edWX<> , and
TZcg<> , at
VhZZ<> , back
cXfV<> , bags
YWed<> , boxes
WfZZ<> , by
Vfaa<> , came
XgXa<> , cash
VhYa<> , chu
gXYZ<> , day
ZUed<> , days
gXZZ<> , degrees
WfZa<> , down
WXhZ<> , each
WmWX<> , for
VjYY<> , from
hWZX<> , h
cXYd<> , hours
dXYb<> , hrs
WhXa<> , if
SoWY<> , in
hXZX<> , kg
bXYd<> , kids
fXYZ<> , km
ddXX<> , lan
gYYY<> , miles
bcaX<> , moi
VUkb<> , mot
YXYh<> , nguoi
UiYa<> , nhe
cYZa<> , nights
ccVb<> , of
VhZY<> , on
WdXe<> , per
afXY<> , plus
ZfXZ<> , the
WgZa<> , this
WfZa<> , thoi
YXZh<> , tickets
UjYY<> , to
WhXa<> , total
WfYa<> , w
hYaW<> , weeks
WgYa<> , with
WZXi<> , x
fWaZ<> - #
aeXZ<> - .
gWaY<> - do
Thaa<> - lunch
ZhXX<> . #
eXaY<> . %
XfZY<> . ,
UiYZ<> . .
iUYa<> . /
fYaX<> . am
Weaa<> . at
XXec<> . bags
YYZf<> . balls
eaaV<> . ban
VkWY<> . cab
Weaa<> . cafe
kWYW<> . cai
fXaY<> . cay
cbaX<> . chi
eYaY<> . cho
hWbX<> . chuyen
fVaa<> . coffee
bXab<> . coffees
fXaY<> . con
iYaU<> . cu
eZaX<> . cuoc
gXaX<> . day
gWaY<> . days
fWaZ<> . degrees
fXaY<> . don
eYZZ<> . dong
YYZe<> . dozen
iWaV<> . dua
iWXY<> . eggs
SnZX<> . for
Tiaa<> . from
hVaY<> . gio
WfaZ<> . gui
jWaW<> . h
YdZa<> . hai
bYZb<> . heads
hUaZ<> . hoi
iXaW<> . hours
hYaV<> . hr
RjYd<> . in
VjZY<> . into
iXaV<> . k
fYaX<> . kg
jUZY<> . khoan
gYaW<> . ky
iTaa<> . la
fYaX<> . lb
gYZX<> . litres
eWaZ<> . luc
iXaV<> . ly
dZaZ<> . marathon
beaU<> . me
fXaY<> . mm
fYaX<> . more
fYaW<> . movie
fXaX<> . nam
Ugaa<> . nasi
jUaX<> . nay
hXaW<> . nd
ZXZf<> . new
kTaX<> . ngay
hZaU<> . nguoi
aYac<> . nights
WhaX<> . not
dWac<> . of
WfZZ<> . off
RnZY<> . on
YYae<> . packs
hWaW<> . pints
fYbX<> . seats
fWaY<> . tet
eXaY<> . th
eZaX<> . thang
aXad<> . tickets
SjaZ<> . tien
UkZX<> . to
gXaX<> . towels
fXaY<> . tra
iVYZ<> . train
YdaZ<> . tu
iUaY<> . tuan
gWaY<> . up
hWYY<> . vo
fXZZ<> . words
fYXa<> . x
WgYa<> . xang
hWZX<> / .
Weaa<> : !
VhZZ<> : ,
SlWa<> : .
Weaa<> : for
WfZZ<> : from
SoVZ<> = .
fYWa<> > .
URme<> @ .
gXaY<> a #
XgYa<> a .
XeZZ<> a for
fYZZ<> a hr
ViZY<> a in
cbZY<> a on
gVaa<> about .
fWZZ<> actually .
Weaa<> add expense
Vgaa<> add for
WgZZ<> add to
XfYa<> after .
VhYa<> again .
eYaX<> all of
Vfaa<> allowance .
VhXb<> am .
UhZa<> an .
ecWX<> and .
WfZa<> and back
WjZX<> and for
VgYa<> and in
ZeZY<> and of
VlZW<> and on
WfZa<> and to
fXaZ<> anh .
dYaZ<> anh tra
bcZY<> another in
VgaY<> ao (
daXa<> ao .
kSZa<> ao di
Vfaa<> app .
dYaZ<> are now
Xeaa<> arrived .
fZZY<> at #
gXYZ<> at %
jUcV<> at ,
VGpk<> at .
aUbf<> at a
iXZW<> at am
YVfb<> at each
hWYZ<> at on
fYZY<> at pm
dZZY<> at time
Xdaa<> auto .
gZXY<> b .
fXZZ<> ba #
aXeZ<> ba .
gYZY<> ba ban
Xdaa<> baby .
fWaZ<> bac #
YdZa<> back .
Wfaa<> back for
VhYa<> bag .
UjXZ<> bags .
WgYa<> bai ,
VXia<> bai .
dXZa<> balance .
XeYa<> balls .
YYgZ<> ban .
fWaY<> ban ky
eZaX<> ban ta
UhZa<> banh .
Weaa<> bank .
VgZa<> bao ,
Tceb<> bao .
ViYa<> bap .
WfYa<> bar .
XgXa<> bat .
Xdaa<> batteries .
Wfaa<> battery .
UjXb<> bay .
XgXZ<> be ,
gVdW<> be .
XeYa<> beans .
XeZa<> bed .
WhZY<> beer .
Xeaa<> belt .
fXZZ<> bench kg
Weaa<> benefit .
iVaX<> between and
WhXa<> bi .
WhXa<> bia .
WhXa<> bich .
XeYa<> bien .
Weaa<> bieu .
XeZa<> bike ,
Xdaa<> bike .
Ugaa<> bill .
XeZa<> bills .
Wfaa<> bin .
VhZa<> binh .
eYaZ<> binh kg
WgYa<> bit .
Xeaa<> bitcoin .
kTYa<> bo #
afXZ<> bo .
hXaW<> bo cai
Wfaa<> boa .
Xdaa<> boba .
UjYa<> bong .
Weaa<> bonus .
WfZa<> book .
XeZa<> books .
XfYa<> boots .
XeZa<> boss .
kVYX<> bot .
iXaV<> bot cai
XfYa<> bottle .
XfYa<> bottles .
YdaZ<> bought .
VeXe<> bought of
bYab<> bought shares
XeZZ<> bowl .
XeYa<> box .
WiWa<> boxes .
Xdaa<> boys .
XhXa<> bread ,
YfZY<> bread .
XWhZ<> bread x
XgZZ<> breakfast .
Xdaa<> broadband .
XeaZ<> brushes .
cbWa<> bua .
WfZa<> buffet .
Vfaa<> bui .
XgZY<> bulb .
VgYa<> bun .
UhaZ<> bun dua
Sagb<> buoi .
UlaW<> bus .
kUXZ<> bus feb
dYZa<> but .
cZaY<> by ,
hYYX<> by .
cZaZ<> ca #
VgZa<> ca ,
fZWa<> ca .
eXaZ<> ca mau
eWZa<> ca nay
gXaX<> ca tieng
WgZa<> cab .
WiZX<> cab sandwich
Ugaa<> cafe .
VgZa<> cai ,
bYdY<> cai .
WgYa<> cai ca
daXa<> cai do
daYZ<> cai la
XeYa<> cake .
WgYa<> cam .
Uhaa<> came .
WfZa<> camp .
UgZa<> can ,
eZWa<> can .
eXaZ<> can tan
XfaY<> candles .
WfZa<> canh .
cZaZ<> canin kg
VgZa<> cao .
VhZZ<> cap .
WfZa<> car .
YeZa<> card .
VhZZ<> cards .
WgaY<> case instead
WfYa<> cash .
XeZa<> cashback .
Wfaa<> cat .
UkXa<> cau .
ViZY<> cay ,
UjXa<> cay .
Xdaa<> certificate .
VhXa<> cf .
Vgaa<> cha .
UiYa<> chai .
XeZa<> chair ,
Xdaa<> chair .
VgbY<> chan .
Vgaa<> charge .
Xdaa<> charges .
VfZa<> chau .
Weaa<> chay .
WfZa<> che .
Vfaa<> check .
XeYa<> chen .
Weaa<> cheque .
ZadZ<> chi .
YfYZ<> chi ngay
UiXb<> chia .
gXaX<> chia moi
XfYb<> chicken .
XeYa<> chiec .
Weaa<> chien .
WgYa<> chieu .
Xdaa<> chim .
XeZa<> chips .
eYaY<> cho #
XfZZ<> cho .
XfZY<> cho an
WgYa<> cho mua
gXaX<> cho ngay
iWaW<> cho nguoi
fWZZ<> cho tien
Xdaa<> cho tieu
dYaZ<> cho vay
VgZa<> cho vi
WfZa<> choi .
WgYa<> chong .
cZaZ<> chu #
VhXa<> chu .
VhYa<> chua .
WfZa<> chuc .
Wfaa<> chung .
fYaW<> chuong con
YZfZ<> chuyen .
Xeaa<> cinema .
Weaa<> ck .
bcZY<> class .
XeZa<> cleaner .
XeZa<> close .
WfaZ<> club .
WddY<> club a
WhYa<> cm .
fYYZ<> co ,
jXVZ<> co .
UiXa<> co a
hXaW<> co cai
dYaY<> co kg
hYZW<> co nguoi
UlYY<> co thoi
Xeaa<> coat .
WgaY<> coat down
ViXa<> coc .
hWYZ<> code .
VkXY<> coffee .
WfaY<> coffee lunch
ViXa<> coffees .
WhZY<> coke .
VeZc<> collected from
cZaZ<> com #
UiYZ<> com .
Wfaa<> commission .
UiYa<> con ,
VjXZ<> con .
aWae<> con con
hWZX<> con ky
iVZY<> con ngay
gWZZ<> con thang
dbYZ<> con thoi
Weaa<> concert .
dYaa<> cong #
RmWa<> cong .
Xdaa<> copay .
Ycaa<> costco .
UhZa<> course .
Ycaa<> crackers .
XfZZ<> cream .
XfZZ<> creams .
XfZa<> creatine .
XeZa<> credit .
Xdaa<> credited .
YeYa<> crew .
dXaa<> cross .
Ycaa<> cty .
SjYa<> cu .
eXZZ<> cua #
Xdaa<> cuc .
Weaa<> cung ,
Xdaa<> cung .
WgXa<> cuoc .
daYZ<> cuoi .
UjXa<> cuon .
Xdaa<> curry .
eYaZ<> d #
UhYa<> d .
jUXa<> da #
SmYY<> da .
fXaY<> da khoi
Wfaa<> dad .
eYXb<> dai .
WgYa<> dam .
UhZa<> dan .
WgYa<> dao .
WWkY<> dao x
RlZa<> dat .
daYZ<> dau .
eXZa<> dau hoc
fWZa<> dau toi
ccWa<> day .
VhXa<> days .
ZgVa<> dc .
gWZZ<> deadline h
Xdaa<> deal .
dZZZ<> delete .
eWaa<> delete of
UjXa<> dem .
TiZa<> den .
cYaa<> dentist .
WfZa<> dep .
Vgaa<> deposit .
Weaa<> desk .
ZcZa<> di .
fXaY<> di km
XeZa<> dia .
hVaZ<> dich ngay
Vfaa<> diem .
WfZa<> dien ,
caZZ<> dien .
XfZa<> dien nuoc
Xeaa<> diesel .
XeZa<> dieu .
Vfaa<> dinh .
WgYa<> dinner .
Xdaa<> dinners .
Ycaa<> distribution .
Ycaa<> dividend .
Xeaa<> dividends .
jWWa<> do .
gXaW<> do to
WhXa<> do xang
hXZX<> doan nguoi
WgZY<> dog .
RlXa<> doi .
ZfWZ<> don .
Weaa<> donated to
WgZa<> donation .
Ubfa<> dong .
bcYa<> door .
gYaW<> dot #
eYaY<> dot la
Weaa<> down .
XeZa<> down for
XeYa<> drinks .
XfYa<> dryer .
Weaa<> dt .
TiYa<> du .
WafZ<> dua ,
iUcW<> dua .
bbaY<> dua bao
VjYY<> dua khoi
jWVa<> dua thoi
UhZa<> duc .
Vfaa<> dues .
WfZa<> dui .
Ugaa<> dung .
WiWa<> duoc .
jXbU<> duoc cai
aWae<> duoc ky
XfZa<> duoc nam
gVZa<> duoi .
ThZa<> duong .
eXaZ<> duong kg
cdXY<> each .
caZZ<> earned .
WkYX<> eggs .
XeZa<> elec water
WfZa<> electric .
XeZa<> eleven .
Ucea<> em .
ZfYY<> entry .
YdZa<> exam .
XeZa<> extra .
Xdaa<> extra for
Weaa<> fair .
Wfaa<> family .
Wfaa<> fb .
YjYV<> feb .
WhZZ<> fee ,
SjZZ<> fee .
XeZa<> fee for
XeZa<> feed .
Vfaa<> fees .
WWiZ<> film each
Vgaa<> filter .
Xdaa<> finance .
Xdaa<> fine .
dYaZ<> first #
WgZZ<> fitting .
Weaa<> flakes .
fYaY<> flat #
daZX<> flat .
fXaY<> flat paid
Vfaa<> flyers .
WgaZ<> food .
XgYZ<> food litter
eYaY<> for #
WhaY<> for (
ebZX<> for ,
ZcSh<> for .
VbZf<> for and
ZjXV<> for at
hUaZ<> for but
bUea<> for days
gWaY<> for dinner
eYaY<> for fifty
hXaW<> for hours
hWZY<> for minutes
fYaY<> for months
XXZi<> for nights
WgZZ<> for not
YYZf<> for of
ebXY<> for on
eYaY<> for thing
VhaY<> for to
iXaV<> for weeks
Weaa<> found in
pSVZ<> from .
iWZX<> from to
WgYZ<> fuel .
Vfaa<> fund .
WhXa<> g .
eYXa<> ga ,
WgYa<> ga .
fYaX<> ga kg
XfYa<> ga q
ZWaf<> ga qua
WfZa<> gai .
WgYa<> game .
XfYa<> games .
VgZa<> gao .
eYaY<> gao kg
WgZa<> gas .
WfZa<> gas on
VhYa<> gave .
Wfaa<> gave for
Xdaa<> gay .
ZeWa<> gb .
gVZa<> gb gb
WfaZ<> gel .
WfZa<> ghe .
gVaZ<> ghe lit
hWXa<> ghi .
lVYX<> ghi lan
beVa<> gia .
jVWa<> gia /
gWaY<> giam %
VhYb<> giao .
Xdaa<> giat .
dYaZ<> giat kg
iUaY<> giay #
Thaa<> giay .
fWaZ<> giay cai
eZZY<> giay giam
TiZa<> gio .
Xdaa<> gioi .
Weaa<> girl .
XfYa<> girls .
gUaa<> gium .
WeZa<> glasses .
WfaZ<> gloves .
XgZY<> glue .
WfZa<> go ,
jUXa<> goc )
Vgaa<> goc .
TjXb<> goi .
kWaV<> goi buoi
daXa<> gop .
eYZY<> got ,
YdVe<> got .
hWaX<> got at
adYZ<> got back
iVaX<> got coffees
UiZa<> got for
UhZZ<> got from
dbYX<> got out
Weaa<> grab .
Wfaa<> grave .
XfZZ<> grease .
Weaa<> guests .
TjXa<> gui .
YeaY<> gui me
Xdaa<> guide .
WgZY<> gun .
Xeaa<> guy .
fWaY<> gym thang
cbYZ<> h ,
hZUa<> h .
cZZa<> had .
cZZa<> had in
UhZa<> had off
WfYa<> haircut .
bcYZ<> half .
XeZa<> hall .
Siaa<> han .
eYaY<> han nam
fYaX<> han thang
WgYa<> hand .
Siaa<> hang .
UjWa<> hanh .
fWaZ<> has bugs
eWaa<> has fever
cVZd<> hay bales
gXaY<> he #
Xdaa<> he .
gWZZ<> hen h
WfZa<> heo .
YeYZ<> her .
hXZY<> her of
fYXa<> het ,
RmYa<> het .
Vfaa<> het tien
gWbX<> het to
Vfaa<> het voi
UiZa<> hiem .
dZYa<> hieu .
WhYa<> him .
WgaY<> hire .
fWZa<> his .
VgZa<> his back
VgZa<> his for
gXZY<> his of
VhYa<> ho .
XXag<> ho ngay
UiZZ<> hoa ,
dbZY<> hoa .
UhZa<> hoan .
Vfaa<> hoan vi
UhZa<> hoc .
Weaa<> hoi .
lTXZ<> hom ,
VgaZ<> home .
Ycaa<> homestay .
eWaZ<> hong %
VgZa<> hong .
WgZa<> hop ,
Scfb<> hop .
Ydaa<> hosting .
XeZa<> hotel .
VgaY<> hotel breakfast
VhYa<> hour .
UiYa<> hours .
WfaZ<> house .
WfZa<> hpg .
UjXa<> hrs .
WgXa<> hu .
Ydaa<> hue .
Xdaa<> hui .
Xdaa<> huong .
Ydaa<> huu .
Weaa<> ice .
XeaZ<> icloud .
jTZZ<> im .
fZXZ<> in .
eYaY<> in go
dYaZ<> in message
UjXa<> inch .
VgYa<> instalment .
WfZa<> insurance .
Ydaa<> insurance this
WfZa<> interest .
WgZa<> internet .
eXZa<> invoice paid
eXaZ<> iphone #
eYaY<> iphone cu
fWaZ<> iphone gia
bbYa<> is #
cbYZ<> is ,
eaXZ<> is .
jTYa<> is a
gVaa<> is in
UhZZ<> is no
UiYZ<> is not
UhZZ<> is now
Xdaa<> isa .
UkWZ<> it .
VgZa<> its .
ZdaY<> its not
WgaY<> jacket reduced
Weaa<> jar .
XhZY<> jars .
Weaa<> job .
XeZa<> juice .
ZdZa<> k #
UhYa<> k .
hWaY<> k ly
hVaY<> k to
WgYa<> kem .
TiZZ<> keo .
VhYa<> ket .
VhZa<> kg ,
TkXa<> kg .
WgYa<> khac .
UhZa<> khach ,
TiYa<> khach .
SjZa<> kho .
WgYa<> khoa .
kSZa<> khoan .
Siaa<> khoan do
ZcaZ<> khoan luc
WgZa<> khoi .
hXaW<> ki #
Weaa<> ki .
VhXb<> kids .
Xdaa<> kiem .
gVbX<> kiem thang
XfZa<> kieu .
Weaa<> kim .
XeZa<> kitchen .
cbZY<> knocked off
XgaY<> kombucha .
hWZX<> ky #
aeVb<> ky .
eZaY<> ky :
TkXa<> l .
fWaZ<> l mieng
ZfWa<> la ,
ebVa<> la .
VgZa<> la cho
UhZZ<> la chu
daXa<> la ko
TkYa<> la moi
TjYa<> la nha
WfZa<> la thoi
VgZa<> la vi
Xeaa<> lac .
Ydaa<> lad .
gWaY<> lai %
gVZa<> lai ,
ZeXa<> lai .
caaY<> lai cai
Uhaa<> lai cho
ccYY<> lai thoi
UhZa<> lai tien
abYa<> lam .
VjWa<> lan .
Vgaa<> landed .
WeZa<> lang ,
VhYa<> lang .
TiZa<> lanh ,
TiZa<> lanh .
iTaZ<> lanh do
Thaa<> laptop .
iTaZ<> laptop giam
lQaZ<> last .
fWaZ<> last days
dXaZ<> last entries
dXaa<> last months
dYaa<> last things
cYaZ<> last to
dXaZ<> last transactions
kTZY<> lat n
Weaa<> latte .
UiZa<> lau .
TkXa<> lay .
WgYa<> lb .
TjYa<> le .
WgaY<> left .
cYaa<> lego .
eXZa<> len .
gaUa<> len mot
daYa<> len roi
Weaa<> leo .
Weaa<> lesson .
eYaY<> level #
Vgaa<> licence .
Xdaa<> lidl .
WfYa<> lieu .
WgaY<> light .
fYYZ<> like .
Xeaa<> limit .
TiaZ<> list .
UkWa<> lit .
Ubea<> litres .
WiZX<> litter .
TkWb<> lo .
Xdaa<> loa .
VhXa<> loc .
dYaZ<> locker .
VhXa<> loi .
VgZa<> lol .
eaWb<> lon .
Xeaa<> long .
eYZZ<> lop #
UhZa<> lop .
jWYY<> lop a
eXaZ<> lose .
eYaY<> lost .
WgYa<> lost on
hVaZ<> lot ,
Wfaa<> lottery .
XfYa<> lua .
WhYa<> luc .
jVZY<> luc h
VhYa<> lunch .
Vfaa<> lunch ty
WfZa<> lung .
UjXa<> luon .
eYaZ<> luong ,
SjZa<> luong .
YfaY<> luong thang
XfXa<> luot .
WeZa<> lut .
SlXa<> ly .
cZaZ<> m #
WiYY<> m .
iVYZ<> ma .
Vgaa<> macbook .
WgYa<> made .
UiYa<> mai .
hWYY<> mai h
ViYa<> mam .
eZXa<> man .
fXaY<> man inch
WgYa<> mang .
fXaX<> march #
XdaZ<> march .
XfYa<> marketplace .
bdWa<> mat .
WfZa<> mattress .
ViXa<> mau .
iVYZ<> may .
fZaW<> may bo
eYaY<> may di
dZaY<> may ngay
hUZa<> may roi
XdZa<> mbb .
acYa<> me ,
aacY<> me .
VhZZ<> me and
XgZZ<> me at
XiWZ<> me for
XfYa<> me on
Weaa<> me this
WgZa<> me to
fVaa<> meant .
VgZa<> meo .
YeYa<> met .
Weaa<> meter .
TkXa<> mi .
UiZZ<> mi dua
Weaa<> mia .
XhVb<> mieng .
WfZa<> milk .
YeYa<> mince .
TjYa<> minh .
XfYa<> minh thoi
fWaZ<> minus out
Xdaa<> missus .
ViXa<> ml .
UjXZ<> mm .
Wfaa<> mo .
beVZ<> moi .
Weaa<> mom .
XfXa<> mon .
VhZa<> money .
WfYa<> monitor .
ZcZa<> month .
WfZa<> monthly .
XeZa<> months .
XfaY<> morning .
Vfaa<> mortgage .
WbgX<> mot .
WfZa<> mower .
ebYY<> mua .
iXaV<> mua cai
gXaX<> mua can
iYaT<> mua chi
dabX<> mua co
gZaV<> mua con
hWbX<> mua cp
XWah<> mua kg
Uhaa<> muc .
XfYa<> mui .
WgZa<> mum .
jWZX<> mung .
gWaY<> mung moi
eYYa<> muoi .
Vfaa<> muon .
Vfaa<> muon mua
Vfaa<> my back
cZZa<> my for
eYZY<> my of
WfZZ<> myself .
VgYa<> n .
hVaY<> n d
Wfaa<> na .
XfaZ<> nachos .
iYVZ<> nam .
TiZa<> nang .
WfZa<> nanh .
acXa<> nay .
cZaZ<> nay do
Weaa<> needles .
fVaZ<> nem #
WgYa<> nen ,
XfZa<> nen .
WfZa<> net .
Xdaa<> netflix .
eYaZ<> new #
bcYZ<> new .
dYZa<> ngan .
eXaZ<> ngan ky
hZUa<> ngay .
gVaZ<> ngay thang
VgZa<> nghe .
WgXb<> nghi .
WfZa<> nghiep .
WgYa<> ngo .
dYZa<> ngoai .
fTfX<> nguoi ,
Rdha<> nguoi .
XeYa<> nguyen .
SjZa<> nha ,
YdZa<> nha .
gXZZ<> nha nay
gVaY<> nhac h
nQYZ<> nham .
eZXa<> nhan .
bbYa<> nhap .
dZaY<> nhap thung
gWaZ<> nhat tuoi
XfZZ<> nhau .
Weaa<> nhiet .
Vfaa<> nho .
hVaY<> nho gb
Weaa<> nhot .
VgYb<> nhua .
gWaZ<> nhua cai
XdZa<> nhuom .
WgYa<> ni .
Xdaa<> night .
WiWb<> nights .
eXaZ<> no #
adaY<> no ,
fZWa<> no .
gWZZ<> no paid
Wfaa<> noi ,
VgYa<> noi .
UhYa<> nong .
lRZZ<> nong do
XeZa<> noodles .
WeZa<> nop .
iXXY<> not ,
pRWY<> not .
gWZZ<> not for
fXZZ<> not so
fXZZ<> number ,
SkZZ<> nuoc .
ZdZa<> nuoc thang
Xeaa<> nuong .
XXag<> o dem
fXZZ<> of #
iWZY<> of ,
kXVY<> of .
gVZa<> of a
hTaa<> of for
Ydaa<> office .
VjYY<> oil .
fXZZ<> oil l
fYYZ<> old .
Vfaa<> om .
bcYa<> on ,
bbYa<> on .
eXZa<> on th
bdWa<> one .
XfYa<> ones .
UhZa<> ong .
XeYa<> onions .
Xdaa<> online .
ZdYa<> only .
fVaZ<> only more
jTYa<> oops not
Vfaa<> order .
UhZa<> out .
Wfaa<> out for
lSYZ<> over .
hUZZ<> over on
ZdZZ<> over this
WgZa<> overtime .
fWaZ<> p #
daYZ<> p .
WiWa<> pack .
Wfaa<> package .
XfYa<> packs .
ViYa<> paid ,
UjYa<> paid .
TjYa<> paid for
caZZ<> paid not
WhYY<> paper .
Xeaa<> paracetamol .
VhZa<> part .
XeYa<> parts .
WfZa<> pass ,
VhZa<> pass .
gWaZ<> past .
UiZa<> pay .
eZZZ<> pay for
Xdaa<> paycheck .
VgZa<> payment .
bcaX<> payment of
Xeaa<> payout .
XdZa<> payout for
WfYa<> pcs .
Ycaa<> pension .
WfYa<> people .
Weaa<> permit .
VfZa<> petrol .
gVaZ<> phai ,
tMWZ<> phai .
fXZZ<> phai dau
hUYa<> phai ma
XfYa<> phan .
Xdaa<> pharmacy .
Weaa<> phat .
jTYa<> phe #
SlXa<> phe .
Siaa<> phe dua
hXaW<> phe ly
gWZZ<> phi #
RlYa<> phi .
Xdaa<> phieu .
WgXa<> phim .
Vfaa<> phim chieu
UhZa<> pho ,
VgZa<> pho .
TjaZ<> pho dua
dXaa<> phone .
eXaZ<> phong #
adXa<> phong ,
bXeY<> phong .
dZaX<> phong la
dYaZ<> phong tra
dZaY<> phong tuan
XfaY<> photos .
Weaa<> phu .
fYaY<> phu ngay
XgXa<> phuc .
WeZa<> phuong .
XeYa<> phut .
XfaY<> picks .
XdZa<> pie .
Xeaa<> pint .
XfXa<> pints .
dZaY<> pitch .
WgYa<> pizza .
XgYZ<> pk .
Ydaa<> place .
WgaY<> plasters .
Weaa<> plate .
hVaY<> platform .
fWaZ<> plot b
Weaa<> plugs .
YdZa<> plumber .
WgaY<> plus tip
XeaY<> pot .
eYaY<> potatoes kg
Xeaa<> prescription .
hWYZ<> pressure over
cbYZ<> price .
WgYa<> prize .
gYZX<> pump .
jVYY<> put .
fWaZ<> put for
TkZY<> put in
Vfaa<> put on
dZaY<> q #
jUaW<> q .
SkZa<> qua .
jRaa<> qua chua
Ugaa<> qua tuan
dZZZ<> quan ,
caXa<> quan .
Weaa<> quarterly .
Weaa<> quat .
UhaZ<> quay .
UiXb<> que .
Vfaa<> quoc .
Weaa<> quolo .
gUaa<> quoted for
gZaW<> quy #
Xeaa<> quy ,
jWYX<> quy .
XgXa<> quyen .
RlZZ<> r .
UiYa<> ra .
Wfaa<> rac .
WgaY<> raffle .
Uhaa<> ram .
fXaZ<> ram gb
XeZa<> ramen .
WgYb<> ran .
WfZZ<> rang ,
VgYa<> rang .
XeZa<> rau ,
UhZa<> rau .
VgaZ<> rau dua
VgYa<> read .
Xeaa<> rebate .
Vfaa<> received .
Wfaa<> recieved from
acaZ<> refunded ,
Wfaa<> refunded .
Xdaa<> registration .
fXZY<> remove .
Ugaa<> renewal .
VhZZ<> rent ,
Thaa<> rent .
VhZZ<> rent a
Xeaa<> rent for
XgZY<> rent now
WgZZ<> rental .
WgZa<> repair .
Weaa<> resoled .
WgYa<> returned .
XfaY<> ribbon .
Xdaa<> robux .
adXa<> roi .
kSZa<> roi moi
VgZa<> roll .
XeaY<> rolls .
fXYa<> room $
hVZZ<> room ,
dZYZ<> room .
eXaZ<> room paid
WgYa<> round .
Xdaa<> royalties .
UjXa<> run .
XfZa<> ruoi .
Xeaa<> ruou .
ZeXa<> s .
eXaZ<> s of
iUZa<> sac #
Weaa<> sac .
Vgaa<> sach .
Ydaa<> salaries .
UhZa<> salary .
gWaY<> sale %
Vfaa<> sale .
Xeaa<> sallary .
Ugaa<> salry .
fXaY<> san #
UiYa<> san .
WgZZ<> sandwich .
UiXa<> sang .
ZXaf<> sang me
XfXb<> sanh .
WfYa<> sao .
UhZa<> sat .
Weaa<> saturday .
WhXa<> sau ,
VhYa<> sau .
fYaX<> sau thang
XeaZ<> sauce .
UhZa<> say .
cYaa<> says .
WfYa<> school .
XfYa<> scooter .
XgZZ<> screenwash .
Ugaa<> send for
Ugaa<> sent .
Weaa<> sent back
Vgaa<> sent for
Weaa<> sent home
Vfaa<> sent to
Xdaa<> sep .
Ugaa<> service .
WfZa<> share .
Xdaa<> sheets .
Xdaa<> shift .
WhZY<> ship .
Weaa<> shirt .
XeaZ<> shoes (
VhZZ<> shoes .
Weaa<> shopee .
SkZZ<> show .
XeZa<> show total
Weaa<> sim .
dXaa<> since may
fXaY<> sinh #
Weaa<> sinh .
YfaX<> sinh may
Xdaa<> sister .
iVZX<> size #
gWZY<> size ,
eYaY<> size .
eXaZ<> size wellies
fYaX<> so #
dcZW<> so ,
gfSX<> so .
TkYY<> so for
gXaX<> so to
WfZa<> so total
WhZY<> socks .
UkWa<> sold .
ZYda<> sold jars
Xeaa<> som .
VgZa<> son .
caYa<> spent on
gWZZ<> spf #
WgaZ<> sponges .
Weaa<> spotify .
hWZZ<> st #
ZdaZ<> st .
XfaY<> stall .
WgYa<> stamps .
Vfaa<> station .
Wfaa<> stipend .
hXaW<> story tickets
Wfaa<> strings .
Weaa<> strips .
WfZa<> stuff .
Wfaa<> su .
VhZZ<> sua .
gVaZ<> sua thanh
WgXa<> suat .
VgYa<> sub .
Weaa<> subs .
YfXb<> sugars .
Weaa<> suit .
Ydaa<> support .
Wfaa<> sv .
XfYa<> swimming .
gYaW<> t #
gZWY<> t .
Weaa<> t tien
eWaa<> t tuan
VgZa<> ta .
VfZa<> tablets .
Weaa<> tac .
Weaa<> tai .
XeaZ<> take off
TjYa<> tam .
caWb<> tan .
VgYa<> tap .
XfaZ<> tape .
VgZa<> tat .
XeYa<> tau .
UgZa<> tax .
SjaZ<> taxi .
VhYa<> tay .
hVaZ<> te #
WfYa<> te .
UiZZ<> tea .
Xdaa<> team .
eYYa<> ten .
Weaa<> test ,
Wfaa<> test .
VgZa<> tet .
cbYa<> th .
Wfaa<> thai .
hXaX<> thang #
WhaY<> thang ,
iYWY<> thang .
gXaX<> thang :
fWZa<> thang am
fXZZ<> thang ban
hVaY<> thang chu
fWaa<> thang co
fXaY<> thang da
dYaY<> thang den
fWaZ<> thang gui
dXaa<> thang het
eXaa<> thang la
fWaa<> thang minh
fXaY<> thang nhan
gWZa<> thang sau
fVaa<> thang thu
hVaZ<> thang toi
dYaZ<> thang ve
fXaY<> thang voi
hXVa<> thanh .
SkZZ<> thanh nha
eXaa<> that ,
fWZZ<> that .
eXaa<> that off
eXaZ<> that out
cZaa<> that was
dZZa<> thats .
iTZa<> thay thanh
daXa<> the ,
lUWY<> the .
TiZa<> the back
dXaa<> the before
gXWa<> the bus
Ugaa<> the chieu
iWYZ<> the film
XbeY<> the for
ZeZY<> the from
Vfaa<> the he
acZZ<> the i
hWZZ<> the nd
gXaX<> the of
XgaY<> the off
ZfXZ<> the one
gWZZ<> the rd
kTXa<> the show
iWZY<> the st
nSXX<> the th
dYZa<> the was
cZaZ<> the year
cbZX<> them ,
afXY<> them .
XgaX<> them chi
Vfaa<> them the
gZaW<> them tien
VgZa<> theo .
gXZX<> thg .
VgZa<> thi .
ZWbe<> thiep cai
UiYa<> thieu .
WgZZ<> thing .
WfZa<> thit ,
Vfaa<> thit .
ZeXZ<> tho .
iUZZ<> thoai sale
kRaZ<> thoi .
Xdaa<> thru .
hXaW<> thu #
bbYZ<> thu ,
gaWY<> thu .
fYaX<> thu la
hXaW<> thu luc
hUaZ<> thu tuan
eYZa<> thua .
WfZa<> thuat .
ZeXa<> thue .
eYaX<> thue ngay
VgYa<> thung .
iUZZ<> thung chai
fWaZ<> thung goi
dYaZ<> thuoc #
UiZa<> thuoc .
VgZa<> thuong .
VgZa<> ticket .
WkVa<> tickets .
eVfW<> tickets each
XYXi<> tickets x
Weaa<> tiem .
TiZa<> tien .
UjXa<> tieng .
Weaa<> tieu .
gXZY<> till ,
Xdaa<> till .
WfZa<> time .
eYXa<> tin .
caZZ<> tinh .
TlZX<> tip .
XgZY<> tipped .
Wfaa<> tips .
Xeaa<> tithe .
Ycaa<> tncn .
ZhWY<> to ,
gaUa<> to .
iVXa<> to a
iUYa<> to from
eXaa<> to in
fXYa<> to th
WgXb<> toan .
UiZa<> toc .
XfYa<> today .
YYea<> today each
dbWa<> toi .
iWZX<> toi h
Xdaa<> toll .
VhYa<> tom .
eYaY<> tom thung
WfYa<> ton .
adYa<> tong .
Wfaa<> tonight .
WiYY<> took .
Wfaa<> took for
Weaa<> took in
daZX<> took off
cbYa<> total .
gZaV<> tour ngay
VhXa<> towels .
UhaZ<> tra ,
XgWa<> tra .
Weaa<> tra no
WgZZ<> tra roi
WhZY<> tra tien
WhXa<> trai .
YdZa<> train .
UhaZ<> tram .
WhXa<> trang .
UgZa<> tre .
kRZa<> tren .
Weaa<> tri .
jYaT<> trieu nguoi
XfZa<> trinh .
Vfaa<> tro .
dbZW<> tro phong
hUZa<> trong .
fYZY<> trong nam
eWaZ<> trong thang
ViXa<> tru .
TjZZ<> trua #
UiaY<> trua ,
Weaa<> trua .
XfZa<> truck .
UlVb<> trung .
hVaY<> trung qua
gVaZ<> trung vi
VgZa<> truoc ,
daXa<> truoc .
Weaa<> truong .
lTWa<> tu .
eZaY<> tu h
TjYa<> tuan .
Xeaa<> tuc .
VjWa<> tui .
UiYa<> tuoi .
Weaa<> tuong .
WgXa<> tuyp .
VgaZ<> tv ,
VhYa<> tv .
VgZa<> two .
fXaY<> u s
WfaZ<> uber to
hUaa<> under .
UhZa<> ung .
WfYa<> unit .
gWZZ<> up %
SkZZ<> up .
caZa<> up for
XeZa<> upstairs .
WgYa<> us .
Weaa<> us for
VhZZ<> va .
Wfaa<> vai .
VgZa<> van .
dbYY<> vang .
WfZa<> vat .
UhZa<> vay .
VhZa<> ve ,
RlYa<> ve .
jUYZ<> ve khuyen
VhYa<> vi .
Weaa<> viec .
TjXa<> vien .
Vfaa<> viettel goi
Xdaa<> visa .
XfYa<> vit .
UhZa<> vo .
Vgaa<> vo tien
YgXZ<> voi ,
ccWa<> voi .
cZaa<> voi ngoai
XfYa<> von .
Xdaa<> vot .
VgZa<> vu .
Weaa<> vuon .
XfXa<> w .
Weaa<> wage .
VgZa<> wages .
Xdaa<> wallet .
hVZZ<> want for
XeaZ<> wanted for
gVZa<> wants for
gWYa<> was )
ZfXY<> was ,
dbWZ<> was .
VgZa<> was and
fXaY<> was days
ZiXX<> was each
YeZY<> was for
SjZa<> was i
gWaZ<> was last
eYaY<> was lessons
hXaW<> was nights
YeZZ<> was no
TkZY<> was not
bbYa<> was so
Vfaa<> was sorry
Vgaa<> was the
Vfaa<> was they
VgZa<> was with
WgaY<> wash .
WfZa<> watch .
dZZa<> water ,
TiZZ<> water .
Weaa<> water internet
VgZa<> wave .
Vfaa<> wedding .
VgZa<> week .
Vgaa<> weekend .
XfYa<> weeks .
gWYa<> were )
UhZa<> were .
hbWW<> were each
bcZY<> were not
dZaY<> whey lbs
Weaa<> white .
VfZa<> wifi .
caYa<> win .
WgZZ<> wine .
XgaY<> wipes .
WgZZ<> with .
fXbX<> with sugars
WfYa<> wks .
dZXa<> won .
Wfaa<> won at
Vfaa<> won in
bdXZ<> won on
VgYa<> work .
jUZY<> wrote .
lWUY<> x #
aXYf<> x ,
RJon<> x .
oWVV<> x =
eXYc<> x and
WZZh<> x at
fZYX<> x cm
hZXX<> x x
VgZa<> xa .
Weaa<> xam .
VgYa<> xang ,
acZa<> xang .
WhWa<> xang di
gXaX<> xang lit
Vgaa<> xanh .
VhYa<> xe ,
RlZa<> xe .
fXaY<> xe banh
hVaY<> xe cho
eXaZ<> xe gac
gXaX<> xe lo
gXaX<> xe ngay
eWaa<> xem khoan
Weaa<> xeo .
Wfaa<> xi .
WeZa<> xin .
WfZa<> xl .
jWZW<> xoa .
jVZX<> xoa cai
TiZa<> xoa di
fVaa<> xoa khoan
Xdaa<> xoay .
Wfaa<> xoi .
Weaa<> xom .
UgZa<> xuong .
Weaa<> y .
Weaa<> year .
Vfaa<> zorblax .
VPme<@
Tead<@alcohol and going out
fcVY<@asking
WgeU<@baby things
SjZZ<@benefits and allowances
bfUa<@bills phone and internet
bYZc<@buying
XfcW<@car fuel and parts
ahWX<@clothes and shoes
lUTd<@correcting
XkaU<@cosmetics and hair
YlWV<@drinks
cdWZ<@electronics
caZa<@feelings and greetings
Sgca<@friends and flatmates
ZeeT<@games music and films
XeXc<@gifts and occasions
WfcX<@groceries
daZY<@health and units
ZeXb<@hobbies and garden
YfZY<@household things
ZhaV<@insurance taxes and fees
bcWb<@loans and debts
XkXW<@meals and snacks
agbT<@medicine and doctors
YecX<@people and firms that pay
XebZ<@people one pays
WdYd<@pets
beYX<@places
ddXX<@refunds and paybacks
ahXW<@religion and donations
ZcWd<@rent and housing
afUb<@repairs and services
deXW<@savings and investments
Vfab<@school and books
YiVY<@shops and brands
ZfYY<@sports
XiYX<@subscriptions
eYYa<@times and dates
deWX<@tools and materials
Vfaa<@transport
ZeaX<@travel
YgXZ<@wages and income
ebYW<@weather and sport results
fXUe<@wishing and planning
WdZd<@work done for others
hcaS<a
iVYZ<abou*
hVYZ<about
jSZa<abov*
iSaa<above
Xeaa<acco*
XeZa<accountant
dYaY<actu*
eYaY<actually
WiYY<add
WfZa<adob*
WfZa<adobe
VeYe<ads
iWZX<adul*
hXZY<adults
bfYW<afte*
beYW<after
XfXb<agai*
XfXb<again
bdZX<agen*
aeZY<agency
YcaZ<agent
adaY<airb*
adaY<airbnb
WfZZ<airp*
XeZZ<airport
faYX<albu*
eaYX<album
dXYc<all
Uhaa<allo*
Vfaa<allowance
WdXd<alte*
dbXZ<am
cYaa<amaz*
cYaa<amazon
deXV<an
ejVR<and
kWZW<anh
agZW<anot*
aeZX<another
ZfYY<anti*
ZeaX<antibiotics
jXXX<ao
cZaZ<ap
WfZa<appl*
acZY<apro*
YdZa<apron
XgZY<aqua*
WgZY<aquarium
dXVf<are
YfZY<arri*
XdZa<arrival
Xeaa<arrived
gWZY<as
hTaa<aski*
hTaa<asking
cbZY<asse*
ccZY<assessment
dDmi<at
eaZX<audi*
Xdaa<auto
haXV<b
aaeW<ba
Weaa<baby
ZWZg<baby*
aWZf<babysitter
eaZW<bac
XhXY<back
Zcaa<back*
YhXY<bag
ZhXY<bags
SXgg<bai
ZeZX<bake*
WgZZ<bakery
dZYa<bala*
WgYa<bale*
XhZX<ball*
WgaX<balloons
XeZa<balls
dbYX<bam
eUeY<ban
adZY<band
WhYY<band*
YgZY<bands
beZW<bang
faYX<banh
XfXa<bank
Sfda<bao
VhYa<bap
adZY<bar
WfZa<barb*
XeZa<barber
Xeaa<bask*
XgXa<bat
YfZY<batt*
XeZa<batteries
ZdaY<battery
bbaY<bau
dYdW<bay
eYaY<bbq
fXcV<be
XfYa<bean*
ZdYa<beans
WfZa<bed
ZcaZ<been
XeeV<beer
WgZZ<belt
iWYZ<benc*
gXYZ<bench
WfaZ<bene*
WfZZ<benefit
fXZY<benh
ZXZg<bep
iVaX<betw*
jVZX<between
hWZY<bhxh
UjXa<bi
ZjXV<bia
eYXa<bib
UiXa<bich
ZfYY<bien
YeZZ<bieu
fXaY<big
VhZa<bike
ZfYZ<bill
XeZa<bill*
XfZa<bills
WhaX<bim
eaZY<bin
Zcaa<bing*
Ydaa<bingo
XaXg<binh
aXeY<bird*
aXeY<birds
Weaa<birt*
acZY<biry*
bcZY<biryani
acZZ<bisc*
XeZa<biscuits
XfYa<bit
Xdaa<bitc*
Xdaa<bitcoin
daZY<blac*
YceX<blad*
XceX<blades
XfZa<blea*
XfZa<bleach
ebYW<bloc*
hWaX<block
gcWW<bo
VgaZ<boa
WfZa<boat
Weaa<boba
VdYe<boi
YeaZ<bom
bdZX<bon
afYX<bong
WfaZ<bonu*
WfaZ<bonus
YgYX<book
ZfYX<book*
XeZa<books
Vbcd<boot*
WYce<bootcamp
YeYa<boots
eWaa<borr*
XfXa<boss
lXYV<bot
ZgXY<bott*
WgYZ<bottle
XfYa<bottles
bZWe<boug*
aaWe<bought
ViYZ<bowl
WhYa<box
Vbfa<boxe*
Vbfa<boxes
Weaa<boy
WcYe<boys
Weaa<bran*
RfhW<brea*
SeiX<bread
VhZZ<breakfast
WgYa<broa*
WfZa<broadband
WbeZ<brou*
WbfZ<brought
XfZZ<brow*
XeZa<brun*
XdZa<brunch
XfZZ<brus*
XfZZ<brushes
eXZa<btc
jVXa<bu
lVXX<bua
WiYY<buck*
WgZY<bucket
daYZ<buff*
eZXZ<buffet
Vfaa<bui
VjYY<bulb
aXYe<bulb*
aXYe<bulbs
YfZY<bull
ZeYZ<bun
WfaZ<buns
ZYhW<buoi
WgYa<burg*
WfZa<burger
dgXU<bus
XfaY<busk*
fXZY<bust
ccZX<but
ZeYZ<butc*
ZeYY<butcher
YfZY<butt*
bcZY<butter
ZeYZ<buy
cbaX<buyt
iZYW<by
ZfYY<c
hdVV<ca
VjYX<cab
eVfW<cabi*
dWeW<cabin
bcZY<cabl*
ZdZZ<cable
cZaY<cables
ZdaY<cafe
ZXbd<cai
ZgXX<cake
Weaa<call*
XfYa<calp*
XeYa<calpol
WYde<calv*
WYde<calves
ZhYV<cam
afZV<came
WfZa<camp
WfZZ<camp*
fdWX<can
VgdW<cand*
XddX<candles
XgZY<canh
dZaZ<cani*
dZaY<canin
ccZX<canv*
iWYY<cao
iZYV<cap
XgZY<car
XhYY<card
beYY<card*
bdYX<cards
VgaZ<carr*
WgZZ<carrots
YbYd<cart*
ZXae<cartridges
ViZY<case
WgYZ<cash
XeZa<cash*
WfZa<cashback
ceaU<cat
bgXX<cau
YeVd<cay
WfZa<cent*
WaZe<cert*
Xeaa<certificate
aeXZ<cf
WiZX<cha
cbZY<chac
XhXZ<chai
XhYY<chai*
adZY<chain
VhZa<chair
XgZY<chal*
WdZd<chan
ZfYY<chan*
adYZ<chanh
ccYY<char*
adZY<charge
Uhaa<charged
Vfaa<charges
WiZX<chau
ebYW<chay
beZX<che
YeZZ<chec*
WhYZ<chee*
XgYZ<cheese
ZdZZ<chem*
ZdZZ<chemist
WhWa<chen
Xdaa<cheq*
Xdaa<cheque
dacV<chi
deWW<chia
faYX<chic*
adYa<chicken
afWa<chie*
XeYa<chiec
Weaa<chien
bdXZ<chieu
WbeZ<chil*
Xdaa<chim
XeZZ<chin*
XgYZ<chip*
YeYa<chippy
XeZa<chips
aeWZ<chiu
YbWf<cho
WgYa<choc*
XfYa<chocolate
ceZV<choi
ZfYY<chon*
aeYY<chong
ZeaX<chot
Vfaa<chri*
hYYX<chu
aeYX<chua
WfZa<chuc
ccbV<chun*
ccbV<chung
YdWe<chuo*
XgXa<chuoi
ZWae<chuong
ZafX<chuy*
ZaeX<chuyen
WgZZ<cine*
VhZZ<cinema
WgZZ<city
UkYZ<ck
WhYZ<clam*
ZcWd<clas*
ZbXd<class
aeWa<clea*
fZZW<clean
ZbYc<cleaned
ZeYY<cleaner
ZeZZ<cleared
gYXZ<clip
ZcZa<clos*
WfZa<close
Veca<club
WhXa<cm
jbUW<co
WdYd<coac*
WhZY<coat
TlXZ<coc
WhYZ<cock*
jVYZ<code
YjWX<coff*
WkXX<coffee
bdXZ<coffees
WgZY<coke
ThWe<coll*
VeXe<collected
eZYZ<colo*
eZYa<colour
XdVf<com
caaZ<comb*
ZeaX<comm*
adaX<commission
Weaa<company
ZbYc<con
eaYY<conc*
VfZa<concert
bcXa<cond*
YchT<cong
Wfaa<cons*
VhYa<cont*
Wfaa<contribution
gVaa<conv*
VhZZ<copa*
ViZZ<copay
VgYa<copi*
fXZY<copp*
fXZY<copper
YdaZ<cors*
YcaZ<corsa
dZYa<cost
fbZW<cost*
ecZV<costco
WhYZ<cot
cdXY<coun*
WgYa<coup*
acWd<cour*
abWd<course
eaYY<cove*
dZZZ<cover
fYZY<covered
Ycaa<crac*
Ycaa<crackers
XiXY<crea*
WiYY<cream
YeZZ<creams
daYZ<creatine
UhYa<cred*
XfYa<credit
Xeaa<credited
XeZa<crew
WfZa<crib
XfaY<cris*
XfaY<crisps
WfZa<croi*
dYaa<cros*
dYaa<cross
bcYZ<ct
WfZa<cty
bdXY<cu
iSeW<cua
afYX<cuc
WgaY<cung
ZgXZ<cuoc
cdYW<cuoi
aeWa<cuon
XgXa<cupc*
Xdaa<curr*
Xdaa<curry
WgYZ<curt*
aeYY<cust*
daYZ<cut
eaYZ<d
bgWW<da
dZZY<dac
Vfaa<dad
gaWX<dai
bfYW<dam
agYW<dan
gYXZ<dang
fZZY<danh
ZXjW<dao
ZeZY<dap
cYXd<dat
ddXX<dau
fbXW<day
VhXa<days
adUc<dc
iWYY<de
gWZZ<dead*
gXZZ<deadline
VfZa<deal
caZY<dele*
cbZY<delete
ZbeW<deli*
ahWW<dem
YhZW<den
bdZX<dep
UidW<depo*
TjaY<deposit
WfZa<desk
fXXc<di
dbZX<dia
hWaY<dich
ZcXd<did
gYZX<diem
cfWX<dien
ZfXZ<dies*
ZfYZ<diesel
XfaZ<dieu
acaY<dinh
afYX<dinn*
bfYX<dinner
Xdaa<dinners
Weaa<dist*
Ycaa<distribution
VgZa<divi*
XeZa<dividend
Wfaa<dividends
dXba<do
hYZW<doan
dYaa<doc
fXaZ<does
XhZX<dog
haVY<doi
deXW<don
XhZX<dona*
Weaa<donated
VgZa<donation
fYYZ<done
baeV<dong
aeYY<door
WgYa<door*
ibYT<dot
XeZa<down
fWaa<dril*
eWaa<drill
cbYZ<drin*
bcYZ<drinks
VddY<driv*
fXZY<drop
VgZa<drop*
Vfaa<dropped
ZfYZ<drye*
ZeYZ<dryer
Xeaa<dt
deYV<du
dUac<dua
fZZX<duc
gWZZ<due
VgaZ<dues
VgZa<dui
jYXW<dung
ZbYc<duoc
iUZZ<duoi
beZW<duon*
beZW<duong
afZX<e
cdXY<each
cdXZ<earn*
afXZ<earned
acaZ<eats
WfZa<ech
ZaZd<edit*
bXad<editor
XgZY<egg
VkXX<eggs
XfZa<elec
UiYZ<elec*
WgZZ<electric
WfZa<electricity
XeZa<elev*
XeZa<eleven
eYZZ<elix*
eYZZ<elixir
XceX<em
dZZZ<engl*
SiWe<entr*
SjWe<entry
WfZa<enve*
Weaa<envelope
eXaZ<euro
bXeZ<even*
caaY<ever*
bcZY<exam
gVZa<expe*
VhYZ<extr*
UiYa<extra
XfaZ<eyeb*
WfaY<eyebrows
iVYZ<f
XgZY<fair
Wfaa<fami*
Wfaa<family
gZXY<fb
ZhYW<feb
VlXX<fee
WfZa<feed
Ugaa<fees
WhYZ<felt
ccYY<ferr*
cdYY<ferry
UaiY<film
VgaZ<filt*
WgaZ<filter
ZgYX<fina*
aeZX<finally
Xeaa<finance
UiZZ<fine
cdZW<fire*
daZY<firs*
dZZY<first
YdZa<fish
YhYX<fitt*
WgZZ<fitting
Weaa<flak*
Weaa<flakes
YeZY<flas*
iYZV<flat
ZfYY<flig*
WgZZ<flight
adYY<flights
beXY<flou*
bfYX<flour
WhZY<flow*
WgZY<flowers
cbYZ<flye*
daYZ<flyers
WhYZ<foam
dbYY<food
caYZ<foot*
cZUf<for
acZa<form*
acYa<formula
XfZZ<foun*
XfZZ<found
eZaY<fpt
WgZZ<fri
fXYZ<frid*
dYZZ<friday
WhYZ<frie*
WfaZ<fries
pPbV<from
ZeYY<fuel
XfYa<full
Vgaa<fund
cdWY<g
dZVd<ga
ZcZZ<gac
fXaZ<gach
XgYZ<gai
YZeZ<gall*
YfYa<game
aeXZ<game*
aeXY<games
bdZX<gao
XdeX<gara*
XdeX<garage
cdXY<gas
jVXZ<gate
SlYZ<gave
Xdaa<gay
beWZ<gb
WgZZ<gel
hXXY<get
bgXW<ghe
lVWX<ghi
jYUZ<gia
hXaW<giai
jTaY<giam
ccaX<gian*
bcaX<giang
eaYZ<giao
cbZX<giat
faYX<giay
fXaZ<gien*
fXaZ<gieng
WfaZ<gift
WiYY<gig
haXX<gio
Xdaa<gioi
fXaX<gion*
fXaX<giong
Weaa<girl
Xbda<girl*
Xbda<girls
VaZg<giu
jWZW<gium
gWaZ<giuo*
gWaZ<giuong
ZfZY<give
UhZZ<give*
Wfaa<given
bdZX<glas*
ZeZZ<glasses
WfaZ<glaz*
ViaX<glov*
ViaX<gloves
ViZY<glue
ZfZX<go
gXXZ<goc
WfZa<gogg*
WfYa<goggles
gdWV<goi
dWeX<golf
adaW<gom
faXZ<gop
ZdZZ<got
WeZa<gown
cbZY<grab
ccYY<grad*
UcfZ<gran*
Xdaa<grant
Wfaa<grav*
Wfaa<grave
WhZY<grea*
XfZZ<grease
WgYa<groc*
WgYa<groceries
WgYa<groo*
ZfYX<grou*
Waea<gues*
Xaea<guests
cfXX<gui
adYY<guid*
adYY<guide
aeZX<guit*
aeZX<guitar
WgYa<gumt*
WfYa<gumtree
dbYY<gun
VhYa<gung
ZeZY<guy
XfYa<guys
cfXX<gym
kZTY<h
VhXb<ha
cdYY<had
edXW<hai
ZYgX<hair
ViYa<hair*
VhYa<haircut
bdXZ<half
XfZa<hall
Vfaa<hall*
YeYa<hamm*
ZdYa<hammer
cdZV<han
WkXY<hand
ZfXZ<hand*
dbaW<hang
XiVa<hanh
hUaZ<has
WiYY<hat
ZdaY<haul
bdYY<have
gVWd<hay
aeYY<he
UgXe<head*
WfZa<headshots
cbZY<heat*
ZbYb<hem
eaYX<hen
WdXe<heo
XedV<her
iVYZ<here
bfWY<het
XhZX<hiem
gXXa<hieu
bcaX<high*
YdaZ<highland
ViYZ<him
fcXW<hinh
iVYa<hip
ZhYV<hire
ebYY<his
ccZY<hit
cdZX<hive
ZbVf<ho
eWVf<hoa
WhZZ<hoan
ceZV<hoc
gYZX<hoi
qQXX<hom
ZeZY<home
Ugaa<home*
Ugaa<homestay
aXgW<hone*
bXgW<honey
dbXY<hong
bZeW<hop
XhZX<host*
bcaY<hostel
VhaY<hosting
TgdY<hote*
TgeY<hotel
caXa<hour
YbWe<hour*
YbWf<hours
VfXd<hous*
VhZZ<house
WfZa<hpg
bfVZ<hrs
daXa<hu
VhZa<hue
Wfaa<hui
ZdZZ<huon*
adZZ<huong
XgZY<hut
Ycaa<huu
aeZX<huye*
bdZX<huyen
bdZX<huyn*
bdZX<huynh
ZeaX<ice
kSZZ<im
ibXV<in
faVa<inch
WgZZ<inco*
WgZa<income
ZeZZ<ink
WgYZ<insp*
XgYZ<inspection
ZfYY<inst*
adYY<instalment
TjYa<insu*
UiYa<insurance
VjYY<inte*
VgZa<interest
YeZY<internet
cZZa<into
kTZX<invo*
kTZX<invoice
fWaY<ip
jUaW<ipho*
jVaW<iphone
cZaZ<iron
iXbU<is
WfZa<isa
cfWX<it
ahWX<its
ViZY<jack*
ViZY<jacket
daZZ<jam
XfZa<jar
YcWe<jars
XfYa<jean
daYZ<job
WgZZ<juic*
WgZZ<juice
Xdaa<july
aeZY<jump*
WgZZ<jumper
daZY<june
eXaZ<just
gbZU<k
WfeV<kara*
XddW<karaoke
daaY<ke
XfZZ<keba*
XfZZ<kebab
YcXc<kem
bdZX<keo
eYYa<kep
fXZY<kept
ZeYa<ket
ZeZZ<kett*
WfZZ<kettle
YdZZ<keyb*
YdaZ<keyboard
XjWY<kg
VgYa<khac
dcZW<khac*
ebZW<khach
caYa<kham
fYZY<khau
gZYX<kho
beYX<khoa
eaXZ<khoa*
Weaa<khoac
fZXZ<khoan
VgYa<khoang
YfZY<khoi
Vgaa<khon*
Vgaa<khong
aeWa<khop
ceZV<ki
YeaZ<kid
XhaX<kiem
dZZZ<kieu
YddX<kim
eZYY<kinh
WhZY<kit
WfZa<kitc*
WfZa<kitchen
iYXX<km
bcZY<knoc*
cbZY<knocked
XfaY<komb*
XgaY<kombucha
XfaY<ktx
fdVW<ky
bgWX<l
chVX<la
VeYd<labo*
UhaZ<lac
WfZa<lad
Vacd<lady
dfWW<lai
deYV<lam
ZgYX<lamp
Xabc<lan
aYfX<land*
XbfX<landed
cfXV<lang
dcYX<lanh
YgaW<lao
agZW<lap
dZZZ<lapt*
dZZZ<laptop
WfZZ<lash*
XfZZ<lashes
lOZc<last
eWdW<lat
Wfaa<latt*
Weaa<latte
ddZV<lau
XiYW<laun*
adaX<laundromat
XhZX<laundry
WdWf<lay
cdXY<lb
XfZa<lbs
iYYW<le
WhZY<lead
gYYX<leav*
ZeZX<leave
gXYZ<leaves
eXaZ<led
TkaX<left
dXaa<lego
XfZZ<lemo*
kYVX<len
bYXe<leng*
ZcZZ<lens*
Vfaa<leo
WcXe<less*
WdYd<lesson
aZZd<lessons
iWaW<leve*
iWaW<level
UhZZ<lice*
UhZa<licence
beYY<lich
XfZa<lidl
eYYa<lids
XgXZ<lien
adYZ<lieu
bdYX<ligh*
WiZX<light
XeaZ<lightroom
kUXZ<like
VcfY<lime*
VdeY<limes
Xeaa<limi*
Weaa<limit
XfYa<line
TiaZ<list
YhVZ<lit
Ubea<litr*
Vbea<litres
YhZW<litt*
XiZW<litter
ebZW<live
adZY<live*
iZWW<lo
VfaZ<loa
ccYY<load
VeWf<loc
acaY<lock*
acaY<locker
WbZe<logs
ZgXY<loi
UhZa<lol
hbWW<lon
YagW<long
gdXU<lop
eXaZ<lose
bdYY<lost
fZXZ<lot
WgaY<lott*
Vgaa<lottery
bdYY<lua
gbYW<luc
VgXd<lunc*
XhYY<lunch
VhXa<lung
XZae<luoi
dYVe<luon
abXd<luon*
aaXd<luong
YfXa<luot
adZY<lut
dYaZ<luu
edWX<ly
cgXV<m
hZWY<ma
Vgaa<macb*
Vgaa<macbook
ZcZa<mach*
YcZa<machine
YhXZ<made
caZa<magn*
ZWdc<mai
beXY<make*
cdXY<makes
bdXY<mam
XeZa<mama
ceXY<man
ccYY<mang
aeZX<marc*
aeZX<march
ZcWd<mark*
ZZYf<market
WgYa<marketplace
bgXX<mat
bdYY<matt*
cdYY<mattress
fbXX<mau
fUXe<may
XdZa<mbb
YfcW<me
dYZa<mean*
dYZa<meant
WhZY<meat
ZfZY<medi*
fXYZ<meet*
fYYZ<meo
XfYZ<merc*
ddYW<met
WfZa<mete*
WfZa<meter
WddY<metr*
WffV<mi
YfYZ<mia
XeZa<micr*
caaY<mien
XaeZ<mien*
XbdZ<mieng
ecZW<mile*
caZY<miles
gYaW<milestone
XdXd<milk
XdYb<milk*
bYZc<milker
YfYa<minc*
XfYa<mince
bcXZ<mine
dbYZ<minh
hVZY<minu*
hVZY<minus
cZaZ<miss*
Xdaa<missus
bdWa<ml
ZfWZ<mm
WhYZ<mo
bbZY<moc
gdVW<moi
YeaY<mom
YgXZ<mon
gVaZ<mond*
gVZZ<monday
UhXc<mone*
VhXc<money
afZW<mong
XfYa<moni*
WfYa<monitor
ZeZY<mons*
beXY<mont*
ccYY<month
acZZ<monthly
WgYa<months
XfaY<morn*
XfZY<morning
Vgaa<mort*
Vgaa<mortgage
VdfW<mot
cZaZ<moto*
cZaZ<motor
Vfaa<move*
WeYd<mowe*
ZfZX<mower
bYXe<mua
beYX<muc
YeZa<muff*
YeZa<muffin
ecWY<mui
VhZa<mum
mUYV<mung
bcXa<muoi
RjYd<muon
YfZY<muon*
XgZY<muong
XfZa<muse*
XfYa<museum
ecYW<my
WfZZ<myse*
WfZZ<myself
deZV<n
XgYZ<na
XeaZ<nach*
YeaZ<nachos
WhZY<nail*
WhZZ<nails
haVX<nam
YeaY<nan
gYXZ<nang
WfZa<nanh
acaY<nap
WhZZ<napp*
WgZZ<nappies
fcXW<nay
ZdZY<nc
jUaX<need
XhZX<need*
XfZY<needed
WfaZ<needles
ebZW<neig*
Weaa<neighbour
fYaY<neighbours
gXaY<nem
TkXa<nen
WhYZ<net
Weaa<netf*
Xeaa<netflix
ebYX<new
aeXZ<ng
gaZV<ngan
fWZa<ngan*
fWZa<ngang
mXVW<ngay
fYYZ<nghe
daaX<nghe*
cbaX<ngheo
efWV<nghi
cdZX<nghi*
YeZZ<nghiep
XgYY<ngo
ecWY<ngoa*
ecWY<ngoai
iWZX<ngu
dbaX<ngua
XXdd<nguo*
XXdc<nguoi
ZgXY<nguy*
ZfXY<nguyen
YdYc<nha
hXZY<nhac
gTWe<nham
cdXY<nhan
iYYV<nhap
ebZW<nhat
UeYe<nhau
bbaX<nhay
WfZZ<nhi
eZYZ<nhie*
ZdaY<nhiet
gVaZ<nhieu
ccaW<nho
ZeZY<nhot
dcYX<nhua
XeZa<nhuo*
Xdaa<nhuom
fZXZ<ni
Xdaa<niec*
Xeaa<niece
UfeX<nigh*
ViYZ<night
Vbfa<nights
haWX<no
WkYW<noi
WhYa<non
iUYZ<nong
ZeZY<nood*
ZeZZ<noodles
YfYZ<nop
qRVY<not
Wfaa<note
ccYY<now
WaZf<nu
XeZa<nua
kUYX<numb*
kVYX<number
bgYV<nuoc
beYX<nuon*
beYX<nuong
acZZ<nurs*
acZZ<nursery
dZZZ<nuts
aXXf<o
UhZZ<oc
nSTc<of
ZgXY<off
hWYa<offe*
gWYa<offering
UgXd<offi*
UgXd<office
bgXX<oil
gYYX<old
dbZX<om
iTVf<on
beWZ<one
WgYa<ones
dfWW<ong
aeXZ<onio*
bdXZ<onions
WfXc<onli*
WeXc<online
fcXX<only
gXZZ<oops
VgZZ<op
hXYY<orde*
fXZZ<order
aaeW<ot
fYYY<othe*
gYYY<other
abWe<out
mSYX<over
WdYd<over*
XbYe<overtime
eaYY<p
VjWa<pack
aeXZ<pack*
Wfaa<package
YfYa<packs
WhZZ<pads
WfYb<paid
afXX<pain*
adZY<paint
WedY<pair*
WecY<pairs
bcaX<pana*
bcaX<panadol
ViYa<pane*
WgZa<panel
afXY<pape*
ccXY<paper
Weaa<para*
Xeaa<paracetamol
WfZa<parc*
YfZZ<park
agXX<park*
agXX<parking
YgYY<part
ViYZ<part*
XfYa<parts
XfYa<party
VkWY<pass
UfcZ<pass*
jUZZ<past
acaY<past*
VZag<pate
WfZa<patr*
Ydaa<patreon
faXX<pay
XeZa<payc*
XeZa<paycheck
XhZX<paym*
YhZX<payment
VfZa<payo*
VgZa<payout
eVXf<pays
WfYa<pcs
cZaZ<pellets
WfZa<pens
Xeaa<pens*
Xeaa<pension
WbYf<peop*
WbYf<people
WfZa<perm*
WfZa<permit
bcYZ<pers*
beXY<petr*
WhYY<petrol
fXYa<ph
bdZX<pha
tMVZ<phai
daYZ<phan
YeZY<phao
bbaX<phar*
acaY<pharmacy
ViZY<phat
cdXY<phe
iXXY<phi
bcaX<phie*
cbaY<phieu
ZfXZ<phim
YgZX<pho
eYdV<phon*
YdZZ<phone
fXdV<phong
beZW<phot*
ZdaX<photo
WhZY<photos
aeZX<phu
aeXY<phuc
aeYX<phuo*
ZfYY<phuong
VgYa<phut
ZeZY<pick*
XfaY<picks
WeZa<pie
YgYZ<piec*
ZeYZ<piece
WfZa<pier*
bdYX<pill*
ebZW<pin
WgYa<pint
XfXa<pint*
XfXa<pints
cdYX<pitc*
cdXY<pitch
ZgXY<pizz*
afXX<pizza
XgYZ<pk
Weaa<plac*
Weaa<place
UgXd<plan*
ZgYX<plas*
WgaY<plasters
bZeW<plat*
VhZZ<plate
iVaY<platform
XceX<play
fXaZ<plot
baaY<plug*
baaY<plugs
XfZa<plum*
XfZa<plumber
YjYV<plus
daYZ<pm
YfZZ<pole
XgYZ<poli*
WhYY<polish
YeZY<pood*
YeZY<poodle
XfZa<popc*
XfZa<popcorn
ebWZ<port
Uccc<port*
XfZZ<post
YeXc<post*
caaY<postage
XfaY<pot
caaY<pota*
eYaY<potatoes
adYZ<powd*
aeYZ<powder
XeZa<powe*
XeZa<power
XdZa<prem*
XeZa<premium
aadX<pres*
Vbea<prescription
hWYZ<pressure
XeZa<pret
daYY<pric*
eaYZ<price
ZgYX<prin*
bdaX<printing
XfYa<priz*
WgYa<prize
gYYZ<pro
ZeZY<prot*
jVaW<ps
WaZf<pub
fZZX<pump
gbXW<put
bcYa<pv
nSZV<q
fbWY<qua
fbXW<quan
ecZV<quan*
ecZV<quang
Vfaa<quar*
Weaa<quarterly
XgaX<quat
XfZZ<quay
dcWZ<que
bbaX<quet
aYdZ<quoc
Weaa<quol*
Weaa<quolo
iTZa<quot*
jSZa<quoted
kWZV<quy
XgXa<quye*
XgXa<quyen
ahXW<r
agXW<ra
VcfY<rac
ZeZY<rach
XfZZ<radi*
WfZZ<radio
YgZW<raff*
YhZW<raffle
bcZY<ram
ZeZY<rame*
ZeYY<ramen
gXYa<ran
TkYZ<rang
WceX<rate
TjZZ<rau
XgaY<ray
bcYZ<read
WeZa<reba*
WfZa<rebate
bdXZ<rece*
Vfaa<received
WgYa<recert
Weaa<reci*
Weaa<recieved
Wfaa<reco*
YeaY<redb*
YeaY<redbull
VfZa<refr*
VfZa<refresher
ZfZX<refu*
caZZ<refund
XfZY<refunded
VgZa<regi*
VgZa<registration
acaY<rego
bdZY<remo*
eZZY<remove
daYZ<rene*
cbYZ<renewal
RkXc<rent
bdYY<rent*
adZY<rental
WhZY<repa*
VhZa<repair
WgZZ<reso*
WfaZ<resoled
VhaZ<rest*
Weaa<restock
XiYX<retu*
YhYX<returned
hWaX<revi*
hWZY<ri
XeaY<ribb*
WfaY<ribbon
YfYZ<rice
WgYa<ride*
cbYZ<rien*
caYa<rieng
UcZf<rieu
eYZZ<robu*
cZaa<robux
jVXY<roi
XgYZ<roll
UkYX<roll*
WhZY<rollers
WgZY<rolls
YeaY<rom
kXXW<room
VhZZ<rope
XgZZ<roun*
XgYY<round
gWZZ<rout*
gXZZ<route
Weaa<roya*
Weaa<royalties
WgZY<rubb*
dcYY<rug
UjXa<run
acaY<rung
YgaX<ruoc
YfYZ<ruoi
Wfaa<ruou
edWW<s
gXYZ<sac
ccZY<sach
hWYZ<said
TiZa<sala*
Xdaa<salad
Ydaa<salaries
TiZa<salary
hXZX<sale
YfZX<sale*
ZfZX<sales
Weaa<sall*
Xeaa<sallary
Weaa<salo*
Ugaa<salr*
Ugaa<salry
XfaY<salt
dZZZ<sam
fdYU<san
cdXY<sand*
WhYZ<sandwich
WhVd<sang
XfXb<sanh
aeXY<sao
WgWc<sat
XfYa<satu*
YeYa<saturday
ceWX<sau
WgZZ<sauc*
WgZZ<sauce
XadZ<saus*
gWZZ<save
dbYX<save*
Wfaa<savi*
Vfaa<savings
aeXY<say
iXYY<says
XcdZ<scar*
WfZa<sche*
Weaa<scheme
Vbbd<scho*
Vbbd<school
XaeZ<scoo*
XaeZ<scooter
UiZY<scra*
ddXX<scre*
gWaY<screen
XfZZ<screenwash
Wfaa<seas*
gZYY<seat
YeZZ<seat*
fZXZ<seco*
fXZZ<second
WgaY<seed*
hXaW<sem
ZdZY<send
SlZY<sent
Xdaa<sep
dXaa<sept
ZfYY<serv*
aeYY<service
ccZX<sess*
eZaX<session
ZbeX<set
XeZa<shak*
XeZa<shake
ccZX<sham*
ccZX<shampoo
VecZ<shar*
WiYX<share
ZgYX<shee*
bcaX<sheets
XfYZ<shif*
ZeZZ<shift
faYW<ship
YfZY<shir*
adZY<shirt
WfZZ<shirts
UkZY<shoe*
UkYY<shoes
YgXY<shop
ccYX<shop*
cbaX<shopee
ccYY<show
cbZY<show*
XgYZ<side
WfZa<sign*
ZeZY<sili*
ZfZW<sim
hVaZ<sinc*
hUaZ<since
ddYX<sinh
WgYa<sip
Weaa<sist*
Weaa<sister
gXYZ<site
XeaZ<sitt*
XeaZ<sitter
pTYU<size
WhYY<skat*
ZfZX<slee*
ZfZX<sleeves
cbaX<slep*
bcaX<slept
eXZa<smok*
aeYY<snac*
efSY<so
VhZY<sock*
WhZY<socks
WfZa<sofa
WfZa<soft*
dZZZ<soi
WZeb<sold
bcaX<som
afZX<son
hXXZ<sot
cbYa<spa
eaXZ<spen*
eZXZ<spent
hVZZ<spf
fYZZ<spli*
fYZZ<split
ViaY<spon*
ViZY<sponges
WgZa<spot*
VgZZ<spotify
cbYa<squa*
eaZX<st
dbZX<stag*
eaZX<stage
XfaZ<stal*
XgZY<stall
bdYY<stam*
bdYY<stamps
fYaX<star*
gWaZ<starts
caYa<stat*
YiYX<stic*
WgaY<stickers
gWYZ<stil*
fXYZ<still
YdaZ<stin*
YdaZ<sting
Weaa<stip*
Weaa<stipend
gXaW<stor*
gXaW<story
UjXZ<stra*
ZdaX<stre*
cbaX<stream
XiXY<stri*
WhZY<strings
dYZa<strips
dXcX<stud*
fYZZ<studio
WfZa<stuf*
WgYa<stuff
fZaW<su
dYXc<sua
afXZ<suat
WgZa<sub
TidW<subs
YfXZ<suga*
YeZZ<sugar
YfXb<sugars
Weaa<suit
YdaZ<suoi
beXY<suon
acYa<suon*
acYa<suong
bdXZ<supe*
WgYa<supp*
XeZa<support
WiYY<surv*
YeaY<sv
XeZa<swee*
XfYa<swim*
XfYa<swimming
caZZ<syru*
cZZZ<syrup
kZXU<t
bcZY<ta
dbYY<tabl*
WgaZ<tac
ZfZX<tai
eZaY<take
ebYW<take*
hXZX<takes
WgYZ<taki*
WgYZ<takings
iYWY<tam
hYXY<tan
eadT<tang
beZW<tap
ViZY<tape
Vgaa<tat
WhXZ<tau
YgZX<tax
Xeaa<taxe*
Xeaa<taxes
ViZX<taxi
VjZY<tay
ZdYa<tb
ZfXZ<te
TkZZ<tea
ZgYX<team
dZYa<ten
Weaa<tena*
Xeaa<tenant
dZaY<term
Xdaa<tesc*
Xdaa<tesco
WiYY<test
ZhXW<tet
YeaY<text*
ZdaY<textbook
fZYY<th
WhZY<thai
eZYZ<than
hZXX<than*
iYXX<thang
fbVY<thanh
fZZY<that
daZY<that*
dbZY<thats
iVXa<thau
iWZY<thay
gZYX<the
baVd<them
ccYY<then
YdZa<theo
UiWc<ther*
WfZa<therapy
WhZY<there
iWZX<thg
beZW<thi
hYVa<thie*
XiYY<thien
ZXbe<thiep
lXXV<thieu
gWaY<thim
adYZ<thin*
UiYZ<thing
fWaZ<this
WhYZ<thit
ddYW<tho
dZZZ<thoa*
dZZZ<thoai
lRaZ<thoi
XfZa<thom
YfYY<thre*
Xeaa<thru
hYbV<thu
faYY<thua
ZdZY<thua*
ZdZY<thuat
bZfU<thue
gaXY<thun*
gaXY<thung
bcYY<thuo*
eZZZ<thuoc
YfZY<thuong
eXZa<thur*
Zcaa<thurs
eWaa<thursday
WhaY<thuy
Seae<tick*
UlXY<ticket
VYcf<tickets
fXaY<tiem
beZX<tien
ZgWZ<tien*
ZgWZ<tieng
eaYY<tieu
ZfaW<tigh*
ZfaW<tights
gWYa<tikt*
gXXa<tiktok
jVYY<til
daZY<till
cWYe<time
eYXa<tin
iYXX<tinh
VkZX<tip
ViZY<tipp*
ViZY<tipped
VhZZ<tips
WfZa<tire
Weaa<tith*
Weaa<tithe
dYaZ<tncn
idTX<to
ecWX<toan
WgZZ<toas*
VcfY<toc
VdgW<toda*
VdgV<today
eYUf<toi
VbZf<toll
WddY<toll*
WddY<tolls
cfYV<tom
ccZX<toma*
WfYa<ton
YfXa<tong
ViYZ<toni*
VhYa<tonight
Ueca<took
VgaZ<toot*
ecYW<top
bcZY<tort*
bcZY<tortillas
bcXa<tota*
cbYa<total
aZYd<tour
ZgWZ<towe*
adXZ<towels
gXaX<tr
VlXX<tra
ZaWf<trai
XgZY<trai*
XgZY<train
bdaV<tram
caYa<tran
ZdWc<tran*
bgYV<trang
XfYa<tranh
dYaZ<transfer
UhZa<transferred
YYZe<translation
ZeYY<tray
Ugaa<trc
gaZV<tre
XeaY<trea*
mQYZ<tren
dZaY<tri
bcaX<tric*
bcaX<trich
jYaT<trie*
kXaU<trieu
WfZa<trin*
XfZa<trinh
fYZY<trip
afZW<tro
VhYa<tron
iUZZ<tron*
jUZY<trong
WhYa<trou*
WhYa<trousers
acaZ<trow*
cYWd<tru
WkYW<trua
ZeYZ<truc*
ZfYZ<truck
bYeX<trun*
cYeX<trung
afWZ<truo*
beWZ<truoc
Ugaa<truong
lWWY<tu
cdXY<tuan
beYY<tube
Xeaa<tuc
eYaZ<tues*
hYWZ<tui
ccYY<tuoi
dbZX<tuon*
eaZX<tuong
gWaY<turn*
ccXa<tuyp
YgYY<tv
ZfZX<twin*
bcZY<twins
cbXa<two
dZZZ<ty
hWYZ<type*
hVYZ<typed
cZZa<tyre
WgZZ<tyre*
iWZX<u
WgZZ<uber
cdZW<ui
kSZZ<unde*
lRZZ<under
eZZY<ung
cZaZ<unif*
cZaZ<uniform
hZYV<unit
iVZX<uon
daYZ<uong
edXW<up
WfYa<upgr*
XeZa<upst*
XeYa<upstairs
TjYa<us
Xdaa<usua*
Xeaa<usual
daZZ<v
YcYc<va
UWef<vai
fbYW<van
ddXX<vang
hXZX<vat
YfYY<vay
caYa<vbuc*
dZYa<vbucks
bdXZ<ve
dZaY<venu*
caaY<venue
ZdaZ<vest
XfZZ<vet
gZXZ<vi
Wfaa<vica*
YbYc<viec
eeWW<vien
VhYa<vien*
WfZa<vieng
fYXa<viet
Ugaa<viet*
Vgaa<viettel
Xdaa<visa
VhZZ<visi*
cdYW<vit
Wfaa<vk
gXZY<vn
dYaZ<vnm
YhZW<vo
hbWW<voi
XfYa<von
eaZX<vong
cZaZ<vot
fXZY<vouc*
fXZY<voucher
fYZZ<vs
UgXe<vu
dYaa<vuon
fbXX<w
YeaY<wage
YfYZ<wage*
YfYa<wages
bcYZ<wais*
VZdd<walk*
cXZc<walked
VdeY<walker
Weaa<wall*
Wfaa<wallet
jVYZ<want
gYYX<want*
ZeZY<wanted
jUZY<wants
ehVT<was
UkZX<wash
VcYf<wash*
VcYf<washed
gXYZ<wasn*
fXYZ<wasnt
WfZa<watc*
WfZa<watch
bdYX<wate*
cdYX<water
ZfZX<wax
caZZ<wedd*
caZZ<wedding
YddV<week
VhYa<week*
Vgaa<weekend
XfYa<weeks
XeZa<well*
WfZa<wellies
ehVU<were
WgZZ<west*
hXXZ<what*
hWZZ<whats
ZcZa<whee*
baYa<wheels
bdaW<whey
eXaZ<whic*
eXaZ<which
WjYX<whis*
ZdaZ<whit*
ZcaZ<white
VfXd<wifi
YfXa<win
UlXY<wine
YgZX<wipe*
YgZX<wipes
ZdZZ<wire
eeXU<with
Vfaa<with*
bbaY<wk
WgYa<wks
beXZ<won
XhZX<wool
Xdaa<wool*
XfYa<work
aeZX<work*
Wfaa<worm*
hWXZ<writ*
fXZZ<write
kUYY<wrot*
kTYY<wrote
bGjk<x
XfZZ<xa
ZeXa<xai
dcZV<xam
ZhWY<xang
dZaY<xanh
YfdU<xe
gVaa<xem
ZfZX<xeo
ZcaZ<xep
XdYc<xi
XeZa<xich
UhZa<xin
XeZa<xl
dfXV<xoa
WgZa<xoay
afZW<xoi
ZdZY<xom
fdZT<xong
fYaX<xop
gXZZ<xuon*
gXZZ<xuong
bbaY<xuye*
bbaY<xuyen
Weaa<y
YfaX<year
cdXY<yen
adZX<yeu
cdaV<yoga
Wfaa<zorb*
Vfaa<zorblax
YfYZ> ! !
dZYZ> ! .
UnXW> # #
fWaZ> # ,
eXaZ> # -
ieWS> # .
XhYZ> # and
fXaY> # aud
cZaZ> # ban
ccYY> # cai
fXZZ> # cay
cZaY> # d
dYaZ> # dong
fXZZ> # gb
gXZY> # h
hYZW> # k
gYXY> # kg
nRWa> # ly
iVZY> # ngan
hWaX> # nghin
UjWa> # nguoi
hWYa> # thang
lTXZ> # to
lTZW> # tr
hXaW> # trieu
gXZY> # x
iWXY> $ #
kUaW> % #
gWaY> % ,
jVYY> % .
fXaY> % =
iVaY> % con
fXaY> % duoc
fWaY> % la
fXaY> % of
hXYZ> % off
fWaa> ' s
YfYZ> ( #
VhaY> ( goc
XeaZ> ( was
WhaY> ( were
kVWZ> ) .
XjXX> + #
YdaZ> + dien
ZXeZ> , #
fYaY> , $
YfZY> , a
WgZa> , an
UjZY> , and
abYa> , ba
UiYZ> , ban
UjYZ> , banh
QmZa> , bao
dYZZ> , bo
UhZa> , bot
XfZa> , bread
fXYa> , bring
WfZa> , bus
VhZa> , ca
XeZa> , cat
UiaX> , cf
bcZY> , chi
hXXZ> , co
ZaeY> , con
eZYZ> , cong
WgYa> , cty
WfZa> , dau
hVZZ> , de
eXaa> , delete
SjZa> , dien
Vfaa> , don
fXYa> , dong
ZcaZ> , dua
acZZ> , forty
caZa> , gave
gWZZ> , ghi
WfaZ> , go
Ugaa> , gui
YZZf> , half
XfYa> , hanh
YfXZ> , he
Weaa> , his
adZZ> , hoa
WfZa> , hoi
YgYZ> , i
VhZa> , keo
ZeZY> , khach
cZZa> , khong
VgZa> , me
faYX> , moi
Uhaa> , mua
WfZa> , my
XfZZ> , nen
ZdYa> , no
XgYY> , not
UjXa> , nuoc
fYYZ> , one
Vgaa> , ong
ZdaZ> , only
gWYZ> , phan
WfZa> , phong
Vgaa> , phu
Vgaa> , quan
VgZa> , quy
TkYa> , rau
bbYa> , remove
WgZZ> , second
YfYZ> , she
fXYZ> , so
Weaa> , sorry
ebXY> , sua
dZYa> , t
aeYY> , the
YdZa> , there
YdcX> , they
VgZa> , thit
acZZ> , tho
UhZZ> , thue
VgZa> , thuoc
Vgaa> , thuong
aeYY> , tien
kUXa> , tong
TkXa> , tra
WfZa> , trung
TiZa> , truoc
YhXY> , two
XfXa> , used
YeZZ> , va
VgZa> , vang
UhZa> , ve
ViYZ> , was
caYZ> , water
gXaX> , £
fXaX> - #
iVZY> - >
fZYY> . #
ZcaZ> . .
VhZZ> . i
daYZ> . im
UWja> / buoi
hWYa> / h
aYdZ> / kg
dTfZ> / ky
jUXa> / ly
eZYa> / mo
UiWb> / nam
cUgX> / ngay
XXhY> / nguoi
Qhda> / thang
kVZW> : #
lZUV> = #
jUYZ> ? .
Zcaa> ? ?
eUWg> a #
ZfWa> a .
cXeY> a bale
WXgc> a day
hVYa> a gallon
YXiX> a head
edXX> a month
aViW> a night
gaXX> a week
Weaa> actually ,
Xdaa> actually .
gXaY> adults #
WfaZ> after fees
Weaa> after tax
dZZa> again .
aeXZ> all in
WhYa> all up
WhXa> altogether .
gXaX> am #
hWZX> am ,
jVZX> am .
eWdX> an hour
WhYZ> an sang
WfZa> an tet
VhYa> an voi
bjWV> and #
YjXW> and a
VhZZ> and i
Wfaa> and it
WgYZ> and my
WfZa> and one
WiYY> and the
ZdZY> and then
eUYe> and they
cVZe> ao ,
WWfe> apiece .
TUcm> at #
edXW> at the
jTaY> b #
YfaX> ba #
Weaa> back ,
VjYZ> back .
cZZa> back for
ZcaZ> back from
Vfaa> back on
cbZY> bag #
mUZV> bags #
XWfc> bags of
hXaV> bai #
XYYh> balls at
jUbW> ban #
TlXa> bang .
caaY> banh #
VgZa> banh mi
oSbU> bao #
ZdaY> bao hiem
iWaV> bat #
Weaa> bc the
jVbV> be #
VbYg> beer #
eZYZ> before tax
iWaW> bich #
gWaY> binh #
mSaV> bo #
hYaV> bo ao
Wfaa> bob .
dZaY> bong #
ZeZX> bowl #
faYW> boxes #
WYgb> boxes at
WfaZ> bread #
VhZZ> breakfast #
WfZZ> brushes #
hXYZ> btc for
gXaW> bua #
fWaZ> bugs .
pUaR> buoi #
aWad> buoi ,
ZXae> buoi .
hXXZ> bus #
gVaZ> but didnt
fYYa> but i
XeZa> butter #
hWYZ> by #
dYaa> by one
bcYZ> by the
ceZV> ca #
WgYa> ca chua
WgYa> ca phe
VkWY> cab #
Xeaa> cafe .
qQaU> cai #
bUZg> cai ,
cUZf> cai .
YWag> cai ao
hXaW> cai cho
ZeaX> cai dam
XXZh> cai x
Wfaa> came back
cdaV> can #
ZcaZ> can go
ZeZZ> cap #
WgZZ> car wash
XgZY> card #
WhZY> carrots #
VhYZ> cash .
XfYa> cash in
nTaV> cay #
fXZa> cay .
hYZV> chai #
UhZa> chan .
jVbW> chi #
Thaa> chi tieu
lWaT> chi vang
gXaX> chia #
gWaY> chiec #
gWaX> chieu #
Tiaa> chieu nay
gaYW> cho #
VgZa> cho ba
gVaZ> cho be
ZdaY> cho co
acaX> cho con
VhZZ> cho hong
XeaZ> cho khach
Vfaa> cho ong
cdYX> chu #
eZXa> chu .
YgYY> chu hong
ZfYZ> chu k
UlYX> chu khong
XhZX> chu ko
jRaa> chua .
gWaY> chuyen #
jVZX> cm #
TjZa> co .
fVaa> co nhung
hWaX> coc #
ZdZY> coffee #
fVaa> coffee .
jVaW> coffees #
iZYV> con #
fWaY> con /
acaY> con cho
gYaW> con ga
gYaW> con heo
dbaW> cong #
ZZad> cong x
gWZZ> ct #
iVaX> cu #
hZaV> cu hanh
iVbW> cuoc #
iVaW> cuon #
iUaY> d #
cZaZ> da ve
ZiWY> dai te
YgaX> dat coc
WgZZ> dau #
fXZa> dau .
iWaX> dau nam
dYZZ> dau thang
adaX> day #
fYaY> day .
Xeaa> daylight robbery
jVaV> days #
dXYc> days ,
bRcg> days .
UXef> days at
gXaX> days so
iXYX> dc #
hWZZ> dec .
eYaZ> degrees .
eWaa> degrees in
mUaT> dem #
iXaV> dem nen
WhXa> deposit .
XeZa> deposit for
YgWZ> di #
SjZZ> di ,
gWYZ> di .
UiZZ> di cho
Weaa> di choi
dZaY> di da
fXaZ> di kham
XeaZ> dien #
daZY> dinner #
gXYZ> divided by
gYXY> do #
ZhYX> do .
Ugaa> do xang
dcaV> doi #
fWaZ> doi ra
jUaW> don #
gXaX> done ,
gWaY> dong #
caYa> dong hoc
cbZX> dong tien
XeZa> down .
XfaY> down from
aZeX> dozen eggs
YjaT> dua #
cVZd> dua .
XWbg> dua moi
TjZZ> dua to
kUaW> duoc #
ZYiV> each ,
RSod> each .
aWjW> each for
jWYX> each so
iXYY> each way
hYXX> eggs #
eXaZ> entries .
bcZZ> entry #
Vfaa> etsy .
ViYZ> even .
Weaa> every month
Wfaa> expense .
ViZY> extra .
iUZZ> f #
lTXZ> feb #
eWaa> fever .
eYaY> fifty five
iWYZ> film #
XfYa> fitted .
WfZa> fitting #
ieUT> for #
edWX> for a
cbYZ> for all
WgXa> for both
Ydaa> for christmas
Weaa> for helping
ViZY> for her
ZeYZ> for his
Vgaa> for it
dXaa> for lunch
UfXd> for me
bcZZ> for my
dYaa> for new
Vgaa> for october
WfZa> for petrol
eWaa> for that
agaV> for the
bbYZ> for two
eZYZ> from #
Weaa> from dad
WgaY> from gran
eYZZ> from last
Wfaa> from me
Weaa> from mom
UiYa> from mum
Ugaa> from my
Thaa> from side
ZgXY> from the
Wfaa> from them
lTZY> g #
dYaZ> gac cho
dZaY> game #
fXaY> games #
WfZa> gao #
acZY> gave me
faZW> gb #
lUZX> gia #
nPZZ> giam con
RlZY> giam tu
jTZZ> giao dich
fXaY> gio #
iUZY> gio sang
fYYZ> gium .
ZcZa> giup minh
XgZZ> gloves #
eXaZ> go .
gZaV> goi #
fWZa> goi ve
eZYZ> got #
ZfYZ> gui xe
nTZV> h #
mUWZ> h .
gWaY> h chieu
dYaY> h duoc
lUaV> h sang
hWYZ> h toi
YdZa> haha .
TlXY> hai nguoi
hXaW> hai tram
dYaY> hai trieu
hUZZ> hang thang
eZZY> hay #
nSZW> het #
Vgaa> hi .
VgZa> hic .
gWaZ> hip #
Weaa> home to
fTac> hop #
gXaX> hour #
cXgV> hours #
mXZT> hours ,
iXaV> hours .
ZYYf> hours at
YWec> houses ,
lVaU> hrs #
iYaU> hrs ,
bXZd> hrs .
WYah> hrs at
jWaV> hu #
bVaf> hu mam
eXZa> huhu .
Weaa> i lent
ZcZZ> i put
gXYZ> if i
faYX> in #
XhYY> in .
ZdZa> in a
Weaa> in coins
WgZa> in hand
ZcZa> in it
Wfaa> in lottery
SkZZ> in my
XfYa> in quarters
VhWc> in the
bdYZ> in total
jUaX> inch #
ViZY> instead of
Xdaa> interest .
WgZZ> internet #
ViYY> into the
Weaa> invoice paid
fXaZ> is #
Vgaa> is in
bcYZ> it was
ZdaX> its #
ccZW> jars #
ZXhW> jars at
gXaW> k run
fYaX> k tv
oQZW> kg #
aYfX> kg ,
hXYX> kg .
eXaZ> kg bag
gWaY> kg gao
eXaZ> kg roi
aYXf> kg x
fXaY> khach #
hWbX> khach ,
ZfXa> khach lay
gWaZ> khi tru
gWaY> khoan .
fVaa> khoan cuoi
gVaa> khoan gan
jUaX> khoi #
UjYY> khoi thoi
jUYa> khong .
YgZY> khong phai
eZYa> khu hoi
jUYZ> khuyen mai
dWZc> kids #
dWYc> kids ,
iVZY> km .
kTXa> ko .
TiaZ> ko phai
nTaU> ky #
YXZg> ky ,
gWaY> ky .
gXaY> ky duoc
UiYZ> ky han
hXZX> ky roi
WfaZ> kč .
mSYX> l #
kXYV> la #
jTYa> la bao
eYYZ> la cua
fWaY> la gi
UiZY> lai #
aZZc> lan #
gcXV> lan ,
cZWe> lan .
hXZY> lan kia
hWZY> lan tien
hXaW> lang #
jVZY> last month
iWZX> lb #
dYZZ> lbs #
bXac> lessons ,
VeYd> limes #
mSaW> lit #
dVYe> litres #
WhYZ> litter #
iWaW> lo #
hWaX> loc #
WgaY> lol .
jVaW> lon #
cgWW> luc #
gUaZ> luc duoc
WgaY> lunch #
ZeZY> lunch .
gXaX> luot #
kUaV> ly #
fZaW> ly ca
iVZZ> ma #
fYXZ> ma chua
gXYZ> ma co
hXaW> mam #
gWZZ> march .
gWaX> mat #
hVaX> mau #
hVYa> may .
ZdZZ> me #
aeaW> me chuyen
bUae> me con
fYaX> met vuong
iVaX> mieng #
eXZZ> miles #
hXYY> min .
gXaY> minh mua
ccYY> minutes .
jUZY> ml #
kUYY> mm #
ZeZX> moi #
jWYX> moi dua
dfUY> moi dung
VhYa> moi phai
hWaW> mon #
Vfaa> monthly .
gXaX> months #
gXaX> months .
cYaa> months ?
fVaZ> more shifts
gZVa> mot ky
eUeY> mot nguoi
ViXa> mot thang
fYaW> movie tickets
Vgaa> mua sua
Xdaa> mua thuoc
VgZZ> muc #
gYaW> mui #
XfZZ> muon hoi
ebXX> n #
jVaW> nam #
fXZY> nam ,
gXZY> nam .
afZW> nam nay
WfZZ> nappies #
Vgaa> nasi lemak
eYaY> nay #
kSZa> nay .
gUaa> nay cong
dXaa> nay duoc
fXZa> nay la
gXZY> nay thu
eWaa> nay ton
fXZZ> nd .
iWaX> nd hand
eZaX> nd place
Wfaa> net .
hbZT> ngay #
hXaW> ngay ,
aVYh> ngay .
XXag> ngay cong
hWYY> ngay nua
kSaZ> ngay qua
daYZ> nghen .
eXaY> ngoai #
fXZZ> ngoai .
nWaQ> nguoi #
kXaT> nguoi ,
UbXi> nguoi .
fZaW> nguoi chia
VYag> nguoi x
eaYY> nha ,
XiWZ> nha .
hXZX> nhan #
acZZ> nhe ,
beWZ> nhe .
bVae> nights #
cYZb> nights ,
WYZh> nights at
gXaX> nights in
gYaW> nights on
YgXY> no #
fYaX> nop #
XlXW> not #
bfXX> now ,
hVYa> now .
WgZZ> now so
ZiWX> nua .
WgYa> nuoc #
WfaZ> nuoc .
XeZa> nuoc mia
ccZY> o #
aUZh> o banh
deaU> of #
bWYf> of em
cbZY> of it
hZZV> of the
YWbf> of them
hUYb> of us
eZYY> off .
adYZ> off a
ZeZY> off me
acZY> off my
UhaZ> off the
gVYa> on #
XgXZ> on a
Thaa> on books
eXaa> on groceries
Siaa> on lunch
gYYZ> on my
gVaY> on sunday
ZgYY> on the
ViZZ> on top
hWaY> ong #
eXaZ> ong ba
Wfaa> ouch .
ZdaY> out ,
caZZ> out .
cdYW> out of
jVXZ> over #
hUZZ> p #
lTaW> pack #
hWaX> packs #
ZYae> packs of
iVaY> paid #
Vfaa> paid .
bWad> pairs #
XgYa> parking #
fXaY> pcs #
dWeX> people #
dXXd> people ,
hWaX> phan #
ecZV> phong #
WgYa> phu cap
iUaY> phut #
iWYY> phut .
eZaX> pieces ,
ZfbW> pints #
gXZY> pk #
Ydaa> please .
gVaZ> pls .
ceWY> plus #
hWaX> pm ,
iWYX> pm .
XfZZ> popcorn #
XfYa> q #
kUaV> qua #
TeWh> qua .
bcaX> quan #
XeZa> quay #
gXaX> quyen #
fWaZ> r #
VhYa> ra .
XeZa> rac #
fWaa> rd .
ViYa> received .
ZdaY> reduced from
XfZa> return .
afZX> roi ,
dbXZ> roi .
WfZZ> roi nha
gWZZ> s #
ZeYZ> s ,
jTZZ> sale con
WiZX> sandwich .
hWaW> sao #
acZZ> sat .
dZYa> sau #
YfXa> sau khi
gXbW> seats for
ZdaY> second hand
fWaZ> sept .
aXad> shares of
fWZa> should be
kTXa> show #
YeZZ> size #
fZZX> so #
Vgaa> so change
eYZZ> so i
fXZZ> so voi
XfZZ> socks #
adZY> sponges #
XdZa> spotify #
hWZY> st .
fXaZ> st half
VhZa> sua dau
jVXZ> sua thanh
jWbV> suat #
fXbX> sugars #
gXaY> t #
iXaV> ta #
iWYY> tai khoan
hWZX> tam #
iVaW> tan #
XeZa> tea #
fXZa> tet toi
hWZZ> th #
iVZY> th ,
mSXZ> th .
dXaa> th ?
fXZZ> th and
dYaZ> th not
bfZU> thang #
baYc> thang .
hWaX> thang dau
gVaZ> thang gan
eXaZ> thang het
eYZY> thang nay
gWaY> thang nua
iVZY> thanh #
Vfaa> the dien
eYaZ> thieu #
VhZZ> this month
fXZZ> this morning
Weaa> this time
WiYY> this week
VgZZ> thit #
kSYa> thoi #
XjYW> thoi ,
bgUY> thoi .
ccZX> thu #
WhXa> thui .
hWaX> thung #
fYaW> thung mi
Xdaa> thuong #
aaYc> tickets #
ZeZY> tien an
Vfaa> tien banh
UjZY> tien cong
Ugaa> tien dien
dYaa> tien gui
XeZa> tien hoc
UhZa> tien mat
ViaY> tien nha
UiXa> tien nuoc
bcYa> tien rau
Ugaa> tien ve
UhZa> tien viet
VhXa> tien xang
fYaX> tien xe
jXbU> tieng #
jYaT> tieng ,
ZWZf> tieng .
eZaX> tieng dc
fYaX> tieng duoc
fZaX> tieng ruoi
Vgaa> tieu vat
gXaX> till #
ZXZf> times ,
hXYX> times .
XeZa> tip #
UlZX> tip .
VhaZ> tips .
pRZV> to #
XWah> to ,
fXaY> to .
cbaY> to a
WfaZ> to airport
WfZa> to get
hVbX> to loi
cZaZ> to my
UhWe> to the
hYaV> to ve
afZX> today ,
ZbXc> today .
XeaY> together .
YhZV> toi #
hVZZ> toi gio
YeaZ> toi nay
fYXZ> tong #
UkWa> total .
Xeaa> towards the
cbaX> towels #
hVaY> tra #
UiYa> tra da
eXaY> tra no
eZZZ> tra tien
kTaX> trai #
VgZa> trai cay
iWYY> train cost
iVaX> trang #
eWaZ> transactions .
XeZa> troi oi
YeZZ> trong #
VgZZ> trong nam
bcZY> trung #
ZcaZ> tu ban
lUaV> tuan #
hWaX> tuan .
bbaY> tuan nay
XfZZ> tuan truoc
fXaY> tuoi #
iVYZ> tuoi roi
iWaW> tuyp #
Vgaa> ty !
iWZY> units .
eXaY> up a
daaX> up front
UhaZ> usdt .
fWaZ> v #
gXZY> vay #
fYXa> vay .
lUaV> ve #
eZaX> ve .
jVaW> vi #
UhZa> vi co
Ugaa> vi lam
jUaX> vien #
jUYY> vo chong
fcWX> voi #
Wfaa> voi chi
fXaY> voi thang
Vfaa> voucher .
Uhaa> vs con
jTaY> w #
WgZZ> w the
jUaX> was #
WgZZ> water #
fXaY> ways so
fXaY> weeks #
gYaW> weeks ,
gXaX> weeks .
fWaZ> weeks ago
dZZa> went to
WgZZ> wine #
WfZZ> wipes #
UiZZ> with the
gXaX> wks #
YXaf> words at
WfZa> worth .
ZIki> x #
jZYU> x coffee
iVaW> xe #
dZaZ> year .
hWaY> yr old
gYYY> £ #
beXY>!
jTZY>"
icWV>#
iWXY>$
tOYW>%
iVZY>'
TnXX>(
gWVd>)
cWZe>*s
VnVW>+
ZiXW>,
faYX>-
ZcaZ>.
YSpU>/
cdZV>:
kcTV>=
beYX>>!
daaX>>"
dbZX>>#
WdXe>>$
XgZZ>>&
ZgZW>>'
XfaY>>(
ceXX>>)
YgZX>>+
cXZb>>,
bdZX>>-
iWZY>>/
fbZV>>:
lVZV>>=
jUZY>>>
gXZY>>?
RVek>>@
diVU>>a
VhZY>>after
adYZ>>again
fWaZ>>ago
WfaZ>>airport
ZfXZ>>all
bcZZ>>already
ccZX>>am
cgYV>>an
ghXQ>>and
bcYY>>anh
YWdd>>ao
gVaa>>april
fYaY>>as
RLko>>at
gXZY>>aud
gXXZ>>b
ebYX>>ba
XiYX>>back
ZbdX>>bag
ZgYX>>bags
cXeY>>bale
bfZV>>ban
afYX>>bang
YdVe>>banh
eXdW>>bao
XhZX>>bap
eVeY>>bat
jVYY>>bay
badW>>be
WhYY>>because
iVYZ>>before
caZa>>ben
ZcaZ>>benh
hXaW>>bi
fbZW>>bia
dZaY>>bien
cbYZ>>bike
WgYa>>bingo
bdYY>>binh
ZcYc>>bo
eZaY>>bon
fZYY>>bong
Vfaa>>borrowed
hYZW>>bot
VjXZ>>both
ZfZX>>bottle
YhYX>>bread
gXYa>>bring
XfZZ>>bulb
ZeZY>>bun
VXjZ>>buoi
eYaY>>buon
XgZZ>>bus
acaY>>but
iWYY>>by
edYV>>ca
dUgW>>cai
ZgaW>>cam
ZaXe>>came
eaXZ>>can
XiXY>>canh
ZfYY>>cao
ZiWX>>cap
WfZZ>>card
ccYX>>cards
bYYd>>cash
WgZa>>cat
bcZY>>cau
ZfYY>>cay
WhZX>>cf
ZfYX>>cha
ccZY>>change
ccZX>>chao
fWaZ>>chau
kTZY>>chay
dZZY>>che
hVYZ>>check
WhZY>>cheese
gaYW>>chi
kWZV>>chia
dbZX>>chieu
fXZZ>>chiu
hcYT>>cho
WhXa>>choi
ebYX>>chong
Xdaa>>christmas
YiYW>>chu
fZXZ>>chua
ZdZZ>>chuc
ccYZ>>chung
gXaW>>chuoi
bcYZ>>chup
aeaW>>chuyen
YebX>>city
eaZX>>class
jZXU>>co
XhaX>>coc
efXT>>coffee
fXZZ>>coi
Weaa>>coins
afZW>>com
iRbb>>con
WZVk>>cong
UiYa>>correct
jVYZ>>cost
WhXa>>cty
hYZW>>cu
faYX>>cua
dbYY>>cung
dbaW>>cuoi
gXaY>>d
ZhYX>>da
Vfaa>>dad
hWZY>>dai
ccYX>>dam
YfZY>>dan
gYZW>>dao
bdaW>>dat
ceXX>>dau
YVgb>>day
eaYY>>days
jXaU>>dc
gZXZ>>de
hVZZ>>delete
dZYa>>delivery
eXfV>>dem
YgYX>>den
daZX>>deposit
cfXW>>di
bUZg>>dich
fWaZ>>didnt
beYX>>dien
gaYW>>do
eZaX>>doanh
kVYX>>doi
bbZY>>don
eUYe>>dong
ZeYZ>>dont
fWZZ>>door
aeYX>>du
jZYU>>dua
jVYZ>>due
geTX>>dung
oTaU>>duoc
ViZZ>>duong
YdZa>>dyslexic
gWaY>>e
cZXd>>each
dcZW>>early
eZYa>>eating
aZeX>>eggs
eWXd>>em
gXYa>>entry
cYaa>>euros
eXaZ>>f
bfYX>>fee
VgZZ>>fees
Wfaa>>finally
WhZY>>five
YeYa>>flat
bbaY>>food
cZhT>>for
Wfaa>>forgot
bcZZ>>forty
XfaY>>free
YeZZ>>from
YZZe>>front
bdaW>>ga
hVYa>>gallon
iTaZ>>gan
ebZW>>gao
daXZ>>gas
YfYZ>>gave
fXZZ>>gb
YgZX>>gel
UgXd>>ghe
cdYX>>ghi
fXaZ>>gi
faZX>>gia
iUZY>>giam
beXX>>giao
adZY>>giay
eaYX>>gio
WhYa>>giu
ZeYZ>>gium
ZeaX>>glasses
YcdX>>go
UhaY>>goc
bdZX>>goi
fYZY>>gom
bVae>>gop
fbYV>>got
VhaY>>gran
fWaa>>groceries
cdZW>>gui
jWYY>>h
XgaX>>ha
XfaY>>had
jWaW>>hai
abWe>>half
YfYY>>han
bfZW>>hand
cbaX>>hang
ceZV>>hanh
gWZZ>>have
hVaY>>hay
afXY>>he
YXiW>>head
Wfaa>>helping
eYXa>>hen
dcaV>>heo
XiXX>>her
eZYZ>>here
kYZU>>het
ZcaZ>>hiem
beXY>>his
UkZX>>ho
bgYV>>hoa
YhWZ>>hoc
faXY>>hoi
dcZX>>hom
beXZ>>hon
ZgYX>>hong
dWeX>>hop
bUbd>>hour
hVbX>>hpg
fSgY>>hr
YXhY>>hu
XeZa>>hue
dfWW>>i
daYZ>>im
idWU>>in
cbaX>>instalment
ZeYY>>is
ddXX>>it
gXYY>>its
XgaX>>jean
gWaY>>job
ZdZZ>>june
XgYZ>>just
gaYV>>k
UhZa>>ke
XeaZ>>keep
YgYY>>kem
TiZa>>keo
bWbc>>kg
fcaU>>khach
fXZY>>kham
ccXZ>>khi
bdYZ>>kho
afZX>>khoa
fbYX>>khoan
fcXW>>khong
gZXX>>kia
UceZ>>kid
cdZW>>kids
dcYX>>ko
fUdX>>ky
lXYV>>la
ceZV>>lac
hZYX>>lai
ccYZ>>lam
cZfU>>lan
fXaY>>lanh
dYdW>>last
gZYY>>late
YgZX>>lau
gcXV>>lay
cdXX>>le
daZY>>left
Vgaa>>lemak
dcYY>>len
Vfaa>>lent
fXaX>>lets
eaZX>>lich
caZZ>>like
hVYa>>lit
eaXZ>>lo
gYZX>>loi
ddZW>>lon
WfaZ>>long
adYa>>lost
ccYX>>lot
Vfaa>>lottery
iXZW>>lua
ecXX>>luc
ZfYY>>lunch
YeaZ>>luon
cdYW>>luong
mTWZ>>ly
daaY>>m
jZXV>>ma
hXXZ>>mai
ZZXf>>mam
dcYX>>man
ebZW>>mat
jXYW>>may
cbVc>>me
hYaV>>meo
eaXZ>>met
ddYV>>mi
YeZa>>mia
cbYZ>>mine
fZYY>>minh
gYXZ>>mo
YWUm>>moi
cZaZ>>money
fXaY>>monitor
cfWW>>month
eYZZ>>morning
bfYX>>mot
YgaW>>mu
ZgZW>>mua
daaX>>muc
ZdYZ>>mum
adaX>>mung
cbZX>>muoi
ZeaX>>muon
Wcbb>>my
beYX>>n
cfXW>>nam
hXXZ>>nao
eaZW>>nay
adYZ>>ne
cdaW>>nem
bgZT>>nen
eYZZ>>net
VgZa>>never
fXZZ>>new
iTaZ>>next
eaXZ>>ng
jVZX>>ngan
gVfV>>ngay
YgaW>>nghe
ZgYW>>nghi
bdaX>>nghin
hWaX>>ngoai
cYaa>>ngon
fXaX>>ngu
ZYhW>>nguoi
cdZW>>nha
hUaZ>>nhac
XgZY>>nham
fbYW>>nhan
eaYY>>nhap
ViXa>>nhau
bcZY>>nhe
eWaa>>nhi
fYZY>>nhieu
XfYZ>>nho
lTYZ>>nhung
bViW>>night
gaXW>>no
YfZZ>>noi
cgWW>>nop
chWV>>not
gZYX>>now
iXZW>>nu
jXYW>>nua
WkWY>>nuoc
dWfW>>o
baYb>>of
gaXX>>off
bcYZ>>oi
WjYX>>oil
hWZX>>old
fYaX>>om
hcXU>>on
YfcW>>one
dbZW>>ones
VjaW>>ong
eZZY>>only
YdXd>>out
WZgZ>>pack
WfZa>>pads
acWc>>paid
WiYY>>pair
XhZY>>pass
gXZX>>pay
gXaX>>payment
VhYa>>petrol
ZfYY>>phai
faYY>>phan
caaZ>>phat
WfZa>>phe
ZfYY>>phi
WgYa>>pho
dZZZ>>phone
cdZW>>phong
WfZa>>photos
XhZX>>phu
fYaX>>place
caYa>>please
XeYa>>pls
YdaZ>>pounds
caZZ>>price
WfZa>>pump
WjYY>>put
ZZgW>>qua
XiXY>>quan
XfYa>>quarters
VgaZ>>que
VgaZ>>quen
dbYY>>quy
jVXY>>r
hZYX>>ra
eaXZ>>ram
YhXY>>rau
cYaZ>>read
dbYY>>remove
Xdaa>>robbery
eYVe>>roi
XfYa>>rua
dbaW>>run
kWZV>>ruoi
gWaZ>>s
acYa>>san
gcYU>>sang
dYaZ>>saturday
jXZV>>sau
ZdZZ>>say
eXaZ>>says
ZeZY>>second
VeYd>>sent
hUaa>>september
dWdY>>set
ZceW>>share
aeXY>>she
hWZY>>shift
fVaZ>>shifts
gZXY>>ship
WgZY>>shop
cdYX>>side
UhZa>>sieu
ZgaV>>sinh
ZfZW>>size
idXS>>so
acYa>>sold
ZeYZ>>some
ZdZY>>somebody
bdaW>>son
WeaZ>>sorry
eXZa>>spent
dZYa>>st
hVaY>>still
cfXW>>sua
fXaY>>sunday
hXYY>>supply
gZYX>>t
fZYZ>>ta
XgYZ>>tai
cZZa>>take
bgZV>>tam
adZY>>tang
bgXW>>tap
WhZY>>tape
ebYY>>tax
fXYZ>>taxes
adZY>>tay
ZiVY>>te
YgYX>>tea
Ycaa>>tell
caaZ>>ten
VgZa>>term
ZeZY>>tet
eZaW>>thang
lWWW>>thanh
dbYX>>that
ViYa>>thay
YhXX>>the
WfZZ>>their
YaZe>>them
dcYX>>then
ZdZZ>>there
aXad>>they
lUZW>>thi
ecYW>>thieu
cVWh>>this
XgZX>>thit
edWX>>tho
feZT>>thoi
YgYY>>three
WfZa>>thru
hdWV>>thu
adaX>>thua
ebaW>>thue
YfZY>>thuoc
ccaW>>thuong
dXab>>tickets
deYW>>tien
cbYZ>>tieu
ZdXa>>tim
UhZa>>time
eYZY>>tinh
UjXZ>>tip
dXeV>>to
bWWh>>today
mVWX>>toi
ZeaW>>tom
dZZY>>tomorrow
hVaY>>ton
lUYX>>tong
eWaZ>>too
ZdaY>>took
VjYY>>top
ebYX>>total
lUZW>>tr
geXT>>tra
XhZX>>trai
ecaU>>tram
gZWZ>>trang
aaXd>>tray
kXaU>>trieu
bcaY>>troi
iVaY>>trong
gYYX>>tru
agYW>>trua
XkXX>>trung
aeZX>>truoc
YiYW>>tu
bYVg>>tuan
ZhYW>>tui
gXZX>>tuoi
fYaX>>tv
ahXX>>two
XgZY>>typed
UhYa>>ung
hZYX>>uong
gaWY>>up
fXXb>>us
gYWa>>used
XeZZ>>va
SeYf>>vai
bcYZ>>van
haZT>>vang
hWYY>>vao
bdZY>>vat
ZfXZ>>vay
fdXV>>ve
fXZZ>>vi
ZdZZ>>vien
ecYW>>viet
gaYX>>vit
dbYY>>vo
aXWi>>voi
bdZX>>vong
eZXZ>>vua
fYaX>>vuong
ahXW>>was
WhZY>>wash
beYY>>water
YdaZ>>wave
fbXX>>way
cbZY>>we
cfXW>>week
aeYX>>went
WgaY>>were
daZZ>>what
Vfaa>>wife
bZYd>>with
Vgaa>>wk
aeYZ>>worth
VQco>>x
UlYY>>xang
ZdWc>>xe
hWZY>>xem
ceXW>>xi
eZZY>>xin
YeaY>>xoa
YfZY>>xoi
gVaZ>>xong
caYa>>year
dbaW>>yen
XgXa>>you
YcXe>>£
XgaX>>€
gYYZ>?
VkVa>@alcohol and going out
hdVV>@asking
YhVa>@baby things
biXV>@bills phone and internet
gZUb>@buying
VceY>@car fuel and parts
XdZc>@clothes and shoes
ajWV>@correcting
agVY>@cosmetics and hair
dbVa>@deleting
WjbV>@drinks
aeWa>@electronics
dZUe>@family
fcTZ>@feelings and greetings
ZVbf>@friends and flatmates
edVZ>@games music and films
ZcaZ>@gifts and occasions
ccWa>@giving money
ZdWc>@groceries
jPYe>@health and units
cgWW>@hobbies and garden
YeYa>@household things
YjYV>@insurance taxes and fees
deXW>@loans and debts
ZkUX>@meals and snacks
dgWV>@medicine and doctors
eXVe>@people and firms that pay
cgXW>@people one pays
aeVc>@pets
fdXV>@places
eaWa>@receiving money
chVW>@refunds and paybacks
eaXZ>@religion and donations
abfV>@rent and housing
dfXV>@repairs and services
caWc>@savings and investments
beUa>@school and books
cWZc>@selling and takings
edYV>@shops and brands
gXWb>@sports
XhYY>@subscriptions
fXXb>@times and dates
bfWY>@tools and materials
adWb>@transport
beVa>@travel
ajXT>@wages and income
cbVd>@weather and sport results
hbWW>@wishing and planning
ZeVd>@work done for others
XPke>a
VgZZ>actu*
VgZa>actually
gXaX>adul*
gXaY>adults
XjYW>afte*
WiYY>after
fXZZ>agai*
eYZa>again
YhXZ>all
VhXa>alto*
VhXa>altogether
nUYV>am
accV>an
YmSY>and
jVZX>anh
YXYi>ao
XUgd>apie*
XUgd>apiece
gWZY>apri*
gXZY>april
acZZ>arri*
Vgaa>arrived
YeZZ>as
VYXk>at
Xdaa>away
YeaY>ay
kVZX>b
WgWc>ba
WjXY>back
dbYY>bag
cQgb>bags
YVai>bai
dUYg>bale*
dUXg>bales
abWc>ball*
ZbXc>balls
cUWh>ban
ZeZY>bana*
ZdZY>bananas
XiWY>bang
ceYW>banh
ZbYc>bao
bUaf>bat
bcXa>batt*
gaYX>bay
VhYa>bc
aSai>be
VkZX>beca*
VkYX>because
iWZX>bedr*
gXaY>bedroom
TgXe>beer
acaX>beer*
adaX>beers
bdXY>befo*
beXY>before
hWZY>belo*
hYYY>ben
dZYa>betw*
dZYa>between
jWWZ>bi
caZZ>bia
iWaW>bich
WfYa>bieu
aeZX>bill*
iWaW>binh
haaT>bo
adZY>bob
daZY>bong
eYZZ>bonu*
eYZZ>bonus
ZdaY>book
YfaX>book*
acaY>boot*
acaY>boots
jUZZ>bot
iWaX>bott*
hXaX>bottles
ZeZY>bowl
ZVdd>boxe*
ZWdd>boxes
ViZX>brea*
WfaZ>bread
VhZZ>breakfast
XfZZ>brus*
WfZZ>brushes
hWYY>btc
UhZa>bu
iSYc>bua
aeYX>buck*
fWaZ>bugs
VhYa>bun
cPZj>buoi
XgYZ>burg*
faXY>bus
jWXX>but
XeZa>butt*
XeZa>butter
gaXY>by
jUYZ>c
bjXT>ca
VlWY>cab
WfZa>cafe
iPXg>cai
cdXY>call*
WfZZ>cam
WhZX>came
WgYZ>camp*
edaT>can
Wbda>cand*
ZZca>candles
VkYW>canh
eYZZ>cao
bfZW>cap
YfZZ>car
WiYY>card
WiZY>carr*
WhZY>carrots
hXaW>cart*
gXaX>case*
gXaY>cases
SmXZ>cash
WiZX>cat
caZY>cau
jZaT>cay
XhaX>cha
gbZU>chai
SkYa>chan
XgaY>chan*
kUaV>chau
adZY>chay
VhYa>che
dZZZ>chi
hZXX>chia
aeZY>chic*
bgZU>chie*
hXaX>chiec
ZhZV>chieu
bXad>chil*
aXad>children
hYaW>chin
ViaY>chip*
dfXV>cho
ZeaY>chon*
ZdaY>chong
akVV>chu
gXYZ>chua
gaZV>chuy*
gaZV>chuyen
UaYi>ck
iWaW>clas*
gXaX>classes
adaX>clea*
jWbU>clip
nTYV>cm
fdVX>co
jXZV>coc
bbYa>coff*
bcZY>coffee
eYZa>coffees
hVZZ>coi
ZdZZ>coll*
UhZa>com
Vfaa>comp*
gYXZ>con
WfZZ>cond*
dZXb>cong
daYZ>cont*
bYZc>copi*
bYZd>copies
WgYa>cos
XfZZ>cott*
XfZZ>cotton
acZZ>coun*
jUbW>cp
VgZa>crea*
fZaW>cred*
iVZZ>ct
cbaW>cty
jYZV>cu
fWaZ>cua
hXaW>cuc
faXX>cung
lUbU>cuoc
dYZa>cuoi
lUaV>cuon
cWZe>cupc*
hWaX>cupcake
gXaX>cuts
Wfaa>cuz
jVaV>d
bfXX>da
bhVY>dai
bcYZ>dan
fZYY>dang
fZZY>dao
gYaX>dat
ebZV>dau
gcXU>day
Xeaa>dayl*
Xeaa>daylight
dNff>days
iXYX>dc
VjXZ>de
hWYZ>dec
jVYY>degr*
jVYX>degrees
cYYc>dem
fbZV>den
YgXZ>depo*
YgXZ>deposit
ebXX>di
kUZX>diem
XfZZ>dien
WgZZ>dies*
WgZZ>diesel
cbZY>dinn*
cbZY>dinner
gXYZ>divi*
gXYZ>divided
feWV>do
eWZb>dogs
iaXW>doi
haZT>don
beZX>done
gaYW>dong
Uhaa>dont
WgZY>down
aVeb>doze*
ZVdc>dozen
aeYX>dres*
ddXX>du
aaVf>dua
fZYY>due
Vfaa>dum
ebWZ>dung
jXZW>duoc
bcZY>duon*
bdZX>duong
WQoZ>each
aeZY>earl*
aeZY>early
XgZZ>earn*
WgZZ>earned
kXXX>eggs
VhZa>elec*
hVZY>elm
iTYb>em
bcXZ>entr*
dXaa>entries
bdYZ>entry
Vfaa>etsy
VjYY>even
YYZf>even*
YYZf>evenings
UhZa>ever*
UhZa>every
cbaX>exam
Xdaa>expense
ZiYW>extr*
ZiYW>extra
iUZY>f
lTXY>feb
YgaW>fee
eWaa>feve*
eWaa>fever
eYaY>fift*
eYaY>fifty
iVYZ>film
caZZ>fina*
caZZ>finally
dZaY>firs*
dZaY>first
YgYY>fitt*
ZeZY>fitted
XfYa>fitting
YeZZ>flig*
WiYY>foam
XfaY>foot
gXZY>foot*
biWW>for
dbZX>frie*
bfVa>from
mVXW>ft
WhZZ>fuel
oQZX>g
XeZa>ga
fXaZ>gac
iWZY>gal
fXaY>gall*
gWaY>game
hXaX>game*
hXaX>games
WfZa>gao
YhYY>gas
bcZY>gave
haXW>gb
iXaV>ghe
fZZY>ghi
kWXW>gia
hXZY>giam
iTZZ>giao
cdYX>giat
dbXZ>giay
nSZW>gio
YVcf>girl*
XVdf>girls
WgZZ>giu
daYZ>gium
eYZZ>giup
XgYZ>glov*
XgZZ>gloves
iVZY>go
hWaY>goc
hZZV>goi
daXa>gom
UiZZ>gone
ddaU>gop
ddXX>got
bdaW>groo*
dZZY>gros*
dZZZ>gross
bXZd>gues*
bYZd>guests
beXY>gui
hXaW>guys
qSXV>h
aeYY>ha
YdZa>haha
fbXW>hai
VeYd>hair*
WfZa>haircut
acYa>half
YeaY>hand
eaZY>hang
TjYZ>hanh
hXaW>hats
eZZY>hay
YhYX>he
ZWdc>head*
ZWdc>heads
dbZX>hen
nTYW>het
Vgaa>hi
VfZa>hic
fWaZ>hip
aeZX>hit
gXaX>ho
ccZY>hoa
Vfaa>hoan
cbZY>hoc
caZZ>hoi
hZWX>hom
VgZa>home
hUZZ>hong
fQaf>hop
VhZZ>host*
ZaXf>hot
WgZZ>hote*
WgZZ>hotel
iWaW>hour
eReb>hour*
eReb>hours
WWgb>hous*
XUhb>houses
cVZe>hr
gSYe>hrs
ZWYh>hu
eaXa>huhu
ZhXY>i
jWXY>if
eZYZ>im
cfUa>in
nTYV>inch
UiaY>inst*
UiZY>instead
WgZZ>insu*
WfZZ>insurance
VhYZ>inte*
XeaZ>interest
Wfaa>internet
ViYY>into
WfZa>invo*
WgZa>invoice
ebZW>is
bdYY>it
YfaX>its
fXaY>jar
WYfa>jars
jVYY>june
jWaV>k
ZdaY>kem
hWaX>ket
eZYY>keu
hMde>kg
gcYU>khac*
fcYU>khach
cbaY>khi
gWaX>khoa
iXZW>khoa*
iXZW>khoan
beYX>khoi
faXY>khon*
faXY>khong
eZYa>khu
jUYZ>khuy*
jUYZ>khuyen
cZaZ>ki
iWXY>kia
gXaX>kid
fYXa>kids
kWYW>kilo
hWZY>kilo*
hXZY>kilos
mTYX>km
gYXZ>ko
gWaY>kwh
fVYc>ky
VgaZ>kč
oSYW>l
kYXW>la
bdYX>lai
faYY>lam
fZTd>lan
iWaW>lang
gYYX>lanh
jVZX>last
hYYX>lay
dSeb>lb
iXZW>lbs
fbYW>le
gaWY>left
dZaZ>lemo*
dZaZ>lemons
cbaX>len
iXYX>leng*
hXZX>lengths
bVae>less*
bVae>lessons
gYYY>ligh*
VeYd>lime*
VeYe>limes
pRaU>lit
gTXd>litr*
gUXe>litres
WhYZ>litt*
WgYZ>litter
hbZT>lo
UbYg>load*
eVeX>loav*
eWeX>loaves
dbaW>loc
gWaY>loi
adZY>lol
mVaT>lon
gXaX>look*
gXaX>looks
edaT>lop
gbXW>luc
ZgZX>lunc*
YgZX>lunch
WfaZ>luon*
WgZZ>luong
kUaV>luot
kXaT>ly
hcWW>ma
kVbV>mam
gYYX>man
eYaZ>mara*
eYaZ>marathon
iWYY>marc*
iVYY>march
dcYX>mat
XfaY>mats
WgYZ>matt*
hWaX>mau
hZYW>may
ZdWb>me
eYaY>mess*
eYaY>message
kVZW>met
WbZe>metr*
iWXZ>mg
YfaX>mi
ebZW>mien*
ebZW>mieng
hZXX>mile*
jWYX>miles
nUXW>min
eVWf>minh
hZWX>minu*
fZYZ>minus
gZXX>minutes
mTXX>ml
oSYW>mm
gdXT>moi
iWaW>mon
hYZW>mont*
YeaY>month
jVaW>months
fbYW>more
YXjW>mot
gYaW>movi*
gYaW>movie
agWX>mua
WiZX>muc
hXaW>mui
caaX>mum
fZYY>mung
afZW>muon
ZfYY>my
ahWX>n
ibYT>nam
aeZX>napp*
aeZX>nappies
Ugaa>nasi
pPZY>nay
oTZU>nd
caZZ>ne
kUZY>nen
VhaZ>net
YeWc>new
YWYi>ng
iUYb>ngay
daYZ>nghe
YfYZ>nghe*
acYZ>nghen
gXZY>ngoa*
gXZY>ngoai
WhWa>ngoi
bXXf>nguo*
bYXf>nguoi
ZiWX>nha
iWYY>nhac
bUZg>nhan
adYY>nhap
bfWZ>nhe
iVZZ>nhie*
ZiXX>nho
aYXg>nigh*
bVYg>nights
bfXX>no
bgXV>noi
gWaX>nop
XlXW>not
cfXW>now
gbVX>nua
TkXZ>nuoc
dXWe>o
hWYZ>octo*
hXYZ>october
aWbd>of
bhXV>off
WhZY>oil
eaZX>old
ehUW>on
ZeXZ>one
iVaX>ong
aeYY>only
iVZY>or
Vfaa>ouch
eeXW>out
hXXZ>over
jWYX>oz
kUZY>p
iRYc>pack
eTYe>pack*
dVYd>packs
dVZd>page*
eVYd>pages
ecYW>paid
hXZX>pair
bWZe>pair*
bWae>pairs
bdZX>pape*
daaX>parc*
gWaY>parcels
ViYa>park*
ViYa>parking
YfYZ>part
XcZd>pass*
dZZY>pay
hWaX>pcs
dSec>peop*
dSeb>people
YaXg>per
gWaZ>perc*
fWaZ>percent
WgaY>phai
lVZV>phan
VjZX>phi
aZWf>phon*
gWaX>phones
aYWf>phong
VhYa>phu
lTYX>phut
jWZV>piec*
fYaX>piece
hXaX>pieces
cdbU>pint*
bebU>pints
hWZY>pk
Ydaa>plea*
Ydaa>please
eYaZ>pls
ciVV>plus
nTYV>pm
XfZZ>popc*
XfZZ>popcorn
ZgYX>post*
cXZd>ppl
hWZX>pric*
hXZX>price
adXa>prin*
cYYc>prints
XfYa>q
eUVh>qua
ccaW>quan
UjYZ>quay
gZZW>quy
gXaX>quye*
gXaX>quyen
lTZX>r
bdXZ>ra
XeZa>rac
WgZZ>raff*
WgZZ>raffle
adaY>ram
UjXa>rau
lUZW>rd
VhYZ>re
YgYZ>rece*
UiYa>received
aeZX>red
ZdaX>redu*
ZeaX>reduced
dYaa>refu*
XceX>rent
YgZY>retu*
WgZa>return
bcZY>returned
hUaZ>rien*
iUaZ>rieng
hWZX>rl
jZWW>roi
bcZY>roll*
eYYa>room
iXXX>room*
jXXX>rooms
iZVX>s
jTZZ>sale
VkYX>sand*
WjYX>sandwich
gXZY>sang
lVZW>sao
adZY>sat
cdXY>sau
VeYc>scar*
iXaW>scho*
acWc>scre*
jWZW>seat*
hXaW>seats
gaYW>seco*
bcZX>second
hXYZ>seconds
bcYY>sent
hWYZ>sept
XgaY>serv*
WgZZ>service
hWaX>sess*
iWaX>sessions
eWYc>set
YWag>sets
bWae>shar*
cWad>shares
VhZa>she
cVZe>shee*
dYaZ>shif*
dYaZ>shifts
VgZa>ship
baYb>shir*
dWZc>shirts
YfZY>shoe*
YfZY>shoes
fYZY>shor*
eZYY>shou*
gWZZ>should
kTXa>show
XgZY>show*
eYYa>sinc*
dZYa>since
VhYa>sinh
bcYZ>size
YgYY>slee*
bcZZ>snac*
fdYU>so
ZfZX>sock*
ZfZX>socks
VXee>sold
eZaY>some*
hVaY>something
hUZZ>spli*
hUZZ>split
adZY>spon*
adZY>sponges
XeZa>spot*
XeZa>spotify
WfZa>spri*
mTZW>st
adYZ>stam*
adYZ>stamps
WiYZ>stic*
hVZa>stil*
hVYZ>still
XiZW>stra*
gXZY>stre*
ZfZX>stri*
ccZW>stro*
gXaX>stroke
YXZg>stud*
YXZg>students
hYXX>sua
jVaV>suat
daZX>suga*
fXbX>sugars
gbXX>t
gdYU>ta
iWZX>tabl*
gXZX>tables
gZYX>tai
ZfYY>take*
hZYW>tam
mTZV>tan
eeYV>tang
deXW>tap
XeZa>tax
hXZX>tay
WgZZ>tea
gWaY>term
kUZX>tet
sPXW>th
gYYY>than*
faYX>thang
iVZY>thanh
faYX>that
eZZY>thay
dfWW>the
VhZZ>them
XhXY>then
WhYY>ther*
WgZY>there
YgXZ>they
gaXX>thi
iWaX>thie*
hWaX>thien
eXaZ>thieu
iWZX>thin*
eYaX>thing
hWZY>things
XiYX>this
XgZY>thit
faZW>tho
biUX>thoi
VfZa>thro*
hXYY>thu
aeZX>thue
ViXa>thui
fVaa>thun*
fUab>thung
afYY>thuo*
YfZZ>thuoc
bdYY>thuong
YcWe>tick*
bZXe>tickets
dbZX>tiec
agXX>tien
hRZc>tien*
iRZc>tieng
Ydaa>tieu
afYX>till
eZaY>time
fTXf>time*
eTXg>times
gZZX>tin
caaY>tinh
jWYX>tins
RoYX>tip
UiZZ>tips
ccUc>to
eYaY>toan
acVd>toda*
ZcVd>today
XeaY>toge*
XfZY>together
ahYU>toi
fZXZ>tong
UdeY>toni*
TlWa>tota*
TlXa>total
TkZY>towa*
WfZa>toward
UiaY>towards
YfaX>towe*
bcaX>towels
ddYX>tra
gZaV>trai
ebYX>trai*
dcYX>train
VddY>tram
hWaX>tran
jWZW>tran*
jVaW>trang
eWaZ>transactions
eWeW>tray*
eWeW>trays
VgZa>troi
daaW>tron
aeYY>tron*
afYY>trong
YYZf>trou*
YYZf>trousers
jWWZ>tru
eaZX>trun*
dbZX>trung
daYZ>truo*
daYZ>truoc
ZgXY>tu
iaZT>tuan
gXZY>tui
nSYX>tuoi
kWZV>tuyp
XhYY>two
bcZZ>ty
gXaX>tyre*
gXaX>tyres
aeZX>uber
cbZY>unde*
cbZY>under
fXaX>ung
hWZY>unit*
hWZY>units
eaZX>uong
afZW>up
YeaY>usdt
gWaY>v
YfXa>va
aeZX>van
UjYZ>vao
faXY>vay
fdYT>ve
YdZZ>vet
bhWW>vi
lTZW>vien
deYW>vo
egVV>voi
gYZX>vong
acYZ>vouc*
adZZ>voucher
YfYY>vs
acaY>vu
XeaZ>vua
ecXY>w
iXYX>was
ViZY>wate*
WiZY>water
hWaX>ways
bbaY>week
aZeX>week*
eSfZ>weeks
gXZY>well*
eXaZ>wellies
cZZZ>went
Vfaa>what
Xeaa>whil*
Xeaa>while
caZZ>wifi
acaY>will
VhZZ>wine
aeYY>wipe*
WfZa>wipes
agWY>with
hXaW>wks
eUXe>word*
eUXe>words
ViYZ>wort*
ViYZ>worth
YJkj>x
VjWa>xang
ecYW>xe
YgaX>xin
XgZY>xoi
dYaZ>year
jVZX>year*
jVZX>years
gXaX>yr
hXYY>£
bcZYbehind things
caXbbeside cents
eZXabeside cents & among things
VfThbeside cents & before things
abYabeside cents & behind things
dbYYbeside cents & beside currency
bdaWbeside cents & cents
bZVfbeside cents & end
ZcZabeside cents & few
cbVcbeside cents & first
baXcbeside cents & last
dZVdbeside cents & of 2
ZdaYbeside cents & of 3
ebWZbeside cents & of 4
cYVfbeside cents & round
dXWebeside cents & start
cZbYbeside cents & sure
aZcabeside currency
dWabbeside currency & among things
WiaWbeside currency & before things
ZZcabeside currency & behind things
bgVZbeside currency & cents
Wcabbeside currency & end
XccZbeside currency & few
aYdZbeside currency & first
aeZXbeside currency & last
cXbbbeside currency & of 3
eaZYbeside currency & of 4
aWccbeside currency & round
WiWabeside currency & start
TjYZbeside currency & sure
caYbbeside sure
baYbbeside sure & among things
cfaUbeside sure & before things
dZXbbeside sure & behind things
ccYYbeside sure & beside cents
aZcZbeside sure & beside currency
ZeYabeside sure & cents
dWacbeside sure & few
dZXbbeside sure & first
aaYcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbWXbeside sure & of 4
bbXbbeside sure & round
cbXabeside sure & start
bdYYbeside sure & sure
ZdbXcents
YecWcents & among things
WegUcents & before things
bccVcents & behind things
adXacents & of 1
ZddVcents & of 2
bebUcents & of 3
ZfZXcents & of 4
eXWdcents & round
UiYacents & sure
ZcaZend
Xdaaend & among things
YeaYend & cents
Yaabend & few
ZdZZend & of 1
ZcZaend & of 3
aebWend & of 4
cXacfew & among things
ZZacfew & before things
YeeTfew & cents
ebYXfew & of 1
bYbbfew & of 2
cbYZfew & of 3
daYZfew & of 4
bYZcfew & round
fWaafew & sure
bbYZfirst
YaZcfirst & before things
cbXZfirst & behind things
ZdZYfirst & cents
ZdZZfirst & end
cYZbfirst & few
ccYYfirst & last
ccYYfirst & of 1
ebWafirst & of 3
gZVZfirst & of 4
abYafirst & round
bbaYform 
YgYYform .00
bcWbform 0
eZYYform 0,0
WefVform 0,00
acVdform 0,000
gUaaform 0,000,000
QmYaform 0,000.00
sRUXform 0.0
VgfUform 0.00
fZXZform 0.000
Ugaaform 0.000,00
RlZaform 0.000.000
bcZYform 00
YccYform 00,00
iWXZform 00,000
pPXYform 00.0
aeYYform 00.00
adWbform 00.000
Wfaaform 00.000.000
ccYXform 000
WgYaform 000,00
hTcYform 000,000
XdbZform 000.00
ZeXaform 000.000
iaVXform 0000
gYXZform 0000.00
hZWYform 00000
dYZaform 0000000
RlZZform 00000000
Wfaaform 00000000000
deYVformer 0 away
bdZYformer 1 away
bZbYformer 3 away
bdWaformer larger
cbbWformer smaller
kSTeglued <
dbbVglued >
acaYlargest
ZbdWlargest & among things
aZdYlargest & before things
acbYlargest & behind things
ZYVilargest & beside cents
cbgRlargest & beside currency
acaYlargest & beside sure
adYalargest & cents
acaYlargest & end
bacWlargest & few
bcZYlargest & first
bcaXlargest & last
ccYYlargest & of 1
abbXlargest & of 2
YcdXlargest & of 3
abcXlargest & of 4
ccYYlargest & smallest
cbcWlast & before things
acbXlast & cents
ZcaZlast & end
ccYYlast & of 1
dabVlater 0 away
dbYYlater 1 away
acYalater 2 away
caYblater 3 away
eZVblater larger
acbXlater smaller
ccYYof 1
ZZcaof 2 & before things
ccYYof 3
dYZaof 3 & among things
deWXof 3 & before things
ceXXof 3 & behind things
ddXXof 4
ebYXof 4 & among things
fSbcof 4 & before things
cgXWof 4 & behind things
acYZround & of 1
bcZYround & of 3
ceXWround & of 4
ZcaYround & sure
SXgfsays apiece
KOlrsays each
cbZYsays every
dZYasays gia
TPiksays moi
UYfdsays per
kXWXsays tong
jdWSsays total
VMiksays x
cZZasize 1
dXZcsize 1 & among things
ZdYasize 1 & beside cents
XdcZsize 1 & beside currency
dVacsize 1 & beside sure
XffTsize 1 & cents
Ybabsize 1 & end
cZZasize 1 & few
cZZasize 1 & first
cbaXsize 1 & largest
ebYXsize 1 & of 1
bYabsize 1 & of 2
dbXZsize 1 & of 3
daYZsize 1 & of 4
aaZcsize 1 & round
cYZbsize 1 & smallest
fWaasize 1 & sure
bcZYsize 2
bYeXsize 2 & before things
ddZWsize 2 & behind things
eZXbsize 2 & beside cents
dbbVsize 2 & beside currency
dYYbsize 2 & beside sure
ccYYsize 2 & cents
ZdaYsize 2 & end
aYcasize 2 & few
bcXZsize 2 & first
accWsize 2 & largest
bbaYsize 2 & last
cdXYsize 2 & of 1
babYsize 2 & of 2
ddWYsize 2 & of 3
hfXRsize 2 & of 4
ddVasize 2 & smallest
bbbXsize 2 & start
XdbYsize 2 & sure
ccZYsize 3
ddaVsize 3 & among things
ceZUsize 3 & before things
cbXasize 3 & behind things
hWUdsize 3 & beside cents
fSadsize 3 & beside currency
WebZsize 3 & cents
ZcbYsize 3 & end
ccXasize 3 & first
adaYsize 3 & largest
bdaXsize 3 & last
adZZsize 3 & of 1
ccZYsize 3 & of 2
dbZXsize 3 & of 3
ecZWsize 3 & of 4
ccYYsize 3 & smallest
kWXWsize 3 & start
Wcbbsize 3 & sure
caZZsize 4
cZaZsize 4 & among things
dcZWsize 4 & behind things
dYXdsize 4 & beside cents
hZWYsize 4 & beside currency
cabXsize 4 & beside sure
bbVdsize 4 & cents
dbXZsize 4 & end
caYasize 4 & first
cZaZsize 4 & largest
dbYYsize 4 & last
cbZZsize 4 & of 1
bbYZsize 4 & of 2
eZeTsize 4 & of 3
gaWZsize 4 & of 4
ZcaZsize 4 & round
bdZYsize 4 & smallest
ZdWcsize 4 & start
WdfXsize 4 & sure
acaYsize 5
acbWsize 5 & among things
ZeYYsize 5 & before things
ZcbYsize 5 & behind things
faXYsize 5 & beside cents
acZasize 5 & beside currency
beXYsize 5 & beside sure
hYWasize 5 & cents
cbYZsize 5 & end
ZcaYsize 5 & first
ZacZsize 5 & largest
acYasize 5 & of 1
ZccXsize 5 & of 2
bcaXsize 5 & of 3
XhWasize 5 & of 4
acaYsize 5 & round
adYZsize 5 & smallest
YfXasize 5 & start
ZcbYsize 5 & sure
ZcaZsize 6
bcbWsize 6 & among things
ZhUasize 6 & before things
Ybaasize 6 & behind things
ZfYYsize 6 & beside cents
hWXasize 6 & beside currency
ccUbsize 6 & beside sure
gVaZsize 6 & cents
ZcbZsize 6 & end
YcZbsize 6 & first
acZZsize 6 & last
ZdYasize 6 & of 1
Xcabsize 6 & of 3
XddYsize 6 & of 4
ZcaZsize 6 & round
ZeYZsize 6 & smallest
ZdZasize 6 & start
YcaZsize 6 & sure
adZZsize 7
bdZYsize 7 & among things
faWZsize 7 & before things
adYZsize 7 & behind things
gYZXsize 7 & beside cents
dbYYsize 7 & beside sure
acYasize 7 & cents
YeZasize 7 & end
bcZZsize 7 & first
acZZsize 7 & largest
ZdZZsize 7 & last
ZcZasize 7 & of 1
adZZsize 7 & of 2
dcYYsize 7 & of 3
bdXZsize 7 & of 4
adZZsize 7 & round
ZcZZsize 7 & smallest
bbYasize 7 & start
adZZsize 7 & sure
ccXZsize 8
fcVZsize 8 & among things
aeXZsize 8 & behind things
bcZYsize 8 & beside cents
eaYZsize 8 & beside sure
Wfaasize 8 & cents
ZdYasize 8 & end
cbZZsize 8 & first
ccXZsize 8 & largest
adYZsize 8 & last
cdWZsize 8 & of 2
ddWYsize 8 & of 3
cZZasize 8 & of 4
ccXZsize 8 & round
Thaasize 8 & start
cbXZsize 8 & sure
cbXasmallest
dZXcsmallest & among things
aZZcsmallest & before things
cbYasmallest & behind things
caZYsmallest & beside cents
dXZbsmallest & beside sure
ZceWsmallest & cents
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bcYZsmallest & last
ccYYsmallest & of 1
cZXcsmallest & of 2
cdZXsmallest & of 3
eZXZsmallest & of 4
bcXasmallest & round
bcZYsmallest & sure
eXYastart & among things
Yaacstart & before things
ahXWstart & cents
Ycaastart & end
hYXYstart & of 3
kVaVstart & of 4
ccWastart & round
adZYstart & sure
abaYsure
abbXsure & among things
beXYsure & before things
ZcbZsure & behind things
bbYZsure & of 1
acbXsure & of 2
adaXsure & of 4
hZYWunit a
VhZaunit aed
VhZZunit and
ZgWaunit aud
jYZUunit ba
Tagaunit baht
fYaXunit bath
gZYYunit bay
XhYYunit bon
UlXZunit bucks
TlVbunit cad
VgZZunit can
Vfaaunit canada
WfZaunit cedis
VhZZunit cents
Weaaunit chai
Weaaunit chf
aeXZunit chin
ebXYunit chuc
fYYaunit cu
YbcZunit d
ZeYZunit do
eaXYunit dollar
UkXZunit dollars
dXdXunit dong
UgfWunit eight
YdZaunit eighty
bcYYunit eleven
XfaZunit eur
WjWZunit euro
XhXZunit euros
UhZZunit fifteen
ZeXZunit fifty
XgWbunit five
QmZZunit fiver
XgYZunit forty
aYWgunit four
eXZaunit grand
bcYaunit hai
kQhTunit half
bcZZunit hundred
YcbZunit k
Weaaunit kd
Wfaaunit ksh
dZZaunit lakh
XgXaunit lam
Xdaaunit lit
rQVYunit m
Vfaaunit man
fVaaunit million
dXaaunit mio
fcXWunit mot
acZZunit muoi
YdZaunit naira
jWYXunit nam
Weaaunit ng
YdaYunit ngan
XhWaunit nghin
Xdaaunit ngin
deYWunit nine
Xeaaunit nineteen
acYaunit ninety
iNkVunit nua
rPZVunit one
Weaaunit php
ZgYXunit pound
UjVcunit pounds
XeUeunit quid
WaYgunit rand
caYaunit rm
UiZaunit rs
adYZunit ruoi
VddZunit rupees
jYWXunit sau
WgZaunit seven
fWaZunit seventeen
VgaZunit seventy
VgZaunit sgd
YeXbunit six
UhZaunit sixty
deYWunit tam
iXYXunit ten
YbdYunit tenner
WfZaunit thb
ZfXZunit thirty
XeVdunit three
XfZZunit tr
YeYZunit tram
acZZunit trieu
mTYXunit tu
UhYaunit twd
TkYYunit twelve
adYZunit twenty
abUfunit two
iVYZunit ty
SjYaunit uc
Okdaunit usd
Weaaunit vnd
caYaunit won
UhZaunit xi
XgWaunit yen`
