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
export const CATEGORY_WEIGHTS = `bbbaYXda#
cebWWbaa# #
fbeZUVac# $
bcXabYab# .
XjZaaZWZ# @alcohol and going out
fgUaYTaf# @asking
ebXaZXcZ# @baby things
bYZabafX# @bills phone and internet
YdbWXbae# @buying
YZZaaZgZ# @car fuel and parts
eVWYZWhg# @clothes and shoes
dcYZZYaZ# @correcting
VVacZegX# @cosmetics and hair
XWaZZYhe# @deleting
agYZZYcY# @drinks
ZeYYWahX# @family
WbfXWebZ# @feelings and greetings
XWeaaXiY# @friends and flatmates
bkYZZYWY# @games music and films
XYYaaZia# @gifts and occasions
WaaVadbf# @giving money
cSfYYWef# @groceries
decYXbbW# @health and units
bVXeaXiY# @hobbies and garden
bYYZYcfY# @household things
ZVgZZXbd# @insurance taxes and fees
ZWYZZfgY# @meals and snacks
cXdZZXbc# @medicine and doctors
bTdZZWff# @people and firms that pay
bYdZZZcZ# @pets
cYZaaXeZ# @places
aVWddXah# @receiving money
XYfbaYdZ# @refunds and paybacks
VXYZYYmd# @rent and housing
XXYlYZZc# @savings and investments
ZWhaZWad# @school and books
WeYaaZfZ# @selling and takings
eZdaaYZY# @shops and brands
XeZZZYda# @sports
cacYbZbX# @times and dates
cWcdcXXc# @tools and materials
XeYZZXhY# @transport
eaVZceaX# @travel
XVfYfWcd# @wages and income
baYccVbb# @weather and sport results
YWeaaZgY# @work done for others
YeYYeYdY# a
fWYaaZeX# am
adXZZdYd# and
XYdaaYbd# b
gXZZZZdZ# bags
ZYZaaZfa# bai
XZYaaZjY# ban
dYZaZZdZ# banh
hYZaaZXa# bat
XeWbZZgY# be
iYYabYXa# bich
YWhbaXfW# bo
fXaaaYbZ# boxes
ZZZgZaZZ# btc
fZYaaZYZ# bua
ZViZaWiV# buoi
WYZabYja# ca
hVWaaXjW# cai
hWYYbYeY# can
afYZZYbY# chai
aXXheYZY# chi
ZeaXWdXd# cho
XYZaaYjZ# chu
dYYabZca# chuc
WXYZZXfh# chuyen
ZZXkaZYY# co
XecZXVhY# con
YZZaaaYh# cong
YYYkaZYZ# cp
XZdaaXeZ# cu
ZXYaaZiZ# cuoc
aVhZaXcZ# cuon
dhYZZZWZ# d
YZaaaaeY# da
XXZZbZjZ# dau
aeYaaZaZ# day
ibWaZZaX# days
YYZbaZea# dc
ajXaZXcW# dem
kZYdaWYW# do
XYZaaZga# dogs
ZZZaaZea# dollar
WYZaaZkZ# don
UYYaaXei# dong
ZhWZZcbW# dua
XYZabZbf# duoc
XcZaZYgZ# each
lXYaaZWa# eggs
XYYbbZha# em
ZYeaZZdX# fee
ZgZaaZXa# film
XeYaZYhX# for
lXYaaYXZ# g
ZeZaaaYa# game
ZeaaaaYa# games
iYYaaZXa# gb
bfWaZYbZ# gio
ZYYaaZga# girls
iWYabXbY# goi
YZYaaagY# got
cbcYYWda# h
YZYaaafa# heads
hXYaaVfY# hop
ZYgbaZXa# hour
WWYaaZlZ# hours
YZaaZagZ# houses
dXeaZYdX# hr
VceZYYiX# hrs
iYYaYYbZ# in
bdXZZfWa# inch
faVZcabX# k
hcVYZbZY# kg
WXZbbZbh# khach
adXaYbcZ# kids
beXaaeWZ# km
hUVYZgeX# ky
hYYaaZXZ# l
cYZaaXbe# la
dZaaaZYa# lang
dYZaaZcZ# lb
ZadaaZZa# lessons
fWWZZfcX# lit
dXYZaZfZ# litres
ddYZZXcY# lo
iYYZbYXa# loc
gfXbZYWZ# lon
YXYbaahZ# lop
edZaaYXZ# luot
eUYaaafZ# ly
gWcYZYeW# m
XXabaZfa# may
feYbZXVa# me
hXZabZWa# mieng
dYaaaZbZ# miles
cXaaaZdZ# min
dYZaaYaa# minh
gZgZZYYU# moi
aWdYYcac# months
YeZaaaYa# movie
hYZaaYZY# mui
ZfZaaaYZ# n
YfZcZYVe# nam
ZYdZaZcZ# nd
ceYaaZZY# ng
cZbYXcdY# ngay
ZeUYZadc# nguoi
WaYbaYiZ# nha
UaZaaZbg# nhan
ZZYZZZbf# nights
dZdZaZXb# nop
eYaaeZXY# now
fXZaaYdY# o
abadcZWZ# of
fdYaZYXa# ong
gYZaaaYZ# pack
XXeaaZeZ# pages
WYZbaZde# paid
XeXZZZfZ# people
XVceYfcX# phan
bZaaaZWf# phong
YgZaaaXa# pints
gYZZZZcY# pounds
adXaaXeZ# qua
XeZaZZdZ# quid
XYhabYYa# quyen
YYZaaZhZ# rooms
YXYaaYjZ# s
XfZaaabX# sao
YfabaZZZ# seats
YZZaaafZ# sessions
YYZeZaYd# shares
eYYbbZaa# shirts
YiZbbaWZ# show
cZZaaZWe# so
eadaaYYY# st
bYXaZYhZ# suat
YZZaaagY# ta
WYZabZiZ# tan
YZYbaddY# tang
YZeXXgYb# th
gWWedXXb# thang
ZYcaaZYd# the
YYZXfaYd# thu
eXYabfVa# thung
XeZaaYda# tickets
WhUbaYhY# tieng
fdYaaYXZ# times
cVgaYWeY# to
aXYZaZah# tra
WVjZaXeZ# trang
YZYaaZae# trieu
jXYaaZbW# tuan
gZZZZZYZ# units
YiWYZXbd# ve
hYYbaYYa# vi
gZYabYYa# vien
beeZZZYW# weeks
YZeaaabY# wks
YYZaaZgZ# words
bgUXXbbc# x
aXeaZeXZ# years
dbaXXadZ$
ggUXXdbW$ #
edWYYXhX$ $
ebbWWadZ$ .
bgdZYdTX$ @alcohol and going out
dbbXXedU$ @asking
gXYaaYca$ @baby things
XZaaaZfZ$ @benefits and allowances
jcYYZXcV$ @bills phone and internet
YWaeXeZc$ @buying
ecbXWVdc$ @car fuel and parts
bceYYVeX$ @clothes and shoes
ZccYbUcb$ @correcting
fWYaaYca$ @cosmetics and hair
dgXaZXbY$ @deleting
fbYYYXbb$ @drinks
hXZaaZaa$ @electronics
acdZXacY$ @family
fZeXWZcY$ @feelings and greetings
bgYZYXeX$ @games music and films
XWXaajbZ$ @gifts and occasions
heZXbcXT$ @giving money
ncWZZVZY$ @groceries
hhZYaWWX$ @health and units
ZdeZZXcX$ @hobbies and garden
beXdXbbW$ @household things
gXXaaYdZ$ @insurance taxes and fees
WYZaaYcg$ @loans and debts
feWYXbcX$ @meals and snacks
mYXaaXVa$ @medicine and doctors
cYZbaYeY$ @people and firms that pay
bXZaaYfZ$ @people one pays
adYZZgXY$ @places
adbXXVfc$ @receiving money
gZWZYWce$ @refunds and paybacks
bYZaafYZ$ @religion and donations
hYbWUcZd$ @rent and housing
cdYZYXgX$ @repairs and services
bXedfZXU$ @savings and investments
bbgZXdXX$ @school and books
bdXZYXhY$ @selling and takings
dYZYXZiY$ @shops and brands
ZgYaaaYY$ @subscriptions
bddYcbcQ$ @times and dates
bdaZYXeX$ @tools and materials
ZhYaZXdY$ @transport
WhXZZYae$ @travel
ZbZaWUeg$ @wages and income
ccbZYYdX$ @weather and sport results
decZYWbX$ @wishing and planning
jXYZZYdY$ @work done for others
YebbbZdT$ a
cXZaZYgZ$ after
bXZaaZfZ$ all
YZZaaceZ$ altogether
ccXZYaeY$ an
cccWWXea$ and
giWYfVXV$ at
aXZaaZhX$ back
YXYaaYlY$ ban
bchZZYXW$ bang
aZaaaZda$ banh
YeaaaaYa$ bap
fZaaaZXZ$ bc
gXZaaZZZ$ because
cYaaaabZ$ before
bZeYeYYY$ bob
gZZaaaXa$ bread
gYaaaZXa$ bun
YYYaaYia$ buoi
eZaaaZYa$ butter
aXZaZYhZ$ by
iYZbbYWZ$ ca
jXaZZZXa$ cafe
eYZaaZZa$ cai
WbdZZYae$ came
ebdZZYWZ$ canh
YYYaaeba$ card
XXXZZXkd$ cash
XaaaaafZ$ chan
fYZaaaYa$ che
iYXZZYcZ$ chi
feXaYXaZ$ chieu
ahXYdXcW$ cho
fZabaYYa$ chua
YcWdZWga$ co
ZZZaaafY$ com
XeYaZZeZ$ con
eXYZYfdX$ dai
fYdYZYZZ$ dau
YaZZhZZZ$ de
YbdbZYdY$ deposit
gWZaaYcZ$ di
bfZaaZXY$ dich
jZaaaZVY$ dien
ZdXZZddX$ do
hZcbaYXY$ dong
ceYfYYXY$ dont
gWZaZYZc$ dua
beTcVehU$ each
WZZZYZkZ$ etsy
iYZZZZZZ$ even
XYYZgcaZ$ every
gYZaaZYZ$ expense
YZZaaZhZ$ extra
eaaVXbbc$ for
UcXfXbiX$ from
fYaaaaXa$ ga
eZaaaaYa$ gas
YhYaZYaZ$ gone
eZaaaZYa$ gung
cfYaaZXZ$ hai
edYaaZVa$ hanh
bYaaZYea$ hat
eYZZZYgZ$ he
eYaaaaYa$ hoi
YZZaagZZ$ home
YZaaaafZ$ houses
ceYZZfWX$ i
TXRegfea$ in
ZZZabZXg$ interest
dZaaaaZZ$ internet
XWXkiXXY$ into
XZZaaZiY$ invoice
XZaaaZfZ$ khach
aZYabYfZ$ khoi
YZZbdZcY$ ky
dXYbaYda$ lol
dYZaadYa$ luc
hXZZZYca$ lunch
YZaaaagY$ luong
aXgaZXba$ ma
iYZbaZXY$ me
ceXaZYcY$ moi
dXcZZfXY$ month
ZdcZXWfX$ mot
caacaZYa$ mua
gYZaaZXa$ muc
fYaaZdXY$ my
bcZaaYbZ$ n
ZXaaaagY$ net
aYZaaZfa$ ngay
dgXaaXZX$ nguoi
iXZaaZXZ$ nhe
bXYaaZaf$ no
ecaaaaXY$ now
edZaaZUZ$ nuoc
XYeeaYaZ$ of
gmZTYhVQ$ of 1 digits
lZYYZYZa$ of 10 digits
dfbUYbdV$ of 2 digits
aVbcbZfY$ of 3 digits
cTabZaga$ of 4 digits
lfcWXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXed$ of 7 digits
XRafcVkZ$ of 8 digits
WYYiXYec$ of 9 digits
kgaUSVae$ of cents
ageZYUeW$ on
eeZaYdXW$ out
gYdaaYYW$ paid
dXYaaYfY$ phi
aeYZZaVe$ phong
WaaaaagY$ phu
XeYaaXfY$ plus
ZeaaaaZa$ popcorn
fYaaaaYZ$ q
edZaaZWa$ quay
dZaaaaYa$ rac
iYZaaYWa$ rau
XYYaaaiY$ received
fYZaZYXd$ rent
fYYaaYdX$ roi
eYXaZYeZ$ sat
bXfaZdXZ$ second
eYaaaZaZ$ so
eYYaaYfY$ sua
bddaaYWZ$ t
ZacaaZaa$ tang
ZfcYeXbV$ thang
hdWXhUZW$ the
cZZaaZba$ them
dYZaaYcZ$ they
edWXXceW$ this
fYZaaZYa$ thit
feXZZYaY$ thoi
eZcbaYWa$ thuoc
YaaaaZfZ$ thuong
ddcWTbbb$ tien
YeaaaZcY$ tip
XYZZaZkY$ tips
eeTWhiWT$ to
fZZaaaXa$ toan
XZYaYalY$ today
eZYaaZcZ$ toi
dcYaaXaZ$ total
XYZZiYXe$ towards
cWaaaacZ$ tra
XaaaaZeZ$ tru
dYZaaZZa$ trung
WdeZYXbc$ two
fZZaaaXa$ used
bfZZaZXa$ va
WbYgeYbW$ vao
dYYaaYhX$ ve
WXdZZeea$ vo
gZXZYaYd$ voi
dYaaaaZa$ water
XeZaZZeZ$ with
YbYZZgcY$ worth
ccXZYXhY$ x
gXZaZZbZ$ xang
iYZZZZXa$ xoi
YbaaadZZ?
ZcaaadYZ? ?
UoZWZadX@alcohol and going out
VgWaZYgZ@alcohol and going out #
ZkaXeTcV@alcohol and going out $
cdZaZYZZ@alcohol and going out .
YhZaaXaa@alcohol and going out @asking
XfaaaZZa@alcohol and going out @correcting
YcZaZfWa@alcohol and going out @games music and films
WgYaZYeZ@alcohol and going out @times and dates
YjZaZYYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadXZ@alcohol and going out for
XiZaaZXZ@alcohol and going out voi
ZfabaZYa@alcohol and going out w
bcaYUbcd@asking
dVaYYccd@asking #
abWYWafd@asking $
eeVYYdeW@asking .
bcWXYbdb@asking @asking
aWcYZddX@asking @buying
gZdZZWaW@asking @correcting
ceaaaYXa@asking @deleting
ZdYaaeZY@asking @family
XZZaabgY@asking @feelings and greetings
hXZbbYXa@asking @friends and flatmates
bgZbaXWa@asking @games music and films
ZWZbaYha@asking @gifts and occasions
dZabXfSc@asking @giving money
abXeZWad@asking @health and units
XYgZaYfX@asking @insurance taxes and fees
hYZabZWa@asking @meals and snacks
ZYYaaYbf@asking @people one pays
ZdZaaccW@asking @receiving money
XeaYZaYf@asking @savings and investments
WXiaaYdY@asking @school and books
fXWaZdcY@asking @times and dates
YVeZZeXe@asking @wages and income
ZeYaaYbZ@asking @weather and sport results
icZZaXWZ@asking @wishing and planning
fdYaaXYZ@asking @work done for others
aeWeXbaX@asking a
afaaaaWa@asking but
YYhbZXcZ@asking for
fcYaaYYa@asking free
YYZabagZ@asking from
beYZaYdY@asking in
fdZaaXYY@asking my
ZYaaZgYa@asking put
WfYaZXgZ@asking the
ccZaZcXZ@asking you
fabWZgYU@baby things
ggXZZaVZ@baby things #
hbZXddVW@baby things $
eXeZYcVa@baby things .
gYZaaYYa@baby things @baby things
YYZbafZa@baby things @weather and sport results
YZfbZYaa@baby things na
gXZabYXa@baby things size
WXVeWhfc@benefits and allowances
WZZZaegX@benefits and allowances $
bbZfYZXa@benefits and allowances .
mWWZXYad@bills phone and internet
iXYaaZcW@bills phone and internet #
lWacXVZa@bills phone and internet $
hXZZZeWY@bills phone and internet .
kYZaaZXX@bills phone and internet @bills phone and internet
fZaaaaYZ@bills phone and internet @car fuel and parts
WfXYZXdf@bills phone and internet @giving money
hYaaaZXZ@bills phone and internet @health and units
hZYabaXY@bills phone and internet @rent and housing
iYYbbaYW@bills phone and internet @times and dates
XZZaaYiY@bills phone and internet @wages and income
gYaabZYZ@bills phone and internet and
gZabaZXZ@bills phone and internet for
hZYabaXY@bills phone and internet t
bZaaaYdY@bills phone and internet to
faZaZZZZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbdaXaa@buying
eWamYUdT@buying #
dXcXTdcd@buying $
fZcbbXaU@buying .
gXdZZXcX@buying @asking
dXeZaZYZ@buying @buying
dYZZgZXZ@buying @car fuel and parts
VhcZaYbY@buying @clothes and shoes
jYWXafWa@buying @electronics
gVdaYWYd@buying @family
dXXXgeZY@buying @feelings and greetings
ZeVXZaag@buying @giving money
gWXYafZZ@buying @groceries
XcWYZcdd@buying @health and units
XgWZaYfY@buying @insurance taxes and fees
XaZaaZgZ@buying @meals and snacks
iZXZaYYb@buying @medicine and doctors
WdXZaajW@buying @receiving money
gXZYaYdY@buying @repairs and services
XWXlgYYY@buying @savings and investments
aciXaXWZ@buying @school and books
XYfZaZdZ@buying @selling and takings
YbWZZZhb@buying @times and dates
VfXYaYee@buying @wages and income
ggXYZYXZ@buying a
dXbaaeXY@buying and
YddZaZXa@buying cap
iYXXYXYg@buying dat
bWfZYdaX@buying for
YgYZYYae@buying in
hYZaaYWa@buying o
hXZZaZaa@buying of
YZfabYcY@buying on
jZXZaYYa@buying sua
bgWXYWcf@buying the
ZYYagXda@buying xe
hXWXaYcd@car fuel and parts
hcVZYWad@car fuel and parts #
hYYXaVdc@car fuel and parts $
eeYXfXVa@car fuel and parts .
bZZaaZeY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYZ@car fuel and parts @car fuel and parts
TbeZXdgW@car fuel and parts @giving money
eXZaaYcY@car fuel and parts @health and units
eYYaaZdY@car fuel and parts @insurance taxes and fees
cZdaaZYZ@car fuel and parts @medicine and doctors
aYZaaZYf@car fuel and parts @rent and housing
gZaaaaXZ@car fuel and parts @repairs and services
iZYaYZVe@car fuel and parts @times and dates
eXYeZaWc@car fuel and parts and
jXabaZWY@car fuel and parts di
iWYbYdYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
gXZaZYdY@car fuel and parts to
gZaYVddX@clothes and shoes
gaaYYacX@clothes and shoes #
iYaZUcbY@clothes and shoes $
cWZaaYhZ@clothes and shoes .
cXZaabeZ@clothes and shoes @asking
gWYaaYca@clothes and shoes @buying
hYZabYYa@clothes and shoes @clothes and shoes
cYYaadbZ@clothes and shoes @family
WXeaafYa@clothes and shoes @giving money
deZaaZXY@clothes and shoes @rent and housing
beZaaZZZ@clothes and shoes @repairs and services
fXYZaZba@clothes and shoes @selling and takings
WXYaZede@clothes and shoes @times and dates
jXZaaYXa@clothes and shoes and
gVXaYhZY@clothes and shoes for
gYaaaYYa@clothes and shoes n
addVYcdX@correcting
abWYYcgb@correcting #
YfVZYbiW@correcting $
aWhaZXdY@correcting .
fWcZYeXZ@correcting @buying
iXZbaZXZ@correcting @car fuel and parts
dXZaaYdY@correcting @correcting
bZfaaXbY@correcting @feelings and greetings
YcZaZZda@correcting @games music and films
dcYaZcaX@correcting @giving money
eYcaaZYa@correcting @groceries
cYaaaZba@correcting @household things
hYYaaYWd@correcting @rent and housing
XeZaaZdY@correcting @times and dates
eYZabYdX@correcting @wages and income
WgZaZYda@correcting for
YYeZdeWY@correcting muc
cWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
ceYaaaXZ@correcting the
XdZbZYda@correcting to
gecYUadS@cosmetics and hair
bWYaaYiY@cosmetics and hair #
kXXcWZdW@cosmetics and hair $
gZZaaaYZ@cosmetics and hair @buying
hdYZaYXZ@cosmetics and hair @cosmetics and hair
eWaaZWgZ@cosmetics and hair @giving money
efYaZZYY@cosmetics and hair @rent and housing
gZZaaaYZ@cosmetics and hair @shops and brands
XYfbaZba@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
WcYaZfbZ@cosmetics and hair for
bdaXaZZb@deleting
bdbWWbac@deleting $
bbXaZXcd@deleting .
YYZbafYb@deleting @health and units
YgYadZXZ@deleting @insurance taxes and fees
cXZaadZa@deleting @medicine and doctors
ceZaaYYZ@deleting @transport
YdZaZYeZ@deleting to
iYYaaZYZ@deleting xam
fgTWXYfa@drinks
abXaZYfZ@drinks #
ihXYZWYX@drinks $
feYYYYcX@drinks .
fZaaaaXY@drinks @bills phone and internet
ZYaZaZce@drinks @drinks
XeaXYaYg@drinks @savings and investments
YeaaaZZZ@drinks @times and dates
YYaZaace@drinks @wages and income
fYaaaaYa@drinks leo
XXabaadd@drinks on
eceXZbbS@electronics
eYeVXdaX@electronics #
dfZaVeZV@electronics $
YYYfaYdZ@electronics .
cZZbZYdZ@electronics @bills phone and internet
YYZaaZgZ@electronics @electronics
kYWbYYYb@electronics @giving money
fZZaaaYa@electronics @medicine and doctors
eZYaaaYa@electronics m
eYaaaaZa@electronics top
ZbbWbhcU@family
dcTZYgdX@family #
cdUXcjZU@family $
daZXbbcW@family .
ccZZdcWX@family @asking
YXbaZhYa@family @baby things
cXgZZWba@family @buying
bXdbaYba@family @correcting
cYZaaYcZ@family @cosmetics and hair
aadXbdZW@family @family
bWYaZddZ@family @friends and flatmates
WgXaXhXZ@family @gifts and occasions
aVVZbXmb@family @giving money
ebVaYfZY@family @groceries
bXWaZcea@family @health and units
edbaYZVZ@family @meals and snacks
eWXaZecZ@family @medicine and doctors
bZYaaccY@family @people and firms that pay
ZYaaaZda@family @pets
VefaYeVY@family @places
YdcaZdXX@family @receiving money
YXYbZeda@family @religion and donations
YZaaZYbf@family @rent and housing
ZYZZgYdZ@family @savings and investments
WXiaeZYZ@family @school and books
YYZaadda@family @selling and takings
XbeaZcXZ@family @sports
cUhZXgXX@family @times and dates
hXXaZbcY@family @wages and income
ZdXbZWhZ@family @wishing and planning
acZaacYa@family and
aZZaabeY@family bay
WfabaXdZ@family chin
ZdeaXYaY@family di
YXdaaXfZ@family dua
YceaZcWY@family for
XcYaZddZ@family ha
fXXZXhYZ@family in
YYeaaYdZ@family khoa
YaaaaYea@family lay
fYYaaZbZ@family lien
ZYZaaZea@family moi
TYYaadkZ@family nam
WaZaaeca@family nhan
XgYaadWa@family on
ZZZaZYce@family sau
gYbZaZZZ@family tu
aaaXXdcb@feelings and greetings
bVbdYddW@feelings and greetings #
bYYWadae@feelings and greetings $
caYaYYcb@feelings and greetings .
YcWaYefX@feelings and greetings @family
dcdYZVWe@feelings and greetings @feelings and greetings
YdYaabaZ@feelings and greetings @gifts and occasions
fXXYfXeX@feelings and greetings @times and dates
ZebVYaeZ@friends and flatmates
aXYbbZgY@friends and flatmates #
bibXUbXa@friends and flatmates $
eWZaYccZ@friends and flatmates .
XddaaYaZ@friends and flatmates @family
ZeYaYgWY@friends and flatmates @gifts and occasions
YYZbaXed@friends and flatmates @giving money
gXYbaXeX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YcZaZZeY@friends and flatmates at
VpZWXZcX@games music and films
XjdYZWdV@games music and films #
XqVYZWdX@games music and films $
cfcXXWeX@games music and films .
YcabaYcZ@games music and films @asking
bfXZZYbZ@games music and films @buying
YkXaaZZY@games music and films @games music and films
XeYaaWfa@games music and films @gifts and occasions
cdYaaZaZ@games music and films @giving money
XceaaZcY@games music and films @receiving money
caZaZYeY@games music and films @rent and housing
YVhaZXeZ@games music and films @school and books
XgZaaaaZ@games music and films @selling and takings
ZfZaaZYZ@games music and films @subscriptions
WddZZeYX@games music and films @times and dates
WhZaZdVa@games music and films @transport
XdeaZZaZ@games music and films @weather and sport results
YgaaaZYZ@games music and films at
afaaaaWa@games music and films but
YfZbaZYa@games music and films with
WaYWcmdT@gifts and occasions
XebZYebX@gifts and occasions #
aacVaidT@gifts and occasions $
abWYdfbX@gifts and occasions .
YbYafWba@gifts and occasions @alcohol and going out
XeZaZccY@gifts and occasions @asking
eZZaaXcZ@gifts and occasions @bills phone and internet
YYaaaecZ@gifts and occasions @buying
XWYaZggZ@gifts and occasions @clothes and shoes
YbaaZgWZ@gifts and occasions @correcting
WXYbamWa@gifts and occasions @family
YWZaagca@gifts and occasions @friends and flatmates
VcWZXkdY@gifts and occasions @gifts and occasions
fWYZZebZ@gifts and occasions @giving money
abWZZWkY@gifts and occasions @health and units
YXZaffYZ@gifts and occasions @household things
WefZYfWY@gifts and occasions @meals and snacks
XYdbagXZ@gifts and occasions @receiving money
ZZYbZhWa@gifts and occasions @school and books
YYaabXha@gifts and occasions @selling and takings
abbZXdbW@gifts and occasions @times and dates
YYabaWiZ@gifts and occasions @wages and income
ZYaaaXfa@gifts and occasions @work done for others
bcZaaaZa@gifts and occasions and
YZZbaXga@gifts and occasions at
cWYbYkWZ@gifts and occasions for
fYaZaZYa@gifts and occasions top
ZZYYZecb@giving money
eYXXbYbe@giving money #
WabdVafb@giving money $
ecZUahWW@giving money .
UbbXYfcd@giving money @asking
aWcZdacY@giving money @baby things
fYWaaXYg@giving money @bills phone and internet
dYYYfWfX@giving money @buying
eYYaaZYe@giving money @car fuel and parts
ZbfZYdZX@giving money @clothes and shoes
YXZbagcZ@giving money @correcting
dgXZYcXY@giving money @deleting
hZYbaYYZ@giving money @drinks
aYcXahZX@giving money @family
bXWZZeae@giving money @feelings and greetings
hgVaYaYW@giving money @friends and flatmates
YeZaaYca@giving money @games music and films
bYZaabdZ@giving money @gifts and occasions
XadWcbab@giving money @giving money
eXYaaeZY@giving money @groceries
VWYaZhec@giving money @health and units
YaaaaadZ@giving money @hobbies and garden
gYZbaZZZ@giving money @insurance taxes and fees
dZYbfYXZ@giving money @loans and debts
YXaaZeeY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
bXdaaWgV@giving money @people and firms that pay
dZXaafWZ@giving money @people one pays
aXXaaiaY@giving money @places
cWdaZdbW@giving money @receiving money
hXXaZhZV@giving money @rent and housing
bYZZaZbd@giving money @repairs and services
ZXfZYgaX@giving money @school and books
WdZWadZe@giving money @times and dates
XZaaeYeY@giving money @wages and income
ZcaZYdcW@giving money @weather and sport results
aXXaadfY@giving money @wishing and planning
bYcZeXVe@giving money @work done for others
XYXaZgbe@giving money a
eYZaaaZa@giving money bang
WfeZZWcY@giving money cai
YXcZahcW@giving money co
XYabbZgY@giving money cong
XXYaZhZe@giving money di
UeYbZchU@giving money for
YZabaafY@giving money from
jYYYXWiY@giving money gui
aXWZZeeb@giving money her
cXZaZYhY@giving money in
eYYaZfYY@giving money it
XZhbaYZZ@giving money lop
YSWYXdhi@giving money me
cXYaZfcY@giving money my
gYaafYWY@giving money na
hYYaaXdX@giving money nam
YZaaaZeZ@giving money not
cXYbaYgY@giving money on
ZZZZZZbf@giving money out
daeZYcVY@giving money qua
XYWZegWd@giving money quy
ZYZbaYah@giving money roi
cYbaZdZX@giving money thang
ccVYYgbY@giving money the
XZaaZYde@giving money their
eZXaaZbZ@giving money them
cXZaZada@giving money tho
hWeZYaYY@giving money to
jYbZZaWY@giving money tom
fYYaaYbZ@giving money truoc
daceaZXV@giving money vao
bYaebbYY@giving money vo
hZbWYYeX@groceries
fZZYYdbX@groceries #
kXbXbWbX@groceries $
jdbYXUcW@groceries .
gYYbbXaZ@groceries @asking
bXZaZXaf@groceries @buying
ZYXaZedZ@groceries @car fuel and parts
cXaZdcZY@groceries @family
dYZaaXda@groceries @gifts and occasions
ecbZZWaX@groceries @giving money
jeXaZWYX@groceries @groceries
cXYaaccZ@groceries @health and units
gXZbaXaa@groceries @household things
bgZaaYWa@groceries @meals and snacks
gYZbbZWa@groceries @places
cXdaaZcX@groceries @receiving money
eYZaaYbZ@groceries @shops and brands
aeYaaZYa@groceries @sports
dWcbaYeX@groceries @times and dates
dXcaaYcY@groceries @tools and materials
eecaZYXX@groceries @weather and sport results
eWZaaZdZ@groceries and
dXZaZYgZ@groceries at
dWYaZebZ@groceries for
eZZaaZYa@groceries hai
bZZaaZdZ@groceries kho
gXZaaZbZ@groceries n
eZaaaZYa@groceries nua
dYYaaXfY@groceries rung
dYYbaZbZ@groceries so
eXZaaZba@groceries ta
cdYaaYbY@groceries voi
cdaYWbdY@health and units
dYgWdSbc@health and units #
fadaWZcV@health and units $
deUWXZce@health and units .
cZYZaddW@health and units @asking
hYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
gYabbYXZ@health and units @drinks
ZaWZZfdY@health and units @family
XhZZaZaZ@health and units @games music and films
XUWfYefb@health and units @giving money
fVWZaddZ@health and units @groceries
eYcaaZXa@health and units @meals and snacks
jXYaaXZZ@health and units @medicine and doctors
ZYYaadcY@health and units @people and firms that pay
YVYaaYhc@health and units @receiving money
YZZbZhYa@health and units @religion and donations
gXXaaeVZ@health and units @school and books
YeZaaZZa@health and units @subscriptions
efXaaXZY@health and units @times and dates
YZZaaZgY@health and units @wages and income
YZZaaafZ@health and units at
XfXbabbZ@health and units for
YYZaaYhZ@health and units in
bZZaadXa@health and units sua
WZZbaXdf@health and units ta
XXZbbZhZ@health and units x
UgcWVbga@hobbies and garden
XiXabZbX@hobbies and garden #
bebXXcfU@hobbies and garden $
YeZaaYeY@hobbies and garden .
YeYaaZeY@hobbies and garden @buying
ZXcaaeaZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YdZaaXae@hobbies and garden @hobbies and garden
bXZaaYfZ@hobbies and garden @household things
XfYaZYYe@hobbies and garden @rent and housing
YYZaaZgZ@hobbies and garden @selling and takings
YcYaaZgY@hobbies and garden @times and dates
YeZbaYbZ@hobbies and garden @work done for others
XcYaZfbY@hobbies and garden and
YeZZZYeZ@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
ZXZbaZgZ@hobbies and garden on
daXWaddY@household things
fZWYYadb@household things #
gcSVefaW@household things $
eVYYdcfW@household things .
YdZaaYeY@household things @asking
hYZaaYXa@household things @buying
gXaaaZYa@household things @cosmetics and hair
fcYaZWcY@household things @giving money
YdZaaZbZ@household things @household things
eXaaacYa@household things @meals and snacks
WXZaaefZ@household things @people and firms that pay
ZYadaacZ@household things @receiving money
XdfbZXYa@household things @rent and housing
YZaaaYea@household things @selling and takings
ZYaaaaeZ@household things @times and dates
fXZaaYcZ@household things and
edZaYXaY@household things at
bUWZeffW@household things for
hYaaaZXa@household things machine
dbeXUZab@insurance taxes and fees
dcgbWVXa@insurance taxes and fees $
adXYYdfV@insurance taxes and fees .
eZZabaZY@insurance taxes and fees @asking
XYaaaecZ@insurance taxes and fees @buying
YYbaaYaf@insurance taxes and fees @giving money
cXYYZZgZ@insurance taxes and fees @insurance taxes and fees
YYdZaZWh@insurance taxes and fees @loans and debts
bdXaaYeW@insurance taxes and fees @receiving money
WXYZaZhf@insurance taxes and fees @refunds and paybacks
WaaaaYdc@insurance taxes and fees @times and dates
jYXaaaXZ@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
eWcZYdaX@insurance taxes and fees for
XXXZadce@insurance taxes and fees from
iZXaaZXZ@insurance taxes and fees y
eWaUYaag@loans and debts
bdXaaZeX@loans and debts #
eZcXWVbg@loans and debts $
YYZaZfXe@loans and debts .
WYZbaWge@loans and debts @family
ZaaaaYeZ@loans and debts @groceries
kZZabaZT@loans and debts @insurance taxes and fees
ZZaaZeZZ@loans and debts for
kZZaaZVX@loans and debts nam
YaaZZaYf@loans and debts on
iZYaaYYZ@loans and debts tom
jcWXXbcW@meals and snacks
iTYaZXgZ@meals and snacks #
ieTYYWca@meals and snacks $
cSeXWgfX@meals and snacks .
lZZabXUZ@meals and snacks @asking
eXZaaYeY@meals and snacks @buying
fYaaaaYa@meals and snacks @drinks
iXZaaYXb@meals and snacks @family
hWdaZaWZ@meals and snacks @giving money
hXZaaYaa@meals and snacks @groceries
dWbaaYdZ@meals and snacks @health and units
YZaaaZda@meals and snacks @hobbies and garden
eYaaaZaZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
gVZaZcaZ@meals and snacks @meals and snacks
fXZaaYba@meals and snacks @places
dWZaaYfY@meals and snacks @receiving money
eaaaaXZa@meals and snacks @religion and donations
cZaaaaZa@meals and snacks @rent and housing
eaZbaYYa@meals and snacks @school and books
aZaaaYeZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
aZeaaXcY@meals and snacks @wages and income
bdYZZdaY@meals and snacks and
jcZaZXVY@meals and snacks at
fZZaaZXa@meals and snacks ca
eZaaaZYa@meals and snacks can
hYZbaZWZ@meals and snacks cong
fYZaaaYa@meals and snacks da
fgYaYZUZ@meals and snacks for
fYaaaZZa@meals and snacks go
eXabaYcZ@meals and snacks in
eZaaaaYa@meals and snacks long
XgaaaZXa@meals and snacks n
fYaaaZYa@meals and snacks nam
hXZbaYXa@meals and snacks o
fdYabZVZ@meals and snacks on
eYZaaZZa@meals and snacks sa
gYaaaZXZ@meals and snacks tai
eZaaaaXa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cfZZZcVZ@meals and snacks voi
fZZaaZXa@meals and snacks with
fZaaaaXa@meals and snacks xoi
mXYXXcaW@medicine and doctors
iUgZZVdW@medicine and doctors #
mbWXXbaV@medicine and doctors $
fYYaZeWZ@medicine and doctors .
gYabbYXZ@medicine and doctors @asking
dZaaaYba@medicine and doctors @family
gWWaYbcb@medicine and doctors @giving money
eZYaaaZa@medicine and doctors @groceries
faZaaZXa@medicine and doctors @health and units
idYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZeZ@medicine and doctors @times and dates
fZYaaYXc@medicine and doctors @wages and income
hXZaaYYa@medicine and doctors and
gZZaaZZa@medicine and doctors c
hXZbaXbZ@medicine and doctors for
ZZaaaYgY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
gXZaaZYa@medicine and doctors n
eaZaaZYa@medicine and doctors nhi
baaaaaZa@medicine and doctors nho
gZZabZXa@medicine and doctors o
hYYZacXa@medicine and doctors tim
WYVXXcii@people and firms that pay
aeYaaYeV@people and firms that pay #
eZZWVceb@people and firms that pay $
YZZZaZiY@people and firms that pay .
UcYaaYiZ@people and firms that pay @asking
YYaaaZbe@people and firms that pay @buying
YYYaaefX@people and firms that pay @family
aaZaaadZ@people and firms that pay @feelings and greetings
YXZbZhaZ@people and firms that pay @gifts and occasions
TVXaaWji@people and firms that pay @giving money
XYYbaedZ@people and firms that pay @health and units
WeZaaYfZ@people and firms that pay @meals and snacks
YXZaaadc@people and firms that pay @people and firms that pay
XXZaaXfe@people and firms that pay @places
XZZbaZjW@people and firms that pay @receiving money
YXabaabe@people and firms that pay @refunds and paybacks
YZabaYYh@people and firms that pay @rent and housing
ZWYaZYch@people and firms that pay @times and dates
ZVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
ZfZabYbX@people and firms that pay cu
YXabaYbf@people and firms that pay for
XYZaYaZj@people and firms that pay in
YZaaaZeZ@people and firms that pay lay
fZbWVbcb@people one pays
bYYaaYgY@people one pays #
facXWfcU@people one pays $
dWZaZecY@people one pays .
fYYbbXeX@people one pays @asking
gZZbaYZY@people one pays @car fuel and parts
WdZaaXhY@people one pays @giving money
gZYaaYbY@people one pays @wages and income
cYYaaYfZ@people one pays ca
fZZbaYYa@people one pays for
eeXVVbfY@pets
bWYbaYhZ@pets #
feWYXaeX@pets $
ZcaaZXda@pets @alcohol and going out
XeZaaZcZ@pets @asking
dXZaaeYa@pets @meals and snacks
WXZZZdhZ@pets @pets
XeZaaZcZ@pets @times and dates
adZYWbbc@places
ciVZZTeb@places #
bbdZUbcZ@places $
bgbbWdWW@places .
XdYaaYeZ@places @alcohol and going out
acYZacWe@places @asking
eYcaaXbY@places @buying
lXYbbYWa@places @clothes and shoes
eXYbaXca@places @family
WaWZZfZh@places @giving money
YbXaZbgY@places @health and units
fXZaadWZ@places @household things
bXgaaeVY@places @insurance taxes and fees
bdZaZcYZ@places @loans and debts
hXXbaYaa@places @meals and snacks
WWZaaggY@places @places
YZZbbZgY@places @receiving money
VdXZXebe@places @rent and housing
XYZbabhY@places @school and books
aXYZfYZd@places @times and dates
XfhbZYWX@places @travel
XXYaaYeg@places @wages and income
YZcaaYdZ@places @work done for others
gcZaaYWZ@places and
YYZaeZcZ@places in
XdZaaXfY@places on
bZZaZgXZ@places to
aZYXXYff@receiving money
eZbYXZba@receiving money #
XWZaZVjf@receiving money $
ZeYbZZdY@receiving money .
fZabaZXY@receiving money @bills phone and internet
eZabaYcX@receiving money @car fuel and parts
XXZbagbZ@receiving money @family
fZYaaVfY@receiving money @gifts and occasions
YXYaaUkd@receiving money @giving money
ZYaaaedX@receiving money @health and units
jZZabaWX@receiving money @insurance taxes and fees
iYabbZVZ@receiving money @meals and snacks
XZYbaaag@receiving money @people and firms that pay
XYaaaZaf@receiving money @rent and housing
iYZabZaW@receiving money @repairs and services
YaWbaagZ@receiving money @school and books
WbXaZcXg@receiving money @times and dates
VYZaaYjb@receiving money @wages and income
XZZbaZgZ@receiving money @work done for others
dcZaZeWZ@receiving money a
YYZaaahY@receiving money chia
XYZbbeeX@receiving money cong
XZabaaYf@receiving money du
gaaaaaWY@receiving money hang
XcYZZYee@receiving money in
cbYaaXac@receiving money me
YZZaaebY@receiving money money
cZZaaYfX@receiving money my
ceaaaZVZ@receiving money one
YYaabaWi@receiving money phong
XYZbbYhZ@receiving money roi
acZaaYWe@receiving money the
ZZZaaZfY@receiving money through
VccaZYaf@receiving money to
faaWWWfc@refunds and paybacks
ZXZbaZgY@refunds and paybacks #
dYdXXVfd@refunds and paybacks $
dYbYYWdc@refunds and paybacks .
XYZaaYjZ@refunds and paybacks @buying
ZdZaaXdZ@refunds and paybacks for
WXXXXrcX@religion and donations
XXcZakWY@religion and donations #
aUaYYoaX@religion and donations $
aXYaZhZZ@religion and donations .
cZZaZdZZ@religion and donations @buying
YYZbabgW@religion and donations @giving money
WXYaZmZZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
ZWYZZbdd@religion and donations @times and dates
ZZaaafYa@religion and donations and
YYabafXa@religion and donations guy
ZZYaafYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUaXag@rent and housing
eZZYWcZe@rent and housing #
icXVZZcY@rent and housing $
hbUWeZZZ@rent and housing .
bXZaaYZf@rent and housing @asking
XcZaaXgY@rent and housing @family
bYZaZXce@rent and housing @giving money
YYYbaZcf@rent and housing @health and units
cZZaaZdY@rent and housing @hobbies and garden
iXXaaZeV@rent and housing @insurance taxes and fees
gWZZaYZc@rent and housing @places
aXcaZYVi@rent and housing @receiving money
ZVXZfXcg@rent and housing @rent and housing
hZbYZaZX@rent and housing @savings and investments
iXbaYXVd@rent and housing @times and dates
eXcaaZWb@rent and housing @tools and materials
bZZaZYYg@rent and housing @wages and income
eYcaZZYa@rent and housing @weather and sport results
XYabaZhY@rent and housing at
fWYaYWee@rent and housing for
WXZaZYZl@rent and housing from
YYZYehXY@rent and housing fund
beXaZYcY@rent and housing goes
cWXYeXah@rent and housing in
WYebaeaX@rent and housing moi
WXYZeXbi@rent and housing money
dXYaZYZf@rent and housing on
XYabaZag@rent and housing out
fYZaaZWc@rent and housing t
fYZaZgXX@rent and housing to
beZaZYaZ@rent and housing with
cbVbVXib@repairs and services
gcWYYXac@repairs and services #
fcbeVSaZ@repairs and services $
eaZaYXeY@repairs and services .
aYZaaZXh@repairs and services @car fuel and parts
WeabbYeW@repairs and services @giving money
YZZabafY@repairs and services @household things
XZZaaZbe@repairs and services @rent and housing
bXZaabeY@repairs and services and
YZabaYfa@repairs and services front
YbZaZYhZ@repairs and services to
QTWqmUSh@savings and investments
UZdifWUb@savings and investments #
WVTliTYg@savings and investments $
WWXlgWYa@savings and investments .
XYYXhYXh@savings and investments @buying
WWXchZXg@savings and investments @giving money
YaZYZaYh@savings and investments @loans and debts
XYXmaYXb@savings and investments @savings and investments
cZZdcZXY@savings and investments @times and dates
YZaXYZZk@savings and investments @wages and income
ZaaZfaZZ@savings and investments dai
ZZZXZaZi@savings and investments distribution
YYaYhYYd@savings and investments for
ZaaYaaYf@savings and investments from
ZZafaaYa@savings and investments of
iZaZZaYX@savings and investments phong
WUnWbabY@school and books
bThZYddW@school and books #
bWmUYcaW@school and books $
VdfWgaTc@school and books .
aVeYYadc@school and books @asking
WZfbaZdZ@school and books @baby things
YZeaaYdZ@school and books @buying
YZcaaZdZ@school and books @car fuel and parts
gYbaaYXZ@school and books @clothes and shoes
XYeaaYda@school and books @family
YdcaaZXa@school and books @games music and films
XYbaZiXZ@school and books @gifts and occasions
aWdZeaeU@school and books @giving money
cYaaaXda@school and books @health and units
bYeaaYYa@school and books @hobbies and garden
TVjZZeab@school and books @insurance taxes and fees
fXWbaYeZ@school and books @meals and snacks
cXaaaXZe@school and books @receiving money
VWkZYeaY@school and books @school and books
dccbZXWa@school and books @sports
eXiZYWbX@school and books @times and dates
cYcaaeXX@school and books @tools and materials
WYVaaXke@school and books @wages and income
cZfbaYXY@school and books @weather and sport results
XZbaaYhZ@school and books @work done for others
dXfaaYWZ@school and books a
ZafZaaXa@school and books chung
XXcYZbag@school and books cu
XceaaXbZ@school and books fair
UbiZXebW@school and books for
YagaaZYa@school and books ky
WZdaaZeY@school and books lop
YZfaaZZa@school and books luyen
YYjaaZXZ@school and books my
ZZdaaaZa@school and books n
XYhaZYdY@school and books on
YZgaaZXZ@school and books online
YZeaaYbZ@school and books toan
ZeXXXYmW@selling and takings
fadXZWdX@selling and takings #
cdZXXaiU@selling and takings $
aeYYYXgY@selling and takings .
ZZaaaada@selling and takings @asking
XdaaaZba@selling and takings @clothes and shoes
XdZaadZZ@selling and takings @games music and films
YZaaaafX@selling and takings @giving money
aXZaaZfa@selling and takings @groceries
WZaaaZce@selling and takings @meals and snacks
ZZXaaZhY@selling and takings @receiving money
YXYaaZiZ@selling and takings @selling and takings
aXZaaZgZ@selling and takings @times and dates
YZaaaafX@selling and takings @wages and income
ZYZaaZfa@selling and takings a
YZYaaZhY@selling and takings cu
dYYaZYfZ@selling and takings for
YYZaaZhZ@selling and takings my
XYaaaZga@selling and takings one
YdaaaZbZ@selling and takings out
cXZaZYgY@selling and takings the
kSVXaYhc@shops and brands
jXZaaZYY@shops and brands #
mYWYXaaa@shops and brands $
eXYXfXfX@shops and brands .
eYaaaZbZ@shops and brands @buying
fZaaaaXZ@shops and brands @groceries
eYZaaZWf@shops and brands @health and units
ZaaaaZXe@shops and brands @places
WYZaZZfd@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaaYZ@shops and brands @shops and brands
dZZaZZdZ@shops and brands @times and dates
eaaaaaYZ@shops and brands phien
VncUbadS@sports
biaYXcYW@sports #
WkeWWadV@sports $
WiXZfaWZ@sports .
XgeaZYXZ@sports @giving money
YbZaZZea@sports @household things
YcYaaZeZ@sports @places
ZWeaZZeZ@sports @school and books
YgZaaaYa@sports @selling and takings
YhYaaZXa@sports @sports
YfZbaaZZ@sports @times and dates
XeZaaZcZ@sports @weather and sport results
ZXfaaZbZ@sports @work done for others
gcYaZWaZ@sports for
VjfVVSdf@subscriptions
WmcYYWeT@subscriptions $
YXYbaYde@subscriptions @giving money
ZYaabagW@subscriptions @refunds and paybacks
YWYaaZgd@subscriptions @wages and income
bbbXZYdb@times and dates
eaYYYUfc@times and dates #
abbYYVfc@times and dates $
cZaadYZa@times and dates .
XgbZZYbY@times and dates @alcohol and going out
hcXaZbZV@times and dates @asking
gdWZZXeX@times and dates @buying
ZfYaaYcY@times and dates @correcting
adYaaZdY@times and dates @deleting
dWXaZfbZ@times and dates @family
acZaaXdY@times and dates @feelings and greetings
XdXaaZfZ@times and dates @games music and films
XXebZccY@times and dates @gifts and occasions
ZecWdbXZ@times and dates @giving money
gWXadYcY@times and dates @groceries
WfZaZdbX@times and dates @health and units
ZXYZaZee@times and dates @insurance taxes and fees
hccaZXUY@times and dates @loans and debts
deZaaYYY@times and dates @meals and snacks
hXdaaZWZ@times and dates @medicine and doctors
WXZbaZgd@times and dates @people and firms that pay
WceZaYdY@times and dates @places
aVWZcXhe@times and dates @receiving money
YZZbbagX@times and dates @refunds and paybacks
dbdZZXVc@times and dates @rent and housing
ZZZZcaYe@times and dates @savings and investments
WWiZZcdY@times and dates @school and books
UfYZZXfd@times and dates @selling and takings
dYZaaZcY@times and dates @shops and brands
WcXaaZhY@times and dates @sports
aZWadYea@times and dates @times and dates
gbWaZXeY@times and dates @transport
ddXaZZbY@times and dates @travel
abVYXhfX@times and dates @wages and income
bdXaaYgX@times and dates @weather and sport results
eZZaZYdZ@times and dates @wishing and planning
bbXaZYgX@times and dates @work done for others
YdaaZYca@times and dates and
WeYZYWge@times and dates at
YZZaaafY@times and dates chia
YZhZbaYZ@times and dates chung
YYZaaZfZ@times and dates dc
acYaZdWc@times and dates di
YWZbadfZ@times and dates door
abYaYXec@times and dates for
XfbaYdXZ@times and dates hand
XdcZeXcX@times and dates in
hXaaaZVa@times and dates minh
aYYbbZhY@times and dates moi
WccdcbWY@times and dates muc
XcYYZZhZ@times and dates my
cYZaaYeZ@times and dates ni
dcZaaZXZ@times and dates o
XdYaZZfY@times and dates of
YfabaZZa@times and dates off
eWZaaZeX@times and dates on
YYZaaZgZ@times and dates rate
YYYeYcad@times and dates roi
eZZaaZcX@times and dates so
dZZaaaYa@times and dates supply
fYZaZYdY@times and dates the
ZZaaaaeY@times and dates they
cZZaaZdY@times and dates thu
hZZaZZYZ@times and dates to
gYZbaZXa@times and dates truoc
ZZaaaZeY@times and dates two
bdZaZYcY@times and dates with
WXZaaahZ@times and dates x
babZZaba@tools and materials
adcZYWbb@tools and materials #
dVebaaYY@tools and materials $
cdeYcWZX@tools and materials .
eXXaZedX@tools and materials @times and dates
jfVWYabV@transport
jbYZaZWZ@transport #
jeaXWYcV@transport $
cWYZYeeY@transport .
fcZaaYXZ@transport @asking
fWZaaeWZ@transport @car fuel and parts
VXaabZia@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
jZZaaZVZ@transport @selling and takings
jUYaZZeX@transport @times and dates
hYZaaZYZ@transport @transport
XiZbaYXa@transport for
gYZbbaXZ@transport ra
fYaaaaZZ@transport so
iZXZgXVZ@transport to
ZhbVcYZY@travel
ZkdZYXbU@travel #
ZhgWUTeb@travel $
hZbYcUaZ@travel .
XeYZeYXe@travel @buying
WbZaYgfV@travel @giving money
WaZaZcfZ@travel @health and units
dXZaiYXZ@travel @household things
ZbZaaZdZ@travel @insurance taxes and fees
VlXbaYbX@travel @places
YcYbaZdY@travel @receiving money
YYabaaXf@travel @refunds and paybacks
XdeaYYeX@travel @rent and housing
YbYaZZae@travel @times and dates
YWZbZZcg@travel @wages and income
ddYaaZXa@travel a
jUYbaZYa@travel di
ZiZbaZXY@travel for
hXaaaaWa@travel ly
kWYbZaWZ@travel on
bceYdVaX@travel to
YVWYYXjj@wages and income
RWdcYXif@wages and income #
YXYVWZij@wages and income $
YSdbVede@wages and income .
XYZaaYee@wages and income @asking
XZaZaZaf@wages and income @bills phone and internet
WZabaZhY@wages and income @buying
fdYaaXbV@wages and income @clothes and shoes
cXZaZXfZ@wages and income @correcting
YZaaaZZf@wages and income @feelings and greetings
WZZaaYZh@wages and income @giving money
eZZaaZbY@wages and income @groceries
XaaaaZfZ@wages and income @household things
iYYZZZWd@wages and income @insurance taxes and fees
YZaaaZce@wages and income @people and firms that pay
iZZaaYYY@wages and income @people one pays
cXXZYXff@wages and income @receiving money
hYZaaYXc@wages and income @rent and housing
XYZabZce@wages and income @repairs and services
ZZaYYZce@wages and income @savings and investments
XZcZZcbb@wages and income @school and books
YYZaaafZ@wages and income @selling and takings
WZaaaZdd@wages and income @shops and brands
WVWYfXig@wages and income @times and dates
YaZaaaeZ@wages and income @wages and income
XaZZeYfY@wages and income @wishing and planning
WYZagZfX@wages and income @work done for others
YZZaaZgZ@wages and income binh
YaaaaZfZ@wages and income cong
UeXaZXgd@wages and income for
WXZYZYif@wages and income from
YZYaaYfc@wages and income her
YZaaaZgY@wages and income hit
XYYZZXlb@wages and income in
fYabaZaZ@wages and income it
XYaaZajY@wages and income jar
nYaZaZTY@wages and income kho
Xaaaaabc@wages and income lai
WYZaaVif@wages and income me
gaaaaaWZ@wages and income nhan
aYXZZYdg@wages and income on
ZZaZZZbf@wages and income out
VZZaaajX@wages and income t
cXXZZcda@wages and income the
XYZbaZaf@wages and income thu
XZZaaafZ@wages and income thuc
YZaZaZXh@wages and income tien
YYYaaddZ@wages and income to
hYaabZXY@wages and income tom
aeaXZaZb@weather and sport results
dbcZZWZc@weather and sport results #
bfbaZWaZ@weather and sport results $
aeaXaUeb@weather and sport results .
XeYZZfbX@weather and sport results @buying
hYYaaYaZ@weather and sport results @clothes and shoes
XXZbaeeZ@weather and sport results @family
bdaZZbcV@weather and sport results @giving money
edYaaYWa@weather and sport results @groceries
YcYaaZgX@weather and sport results @insurance taxes and fees
ZcZaaYca@weather and sport results @meals and snacks
bgYaaYXa@weather and sport results @medicine and doctors
XYfaaYbZ@weather and sport results @school and books
UUdZgbad@weather and sport results @times and dates
aeYaaYaZ@weather and sport results @transport
XeXZZbgY@weather and sport results @weather and sport results
ZYZbZgYa@weather and sport results for
bcXaZdaZ@wishing and planning
YWWfZXfd@wishing and planning #
feaWWcdT@wishing and planning $
fWXYYeZc@wishing and planning .
dYZaaYcZ@wishing and planning @asking
WZXaZddd@wishing and planning @giving money
bYYaaYiY@wishing and planning @receiving money
eYZaaXdZ@wishing and planning @wishing and planning
cabdcXZX@wishing and planning be
YdZZfZYZ@wishing and planning vao
aZcXYVlZ@work done for others
UVWbbYqZ@work done for others #
aaWXXamZ@work done for others $
ecXYYXjW@work done for others .
hXYZaYaZ@work done for others @clothes and shoes
ZYYaaafa@work done for others @games music and films
cZXaaYhW@work done for others @giving money
eYZaaaZa@work done for others @meals and snacks
XYZbbagZ@work done for others @people and firms that pay
YZZaaagZ@work done for others @places
cYYZZagY@work done for others @receiving money
WYjaaZbY@work done for others @school and books
ZYYaaafa@work done for others @sports
bWWaZegX@work done for others @times and dates
YgZaaaYZ@work done for others @transport
YZYabahX@work done for others @wages and income
eZZaaaaY@work done for others @weather and sport results
YXeZZZgY@work done for others @work done for others
ZYYbaYha@work done for others a
YdZaaYdZ@work done for others at
ZaZaaZfY@work done for others done
XWfaZXiY@work done for others for
YZaaaZda@work done for others ho
ZYaaaaea@work done for others in
YYZaaahY@work done for others money
XcZaaZeZ@work done for others on
XaZaaZfZ@work done for others t
YXYaaZjZ@work done for others the
YXfabbaY@work done for others x
dfVdaSkT^ #
eaXdfYcQ^ $
SnVYXdgW^ @alcohol and going out
ebdWWaiS^ @asking
jcUYWgYX^ @baby things
XYZbafbZ^ @benefits and allowances
pVVZZVac^ @bills phone and internet
bcciSbZV^ @buying
nSXYXZad^ @car fuel and parts
lbXXXbbV^ @clothes and shoes
cecXWXdZ^ @correcting
gicXWSdW^ @cosmetics and hair
ZacbcaWZ^ @deleting
fdVWWcea^ @drinks
hcfVdSbV^ @electronics
bVdVfddW^ @family
cdTbWgYZ^ @feelings and greetings
ScdYWbde^ @friends and flatmates
WrbXYTaa^ @games music and films
VZTYbmfW^ @gifts and occasions
dccabjTQ^ @giving money
kaVXXaba^ @groceries
edYcbbZR^ @health and units
SlZVWdeb^ @hobbies and garden
haUXWbfb^ @household things
ggaZWTZb^ @insurance taxes and fees
iUVXXagc^ @loans and debts
naXZYYYX^ @meals and snacks
sUVaaXaX^ @medicine and doctors
aXRYYakg^ @people and firms that pay
iZVYYacb^ @people one pays
ggWYXThW^ @pets
dbVWVdbg^ @places
cXXXXZgg^ @receiving money
dbVXYceZ^ @refunds and paybacks
TTWZZteX^ @religion and donations
oRTYaYZh^ @rent and housing
cbVXYUlb^ @repairs and services
SSUolTTl^ @savings and investments
aXmYXZbX^ @school and books
SbWaaWsW^ @selling and takings
lUVYYVhc^ @shops and brands
ZrdYXTYW^ @sports
YicWWVag^ @subscriptions
bddYUYda^ @times and dates
ZZaacbaa^ @tools and materials
oaUZYVbb^ @transport
blWWeVXa^ @travel
YVTZXWkl^ @wages and income
bheVcVdS^ @weather and sport results
gYXZYgZX^ @wishing and planning
XbbYYVmZ^ @work done for others
adVfUeeV^ a
hYZaaZZZ^ add
YZaaaZgX^ agency
XeZaZaVh^ airbnb
YXabaZgZ^ airport
iYZaaZXY^ aldi
nTXaaWbZ^ an
gYXbZWeY^ anh
lWXZbaWa^ ao
hZZaaYXZ^ auto
bXYadadY^ ba
cYZaadYa^ baby
ZYZbaZfa^ babysat
iZZaaYXZ^ bach
bYZaaZZd^ back
UTUbaVte^ ban
rUZbbWUZ^ banh
XZZababe^ bank
jWWaaXda^ bao
YXWbageZ^ be
fYZaaZYZ^ beans
YjYaaZXa^ bia
YgYbbaXa^ bida
YaYbafYa^ bieu
fXZaZYdY^ big
iYYaaZXa^ bim
YiZaaYXZ^ bingo
YcZaafWa^ birthday
gZYbaZYZ^ blood
bXYZacdZ^ blue
ZbUWkZgV^ bo
YeYaZZgX^ board
ZgYZZYWf^ boat
XZZZaajX^ bonus
cVfYYdVe^ book
deYaZZYZ^ booked
YXZabZhZ^ booking
eXYZZfYZ^ boots
XeYiaYWZ^ bought
YgZbbZYa^ bowling
dYYaZZeZ^ bread
fZZaaZYZ^ broadband
jXYaaYYY^ bua
pUYbaYUZ^ bun
mVXaaYaZ^ bus
hfVZYeWW^ ca
gVZaaYgX^ cafe
WddZYXZf^ cai
gYaaaZYY^ calpol
YfXZYceY^ can
kXYaaYXZ^ canh
gWYaZYeY^ cao
XffaZXYY^ cap
bXYaZZiZ^ car
fXYZfYXZ^ caravan
ZYaaaZgY^ cash
eVYabYhX^ cat
eYYaaYcZ^ cha
YYXaaZjZ^ cham
geYaZYXY^ change
kWZaaYWa^ chao
eWYaaYgY^ chay
YZaabZfZ^ check
XdXaaYgZ^ chess
gXWYZXiZ^ chi
fWaZaZXf^ chia
YbbWVgWj^ cho
YhYaZYbY^ choir
XZYZaaiZ^ chot
YWZaecbZ^ christmas
eZZaaYeW^ chu
bYXaZXkY^ chup
ZZZaahYZ^ church
XcZfbYcV^ chuyen
YhZabZXa^ cinema
dYYahXXa^ ck
XYZbaahZ^ cleaned
YYaaZeeW^ client
YcZaaZda^ club
YYVWYZdn^ co
ZgZbZZXa^ coach
ZYZaaZfa^ coached
gcZaaYXZ^ coffee
YZabahYZ^ collection
rVYaaVWY^ com
XYYaaajY^ commission
bUgaeVdX^ con
YgZaaZXZ^ concert
VeYaadfW^ cong
eZaaaZYa^ cough
jYXaaZYZ^ council
YYZbaYha^ covered
faZaaZYZ^ credit
XZZabZhY^ cty
YYZaaiYZ^ cung
aXZbbYhY^ cuoc
XdYZZgaY^ cuoi
ZYaaaZfY^ customer
ViYZaYdY^ da
XZZbZiYb^ dam
VbdZZXiX^ dan
WeYaZXfZ^ danh
XXiaaZbY^ dat
lVXaaYZZ^ dau
WcSZYeic^ day
ZaZhYaZZ^ dca
fZaaaZYa^ dentist
cYZbYYiW^ deposit
cfZXXceT^ di
iYZaZYZa^ diapers
XYXabYjZ^ dich
XWZbaXmZ^ did
hYYaaZbY^ dien
iXZaZYbY^ diesel
gaYaZXaZ^ dinner
ZZaYZaYg^ dividend
ZZbXYaXj^ dividends
lVXZaXdY^ do
bXZaaYiZ^ dog
edbXadXV^ doi
eWYaZYfY^ don
YXYaaYkZ^ donate
YYaaZfYb^ donated
iTlaYdXR^ dong
fXZaaZZa^ dont
cYgaaZXY^ dry
XiZaaZZY^ du
nYaaZXVY^ dua
ZZZaaYfZ^ dude
gYXaaYcZ^ dung
YZZbaWjY^ duoc
bYZbaYfZ^ eggs
fZaaaaYY^ electric
hZaaaZYY^ electricity
eYXbaYgY^ em
bYhaaYXZ^ english
YiYbaZXa^ entry
YZZdXZZf^ etf
XYZbaahY^ etsy
YeaaaYcZ^ evening
YZeaZZdZ^ exam
YXXaaYeg^ extra
iYYaaYYa^ eye
bZaaaYXf^ farm
YaZaaZYg^ fd
hXYYaeXZ^ filled
VffYYWcc^ first
WXZabZee^ fixed
cYZZZZXf^ flat
ZZabZfXa^ flowers
WXeZZecY^ food
gYZaaZZZ^ formula
YZZaaZgZ^ four
ZZZaaaea^ freelance
YYZaaagZ^ friday
jZZaZZXZ^ fuel
YYZaZZia^ full
eXYaZVha^ funeral
gWZbaZaZ^ ga
hYZaaZXa^ gao
XZaaaYag^ garage
gYZaaZcX^ gas
bVXaXnZY^ gave
gYZaaYaZ^ ghe
dYWaaZhX^ gia
bXZaaZgZ^ giat
meUaaXUY^ giay
YYZaabfa^ gift
XiYaaZaY^ gig
eYYaaZeX^ giu
chaXYeXW^ goi
ZiXaaZXa^ golf
eWWhYhWX^ gop
eaWYXcdb^ got
gWXZaYfZ^ grab
YYZbagYa^ grandsons
eXZaZfWZ^ groceries
dVYdjlQR^ gui
eXZaaYcZ^ had
bcWZYVfe^ hai
bcXaZYfY^ half
XYZbaYkY^ han
ZcXZZWjZ^ hat
fZYaaaZZ^ health
eZaaaaYZ^ heating
aYaZZagY^ hedge
YYYaZcgZ^ helped
XhaaaZXZ^ hen
XeYaaeaY^ ho
eVWZZchX^ hoa
XYZZaZjZ^ hoan
UXraZXZX^ hoc
XXZagZgW^ holiday
ddXaabYY^ hom
cYYaacdX^ home
dYXaadbZ^ hop
aZZaaXga^ hospital
deZaZZYZ^ hostel
gZXaZZeW^ hotel
fYaaYZfW^ house
kXYaaZXZ^ hu
YYZaZYjY^ hung
XZXaaahY^ hv
bdYaZfWY^ i
XiYaaZYa^ ice
YWoaZYYY^ in
hZZaaaaW^ income
fZZaaZYa^ insulin
XZaaaaXh^ interest
iZaaZZYX^ internet
XZaaaagX^ invoice
YZaeYaYe^ isa
YhZaaZXZ^ karaoke
gXZaaZXa^ kem
VgZaaXlS^ khach
jZYaaYWZ^ kham
WWoZZeVX^ khoa
YZZdbdUd^ khoan
dbYXfZZX^ kids
gYZaaZYZ^ knee
UXcXXYXs^ lai
bVfZYVjX^ lam
YlYZZZXZ^ lan
bXYabYiX^ lanh
WZZbaYia^ lap
nYWaYZWa^ laptop
YiZaZZYZ^ laser
YYZabZbf^ late
cfYZaYdW^ lau
gYaaaZaY^ laundromat
jYYabZVZ^ lay
YXfaacZZ^ le
iZYaaYYZ^ lent
YZgaaaXZ^ level
YXZbajWa^ li
XYYaaahZ^ library
hZaaaZXY^ lidl
YYgZZYeY^ lifeguard
hYZZaZYZ^ light
cXXYYffY^ load
YZaabYXh^ lodger
ZZZaaafZ^ logo
XYfaaYeY^ lop
YjZbZXXa^ lost
ZgYaaaYZ^ lottery
jWYZZYcY^ lunch
eWXZaYmT^ luong
YXaaaagY^ lyft
jYYZaZXa^ macbook
hZZaaZXY^ mang
XZZaaZgZ^ market
aYYaaWfe^ mat
XeXaaZeZ^ match
eViZXWdY^ may
VXYaaUrY^ me
fYZaaZYZ^ meal
hYZbaXYa^ men
iXZaaZYZ^ metro
oWXZabVY^ mi
bYZaaYgY^ milk
YZZabYhY^ miss
gYYbbZXa^ mo
fYYaYUkX^ mom
cYYbZfYZ^ moms
cXXeZeXY^ monthly
iYZaZZYY^ mortgage
bdbYeXaX^ move
ZYZaaaea^ mowed
YYabaZfZ^ mr
YYZaZXkY^ mrs
caejTeUT^ mua
XWegYWgX^ muc
XXYbZoVa^ mung
YhXbaZYZ^ museum
fcbWUeZZ^ my
ZZaaaada^ nails
iYZbbYWZ^ nam
iaZaZYXZ^ nanny
fkVdXVXX^ nap
fYZaaZZZ^ nappies
WZYZaffX^ nau
YZZaaYiY^ nay
mXXZaYYY^ nem
gbZZaZXY^ net
YjYaaaYY^ netflix
ldYZYWXX^ new
cZWZZbea^ nha
lXXZYUbd^ nhan
YYXaaZlW^ nhat
YjZaaYXZ^ nhau
aZXZagcY^ nho
YYZaaYiY^ nhuan
XcYaaafX^ night
YXZbaZiX^ no
gYZaaYYa^ non
hXcgXcUV^ nop
gUYaaYgZ^ nuoc
jYZbaYXZ^ o
YYZaaiYZ^ offering
fXZaaXdY^ office
gZZaaaXZ^ oil
YXZaaYlX^ old
WYjaZYdX^ on
eYabZYbZ^ one
YUgZXeeY^ ong
YYYaaZiZ^ online
YfZaaaYZ^ opera
YYZaaZgZ^ overtime
lgZaaWUU^ paid
XZZaaYkX^ pay
YZaaaagX^ paycheck
ZaaiYaYX^ pension
YYYZaZkZ^ per
lYZaZYWY^ petrol
fZZaaZYZ^ pharmacy
YYYaaafa^ phat
dViZZYdW^ phi
nVYbaYUZ^ pho
kXYaaYXZ^ phone
aUVYYhZi^ phong
ZZcaaZcZ^ photo
VYXaaekX^ phu
hZZaaZYZ^ physio
aYZZaZea^ picked
abYaaYeZ^ pizza
YfZaaZZa^ pokemon
ZgZaaZYZ^ poker
ZXabaYhb^ pony
YZgaaZYa^ praxis
gXYfZZXZ^ premium
fZaaaZYa^ prescription
YYYaaZhZ^ private
YZZaZYhZ^ pub
VZcdheYT^ put
gVXZYlVY^ qua
VgYaaXhY^ quan
YYZZaZec^ quarterly
fZeaYYXY^ r
hXZaaZYa^ ramen
jYYaaZWZ^ rau
dYeaaYXZ^ reading
hYYZZZXd^ received
YYaabYfa^ refund
nWXZYXUh^ rent
XYZaaZbf^ rental
YYZbZZYh^ rented
fYaaZZYZ^ rice
iXZZZZZb^ room
YYYhfYYY^ rrsp
XXnaaXVZ^ sach
VYZZaZnW^ salary
YZZaaahX^ salery
YZZZaZiX^ sallary
XYZZZZlY^ salry
XhZbaZYZ^ san
dUWYZddd^ sang
ZYZaaYgZ^ saturday
ZaaaYZZf^ savings
iUYZYcfW^ school
XiZaaZYZ^ season
XeXaaXhZ^ second
YZYaZhYa^ send
ZXeZXkWX^ sent
YYZbbYhZ^ sep
YYZaaagZ^ ship
WZYZZYie^ shop
ZWYaaZjZ^ show
gYZaaaXa^ sieu
kYYaaYXZ^ sim
YWYbadda^ sinh
YYYnYYYZ^ sip
XiXaaZaZ^ ski
YhZaaZYZ^ skin
XYabahYZ^ slipped
XdeZXZXf^ so
XiYaZXdZ^ soft
VdYaZXlY^ sold
ZXZbaYce^ someone
YXhaYXeZ^ son
ccfZZWXa^ spent
YXZbaiXa^ sponsored
XdYZaZWi^ spotify
fcZaZYYZ^ staff
YZaaaafa^ stall
YbZaaaeZ^ steam
YZaaaaiW^ stipend
ZZZfYZYc^ stocks
kbVZYYeW^ sua
YYZaaYhZ^ sunday
YdeaaZXZ^ swimming
gYXZaYeY^ ta
VcXZZkaY^ tang
ZXYaaZia^ taught
XXYabZjZ^ tax
hXaaaZYa^ taxi
ZZZaafYZ^ temple
YZaaaZVi^ tenant
gZZaaaYZ^ tesco
gXXaaYWh^ thang
eZZZZZba^ that
fYXaaXfY^ thay
cWfYXbYd^ the
ZfZaaZYa^ theatre
jZYZaYXa^ them
dZaaaZYa^ therapist
gYZaaZZa^ therapy
YZZZaZjY^ they
XXoZaZWY^ thi
hYZaadUZ^ thit
RfVZYWji^ thu
kXZabYVa^ thuc
hmWYYXUY^ thue
oYXbaXUa^ thuoc
UZZZaYrV^ thuong
iYXaYYfY^ tiem
fZdWaWZc^ tien
XZaaaZhX^ tiktok
XXaaaZlX^ tip
XXZZZeiW^ tips
chWZXabY^ to
XZYaaZjY^ today
XfZaaZbY^ toi
gXaaaaYZ^ tolls
dXYaaYgY^ tom
XgYaXdcY^ took
hYaYaaYa^ top
YgZbZZbY^ tour
scXZaZRT^ tra
iXZbaZXZ^ train
hYaaaZYZ^ tram
jXZZZYdV^ tro
cXZaaWha^ trong
gYZabZXZ^ trua
fXYaaZcZ^ truc
bYXbaYgZ^ trung
YZhaaYZZ^ tuition
ZXaaaYiZ^ tuned
YeZaaacW^ twitch
ahXZYWfX^ two
eXabaZdY^ uber
eZaaaaXa^ uc
ZZeaaaYa^ udemy
WXYaZhfZ^ ung
YZaaaZXf^ upstairs
ZZgaaZYZ^ used
cXYaZXiY^ va
iZZaZZYY^ van
WYZaaXnW^ vay
hoUaZUXW^ ve
YZZZZahY^ viet
gYZaaZYa^ vitamin
ZVgZXhZY^ vo
XZeZaYgX^ vua
XYZaaZjW^ wages
YYZaaZgZ^ walked
XXZaZYjZ^ washed
hYaaaZXa^ washing
hXaaaZYY^ water
XXYaYehZ^ wedding
YZZaaagY^ week
dXZaaZeX^ weekly
YhZaaZXZ^ went
YfYaZbZa^ wifes
gXaabaXZ^ wifi
fYYaZYYd^ winter
ZYaaZZgZ^ won
gYYabZaY^ work
XcZZZZfZ^ xam
oXYaaYVY^ xang
oWXaaYWY^ xe
VjYaZWeZ^ xem
ZYaaaZeZ^ xmas
mXYZaYXZ^ xoa
iXZaaZXa^ xoi
YYabbagX^ youtube
YhZbaZYZ^ zoo
ZbZZbbhSa
YVjZYWfYa #
XXYaXhgYa $
YaZaaZfZa @alcohol and going out
XWeaadbYa @asking
aXYZfXfYa @car fuel and parts
fWZaZWfaa @clothes and shoes
dWaaaZbaa @drinks
XYfaaYeZa @electronics
ZXZbaYfaa @family
XdZaZYdaa @feelings and greetings
WbYaZbiZa @friends and flatmates
ecXaZXdZa @games music and films
cXZaZebZa @gifts and occasions
ebYaaYbZa @groceries
dcYaZXbYa @health and units
XXYaafdaa @hobbies and garden
XbaaZYgaa @household things
XXZaadeaa @meals and snacks
YYZbaYhZa @people and firms that pay
VjZaZZaZa @rent and housing
XdcaZYdYa @school and books
abeWecZUa @times and dates
kUXZZXdZa @transport
ccZaZZaZa @weather and sport results
eYZaaZbZa @work done for others
iVZaaaYaa cab
YZZbZYgaa day
YdYYYYiZa head
ZXZaaZfaa kid
YYZaZdeZa lady
begYXeVWa month
YYZZeXgZa new
YfZaZZcZa night
YcaaaabZa pint
XZabafYaa present
VhZaaaZaa room
YiZaaZXaa side
jXXabYYaa taxi
eZaaaXbaa wedding
dXZagXZZa week
YXZbaZiZabou*
YXZbaZiZabout
aXXYfXddacco*
aXYZfXcdaccount
dZZaZZacaccount $
XYgZZZabacti*
YZZaZaecactive
YdZZZYfZad
iYZaaYYZadd
hYZaaYYZadd $
YiZbaYWaadul*
ZhabaYWaadults
ZgabaYXaadults #
cdXZYWiYafte*
cdWZZWgYafter
YZZaaZfaafter tax
aaZaZYeaafter the
XYZaaZiaafternoon
beWYXdUgagai*
ceWYXdVfagain
fWXYYdXgagain $
XhZaZdXYagain .
WXYaZeiWagen*
XYZbbZjXagency
YXZaZeeYagent
fWkZZXXYaid
cdZZZYbYair
XgYaZYUiairb*
WgYaZYUiairbnb
ZYabaaXgairbnb payout
fVYbZYgZairp*
eWYbZYgZairport
gYabaZXaairport .
YXabaZgZairport run
YgYaZYdYalbu*
YgYaZYdZalbum
iYZaaZWZaldi
gYZaaZXZaldi run
faVXdUfdall
dYZaYYfZall @times and dates
YZabaZfYall day
WdXZYffWallo*
YYZZaefXallowance
YZZZaeeYallowance $
ccZaaYaYalre*
dcZaaYaYalready
XZaaaYhaalte*
YZZaaceZalto*
XZZaaceZaltogether
XZZaadeZaltogether .
iWXaaYeXam
cYZaaacZam $
jbXYXcaVan
cWeaaYbZan #
eXXbaXgZan $
WgXaZfbYan @times and dates
gZZbaXXaan ban
hYZaaZXaan bun
gYZaaaXban ca
kXZaaYVaan cho
hZaaaXWaan com
YhYaaYbZan hour
gVZaZVfaan sang
jXZabYWaan toi
hVYaaYcZan trua
YefZZYYaan uong
hXZaaYYaan voi
feaYSbaZand
bcYZaYdZand #
beWdXaZZand $
adYZadVcand @asking
dcZaaXYaand @baby things
gYZaaZYZand @bills phone and internet
ecZaaYXaand @clothes and shoes
XeYaaeYaand @cosmetics and hair
gYZbaYYaand @deleting
fYabaaXaand @drinks
YdZaaYbband @giving money
hYYaZYbYand @groceries
hXYaacWZand @household things
adXZZcbYand @meals and snacks
jXZabYYZand @medicine and doctors
jXZbaZWZand @refunds and paybacks
VceZYWbeand @tools and materials
ZZZaaZccand @wages and income
gcVYYafWand a
jXZaaZWZand back
dZaaaZZaand electric
adYZabWdand i
ddZaaYXZand my
ZdaZZZdYand one
ZZZaaZccand paid
YZaaaZdaand she
YdZaZYeaand some
afYaZbZYand the
ZabYeXhUanh
dfZaZXXaanh em
UZZbaYkZanh nam
lZYbaYUaanh vua
fZZaaZXaanna
fZZaaZXaanna $
ZXZbagYaanni*
YXZbagYaanniversary
edXZZYcYannu*
deXZZYcYannual
WWXeeecXanot*
WWXedecXanother
XYYeeXdYanother $
jYZaaZXZanti*
gYZaaZZZantibiotics
beUXYbiWao
XYYZaZjZao $
YZabaYgZao dai
mWXZbaWaao sale
dYbZZhWYap
YbZaZZhXapp
XhWeYYdXappl*
YZYaaZhZappr*
YZXaaZiYapprentice
fXZaaYbZapro*
gXZaaYaZapron
fVYZZeUfare
YaZaaZfXarri*
ZaZaaZfYarrived
YdXbaZeZart
ZaWYXddeas
agRVbaiaat
ZQVXhcjbat #
aYaZaZfZat @correcting
XeYbZZdaat @school and books
gXZaaYcZat @shops and brands
YXZaZZiZat a
aYaZaZfZat no
YiTXUdgaat the
YhXaaZYZaudi*
hZZaaZXZauto
YcYZhYYaaway
VdhXXbZab
aYiZZXbYb #
WedaadWYb $
fbTYbgbVba
hYZaZdVaba $
ZeaaaZXaba chi
WfaaaXeZba chin
haabaZWXba chu
aYZaadaaba con
YZZaZiXaba ngoai
ZZZbafYaba noi
caXaYhXZbaby
YYZbafZababy shower
XaYZZZjYbaby*
ZYZbaZfababysat
YYZaaagZbabysitting
WXZaadiXbac
bZZaaacYbac #
jZZaaYXZbach
iZZaaYXZbach hoa
hdWYYVeZback
hcXZaXcWback $
bXZaaZhXback .
YYZaaahYback*
bcZaZYbZbag
cdZaaZXZbag $
hcXZYWeXbags
heYaaXWZbags $
VahYYWjWbai
XWgZaZfZbai $
YZdaaZbYbai @school and books
YZeaaZaabai tap
aXZabYgYbake*
dYYaZXiXbala*
XYZaaXkYbalance
ZZaaaadZbalance $
XffZYXaYball*
YhYaaaYZballs
WXaXXdlZban
XWXaadjXban #
cTaYYfZfban $
YZZaaZiYban @giving money
VYYbaYkZban @groceries
XXfaaYfZban @times and dates
UYZbaYefban banh
eYZaaZaaban ca
iYZaaZWaban chai
YYZaaZhZban duoc
YYZaaZgZban hang
YZZaaZhZban het
YZZaaZgZban lua
nYYbbWWXban muon
XZZaaZhZban rau
VZZbaZjYban tra
gZaaZdVYban tru
WVgaZhYYban ve
XYXaaZkYban xe
ZYZbaZgZband
gYZaaZYaband*
fZmXXURebang
eYfZZaYXbang .
iWYbaaYabang the
jXTZYbbcbanh
fZaaaZXZbanh $
fYaaaZYabanh beo
hYZaaZXZbanh can
iXZbaYXabanh canh
gXZaaaYabanh da
eWYaaWbfbanh mi
gYaaaZXabanh tet
cYZaaYdabanh trang
dYYZaeaYbanh trung
gYabaYYabanh xeo
UVdYYfcebank
YYaaaecZbank .
ZZaaaaeYbank shift
YYZaaZhZbank*
ddZXaZgTbao
XdYabYgYbao $
WZdaaYeZbao cao
iVcZcXZXbao hiem
WYZaaZiZbao ve
edXZZWeYbap
dbXZZXfZbap $
XcYaZYiYbar
aeYZZYeZbarr*
YfZaaZbZbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZZaaadZbase pay
YeYaZgXZbask*
lWZZaYaYbat
gYZaaZYabat $
aXZaahYZbath
YZabaafXbath*
YZabaafXbathroom
diXYXXdYbatt*
cXZaYYgabattery
XiZZaaYZbattle
XiZZaaYabattle @selling and takings
XiZZaaYabattle pass
kXYaaXXabau
ebbXWababay
cdXZaXeXbay $
jVYbaZYabay di
fZabaZXZbc
WfXaZfZZbday
aYbZdcdTbe
iYXaZZaZbe #
edTZfbYWbe $
XXgbYeaZbe na
XXYbafcabe su
iYZaaZYZbean*
iYZaaZXZbeans
hcYaaYXZbeca*
hcYaaYYZbecause
cYZaZZfXbedr*
dYZaZZeYbedroom
YiZaaZXabeer
YgaaaZYabeer $
XjZaaZWabeer*
XjZaaZXabeers
bYaaaabZbefo*
cYaaaaaZbefore
YcYYYfcYbehi*
YcYYXgcYbehind
YZabaYfabell*
WfXfXgXYbelo*
caWYYdXgben
aXaaafZYben @places
aWXaadhXbenh
eXXbaXdabenh vien
fYaaaZYabeo
XXeZaYiYbep
YYaaaYgabest
YfZbaYYabet
XkXbaYZZbett*
XjXbaYZZbetta
dcZaaZXZbetw*
dbZaaZYZbetween
iYZZaZZYbhxh
ebdYWdScbi
dZZaadXZbi $
ZghYZWXXbia
dddZZYWZbia $
gXYaaYcZbich
iYYabYXabich $
XlYaZYXZbida
edXaZYeWbien
eWaaaabZbien #
afYZZYcZbien $
fYXabYbZbiet
WYYbamVabieu
fdYYYXdXbig
hZZaaZXYbig @buying
iYZaaZXYbig @shops and brands
hZZaaZXYbig shop
cWYaZdeYbike
bYZaaZeZbike $
lYYZZXZXbill
kYYZaZXYbill $
eYZaaZbZbill*
eZaaaaZYbills
eZaaaaZYbills $
lXYaaYXabim
eZZaaZZabim merries
cXZZYedZbin
XhYaZdXZbing*
XgYaZcXZbingo
ZeZaaZZabingo $
jWXZZWgXbinh
cYaaaZbZbinh #
gYZaZYbZbinh $
YYZaaedYbirc*
YYYaaeeYbirch
WfXZXhbZbirt*
WeYZYhZZbirthday
ZeZaYdXabirthday $
YYaaafYabirthday card
ccYfYYbXbit
YZZiYZZZbitc*
ZZZjYZZZbitcoin
dYaaaaaYbiên
XYZbagXabiếu
ZeZaaZbZbiển
gcXYYcaYblac*
gYZaZdXZblack
YYXbaZiZbloc*
YYXbaZiZblock
YZZaaaeZblock #
jYYaaYYZbloo*
gZYbaZYZblood
eZZaaZZablood @health and units
eZZaaZZablood pressure
ZdXZZcdYblue
ddcUibZQbo
gYZbZZYbbo #
fehYWZXSbo $
ZYabaZeabo ao
WYZaXWoabo gui
XZZaVegZbo me
XYabahXabo thung
YYZbaYiWboa
ZZaaaYgXboa $
XhYZZYfXboar*
XiYaZZcXboard
YgaaaaWZboard game
XjXYYXbeboat
WeZaZYfZboat $
cZdYdYYYbob
bZdYeYYYbob .
bZYaaZgWboc
VffZZVgWboi
YdWaaZeZboi #
ZZgaaYbXboi cho
XXYbbXkaboi duong
XZZaeZeYboil*
YZaaeabZboiler
hYZaZYaZbom
YhaYXeZWbong
YeeaaYWZbong #
adaZZgVZbong $
XYYZZYpWbonu*
WYYZZYpWbonus
YZZZaZjYbonus $
YZhWXbXfbook
WXgZZWbebook $
gZWaaZZabook a
ZfhXWUbcbook*
eeYaZZXZbooked
ddYZZZYabooked a
WdWZZYfebooking
ZcZaaZcZbooking fee
XbjaZXXZbooks
YZfaaZYabooks $
YcfaZYZabooks .
iZcXXcYWboot*
XZeaaZcabootcamp
kaXZYeVYboots
XYZaZefXboss
YYZaadeYboss $
hXYaZWeabot
caWXXeYgboth
adXZZXiYbott*
ccYZaYcZbottle
UcWiXceXboug*
UcWiXceWbought
YXZiaZaabought #
YYaabYgabought $
XfZaaYdZbowl*
XdZaaYdZbowling
YdXYYhdXbox
YXZZZeeZbox $
eWYZYgcYboxe*
eWYZYecYboxes
gYZaZYbZboxes $
WXdaacYeboy
cahaaXXYboys
dbeaaXXYboys $
dZZZaZYcbp
hZZaaYZZbrac*
gZZaaYZZbraces
YYZabZfabrai*
YYZabZfabraids
ZYZaaZiXbran*
jVYaZYcYbrea*
hWYaZYcZbread
iXYaaZZZbread $
fYaaaaYZbreast
XdYaZWiYbrid*
ZYabbXgYbride
ZYZbaZfZbride $
ZZaaaYeabrides
gZZaaZYZbroa*
fZZaaZYZbroadband
fZZaaZZZbroadband $
XYcaZiXabrot*
YZbaZgXabrother
YXYZZYfgbrou*
YYYZYYegbrought
XeYaaYeYbrun*
YYZiXadXbtc
ZZajXaYYbtc $
eYdaaYYabu
gXXaaXfXbua
cYZaaZeYbua nay
WgYZXfbYbuck*
YWaaXfdabucket
gYZaaZYabui
XYZaacccbuil*
YZZaacXebuilding
oTYaaWbZbun
cWZaaYgZbun $
jXYbZZWbbun bo
hXaaaaXabun ca
iYZaaZWabun cha
hXaaaaXZbun dau
fYaaaZYZbun hen
fYZaaZZabun mam
eYaaaaYabun nuoc
hZZaaYYZbun rieu
eZaaaZZabun thang
ZTiYZUgdbuoi
hYXaaaaYbuoi #
UXiaaYhWbuoi $
fWZaaXdZburg*
eXZaaYdaburger
oSWaYeZYbus
hXYaaZXabus $
hXaaaZXabus pass
iXZbZZYabus to
XXYZZhfZbusk*
XffYYacVbut
afaaaaVabut @receiving money
afaaaaWabut got
iYZbbYXZbutc*
hZZbbYXZbutcher
dXZaaZdabutt*
eZaaaZYabutter
eZaaaZYabutter $
ggYZZYWYbuy
mWYaaZWYbuyt
eZaaaaZZbuyt so
hXZaaZYZbuýt
bVfYZWecbuổi
bbXZYagXby
YZaaaZgZby @times and dates
YZaaaZgZby noon
ceYZZbZYby the
dcXZbbaXbà
XXeaaYgYbài
eYZaacXZbàn
XZaaabeabác
fZZaaZYZbách
YVXaZcgcbán
hUWZZabdbánh
YZYbaZgZbáo
hYaaaYXabát
dZaaaZZabèo
YYbYcaeXbé
bYZaYdcabê
XYZaadZdbên
bYeaaYYabìa
gXZaZYcYbình
iXZbaZYZbò
fYZaZbXabó
YgYaaZYabóng
bXaaadcZbông
lWZaaYXZbún
XYeaaYeYbút
eYcaZYYbbơ
YcdaaYaZbơi
eZZaZZbZbơm
ceVZZdcVbạn
aYaaaXeabả
ZWfZZdWdbản
bYfaaaZYbảng
gYXZaZeYbảo
aZZaabcZbảy
fYZaaYZabầu
dcZaaXaZbắp
aWjZZYWdbằng
gZZaaZYZbến
XZeaaZdZbếp
aYZaacdYbệnh
fYZaaZYabỉm
bdYZaZXcbị
fZZaaZYabịch
XbXYhdXZbỏ
ZZZaWWjabố
XaaaaafYbốc
cdYaaZYabồ
YYZaaZgZbồi
WceZaXfYbộ
gZZaaYXabột
bYZaaZeZbữa
ddXZafWYc
ZYZabfYZc $
hcWXYYgXca
eWYaaZdZca #
eWYaaYfZca $
YZZabZgZca .
aYYaaYgZca @giving money
XhYabYbZca @places
fXYabYdaca @times and dates
XZZbaYhZca cho
cZZaaXcaca chua
dWZaaZdaca dem
haXXYXbdca phe
mWZbaYVZca thu
XYaaaaeaca toi
bXYabZfaca tuan
jUZaaZYacab
iVZaaaYacab $
XgXaZYgYcabi*
XgXaZYfYcabin
idYYYXcWcafe
iZZaaZWZcafe $
jXaZZaXacafe .
XYabbagXcafe on
bdaWWZhZcai
iVWZZWdfcai $
WaYbbZhZcai @clothes and shoes
beYZZYcZcai @household things
WYaaaaiYcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
acYaYdcYcake
bYYaZYiXcall
fXYaaYdYcall*
gYaaaYYZcalp*
gYaaaYYZcalpol
aeVWZfeXcam
dXabbXcacam #
aXYXagcacam $
ZcbXXVegcame
bZZaaZgWcame $
YXYaZZfecame in
ZZZaaZfZcame through
VcdaZXZfcame to
XWgZYfbYcamp
ehYaZYXYcamp*
hZUWYddacan
hVYZaXZfcan #
lVYaaWdYcan $
ccZaZdXZcan you
iXZZZYcYcana*
iXZaaYYZcanal
XeYaaebYcanc*
bVXaZfeZcand*
eXZaZacZcandles
kWZYYcbXcanh
fXZaaYcacanh @groceries
eYYaZYeZcanh cho
gYXaabXacanx*
hYXaabXacanxi
hUbYYafWcao
hXYaaeWYcao $
gYZaaZYacao dan
iXaaaYXacao lau
XdjZYUeVcap
bZbaaZcZcap $
YZZaaZgZcap binh
YgYbaZYacap treo
XcWYhVjWcar
fXZZfZXZcara*
fXYZfYYZcaravan
jbeWUeWWcard
gdfYWaUXcard $
bcYZWeaZcard .
gaZaaZYZcard bill
fYaZaZYacard top
fgYaYXVZcard*
YhZbZYXacards
fZZaaZaZcare
eYYaZYfZcare*
XZZaaZgZcarer
YdZZaccYcaro*
YdZZacbYcarol
eYZaaZbZcarr*
YYZaaZgZcars
YZZaaZgZcars $
aeYZZXdYcart*
YYZZZdeZcase
WWXZYWmfcash
YYYZZYkYcash .
ZZZaZYddcash for
ZZZaaagZcash in
XdiZZYXZcasi*
fdWZaVhVcat
cXZaaZfZcat #
XeYZZXhYcate*
YZZaaZhZcatering
eeZXXfXWcau
YecZYeWYcau $
YgZbaZYZcau long
XYZZaZdecaug*
XYZZaZeecaught
XYZZaZeecaught @repairs and services
XZZZaZeecaught up
bUWZafjWcay
XXYacZkXcay thue
bYZaaYiXcent*
dYZaaZdYcentre
YYkZZZYZcert
kWYaZXbZcha
eZZaaZZacha $
gYaaaZWacha ca
gfWYZXcYchai
fdYaaYXZchai $
gWeZYWdXchai*
gXYaZXeYchair
hYZaZYbZchair $
YXXaaYkZcham
dXZaaXfYchan
dbVYWbddchan*
ebWYYcYdchange
hXZbaZYZchange oil
eZZaZZbZchanh
eZZZZZbZchanh $
jUYaafUachao
fYaaaYYachao long
hXZaaYYachao luon
dcVYYfeVchar*
eXYZaYgYcharging
aXYaafaZcharity
WceZXlSYchau
XZYbZjXachau $
gdVaZVhXchay
ZgXaZYeYchay #
dYXaaZeZchay $
XZaaaZfachay grab
YaZaaZgYchay xe
fXYaaYfXche
cdZaaYaZchea*
bdZaaYaZcheap
VVWfYbgfchec*
WWXYZdggcheck
XXYZadeccheck $
cYZaaYdachee*
fZaaaZXacheese
ZZgaaZYZchem
YZhaaZYZchem @school and books
gYZaaZYZchem*
gYZaaZYZchemist
gYZaaZYZchemist $
bYYZZdfWcheq*
cYZaZedWcheque
daWaZXgZches*
XdXaaYgZchess
ZXcfZWdYchi
YZXZafdZchi $
lZYYZYWachi phi
aaYgYaZZchi quy
gXaaaaWachi thu
jZYZaYXachi tieu
YZZhZaZachi vang
cgVXYUfdchia
gZZaaZdVchia #
XeYZZZadchia $
aWZZaYiachia moi
WjZaaZZYchia ra
edZbaYWYchia tien
hWXaaXeZchic*
eYYaaYeZchich
cYYaaYfZchich ngua
iYZaaaWZchicken
hYZaaaXachicken $
afVZYahWchie*
dfWZYbbXchieu
XYZaaddachieu $
gfXaZZVZchieu nay
WceafWaYchil*
WfabaXdZchin
bXfZZXeXchin*
YYgaZYdYchinh
ZaYaZecZchip*
deYaZaXYchiều
aWZXadddcho
fWXaaXaecho #
iZUYYZjVcho $
hZYaaYYacho .
YZWcaYkYcho anh
ZVXbYfhYcho ba
jgXaaVWWcho ban
cUeYgXcWcho be
fYZbbYZZcho ca
YffZaXXZcho cai
bYXaahXacho chau
bZYaaXiYcho chi
fYYaaXdZcho chu
YXXZahfWcho co
gfgXePYWcho con
YYZaZgbZcho di
XXeaacaZcho em
aYaabZfYcho hang
XWYbbYlYcho khach
egZaYXYYcho khoan
cXZbaeXacho ma
ZWXaaoYWcho me
XaZaaYcecho muon
dYaafYXacho na
kZYabYXXcho nam
WZZbbXcgcho nguoi
WZZbbYhZcho nha
ZYXaacgZcho ong
iZZaaYXYcho phien
ZZZaZhYacho tang
cWeaZccVcho thang
WZZaaYjYcho them
UXYbaYWocho thue
YaZbWYhacho tien
eVddXbZXcho vao
daZeYYZZcho vo
XcZaahWZchoc*
UmXgYWYZchoi
XgXaZfYYchoi*
XgXaZeZYchoir
fXXaadZZchon*
fXXaadZYchong
iZZbaWXachong $
WYfZaaeYchot
VdWYgdaYchri*
YYaaaaeachristening
YYaaaaeachristening $
WeXZgeXYchristmas
dVWZZgjUchu
cYZZaZfYchu $
XZZaaYhZchu hang
cYZaZdaZchu khong
bZXbaWgZchu nha
YYZbbYiYchu nhat
jaaaaYVYchu tro
fVWZYlYYchua
cYYZabcZchua $
dWXbbYgYchuc
gTfhXWbVchun*
gTfhYWaVchung
WZiiYZWXchung chi
fZVZbaeYchung cu
aXYbZYiZchuo*
bYZaaYeachuoi
bYZaZYeachuoi $
XYZbaZhachuong
XYZbaZhachuong #
gWWZZXiYchup
WbcZYgbXchur*
XWcZZhcYchurch
ZWWccZfbchuy*
XXWdbZgbchuyen
bVXgXWfcchuyen $
XaaaaZfZchuyen @wishing and planning
VZaaaYkYchuyen can
dWYXcbfXchuyen khoan
fbcaZXWZchuyen qua
YZZZgfXYchuyen sang
eXZfXcYZchuyen vao
XaaaaZeZchuyên
XYaaaZjXchuyến
aaVcbZbbchuyển
fXZaadXacháo
YXeaZhWZcháu
dYZaaZbachân
dZZaaabZchè
cYZaaYcZchích
XdaaaZcZchín
ZZcaaaaachính
dXYZZdcZchó
YZZaZiYachùa
dYaaaaZachú
XiYeZXYZchơi
dYaaaZZachưa
ddWaaXeYchạy
fYZaaZZachả
fYaaaaXachải
ZYYaaZgachấm
XbdfccWWchỉ
XYaZZYgcchị
XZdaaacZchốt
eZaaaYZachồng
XeYaaYXfchỗ
XZZbbYiYchở
jWYaaWZcchợ
dZZaaaaachục
eYXaaYgZchụp
dZYaaccWchủ
bZaaabaZchứ
YZaaaaeZchức
YZfeZZYYchứng
YZZaaagZchữ
YhZaZZYacide*
XjZaaYXZcine*
XjZaaYXZcinema
YgZaaZYZcinema $
cfYZZYcYcity
cWXagVhXck
ZYaaaYiYck $
bchYXUeWclas*
bbiYXVdWclass
XYfaZZeZclass #
ceeZXWbYclass $
cUXZYWldclea*
dYZaZZgXclean
YZabZafYclean #
XYZbaahZcleaned
dYZaaZcYcleaning
WYYZZXifcleared
YZZZaZafcleared $
cXZaYdfWclie*
XYZaZehXclient
ZaaaaaeXclient paid
dZaaaaZYclients
WcXZYcjXclos*
YcYaaYfZclose
YeYZaYeZclose $
YYZaaYiYclosed
WgXZgWcYclub
YaZafYbZclub $
efYZZYXYcn
UUZfVddhco
dXZZaZeZco #
XebWXabdco $
ZZZaadbZco @health and units
YXdfaYaZco @insurance taxes and fees
YZeaaZbYco ban
eZZaaXeYco bay
YZZZbYkWco dau
WYWaaggYco giao
XXaaaZiYco huong
fYYZaYfYco op
aZZiZZYYco phieu
WYZZbYUqco tuc
YfXaYYeZcoac*
ZgZbZZXacoach
ZYYaaZgacoached
fXgaaXXZcoat
YfZaaYfWcoc
YeYZZXgYcock*
haYZYcaXcoff*
hbYZZcVXcoffee
jWaaaZYZcoffee $
bdVZZecWcoi
ZYZhYZcYcoin
ZcZaZZeZcoin*
ZcZaZZdZcoins
gZZaaZXZcole*
gZZaaZXZcoles
gZZaaZXZcoles $
UYbXgjbVcoll*
YcYZZXhYcollected
ZdaaaXdZcollected $
XXZbZmXYcollection
ZZabZeYZcollection for
YXdZhWaZcollege
ZYYaZZhacolo*
pXVZYZYacom
gWXZZYadcom $
eZaaaZYZcom bui
iXaaaYXacom chay
iXaaaZWacom ga
gYZaaZYZcom hen
fYaaaYYacom hop
hYZaaYYacom suon
hYZaaZXacom tam
kZZaaYVZcom thuong
aYZaaYgYcom trua
haaZaXYacom tu
aYaaaZeYcom van
ZZZaZahYcome
ZUgXXWiccomm*
XYYaaZlYcommission
XYYaaZkYcommission $
edgYZWYWcomp*
fYZbaYbYcompany
bdfWcXaWcon
bYYaaZfZcon #
efdYdPXacon $
bXcZdWdZcon .
cYcaZcXacon be
gZZbaYWacon ca
dfbbZXWZcon di
eXdbZXZbcon gai
ZaZbaYfZcon lai
XZhbbZWacon trai
XkYbaZWZconc*
XkZaaZWZconcert
YfZaaZYZconcert $
YgaaaZWaconcert ticket
dZYaaZXdcond*
dYYaaZYecondo
XcTXXchecong
aYYaaZbecong #
dWYZZVmXcong $
XZabaZgZcong @times and dates
YZZbZiXZcong duc
ZZabaYeZcong may
bXYbaYfZcong tac
egYZaXXacong truong
cXZZaYcdcong ty
hYYZZYeYcons*
bYZaZZfZconservatory
YcehdXWTcont*
dYYaaZeZcontract
VdVjfbVXcontribution
ZYYlYYYacontribution $
ZYaaaaeZcook*
jYZaaYYZcopa*
jYZaaYXZcopay
hYZaaYYacopay $
cdZaZYcYcorn*
cdZaZYbYcorner
gYZabZXZcos
iXYaaZaYcost*
jYaaaaXYcostco
gZaaaaYZcostco $
dYZaaYdZcoug*
eZaaaZXacough
eZaaaZXacough syrup
eeWYYXgXcoun*
hWXZZYeYcouncil
jYYZaZYZcouncil @insurance taxes and fees
jYYZaZYZcouncil tax
gWXXXXdhcoup*
XYZZZYfecouple
gZYXYZXfcoupon
UfoYXVbWcour*
WWpZZXaXcourse
XYdaaZdZcourse #
XXlZZYbYcourse $
YgXaaZcZcourt
XXXaZgfZcous*
XXYaZdgZcousin
YYYaZebacousins
hdXZYVfXcove*
dXYaaYeZcover
beXaZXdYcovered
XYYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
fYXZaZeYcras*
fYXZaZeYcrash
edYZZYaZcrat*
ddZZZYaZcrate
cgXZZXdXcrea*
fdYaaYWZcream
deZaaYXacream $
dWhYYXabcred*
hZYaaZYZcredit
gaZaaZYZcredit card
XZZaaZfccredited
YZZaaafYcredited $
YZiaaZXZcredits
YgZaaZYZcrew
cZWYYibYcros*
YYYZZjYZcross
gYZbaZaYcrow*
YeYaZacYcrui*
YfYaZacYcruise
eXYaZeZZct
bYXaaXmWcty
eYYaZYfYcty $
XZZaaagYcty tra
aYeVVaedcu
YYgabYbZcu #
fWhYYbbWcu $
YZWbbYhZcu @giving money
eZZbZYaacu ti
ZZgWbYaacua
deYaaZXZcua $
cbdYcXZZcua @family
XceaZYbZcua chi
XUdYYhbbcung
YZeaaYcZcung $
YYYaaiYZcung duong
YaYaaXkXcuoc
bYZaaZeZcuoc $
ccUXbkbTcuoi
hVWYefZWcuoi $
YYZaaiXacuoi ban
YZZbahWbcuoi con
bhYaaXaYcuoi tuan
eVhZZXaZcuon
dVhZZXcZcuon $
YdYaZYhXcup
XXZaaYjacupc*
XYabaYgZcurt*
XZabaYgZcurtains
XYabaYiYcust*
ZYaaaZfYcustomer
aWYaZXlYcut
XZaaaaeacut .
YYZaaahYcuts
YiWYZeaXcuu
aXZaaZfZcuốc
cdZaaYZZcuối
bXeaaZbacuốn
eZYZZdZYcà
hfXaaXWZcá
caZYYZebcái
adZaaZbYcát
cWXYZdddcân
ZcbaaZZacâu
aYZaadcZcây
bbcZYYbacòn
cYbZZXadcó
VXeZaegWcô
WaXZZcfdcông
XYYaaicZcúng
gYZaaZZYcăn
WbdYYZbecũ
dYcaaZbYcơ
hWYaaaaZcơm
faXZaabYcư
caWYbhaWcưới
bYZaaadYcạo
cXcaaYdYcả
dcaaaZXZcải
eZZZaZaacảm
YXeaZYhYcấp
ZaaaaZdZcần
ecXZZdXYcầu
YeYaaZdYcắm
eXZaaYeYcắt
bcdZaYXacặp
eaaaaZYZcố
XaWhZWXicổ
ddZZaYYZcổng
ZZZbaZdacộng
dYfYcZXYcủa
XZdaaZdZcứng
YdZaadaYcứu
cdXaZXaccửa
chYZZXZYd
YgZaaaXZd $
ejWYZWdXda
dhZZaYWZda $
cYZaaZcZda @giving money
beYZZYaada @groceries
XfabaaYZda banh
fXZaaaYada cua
hZZaaZWada day
ZfaaaaXZda lat
jUYbaZYada nang
YYZaaagZda ve
YYeZaZcZdac
XYYaZfeYdad
XYZaZeeZdad $
YWXaYhdadads
ccYWiaaUdai
gZZaaZZYdai #
ZZZZiYZZdai han
ZZXZhcYZdai hoc
XZfaaZaZdai ly
fWXZYfeXdai te
XTVZchiYdam
cYZaacZadam $
WWYaYigZdam cuoi
YYaadbbadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZaaabZdan @people and firms that pay
YXYbabhYdan @travel
eWZbaZbZdan khach
YXYbabhYdan tour
WkhZZXWXdang
afWWkVaXdanh
hXZaaZXadanh rang
ZfgXWUaedao
ZXZaaYhZdao $
aaZYXbZgdao han
bcXZdfXXdap
eeYaaZXZdart*
cRcThdbbdat
WZXaaYdfdat #
hWVWhfXYdat $
ciYaZXZYdate
fcbeVRdZdau
YYZabafYdau #
hXWYaXiYdau $
cYaaaZdadau .
eYaaaaYadau gio
iWZabZXadau goi
fZYaaZYadau lung
dZaaaaZadau nanh
hYYaaZYadau phu
ZYZiYYZZdau tu
bdiZYYXXdaug*
dXfaZaYYdaughter
XfgaZXXZdaughters
YbWWdcgZday
cYZaaZeZday #
bVdYWeacday $
dXYaeYdYday .
gZaaaZWZday binh
XZYbaZhaday kem
YdaaaZaaday off
YYZaaZhZday rate
XZdaaZcZday them
hYdYXWabdays
bdYaZabYdays $
gVeaZYaXdays .
UVWafZpXdc
VWYbaVqZdc $
ZaZhYaZZdca
TVeahZXdde
YZZXkZYZde danh
fYZZaZcYdeal
YYZaYYkZdeal*
YZZaZZgZdealer
gXXZZZfYdece*
ZXZaaZjXdeli*
XZaaaZhYdeliveroo
cZZaaZdZdelivery
fgVZZVhVdem
WWYaaakadem #
bhXZZXeWdem $
bcYaZZbYdem .
YYZbaagYdem duoc
cgXaZXbZden
fYZaZYcaden $
dWYZZWdfdent*
eWYZZWcfdentist
eYZbaXdYdentist $
XXZZZffZdep
TdcXdYhXdepo*
UedYeTiYdeposit
TefZeWfVdeposit $
ZdZbZYdZdeposit .
YZZbaYgZdeposit for
YZabaZgXdeposit from
dYZaaZeZdesk
ZZYaaafZdete*
YZYaaagZdetention
ffaXVcZXdi
cXZaaZeZdi #
dYYaZfWadi $
ZccYXdVddi .
YZZbaeaadi @giving money
dXYbbXeZdi @medicine and doctors
gcXaaWZYdi @places
XYZbbZhYdi @repairs and services
pVYbbWVadi cho
WgaaaZZadi choi
jUYbbZXadi da
eWibZXWZdi hoc
dXZaaWfZdi kham
gXZaaYaZdi lam
cXYZZecYdia
cXZaafXadia com
iXZaaYYZdiap*
hYZaZYZadiapers
WcVZZdjWdich
YYXabZhadich #
eeZaaZWYdich vu
YaXaZWnYdid
XZaaaZeadid #
VYaaaZkZdid $
YYZaaYhadid a
YXZbaZhadid the
fXXZaXhYdiem
kWVaaWaddien
lXZbbZVXdien $
eaZbbXdXdien cho
jZZbaaWXdien nuoc
jZYbbbVWdien thang
eYZaaZdZdien thoai
lXYaZYbXdies*
kXYaZYbXdiesel
kYaaZZWYdiesel $
eZaaaZYadiesel to
dXZaZdcYdieu
dYaaaYdYdieu hoa
gWXZZjYWdinh
bZZaagXZdinh $
chWYYbbXdinn*
bhXYYccXdinner
ViYZZcaYdinner $
kWabaZWadinner at
aYYaZZiYdire*
aYZaZZiYdirect
YYZbZagZdirect @rent and housing
YYZbZagZdirect deposit
XhYZZYdYdisc*
YXXXYYgjdist*
YYZYZZYldistribution
ZZZYZZYkdistribution $
aZZaZZhYdistrict
YZZaaZhZdistrict direct
WeZVXZWndivi*
YYaXZaXkdividend
ZYaYZaXjdividend $
ZZbWYaXkdividends
YZbXYaYjdividends $
geZaWabTdo
fbYZaYbZdo #
eeWYYcaYdo $
dUYaadfYdo .
YcacaZZZdo @giving money
aeeaaXWZdo an
hYZaaYXado dung
bYZZZcfXdo la
kYZaaZWZdo xang
YZZbaYgYdoan
WZYeZZgYdoan*
WZZeZZgYdoanh
XaaaaZgZdoanh so
YZZaaafZdoanh thu
dYZbaXgXdoc
bZaaaYcadoc duong
gYabbYXZdoct*
gZabbYXZdoctor
dXZaaYgZdog
bWYZZedZdogs
beYWaeeTdoi
WbXZYehYdoi $
jYZaaYWadoi binh
dfZaaXWadoi qua
eXYaaZcZdoll*
ZZZaaaeadollar
hVXZZXiWdon
fXYZZYeZdon $
WYZbaaiYdon nha
WfWYXfgXdona*
XeXZZWjYdonate
YYaaZgYadonated
ZZaaaeYadonated $
XdYZZjWZdonation
YYZaaiYadonation $
YWdeWeeVdone
YYYZYfgZdone $
cYebZXZadone .
eXiXWWYedong
fWXbaZgWdong #
ZUhZZWahdong $
beXZZXYfdong .
dYXbadYadong bao
XZlbaXXYdong hoc
gbYabYXZdong nghiep
WYibbYbYdong phuc
XYaaaeXedong quy
kZXbbaXVdong thue
hXhaYUSfdong tien
efYfXXXXdont
ZgZZaZYZdont @asking
fXZaaZZadont @deleting
gXZaaZZadont forget
WeYaZdfXdoor
XdZaZdaYdoor $
YYZaaYjZdoor*
YZZaaZhZdoors
ZWeZZXfcdot
aXeZZXecdot #
edXaZYbYdoub*
feXaaYYYdouble
ccXYXdeXdown
ddZaZYYZdown $
XXYaaYakdown*
ceXaYWfYdrea*
cYXbZXgZdream
cbXZYbeYdres*
WcYaZbfZdress
XgYZZXbddrin*
aYabaYfYdrink
XgZaaZXddrinks
XhaaaZYZdrinks $
UcfYXWfddriv*
XgYZZYfYdrive
YXYaZYhfdriveway
YZfaaaXZdriving
YXZaaZjZdrop
dcXZYcbXdrop*
eYZaaYeYdrops
eYgZZZXYdry
TkWYYWdhdu
ZXaaaZbedu #
WfYaaYbedu $
YaaZZagYdu an
XdZaaZdYdu lich
dcYXWaeadua
dfYaZZXZdua #
ZfaYXWfbdua $
XdXbafYadua nho
dZaaaaYadua to
lYbaZXWYdua vo
aWiZXgYWduc
ZZZbagXaduc $
YZhZYdYZduc .
ZZZaaYfZdude
eacXXVdddung
hZXaaZYadung @correcting
gYZaaYXadung mua
hYXaaZbZdung quen
TUcaZUnfduoc
WYZbbZjZduoc #
RVbaZWlhduoc $
XYZaaaiYduoc chia
ZZZaaWiZduoc li
XaYbbahYduoc tra
cYVbaYagduoi
deVYYgbWduon*
ddUZYgbWduong
gXabaXZaduong #
YXYaafdZduong $
YXYaaeeZduty
ZYaZeYcZdài
ZZaZgZZZdành
dZaaaZYadày
bdXaaYcadán
ZdZaaYfXdâu
XgaaaZYadù
dZaaaaYadùng
aYaaadZadĩa
dYaaaaZZdương
bZXbaZZedưới
ZZZaaeYadường
WfYaaYfZdưỡng
dZaaaZYadạ
YXXbbZiZdạy
hbYZZZXZdầu
baXaaZeYdẫn
bZYaaZeZdặm
acWZZcfXdịch
XZabaafYdọn
ZafaaYYadục
ZfYaaWfYe
YdSabehTeach
YeaaaYaaeach $
ZYUeXamWeach .
XhYaaYZZeach for
bdeZYXYaearl*
bdeZYXYbearly
WYYaaZfdearn*
YYYaaZceearned
YZZaaafZearned $
dZZaaZZaech
dZZaaZZaech $
YYkaaZYZed
XbmZYXXYeduc*
XamZYXXYeducation
YYkaZYYaeducation .
hWXaZYfZeggs
hXXZZZcZeggs $
jXYYZeWXelec*
hYZaaZXYelectric
gZZaaZYYelectric $
gYZZZeXYelectricity
gZZaaZYZelectricity $
faZaZZYZelectricity token
ZZaaaaeZelm
cacYWecUem
eXYaacaZem $
XXfaaXZeendg*
YYfaaXZeendgame
YXZaZdeaenga*
YXZaadeaengagement
cYgaaYXZengl*
cYgaaYXZenglish
cYgaaYXZenglish @school and books
cYcaaZYZenglish class
XmYbaYWZentr*
XmYbaYWZentry
YjZbaYWZentry $
YYXaYlZZenve*
YYXaZkZZenvelope
YZXaZfbZenvelope $
ZaYaZhXaenvelope for
YYYjWYYfetf
WYZZYZmYetsy
WZZZYZjZetsy .
YYZbaagZetsy deposit
ibYZZYYYeven
hYZaZZZZeven .
WefZYXeYeven*
WfeZZYbYevening
YXfaaZcZevening class
YaZaZZfZevenings
cXYZfcZZever*
XZYZfcaZevery
XXkZYXfXexam
YZjaZYYZexam $
ZZgabZYZexam fee
ZYgaaYbZexce*
YYgaaYaZexcel
hYZaaZYZexpe*
hYZaaZYZexpense
hYZaaZYZexpense .
bVXZYWkfextr*
aVWaZWkfextra
dYZbaXfYextra $
ZZZaaZgZextra .
XYZaaZjYextra @times and dates
YYaaaaeZextra @work done for others
YaaaaadZextra shift
iYYaaZYaeye
gZYaaZYaeye @school and books
hZYaaZYaeye test
bcfZZYXYf
bbfZZYYYf #
XfeZZXcYfair
YdeaaYYZfair $
cdXZXbeXfami*
ceWZXcdXfamily
dWZaZccZfamily $
hWYeYXWefarm
WZYbahaZfath*
YZYaaecZfather
YaZaaZYgfd
YcfVVZecfee
VdiXXZbafee $
YYYabYeefee from
YbgYYdaVfees
cXcZZZeXfees $
YXebafXZfees for
eXZaZYdZfell*
afabZZXaferr*
aeaaZZXaferry
aeaaaZXaferry $
cdZZaZZZfest*
cdZZaZZZfestival
YcdaZYXdfiel*
YbeaZYXdfield
kXXYZeWYfill*
iXYYaeWYfilled
hYZZaZYZfilled the
fZaZbaYafilled up
XiZaaZYYfilm
YfZaaZZZfilm $
ZebfXVfUfina*
XhYZZYdZfinal
eXZaaYgWfinally
ZZdgYZYZfinancial
ZZcgYZYZfinancial freedom
XZfaaYdYfini*
YaZaaZgZfinished
YciXWYcZfirs*
YbiXWYbafirst
YZdaaaaZfirst @giving money
YcbaZYcYfirst @times and dates
XYdbaZdYfirst @wages and income
YXkaaZYZfirst aid
jYYaaZXZfish
efXaaYYYfish*
fZZaaZZYfitt*
ZiYZZaZYfive
ZWYaaZeefixe*
ZXYaaZeefixed
YYZaaYhaflas*
YYYaaYhaflash
caXZXWakflat
ZZZaaZXhflat #
hXZaYYfVflat $
XiZaZZZZflig*
XeZaaZbZflight
XhaaaZXaflights
ZYZaZfcZfloo*
fYZaaaYaflou*
fYZaaaYZflour
XYYbYkXaflow*
XYYbZkXaflowers
ZYabagXaflowers for
dTdZXgbXfood
YYabahXafood bank
iYabaXXafood for
heXZYWcYfoot*
deYZZXaZfootball
abZVbfbZfor
afdXWUedfor #
bYaaaXfafor @clothes and shoes
adXaYiVZfor @family
XbXaZeadfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
eXYaYcbafor @gifts and occasions
aYaaaZeZfor @meals and snacks
WYZaaeeYfor @people and firms that pay
cddaaYXZfor @places
VWeZeeVefor @school and books
fbYdVVZdfor @times and dates
ceYaaZXZfor @work done for others
aWWYhZiWfor a
XeXaZYfZfor an
cdYbaXaZfor both
YZabafYafor dad
fZZaaZYZfor gen
YYZaZedZfor her
XbXaZfZdfor his
YYabaagYfor last
YZZaaZecfor march
ZieZXVdVfor me
YYYaaYjZfor mrs
ZXabbfYafor mum
VbcWcgXbfor my
gYZaZYZdfor october
cfXaZbVcfor once
YYaabYgafor shoes
bcYWdcbYfor the
aYYfaYWffor this
gXZaaXfYfor three
aeYaZYeXfor two
gWYaaYeZforg*
gXZaaZZaforget
fXZaaZZaforget taxi
fXgZaXXZform*
iYYaaYYaformula
gYZaaYZZformula $
ddYZZYcXfort*
YZabaafYfortnight
gZXZYXfYfour
dbWfYYVdfpt
bXYfaZYcfpt $
iZZYXccWfree
hZZZZZZZfree .
ecaaaXXZfree but
XXbgYYgYfree*
ZZcgYZYZfreedom
ZZcgYZYZfreedom .
YZYZaZhZfreelance
XZZaaahZfri
XZZaaagZfri $
bWYaZYlXfrid*
bWYaZYkXfriday
XcYZZcfZfrie*
XdYZZddZfriends
XYRbVZjlfrom
YYZaaYcefrom #
YeZaaXdYfrom @family
YYYZaYdgfrom @places
YYaaaYgZfrom mom
aXYYYceefrom my
YXaZZahafrom side
bVXYYWihfrom the
cXYZaYiYfron*
XYZaaYiZfront
mYZZZZXYfuel
iYZaZZYYfuel $
fZZaaZXafuel for
cbXZYWlWfull
YYaaaYgafull set
XhcZZYXZfun
TTUkmfTafund
VWWglfWWfund $
XWXidgWXfund .
fWYZYcdZfune*
eWYZYcfZfuneral
lbXaaXWYg
icYZaYXYg $
gdWZZVeXga
aYZaaZdaga #
cXYaaYgYga $
gYZaaZXaga ran
iXYaaZZaga ta
fYaaaZXaga xoi
jWXZZXfYgac
ddeZXaVYgai
cYaaaZcZgall*
dZaaaaXagallon
WmXZZYcYgame
WjYZZZcZgame $
XcZaaZcagame*
XcZaaZcagames
YcZaaacagames $
nVWaaWbYgao
hYYbaZXbgao #
fZZabZYagao st
gYYbbYbYgap
VcZaZYZkgara*
WcZaZXZjgarage
XYabaZZfgarage $
YbYaaXcegard*
YcYaaXcdgarden
lWYaZcXWgas
jYZaaYWZgas $
daaaaaZZgas and
daaaaaZZgas bill
eZaaaZYZgas for
XYZbaYiagate
WXXaafgYgau
aWUYVgeggave
bcYZYdcXgave $
XWYaYWgigave me
XYZaZiYagave mom
XXZaaiZZgave the
iYYabZXagb
fZYaaaYagb #
hYYaaZYagb $
hYZaaYaYgel
eZZaaZYZgen
YYdaZYfYgerm*
YYeaZYfYgerman
gcZaZXYYget
cfVYYebWghe
bcXXfdZWghi
aZZaaeXaghé
YeaaaYbZghế
bcUeWicTgia
YXXhaeZZgia #
ddWXZgZYgia $
WZWbaYkYgia su
WfjXXWdWgiai
ccdYZXcWgiam
WhYaaZeWgian*
WhYaaZeWgiang
VVjYXfeWgiao
YZkaZXYZgiao duc
YYiZaYYagiao trinh
cWZaaYgZgiat
cWaaaZeZgiat #
keYZZWYXgiay
lWWbbZWagiay #
lYXaaZXZgiay $
WdXZYkZYgift
XXZbaiXagift $
XgYaaWdagift card
ZYZbaiXagift for
ciXYYYcYgig
edZZZYYZgig $
ZYaZZahagig .
ZcVYcgeWgio
XXZaaahZgio #
ZdZaZWeZgio $
UZYbbYnXgioi
WZabbZhYgioi thieu
YWYbZcgagirl
XeYaZXfZgirl*
XeYaZYfZgirls
YeYaaYeZgirls $
aWXYYcfegiu
bYYaYYbfgiu xe
WecZZXfYgium
haYeYbWWgiup
jZaZaYWYgiup viec
ZWYZYkdXgive
YXZaZkYZgive .
YaaaaYfZgive me
gcXZaXbYgiày
ZcbeaYYZgiá
XZhZZXdZgiáo
cZaaaaZagió
ZZbaaYdagiùm
faZZabWZgiúp
YcgYYYbYgiải
bccZaZaXgiảm
bXZaaZdZgiặt
ZZYaaZeZgiỏi
YZZacdZagiỗ
WaabaagYgiới
ZYYbaYhZgiờ
cYYZZcbZgiữ
gcXZZYaYglas*
hYYaaYbZglasses
fZZaaZYaglasses $
idXZZXWZglov*
idXaZXWZgloves
hXZaaZYagloves $
gdXXgWZWgo
eYZaaZZago $
ceZYfYXYgo .
cceYYZaXgoes
dYcaZZdYgoes in
XeeZZbXYgoes under
ieVXYcbVgoi
fXVaaZhXgoi #
lWZbbXWagoi $
cXYbafYZgoi ve
YhWaZXdZgolf
XhYZZYeZgone
YcZZZZgZgone $
cWgZZXdXgood
YbYcejObgop
bhXYddVWgop $
YZZgYYYegop von
fcXXXccYgot
ZcZaaeYZgot #
UWYaaXmdgot $
eXZaaeXZgot a
hYaabZWZgot lunch
dcYaaYaYgot me
cYaaaYeXgot my
afaaaaWagot one
XZabbZkUgot paid
dVYZaYkYgrab
XXcaYhbYgrad*
YYeaaYdYgrade
ZZYaYhZagraduation
TcVYWlddgran*
YYabahYZgrandson
YYZbagYagrandsons
XfYZagXYgrea*
XeYZagXYgreat
fXZaZZdYgree*
fZaaaZYYgreens
iWXZYhWYgroc*
hWXZZhWYgroceries
hZZbaXYZgroceries $
hYYaaYZagroceries .
XXfaZYgZgroo*
adWYXXgdgrou*
cdXaZXZdground
YYYaZZkZgroup
XaeZYWYjgues*
YYYbaZYiguest
YbZaaYaeguests
YRTcgjabgui
dWVfUalWgui $
WZYZYqWYgui me
XZZaZYjYgui tien
ZaaWlZZVgui tiet
kaZbZYWXgui xe
WZgZYecXguid*
WZgYYdcXguide
XahZZYdXguide $
XahaZYcXguit*
XbgaZYcXguitar
gYZaaZYagung
eZaaaZXagung $
WWYZZefdguy
YZabaXgYguy @giving money
YYZbaZgZguys
eYYaZXgYgym
idYaZYVagà
cccaYaXYgái
fdWaaXcYgói
ZdZbdeTZgóp
eZaaaZZZgõ
gXXaaXdagạo
YZZbaZfZgấp
XYYaadeZgấu
dZaaaaZagọi
ceZaaYXagội
ZVWcedaagửi
ebbYYVcbh
hWYaaZcZh #
YfXZZYadh $
XZZbbafYh @receiving money
iXZaaaYYh @times and dates
XZZbbafYh duoc
jXZaaaXYh sang
hfWXXcbVha
eZZaaZYaha sot
gUYZZfdXhad
XXZbbYiZhad $
fZZaaZXahad lunch
YXaaaZgahaha
ZbZYWZgchai
hcZbaWWZhai @family
XXZabZedhai @health and units
eYaaaaYahai @household things
hXZaaZXZhai to
eWYZZYgZhair*
gYZaaYaZhaircut
YYZaaafahaircuts
ibaXVWeZhalf
YbYaZcdZhalf @sports
dWXZZZedhalf @times and dates
YXYbaZiZhalf day
YbYaZcdZhalf marathon
gXZaaYeXhalf of
cZaaZaXdhalf year
ceYZaXcXhall
deYZaXcYhall $
fYZaZZdYhall*
idXZZXZYham
ZUVfgUedhan
YZYfbacWhan #
YaaYZZaghan $
YYZZjYZZhan .
aaaZXbZfhan lai
YebXdacWhand
YebaaYZZhand $
aWcZXdfYhand .
XYZbZYkYhand*
daUeaSeehang
jVXXZXbehang $
gaaaaaWYhang @shops and brands
jZaaaZVXhang shopee
VZZZaZdghang tra
aXZbaYgZhang xom
abhYYWcXhanh
iZYabZWahanh $
YZfaZZZahanh nghe
cYYaZhXZhann*
bXXZYgcYharo*
bXYZZgcZharolds
bYabaYdahas
bbXZZUlYhat
XYZaZXjahat dam
ZdYaadZYhave
ZcVXWegahe
XeZaaeXZhe @asking
YYaaaWfdhe @giving money
YYabaXcehe gave
XcYZYYiZhead
YXZZYZkahead .
YYYaaZiZhead*
YYYaaagaheads
gYdZZZYZheal*
gYYaaaZZhealth
hYYaaaZZhealth @insurance taxes and fees
hYYaaZZZhealth insurance
iXZaaZYZhear*
ZXZZZdZeheat*
aYZaZdXeheating
eZaaaaYZheating oil
aYaZZZhYhedg*
aYaZZZhYhedge
YXYZZdhZhelp*
YYYaZcgZhelped
bXZaaYhXhem
dYZaaZcZhem #
efXZZXWehen
gXaaaZYZhen $
cWYZYXgehend*
ZaaaaZfYhendersons
YWWXkecXheo
bYZbaYeaheo #
ZZZZhZYaheo $
YZZZheWYheo dat
bUWYXhhbher
bXXZZfdYher $
YZaaaYdcher @rent and housing
bYYaZYcehere
WdXYfXgXhet
ZZZaaZfZhet #
bYdZZfWZhi
jWcZcXZXhiem
dZZacZYahiem $
iZYaaZXZhiem y
VbfYaYgXhinh
ZiYaaZWZhire
XfZaaaYahire $
YZVYYfbghis
eYZaaXYfhis $
WfYZZYhXhit
ZZZaaZfYhit $
iYXZaZZZhiểm
aYZaaZeahnay
XgVYYhfUho
dVcaZXgYho #
bYXaaebZho $
YaaaaYeaho @family
YYZbaZfZho @giving money
eWYbZeYaho cho
ZaZaaeYaho quy
UXZZadiZho tro
abfYWbfThoa
bWcaZfXZhoa #
dXeaZaZZhoa $
WWXbbXoYhoa hong
iZZaaYXZhoa xanh
XYYaaZkZhoan
XYZaaZiZhoan tien
YWYZZgeZhoan*
ZXYZZgeZhoang
TSqYgcYUhoc
YZaZeeYZhoc $
ZZfZeZYYhoc @school and books
ZZibaYXZhoc @times and dates
XYdaiXXahoc cho
ZafaZZYahoc dan
ZYiZZYYahoc hanh
VZlaZXaZhoc phi
XZWaZgfYhoc sinh
ZZfaaZZZhoc thac
WalbaYVZhoc them
ZZhbaYXZhoc tieng
YYkbZYXahoc ve
XaWbbaiZhoc vien
YYhbZYZbhoc vo
ZgfYWcaUhoi
XXkaaXaZhoi thao
eYaaaaYahoi truoc
XXYafYedholi*
XXYZfYcdholiday
ZYabZagXholiday pay
adaZYZgVhom
cVYbaYiXhom nay
aeXaZbaZhom qua
cUWaZjeWhome
ZWYaahbYhome $
XZZaagYZhome to
WfZaZfZXhome*
YYabagXahomeless
ZYabafXahomeless guy
WcYZfXfYhone*
VVWaaemXhong
aXZZbfaZhong $
YYYaaYhZhong ban
hWVZZedXhop
hZZaaZXZhop #
gYZaaXaahop $
XYaaaecZhop @meals and snacks
aZaaaZdZhop com
eYYaaeVahop sua
afYZZeWYhors*
YYYZZfeZhosp*
ZYYZZcfZhospital
YZaaaZfZhost
YZabaZfZhost @family
efYaYZYYhost*
egYaYZYYhostel
gdYaaXYZhot
fZZbaZYahot vit
gbXaYYfWhote*
gZXaYYgWhotel
YeZaZabZhotel $
jWYbaaWZhotel on
VffaYWeXhour
XdgaYXaZhour $
ZeZaaaaZhour .
VZYaaYmYhour*
VZYaaYmYhours
YWYaaZkZhours $
ZZYbaaeZhours .
ZXaaaaeahours at
dZVXgUechous*
caVXhVdbhouse
cYYbZZfYhouse $
gYaabYaYhouse .
XYaafZWfhouse in
XYaaZaiZhouses
ccYaaYcYhoà
XZZaaafahoàn
YYZaZecZhoàng
gYdaaYWZhoá
XXXkZYWghpg
YZYiaZYZhpg gia
dWeaZYdXhr
VceZYYiWhrs
WceZZYeXhrs $
lbXaaXWZhu
iXaaaZXahu tieu
fYZaaZYahu tiu
YhXaaXbZhue
XdZaZYeZhull
dZYaaZcZhund*
XYYZYehYhung
YkXZYabWhuon*
YkXZYbbWhuong
cWYZaddYhuong $
XmaaZYWZhuong thu
YYZaZfbZhusb*
dXYaZYfZhut
cYYffYXXhuu
gXYaaZbZhuye*
cXZaaZeZhuyen
eZaaaaYahuyen $
gZZaaZWahuyet
aXXaaedYhuyn*
bXYaafcYhuynh
bYZaaacZhuyện
YfYabYbahuế
XYXbbajYhv
dfXaZcXYhà
ZYZbaZgYhàn
bYXdZWdchàng
bYeZZYcahành
YZaaaafZhái
ZYZaaXiZhát
XbdZaZdZhình
ZcaaZadXhôm
ecZaaYYZhũ
cdZaaZYZhương
YhaaZYZZhưởng
bYZaaZdZhạ
bYYddYXchạn
aZaaaacZhải
fZZaZYbZhầm
aYaaaZeYhẻm
dZaaaaZahến
YcZZdYdYhết
WcYaacdYhọ
WVjYecaWhọc
XdZaaYdZhồ
eYaaaZYahồi
WYYaaciZhồng
aXZaafcXhộ
VgdZYbbXhội
fYYaabYahộp
fYaaaZZahủ
beXaUfXdi
XYZZaeeZi bought
fYZaacXZi gave
YbZaadaYi got
bdYaacYZi have
ZYaaZfYai put
YYZbbfYai send
WhYaZYcZice
YZhaaZXaielt*
YZhaaZXaielts
VYbacbcbin
fdWYdVXdin #
UdSVbcifin $
WgXXWZdgin .
ZaZZZZgYin @games music and films
YcZaZZfZin @hobbies and garden
XgdaaaWYin @places
YYabaZdcin @rent and housing
aZZhXZZbin @savings and investments
dYZaZebXin @times and dates
YYaZZZecin @wages and income
WdYZXcgYin a
ZcZaZZdZin coins
eYZaaYdZin full
ZZZaaZgZin hand
ZYZaZddZin it
ZYaaaZhZin lottery
dWXeeVeXin my
aVTbeeccin the
beWZZfWainch
beXZZfWainch $
gYYZZZbcinco*
gYYZZZbbincome
Waaaaacdincome $
iZZabaWXincome tax
YYZiXYYfinde*
YZZiXYYeindex
YYZiXYYeindex fund
YXZZZffZinsi*
bfhZYXZVinst*
adhZZYWXinstalment
bYhaaZXYinstalment $
nWcYZXZWinsu*
hYZaaYYainsulin
mXdZaYVYinsurance
jZXZaZXZinsurance $
eVWXWdYminte*
WYZaaZVointerest
WYZaaaWlinterest $
ZZZabZYfinterest .
ZaaZZaYfinterest on
kZaaZZXWinternet
hYaaaZYYinternet $
aaWkhWVWinto
cXYifXXXinto the
WZZaaZlXinvo*
VZZaaZlXinvoice
XZaaaahXinvoice #
XZZaaZhZinvoice paid
jXWXaXeaipho*
jXWXaXdaiphone
kYXXaXbaiphone #
aYZbaYfZiron*
eUaVbdadis
YYZbabfZis #
WXXfiXWdisa
YYZcfZYaisa $
ZddaZZYZisnt
efbWccXTit
cgWYXccWit .
haYaZYZZit @asking
YYYbgYaait @times and dates
dcZaaYZZit was
dYeaaZXZital*
dYeaaZYZitalian
WZgZddWYits
dXYaZYfajack*
eYYaZYeajacket
dXYaZYeajacket $
dZaaaZaZjam
WVYYnXfYjar
YYYagYeYjar $
ZYZYjYYajar .
XXZaaYiZjars
XcZbZZfYjess
jZYZZZYZjio
YYhaaYYajlpt
VWXaZenWjob
YZYaaZiZjob $
ZaaaaYfYjob .
ZZaaaafYjob paid
fZZaaZbYjuly
aYZaaYdcjune
hfYZZdUVjust
fYaZcZbXk
fVebZYZak #
bWXbbZfak $
jWabZYXak .
hXaaaaWak ly
YkZaaZWYkara*
YkZaaZWZkaraoke
YhZaaaXakaraoke $
bXeaZcZZke
aYeaZXcake $
ZYabaYfZkeep
bVfaZcbYkem
YaZbaZeZkem #
YZYaaZgakem be
gXZaaZYakem danh
ZWgYZfaYkeo
YdZaaYeYkept
cbYZaZeYket
cYZZYecZkey
icWYabZYkg
kZXabXXakg $
TcWaaVkdkhac*
SdWaaWkdkhach
dYaaaZbZkhach #
XXZbbZjYkhach $
ZYaaaYhYkhach ck
YXabbYgZkhach di
YZZaaZgZkhach lay
WhaaaaYXkhach san
YXabbZiYkhach tay
ZYaaaafYkhach tip
XYabbZkUkhach tra
XXYbaYiakhai
XXYbaYiakhai truong
hWXaaVgYkham
gYabaYXakham mat
faZaaZXakham nhi
hYZbbZXakham thai
fdYaaXYZkhan
ecYaaYcYkhan*
ecYaaYbYkhanh
WYeaaZfZkhao
WYZaaahZkhao sat
fXXaZYbekhau
nbXZZXXXkho
cYYaaZdakho #
oXZZaZTZkho $
WUoYYeYWkhoa
ZYgaaZXakhoa #
cZYaaeXakhoa $
ZZhaaZXakhoa @school and books
ccXZbaaZkhoa*
hXdZZXbYkhoai
hZZaaYYakhoai lang
adXZbaaakhoan
aVYYYdedkhoan $
iZYZaZYZkhoe
aZYaaXgZkhoi
XaZbaYgZkhoi @refunds and paybacks
XaZbaYgZkhoi thoi
ebVXYcadkhon*
eaVXYcadkhong
fYaaaZXZkhong $
YcXZZeeXkhong phai
hZYaaZXakhop
XXjZZbaYkhoá
ccZXZbZbkhoản
faZZaZYakhoẻ
bZYZZiXZkhuy*
ZZYZZiYakhuyen
ZZYZZhZakhuyen hoc
ZaYaZfZakhuyến
WcYaaXhbkhách
eXZaaXfYkhám
jYZaaZWakhô
eXYZacZckhông
fYaaaZYakhăn
YZdaaZcZkhảo
ZaZaaZcakhỏi
dZaaaZYakhớp
WWiYYXYhki
XYfZaZcYki #
YfYaaZaZkich
YaYaZebZkid
aeaWecZVkids
YaZaadZZkids #
XdYaZXgakids $
WYXVmXagkiem
YaZXfaXdkiem #
ZaZWjYYbkiem $
ZaaZfaZZkiem dai
WXeaaebYkien
YYYaaZgZkieu
hYZaaZXZkilo
WgXZZeaYkim
aWXZaehXkinh
aXZbZYiYkitc*
aXZbaYiYkitchen
ZeZZadWZkitt*
cfZaaYXakitty
ZZZaaaeakiều
YaZXhYYdkiệm
YZZaaZeakiện
gfWZaeVXkm
iXZaaZYZkm .
jYZaaYYZknee
dgYYXdZWko
YYaaaZgYkoi
bYZZZYiYkowa*
hgYZZYXWktx
iYZbaZYYktx $
ddbbWZYZky
ZXfWZYdeky #
lVWYZcbYky $
WaZfaZYcky han
iZZbaZXXky tuc
YZZaaagZky yeu
aZaaaZcakéo
ZZgaaZZZkì
bYZaaZeYkính
dcWZZdaYký
bZZaabaakế
YdaaaaZakịch
bYccZYZbkỳ
YeZaaZaakỷ
XedZZXbZkỹ
iXXaaYaZl
hYYabZXal #
fZZaaZYZl $
ZZdWVcdela
bVVZYegcla $
dXeaabWYla @giving money
ZXZbZXaila @wages and income
YZZaYfbZlabo*
ceZaaYXalac
XdaaaZcZlach
XcaaaZdZlach @household things
XcaaaZcZlach tray
adeaZWaYlad
bedaZXXYlad $
XWZaZckXlady
ZaaaacaZlady @giving money
YRfaVTcplai
aWcfZXfWlai #
WWcYZWejlai $
aaaZXbYflai duoc
ZZZZZaXilai gui
iZZbaZWYlai mai
fZYYaZVglai ngan
ZaZZXbZglai so
ZaZaYaXhlai tiet
ZaZXaaZglai trai
bYiZZYZXlai xe
ZWbXbejTlam
cWXZZfeYlam $
fZZaaYZalam @meals and snacks
VZXbbZmWlam them
chdWWUgUlan
aXdaaYeYlan #
jWfZZYXYlan $
iWYaZXfWland*
XYaaaagYlanded
hYYaaXcYlandlord
WcXZZdcdlane
gVXZahYYlang
fYZabZYalang $
ZWXbbYmXlanh
dXZaaabZlanh #
eYXaaZfXlanh $
YZabbZeZlanh cho
VaZabYjZlanh luong
YYZbbYgZlanh tien
eXZaaZeXlao
dYYaZYfZlap
XZZbaYgalap may
lWbZXXaZlapt*
kWcZXXaZlaptop
gYXZZZcalaptop $
lYWbYYXblaptop cho
YiZaaZYZlase*
YiZaaZYZlaser
YiYaZZYZlaser tag
eaXZYXbelast
ZfaaaaXZlat
ZfZaaaYZlat #
eWYZZYdelate
gdWYYVaflau
iYZaaZYZlau $
fbXZYYYflaun*
gXaZaZaYlaundromat
YXZbaZiZlawn
bUcYYUlclay
ZYYabYhZlay #
YWVZZXlflay $
XZZaaYfalay cong
eXZaaZcZlb
XafXXgbVle
YZXZagdYle #
YWiaaYaZle phi
ZhYaZYbZleag*
agYaZYbYleague
YXgaaXdZlear*
WcYaZYbgleas*
XYZaaZcglease
XWYaYhfYleav*
YYZaZZhZleaves
ZYZbZhXaleaving
ZYabafYaleaving do
gZaaaZYZlecc*
gZaaaZYZleccy
gWYZZXjXleft
YYaaZYhaleft $
YXabaYjYleft me
hYZaaYYalegg*
hYZaaYXaleggings
cXZaaYgYlemo*
bUeYZcgVlen
YeYaaZcaleng*
peSbRVgWlength 0
gcaXXZcXlength 1
bbbXYZdalength 2
XbaWadcblength 3
YaXaYbbelength 4
haYaaYYZlent
iZYaaYYZlent tom
fYZaaZYaleo
eYZaaaZaleo $
WUjaZWiYless*
XVgaZWiZlesson
YYeaaYcalesson $
XWiaZYdZlessons
ZacaaZdZlessons $
XXlaaZYZleve*
XYlaaZYZlevel
XXlaaZYZlevel #
XWZaZibZli
XWZaZicZli xi
cYXaaYhYlibr*
cYXaaYhYlibrary
ZagYZaZZlice*
ZagYZaZZlicence
aafZZaZZlicence $
XdZZaZgWlich
ZeZaaaYZlich da
jYZaaZXYlidl
jYZaaZXYlidl $
eeXYZXdYlien
XfZZaYdZlien quan
fZWaaYfYlieu
bcZaZYbZlife
WWeXehbWlife*
YYgZZYdYlifeguard
bdZaYYcalift
hbXYYfWXligh*
jYZZaYYZlight
hYZZaZYZlight @bills phone and internet
fZZZaZYZlight bill
fZaaaZYZlike
fXYaZYfYlind*
gXYaadYYlinh
fWWZZfdXlit
eWXZZfcYlit $
eXYZaZeZlitr*
eXYZaZeZlitres
eYYaaZdZlitres $
WUfYXhcblitt*
YVWaYidclittle
YYZZaWkZlive
XYZaaZiZlive*
YYZaaZiYlivery
aaZaaYdZliên
dZXaaZdZliệu
ccWZYfdWlo
cWWYYdjYload
iYZaaZXZloaf
kXXaaWaaloc
kYYaaYWaloc $
VeZaZYaglock
XcZaZYhZlock*
XZaaaYXklodg*
YZaabYXhlodger
YZZaaZiXlogo
YXXYZYgiloi
YYYaaZjYloi $
caXaaXgYlol
daYaaYcZlol .
geYYhVXWlon
ccYaZYbZlon #
ddcaZXXZlon $
faUXeYYelong
fYaaZcWZlong $
cZZZZZdZlong xuyen
eYaaaYcYlook*
aUmaYUhWlop
VXfaaYgYlop #
YZdaZZbalop @hobbies and garden
XYgaZYdZlop ve
WmYaXaYYlost
YhZbaYYalost $
YjZaYZYZlost .
agYaZXcZlot
WhXYYdcXlott*
YhYZZYeYlottery
ZYaaZZhZlottery .
dYZZaYeZlove*
XgYaZeXalu
dWWZaXkYlua
YZZaaafZlua #
YZhbbYXaluan
dWXaZZhZluc
dXYaaZdZluc #
kUYZZWhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXZalunch .
gZZabaWalunch on
gYaaaZWalunch was
fZZaaZXalunch with
dYYaZYfalunches
hYXbbZbYlung
dZYaaaaZlung $
YiXaZXdYluon
bfZaaYXaluon $
dYWZaalSluon*
dZWZaalSluong
WdYYZdjTluong $
WZZaaagZluong bao
YZaaaafYluong cty
XZaaaYgYluong cung
jZaaaYWYluong giup
nYaZaZTYluong kho
jaaaaaUYluong nhan
WZZaaahYluong t
TaZZaZnWluong thang
WZZabZhYluong thu
XZaaaagZluong thuc
WZaaaZhZluong tuan
XZZaaaiXluong ve
fdZaaYWZluot
dYZaafXalut
cYZaafXalut $
YZkaaZXZluye*
YZkaaZXZluyen
ZafaaZYZluyện
ZadaaZYaluận
echYYTcWly
WdfaaYXaly #
ccdYYWdYly $
jWZaaaValy @drinks
jWZaaaValy ca
YadbaYaZly hoa
ZYaaaafYlyft
aVbYYbbelà
cVbZcagWlàm
baZaaZbZlá
YZfaaZdXlái
YYbZacdZlâm
dYXcYYVjlãi
XZZaaZhYlãnh
dZaaaaZalèo
ddZaaZXalê
bXcZaYeYlên
ZYZaacdZlì
ZYYaaedZlít
cZaaaZZalòng
dZaaaZbalô
YcZaaZeZlông
ZYZaaZfZlúa
cYZaaZdZlúc
bccZZWbYlý
cZaaaabYlưng
fYaaaZYalươn
daXZZaiUlương
ccZaaZYalượt
Ybaaaacalạch
dXeaZXcYlại
aaaaaacalạng
cXZaaZdalạnh
ZeaaaaYZlạt
bWcZZWgblấy
dcdaZZWYlần
cXZaaYYflầu
ZeZaaaYalẩu
cZZaaZdZlắp
YgZaZZaZlặn
XZYaZfdZlễ
ZYfaaZYalệ
YcaaaadYlịch
dZaaaZZalọc
fZZaaYYalốc
XfbbaYYalớn
VYgaZXgZlớp
YaZaaaYelời
dYZZdZaZlợn
ZaaaaZcalụa
jWaYZYdXm
iXaZZZaYm #
ecdYYdWWma
dXZbafWama $
bXfaZYbZmac
kYYZaZYamacb*
jYYZaZYamacbook
iYYZaZYamacbook $
eZYaaaYamacbook m
eYXYYXdemach*
daYZZYgXmachine
XcZaaZgYmachine $
YXZaaYjZmade
XYZaaZiZmade $
ecXZZdZWmai
fYZbafWYmai nha
YZZaaZhZmake*
YZZaaZhZmakeup
ddcYXcaVmam
dbYaZdXZmam $
XYYZYkaamama
YZZaZhYamama $
eYYZZeXZmama*
fbXYYcdXman
hWYZfXaXmang
bYZaaZdamang*
aYZaaZdamango
XbXZZeeZmara*
XbXZYeeYmarathon
ZXZaZedZmarathon $
cYXZZYfbmarc*
cYXZZYfcmarch
gYZabaWamarch #
XZZaaZiXmarch $
dYYaZYiXmark*
cYZaZYgYmarket
YZXaaagZmarking
eXZaZZdZmart
dYZaZYeZmart $
YZibaYYYmast*
bgVYXaVjmat
icXZYdUbmat $
YZZaaaXgmat bang
adWZYYdematc*
ZcWZYYdematch
YdYaaZeZmatch fee
YeaaaZcZmate
XXkaZXcZmath*
XXkaZXbZmaths
YhZaaYYZmati*
YhZaaYYZmatinee
dXYZZXhZmatt*
ZZZaaZYfmatu*
ZZZaaZYgmatured
bWkZZXbXmau
dYhZZYXZmau $
ZdcWbeeRmay
aXZbaYgXmay #
WeWYehXXmay $
XZZaaYgZmay ao
hbYaZYXamay bay
XdXbafXamay dua
WeiZZXYZmay tinh
XYZeaYYgmbb
YZZeaZYembb $
YYZaaYiZmc
YbWWTghdme
ZYYVUgffme $
dbaYWadZme .
WXZaaWoXme @giving money
bZaaaYdXme @refunds and paybacks
ZZabaYfZme a
bZaaaYeXme back
VXZbYVqZme cho
YZaaaXkYme chuyen
fgYbZXVame con
YZabaXgYme for
deYZZdVZmeal
gYZaaZYZmeal deal
hWXZYecYmedi*
fXYaZfWZmedicine
jXYbaYYameij*
jXYbaYYZmeiji
gXYaYcaZmen
XcXZYdgYmeo
YYZaaagZmerc*
YXZaaagZmerch
eZZZdZYZmerr*
eZZaaZYamerries
dZZaaZYamerries size
fYZaaZZZmet
fZaaaZYamete*
fYaaaZYameter
dZaaaZYameter $
mWYaaYXZmetr*
kWZaaZXZmetro
jSTYYeddmi
hWWYZVegmi $
fZaaaZXami goi
iYYaaaWami ly
hYZaaYYami quang
aYXaagaZmi tom
cZZaZZdZmidn*
cZZaZZdZmidnight
gcYaaYWZmien
hWYaaZcZmien*
hWYaaZcZmieng
hXZabZXamieng $
fZZaaZYamieng dan
bXYaaZiYmile*
cYZaaZcZmiles
YZYabZhYmilestone
YZYabZhYmilestone #
gWXZZYgYmilk
kYZaaZWZmilk $
cXZaaZdZmin
gYZaaaYZminc*
gYZaaaYZmince
gYZaaaYZmince $
gdYZZfUXmine
dXZaaeWZmine $
iYZaaZXZmine @asking
dcTYYheVminh
beXYYfaXminh $
dYaaadWZminh @giving money
hXaaaZWaminh @meals and snacks
gXaaaZWaminh an
XbYZZYhamini
XbYaaZgZminu*
YZZabZhYmiss
XcZaZdcYmiss*
eXZaaacZmiếng
cTdgWdcWmo
YZYfZXgZmo $
dYYaaYeamo @groceries
bYYaaYfamo rau
fZYaaZYamo ruot
cYYaaZYgmobi*
cYYaaZYgmobile
ZWeZZecYmoc
YYkZaZYZmodu*
YYkZaZYZmodule
YccaVZdcmoi
ZffZYXaXmoi $
YZWaaZfdmoi @giving money
dXXbbZdamoi @groceries
YYZbaagZmoi @receiving money
XacdaZbZmoi @times and dates
XZYaaZecmoi dong
ffWZZXfUmoi dua
eZYaaZbZmoi dung
ZXYbbeeYmoi nguoi
WhYeYYWdmoi thang
bVWYediWmom
XYZbZjXamom $
YYaaaYhZmom .
YZabaXiYmom gave
YaYaYXjZmom sent
cXYbZhXZmoms
dWfZZYdXmon
YZgbbZXamon $
aRZWbfdgmone*
aRZWbeegmoney
ZXXZYXfimoney $
WXfbZgZXmoney for
eXabbYbZmong
bXecTdYbmont*
cZdbTdZamonth
eXcZaXfWmonth $
bZdcVfVcmonth .
YYccXdacmonthly
WbeeYYdWmonthly $
eVdYYbacmonths
cXeZaYXdmonths $
dZZaYfXZmore
cWYaaYiYmorn*
cXZaaYgYmorning
YYZaaZhZmorning $
jYZaZZYYmort*
iZaaZZYYmortgage
jZZaZZYYmortgage $
ZZZZZgZamosq*
ZZZZZgZamosque
cacYXbgVmot
cZaaaaZamot @household things
dYZaaaaZmot @times and dates
YYYbagZamoth*
XZZaagaamother
abZWdcdWmove
YiZaaZYZmovi*
YhZaaYXamovie
YfZaaaYamovie tickets
cYZaaZdamowe*
ZYZaaaeamowed
WVXZYcigmr
YWYZZWqXmrs
XYYaaYlYmu
dZcgfaVSmua
bdVlYXYYmua #
XYZaaZjZmua ao
YefZaYWamua cap
dYYfaZYZmua chung
ZaZgZaZYmua co
hYZaaZXamua con
lZYYZYZamua dat
lZXXbYXbmua iphone
XYcZaYgamua lai
gYZaaYXamua o
jZXZaYYamua sua
iZXZaYYbmua thuoc
dZZfZYYZmua trai
WYYZiXfZmua xe
ZeedacWTmuc
hYZaaZXamuc $
XWdZYjYZmuc @giving money
ZYZgdYZZmuc @savings and investments
XXdZYjYZmuc cho
XgaaaYXbmuc huong
iXaZaYZZmuc thiet
XXabafZamug
lYYaaYZYmui
kYYaaZXZmui #
eZZaaYbYmui $
XVYZYigYmum
XWYaYjdZmum $
ZaaaaZdZmum paid
ZYYbZfYamums
WVXaYmdYmung
YYZaZkWamung cuoi
XXYaaYkZmung tuoi
gXZaaYbZmuoi
fZZaaZYamuoi $
gWVZZUegmuon
mYYbbWYXmuon $
iXYaaZZZmuon*
hXYaaYaZmuong
eaZaaZYamuong $
XfeaZYXZmuse*
XgeaZYXZmuseum
YgYaaZZZmuseum $
cZaaaaZamuối
eYZaaaaamuống
ZZaZbdZbmy
eYaaaZbZmy $
XXZaZZcgmy @car fuel and parts
hYZbaZXamy @electronics
ZaeYWkYWmy @family
dXZaYceZmy @friends and flatmates
XYYZZddcmy @people and firms that pay
jXZaaZaXmy @rent and housing
aaYccXeXmy @savings and investments
XYZYZfaemy @school and books
ceZaaZXZmy @times and dates
XZZagZeXmy @wages and income
YeZaZXcZmy @weather and sport results
dZZZZadXmy account
YYaaaZfZmy bike
ddZZaYaZmy bit
YZYaahZamy brother
YYabaYiZmy cut
fYcaZaXZmy daughter
ZYaZZZddmy old
bbcXdcYVmy own
gfXZZYXYmy part
XZaaaZhYmy paycheck
hYZbaZXamy phone
jYZaaZZYmy room
acZXYagYmy share
ZZZbZfaamy sister
YXfbaYcZmy son
abfcXYYYmyse*
abfcXYYYmyself
dYdaaYaZmà
ZYfaaZaYmàu
bZZaaeXamá
fZabaZXZmái
dZcZcWeVmáy
XcZaZcdZmèo
hWXYZdYdmì
dcYZZbdXmình
bdYYZcaZmùa
fZZaaYaZmũi
YZZaaaeZmưa
YaYZaZcemướn
jYZbbYXYmượn
hYZaaaXYmạng
eeYZZdWXmất
YdXaZeaZmấy
YZbaaacZmẫu
edYaaYWamắm
hYaabZXZmắt
WcZaaZYhmặt
ZbWZXggWmẹ
eZaaaZYamệ
XZZaabfamổ
deWZZXcamỗi
dbbZYXdYmột
eZYZaYbamớ
aVcZYcbdmới
daZaaaYamỡ
ZecbadUXmục
XXYaZhdZmừng
bYZaaZdamực
aYYdaZeYmỹ
hedXVbZUn
WefaZYaYn #
dYZaaZbZn @refunds and paybacks
gcYaaYWan a
dYZaaZbZn back
aceYebVWna
ZdeYeaUXna $
YfaaaaYanach*
YeaaaaYanachos
XhYaaYaZnail
ZYaaaZeanail*
ZYaaaZeanails
eZbZVbbcnam
eZYaaacXnam #
eWWYYebdnam $
gZYcZZYZnam .
eYXaaXiWnam @loans and debts
UZZbaYkZnam tra
kZYaaYXXnam vay
cXXaahWanam vien
dTfZYdeVnang
hUfaaYZYnang $
dZaaaaZananh
cZaaaaZananh $
iaZaaYXZnann*
iaZaZYXZnanny
iaZaaYVZnanny salary
ikUeXUWXnap
nXXYaZXZnap #
jYXgYXWZnap $
XiZZaZYanap game
YfZZaaYanap lien
fYaaaaYanap them
hXZaaYaZnapp*
iXZaaYYanappies
fYZaaZZanappies $
ZXXZaghWnau
ZaaaaXfZnau @gifts and occasions
aWaYbYhbnay
cYWbaYiXnay #
bTeWdViZnay $
deWYfXZYnay .
ZZaaaaeZnay chay
XXYabZianay chia
YZaaaadanay dc
YZZaaahXnay duoc
gXaaaaWanay minh
ZYcaaZcZnd
YZZaaZgYne
YZZaaZgYne .
naYZYXXYnece*
maYZYXXZnecessities
lXYZZYYanecessities .
cXfaZYbYneed*
WVXaYdggneig*
YYZaYXfeneighbour
XWYaZaffneighbours
ZYaaaZdaneighbours #
mXXZaYZYnem
jYXZaZbYnem #
hXZbbZXanep
hdWZZYcWnet
ZcZaaacZnet $
dXZaaaeYnet .
YkYaaZYYnetf*
YlYZaZXYnetflix
ZgZaaaYZnetflix $
jXTVgeXZnew
iYZbaXYanew @clothes and shoes
WXYbafdanew @electronics
eZZaaZYanew @medicine and doctors
dYaagYWYnew @rent and housing
cZZaaZcZnewa*
bZZaaZcZnewark
XWYafdfXnext
YWZbadfYnext door
bfXaZYcXng
ZYibbYYXnga
ggXZZXWZngam
cVYdbWYfngan
YacZaZdZngan $
cXXfcYShngan hang
bZaYXbdbngay
babYYVcengay $
TdlYYeWXnghe
ZXYeYfbYnghe*
XYZeZYgZnghen
XYZeZYgZnghen .
ZZaaagXZngheo
WYYaaegYnghi
caadYbcWnghi*
cZYaaZeZnghiem
cabeZWbXnghiep
bcdeZXXYnghiep $
aaaaaacanghiệm
bYZdaZcZnghiệp
YZdaaZaanghề
fXXaZfZZngo
aUdYXfZdngoa*
aUdYXfadngoai
YYZaacdangoai $
gZaaaYYangon
dXZaaYcangot
aYYaaYddngoài
bYdaZbYZngoại
eeWYZfXXngu
dYYaZZeZngua
iZZaaZWZngua dai
WeZXYbafnguo*
XeXXYbbfnguoi
YfYbbZaYnguoi #
bcVYZadcnguoi $
bfWYZbWenguoi .
ZZaaafXZnguoi ngheo
WZZbbXbgnguoi ta
fWVgXbdWnguy*
gWXgYWeXnguyen
bZZaaZdZnguyên
baaZYabangày
bXZdaYZcngân
XeZZZacbngười
eYaabZYangọt
dYZaadXZngủ
aZZaaZdangừa
fXUYbZdcnha
ZYZaaZgYnha #
jUaYdZTenha $
jZVccabSnha .
YZaaaYfanha bac
WZaaaZhYnha chi
cZZaaWgXnha cho
WVYabdjYnha co
VdaaaXgYnha hang
WYZbagdXnha moi
jYXaZZXbnha thang
eYZaaZcYnha tro
VhfZZXbXnhac
dTYWabednhan
SZYZaZhfnhan $
lZZaZWWZnhan cuoi
YaZaaaadnhan du
oYaaaYWUnhan hang
VaZaaajXnhan luong
VaZbaZbgnhan tien
jZaaaZUYnhan vien
fUXXdaadnhap
lZXbbaWVnhap $
UegYYedTnhat
XhXaaWgYnhat $
YYXaaZkXnhat duoc
ZZdaaaZanhat n
YkYaaYYYnhau
eeYaaYWanhay
bffXXaYXnhe
dhdYYXWYnhe .
cXYZZdeYnhi
cZYaaZdZnhi $
cXYaZeaYnhie*
bZbYYgdVnho
fYZaabWanho $
fYaaaZYanho mat
fZZaaZYZnho rang
eVaYfWeXnhom
YYZaaZjXnhua*
YYZaaYjXnhuan
YYYaaYiXnhuan but
ZZYaaZfZnhuận
eXVYcYecnhà
cZZZcdYYnhân
aaaaaZcZnhãn
adcYYaaYnhé
dXYZdYdYnhóm
XecaaYbYnhạc
bdZaaZYanhảy
bdZaaZaZnhất
hZZaaXXZnhẫn
ZYXZZXhenhận
dXYYdabbnhập
WbfZZccXnhật
ZfZaaYaZnhậu
ZZZaaagYnhặt
cacaZdWZnhỏ
ZZZbbYfZnhờ
dXdZZXfYni
ZYZaaYhZni $
TjUYXVfinigh*
UkWZYWddnight
WgXaZYYfnight $
YaZaaZeZnight .
YYZabaeZnight shift
WcWZYYfgnights
WbXZZZcgnights $
bdZaZZZbnights .
fdYaZYXanit
fcUYXcfZno
YbXYYdebno #
dWXaZdfXno $
XXZbbZgano dua
jZZaaZWXno nam
XafYXdfWnoi
aeXZZeZZnoi $
fXeZZXcYnon
cYYaaZeYnong
YaaaaZeZnong $
gXZabZXanood*
gXZabaYanoodles
YZaaZZhZnoon
hWcfWbTanop
ZYdZaYYgnop $
nZYabXXWnop tien
ZfYZaYXenort*
eaeXWbbXnot
cXXaaXiYnot $
cWdaZdYZnot play
eXYZYbeYnote
YeZaZbbYnoth*
YeZaZcbYnothing
YeZaacZZnothing .
cgbYXXWdnove*
haYZeXZVnow
cYZaaZeXnow $
eYZZeYZZnow .
eZaaaaZYnow was
XYYaYgcZnu
fccYYVeWnua
gYZaaZXanua @health and units
YYYbaZiYnua @times and dates
kXZabYWanua can
iYZaaYXanua ky
ZZYbaZgYnua thang
ceYZZdYYnumb*
bfYZZdXZnumber
ceYZZdXYnumber #
icaYZUcWnuoc
cgdaZZVWnuoc $
eYaaaZaYnuoc .
fYaaaaYanuoc leo
kWZabYWbnuoc mam
eXZaaYbanuoc ngot
XYYZeecYnuoi
deYZZYaZnuon*
deYZZXaZnuong
bfaaaZXanuong $
WYZaZddcnurs*
bXcacVcanày
XeZbaYaanó
bZaaaZcYnóng
ZccaYWadnăm
haWaZXdYnước
bcZaaZZanướng
ggWcYWYYnạp
aYZZadcYnấu
dYcaadWZnằm
gWZbaaZanẵng
eZaaaaYanếp
gZZaaaXZnệm
aYZaaYhYnốt
aXeaabYZnội
fYbeYaWZnộp
eYYaaYeXnợ
cXcZZXfZnửa
YZZaZddanữ
beZaaZYZnữa
geaXXbbUo
bdYaaYcYo #
bZYaaYeZo @meals and snacks
cgYZbXWao @places
bYZaaZcao @shops and brands
bZYbaYeZo banh
hYZaaYXao cho
chYZZXZYoc
bfYaaXZZoc $
fXYZYXZgocto*
fXYZYXafoctober
dYZaaYYdoctober $
bcYcaZZYof
dffXYWbVof #
dfZZaZWZof @alcohol and going out
eiYZYaVZof @family
gXYeZYaZof @groceries
gXYaaZcYof @times and dates
WYYYZfbfof @wishing and planning
ZZZZfZbZof my
cZaeaaYZof that
ccXZXbhWof the
WYYYZfbfof them
ehYZXbVZof us
afWZXdeWoff
ZcZaZZeZoff $
YaZaZZgZoff the
YYZaajXZoffe*
YYZaaiXZoffering
gVXZZcgWoffi*
gWXZZcgWoffice
fXYZZebXoffice $
iYaaaYWZoffice chair
nXZaaYVYoil
fZZaaZYZoil #
jXZbaZXZoil $
cZWYXVlbold
ZYabaYgYold @friends and flatmates
hYaaaZXaold ones
eYZaacYZoliv*
dWXaZiYYom
bbfUTYgcon
iaXaZXcXon #
YXgaaZZaon @buying
XYjaaZXaon @school and books
abcYXecWon @times and dates
XcYaZXiZon a
YXgaaZZaon books
bZYaaZgYon call
gZZabaWaon march
bfbZYXVeon my
YdYaZfYZon sunday
cZYYVadeon the
YdZaaYeYon top
afXaZaYbonce
ccSccacYone
cXZfYYcZone $
ZbZZZXceone .
ccYaeYbXone @times and dates
afaaaaWaone at
YcZaeYaZone day
iXZaZdXZones
fYZaaZaaones .
XXeVfdeUong
dYYaagWaong $
YYjZaYXaong @groceries
fXZbZeWaong ba
YYjaaYXaong nghe
hXZaaZbYonio*
hXZaaZbYonions
cYZaaadZonions $
XWjZZXgXonli*
XWjZZXgXonline
ZZjaaYXZonline $
ZdXZYWkXonly
ZYZaZYjZonly $
ebYZZYfYop
YfYZZYgYopen
YfYZZcbYoper*
YfZaaaYZopera
XXYaaffYorde*
ZXYaafdYorder
YYeaZYeZorga*
bXXaZZZiot
dYYaZZZeot $
fYYYXeWeothe*
fYYZXeWdother
gWYZdcZXour
VbTVfcbjout
YZWXgWZiout $
afaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
cUYZZebdout of
aeaaaaWaout show
XdZaZYgYout the
ZcZZfZaYout to
YXZaZcfZouts*
YYZaZbfaoutside
ZYaaZadaoutside the
ZYYaZYedover
cYYaaZYdover the
YXYaaZkYover*
YYYaaZhZovertime
YYZaaagaovertime $
dbcXebYVown
cYZaaZdZoyst*
eZaaaaYaoyster
YcYZaYWip
fcYaaZXZpack
fcYaaZYZpack $
gaXYZXgXpack*
iZZabaWXpackage
jZZabaWXpackage $
ccZZaZZZpacks
YXeaaZdZpage*
YXeaaZdZpages
YXeaaZdZpages $
cbYWXWfgpaid
aVYZZWghpaid $
WXgZZefWpaid .
WfYbaYgWpaid for
YZYaaYfcpaid her
fYabaZZZpaid it
XYZZZWkcpaid me
ZZaZZZbfpaid out
iZaaaZYXpaid rent
dXYaZbdapaid the
gZaabZXYpaid tom
XYZaaacdpaid up
XhWZZccYpain*
YdYaaYfZpainting
iWYZZYeYpair
dbZaaZYapair*
ebZaaZXapairs
gZZaaYXapana*
gZZaaYXapanadol
fXZaaZbapane*
hdZaaXWZpant*
iXaaaYXapants
dXYaZYgYpape*
dXYaZYgZpaper
YXZaaZhZpaper @weather and sport results
YXZaaZiZpaper round
gYZaaZYapara*
gYZaaZYaparacetamol
fZZaaZYaparacetamol $
XdZaaeYZpare*
YZabafYZparents
XdZaaYgYpark
beYaYYVgpark*
beYaZYWgparking
aeabaZXZparking $
eedYXWbWpart
efeZYYWYpart $
XYZbaaiYpart time
YcWYeecXpart*
cZZaaZdZparts
XeYZXedYparty
YdabYZcaparty $
glWZZXVYpass
giXaZYUZpass $
ZVYaYeecpass*
YYabafaapassed
ZZaaaZeZpate*
WeXZZfdXpatr*
YXdZaYYhpatt*
YXdaaYWhpattern
aUcXeUkapay
XZfaaZdXpay #
WXXaaYqVpay $
YaaaaZgYpay day
YZaaaafYpay for
YZabaaeYpay from
XYYaaZmWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
gYdaaYaWpaym*
fYdaaYaWpayment
fZdZaZWYpayment $
XXYaaZdgpayo*
XXZaaacfpayout
XXZaaafdpayout $
bYZaaXhZpays
ecZaaZWapeas
ZZZlXZYYpens*
ZZZmXZYXpension
YdWZYbhYpeop*
YcXZYbhYpeople
aeXZZYeZpeople $
XYaaacdZpeople .
XYYaZYlZper
XYYZaZjZper @health and units
YYYZaZjZper diem
aeZZZZcXpers*
mWZaZXaYpetr*
nXZaZYWYpetrol
kYZaZZWYpetrol $
fZabaYYapetrol for
lXZaaXXZpha
ZbWYXdddphai
eXZbaXeYphai $
bddcVeZUphan
dYdfYXWZphan $
dYZbbYbaphan em
cfYZZWcYphan minh
cYYbafYZphan t
ZXfbbZbZphap
cXeZaXcYphar*
dYZaaZdZpharmacy
gZZaaZYZpharmacy $
aXXaahbYphat
YYYaaafaphat to
iZXXYXbdphe
hXaaaaWaphe #
mUaaaZWZphe $
XYYaaefYphep
dcmXYTcUphi
YciZZWZYphi $
YafbaYZaphi cho
eabZaZXZphi chung
maYYZYWZphi gui
YZbaaZeZphi lop
XafbbaYZphi thang
YhdaaYWYphi thi
dWVhXXafphie*
hYYaaYbYphien
XXXhYYagphieu
ZZYfYZYephieu $
ffXZZXZYphim
dfYZZYZZphim $
eZaaaZaYphiên
YZYeZZaephiếu
jbWaZWaYpho
hVZaaZaZpho $
gYZaaaXapho bo
fYabaaXapho ga
dYYaaYeZphoi
fZSXXdZjphon*
lWYaaYYZphone
eYZaaZZaphone $
dYaZaaZaphone top
daSXXeYiphong
ecXYZWTkphong #
bfXZZVZfphong $
fWabaYcYphong gym
eYZaaaWcphong t
bZabaYhVphong tro
VffYXVYhphot*
YYhaZYdYphoto
ZYYbaYYiphotos
baYYXggTphu
fZZaaZYaphu $
WXYbaYmXphu cap
XZYbafcYphu huynh
VYibaXeXphuc
bXYaZhYZphun*
bXYaZhZZphung
YeeZZcXWphuo*
aXfaacZXphuong
hYZaaYYaphys*
gZZaaYYaphysio
fZaaaZYaphysio for
ZYdaaZaapháp
ZZYaaebZphát
gaZZZYaZphê
acgZZVdWphí
daWZZWagphòng
bdZaaZZYphú
aXYaZdbdphải
aeYXYdcXphần
gWYbaYaaphở
aXZZZdfXphụ
XZfbaYcYphục
YVgaZXgZpian*
YWhaZYfZpiano
ZXfaZYcapiano lesson
afXZZXfYpick*
aYZZaZhZpicked
bYaZaZeZpicked up
WcXaZYjZpiec*
YXZbZYjZpiece
XdXaaYeapieces
gZZaaaYZpier*
gZZaaaYZpierogi
ccYaaYcYpill*
dZZaaaZapills
dZZaaaZapills #
fYXaaYdZpin
XgZbbYZZpint
XiYaaZXapint*
YiZaaZXapints
YhYaaaXapints $
XeYaZYdZpitc*
XeYaaYeZpitch
ZeYaaYdZpizz*
ZdYaaXeZpizza
gcYaYWcYplac*
fbYaYWcYplace
fXZaZYdZplace $
dYYfYZcYplan
dWXYYgfXplan*
gXZaaYaZplas*
gYZaaZYZplasters
dZaaaZZaplasters $
YXZaYkYaplat*
YYZaYkXZplate
YocXWaWWplay
cmXZYXXZplay .
XeYZXcgXplay*
ZXZaZYjZplayed
eYYZYddXplea*
gYZaZdYZplease
fYZaZeYZplease .
ZheYYZaVplus
YWfaaZeYplus $
XYZaZgdYpock*
XYZaZgdYpocket
YZZaaecYpocket money
YjZZaYXZpoke*
YfZaaZYapokemon
ZhZaaZXZpoker
gYYZZYdZpoli*
eYYaaYdZpolicy
gZZaaaYZpolish
gZZaaaYZpolish shop
ZXZaaYhbpony
XXZaaZiZpood*
YXZaaYiZpoodle
XXZaaYjZpoodle $
YbZaZYfZpool
XhZaaYYZpopc*
XiZaaYYZpopcorn
YgaaaYYZpopcorn $
XZYaZXgeport*
YYaalXXZpot
cfZaaZXZpota*
aeZaaZXapotatoes
gXYZYYfYpoun*
fYZZZZdYpounds
gYZaaZYapowd*
gYZaaZXapowder
fZZaaZYapowder $
hXZaaYbZpowe*
hXZZaYbZpower
ZZZaaZeZppl
YZgaaZYZprax*
YZgaaZZZpraxis
YZgaaZYZpraxis @school and books
deWeYYZXprem*
deXeYYaXpremium
dZZZaZeZprep*
iUcZYiUYpres*
iYZaaXYZprescription
gYZaaYZaprescription $
XXZbakXapresent
YYZbagYapresent for
eZZaaZZapressure
dZZaaaZapressure pills
bdcZZXaYpric*
bddZZXaYprice
fWeZYXdYprin*
eYXZZYfaprints
gYYZaZaaprints $
YXYaZYmYpriv*
YYYaZZjZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYhZaYcYproj*
XYiZaZbYproject
cXYaZZfZproo*
jaXZZdWYprop*
cbZaZcXZproper
YdZYhZYZps
YdZYhZYZps #
YbYaYZiZpub
cYZaaZfXpubl*
YZaaaagXpublisher
iXZaZYbYpump
fZaaaaYZpump #
WYZbZZjZpump*
cWZbgdWWput
UbUfigSbput $
XYZaYahaput a
dbYYdaZXput in
cXfYXeYZput the
bWYZZZfcq
bWYZZZeeq #
chXWWjYUqua
bXZabhXaqua #
ZaXaaWjZqua $
XZZaahYbqua @giving money
XYYabiXbqua cho
XYZbZiXbqua cuoi
bhYZZaWZqua muc
XcZdWYecquan
bWZaaWdequan #
UfddZWdXquan $
kZdaZYVYquan*
jYcaaYVZquang
iWZabaXZquang #
eZZaaZZaquang ech
ebXYXWcfquar*
bWZaYYfcquarter
eYYZZYbcquarterly
bdYZYYYequarters
gYYaaZbaquat
ieXaZWYYquay
jVaaaZXaquay $
hXXaZfYYque
fWdZZXbZquen
hZXaaZYaquen mua
XeZaZZdZquid
YhabZYYZquil*
YgabZYZaquilt
YYYZZegYquin*
XegZZYaYquoc
XTUiheYZquy
fXXXZXfequy #
YaZdZZeZquy $
ZZYZZiYaquy @benefits and allowances
YZYZZhZaquy khuyen
ZZaaafXZquy vi
ZThXYfXequye*
bUhYYdUfquyen
cXhZaXYZquyen $
ZaYaagYaquyen gop
XYYaacgYquyet
YaZaaYgYquyet toan
ZaZaadZaquyên
ZaZaaZeZquyết
dXdaZXXequyền
ZZeabZZaquyển
YZaaaeZaquà
acZaadXZquá
aYZaaZgZquán
dYcaaZYZquên
cYYYZYecquý
eZZaaZYaquả
eZYaaaaZquản
dZaaaZYaquảng
ZZZaaZeZquầy
eYaaaaYaquẩy
YYabaYdcquận
YceaZZZZquốc
WYWhfdXYquỹ
dVaWhUebr
YZZbaYiYr #
fWWWiWacr $
cjWZZWdWra
eZaaaaXara @shops and brands
hXaabZWara cho
dXYaaZgXrac
fZZaaaXZrac $
XiYZYeXZraff*
XhYZYeXZraffle
eXYaZYfZrain
YWYZhYfZrain*
fVWYZgdYram
bYZaagXYram $
ceZaaZXZrame*
ceZaaZXZramen
iXYaaYaZran
pdWZaWVWrang
edXZZXbZrang $
YYYaaZiZrate
YYZaaZiZrate $
kWXaaXcZrau
gXYZaZbarau $
hXYaaZZZrau muong
abdYZXfXre
YYZaZZhZread
cYeZZXcYread*
cYeaZXbYreading
bUiXXWdfrece*
cWWYZYfhreceived
XYYaaZedreceived $
XYZaaaiYreceived .
jZZabaWXreceived package
YYkaZYYZrecert
YYkaZZYZrecert $
jYYZZZZZrech*
jYYZZZZZrecharge
XceaZYbYreco*
XYYZZkaZred
ZdeaZYXaref
XXeZaYhXrefe*
YYkZZZYZrefr*
YYkaZZYZrefresher
YYjZZZYZrefresher $
WaYaaYkYrefu*
WbYaaYjYrefund
XXYaaZiZrefund $
YYaabYgarefund for
WXhZZYgYregi*
cXYYgYcYregu*
XYZaZZkZremo*
YYZaZZjZremoval
ceXZZYdYrene*
lcVYWUQnrent
oVXZYWUhrent $
eYabZYWerent for
VYaaaZWlrent from
WaZaaaYgrent received
adWYWVblrent*
aeWYXWeerental
chZaaYXXrental $
XXZbZZYkrented
XYabaZZhrented out
bYabZZWgrents
ddYaZYbZreso*
ZZZaZZcerest
WXZaaYkZrest*
WYZbaYiarestaurant
cWeZZXeYrevi*
nWYaZYXZrice
gYZaaaYarice $
gYZaaYYarice for
YfXaZYeZridi*
YfXaZYfZriding
cYXaaZfZrien*
bYYaaZfZrieng
gZZaaYYZrieu
YfYaZXeZring
bZYaaZeZriêng
eZaaaZYZriêu
dYYaaYdZro
WgYZaYfZrobu*
XhZaaZYZrobux
YgZaaZYarobux $
cTbdWYderoi
YYYaaafaroi #
bWYeYWedroi .
daaaaXdXroi @feelings and greetings
dbaaaXcXroi nha
hXabaZXZroll
eYZaaaZZrong
VWXYhheWroof
YZaagbYZroof .
YYZYfiXYroof fund
hhWYXVWgroom
WcZaaYccroom #
fjYaZXWWroom $
jZZaZZZWroom in
bXZaaZgZroom*
YYZaaZhZrooms
WeVXddhVroun*
WeVXcdgWround
XfYZZXgZround $
ZYZbZgYaround for
YiYaaaYZrow
XYYaaZWmroya*
YYYZaZWmroyalties
YYXifYXYrrsp
fXZZaXfZrua
aVXeYbiWrun
fXYaadZZrun $
YaaaaYfYrun .
cYYZZcfYrung
iXXaaZbZruoc
fXYaaZcZruoi
dYYaaZdZruot
fZYaaZYaruot thua
eYZaaYbZruss*
fYZaaZYZruốc
dYYaaZeYrác
eZaaaaXarán
lYYaaYVZrăng
ZZZaaadarơi
ZYZZaceYrằm
accZaZYZrẻ
bXbcYaacrồi
ZZZaacdZrừng
dYZZaYdZrửa
fWXaaYgZs
eXYaZYeZs $
cdXZgYYXsa
eeXaZXcYsac
YVlYYcbWsach
eYcaaYYasach $
YYcabYdZsach cu
YZgaaZYasach luyen
ZZeaaYbZsai
fYYZZXkUsala*
fXYZZXkUsalary
gYYZZXgWsalary $
YZZaaagYsalary credited
YaaaaafYsalary march
jbeXZYUYsale
ibeXZYUYsale #
YYZaaZkXsale*
YZZaaahXsalery
YaaaaahXsalery came
YYZaaZhZsales
YZZZaZiXsall*
YZZZaZiXsallary
YZZZaZiXsallary $
XYZZZZlYsalr*
YYZZZZlYsalry
XYZZZZkZsalry $
YZXZZefYsam
YXZbaYhasams*
YXZbaYhasamsung
clUYYVZdsan
XiYbaaXYsan #
biYaZZWYsan $
hXaaaZXZsand*
cWXZdbdasang
iXabaYXZsang #
cWdZZYfYsang $
ZYZaaWhasang .
WYYaaXfgsang ban
XZZaaafZsang duoc
XYZaaZhZsang gio
VcbdeeVXsang muc
aWWZYfdcsang nay
ZaaafaZYsang tiet
dXYaahXYsanh
YYZaZgbasant*
YYZaZhbasanta
XgZababXsao
XeaaaabXsao $
gXYaZcZZsap
bYeZYWiXsat
YYZaaafasat #
aYXaaahZsat $
YZZaaafasat .
ZXYbaafasat for
XbbZaWjYsatu*
XbbZZWjXsaturday
YeWZZYgZsaturday $
cbVYdTcgsau
XfZZaZdZsau $
aZYaaZgXsau @insurance taxes and fees
XZZaaagXsau thue
gXaaaaXasaus*
fXaaaaXasausage
hYZYgZWXsave*
WWXdmXWesavi*
WWXdlXWesavings
ZYYXiZZcsavings $
jYZaaYXZsay
aXYZZeeYsays
bfdZZXXYscal*
cfYaaYXZscale
XeaaZcYascar*
XeaaacYascarf
eXfZWZfVscho*
eWfZWafVschool
XXfaaXfaschool $
WYgaadWZschool fees
ceZaaYXZscoo*
hYabbYYZscooter
XgYZYXhYscra*
YgXZYXgYscre*
XcZaaYgZscreen
iYYbaZWascru*
jXYbaZWascrubs
ZiYZZYbZseas*
aiYaZZXZseason
XhZaaZXaseason pass
adYaaZZaseason ticket
XgZaaYbZseat*
XfZaaYbZseats
ZeaaaaWaseats for
WhfYXaaWseco*
WgeYXbcWsecond
XgbaYcWZsecond hand
eeZaZXZYsee
YYYaZjYasend
YYYbahYasend $
VTaWejZfsent
XYXZXihYsent $
XYYbbhYZsent home
YXYaaefYsep
aXZaaYiZserv*
XYaaaZhZservice
YZaaaagZservice $
YYYZaZjZsess*
YYZaaZhZsession
YZZaaagZsessions
UdWYffeWset
XbYZYfcZset $
XYZaaYlYsett*
YYZaaYkYsettled
ZYeZZXfYsg
eXZaZfXZsham*
eXZaaeXZshampoo
ecVgTVfashar*
ffXaWYfUshare
deYVXZiWshare $
hZaZaaYXshare phong
YYZhXZWgshares
ZZafaaYashares of
WZZaYdiXshe
XXZbadfYshe @giving money
YYabbZfZshe @wages and income
YaaaaYeZshe gave
YYabbZfZshe paid
YYabaZZgshed
ZdXYWcebshel*
bYaZZZdcshell
ZYabafYashelter
bZYaaZgXshif*
baYaaYgXshift
YYZaaZgashift $
ZZaaaadashift sunday
ZYZabaeZshift x
YZaaaaeZshifts
adYZZZdYship
eXXaZddYshir*
bYYaaeaashirt
eYYbaZaashirts
dfYaaYXYshoe
gaXYZcaYshoe*
haXZZcZYshoes
ecYaZdWZshoes $
YYaabYfashoes i
ZYYaaYiZshoo*
bYUWdbedshop
baWYYdbdshop $
hWcZZXeVshop*
fYYaaYgWshopee
hZaaaYbWshopee $
gYdaaXYZshopping
cZaccWdWshou*
cbadcXZXshould
bbbddXYXshould be
dYZZZYeashoulder
WfXZaYgYshow
XfYaaZdYshow $
afaaaaWashow but
ZXZbaYhashow dam
dWXaZfdYshow*
eXYaZfXashower
XfhYYWbYsi
XiXYZYgYside
YYYZaaiZside @work done for others
ZYaZZahaside gig
iXYaaaXasieu
gYZaaaYasieu am
XYYaZYkZsign*
YZZZZYjZsigning
kYYaaYXZsim
eZZaaaYasim #
abcXXfdVsinh
cXZbaYeasinh #
WbWaZgdZsinh nhat
YYYnYYYZsip
YYYmZYYZsip $
XhYaZdXZsis
XXeaYiXZsist*
YYfaXgYZsister
YYZaaZhZsitt*
YYZaaZiZsitting
eeXaaYaZsix
idWYYdZWsize
gdWYYeZWsize #
fZZaaZXasize l
eYaaaaYasiêu
XfYYhXYZskat*
WlXaaYZZski
YfZaaaYaski pass
XkYZaXbZskin
YhZaaZZaskin $
ddXZZXdXslee*
YZZaZZhYsleeve
dYfaaYXaslid*
YiZZaYZZslim*
fWXZYecYslip*
XXZaYffZslipped
cdZZZZaZsmal*
ceZZZZZZsmall
gYZbZYaYsnow
dbWVacYgso
icWZYWXeso #
ddWZeWeWso $
cbZaZYcZso thats
YZZZcZYhso tiet
hYYaaYZasock*
hYZaaYYasocks
gYZaaYYasocks $
XhYaYXeZsoft
YiZaaYXasoft play
fYYaZYdZsoft*
TbXaZWpZsold
YXZaaZgasold #
YXYaZYkasold $
ZXZaaZfasold a
YXZaaZiZsold my
XYaaaZhasold one
YeaaaZaZsold out
XXabaZhZsold the
XhYZZXeYsom
XcYaZWkYsome
ZcWZYebcsome*
YfZabYZZsomebody
ZXZbaYcesomeone
TciZWVjXson
WXYaaYkZson $
gfVZZWVgsong
XXeaZfaZsons
gZYaaZYbsot
eZZaaZYasot mua
gYaaaZXasoup
WhZaaYbZspa
cYZaZYYgspac*
YXZaZXfespar*
YYZaZXfespare
beXaZYcZspec*
aZZaaZeZspee*
dceZYbVXspen*
eceYYbUXspent
dbfZZbVXspent $
aeYaZYdYspli*
beYaZYcYsplit
ZWYaZhcYspon*
YZabbXgYsponsor
YXZbajWasponsored
WgXZZYWispot*
WhXZZYWispotify
YkYaaZYXspotify $
eaaYYYXespri*
ZZcaZZYespring
YeYbaYdYsqua*
fYcZaXcYst
fZZabZYast #
gcZaZYYYstaf*
gcZaZYYYstaff
hYZbZZZYstaff @rent and housing
gYZaZZZYstaff room
dXfYYXfXstag*
dXfZYYdXstage
aXZaaZfastal*
ZYZaaZgastall
WaYZZgfYstan*
YcZaafXastanding
UZhXXdZdstat*
XaZaaeaastation
ZYhaaYZZstats
YXZaZZahstay
beXaZYdZstea*
XdYaaadZsteam
YeZaaaXasteam sale
dhWZZcWYstic*
egXaaYXZsticker
YZZaaZkWstip*
YZZZaZkWstipend
YZZaaZiXstipend $
XXYgYYbfstoc*
XYZaaYbgstock
ZZZfYZYcstocks
YXZaZYdhstor*
dfXYYWbdstra*
aaYZZXbhstre*
fgYZZYXYstri*
YZaYfZdZstuc*
YZaYfYeYstuck
eVbYeWadstud*
XYYZZZdgstudents
iZabaZYWstudio
hZaaaaWXstudio $
fcZaaZXZstuf*
fcZaaZXZstuff
ddZXWbfVsu
fYYaaYcZsu #
dYYaaYgYsu $
iXZXXdfUsua
iZYaaXYasua #
hXfZaXXZsua $
gZXaaYZasua @giving money
gYXaaYbbsua cho
gZaabWYasua chua
fZaaaaXasua dau
fXYbaYfWsua lai
bZabaXeasua ong
nYZbaYUYsua xe
bXgaZXeXsuat
dYYaZYeZsuat $
ZgYZYYdYsub
YgYaaZaZsub $
YhYZZYcZsubs
YhYZZYcZsubs $
jYYZaZXasuc
iZYZaZYZsuc khoe
bXYaaZgZsuga*
jYXaaYZZsui
aXYaZeeZsuit
ZYcaaZdZsumm*
ZYcaaZdZsummer
eXZaaabZsun
WbXZYfhXsund*
WbXZYfhXsunday
XcXZaddYsunday $
iWZaaYXasuon
gXaaaYYasuon $
eYZaacaZsuon*
eYZaacZZsuong
eYZbadWasuong $
bXZaZYhZsupp*
dZZaaaZasupply
eZZaaaYasupply $
WcYaaZfZsurv*
aYeaaYcYsuất
dgfYYWZWsv
dgfYZWWXsv $
XgfZZYWZswim*
XgfZZYWZswimming
YgYaaZYaswimming $
YcZaaZdaswit*
XcZaaZdaswitch
aYZaaZeasyru*
bYZaaZdasyrup
dXZaaZdZsàn
XXgZZcbYsách
cVXZZbecsáng
YZZaaadZsát
YaaaaZaesáu
bfYaaaWZsân
YdfZaYXZsĩ
XdXaZZiYsơn
WeXaZYgZsư
cZZaabZasương
fYaaaZYasườn
eaYaaZaasạch
ZfaaaaXZsạn
dXZaaYZdsản
ZZZaaccYsếp
bYXZZeZdsố
dZZaaZZasốt
ZaYabYaesổ
YfZaaYaasớm
fZZaaZZZsủi
fZZZaaYasức
daWZZceWsửa
iWbZZbWasữa
babWWbbft
cWVZaXggt #
cYYbafYZt $
deYaaZXZt @giving money
fTcYYVdhta
aYZbaZfXta #
gYYZZXgXtabl*
XZZaaZiYtable
jYZaaYWZtablets
hYZaaYYatablets $
eWZaaXgYtac
YiYaZZYZtag
aUVXYegitai
gYYZZYWgtai $
WZabaZgZtai @rent and housing
YYZZaZgdtai khoan
UZZbaYjYtai nha
YYZaaZhZtake
YYaaaYiYtake*
YZZaaZgataki*
ZZZaaZgZtakings
ZZZaaZfatakings $
dYZbaXeXtalk
eecYXXdVtam
aYeZZYdYtam $
fYXbbYcYtam ung
WdWZZgfXtan
YaaaaaeZtan #
bYZZaZfatan $
SaXYXlbetang
YeYaZXZgtang #
WYZbbYjYtang ca
ieXZZYXZtank
XYibbaXYtao
VhiYXVfVtap
WjfZaYVYtap #
YWiaZXfXtap $
ZZfbaYZatap .
XeYaZYhYtat
diXaZWaXtau
YbXaaZgZtaug*
YcXaaZgZtaught
jbUXYcdVtax
keXZaYVWtax $
YZZaaafatax .
XXYaaaiZtax refund
YYZaaafZtaxe*
YYZaaafZtaxes
ldXZZXVYtaxi
mWYaaYXataxi $
iVXaZWiWtay
eYZaaZeXtay $
fXYbYWfatay cho
hUeYXdbWte
hZYaaaXZte #
aYgZYYcZte $
fXXYYddXte .
bgZaaZWZtea
ZeaaaaYatea $
WXWaZgfZteac*
YZXbahYateacher
eaaaaYXateam
XYZaagcZtemp*
ZZZaagYatemple
WcfZYaeWten
XYZaZXVptena*
XZZaZYVntenant
YZabaZXftenant in
XdeZfWZXterm
YYfbaYbZterm $
XecZgXWYterm .
hYZaaZYYtesc*
hYZaaaYYtesco
gZZaaaYZtesco $
kWaZYXcYtest
kYZaZYXZtest $
ZfWYYfdVtet
aYZZZbgYtet $
XXmaaYXZtext*
XXmaaYXYtextbook
ZYfaaZZatextbook $
aYfXXfYbth
ZYYbagaYth $
dXcaaXXdth .
YcgaZZYZthac
ZZgaaZYZthac si
eYcaaZYZthag
gcXZZWXfthai
gXZZaZbZthai $
VWdaYjbYtham
ifWYYWUfthan
cWZaacaathan*
dXZabaZbthang
dUcZZVfdthang #
eaadbUVbthang $
ZfccbXXXthang .
cZdaaWbathang cu
XYaaaafZthang luong
eVYceVZdthang nay
fZZbaZcVthang thu
aUcZYfhWthanh
XYXaZgdZthanh $
aYZbbXhYthanh toan
bXZaaecYthank
bXZaaecYthank you
hYYbaYYathanks
bciYYcVXthao
cZZeeWbVthat
eYZaaZcYthat @asking
ceZaYXcYthat*
dbZaZYcYthats
bcZaZXcZthats $
XYZaaXlYthau
cTfYXcccthay
eYXaaYdZthay pin
acXWbbdathe
dfcYXTcathe #
iZeZXZZVthe $
XYYaZYgethe @alcohol and going out
iWYYYdVdthe @bills phone and internet
bZbYXWdethe @buying
dbWXcUcethe @car fuel and parts
eYZZZdaYthe @clothes and shoes
XcZaaYfZthe @cosmetics and hair
YbZaZdcYthe @deleting
cYaaZZdYthe @drinks
aYabaXfZthe @electronics
ZdbXcdaVthe @family
TedYWbdcthe @friends and flatmates
cfdaYWZYthe @games music and films
ZVXZhddXthe @gifts and occasions
gXZbaYZZthe @groceries
dYYaaZdZthe @health and units
ZfXaZXfYthe @hobbies and garden
UeXYdhbVthe @household things
XZaaaYgZthe @insurance taxes and fees
aYXZXeiWthe @meals and snacks
dZXZYacdthe @medicine and doctors
adWYXbcbthe @people and firms that pay
ebWYXaadthe @people one pays
ZfYZZcaYthe @pets
aeXXVdebthe @places
XWZaZheZthe @religion and donations
bZWXgaXethe @rent and housing
ZdeZYeWXthe @repairs and services
XWbgcWaathe @savings and investments
XfeZWYgVthe @school and books
dYaaZYcZthe @selling and takings
ZYabZYagthe @shops and brands
WYdaYXjYthe @sports
YXZbaagZthe @subscriptions
faaYVSegthe @times and dates
XeYaaZdYthe @tools and materials
fTXZffXYthe @transport
dddZWbZVthe @travel
ZZafYdZYthe @wages and income
ccXYddaWthe @weather and sport results
beYaZdZWthe @work done for others
YZaaaYfZthe bank
YZabaafXthe bathroom
eYaaYdXathe bus
WdZaeXdYthe car
YYZaacfZthe church
ZfaaaYYathe cinema
XdabaZbZthe corner
cXZaaWbfthe dentist
gYZaaaXathe dien
WeZaadZXthe door
fWZbZZbZthe family
cYcaZcaXthe first
fYZaZYYdthe flat
fXZaZeVZthe food
YcaaZZXfthe garage
YYaaaYgathe gate
YYabagYZthe grandson
cXZZZYdethe half
cdZZhYVWthe house
WfeaYbYYthe kids
ZYZbaYgYthe lady
dZYbaYcZthe library
aYXaZbdcthe little
dXcZYVbfthe month
YXZbaYhZthe neighbours
cWYYgbXdthe new
eXZaadZYthe office
fXZaZYeZthe old
acZZZYYfthe other
ZYaaYiYathe plate
YcZaYeYZthe raffle
YYZaZZhZthe rain
aYabaZXfthe rent
YZZaaZZethe rest
YYZaeeYYthe roof
ZaaZZaZdthe savings
WdabZVhZthe school
aZaaaZYethe shop
ZZaaaZeathe till
eYaaZaaZthe truck
YbYaaYgathe twins
WfZaZYeYthe two
hYZaZYcYthe van
XYZagZdZthe wedding
gXYbYYeYthe week
eXZaZYfZthe whole
YhZaaZXathea*
YhZaaZXatheatre
YWXYecedthei*
XWXYdcectheir
bRfeXXfZthem
WYWhZYdcthem #
hWZZaVkWthem $
dYYZafaYthem .
YafbbZXZthem ly
ZafaaYYathem toan
ZeZbaZYathen
cWeaZYcYtheo
jbWYYfYWther*
dZaaaZYatherapist
hYZaaZZatherapy
eZZaaZZatherapy $
cdXZYeaXthere
YYaaafYathere @asking
YYaaagYathere are
ZcWYYUlcthey
XdYaZVedthey @giving money
eYaaaZbZthey @receiving money
YYaaaYdethey @wages and income
ZYabbXgYthey gave
ZZabaYhWthey paid
ZclXXVeUthi
WgXaZYhXthi $
YZgaaaYZthi bang
YZhZbaYZthi chung
YZhaaaXZthi lai
iZVWXaafthie*
eYXYZecYthien
haZZaWYathien $
mcYZYWYYthiet
mcZZYWWYthiet yeu
ZYYZaXbithieu
XYZaaddZthim
dbbdXWdWthin*
YccdXWeXthing
acYeZZaZthing $
hYaaaZXYthir*
gZaaaaYYthird
dcUdVaebthis
cdVeZcbVthis month
ZZaaaaeZthis morning
dXZaYYhZthis week
dYZaZYdathis wk
iWXaZdXZthit
gYZaaZXathit $
eZaaaZYathit ba
bYZaaeXathit bo
iaZaaYWZthit heo
jXaaaXZZthiết
caZaacYathiện
XaaaaaeZthiệu
caVYdedWtho
dWZaZcdZtho $
fYZaZYdZthoa*
fYZaaZdZthoai
eYaaaaYathoai .
gcWZZXeXthoi
dXYaaYeZthoi .
YYZaZedZthom
dXZZZfZYthon*
dXZZZfZYthong
bZZaaZcZthoại
eZWZYchWthre*
fZWZYcgWthree
ceYaZXfWthree @times and dates
YYabbagXthree nights
daVYebcWthro*
dXXZYdfXthrough
bcXZZeaXthru
ZeYYZWdethu
geXaaXbVthu #
hTWZZWgdthu $
ciYfYWXXthu .
ZeZZZacZthu @feelings and greetings
YYZabahXthu lao
hWWXfWbcthu nhap
WVXaaYihthu tien
WXeZaecYthu vien
ZmXaZXWZthua
ahZaaZXZthua $
YXfZadaYthua*
YZfZaYdYthuat
YZgZaYcZthuat $
fWfZZXdWthuc
XZYaaahYthuc @tools and materials
kXZaaYVathuc an
XZYaaahYthuc tap
ZhWWXSblthue
WWXZbYhgthue #
dWXZaYhYthue $
WZaabaWhthue cho
gWYaYYUkthue nha
ZXabbaXhthue phong
kZXbbaWVthue thu
WiYbZZWdthue xe
eUXaZiaZthun*
dUXaZiaZthung
kXZbbXWathung #
bZZaadYathung $
YZZbZhYZthung cong
jWWZaZjTthuo*
oXZaaWXYthuoc
eZWaaXcathuoc $
fZZZaZYbthuoc cam
gZZaaZXathuoc da
fZaaaYYathuoc ho
gaYaaZYathuoc khop
gYZaaZYathuoc nho
fZaaaZXathuoc tay
ZWWYddmSthuong
gXXZYfcVthuong $
XaaaaZfZthuong doanh
XYaaaZhYthuong du
XZaaaZgZthuong nong
XaZZZZlWthuong quy
XZZaaYhZthuong tet
dWXZfXfYthur*
eYYaZZdZthurs
fYYaZZdZthurs $
XYYagXfZthursday
YfUYZWcjthuê
YZdaaZcZthuật
fYbaaYaYthuế
jYYaaXZZthuốc
bYYaZecZthành
cZbaaZaZthág
cXYbbXcctháng
dWddYVdathêm
daaaaaXathì
fbYaaZZZthôi
cZaaacaZthông
ZZZaaaeYthù
cWYbafZathùng
aYYaadeYthư
eZaaaZYathường
VZYZdYlWthưởng
ZZeaaaZathạc
XbfZZcYZthảo
YZZaaYgZthầu
YZfaaYbZthầy
acbZYcbWthằng
fccYYWbYthẻ
eYYaaZbathị
hYZaaZWathịt
cZZZbcYZthọ
ZaZaaZdathối
ZdZaaXdZthợ
XhZZZYXfthụ
dYZaaZdYthứ
gYdaaYWZthức
aXddZZbYthử
YaaaaaeZthực
deZaZYZZti
YYhaaYbZtich
VldXeZWVtick*
ZkfYeVSXticket
cfeZYXVZticket $
UjXZYebYtickets
WhYaZYcatickets $
XYZbaXjatiec
gYWaYXjXtiem
dWbXaWbgtien
bWWZZhZdtien $
XaZdZdXdtien @giving money
bYYZeXfYtien @rent and housing
fYZZfZYXtien @savings and investments
lYWcaYWatien an
eYcaYXVgtien cho
bZZbZZeZtien com
XZZbbYiXtien cong
XZdbaZfXtien day
jYWbaZTftien dien
VZXfXgVgtien gui
XXZaablWtien hang
XYlbZXbYtien hoc
XZXaaZVmtien lai
VYXaafkWtien lam
XXZaaYcgtien mat
WZZaXZlZtien mua
XYZbaVlatien mung
tYXbYXSZtien nha
eeXaaYYZtien nuoc
kYXbaZUbtien phong
XhYbaaYZtien san
cYYbaaVgtien thue
XaZZeadXtien thuong
fZYZaYWetien tro
fYYbaYbYtien xe
XfhZZVdWtien*
UfhZZVeWtieng
VhUaaYhYtieng $
YZgaaZXatieng anh
ZYZaaZeatieng dc
ZZZaaaeYtieng duoc
ZZdaaaZatieng nhat
XZXVmYWgtiet
XYXVmYWgtiet kiem
lXYZaXYZtieu
jZYZaYXatieu .
eYaaaaZatieu go
YYZaaZjXtikt*
YYZaaZjXtiktok
ZYYaZZhatil
WXYaaZlZtill
XXZabahZtill $
gWfYZcVYtim
WgXZYceXtime
XeZZZdbYtime $
gcXZZYaYtime*
gbYZZYaYtimes
YWdYXmbXtin
XXZZZmXZtin $
ZZZZYgcZtin .
WcdVbcYctinh
YdZZfZYZtinh vao
abXYXekTtip
cfYaZYdWtip $
YZaaaYgYtip from
YYaaZZjYtip jar
YdYZZWiYtipp*
YXZaaXjYtipped
YYZaaYiZtipped $
ZZaaaYfZtipped me
VWeYYbnVtips
YZaZaZjXtips $
XYZZaZkYtips .
YZZaahYZtith*
YZZaahYatithe
YZZaahYatithe $
fYZaaZYatiu
dZZbYYbZtiêm
gZYZaZZatiêu
WffaZXbYtiếng
ZZZXhYYdtiết
dZaaaaZatiếu
dZZYaXcctiền
YZZaaYgatiệc
XZYaaZhZtiệm
fcZYccZUto
acYaZecXto #
aYfXeUYdto $
eZaaaZYato .
fXYZXhXato @family
aYeaZeXYto @giving money
kWYZeXZXto @places
egZaZYWYto @receiving money
YZaaZfYato @religion and donations
gYabaZXato @travel
dWXaZbhYto a
gYabaZXato airport
fZZaaaYato be
ZYZbaZhZto loi
YZZaZiYato mama
XYeaYgYZto my
YjZaZZXZto play
YYYaaagato roi
ceZaZXbYto see
aaaWcgdTto the
gYZaaZbYtoa
ZVeZXajWtoan
YZfaaZbZtoan #
YZabaZeZtoan not
ZXhZZYfYtoc
aTbXeVjctoda*
aTbXcVkctoday
bZZaZZcZtoday #
WXXaZZnYtoday $
aVeXdVcctoday .
ZZhaaZXZtoei*
YZiaaZXZtoeic
iYZaaZXZtofu
bYaYYchVtoi
XXYbaahZtoi #
eWeZZXbZtoi $
aZZaaYeZtoi .
XYYaaZjYtoi nay
XbYaaeaZtoi qua
WZaabahXtoi thu
hYZbbYXatoi vs
hXYZYYdZtoke*
fYZaZZbZtoken
gXaaaaYZtoll*
gXaaaaYZtolls
gUaYXhbWtom
ZZbaaeWatom #
hWcZZZbYtom $
bZZbbZeYtom @giving money
hYabbZXYtom @refunds and paybacks
XZaabZgYtom @wages and income
hYaabZXYtom back
fYaaaYYatom nhay
WZabbZgYtom paid
aZZaaYaetoma*
fXXaahWZton
hXYdaZaXtong
eZZcaaXYtong $
YXZaaZjYtoni*
XYZbaZjYtonight
YZZaaZgYtonight $
ZYaaaZfatonight .
deYaZXcXtoo
UeUWeahbtook
ZdYZYWjYtook $
XgZaZXdZtook the
iYZaaZYZtoot*
idWdXWbVtop
ibYeZYUXtop @repairs and services
XdZaaYcZtop of
icYdZZVXtop up
eZaaaZZZtopp*
dZaaaZZZtopped
dZaaaZZZtopped up
ebYZZbaXtota*
edYZZcZXtotal
bbYaZcZZtotal .
XfXaZYiWtour
YXYaaaiYtour #
YbYaYYhZtour*
YbZaZYeatournament
XXYZjYWgtowa*
XYYZjYWetowards
ZdZaaYcYtown
dYZaaabZtoà
bZZaZZdatoàn
YYcaZbfYtoán
fXYYYUidtra
fWYabZdYtra #
ZZWYZViftra $
iWYbaaYatra bang
VYabbZjYtra cong
hXaaaaWatra da
eYgaaZWXtra gop
gZYXaaWdtra lai
iZaaaYYWtra luong
iXXaZWfXtra no
XZZbbZhZtra not
ZXXaZWhgtra tien
WddaWcXetrai
fZZaaYYatrai @groceries
YZXcZaYitrai phieu
gUgZYWgXtrai*
kWYaZYaZtrain
gYZbaZYatrain to
WYhaZYeYtraining
gUXZZedXtram
aYZaaZgZtram $
gZZbaYXatram xa
deWYZYfXtran
acdWcZcXtran*
XahYYbdWtrang
YYfZbZcZtrang #
YViaaXdZtrang $
fdYaYXbYtransfer
bWXZfbYctransferred
bWXZfdYctransferred $
YYYaaZhZtranslation
YZZaaadatranslation #
fWYaZYfZtrav*
fWYaZYgZtravel
XaaaZYhZtray
WfXYYeeXtre
ZYZZaahZtre #
YYZZZeZftrea*
YXZbaZiZtree
YbeYZWbetren
cgXaZYYZtreo
XeaddbWUtri
eYZXiZXYtric*
WefYYWZetrie*
YZYaaZbetrieu
YXaaaZiZtrim*
YXiZZYbZtrin*
YYiZaYbZtrinh
ZYeaaYcZtrinh $
WciZfVYWtrip
ZafZdWaYtrip to
jSUYXecdtro
dZaaaZWctro #
bYZaaXjXtro $
ZXabbZWhtroi
fXdaaWbYtron
ccWXYbhWtron*
cdWYYbeXtrong
fdYZZXaYtrou*
fXZZaYcZtrousers
cYZaaYeZtrousers $
eVbZYccbtru
WabaaeZatru $
hVYaaXfYtrua
eVYZaYgZtrua $
gZZaaZWZtrua com
iXZabaVZtrua thu
eXYaaZeYtruc
aYZZeYeYtruc*
aXZZfYeYtruck
eUdZZbdXtrun*
eUdZZbdXtrung
gZZbaZXatrung #
cZXbaYdZtrung $
dZZaaaZZtrung .
aYYabYfatrung ga
dYZZaeZYtrung thu
eYYaaYbatrung vit
bcbXXZfZtruo*
eWWaaWgdtruoc
eYXabYeZtruoc $
eYaaaaYatruoc co
accXXceVtruong
fWeaZXaYtruong $
afXZZXeZtruong .
YaYbaYgZtruong thuong
ZgVZZXZgtruy*
ZgVZZXZgtruyen
ZbaZaaeXtrà
bYYcZYZdtrái
bZZaaZbatráng
XbbZaYadtrên
ZZfZaZZatrình
XdYddYYYtrí
XYabaYgatrông
dacaZcWZtrú
eWZaaYeZtrưa
YYZaaZfatrương
dYYaaYdZtrước
adcZZZbYtrường
XYdaadbZtrưởng
cYZaadZZtrạm
eZZYYWfbtrả
ZaZZaafYtrận
YeYZZdcYtrẻ
cYbZadaYtrị
gWYaZYaetrọ
dZcaaYZatrọn
bZZaaZfYtrợ
jZYaaZVatrứng
YYZaaZectrừ
cYZaaZcZtrực
aZbhUddTtu
hZYZabXZtu thien
fhUcXebStuan
YfYaaZdXtuan #
iWYZaYfWtuan $
fYZfYZXZtuan .
feWZaYcWtuan nay
eXXYaWTptuc
bYYZaYWjtuc $
UhYWXebdtui
YXZbbZgYtui $
XYhaYcbXtuit*
XYhaZcbXtuition
YZhabZXZtuition fee
XeYZZYgYtune*
ZXaaaYhZtuned
ZXaaaYhZtuned the
XcWZZbiYtuoi
ZeZaaYbZtuoi #
XWYaaajZtuoi $
XhXZZdaYtuon*
XgYZZdaZtuong
dXZaaYcaturk*
XYgaaYcatuto*
XeZZaXgZtuye*
XdZZZYgZtuyen
YZaaaZeatuyến
eeXcYYbVtuần
YYZaaagZtuổi
baYaZXfZtwin*
bbYaZXgZtwins
YfZaaadVtwit*
YfZaaacVtwitch
ZZaaaagWtwitch payout
chZWVShctwo
aZdYWXcftwo @times and dates
YiZaaYXZtwo @transport
YZabaZfYtwo @work done for others
bXfaYZXctwo days
YdZaaZcZtwo hours
YaZaaaaftwo nights
YgZaaZYatwo tickets
cYYaaaeYtwo weeks
cYZZaXccty
YZaaaZgXty tra
ZYZZaZdetài
deYaZYaYtàu
aYZbaZdZtác
bYZaaadYtám
YdYaacYZtân
cYaaaZeXtây
eYaaaYZatã
eZaaaZYatét
VcdZcXZdtính
dZaaaZZatíu
edZaaXXatô
bYaaadZZtôm
YbZZaYectúi
XdZaaZdZtăng
eYYdZaaZtư
adaaaZYatươi
XdZaacaatượng
YZabaZfZtại
baZaaabZtạm
eZZaaaYatấm
YZaabZeatấn
XZabaZZetầng
WfgZZXaYtập
cZaaaZbZtắc
aXaaZiXZtặng
eZdaZZXZtế
XfYaZZcZtết
dYZZZccYtệ
ZZZaaZeZtỉnh
ZacaaXfYtối
YYZbaafatổ
dYZcaZbYtổng
aZZaaacatới
ZYeaaZbatờ
YaZaaZeatủ
YZZZbZWktức
ZXdZYddYtừ
bXZaZYgZu
YXZbaZhau #
cWabaYhXuber
dXabaZcZuber $
cWaaaaeYuc
cZaaaaZauc @groceries
dZaaaaYauc ga
YYjaaYYaudem*
YYiaaYYaudemy
eeeWVeXWunde*
ddeWVeXWunder
jXYZZYZaunder @buying
YYZbagZaunder @giving money
YYiaZYZZunder education
jXYZZYZaunder necessities
XXWZZjfXung
YYZaajWaung ho
dYdaZYbZuni
YYYaafcZunic*
YYYfYfbXunio*
YYYfYfaYunion
YYZaaYYkunit
YYZaaZZiunit #
gZZZZZZZunit*
gZZZZZYZunits
gZZZZZYZunits .
XXZaaZkYuon
ZgfZZXXYuong
dYUfWTgfup
cZZZaaZdup #
eZWfXWbbup $
ZZZaaZeaup .
YZaaaYfZup front
aYYZaZhZupgr*
XYYaaXYlupst*
XYYaaXZlupstairs
YYYaaYbfupstairs $
YaaaaZXgupstairs paid
gYZaaZZZurge*
fYZaaZaZurgent
fYZaaZaZurgent care
fiXZXZXYus
dhYaZWXZus $
feYZYcVZus .
ZVjYXVceused
fZZaaaXZused to
bYYafbYZusua*
cYYZfbYZusual
cYYZfbYZusual $
YYZaaZhZuốn
bcdaZZYZuống
ZiYaaYXZv
edWYYceWva
WYZaaZjZva #
bZYZZcdXvac
hdXYaYXavai
gdYYaZXavai $
XgZaaZZavalo*
YgZZaZaZvalorant
gUfYXUecvan
XYcbaZeYvan #
hYZbaZXYvan $
cYaaaYfWvan phong
WfXhcXZXvang
aYYgYZcZvang $
ZZZhXZZbvang*
ZZZhXZZbvanguard
YhZhdYTVvao
dXcZfYYYvao @friends and flatmates
XYZjfYXXvao @savings and investments
ZhaZZaYZvao huong
cgXXXdYZvao muc
dYcZfYYYvao nhom
YaYehYYYvao quy
ZZZZaZcevao tai
cYWaagcXvat
cbUYXXjbvay
gYXaaYeXvay $
WYZbaXnWvay me
YhZaaaYZvbuc*
YgYaaaYZvbucks
YidVUacZve
WgdWWTgeve $
XiXaaZaZve .
XiZbbZYYve @asking
YiYaaZXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXZve @sports
bcYaaZdYve @times and dates
XiZbaZXZve @travel
WeYaaYeave ca
XYYabZiZve chai
ZgYaaZYave concert
hbYaZYXave may
fVXabXgYve sinh
WaYbaiZZve so
bXYbaZfave thang
XiZaaYXave vao
hWZbaaYZve xe
XkYbbYXYve xem
eZaaaZYavenu*
eZaaaZYavenue
dYZaaYcavest
eZYaaYbavet
cVZYYdbevi
iYYbaYYavi $
ZZaaafXZvi @religion and donations
YZaaafXZvi nguoi
jZYaaYaXviec
cZZaaZdYviec #
jZZaaYWZviec $
hacXXeYUvien
fXXabXeavien #
hdeZZWWXvien $
cXYaZjWZvien*
YYYaajXavieng
eXYZaXhYviet
ZZZaaadaviet bai
iZZaaZYYviet*
hZZaaZYYviettel
XeZaaZcZvinh
ZYZaabfYvisi*
bYZaacaZvisit
jXYaaXaavit
gYYaaYZavit $
gYZaaZYavita*
gYZaaZYavitamin
fZZaaZZavitamin c
fcbZYbYXviên
ZZZaafYaviếng
ZaZZaaeZviết
gaZaaZYZviệc
eXXaafZZviện
dYZaaYbZviệt
WeYaafXZvn
YZZaaZWivnm
YZgaecZRvo
ZYfaZXdZvo $
ZYeeYdXZvo muc
kZXbaYXZvo tien
ehWacaUXvoi
UVYaZgfevoi $
fcYahWUZvoi @family
YjXaaXcYvoi @friends and flatmates
dfZaaZWavoi @groceries
cYZaadXavoi @health and units
hYZbaYYbvoi @medicine and doctors
XiebZXWYvoi bo
gXaaaZWavoi chi
gXZaaZYavoi dau
fYaaaZYbvoi nuoc
XYYgZYXgvon
XYZaahbZvong
XkXZaYaZvot
dbZaZaaZvouc*
dXZaZbbavoucher
hbgYZUYYvs
hYZbbYXavs ban
ceVZZWbevu
gWbYYccVvua
jZYbaXYZvua tra
WdXaaecYvung
WeYaaYfYvuon
dYZaaacYvuon*
dYZaaacYvuong
bZZaaacZvuông
YcYfYZaZvàng
ZeYfcZWXvào
fYZaaYeYvá
ekVZZeTXvé
YZZaadYdvì
UccaeacWvô
ZZZaaeZavùng
bZeaaYcXvăn
YcZaaacZvườn
YXhbZYbZvẽ
bTWZYbievề
aXYabYhZvệ
eYZaaZZavỉ
fZZaaZXavịt
ceZYbaXZvới
gYXaZdXavợ
ccYaaZXcvụ
fYbZZcZXvừa
ekVYXaaWw
XiYaZXdZw the
WYZaaZmWwage
YZZaaZjXwage $
WXYaaYpWwage*
WXYaaYpWwages
YYYaaZkXwages $
YZZZaZgZwages .
ZZaaaZgYwages in
YXZaaZhawalk
cXYaaYhYwalk*
YYZaaZhZwalked
dYZaaZdZwalking
bbeZXWdYwant*
bXfaYXeYwanted
cZaaaZcZware*
bYaaaZcZwarehouse
faVYXbcbwas
dYZaaeZXwas #
gdYaaWbWwas $
XcaaadYawas a
fYZaYYeYwash
fWZaZXhYwash*
XYZaZYjZwashed
iYaaaYXZwashing
gYaaaZXawashing machine
WeXZeeYYwatc*
hcXZZXbXwate*
gcYaaYZXwater
cfZaaZXYwater $
fZabaaYYwater bill
dXZaaYeYways
XcZaXhaZwe
ZUVYfeiXwedd*
aUVYfehXwedding
YYYaYgaawedding $
ZaaaaYeZwedding balance
YZaaaYfawedding dress
ZaZaZgXawedding envelope
iSXZgVhWweek
XZaaaagYweek #
dXZbZYfYweek $
hVYafWcXweek .
WddVdUceweek*
VfeXWWedweekend
VceYXXcdweekend $
bXXagZdXweekly
ZccYXXdcweeks
bcdZYZcWweeks $
aeVfXVjVwent
XXZZZZlawent $
YdYaaZfZwent on
ZeYfYXcYwent to
adZaZYeXwere
XXXYYgiYwest*
fXYaZZdZwet
WfYaaZeYwhee*
YYZaaYdewhil*
YXZaaYdfwhile
ZYZbZfYawhip
ZYZbZgYawhip @weather and sport results
ZYZbZgYawhip round
dbhZZXWYwhit*
ebhZZXVYwhite
XXZaZfdawho
dXZaZXhYwhol*
dXZaZYgYwhole
fdYaZYXYwi
fddYWaVYwife
YfYaZbcZwife*
XfYaZadZwifes
kXZabZXYwifi
fZaaaZYZwifi $
beYZZZbYwin
bfZaZZXZwin $
WgXZZebYwine
YgZaaZYawine $
fXXZfXXewint*
eXXZfXXdwinter
iXYbaYYZwipe*
hXZbaYYZwipes
gYZbaYZawipes $
dgYWUaeYwith
WdXZYfbbwith $
bfYaaYXZwith @friends and flatmates
fZZaaZXawith anna
fXZaaXeZwith my
dfXZYYeXwith the
cXYZZZiYwk
eYZaZZcawk .
YZfaaaaZwks
YdZZZYgYwon
ZYZZZZhZwon $
iYZaaZXYwool*
YXZbaZhYword*
YXZaaagZwords
ZZaaaaeZwords at
jdXZaXZXwork
bdYaaZZZwork $
WWgZgWdXwork*
YYiaaZYZworkbook
YYdaYYfZworkshop
YcYYYgbYwort*
YcYZYgbYworth
ceaaaYXaworth it
YfYZaYbawow
YYZaaYgbwrea*
XhaZaZYawris*
fcWWWZgZx
febYYVgUx #
XdUYXbhdx $
iWZabaWax quang
fdbXXbaWxa
eYYZYfZYxa $
ggVYYWgWxam
mXYZZYYZxam $
pVYaaXXYxang
fZaaaZXZxang #
lWYaaXaYxang $
eZaaaaYaxang day
hXaaaZXZxang di
fZZaZZbYxang xe
iWXZZdZYxanh
hYYaadWZxanh $
VWXZhgdWxay
YYZaheYXxay nha
hXaWdWabxe
aeXaZXaexe #
ebaZVWddxe $
kWZaaZXZxe buyt
YZYaaZiYxe cu
acXZdfXXxe dap
ccYZfYXYxe may
eXZaaYcZxe om
gaYaYZVexe thang
UoXaaWbYxem
YfZaaZYZxem kich
XiZaaaXaxem phim
iXZaaYYaxeo
gYZaaZYaxeo $
fYaaaYYaxeo tom
gYfaZWZXxep
dZYaaZcZxet
dZYaaZcZxet nghiem
VZXZehbYxi
ZZZaaWiZxi $
ZZZaadZaxi chau
ZZaaadZaxi cho
jZYbaYXYxich
YWfZZjVYxin
YXYbaiXaxin $
gXdaZYXaxiu
YYaaZbfZxmas
kWfZZXWYxoa
mXYZaYYZxoa xam
gXZaaZYaxoai
lWXZYXdYxoi
fXYZZYgYxoi $
eZaaaZYaxoi mo
gYZaaZYaxoi xeo
dVYaZdeYxom
YYXaaXnYxong
XZZbaYhYxong #
fXdZZZYZxoá
YYZbaZfaxuat
eYZbaYdYxuon*
eYYbaYdYxuong
cZZaZZeZxuye*
cZZZZZdZxuyen
fZaaaZYZxá
XYZaeeaYxây
YZYZZbfaxã
cZaaaZZaxèo
aaaaaacaxét
ZYZaacdZxì
gZZaaYYZxích
dZaaaZZaxíu
cYaaZcaZxóm
fXZaZYcZxôi
eeXZZXeYxăm
kXYaaYZYxăng
dZZaaaYaxương
caaaaaYaxối
hXWZZfaYy
iZXaaZXZy te
fcYZXYXeyear
fYZaaZZZyear $
ccZZXYYeyear .
ZdeZYeWYyear*
aYeaZdXZyears
aeYaYXfXyen
lcXYYWbXyeu
ieYZYXYYyeu .
YXZbaZiZyoga
cYZaaZcZyogu*
cdXZYeYXyou
dfYaZYXZyoun*
XWabbZjXyout*
XWabbZjXyoutube
YYaabagXyoutube tra
acYaaYdYyên
iXZZZXbZyếu
YYZaaYhazip
XjYbZZXZzoo
YZdZZadZán
bcYZaYeYáo
cYaaaZbaâm
ZYcaaZcaô
cYZaaZcaôm
ZXaaYedZông
ZYaaaadZúc
eYZZYdbYăn
adZaaaYađ
dZaaaaZađa
fYcZaZXađau
WXYbbYjZđc
edaXXbZađi
cYaaaZcZđiều
eZZaaZYađiểm
gXXaaXbcđiện
gZZbaYXađong
eaZaaZXZđà
dbYZZcbYđài
XebaaZbZđàn
YhYZZYcZđá
XWYacdeađám
acZaZYcađánh
aaaaZaZcđáo
aYZaaZeZđã
cgXaaXcXđêm
YZZaahYZđình
YaYcZbfYđó
dYeYXZZdđóng
ZXabaZeZđôi
dYZaaabZđông
XcZZaZbdđúng
XfeZaZXZđăng
ZYZaaZgZđơn
fVaaZZacđưa
hYZbaYXađường
XWXaaWkeđược
aYaZeaaZđại
cYYaceYYđạp
YeZaaYbZđảo
XYZYfccYđất
YeddYWbXđầu
dZZaZeXZđầy
hYYZaZXdđậu
dZZaaaYađắt
XXdZYcbdđặt
dXeaaZXZđề
XacYgXXcđể
daZaaZYZđịnh
ZecaaYZZđồ
abcYZcdWđồng
jXZaaZZYđổ
ddaZYcYYđổi
feYZaYWZđộ
ZZZbaeaađội
YYZaaZafđộng
XYcaZYebđợt
YZaaaabdđủ
beaZYcbVđứa
ZYYaZfbZđức
eZcaZZYađừng
ZaYaaeZaấp
bdZaaYZaốc
aZZaafXaốm
aafZeXXZống
cZZaaYeZổ
cdXZZcaXở
YZZaafXaủng
cZaaaaZaức
aZYaaYhZứng`
