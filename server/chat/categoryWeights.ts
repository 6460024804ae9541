// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const CATEGORY_KINDS = [
  'necessities',
  'play',
  'education',
  'financial-freedom',
  'long-term',
  'give',
  'active-income',
  'passive-income',
] as const

/** A line for each feature, as `createJudge` reads it. */
export const CATEGORY_WEIGHTS = `abbaYXca#
cfYWXcaa# #
faeYWWZd# $
abbdZXZa# .
WiZaaZXZ# @alcohol and going out
efVYZVXg# @asking
fcVbaWba# @baby things
bYaabadX# @bills phone and internet
UebXYcZe# @buying
WYZabajY# @car fuel and parts
cTXZaWhg# @clothes and shoes
UWacZfgY# @cosmetics and hair
aWYZZZfe# @deleting
acZaZZcZ# @drinks
YdZZXagY# @family
YagYYbcW# @feelings and greetings
VWdbbXiZ# @friends and flatmates
ZkZZaaVY# @games music and films
WYYbaXjb# @gifts and occasions
YbXYYeZf# @giving money
dUfZZYbc# @groceries
afcaYaZX# @health and units
eVYabWga# @hobbies and garden
dZZaZeXZ# @household things
YUiaaXYe# @insurance taxes and fees
aWXZYgfZ# @meals and snacks
aWdaaYcc# @medicine and doctors
cSdaaWec# @people and firms that pay
aYdaaaaa# @pets
cYZaaWfZ# @places
aWXacZZi# @receiving money
XYgbaYbZ# @refunds and paybacks
TZabZamW# @rent and housing
XYZlYZVd# @savings and investments
ZWhaaWbb# @school and books
VhXaaYeZ# @selling and takings
WfZaZXdb# @sports
dYdYabbX# @times and dates
dYYZdZZc# @tools and materials
UcZaZYkZ# @transport
faXZdcYX# @travel
XXfWgXbb# @wages and income
cbXYcXcc# @weather and sport results
bXeaaZcX# @work done for others
VhYYeYbZ# a
fXXbbZfX# am
WcYZaeWf# and
WYeaaZbd# b
aYZaaada# bai
YZZaaagY# ban
iYZaaZWa# bat
WdTbaaiY# be
hYYabZWa# bich
YXhbaXfW# bo
ZZaiYbXZ# btc
hZXbaYXa# bua
ZWgZaYgY# buoi
YZZaaZfa# ca
fVXabYiX# cai
hVZXaZcZ# can
adZaZZcZ# chai
aYYeeZZX# chi
bgYYWcWd# cho
dZZaaZZa# chuc
UXaaaXfh# chuyen
YdbZYWgZ# con
XaaaaaUj# cong
UZZlbZYa# cp
WaZabXha# cu
ZWaaaZfa# cuoc
cVeZaWdb# cuon
diZZZZVZ# d
WZZZbYja# dau
aeaaaaWa# day
kaUaaZaX# days
YXZbaafa# dc
ajYaaYaW# dem
fbZZaYaY# do
WYZaaaga# dogs
ZZZaaaea# dollar
UYZaaaka# don
UZVaaYek# dong
ZgZaadVY# dua
YaaaaaXf# duoc
WcabaYda# each
kXZaaYWZ# g
afaaaaVa# games
iYYabaWa# gb
cgWZZYcY# gio
jWaabYWa# goi
cadZZYcW# h
YaXaaaga# heads
fYYaaWfZ# hop
aYfbaZXa# hour
UWYaaZla# hours
dWgaaWbX# hr
UchZYYfX# hrs
iYXaXYdY# in
bcWZZhUa# inch
WYZbbXef# is
gZXZdbXY# k
efXYaZXa# kg
WZZabbZg# khach
YdZaZWea# kids
YfYbbeVa# km
fSVZaehZ# ky
gZYaaaXa# l
eZaaaaXa# lang
aadaaaYa# lessons
fXXaaYfY# lit
bXYaaZfa# litres
gdYaaZVZ# lo
iYZZbYWa# loc
feYaZYWa# lon
YXZbaafZ# lop
ecaaaZWZ# luot
eVXaaaea# ly
eYYaaZcY# m
gcZaaXXa# me
hXZaaaVb# mieng
cYZaaZcZ# miles
aYaaaaca# min
fbaaaaaU# moi
aVfZZbZd# months
kZaaaZSZ# mui
VhYeZYUf# nam
ZZXZZdda# ngay
ZeUZaabd# nguoi
UaaaaZZg# nhan
aaYaaaXf# nights
eXYaaXfZ# o
ZbcbbaVZ# of
heXbaXWa# ong
YVeaaZea# pages
TZabbZbg# paid
YeYaaaca# people
WWbeYfcY# phan
cZbaaaVe# phong
XfZaaaXa# pints
hUZZaYbc# pounds
YdXaaXfa# qua
VgYaZdaZ# quid
YWYbaXla# s
YfZabaaX# sao
XeabZZaZ# seats
ZZadaaYd# shares
XfabaaYZ# show
cZZaaaXd# so
bYXbaYfa# suat
XaaaaaeZ# ta
XYaZaYia# tan
YZYaabfZ# tang
ZYfYYeYZ# th
hYWZeZXZ# thang
bYcaaZYd# the
ZXYWgbZd# thu
dXZabfVa# thung
UdZbaYfb# tickets
VfUbaZhY# tieng
fcYaaYXa# times
cXabZXgY# to
cXYZaaVk# tra
VVjZaXdb# trang
XaYbbaaf# trieu
hYZaaaaV# tuan
iZZZZZYZ# units
YfWZaXcd# ve
gaYabWZb# vien
ccfaZaWW# weeks
ZZaaaaeZ# words
dfVYYeaY# x
ZYfaZeXZ# years
dbaXYZdZ$
ghVYYdYW$ #
edWZYWhX$ $
dbaXXZdZ$ .
agdZZdTX$ @alcohol and going out
abbYZdbV$ @asking
fXZaaXca$ @baby things
fdZZZYbW$ @bills phone and internet
bVaeYdWe$ @buying
gZaYWXbd$ @car fuel and parts
VZgZZXfa$ @clothes and shoes
ecaZcUdW$ @correcting
dVZaaZda$ @cosmetics and hair
ZbYZaXhZ$ @deleting
dbaZZaYZ$ @drinks
iYZaaaVa$ @electronics
ZbdZXcaZ$ @family
gVgYYacV$ @feelings and greetings
abYaZZhX$ @games music and films
UYZbahba$ @gifts and occasions
jdbYXYYV$ @giving money
kYXaZaXZ$ @groceries
kfbXaXUW$ @health and units
UeefaVbX$ @hobbies and garden
UeYeXbfX$ @household things
eXYbaYeZ$ @insurance taxes and fees
UZabbYdf$ @loans and debts
ecYZZYaZ$ @meals and snacks
nYWaaXWa$ @medicine and doctors
cYYbaYeY$ @people and firms that pay
ZWZaaZga$ @people one pays
adYYYgWa$ @places
YdbYXWed$ @receiving money
hWXZZWbf$ @refunds and paybacks
ZZZaafXa$ @religion and donations
hbYYUeZZ$ @rent and housing
adZaZYcY$ @repairs and services
ZaafdZYX$ @savings and investments
dVgZYeVa$ @school and books
ZaXZZXjZ$ @selling and takings
aYZYYZia$ @shops and brands
accWedaS$ @times and dates
beYZZYcZ$ @tools and materials
adZZaXdY$ @transport
WiWaaZWf$ @travel
acYaYWce$ @wages and income
ZdYaZZfY$ @weather and sport results
bfcZaWZY$ @wishing and planning
jXZZZYaZ$ @work done for others
ThfaWaeV$ a
cYaaZZda$ after
aUaabafZ$ all
YXaaacfZ$ altogether
fYZaabWa$ an
cZeZZScd$ and
hjYZZVaV$ at
bYaaaZfX$ back
VYZaaZka$ ban
adfaZZXW$ bang
XfaaaaXa$ bap
fZaaaZXZ$ bc
hWZaaZZa$ because
cZaaaaZa$ before
faaaaaWa$ bread
hWaaaaXa$ bun
aYZZZWja$ by
gZaaaYWa$ ca
dYaaaZaa$ cai
YWeaZZZf$ came
accZaZYa$ canh
YZZaacba$ card
WXYaaXnZ$ cash
WaaaaaeZ$ chan
gYXZZYdZ$ chi
ecWaYWda$ chieu
bfYZZXcY$ cho
daaaaZZa$ chua
WcXcaXga$ co
XYZaaaiX$ com
VfYaZZea$ con
eYXZYedX$ dai
fZdYaaVa$ dau
ZfbbXXbZ$ deposit
hYZaaZYZ$ di
habZaZWX$ dien
dUYeZcdY$ do
YgZiYYXX$ dont
bZZaaYad$ dua
bcVZYdgW$ each
caaaaaZa$ even
XYYaiaZa$ every
YYaaaagY$ extra
eZZYXbbb$ for
TcWZYdkY$ from
gYaaaaWa$ ga
eZaaaaYa$ gas
WlYZZYZZ$ gone
fZaaaaXa$ gung
eeYaaaVZ$ hanh
jYYYYXdY$ he
XgXabhVY$ i
SYTfgdeY$ in
YZabbYZf$ interest
cZaaaaZZ$ internet
XVYliXXY$ into
YaZaZZhY$ invoice
WaaaaZfZ$ khach
baZabYeZ$ khoi
YaZccacX$ ky
cZaaaZba$ lunch
YaaaaagW$ luong
dWfaZVbb$ ma
eeYZZYZY$ moi
aVbZaiYZ$ month
WdbZXWiZ$ mot
daZbaYZa$ mua
hYZabYWa$ muc
cdaaaXZZ$ n
YVaaaaiY$ net
aXZaaXga$ ngay
fhWbaYVX$ nguoi
gWYbaWda$ no
gcaaZZUY$ now
ddaaaaUa$ nuoc
VXdgaYbZ$ of
cmYUXjVS$ of 1 digits
bfZVXceX$ of 2 digits
bVabbafY$ of 3 digits
ZUbZcZfa$ of 4 digits
jebYYZVV$ of 5 digits
ccZXXcdY$ of 6 digits
aUcaYXfd$ of 7 digits
YTXfbXka$ of 8 digits
WYXfaXiZ$ of 9 digits
jfZWVVXd$ of cents
YhdZYVfU$ on
beZaYeZX$ out
hWcbaZYW$ paid
aeZaZaVd$ phong
XaaaaafY$ phu
WfZbaYdX$ plus
cfZaaaVa$ quay
dZaaaaYa$ rac
fZaaaZXa$ rau
YYYaaahX$ received
jYabZZWY$ rent
iZYaaXbX$ roi
eYXaaZda$ sat
fYaaaZYa$ so
dZZaaYfX$ sua
ZadaaZZa$ tang
XiXZeXaY$ thang
fdXXjTaV$ the
caZaaZba$ them
eXZaaYcZ$ they
hdVWXccX$ this
eZaaaZYa$ thit
fYZaaXdZ$ thoi
cacaaXYb$ thuoc
ZaaaaZda$ thuong
cgbYWacV$ tien
ZgaaaZZX$ tip
XZaZaagZ$ tips
dfVXghUS$ to
XaWbWbnX$ today
gZaaaZYZ$ toi
eeZaaXYZ$ total
XYYZiXXf$ towards
cXaaaacZ$ tra
eZZaaaYa$ trung
XcgZZYYc$ two
ZiZZaZWb$ va
WcZddYbW$ vao
gWZaaZcY$ ve
WWcYYefa$ vo
eZXZZbYc$ voi
VbaaZZgZ$ with
VaZZahcZ$ worth
cbWZZWfa$ x
fXaaZaaa$ xang
lYZZYZUb$ xoi
SoWZYadY@alcohol and going out
TdYaaYjZ@alcohol and going out #
ZkbZZTdX@alcohol and going out $
fdaaaWWa@alcohol and going out .
WgaabYZa@alcohol and going out @asking
WgaaaaZa@alcohol and going out @correcting
XaaaZhWa@alcohol and going out @games music and films
XcYaZZgY@alcohol and going out @times and dates
XlZZaYVa@alcohol and going out @wishing and planning
ZTaaaaia@alcohol and going out @work done for others
XgYbaeVZ@alcohol and going out for
ZcaYXacd@asking
bXXZYdcc@asking #
aXZYYZfd@asking $
cfXYYacX@asking .
aaWZZYfc@asking @asking
YXeYaddY@asking @buying
fXfaaXZX@asking @correcting
cdaaaZXa@asking @deleting
ZbZaafZX@asking @family
VaaaaagZ@asking @feelings and greetings
gYabbWYa@asking @friends and flatmates
ahabaYVZ@asking @games music and films
cZbbYfRd@asking @giving money
XYkbbYaX@asking @insurance taxes and fees
jYaabZUa@asking @meals and snacks
ZYYbaXag@asking @people one pays
abZaadZY@asking @receiving money
WXeabYfZ@asking @school and books
dXUaaeeY@asking @times and dates
YUfaZfVf@asking @wages and income
ZeYaaZbY@asking @weather and sport results
edaZaYWa@asking @wishing and planning
fdaaaXVa@asking @work done for others
bdYfXYZZ@asking a
WWjbaVca@asking for
XYZabagY@asking from
bfYaZZbX@asking in
eeaaaYYY@asking my
ZYaaagXa@asking put
WeZaZYfZ@asking the
ccZaZdVZ@asking you
dabYZgXX@baby things
egYaZZUa@baby things #
gcWZccVY@baby things $
dXfaYdTb@baby things .
gXZabZYa@baby things @baby things
fYaabZYa@baby things size
WVVeXheb@benefits and allowances
UZZZacjX@benefits and allowances $
baaeYZYa@benefits and allowances .
lUWaZYZd@bills phone and internet
gWaaaZdV@bills phone and internet #
kWYdZYZX@bills phone and internet $
fXaZZfWZ@bills phone and internet .
faaaaZYX@bills phone and internet @bills phone and internet
eaaaaaYZ@bills phone and internet @car fuel and parts
XaYaZYcg@bills phone and internet @giving money
gYaaaZWa@bills phone and internet @health and units
iaWabbVY@bills phone and internet @rent and housing
daZaabaX@bills phone and internet @times and dates
fYaaaZYa@bills phone and internet and
jbXbbbVV@bills phone and internet t
ZZbaaYgW@bills phone and internet to
eaaaZaZZ@bills phone and internet token
caaaaaZZ@bills phone and internet top
bZabZZca@buying
fXWjZWfS@buying #
dYYcVdZc@buying $
gYbbcXZW@buying .
fXdZaXcY@buying @asking
gYZZfZUa@buying @car fuel and parts
UffZaXbZ@buying @clothes and shoes
hVdaZXXd@buying @family
dYZWfeXY@buying @feelings and greetings
ZXWZbadg@buying @giving money
fWYZagVa@buying @groceries
WWXZbdga@buying @health and units
UhWbaYiX@buying @insurance taxes and fees
YaZaaZeZ@buying @meals and snacks
hZXZbZYb@buying @medicine and doctors
SeZabakV@buying @receiving money
gXaZaZaZ@buying @repairs and services
WWXkhZXX@buying @savings and investments
YciYbXVb@buying @school and books
XbWaaZiY@buying @times and dates
fXbabeUY@buying and
dXbaYeYY@buying for
XiYYZXZe@buying in
kWZZbYXb@buying of
iZYZaYYb@buying sua
cgWXZVbf@buying the
fYXZaYcc@car fuel and parts
fgXaaXZW@car fuel and parts #
dbbZXWae@car fuel and parts $
dgYXgWTb@car fuel and parts .
baaZaYdX@car fuel and parts @asking
caaaaaZa@car fuel and parts @bills phone and internet
daZaaaYa@car fuel and parts @car fuel and parts
TVfZYehX@car fuel and parts @giving money
dXaaaZbZ@car fuel and parts @health and units
aZYaaafY@car fuel and parts @insurance taxes and fees
dacaaZXa@car fuel and parts @medicine and doctors
hYZaaaWZ@car fuel and parts @repairs and services
iZaaZZRd@car fuel and parts @times and dates
fXYgbVWc@car fuel and parts and
hYaaaZXZ@car fuel and parts di
hVabYcXZ@car fuel and parts for
YZaaaZea@car fuel and parts on
gVZbZXeZ@car fuel and parts to
fXbaXecV@clothes and shoes
ebcZZbaV@clothes and shoes #
hWdaWdYY@clothes and shoes $
bVaaaYhZ@clothes and shoes .
bWaZabda@clothes and shoes @asking
hYZabXWa@clothes and shoes @clothes and shoes
ZYYaadca@clothes and shoes @family
bdZaaZXa@clothes and shoes @repairs and services
VXYaYede@clothes and shoes @times and dates
kVZabXXb@clothes and shoes and
fXWaZdbZ@clothes and shoes for
gYaaaYXa@clothes and shoes n
acdXZadV@correcting
bZWYYcjX@correcting #
UcVaacjY@correcting $
ZWhaZXcZ@correcting .
dWcZZeXa@correcting @buying
dZaaaYaZ@correcting @feelings and greetings
faXaaaaX@correcting @giving money
dZcaaYYa@correcting @groceries
cZaaaZaa@correcting @household things
hXYbbXcY@correcting @wages and income
UhYbZYca@correcting for
YYdZedWY@correcting muc
ZcaaaZZa@correcting qua
gbbZXXeV@cosmetics and hair
XXaabZhZ@cosmetics and hair #
lZXcYWaY@cosmetics and hair $
bXYbZXia@cosmetics and hair @giving money
WZhbbYXb@cosmetics and hair @times and dates
jWabbYWb@cosmetics and hair and
VdabaYgY@cosmetics and hair for
bbbXaYab@deleting
cZcXYbZc@deleting $
cYYaZZae@deleting .
XZaaagYa@deleting @health and units
YfXbdaWa@deleting @insurance taxes and fees
cXZaadZa@deleting @medicine and doctors
aeZaaYZa@deleting @transport
WdYbZWha@deleting to
efVXZXfZ@drinks
abXaZZeZ@drinks #
ggZaZYUY@drinks $
fXaZZZdZ@drinks .
daaaaaYZ@drinks @bills phone and internet
ZZaYaaac@drinks @drinks
XfbaaaZY@drinks @times and dates
edfZWcXU@electronics
faUXaecZ@electronics #
dfZbYbWX@electronics $
XXYgbYeZ@electronics .
XWZbbaha@electronics @electronics
gZZaaaWa@electronics @medicine and doctors
XabYbhbW@family
ZdWZZecY@family #
cdUZakXW@family $
gXaZYZcY@family .
YcbZceVY@family @asking
YWcbZgWb@family @baby things
YcbZbeaX@family @family
cXWbadca@family @friends and flatmates
XZXbXkXb@family @gifts and occasions
dYXaWUlb@family @giving money
dbWaZfYZ@family @groceries
dZYaaeWa@family @health and units
efaaZaTa@family @meals and snacks
fWWbYecZ@family @medicine and doctors
eZZbaWdY@family @people and firms that pay
XgcZZdVZ@family @places
WbeaaeWY@family @receiving money
WXZbZfda@family @religion and donations
aZZXhWdZ@family @savings and investments
XYgaeYXZ@family @school and books
WbfaacXZ@family @sports
aUjaYhUZ@family @times and dates
gYYbZXbZ@family @wages and income
XdXbaWha@family @wishing and planning
YcaaacZa@family and
baZaZcbY@family bay
TheaYWdZ@family di
WZdaaXfa@family dua
ZeZaZeVZ@family for
gXZaWeYa@family in
gYZaaZYa@family lien
SYYaadkY@family nam
Taaaafba@family nhan
XfZabdWa@family on
faaZbXaZ@family tu
YcZXXccc@feelings and greetings
aUbdZecX@feelings and greetings #
acVYabZg@feelings and greetings $
acZbWZda@feelings and greetings .
VWZaaggY@feelings and greetings @family
fdZYaVVf@feelings and greetings @feelings and greetings
ZeZaaZYa@feelings and greetings @gifts and occasions
hXXYfXcX@feelings and greetings @times and dates
ZddZVYda@friends and flatmates
cWXbbafY@friends and flatmates #
diaYWaXY@friends and flatmates $
dVZaZdca@friends and flatmates .
YeYbZhVZ@friends and flatmates @gifts and occasions
YXZbbXfc@friends and flatmates @giving money
aZabaVgZ@friends and flatmates @times and dates
XcaaaZeY@friends and flatmates at
TpYZZYbZ@games music and films
VlcaaZYW@games music and films #
VnWZZYcY@games music and films $
ZhdYXYdX@games music and films .
YdabaYcY@games music and films @asking
YdZaaacZ@games music and films @buying
YjWaaaYZ@games music and films @games music and films
ZdYaaUga@games music and films @gifts and occasions
WZfbaZdY@games music and films @receiving money
bYabZagX@games music and films @rent and housing
ZTibaXda@games music and films @school and books
XeaaaaYa@games music and films @selling and takings
XZfaZgYX@games music and films @times and dates
WgaaacVa@games music and films @transport
YcfaZZYY@games music and films @weather and sport results
YeaaaZZa@games music and films at
XXZYamcW@gifts and occasions
WfaZYdbY@gifts and occasions #
bYbXaibV@gifts and occasions $
ZaXYdeaY@gifts and occasions .
XZabYedY@gifts and occasions @asking
caZaaWca@gifts and occasions @bills phone and internet
aZaaaWhZ@gifts and occasions @buying
VYXaZffa@gifts and occasions @clothes and shoes
YbaaagVa@gifts and occasions @correcting
WZYbajWa@gifts and occasions @family
WVYabgea@gifts and occasions @friends and flatmates
UdWaXkcZ@gifts and occasions @gifts and occasions
hVYYZcaa@gifts and occasions @giving money
cbWaaTkZ@gifts and occasions @health and units
WZeaZgWZ@gifts and occasions @meals and snacks
YYYbbgYa@gifts and occasions @receiving money
aaZaZfWa@gifts and occasions @school and books
XYabbVjZ@gifts and occasions @selling and takings
baXaZfbX@gifts and occasions @times and dates
XYbbaVjZ@gifts and occasions @wages and income
aYaaaXfa@gifts and occasions @work done for others
acaaaaYa@gifts and occasions and
YZabbVha@gifts and occasions at
dVZbXkVY@gifts and occasions for
eYaaaaYa@gifts and occasions top
ZaXZaeab@giving money
eXTYbZde@giving money #
VYbeXaeb@giving money $
fbaWcgVV@giving money .
XXYaZfbe@giving money @asking
aVdZdZdZ@giving money @baby things
eZWaaYWg@giving money @bills phone and internet
hXYWdZfW@giving money @buying
fYZaaZVd@giving money @car fuel and parts
UceaYeaY@giving money @clothes and shoes
ZWaaafbZ@giving money @correcting
deZZXcYZ@giving money @deleting
hZXbbXZa@giving money @drinks
ZabYafZY@giving money @family
aYXaZdad@giving money @feelings and greetings
khWbbVTX@giving money @friends and flatmates
aaabaWfZ@giving money @gifts and occasions
UWdZYbfd@giving money @giving money
fYYaadXZ@giving money @groceries
VYYbZfdb@giving money @health and units
Zaaaaaca@giving money @hobbies and garden
gaYbbYYZ@giving money @loans and debts
eaZaacWZ@giving money @medicine and doctors
dYebbWdU@giving money @people and firms that pay
aaXaagYZ@giving money @people one pays
aXYbbhYZ@giving money @places
eWcaZeaV@giving money @receiving money
hXYbafZU@giving money @rent and housing
ZZZaaaad@giving money @repairs and services
cYcaYcZY@giving money @school and books
XgZYacYb@giving money @times and dates
WZaaaXiZ@giving money @wages and income
bcZbZcbW@giving money @weather and sport results
aYYaadeX@giving money @wishing and planning
cZcZeYTd@giving money @work done for others
XXVaagcd@giving money a
SfeZaWeZ@giving money cai
aXbZafaX@giving money co
XaaaaagX@giving money cong
WWZaZhZe@giving money di
TeYbachU@giving money for
VYWaagfa@giving money her
dXYaaXhZ@giving money in
fXXbadYZ@giving money it
WahaaZYa@giving money lop
bRYZYafh@giving money me
bWYaZdfY@giving money my
hYYafYVX@giving money na
ZaaaaZcZ@giving money not
dXabaXfX@giving money on
ZZaZZZZg@giving money out
dadaZbWZ@giving money qua
YZXaagWe@giving money quy
TaZabYch@giving money roi
dYZaadZX@giving money thang
adWaZfbX@giving money the
eaWaaZbZ@giving money them
iWaaZZaX@giving money to
kZZaaZUY@giving money tom
fXZaaYaa@giving money truoc
acbbaZZX@giving money vao
aaadZaaZ@giving money vo
fYbYYYeY@groceries
daYZZbbY@groceries #
jYZYbXaY@groceries $
lUaZYWeZ@groceries .
YaZaaZYf@groceries @buying
XZVaafea@groceries @car fuel and parts
bZcZadXZ@groceries @family
eXZbaWda@groceries @gifts and occasions
ggXaaYVY@groceries @groceries
aYZaacaa@groceries @health and units
gZabZXZb@groceries @household things
jXYabaUa@groceries @meals and snacks
hXaaaZWa@groceries @places
WYdaaZgY@groceries @receiving money
gYaaaZYa@groceries @shops and brands
YdZaaaZa@groceries @sports
dXbbaZcX@groceries @times and dates
fcbaaYWY@groceries @weather and sport results
eUZaaaeZ@groceries and
eWZaaadY@groceries at
fXZaaYca@groceries for
aaaaaaba@groceries kho
fXaaaaZZ@groceries n
daaaaaYa@groceries nua
cYYaaYgY@groceries rung
dYZbaZbZ@groceries so
eXZaaZab@groceries ta
dZaaaaYa@groceries voi
bdZZZacY@health and units
eWfYeUZa@health and units #
eYcaYZcX@health and units $
faVWXadd@health and units .
dXZaaccX@health and units @asking
gYaabZWa@health and units @buying
UiYaaWdb@health and units @clothes and shoes
gYabbXXa@health and units @drinks
XaXZahaZ@health and units @family
XgaZaZbY@health and units @games music and films
YUXhXdbc@health and units @giving money
gVYaaZca@health and units @groceries
iXZaaYYa@health and units @medicine and doctors
VZZbbdeY@health and units @people and firms that pay
YVZaaYhd@health and units @receiving money
ZZZbYfYa@health and units @religion and donations
hYYbaeTa@health and units @school and books
XgaaaZYa@health and units @subscriptions
feYaaYXZ@health and units @times and dates
ZZaaaZeZ@health and units @wages and income
ZYZaaaea@health and units at
XgYbbbXZ@health and units for
daaaaZZa@health and units sua
WZabaXdf@health and units ta
VXYbbaia@health and units x
RhaYYfgW@hobbies and garden
WkWbbYaX@hobbies and garden #
accXYdcW@hobbies and garden $
XgZaaYcY@hobbies and garden .
WfYabZdZ@hobbies and garden @buying
YeZbaWZe@hobbies and garden @hobbies and garden
ZXZbaXga@hobbies and garden @household things
YZaaaaea@hobbies and garden @selling and takings
WcYaaafZ@hobbies and garden @times and dates
YgabaWYa@hobbies and garden @work done for others
XZYaafdY@hobbies and garden and
XdaZaWfa@hobbies and garden at
ZUaaaZha@hobbies and garden on
cXXYcbdZ@household things
dWXZZceb@household things #
haUXddaW@household things $
bWaZeZeW@household things .
VfZaaYeZ@household things @asking
ceZaYWba@household things @giving money
YdZaaabZ@household things @household things
hYaaaZWa@household things @meals and snacks
WYaaaahY@household things @people and firms that pay
ZZaaaZda@household things @selling and takings
gXZaaYbZ@household things and
eeaaYWZY@household things at
aVVadfeX@household things for
cdeWWZZa@insurance taxes and fees
cbgWZWXd@insurance taxes and fees $
WcYaaciU@insurance taxes and fees .
dZaaaaaZ@insurance taxes and fees @asking
WYaaafcZ@insurance taxes and fees @buying
XZabaYZg@insurance taxes and fees @giving money
aWZYaajY@insurance taxes and fees @insurance taxes and fees
XZbabaVj@insurance taxes and fees @loans and debts
VcbaaZcb@insurance taxes and fees @times and dates
iYWbabWZ@insurance taxes and fees @wages and income
aYaaaagW@insurance taxes and fees @work done for others
hUaaZeaX@insurance taxes and fees for
XWXbaeaf@insurance taxes and fees from
eUbXXcZg@loans and debts
ZdVabahW@loans and debts #
eXdXYUce@loans and debts $
XZaaZfVe@loans and debts .
YaaaaYeZ@loans and debts @groceries
aaaaZeYZ@loans and debts for
ZaaZZaYe@loans and debts on
hYXZYbcY@meals and snacks
eTcaaXeZ@meals and snacks #
hYWZZYeY@meals and snacks $
dTeXXiaX@meals and snacks .
jZaaaYUa@meals and snacks @asking
bXaaaXfZ@meals and snacks @buying
gZaaaZXa@meals and snacks @family
kYdaZWTa@meals and snacks @giving money
hYaaaZWa@meals and snacks @groceries
WZabalTb@meals and snacks @insurance taxes and fees
iWaaacTa@meals and snacks @meals and snacks
eYZaaYaa@meals and snacks @places
daaaaYZa@meals and snacks @religion and donations
VWabbYmY@meals and snacks @times and dates
baeaaXaX@meals and snacks @wages and income
cdZaZYaZ@meals and snacks and
jdZbaXTX@meals and snacks at
fZaaaZXa@meals and snacks ca
cZaaaaZa@meals and snacks can
hZZaaaWZ@meals and snacks cong
dZZaaaZa@meals and snacks da
kaZbZYTa@meals and snacks for
gWabaXbZ@meals and snacks in
WhaaaZYa@meals and snacks n
ffZaaZTZ@meals and snacks on
baaaaaZa@meals and snacks voi
eYaaaaYa@meals and snacks xoi
kWXZZcbW@medicine and doctors
iVbaaVeX@medicine and doctors #
ibWZZcYX@medicine and doctors $
fYZZZdWa@medicine and doctors .
iXbbbXWZ@medicine and doctors @asking
eaaaaXZa@medicine and doctors @family
gVYbZbcZ@medicine and doctors @giving money
faZaaZXa@medicine and doctors @groceries
ecZaaZWa@medicine and doctors @medicine and doctors
eaZaaaXa@medicine and doctors @times and dates
hZXbbXWe@medicine and doctors @wages and income
jVZbbZWa@medicine and doctors and
gYZbaWbZ@medicine and doctors for
gXaaaZXa@medicine and doctors n
iZXZabWb@medicine and doctors tim
UaVZZZhi@people and firms that pay
YdYaaafV@people and firms that pay #
dcYXXebZ@people and firms that pay $
ZZZZaZiX@people and firms that pay .
VcaabYhX@people and firms that pay @asking
ZYaaaaYe@people and firms that pay @buying
ZZXaaecY@people and firms that pay @family
YYZaZecZ@people and firms that pay @gifts and occasions
WXZaaXfh@people and firms that pay @giving money
ZWaaaabe@people and firms that pay @people and firms that pay
ZXaaaXhb@people and firms that pay @places
YZaaaaiV@people and firms that pay @receiving money
ZXaaaabc@people and firms that pay @refunds and paybacks
WZabaYXi@people and firms that pay @rent and housing
aWZaaZah@people and firms that pay @times and dates
aWaaZYdd@people and firms that pay @wages and income
ZVabaYah@people and firms that pay for
XYaaZbVk@people and firms that pay in
fYbYXdZZ@people one pays
bYZaaXgY@people one pays #
dacYYfZU@people one pays $
eWZaYdcZ@people one pays .
gYZbbWeV@people one pays @asking
WcaaaXgZ@people one pays @giving money
dZaaaZYa@people one pays for
deWYXZgY@pets
bZZaZZeZ@pets #
fcXZYZdY@pets $
aXaaafYa@pets @meals and snacks
UXZaadiZ@pets @pets
WfZbaaaa@pets @times and dates
acYZYbZc@places
bgYZaVdX@places #
ZYgZWZca@places $
ZibZXdVX@places .
WfYaaYeZ@places @alcohol and going out
ZcZZacTg@places @asking
cZeaaXZZ@places @buying
kXXbbZUa@places @clothes and shoes
fWYbaXda@places @family
VXYaZdZi@places @giving money
XXXbabiZ@places @health and units
aYfabeUY@places @insurance taxes and fees
eZYaaZZa@places @meals and snacks
VWXbbeiY@places @places
WZZbbZiX@places @receiving money
VfYaXebb@places @rent and housing
WYYcbZlX@places @school and books
aXYZfZac@places @times and dates
UfibaYWX@places @travel
XXYbaZef@places @wages and income
YZcbbYca@places @work done for others
fdZaaXWa@places and
ZXZaeaca@places in
XcaabWhY@places on
aabbafWZ@places to
aZZZYYee@receiving money
gbbaXWcY@receiving money #
XXZaaYhd@receiving money $
agVdYZdX@receiving money .
VXabagba@receiving money @family
YXZaaUid@receiving money @giving money
aYVbafeX@receiving money @health and units
WZabbaae@receiving money @rent and housing
XXZbacWh@receiving money @times and dates
UYaabZmW@receiving money @wages and income
WZaaaZhZ@receiving money @work done for others
VYaaabjY@receiving money chia
XYZbbdfX@receiving money cong
WZbbaaXg@receiving money du
WbXZZXhd@receiving money in
eZYaaYeW@receiving money me
cXaaaZeY@receiving money my
YXabbbUj@receiving money phong
bcZaZZWd@receiving money the
YaYaaZhX@receiving money through
UbdaZYZg@receiving money to
cZYYYYfc@refunds and paybacks
XXabaZhZ@refunds and paybacks #
bTcZZXhc@refunds and paybacks $
dXcZZWbd@refunds and paybacks .
VWXZZqaY@religion and donations
XXZabmVZ@religion and donations #
XVaZZoXZ@religion and donations $
bZZaZhWa@religion and donations .
XZbbaXjW@religion and donations @giving money
UXaaalYa@religion and donations @religion and donations
YZaaadbZ@religion and donations @rent and housing
ZVYaabde@religion and donations @times and dates
ZZaaaeYa@religion and donations and
ZZabaeWb@religion and donations guy
YZaaaeZa@religion and donations quy
YZaaafXa@religion and donations xay
eZWXaYZg@rent and housing
bYaaZbZc@rent and housing #
haWYYYdZ@rent and housing $
hfWXeZXU@rent and housing .
bWabaYYg@rent and housing @asking
ZZaaaZeZ@rent and housing @family
aZZaZWec@rent and housing @giving money
XZZbaZag@rent and housing @health and units
dYZbaYdX@rent and housing @hobbies and garden
hWXaaZgU@rent and housing @insurance taxes and fees
iYbbbbVW@rent and housing @places
XZZaaaVj@rent and housing @receiving money
YVZZgWbh@rent and housing @rent and housing
gZYbZYUe@rent and housing @times and dates
cZaaZZWf@rent and housing @wages and income
eVYaYXfc@rent and housing for
UYabaZXl@rent and housing from
YaaZWkXZ@rent and housing fund
eVXYfXXh@rent and housing in
YYebaeXY@rent and housing moi
UbaadXVk@rent and housing money
ZXaabYZg@rent and housing on
XYbbaZYg@rent and housing out
dZaaaaWd@rent and housing t
gYabZfWW@rent and housing to
bfaaZZXZ@rent and housing with
bcXZYYhZ@repairs and services
hcVZZYYc@repairs and services #
gddZYVZX@repairs and services $
YbZaaXgZ@repairs and services .
UdabaYfY@repairs and services @giving money
cWaaaaca@repairs and services and
YaabaYea@repairs and services front
WZZbZYkY@repairs and services to
QRYqkVTi@savings and investments
UafidWUa@savings and investments #
UUWlfWae@savings and investments $
YYZncWUa@savings and investments .
VWYcgbVi@savings and investments @giving money
YaZYZaYg@savings and investments @loans and debts
YZXmZYXb@savings and investments @savings and investments
aaadcZWZ@savings and investments @times and dates
YaaXYZYk@savings and investments @wages and income
YZaZgZZZ@savings and investments dai
aXbYhZWd@savings and investments for
YaaZaaXf@savings and investments from
ZZaeaaYZ@savings and investments of
iabZabWX@savings and investments phong
WUoZZbaX@school and books
ZUgZaecX@school and books #
bYjXXaZY@school and books $
TedXfbUc@school and books .
VWeYacec@school and books @asking
XZdaaYda@school and books @buying
XaZaaZfZ@school and books @car fuel and parts
XXfaaYca@school and books @family
YgbaaaUa@school and books @games music and films
WaXbZlXa@school and books @gifts and occasions
VXdafZfW@school and books @giving money
ZaYaaZea@school and books @health and units
dZdaaZWa@school and books @hobbies and garden
TVjaafXa@school and books @insurance taxes and fees
VWkaZdXa@school and books @school and books
hWgaYUaY@school and books @times and dates
YYVbbakX@school and books @wages and income
WaZaaXha@school and books @work done for others
XYdaaYea@school and books cu
WdeaaWba@school and books fair
UchZXeaX@school and books for
WaYaaahZ@school and books lop
XZlaaYWZ@school and books my
aadaaaYa@school and books n
WWkaaWdY@school and books on
ZZeaaaXa@school and books online
YZdaaYcZ@school and books toan
XeWYZYkX@selling and takings
jYYZaVcZ@selling and takings #
YcaYYcfW@selling and takings $
bfZYXYdZ@selling and takings .
aaaaaaba@selling and takings @asking
Xdaaaaaa@selling and takings @clothes and shoes
WbaaadZa@selling and takings @games music and films
ZaaaaacZ@selling and takings @giving money
WXZaaaia@selling and takings @groceries
Xaaaaada@selling and takings @meals and snacks
YbXaaagY@selling and takings @receiving money
YXYaaafa@selling and takings @selling and takings
YXaaaafZ@selling and takings @times and dates
aaaaaadY@selling and takings @wages and income
ZXaaaaea@selling and takings a
cWYaYYia@selling and takings for
YXZaaZiZ@selling and takings my
WXaabZhb@selling and takings one
ZdaaaYaZ@selling and takings out
cXaaZZfY@selling and takings the
iTWZcYfa@shops and brands
jXaaaZXY@shops and brands #
lYYZYcZW@shops and brands $
eWZXfXeZ@shops and brands .
fXaaaaYa@shops and brands @buying
fZaaaaWa@shops and brands @groceries
fXZaaZVf@shops and brands @health and units
XbbaaZWg@shops and brands @places
WYaaZaed@shops and brands @rent and housing
ZZaaaZeZ@shops and brands @times and dates
VnaXZabW@sports
ahbZZcVY@sports #
XjgXXXaW@sports $
VkWXgcUa@sports .
XheaZZUZ@sports @giving money
ZWcbaaeZ@sports @school and books
XfaaaaXa@sports @selling and takings
WhZbaZYa@sports @sports
YdaaaaZa@sports @times and dates
WfaaaZba@sports @weather and sport results
lbWbaVWa@sports for
UkbXXVdd@subscriptions
UmbZaXfS@subscriptions $
aWZbaYdd@subscriptions @giving money
YVZabaha@subscriptions @wages and income
bbbYYZcb@times and dates
gXXaaUdd@times and dates #
abaYZWed@times and dates $
cabZbZZa@times and dates .
ecYaZcZW@times and dates @asking
ffUZaWeX@times and dates @buying
WfXbbZdX@times and dates @correcting
aVXbaffZ@times and dates @family
cXabaYdZ@times and dates @feelings and greetings
UeYabafZ@times and dates @games music and films
XXdbaaeZ@times and dates @gifts and occasions
aedYcaUY@times and dates @giving money
gUYZdZca@times and dates @groceries
UhVaaecY@times and dates @health and units
WWYaaaef@times and dates @insurance taxes and fees
gdabaWVZ@times and dates @loans and debts
gbZaaYVZ@times and dates @meals and snacks
gVeabaVZ@times and dates @medicine and doctors
ZVZbaace@times and dates @people and firms that pay
VaeabYca@times and dates @places
YWXacZfd@times and dates @receiving money
fYeaZXWa@times and dates @rent and housing
YZaabaXf@times and dates @savings and investments
VVgbabeZ@times and dates @school and books
SdZaaZhZ@times and dates @selling and takings
VaWbaZkZ@times and dates @sports
baYbcWbb@times and dates @times and dates
fbWaZXeZ@times and dates @transport
dfXaZZdV@times and dates @travel
aaVZYieW@times and dates @wages and income
fXZbbYeV@times and dates @weather and sport results
daZaZXdY@times and dates @wishing and planning
dZZaaadW@times and dates @work done for others
XdaaZZca@times and dates and
UgabaUbe@times and dates at
YZaaaaeZ@times and dates chia
ZUZbacfZ@times and dates door
bcXaYYcb@times and dates for
YhXbaeWZ@times and dates hand
XedZeXaX@times and dates in
UccdbcWa@times and dates muc
XcYYYZiZ@times and dates my
ecZaaZXY@times and dates o
WdZaabfX@times and dates of
YfbbaZXa@times and dates off
eUZaaagW@times and dates on
VZZeWbcd@times and dates roi
cZaaaaZa@times and dates supply
fYaaaZcX@times and dates the
ZaaaaadY@times and dates they
ZZaaaZgX@times and dates two
ceZaZYaZ@times and dates with
TWZabalZ@times and dates x
baaZZbbZ@tools and materials
bbbaaYab@tools and materials #
cUgYbcYZ@tools and materials $
bcdYcWaW@tools and materials .
hVYaZdcW@tools and materials @times and dates
ieUYaaZW@transport
iXaaaaVa@transport #
kcXZXZaX@transport $
dWaZXecZ@transport .
gdaaaYUa@transport @asking
fVaaafWa@transport @car fuel and parts
TYaaaZja@transport @meals and snacks
hYZaaZVa@transport @selling and takings
hUZbaaeV@transport @times and dates
gXZaaZYa@transport @transport
WjabZZWa@transport for
gYZbbaXZ@transport ra
dZaaaaZZ@transport so
iVZahYTb@transport to
ahbXcXZX@travel
WlcaZYbT@travel #
ZgfYWWdY@travel $
fbaYcUcZ@travel .
WdZZfZWd@travel @buying
ZYZbYeeX@travel @giving money
WYZaadfa@travel @health and units
ZYZaaagX@travel @insurance taxes and fees
UmYbbZYX@travel @places
ZaaaaZXe@travel @times and dates
ZWabYabf@travel @wages and income
YjabaaWW@travel for
VdgZcWaZ@travel to
WWXYYYji@wages and income
QWcdZZfh@wages and income #
XXZYYahe@wages and income $
XRecVfce@wages and income .
WZZbaYed@wages and income @asking
VaaZbabe@wages and income @bills phone and internet
adYaaYfW@wages and income @clothes and shoes
eWaaZXhZ@wages and income @correcting
XZaaaZZg@wages and income @giving money
fZYbaaVe@wages and income @insurance taxes and fees
YZaaaadZ@wages and income @people and firms that pay
iaZabYWY@wages and income @people one pays
bXYaZYdd@wages and income @receiving money
fYaaaZWc@wages and income @rent and housing
XZZbaaae@wages and income @repairs and services
ZaaZYacc@wages and income @savings and investments
YaWaacea@wages and income @school and books
ZZaaaaca@wages and income @selling and takings
Tabbaace@wages and income @shops and brands
XVYYfYgf@wages and income @times and dates
VaaabXjY@wages and income @wishing and planning
WZaagadW@wages and income @work done for others
XaaaaZfZ@wages and income cong
TeYbZYgc@wages and income for
XXZaZXhe@wages and income from
YaXbaYhb@wages and income her
ZZaaaaeZ@wages and income hit
XZZaZXjb@wages and income in
gXabaZYZ@wages and income it
YYaaaagY@wages and income jar
XYaZaVhe@wages and income me
cZXZaYbf@wages and income on
ZZaZaZZg@wages and income out
VZaaaaiX@wages and income t
ZXYaabfZ@wages and income the
XZZbZZbf@wages and income thu
XaaaaaWh@wages and income tien
XeaXZcac@weather and sport results
ddaaaXYa@weather and sport results #
bfbZaTbb@weather and sport results $
bdWYYWha@weather and sport results .
XdYaaiYW@weather and sport results @buying
iYZabZWa@weather and sport results @clothes and shoes
XXabaedZ@weather and sport results @family
bYZaacdW@weather and sport results @giving money
ceZabYVb@weather and sport results @groceries
aiZbbXVa@weather and sport results @medicine and doctors
WZfaaYaa@weather and sport results @school and books
WWfZebaZ@weather and sport results @times and dates
WeXaZZhZ@weather and sport results @weather and sport results
eYZaabaX@weather and sport results @work done for others
adYcVdaa@wishing and planning
ZWXhaWcd@wishing and planning #
eeaWYccU@wishing and planning $
fXXYYdZc@wishing and planning .
WZaaaebZ@wishing and planning @giving money
aZZaaZgX@wishing and planning @receiving money
eYabbVdZ@wishing and planning @wishing and planning
babcbYaX@wishing and planning be
YZbZZXjY@work done for others
UVXbbZoa@work done for others #
WYWYZcma@work done for others $
gbYYYXhV@work done for others .
hWYabZZa@work done for others @clothes and shoes
ZVZaaaha@work done for others @games music and films
eaYaaZfU@work done for others @giving money
WXabbaiY@work done for others @people and firms that pay
XZaaaaeZ@work done for others @places
XXYbaaiY@work done for others @receiving money
WZlaaaXX@work done for others @school and books
aXZaaada@work done for others @sports
aWXbaefY@work done for others @times and dates
YeaaaaYY@work done for others @transport
YZZaaaiX@work done for others @wages and income
eZaaaaZY@work done for others @weather and sport results
VXeaaada@work done for others @work done for others
aXXbbYia@work done for others a
WeabbXbZ@work done for others at
ZaZaaafY@work done for others done
WWdbZXia@work done for others for
ZWaaaafa@work done for others in
XYaaaZiY@work done for others money
Vdaaaaca@work done for others on
XWXbaZla@work done for others the
YWgabbaZ@work done for others x
ccWdZTkV^ #
bcZegWaS^ $
QmXZZXhY^ @alcohol and going out
dcaZYYgV^ @asking
fdWZXgVY^ @baby things
nUXZaXZc^ @bills phone and internet
YdbhVbZV^ @buying
mUYZZaXb^ @car fuel and parts
jYXYYdaX^ @clothes and shoes
cedZYYaW^ @correcting
gdaYXUeX^ @cosmetics and hair
bZdbcaUZ^ @deleting
abWXYcga^ @drinks
gfgVXUbX^ @electronics
aVfWfaaY^ @family
bgUbXgVY^ @feelings and greetings
ScdZYYcf^ @friends and flatmates
UpbZZUXa^ @games music and films
WXVaYkfY^ @gifts and occasions
feaYZlTQ^ @giving money
icWZYWba^ @groceries
ccZdeaXT^ @health and units
TmaXYfaV^ @hobbies and garden
iYUZYYbd^ @household things
igVbXVYb^ @insurance taxes and fees
eVVYZZjb^ @loans and debts
mYYZZXZY^ @meals and snacks
oVXaaXZX^ @medicine and doctors
XXSZZajg^ @people and firms that pay
iZXZZYZb^ @people one pays
ehYYXSiW^ @pets
fZSYWdag^ @places
bYWZYZdg^ @receiving money
ZcVXYegZ^ @refunds and paybacks
TUXaasaY^ @religion and donations
oTVZXYYg^ @rent and housing
abWZZXmX^ @repairs and services
TTWmjVTk^ @savings and investments
YTnaZabX^ @school and books
UZXbaXnY^ @selling and takings
jVXZYWfa^ @shops and brands
arVaaUWY^ @sports
WhgXXXXd^ @subscriptions
bZeYXZcb^ @times and dates
ZZbcZZeY^ @tools and materials
nYXaZYXY^ @transport
blWYbYVZ^ @travel
WXWZYXij^ @wages and income
agdYWWiU^ @weather and sport results
eWXZZgcX^ @wishing and planning
VcbZZWkY^ @work done for others
YcVfUicX^ a
ZaaaaafW^ agency
YcaaaaSi^ airbnb
YXaaaZfa^ airport
gYaaaaXZ^ aldi
kUZaaVba^ an
gZWbaVeZ^ anh
iaaaaYWZ^ auto
YYZadaeZ^ ba
ZYZaaZea^ babysat
TVVbaXta^ ban
rTZbaXTa^ banh
XZZbbabe^ bank
iWXaZYcZ^ bao
YYWbbhaa^ be
eYZaaaZa^ beans
YiZaaaUa^ bia
XaYbbfYa^ bieu
fXZaZXeY^ big
gYZaZZYa^ bim
YiYbaYYa^ bingo
XdaabeVa^ birthday
hZVbbZYZ^ blood
YdVWmXdW^ bo
YgWZaZeZ^ board
YiZaaZVa^ boat
XaaZaahX^ bonus
XXfabfWa^ book
gXYaafWa^ boots
XeYgaYXZ^ bought
YfabbYYa^ bowling
bXZaaafZ^ bread
iZabaaTY^ bua
lVaaaZVa^ bun
mWXbaZVZ^ bus
feXaZeUX^ ca
dWZaaZfX^ cafe
WdeZZZWf^ cai
gYaaaZYY^ calpol
WeXZZcfZ^ can
fXZaaZeX^ cao
YeeaaZVa^ cap
XXZbZZja^ car
ZYaaaZgX^ cash
WVZbbalW^ cat
eZYaZYdZ^ cha
iYaaaYXa^ chao
eUZaZZfZ^ chay
XZaaaZgY^ check
XdWbaZgZ^ chess
fYXYZVha^ chi
gXaYaZWf^ chia
ZdVYXeXh^ cho
XkXbZXbY^ choir
WZZaaahZ^ chot
ZXabZcda^ christmas
gZZabZbV^ chu
XZXaaXlZ^ chup
ZZabbhVZ^ church
YcaccYbX^ chuyen
WfaabaZa^ cinema
XYZaaaga^ cleaned
ZYaaaZhX^ client
Ybaaaaba^ club
ZVWXZbbl^ co
ZiabYYVb^ coach
YaabahVa^ collection
qXZaaWSZ^ com
XZZaaagZ^ commission
ZVgadWeY^ con
ZeaaaaXa^ concert
VcZaadeW^ cong
kXXbaZWa^ council
WYZbbYia^ covered
YaaaaafY^ cty
WZZaajXa^ cung
dVYabWhZ^ cuoc
ZYaaaaeZ^ customer
WeYZaaeZ^ da
WaZaajWa^ dam
WbeZaWhY^ dan
VgYbZXfa^ danh
lUXaaaYa^ dau
WbTZZehb^ day
fZaaaaXa^ dentist
XYacaYjX^ deposit
agVZZceW^ di
hXZaaYZa^ diapers
XXWbbYka^ dich
WVabaXma^ did
jYYaaaWY^ dien
fWZaaZcY^ diesel
dcZaaYZZ^ dinner
YabXabXg^ dividend
ZabXZbXh^ dividends
jWYZaXcZ^ do
ZVZbaYjZ^ dog
eeaYZeUX^ doi
dWYaZZfY^ don
ZZabZdZa^ donated
hSnbZaXS^ dong
XhZabZYY^ du
kYaaaXVZ^ dua
ZZZaaYhZ^ dude
YaZabUkY^ duoc
YYabaVia^ eggs
gZaaaaXY^ electric
eZaaaZZZ^ electricity
XZhbaZXZ^ english
YhYbaZWb^ entry
XYabZagZ^ etsy
YfbaaYaY^ evening
YZgaaYbZ^ exam
XVXcaYei^ extra
bZaaaZXe^ farm
XaZaaZYg^ fd
jWYZadWZ^ filled
UgdZYWdb^ first
WYYabahb^ fixed
eZZaaaVd^ flat
gXaaaZYa^ formula
YYYaaahY^ four
Zaaaaaca^ freelance
YXaaaafZ^ friday
hZZaaZXZ^ fuel
XXaaaXjb^ full
gXZbZWda^ funeral
gWaaaaZa^ ga
iWaaaZXa^ gao
WZaabZbf^ garage
dZaaaZcZ^ gas
cUWbWmZZ^ gave
hYZaaYXZ^ ghe
dZWbaYiW^ gia
igTZaXWZ^ giay
XYZabagZ^ gift
WhaZaaaZ^ gig
fdYYYgWW^ goi
XkYaaZWa^ golf
bXXgaiUX^ gop
fZXZYZcb^ got
eVYZaZea^ grab
gYaXimPS^ gui
edZaZWVe^ hai
bWYaaZgZ^ half
WXZcZYlZ^ han
ZcZaaUhZ^ hat
eZZaaZZZ^ health
eaaaaaYa^ heating
YWYaZdga^ helped
UgXaaeYZ^ ho
gWZaZadY^ hoa
UXpaaYXY^ hoc
WXYaiYhW^ holiday
deZaaXZY^ hom
cYYaacdX^ home
dYXaadaZ^ hop
XZZaaXia^ hospital
gcZbZZXY^ hostel
gaYaZabX^ hotel
eZZaWZgV^ house
kYXaaZXY^ hu
VaXbbajY^ hv
adaaZeWX^ i
VjZbaZWb^ ice
YVoaaYXY^ in
haabbaYU^ income
eZZaaaYa^ insulin
WabZaaWi^ interest
jabaZZWW^ internet
YZaaaagW^ invoice
YgaaaaXZ^ karaoke
gYaaaaWa^ kem
WcaaaZkT^ khach
laYaaYUZ^ kham
WXrabYUY^ khoa
YZYcceVc^ khoan
aWZXhcbX^ kids
gYZaaZYa^ knee
UYbYXZVs^ lai
aVgaZVhY^ lam
bYZaaZgX^ lanh
VaZaaaha^ lap
XiYaaZXa^ laser
fXZaaZfV^ lau
iWaaaaZX^ laundromat
jZaaaZTZ^ lay
YXgaaaZa^ le
YZeaaaYa^ level
XXabbhXa^ li
fZaaaaYZ^ lidl
hZZZaZXZ^ light
WXYZYhiY^ load
YZYaaagZ^ logo
WYiaaZYa^ lop
YiabaXVb^ lost
gYaZYYcZ^ lunch
cYYaaZjV^ luong
faaaaaYX^ mang
VaaaaahZ^ market
dWhXZWfX^ may
WXabaWnX^ me
gYaaaZXa^ meal
oYYaaWTa^ mi
eXZaaYdY^ milk
YZZabYiX^ miss
gZZbbaWa^ mo
eZYbYWhX^ mom
bYYbafYZ^ moms
eWXeZfVZ^ monthly
hZaaZZYX^ mortgage
ccaYeXbX^ move
ZYaaaada^ mowed
ZYaaaZdZ^ mr
XYaaZXkZ^ mrs
cWdhWeUW^ mua
WVdgYXhY^ muc
XYWbamUb^ mung
XhXbbaYa^ museum
bebXVfYZ^ my
Zaaaaaca^ nails
iZZbbYXZ^ nam
bkWdXXXZ^ nap
fYaaaZZa^ nappies
WZZZbidW^ nau
YZaaaWiZ^ nay
jZYZaZZY^ nem
jaaZbbUY^ net
YjZbaaXW^ netflix
keYaYWWY^ new
cbXaaWcc^ nha
iYXaZVac^ nhan
XjZabZVZ^ nhau
ZaXZbZgZ^ nho
YYZaaZiX^ nhuan
XVWabblX^ night
hYcaaeTW^ nop
eTZaaZhZ^ nuoc
gZaaaZXZ^ o
YaZaahXZ^ offering
bYaaaXeZ^ office
iZZaaaUa^ oil
WVabaXnY^ old
gXbbaZZY^ one
WWfZYhZa^ ong
YfZaaaYZ^ opera
YYaaaafa^ overtime
kgabaWTV^ paid
UZabaYmW^ pay
XZabbagW^ paycheck
XYZaaZjZ^ per
jYabZZWZ^ petrol
ZViZaZfV^ phi
nXYaaZTa^ pho
kWXbbYYa^ phone
bXWaadWi^ phong
ZZcaaZca^ photo
TZYabfjW^ phu
fYaaaZXa^ physio
aXZaaafa^ picked
ZcYbaWfZ^ pizza
ZeZaaZZa^ pokemon
ZgZaaaXZ^ poker
hXafYZWZ^ premium
fZaaaZWa^ prescription
ZYZaaZgZ^ private
TXdehfXU^ put
WWYbcoUZ^ qua
UaaaaYjY^ quan
WYZaaaed^ quarterly
eZeaXZXZ^ r
jZZbaaUZ^ rau
cYhaaYWa^ reading
jYYaaaVb^ received
kXXZZZTf^ rent
WWaaaZdg^ rental
iXZZaZXa^ room
ZXXjfYXY^ rrsp
XZmbbXUa^ sach
RZaaabnW^ salary
VhZaaaYa^ san
aWWZZebd^ sang
ZYYaaYfa^ saturday
ZabaYaZe^ savings
iVXaXbgX^ school
YgYbaaXa^ season
WgVaaWiZ^ second
YYYbZgYb^ send
cWZbYkWY^ sent
XZYaaZha^ ship
VaZZYZgf^ shop
ZVYbaYia^ show
gZaaaaXa^ sieu
hYZaaYYa^ sim
WXYpZZYZ^ sip
ViZaaaZZ^ ski
YhZaaaXZ^ skin
WYbbajXZ^ slipped
XdfZYYWe^ so
WiYaYXdZ^ soft
UcZaaYgZ^ sold
aWZbbYbe^ someone
VZibXYca^ son
cceaaXVa^ spent
YYabbhVb^ sponsored
XaXabaWk^ spotify
YZaaaada^ stall
YXaaZafa^ steam
YZaaaahW^ stipend
jZWaZabX^ sua
XYZbaWja^ sunday
gYYZaZdX^ ta
UaXaZkaZ^ tang
YUYbaaja^ taught
fZaaZaWa^ taxi
ZZaaafXa^ temple
YaaaaZVh^ tenant
fZZaaaSg^ thang
dZZaaaba^ that
VZYbbYjZ^ thay
dPhZYbYf^ the
cZaaaZZa^ therapist
hYaaaYYa^ therapy
XYYaZZlY^ they
WYpabZTY^ thi
fYZabfSZ^ thit
QiTbYWhi^ thu
dpVYaWUY^ thue
laXbaZTa^ thuoc
UZZaaZpU^ thuong
hYXaYXgY^ tiem
cYfXaYYb^ tien
YYabaZhY^ tip
XYabaaiW^ tips
biWbWZaZ^ to
UZYbZZnY^ today
dYZaaYdY^ tom
XfZbWccY^ took
jVZaaaWZ^ top
YfZbaZbX^ tour
uZXbbZQU^ tra
hYaaaZXa^ train
gWaaaZYZ^ tram
jYZaaYaW^ tro
bWaaaXha^ trong
hZZabZWZ^ trua
YYZaaZhZ^ truc
aWYbaYga^ trung
XZfaZabZ^ tuition
YhZaaabU^ twitch
ZiYaZWdX^ two
bWaaaada^ uber
eaaaaaWa^ uc
WXZaafea^ ung
XaaaaaXf^ upstairs
YZhbbZXZ^ used
YWZaaZiY^ va
jYaaaZXY^ van
hmVbbUSY^ ve
ZZaaaaeZ^ viet
YWiZYhUZ^ vo
VZeZaZiW^ vua
WZaabajV^ wages
XYZaaZga^ walked
XWZbaYlZ^ washed
hUaaaaZZ^ water
VXZbZbia^ wedding
iXZbaZaX^ weekly
YhaaaZWZ^ went
gXaabaWa^ wifi
hYYbbaZX^ work
mYYbbZTY^ xang
pWWaaZUZ^ xe
VhZaaWda^ xem
aZaaaWfa^ xmas
hYaaaZWa^ xoi
ZZaabagV^ youtube
WiZbaaXZ^ zoo
ZcXaaaiVa
WVgaYYhZa #
XWYaXhgZa $
YZabaYeaa @alcohol and going out
WXgaadZYa @asking
VXYZiYiXa @car fuel and parts
eUZaaWfaa @clothes and shoes
cWaaaacaa @drinks
UXgbbXfZa @electronics
WdaaZYdaa @feelings and greetings
VYabaXkaa @friends and flatmates
ddWaZXdZa @games music and films
cYaaZcaZa @gifts and occasions
fVZaaabZa @groceries
eaYbZYaaa @health and units
YZaaZYgaa @household things
VWaaadgaa @meals and snacks
XYYbaYiZa @people and firms that pay
XeXbbYdYa @school and books
WceXbebUa @times and dates
eYaaaZZaa @work done for others
XZZbaXhaa day
YcXZYYjZa head
YZaZaWjaa lady
ZghYZcUWa month
XZaaZXhba new
WeZaaabZa night
eaaaaWbZa wedding
bYaZeYbYa week
YVXbaakaabou*
YVXbaakaabout
cXYZgWacacco*
cYZZfWZcaccount
eZZaZabYaccount $
XZgaZaZbacti*
XZZaZafbactive
iXZbaYXZadd
YhZbaYWaadul*
ZgabaYWaadults
bbWaZXhZafte*
daXaZXfZafter
WYZaaahaafter tax
aYaaaZeaafter the
VYaaaZiaafternoon
cfWYYdTgagai*
beWYXdThagain
eTXZZeWiagain $
WiaaadWXagain .
VWYbZfkWagen*
UXZbbZlYagency
XXZbZffXagent
fThaZXXZaid
ecaZZYZYair
WgZaZZSiairb*
XgZaaZRiairbnb
eUVbZZiaairp*
eTWbZZiaairport
YXabaZgaairport run
XfWaaZeZalbu*
XhWaaZdZalbum
gYaaaaVZaldi
gZaaaaWZaldi run
gZXZWTfgall
dXabXYfZall @times and dates
WZaaaZgZall day
UcYaZgfXallo*
YZZaaedXallowance
YaaaaecXallowance $
dcZabYZYalre*
dbZabYaZalready
VZaaaWjaalte*
YYaaabfZalto*
YXZaabfZaltogether
YYZaabfZaltogether .
jWWbaYeWam
aYabaaeYam $
jbWZYfVXan
WXeaaZdaan #
fYZbbWcZan $
VfXaZhcXan @times and dates
hYZaaZVban ca
jabbaWUaan com
WiYbaXcYan hour
kYZaaXVban sang
iZaaaYVaan toi
eWZaaZbaan trua
eYaaaZZaan voi
efbYWZXaand
afVaaZdZand #
cZXfYYZband $
aaZaacWdand @asking
ecZaaWZaand @baby things
eZaaaZZZand @bills phone and internet
gYZbaYZaand @deleting
fXaaaaXaand @drinks
ZdZaaYaband @giving money
hXYaaXcZand @groceries
kYYaZdUYand @household things
ZeYZZeYZand @meals and snacks
jWZbbYYYand @medicine and doctors
kYabaaTaand @refunds and paybacks
UbiaYVZgand @tools and materials
aZZaaacband @wages and income
gdVZZYcYand a
kYZbaaTaand back
baaaaaaaand electric
acZaaYXdand i
dcaaaZYZand my
ZfaabXZZand one
ZZZaaacaand paid
Zaaaaacaand she
XcaaaXfaand some
UeaaZbcaand the
XgZabZaYand two
XbdZXXkVanh
YZYbagYbanni*
YZYbafYbanniversary
WUXedgcYanot*
WUYfdedYanother
XYYfeXeYanother $
iXabbZWYanti*
fZaaaZZYantibiotics
ZfVYYchWao
ZaaaaYdaao dai
dZdaZbWaap
XXabaahXapp
UiXdZZeWappl*
ZaWbbZhYappr*
ZaWbbZiYapprentice
hXaaaYZZapro*
gXaaaYaZapron
eVZaZfSgare
YaZbaZhWarri*
YaZbaZgXarrived
VaVZYdffas
aeUXYbhaat
VPXYefmaat #
WfYaZYdaat @school and books
iVZaaYcYat @shops and brands
ZVaaaYjZat a
WiVZXfeXat the
jaaaaYVZauto
WcgYYcZYb
cZdZZXdXb #
UefaadWZb $
gXWZZeaYba
gaaaZcTaba $
YXZaaecaba con
XZabajVaba ngoai
YZabaeYaba noi
ZaZbahWababy
WaZaaYhababy*
ZYaaaZfababysat
XXZaaagababysitting
YZZaaddZbac
gZYZZXdZback
iXYaaYcXback $
aXaaaagWback .
XYabaaiXback*
bdZaaYZZbag
gcWZZVfYbags
heYaaXUabags $
TbcZZXmXbai
WYaaaahabai $
ZXabbXiZbake*
fWYaZWiXbala*
XYZaaXmXbalance
WgfaZXbXball*
XjYaaaXYballs
XTXaadoWban
TYYaafhYban #
aXdZZbcZban $
WZZaaZiZban @giving money
SYabaZlaban @groceries
WaaaaZgaban banh
YYZaaZgZban duoc
XZZaaZgaban het
ZaZaaZeZban lua
WaaaZafaban rau
gabaZcSYban tru
YWZbahaaban ve
gXaaaZXaband*
dZmZZVRdbang
haXaabZWbang .
hYYZZbYZbanh
eYaaaZZabanh beo
eZaaaaYabanh can
dZZaaaZabanh da
dYZaaYdabanh mi
bZZaaYdabanh trang
YaaaaeZabanh trung
eYaaaZZabanh xeo
TTgZYhccbank
YZaaadbabank .
aZaaaafXbank shift
VXZbaajZbank*
edWZaZdWbao
WcZabXgZbao $
kXYbbaZXbao hiem
VXYbbZkabao ve
ecYZZWdZbap
daYZZWgZbap $
WcYaaYhZbar
beXYZXfZbarr*
WiYaaZZZbase
aZaaaadZbase @giving money
aZaaaacZbase @wages and income
aZaaaadZbase pay
iXZZZZcXbat
eZaaaZYabat $
ZXZbajWabath
XZbbZahXbath*
YZabZagXbathroom
bnXYXWaYbatt*
jVYbbYWbbau
dXbYXbbbbay
cXXZbYgYbay $
fZaaaZXZbc
WYXaalYabday
aWdaccbWbe
gdSagaZWbe $
WWZbagcabe su
iYZaZZXZbean*
iYZaZaXZbeans
hcZaaYVZbeca*
gcZaaYWZbecause
dYaaZadXbedr*
eYaaYadXbedroom
WjaabZWabeer
WkZaaZUabeer*
WjZbaZVabeers
bZaaaaaabefo*
cZaaaaaabefore
ZbZXVidZbehi*
ZbZXVidZbehind
ZaaaaXfabell*
WdXgYfWYbelo*
eaYaaWViben
ZUXaadkXbenh
bYXbbXfabenh vien
eYaaaZZabeo
VYdaaYhZbep
YXaaaYiZbest
WlXaaYYZbett*
WlWbaYYZbetta
dbaaaZXabetw*
dbaaaZXabetween
fdZYYdRcbi
dZZaacYabi $
bgeZZXWYbia
fZeaaZTabia $
dXYaaXfabich
hYYabZXabich $
XnXaYZWbbida
ghXaZZXVbien
eVaaaZcZbien #
ZiXaaZYabien $
WYYbbjWabieu
ddZZZXfXbig
iZZbaaVYbig @buying
hYabaaXYbig @shops and brands
iZabaaVZbig shop
dVaaaeZabike
iYZZaYbXbill
iYZaaZXZbill $
cYaaZZdZbill*
caaaaaZZbills
daaaaaZZbills $
kXYaaYVabim
dZZaaZZabim merries
YVYZZehabin
XfYbabYabing*
XgYbabXabingo
YgaaaZXabingo $
iVYZZWfZbinh
eWZaaYdZbinh $
ZWZaafeYbirc*
ZWZaZfdYbirch
UeVZYhcabirt*
VfZZYgZabirthday
ZdabYcWabirthday $
XWbbbgYabirthday card
bbYfZYbXbit
YZalXZYYbitc*
YZakYZZYbitcoin
YZaaaeZabiếu
YfYaaaZabiển
feWYYcZYblac*
iXYaZdVZblack
YYXbaZiZbloc*
YYWbaaiZblock
mYWaaZWZbloo*
iZWbbZXablood
caaaaaZablood @health and units
dZaaaaZablood pressure
YdYZaYfZblue
cYbXkcYTbo
fZaaaaXabo #
hXhaXaZUbo $
XZZaXgcabo me
XZabZgXabo thung
XaabaYhXboa
aZaaaYfXboa $
WhWZZYfZboar*
XjWaZZZaboard
UoXZYXcYboat
UcZaZYiaboat $
aaaaaagVboc
TdeaaVjWboi
YcVbbaeaboi #
YZZbaZgYboil*
YidZZcSYbong
YegaaZUZbong #
acWaagWabong $
VXZZZYqWbonu*
WYZZZYqWbonus
ZaaaaXgYbonus $
UahYYbYdbook
VYdaaVefbook $
VhiYXWYbbook*
XdXZZZdcbooking
aXZbbagYbooking fee
WcjaZYWabooks
gZeYXdWXboot*
WYfaaZcabootcamp
jbWZZdUYboots
XYaaaehVboss
YYaaadfWboss $
dYZaYXfabot
cZVXXfXhboth
XcXZZWlYbott*
edYZaXaZbottle
VcXhYbdXboug*
UcXhYcdXbought
ZZZeaZbabought #
XdaaaXdZbowl*
XcabbXdZbowling
VeXYZhbYbox
ZYaZaYhZbox $
hUYZYgZYboxe*
gUYZYgaYboxes
WYdaadVfboy
cWkbaYVZboys
cagbbXVZboys $
daaZaZYbbp
lYXbaWXabrac*
YXaaaafabrai*
ZXaaaaeabraids
hWYaaZbZbrea*
gXZaaZbZbread
iYZaaaWZbread $
YcabbVhXbrid*
aVabbYiXbride
ZaaaaZcabrides
fZaaaaYZbroa*
fZaaaaYZbroadband
XYcaZhWabrot*
ZZcaZeXabrother
WXYZZYfibrou*
WYYZZYehbrought
YZZhYacXbtc
fXdaaXXabu
hYYbbXbXbua
bZZaaZdZbua nay
VjYaXfXXbuck*
YYbaWgcabucket
iZZaaYWabui
VZZaacebbuil*
YZaaacXdbuilding
nUZaaYWabun
fZaaaaXabun $
hZZaZYXbbun bo
hWaaaaXabun ca
haZaaaVabun cha
fZaaaaXabun dau
fYZaaZZabun mam
gZaaaZXZbun rieu
aWgZaXeXbuoi
iZXaaaWZbuoi #
RXiaaahYbuoi $
hWZaaXcaburg*
eWYaaXeaburger
pTUbYdWabus
iWaaaZWabus $
fXaaaaXabus pass
gYZbaZXabus to
UWZZZggZbusk*
WifaZWbWbut
jXabbWWZbutc*
hZZbbXWZbutcher
hiYZaXVXbuy
kWZbaaWZbuyt
dZaaaaZZbuyt so
gXaaaaYabuýt
cWcZZXfYbuổi
abZZYYhYby
WZaaaZhZby @times and dates
WZaaaZhZby noon
edZaZbVYby the
dbYZbZbYbà
YXWabZjZbài
cZaaadWabàn
Zaaaabbabác
ZXYaabfabán
hVZaaZbabánh
ZZYaaZfZbáo
dZaaaaYabát
ZYaZcadYbé
ZZZaYbcabê
XaaaaaZebên
cZbaaZXabìa
fXZaZYcabình
hZZaZZYabò
faabZaWabó
XgZaaaXabóng
aXdaadXabông
hYaaaYXabún
YabaaZfYbút
ZadaaZaabơi
dWYaaddXbạn
dZcaaZYZbản
aZdaaaZZbảng
fYYaZZbZbảo
fYaaaZYabầu
ccZaaXbabắp
XYiaaYVdbằng
gYZaaZYZbến
WZeaaaaZbếp
eZZaaZZabỉm
bdZZaZXcbị
dZaaaZZabịch
YdXYgbYabỏ
baZaWXhabố
VYfbaZdZbộ
faabZZWabột
bZaaaZeYbữa
YbXYZhcYc
gbXYZXeYca
fWaaaZaaca #
eVZaaZdaca $
YaYabZhXca .
eYYabXcbca @times and dates
dZZaaXcaca chua
eWaaaYbaca dem
eZYWYXcfca phe
iWabbYWaca thu
ZXYabZgbca tuan
WiYaYYeZcabi*
VjXaYYeYcabin
gbYZZZbXcafe
XZaaaafXcafe on
adZYYYgZcai
hVWZaYaecai $
UaYbbYjacai @clothes and shoes
ZdYZZZdacai @household things
UYaaaakYcai @receiving money
aaYaZebYcake
aXZbZXkWcall
iXZbaZYZcall*
hYbbaZXXcalp*
hYaaaZYYcalpol
beVXZceZcam
bXabaXdacam #
cXZXaZfbcam $
XZcYXVfhcame
XXYZaYidcame in
YaYaaZgYcame through
TbdaZYZgcame to
XXZaZhbacamp
ggXaZZWXcamp*
haXYZZeWcan
gYZaaZZZcan #
hVYaaXeZcan $
bcaaZdWZcan you
bUWbaeeacand*
dWYaaYeacandles
lVbYZaYXcanh
gZYabYXbcanx*
hZYabXYbcanxi
gWVaZbiWcao
hZaaaZWacao lau
WbkZaWbXcap
aZaaaZeZcap $
YgXbaZYacap treo
SeXYjTkXcar
kceXUcTYcard
ddhZYYTZcard $
cdZZVdZacard .
fYaaaaYacard top
ifZbYYSZcard*
ZgZbZZWbcards
gZZaaZZYcare
fXYaZYdacare*
YdZZacbZcaro*
XdZZabbZcarol
XYZaaZgZcars
XZZaaafZcars $
ahXZaWeYcart*
YYaaZecacase
VWYaZVnecash
ZYZZaXlYcash .
YZZaaZgZcash in
eUYabWlWcat
eZYZaZcZcat #
XeXZZXjZcate*
fcaYYeVXcau
XecZZfVZcau $
XhZbaZXacau long
XZYaaYeecaug*
XZYaaYeecaught
XZZaaYeecaught @repairs and services
XZZaaYedcaught up
ZSWaaglWcay
WVabcZlXcay thue
aYZaaYjVcent*
dYaaZZdYcentre
iYYaZYbZcha
dZaaaaYacha ca
gbXXaYcZchai
fdZaaZUachai $
dXfaYYaYchai*
dYZaZYdZchair
fYZbZZaZchair $
bXaZaaeYchan
dcXYXXcechan*
ddXZZXVgchange
gXaaagRachao
gYaaaZYachao luon
edUZYchTchar*
hVYZaXgYcharging
XXZaafbacharity
UdaaZlTZchau
WYZbajYachau $
edUaaXeXchay
YfXaZYeYchay #
VZaaZZiachay grab
YaaaaaeYchay xe
gYXaaZbache
cdZaaYZZchea*
ceZaaYZYcheap
TWVaabhichec*
UXXaabeicheck
VXXaadhbcheck $
bZaaaZcachee*
eZaaaaYacheese
YZhbaZYachem
YZhbaZYachem @school and books
hXaaaaWachem*
gXaaaZWachemist
hXaaaaWZchemist $
bYYZZeeXcheq*
bYZaZebXcheque
ddWaZXdYches*
XeWbaZfZchess
ZUeeaUecchi
WaXZaeeachi $
aaZfXaaYchi quy
cgYXZWdachia
gYaaZacVchia #
YeYaaadXchia $
YVYZbYkachia moi
XgaaaZZYchia ra
fcaaaYWYchia tien
gWYaaXeZchic*
eYYaaXeZchich
bZYaaYfZchich ngua
iXZaaaVachicken
hXZaabWachicken $
aZXaYbhZchie*
dbXaYbbZchieu
XYaaaddachieu $
WWebgVdachil*
bYeaZXdYchin*
XZXaZgdZchip*
ebZaZbWachiều
ZZYYaccdcho
haVYZZgVcho $
XVZbZbjYcho ba
cUfZgWcXcho be
fZabaXZZcho ca
ZgfZaWVacho cai
bYXZagYacho chau
aaZaaWjXcho chi
ZYZZaceYcho co
gheXeOXXcho con
YXZaYhaacho di
UXebZfaacho em
dYaaaabYcho hang
VXabaZlYcho khach
dgaaXWYacho khoan
ZVYabmXWcho me
XZabaXcdcho muon
fYZaeXWacho na
VZabaXfdcho nguoi
ZZaaYiXacho tang
cWebZccUcho thang
WZaabYhZcho them
UYZcbZVncho thue
eWedXZbXcho vao
UkYgXVYachoi
WhXaZgYYchoi*
WiXaYgYYchoir
cZXZaeZYchon*
cZYZaeaYchong
VZZZaaiZchot
VbXZffZZchri*
XXabaZgachristening
XXabaafachristening $
WcYZfhVZchristmas
cXYaZbiUchu
daZaZcXZchu khong
UaabbYjXchu nha
WYYbbYkZchu nhat
kaaaaYUXchu tro
dWYaZkWZchua
dYZaaZcachua $
eWXbbYfXchuc
fUffZXaVchun*
fUffZXaVchung
XaigYaUXchung chi
haTZbbbZchung cu
YWZbaZiachuo*
aYZaaaeachuoi
aYZaaadachuoi $
WXabaaiachuong
WXabaaiachuong #
dXWaZXjZchup
YWZaZgeYchur*
YWaaZfdYchurch
YXXZcafcchuy*
YYXabYgcchuyen
dWYfWYeZchuyen $
VYabaYjZchuyen can
dWYXdbeXchuyen khoan
fadaZYWZchuyen qua
ZZZZffXYchuyen sang
WZaaaahYchuyến
bbWcaZacchuyển
cYZaadXacháo
XYaaaiXacháu
eaZaaaYachè
aZaaaZcachích
bXZZZdcZchó
YZZaahWachùa
YeZdYYZachơi
baaaaaaachưa
bdVaaZdYchạy
baZaaabachả
ZZcdccWXchỉ
ZYZZZXfdchị
Xaaaaaeachốt
YaaaaZfZchở
fWZaaYacchợ
dZaaaaYachục
aYYaaYhZchụp
eZZaaZbYchủ
baaaaaaZchứ
YZaaaZeZchức
YaddaaXYchứng
ZZaaaafYchữ
XjZaaZXacide*
WiabaYXacine*
WiabaYXacinema
XhaaaaXacinema $
bhYZZXaYcity
fYWbaWfYck
ZZaaaXhYck $
ZfdZZUeXclas*
adeZZVcYclass
YXgaaYbaclass #
dgYZZWbZclass $
cSXaZWmdclea*
dXaaZZgXclean
YaaaZaeYclean #
WYZaaahacleaned
TYXaaXjhcleared
ZaaaaZWgcleared $
cYaaZYfWclie*
YYabaYjXclient
ZaaaaafWclient paid
faaaaaYXclients
VdWZYamWclos*
XeXaaZfYclose
XcXaaZgZclose $
XYZbZXkXclosed
VhZabXeYclub
fhVaaZVZcn
URYgYeefco
XZdZaXfaco #
YbXXZcagco $
YZZaadbZco @health and units
XaZZbZlVco dau
WYVabjeYco giao
XYaabYiYco huong
aaZhbXYZco phieu
VZaZbYTpco tuc
YgYbYXcacoac*
ZiabXYVbcoach
ZiaabWdUcoc
gZYZYbbYcoff*
gaZaacTZcoffee
gWaaaaYacoffee $
ddTaadcYcoi
UVdYejdVcoll*
XbYZZVmZcollected
aeaaaUdZcollected $
XXZbZmWZcollection
aaaaadZZcollection for
XYdagVaacollege
nYWaaVYacom
iWXZZXadcom $
gYaaaaWacom ga
gXaaaaYacom hen
daaaaZYacom hop
gYZaaaXacom tam
XZZaaZhZcom trua
ibaaaWWacom tu
YZaaaaeYcom van
YaabWajWcome
bUdYYXhccomm*
XYYaaaiZcommission
VXYaaalYcommission $
ieeYaXUVcomp*
XefYaabWcon
bYZaZaeacon #
ggaZePXacon $
YYdaZWfacon .
gaZaZZWacon ca
YaZaaWhYcon lai
XjZbaZVaconc*
XiZbaZWaconcert
YfabaaWaconcert $
ZeaaaaXaconcert ticket
eYXaaZWfcond*
eZXaaZWfcondo
UcWYZbfecong
cYZaaZYecong #
TYZbbXoYcong $
ZZZbZhWacong duc
bXZaaYfZcong tac
chXZbYXacong truong
dZaaaYdXcong ty
kWYZYXeYcons*
YXaaZYjZconservatory
TbfkgYTVcont*
YZYaaagZcontract
VeUlhZTWcontribution
ZYYnWYYacontribution $
ZZaaaadZcook*
iYZaaYYacopa*
jYZaaYXacopay
fZZaaYYacopay $
bdZaZYbZcorn*
bdZaaYZZcorner
iYaabaVZcos
jXYaaZZYcost*
jXaaaaXYcostco
fYZaZWdYcoug*
efVZYXeYcoun*
fVXaaYgZcouncil
jXXaaZXZcouncil @insurance taxes and fees
jXXbbZXZcouncil tax
dVXVXYejcoup*
XXYaaYgecouple
VelYZVbXcour*
XWlZaWdYcourse
ZYaaaaeacourse #
XXiaaYcZcourse $
XfYaaZbacourt
XWYbZehZcous*
YXYaZdgZcousin
YXZbaecbcousins
kcWZYVeYcove*
aXYabZgacover
ddXbZVdZcovered
VZZkbZYacp
fdZZZYXacrat*
hcYZZYYZcrate
YgYaaYdWcrea*
fcZaaZVacream
ZeaaaZWacream $
eXeZZXYccred*
XZZZaaddcredited
YjYbbZVZcrew
VZXZZkcYcros*
jXZbbYZWcrow*
eXXaaeaYct
WZZabXnWcty
ZaaaaafXcty tra
bbfYYXdXcu
eXfYZdUZcu $
XaVbbYiacu @giving money
gZZaYYZacu ti
aZhYYYaacua
ZfYbaaXacua $
dbZZaYbacua @family
WZdaaZdZcua chi
bVcZZcbbcung
ZagbbYWacung $
YZaaafYacung duong
XXZabWkacuoc
bXaaaZcacuoc $
cbWYbhbUcuoi
gYYZfcYWcuoi $
bdZaaYaZcuoi tuan
eUgZaWabcuon
cVeZaWdbcuon $
XbXbaWlXcup
UXaaaXlbcupc*
XXabaYiZcust*
ZZaaaaeYcustomer
YVabaUnZcut
Xaaaaadacut .
XXZaaaiYcuts
cYaaaabacuốc
acaaaZaacuối
bZaaaZbacuốn
baYaZeYacà
feYaaYVacá
cYZZZZebcái
bYaaaacYcát
cXZZbZfZcân
aXZaZdcZcây
ZbdZZZcZcòn
bZbZaYYecó
VZcaacgXcô
WaYaZbfbcông
YYZaaecacúng
cZaaaaZacăn
XcfZaYaZcũ
dYdaaZYZcơ
fZZaaYaacơm
gaWaabZZcư
cbXZaeaYcưới
aYcaaYdZcả
eZZZaaZacảm
XZcaaZeZcấp
ecZaaaYZcầu
YaaaaZfZcắt
cYfaaZWacặp
ZYZhaYUgcổ
aeZZaaXacổng
ZZZaaZdacộng
Zaaaaacacủ
gYeZZZVZcủa
XadaaadZcứng
bcWaaXdbcửa
ciYZZYYZd
YgZaaaWad $
eeXaaXbZda
ddZZaZYZda $
bZaaaabZda @giving money
cdZaZZYada @groceries
dZZaaaZada cua
iZZaaZUada day
ZdaaaaYZda lat
WYgZbZaadac
WYZbZdgYdad
WYabZbgadad $
XXYaYhdadads
beYXfbXWdai
ZabahXYZdai han
YahabYXadai ly
dYXZYedXdai te
UUUbcgjZdam
cZZaacZadam $
WVZaZifYdam cuoi
YdcZYWgYdan
bacaaaYadan $
eZaaaZYadan @people and firms that pay
XWYbabiZdan @travel
eYaaaZYadan khach
XWYbabjYdan tour
beXWiWaYdanh
gYZaaaXadanh rang
UffYXUdddao
abaZWbZedao han
WeYZdfXYdap
bSdUfedZdat
VaYaaZdfdat #
gXVVifWYdat $
fhXaZXXXdate
gYdcYUcXdau
bYYaaadYdau #
iYWYaXgXdau $
cZaaaabadau .
baaaaaZadau nanh
YYaiYZZZdau tu
YejZYWYXdaug*
cWeaZaaZdaughter
XhjaYVXYdaughters
ZeUZacfXday
bXZaaYfZday #
dXXaZgbWday $
eYZaZZdZday .
daaaaaYaday binh
WZYbaYiaday kem
YdaaaZZaday off
XaeaaZbaday them
hWfZXXZadays
XeZaaacYdays $
jUeaZYZXdays .
TVYaeWoZdc
UXZbaWnadc $
TXgZgYYcde
YaaXjZYZde danh
gXZZaYdXdeal
XWabYXkadeal*
lVXZYYfYdece*
XWZbbajXdeli*
VZabbaiXdeliveroo
eZaaaaXadelivery
deXZZVgWdem
VUZabaladem #
ZjXZZXeWdem $
fYZaZYcaden
fYZZZYbaden $
dWaaaWbfdent*
gWZaaWXfdentist
gZaabYYZdentist $
TfYafYjTdepo*
TfYafWlTdeposit
UaYaeZhXdeposit $
YZaaaafXdeposit from
YYXbaagZdete*
XYXbaaiZdetention
fdZYYaZYdi
bYeZYdUddi .
ZZZaadbadi @giving money
iaYabYWYdi @places
VaaaaZhYdi @repairs and services
mVabaYTadi cho
VhaaaZaadi choi
gYgbaXVYdi hoc
aZYaaVhZdi kham
iZZaaZVadi lam
gXZaaYbZdia
kWZaaXYZdiap*
gYZaaYaadiapers
WdTYZehZdich
XYWabZibdich #
VXZbZWnZdid
YZaaaadZdid #
TYaaaZlZdid $
YWaabYhadid a
YXabZafadid the
dXXaaYhZdiem
iYYaaXYbdien
jYabbaVWdien $
faZbaXfVdien cho
gZaaaaWYdien nuoc
iaYaabVXdien thang
dYYaaYfZdien thoai
iVZaZZcYdies*
iWZaZZcYdiesel
mYaaaaSYdiesel $
fZaaaZXadiesel to
VYZaafeZdieu
lXXZZhTXdinh
aZZaahWZdinh $
fcXZZaZYdinn*
ccZZZZbZdinner
YYZbZagZdire*
YYZbZagZdirect
XYZbZahZdirect @rent and housing
XYabZagZdirect deposit
YXXXYZcmdist*
YYZXYaYodistribution
XYZXYaYndistribution $
aZZaaZdZdistrict
UgaVYaWldivi*
ZaaWZaXkdividend
YaaVZbWkdividend $
ZabWYbXidividends
ZabXZbYgdividends $
gaZbYZbWdo
dbZZZZZZdo #
daVaZdaZdo $
dUZZaceZdo .
fWeabZTbdo an
ZZZZZcfXdo la
iZaaaYWZdo xang
VaaaaZiZdoan*
WaaaaZiYdoanh
ZZXbaWjZdoc
eaaaaXZadoc duong
hYabbXXZdoct*
hYabbXXZdoctor
dVYbaYgZdog
bXZaaZfZdogs
ZcXYaefUdoi
TdYaZYkZdoi $
lXaaaXTbdoi binh
edaaaXWadoi qua
hWYabYbadoll*
ZZZaaaeadollar
hWaabYWadollars
fWYaaXhWdon
eYYZaZcadon $
VWabaajYdon nha
VfWYYfeYdona*
XfYZZTkZdonate
ZZabZeYadonated
WeZZajTadonation
XXaaaiXadonation $
YVefVdgUdone
ZXWZXghZdone $
bXfaaVabdone .
eWhZYVXedong
gXTbbZhWdong #
aXiZaYSgdong $
bZYaZaZfdong .
ZagbaaYWdong hoc
fbZabXYZdong nghiep
VZhbbYcYdong phuc
XZZaaeWfdong quy
eZiaZUSddong tien
cgYhYYWWdont
YhZZbZYZdont @asking
WfYbadbXdoor
XfZaZdXadoor $
VXbbbXkZdoor*
cYaaZWebdot
cYaaZWeadot #
ddXaaZbYdoub*
ffXaaZWYdouble
dZXZXcgYdown
VWaZaXcldown*
WeXbaVfbdrea*
gYXZaVeadres*
XaaaaVhbdress
VhZaZYeYdrin*
YYbbaYgYdrink
XiZbaaVadrinks
XiabaZWadrinks $
TggYXWgXdriv*
VjXaZYeZdrive
YXXbaYlZdriveway
ZZhaaaUadriving
fdZaZbVYdrop*
fYaabZZYdrops
gYdaaZXXdry
RiYZaVbhdu
XfZaaZacdu $
YbaaaacZdu lich
abWZYbfadua
YcWZZWfddua $
kYaaZYXadua vo
aXhZYeYYduc
ZaabagWaduc $
ZahZYcWZduc .
ZZZaaYgZdude
fbcXYVZddung
UXbaaWldduoc
UZZaaaiZduoc #
SWbaaYjfduoc $
XYaaabiYduoc chia
WaZaaagYduoc tra
cXWaZgdXduon*
bXXaZgeYduong
ZaaaeZaZdài
ZaaZeaZZdành
eZaaaZXadày
aYZaaZeadán
YdYaaZfXdâu
YfaaaZYadù
ZZaaacZadường
eaaaaZXadạ
aYYaaaeZdạy
gbYaaaWadầu
aZZaaadZdẫn
abXYZceZdịch
YZaaaaeZdọn
ZafaaYYadục
abZaaUfae
YeUXbffWeach
ZXWYYaoZeach .
WgYbaZaaeach for
bWfaZYZaearl*
bWgaZYZaearly
XZZbbahYearn*
YZXaaagaearned
YZXaaafaearned $
XclYYYXZeduc*
XcmXYYYaeducation
YZkaZXYaeducation .
eWYaaWhaeggs
fXXaaadaeggs $
gYaZZdWYelec*
hYaaaaXZelectric
dZaaaaYZelectric $
eZaZZfWZelectricity
eZaaaZZZelectricity $
eaaaZaZZelectricity token
dUeZYedVem
gWYaadYZem $
XWhaaXZeendg*
XWgaaXZeendgame
XZibaZWZengl*
XZibaZXZenglish
XZibaZWZenglish @school and books
XlYcaYTaentr*
XlYcaZTaentry
YiZbbZVaentry $
YZVaZlYaenve*
ZaUaZkYaenvelope
XZWaagcZenvelope $
ZaXaZiWbenvelope for
ZZYjVZXeetf
UYaYYamaetsy
XYabZagZetsy deposit
gcaabZWXeven
caaaaaZaeven .
VfaaZYfYeven*
WgbbZYbYevening
YYZaZahZevenings
eXXZhZXZever*
XYYaiaZZevery
WXiZZWhYexam
WYlaaYWaexam $
YZgbbZYZexam fee
XYhaaZaZexce*
YZgaaZZZexcel
aUXbaVjgextr*
aUWbaWigextra
eYZbaWdYextra $
ZZaaaZeZextra .
VZaaaajXextra @times and dates
ZXaaaafZextra @work done for others
ZaaaaacZextra shift
kYWbbZWaeye
edYaaZYZf
WgeaaUaafair
YdfZaYXafair $
agZbYUfYfami*
dfZaYVbYfamily
gWabaXZbfamily $
dYadZYWdfarm
VZYbbhaafath*
ZZXaacdZfather
XaZaaZYgfd
YdeYXXadfee
UahYXaadfee $
YYYbbYbffee from
WbhZYfaUfees
cWTbabkXfees $
VWfbbhWZfees for
fWZaaZdYfell*
XgbbZaWaferr*
YgbbZaWaferry
YfabZaXaferry $
ecZaZZYYfest*
ecZaZZYYfestival
jWZZaeVYfill*
jWZZaeVYfilled
iXZaaZYZfilled the
fZaabaXafilled up
WiabaaXYfilm
XeaaaaaZfilm $
YiZfXUcWfina*
XkYaaXZZfinal
eXZaaXgYfinally
ZYdfYZYZfinancial
ZZbgZZYZfinancial freedom
XagZZYdZfini*
ZefZXWcZfirs*
ZeeYXZaZfirst
ZadaaaZZfirst @giving money
WdaaaZdZfirst @times and dates
YYdaaadYfirst @wages and income
YWgbaZYafirst aid
kWYabZWafish
dhWaaXXZfish*
YkZZZYXZfive
ZXYbbZgafixe*
ZXYabZfafixed
YZZaaYfaflas*
ZZZaaYfaflash
aVZaXXdjflat
aaZaaaVfflat #
fWabYYiTflat $
WiZbZZXaflig*
ZYaaXgbZfloo*
fYaaaaXaflou*
gYaaaaXaflour
YZYbZiWbflow*
XZYbZjXbflowers
YYabafXaflowers for
gTYaYfaZfood
WYbbZiWafood bank
kcXZYVcYfoot*
gYYaZXcafootball
aZZXbfaZfor
cceYWUbdfor #
bVZaZkWafor @family
YbYaZdZcfor @feelings and greetings
XWZbbYjZfor @friends and flatmates
XYaaaZfZfor @meals and snacks
VYabaefYfor @people and firms that pay
cedaZYWZfor @places
WXeaZdUhfor @school and books
fbYeWUZefor @times and dates
ceYaaYYZfor @work done for others
bUYXhVjYfor a
WgXbaXgZfor an
cdXbaXaZfor both
gaZaaZWafor gen
YXZaadeZfor her
YaYaZdZdfor his
XXabbbiXfor last
YjfZYTdVfor me
VXYaaYlafor mrs
YWabbgZafor mum
SfZYcfaafor my
fYZZZYYdfor october
cgXaZZVbfor once
bcYYdbaXfor the
aXZgaXVgfor this
gXZaaYeWfor three
ZeYbaYgVfor two
fVYaaYgYforg*
hXZaaYYaform*
hXZaaYYaformula
fZYaaZdYfort*
fbWZZYeYfour
dZWgZYWefpt
cVZgZZWefpt $
jWYZYYeYfree
YYafYYfZfree*
ZYcgZZYZfreedom
ZYcfYZYZfreedom .
ZaXZZZgafreelance
aUYaaYlXfrid*
YVZbaZmXfriday
VdYaaadZfrie*
VdYaadbZfriends
WWSYXakmfrom
XYXbbZZhfrom #
YYZaaZagfrom @places
WXYaYdfefrom my
ZWXaYWhhfrom the
fVZaaZdZfron*
XWabaYiafront
lVZaZZWZfuel
jWZaaaXZfuel $
faZaaZXafuel for
XeXZZVmXfull
YXaaaXhbfull set
XjbZaZVafun
TTVjngSafund
WXXYkhWYfund $
XWYicgVXfund .
gWXaYfZZfune*
eWXaYgZZfuneral
kZZaaYVZg
haZaaZWZg $
dbYaZXdZga
XXaabZgaga #
ZYZaaZgZga $
gZZaaaWaga ran
jWZbaZWaga ta
eYaaaaXaga xoi
fUVZYZlYgac
bZZaaacZgall*
cZaaaaZagallon
WiXZZZcYgame
XfaZZabagame $
YaZaaadagame*
YZZaaaeagames
YZZaaaeagames $
pVYaaZTbgao
gZYbZZZbgao #
eZaZaZYagao st
hXYbbYZZgap
UcaaZYYjgara*
TbaaYYZkgarage
WYbbbaYhgarage $
XbZaaXcegard*
XaZaaXcegarden
jXaaabXWgas
eZaaaaXagas #
jYabaYVZgas $
baaaaaZZgas and
UXXbbXmbgate
VXWabfiYgau
aWTaVeeigave
dcZZZbcWgave $
WYabZTejgave me
XWabbhZagave the
iYYabaWagb
hYYaaaXagb $
iXZaaYZXgel
gaZaaZWagen
YWfaaZgXgerm*
ZYeaaYfWgerman
ibabaVXZget
iVbbaWYaget #
beVYZgZXghe
eVWXhfaWghi
aaaaadWaghé
ZaWdYjbVgia
YYYhadXZgia #
TbWbbXnYgia su
VhmXWVbWgiai
cddYaYaWgiam
WiabbYZXgian*
WiabbZZXgiang
VXhYZfbYgiao
ZajaZWXagiao duc
YZiZaYYagiao trinh
ZXaaaZhZgiat
fXaaaZaZgiat #
hfZZZWXYgiay
VeXaZjYYgift
WWYbbjXbgift $
WiYbbTfZgift card
YXabajVagift for
eiXYYYYYgig
ieZYaYTZgig $
VdVZciaXgio
YfaaaZZagio $
TZYbbYoVgioi
WZabbZgYgioi thieu
YVXbabjagirl
WdZaaXfZgirl*
WcZaaYfagirls
XdZaaYdagirls $
aYYZYbecgiu
aYYaYXdfgiu xe
faZeYaWYgiup
YUaaZkeVgive
YWaaZmVagive .
VaaaaYiYgive me
ebYZaYbZgiày
bbaeaXXZgiá
XZfZaXdagiáo
dbaaabXagiúp
YbhZZYaYgiải
acbZaZbYgiảm
YYaaaaeagiặt
aaaabcXagiỗ
VaabaahXgiới
XaXabagZgiờ
gaaaZdXWgiữ
gcXaZXaZglas*
jXXaaYaZglasses
jdYaaXUaglov*
heYaaXUagloves
iXYaaYXagloves $
ffYXfWXXgo
dYaaaaZago $
bfabaYVago .
ahaZYaYYgoes
iZVZZdaXgoi
fYUaaZfYgoi #
jXaabYWagoi $
XcYaaYgagolf
VkXZYXfZgone
WcZZZZgZgone $
dUiaaVdYgood
XYddXkPdgop
YfZaaeVYgop $
YaZeZZXegop von
feZZYbXXgot
ZdZaaaYagot #
SUYbaeidgot $
daYaaZbZgot me
cYaaaZeYgot my
XYaabZkWgot paid
aUZZaZkYgrab
XXcaYhaYgrad*
XYeabZdYgrade
aaYaZhWagraduation
QcVYWkefgran*
ZXbbagXYgrandson
WgYaahWXgrea*
WgYaahWXgreat
cXZaaZfYgree*
nWWaacUYgroc*
jXXaacWZgroceries
gYYaaYZbgroceries .
XWeaZXjZgroo*
cdUZXXfcgrou*
efWaZXYcground
WYYbZZkZgroup
WaXbaYVmgues*
XaaaaYbeguests
WTUaejcdgui
cWWgUbiXgui $
WZZbZpUYgui me
ZbbWjaaUgui tiet
laabaWUYgui xe
XYfZZZeXguid*
XZfZZZdYguide
XYfZZZfXguide $
XZgaZZdXguit*
XZgaZZcXguitar
fZaaaaXagung
fZaaaaXagung $
VWZYZefeguy
XXZbbZhZguys
dWYaaYjXgym
hbZaaZVagà
bcYZaYcZgói
ZcbbZfVYgóp
hZYaaZXagạo
XYZaaddagấu
aXZbcZcZgửi
cadZZXdXh
jWYaZYYbh #
ZfVaZadZh $
XaYaaafZh @receiving money
jXZabbSbh @times and dates
XaYaaaeZh duoc
jXZabbSbh sang
leTZZcWWha
hRYaadcYhad
XWYbbYjahad $
ZZXaZVhehai
XXZaaZedhai @health and units
fVYaaXgZhair*
jXZaaYYZhaircut
WYaaaagahaircuts
jbYZYVeXhalf
YXYaaYfehalf @times and dates
ZXYaaZgahalf day
iXZbaXdVhalf of
dfYZaXaXhall
eeYZaXZYhall $
kWZbaYYZham
cVXbfWdchan
ZaZccacXhan #
ZaaZgYZZhan .
aaaZWaZghan lai
ZeZXcacXhand
XebagXVZhand $
cVZaWdfZhand .
VXZbaYmXhand*
dbXZaUcdhang
jWZaaZYahang $
SZZaaYfghang tra
bYYbaZeZhang xom
YcgZYWeXhanh
iZYaaZVahanh $
bWZaajVZhann*
aVXaYkcYharo*
bVXaZjcZharolds
aXabaYdahas
WbZaZUkahat
WZaaZVjbhat dam
aeXaacZYhave
cbUYXdfZhe
YeaaZeWahe @asking
YYbbaWfche @giving money
YYbbaWbehe gave
YdXZYYiZhead
ZUYZZalahead .
XYXaaaiahead*
YZXaaagaheads
fZYaaaZZheal*
eZZaaaZZhealth
fYZaaaZZhealth @insurance taxes and fees
fYZaaaZZhealth insurance
XYaaZeYfheat*
XZaaZdXfheating
eaaaaaYZheating oil
XWYaachZhelp*
YWYaabgZhelped
WXabbYkXhem
bgZaZZSehen
hWaaaaXahen $
cTYZZXjehend*
aXXYicbXheo
bYZaZZdaheo #
YaYYiZYaheo $
YbZZfeXYheo dat
ZTUZZjjZher
VYZZZheZher $
YZaaaZbcher @rent and housing
bZYaaZZehere
UeZaaZfZhet
cYcaZfUahi
kWXadZYXhiem
baaacZZahiem $
ZcYaaZeZhinh
XjWbbaVahire
XfZbbaXahire $
SYXaZgbhhis
ViYZYXiXhit
ZZaaaaeZhit $
hZZaZZXahiểm
ahTZZfcWho
iWZaaWdZho #
ZZXaaecaho $
YZaaaZeZho @giving money
gTZbZeWbho cho
bYeZYbdWhoa
cVcaagVZhoa #
eYeaZWaZhoa $
WYZbbWmZhoa hong
XZYaaYhahoan*
XZYaaYiahoang
UUpadaZWhoc
YaiabYVZhoc @times and dates
YZaaiXXbhoc cho
ZaeaaYYahoc dan
ZYjZZZYahoc hanh
WaibZXZahoc phi
ZZfaaZYahoc thac
XbkabYTbhoc them
ZahaaXWahoc tieng
YZibaYWahoc ve
YdfZYcaXhoi
VWXaiXedholi*
WWYahXddholiday
ZZabYafYholiday pay
YeaaaVhXhom
cXZaaafXhom nay
cfYaaVaZhom qua
cTXaaieWhome
XWYbbhcYhome $
VaaaahYZhome to
WgZaZeaWhome*
aZabaeVbhomeless
ZZabafWbhomeless guy
XdYaZYhZhone*
TXYZadlYhong
XZaZbgYahong $
iXWZaacZhop
iZZbbYVahop #
dZZaaYbahop $
jZZaaVXahop sua
XiYaZfUZhors*
YXZaZfdahosp*
YZYaZbgahospital
efYbZZWYhost*
gfYbZZVYhostel
eeZbbYVZhot
fZaaaZYahot vit
fbXaYYeWhote*
faXaYYfXhotel
VeZbaacahotel $
TigbZWbXhour
WefaZWaZhour $
ZeZaaaXZhour .
TZYaaZmYhour*
TZXbaZnYhours
WXZaaZkZhours $
ZZYaaaeahours .
ZXaaaaeahours at
dWYZhUbchous*
dWYZhVachouse
fZaaZaYYhouse $
fYbaZXbYhouse .
WaaafaVfhouse in
WYaaaagZhouses
WcZabZeZhoà
ZaZaaadahoàng
fZbaaZWahoá
WYXnaYVchpg
YZYjbZXZhpg gia
fWgaaXZXhr
UchZYYgXhrs
VchaZZbYhrs $
lbXaaXVZhu
hYaaaZWahu tieu
WiXabXcZhue
XeZaZZeYhull
eZYaaabZhund*
XYZbZdhXhung
WlXZaaaXhuon*
WlXZZabXhuong
bWZZacfYhuong $
XkaaaYWZhuong thu
YZZbafZahusb*
cWYaaZhZhut
hYaaaZXZhuye*
aYaaaZeYhuyen
cZaaaaZahuyen $
gaaaaZWahuyet
XaXaafbYhuyn*
XaYaafcYhuynh
ZZaaaacZhuyện
WYWbbakYhv
eeWaZcXYhà
ZYabaZgYhàn
bYYaaZdchàng
bZdZZYcahành
YaaaaadZhái
YZaaaXgahát
aaZaaacahình
ZeaaaYdXhôm
cbZaaZZahũ
ZeaaaZYahưởng
eZaaaZZahạ
cYZbdZWahạn
faZaaYaZhầm
XZaaaafYhẻm
cZaaaaZahến
YYYaabeZhọ
XXgZcabYhọc
WdaaaYeZhồ
caaaaaYahồi
WYZaabhahồng
cXaaafZWhộ
UfdaZbbYhội
fZZaaWaahộp
eZaaaaZahủ
ZgUbWeYci
bfXaabXai have
ZYaaaeZai put
ZZZbbeYai send
UjXaaYcaice
WaiZaZXaielt*
WahaaZXaielts
XYZbbaccin
ffWYdaRbin #
SbUXVdlhin $
UhWXVZeiin .
acZZZXfZin @hobbies and garden
XYabbYebin @rent and housing
hXZaaeZVin @times and dates
UfZZYbgYin a
YZZaaZgZin hand
aYZbaebYin it
eVYecUfYin my
dSUcedcain the
bdWZZhUainch
cdWZZgUainch $
fYYZZZZcinco*
gYYZZZZcincome
VaaaaaZeincome $
ZZZhVYZdinde*
ZZZhVYZeindex
YZaiVYYeindex fund
aihaaVZTinst*
behaaZVWinstalment
ZZiaaaVZinstalment $
pXXabXUYinsu*
iYZbaXXainsulin
mXYabaVYinsurance
iZXaaZYZinsurance $
cVWWXhXkinte*
VYZaaZVninterest
UYYbbaXlinterest $
YZaabYYfinterest .
ZaaZaaYeinterest on
jZbbZZYVinternet
iZabaZWXinternet $
ZaXkgWVWinto
cWYifXWWinto the
WZaaaZkWinvo*
WZaaaZjWinvoice
WZaabaiWinvoice #
iYXXbXdaipho*
iYXXbXdaiphone
jYYXbXZbiphone #
WYabaXiairon*
gScWbcabis
WYabZahYis #
YaaafZWdisa
dfdXcaVUit
chXaYWeWit .
gZYbaYZait @asking
YZYbgYZbit @times and dates
ebaaaYYZit was
WYfZedUaits
eWYZaYeajack*
eXYZaXfajacket
eXYZaXfajacket $
eYaaaZZZjam
WUaYoWeZjar
YZZaZahXjar $
aYaWlXXbjar .
WVabaXkbjars
XbZbZZfZjess
UWYbacmXjob
XZYbaYhajob $
ZaaaaYfYjob .
ZZaaaafXjob paid
hZaaaaYWjuly
aZZaaYccjune
jhYaZdRUjust
hXbZdZXYk
dVdbZYbZk #
hYZbYYYbk .
YkaaaZVZkara*
YkZaaZUZkaraoke
YhZaaaVakaraoke $
YYfaaeWake
YYabbYgZkeep
aXeaZcaZkem
XYYbaYiakem be
gYaaaaXakem danh
gdXYaZXakg
jXYaaZWakg $
UcZaaYgbkhac*
UcZaaYgakhach
bYaaaadZkhach #
XXZbaZjYkhach $
XhaaaaYXkhach san
ZWZaaZhYkhach tay
aYaaaafYkhach tip
XYaabYkVkhach tra
WWYbaZjakhai
VWYbbZkakhai truong
fYWabViYkham
feYaaYWZkhan
edXaaYbXkhan*
ecXaaYdXkhanh
VYfaaZgYkhao
fWYaZXbekhau
nZXaZXXYkho
nXaaaZRZkho $
WWmaacXYkhoa
aaeaaaXakhoa #
aaZaagVakhoa $
bdYZbaZZkhoa*
YZcaZYdakhoai
bdXZcaYakhoan
bXZZZdbckhoan $
cZZabVgYkhoi
WaaaaYfZkhoi @refunds and paybacks
WaaaaZfakhoi thoi
abYZYdZbkhon*
cbYYZcZbkhong
XcYZZeeYkhong phai
haXaaZWakhop
YXjaaYaZkhoá
cbZZaaabkhoản
ZaXaaiYakhuy*
YaXaahYakhuyen
YaXZaiYakhuyen hoc
ZaYaZfZakhuyến
WcaaaZebkhách
eYZaaYdYkhám
iYZaaaWakhô
cXZZacZbkhông
fYaaaaYakhăn
YZdaaacZkhảo
dZaaaaYakhớp
UXjYZXWiki
WaeaaadZki #
WgZaaaaZkich
ZaYbaeZakid
ZfWXgdYWkids
XcZbZVgbkids $
WZYWjZYekiem
YaaZfaXakiem #
abaWgZXbkiem $
ZaaZeZZZkiem dai
VXfaafZZkien
hWabaZWakilo
UjXaZdbYkim
XXZaaegWkinh
ZXbbZXiYkitc*
ZXbbZXjYkitchen
YeaZZeWakitt*
cgaZaXWakitty
ZaZYfZYckiệm
YZZaaYfakiện
hgWZaeTVkm
iYZbaXYaknee
cZZZYdcXko
ZWaaaZhZkoi
ZXZZYZkZkowa*
ffdYZWWXky
ZZeYaZabky #
iTWZZcdZky $
YZZcbaZbky han
aagaaZWZkì
ZZZaaZfZkính
bdXaaYbaký
ZaaaacZakế
cZbaaaWbkỳ
YddaaZYZkỹ
gXXaaZbZl
gZYaaZYal #
fZaaaaXal $
WacXXcdela
YVVZZehdla $
bYZbZWahla @wages and income
XZaaYiZZlabo*
afZbaZValac
XcaaaZdalach
XcaaaZdalach @household things
XcaaaZdalach tray
bhYbaXXalad
XWabaVpXlady
VUcaXUcqlai
eZcfZXYXlai #
WWdZZWehlai $
aaYZaaVilai gui
eZZaaaVdlai ngan
ZaZbWbXhlai tiet
abeZaYbYlai xe
ZSdZbbiXlam
eWYZaYgZlam $
VaYaaajYlam them
ZlgWXVeUlan
kVdZaZUYlan $
iWYaZYfXland*
XZaaaafZlanded
fXZaZXfYlandlord
VcXZZebelane
fWXaaeaalang
eZaaaaYalang $
XXYbbZlXlanh
ZXYbaaiYlanh $
XZZaaZfalanh cho
TaZaaZjalanh luong
YZZaaZfZlanh tien
eYXaaZcalap
kTbZYYbalapt*
jUbZYYbZlaptop
YiYaaZYalase*
XiYaaZXalaser
YiYaaZXalaser tag
eYYaZZXflast
ZdaaaaYalat
gUYaYYcdlate
lXXZZTadlau
mXYaaXXZlau $
gcYZYYUflaun*
iWaaaaZWlaundromat
ZVabbYiZlawn
fVVbbVkYlay
XYZabYjZlay #
YWWbaYmYlay $
fWZabZaZlb
ZVdZYhbXle
ZaYZafaYle #
YWgabZbYle phi
YkZbZYWZleag*
YkZbZYWZleague
UcZaaYedleas*
VWYbZieZleav*
XXZaaXkZleaves
YXabajUaleaving
ZYabafWaleaving do
hYaaYZYZlecc*
hYaaYZYZleccy
jTXaZXgZleft
YYaaZYgaleft $
XVbbaYialeft me
ZVZbaXkYlemo*
aVgYZagXlen
ZeZaaZaaleng*
qdUbTXbVlength 0
gcbXYYcWlength 1
abbYYZdalength 2
YbZYadbalength 3
YaZaXddblength 4
YUiaaVgaless*
YUebaWialesson
ZXdaaXdalesson $
YXiaaaXalessons
YabaaZcalessons $
XYjabaValeve*
YYgaaaYalevel
YYgaaaXalevel #
XXabagbZli
XXabagbZli xi
dXWaaYhZlibr*
cXWbaYhZlibrary
YbaZaahWlich
jYZaaZWZlidl
iYZaaZWZlidl $
bgYYaYbYlien
WhaZbaYalien quan
eZYaaaZZlieu
acZaZYcZlife
VWkXXkZWlife*
dbYaXYbblift
hcYZYgVWligh*
jYaaaYXZlight
gZaZaZXZlight @bills phone and internet
fZaaaZYZlight bill
dZaaaZYalike
gXWbZWfZlind*
eWZbaeaXlinh
gWXaaYeYlit
eXYaaYeYlit $
bXYaaZgalitr*
dXYaaZealitres
bYYaaZfalitres $
VUdZZjcalitt*
XVVaZieblittle
XYaabUkalive
ebXZYdbXlo
WXYZYhiYload
lXZabZVZloaf
kXYZaWZaloc
kZZZaYValoc $
VfaaaYXflock
VZbbbYTnlodg*
YZZaaYjXlogo
WXYZZYdkloi
YYYYbYkZloi $
WcXbaahXlol
gcWYhWWYlon
bbYaZZcalon #
deWbZZYalon $
gYWYgWXelong
hZaaZcUZlong $
ZUmaaUeXlop
TYfbbYfZlop #
YYdaaYcalop @hobbies and garden
WXiaZYdZlop ve
VoZbXZWZlost
YhabaYWblost $
VmabXZValost .
afZaZUeZlot
XgZZZdbXlott*
ZdZaZZfXlottery
fYZZaYeYlove*
VfYaaeYalu
YWZaaZjYlua
ZaZaaadZlua #
bXXaZdeZluc
cYYaaZealuc #
gVYZZWhYlunc*
iWaZZWeYlunch
fXaaaZaZlunch $
iXZZaWbZlunch .
iYXbbZZXlung
ZfZaaYaZluon
ZgZaaZXaluon $
dZXaaaiUluon*
dZXaaaiUluong
adYZaddUluong $
WZZaaagZluong bao
WZaaaagYluong cung
VaaaaaiWluong t
TaaaaZmWluong thang
UaaaaZiZluong tuan
XZaaZahYluong ve
edaaaZWZluot
bXaaafYalut
aXaaaiWalut $
XajaaYWZluye*
XajaaYWZluyen
ZagaaaXaluyện
bYiZZUeXly
VdhaaYXbly #
aWfZZZeZly $
YaebaYZZly hoa
aXcZYZbelà
dXdZbYbYlàm
ZbZaaabalá
WZcaaZgXlái
ZYbZaZdalâm
bZYdYYUjlãi
VZaaaZiYlãnh
aYcaaZcalên
ZZaaaaeZlì
YZYaaagalít
cYaaZZcalô
XcZaaZdalông
ZYaaaaeZlúa
bZZaabZalúc
cYdaaWdZlý
bZaaaacZlưng
eZaaaaYalươn
bbYaaafWlương
bcaaaaYalượt
Zbaaaabalạch
dYfaaZZVlại
Zaaaaacalạng
bZaaaabalạnh
ZcaaaaZalạt
bXYaaYgZlấy
YZaaaZZflầu
dZZaaaaZlắp
XaZaafaZlễ
ZZeaaaXalệ
YbaaaadYlịch
dZaaaaZalọc
eZZaaZYalốc
XfYbaZZblớn
VYgaaXealớp
XaaaZaXflời
fYaYdZXZlợn
iYXaaZYZm
fXXaaZdZm #
ZedZZbYXma
VYabbiWama $
bYeaZYaZmac
fWXZYXcgmach*
dYYaZYiWmachine
VZZaaZkYmachine $
WXabaYjZmade
VYaaaZjZmade $
bcZaZeYXmai
cbdZZcYWmam
adYaadXamam $
VYYaYjabmama
WYZaZjYbmama $
fYYZafXZmama*
gZXZZcbXman
hXabbYZXmang
ZYZaaaeamang*
ZYZaaaeamango
WWYaZegZmara*
WZYaZdgZmarathon
YVYaZegamarathon $
bYYaaagXmarc*
bZYaaagXmarch
WZYaaajYmarch $
aYWaaZiZmark*
ZZaaZZgYmarket
ZZVaaagamarking
XZjbbYWZmast*
bdXZYaVimat
ibZaZdTXmat $
XhVbaZcZmatc*
YhVbaZbZmatch
WeaaaZbZmate
WUnbaWaZmath*
WVnbaWZZmaths
XjabaWXZmati*
YjabaWXZmatinee
YaZaaZYgmatu*
YZZaaZXgmatured
aWpaaYVWmau
aacXXheTmay
bXaaaafXmay #
TdYbakWZmay $
WZZaaYiZmay ao
iZYbYYXbmay bay
YYZaaWkZmc
WcWYWefcme
YabYWcedme $
dZbZXafVme .
caaaaacXme @refunds and paybacks
ZZaaaXfYme a
caaaaacXme back
WYabZWlZme cho
ffZaaXVame con
ZabbaXgXme for
bgZZaeTZmeal
gYaaaZYameal deal
kUUaZfZZmedi*
fYZaafUamedicine
kWZbZYXameij*
jWZbZYXameiji
fWZaYdaYmen
VaYZZfgYmeo
XVZaaahamerc*
YVZaaahamerch
eZaXgZWYmerr*
dZaaaZZamerries
cZaaaZZamerries size
fYaaZZYamete*
fYaaZZXameter
mUZaaYWametr*
jWZaaZXametro
fVVZZdfZmi
gXXZZXeami $
gYaaaZWami quang
YYZaZgaami tom
cZZaaYcZmidn*
cZZaZYdZmidnight
ibYbaZTamien
fXYaaZcamien*
fWYaaZcamieng
hXZabaVbmieng $
bYZaaZgXmile*
bYZbbZdZmiles
eVYaaZgYmilk
lXZaaaTZmilk $
bXaaaZdamin
gYZaabXaminc*
gYZaabXamince
geYZZgRVmine
eWaaaeWamine $
kWaaaZWYmine @asking
bcTYZheVminh
YfYYZfZYminh $
WZYaaZhZminu*
YZZabZhXmiss
eYZZZabZmiếng
cWXiWccXmo
WZZeZXhZmo $
cZYZaYdamo @groceries
aZZaaZeamo rau
fZZaaaXamo ruot
WcZbYZdcmoi
ZhXaaacWmoi $
cYXbbZeamoi @groceries
XYYaaahZmoi @receiving money
YabcaYdZmoi @times and dates
XZXaaafcmoi dong
hZZZaYdUmoi dua
fYZaaaZZmoi dung
ZVXccefXmoi nguoi
ViZdYZVdmoi thang
aVYaebhVmom
cYYbahXYmoms
YXgaaZeXmon
YagaaZWamon $
aRVXagdgmone*
cQVXahcgmoney
YYYaYUhimoney $
XWabahcXmoney for
fWaaaZaZmong
cXfcVeXYmont*
bYecVdWbmonth
eWbZbXhVmonth $
ZcZdWgSdmonth .
XTddXfacmonthly
WWgeZYeVmonthly $
fVeYZaXcmonths
cWeaaWXemonths $
fXYaYhWZmore
cVZbZXiYmorn*
eWZbZXgYmorning
XYZbYZhZmorning $
hZaaZZYXmort*
iZaaZZXYmortgage
hZaaZZYXmortgage $
YaaZZgZamosq*
YaaZZgZamosque
cZZZYbeYmot
WaYbahYamoth*
WaZaagZamother
ZZZXdceWmove
YfaaaXYamovi*
fXZaaZaamowe*
ZYaaaaeamowed
UUYaZamdmr
VWYaZWuXmrs
VYZaaZmXmu
dZbfbbVWmua
WgWiZXYZmua #
fZXfaZWZmua chung
gYZaaZYamua con
VYdZbXiamua lai
hZZZaYYbmua sua
iZXZbZYbmua thuoc
WfddacXVmuc
hYZaaZXamuc $
XXcaYiYamuc @giving money
ZYZgdYZZmuc @savings and investments
YXcaYhYamuc cho
XgaaaZXbmuc huong
XYabaeaamug
oYYabZSYmui
jYYabaWYmui #
WVXaYkgYmum
XWYaZlZamum $
ZYZbZgXbmums
XWVaZkcamung
XYZaajVbmung cuoi
gXZaaZaamuoi
gZZaaaXamuoi $
iYWZbScemuon
gZZaaYYZmuon*
gZZaaYYZmuong
dZZaaaYamuong $
WffaaZWamuse*
VefbaZWamuseum
XgXabaZamuseum $
baaaaaaamuối
cZZaaaaamuống
ZaYZcdXcmy
cYaaZZdZmy $
WYbbaZYimy @car fuel and parts
WbdaXlWXmy @family
dWaZXagZmy @friends and flatmates
WYZZZcfcmy @people and firms that pay
lWZaaZaVmy @rent and housing
YZaccXeXmy @savings and investments
XYZYZeYgmy @school and books
ceaaaZWYmy @times and dates
VZZahaeWmy @wages and income
ZhabZWZamy @weather and sport results
eZZZZaeWmy account
dcZaaYZZmy bit
WXabZYjZmy cut
eWcaZaYamy daughter
ZYaaaaccmy old
bgXZfZZWmy own
igWaZYWYmy part
kXZaaZYWmy room
ZcaXYagYmy share
ZaZbXhYamy sister
ZYfbaXbZmy son
dZaeYYWZmyse*
daaeYZWZmyself
aYeaZYaamà
eZZaZZdWmáy
WbZaZddZmèo
fYXaZdZamì
bcYYZafWmình
ZfXYaZcamùa
hZZabaWZmũi
Yaaaaadamưa
XaYZaagZmướn
gZaabaXXmạng
fdYaacVXmất
abYZacbamấy
fZZaaZYamắm
gZaaaZXamắt
WYaaaaagmặt
ZaXaZdfXmẹ
dZaaaZZamệ
WaZaaagamổ
dcYZaYbZmỗi
fabZZXaZmột
eZYZaZaamớ
YXZZadbemới
baaaaaZamỡ
XebaacXZmục
XYYaagbamừng
bYZaaacamực
aZZcaZdXmỹ
jdYZWbXWn
WdcaZZcZn #
dZaaaaZan @refunds and paybacks
hbZaaYUan a
cZaaaZaan back
addZebTWna
WddZecVZna $
ZZaaaadanail*
ZZaaaadanails
bbbZWaacnam
fZWbZacXnam #
bXVZZdcenam $
cYYaahVanam vien
eTcZZdeWnang
caaaaaZananh
baaaaaZananh $
hkVeXUUZnap
mWYfZWVbnap $
YfaZaaYanap game
iXabbVYanapp*
iXaaaWYanappies
YXXZbghWnau
ZUaYbZhcnay
dYWbaZfYnay #
XUeXcXlZnay $
dcXZeYYZnay .
ZZaaaadZnay chay
VXYZbZkanay chia
Zaaaaadanay dc
XaaaaYhYne
XaaaaYhYne .
oXZZYXWZnece*
lYZZYXYanecessities
jXZZYYYbnecessities .
cXdaZWcZneed*
VUYaXehfneig*
XXZbaWffneighbours
jYYZaZZYnem
idWYZZaWnet
Xeaaaaaanet $
eTaaaafXnet .
XkZaaaXXnetf*
XkZaaaXXnetflix
WhZabaYanetflix $
gYUXffYZnew
iXaaaXYanew @clothes and shoes
VWZbahdanew @electronics
XUZagdfXnext
ZUZbadfZnext door
YZiabYYYnga
cYZZZYbengan
bZYaaaUingan hang
YZXZZcecngay
baXaaYcengay $
UgjYYeUXnghe
YYYdZfbYnghe*
UaZdaYhZnghen
WZZdaXhZnghen .
UZXbbgfYnghi
dbYaaXcZnghi*
aZZaaadanghiem
ecYaaXaZnghiep
cZZaaabZnghiệp
ZZdaaZbZnghề
jYZaaYXZngo
aXYaZhXengoa*
bXYaZhXdngoai
YZaaaeZangoai $
eXZaaXcangot
YaZaaYdcngoài
caZaabZangoại
iUYZZgXXngu
cYYaaYeZngua
jZaaaYUangua dai
XdbYZaZdnguo*
WdaYZcZdnguoi
XfWbbacYnguoi #
acVaabbbnguoi $
dcXZabUfnguoi .
VZabaXefnguoi ta
kWWZZbcYnguy*
kXXZaYbYnguyen
dZYaaZbanguyên
caYaaZabngày
bZaZaZbcngân
WcbZZbacngười
ZZaaaacangừa
eVVZbbcenha
WZZaaZhYnha #
gXXZcbUenha $
fdVdWcbUnha .
aaabaViXnha cho
XWZbbZkYnha co
WdaaaWfanha hang
iYZaZYWbnha thang
TfgaZWdYnhac
bWYYabcenhan
TaYaaadfnhan $
mYbbbZVTnhan hang
TaaaaamVnhan luong
TaYbaabhnhan tien
fWaWdZZcnhap
VdgZZebTnhat
XgXbbXeYnhat $
aZcaaaZanhat n
WnYabZVZnhau
adgXXZZYnhe
bgeZZXWZnhe .
fYWaZeYZnhi
dZYaaZcZnhi $
aZbZaYfXnho
eYaaabYanho $
eZaaaaXanho mat
eaZaaZYanho rang
gWdaZVbZnhom
YZZaaZhXnhua*
YZZaaZiXnhuan
YZZaaZiXnhuan but
ZaZaaZfZnhuận
bXYaaZecnhà
eZZabfUZnhân
accZZYbZnhé
XcdaZZbZnhạc
ZZWaaXfenhận
eYXXdabanhập
WceaaaZZnhật
bccaaXXanhỏ
gZdaZYWZni
SjVaZWcinigh*
SjWaaYdenight
VfZbaZVgnight $
XYaaaagYnight .
XaXZYZdhnights
WdXaZZXinights $
beYaZaZZnights .
fdYbZZVanit
feVYYdbVno
XaZYZefXno #
dYWaZdcYno $
VbdZYcgXnoi
VhYaZcYanoi $
gWhaaWXZnon
bYYaaZfZnong
YaaaaaeZnong $
jWYabaWZnood*
jWZabaWanoodles
WZaaaZgZnoon
mZcaadSRnop
maXbbWYUnop tien
YiYZaXWfnort*
fZfYYaZWnot
UZZbbYkYnot $
hXZZYbcYnote
XfZaaabXnoth*
XfZaaabXnothing
XfaaacXanothing .
biWaZXVenove*
gZZZfXZWnow
fYZaeYXZnow .
XaXaZhdZnu
gWbaaXcYnua
gZZaaaWbnua @health and units
aZaaaaeXnua @times and dates
mYYabZTanua can
iYZbaYXanua ky
aaaaaaeXnua thang
dfXZZcXYnumb*
dfXZZcXZnumber
dgXZZcWYnumber #
gbaZaWaYnuoc
afdaaaUYnuoc $
eYaaaabYnuoc .
jXaaaXWbnuoc mam
fWZaaWcanuoc ngot
WYZbaedanuoi
eZZZaYaanuon*
eZZZaYaanuong
aYdacXcYnày
ZaaaaacZnóng
WddbXWZenăm
fZWaaYdZnước
dZZaaZZanướng
gfYbZUYYnạp
bZaZaeYZnấu
dYaaadXZnằm
aZYaZZhXnốt
bXdaabYanội
iZdaabWUnộp
eZYbbYbYnợ
cZaZZZdZnửa
YaZaZcdanữ
fdaYZcYWo
abZaZZeYo #
eZXaaYcao @meals and snacks
dZYaaYcao banh
chZaaWXZoc
dfZaaWYaoc $
eYZaZXWgocto*
dYZaZYXhoctober
bbdcbXXZof
egkXXWWVof #
dfZZaaUaof @alcohol and going out
diZZYaVZof @family
iVYdZYZaof @groceries
gVZbaacYof @times and dates
UXXYafefof @wishing and planning
aaYYgZaZof my
cYadaaYZof that
ddYZYYhVof the
VXXYafcgof them
dhZZYaUZof us
afWZXceXoff
ZaaaaYdZoff $
XYZaZZiZoff the
YZZaahWaoffe*
YZZaaiWZoffering
fWZZZceWoffi*
eWZZZdeXoffice
dYZaZfZYoffice $
nXZbbWUZoil
eZaaaaYaoil #
hWZbbaWZoil $
aZVaYWnaold
ZYabaYgYold @friends and flatmates
hYaaaZVaold ones
iXYaadWYoliv*
eXWaagYYom
ZYdXXYgcon
ebXbbVdYon #
cYXZZgbYon @times and dates
WcYaaYgZon a
bhXaaXUeon my
aaaaZgWaon sunday
cYaYXZddon the
XeZaaYcZon top
XhXaZaXconce
ZhSdVcdZone
ZWZgaYdZone $
YZaaaWbgone .
fZZaaYcXone @times and dates
jXZaZdUZones
fXZbaYaaones .
WWeWffbWong
eZWaagVaong $
XZjaaXYbong @groceries
gZabaaUaong ba
XZjaaXYbong nghe
gWZaZabYonio*
fVZaaacYonions
bXZaaadZonions $
VWiZaXfZonli*
VWhZaXfZonline
ZZiaaZVaonline $
XeWaZVmXonly
YXYaZXlZonly $
YaZZZXjaop
WiWaaYeYopen
YfZaacXZoper*
YfZaaaYZopera
XUZabicYorde*
ZVZabiaXorder
bXVbZaWkot
bZYaaaXgot $
dVZZXgWfothe*
dWZZXfWfother
hVYZdcZXour
UYUWiaakout
WYWXjVYkout $
eRZaZebcout of
UdabZWiYout the
ZcZZgZZXout to
ZYaaZadaouts*
ZYaaZadaoutside
ZYaaZadaoutside the
XZYaZZgdover
dZYaaaYdover the
YVZbbakXover*
YYZaaafaovertime
WYZaaahaovertime $
dfXZfYZVown
aYZaaadZoyst*
YbZabZVjp
fdYaaZWZpack
fbWaZXfWpack*
cbaaaZZapacks
YVeaaZeapage*
YVeaaZeapages
YVeaaZeapages $
YbaZYWefpaid
XXabaahYpaid #
WXaabWdipaid $
XXgZZdeVpaid .
VfYcbYhVpaid for
XZXbaXhapaid her
gXabaaYZpaid it
WZaaaVkbpaid me
ZZaZZZZfpaid out
aXYaacfYpaid the
XaZbaabdpaid up
WiVZZacZpain*
YcYaaWhapainting
kVZYZXeZpair
faaaaZWapair*
faaaaZWapairs
jWZaaZWapane*
hfZaaWVZpant*
iYaabXWapants
dVYbZYiZpape*
dVZbZYhZpaper
hYaaZYYapara*
gYabZXYaparacetamol
fZaaZYYaparacetamol $
XdaaadYZpare*
YZbaaYgZpark
ddXaYZVgpark*
ddXaZZVfparking
hddYXWYXpart
gfeZYXUXpart $
VXaaaalYpart time
bXVYffaYpart*
YXZYYggZparty
dnVYaYUZpass
ghXaaYTZpass $
VVabZegbpass*
YXabZeabpassed
aZaaaZdZpate*
aUbZfUgbpay
XZfbaadWpay #
UYXbaXrVpay $
XZabZYiYpay day
XWYbbanVpayc*
VWXbbaoWpaycheck
XaaaaahYpaycheck $
eYcaaYZXpaym*
eYcaaYZYpayment
VWZbbadgpayo*
UXZbbadgpayout
UXZbaahbpayout $
YXZbaXkZpays
dcaaaZWapeas
YcXaaZgYpeop*
YcXbZZhYpeople
ZdYaZabapeople $
YYaaabdZpeople .
XXZaZXlaper
XYZaaZjZper @health and units
XYZaaZjZper diem
ZgZaZaaXpers*
lVZbZWaZpetr*
lWZbaYWZpetrol
kYaaaZVYpetrol $
eZabZZZapetrol for
YaXZYccdphai
cWaaaYfZphai #
YbdbXeaVphan
fZeeYYTZphan $
fXabbWaaphan em
bgZYaWbZphan minh
cYYbafXaphan t
ZXgaaZaYphap
gYeZaYXZphar*
WWXabidZphat
hZWXZXbephe
lUabaaUaphe $
cbjZZTcVphi
adeaZVZZphi $
XaYaaafaphi lop
XicbbZTZphi thi
dYXfYXYephie*
gXYaaZbaphien
ZaYfZXXfphieu
ZaZcYaZephieu $
eeYaaZVZphim
ceaZaaWaphim $
ZaZdZaYcphiếu
iUXbaXdapho
fVaaaZbapho $
hZaaaaUapho ga
fXUZZaYhphon*
mVYabXYZphone
caUZZbYiphong
gbYZaYRgphong #
adYZZXZephong $
eWabaZcXphong gym
WaabbZjUphong tro
XXgaZXYhphot*
YZiaZZbXphoto
cbUaafeUphu
UZZabZmXphu cap
XaYaafbYphu huynh
VZhabYcYphuc
YZYbaiVaphun*
YaZbajUaphung
VfgaaaXXphuo*
YYhaacWYphuong
gYabaZXaphys*
fYaaaZXaphysio
dZaaaZYaphysio for
aYdaaabZpháp
YYYaaedZphát
fXZaaYaaphê
YddaaWeXphí
caXZZYafphòng
acaaaaZZphú
aYZaZcacphải
ZbZYZdcYphần
dYYaaZbaphở
aZVaadfZphụ
YZfbaZYaphục
YVfaZXfapian*
YWgaZXdapiano
ZYeaaXcapiano lesson
YhYaaWeZpick*
aXaaaYfZpicked
cYaaaacZpicked up
WXZbZXjbpiec*
ZYbbZXgapiece
bbZbaXdXpill*
cZaaaaZapills
cZaaaaZapills #
YhZbbXWapint
WjZabaUapint*
XiZabaVapints
YfZabaXapints $
WeXbaYfapitc*
WeXbaYeapitch
ZcYbaWfZpizz*
YcYbaWfZpizza
gcZaYXaYplac*
hbZaYWbYplace
gVZbYXfYplace $
fUXXZjdVplan*
hXaaaZZZplas*
iYaaaZXYplasters
dZaaaaZaplasters $
XYZbYmWaplat*
XYZbYlWaplate
XpbZYXVYplay
bkXaZYVZplay .
XcYaWdgYplay*
aVabaYiZplayed
bYYZYdgWplea*
hZYaZcXZplease
fYYaZeXZplease .
ZkfZZWWVplus
aVhbbaYYplus $
WYaaYjcWpock*
WYaaZjbXpocket
ZiZZaZXZpoke*
ZeZaaZZapokemon
ZhaZaZWZpoker
kXXaaYaYpoli*
fYXaaXdZpolicy
WWZbaZjZpood*
WWZbaZjZpoodle
WWZbaZjZpoodle $
YYabZZhZpool
WiaaaYYapopc*
ViaaaZXapopcorn
XgaaaZYapopcorn $
XXZaZWgfport*
XZbamWVbpot
YjZbaaVZpota*
fcYYWXcbpoun*
fcYYZWabpounds
gYaaaaWapowd*
fYaaaaXapowder
iWZaaYaZpowe*
iWZaaYbZpower
cgXfYXXXprem*
deXfYYYXpremium
bZZYaZgZprep*
lSYbZgTapres*
gZaaaXXaprescription
WWabakWbpresent
YZabadZapresent for
cZaaaaZapressure
caaaaaZapressure pills
YecaZXZapric*
XgcaZXZaprice
dWgZZWeYprin*
cZXZaXhaprints
YWXaaZnXpriv*
YWYaZZkZprivate
ZaXaaZeaprivate @school and books
XYlZZaZYproj*
XYlZZYaZproject
nYWaabUYprop*
ccaaaaXaproper
YeZXfaYZps
YeZXfaYaps #
WXZaZZkZpub
bZZaaafVpubl*
WZZaaakVpublisher
gYZaZYaZpump
hYZaaZXZpump #
UVabZYnapump*
gUZcecWYput
ZZaZdcYZput #
bbUfgeObput $
WZaaZahbput a
cYdZYdYZput the
YWZaaZdfq
ZWZaaZdeq #
bfXYYjVXqua
bXYabhVaqua #
YaYaaTlZqua $
VZZabiXbqua @giving money
XXZabjVbqua cho
chZaZYWZqua muc
XbYeXabcquan
SfddaXeWquan $
mYaaZaTaquan*
kYaaaZUaquang
iWaabbVaquang #
eaYZXWcequar*
aVabYZhbquarter
gYZaaXZcquarterly
aeZZYYVgquarters
fXYaZZbaquat
ieZaaXTaquay
hUaaaaYaquay $
gXZaZeXYque
dXeaZYaZquen
WhYaZbaZquid
XibbZYXaquil*
XhbbZYXaquilt
XchaZYZYquoc
ZWTghfVZquy
gYYZaWZfquy #
WaZdYZfYquy $
YaXZZiZaquy @benefits and allowances
YaXZahYaquy khuyen
bVgZZeYYquye*
dVgZZcWZquyen
dXiaaWWbquyen $
XZfabZYbquyển
Xaaaadaaquà
XZZaaZgZquán
cZcaaZZaquên
cZZZaZbbquý
gYZaaZXaquả
daaaaaYaquảng
Zaaaaacaquầy
YcdaaZZZquốc
XZXefdYYquỹ
eVaVmUaar
fVVWmVabr $
cfYZaWdXra
eVYaaZgYrac
gYZaaaXarac $
WhXZYfYZraff*
WiXZYeYZraffle
gXYaaZbarain
YVYZfYgarain*
kWWZaXcbram
eZaaaZZaram $
iXZaaYaZran
qdXaaXRWrang
beXaaWcZrang $
hYYaaYaarau
dZYZaZcarau $
fZZaaYZZrau muong
ZWdZaYfZre
bYgaZXbYread*
cYgaZWaYreading
aTlYYVbfrece*
bVUaaZfgreceived
VZXbaahcreceived $
YXYabahYreceived .
XceaaYaZreco*
WXYaZnWZred
XVgaaXjWrefe*
XXoZZZWZrefr*
XXnZZZYZrefresher
VZZabXkZrefu*
VaZabXiZrefund
VVjZYXkXregi*
gXYaaZbZregu*
VXZbZYoYremo*
cgVZaYbZrene*
leYYXTNlrent
mXZbYVShrent $
eXabZaWerent for
TZabaaWlrent from
TaabbbXirent received
XdVYXXdkrent*
UfWYYYgerental
WXabZZZjrented
XYbbZZYgrented out
edYaZXZZreso*
ZZZaaaadrest
TXaaaYmarest*
oWYaZZUZrice
hYZbaYXarice for
bYWbaZgZrien*
cYWaaZfZrieng
gZaaaZXZrieu
WiYaaYcYring
bZYaaZdZriêng
eZaaaaYariêu
WhXYaYfZrobu*
XhZabaXZrobux
cWbcWYcdroi
aZZfXWdcroi .
ebabbWdVroi @feelings and greetings
hbabbWZVroi nha
hWabaZWaroll
fZaaaaXZrong
UWYYgidWroof
WZbbhZYaroof .
ZaaZVlYZroof fund
kgYZXVTdroom
UbabaYderoom #
ejabaXUWroom $
kYZaZaYVroom in
WeVWfdgVroun*
WeVWecgWround
XgZbYWeZround $
WlXbZaXZrow
YXYaaZVnroya*
ZYYaaZVlroyalties
YXXjeYYYrrsp
ZVXfZakVrun
dYYaadZZrun $
dYYZZbfXrung
iXXbbaYYruoc
gYXabaYaruoi
bYZaaZeYruot
fZZaaaWaruot thua
eZZaaaZZruốc
dXZaaZeYrác
daaaaaXarán
lZZaaZTZrăng
XYaaaXharằm
aYbcXaacrồi
XZZaabgZrừng
eVYaaXhas
fYYaZXcas $
acXZmYVYsa
XVjZadYasach
dZbaaYZasach $
aaeaaYZasai
eYXaZYjUsala*
fZXaaYiUsalary
fZXaaYeXsalary $
XaaaaahXsalary credited
kbZZaZSasale
XWZaaZlXsale*
YXZaaZiasales
TZYZZeiasam
WWZbbYjasams*
YVZbbYiasamsung
bnWZZVWbsan
YhZbabWZsan #
YjZaZZWYsan $
hWaaaZXasand*
dWXZdbcZsang
kXaaaYVZsang #
XWdaZYiZsang $
haZaaYWasang .
XYaaaYgasang gio
VcbdeeUXsang muc
VXXaZfddsang nay
ZaaaeaaZsang tiet
WXYbaibasant*
WXYbajaasanta
XgZbbaaXsao
YXfaZXgXsat
aZYaaadasat $
ZVXbbahasat for
XbZaaVjYsatu*
XbaaaVjYsaturday
XdWaaYgZsaturday $
gVZaaTaisau
YYZaaZhXsau @insurance taxes and fees
hWabaaWasaus*
fXbaaaXasausage
XXYejWWdsavi*
XXYdjXWdsavings
bhZaaXWascal*
bhZaaXWascale
eVeZXbeWscho*
eVeZXaeXschool
VXhbaXebschool $
WZdabfVaschool fees
WgZZYWiYscra*
XjYZXVgZscre*
WaZbaZhYscreen
iYYbbZVascru*
iYYbaZUascrubs
WiXZZZcZseas*
YhYbaZXaseason
VfabZZcZseat*
VfabZZcZseats
SkhYXcYWseco*
SieYXccXsecond
YgXbadWZsecond hand
gdYaZXYYsee
YYYbahYasend
YZZbafYasend $
WUVYeiZgsent
VXZaWieasent $
XYYbbiYZsent home
YZZaaZfYsep
bVabaXhZserv*
XYabaafaservice
XWYZaZmasess*
TfYYhfYXset
WZZZYhcaset $
XYZbaXkYsett*
YZZaaXjZsettled
YYdZaYhYsg
eaSdVXgcshar*
fdZWWZiTshare
cbaVXamUshare $
habZabXWshare phong
ZZafWZVgshares
ZZaeaaYZshares of
VWZaXdkZshe
YXZaaddYshe @giving money
YYaaaZeZshe @wages and income
ZaaaaZdashe gave
YYabbZeYshe paid
ZYabaaZeshed
WhZZVXgbshel*
aYbZaZebshell
baYaaafXshif*
cYYbaafXshift
WXXaaajbshift $
ZZaaaacashift sunday
bcYaaZcZship
dXWaaXhZshir*
ffXbbYVYshoe
iZXZbXaZshoe*
jZXZbXZZshoes
dcaaaZXashoes $
ZVXbaXlashoo*
ZYVXecdcshop
cbYZXeZashop $
fWdaZXgVshop*
fXYaaYhVshopee
cZdaaXYashopping
dabcaYZXshou*
baaccYZXshould
babccYaXshould be
XfXbaZbZshow
XdYaaacZshow $
eWVaaedZshow*
eXZaafWashower
ZYiZZXbYsi
VlYZZXcZside
iYYZaaWasieu
eZZaaaZasieu am
WYYaZXoYsign*
XYYZZYmYsigning
hYZaaYYasim
daZaaaYasim #
bWeZYedVsinh
dYZaaZcasinh #
YbXaagYasinh nhat
WYYoZZYZsip
WYYpZYYZsip $
WXjaWhVZsist*
XZjaXeWZsister
WXabaXiasitt*
WXabaYjasitting
efTaaXaasix
gbWYYhXWsize
hbWYYfYWsize #
dZaaaZZasize l
eZaaaaXasiêu
WhXXkYVaskat*
VmXaaZYZski
XeaaaaYaski pass
VlYaaXaZskin
cfXaZXbYslee*
YYaaaafYsleeve
VmZZaXZZslim*
gUXaYdeYslip*
VXZbYdhZslipped
bfZZZZYasmal*
ceZZZZYZsmall
jYabZYYYsnow
eaYYZZXeso
fcYaZYXbso #
gZWZeYeUso $
aaaZUbZhso tiet
gYZabYYasock*
hYZabYYbsocks
WhYZYXgZsoft
YiZaaZVasoft play
eXYaZZcasoft*
TZYbaWnasold
XXaaaagasold #
YVZbaYkbsold $
ZXaaaadasold a
YXZaaahZsold my
XXaaaZhbsold one
ZdaaaZaZsold out
WYaaaahasold the
XZaaaYhZsom
UaZaZWpYsome
WdXZZfYdsome*
ZeaaaZaZsomebody
aWabbYaesomeone
UXiaXWjYson
XZZbaXiZson $
dfWaZVUhsong
gaXaaZXasot
hXaaaaWasoup
YXZaaXefspar*
XXZaaWffspare
ZfVbZXeaspec*
ZYZaaYgZspee*
ecfZZaUYspen*
ecfZZaTYspent
eZeZZcVXspent $
ZfZaaYcYspli*
ZfZaaYcYsplit
XXabagcXspon*
ZYabahVbsponsored
VfXaaZWjspot*
VfXaZYWkspotify
WmZabZYVspotify $
kYbZYZWZspri*
YeZbaYcYsqua*
dZcaaXcYst
eZaZaZYast #
hVlYWVZYstag*
WXZaaahastal*
WWZaaaiastall
VZYZZifXstan*
WWmZZdaWstat*
YXaaaeaastation
YZhbbYXZstats
WWabYZbjstay
YaZaZaeastea*
YaZaZaeasteam
XhYaacVastic*
WZaaaZkVstip*
XZaaaZjVstipend
WZZaaZjXstipend $
VZZhXYbestoc*
XXZbZYajstor*
fdWYZVZfstra*
bXYaaXYjstre*
cjXaaXVZstri*
XZaViYdYstuc*
XZaViYeYstuck
eUcYgVZdstud*
VZXbZadhstudents
jabbZaWVstudio
eeTZZaeXsu
hZYabXbYsu #
bXZZZZgZsu $
jXVaaZfWsua
iZYaaXYasua #
hZYaaZVasua $
fZZZaYabsua cho
iaaaaVXasua chua
eZaaaaYasua dau
fXZaaYeWsua lai
bXgaZXbZsuat
bYXbaZfasuat $
bgYaaZZYsub
YkYbZYVbsubs
cVXaaahYsuga*
ZXbaaZeZsumm*
YXbaaZfasummer
VWZZYhhYsund*
UXYZZgiYsunday
XXYaafeZsunday $
iYaaaZWasuon
hXaaaZWasuon $
XWZbbYkYsupp*
caaaaaZasupply
cZaaaaZasupply $
aZeaaYaZsuất
ekUZbXWYsv
ejVZaXXYsv $
XhcaaZWaswim*
XhcaaZWaswimming
YaZaaacaswit*
YcZaaabaswitch
ZZaaaadasyru*
ZZZaaZdasyrup
XZdaaeZZsách
cWZaaceXsáng
aeZaaaXasân
bZeaaZXZsĩ
XaXaaaiYsơn
VeWaaYhZsư
dZaaaaZasườn
ZeaaaaYZsạn
cZaaaZXdsản
cXZaZcZdsố
caaaaaZasốt
aaaaYaYesổ
cbXaaXeYsửa
jXZaaZXasữa
ZaaYYZXjt
ZYUaaYeht #
fYXbagWYt $
afZaaZXZt @giving money
hTYaaVeeta
aXabaZfXta #
gVZaZXgYtabl*
ZWaaaYiYtable
kYZaaYUatablets
hZZaaXXatablets $
XYZbaYhZtac
YiYaaZXatag
ZWXXYefetai
fYZaaXUgtai $
XZaZaZedtai khoan
XYabaZhZtake
YZZaZZgataki*
YZZaaYgatakings
ZZZaaZfatakings $
ddcZZUeWtam
bYeZZYdZtam $
fZYbbZaYtam ung
UWYZaihZtan
YaaaaadZtan #
RZYZYkadtang
YeZaZYWhtang #
WeYaaVhatang $
WZaabXkXtang ca
lbYZaXVZtank
WceZYWiWtap
XedZaZXatap #
ZaeaaYZatap .
WcXaaXjZtat
iXabaXaYtau
YZXbaZgataug*
YcXaaZeataught
hbUZYddVtax
ieYaaYWWtax $
WYaaaagatax .
XYabaagataxe*
WXaaaagataxes
jcZaZYUZtaxi
mUZaaYWataxi $
iVZbZVhXtay
eYaaaZcXtay $
hWZbYVdatay cho
eWeYXdbWte
XYiaZYbZte $
fYXZYdcXte .
feYbbZUYtea
UXWaafiateac*
XaWbbiXbteacher
faaaaYWateam
WYaaafdZtemp*
ZZaaafXatemple
VcfZYbeWten
XYaaZYTptena*
XZaaZZTmtenant
ZaaaaaXetenant in
WbeahXXYterm
YXfbaZcYterm $
XfYaiXVZterm .
gYYaaaZZtesc*
fYZaaaZZtesco
lUZaZWcZtest
lXbaZXVatest $
bXYZZhbXtet
YaZaaagYtet $
WYkaaYXatext*
XYkaaYXatextbook
aYgYYeYZth
YXZbagcXth $
eXcaaXWdth .
XffaZYXZthac
ZZfaaZYathac si
cZcaaaXZthag
dcZaZXXethai
iYZaaZWathai $
UWdaYheYtham
kcXZZWRfthan
cYYaadZathan*
bZYabbZbthang
cYaaZUedthang #
hacYcXRdthang $
XhXdbYZYthang .
ZZfaZVcathang cu
XZaaaafathang luong
gTXceXbbthang nay
ZWbZZefXthanh
VYXaZidathanh $
aZabaXfZthanh toan
cWZaadcXthank
cWZaaddXthank you
jXZbbWWathanks
bcjYYaUXthao
bYacfWdWthat
fYZaZZcYthat @asking
cdZaYWeYthat*
ccaaZWdYthats
VZZaaXlYthau
YVfYYbccthay
abWXcbdZthe
fabaZUcathe #
jdfaYWVUthe $
YWaaaYfethe @alcohol and going out
kXYYWeTethe @bills phone and internet
eYbZXYcbthe @buying
cdYYaVbdthe @car fuel and parts
cZZaZcaathe @clothes and shoes
WgZaZaaathe @cosmetics and hair
YYabZedWthe @deleting
bYaaaacZthe @drinks
cWabaYdathe @electronics
YdVaddbWthe @family
SdgaXecWthe @friends and flatmates
eedaYWXZthe @games music and films
WWZZjbcYthe @gifts and occasions
gXabaYZZthe @groceries
daaaaaYathe @health and units
bdYbZWeYthe @hobbies and garden
UfYZciZWthe @household things
VabaZYiathe @insurance taxes and fees
ZYZaXalXthe @meals and snacks
daZaZUcdthe @medicine and doctors
ceWaYbdWthe @people and firms that pay
bbXZXbbdthe @people one pays
adZaZeXYthe @pets
XfYZWbdathe @places
XVaaYfgZthe @religion and donations
bUYYhZXfthe @rent and housing
YdgaXiSXthe @repairs and services
XYdibXWZthe @savings and investments
XffaXVgVthe @school and books
eYaaZaZathe @selling and takings
aZaaaWafthe @shops and brands
UWcaZYlZthe @sports
YYaaaafZthe @subscriptions
fVbaXScithe @times and dates
VeWbbZeYthe @tools and materials
eRZZhdXathe @transport
gedaWWbVthe @travel
YZagXdYYthe @wages and income
ZdZZddYXthe @weather and sport results
aeZaZfXWthe @work done for others
VZbaZYhathe bank
XZabZahXthe bathroom
fXaaXdYbthe bus
VdaaeXcZthe car
YXaZZchZthe church
YfaaZYYathe cinema
XcaaaZbathe corner
eXaaaXYethe dentist
XfabadYXthe door
hVbbZWdZthe family
dYdaaaZXthe first
fZaaYZVethe flat
iYabZcSathe food
XdaaYZYfthe garage
YWaaaYgathe gate
XXZaZYgfthe half
dZaajXVWthe house
XhZbYcXathe kids
ZYZbaYhXthe lady
dZYbaXcZthe library
aYVbaZgcthe little
cWdZZTchthe month
XXZbaXhathe neighbours
XXZZgcYcthe new
eXZaaeWZthe office
gWaaaXbZthe old
aaaaaYXfthe other
YbaaYfYathe raffle
aYaaZaXethe rent
ZZZaaaaethe rest
XZaafdYZthe roof
UbabaVhbthe school
cZaaaaXdthe shop
eYaaZabYthe truck
YaYbZYgathe twins
UfabYXgYthe two
iXZaYYdXthe van
WZaZfYdathe wedding
gWZbZXfXthe week
cYaaYZfZthe whole
YgaaaZXathea*
YhaaaZWatheatre
XWZZdcdcthei*
XVZZedbdtheir
aTcfZYdbthem
VYVkaXccthem #
hWWYbUjXthem $
dXYabeaXthem .
WbgbaZXathem ly
adaaaZZathen
jaVYYfYWther*
cZaaaZZatherapist
iXZaaYYatherapy
caXZZebXthere
YZXZYUmdthey
XeZaZVcethey @giving money
fYabaaYYthey @receiving money
ZYaaaYaethey @wages and income
ZYabbVhYthey gave
ZZaaaYiVthey paid
VdkYYWgVthi
VhUaZZiWthi $
hZYYYWYgthie*
cZYZabdYthien
lZZaYWYZthiet
kbaaZWWZthiet yeu
YZZaaXZithieu
WaZaZdfYthim
ZbWeYXiXthin*
abWdYXgYthing
ccZeZZXZthing $
ddVeVXacthis
cgWeZcWVthis month
ZZaaaaeZthis morning
fVYaZYhZthis week
jXZaabVZthit
fZaaaaXathit $
ZaZaaeXathit bo
haZaaaVZthit heo
hXabaXZathiết
aZZaadYathiện
XaaaaadZthiệu
XXXZcfgWtho
cZaaaeWatho $
dYYaaYeZthoa*
cYYaaYfZthoai
iVXaaXeYthoi
eZZaaZaZthoi .
dYYaaeXathon*
cYZaadaZthong
ZZaaaZeZthoại
eXWZZbiVthre*
eXWZZchVthree
bfXaaXfWthree @times and dates
YWbbbaiWthree nights
hVVZebcWthro*
fXXaYdeXthrough
XeZZaXbdthu
eeXaaXcVthu #
eVYaaYfbthu $
dhZfYXSZthu .
hWWWgXcathu nhap
XVVbaYigthu tien
akYaaXVathua
ZXhZaeXYthua*
gVgaaXbVthuc
TaYaaakYthuc tap
WhWYZVaithue
XUZZbYfhthue #
eVYaaXiYthue $
WabaabYethue cho
eWaaaaUgthue nha
ViZaZZVethue xe
eUYaZgaathun*
dVYaZgaathung
kVabbYVathung #
ZZZbYgXathung cong
fZYZZZgUthuo*
kZZaaXXYthuoc
daVaaYdathuoc $
gZZZaZXbthuoc cam
daaaaZZathuoc ho
eZaaaaXathuoc nho
UZXaadnUthuong
fYYZYgZXthuong $
VYaaaZiZthuong du
YaaaaaeZthuong nong
XaaZaZjWthuong quy
ZaaaaZdZthuong tet
VXXaiXiZthur*
YgWYZXafthuê
fYcaaaZXthuế
gZaaaZZYthuốc
bYXaZebathành
cabaaaZZthág
ZcYbbWcbtháng
eYZdZXaathêm
gXaaaaWathôi
cXZaZeZathùng
WaZaaZkXthưởng
ZacaaaZathạc
WbgaabXathảo
YaZaaYfZthầu
YagaaWbZthầy
XdbZZdbWthằng
eecYYWZYthẻ
gZZaaaWathịt
ZZaaaZdathợ
XfZaZYXfthụ
ZZaaaadYthứ
aYedZaZYthử
ZaaaaadZthực
fdZaYXZZti
UlaYeaVXtick*
VkcZhXSYticket
gdXbaZVaticket $
TgYaYebZtickets
UeabaXebtickets $
hYXaYXfYtiem
bWdZaWbdtien
cXXaZhUftien $
WaZdZfVdtien @giving money
cZXZeWgYtien @rent and housing
faYZfZXXtien @savings and investments
eZbaZWVftien cho
aZXbaYfZtien com
XZZbbZiXtien cong
XaabaafXtien day
gaXbaZUetien dien
UaXgXhThtien gui
XZibaXbYtien hoc
ZaXbaaTktien lai
VYXaahgXtien lam
WXaaaacetien mat
VXYaZYnatien mua
pZYaZXRZtien nha
edXbaWZatien nuoc
lZVbaaUatien phong
WiYbabXZtien san
bYZbaaUhtien thue
eZZaaYWetien tro
aZaaaZdZtien xe
TegaaXcYtien*
UdhaaXcYtieng
UhUbaahYtieng $
aZYaaafYtieng duoc
aacaaaZatieng nhat
YaXWkZWdtiet
YaYWjaWdtiet kiem
lYZZaXWZtieu
YXabaYjWtikt*
ZYabaYjWtiktok
YXYbaZhatil
VWZaZalZtill
VWZabajZtill $
gYbZZdVatim
TiXZZceYtime
WeaZYecYtime $
hbYaZXYZtime*
hcYaZYYZtimes
YVbXXobXtin
XXXaapVZtin $
ZbfVXeWdtinh
UeZaZehVtip
YgZaaZbXtip $
aYaaaXgYtip from
YYaaaagYtip jar
YcZaaXiYtipp*
YXZabYjYtipped
YYZaaZgZtipped $
aZaaaYeZtipped me
VWaaaXnXtips
VYaaaZkWtips $
YZaZaZgZtips .
WfdaaYZZtiếng
ZaZYfZYctiết
baaZaWdbtiền
WZYaaagatiệm
fdXYdbaUto
XZZaafdXto #
WadYeUafto $
gZaaaZXato .
jVYZXdXbto @family
XZfaZgVZto @giving money
mVYafWWWto @places
hhZaZVVYto @receiving money
YZaZZfZato @religion and donations
eVYbaYfZto a
YXaaaZgZto loi
YZZbXhYato my
WkZaYZXato play
ceZaZXaYto see
aXcXcddWto the
iXZaaZZXtoa
YYcZYahYtoan
ZZaaaZeZtoan not
UYfaZZhYtoc
WUcZdWibtoda*
YUdZdVhbtoday
WZaaaafatoday #
ZYXbZZjYtoday $
cUfYdUadtoday .
jWZaaaWZtofu
dYWaacgWtoi
XYXaaaiatoi #
hXYaaZaZtoi $
VbZaaebatoi qua
iWZYXZeZtoke*
gXaaZaZZtoken
gUYZXhaYtom
YaZabfXatom #
gWbZZZbYtom $
gXWaagUaton
gXZcaaZXtong
eaZcaaWYtong $
XWabaZiZtoni*
XWabaZiZtonight
XZaaaafYtonight $
ZZaaaZdatonight .
edZaaWbXtoo
QfUXiZiZtook
WeXZZWkatook $
YhbbYVZatook the
jdXaZYXXtop
hdZaaZUYtop @repairs and services
YeZaaZbatop of
hcZaaZUYtop up
deYZZbXYtota*
ddYZZbXYtotal
YeaaZcXatotal .
WfYbaZfWtour
ZaZaYYjYtour*
YbZaZYdatournament
WYYZkYVgtowa*
XYZZkYVetowards
aWaaaZfatown
eYaaaaZYtoà
YZcaaadYtoán
cVYZZWhetra
gWYbaZcYtra #
XWYZaXggtra $
TYabbakXtra cong
fYaaaaYZtra da
eaYZbbUdtra lai
haaaaYXXtra luong
hZXbaWdXtra no
VZXbbZkYtra not
ZYXaZXehtra tien
WdeWXbYetrai
XaYZZbZhtrai phieu
fTcaYXhXtrai*
kWZaZYYatrain
eYaaaZYatrain to
VZcbbafXtraining
eVaZZfaYtram
iZaaaYVatram xa
VdYZaaiXtran
ZYcXdcbYtran*
VbgZZadWtrang
XYgZbZbatrang #
XVgaaYeatrang $
egWaZXXatransfer
cWYaicWatransferred
aVYZgeYbtransferred $
YXVbbYjbtranslation
Zaaaaacatranslation #
WYbbZXjZtray
VgYZZcdXtre
XVZbbZjatree
aYfaaYWftren
cgXaZZXatreo
YhcVgcTXtri
XZeZaYZftrie*
XaYaaaaftrieu
XZiZaYYatrin*
YZhZaYZatrinh
ZZdaaaZatrinh $
WcjZfUXYtrip
YZgZdXZZtrip to
jSTZZgZetro
fabaaaUatro #
WabbaYkVtro $
eYcaaYZZtron
fWZZZZgXtron*
fWZZZZhXtrong
fdYZaWZZtrou*
eYZaaXcatrousers
ZYZaaXgatrousers $
gUaaYbaatru
fXZaaYdYtrua
dXaaaZcatrua $
gZZaaZVatrua com
YYZaaZiYtruc
bYaZgYbYtruc*
bYaZgYbYtruck
cWbaaccYtrun*
cWbaaccYtrung
iXZaaZVatrung #
dZYaaaaZtrung $
eYaaaaZZtrung .
YYZaaZfatrung ga
ZZZaaeaZtrung thu
dcaYZVdatruo*
eWWaaYdctruoc
fXWaaYdZtruoc $
bddYZWdXtruong
eXdbaZWZtruong $
ZgXYZXfZtruong .
aZaaaadXtrà
baZaZZactrái
caaaaaZatráng
WZdabaYetrên
ZZdZaZZatrình
WZabaZfatrông
dbbaZbWatrú
dYZaaabZtrưa
YXZbaZfatrương
cZZaaZcZtrước
aebZaZYZtrường
dZZaadWatrạm
cZZZZYfZtrả
ZaaZaafYtrận
YdZZZbdXtrẻ
cZaaadXZtrị
eXaaaZXdtrọ
dZbaaZYatrọn
gZZaaaVatrứng
XZZaaadbtrừ
ZZaaaZdZtrực
bUZfXdgUtu
gZZZabWZtu thien
fdYZZeZTtuan
WZaaaahXtuan #
fXZaaZeWtuan $
heYaaZVXtuan nay
hYXZaWQotuc
VaXXYfcetui
ZXZbbagYtui $
XagbZYbZtuit*
XafbaWdYtuition
VeYaZVkYtune*
VcXaZajYtuoi
XeZaaadYtuoi #
YhZaacVatuon*
YhZaacUatuong
WYgaaXcatuto*
edZaaZYXtuần
YZZaaWgatuổi
caXbZXfatwin*
caXbZXfatwins
ZgZbbabTtwit*
XgZababVtwitch
eeXXWSgdtwo
aVeZXYdhtwo @times and dates
YhZbaZWatwo @transport
XaaaaZgYtwo @work done for others
aXgaYZYctwo days
ZcaaaYcZtwo hours
XWZaabZitwo nights
YgaaaZXatwo tickets
dYWbaagXtwo weeks
dZaaaYcYty
XaaZaZcetài
fXaaaZbZtàu
ZZZaaaeatác
bYabaYfYtám
cYaaaadYtây
gXaaaYZatã
YZZaaZdctính
cdabaXWbtô
ZZZaZebatôm
ZZZZaXdetúi
YdaaaYdYtăng
daYcaYcXtư
XeaaabYatượng
XZabaYgZtại
baZaaaaZtạm
eZaaaaYatấm
YZZaaYfbtấn
XaaaaYaftầng
XdeZZYaZtập
ZYaaZiWZtặng
eYdaZZXZtế
ZZaaaadZtết
dYZZZcbYtệ
acZaaWeZtối
XYabaZebtổ
eZZbaaZYtổng
ZYZaaaeatờ
YaaZbZWitức
YZbZZddYtừ
bXZbZXgau
XVbbaaiYuber
eXaaaacXuc
eaaaaaXauc ga
XYhbaYZaudem*
XYhbaZZaudemy
befXWeWYunde*
cedXWeWYunder
hYYZZYZbunder @buying
hYYZZZZaunder necessities
XXXZajeXung
WYabajVbung ho
cYZaZYeZuni
XYXabfdZunic*
YZZaZhZYunio*
YZZaZhaZunion
XXZbZYXmunit
XYZabZXjunit #
iZZZZaYaunit*
iZZZZaYaunits
iZZZZaYaunits .
XYZaaZiZuon
agfYZYXYuong
cYXZZThfup
caZZaaXdup #
fZXZZXbdup $
ZYZabYeaup .
YaabaYeaup front
XYYbaWalupst*
XXYbaWZlupstairs
XYYbaZcfupstairs $
XaaaaaXfupstairs paid
hYZaaZYYurge*
fZZaaZZYurgent
hYZaaZYYurgent care
ehYZYYWYus
dgZaZWYaus $
fbYZZcWZus .
VTnYWUehused
cYYafaXausua*
cZYafaYZusual
bYYafaXausual $
addaZZXauống
WlYbbZWYv
cdWYZebWva
cZYZabeWvac
kZZXaZUbvai
jZZWbZXbvai $
YgaZaaYavalo*
YfaZaZYavalorant
fVdZYVddvan
jXZbaaVYvan $
bYaaaZfWvan phong
ZZZecZaYvang
cZZcYZdZvang $
YgaicZTUvao
YZbgfZVXvao @savings and investments
YhYZYdYavao muc
ZaYdiYWYvao quy
ZZaZaZbdvao tai
cYYbagWZvat
bWUZaXjdvay
VhdXWbcZve
VgZYYVgeve $
XgWaaZdave .
WhabbZYave @asking
XgZbbYYave @sports
cXYaaZfZve @times and dates
XiYbbaWave @travel
UaZaaZhave ca
XYYYbZiZve chai
YhYbbaXave concert
jZYbYYXave may
aXabbZgYve sinh
WZZbahZave so
bWYbaZfave thang
fXaaaaYave xe
VjZbbZXZve xem
cVYYZfaevi
kXYbaXXavi $
iZWabYcWviec
cZZaaaeWviec #
kaZaaYUZviec $
eYgYYeXWvien
dXYbbXdavien #
hbhZaVSZvien $
dXXaahVavien*
YZZaahWavieng
gXZaaZaZviet
aaZaaacaviet bai
ZXabaaeYvisi*
lWYbbXWbvit
hYYaaZXavit $
gYZaaYYavita*
hYZaaXYavitamin
eacZZbYXviên
ZZaaafXaviếng
aZaaaadZviết
eaaaaZZYviệc
fYXaaeVaviện
WeZaafWavn
YaaaaZVhvnm
XafZedXUvo
aYfaZWcZvo $
XYedYcYZvo muc
hfWcYXVavoi
TXYaaefevoi $
jdaaaXSZvoi @family
VfZabXeZvoi @friends and flatmates
faaaaaWavoi @groceries
cZaaaaZavoi @medicine and doctors
fZaaaXYavoi nuoc
XZYfZYXhvon
VZZaahaavong
WgYaaYcavot
dbaaZYZavouc*
dYaaaZaavoucher
kYXabXWavs
deVaZWeYvu
hYaZZdZVvua
ZZXaahXavung
VeYaaXgZvuon
ZaadYabZvàng
acXfbbXXvào
fXZaaYcZvá
bhYaabUZvé
YaaaacXdvì
WcaadZbXvô
aZYaadZavùng
cZeaaZaYvăn
YcZaaabavườn
YYfaaYaavẽ
aVVaaahdvề
WYabbZiYvệ
eZaaaaYavịt
ebZaaXZbvới
fZYaZbYavợ
ceZaaZWavụ
cZaZacaYvừa
boWZYZWXw
WiZaaYYaw the
XXZbaZnUwage
YYZaaZkWwage $
VYYaaanWwage*
VYYaaaoWwages
XYZabajXwages $
XaZZaZhZwages .
ZZaaaafXwages in
cWZaaZhYwalk*
XXZbaZhawalked
eYaaaZbZwalking
YcfaYWdYwant*
ZWgaaWfYwanted
bZaaaacYware*
bZaaaacZwarehouse
gXXZYacbwas
aYZaaeaXwas #
gdZaZWaXwas $
gYaaXYeYwash
gVZaZWgYwash*
XWZbaYkZwashed
jYabaZUZwashing
VfaadZbXwatc*
gaXaaWcZwate*
deYaaYZYwater
bgaaaaWYwater $
cZaaaaZZwater bill
dXZaaYfYways
WbabWhZawe
YWWZdegYwedd*
YVWZedgXwedding
WYYbXjZbwedding $
ZaaaaYfYwedding balance
aaZaZfWawedding envelope
iSYaeXhVweek
VZaabbiXweek #
dWZbaZeZweek $
iWabXXeYweek .
VhaWdUcdweek*
VkWYVXgeweekend
VeXaYYeeweekend $
cWXbhYcVweekly
ZcaaYYcbweeks
bccaZadVweeks $
YcXfXWkVwent
UVZZaYnawent $
YcYabYfYwent on
XeZeYXcZwent to
XdaaYZhWwere
WXYZYgjYwest*
bXibaXWawhit*
aXjbaXWawhite
cWaaYZgZwhol*
cXaaYZhZwhole
fdXaaZWZwi
ieYYWcWZwife
kXZabZXYwifi
fZaaaZXZwifi $
ZhZaaaXZwin
ahZaZaWZwin $
WfYaaeZZwine
YgaabZXawine $
dVYZgYWewint*
cWYZgYXdwinter
hWYbaYZZwipe*
hXYbaZZZwipes
fYZbaYaawipes $
ceWYXafXwith
VWXbahccwith $
eXYbaWfawith my
ceXaYXeZwith the
eWaaZXeawk
aYaZaZfYwon
kXZaaaVZwool*
ZXZbaZgZword*
YZaaaaeZwords
kcXaaXXXwork
aeXaaYaawork $
WWgagXcYwork*
XYkbaXYaworkbook
VcYZZhbZwort*
VcYYZhcZworth
XYZbaWjbwrea*
ViabaYXbwris*
gbXYYYfXx
edbZZTeXx #
WeUZYdjYx $
jWaabaVax quang
gYaZYeZWxa
eZXZYfaYxa $
jiWYZWXWxam
nXYaaZUZxang
fZaaaaWaxang #
iXZaaYZYxang $
eaaaaaXaxang day
hYaaaZWZxang di
eaZaaaaXxang xe
lXYaaaUaxanh
hYYaacVaxanh $
XVZZedeYxay
hXYZZXccxe
ZeZZZWZexe #
adZZYYZexe $
iWZaaaXZxe buyt
WeYZdfXYxe dap
cXZaaacaxe om
haaaZZSdxe thang
TmYaaVcZxem
YgaaaaXaxem phim
hYaaaZWaxeo
fZZaaaYaxet
hZZaaaWaxet nghiem
WbZaagaYxi
aYeaahUYxin
hWcbaXWbxiu
aZaaaWfaxmas
iXaaaaUaxoai
lVXZYXdZxoi
eXXaZXhZxoi $
eYaaaaXaxoi mo
dWZbaZfYxom
aYZaaXjXxong
cXZbaYeZxuon*
bXZbaYeZxuong
gZaaaYXaxá
ZZaaddYZxây
caaaaaZaxèo
ZZaaaadZxì
dZaaaZaZxóm
dYZaZZcaxôi
geXZZYYYxăm
iYYaaZYZxăng
baaaaaZaxối
eYVZafdWy
hbZZXZVeyear
hYZaaaWZyear $
bdaZXZZdyear .
WffZZdVXyear*
YYfaZeXZyears
WfZbZXhXyen
kbYZZVaYyeu
idaZYWWZyeu .
XWZbbZiZyoga
aXZaaaeZyogu*
beZaZdXXyou
XWbbbZkWyout*
WVbbbZkWyoutube
YcZbaYeZyên
gXZaaXZayếu
WYaaaYhbzip
WkYbaZXZzoo
bcYZaYdZáo
cYaaaaaaôm
aYZaaeZaông
aYaaaadYúc
dWaaZfYZăn
acaaaaZađ
cZaaaaaađa
eZbZaaXađau
XYZaaZgađc
ebaZYbXZđi
cZYaaYccđiện
eYZaaaZađà
cbZZZbbYđài
YiZaaZWađàn
YgZZZYbZđá
XXZabbeađám
bZZaaYcađánh
YYZaaafađã
agZaaYZXđêm
XaZaagYađình
WWXdabhađó
eadZZXXbđóng
XYaaaZfađôi
caZaaaaZđông
WbaZaaccđúng
ZZZaaaeZđơn
dYZaaYZdđưa
gZaaZZYađường
XYYaaYhcđược
ZZbZccXađại
XeZbaZZađảo
YaZYebcYđất
YYedZXdZđầu
bYaaZeYađầy
hZWaaaXbđậu
WZdaZdbađặt
dXeaaZWađề
XacYeZXcđể
ZbdaaZZZđồ
ZXdZaZeZđồng
hYZaaZYZđổ
ebYaZbXađổi
dcZaaZYZđộ
YZZaZZbeđộng
WZaaaZhYđợt
YZaaaabcđủ
cdZaaYcWđứa
YYZaZgaađức
ZeZaaZYaốc
eZaaadWZốm
bYeYeYXaống
caZaaYbaổ
bdYZacZYở
XYaaahYaủng
bZZaaXgYứng`
