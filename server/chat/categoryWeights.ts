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
export const CATEGORY_WEIGHTS = `bbaaXXda#
bdfVWbbY# #
gcdXUVbc# $
ZbaccXZa# .
XjYaaZXZ# @alcohol and going out
fgUbYTae# @asking
fbXaZYba# @baby things
aYZabagX# @bills phone and internet
ZbbWXcad# @buying
YZZaaZgZ# @car fuel and parts
dUWYZWhg# @clothes and shoes
VVbcZegY# @cosmetics and hair
aWaZZYgd# @deleting
agYZZYbY# @drinks
XYZabZgZ# @electronics
ZeYYWaiX# @family
WbfXWfbZ# @feelings and greetings
XWdaaYiY# @friends and flatmates
blXZZYXY# @games music and films
XYYaaYja# @gifts and occasions
WaaVZdbf# @giving money
dSgYYVdf# @groceries
cecYXbbW# @health and units
bVXdaXjY# @hobbies and garden
bYYZYcfY# @household things
ZWgZZXbd# @insurance taxes and fees
ZWYZZfgY# @meals and snacks
bXcZZXcc# @medicine and doctors
bTcZZWff# @people and firms that pay
bXdZZYcZ# @pets
cYZaaXeZ# @places
aVXccXbh# @receiving money
YXfbaYdZ# @refunds and paybacks
VXYZYYme# @rent and housing
XXYlYZZc# @savings and investments
ZWhZZWac# @school and books
WeYaaYfZ# @selling and takings
eZcaaYZY# @shops and brands
YeZZZYda# @sports
cZcYbabX# @times and dates
dWbcdXXb# @tools and materials
XeYZZYhY# @transport
eYVZceaX# @travel
XWfYfWcc# @wages and income
caYbcVbb# @weather and sport results
YWeZaZgY# @work done for others
XeYZeYeY# a
fWYaaZeY# am
XeXZZdWe# and
YeZaZYfY# at
WYdaaYbd# b
hXYaaZbZ# bags
ZYYaaafZ# bai
XYYaaZiY# ban
cYZaZZda# banh
hYZaaZXa# bat
WeWbaZgY# be
iYYabYXa# bich
YXhbaWfX# bo
eYaaaYbZ# boxes
ZZZfZaZZ# btc
gZYaaZYa# bua
aViZZWiW# buoi
WYZaaYjZ# ca
hVWabXjW# cai
hXYZbXeY# can
agYZZYbY# chai
aXXhfYZY# chi
ZebXWcXe# cho
YYZaaZiY# chu
dYYabYcZ# chuc
WXYZaXfh# chuyen
ZZYkaZYY# co
YedZXVhX# con
YZZaaZXh# cong
XZYkaZYZ# cp
WYdaaYfZ# cu
ZWZaaZhZ# cuoc
bVhZaXcZ# cuon
dhYZZZXZ# d
YZaaaaeY# da
WXZZbYkZ# dau
beYaaZZZ# day
iaWaZZbX# days
YYZbaZfa# dc
ajXaZXcW# dem
jaYdZWZW# do
YYZaaZga# dogs
ZZZaaaea# dollar
WYZaaZkY# don
WYYaaXdi# dong
ahWZZcbW# dua
XYZabZbf# duoc
XeZZZYfY# each
kXYaaZWZ# eggs
YYYbbZga# em
ZYeaZZeX# fee
ZgZaaZXa# film
WdYZZcfY# for
mXYaaYWZ# g
YeZaaaYa# game
YfaaaaXa# games
iYYabZXa# gb
bfWaZYbZ# gio
ZYYaaZgZ# girls
iWYabXbZ# goi
YZYbbafY# got
dbcYYVcb# h
YZYaaafa# heads
gXYaaVfY# hop
ZYgbaZXa# hour
WWYaaZlZ# hours
YZaaZagZ# houses
dXeaZYdX# hr
VceZYYiX# hrs
iZYaYYbY# in
aeXZafWa# inch
XYZZaYde# is
fZVZdbbY# k
hcVYabZY# kg
WXZbbZcg# khach
adXaYadZ# kids
afXaaeWY# km
hUVYZfeX# ky
hYYaaZYZ# l
bYZaaXbf# la
eZZaaZYa# lang
dXZaaZdZ# lb
ZadaaZYa# lessons
fWWZZfdX# lit
dXYaaZeZ# litres
ddYZZYbZ# lo
iYYZbYXa# loc
gfWbZYWZ# lon
YYYbaagZ# lop
fdZaaYWZ# luot
fVYaaaeZ# ly
hXaZZYeX# m
XXabaYga# may
feZbZXVa# me
hXZabZXa# mieng
cYaaaZcZ# miles
cXaaaZdZ# min
dZaaaZZa# minh
fZgaZYYV# moi
aWdYZbZd# months
YeaaaaYa# movie
hYZaaYZY# mui
ZfZaaaYZ# n
YfYdZYVe# nam
ZYdaaZcZ# nd
ceYaaZZY# ng
cZbYXbdZ# ngay
ZeTZZbdd# nguoi
WZZbaYiZ# nha
VaZaaZbg# nhan
ZZYaZZbf# nights
dZdZaZXb# nop
dXYaaYfY# o
bcbbcZWZ# of
fdYaZXXa# ong
gYYabaYZ# pack
YXeaaZdZ# pages
WYZbaZde# paid
YeXaZZfZ# people
XVceYfbY# phan
bZaaaZWf# phong
YgZaaZXa# pints
hXZZZZbY# pounds
adXaaXeZ# qua
XfYZYeaY# quid
XYhabYYa# quyen
YYZaaZhZ# rooms
YXYaaYjZ# s
YgZaaaaX# sao
YfabaZZZ# seats
YZZaaafZ# sessions
YYZfZaYd# shares
eYYabZba# shirts
XjZbbZWZ# show
eZdaaYZY# st
cYXaaYga# suat
XZZaaagZ# ta
WYZZbZia# tan
YZYbbdcZ# tang
YZeXXfZa# th
gWXddXXb# thang
aYcaaZXd# the
YYZXfaZd# thu
dXYabfWa# thung
WeZaaYda# tickets
WhUaaYhY# tieng
gdYaZYXZ# times
cWgaYWfX# to
aXYZaZah# tra
WVjZaXfZ# trang
XZYbaZcf# trieu
jXYaaZbW# tuan
gZZZZZZZ# units
YiVYZWcd# ve
hYZaaYYa# vi
hZYabXZa# vien
beeZZZXW# weeks
YZfaaaaZ# wks
YXZaaZgZ# words
bgUXXcbc# x
aXeaZeXZ# years
dbaXXadZ$
fgUXXecV$ #
edWYXWhX$ $
ebbWWadZ$ .
bfdZYdTY$ @alcohol and going out
dcbXXdcU$ @asking
gXYaaXca$ @baby things
XZaaaYgZ$ @benefits and allowances
jcYZZXcV$ @bills phone and internet
aWaeXeWd$ @buying
ecbXWVdd$ @car fuel and parts
cceYYVeY$ @clothes and shoes
bcaYbVdb$ @correcting
fWYaaYda$ @cosmetics and hair
dfXaZXbX$ @deleting
fcYYYXbb$ @drinks
iYZaaZXa$ @electronics
bZeZXacY$ @family
faeWWacX$ @feelings and greetings
bgXZYXeY$ @games music and films
YWXaajba$ @gifts and occasions
heZXbcXT$ @giving money
mcWZZVZY$ @groceries
hhZYaWWW$ @health and units
YceZaXcX$ @hobbies and garden
aeXdXbcW$ @household things
gXYaaYdZ$ @insurance taxes and fees
WYZaaYdg$ @loans and debts
feWXXbcX$ @meals and snacks
mYXaaYWa$ @medicine and doctors
bYZbaYeY$ @people and firms that pay
aXZaaYgZ$ @people one pays
bdYZZgXY$ @places
adcXXVfb$ @receiving money
gaWYYWce$ @refunds and paybacks
bYYaafYZ$ @religion and donations
hYaWUcZe$ @rent and housing
cdYZYXgX$ @repairs and services
bXedeaYU$ @savings and investments
acgYXeWX$ @school and books
adXZYXhY$ @selling and takings
eYZYXYiY$ @shops and brands
ZgYaaaYZ$ @subscriptions
cddZcZcQ$ @times and dates
bdbZYXeX$ @tools and materials
ZhYaZXdX$ @transport
WiXZZYad$ @travel
ZaZbXVeg$ @wages and income
dcbZYXdW$ @weather and sport results
dedZYWaX$ @wishing and planning
jXYZZXdY$ @work done for others
YebbcZcT$ a
cXZaZYfZ$ after
cXZYeZdY$ all
YZZaacfZ$ altogether
cbXZYaeZ$ an
dcbWXYea$ and
ghWXfVYV$ at
aXZaaZiX$ back
YXYaaZlY$ ban
ccfaZYXX$ bang
aZaaaZda$ banh
YeaaaaYa$ bap
fZabaZXZ$ bc
hXZaaZZZ$ because
cYaaaaaZ$ before
cZdZeYYY$ bob
fZZaaaXa$ bread
gYaaaZXa$ bun
YYYaaZiZ$ buoi
eZaaaZYa$ butter
aYZaZYhZ$ by
iYZbbYWZ$ ca
jXaZZZXa$ cafe
dZZaaZaa$ cai
XbdaYYZe$ came
ebcZZZXZ$ canh
YYYaaeca$ card
XXYZZXje$ cash
WaaaaafZ$ chan
fZZaaaYa$ che
iYYZZYcZ$ chi
feXaZYaZ$ chieu
ZhWYdXdX$ cho
eZabaYYa$ chua
YcWdZWga$ co
ZYZaaafY$ com
YcZZZZfZ$ con
fXXZYfdX$ dai
gZdYaZWa$ dau
YaZZhZZZ$ de
XcebYXdX$ deposit
gXYaaYcZ$ di
cfZaaZXY$ dich
jZaaaZVY$ dien
bdXZYddX$ do
gZcbaYXY$ dong
ceYfYYXY$ dont
gXZaZYZc$ dua
adTdVehU$ each
WZZZYZkZ$ etsy
iYZZZZZZ$ even
XYYZgcZZ$ every
hYZaaZYZ$ expense
YYZaaZhZ$ extra
eaaVXbbd$ for
UdWfWbiX$ from
eZaaaaYa$ ga
eZaaaaZa$ gas
YhZZZYaZ$ gone
eZZaaZYa$ gung
cfYaaZXZ$ hai
fdYaaZWa$ hanh
bZaaZYfa$ hat
fYZZZXfY$ he
fYaaaaXa$ hoi
YZZaagZZ$ home
YZaaZZfZ$ houses
bfYZZfWX$ i
TYQefeea$ in
ZZaabZXg$ interest
eZaaaaZZ$ internet
XXXkiXXY$ into
XaZaaZiY$ invoice
XZaaaZfZ$ khach
aZYaaYfZ$ khoi
ZZZbdZcY$ ky
dXYbaYda$ lol
dYZaaeYa$ luc
hXZZZXda$ lunch
YZaaaagY$ luong
aXgaZXba$ ma
iYZbbZXY$ me
ciWZZYZX$ moi
fYcaaZYY$ month
adcZXWfY$ mot
daabaZYa$ mua
gYZaaZXa$ muc
gYaaZcXY$ my
bcZaaYbZ$ n
ZXaaaagY$ net
aYZaaZfZ$ ngay
chXaaXZX$ nguoi
iXZaaZXa$ nhe
bYZaaZae$ no
gcZaZZWX$ now
eeZaaZUa$ nuoc
XXeeaYaZ$ of
hnYTYgVR$ of 1 digits
lZYYZXZa$ of 10 digits
dfbUYbdV$ of 2 digits
aVbcaZfY$ of 3 digits
cSZcZaga$ of 4 digits
lfbXXYWV$ of 5 digits
cdZWVecY$ of 6 digits
aVcZZXed$ of 7 digits
XRafcWkZ$ of 8 digits
WYYhYYec$ of 9 digits
jgaUSVae$ of cents
ageZYVfV$ on
cdYZYfZW$ out
gYdbaZYW$ paid
cXYaaYfY$ phi
aeZaZaWe$ phong
XaaaaagY$ phu
XfYaaYeY$ plus
ZdaaaaZa$ popcorn
gYaaaaXZ$ q
fdZaaZWa$ quay
dZaaaaYa$ rac
iYZaaYWa$ rau
YYYaaaiY$ received
fYZaZYWe$ rent
fZYaaYdX$ roi
fYXaZZdZ$ sat
bXfaZdXZ$ second
fYaaaZZZ$ so
eYYaaYfY$ sua
bddaaYXZ$ t
YadaaZaa$ tang
ZfcYdXbW$ thang
hdWXhUaW$ the
cZZaaZba$ them
dYZaaZcZ$ they
eeWXXceX$ this
fYZaaZYa$ thit
eeXZZXcY$ thoi
eZcaaYWa$ thuoc
YaaaaZfZ$ thuong
ddcWTbbb$ tien
YfaaaZbY$ tip
XZYZaZkY$ tips
eeTVhiWT$ to
fZaaaaYa$ toan
XZXaYalY$ today
eZYaaZbZ$ toi
dcYaaXaZ$ total
XYZZiYXf$ towards
dWaaaacZ$ tra
XaaaaZeZ$ tru
dYZaaZaa$ trung
WceZYXbd$ two
gZZaaZYa$ used
bfZaaZWa$ va
WbYheYaW$ vao
eWYaaYhX$ ve
XXdZZeda$ vo
gaWZYaXd$ voi
cZaaaaZa$ water
XeZaZZeZ$ with
ZbYYZgbY$ worth
ddWZYXhX$ x
gXZaZZbZ$ xang
iYZZZZXa$ xoi
ZcaaadYZ?
ZbaaadYZ? ?
ToYWaadX@alcohol and going out
VhWaZXgZ@alcohol and going out #
ZlZXeTbV@alcohol and going out $
cdZaZYaZ@alcohol and going out .
YhZaaXaa@alcohol and going out @asking
XfabaZZa@alcohol and going out @correcting
YdZaZfXa@alcohol and going out @games music and films
WgYaZYfZ@alcohol and going out @times and dates
YiZZZZYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadWZ@alcohol and going out for
XhZaaZYZ@alcohol and going out voi
ZeaaaZYa@alcohol and going out w
bbaYVbcc@asking
cVaYYcdd@asking #
bbXXWafd@asking $
edVYYdeV@asking .
adWXYbec@asking @asking
ZWdYZddY@asking @buying
hZeZZWZX@asking @correcting
ceaaaYXa@asking @deleting
ZdYaadZY@asking @family
XZZaabfY@asking @feelings and greetings
hXZbbYXa@asking @friends and flatmates
bhZbaXVa@asking @games music and films
ZWZbaXhb@asking @gifts and occasions
caabXfSc@asking @giving money
acXdYXZd@asking @health and units
XYfZaYfY@asking @insurance taxes and fees
hYZaaZXa@asking @meals and snacks
ZYYaaYbf@asking @people one pays
YcZaaccX@asking @receiving money
YeaXZaYf@asking @savings and investments
WXiaaYdY@asking @school and books
fXWaZdcX@asking @times and dates
ZVdZZeXe@asking @wages and income
ZeYaaZbZ@asking @weather and sport results
icZZaXWZ@asking @wishing and planning
edYaaXYZ@asking @work done for others
bdWeXbaX@asking a
afaaaaWa@asking but
XYgbaXdZ@asking for
fcYaaYXa@asking free
YZZaaagZ@asking from
beYaZYdX@asking in
edYaaYYY@asking my
ZYaaZgYa@asking put
WeYaZXgZ@asking the
ccZaZdXZ@asking you
fabWZhYU@baby things
ggXZZaVZ@baby things #
ibZXcdVW@baby things $
eXeZYcVa@baby things .
gYZabYYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
YZfbZYaa@baby things na
gYZabYXa@baby things size
WWVeWieb@benefits and allowances
XYZZaegX@benefits and allowances $
bbZfYYXa@benefits and allowances .
mWWZXXac@bills phone and internet
jXYaaZcW@bills phone and internet #
lWacXWZZ@bills phone and internet $
hXZZZeWY@bills phone and internet .
kZZaaZXX@bills phone and internet @bills phone and internet
eZaaaaYZ@bills phone and internet @car fuel and parts
XeXZZXdf@bills phone and internet @giving money
hYZaaZXZ@bills phone and internet @health and units
hZYbbaXY@bills phone and internet @rent and housing
iYYbbbYW@bills phone and internet @times and dates
YaZaaZhY@bills phone and internet @wages and income
gYaabZXZ@bills phone and internet and
fZabaYXZ@bills phone and internet for
hZYabaXX@bills phone and internet t
bZaaaYdY@bills phone and internet to
faZaZZZZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbdaXba@buying
dXZlXXcS@buying #
dXcaTcbc@buying $
gacbbYaU@buying .
gXdZZXaY@buying @asking
dXfZaZYZ@buying @buying
eYZZgZWZ@buying @car fuel and parts
VgcZaYcY@buying @clothes and shoes
iXWWagWa@buying @electronics
gWdaYXYd@buying @family
dXXXgfYY@buying @feelings and greetings
ZdVXZaag@buying @giving money
hXWYZfZZ@buying @groceries
XcWYZdcd@buying @health and units
YgWZaYfY@buying @insurance taxes and fees
YbZaaYfZ@buying @meals and snacks
jZXZaYYb@buying @medicine and doctors
VcXZaajW@buying @receiving money
fXZYaYdY@buying @repairs and services
XXXlgYXX@buying @savings and investments
adiXZXWZ@buying @school and books
XYfZaZdZ@buying @selling and takings
XcWZaZha@buying @times and dates
VfXYaYfe@buying @wages and income
fgWZZYXZ@buying a
dYbaafWY@buying and
YcdZaZYa@buying cap
iYXXYXYg@buying dat
bWfZZdaX@buying for
YhYZYYZe@buying in
hYZaaYXa@buying o
hXZZaZZa@buying of
YZeabZcY@buying on
jZXZaYYa@buying sua
bfWWYWcf@buying the
ZYYagXeZ@buying xe
hXVXbYdd@car fuel and parts
hcVZYWad@car fuel and parts #
hYaWZVdc@car fuel and parts $
feXXfWVa@car fuel and parts .
aZZaaYfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYZ@car fuel and parts @car fuel and parts
UcdZXegW@car fuel and parts @giving money
eYZaaYcZ@car fuel and parts @health and units
eYYaaZdY@car fuel and parts @insurance taxes and fees
cZdaaZYZ@car fuel and parts @medicine and doctors
bYZaaZYf@car fuel and parts @rent and housing
gZaaaaXZ@car fuel and parts @repairs and services
iYYaYZVe@car fuel and parts @times and dates
fWYeZaWc@car fuel and parts and
jXabbYWY@car fuel and parts di
iWYbYcYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
hWZaZYcZ@car fuel and parts to
gZaYUddX@clothes and shoes
fabYYZbY@clothes and shoes #
hYaZUcaZ@clothes and shoes $
bWZaaYhZ@clothes and shoes .
cWZZabeZ@clothes and shoes @asking
gWYaaZca@clothes and shoes @buying
hYZabYYZ@clothes and shoes @clothes and shoes
cYYaadbZ@clothes and shoes @family
VXeaafZa@clothes and shoes @giving money
edZaaZXY@clothes and shoes @rent and housing
aeZaaZYa@clothes and shoes @repairs and services
eXYZaZca@clothes and shoes @selling and takings
WXZZZdde@clothes and shoes @times and dates
kXYaaYXa@clothes and shoes and
gVXaYhZY@clothes and shoes for
fYaaaZYa@clothes and shoes n
addUZcdW@correcting
ZaVYXbhc@correcting #
WgVZYchW@correcting $
bWhaZXdY@correcting .
fXcZYeWZ@correcting @buying
iXZbaZXZ@correcting @car fuel and parts
dXZaaYdY@correcting @correcting
bZebaXaY@correcting @feelings and greetings
YdZaZZda@correcting @games music and films
dbYaZcaX@correcting @giving money
dYdaaYYa@correcting @groceries
dYaaaYba@correcting @household things
hYZaaYVd@correcting @rent and housing
XeYaaZdY@correcting @times and dates
eYZabYdX@correcting @wages and income
WgYaZYdZ@correcting for
XYeZdeXY@correcting muc
cWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
bfZaZaXZ@correcting the
XdZbZYda@correcting to
gebYUbdS@cosmetics and hair
XXZbbYjZ@cosmetics and hair #
kXXcWZdW@cosmetics and hair $
gZZaaaYZ@cosmetics and hair @buying
hcYZaZXZ@cosmetics and hair @cosmetics and hair
eWaaZWgZ@cosmetics and hair @giving money
dfYaaZXY@cosmetics and hair @rent and housing
fZZaaaYZ@cosmetics and hair @shops and brands
XYfaaZba@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
XaYaafcZ@cosmetics and hair for
bcaYZZZb@deleting
bdcWWbZd@deleting $
bcXaZXae@deleting .
YYZbafYb@deleting @health and units
YfYadZXZ@deleting @insurance taxes and fees
cYZaadZa@deleting @medicine and doctors
ceZaZYYZ@deleting @transport
YeYaZYeZ@deleting to
iYYaaZYZ@deleting xam
ggTWXYfa@drinks
acXaZYfZ@drinks #
ihXYZWYX@drinks $
gdYYYYcX@drinks .
fZaaaaXY@drinks @bills phone and internet
YYaZaZce@drinks @drinks
XeaXZaYg@drinks @savings and investments
YeaaaZZZ@drinks @times and dates
XYaZaace@drinks @wages and income
fYZaaaYa@drinks leo
XXabbaec@drinks on
ecdYZbbS@electronics
fZeVXdaX@electronics #
dfZaVeYV@electronics $
YYZfaYdZ@electronics .
dZZbZYcZ@electronics @bills phone and internet
YYZaaZga@electronics @electronics
kYWbYYYb@electronics @giving money
fZZaaaXa@electronics @medicine and doctors
fZYaaaYa@electronics m
eYaaaaYa@electronics top
YbbWbhbU@family
dbUZYgdX@family #
cdUXcjZV@family $
daZXbbcW@family .
ccZZdcXX@family @asking
YXbbZhXa@family @baby things
bXgZZWba@family @buying
bXdaaYba@family @correcting
cYZbaYcZ@family @cosmetics and hair
aaeXcdYW@family @family
bWXaZedZ@family @friends and flatmates
WhXaXhWZ@family @gifts and occasions
aVVZcXmb@family @giving money
dbVaYfZY@family @groceries
bXWaZdea@family @health and units
fdaaYZWZ@family @meals and snacks
eWXaZecZ@family @medicine and doctors
bYYaZdcX@family @people and firms that pay
YYaaaZea@family @pets
VffaYeVY@family @places
YdcaZdXY@family @receiving money
XYYbZeda@family @religion and donations
YZaaZYbf@family @rent and housing
ZYZZgYdZ@family @savings and investments
WXiaeYYZ@family @school and books
YYZaadda@family @selling and takings
XbeaZcXZ@family @sports
dUhZXgXX@family @times and dates
hXXaZadX@family @wages and income
ZdXaZWhZ@family @wishing and planning
bbZaacXa@family and
ZZZaacdZ@family bay
WfaaaXeZ@family chin
ZdfaXYaY@family di
YXdaaXfa@family dua
YceaZcWZ@family for
XcYaZddZ@family ha
fXXZXhZZ@family in
YYeaaYdZ@family khoa
YaaaaYea@family lay
fYYaaZbZ@family lien
ZYaaaZea@family moi
TYYaaekY@family nam
WZZaaeca@family nhan
XfYaadWZ@family on
ZZZbZXce@family sau
gYcZaZZZ@family tu
baZXXdcb@feelings and greetings
aVbdYcdX@feelings and greetings #
cYYWZcae@feelings and greetings $
caZbYXcb@feelings and greetings .
XcWaZefX@feelings and greetings @family
dbdYZWWe@feelings and greetings @feelings and greetings
YdYaZbbZ@feelings and greetings @gifts and occasions
fXXZfWeX@feelings and greetings @times and dates
ZebVYaeZ@friends and flatmates
ZXYbbZgY@friends and flatmates #
bibXUbYa@friends and flatmates $
eXZZYccZ@friends and flatmates .
XddaaYaZ@friends and flatmates @family
YeYbYgWZ@friends and flatmates @gifts and occasions
YXZbaXfd@friends and flatmates @giving money
fXYbaYeX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
ZcaaZYeY@friends and flatmates at
VpZWWZcY@games music and films
XkcZZWcV@games music and films #
XqVYZVdX@games music and films $
dfcXXWeX@games music and films .
YcabaYcZ@games music and films @asking
bfXZZZbZ@games music and films @buying
XkWaaYZY@games music and films @games music and films
XfYaaWfa@games music and films @gifts and occasions
cdYaaZaZ@games music and films @giving money
XcdaaZcY@games music and films @receiving money
caZbZYeY@games music and films @rent and housing
YVgaZYeZ@games music and films @school and books
XfZaaaaa@games music and films @selling and takings
ZfZaaaYa@games music and films @subscriptions
WddaZeYX@games music and films @times and dates
WiZaZcVa@games music and films @transport
YdeaZZaZ@games music and films @weather and sport results
ZgaaaZYZ@games music and films at
afaaaaWa@games music and films but
YgZbaZYa@games music and films with
WaYWbmdT@gifts and occasions
XebZYeaX@gifts and occasions #
aZcVaidT@gifts and occasions $
ZbWYdfbX@gifts and occasions .
YbZaeWca@gifts and occasions @alcohol and going out
XeYaZccY@gifts and occasions @asking
eZZaaYcZ@gifts and occasions @bills phone and internet
YYaaadcZ@gifts and occasions @buying
XXYaZfhZ@gifts and occasions @clothes and shoes
YcaaZfWZ@gifts and occasions @correcting
VXYbZmXa@gifts and occasions @family
YWZaagcZ@gifts and occasions @friends and flatmates
VcWZXjdZ@gifts and occasions @gifts and occasions
fWXZZfbZ@gifts and occasions @giving money
acWZZWkY@gifts and occasions @health and units
XXZaffYZ@gifts and occasions @household things
WefZYfWY@gifts and occasions @meals and snacks
XYcbagXZ@gifts and occasions @receiving money
ZZZbZhWa@gifts and occasions @school and books
YYZbbXga@gifts and occasions @selling and takings
acaZXecW@gifts and occasions @times and dates
YYabaWjZ@gifts and occasions @wages and income
ZYaaaYfa@gifts and occasions @work done for others
bbZaaaZa@gifts and occasions and
ZYZbaXga@gifts and occasions at
cWYbYlXZ@gifts and occasions for
gYaZaZYa@gifts and occasions top
ZZYYZeca@giving money
eYXXbYce@giving money #
WabdVafb@giving money $
ecYVbhXX@giving money .
VbbXYebd@giving money @asking
aWcZeacY@giving money @baby things
fYWaaXXg@giving money @bills phone and internet
dXXYfXgX@giving money @buying
eYYaaZYe@giving money @car fuel and parts
ZcfZYcZW@giving money @clothes and shoes
YWZbahbY@giving money @correcting
dfYZYcXY@giving money @deleting
hZYbbYYZ@giving money @drinks
aYcWahaX@giving money @family
cXWZZdae@giving money @feelings and greetings
hfVaYbYW@giving money @friends and flatmates
YfZaaXca@giving money @games music and films
bXZaaccZ@giving money @gifts and occasions
XadWccaa@giving money @giving money
eXYaaeZY@giving money @groceries
VWXZZhed@giving money @health and units
ZaaaaadZ@giving money @hobbies and garden
gYZaaZZa@giving money @insurance taxes and fees
dZYbfYYZ@giving money @loans and debts
YXaaZedY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
cXdaaXgV@giving money @people and firms that pay
eZXaafXZ@giving money @people one pays
aXYaahaY@giving money @places
cWcaZebW@giving money @receiving money
hXXaZgZV@giving money @rent and housing
bYZZaZbd@giving money @repairs and services
ZXeZYgbX@giving money @school and books
WdZWadZd@giving money @times and dates
YaaZfYdY@giving money @wages and income
acbZYdcW@giving money @weather and sport results
aXYaadfY@giving money @wishing and planning
cYcZfYUe@giving money @work done for others
XXXaZgbe@giving money a
fYZbaaYa@giving money bang
VfeZaXdY@giving money cai
YXbZagcW@giving money co
XYabbZgY@giving money cong
XXYaYgZe@giving money di
UfYbZbhU@giving money for
ZZabaaeY@giving money from
jYYYXVhY@giving money gui
aXXZZddc@giving money her
cYYZZYhY@giving money in
eXYaafYZ@giving money it
XZibbYYZ@giving money lop
ZTWYXdhi@giving money me
cXYaZfbY@giving money my
fYaafXWY@giving money na
gYYaaXeX@giving money nam
YaaaaZeZ@giving money not
cYYbaYgY@giving money on
ZZZZZZbf@giving money out
eaeZYcWY@giving money qua
XYWZegWd@giving money quy
ZYYaaXah@giving money roi
dYbaacaY@giving money thang
ccVYYgbY@giving money the
XaaaZYce@giving money their
eZXaaZbZ@giving money them
cXZaZaca@giving money tho
hWdZYbYY@giving money to
jYbaZZWY@giving money tom
gYYaaYbZ@giving money truoc
dabfaaXV@giving money vao
bYadbbYY@giving money vo
hZbWYYeX@groceries
gZZYYcbX@groceries #
kXbXaXbX@groceries $
jdbYXUcW@groceries .
fYZbbXaZ@groceries @asking
bYZaZYbe@groceries @buying
ZYXaZedZ@groceries @car fuel and parts
bXbZccYY@groceries @family
dYZaaXea@groceries @gifts and occasions
fccZZXaX@groceries @giving money
kdXZZXYX@groceries @groceries
cXYaaccZ@groceries @health and units
fXZbaXab@groceries @household things
bgZaaYWa@groceries @meals and snacks
gYZbbZXa@groceries @places
cXcaaZcX@groceries @receiving money
eYZaaZaa@groceries @shops and brands
aeYbaaYa@groceries @sports
dWcbaYeX@groceries @times and dates
dXcaZYdY@groceries @tools and materials
decZZYXX@groceries @weather and sport results
eWZaaZdZ@groceries and
dWZaZYgZ@groceries at
cXYaZebZ@groceries for
eYZaaZYa@groceries hai
cZZaaZdZ@groceries kho
gYZaaZbZ@groceries n
eZaaaZYa@groceries nua
cYYaaXgY@groceries rung
dYZbaZbZ@groceries so
eYZbaYba@groceries ta
cdYaaYbY@groceries voi
cdaYWadY@health and units
dZgWdRbc@health and units #
fadZWacV@health and units $
eeUWXace@health and units .
cYYZaddW@health and units @asking
hYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
hYabbYXa@health and units @drinks
ZZXZZfdZ@health and units @family
XhZZaZZa@health and units @games music and films
XUVfYefc@health and units @giving money
fVWZaddY@health and units @groceries
fYcaaZXa@health and units @meals and snacks
jXYaaXZZ@health and units @medicine and doctors
aXYaadcY@health and units @people and firms that pay
YWYbbYhd@health and units @receiving money
YZZbZhYZ@health and units @religion and donations
gXYaaeVZ@health and units @school and books
YeaaaaYa@health and units @subscriptions
efXaaXZZ@health and units @times and dates
YZZabZhY@health and units @wages and income
YZaaaZfZ@health and units at
XfXbacaZ@health and units for
YYZaaZhZ@health and units in
bZZaadYa@health and units sua
VZZbbXdf@health and units ta
XXZbbZhZ@health and units x
UgdWVbga@hobbies and garden
XiXabYbX@hobbies and garden #
beaXYbfU@hobbies and garden $
XeZaaYeY@hobbies and garden .
XeXabZdY@hobbies and garden @buying
ZXcaaeaZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YdYaaXae@hobbies and garden @hobbies and garden
aXZaaYfa@hobbies and garden @household things
XfZaZYYe@hobbies and garden @rent and housing
YYZaaZgZ@hobbies and garden @selling and takings
YcYaaZgY@hobbies and garden @times and dates
YeZbaYcZ@hobbies and garden @work done for others
XbYaZfcY@hobbies and garden and
YeZZZYeY@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
ZXZbaZgZ@hobbies and garden on
dbXWbddX@household things
fYWYYadc@household things #
gcSVeeaX@household things $
eVYYebeV@household things .
XdZaaYeY@household things @asking
hYZaaYXa@household things @buying
gXaaaZYa@household things @cosmetics and hair
edYaZWdY@household things @giving money
YdZaaZcZ@household things @household things
eXZaadXa@household things @meals and snacks
WXZaadfZ@household things @people and firms that pay
YYZeaacZ@household things @receiving money
XdfbZXYa@household things @rent and housing
YZaaaYea@household things @selling and takings
YXaaaafZ@household things @times and dates
fXZaaYcZ@household things and
eeaaYXZY@household things at
aUXZeefW@household things for
hYaaaZXa@household things machine
dbeXUZab@insurance taxes and fees
dcfaXVXa@insurance taxes and fees $
adXYZcfV@insurance taxes and fees .
fYYaaZaZ@insurance taxes and fees @asking
XYZaaecZ@insurance taxes and fees @buying
XYbaaYbf@insurance taxes and fees @giving money
cYYYZZgZ@insurance taxes and fees @insurance taxes and fees
YYcZaZXh@insurance taxes and fees @loans and debts
bdXaaYeW@insurance taxes and fees @receiving money
VXXZaZhf@insurance taxes and fees @refunds and paybacks
WbbaaYdc@insurance taxes and fees @times and dates
jYXaaZXa@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
eWcZYeaX@insurance taxes and fees for
XXXZZede@insurance taxes and fees from
iZYaaZXZ@insurance taxes and fees y
eXZVZaag@loans and debts
adXaaZeX@loans and debts #
eZdWWVbg@loans and debts $
YZZaZfXe@loans and debts .
WYZbaVhe@loans and debts @family
ZaaaaYeZ@loans and debts @groceries
jZZabaZT@loans and debts @insurance taxes and fees
ZZaaZeZZ@loans and debts for
jZZaaZVY@loans and debts nam
YaaZZaYf@loans and debts on
hZZaaYYZ@loans and debts tom
jcWXXbcW@meals and snacks
jTZaZXfZ@meals and snacks #
ifTYYXca@meals and snacks $
cSdXWhfX@meals and snacks .
lYZabXUZ@meals and snacks @asking
eXZaaYeY@meals and snacks @buying
fYaaaaYa@meals and snacks @drinks
hYZaaYXb@meals and snacks @family
hWdaYbXZ@meals and snacks @giving money
hWZaaYaa@meals and snacks @groceries
cWcaaYcZ@meals and snacks @health and units
YZaaaZda@meals and snacks @hobbies and garden
dYaaaZbZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
fVZaZcbZ@meals and snacks @meals and snacks
fXZaaYaa@meals and snacks @places
dXZaaYeY@meals and snacks @receiving money
eaaaaXYa@meals and snacks @religion and donations
dZaaaaZa@meals and snacks @rent and housing
eaabaYYa@meals and snacks @school and books
ZZaaaYfZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
bYeaaYbY@meals and snacks @wages and income
adYZZeaY@meals and snacks and
jcZaZXVY@meals and snacks at
fZZaaZXa@meals and snacks ca
eZaaaZYa@meals and snacks can
iYZaaZWZ@meals and snacks cong
fYZaaaYa@meals and snacks da
ffYaZZUZ@meals and snacks for
gYaaaZYa@meals and snacks go
eXabaYcZ@meals and snacks in
fZaaaZYa@meals and snacks long
XgaaaZXa@meals and snacks n
fYaaaZYa@meals and snacks nam
hXZbaYXb@meals and snacks o
fcYbbZVZ@meals and snacks on
eYZaaZZa@meals and snacks sa
gYaaaZXZ@meals and snacks tai
eZaaaaXa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cgZZZcUZ@meals and snacks voi
fZZaaZXa@meals and snacks with
fYaaaZXa@meals and snacks xoi
mYYXXcaW@medicine and doctors
iUfZZUeW@medicine and doctors #
lbYXXbZV@medicine and doctors $
fYYZZfWZ@medicine and doctors .
hYabbYXZ@medicine and doctors @asking
dYZaaYba@medicine and doctors @family
gWWaZacc@medicine and doctors @giving money
eZYaaaaa@medicine and doctors @groceries
fZZaaZXa@medicine and doctors @health and units
idYaZYWZ@medicine and doctors @medicine and doctors
aZZaaZeZ@medicine and doctors @times and dates
fZYaaYXc@medicine and doctors @wages and income
hXZaaZYZ@medicine and doctors and
fZZaaZZa@medicine and doctors c
hXZaaXbZ@medicine and doctors for
ZZaaaYhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
fYZaaZYa@medicine and doctors n
faZaaZXa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZYbaZXa@medicine and doctors o
iYYZabWa@medicine and doctors tim
WYUXXcii@people and firms that pay
ZdXYZfdV@people and firms that pay #
fZaWWaeb@people and firms that pay $
ZZZaaZhX@people and firms that pay .
UcYaaYiZ@people and firms that pay @asking
YYaaaZbe@people and firms that pay @buying
YYYaaeeX@people and firms that pay @family
aaZaaZdZ@people and firms that pay @feelings and greetings
YXZaZhaZ@people and firms that pay @gifts and occasions
TVXaaWji@people and firms that pay @giving money
XYYbaedZ@people and firms that pay @health and units
VeZaaYfZ@people and firms that pay @meals and snacks
YXZaaacd@people and firms that pay @people and firms that pay
XXZabXfe@people and firms that pay @places
YZZbbYjW@people and firms that pay @receiving money
YXaaaabe@people and firms that pay @refunds and paybacks
XZabaYZg@people and firms that pay @rent and housing
aWYaZYdh@people and firms that pay @times and dates
aVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
YfZabYbX@people and firms that pay cu
YXabaYbg@people and firms that pay for
XYZZZbYj@people and firms that pay in
YZaaaZfZ@people and firms that pay lay
gYbWVccb@people one pays
bYZaaYgY@people one pays #
facXWfcU@people one pays $
dXZaZebY@people one pays .
fYZbbXdX@people one pays @asking
gZZbaYZY@people one pays @car fuel and parts
VcZaaXhY@people one pays @giving money
gZYaZYbY@people one pays @wages and income
cYYbaXfZ@people one pays ca
fZabaZYa@people one pays for
efWVVagY@pets
aaYaZYgY@pets #
edWYXafX@pets $
YdaaZYda@pets @alcohol and going out
XeZaaZbZ@pets @asking
cXZaaeYa@pets @meals and snacks
WXZZZdhZ@pets @pets
XeZaaZcZ@pets @times and dates
adZYWcac@places
ciVZZTea@places #
bbdaUbdZ@places $
bgbbXdWW@places .
XeYaaYeZ@places @alcohol and going out
bcYZZcWe@places @asking
eYcaaXbY@places @buying
lXYbbXWa@places @clothes and shoes
fXYbaXca@places @family
WaWZYeZh@places @giving money
XcXaZbgY@places @health and units
gXZaadWZ@places @household things
aXgaaeVY@places @insurance taxes and fees
bcZaZcYZ@places @loans and debts
hXXbaYaa@places @meals and snacks
WWYaafgY@places @places
XZZbbZhX@places @receiving money
VdXZXecd@places @rent and housing
XYZbaahY@places @school and books
aXYZfYad@places @times and dates
XfhbZYWX@places @travel
YXYaaYef@places @wages and income
XZcbbYdZ@places @work done for others
gcZaaYWZ@places and
YYZaeZcZ@places in
XdZaaXgY@places on
bZZaZgXZ@places to
aZYXXYff@receiving money
facZYVcb@receiving money #
XWZaYXjf@receiving money $
YfYaZZdY@receiving money .
fZabaaXY@receiving money @bills phone and internet
eZabaYbY@receiving money @car fuel and parts
XXZbafbZ@receiving money @family
fYYaaVgY@receiving money @gifts and occasions
YXYaZVjd@receiving money @giving money
ZXaaaedX@receiving money @health and units
iZZabaXX@receiving money @insurance taxes and fees
hYaaaZWZ@receiving money @meals and snacks
XZYbaaag@receiving money @people and firms that pay
XYaaaZaf@receiving money @rent and housing
iYZaaZZX@receiving money @repairs and services
YaWbaagZ@receiving money @school and books
WbYaZcYg@receiving money @times and dates
VYZaaYkb@receiving money @wages and income
XZZbaZhZ@receiving money @work done for others
dbZaZeWZ@receiving money a
XYZaaaiY@receiving money chia
WYZbbefY@receiving money cong
XZabaaYg@receiving money du
faaaaaWY@receiving money hang
XdXZZXee@receiving money in
cbYaaXbc@receiving money me
YZZaaecY@receiving money money
cYaaaYeX@receiving money my
dfaaaZVZ@receiving money one
YYaabaWi@receiving money phong
YYZbbYgZ@receiving money roi
acZaaYWe@receiving money the
YZZaaZgY@receiving money through
VcdZZYaf@receiving money to
faaWWWgc@refunds and paybacks
ZXZbaZfY@refunds and paybacks #
eYdXXVec@refunds and paybacks $
eYbYYWdd@refunds and paybacks .
WYZZaZka@refunds and paybacks @buying
ZdZZaXdZ@refunds and paybacks for
WXXXXrcX@religion and donations
XXdZakWY@religion and donations #
ZUZYYobX@religion and donations $
aYYaZhYZ@religion and donations .
bZZaacaZ@religion and donations @buying
YZZbaZhX@religion and donations @giving money
WXYZZmZZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
aWYZZbdd@religion and donations @times and dates
YZaaafYa@religion and donations and
YYabafXa@religion and donations guy
ZZZaafYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUbXag@rent and housing
dZbYWbZe@rent and housing #
icYVZYbY@rent and housing $
hbUWeZZZ@rent and housing .
cXZaaYZe@rent and housing @asking
YcZaaXgY@rent and housing @family
cYZaZXdd@rent and housing @giving money
YYYaaZcf@rent and housing @health and units
dZZaaZdY@rent and housing @hobbies and garden
iXXaaZdW@rent and housing @insurance taxes and fees
hWZZZYac@rent and housing @places
aYcaaZVh@rent and housing @receiving money
YVXZgXcg@rent and housing @rent and housing
hZaYZaYX@rent and housing @savings and investments
iXbaZXVd@rent and housing @times and dates
dXdaaZWb@rent and housing @tools and materials
cZZaZYYg@rent and housing @wages and income
eYcaZZYa@rent and housing @weather and sport results
XYabaZhY@rent and housing at
fWYaYXed@rent and housing for
WXZaZYZl@rent and housing from
YYZYehXY@rent and housing fund
cfXaZYcY@rent and housing goes
cWXYeXag@rent and housing in
WYebaebX@rent and housing moi
WXYZeXbi@rent and housing money
dXZaZYZf@rent and housing on
XYaaZZag@rent and housing out
gYZaaZWb@rent and housing t
fYZaZgXX@rent and housing to
aeZaZZZZ@rent and housing with
cbWbUXhb@repairs and services
gcWYYXbc@repairs and services #
gcaeVTaZ@repairs and services $
daZaYXfY@repairs and services .
aYZaaZXh@repairs and services @car fuel and parts
VeaabZeW@repairs and services @giving money
YZZaaaeY@repairs and services @household things
XZaaaZbe@repairs and services @rent and housing
bXZaabfY@repairs and services and
YZabaYfa@repairs and services front
YaZZaYhZ@repairs and services to
RTXpmTSh@savings and investments
UZdieWVc@savings and investments #
WVTljTYg@savings and investments $
WWXmgWYa@savings and investments .
XYYWiYYh@savings and investments @buying
WWXchaWg@savings and investments @giving money
YaZYZaZh@savings and investments @loans and debts
XYXmbYXa@savings and investments @savings and investments
cZZcdZXZ@savings and investments @times and dates
YZaXYZZj@savings and investments @wages and income
ZaaZfZZZ@savings and investments dai
ZZZYZaZi@savings and investments distribution
ZYaYiYXd@savings and investments for
ZaaYZaYf@savings and investments from
ZZafaaYa@savings and investments of
iZaZZaYX@savings and investments phong
XUnWbabY@school and books
bTgYYedW@school and books #
bUmVYcbX@school and books $
VdeWgbUb@school and books .
ZWeYYbdb@school and books @asking
VYfbaYdZ@school and books @baby things
YZeaaYcY@school and books @buying
YZdaaZdZ@school and books @car fuel and parts
fYcaaYXZ@school and books @clothes and shoes
XXeaaYea@school and books @family
YecaaZXa@school and books @games music and films
YYbaZiXZ@school and books @gifts and occasions
aVdZfaeU@school and books @giving money
bZaaaYea@school and books @health and units
bZeaaZYa@school and books @hobbies and garden
UVkZZdab@school and books @insurance taxes and fees
fXWbbYdZ@school and books @meals and snacks
bXcaaXad@school and books @receiving money
VWkZYeZY@school and books @school and books
ccdbZYWa@school and books @sports
eXjZXWbX@school and books @times and dates
cYdaaeXX@school and books @tools and materials
WYVaaYke@school and books @wages and income
cZfbaYYY@school and books @weather and sport results
XZaaaYgZ@school and books @work done for others
eXgaaYWZ@school and books a
ZafZaaXa@school and books chung
XXdYZaag@school and books cu
YceaaXaZ@school and books fair
UdhZXeaW@school and books for
YZfaaZYa@school and books ky
WZdaaZfZ@school and books lop
YZgaaYZa@school and books luyen
YZiaaZYZ@school and books my
ZZeaaaYa@school and books n
YYhaaYdY@school and books on
ZZfaaZYZ@school and books online
YZeaaYcZ@school and books toan
ZeXXXYmW@selling and takings
fadXZVdX@selling and takings #
bdZXXbiU@selling and takings $
aeYYYXfZ@selling and takings .
aZaaaaca@selling and takings @asking
XdZaaZba@selling and takings @clothes and shoes
XdZaaeYa@selling and takings @games music and films
YZaaaaeY@selling and takings @giving money
ZXZaaZgZ@selling and takings @groceries
WZaaaZce@selling and takings @meals and snacks
aZXbaZhY@selling and takings @receiving money
YXYaaaha@selling and takings @selling and takings
ZXZaaZgZ@selling and takings @times and dates
ZZaaaaeX@selling and takings @wages and income
YXZaaZga@selling and takings a
YZYaaZhZ@selling and takings cu
eYYaZZeZ@selling and takings for
YYZaaZiZ@selling and takings my
XYaaaZha@selling and takings one
YeaaaZbZ@selling and takings out
bXZaaZgY@selling and takings the
jSVWbYgc@shops and brands
jXZaaZYY@shops and brands #
mXWYXaaa@shops and brands $
eXYXfXgX@shops and brands .
eXaaaZbZ@shops and brands @buying
gZZaaaXZ@shops and brands @groceries
eXZaaZWf@shops and brands @health and units
ZaaaaZXe@shops and brands @places
XXYaZZfd@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaZYZ@shops and brands @shops and brands
dYZaZYdZ@shops and brands @times and dates
eaaaaaYZ@shops and brands phien
VndUcZdS@sports
ajaYXdYW@sports #
WkdWWbdV@sports $
XiYYfaWZ@sports .
XgeaZYXZ@sports @giving money
YbZaZZda@sports @household things
YcYaaZeZ@sports @places
ZWeaZZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
XhYaaZXa@sports @sports
YfZbaaZZ@sports @times and dates
YeZaaZcZ@sports @weather and sport results
ZXfaZZcZ@sports @work done for others
gbXaZWaZ@sports for
UkeVVSef@subscriptions
XmcYYWeT@subscriptions $
ZXYbaYdd@subscriptions @giving money
ZYabbagW@subscriptions @refunds and paybacks
YWYaaZgc@subscriptions @wages and income
bbbXZYdb@times and dates
ebYYYUfc@times and dates #
abbYYVfc@times and dates $
cZZZdZZZ@times and dates .
XgcZZYbY@times and dates @alcohol and going out
hcXaZbYW@times and dates @asking
cZYaaaXe@times and dates @bills phone and internet
fdWZZXeX@times and dates @buying
YfYaaYdY@times and dates @correcting
ZdYaaZdY@times and dates @deleting
eWXaZfbZ@times and dates @family
acZaaXeY@times and dates @feelings and greetings
WdYaaZfZ@times and dates @games music and films
XWeaYddY@times and dates @gifts and occasions
ZecWcbYY@times and dates @giving money
fWYadYcY@times and dates @groceries
WgYaZccX@times and dates @health and units
ZXYZaZef@times and dates @insurance taxes and fees
hccaZXUY@times and dates @loans and debts
deZaaYYY@times and dates @meals and snacks
gXdaaZWZ@times and dates @medicine and doctors
XWYbaZgd@times and dates @people and firms that pay
WceaaYeX@times and dates @places
ZVWZcYhe@times and dates @receiving money
YZZbbagX@times and dates @refunds and paybacks
ecdaYXVc@times and dates @rent and housing
ZZaZcaZe@times and dates @savings and investments
VViZZcdY@times and dates @school and books
UfXZZXfd@times and dates @selling and takings
dYZaaZcY@times and dates @shops and brands
XcWaaZiY@times and dates @sports
aZXbcYeZ@times and dates @times and dates
gcWaZXdY@times and dates @transport
ddYZZYcY@times and dates @travel
ZbVYXgfY@times and dates @wages and income
bcWaaXgX@times and dates @weather and sport results
eZZaZYdZ@times and dates @wishing and planning
cbXaZYgW@times and dates @work done for others
XcaaaYda@times and dates and
WdYaYWfe@times and dates at
XYZaaagY@times and dates chia
YZhZbaXZ@times and dates chung
YYZaaZgZ@times and dates dc
acYaZcWd@times and dates di
YWZbadeZ@times and dates door
bbYaYXdc@times and dates for
YgaaZdWZ@times and dates hand
XdcZeXcX@times and dates in
gXaaaaWa@times and dates minh
aXYbbZhY@times and dates moi
WccdcbVY@times and dates muc
XbYZZZhZ@times and dates my
bYZaaYeZ@times and dates ni
ecZaaZXZ@times and dates o
XcYaaZfY@times and dates of
YeabaZZZ@times and dates off
eWZaaZeX@times and dates on
YZZaaZhZ@times and dates rate
XYYeXcbd@times and dates roi
eZZaaZbY@times and dates so
dZZaaaZa@times and dates supply
eYZaaYdY@times and dates the
ZZaaaaeY@times and dates they
cZZaaZdY@times and dates thu
hZZaZZYZ@times and dates to
fYZbaZXa@times and dates truoc
ZZaaaZeY@times and dates two
bdZaZYcY@times and dates with
XXZaaagZ@times and dates x
bacZZbbZ@tools and materials
bccYYWac@tools and materials #
dVebbaYY@tools and materials $
cceYcWaW@tools and materials .
eXWaZdeX@tools and materials @times and dates
jfVWZabV@transport
jaYaaZWZ@transport #
jeaXWYcV@transport $
cWZZYeeY@transport .
fcZaaYXZ@transport @asking
fXZaaeWY@transport @car fuel and parts
VXaabZia@transport @meals and snacks
gYabaZXa@transport @places
gYabaZXZ@transport @rent and housing
iaYaaZVZ@transport @selling and takings
jUYaZZdX@transport @times and dates
hYZaaZYZ@transport @transport
XiZbZZXa@transport for
gYZbbZXZ@transport ra
eYZaaaZZ@transport so
iYXZgXVZ@transport to
ZhaVdYZY@travel
ZkeZYWbU@travel #
ZigWUTdb@travel $
habYcUaY@travel .
XeYZeYXe@travel @buying
WbYaYgeV@travel @giving money
WaZaZdfZ@travel @health and units
dWZaiYYZ@travel @household things
ZcYaaZcZ@travel @insurance taxes and fees
VlXbaYbX@travel @places
XdZbaZdY@travel @receiving money
ZYabaaXg@travel @refunds and paybacks
XceZYYfX@travel @rent and housing
YbYaZZbe@travel @times and dates
XWabZZcf@travel @wages and income
deYaZZYZ@travel a
jVYbaZYa@travel di
ZiZbaZXY@travel for
gXaaaaWa@travel ly
kWYbZaWZ@travel on
acfYdWaX@travel to
YVWZYXjj@wages and income
RXbcYXif@wages and income #
YWYVWZij@wages and income $
YTdaVcef@wages and income .
XYZaaYfe@wages and income @asking
XZaZaZbf@wages and income @bills phone and internet
WZaaaahY@wages and income @buying
edYaaXbW@wages and income @clothes and shoes
dXZaZXfZ@wages and income @correcting
YZaaaZZf@wages and income @feelings and greetings
XZZaaYah@wages and income @giving money
eZZaaYbY@wages and income @groceries
XaaaaaeZ@wages and income @household things
hYYZZZWe@wages and income @insurance taxes and fees
XZaaaZdd@wages and income @people and firms that pay
iZZaaYYY@wages and income @people one pays
dXXZYXfe@wages and income @receiving money
hYZaaYXb@wages and income @rent and housing
XZZabZce@wages and income @repairs and services
ZZaYYZcf@wages and income @savings and investments
XZcZZdbb@wages and income @school and books
XZZaaafZ@wages and income @selling and takings
WZaaaZdd@wages and income @shops and brands
WVWYfXig@wages and income @times and dates
YaZaaaeZ@wages and income @wages and income
XaZZeYfY@wages and income @wishing and planning
WYYagZfX@wages and income @work done for others
YZZaaZgZ@wages and income binh
XaaaaZfZ@wages and income cong
UfXaYXgd@wages and income for
WXZYZYie@wages and income from
YZYaaYgb@wages and income her
YZaaaZgY@wages and income hit
XYYZYYkb@wages and income in
fYabaZZZ@wages and income it
YYZaZZjY@wages and income jar
nYaZaZTY@wages and income kho
Xaaaaacc@wages and income lai
WYZZaWif@wages and income me
gaaaaaWZ@wages and income nhan
aXXZZYeg@wages and income on
ZZaZZZbf@wages and income out
WZaaaaiX@wages and income t
cXYaZbda@wages and income the
XZZbaZbf@wages and income thu
XZZaaafZ@wages and income thuc
YaaZaaYh@wages and income tien
YZYaaedZ@wages and income to
hYZabZXY@wages and income tom
aeaXZaZa@weather and sport results
cbcZYWZc@weather and sport results #
bfcZZWaZ@weather and sport results $
afZXZUeb@weather and sport results .
XeXZZfcX@weather and sport results @buying
hYYaaYaY@weather and sport results @clothes and shoes
XYZbaedY@weather and sport results @family
adaZZbcV@weather and sport results @giving money
eeXaaYWa@weather and sport results @groceries
YcXaaZgY@weather and sport results @insurance taxes and fees
ZdZbaYba@weather and sport results @meals and snacks
bgYaaYYa@weather and sport results @medicine and doctors
YZeaaYba@weather and sport results @school and books
UUcZgcad@weather and sport results @times and dates
aeYaZYaZ@weather and sport results @transport
WeXZZbfY@weather and sport results @weather and sport results
dYZaaabY@weather and sport results @work done for others
ZYZbZgYa@weather and sport results for
bbXaYdaZ@wishing and planning
aWWfZWed@wishing and planning #
feaWWcdT@wishing and planning $
fWXYYeZc@wishing and planning .
dYZaaYca@wishing and planning @asking
WYXaZded@wishing and planning @giving money
bYYaaYiY@wishing and planning @receiving money
dYZbaXdZ@wishing and planning @wishing and planning
bbbccXZX@wishing and planning be
YdZZfZYZ@wishing and planning vao
aZcXYVlZ@work done for others
UVWbbYpZ@work done for others #
aaWXXZmZ@work done for others $
fbYYYXjV@work done for others .
hXZaaYaZ@work done for others @clothes and shoes
ZXYaaafa@work done for others @games music and films
cYXbaYhW@work done for others @giving money
dYYaaaaa@work done for others @meals and snacks
XYZbbagY@work done for others @people and firms that pay
XZZaaagZ@work done for others @places
bYYZZahX@work done for others @receiving money
WYjaaZbY@work done for others @school and books
ZYYaaaea@work done for others @sports
bWVaZfhX@work done for others @times and dates
YgYbaaYZ@work done for others @transport
YZYabahX@work done for others @wages and income
eZZaaaaY@work done for others @weather and sport results
YXeZZZgY@work done for others @work done for others
ZYYbaYha@work done for others a
XeZbaYcZ@work done for others at
ZaZaaZfY@work done for others done
WXfbZXiY@work done for others for
YZaaaZda@work done for others ho
ZYaaaaea@work done for others in
YYZaaahZ@work done for others money
XcZaaZeZ@work done for others on
YaZaaZfZ@work done for others t
YXYaaZja@work done for others the
ZXfaaaaY@work done for others x
dfUdbRkT^ #
ebXdfYbR^ $
SnVYXdgW^ @alcohol and going out
dccWWaiS^ @asking
jcVYWfYX^ @baby things
YYZaafbZ^ @benefits and allowances
oVVZZVac^ @bills phone and internet
bcciSbZU^ @buying
oSYYXZac^ @car fuel and parts
lbYXXcbU^ @clothes and shoes
bddXWXdZ^ @correcting
gicXWSdW^ @cosmetics and hair
ZacZdbXa^ @deleting
fdVWWbea^ @drinks
gcfUeScV^ @electronics
aVdVfddW^ @family
bdTcWhYa^ @feelings and greetings
SccYXced^ @friends and flatmates
VrbXYTaa^ @games music and films
VZTYamgW^ @gifts and occasions
ebcabkTP^ @giving money
kaVXWZba^ @groceries
edZcbbZR^ @health and units
SkZVWeeb^ @hobbies and garden
hZUXWbfb^ @household things
hfZaWTab^ @insurance taxes and fees
iUVXXagc^ @loans and debts
naXZZXYX^ @meals and snacks
rTVaaYaX^ @medicine and doctors
aXRYYajg^ @people and firms that pay
iZVYYaca^ @people one pays
hfWYYUhW^ @pets
cbVWVdcg^ @places
cXWXXZhf^ @receiving money
cbVXYdeZ^ @refunds and paybacks
TTVZZteX^ @religion and donations
oRTYaYZh^ @rent and housing
caVXYUlb^ @repairs and services
RSUolUTl^ @savings and investments
aXmXXabW^ @school and books
ScWaaWsW^ @selling and takings
lUWYYWhb^ @shops and brands
YrdYXTYW^ @sports
YicVWVag^ @subscriptions
cccYUYda^ @times and dates
aZaabbaa^ @tools and materials
oaUZYVbb^ @transport
bkWWfWXa^ @travel
YVUZXWkl^ @wages and income
bheVcUeS^ @weather and sport results
gYXZYfZX^ @wishing and planning
YbaYYUmZ^ @work done for others
ZdVfVeeV^ a
hYZaaZYZ^ add
YZaaaZgX^ agency
XeZaZZVh^ airbnb
YXabaZgZ^ airport
hYZaaZXZ^ aldi
nTXaaWbZ^ an
hYXbZWeY^ anh
lWXZbZWa^ ao
gZZaaZYZ^ auto
bXYadadY^ ba
dYZaadYa^ baby
ZYZbaZfa^ babysat
hZZaaYXZ^ bach
aYZaaZad^ back
UTUaaVte^ ban
rUZbbWUZ^ banh
XYZbbaae^ bank
iXWaaXca^ bao
YXWaageZ^ be
fYZaaZZZ^ beans
YiYaaZYa^ bia
YgYbbaXZ^ bida
YaYaafYa^ bieu
fXZaZYdY^ big
iYYaaYYa^ bim
YiZaaYYZ^ bingo
YdZaaeWa^ birthday
hZYbbZYZ^ blood
bXYZZceZ^ blue
ZcUWkYgV^ bo
YeYaZZfX^ board
ZgYZYYWf^ boat
XZZaaaiX^ bonus
cVeYZdVe^ book
deYaZZXZ^ booked
XXZbaZiZ^ booking
eXYZafYZ^ boots
XeYiaYWZ^ bought
YfZabZYa^ bowling
eXYaaZdZ^ bread
fZZaaZYZ^ broadband
jXYaaYYY^ bua
qUYaaYUZ^ bun
mVXaaYaY^ bus
hfVZYeWW^ ca
fVZaaYgX^ cafe
WddZYXZf^ cai
fYaaaZYZ^ calpol
YeXZYcfY^ can
kXYaaYXZ^ canh
fWYaZYfY^ cao
XfeaZYYY^ cap
aYYaZZiY^ car
fXYZgYXZ^ caravan
ZZaaaZgX^ cash
eVYabYiX^ cat
dYZaaZcZ^ cha
YYXaaZjZ^ cham
geYaZYXY^ change
kWZaaYXa^ chao
eWYaaYgY^ chay
YZaabZfZ^ check
YcXaaYgZ^ chess
gXXYZWiZ^ chi
fXaZaZXe^ chia
YbbWVgWj^ cho
YhYbZYaY^ choir
XZYZaaiZ^ chot
YWZafcbZ^ christmas
eZZaaYeX^ chu
aYXaZXkY^ chup
ZZZbahXZ^ church
XdZfbYbV^ chuyen
XhZabZXa^ cinema
eYXahXXa^ ck
XYZbaahZ^ cleaned
YYaaZeeX^ client
YcZaaZca^ club
YYVWZZcn^ co
ZgZbZZXa^ coach
ZYZaaZga^ coached
fdZZaYXZ^ coffee
YZabahYZ^ collection
rVYaaVVY^ com
XYYaaajY^ commission
cUgadVdX^ con
YgZaaZXZ^ concert
VdYaadfW^ cong
fZaaaZYa^ cough
iYYaaZXZ^ council
XYYbaYha^ covered
gZZaaZXZ^ credit
YZZaaZhY^ cty
YYZaajXZ^ cung
aWZbbYiY^ cuoc
WdYaZgZY^ cuoi
ZYaaaZgZ^ customer
WiYZaZdY^ da
XYZbZiZa^ dam
VbdZZXiX^ dan
WeYaZYgZ^ danh
XXiaaZcY^ dat
kWXaaYZZ^ dau
WcSZXeic^ day
ZaZgYaZZ^ dca
fZaZaZYZ^ dentist
cYZbZYiW^ deposit
cfaXXceT^ di
gYZaaYZa^ diapers
YYXabYjZ^ dich
XWZbaXlZ^ did
hXYaaabY^ dien
jXYaZYbY^ diesel
gbZaZXaZ^ dinner
YZaYZaYh^ dividend
YZaXYaXj^ dividends
lVXZaXdY^ do
aXZaaYhZ^ dog
edaXZdYV^ doi
eWZaZYfY^ don
YWZaaYkZ^ donate
ZYaaZfYb^ donated
hTlaXdXR^ dong
fXaaaZZa^ dont
cYgaZZXY^ dry
XiZaaZZY^ du
nYaaZWVY^ dua
ZZZaaYfZ^ dude
gYXaaYcZ^ dung
YZZbaWjY^ duoc
bYZaaYfZ^ eggs
fZZaaaYY^ electric
hZZaaZYZ^ electricity
eXXbaYfY^ em
cYgaaYWZ^ english
YiYbaZXa^ entry
ZZZeXZYg^ etf
XYZbaahY^ etsy
YeaaaYbY^ evening
YYeaZZdZ^ exam
YYXaZYff^ extra
iYYaaZYZ^ eye
bZaaaZXe^ farm
YaZaaZYg^ fd
hXYYaeXZ^ filled
UefYYWdb^ first
WYZaaZde^ fixed
cZZZZZXf^ flat
YZabagXa^ flowers
WXeaZeaY^ food
gYZaaYYa^ formula
ZZYaaZgZ^ four
ZZZaaaeZ^ freelance
YYZaaagZ^ friday
iZZaZZXZ^ fuel
YXZaZYia^ full
eXYaZWha^ funeral
gWZbaZaZ^ ga
hXZaaZXa^ gao
XZaaaYbg^ garage
gYZaaZcY^ gas
aUYaXmaY^ gave
hYZaaYZZ^ ghe
eYWaaZgX^ gia
bXZaaZgZ^ giat
meUZaXUY^ giay
YYYaabfZ^ gift
XiYaaZaY^ gig
dYYaaZfX^ giu
dhZXYdWW^ goi
ZiXaaZXa^ golf
eWWgYgVW^ gop
eZWYXbda^ got
eWYZaZfZ^ grab
YYZbagYa^ grandsons
dYZbafWZ^ groceries
dVXdkmQR^ gui
eXZaaYcZ^ had
bcWZYWfe^ hai
bbYaZYfY^ half
XYZbZYkY^ han
ZcYaZVjY^ hat
gYYaaaZZ^ health
eZaaaaYZ^ heating
aYaZZZhY^ hedge
YYYaZdgZ^ helped
YhaaaZXZ^ hen
XeYaadaY^ ho
fVWaZchX^ hoa
YYZZaZiZ^ hoan
UXraZXZX^ hoc
YYZafZgX^ holiday
ddXaabZX^ hom
cYYaacdX^ home
cYXaadbZ^ hop
ZZZaaYga^ hospital
eeZaZZYZ^ hostel
hYXaZZeX^ hotel
fYaaYZeW^ house
kXYaaZXZ^ hu
YYZaZYjZ^ hung
XZXbbahY^ hv
bdYaZgWX^ i
XiZaaZYa^ ice
XWoaaXYY^ in
iZZaaZZW^ income
fYZaaZYa^ insulin
XaaaZaYh^ interest
jZaaZZXX^ internet
XZaaaagX^ invoice
YZaeYaYe^ isa
YiZaaZXZ^ karaoke
hXZaaZXa^ kem
UfZaaXlT^ khach
jZYaaYXZ^ kham
WWoZZeVX^ khoa
YZZdcdUc^ khoan
cbYXfaZX^ kids
hYZaaZYZ^ knee
UXcXXYXr^ lai
bVfZYVkX^ lam
YlYZZZXZ^ lan
bXYabYiX^ lanh
WZZbaYia^ lap
nYWaYYWb^ laptop
YiYaZZYZ^ laser
YZZaaZbe^ late
ceZZaYdW^ lau
hXaZaZaY^ laundromat
jZZaaZVZ^ lay
YXfaadZZ^ le
hZZaaYYZ^ lent
ZZfaaaYa^ level
YXZbaiWb^ li
YYYaaahZ^ library
hZaaaaXY^ lidl
YYgZZYeY^ lifeguard
hZZZaZYZ^ light
dWXYYegY^ load
YZaabYWh^ lodger
ZZZaaafZ^ logo
XYdbaYfZ^ lop
YjZbZXXa^ lost
ZgYaaaYZ^ lottery
jWZZZYcY^ lunch
eWXZaYnT^ luong
YYaaaagY^ lyft
kYXZaZYa^ macbook
gZZaaZXY^ mang
XZZaaZgZ^ market
ZYYaaXfe^ mat
XeXaaZeZ^ match
eUiZYWdY^ may
VXYaaUqY^ me
gYZaaZYZ^ meal
hYZbZXYa^ men
iXZaaZYZ^ metro
nWXZadVY^ mi
cYYaZYfZ^ milk
YZaabYhY^ miss
gZYbbZXa^ mo
fZYaYUjX^ mom
cYYbZfYZ^ moms
cXXeZfXY^ monthly
iZZaZZYY^ mortgage
bdaXeWbX^ move
ZYZaaaea^ mowed
ZYabaZfZ^ mr
YYZaZXkY^ mrs
caejTdVT^ mua
XWffYWgX^ muc
XXYaZoVa^ mung
YiXbaZYZ^ museum
fbcWUfZZ^ my
ZZaaaada^ nails
hYZbbYXZ^ nam
iaZaaYWZ^ nanny
fkVeXVXX^ nap
fYZaaZZa^ nappies
WYYZagfX^ nau
YZZaaYiY^ nay
lXXZaYaY^ nem
gbZZaZXY^ net
YiZaaaXY^ netflix
mdYZYWXX^ new
caWZZaeb^ nha
lXXZYUbd^ nhan
YYXaaZkX^ nhat
YjZaaYXZ^ nhau
aZXZagdY^ nho
YYYaaZiX^ nhuan
YcXaaagX^ night
YXZbaZhX^ no
gYZaaYYa^ non
hXcgXcVV^ nop
fUYaaYgZ^ nuoc
iYZbaYXZ^ o
YZZaaiYZ^ offering
fXZaaWeY^ office
hZZaaaWZ^ oil
YXZbaYlY^ old
WYjaZYdX^ on
eYabaYbZ^ one
XUgZXeeY^ ong
YYYaaZiZ^ online
YfZaaZYZ^ opera
YYZaaagZ^ overtime
lgZaaWUU^ paid
XZZaaYkW^ pay
YZaaaahX^ paycheck
ZZaiYaYY^ pension
YYYZaZkZ^ per
lYZaZZWY^ petrol
fZZaaZYZ^ pharmacy
ZYYaaafa^ phat
dViZZYdW^ phi
oVZbbYUZ^ pho
kXYaaZYZ^ phone
bVVYYgZi^ phong
ZZdaaZbZ^ photo
VXXaafkW^ phu
hYZbaYYZ^ physio
bYZZaZfZ^ picked
acYaaYeZ^ pizza
YfZaaZZa^ pokemon
YgZaaZXZ^ poker
ZXaaaYhb^ pony
YZgaaZYZ^ praxis
fXZfZZXZ^ premium
fZaaaZYa^ prescription
ZYYaaZhZ^ private
YZZaZYga^ pub
VYcdheYT^ put
gVXZZlVY^ qua
VgYaaXhY^ quan
YYZaaZec^ quarterly
eZeaYZXZ^ r
hXZaaZYa^ ramen
iYYaaZWa^ rau
dYfaaYXZ^ reading
hYYZaZXd^ received
YZaabYfa^ refund
mWXZYXUi^ rent
XYZaaZbf^ rental
YYabZZYi^ rented
fZaaZZYZ^ rice
iXZZZYZb^ room
YYYhfYYY^ rrsp
XXnaaXVZ^ sach
VYZZaanW^ salary
YaZaaagX^ salery
XZaZaZiX^ sallary
XYZYZZlY^ salry
XhZbaZYZ^ san
dUWYZedd^ sang
ZYZabYgZ^ saturday
ZaaaYaZf^ savings
iTYZYcfW^ school
XiZaaaXZ^ season
XeXaaYhY^ second
YYYaZhZa^ send
ZXeZXkWX^ sent
YYZbaYhY^ sep
YYZaaagZ^ ship
WYYYZYhe^ shop
ZWYaaYjZ^ show
fYZaaaXa^ sieu
kYYaaYXZ^ sim
YXZbadca^ sinh
YYYnYYZZ^ sip
WiXaaZaZ^ ski
ZhZaaZYZ^ skin
XYabahYZ^ slipped
XdeZXYXe^ so
XiYaZXcZ^ soft
VdXaZXlY^ sold
ZXZbaYdd^ someone
XXhaYYeZ^ son
cceZZXXZ^ spent
YXZbahWb^ sponsored
XdYZaZXi^ spotify
fcZaZZYY^ staff
YZaaaaea^ stall
YaZaaaeZ^ steam
YZaaaZiW^ stipend
ZZZgYZYc^ stocks
lbVZYYdW^ sua
YYZaaYiZ^ sunday
YdeaaZXZ^ swimming
gYYZaYeY^ ta
VcXaZkaY^ tang
YXYaaZiZ^ taught
XXYaaajZ^ tax
hXabaZXa^ taxi
ZZZaafYZ^ temple
YaabaYVi^ tenant
gZZaaaYZ^ tesco
fXXaaYWg^ thang
dZZZZZba^ that
fYXaaXfY^ thay
cWfYXbYd^ the
ZgZaaZYa^ theatre
iZYZaYYa^ them
dZaaaZYa^ therapist
gYZaaZYa^ therapy
YZZZaYkY^ they
XXoZaZWY^ thi
hYYaadUZ^ thit
RfVZYWji^ thu
kXZaaYVa^ thuc
gmWYYXUZ^ thue
oYXbaXUa^ thuoc
UZZZaYrV^ thuong
iYXaYYfX^ tiem
fZdWZWZd^ tien
YZaaaZhX^ tiktok
XXaaZZlX^ tip
XYZZZeiW^ tips
chWZXbbY^ to
XYYaaZjY^ today
YfZabZaY^ toi
gYaaaaYZ^ tolls
dYYaaYfY^ tom
XgYZYdbY^ took
hYaYaaYZ^ top
YgZaZZbY^ tour
scXZaZRT^ tra
iXZaaZXZ^ train
hYZaaZYZ^ tram
iXZaaYdV^ tro
cWZaaWha^ trong
hYZabZWZ^ trua
gXYaaZbZ^ truc
bYYbaXhZ^ trung
YYiaaYZZ^ tuition
ZXaaaYhZ^ tuned
YfZaaacV^ twitch
ahXZYWfX^ two
eWabaYdY^ uber
eZaaaaXa^ uc
ZZeaaaYa^ udemy
WXYaZheZ^ ung
YZaaaZXg^ upstairs
ZZgaaZYZ^ used
bYYaZXiY^ va
jZZaaZXY^ van
WYZaaWnX^ vay
hoTaZUXW^ ve
ZZZZaagY^ viet
gYZaaZYa^ vitamin
YVhZXhZY^ vo
XZeZaYgX^ vua
XYZaaZkW^ wages
YYZaaZgZ^ walked
XXZaZYjZ^ washed
gYaaaZXa^ washing
hXabaaYY^ water
XXYaYehZ^ wedding
YZZaaagY^ week
dYZaaZeY^ weekly
YgaaaZXZ^ went
YfYaZbZa^ wifes
gXaabaXZ^ wifi
fYYaZYYe^ winter
aXaZaZhZ^ won
gYYbbZaY^ work
XcZZZZgZ^ xam
oXYaaYVY^ xang
oWXaZYWY^ xe
VjYaZWeZ^ xem
ZYaaaaeZ^ xmas
mXYZZYXZ^ xoa
iXZaaZXa^ xoi
YYZbbahW^ youtube
YhZbaZYZ^ zoo
abZZbbhSa
ZVjaYWfYa #
WWeZXhfYa $
YaZaaZeZa @alcohol and going out
XXfaadbYa @asking
aXYZfXfYa @car fuel and parts
eXYaZXfaa @clothes and shoes
cXaaaZcaa @drinks
XYeaaYfZa @electronics
ZXZbaYfaa @family
XeZaZYdaa @feelings and greetings
WaYaZciZa @friends and flatmates
ddXaZXdZa @games music and films
dXZaZdbZa @gifts and occasions
ebYaaYbZa @groceries
dcZaZXcYa @health and units
XXYaageaa @hobbies and garden
YbaaZYgaa @household things
XXaaaddaa @meals and snacks
YYZbaYhZa @people and firms that pay
VjZaZZZZa @rent and housing
XecaZXdYa @school and books
aadWfdaTa @times and dates
kUXaZYdZa @transport
ccZaZZaZa @weather and sport results
dYZaaZcZa @work done for others
iVZaaaYaa cab
YZZbZYgaa day
YdYZYYiZa head
ZXZbaZfaa kid
YYZaZdeZa lady
cefXXeVWa month
XYZaeXgZa new
YeZaZZcZa night
YcaaaabZa pint
XZabagYaa present
WhZaaaZZa room
YiZaaZWaa side
jXXaaYYaa taxi
eZaaaWcZa wedding
eXZZgYYZa week
YXZbaZiZabou*
YXYbaZiZabout
bXXYfXcdacco*
aXXYeXddaccount
dZZaZZabaccount $
XYgZZZabacti*
YZZaZaebactive
YdZZZYfYad
hYZaaYYZadd
iYZaaYYZadd $
YiZbaYWaadul*
ZhabaYWaadults
ZgabZYXaadults #
cdWZYWiYafte*
ddWZZWgYafter
XZZaaafaafter tax
bZZaZYeaafter the
XYZaaZhZafternoon
ceWYXeUfagai*
beWYXeUgagain
eWXZYdXgagain $
XiZaacXYagain .
XWYbZeiWagen*
XYZbbZjXagency
YXZaZeeYagent
fWkZZXXYaid
dcZZZYbYair
XgYaZZUiairb*
WgYaZZUiairbnb
YYabaaWgairbnb payout
eWYbZYgZairp*
eVYbZYgZairport
gYabaZXaairport .
YYabaZgZairport run
XgYaaYdZalbu*
XgYaZYdZalbum
iYaaaZWZaldi
gYZaaZXZaldi run
faVXcUedall
dYZaYYfZall @times and dates
YZabaZfZall day
WeXYYffWallo*
YZZZaeeXallowance
YZZZaeeXallowance $
ccZaaYaYalre*
ccZaaYaYalready
XZaaaYhaalte*
YZZaaceZalto*
YZZaaceZaltogether
XaZaacfZaltogether .
iWXaaYfXam
dYZaaZcZam $
ibXYXdaVan
bXeaaYbZan #
eXXbZXgZan $
WgXaZfbYan @times and dates
gZZbaXXaan ban
hYZaaZXaan bun
gYYaaaXban ca
kXZaaYWaan cho
hZaaaXWaan com
YgYaaYcZan hour
fWZaZVgaan sang
jXZbbYWaan toi
hVZaaYcZan trua
YefZZXXaan uong
hXaaaYYaan voi
ffaYTbZZand
baYaaZdZand #
beWeXaZZand $
adYZZdVcand @asking
ddZaaXZaand @baby things
gYaaaZYZand @bills phone and internet
ecZaaYYZand @clothes and shoes
XeYaaeYZand @cosmetics and hair
fYZbaYZaand @deleting
fYaaaaYaand @drinks
YcZaaYbcand @giving money
hZYaZYbYand @groceries
iXYaacWYand @household things
aeXZZdaYand @meals and snacks
jXZabYYZand @medicine and doctors
jXZaaZWZand @refunds and paybacks
WceZYWbeand @tools and materials
ZZZaaZccand @wages and income
gdVYYafWand a
jXZbaZWZand back
cZaaaaZaand electric
ZdYZacWcand i
ddZaaYXZand my
ZdaZZZdYand one
ZZZaaZccand paid
YZaaaZdaand she
YcZaZYeaand some
ZfYaZaaZand the
ZbbXdXhUanh
cfZaZXXaanh em
UZZbaYkZanh nam
lZYbaYUaanh vua
fZZaaZXaanna
gZZaaZXaanna $
ZXZbagYaanni*
ZXZbahYaanniversary
eeXZZYcYannu*
edXZZYcYannual
WWXedddYanot*
WWXeeecXanother
YYYeeXcYanother $
jXZaaYXZanti*
gZZaaZYZantibiotics
beUXYciWao
XYZZaZjZao $
YZabaYgZao dai
lWXZbZWaao sale
dYbZZgWYap
YcZaZZhXapp
XhWdYYdXappl*
YZXaaZhYappr*
YZYaaZhZapprentice
fYZaaYbZapro*
fYZaaYbZapron
eVYZZfVgare
YaZaaZfYarri*
YaZaaZfXarrived
YdYbaZeZart
YbWYXddeas
agRUbaiaat
YQVXgdjbat #
aYaZZZgZat @correcting
XeYaZZdaat @school and books
gXZaZYcZat @shops and brands
ZXZaZZiZat a
aYaZZZgZat no
XiUYVdgaat the
YiYaaZYZaudi*
hZZaaZXZauto
YbZZhYYaaway
WdiXXbYab
aYgZZXcYb #
VefZZdWYb $
fbTYbfbVba
hYZaZdUaba $
YfaaaZYaba chi
WfaaZXdZba chin
haabaYWXba chu
ZYZaadbaba con
YZZbZiXaba ngoai
ZZZbaeYaba noi
caXaYgXZbaby
YZZbafYababy shower
YaYZZZjYbaby*
ZYZbaZfababysat
YYZaaagZbabysitting
WXZaZdiXbac
cZZaaabYbac #
jYZaaYXZbach
jZZaaYXZbach hoa
hcWYYVdaback
hcXZaXcWback $
bXZaaZiWback .
YYZaaahYback*
bcZaaYbZbag
ceZaaZXZbag $
gcXZYWeYbags
hdYaaYWZbags $
VahYYWjWbai
XWhZaZeZbai $
YZeaaZcYbai @school and books
YZeaaZaabai tap
bXZabYfYbake*
dXYaZXiXbala*
XYZaaYkYbalance
XfeaYXbYball*
ZhYaaZYZballs
WXZXXelZban
XWXaaejXban #
dTZYYfaeban $
YZYaaZiZban @giving money
VYYbaYkZban @groceries
XXeaaYfYban @times and dates
UYaaaYefban banh
eYZaaZaaban ca
iXZbaZWZban chai
YYZaaZhZban duoc
YYZaaZgZban hang
YZZaaZhZban het
ZZZaaZgZban lua
mYYbbXWXban muon
XZZaaagZban rau
VYZbaZjYban tra
gZbaZeVXban tru
WVgaZhZYban ve
XYYaaZkYban xe
ZXZbaZhZband
gXZaaZYaband*
fYnXXVRebang
gXfZZZYXbang .
iWYbaaXabang the
jXUYYbbbbanh
gZaaaZXZbanh $
fYaaaZYabanh beo
hYZaaZXabanh can
iYZaaYXabanh canh
fYZaaaYabanh da
eWYaaXbfbanh mi
gYaaaZXabanh tet
cYZaaYdabanh trang
dXZZaeZYbanh trung
fYaaaYYabanh xeo
UUeYYhcdbank
YYaaadcZbank .
ZZaaaaeYbank shift
YYZaaZhZbank*
ddZXaYfUbao
XeYabYgYbao $
WZeaaYeZbao cao
iWcYdXZXbao hiem
WYZbaZjZbao ve
fdXZZWdYbap
ebYZZWeZbap $
XcYaZYiYbar
aeXZZYeZbarr*
YfYaaZbYbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
YdYZZgXZbask*
lWZZaYaYbat
gYZaaZYabat $
aXZaahXabath
YZabaZfXbath*
YZabaafXbathroom
ehXYYXcYbatt*
cXZaZYgabattery
XiZZaaYabattle
XiZZaaYabattle @selling and takings
XiZZaaYZbattle pass
kWYaaXXabau
dbbXWacabay
cdXZaXeXbay $
jVYbaZYabay di
fZabaZXZbc
WeYaZgaZbday
aYbadcdTbe
fYXaaZbabe #
fdTYgaYWbe $
WXfaYdaZbe na
XXYbafcabe su
jYZaaZYZbean*
iYZaaZYZbeans
hcYaZYXZbeca*
hcYZZYYZbecause
dYZaZZfXbedr*
dYZaZZeYbedroom
YiZaaZXabeer
YfaaaZYabeer $
XjZaaZWabeer*
XjZaaZWabeers
cYaaaaaabefo*
bYaaaabZbefore
YcYYYfcYbehi*
YcYYYfcYbehind
YZaaaYfabell*
WfXeXgXXbelo*
caWZYdWhben
aXabafZZben @places
aWXaZdhXbenh
eXYbaXdabenh vien
fYaaaZYabeo
XXeaaYhYbep
YYaaaYhZbest
ZfZbaZYabet
XjXaaYaZbett*
XkXbaYZZbetta
dbZaaZYZbetw*
dbZaaZYZbetween
jYZZaZZYbhxh
fbeYWdTcbi
dZZaacXZbi $
ZghYZWYXbia
dcdZZYWZbia $
gXYaaYcZbich
iYYabYXabich $
YkYaZZYZbida
edXZZYeWbien
eXaaaZbZbien #
aeYZZYcZbien $
fYYabYcZbiet
WXYbalWabieu
feYYYXdXbig
hZZaaZXYbig @buying
iYZaaZXYbig @shops and brands
iZZaaZXYbig shop
bWYaZdfYbike
bYZaaZeZbike $
lYYaZXZXbill
kYYaaZXYbill $
eYZaaZcZbill*
fZaaaaYYbills
eZaaaaZZbills $
lXYaaYWabim
dZZaaZZabim merries
cXZZYedZbin
XgYaZcXZbing*
XhYaZcXZbingo
YfaaaZYabingo $
jVYaZWgXbinh
dYaaaZbZbinh #
fYZaZYcZbinh $
YYZaaeeYbirc*
YYZaZeeYbirch
WeXZYhbZbirt*
WeXZYhZZbirthday
YeZaYdXabirthday $
YYaaagYabirthday card
ccYfYYaXbit
ZYZiYZZZbitc*
YZZiYZZZbitcoin
dZaaaaaXbiên
YYZbagXabiếu
ZdZaZZcZbiển
fcXYYcaYblac*
gYYZZdXZblack
YYYbaZiZbloc*
YYYbaZiZblock
YZZbaaeZblock #
jYYaaYYZbloo*
hZXbaZYZblood
eZZaaZZablood @health and units
eZZaaZYablood pressure
ZdXZZcdYblue
dccVjbZQbo
gYZaZZZabo #
fghYWaXSbo $
ZYabaYfabo ao
WYZaWWoabo gui
YZZaWefZbo me
XYabahXabo thung
YZZbaYjWboa
ZZabaYgXboa $
XiYZZYfXboar*
XiYaZYdXboard
YgZabaWZboard game
XjXZXXafboat
WdZaZYfZboat $
cZeYeYYYbob
cZeZeYYYbob .
cZYaaZgWboc
UffZZVgWboi
YcWaaZfZboi #
YZgbaYbXboi cho
XXYbbXkaboi duong
YZZaeZdYboil*
YZaaeZbZboiler
gYZaZYbZbom
YhaYXeZWbong
YefaaYWZbong #
adZZZgVZbong $
XYYZZYpWbonu*
XYYZZYpWbonus
YZZZZYjYbonus $
YZiWWbYfbook
XYfZZXcebook $
gYXaaZZabook a
ZfhXWUbbbook*
deYaaZXZbooked
ddYaaZXZbooked a
WeWZZYfdbooking
ZbYaaacZbooking fee
XbjaZYXZbooks
YZfaaZYabooks $
YcfaaYYabooks .
hacXXcYWboot*
XZeaaZcabootcamp
jbXZZdVYboots
XYZaZffXboss
YYZaaeeYboss $
hXYaZXeabot
cZWXXeYgboth
bcXZZXhYbott*
cdYZaYdZbottle
UdWiYbdXboug*
UcWjXceWbought
YYZhaZaabought #
YYZfbXeZbought $
XfZaaYdZbowl*
XdZaaYdZbowling
YdXYYhdXbox
YXZZZeeZbox $
eWYZYfcYboxe*
eWYZYfcYboxes
hYZaZYbZboxes $
WXdaacYeboy
cZhaaXXYboys
cbeaaXXZboys $
dZZZaZYcbp
iZZaaYYZbrac*
gZZaaYZZbraces
YYZabZfabrai*
YYZabZfabraids
ZYZaaZiXbran*
jVYaaYcYbrea*
hWYaZYdZbread
iXYaaZZZbread $
gYaaaaYZbreast
YdYaZViYbrid*
ZYabaYgYbride
ZYabaYfZbride $
ZZabaXeabrides
fZZaaZYZbroa*
fZZaaZYZbroadband
fZZaaaZZbroadband $
XYcaZhXabrot*
YYbaZgYabrother
XXYZZYfhbrou*
XYYZZYfgbrought
XfYaaYeYbrun*
YYZjXZcXbtc
YZajYaYZbtc $
eYdaaYYabu
gWXaaXgXbua
cYYaaZeYbua nay
WgYZXfbYbuck*
YXaaXgdabucket
gYZaaZYabui
WYZaadbdbuil*
YZZaadXdbuilding
nTYaaWbZbun
cWZaaYfZbun $
jXYbZZWbbun bo
hXaaaaXabun ca
iYZaaZWabun cha
hXaaaaXabun dau
fYaaaZYZbun hen
fYaaaZZabun mam
eYaaaZZabun nuoc
gZaaaYYZbun rieu
eZaaaZZabun thang
ZTiYZVgdbuoi
gZXaaaaYbuoi #
UXiaaYhWbuoi $
gWZaaXdZburg*
eXZaaXdaburger
oTVaYdZYbus
iXYaaZXabus $
hWaaaaXabus pass
iYZbZZXabus to
WWYZZhfZbusk*
YffYYacVbut
afaaaaWabut @receiving money
afaaaaWabut got
iYZbbYXZbutc*
gZZbbYXZbutcher
dXZaaZdabutt*
eZaaaZYabutter
dZaaaZYabutter $
ggYZZYWYbuy
lWYaaZXYbuyt
fYZaaaZZbuyt so
iXZaaZYZbuýt
cVfYZWedbuổi
bcYZYagXby
XZaaaZhZby @times and dates
YZaaaZgZby noon
ceZZZbYYby the
ebWZbbbXbà
XXeaaYgYbài
eYZaacXZbàn
XZaaaceabác
fZZaaZYabách
YVYaZdgcbán
iUWZZabdbánh
YZYbaZgZbáo
gYaaaZXZbát
cZaaaZZabèo
ZYbZcbfXbé
ZZZaYdcabê
XYZaadZdbên
bZeaaYYabìa
gXZaZYcZbình
iXZaaZZZbò
fYZaZbXabó
YgYaaZYabóng
bWaaZdcZbông
lWZaaYXabún
YYeaaYeYbút
eYdaZYXbbơ
YcdaaZZZbơi
eZaaZYbZbơm
ceVZZdcVbạn
ZYaaaXfabả
ZWgZZcWebản
bYfaaZYZbảng
fYXZaYeZbảo
aZZaabcZbảy
fYZaaYZabầu
ccZaaYbZbắp
aXjZZYWebằng
gZZbaZYZbến
XZdaaZcZbếp
ZYZaacdYbệnh
gYZaaZYabỉm
bdYZaZYcbị
eZaaaZYabịch
XbXYidYZbỏ
aZZaWWjabố
XaaaaafYbốc
cdYaZZYabồ
YYZaaZgZbồi
WdeZaWfYbộ
gZZaaYXabột
cYZaaZeYbữa
cdWYYebXc
ZYZbbfYZc $
hcWXYYgXca
eWYaaYdZca #
eWYaaYgZca $
YZZaaZgZca .
aYYaaYhZca @giving money
XhXabYbZca @places
fXYabXcaca @times and dates
XYZbaYhZca cho
cZZaaYdaca chua
cWZaaZeaca dem
gaXXYXbdca phe
mWZaaYVZca thu
XZaaaaeaca toi
aXYabZfaca tuan
kUZaaZYacab
iVZaaaYacab $
XgXaZYfYcabi*
XhXaZYfYcabin
idXYYXdWcafe
iaZZaZWZcafe $
jXaZZZXacafe .
XYabbagYcafe on
bdaWWZgZcai
hVWZZWdecai $
WZYbbZhZcai @clothes and shoes
bdYZZYcZcai @household things
WYaabZiXcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
ZcYaYccYcake
bXYaZYiYcall
fXZaaYcZcall*
gYaaaZYZcalp*
gYaaaZYZcalpol
afVWYgeXcam
dXabbXdacam #
aXYXagcacam $
ZcbXXVegcame
bZZaaZgWcame $
YXYaZYfecame in
ZZZaaZgZcame through
WbcaZXafcame to
XWgZYfbYcamp
egYaZYXYcamp*
hYUWYddacan
hVYZaXZfcan #
kVYaaWdYcan $
bcZaZdXZcan you
iXZZZYcZcana*
iXZaaYYZcanal
XfYZaeaYcanc*
bVXaZfdZcand*
dXZaZadacandles
kWaYYcbWcanh
eXZaaYcacanh @groceries
eYYbZYeZcanh cho
hYXaabXacanx*
hYXaabXacanxi
iTbYYbfVcao
hXYaaeWYcao $
fYZaaZYacao dan
hXaaaYXacao lau
XejYYUeVcap
bYbaaZcZcap $
YZZaaZgZcap binh
YhYbaZYacap treo
XcXYhVjWcar
gXYZfYXZcara*
fXYZfZXZcaravan
jbeWUdWWcard
fdfYWaVYcard $
bcYZWebZcard .
gZZaaZYZcard bill
gYaZaZYacard top
ggYaYXVZcard*
YhZbZYXacards
gYZaaZaZcare
dYYaaYfZcare*
XZZaaZfZcarer
YdZZacbYcaro*
YcZZacbYcarol
eYZaaZbZcarr*
YYZaaZhZcars
YZZaaZfZcars $
bfYZZXdYcart*
YYZaZddZcase
WXXZYWmfcash
ZZYZZYkYcash .
ZYZaZYddcash for
ZZZaaafZcash in
XdiZZYXZcasi*
fcWZaViWcat
baYaaYeYcat #
XdYZZXhZcate*
ZZZaaZhZcatering
deZXXfYWcau
YecZYdWZcau $
YgZbaZYacau long
XYZZaZeecaug*
XYZZaZedcaught
XYZZaZedcaught @repairs and services
XYZZaZdecaught up
bUWZafjWcay
XXZbcZjXcay thue
bXZaaYhXcent*
cYZaaZdYcentre
YYkZZZYZcert
kWYaZXaZcha
eZZaaZYacha $
gYaaaZXacha ca
heWYZXcXchai
fdYaaYWZchai $
fWeZYXdXchai*
gXYaZXfYchair
iYZaZYaZchair $
YXXaaYkZcham
dXZaaXfYchan
daVYWbddchan*
ebWYYcYdchange
hYZbaZYZchange oil
eZZZZZbZchanh
eZZaZZbZchanh $
jVYaafUachao
gYaaaYXachao long
gYaaaYYachao luon
ecVYXeeVchar*
eXYZaYgZcharging
ZXZaafbZcharity
VdfZXlSYchau
WYYbZkXachau $
gdUaZVgXchay
ZgWaZYdYchay #
cYXaaZeZchay $
XZaaaZfachay grab
XaaaaafYchay xe
fXYaaYgXche
cdZaZYaZchea*
bdZaZYbZcheap
VVWfYagfchec*
VWXYZcggcheck
XXYZadeccheck $
dYZaZYcachee*
fYaaaZYacheese
ZZgaaZYZchem
YZhaaZYZchem @school and books
gYZaaYYachem*
gYZaaZYZchemist
fZaaaZYZchemist $
bYYZZdfWcheq*
bYZZZdeWcheque
cbXZZXgYches*
YcXaaZgZchess
ZXdfZVdachi
YZXZafcZchi $
laYYZYWachi phi
aaZgYaZZchi quy
gXaaaaWachi thu
jZYZaYYachi tieu
YZZhZaYachi vang
cgVXYUfdchia
haZaaZcUchia #
XeYZaZbdchia $
ZWZaaYiachia moi
WjaaaZaYchia ra
edZaaZWYchia tien
hWXaZXeYchic*
fYYaaYeZchich
cYYaaYfZchich ngua
hYZaaaWachicken
gYZaaaXachicken $
aeVZYahXchie*
dfWZYabXchieu
XYZaadcachieu $
ffXaZZWZchieu nay
XcdZfXZYchil*
WfaaaXeZchin
bXgZYWeXchin*
YYgaZYdYchinh
YaYaZfcZchip*
deYaZbYYchiều
aXZXadcdcho
fWXaaXbdcho #
iZUYYYjVcho $
hYYaaZYacho .
XZXcaXkYcho anh
ZVXbYfhYcho ba
jgXaaVXWcho ban
dVdYgXbWcho be
gYZbaYZZcho ca
YffZaXXZcho cai
bYXZahXacho chau
bZYaaXhYcho chi
fYYaaXdYcho chu
YXXZahfWcho co
gegXeOYWcho con
YYZaZgbZcho di
XXeaadZZcho em
aYaabZfYcho hang
WXYbbZlYcho khach
egZaYXYYcho khoan
bXZbaeYacho ma
ZWXaaoYWcho me
YaZaaYcdcho muon
dZaafYXacho na
kZYaaYXXcho nam
WZZbbXcgcho nguoi
WZZbbYhZcho nha
YYXaZcgZcho ong
iYZaaZYYcho phien
ZZZaZgYacho tang
dWeaZcbWcho thang
WZaabYiZcho them
UXYbbYWocho thue
XaZbWYiacho tien
eVddXaaXcho vao
dZZeZYZZcho vo
XcZaagWachoc*
VnXgYWYZchoi
XhXaZeaYchoi*
XgXaYfZYchoir
eXXZadaYchon*
fXXaadZZchong
iYZbaWXachong $
WYfZaafYchot
VdWYgeaYchri*
YYZaaaeachristening
YYZaabeachristening $
WeXZgdXYchristmas
dVVZZgjUchu
dYZZaZfYchu $
XZaabZgZchu hang
cYZaZdaZchu khong
cZXbaXgYchu nha
XXZbbYjYchu nhat
iaaaaYWYchu tro
fVXZYlYYchua
dYYZabbZchua $
eXXbbYgYchuc
fTghYWbVchun*
gTfgYWbVchung
WZiiYZWXchung chi
gZWZaadXchung cu
aXZbZYhZchuo*
bYZaaYeachuoi
bYZaaZeachuoi $
XXZbaZhachuong
XYZbaZhachuong #
gXWZZWiYchup
XccZYfbWchur*
YWcZZgcXchurch
YXWcbZgbchuy*
YWXdcZfcchuyen
cVXfXWecchuyen $
XaaaaaeZchuyen @wishing and planning
WZaaaYjYchuyen can
dXYYdbeWchuyen khoan
fcdaZXWZchuyen qua
YZYZffXYchuyen sang
eXZfXcYYchuyen vao
XaaaaaeZchuyên
XYZaaZkXchuyến
aZVdaabcchuyển
fXZaadXacháo
YXdaZiWZcháu
dYZaaYbachân
dZZaaaaachè
cYZaaYcZchích
XdaaaYcZchín
ZZcaaaaZchính
dXYZZccZchó
YZZaZiYachùa
cYZaabaachú
XiYdZYYZchơi
eYaaaZZachưa
cdWaaXfYchạy
eYZaaZZachả
fYaaaZXachải
ZYYaaZgZchấm
XbdfbbWXchỉ
YZaZZYfdchị
XZdaaacZchốt
daaaaYYachồng
XeZaaYXfchỗ
XZZabYhYchở
jWYaaWZcchợ
dZZaaZZachục
eYXaaYfZchụp
dYYaacdWchủ
bZaaabbZchứ
YZaaaaeZchức
YZfeZZYYchứng
YZZaaZgZchữ
YiZaZZYacide*
XjZaaYXacine*
XjZaaYXacinema
YgZaaZXacinema $
cfXZZYcYcity
bWXahVgXck
ZYaaaXiYck $
bchYXUeWclas*
bbiYXVdWclass
XXgaZYdZclass #
cdeZXWaYclass $
cUXZYWldclea*
cYZaZYgXclean
YZabZafYclean #
YYZaaagZcleaned
dYZaaZcXcleaning
WYYZZXhfcleared
YZZaaZafcleared $
bXZaZdgWclie*
XYZaZehXclient
ZaaaaZeXclient paid
cZaaaaaYclients
XdXZYcjXclos*
YdYZaYfZclose
YdYZZZfZclose $
ZYZaaYiYclosed
WgXZgWdYclub
YaZafYbZclub $
egXZZZXYcn
UTZfVedhco
dXZZaZeZco #
XebWXacdco $
ZZZaadbZco @health and units
YXdfaXaZco @insurance taxes and fees
YZfaaZcYco ban
eZZaaXeYco bay
XZZZbYkWco dau
WYWaagfYco giao
YXabbZhZco huong
eYYZaYfYco op
aZZiZZYYco phieu
WXZZbYUrco tuc
YfYaZYdZcoac*
ZgZbZZXacoach
ZYZaaZfacoached
fXgbaXXZcoat
YfZaaYfWcoc
YeYZZYgYcock*
haYYYdaXcoff*
haZZZdVYcoffee
jWaaaZYZcoffee $
bdVZaecWcoi
ZXYhYZdZcoin
ZbZaZZeZcoin*
ZcZaZZeZcoins
gZZaaZYZcole*
gZZaaZYZcoles
gZZaaZXZcoles $
UYcXgjaVcoll*
YcYaZXhYcollected
ZdaaaXdZcollected $
XXZbZlYYcollection
ZZaaZeYZcollection for
YXeZhWaZcollege
ZYZaaZhacolo*
oXVZYYYacom
gWXZZYbdcom $
eYaaaaYacom bui
iXaaaYXacom chay
jXaaaZWacom ga
hXZaaZXZcom hen
fYaaaYYacom hop
hYZaaYXacom suon
hXZaaZXacom tam
jZZaaYWZcom thuong
bYZaaYgYcom trua
iaaaaWXZcom tu
aYaaaZeYcom van
YZZaZahYcome
ZUgXXWiccomm*
XYYaaZlYcommission
XYYaaajYcommission $
eegYYWYWcomp*
fYZbaYbYcompany
bdfWcYaWcon
bYYaZZfZcon #
efdXdQYacon $
aXcZdWdZcon .
cYcaZcXacon be
gZZbZYXacon ca
dfcbZXWZcon di
fXcbZWZbcon gai
YaZbaYfYcon lai
XZhbbZWacon trai
XkYbaZWZconc*
XkZbaZWZconcert
YfaaaaYZconcert $
ZgabaZXaconcert ticket
eYYaaZYecond*
eYYaaZYecondo
XcTXXchecong
aYYaaZbecong #
dXYZaWmXcong $
XZabaYgZcong @times and dates
ZZZbZiWZcong duc
YZabaYfZcong may
bYYbaYgZcong tac
dgYZaXYZcong truong
cYZZaYcdcong ty
hYYZZXeYcons*
bYZaZYfZconservatory
YcehdXWUcont*
dYXaaZeZcontract
VdVjfaVXcontribution
ZYZkYYYacontribution $
ZYaaaZdZcook*
kYYaaYYZcopa*
kYYaZYYZcopay
hYZaaZYacopay $
cdZaZYcYcorn*
cdZaZYbYcorner
hYZabZYZcos
iXYaaZaYcost*
jXZaaaXYcostco
fZaaaaYZcostco $
eYZaaXdZcoug*
eZaaaZYacough
fZaaaZXacough syrup
fdWYYXgXcoun*
hWYZZYeYcouncil
jYYZaZYZcouncil @insurance taxes and fees
jYYZaZYZcouncil tax
gXXXYXdgcoup*
XYZZZYgdcouple
fZYXYZXgcoupon
UfoYXVbWcour*
WWpZZXbXcourse
YYcaaZdZcourse #
XXmZZYbYcourse $
XgXaaZcZcourt
XXYaYfgZcous*
YXYaZegZcousin
YYYaZecacousins
geWZYVgXcove*
dXYaaYfZcover
cfYaZWdYcovered
XZYkaZYZcp
ZYZaaZgZcraf*
ZYZaaZgacraft
ZYZaaZfacraft fair
fYXZaZeYcras*
gYXZZZeYcrash
edYZZYaZcrat*
edYZZYaZcrate
cgXZZXdXcrea*
edYaaYWacream
deYaaYWacream $
cWhYYXabcred*
iZZaaZXZcredit
gaZaaZXZcredit card
XZZZaZfccredited
YZZaaafYcredited $
YYiaaZYZcredits
YhZaaZYZcrew
bZXYYibYcros*
YYYaakYZcross
gYZbaZZYcrow*
ZfYaZacYcrui*
YfZaZacYcruise
eXYaZeaYct
bYXaaXmWcty
eYYaZYfYcty $
YZaaaagXcty tra
aZeVWaedcu
YYgabYbZcu #
eVgXYcbWcu $
YZWbbYhacu @giving money
fZZbZYaacu ti
ZagWbYaacua
ceYaaZXZcua $
cbcZcXZZcua @family
XceaZYbZcua chi
XTdYYhbccung
YZeaaYcZcung $
YYYaaiYZcung duong
YaYaaXkXcuoc
bXZaaZeZcuoc $
cdTXckbTcuoi
hVWYefZWcuoi $
YYZaaiWacuoi ban
ZZZbZhWbcuoi con
ahYaaXbYcuoi tuan
eVhZZXaZcuon
dViZZXbZcuon $
XcYaZYiXcup
XXaaaYjacupc*
XZabaYgZcurt*
XZabaYgZcurtains
XXabaYiZcust*
ZYaaaZgYcustomer
aWYaZWlYcut
XZaaaaeZcut .
YYZaaagYcuts
XiWYZeaXcuu
aYZaaafZcuốc
ccZaaYaZcuối
aXeaaZbZcuốn
eZYZZdZYcà
ifXaaXVZcá
cbaYYZeacái
adYaaZbYcát
bWXYZdedcân
ZcbaaZZacâu
aYZaZecZcây
bbdZYYbacòn
cYbZZYadcó
VXdZaegWcô
VbXZYcfccông
XYYaahbZcúng
gZZaaYZYcăn
WbdYYZbdcũ
dYcZaZaYcơ
iWYaaaZZcơm
faXaaabZcư
daWYbgaWcưới
cYZaaadYcạo
cXcaaYeYcả
cdaaaZXacải
eZZZaZZacảm
YXeaZYgYcấp
ZZaaaZeZcần
ebXZZeXYcầu
YeYaaZdZcắm
eXZaaYeYcắt
acdZaYXacặp
eaaaaZYZcố
XbWgZXXicổ
ceZZaYYZcổng
ZZZaaZeacộng
dZfYcZXYcủa
XZdaaZdZcứng
YdZaadaYcứu
bcXaZYbccửa
dhXZZXZYd
YgZaaaYZd $
eiVYZWdXda
cgZZaYWZda $
cYaaaZcZda @giving money
cdYZZYbZda @groceries
XfZaaaYZda banh
fYZaaaYada cua
hZZaaZXada day
YfaaaaXZda lat
jVYbaZYada nang
YXZaaagZda ve
YYeaaZbZdac
XYYaZegYdad
XYZaZeeZdad $
YWYaZhcZdads
ccYWiaaUdai
gZZaaZZYdai #
ZZZZjYYZdai han
YZWZhdYZdai hoc
XZfaaZaZdai ly
eWXZYfeXdai te
XUVZdhiYdam
cZZaacZadam $
WWYaYigZdam cuoi
YYZadbbadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZbaabZdan @people and firms that pay
YXXbabiYdan @travel
eWZaaZbZdan khach
XXYbabhYdan tour
VkhZZXWXdang
afWXkVbXdanh
hXZaaZXadanh rang
YfgXWTaedao
ZYYaaYhZdao $
aaZZXbZgdao han
adXZdfXXdap
eeYaaYXZdart*
bRcThdbcdat
WZYaaZeedat #
hXWWheWYdat $
aiYaZXaYdate
fcbeWRdYdau
YYZabagYdau #
hWWYaYiYdau $
cYaaaZcZdau .
eYaaaaYadau gio
jWZaaZXadau goi
fZZaaaXadau lung
cZaaaaZadau nanh
hYYaaZXadau phu
ZYZiYYZZdau tu
cciYXZXXdaug*
eWfaZaZYdaughter
XggZZXXYdaughters
YbWWdcfZday
cXZaaZeZday #
bVdYWdbcday $
dXYaeYdYday .
gZaaaZWZday binh
XZYbaZhaday kem
YcaaaZaaday off
YZZaaZgZday rate
XZdaaZdZday them
gYeYXXaadays
adYaZacZdays $
gVeaZYaXdays .
UVWaeZpXdc
VWXbaWqZdc $
ZaZhYaZZdca
TWfaiZXcde
YZZYkZYZde danh
fYZZaZdYdeal
YYZaZZjZdeal*
YZZaaZgZdealer
gXYZZZeYdece*
ZXZaaZjYdeli*
WZabbZhYdeliveroo
cYZaaZdZdelivery
fgVZZVhVdem
WWYabakadem #
bhXZYXfWdem $
cdZaZZaYdem .
YYZaaagYdem duoc
cgXaZXbZden
gYZaZYbaden $
dWYZaWdedent*
fWYaaWbedentist
dYZbaXdYdentist $
XXYZZffZdep
TdcXdYhXdepo*
UecYdUhYdeposit
UeeZdWfVdeposit $
YcZbZYdZdeposit .
YYZbaYhYdeposit for
YZabaagXdeposit from
cYZaaZeZdesk
YZYaaafZdete*
ZZYaaZfZdetention
ffaXVcZXdi
dXZaaZeZdi #
eYYaZfWadi $
ZbdYXdVedi .
YZZbaeaadi @giving money
dXYbbXeZdi @medicine and doctors
gcYaaWaYdi @places
XYZbbYhYdi @repairs and services
qVYbbWVadi cho
XgaaaYZadi choi
jVYbaZYadi da
fWhbZXWZdi hoc
dXYaaXfZdi kham
gYZaaYbZdi lam
dWYZZecYdia
dXZaaeXadia com
jXZaaXYZdiap*
hYZaaYZadiapers
XcVZZdjWdich
YYXabZgadich #
eeZaaZWYdich vu
YZXaZVnYdid
XZaaaZfadid #
WYZaaZkZdid $
YXZaaYhadid a
YXabaZgadid the
fXXZZXhYdiem
kWWaaWaddien
lXZbbaUXdien $
dZZbbXdXdien cho
iZZbaaWXdien nuoc
kZYbbbVWdien thang
fYZZZZdZdien thoai
lXYaYYbXdies*
kWYaZYbXdiesel
lYZaZZWYdiesel $
eZaaaZYadiesel to
dXZaZdcYdieu
eYaaaYdYdieu hoa
fWXZZjYWdinh
bZZaagXZdinh $
chXYYbbXdinn*
bhXYYcbXdinner
ViYZZcaYdinner $
jWabaZWadinner at
aYZaZZiYdire*
aYZaZZiYdirect
YYZbZahZdirect @rent and housing
YYZbZagZdirect deposit
XiYZZYcYdisc*
YXYXYYgjdist*
YYZYZZYkdistribution
ZYZYZZYkdistribution $
aYZaZZhYdistrict
YZZaaZhZdistrict direct
WeZVXZVndivi*
YZaXZaXkdividend
YYaYZaXjdividend $
YZaXYaYkdividends
YZaXYaYjdividends $
geabWabTdo
faYZaYbZdo #
feWYYbaYdo $
cUYaadgYdo .
YcZcaZaZdo @giving money
bedaaXVado an
hYZaaYXado dung
aXaaZcfXdo la
kYZaaZWZdo xang
YYZbaYhZdoan
WZYeZZhYdoan*
WZYeZZgYdoanh
XaaaaZgZdoanh so
XZZaaafadoanh thu
dYYbaXgXdoc
cZaaaYbadoc duong
gZaabYXZdoct*
gZabbYXZdoctor
dXYaaYgZdog
bWYZZedZdogs
beXWbfeTdoi
WcXZYdhYdoi $
jYZaaYWadoi binh
dfaaaXWadoi qua
eXZaaZdZdoll*
ZZZaaZeadollar
hVXZaXjWdon
fXYZZYfZdon $
WXZbaaiXdon nha
WeWYXggXdona*
XeXZZWjYdonate
YYaaZfYbdonated
ZYaaaeYadonated $
XdYZZjWZdonation
YYZaaiXadonation $
YWdfWedVdone
YYYZYffYdone $
bYfbZXZadone .
fXhXWXYedong
fWXbaYgWdong #
ZUhZZWahdong $
beYZZYYedong .
eYXbadYadong bao
faZaaaYYdong dien
XZlbZXXYdong hoc
fcYaaYXZdong nghiep
WYibbYbYdong phuc
XYbaadXedong quy
kZYbaaXVdong thue
hXhaYTTgdong tien
efXfYXXXdont
ZgZZaZYZdont @asking
fXZaaZZadont @deleting
fXZaaZZadont forget
WdYaZefXdoor
XdZaZdbYdoor $
XYZaaYjZdoor*
YYZaaYiZdoors
ZWeZZWeddot
ZXfZZWdcdot #
ecXaaYbYdoub*
feXaaYYYdouble
ccXYXdeXdown
ddZaaYYZdown $
XXYaaYakdown*
beXaZWfYdrea*
cYYbZXhZdream
cbXZYbeYdres*
XbYaZbfZdress
XgYZZXbddrin*
aYaaaYfZdrink
XgZaZZXddrinks
XhaaaZYZdrinks $
UdfYXVfddriv*
XfYaZYgYdrive
XXYaZYhfdriveway
ZZgaaaXadriving
YXZaaZjZdrop
ddXZZcbXdrop*
eYZaaYeYdrops
eXgaZZXYdry
TkWYYVehdu
XYaaaZbedu #
XfXZaYaedu $
YaaZZagZdu an
XdZaaadYdu lich
ebYXWaeadua
fXZaZZbZdua #
ZeZXXXfbdua $
XdXbafXadua nho
eZaaaZYZdua to
lYbaZXXYdua vo
ZWiZXhYXduc
ZZZbagXaduc $
YZhZYdYZduc .
ZZZaaYfZdude
dZcXXVdedung
hZXaaZYadung @correcting
hZZaaZXadung mua
hYXZaYbZdung quen
TUbaZUnfduoc
WYZabZiYduoc #
RVcaZWlgduoc $
YYZaaahYduoc chia
ZZZaaWiZduoc li
XaYbbagYduoc tra
dYVbaYagduoi
ddVZYgbWduon*
ddVYYgbWduong
gYabaXZaduong #
YXYaaeeZduong $
YXYaaeeZduty
ZZaZfYbZdài
ZZZZgZZZdành
dZaaaZYadày
bdXaaYcadán
ZcZaaYfXdâu
YgZaaZXadù
dZaaaaYadùng
aYaaadZadĩa
dZaaaaaZdương
bZXbaZaedưới
ZZZaafYadường
WeYaaYfZdưỡng
eZaaaZYadạ
YYXbbZiYdạy
gbYZZZXZdầu
bbXaaYdYdẫn
bZYaaZeZdặm
abXZZceXdịch
YZaaaafYdọn
ZafaaYZadục
ZfYaZWfYe
ZeSbbehTeach
YfaaaYaaeach $
YZVcWbmWeach .
YhYaaYaZeach for
bceZYXYaearl*
adeZYXXbearly
WXZaaZfdearn*
XYZaaZceearned
YZZaaafZearned $
eZZaaZZaech
eZZaaZZaech $
YYjaaZYZed
XbnYYXXYeduc*
XbnZYXXYeducation
ZYkaYYYaeducation .
hWXaZYfZeggs
hXXaZZcZeggs $
jXZZZeWXelec*
hYZaaZXZelectric
gZZaaZYYelectric $
gYZZZfXYelectricity
gZZaaZYZelectricity $
faaaZZYZelectricity token
ZZaaaaeZelm
cacYWfdUem
eXYaadaYem $
XYfZZXZeendg*
XYgaaXZeendgame
YXZaZdeaenga*
YXZaadeaengagement
cYhaaYXZengl*
cYgaaYXZenglish
cYgaaYXZenglish @school and books
cYcaaZYZenglish class
YmXbaYVZentr*
YmXbaYVZentry
YjZbaZWZentry $
YYWaZlZZenve*
YZWaZkYZenvelope
YZYaZfbZenvelope $
ZaYaZhYaenvelope for
YYYjWYYfetf
WYZZYZmYetsy
WZZZYZkaetsy .
XYZbaagZetsy deposit
ibYZZYYYeven
hZZaZZZZeven .
WeeZYXfXeven*
WfeZZYbYevening
YXeaaZdZevening class
YaZaZZfZevenings
bXYZfcYZever*
XZYZgcaZevery
XXjZYXfYexam
ZZjaZYXZexam $
ZZgaaZYZexam fee
YYgaaYbZexce*
YYgaaYaZexcel
gYZaaZYZexpe*
hYZaaZYZexpense
gYZaaZYZexpense .
aVXaZWkeextr*
aVWaZVkfextra
dXZbaXgYextra $
ZZZaaZgZextra .
YYZaaZiYextra @times and dates
YYaaaaeZextra @work done for others
YaaaaadZextra shift
iYYaaZYaeye
hZYaZZYaeye @school and books
hZYaaZYaeye test
ccfZZYXYf
bbfZZYXYf #
WfeZZWcYfair
YdeaaYYafair $
beWZXceXfami*
cdXZXcdXfamily
eWZaZdbZfamily $
gWYeXXWffarm
WZYbahZZfath*
YZYaaedZfather
ZaZaaZYgfd
YcgVVZebfee
WbhWXabcfee $
YYYabYeefee from
ZbgYYdaVfees
cXbZZafXfees $
YXebafXZfees for
eXZZZYeYfell*
aeaaaZXaferr*
aeaaaZXaferry
afaaaZXZferry $
ceZZaZZZfest*
ceZZaZZZfestival
YcdaZYYdfiel*
YcdaZXXefield
kXXYZeWYfill*
iXYZaeWYfilled
hYZZaZYZfilled the
fZaZbaYafilled up
XiZaaZZZfilm
YfZaaZaZfilm $
ZfafWWeVfina*
XhYZZYdYfinal
eXZZaYgXfinally
ZZcgYZYZfinancial
ZZcgYZYZfinancial freedom
XZfaaYdYfini*
YZZaaZgZfinished
YchXWYcZfirs*
ZciXWZbZfirst
ZZdaaaaZfirst @giving money
YdcaZYbYfirst @times and dates
YYdaaZdYfirst @wages and income
YXkaaZYZfirst aid
jYYaaZXZfish
efYZaYYYfish*
fZZaaZZYfitt*
ZiYZYbYYfive
aXYaaYdefixe*
YXYaaYedfixed
YYZaaYhaflas*
YYZaaYhZflash
cZXZXWakflat
aZZaaZWhflat #
gXZaYYgWflat $
XiZaZZZYflig*
XfZaaZbZflight
YhaaaaXZflights
ZYZaZfcZfloo*
fYZaaaYaflou*
fYZaaaYaflour
XYYbZkXaflow*
YYYbZkXaflowers
YYabahXaflowers for
dTeZXgbXfood
YYaaaiXafood bank
iYabaXXafood for
hfXZYWcXfoot*
deXZYXbZfootball
abYVbfbafor
ZhdXWTcdfor #
bYZZaXfZfor @clothes and shoes
ZdXaYiVZfor @family
XbXZYeZdfor @feelings and greetings
YXZaaYhZfor @friends and flatmates
fXYaYcaZfor @gifts and occasions
aYaaaZdZfor @meals and snacks
WYZaaefYfor @people and firms that pay
cdcaaYXZfor @places
VVdZeeVffor @school and books
fbYeVVZdfor @times and dates
ceYaaYYZfor @work done for others
aXWXiYiWfor a
XfXaaYeZfor an
cdYbaXbZfor both
YZabafYafor dad
fZZaaZYZfor gen
YYZaZedZfor her
XaXaYfadfor his
YYabaagYfor last
YZZaaZdcfor march
ZidZXUeWfor me
XYYaaYjZfor mrs
ZXabafZafor mum
VbbXcgXbfor my
gYZaYYZdfor october
ceYaZbVcfor once
YYaabYgafor shoes
bcYVccbZfor the
bYYfZXWffor this
gXYaZXeYfor three
beYaZYeXfor two
fWZaaYeYforg*
fXZaaZZaforget
fXaaaZZaforget taxi
fXgZaXXZform*
jXYaaYYaformula
fYZaaYZaformula $
ddYZZYcXfort*
YZabaZfYfortnight
fZXZZYfYfour
dbWgYXVefpt
aXYfaZXdfpt $
hZZYXccXfree
gZZZZZaZfree .
ecaaaXXZfree but
XXbgYYgYfree*
ZYcgYZYZfreedom
ZZcgYZYZfreedom .
YZYZaZhafreelance
XZZaaagZfri
XZZaaafZfri $
bWYaZYkXfrid*
aWYaZYlXfriday
XcYZZbfZfrie*
XdYZZdcZfriends
WYSbVYjmfrom
YYZbaYcffrom #
YeZaaXeYfrom @family
YYYZaYdgfrom @places
ZYaaaYgYfrom mom
aWYYYceefrom my
ZYaZZagafrom side
cVXYYVigfrom the
cYZZZYhYfron*
XXaaaYiZfront
lYZaZZXYfuel
iYZaZZYYfuel $
gZZaaZXZfuel for
ccXYYWkXfull
YYaaaYgafull set
XhcZZYXZfun
TTUkmfTafund
VWWgleWWfund $
WWXjdgWXfund .
fXXZYceYfune*
eXYZYbeZfuneral
lbXaaYWYg
icYZaYXYg $
geWZZVeXga
bYZaaZdaga #
cXYaaYhZga $
hYZaaZWaga ran
hXYbaYZaga ta
fYaaaaXaga xoi
jWXZZXgYgac
cfdZXbVXgai
cYZaaZdZgall*
dZaaaaXagallon
WmXZaYbYgame
WjYZZZbZgame $
YcZaaZdagame*
XcZaaadagames
YcZaaacZgames $
nVWaaXbYgao
hYYbaYXbgao #
fZZZbZYagao st
gYYbbXbYgap
UbZaZYZkgara*
VcZaYXajgarage
WYabaZZggarage $
XcYaaXbegard*
YbYaaXcegarden
lWYaZcYWgas
eZaaaaXagas #
jYZaaYXZgas $
daaaaaZZgas and
daaaaaZZgas bill
eZaaaZYZgas for
XXZbaYjagate
WWXaaehZgau
ZXUYVgeggave
ccYZYdcWgave $
YWYaYWgjgave me
YYZbZiXagave mom
XXZaaiZZgave the
iYYabZYagb
fZYaaaYagb #
hYYaaZYagb $
hYZaaYaZgel
fZZaaZYZgen
ZYeaZYfYgerm*
YYeaZYfYgerman
gcZaZXYYget
bfVYYfbWghe
bbXXeeaWghi
aZZaadXaghé
YeaaaYbZghế
acUfWhcUgia
YXXhaeZZgia #
ddWXYgZYgia $
WZWbbYkZgia su
VgjXYWdWgiai
cddYZXcWgiam
WhYaaZeWgian*
WhYaaZdWgiang
VVjYYfeXgiao
YZjaZXZZgiao duc
YYjZaYYagiao trinh
cWZaaYgYgiat
cXaaaZeZgiat #
keYZZVYXgiay
lWWbbZXagiay #
lYWabZXZgiay $
WeXZYkYYgift
XXZbaiXagift $
YgYaaWcagift card
ZYZbaiXZgift for
cjXYYYcXgig
edZZZZYZgig $
ZYaZZahagig .
ZbUYcgeWgio
XXZaaahZgio #
YdZaZXfZgio $
UYYbbYnXgioi
WZabbZhYgioi thieu
YWYaZbhagirl
XeYaZXgZgirl*
XeYaZXfYgirls
XeYaaYeYgirls $
aVXYYcfegiu
cYYaYYbfgiu xe
XdcZZXfZgium
haYeYbWWgiup
jaaZaYWYgiup viec
ZWYZYkdXgive
YXZaZkYZgive .
YaaaaYfZgive me
hbXZaXbYgiày
ZcbeaYYZgiá
XZhaaXcZgiáo
cZaaaaZagió
ZZbaaZdZgiùm
faZaabXZgiúp
XcgYZYbYgiải
bccZaZaYgiảm
aYZaaZdagiặt
ZaYaaZeZgiỏi
YZZaccaagiỗ
WZZbaahYgiới
ZYYbbYhZgiờ
cYYZZccZgiữ
gcYZZYaYglas*
hYYaaYaZglasses
gZYaaZYaglasses $
idXZZXWZglov*
idYaZXWZgloves
hXZaaZYagloves $
geXXfWZXgo
fYZaaZZago $
ceZYfYWYgo .
cddYYZaWgoes
dYcaZZcYgoes in
XeeZZaYYgoes under
ieVYYcbVgoi
gWVaaZhXgoi #
lWZbbXWagoi $
bXYbagYZgoi ve
YhXaZXdZgolf
XiYYYXfYgone
YbZZZZgZgone $
cWgZZXdXgood
YbYceiOagop
cgXYdcVXgop $
YZZgYZYegop von
ecXXXccYgot
aeZaaZZZgot #
TVXaZekcgot $
fWZaaeWZgot a
hYaabZWZgot lunch
ccZaaYaYgot me
cYaaaYeXgot my
afaaaaWagot one
XZaabZjVgot paid
dVXZaYjYgrab
XXcaYgbYgrad*
YYdaaZdZgrade
ZZYaYhZagraduation
TdVYWlddgran*
YYabahXZgrandson
YYZbafYagrandsons
XeYZagXYgrea*
XfYZagXXgreat
fXZaaZcYgree*
fZaaaZYYgreens
jWXZZhWYgroc*
hWXZZhWYgroceries
hZZbaXYZgroceries $
gYYaaZZagroceries .
XXeaZYgZgroo*
bcWZYXgcgrou*
cdXaZXadground
YYXaZZkZgroup
WadZZXYjgues*
YYYaaZYiguest
YbZaaYaeguests
YRTbhjabgui
dWVfUalWgui $
WZYZYqWYgui me
XZZbaYjYgui tien
ZbaWlZZVgui tiet
kaZbYYXXgui xe
WYgZYecXguid*
WZgZYdcXguide
XahZZYdXguide $
XbhaZYbXguit*
XahaZYcXguitar
gYZaaZYagung
eZaaaZXagung $
WWYYZefeguy
XZbbbXhYguy @giving money
YYZbaZgZguys
eYYaZYgYgym
jdYZaYUagà
bdcaYZXZgái
fdWaaXcYgói
ZdZbdeTZgóp
fYZaaZYagõ
fXXaaXdagạo
YZZbaZeagấp
XYZaaceagấu
dZaaaaYagọi
beYaaZXagội
ZVXdedaagửi
dbcYYVcbh
hXYaaZaZh #
ZfWZZYbdh $
XZZabagYh @receiving money
iXZaaaYYh @times and dates
XZZabagYh duoc
iXZaaaYYh sang
hfVYYcbVha
eZZaaZYaha sot
fUYZZfdXhad
YXZbbYhZhad $
fZZaaZXahad lunch
ZXaaaYgahaha
ZbaXVafdhai
gcZbZWXZhai @family
XXZabZedhai @health and units
eYaaaZYahai @household things
hYZaaZXahai to
eWYZZYgZhair*
gXZaaYbZhaircut
YYZaaafahaircuts
ibZXWXeZhalf
YbYaZccZhalf @sports
cXXZZYedhalf @times and dates
YXYbaZiZhalf day
YbYaZcdZhalf marathon
gXZaZYeXhalf of
cZaaZaXdhalf year
deYZaXcXhall
deYZaXcYhall $
fYZZZYeYhall*
idYZZXZYham
ZUUfgVedhan
YaYfbacWhan #
YaZYZZbghan $
ZZaZjYZZhan .
aaaZXbZehan lai
ZeaXdZcWhand
YecaaYYZhand $
aWcZXdfYhand .
XYZbZYkXhand*
dZUeZSeehang
jVXXZXbehang $
gaaaaaWYhang @shops and brands
jaaaaZVXhang shopee
UZZZaZeghang tra
aXZbaYhZhang xom
aahZYWcXhanh
iZYabZWahanh $
YZfaZZZahanh nghe
cYZZZhXZhann*
bXYZYgcZharo*
cXYZYfdZharolds
bYabaYdZhas
baXZZVlYhat
YYZaZXiahat dam
aeXaadZYhave
abVXWegbhe
XfZaaeWZhe @asking
YYaaaWfdhe @giving money
YZabaXcehe gave
XdYYYYjZhead
YXYZYZkahead .
XYYaZZiahead*
YZYaaagaheads
gYcZZZYZheal*
gYYaaZZZhealth
hZYaaaZZhealth @insurance taxes and fees
gZYaaaZZhealth insurance
hYZaaZYZhear*
ZXZZZdZeheat*
aYZaZeXeheating
eZaaaaYZheating oil
aYaZZZhYhedg*
aYaZZZhYhedge
YXYaZchZhelp*
YYYaZcfZhelped
bXZaaYhXhem
dYZaaZcZhem #
efXZZXWehen
hXaaaZXZhen $
cWYZYXhdhend*
YaaaaZgYhendersons
YWWYkedXheo
bYZbaYeaheo #
ZZZZiZYaheo $
YZYZhfXXheo dat
bUVYXigaher
bYXZZfdYher $
YZaaaYccher @rent and housing
aYYaZYcehere
XdXYeXhXhet
ZZZaaZfZhet #
bYdZZfWZhi
jWbYcXZXhiem
cZZadZYahiem $
iZXaaZWZhiem y
VcfYaYfYhinh
ahYaaaWZhire
XfZabaYahire $
YZVYXgbghis
dYZaaXYfhis $
WfYZZYiXhit
YYZaaafZhit $
hYYZaZZZhiểm
aYZaaZeahnay
XhUYYhgUho
eVbaZXfYho #
aYYaaebZho $
YaaaaYeaho @family
YZZbaZfZho @giving money
fWYbZeXaho cho
ZaZaaeYaho quy
VXZZadhZho tro
abfYWcfThoa
bWdaZfXZhoa #
dXeaZaYZhoa $
WWXbbXoYhoa hong
iZZaaYXahoa xanh
XYYaaZjZhoan
XYZZaZiZhoan tien
ZWYZZffZhoan*
ZXYZZfeZhoang
TRqYgcYUhoc
YZaZeeXZhoc $
YZgZeZXYhoc @school and books
YZhbaYXZhoc @times and dates
XZdaiXXahoc cho
ZafaZZYahoc dan
YYiaZZYahoc hanh
VZlaZXaZhoc phi
XZWaZgeYhoc sinh
ZZgaaZZZhoc thac
WambaXVZhoc them
ZZhbaYXZhoc tieng
YYkbZXXahoc ve
YaVbbZiZhoc vien
YYgbZYZbhoc vo
ZgfXWcaUhoi
XXkaaXaZhoi thao
eZaaaaYahoi truoc
XWYafXedholi*
XXYafYddholiday
ZZabZZgXholiday pay
adaZYYgVhom
cWYaaYiXhom nay
aeXaZbaZhom qua
cUWaZjeWhome
ZXYaahbYhome $
XZaaagYZhome to
WfZaafZXhome*
YYabafYahomeless
YYabafXahomeless guy
WcYZgWfYhone*
WVXaaemXhong
aYYZbfaZhong $
YYZaaYhZhong ban
gVVZaedXhop
hZZaaYXZhop #
gYZaaXbZhop $
XYaaaecZhop @meals and snacks
aZaaaZdZhop com
fYYaaeVahop sua
afYZZeWZhors*
ZYYaZfdZhosp*
ZYYaZbfZhospital
YZabaYfZhost
YZabaYfZhost @family
efYaYZYYhost*
egYaYZYYhostel
gcYaaXYZhot
fZZaaZYahot vit
haXaYYfWhote*
gaXaYYfWhotel
XeZbZabZhotel $
kWYbaaXZhotel on
WffZYXdXhour
XefaYXbZhour $
ZeZaaaZZhour .
WaYaaYmYhour*
WZXaaYmYhours
XWYaaZkZhours $
ZZYbaaeZhours .
ZYaaaadahours at
eZVXgUebhous*
caVXgVdchouse
cYYaZafYhouse $
gYaacYaYhouse .
XZaafZWfhouse in
XYaaZaiYhouses
bcZaaYcYhoà
YZZaaafahoàn
YYZaZecZhoàng
gYdaaYWZhoá
XXXlZXWghpg
YZYiaZYZhpg gia
dWfaZYcXhr
VbeZYYjWhrs
WdeZYYeXhrs $
lbXaaXVYhu
jWaaaZXahu tieu
fYaaaZYahu tiu
YhXabXbZhue
XdZaZYeZhull
dZZaaZcZhund*
XYYZZehYhung
YkXYYabWhuon*
YkXYYbbWhuong
bXYaaddYhuong $
XmaaZYWZhuong thu
YYZaZfbZhusb*
dXYaZYfZhut
cYYffYXXhuu
gXYaaZbZhuye*
cXZaaYeZhuyen
eZaaaaYahuyen $
gZZaaZWahuyet
aXXaafcYhuyn*
bXXaaedYhuynh
aYaaaZcZhuyện
YfYabYaahuế
XYXbbZjYhv
dfXaZcXYhà
ZYZbaZgYhàn
bYXdZWedhàng
aYeZZYcahành
YZaaaafZhái
ZYZaaYiZhát
XacZaZdZhình
ZcaZZaeXhôm
ebZaaZYZhũ
bdZaaZYZhương
YhaaaZYZhưởng
bYaaaZdZhạ
cYYcdYXchạn
aZaaaacZhải
fZZZZZbYhầm
aZaaaZeZhẻm
dZaaaaZahến
YcZZdYcYhết
WdYaacdZhọ
WVjYecaWhọc
XdaaaYdZhồ
eYaaaZYahồi
XYYaaciZhồng
aXYaafcYhộ
VgdZYbbXhội
gYYaabYahộp
eYaaaZZahủ
bdYZUfXdi
XYZZaedZi bought
gYYabcXZi gave
YbZaadaYi got
aeXaacYZi have
ZYaaafYai put
YZZbbfZai send
WhYaZYdZice
YZiaaZXaielt*
YZhaaZXaielts
VYbacbcbin
deWXcZXcin #
VbTVbbigin $
WgWYWZegin .
ZbZZZZgYin @games music and films
ZcZaZZfZin @hobbies and garden
XgcaabWYin @places
YYabaZebin @rent and housing
ZZZhXZZcin @savings and investments
eYZZZebXin @times and dates
YYaZaZecin @wages and income
WdYZXcgYin a
ZcZaZZeZin coins
eYZaaYcZin full
ZZZaaZgZin hand
ZYZaZddZin it
aXaaaZhZin lottery
dWXeeVeXin my
aUSafecbin the
beXZafWainch
bdXZafWainch $
gYYZZYbcinco*
gYYZZYbcincome
Waaaaacdincome $
iZZabaXXincome tax
YYZiXYYeinde*
YYZhXYYeindex
YZZhXYYeindex fund
YXZZZffZinsi*
afhZZXZUinst*
bdhZZYWWinstalment
bYhaaZXYinstalment $
nWcYZXZWinsu*
hYZaaYYainsulin
mXcZaYVXinsurance
kYXZaZXZinsurance $
eVWWWeXlinte*
WZZZZZVointerest
WYZaaZWlinterest $
ZZZaaZYfinterest .
ZaaZZaYfinterest on
kZaaZYXWinternet
hYaaaZYYinternet $
ZcWkhVVWinto
bXYifXXXinto the
WZaaaZkXinvo*
VZZaaZlXinvoice
WZaaaahXinvoice #
YaaaaZhYinvoice paid
jXWXaXdaipho*
kXWXaXdaiphone
kYXXaXbaiphone #
aYZbaYgZiron*
eVaVbdZdis
YYZbabeZis #
WXYfiYWcisa
YYYbhZYaisa $
ZddaZZYZisnt
dfaWccYTit
dfWYXccWit .
haYaZYZZit @asking
ZYYbfYbait @times and dates
YebaZdXZit for
dbZaaZZZit was
dYfaaYXYital*
eYeaaYXYitalian
WZgZecWYits
dXYaZYeajack*
dXYaZYeajacket
dYYaZYfajacket $
dZaaaZaZjam
WWYYoXeYjar
YYYagYdYjar $
ZYZYjZYajar .
XXaaaZiZjars
YcZbZYfYjess
kZYZZZYZjio
YYhaaZYajlpt
VWXaZenXjob
YZYaaYhZjob $
ZaaaaYgYjob .
ZZaaaafYjob paid
fZZaaZaYjuly
aYZaaYdcjune
hgYaZcUVjust
fXaZbYbXk
fVeaZYZak #
bWXbaZfak $
jXabZYYak .
gXaaaaWak ly
YkZaaZWZkara*
YkZaaZWYkaraoke
YhZaaZXakaraoke $
cXdaZcZZke
aYeaZXbake $
YYabaYgZkeep
bVeZYdcYkem
YaZbaZfZkem #
YZYbaZgakem be
hXZaaZXakem danh
ZWfYZebYkeo
YdZaaYeZkept
bcYZaZeYket
cYZZZdbZkey
hcWXZbZYkg
lYXabXXakg $
TdXaaWkdkhac*
TdXaaWkdkhach
cYaaaZbZkhach #
XXZbbZjYkhach $
ZYaaaYiYkhach ck
YXabbZgZkhach di
YZZaaZgZkhach lay
XhabaaYXkhach san
YXabbYhYkhach tay
ZYaaaafYkhach tip
WYabbZlVkhach tra
XXYbaYiakhai
XXYbaYiakhai truong
hWXbaVgYkham
gYabaXYakham mat
faZaaZXakham nhi
gYZbbZXakham thai
feYaaXYZkhan
dcYaaYcYkhan*
ddXaaYcYkhanh
WYeaaZfZkhao
WYZaaahZkhao sat
eXYaZYaekhau
nbXZZXXXkho
dYYaaZcakho #
oXZaaZTYkho $
XUoZYfXXkhoa
ZYhaaZXakhoa #
cYYaaeXakhoa $
ZZhaaZXZkhoa @school and books
ccYZaaaakhoa*
hXcZZXbYkhoai
hZZaaZXakhoai lang
ZdXZbbaakhoan
aWYYYdedkhoan $
iZYZaZYakhoe
aZYaaXgZkhoi
XaZbaZgZkhoi @refunds and paybacks
XaZbaZgZkhoi thoi
ebVXXdadkhon*
ebVXXcbdkhong
fYaabZXZkhong $
YcYZYeeWkhong phai
hZYaaYXakhop
XXjZZcZYkhoá
bcYXaaackhoản
eaZZaaYakhoẻ
bZXZZhXakhuy*
YZYZZiYakhuyen
YZYZZiYakhuyen hoc
ZaYZZfZakhuyến
VcXaaXgckhách
eYZaaXfYkhám
jYZaaZWZkhô
eXYZZdZckhông
fXaaaZZakhăn
YZdaaZcZkhảo
YaZaaadakhỏi
dZaaaZYakhớp
WWiYYXYhki
XYfZaZcYki #
YfZaaZaZkich
YaYaZeaakid
aeaWdcZVkids
YaabadaZkids #
XdYbZXgakids $
WYXVmXZgkiem
YaZXfaXdkiem #
ZaZWjZZbkiem $
ZaaZfZZZkiem dai
VXfaaebYkien
YYYaaagZkieu
hYZbaZXakilo
WhXaZdbYkim
aWYZaegXkinh
ZXZbaYiYkitc*
aXZbaYiXkitchen
ZeZZadXZkitt*
ceaaaYXakitty
ZZZaaaeakiều
ZaZXhYYckiệm
YZZaaZeakiện
geWYaeVWkm
hYZaaZYZkm .
jYZaaYYZknee
efYZXcZWko
YYaaaZgYkoi
bYZZZYiZkowa*
hgYZZYXWktx
iYZaaZYYktx $
ddbbXYYZky
YXfXZYdeky #
kUWYZccYky $
XaZfaZYcky han
iZZbaZXYky tuc
YZYaaagZky yeu
aZaaaZcZkéo
ZZgaaZZZkì
bYZaaZeYkính
ebWZadaYký
bYZaabbakế
ZeZaaaZakịch
bYcdZYYbkỳ
XeZaaZbZkỷ
YedaZXbZkỹ
iXYaaYaZl
hYYabZWal #
fZZaaZYZl $
ZZcWVcdela
cUVZYefdla $
dXeaacWYla @giving money
ZXZbZXahla @wages and income
YZaaZfbZlabo*
cfZaaYWalac
XcaaaZcZlach
YcaaaZcZlach @household things
XcaaaZcZlach tray
aeeaZWZYlad
adebZXXYlad $
YWYZZckXlady
ZaaaacaZlady @giving money
ZRfaVTcplai
aWcfZXfWlai #
XVcYYWejlai $
aaaaXbYflai duoc
ZZYZZaXilai gui
iZZbaZWYlai mai
gZYYaZUglai ngan
ZaZZXbZhlai so
ZaZaYaYhlai tiet
ZaYXaaahlai trai
aZiZZYZXlai xe
aWbXbejTlam
cWXZZefYlam $
fYaaaYZalam @meals and snacks
VZXbbZmWlam them
chdXWUgVlan
bXcaaYeYlan #
jWfZZYXYlan $
iXYaZXfWland*
YYaaaagYlanded
hZZaZYcYlandlord
WcXZZccelane
gWXZahYYlang
fYZabZXalang $
aWXbbYmXlanh
dXZaaacZlanh #
eXXaaZfXlanh $
YZZbbZeZlanh cho
WaZaaZiZlanh luong
YYZabZgZlanh tien
eYZabZeXlao
dYXaaYfZlap
XZZbaYgalap may
kWcZXXaZlapt*
kWbZXXbZlaptop
gYXZZZcalaptop $
kYWbYYXblaptop cho
YiYaaZYZlase*
YhZaaZYZlaser
YhZaaZYZlaser tag
ebXZYXaelast
YfaaaaXZlat
ZeZaaaYZlat #
fWYaZXddlate
gdWYYVaelau
jXZaaZYZlau $
ecYZYYXelaun*
gYaZaZaYlaundromat
YXZbaZiZlawn
cTcYYUlclay
ZXYabYhZlay #
XWVZZXlelay $
YaaaaYealay cong
dXZaaZdYlb
YafXXgbVle
XYXZageYle #
YWiaaYaZle phi
ZgYaZYbYleag*
YgYaZYcZleague
YXgaaYcZlear*
WcYaZYcfleas*
XYZaZYdglease
XWYaYhfZleav*
YYZaZYhZleaves
ZXZbZhXaleaving
ZYabafYaleaving do
gZaaaZYZlecc*
gZaaaZYZleccy
gWYaZWiXleft
YZabZYgaleft $
YYabaYjYleft me
hYZaaYYalegg*
hYZaaYYaleggings
cXZaaYhYlemo*
cUdYZcgVlen
YeYaZZcaleng*
peSbRVgWlength 0
gcbXXZcXlength 1
bbbXYadalength 2
XbaXadcblength 3
YaXaZcbelength 4
hZZaaYYZlent
haZaaYYZlent tom
eYaaaaYaleo
eZZaaaZaleo $
XUjaZWiYless*
XVgaZXiZlesson
YYeaaYdalesson $
XWhaZYdZlessons
ZacaaZcZlessons $
XXlaaZXZleve*
XXlaaZYZlevel
WYlaaZXZlevel #
XWZaahcZli
XWZaZhbZli xi
cYYaaYgYlibr*
cYXbaYgYlibrary
aagYZaZZlice*
ZagYZaZZlicence
aZfZZaZZlicence $
XdZZaZgXlich
ZeZaaaZZlich da
jYZaaZXYlidl
jYZaaZXYlidl $
deXYZXdYlien
gYZaaZYalien $
XfZZaZdZlien quan
eZWaaXgYlieu
bdZaZYbZlife
WWeXdhbWlife*
YYgZZYeYlifeguard
bdZaYYbalift
hbXYYfWXligh*
iYZZaYYZlight
hZZZaZYZlight @bills phone and internet
fZZZaZYZlight bill
eZaaaZYalike
eXYaZYfYlind*
gXZaadYYlinh
gWWZZedXlit
eWXZZfdYlit $
eXYZaYeZlitr*
fXYaaYdZlitres
eYYaaYdZlitres $
VUfYXhcblitt*
YWWaYheclittle
YYZaaWkZlive
XYZaaZiYlive*
XYZaaZiZlivery
aaZaaZdZliên
cZXaaYeZliệu
bcWYYfdWlo
dWWYYdjYload
iYZaaZYZloaf
kXXZaXbZloc
lYYaaYWaloc $
VdZaZYaglock
XcZaZYgZlock*
XZaaaYWklodg*
YZaabYXhlodger
YZZaaZiXlogo
XXWZZYgiloi
ZYYZaZjZloi $
bbXaaYgXlol
daYaaYcZlol .
ffZXhUXWlon
beXaZYcZlon #
fcbaZXWZlon $
faUXfXYelong
fYaaZcWZlong $
cZZaZZeZlong xuyen
fYZbaYcYlook*
ZUlaYUhWlop
VXfabYgYlop #
ZZcaaZcalop @hobbies and garden
XYgaZYeZlop ve
WmYaXbYYlost
YhZbaYYalost $
YjZaYYYZlost .
afYaZXcYlot
WiXYYdcXlott*
YhYZZYeYlottery
ZXaaaZgZlottery .
dYZZaYeZlove*
XfYaZfXZlu
dWWZaXjYlua
YZZaaafZlua #
YZhbaYYaluan
dWXaZagZluc
dXYaaZdZluc #
kTYZZWhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXZalunch .
gYZabaWalunch on
gYaaaZXalunch was
gYZaaZXalunch with
dXYaZYfZlunches
hYXbbZbXlung
dZYaaabZlung $
ZiXaZWdXluon
cgZaaYXaluon $
eZWZaalSluon*
eYWZaalSluong
WcYYZdkTluong $
XZZbaagZluong bao
XZaaaafYluong cty
XZaaaYgYluong cung
iaaaaYWYluong giup
nYaZZZTYluong kho
jaaaaaUYluong nhan
WZaaaaiXluong t
UaZZaYnWluong thang
WZZaaZhYluong thu
XZZaaagZluong thuc
WZaaaZhZluong tuan
XZZaaaiYluong ve
fdZaaYWZluot
dXZaafWZlut
cYZaagXalut $
YZkaZYXZluye*
YZkaaYXZluyen
ZZgaaZXZluyện
ZaeaaZYaluận
dbhYYTdWly
WdfaaYYaly #
cddYYWcXly $
jWZaaaWaly @drinks
jWZaaaValy ca
YadbaZaaly hoa
YXaaaagYlyft
bVbZXcbelà
cVbZbafWlàm
cZZaaZbZlá
YYgZZYeXlái
YYbZacdZlâm
cYXcXYVjlãi
XZZaaZhYlãnh
cZaaaaZalèo
cdZaaZXalê
bYcZaYfYlên
YYZaacdZlì
ZYYaadcZlít
cZaaaZZalòng
dYaaaZbalô
YcZaaZeZlông
ZYZabZfZlúa
cYZaaadZlúc
bcdZZWbYlý
cZaaaabYlưng
fYaaaZYalươn
caXZZajUlương
ccZaaZYalượt
Ybaaaabalạch
cXeaZXdZlại
ZaaaaadZlạng
cXZaaZcalạnh
ZdaaaaYZlạt
bWbZYWhclấy
dbdaZZWYlần
bXZaaYZelầu
YeaaaaZalẩu
dZZaaZdZlắp
YgZaaZaZlặn
XZYaagcZlễ
ZYfaaZYalệ
YcaaaadYlịch
dZaaaZZalọc
fZZaaYYalốc
XfbbaZYalớn
VYhaZXfZlớp
YaaaaaZelời
dYZZdZaZlợn
aaaaaZcZlụa
jWbYZYcXm
iXbZZYaYm #
eccYXdWWma
eXZbZgVama $
cXeaZYbZmac
jYYZaZYamacb*
jYXZaZYamacbook
jYYZaZYamacbook $
fZYaaaYamacbook m
eZXYYXdfmach*
dbYZZYgXmachine
WcZaaZhYmachine $
ZXZaaYiYmade
XYZaaZiZmade $
ecXZZcaWmai
fYZbaeVYmai nha
YZZaaYhZmake*
YYZaaZhZmakeup
decXXcaWmam
dbYaZdXZmam $
XYYZYjaamama
YZZZZhYamama $
eYZZZdYZmama*
fZXZYddXman
gXYZfYaXmang
bYZaaZdamang*
bYZaaZdamango
XaYaYeeZmara*
XbXZZeeZmarathon
ZXZaZedamarathon $
dYXZZYfbmarc*
cXYZZYfbmarch
gZZabaWamarch #
XZZaaaiXmarch $
cXYaZYiXmark*
cYZaZYgYmarket
YZXaaZhZmarking
eXZaZYeZmart
fXZaZYdZmart $
YZibbYYYmast*
bgVYXaVjmat
hdXZYcTbmat $
XZZbaaXgmat bang
ZdWZYYdematc*
ZcXaYYdematch
YdYaaZeZmatch fee
YeaaaYcYmate
XXkaZXbZmath*
XXkaZXbZmaths
YhZaaYXZmati*
YiZaaYYZmatinee
dXYZZXhZmatt*
ZZZaaZYgmatu*
ZaZaaZYgmatured
cWlZZXbXmau
eYhZZYXZmau $
ZdcWbeeSmay
bXabaYgXmay #
XfWZegXXmay $
XZZaaYgZmay ao
hcYbYYXamay bay
XdXbagXamay dua
WeiZZXYZmay tinh
YYZeaYXgmbb
YZZeaZYfmbb $
YYZaaYiZmc
YbXWTghdme
ZYYVTgffme $
dcaYWZcbme .
XXZaaWoYme @giving money
bZaaaYeXme @refunds and paybacks
ZZabaYfZme a
bZaaaYeXme back
VYZbYVqZme cho
YZaaZXjYme chuyen
fgYbaXVZme con
YZabaYgYme for
deYZZdVZmeal
gYZaaZYZmeal deal
hWXZYfbYmedi*
fXYaZfWZmedicine
jXYbaYYZmeij*
iXYbaYYameiji
gXYaYcaZmen
XcXZYdgYmeo
YYZaaagZmerc*
YYZaaagZmerch
eYZZeZYZmerr*
eZZaaZYamerries
dZZaaZZamerries size
fYaaaZZZmet
fZaaaZYamete*
eZaaaZYameter
dZaaaaZameter $
mWYaaZXZmetr*
kWZaaZXZmetro
jSUYYeddmi
iWWYZVdfmi $
fZaaaYXami goi
iYYaaZXami ly
hYZaaYXami quang
aYYaagaZmi tom
cZZaZZdZmidn*
cZZaZZdZmidnight
hcYaaYWZmien
hWYaaZdZmien*
hWYaaZcZmieng
gXZabZXamieng $
eZZaaaYamieng dan
bXYaaZhYmile*
dYZaaZcZmiles
YZYabZhYmilestone
YZYaaZhYmilestone #
gWXZaYgYmilk
jYZaaaWZmilk $
cXaaaZdZmin
hYZaaaXZminc*
hYZaaaYZmince
gYZaaaYZmince $
gdYZYgUXmine
dXZaaeXZmine $
iYZaaZXZmine @asking
dcTYYheVminh
beXYZeaXminh $
cYaaaeWZminh @giving money
gXaaaZWaminh @meals and snacks
gXaaaaWaminh an
XbYZZYhamini
XcYaaZgZminu*
YZZabZhYmiss
XdZaZdbYmiss*
eXZaaacZmiếng
cTcgWdcWmo
YZYfZXgZmo $
dYXaaYeamo @groceries
bYYaaYfamo rau
fZYbaZYamo ruot
cYYaaZYgmobi*
cYYaaZYgmobile
ZWeZZecYmoc
YYkZaZYZmodu*
YYkZaZYZmodule
YccaVZdbmoi
ZffZYXaXmoi $
YZWaaZgdmoi @giving money
dXXbbZdamoi @groceries
YYZbaZgZmoi @receiving money
XZcdZYcZmoi @times and dates
XYYaaZedmoi dong
ffWZaWfUmoi dua
fYZaaZaZmoi dung
ZXYbbedYmoi nguoi
WhYeYYWdmoi thang
bVWYediVmom
XYZbZjYamom $
YYaaaYgYmom .
YZabaWiYmom gave
YaZaZXjZmom sent
cXYbZhXZmoms
dWfZZXdXmon
YZgbaZYZmon $
aRYWbedgmone*
aRZWbfeemoney
ZXXZYXfimoney $
XXfbZfaXmoney for
eXZaaYbZmong
cYedSdYbmont*
cZdcTdZZmonth
dXcZaYfWmonth $
bZdcUfVbmonth .
YYbcXdbbmonthly
XbeeYYdWmonthly $
eVdYYbZdmonths
cXeZZXYdmonths $
dZZaYfXZmore
cWYaZYiYmorn*
dXZaaYgYmorning
YYZaaZgZmorning $
iZaaZZYYmort*
jZaaZZYYmortgage
jZZaZZYYmortgage $
ZZZZZgZamosq*
ZZZZZgZamosque
bcbYXbgVmot
cZaaaaZamot @household things
dYZaaaaZmot @times and dates
YYYbagZamoth*
YZZaafZamother
ZaZXdcdWmove
XiZaaYXZmovi*
YgaaaYYamovie
YfaaaaYamovie tickets
dYZaaZbZmowe*
ZYZaaaeamowed
WVYZYcifmr
YWYZZXrXmrs
XYYaaYlYmu
cZbgeaVSmua
bdVlYWYYmua #
XYZZaZiZmua ao
XdfZaYWamua cap
eYYfaZXZmua chung
ZaZgZaZYmua co
gYZaaZXamua con
lZYYZYZamua dat
lZXXbYXbmua iphone
XYdZaYgZmua lai
hZZaaYXamua o
jZXZaYYamua sua
jYXYaYYbmua thuoc
dZYfZYYZmua trai
WYYZiXfZmua xe
ZfedabVTmuc
hYZaaYXamuc $
XWcaYjYZmuc @giving money
ZYZfdYZZmuc @savings and investments
XXcZYiYZmuc cho
YhaaaYWamuc huong
iXaZaYZZmuc thiet
YXZbafZamug
lXYaaXZYmui
jYYaaZXZmui #
eZZaZYbZmui $
YVYZYifYmum
XXYaYieZmum $
ZZaaaZdZmum paid
aYYbZfYamums
WVXaYmdZmung
YYZaakWamung cuoi
XXYaaYkZmung tuoi
hXZaaYaZmuoi
fZZaaZYamuoi $
gWVZZUehmuon
lYYbbWZWmuon $
hYYaaYZZmuon*
hXYaaYaZmuong
eaZaaZYamuong $
XgdaZZXZmuse*
XgeaZYXZmuseum
ZgYaaZYZmuseum $
baaaaaZamuối
dYZaaaaamuống
ZZaYbdZbmy
eYaaaZbZmy $
XXZaZZchmy @car fuel and parts
hYZbaZXamy @electronics
ZaeYWkYWmy @family
dXZaYcdYmy @friends and flatmates
XYYZZdddmy @people and firms that pay
jXZaaZaXmy @rent and housing
ZZYccYeXmy @savings and investments
XYaYZeaemy @school and books
ceaaaZXYmy @times and dates
XZZagZeXmy @wages and income
YfZaZYcZmy @weather and sport results
dZZZZacYmy account
YYaaaZfZmy bike
ecYZZYaYmy bit
YZXaahZamy brother
YYZbaYiZmy cut
fXdaZaXZmy daughter
YYZZaZedmy old
bccXecYVmy own
gfXZZYXYmy part
XZaaaZhYmy paycheck
hYZbaZXamy phone
jXZaaZZYmy room
acZYYagYmy share
YZZbYgaamy sister
YXgbaYbZmy son
bbfcYYYYmyse*
bbfdYYYYmyself
dYdaaXZamà
ZYgaaZaZmàu
bYZaaeXamá
gZabaZXZmái
dabZcWeWmáy
YbZaZbdZmèo
hWXYZdYdmì
dcYZZbdXmình
bdYYacaZmùa
fZZaaYaZmũi
YZaaaaeZmưa
YaYZaZddmướn
jYZbbYXYmượn
hZZaaaXYmạng
eeYZZdVXmất
YdXaZeZZmấy
YZbaaacamẫu
edYaaZWamắm
gYaaaYXZmắt
WdYaaZYhmặt
abWZWggWmẹ
dZaaaZZamệ
XZZaabfamổ
ceWZZWcamỗi
dbbZYXdYmột
eYYZaZbamớ
ZVdYYcbdmới
daZaaaYamỡ
aedaZcVXmục
XWYaZicZmừng
cYZaaZcamực
aYYdaZeYmỹ
hfdXVaYVn
WegaZYaYn #
dYZaaZbZn @refunds and paybacks
gbYaaZWan a
dYZaaZcZn back
bceYdaVWna
YdeYebUXna $
YeaaaaYanach*
YfaaaaYanachos
XhYaaYZanail
YYaaaZeanail*
ZYaaaZeanails
eZbYVbbcnam
dZYaaacYnam #
fWWYYdbcnam $
gZYcZZYZnam .
eYXaaWiXnam @loans and debts
UZZbaYjZnam tra
kZYaaYXXnam vay
cXYaagWanam vien
dUfYYceVnang
hUfaZYZYnang $
cZaaaaZananh
cZaaaaZananh $
iaZaaYWZnann*
iaZaaYWZnanny
iaZaaZVZnanny salary
ikUeXUVXnap
nXXYaZXZnap #
iZXgYWWZnap $
XiZZaaYanap game
YfaZaaYanap lien
fYaaaaXanap them
hXZaaYaZnapp*
iYZaaYYanappies
fYZaaZZanappies $
YXXZafiWnau
ZZaaaXfZnau @gifts and occasions
aWaYbYhbnay
cXXabZiXnay #
bTeWeVianay $
deWYeXaYnay .
ZZaaaadZnay chay
XXZabZianay chia
YZaaaadanay dc
YZZaaahXnay duoc
gXaaaaWanay minh
ZYcaaZcand
YZZaaZgYne
YZaaaZgYne .
naXZYXXYnece*
maYZYXWZnecessities
lYYZZYYZnecessities .
cXgaZYbYneed*
WUXaYefgneig*
YXZaZXgeneighbour
XWYaZaffneighbours
ZYaaaZdaneighbours #
lXXZaYZYnem
jYXZaZaYnem #
hXabbZXZnep
idWYZYcWnet
YdZZaacZnet $
dXZZaZeYnet .
YkYaaZYYnetf*
YkYaaZXYnetflix
YgZaaaYZnetflix $
jYSVfeXZnew
iYZaaYXanew @clothes and shoes
WXYbafdZnew @electronics
eZZaaZYanew @medicine and doctors
dZZagZWYnew @rent and housing
cZZaaZcZnewa*
cZZaaZcZnewark
XVYafdeXnext
ZWZbadfZnext door
bgYaaYbXng
YYjbbYYXnga
fgYZZXXZngam
cVZdbWYgngan
YacaaZdZngan $
cYXfbYShngan hang
baaYXadcngay
aacYYVcengay $
UdlYYdWXnghe
ZXYeZfbYnghe*
XYZeZYgYnghen
XZZeZYgZnghen .
ZZaaafXZngheo
WXYaaegYnghi
cZadYbcWnghi*
cZYaaZeZnghiem
cbbdZWbXnghiep
bcddZXXYnghiep $
aaaaaacanghiệm
cYZcaZbZnghiệp
YaeaaZaZnghề
gWXaZfYYngo
aUdYXfZdngoa*
aUeYWeadngoai
YYYaacdangoai $
fZaaaYZangon
eXZaaXbangot
aYZaaYecngoài
bYeaZaZZngoại
eeWYZfXXngu
eYYaZYeZngua
iZZaaZWZngua dai
XeYXYbbfnguo*
XeYXYbbfnguoi
YfYbbZaYnguoi #
cbUYZbdcnguoi $
afWYZcWenguoi .
ZZaaagXZnguoi ngheo
VZZbbXcgnguoi ta
fWWgXbcWnguy*
fXXgYXeXnguyen
cZZaaZdZnguyên
caaZYabangày
bYYcbYYengân
XeYZZacbngười
eYaaaZYangọt
dYZaaeXZngủ
aZZaaZcangừa
fXUYbZdcnha
ZYZaaZhZnha #
jUaYdZUfnha $
iaVcdabSnha .
YZaaaYfanha bac
VZaaaZhYnha chi
cZZaaWgXnha cho
WWYaadjYnha co
WdaaaXgYnha hang
WYZbagdXnha moi
jYXaZZXbnha thang
dYaaaYdYnha tro
VhfZZXbXnhac
dTZWabednhan
TZYZaZhfnhan $
lZZaaWXZnhan cuoi
YaZaaaadnhan du
oYaaaYWUnhan hang
WaZaaajXnhan luong
WZYbaZbgnhan tien
jaaaaZUYnhan vien
fVXWebadnhap
kZXbbaXVnhap $
UdgYYeeTnhat
XhXaaWgYnhat $
YYXaaZkXnhat duoc
ZZeaaaYanhat n
YlYaaXZYnhau
eeZaaYWanhay
bfgXXaZXnhe
dhdYYXWYnhe .
dXXZZcdZnhi
cZYaaZdZnhi $
cXYaZfaYnhie*
aYbYYgdVnho
gYZaabWanho $
gYaaaZYanho mat
fZZaaZYZnho rang
eVaYeWfXnhom
YYYaaZjXnhua*
YYYaaZiXnhuan
YYZaaZiXnhuan but
ZZYaaZfYnhuận
eYVYcYecnhà
cZZZbdYYnhân
aaaaaacYnhãn
bdbYYaZYnhé
dXYZdYdZnhóm
XedaaYaYnhạc
cdZaaZXanhảy
bdZaaZZZnhất
hZZaaXYZnhẫn
aYWZZXhenhận
eWXYdabbnhập
WbeZZccXnhật
ZfZaaYaZnhậu
ZZYaaagYnhặt
badaZdVZnhỏ
YZZbbYfZnhờ
dXdZYXfXni
ZYZZaYhZni $
UjUYXVfinigh*
UkVZYWdenight
WgYaZYYenight $
YaaaaZfZnight .
YYZabafYnight shift
XbWZYYfgnights
WcXZZYchnights $
bdZZZZZanights .
eeYbZZXanit
fcTXXcfYno
YcXYYcecno #
dWXaZdgXno $
YXZbbZgano dua
jZZaaZVYno nam
XafYXdfWnoi
aeXZZdZZnoi $
eWfZZXcYnon
cYYaaZfYnong
YaaaaZeZnong $
gXZabaYZnood*
gXZabZYZnoodles
YZaaaZgZnoon
iWbfWbUZnop
ZYdZaYXgnop $
nZYabXXWnop tien
ZfYZaXXenort*
dZeXWbcYnot
aYYaaXjYnot $
dWdaZdYZnot play
eXZZYbeXnote
YeZaZcbYnoth*
YeZaabaYnothing
YeZaacZZnothing .
cgcYXXWdnove*
ibYZeXZVnow
cYZaaZfXnow $
eYZaeYZZnow .
eZaaaaZYnow was
XYYaYgdZnu
fdcYYVeWnua
gZZaaZXanua @health and units
ZZYbaZhYnua @times and dates
kXZabYWanua can
iYZaaYXanua ky
ZZYbaZgYnua thang
beYZZdXYnumb*
ceYZZdYYnumber
ceYZZdYYnumber #
icaYZVcXnuoc
cgdZZZVWnuoc $
fYaaaZaZnuoc .
fYZaaaYanuoc leo
lVZabYWbnuoc mam
eXZaaXbanuoc ngot
XYYZfebYnuoi
deYZZXZZnuon*
deYZZXaZnuong
beaaaZXanuong $
WXYaZedcnurs*
bYcacVdanày
XdZbaYbanó
bZaaaZcYnóng
YdbbYWadnăm
gbXZZXdYnước
bcZaaZZanướng
ggWdYVYYnạp
ZZZZaebYnấu
cYbaaeWZnằm
gWZbaZZanẵng
dZaaaZYanếp
gZZaaZXZnệm
bYYaaXhYnốt
bXeaZbYZnội
fYbdYaWZnộp
eYYaaYeXnợ
cYbZaXeZnửa
YZZaZddanữ
beaaaZYZnữa
geaXXcbUo
bdYaaYdXo #
bZYaaYeYo @meals and snacks
cgYZbXXao @places
bYZaaZdao @shops and brands
bZYaaYeZo banh
hYZaaYXao cho
dgYaaXZYoc
bfYaaXaZoc $
fYYZYXZfocto*
fXYZYXZgoctober
dYZaaZXdoctober $
bcYdaZZYof
defXYWbVof #
cfZZZZWZof @alcohol and going out
eiYZYaVZof @family
gWYdZYbZof @groceries
fXYaaZdYof @times and dates
XYYYZfbeof @wishing and planning
ZZZYgZbZof my
cZaeaaYZof that
cdXZXahVof the
WXYYZgbfof them
eiYZXaVZof us
afXZXceWoff
ZdZaZYdZoff $
YaZaZZgZoff the
YZZaaiXZoffe*
YYZaaiXZoffering
fVXZYdgWoffi*
gVYZZcfWoffice
fXYZZebXoffice $
iYaaaYWZoffice chair
nXZaaYVYoil
eZaaaZYZoil #
jXZbaZXZoil $
cZXYXVlbold
ZYabaYfYold @friends and flatmates
hYaaaZWaold ones
eXZaadYZoliv*
eWXaZiYYom
abfVTZgcon
gaXaZXdXon #
YXhaaZZaon @buying
YXjaaZYZon @school and books
accYXebWon @times and dates
XcYaZYiYon a
YXgaaZZaon books
cZYaaYfYon call
gYZabaWZon march
bgbZYXVeon my
YeYaZfXZon sunday
baZYVZdeon the
XeZaaYeYon top
afXaZZYconce
cdRccacYone
cXZfZYcZone $
ZbZaZXceone .
cbZaeXaXone @times and dates
afaaaaWaone at
YcaadYaZone day
iXZaZdWZones
fYZaaZaaones .
YXeVfdeUong
dYYaagWaong $
YYjZaYXaong @groceries
eYZbZeWaong ba
YYjaaYXaong nghe
gXYaZZcYonio*
gXYaaZcYonions
cYZaaadZonions $
XWjZZXgXonli*
XWjZZXfXonline
ZZjaaYXZonline $
ZdXZYWkXonly
YYZaZYjZonly $
ebYYZYeXop
YeXZZYgYopen
XfYZZcbYoper*
YgZaaZYZopera
XWYaafgYorde*
YWYZafdYorder
YYdaZYeZorga*
bXXaZZZiot
cYYaZZZfot $
eYYZXfWdothe*
eZYYYeWdother
gVYZdcaXour
WbSUfcajout
YZWXgVZjout $
aeaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
dUYZYfadout of
afaaaaWaout show
XeZaZXfYout the
YcZZfZaYout to
YXZaZbgZouts*
YXZaZbfZoutside
YYaaZbdaoutside the
ZYYaZYedover
cZZaaZYdover the
YXZaaZjYover*
YYYaaZhZovertime
YYZaaagZovertime $
cbcXecYVown
dYZaaZcZoyst*
eYaaaaYaoyster
YcYZaYXip
fcYaaZXZpack
fcYaaZYZpack $
hZXZZXfXpack*
jZZaaaXXpackage
iZZaaaXYpackage $
cbZZaZaZpacks
XXeaaZdZpage*
YXeaaZeZpages
YXeaaZdZpages $
caYWWXffpaid
bWYZZWfhpaid $
WXfZZefVpaid .
VfZbaYgWpaid for
YZYaaYgcpaid her
fYabaZZZpaid it
XYZZaVkdpaid me
ZZZZZZbfpaid out
hZaaaZYWpaid rent
cXXaZceapaid the
gZaaaZXYpaid tom
XZZababepaid up
XiXZZcbYpain*
YdYaaYeZpainting
iWYZZYeYpair
ebZaaZXapair*
dbZaaZXapairs
gZZaaYXapana*
gZZaaYXapanadol
fXZaaZaapane*
hdYaaXWZpant*
iYZaaYXZpants
dXYaZYhYpape*
eXYaZYgZpaper
YXZaZZiapaper @weather and sport results
YXZaaZhZpaper round
gYZaaYYapara*
gYZaaYYaparacetamol
fZZaaZZaparacetamol $
XdZaaeYZpare*
YZabafYZparents
XdZaaXgYpark
aeYaZYWgpark*
beYaZYWfparking
aeZaaZYZparking $
eedYYWbWpart
efdZYXWYpart $
XYZbaaiYpart time
YcWYfebXpart*
cYZaZYdZparts
XeYZXedYparty
YeabYZcaparty $
glWYZXVYpass
giXZZYUZpass $
aVYZYeecpass*
YYZbafaapassed
ZZaaaZeZpate*
XeXYZgdXpatr*
YXdZaYYhpatt*
YXdaaYWhpattern
aUcXeTjbpay
XZeaaZdXpay #
WYXaaXqVpay $
ZaZbaZgXpay day
YYaaaafYpay for
ZZabaaeYpay from
XYYaaZmWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
gYcaaYaWpaym*
fYdaaYaXpayment
eZdaaZWYpayment $
XWYaaZchpayo*
XXZaaacfpayout
XXZaaafdpayout $
bYZaaYgYpays
dcZaaZXapeas
ZZZmYZYYpens*
ZZZmYYYXpension
YcWZYchYpeop*
YdWZYbhYpeople
ZeXZZYeZpeople $
YYaaaceZpeople .
XYYaZYlZper
XYYaaZkZper @health and units
XYYaaZkZper diem
beZZZZcXpers*
mWYaZXaYpetr*
nXZaZYWYpetrol
kYZaZZXYpetrol $
gZabaYYapetrol for
lXZaaXYZpha
ZbXYXdcephai
aYaaaYgYphai #
bdccWdZUphan
dYdeYYWZphan $
eYabbYbaphan em
cfYZZWcYphan minh
cYYaafYaphan t
ZXfbbZbZphap
cXeZaXcYphar*
dYYaaZdZpharmacy
gZZaaZXZpharmacy $
aXXaahbYphat
ZYYaaafaphat to
iZXXYXbdphe
gXaaaaWaphe #
mUaaaZVZphe $
XYYaaefYphep
dcmXYScUphi
YciZZWZYphi $
YafbaYYaphi cho
eZbZaZXZphi chung
mZYYZYWZphi gui
YZaaaaeZphi lop
XafbbbXZphi thang
XgeaaYWZphi thi
dWWhXXZfphie*
hYYaaYbYphien
XYXhYYZgphieu
ZZYfYZYephieu $
ffXZaXZYphim
deYZZYaZphim $
dZaaaaaZphiên
YZYdZZadphiếu
jcXaZVaYpho
hVaaaZaZpho $
gYZaaaXapho bo
fYaaaaXapho ga
cYYaaYeZphoi
fZSXXdYjphon*
mWYaaXYZphone
eYZaaZZaphone $
eYaZaaYaphone top
daTXXeYiphong
fcXYZWTkphong #
bfXZZVYgphong $
fWabaYcYphong gym
eYabaaWcphong t
aZabaYhVphong tro
VffYYVYgphot*
YYgaZYdYphoto
YYYbaZZhphotos
baZZXfgTphu
fZZaaZYaphu $
VYYbaYnXphu cap
XZXaafdYphu huynh
VYibaXeXphuc
cXXaZhZZphun*
bXYaZhZZphung
YfeZYcXXphuo*
bXfZacaYphuong
gYZaaYYaphys*
gZZbaYYaphysio
fZaaaZYaphysio for
ZYdaaZbZpháp
aYYaaebZphát
gaZZaYaZphê
bcgZZVdWphí
daWZZWbgphòng
bdZaaZZYphú
aXYaZcbcphải
aeYXYecXphần
gWZbaYbaphở
aXZaYegXphụ
XYfbaYcYphục
YWgaZYgYpian*
YWhaZYgYpiano
ZYfaZYbapiano lesson
agXYZXfYpick*
aYZZaZgZpicked
cYaZaZdZpicked up
WcYaZYjZpiec*
YYZbZYjZpiece
XdYaaYdapieces
gZZaaaYZpier*
gZZaaaYZpierogi
ccZaaYcYpill*
dZZaaaZapills
dZZaaaZapills #
fYXaaYdZpin
YgZbbYZZpint
YiYaaZWapint*
YiZaaZWapints
YhYaaZXapints $
XeYaZZdZpitc*
XfYaZYeZpitch
ZeYaaYdZpizz*
ZdYaaXdZpizza
gbYaYXcYplac*
gcYaYXcYplace
fXZaZXeZplace $
dYYfYZbYplan
dWXYYgfXplan*
hXZaaYaZplas*
hYZaaYYZplasters
eYaaaZZaplasters $
YXZaYkYaplat*
YYZaYkYaplate
XocYXaWXplay
cmXZYXXZplay .
XeYZXcgXplay*
YYZaZYjZplayed
eYYZYceXplea*
gYYZZdYZplease
fYYZZeYZplease .
ZhdZYaaVplus
YXfaaYeYplus $
YYZaZgdYpock*
YYZaZgdYpocket
YZZaaecYpocket money
YjZZaZXZpoke*
YfZaaZZapokemon
ZhZZaZXZpoker
hYYZZYcYpoli*
eYYaZYdZpolicy
fZZaaaYZpolish
gZZaaaYZpolish shop
ZWaaaYhbpony
XXZaaZiZpood*
XXZaaZiZpoodle
XXZaaYjZpoodle $
YbZaZZfZpool
XhaaaZYZpopc*
XiZaaYYZpopcorn
YgaaaYYZpopcorn $
XZYaZXgeport*
YYZalYXZpot
bfZaaZXZpota*
ZeZabZXapotatoes
fcXYXbdXpoun*
gXZZZcbYpounds
gYZaaZYapowd*
gYZabZXapowder
eZZaaZYapowder $
hXZZaYbZpowe*
hXZZaYbZpower
ZZZaaZeZppl
YZgaaZYZprax*
ZZgaaZYZpraxis
YZgaaZYZpraxis @school and books
deXeYYZXprem*
ceWfYXaXpremium
dZZZaZeZprep*
hUdZYiUYpres*
iYZaaXYZprescription
gYZaaYYaprescription $
XXZbakXapresent
YYZbagXapresent for
eZZaaZYapressure
dZZaaaZapressure pills
bdbaZXbZpric*
bccaZXbYprice
fWeZYXdYprin*
eXXZZYfaprints
hYYZaZaaprints $
YXYaZYlYpriv*
YYYaaZjZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYhZaYdYproj*
XYiZZZcZproject
cYYaZYgZproo*
kZXZZdWYprop*
cbZaZcXaproper
YdZYhZYZps
YdZYhZYZps #
YcYaYYiZpub
cYZaaZeXpubl*
YZaaaagXpublisher
iXZaZYaYpump
fZZaaZXZpump #
WYZbaZjZpump*
cWabgdXWput
aaTehgRaput $
YYZaYahaput a
ccYYdaaXput in
cXfYXeXZput the
bWYZZYfdq
bWYZZZfdq #
ciYWWjYUqua
bXZabgXaqua #
ZbXaaVjZqua $
YYZZahYbqua @giving money
XYYabjXaqua cho
YYZbZhYbqua cuoi
bhYZZbWZqua muc
XcYdWYecquan
bWZbaWedquan #
UfdeZWdWquan $
kZcaZYVYquan*
kYcaaYUZquang
hWZabaXaquang #
dZZaaZZaquang ech
eaXYXWdfquar*
bWZaYYfcquarter
eYYZZYbcquarterly
ccYZZYYequarters
gYYaaZaaquat
ieXaZWYYquay
jVaaaZXaquay $
gXXaZeYYque
fWeZZXbZquen
hZXaaZYaquen mua
XfYZZdaZquid
YgabZYZaquil*
YgabZYZaquilt
XXYZZfgYquin*
XegZZYZYquoc
XTUiheYZquy
eXXXZXffquy #
YaZdZZeYquy $
YZXaZiYaquy @benefits and allowances
YZYZZiYaquy khuyen
ZZaaafXZquy vi
aThXXeXfquye*
bUiYYeTfquyen
dXhZaXYZquyen $
ZZYaagZaquyen gop
XZYaadgYquyet
YaZaaXhYquyet toan
ZaZaadZaquyên
ZaZaaZeZquyết
dXdZZXXequyền
ZYfabZZaquyển
YZaaaeaaquà
bcZaadWZquá
aXZaaZgZquán
eYcaZZYaquên
cYYYZZecquý
eZZaaZYaquả
fZYaaaaYquản
eZaaaZYaquảng
aZZaaZeZquầy
eXaaaaYaquẩy
ZYabaXdcquận
YceaZZZZquốc
WYWhfdXYquỹ
dUbWhUebr
fWWXiVccr $
djWZZWcWra
eZaaaaXara @shops and brands
hXaabZWara cho
dXYaaZgXrac
fYZaaaYarac $
XiYZYdYZraff*
XiYZYeXZraffle
eXYaZYfZrain
YWYaiYeZrain*
eVWYZgdYram
bYZaagXYram $
ceZaaZXZrame*
ceZaaZXZramen
iXZaaYaZran
pdWZZWVXrang
fdXZZXbZrang $
YYYaaZjZrate
YYZaaZiZrate $
kWXZaXcZrau
gXYZaZbarau $
hXYaaYZZrau muong
ZadZZXfXre
YYZaaYiZread
dXeaZXcYread*
dYeaZXcYreading
bUhXXVdgrece*
cWWYZYfhreceived
XZYaaZedreceived $
YYZaaahYreceived .
jZZaaaWXreceived package
YYkaZYYZrecert
YYkaZYYZrecert $
kYYZZZYZrech*
jYYZZZZZrecharge
XcdaZYbYreco*
XYYZZkaZred
ZdeaZYYaref
XXeZaYiXrefe*
YYkaZZYZrefr*
YYkaZZYZrefresher
YZiZZZYZrefresher $
WaYZaYkYrefu*
WbYaaYjYrefund
XXYabaiZrefund $
YYaZbYgarefund for
WXgZZXhYregi*
dXYZgYbYregu*
XYZaZZkYremo*
YYZaZZjYremoval
ceXZZYcZrene*
lcVYWUQnrent
oWXZYWUgrent $
eXabZYWerent for
UYabaZWmrent from
WaZaaaYgrent received
adWYXWblrent*
aeWYXWeerental
bhYbaZXXrental $
XYabZZYkrented
YYabZZZhrented out
aYabaZWgrents
deYaZYaZreso*
YZYaZZcerest
XXZaaYkZrest*
WYZbaYiarestaurant
cWfZZXeYrevi*
mWYaaZWZrice
gYZaaYYarice for
YfXaaYeZridi*
YgXaZYeZriding
bYXaaZfYrien*
bYXaaYgYrieng
gZZaaYYZrieu
YfYZZXeZring
bZYaaZdZriêng
eZaaaZYZriêu
dYYaaZdZro
WgXZaYfZrobu*
XhZabZYZrobux
YgZaaZYarobux $
cTbdWZceroi
ZYYaaafaroi #
bWYfYWddroi .
daaaaXdXroi @feelings and greetings
dbaaaXcXroi nha
gXabaZXZroll
eZZaaZYZrong
VWXYiheWroof
YYaagbYZroof .
YYZYfhXYroof fund
hhWYWUWgroom
WcZaaYccroom #
ekYaZXWWroom $
jZZaZZZWroom in
cYZaaZfYroom*
YYZaaZhZrooms
WeVXddhVroun*
WeVXddgWround
XfYaZXgZround $
ZYZbZgYaround for
YhYaaaYZrow
XYYaaZWnroya*
XXYaaZXmroyalties
YYXhgYXYrrsp
eWYZaYfZrua
aVWeYbiWrun
fXYaadZZrun $
YaaaaYfZrun .
cXYZZcfYrung
hXXaaZbZruoc
fYYZaZcZruoi
dYYaaZdZruot
gZYaaZXaruot thua
dZZaaYbZruss*
fYZaaZYZruốc
dYYaaZeYrác
eZaaaaXarán
lYZaaYVZrăng
ZZZaaadarơi
ZYZZaceZrằm
acdZaZYZrẻ
bXbcYaacrồi
ZZZaabeZrừng
eYZZaYdZrửa
eVXaaYgZs
eXYaZYeZs $
cdXZgXYXsa
deXaZXdXsac
YVlYYdbWsach
dZcaaYYasach $
YYcabYeZsach cu
YZgaaYZasach luyen
ZZeaaYaZsai
fYXZZXlUsala*
eXYZZXlUsalary
gYYZZYgWsalary $
YZZaaagYsalary credited
YaaaaafYsalary march
jbeYZYUYsale
iaeXaYUYsale #
YYZaaZjXsale*
YaaaaagWsalery
YaaaaahXsalery came
YYZaaZhZsales
XZZZaZjXsall*
XZZZaZiXsallary
XZaZaZiXsallary $
YYZYZZlYsalr*
XYZYZZlYsalry
XYZZaZkZsalry $
YaXZZdfYsam
YXZbaYhasams*
YXZbaYhasamsung
clVYYVZdsan
YiYaaaXYsan #
ciYaZZWYsan $
gXaaaZXZsand*
cVWZcbdasang
iXabaYXZsang #
cWeZZXfYsang $
ZYZbaWhasang .
WYZaaYegsang ban
YZaaaaeZsang duoc
XYZaaZhZsang gio
VcbceeVXsang muc
ZWWZYfedsang nay
ZaaZfZZYsang tiet
dXZaahXZsanh
YYZaZgbasant*
YYZaZgbasanta
YfZaaabXsao
YeaaaabXsao $
gWZaZdZYsap
aZdZYWiXsat
YYZaaafasat #
aYXaaaiZsat $
YZZaaaeasat .
ZXYbaafasat for
XabZaXjXsatu*
XbbZZXiXsaturday
YeWaaYgZsaturday $
daYXdScfsau
bYYaaZgXsau @insurance taxes and fees
XaZaaagYsau thue
gXaaaZXasaus*
gXaaaZXasausage
hYZYfZWXsave*
WWXclXWesavi*
WXXclXWesavings
YYZXhZZcsavings $
jYZaaZWasay
bXYZZdeYsays
cfdZZXWYscal*
cfYaaYYZscale
XeaaacYascar*
XeaaZcYascarf
eXfZWafUscho*
eXfZWZfVschool
XXfbZXfZschool $
XYgaaeXZschool fees
ceZaaZXZscoo*
gYabbZYZscooter
XgYZYXhYscra*
YgYZYXgYscre*
XbZaaYgZscreen
iYYbaZWascru*
iYYbaZWascrubs
ZiYZZYbYseas*
ahYaZZXZseason
XhZaaZXZseason pass
bdYaaaZaseason ticket
XfZaZYcZseat*
XgZbaYbZseats
ZeaaaaXaseats for
WifYXbaWseco*
WheYXbbWsecond
XgbaZcWZsecond hand
eeYaZXZZsee
XYYbajZasend
YYZaagYasend $
VTaWdiafsent
XYXZXigYsent $
XZYbbiXZsent home
YXYaaefYsep
ZXZaaYiZserv*
XYZaaahZservice
YZaaaagZservice $
YYYZZZjZsess*
YYZaaZhZsession
YZZaaafasessions
UcWYffeWset
WbYZZfcZset $
XYZaaYlYsett*
XYZaaYkYsettled
ZYeZZXfYsg
eXZaZfXZsham*
eXZaafXashampoo
ecUhTVfashar*
egYaWYfUshare
ddYWXZiWshare $
hZaZaaYXshare phong
YYZhXZXfshares
ZYafaaYashares of
WZZaYdiXshe
XXZbadfYshe @giving money
YYabbZfZshe @wages and income
YZaaaYeZshe gave
YYabbZfZshe paid
YYabaZZgshed
ZeXYWcebshel*
bYaZZYdbshell
ZYaaafXashelter
baYaZYgXshif*
cZYaaZgXshift
YYZaaZfashift $
ZYaaaadashift sunday
YYZabafYshift x
ZYaaaaeZshifts
bcYZZZeYship
eXWaZdeYshir*
bXYaadaZshirt
eYYabZbashirts
dgYaaYWZshoe
haXYZcZYshoe*
gaXYZcZYshoes
ecYZZcXZshoes $
YZaabYgashoes i
ZXZaaYiZshoo*
bYUWeafeshop
bbWYXdbdshop $
hWdZZWfVshop*
fXYaaYgWshopee
hZaaaYaWshopee $
gYdaZXXZshopping
dZbcbWcWshou*
babccXZXshould
babdcXaXshould be
dYZZZYeashoulder
WgXZaYgYshow
XfYaaZcYshow $
afaaaaWashow but
ZWZbaXhbshow dam
dWWaZfdZshow*
eXYaZfXashower
XfhYYWbXsi
WiXYZYfYside
YYZZaaiZside @work done for others
ZYaZZahaside gig
iXYaaZXasieu
gYZaaZXasieu am
YYYZZYlZsign*
YZZZZYjZsigning
kYYaaYXZsim
eZZaaaYasim #
abcXXfdVsinh
cXZbaYeasinh #
WaWaZgdZsinh nhat
YYYnYYYZsip
YYYlZYZZsip $
XhXaZdWZsis
XYfaXiXYsist*
YYfZXgYYsister
XYZaaZhZsitt*
YYZaaZhZsitting
eeWaZYaZsix
icVYYeYWsize
geWYYeaWsize #
fYZaaZXasize l
eZZaaaYasiêu
XfYYhYYZskat*
WlXaaYZZski
YgZaaaYaski pass
XlYZaXbYskin
YgZaaZYaskin $
ddXZZXdXslee*
YYZaaZhYsleeve
dYeZaYYaslid*
YiZZZYZZslim*
fWXZYfdYslip*
XXYaYffZslipped
ceZZZZZZsmal*
ceZZZZZZsmall
hYZbZYaYsnow
dbWVabYgso
feWZYWXeso #
hcVYeWcVso $
bcZaZXcZso thats
YZYYcYYhso tiet
hYYaaYZasock*
hYYaaYYasocks
gYZaaYYasocks $
XiYZYXeZsoft
YiZaaZXasoft play
fYYZZZdZsoft*
UaXaZWpZsold
YXZaaZgasold #
YXYaZYkasold $
ZXZaaZfasold a
YYZaaZiZsold my
XYaaaZgasold one
YeaaaZaZsold out
XYaaaZhZsold the
XhYZaXdYsom
XcYaZWkYsome
YcWZYdbdsome*
ZfZaaZZZsomebody
ZXZbaYcesomeone
TciZXVjXson
XXYbaYlason $
geVZZWVfsong
XYeaZeaYsons
gZYaaZXbsot
eZZaaZYasot mua
fYaaaZXasoup
XhZaaYbZspa
dYZaZYYgspac*
YYZaZYfespar*
YYZaZYfespare
cdXbZYcZspec*
aZZaaZeZspee*
dcfZZbUYspen*
ddeZYcUXspent
eafZZbWYspent $
aeYaZYdYspli*
aeYaZYdYsplit
YXYaZhcYspon*
YZabaXgYsponsor
YYZbaiXasponsored
WhXZZYXispot*
WgXZZYWispotify
YjYaaZYXspotify $
faaYYYXespri*
ZZbaZZYespring
YfYbaZdYsqua*
gYcZaXbYst
fZZabZYast #
gcZaZYYYstaf*
gcZaZYYYstaff
hYZbZZZYstaff @rent and housing
hYZbZZZYstaff room
dXfZYXfXstag*
dXfZYYdXstage
ZYZaaZgastal*
aXZaaZgastall
WaYZZgfYstan*
YcYaafXZstanding
UZhXXdZdstat*
XbYaafaZstation
YYhaaYaYstats
YYZaZYahstay
beXaZYdZstea*
XcYaaadZsteam
YeaaaaXasteam sale
dgWZZcWYstic*
efXaaYXZsticker
YZZZaZkWstip*
YZZZaZkWstipend
YZZZaZiYstipend $
XXYgYXbfstoc*
XYZaaYbgstock
ZZagYZYcstocks
YXZaZYdhstor*
dfXYYWbdstra*
aZYZZWaistre*
ffYaZYXZstri*
YZaYgYeYstuc*
YZaYfZdYstuck
dVaYeWbdstud*
XYZaZYchstudents
iZabaZXWstudio
gZabaaXXstudio $
gbZaaZXZstuf*
fcZaaZXZstuff
ddZXWbgVsu
fYYaaYcZsu #
eYYZZYfYsu $
iXZXXdfTsua
iZYaaXYasua #
hXfZaXWasua $
gZXZaYaasua @giving money
gYXZaYabsua cho
gZZabXYasua chua
eZaaaaYasua dau
fYYbaYfWsua lai
bYabaXeasua ong
mYZaaYVYsua xe
bXgaZWeXsuat
dYYaZYeZsuat $
ZgYZYYdYsub
YgZaZZbZsub $
YhYZZYcZsubs
YhYaZYcZsubs $
jYYZaZXZsuc
jZYZaZXasuc khoe
bXYaaZgZsuga*
jZYaaYZZsui
aXYaZedZsuit
ZZcaaZdZsumm*
ZYcaaZdZsummer
dXZaaaaasun
WcXZYfgXsund*
WbXZYfhXsunday
XXYaaeeZsunday $
jWaaaYXasuon
gYaaaYYasuon $
eYZaadZYsuon*
dYZaadZYsuong
eYZaadWasuong $
aXZaaYhZsupp*
dZZaaaZasupply
dZZaaaZasupply $
XcYaaZfZsurv*
aYdaaYcYsuất
cgeYZWaWsv
dhfYZWWWsv $
YffZZYWZswim*
YgfZZYWZswimming
YhYaaZYaswimming $
XcZaaZdaswit*
YcZaaZdaswitch
aYZaaZeasyru*
aYZaaZdasyrup
cXZaaZdZsàn
XXhZZcbYsách
cVXZZbfcsáng
YZZaaaeZsát
aZcaZXaesáu
bfYaaZXZsân
YefZaYXZsĩ
XdXaYZiYsơn
WeXaZYgZsư
cZZaabaZsương
fYaaaZYasườn
dZYaaZaasạch
YfaaaaXYsạn
dYZaaYZdsản
ZZZaaccYsếp
bZXZYeYdsố
dZZaaZZasốt
ZaXabYafsổ
YfZaaZaasớm
gZYaaYZZsủi
gZZZaZYasức
cbWZZdeWsửa
iWcZZbWZsữa
babWWaagt
cWVZaXggt #
dYYaagXYt $
dfYaaZXZt @giving money
fTcYYVdgta
bYZbaZfXta #
hYYZZWgXtabl*
XZZaZYiZtable
jYZaaYWZtablets
gYZaaZYatablets $
dXZaaXgYtac
YiZaaZYZtag
aUVXYefitai
hYYZZYWftai $
WZabaZgYtai @rent and housing
XYZZaZgdtai khoan
VZZbaYjYtai nha
YYZaaZhZtake
YYaaaYiZtake*
ZZZaaZgataki*
YZZaaZgatakings
ZZZaaZgatakings $
dYZbaYeXtalk
febYXXdVtam
aYeZZYdYtam $
eZYbaYbYtam ung
WcWYZgfXtan
YaaaaaeZtan #
aYZZaZfatan $
SaWYXlbetang
YeYaZYYgtang #
XdZaZXgZtang $
XZZbbYjYtang ca
idXZZYXZtank
YYiabaXYtao
WhiYXVeVtap
WjfZZXWYtap #
ZWiZZXfXtap $
ZZfbaYZatap .
XdYaZYhYtat
diXaZWaXtau
YcXaaZfZtaug*
YcXaaZgZtaught
jbVYYcdVtax
keYZaYWWtax $
XYZaaagatax .
XYYaaaiZtax refund
YYZaaafZtaxe*
YYZaaafZtaxes
leXZZXVYtaxi
mWXaaYXataxi $
iVXaZVjWtay
dYYaaZfXtay $
fXZbZWfatay cho
hUeYXebWte
hZYaaaYZte #
bYgZYYcZte $
gXYZYecXte .
bgZaaZWZtea
ZeaaaaXatea $
WXWaZgfZteac*
YZXbahXateacher
faaaaYWateam
XYZaagcZtemp*
ZZZaagYZtemple
WcfYXcdWten
XYZaZXVotena*
XZZaZYVntenant
YZabaZXftenant in
XdeZfWZXterm
YYfbbZaZterm $
XedZgXWYterm .
hYZaaaYYtesc*
hYZaaaYZtesco
gZZaaaYZtesco $
jWaZYXcYtest
jYZaZYXZtest $
afWYXfdWtet
bYZZZbgXtet $
XXmaaXXYtext*
YXmaaXXZtextbook
ZYgaaZYatextbook $
aYfXXfZath
ZXYbagaYth $
eXdaaXWeth .
YdgZZZYZthac
ZZgaaZYZthac si
eXcaaZYZthag
fbXZYWYfthai
gXZZaZbZthai $
VWdaYibYtham
hgWYZWUfthan
cVZbababthan*
dXZbbaZathang
dXcZYVedthang #
eaadbVWbthang $
aeccbXXXthang .
bZdaaWcathang cu
XYaaaafZthang luong
eVYcfVZcthang nay
gZZbaZcVthang thu
aUcZYfhWthanh
XYXaZgeZthanh $
aYZbbXiYthanh toan
cXZaadcXthank
bXZaadcYthank you
hYYbaYXathanks
adiYYcVXthao
cYadeWbVthat
eYZaaZcYthat @asking
ddZaZXcYthat*
dbZaZYdYthats
bcZaZXcZthats $
WYZaaXlZthau
bUfYXcccthay
eYXaaYdathay pin
acWWbbdathe
dfbYXTcathe #
iZfZXYYVthe $
XYYaZYgethe @alcohol and going out
iWYYYdVdthe @bills phone and internet
bZaYXWdethe @buying
dbWXcUcdthe @car fuel and parts
eYYZZdaZthe @clothes and shoes
XdZaaYeZthe @cosmetics and hair
YbZaYddXthe @deleting
cYaaZZdYthe @drinks
aYaaaYeZthe @electronics
ZdaXddZVthe @family
TeeYWbcbthe @friends and flatmates
cgcaYWZYthe @games music and films
ZVXYhdcXthe @gifts and occasions
hWZbaYaZthe @groceries
dYYaaZdZthe @health and units
bfXaZXeXthe @hobbies and garden
VeXYdhbWthe @household things
YZaaaYfZthe @insurance taxes and fees
ZYXZYdiWthe @meals and snacks
dZXZYbcdthe @medicine and doctors
adWZYadbthe @people and firms that pay
dbWYXaadthe @people one pays
aeYZZdaXthe @pets
aeXXUdebthe @places
XWZaZhfYthe @religion and donations
cYWXhaXethe @rent and housing
ZeeZYeVXthe @repairs and services
XWbfcXabthe @savings and investments
XefZWYgVthe @school and books
dYZaZYcZthe @selling and takings
ZYaaZYagthe @shops and brands
WYdaYXjZthe @sports
YXZbaZhZthe @subscriptions
faaZVSegthe @times and dates
XeYaaZdYthe @tools and materials
fTXZffYYthe @transport
cedZWbZVthe @travel
YZZfYdaYthe @wages and income
bcXYddbWthe @weather and sport results
cdYaZcZWthe @work done for others
YZaaaYfZthe bank
YZabaZfYthe bathroom
eXaaYdYathe bus
WdZaeXdYthe car
YYZaZcfZthe church
ZfabaYYathe cinema
XdaaaZcZthe corner
cXZaaXbethe dentist
gYaaaaXathe dien
XeZaadZYthe door
fWZbZYbathe family
cYcaZbaXthe first
fYZaYYYdthe flat
fXZaZeVZthe food
YcaaYYYfthe garage
YYaaaYhathe gate
YYabagXZthe grandson
cXZZZYcdthe half
deYahXVWthe house
WgeaYaYZthe kids
ZYZbaYgYthe lady
dZYbaYdZthe library
aXXaZcdcthe little
dWcZZVafthe month
YXZbaYiZthe neighbours
cWYYgbYdthe new
dXZaadZYthe office
fXZaZYeZthe old
abZaaZYethe other
ZYZaYiYathe plate
YdZaZeYathe raffle
YYZaZZiZthe rain
aYabaZYfthe rent
YZZaaZaethe rest
YYZaeeYYthe roof
ZaaaZaZdthe savings
WcabZViZthe school
ZZaaaaYethe shop
ZZaaaYfathe till
eYaaZaaYthe truck
YbYaZYhathe twins
WfZbZYfYthe two
hYZaZYcYthe van
XYZZgZdZthe wedding
gXZbYYeXthe week
eXZZYYfZthe whole
YiZaaZXathea*
YhZaaZXatheatre
YVXYddddthei*
XWXYddddtheir
bRgdXXfathem
XXWiZXddthem #
hWWZaVkWthem $
cXYZagaYthem .
XafbbZXathem ly
YafaaYXathem toan
ZeZaaZYathen
cXeZZYcYtheo
jbWYYfYWther*
dZaaaZYatherapist
hYZaaZYatherapy
eZZaaZZatherapy $
cdXZYeaXthere
YZaaafYathere @asking
YYaaagYathere are
ZaWYXUldthey
XdYaZVedthey @giving money
eYaaaZaZthey @receiving money
YYaaaXddthey @wages and income
ZYZbbXhYthey gave
YZabbYhWthey paid
ZdkXXVeUthi
WgXaZYgXthi $
YZhaaZXZthi bang
YZhZbaXZthi chung
YZhaaaXZthi lai
jZVWXaZfthie*
dZXYZecYthien
haaZaWYathien $
lcYYYWZYthiet
mcZZYWWYthiet yeu
YYYZaXbithieu
XZZaaddZthim
dacdWWdXthin*
ZccdXWeXthing
acYeZYaZthing $
hZaaaZYYthir*
gZaZaaYYthird
dbUdVZecthis
cdVeZcbVthis month
ZZaaaafZthis morning
cXZaYYhZthis week
eYZZZYdathis wk
jWXaZdXZthit
gYZaaZXathit $
fZZaaZYathit ba
bZZaaeXathit bo
haZaaZWathit heo
iXaaZXZZthiết
caZaabYathiện
XaaaaaeZthiệu
cbUYbeeVtho
dXZaZccZtho $
fYZaaZdZthoa*
eYZZZZdZthoai
fYaaaaXathoai .
gcWZZXeXthoi
dXYaaZeZthoi .
YYZaZedZthom
dXZZZfZYthon*
eXZZZfZYthong
bZZaaZcZthoại
eYWZYbhWthre*
fZWZYcgWthree
cdYaZXfXthree @times and dates
YYabbagYthree nights
eaVYfbbWthro*
dXXZYdgYthrough
bcXZaeaXthru
ZeXYZWdethu
geXaaXbVthu #
hTXZZWgdthu $
ciYfYWWXthu .
YeZZZacZthu @feelings and greetings
YYZabaiXthu lao
hVWXfWbcthu nhap
WVXaaYihthu tien
WXeZaecYthu vien
ZmYaZXWZthua
ahZaaZWZthua $
XYfZadbYthua*
YZfZaYcYthuat
YZfZaYcZthuat $
fVfZZXdWthuc
XZYaaahYthuc @tools and materials
kXZaaYVathuc an
XZYaaahYthuc tap
ZhWWXSblthue
WWXZbYggthue #
dXXZaYhYthue $
WZabaaWhthue cho
gWYaYYUjthue nha
YYabbaWhthue phong
lZXbbaWVthue thu
WiYbZZWethue xe
eUWaZiaYthun*
eVWaZhZZthung
kXabbXWathung #
bZZaadXathung $
ZZZbZhYathung cong
jWXYbZiTthuo*
nXZaaWXYthuoc
eZWaaYcathuoc $
gYZZaZYbthuoc cam
gZZaaZXathuoc da
fYaaaYYathuoc ho
fZYaaZYathuoc khop
gYZaaZYathuoc nho
fZaaaZXathuoc tay
ZWWYcdnSthuong
hXXZXfcWthuong $
XaaaaZgZthuong doanh
YYaaaZhYthuong du
YZaaaZfYthuong nong
XaZZZZlWthuong quy
XZZaaZhYthuong tet
dXXZgXfYthur*
fYYaZZdZthurs
XYYagXfZthursday
YfUYZWcithuê
YZdaaZcZthuật
fYbaZYaYthuế
jYYaaXZZthuốc
bYYaZfcZthành
cZbaaZZathág
bYYbbWdbtháng
cWddYVdZthêm
daaaaaXathì
fbZaaZYZthôi
cYaaacaZthông
ZZaaaaeYthù
cWYaZfZathùng
aYYaaceYthư
fZaaaZYathường
VZYadYlWthưởng
ZZeaaaZZthạc
XbfZZbYYthảo
YZZaaYgZthầu
YafaaYbZthầy
abcZYcbWthằng
gcbYYWbYthẻ
eYYaaZbathị
iZZaaZWathịt
cZZZbcXathọ
YaZaaadathối
acZaaYcZthợ
XhZZZYXfthụ
dYZaaZcYthứ
gYdaaYWZthức
aXddZZbZthử
YaaaaafZthực
ceYbZYaZti
YZhaaYbZtich
VldXeaWVtick*
YkfYfVSWticket
cfeZYYVZticket $
UjXZYdcYtickets
VhZaZYbatickets $
XYYbaXjatiec
gXXaYXjXtiem
dWbXZWbftien
aWXZZhZdtien $
XaYdZdXdtien @giving money
aYYZeXgYtien @rent and housing
fYZYfZYXtien @savings and investments
lYWcbXWatien an
eYcaYXVgtien cho
aZZbaZeZtien com
XZZbbYjXtien cong
XZcbaZeYtien day
jYWbaZTftien dien
VZXeXgVhtien gui
XXZaablWtien hang
WYlbZWbYtien hoc
XZYaaZVltien lai
UYXaafkWtien lam
XXaaaZcftien mat
XYZaXYlZtien mua
XYYbaVlatien mung
sXXbYYTYtien nha
efYaaYXZtien nuoc
kXXbaYVctien phong
XhYbaaYZtien san
bYYbaaWgtien thue
XaYaeadXtien thuong
fZYaaYWetien tro
fYYbaYcYtien xe
XfhZZVdWtien*
UfhZZVeXtieng
VhUaaZhYtieng $
ZZfaaZYatieng anh
ZYZaaZeatieng dc
ZZYaaaeYtieng duoc
ZZdaaaYatieng nhat
XZXVmYWgtiet
XZXVmYWgtiet kiem
lXYZaXYZtieu
jZYZaYXatieu .
eYaaaaZatieu go
YYZaaZjXtikt*
XYZaaZjXtiktok
ZYYaZZhatil
XXYaaZlZtill
XXZabahZtill $
gWfYZcVYtim
WgXZYdeXtime
XeZZZebYtime $
gbYZZYaYtime*
gbYZZYaZtimes
YWdXXmbXtin
XYZZZmXZtin $
ZZZZYgcZtin .
WcdVbdYbtinh
YdZZfZYZtinh vao
abXYXejTtip
cdYaZYeWtip $
ZYaaaYgYtip from
YYaaZZjYtip jar
YdYZZWiYtipp*
YXZaaXkYtipped
ZYZaaYiZtipped $
ZZabaYfZtipped me
VWeYYdmVtips
YZZZaZjXtips $
XZZZaZkYtips .
YZZaahYatith*
YZZZahYatithe
YZZaaiYZtithe $
fYZaaZZatiu
eZZbZYbZtiêm
gZYZaZZatiêu
WffaZXaYtiếng
ZaZWhYYdtiết
eZaaaZZatiếu
dZaZaWcctiền
YYZaaYgatiệc
YZYaaZhZtiệm
ecZYbcaUto
YYZaafdYto #
bZfXdUYeto $
gYabaZYato .
fXYZXhXato @family
aYeaZdXYto @giving money
kWYZfXYXto @places
fgZaZYWYto @receiving money
YZaaafYato @religion and donations
gYabaZXato @travel
cWYaZbhYto a
gYabaZXato airport
fZZaaZYato be
ZYZaaYhZto loi
YZZaZiYato mama
XYeaYgYZto my
XjZaZZYZto play
YYZaaafato roi
deYZZXbZto see
bZaVdfdTto the
gXZaaZbYtoa
ZVeZYaiWtoan
YZgaaZaZtoan #
YZaaaZeZtoan not
ZXhZZYfXtoc
ZTcXeVjbtoda*
aTcXdVjbtoday
bZaaZZcZtoday #
XYWaZZnYtoday $
aVdXeVcdtoday .
YZhaaZXZtoei*
YZiaaZXZtoeic
iYZaaZXZtofu
cYbYYbhVtoi
XYXbaaiZtoi #
eWfZZXbZtoi $
aZZaaYeZtoi .
WYYbaZjYtoi nay
XbYaaebZtoi qua
WZaabaiXtoi thu
iYZbbYWatoi vs
hXZZYYeYtoke*
fYZaZZbZtoken
gXZaaaYZtoll*
gXaaaaYZtolls
hUaYYhbWtom
ZZbaaeXatom #
hWbYYZcXtom $
aZZbbZeYtom @giving money
hZabbZXYtom @refunds and paybacks
XaaaaZfYtom @wages and income
gZabaZXYtom back
fXaaaYZatom nhay
XZaabZfYtom paid
ZZZaaYaetoma*
fXXaagWZton
gXYdaZaXtong
dZZcaaXYtong $
XXZbaZjZtoni*
YXZbaZiYtonight
YZZbaZgYtonight $
ZYaaaZfatonight .
ddZaaXcXtoo
UeUVfahatook
acYYYXkYtook $
XgZaZXdZtook the
iYZaaYYZtoot*
jdWdXWbVtop
ibYeZYVXtop @repairs and services
YeZaaZbZtop of
icYeZYVXtop up
dZaaaZZZtopp*
dZaaaZZZtopped
dZaaaZZZtopped up
ecYZZbaXtota*
ddXZZbZYtotal
bbYaZcaZtotal .
WfWaZZiXtour
YXYaaaiYtour #
YaYaYYiZtour*
YbZaZYfatournament
WYYZjYWgtowa*
XYYZkYWetowards
ZdZaaYcYtown
dYZaaaaZtoà
bZZaZZdatoàn
YYcaZbfXtoán
fXYYYUidtra
fWYbaZdYtra #
ZZVZZVigtra $
iWYbaaYatra bang
WXabbZjYtra cong
hXaaaaWatra da
eYgaaZWXtra gop
gZYXaaWdtra lai
iZaaaYYWtra luong
iXXbaWfXtra no
XZZabZhZtra not
ZXXaZXhftra tien
WcdaWcXetrai
gZZaaYYatrai @groceries
YZXcZaYhtrai phieu
gUgZXWfWtrai*
kWYaZYaZtrain
gYZbaZXatrain to
WYhaZYeYtraining
gUcYYecXtram
ZYZaaZhZtram $
hYZbbYXatram xa
deWYZYfXtran
ZcdWcZcXtran*
WahYYbdWtrang
YYfZbZbZtrang #
YWhaaYcZtrang $
gdXaYXbYtransfer
aWXZfcYctransferred
bWXZfdXctransferred $
ZYYaaZhZtranslation
ZZZaaadatranslation #
fWYaYZfZtrav*
fWYaZZfZtravel
XaaaZYhZtray
WfXYZefXtre
ZYZZaahYtre #
YYZZZeYftrea*
YXZaaZiZtree
XbeYZWbetren
cgXaZYYatreo
XfbddbWUtri
eYZXiYYYtric*
VeeYYWaetrie*
XZYbaZcftrieu
YYZaaZiZtrim*
XXiZaYcZtrin*
YXiZaYbZtrinh
ZYdaaYcZtrinh $
WciYgVYWtrip
YafZeWaYtrip to
jSUYYecdtro
dZaaaZXctro #
bYYaaXjWtro $
ZYabbaWgtroi
fWdaaXbZtron
cdWYYbgWtron*
ddWYYbeWtrong
fdYZaXbYtrou*
fYZZaYcZtrousers
bYZaaYfZtrousers $
eUbZXccbtru
VabaafZatru $
hVYaaXfYtrua
eVYaaYgZtrua $
gZZaaZXZtrua com
hYZabaWatrua thu
eXYaaZeYtruc
aYZZeYeYtruc*
aYZZeYeYtruck
eUdZZbdXtrun*
dUdZZbdXtrung
gYZbaZXatrung #
dZXbbYdZtrung $
dYaaaaaZtrung .
ZYYbbYeatrung ga
dYZaaeZYtrung thu
eYYaaYaatrung vit
bcaXXZfatruo*
eWWaZWgdtruoc
eXXaaYeZtruoc $
eZaaaaXatruoc co
abdXXcfVtruong
gXeaZXaYtruong $
bgXYZXdZtruong .
YaYbaYgZtruong thuong
ZgVZZXYgtruy*
ZgVZZXZgtruyen
ZbaZaaeXtrà
cYYcZYadtrái
bZZaaabatráng
XbcZaYbdtrên
ZZfZaZaatrình
XdZddYYZtrí
XYabaYgatrông
dabaZbXZtrú
eWZaaYeZtrưa
YYZbaZfatrương
eYYaaYdZtrước
adcZZZbXtrường
WYdaaebZtrưởng
cYZaadZZtrạm
fYZYYWfbtrả
ZbZZaaeZtrận
YeYZZccYtrẻ
cYaZadaYtrị
gXYaZXZetrọ
eYbaaYZatrọn
bZYaaZgYtrợ
iYYaaZWatrứng
YYZaaZectrừ
cYZaaZcZtrực
aZbhUcdTtu
hZYZabXZtu thien
fhUcXebRtuan
ZeZaaZdXtuan #
iWZaaYfWtuan $
fYZeYZYZtuan .
fdWZaYdWtuan nay
dXXYaXTptuc
bYYZaYWjtuc $
UgZWXdcdtui
YXZbbZhYtui $
XYhaZcbXtuit*
XYgaYcbXtuition
ZZgaaZYZtuition fee
XeYZZXgYtune*
ZXaaaYhZtuned
ZXaaaYhZtuned the
XcWZZbiXtuoi
aeZaaYbZtuoi #
XWYaabjZtuoi $
XgYZZdaZtuon*
XgYZZcaZtuong
dXZaaYcaturk*
XYfaaYcatuto*
XeZaZXgYtuye*
XeZaZXfYtuyen
YZaaaZeatuyến
eeXcYXcVtuần
YYYaaZgatuổi
baYaZXfZtwin*
bbYaZXfZtwins
ZfZaaacVtwit*
ZeZaaacVtwitch
ZZaabagVtwitch payout
chaWVShctwo
bYcYWWdftwo @times and dates
YhZbaYXZtwo @transport
YZabaZeYtwo @work done for others
bXfaZZXdtwo days
YcZaaZcZtwo hours
YZZaaaaftwo nights
YgZaaZYatwo tickets
cYYaaafYtwo weeks
cYZZaYccty
YZaaaafXty tra
ZYZZZZdetài
ddYaZYbYtàu
aYZbaZeatác
bYabaaeYtám
YdZaacZatân
bYaaaZeYtây
fYaaaYZatã
eZaaaZYatét
VcdZcXZdtính
dZaaaZZatíu
edZaaXYatô
bYaaaeZZtôm
YbZZaYddtúi
XdZaaYeYtăng
eYYdZaaYtư
adaaaZYatươi
XeZaabbatượng
YZabaZfYtại
bZZaaabZtạm
eZZaaaYatấm
XYaabZfatấn
XZabaZZetầng
WfgZZXaYtập
dZaaaZbZtắc
ZXbaZjXZtặng
eZdaZZXZtế
XeZaaYdZtết
dYZZZccYtệ
ZZZaaZeZtỉnh
aadaaXfXtối
YYZaaafatổ
dYZcaZaYtổng
bZZaaacatới
aYdaaYaatờ
YaZaaYeatủ
YYZZbZWktức
ZXdZYddYtừ
bYZaZYgau
YYZbaZhau #
cVZbaYiXuber
dXabaZcZuber $
dXaaaadXuc
cZaaaaZauc @groceries
eZaaaaXauc ga
YYiaaYYaudem*
YYiaaYYaudemy
eeeWVeXWunde*
ddfWVeXWunder
jXYZZYZaunder @buying
YYZaZgZaunder @giving money
ZYiaZYZZunder education
jXYZZYZaunder necessities
XWWZZjgXung
XYYaajWaung ho
cYeaZYcYuni
YYYaaedZunic*
YYYfYfaYunio*
YYYfYfaYunion
XYZaaYZjunit
YYZaaZYiunit #
gZZZZZYZunit*
hZZZZZYZunits
gZZZZZYZunits .
XXZaaZlYuon
ZgfZZXYYuong
dYUeXTgfup
cZZZaaYdup #
fZWfXWbcup $
ZYaaaZeaup .
YZabaYfaup front
bYYZaZhZupgr*
XYYaaXYlupst*
XYYaaXYlupstairs
YYYaaYcfupstairs $
YZaaaZXfupstairs paid
fYZaaZaYurge*
gYZaaZZYurgent
gYZaaZaZurgent care
fiXZXZXYus
dhYaZXXZus $
eeYZYcWZus .
YVkYXVceused
gZZaaZXaused to
cYYafaYZusua*
cYYafaYZusual
cYYZebYZusual $
YYZaaZiZuốn
bcdaZZXZuống
ZiYaaYXZv
edWYYdeWva
WYZaaZjZva #
cZYZZcdXvac
idYYaYWavai
fdYYaZXavai $
YgZZaZaZvalo*
YgZZaZaavalorant
gUfYXUfcvan
XYcaaZeYvan #
iYZbZZXYvan $
cXaabYgWvan phong
WfXhcXZXvang
ZYYgYZcZvang $
ZZahXZZbvang*
ZZZgXZZbvanguard
YhZhdYTVvao
dXcYfYYYvao @friends and flatmates
XXZjfYXXvao @savings and investments
YhaZZaYZvao huong
cgXXXeYZvao muc
dYcZfYYYvao nhom
YaYdgYYYvao quy
ZZZZaZdevao tai
cXXaagbXvat
dbUYYYibvay
gYXaaXeXvay $
WYZbaWnXvay me
YhZaaaYZvbuc*
YgZaaaYZvbucks
YidVUacZve
WgdWWTheve $
XiXaaZbZve .
YjYbaYYYve @asking
YiYaaZXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXave @sports
bbYaaYeYve @times and dates
YhZbaZXZve @travel
WeYaaYeave ca
YYYabZhZve chai
ZfYaaZYave concert
hbYbZYXave may
fVXabXgYve sinh
WbYbaiYZve so
cXXbaZfave thang
YiYaaZXave vao
hWZaaaYZve xe
XkYabYXYve xem
eZaaaZYavenu*
eZaaaZYavenue
dYZaaYcavest
dZZaaYcZvet
dVZYYebdvi
iYYbaYXavi $
ZZaaafXZvi @religion and donations
ZZaaafXZvi nguoi
jZYaaYaXviec
cZZaaZdYviec #
kZZaaYWYviec $
gacXXeYUvien
fXXabXdavien #
hdeZZVWXvien $
dXYaZiWZvien*
YYZaajXavieng
eXYZaXhYviet
ZZZaaadaviet bai
iZZaaZYYviet*
iZZaaZYYviettel
YdZaaZcZvinh
aYZaabgYvisi*
bYZaadbZvisit
iXYaaXaavit
fZYaaYZavit $
gYZaaZYavita*
gYZaaZYavitamin
gZZaaYYavitamin c
fbcZYbYXviên
ZZZaafYaviếng
ZaZZaafZviết
gaZaaZYZviệc
fXXaaeYZviện
dYZaaYcZviệt
XeYaafXZvn
ZZaaaZXhvnm
YZgafcZRvo
ZYfaZXcZvo $
ZYddXdYZvo muc
kZXbaYXZvo tien
egWbcZUYvoi
UVYaZffevoi $
gcYahWUYvoi @family
XiXaaXeYvoi @friends and flatmates
deZaaZWavoi @groceries
bYZaaeYavoi @health and units
hYZbaYYbvoi @medicine and doctors
XieaYYXYvoi bo
hXaaaZWavoi chi
gXZaaZYavoi dau
fYaaaZYbvoi nuoc
XYYgZYXgvon
XYZaahbZvong
XkXZaYaZvot
dbZZZaZavouc*
dXZaZbbavoucher
hagYZUYXvs
hYZbbYWavs ban
deVZZWbdvu
hXbYYccWvua
jZYbaXYZvua tra
WdXaaecYvung
XeYaaYfYvuon
dYZaaZdYvuon*
dYZaaZcYvuong
bZZaaacZvuông
YbZfYZaZvàng
ZeZecaWXvào
fYZaaYeYvá
ekVZZdTXvé
YZZaadYdvì
UccbdacWvô
ZZZaaeZavùng
bYeaaYcXvăn
YdZaaZcZvườn
YXhbaXbZvẽ
bTWZYbhevề
aYYabYgZvệ
eZZaaZZavỉ
eZZaaZXavịt
beYYcaYZvới
gZXaYdXavợ
bcYaaZYcvụ
fYbZZcZXvừa
ejVYXabWw
WjYaZXcZw the
WYZaaZmWwage
YZZaaZjXwage $
WYYaaYoWwage*
WYYaaYoWwages
YYZaaZkWwages $
YZZZaZgZwages .
ZZaaaZfYwages in
YXZaaZhawalk
cXYaaYiYwalk*
YXZaaZhZwalked
dYZaaZeZwalking
cbeZXWdYwant*
bXfaYXeYwanted
cYZaaZdZware*
cYaaaZcZwarehouse
gaVXXbccwas
eYZaaeZXwas #
gdYaaWbXwas $
YdaaadYawas a
fYZaYYdYwash
fXZaZXgYwash*
XYZaZYjZwashed
iYaaaZXZwashing
hYaaaZXawashing machine
VdXZeeZYwatc*
gcXZZXbXwate*
fcYaaYZXwater
ceZaaZXYwater $
fZaaaaXYwater bill
cXZaaYfYways
XbZaYgaZwe
ZUVYfeiWwedd*
aUVYffhWwedding
YYYaZgbawedding $
ZaaaaYeZwedding balance
YZaaaXfawedding dress
ZaZaZgXawedding envelope
iTXZgVhVweek
XZaaaagYweek #
dXZbZYgYweek $
hWYZeXcXweek .
WecVeTdeweek*
UgeYWWfcweekend
WcfYXXbdweekend $
bXXafZdXweekly
ZccYXXccweeks
acdZZZcWweeks $
aeVfXVjVwent
XXZZZZkawent $
YdYaaYfZwent on
aeYeYXbYwent to
adZaZYeXwere
XXXYYgiYwest*
fXYaZZeZwet
WfYaaZeYwhee*
YYZaaYdfwhil*
YYZaaYdewhile
ZYZbZfYawhip
ZYZbZgYawhip @weather and sport results
ZYZbZfYawhip round
dbhZZWVZwhit*
dbhZZXVYwhite
XXZaZfdawho
eXZaZYgYwhol*
dXZaZYgYwhole
fdZaaZXYwi
geeYWaVYwife
XeYaYbdZwife*
XeYaZbcZwifes
jXZabZYYwifi
fZaaaZYZwifi $
cfYaaYaYwin
deZaaZYZwin $
WgXZZebYwine
YgZaaZXawine $
fXXZfXXdwint*
fXXZfXXdwinter
hXYbaZYZwipe*
iXYbaYYZwipes
fYZaaYZawipes $
dgXWUaeZwith
XWXaZgcdwith $
cfZaaZYZwith @friends and flatmates
fZZaaZXawith anna
fXYaaXeZwith my
deXZYYdXwith the
cXYZZZiYwk
eYZZZZcawk .
YZfaaaaZwks
YdZZZYfYwon
ZXaaaZhZwon $
jYZaaZXYwool*
YXZbaYiZword*
YXZaaZhZwords
ZZaaaaeZwords at
jdWaaXZXwork
cdYaaZZZwork $
WWhZfXeXwork*
ZYhaaYYZworkbook
YYcaZYgZworkshop
YcYYYgcYwort*
YcYYYgbYworth
bfaaZYXaworth it
YeZZZYbbwow
YYZaaYgawrea*
XhaaaZYawris*
fcWWWYgax
feaYYVgVx #
YeUXXbgdx $
jWZabaWZx quang
fdbXXabWxa
fYYZYfaYxa $
ggVXYWgWxam
mXYZZYYZxam $
pWXaaXYYxang
fZaaaZXZxang #
lWYaaXaYxang $
eZaaaZYaxang day
hXaaaZXZxang di
fZZaZZcXxang xe
iXXZZdZYxanh
hYYaacWZxanh $
WWXZhgdWxay
YZZagdYYxay nha
iXaWdWabxe
aeXaZXadxe #
fbXZWWddxe $
kWZaaZXYxe buyt
YZYaaZhZxe cu
acXZdfXXxe dap
cdYaeYXZxe may
eXZaaYdZxe om
gaYaYZVexe thang
UoXaaVbYxem
YgZaaZYZxem kich
XiZaaaWaxem phim
iXZaaYYaxeo
gYZaaZYaxeo $
fXabaYYaxeo tom
fYfZZWaXxep
dZYaaZcZxet
dZYaaZcZxet nghiem
WZXZehaYxi
ZZZaaVjZxi $
ZZZaaeZaxi chau
ZZaaadZaxi cho
iZYbaYXYxich
YWfZZjVYxin
YYYbaiXaxin $
fXdaaYXaxiu
YYaaZZgZxmas
jWgZZXWYxoa
lXYZZYXZxoa xam
fXZaaZYaxoai
mVXZYXdYxoi
eXYZZYhYxoi $
eZaaaaXaxoi mo
gYZaaZYaxoi xeo
dWYaZceYxom
YXXaaXnXxong
XZZbaYhZxong #
gXdZZZXZxoá
YYZbaZgaxuat
dYZbaYdYxuon*
eYYbaYcYxuong
cZZaZZeZxuye*
cZZaZZeZxuyen
fZZaaYYaxá
XYZaeeaYxây
YZZZZceaxã
cZaaaZZaxèo
aZaaaZcaxét
ZYZaadcZxì
gZZaaZYZxích
eZaaaZYaxíu
dYaaZbaZxóm
gXZaZYcZxôi
edXZZXeYxăm
jXYaaYZYxăng
dZZaaaYaxương
caaaaaZaxối
gYWZZfbXy
iZYaaZXZy te
gbYZXYYeyear
fYZaaaZZyear $
cdZZXYYeyear .
YedZZdWYyear*
aXeaZeXZyears
aeXaZXfXyen
lcXYYVbXyeu
idZZYXXYyeu .
YXYbaZiZyoga
cYZaaZdZyogu*
ddYZYeYWyou
dfZaZYXYyoun*
XWabbZjXyout*
XXabbZjXyoutube
YYaabagXyoutube tra
acZaaYdYyên
jWZZZYaZyếu
YYZaaYhazip
XjYbaZXZzoo
ZacZZadZán
bcXZaYeZáo
cZaaaZaaâm
aYcaaYcaô
dYZaaZbaôm
aWaaYddZông
ZYaaaaeYúc
eZYZYdbYăn
ZdZaaaYađ
dZaaaaZađa
eYbZaZXađau
XYZbbYjZđc
edaXWcYZđi
bYaaaZdZđiều
eZZaaZYađiểm
gXXaaYbcđiện
gZZbaYXađong
faZaaZYZđà
cbYZYccYđài
YeZaaZbZđàn
XhYZaZcZđá
WXYacdeađám
bcZaZYcađánh
aaaaZaZcđáo
aYZaaZfZđã
cgXaaXbWđêm
YZZaahYZđình
YaYcZbfYđó
dYfYXZYdđóng
ZYaaaZeZđôi
dZZaaabYđông
XcZZaZbdđúng
XfeaaZXZđăng
ZZZaaZgZđơn
fWaaZYbcđưa
hYZbaYXađường
XXXaaWjeđược
aYbZeaaZđại
cYYaceYZđạp
YfZbaYbZđảo
XYZYfddYđất
ZdddYWbXđầu
dZZaadXZđầy
gYYZaZWdđậu
dZaaaaZađắt
XYcZZdbdđặt
dXeaaZXZđề
XbcYgXXcđể
eaZaaZYZđịnh
ZebaaYaZđồ
abdYZcdWđồng
jXZZaZZYđổ
dcaZYcYYđổi
gdYZaYWZđộ
YZZbaeaađội
YZZaZZafđộng
XYcaZYebđợt
YYZaaacdđủ
aebYYcbVđứa
YYYbZfbZđức
dZcaZZYađừng
YaYaaeZaấp
bdZaaYZZốc
aZZaafWaốm
aaeZfXWZống
cZZaaYeZổ
ceXZZcaYở
YYZaagYaủng
cZaaaaZaức
ZZYaaYhZứng`
