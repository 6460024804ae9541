// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `bdaW< ! !
gaXX< # #
WiVa< # %
gXaX< # (
YiYX< # +
cWXg< # ,
bcYZ< # -
ccXZ< # .
bfXX< # :
ceVZ< # =
fZYX< # a
gXaY< # adults
VhXb< # am
iaVX< # and
cPib< # at
eaWa< # b
WgYa< # ba
XeZa< # bag
UiXa< # bags
YfXa< # bai
ecUa< # ban
VkVa< # bao
XgXb< # bat
bcWa< # be
VeeW< # beer
VhXa< # bich
caYa< # binh
TlVb< # bo
dZXa< # bong
caYa< # boots
XfZZ< # bowl
Vafa< # boxes
XeYa< # bread
WgYZ< # breakfast
XfZZ< # brushes
ViXb< # bua
WfbZ< # buoi
VjZX< # bus
gXaY< # by
UjXa< # ca
XiZX< # cab
ZkQb< # cai
YhWZ< # can
WgZZ< # cap
XfZZ< # card
WfaZ< # carrots
beWa< # cay
aeXZ< # chai
fZXZ< # chi
daZZ< # chia
XeYa< # chiec
XfYa< # chieu
YhWZ< # cho
fZXZ< # chu
WiVb< # chuyen
WhXa< # cm
WhXa< # coc
YdZa< # coffee
ccXZ< # coffees
XiXY< # con
eZYZ< # cong
acYZ< # ct
adXa< # cu
WgXa< # cuoc
bdWa< # cuon
adYZ< # d
WhXa< # days
eaYY< # dc
WhXa< # dem
dYZa< # dien
XfZa< # dinner
ceYW< # do
bdVa< # doi
ZfWa< # don
dbXZ< # dong
cfUa< # dua
UZgb< # duoc
WjYX< # eggs
WgZZ< # entry
eXaZ< # euro
gWZZ< # f
WkYW< # feb
XWiZ< # film
WfZZ< # fitting
hhVQ< # for
gXaX< # from
ZfWZ< # g
YeYa< # game
cbYZ< # games
beVa< # gb
aeWa< # gia
XeaZ< # gloves
YiVZ< # goi
caZZ< # got
kZTZ< # h
TkXa< # het
iVYa< # hip
cbaY< # hop
aZWe< # hours
ZgWZ< # hrs
WgXb< # hu
hXaX< # in
faVa< # inch
WgZa< # internet
XgZY< # is
cbXa< # its
WhYa< # jars
ddZV< # k
XkWY< # kg
XfYa< # khach
VgZa< # khoi
adbX< # kids
bfUZ< # ky
ZhWY< # l
daWa< # la
dXcY< # lan
WgXa< # lang
cdXY< # lb
XfZa< # lbs
WceY< # limes
YiVZ< # lit
Vcea< # litres
ZgZX< # litter
WjWa< # lo
WhXa< # loc
afWZ< # lon
XfYa< # lunch
XfXa< # luot
beVZ< # ly
VmYV< # m
XfYa< # mam
beYY< # mat
XgXa< # mau
YeYa< # met
WbeZ< # mieng
cbZY< # miles
bdWa< # ml
ZfWZ< # mm
beXZ< # mon
WgYa< # months
adXa< # mui
bdZX< # n
ViYZ< # nam
XfZZ< # nappies
iWaW< # ngan
XjVZ< # ngay
geQa< # nguoi
fYYZ< # nhan
Vaea< # nights
kTYY< # no
XfYa< # nop
uMWZ< # not
mTXY< # of
fXaY< # on
WfYa< # ong
lTYX< # over
XfYa< # p
WhWa< # pack
XfYa< # packs
VhYa< # paid
XhXZ< # pairs
WhZZ< # parking
WfYa< # pcs
XbXf< # people
YeYa< # phan
fZWa< # phong
WgYa< # phut
YeYa< # pints
XgYZ< # pk
ceYW< # plus
dZYZ< # pm
XfZa< # popcorn
ViXa< # qua
XfXa< # quyen
jUZX< # r
gWaZ< # room
XgYa< # s
XgYZ< # sao
SlYZ< # show
cbZY< # so
XeaZ< # socks
XfZZ< # sponges
fXaZ< # st
XgXa< # suat
XfXb< # sugars
VgZa< # ta
cdXY< # tam
hXYY< # tan
Xdaa< # tea
dbXZ< # th
agXW< # thang
bcXa< # thanh
WgYZ< # thu
ccXZ< # thung
WddY< # tickets
ZgWZ< # tieng
fXZY< # till
XgaY< # tip
ibUX< # to
eaWa< # toi
gXaX< # tr
Weaa< # tra
WhXa< # trai
ZeXa< # trang
jXaU< # trieu
XfXb< # trung
ViXb< # tuan
XfYa< # tuoi
bcXa< # tuyp
acZZ< # v
ViWb< # ve
ZfXZ< # vi
UiXb< # vien
kVWY< # voi
YfYZ< # w
ZeYZ< # was
WgaZ< # water
XfZZ< # wine
XfaY< # wipes
WgYa< # wks
aLih< # x
acYa< # xe
YeYa< % =
UkWa< % con
XfYa< % duoc
VgYa< % la
gWYa< % of
caZZ< ' m
edXW< ' s
jUXa< ( goc
gVYa< ( was
gWYa< ( were
XeaZ< + tip
WgZZ< , #
Vfaa< , a
fXYZ< , about
adZX< , and
Xdaa< , another
gZaV< , bo
iWaX< , bot
YeZa< , bread
XgXb< , cf
eaXZ< , co
WfaZ< , com
daXa< , con
WfZa< , cong
ThaZ< , dien
Vgaa< , dua
XfYa< , duoc
XeZa< , extra
dZaZ< , first
YeZa< , ghi
WcYe< , got
Weaa< , het
gXZY< , hoa
WgZZ< , its
fXaZ< , lose
gXaX< , mua
XeZa< , net
iVZZ< , no
lSYZ< , not
WgZZ< , nuoc
eZYa< , only
XeZa< , phi
VhZZ< , r
XgZZ< , rau
dYaa< , remove
fXaY< , size
TlYY< , so
cZZa< , sua
TjZa< , thanh
ZgYX< , the
TkWb< , thu
SjZa< , tong
VhYa< , total
ZcaZ< , tra
acZZ< , trung
pPYZ< , was
dZZZ< , water
Weaa< , xang
ddYV< , xoa
ZeaY< - #
UjXa< - >
Xdaa< - eleven
beYY< . #
WfaZ< . *
QlaZ< . +
eZZY< . -
eZaY< . a
XeZa< . accountant
jTaZ< . actually
UiZZ< . add
WfZa< . adobe
Ydaa< . allowance
fXaY< . anh
WiaX< . ao
Weaa< . app
Xdaa< . auto
iWYY< . ba
WaZf< . babysitter
dYaZ< . bac
mTaU< . ban
gXYZ< . bench
ZhZW< . bia
Vfaa< . bingo
Xeaa< . bo
Xeaa< . boba
VgZa< . bot
bZWe< . bought
UbiY< . bread
hUZa< . btc
UiZZ< . bun
haXW< . bus
gXZY< . bust
caaY< . ca
hYYY< . cai
caZZ< . can
Wfaa< . cashback
hVaX< . cat
Ydaa< . cf
aeZX< . chay
fZaW< . chi
hVaY< . cho
dYZZ< . chuyen
WgZZ< . cinema
bWad< . cleaned
eXaZ< . co
WgaY< . coat
ViZY< . coffee
bfYW< . com
ZdaY< . commission
lSZY< . con
gYaW< . cong
XdZa< . costco
XgYZ< . cot
bbYZ< . cuoc
ZdaY< . dau
gWaY< . day
fXZZ< . deadline
acaY< . delete
XeZa< . dentist
aXad< . did
Ydaa< . dien
UiYa< . diesel
Ycaa< . dividend
Weaa< . dividends
WjWa< . do
gWaY< . doi
eaaW< . don
Xeaa< . donated
ZcaZ< . dong
adaX< . e
XfZa< . elec
YdZa< . electric
Xdaa< . electricity
XfaZ< . eyebrows
gWaX< . flat
XgZZ< . flights
fXZZ< . flyers
XeZa< . formula
VgaZ< . found
Wfaa< . fuel
ccYY< . gas
gXZY< . ghi
gWaY< . giam
fYZX< . giay
VhaY< . gloves
ZhXX< . got
YdaZ< . grab
YfaY< . gym
WgYa< . haircut
fWaZ< . has
ZZYe< . hay
fXaY< . he
WfZa< . headshots
fXZZ< . hen
WgYa< . het
hWZY< . hit
gXaX< . hive
VgaZ< . hoa
hUaZ< . hom
VcfY< . hotel
adaX< . ice
eXaZ< . icloud
hVZZ< . im
Xdaa< . interest
fWaZ< . invoice
gXaX< . iphone
YeZY< . its
WfaZ< . jacket
gXXZ< . khoan
iVbW< . lanh
gWaZ< . laptop
fWaZ< . last
ZdaY< . lau
aeaX< . laundromat
YgZX< . laundry
YVah< . lay
fXaX< . level
Ycaa< . lidl
Weaa< . limit
VgZa< . load
WgYZ< . lost
Weaa< . lottery
ZdaY< . lunch
YfaY< . luong
Vgaa< . macbook
Vfaa< . made
eXaZ< . man
Vfaa< . mi
adaY< . milk
Vfaa< . mortgage
XeYa< . mot
cWZd< . mua
gXaW< . mung
XfZa< . museum
hXaW< . my
Xdaa< . nails
mSXZ< . nam
caaY< . nap
XdZa< . nappies
hUaY< . nay
hVaY< . nem
Xdaa< . netflix
cZaZ< . new
iTaZ< . ngay
WfaZ< . nha
hVaY< . nhac
kVbU< . nhap
Xdaa< . nhau
iVZY< . no
eXaZ< . not
hVaY< . only
gWYZ< . oops
eYaY< . other
caaY< . overtime
cdXZ< . paid
XhYY< . parking
Weaa< . pension
YeZZ< . petrol
Xdaa< . pharmacy
VgZZ< . pho
VgZa< . phone
jVZX< . phong
caZZ< . pizza
fYaX< . ps
XhZY< . put
eWaZ< . q
Weaa< . quolo
fWaZ< . quy
cZZa< . r
bbaY< . ramen
VhaZ< . rau
Weaa< . recieved
RkWc< . rent
jWXX< . room
Xdaa< . royalties
Xdaa< . salad
WfZa< . salary
Weaa< . sallary
Ugaa< . salry
XfZa< . sandwich
ZXea< . scooter
caZZ< . send
Ugaa< . sent
bbaY< . shampoo
hWaW< . ship
VgaZ< . shoes
YeaX< . sim
fXaY< . sinh
WgYa< . sip
iWZW< . size
WVgd< . sold
XeaZ< . son
TjZa< . spent
Xdaa< . spotify
Xdaa< . stipend
iWYX< . sua
iWaW< . t
ZcaZ< . take
XfaX< . taxi
Xdaa< . tesco
mQZY< . thang
XeZZ< . that
jUaX< . thay
fcWY< . the
Thaa< . them
XeZa< . therapy
eXaZ< . thim
dYaZ< . thit
lUaV< . thu
acaZ< . thue
WeaZ< . thuong
VWdh< . tickets
bcZY< . tip
VgaZ< . tips
iVZY< . toan
hVaY< . toi
WddZ< . tolls
ccYY< . tom
gVaZ< . top
WfaY< . train
UhaZ< . tram
cbYY< . trung
WfaY< . tv
WfaZ< . uber
aXad< . va
jUYZ< . ve
Xeaa< . vet
cZaZ< . vo
XeZa< . wages
aXad< . walked
Xeaa< . watch
hWZZ< . whats
bdaW< . whey
WfZZ< . wifi
UjYY< . won
WkXX< . xang
agYX< . xe
ZfXZ< . xoa
Vfaa< . zorblax
YfZX< / #
beVa< : #
cdYX< a #
Weaa< a cab
fXaZ< a new
mPaa< a nham
XfYa< a pint
Xeaa< a roll
Thaa< a room
VgaZ< a taxi
XfZZ< account ,
WgZZ< again ,
YdZa< aid batteries
XdZa< airbnb payout
YdZa< aldi run
dXaa< all ,
ebYY< am ,
WeaZ< an ca
Ycaa< an cho
ZeZX< an dam
eWaa< an dc
Vfaa< an duoc
XeZa< an pho
deZU< an sang
XWah< an toi
SlaW< an trua
YeYa< an uong
YeaY< and a
Wfaa< and back
Xdaa< and paid
fWZZ< and the
XgaY< and then
Xeaa< anh dua
bcYZ< anh em
Vfaa< anna for
gVaa< anything over
ZdZZ< ao dai
Weaa< ao khoac
WfaZ< ao mua
ZeZY< ao phao
gWaY< ao sale
fXaZ< at no
bcYY< b ,
ZcZZ< ba ngoai
Xeaa< ba noi
ZdZZ< back ,
ZcZa< back the
ceYX< bags ,
YZgX< balls at
VgaZ< ban chai
YbZc< ban dc
YbXf< ban duoc
Xdaa< ban hang
hWbX< ban het
dYaZ< ban iphone
XeZa< ban lai
cZaa< ban le
Xdaa< ban muon
caaZ< ban nhac
Xdaa< ban pho
WdYe< ban tru
WfZa< ban xoi
Ugaa< bang the
daaY< banh can
beZX< banh kem
XafY< banh mi
eYaY< banh tet
eXYa< bao gia
XhZX< bao hiem
fWaZ< bao nhieu
VgYa< bao tho
dXaa< bao ve
XfZZ< base pay
WgXa< bath towels
Xdaa< be na
fYZY< before the
cZaZ< benh vien
Weaa< bi tru
XeZa< bieu ba
Weaa< big shop
cZaa< bike for
Wfaa< bill was
Xdaa< birthday ,
iWYZ< blood pressure
ZeYa< bo cai
Weaa< bo gui
bcaX< bo hoa
Siaa< bo khoan
XeaZ< bo me
YdaZ< bo thang
Weaa< bo vo
bbaY< boa them
acaY< boi duong
Ycaa< boi thuong
ZcaZ< bong den
WfaZ< book ,
Wfaa< booth rent
WgaY< boots for
gWaX< bot cho
VgYa< bot con
eYaZ< box of
WXag< boxes at
dZXa< bread ,
Vgaa< brought in
WgaY< btc for
cZaZ< bu them
UeZd< bua com
cdYX< bua nay
hVaY< bua thu
YeZa< bubble tea
iVYa< bun bo
YgZY< bun cha
Weaa< bun dau
WfZa< bun hen
UcZf< bun rieu
XeZa< bus pass
fYaX< but got
Ydaa< buy in
fZaW< buyt so
eYZZ< by the
VgZa< ca chua
hVaX< ca dem
UcZf< ca loc
VgZa< ca nam
cYaa< ca nha
cdXY< ca phe
YeaY< ca thu
fZaX< ca toi
cZaZ< ca tuan
kTXa< cai ao
WgYa< cai khac
Vfaa< cai quat
cVgX< cai x
XfZa< call it
WfZa< cam on
WfaZ< came ,
Vfaa< came in
TjYa< came to
XXed< camp ,
Ycaa< candles ,
Wfaa< cao dan
gVaZ< cao quy
caaZ< cao su
jSaa< cao thang
fWaa< cao thu
Ydaa< cao tuoi
Ydaa< car insurance
XfZZ< car park
XgZY< car wash
Xdaa< card bill
Weaa< card fee
VhYa< cat co
adYZ< cat food
VgZa< cat toc
VgZa< cha ca
Wfaa< change oil
aeZX< chao luon
WfZa< charged me
fWaa< chi thang
gVaZ< chi tieu
TjYa< chi vang
WfZZ< child benefit
XeZa< child support
Ugaa< chipped in
ZfXZ< cho ba
XgZY< cho be
ccaW< cho chau
VeYd< cho con
WhXa< cho dem
Ycaa< cho em
agZV< cho khach
Uhaa< cho ma
Vgaa< cho me
fXZZ< cho meo
eYaZ< cho ong
TkZY< cho them
XeZa< cho thit
bWgX< cho thue
Vfaa< cho vay
ZdaZ< cho vo
Xdaa< choir subs
Ugaa< chong dua
XgYa< chong nang
Weaa< chu cho
gYYZ< chup anh
XeZZ< chup hinh
VgZZ< chuyen can
TiZa< chuyen khoan
TfZd< chuyen nham
Xdaa< ck lai
YeXb< class ,
Xdaa< client paid
XfaZ< club entry
Weaa< co dau
VhZZ< co lan
fXaY< co thue
Xdaa< co tuc
UiYa< coc truoc
dXaa< coc vuon
fWbX< coffee with
WgYa< com ga
dZaY< com hen
WgZZ< com hop
XfYa< com tam
Xdaa< com thuong
WeZa< com trua
Xdaa< con :
UhZZ< con be
gWXa< con co
ZeYY< con duoc
ZeYZ< con gai
dZZa< con thieu
Xeaa< concert ticket
fXaY< cong #
eZaX< cong chung
Vfaa< cong duc
XdaZ< cong thang
Xdaa< cong truong
YdZZ< cong ty
iVaX< cong x
cbZX< congestion charge
UlWY< cost me
WfZa< cough syrup
VhZZ< council tax
XhWb< cu hanh
daXa< cua ba
gVaa< cua thang
Weaa< cuoi ban
Ycaa< cuoi het
Vgaa< cuoi la
dZaY< cuoi tuan
XfZY< cuong luc
adaX< da cay
WfZZ< da cua
YdaZ< da day
eWeW< da lat
TiZa< da nang
XeZa< da ve
daaX< da vien
WfaY< dai hoc
Vfaa< dai ly
YeaY< dam cuoi
WgZa< danh rang
XeZZ< dao cao
XeZa< dat coc
dYaZ< dau an
cZaZ< dau ghe
Ydaa< dau gio
UhZa< dau goi
faaW< dau lay
WfZa< dau nanh
iUYa< dau phai
ZdZZ< dau phu
adaY< dau tay
XcXe< day ,
Xeaa< day binh
XafY< day rate
iUYa< day sac
eXaY< day tro
WcdZ< days ,
VWfe< days at
WgYa< days so
fYZZ< de danh
ccYY< de lai
cZaa< delete that
XgYZ< delete the
WgYa< dem duoc
eXaZ< den led
XeZa< deposit ,
Vgaa< deposit back
XfYa< di bien
Xdaa< di cho
adaX< di lam
WfZa< dich vu
fVaa< did the
adZY< dien nuoc
dZaY< dien thang
dYZZ< dien thoai
ccZX< dinner for
Ycaa< direct deposit
iWZY< divided by
YcaZ< do xang
YeaY< doan phi
bcZY< doc duong
WdeY< dog walker
UhZa< doi thanh
Weaa< domain renewal
XfYa< done ,
eXaa< dong ho
Xdaa< dong hoc
Ycaa< dong nghiep
adZX< door ,
UiYa< dot #
eYaY< dot lo
fXaY< down as
jVWb< down from
cbZZ< down to
Ycaa< driver salary
dZaY< du lich
Vgaa< dua lai
Xdaa< dua luong
VhXb< dua t
fXZZ< dua them
oPXa< dua to
UiZa< dua truoc
Weaa< dua vo
UiYa< dui cho
WfZa< dung tinh
cZaZ< duoc hoan
jTZa< duoc may
VgaZ< duoc tra
Ycaa< duong bo
Xdaa< duong sinh
VUal< each for
XeZa< end ,
ZcZa< etsy deposit
Xdaa< evening class
gUaa< everything over
XeZa< exam fee
VgaZ< expense list
XeaZ< eye test
WeZa< first half
WfaZ< first payment
XeZa< flat #
dYZa< flat ,
Wfaa< flat white
jXXX< for a
fYaX< for all
WfaZ< for biscuit
Weaa< for dad
gWaY< for flat
bbZY< for her
eYaZ< for his
Zcaa< for lunch
WgZa< for me
fWaZ< for q
oSYV< for the
VgZa< for two
gWaY< for unit
Weaa< for work
WfaZ< forget taxi
Vfaa< found a
fXaY< from flat
hWYY< from the
Zcaa< from work
XeZa< front ,
WgYa< full set
Xbca< fund ,
iVaY< ga r
YfYa< ga ran
caaY< ga ta
YbZc< game ,
hVZY< gao st
VhZZ< gave back
WgZZ< gave her
XeZa< gave him
UgcY< gave me
Weaa< gave mom
Vfaa< gave the
Vfaa< gave us
fWaZ< ghi du
dYaZ< ghi luc
daYZ< ghi nham
eXYa< ghi thanh
dZaZ< ghi them
WeaZ< gia han
adaX< giam con
nQXa< giam tu
dYaZ< gian giao
hVZZ< giao dich
XeZa< giao trinh
bcZY< giat ui
WhXa< giay #
eWaZ< giay a
Xdaa< gift card
Ycaa< gioi han
WfZa< giong het
WfaZ< giu xe
VcZe< giup viec
eYZZ< give me
fVaa< go over
bcaY< goi cho
cbaY< goi dau
WfaZ< goi ve
bcZZ< gon lay
ZdZZ< got a
Weaa< got lunch
XfYa< got me
Zcaa< got paid
dYaZ< got the
ZcaZ< grab bike
acaY< gui gop
WgYa< gui lai
Weaa< gui len
ZcZa< gui me
Xeaa< gui ve
XeYa< gui vo
UegX< gui xe
XfYa< h duoc
WfYa< h sang
acaY< ha noi
XfZZ< ha sot
cbaX< hai ca
VdZd< hall ,
Weaa< ham cau
gWZZ< han #
Xdaa< han muc
Xdaa< hang shopee
Weaa< hanh ngo
cZZZ< have been
gXaX< hay was
jUYZ< he nam
WfZa< heo dat
fWZZ< her for
gVZa< het may
bZeX< hit ,
XeaZ< ho tro
dYaZ< hoa hong
VgZa< hoa qua
Weaa< hoa xanh
hVaY< hoc ky
XdaZ< hoc phi
bcZY< hoc viec
ZeZX< hoi cho
Ycaa< hoi nuoc
gVaZ< hoi thang
WeaZ< holiday pay
XhaX< hom nay
VgZa< hom qua
kTaY< hom thu
lSXZ< hong phai
fXaY< hop giay
dZZa< hop sua
XgaY< hot dog
Weaa< hot hui
WjVa< hours ,
bVgY< hours at
bWad< houses ,
eWaa< hpg gia
YfXa< hrs ,
WXiZ< hrs at
ZeYZ< hu tieu
dXaZ< hui thang
Vfaa< hut bui
kQZa< huy khoan
acaY< i bought
cbYZ< i get
WiYZ< i got
YgYZ< i have
eWaa< i meant
Wfaa< i pay
iVYY< i put
gWYa< i said
UhaZ< i send
eXZa< i write
jTYZ< i wrote
YeZZ< ice cream
XfZZ< ice creams
Ycaa< iced coffee
UhYa< in ,
Weaa< in .
cbYZ< in a
jVXZ< in at
gWaY< in q
VfaZ< income list
Xeaa< income tax
aeYY< inner tube
lUWa< instead of
Weaa< insurance paid
hXXZ< is at
XgYa< it ,
TeZe< it for
hVZZ< it from
VgYa< it is
daZY< it says
Zcaa< it to
haYW< it was
gVaZ< jacket for
adZY< k #
WfZa< k +
gZYW< k ,
UkYY< k =
fXaY< k di
xKUa< k dua
eYaY< k luc
kTZZ< k ma
hXaV< k mua
gVZa< k not
Vfaa< k nuoc
lTXZ< k phai
gYaW< k q
VgaZ< k quay
Weaa< k rac
WhXa< k run
hVYa< k thanh
kRaZ< k thoi
WgYa< k tv
WiYY< k voi
SYXo< k x
XcXe< kg ,
aeWa< kg ban
fWeW< kg x
Ycaa< khach ck
YdZa< khach lay
XfaY< khach san
VgZa< khach tra
YfaW< khau trang
dbYY< khau tru
XfaY< khoa duoi
jSZa< khoan duoi
fXaY< khoan thu
ccYZ< khoan tu
oRXZ< khong phai
ZdZZ< khu hoi
VhXa< ki #
eWaa< ki nay
bXdY< kids ,
oRWZ< ko phai
UiXa< ky #
WhXa< ky duoc
dbaW< ky han
daWa< ky nay
Weaa< ky thit
XfZZ< ky yeu
gVaY< la ngay
adYY< lach tray
Vfaa< lai duoc
XeaZ< lai la
Vgaa< lai t
bbYa< lai vay
eXaa< lam lai
ccZX< lam them
WYfa< lam toc
WgZa< lay cong
gWYa< le phi
eWaa< leave that
ViYZ< left me
Weaa< lent me
Xeaa< lent tom
XfXa< level #
XdYc< li xi
XfZZ< library fine
adaX< lien quan
WfZa< light bill
XeaZ< loan payment
WgYa< loi duoc
caaY< long xuyen
WgYa< lose the
dYaY< lunch for
XeaZ< lunch was
Xeaa< luong cung
Ycaa< luong huu
Vgaa< luong kho
hWbW< luong t
iVaX< luong thang
Ycaa< luong tuan
Uhaa< luong ve
eZZY< m #
VgaZ< m het
cZaZ< macbook m
Xdaa< machine service
UhaZ< mai con
eXaa< mai nha
ViYZ< make it
ZcaZ< make that
YgaX< mam ruoc
XeZa< marathon entry
WhXa< march #
ZbeX< market ,
Thaa< mat toi
Xeaa< maternity pay
eXaZ< mau nuoc
Weaa< may giat
VgZa< may in
ZeaY< may lanh
WfZa< me ,
ZdYZ< me a
XeaZ< me back
UgZa< me cho
adXa< me con
XfaZ< me for
Zcaa< me gui
Vfaa< me my
VcfY< me the
WfZa< meal deal
WfYa< mi ly
acaZ< mi quang
ccYY< mi tom
eWaa< mia has
WfaZ< milk tea
XeZa< mine ,
YUia< moi buoi
WUka< moi cai
faVa< moi co
QfiX< moi dua
dbYY< moi ngay
XZiW< moi nguoi
XhXZ< moi thang
XfYa< moi tra
Xdaa< mom sent
Ydaa< mon bai
WeaZ< money ,
eYZZ< more than
XbdZ< morning ,
gXaX< mot trieu
acYZ< moved to
YgWa< movie tickets
Vgaa< mua ao
Thaa< mua dat
eXaZ< mua iphone
Vgaa< mua lai
Ycaa< mua rau
Xeaa< mua sua
XXag< mua them
Vfaa< mua xe
Weaa< muc in
hUaa< much is
eXaZ< mung tho
Xeaa< mung tuoi
Xeaa< my niece
WeZa< my part
XeZa< my share
Weaa< my sister
dYZZ< my son
Weaa< n back
Weaa< nam vay
gWZZ< nang spf
Xdaa< nanny salary
jRaa< nao tren
Xdaa< nap #
Vgaa< nap them
ZdYa< nay dc
VhYa< nay duoc
VhZZ< nay la
XdZa< nay lai
XhZY< nay thu
XfYa< nd hand
VgZa< nen thanh
XdZa< new glasses
ViYZ< new one
XeYa< new ones
cZZa< ngan hang
jVZX< ngay mung
bYYd< ngay x
Xdaa< ngoai cho
XdVf< nguoi ,
XfYa< nguoi duoc
acaY< nguoi ta
eVfW< nguoi x
VhXa< nha duoc
eYaY< nha hang
gWaY< nha thang
fWaZ< nhac chi
Weaa< nhan cuoi
Zcaa< nhan hang
Vfaa< nhan phong
ZdZZ< nhan tho
WfZa< nhan vien
gWaY< nhap thang
Vgaa< nhat duoc
eXaY< nhat n
gWaZ< nhat thang
fVaZ< nhieu khoan
Zcaa< nho mat
caaZ< nhuan but
Ycaa< night prize
WddZ< nights ,
WXjZ< nights at
kRaa< no ,
hYYX< no .
Weaa< no binh
UhZa< no dua
SiZa< no nam
WiXZ< noi bai
VhZa< noi cho
hWYZ< not the
dYYa< now ,
VhYa< nua can
WfZa< nua ky
Tiaa< nua thang
VgZa< nua thanh
Ugaa< nuoc da
Xeaa< nuoc leo
eZaY< nuoc mam
YfYZ< nuoc mia
caZa< nuoc ngot
YdaZ< nuoc suoi
Ycaa< o cho
Ugaa< o to
WfYa< of #
Xbda< of em
fXcW< of the
WhYa< of us
WfZa< off ,
iTZa< offered me
Ycaa< office chair
hVZZ< on a
XdZa< on arrival
gXaX< on march
jVYY< on the
afXY< one ,
eXaa< one by
VgZa< one was
XeZa< ong cau
XeaZ< ong nuoc
UjYZ< out ,
jVXa< out of
ThaZ< out the
VhYa< out to
Weaa< overtime pay
gUaa< owe me
Vgaa< owed me
kSYa< owes me
eYYa< p #
XfZa< pad thai
VgZa< paid ,
aYZd< paid for
RhdY< paid me
Vgaa< paid out
Xdaa< paid rent
gWZZ< paid the
XdZa< paper round
YfYZ< parking ticket
XfaY< parking was
Weaa< pay day
XccZ< people ,
dcZX< per diem
UhYa< phai la
iVYZ< phai thang
XfZa< phan em
UiYa< phan minh
UiYa< phan t
adZY< phe goi
fXaZ< phi #
Weaa< phi gui
Wfaa< phi ship
caaY< phim co
WiZX< phone case
VXha< phong #
WeaZ< phong ben
ViXa< phong bi
Zcaa< phong homestay
iVaX< phong so
fYaY< phong t
cZaZ< phong tro
fXaY< photos ,
Vgaa< phu cap
faaW< phu ho
bdZY< phu huynh
bXdZ< phu quoc
ZeaX< phuc vu
ZdYa< pieces ,
cbZY< place ,
VeZd< pocket money
XeZa< put down
ZdYa< put in
gYXZ< q #
VVdh< qua ,
Xdaa< qua cuoi
WgYa< qua tet
WgYa< quan jean
XeZa< quang ech
bcaX< que han
XgXa< quy #
ccXY< quy lop
YdYa< r ,
dZaY< rang dot
XgZY< rau muong
Wfaa< received package
YgZY< red bull
iVWa< reduced from
Weaa< reimbursed tom
aYZc< relief milker
Zcaa< remove that
XfYZ< remove the
acZY< rent ,
Vfaa< rent to
WfZa< returned my
Thaa< returned the
VhYa< roi ,
XgZY< roll ,
WeZa< room #
XgYZ< room ,
cZaZ< royal canin
XfYa< rua chen
WfZa< rua xe
acaY< ruou ngo
eYZa< s ,
gXYZ< s at
Wfaa< s grave
Ycaa< s salary
Xdaa< s wages
ZcaZ< s was
jSZa< sai roi
Vfaa< salary march
bbYa< sale ,
TjZa< sale con
Vfaa< salery came
Ubfa< san bay
XfZZ< sang duoc
caaY< sang gio
fXaY< sang nay
YYae< sat for
ZdZY< saturday ,
dXaa< save that
Ydaa< school dinners
WgYa< second hand
Weaa< sent back
Weaa< sent his
XeZa< sent home
UfdY< sent me
Ugaa< sent the
YfYZ< shop ,
Weaa< shopee hoan
cdXY< should be
bcYZ< should read
UhZa< should say
YaYe< show ,
eWaZ< show last
Weaa< sick pay
YeaY< sieu am
Xdaa< sim card
kTXa< sinh nam
fXaY< sinh nhat
ZgWZ< size #
fYZY< size l
caYa< size m
caaY< ski pass
cbZY< skip hire
Weaa< slipped me
ZfYZ< so #
acYZ< so ,
YdaZ< so sinh
cZZa< so thats
Ycaa< soat ve
VfXe< sold at
Xeaa< spend over
dXaa< spend since
adYZ< spf #
eXaZ< st #
Ydaa< staff salaries
Ycaa< stall fee
dZaY< steam sale
eZZZ< sua chua
UjYa< sua con
adYa< sua lai
Ugaa< sua may
iWWa< sua thanh
YeZa< sua xe
aeZX< sunday ,
TkXa< t #
WfZa< ta duoc
jWaV< table for
gVaZ< tac phi
WeZa< tai nghe
WgZZ< take the
bdZX< tang ca
Thaa< tang len
VfZa< tax refund
WfaZ< taxi ,
Wfaa< taxi was
Weaa< tay tip
XeYa< te #
XfYa< tea ,
dZYZ< term ,
aeYZ< th ,
dcWZ< thang #
WgYZ< thang co
Vfaa< thang cu
hVZY< thang cuoi
hWYY< thang dau
WgZZ< thang nay
eYaY< thang phu
eYZY< thanh hoa
YeZa< thanh toan
dXaa< that last
XgZY< that was
caZY< thay nhot
eZaY< the #
YdZa< the airport
XeYa< the crew
dXaa< the dentist
acaZ< the dog
ViYa< the door
caZZ< the first
UhaZ< the flat
Xdaa< the girls
aZYe< the kids
Xdaa< the lad
iQZd< the last
Xdaa< the missus
Vfaa< the month
ZeZX< the mower
Weaa< the neighbour
gXaX< the neighbours
hVaY< the nho
XZZe< the office
hWaX< the old
caZZ< the other
ZeZY< the pizza
XYaf< the pub
XcXe< the school
Wfaa< the shop
fWaZ< the size
YeYa< the team
bcZY< the twins
fXaY< the u
WeZa< the van
ZdZa< the vet
Vfaa< the viettel
VgaZ< the week
Xdaa< the weekend
ecWY< them ,
WXZh< there are
iVZY< there were
XfYa< they gave
Vgaa< they paid
ZdaY< they refunded
WfaZ< thing was
WddZ< this week
fXZa< thit bo
beZW< thit heo
VZag< tho ho
WiWa< thoi ,
YfYZ< thong gia
bdUb< thu #
ZeaX< thu duoc
baYa< thu ngan
cZaZ< thu nhap
fVaZ< thu phong
hUaZ< thu thang
WfZa< thu ve
XfYa< thu vien
Weaa< thu y
Vfaa< thuc nhan
Ycaa< thuc tap
VhYZ< thue con
dYaZ< thue tncn
fYaX< thue xe
XeYa< thung bia
dZaY< thuoc cam
WfZa< thuoc ho
ZdaZ< thuoc nam
WgYa< thuong nong
eZaX< thuong quy
bcYY< thuong tet
Xdaa< thuong them
bcYZ< ticket ,
WgcX< tickets ,
dYaZ< tien cho
XbZd< tien com
XeZa< tien cong
Vfaa< tien hang
YfaX< tien mat
VgZa< tien nha
WaZf< tien nhau
WgZa< tien nuoc
bdZY< tien phong
faYY< tien san
iVaY< tien thang
WfZa< tien thue
Weaa< tien ve
YfXa< tieng dc
YfXa< tieng duoc
adaX< tiet kiem
VgZa< tieu go
kTXa< tieu qua
fYZZ< till the
Weaa< tin dung
hXZX< tinh gium
XfZa< tip jar
VgaZ< tip was
XfZa< tipped me
WfZa< tips tonight
UhaZ< tips were
XXfa< to ,
iWWa< to be
YfXa< to loi
Weaa< to me
WgZZ< to office
fYZY< to pay
cdYY< to roi
hVYa< to the
Vfaa< toan not
gYbV< today ,
ZXgY< today at
bdYY< toi nay
Vfaa< toi qua
ebXY< toi thu
Vfaa< tom back
bbaY< tom nhay
gVaa< tong chi
cZZa< tong la
ViYZ< top up
XeZa< tot nghiep
gXaX< toy story
jVaW< tr #
cZaZ< tra chi
XfaY< tra co
ZeaY< tra cong
bfXX< tra da
VXjY< tra dao
eaXY< tra lai
bUZf< tra luong
RmYZ< tra no
Tiaa< tra not
ZfZX< tra sua
VgaZ< tra tac
dbXY< tra them
Zcaa< tra tien
YeZZ< tra truoc
XeZa< trai cay
Weaa< trai phieu
Weaa< train ,
Weaa< train was
acaZ< trang nuong
UiYa< trang tron
hVZa< trieu trong
Vgaa< tro dau
jSZa< troi nong
gWaY< trong #
dYZa< trong thang
Vacd< trousers ,
ZdZZ< tru luong
Vfaa< trua ,
Wfaa< trua :
Uhaa< trua het
VfZa< trua nay
gYaW< trua thu
Wfaa< trun chi
hWaY< trung binh
aUaf< trung ga
Uhaa< trung thu
kRZa< truoc co
mQYa< truoc do
mRYZ< tu dau
UiZa< tu lanh
gWaX< tu mung
kTaX< tu thang
WfYa< tu thien
gWaY< tu thu
YhZW< tuan nay
Ycaa< tuition fee
Ycaa< tv licence
Ycaa< twitch payout
acaZ< uber eats
dZaY< uc ga
Wfaa< ung truoc
Xeaa< union dues
Ycaa< universal credit
XhYY< up ,
dZaY< up a
fWZZ< up at
iVYZ< up to
WgYa< us ,
VgZa< va lop
fYZX< va xe
Ydaa< van insurance
TjXb< van phong
WhZY< vang ma
eYaX< vay cuoi
Xeaa< vay me
WhWb< ve ,
Vfaa< ve concert
cZaa< ve duoc
hVaY< ve may
bcaX< ve nha
eZYZ< ve que
gXaX< ve sinh
afZW< ve so
VgZa< ve tet
Uhaa< ve xe
Weaa< venmoed me
XfYa< via he
Vfaa< vo lon
YdaZ< voi bo
jVYZ< voi thang
WeZa< vs ban
Xdaa< wages were
Vfaa< was actually
ZfYY< was only
gVaZ< was the
Weaa< water bill
WfZa< ways so
aZYd< wedding ,
eZXa< week ,
bYeX< week at
XfYa< weeks ,
VhaY< went for
WfZZ< won ,
YYfZ< words at
ZiXW< x #
XhXY< x coffee
Ugaa< xai qua
Xdaa< xay nha
fXaY< xe buyt
Xdaa< xe cu
YdZZ< xe dap
WeZa< xe khach
WiaW< xe may
YeaY< xe om
XeaZ< xe thang
dYZa< xe wave
bbZY< xem phim
Ycaa< xi chau
daYZ< xi mang
acZZ< xo dua
gYZX< xoa bot
ccXZ< xoa cai
Tiaa< xoa khoan
Weaa< xoa xam
XgYZ< xoi mo
Weaa< xoi xeo
fYaW< xuat chuong
XeZa< xuc xich
acaZ< xuong ong
cbaY< y te
Ydaa< youtube tra
ZhZV<!
dZaY<"
bgVX<#
WiVa<%
beXY<'
ZdXb<(
Tccd<)
WfaZ<*
aiXV<+
Wcbb<,
gaXX<-
iWZX</
YhTb<:
afZW<<!
beZW<<#
gcTZ<<%
caZZ<<&
edXW<<'
mSXZ<<(
WiYY<<+
ddVZ<<,
gbXW<<-
QfWj<</
VfeW<<:
XhYZ<<;
feVW<<a
WfZZ<<account
ecWX<<ads
eZYZ<<after
WgZZ<<again
hWYZ<<agency
VfZa<<aid
YeaY<<air
WfZa<<airbnb
XeZa<<aldi
caZZ<<all
acZZ<<allotment
Ybab<<am
UfYd<<an
ZkWV<<and
cgXU<<anh
Vgaa<<anna
cZaZ<<anniversary
hUaZ<<anything
XeeV<<ao
cZaY<<ap
YcZa<<app
Xdaa<<apprentice
faaV<<at
Xdaa<<atm
cbYZ<<ay
jXXY<<b
UmWZ<<ba
YfYZ<<baby
YhXY<<bac
YgZY<<back
eXZa<<bad
dZYa<<bag
Ycaa<<bags
daZX<<bai
gXaX<<bait
XeZa<<baking
aXfX<<bales
ZYfX<<balls
YZWh<<ban
YeaY<<banana
aeZY<<band
fbXX<<bang
YfeT<<banh
VhZZ<<bank
caeU<<bao
XgZY<<bap
ccXY<<bar
WgZZ<<base
bXfX<<bat
cdXX<<bath
ccZX<<bay
WfaZ<<bday
aZVf<<be
dbZX<<bedroom
gXZY<<before
Uhaa<<ben
caaY<<benh
VgZa<<bep
dZaZ<<bet
Weaa<<between
eYaZ<<bhyt
eaXY<<bi
bfZW<<bia
adZY<<bien
cbZY<<bieu
WgZa<<big
YeYZ<<bike
ZdZZ<<bill
fYYZ<<bim
ZeZY<<bin
XfZZ<<bingo
dbXY<<binh
ZeZY<<birthday
YfZY<<bit
XcYd<<block
faXY<<blood
Zcaa<<blue
YgaW<<bo
bcZY<<boa
XeaZ<<board
eaYY<<boat
bdaW<<boc
acaY<<boi
bcaX<<boiler
bbaY<<bom
WfZa<<bon
Weaa<<bonds
hZXW<<bong
bbaY<<bonus
ZfZW<<book
daaY<<bookies
VgZZ<<boot
dYaa<<booth
aeaX<<boots
bfZV<<bot
WdYd<<both
VhZY<<bottle
WhYZ<<bottles
gYZX<<bought
YfZY<<box
XWbf<<boxes
eYaY<<boy
XeZZ<<bp
ZeaX<<braids
ZeZY<<brake
fYXZ<<bread
YfZY<<brought
WgZZ<<brush
VhZY<<btc
bbaY<<bu
YWag<<bua
XeZa<<bubble
ZdUe<<bun
caaY<<bung
YZWh<<buoi
WgYa<<burger
YhYX<<bus
dYaZ<<business
YhZX<<but
Weaa<<buu
YeZZ<<buy
YgZW<<buyt
cbZY<<by
bZXe<<c
ZeVb<<ca
XfYa<<cab
WfZa<<cafe
eXeW<<cai
Wfaa<<cake
bbYa<<call
XfZZ<<callout
YjYW<<cam
TlZY<<came
XXdd<<camp
faYY<<can
WeWd<<candles
acZY<<canh
daaX<<canteen
gXZY<<cao
XiXZ<<cap
UlYY<<car
WiYX<<card
cZaa<<care
gXaX<<carer
WcfY<<case
XfYa<<cases
XfZZ<<cash
WfaZ<<cashed
ZdWc<<cat
ZfaW<<cau
edVX<<cay
cZZa<<centre
daZZ<<cf
TjYa<<cha
eYYa<<chac
UiYa<<chai
ccZW<<chan
eZYY<<change
WbgX<<chao
Vaea<<charged
XgaY<<charger
daZX<<charity
ZfYY<<chau
bYYd<<chay
aeYX<<che
cdYY<<check
WfZa<<chemist
XeZZ<<cheque
ZfZX<<chess
WfZZ<<chew
dZTe<<chi
UfWf<<chia
afYX<<chicken
adXa<<chieu
WgZZ<<child
cbZY<<chin
bbaY<<chinh
Ugaa<<chipped
YeYa<<chips
ZdZZ<<cho
acaZ<<choi
ZeZY<<choir
UkZX<<chong
eYaY<<chot
XgYa<<christening
UgZa<<christmas
ZhYW<<chu
WhYY<<chua
ZYgW<<chuc
bdZX<<chung
fXaY<<chuot
fZYX<<chup
fYXZ<<church
cYXe<<chuyen
UiZa<<ck
Wdba<<class
XdYc<<cleaning
aeYZ<<client
Xeaa<<clock
VfYc<<club
ceYV<<co
ebXY<<coc
bfYW<<coffee
iXZW<<coi
XgXa<<cold
ahXV<<com
VeZd<<commission
hWaX<<con
VfXe<<concert
Ydaa<<condo
adYY<<conference
bXYd<<cong
cbaX<<congestion
eXZa<<contact
Weaa<<contribution
ccZY<<correction
acYa<<corsa
agWY<<cost
XfZZ<<cotton
WeZa<<cough
hUZa<<could
bcYZ<<council
fXZa<<count
XbYd<<course
adZY<<court
Xeaa<<ctv
WgZZ<<cty
deVY<<cu
iZXX<<cua
dZYa<<cuc
XgZY<<cung
dcWZ<<cuoc
YiWY<<cuoi
XfZY<<cuong
gWaX<<customer
XbZe<<cut
fYYZ<<d
cacV<<da
Ugaa<<dad
VfaZ<<dads
ccYY<<dai
bdaX<<dam
fcZU<<dan
bcYZ<<dang
afZX<<danh
ZeXZ<<dao
fXYa<<dap
ebYW<<dat
dZaY<<date
efYU<<dau
fXaY<<daughter
XWbg<<day
Saee<<days
eYYa<<dc
hYYX<<de
Yaac<<deal
ZeYZ<<delete
WgYZ<<delivery
aZWg<<dem
faXY<<den
ZeYZ<<dentist
dbYY<<dep
adZZ<<deposit
Xdaa<<desk
bgXW<<di
WgYa<<dia
cXeX<<dich
eWaa<<did
aeXZ<<diem
ccZX<<dien
adZY<<diesel
dZaX<<dieu
cbaX<<dinh
faZX<<dinner
Xdaa<<direct
hWZY<<divided
iXUa<<do
WagZ<<doan
XfZZ<<doanh
bdYY<<doc
Tdcb<<dog
cgXW<<doi
Ydaa<<domain
YbdX<<don
WgaY<<donate
WfYa<<done
abWd<<dong
ccZY<<door
XhYY<<dot
YfZY<<double
iXWZ<<down
VhZY<<dress
WgYa<<drill
bdYY<<drive
Ycaa<<driver
YaZd<<driving
YeXa<<dropped
Weaa<<dry
eXaZ<<dt
YhYX<<du
eXfU<<dua
XfZZ<<duc
hWYZ<<due
VhYa<<dui
dcYX<<dung
kUXY<<duoc
gXaX<<duoi
ZcaZ<<duong
XeaZ<<dust
afYX<<e
WWai<<each
XfYa<<early
Weaa<<ebay
ZdaY<<ed
ZXae<<editor
YbWe<<eggs
Weaa<<electricity
XaeZ<<elm
haXW<<em
Xeaa<<emergency
bcXa<<end
eYYa<<energy
ZeaX<<english
bcYa<<entry
XeZa<<envelope
YeZZ<<etf
WfZa<<etsy
ZcaZ<<evening
hUaZ<<everything
ccZY<<exam
fWaa<<excel
XgaX<<expense
Wfaa<<extra
WhZY<<eye
bcYZ<<f
WgaZ<<face
WgZa<<fair
ZdaY<<family
XfYa<<farm
cbYY<<fee
fYZX<<feeding
ZfZX<<fees
fXZZ<<ferry
WhZY<<film
Weaa<<fine
ZfXZ<<first
XfZa<<fish
Xdaa<<fishing
dYZa<<fix
bcYZ<<flat
fZYY<<flight
Weaa<<floor
WfZa<<flyers
XgYZ<<foam
YeaY<<food
VhaY<<football
gfVU<<for
XfZZ<<forget
ZcaZ<<found
XdXd<<foundation
ZeZY<<fpt
Weaa<<free
ZbYc<<friday
XfYa<<friends
aeaW<<from
XeZa<<front
bbYZ<<fry
gaWY<<ft
Weaa<<fuel
UiYa<<full
Wcca<<fund
Vgaa<<funeral
cdXY<<g
ddXX<<ga
YdaZ<<gac
Vgaa<<gai
dWYd<<game
WfYa<<games
ccZX<<gao
XeYa<<garage
YhXY<<gas
cYXe<<gate
RjdX<<gave
ebXY<<gb
beYX<<gel
Xdaa<<german
Wfaa<<get
adZX<<ghe
lUXZ<<ghi
afZW<<gia
faYX<<giai
iTWd<<giam
dYZZ<<gian
ZebW<<giang
XgZZ<<giao
eVgW<<giat
ebXY<<giay
Vfaa<<gift
bbYZ<<gig
edXW<<gio
ebZW<<gioi
dYbY<<girls
bbaY<<giu
dZaY<<gium
UfYe<<giup
caZZ<<give
eZYZ<<go
gVZa<<goes
ceZW<<goi
hUZa<<going
fWaZ<<gold
iWaW<<golf
ZdaY<<gom
dbZY<<gon
bXdY<<gone
bcaX<<good
Xeaa<<google
ecWY<<gop
beYX<<got
bcaY<<grab
gXYZ<<gran
Wfaa<<grant
VdYe<<green
XaXg<<group
fZYY<<guest
SidX<<gui
ZdYa<<guitar
cbYZ<<guy
WgYa<<guys
fVaa<<gym
eeUX<<h
ZhZV<<ha
eaYY<<had
afYX<<hai
YgYY<<hair
VjYY<<haircut
YeZY<<halal
afWZ<<half
VdYe<<hall
XgaX<<ham
XgYZ<<hand
bcYZ<<handed
WfZa<<hands
eaYY<<hang
beZV<<hanh
YfZY<<hat
eXZZ<<have
dVYe<<hay
iYXX<<he
Waea<<heads
Ycaa<<health
dbYY<<hedge
aeaX<<hem
ZfYY<<hems
XeWd<<hen
XgZY<<heo
bcYZ<<her
eWaa<<here
hWYZ<<het
gWaX<<hiem
dYZa<<hien
jVXZ<<hieu
Xeaa<<him
eYaZ<<hinh
cdYX<<hire
YfZY<<his
bZdX<<hit
hbWW<<ho
deXW<<hoa
XfaY<<hoan
WfZa<<hoang
edaU<<hoc
XeZa<<hockey
beYX<<hoi
XeaZ<<holiday
eaZX<<hom
afZW<<home
bdYY<<honey
lVXX<<hong
ZeZY<<hoof
hbWW<<hop
XfZZ<<hose
WgYZ<<hospital
XcZc<<hostel
WjYX<<hot
ZeZZ<<hotel
XbfX<<hours
ZeXZ<<house
XYZf<<houses
eWaa<<hpg
UdgY<<hrs
TfXf<<hu
daZY<<hui
eYZY<<huong
dYaZ<<hut
YeaZ<<huu
lSXZ<<huy
jWTc<<i
XhYY<<ice
Ydaa<<iced
WeZa<<ielts
fbWY<<inch
YdZZ<<income
bdYX<<inner
kUWa<<instead
ZdYa<<insurance
XeZZ<<interview
eXZa<<into
hWZY<<invoice
mVWX<<is
gYUc<<it
iUZZ<<jacket
daYZ<<job
gXZY<<jumper
fXXa<<june
YfZY<<just
iSSj<<k
eXaZ<<karaoke
caaY<<ke
ZdaY<<kem
aYZe<<keo
eYZZ<<ket
VhYa<<key
YYbd<<kg
dhYT<<khach
cbZY<<kham
dZaY<<khan
afZW<<khau
aeZY<<kho
afZW<<khoa
WfaZ<<khoai
iXWY<<khoan
eXZa<<khoi
lUXY<<khong
bcZX<<khu
adZY<<khuyen
gYYZ<<ki
gXXZ<<kia
badW<<kids
eXZZ<<kiem
WhYZ<<kilo
ZgZW<<kim
eZaX<<kinh
UgXe<<kitchen
XfYa<<km
aeZX<<knee
oQWZ<<ko
fXcW<<ky
gYXY<<la
XhXZ<<lac
adYY<<lach
VgZa<<lad
YfZZ<<ladder
bdYY<<lady
dbYY<<lai
eXeV<<lam
aeWZ<<lan
eWaa<<landlord
YdaY<<lang
iYXX<<lanh
eYaY<<lao
cZaZ<<laptop
VbYf<<lat
adYY<<late
WeZa<<lau
Xeaa<<law
eYaY<<lawn
ZfZX<<lay
WYcd<<lb
hXWa<<le
fYYZ<<leave
ViYZ<<left
WfYa<<lego
bgXX<<lemonade
jWZW<<len
XhYY<<lent
WcfW<<lessons
XfYa<<level
XdYc<<li
ZeZY<<library
Vgaa<<licence
Xdaa<<license
cdZX<<lich
cdZW<<lien
dZaZ<<lifeguard
YYbd<<lift
ZYYe<<light
adZY<<linh
Wfaa<<lip
WhXa<<lit
VhYa<<little
jWZW<<lo
XfaX<<loan
cbaX<<loc
WdcY<<lock
cbaX<<logitech
gWYZ<<loi
haXX<<lon
fZZX<<long
cfYV<<lop
WgYa<<lose
jWYX<<lua
fXaY<<luat
gXYZ<<luc
XhaX<<lunch
YeaY<<lung
haaU<<luoi
ceZV<<luong
WhYZ<<luot
ZgWZ<<ly
eXWd<<m
kXXV<<ma
acZZ<<mac
caaZ<<macbook
aZdX<<machine
Ydaa<<made
cbZY<<mai
aeXZ<<make
beYW<<mam
faZW<<man
caaX<<mang
adXa<<marathon
ccXZ<<march
XagX<<market
cbaX<<massage
dbYY<<mat
Weaa<<match
Weaa<<maternity
dXdY<<maths
gZYY<<mau
dZYa<<may
YfcU<<me
ZfZY<<meal
eYaZ<<men
cVeY<<meo
ZaYc<<merch
XgYZ<<metro
ZiYV<<mi
daZY<<mia
YfZZ<<mic
fYYZ<<mien
ZeaY<<mieng
UfXd<<milk
XeZa<<mine
fcXV<<minh
YaeZ<<mini
ebXY<<mm
cbZY<<mo
eZaX<<moc
WVrR<<moi
Wfaa<<mom
fZZY<<mon
WgZZ<<money
ZcZZ<<mong
adYZ<<month
XfYa<<months
dbYY<<more
XbdZ<<morning
ddYW<<mot
bbYZ<<moved
YgWa<<movie
Xeaa<<mpesa
hXYY<<mr
afZW<<mrs
YeZZ<<mu
bbWc<<mua
ddXY<<muc
hUaa<<much
YdZa<<mui
WgZZ<<mum
ZfYZ<<mung
ZeaX<<muoi
aeZW<<muon
XiYX<<my
VkXY<<n
cbYa<<nail
jZXW<<nam
ZdZZ<<nang
Xdaa<<nanny
jSZZ<<nao
VhZZ<<nap
WdYd<<nappies
WgZa<<nasi
YfZY<<nau
gdWW<<nay
ViWa<<nd
WgYa<<neck
gVaa<<need
XcdY<<neighbours
faYX<<nem
ebXY<<nen
YfZZ<<net
ccYY<<netflix
ahWW<<new
dZaY<<next
daZY<<ngan
fUbb<<ngay
YeaZ<<nghe
dcZW<<nghi
WZaf<<nghiep
hYZW<<nghin
YeaY<<ngo
VhZa<<ngoai
caaY<<ngoi
ceXY<<ngu
WUib<<nguoi
daZY<<nguyen
edXW<<nha
lTYY<<nhac
ebYX<<nham
VjZY<<nhan
ZfZX<<nhang
fSZd<<nhap
gXZY<<nhat
ebYW<<nhau
ZcaZ<<nhi
hUaZ<<nhieu
aeXZ<<nho
dZZZ<<nhot
cZaZ<<nhuan
WfZa<<nien
TgWf<<night
XahW<<nights
iYXX<<no
bZVf<<noi
Ycaa<<nong
cZZa<<nop
gZWZ<<not
gYXZ<<notice
gYXZ<<now
WiXa<<nua
ceXX<<nuoc
dZaY<<nuoi
XeZa<<nursery
bfXW<<o
ecYX<<oat
Weaa<<october
addV<<of
YhWY<<off
iTZa<<offered
cbZY<<office
aeZX<<oil
YaeX<<old
YgYY<<om
hbXW<<on
YiWX<<one
eaYX<<ong
XaYg<<online
beYW<<only
ZfYY<<op
WfZa<<open
daZY<<order
Wfaa<<our
edWX<<out
Weaa<<overtime
kRZa<<owe
Uhaa<<owed
kSYa<<owes
WfZa<<own
iWYY<<p
aZdZ<<packs
WfZa<<pad
XbeZ<<pages
cbYZ<<pair
adYY<<paper
YgYY<<park
ThdX<<parking
XgYZ<<part
eaaX<<party
ZfYX<<pass
YgYY<<pay
ZcZZ<<payment
fWZZ<<payments
WgZZ<<payout
ZcaZ<<pen
VgaZ<<pension
bYeX<<people
dbZX<<per
bdZY<<petrol
hYWZ<<phai
ZjWW<<phan
WiZY<<phat
ccZX<<phe
ahZV<<phi
eaaW<<phien
eaYY<<phieu
dZaY<<phim
ZaeW<<pho
XeaZ<<phoi
XiYX<<phone
eacU<<phong
gWaY<<photos
aedT<<phu
ZeaX<<phuc
WfZZ<<phung
caaY<<phuong
cdZW<<piano
ZdYa<<pieces
ddWY<<pin
bcZY<<pint
eZYZ<<pints
WgaZ<<pizza
bdYX<<place
eZXa<<plumber
UkYY<<plus
hXXZ<<pm
WdYd<<pocket
cZaZ<<points
YeaY<<pokemon
Weaa<<policy
eYaZ<<polish
XgYY<<pool
eYaX<<postage
Weaa<<poster
gXZY<<pound
fXcX<<ppl
cYaa<<pram
ZdaY<<pressure
WhXa<<price
dZYa<<printer
WgYZ<<prize
gYZX<<propane
XgZY<<pub
fXaY<<publisher
WfaZ<<pump
ccYZ<<put
gXXZ<<q
bWYf<<qua
bbcV<<quan
ShWe<<quang
dXaa<<quarter
Xdaa<<quarterly
XgaY<<quat
VgaZ<<quay
gWaY<<que
YgaW<<quen
XfYa<<quet
WiYZ<<quiz
WfZa<<quoc
ceWY<<quy
WfaZ<<quyen
bcYZ<<r
iWWa<<ra
bcZY<<raffle
cZaa<<rain
eZZY<<ram
cdYX<<ramen
fXYZ<<ran
cdYX<<rang
gVZa<<rao
Weaa<<rate
XiYX<<rau
eaYX<<re
XeZa<<receipt
eYaY<<received
ZgYY<<red
iVWa<<reduced
XfaY<<refund
Vgaa<<refunded
daZY<<registration
Ugaa<<reimbursed
aaYb<<relief
Xeaa<<removal
cbYZ<<remove
WfZa<<renewal
afYX<<rent
cbaX<<rental
YfZY<<repair
fWaZ<<report
TiZa<<returned
ZeYZ<<ring
dbYY<<rl
Xdaa<<ro
Xeaa<<road
WhYZ<<roi
ZeYY<<roll
fYZZ<<roof
YhYX<<room
Xdaa<<round
cZaZ<<royal
VhXa<<rua
XeZa<<run
fZWZ<<ruoi
aeZX<<ruou
VgaZ<<rut
cgVX<<s
edVY<<sa
gXaX<<sach
XaZe<<safety
kTZZ<<sai
UiYZ<<salary
ddXX<<sale
Vfaa<<salery
ZdZa<<sam
dYaZ<<samsung
cZeV<<san
gbWX<<sang
fXZY<<sanh
gWYZ<<sao
bdYY<<sap
cYVe<<sat
XgZY<<saturday
beXY<<sau
WfZa<<sausage
fVaa<<save
WgYa<<savings
ZYcb<<school
ZeZY<<scrap
WfYa<<screen
YcZa<<season
UhYa<<second
eXZa<<see
eXaZ<<seller
ceYX<<sen
caZZ<<send
XfbW<<sent
bcYY<<service
XgXa<<sessions
adZY<<set
WbeZ<<sets
XaZe<<settled
XgYZ<<share
XfYa<<shares
bgYW<<she
eaaX<<shift
XgZY<<ship
bYdY<<shirts
WiZY<<shoe
ccYY<<shoes
XiXY<<shop
ZdZY<<shopee
bfWY<<should
bZXd<<show
WgaZ<<shower
ceZV<<si
XeZa<<sick
adZY<<sieu
fWaZ<<since
iXXY<<sinh
Vfaa<<sis
cZaa<<sister
cfWY<<size
WiZY<<ski
acZZ<<skin
bbZY<<skip
bbaY<<sleeve
Wfaa<<slip
Vfaa<<slipped
ZdaY<<smoke
Ycaa<<sn
iYWX<<so
WeZa<<soan
Ycaa<<soat
WgYZ<<sofa
bYeX<<soft
WfZa<<solar
ZbXd<<sold
adYZ<<soldering
YeYa<<something
bgYV<<son
gVaZ<<song
caaY<<spend
adYZ<<spf
ecXX<<split
YfZY<<spring
WgZY<<squeegee
dcYX<<st
UiZZ<<staff
VjYY<<stall
Wfaa<<standing
gXYZ<<station
fWaY<<stay
eYaY<<steam
XfZZ<<sticker
fWaa<<still
XeZa<<store
VfaZ<<student
cYaa<<studio
YdaY<<study
fVaa<<stuff
gaaV<<su
hZWY<<sua
cbYa<<suat
ZgYY<<sunday
Weaa<<sung
XeZa<<suon
dbYY<<swimming
XeZa<<switch
deXX<<t
fbYW<<ta
iYaU<<table
iUaY<<tac
WcYe<<tai
bdZY<<take
cdXY<<tam
UeXg<<tan
ceYW<<tang
YdaZ<<tank
bgYV<<tap
caZZ<<tat
UhZa<<tau
VhYZ<<tax
bcZY<<taxi
afZW<<tay
ZfYX<<te
cbYZ<<tea
cZaZ<<telly
dYZa<<temp
Xdaa<<temple
XfZZ<<ten
bdZX<<tenant
WhZY<<tent
dZYZ<<term
cZZa<<test
ZfYY<<tet
XfZZ<<textbook
ecYW<<th
YgZW<<thai
ebZW<<tham
YhYY<<than
ceXX<<thang
iYYW<<thanh
cdZX<<thao
ceXY<<that
beYW<<thay
YdXc<<the
VgcX<<their
fXdV<<them
daaX<<theo
XaWg<<there
fYWc<<they
iWYY<<thi
fYZX<<thieu
bYdY<<thing
fYaY<<things
ZcdX<<this
cfYV<<thit
dUXg<<tho
bacX<<thoi
eZYZ<<thong
YZfZ<<three
acZa<<threw
eZXZ<<thrifted
iaWX<<thu
TiYa<<thua
ZgYY<<thuc
bhYV<<thue
fYcV<<thung
dcZW<<thuoc
bfYW<<thuong
fYXa<<thursday
ZfZX<<thuy
WfaZ<<ti
ddXY<<ticket
YYhW<<tickets
eXaZ<<tiem
cbXa<<tien
XhaW<<tieng
bcaX<<tiet
kVYX<<tieu
YfYY<<till
XdaZ<<tim
beXY<<times
fXaY<<tin
lWXW<<tinh
beXY<<tip
XfZa<<tipped
TjZZ<<tips
fYdU<<to
afaW<<toan
daZZ<<toc
YZcb<<today
kYWW<<toi
ZeYY<<toilet
WgZZ<<token
bbYZ<<toll
faYX<<tom
WgaY<<tomato
ZcaZ<<ton
dZYZ<<tong
WdYd<<too
hYZX<<took
WfaZ<<tooth
UiZZ<<top
XeYa<<tot
eWaa<<total
gXaW<<toy
gaZV<<tr
WddY<<tra
UjXa<<trai
WceX<<train
ZfYY<<training
WhWb<<tram
afWZ<<trang
fXaY<<transactions
bVfY<<traps
ZdZZ<<trau
XeZa<<travel
YcWe<<trays
ViZY<<tre
caYZ<<tree
TlXa<<tren
ZfZX<<treo
fXaX<<tri
gWZY<<trieu
Wfaa<<trinh
gXZY<<trip
fbYW<<tro
jTZZ<<troi
hWYZ<<tron
iWZW<<trong
WYec<<trousers
gXZY<<tru
UkZX<<trua
eZaW<<truc
Ydaa<<truck
WgZa<<trun
caWc<<trung
qNYZ<<truoc
dYaZ<<truong
iZXX<<tu
bfYW<<tuan
adaY<<tuc
ZgYX<<tui
XaZe<<tuition
Ydaa<<tung
daZY<<tuoi
Xeaa<<tuong
Weaa<<turn
Xdaa<<tv
eXaZ<<twice
Xdaa<<twitch
UggV<<two
ZcaY<<typed
Weaa<<typo
afYX<<uber
cbZY<<uc
VgZa<<ung
Weaa<<uni
UeYd<<uniform
Vfaa<<union
Ycaa<<universal
XeaZ<<uon
iZWY<<up
cdYY<<us
adZX<<usd
VhYa<<used
XfaY<<ut
ZdYa<<v
dcZX<<va
caYa<<vai
bfXX<<van
WjZW<<vang
iYYW<<vao
ccZX<<vat
edWX<<vay
YeZZ<<vcb
faVZ<<ve
Weaa<<venmoed
XdaZ<<venue
YgYY<<vet
gZXY<<vi
WgYa<<via
fZaW<<vien
TeXg<<viet
ViZY<<vinted
VgaZ<<visa
bZXe<<vit
dZZZ<<vitamin
YceW<<vo
dfVX<<voi
gZWZ<<vong
Weaa<<vot
dYZa<<voucher
VhYa<<vs
eZZY<<vu
ZdYZ<<vua
caZZ<<vun
Wfaa<<vung
eYYa<<vuon
VkXY<<w
VjYY<<wages
fbYX<<was
VgXc<<water
XfYa<<way
WfZa<<ways
fZZX<<we
cZWc<<wedding
cacW<<week
Ycaa<<weekly
VYde<<weeks
VhaY<<went
YeaY<<were
acZZ<<what
eYaY<<white
XgZX<<wifi
iUYa<<will
cYZa<<window
WcZd<<wipes
afXZ<<with
VhZZ<<won
ZdZY<<wood
ZdYa<<wool
cVfY<<words
bcZY<<work
Xeaa<<workshop
YeaY<<wrong
ZiZT<<x
YfZY<<xa
gXaY<<xam
bdZX<<xang
ZYYf<<xay
afZW<<xe
dbYY<<xem
UiZZ<<xi
WgYa<<xien
dcZW<<xin
dZYZ<<xit
Weaa<<xmas
bcZY<<xo
ddXX<<xoa
acaY<<xoai
ZfYY<<xoi
bbZY<<xong
fYaW<<xuat
UiZZ<<xuc
cdWZ<<xuong
ceYW<<y
afaV<<yen
fYYZ<<you
Weaa<<youtube
WfaZ<<zip
WfYa<<zoo
bhUY<=
hYVa<>
adXa<> ! .
XebY<> ! each
Weaa<> ! to
YjWX<> # #
UjXZ<> # ,
ZiUZ<> # .
acYa<> # and
hWZZ<> # cai
gVZZ<> # cay
gWZZ<> # gb
eXZa<> # het
gXaY<> # kg
fWaY<> # khi
gXYZ<> # nay
gYaW<> # nguoi
hVaY<> # to
WiWa<> % .
VfYd<> ( )
VhZZ<> ) .
YgYY<> + .
Vfaa<> + etsy
SjaZ<> + from
Weaa<> + invoice
Vfaa<> + tips
WjXZ<> , #
fYZY<> , %
dbYY<> , +
ahVY<> , ,
XmTY<> , .
VUkb<> , /
RYie<> , a
Wfaa<> , after
VhYZ<> , all
WgYa<> , altogether
ecWX<> , and
TZcg<> , at
VhZZ<> , back
cXfV<> , bags
YWec<> , boxes
WfZZ<> , by
Vgaa<> , came
WhXa<> , cash
WhYZ<> , chu
hXYZ<> , day
aVdc<> , days
gXZY<> , degrees
WfZa<> , down
WXha<> , each
WlWX<> , for
VjYY<> , from
hWZY<> , h
cXYd<> , hours
dXZc<> , hrs
WhYZ<> , if
SoWY<> , in
hYZX<> , kg
cXYd<> , kids
fXYZ<> , km
ddXX<> , lan
gYYY<> , miles
bcaX<> , moi
VUlb<> , mot
YXYh<> , nguoi
UiYa<> , nhe
cYZa<> , nights
ccVb<> , of
WhZY<> , on
WcXe<> , per
bfXX<> , plus
ZfXZ<> , the
WfZa<> , this
VgZa<> , thoi
YXYh<> , tickets
VjYY<> , to
VhYa<> , total
WgZa<> , w
gYaX<> , weeks
WgYa<> , with
WZXh<> , x
fWaZ<> - #
aeYZ<> - .
gWaY<> - do
Uhaa<> - lunch
ZhXX<> . #
fXaY<> . %
WgZZ<> . ,
UiYZ<> . .
jUYa<> . /
gXaX<> . am
Weaa<> . at
XXec<> . bags
YYZg<> . balls
eaaV<> . ban
VlWY<> . cab
Weaa<> . cafe
kVYW<> . cai
fXaY<> . cay
cbaX<> . chi
eYaY<> . cho
hVaX<> . chuyen
fVaa<> . coffee
bXac<> . coffees
fXaY<> . con
iYaU<> . cu
eZaX<> . cuoc
gXaW<> . day
gWaY<> . days
fWaZ<> . degrees
fWaY<> . don
eYZZ<> . dong
YYZe<> . dozen
jWaV<> . dua
jWXY<> . eggs
SmYX<> . for
Tiaa<> . from
hVaY<> . gio
WfaZ<> . gui
jVaW<> . h
YdZa<> . hai
bYZb<> . heads
hUaZ<> . hoi
hXaW<> . hours
gYaW<> . hr
RiYd<> . in
ViYY<> . into
iXaV<> . k
fYaX<> . kg
jUZY<> . khoan
fYaW<> . ky
iTaa<> . la
fYaX<> . lb
fZZX<> . litres
eWaZ<> . luc
iWaV<> . ly
cZaZ<> . marathon
ceaU<> . me
fXaY<> . mm
fYaX<> . more
fYaW<> . movie
fYaX<> . nam
Vgaa<> . nasi
jVaX<> . nay
hXaW<> . nd
ZXZf<> . new
kTaX<> . ngay
hYaU<> . nguoi
aYac<> . nights
WhaY<> . not
dWac<> . of
WfZZ<> . off
QnZY<> . on
YYae<> . packs
hWaW<> . pints
fYaX<> . seats
gWaY<> . tet
eXaY<> . th
eZZY<> . thang
aXad<> . tickets
SjaY<> . tien
TlZX<> . to
gXaX<> . towels
fXaY<> . tra
iVYZ<> . train
YdaZ<> . tu
hVaY<> . tuan
gXaX<> . up
iWYY<> . vo
fXZY<> . words
eYXb<> . x
WgYa<> . xang
hWZX<> / .
Wfaa<> : !
WhZZ<> : ,
SmWa<> : .
Wfaa<> : for
WgZZ<> : from
SoVZ<> = .
fYWa<> > .
TRme<> @ .
fXaY<> a #
WhYZ<> a .
YeZZ<> a for
eYZZ<> a hr
VhZY<> a in
bbaY<> a on
fVaa<> about .
eXaZ<> actually .
Wfaa<> add expense
Wfaa<> add for
WgZZ<> add to
WfYa<> after .
VhYa<> again .
eYaX<> all of
Vfaa<> allowance .
UiXb<> am .
UiZa<> an .
ecWX<> and .
WfZa<> and back
WjZX<> and for
VgZa<> and in
ZeZY<> and of
VkYW<> and on
WgYa<> and to
eXZZ<> anh .
dYaZ<> anh tra
bcZY<> another in
UhaY<> ao (
daXa<> ao .
kSZa<> ao di
Vfaa<> app .
cZaZ<> are now
Xeaa<> arrived .
fZZX<> at #
gYXZ<> at %
iUdV<> at ,
WFpk<> at .
aUcf<> at a
iXZW<> at am
YVgb<> at each
iWYZ<> at on
fZZX<> at pm
eZZY<> at time
Xdaa<> auto .
gZXZ<> b .
fXZZ<> ba #
ZXeZ<> ba .
fYZY<> ba ban
Weaa<> baby .
fWaZ<> bac #
YeZa<> back .
Weaa<> back for
VgYa<> bag .
UjXZ<> bags .
WgYa<> bai ,
VXia<> bai .
eXZa<> balance .
XfYa<> balls .
YYgZ<> ban .
fXaY<> ban ky
eZaX<> ban ta
VhYa<> banh .
Weaa<> bank .
VgZa<> bao ,
Tddb<> bao .
VhYa<> bap .
WfYa<> bar .
XgXa<> bat .
Xeaa<> batteries .
Wfaa<> battery .
TkXa<> bay .
YfXa<> be ,
gVdW<> be .
XeYa<> beans .
WeZa<> bed .
WhZY<> beer .
Xeaa<> belt .
gXYZ<> bench kg
Xeaa<> benefit .
hWaX<> between and
WhXa<> bi .
WiXa<> bia .
VhXa<> bich .
XeYa<> bien .
Weaa<> bieu .
WfZa<> bike ,
Ydaa<> bike .
Ugaa<> bill .
XeZa<> bills .
Vfaa<> bin .
UhZa<> binh .
eXaZ<> binh kg
WfZa<> bit .
Xdaa<> bitcoin .
kTYa<> bo #
afXZ<> bo .
hXaW<> bo cai
Wfaa<> boa .
Xdaa<> boba .
UiXa<> bong .
Xeaa<> bonus .
WfZa<> book .
XeZa<> books .
WgYa<> boots .
XeZa<> boss .
kVYX<> bot .
iXaV<> bot cai
WfZa<> bottle .
XfYa<> bottles .
YdZZ<> bought .
VeXe<> bought of
bYab<> bought shares
XfZZ<> bowl .
XeZa<> box .
WiWa<> boxes .
Xdaa<> boys .
WiXZ<> bread ,
XfZY<> bread .
XXhZ<> bread x
XfZZ<> breakfast .
Xeaa<> broadband .
XeaZ<> brushes .
dbWa<> bua .
WfZa<> buffet .
Vfaa<> bui .
XhYY<> bulb .
WgYa<> bun .
UhaZ<> bun dua
Tbgb<> buoi .
TlZW<> bus .
kUXZ<> bus feb
dYZa<> but .
caaY<> by ,
gZYX<> by .
dZaZ<> ca #
Ugaa<> ca ,
fZWa<> ca .
eXaZ<> ca mau
fWaa<> ca nay
gXaX<> ca tieng
WfZa<> cab .
XiYX<> cab sandwich
Ugaa<> cafe .
VgZa<> cai ,
bYdY<> cai .
WgYa<> cai ca
caXa<> cai do
dbYY<> cai la
XfYa<> cake .
VhYa<> cam .
Thaa<> came .
WfZa<> camp .
UhZa<> can ,
eaWa<> can .
eXaa<> can tan
XfaY<> candles .
WfZa<> canh .
cZaZ<> canin kg
VgZa<> cao .
VhZZ<> cap .
VgZa<> car .
YdZa<> card .
WhZZ<> cards .
WgaY<> case instead
WfYa<> cash .
WeZa<> cashback .
Weaa<> cat .
UkWa<> cau .
ViZY<> cay ,
UjXa<> cay .
Xdaa<> certificate .
VhXa<> cf .
Wfaa<> cha .
ViXa<> chai .
XfZa<> chair ,
Xdaa<> chair .
WgbX<> chan .
Vgaa<> charge .
Xeaa<> charges .
Vfaa<> chau .
Weaa<> chay .
WfZa<> che .
Vfaa<> check .
XfYa<> chen .
Xeaa<> cheque .
YadZ<> chi .
YfYZ<> chi ngay
UjWb<> chia .
hXaX<> chia moi
XfYa<> chicken .
XeYa<> chiec .
Weaa<> chien .
WgYa<> chieu .
Xeaa<> chim .
XfZa<> chips .
eYaY<> cho #
WgZZ<> cho .
XgZZ<> cho an
WgYa<> cho mua
gXaW<> cho ngay
iWaW<> cho nguoi
fWZZ<> cho tien
Xdaa<> cho tieu
dYaZ<> cho vay
Vgaa<> cho vi
WfZa<> choi .
WgYa<> chong .
cZaZ<> chu #
VhXa<> chu .
VgZa<> chua .
WfZa<> chuc .
Wfaa<> chung .
fYaX<> chuong con
XYgZ<> chuyen .
Xeaa<> cinema .
Weaa<> ck .
bcZY<> class .
XfYa<> cleaner .
WeZa<> close .
WfaZ<> club .
WddY<> club a
VhYa<> cm .
fZYZ<> co ,
jXVa<> co .
UiXa<> co a
hXaW<> co cai
dZaY<> co kg
hYZW<> co nguoi
UlYY<> co thoi
Weaa<> coat .
WgaY<> coat down
ViXa<> coc .
hXXZ<> code .
VjXY<> coffee .
XfaY<> coffee lunch
ViXa<> coffees .
WgZY<> coke .
WeZc<> collected from
cZaZ<> com #
ViYZ<> com .
Vfaa<> commission .
UiYa<> con ,
VjXZ<> con .
aWae<> con con
hXaX<> con ky
iVYZ<> con ngay
fWZZ<> con thang
daYZ<> con thoi
Weaa<> concert .
dYaa<> cong #
RmWa<> cong .
Weaa<> copay .
Ycaa<> costco .
UgZa<> course .
Ycaa<> crackers .
XfZZ<> cream .
YeZZ<> creams .
XfZZ<> creatine .
XeZa<> credit .
Xdaa<> credited .
XeYa<> crew .
dXaa<> cross .
Ycaa<> cty .
SkYa<> cu .
eXZZ<> cua #
Xdaa<> cuc .
Vfaa<> cung ,
Ydaa<> cung .
WgXa<> cuoc .
daYZ<> cuoi .
TjXa<> cuon .
Xdaa<> curry .
eYaZ<> d #
VhYa<> d .
jTXa<> da #
RmYY<> da .
fXaY<> da khoi
Vfaa<> dad .
eZXb<> dai .
VgYa<> dam .
UhZa<> dan .
WgXa<> dao .
WWkY<> dao x
RkZa<> dat .
dZYZ<> dau .
eXZa<> dau hoc
fWZa<> dau toi
ccWa<> day .
VhXa<> days .
ZgWa<> dc .
gXZZ<> deadline h
Weaa<> deal .
cZZZ<> delete .
eXaa<> delete of
UjXa<> dem .
TjZa<> den .
cYaa<> dentist .
WfZa<> dep .
Vgaa<> deposit .
Weaa<> desk .
Ydaa<> di .
fXaY<> di km
XeZa<> dia .
hVaZ<> dich ngay
Vgaa<> diem .
VgZa<> dien ,
WfZa<> dien nuoc
Xdaa<> diesel .
XeZa<> dieu .
Vfaa<> dinh .
VgYa<> dinner .
Ydaa<> dinners .
Ycaa<> distribution .
Ycaa<> dividend .
Xeaa<> dividends .
jWWa<> do .
fYaX<> do to
XhXa<> do xang
iXYW<> doan nguoi
WgZZ<> dog .
RlXb<> doi .
ZfXZ<> don .
Xdaa<> donated to
WfZa<> donation .
Vbfa<> dong .
bcXa<> door .
gYaW<> dot #
eYaY<> dot la
Weaa<> down .
XeZa<> down for
XfYa<> drinks .
XfYa<> dryer .
Weaa<> dt .
TiYa<> du .
Wafa<> dua ,
hUcW<> dua .
abaY<> dua bao
VjYY<> dua khoi
iXVa<> dua thoi
UhZa<> duc .
Vfaa<> dues .
WfZa<> dui .
Ugaa<> dung .
WiWa<> duoc .
jXbU<> duoc cai
aWae<> duoc ky
XfZa<> duoc nam
hUZa<> duoi .
UhZa<> duong .
dYaZ<> duong kg
dcXY<> each .
dZZZ<> earned .
VkYX<> eggs .
XfZa<> elec water
WfZa<> electric .
XeZa<> eleven .
Ubeb<> em .
YfYZ<> entry .
YdZa<> exam .
YdZa<> extra .
Xdaa<> extra for
Weaa<> fair .
Weaa<> family .
Weaa<> fb .
XjYW<> feb .
WhZZ<> fee ,
TjZZ<> fee .
Xeaa<> fee for
XdZa<> feed .
Vfaa<> fees .
XWjZ<> film each
Wfaa<> filter .
Xdaa<> finance .
Ydaa<> fine .
dYaZ<> first #
ZcZa<> first .
WgZZ<> fitting .
WeZa<> flakes .
fXaY<> flat #
eaZX<> flat .
fXaY<> flat paid
Vfaa<> flyers .
WgZZ<> food .
WgYZ<> food litter
eYaY<> for #
WgaY<> for (
ebZX<> for ,
YcSi<> for .
VbYg<> for and
ZjXV<> for at
hUaZ<> for but
bUea<> for days
gWaY<> for dinner
eYaY<> for fifty
hXaW<> for hours
hWZY<> for minutes
eYaX<> for months
XXZh<> for nights
WgZZ<> for not
YYZf<> for of
ebYY<> for on
eYaY<> for thing
VhaY<> for to
iXaV<> for weeks
Wfaa<> found in
pSVZ<> from .
iWZX<> from to
ViZZ<> fuel .
Vgaa<> fund .
WhXa<> g .
eYXa<> ga ,
WgYa<> ga .
fYaX<> ga kg
XfYa<> ga q
ZWaf<> ga qua
WfZa<> gai .
VhYa<> game .
XfYa<> games .
VgZa<> gao .
eYaY<> gao kg
VgZa<> gas .
WgZZ<> gas on
VhYa<> gave .
Vfaa<> gave for
Xdaa<> gay .
aeWa<> gb .
hVZa<> gb gb
WfaZ<> gel .
VgZa<> ghe .
fWaZ<> ghe lit
iVXa<> ghi .
lUYX<> ghi lan
afVa<> gia .
jVXa<> gia /
gWaY<> giam %
VgYa<> giao .
Xdaa<> giat .
dYaZ<> giat kg
iUaY<> giay #
Thaa<> giay .
fWaZ<> giay cai
fZZY<> giay giam
SjZa<> gio .
Xdaa<> gioi .
Xeaa<> girl .
XfYa<> girls .
gUaa<> gium .
WeZa<> glasses .
WfaZ<> gloves .
WhZY<> glue .
Wfaa<> go ,
jUXa<> goc )
Vgaa<> goc .
TkXb<> goi .
kVaV<> goi buoi
daXa<> gop .
eYZY<> got ,
YdVe<> got .
gWaX<> got at
adYZ<> got back
hVaX<> got coffees
UiZa<> got for
UiZZ<> got from
dcYY<> got out
Weaa<> grab .
Wfaa<> grave .
XfZZ<> grease .
Weaa<> guests .
TjYa<> gui .
ZdZZ<> gui me
Weaa<> guide .
WhZY<> gun .
Weaa<> guy .
gWaY<> gym thang
bcYZ<> h ,
hZUa<> h .
caYa<> had .
cZZa<> had in
VgZa<> had off
XfYa<> haircut .
bcYZ<> half .
XfZa<> hall .
Tiaa<> han .
eYaY<> han nam
gXaX<> han thang
WgYa<> hand .
Siaa<> hang .
VjWa<> hanh .
fWaZ<> has bugs
eWaa<> has fever
bVZe<> hay bales
fXaY<> he #
Xdaa<> he .
gWZZ<> hen h
WfZa<> heo .
ZeYZ<> her .
hXZY<> her of
gYWa<> het ,
RmXa<> het .
Vfaa<> het tien
gWbX<> het to
Vfaa<> het voi
TiZa<> hiem .
acZZ<> hiem cai
eYYb<> hieu .
WhYa<> him .
XfaZ<> hire .
fWZa<> his .
VgZa<> his back
UhZa<> his for
gXZY<> his of
VhYa<> ho .
XXaf<> ho ngay
UiZZ<> hoa ,
cbYY<> hoa .
VgZa<> hoan .
Vfaa<> hoan vi
UgZa<> hoc .
WeZa<> hoi .
lTXZ<> hom ,
VgaZ<> home .
Ycaa<> homestay .
eWaZ<> hong %
VgZa<> hong .
WfZa<> hop ,
Scfb<> hop .
Xdaa<> hosting .
YeYa<> hotel .
VgaY<> hotel breakfast
VhYa<> hour .
UiYa<> hours .
WfaZ<> house .
WfZa<> hpg .
UjXa<> hrs .
WhXb<> hu .
Ydaa<> hue .
Xdaa<> hui .
Xdaa<> huong .
Ycaa<> huu .
Weaa<> ice .
WfaZ<> icloud .
jTZZ<> im .
fZXZ<> in .
eYaY<> in go
eYaY<> in message
TjXa<> inch .
VgYa<> instalment .
WeZa<> insurance .
Xeaa<> insurance this
WfZa<> interest .
VgZa<> internet .
eXZa<> invoice paid
dYaZ<> iphone #
eYaZ<> iphone cu
fWaZ<> iphone gia
abYa<> is #
cbYa<> is ,
eaXZ<> is .
jTYa<> is a
fVaa<> is in
UhaZ<> is no
ViYZ<> is not
UhZZ<> is now
Weaa<> isa .
UlWZ<> it .
VhZa<> its .
ZdaY<> its not
XfaZ<> jacket reduced
Weaa<> jar .
WhZY<> jars .
Weaa<> job .
YdZa<> juice .
ZdZZ<> k #
UiYa<> k .
gWaY<> k ly
gWaY<> k to
WgYa<> kem .
TiZZ<> keo .
VhYa<> ket .
VhZa<> kg ,
TkXa<> kg .
WgYa<> khac .
UhZa<> khach ,
TiYa<> khach .
SjZa<> kho .
VhYb<> khoa .
jSZa<> khoan .
Thaa<> khoan do
ZcaZ<> khoan luc
WfZa<> khoi .
hXaW<> ki #
Weaa<> ki .
VhXb<> kids .
Xdaa<> kiem .
hVbX<> kiem thang
XeZa<> kieu .
Weaa<> kim .
XeZa<> kitchen .
cbZY<> knocked off
XfaY<> kombucha .
hWZX<> ky #
aeVb<> ky .
eZaY<> ky :
TkXa<> l .
fWaZ<> l mieng
aeWa<> la ,
ebVa<> la .
VgZa<> la cho
UhZZ<> la chu
dbXa<> la ko
TkYa<> la moi
UiYa<> la nha
VgZa<> la thoi
VgZa<> la vi
Xdaa<> lac .
Xdaa<> lad .
gWaZ<> lai %
gVZa<> lai ,
ZeXa<> lai .
caaY<> lai cai
Uhaa<> lai cho
ccYY<> lai thoi
VgZa<> lai tien
bbYa<> lam .
UkWa<> lan .
Vgaa<> landed .
XeZa<> lang ,
VhYa<> lang .
TiZa<> lanh ,
TiZa<> lanh .
jTaZ<> lanh do
Tiaa<> laptop .
hTaZ<> laptop giam
lQaZ<> last .
fWaZ<> last days
eXaZ<> last entries
eXaZ<> last months
dXaa<> last things
dYaZ<> last to
dYaZ<> last transactions
kUZY<> lat n
Xdaa<> latte .
UiYa<> lau .
TkXa<> lay .
WgYa<> lb .
TjYa<> le .
WgaY<> left .
dXaa<> lego .
dYZa<> len .
fbUa<> len mot
caXa<> len roi
Xdaa<> leo .
Wfaa<> lesson .
eYaY<> level #
Vgaa<> licence .
Xdaa<> lidl .
WfYa<> lieu .
XfaY<> light .
eYYa<> like .
Weaa<> limit .
TiaZ<> list .
UkWa<> lit .
Ubfa<> litres .
WiZX<> litter .
SlWb<> lo .
Xeaa<> loa .
WhXa<> loc .
dYaZ<> locker .
ViXa<> loi .
VgZa<> lol .
eaWb<> lon .
Xdaa<> long .
dZaZ<> lop #
UgZa<> lop .
jWYY<> lop a
fWaZ<> lose .
eXaZ<> lost .
WhYa<> lost on
gVaZ<> lot ,
Weaa<> lottery .
XeZa<> lua .
VhYa<> luc .
jUZX<> luc h
UhYa<> lunch .
Vfaa<> lunch ty
WfZa<> lung .
ViXa<> luon .
eYaZ<> luong ,
SjZa<> luong .
YfaY<> luong thang
XfXa<> luot .
WeZa<> lut .
SkXa<> ly .
cZaZ<> m #
WiYY<> m .
iVYZ<> ma .
Vgaa<> macbook .
WgYa<> made .
UiXa<> mai .
hWYY<> mai h
TjYa<> mam .
fZXa<> man .
fXaY<> man inch
WgYa<> mang .
fXaY<> march #
XeaZ<> march .
WfYa<> marketplace .
bdVb<> mat .
WfZa<> mattress .
ViXa<> mau .
iVYZ<> may .
fZaW<> may bo
eYaY<> may di
eZaY<> may ngay
hUZa<> may roi
XdZa<> mbb .
bcYa<> me ,
bZdY<> me .
VhZZ<> me and
XgZZ<> me at
YhWZ<> me for
WfYa<> me on
Weaa<> me this
VgZa<> me to
fVaa<> meant .
VhZa<> meo .
YeYa<> met .
Weaa<> meter .
TkXa<> mi .
UiZZ<> mi dua
Wfaa<> mia .
XiVb<> mieng .
WfZa<> milk .
YfYa<> mince .
TjYa<> minh .
WgYa<> minh thoi
fWaZ<> minus out
Xdaa<> missus .
ViXa<> ml .
UjYa<> mm .
Wfaa<> mo .
bfVZ<> moi .
Xeaa<> mom .
XgXa<> mon .
VhZa<> money .
WfYa<> monitor .
ZcZa<> month .
VgZa<> monthly .
XfZa<> months .
XfaY<> morning .
Wfaa<> mortgage .
WbhX<> mot .
WfZa<> mower .
ebYY<> mua .
iWaW<> mua cai
gXaX<> mua can
iYaT<> mua chi
caaX<> mua co
fZaW<> mua con
hWbX<> mua cp
XVah<> mua kg
Vgaa<> muc .
XfYa<> mui .
VhYa<> mum .
iWZX<> mung .
fWaZ<> mung moi
dZYa<> muoi .
Vfaa<> muon .
Vfaa<> muon mua
Wfaa<> my back
cZZa<> my for
eYZY<> my of
WfZZ<> myself .
VgYa<> n .
hUaY<> n d
Weaa<> na .
XfaZ<> nachos .
iYVZ<> nam .
TiYa<> nang .
WfZa<> nanh .
acXa<> nay .
dYaZ<> nay do
Xdaa<> needles .
fWaZ<> nem #
WgYa<> nen ,
WfZa<> nen .
WfZa<> net .
Ydaa<> netflix .
eYaZ<> new #
bcYZ<> new .
cZZa<> ngan .
fXaZ<> ngan ky
hZUa<> ngay .
gVaZ<> ngay thang
VgZa<> nghe .
WgXb<> nghi .
WfZa<> nghiep .
VhYa<> ngo .
dYZa<> ngoai .
fTfX<> nguoi ,
Rcha<> nguoi .
XeYa<> nguyen .
SjZa<> nha ,
ZdZa<> nha .
gXYZ<> nha nay
fXaY<> nhac h
nQYZ<> nham .
eZYa<> nhan .
bbYa<> nhap .
dZaY<> nhap thung
acZZ<> nhat .
gVaZ<> nhat tuoi
WfZZ<> nhau .
Weaa<> nhiet .
Vfaa<> nho .
iUaY<> nho gb
Wfaa<> nhot .
VgYb<> nhua .
gWaY<> nhua cai
Xdaa<> nhuom .
WgYa<> ni .
Xdaa<> night .
ViWb<> nights .
eXaZ<> no #
acaY<> no ,
faWa<> no .
gWZZ<> no paid
Wfaa<> noi ,
VgYa<> noi .
UiYa<> nong .
lQZZ<> nong do
XfZZ<> noodles .
WeZa<> nop .
iXXY<> not ,
pRWZ<> not .
fXZZ<> not for
fWZZ<> not so
fXZZ<> number ,
TjZZ<> nuoc .
YdZa<> nuoc thang
Xeaa<> nuong .
XXag<> o dem
fXZY<> of #
jVZY<> of ,
kXVY<> of .
gVZa<> of a
hTaa<> of for
Ydaa<> office .
UkYY<> oil .
fWZZ<> oil l
fYYZ<> old .
Vfaa<> om .
acYa<> on ,
bbYa<> on .
eXZa<> on th
aeWZ<> one .
WgYa<> ones .
UhZa<> ong .
XeYa<> onions .
Xdaa<> online .
ZeYa<> only .
fWaZ<> only more
jTYa<> oops not
Vfaa<> order .
UhZa<> out .
Vfaa<> out for
lSYZ<> over .
hUZZ<> over on
ZdZZ<> over this
XfYa<> overtime .
fWZZ<> p #
dZYa<> p .
ViXa<> pack .
Weaa<> package .
XeYa<> packs .
ViYa<> paid ,
TkYa<> paid .
UjYZ<> paid for
caZZ<> paid not
XgYY<> paper .
Xdaa<> paracetamol .
cbZZ<> parking .
VhYa<> part .
XeYa<> parts .
WfZa<> pass ,
VhZa<> pass .
gWaZ<> past .
UhZZ<> pay .
eYZZ<> pay for
Xdaa<> paycheck .
VgZa<> payment .
bcaX<> payment of
Xeaa<> payout .
YdZa<> payout for
WfYa<> pcs .
Xdaa<> pension .
XfZa<> people .
Xeaa<> permit .
WfZa<> petrol .
gVaZ<> phai ,
tMWZ<> phai .
fXZa<> phai dau
hUYa<> phai ma
WfYa<> phan .
Xdaa<> pharmacy .
Xeaa<> phat .
kTYa<> phe #
RlXa<> phe .
Tiaa<> phe dua
hXaX<> phe ly
gWZZ<> phi #
SkYa<> phi .
Xdaa<> phieu .
WhWa<> phim .
Vfaa<> phim chieu
UhZa<> pho ,
WfZa<> pho .
TjaZ<> pho dua
dYaa<> phone .
fXaZ<> phong #
adYa<> phong ,
cWeY<> phong .
dZaX<> phong la
dYaZ<> phong tra
eYaY<> phong tuan
WfaY<> photos .
Xeaa<> phu .
eYaY<> phu ngay
XgXa<> phuc .
WeZa<> phuong .
XeYa<> phut .
XfaY<> picks .
XeZa<> pie .
Xdaa<> pint .
XfXa<> pints .
dZaY<> pitch .
WgYa<> pizza .
XgYZ<> pk .
Ydaa<> place .
WgaY<> plasters .
Wfaa<> plate .
hVaY<> platform .
fWaZ<> plot b
Weaa<> plugs .
XeZa<> plumber .
acZZ<> plus for
XgaY<> plus tip
XfaY<> pot .
eYaY<> potatoes kg
XeZa<> prescription .
iWYZ<> pressure over
bcYZ<> price .
WfYa<> prize .
gYZX<> pump .
jVYY<> put .
gWZZ<> put for
TkZY<> put in
Vfaa<> put on
dZaY<> q #
jVaW<> q .
SkZa<> qua .
jSaa<> qua chua
Ugaa<> qua tuan
dZZZ<> quan ,
caXa<> quan .
Weaa<> quarterly .
Weaa<> quat .
UgaZ<> quay .
UiXb<> que .
Wfaa<> quoc .
Weaa<> quolo .
gUaa<> quoted for
fZaW<> quy #
Xdaa<> quy ,
jWYX<> quy .
XgXa<> quyen .
RlZZ<> r .
UiYa<> ra .
Weaa<> rac .
WgaY<> raffle .
Vgaa<> ram .
fWaZ<> ram gb
XeZa<> ramen .
WgYb<> ran .
WfZZ<> rang ,
WgYa<> rang .
XeZa<> rau ,
UhZa<> rau .
UhaZ<> rau dua
VgYa<> read .
Xeaa<> rebate .
Vfaa<> received .
Weaa<> recieved from
Weaa<> refunded .
Xdaa<> registration .
gXZY<> remove .
Thaa<> renewal .
VhZZ<> rent ,
Uhaa<> rent .
UhZZ<> rent a
Xeaa<> rent for
XgZY<> rent now
VhZZ<> rental .
WfZa<> repair .
Weaa<> resoled .
WgYa<> returned .
XfaY<> ribbon .
Xeaa<> robux .
ZdXa<> roi .
kSZa<> roi moi
Vgaa<> roll .
XeaY<> rolls .
fXYa<> room $
hVYZ<> room ,
caYZ<> room .
eXaZ<> room paid
WfYa<> round .
Xdaa<> royalties .
UjXa<> run .
XeZa<> ruoi .
Xeaa<> ruou .
ZeXa<> s .
eYaZ<> s of
iUYa<> sac #
Weaa<> sac .
Vgaa<> sach .
Xdaa<> salaries .
UhZa<> salary .
gWaY<> sale %
Vfaa<> sale .
Weaa<> sallary .
Ugaa<> salry .
eXaZ<> san #
UiYa<> san .
XfZZ<> sandwich .
UiXb<> sang .
ZXaf<> sang me
XfXb<> sanh .
XfZa<> sao .
VgZa<> sat .
Weaa<> saturday .
WhXa<> sau ,
UiYa<> sau .
fYaX<> sau thang
XeaZ<> sauce .
UiZa<> say .
dYaa<> says .
XfYa<> school .
XfYa<> scooter .
XfZZ<> screenwash .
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
Xeaa<> shift .
WgZY<> ship .
Weaa<> shirt .
XeaZ<> shoes (
WgZZ<> shoes .
Wfaa<> shopee .
SkZZ<> show .
WeZa<> show total
Weaa<> sim .
dXaa<> since may
fXaY<> sinh #
Weaa<> sinh .
ZeaY<> sinh may
Xdaa<> sister .
jVZX<> size #
gXaX<> size ,
fYaY<> size .
eYaZ<> size wellies
gXaX<> so #
ebZW<> so ,
geSX<> so .
TlYY<> so for
gXaX<> so to
WfZa<> so total
VhZY<> socks .
UkXa<> sold .
ZXdb<> sold jars
Weaa<> som .
VgZa<> son .
dZYa<> spent on
hVZZ<> spf #
WgaZ<> sponges .
Xeaa<> spotify .
hVZZ<> st #
ZdaY<> st .
XfZY<> stall .
XgYa<> stamps .
Wfaa<> station .
Wfaa<> stipend .
gXaX<> story tickets
Weaa<> strings .
Weaa<> strips .
XfYa<> stuff .
Vfaa<> su .
UhZZ<> sua .
gVaZ<> sua thanh
WhXb<> suat .
VgZa<> sub .
Weaa<> subs .
YfXb<> sugars .
Weaa<> suit .
Xdaa<> support .
Wfaa<> sv .
XfYa<> swimming .
gYaV<> t #
hYWY<> t .
Vfaa<> t tien
eWaa<> t tuan
UgZa<> ta .
WfZa<> tablets .
Wfaa<> tac .
Weaa<> tai .
XeaZ<> take off
TjYa<> tam .
caXb<> tan .
VgYa<> tap .
XfaZ<> tape .
Vgaa<> tat .
YeYa<> tau .
VgZa<> tax .
TiaZ<> taxi .
VhYa<> tay .
gVaY<> te #
WfYa<> te .
UiZZ<> tea .
Xeaa<> team .
dZYa<> ten .
Xeaa<> test ,
Wfaa<> test .
VgZa<> tet .
cbYa<> th .
Wfaa<> thai .
hXaX<> thang #
WhZX<> thang ,
iYWY<> thang .
fXaY<> thang :
fWYa<> thang am
fWZZ<> thang ban
hVaY<> thang chu
fWaa<> thang co
gWaX<> thang da
dYaY<> thang den
fWaZ<> thang gui
dXaa<> thang het
eWaa<> thang la
fWaa<> thang minh
fXaY<> thang nhan
gWZa<> thang sau
fVaa<> thang thu
hVaZ<> thang toi
dYaZ<> thang ve
fXaY<> thang voi
hXVa<> thanh .
SlZZ<> thanh nha
dXaa<> that ,
fWZZ<> that .
dXaa<> that off
eXaZ<> that out
cZaa<> that was
cZZa<> thats .
ZcZa<> thay .
iTZZ<> thay thanh
daXa<> the ,
lVWY<> the .
Tiaa<> the back
dXaa<> the before
gXWa<> the bus
Ugaa<> the chieu
iWYY<> the film
XceY<> the for
ZeZY<> the from
Vfaa<> the he
ZdZZ<> the i
hWZZ<> the nd
hXaW<> the of
XgaY<> the off
ZeYZ<> the one
gWZZ<> the rd
kTXa<> the show
iVZY<> the st
oSXX<> the th
dYZa<> the was
cZaZ<> the year
cbZX<> them ,
afXY<> them .
WhaX<> them chi
Vgaa<> them the
gZaW<> them tien
VgZa<> theo .
gXaX<> thg .
VgZa<> thi .
ZWae<> thiep cai
UiYa<> thieu .
WgZZ<> thing .
WfZa<> thit ,
Weaa<> thit .
aeXZ<> tho .
iUZZ<> thoai sale
kRaZ<> thoi .
Weaa<> thru .
hXaV<> thu #
bcYZ<> thu ,
gaWY<> thu .
fYaX<> thu la
hXaW<> thu luc
iUaZ<> thu tuan
eXZa<> thua .
WfZa<> thuat .
ZeXa<> thue .
eYaX<> thue ngay
VgYa<> thung .
iVYZ<> thung chai
gVaZ<> thung goi
dXaZ<> thuoc #
TiZa<> thuoc .
VgZa<> thuong .
VgZa<> ticket .
WjVa<> tickets .
dVfW<> tickets each
XYXi<> tickets x
Weaa<> tiem .
TiZa<> tien .
UjXa<> tieng .
Weaa<> tieu .
fXZZ<> till ,
Xeaa<> till .
WfZa<> time .
eZXa<> tin .
caZZ<> tinh .
UkZY<> tip .
XgZY<> tipped .
Wfaa<> tips .
Xeaa<> tithe .
Ycaa<> tncn .
ZhWY<> to ,
gaVa<> to .
hVXa<> to a
iUYa<> to from
eWaa<> to in
fXYa<> to th
WhXb<> toan .
UhZa<> toc .
WgXa<> today .
YYea<> today each
dbWa<> toi .
iWZX<> toi h
Xeaa<> toll .
VhYa<> tom .
eYaY<> tom thung
WgYa<> ton .
ZdYa<> tong .
Vfaa<> tonight .
WiYY<> took .
Weaa<> took for
Wfaa<> took in
daaY<> took off
cbYa<> total .
hZaV<> tour ngay
WhXa<> towels .
UhaZ<> tra ,
XgXa<> tra .
Weaa<> tra no
WhZY<> tra roi
WhZY<> tra tien
WhXa<> trai .
YdZa<> train .
UhZZ<> tram .
ViXa<> trang .
VgZa<> tre .
kRZa<> tren .
Weaa<> tri .
jYaT<> trieu nguoi
XfZa<> trinh .
Vfaa<> tro .
dcZW<> tro phong
hUZa<> trong .
fXZY<> trong nam
eWaZ<> trong thang
ViXa<> tru .
SjZZ<> trua #
UjaX<> trua ,
Wfaa<> trua .
XfZa<> truck .
UlVb<> trung .
hVaY<> trung qua
gVaZ<> trung vi
VhZa<> truoc ,
daXa<> truoc .
Vfaa<> truong .
lTWa<> tu .
eYaY<> tu h
TjYa<> tuan .
Weaa<> tuc .
ViXa<> tui .
UiYa<> tuoi .
Weaa<> tuong .
XgXa<> tuyp .
WfaZ<> tv ,
ViYa<> tv .
WfZa<> two .
fXaY<> u s
Weaa<> uber to
hUaa<> under .
TiZa<> ung .
VgZa<> unit .
gWZZ<> up %
SkZZ<> up .
cZZa<> up for
XeZa<> upstairs .
WgYa<> us .
Xeaa<> us for
VgZZ<> va .
Vfaa<> vai .
VfZa<> van .
eaYY<> vang .
WfZa<> vat .
UiZa<> vay .
VhZa<> ve ,
RlYa<> ve .
jUYZ<> ve khuyen
VhYa<> vi .
WeZa<> viec .
TkYa<> vien .
Vfaa<> viettel goi
Xdaa<> visa .
XfYa<> vit .
UhZa<> vo .
VgZa<> vo tien
YgXZ<> voi ,
ccWa<> voi .
cYaa<> voi ngoai
XfYa<> von .
Xdaa<> vot .
WfZa<> vu .
Xeaa<> vuon .
Weaa<> vy .
XfXa<> w .
Weaa<> wage .
VhZa<> wages .
Xdaa<> wallet .
gVZZ<> want for
XeaZ<> wanted for
gVZZ<> wants for
gWYa<> was )
ZfXY<> was ,
dbWZ<> was .
WgZa<> was and
fXaY<> was days
ZiXX<> was each
YeZY<> was for
TjZa<> was i
gVZZ<> was last
eYaY<> was lessons
hXaW<> was nights
YeZZ<> was no
UkZY<> was not
Vfaa<> was sorry
Vfaa<> was the
Vfaa<> was they
VhZa<> was with
WgaZ<> wash .
VfZa<> watch .
caZZ<> water ,
UiZZ<> water .
WeaZ<> water internet
VgZa<> wave .
Vfaa<> wedding .
VgZa<> week .
Vgaa<> weekend .
XfYa<> weeks .
gVYa<> were )
UhZa<> were .
hbWW<> were each
bbZY<> were not
dZaY<> whey lbs
Xeaa<> white .
WfZa<> wifi .
bbYa<> win .
WfZZ<> wine .
WgaY<> wipes .
WgZZ<> with .
gWbX<> with sugars
WfYa<> wks .
eYXa<> won .
WfaZ<> won at
Vfaa<> won in
bcXZ<> won on
VgYa<> work .
iVZY<> wrote .
mWUY<> x #
aXYf<> x ,
SIom<> x .
oWVV<> x =
eXYc<> x and
WZZg<> x at
gZYX<> x cm
hZYX<> x x
VgZa<> xa .
Wfaa<> xam .
VgYa<> xang ,
acYa<> xang .
WhWa<> xang di
hWaX<> xang lit
Vfaa<> xanh .
VhYa<> xe ,
RkZa<> xe .
fWaZ<> xe banh
hVaY<> xe cho
dYaZ<> xe gac
gXaX<> xe lo
hXaW<> xe ngay
fWaa<> xem khoan
Weaa<> xeo .
Xeaa<> xi .
WeZa<> xin .
WfZa<> xl .
jWZW<> xoa .
iWZX<> xoa cai
SjZa<> xoa di
fVaa<> xoa khoan
Xdaa<> xoay .
Weaa<> xoi .
Weaa<> xom .
UhZa<> xuong .
Weaa<> y .
Weaa<> year .
Wfaa<> zorblax .
VPme<@
Tfac<@alcohol and going out
fcVY<@asking
XgdU<@baby things
SjZZ<@benefits and allowances
beUb<@bills phone and internet
bYYc<@buying
XecX<@car fuel and parts
ahWX<@clothes and shoes
lUTd<@correcting
XkaU<@cosmetics and hair
YlWV<@drinks
cdWZ<@electronics
abbY<@family
cZZa<@feelings and greetings
ShbZ<@friends and flatmates
ZeeT<@games music and films
XeXd<@gifts and occasions
WfcX<@groceries
caZY<@health and units
YeXb<@hobbies and garden
YfaY<@household things
YhaV<@insurance taxes and fees
bcWb<@loans and debts
WkXW<@meals and snacks
agbT<@medicine and doctors
YecW<@people and firms that pay
XeaZ<@people one pays
VdZd<@pets
bfYX<@places
ddXX<@refunds and paybacks
ahXW<@religion and donations
ZcWd<@rent and housing
afVb<@repairs and services
ddXW<@savings and investments
VfZb<@school and books
ZiWY<@shops and brands
ZfYY<@sports
XiYX<@subscriptions
eYYa<@times and dates
deWX<@tools and materials
Vfaa<@transport
ZfaX<@travel
YgXZ<@wages and income
ebYW<@weather and sport results
fXUe<@wishing and planning
Vdac<@work done for others
gcZS<a
iVYZ<abou*
iVYZ<about
jSaa<abov*
iSaa<above
XeZa<acco*
XeZa<accountant
eYaZ<actu*
dZaZ<actually
ViZY<add
WeZa<adob*
WfZa<adobe
VeXe<ads
iWZX<adul*
hWZX<adults
bfYW<afte*
ceYW<after
XfXb<agai*
XfXb<again
adZX<agen*
bcZY<agency
YcaZ<agent
adaY<airb*
adaY<airbnb
XfZZ<airp*
WfZZ<airport
eaYX<albu*
eaYX<album
dXYc<all
Uhaa<allo*
Vgaa<allowance
WeXd<alte*
ebXZ<am
cYaa<amaz*
cYaa<amazon
dfXU<an
ejVS<and
kVZW<anh
bfZW<anot*
afZW<another
ZfYX<anti*
adaX<antibiotics
jXXX<ao
cYaZ<ap
WfZa<appl*
bcZY<apro*
YdZa<apron
XgZY<aqua*
XgZY<aquarium
dXVf<are
YfZY<arri*
XdZa<arrival
Xdaa<arrived
gWZY<as
hTaa<aski*
hTaa<asking
ccZY<asse*
cbZY<assessment
dDmi<at
ebYX<audi*
Xdaa<auto
iaYV<b
aaeW<ba
Wfaa<baby
YXZg<baby*
aWZe<babysitter
eaaW<bac
YhXZ<back
YcaZ<back*
XhYY<bag
ZgXX<bags
SXfg<bai
ZeZX<bake*
WgZZ<bakery
caZa<bala*
WgYa<bale*
XhZX<ball*
WhaX<balloons
XeZa<balls
dbYX<bam
eUdZ<ban
ZdZY<band
XhYY<band*
YfZY<bands
beZW<bang
faYX<banh
XfXa<bank
Sfea<bao
ViYa<bap
aeYY<bar
WfZa<barb*
WfZa<barber
Weaa<bask*
WgXa<bat
YfZY<batt*
XfZa<batteries
ZcaY<battery
bbaX<bau
cYdW<bay
dZaY<bbq
gXcV<be
YfYZ<bean*
acYa<beans
XfYa<bed
ZcaZ<been
XeeV<beer
WgZZ<belt
acZZ<ben
iWYZ<benc*
gXYZ<bench
WfaZ<bene*
WfaZ<benefit
fXZY<benh
ZXZf<bep
jVaX<betw*
jVaX<between
gWaY<bhxh
UjXa<bi
ZiXV<bia
fYXa<bib
UiXa<bich
ZgYY<bien
ZeZZ<bieu
fXaY<big
VhZZ<bike
YfYZ<bill
XeZa<bill*
XfZa<bills
VhaX<bim
eaZY<bin
Zcaa<bing*
Zcaa<bingo
XaXg<binh
aYeZ<bird*
aXfY<birds
Weaa<birt*
bcZY<biry*
bcZY<biryani
acZZ<bisc*
XeZa<biscuits
XfYa<bit
Xdaa<bitc*
Xeaa<bitcoin
daZY<blac*
XceX<blad*
XddX<blades
XfZa<blea*
XeZa<bleach
dbYX<bloc*
hWZX<block
gcWW<bo
VgaZ<boa
WfZa<boat
Weaa<boba
VdYe<boi
YeaZ<bom
bdZX<bon
agYX<bong
WfaZ<bonu*
WfaZ<bonus
YgYX<book
ZfYY<book*
XeZa<books
Ubcd<boot*
WXde<bootcamp
YfYa<boots
fWaa<borr*
XgXa<boss
lWYV<bot
ZgXY<bott*
XgYZ<bottle
XfYa<bottles
aaWe<boug*
aZWe<bought
UiYZ<bowl
WgYa<box
Vbfa<boxe*
Vbea<boxes
Wfaa<boy
XcYe<boys
Weaa<bran*
SfhW<brea*
SehX<bread
XgYZ<breakfast
WgYa<broa*
WfZa<broadband
WbfZ<brou*
VbfZ<brought
XfZZ<brow*
XeZa<brun*
XeZa<brunch
XfZZ<brus*
XgZZ<brushes
fXZa<btc
jUXa<bu
kVXY<bua
WhYY<buck*
WgZY<bucket
daXZ<buff*
eaXa<buffet
Vfaa<bui
WiYY<bulb
aXYe<bulb*
aXYe<bulbs
YfZY<bull
ZeYZ<bun
WfaZ<buns
ZYhW<buoi
WfYa<burg*
WfZa<burger
dgXV<bus
XfaY<busk*
gXZY<bust
bdZX<but
ZeYY<butc*
aeYY<butcher
YfZY<butt*
bcZY<butter
adYZ<buy
cbaX<buyt
iZXW<by
ZfYY<c
hcVV<ca
WjYX<cab
dWeW<cabi*
dWfX<cabin
bcZY<cabl*
ZdZZ<cable
caaY<cables
ZeaX<cafe
ZXad<cai
YgYY<cake
Weaa<call*
XeYa<calp*
XfYa<calpol
WYdd<calv*
WYde<calves
ZhZV<cam
afZV<came
WfZa<camp
WfZZ<camp*
fcWW<can
VgdW<cand*
WddX<candles
XgZY<canh
cZaZ<cani*
cZaZ<canin
ccZX<canv*
iWYY<cao
iZYW<cap
XgZY<car
XhYX<card
beYY<card*
bdYY<cards
WfaZ<carr*
WgaZ<carrots
YbYe<cart*
ZXae<cartridges
ViZY<case
WgYZ<cash
XeZa<cash*
VfZa<cashback
deaT<cat
bfXX<cau
YeVd<cay
WfZa<cent*
XaZd<cert*
Xdaa<certificate
afXZ<cf
XiZX<cha
cbZY<chac
XgYZ<chai
XhYY<chai*
ZdZY<chain
VhYa<chair
XfZZ<chal*
WdYc<chan
ZgXY<chan*
adYZ<chanh
ccYY<char*
adZY<charge
Vgaa<charged
Weaa<charges
WhaX<chau
ebYW<chay
beZW<che
YdZZ<chec*
XgYZ<chee*
XgYZ<cheese
ZeZZ<chem*
adYZ<chemist
WiWa<chen
Xdaa<cheq*
Xdaa<cheque
dacV<chi
deWW<chia
faYX<chic*
adYZ<chicken
afWa<chie*
XeYa<chiec
Weaa<chien
beWZ<chieu
WaeZ<chil*
Xeaa<chim
XfZZ<chin*
XfYZ<chip*
YeYa<chippy
XfZa<chips
bdWZ<chiu
YbWe<cho
XfYa<choc*
XfYa<chocolate
beZW<choi
aeYY<chon*
aeYY<chong
ZeaX<chot
Vgaa<chri*
iYYX<chu
aeYX<chua
WfZa<chuc
dcbV<chun*
cccV<chung
YcWe<chuo*
XgXa<chuoi
aWae<chuong
ZaeX<chuy*
ZaeX<chuyen
WhZZ<cine*
WgZZ<cinema
XfZZ<city
UkYZ<ck
WhYZ<clam*
ZcWd<clas*
ZbXc<class
adWa<clea*
eaaW<clean
ZbXc<cleaned
ZeZY<cleaner
ZdZZ<cleared
fZXZ<clip
ZdZa<clos*
WeZa<close
Vdca<club
ViXa<cm
jbUV<co
WdYd<coac*
VhZY<coat
UlXZ<coc
WhYZ<cock*
jVYZ<code
YjWX<coff*
XjXX<coffee
bdXZ<coffees
WhZY<coke
ThVe<coll*
VeXe<collected
eYYZ<colo*
dYYa<colour
XdVe<com
cZaZ<comb*
ZeaX<comm*
acaX<commission
Weaa<company
aaYc<con
faYY<conc*
WfZa<concert
bcXa<cond*
YchT<cong
Wfaa<cons*
UiYa<cont*
Vfaa<contribution
gVaa<conv*
VhZZ<copa*
VhZZ<copay
VgYa<copi*
fYZY<copp*
fYZY<copper
YdaZ<cors*
YcaZ<corsa
dYZa<cost
eaZW<cost*
ebZV<costco
WhYZ<cot
cdXY<coun*
WgYa<coup*
abWd<cour*
abXd<course
fZYY<cove*
dZZZ<cover
fYZY<covered
Ycaa<crac*
Ycaa<crackers
YiXX<crea*
WhYY<cream
XfZY<creams
daYZ<creatine
UhYa<cred*
XeZa<credit
Weaa<credited
XeZa<crew
WfZZ<crib
XfaY<cris*
XfaY<crisps
WgZa<croi*
dXaa<cros*
dYaa<cross
bcYZ<ct
VfZa<cty
bdXY<cu
iSeW<cua
afYX<cuc
WgaY<cung
ZfXZ<cuoc
ceYW<cuoi
aeWa<cuon
XgYa<cupc*
Xdaa<curr*
Xdaa<curry
WgYZ<curt*
ZeYY<cust*
daYZ<cut
daYY<d
bgXX<da
eZZY<dac
Vgaa<dad
haXX<dai
bfYX<dam
agXX<dan
gYXZ<dang
fZZY<danh
ZXjW<dao
ZeZY<dap
bYXd<dat
ddXX<dau
fbXW<day
VhXa<days
adVc<dc
jVYY<de
gXZZ<dead*
fXZZ<deadline
VgZa<deal
caZY<dele*
cbZY<delete
ZbeW<deli*
ahXW<dem
YhYW<den
beZX<dep
TidW<depo*
TjaY<deposit
WfZa<desk
fXXb<di
dbZX<dia
hWaY<dich
ZcXd<did
hYZX<diem
cfWX<dien
ZfXZ<dies*
YfYZ<diesel
XeaZ<dieu
acaY<dinh
afYX<dinn*
beYX<dinner
Xdaa<dinners
Weaa<dist*
Ycaa<distribution
VgZa<divi*
WfZa<dividend
Wfaa<dividends
cXba<do
gYZW<doan
cYaa<doc
fXaY<does
XhZX<dog
haVY<doi
ceXW<don
XhZX<dona*
Weaa<donated
VgZa<donation
eZYZ<done
baeW<dong
aeYY<door
WgYa<door*
icYS<dot
WfZa<down
fWaa<dril*
eXaa<drill
cbYZ<drin*
bbYZ<drinks
VdeY<driv*
fYZY<drop
VgZa<drop*
Wfaa<dropped
ZeYZ<drye*
ZfYZ<dryer
Weaa<dt
deYV<du
dUbc<dua
gZZX<duc
gWZY<due
VgaZ<dues
UhZa<dui
iZXX<dung
ZbZc<duoc
iUZZ<duoi
bdZW<duon*
cdZW<duong
afZW<e
ddXY<each
ccXY<earn*
ZgXY<earned
ZcaZ<eats
WfZa<ech
ZZZd<edit*
aXad<editor
XgZY<egg
VlYX<eggs
XeZa<elec
TjYZ<elec*
WgZa<electric
WfZa<electricity
XeZa<elev*
XeZa<eleven
eYZZ<elix*
eYZZ<elixir
XbfX<em
dZZZ<engl*
SiWe<entr*
SjWe<entry
WeZa<enve*
Weaa<envelope
eXaZ<euro
bXeZ<even*
caaY<ever*
bcZY<exam
gVZa<expe*
ViYa<extr*
VhYa<extra
WfaZ<eyeb*
XfaZ<eyebrows
iVZY<f
XfZY<fair
Wfaa<fami*
Wfaa<family
fZXZ<fb
ZiYV<feb
WkXX<fee
WfZa<feed
Vgaa<fees
WgYZ<felt
ccYX<ferr*
ccYY<ferry
VaiY<film
VgaZ<filt*
VgaZ<filter
ZgYX<fina*
aeYX<finally
Xeaa<finance
UiZZ<fine
bdZW<fire*
dZZY<firs*
dZZY<first
Ycaa<fish
ZgYX<fitt*
WgZZ<fitting
WeZa<flak*
Xeaa<flakes
YeZY<flas*
iYZV<flat
cZaZ<flat*
YgYY<flig*
WgZZ<flight
bdYY<flights
aeYX<flou*
aeYY<flour
WhZY<flow*
WhZY<flowers
cbYZ<flye*
daYZ<flyers
WhYZ<foam
eaYY<food
caYZ<foot*
cZUf<for
acYa<form*
XeaZ<foun*
XeaZ<found
eZaY<fpt
WgZZ<fri
fXZZ<frid*
dZZZ<friday
WhYZ<frie*
WfaZ<fries
pPbV<from
aeYY<fuel
XeZa<full
Vgaa<fund
cdWY<g
dZVd<ga
eXaZ<gach
XgYZ<gai
XZeZ<gall*
YfYa<game
aeXZ<game*
beXY<games
ccZX<gao
XddX<gara*
XceX<garage
ceXY<gas
jVXZ<gate
SmXZ<gave
Xdaa<gay
beWa<gb
WgZZ<gel
iXXY<get
bgXW<ghe
lWWX<ghi
jXUZ<gia
iXaV<giai
kSaY<giam
ccaX<gian*
ccaX<giang
fZYY<giao
cbZY<giat
faYX<giay
fXaZ<gien*
fXaZ<gieng
WfaZ<gift
WiYY<gig
hZXX<gio
Xdaa<gioi
fYaX<gion*
gXaX<giong
Xeaa<girl
Xada<girl*
Xbda<girls
VaZg<giu
iXZW<gium
fWaZ<giuo*
gWaZ<giuong
YfZY<give
UhZZ<give*
Vfaa<given
bdZX<glas*
YeZZ<glasses
WfaZ<glaz*
ViaX<glov*
ViaX<gloves
ViZX<glue
ZfZX<go
gXXZ<goc
WfYa<gogg*
WfYa<goggles
gdWV<goi
dWeX<golf
adaW<gom
faWZ<gop
adZZ<got
WeZa<gown
ccZY<grab
bdYY<grad*
Tcfa<gran*
Xeaa<grant
Weaa<grav*
Weaa<grave
WhZY<grea*
XfZZ<grease
WgYa<groc*
WgYa<groceries
WgYa<groo*
YgZX<grou*
Wada<gues*
Xada<guests
ceXX<gui
adYY<guid*
adYY<guide
aeZX<guit*
aeZX<guitar
XfYa<gumt*
WgYa<gumtree
cbYY<gun
VhZa<gung
YeZY<guy
XfYa<guys
ceXX<gym
lYTY<h
ViXb<ha
dcYX<had
ecXW<hai
ZYgY<hair
VhYa<hair*
VhYa<haircut
adYZ<half
WfZa<hall
Vfaa<hall*
ZeYZ<hamm*
ZeYZ<hammer
ceZV<han
VjXY<hand
ZfXZ<hand*
dbaW<hang
XiWa<hanh
hUZZ<has
WiYY<hat
ZdaY<haul
bdYZ<have
gVWd<hay
aeYY<he
UgXe<head*
WfZa<headshots
cbZY<heat*
ZcYb<hem
eaYX<hen
WcXf<heo
YedV<her
iVYZ<here
bfWY<het
XgZX<hiem
gXXZ<hieu
bcaX<high*
YdaZ<highland
WiXZ<him
fcXW<hinh
iVYa<hip
ZhYV<hire
ebYY<his
ccZY<hit
cdYX<hive
ZbVf<ho
fVVf<hoa
WgZZ<hoan
ceZV<hoc
gYZX<hoi
qQXX<hom
ZeYY<home
Vgaa<home*
Vgaa<homestay
aYgW<hone*
aYgW<honey
dbXZ<hong
bZeW<hop
XhZX<host*
bcaY<hostel
VhaZ<hosting
TgeY<hote*
TgdY<hotel
cbXa<hour
YbWf<hour*
YbWf<hours
UfXd<hous*
WgZZ<house
WfZa<hpg
bfWZ<hrs
daXa<hu
VhZa<hue
Vfaa<hui
ZdZZ<huon*
adZZ<huong
XgZY<hut
Ycaa<huu
aeZY<huye*
bdZY<huyen
bdZX<huyn*
bdZX<huynh
ZeaX<ice
kSZZ<im
ibXV<in
faVa<inch
WgZa<inco*
WgZZ<income
ZeZZ<ink
XgYZ<insp*
XgYZ<inspection
YfYY<inst*
adYY<instalment
UiYa<insu*
UiYa<insurance
VjYY<inte*
VgZa<interest
ZeZY<internet
cZaa<into
lTZX<invo*
kTaX<invoice
fWaY<ip
jUaX<ipho*
kUaW<iphone
cZaa<iron
iXaU<is
WfZa<isa
ceWX<it
agXX<its
ViZY<jack*
ViZY<jacket
daZY<jam
XfZZ<jar
YcWe<jars
XfYa<jean
daYZ<job
WgZZ<juic*
WgZZ<juice
Xdaa<july
adZY<jump*
VhZZ<jumper
daZY<june
dYaZ<just
gaZV<k
WfdW<kara*
XceX<karaoke
daaY<ke
XfZZ<keba*
XgZY<kebab
YcXd<kem
bdZX<keo
eYYa<kep
gXZY<kept
ZeXa<ket
ZdZZ<kett*
WfZZ<kettle
ZdZZ<keyb*
ZdZZ<keyboard
WkWY<kg
WgYa<khac
ebZW<khac*
dcZW<khach
caYa<kham
eZZY<khau
gZYY<kho
bfYX<khoa
eaWZ<khoa*
Weaa<khoac
fZXZ<khoan
VgYa<khoang
YfZY<khoi
Wfaa<khon*
Vfaa<khong
afWa<khop
beZV<ki
YeZY<kid
ZbYb<kids
XgZX<kiem
daZZ<kieu
YddW<kim
fZYY<kinh
WhZY<kit
WfZa<kitc*
WfZa<kitchen
iYXX<km
adZY<knoc*
cbZY<knocked
XfaY<komb*
XfaY<kombucha
XfaY<ktx
fdVW<ky
agWY<l
chVW<la
VdYd<labo*
UiaZ<lac
XfZa<lad
Vacd<lady
deWX<lai
deYV<lam
ZgYY<lamp
Xbcb<lan
aYeX<land*
WbfY<landed
cfXV<lang
dcYW<lanh
YgaW<lao
ZgZW<lap
dYZZ<lapt*
dYZZ<laptop
XfZZ<lash*
XfZZ<lashes
lOZc<last
eWdW<lat
Wfaa<latt*
Weaa<latte
ddYV<lau
YiYX<laun*
adaX<laundromat
XhZX<laundry
WdWf<lay
dcXY<lb
XfZa<lbs
iYYW<le
WhZY<lead
gYYX<leav*
aeZX<leave
gXYZ<leaves
eXaY<led
TkZX<left
eXaa<lego
WgZZ<lemo*
kYVX<len
bYXe<leng*
ZcZZ<lens*
acZZ<lenses
Vfaa<leo
WcXe<less*
WdYd<lesson
aYZc<lessons
iWaW<leve*
iWaW<level
UiZZ<lice*
UhZa<licence
aeYY<lich
XeZa<lidl
eXYa<lids
XgXa<lien
adYZ<lieu
beYX<ligh*
WiZX<light
YdaZ<lightroom
kUXZ<like
WcfY<lime*
VdeY<limes
Weaa<limi*
Weaa<limit
XeZa<line
UhaZ<list
YhVZ<lit
Ucea<litr*
Vbfa<litres
YhZW<litt*
XiZW<litter
ebZW<live
aeZY<live*
jYWX<lo
VfaZ<loa
bcYZ<load
VeWf<loc
bcaY<lock*
bcaY<locker
XbZd<logs
ZgXY<loi
TiZa<lol
gcWW<lon
YagW<long
gdYU<lop
eXaZ<lose
bdYY<lost
fZXZ<lot
XgaY<lott*
Vfaa<lottery
bdYY<lua
gbYW<luc
VfXd<lunc*
XhYY<lunch
VhYa<lung
XZae<luoi
dZVe<luon
abXc<luon*
abXd<luong
YfXa<luot
adZY<lut
dYaZ<luu
edWX<ly
cgXV<m
hZWY<ma
Vgaa<macb*
Ugaa<macbook
ZdZa<mach*
ZcZa<machine
YhXZ<made
cZZa<magn*
aWdc<mai
beXY<make*
cdXY<makes
bdXZ<mam
XeZa<mama
ddWY<man
dcYY<mang
ZeaX<marc*
aeaX<march
ZbXd<mark*
ZZYe<market
WgYa<marketplace
agXW<mat
bdYY<matt*
bdYY<mattress
gaXX<mau
fUXe<may
Xdaa<mbb
YfcW<me
dYZa<mean*
cZZa<meant
WhZY<meat
ZfZY<medi*
gXYZ<meet*
fYYZ<meo
XgYZ<merc*
ddYW<met
WfZa<mete*
WfZa<meter
WcdY<metr*
WfeW<mi
ZfYZ<mia
XeZa<micr*
cZaZ<mien
WbeZ<mien*
XbeZ<mieng
dcZW<mile*
cbZY<miles
gYaX<milestone
XdXd<milk
XdYb<milk*
bYZc<milker
YfYa<minc*
YfYa<mince
bcYZ<mine
dbYZ<minh
hVZY<minu*
hVZY<minus
Xdaa<missus
adXa<ml
ZfXZ<mm
WhYZ<mo
bbZY<moc
gcVX<moi
YeaY<mom
ZgXZ<mon
gVZZ<mond*
gVaZ<monday
UhXb<mone*
VhXc<money
afZW<mong
XfYa<moni*
XfYa<monitor
ZeYZ<mons*
beXY<mont*
bdYY<month
VgYa<months
XfaY<morn*
XfaY<morning
Vgaa<mort*
Vfaa<mortgage
WcgW<mot
caaZ<moto*
cZaZ<motor
Vfaa<move*
WeYc<mowe*
ZfZX<mower
bYXe<mua
bfYX<muc
YdZa<muff*
XeZa<muffin
dcXY<mui
VgZa<mum
nUYV<mung
bcXa<muoi
RjYc<muon
YgZY<muon*
YgZY<muong
XfYa<muse*
XfYa<museum
edYW<my
WfZZ<myse*
WfZZ<myself
deZV<n
WgYZ<na
XfaZ<nach*
XfaZ<nachos
WgZY<nail*
WgZY<nails
iaVY<nam
YdaY<nan
gYXZ<nang
WfZa<nanh
acaY<nap
WgZZ<napp*
WgZZ<nappies
fcXW<nay
adZY<nc
jUaX<need
WhZX<need*
XgZY<needed
WgaZ<needles
dbaW<neig*
Xeaa<neighbour
fYaX<neighbours
gXaY<nem
UkWa<nen
WhZZ<net
Xeaa<netf*
Xeaa<netflix
ebYX<new
aeXZ<ng
gaZW<ngan
fWZa<ngan*
fWZa<ngang
mXVW<ngay
fYYZ<nghe
daaX<nghe*
caaX<ngheo
efWV<nghi
cdZX<nghi*
YeZa<nghiep
YgYY<ngo
ecWY<ngoa*
ecWY<ngoai
caZa<ngot
iWZX<ngu
dbaX<ngua
XYdc<nguo*
XXdc<nguoi
ZfXY<nguy*
ZfXY<nguyen
YcYc<nha
gWZY<nhac
gTXe<nham
bdXY<nhan
cbZZ<nhan*
iZYV<nhap
ebZV<nhat
VeYd<nhau
bbaY<nhay
WfZZ<nhi
eaYZ<nhie*
ZdaY<nhiet
hUaZ<nhieu
ccZW<nho
ZeZY<nhot
ddYW<nhua
XeZa<nhuo*
Xdaa<nhuom
fZXZ<ni
Xeaa<niec*
Xeaa<niece
UfeX<nigh*
ViYZ<night
Ubea<nights
haWX<no
WkZV<noi
WhYa<non
iUYZ<nong
ZeZZ<nood*
ZdZY<noodles
YfYZ<nop
qRVY<not
Weaa<note
bcYY<now
WaZf<nu
YeZa<nua
kVYX<numb*
kVYX<number
bfYV<nuoc
bdYX<nuon*
beYX<nuong
acaZ<nurs*
acaZ<nursery
dZZZ<nuts
bYXf<o
UhaZ<oc
nRTc<of
ZgYY<off
hWYa<offe*
gWYa<offering
TgXd<offi*
UfXd<office
agXX<oil
hYYX<old
dbZX<om
iTUf<on
beWZ<one
WgYa<ones
dfWW<ong
bdXZ<onio*
aeXZ<onions
WeXc<onli*
XeXc<online
ecXX<only
gXYZ<oops
VgZZ<op
cZZa<or
hXYY<orde*
fXZZ<order
ZaeX<ot
fYYY<othe*
fYYY<other
abWe<out
lTYX<over
WdYd<over*
XcYe<overtime
eaYY<p
VjXa<pack
aeXZ<pack*
Wfaa<package
YeYa<packs
WhZZ<pads
WfZa<paid
afYX<pain*
adZY<paint
WecY<pair*
WedY<pairs
bcZX<pana*
bcZX<panadol
ViYa<pane*
WfZa<panel
aeXY<pape*
cdXY<paper
Xeaa<para*
Xeaa<paracetamol
XfZa<parc*
ZeYY<park
ZhXX<park*
agYX<parking
YgYY<part
WiXZ<part*
WgYa<parts
XfYa<party
VlWY<pass
UfcZ<pass*
iVZZ<past
acaZ<past*
VZag<pate
VfZa<patr*
Ycaa<patreon
faXX<pay
XdZa<payc*
XdZa<paycheck
XiZX<paym*
YhZX<payment
VgZa<payo*
VgZa<payout
eUXf<pays
WgYa<pcs
caaZ<pellets
WfZa<pens
Xeaa<pens*
Weaa<pension
XbYf<peop*
XbXf<people
WfZa<perm*
WfZa<permit
bcYZ<pers*
aeXZ<petr*
WhYY<petrol
fXYa<ph
bdZX<pha
tMVZ<phai
eZYZ<phan
YeZY<phao
bcaY<phar*
acaY<pharmacy
ViZY<phat
cdXY<phe
iXYY<phi
cbaX<phie*
bbaY<phieu
afXZ<phim
XhZX<pho
eYdV<phon*
ZdZZ<phone
fYdV<phong
beZW<phot*
ZdaY<photo
VhZY<photos
aeZX<phu
aeYY<phuc
afYX<phuo*
YfYY<phuong
WgYa<phut
ZeZY<pick*
XfaY<picks
WfZa<pie
YgYZ<piec*
ZeYZ<piece
WfZa<pier*
bdZX<pill*
dbZW<pin
WgYa<pint
XfXa<pint*
XfXa<pints
ceXY<pitc*
cdXY<pitch
agXY<pizz*
agXY<pizza
XgYZ<pk
Weaa<plac*
Weaa<place
UgXd<plan*
ZgYY<plas*
WgaY<plasters
bZeW<plat*
WgZZ<plate
iVaY<platform
YcdX<play
eXaZ<plot
caaY<plug*
VgZa<plum*
WfZa<plumber
YjYV<plus
dZYZ<pm
YfZZ<pole
WhYZ<poli*
XhYZ<polish
YeZZ<pood*
ZeZZ<poodle
XfYa<popc*
XfZa<popcorn
ebWZ<port
Vccb<port*
XfZZ<post
YdXd<post*
bbZY<postage
WfaY<pot
caaY<pota*
dYaY<potatoes
ZdYZ<powd*
acYZ<powder
XeZa<powe*
XeZa<power
YdZa<prem*
XdZa<premium
aadX<pres*
Waea<prescription
iWYZ<pressure
WeZa<pret
eaYZ<pric*
daYZ<price
ZgYX<prin*
adaX<printing
WgYa<priz*
WgYa<prize
fZXZ<pro
ZeZY<prot*
jVaW<ps
WaZf<pub
gYZX<pump
fbXW<put
bcYa<pv
mUZV<q
fbWY<qua
gbXW<quan
ecZV<quan*
ecZV<quang
Vfaa<quar*
Wfaa<quarterly
XgZX<quat
XfZZ<quay
dcWZ<que
cbaX<quet
aYeZ<quoc
Weaa<quol*
Weaa<quolo
iTZa<quot*
iTaa<quoted
kXZU<quy
XgXa<quye*
XgXa<quyen
ahXW<r
ahXW<ra
VcfY<rac
ZeZY<rach
WfZZ<radi*
WfZZ<radio
YgZW<raff*
YhZW<raffle
bcZY<ram
ZeYY<rame*
ZeYY<ramen
fYYZ<ran
TlYZ<rang
XceX<rate
TjZZ<rau
XgaY<ray
bcXZ<read
XeZa<reba*
XeZa<rebate
bdXZ<rece*
Vfaa<received
WhYa<recert
Wfaa<reci*
Wfaa<recieved
Wfaa<reco*
YeaY<redb*
YeaY<redbull
Vfaa<refr*
Wfaa<refresher
ZfZX<refu*
XgZY<refunded
VgZa<regi*
VgZa<registration
acaY<rego
bcZY<remo*
daZY<remove
cbYZ<rene*
daYZ<renewal
RkXb<rent
bdZY<rent*
bdYY<rental
WhZY<repa*
VhYa<repair
WfaZ<reso*
WfaZ<resoled
VgZZ<rest*
Weaa<restock
XiYX<retu*
ZhYX<returned
hWaX<revi*
hWZY<ri
XfaZ<ribb*
XfaY<ribbon
YgXZ<rice
WgYa<ride*
bbYa<rien*
caZa<rieng
UcZf<rieu
eZZZ<robu*
cZaa<robux
kVXZ<roi
XgYZ<roll
UkYX<roll*
WhZY<rollers
WgZY<rolls
YeaY<rom
kXXW<room
VhZZ<rope
XgZY<roun*
XgYZ<round
gWZZ<rout*
gXZZ<route
Weaa<roya*
Xeaa<royalties
WgZY<rubb*
dcXY<rug
UjXa<run
acaY<rung
YgaX<ruoc
ZeYZ<ruoi
Weaa<ruou
fdWW<s
gXYZ<sac
ccZY<sach
gWYZ<said
TiZa<sala*
Xdaa<salad
Ydaa<salaries
TiZa<salary
hXZX<sale
ZfZX<sale*
ZfZX<sales
Weaa<sall*
Xeaa<sallary
Weaa<salo*
Ugaa<salr*
Ugaa<salry
XfaY<salt
cZZZ<sam
ZcaZ<sams
fdYU<san
cdXY<sand*
WhYZ<sandwich
WhVc<sang
XfXb<sanh
aeYY<sao
WgWc<sat
YeYa<satu*
YeYa<saturday
ceWX<sau
WgZZ<sauc*
WgZZ<sauce
XaeZ<saus*
gWZZ<save
dbYY<save*
Wfaa<savi*
Vgaa<savings
bdYY<say
iWXY<says
WcdZ<scar*
WfZa<sche*
Weaa<scheme
Ubbd<scho*
Vacd<school
XaeZ<scoo*
YZeZ<scooter
ViZY<scra*
ddYX<scre*
gWaY<screen
XfZZ<screenwash
Vfaa<seas*
gZYY<seat
YeZZ<seat*
eZXZ<seco*
fXZZ<second
XfaY<seed*
hWaX<sem
ZdZY<send
SkZY<sent
Xdaa<sep
eXaa<sept
ZeYZ<serv*
aeXY<service
ccZX<sess*
daaX<session
ZbeX<set
WfZa<shak*
YeZa<shake
bdZX<sham*
bcZX<shampoo
VedZ<shar*
WiYY<share
ZfYY<shee*
bcZY<sheets
XgYZ<shif*
YeZZ<shift
faYW<ship
YfZY<shir*
adZY<shirt
WfZa<shirts
UkYY<shoe*
UkYY<shoes
ZgXY<shop
ccYX<shop*
daaX<shopee
ccYZ<show
ccZX<show*
XgYZ<side
WfZa<sign*
ZeZY<sili*
afZW<sim
gVaZ<sinc*
hUaZ<since
dcYX<sinh
WgYa<sip
caaZ<sis
Xeaa<sist*
Xeaa<sister
gXYZ<site
XeaZ<sitt*
XfaZ<sitter
pSYV<size
WhYY<skat*
YgZX<slee*
ZfZX<sleeves
ccaX<slep*
cbaX<slept
eXZa<smok*
ZfYY<snac*
efSY<so
VhZY<sock*
VhZY<socks
VgZa<sofa
WfZa<soft*
dZZZ<soi
WZec<sold
bbaY<som
ZfZX<son
gYXZ<sot
cbXa<spa
eZXZ<spen*
daXa<spent
iVZZ<spf
fYZZ<spli*
fXYZ<split
ViZY<spon*
ViZY<sponges
WgZZ<spot*
WfZZ<spotify
bbYa<squa*
eaZX<st
dbZX<stag*
eaZX<stage
XgZY<stal*
XgZY<stall
beXY<stam*
ccYY<stamps
fYaX<star*
gWaZ<starts
bbYZ<stat*
YiYX<stic*
WgaY<stickers
gWYZ<stil*
gWYa<still
YeaZ<stin*
YeaZ<sting
Wfaa<stip*
Wfaa<stipend
gXaX<stor*
gXaW<story
VkXZ<stra*
adaX<stre*
cbaX<stream
XiXY<stri*
WhZY<strings
dYZa<strips
dXdY<stud*
fYZY<studio
WfZa<stuf*
WfZa<stuff
gZaW<su
dYXc<sua
afWZ<suat
WgYa<sub
ThcX<subs
YfXZ<suga*
YeZZ<sugar
YfXb<sugars
Weaa<suit
YdaZ<suoi
ceXX<suon
acYa<suon*
acYa<suong
aeXZ<supe*
WgYa<supp*
XeZa<support
WiYY<surv*
YeaY<sv
XeZa<swee*
XfYa<swim*
XeYa<swimming
cZZa<syru*
cZZZ<syrup
kZXU<t
bdZY<ta
dbYY<tabl*
WgaZ<tac
ZfZX<tai
eZaY<take
ebYW<take*
hXZX<takes
WgYZ<taki*
XgYZ<takings
hYWY<tam
hYXY<tan
eadT<tang
cdZW<tap
ViZY<tape
Vgaa<tat
ViYZ<tau
YgZX<tax
Weaa<taxe*
Xeaa<taxes
ViaX<taxi
VjYY<tay
ZdYa<tb
ZgXY<te
TjZZ<tea
ZhXY<team
eYYa<ten
Weaa<tena*
Xdaa<tenant
dZaY<term
Xdaa<tesc*
Xdaa<tesco
WiYY<test
ahXW<tet
YeaZ<text*
ZdaY<textbook
fZYY<th
WhZY<thai
fZYZ<than
hZXX<than*
iYXX<thang
fcVY<thanh
fZZY<that
dbZY<that*
dbZY<thats
iVXa<thau
iWZY<thay
gZYX<the
baVd<them
ccXY<then
YdZa<theo
UiXc<ther*
WfZa<therapy
XhZY<there
iWZX<thg
beZW<thi
gZVa<thie*
XhYY<thien
ZWbe<thiep
lYXU<thieu
fXaY<thim
bcYZ<thin*
UiYZ<thing
gWZZ<this
WhYZ<thit
ddXW<tho
eYZZ<thoa*
dZZZ<thoai
lRaZ<thoi
XfZa<thom
YfYY<thre*
Weaa<thru
hYbV<thu
faYY<thua
ZdZY<thua*
ZdZY<thuat
cZfU<thue
faXY<thun*
faXY<thung
ccZY<thuo*
eZZZ<thuoc
YgZX<thuong
eXaa<thur*
Ycaa<thurs
eWaa<thursday
VhaY<thuy
Teae<tick*
VkXY<ticket
WZbf<tickets
fXaY<tiem
beZX<tien
ZgWZ<tien*
ZgWZ<tieng
eaYZ<tieu
ZfaW<tigh*
ZfaW<tights
gXXa<tikt*
gXXa<tiktok
iVYY<til
daZY<till
dWXe<time
eYXa<tin
iYXW<tinh
VjZX<tip
WhZY<tipp*
WhZY<tipped
ViZY<tips
XfZa<tire
Xeaa<tith*
Weaa<tithe
dYaZ<tncn
idTW<to
ecWX<toan
WgZZ<toas*
UdfY<toc
VdgW<toda*
VdgW<today
dXUf<toi
VbZe<toll
WddY<toll*
WdcZ<tolls
bfYV<tom
ccZX<toma*
WfYa<ton
ZfXa<tong
ViYZ<toni*
VhZa<tonight
Udca<took
VgaZ<toot*
dcYX<top
bcZY<tort*
bbZY<tortillas
cbXa<tota*
cbXa<total
ZZYe<tour
afWZ<towe*
adXZ<towels
gXaX<tr
VlXX<tra
ZaWf<trai
WgZY<trai*
XgZY<train
bdaW<tram
caYa<tran
ZdWc<tran*
bgYV<trang
WfYa<tranh
dYaZ<transfer
UhZa<transferred
YYZe<translation
aeYY<tray
Ugaa<trc
gaZV<tre
WfaY<trea*
mQYZ<tren
dZaY<tri
bcaX<tric*
bcaX<trich
jZaT<trie*
kXaT<trieu
WfZa<trin*
XeZa<trinh
eYZY<trip
afZX<tro
XgYZ<tron
iVYY<tron*
jUZY<trong
WhYa<trou*
WhYa<trousers
cYWd<tru
WkZW<trua
ZeYZ<truc*
ZeYZ<truck
cXeX<trun*
cYeX<trung
aeWZ<truo*
beWZ<truoc
Ugaa<truong
lWWY<tu
cdXY<tuan
beYY<tube
Weaa<tuc
eYaZ<tues*
hYWZ<tui
ccYY<tuoi
dbYX<tuon*
dbYX<tuong
hWaX<turn*
bcXa<tuyp
XhYY<tv
YfZY<twin*
adZY<twins
bcXa<two
dZZZ<ty
hWYZ<type*
hVYZ<typed
caZa<tyre
WgZZ<tyre*
iWZX<u
WgZZ<uber
bdaW<ui
lSYZ<unde*
lRZZ<under
eYZY<ung
dYaZ<unif*
dZaZ<uniform
iZYV<unit
hWZX<uon
eaYZ<uong
edXW<up
WfYa<upgr*
XeZa<upst*
XeZa<upstairs
TjYa<us
Xeaa<usua*
Weaa<usual
caZZ<v
YcYc<va
UWef<vai
fbYV<van
ddXW<vang
hXYX<vat
YfYY<vay
daYa<vbuc*
caYZ<vbucks
bdXZ<ve
dZaY<venu*
dZaY<venue
ZdaZ<vest
XeZZ<vet
gZXY<vi
Weaa<vica*
YbYc<viec
eeWW<vien
ViXa<vien*
WfZa<vieng
fYYa<viet
Vgaa<viet*
Vgaa<viettel
Xeaa<visa
VhZZ<visi*
ceYW<vit
Wfaa<vk
gXZY<vn
dXaZ<vnm
YhZW<vo
hbWW<voi
XfYa<von
eaZX<vong
cYaZ<vot
fYZY<vouc*
gXZY<voucher
fYZY<vs
TgXe<vu
dYaa<vuon
Weaa<vy
fbXX<w
YeaY<wage
XfYa<wage*
XfYa<wages
ccYY<wais*
Vacd<walk*
bXZc<walked
VedX<walker
Wfaa<wall*
Wfaa<wallet
jVYZ<want
gYZX<want*
adZY<wanted
jUYY<wants
eiVU<was
UlZX<wash
VcYe<wash*
VcYf<washed
fXYZ<wasn*
gWYZ<wasnt
WfZa<watc*
WfZa<watch
bdYY<wate*
cdYY<water
ZfYX<wax
caZZ<wedd*
caZZ<wedding
YddV<week
VhYa<week*
Vgaa<weekend
XfYa<weeks
WfZa<well*
XeZa<wellies
ehVU<were
WgZZ<west*
hXXZ<what*
hVZZ<whats
ZdZa<whee*
bbYa<wheels
bcaW<whey
eXaZ<whic*
eXaZ<which
WjYX<whis*
ZdZZ<whit*
ZcaZ<white
VfXd<wifi
YfYa<win
UlXY<wine
YgZX<wipe*
YfZX<wipes
ZdZZ<wire
eeYV<with
Vfaa<with*
bbaY<wk
XfYa<wks
afXY<won
XhZX<wool
Xdaa<wool*
XfYa<work
bdZX<work*
Wfaa<worm*
hWYZ<writ*
fXZZ<write
kTYY<wrot*
kUYY<wrote
bFjk<x
XfZZ<xa
ZdXa<xai
dcZV<xam
ZhWY<xang
eZaX<xanh
YfdU<xe
gVaa<xem
ZfZX<xeo
ZdaZ<xep
XdZc<xi
XeZa<xich
UhZa<xin
XfZa<xl
dfXV<xoa
VgZa<xoay
afZW<xoi
ZdZY<xom
edZT<xong
fYaX<xop
fXZZ<xuon*
gXZZ<xuong
bbaY<xuye*
bbaY<xuyen
Weaa<y
YfaX<year
cdXY<yen
adZX<yeu
cdaV<yoga
Vfaa<zorb*
Vfaa<zorblax
YfYZ> ! !
dZYa> ! .
UmXX> # #
fWZZ> # ,
eXaZ> # -
ieWS> # .
WhYZ> # and
fXaY> # aud
cZaZ> # ban
bdYY> # cai
gXZY> # cay
dZaY> # d
dYaZ> # dong
fXZZ> # gb
gXZY> # h
hYZW> # k
gYXY> # kg
nRXa> # ly
hVZY> # ngan
hWaX> # nghin
UkWa> # nguoi
hWXa> # thang
lTXZ> # to
lTZW> # tr
hXaW> # trieu
hWZY> # x
jWXY> $ #
lUaW> % #
gXZY> % ,
jVYY> % .
gXZY> % =
iUaY> % con
fXaY> % duoc
fWaY> % la
fXaY> % of
hWXZ> % off
fWaa> ' s
YeYZ> ( #
UhaY> ( goc
XeaZ> ( was
WgaY> ( were
kVWZ> ) .
XkWX> + #
YdaZ> + dien
aXeZ> , #
gXaX> , $
XgYY> , a
VgZa> , an
UiZZ> , and
ZcYa> , ba
ViYZ> , ban
UjYZ> , banh
QmZa> , bao
cZZZ> , bo
UhZa> , bot
XeZa> , bread
fXXa> , bring
WfZa> , bus
UhYa> , ca
XdZa> , cat
ViaX> , cf
acZY> , chi
hXXZ> , co
YZfY> , con
eZYZ> , cong
WgXa> , cty
VgZa> , dau
hVZZ> , de
eXaa> , delete
SjZa> , dien
Vfaa> , don
eXYa> , dong
ZcZZ> , dua
bcZZ> , forty
caZa> , gave
gWZZ> , ghi
XfaZ> , go
UhZa> , gui
YZZf> , half
WfYa> , hanh
YfXZ> , he
Weaa> , his
adZZ> , hoa
WfZa> , hoi
ZfXZ> , i
caZY> , it
VgZa> , keo
ZfZY> , khach
caZa> , khong
WfZa> , me
faXY> , moi
Uhaa> , mua
Vfaa> , my
XfZZ> , nen
ZeYZ> , no
YgYY> , not
UjXa> , nuoc
fYYZ> , one
Ugaa> , ong
ZcaZ> , only
gXYZ> , phan
WfZa> , phong
Vgaa> , phu
VfZa> , quan
VgZa> , quy
TkXa> , rau
abYa> , remove
WfZZ> , second
ZfYZ> , she
fXYZ> , so
Wfaa> , sorry
ebWY> , sua
dZYa> , t
aeYY> , the
XeZa> , there
YdbX> , they
VgZa> , thit
UhZZ> , thue
VgZa> , thuoc
Vgaa> , thuong
aeYY> , tien
abYa> , toi
jTXa> , tong
TkXa> , tra
WfZa> , trung
TiZa> , truoc
XhYY> , two
XgXa> , used
XeZZ> , va
VgZa> , vang
UhZa> , ve
WiYZ> , was
caYZ> , water
fYaX> , £
fYaX> - #
iVaX> - >
fZYY> . #
ZcaZ> . .
VhZZ> . i
daXa> . im
UWja> / buoi
hWXa> / h
ZZcZ> / kg
dTfZ> / ky
iUYa> / ly
eZYa> / mo
ViXb> / nam
cUgY> / ngay
YXhY> / nguoi
Qhda> / thang
jWaW> : #
mZUV> = #
jUYZ> ? .
eUWg> a #
afWa> a .
cXeX> a bale
WXgb> a day
hVYa> a gallon
XXiX> a head
ddXX> a month
aWiW> a night
gZXX> a week
WeZa> actually ,
Xeaa> actually .
gXaY> adults #
WfaZ> after fees
Xeaa> after tax
dZZa> again .
aeXZ> all in
WhYa> all up
VhXa> altogether .
gXaX> am #
hXZX> am ,
iWYY> am .
eWdX> an hour
ViYZ> an sang
WfZa> an tet
ViYa> an voi
ciWU> and #
YjXW> and a
VhYZ> and i
Wfaa> and it
XfZZ> and my
WfZa> and one
WiYY> and the
adZY> and then
dUYf> and they
bVZf> ao ,
VWfe> apiece .
SUbm> at #
ddXW> at the
jTaY> b #
YfaX> ba #
Wfaa> back ,
VjXZ> back .
cZZa> back for
ZcaZ> back from
Vfaa> back on
cbYY> bag #
lUZV> bags #
XWfc> bags of
hXaW> bai #
XXZh> balls at
jUaW> ban #
TlXZ> bang .
bbaY> banh #
VfZa> banh mi
oSbU> bao #
ZcaZ> bao hiem
jWaV> bat #
Weaa> bc the
jVbV> be #
VbYg> beer #
eZYZ> before tax
iWaW> bich #
gWaX> binh #
lTaV> bo #
hYaV> bo ao
Vfaa> bob .
eZaY> bong #
aeZX> bowl #
faYW> boxes #
WXga> boxes at
WfaZ> bread #
WgZZ> breakfast #
XfZZ> brushes #
gXYZ> btc for
gXaW> bua #
fWaZ> bugs .
pTaR> buoi #
aWae> buoi ,
aXae> buoi .
iWXZ> bus #
gVaZ> but didnt
fXYa> but i
XeZa> butter #
hWYZ> by #
cYaa> by one
ccYZ> by the
ceZW> ca #
VhYa> ca chua
WfZa> ca phe
VkWY> cab #
Weaa> cafe .
qQaU> cai #
bUZf> cai ,
cTZf> cai .
YWag> cai ao
hWbW> cai cho
ZeaX> cai dam
XWah> cai x
Wfaa> came back
cdaU> can #
ZcaZ> can go
ZeZZ> cap #
WgZZ> car wash
XgZY> card #
WhZY> carrots #
ViYZ> cash .
XfYa> cash in
nSaV> cay #
fXZa> cay .
iYZV> chai #
UhZa> chan .
jVbW> chi #
Thaa> chi tieu
lWbT> chi vang
gXaX> chia #
gXaX> chiec #
gXaX> chieu #
Tiaa> chieu nay
gaYW> cho #
VgZa> cho ba
gVaZ> cho be
ZdaY> cho co
acaX> cho con
VhZZ> cho hong
YeaZ> cho khach
Vfaa> cho ong
cdYX> chu #
eZXa> chu .
YgYY> chu hong
ZfYZ> chu k
VlYX> chu khong
WhZX> chu ko
kRaa> chua .
gWaY> chuyen #
jVZX> cm #
TjZa> co .
fWaa> co nhung
hWaX> coc #
acZZ> coffee #
fVaa> coffee .
jVaW> coffees #
iaYU> con #
gWaY> con /
ZdaY> con cho
fYaW> con ga
fYaW> con heo
dbaW> cong #
aZac> cong x
gWZZ> ct #
iVaX> cu #
hZaV> cu hanh
hWbW> cuoc #
iWaW> cuon #
hVaY> d #
cZaZ> da ve
ZiVY> dai te
YfaX> dat coc
WgaZ> dau #
gWZa> dau .
iWaX> dau nam
dYZZ> dau thang
adaX> day #
fYaX> day .
Xdaa> daylight robbery
jWaV> days #
eXYc> days ,
aSdf> days .
UXef> days at
hXaX> days so
iWYX> dc #
hWYZ> dec .
eXaZ> degrees .
eWaa> degrees in
mUaT> dem #
hXaV> dem nen
VhXa> deposit .
XeZa> deposit for
YgWZ> di #
SjZa> di ,
hWYZ> di .
UiZZ> di cho
Weaa> di choi
dYaY> di da
fXaY> di kham
Xeaa> dien #
dbZX> dinner #
gXZZ> divided by
gYYY> do #
ZhXX> do .
Vfaa> do xang
dcaV> doi #
fWaZ> doi ra
jVaW> don #
gXaX> done ,
gWaY> dong #
caYa> dong hoc
ccZX> dong tien
YdZa> down .
WgaY> down from
aZeX> dozen eggs
YjaT> dua #
cWZd> dua .
XWag> dua moi
TjZZ> dua to
kUaW> duoc #
ZYiV> each ,
RSod> each .
ZXjW> each for
jWXX> each so
hXYY> each way
hZWY> eggs #
eXaZ> entries .
bcZZ> entry #
Vfaa> etsy .
ViYZ> even .
Weaa> every month
Weaa> expense .
ViZY> extra .
iUaZ> f #
lTXZ> feb #
eWaa> fever .
eYaY> fifty five
iWYY> film #
WfYa> fitted .
XfZa> fitting #
ieUU> for #
ddWX> for a
cbYZ> for all
WgYa> for both
Ydaa> for christmas
Wfaa> for helping
ViZY> for her
ZfYZ> for his
VfZa> for it
dYaa> for lunch
VfXd> for me
bcZZ> for my
cYaa> for new
Ugaa> for october
WfZa> for petrol
eWaa> for that
afaV> for the
cbZZ> for this
bbYZ> for two
eZXZ> from #
Weaa> from dad
WgaY> from gran
eYZZ> from last
Vfaa> from me
Xdaa> from mom
TjYa> from mum
Ugaa> from my
UhaZ> from side
ZgYY> from the
WfaZ> from them
kTZY> g #
dYaZ> gac cho
dZaY> game #
eYaY> games #
WfZa> gao #
adZY> gave me
eaZW> gb #
lUZX> gia #
nPZZ> giam con
RmaY> giam tu
iTZZ> giao dich
fXaY> gio #
iVaY> gio sang
fYYZ> gium .
ZcZa> giup minh
XgZZ> gloves #
eXaZ> go .
gYaV> goi #
gWZa> goi ve
eZYZ> got #
ZeYZ> gui xe
nTZV> h #
lUWY> h .
gWaY> h chieu
dYaY> h duoc
lUaW> h sang
hWZZ> h toi
ZcZa> haha .
UlXY> hai nguoi
hXaW> hai tram
dZaY> hai trieu
iUZZ> hang thang
eZZY> hay #
oRZW> het #
Vgaa> hi .
WfZa> hic .
fXaZ> hip #
Wfaa> home to
fTac> hop #
gXaX> hour #
cWgW> hours #
mXZT> hours ,
iXaV> hours .
ZXYf> hours at
YWec> houses ,
lUaU> hrs #
hYaV> hrs ,
bXYd> hrs .
VYah> hrs at
iWaV> hu #
aVaf> hu mam
eYZa> huhu .
Weaa> i lent
ZcZZ> i put
gXZZ> if i
faYY> in #
YhYY> in .
ZcZa> in a
Weaa> in coins
WgZa> in hand
ZcZa> in it
Wfaa> in lottery
SkZZ> in my
WgYa> in quarters
VhWc> in the
acYZ> in total
iVaX> inch #
ViaY> instead of
Xdaa> interest .
WfZZ> internet #
WiYY> into the
Wfaa> invoice paid
eXaZ> is #
UhZa> is in
bdYZ> it was
ZeaY> its #
dcZX> jars #
aXhW> jars at
gYaW> k run
gYaX> k tv
oQZW> kg #
ZYgX> kg ,
hXYX> kg .
fXaY> kg bag
gWaY> kg gao
eXaa> kg roi
aYXf> kg x
fXaY> khach #
hWaX> khach ,
YfXa> khach lay
gVaZ> khi tru
gVaZ> khoan .
fVaa> khoan cuoi
fVaa> khoan gan
jUaY> khoi #
ViYY> khoi thoi
jUXa> khong .
YgZX> khong phai
eZYa> khu hoi
jUYZ> khuyen mai
dWZc> kids #
eWYc> kids ,
iVZY> km .
kTXa> ko .
TiaZ> ko phai
nTaU> ky #
XXZg> ky ,
hWaY> ky .
gXaY> ky duoc
UjYZ> ky han
hXaW> ky roi
VgaZ> kč .
nSZX> l #
kXYV> la #
jTYa> la bao
eZYZ> la cua
gWaZ> la gi
UiZY> lai #
aZZc> lan #
gcXV> lan ,
cZWd> lan .
hXZY> lan kia
hWZY> lan tien
iWaW> lang #
iVYY> last month
iXYX> lb #
dYZa> lbs #
bXac> lessons ,
VeXd> limes #
mSaV> lit #
dVYe> litres #
WhYZ> litter #
iVaW> lo #
hWaX> loc #
WgaY> lol .
jVaW> lon #
cgWW> luc #
hUaZ> luc duoc
WgaX> lunch #
ZeZY> lunch .
gXaX> luot #
lUaV> ly #
fZaW> ly ca
iVZZ> ma #
fYYa> ma chua
gXYZ> ma co
gXaW> mam #
gWZZ> march .
hWaX> mat #
iVaX> mau #
hVYa> may .
ZdZZ> me #
aeaW> me chuyen
bUae> me con
fYaX> met vuong
iVaX> mieng #
eXZZ> miles #
hXYY> min .
gWaY> minh mua
ccXY> minutes .
kTZY> ml #
kUYY> mm #
ZeZX> moi #
kWXX> moi dua
efUY> moi dung
VhYa> moi phai
hWaW> mon #
Vfaa> monthly .
fXaX> months #
gXaY> months .
cYaa> months ?
fWaZ> more shifts
hZVa> mot ky
dUeY> mot nguoi
VhXa> mot thang
gYaW> movie tickets
Vgaa> mua sua
Xdaa> mua thuoc
VgZZ> muc #
gYaX> mui #
WfZZ> muon hoi
ecXX> n #
jVaV> nam #
fYZY> nam ,
gXZY> nam .
afZW> nam nay
WfaZ> nappies #
Vgaa> nasi lemak
eYaY> nay #
jSZa> nay .
gUaa> nay cong
dXaa> nay duoc
fWZa> nay la
fXZZ> nay thu
eWaa> nay ton
fWaZ> nd .
hXaX> nd hand
eZaX> nd place
Weaa> net .
hbYT> ngay #
iYaV> ngay ,
bUYh> ngay .
XXaf> ngay cong
hWYZ> ngay nua
kSaY> ngay qua
caYa> nghen .
eXaY> ngoai #
fXZZ> ngoai .
oWaQ> nguoi #
lXaS> nguoi ,
UbXi> nguoi .
fZaW> nguoi chia
VZag> nguoi x
dbYY> nha ,
XiWZ> nha .
hXZX> nhan #
acZZ> nhe ,
beWZ> nhe .
cVad> nights #
cXZb> nights ,
WYZh> nights at
fXaY> nights in
fYaX> nights on
YgXY> no #
fYaX> nop #
XkXW> not #
beXX> now ,
iVYa> now .
WgZZ> now so
ahWX> nua .
WgZa> nuoc #
WfaZ> nuoc .
XeZa> nuoc mia
bcZY> o #
aUZg> o banh
deaU> of #
bWYe> of em
dbZY> of it
haZV> of the
XWbf> of them
gVYb> of us
fZYY> off .
aeYY> off a
ZeZY> off me
acZY> off my
TiaZ> off the
gVYa> on #
XgXZ> on a
Thaa> on books
eXaa> on groceries
Siaa> on lunch
fYYZ> on my
gVaY> on sunday
afYX> on the
ViYZ> on top
gWaY> ong #
eXaZ> ong ba
Weaa> ouch .
ZeaY> out ,
caZZ> out .
ceYW> out of
jVXZ> over #
hVZZ> p #
lTaW> pack #
hWaX> packs #
ZYad> packs of
iVaX> paid #
VfZa> paid .
bWad> pairs #
XgYa> parking #
gWaY> pcs #
cWeX> people #
dXXd> people ,
gWaY> phan #
ecZV> phong #
WgYa> phu cap
hVaY> phut #
jWYY> phut .
eZaX> pieces ,
ZebW> pints #
gWZY> pk #
Ydaa> please .
gVaZ> pls .
cfVY> plus #
hWaX> pm ,
iXYX> pm .
XfZZ> popcorn #
XfYa> q #
kVaV> qua #
TeXh> qua .
bcaX> quan #
XeZa> quay #
gXaX> quyen #
eXZZ> r #
VhYa> ra .
Weaa> rac #
eWaa> rd .
UiYa> received .
ZeaX> reduced from
WfZa> return .
ZfZW> roi ,
daXZ> roi .
WfZZ> roi nha
hVZZ> s #
ZdZa> s ,
jTZZ> sale con
XiZX> sandwich .
hWaW> sao #
acZZ> sat .
dZYa> sau #
YgXZ> sau khi
fYbX> seats for
YdaY> second hand
fWaZ> sept .
ZXad> shares of
eXZa> should be
kTXa> show #
YeZZ> size #
fZZX> so #
Vgaa> so change
eYZZ> so i
gWZZ> so voi
XfZZ> socks #
aeZY> sponges #
XeZa> spotify #
hWZY> st .
eXaZ> st half
VhZa> sua dau
iVXZ> sua thanh
jWbV> suat #
gWbY> sugars #
gXaX> t #
iXaV> ta #
iWYY> tai khoan
iWZX> tam #
iVaW> tan #
XeZa> tea #
fXZa> tet toi
hWZZ> th #
iVZY> th ,
mSXZ> th .
dXaa> th ?
gXZY> th and
eYZZ> th not
bgZU> thang #
abYb> thang .
gWaY> thang dau
gUaZ> thang gan
eXaZ> thang het
eYZY> thang nay
gWZY> thang nua
iVZY> thanh #
Vgaa> the dien
fXaY> thieu #
WgaZ> this month
fXZZ> this morning
Wfaa> this time
WiZY> this week
UhZZ> thit #
jTYa> thoi #
WjYX> thoi ,
bgUY> thoi .
cbZY> thu #
WhXa> thui .
hWaX> thung #
gZaV> thung mi
Xeaa> thuong #
abYb> tickets #
ZeZY> tien an
Wfaa> tien banh
ViZY> tien cong
Vfaa> tien dien
dYaa> tien gui
Xeaa> tien hoc
VgZa> tien mat
VhaY> tien nha
UiYa> tien nuoc
acYa> tien rau
Ugaa> tien ve
UhZa> tien viet
ViXa> tien xang
fYaX> tien xe
kWaU> tieng #
jYaU> tieng ,
ZWZf> tieng .
eZaX> tieng dc
fYaX> tieng duoc
fZaX> tieng ruoi
Vgaa> tieu vat
gXaX> till #
ZXZf> times ,
iXYX> times .
XeZa> tip #
TlZW> tip .
VhZY> tips .
qQZV> to #
YWag> to ,
fXaY> to .
bbaY> to a
WfaZ> to airport
XfZa> to get
hVbX> to loi
UhWe> to the
hXaV> to ve
aeZX> today ,
ZbXd> today .
XfaY> together .
YhZW> toi #
hVZZ> toi gio
XeaZ> toi nay
fZYZ> tong #
UkXa> total .
Xdaa> towards the
ccaX> towels #
hVaY> tra #
ViYa> tra da
eXaY> tra no
dZZZ> tra tien
jUaX> trai #
WgZa> trai cay
iVYZ> train cost
hVaX> trang #
eXaZ> transactions .
WfZa> troi oi
YeZZ> trong #
VgZZ> trong nam
adZY> trung #
ZcaZ> tu ban
kVaV> tuan #
iWaX> tuan .
bbaY> tuan nay
XfZZ> tuan truoc
fXaY> tuoi #
iVXZ> tuoi roi
iWaW> tuyp #
Vfaa> ty !
iWZY> units .
eXaZ> up a
daaY> up front
Uhaa> usdt .
eWaZ> v #
gWaY> vay #
fXXa> vay .
kUaV> ve #
eZaX> ve .
jUaW> vi #
UhZa> vi co
Ugaa> vi lam
kTaX> vien #
kVYX> vo chong
fbXX> voi #
Vfaa> voi chi
fXaY> voi thang
Vfaa> voucher .
Uhaa> vs con
jTZY> w #
WgZZ> w the
iVaX> was #
XfZZ> water #
fXaY> ways so
fXaY> weeks #
hYZW> weeks ,
hXaX> weeks .
eXaZ> weeks ago
dYZa> went to
WgZa> wine #
WgZZ> wipes #
TiZZ> with the
fXaX> wks #
YYaf> words at
WfZa> worth .
ZIkj> x #
jZYU> x coffee
hWaX> xe #
dZaY> year .
gWaY> yr old
hXZY> £ #
beXY>!
jTZZ>"
hcWU>#
jWXY>$
tNYW>%
iVZY>'
TnXX>(
gWVd>)
cWZe>*s
WnVW>+
ZiXW>,
gaYW>-
ZcaZ>.
YTpU>/
cdZV>:
kcUV>=
beYX>>!
cbaX>>"
dbYX>>#
VeXe>>$
WhZZ>>&
ZgZW>>'
XfaY>>(
cdYX>>)
XgZY>>+
cXab>>,
beZX>>-
iVZY>>/
fbZV>>:
lVZU>>=
iVZY>>>
gXZY>>?
RVek>>@
diVU>>a
ViaY>>after
ZdYZ>>again
fWaZ>>ago
Wfaa>>airport
afXZ>>all
adZZ>>already
ccZX>>am
cgYU>>an
ghXQ>>and
ccYY>>anh
YWdd>>ao
gVZa>>april
fXaY>>as
RLko>>at
gXZZ>>aud
hXXZ>>b
ebYX>>ba
XiYX>>back
ZbdX>>bag
afYX>>bags
cXeY>>bale
bfZV>>ban
aeYY>>bang
YdVe>>banh
eXdW>>bao
XhZX>>bap
eVeY>>bat
jVYY>>bay
bZdW>>be
WiYY>>because
iVZZ>>before
caYa>>ben
ZcaZ>>benh
hXaW>>bi
ebZW>>bia
caaY>>bien
bbYZ>>bike
WgZa>>bingo
bdYY>>binh
ZbYc>>bo
eZaY>>bon
fZYY>>bong
Vgaa>>borrowed
hYZW>>bot
VjXZ>>both
ZfZX>>bottle
YgYX>>bread
fXYa>>bring
XfZZ>>bulb
YfZY>>bun
VXja>>buoi
eYaY>>buon
WgYZ>>bus
acaY>>but
iWYY>>by
edYV>>ca
dUgW>>cai
YgaW>>cam
aaXd>>came
eaXZ>>can
WjXY>>canh
ZfYY>>cao
ZhWX>>cap
WfZZ>>card
dcYX>>cards
bYYd>>cash
WgZa>>cat
bcZY>>cau
afYY>>cay
WhZX>>cf
ZfYX>>cha
ccZX>>change
ccZX>>chao
fWaZ>>chau
kTZY>>chay
dZaY>>che
iVYZ>>check
XgZY>>cheese
gaYW>>chi
kWaV>>chia
dbZX>>chieu
fXZZ>>chiu
hcYT>>cho
WhXa>>choi
ebYX>>chong
Xdaa>>christmas
XjYW>>chu
fZXZ>>chua
ZeZZ>>chuc
ccYZ>>chung
gXaW>>chuoi
bcYZ>>chup
aeaW>>chuyen
YebX>>city
daZY>>class
kZXU>>co
XhaX>>coc
eeYU>>coffee
eXZZ>>coi
Wfaa>>coins
afZW>>com
hRbb>>con
WZVk>>cong
VhYa>>correct
iVYY>>cost
WhWa>>cty
gYZW>>cu
fZYX>>cua
dbYY>>cung
dbaV>>cuoi
gXaY>>d
YhYX>>da
Wfaa>>dad
iWZY>>dai
ccYY>>dam
ZeZY>>dan
hYZW>>dao
bdaW>>dat
beXX>>dau
YVga>>day
eaYY>>days
kXZU>>dc
gZXZ>>de
gVZZ>>delete
cZYa>>delivery
eWgU>>dem
YgYX>>den
eaZX>>deposit
cfXW>>di
cUZg>>dich
fWaZ>>didnt
beYX>>dien
gbYW>>do
dZaX>>doanh
kVXY>>doi
bbaY>>don
fUYd>>dong
ZeYZ>>dont
fWZZ>>door
aeYX>>du
kZYU>>dua
jUYZ>>due
geTX>>dung
nUaU>>duoc
UjZY>>duong
ZdYa>>dyslexic
gWaY>>e
cZXc>>each
ecZW>>early
dZYa>>eating
aZfX>>eggs
eXXd>>em
fXZa>>entry
cYaa>>euros
eXaZ>>f
afYX>>fee
VgZZ>>fees
Vfaa>>finally
WhZX>>five
YdYa>>flat
bbaX>>food
bYhT>>for
Vfaa>>forgot
acZZ>>forty
YeaY>>free
YeZZ>>from
YZZd>>front
cdZW>>ga
hVZa>>gallon
hUaZ>>gan
ebZW>>gao
eaXZ>>gas
YfZY>>gave
fXZZ>>gb
YgZX>>gel
UgXd>>ghe
cdYX>>ghi
fXaZ>>gi
gZZX>>gia
jUZY>>giam
beXX>>giao
ZeZZ>>giay
eaYX>>gio
WgYZ>>giu
ZeYZ>>gium
ZfZX>>glasses
YcdX>>go
UhaY>>goc
bdZX>>goi
gXZY>>gom
aVaf>>gop
fbYW>>got
VhaY>>gran
eXaa>>groceries
cdZW>>gui
jWXY>>h
XfaY>>ha
XfaY>>had
jVaW>>hai
aaWf>>half
ZfYY>>han
afZW>>hand
ccaX>>hang
ceZV>>hanh
fWZZ>>have
hVaY>>hay
bfXY>>he
ZXiW>>head
Vfaa>>helping
eYXa>>hen
dcaW>>heo
XiXY>>her
eZYZ>>here
jYZU>>het
ZcaZ>>hiem
aeYY>>his
UkZX>>ho
bgXW>>hoa
YhXZ>>hoc
gaXY>>hoi
ccZX>>hom
aeXZ>>hon
ZgYX>>hong
dVeX>>hop
bUcd>>hour
hVbX>>hpg
eTgY>>hr
YXhY>>hu
XfZa>>hue
dfWW>>i
dbXZ>>im
idVU>>in
caaX>>instalment
YfYZ>>is
deXX>>it
gXYZ>>its
XgaX>>jean
gWaY>>job
ZdZZ>>june
YfYZ>>just
gaYV>>k
UhZa>>ke
XfZZ>>keep
YgYY>>kem
TiZa>>keo
bWbc>>kg
fcaU>>khach
fXaY>>kham
ccXZ>>khi
bdYZ>>kho
agZW>>khoa
fbYX>>khoan
fcYV>>khong
faXY>>kia
VceZ>>kid
ccZW>>kids
ddXX>>ko
gUdX>>ky
lXYV>>la
ceZV>>lac
hZYX>>lai
ccYY>>lam
cZfU>>lan
fXaY>>lanh
dYdW>>last
gZYY>>late
YhZX>>lau
gbXV>>lay
ceXX>>le
daZY>>left
Vgaa>>lemak
dcYY>>len
Wfaa>>lent
fXaY>>lets
eaZX>>lich
cZZZ>>like
hVYa>>lit
dbXZ>>lo
gYZX>>loi
cdZW>>lon
XeaZ>>long
bdXa>>lost
ccYX>>lot
Vfaa>>lottery
iXZW>>lua
ecXX>>luc
YfYY>>lunch
YdaZ>>luon
cdZW>>luong
nTWZ>>ly
daZY>>m
jZXV>>ma
hXXZ>>mai
aZXe>>mam
dbYY>>man
ebYW>>mat
jXYW>>may
bcVc>>me
gYaV>>meo
daXZ>>met
ddYW>>mi
XeZa>>mia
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
adaY>>mung
cbZY>>muoi
ZdaX>>muon
Xcbb>>my
cdYX>>n
cfXW>>nam
hXXZ>>nao
eaZW>>nay
ZeYZ>>ne
cdaW>>nem
bhZT>>nen
eYZZ>>net
VgZa>>never
fXZZ>>new
iTaZ>>next
eaXZ>>ng
jVZX>>ngan
gUeV>>ngay
YgaW>>nghe
ZhYW>>nghi
adaX>>nghin
hWaX>>ngoai
fXaX>>ngu
ZYhW>>nguoi
ddZW>>nha
gVaZ>>nhac
XgZY>>nham
fcYW>>nhan
ebYY>>nhap
VhXa>>nhau
bcZY>>nhe
eXaa>>nhi
gYZY>>nhieu
XfZZ>>nho
bbaY>>nhot
lSYZ>>nhung
aVjW>>night
gaXW>>no
YfZZ>>noi
cgWW>>nop
chWV>>not
hZYX>>now
jWZW>>nu
jXYW>>nua
WkWY>>nuoc
dWfW>>o
caZa>>october
baYb>>of
gaXX>>off
bcYZ>>oi
XjYX>>oil
hWZY>>old
eZaX>>om
gdXU>>on
ZecW>>one
dcZW>>ones
VjZW>>ong
eZZY>>only
YdXd>>out
XYgZ>>pack
XeZa>>pads
adWb>>paid
WiYY>>pair
XhZY>>pass
gYZX>>pay
gXaX>>payment
VhYa>>petrol
ZfYY>>phai
eaYY>>phan
caaZ>>phat
WfZa>>phe
ZfYX>>phi
XfYa>>pho
dZZZ>>phone
dcZW>>phong
XfZa>>photos
XhZX>>phu
fYaX>>place
caYa>>please
YeYa>>pls
YcaZ>>pounds
WfZa>>pump
WjYY>>put
YZhW>>qua
WiXY>>quan
WgYa>>quarters
VgaZ>>que
WgaZ>>quen
dcYY>>quy
jVXY>>r
hZYX>>ra
ebXZ>>ram
YhXY>>rau
dYaZ>>read
cbYY>>remove
Xdaa>>robbery
eYUe>>roi
WgYa>>rua
eaaW>>run
lVaV>>ruoi
fWaZ>>s
adYa>>san
hcXU>>sang
dXaZ>>saturday
jYZV>>sau
YdZZ>>say
dYaZ>>says
ZeZY>>second
VeYd>>sent
hUaa>>september
dWeY>>set
ZbeW>>share
aeXY>>she
hWZY>>shift
fWaZ>>shifts
fZXY>>ship
WhZZ>>shop
ceYX>>side
TiZa>>sieu
agaV>>sinh
afZW>>size
idXS>>so
acYa>>sold
ZdYZ>>some
ZdaY>>somebody
cdaW>>son
Weaa>>sorry
eYZa>>spent
dZZa>>st
hVaZ>>still
cfXW>>sua
fXaY>>sunday
hXYY>>supply
gaYW>>t
fYYZ>>ta
XfYZ>>tai
cZaa>>take
bgYV>>tam
adZY>>tang
ahXX>>tap
WgZY>>tape
eaYX>>tax
fXZZ>>taxes
acZZ>>tay
ZiVY>>te
ZgYX>>tea
Ycaa>>tell
dZaZ>>ten
WfZa>>term
ZeZY>>tet
eZbW>>thang
lXXW>>thanh
eaYY>>that
ViYZ>>thay
YhXX>>the
XfZZ>>their
YaZe>>them
dcYY>>then
ZdZZ>>there
bYZd>>they
lUZW>>thi
edYW>>thieu
cVWg>>this
XhZX>>thit
edWX>>tho
efZT>>thoi
YgYY>>three
Wfaa>>thru
gdWV>>thu
aeaW>>thua
eaaW>>thue
YfZY>>thuoc
cbaW>>thuong
dXaa>>tickets
ddYW>>tien
cbYZ>>tieu
adXa>>tim
UhZa>>time
eYZY>>tinh
UkXa>>tip
dYeV>>to
bWWh>>today
mWWX>>toi
aeaW>>tom
daZX>>tomorrow
hVaY>>ton
lUYY>>tong
fXaZ>>too
ZdZY>>took
WiXY>>top
ebYX>>total
lTZW>>tr
geXT>>tra
XhYX>>trai
ddaU>>tram
faXZ>>trang
bZXd>>tray
kXaU>>trieu
bbaY>>troi
hVaY>>trong
gZYX>>tru
agYW>>trua
WlXW>>trung
ZfZX>>truoc
YiYW>>tu
bYVg>>tuan
acaZ>>tuc
ZhYW>>tui
gXZY>>tuoi
fYaX>>tv
ZgXX>>two
XgZY>>typed
VhYa>>ung
hZYW>>uong
gaWY>>up
fXXa>>us
gYWa>>used
XeZZ>>va
TeYf>>vai
acZZ>>van
iaZT>>vang
iWYY>>vao
adZY>>vat
ZfXZ>>vay
fdXV>>ve
fYZY>>vi
ZdZZ>>vien
ddYW>>viet
gaYX>>vit
dbYY>>vo
ZXWi>>voi
bdZX>>vong
eZYZ>>vua
fYaX>>vuong
ahXW>>was
WhZY>>wash
aeYY>>water
YdaZ>>wave
faXX>>way
cbZY>>we
cfXW>>week
aeYY>>went
WhaY>>were
caZZ>>what
Vfaa>>wife
bYYd>>with
Vfaa>>wk
ZeYZ>>worth
VQco>>x
UlYX>>xang
ZeXb>>xe
hWYY>>xem
ceXX>>xi
eZZY>>xin
YeZY>>xoa
YfZY>>xoi
hUaZ>>xong
caYa>>year
dbaW>>yen
WgYa>>you
XcXe>>£
XgaX>>€
gYYZ>?
VkVZ>@alcohol and going out
hdVV>@asking
YgVb>@baby things
biXU>@bills phone and internet
gZUb>@buying
VceZ>@car fuel and parts
YdYc>@clothes and shoes
aiWV>@correcting
ahVY>@cosmetics and hair
dbWb>@deleting
WjaU>@drinks
afWZ>@electronics
dZUe>@family
fcUY>@feelings and greetings
ZWbe>@friends and flatmates
edUZ>@games music and films
ZcaZ>@gifts and occasions
ccVa>@giving money
ZdWd>@groceries
jPYe>@health and units
cgWW>@hobbies and garden
YeZa>@household things
YjYV>@insurance taxes and fees
deYV>@loans and debts
ZkUX>@meals and snacks
dgWV>@medicine and doctors
eYVe>@people and firms that pay
cgXW>@people one pays
aeVc>@pets
fdXV>@places
eaXZ>@receiving money
chVW>@refunds and paybacks
eaXZ>@religion and donations
ZafV>@rent and housing
dfXV>@repairs and services
cbWc>@savings and investments
ceUa>@school and books
cWZc>@selling and takings
edYV>@shops and brands
fYWb>@sports
XgYY>@subscriptions
fXXb>@times and dates
bfWX>@tools and materials
ZdXb>@transport
beVb>@travel
bjXT>@wages and income
cbVc>@weather and sport results
hbWW>@wishing and planning
ZeVc>@work done for others
XPke>a
VgZa>actu*
VgZa>actually
gXaY>adul*
gXaY>adults
XjYW>afte*
WiYY>after
fXZa>agai*
eYYa>again
YhWY>all
ViYa>alto*
ViXa>altogether
nUYV>am
acdV>an
YmSZ>and
kUZX>anh
YXXi>ao
YUgc>apie*
XVgd>apiece
gXZZ>apri*
gWZY>april
Vfaa>arrived
YdaZ>as
VYXk>at
Xdaa>away
ZdaY>ay
kVYX>b
WgWc>ba
WjXY>back
dbYY>bag
dQgb>bags
YUai>bai
dUYg>bale*
dUYg>bales
ZbXd>ball*
ZbYc>balls
dUWh>ban
ZeZZ>bana*
ZdaY>bananas
XjWZ>bang
ceYW>banh
ZcZb>bao
bUaf>bat
bcXa>batt*
gaYX>bay
VhYa>bc
aTai>be
VkZX>beca*
VkZX>because
iWZX>bedr*
gXaY>bedroom
TgXe>beer
adaX>beer*
adaX>beers
beXY>befo*
beXY>before
gXZY>belo*
hYYX>ben
dZYa>betw*
dZYa>between
jWWY>bi
caZZ>bia
iWaW>bich
WgYa>bieu
aeZX>bill*
iWaW>binh
haaT>bo
adZZ>bob
daZY>bong
eYZZ>bonu*
dYZZ>bonus
ZdaY>book
YgaX>book*
acaY>boot*
acaY>boots
iUZZ>bot
hXaX>bott*
gXaX>bottles
aeZY>bowl
aVdc>boxe*
ZVdd>boxes
WiZX>brea*
VfaZ>bread
VhZY>breakfast
XfZa>brus*
WfZZ>brushes
hWYY>btc
UhZa>bu
iSYc>bua
aeYX>buck*
fWaZ>bugs
VhYa>bun
cPak>buoi
XgYZ>burg*
ebXY>bus
jXXX>but
XeZa>butt*
XeZa>butter
gaXY>by
jUYY>c
bjWT>ca
VlWY>cab
VfZa>cafe
iPXf>cai
ddXY>call*
WfZZ>cam
XhZY>came
WhYZ>camp*
edaT>can
Yaca>cand*
YZda>candles
VkYW>canh
fXZY>cao
beZV>cap
YfZY>car
WiYY>card
WiZY>carr*
WhZY>carrots
hXaX>cart*
gXaY>case*
gWaX>cases
TmXZ>cash
WiZX>cat
caZY>cau
jZaS>cay
XgaX>cha
gaZV>chai
SkYa>chan
XfaY>chan*
kUaV>chau
adZY>chay
VhYa>che
dZZa>chi
hZYW>chia
aeZY>chic*
bgZU>chie*
hXaW>chiec
ZhZV>chieu
bWad>chil*
aXad>children
hXaW>chin
WhaY>chip*
dfXV>cho
YeaY>chon*
ZeaY>chong
akVV>chu
gXYZ>chua
gaZV>chuy*
gaZV>chuyen
TbYi>ck
iWaW>clas*
gXaX>classes
adaX>clea*
jWbU>clip
nTYW>cm
fdVX>co
jXZV>coc
cbYa>coff*
bbZY>coffee
dYYb>coffees
hVZZ>coi
ZdZZ>coll*
UhZa>com
Vfaa>comp*
hYXY>con
WfZZ>cond*
dZXb>cong
daZZ>cont*
bYYd>copi*
bYYd>copies
WgYa>cos
XfZZ>cott*
XfZZ>cotton
bcZZ>coun*
iVbW>cp
WfZa>crea*
gYaW>cred*
iVZZ>ct
dbaW>cty
jYZU>cu
fWaZ>cua
hXaW>cuc
faXY>cung
mTbU>cuoc
dYZa>cuoi
kVaV>cuon
cVYe>cupc*
hWaY>cupcake
gYaX>cuts
Wfaa>cuz
kUaV>d
bfYW>da
bhVY>dai
cbYZ>dan
fYYY>dang
eZZY>dao
gYaX>dat
ebZV>dau
hcYU>day
Xeaa>dayl*
Xeaa>daylight
dOef>days
iWZX>dc
ViYZ>de
hWYZ>dec
kVYY>degr*
jVYY>degrees
dYYc>dem
faZV>den
YhXZ>depo*
YgXZ>deposit
ebXX>di
jUZX>diem
YfZZ>dien
WgZZ>dies*
WgZZ>diesel
cbZX>dinn*
dbZX>dinner
gWYZ>divi*
gXYZ>divided
feWV>do
eWZb>dogs
iZXV>doi
haZT>don
bdZX>done
gZYW>dong
Ugaa>dont
WgZY>down
ZWdc>doze*
ZWdb>dozen
aeZX>dres*
ddYW>du
aaVf>dua
faYY>due
Vfaa>dum
ebWZ>dung
iXZV>duoc
bdZY>duon*
adZY>duong
WQoZ>each
aeZY>earl*
aeZX>early
XgZZ>earn*
XgZZ>earned
jXXX>eggs
VhZa>elec*
hVZY>elm
hTYc>em
bdYY>entr*
eXaZ>entries
adYZ>entry
Vfaa>etsy
VjYZ>even
YYZe>even*
YYZf>evenings
UhZa>ever*
TiZa>every
cbaX>exam
ZcaZ>expe*
Xdaa>expense
YiYW>extr*
YiYW>extra
jTZY>f
mSXZ>feb
YgaW>fee
eWaa>feve*
eWaa>fever
eYaY>fift*
eYaY>fifty
iVYY>film
cZZZ>fina*
caZZ>finally
dZaY>firs*
eZaY>first
YgYY>fitt*
aeZY>fitted
XfZa>fitting
YeZZ>flig*
VjYY>foam
XfaY>foot
gXaY>foot*
bhWW>for
dbZX>frie*
bfVa>from
lWXW>ft
VhZZ>fuel
oRYX>g
XfZa>ga
eXaZ>gac
iWZX>gal
gWaY>gall*
gWaY>game
hWaX>game*
hXaX>games
WfZa>gao
YhYY>gas
bcZY>gave
haXW>gb
hXbV>ghe
fZZY>ghi
kWXW>gia
hXYY>giam
iTZZ>giao
cdYX>giat
dbXZ>giay
nSZW>gio
YVcf>girl*
YVdf>girls
VgZZ>giu
daYZ>gium
eYZZ>giup
XgYZ>glov*
XgZZ>gloves
iVZY>go
gWaY>goc
iYZV>goi
dZXa>gom
UiZZ>gone
ddaU>gop
dcXX>got
cdZW>groo*
dZZZ>gros*
dZZZ>gross
cXZc>gues*
bYZd>guests
beXY>gui
hXaW>guys
rSXV>h
aeYY>ha
ZcZa>haha
gbXW>hai
VeYd>hair*
WfZa>haircut
abYa>half
YeaY>hand
daZY>hang
TkYZ>hanh
hXaW>hats
eZZY>hay
XiYX>he
ZWdc>head*
ZVdc>heads
dbZX>hen
nSYW>het
Vgaa>hi
VfZa>hic
fXaZ>hip
aeZY>hit
hXZX>ho
cbZY>hoa
Vfaa>hoan
cbZY>hoc
caZZ>hoi
hZWX>hom
WgZa>home
hVaZ>hong
fQaf>hop
VhZZ>host*
ZaXe>hot
WgZZ>hote*
WgZZ>hotel
iWaW>hour
eSeb>hour*
eSea>hours
XXga>hous*
XVhb>houses
dVZd>hr
gSYe>hrs
aWYh>hu
daXa>huhu
ZhXX>i
kWXY>if
fZXZ>im
cfUZ>in
oTYV>inch
UiZY>inst*
UiZY>instead
WgZZ>insu*
WgZZ>insurance
ViYZ>inte*
XeaZ>interest
WfZZ>internet
ViYY>into
VgZa>invo*
VgZa>invoice
ebZW>is
bdYY>it
ZeaX>its
fYaX>jar
WZfa>jars
jWYX>june
iWaW>k
ZdaY>kem
hWaX>ket
eaYY>keu
hMdd>kg
fcYU>khac*
fdYU>khach
caaY>khi
hVaX>khoa
iXZW>khoa*
iWZX>khoan
ceXX>khoi
faXY>khon*
faXY>khong
eZYa>khu
jUYZ>khuy*
jUYZ>khuyen
cZaY>ki
iWYY>kia
gXaX>kid
fYWa>kids
kWYW>kilo
hWZY>kilo*
hWZY>kilos
lUYX>km
hXXZ>ko
gWaY>kwh
fUYd>ky
WfaZ>kč
oSYW>l
kYXW>la
beYY>lai
faYX>lam
faTc>lan
iXaW>lang
fZZY>lanh
jVZX>last
hYYX>lay
dSec>lb
iXZW>lbs
fcYW>le
faXY>left
eYaZ>lemo*
dYaZ>lemons
cbaX>len
iXYY>leng*
gYYX>lengths
bVae>less*
bVae>lessons
gYYY>ligh*
VeYd>lime*
VeXe>limes
pQaU>lit
gTXe>litr*
fUXe>litres
WgYa>litt*
WgZZ>litter
hbZT>lo
VbYg>load*
eWdX>loav*
dWeX>loaves
dbaW>loc
hWaY>loi
acZY>lol
mVaT>lon
gYaX>look*
gXaX>looks
ddaT>lop
gbXW>luc
ZgZX>lunc*
YgZX>lunch
XfZZ>luon*
WfaZ>luong
lUaW>luot
kXaT>ly
hcWW>ma
jVbV>mam
gYYY>man
eYaY>mara*
eYaY>marathon
iVZY>marc*
iVZY>march
dcYX>mat
XfaY>mats
WgYZ>matt*
hWaX>mau
haYV>may
aeXa>me
eYaY>mess*
eYaY>message
kVZW>met
WbZe>metr*
hWYZ>mg
YfaX>mi
ebZW>mien*
eaZW>mieng
hZXX>mile*
kWYX>miles
nUXV>min
eVWf>minh
haXX>minu*
fZYZ>minus
gaXY>minutes
mUYX>ml
nTYW>mm
geXT>moi
jVaW>mon
hYZV>mont*
YeaY>month
kVaW>months
fbYW>more
YXjW>mot
gYaW>movi*
fYaW>movie
agXX>mua
WiZX>muc
hXaW>mui
daaY>mum
fZYY>mung
ZfZW>muon
ZeYY>my
ahWX>n
icYT>nam
aeZX>napp*
ZfZX>nappies
Vgaa>nasi
oPZY>nay
oTZU>nd
caZZ>ne
kUZY>nen
VhaZ>net
YeWc>new
YVZi>ng
iUXb>ngay
daYZ>nghe
ZeYZ>nghe*
ZdYZ>nghen
gXZY>ngoa*
gXZY>ngoai
WiWa>ngoi
bXXg>nguo*
bXXf>nguoi
ZiWW>nha
iWZY>nhac
aVZh>nhan
bdYY>nhap
bfWZ>nhe
iVZZ>nhie*
ZiXW>nho
aYXf>nigh*
bUYh>nights
bfXY>no
bgXV>noi
hWaX>nop
XlXW>not
cfXW>now
gbVX>nua
UkXZ>nuoc
dXWe>o
hWYZ>octo*
hWYZ>october
bWbc>of
bhXV>off
WgZY>oil
eaZX>old
ehUW>on
ZeXZ>one
iWaW>ong
aeYY>only
iVZY>or
Wfaa>ouch
eeXW>out
hXXZ>over
iWYX>oz
kUZY>p
iRYc>pack
eUYd>pack*
dVYe>packs
dVYd>page*
dVYd>pages
ecYX>paid
hXZX>pair
bWZe>pair*
bWae>pairs
bdZX>pape*
dZaX>parc*
gWaX>parcels
ViYZ>park*
ViYZ>parking
ZfYZ>part
XcZd>pass*
daZY>pay
hWaY>pcs
dSdc>peop*
dSdc>people
YaXg>per
fWaZ>perc*
gWaZ>percent
WgaY>phai
mVZV>phan
VjZX>phi
aZXf>phon*
gWaY>phones
aZWf>phong
VhYa>phu
lUYX>phut
jWZW>piec*
gXaX>piece
hXZX>pieces
bebU>pint*
cdbU>pints
iWZX>pk
Ydaa>plea*
Ydaa>please
eXaZ>pls
ciVV>plus
nTYV>pm
XfZZ>popc*
XfZZ>popcorn
ZgYX>post*
cXZd>ppl
hWZX>pric*
gXaY>price
bdXZ>prin*
cYYc>prints
XfYa>q
eUVh>qua
ccaW>quan
TjYa>quay
gZZW>quy
gXaX>quye*
gXaX>quyen
kUZX>r
ccXZ>ra
WeZa>rac
WgZZ>raff*
WgZZ>raffle
acaY>ram
ViXZ>rau
kVZW>rd
VhYZ>re
YgYZ>rece*
UiYa>received
afYX>red
ZeaX>redu*
ZeaX>reduced
cYaa>refu*
XcdX>rent
YgYY>retu*
WfZa>return
bcZY>returned
hVaZ>rien*
hUaZ>rieng
iWZX>rl
jZWW>roi
cbZY>roll*
eYYa>room
iXXX>room*
jXXX>rooms
iZVX>s
jTZZ>sale
VjZX>sand*
VjYX>sandwich
gYZY>sang
lUZX>sao
adZY>sat
cdXY>sau
VeYc>scar*
hXaW>scho*
acWc>scre*
iWZX>seat*
hXaW>seats
gaYW>seco*
cdZX>second
gYYY>seconds
bcYY>sent
hWYZ>sept
XgZY>serv*
WgZZ>service
hWaX>sess*
hWaX>sessions
eXYc>set
YWZg>sets
cWad>shar*
cWad>shares
VgZZ>she
cVZe>shee*
dXaa>shif*
dXaZ>shifts
VgYa>ship
baYb>shir*
dWZc>shirts
YfZY>shoe*
YfZY>shoes
fZZX>shor*
eaYY>shou*
gWZZ>should
jTXa>show
XgZY>show*
eYYa>sinc*
dZYa>since
UiYa>sinh
bcYZ>size
YgYY>slee*
acZY>snac*
fdYU>so
ZfZX>sock*
ZfZX>socks
VXee>sold
eZaY>some*
hVaY>something
acaZ>sorr*
hUZZ>spli*
hUZZ>split
adZY>spon*
adZY>sponges
XeZa>spot*
XeZa>spotify
XfZa>spri*
mTZW>st
ZdYZ>stam*
adYZ>stamps
WiYZ>stic*
gWYa>stil*
hWYZ>still
XiZW>stra*
gXZY>stre*
ZfZX>stri*
ccZW>stro*
gXaX>stroke
YXZg>stud*
YXZg>students
iYXX>sua
kVaV>suat
eaZX>suga*
gWbX>sugars
fbXX>t
hcYU>ta
iWZX>tabl*
gXZY>tables
hYYX>tai
ZfYY>take*
hZXW>tam
mUaV>tan
edYV>tang
deYW>tap
WfZa>tax
hXZX>tay
WgZZ>tea
gWaY>term
kUZX>tet
sPXW>th
gYYY>than*
eaYY>thang
iWZY>thanh
faZX>that
eZZY>thay
cgXW>the
VhZZ>them
XhXY>then
WhZY>ther*
XgZY>there
YgXZ>they
gaXX>thi
hXaW>thie*
gXaX>thien
fXaZ>thieu
iWZX>thin*
eYaY>thing
hWZY>things
WiYX>this
XgZY>thit
faZW>tho
bjUX>thoi
Vfaa>thro*
hYYY>thu
ZeZX>thue
ViXa>thui
eVab>thun*
eVab>thung
ZfYY>thuo*
YeZZ>thuoc
bdYY>thuong
ZcWd>tick*
aaXe>tickets
dbZX>tiec
agXX>tien
hRZc>tien*
iRZc>tieng
Xdaa>tieu
aeZX>till
eZaY>time
fTXf>time*
eTXf>times
gZZX>tin
bbaY>tinh
jWYX>tins
RoYX>tip
UiZY>tips
dcUb>to
eYaY>toan
ZcVd>toda*
ZcVd>today
YeaY>toge*
YfaY>together
bhYU>toi
fZXZ>tong
UdfY>toni*
UlWa>tota*
TlWa>total
TjZY>towa*
WfZa>toward
UiaY>towards
YgaW>towe*
ccaX>towels
dcYX>tra
gZaV>trai
ecYX>trai*
dcYX>train
VdeY>tram
hXaX>tran
jWaW>tran*
kUaW>trang
fWaZ>transactions
eVeW>tray*
eWeW>trays
VgZa>troi
eaaW>tron
aeYY>tron*
aeYY>trong
XYZf>trou*
YYZf>trousers
iWWZ>tru
eaZX>trun*
eaZX>trung
daYZ>truo*
daYZ>truoc
ZgXY>tu
iZZT>tuan
hXZY>tui
oSYX>tuoi
jWaV>tuyp
XhYY>two
bcZY>ty
fXaX>tyre*
gXaX>tyres
aeZX>uber
cbaY>unde*
cbZY>under
fYaX>ung
iWZY>unit*
hWZY>units
dbZX>uong
aeZX>up
YeaY>usdt
gWaZ>v
YgXa>va
aeZX>van
UjYZ>vao
faXY>vay
fdYT>ve
YdZa>vet
bhXW>vi
lTZW>vien
deYW>vo
egWV>voi
gZZW>vong
acZZ>vouc*
ZdZZ>voucher
ZfYY>vs
adaX>vu
XeaZ>vua
ecWY>w
hXYX>was
WiZY>wate*
WiZY>water
hWaX>ways
bbaY>week
aYeY>week*
dTfY>weeks
gXZY>well*
eXaZ>wellies
cZZZ>went
Vfaa>what
Xeaa>whil*
Xdaa>while
caZZ>wifi
adaX>will
WhYZ>wine
afXY>wipe*
XfZZ>wipes
bfWY>with
hXaW>wks
eVXe>word*
eUXe>words
ViYZ>wort*
ViYZ>worth
YJkj>x
WiXa>xang
ecYW>xe
YgZW>xin
XgZY>xoi
dYaZ>year
iVZX>year*
jVZX>years
gWaY>yr
hXZY>£
bcZZbehind things
baXbbeside cents
eYXabeside cents & among things
UfTibeside cents & before things
abYbbeside cents & behind things
dbYYbeside cents & beside currency
bdaWbeside cents & cents
bZVfbeside cents & end
ZcZabeside cents & few
cbVcbeside cents & first
baXcbeside cents & last
dZVdbeside cents & of 2
ZdaYbeside cents & of 3
fbVZbeside cents & of 4
cYUfbeside cents & round
dYWebeside cents & start
caaYbeside cents & sure
cWabbeside currency & among things
WiaWbeside currency & before things
ZZcabeside currency & behind things
agVZbeside currency & cents
Wcbbbeside currency & end
XccZbeside currency & few
aYdZbeside currency & first
adZXbeside currency & last
ZacZbeside currency & of 2
cXabbeside currency & of 3
daZYbeside currency & of 4
aWccbeside currency & round
WhVcbeside currency & start
TiZZbeside currency & sure
caYbbeside sure
baYbbeside sure & among things
cfZUbeside sure & before things
dZXbbeside sure & behind things
ccYYbeside sure & beside cents
aZcZbeside sure & beside currency
ZeXabeside sure & cents
dWacbeside sure & few
dZXbbeside sure & first
ZZZcbeside sure & last
caXbbeside sure & of 2
cZZabeside sure & of 3
fbWYbeside sure & of 4
bbXbbeside sure & round
cbXabeside sure & start
bdYYbeside sure & sure
adbXcents
ZecWcents & among things
XegTcents & before things
bccVcents & behind things
adXacents & of 1
ZddVcents & of 2
bdbVcents & of 3
YfZYcents & of 4
eYWccents & round
UhZacents & sure
ZcaZend
XdaZend & among things
YeaYend & cents
Yaabend & few
ZdZZend & of 1
ZcZaend & of 3
aeaWend & of 4
cZZafew
cXacfew & among things
ZZacfew & before things
YeeTfew & cents
ebYXfew & of 1
bYbbfew & of 2
cbYYfew & of 3
daYZfew & of 4
cYYcfew & round
fWaZfew & sure
bbYZfirst
Yaacfirst & before things
cbXZfirst & behind things
ZdZYfirst & cents
ZdZZfirst & end
cYZbfirst & few
ccYYfirst & last
ccYYfirst & of 1
ebWafirst & of 3
fZVafirst & of 4
abYafirst & round
bbaYform 
YhYYform .00
bcWbform 0
eZYZform 0,0
WefWform 0,00
abVeform 0,000
gUaaform 0,000,000
PmZaform 0,000.00
sRVXform 0.0
VgfUform 0.00
fZXZform 0.000
Vfaaform 0.000,00
RkZaform 0.000.000
bcZYform 00
XdcYform 00,00
jWXYform 00,000
pPXYform 00.0
aeYYform 00.00
bdWbform 00.000
Vfaaform 00.000.000
ccYXform 000
WgYaform 000,00
hTbYform 000,000
WecZform 000.00
aeXaform 000.000
iaVXform 0000
fYYZform 0000.00
iZWXform 00000
eYZaform 0000000
RlZZform 00000000
Wfaaform 00000000000
deYVformer 0 away
bdZYformer 1 away
bZbYformer 3 away
bdWaformer larger
cbbVformer smaller
kTTfglued <
dbbVglued >
acbXlargest
ZbdWlargest & among things
aZdXlargest & before things
acbYlargest & behind things
aYVilargest & beside cents
cbgRlargest & beside currency
acaYlargest & beside sure
adXalargest & cents
acaYlargest & end
bacWlargest & few
bcZYlargest & first
bcaXlargest & last
ccYYlargest & of 1
acbXlargest & of 2
YceXlargest & of 3
abbYlargest & of 4
ZbbYlargest & round
ccYYlargest & smallest
cacWlast & before things
acbXlast & cents
ZcaZlast & end
ccYYlast & of 1
ZbYblast & of 3
abaYlast & round
dabVlater 0 away
cbYYlater 1 away
acYblater 2 away
caYblater 3 away
eZVblater larger
acbXlater smaller
ccYYof 1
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
cbYYsays every
dZYasays gia
TPiksays moi
UYfdsays per
kXWXsays tong
jdWSsays total
VMiksays x
cZZasize 1
cXZcsize 1 & among things
ZdZasize 1 & beside cents
XdcZsize 1 & beside currency
dVacsize 1 & beside sure
XffTsize 1 & cents
Ybabsize 1 & end
cZYbsize 1 & few
cZZasize 1 & first
cbaXsize 1 & largest
ebYXsize 1 & of 1
bYabsize 1 & of 2
dbXZsize 1 & of 3
daYZsize 1 & of 4
aaYcsize 1 & round
cYZbsize 1 & smallest
fWaasize 1 & sure
bcZYsize 2
aYeXsize 2 & before things
ddZWsize 2 & behind things
eZXbsize 2 & beside cents
ebaVsize 2 & beside currency
dZYbsize 2 & beside sure
ccYYsize 2 & cents
ZdaYsize 2 & end
aXcbsize 2 & few
ccXZsize 2 & first
accWsize 2 & largest
bbaYsize 2 & last
cdXYsize 2 & of 1
babYsize 2 & of 2
ddWYsize 2 & of 3
hfXRsize 2 & of 4
ddVasize 2 & smallest
bbbXsize 2 & start
YdbYsize 2 & sure
ccYXsize 3
dcaVsize 3 & among things
cdaUsize 3 & before things
cbYZsize 3 & behind things
hXUdsize 3 & beside cents
fRbdsize 3 & beside currency
baYasize 3 & beside sure
XebZsize 3 & cents
ZcbYsize 3 & end
ccXasize 3 & first
adaYsize 3 & largest
bcaXsize 3 & last
adZZsize 3 & of 1
bcZYsize 3 & of 2
dbZXsize 3 & of 3
ebZWsize 3 & of 4
ccYYsize 3 & smallest
kWYWsize 3 & start
Wccasize 3 & sure
caZYsize 4
cZaZsize 4 & among things
ZbYcsize 4 & before things
dcZWsize 4 & behind things
dYWdsize 4 & beside cents
hZWXsize 4 & beside currency
cabYsize 4 & beside sure
bcVdsize 4 & cents
dbXZsize 4 & end
caYasize 4 & first
cZaZsize 4 & largest
dbZYsize 4 & last
cbZZsize 4 & of 1
cbYasize 4 & of 2
eZeTsize 4 & of 3
gaWZsize 4 & of 4
YcbZsize 4 & round
bdZXsize 4 & smallest
ZdWcsize 4 & start
WdeXsize 4 & sure
acaYsize 5
accWsize 5 & among things
ZeZYsize 5 & before things
ZcbYsize 5 & behind things
eaXYsize 5 & beside cents
ZcZasize 5 & beside currency
beXYsize 5 & beside sure
hYWasize 5 & cents
cbYZsize 5 & end
ZcaYsize 5 & first
ZacZsize 5 & largest
acYasize 5 & of 1
ZccXsize 5 & of 2
bcaXsize 5 & of 3
YhWasize 5 & of 4
ZcbYsize 5 & round
adYZsize 5 & smallest
ZfXasize 5 & start
ZcbYsize 5 & sure
ZcaZsize 6
bccWsize 6 & among things
ZhUasize 6 & before things
Ybaasize 6 & behind things
ZgYYsize 6 & beside cents
hWWasize 6 & beside currency
dcUbsize 6 & beside sure
gVaZsize 6 & cents
ZcbZsize 6 & end
Ycabsize 6 & first
acZZsize 6 & last
ZdYasize 6 & of 1
bbaYsize 6 & of 2
Xcbbsize 6 & of 3
WddYsize 6 & of 4
ZcaZsize 6 & round
ZeYZsize 6 & smallest
ZdZasize 6 & start
YcaZsize 6 & sure
adZZsize 7
bdZYsize 7 & among things
faVZsize 7 & before things
acYZsize 7 & behind things
gYZXsize 7 & beside cents
dbYYsize 7 & beside sure
acYasize 7 & cents
YeZasize 7 & end
bcYZsize 7 & first
acYZsize 7 & largest
ZdZZsize 7 & last
ZdZasize 7 & of 1
acZZsize 7 & of 2
ccYYsize 7 & of 3
bdXZsize 7 & of 4
adZZsize 7 & round
ZcZZsize 7 & smallest
baYasize 7 & start
adZZsize 7 & sure
ccXZsize 8
ecVZsize 8 & among things
aeXZsize 8 & behind things
bcZYsize 8 & beside cents
eaYYsize 8 & beside sure
Vfaasize 8 & cents
ZdYasize 8 & end
cbZZsize 8 & first
ccXZsize 8 & largest
adYZsize 8 & last
cdWZsize 8 & of 2
ddWYsize 8 & of 3
cZZasize 8 & of 4
ccXZsize 8 & round
Uhaasize 8 & start
cbXZsize 8 & sure
cbXasmallest
dZXcsmallest & among things
aZYdsmallest & before things
cbYasmallest & behind things
caaYsmallest & beside cents
dXZbsmallest & beside sure
ZceWsmallest & cents
ZcZasmallest & end
cZYbsmallest & few
cbXasmallest & first
bcYZsmallest & last
ccYYsmallest & of 1
cZXbsmallest & of 2
cdZXsmallest & of 3
eZXZsmallest & of 4
bcXasmallest & round
bcZYsmallest & sure
eXZZstart & among things
Yaacstart & before things
ahWXstart & cents
Ycaastart & end
iYXXstart & of 3
lUaVstart & of 4
ccWZstart & round
acZZstart & sure
acaYsure
abbYsure & among things
beXYsure & before things
ZcbZsure & behind things
bbYZsure & of 1
acbYsure & of 2
adaXsure & of 4
hZYWunit a
VgZaunit aed
WgZZunit and
YgWaunit aud
jYZUunit ba
Tbgbunit baht
eZaXunit bath
gZYYunit bay
XhYYunit bon
UlXZunit bucks
UkVaunit cad
WgZZunit can
Vgaaunit canada
caZaunit canh
WfZaunit cedis
ViYZunit cents
Weaaunit chai
Wfaaunit chf
beXZunit chin
ebXYunit chuc
fXYaunit cu
ZeYZunit do
eaXYunit dollar
UkXZunit dollars
dXcXunit dong
UgeWunit eight
YdZaunit eighty
bcYYunit eleven
WfaZunit eur
WjWZunit euro
XgXZunit euros
UhaZunit fifteen
ZeXaunit fifty
XgWbunit five
QmZZunit fiver
YgYZunit forty
aYWgunit four
eXZaunit grand
bcYZunit hai
kRgTunit half
YcbZunit k
Weaaunit kd
Wfaaunit ksh
cZZaunit lakh
XgXaunit lam
Xdaaunit lit
rRVYunit m
Vfaaunit man
fVaaunit million
dXaaunit mio
fcXWunit mot
acZZunit muoi
YdZaunit naira
jWYXunit nam
Weaaunit ng
ZdaYunit ngan
XiWaunit nghin
Xeaaunit ngin
ceYXunit nine
Xeaaunit nineteen
bcYaunit ninety
iNkVunit nua
rPZVunit one
Weaaunit php
YgYXunit pound
UjVcunit pounds
XfUeunit quid
WbYgunit rand
dZYaunit rm
UiYZunit rs
acYZunit ruoi
Vcdaunit rupees
iYWXunit sau
WgZaunit seven
fWaZunit seventeen
VhZZunit seventy
VgZaunit sgd
YeXbunit six
UhZaunit sixty
deYWunit tam
iXYXunit ten
YbcYunit tenner
XeZaunit thb
aeXZunit thirty
XeVeunit three
XfZZunit tr
YeYaunit tram
acZZunit trieu
mSYXunit tu
UhYaunit twd
TkYYunit twelve
bcYZunit twenty
abUfunit two
hVYZunit ty
TjYaunit uc
Okdaunit usd
Weaaunit vnd
caYaunit won
UhZaunit xi
YgXaunit yen`
