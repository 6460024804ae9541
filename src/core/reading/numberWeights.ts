// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const NUMBER_KINDS = ['none', 'price', 'each', 'count'] as const

/** A line for each feature, as `createJudge` reads it. */
export const NUMBER_WEIGHTS = `ecYW< ! !
jXWY< # #
XhWa< # %
jUaW< # (
WiZW< # +
fVTh< # ,
dcZW< # -
dbXZ< # .
WfZa< # :
cdVa< # =
daYY< # a
TjYb< # am
kYVX< # and
cOib< # at
eaVb< # b
UiYa< # bags
XiUa< # bai
efPb< # ban
XjUa< # bao
YeXa< # bat
beVa< # be
TehW< # beer
WhYa< # bich
TkWa< # bo
fXXa< # bong
VXia< # boxes
Ydaa< # breakfast
ViXa< # bua
ckPZ< # buoi
VhZZ< # bus
iVaX< # by
SjZb< # ca
chQa< # cai
ZhXY< # can
TiZZ< # cap
dbWa< # cay
cbYZ< # chai
gXXa< # chi
YeYa< # chiec
YeZa< # chieu
bfVZ< # cho
XfYa< # chuyen
WgXa< # cm
XfYa< # coc
YdZa< # coffee
fYYZ< # coffees
VkXY< # con
gXXa< # cong
acYa< # ct
eXZa< # cu
ZdYa< # cuoc
bbXa< # cuon
caZa< # d
VhYa< # days
adXa< # dc
WgYa< # dem
gUaa< # dien
Vfaa< # dinner
dcZX< # do
ZfWa< # doi
XfXa< # don
dZZZ< # dong
ZgVa< # dua
XfYa< # duoc
YfZY< # eggs
hVaZ< # f
XhZX< # feb
iiWO< # for
ZeYZ< # g
adWa< # gb
YgXa< # gia
VkUb< # goi
iYUZ< # h
SkYa< # het
lRXb< # hip
WZYh< # hours
TjYa< # hrs
XdZb< # hu
iVaX< # in
hYVa< # inch
VgZa< # internet
VhaY< # is
eaWb< # its
WgYZ< # jars
deZU< # k
ZgXX< # kg
XeZa< # khach
WfZa< # khoi
gbWX< # kids
afVZ< # ky
aeYY< # l
jVWa< # la
jWWZ< # lan
WfZa< # lang
dbYY< # lb
WhXa< # lit
Tbga< # litres
bdaX< # litter
UjXa< # lo
WhXa< # loc
afWZ< # lon
XeZa< # lunch
YfYa< # luot
gaWY< # ly
WjZV< # m
YeYa< # mam
ZfXY< # mat
YeYa< # met
XbeZ< # mieng
XfXa< # ml
XgXa< # mm
bdXZ< # mon
UhZa< # months
YeYa< # mui
XgaX< # n
XgYY< # nam
iWbW< # ngan
OpXZ< # ngay
ibQb< # nguoi
hWXa< # nhan
UZga< # nights
nQZY< # no
sKYZ< # not
oQYZ< # of
WfZa< # ong
lTaW< # over
VhYa< # p
UiXa< # pack
ZdZZ< # packs
RkZa< # paid
WfZa< # pcs
XZXh< # people
WgYa< # phan
ddUa< # phong
TjYa< # phut
ZdZa< # pints
afZW< # plus
TjYa< # qua
oQZX< # r
hUaZ< # room
UhYa< # s
XfZZ< # sao
Tiaa< # show
cbZX< # so
fWaZ< # st
YgXa< # suat
WhXa< # tam
iVYZ< # tan
eZXb< # th
WiYY< # thang
acYa< # thanh
QlYa< # thu
YfYa< # thung
VbfZ< # tickets
ZfXZ< # tieng
VhaY< # tip
lXUY< # to
hYVa< # toi
fYaX< # tr
Vfaa< # tra
VhYa< # trai
ZdXa< # trang
iXaV< # trieu
XgXa< # trung
UjXa< # tuan
WfZa< # tuoi
ZeZY< # v
UiYa< # ve
RlXa< # vi
UiYa< # vien
kVXZ< # voi
ViYZ< # w
ZdYa< # was
Vgaa< # water
Ydaa< # wine
WfaZ< # wipes
dMhe< # x
TmWa< % con
WgYa< % la
iTZa< % of
caZZ< ' m
ceYV< ' s
WfaZ< + tip
TjZY< , #
hXXZ< , about
dbZX< , and
Ugaa< , another
cZZa< , balance
haaT< , bo
gXaY< , bot
XdZa< , bread
WhXa< , co
hXWa< , con
XeZa< , cong
UiYa< , duoc
cZaZ< , first
WfZZ< , ghi
VbYg< , got
Xeaa< , het
hYaW< , hoa
VhZa< , its
fYaX< , mua
Ugaa< , net
dYaa< , new
nPZZ< , not
VgZZ< , nuoc
gYWa< , only
VhZa< , phi
UiZZ< , r
acZZ< , rau
YWiY< , size
OqZX< , so
eYZZ< , sua
dYaa< , take
QlZa< , thanh
fYZY< , the
RlXa< , thu
PmZa< , tong
SkZa< , total
acaZ< , tra
YdZZ< , trung
mPaa< , was
deYV< , xoa
WgaZ< - #
SlXb< - >
agYV< . #
TjbY< . *
Onaa< . +
gYaX< . -
fYaY< . a
Xeaa< . accountant
SjaZ< . add
UhZa< . adobe
Xdaa< . allowance
dYaZ< . anh
WhZX< . ao
kUYY< . ba
SdZg< . babysitter
dYaZ< . bac
nSaV< . ban
ZiaT< . bia
Thaa< . bingo
Ugaa< . bo
TiZa< . bot
dbWb< . bought
VgbY< . bread
kYXV< . bus
hXYY< . bust
abaY< . ca
hXYX< . cai
ZcZZ< . can
Wfaa< . cashback
jUaX< . cat
Xeaa< . cf
hXaW< . chi
jSaY< . cho
eXaZ< . chuyen
VhZZ< . cinema
bVae< . cleaned
dXaZ< . co
TiaZ< . coffee
aiZU< . com
VhaY< . commission
kTZY< . con
Weaa< . costco
adYZ< . cuoc
VfaZ< . dau
fXZZ< . deadline
bcaY< . delete
WfZa< . dentist
bTaf< . did
TiZa< . diesel
Wfaa< . dividends
VjVa< . do
hVaY< . doi
fbbU< . don
ZcaZ< . dong
Ycaa< . electric
iVaX< . flat
iVYZ< . flyers
SjaZ< . found
Vfaa< . fuel
ccYX< . gas
fYZZ< . ghi
fYaX< . giay
beXY< . got
YeZZ< . grab
VgaZ< . gym
WeZa< . haircut
WdYc< . hay
VgZa< . headshots
ViXa< . het
jUZY< . hit
TiaZ< . hoa
iTaZ< . hom
WZgZ< . hotel
hUaZ< . icloud
jSaZ< . im
Weaa< . interest
eXaa< . invoice
hWbW< . iphone
ZdaY< . its
lTXa< . khoan
hUaZ< . last
aeaW< . laundromat
ZeaX< . laundry
YTaj< . lay
hWaX< . level
ViXZ< . lost
eZbX< . lunch
dabW< . luong
Ugaa< . made
ccaW< . milk
Uhaa< . mortgage
WhXb< . mot
WZYg< . mua
gXaW< . mung
WgZa< . museum
hZaU< . my
Ydaa< . nails
ZcaZ< . nap
Xdaa< . nappies
gWaX< . nem
Vfaa< . netflix
WfaZ< . nha
gVaZ< . nhac
kVaU< . nhap
iUaY< . no
fVaa< . not
caaY< . oops
daXa< . paid
TlXY< . parking
Weaa< . pension
YdZZ< . petrol
Ydaa< . pho
ThZa< . phone
lSYY< . phong
fXZY< . pizza
fYaX< . ps
ZhYW< . put
dXaa< . q
fWaZ< . quy
caYa< . r
bbaY< . ramen
RkXc< . rent
gZYX< . room
VfZa< . salary
Weaa< . sandwich
YWga< . scooter
dZZZ< . send
Ugaa< . sent
lTbV< . ship
Ydaa< . shoes
XhaW< . sim
TjYa< . sip
jWYX< . size
UXhc< . sold
WgaY< . son
PmZa< . spent
Xdaa< . spotify
Weaa< . stipend
kVYX< . sua
gXaX< . t
YdaZ< . take
YfaX< . taxi
mQaZ< . thang
TiZa< . that
lSaW< . thay
bfXX< . the
WfZa< . therapy
eXaZ< . thim
dYaa< . thit
mSaW< . thu
adZY< . tip
TjaY< . tips
kUaX< . toan
UcfZ< . tolls
ViaX< . tom
UiaY< . train
eZZY< . trung
Vfaa< . vet
eXaZ< . vo
VgZa< . wages
ZXad< . walked
iTaZ< . whats
eZaX< . whey
VgaZ< . wifi
ViZY< . won
SlYZ< . xang
dfWW< . xe
YfYa< . xoa
bdaW< / #
cgXV< a #
fWaZ< a new
XfYa< a pint
VgaZ< account ,
UjZY< again ,
YdZa< aldi run
gUaa< all ,
gbXW< am ,
UgaZ< an ca
Uhaa< an duoc
XdZa< an pho
kbZP< an sang
VUbk< an toi
TlbU< an trua
YfXa< an uong
YeaY< and a
Vfaa< and back
Wfaa< and paid
hVaZ< and the
UjaX< and then
iSaa< anything over
YdZa< ao dai
Ydaa< ao khoac
WfaZ< ao mua
iUaY< at no
adYZ< b ,
acZZ< ba ngoai
ZeXZ< back ,
dgXU< bags ,
Rjaa< ban chai
YaZd< ban dc
XaYf< ban duoc
XdZa< ban lai
dZaY< ban nhac
WcXe< ban tru
WgZa< ban xoi
ZeaY< banh can
agYW< banh kem
bVgY< banh mi
eYYa< bao gia
XgaX< bao hiem
WgZZ< base pay
Xdaa< be na
fYaX< before the
Weaa< bi tru
XeZa< bieu ba
Wfaa< big shop
Vfaa< bill was
Ydaa< birthday ,
gWYa< blood pressure
adXa< bo cai
bcaX< bo hoa
Qkaa< bo khoan
XdaZ< bo thang
adaY< boa them
fZaW< boi duong
Ycaa< boi thuong
WfaZ< bong den
TiaZ< book ,
kTbX< bot cho
fWaZ< box of
UWaj< boxes at
gXWb< bread ,
Siaa< brought in
TjbX< btc for
eZaY< bu them
TdZf< bua com
Ycaa< bun bo
ccZX< bun cha
TaZh< bun rieu
Ugaa< buy in
fZaW< buyt so
cZaa< by the
ThZa< ca chua
jUaX< ca dem
RcZi< ca loc
XeZa< ca nam
bdYZ< ca phe
fZaV< ca thu
dXaa< ca tuan
jVVb< cai ao
cWgV< cai x
XeZa< call it
Tiaa< cam on
VgaZ< came ,
Uhaa< came in
SjZa< came to
Ycaa< candles ,
iTaZ< cao quy
ZdZZ< cao su
fWaa< cao thu
Xdaa< cao tuoi
UiZZ< car park
Thaa< card fee
dYZa< cat food
UhZa< cat toc
bcZY< chan ga
dcaW< chao luon
VgZa< charged me
hUaa< chi thang
iUaY< chi tieu
TjYa< chi vang
WfaZ< child benefit
XeZa< child support
Siaa< chipped in
agVZ< cho ba
VkYX< cho be
gaaV< cho chau
VeYd< cho con
VjWa< cho dem
ZcZa< cho em
ddaV< cho khach
Rjaa< cho ma
VgZa< cho me
hVYZ< cho meo
Ycaa< cho quan
RmaX< cho them
cVhW< cho thue
Wfaa< cho vay
bbaY< cho vo
Weaa< choir subs
Vfaa< chong dua
UhYa< chong nang
VgZa< chu nhat
WgZZ< chup hinh
QlaZ< chuyen can
Tiaa< chuyen khoan
YeXb< class ,
Xeaa< client paid
VhaZ< club entry
Vfaa< co dau
Rjaa< co lan
gWaY< co thue
cYaa< coc vuon
WfZa< com ga
eYaY< com hen
VhZZ< com hop
XeZa< com tam
Vgaa< com trua
RkZa< con be
kTWb< con co
YfYZ< con gai
eZaX< cong chung
Rjaa< cong duc
ThaZ< cong thang
Xdaa< cong truong
VgZZ< cong ty
pUXU< cong x
dcaW< congestion charge
RoWZ< cost me
TjZZ< council tax
ebVZ< cua ba
hUaa< cua thang
Sjaa< cuoi la
WgaY< cuong luc
ZfbV< da cay
SjZa< da cua
VgaZ< da day
cUgY< da lat
QlZa< da nang
WfaZ< dai hoc
Sjaa< dai ly
YfaX< dam cuoi
UiZZ< danh rang
YeZa< dat coc
cZaZ< dau ghe
Xdaa< dau gio
RjZa< dau goi
iaaS< dau lay
UhZa< dau nanh
kSZZ< dau phai
ZdVc< day ,
Vgaa< day binh
XZfY< days ,
TWff< days at
UiXa< days so
fYYZ< de danh
ecXY< de lai
cYaa< delete that
ViXZ< delete the
eWaZ< den led
WgZa< deposit ,
Vfaa< deposit back
XeZa< dich vu
iTaa< did the
eaaV< dien nuoc
ddZU< dinner for
Ycaa< direct deposit
iVZY< divided by
Xdaa< do xang
XeaZ< doan phi
daaY< doc duong
WbgY< dog walker
TiZa< doi thanh
Ugaa< domain renewal
XfYa< done ,
iSaa< dong ho
Weaa< dong hoc
bbaY< dong phuc
bdaW< door ,
WfYa< dot #
daYZ< down to
eZaX< du lich
Ycaa< dua luong
TjXb< dua t
fVaa< dua them
SiZa< dua truoc
Weaa< dua vo
TjYa< dui cho
UhaZ< dung tinh
VgaZ< duoc tra
Zcaa< duong bo
hTaa< everything over
YdZa< exam fee
UhZa< first half
TiaZ< first payment
VgZa< flat #
eXZa< flat ,
Weaa< flat white
lUXY< for a
iYaT< for all
iTaZ< for flat
caaY< for gen
bcZY< for her
dYaZ< for his
TiZa< for me
hUaZ< for q
qOZW< for the
VgZa< for two
iTaY< for unit
Weaa< for work
Vfaa< found a
hVaZ< from flat
iUYa< from the
XeZa< front ,
VgYa< full set
Waea< fund ,
WhXa< ga ran
eYaY< ga ta
VcZd< game ,
iUZZ< gao st
VgaZ< gave back
VgZZ< gave her
XeZa< gave him
UdfY< gave me
Thaa< gave the
Vgaa< gave us
fWaZ< ghi du
cZaZ< ghi luc
ZdZZ< ghi nham
eYZZ< ghi them
XdaZ< gia han
fWZZ< giao dich
YdZa< giao trinh
dYaZ< giat ui
gUaZ< giay a
Xdaa< gift card
WfZa< giong het
VcZe< giup viec
fWZZ< give me
iTaa< go over
ZdaY< goi cho
eYZZ< goi dau
acZZ< got a
UhYa< got me
Ugaa< got paid
gVaZ< got the
VhYa< gui lai
Vfaa< gui len
eXaZ< gui me
Xdaa< gui ve
VgZa< gui vo
UchX< gui xe
YfYa< h duoc
caaZ< ha noi
TeYe< hall ,
Wfaa< ham cau
iUaZ< han #
YdaZ< hang thang
dYZZ< have been
Xeaa< heo dat
jTZZ< her for
cXeW< hit ,
Vgaa< ho tro
hUaZ< hoa hong
Vgaa< hoc phi
YgaV< hoi cho
Vfaa< holiday pay
WhaY< hom nay
lSaY< hom thu
lQZZ< hong phai
ZcZa< hop sua
XhaW< hot dog
Weaa< hot hui
UlVa< hours ,
aVhY< hours at
dTae< houses ,
dYaa< hpg gia
ZgVa< hrs ,
UWla< hrs at
XgYa< hu tieu
Vfaa< hut bui
caaY< i bought
TlYY< i got
VjYY< i have
SjZa< i pay
hXZX< i put
jUYa< i said
Qkaa< i send
dYaa< i write
kSZZ< i wrote
YdZZ< ice cream
VhaZ< ice creams
Zcaa< iced coffee
UhZa< in ,
Weaa< in .
caZZ< in a
gVaZ< in q
kTXa< instead of
jWXY< is at
ViXa< it ,
Nhah< it for
iUZZ< it from
ccZX< it says
cfaT< it was
cdYW< k #
UhZa< k +
kXYV< k ,
ViYY< k =
hVYZ< k ma
iTZa< k not
Ugaa< k nuoc
nRXZ< k phai
Vgaa< k rac
iUZa< k thanh
WjXX< k voi
TZVn< k x
WaYf< kg ,
ZjTZ< kg ban
gWeU< kg x
VgaZ< khach san
Ydaa< khach tra
kRZa< khoan duoi
iTaZ< khoan thu
cZZa< khoan tren
bdXZ< khoan tu
nPZZ< khong phai
ZeZY< khu hoi
UjYa< ki #
gUaa< ki nay
eYXa< kids ,
nRXa< ko phai
SkYa< ky #
TkXa< ky duoc
ccaW< ky han
bdWa< ky nay
hVaY< la ngay
adYY< lach tray
Ugaa< lai duoc
VgaZ< lai la
Siaa< lai t
fYYa< lai vay
fVaa< lam lai
dbZX< lam them
XVhb< lam toc
dXaa< leave that
SlYZ< left me
Vfaa< lent me
XdZb< li xi
WfZa< library fine
Xdaa< lien quan
UhZZ< light bill
Vfaa< loan payment
UiYa< lose the
jTbX< luong t
iVaX< luong thang
Ycaa< luong tuan
Thaa< luong ve
YeaZ< m #
TiaZ< m het
Xdaa< machine service
UiYa< make it
ZdaY< make that
ZfaW< mam ruoc
aafV< market ,
RjZa< mat toi
Weaa< maternity pay
hVaY< mau nuoc
Vfaa< may giat
WgaX< may lanh
VgZa< me ,
acYa< me a
YdaZ< me back
Xeaa< me cho
YgWa< me con
TiaZ< me for
cZaa< me gui
Vgaa< me my
UahY< me the
Xeaa< meal deal
ebZX< mi tom
XeZa< mine ,
YSka< moi buoi
WSma< moi cai
ibRa< moi co
UdhX< moi dua
XceY< moi nguoi
QpVb< moi thang
XeZa< mon bai
UgaZ< money ,
fWaa< more than
bcYZ< moved to
Ugaa< mua dat
Uhaa< mua lai
UWbj< mua them
Xdaa< mua xe
Uhaa< muc in
iSaa< much is
eXaZ< mung tho
Ydaa< my part
XfYa< my share
Weaa< my sister
eXZZ< my son
Vfaa< n back
YeZa< nam nay
fWZZ< nang spf
nNaa< nao tren
dYZa< nap game
UhZa< nay dc
RkZa< nay duoc
UhZZ< nay la
WfZa< nay lai
UiZY< nay thu
YfXa< nd hand
UhZa< nen thanh
TkZY< new one
dYZa< ngan hang
lUaW< ngay mung
ZYYf< ngay x
Ydaa< ngoai cho
VeTh< nguoi ,
ccaW< nguoi ta
ZWjW< nguoi x
dYaZ< nha hang
hUaZ< nha thang
Weaa< nhan cuoi
bcYZ< nhan tho
jSaZ< nhap thang
eYaY< nhat n
hUaY< nhat thang
Ydaa< nho mat
XccY< nights ,
UVnY< nights at
lVYW< no .
WfZa< no dua
TnVZ< noi bai
TjZZ< noi cho
iTZa< not the
gVYa< now ,
SkYa< nua can
UhZa< nua ky
Rjaa< nua thang
VfZa< nua thanh
Rjaa< nuoc da
eYaZ< nuoc mam
YfXZ< nuoc mia
eYZa< nuoc ngot
Vfaa< o to
Vbea< of em
fYbX< of the
VhYa< of us
VhZa< off ,
mPZa< offered me
jTZZ< on a
Xeaa< on arrival
fXZZ< on the
eaXY< one ,
fVaa< one by
XdZa< ong cau
VhaY< ong nuoc
SlYZ< out ,
lSWa< out of
PmaZ< out the
RlYa< out to
jRaa< owe me
Uhaa< owed me
oOYa< owes me
Xeaa< pad thai
VgZa< paid ,
OifY< paid me
Vfaa< paid out
eYZZ< paid the
Weaa< pay day
VddZ< people ,
ccXZ< per diem
UiYa< phai la
kTYZ< phai thang
WgYa< phan em
UhYa< phan minh
QlYa< phan t
Ugaa< phi ship
TWkb< phong #
Tiaa< phong ben
UjXa< phong bi
kTbW< phong so
dZaY< phong t
hVaY< photos ,
Rjaa< phu cap
faaW< phu ho
aeaW< phu huynh
dVdY< phu quoc
YfaW< phuc vu
ZdYa< pieces ,
cbZY< place ,
UeZe< pocket money
Vfaa< put a
hWXa< q #
TSel< qua ,
YdZa< quang ech
bcaX< que han
YeZa< quy #
bfWX< quy lop
YfXa< r ,
ZfYY< rau muong
fWYa< reduced from
bYac< relief milker
Weaa< remove that
ViXZ< remove the
XeZa< rent ,
Vfaa< rent to
VgZa< returned my
Siaa< returned the
UhZa< roi ,
ViaW< roll ,
WiWZ< room ,
caaZ< royal canin
Weaa< rua xe
eXZa< s ,
hXXZ< s at
Wfaa< s grave
acaZ< s was
TjZa< sale con
Tbga< san bay
fWaZ< sang nay
YYae< sat for
bdYY< saturday ,
Ycaa< school dinners
WfZa< second hand
Weaa< sent back
Thaa< sent his
Ugaa< sent home
RheZ< sent me
Siaa< sent the
TiZZ< shop ,
ahXX< should be
dZZZ< should read
SjZa< should say
Ugaa< sick pay
XfaY< sieu am
fWaZ< sinh nhat
ZfXZ< size #
dZZZ< size l
bbYa< size m
daaY< ski pass
dbZY< skip hire
Vfaa< slipped me
XgXZ< so #
SiVg< sold at
Xeaa< spend over
ccYY< spf #
eYaY< st #
Ycaa< stall fee
gXZY< sua chua
RmXa< sua con
dZZa< sua lai
dbWa< sua thanh
XfYa< sua xe
adZX< sunday ,
SlXa< t #
VfZa< ta duoc
kWbT< table for
hTaa< tac phi
VgZa< tai nghe
VhaZ< take the
bfZW< tang ca
Qkaa< tang len
ThaZ< taxi ,
Ugaa< taxi was
TjYa< tea ,
eZYZ< term ,
YfYa< th ,
eaXZ< thang #
WgaY< thang co
Ugaa< thang cu
UiaZ< thang nay
VgaZ< thanh hoa
dYaa< that last
WhZY< that was
dZZY< thay nhot
fXaX< the #
Ycaa< the airport
fWaa< the dentist
UgZa< the door
RlaZ< the flat
Ycaa< the lad
hPaf< the last
Uhaa< the month
cfZU< the mower
kSaY< the nho
WYag< the office
jTaY< the old
adZZ< the other
YhZW< the pizza
Thaa< the shop
gWaY< the size
YeYa< the team
ebZX< the twins
VgZa< the van
XeaZ< the vet
Ycaa< the viettel
UiaZ< the week
Xdaa< the weekend
dfVX< them ,
jUZY< there were
XfZa< they gave
Vgaa< they paid
ZeaX< they refunded
TeeY< this week
fWZZ< thit bo
Raaj< tho ho
XiVa< thoi ,
WfZa< thoi de
daWa< thu #
WfaZ< thu duoc
dYaZ< thu nhap
hUaa< thu phong
jRaa< thu thang
Ycaa< thuc tap
TkZZ< thue con
eXaa< thue tncn
gWaZ< thue xe
fYaX< thuoc cam
UiYa< thuong nong
caaY< thuong quy
ccYX< thuong tet
YgXZ< ticket ,
VicW< tickets ,
dYZZ< tien an
Vbaf< tien com
YdZa< tien cong
cYaa< tien dien
YgaW< tien mat
UhZZ< tien nha
Uaah< tien nhau
ThZa< tien nuoc
WhaX< tien phong
hZXY< tien san
UhYa< tien thue
Wfaa< tien ve
YfXa< tieng duoc
ZeaX< tiet kiem
TiZa< tieu go
gYVb< tieu qua
eYaY< till the
Ugaa< tin dung
hXZW< tinh gium
WfZa< tip jar
XeZa< tips tonight
Tiaa< tips were
bbYZ< to #
WWhb< to ,
eaWb< to be
YfXa< to loi
Uhaa< to me
VhZZ< to office
cZaZ< to ong
hWZY< to pay
beXZ< to roi
fWaa< to the
Rjaa< toan not
iXbU< today ,
aYgW< today at
ccYY< toi thu
iSaa< tong chi
cZZa< tong la
SjZa< top up
hXaW< tr #
XfaX< tra co
YeaY< tra cong
WiZX< tra da
WXiZ< tra dao
cbZY< tra lai
XWah< tra luong
SlXa< tra no
ZfZX< tra sua
VgZa< tra truoc
YdZa< trai cay
Xeaa< trai phieu
Wfaa< train ,
cZaZ< trang nuong
VhZa< trang tron
iTZa< trieu trong
hVaX< trong #
jRaa< trong thang
Ubbe< trousers ,
bcYZ< tru luong
YUbh< trung ga
nPYa< tu dau
TjZa< tu lanh
gXaX< tu mung
kSaZ< tu thang
TjYa< tu thien
iUaX< tu thu
XjZV< tuan nay
eZaX< uc ga
Wfaa< ung truoc
Wfaa< union dues
ViZY< up ,
gWZa< up at
lRZa< up to
TjXa< us ,
SjZa< va lop
hVYa< va xe
PmYb< van phong
YhZX< vang ma
ViWb< ve ,
Ugaa< ve concert
fXaX< ve may
ZfaW< ve nha
gWYZ< ve que
fYaX< ve sinh
XhZW< ve so
UhZa< ve tet
Rkaa< ve xe
Vfaa< venmoed me
jUaY< voi thang
Uhaa< was actually
UkZX< was only
Vfaa< water bill
UiYa< ways so
XZYg< wedding ,
gXWb< week ,
WhXa< weeks ,
TjaY< went for
VgZZ< won ,
WXiZ< words at
ZkTY< x #
hWaX< xe buyt
YeZZ< xe dap
Ycaa< xe khach
UlbV< xe may
XeaZ< xe om
Ydaa< xe thang
caZZ< xem phim
fZXY< xi mang
gYaX< xoa bot
bfWY< xoa cai
Sjaa< xoa khoan
YeZZ< xoi mo
gZaV< xuat chuong
Ycaa< xuc xich
ahZT<!
caaY<"
agXX<#
XgXa<%
bgVY<'
XfXc<(
UeeY<)
TiaY<*
bgYV<+
ZdaZ<,
bYWf<-
acZa<.
iWZY</
WiXa<:
bgaU<<!
beZX<<#
hbTZ<<%
ebYX<<'
oQYY<<(
XhZX<<+
adYZ<<,
kXYW<<-
NhUm<</
UfgW<<:
VmWX<<;
efWV<<a
VgaZ<<account
iXWZ<<after
ViYY<<again
WfZa<<aid
Vfaa<<airbnb
WfZa<<aldi
dYaa<<all
SgZd<<an
YkXV<<and
diXS<<anh
iTaZ<<anything
RhgW<<ao
cZaZ<<ap
gbZU<<at
Xdaa<<atm
mVWX<<b
RoXZ<<ba
XhYZ<<baby
ZhXY<<bac
XhYY<<back
gUaa<<bad
fXYa<<bag
XadZ<<bags
caaY<<bai
hXaV<<bait
WgYa<<baking
cUiV<<bales
cXfW<<balls
ZXWi<<ban
ZfYY<<band
fbXW<<bang
YdfV<<banh
RkZa<<bank
bZfV<<bao
XfaZ<<bap
eZYZ<<bar
VhaZ<<base
cXgW<<bat
faYX<<bath
ddZW<<bay
VhaY<<bday
eVXe<<be
cdZX<<bedroom
iVaX<<before
Plaa<<ben
dYaZ<<benh
Tiaa<<bep
fWaZ<<bet
dXaZ<<bhyt
fZXZ<<bi
ZgZW<<bia
ceZV<<bien
aeYZ<<bieu
UhZa<<big
acYa<<bike
XfZZ<<bill
dbXZ<<bim
XgZY<<bin
VhaZ<<bingo
eaXZ<<binh
bcZY<<birthday
XhZX<<bit
ddWY<<blood
Ycaa<<blue
XhYY<<bo
cbZY<<boa
VgaY<<board
fXaZ<<boat
ZeaW<<boc
caaY<<boi
YdaZ<<boiler
VgZa<<bon
iWXZ<<bong
acaY<<bonus
WjaV<<book
gYaW<<bookies
hUaa<<booth
acaX<<boots
bgaU<<bot
TeXg<<both
UjaX<<bottle
TjXa<<bottles
gXZX<<bought
TjaY<<box
WUdi<<boxes
hXaW<<boy
VgZa<<bp
YgaW<<braids
iWWa<<bread
WhaX<<brought
TkaX<<btc
daaX<<bu
Mfbj<<bua
Weaa<<bubble
PiYf<<bun
jVYY<<buoi
YhZX<<bus
UkZY<<but
Xeaa<<buu
caaZ<<buy
WiZX<<buyt
hVaZ<<by
beXX<<c
ViXa<<ca
VhYa<<cab
VgZa<<cafe
dXdX<<cai
Ugaa<<cake
caYa<<call
WkZU<<cam
QnZY<<came
cXfX<<camp
eaZX<<can
TgVg<<candles
VhZa<<canh
fXaY<<cao
ZeYZ<<cap
QoZX<<car
WjZW<<card
eXaa<<care
TdiX<<case
UiYa<<cases
VgaZ<<cash
SjaZ<<cashed
ecZW<<cat
adaY<<cau
edXX<<cay
bcYZ<<cf
PnYZ<<cha
gWYZ<<chac
TiYa<<chai
ceZV<<chan
jXXX<<change
UchX<<chao
Taha<<charged
TjaX<<charger
YgYZ<<chau
aXXg<<chay
dbaW<<che
beXY<<check
ThZa<<chemist
ZcUg<<chi
RjUg<<chia
bgZV<<chicken
WiXa<<chieu
VhZZ<<child
bbaY<<chin
bbaY<<chinh
Siaa<<chipped
YgXa<<chips
ZcaY<<cho
WfZZ<<choi
bcaY<<choir
VjZX<<chong
WhYa<<christening
Vfaa<<christmas
WjYW<<chu
TkZY<<chua
XYiX<<chuc
cdZW<<chung
jYXW<<chup
kYUY<<church
hXYY<<chuyen
VgZa<<ck
Ueda<<class
WeXd<<cleaning
WgZZ<<client
VgYb<<club
ceZV<<co
fYYZ<<coc
cgYV<<coffee
hYaW<<coi
VhXa<<cold
XmYU<<com
gXZY<<con
UcXi<<concert
beZW<<conference
fVUf<<cong
dbaX<<congestion
Vfaa<<contribution
dcZX<<correction
ZgWZ<<cost
kRZa<<could
bdYY<<council
YXZg<<course
ZfZX<<court
RkZa<<cty
gbVY<<cu
jYWX<<cua
eZYa<<cuc
WhaY<<cung
ebXY<<cuoc
WiZY<<cuoi
WgaY<<cuong
jTaX<<customer
TdZe<<cut
jWWa<<d
fXdV<<da
Sjaa<<dad
caZZ<<dai
bdaW<<dam
gaZV<<dan
adYZ<<dang
beZX<<danh
YeYZ<<dao
iUYa<<dap
gaYX<<dat
fXaY<<date
efZT<<dau
hVaX<<daughter
WYZh<<day
Qafe<<days
hVYa<<dc
iYXX<<de
ZeYZ<<delete
WgZZ<<delivery
aVXj<<dem
eZXa<<den
ZeYa<<dentist
hXYY<<dep
XfZY<<deposit
ZiYV<<di
VhYa<<dia
eTfY<<dich
gVaa<<did
adYZ<<diem
VjaW<<dien
YeZZ<<diesel
gbaT<<dieu
aeaX<<dinh
deZU<<dinner
Ycaa<<direct
iVZY<<divided
lWWY<<do
WgYZ<<doan
ccYY<<doc
Sddc<<dog
efXU<<doi
Wfaa<<domain
VbgZ<<don
Thaa<<donate
XfYa<<done
VcXf<<dong
bdZX<<door
XgZY<<dot
faZW<<double
jVXZ<<down
SjaY<<dress
WgYa<<drill
edWX<<drive
ccZX<<driving
ZgVa<<dropped
fWaZ<<dt
YhZX<<du
YfdU<<dua
ViYZ<<duc
lSYZ<<due
UjYa<<dui
cdYX<<dung
jUYZ<<duoc
jWaW<<duoi
WgaZ<<duong
WiZX<<e
Vbae<<each
UiYa<<early
Vfaa<<ebay
XVbh<<editor
bYVg<<eggs
Ugaa<<electricity
hbZU<<em
Vgaa<<emergency
ZfXa<<end
hVYa<<energy
YgZW<<english
acYa<<entry
XeYa<<envelope
UhZa<<etsy
iTaZ<<everything
ebaW<<exam
fVaa<<excel
Ugaa<<extra
cbXZ<<f
TjaX<<face
VgZa<<fair
Wfaa<<family
WgXa<<farm
ccYZ<<fee
hZYV<<feeding
cgZT<<fees
TkaY<<film
ZfXZ<<first
Xdaa<<fishing
fWYa<<fix
bbYa<<flat
iWYY<<flight
VgZa<<floor
YfaY<<food
TjaY<<football
dgXV<<for
WgZZ<<forget
ZdaY<<fpt
ZeUd<<friday
ZebW<<from
XeZa<<front
bcYa<<fry
ecWY<<ft
Vfaa<<fuel
TjZa<<full
WceZ<<fund
Uhaa<<funeral
bfWY<<g
ebXY<<ga
Vgaa<<gai
gTXd<<game
TiZa<<games
ZfZY<<gao
YfYZ<<gas
YaVg<<gate
OkeX<<gave
hZXX<<gb
Weaa<<german
Tiaa<<get
ZeZY<<ghe
lSYZ<<ghi
XhYX<<gia
fdWX<<giai
kQXe<<giam
eXZa<<gian
YeYZ<<giao
fQiX<<giat
eaXZ<<giay
Vfaa<<gift
bcZY<<gig
eeYU<<gio
haaU<<gioi
eYaY<<girls
hVaY<<giu
eYZY<<gium
ShYe<<giup
eYZZ<<give
eaXZ<<go
ebaW<<goi
jRaa<<going
hVaY<<golf
YfaW<<gom
aXfZ<<gone
cbaW<<good
eZaX<<gop
beYW<<got
WhaY<<grab
kUXa<<gran
Vfaa<<grant
UcYg<<group
XeaZ<<guest
PifZ<<gui
YeYa<<guitar
YdZZ<<guy
TiYa<<guys
hTaa<<gym
efUX<<h
deZU<<ha
ecYW<<had
bcYZ<<hai
WkYW<<hair
SmYX<<haircut
ccWZ<<half
ReYh<<hall
ViaW<<ham
UhYa<<hand
dcXY<<handed
UiZa<<hands
caZZ<<hang
dgYS<<hanh
iUZZ<<have
fUXf<<hay
ecYX<<he
VbfZ<<heads
bfaV<<hem
YjXV<<hen
WhaY<<heo
adYZ<<her
hWZZ<<het
fYaX<<hiem
dYZa<<hien
mSXa<<hieu
Ugaa<<him
gVaZ<<hinh
ceZV<<hire
SiZa<<his
cYeW<<hit
icUW<<ho
fbXW<<hoa
WgaY<<hoan
UhZa<<hoang
dbZW<<hoc
VgZa<<hockey
ccZX<<hoi
Vfaa<<holiday
dbZX<<hom
bfZV<<home
beXY<<honey
lTZY<<hong
hdWU<<hop
Vgaa<<hose
VjXZ<<hospital
WiZX<<hot
Vfaa<<hotel
VajW<<hours
XfZa<<house
YUaj<<houses
dYaa<<hpg
QdjZ<<hrs
UjXa<<hu
dZZY<<hui
fXYZ<<huong
gWaY<<hut
Zcaa<<huu
iVYa<<huy
jVTc<<i
UjXZ<<ice
Ydaa<<iced
UgZa<<ielts
bgUa<<in
iZVY<<inch
TiZa<<income
ddYW<<inner
jTYa<<instead
ZdYa<<insurance
gVaa<<into
jVaW<<invoice
dYZa<<iphone
oTWX<<is
gZUb<<it
kSZZ<<jacket
gYYY<<job
gXaW<<jumper
hWXa<<june
WjZW<<just
eVVf<<k
hUaZ<<karaoke
abaY<<ke
caZZ<<keep
Weaa<<kem
VZaf<<keo
SkYa<<key
VYag<<kg
bjZR<<khach
eYZZ<<kham
iTaZ<<khan
fdZT<<khau
cZaZ<<kho
ZgZV<<khoa
iWXZ<<khoan
jUYZ<<khong
dbZX<<khu
VhZa<<khuyen
gXZY<<ki
kVWY<<kia
fbVa<<kids
hVZZ<<kiem
SlZY<<kilo
ZjYU<<kim
eYaY<<kinh
UgUg<<kitchen
Vfaa<<knee
mRXa<<ko
jVbW<<ky
iXXY<<la
adYZ<<lach
Thaa<<lad
beZX<<lady
ccYY<<lai
gVfV<<lam
ZfXZ<<lan
YdaZ<<lang
lWXV<<lanh
cYaa<<last
XeZa<<lau
hXZW<<lawn
caaY<<lay
WZZg<<lb
lTVb<<le
fYXa<<leave
RmXZ<<left
VhYa<<lego
diUU<<lemonade
kTaX<<len
VkXY<<lent
XZhW<<lessons
WdZc<<li
YfZZ<<library
Vfaa<<licence
ecaV<<lien
VaXi<<lift
WZYh<<light
eXZZ<<limit
VgaZ<<lip
XgYa<<lit
SjZa<<little
lSaX<<lo
ViaX<<loan
cbaX<<loc
UedZ<<lock
cZaa<<lodger
bcaX<<logitech
eXaZ<<loi
iYXW<<lon
faZW<<long
bfYV<<lop
UhYa<<lose
mTYX<<lua
gXaY<<luat
WjaU<<lunch
Thaa<<lung
iaZT<<luoi
eaZX<<luong
UiZZ<<luot
ZhWZ<<ly
iVUd<<m
kXXV<<ma
bZeW<<machine
Xdaa<<made
fWaZ<<mai
ccXZ<<make
XiZW<<mam
hYaV<<man
daaX<<mang
ebVb<<marathon
hXWa<<march
XbiV<<market
hVaY<<massage
YhZX<<mat
Weaa<<maternity
bYfX<<maths
gWaY<<mau
eWYc<<may
WgfU<<me
UiZZ<<meal
bTiY<<meo
XbYe<<merch
ViYa<<metro
WkYW<<mi
bcZY<<mia
jUXZ<<mien
YfaX<<mieng
TfXf<<milk
XfZa<<mine
edYV<<minh
WZgY<<mini
faYW<<mm
eYaZ<<mo
jZaT<<moc
WUsS<<moi
fZZX<<mon
QmaZ<<money
Ydaa<<mong
XeYb<<month
UiYa<<months
dbZX<<more
Xeaa<<morning
ddYW<<mot
bdYZ<<moved
jUaW<<mr
dfZT<<mrs
UiZZ<<mu
cZVd<<mua
dcVZ<<muc
hTaa<<much
UjZY<<mum
ZgWZ<<mung
ZgaV<<muoi
YfZY<<muon
VjZX<<my
UlXY<<n
bcXa<<nail
nTXW<<nam
XfZZ<<nang
jSZa<<nao
UiZZ<<nap
WgUe<<nappies
UiYa<<nasi
UhZa<<nau
gaWY<<nay
ViWa<<nd
UiZZ<<neck
VeeX<<neighbours
bfXX<<nem
eaYZ<<nen
UiYa<<net
cdWY<<netflix
agYX<<new
caZY<<ngan
dTcc<<ngay
WgaY<<nghe
dcaV<<nghi
Vaag<<nghiep
mTaU<<nghin
XeaZ<<ngo
SjZa<<ngoai
cbZY<<ngoi
YdZa<<ngu
WWib<<nguoi
gXZZ<<nguyen
dcXX<<nha
lRaY<<nhac
gZYX<<nham
SnZW<<nhan
XhZX<<nhang
fQaf<<nhap
iVZY<<nhat
ddYV<<nhau
gUaa<<nhieu
WgZZ<<nho
ZcYa<<nhot
PjUi<<night
WZlV<<nights
lWXW<<no
bZUg<<noi
hZUZ<<not
gaWZ<<now
WhXa<<nua
dcWY<<nuoc
cbaX<<nuoi
bhWW<<o
Xeaa<<october
bccV<<of
XjVZ<<off
mPZa<<offered
bdZX<<office
afYY<<oil
RghW<<old
ZfXY<<om
gZYX<<on
UmYW<<one
fZYY<<ong
WcYe<<online
deXV<<only
ahYV<<op
WfZa<<open
cZaZ<<order
Vfaa<<our
fbWY<<out
qLZa<<owe
Rkaa<<owed
nPYa<<owes
VgZa<<own
jWXY<<p
aZeY<<packs
Vgaa<<pad
VahY<<pages
Wdaa<<paid
caZZ<<pair
SheX<<parking
TjYa<<part
fYaX<<party
ZhXX<<pass
WhZY<<pay
iUYa<<payments
VhZZ<<payout
VgaZ<<pension
eYbX<<people
ccXZ<<per
cdXX<<petrol
iXVa<<phai
bjXT<<phan
Qlaa<<phat
bcZY<<phe
YgZW<<phi
Xdaa<<phieu
caaY<<phim
beYX<<pho
VhZY<<phoi
WhZY<<phone
fZaV<<phong
jTaY<<photos
bgdQ<<phu
YgaW<<phuc
Weaa<<piano
ZcYa<<pieces
gbWX<<pin
fZXZ<<pints
TiaZ<<pizza
aeZX<<place
Ycaa<<please
cbXa<<plumber
SmZX<<plus
WdYd<<pocket
WgaY<<pokemon
Vfaa<<policy
eYaZ<<polish
UkYY<<pool
iUcW<<ppl
eXaZ<<pram
VmVY<<price
fXYZ<<printer
TjZZ<<prize
iXaV<<propane
hVaX<<publisher
WhaY<<put
hWXa<<q
dSWi<<qua
acdV<<quan
PjXg<<quang
hUaa<<quarter
Weaa<<quarterly
VhaY<<quat
TiaY<<quay
cbaX<<que
ZkZS<<quen
WhXa<<quet
TnVZ<<quiz
cfWY<<quy
ccXY<<r
lUVa<<ra
ecXX<<raffle
Zcaa<<rain
fXZZ<<ram
beZV<<ramen
iUXb<<ran
edXW<<rang
lSXa<<rao
WiYY<<rau
gbYV<<re
cZZa<<reader
UhZa<<receipt
iVaX<<received
UhaZ<<red
fWYa<<reduced
UhaY<<refund
RjZa<<refunded
daZZ<<registration
Sjaa<<reimbursed
baYc<<relief
Vfaa<<removal
dbXZ<<remove
TiZa<<renewal
WlXW<<rent
ccZX<<rental
XhaX<<repair
iTaZ<<report
RkZa<<returned
ZcaZ<<ring
gaYW<<rl
Xdaa<<ro
Ugaa<<road
ViZZ<<roi
TkaX<<roll
eZZY<<roof
ZkWW<<room
caYa<<rot
Vfaa<<round
cZaZ<<royal
WiVa<<rua
WfZa<<run
kVWY<<ruoi
XeaZ<<ruou
TiaZ<<rut
deVY<<s
fdTa<<sa
eYaY<<sach
kTaY<<sai
RmXa<<salary
egWU<<sale
YdaZ<<samsung
bZeV<<san
bcZY<<sang
jSZZ<<sao
beZW<<sap
WgTf<<sat
aeYX<<saturday
bdYY<<sau
hTaa<<save
WgYa<<savings
aWdb<<school
WgaZ<<scrap
VgYa<<screen
SkZa<<second
gVZa<<see
cgXW<<sen
bbYZ<<send
XfcW<<sent
dbZX<<service
TjXb<<sessions
adZY<<set
XafY<<sets
XbYe<<settled
TiYa<<share
aiYU<<she
bcaX<<shift
TjZa<<ship
aYfY<<shirts
fYXZ<<shoes
SkaY<<shop
daaX<<shopee
YiXW<<should
gYaW<<show
WfaZ<<shower
bgZT<<si
Vgaa<<sick
YeaY<<sieu
dYaZ<<sim
jSaZ<<since
bbZY<<sinh
eWaa<<sister
bdWZ<<size
UkZX<<ski
eYZZ<<skin
bcZY<<skip
Uhaa<<slipped
YeaX<<smoke
kVXZ<<so
XeZa<<soan
VhZZ<<sofa
aXgX<<soft
aeUc<<sold
akXT<<son
iUaZ<<song
eXaZ<<spend
bdYY<<spf
cgVX<<split
YgYY<<st
SlYZ<<stall
kVWY<<station
gWaY<<stay
dZaY<<steam
XgaY<<study
iYaU<<su
faWY<<sua
bbYa<<suat
VjYY<<sunday
eaYY<<swimming
dcXX<<t
gZWZ<<ta
kXaS<<table
iTaZ<<tac
TeYg<<tai
cdYX<<take
ebXY<<tam
SeXi<<tan
deZU<<tang
Xeaa<<tank
cjWT<<tap
eZZY<<tat
Qkaa<<tau
TjZa<<tax
bbaY<<taxi
XhaW<<tay
YiYW<<te
caYa<<tea
cZaa<<temp
Xdaa<<temple
XgZY<<ten
WfaZ<<tenant
dZYZ<<term
YiXX<<tet
WgYZ<<textbook
ggTV<<th
YfZY<<thai
gbZU<<tham
WiYY<<than
cbYY<<thang
gZYX<<thanh
XfZY<<thao
WiYY<<that
ZhZV<<thay
XeXc<<the
UgdX<<their
gWeU<<them
WaXh<<there
fXXb<<they
eaXZ<<thi
iXZW<<thieu
eTfY<<thing
eYaY<<things
WecY<<this
ZfYX<<thit
gQXh<<tho
abdW<<thoi
fWaZ<<thong
YWiY<<three
YdZZ<<threw
gbXW<<thu
ThZa<<thua
VhZZ<<thuc
YjZV<<thue
fYcV<<thung
dbZX<<thuoc
ahYV<<thuong
gYWa<<thursday
XiZW<<thuy
TiaZ<<ti
bgWX<<ticket
YZkT<<tickets
gVaZ<<tiem
bdYZ<<tien
VhbW<<tieng
adaX<<tiet
kYXW<<tieu
WhZY<<till
ZeZY<<times
lRaY<<tin
nVXV<<tinh
WhYZ<<tip
TiZa<<tips
eWfV<<to
UjaW<<toan
fXZZ<<toc
Wbad<<today
gcXV<<toi
TiZZ<<token
fXYZ<<toll
gYZW<<tom
ZdaZ<<ton
caYZ<<tong
SeXh<<too
hYZW<<took
SjaZ<<tooth
UiZZ<<top
dXaa<<total
faaV<<tr
TgcY<<tra
ViXa<<trai
XXiX<<train
ZgXY<<training
UlUc<<tram
VjXZ<<trang
eWaZ<<transactions
cUgZ<<traps
YeZZ<<trau
XcVg<<trays
SjZa<<tre
caYa<<tree
PnXa<<tren
beaV<<treo
hXaX<<tri
iUZZ<<trieu
Wfaa<<trinh
bgZU<<tro
hVZa<<troi
mUXW<<tron
kUaW<<trong
TYgd<<trousers
hVZZ<<tru
RlZY<<trua
gXaX<<truc
Wfaa<<truck
SjZZ<<trun
bYYd<<trung
rMZY<<truoc
Sjaa<<truong
iWYY<<tu
ZiZU<<tuan
YfaX<<tuc
VkYX<<tui
Xdaa<<tung
dbXY<<tuoi
Wfaa<<turn
Weaa<<tv
Ydaa<<twitch
WfhS<<two
Wfaa<<typo
bgXW<<uber
ccZY<<uc
VgZa<<ung
Ugaa<<union
iZWX<<up
faYX<<us
ZfZW<<usd
VgZa<<used
Ugaa<<ut
YeZZ<<v
eaYY<<va
VhYa<<vai
afXX<<van
UmZW<<vang
oRZW<<vao
dcYW<<vat
ZjTY<<vay
gYUb<<ve
Vfaa<<venmoed
ZkWV<<vet
fdVX<<vi
jVaW<<vien
QfXi<<viet
TkZX<<vinted
TiZZ<<visa
cTag<<vit
caZZ<<vitamin
VcfY<<vo
bgUY<<voi
jZUY<<vong
Vfaa<<vot
fXYa<<voucher
VjVa<<vs
dZaY<<vu
YeZZ<<vua
gYXa<<vuon
UoWX<<w
UlYX<<wages
dcYX<<was
TkWc<<water
WfYa<<way
VhZa<<ways
gYaW<<we
eZVc<<wedding
eXeU<<week
Ycaa<<weekly
TYbi<<weeks
TjaY<<went
VgaY<<were
gVaY<<white
ViXZ<<wifi
lSYa<<will
gVZa<<window
TeZe<<wipes
VkYY<<with
UhZa<<won
XfXa<<wool
VYiY<<words
caZY<<work
VhaY<<wrong
bhZT<<x
XfaX<<xa
dYZa<<xai
aeZY<<xang
YVYj<<xay
aeZX<<xe
fZYZ<<xem
SlZX<<xi
fbZV<<xin
dYYa<<xit
iWZX<<xo
ecXX<<xoa
adZY<<xoai
bdZY<<xoi
eYZZ<<xong
gZaV<<xuat
SkaZ<<xuc
gWaZ<<xuong
dfYU<<y
baaY<<year
ZjaS<<yen
fXZa<<you
Vfaa<<youtube
TiZa<<zoo
ddUZ<=
gZWa<>
bbYa<> ! .
VhaZ<> ! each
Ugaa<> ! to
XjWY<> # #
TjZZ<> # ,
ZhVZ<> # .
SjYa<> # and
hVZZ<> # gb
fXZa<> # het
eYaY<> # kg
eYZZ<> # nay
fZaX<> # nguoi
iUaY<> # to
XhXa<> % .
RkXd<> ( )
UiYa<> ) .
TjZY<> + .
Thaa<> + from
TnWZ<> , #
fYZY<> , %
bfVZ<> , ,
WlUY<> , .
RToc<> , /
Obgf<> , a
Ugaa<> , after
TiZa<> , all
WgYa<> , altogether
hZWX<> , and
RZeg<> , at
VhZY<> , back
eYhR<> , bags
SYib<> , boxes
SjZZ<> , by
Uhaa<> , came
VhXa<> , cash
VhZZ<> , chu
iVXZ<> , day
YVfc<> , days
eWaZ<> , degrees
VgZa<> , down
YaeY<> , each
UnWX<> , for
SnXY<> , from
jVZX<> , h
bYXe<> , hours
iYaT<> , hrs
OrWZ<> , in
kWYW<> , kg
fbYX<> , lan
iXYY<> , miles
gYaW<> , moi
TRoc<> , mot
XVZj<> , nguoi
UiYa<> , nhe
cZaa<> , nights
gaTc<> , of
TkZX<> , on
VeWf<> , per
agWY<> , plus
WiXZ<> , the
VgZa<> , this
ThZa<> , thoi
YWXj<> , tickets
SlZY<> , to
UiYa<> , total
SkYa<> , w
hZZV<> , weeks
UjYa<> , with
UbXi<> - .
ZgYX<> . #
eXaY<> . %
UiZZ<> . ,
SmYZ<> . .
hXaW<> . am
gaaT<> . ban
oVXU<> . cai
hWaX<> . cay
cdaW<> . chi
dYaY<> . cho
kSaX<> . chuyen
bXab<> . coffees
gXaY<> . con
fZaW<> . cuoc
hYaW<> . day
kUaX<> . days
fWaZ<> . degrees
gXYZ<> . dong
YZZf<> . dozen
mVbS<> . dua
iVYZ<> . eggs
RoZX<> . for
Plaa<> . from
gUaa<> . gio
WfaZ<> . gui
gXaX<> . h
cZYb<> . heads
lQZZ<> . hoi
mWZT<> . hours
lXaR<> . hr
NlXf<> . in
UkXZ<> . into
gYaW<> . k
hZZV<> . kg
oQYY<> . khoan
hZaV<> . ky
iZZU<> . litres
gUaZ<> . luc
fZaW<> . ly
cgbS<> . me
gXaX<> . mm
gYaW<> . more
eXaZ<> . nam
hVZZ<> . nay
fZaW<> . nd
jSaZ<> . ngay
cXZc<> . nights
UkaW<> . not
dWZb<> . of
TjZa<> . off
LsZY<> . on
XYae<> . packs
gYaW<> . pints
eXaY<> . tet
dbZX<> . thang
aYad<> . tickets
Rjaa<> . tien
ToZV<> . to
hUaY<> . tra
XeaZ<> . tu
jSaZ<> . tuan
hWaX<> . up
kUXY<> . vo
fYaX<> . words
gaUb<> . x
VhZa<> . xang
iVZY<> / .
ViZZ<> : ,
UkXa<> : .
TiZZ<> : from
SnVa<> = .
SlWb<> > .
QOrf<> @ .
eYaY<> a #
UiYa<> a .
XfZZ<> a for
eZYZ<> a hr
UjaW<> a in
cbaY<> a on
hUaa<> about .
Uhaa<> add for
UiaZ<> add to
UhYa<> after .
VfZa<> again .
fZaW<> all of
Weaa<> allowance .
TjYb<> am .
VhYa<> an .
dcWZ<> and .
VgZa<> and back
RnaW<> and for
SkYa<> and in
XhZX<> and of
SmYX<> and on
iUZZ<> anh .
fWaZ<> another .
ccZX<> another in
gYVb<> ao .
jRaZ<> are now
fXZZ<> at %
kVeS<> at ,
VFom<> at .
cRYj<> at a
hZZV<> at am
cVeY<> at each
jVXa<> at on
gZYX<> at pm
dZaZ<> at time
gZXY<> b .
fXZZ<> ba #
cVgY<> ba .
iXYX<> ba ban
hUaZ<> bac #
dYZa<> back .
Vfaa<> back for
VgZa<> bag .
UiZZ<> bags .
VhYZ<> bai ,
WVja<> bai .
XXiZ<> ban .
UhZa<> banh .
Uhaa<> bank .
VfZa<> bao ,
WZfb<> bao .
WgZa<> bap .
VgYa<> bar .
ZdYa<> bat .
Xeaa<> battery .
VkVa<> bay .
ZdXa<> be ,
bZfV<> be .
VhaY<> beer .
Vfaa<> belt .
Ycaa<> benefit .
jTaX<> between and
XgXa<> bi .
WhXa<> bia .
WgYa<> bich .
Vgaa<> bieu .
XeZa<> bike ,
Ycaa<> bike .
Weaa<> bill .
Vfaa<> bin .
Wfaa<> binh .
WgYa<> bit .
Weaa<> bitcoin .
ccXZ<> bo .
kWaU<> bo cai
Weaa<> boa .
TjYa<> bong .
Ydaa<> bonus .
XfYa<> boss .
mTXY<> bot .
iZaT<> bot cai
VgZa<> bottle .
WgYa<> bottles .
ShXe<> bought of
dYaY<> bought shares
VgZa<> box .
WkUa<> boxes .
WfZZ<> bread ,
Ycaa<> bread .
Xeaa<> broadband .
UjXa<> bua .
Vfaa<> bui .
VZga<> buoi .
caZa<> bus ,
SmaX<> bus .
gVZa<> but .
dZaZ<> by ,
fZYX<> by .
Thaa<> ca ,
hWXa<> ca .
eXaa<> ca nay
Thaa<> cafe .
TiZa<> cai ,
bXdZ<> cai .
fYWa<> cai do
dbYY<> cai la
XfYa<> cake .
VhYa<> cam .
Ugaa<> came .
hXWa<> can .
WgZZ<> candles .
XfZa<> canh .
caaZ<> canin kg
SjZZ<> cap .
UhZa<> car .
ZcZZ<> card .
SkYa<> cards .
UhYa<> cash .
XeZa<> cashback .
Vgaa<> cat .
UkVa<> cau .
RmaX<> cay ,
VhYa<> cay .
Xdaa<> certificate .
YeZa<> cf .
UhZa<> chai .
WfZa<> chair ,
SmbV<> chan .
Siaa<> charge .
Weaa<> charges .
WfZa<> chau .
UhZa<> che .
Uhaa<> check .
XeZa<> chen .
XZfZ<> chi .
UjXa<> chi ngay
SlWb<> chia .
XeYb<> chicken .
YeYa<> chiec .
WgZa<> chieu .
Xdaa<> chim .
Xdaa<> chips .
XfZZ<> cho .
YeZY<> cho an
XeZa<> cho mua
jTaY<> cho nguoi
hUZZ<> cho tien
Xdaa<> cho tieu
WfYa<> chong .
XeZa<> chua .
VhYa<> chuc .
Thaa<> chung .
gZaV<> chuong con
adYZ<> chuyen .
Xeaa<> cinema .
Xeaa<> ck .
hXaX<> class .
XdZa<> cleaner .
UiYa<> cm .
hVZZ<> co ,
jXTa<> co .
SkXb<> co a
gXaX<> co cai
jXYW<> co nguoi
TlYY<> co thoi
XiWZ<> coc .
hWYZ<> code .
VjXZ<> coffee .
UiYa<> coffees .
UjZY<> coke .
VfZb<> collected from
VhZZ<> com .
Weaa<> commission .
TiZa<> con ,
bdWa<> con .
bTag<> con con
kWaU<> con ky
kSYZ<> con ngay
TjYa<> con thoi
Vfaa<> concert .
cYaZ<> cong #
PoXa<> cong .
Xdaa<> copay .
XeZa<> course .
WeaZ<> cream .
XfaZ<> creams .
XeZa<> credit .
TiZa<> cu .
eXaa<> cua #
baYa<> cua .
Vfaa<> cung ,
YeYa<> cuoc .
caYZ<> cuoi .
UiYa<> cuon .
caZZ<> cut .
eXaZ<> d #
VgZa<> d .
UjYY<> da .
fZWb<> dai .
VhYa<> dam .
UgZa<> dan .
YgXa<> dao .
Qlaa<> dat .
eXZa<> dau hoc
gVZa<> dau toi
cbWb<> day .
VhYa<> days .
beWa<> dc .
fXZZ<> deadline h
Xeaa<> deal .
WhYa<> dem .
UhZa<> den .
eWaa<> dentist .
Xeaa<> deposit .
Xdaa<> desk .
WfZZ<> di .
Thaa<> diem .
Vfaa<> dien ,
eXZZ<> dien .
Wfaa<> dien nuoc
Ycaa<> diesel .
Vfaa<> dinh .
WfZa<> dinner .
Xdaa<> dinners .
Ycaa<> distribution .
iWVb<> do .
jXaU<> do to
WhXa<> do xang
VhZY<> dog .
RlXa<> doi .
UiYa<> don .
Weaa<> donation .
YgVb<> dong .
fYaX<> dot #
WgYb<> drinks .
Weaa<> dt .
VhYa<> du .
TdgY<> dua .
Siaa<> duc .
Vfaa<> dues .
Rjaa<> dung .
YfXa<> duoc .
mXaQ<> duoc cai
ZSbh<> duoc ky
WfZa<> duoc nam
gVZa<> duoi .
UhZa<> duong .
eeVX<> each .
WhZY<> eggs .
WfZa<> electric .
Tagb<> em .
daZY<> entry .
Xdaa<> extra for
Vgaa<> fair .
Xdaa<> family .
Thaa<> fb .
UiZY<> fee ,
Siaa<> fee .
Weaa<> fees .
Vfaa<> filter .
Xdaa<> fine .
Ycaa<> first .
WfZa<> flakes .
iUaY<> flat #
gZaW<> flat .
hWaX<> flat paid
Rjaa<> flyers .
UiaY<> food .
eYaY<> for #
fbZV<> for ,
abUf<> for .
SZZj<> for and
ZnWS<> for at
hTaZ<> for but
aShb<> for days
iXaU<> for hours
kSZZ<> for minutes
eYaY<> for months
WWYk<> for nights
TiaZ<> for not
fZWZ<> for on
TkaW<> for to
jYaT<> for weeks
Vfaa<> found in
nRXZ<> from .
iVZY<> from to
Ugaa<> fuel .
VhYa<> g .
jUXb<> ga ,
WhXa<> ga .
fZaW<> ga kg
XVbh<> ga qua
UhZa<> gai .
WgYa<> game .
XgYa<> gao .
eaaX<> gao kg
UiZZ<> gas .
SjZa<> gas on
VgZa<> gave .
Uhaa<> gave for
bdXa<> gb .
Wfaa<> gel .
WgZa<> ghe .
gVaZ<> ghe lit
kTXa<> ghi .
mSYX<> ghi lan
aeVa<> gia .
mTVa<> gia /
eXaZ<> giam %
WfZa<> giao .
Xeaa<> giat .
Weaa<> giay .
SjZa<> gio .
Weaa<> girl .
YeZa<> girls .
Vfaa<> glasses .
Vgaa<> gloves .
Vfaa<> go ,
Thaa<> goc .
UiYa<> goi .
lXbS<> goi buoi
gYWa<> gop .
gWaY<> got ,
bZUg<> got .
UjYa<> got back
SjZa<> got for
QlZZ<> got from
ebYX<> got out
Weaa<> grab .
Wfaa<> grave .
Xdaa<> guests .
TjXa<> gui .
YeaY<> gui me
SlaX<> gun .
Vfaa<> guy .
gWaY<> gym thang
bcXa<> h ,
eaVa<> h .
cZYa<> had .
QkZa<> had off
XfYa<> haircut .
eaXZ<> half .
Vfaa<> han .
eYaY<> han nam
WfZa<> hand .
Rjaa<> hang .
TkXa<> hanh .
cUae<> hay bales
Weaa<> he .
gWZZ<> hen h
WgZa<> heo .
ZfYZ<> her .
hWZY<> her of
hVXa<> het ,
RlYa<> het .
Weaa<> het tien
VfZa<> hiem .
YeaZ<> hiem cai
fXXb<> hieu .
UiYa<> him .
gVZa<> his .
TiZa<> his back
RkYa<> his for
gXaX<> his of
UiYa<> ho .
UXbi<> ho ngay
PmaY<> hoa ,
ebZW<> hoa .
Ydaa<> hoan .
Weaa<> hoan vi
WfZa<> hoc .
Xdaa<> hoi .
mRXa<> hom ,
UhaZ<> home .
Tbfb<> hop .
Ycaa<> hosting .
YdZa<> hotel .
Xeaa<> hotel breakfast
RlXa<> hour .
UiYZ<> hours .
WfaZ<> house .
TjYa<> hrs .
WeZb<> hu .
Ycaa<> hui .
Vgaa<> ice .
VgaZ<> icloud .
lRZZ<> im .
fXYa<> in .
caZZ<> in for
fYaX<> in message
PnXa<> inch .
VgZa<> instalment .
XdZa<> insurance .
YdZa<> interest .
VfZa<> internet .
dXaa<> invoice paid
ZdXa<> is #
eYYa<> is ,
eZXa<> is .
lSXb<> is a
eWaa<> is in
TiaZ<> is no
SkYa<> is not
RkZZ<> is now
SmWa<> it .
TiZa<> its .
ViZY<> jars .
Weaa<> job .
XfZa<> k #
XeZa<> kem .
Uhaa<> keo .
VhYa<> ket .
TiZa<> kg ,
UiYa<> kg .
XgWa<> khac .
TiZa<> khach ,
VgZa<> khach .
UhZa<> kho .
TjXa<> khoa .
iTZa<> khoan .
Lpaa<> khoan do
XeZa<> khoi .
iWaW<> ki #
UjWb<> kids .
jTaX<> kiem thang
WfZa<> kitchen .
caZY<> knocked off
iVaX<> ky #
dbWa<> ky .
TjYa<> l .
eXaZ<> l mieng
bcXa<> la ,
bcXa<> la .
SjZa<> la cho
TiaZ<> la chu
dbWa<> la ko
TkYa<> la moi
TiZa<> la nha
jRaa<> lai ,
acYa<> lai .
bcaX<> lai cai
Rjaa<> lai cho
ccYX<> lai thoi
Ugaa<> lai tien
cZZa<> lam .
VhZa<> lan .
Uhaa<> landed .
WeZa<> lang ,
UhZa<> lang .
VgYa<> lanh .
nOaZ<> lanh do
Xdaa<> laptop .
nPaZ<> last .
eXaZ<> last days
eXaZ<> last entries
cZaa<> last months
cZaa<> last things
jUYZ<> lat n
SjYa<> lau .
ViYa<> lay .
TiYa<> lb .
QmYa<> le .
UiaY<> left .
fVaa<> lego .
gVZa<> len .
gbTa<> len mot
adXa<> len roi
Xdaa<> lesson .
Wfaa<> licence .
Xdaa<> lidl .
XfYa<> lieu .
ViZY<> light .
eZYZ<> like .
Uhaa<> list .
XfYa<> lit .
Taha<> litres .
QmYa<> lo .
VhXa<> loc .
WhXa<> loi .
UhZa<> lol .
hWXb<> lon .
Ycaa<> long .
dZZZ<> lop #
Siaa<> lop .
mUXY<> lop a
WfYa<> lua .
UiYa<> luc .
jTZZ<> luc h
WfZa<> lunch .
Ydaa<> lung .
SlYa<> luon .
VgaZ<> luong ,
UiYa<> luong .
ZdaX<> luong thang
WgYa<> luot .
XeZa<> lut .
SkYb<> ly .
RmYZ<> m .
eXYa<> ma .
VhYa<> made .
TjYa<> mai .
kVYY<> mai h
SkYa<> mam .
iUXa<> man .
YeYa<> mang .
Zcaa<> march .
daWa<> mat .
VjWa<> mau .
iVZY<> may .
eYYa<> me ,
cVfY<> me .
Uhaa<> me and
UmXX<> me at
XhVa<> me for
WgXb<> me on
UhZa<> me to
dXaa<> meant .
TiZa<> meo .
YeXa<> met .
Vfaa<> meter .
RmWa<> mi .
Weaa<> mia .
YkSa<> mieng .
Vfaa<> milk .
QlZa<> minh .
fWaZ<> minus out
WgYa<> ml .
SlYa<> mm .
Xeaa<> mo .
bgUZ<> moi .
YfXa<> mon .
WfZZ<> money .
Xeaa<> month .
Ugaa<> monthly .
WeZa<> months .
WhaY<> morning .
Vfaa<> mortgage .
UbkV<> mot .
VgZa<> mower .
hZaV<> mua .
kWaU<> mua cai
gZaW<> mua can
iZaS<> mua chi
gZaV<> mua con
jUbV<> mua cp
UWak<> mua kg
WfZa<> muc .
VgZa<> mum .
iVZY<> mung .
hVZZ<> mung moi
fXXa<> muoi .
Vfaa<> muon .
Vgaa<> muon mua
dYZa<> my .
Wfaa<> my back
eXZa<> my for
bbaY<> my of
TiZa<> n .
gVaZ<> n d
Xeaa<> na .
eZXa<> nam .
TjYa<> nang .
Vfaa<> nanh .
bbYa<> nay .
gWaZ<> nay do
UiYa<> nen ,
WfZa<> nen .
YdZa<> net .
Zcaa<> netflix .
cZaZ<> new #
eXZa<> ngan .
dYaZ<> ngan ky
hZVa<> ngay .
WfZa<> nghe .
WiWa<> nghi .
XfYa<> nghiep .
VhYa<> ngo .
eYZa<> ngoai .
eYYa<> ngot .
hPiX<> nguoi ,
Redb<> nguoi .
caYa<> nha .
fWaZ<> nhac h
nPZa<> nham .
hVYZ<> nhan .
cbXa<> nhap .
caaZ<> nhap thung
dZZZ<> nhat .
fVaZ<> nhat tuoi
ZeYZ<> nhau .
Xdaa<> nho .
kSaY<> nho gb
Ydaa<> nhot .
Ycaa<> nhuom .
Vfaa<> ni .
Xdaa<> night .
VjWa<> nights .
ZdaY<> no ,
fYXa<> no .
hVYa<> no paid
XfYa<> noi .
SkZa<> nong .
kQaa<> nong do
Weaa<> nop .
iYWY<> not ,
oPYZ<> not .
hVZZ<> not for
fWaZ<> not so
hVZZ<> number ,
SkZa<> nuoc .
Weaa<> nuong .
UXai<> o dem
kSZZ<> of ,
gZWZ<> of .
hUZa<> of a
lQaa<> of for
TiZa<> oil .
gXXZ<> old .
Ugaa<> om .
bcXa<> on ,
fXYa<> on .
dYZa<> on th
eaWa<> one .
UhZa<> ong .
XeZb<> onions .
Zcaa<> online .
ZeYa<> only .
Siaa<> order .
RlZa<> out .
Thaa<> out for
mQZa<> over .
iTaZ<> over on
caaZ<> over this
XfYa<> overtime .
bbYZ<> p .
ViXa<> pack .
VgZa<> packs .
UiYa<> paid ,
UiYa<> paid .
RmXb<> paid for
gWZa<> paid not
UkYY<> paper .
Xdaa<> paracetamol .
gVYb<> parking .
UhZa<> part .
VhYa<> pass .
UhZa<> pay .
fXYZ<> pay for
Xdaa<> paycheck .
Xdaa<> payment .
aeaW<> payment of
Ycaa<> payout .
Xdaa<> payout for
WfZa<> pcs .
Ydaa<> pension .
WfZa<> people .
Weaa<> permit .
Xdaa<> petrol .
eWaa<> phai ,
tKXa<> phai .
fWZa<> phai dau
eXaa<> phai ma
WgYa<> phan .
Xdaa<> phat .
SjZa<> phe .
NpZa<> phi .
WgXa<> phim .
Ugaa<> pho ,
XeZa<> pho .
eXaZ<> phong #
YdYa<> phong ,
cUgZ<> phong .
dYaZ<> phong tra
cZaZ<> phong tuan
WfaZ<> photos .
Xeaa<> phu .
Ycaa<> phuong .
YeYa<> pints .
gVaY<> pitch .
UhZa<> pizza .
Xdaa<> place .
VgZZ<> plasters .
Ugaa<> plate .
jTaY<> platform .
gVaZ<> plot b
Vfaa<> plugs .
YdZa<> plumber .
dYZZ<> plus for
WgaY<> plus tip
gWYa<> pressure over
VhYa<> prize .
gYaW<> pump .
kUZX<> put .
fXaZ<> put for
RnZW<> put in
Rjaa<> put on
jTaY<> q .
SjZa<> qua .
fXZZ<> quan ,
caYa<> quan .
Vgaa<> quarterly .
Xdaa<> quat .
Ugaa<> quay .
SjYb<> que .
iSaa<> quoted for
eaaX<> quy #
jVYX<> quy .
XfYa<> quyen .
NoaZ<> r .
UiYa<> ra .
Wfaa<> rac .
Vgaa<> ram .
XeZa<> ramen .
UjXb<> ran .
VhZa<> rang ,
WfZa<> rang .
Xeaa<> rau ,
UhZa<> rau .
Thaa<> read .
Xdaa<> rebate .
Ugaa<> received .
Xdaa<> refund .
dXaa<> refunded ,
Weaa<> refunded .
Ycaa<> registration .
hWZY<> remove .
Tiaa<> renewal .
VfZa<> rent ,
Vfaa<> rent .
Wfaa<> rent for
TiZa<> rental .
VgZa<> repair .
VgYa<> returned .
WiXa<> roi .
Vgaa<> roll .
kSZZ<> room ,
fXZZ<> room .
fVaZ<> room paid
XfYa<> round .
UhYa<> run .
WfZa<> ruoi .
YeXa<> s .
dYaZ<> s of
Siaa<> sach .
VgZa<> salary .
TiZa<> sale .
dZaZ<> san #
UjXa<> san .
Wfaa<> sandwich .
UiXa<> sang .
ZUah<> sang me
XhVa<> sanh .
XfYa<> sao .
UhZa<> sat .
Weaa<> saturday .
ViXa<> sau ,
RlYa<> sau .
WfaY<> sauce .
TiZa<> say .
eXaa<> says .
Xdaa<> school .
Siaa<> send for
caZZ<> send to
Vfaa<> sent .
Weaa<> sent back
Thaa<> sent for
Vfaa<> sent to
Ycaa<> sep .
Sjaa<> service .
VhYa<> share .
Weaa<> shift .
WgaY<> ship .
Vfaa<> shirt .
WgZZ<> shoes .
gVZa<> shop .
Ycaa<> shopee .
Rkaa<> show .
Weaa<> sinh .
jUZY<> size #
aVjW<> size ,
eZZY<> size .
fWaZ<> size wellies
hXaW<> so #
gZaV<> so ,
icTY<> so .
RoXY<> so for
gWaY<> so to
WfZa<> so total
UhaZ<> socks .
SmWa<> sold .
aYdZ<> sold jars
UhZa<> son .
gWYa<> spent on
gVZZ<> spf #
TjaZ<> sponges .
Xeaa<> spotify .
iUZZ<> st #
WgaY<> st .
Weaa<> stall .
WgXa<> stamps .
Weaa<> station .
Weaa<> stipend .
Ugaa<> strips .
XfYa<> stuff .
Vgaa<> su .
TjZZ<> sua .
jSaZ<> sua thanh
XgXa<> suat .
WfYa<> sub .
Vfaa<> subs .
Vfaa<> suit .
Ycaa<> support .
Wfaa<> sv .
YeYa<> swimming .
eaaX<> t #
fZXZ<> t .
Ugaa<> t tien
eWaa<> t tuan
VgZa<> ta .
Vgaa<> tablets .
Vgaa<> tac .
Weaa<> tai .
Weaa<> take off
TkXa<> tam .
caXb<> tan .
XfYa<> tap .
Vgaa<> tat .
VgZa<> tax .
Siaa<> taxi .
VgYa<> tay .
VgZa<> te .
UiaZ<> tea .
Weaa<> team .
hVXa<> ten .
WeZa<> test ,
Weaa<> test .
Vgaa<> tet .
eZXb<> th .
Xdaa<> thai .
eYaX<> thang #
WibW<> thang ,
iXWZ<> thang .
eYaZ<> thang :
dYZa<> thang am
jUaX<> thang chu
dZaY<> thang da
cZaZ<> thang den
eXaZ<> thang gui
cYaa<> thang het
dXaa<> thang la
eWaa<> thang minh
dZaY<> thang nhan
fVaa<> thang thu
hUaZ<> thang toi
eYaY<> thang voi
gYXa<> thanh .
PmaZ<> thanh nha
fXZa<> that .
cYaa<> that off
dXaZ<> that out
cbXa<> the ,
nSWY<> the .
Qkaa<> the back
cYaa<> the before
XagX<> the for
acZY<> the from
Thaa<> the he
hVZZ<> the nd
hYaW<> the of
XgaX<> the off
VhXa<> the one
hVZZ<> the rd
hUZa<> the show
hWZY<> the st
nVXW<> the th
cZZa<> the was
ddZW<> them ,
ZfYY<> them .
hZbT<> them tien
Vfaa<> theo .
jVZX<> thg .
WfZa<> thi .
YWbf<> thiep cai
RlYa<> thieu .
TiZZ<> thing .
Zcaa<> thit ,
YgXZ<> tho .
fZaW<> thu #
ZcZa<> thu ,
hYYX<> thu .
eZaX<> thu la
kRaZ<> thu tuan
eXZa<> thua .
TjYa<> thue .
eZaX<> thue ngay
VhYa<> thung .
kUXZ<> thung chai
fWaZ<> thung goi
SjZa<> thuoc .
Vgaa<> thuong .
Weaa<> ticket .
VkVa<> tickets .
hUfU<> tickets each
TiZa<> tien .
WhYa<> tieng .
Ugaa<> till .
UhYa<> time .
eYXa<> tin .
bcZY<> tinh .
TjZY<> tip .
WhZY<> tipped .
Xeaa<> tips .
Ycaa<> tncn .
XgXZ<> to ,
cbXa<> to .
mSVb<> to a
iSaa<> to from
eWaa<> to in
fXYa<> to th
WgYa<> toan .
VhYa<> toc .
XhVa<> today .
iXWa<> toi .
eZaX<> toi h
Xeaa<> toll .
XfYa<> tom .
XfYa<> ton .
bbYa<> tong .
Xdaa<> tonight .
UlZX<> took .
ThZa<> took in
hXaW<> took off
bbYa<> total .
fZaW<> tour ngay
SkaY<> tra ,
adXa<> tra .
UhZa<> tra roi
UjZX<> tra tien
VhYa<> trai .
UiYa<> trang .
VgZa<> tre .
kRZa<> tren .
Xdaa<> tri .
YeZa<> trinh .
Xdaa<> tro .
gbaT<> tro phong
gVZa<> trong .
fYZY<> trong nam
cYaZ<> trong thang
WhXa<> tru .
Xdaa<> trua .
SoTb<> trung .
iUaY<> trung qua
Sjaa<> truoc ,
fYXa<> truoc .
Weaa<> truong .
jUWa<> tu .
dZaY<> tu h
TjZa<> tuan .
RmXa<> tui .
VhZa<> tuoi .
WfZa<> two .
jSaa<> under .
VgZa<> ung .
gVaZ<> up %
RkZa<> up .
dZYa<> up for
WeZa<> upstairs .
XeZa<> us .
Weaa<> us for
VhZZ<> va .
Tiaa<> van .
gXZY<> vang .
VgZa<> vat .
UgZa<> vay .
UiZa<> ve .
WgYa<> vi .
XdZa<> viec .
RlYa<> vien .
XgXa<> vit .
UhZa<> vo .
Uhaa<> vo tien
YgWa<> voi ,
fZXa<> voi .
XgXa<> von .
WgZa<> vu .
Vfaa<> vuon .
UiYa<> w .
WgZa<> wages .
Ycaa<> wallet .
iTZZ<> want for
VfaZ<> wanted for
iTZa<> wants for
adYZ<> was ,
ZeYa<> was .
VgZa<> was and
ZnTV<> was each
ZdaY<> was for
PlZa<> was i
fWaY<> was lessons
ZcZZ<> was no
UiaZ<> was not
cbXa<> was so
Thaa<> was sorry
Sjaa<> was with
fWZa<> water ,
TiaZ<> water .
Thaa<> wedding .
UhZa<> week .
Vfaa<> weekend .
WfYa<> weeks .
Siaa<> were .
eeWW<> were each
eYZZ<> were not
Xeaa<> white .
Vgaa<> wifi .
eZXa<> win .
WfaZ<> wine .
VhaY<> wipes .
UiZZ<> with .
VgaZ<> won at
WgYa<> won on
WgYa<> work .
jTaY<> wrote .
oaVR<> x #
cWWg<> x ,
WGok<> x .
pWVV<> x =
dXWe<> x and
faYX<> x cm
eZZY<> x ngay
WfZa<> xa .
TiZa<> xang ,
Thaa<> xanh .
XfYa<> xe ,
RkZa<> xe .
jSaY<> xe cho
dYaZ<> xe gac
iYaU<> xe ngay
fVaa<> xem khoan
Xdaa<> xi .
Xeaa<> xin .
VfZa<> xl .
lUZW<> xoa .
lVZV<> xoa cai
RkZa<> xoa di
iSaa<> xoa khoan
XeZa<> xoi .
PmZa<> xuong .
QMtf<@
TjbX<@alcohol and going out
gaXX<@asking
WhcW<@baby things
TiaZ<@benefits and allowances
bdVb<@bills phone and internet
cXab<@buying
XcdY<@car fuel and parts
ZgXZ<@clothes and shoes
jUVc<@correcting
WkaU<@cosmetics and hair
XkXW<@drinks
ccWa<@electronics
ZacZ<@family
caZZ<@feelings and greetings
Tgba<@friends and flatmates
aebV<@games music and films
YcYc<@gifts and occasions
WfbY<@groceries
dZaY<@health and units
ZeXb<@hobbies and garden
WgZZ<@household things
ZgZW<@insurance taxes and fees
cbYZ<@loans and debts
WlYV<@meals and snacks
YhcT<@medicine and doctors
XjcS<@people and firms that pay
YgXZ<@people one pays
UeXf<@pets
edZU<@places
beYX<@refunds and paybacks
VkYW<@religion and donations
YbXe<@rent and housing
ZeWb<@repairs and services
eaZX<@savings and investments
TiaZ<@school and books
YiWY<@shops and brands
bfXW<@sports
XgZY<@subscriptions
dXYc<@times and dates
beYX<@tools and materials
Vfab<@transport
ZhaV<@travel
YfYZ<@wages and income
faYY<@weather and sport results
eXVe<@wishing and planning
Vebb<@work done for others
jaZS<a
jVXZ<abou*
kVXY<about
mPaa<abov*
mOaa<above
Xdaa<acco*
Weaa<accountant
ZdaY<actu*
ZdaY<actually
TkZY<add
UhZa<adob*
VgZa<adobe
SgWg<ads
mUYW<adul*
kVYX<adults
bgYV<afte*
ceYV<after
XfXb<agai*
XgYZ<again
bgXW<agen*
ZdaY<airb*
YeaY<airbnb
UhaZ<airp*
VgaZ<airport
gcXV<albu*
gbXV<album
dWYd<all
Uhaa<allo*
Wfaa<allowance
dbXZ<am
cYaa<amaz*
dYaa<amazon
feXV<an
dlXQ<and
mTYX<anh
ceZV<anot*
ceZV<another
YiXX<anti*
YfaW<antibiotics
mWXV<ao
UhZa<appl*
Ydaa<apro*
Ydaa<apron
gWRg<are
Thaa<arri*
Xdaa<arrival
iUaZ<as
kQaa<aski*
lPZa<asking
eCkk<at
gaYW<audi*
iZYV<b
aZfW<ba
aUYi<baby*
dTZf<babysitter
faaW<bac
ZfWZ<back
Xdaa<back*
WiZY<bag
YiZV<bags
RWhg<bai
ZeZX<bake*
UiZZ<bakery
fXYa<bala*
cZZa<balance
WhZY<ball*
VhaY<balloons
cTeb<ban
VjXZ<band*
YeZZ<bands
agZU<bang
gWZZ<banh
XhVa<bank
Qdgb<bao
UhZa<bap
cdYY<bar
Vfaa<barb*
Wfaa<barber
YeYa<bat
ZeZY<batt*
ZdaY<battery
caaY<bau
XcfW<bay
hXYY<bbq
gVeU<be
XfYZ<bean*
acYa<beans
ZcZZ<been
XdgV<beer
VhZZ<belt
acYZ<ben
kSYa<benc*
XeaZ<bene*
Xeaa<benefit
hVZZ<benh
XWZi<bep
kSaX<betw*
kTaX<between
TkXa<bi
ajYT<bia
iWVb<bib
UiYa<bich
UjZZ<bien
acZZ<bieu
gWaY<big
TjZZ<bike
XhXZ<bill
Weaa<bill*
Weaa<bills
SlaX<bim
gXZY<bin
Zcaa<bing*
Zcaa<bingo
VZYi<binh
bVgY<bird*
aVgY<birds
Uhaa<birt*
caZZ<biscuit
WgYa<bit
Weaa<bitc*
Weaa<bitcoin
dbZX<blac*
WefW<blad*
VdfW<blades
VgZa<blea*
VgZa<bleach
jYaU<bloc*
kVaV<block
deYV<bo
Ydaa<boa
UiZa<boat
SgYe<boi
VgaZ<bom
ZhZV<bon
bfYW<bong
Wfaa<bonu*
Weaa<bonus
agYX<book
XgYY<book*
UZcg<boot*
VXch<bootcamp
YeYa<boots
XgXb<boss
kWYW<bot
ZgXY<bott*
VgZa<bottle
WgXa<bottles
bbWc<boug*
ZbWe<bought
UjYZ<bowl
VgZb<box
VYha<boxe*
UZga<boxes
VcXg<boys
RmZY<brea*
UhbY<bread
Vfaa<breakfast
VgZa<broa*
Xdaa<broadband
UZiY<brou*
UaiY<brought
VgZa<brow*
Xdaa<brun*
Xdaa<brunch
iTZa<btc
nRWa<bu
lSXZ<bua
UkYY<buck*
gXXa<buff*
hXXa<buffet
Wfaa<bui
UjYZ<bulb
eZYZ<bun
bWeY<buoi
WfZa<burg*
WfYa<burger
fdYT<bus
UiaX<busk*
hWYY<bust
cbZY<but
VjaW<butt*
bdZY<butter
bcaX<buyt
hYYX<by
XgYY<c
hbWW<ca
dVgW<cabi*
eUgW<cabin
bcaX<cafe
ZXae<cai
ZhYW<cake
UYdf<calv*
UYdf<calves
ZjaS<cam
deaT<came
YdZa<camp*
gaXX<can
UhfV<cand*
UffV<candles
YfZZ<canh
cZaZ<cani*
cZaZ<canin
caaZ<canxi
jUYZ<cao
lXZU<cap
WiZY<car
XhYX<card
dcYY<card*
fZYY<cards
WgaZ<carr*
WgaZ<carrots
XcXe<cart*
YXaf<cartridges
XfZZ<case
UjYZ<cash
XeZa<cash*
Wfaa<cashback
cfaT<cat
bgUY<cau
VeXe<cay
TiZa<cent*
Xdaa<cert*
Xeaa<certificate
ccYY<cf
VkZW<cha
edYV<chac
ViYZ<chai
XgYZ<chai*
cZaZ<chain
VgZa<chair
TfYe<chan
YgWZ<chan*
adYZ<chanh
dbZX<char*
ccZX<charge
Tiaa<charged
Uhaa<charges
VjZW<chau
iXZW<chay
deZU<che
XfYZ<chee*
XfYZ<cheese
ZdYZ<chem*
adYZ<chemist
YhVa<chen
cacV<chi
hbVW<chia
iZYV<chic*
acYa<chicken
ZfXZ<chie*
YdYa<chiec
cdXZ<chieu
Xdaa<chim
VgaZ<chip*
Xdaa<chips
ZbYc<cho
WhYa<choc*
XeZa<chocolate
eeaS<choi
aeYY<chon*
aeYY<chong
YfaX<chot
Tiaa<chri*
iWYZ<chu
ZeZY<chua
VgYa<chuc
cccV<chun*
bbcV<chung
XbWg<chuo*
WhWa<chuoi
YVbh<chuong
bdXZ<chuy*
ccXZ<chuyen
VhZZ<cine*
UiZZ<cinema
UiYa<city
TlXY<ck
caVc<clas*
baYc<class
cdXY<clea*
ebZW<clean
bYZc<cleaned
bcaX<cleaner
XgZZ<cleared
Thaa<clos*
Sfbc<club
XgYa<cm
kbTW<co
TeYf<coac*
WgaZ<coat
SmXZ<coc
iVXZ<code
bfXY<coff*
YgXY<coffee
fYYZ<coffees
Zcaa<coi
ViZY<coke
QmVd<coll*
UgWe<collected
fYXZ<colo*
gXXa<colour
XcVg<com
Vfaa<comb*
TjaY<comm*
VhaZ<commission
cZZa<comp*
YZac<con
jWXY<conc*
TiZa<concert
bcXa<cond*
dagS<cong
Uhaa<cons*
SkYa<cont*
Vgaa<contribution
UhZZ<copa*
SjZZ<copay
fXaY<copp*
fXaY<copper
eYYa<cost
kWbU<cost*
hdZR<costco
UjXa<cot
UiXa<coup*
ZdWc<cour*
XeXc<course
fZYY<cove*
hWZY<covered
YfYY<crea*
WgZZ<cream
XfZZ<creams
fXYa<creatine
UhZa<cred*
XeZa<credit
Vfaa<credited
Uhaa<crib
TjZa<croi*
adYa<ct
XeZa<cty
aeYY<cu
iRfW<cua
dgXU<cuc
UhaZ<cung
ZfYZ<cuoc
ccZX<cuoi
adYa<cuon
WhXa<cupc*
UjYZ<curt*
beXY<cust*
gYXZ<cut
daZZ<d
XiYX<da
eaZX<dac
Thaa<dad
faWY<dai
ZfYY<dam
YgZX<dan
hXWa<dang
gYYY<danh
eVhU<dao
bdZX<dap
XcYd<dat
aeYY<dau
ecXX<day
TjYa<days
ZdWc<dc
mTXY<de
fXZZ<dead*
eYZZ<deadline
UhZa<deal
cbZY<dele*
bcZY<delete
ZagU<deli*
agWY<dem
YiZW<den
cZZa<dentist
deZU<dep
SnaV<depo*
QlaZ<deposit
WfZa<desk
eUXe<di
bdZW<dia
fYaX<dich
WeXe<did
iXYX<diem
ffVW<dien
TiZa<dies*
TiZa<diesel
UgaZ<dieu
ZeaX<dinh
afZW<dinn*
ceZV<dinner
Xeaa<dinners
Vgaa<dist*
Ycaa<distribution
Tiaa<divi*
Thaa<dividend
Wfaa<dividends
dadV<do
iXYY<doan
fWaY<does
VjaW<dog
jYVZ<doi
ddZV<don
Wfaa<dona*
Weaa<donation
ZfYZ<done
deWX<dong
YhZV<door
hbZS<dot
Vfaa<down
gVaa<dril*
gUZa<drill
bcYZ<drin*
acYZ<drinks
TgeX<driv*
hWZY<drop
Sjaa<drop*
Vfaa<dropped
ZeYZ<drye*
YfYZ<dryer
Vfaa<dt
ceZW<du
Qhda<dua
hWYZ<duc
jTZZ<due
TiaZ<dues
Siaa<dui
mYVW<dung
baXd<duoc
gVZZ<duoi
aeaW<duon*
aeZW<duong
ddZV<e
eeWW<each
dbXZ<earn*
SmXZ<earned
XeZa<ech
UlXY<eggs
UiYa<elec*
WfZa<electric
WfZa<electricity
UagZ<em
fXZZ<engl*
RhUi<entr*
ShUg<entry
VgZa<enve*
dUeY<even*
eZaX<ever*
YfaX<exam
kRaa<expe*
SkZa<extr*
TiZZ<extra
kSZZ<f
ZeZY<fair
Ydaa<fami*
Ycaa<family
jaTY<fb
WjZW<feb
WkYW<fee
VhZa<feed
Ugaa<fees
fbXX<ferr*
dcYX<ferry
TiaZ<filt*
TiaZ<filter
UkYY<fina*
VjYY<finally
SkZa<fine
bgZV<fire*
dZaY<firs*
caaY<first
WfZa<fish
ahXW<fitt*
WfZa<flak*
WfZa<flakes
iYZU<flat
ZgYY<flig*
ZgYY<flights
bjWV<flou*
bjWU<flour
WgaZ<flow*
TjaZ<flowers
fXYZ<flye*
fYYZ<flyers
XfZY<food
gZVa<foot*
cYVe<for
bbZY<form*
acZZ<formula
YeaZ<foun*
YeaZ<found
fYaX<fpt
caZZ<frid*
caZZ<friday
UlXY<frie*
TiaZ<fries
nPfU<from
ccYY<g
fVWe<ga
dZZZ<gac
XgYZ<gai
WgYZ<game
afWY<game*
cdXY<games
cdYW<gao
WeeW<gara*
VffW<garage
ddWY<gas
pQVa<gate
PnYa<gave
adWa<gb
VgZa<gel
cbaY<gen
jYWX<get
ZiYW<ghe
lVVY<ghi
lVUa<gia
iXaV<giai
pNaY<giam
dYZa<giao
acZY<giat
gaZV<giay
caaY<gieng
UiaY<gift
UkYY<gig
hZWY<gio
fWaZ<gion*
gVaZ<giong
Xeaa<girl
YeZa<girl*
YeZa<girls
mTZW<gium
hUZZ<giuo*
hVZZ<giuong
ZiXX<give
SjaZ<give*
Wfaa<given
ccaX<glas*
Weaa<glasses
ViaW<glov*
VjaW<gloves
aeZX<go
hVYZ<goc
diXS<goi
iWXZ<gop
ZcYa<got
VgZa<gown
cdYX<grab
cdYX<grad*
SbjZ<gran*
Vfaa<grav*
Vfaa<grave
UhZa<groc*
VgZa<groceries
UhYa<groo*
VkYX<grou*
Yada<gues*
Xada<guests
ceWX<gui
adYZ<guid*
ccYY<guide
bdaX<guit*
aeaX<guitar
ebYX<gun
TiZa<gung
ZeaX<guy
VgYa<guys
dhUW<gym
iYVY<h
TlVb<ha
ceYW<had
feXU<hai
YXiX<hair
VhYa<hair*
WgYa<haircut
dbXZ<half
cgZT<han
SnYX<hand
ZgWY<hand*
ebbV<hang
XhWa<hanh
acZZ<has
WiYX<hat
YeaY<haul
YgYY<have
hVVd<hay
Xdaa<he
UgUg<head*
VgZa<headshots
ddXX<heat*
YcYc<hem
fYZY<hen
TcYh<heo
VgeV<her
nRXY<here
bdXY<het
XgaX<hiem
jWWa<hieu
cbaW<high*
XeaZ<highland
SkYa<him
geUW<hinh
kSXa<hip
XlYU<hire
dbYZ<his
bdZY<hit
beZW<hive
YbVg<ho
fTWg<hoa
UiZY<hoan
bhaS<hoc
beZW<hoi
uLXX<hom
Siaa<home*
Siaa<homestay
dWhU<hone*
eXgT<honey
aeXZ<hong
dYgT<hop
UhaZ<host*
UhaZ<hosting
SffZ<hote*
SefZ<hotel
eZXa<hour
VbXh<hour*
UcYg<hours
VhZZ<hous*
UiZZ<house
TjYa<hrs
cbYZ<hu
SjZa<hue
Ugaa<hui
XfZa<huon*
WgZZ<huong
UkXZ<hut
XfZZ<huye*
YeZZ<huyen
ZeaX<huyn*
aeaW<huynh
WgaX<ice
acaY<iclo*
acaY<icloud
oOZZ<im
iYYW<in
gYWa<inch
UhZa<inco*
UhZa<income
YeaY<ink
VhZZ<insp*
VhZZ<inspection
XhZY<inst*
bdZX<instalment
TjZa<insu*
SjZa<insurance
ViZY<inte*
SjZa<interest
aeaX<internet
nQaX<invo*
oPaX<invoice
gWaY<ip
kUbW<ipho*
jUaW<iphone
dYaa<iron
hWcU<is
YiWX<it
biWW<its
ViZZ<jack*
TjZZ<jacket
daZY<jam
WgZa<jar
QiVh<jars
Vfaa<job
UgZa<juic*
Ugaa<juice
Vfaa<july
hYZW<june
eXaZ<just
fbaU<k
SjfT<kara*
XbgW<karaoke
daaY<ke
WfYb<kem
ZfaX<keo
jTZY<kept
XgYa<ket
ZhXX<kg
XgXa<khac
eaZW<khac*
dbZW<khach
fXYa<kham
fYZY<khau
YhXZ<kho
ceYV<khoa
cbYa<khoa*
Xdaa<khoac
eZYa<khoan
WfZa<khoi
beZW<ki
WgaY<kid
dbSe<kids
UjaX<kiem
eZYZ<kieu
XfeU<kim
gbXW<kinh
ViaY<kit
VgZa<kitc*
VgZa<kitchen
nRYY<km
adZY<knoc*
bbZY<knocked
hZWX<ky
ZgYY<l
bfVY<la
Vgaa<labo*
Xdaa<lad
Uccc<lady
bfXX<lai
deYU<lam
YjWX<lamp
XfXc<lan
ZWhZ<land*
SdgY<landed
ehXS<lang
bcYY<lanh
VkaV<lao
Tiaa<lapt*
VfZa<laptop
nLZd<last
dTgY<lat
Tiaa<latt*
Thaa<latte
iXYX<lau
ahZV<laun*
bfaV<laundromat
XgaX<laundry
WaXh<lay
dbYY<lb
kXZU<le
TmYY<lead
gYYZ<leav*
gXYZ<leaves
fWaZ<led
RoaV<left
eWaa<lego
UiZY<lemo*
lWVX<len
eVVh<leng*
Siaa<leo
UdYg<less*
UdYf<lesson
hXaX<leve*
hWaX<level
Siaa<lice*
Wfaa<licence
ceXX<lich
Xdaa<lidl
WjWZ<lien
adYZ<lieu
dcZW<ligh*
TmZW<light
lTXY<like
VbgY<lime*
VahY<limes
Ugaa<list
WhXa<lit
Taha<litr*
TZha<litres
XhaW<litt*
XhaW<litter
jUaW<live
XgaX<live*
lVYW<lo
ddWX<load
UcXh<loc
UiaX<lock*
UiaX<locker
afXX<loi
UhZa<lol
hbXV<lon
WahW<long
fcYV<lop
ebYX<lost
fZXZ<lot
VhaY<lott*
Tiaa<lottery
cdYX<lua
fcYV<luc
TdZf<lunc*
YgZX<lunch
TjYa<lung
UcZf<luoi
fTWg<luon
aaXd<luon*
abXd<luong
YfYa<luot
acZY<lut
cZZZ<luu
faXX<ly
dcZW<m
gZXY<ma
ZcZa<machine
YgWZ<made
bZXe<mai
deWX<make*
ddWX<makes
acYZ<mam
beWZ<man
fbXX<mang
XfaX<marc*
YfaX<march
bZUf<mark*
UiYa<marketplace
ceXX<mat
ddXX<matt*
edXX<mattress
jYXW<mau
cTYh<may
XecW<me
YdZa<mean*
ZcZa<meant
SlZY<meat
ZeZY<medi*
Ydaa<men
hWYZ<meo
YeXa<met
Vfaa<mete*
Vfaa<meter
VhYb<metr*
XfeU<mi
ZfXZ<mia
caaY<mien
WafZ<mien*
WafZ<mieng
beaV<mile*
XfUe<milk
XgYa<milk*
cYZb<milker
bcYZ<mine
fXYa<minh
jTaY<minu*
iUaY<minus
cYaZ<miss*
XgXa<ml
XgYa<mm
VhZZ<mo
icVW<moi
YeaY<mom
WiXZ<mon
UhYb<mone*
TiYb<money
afYW<mong
bdXY<mont*
agXX<month
cZaa<monthly
UiYa<months
WgaY<morn*
WhaY<morning
Ugaa<mort*
Uhaa<mortgage
UbjV<mot
cbZY<moto*
bcZY<motor
VgYc<mowe*
bgZU<mower
ZaYd<mua
bfYX<muc
YeZa<muff*
XeZa<muffin
hYYY<mui
UhYa<mum
oTXW<mung
eZXa<muoi
KoYd<muon
YfYY<muon*
YgYY<muong
WfZa<muse*
VgZa<museum
gbZV<my
ahZU<n
WiXa<na
WgaY<nail*
WgaY<nails
ddXX<nam
XfaZ<nan
hWYZ<nang
VgZa<nanh
YdaZ<nap
ViXa<napp*
ViXa<nappies
ebYX<nay
ZeaY<nc
nQbW<need
WjZW<need*
VhZZ<needed
UhaZ<needles
gaZU<neig*
daaX<nem
QnXa<nen
UiZZ<net
Vfaa<netf*
Wfaa<netflix
fYaY<new
efYU<ngan
fWaa<ngan*
fWaa<ngang
mTWY<ngay
bcYZ<nghe
aeaX<nghe*
cbaX<ngheo
hhVQ<nghi
ZfZX<nghi*
XfYZ<nghiep
UiYa<ngo
fZaW<ngoa*
faZW<ngoai
caYZ<ngot
ebaV<ngua
aacY<nguo*
bZcY<nguoi
ZfYZ<nguy*
adYZ<nguyen
YcYc<nha
fYaY<nhac
fXZZ<nham
dbYY<nhan
bcZZ<nhan*
lXYV<nhap
edaS<nhat
TeYg<nhau
UhZZ<nhi
eXaa<nhie*
iTaa<nhieu
ZdZY<nho
ZfZX<nhot
ZiYW<nhua
Ycaa<nhuo*
Ycaa<nhuom
jUXZ<ni
XdeW<nigh*
TiaZ<night
Ubfa<nights
gbWX<no
QoaW<noi
VgYa<non
hVYa<nong
ZeYZ<nop
pQWY<not
Ugaa<note
jWYX<now
VhYa<nua
mUYW<numb*
mTYX<number
dcYW<nuoc
ccZX<nuon*
ccZX<nuong
dZZY<nuts
bUWj<o
TiaZ<oc
pSWY<of
YgZX<off
lSYa<offe*
iUXa<offering
RhXf<offi*
RgXf<office
ceYX<oil
hYXZ<old
eZZY<om
kPTh<on
ecWZ<one
egTX<ong
ZfXY<onio*
ZgYY<onions
VfXd<onli*
WfXc<online
fcWX<only
bbaY<oops
SkaY<op
fXYZ<orde*
gXYZ<order
bYfW<ot
fYZY<othe*
fZZY<other
aZVg<out
mRZX<over
SfXg<over*
VdXf<overtime
eaYY<p
UjXa<pack
ZfXZ<pack*
ZeYZ<packs
UlXY<pads
Ybba<paid
dgXV<pain*
cbaY<paint
TheW<pair*
UhdW<pairs
TjYa<pane*
afXX<pape*
dcYX<paper
Weaa<para*
Vfaa<paracetamol
VhZZ<park
beXX<park*
ddWY<parking
YgZX<part
VjXZ<part*
TnWY<pass
Seea<pass*
lSYY<past
gZXY<pay
Weaa<payc*
Weaa<paycheck
XiZW<paym*
YhZW<payment
Weaa<payo*
Xeaa<payout
eSWi<pays
WgYa<pcs
VhYa<pens
Weaa<pens*
Wfaa<pension
VaXi<peop*
VaXi<people
Weaa<perm*
Weaa<permit
afXY<pers*
XgZZ<petr*
XgYZ<petrol
hVYa<ph
beZW<pha
rMXa<phai
hWYZ<phan
YfZY<phao
Ydaa<phar*
VhaY<phat
bdYZ<phe
nRZY<phi
YfaY<phie*
VgZa<phieu
YfYZ<phim
ZfZX<pho
fWdW<phon*
YdZZ<phone
fWdW<phong
YgaX<phot*
bcbW<photo
WfaZ<photos
ZeZX<phu
daaX<phuc
XhYY<phuo*
XhXY<phuong
TjYa<phut
TkaX<pick*
bdaW<pill*
haaU<pin
TjYa<pint
YeYa<pint*
XfYa<pints
eeWW<pitc*
dfWW<pitch
cdZX<pizz*
dcYX<pizza
Vfaa<plac*
Vfaa<place
TeXf<plan*
ZgXY<plas*
VhZZ<plasters
cXgV<plat*
TjZZ<plate
lSaX<platform
VcgX<play
fWaZ<plot
cZaY<plug*
cZaZ<plugs
UhZa<plum*
UgZa<plumber
ToZV<plus
ZeZY<pood*
YfZY<poodle
XeZa<popc*
WeZa<popcorn
dcVa<port
Redc<port*
WgWd<post*
UiaY<pot
bcaY<pota*
dZYa<powd*
eYYa<powder
Vgaa<powe*
WfZa<power
Weaa<prem*
Weaa<premium
UdhX<pres*
VXjZ<prescription
hWYa<pressure
UhZa<pret
fYYa<pric*
fYXa<price
XiYW<prin*
VhYa<priz*
VhZa<prize
hYWZ<pro
bdaW<prot*
mUaU<ps
VhZa<pub
iXaV<pump
ecYV<put
bcXa<pv
mSZX<q
fbWZ<qua
gaYW<quan
fbZU<quan*
fcZU<quang
Thaa<quar*
Vgaa<quarterly
TiZZ<quat
YdZa<quay
dcWZ<que
dbaW<quet
aXeZ<quoc
lQZa<quot*
lQaa<quoted
mVZV<quy
XfYa<quye*
XfYa<quyen
WlXW<r
aiWW<ra
SbhZ<rac
WiYY<rach
VhZa<radi*
UhZa<radio
XjZU<raff*
YiaU<raffle
acZZ<rame*
acZZ<ramen
hWXZ<ran
RlZZ<rang
acZZ<rao
WhZZ<rau
UjbW<ray
dZZZ<read
Wfaa<reba*
Weaa<rebate
ccWZ<rece*
Siaa<received
UkXa<recert
Ugaa<reco*
Xeaa<refr*
Xdaa<refresher
UiaY<refu*
Wfaa<refund
WgaY<refunded
Thaa<regi*
Ugaa<registration
ccZY<remo*
fYZY<remove
eZYY<rene*
daYY<renewal
RjYc<rent
ccYY<rent*
dbYY<rental
WiZX<repa*
UiZa<repair
TiaZ<reso*
Thaa<rest*
Ugaa<restock
XjYV<retu*
ZgZW<returned
lSbW<revi*
VjYZ<rice
UiYa<ride*
TbZh<rieu
eYZZ<robu*
dYZZ<robux
kUXZ<roi
WhZY<roll
UiaY<roll*
WgaY<rom
lVYW<room
ViZY<roun*
ViZY<round
gWZZ<rout*
hVZZ<route
gcWW<rug
UiYa<run
YdaZ<rung
XgaX<ruoc
YhXY<ruoi
Ydaa<ruou
ebYX<s
fXZZ<sac
eZZY<sach
kUXZ<said
RkZa<sala*
RkZa<salary
kUYY<sale
WiZX<sale*
XhZX<sales
Vfaa<salo*
caYa<sam
YeaZ<sams
gcZU<san
gZYY<sand*
VgZa<sandwich
UjWb<sang
YgWa<sanh
adZZ<sao
UmWX<sat
TiZa<satu*
UhZa<saturday
dcXY<sau
WhZY<sauc*
ViZY<sauce
VbfZ<saus*
dcWZ<say
kUZX<says
UcfZ<scho*
Vbea<school
XYga<scoo*
YWga<scooter
SmZX<scra*
gcXW<scre*
iUaY<screen
jUZZ<seat
WfZZ<seat*
fZXa<seco*
jTZZ<second
UkZX<seed*
jVaV<sem
ZdZZ<send
MoaZ<sent
Ydaa<sep
fVaa<sept
ccYY<serv*
ccYY<service
TciX<set
WfYa<shak*
XeYa<shake
ceaV<sham*
cdaV<shampoo
WZgZ<shar*
YfYZ<share
cdYW<shee*
fYbW<sheets
YfZY<shif*
ZdZY<shift
gaZV<ship
XhZX<shir*
ccZX<shirt
TkZY<shoe*
TjZZ<shoes
ZeXa<shop
eXaa<show
fYZY<show*
YhaW<sim
hUaZ<sinc*
iTaZ<since
aeXY<sinh
TiYa<sip
Weaa<sist*
Weaa<sister
jUXZ<site
XgaY<sitt*
XgaY<sitter
mPgS<size
UkYY<skat*
ZfZX<slee*
afaV<slep*
cdaV<slept
afZX<snac*
eeUY<so
VhaZ<sock*
VgaZ<socks
Vfaa<sofa
dZZZ<soi
Waeb<sold
ZdaZ<som
aeZX<son
lRXa<sot
ZeWb<spa
fYXa<spen*
daXa<spent
mQZZ<spf
gWZZ<spli*
hWZZ<split
TiaZ<spon*
TiaZ<sponges
VgZa<spot*
VgZa<spotify
ebZX<st
eaZX<stag*
fZZX<stage
Weaa<stal*
Weaa<stall
eaYY<stam*
daYZ<stamps
ccaW<star*
WfZa<stat*
Weaa<station
VkYW<stic*
hVYa<stil*
gWYa<still
XeaZ<stin*
XeaZ<sting
Weaa<stip*
Weaa<stipend
SoVZ<stra*
Weaa<stre*
UlXY<stri*
UjaY<strings
fWZa<strips
eUcZ<stud*
hVZa<studio
VgYa<stuf*
WgZa<stuff
gZZW<su
eUYe<sua
ZfXZ<suat
WfYa<sub
TidW<subs
VhYa<suga*
Vgaa<sugar
Vfaa<suit
XfYa<suon
WgYa<supp*
WfZa<support
XeaZ<sv
VgZa<swee*
XeYa<swim*
XfYa<swimming
fXZa<syru*
fXZa<syrup
lXYU<t
eaZX<ta
gYZX<tabl*
cZZa<tablets
Vgaa<tac
bcaX<tai
gVaZ<take
iZZU<take*
jXZU<takes
VhYa<taki*
UiYa<takings
kUWa<tam
jWXZ<tan
bddS<tang
acZZ<tao
bdZX<tap
UhZa<tape
Vgaa<tat
TjXa<tau
YiZV<tax
Vfaa<taxe*
Vfaa<taxes
WhaX<taxi
QnZZ<tay
WgYa<tb
WiVa<te
SjZZ<tea
ZiWX<team
fYYa<ten
Ugaa<tena*
cZZa<teo
gXZY<term
VkYX<test
ZhZV<tet
acaY<text*
dZaY<textbook
hWYZ<th
UiaY<thai
hVZZ<than
gZYY<than*
hXYY<thang
ccXY<thanh
dZZY<that
ZhZV<that*
YhZV<thats
kUYY<thay
eXZZ<the
cZXd<them
fbXX<then
WfaZ<theo
TiXc<ther*
WfZa<therapy
VjZX<there
lUZV<thg
ZeZX<thi
hWVc<thie*
TiYa<thien
YVbf<thiep
mVXX<thieu
gWaZ<thim
bcYZ<thin*
RmYZ<thing
hUaZ<this
UiYa<thit
ebXX<tho
hZYW<thu
iVZY<thua
ZagV<thue
gYXZ<thun*
fZXZ<thung
eZYY<thuo*
fXZZ<thuoc
ZfYY<thuong
hVZa<thur*
QlaZ<thuy
Vcbc<tick*
SnXZ<ticket
aWcd<tickets
kTaX<tiem
afZX<tien
ZfXZ<tien*
YgXZ<tieng
ZfYY<tieu
iVWa<tikt*
kUWa<tiktok
mSZX<til
jVYY<till
dVXg<time
fYXa<tin
kXXW<tinh
RmZY<tip
ViaY<tipp*
VhaY<tipped
RkaY<tips
UhZa<tire
dXaa<tncn
heTW<to
cdXX<toan
UiZZ<toas*
SdgZ<toc
RfjW<toda*
RejV<today
fWVf<toi
SaZi<toll
VbfZ<toll*
UcfZ<tolls
YjZV<tom
XfYa<ton
WhXa<tong
UiYa<toni*
VgZa<tonight
Tcdc<took
egXU<top
ZdYa<tota*
ZdYa<total
ebaW<tour
UjXb<towe*
fYaX<tr
SmYY<tra
hYXY<trai
WgaY<trai*
VhaY<train
ebaV<tram
dYZa<tran
abXc<tran*
cfZU<trang
gWaZ<transfer
Sjaa<transferred
XZZg<translation
ZfYY<tray
Siaa<trc
faaV<tre
WgbX<trea*
iUZa<tren
Xdaa<tri
gZaU<trie*
jWaV<trieu
YeZa<trin*
YeZa<trinh
hWZY<trip
ceaU<tro
UhZa<tron
jTZZ<tron*
iTZZ<trong
UiZa<trou*
UiZa<trousers
XcXd<tru
ZiYU<trua
XgYY<truc*
YgYY<truck
cWgX<trun*
bXfX<trung
aeXZ<truo*
bdXZ<truoc
Weaa<truong
kWXX<tu
adYZ<tuan
edXW<tube
kUWa<tui
daZY<tuoi
cdYX<tuon*
ccZX<tuong
kUaW<turn*
XfYZ<tv
XhZW<twin*
eaZX<twins
fYWb<two
gXYZ<ty
jUYZ<type*
kTXZ<typed
TkYZ<tyre*
hXYY<u
hZaV<ui
mQZZ<unde*
nPZZ<under
afZV<ung
jZZT<unit
kTaX<uon
eZXZ<uong
gaYW<up
XeZa<upst*
XeZa<upstairs
TjZa<us
Weaa<usua*
Wfaa<usual
daZY<v
WaYf<va
XVia<vai
fYZY<van
ceYW<vang
hXZX<vat
WhYZ<vay
ZdZZ<ve
WfaZ<vet
hWXZ<vi
ZbYb<viec
haUY<vien
SmWa<vien*
iTaa<viet
Tiaa<viet*
Thaa<viettel
cYaa<vinted
RlaY<visi*
fdYU<vit
Weaa<vk
eXaZ<vnm
XhZX<vo
fdXV<voi
XgXa<von
gXZX<vong
gVZZ<vs
RgXh<vu
fWZa<vuon
hZYW<w
Ugaa<wage
YeZZ<wage*
ZdYZ<wages
UZee<walk*
bVae<walked
WbgY<walker
Ugaa<wall*
Uhaa<wallet
mTXZ<want
gZZX<want*
YfaX<wanted
lSYZ<wants
biWV<was
UmZV<wash
ceYW<wate*
ebYX<water
YdZZ<wave
fYaX<wax
caYZ<wedd*
eZYZ<wedding
ZdfU<week
UiZa<week*
Vfaa<weekend
WgYa<weeks
fgUU<were
iVWa<what*
iTaZ<whats
ZdYa<whee*
dZaX<whey
YhZW<whis*
Wfaa<whit*
Vgaa<white
SgXe<wifi
ZeXa<win
UlWZ<wine
XhZX<wipe*
WhaX<wipes
dhXU<with
Thaa<with*
TkYY<won
WiaW<wool
Xdaa<wool*
VhYa<work
cdZW<work*
WfZa<worm*
kUXZ<writ*
fXaZ<write
lSZY<wrot*
lSZY<wrote
eFij<x
WgZZ<xa
ZfWa<xai
egZS<xam
bfWZ<xang
iXaW<xanh
XeeV<xe
gUaa<xem
YgZX<xeo
WdZc<xi
Ydaa<xich
SjZa<xin
WfZa<xl
eeYV<xoa
UkZW<xoi
YgaW<xong
jTZZ<xuon*
iUZZ<xuong
XiaV<year
fbXY<yen
eeYV<yeu
ceaU<yoga
XgYZ> ! !
eYZa> ! .
XlXW> # #
fWaZ> # ,
hdXU> # .
TkXa> # and
gWZZ> # aud
ZgXY> # cai
fXZZ> # dong
gWZZ> # gb
fYZY> # h
gXZX> # k
gVZZ> # kg
jTZY> # ngan
kTaX> # nghin
UiYa> # nguoi
fWZa> # thang
gWYa> # to
hWaX> # tr
fYaX> # trieu
kUXZ> $ #
kTaW> % #
hVaY> % ,
jTYZ> % .
hVaZ> % con
eXaZ> % la
fXaY> % of
fWZa> % off
eXaa> ' s
XhXZ> ( #
iXWY> ) .
YjWX> + #
YeaZ> + dien
aXea> , #
iWaW> , $
ViZY> , a
TiZa> , an
RlaY> , and
acXa> , ba
TjZZ> , ban
SkZZ> , banh
OnZa> , bao
gVaa> , bo
Ugaa> , bot
WfZa> , bread
hWWb> , bring
VgZa> , bus
RkZa> , ca
WeZa> , cat
acaY> , chi
kTXZ> , co
eaWa> , con
hWYZ> , cong
VgYa> , cty
TiZa> , dau
lRZZ> , de
eWaa> , delete
Ugaa> , don
UaiY> , forty
cZYa> , gave
jSaa> , ghi
SlZY> , go
VgZa> , hanh
acYZ> , he
Ugaa> , his
YeYZ> , i
acZZ> , it
VgZa> , keo
SkZZ> , khach
Weaa> , khong
jZWW> , moi
Rjaa> , mua
ThZa> , my
WfZZ> , nen
YeYa> , no
YfZZ> , not
UkVb> , nuoc
Thaa> , ong
XeaZ> , only
jSYa> , phan
UhZa> , phong
Vfaa> , quan
WfZa> , quy
TjYa> , rau
acYa> , remove
VgZa> , second
ZeYZ> , she
jVXZ> , so
Vgaa> , sorry
fZXZ> , sua
dYZa> , t
YgZX> , the
XeZa> , there
WfcX> , they
VgZa> , thit
Siaa> , thue
Ugaa> , thuoc
dcYX> , tien
mSWa> , tong
QmYa> , tra
cZaZ> , trai
Weaa> , trung
XiXY> , two
Ydaa> , va
Sjaa> , vang
Tiaa> , ve
hXaV> , £
lSaX> - >
gYYY> . #
ZcaZ> . .
RkaZ> . i
kUWa> / h
fReZ> / ky
gXWa> / mo
TkWb> / nam
dThX> / ngay
bVgY> / nguoi
Ljdc> / thang
lSaX> : #
jcVU> = #
jSYa> ? .
dTVi> a #
ZiUZ> a .
cVgX> a bale
Vaeb> a day
jUXa> a gallon
YYjV> a head
hcVW> a month
UbjX> a night
hbVX> a week
Wfaa> after fees
Wfaa> after tax
eYYa> after the
bbYa> again .
TkYa> all in
UjXa> all up
ViXa> altogether .
eXaZ> am #
jUZY> am ,
iXZX> am .
eVeW> an hour
WgYZ> an sang
ThZa> an tet
bjWV> and #
ZiZU> and a
VhZZ> and i
Siaa> and it
UjZY> and my
dYaZ> and not
Uhaa> and one
WiZW> and the
ccZY> and then
eRYh> and they
dTZf> ao ,
RQep> at #
gcWV> at the
kRaZ> b #
Vgaa> back ,
PmZa> back .
fXZa> back for
Ugaa> back on
oUYT> bags #
VThf> bags of
lXaT> bai #
lTaW> ban #
QnXa> bang .
acaZ> banh #
Vgaa> banh mi
tObS> bao #
acaY> bao hiem
kXaT> bat #
oSbT> be #
UcXi> beer #
fYYa> before tax
iXaV> bich #
mRaW> bo #
lYaR> bo ao
fYaX> bong #
lVYV> boxes #
VYha> boxes at
Weaa> breakfast #
hWYZ> btc for
hXaV> bua #
rUZQ> buoi #
aXad> buoi ,
WYah> buoi .
hYYY> bus #
jTYa> by #
cYaa> by one
ceWY> by the
ZeZY> ca #
SkYa> ca chua
TiZa> ca phe
oRaU> cai #
ZTah> cai ,
bSai> cai .
XVZj> cai ao
hZaV> cai cho
XgaX> cai dam
XWah> cai x
Thaa> came back
jUaX> can #
YdaZ> can go
YfZY> cap #
VhZZ> car wash
TjZZ> cash .
VhYa> cash in
pQaW> cay #
gUZa> cay .
nRaW> chai #
UhZa> chan .
mTaU> chi #
mVaS> chi vang
gWaY> chiec #
iUaY> chieu #
Thaa> chieu nay
jUaY> cho #
VgZa> cho ba
hUaY> cho be
WgaZ> cho khach
Ugaa> cho ong
iWUb> chu .
adZZ> chu hong
WgZZ> chu k
RnYY> chu khong
TkaX> chu ko
gVaY> chuyen #
jVYY> cm #
QlZa> co .
fWaa> co nhung
lTaW> coc #
ccZX> coffee #
kVbU> coffees #
hbYU> con #
gWaY> con /
YeaY> con cho
hYaV> con ga
hZaU> con heo
dcbU> cong #
hVZZ> ct #
eXaY> cu #
iUaY> cuoc #
gWaY> cuon #
gVaZ> d #
XjVZ> dai te
VhZY> dau #
fWZa> dau .
hWaY> dau nam
ZdaX> day #
nUaU> days #
cXWf> days ,
ZRge> days .
RYeg> days at
jVaW> days so
iYXX> dc #
eXaa> degrees .
fWaa> degrees in
nUaS> dem #
XgWb> deposit .
XdZa> deposit for
Sjaa> di ,
dZZa> di .
TjaZ> di cho
Vfaa> di choi
eYaZ> di kham
Wfaa> dien #
acZZ> dinner #
gXXa> divided by
gYXZ> do #
XiYX> do .
Thaa> do xang
bcaW> doi #
jSaZ> doi ra
jUaW> don #
iWaW> done ,
gWaY> dong #
cZYa> dong hoc
dZaY> dong tien
WfZa> down .
bZfV> dozen eggs
fdZT> dua #
WXah> dua moi
lTbW> duoc #
cZiR> each ,
SUlc> each .
aagU> each for
oUVW> each so
nVWX> each way
faXX> eggs #
fWaZ> entries .
TkYY> even .
Vfaa> every month
SlZY> extra .
kSZZ> f #
iVYY> feb #
idVT> for #
gaXX> for a
daYZ> for all
Ycaa> for christmas
Uhaa> for helping
UjZY> for her
ZfYZ> for his
Uhaa> for it
hUaa> for lunch
TeYg> for me
eZYZ> for my
cZaa> for new
Vgaa> for october
VfZa> for petrol
gUaa> for that
ZebX> for the
cbYZ> for two
daYZ> from #
Vgaa> from dad
UiaY> from gran
Thaa> from me
SjYa> from mum
Sjaa> from my
afXY> from the
Ugaa> from them
lRaY> g #
cZaZ> gac cho
bcZY> gave me
bdaW> gb #
kTZY> gia #
kSaY> giao dich
jSaZ> gio sang
hWYZ> gium .
ZcZa> giup minh
hXaW> goi #
bcYY> gui xe
nRZX> h #
nRXZ> h .
gWaY> h chieu
cZaZ> h duoc
lTaW> h sang
gWZZ> h toi
XeZa> haha .
TnWY> hai nguoi
iXaV> hai tram
lQaZ> hang thang
dcYY> hay #
mQaX> het #
Ugaa> hi .
hVaZ> hip #
dTbd> hop #
jVaW> hour #
bWjU> hours #
nYZQ> hours ,
jYaU> hours .
bZVf> hours at
XUgd> houses ,
mUaT> hrs #
jYaT> hrs ,
TZZi> hrs at
mUaU> hu #
aTbh> hu mam
VgZa> huhu .
Wfaa> i lent
ZcaZ> i put
gXYa> if i
ebYX> in #
ZhYW> in .
TiZa> in a
TiZa> in hand
ZcZa> in it
RlZZ> in my
VhYa> in quarters
VfXd> in the
TiYa> in total
jTaY> inch #
TiaY> instead of
Xdaa> interest .
Vfaa> internet #
ViYY> into the
fWaZ> is #
YfaX> its #
lTaW> jars #
bYhU> jars at
mTZW> kg #
XYjW> kg ,
jYWX> kg .
fVaa> kg roi
cXWf> kg x
eXaZ> khach #
jUbW> khach ,
iTaZ> khi tru
hWaX> khoan .
jSaa> khoan cuoi
fVaa> khoan gan
lSaX> khoi #
TkaY> khoi thoi
oPWb> khong .
ViZY> khong phai
fYYZ> khu hoi
jWZW> kids #
jWaV> kids ,
iVZY> km .
mSWa> ko .
oSaV> ky #
YVai> ky ,
gWaY> ky .
UjYZ> ky han
jVZW> ky roi
UhaZ> kč .
nQZY> l #
gYaW> la #
jTYa> la bao
gXYZ> la cua
UiaY> lai #
cbaX> lan #
hcXU> lan ,
ZZVh> lan .
hVZZ> lan tien
iVaX> lang #
jTZY> last month
jXXX> lb #
cWbc> lessons ,
kSaX> lit #
aUah> litres #
VgZa> litter #
iVaX> lo #
jUaX> loc #
WhaX> lol .
iWZX> lon #
ZhXY> luc #
bdZX> lunch .
hWaX> luot #
hVaY> ly #
daZY> ly ca
fXaZ> ma #
eZXa> ma chua
iWXZ> ma co
gXaW> mam #
hVaZ> march .
iUaX> mat #
eWaZ> mau #
iUXa> may .
aeaW> me chuyen
dSbe> me con
iVaX> mieng #
kUXZ> min .
kWaU> minh mua
ZfXZ> minutes .
iVaY> ml #
kSYZ> mm #
dgTY> moi dung
iWaW> mon #
Ugaa> monthly .
fXaY> months #
fYaX> months .
haSb> mot ky
gaTb> mot nguoi
Ydaa> mua thuoc
UhZZ> muc #
fZaX> mui #
deWY> n #
kVaV> nam #
fYZY> nam ,
fXZZ> nam .
ZgaV> nam nay
dZaY> nay #
lRZa> nay .
gVaZ> nay cong
dXZa> nay la
fXaY> nay thu
eWaa> nay ton
fWaZ> nd .
jVZX> nd hand
Ugaa> net .
hbZS> ngay #
ZRZl> ngay .
jTZZ> ngay qua
dZZZ> nghen .
eXaZ> ngoai #
fXZZ> ngoai .
oWaR> nguoi #
nXZQ> nguoi ,
QdYj> nguoi .
eaaX> nguoi chia
Saaj> nguoi x
hZWY> nha ,
WiXZ> nha .
gWZY> nhan #
XfZZ> nhe ,
beWZ> nhe .
aVbf> nights #
cYaa> nights ,
dZaY> nights .
XXYj> nights at
iVaW> nights in
jXZV> nights on
WiXZ> no #
dYaa> no ghi
WjYX> not #
afYX> now ,
lSYa> now .
ZlTX> nua .
VgZa> nuoc #
WfaZ> nuoc .
XeZa> nuoc mia
afYX> o #
bQaj> o banh
jZaS> of #
aXWh> of em
iXZW> of the
XWbg> of them
hUYa> of us
mRYZ> off .
beZW> off me
caaY> off my
Rkaa> off the
XhWa> on a
dYaa> on groceries
iWXY> on my
iTaZ> on sunday
ZfYZ> on the
TjZa> on top
iVaY> ong #
Vfaa> ouch .
YfaY> out ,
cbYa> out .
deYV> out of
lTXa> over #
kRZa> p #
pQaU> pack #
lUaV> packs #
ZYad> packs of
hUaZ> paid #
Uhaa> paid .
cVad> pairs #
iVaX> pcs #
fUfX> people #
eXVe> people ,
hVaY> phan #
gdaS> phong #
VhXb> phu cap
jUaX> phut #
jWYX> phut .
eaaX> pieces ,
daaX> pints #
Xdaa> please .
gVaZ> pls .
ZhWZ> plus #
iXaV> pm ,
jWYX> pm .
pUbR> qua #
OjUj> qua .
bcaX> quan #
hUZa> r #
UiYa> ra .
WfZa> rac #
fWaa> rd .
UjXa> received .
VfZa> return .
WiaW> roi ,
daXa> roi .
VhZZ> roi nha
jTZZ> s #
VhYa> s ,
WhaX> sandwich .
iWaW> sao #
caYa> sau #
YYae> shares of
gVZa> should be
iUYa> show #
XhZX> size #
dbZX> so #
Tiaa> so change
fVaZ> so i
gWaY> so voi
WfZa> spotify #
gXYZ> st .
fWaZ> st half
UhZa> sua dau
kUXZ> sua thanh
lVaU> suat #
gWaY> t #
hWZY> tam #
kVbV> tan #
fWZa> tet toi
fWaZ> th #
hVaZ> th ,
jTZa> th .
cYaa> th ?
ceaU> thang #
gPbe> thang .
gVaZ> thang gan
caZZ> thang nay
gWZY> thanh #
eYZZ> thieu #
WfaZ> this month
gWaZ> this morning
Thaa> this time
ViZY> this week
UhaZ> thit #
VjZY> thoi ,
ddVZ> thoi .
beYY> thu #
iWaW> thung #
iZaT> thung mi
Weaa> thuong #
dTad> tickets #
cbZY> tien an
Vfaa> tien banh
SnZW> tien cong
eYZZ> tien gui
Xdaa> tien hoc
UhZa> tien mat
TiZZ> tien nha
SkYa> tien nuoc
bcXa> tien rau
Thaa> tien ve
SjZa> tien viet
Xdaa> tien xang
hYbU> tien xe
iYaU> tieng #
iZaT> tieng ,
VYah> tieng .
eZaX> tieng duoc
gZZV> tieng ruoi
Vfaa> tieu vat
XXah> times ,
kYXV> times .
Xdaa> tip #
SmaW> tip .
VhaZ> tips .
rOaV> to #
WTbl> to ,
hVaY> to .
daaX> to a
WfZa> to get
kTbW> to loi
dYaZ> to my
UgVg> to the
iYbT> to ve
afZW> today ,
aYXf> today .
YeaY> together .
ZgaV> toi #
jTZZ> toi gio
Ugaa> toi nay
fbVZ> tong #
SkXb> total .
iUaZ> tra #
SkYa> tra da
dZaY> tra no
lSaW> trai #
TiaZ> trai cay
hVaY> trang #
XeZa> troi oi
acaZ> trong #
bcZY> trung #
ZcaZ> tu ban
nVaT> tuan #
kUaW> tuan .
WfaZ> tuan nay
UiZa> tuan truoc
dYaY> tuoi #
iUXa> tuoi roi
jUYZ> units .
daaX> up front
gVaZ> v #
lTaW> ve #
daaX> ve .
lTaW> vi #
RkZa> vi co
Thaa> vi lam
jTaY> vien #
kUYZ> vo chong
ecWY> voi #
Weaa> voucher .
nPaY> w #
jSaZ> was #
WfZa> water #
fWaY> ways so
hWaX> weeks #
jZZU> weeks ,
gYaW> weeks .
gVZa> weeks ago
fWZa> went to
VfZa> wipes #
Qlaa> with the
WYZh> words at
XeZa> worth .
dKif> x #
hVaY> yr old
gXZY> £ #
afYY>!
kSaY>"
hbXW>#
jUXZ>$
rNZX>%
lUZX>'
SoWX>(
baVe>)
dUZe>*s
YjXW>+
YjXW>,
jYWX>-
ZcZZ>.
WTqV>/
YgaW>:
dYaZ>;
ghTV>=
bdYY>>!
iVaW>>"
dbYY>>#
TgWg>>$
ViZY>>&
ZhZV>>'
UiaY>>(
ZgXX>>)
YiZV>>+
cYab>>,
YhZW>>-
hWZY>>/
edaT>>:
pTaS>>=
lSaX>>>
hVZZ>>?
NSho>>@
ciWV>>a
VhaY>>after
ZfXZ>>again
gVZa>>ago
ZfXZ>>all
aeZY>>already
ddaV>>am
cgYU>>an
hhYP>>and
ZeYZ>>anh
WTeh>>ao
iTaa>>april
gXaX>>as
QJnp>>at
gXYZ>>aud
jWXY>>b
eaYY>>ba
VjZY>>back
UfeW>>bag
dfXV>>bags
cXgW>>bale
dbaW>>ban
ahXX>>bang
VeXe>>banh
iSeW>>bao
UiZa>>bap
hReY>>bat
mTXY>>bay
YagW>>be
UlYX>>because
kTZZ>>before
gVaa>>ben
YdaZ>>benh
jVaW>>bi
fdZT>>bia
caaX>>bien
dZYa>>bike
WgZa>>bingo
YbZd>>bo
daZY>>bon
jWYY>>bong
fVaa>>books
SjZa>>borrowed
iYaU>>bot
TkWa>>both
YiZW>>bread
gWXa>>bring
WiZX>>bun
VVka>>buoi
UiZZ>>bus
adaX>>but
jWXZ>>by
fbXX>>ca
fRhX>>cai
YhbV>>cam
cVYf>>came
dbXZ>>can
VkXX>>canh
ViZY>>cao
ZjXV>>cap
UhZa>>card
cfYV>>cards
dcaV>>cash
UhZa>>cat
XgaX>>cau
bfXX>>cay
ZhYV>>cha
bdZX>>change
beZW>>chao
fWaZ>>chau
mSZW>>chay
lTXY>>check
gaYX>>chi
mVZT>>chia
edZU>>chieu
acZZ>>chiu
jYZU>>cho
WjWZ>>choi
ebXY>>chong
Zcaa>>christmas
VkZW>>chu
jVXZ>>chua
XfZZ>>chuc
YfYZ>>chup
beaW>>chuyen
ZebW>>city
cbZY>>class
jaYT>>co
VkaV>>coc
efYT>>coffee
fWZZ>>coi
WgaY>>com
gWXb>>con
VXWm>>cong
RlYa>>correct
iVYZ>>cost
WiXZ>>cty
gYZW>>cu
gYYY>>cua
gcWX>>cung
cdaW>>cuoi
iUaY>>d
ZgYW>>da
Uhaa>>dad
jUZY>>dai
cdYX>>dam
fWZZ>>danh
lUZW>>dao
afZV>>dat
ZfYX>>dau
ZXea>>day
gZYX>>days
kVaV>>dc
kTYZ>>de
jTZZ>>delete
dZYa>>delivery
cXgV>>dem
XiYX>>den
agYW>>di
XTZl>>dich
eXaa>>didnt
dcXY>>dien
beZW>>do
lWXX>>doi
fTZd>>dong
YfYZ>>dont
ZgYW>>du
hbYU>>dua
mTWZ>>due
fdUY>>dung
lWaT>>duoc
TkZY>>duong
iUaZ>>e
iYWX>>each
edZU>>early
daXa>>eating
cZfU>>eggs
fWVe>>em
cYaa>>euros
eWaZ>>f
cfWX>>fee
UhZa>>fees
Thaa>>finally
ZgXZ>>five
dYhS>>for
Vgaa>>forgot
VbgY>>forty
ZdaY>>from
XYZg>>front
ZgaV>>ga
iVXa>>gallon
iTaZ>>gan
hZZV>>gao
Sjaa>>gas
aeZY>>gave
iUZZ>>gb
bfYW>>gel
SiXd>>ghe
bfXX>>ghi
WhaX>>gi
gZYW>>gia
mQaY>>giam
ZgVa>>giao
ZdYa>>giay
ZeaX>>gio
TiYa>>gium
agaU>>glasses
YceW>>go
ZfZX>>goi
fYaX>>gom
aUag>>gop
iaZU>>got
UiaY>>gran
eWaa>>groceries
acZY>>gui
lUXZ>>h
WiaW>>ha
WhaX>>had
nRaW>>hai
dcYY>>half
XhYZ>>han
ZgZW>>hand
bdZX>>hang
ceZV>>hanh
iUaZ>>have
hUaZ>>hay
XiYY>>he
aXjU>>head
Ugaa>>helping
gWYa>>hen
ecaU>>heo
VlXX>>her
cbYZ>>here
iaYT>>het
bbaY>>hiem
cdXY>>his
TmZW>>ho
cgYV>>hoa
WjWZ>>hoc
ccXY>>hoi
ccYX>>hom
afZX>>hong
hSfV>>hop
aVcd>>hour
jUbW>>hpg
fQgZ>>hr
ZYhW>>hu
dfYT>>i
gXXZ>>im
kcTU>>in
adaX>>instalment
XiXY>>is
fbXY>>it
hXYY>>its
XfaZ>>june
WjYX>>just
gYZX>>k
YgXY>>kem
TiZa>>keo
cVad>>kg
gZaV>>khach
fXaY>>kham
ccXZ>>kho
ZiXV>>khoa
ebXX>>khoan
fbYV>>khong
fbYX>>kia
cfYV>>kids
fbYX>>ko
gVcX>>ky
nTYW>>la
agaU>>lac
eaZX>>lai
dbXZ>>lam
bXgV>>lan
fWaZ>>lanh
bYeW>>last
gaXX>>late
YiaU>>lau
hYZV>>lay
cgWW>>le
dbYY>>left
dcYY>>len
Vfaa>>lent
caaY>>lich
eXZZ>>like
jTYa>>lit
hYZW>>loi
bfYV>>lon
UhaZ>>long
adYa>>lost
afYX>>lot
kWYW>>lua
YgYY>>lunch
VgaZ>>luon
bhYU>>luong
lUXY>>ly
bbaY>>m
kaYS>>ma
bWXg>>mam
dcZW>>mat
kVZW>>may
ZdVe>>me
iZaT>>meo
ebVZ>>met
eeZT>>mi
WfZa>>mia
fYXZ>>mine
eaYY>>minh
gYWZ>>mo
cTTl>>moi
fXaY>>money
hXaW>>monitor
cgVX>>month
fXZZ>>morning
ceYW>>mot
XjaU>>mu
ZhaU>>mua
cbbV>>muc
dZYa>>mum
ccZW>>muoi
XgaX>>muon
Wacc>>my
ecYW>>n
ceWX>>nam
kUWa>>nao
eaZX>>nay
XgYZ>>ne
gbaT>>nem
dhaR>>nen
gWZZ>>net
Tiaa>>never
fXZZ>>new
lQZZ>>next
kTaX>>ngan
jTdV>>ngay
biYU>>nghi
XgaW>>nghin
iVaX>>ngoai
dYZa>>ngon
eXdW>>nguoi
ceZV>>nha
jXZW>>nhan
dcYY>>nhap
UjXa>>nhau
ZeZY>>nhe
jWZX>>nhieu
XfZZ>>nho
daZY>>nhot
mRZY>>nhung
WYkW>>night
hbXW>>no
XfZZ>>noi
ZlUX>>nop
biWV>>not
ZcZZ>>nothing
gbYV>>now
nUZU>>nu
lVYW>>nua
WkVY>>nuoc
fThV>>o
cZZa>>october
adYa>>of
eaYY>>off
ZeZY>>oi
jVZY>>old
gYaW>>om
geXT>>on
ZebW>>one
ccYY>>ones
UkaW>>ong
gXZY>>only
UfYe>>out
VYjY>>pack
acWb>>paid
ToXX>>pair
WiYY>>pass
iVZY>>pay
TiZa>>petrol
ZfZX>>phai
gYYY>>phan
dZZZ>>phat
UhZa>>phe
bdZY>>phi
ViXb>>pho
fbZV>>phong
Vfaa>>photos
YgZW>>phu
fZaX>>place
eXZa>>please
WfaZ>>pounds
Xeaa>>price
UkYY>>put
WYjX>>qua
VkWZ>>quan
VhYa>>quarters
TiaZ>>quen
XjZV>>quy
mSXZ>>r
iZXW>>ra
YhXY>>rau
dXaa>>read
fbYW>>remove
gbXW>>roi
WgYa>>rua
adaX>>run
lVaU>>ruoi
eXaZ>>s
ceZV>>sang
fWaa>>saturday
lVaT>>sau
YdZZ>>say
gVaZ>>says
beZX>>second
SfYf>>sent
jRaa>>september
eUfX>>set
cdXY>>she
kVYX>>shift
fbVZ>>ship
WgaY>>shop
ibXU>>side
Plaa>>sieu
TiaZ>>sinh
XjZV>>size
ieVT>>so
afYX>>sold
XhYY>>some
WhaX>>somebody
Xeaa>>son
VgaZ>>sorry
cZZa>>st
lQaZ>>still
aiYU>>sua
jSaZ>>sunday
jWYY>>supply
hZZW>>t
WhaW>>ta
WhXa>>tai
eXaa>>take
cgZT>>tam
afZW>>tang
chVV>>tap
gZYX>>tax
hWZZ>>taxes
caZZ>>tay
YiWZ>>te
ahZU>>tea
Xdaa>>tell
hVaY>>ten
YfZY>>tet
iWYY>>thang
pTWX>>thanh
hZZW>>that
QmYZ>>thay
YfYZ>>the
WgZa>>their
Teae>>them
faXX>>then
ZdZZ>>there
bVaf>>they
pTZU>>thi
gcYV>>thieu
fVWe>>this
YiaU>>thit
jYVY>>tho
hcaR>>thoi
YhYX>>three
geUX>>thu
WgaZ>>thua
eZaW>>thue
YfaY>>thuoc
ZhbT>>thuong
eWZa>>tickets
fbYW>>tien
dbYY>>tieu
TiZa>>time
SkYa>>tip
dYfT>>to
cWVh>>today
nSWY>>toi
ZhaU>>tom
gaZV>>tomorrow
iUaY>>ton
mSXY>>tong
fWaZ>>too
VhaY>>took
TlYY>>top
dcYX>>total
hVaX>>tr
idYR>>tra
WfZZ>>trai
beaV>>tram
eZXa>>trang
aaXd>>tray
jYaT>>trieu
iVaX>>troi
iUaZ>>trong
ebZW>>tru
cgYU>>trua
VpVW>>trung
YfZX>>truoc
YfZX>>tu
kXVY>>tuan
bcaY>>tuc
WjZW>>tui
iVZY>>tuoi
bgWX>>two
UkZW>>typed
TjYa>>ung
iVXZ>>uong
dcXY>>up
fXYa>>us
iUYa>>used
Xeaa>>va
QcZj>>vai
kXZT>>vang
iVYZ>>vao
ZeZY>>vat
YeZa>>vay
dhXU>>ve
iVXZ>>vi
WgZZ>>vien
bhZU>>viet
iYYW>>vit
daYZ>>vo
ZVVl>>voi
ceaV>>vong
faXZ>>vua
ZkXU>>was
UkaW>>wash
gaYX>>water
Xdaa>>wave
gcVX>>way
eaZX>>we
biWV>>week
YiXX>>went
bcYZ>>what
WZZg>>with
ZcaZ>>work
ZfXa>>worth
VPco>>x
SlaX>>xang
XdXc>>xe
ciWU>>xi
eXZZ>>xin
ViZY>>xoa
YhYX>>xoi
daXa>>year
hcZR>>yen
YZWh>>£
XgaX>>€
gXYa>?
YhVZ>@alcohol and going out
gcWW>@asking
bhVY>@baby things
biYT>@bills phone and internet
fYWb>@buying
Wbda>@car fuel and parts
Wcbb>@clothes and shoes
ZhYW>@correcting
ZhXX>@cosmetics and hair
ZcWd>@deleting
UmYW>@drinks
YhXY>@electronics
bbVd>@family
gbVZ>@feelings and greetings
ZWcd>@friends and flatmates
cdVZ>@games music and films
abXc>@giving money
YdYc>@groceries
iPad>@health and units
dfXV>@hobbies and garden
XfaY>@household things
YiZW>@insurance taxes and fees
ceYW>@loans and debts
ajWW>@meals and snacks
dfYV>@medicine and doctors
eVWf>@people and firms that pay
YiZW>@people one pays
bfWY>@pets
dfYU>@places
daYa>@receiving money
bgXW>@refunds and paybacks
dbXZ>@religion and donations
ZagU>@rent and housing
edYV>@repairs and services
gSYe>@savings and investments
aiWW>@school and books
ZbbY>@selling and takings
dcYX>@shops and brands
kQWd>@sports
YfYZ>@subscriptions
eXZa>@times and dates
ZfXa>@tools and materials
YeZa>@transport
eXVe>@travel
ajXV>@wages and income
bbUe>@weather and sport results
gbXW>@wishing and planning
ZfVa>@work done for others
VNlg>a
Uhaa>actu*
Thaa>actually
hXaW>adul*
hXZX>adults
YkYU>afte*
UiYZ>after
hVYa>agai*
hWYa>again
QoWa>all
UjXa>alto*
VhYa>altogether
pRZV>am
bdaX>an
WlUZ>and
kSaY>anh
YVXk>ao
WSif>apie*
WShf>apiece
ZdZZ>arri*
Thaa>arrived
VgZZ>as
UXYl>at
YeaZ>ay
nRZX>b
UiVd>ba
WiYZ>back
kTaX>bag
bMkd>bags
XTbj>bai
dSXh>bale*
cSYi>bales
hVXb>ball*
fWYa>balls
bUXi>ban
XhXZ>bang
ecZV>banh
SgZc>bao
cTaf>bat
hYYX>bay
UhYa>bc
YRal>be
TmZW>beca*
TnaV>because
kVZW>bedr*
iVaX>bedroom
RgXg>beer
ZfbV>beer*
ZebW>beers
aeXZ>befo*
beXZ>before
kVXX>belo*
jWXY>ben
cbXa>betw*
bbXa>between
mVUZ>bi
iXaV>bich
jWaV>binh
gbaT>bo
ZgYX>bob
eaZY>bong
eYZZ>bonu*
eZZZ>bonus
adaX>book
XgaX>book*
oPYZ>bot
mUaV>bott*
kVaV>bottles
YRge>boxe*
ZRgd>boxes
WjZW>brea*
ThZa>bread
XeaZ>breakfast
jUYZ>btc
SjZa>bu
lOXe>bua
UhZa>bun
bOak>buoi
ddYW>bus
kVXX>but
gaWY>by
mRYZ>c
bjWU>ca
iNYg>cai
WfZa>cam
WiZX>came
gbaU>can
Wadb>cand*
XZda>candles
VlZV>canh
fXaZ>cao
bgZV>cap
XgZY>car
UlXY>card
jVaW>cart*
fXaX>case*
fXaX>cases
QpWZ>cash
SkaY>cat
bdZX>cau
iZaT>cay
SlaW>cha
dfZU>chai
PnZa>chan
lVaT>chau
kXWX>chia
YhYX>chic*
ahZU>chie*
gWaY>chiec
ZiZV>chieu
ZWae>chil*
aWae>children
hZaV>chin
cdYX>cho
ZeaX>chon*
ZeaX>chong
XlVX>chu
bcYa>chua
gZZW>chuy*
gaZV>chuyen
SaXl>ck
jTaX>clas*
iVaX>classes
afaV>clea*
lXaS>clip
pSZV>cm
cfWX>co
hYaW>coc
caYa>coff*
ccZX>coffee
cZZa>coffees
mPZZ>coi
YeYZ>coll*
Sjaa>com
gZYY>con
faXY>cong
hVZY>cont*
TkXa>cos
XeaZ>coun*
lUbV>cp
hYbV>cred*
lSZY>ct
ecaU>cty
nUYW>cu
iTaZ>cua
jWaV>cuc
hYWY>cung
lTbV>cuoc
kVaV>cuon
aUYi>cupc*
hWZY>cupcake
jXYW>cuts
Vgaa>cuz
mVaT>d
YgYX>da
bgVY>dai
hWYZ>dao
jWaW>dat
ddZW>dau
gcYV>day
dMhd>days
hYXX>dc
TlXZ>de
jUZY>degr*
jUZY>degrees
ZcXc>dem
hYaV>den
SmWa>depo*
RnWa>deposit
bdZY>di
lSZY>diem
XeZZ>dien
acZZ>dinner
gYXa>divi*
gXXZ>divided
eeXV>do
fVZb>dogs
gcYU>doi
fcaT>don
ZgaW>done
iXYW>dong
Rjaa>dont
UiZZ>down
ZUed>doze*
YUee>dozen
bgYV>dres*
ZgYX>du
cbVd>dua
gZYX>due
Uhaa>dum
ecVY>dung
lSZX>duoc
ZfZX>duon*
aeZX>duong
bRmV>each
mVWX>eggs
fSYf>em
XgYY>entr*
fWaZ>entries
WhYZ>entry
TkYZ>even
YXZg>even*
aXZe>evenings
SjZa>ever*
SiZa>every
fZaX>exam
ahZU>extr*
aiZU>extra
lRZY>f
kTYY>feb
XhbV>fee
fWZa>fina*
gVZa>finally
hWaY>firs*
fXaY>first
ZdZZ>fitt*
jUaX>foot*
ZgXY>for
dbZW>frie*
bfVZ>from
nVXU>ft
qOaX>g
VgZa>ga
dYaZ>gac
kUYY>gal
jTaX>gall*
jVaW>game*
jUaX>games
WlXW>gas
bdZY>gave
edXW>gb
kWbT>ghe
dZZZ>ghi
lWXW>gia
lRaY>giao
SkYa>giay
pRZW>gio
WVef>girl*
XUef>girls
UhZZ>giu
daYZ>gium
dZYa>giup
jUZY>go
cdaV>goi
daXa>gom
QnZZ>gone
fbaU>gop
dcYX>got
jWaV>groo*
ccZX>gros*
cbZX>gross
bXac>gues*
bXac>guests
bdZX>gui
kWaT>guys
pSYV>h
XeZa>haha
feWV>hai
UeYf>hair*
WgZa>haircut
beZX>hang
QnZZ>hanh
ZeYa>has
mVaT>hats
ccXY>hay
XiXY>he
aUfc>head*
ZUec>heads
ebZV>hen
nRZY>het
Ugaa>hi
hUaZ>hip
agZV>hit
bbaX>ho
ccZX>hoa
bcZY>hoc
dYZZ>hoi
lYUY>hom
UhZa>home
kRaZ>hong
cRag>hop
XaWh>hot
lUaV>hour
eRgZ>hour*
cQgc>hours
YThc>hous*
WTid>houses
bSah>hr
gRad>hrs
cSag>hu
SlVb>huhu
bgXX>i
nSWZ>if
gZWZ>im
ccVb>in
oTXV>inch
UiaZ>inst*
TiaZ>instead
VhZa>inte*
XfZa>interest
Wfaa>internet
UjYZ>into
dcZW>is
WhaX>its
iWaW>jar
ZTgc>jars
mUXX>june
iXaV>k
Ycaa>kem
iVaW>ket
eOfd>kg
fdaS>khac*
fdaT>khach
YfaY>khi
iUaY>khoa
hYZW>khoa*
iXZX>khoan
ddYW>khoi
dcXZ>khon*
dbXZ>khong
eaXZ>khu
nSXY>kia
hVaY>kid
idWS>kids
oTXW>kilo
hVaY>kilo*
iVaY>kilos
kVYX>km
iXWZ>ko
iWaX>kwh
eUZc>ky
TiaZ>kč
oRZW>l
iYYW>la
bcZY>lai
adZY>lam
eaVc>lan
hWaX>lang
faYX>lanh
kTZY>last
lTYY>lay
aPhd>lb
jVaV>lbs
fdYV>le
gbVY>left
eZZY>lemo*
fYZY>lemons
bcaW>len
kVYX>leng*
kVZX>lengths
cTaf>less*
bTaf>lessons
pPaW>lit
fRXi>litr*
fUWg>litres
VgZa>litt*
VgZa>litter
icZR>lo
fTgW>loav*
fSgX>loaves
eZaW>loc
hWaX>loi
daZY>lol
pTaS>lon
hXaW>look*
iWaW>looks
gdaS>lop
ecXW>luc
afZW>lunc*
bdZX>lunch
VgaZ>luon*
VgaZ>luong
lUaW>luot
lWaT>ly
gbXW>ma
mUbU>mam
jWYY>man
cZaZ>mara*
cZaZ>marathon
iVaX>marc*
hVaX>march
cdXY>mat
gVaZ>mau
deaU>may
ZdYa>me
eYaY>mess*
eYaY>message
nTZV>met
SeYg>metr*
lTXZ>mg
YgaW>mi
iVaX>mien*
jVaX>mieng
lUYX>mile*
lUYX>miles
rSXV>min
eUVh>minh
iaVX>minu*
eaXY>minus
dcXY>minutes
oTXW>ml
pRYW>mm
efXT>moi
kVZW>mon
hYaV>mont*
Ydaa>monthly
mTaW>months
gdXV>more
YVkX>mot
ZhZW>mua
WkZV>muc
hYaV>mui
hWaX>mum
gaWY>mung
adaX>muon
XhYY>my
XkVY>n
jZYU>nam
ahXX>napp*
ahXW>nappies
nPZZ>nay
qSaT>nd
ccZX>ne
TjaX>net
PgWi>new
iSZb>ngay
dZYZ>nghe
XgYZ>nghe*
ZeYZ>nghen
eYZY>ngoa*
eYZY>ngoai
caXc>nguo*
baXc>nguoi
XkWX>nha
kTZY>nhac
aUZh>nhan
aeXY>nhap
YgWZ>nhe
ZjWW>nho
ZaWf>nigh*
cTYh>nights
afXY>no
gdWV>noi
hWaX>nop
WjZW>not
ZhWX>now
jaTX>nua
SjZZ>nuoc
dXXe>o
kUXZ>octo*
jUYZ>october
bVcc>of
biYT>off
daaX>old
dgUX>on
WhXa>one
lUaV>ong
bgWY>only
iUZZ>or
Vfaa>ouch
eeXV>out
gYXZ>over
jUaX>oz
mQZY>p
hNag>pack
gRZd>pack*
eTZf>packs
cUZf>page*
eUZd>pages
fbYW>paid
lVYW>pair
aVaf>pair*
bVae>pairs
SjZa>park*
UhZa>parking
XhXZ>part
jVaX>pcs
eQfc>peop*
fPfb>people
ZZVh>per
hUaZ>perc*
hVaZ>percent
SkaY>phai
pSZU>phan
VjZY>phi
XYXi>phon*
YWXj>phong
UjXa>phu
nSYW>phut
jWaV>piec*
hXaX>piece
hXaW>pieces
iXaV>pint*
hXaW>pints
lTYX>pk
Xdaa>plea*
Wfaa>please
hUaZ>pls
bmUU>plus
oTYU>pm
WiYY>post*
bWYf>ppl
iXZW>pric*
hXZW>price
dgXT>prin*
fTUj>qua
afaW>quan
TjZa>quay
gbZU>quy
mTaV>r
dcXZ>ra
Vfaa>rac
cbaX>ram
SkZa>rau
oRaV>rd
TkYZ>re
YfXZ>rece*
UjXa>received
dYaa>refu*
Uhaa>rent
ZgZX>retu*
VgZa>return
kUZX>rl
iaXV>roi
hVYa>room
ibTX>s
UjZY>sand*
UjZY>sandwich
hXZX>sang
oSYW>sao
TkZX>sat
ceWY>sau
lWaT>scho*
caVd>scre*
jVaW>seat*
hYaV>seats
kYXV>seco*
ccaV>second
iVXZ>seconds
dcXZ>sent
XfaY>serv*
gVbY>sess*
iVbX>sessions
YWZh>set
WVaj>sets
aVaf>shar*
aVaf>shares
SjZa>she
fYZY>shif*
fYZZ>shifts
UhZa>ship
XeXb>shir*
eWaa>shirts
lUZW>shor*
fZXZ>shou*
iUZZ>should
iTZa>show
dZYa>sinc*
eYYa>since
UiYa>sinh
ZfZX>size
cfZV>so
SZhc>sold
caaY>some*
lRZZ>spli*
kRZZ>split
XeZa>spot*
XeZa>spotify
mRZY>st
VkYY>stic*
iVYa>stil*
jUYa>still
VmZU>stra*
iWYY>stre*
afZW>stro*
YVah>stud*
XWZi>students
kVXY>sua
mUbT>suat
gYZX>t
fgWS>ta
kUaW>tabl*
iXYY>tai
WiYX>take*
jYWX>tam
oRaU>tan
fdZU>tang
iXZW>tay
WgZZ>tea
jTaY>term
iVZX>tet
uNXW>th
eYYZ>than*
eZZY>thang
hWZY>thanh
hZYW>that
hXZX>thay
eeWV>the
TkaX>them
XjXY>then
ViZY>ther*
XgZY>there
ZfXY>they
ebXX>thi
iVZX>thie*
eYZZ>thieu
kWZW>thin*
jVYY>things
TkZX>this
YfaX>thit
ccZW>tho
VkWY>thoi
RkZa>thro*
fZYY>thu
YfZY>thue
dUac>thun*
dUbd>thung
ZeYY>thuo*
UhZa>thuoc
dbYY>thuong
abVe>tick*
dSYh>tickets
ZhYW>tien
hQbd>tien*
hPbd>tieng
Ycaa>tieu
bfXX>till
dZaY>time
fRXi>time*
dQXj>times
iXZW>tin
ZdZZ>tinh
oTXW>tins
PpZW>tip
VhaZ>tips
bbVd>to
iVaX>toan
YdVe>toda*
ZeWc>today
XgaY>toge*
WgaY>together
YjaT>toi
faVZ>tong
UiZZ>toni*
SmWa>tota*
RlYa>total
QmZZ>towa*
VgZa>toward
RkaZ>towards
daZY>tra
gaaU>trai
jVZX>trai*
iVZY>train
VeeW>tram
jUaW>tran
iWaW>tran*
kUaW>trang
gUgU>tray*
gTgV>trays
VgZa>troi
XgZY>tron*
XfZY>trong
XYZg>trou*
XYZg>trousers
iUYZ>tru
gYZX>trun*
iXZX>trung
caZZ>truo*
dZZZ>truoc
TmYX>tu
jYaT>tuan
qOZX>tuoi
mVZU>tuyp
iWaW>tyre*
iVaW>tyres
beZV>uber
cbZY>unde*
dbZY>under
bcaW>ung
kUYY>unit*
kUYY>units
hXaX>uong
VkaV>up
iUaY>v
UjXa>va
ZebW>van
RlZa>vao
eaWa>vay
gcZU>ve
Xdaa>vet
aiYV>vi
nSZW>vien
deXW>vo
fdYV>voi
iZZU>vong
RkZZ>vouc*
TiZZ>voucher
Ydaa>vs
Xdaa>vu
WgaY>vua
gaVZ>w
gZZX>was
XhaW>wate*
WhaX>water
iVbW>ways
bcaX>week
YafW>week*
cSiZ>weeks
hWYY>well*
fWaZ>wellies
dZZZ>went
ZeaX>will
VhYa>wine
cdWY>wipe*
VfZa>wipes
eeVY>with
cWXg>word*
cWWg>words
TkXa>wort*
TkXa>worth
YMhj>x
UjWa>xang
fbXX>xe
XjaV>xin
UjZY>xoi
cZaZ>year
kUZW>year*
kUZX>years
iUaY>yr
iVZY>£
baXcbeside cents
fYYabeside cents & among things
VfRjbeside cents & before things
abYabeside cents & behind things
daYYbeside cents & beside currency
bcbWbeside cents & cents
bZXcbeside cents & end
cbWbbeside cents & first
abYbbeside cents & last
bYWfbeside cents & round
fXWdbeside cents & start
daZZbeside cents & sure
ZZcabeside currency
cXbbbeside currency & among things
YkZTbeside currency & before things
YYdbbeside currency & behind things
ceUabeside currency & cents
XbZdbeside currency & end
XbdZbeside currency & few
ZYeYbeside currency & first
ZeaXbeside currency & last
aVebbeside currency & round
XiTcbeside currency & start
TlZXbeside currency & sure
cZYabeside sure
baYbbeside sure & among things
egZSbeside sure & before things
cZYbbeside sure & behind things
daYYbeside sure & beside cents
aZcZbeside sure & beside currency
ZeZYbeside sure & cents
cXabbeside sure & few
cYYcbeside sure & first
ZZZdbeside sure & last
bbYbbeside sure & round
eZYZbeside sure & start
adZYbeside sure & sure
acbXcents
YfdUcents & among things
UhgScents & before things
ZccXcents & behind things
gWWbcents & round
VjXZcents & sure
ZcaZend
Xdaaend & among things
ZeaYend & cents
bWbcfew & among things
Zaacfew & before things
cZaZfew & behind things
ZecVfew & cents
bYZbfew & round
eXZZfew & sure
bbYZfirst
bYabfirst & among things
ZZacfirst & before things
caYafirst & behind things
adYZfirst & cents
ZdZZfirst & end
cZZafirst & few
ccYYfirst & last
acYafirst & round
caaYform 
XkXWform .00
acXbform 0
caZZform 0,0
WedWform 0,00
ZdWcform 0,000
gUaaform 0,000,000
MpZaform 0,000.00
tRUWform 0.0
UgeVform 0.00
dZYaform 0.000
Ycaaform 0.000,00
RkZaform 0.000.000
bcZYform 00
WcdYform 00,00
gYXZform 00,000
rLYZform 00.0
ZdZYform 00.00
ceTbform 00.000
Weaaform 00.000.000
ccYYform 000
TiZaform 000,00
iSdXform 000,000
VecZform 000.00
VgZaform 000.000
iaUYform 0000
gZXYform 0000.00
mWVWform 00000
hUZaform 0000000
TiZaform 00000000
dcZWformer 0 away
aeZYformer 1 away
acZYformer 2 away
dZbYformer 3 away
adWaformer larger
cabWformer smaller
mQUeglued <
dbaWglued >
acaYlargest
YbeWlargest & among things
ZYeZlargest & before things
abbYlargest & behind things
YWVllargest & beside cents
bcgRlargest & beside currency
YdaZlargest & beside sure
bdXZlargest & cents
acaYlargest & end
bbcWlargest & few
acZYlargest & first
bcZYlargest & last
ccYYlargest & smallest
aZcYlargest & start
aacYlast & before things
bbbYlast & cents
ZcaZlast & end
bcZYlast & start
cbaXlater 0 away
cbYYlater 1 away
acYalater 2 away
cZXblater 3 away
dZWblater larger
acbWlater smaller
cdYYof 1
dcZVof 3
hfWTof 4
baaYround & before things
ZcaZround & sure
PXghsays apiece
IPjtsays each
adZZsays every
cYZbsays gia
SOimsays moi
RXhfsays per
lVXXsays tong
kcYQsays total
VOhksays x
cZZasize 1
dWZcsize 1 & among things
ZZacsize 1 & before things
ZdZasize 1 & beside cents
WebZsize 1 & beside currency
dWabsize 1 & beside sure
XfeUsize 1 & cents
Ybabsize 1 & end
cZZasize 1 & few
cZZasize 1 & first
cbaXsize 1 & largest
cZZasize 1 & last
YbZcsize 1 & round
cYZbsize 1 & smallest
eWaasize 1 & sure
ccZYsize 2
aadXsize 2 & before things
dcZWsize 2 & behind things
daVbsize 2 & beside cents
gZaVsize 2 & beside currency
baXcsize 2 & beside sure
cbZYsize 2 & cents
ZdZZsize 2 & end
ZYdasize 2 & few
ccXZsize 2 & first
accWsize 2 & largest
bbaYsize 2 & last
cZaZsize 2 & round
cdWZsize 2 & smallest
YcbZsize 2 & sure
ccYYsize 3
ecaVsize 3 & among things
bgcSsize 3 & before things
ccWbsize 3 & behind things
iTVesize 3 & beside cents
eOeesize 3 & beside currency
abYbsize 3 & beside sure
TgbZsize 3 & cents
ZdaYsize 3 & end
bbYasize 3 & first
acZZsize 3 & largest
bdaXsize 3 & last
ccZYsize 3 & smallest
jYYVsize 3 & start
Xabcsize 3 & sure
daZYsize 4
abbYsize 4 & among things
bdaWsize 4 & before things
ebXYsize 4 & behind things
dXXdsize 4 & beside cents
iaTZsize 4 & beside currency
eZbXsize 4 & beside sure
ZdWcsize 4 & cents
dbWasize 4 & end
caZYsize 4 & first
dYbYsize 4 & largest
dbYZsize 4 & last
XebYsize 4 & round
acZZsize 4 & smallest
bhXVsize 4 & start
VceYsize 4 & sure
acaYsize 5
YccXsize 5 & among things
adYZsize 5 & before things
ZbbYsize 5 & behind things
dcZWsize 5 & beside cents
abYasize 5 & beside currency
beXZsize 5 & beside sure
hZUasize 5 & cents
bcYZsize 5 & end
acZZsize 5 & first
ZacZsize 5 & largest
acaZsize 5 & round
bcYZsize 5 & smallest
bcXasize 5 & start
YcbZsize 5 & sure
ZcaZsize 6
cabWsize 6 & among things
bfTbsize 6 & before things
Ybabsize 6 & behind things
ViZYsize 6 & beside cents
WgZasize 6 & beside currency
dbVbsize 6 & beside sure
gUbZsize 6 & cents
YcZbsize 6 & first
Ybbasize 6 & largest
ZdaZsize 6 & last
ZcaZsize 6 & round
adYZsize 6 & smallest
RkZasize 6 & start
YdaZsize 6 & sure
acZZsize 7
bdXZsize 7 & among things
hYUasize 7 & before things
ZdZZsize 7 & behind things
gYaXsize 7 & beside cents
eZZYsize 7 & beside sure
YdZasize 7 & cents
Ycaasize 7 & end
acZZsize 7 & first
acZZsize 7 & largest
ZcZZsize 7 & last
adZZsize 7 & round
dYZZsize 7 & start
adZZsize 7 & sure
cbYZsize 8
ebWZsize 8 & among things
ZeYZsize 8 & behind things
YgaWsize 8 & beside cents
gXYZsize 8 & beside sure
Wfaasize 8 & cents
bbYasize 8 & end
cbYZsize 8 & largest
adYZsize 8 & last
bbYZsize 8 & round
Ugaasize 8 & start
cbYZsize 8 & sure
bbYasmallest
bZXcsmallest & among things
aWadsmallest & before things
cZZasmallest & behind things
daaXsmallest & beside cents
acZZsmallest & beside currency
dWabsmallest & beside sure
ZbdXsmallest & cents
cYZbsmallest & few
cbYasmallest & first
cbYZsmallest & last
bcYZsmallest & round
Ybabsmallest & start
eXaZstart & among things
aiWWstart & cents
cZaastart & end
aYbbstart & few
dcWZstart & round
ZcbZstart & sure
aeZXsure & before things
YcbZsure & behind things
jXYWunit a
TiZaunit aed
TjZaunit and
YfYZunit aud
hZZVunit ba
Tagbunit baht
fZYYunit bay
XgZYunit bon
TlXZunit bucks
SoTbunit cad
Rjaaunit can
Vfaaunit canada
cZZaunit canh
UhZaunit cedis
XhXZunit cents
Wfaaunit chai
Vfaaunit chf
ZeYZunit chin
daYYunit chuc
hWYaunit cu
ZZcZunit d
bbYaunit do
gaYWunit dollar
UkYZunit dollars
hTcYunit dong
OjhWunit eight
VgZaunit eighty
dcYXunit eleven
WgaYunit eur
WiXZunit euro
YjVYunit euros
RkaZunit fifteen
bbYaunit fifty
UfWeunit five
NpZZunit fiver
daXaunit forty
YYViunit four
iTYaunit grand
ZdYaunit hai
lOfVunit half
daZYunit hundred
XcbZunit k
Vfaaunit ksh
dZZaunit lakh
UiYaunit lam
uNWXunit m
Vgaaunit man
jRaaunit million
dXaaunit mio
edXXunit mot
YeZaunit naira
jVYYunit nam
Xeaaunit ng
ZdaYunit ngan
ViXaunit nghin
geVVunit nine
dZYaunit ninety
iKnVunit nua
rOZVunit one
cZZaunit pesos
YiYWunit pound
TiUgunit pounds
VgTgunit quid
UaWkunit rand
ZdYaunit rm
SkXaunit rs
ZdZZunit ruoi
Tddaunit rupees
hYXYunit sau
UiYaunit seven
hTaZunit seventeen
Rjaaunit seventy
TiZaunit sgd
YeXaunit six
RjZaunit sixty
beYXunit tam
gaYWunit ten
UeeYunit tenner
Ugaaunit thb
TiZaunit thirty
dXZaunit thousand
ViVcunit three
WhYZunit tr
XfZZunit tram
lTYYunit tu
PoZYunit twelve
cbYZunit twenty
ZbWeunit two
iVXaunit ty
QmZaunit uc
Mmcaunit usd
Weaaunit vnd
dYZaunit won
Thaaunit xi
YfWaunit yen`
