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
export const CATEGORY_WEIGHTS = `bbbZXXda#
bdeVWbbZ# #
gcdXUVbc# $
ZbbbcVab# .
XkZaaZWZ# @alcohol and going out
ffUaYTaf# @asking
ebXaZXca# @baby things
aYZabagX# @bills phone and internet
YcbWXbad# @buying
YYZaaZgZ# @car fuel and parts
dVWYZWig# @clothes and shoes
WVadZegY# @cosmetics and hair
ZWZZZYge# @deleting
agYZZYcY# @drinks
XYZaaZgZ# @electronics
ZeZYWbhW# @family
WbeXXfcY# @feelings and greetings
XWdaaYiY# @friends and flatmates
blXZZYXY# @games music and films
XYYaaYia# @gifts and occasions
WaaVadbf# @giving money
cTfYYVee# @groceries
cecYXbbW# @health and units
bVXdaXiX# @hobbies and garden
bYYZZcfY# @household things
aVgZZXbe# @insurance taxes and fees
ZWYZZegY# @meals and snacks
bWcZZXcc# @medicine and doctors
bUcZZWff# @people and firms that pay
bXdZZYcZ# @pets
cYZaaYdZ# @places
aUXcdXah# @receiving money
XYfbaZcZ# @refunds and paybacks
VXYZYYld# @rent and housing
XXYlYZZb# @savings and investments
ZWiaZWad# @school and books
WfYaaYfZ# @selling and takings
eZcaaYZY# @shops and brands
XeZZZYda# @sports
cacYZabX# @times and dates
cWcddXXa# @tools and materials
XeYZZYhY# @transport
eXVZdebY# @travel
XWeXfWcd# @wages and income
caXbcVbb# @weather and sport results
YWeZaZgX# @work done for others
YeYZeXdY# a
fXYaaZeX# am
XeXZZdXe# and
WYcaaZcc# b
fXYZaYdZ# bags
ZYYaaZfZ# bai
YZYaaZjY# ban
dYZaZZcZ# banh
gXZaaZYa# bat
XeWbZZgY# be
iYYabZXa# bich
YXhbaXeW# bo
fXaaaYbZ# boxes
ZZZgZaYZ# btc
gZYaaZYa# bua
aViZZWiW# buoi
WYZabYjZ# ca
hVWabXjW# cai
hXYZbXeY# can
afYZaYbY# chai
ZXXhfYZY# chi
ZebXWcXd# cho
YYZaaZiY# chu
dYYaaYca# chuc
WXYZZXfh# chuyen
ZZYkaZYY# co
YecZXVhX# con
XZZaaZYh# cong
XZYkaZYZ# cp
XYeaaXfZ# cu
aXZaaZiY# cuoc
aWhZaXcZ# cuon
dhYZZZWZ# d
YZaaaafY# da
WYZZbYkZ# dau
aeYaaZZZ# day
iaWaZZbX# days
YYZbaZfa# dc
ajXaZXdW# dem
jaXdZWZW# do
XYZaaZga# dogs
ZZZaaZea# dollar
WYZaaZkZ# don
WYYaaXdj# dong
ahWZZdbW# dua
XYZaaZcf# duoc
WeZZZYgY# each
kXYaaZWa# eggs
YZXbbZga# em
ZYeaaZdX# fee
ZgZaaZXZ# film
WdYZZcfY# for
mXYaaYWZ# g
YeZaaaYa# game
YeaaaaXa# games
hYYaaZXa# gb
bgXaZYbZ# gio
ZYYaaZga# girls
jWYbbXbZ# goi
YZYbaagY# got
dbcYYVcb# h
YZYaaagZ# heads
gXYaaVgY# hop
ZYgbaZXa# hour
WWYaaZlZ# hours
YZaaZagZ# houses
dXeaZYcX# hr
VbeZYYiX# hrs
iYYaYYbY# in
adXaafWa# inch
XYZZaYdf# is
gUWadbcZ# k
hcWYabZY# kg
WXZbbZcg# khach
ZdXaYbcZ# kids
aeXaaeWY# km
hUVYZffX# ky
iYYaaZXZ# l
cYZaaXbe# la
dZZaaZYa# lang
dXZaaZcZ# lb
ZadaaZYa# lessons
fWWZZedX# lit
dXYaaZeZ# litres
cdYZZYcZ# lo
iYYZbYXa# loc
gfWbZYWZ# lon
YYYbaagZ# lop
fdZaaYXZ# luot
fVYaaaeZ# ly
iXXZZYeY# m
XXabaZfa# may
feYbZXVa# me
hXYabZXa# mieng
cYZaaZcZ# miles
dXZaaZdZ# min
dZaaaZaa# minh
eZgaZYYV# moi
aWdYZbac# months
YeZaaaYa# movie
hYZaaYZY# mui
ZfZaaaYZ# n
YfYdZYWd# nam
ZYdZaZca# nd
cdYaaZZY# ng
bZbYXbdZ# ngay
ZeTZZadc# nguoi
VaZbaYiZ# nha
VaZaaZcg# nhan
ZaYZZZbf# nights
dYdaaZXb# nop
cXZaaXgY# o
acbccZWZ# of
fdYaZYXa# ong
gYYabaYZ# pack
XXeaaZdZ# pages
WYZbaZdf# paid
XdXaZZgZ# people
XVbeYfbY# phan
bZaaZZWf# phong
YgZaaZXa# pints
hXZZZYbY# pounds
adXaaXeZ# qua
XfZZZdaY# quid
YYhabYYa# quyen
YYZaaZhZ# rooms
ZXYaaYjZ# s
XfZaaabX# sao
YfZbaZaZ# seats
YZZaaagZ# sessions
YYafZaYd# shares
eXYabZba# shirts
XiZbbZWZ# show
eZcaaYZY# st
bYXaaYga# suat
YZZaaagZ# ta
XYZabZiZ# tan
YZYabdcZ# tang
YYfXXgZa# th
gWWeeXWc# thang
bYcaaZXd# the
YYZXfaZd# thu
dXYabfWa# thung
WeZaaYca# tickets
VhUbaYhY# tieng
gdYaZXYZ# times
cVgaZWfX# to
aXYZaZah# tra
WVjZaXeZ# trang
jXYaaZbW# tuan
gZZZZZYZ# units
YiVYZXbe# ve
hYYbbYYa# vi
hZYaaXYa# vien
beeZZZXW# weeks
YZeaaaaZ# wks
YYZaaZgZ# words
bfUXXcbd# x
aYeaZeXZ# years
dbaXXadZ$
ffXXXdcV$ #
edXYXWiX$ $
ebbWWadZ$ .
cfdZYdTY$ @alcohol and going out
ebaXXecV$ @asking
gXYaaXcZ$ @baby things
XZaaaYgZ$ @benefits and allowances
jcYYZXcV$ @bills phone and internet
YVaeXeZd$ @buying
ecaXWVdd$ @car fuel and parts
bdeYYVdX$ @clothes and shoes
bcaYbUdb$ @correcting
gWYaaYda$ @cosmetics and hair
dfXaZXaY$ @deleting
fcYYYXcc$ @drinks
iYZaaZXa$ @electronics
abdZXZdY$ @family
fZeXXZdW$ @feelings and greetings
cgXZYXeX$ @games music and films
XWXaZjba$ @gifts and occasions
heZXacYT$ @giving money
mcWZZVZY$ @groceries
ghaYaWWW$ @health and units
ZcfZZXbX$ @hobbies and garden
aeXdXbcW$ @household things
gXXaaYeZ$ @insurance taxes and fees
WYZaaYdg$ @loans and debts
feWXXbcX$ @meals and snacks
mYXaaXWa$ @medicine and doctors
bYZbaYfY$ @people and firms that pay
bXZaaYfZ$ @people one pays
adYZZgXY$ @places
aecXXVfb$ @receiving money
gaWZYWcd$ @refunds and paybacks
bYZaafYZ$ @religion and donations
hYaWUdZd$ @rent and housing
ccYZYXgX$ @repairs and services
cWdeeaXT$ @savings and investments
bbhZXdWX$ @school and books
adXZYYhY$ @selling and takings
dYYYYYiY$ @shops and brands
ZgYaaaYY$ @subscriptions
cdcYeZcQ$ @times and dates
ccbZYXeX$ @tools and materials
ahXaZXdX$ @transport
WhXZZYad$ @travel
ZaZbWUeg$ @wages and income
ccbZYXdX$ @weather and sport results
decZYWbX$ @wishing and planning
iXYZZXeY$ @work done for others
YdcbbZdT$ a
dXZaZYfZ$ after
bXZYfZeY$ all
XZZaaceZ$ altogether
cbXZYaeY$ an
dcbXXYea$ and
ghXYfVYV$ at
bXZaaZhX$ back
YXYaaYlY$ ban
cdfaZYXX$ bang
aYaaaZda$ banh
YeaaaaYa$ bap
fZabaZXZ$ bc
hXZaaZZZ$ because
bYaaaabZ$ before
bZdYeYYY$ bob
gZZaaaXa$ bread
fYaaaZYa$ bun
YYYaaZia$ buoi
eYaaaZYa$ butter
aYZaZYhZ$ by
iYZbbYWZ$ ca
jWaZZaXa$ cafe
dZZaaZZa$ cai
XbdaYYae$ came
eccZZZXZ$ canh
YYYaaeca$ card
XXYZZXkd$ cash
XaaaaafZ$ chan
fZZaaaYa$ che
iYXZZXdZ$ chi
eeXaYXbZ$ chieu
ZhXYdXdX$ cho
fYabbYYZ$ chua
YcXcZWfa$ co
ZYZaaafY$ com
XeYaZZeZ$ con
eWXZYfdX$ dai
fZcYaaWa$ dau
YaZZhZZZ$ de
YbebYXdX$ deposit
hXYaaYcZ$ di
bfZaaZYY$ dich
jZaZaZWY$ dien
bdXZYddX$ do
fYcbaYWY$ dong
bfYfYYXY$ dont
gXZaZYZc$ dua
bdTcWehU$ each
WZZZZZkZ$ etsy
iYYZZZZZ$ even
XZYafcaZ$ every
hYZaaZYZ$ expense
YYZaaZhZ$ extra
eaaVWbbd$ for
UdXeXbiW$ from
fZaaaaXa$ ga
eZaaaaYa$ gas
YhYZZYbZ$ gone
eZaaaZXa$ gung
cfZaaZXZ$ hai
fdYaaZVa$ hanh
cZaaZYda$ hat
eYZZZXgY$ he
fZaaaaXa$ hoi
YZZaagZZ$ home
YZaaaZgZ$ houses
bfXZZfWY$ i
UXRfgfeZ$ in
YZZabZXg$ interest
dZaaaaZZ$ internet
XWXkhXXY$ into
XZZaaZiY$ invoice
XZaaaZfZ$ khach
aZYabYfZ$ khoi
YZZbdZcY$ ky
eXYbaYda$ lol
cYZaadYa$ luc
hXZZZYca$ lunch
YZaaaagY$ luong
bWgaZWba$ ma
hYZbbZXY$ me
diWZZYaX$ moi
fYdaaZYY$ month
adcZYWfX$ mot
daabaYZa$ mua
hYZaaYXa$ muc
fYaaZcXY$ my
bcZaaYbZ$ n
ZXaaaagY$ net
aYZaaYfa$ ngay
dhXaaXZX$ nguoi
iXZaaZXa$ nhe
bYZaaZaf$ no
gcaaZZWX$ now
edZaaZUa$ nuoc
XYdeaYaZ$ of
hmYTYgVQ$ of 1 digits
kZYYZYZa$ of 10 digits
dfbUYbdV$ of 2 digits
aVbbaZfY$ of 3 digits
cSZcaZfa$ of 4 digits
lfbWXYWV$ of 5 digits
cdZWVecY$ of 6 digits
aVcZZXed$ of 7 digits
XRafcWkZ$ of 8 digits
WXYiYYeb$ of 9 digits
kgaUSVae$ of cents
ageZYVfV$ on
cdYZYfZW$ out
gYdbaZYX$ paid
dXYaaYfY$ phi
aeYZZaWe$ phong
XaaaaafY$ phu
XeYaaXfY$ plus
ZeaaaZZa$ popcorn
gYaaaaXa$ q
edZaaZVa$ quay
cZaaaaYa$ rac
iYZbaYVa$ rau
YYZaaaiY$ received
fYaaZYXd$ rent
fZYaZYeX$ roi
eYXaZZeZ$ sat
bXfaZcXa$ second
fXaaaZZZ$ so
dYYaaYfY$ sua
addaaZWZ$ t
ZadaaZaa$ tang
ZfcYeXaV$ thang
hdWXhUaW$ the
cZZaaZba$ them
eYZaaZcZ$ they
edWXXceW$ this
fYZaaZYa$ thit
fdYZZXbY$ thoi
eZcbaYWb$ thuoc
YaaaaZfZ$ thuong
decWTabb$ tien
YeaaaZcY$ tip
XYZZaZkY$ tips
eeTWgiWT$ to
fZaaaaXa$ toan
XZYaYalY$ today
eZYaaZcZ$ toi
dcYaaXaZ$ total
XYZZiYXe$ towards
cWaaaadZ$ tra
XZZbaZea$ tru
cZZaaZba$ trung
WdeZYXbc$ two
fZZaaZYa$ used
bfZaaZWa$ va
WaYgfYbW$ vao
eWYaaYhX$ ve
XWdZZeea$ vo
gaXZYaXd$ voi
dYaaaaZa$ water
WeZaZZeZ$ with
ZbYYZgbY$ worth
ccWZYXhY$ x
fXZaZZbZ$ xang
iYZZZZXa$ xoi
ZcaaadZZ?
ZbaaadYZ? ?
ToZVaadW@alcohol and going out
VgWaaYgZ@alcohol and going out #
ZkZXeTbW@alcohol and going out $
ceZaZYaZ@alcohol and going out .
YhZaaXZa@alcohol and going out @asking
XfabaZZa@alcohol and going out @correcting
YdZaZfWa@alcohol and going out @games music and films
WhYaZYfZ@alcohol and going out @times and dates
ZjZZZYYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadWZ@alcohol and going out for
XiZaaZYZ@alcohol and going out voi
ZfabaZXa@alcohol and going out w
bcaYUbdc@asking
dVZYYbdd@asking #
bbXXWZfe@asking $
edVYYceW@asking .
acWYYbdc@asking @asking
aXcYZddX@asking @buying
gaeZZWZX@asking @correcting
ceZaaYXa@asking @deleting
acYaaeZY@asking @family
XZZaabfY@asking @feelings and greetings
iXZbbXXa@asking @friends and flatmates
agZbaYWa@asking @games music and films
ZWZbaXgb@asking @gifts and occasions
cZacXfSc@asking @giving money
acXdZXZe@asking @health and units
XYgZZYfX@asking @insurance taxes and fees
hYZaaZWa@asking @meals and snacks
ZYYaaYbe@asking @people one pays
YdZaadcX@asking @receiving money
YeaXZaYf@asking @savings and investments
WXhaaYdY@asking @school and books
gXWaZdcY@asking @times and dates
ZWdZZeXe@asking @wages and income
ZeYaaYbZ@asking @weather and sport results
icZZaXWZ@asking @wishing and planning
fcYaaXYZ@asking @work done for others
bdWeXabY@asking a
afaaaaWa@asking but
YYgbZXcZ@asking for
ecXaaYYa@asking free
YYZaaafZ@asking from
beYaZYdX@asking in
eeZaaXYZ@asking my
ZYaaZgYa@asking put
WfYaZXfZ@asking the
cdZaZcXZ@asking you
fZbWagZU@baby things
ggXZZaVZ@baby things #
ibZXdcUW@baby things $
eXeZYcVa@baby things .
gYZabYYa@baby things @baby things
YZZbafYa@baby things @weather and sport results
YZfbZYaa@baby things na
hYZbbYXa@baby things size
WWUdWifc@benefits and allowances
XZZZadgX@benefits and allowances $
bbZfYZXa@benefits and allowances .
mWWaXXac@bills phone and internet
iXYaaZcW@bills phone and internet #
lWZcXVZa@bills phone and internet $
hXZZZeWY@bills phone and internet .
jYZaaZXY@bills phone and internet @bills phone and internet
eZaaaaYZ@bills phone and internet @car fuel and parts
XeXYYXdf@bills phone and internet @giving money
gYaaaZXZ@bills phone and internet @health and units
iZYbbaWY@bills phone and internet @rent and housing
iZYbbaYW@bills phone and internet @times and dates
YZZaaZhY@bills phone and internet @wages and income
gYaabZYZ@bills phone and internet and
gZabaYXZ@bills phone and internet for
hZYabaYX@bills phone and internet t
bZaaaYeY@bills phone and internet to
faaaZZYZ@bills phone and internet token
daaaaaZZ@bills phone and internet top
bZbcaXba@buying
eWZlXYcS@buying #
dXcaTdac@buying $
gZcbcYZU@buying .
gXdZZXbX@buying @asking
dYfZaYXa@buying @buying
dZZZgZWZ@buying @car fuel and parts
VgdZaYbY@buying @clothes and shoes
jYWWafWa@buying @electronics
gVdaZXYd@buying @family
dXXXgeZY@buying @feelings and greetings
ZdVYZZag@buying @giving money
gWXYafZZ@buying @groceries
XdVXZddd@buying @health and units
YgWZaYfY@buying @insurance taxes and fees
YaZZaZfZ@buying @meals and snacks
iZXZaYYb@buying @medicine and doctors
WcXZaajW@buying @receiving money
gXZYaYdY@buying @repairs and services
XXXlgYXX@buying @savings and investments
aeiYZWWZ@buying @school and books
XYfZaZdZ@buying @selling and takings
YcWZZZha@buying @times and dates
VfXYaYed@buying @wages and income
gfWZZYXZ@buying a
dYbZaeWY@buying and
YcdaaZYa@buying cap
hYXYYXYg@buying dat
bWfaZdZY@buying for
YhYYYYae@buying in
hYZaaYXa@buying o
hXZZaZZa@buying of
YZfabZbY@buying on
jZXZaYYa@buying sua
bgWXYVcf@buying the
YYYagXdZ@buying xe
hXWXaYcd@car fuel and parts
hcVZYWad@car fuel and parts #
hYZWaVcc@car fuel and parts $
eeYXfXVa@car fuel and parts .
aZZaaZfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
fZZaaaYZ@car fuel and parts @car fuel and parts
UceYXegW@car fuel and parts @giving money
eYZaaZcZ@car fuel and parts @health and units
eYYaaZdY@car fuel and parts @insurance taxes and fees
cadaaZYZ@car fuel and parts @medicine and doctors
bYZaaZYf@car fuel and parts @rent and housing
gZaaaaXZ@car fuel and parts @repairs and services
iZYaYYVe@car fuel and parts @times and dates
eWYeZbVc@car fuel and parts and
jXabbZWZ@car fuel and parts di
iWYbYdYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
hWZaZXdZ@car fuel and parts to
gZaZVddW@clothes and shoes
fabYYabX@clothes and shoes #
iYaZUdaZ@clothes and shoes $
cXZaaYhZ@clothes and shoes .
cWZZabeZ@clothes and shoes @asking
gWYaaYca@clothes and shoes @buying
hYZabYYZ@clothes and shoes @clothes and shoes
bYYaaebZ@clothes and shoes @family
VXdaafZa@clothes and shoes @giving money
eeZaaZXY@clothes and shoes @rent and housing
aeZaaZYZ@clothes and shoes @repairs and services
eXZZaZba@clothes and shoes @selling and takings
WXYZZede@clothes and shoes @times and dates
kWZaaYYa@clothes and shoes and
gVXaYhZY@clothes and shoes for
gYaaaZYa@clothes and shoes n
addUYcdX@correcting
aaVYXbhc@correcting #
WfVZYchW@correcting $
aWhaZXdY@correcting .
fWcYYeXZ@correcting @buying
iXZbaZXZ@correcting @car fuel and parts
dXZbaYeY@correcting @correcting
bZeaaYbY@correcting @feelings and greetings
YcZaZZea@correcting @games music and films
dbXaZdaX@correcting @giving money
eYdaZYYa@correcting @groceries
dYaaaZaa@correcting @household things
hYYaaYWd@correcting @rent and housing
XfZaaZdY@correcting @times and dates
eYZabYcY@correcting @wages and income
XgYbZYca@correcting for
XYfZeeWY@correcting muc
dWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
cfZaZaXZ@correcting the
XeZbZYda@correcting to
gebYUaeS@cosmetics and hair
XXZbbYjZ@cosmetics and hair #
kYWcWadW@cosmetics and hair $
gZZaaaYZ@cosmetics and hair @buying
hbYaaZXZ@cosmetics and hair @cosmetics and hair
eWZaZWgZ@cosmetics and hair @giving money
efYaaZXY@cosmetics and hair @rent and housing
gZZaaaYZ@cosmetics and hair @shops and brands
XYeaaZba@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
WbYaZfbZ@cosmetics and hair for
bdbYZZZa@deleting
bdcWWbac@deleting $
bbXaZXbd@deleting .
YYabaeYa@deleting @health and units
YfXadZYZ@deleting @insurance taxes and fees
cYYaadZa@deleting @medicine and doctors
ceZaZYZZ@deleting @transport
XeYaZYfZ@deleting to
iYYaaZYZ@deleting xam
ggTWXXfa@drinks
abYaZYfZ@drinks #
igXYZWYX@drinks $
gdYYYYcX@drinks .
fZaaaaXY@drinks @bills phone and internet
YYaZaZce@drinks @drinks
YeaXYaXg@drinks @savings and investments
XeaaaZaY@drinks @times and dates
YYaZaabf@drinks @wages and income
fYaaaaYa@drinks leo
XXaaaadd@drinks on
eceYZbaS@electronics
eYeVXdbY@electronics #
dgZZVeZV@electronics $
ZYYfaYdZ@electronics .
cZZbZYdZ@electronics @bills phone and internet
YXZbaZgZ@electronics @electronics
kYWbYYYb@electronics @giving money
eZZaaaYa@electronics @medicine and doctors
eZYaaaYa@electronics m
eYaZaaYa@electronics top
ZbbWbhcU@family
dbUZYfdX@family #
cdUXcjZV@family $
dbaXbbcW@family .
dcZZdcWX@family @asking
YXbbZhYa@family @baby things
cXgZZVba@family @buying
bXdbaYba@family @correcting
cZaaaYca@family @cosmetics and hair
aadXcdZW@family @family
bXXaZedY@family @friends and flatmates
WhXaXiWZ@family @gifts and occasions
aVVZcWmc@family @giving money
ebWaYfZY@family @groceries
bXWaZdea@family @health and units
fdbaYYWZ@family @meals and snacks
eWXaZecZ@family @medicine and doctors
cYZaacbX@family @people and firms that pay
YYZaaZea@family @pets
WfgaYeVY@family @places
ZdcaZcXY@family @receiving money
XYYbZeda@family @religion and donations
ZZaaZYaf@family @rent and housing
ZYZYgYcZ@family @savings and investments
XXiaeYYZ@family @school and books
YYZaacda@family @selling and takings
XbeaZcXZ@family @sports
cUhZXhXX@family @times and dates
hXXaZbcX@family @wages and income
ZdYaYWhZ@family @wishing and planning
bcZaacXZ@family and
ZZZaacdZ@family bay
WfabZXdZ@family chin
ZdeaXYbY@family di
YXdaaYfZ@family dua
YceaZcWZ@family for
WcYaZddZ@family ha
fXYZXhYZ@family in
YXeaaYeZ@family khoa
YaaaaYea@family lay
fYZaaZbZ@family lien
ZYabaZea@family moi
TYYaadkY@family nam
VaZaaeca@family nhan
XfYaadXa@family on
ZZZbZXce@family sau
gYcYaZZZ@family tu
aaaXXdcb@feelings and greetings
bWbdYddW@feelings and greetings #
cYYWZcbe@feelings and greetings $
caZaYYca@feelings and greetings .
XbWaYegX@feelings and greetings @family
dcdYZVWe@feelings and greetings @feelings and greetings
YdYaabbZ@feelings and greetings @gifts and occasions
fXXZeXeX@feelings and greetings @times and dates
ZebVXaeZ@friends and flatmates
aXYbbZgY@friends and flatmates #
bibXUbYa@friends and flatmates $
eWYaYccZ@friends and flatmates .
YddaaYaZ@friends and flatmates @family
YeYaZgWZ@friends and flatmates @gifts and occasions
YXZbbXfd@friends and flatmates @giving money
fXZbaYeX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YcabZYeY@friends and flatmates at
VpZWWZcY@games music and films
XjdYZWcV@games music and films #
XqVYZVdX@games music and films $
dfbYXWeX@games music and films .
YdabaYcZ@games music and films @asking
bfXZZYcZ@games music and films @buying
XkWaaZaZ@games music and films @games music and films
YfXaaWfa@games music and films @gifts and occasions
ccYaaZaZ@games music and films @giving money
XceaaYcY@games music and films @receiving money
caZaZYeY@games music and films @rent and housing
YUhaZXeZ@games music and films @school and books
WgZaaaaZ@games music and films @selling and takings
ZfZaaZYa@games music and films @subscriptions
WddZZeZX@games music and films @times and dates
WiZaZcVa@games music and films @transport
YddaZYaZ@games music and films @weather and sport results
YgaaaZYZ@games music and films at
afaaaaWa@games music and films but
YgZbaZYa@games music and films with
WaYWcmeT@gifts and occasions
XeaZYfaX@gifts and occasions #
aZdVZidT@gifts and occasions $
abVXdebX@gifts and occasions .
ZbZafWca@gifts and occasions @alcohol and going out
XeYaZccY@gifts and occasions @asking
eZZaaXcZ@gifts and occasions @bills phone and internet
YYaaadcZ@gifts and occasions @buying
WWYaZggZ@gifts and occasions @clothes and shoes
YcaaZfXZ@gifts and occasions @correcting
VXYbamXa@gifts and occasions @family
YXZaafcZ@gifts and occasions @friends and flatmates
VcWZXkdY@gifts and occasions @gifts and occasions
fWXZZebZ@gifts and occasions @giving money
acWZZVkY@gifts and occasions @health and units
YXZafeYZ@gifts and occasions @household things
WefZYfWY@gifts and occasions @meals and snacks
YYcbagXZ@gifts and occasions @receiving money
ZZYbZhWa@gifts and occasions @school and books
YYZabXga@gifts and occasions @selling and takings
acbZXdbX@gifts and occasions @times and dates
YYabaWiZ@gifts and occasions @wages and income
ZYaaaXfa@gifts and occasions @work done for others
bcZaaaZa@gifts and occasions and
YZZbaXga@gifts and occasions at
cWYbYkXZ@gifts and occasions for
fYaZaZYa@gifts and occasions top
ZZYYZeca@giving money
eYXXbYcd@giving money #
WabdVafa@giving money $
ecZUbhXW@giving money .
UbbXYecd@giving money @asking
aWcZdZcY@giving money @baby things
fYWaaYXf@giving money @bills phone and internet
dXXYfWfX@giving money @buying
eYYaaYYe@giving money @car fuel and parts
ZcfYYdZW@giving money @clothes and shoes
ZXZaZhbY@giving money @correcting
efYZYdXY@giving money @deleting
iZYbaYYZ@giving money @drinks
aYcXZhaX@giving money @family
bXWZZdae@giving money @feelings and greetings
ggVaYbYW@giving money @friends and flatmates
YfZaaXca@giving money @games music and films
bXZaaccZ@giving money @gifts and occasions
XZdWccab@giving money @giving money
eXYaaeZY@giving money @groceries
VWXaZhed@giving money @health and units
ZaaaaZdZ@giving money @hobbies and garden
gYZaZZaZ@giving money @insurance taxes and fees
cZYbfYYZ@giving money @loans and debts
YXaaZddY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
cXdaaWgV@giving money @people and firms that pay
dZXaafXZ@giving money @people one pays
ZXYaahbY@giving money @places
cWcaZdbW@giving money @receiving money
hXXaZhZV@giving money @rent and housing
bYZZaZbd@giving money @repairs and services
ZXeZYfaX@giving money @school and books
WdZWadZe@giving money @times and dates
XZZZeYeY@giving money @wages and income
ZcbZYdcW@giving money @weather and sport results
aXYaadgY@giving money @wishing and planning
cYcZeXUe@giving money @work done for others
XXXaZgae@giving money a
fYZbaaZa@giving money bang
WfeZaWcY@giving money cai
ZXbZagcW@giving money co
XYabbZgY@giving money cong
XWYaYhae@giving money di
UeXbachU@giving money for
ZZaaaaeY@giving money from
iYYYXViY@giving money gui
aXXZZedc@giving money her
cYZaZXhY@giving money in
eXYaaeYZ@giving money it
WZhbaZYZ@giving money lop
YSVZXdhi@giving money me
cXYaZfcY@giving money my
fYaafYWY@giving money na
gYYaaXdX@giving money nam
YaaaaZeZ@giving money not
cYYbaYfX@giving money on
ZZaZZZbf@giving money out
dbeZYcVY@giving money qua
XYWZdgWe@giving money quy
ZYYaaYah@giving money roi
cYbaZcaY@giving money thang
bcWYYgbZ@giving money the
XZaaZYce@giving money their
eZXaaZbZ@giving money them
cXZaZaca@giving money tho
hWeZYbYY@giving money to
jYbZZaWY@giving money tom
gYYaaYaZ@giving money truoc
dZbfbaXV@giving money vao
aYbdbaYY@giving money vo
hZbWYZeX@groceries
gZZYYdaX@groceries #
kXbXaXbY@groceries $
iebYXTdW@groceries .
gYZbaXaZ@groceries @asking
bYZaZYaf@groceries @buying
ZYXaZedZ@groceries @car fuel and parts
cYbYdcYY@groceries @family
eXZaaXda@groceries @gifts and occasions
fcbZZWaX@groceries @giving money
kdXZZXYY@groceries @groceries
cXYaZdbZ@groceries @health and units
fXZbaXaa@groceries @household things
bgZaaYWa@groceries @meals and snacks
hYZbbZWa@groceries @places
cXdaaZcX@groceries @receiving money
eZZaaZaa@groceries @shops and brands
aeYaaaYa@groceries @sports
dWcbaYeX@groceries @times and dates
cXcaZYdY@groceries @tools and materials
eecaZYXX@groceries @weather and sport results
eWYaaZeZ@groceries and
dWZaZYfZ@groceries at
cWYaZebZ@groceries for
fYZaaZYa@groceries hai
bZZaaZdZ@groceries kho
gXZaaZbZ@groceries n
eZaaaZYa@groceries nua
cYYaaXgY@groceries rung
dYYbaZbZ@groceries so
eXZaaZba@groceries ta
ceYaaYbY@groceries voi
cdbXWbcY@health and units
dYgWcSbc@health and units #
fbdZWZcV@health and units $
eeUWXZce@health and units .
cYYaadeW@health and units @asking
hYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
hXZbbYXa@health and units @drinks
ZaXZZfdY@health and units @family
XhZZaZZZ@health and units @games music and films
XVVfYefc@health and units @giving money
fVWZaddZ@health and units @groceries
eYcaaZXa@health and units @meals and snacks
kXYaaXZZ@health and units @medicine and doctors
ZYZaaecY@health and units @people and firms that pay
YWYbaYhd@health and units @receiving money
ZZZbZhXa@health and units @religion and donations
gXZaaeVZ@health and units @school and books
YfZaaaYa@health and units @subscriptions
efXaaXZY@health and units @times and dates
YZZabZgY@health and units @wages and income
YZZaaZfZ@health and units at
XfXbabaZ@health and units for
YYZaaYhZ@health and units in
bZZaadXa@health and units sua
WZZbbXdg@health and units ta
XXZbbZhZ@health and units x
UhcWUbga@hobbies and garden
XhXbbYbX@hobbies and garden #
ZebWXcfU@hobbies and garden $
XdZaaYfY@hobbies and garden .
XeYabZdY@hobbies and garden @buying
ZYcaaeZZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YdZaZXZe@hobbies and garden @hobbies and garden
aXZaaYfZ@hobbies and garden @household things
XfZaaYYe@hobbies and garden @rent and housing
YYZaaZgZ@hobbies and garden @selling and takings
XdYaaZgY@hobbies and garden @times and dates
YeZaaYcZ@hobbies and garden @work done for others
XbYaZfcY@hobbies and garden and
YeZZZYfY@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
ZXZbaZgZ@hobbies and garden on
dbXWbddY@household things
fYWYYbcb@household things #
gcSVfeaW@household things $
eVYYeceV@household things .
XdZaaYeY@household things @asking
hYZaaYXa@household things @buying
gXZaaZYa@household things @cosmetics and hair
fcYaZVdY@household things @giving money
YdZaaZbZ@household things @household things
eXaaadYa@household things @meals and snacks
WYZaadfY@household things @people and firms that pay
YYaeZZda@household things @receiving money
XdfbZYYa@household things @rent and housing
ZZaaaYea@household things @selling and takings
YXaaaafZ@household things @times and dates
fXZaaYcZ@household things and
edZaYXaY@household things at
aUWZeffW@household things for
hYaaaZXZ@household things machine
dbeXUZab@insurance taxes and fees
dcfaWVXa@insurance taxes and fees $
adXYYdfV@insurance taxes and fees .
fZZabaaY@insurance taxes and fees @asking
XYaaaedZ@insurance taxes and fees @buying
YYbaaYbf@insurance taxes and fees @giving money
cXYYZZgZ@insurance taxes and fees @insurance taxes and fees
YYcZaZXh@insurance taxes and fees @loans and debts
adXaaYfW@insurance taxes and fees @receiving money
VXYZaZhf@insurance taxes and fees @refunds and paybacks
WbaaaYdb@insurance taxes and fees @times and dates
jYXaaZXa@insurance taxes and fees @wages and income
ZZaaaadY@insurance taxes and fees @work done for others
eWcZYdZX@insurance taxes and fees for
XXXZZece@insurance taxes and fees from
iZYaaZXZ@insurance taxes and fees y
eWaUYbah@loans and debts
bdXaaZeX@loans and debts #
eZcXWVbg@loans and debts $
YYZaZfWe@loans and debts .
WYZbaWhe@loans and debts @family
ZaaaaYeZ@loans and debts @groceries
jZZabaZT@loans and debts @insurance taxes and fees
ZZaaZeZZ@loans and debts for
jZZaaZVX@loans and debts nam
YaaZZaYf@loans and debts on
iZYaaYYZ@loans and debts tom
icWXXbcW@meals and snacks
iTZaaXgZ@meals and snacks #
ifUYYWca@meals and snacks $
cSdXXhfX@meals and snacks .
mYZabXUZ@meals and snacks @asking
eXZaaYeZ@meals and snacks @buying
fYaaaaZa@meals and snacks @drinks
hYZbaYXb@meals and snacks @family
hWdZZaXZ@meals and snacks @giving money
iWZaaYaa@meals and snacks @groceries
cWcaaYdZ@meals and snacks @health and units
YZaaaZda@meals and snacks @hobbies and garden
eYaaaZaZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
fVZaZcaZ@meals and snacks @meals and snacks
fXZaaYaa@meals and snacks @places
dWZaaXfY@meals and snacks @receiving money
eaaaaXYa@meals and snacks @religion and donations
cZaaaaZa@meals and snacks @rent and housing
faZbaYYa@meals and snacks @school and books
aZaaaYeZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
aYeaaXcY@meals and snacks @wages and income
bcYZZdbY@meals and snacks and
jcZaZXVY@meals and snacks at
fZZaaaXa@meals and snacks ca
eZaaaZYa@meals and snacks can
hYZaaZXZ@meals and snacks cong
fYZaaaYa@meals and snacks da
fgYaZZVZ@meals and snacks for
fYaaaZZa@meals and snacks go
eXaaaYcZ@meals and snacks in
fZaaaZYa@meals and snacks long
XgaaaaXa@meals and snacks n
fYaZaaYa@meals and snacks nam
hXZbaYXa@meals and snacks o
edYbbZVZ@meals and snacks on
fYZaaZZa@meals and snacks sa
gYaaaZXZ@meals and snacks tai
dZaaaaYa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cfZZZcVZ@meals and snacks voi
gZZaaZXa@meals and snacks with
fYaaaaXa@meals and snacks xoi
mYYXXcaV@medicine and doctors
iUfZZUeW@medicine and doctors #
lbYXXbaV@medicine and doctors $
fYYaZeXZ@medicine and doctors .
hXabbYXZ@medicine and doctors @asking
cZZaaYcZ@medicine and doctors @family
gWWaZacb@medicine and doctors @giving money
eZYaaaaa@medicine and doctors @groceries
fZYaaYYa@medicine and doctors @health and units
icYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZeZ@medicine and doctors @times and dates
fZYaaYXc@medicine and doctors @wages and income
hXZaaZYa@medicine and doctors and
fZZaaZZa@medicine and doctors c
iXYbaWbZ@medicine and doctors for
ZZaaaYhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
gYZaaZYa@medicine and doctors n
eaZaaZYa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZYaaZXa@medicine and doctors o
iYXZabXa@medicine and doctors tim
WYUXXcii@people and firms that pay
ZeXYZfdU@people and firms that pay #
faaWWaeb@people and firms that pay $
YZZaaZiX@people and firms that pay .
UcYaaYia@people and firms that pay @asking
YYabaZbe@people and firms that pay @buying
YYYaaefX@people and firms that pay @family
ZaZaaZdZ@people and firms that pay @feelings and greetings
YXZaZiaZ@people and firms that pay @gifts and occasions
TVXaaWji@people and firms that pay @giving money
XYYbadeZ@people and firms that pay @health and units
WeZaaYfZ@people and firms that pay @meals and snacks
ZXZbaacd@people and firms that pay @people and firms that pay
XXZaaXfe@people and firms that pay @places
YZZabYiX@people and firms that pay @receiving money
YXaaaabe@people and firms that pay @refunds and paybacks
YZZaaZYg@people and firms that pay @rent and housing
ZWYaZYdh@people and firms that pay @times and dates
aVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
ZfZabYbX@people and firms that pay cu
YXabaYag@people and firms that pay for
XYZaYbZj@people and firms that pay in
YZaaaZfZ@people and firms that pay lay
fZbWVcbb@people one pays
cYZaaYgY@people one pays #
fabXXfcU@people one pays $
dWZaZdbY@people one pays .
fYYbaXdX@people one pays @asking
gZZbaZZY@people one pays @car fuel and parts
VdZaaYhY@people one pays @giving money
fZZaaYbY@people one pays @wages and income
cYYbaXfZ@people one pays ca
fZabaZYa@people one pays for
efXVVbgY@pets
bZYaaYgY@pets #
feWYXafX@pets $
YcZaZYea@pets @alcohol and going out
YeYaaZcZ@pets @asking
cXZaaeYa@pets @meals and snacks
WXZaadhZ@pets @pets
XeZaaZcZ@pets @times and dates
adYYWbbc@places
ciVZZTdb@places #
bbdZUbdZ@places $
agbbWdWW@places .
XdZaaYeZ@places @alcohol and going out
abYZZcWe@places @asking
eYdaaYaY@places @buying
lXYbbYWZ@places @clothes and shoes
fXYbaXca@places @family
VaWZYfZh@places @giving money
XbXaabhY@places @health and units
gYZaadWZ@places @household things
aXgaaeVY@places @insurance taxes and fees
acZaZcYZ@places @loans and debts
gXXbaYba@places @meals and snacks
WWZaafgY@places @places
XZZbbZhY@places @receiving money
VdXZXebd@places @rent and housing
XYZbabhY@places @school and books
aYYZeYZd@places @times and dates
WfhbZYWY@places @travel
XXYaaYff@places @wages and income
YZdaaYcZ@places @work done for others
gcZaaYXZ@places and
ZYZafZcZ@places in
XdYaaXgY@places on
bZZaZgXZ@places to
aaYXXYff@receiving money
eacZYVcb@receiving money #
XWZZZXjf@receiving money $
YfYbZZdX@receiving money .
fZabaaXZ@receiving money @bills phone and internet
dZabaYcX@receiving money @car fuel and parts
XXZbafbZ@receiving money @family
fZYaaVgY@receiving money @gifts and occasions
YXYaaVjd@receiving money @giving money
YXaaaedX@receiving money @health and units
jZZabaWW@receiving money @insurance taxes and fees
hYaaaZWZ@receiving money @meals and snacks
XZXbaaag@receiving money @people and firms that pay
XYaaaZbe@receiving money @rent and housing
iYZaaZaX@receiving money @repairs and services
XaWbaagZ@receiving money @school and books
WbYaZcYg@receiving money @times and dates
VYZaaYjb@receiving money @wages and income
XZZbaZhZ@receiving money @work done for others
dbZaZeVY@receiving money a
XYZaaaiY@receiving money chia
XYZbbdeX@receiving money cong
XZabaaYg@receiving money du
gaaaaaWY@receiving money hang
XdYZZXed@receiving money in
cbYaaXbc@receiving money me
YZZaaedY@receiving money money
cYaaaYfX@receiving money my
ceaaaZVZ@receiving money one
YYaabaWi@receiving money phong
XYZbbZhY@receiving money roi
bcZaZYWd@receiving money the
ZZZaaZfY@receiving money through
VcdZZXZf@receiving money to
eaaWWWfc@refunds and paybacks
ZYabaZfY@refunds and paybacks #
dYdXXVec@refunds and paybacks $
dYbYYWed@refunds and paybacks .
WYZaaZja@refunds and paybacks @buying
ZcZaaXdZ@refunds and paybacks for
WWXXXrcX@religion and donations
YXdZakWY@religion and donations #
aUZYYobX@religion and donations $
aXYaZiZZ@religion and donations .
bZZaadZZ@religion and donations @buying
YZZbaahW@religion and donations @giving money
WXZaamYZ@religion and donations @religion and donations
XYZbZgbZ@religion and donations @rent and housing
aWYZZaee@religion and donations @times and dates
ZZaaafYa@religion and donations and
YYabafXa@religion and donations guy
ZZZaafYa@religion and donations quy
ZYZaafYa@religion and donations xay
gaWUbYag@rent and housing
dYZYWbae@rent and housing #
icYVZZbY@rent and housing $
hbUWeaZa@rent and housing .
cXZaaZZf@rent and housing @asking
XcZbaXfY@rent and housing @family
bYZaZXbe@rent and housing @giving money
YYYaaZdf@rent and housing @health and units
cZZbaZeY@rent and housing @hobbies and garden
hXYaaZeW@rent and housing @insurance taxes and fees
hXZaZYZc@rent and housing @places
aXcaZYVh@rent and housing @receiving money
YVXZgXcg@rent and housing @rent and housing
hZbYZaZX@rent and housing @savings and investments
iXbaYXVc@rent and housing @times and dates
eYcaaZWb@rent and housing @tools and materials
bZZaZYYg@rent and housing @wages and income
eYbaZZYb@rent and housing @weather and sport results
XYabaZhY@rent and housing at
eWYaYXee@rent and housing for
WXZaZYal@rent and housing from
YZZYeiXY@rent and housing fund
cfXaZYcY@rent and housing goes
cWXYeXah@rent and housing in
WZeaadbX@rent and housing moi
WXYZeXbi@rent and housing money
eXYaZYZf@rent and housing on
XYabZZZh@rent and housing out
gYZaaZWb@rent and housing t
fYZaZgXX@rent and housing to
aeZaZZaZ@rent and housing with
cbVbUXhb@repairs and services
gbWYZXac@repairs and services #
fdaeWSbZ@repairs and services $
daZaYXfY@repairs and services .
aYZaaZXh@repairs and services @car fuel and parts
VeaaaZeX@repairs and services @giving money
YZZabafY@repairs and services @household things
XZaaaZbe@repairs and services @rent and housing
cXZaabdY@repairs and services and
YZaaaYfZ@repairs and services front
YaZaaZhZ@repairs and services to
QSWqmUSh@savings and investments
UacieWVb@savings and investments #
WVTljTYg@savings and investments $
WWXmfWYZ@savings and investments .
XZYXhYXh@savings and investments @buying
WWXchaWg@savings and investments @giving money
YaZYZaZh@savings and investments @loans and debts
XYXnaYXa@savings and investments @savings and investments
cZZdcZYY@savings and investments @times and dates
YZaXYZZj@savings and investments @wages and income
ZaaZfZZZ@savings and investments dai
ZZZYZaZi@savings and investments distribution
ZYaYiYXc@savings and investments for
ZaaYaaYf@savings and investments from
ZZafaaYa@savings and investments of
hZbYaaYX@savings and investments phong
WVnWbabY@school and books
bTgZYddW@school and books #
bUmVYcbW@school and books $
VeeWfaUb@school and books .
ZVeYZadc@school and books @asking
VZfaaYeZ@school and books @baby things
XZeaaYdZ@school and books @buying
XZdaaZdZ@school and books @car fuel and parts
gYcaaYXZ@school and books @clothes and shoes
YXdaaYda@school and books @family
YdcaaZXa@school and books @games music and films
YYbaZiXZ@school and books @gifts and occasions
aWeZeadU@school and books @giving money
bZaaaXda@school and books @health and units
bYfaaYYa@school and books @hobbies and garden
UVkZZcab@school and books @insurance taxes and fees
fXWbaYdZ@school and books @meals and snacks
bXcaaYad@school and books @receiving money
WWkZYeZY@school and books @school and books
dccbZXWa@school and books @sports
eWiZYWbX@school and books @times and dates
bYcaaeXX@school and books @tools and materials
WYWaaXjd@school and books @wages and income
dZfbaYXY@school and books @weather and sport results
XZbaaYgZ@school and books @work done for others
dXgaaYWZ@school and books a
ZafZaaXa@school and books chung
WXcZZbbg@school and books cu
XdeZaXaZ@school and books fair
UdhZWeaW@school and books for
YafaaZYa@school and books ky
XZdaZZeZ@school and books lop
YZgaaYZa@school and books luyen
XZjaaZXZ@school and books my
ZZdaaaZa@school and books n
YXhaZYdY@school and books on
YZfaaaYZ@school and books online
YZfaaYbZ@school and books toan
aeXXXXmW@selling and takings
fadXZVdX@selling and takings #
bdZXXbiT@selling and takings $
bdYYYXgZ@selling and takings .
aZaaaaca@selling and takings @asking
XdaaaZba@selling and takings @clothes and shoes
XdZaaeZZ@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
aXZaaZfZ@selling and takings @groceries
WZaaaZce@selling and takings @meals and snacks
ZaXaaZhY@selling and takings @receiving money
YYZaaZhZ@selling and takings @selling and takings
ZXZaaZgZ@selling and takings @times and dates
ZZaaaafX@selling and takings @wages and income
ZXZaaZfa@selling and takings a
YZYaaZhZ@selling and takings cu
dXYaZZfZ@selling and takings for
YXZaaZiZ@selling and takings my
XYaaaZha@selling and takings one
YeaaaZaZ@selling and takings out
bXZaZYhY@selling and takings the
jSVXaYgc@shops and brands
jXZaaZYY@shops and brands #
lXWXXbaa@shops and brands $
eWYXfXfX@shops and brands .
eYaaaZbZ@shops and brands @buying
fZaaaaXZ@shops and brands @groceries
eYZaaZWf@shops and brands @health and units
ZaaaaZXf@shops and brands @places
XYZaZafd@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaaYZ@shops and brands @shops and brands
dZZaZZdZ@shops and brands @times and dates
faaaaZYZ@shops and brands phien
VndUbZdS@sports
ZjaXXcZW@sports #
WjeWWadW@sports $
XhXZfaWZ@sports .
XgeaZYXZ@sports @giving money
YbZaaZda@sports @household things
YcYaaZeZ@sports @places
ZWeaZZeZ@sports @school and books
XfZaaaYa@sports @selling and takings
XhYaaZYa@sports @sports
YfZbaaZZ@sports @times and dates
XeZaaZcZ@sports @weather and sport results
ZXfaaZcZ@sports @work done for others
gbXaZWaZ@sports for
VjeVVSef@subscriptions
WmcYYXfT@subscriptions $
YXYbaYde@subscriptions @giving money
ZZabbagW@subscriptions @refunds and paybacks
XWZaaagc@subscriptions @wages and income
bbbXZYdb@times and dates
faYZYUfc@times and dates #
abbYYVec@times and dates $
cZZadZZZ@times and dates .
XgcZZYbY@times and dates @alcohol and going out
hcYaZbZV@times and dates @asking
caYaaaXe@times and dates @bills phone and internet
fdWZZXeX@times and dates @buying
YfYaaYdX@times and dates @correcting
adYaaZdY@times and dates @deleting
eWXaZfaZ@times and dates @family
acZaaXeY@times and dates @feelings and greetings
WdYaaZeZ@times and dates @games music and films
XWeaZddY@times and dates @gifts and occasions
ZecWcaYY@times and dates @giving money
fWYadYcY@times and dates @groceries
WgZaZcbX@times and dates @health and units
ZXYZaZdf@times and dates @insurance taxes and fees
hccaZWVY@times and dates @loans and debts
dfZaaYYY@times and dates @meals and snacks
gXdaaYWZ@times and dates @medicine and doctors
XWYbaZgd@times and dates @people and firms that pay
WceaaXeY@times and dates @places
aVWacXhd@times and dates @receiving money
XZZbbahX@times and dates @refunds and paybacks
dceaYXVc@times and dates @rent and housing
YZZZcaZe@times and dates @savings and investments
VWiaZbdY@times and dates @school and books
UfXZZXee@times and dates @selling and takings
dZZaaZcY@times and dates @shops and brands
XcXaaZhY@times and dates @sports
aYXbcZeZ@times and dates @times and dates
fbWaYXeY@times and dates @transport
ddYaZYbY@times and dates @travel
aaVYYhfY@times and dates @wages and income
bdWbaYgX@times and dates @weather and sport results
eZZaZYdZ@times and dates @wishing and planning
daXaZZgW@times and dates @work done for others
YdaaaYca@times and dates and
WeYaYWff@times and dates at
XZaaaafZ@times and dates chia
YZhZbaYZ@times and dates chung
YYZaaZgZ@times and dates dc
bcYaZbVd@times and dates di
ZWZbadfZ@times and dates door
acXaYXcc@times and dates for
XgbaYdWZ@times and dates hand
XdcZeXcX@times and dates in
gXaaaZWa@times and dates minh
bXYbaZhY@times and dates moi
WdccbbWY@times and dates muc
XcYZZZhZ@times and dates my
bYZaaYeZ@times and dates ni
dcZaaZYZ@times and dates o
XcYaaZfY@times and dates of
YeabaZZZ@times and dates off
fWZbaZeX@times and dates on
YZZaaZgZ@times and dates rate
YYYeXbad@times and dates roi
eYZaaZbY@times and dates so
dZZaaaZa@times and dates supply
eZZaZYdY@times and dates the
ZZaaaaeY@times and dates they
cZZaaZdY@times and dates thu
hZZaZZZZ@times and dates to
gYZbaZXa@times and dates truoc
ZZaaaZeY@times and dates two
bdZaZYbY@times and dates with
XXZaaahZ@times and dates x
babZZbbZ@tools and materials
bdcYYWac@tools and materials #
cUecbaYY@tools and materials $
cceYcWZW@tools and materials .
dXXaZeeX@tools and materials @times and dates
jfWWYaaV@transport
ibYaaZWZ@transport #
jeZXWYcV@transport $
cWYZYeeY@transport .
fcZaaYWZ@transport @asking
fWZaafWY@transport @car fuel and parts
VXaabZja@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
iaZaaZVZ@transport @selling and takings
jUYaaZeW@transport @times and dates
hYZaaZYZ@transport @transport
XiZbaYXa@transport for
gYZbbaXa@transport ra
fYZaaaZZ@transport so
iYYagXVZ@transport to
ZhaVdYZY@travel
XkeZYXcU@travel #
ZhgWUTdb@travel $
gabYcUaY@travel .
XeYZeYXd@travel @buying
WbYaYgeV@travel @giving money
WaYaZdfZ@travel @health and units
eWYaiYXZ@travel @household things
ZbYaaacZ@travel @insurance taxes and fees
VlXbaYbX@travel @places
XcZbaZdY@travel @receiving money
ZYaaaaXg@travel @refunds and paybacks
XceaYYeX@travel @rent and housing
YbYaZZbe@travel @times and dates
YWZaZZdf@travel @wages and income
deYaZZYa@travel a
jVYbaZYa@travel di
ZhZbaZXY@travel for
gYaaaaWa@travel ly
kXYbZaWZ@travel on
acfYdVaX@travel to
XVWZYXjk@wages and income
RWbcYXif@wages and income #
YWYVWZjj@wages and income $
YSdaVdef@wages and income .
XYZaaYed@wages and income @asking
XZaZaZaf@wages and income @bills phone and internet
WZbbbZhY@wages and income @buying
edYaaXbW@wages and income @clothes and shoes
dXZaZXfZ@wages and income @correcting
YZaaaZZf@wages and income @feelings and greetings
XZZaaYZh@wages and income @giving money
eZZaaZbY@wages and income @groceries
XaaaaafZ@wages and income @household things
hYYZZZWe@wages and income @insurance taxes and fees
XZaaaZce@wages and income @people and firms that pay
jYZaaYYY@wages and income @people one pays
cXXZYYfe@wages and income @receiving money
hYZaaYXb@wages and income @rent and housing
XYZabZcd@wages and income @repairs and services
ZZaYYZce@wages and income @savings and investments
XZcZZdba@wages and income @school and books
YYZaaafZ@wages and income @selling and takings
WZaaaZdd@wages and income @shops and brands
VVWYfXif@wages and income @times and dates
YaZaaaeZ@wages and income @wages and income
XaZZeYfY@wages and income @wishing and planning
WYYagZfX@wages and income @work done for others
YZZaaZgZ@wages and income binh
YaaaaZeZ@wages and income cong
UeXaYXge@wages and income for
WXZYZYif@wages and income from
YZYaaYgc@wages and income her
YZaaaagY@wages and income hit
XYYZYXlb@wages and income in
fYabaZZZ@wages and income it
YYaaZaiY@wages and income jar
nYaZaZTY@wages and income kho
Xaaaaabc@wages and income lai
WXZZZVig@wages and income me
gaaaaaWZ@wages and income nhan
aXYZZYdg@wages and income on
YZaZZZbf@wages and income out
WZZaaaiX@wages and income t
cXXaZbea@wages and income the
YZZbaZaf@wages and income thu
XZZaaafZ@wages and income thuc
YZaZaaYh@wages and income tien
YYYaaddZ@wages and income to
hZZbbZXY@wages and income tom
aeaXZaZb@weather and sport results
cbcZYWZb@weather and sport results #
bfbZYWaZ@weather and sport results $
afZXaUeb@weather and sport results .
XdXZZgbX@weather and sport results @buying
hYYaaZaY@weather and sport results @clothes and shoes
XXYbaeeY@weather and sport results @family
bdaZZacV@weather and sport results @giving money
edYaaZWa@weather and sport results @groceries
YcXaaZgY@weather and sport results @insurance taxes and fees
ZdZbaYba@weather and sport results @meals and snacks
bhYaaYXa@weather and sport results @medicine and doctors
YYfaaZbZ@weather and sport results @school and books
VUdYgcZd@weather and sport results @times and dates
aeZaZZZa@weather and sport results @transport
WfXZZbfY@weather and sport results @weather and sport results
dYZaaabY@weather and sport results @work done for others
ZYZbZgYa@weather and sport results for
bcXaZdaZ@wishing and planning
ZWXfZWed@wishing and planning #
febWWcdT@wishing and planning $
fWYYYeZc@wishing and planning .
dYZaaYbZ@wishing and planning @asking
XYXaZddd@wishing and planning @giving money
aYYbaYiY@wishing and planning @receiving money
eYZbaXdZ@wishing and planning @wishing and planning
babdcXZX@wishing and planning be
YdZZfZYZ@wishing and planning vao
ZZcXYVlZ@work done for others
UVWbbYpZ@work done for others #
aaWXXZmZ@work done for others $
edXYYXiV@work done for others .
iXYaaYaZ@work done for others @clothes and shoes
ZXYaaafa@work done for others @games music and films
bZXbaYhW@work done for others @giving money
eYYaaaZa@work done for others @meals and snacks
XYZbbagY@work done for others @people and firms that pay
YYZaaagZ@work done for others @places
bYYZZahX@work done for others @receiving money
WXjaaZaY@work done for others @school and books
ZYYaaaea@work done for others @sports
bVWaZehX@work done for others @times and dates
YgYaaaZZ@work done for others @transport
YZYabaiX@work done for others @wages and income
eZZaaaaY@work done for others @weather and sport results
ZXdZZZgY@work done for others @work done for others
ZYXbaYha@work done for others a
YeZbaYcZ@work done for others at
ZaZaaZeY@work done for others done
WXebZXiY@work done for others for
YZaaaZda@work done for others ho
ZXaaaaea@work done for others in
YYZaaahY@work done for others money
XdZaaZeZ@work done for others on
YaZaaZfZ@work done for others t
YXYbaZja@work done for others the
YXfaabaY@work done for others x
deVdbRkT^ #
ebXdfYbR^ $
SnUYXdgW^ @alcohol and going out
ebdWWaiS^ @asking
jdUYWgYX^ @baby things
XXZaafbZ^ @benefits and allowances
pVVZZVab^ @bills phone and internet
bcciSbZU^ @buying
oSYYXZac^ @car fuel and parts
lbYWXcaU^ @clothes and shoes
bedXWXdZ^ @correcting
gjcXWScW^ @cosmetics and hair
YacacbXZ^ @deleting
fdVWWbea^ @drinks
hcfVeSbV^ @electronics
bWdVeddW^ @family
cdTcWgYa^ @feelings and greetings
SccYWcde^ @friends and flatmates
VrbXYTaZ^ @games music and films
WZTYbmfW^ @gifts and occasions
eccaajTQ^ @giving money
kaVXXZba^ @groceries
edYccbZR^ @health and units
SkZWWeea^ @hobbies and garden
gaUXVbec^ @household things
hgZaVTZb^ @insurance taxes and fees
iVVXXahc^ @loans and debts
oaXZYXYX^ @meals and snacks
sTVaaXaX^ @medicine and doctors
aXRYYbjg^ @people and firms that pay
iYVYXaca^ @people one pays
ggWYYUhW^ @pets
dbVWVdbg^ @places
cXXXXYhf^ @receiving money
dcVXYdeZ^ @refunds and paybacks
UTVZZtdX^ @religion and donations
oRTYaYZh^ @rent and housing
caVXYUlb^ @repairs and services
SSTomTTl^ @savings and investments
aXmYXabW^ @school and books
ScWaaWsW^ @selling and takings
lUWYYWhb^ @shops and brands
YscYXTYW^ @sports
XicWWVag^ @subscriptions
bdcYUYdb^ @times and dates
aZaacbZa^ @tools and materials
oZUZYVab^ @transport
blWWfVWb^ @travel
YVUZXWkl^ @wages and income
bheVcVeS^ @weather and sport results
gYXZZgZX^ @wishing and planning
XbbYYUmZ^ @work done for others
adVfVeeW^ a
hYZaaZYZ^ add
YZaaaZgX^ agency
XdZaZZVh^ airbnb
YYabaZgZ^ airport
hYaaaZXZ^ aldi
mTXaaWbZ^ an
gYXbZWeY^ anh
lXXZbZWa^ ao
hZZaaYXZ^ auto
bXYadadY^ ba
dYZaadYa^ baby
ZYZbaZfa^ babysat
iZZaaYXZ^ bach
bYZaaZZe^ back
UTUaaVte^ ban
sUZbbWUZ^ banh
YZZabaae^ bank
jXWaaXcZ^ bao
YXWaagfY^ be
fYZaaaYZ^ beans
XiYaaZXa^ bia
YgYbbaXa^ bida
YaYbafYa^ bieu
fXZaZYdY^ big
hYZaaZYa^ bim
YiYaaYYZ^ bingo
YdZaaeWa^ birthday
gZYbaZYZ^ blood
aXYZZdeZ^ blue
ZcUWkYfV^ bo
YeYaZZfY^ board
ZgYaZYWf^ boat
XZZZaajX^ bonus
cVfYYdVe^ book
deYaZZXZ^ booked
YXZaaZhZ^ booking
eXYZafYZ^ boots
XeYjaYWZ^ bought
YfZabYYa^ bowling
eYYaZZdZ^ bread
fZZaaaZZ^ broadband
jXYaaYYZ^ bua
qVYbaYUZ^ bun
mVXaaYaZ^ bus
heVZYdWW^ ca
fVZaaYgX^ cafe
WdeZYXZe^ cai
fZaaaZYZ^ calpol
XeXZZcfY^ can
kXYaaYXZ^ canh
gWYaZYeY^ cao
XfeaZYYY^ cap
bYYaZZhY^ car
fXYZfZXZ^ caravan
ZZaaaZgY^ cash
eVYabYiX^ cat
eYZaaYcZ^ cha
YYXaaZjZ^ cham
geYaZYXY^ change
kWZaaYXa^ chao
eWYaaZfY^ chay
YZaabZgY^ check
YcXaaYgZ^ chess
gXWYZWiZ^ chi
fXZZaZXe^ chia
YbbWVgWj^ cho
YhYbZYbY^ choir
XZYZaahZ^ chot
YWZafcaZ^ christmas
eZZaaYeX^ chu
aZXaZYjY^ chup
ZYZbahXZ^ church
YcZfcYcV^ chuyen
YhZaaZXa^ cinema
eYYahXXa^ ck
XYZbaahZ^ cleaned
XYaaaeeX^ client
YcZaaZca^ club
YZVWYacm^ co
ZhZbZZXa^ coach
ZYZaaZfa^ coached
gcZZaYXZ^ coffee
YZZbZhYZ^ collection
rVYaaVWY^ com
XYYaaajY^ commission
cUgadVdX^ con
YgZaaZXa^ concert
VeYaadfW^ cong
eZaaaZYa^ cough
jXYaaZYZ^ council
YYYbaYha^ covered
gaZaaZYZ^ credit
XZZabZhY^ cty
YYZaajXa^ cung
aWZabYhY^ cuoc
WdYaZgaY^ cuoi
ZYaaaZgY^ customer
WiYZaYdY^ da
XYZbZhYb^ dam
WbdZZXiX^ dan
XeYaZXgZ^ danh
XXiaZZcY^ dat
lVXaaYZZ^ dau
WcSZXeic^ day
ZaZhXaZZ^ dca
eZaaaaYa^ dentist
cYZbZYiW^ deposit
dfZXYceT^ di
hYZaaYZa^ diapers
YYXbbYjZ^ dich
WWZbaXmZ^ did
hXXaaabY^ dien
iXZaZZbY^ diesel
hbYaZXZZ^ dinner
YaaXZbYh^ dividend
ZZbXYaXj^ dividends
lVXZaXeY^ do
bXZaaYiZ^ dog
edbXadYV^ doi
eWZaZYgY^ don
YXZaaZkZ^ donate
YYaaZfYb^ donated
hTlaYdXR^ dong
gXZaaZZa^ dont
cYgaaZYY^ dry
XiZaaZZY^ du
nXbaZWVY^ dua
ZZZaaYfZ^ dude
gYXaaYcZ^ dung
YZZaaVjY^ duoc
bYZbaYfZ^ eggs
fZaaaaYY^ electric
hZaaaZYZ^ electricity
eXXbaYgY^ em
bYhaaYWZ^ english
YiYbaZXa^ entry
ZZZdYZYg^ etf
XYZbaahY^ etsy
YeZaaYcY^ evening
YZeaZYdZ^ exam
YXXaaYff^ extra
iYYaaZYa^ eye
bZaaaYXe^ farm
YaZaaZXg^ fd
iXYZaeXZ^ filled
VefYXWdc^ first
WYZaaZde^ fixed
cZZZZZXf^ flat
ZZabafXa^ flowers
WXeZZebY^ food
hYZaaZYZ^ formula
ZZZaaZgZ^ four
ZZZaaaeZ^ freelance
YYZaaagZ^ friday
jZZaZZXZ^ fuel
YYZaZZia^ full
fXYaZWga^ funeral
gWZaaZaZ^ ga
iXZaaZWa^ gao
XZaaaYbg^ garage
gYZaaZcY^ gas
bVXaXnZY^ gave
hYZaaYZZ^ ghe
dYWaaZhY^ gia
bXZaaZgZ^ giat
meUZaXUY^ giay
YYYaabfa^ gift
XiYZaZaY^ gig
dXYaaZfX^ giu
chaXYdWW^ goi
ZiXaaZXa^ golf
fWWgYhWX^ gop
eZWYXbeb^ got
fWYZaYfZ^ grab
YYZbagYa^ grandsons
eYZaZfWZ^ groceries
dVXdjlQR^ gui
eXZaaZcZ^ had
bbWZYWfe^ hai
bcYaZXgY^ half
XYZbZYkY^ han
acXZZWiZ^ hat
gYYaaaZZ^ health
eZaaaaYZ^ heating
aYaZZahY^ hedge
YYYaZdfZ^ helped
XhaaaZXZ^ hen
XeYaadaY^ ho
eVWZZdgX^ hoa
XYZZaZiZ^ hoan
TXraZXZX^ hoc
YXYagZgW^ holiday
ddXaabZX^ hom
bYYaacdY^ home
dYXaacbZ^ hop
aZZaaYgZ^ hospital
edZaYZXZ^ hostel
hZXaZZdX^ hotel
fYaaYZfX^ house
kXYaaZYZ^ hu
YYZaaYjZ^ hung
XZXaaaiY^ hv
adYaZgWY^ i
XiYaaZYa^ ice
YWoaZXYY^ in
hZZaaZZW^ income
fZZaaZYa^ insulin
XaaaZaXh^ interest
iZaaZZYX^ internet
YZaaaagX^ invoice
XZaeYaZe^ isa
YhZaaZYZ^ karaoke
gXZaaZXa^ kem
UgZaaXlS^ khach
kZYaaYWZ^ kham
WWoZZeVX^ khoa
ZZaccdUc^ khoan
dbYXfaaX^ kids
gYZaaZYZ^ knee
UXcXXYXr^ lai
bUeZYVkX^ lam
YlYZZZXZ^ lan
bXYabYiX^ lanh
WZZbaYia^ lap
oYWaYZWb^ laptop
YiYaZZYZ^ laser
YZZbbZbe^ late
cfYZaYdW^ lau
gXaaaZaY^ laundromat
jZYaaZWZ^ lay
YXgaacZZ^ le
iZYaaYYZ^ lent
ZZfaaaYa^ level
YXZbaiWa^ li
YYYaaahZ^ library
hZaaaZXY^ lidl
YYgZZYeY^ lifeguard
hZZZaZYZ^ light
dWXYYegY^ load
YZaabYXh^ lodger
ZZZaaafZ^ logo
WYfbaYeZ^ lop
YjZbZXXa^ lost
YhYaaaYZ^ lottery
jVZaZYcZ^ lunch
dWXZaYnT^ luong
YYaaaagY^ lyft
jYYZaZXa^ macbook
gZZaaaXY^ mang
XaZaaZgY^ market
aYYaZWfe^ mat
XeXaaZeZ^ match
eViZYWdY^ may
VXYaaUrY^ me
fYZaaZYZ^ meal
iYZbaXYa^ men
iXZaaZYZ^ metro
nWXZacVY^ mi
cYZaaYfY^ milk
XZZabYiY^ miss
gYYbbZXa^ mo
fYYaYVjX^ mom
cYYaZfYZ^ moms
dXXeZeXY^ monthly
iZZaZZYY^ mortgage
cdaXeWbX^ move
ZYZaaaea^ mowed
YYabaZfZ^ mr
YYZaZXkY^ mrs
caejTdVT^ mua
XWefYWgX^ muc
XXYaZoVa^ mung
YiXbaZYZ^ museum
fccVUfZY^ my
ZZaaaada^ nails
iYZbbYXZ^ nam
iaZaaYXZ^ nanny
fkVeXVXX^ nap
fYZaaZZa^ nappies
XYYZagfX^ nau
YZZaZYjY^ nay
mXYZaYZY^ nem
haZaaZXY^ net
YjYaaaYY^ netflix
leYZYWXY^ new
caWZZbeb^ nha
lXXZZUbd^ nhan
YYXaaZlX^ nhat
YjYaaYXZ^ nhau
aZXZagcY^ nho
YYYaaYjY^ nhuan
XcXaaagX^ night
YXZbaZhY^ no
gYZaaYYa^ non
gXcgXcUV^ nop
fUYaaYgZ^ nuoc
iYZbaYXZ^ o
YYZaaiYZ^ offering
eXZaaXeY^ office
gZZaaaXZ^ oil
YXZbaYlX^ old
WYiaZYdX^ on
dYabaYbZ^ one
XVgZYdeY^ ong
YYYaaZiZ^ online
YfZaaZYZ^ opera
YYZaaagZ^ overtime
lfZaaWVU^ paid
XZZaaYkX^ pay
YZaaaahX^ paycheck
ZaaiYaZY^ pension
YYYZaZkZ^ per
kYZaZYWZ^ petrol
fYZaaaYZ^ pharmacy
YYYaaafa^ phat
cViZZYdW^ phi
oVYbaYUZ^ pho
jXYaaYXa^ phone
bVVYYfZi^ phong
ZZdaaZcZ^ photo
VXXaaelW^ phu
gYZbaZXa^ physio
bYZZaZfZ^ picked
ZcYaaXeZ^ pizza
YfZaaZYa^ pokemon
ZhZaaZXZ^ poker
ZWZbaYhb^ pony
YZgaaZYZ^ praxis
fXZfZZXZ^ premium
fZaaaZYa^ prescription
YYYaaZhZ^ private
YaZaZZhZ^ pub
VZddgeXT^ put
gVXZZmUY^ qua
UfYaaXhY^ quan
YYZZaZed^ quarterly
fZeaYYXY^ r
hXZaaaYa^ ramen
jYYaaZWZ^ rau
cYfaaYXZ^ reading
hYYZZZXd^ received
YYaabYga^ refund
nWXZYXUh^ rent
XZZaaZbf^ rental
YYabZZYi^ rented
fZaaZZYZ^ rice
iXYZZZZc^ room
YYYifYYY^ rrsp
XYoaaWVa^ sach
UYZaaanV^ salary
YaaaaahX^ salery
YZaZaZiX^ sallary
XYZZZZlY^ salry
XhZbaZYZ^ san
dUWYZedd^ sang
ZYZaaZgZ^ saturday
ZaaaYaYf^ savings
iUYaYbfW^ school
XhZaaZYa^ season
XfXaaYgY^ second
YYYaZhZa^ send
aXeZXjWX^ sent
YYZbbYhZ^ sep
YYZaaagZ^ ship
VZYYZYie^ shop
ZWYZaYjZ^ show
fYZaaaYa^ sieu
kYYaaYXZ^ sim
ZXYbadda^ sinh
YYYnYYYZ^ sip
XiYaaZaZ^ ski
YhZaaZYZ^ skin
XYabahYa^ slipped
XdeYXYXf^ so
XiYaZYcZ^ soft
VdXaZXlY^ sold
ZXZaaYce^ someone
XXhaYYdZ^ son
ccfZZXXZ^ spent
YYZbaiWa^ sponsored
XdYZaZWi^ spotify
fcZaZYYZ^ staff
YZaaaafa^ stall
XbZaaaea^ steam
YZaaaahW^ stipend
ZZagYZYc^ stocks
lbVZYYeV^ sua
YYZaaYhZ^ sunday
YdeaaZXZ^ swimming
gYYZaYeX^ ta
VcXaZkZY^ tang
YXYaaZiZ^ taught
XYZaaaiZ^ tax
hXaaaZYa^ taxi
ZZZaafYa^ temple
YZaaaYVi^ tenant
gZZaaaYZ^ tesco
gXXaaYVh^ thang
dZZZZZba^ that
fYXaaXfY^ thay
cWfYYbXd^ the
ZfZaaZYa^ theatre
jZYZaYXa^ them
dZaaaZYa^ therapist
gYZaaZYa^ therapy
YZZaaZjY^ they
XXoZaZXY^ thi
gYYaaeVZ^ thit
RfVZYWii^ thu
kXZaaYVa^ thuc
gmWYYXVZ^ thue
oXWbaXUa^ thuoc
UZZZaYrU^ thuong
hYXaYYfY^ tiem
fZdWaWZc^ tien
XYaaaZhX^ tiktok
XXaaaZmX^ tip
WYZZafhW^ tips
chWZXabY^ to
XYYbaZjY^ today
YfZaaZaY^ toi
gXaaaaYZ^ tolls
dYYaaYfY^ tom
XgYZXdcY^ took
hYZYaaYZ^ top
YgZaZZbY^ tour
scXaaZRT^ tra
iXZbaZXZ^ train
hYZaaZYZ^ tram
jXYZaYdV^ tro
cXZaaWha^ trong
hYZabZXZ^ trua
fXZaaZbZ^ truc
bYYbaXgZ^ trung
YZiaaYYZ^ tuition
ZXaaaYhZ^ tuned
YfZaaacV^ twitch
ahXZYWfX^ two
eWabaZdX^ uber
eZaaaaXa^ uc
ZZeaaZZa^ udemy
WXYaZhfZ^ ung
YZaaaZXg^ upstairs
ZZgaaZYZ^ used
bYYaaXiY^ va
jZZaaZYY^ van
WYZbaXnX^ vay
hoTaZUXW^ ve
YZZZaahY^ viet
gYZaaZYa^ vitamin
ZVhZXgZY^ vo
XZeZaZgX^ vua
XYZaaZkW^ wages
YYZbaZgZ^ walked
XYZaZYjZ^ washed
hYaaaZXa^ washing
hXaaaaXY^ water
XXYaYeiZ^ wedding
YZZaaagY^ week
dXYaaZeY^ weekly
YhZaaZXZ^ went
YfYaZbaa^ wifes
gXaabaXZ^ wifi
fYYbZYXe^ winter
aXaaaZgZ^ won
fYZbbZaY^ work
XcZZZZgZ^ xam
oXYaaYVY^ xang
pWXaaYVY^ xe
ViYaZWdZ^ xem
ZYaaaaeZ^ xmas
mXYZZYXZ^ xoa
iXZaaZXa^ xoi
YYabbahW^ youtube
YhYbaZYZ^ zoo
ZbZZbbhSa
YVjZYWfZa #
WWdZWhfYa $
YaZaaZeaa @alcohol and going out
XXeaadbYa @asking
aXYZfXgYa @car fuel and parts
eWZaZXfaa @clothes and shoes
cXaaaZcaa @drinks
XYeaaYeZa @electronics
ZXZbaYfaa @family
XdZaZYeaa @feelings and greetings
WaYaZciZa @friends and flatmates
cdXaZXdZa @games music and films
cXZaZdbZa @gifts and occasions
ebYZaXbZa @groceries
dcZaZXcYa @health and units
XXYaafeaa @hobbies and garden
XaaaZYgaa @household things
XXZaadeaa @meals and snacks
YYZbaYiZa @people and firms that pay
VjZaZZaZa @rent and housing
XedaZXcYa @school and books
abeWedaTa @times and dates
kUXaZYeZa @transport
cdZaZZaZa @weather and sport results
dYZaaZbZa @work done for others
iVZaaaYaa cab
YZZbZYgaa day
YdYYYYiZa head
aXZaaZeaa kid
YYZaZdeZa lady
cefYXdVWa month
XYZZeXgZa new
YfZaZZcZa night
YcaaaabZa pint
XZabafYaa present
WhZaaaZaa room
YiZaaZXaa side
jXXabYYaa taxi
fZaaZWbaa wedding
eXZagXZZa week
YXYbaZiZabou*
YXYbaZiZabout
bXXZeXcdacco*
bWXYfXddaccount
dZZaZZbbaccount $
XYgZZZZcacti*
YZZaZaebactive
YdZZaYfYad
iYZaaYYZadd
iYZaaYYZadd $
YiZbaYWaadul*
ZhabZYXaadults
ZgabaYXaadults #
cdWZYWhYafte*
ddWZZWgYafter
XYZaaZgaafter tax
aZZaaYeaafter the
XYZaZZhZafternoon
deWYXdVfagai*
cfWYXdUfagain
eWXZZdXgagain $
WhaaZcXYagain .
XXYaZeiWagen*
XYZbbZjXagency
YYZaZeeYagent
fWkZZXXYaid
ddZZZYbYair
XgYaZZUiairb*
XgYaZZUiairbnb
ZYaaaaXfairbnb payout
eWYbZYgZairp*
fWYbZYgZairport
gYabaZXaairport .
YYabaYgZairport run
YfYaZYdZalbu*
XgYaZYeYalbum
iYaaaZWZaldi
gYZaaZXZaldi run
faVWdTfdall
dYZaYYfZall @times and dates
XZabaZgZall day
WdXZZgfXallo*
YZZZaeeXallowance
YZZZaeeXallowance $
ccZaaYaZalre*
ccZaaYaYalready
XZaaaYhaalte*
XZZaaceZalto*
XZZaaceZaltogether
XZZaaceZaltogether .
iWXaaYfXam
dYZaaacZam $
jbXYXdaVan
cXdaaYbZan #
eXXbZXgZan $
WfXaZebYan @times and dates
gZZbaXXaan ban
hYZaaZXaan bun
gYZaaaXaan ca
kXZaaYVaan cho
hZaaaXWaan com
XgXaaYcZan hour
fWZaaVfaan sang
jXZabYWaan toi
hVZaaYcZan trua
YdfZZYXaan uong
gYaaaZYaan voi
ffZZTbZZand
bbYaaYeZand #
beWdXaZZand $
adYZadVcand @asking
ddZaaXYaand @baby things
gYaaaZYZand @bills phone and internet
edZaaYXaand @clothes and shoes
XeYZaeYZand @cosmetics and hair
gYZbaYYaand @deleting
gXaaaaXaand @drinks
YdZaaYbcand @giving money
hZYaZYbYand @groceries
hYYaadWYand @household things
adYZZcbYand @meals and snacks
jXZabYYZand @medicine and doctors
jXZaaZWZand @refunds and paybacks
WceZYWbeand @tools and materials
ZZZaaZcband @wages and income
gcVYYZfWand a
jXZaaZWZand back
dZaaaZZaand electric
adYZabVdand i
ddZaaZXZand my
ZdaZZZdYand one
ZZZaaZcband paid
YZaaaZeaand she
ZcZaZYeaand some
afYaZaaZand the
YbbXeXhUanh
dfZaZXWaanh em
UZZbaYkZanh nam
lZYbaYUaanh vua
fZZaaZXaanna
gZZaaZXaanna $
YXZbagYaanni*
YXZbahYaanniversary
eeYZZYcYannu*
edXZZYcYannual
XWXedecYanot*
WWXeddcYanother
YYYeeYdYanother $
jXZaaYXZanti*
gYZaaZZZantibiotics
beUXYciWao
XYYZaZjZao $
YZabaYgZao dai
lWXZbZWaao sale
cYbZZgWZap
YcZaZZgXapp
XgWdYZdXappl*
YZXaaZiYappr*
YZXaaZhYapprentice
fYaaaYbZapro*
fYaaaYbZapron
fVYZZfUfare
YaZaaZfYarri*
YaaaaZfYarrived
YdYbZZeZart
ZaWYXddeas
agRVbaiaat
ZQVXhdjbat #
aYaZZZgZat @correcting
XeYaZZdaat @school and books
gXZaZYcZat @shops and brands
YXZaZZiaat a
aYaZZafZat no
YiUYVdgZat the
YhYaaZYZaudi*
hZZaaYXZauto
ZbYZhYYZaway
VdhXXbZab
aYgZZYcXb #
VefZZeWYb $
ecTYbgbVba
gYZaZdVaba $
ZfaaaZXaba chi
WfabZXeZba chin
haabaYWXba chu
ZYZaadbaba con
YZZaZjXaba ngoai
ZZZbaeYaba noi
caXaYhXZbaby
YYZbafZababy shower
XaYZZZjYbaby*
ZYZbaZfababysat
YYZaaagZbabysitting
WYZaZdiXbac
cZZaaabYbac #
jZZaaYXZbach
iZZaaYXZbach hoa
hcWYYVeZback
hcXZaXcWback $
bXZaaZhXback .
YYZabahYback*
bcZaZYbZbag
ddZaaZXZbag $
hbXZYWeYbags
heYaaXWZbags $
VaiYYWjWbai
XXgZZYfZbai $
YZeaaZbYbai @school and books
YZeaaZaabai tap
aXZabYgYbake*
dXYaZXiYbala*
XYZaaYkYbalance
ZZaaaZeZbalance $
WgeaZXaYball*
YhYaaZYYballs
WXZXXdlaban
XXYaadiYban #
cTZYYfafban $
YZZaaZiZban @giving money
VYYbaYkZban @groceries
XXfaaYfYban @times and dates
VZaaaYdfban banh
eYZaaZaaban ca
iXZbaZWaban chai
YYZaaZhZban duoc
YYZaaZgZban hang
YZZaaZhZban het
YZZaaZgZban lua
mYYbbXXXban muon
XZZaaZhZban rau
VYZbaZjYban tra
gZaaZdVYban tru
XVgaZhYYban ve
XYYaaZkYban xe
ZYZbaZgZband
gXZaaZYaband*
fYmXXVRebang
fXfZZZYXbang .
iWYbaaXabang the
jXTYYbbcbanh
gZaaaZXZbanh $
eYaaaZYabanh beo
hYZaaZXZbanh can
iXZbaYXabanh canh
gXZaaaYabanh da
eWYaaWbfbanh mi
gYaaaZXabanh tet
bYZbaYdabanh trang
dYZZaeZYbanh trung
gYZbaYYabanh xeo
UUdYYhddbank
YYaaadcZbank .
ZZaaaaeYbank shift
YXZbaZhZbank*
ddZXaZfUbao
XdYaaXgZbao $
WZeaaYeYbao cao
iWcYcXZXbao hiem
WYZbbZjZbao ve
edXZZXdYbap
daYZZXfZbap $
YcYaZYiYbar
adYZZYeZbarr*
YfYaaZbYbase
ZZZaaadZbase @giving money
ZZZaaadZbase @wages and income
ZZaaaadZbase pay
XdYaZgXZbask*
lWZZaYaYbat
gYZaaZYabat $
aXZaahYabath
YZabaafXbath*
YZabaZfXbathroom
diXYXXcYbatt*
cXZaYYgabattery
XiZZaaYabattle
XiZZaaYabattle @selling and takings
XiZZaaYabattle pass
kWZaaXYabau
dbbXWabbbay
cdXZaXfXbay $
jUYbbZYabay di
fZaaaZXZbc
XfYaZfZZbday
aYbadcdTbe
fYXbaZbabe #
fdTZfbYWbe $
WXgaYdZZbe na
XXYbafdabe su
iYZaaZXZbean*
iYZaaZYZbeans
hcYaaYXZbeca*
hcYaZYXZbecause
cYZaZZfXbedr*
dYZaZZeYbedroom
XiZaaZXabeer
XgaaaZYabeer $
XjZaaZWabeer*
XjZaaYWabeers
cYaaaaaZbefo*
cYaaaabZbefore
YcYYYgcZbehi*
YcZZYfbZbehind
ZZaaaYfabell*
WfWfXgXXbelo*
daWZYcWgben
aXabafYZben @places
bWXaZehXbenh
eYYbaXdabenh vien
eYaaaZYabeo
XXeaaYhYbep
YYaaaYgabest
YfZbaZYabet
XjXaaYaZbett*
XkXaaYaZbetta
dcZaaZXZbetw*
dcZaaZXZbetween
iYZZaZZYbhxh
ecdYWdTcbi
dZZaadXZbi $
ZghYZVXXbia
dbdaZYWabia $
gXYaaYcZbich
iYYabZWabich $
XkYaZYYZbida
edXZZXeWbien
dXaaaZbZbien #
aeXZZYcZbien $
fYXabYbZbiet
WXYbamVabieu
feYYYXdXbig
hZZaaZXYbig @buying
iYZbaZXYbig @shops and brands
hZZaaZXYbig shop
cVYaZdfZbike
bYZaZZfZbike $
mYYaaXZXbill
kYYZaZXZbill $
eYaZaZcYbill*
fZaaaaZZbills
eZaaaaZZbills $
kXYaaYWabim
dZZaaZZabim merries
cXZZYedZbin
XhYaZdXZbing*
XhYaZcXZbingo
YfZaaZYabingo $
jVYaZWgXbinh
dYaaaZbZbinh #
fYZaZYcZbinh $
ZYZaZdeYbirc*
YYYaZeeYbirch
WeXZYhaZbirt*
WfYZYhYZbirthday
YeZaZdXabirthday $
ZYZaafYabirthday card
bcYfYYbXbit
ZZZiYZZZbitc*
ZYZjYZZZbitcoin
dYaaaaaYbiên
YYZbagXabiếu
ZdZaaZcZbiển
fcXYYcaYblac*
hXYZZdXZblack
YYXbaZiZbloc*
YYXbaZiZblock
YZZbaaeZblock #
jYYaaYYZbloo*
hZXbaZYZblood
eZZaaZZablood @health and units
eZZaaZYablood pressure
ZdXZZcdYblue
dccVibZQbo
gYYaZZZZbo #
ffhYWZXTbo $
YYabaYfZbo ao
WZZaXWoabo gui
YZZaWefZbo me
XYabahXabo thung
YZZbaYiWboa
ZZabbYhXboa $
WiYZZYgXboar*
XiYZZYdXboard
YgaabaWZboard game
WjXYXXbeboat
WeZaZYfYboat $
cZdYeYYYbob
bZdZeYYYbob .
cZYaZZgWboc
UffaZVgWboi
YdWaaZeZboi #
ZZgbaYaXboi cho
XXYbaXkZboi duong
YZZaeZeZboil*
YZaaeZbZboiler
gYZaZYbZbom
ZhaYYeZWbong
YefaaYWZbong #
adZZZgVZbong $
XYYZZYoWbonu*
XYYZZYpWbonus
YZZZZYkXbonus $
YZiWWaYfbook
XYfZZXcebook $
gZXaaZZabook a
ZfhWWUbcbook*
eeYaaZXZbooked
deYaZZXZbooked a
WeWZZYfdbooking
ZcZaaacZbooking fee
XcjaZXXZbooks
YZfaaZYabooks $
YcfaaYZabooks .
hZdXXdYWboot*
XYeaaZcabootcamp
jbWZYdVYboots
XYZaZffXboss
YYZaaeeYboss $
gXYZZXeZbot
caWXXeYfboth
adXZZXiYbott*
bdYZaYdZbottle
UdWjYbeWboug*
UdWiYcdXbought
YYZhaZaabought #
XYZfaXeZbought $
WfZaaYdZbowl*
XdZaaYdZbowling
YdXYYhcXbox
YXZZZfeZbox $
fWYZYfcYboxe*
eWYZYfcYboxes
gYZaZYbZboxes $
WXdaacXfboy
cZgaaXXYboys
dbeaaXXZboys $
dZZZaaYcbp
iYYaaYYZbrac*
gZZaaZYZbraces
YYZabZfabrai*
YYZabZfabraids
YYZaaZiXbran*
jWYaZYcYbrea*
hWYaZYdYbread
jXYaaZZZbread $
gXaaaaYZbreast
XdYaZWiYbrid*
ZYabaYgYbride
ZYZbaYfZbride $
ZZabaXeabrides
gZZaaZYZbroa*
gZZaaZYZbroadband
fZZaaaZZbroadband $
XYcaZiXabrot*
YYbaZgYabrother
XYYZYYfgbrou*
XYYZZYfgbrought
XfYaaYfYbrun*
YYZjXZdXbtc
ZZajXaYYbtc $
eYdaaYYabu
gWXbaXfXbua
cXYaaZeYbua nay
WgYZXfbYbuck*
YXaaXgdZbucket
gYZaaZYabui
XYZaadbcbuil*
YZZaadXebuilding
oTYaaXaZbun
cWZaaYfZbun $
kXYaZZWbbun bo
hXZaaaXabun ca
iYZaaZWabun cha
gYaaaaXabun dau
fYaaaZYZbun hen
fYZaaZZabun mam
fYaaaaYabun nuoc
gZaaaYYZbun rieu
eZaaaZZabun thang
ZThZZVgcbuoi
hYXaaaaYbuoi #
UWjaaYhWbuoi $
gWZaaXcZburg*
eXYaaYdaburger
oTVaYdZYbus
iXYaaZXabus $
hXaaaaXabus pass
iXYbZZYabus to
WXYZZheZbusk*
YffYXabVbut
afaaaaVabut @receiving money
aeaaaaWabut got
iYZbbYXZbutc*
hZZbaYXZbutcher
dXZaaZdabutt*
eZaaaZYabutter
eZaaaZYabutter $
fgYZZYXYbuy
lWZaaZXYbuyt
fZZaaaZYbuyt so
iXZaaZYZbuýt
bVeYZVedbuổi
acXZYZhXby
YZaaaZgZby @times and dates
XZaaaZhZby noon
cdYZZbZYby the
dcWZbbbXbà
XXeaaYgYbài
eYZaacYZbàn
XZaaabeZbác
fZZaaZYabách
YVYZZcgcbán
iUWZZbbcbánh
YZYbbZgZbáo
hYaaaZXZbát
cZaaaaZabèo
YYbYcafXbé
bYZaYdbabê
XYZaadZebên
aYeaaZYabìa
gXZaZYcYbình
iXZaaZYZbò
fYZaZbXabó
YfZaaZYabóng
bXaaZecZbông
lWZaaYXabún
XYdaaYfYbút
eYcaZYXbbơ
ZbdaaZZZbơi
eZZaZYbZbơm
ceWZZdcVbạn
aYaaaXeabả
ZWgZZdVebản
bYfaaaYZbảng
fYXZaYeYbảo
aaZaabbZbảy
fYZaaYYabầu
ccZaaYaZbắp
aWiZZYVebằng
gZZbaZYZbến
XZdaaZcZbếp
ZYZaaceYbệnh
gYZaaZYabỉm
bdZZaZXcbị
fZaaaZXabịch
XbXYidXZbỏ
aZZaXWjabố
XaaaaafYbốc
cdYaZZYabồ
YYZaaZhZbồi
WddZaWfYbộ
gZZaZYYabột
bYZaaZeZbữa
cdXXYebYc
ZYZabgYZc $
hcXXYXgXca
eXYaaYdZca #
eWYaaXgZca $
YZZaaZgYca .
bYYaaYgZca @giving money
XhXabYcZca @places
fXYabYdaca @times and dates
XYZbaYhZca cho
cZZaaXdaca chua
cWZaaZeaca dem
gaXXYXcdca phe
mWZaaYVZca thu
XZaaaadaca toi
bWYabZfaca tuan
jVZaaZYacab
iVZaaaYacab $
XgXaZYfYcabi*
XgXaZYfYcabin
idXYYXdWcafe
jZZZaZWZcafe $
jXaZZaXacafe .
XYabbagXcafe on
bcaWWZgacai
hVWZZWdfcai $
WZZbbZhZcai @clothes and shoes
adYaaYcZcai @household things
WYaabajXcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
ZcYaYdcYcake
bXYaZZiXcall
gXYaaZcYcall*
gZaaaZYZcalp*
gYaaaYYZcalpol
aeVWYgeXcam
dXZbbXdacam #
aXYYagcacam $
ZcbXXVegcame
bZZaaZgWcame $
YXYaZYfecame in
ZZZaaZfZcame through
VccaZYafcame to
XWgZYfcYcamp
egYaZYXYcamp*
hYUWYddacan
gWYaaXZecan #
kVYabVeYcan $
ccZaZcXZcan you
iXZZZYbZcana*
iXZaaYXZcanal
XeYaaeaYcanc*
cVXaZedZcand*
dWZaZacacandles
kWZYYcaWcanh
fXZaaYcacanh @groceries
dYYbaYeZcanh cho
hYXaabXacanx*
hYXaabXacanxi
iUbYYbfVcao
iXXaaeWYcao $
gYZaaZYacao dan
iXaaaYXacao lau
XejYYUeVcap
bYbaaZcYcap $
YZZaaZgZcap binh
YhYbaZYacap treo
XdXYhVjWcar
fXYZfZXZcara*
fXYZfZXZcaravan
jbeWUeWWcard
fdfYXaVYcard $
cbYZWeaZcard .
gaZaaZXZcard bill
fYaZaaYacard top
gfYaYXWZcard*
YhZbZYXacards
gYZaaZZZcare
dYYaZYfZcare*
YZZaaZfZcarer
YdZZacbZcaro*
YcZZacbZcarol
eYZaaZbZcarr*
YZZaaZhZcars
YZZaaZfZcars $
afYZZXdYcart*
YYZaZddZcase
WWXZYWmfcash
YYYZZYlYcash .
ZYZaZYddcash for
ZZZaaafZcash in
XdiZYYXZcasi*
fcWZaViVcat
bbYaaYeYcat #
YeYZZYgZcate*
YZZaaZhZcatering
deYXXgYWcau
ZecZYdXYcau $
YgZbaZYacau long
XYZZaZeecaug*
XYZZaZeecaught
XYZZaZeecaught @repairs and services
YYZZaZeecaught up
bUWZafjWcay
XWYbcZkXcay thue
bYZaaYiXcent*
dYZaaZdYcentre
YYkZZYYZcert
jWYaZXaZcha
eZZaaZYacha $
gYaaaZXacha ca
heWYZXcYchai
fdYaaYWachai $
gWeZYXdXchai*
gXZaZXeYchair
hYZaZYbZchair $
YXXaaYlZcham
cXZaaXgYchan
dbVYWbddchan*
dbWYYcYechange
hXZbaZYZchange oil
eZZZZZbZchanh
dZZZZZcZchanh $
jVYaaeUachao
fYaaaYYachao long
gXZaaYYachao luon
dcVYYfeVchar*
eXYZaYgYcharging
aXZaafbZcharity
VdfZYlSYchau
XYYbZjXachau $
gdUaZUhXchay
YgXaZYeYchay #
cYXaaZeZchay $
XZaaaZfachay grab
XaaaaagYchay xe
eXYaaYgXche
cdZaZYaYchea*
bdZaZYaZcheap
VVWfYagfchec*
WWXYZdgfcheck
XXYZaddccheck $
dYZaZYdachee*
fYaaaZYacheese
YZgaaZYZchem
YZhaaZYZchem @school and books
gYZaaZYZchem*
gYZaaZYZchemist
fZZaaZYZchemist $
bYYZZdfWcheq*
bYZaZeeWcheque
ccXZZXgYches*
XdXaaYgZchess
ZXdfZWdZchi
YZXZafcZchi $
lZYYZYWachi phi
ZaZgYaZZchi quy
gXaaaZWachi thu
jZYZaYXachi tieu
YZZhZaYachi vang
cgVXYUfdchia
gaZaaZdUchia #
XeYZZZbdchia $
aXZaaYhachia moi
WjZaaZZYchia ra
edZaaZWYchia tien
iWXaaXeYchic*
eYYaaXfZchich
cYYaZYfZchich ngua
iYZaaZWZchicken
hYZaaaXachicken $
aeWZYagWchie*
dfWZYabXchieu
XYZaadcachieu $
geXaZZVachieu nay
XbeafWaYchil*
WfabaXdZchin
aXgZZXeYchin*
XYgaZYdYchinh
ZaYaZecZchip*
deYaZbYYchiều
aWZXZddecho
fWYaaXaecho #
iZUYYZjVcho $
hYYaaYYacho .
XZXcaYjYcho anh
aVYbZfgYcho ba
kgXaaVXVcho ban
cVdYgXcWcho be
fYZbaYZZcho ca
YffZaXXZcho cai
cYXaahXacho chau
bZYaaXhYcho chi
fYYaaXdYcho chu
YXXZagfWcho co
ffgXeOYWcho con
YYZaZhbZcho di
XXeaadZZcho em
aYabbZeYcho hang
WXYbbYlYcho khach
egZaYXYYcho khoan
bYZbaeXacho ma
ZWXaaoYWcho me
YaZaaYcecho muon
eYaaeYXZcho na
kZYaaYXXcho nam
WZZbbXcfcho nguoi
XZZbbYhZcho nha
ZYXaacgYcho ong
iZZaaZXYcho phien
ZZaaZgYacho tang
cWeaZcbWcho thang
WZaabYjYcho them
UXYbbYWpcho thue
XaZbWZhacho tien
eVddXaaXcho vao
dZZeZYZZcho vo
XcZaagWZchoc*
UnXfYXYYchoi
XhXaZeZYchoi*
XgXaZfaYchoir
fYXaadZZchon*
fXXaadaZchong
jYZbaWWachong $
VYfZaafYchot
VdWYgeaYchri*
YYaaZaeachristening
YYaaaaeachristening $
WeXZgeXYchristmas
dVVZZgjUchu
dYZZaYeYchu $
XZZaaYhZchu hang
dYZaZdZYchu khong
cZXbaWgZchu nha
YYZbbYiYchu nhat
iaaaaYVYchu tro
fVXZYlYYchua
dYYZacbZchua $
eXXbbYfXchuc
gUfhYWbVchun*
fTfhYWbVchung
WZihYZWXchung chi
gZVZbadYchung cu
aXYbZYiZchuo*
bYZaaYeZchuoi
bYZaaYfZchuoi $
XXZbaZhachuong
XXZbaZhachuong #
gWWZZXiYchup
XbcZYfcXchur*
XWcZZgdXchurch
YXWdbZfbchuy*
YXVdcZfbchuyen
cVXgXWfdchuyen $
XaaaaZeZchuyen @wishing and planning
WZaaaXjYchuyen can
dWYXdbfXchuyen khoan
fbdaZXWZchuyen qua
YZZZgfXYchuyen sang
eXZfXcYZchuyen vao
XaaaaZeZchuyên
XYaaaZjXchuyến
aZVdbZbcchuyển
fXZaadXacháo
YXdaZhWZcháu
dYZaaZbZchân
dZZaaabZchè
cYZaaYcachích
XdaaaYdZchín
ZZcaaaaachính
dXYZZdcZchó
YZZaZiYachùa
bYaaabaachú
XiYeZXYachơi
dYaaaZZachưa
ddWaaXeXchạy
eZZaaZZachả
fZaaaZXachải
ZYYaaZgZchấm
XbdfbcWXchỉ
YZaZZXgdchị
XZdaaacZchốt
daaaaYZachồng
XeZaaYXfchỗ
XZZbbYhYchở
jWYaaWZcchợ
dZZaaZZachục
eYXaaYfZchụp
dYYaadcWchủ
bZaaabbZchứ
YZaaaaeZchức
YZeeZZYYchứng
YZZaaZgZchữ
YiZaZZYacide*
XjZaaYXacine*
XjZaaYXZcinema
YhZaaaXacinema $
cfXZZXcYcity
cWXahVgXck
ZYaaaYiYck $
bchYXUfWclas*
bciYXVdWclass
YXgaZYdZclass #
bdfZXWbYclass $
cVWZYWleclea*
cYZaZZgXclean
YZabZafYclean #
XYZbaahZcleaned
dYZaaZcXcleaning
WYYZZXhfcleared
ZZZZaZafcleared $
bXZaZefWclie*
WYaaZehXclient
ZaaaaaeXclient paid
dZaaaaaYclients
WcXZYcjWclos*
YeYaZYeZclose
YdYZaYfZclose $
ZYZaaYiYclosed
WgXZgWdYclub
YZZafYbZclub $
efXaaZXYcn
UUZgVddhco
cYZZaZeZco #
XecWYZcdco $
ZYZaadbZco @health and units
YXegaXaYco @insurance taxes and fees
YZeaaZcYco ban
dZYaaXeYco bay
YZZZbYkXco dau
WYWaaggYco giao
YXabbZiZco huong
fYYZZYgYco op
aZZiZZYYco phieu
WYZYbYUqco tuc
YfXaZYdZcoac*
ZgZbZZXacoach
ZYZaaZgacoached
fXgaaXXZcoat
XfZZaYgWcoc
YfYZZXgYcock*
haYZYcaXcoff*
haZZZdVYcoffee
jWaaaZYZcoffee $
beVZZecWcoi
ZYZhYZdYcoin
ZbZaZZeZcoin*
ZcZZZZeZcoins
gZZaaZXZcole*
gZZaaZXZcoles
gZZaaZXZcoles $
TYcXgiaVcoll*
YcYZZXiYcollected
ZdaaaXcZcollected $
XXZbZmYYcollection
ZZaaZeZZcollection for
YXdahWaZcollege
ZYZaZZhacolo*
oXVZZYZZcom
gXXZZYbdcom $
eYaaaZZZcom bui
iXZaaYXacom chay
jXaaaZWacom ga
gYZaaZYZcom hen
gYaaaYYacom hop
hYZaaYYacom suon
gYZaaZYacom tam
kZZaZYWZcom thuong
aYZaaYgZcom trua
haaaaWYZcom tu
aYaaaZdYcom van
YZZaZahYcome
ZUfXXWiccomm*
XYYaaZlYcommission
XYYaaakYcommission $
edgYZVXWcomp*
fYZbbYbYcompany
bdfWcYaWcon
bYYaaZfZcon #
egdXdPXacon $
bXcZdWdZcon .
cYcaZcXacon be
fZZbZYXacon ca
dfbbZXWZcon di
eXdbZXYbcon gai
YaZbaYfYcon lai
XZhbbZWacon trai
XkYbaYWZconc*
XkYbaZWZconcert
YgZaaZYZconcert $
ZfaaaZXaconcert ticket
dYYaaZYecond*
eYYaaZYecondo
YcTXXchdcong
bXYaaZbecong #
dXYZaVmXcong $
XZabaYgZcong @times and dates
YZZbZiXZcong duc
YZabaYfZcong may
bXYbbYgZcong tac
dgYZaXYZcong truong
cYZZaYdccong ty
hYYZZXeYcons*
bYZaZZfZconservatory
YcdhdYWTcont*
dYXaaZeZcontract
WdVjfaVXcontribution
ZYYlYYYacontribution $
ZZaaaadZcook*
jYYaaYYZcopa*
kYYaZYYZcopay
hYZaaYYacopay $
cdZaZYcYcorn*
bdZaZYbYcorner
hYZaaZXZcos
iXYaaZaYcost*
jXaaaaWYcostco
fZaaaaYZcostco $
dYZaaXdZcoug*
eZaaaZYacough
fZaaaZXacough syrup
eeWYYXgXcoun*
iWXZZYeYcouncil
jYYZaZYZcouncil @insurance taxes and fees
jYYZaZYZcouncil tax
fXXXXXdhcoup*
XYZZZZgdcouple
fZYYYZXgcoupon
UfoYXVaWcour*
WWpZZWbYcourse
ZYaaaZdZcourse #
XXlZZYbYcourse $
XgXaaZbZcourt
XXXaZggZcous*
XXYaZdgZcousin
YYYaZecacousins
geXZYVfWcove*
dXYaaYfZcover
ceYaZWdYcovered
XZYkaZYZcp
ZYZaaZgZcraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
fYYZaZeYcras*
fYYZaZdYcrash
edZZZYaZcrat*
edYZZYaZcrate
cgXZZXdXcrea*
fcYaaYXZcream
cdZaaZXacream $
dWhYYXabcred*
hZYaaZYZcredit
fZZaaZYZcredit card
XZZaaZfccredited
YZZaaafYcredited $
YZiaaZYZcredits
YgYaaZZZcrew
cYWYYibYcros*
YYYaZkYZcross
gYZbaYaYcrow*
YfYaZadYcrui*
ZfYaZacYcruise
dXYaZeaYct
bYXaaXmWcty
fYYaZYeYcty $
YZaaaagXcty tra
aZeVVZedcu
YYgabYbZcu #
eVhYYcbWcu $
YZWbbXhZcu @giving money
eZZbZYaacu ti
ZZgWbYaacua
ceYaaZXZcua $
cadYcXZZcua @family
XbeaZYcZcua chi
YUdYYhbccung
YZeaaYdZcung $
YYYaaiXZcung duong
YaYaaXkXcuoc
bXZaaZeZcuoc $
cdTXbkbTcuoi
hVWYefZXcuoi $
YYZaaiWacuoi ban
YZZbZhWacuoi con
ahYaaXaYcuoi tuan
eVhZZWbZcuon
cViZZXbZcuon $
XdYaZYhXcup
XXaaaYiacupc*
XZabaYgZcurt*
XYabaYgZcurtains
YXabaYiYcust*
ZYaaaZfYcustomer
aXYaZWlZcut
XZaaaaeacut .
YYZaaZhYcuts
YiWYZeaXcuu
bXZaaZeZcuốc
cdZaaYZZcuối
aXeaaZaZcuốn
eaYZZdZYcà
hfXaaXWZcá
bbaYXZeacái
adZaaZbYcát
bWXYZdedcân
ZcbaaZZacâu
aXZaZdcZcây
bacZYYbacòn
cYbZZXadcó
VXdZaegWcô
WaXZYcfccông
XYYaahcZcúng
gYZaaYaYcăn
WbdYYZbecũ
dYcaaZaYcơ
iWYaabZZcơm
fZXZaabYcư
cZWYbgaWcưới
cYZaaadYcạo
cXcaaYeYcả
cdaaaZXZcải
eZZZaZaacảm
YXeaZYgYcấp
ZZaaaZeZcần
ecXZZdXYcầu
YeYaaZdZcắm
eXZaaYeYcắt
acdZaYXacặp
eaaaaZYZcố
XaWhZWXicổ
ceZaaYYZcổng
ZZZaaZdacộng
dZfYcaXYcủa
XZdaaZdZcứng
YdZaadaYcứu
bcXaZYbccửa
chXZZYZYd
YgZaaaYZd $
djWYZWcXda
dgZZaYVZda $
dYZaaZbZda @giving money
beYZZYbada @groceries
XfZbaaYZda banh
gXZaaaYada cua
hZZaaZWada day
YgaaaaXZda lat
jVYbbZXada nang
YYZaaagZda ve
XYfZaZcZdac
XXZaZffYdad
XYZaZeeZdad $
ZWXaYhdZdads
ccZWiaaUdai
fZZaaZZZdai #
ZZZZjYZZdai han
YZXZhdYZdai hoc
XZfaaZaadai ly
eWXZYeeXdai te
XTVZchiYdam
bYZaacaadam $
WWYaYigZdam cuoi
ZYaadabadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZbaabZdan @people and firms that pay
YXYbbbhYdan @travel
eWZbaabZdan khach
YXYbabhYdan tour
VkhZZXWXdang
agWXkVaXdanh
hXZaaZXadanh rang
ZfgXWUbedao
ZXYaaYhZdao $
aaZZXbZgdao han
bcXZdfWXdap
deYaaYXZdart*
cRbThdbcdat
XZYaaYeedat #
hXWWheXYdat $
ciYaZXaYdate
fbbeWRdZdau
YYZabafYdau #
hWWYaXhYdau $
cYaaaZdZdau .
eYaaaaYadau gio
jWZabZXadau goi
eZZaaaXadau lung
dZaaaaZadau nanh
iYXaaZXadau phu
ZYaiYZZZdau tu
bchYXZXXdaug*
eWfaZZYYdaughter
XfhZZXXZdaughters
YbWWdcfZday
cYZaaZeZday #
bVdYWeacday $
eXYaeXcYday .
gZaaaZWZday binh
XZYbaZhaday kem
YcaaaZaaday off
YZZaaZhZday rate
YZeaaZcZday them
gYeYXXbadays
adYaZacYdays $
hVeaZYaXdays .
TVWafZpXdc
VWYbaWqZdc $
ZaZgYaZZdca
TWfaiZXcde
YaZXkZYZde danh
fYZZaZcYdeal
YYZaYYjZdeal*
YZZaZZhZdealer
gXXZZYfYdece*
ZXZaaZjXdeli*
XZaaaZhXdeliveroo
cYZaaZcZdelivery
fgVZZVhVdem
WWYaaakZdem #
bhXZZXeWdem $
bcZaZZbYdem .
YZYaaagYdem duoc
cgXaYXbZden
fYZaZYbaden $
dWYaaWdedent*
eXYaaWbfdentist
eYabbXcYdentist $
XXYZZffYdep
TdbXdZhXdepo*
UecYeTiZdeposit
UeeZdWfVdeposit $
ZcZbaYdZdeposit .
YZZbaYgZdeposit for
YZabZagXdeposit from
dYZaZZeZdesk
YZYaaagZdete*
YZYaaZgZdetention
ffaWVcZXdi
dXZaaZeZdi #
eXYaZfWadi $
ZccYXdVddi .
YZZaaeaadi @giving money
dXYbbXeZdi @medicine and doctors
hcXaaWaYdi @places
XYZbbYhYdi @repairs and services
pVYbbWVadi cho
XgaaaYZadi choi
jVYbaZYadi da
fWhbZXWZdi hoc
dXYaaXfZdi kham
gXZaaYbZdi lam
dXYZZecYdia
cXZaafXadia com
jXZaaYZZdiap*
hYZaZYZadiapers
XcVZZdjWdich
YYXabZgadich #
efZaaZWYdich vu
YZXaZWnYdid
XZaaaZfZdid #
VYZaaZkZdid $
YYZaaYgadid a
YXZbaZgadid the
fXXZZXhYdiem
kWVaaWaddien
mXZbbaUWdien $
dZYbbXdXdien cho
iZZbaaWXdien nuoc
kZYbbbVWdien thang
eYZZZZdZdien thoai
kWYaZYbXdies*
kWYaZYbXdiesel
kYZaZZWYdiesel $
eZaaaZYadiesel to
eXYaZdcYdieu
dYaaaYdYdieu hoa
fWXZZkYWdinh
bZZaagXZdinh $
chXYYbbXdinn*
ahXYYccXdinner
ViYZZcaYdinner $
kWabaYWadinner at
ZYZaZZiYdire*
ZYZaZZiYdirect
YYZbZagZdirect @rent and housing
YYZbZahZdirect deposit
XiYZZYcYdisc*
YXYXYYgjdist*
YYZYZZYkdistribution
YYZYZZYkdistribution $
aYYaaZgYdistrict
YYZaaZhZdistrict direct
WeZVXZWndivi*
YYaXZaXkdividend
YZaYZaXjdividend $
YZbXYaXkdividends
YZbXYaXjdividends $
geaaWabSdo
faYZaYbZdo #
feVYYcaYdo $
dUYZacgYdo .
YcZcaZaZdo @giving money
aeeaaXWado an
hYZaaYXado dung
aYaZZcfXdo la
lYZaaZWZdo xang
YYabaZgYdoan
WZZeZZhYdoan*
WZYeZZgYdoanh
XaaaaZfZdoanh so
XZaaaafadoanh thu
dYYbaXhXdoc
bZaaaYcadoc duong
gYabbYXZdoct*
gYabbYXZdoctor
dXYaaYgZdog
bWZaZedZdogs
beXWaeeTdoi
WbXZYehYdoi $
jXZaaYWadoi binh
deaaaXWadoi qua
eXYaaYeZdoll*
ZZZaaZeadollar
hVXZaXjWdon
eXYZZYfZdon $
WYZbaaiXdon nha
WeWYYfgXdona*
XeXZZWjYdonate
ZYaaZfYadonated
ZZaaaeYadonated $
XdYZZjWZdonation
YYZaaiYadonation $
YVdfWeeVdone
YYYZYgeZdone $
cYebZXZadone .
eXhXWXYedong
fWWbbZgWdong #
ZUhZZWahdong $
beXaZYYfdong .
dYYbadYadong bao
faZaaZYYdong dien
XZlbZXXYdong hoc
fcYabYXZdong nghiep
WYibbXbZdong phuc
XYaaadXedong quy
kZYbbaXVdong thue
gXhaZUTfdong tien
feXfXXXXdont
ZgZZaZYZdont @asking
fXZaaZZadont @deleting
fXZaaZZadont forget
WeXZYeeXdoor
XdZaZdaYdoor $
YYZaaYiYdoor*
YYZaaZiZdoors
ZWfZZXecdot
ZXeZZXdcdot #
edXaZYbYdoub*
eeYaaZYYdouble
dcWYXdeXdown
deZaZYYZdown $
XXYaaYakdown*
bdXaYWgYdrea*
cYYbZXgZdream
cbXZYbeYdres*
XcYaZbfZdress
XgYaZXccdrin*
aYaaaZfZdrink
XhZaaZWddrinks
XhaaaZXZdrinks $
UcfYXWfddriv*
XgYZZYfYdrive
YXYaZYgfdriveway
ZZfaaaXadriving
YXZaaZjZdrop
cdXZYbbXdrop*
dYZaaYeYdrops
eXgaZZXXdry
TkWYYWegdu
XXaaaZbfdu #
XeXZaYbedu $
YaaZZagZdu an
XdZaaadZdu lich
dbYXWaeadua
fYZaZZaZdua #
ZfZXXYfbdua $
XdXbagXadua nho
fZaaaZYZdua to
lYbaZYWYdua vo
aWiZXgYXduc
ZZZbagXaduc $
YZiZYdXZduc .
ZZZaaYfZdude
eacXXUdedung
iZXaaZYadung @correcting
hZZaaYXadung mua
hYWaaZbZdung quen
TUbaZUngduoc
WYZbbZiZduoc #
RVcaYWlhduoc $
XYZaaaiYduoc chia
ZZZaaViZduoc li
XaZbbagYduoc tra
dYVbaYagduoi
ddVZXgbWduon*
ceVYYgbWduong
gXabaXYaduong #
YXYaafeZduong $
XXYaafeZduty
ZZaafYbZdài
ZaZZgZZZdành
eZaaaZYadày
bdXaaYcadán
ZcZaaYfXdâu
YgZaaZXadù
dZaaaaYadùng
aYaaacaadĩa
cYaaaaaZdương
bZXaaZZedưới
ZZZaaeYadường
WeYaaYfZdưỡng
eZaaaZYadạ
YYXbbZiYdạy
hbYZZZXZdầu
baXaaZeYdẫn
bZYaaZeZdặm
ZcXZZcfYdịch
XZabaafYdọn
ZafaaYYadục
ZfYaaWfYe
YeSbafhTeach
YeaaaYaaeach $
YYVdXanWeach .
XhYaaYaZeach for
bdeZYXXbearl*
bceZYXXbearly
XXYaaZfdearn*
YYYaaZceearned
YZYaaafZearned $
eZZaaZZaech
eZZaaZZaech $
YYkZaZYZed
XanZYXXYeduc*
YbmZYXXYeducation
YXkaZYYaeducation .
gWXaZXfZeggs
iXXZZZcZeggs $
jYZZZeWXelec*
hYaaaZXYelectric
gZZaaZYYelectric $
hYZZZeXYelectricity
fZaaaZZZelectricity $
faaaZZYZelectricity token
ZZZaaaeZelm
cacYWecVem
eXYaacaZem $
XYgZZXadendg*
YXgaaXZeendgame
ZXZaaddZenga*
ZXZaaddaengagement
bYhaaYXZengl*
cYgaaYXZenglish
cYhaaYXZenglish @school and books
dYcaaZYaenglish class
XmXbaYWZentr*
XmYbaYWZentry
YjZbaYWZentry $
YYWaZlZZenve*
YYXaZkZZenvelope
YZXaZfcZenvelope $
ZaYaZhXaenvelope for
YYYjWYYfetf
WYZZZZmYetsy
WZZZYZkZetsy .
YYZbaagZetsy deposit
ibYZZYYYeven
gZZaZZZZeven .
WeeZYXeXeven*
XfeZZYaYevening
YXeaaZdZevening class
YbYaZZfZevenings
cXYZfcZYever*
XZYZfcaZevery
XXkZYXfXexam
YZjaZYYZexam $
ZZgaaZYZexam fee
YYhaaYaZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
hYZaaZYZexpense
hYZaaZYZexpense .
bVWaZVkfextr*
aVWaZWkeextra
dYYbaXfYextra $
ZZZaaZgZextra .
YYZaaZiYextra @times and dates
YYaaaaeZextra @work done for others
YaaaaadZextra shift
iYYaaYYaeye
gZYaaZYaeye @school and books
hZYaaZYaeye test
bcfZZYXYf
cbfZZYYYf #
WgdZZWbYfair
XdeZaYYZfair $
bdWZXbfXfami*
bdXZXcdXfamily
eWZaZdbZfamily $
hXYeYXWefarm
XZYbahZZfath*
YZYaaddZfather
ZaZaaZXgfd
YbfVVZfbfee
VciXXaabfee $
YYYabYdffee from
ZbgYYdaVfees
cXcZZaeXfees $
XXebafYZfees for
fXZZZYeYfell*
aeaaZZXaferr*
aeaaaZXaferry
aeaaZZXaferry $
ceZZaZZZfest*
ceZZaZZZfestival
YcdaZYXdfiel*
YcdaZYYdfield
kWXYZeWYfill*
jXYZaeWYfilled
hYZaaZYZfilled the
fZaZbaYafilled up
XiZbaZYZfilm
YfZaaZZZfilm $
ZfafXVfVfina*
XhYZZYdYfinal
eXZZaYgXfinally
ZZcgYZYZfinancial
ZZcgYZYZfinancial freedom
XZfaaYdYfini*
YZZaaYgZfinished
YdhXWZcYfirs*
YciXWZbZfirst
ZZdaaaaZfirst @giving money
XdbaaZcYfirst @times and dates
YZeaaZcYfirst @wages and income
YXkaaZYZfirst aid
jXZaaZXZfish
efYaaYYZfish*
gZZaaZZYfitt*
ZiYZYaZYfive
ZXYaaYeefixe*
ZXYaaYeefixed
YYYaaYhaflas*
YYZaaYhZflash
cZXYXWakflat
aZZaaZXhflat #
gXZbZYfVflat $
XiZaZZZYflig*
XfZbaZbZflight
YhZaZaXaflights
ZYZaZfcZfloo*
fYZaaaYZflou*
fYZbaaYaflour
XYYaZkXaflow*
YYYbZkXaflowers
YYabagXaflowers for
eTeZXgbXfood
XYZaaiXafood bank
iXabaXXafood for
hfXZYWcYfoot*
eeXZYYbZfootball
abZUbfbZfor
agdXWTcdfor #
bYZZaXfZfor @clothes and shoes
ZcXaYjWZfor @family
XbYaZfZdfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
eXYaYcbZfor @gifts and occasions
ZYaaaZeZfor @meals and snacks
WYZaaefYfor @people and firms that pay
cdcaaYXZfor @places
WVdZeeVefor @school and books
fbZeVVZdfor @times and dates
ceYbaZXZfor @work done for others
aWWXhYiXfor a
XeXaaYeZfor an
cdYbaXaZfor both
YZabaeYafor dad
fZZaaZYafor gen
YXZaZedZfor her
XaXaZfZefor his
YYabaagXfor last
YZYaaZdcfor march
ZieZXUeWfor me
XYYaaZjZfor mrs
ZXabafYafor mum
VabXcgXbfor my
gYZaZYZdfor october
deYaZaVbfor once
YZaabYfafor shoes
bcYVccbZfor the
bYYfZYWffor this
gXZaaXeYfor three
beYaZYeXfor two
fWYaaYeYforg*
fXZaaZZaforget
fXZaaZZaforget taxi
fWgZaXXaform*
jXYaaYYaformula
fYZaaYZaformula $
ddYZZYcXfort*
YZabaZfYfortnight
fZXZYYfYfour
dbWgZYVdfpt
aXYfaZYdfpt $
hZZXXccXfree
hZZZZYZZfree .
ecaaaYXZfree but
XXbgYYfYfree*
ZZdgYZYZfreedom
ZZdfYZYZfreedom .
YZYZaZhafreelance
XZZaaagZfri
XZZaaafZfri $
cWYaZYlXfrid*
aXYaZYkXfriday
XcYZZbfZfrie*
XcYZZddZfriends
XYScUYilfrom
YYZaaYbefrom #
YeZaaXeYfrom @family
YYYZaYdgfrom @places
YYaaaYgYfrom mom
aWYZYceefrom my
YXaZZZiZfrom side
bVXYYWihfrom the
cXZZZYhYfron*
XYZaaZiZfront
lYZaZZXYfuel
iYZaZZYYfuel $
fZZaaZXafuel for
cdXZXWkXfull
YYaaaYgafull set
YhdZZYXZfun
TTUklfTafund
WWWfleWWfund $
WWXidgWXfund .
fWYZYceYfune*
eWYZYceZfuneral
lbXaaXVYg
icYZaYXYg $
geWZZVeXga
aYZaaZdaga #
bXZaaZgZga $
gYaaaZXaga ran
hXYaaZZaga ta
fYaaaaXaga xoi
iWXZZXgYgac
cedaXbVYgai
cYaaaZcZgall*
dZaaaaYagallon
VmXZZYbYgame
WjYZZZcZgame $
YcZaaZcagame*
YcZaaZdagames
YcZaaadagames $
nVWaaXbYgao
hYYbaZXbgao #
gZZabZXagao st
gYYbbYbYgap
UbZaYXZkgara*
VcZZYXajgarage
WYabaZZggarage $
YcYaaXcdgard*
YcYaaXcegarden
lWYaZcYWgas
eZaaaaXagas #
jYZaaZWZgas $
daaaaaZZgas and
daaaaaZZgas bill
fZaaaZXZgas for
XXZbaYiagate
WWXaaehZgau
aXUYVgehgave
cbYZYdcWgave $
XWYaYWgigave me
YYZbZiYagave mom
XXZbbiZZgave the
iYYaaZXagb
fZYaaaYagb #
hYYaaZYagb $
hYZaaYaYgel
eZZaaZYagen
YYeaZYfYgerm*
YYeaZYfYgerman
gcZaaXYYget
cfVYYfbXghe
bcXXeeZWghi
aZZaaeXaghé
YeZaaYbZghế
acUfWhcTgia
YXXhaeZZgia #
deWWYfZYgia $
WaWbbYkZgia su
WgjXXWdXgiai
cddYZXdWgiam
WhYaaZdWgian*
WhYaaZeWgiang
VVjYXgeXgiao
YakaZXYZgiao duc
YYjZaYYagiao trinh
cWZaaYgYgiat
dXaaaZdYgiat #
keYYZWYXgiay
lWWbbZXagiay #
lYXaaZWZgiay $
VdYZYkZYgift
YXZbaiXagift $
YgYaaWdagift card
ZYZbahXZgift for
cjXYYYcXgig
edZZZZYZgig $
ZXaZZahagig .
ZcUYcgeWgio
YXZaaagZgio #
YdZaZXeZgio $
VZYbbXnXgioi
WZabbZhYgioi thieu
YWYbZbhagirl
XeYaZYgZgirl*
XeYaZYfZgirls
XfYaaYeYgirls $
aWWYYcfegiu
cYYaYYbfgiu xe
WdcZZWfZgium
hZYeYbWXgiup
jaaZaZWZgiup viec
aWYZYkdXgive
YYZaZjYZgive .
YaaaaYfZgive me
hcXZaXaYgiày
ZcaeaYYZgiá
XZhZZXdZgiáo
dZaaaaZagió
ZabaaYdagiùm
faZaabXZgiúp
XcgYYYcYgiải
bcbZaZbYgiảm
bYZaaZeZgiặt
ZZYbaZeZgiỏi
ZZZacdZagiỗ
WaabaagYgiới
ZYXbbYhZgiờ
dYYZZbbagiữ
gcYZZXaYglas*
hYYaaYbZglasses
gZZaaZXaglasses $
idXZZXWZglov*
idYaZXWZgloves
hXZaaZYagloves $
gdXXfWaWgo
fYaaaZZago $
beZYfYWYgo .
cdeYYZaWgoes
cYcaZZdYgoes in
XdeZZbYYgoes under
heVYYcbVgoi
fWVaaZhXgoi #
kWZbbXXagoi $
bXYbagYZgoi ve
YhXaZXdZgolf
XhYYYXfYgone
YcZZZZfZgone $
cWgZZXdXgood
YbZceiObgop
bhXYddVWgop $
YZZgYYYegop von
fcXXWdcZgot
aeZaaZZZgot #
TVXaZdjdgot $
fWZaaeXZgot a
hYaaaZWZgot lunch
dcZaaYaYgot me
cZaaaYfYgot my
afaaaaWagot one
XZaabZjVgot paid
dVYZaYkYgrab
YXcaYgbYgrad*
YYeaaYdYgrade
ZZYaYhZagraduation
TcVYWlddgran*
YYabahYZgrandson
YYZbagZagrandsons
XfYZagXXgrea*
XfYZagXXgreat
fXZaaZcYgree*
fZaaaZYYgreens
iWXZYhVYgroc*
hWXaZhWYgroceries
hZZbZXYZgroceries $
hYYaaZZagroceries .
XXeaZYhZgroo*
bdWYYWhcgrou*
cdXZZXadground
YYYaZZkZgroup
WaeZZWYigues*
YYZbaZYiguest
YbZaaYaeguests
ZRTbgjabgui
dWVfUalWgui $
WZYZYqWXgui me
XZZaaYjYgui tien
ZbaWlZZVgui tiet
kaZbZYXXgui xe
WZgZYdcXguid*
WZgZYecXguide
XahZZYdYguide $
XbgaZYcXguit*
XahaZYcXguitar
gYYaaZYagung
fZZaaZXagung $
WWYYZegeguy
YZabaXgYguy @giving money
YYZbaZgYguys
eYYaZYgYgym
jcYZaYUagà
bdcaYaXYgái
fdWaaXcYgói
YdZbdfTYgóp
eZaaaZZZgõ
gXXaaXcagạo
YZZbaZfZgấp
XYYaadeagấu
dZaaaaYZgọi
beZaaYYagội
ZVWcedaagửi
ebcYYVcah
hXZaaZZah #
YfWZZYbdh $
XZZabafYh @receiving money
iXZaaaYYh @times and dates
XZZbbagYh duoc
iXZaaaYYh sang
hfVYXcaVha
eZZaaZZaha sot
gUXZZfdXhad
YXZbbYhZhad $
fZZaaZXahad lunch
ZXaaaYgahaha
ZbaXWZgdhai
hcZbaWWahai @family
XXZabZedhai @health and units
eYaaaZYahai @household things
hXZaaZXZhai to
eWYZZXgZhair*
gYZaaYbZhaircut
YYZaaafahaircuts
ibZXWWeZhalf
YbYaZccZhalf @sports
dWXaZYfdhalf @times and dates
YXYbaZiZhalf day
YbYaZcdZhalf marathon
gXZaZYeXhalf of
cZaaaaXdhalf year
ceYZaXdXhall
ddYZaXcYhall $
fYZaZZeYhall*
hcYZZXZYham
ZUVegVeehan
XaYgbacWhan #
YaZYZZbghan $
ZYZZiYZZhan .
aaaZXbZehan lai
YebXdZcWhand
XeaafYXZhand $
bWdZXcfXhand .
XYZbZYkYhand*
dZUeaSeehang
jVXXZXbehang $
gaaaaaWYhang @shops and brands
jaaaaZVXhang shopee
UZZZaZeghang tra
aXZbaYgZhang xom
abhYYWcXhanh
hZYaaZWahanh $
ZZfaZZZahanh nghe
cYYaZhXZhann*
bXXZZfdZharo*
bXXZYgdYharolds
aYabaYdZhas
bbXZZVlYhat
YYZaZXjahat dam
adXaadZYhave
abVXWegbhe
XeZaaeWZhe @asking
YYaaaWfehe @giving money
YYabaXcehe gave
XdYZYYiZhead
YXYZYZkahead .
YYYaaZiZhead*
YYYaaagaheads
gYcZZZYZheal*
hYYaaZZZhealth
hZYaaZYZhealth @insurance taxes and fees
gYYaaaZZhealth insurance
iXZaaZYZhear*
ZYZZZcZeheat*
aYZZZdXeheating
eZaaaaYZheating oil
aYaZZZhYhedg*
ZYaZZahYhedge
XYYaZcgZhelp*
YYYaZcgZhelped
bXZaaYhXhem
dYZaaZcZhem #
dfXZZXWehen
hXaaaZYZhen $
cWYZYXhehend*
ZZaaaZfYhendersons
YWWYjecXheo
aYZbaYeaheo #
ZZZZiZYaheo $
YZYZhfXYheo dat
cUVYXihaher
aYYZZfdYher $
YZaaaZccher @rent and housing
bYYaZYcehere
XdXYeXhXhet
ZZZaaZfZhet #
bYdZZfWZhi
kWcZcXYXhiem
dZZadZYahiem $
iZYaaZXZhiem y
VbfYaXfYhinh
ZiYaaaXZhire
XfZaaaYahire $
YZVYXgbghis
eYZaaXXfhis $
WfYZZYiXhit
YYZaaagZhit $
iYYZaZZZhiểm
aYZaaZeahnay
XhUYYhfUho
eVcaZXfYho #
bYXaaebZho $
XaaaaYeaho @family
XZZbbZgZho @giving money
fWYbadXaho cho
ZaZaaeYaho quy
VXZZaeiZho tro
abfYWbgThoa
cWdaZfXZhoa #
dWeaZbZZhoa $
VXYbbXpYhoa hong
iZZaaYXZhoa xanh
XYYaaZjZhoan
XYZZaZiZhoan tien
YXYZZgeZhoan*
YXYZZfeZhoang
TSqYgcYUhoc
YZZZdeXZhoc $
ZZfZeZXYhoc @school and books
ZZhbaZXZhoc @times and dates
XZdaiXXZhoc cho
YagaZZXbhoc dan
YYiaZZYahoc hanh
VZlaZXaZhoc phi
XZWaZgfYhoc sinh
ZYgaaZYahoc thac
WZmbaXVZhoc them
ZZhbaYXahoc tieng
YYkbZYXZhoc ve
XZWbbaiZhoc vien
YYgbZYZbhoc vo
YgfYWcaVhoi
XXkaaXaZhoi thao
eZaaaaXahoi truoc
XWXafYedholi*
XWYafYddholiday
ZYabZagXholiday pay
adZZYZgWhom
cVYbaYiXhom nay
aeXaZbaZhom qua
cUXaZjeWhome
YXYaahbYhome $
XZZaagZZhome to
WfYaZfZXhome*
YYabafYahomeless
ZYabafXahomeless guy
WcYZgXfYhone*
WVWaaemXhong
aYYZbfaZhong $
YYYaaYhZhong ban
gVVZZedXhop
hZZaaYXZhop #
gYZaaXbZhop $
XYaaaecZhop @meals and snacks
ZYaaaZdZhop com
fYYaaeWahop sua
afYZZeWZhors*
ZYYZZedZhosp*
ZYYZZcfZhospital
YZaaaZfZhost
YZabaYfZhost @family
egYaYZYYhost*
dgYaYZYYhostel
gcYaaYYZhot
fZZaaZXahot vit
hZXaYYfWhote*
gaXaYYgWhotel
YeZaZZbZhotel $
jWYbaaWZhotel on
WffZYWdXhour
XdfaYXbZhour $
ZeZaaaZZhour .
VZYaaYmYhour*
VaXaaYmYhours
XWYaaZkZhours $
ZZYbaaeZhours .
ZYaaaaeahours at
eZVXgUechous*
cbVYgVdbhouse
cYYbZZfYhouse $
fXaacYaYhouse .
XYaafZWfhouse in
XYaaZaiYhouses
bdZaaYcYhoà
XZZaaZfahoàn
ZYZaZecZhoàng
fYdaaYWZhoá
XXXkZXWghpg
YZYiaZYZhpg gia
cWeaZYdXhr
VceZYYiWhrs
WceZZYeXhrs $
lbXaaXVZhu
iXaaaZXahu tieu
fYZaaZZahu tiu
YgXabXbZhue
XdZaZYeZhull
dZZaaZcZhund*
YYYZZehYhung
YlXYYacWhuon*
YkXYYacWhuong
bWYaaddYhuong $
XmaaZYWZhuong thu
YYZaZfbZhusb*
dXYaZZfZhut
cYYffYXXhuu
fXYaaabYhuye*
cXYaaZeZhuyen
dZaaaaYahuyen $
gZZaaZWahuyet
bXXaaecYhuyn*
bXXaaecYhuynh
aYaaaadZhuyện
YfYabYaahuế
YYXbbZjYhv
efXaZcXXhà
ZYZbaYhYhàn
aYXdaWddhàng
bYeZZYcahành
YZZaaafZhái
ZXZaaXiZhát
XacZaZdZhình
ZdaaZZeXhôm
ebZaaYYZhũ
beZaaZYZhương
YhaaZYZZhưởng
bYZaaZdZhạ
cYYddYXchạn
bZaaaabZhải
fZZaZZbYhầm
aZaaaZeYhẻm
dZaaaaZahến
ZbZZdYdYhết
XdYaabdZhọ
WVjYecaWhọc
XdaaaXdZhồ
eYaaaZYahồi
XXYaaciZhồng
ZXYaafdXhộ
VgdZYbbXhội
fYYaabYZhộp
fYaaaZZahủ
beYaUfXdi
XYZZaedZi bought
gYZbbbWZi gave
YbZaadaYi got
aeYaacYZi have
ZYaaZgYai put
YZZbafYai send
WhXaZYcZice
YZhaaZXaielt*
YZhaaZYaielts
WXbacbcbin
edWXcZXcin #
UdSVcbhgin $
VgXYWZegin .
ZbZZZZgYin @games music and films
YcZaZZfZin @hobbies and garden
XgdaaaXYin @places
YYabaZdcin @rent and housing
ZZZgXYZcin @savings and investments
dYZaaebXin @times and dates
YYaZaZecin @wages and income
WdYZXcgYin a
ZcZaZZeZin coins
eXZaaZcZin full
ZZZaaZgZin hand
ZYZaZedZin it
aXaaaZhZin lottery
cWXeeVeXin my
aVSafeccin the
bdXaaeWainch
beWZZfWainch $
gYYZZYacinco*
gYYZZYbbincome
Xaaaaabdincome $
iZZabaXWincome tax
YYZhXYYeinde*
YZZiXYYeindex
YYZiXYYeindex fund
YXZZZefZinsi*
aghZZXZVinst*
bdhZZYWXinstalment
bYhaaZXYinstalment $
nWcYZXZWinsu*
hYYaaYYainsulin
mXcZZYVYinsurance
jYXZaZXZinsurance $
eVVWWdYminte*
VYZZaZVointerest
WYZaaaWlinterest $
ZZZabZYfinterest .
ZaaZZaYfinterest on
lZaaZZXWinternet
hZaaaZYXinternet $
ZbWjhWVXinto
bXYifXXXinto the
WZZaaZlXinvo*
WZZaaZkXinvoice
WZaaaaiXinvoice #
YZZaaZiYinvoice paid
kXWXaXdaipho*
jXXXaXdaiphone
kYXXaXcaiphone #
aYZbaXgZiron*
eVaVbdZdis
YYZbabeZis #
WXYfiXWcisa
YYZbhZYaisa $
ZdeaZZYZisnt
efaWccYTit
dgWZXccWit .
haYaZYZZit @asking
ZYYbfYaait @times and dates
YebaZdXZit for
dcZaZYaZit was
dZeaaZXZital*
dYeaaZXZitalian
WZgZedWYits
eYYaZYeajack*
dXYaZYfajacket
eXYaZYeajacket $
dZaaaZaZjam
WVYYoXeYjar
YYYagYdYjar $
ZYZZjYYajar .
XXabaZhajars
YcZaZZeYjess
jZYZZZYZjio
YXiaaYYajlpt
VWXaZdoWjob
YZZaaYhZjob $
ZaaaaYfYjob .
ZZaaaafYjob paid
fZZaaZbYjuly
aYZaaYdcjune
hfYaZdUVjust
gSbZcZcYk
eWeaZYZak #
bXXbaZfak $
jYabZYXak .
gYaaaaWak ly
YkZaaZWZkara*
YkZaaZWZkaraoke
YhZaaZXZkaraoke $
bXdaZcZZke
aYeaZXbake $
YYabaYfZkeep
bVeaZcbYkem
XaZbbZfZkem #
YZYbaYhakem be
hXZaaZXakem danh
ZWfYZfaYkeo
YeZaaYdYkept
bbYZaZeYket
bYZZZecZkey
icVXZcZYkg
kZXabXXZkg $
TcXaaWjekhac*
SdWaaWkdkhach
cYaaaZbZkhach #
XXZbbZjYkhach $
ZYaaaYiYkhach ck
YXabbZgZkhach di
XZZaaZgZkhach lay
XhabaaYXkhach san
YXabbZhYkhach tay
ZZaaaafYkhach tip
WYabbZlUkhach tra
XXYbaYiakhai
XXYbaYiakhai truong
hWWbaWgYkham
gYabaYXakham mat
faYaaZXakham nhi
gYZaaZWakham thai
feYaaXYYkhan
edXaZYcYkhan*
dcYaaYcYkhanh
WYeaaZfZkhao
WZZaaagZkhao sat
eWXaZYbekhau
nbXZZXYXkho
dYZaaZcakho #
oXZaaZTZkho $
XUoZYeYXkhoa
ZZgaaZXakhoa #
cYYaaeXakhoa $
ZZhaaZXakhoa @school and books
ccYZaaaZkhoa*
hXcZZXbYkhoai
hZZaaZYakhoai lang
adXZbbaakhoan
aWYYYdfckhoan $
jZYZaZXZkhoe
aZYaaYgZkhoi
XaZbaYgZkhoi @refunds and paybacks
XaZbaYgZkhoi thoi
eaVXXdadkhon*
ebVXXcadkhong
fYaaaZYZkhong $
YcYZYefWkhong phai
hZYaaYXakhop
XXjZZcZYkhoá
bbZXaaZckhoản
faZZaZYakhoẻ
aZXaZiXakhuy*
YZYZZiYakhuyen
YZYZZhYakhuyen hoc
ZaYaZfZakhuyến
WcYaaXhbkhách
dYZaaXfYkhám
jYZaaZWZkhô
eXYZZcZckhông
fYaaaZYakhăn
YZdaaZcZkhảo
YaZaaZdakhỏi
eZaaaZYakhớp
WWiYYXZiki
YYfZaZcYki #
YfZaaZaZkich
YaYaZebakid
aeaWecZVkids
YaabaeZZkids #
XdYaZXgakids $
VYXVmXagkiem
YaZXfaXdkiem #
ZaZWiZZbkiem $
ZaaZfZZZkiem dai
WXeaZebYkien
YYYaaZgZkieu
hYZbaZXakilo
WhYZZeaYkim
aWYZaegXkinh
aXZbZYiYkitc*
aXZbZYjYkitchen
aeZZZdWZkitt*
ceZaaYXakitty
ZZZaaaeakiều
YaZXhYYdkiệm
YZZaaZeakiện
geWZaeVWkm
hXZaaZXZkm .
jYYaaYYZknee
efYYXcZWko
YYaaaZhYkoi
aYZZZYiYkowa*
hgYZYYXWktx
iYZaZZYYktx $
ddbbXZXZky
ZXeXZYdeky #
lUWYZcbYky $
XaZfbZYcky han
jZZbaZXXky tuc
YZYaaagZky yeu
bZZaaZcZkéo
aZfaaZZZkì
bYZabZeYkính
dcWZacaYký
bZZaabaakế
YdZaaaZakịch
cYccZYZbkỳ
XdZaaZbZkỷ
XddaZXbZkỹ
iXXaaYaZl
hYYabZWal #
fZZaaZYZl $
YYdWVcdfla
bVVZYegcla $
dXeaacWYla @giving money
ZXZbZXbila @wages and income
XZaaZfbZlabo*
cfZaaYWalac
XcaaaZdZlach
XcaaaZcZlach @household things
XcaaaZdZlach tray
bdeaZWaYlad
bdeaZXXYlad $
XWYaZclXlady
ZaaaabaZlady @giving money
YRfaVSdplai
aWdfZWfWlai #
XVcYYWejlai $
aaaZXbYflai duoc
ZaYZZaXilai gui
iZZbaZWYlai mai
gZYYaZUglai ngan
ZaZZXbZhlai so
ZaZaYaXhlai tiet
ZaZXaaZhlai trai
aZiZaYYXlai xe
aXbXadjTlam
cWXZZeeYlam $
fYaaaYZalam @meals and snacks
VZXbbZmWlam them
chdXWUhVlan
aWcaaYfYlan #
kWeZZYXYlan $
iXYaZXgWland*
XYaaaahYlanded
hYZaZXbYlandlord
WbXZZdcdlane
gWXZZhYYlang
gYZabYXalang $
aVXbbXmXlanh
dXZaaacZlanh #
eXXaaZeYlanh $
YZZbbZeZlanh cho
VaZaaYiZlanh luong
YZZaaZfZlanh tien
dYYaaZfXlao
eYYaaYeZlap
XZZbaYgalap may
kWcZXXaZlapt*
kWcZXXbZlaptop
gYXYZZcalaptop $
kYWbYYXblaptop cho
YiZaaZYZlase*
YhYaaZYZlaser
YhZaZZYZlaser tag
eaXZYXaelast
ZgaaaaXZlat
ZfZaaaYZlat #
eWYaZXdelate
gdWYYVaelau
iXZaaZYZlau $
fcXZYYXelaun*
hXaaaZaYlaundromat
YXZbaZiZlawn
cTdYYTlclay
YYYabYiZlay #
ZWVZZXlelay $
YZaaaYfalay cong
dXZaaZdZlb
XbfXXgbVle
YZYZafeXle #
YWiaaYbYle phi
YgYaZYcYleag*
ZgYaZYbZleague
YYgaaYcZlear*
XcYaZYbfleas*
XYZaaYcglease
YWYaYhfYleav*
YYZaZYiZleaves
ZXZbZiXaleaving
ZYabaeYaleaving do
gZaaZZYYlecc*
gZaaaZYYleccy
gWYaZWjXleft
YYabZYgaleft $
XXabaYiYleft me
gYZaaYYalegg*
hYZaaZXaleggings
cXZaaYgYlemo*
cUdYZcgWlen
YeYaaZcZleng*
peTbRUgWlength 0
gcbYXZcXlength 1
bbbXYadalength 2
XbaXadcblength 3
YaXZYcbelength 4
iZYaaYYZlent
haYaaYYZlent tom
fYaaaaYaleo
eYaaaaZaleo $
WUjaZWiYless*
XVgaZXiZlesson
YYfaaYcalesson $
XWhaZYeZlessons
ZacaaZcZlessons $
XXlaaZXZleve*
XXlaaZYZlevel
XXlaaZXZlevel #
XWZaahcZli
XXZaaibZli xi
cYYaaXgZlibr*
bYYbaYgYlibrary
aagYZaZZlice*
aagYZaZZlicence
aagYZaZZlicence $
XdZZaZgWlich
ZeZaaaYZlich da
jYZaaZXYlidl
jYZaaZXYlidl $
ceXYZXeYlien
gYZaaaYalien $
XfZZaYdZlien quan
eYXaaXgYlieu
bcZaZYbZlife
WWeXdhbWlife*
YYgZZYeYlifeguard
beZaYYbalift
gcXYYfWXligh*
jYZaaYXZlight
hZZZaZYZlight @bills phone and internet
fZZZaZYalight bill
eZaaaZYZlike
eXYaZYfYlind*
gXZaaeYYlinh
fWWZZedXlit
eWXZZfdYlit $
eXYaaYdZlitr*
dXYaaZeZlitres
eYYaaYdZlitres $
WUfYXhcclitt*
YVWaYieclittle
YYZZaWkZlive
YYZaaZiZlive*
YZZaaZiYlivery
bbZaaZdZliên
dZXaaZdZliệu
ccWYYecWlo
cWXYXcjYload
iXZaaZXZloaf
kXXaaXbZloc
kYYaaXWaloc $
VeZaZYZflock
XcZaZYgZlock*
XZaaaYWklodg*
YZaabYXhlodger
YZZaaZhXlogo
XXWZZYgiloi
YYYZaYjZloi $
baXaaYgYlol
caYaaYcalol .
feZYhUXWlon
dcXaZYcZlon #
fdbaZXWZlon $
faUXfXYelong
gYaaZcVZlong $
cZZaaZeZlong xuyen
eYaaaYcZlook*
ZUmaYUhWlop
VXfabYgZlop #
YYdaaZbalop @hobbies and garden
XYfaZYdZlop ve
WmYaXaYZlost
YhZbaYYalost $
YjZaYYYZlost .
agYaZXcYlot
XhXYYdcXlott*
XhYZZYeYlottery
aXaaaZhZlottery .
dYZZaZeYlove*
XfYaZeXalu
dWWZaYkYlua
YZZaaafZlua #
YZhbbYXaluan
dWXZZagZluc
dXYaaZdZluc #
kTYZZWhYlunc*
kUYZZWgYlunch
jWZaaYaYlunch $
kXZZZXZalunch .
gYZabaWalunch on
hYaabZWalunch was
fZZaaZXalunch with
dXYaZYeZlunches
hYXaaZbXlung
eZYaaaaZlung $
YiXaZWdXluon
dfYaaYWZluon $
eYXZaZlSluon*
eZWZaZlSluong
WdYYZdkTluong $
XZZaaagZluong bao
XZaaaafZluong cty
XaaaaYgZluong cung
jZZZaYWZluong giup
nYaZZZTYluong kho
jaaaaaUYluong nhan
WZaaaahXluong t
UaZZaZnWluong thang
WZZaaZhYluong thu
XZZaaagZluong thuc
WZaaaZhZluong tuan
XZZaaahXluong ve
fdZaaYWZluot
dXZaagWZlut
cYZaafXalut $
YZkaZYXZluye*
YZkaZYXZluyen
ZZgaaZYZluyện
YaeaaZYaluận
ebhYYTcWly
XcfaaYYaly #
cddYYWcXly $
jWZaaaValy @drinks
jWZaaaValy ca
YadbaYaZly hoa
YYaaaagYlyft
aVcZYcbelà
cVbZbbgWlàm
bZZaaZcZlá
YYgaZZeXlái
YXbZacdZlâm
dYXcYYVjlãi
WZZaaZiYlãnh
cZaaaaZalèo
cdZaaZXalê
bYcZaYeYlên
ZYZaacdZlì
ZYYaaddZlít
dZaaaZZalòng
dYaaaZbalô
YcZaaZeZlông
YYZabZfZlúa
cYZaaadZlúc
bcdZZWcYlý
bZZaaacYlưng
fYaaaZYalươn
caXZZaiUlương
ccZaaZYalượt
YbaaaZcalạch
cXeZZXcalại
Zaaaaacalạng
cXZaaZcalạnh
ZdaaaaYZlạt
bWcZYWhblấy
dcdaZZWYlần
bXZaaYZelầu
YeZaaaZalẩu
dZZaaZdZlắp
YgZaZZaZlặn
XZYZagdYlễ
ZYfaaZYalệ
YcaaaadYlịch
dZaaaZZalọc
fZZaaYYalốc
YfabaYYalớn
WYhaZXgZlớp
YaZaaaYelời
dXZZdZaZlợn
ZaaaaZcalụa
kXWZZYdYm
iYXZaZbYm #
ecdYXdXWma
dXZbagVama $
cXfaZYbZmac
kYYZaZXamacb*
kYYZaZYamacbook
iYYZZZYamacbook $
fZYaaaYamacbook m
eZXYYXdfmach*
daYZZYgXmachine
XcZaaZgYmachine $
ZXZaaYiZmade
XYZaaZhZmade $
ecXZZeZWmai
fYZbafWYmai nha
YYZaaYhZmake*
YYZaaZhZmakeup
decXXcaWmam
dbYaZdXZmam $
XYYZYjaamama
YZZaZhYamama $
eYYZZeXZmama*
faXZYcdWman
gXYZfYaXmang
bYZaaZdamang*
bYZaaZdamango
XbXZYeeZmara*
XbXZZeeZmarathon
YXYaZeeZmarathon $
cXYZZYfbmarc*
cYXZZYfcmarch
gYZabaWamarch #
XZZaaaiXmarch $
cXYaZYiXmark*
cYZaZYgYmarket
YZXaaagZmarking
eXZaZYdZmart
eXZaZYdZmart $
YZibbYYYmast*
bgUYXaVjmat
hdWZYcUbmat $
XZZbaaXgmat bang
ZdWaYYdematc*
ZdWaYYddmatch
YdYaaZeZmatch fee
XeaaaYcYmate
XXkaZXbZmath*
XXkaZXbZmaths
YiZaaYYZmati*
YiZaaYYZmatinee
dXYZZXiZmatt*
ZZZaaZYgmatu*
YZZaaZYgmatured
bWkZYYbXmau
eYgZZYXZmau $
ZdbWbfeRmay
bXabaYgXmay #
WfWZfhXXmay $
XZZaaYhZmay ao
hbYbZYXamay bay
XdXbafXamay dua
XeiZZXYZmay tinh
YYZeaYXgmbb
YZZeaZYfmbb $
YYZaaXiZmc
YbWWTghdme
ZZYVUhfeme $
dbbYWabame .
XXZaaWoYme @giving money
bZaaaYeXme @refunds and paybacks
ZZabaYfZme a
aZaaaZeXme back
VXZbYVqYme cho
YZaaZXjYme chuyen
fgYbaXVZme con
ZZabaYgXme for
deYZZdVZmeal
fYZaaZYZmeal deal
iWWZYfbYmedi*
fXYaafWZmedicine
jXYbaYYZmeij*
iXYbaYYZmeiji
gXYaYcaYmen
XcXZYdgYmeo
YYZaaagZmerc*
YYZaaagZmerch
eZZZeZYZmerr*
eZZaaZYamerries
dZZaaZZamerries size
gYZaaZZZmet
fZaaaZYamete*
fZaaaZYameter
dZaaaaYameter $
mWYaaYXZmetr*
kWZaaZXZmetro
jTUYYedcmi
hWWYZVegmi $
fZaaaYYami goi
hYYaaZXami ly
hYZaaYXami quang
aYYaZgaami tom
cZZaZYdZmidn*
cZZaZYdZmidnight
hcYaaYVZmien
hWYaaZcZmien*
hWYaaZcZmieng
hXZabZXamieng $
eZZaaZYamieng dan
bXYaaZiXmile*
cYZaaZbZmiles
YZYaaZhYmilestone
YZYaaZhYmilestone #
fWXaaYgYmilk
iYZaaZWZmilk $
cXZaaZdZmin
gYZaaaYZminc*
gYZaaaYZmince
gYZaaaYZmince $
fdYZZfUXmine
dXZaaeWamine $
iYZaaZXZmine @asking
dcTYYheVminh
beXYYfaXminh $
dYaaadWZminh @giving money
hXaaaZWaminh @meals and snacks
gXaaaZWaminh an
XbYaZYhamini
XcYaaZgZminu*
YZZZbYiYmiss
XdZaZdbYmiss*
eXZaaacZmiếng
cTchWdcWmo
YYYfZXgZmo $
dYXaaYeamo @groceries
bYYaaYfamo rau
fZYaaZYamo ruot
cYYaaZYgmobi*
cYYaaZYgmobile
ZWeZYecYmoc
YYkZaZYZmodu*
YYkZaZYZmodule
YccaVZdcmoi
ZffZYXaXmoi $
YZWaaZfdmoi @giving money
cXYbbZdZmoi @groceries
YYZbaagZmoi @receiving money
YZcdZZcYmoi @times and dates
XZYaaZecmoi dong
ffWZZWfUmoi dua
eYYaaaaZmoi dung
ZXYbbeeXmoi nguoi
XhYeYYWdmoi thang
bVWYediVmom
XYZbZjXamom $
ZYaaaYgYmom .
YZabaXiYmom gave
YaYaYWkZmom sent
cXYaZhXZmoms
dXfZZXcXmon
YZgbbZYZmon $
aRZWbeegmone*
aRZWbfdgmoney
ZXXZXWgimoney $
XXeaZgaXmoney for
eXZaaZbZmong
bXdcSeYbmont*
cZdcTdZZmonth
eXbZaYeWmonth $
badcUeVcmonth .
XYcdXdbbmonthly
XbeeYXdWmonthly $
eVeYYbYcmonths
cXeZaXXdmonths $
dZZaYfXZmore
cWZaaYhYmorn*
dWZaaYgYmorning
YYZaaZgZmorning $
iZZaZZYYmort*
iZZaZZYYmortgage
jZZaZZYYmortgage $
ZZZZZgZamosq*
ZZZZZgZamosque
babYXbgVmot
dZaaaaZamot @household things
dZZaaaaZmot @times and dates
ZYYbagZamoth*
YZZaafaamother
ZaaWecdWmove
XhZaaZYamovi*
YgZaaYYamovie
YfZaaaYamovie tickets
dYZaaZcZmowe*
YYZaaaeamowed
VVYZYbifmr
YWXaZWqXmrs
YYYaaYkYmu
dYcgeaUSmua
bdVmYWYYmua #
XYZZaZiamua ao
XdfZaYWbmua cap
eYXfaZYYmua chung
ZaZgZZZYmua co
gYZaaZYamua con
lZYYZYZamua dat
lZXXaYXbmua iphone
XYdZaYgamua lai
hYZaaYXamua o
jZXZaYYamua sua
jZXYaYYbmua thuoc
dZYfZYYZmua trai
WYYZiXfZmua xe
ZfddacVTmuc
hYZaaYXamuc $
XWcaYjYZmuc @giving money
YYZfdYZZmuc @savings and investments
XXdZYiYZmuc cho
YhaaaYXamuc huong
iXaZZYZZmuc thiet
XXZbagZamug
lYXaaXZYmui
jYYaaZXZmui #
fZZaZYbZmui $
YVYZYigYmum
XWYaYieZmum $
ZaaaaZdZmum paid
aYYbZfYamums
XVXaYmdZmung
YYZaZkWamung cuoi
XXYaaYkZmung tuoi
hXYaaYbZmuoi
fZZaaZYamuoi $
gWVZZUegmuon
lYYbbWZWmuon $
hYYaaYZZmuon*
hXYaaYaZmuong
eaZaaZYamuong $
XgeaZYXZmuse*
XgeaZZXZmuseum
YgYaaaZZmuseum $
caaaaaZamuối
dYZaaaaamuống
ZZaYbdZbmy
eYaaaZbZmy $
XXZaZZcgmy @car fuel and parts
hYZbaYXamy @electronics
ZaeYWkYWmy @family
dXZaYcdZmy @friends and flatmates
XYYZZdddmy @people and firms that pay
jXZaaZZXmy @rent and housing
aaYccYeXmy @savings and investments
XYaYZeafmy @school and books
ceZaaZXZmy @times and dates
XZZagZeXmy @wages and income
YeZaZYcZmy @weather and sport results
dZZZZadXmy account
YZaaaZfZmy bike
cdZaaYaZmy bit
YZYaagZamy brother
YYZbaYiZmy cut
eYdaZaXZmy daughter
ZYaZaZdcmy old
bccXdbYVmy own
ggXZZYXYmy part
YZaaaZgYmy paycheck
hYZaaYXamy phone
jXZaaZZYmy room
bcZXYagYmy share
YZZbZgZamy sister
YXgbaYbZmy son
acfcXYYYmyse*
abfcXYYYmyself
eYdaaXYamà
ZZfaaZaYmàu
bYZaaeXamá
fZabaZXZmái
dacYcVeVmáy
XcZaZbdZmèo
hWXYYdYdmì
ccYZZadXmình
bdYYZcaZmùa
fYZaaYaZmũi
YZaaaaeZmưa
YaYZaZdemướn
jYZbbYXYmượn
hYZaaaXYmạng
eeYZZdWXmất
YdXaZeaZmấy
YZbaaZdZmẫu
edYaaYWamắm
hYaaaYXZmắt
WdZaaYYhmặt
ZbWZXggWmẹ
dZaaaZZamệ
XZZaabfamổ
cfWZZWcamỗi
dbbZYYdYmột
dZYaaYcamớ
ZVdZYcbdmới
daZaaaYamỡ
ZedaacVXmục
XXYaZidZmừng
cYZabZcZmực
bYYdaYeYmỹ
gfdXVbZUn
WdgaZYaYn #
dYZaaZbZn @refunds and paybacks
gbYaaZXan a
dYZaaabZn back
aceYeaVWna
YddYecVXna $
YeaaaaYanach*
YfaaaaYanachos
XhYaaYaZnail
ZZaaaZeanail*
ZYaaaZeanails
eZaYVbbcnam
eZYaaabYnam #
eWWYYdcdnam $
gZYcZZYZnam .
eYXaaXiWnam @loans and debts
UZZbaYkZnam tra
kZZaaYWXnam vay
dXYaagWanam vien
dTgZYdeWnang
hUeaZYZYnang $
dZaaaaZananh
dZaaaaZananh $
iaZaaYWZnann*
iaZaZYWZnanny
iaZaaYVZnanny salary
ikUeXUVXnap
nXXYaZYZnap #
jZXgYWWZnap $
XiZZaaYanap game
YfZZaaYanap lien
fYaaaaYanap them
hYZaaYaZnapp*
hYZaaYYanappies
fYZaaZZanappies $
YXXYagiWnau
ZaaaaXfZnau @gifts and occasions
aWaYbYhbnay
cXXaaZiWnay #
bSeWdVianay $
deWZeXZYnay .
ZZaaaaeZnay chay
XXZabZhanay chia
YZaaaadanay dc
YZZaaahXnay duoc
gXaaaZWanay minh
ZYcaaZcand
YZaaaZgYne
YZaaaZgYne .
naXZYXXZnece*
maYZYXWZnecessities
lXYZZYYanecessities .
cXgaZYaYneed*
WUXaYeggneig*
ZYZaYXfeneighbour
XWYaZaffneighbours
ZYaaaZdaneighbours #
mXYZaXZYnem
jYYZaZaYnem #
hXabbZXanep
hdWYZYcWnet
YdZZaacZnet $
dXZaaZeYnet .
YlYaaZXXnetf*
YkYaaZXYnetflix
YgZaaaYZnetflix $
jXTVffXYnew
hYZaaYYanew @clothes and shoes
XXYbafdanew @electronics
fZZaaZXanew @medicine and doctors
dYaagYXYnew @rent and housing
bZZaaZcZnewa*
bZZaaZcZnewark
XWYafdeXnext
YWZbacfYnext door
bgXaaYcXng
YYjbbYYXnga
ghXZZXXYngam
cVZdbWYfngan
YacaaZdZngan $
cYWfcYShngan hang
aaaYXbdbngay
bbcYYVdcngay $
UelYYeVXnghe
ZXYeYfcYnghe*
XYZeZYgZnghen
XZZeZYgZnghen .
ZZaaafXZngheo
XXYaaefYnghi
bZadYbcWnghi*
cZYaaZeZnghiem
caceZWbXnghiep
bccdZXXYnghiep $
aaaaaabanghiệm
cYYdaZbZnghiệp
YZdaaZbZnghề
gXXaZeYYngo
aUdYXeadngoa*
aUdYXeadngoai
YYZaaccangoai $
fZaaaYZangon
eXZaaYbangot
aYZaaYddngoài
aYeaZbYZngoại
eeXYZfWXngu
dYYaZYeZngua
iZZaaYWZngua dai
WeZXYbbfnguo*
XeZXYbbfnguoi
YfXbbZaYnguoi #
bcVYZadcnguoi $
afWZZcXdnguoi .
ZZaaafXZnguoi ngheo
VZZbbYbhnguoi ta
fWWgXbdXnguy*
fXXhYWdXnguyen
bZZaaZeZnguyên
bbZZYbbangày
cXYcbYZcngân
XeZZZacbngười
eYabbZYangọt
dYYaaeXZngủ
bZZaaZcangừa
fXUYbZdcnha
YYZabZhYnha #
jUZYdZUenha $
jZVccbbSnha .
YZaaaYfanha bac
WZaaaZhYnha chi
cZZaaWgWnha cho
WWYabeiYnha co
WdaaaXgYnha hang
XYZbagdXnha moi
jYXaZZWbnha thang
eYZaaZdYnha tro
VheZZXaXnhac
eTYWabednhan
TZYZZZifnhan $
lZZaaWWZnhan cuoi
YZZaaaadnhan du
nYaaaYWUnhan hang
VaZaaajWnhan luong
WZYbaZbgnhan tien
jZaaaZUYnhan vien
fUXWebadnhap
kZXbbaXVnhap $
UdgYYeeTnhat
XhXaaWgYnhat $
YYXaaZkXnhat duoc
ZZeaaaYanhat n
XkYaZYZYnhau
eeZaaYWanhay
bffXWbZWnhe
dheYYXWYnhe .
dXXZZddYnhi
cZYaaZeZnhi $
cXYaZfaYnhie*
aYcYYgeVnho
gYZaabWanho $
gYaaaZYanho mat
fZZaaZYZnho rang
eWaYeWfXnhom
YYZaaYiXnhua*
YYYaaZjXnhuan
YYYaaYjXnhuan but
ZZYaaZfZnhuận
eXVYbYecnhà
dZZZceYYnhân
baaaaZcYnhãn
bdcYYaaYnhé
dXYZdYdZnhóm
XedaaYaZnhạc
ccZaaZYanhảy
bdZaaZZZnhất
hZZaaXYZnhẫn
aYXZZXhenhận
dXXYcbbbnhập
WbeZZccXnhật
ZfZaaZaZnhậu
ZZYaaagYnhặt
cacaZdVZnhỏ
ZZZbbYfZnhờ
dXdZZXfYni
aYZaaYhZni $
UjUYXVfhnigh*
UkVZYXddnight
WgYaZYYfnight $
YZabaZfZnight .
ZYZaaaeYnight shift
XcWZYYfgnights
WcXZZZcgnights $
bdZZZZZbnights .
edYaZZXanit
fcTXXcfYno
YcXYYcdbno #
dWXaZcfXno $
YXZbbZgano dua
jZZaaZWXno nam
WbfYXdfWnoi
aeXaZdZZnoi $
eWfZZXbYnon
cYYaaZfYnong
YaaaaZeZnong $
gXZabZYanood*
gXZabaYZnoodles
XZaaZZgZnoon
iVbfXcTZnop
ZYdZaYYgnop $
nZYabWXWnop tien
ZfYZZXYenort*
dZeXWbcYnot
aYYaaXiYnot $
cXdaZdYZnot play
eXYZYbeXnote
YeZaabaYnoth*
YeZaacaYnothing
YdZaacZZnothing .
bgbYYXWenove*
iaYZeXZWnow
bYZaaZfXnow $
eYZZeYZZnow .
eZaaaaZYnow was
XYYaZgcZnu
fcbYYVeWnua
gYZaaZXanua @health and units
YZYbaYiYnua @times and dates
jYZabYWanua can
iYZaaYXanua ky
ZZYbaZhYnua thang
ceYZZdXYnumb*
ceYZZcYYnumber
ceYZZdXZnumber #
icaYZVcWnuoc
cfdaZZVWnuoc $
eYaaaZaZnuoc .
fYaaaaYanuoc leo
kWZabYVbnuoc mam
eXZaaYbanuoc ngot
XYYZfebYnuoi
deYZZXaZnuon*
deYZZXaZnuong
bfZaaZXanuong $
WYYaZddcnurs*
bYbacVdZnày
XeZbaYbanó
bZaaaZcYnóng
YccaYWadnăm
haXZZXcYnước
bdZZaZaanướng
ggWcYWYYnạp
aYZZadcYnấu
cYbaadXZnằm
gWZbaaZanẵng
eZaaaZYanếp
gZZaaZXZnệm
bYYaaYhYnốt
aXeaabYanội
fYbeYaWZnộp
fYYaaYeXnợ
cXbZaYfZnửa
YZZaZddanữ
bdaaaZYZnữa
feaXXcbUo
cdYaaYdXo #
bZYaaYeZo @meals and snacks
dgYZbXWao @places
bZZaaZcao @shops and brands
bZZaaYeZo banh
hYZaaYXao cho
dhYZZXYYoc
afYaaYZZoc $
fXYaYXZfocto*
fXYaYXZgoctober
dYZaaZYdoctober $
bcYcaZZXof
dffXXWbVof #
dfZZaZWZof @alcohol and going out
eiYZXaVZof @family
gWYeZYbZof @groceries
fXYaaZdYof @times and dates
WXYYZfbfof @wishing and planning
ZZZZgZbZof my
cYaeaaYZof that
ccXZXbhWof the
WXYYZfbfof them
eiYZYaVZof us
afWZXceXoff
YdZaZZdZoff $
YbZaZZgZoff the
YZZaaiXZoffe*
YYZaaiYZoffering
gVXZZdgWoffi*
gWYZZcfWoffice
fXYZZebXoffice $
hZaaaYXZoffice chair
nXZaaYVYoil
eZaaaZYZoil #
jXZbaZXZoil $
caWYXVlbold
ZYabaYgYold @friends and flatmates
gYaaaZXaold ones
eXZaadYZoliv*
eWXaZiZYom
abfVTYgcon
haXaZXdXon #
YXgaaZZaon @buying
YXjaaZYaon @school and books
bcbYXebWon @times and dates
XdYaZXiYon a
YXgaaZZaon books
cZYaaZfYon call
gYZbbaWaon march
bfbZYXVeon my
YeYaZgXZon sunday
baZYVadeon the
XdZaaYfYon top
aeXaYaYconce
cdSccacYone
cXZfYYcZone $
ZbZaZXcfone .
ccZadXbXone @times and dates
afaaaaWaone at
YcaadYaZone day
iXZaZdWZones
fXZaaZaaones .
XXeWfdeUong
dYYaagWaong $
XYjaaYXaong @groceries
fXZbZeVaong ba
YYjaaYXaong nghe
gXYaaZcYonio*
gXYaaZcYonions
dYZaaacZonions $
XWjZZXgXonli*
XWjZZXfXonline
ZZjaaYXZonline $
ZdXZYWjYonly
YYZaZYjZonly $
ecYYZXfYop
XfXaZYgYopen
XfYZZcbYoper*
YfZaaaYZopera
XWYaafgYorde*
YXYaafdYorder
YYeaZYeZorga*
bXXaZZYjot
dYYaZZZeot $
fYYZXfWdothe*
fYYZYeWeother
gWYZecZXour
WbSVgbajout
YZWXgWajout $
aeaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
cUYZYeadout of
afaaaaWaout show
XdZaZXgYout the
YcYafZaYout to
ZXZaZbgaouts*
YYZaZbgZoutside
ZZaaZbdaoutside the
aYYaZYddover
cZZaaZYdover the
YXYaaZjYover*
XYYaaahZovertime
YYZaaagaovertime $
dbcXecXUown
cYZaaZdaoyst*
eZaaaZYaoyster
YcYZaYWip
fdYaaZYZpack
ecYZaZYZpack $
hZXZZXfXpack*
jZZabaWXpackage
jZZabaWXpackage $
ccZaaZaZpacks
YXeaaZdZpage*
XXeaaZdZpages
YXeaaZdZpages $
bbZWWXffpaid
YZZaaafYpaid #
bVYZaWfhpaid $
WXfZZefVpaid .
WfYbaYgWpaid for
YZYaaYfbpaid her
eYabaZZZpaid it
WYZZaVkdpaid me
ZZaZZZbfpaid out
hZaaaZYWpaid rent
dXYaaadapaid the
hZZbbZXYpaid tom
XYZabZcepaid up
XiWZZbcYpain*
YdYaaYeZpainting
iWYZZYeZpair
dbZaaZXapair*
dbZaaZYapairs
fZZaaYYapana*
gZaaaYXapanadol
fXZaaZbapane*
hdYaaXWZpant*
iYZaaYXZpants
dXYaZYhZpape*
eWYaZYgZpaper
YXZaaZhZpaper @weather and sport results
YXZaaZiZpaper round
gYZaaZYapara*
gYZaaZYaparacetamol
gYZaaZYaparacetamol $
XcZaaeYZpare*
YZabafYZparents
XdZaaXgYpark
beXaZYVgpark*
bfXaZYVgparking
aeZaaZYZparking $
deeYXWbWpart
efeZYXWYpart $
XYZbaaiYpart time
YdWYfebXpart*
dZZaZZdZparts
XeYZXedYparty
YeZbYZcaparty $
glWYZXVYpass
giXZZYUZpass $
ZVYZYeecpass*
YYabaeaapassed
ZZaaaZeZpate*
WeXYZfdWpatr*
YXeZaYYhpatt*
YXdaaZWgpattern
ZTcXfUjapay
XYeaaZeYpay #
WXXaaYqVpay $
YaZbaZgYpay day
YYabaafYpay for
ZZaaaaeYpay from
XYYaaZmWpayc*
XYYaaZmWpaycheck
XZZaaZjXpaycheck $
gYdaaYZXpaym*
fYdaaYaXpayment
eZdaaZWYpayment $
XWZaaZchpayo*
WXZaaadfpayout
XXZaaaedpayout $
bYZaaXgZpays
dcZaaZXZpeas
ZZZmYYYXpens*
ZZZlYZYXpension
YdWZYbhYpeop*
YcWZZbhYpeople
ZeXZZZeZpeople $
YYaaabeZpeople .
XYYZZYlZper
YYYZaZjZper @health and units
YYYZaZkZper diem
beZZZZcXpers*
mXYaZXZYpetr*
mXZaZYWYpetrol
jYZaZZXZpetrol $
fZabaYYapetrol for
lXZaaXXZpha
ZbWYXdddphai
bYZaaYgYphai #
bdccVeZUphan
dYdeYYWZphan $
eXabbXbaphan em
cfYYZWcYphan minh
cYYaafXaphan t
ZXebbZaZphap
cXeZaYcYphar*
dYZaaZdZpharmacy
gYZaaZXZpharmacy $
aXXaahbYphat
YYYaaafaphat to
iaWXYXbdphe
hYaaaaWaphe #
mUaaaZVZphe $
XYYaaeeYphep
dcmXXScUphi
YciZZWZYphi $
YafbaYZaphi cho
eZbZaZXZphi chung
maYYZYVZphi gui
XZbaaaeZphi lop
XafbabYZphi thang
XhdaaYWZphi thi
cWWhXXafphie*
hYYaaYbYphien
XYXhYYZgphieu
YZYfYZZephieu $
gfXaZXZYphim
eeYZZYaYphim $
eZaaaZaYphiên
YZYdZZZdphiếu
kbXaaVaYpho
gWaaaZaZpho $
gYZaaZYapho bo
gYaaaaWapho ga
dYYbaYeZphoi
fZSXXdYjphon*
mWYaaXYZphone
eYZaaZZaphone $
dYaaaaZaphone top
daSXXeYiphong
fcWYZWTkphong #
bfXZZVZgphong $
eWZbaYcYphong gym
fYabaaWcphong t
aZabaYhVphong tro
VefYXWYgphot*
ZYgaZYdYphoto
YYYbaZZhphotos
bbYZXggTphu
eYZaaZYaphu $
WXYbaYmXphu cap
WZYbaedYphu huynh
VYibaXdXphuc
bXYaZhaZphun*
bYYaZhZZphung
YfeZZdXWphuo*
bXfZacZXphuong
gYZaaYYaphys*
gYZbaYYaphysio
fZabaZYaphysio for
ZYdaaZbZpháp
aYYaaebZphát
gaZZZYaZphê
acgZZVdWphí
daWZZWbhphòng
bdZaaZZZphú
aXZaZdadphải
aeZXYdcXphần
gWZbaYbaphở
aXZaZefXphụ
XZfbaYcZphục
XWgaZYgZpian*
XWgaZYgYpiano
ZYfaZYbapiano lesson
afXZZXfYpick*
aYZZaYgZpicked
cYaZaZeZpicked up
XcXaZYjYpiec*
YXZbZYjZpiece
XdYaaYeapieces
fZZaaaYZpier*
gZZaaaYZpierogi
cdYaaYbYpill*
dZZaaaZapills
dZZaaaZapills #
fYXaaYdZpin
YhZbbYZZpint
YiYaaZWapint*
YiYaaZXapints
YhYaaZXapints $
XeYaZYdZpitc*
XfYaZZdZpitch
ZdYaaYdZpizz*
ZdYaaYdZpizza
gbYaYXcYplac*
fbYaYXcYplace
fXZaZXdZplace $
dYYfYZcYplan
dWXYZffXplan*
gXZaaYaZplas*
hYZaaZXZplasters
dYaaaZZaplasters $
YYZaYkYZplat*
YYZaYkXZplate
XodXXaWWplay
cmXZYXXZplay .
XeYZXcgYplay*
ZYZaZXjZplayed
eXYZYddXplea*
gYZaZdXZplease
fYZaZdXZplease .
ZheYYZaVplus
YXfaZYeYplus $
XYZaZgdYpock*
XYZaZgdYpocket
YZZaafcYpocket money
YjZZaZXZpoke*
YfZaaZYapokemon
ZhZZaZXZpoker
hYYaZYcYpoli*
fYZaZYcZpolicy
gZZaaaYZpolish
gZZaaaYZpolish shop
ZXZbaYhbpony
XXZaaZiZpood*
XXZaaYjZpoodle
XXZaaYjZpoodle $
YbZaZYfZpool
XhaaaZYZpopc*
XiZaaZYZpopcorn
YgaaaZYapopcorn $
XZYaZXgeport*
YYZalYXZpot
cfZaaZXZpota*
afZabZXapotatoes
fdXYXbdXpoun*
gXZZZcbYpounds
gYZaaZYapowd*
gYZaaZXapowder
fZZaaZYapowder $
iXZaaYbZpowe*
hXZaaYaZpower
ZZZaaZeZppl
YZgaaZYaprax*
YZgaaZYZpraxis
YZgaaZYapraxis @school and books
deXeYYZYprem*
ceXeYYaYpremium
dZZZZZfZprep*
iUcZYiUYpres*
hYZaaYYZprescription
gYZaaYZaprescription $
XXZbakWapresent
XZZbagXapresent for
eZZaaZZapressure
dZZaaaZapressure pills
bdcaZXaYpric*
bdcaZXaYprice
fWfZYXdYprin*
fYXZZXfaprints
gYYZaZaaprints $
YYYaZYlYpriv*
ZYYaZZjZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYiZZZcYproj*
XYiZZZcYproject
cXYaZZfZproo*
jZXZZcWYprop*
cbZaZcXaproper
YdZYhZYZps
YdZYgZYZps #
XbYaYYiZpub
bYZaaZfXpubl*
YZZaaZhXpublisher
jXZaZYbYpump
fZZaaaYZpump #
WYZaaZjZpump*
cWZbgdXXput
ZZTehfRbput $
YYZaYahaput a
dbYYdaaXput in
cXeYXfYZput the
bWYZZYfeq
bWYZZZfcq #
chXWWjYUqua
bXZZbgWaqua #
ZaYaaWjZqua $
XYZabhXbqua @giving money
XYYabiXbqua cho
XXZbZiYbqua cuoi
chYZZaXZqua muc
XcZdWYdcquan
bWZbaWedquan #
TfedZWdWquan $
kYcaZYVYquan*
jZcaaYUZquang
iWZabaXZquang #
eZZaaZZaquang ech
eaXYXWcgquar*
bWZaYYfdquarter
eYYZZYbbquarterly
bdYZZYXequarters
fYYaaZbaquat
ieXaZWYZquay
jVaaaaXaquay $
hXXaZfYYque
fWeZZXbZquen
hZXaaZYaquen mua
XfYZYdaYquid
YgabZYZaquil*
YgabZYZaquilt
XYYZZegYquin*
XehZYYaYquoc
XTUiheYZquy
fXXXZXfequy #
YaZdZZeYquy $
ZZXZZiYaquy @benefits and allowances
YZYZZiYaquy khuyen
ZZaaagXZquy vi
aThXXeYfquye*
bUhYYdTfquyen
cXhZbXYZquyen $
ZZYaagYaquyen gop
YYXaadgYquyet
YaZaaYhYquyet toan
ZaYaaeZaquyên
ZaZaaZeZquyết
dXdZZXXequyền
YYfabZZaquyển
YZaaadaaquà
acZaaeXZquá
ZYZaaYgZquán
eYcaaZYZquên
cYYYZYdcquý
eZZaaZYaquả
eZYaaaaZquản
eZaaaZYaquảng
ZZZaaZeZquầy
eYaaaaYaquẩy
ZYabaXecquận
YceaZZZZquốc
WYWgfeXYquỹ
dUaWhUfbr
gWWXhWbcr $
cjWZZWdWra
eZaaaaXara @shops and brands
hXaabYXara cho
dXYaaZgYrac
eZaaaaXZrac $
XiYZYeXZraff*
XiYZYdXZraffle
eXYaZYfZrain
YWYaiYeZrain*
fVWYZgeYram
aYZaahXYram $
ceZaaZXZrame*
deZZaZXZramen
iXZaaXaZran
pdWZZWVXrang
eeXZZWbZrang $
YYZaZZiZrate
YYZaZZiZrate $
kWXaaXdZrau
gXYZaYbarau $
hYYaaYZZrau muong
abdZZXeXre
YYZaZYiZread
dXeaZXcYread*
dXeZZXbYreading
aUhXXWdgrece*
dVWYZYfhreceived
XYYaaZeereceived $
YYZaaaiYreceived .
jYZabaWXreceived package
YYkaZYYYrecert
YYkaZYYZrecert $
kYYZZZYZrech*
jYYZZZZZrecharge
XceaZYcYreco*
XYYZZkaZred
ZdeaZYYZref
XYeZaYhXrefe*
YYkaZZYZrefr*
YYkaZZYZrefresher
YYiZZZZZrefresher $
WaYZaYkYrefu*
WbYaaYjYrefund
XXYabaiZrefund $
YYaabYgarefund for
WXhZZXhYregi*
dXYZgYbYregu*
XYZaZZkYremo*
YYZaZZjZremoval
ceXZZYdYrene*
lcVYWUQorent
oVXZXWUhrent $
eXabZZWerent for
VYZaaZWmrent from
WZZbaaYhrent received
ZdWYWWblrent*
aeWYXWferental
chYaaZXXrental $
XYabZZYkrented
XYabZZZhrented out
cYabaZWfrents
ddYaZYaZreso*
YZYaZZcerest
WXZaaYkZrest*
WYZbaYjarestaurant
cWeZYXfYrevi*
mWYaZZWZrice
gYZaaZYarice for
YeXaZYeZridi*
YfXaZYeZriding
cYYaaYfYrien*
bYYaaYfYrieng
hZZaaYYZrieu
YfYaaXeZring
bZYaaZdZriêng
dZaaaZYZriêu
dYYaaYdZro
WgYYaYfZrobu*
YiZaaZYZrobux
YgZaaZYarobux $
cTbdWZderoi
ZYZaaafaroi #
bWYfYWecroi .
caaaaXeXroi @feelings and greetings
eaZaaXcXroi nha
gXaaaZXZroll
eZZaaZZZrong
VWXYiheWroof
YZaagbYZroof .
YZZYehYYroof fund
hiWYWVWfroom
WdZaaYcdroom #
fkYaZXWWroom $
jZZaZZYWroom in
bYZaaZfYroom*
YYZaaZgYrooms
WeVXddhVroun*
WeVXddgWround
XfYaZYgZround $
ZYZbZgYaround for
YhYaaaYZrow
YYYZaZWmroya*
YYYZaZWmroyalties
YYYhfYXYrrsp
eWZZaYfZrua
bVXeYbiWrun
fXYaadZYrun $
YaaaaYfZrun .
cYYZZcfXrung
hXXaaZbZruoc
fXYZaZcZruoi
dYYaaZcZruot
fZYaaZYaruot thua
dZaaaYbZruss*
eYZbaZYaruốc
dYYaaZdYrác
eZaaaZXarán
lYZaaYVZrăng
ZZZaaadarơi
ZXZZaceZrằm
accZaZYZrẻ
bXbcYaacrồi
ZZZaacdZrừng
eYZZaYdZrửa
fVXaaYgZs
eXYaZYeZs $
ddXZgXYXsa
deXZZXcXsac
YVlYYdaWsach
eYcaaYYasach $
YYcabXeZsach cu
YZgaaYZasach luyen
ZZeaaYaZsai
fXYZZXlUsala*
eXYZZXlUsalary
gYYZaYgWsalary $
YZZaaagYsalary credited
YaaaaafYsalary march
ibdYZYUYsale
iaeYaYUYsale #
YYZaaZkXsale*
YaaaaahXsalery
YaZaaahXsalery came
YYZaaZhZsales
YZZZaZiXsall*
YZZZaZiXsallary
YZaZaZiXsallary $
XYZYZZlYsalr*
XYZYZZlYsalry
XYZYZZkZsalry $
YZXZZdgYsam
YYZbaXhasams*
YXZbaYhasamsung
clVYYVZcsan
XiYbaaXYsan #
biYaZZXYsan $
gXaaaZXZsand*
dWWZcadasang
iXabaYXZsang #
cWdZZYgYsang $
aYZaaWhasang .
WYYaaYegsang ban
XZaaaaeZsang duoc
XYZaaZhZsang gio
VcbcefUXsang muc
ZWWZYfedsang nay
ZaaafZZYsang tiet
dXYaahXYsanh
XYYaZhaZsant*
YYYaZhbasanta
YfZaaabXsao
YeaaaabXsao $
gXYaZcZZsap
bXdZYWiXsat
YYZaaafasat #
aYXaaaiZsat $
YZZaaafasat .
ZXYbaafasat for
XbbZZWjYsatu*
XbbZZWjXsaturday
YeXaaYgZsaturday $
daXXdTcfsau
XeZZaZdZsau $
aZYaaZgXsau @insurance taxes and fees
XaZaaagYsau thue
hXaaaZXasaus*
fXaaaaXasausage
hYZZgZWXsave*
WXXclXWesavi*
WXXdlXWesavings
YYZXiZYcsavings $
jYYaaYXasay
bXYaZeeYsays
beeZZXXZscal*
cfYaaYYZscale
XeaaacYascar*
XeaaabYascarf
dXfYWbfUscho*
eXfZWZfVschool
XXfbaWfaschool $
XYfaaeWZschool fees
beZaaZXZscoo*
hXabbZXZscooter
XfYZYXiYscra*
ZgYZYWgYscre*
XcZaaYgYscreen
iXYbaZWascru*
iYYbaZWascrubs
ZiYZZYbYseas*
aiYaZZXZseason
XhZaaZXaseason pass
adYaaZZaseason ticket
XgZbaYbYseat*
XfZbaZcYseats
ZeaaaaXaseats for
WifYXbbWseco*
XgeYXbcWsecond
XgbaZdWZsecond hand
feYZZXaYsee
YYYbajYasend
YYZaagYasend $
VTaWeiZfsent
XYXZXigYsent $
XYYbbiYZsent home
YXYaaefYsep
ZXZaaYiZserv*
XYaaaZhZservice
YZaaaagZservice $
YYYZaZjZsess*
YYZaaZhZsession
YZYaaagZsessions
UcWYfeeWset
XaYZZgcZset $
XYZaaYlYsett*
XYZaaYkYsettled
ZYeZZXfYsg
dXZaafXZsham*
eWZaaeXashampoo
edUhTVeashar*
ffXaWYfUshare
ddYVXZiWshare $
hZaYaaYXshare phong
YYZhXZWfshares
ZZafaaYashares of
WZYaYdiXshe
XXZbadfYshe @giving money
YYabbZfZshe @wages and income
YaaaaYeZshe gave
YYZbbZgZshe paid
ZYabaZYgshed
ZdXYWcebshel*
bYaZZYdbshell
ZYaaafXashelter
baYaaYgXshif*
baYaaZgXshift
YYZaaZgashift $
ZYaaaadashift sunday
YYZabafYshift x
YZaaaaeZshifts
acYZZZdYship
eXXZZdeYshir*
bYYaaeaashirt
eYYaaYbashirts
dgYaaYXYshoe
haXYZcZYshoe*
haXYZbaYshoes
ebYZZdWZshoes $
YYaabYgashoes i
ZXYaaYiZshoo*
bXUWeaedshop
baWYYdbdshop $
hWcZZWfVshop*
fYYaaYgVshopee
hZaaaYbWshopee $
gYdaZXXZshopping
cZaccWcXshou*
babccXZXshould
cabccXZXshould be
eYZZZYeashoulder
WfXZaYgYshow
WfYaaZcYshow $
aeaaaaWashow but
ZWZbaYhashow dam
dWWaZfdZshow*
eXYaZfWashower
XfiYYWaXsi
XiXYZYgYside
YXZZZZjZside @work done for others
ZXaZZahaside gig
iXYabaXasieu
gYZaaaYasieu am
YYYZZYlZsign*
YZZZZYjZsigning
kYYaaYXZsim
eZZaaZYasim #
abcXXfdUsinh
bXZbaYfasinh #
WbWaZgdZsinh nhat
YYYnYYYYsip
YYYmZYYZsip $
XhXaZdXZsis
XYfaXiXZsist*
XYeaXgYZsister
YYZaaZhZsitt*
YYZaaZhZsitting
edWaZYaZsix
hdVYYeZWsize
gdWYYeZWsize #
fZZaaZXasize l
eZZaaaYasiêu
XfYYhYYZskat*
XlXaZYaZski
YgZaaaYaski pass
XkYZaXbZskin
YgZaaZYaskin $
ddXZZXdXslee*
YYZaaahYsleeve
dYeaaYYaslid*
YiZZZYZZslim*
fWXZYedYslip*
XXYaYffZslipped
ceZZZZaZsmal*
ceZZZZZZsmall
gYZbZYbYsnow
ebVVabXgso
fdWZZWXeso #
hdVZeVcVso $
ccZaZXcZso thats
ZZZZcYYhso tiet
hYZaaYZZsock*
hYZaaYYasocks
gYZaaZYasocks $
WhYaYXeZsoft
YiZaaZXasoft play
fYZaZZcZsoft*
UbXaZWqYsold
YXZaaZhasold #
YWYaaYjasold $
ZXZaaZfasold a
YXZaaZhZsold my
XYaaaZgasold one
YeaaaZbZsold out
YXaaaZhZsold the
XhYZZYeZsom
WbYaZWkYsome
YcWZYdbdsome*
ZfZaaZZZsomebody
ZXZbaYcesomeone
TciZWVjXson
XXYaaYkZson $
gfVZZWVfsong
XXeaZeaZsons
fZYaaZYasot
eZZaaZZasot mua
gXaaaZXasoup
XhZaaYbZspa
dYZaZYYgspac*
YXZaZYfespar*
YXZaZYfespare
ceXaZYbZspec*
aYZaaZeZspee*
dceZYcVXspen*
dceZYbVXspent
dafZZcWYspent $
beYaZYdYspli*
adYaZYdYsplit
YXYaZhcYspon*
YZabaXhYsponsor
YYZbaiWasponsored
XhXZZYWispot*
WgXZZYWispotify
YjYaaZYXspotify $
eaaYYYWfspri*
ZZbaaaXespring
YfYbaYdYsqua*
gYbZaXcYst
fZZZbZYast #
gcZaZYYYstaf*
gcZaZYYYstaff
hYaaZZZYstaff @rent and housing
hYaaZZZZstaff room
dXfZYXfXstag*
cXfZYYdXstage
ZYZaaZgastal*
ZYZaaZgastall
XaYZZffYstan*
YcYaafXastanding
VYhYXdacstat*
XbYaaeaZstation
YYhaaYZYstats
YXZaZZbhstay
beXaZYcZstea*
XdYaaadasteam
YfZaaaXasteam sale
dhWZZcWYstic*
efXaaYXZsticker
YZZZaZkWstip*
YZZZaZkWstipend
YZZaaZiYstipend $
XXYgYYbfstoc*
XYZbaYbgstock
ZZafYZYcstocks
YXYaZYdhstor*
dfWXYWbestra*
bZXZZWaistre*
fgYZZYXZstri*
YZaYgYeYstuc*
YZaYfYeYstuck
eVaYeWadstud*
XYZZZZcgstudents
hZabaaXWstudio
gZabaaXXstudio $
gbZaaZXZstuf*
fcZaaZWZstuff
dcZXWbfVsu
fYYaaXcZsu #
eYYZZYfYsu $
iXZXXdfTsua
iZYaaXYasua #
gXgYaXWasua $
hZYaaYZasua @giving money
gYXaaYbbsua cho
gZaabWXasua chua
eZaaaaYasua dau
fXYbaYfWsua lai
aYabaXfasua ong
mYZaaYVYsua xe
cXgZZWeXsuat
dYYaZYdasuat $
ZgYZYYeYsub
YhYaZZaZsub $
YhYZZYcZsubs
YhYaZYcZsubs $
jYYZaZXasuc
iZYZaZYZsuc khoe
cXYaaZgZsuga*
iZXaaYZZsui
aXYaZdeZsuit
YYcaaZeZsumm*
ZYcaaZeZsummer
dXZaaabasun
VbXZYfhXsund*
WcXZYfhXsunday
YXYaaeeZsunday $
jWZaaYXasuon
hYaaaYXasuon $
eYZaacZZsuon*
dYZaadaZsuong
eYZaadWasuong $
aXZaZYhZsupp*
dZZaaaZasupply
dZZaaaZasupply $
XcYaaZeZsurv*
aYdaaYcYsuất
cgfYZWZWsv
dgfYZWWWsv $
XgfaZYWZswim*
YgfaZYWZswimming
YgYaaZYaswimming $
YdZaaZdaswit*
YcZaaZdaswitch
aYZaaZeasyru*
aYZaaZdasyrup
cXaaaadZsàn
WXhZZcbYsách
cVXZZbecsáng
YZZaaaeZsát
bZZaZYZesáu
bfYaaaWZsân
YdfZaZXZsĩ
XdXaZYiYsơn
XeXaaYgZsư
cZZaabZasương
gYaaaZYasườn
eZYaaZaasạch
YgaaaaWYsạn
dYZaaYZdsản
ZZZaaccYsếp
bYXZYeZdsố
dZZaaZZasốt
ZaYacYaesổ
YeZaaYaasớm
gZYaaYZZsủi
fZZZaZYasức
dZXZZceWsửa
iWbZZbWZsữa
babWWbbgt
cWVZaXggt #
dYYaafXYt $
ceZaaZXZt @giving money
fTcYYVdhta
aYZbaZfYta #
gYYZZXgXtabl*
XZZaZYiZtable
jYZaaYXZtablets
hYZaaYYatablets $
eXZaaXgYtac
YiZaaZYZtag
aUVXXefitai
hYYZZYWgtai $
XZabaZgZtai @rent and housing
XYZZaZfdtai khoan
VZZbaZjYtai nha
XYZaaZiZtake
YYaaZYiZtake*
ZZZaZZgZtaki*
ZZZaaZgZtakings
ZZZaaZfatakings $
eYZbaXeXtalk
eecYXXdVtam
aYeZZYeZtam $
fZYbbYbYtam ung
WdWYZgfXtan
YaaaaadZtan #
aYZZaZgatan $
SaWYXmbetang
YeYaaYYgtang #
XeYaZXgZtang $
WYZbbYjYtang ca
idYZZYXZtank
XYibbZXZtao
WhjXXVfVtap
WjfZaYVYtap #
ZWiZZXeYtap $
ZZfbaYYZtap .
XdYaZYhYtat
diXaZWaXtau
YbYaaZgZtaug*
YbYaaZgZtaught
jbVXYceUtax
keXZaYVWtax $
YZZaaafatax .
XXYaaZjZtax refund
YYZaaafZtaxe*
YYZaaafZtaxes
leXZZXUYtaxi
mWYaaYXataxi $
hVXaZWiWtay
dYYaaZfXtay $
fXYbZWfatay cho
hUeYXdbWte
gZYaaaYZte #
bYfZYYcZte $
fXXYYedXte .
bgZaaZWZtea
ZeaaaaXatea $
WXXaZhfZteac*
YZXbahYateacher
fbaaaYWateam
XYZaafcZtemp*
ZZZaagYZtemple
WbeZXceXten
XYZaZXVptena*
XYZaZYVntenant
YaabaZXftenant in
XdeZgWZXterm
YYebbYbZterm $
XddZgXWYterm .
hYZaaZYYtesc*
hYZaaZYYtesco
gZZaaaYZtesco $
jWaaZXbYtest
jYaaZYXZtest $
afWYYfdWtet
aYZZZbgYtet $
XXmaaYXYtext*
YXmaaYXZtextbook
ZYfaaZZatextbook $
aZeXWfZbth
YYYbagbYth $
eXdaaXXeth .
YdgZZYYZthac
ZYgaaZYZthac si
eYcaaZYZthag
fcXZYWYfthai
gXZZaZcZthai $
VWdaYjbYtham
hgWYZWTfthan
cWZaacaathan*
dXZbbaZbthang
dUcZZVeethang #
eaaccUWbthang $
ZeccbWXYthang .
cZdaaWcathang cu
XZaaaafZthang luong
eVYcfVZdthang nay
fZZbaYcVthang thu
aUbZYfhWthanh
XYXaZgeZthanh $
aYZbbXhYthanh toan
bXZaadcYthank
cXZaaecXthank you
hYYbaYXathanks
bciYYcVXthao
cZaddWbWthat
eYZaaZcYthat @asking
ddZaYXcYthat*
dcZaZYcYthats
bbZaZYdZthats $
XYZaaXlZthau
cUeYXcccthay
eYXaaYdZthay pin
acWWbbdathe
dfbYYTcathe #
iaeZYYYVthe $
XZYaZYfethe @alcohol and going out
iWYZYdVethe @bills phone and internet
cZbZXWdethe @buying
dcWXcUbethe @car fuel and parts
fYZZZdaZthe @clothes and shoes
XdZaaYeZthe @cosmetics and hair
YbZbZcdXthe @deleting
cYaaZZeYthe @drinks
bYabaYeZthe @electronics
ZdaXcdaVthe @family
TeeYWbccthe @friends and flatmates
cfdaYWZYthe @games music and films
ZWXYhddYthe @gifts and occasions
gXZaaYaZthe @groceries
dYYaaZdZthe @health and units
bfXaZXeXthe @hobbies and garden
UeXYdgbVthe @household things
YZaaaYgZthe @insurance taxes and fees
aYXZXeiXthe @meals and snacks
caWZYacdthe @medicine and doctors
adWYXbdbthe @people and firms that pay
eaWZXbaethe @people one pays
ZfYZZcaYthe @pets
ZeYXUdebthe @places
XWYaZhfYthe @religion and donations
bYWXhaXethe @rent and housing
ZeeZYeVXthe @repairs and services
WWbgcWbbthe @savings and investments
XefaWXgVthe @school and books
dYZaZYcZthe @selling and takings
ZZaaZYagthe @shops and brands
WZdaYXjYthe @sports
YXZbaZhZthe @subscriptions
faZZVSegthe @times and dates
XfYaaZdYthe @tools and materials
fTXZffYYthe @transport
ddcZWbaVthe @travel
YZZfYeZYthe @wages and income
ccXYddaWthe @weather and sport results
bdYaZdaWthe @work done for others
YZaaaYfZthe bank
YZabaZfXthe bathroom
eXaaYdXathe bus
WcZaeXdYthe car
ZXZaZdfZthe church
YfabaYYathe cinema
XdZbaZcZthe corner
cXZaaWcethe dentist
gYaaaaXathe dien
WeZbadYYthe door
fWZbZZbZthe family
bYcaZcaXthe first
fYZaYYYdthe flat
fXZaZeVathe food
YdaaYZYfthe garage
YYaaaZgathe gate
YYabagYZthe grandson
cXZZZYdethe half
cdZZiXVWthe house
WgeaYaXYthe kids
ZYZbaYgYthe lady
dZZbaYcZthe library
aXXaZcdcthe little
dWcZYVbfthe month
YXZbaYhZthe neighbours
cWXYfbYdthe new
dXZaadZZthe office
fXZaZYdYthe old
abZaaZYethe other
ZYZaYiYathe plate
YdZaZeYathe raffle
YYZaZZhZthe rain
ZYabaZYfthe rent
ZZZaaZadthe rest
YZZadfYYthe roof
ZaaZZaZdthe savings
WcabaVhZthe school
ZZaaaZYethe shop
ZZaaZYeathe till
dYaaZabZthe truck
YaXaaYgathe twins
WfZbZYfYthe two
hYZaZYcYthe van
XYZZfZcZthe wedding
gWZbYXeYthe week
eXZaZYfZthe whole
XiZaaZXathea*
YiYaaZXatheatre
XVXYecddthei*
XWXYddddtheir
bRgdXXgathem
XYWhZYddthem #
hWYZaVkWthem $
cYYaafaYthem .
XafbbZXZthem ly
YafaaYYathem toan
aeZaaZYathen
cXeaZYcYtheo
jaWXYfYXther*
eZaaaZYatherapist
hYZaaYYatherapy
eZZaaZZatherapy $
cdXZYeZXthere
YYaaagYathere @asking
YYaaafYathere are
abWYXUlcthey
XdYaZVedthey @giving money
dYaaaZbZthey @receiving money
YYaaaYddthey @wages and income
ZYZbbXgYthey gave
YZabbYhWthey paid
adkXXVeUthi
WgXaZYgXthi $
YZhaaZXZthi bang
YZhZbaYZthi chung
YZhaaaXZthi lai
iZVWXaagthie*
dZXYZecYthien
haaaaWXathien $
mcYZYVZYthiet
ncZZYWWYthiet yeu
ZYYZaXbhthieu
YZZaaddZthim
dbbdXWdXthin*
YbcdXWeXthing
acYeZYaZthing $
hZaaaZYYthir*
gZaZaaYYthird
dcTdVaebthis
dcVeZcbVthis month
ZZaaaaeZthis morning
cXZaYYhZthis week
eYZZZZcathis wk
jWYaZdXZthit
gYZaaZXathit $
fZZaaYYathit ba
bZZaaeXathit bo
haZaaYWathit heo
jXaZZXZathiết
cZZaacYathiện
YaaaaaeZthiệu
cbUYceeVtho
dXYaZcdZtho $
fYZZZYdZthoa*
fYZZZZdZthoai
fYaaaaYathoai .
gcWZZXeXthoi
fXYaaYdZthoi .
ZYZaZecZthom
dXZZZfZYthon*
dXZZZfZYthong
bZZaaZdZthoại
eZWZYbhVthre*
eZWZYbhWthree
beYaZXeXthree @times and dates
YYabbagYthree nights
eaVYfcbWthro*
dXXZYdfXthrough
bcXZZeaXthru
ZeXYZWdethu
geXaaXbWthu #
gTXZZWhdthu $
ciYfYWWYthu .
YeZZZacZthu @feelings and greetings
YYZabZhXthu lao
hWWXfXbcthu nhap
WVXaaYihthu tien
WXeZaebYthu vien
ZmXaZXWZthua
ZhZaaZXZthua $
XYfZadbYthua*
YZfZaYcYthuat
XZfZaYdZthuat $
fWfZZXdWthuc
XZYaaahYthuc @tools and materials
kXZaaYWathuc an
XZYaaahYthuc tap
ahXWXSblthue
WWXZbYhgthue #
dXXZaYhYthue $
WaaabaWhthue cho
gWYaYYUjthue nha
YXabbaWhthue phong
lZXbbaXVthue thu
WiYbZZWdthue xe
eVWaaiZZthun*
eVWaZhaZthung
kXZbbXWathung #
aZZaadXathung $
ZZZbZgXZthung cong
jWWYbZiTthuo*
oXZaaVXYthuoc
eZWbaXcathuoc $
gZZZaYYbthuoc cam
gZZaaZXathuoc da
gYaaaYXathuoc ho
fZYaaYYathuoc khop
gZZaaZXathuoc nho
fYaaaZXathuoc tay
ZXWYcdnSthuong
hXXZXfcVthuong $
XaaaaZgZthuong doanh
XYaaaahYthuong du
YZaaaZfZthuong nong
XaZZZZlWthuong quy
XZZaaYhZthuong tet
cXXZgWfYthur*
eYYaZZdZthurs
fYYaZZdZthurs $
XYYagXfZthursday
YgUYYWcithuê
YZdaaZcZthuật
fYcaZYaYthuế
jYYaaXZYthuốc
bYYaZfbZthành
cZbaaZZZthág
cYYbbXcbtháng
dWddYVdYthêm
daaaaaYathì
fbZaZZYZthôi
cYaaacaZthông
YZaaaaeYthù
cWYaZfZathùng
aYYaaceZthư
eZaaaZYathường
WZYZdYlWthưởng
ZZdaaaZathạc
XafaZcYZthảo
YZZaaYhZthầu
YZfaaYbYthầy
accZYcbWthằng
fccYYWaYthẻ
eYYaaZaathị
iZZaaZWathịt
cZZabcYathọ
YaZaaZdathối
acZaaYdZthợ
XhZZZYXfthụ
dYZaaZcYthứ
gYdaaYWZthức
aXddZZbYthử
YaaaaaeZthực
deYbYXaZti
YYhaaYaZtich
VldXeZWVtick*
YkfYfVSWticket
dfeZXXVZticket $
UjXZYddYtickets
ViZaaYbatickets $
XYZbaXjatiec
gXXaYXjWtiem
dXbXZWbgtien
aWXZZhadtien $
XaYdZdXdtien @giving money
aYYZeXgYtien @rent and housing
fZZYfZYXtien @savings and investments
lYWcaYWZtien an
eYcaYXVftien cho
bZZbaZeatien com
XZZbbYjXtien cong
XZdbaZeXtien day
jYWbaZTftien dien
VZXfXgVhtien gui
WXZaablWtien hang
XYlbZXbYtien hoc
XZYaaZVmtien lai
UYXaafkWtien lam
XXZaaZcgtien mat
WYZaXZlZtien mua
YYZbaVlatien mung
sYXbYYSYtien nha
eeYaaYYZtien nuoc
kXXbaYVbtien phong
XhYbaaXZtien san
bYYbaaVhtien thue
XaZaeaeXtien thuong
fZYaaYWetien tro
fYYbaYcYtien xe
XehZZVdWtien*
UfiZZVeXtieng
VhUaaYhYtieng $
ZZgaaZYatieng anh
ZYZaaYeatieng dc
ZZZaaaeZtieng duoc
ZZeaaaYatieng nhat
XZXVmYWgtiet
XZXVmYWgtiet kiem
mXYZaXZZtieu
jZYZaYXatieu .
eZaaaaZatieu go
XYZaaZjXtikt*
YYZaaZjXtiktok
ZYYaZZhatil
XXYaaZlZtill
XXZabahZtill $
gWfYZcVYtim
XgXZYceXtime
XeZZYdcYtime $
gbYaZYaYtime*
gbYZZYaZtimes
YVdYXlcXtin
XXZZZmXZtin $
ZZZZYgcZtin .
WceVbcYctinh
YdZZfYZZtinh vao
baXYXekTtip
deYaZYdWtip $
YZaaaYgYtip from
YYaaZZiYtip jar
YeYZZWiYtipp*
YXZabXkYtipped
YYZaaYiZtipped $
ZZabbXfZtipped me
VWeXYbnVtips
YZaZaZjXtips $
XYZZaZkYtips .
YZZZahYatith*
YZZaahYZtithe
YZZaahYZtithe $
fYZaaZZatiu
eZZbZYcZtiêm
gZYZaZZatiêu
WeeaZYbYtiếng
ZaZXhYYdtiết
eZaaaaZatiếu
dZaYaXcctiền
YZZaaYgatiệc
YZYaaZhZtiệm
fcZYbcZUto
YYYaafdYto #
bZfXdUYeto $
fYaaaZYato .
eXYZXiXato @family
bYeZZeXYto @giving money
kWYZfXYXto @places
egZaZXWYto @receiving money
YZaaZfYato @religion and donations
gYabaZXato @travel
cWXaZbhYto a
gYabaZXato airport
fZZaaaYato be
ZYZaaZhZto loi
YYZaZiYato mama
XYdaYhYZto my
XjZaZYYZto play
ZYYaaafato roi
cfZZZXbYto see
aZbVdfdTto the
fXZaaZbYtoa
aVeZXajWtoan
YZfaaZaZtoan #
ZZabaZeZtoan not
YXhZZYeYtoc
aTbXdVkbtoda*
aTcXdVjctoday
bZZaZacZtoday #
XXXaaZnYtoday $
aVeXeVcdtoday .
YZiaaZXZtoei*
YZiaaZXZtoeic
iXZaaZYZtofu
cXbYYchUtoi
YYYbaahZtoi #
eWeZZXbZtoi $
aZZaaYeZtoi .
WYYaaZjYtoi nay
XcYaaebZtoi qua
WZaabahYtoi thu
hYZbbYWatoi vs
hXZZYYdYtoke*
fYZaZZbZtoken
gXaaaaYZtoll*
gXaaaaYZtolls
gUbYYgbWtom
YZbaafWatom #
hWcZZZcYtom $
bZZbbZeYtom @giving money
gZZbbZXYtom @refunds and paybacks
XaaaaZfYtom @wages and income
hZZbbZXYtom back
fYZbaYYatom nhay
XZabbZgYtom paid
aZZaaYZetoma*
fXXaagWZton
gXYdaZaXtong
dZZdaaXYtong $
XXZbaZjYtoni*
YXZbaZiZtonight
YZZbaZgYtonight $
ZYaaaZeatonight .
deYaZXcXtoo
UeVWeZhbtook
acYZXWjYtook $
XhZaZXdZtook the
iYZaaZZZtoot*
idWeYWbVtop
ibYeZZUXtop @repairs and services
XdZaaZcZtop of
ibYdZZVXtop up
dZaaaZaZtopp*
dZaaaZZZtopped
dZaaaZaZtopped up
edYZZbZXtota*
ecYZZbZYtotal
acYaZdZZtotal .
XfWaZYjXtour
ZXYaaaiYtour #
YbYaYXhZtour*
YbZaZYeatournament
XYYZjXWgtowa*
XYZZjYXetowards
acZaaYcYtown
dYZaaabZtoà
bZZaZZdatoàn
YYcaZbfXtoán
fWXYYUidtra
fXYaaZdYtra #
ZZWYZViftra $
iWYbaaXatra bang
VYabbYkYtra cong
hXbaaaWatra da
fYgaaZWXtra gop
gZYYaaWdtra lai
hZaaaYYWtra luong
hXXaZWfXtra no
XZZbbZhYtra not
ZXXaZWhftra tien
XcdaWbXetrai
gZZaaYYatrai @groceries
YZYcYaYhtrai phieu
gUgZYWfWtrai*
kWYaZYbZtrain
gYZbaZYatrain to
WYhaZYeYtraining
gUbZYedXtram
ZYZaaZhZtram $
hYZbaYXatram xa
cdWYZYgXtran
acdWcZbXtran*
XagYYbeWtrang
YYfZbZbZtrang #
YViaaYdZtrang $
fdXaYXbYtransfer
bWXZfdYctransferred
bWXZfcYdtransferred $
YYYbaYhatranslation
ZZZaaadatranslation #
fWYaYYgZtrav*
eWYaZZgZtravel
XaaaZYhZtray
WfXYYefXtre
YYZZaahYtre #
YYZZZeZftrea*
YWZaaZiZtree
XbeYZWbetren
cgYaZYYZtreo
XfaeebWUtri
eYZXhYYYtric*
WedYYWZftrie*
YXaaaZiZtrim*
YXiZZYbZtrin*
YYiZZYbZtrinh
ZYeaaYbatrinh $
WcjZfVYWtrip
ZZfZdWbYtrip to
jSUYXecetro
dZaaaZXctro #
cYZaaXiXtro $
ZXabbZWhtroi
eWdaZWcZtron
ceWXYbgWtron*
ddXYYaeXtrong
fdYZZXbZtrou*
fYZZaYcZtrousers
bYZaaYfZtrousers $
eUbZXbcctru
WabaafYatru $
iVYaaXfYtrua
eVYaaYgZtrua $
gZZaaZXZtrua com
hXZabaWZtrua thu
eXYaaZeYtruc
aYZZfYeYtruc*
aYZZfYdYtruck
eUdZZadXtrun*
eUdZZbdXtrung
gYZbbYXatrung #
dYXbaYdZtrung $
dYZaaaaZtrung .
ZYYbbYfatrung ga
dXZZaeaYtrung thu
eYYaaYbatrung vit
bcbXXZfZtruo*
eWWaZWfetruoc
eXXaaYeZtruoc $
eZaaaaXatruoc co
adcXXceVtruong
fWeaZWaYtruong $
bgXYZWdZtruong .
YaYbaYgZtruong thuong
agVZZXYgtruy*
ZgUZZXZgtruyen
YbaZaaeXtrà
cYYcZYadtrái
bZaaaZbatráng
XccZaYadtrên
ZZgZaZaatrình
XdYddYYZtrí
YYabaYgatrông
eacaZbXZtrú
eXZaaYeZtrưa
YYZbaZfatrương
eYYaaYdZtrước
accZZZbYtrường
XYcaadbZtrưởng
cYZaadZZtrạm
eZZYZWfbtrả
ZbZZaafYtrận
YeYZZdbZtrẻ
cYaZadaYtrị
gWYaZXaetrọ
dYbaaYZatrọn
bZZaaZgYtrợ
iYYaaZWatrứng
YYZaaZdctrừ
cYZaaZcZtrực
bZahUddTtu
hZYZabXZtu thien
ehUdXebRtuan
ZfZaaZcXtuan #
jWYZaYeWtuan $
fYZfYZYZtuan .
fdWZaYcWtuan nay
dXXYaXTqtuc
bYZZaYWjtuc $
UfZWWebdtui
YXZbbZhYtui $
XYhaYcaYtuit*
XYgaYdbXtuition
ZZgaaZYZtuition fee
YfYZZXfYtune*
ZXaaaYhZtuned
ZXaaaYhZtuned the
XcWZZbiXtuoi
ZeZaaYbZtuoi #
XXYaabjZtuoi $
XgYZZcaZtuon*
XgXZZdaZtuong
dXZaaYcaturk*
XYgaaYcatuto*
XeZZaXgYtuye*
XeZZaXfZtuyen
YZaaaZdatuyến
eeXcYYcVtuần
YYZaaZgatuổi
baXaZXgatwin*
abXaZYgZtwins
YfZabacVtwit*
YfZabacWtwitch
ZYabbagWtwitch payout
chZWVShdtwo
bYcYXXdftwo @times and dates
YhZbaZXZtwo @transport
YZabaZfYtwo @work done for others
bXfaYZXdtwo days
YdZaaZbZtwo hours
YZZaZZaftwo nights
YgaaaZXatwo tickets
dXYaaaeXtwo weeks
bYZZaYcdty
YZaaaafXty tra
ZYZZZZdetài
ddYaZYaYtàu
aYZbaZeZtác
bYZaaadYtám
YdZaacZatân
bYaaaZeXtây
eYaaaYZatã
eZaaaZYatét
VcdZcXZdtính
dZaaaaZatíu
edZaaXXatô
aYZaaeaZtôm
YbZZaYedtúi
YdZaaZdYtăng
eYYdZZaYtư
adZaaZYatươi
XeZaabbatượng
XZabaZfYtại
caZaaabZtạm
dZZaaaYatấm
YZZabZfatấn
XZabaZZetầng
WffZZXaYtập
dZaaaZaZtắc
ZXaaZjXZtặng
eYeaZYXZtế
XfYaZZdZtết
dYYZZccYtệ
ZZZaaZeZtỉnh
aacaaWfYtối
YYZaaafatổ
dYZbaZaYtổng
aZZaaZcatới
aYeaaYaatờ
XaZbaYfatủ
YYZZbZWktức
ZXdZZecYtừ
bXZaaYfZu
YYZbaZgau #
cVZbaZiXuber
dXaaaZcZuber $
dXaaaadXuc
cZaaaaZauc @groceries
eZaaaaXauc ga
YYiaaYXaudem*
YYiaaYYZudemy
eefWVeXWunde*
edeWVeXWunder
jXYaZYZaunder @buying
YYZaZgZaunder @giving money
YYhaZYaZunder education
jXYZZYZaunder necessities
XWWZZjgXung
XYZbajWaung ho
cYdaZYcYuni
YYYaaedZunic*
YYYfYfbXunio*
YYYfYfaXunion
XYZaaYYkunit
YYZaaZYiunit #
gZZZZZYZunit*
gZZZZZYZunits
gZZZZZYZunits .
XXZaaZlYuon
ZgfZZXXYuong
dYVfWSgfup
bZZZaaYdup #
fZWgXWbbup $
ZZZaaZeaup .
YZaaZYfZup front
bYYZaYhZupgr*
XYYaaXZlupst*
XYYaaXZlupstairs
YYZaaYbfupstairs $
YaaaaZXgupstairs paid
gYZaaZZYurge*
fYZaaZaZurgent
fYZaaZaZurgent care
fiXZXZXYus
dgZaZXXZus $
fdYZYcWZus .
ZVjYXVcfused
fZZaaZXaused to
cYYaebYZusua*
cYYafaYZusual
bZYaebYZusual $
YYZaaZhZuốn
bcdaZYYZuống
ZiYabYXZv
ecWYYddWva
WYZaaZjZva #
cZYZZcdXvac
icXYaYXavai
fdYYaZXavai $
YgZZaZaZvalo*
YgZZaZaavalorant
gUfYXUfcvan
XYcaaZeYvan #
hYZbaZXYvan $
cXaaaYfWvan phong
WfXgdXYXvang
aYZgYZcZvang $
ZaagXZZbvang*
ZZahXZZbvanguard
YhYheZTVvao
dYcZfYYYvao @friends and flatmates
XXZjfYXXvao @savings and investments
YiaZZaYZvao huong
dhXXXdXZvao muc
dYcZfYYZvao nhom
YaYegZXYvao quy
ZZZZaZddvao tai
cXXaagcXvat
cbUYXYicvay
gYXaaYeXvay $
WYZbaXnWvay me
YgZaaaYZvbuc*
YhYaaaYZvbucks
YidVUbcZve
WgdWWTheve $
XiXaZZaZve .
XiZbbYYZve @asking
YiYaaYXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXZve @sports
bbYaaYdYve @times and dates
XhZbaZXZve @travel
WeYaaYfave ca
XYYabZiave chai
YfYaaZYave concert
hcYbZZXZve may
fVXabYgZve sinh
WbYbahZZve so
bXXbaZfave thang
XiZaaYYave vao
hWZbaaXZve xe
XkYbbYXYve xem
eZaaaZYavenu*
eZaaaZYavenue
dYZaaZcavest
eZZaaYbavet
cVZYYdbevi
iYYbaYXavi $
ZZaaafXZvi @religion and donations
ZZaaagXZvi nguoi
jZYaaYZYviec
cZYaaZeYviec #
jZZZaYWZviec $
hZdXXeYUvien
fXXaaYeZvien #
hdeZZWWXvien $
cXYaZjWZvien*
YYZaajXavieng
eXYaaXhXviet
ZZZaaadaviet bai
hZZaaZYZviet*
iZZaaZYYviettel
XdZaaZcZvinh
ZYZaabgYvisi*
bYZaadaZvisit
jWYbaXaavit
fYYaaYaavit $
gYZaaZYavita*
gYZaaZYavitamin
fZZaaZYavitamin c
fcbZYbYXviên
ZZZaafYaviếng
ZaZZZaeZviết
gaaaaZYZviệc
eXXaafYZviện
dYZaaYcZviệt
XeYaafXavn
YZZaaZWivnm
YZgafdZRvo
ZYfaZXcZvo $
aYddXcYZvo muc
kZXbaYXZvo tien
ehWacZUYvoi
UVYaZffevoi $
gbYahWUYvoi @family
XjXaaXdYvoi @friends and flatmates
dfZaaYWavoi @groceries
cYZaaeXavoi @health and units
gYYbaYYbvoi @medicine and doctors
XiebZXXYvoi bo
gXaaaZWavoi chi
gYZaaZYavoi dau
gYaaaYYbvoi nuoc
XYYgYYXhvon
XYZaagbZvong
XjXZaYbZvot
dbYZZbaZvouc*
dXZaabaavoucher
hagYZUYXvs
hYZbbYXavs ban
ceWZZWbdvu
hWcYYcbVvua
jZYbaXXZvua tra
WdXaaecYvung
WeYaaYfYvuon
dYZbaZcYvuon*
eYZbaZcYvuong
bZZaaacZvuông
YbZfYZaZvàng
ZdYfcZWYvào
fYZaaYdYvá
ekVZZdTXvé
YZaaacYdvì
VbcbeacWvô
ZZYaadZavùng
bZeaaYbXvăn
YdZaaZcZvườn
YXibZYbZvẽ
bUWZZbhevề
ZYYabYhZvệ
eZZaaZZavỉ
eZZaaZYavịt
beYYbaYZvới
gYXaZdXavợ
bcYaaZXcvụ
fYbZZcZXvừa
ejVYXZbWw
WjYaZXcYw the
XYZaaZmWwage
YZZaaZjXwage $
WYYaaYoWwage*
WXYaaYoWwages
YYZaaZkXwages $
YZZZaZgZwages .
ZZaaaZfYwages in
YXZaaZhawalk
cXYaaYhYwalk*
YXZbaZhZwalked
dYZaaZdZwalking
cbeZXWdYwant*
bXfaYXeYwanted
bYaaaZdZware*
bYZaaZdZwarehouse
faVXXcccwas
eYZaaeZXwas #
gcYaZWbXwas $
YdaaacYawas a
fYZaYYeYwash
fWZaZXhYwash*
YYZaZYjZwashed
iYaaaZXZwashing
gYaaaZXZwashing machine
WeXZeeZYwatc*
hcXZZXbXwate*
gdYaaYZXwater
ceZaaZXYwater $
fZaaaaYYwater bill
cXZaaZeYways
XcZaXhaZwe
ZUWYfeiXwedd*
ZUWYfehWwedding
YYYaYgaawedding $
ZaaaaYeZwedding balance
YZaaaXfawedding dress
aaYbZgXawedding envelope
hTWagVhWweek
XZaaaagYweek #
dXZbZXgYweek $
hVYaeWdXweek .
XecVcTceweek*
UfdXWWedweekend
VceYXXcdweekend $
cXXafZdXweekly
ZccYXXddweeks
acdZZZcWweeks $
aeWfXVjVwent
XXZZZZkZwent $
YdYZaYfZwent on
ZeYeYXcYwent to
aeZaZYdYwere
XXYYYfjYwest*
fXYaZZeZwet
WfYaaZfYwhee*
YYZaaYdewhil*
XYZaaYdfwhile
ZYZbZgYawhip
ZYZbZfYawhip @weather and sport results
ZYZbZgYawhip round
dbhZZXVZwhit*
ebhZZXWYwhite
XXZaZfdawho
eXZaZXgYwhol*
dXZaZXgYwhole
fdYaaYXYwi
feeYWaVYwife
XeYaZadZwife*
YfYaZacZwifes
jXZabZXYwifi
fZaaaZYZwifi $
beYaaYbYwin
ceZaaZYZwin $
XgXZYebYwine
YgZaaZYawine $
fXXZfXXdwint*
fXXZfXXewinter
iXYbaYYZwipe*
iXYbaYZZwipes
gYZaaZZawipes $
dgZWUafYwith
XXXaZgdcwith $
bfZaaZYZwith @friends and flatmates
fZZaaZXawith anna
fXYbaXeZwith my
dfXZYXdXwith the
cXYaZZiYwk
eZZZZYcawk .
YZeaaaaZwks
YdZZZXgYwon
aXaaaZgZwon $
jYZaaZXYwool*
YXZbaZhZword*
YYZaaZgZwords
ZZaaaaeZwords at
jdXaaXZWwork
bdYaaZZZwork $
WWgZgWeXwork*
ZYiaZYYZworkbook
YYcaYYgZworkshop
YcYYYgbYwort*
YcYYYgcYworth
bfaaZYXaworth it
YfYZZYbbwow
YYZaaYgawrea*
XgaZaZYawris*
fdXWWYgZx
febYYUgVx #
YeUYXbgcx $
jWZabaWZx quang
fdbXXbbWxa
fYYZYfZYxa $
ggVXYWgWxam
mXXZZYYZxam $
pVXaaXYYxang
fZaaaZXZxang #
lWYaaXaYxang $
dZaaaaYaxang day
hXaaaZXZxang di
fZZaZZcXxang xe
iWXZZdZYxanh
hYYaZdWZxanh $
VWXZhgdWxay
YYZahdYYxay nha
hXaWdWabxe
aeXZZXaexe #
ecXZVWdexe $
kWZaaZXYxe buyt
YZYaaZiZxe cu
adXZdfWXxe dap
ccYZfYYYxe may
fWZaaYcZxe om
gaYaYZVexe thang
UoXaaVbYxem
YgZaaZYZxem kich
XiZaaaXaxem phim
iXZaaYXaxeo
gYZaaZYaxeo $
fYZbaYYaxeo tom
fYfZZWaXxep
dZYaaZcZxet
dZYaaZcZxet nghiem
VZXZehbYxi
ZZZaaVjZxi $
ZZZaaeZaxi chau
ZZZaadZaxi cho
jZYbaYXYxich
YWfZZjVYxin
YYYbaiXaxin $
gXdaaYXaxiu
YYaaZafZxmas
kWgZZXWYxoa
mXYZZYXZxoa xam
fXZaaZYaxoai
mVXZZXdYxoi
eXYZZYhYxoi $
fYaaaaXaxoi mo
gYZaaZYaxoi xeo
cVYaZdeYxom
YXXaaXnXxong
YZZbaYhYxong #
gXdZZYYZxoá
YYZbaZgaxuat
eYZbaYdYxuon*
eYZbaYdYxuong
cZZaaZdZxuye*
cZZaZZdZxuyen
fZZaaZXZxá
XYZaeeaYxây
YZYZZcfaxã
cZaaaZZaxèo
aaaaaabaxét
ZYZaacdZxì
gZZaaZYZxích
dZaaaZZaxíu
dYaaZcaZxóm
fXZaZYcZxôi
deXZZXdYxăm
jXYaaYZZxăng
dZZaaaYaxương
caaaaaZaxối
gYWZZfbXy
iZYaaZXZy te
fbYZXYXeyear
fYZaaaZZyear $
cdZZXYYeyear .
ZdeZZeWYyear*
aYeaZeXZyears
aeYaZXfXyen
lbXYYWbXyeu
ieYZYXXYyeu .
YXZbaZiYyoga
cYZaaZdZyogu*
ddYZYeXXyou
dgZaZYXZyoun*
XXabbZjXyout*
XWabbZjXyoutube
ZYaabagXyoutube tra
bcZbaYdYyên
iXZZZXbZyếu
YYZaaYgazip
XjYbZZXZzoo
YZdZZadZán
bcYZaYeYáo
cZaaaaaaâm
aYcaaYcaô
dYZaaZbaôm
ZWaaYeeZông
ZYaaaaeYúc
eYYZZdbYăn
ZdZaaaYađ
dZaaaaZađa
eYcZaZXađau
XXYbbYjZđc
edZXXcZZđi
cYaaaZcYđiều
eZZaaZYađiểm
fXXaZXbdđiện
gZZbaYXađong
faZaaZYZđà
cbYZYccYđài
XeaaaZbZđàn
YhYZZYcZđá
WWYacdeađám
bcYaZXdađánh
aaaaZaZcđáo
aYZaaZeZđã
cgXaaXcWđêm
YZZaahYZđình
YaYcZbeYđó
dYeYXZYdđóng
ZYabbZeZđôi
dYZaaabZđông
WcZaaZbdđúng
XeeaaZXZđăng
ZZZaaZfZđơn
fWaaZYacđưa
hYZbaYXađường
XWXaaWjeđược
aYaZfaaZđại
cYZaceYZđạp
YfZbaXbZđảo
XYZYgccYđất
ZdcdYWbYđầu
dYZaZeXZđầy
gYYZaZXdđậu
dZaaaaYađắt
XYcZZdbdđặt
dXeaaZXZđề
XbdYgXXcđể
daZaaZZZđịnh
ZebaaYZZđồ
abdYYccWđồng
jXZZaZZYđổ
ddZZYcYYđổi
geYZaYWZđộ
YZZbZeaađội
YYZaaZafđộng
XYdaZZebđợt
YYaaaacdđủ
beaZYcbVđứa
YYZaZfbZđức
dYdZZZYađừng
ZZYaaeZaấp
bdZaaYZZốc
aYZaafXaốm
aaeYfXWZống
cZZaaYeZổ
ceXZZcaXở
YYZaagYaủng
cZaaaaZaức
aZYaaYgZứng`
