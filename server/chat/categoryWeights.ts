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
export const CATEGORY_WEIGHTS = `bbaaYXda#
cebWWcaa# #
gbeZUUac# $
adZZcXZa# .
WjYaZfVY# @alcohol and going out
gfUZYTZf# @asking
ecXaZYca# @baby things
bYZabafX# @bills phone and internet
YcbWXcbd# @buying
YXZaaahY# @car fuel and parts
eUWYZWig# @clothes and shoes
ccYaZYbZ# @correcting
VVbdZegX# @cosmetics and hair
ZWZZYYhe# @deleting
agYZZYbY# @drinks
ZdZYWahW# @family
WbfXWfbZ# @feelings and greetings
XXdaaXiY# @friends and flatmates
blXZaYXY# @games music and films
XYYaaZia# @gifts and occasions
XaaVZdbf# @giving money
dSfYYWee# @groceries
ddcYXabW# @health and units
bVXdaXiX# @hobbies and garden
bYYZYbgY# @household things
ZWgZZYbd# @insurance taxes and fees
ZWYZZegZ# @meals and snacks
bWdZZXcc# @medicine and doctors
bTcZZWff# @people and firms that pay
bXdZZZcZ# @pets
cYZaaXeZ# @places
aVXdcXah# @receiving money
WYfbaYeZ# @refunds and paybacks
UXYaYYmd# @rent and housing
XXYlYZZc# @savings and investments
ZWhaZWac# @school and books
WeYaaZfZ# @selling and takings
eZcaaYZY# @shops and brands
XfZZZYda# @sports
cacYbZbX# @times and dates
dWbcdYXb# @tools and materials
XeYZZYhY# @transport
eZVZcdaX# @travel
XVfXfWcd# @wages and income
cZYbcVab# @weather and sport results
YWdaaZgY# @work done for others
YeYZeXdY# a
eWYaaZfX# am
acXZZcYd# and
WYdaaYcc# b
gXZaZZdZ# bags
ZYYaaZfa# bai
YZYaaZiY# ban
cYZaZZda# banh
hYZaaZXa# bat
XeWbaZgY# be
iYYabYXa# bich
YWhbaXeW# bo
fXaaaYbZ# boxes
ZZagZaYZ# btc
fZYaaZYa# bua
aViZZWhW# buoi
WYZabYja# ca
gVWabXjW# cai
hWYZbXeY# can
bfYZZYbY# chai
aXXheYaY# chi
ZdbYWcXd# cho
XYZaaZjZ# chu
dYYabYba# chuc
WXYZZYgh# chuyen
ZZXkaZYX# co
YecZXVhX# con
YZZaaZYh# cong
XZYkaZYa# cp
YZdaaXeZ# cu
ZXYaaZiZ# cuoc
aWhZaXcZ# cuon
dhYZZZWZ# d
ZZaaaaeY# da
WYZZbZkZ# dau
aeYaaZaZ# day
ibWaYZbX# days
YZZbaZea# dc
ajXaZXdW# dem
kZYdaWYX# do
YYZaaaga# dogs
WYZaaZjY# don
XYYaaXci# dong
ZhWZZcbW# dua
XYZaaZcf# duoc
XbZaZYhZ# each
kYYaaZWZ# eggs
XYYbbZga# em
ZYeaZZeX# fee
YgZaaZXa# film
XeZaZZfY# for
mXYaaXWZ# g
YeZaaaYa# game
ZeaaaaXa# games
iYYaaZYZ# gb
bfXaZYbZ# gio
ZYYaaZga# girls
iWYbbXbZ# goi
YZYbaagY# got
dbcYYVca# h
YZYaaafa# heads
hYYaaVfY# hop
ZYgbaZYa# hour
XWYaaZlZ# hours
YZaaZagZ# houses
dXeaZYdX# hr
VceZYYiX# hrs
hYYaYYbZ# in
beXZafWa# inch
fZWZdaaX# k
hcVXZcZY# kg
WXZbbZbg# khach
adXaYbcZ# kids
afXaadWZ# km
hUVYZfeX# ky
iYYaaZXZ# l
bYZaaXbe# la
dZZaaZYa# lang
eXZaaZcZ# lb
ZadaaZYa# lessons
gWWZZecX# lit
dXYaaZfZ# litres
ddYZZYcY# lo
iYYabYXa# loc
gfWbZYWZ# lon
YYYbaahZ# lop
edZaaZXZ# luot
eUYaaafZ# ly
hXaYZYeX# m
XXabaZfa# may
feYbZXVa# me
hXYbbZXa# mieng
cYZaaZcZ# miles
cXaaaZdZ# min
dZZaaZaa# minh
gZgaZYYV# moi
aWeYZbac# months
YfZaaaYa# movie
hZZaaYZY# mui
ZfZaaaYZ# n
YfYcZYVe# nam
ZZcaaZca# nd
ceYaaZZY# ng
cZbYXceY# ngay
ZeUYZadc# nguoi
WZZbaYiZ# nha
VaZaaZcg# nhan
ZZYaZZbf# nights
dYdaaZXb# nop
fYZaeZXY# now
fXZaaYdY# o
acadbZVa# of
fdYaZXXa# ong
hYYaaaYZ# pack
XYeaaZdZ# pages
WYZbaZee# paid
XeXZZZfZ# people
XVceYfcY# phan
bZaaaZWf# phong
YgZaaZXa# pints
gYZZZZcY# pounds
adXaaXeZ# qua
XfZaZZdZ# quid
XYhabYYa# quyen
YYZaaZhY# rooms
ZXYaaYjZ# s
XfZaaabX# sao
YfabaZZZ# seats
YZZaaafa# sessions
YYaeZaYd# shares
eYYaaZba# shirts
YiZbbZWZ# show
cZZaaZWe# so
eadaaYYY# st
bYXaZYgZ# suat
YZZaaagZ# ta
WYZZbZiZ# tan
YZYbaddY# tang
YZeXXfZb# th
fWXedXXb# thang
ZZcaaZYd# the
YZYYfaYd# thu
dXYabfVa# thung
WeZaaYda# tickets
WhUbaYhY# tieng
gdYaZYXZ# times
bVfZYbeX# to
aXYZaZag# tra
WVjZaXfZ# trang
XZYbaaae# trieu
jXYZaZbW# tuan
gZZZZZZZ# units
YiWYZXbd# ve
hYYbbYYa# vi
hZYabYYa# vien
ceeZYZXW# weeks
YYfaaaaZ# wks
YXZaaZgZ# words
bgUXXcad# x
aYeaZeXZ# years
dbaXXadZ$
gfUXXecV$ #
edWYYXhX$ $
ebbWWadZ$ .
dgdZZYUY$ @alcohol and going out
dcbXXddU$ @asking
gXYaaXca$ @baby things
XZaaaYgZ$ @benefits and allowances
jcYYZXcV$ @bills phone and internet
YVaeXeZd$ @buying
edaXWWcd$ @car fuel and parts
ccdYYWeY$ @clothes and shoes
abbYbUdc$ @correcting
fWYaaYda$ @cosmetics and hair
dgXaZXaY$ @deleting
fbYYYXbc$ @drinks
hXYZaYcZ$ @electronics
abdZXacY$ @family
faeXXZcW$ @feelings and greetings
chXZYXdX$ @games music and films
XWXaZjbZ$ @gifts and occasions
heaXbcXT$ @giving money
nbWaZVZY$ @groceries
hhZYaWXW$ @health and units
ZdeZaXcX$ @hobbies and garden
beXdXbcW$ @household things
gXYaaYdZ$ @insurance taxes and fees
WZZaaYcg$ @loans and debts
geWXXbcX$ @meals and snacks
mYXaaYVa$ @medicine and doctors
cYZbaYeY$ @people and firms that pay
bXZaaYfZ$ @people one pays
adYZZgXY$ @places
adbXXVfc$ @receiving money
gZWYYWce$ @refunds and paybacks
bYZaafYZ$ @religion and donations
hYbWUdZd$ @rent and housing
cdYZYXgX$ @repairs and services
bXdeeZXU$ @savings and investments
bbgYWeXX$ @school and books
bcXZYXhY$ @selling and takings
eYZYYZhY$ @shops and brands
YgYaaaYZ$ @subscriptions
ccdYcbcQ$ @times and dates
bdbZYXeW$ @tools and materials
ZhYaZXdX$ @transport
WhXZZXad$ @travel
ZbZbXVeg$ @wages and income
cacaYXdX$ @weather and sport results
decZYWbX$ @wishing and planning
jXYZZXdY$ @work done for others
YebbcZdS$ a
dXZaZYfZ$ after
bXZaaZfZ$ all
XZZaacfZ$ altogether
cbXZYaeY$ an
cccWWYea$ and
fiXYfVXV$ at
bXZaaZhX$ back
YXYaaYlZ$ ban
bchZZYXX$ bang
aZaaaZda$ banh
YeaaaaYa$ bap
fZabaZXZ$ bc
hXZaaZZZ$ because
cYaaaabZ$ before
bZeYdYYY$ bob
gZZaaaXZ$ bread
fYaaaZYa$ bun
YYYaaYia$ buoi
eZaaaZYa$ butter
aYZaZYhZ$ by
iYZbbYWa$ ca
jWZZZZXa$ cafe
dZZaaZaa$ cai
XadaZYae$ came
dbcZaZXZ$ canh
YYYaaeca$ card
XXYZZXje$ cash
XaaaaafZ$ chan
fZZaaaYa$ che
iYXZZYcZ$ chi
feXaZXaZ$ chieu
ZgXYdYcX$ cho
fZabaYYa$ chua
YcXdZWfa$ co
ZYZaaafZ$ com
XeYZZZeZ$ con
eXXZYedX$ dai
fYdYaYZZ$ dau
YaZZhZZZ$ de
YbebZYcY$ deposit
gWYaaYcZ$ di
bfZbaZXY$ dich
jZaaaZVY$ dien
ZdXZZdeX$ do
gZcbaYWY$ dong
beYfYYXY$ dont
gWZaZYZd$ dua
adTcVeiU$ each
WZZYYZkZ$ etsy
iYYZZZYZ$ even
XYYZfcaZ$ every
hYZaaZZZ$ expense
YYZaaZhZ$ extra
eaaVXbbc$ for
UdWeXbiX$ from
fYaaaaXa$ ga
eZaaaaYa$ gas
YhYZZYcZ$ gone
eZaaaZYa$ gung
cfYaZZYZ$ hai
eeXaaZVZ$ hanh
bYaaZYea$ hat
eYYZZXfY$ he
eZaaaaYa$ hoi
YZZaagZZ$ home
YZaaaZfZ$ houses
bfYZZfWX$ i
TYReffea$ in
YZZabZXg$ interest
dZaaaaZZ$ internet
XWXkiXXY$ into
XZZaaZiY$ invoice
XZaaaZfZ$ khach
aZZaaYfZ$ khoi
YZZbdZcY$ ky
dXYbaYea$ lol
dYZaadYa$ luc
hXZZZYca$ lunch
YZaaaagY$ luong
aXgaZXba$ ma
iYZbbZXY$ me
ceXaZYcY$ moi
dXbZafXY$ month
ZddYXXgX$ mot
daacaYYa$ mua
gYZaaZXa$ muc
fXaaZdXY$ my
bdZaaYbZ$ n
ZYaaaagY$ net
ZYZaaYga$ ngay
dgXaaXZX$ nguoi
iXZaaZXa$ nhe
bXZaZYce$ no
ecaaaZXY$ now
eeZaaZVZ$ nuoc
YYdeZYbZ$ of
gmYTXhWR$ of 1 digits
kZYYZYZa$ of 10 digits
dfaUYbdV$ of 2 digits
aVbcbZfY$ of 3 digits
cTabZaga$ of 4 digits
lfbWXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXfd$ of 7 digits
XRafcWkZ$ of 8 digits
WXYiYYec$ of 9 digits
kfaUSVbe$ of cents
ageZYUfV$ on
eeZaYdWX$ out
gYcbaZYW$ paid
dXYaaYfY$ phi
aeYZZaVe$ phong
XaaaaafY$ phu
XeYbaXfY$ plus
YeaaaaZa$ popcorn
fYaaaaXa$ q
eeZaaZWa$ quay
dYaaaaYa$ rac
iYZaaYWa$ rau
YYZaaaiX$ received
fYZaZYXd$ rent
fYYaaYdX$ roi
dYYaZYeZ$ sat
aXfaZdXZ$ second
eYaaaZaZ$ so
dYYaaYeY$ sua
bddaaZWZ$ t
YadaaZaa$ tang
ZfdYeXaV$ thang
heWXhUaW$ the
cZZaaZca$ them
eYZaaZcZ$ they
edWXXceX$ this
fYZaaZYa$ thit
geYZZYZY$ thoi
eZdaaXWa$ thuoc
YaaaaZfZ$ thuong
decWTbbb$ tien
YeaaaZbY$ tip
XYZZaZkY$ tips
efTVgiWT$ to
fZaaaaXa$ toan
XZYaYalY$ today
eZYaaZbZ$ toi
ecYaaXaZ$ total
XYZZiYXf$ towards
cWaaaadZ$ tra
YaaaaZeZ$ tru
dYZaaZaa$ trung
WceZYXbc$ two
fZZaaaYa$ used
bfZaaZWa$ va
XbYgeYaW$ vao
dXYaaYhX$ ve
WXdYZeda$ vo
haWZYaYd$ voi
dYaaaaZa$ water
WeZaZZeZ$ with
YaYYZgcY$ worth
dcXZYXhY$ x
gWZaZZbZ$ xang
iYZZZZXa$ xoi
YcaaadYZ?
YbaaadZZ? ?
ToYVabcW@alcohol and going out
WgWaZXgZ@alcohol and going out #
ZlZXeTcV@alcohol and going out $
cdZaZYaZ@alcohol and going out .
YhYaaXaa@alcohol and going out @asking
XgabaZYa@alcohol and going out @correcting
YdZaZfXa@alcohol and going out @games music and films
WgYaZYeZ@alcohol and going out @times and dates
ZiZZZYYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadXZ@alcohol and going out for
XiZaaZXZ@alcohol and going out voi
ZeaaaZXa@alcohol and going out w
bcaYUbcc@asking
dVaYYbdd@asking #
bbXYWZfd@asking $
edVYYceW@asking .
acWYYbdb@asking @asking
aXcYZddY@asking @buying
gZeZZWZX@asking @correcting
ceaaaYXa@asking @deleting
ZdYaadZY@asking @family
XZZaabgY@asking @feelings and greetings
iXZbbYXa@asking @friends and flatmates
agZbbYVa@asking @games music and films
ZXabaYha@asking @gifts and occasions
dZacXfTc@asking @giving money
acWdZXZd@asking @health and units
XYgZaYfX@asking @insurance taxes and fees
hYZabZWa@asking @meals and snacks
ZYYbaYbf@asking @people one pays
ZdZaacbX@asking @receiving money
YeaXZaYf@asking @savings and investments
WXiaaYdY@asking @school and books
fXWaZddY@asking @times and dates
ZVdZZeWe@asking @wages and income
ZeYaaYbZ@asking @weather and sport results
icZZaXWZ@asking @wishing and planning
fdYaaXYZ@asking @work done for others
adWeXbbY@asking a
afaaaaWa@asking but
XYhbaWcZ@asking for
ecXaaYXa@asking free
YYZabagZ@asking from
cdYZaYdY@asking in
eeYaaXYY@asking my
ZYaaZgYa@asking put
WfZaZXfZ@asking the
cdZaZdWZ@asking you
facWagYU@baby things
ggXZZaVZ@baby things #
iaZXcdUW@baby things $
eXfZYcVa@baby things .
gYZaaYYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
YZfbZYaa@baby things na
gYZabYXa@baby things size
VWVdWhfc@benefits and allowances
XZZZadgX@benefits and allowances $
bbZfYYXa@benefits and allowances .
mWWaXYac@bills phone and internet
iXYaaZdW@bills phone and internet #
lVacXVZa@bills phone and internet $
hXZZZeWY@bills phone and internet .
jZZaaZXX@bills phone and internet @bills phone and internet
eZaaaaYZ@bills phone and internet @car fuel and parts
XeXYYWdg@bills phone and internet @giving money
hYZaaZXZ@bills phone and internet @health and units
hZYbbaXY@bills phone and internet @rent and housing
iYYbbaYW@bills phone and internet @times and dates
YZZaaZhZ@bills phone and internet @wages and income
gYaaaZXZ@bills phone and internet and
gZabaYXZ@bills phone and internet for
hZYabaXX@bills phone and internet t
bZaaaYdY@bills phone and internet to
faZaZZZZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbdaXaa@buying
eXZnYUdT@buying #
dXcXTdcd@buying $
gZcbcYZU@buying .
gXdZZXbX@buying @asking
dXfZaZYZ@buying @buying
dYZZgZWZ@buying @car fuel and parts
VgdZaYbY@buying @clothes and shoes
jXWWagWa@buying @electronics
gVcaZXYd@buying @family
dXXXgfZX@buying @feelings and greetings
ZeVXZaag@buying @giving money
gWXYZfZZ@buying @groceries
XcWYZddd@buying @health and units
XhWZaYfY@buying @insurance taxes and fees
XaZaaZgZ@buying @meals and snacks
iZXZaYYb@buying @medicine and doctors
WdXZaajW@buying @receiving money
gXZYaYdY@buying @repairs and services
XXXlgYXY@buying @savings and investments
ZdjXZWWZ@buying @school and books
XYfZaZdZ@buying @selling and takings
XcWZZZhb@buying @times and dates
VfXYaYee@buying @wages and income
gfWZZYXZ@buying a
cYcaaeXY@buying and
YcdZaZYa@buying cap
iYXYYXYh@buying dat
bWfZYdaX@buying for
YgYZYYad@buying in
hZZaaYXa@buying o
hXYZaZZa@buying of
YZeabYcY@buying on
jZXZaYYa@buying sua
bgWWYWcf@buying the
ZYYagXdZ@buying xe
hXWWaYdd@car fuel and parts
gcVZYWae@car fuel and parts #
hYYWaVdc@car fuel and parts $
feYYfWUa@car fuel and parts .
aZZaaYfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYa@car fuel and parts @car fuel and parts
UbeZXegW@car fuel and parts @giving money
eYZaaYcZ@car fuel and parts @health and units
fYYaaZdY@car fuel and parts @insurance taxes and fees
cZdaaZYZ@car fuel and parts @medicine and doctors
aYZaaZYf@car fuel and parts @rent and housing
gZaaaaXZ@car fuel and parts @repairs and services
iZYaYZVe@car fuel and parts @times and dates
eXYeZaWc@car fuel and parts and
jXabbZWZ@car fuel and parts di
iWYbYdYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
hWZaZYdY@car fuel and parts to
fZaYVddX@clothes and shoes
gZbYYabY@clothes and shoes #
iZaZUdbY@clothes and shoes $
cWZaaYhZ@clothes and shoes .
bXZZabdZ@clothes and shoes @asking
gWYaaYca@clothes and shoes @buying
hYZbbYYZ@clothes and shoes @clothes and shoes
cYYaadbZ@clothes and shoes @family
VXeaafZa@clothes and shoes @giving money
eeZaZZXY@clothes and shoes @rent and housing
aeZaaZZa@clothes and shoes @repairs and services
fXYZaZba@clothes and shoes @selling and takings
WXYZZede@clothes and shoes @times and dates
kXYaaYXa@clothes and shoes and
gVXaYhZY@clothes and shoes for
gYabaYYa@clothes and shoes n
addUZbdX@correcting
ZaWYXcgb@correcting #
YfVZYaiW@correcting $
bWhaZXdY@correcting .
fWcZYeXZ@correcting @buying
iXZbaZXZ@correcting @car fuel and parts
dXZaaZdY@correcting @correcting
bYfbaXaY@correcting @feelings and greetings
YdZaZZda@correcting @games music and films
dcYaZcaX@correcting @giving money
eYdaZYYa@correcting @groceries
dYaaaYba@correcting @household things
hYYaaYVe@correcting @rent and housing
XeZaaZdY@correcting @times and dates
eYZaaYdY@correcting @wages and income
WgYaZYdZ@correcting for
XYeZeeWY@correcting muc
cWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
cfYaZbXZ@correcting the
XeZbZYca@correcting to
gecYUaeS@cosmetics and hair
aXYabYiZ@cosmetics and hair #
kYWcWacW@cosmetics and hair $
gZZaaaYZ@cosmetics and hair @buying
hcYaaZXZ@cosmetics and hair @cosmetics and hair
eWaaZWgZ@cosmetics and hair @giving money
efYaZZXY@cosmetics and hair @rent and housing
fZZaaaYZ@cosmetics and hair @shops and brands
XYeaaZaa@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
WcYaZecZ@cosmetics and hair for
bdaYaZZa@deleting
bdcWWbac@deleting $
bbXaZXbd@deleting .
YYZbafZb@deleting @health and units
YgXadZXZ@deleting @insurance taxes and fees
cXZaadZa@deleting @medicine and doctors
ddZaZYYZ@deleting @transport
XdYaZYfZ@deleting to
hYYaaZYa@deleting xam
ggTVXYfa@drinks
abYaZYfZ@drinks #
ihXZZWYX@drinks $
gdYYYYcX@drinks .
fZaaaaXZ@drinks @bills phone and internet
YYaZaZce@drinks @drinks
XeaYYaYg@drinks @savings and investments
YfaaaZZZ@drinks @times and dates
YYaZaabe@drinks @wages and income
fYaaaaYa@drinks leo
XXaaaadc@drinks on
eceYZabS@electronics
fYeVXebX@electronics #
dfZaVeZV@electronics $
YYZfaYeZ@electronics .
dZZbZYca@electronics @bills phone and internet
YYZaaafZ@electronics @electronics
kYWbYYYb@electronics @giving money
fZZaaaYa@electronics @medicine and doctors
eZYaaaYa@electronics m
eYaZaaYa@electronics top
ZbbWaibU@family
ccTZYgdX@family #
cdUXcjZV@family $
daZXbbcW@family .
ccZZdcWX@family @asking
YXbaZhYa@family @baby things
cXgZZWba@family @buying
bXdbaYba@family @correcting
cZZaaYcZ@family @cosmetics and hair
aaeXbdZW@family @family
bWYaZedZ@family @friends and flatmates
WhXaXiXZ@family @gifts and occasions
aVVZcXmb@family @giving money
ebVaYfYY@family @groceries
bXWaZdea@family @health and units
edbaYYWZ@family @meals and snacks
eVXaZecZ@family @medicine and doctors
cYYaadcX@family @people and firms that pay
YYZaaZea@family @pets
VffaYeVY@family @places
YdcaZdXX@family @receiving money
XYYbZdea@family @religion and donations
YZaaZYbf@family @rent and housing
ZYZZgYcZ@family @savings and investments
WWiaeYYZ@family @school and books
XYZaadda@family @selling and takings
XbeaZcXZ@family @sports
cUhZXgXX@family @times and dates
gXXaZbdX@family @wages and income
ZdXaYWgZ@family @wishing and planning
abZaacYa@family and
aZZaacdZ@family bay
WfaaaXeZ@family chin
ZdeaXXbY@family di
XXdaaYfZ@family dua
YcdaZcWZ@family for
XcYaZddZ@family ha
fXYZXhYZ@family in
YXeaaYeZ@family khoa
YaaaaYea@family lay
fYYaaZbZ@family lien
ZYZaaZea@family moi
UYYbackY@family nam
WZaaaeca@family nhan
YfYaadWa@family on
YZZbZYbe@family sau
fYcYaZaZ@family tu
aaaXXdcb@feelings and greetings
aVcdYcdX@feelings and greetings #
cXYWacae@feelings and greetings $
caYbXYcb@feelings and greetings .
XcWaZefX@feelings and greetings @family
cceYZVWe@feelings and greetings @feelings and greetings
YdYaabaa@feelings and greetings @gifts and occasions
fXXYfXeX@feelings and greetings @times and dates
ZebVXaeZ@friends and flatmates
aXYbbZgY@friends and flatmates #
bibXUbYa@friends and flatmates $
eWZaYcdZ@friends and flatmates .
XddaaZZY@friends and flatmates @family
ZeYbYgWZ@friends and flatmates @gifts and occasions
YYZbaXfd@friends and flatmates @giving money
fXZbaXeX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YbaaZYeY@friends and flatmates at
VpZWWZcY@games music and films
XjcYZWdW@games music and films #
XqVYZVdX@games music and films $
cfcXXWeW@games music and films .
YcabaXdZ@games music and films @asking
bfXZZYcZ@games music and films @buying
YkXaaZZZ@games music and films @games music and films
XfXaaWfa@games music and films @gifts and occasions
ccYaaZaZ@games music and films @giving money
XcdaaZbY@games music and films @receiving money
daZaZYeY@games music and films @rent and housing
YVhaZXfZ@games music and films @school and books
XfZaaaaZ@games music and films @selling and takings
ZgZaaZYZ@games music and films @subscriptions
WddZZeZX@games music and films @times and dates
WiZaacVa@games music and films @transport
XdeaZZZZ@games music and films @weather and sport results
YgaaaZXZ@games music and films at
aeaaaZWa@games music and films but
XfZbaZYa@games music and films with
WaYWcmdT@gifts and occasions
XebZYeaX@gifts and occasions #
ZacVaidT@gifts and occasions $
abWXdebX@gifts and occasions .
YcYafWca@gifts and occasions @alcohol and going out
XeYaZccY@gifts and occasions @asking
eZZaaXcZ@gifts and occasions @bills phone and internet
ZYaaadcZ@gifts and occasions @buying
XXYaZggZ@gifts and occasions @clothes and shoes
YcaaZfXZ@gifts and occasions @correcting
WXYbZmWa@gifts and occasions @family
YWZaagcZ@gifts and occasions @friends and flatmates
VcWaXkdZ@gifts and occasions @gifts and occasions
fVYZZfbZ@gifts and occasions @giving money
ZbXZZWlY@gifts and occasions @health and units
XXZaffYZ@gifts and occasions @household things
WefZYeWY@gifts and occasions @meals and snacks
XYcbagXZ@gifts and occasions @receiving money
ZZZbZhWa@gifts and occasions @school and books
YYZaaXha@gifts and occasions @selling and takings
ZcbZXdcW@gifts and occasions @times and dates
YYabZXiY@gifts and occasions @wages and income
ZZaaaYfa@gifts and occasions @work done for others
bcZaaaZa@gifts and occasions and
YYZbaXga@gifts and occasions at
cWYbYkXY@gifts and occasions for
fYaZaZYa@gifts and occasions top
ZZYYZecb@giving money
eYXXbZbe@giving money #
VabdVafb@giving money $
ecZUbhXX@giving money .
VbbXXecd@giving money @asking
aWcZdacY@giving money @baby things
fZWaaYXf@giving money @bills phone and internet
dXXYfWfY@giving money @buying
fYYaaYXe@giving money @car fuel and parts
YcfZYdZW@giving money @clothes and shoes
YXYbahbY@giving money @correcting
dfXZYdXY@giving money @deleting
hZYbbYYZ@giving money @drinks
aYcXahaX@giving money @family
bXWZZeae@giving money @feelings and greetings
ggVaYbYW@giving money @friends and flatmates
YfZaaXba@giving money @games music and films
bXZaaccZ@giving money @gifts and occasions
XacWbcab@giving money @giving money
eXZZaeaY@giving money @groceries
VWXaZhec@giving money @health and units
ZaaaaadZ@giving money @hobbies and garden
gYYaaZZZ@giving money @insurance taxes and fees
cZYbeYYZ@giving money @loans and debts
ZXaaaddY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
bXdaaXhV@giving money @people and firms that pay
eZXaafXZ@giving money @people one pays
aWYabiaY@giving money @places
cWdaZebW@giving money @receiving money
hXXaZgZU@giving money @rent and housing
bYZZaZcd@giving money @repairs and services
ZXeZYgaX@giving money @school and books
WdZWadZe@giving money @times and dates
XZZZfYeY@giving money @wages and income
ZcaaZdcW@giving money @weather and sport results
aXYaadfY@giving money @wishing and planning
cYcZeYUd@giving money @work done for others
XXXaZhad@giving money a
eXZbaaZa@giving money bang
WfeZZXdY@giving money cai
ZXcZagcW@giving money co
XYabbZgY@giving money cong
XWYaZhZe@giving money di
VeYbabhU@giving money for
ZZabaaeY@giving money from
iYYYXWiY@giving money gui
aXWZZedc@giving money her
cXZaZYhY@giving money in
eXYaZfXY@giving money it
WZibbZYZ@giving money lop
ZSWYXdhi@giving money me
cXYZYfcY@giving money my
gYaafYWY@giving money na
hYYaaXdX@giving money nam
YZaaaZeZ@giving money not
cYYbaYfY@giving money on
YZaZZZbf@giving money out
dbdZYbWY@giving money qua
XZWZegWd@giving money quy
ZYYbaYag@giving money roi
cYaaadaY@giving money thang
bcVYYgbZ@giving money the
XaaaZYce@giving money their
eZXaaZbZ@giving money them
cXZaZaca@giving money tho
hWeZYbYY@giving money to
jYbZZaXY@giving money tom
fYYaaYbZ@giving money truoc
dabfaaXV@giving money vao
bYadbbYY@giving money vo
hZcWYYdX@groceries
fYZZYebX@groceries #
kXbXbXbY@groceries $
idcYXTcW@groceries .
fYYbaYaZ@groceries @asking
bYZaZXbf@groceries @buying
ZYXaZedZ@groceries @car fuel and parts
cYbZdcYY@groceries @family
cYZaaXea@groceries @gifts and occasions
fcbZZXZY@groceries @giving money
kdWaZXXX@groceries @groceries
dXYaaccZ@groceries @health and units
fXZbaXab@groceries @household things
bgZaaYWa@groceries @meals and snacks
hYZbbZWa@groceries @places
cXdaaYcX@groceries @receiving money
eYZaaZaZ@groceries @shops and brands
aeYbaaYa@groceries @sports
dWcbaYeX@groceries @times and dates
dXcaaZdY@groceries @tools and materials
eecZZYXY@groceries @weather and sport results
eWZaaZdZ@groceries and
dXZaZYfZ@groceries at
cWYaZecZ@groceries for
eZZaaaYa@groceries hai
bZZaaZdZ@groceries kho
gXYaaZaZ@groceries n
eZaaaZXa@groceries nua
cZZaaXgY@groceries rung
eXYbaZbZ@groceries so
eXZbaYba@groceries ta
cdYaZYbY@groceries voi
cdaYWbdY@health and units
dZgWcRbc@health and units #
fbdZWacV@health and units $
deUWXZce@health and units .
bYYZadeW@health and units @asking
gYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
hXZbbYXa@health and units @drinks
ZaWZafdY@health and units @family
XhZZaZaZ@health and units @games music and films
YUWfYefb@health and units @giving money
fVWZaddZ@health and units @groceries
fYcaaZXa@health and units @meals and snacks
jXYaaXZa@health and units @medicine and doctors
aYYaaecY@health and units @people and firms that pay
YWYaaYgd@health and units @receiving money
YZZbZgYa@health and units @religion and donations
gXZaaeVZ@health and units @school and books
YfZaaZYa@health and units @subscriptions
efXaaXZY@health and units @times and dates
YZaaaZfY@health and units @wages and income
YZZaaZfZ@health and units at
WfYbabaZ@health and units for
YYZaaZhZ@health and units in
cZZaacYa@health and units sua
WZZbbXdf@health and units ta
XXZbbZgZ@health and units x
UgcWUbga@hobbies and garden
XiXbbYbX@hobbies and garden #
aebWXbfU@hobbies and garden $
XdZaaYfY@hobbies and garden .
XeYabZdY@hobbies and garden @buying
ZXcaadaZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YdZaaXZe@hobbies and garden @hobbies and garden
bXZaaYfa@hobbies and garden @household things
XfZaZYYe@hobbies and garden @rent and housing
YYZaaZgZ@hobbies and garden @selling and takings
YcYaaZgY@hobbies and garden @times and dates
YeZaaYcZ@hobbies and garden @work done for others
XbYaafcY@hobbies and garden and
YdZZaYfY@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
ZXabaZgZ@hobbies and garden on
dbXWbddX@household things
fZWYYbcb@household things #
gcRVefaX@household things $
eVYYebfV@household things .
YdZaaYeY@household things @asking
hYZaaYXa@household things @buying
gXaaaZYa@household things @cosmetics and hair
ecYaZVdY@household things @giving money
YdaaaZbZ@household things @household things
eXZaacYa@household things @meals and snacks
WYZaadfZ@household things @people and firms that pay
YYZdaacZ@household things @receiving money
XdfbZXYa@household things @rent and housing
YZaaaYea@household things @selling and takings
YXaaaafZ@household things @times and dates
fXZaaYcZ@household things and
eeZaYXaY@household things at
aUWZefeW@household things for
hYaaaZXa@household things machine
dbeXUZbb@insurance taxes and fees
dbgaWVYb@insurance taxes and fees $
bdXYYdfV@insurance taxes and fees .
eYZabaaY@insurance taxes and fees @asking
XYaaaecZ@insurance taxes and fees @buying
XYbaaYbf@insurance taxes and fees @giving money
cXYYZZhZ@insurance taxes and fees @insurance taxes and fees
YYcZaZXh@insurance taxes and fees @loans and debts
bdXaaZeW@insurance taxes and fees @receiving money
WXYZaZgf@insurance taxes and fees @refunds and paybacks
WbbaaYdb@insurance taxes and fees @times and dates
jYXaaZXa@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
eVcZYeaX@insurance taxes and fees for
XXXZadce@insurance taxes and fees from
iZXaaZXZ@insurance taxes and fees y
eWaUYaah@loans and debts
bdXaaZeX@loans and debts #
eZcWWVbg@loans and debts $
YYZaZeXf@loans and debts .
WYZbaWhe@loans and debts @family
YaaaaYeZ@loans and debts @groceries
kZZabaZT@loans and debts @insurance taxes and fees
ZZabZeYZ@loans and debts for
kZZaaZVX@loans and debts nam
YaaZZaYf@loans and debts on
hZZaaYYZ@loans and debts tom
jcWXXbcW@meals and snacks
jTZaZXfZ@meals and snacks #
ifTYYWca@meals and snacks $
cSeXWggX@meals and snacks .
mYZabXUZ@meals and snacks @asking
eXZaaYeY@meals and snacks @buying
fYaaaaYa@meals and snacks @drinks
iXZbaYXb@meals and snacks @family
hWdaZbWZ@meals and snacks @giving money
iXZaaYZa@meals and snacks @groceries
cWcaaYdZ@meals and snacks @health and units
ZZaaaZda@meals and snacks @hobbies and garden
eYaaaZZZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
fVYaZcbZ@meals and snacks @meals and snacks
fXZaaYba@meals and snacks @places
dWZaaYfY@meals and snacks @receiving money
eaaaaXYa@meals and snacks @religion and donations
dZaaaZYa@meals and snacks @rent and housing
eaZbaYYa@meals and snacks @school and books
aZaaaYeZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
bYeaaYbY@meals and snacks @wages and income
bcYZZeaY@meals and snacks and
jcZaZXVY@meals and snacks at
fZZaaZYa@meals and snacks ca
eZaaaZYa@meals and snacks can
iYZbaZWZ@meals and snacks cong
fYZaaaYa@meals and snacks da
efYaZaUZ@meals and snacks for
eYaaaZZa@meals and snacks go
eXaaZYcZ@meals and snacks in
eZaaaZYa@meals and snacks long
XgaaaZYa@meals and snacks n
fYaaaZYa@meals and snacks nam
hXZbaYXa@meals and snacks o
edZaaZVZ@meals and snacks on
eYZaaZZa@meals and snacks sa
gYaaaZXZ@meals and snacks tai
eZaaaaYa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cfZZZcVZ@meals and snacks voi
gYZaaZXa@meals and snacks with
fZaaaZXa@meals and snacks xoi
mYYXXcaW@medicine and doctors
iVgZZVeW@medicine and doctors #
mbXXXbaV@medicine and doctors $
fYYZZeXZ@medicine and doctors .
hYabbYXZ@medicine and doctors @asking
dZZaaYba@medicine and doctors @family
gWWaYbbb@medicine and doctors @giving money
eZYaaaZa@medicine and doctors @groceries
fZZaaZXa@medicine and doctors @health and units
idYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZdZ@medicine and doctors @times and dates
gZYaaYXd@medicine and doctors @wages and income
hXZaaZYa@medicine and doctors and
fZZaaZZa@medicine and doctors c
hXYaZXbZ@medicine and doctors for
YZaaaYhY@medicine and doctors from
faYaaZYa@medicine and doctors khop
gXZaaZYa@medicine and doctors n
faZaaZXa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
fZZaaZXa@medicine and doctors o
iYXZacXa@medicine and doctors tim
WYUXXbii@people and firms that pay
aeYaaZeV@people and firms that pay #
eZZVVdea@people and firms that pay $
YZZZaZiX@people and firms that pay .
VcYaaYiZ@people and firms that pay @asking
YYaaaZbe@people and firms that pay @buying
YYYaaefX@people and firms that pay @family
ZaYaaZdZ@people and firms that pay @feelings and greetings
YXZbZhaZ@people and firms that pay @gifts and occasions
TVYaaWji@people and firms that pay @giving money
XYYbadeZ@people and firms that pay @health and units
VeZaaYfZ@people and firms that pay @meals and snacks
YXZaaacd@people and firms that pay @people and firms that pay
XXZaaXfe@people and firms that pay @places
YZZaaZiX@people and firms that pay @receiving money
YXZaaabe@people and firms that pay @refunds and paybacks
YZZbaYZg@people and firms that pay @rent and housing
ZWYaZYdh@people and firms that pay @times and dates
aVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
YgZbbZbX@people and firms that pay cu
YXabaYag@people and firms that pay for
XYZaZaYj@people and firms that pay in
YZaaaYfZ@people and firms that pay lay
fZbWVcbb@people one pays
bYYaaYgY@people one pays #
fabXWfcT@people one pays $
dXZaZebY@people one pays .
fYYbaXdX@people one pays @asking
gZZbaZZY@people one pays @car fuel and parts
VdZaaXhY@people one pays @giving money
gZYaaYbY@people one pays @wages and income
cYYbaYfZ@people one pays ca
fZabaZYa@people one pays for
eeXVVbfY@pets
cWYbaYhZ@pets #
eeWYXaeX@pets $
YdZaZYda@pets @alcohol and going out
XeZaaZcZ@pets @asking
cXZaaeYa@pets @meals and snacks
WXZaadhZ@pets @pets
XeZbaZcZ@pets @times and dates
adZYWbac@places
ciVZZTeb@places #
bbdZUbca@places $
agbbWdWW@places .
XeZaaYeZ@places @alcohol and going out
acYZZbWe@places @asking
eYdaaXbZ@places @buying
lXYbbXVa@places @clothes and shoes
eXYbaYda@places @family
WaWZYfZh@places @giving money
XbXaZbgY@places @health and units
fYZaadWZ@places @household things
aXgaaeVY@places @insurance taxes and fees
adZaZcYZ@places @loans and debts
gXXbaYaa@places @meals and snacks
WWZaafgY@places @places
XZZbbZhY@places @receiving money
VdXZXebe@places @rent and housing
XYabaahY@places @school and books
aYYZfYad@places @times and dates
XfhbZYWY@places @travel
XXYaaYef@places @wages and income
YZcaaYcZ@places @work done for others
fdZaaYWZ@places and
ZYZaeZcZ@places in
XcZaaXgY@places on
bZZaZgXZ@places to
aZYXXYff@receiving money
ebbYXZba@receiving money #
XVZaZVkf@receiving money $
ZfYaZZdX@receiving money .
fZabaZXY@receiving money @bills phone and internet
dZabaYcX@receiving money @car fuel and parts
XYZbagbZ@receiving money @family
fZYaZVgY@receiving money @gifts and occasions
YXYaZUkd@receiving money @giving money
ZYZaaedY@receiving money @health and units
iZZabaWW@receiving money @insurance taxes and fees
hYaaaZWZ@receiving money @meals and snacks
XZXbaaag@receiving money @people and firms that pay
XYaaaZbe@receiving money @rent and housing
iYZaaZaX@receiving money @repairs and services
YaWbaagZ@receiving money @school and books
WbYaZcXh@receiving money @times and dates
VYZaaYjb@receiving money @wages and income
XZZbaZgZ@receiving money @work done for others
dbZaZeWZ@receiving money a
XYZaaaiX@receiving money chia
XYZbbeeX@receiving money cong
XZabaaYg@receiving money du
gaaaaaWY@receiving money hang
XdXZZXee@receiving money in
cbYaaXbc@receiving money me
YZZaaedY@receiving money money
cZaaaYeY@receiving money my
deaaaZVZ@receiving money one
YYaabaWi@receiving money phong
YYabbZgZ@receiving money roi
bcZaaYWd@receiving money the
ZZZaaZgY@receiving money through
VcdaYYaf@receiving money to
faaWWWgc@refunds and paybacks
ZYZbaZfY@refunds and paybacks #
dZdXXVec@refunds and paybacks $
dZaYYWdd@refunds and paybacks .
XYYZaZjZ@refunds and paybacks @buying
adZaaXcZ@refunds and paybacks for
WXXXXrcX@religion and donations
XXdZakWZ@religion and donations #
aUaYYoaX@religion and donations $
ZXYaZiZZ@religion and donations .
bZZaadZZ@religion and donations @buying
YZabaagW@religion and donations @giving money
WXYaZmZZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
aWYZZaed@religion and donations @times and dates
YZaaafYa@religion and donations and
YYabagXa@religion and donations guy
ZZZaafYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUbYaf@rent and housing
dZaXWcZd@rent and housing #
icYVZZbY@rent and housing $
hbUWeZZZ@rent and housing .
cXZaaYZe@rent and housing @asking
YcZaaXfY@rent and housing @family
bYZaZXce@rent and housing @giving money
YYYaaYcf@rent and housing @health and units
dZZaaYdY@rent and housing @hobbies and garden
iXXaaZeW@rent and housing @insurance taxes and fees
gWZZZYac@rent and housing @places
aYcaZYUi@rent and housing @receiving money
ZVXZgXbg@rent and housing @rent and housing
hZbYZaYX@rent and housing @savings and investments
iXbaYYVd@rent and housing @times and dates
dXcaaZWb@rent and housing @tools and materials
bZZaaYYf@rent and housing @wages and income
eYcaZZYb@rent and housing @weather and sport results
XYabaZhY@rent and housing at
fWYaYWee@rent and housing for
WXZaZYZl@rent and housing from
YYZYfhXY@rent and housing fund
beXZZZcY@rent and housing goes
bWWYeXbh@rent and housing in
WYebadbX@rent and housing moi
XXYZeXah@rent and housing money
eXYaZYZf@rent and housing on
XYabaZah@rent and housing out
fYZaaZWc@rent and housing t
eYZaZgXX@rent and housing to
aeZaZYaZ@rent and housing with
ccVbUXib@repairs and services
gcWYYXac@repairs and services #
fcbeVSbZ@repairs and services $
eaZaYXeZ@repairs and services .
aYZaaZWg@repairs and services @car fuel and parts
VeaaaYfX@repairs and services @giving money
YZZabaeY@repairs and services @household things
YZZaaYbe@repairs and services @rent and housing
bXZaabeY@repairs and services and
YZabaYfa@repairs and services front
YbZaZYgY@repairs and services to
QTWpmVSh@savings and investments
UZchfWUb@savings and investments #
WUTliTYg@savings and investments $
WWXlfWYa@savings and investments .
XZYWhYYh@savings and investments @buying
WWXchbWg@savings and investments @giving money
YaaYZaYh@savings and investments @loans and debts
XXXnaYXb@savings and investments @savings and investments
cZZdcZYY@savings and investments @times and dates
ZZaXYZZj@savings and investments @wages and income
ZaaZfZZZ@savings and investments dai
ZZZYZaZi@savings and investments distribution
ZYaYiYXd@savings and investments for
ZaaYZaYf@savings and investments from
ZYafaaYa@savings and investments of
iZaZaaYX@savings and investments phong
XUnWbabY@school and books
bThZYddW@school and books #
bWmVYcaW@school and books $
VdeWgbTb@school and books .
ZVeYYbdb@school and books @asking
VZfbaYdZ@school and books @baby things
YZeaaYdZ@school and books @buying
XZcaaZeZ@school and books @car fuel and parts
gYcaaYXZ@school and books @clothes and shoes
XYdaaYea@school and books @family
YdcaaZXa@school and books @games music and films
YYbaYiXZ@school and books @gifts and occasions
aWeZeaeU@school and books @giving money
bZZaaXea@school and books @health and units
bYfaaYYa@school and books @hobbies and garden
UVkZZcab@school and books @insurance taxes and fees
fXWbbYda@school and books @meals and snacks
bXcaaXZd@school and books @receiving money
VWkZYeaY@school and books @school and books
dccbZYWa@school and books @sports
eWiZYWbX@school and books @times and dates
cYcaaeWX@school and books @tools and materials
WYWaaYkd@school and books @wages and income
dZebaYYY@school and books @weather and sport results
XZaaaYhZ@school and books @work done for others
dXgaaYXZ@school and books a
ZafZaaXa@school and books chung
WXdZZbag@school and books cu
YdeZaXaa@school and books fair
UchZXfaW@school and books for
YZfaaZYa@school and books ky
XZdaaZfY@school and books lop
YZgaaYZa@school and books luyen
YYjaaZXZ@school and books my
ZZeaaaYa@school and books n
YXhaaYdY@school and books on
ZZfaaZYZ@school and books online
ZZeaaYbZ@school and books toan
ZeXXXYmW@selling and takings
fbdXZWdX@selling and takings #
cdaXXbiT@selling and takings $
bdYYYYfZ@selling and takings .
aZaaaaca@selling and takings @asking
XdZaaZba@selling and takings @clothes and shoes
XdZaaeZZ@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
ZXZaaZgZ@selling and takings @groceries
XZaaaZce@selling and takings @meals and snacks
ZaXaaZgY@selling and takings @receiving money
XXYaaaha@selling and takings @selling and takings
aXZaaZgZ@selling and takings @times and dates
YZaaaafX@selling and takings @wages and income
ZXZaaZfa@selling and takings a
YZYaaZhY@selling and takings cu
dYYaZYfZ@selling and takings for
YYZaaZiZ@selling and takings my
YXaaaZha@selling and takings one
YeaaaZaZ@selling and takings out
bXZaZYgY@selling and takings the
kSVXaYhc@shops and brands
jXZaaZYY@shops and brands #
mXWYXaaa@shops and brands $
eWYXfXfX@shops and brands .
fYaaaZaZ@shops and brands @buying
fZZaaaXZ@shops and brands @groceries
fXZaaZWf@shops and brands @health and units
ZaaaaZXe@shops and brands @places
XYZaZZfd@shops and brands @rent and housing
XaaaaaeY@shops and brands @selling and takings
eZaaaZYZ@shops and brands @shops and brands
cYZaZZdZ@shops and brands @times and dates
eaaaaaYZ@shops and brands phien
VncUbZdS@sports
ajaYXcZW@sports #
WkeWWadV@sports $
XhXYfbWZ@sports .
XgeaZYXZ@sports @giving money
YbZaZZea@sports @household things
YcYaaZeZ@sports @places
ZWeaZZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
XiYaaZXa@sports @sports
YfZaaaZZ@sports @times and dates
XeZaaZcZ@sports @weather and sport results
ZXfaaZbZ@sports @work done for others
gcXaZXaZ@sports for
VkeVVSef@subscriptions
WmcYYXfT@subscriptions $
YXYbaYde@subscriptions @giving money
ZYabbafW@subscriptions @refunds and paybacks
YWZaaZgc@subscriptions @wages and income
bbbXZYdb@times and dates
eaYYYUfd@times and dates #
abbYXVfc@times and dates $
cZaZdYZa@times and dates .
XgcZZYbY@times and dates @alcohol and going out
hcXaZbZV@times and dates @asking
dZYaaaXe@times and dates @bills phone and internet
gdWZZXeX@times and dates @buying
ZfYaaYcY@times and dates @correcting
adYaaZeY@times and dates @deleting
dWXaZfbZ@times and dates @family
adZaaWdY@times and dates @feelings and greetings
WeYaaZfZ@times and dates @games music and films
XWebZdcZ@times and dates @gifts and occasions
ZecWdbXY@times and dates @giving money
fWYadYcZ@times and dates @groceries
WgZaZdbX@times and dates @health and units
ZXYZaZef@times and dates @insurance taxes and fees
hcbaaXUY@times and dates @loans and debts
ceZaaYZY@times and dates @meals and snacks
gXdaaYWZ@times and dates @medicine and doctors
XXZbaZgd@times and dates @people and firms that pay
WceaaYeX@times and dates @places
ZVWacYhe@times and dates @receiving money
XZZbbahX@times and dates @refunds and paybacks
dceZZXVb@times and dates @rent and housing
ZZZZcaZe@times and dates @savings and investments
VViZZceY@times and dates @school and books
UfXZZXee@times and dates @selling and takings
dZZaaZcY@times and dates @shops and brands
WcXaaZiY@times and dates @sports
aZWadZeZ@times and dates @times and dates
gcVZZXeY@times and dates @transport
ddYaZYcY@times and dates @travel
aaVYYhgX@times and dates @wages and income
bcXaaXfX@times and dates @weather and sport results
eZZaZYdZ@times and dates @wishing and planning
cbXaZYfX@times and dates @work done for others
YdaaaYca@times and dates and
WeYaYWfe@times and dates at
YZZaaagY@times and dates chia
YZhZbaYZ@times and dates chung
YYZaaZgZ@times and dates dc
acYaZcVd@times and dates di
YWZbadgZ@times and dates door
acXaYYdc@times and dates for
XhaaYdWZ@times and dates hand
XdcZdXcY@times and dates in
gXaaaaWa@times and dates minh
bXYaaZhY@times and dates moi
WdcccbWY@times and dates muc
XcYZZZhZ@times and dates my
cYZaaYeZ@times and dates ni
dcZaaZXZ@times and dates o
XdYaaZfY@times and dates of
YfabaZZZ@times and dates off
fWZaaZeX@times and dates on
YYZaaZhZ@times and dates rate
YYYeXcad@times and dates roi
dZZaaZcY@times and dates so
dZZaaaZa@times and dates supply
eZZaaYdY@times and dates the
YZaaaaeY@times and dates they
cZZaaZdY@times and dates thu
iZZaZZYZ@times and dates to
gYZbaZYa@times and dates truoc
ZZaaaZeY@times and dates two
bdZaZYcY@times and dates with
XXZaaahZ@times and dates x
babZZbaZ@tools and materials
bdcZYWbb@tools and materials #
cVebbaZX@tools and materials $
bceYcWZX@tools and materials .
dXXaZedX@tools and materials @times and dates
jfVWZabV@transport
jbYZaZWZ@transport #
jeaXWYcV@transport $
dWYZYedY@transport .
fdZaaYWZ@transport @asking
fWZaaeWZ@transport @car fuel and parts
VXaabZia@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
jaZaaZVZ@transport @selling and takings
jUYaZZeX@transport @times and dates
hYZaaZYZ@transport @transport
XiZbZYXa@transport for
gXZbbaXZ@transport ra
fYZaaaZZ@transport so
iYYagXVZ@transport to
ZiaVcYZY@travel
ZkdZXXbU@travel #
ZhgWUTdb@travel $
gaaZcVaZ@travel .
XdYZeYXe@travel @buying
WcYaYgfV@travel @giving money
WaYaZdfZ@travel @health and units
eWZaiYXZ@travel @household things
ZbZaaacZ@travel @insurance taxes and fees
VlXbaYbX@travel @places
XdZbbZcY@travel @receiving money
ZZaaaaXf@travel @refunds and paybacks
XceZYYeX@travel @rent and housing
YbYaZZbe@travel @times and dates
YWabZZcg@travel @wages and income
deYaZZYZ@travel a
jUYbaZYa@travel di
ZiZbaZXY@travel for
hXabaaWa@travel ly
lWYbZaWZ@travel on
acfZdVZX@travel to
YVWYYXjj@wages and income
RXbcYYif@wages and income #
YWYVWZjj@wages and income $
YSdaVdef@wages and income .
XYZaaYee@wages and income @asking
XZaZaZbf@wages and income @bills phone and internet
WZabaZgY@wages and income @buying
edYaaXbW@wages and income @clothes and shoes
cXZaZXgZ@wages and income @correcting
YZaabZZe@wages and income @feelings and greetings
WZZaaYah@wages and income @giving money
eZZaaZbY@wages and income @groceries
XaaaaafZ@wages and income @household things
hYYZaZWd@wages and income @insurance taxes and fees
XZaaaZce@wages and income @people and firms that pay
jZZaaYYY@wages and income @people one pays
dXXZYYef@wages and income @receiving money
hYZaaYWc@wages and income @rent and housing
XYZabadd@wages and income @repairs and services
ZaaYYZce@wages and income @savings and investments
XZcZZdba@wages and income @school and books
XYaaaafZ@wages and income @selling and takings
VZaaaZde@wages and income @shops and brands
WVWYfXjf@wages and income @times and dates
YaZaaaeZ@wages and income @wages and income
XaZZfYfY@wages and income @wishing and planning
WZZagZfX@wages and income @work done for others
YZZaaZgZ@wages and income binh
XaaaaZeZ@wages and income cong
UeYaYXgd@wages and income for
WXZYZYif@wages and income from
YZYaaYgc@wages and income her
YZZaaagY@wages and income hit
XYYZYXlb@wages and income in
fYabaYaZ@wages and income it
XYaaZajY@wages and income jar
nYaZZZTY@wages and income kho
Xaaaaacc@wages and income lai
WYZaaVif@wages and income me
gaaaaaWZ@wages and income nhan
aYXZZYdg@wages and income on
YYaZZZbg@wages and income out
WZZaaaiX@wages and income t
dXYaZbdZ@wages and income the
XZZaaZbf@wages and income thu
XZaaaafZ@wages and income thuc
YZaZaZYg@wages and income tien
YYYaaddZ@wages and income to
hYaaaZXY@wages and income tom
aeaXZaZa@weather and sport results
cdbZYWac@weather and sport results #
bebaZWZZ@weather and sport results $
bfaXYUeb@weather and sport results .
XdXZZgbX@weather and sport results @buying
gYYaaZbY@weather and sport results @clothes and shoes
YXZbadeZ@weather and sport results @family
bdaZZbcV@weather and sport results @giving money
eeYaaYWa@weather and sport results @groceries
YdXaaZgY@weather and sport results @insurance taxes and fees
ZcZaaYba@weather and sport results @meals and snacks
bhYaaYXa@weather and sport results @medicine and doctors
YZfaaYbZ@weather and sport results @school and books
UUdYgbae@weather and sport results @times and dates
aeYaZZZa@weather and sport results @transport
WeXZZbfY@weather and sport results @weather and sport results
dYZaaabY@weather and sport results @work done for others
ZYZbZgYa@weather and sport results for
bbXaZdaZ@wishing and planning
ZWWfZXfd@wishing and planning #
fdbWWcdT@wishing and planning $
eWXYYead@wishing and planning .
dYZaaYcZ@wishing and planning @asking
WYXaZdec@wishing and planning @giving money
bYYaaYiY@wishing and planning @receiving money
eYZbaXdZ@wishing and planning @wishing and planning
bbadcXZX@wishing and planning be
YdZZfZYZ@wishing and planning vao
ZYbXZWlZ@work done for others
UVWbbYqZ@work done for others #
aaXXXZmZ@work done for others $
ecXYYXjV@work done for others .
hXZaaYaZ@work done for others @clothes and shoes
ZXYaaaga@work done for others @games music and films
cZXbaYhW@work done for others @giving money
dYZaaaaa@work done for others @meals and snacks
XYZbbagY@work done for others @people and firms that pay
XYZaaagZ@work done for others @places
cYYZZagY@work done for others @receiving money
WYjaaZbY@work done for others @school and books
ZYYaaaea@work done for others @sports
cWWaZehX@work done for others @times and dates
YgZbaaYZ@work done for others @transport
YZYabaiX@work done for others @wages and income
eZZaaaaY@work done for others @weather and sport results
YXeZZZgY@work done for others @work done for others
ZYYbaYha@work done for others a
XeZbaZcZ@work done for others at
ZaZaaZfY@work done for others done
XXfbYXhZ@work done for others for
YZaaaZda@work done for others ho
ZXaaaaea@work done for others in
YYZaaaiY@work done for others money
XcZaaZeZ@work done for others on
YaZaaZfZ@work done for others t
YXYbaZia@work done for others the
YYfaaaaZ@work done for others x
dfVcaSkT^ #
ebXdfYcR^ $
SnVYXcgW^ @alcohol and going out
ebbXWaiS^ @asking
icVYWfZX^ @baby things
XYZaafbZ^ @benefits and allowances
pVVZZVac^ @bills phone and internet
bdciSbZU^ @buying
oSYYXZac^ @car fuel and parts
lbXXXcaU^ @clothes and shoes
bddXWXdZ^ @correcting
gjcXWScW^ @cosmetics and hair
ZacacbXZ^ @deleting
fdVWWbea^ @drinks
hcfVdSbV^ @electronics
aVdVfdcW^ @family
cdTcWgYa^ @feelings and greetings
TcdYWbdd^ @friends and flatmates
WrbXYTaa^ @games music and films
VZTYbmfW^ @gifts and occasions
eccbajTQ^ @giving money
kaWXXZba^ @groceries
edZcbbZR^ @health and units
SlYVWeeb^ @hobbies and garden
gaUXWceb^ @household things
hfZbWTZb^ @insurance taxes and fees
iUUXXagc^ @loans and debts
oaXZYXYX^ @meals and snacks
sTVaaXaX^ @medicine and doctors
aXRYYajg^ @people and firms that pay
iYVYYaca^ @people one pays
hgWYYUiW^ @pets
dbVWVdcf^ @places
cXWXXZgg^ @receiving money
dbVXYceZ^ @refunds and paybacks
TTVZZtdX^ @religion and donations
oRTYaYZh^ @rent and housing
caVYYVlb^ @repairs and services
SSUomTTl^ @savings and investments
aWmYXabW^ @school and books
ScWaaWsW^ @selling and takings
lUWYYWhb^ @shops and brands
YsdYXTYW^ @sports
XidWWVag^ @subscriptions
bcdYUYdb^ @times and dates
ZZaacbZa^ @tools and materials
oaUZYVab^ @transport
bkVWeVXb^ @travel
YVTZXWkl^ @wages and income
bheVdVeS^ @weather and sport results
gZXZYgZX^ @wishing and planning
XbbYYVmZ^ @work done for others
ZdVfUeeW^ a
hYZaaZZZ^ add
YZaaaZgX^ agency
XdZaZaVh^ airbnb
YYabaZfZ^ airport
hYZaaZXZ^ aldi
nTXaaWbZ^ an
gXXbaWeY^ anh
lWXZbaWa^ ao
hZZaaZXZ^ auto
bXYadadY^ ba
dYZaadYa^ baby
ZYZbaZfa^ babysat
hZZaaYXZ^ bach
bYZaaZZd^ back
UUUaaVte^ ban
rUYbbWTZ^ banh
XYZabaae^ bank
iXWaaXdZ^ bao
YXWbagfZ^ be
eYZaaaZa^ beans
XiYaaZXa^ bia
YgYbbaXa^ bida
YaYaafYa^ bieu
gXZaZYdY^ big
iYYaaYXa^ bim
YiYaaYYZ^ bingo
YcZaafWZ^ birthday
hZXbaZYZ^ blood
aXYZaceZ^ blue
ZbUWlZfV^ bo
YeYZZZgX^ board
ZgYZZYWf^ boat
XZZZaaiX^ bonus
cWeYYdVe^ book
deYaZZXZ^ booked
XXZbbZhZ^ booking
eXYZaeYZ^ boots
YeYiaYWZ^ bought
YfZabZYa^ bowling
eYYaZZeZ^ bread
fZZaaZZZ^ broadband
jXYaaYYY^ bua
pUYaaYUZ^ bun
mVXaaYaY^ bus
hfVZYdWW^ ca
fVZaaZgX^ cafe
WddZYXZe^ cai
fYaaaZYZ^ calpol
YeXZYdeY^ can
kXYaaYXZ^ canh
fWYaZYfY^ cao
XeeaZYZY^ cap
bXYaZZhY^ car
fYYZfYXZ^ caravan
ZZaaaZgX^ cash
eVYabYiX^ cat
dYZaaZdZ^ cha
ZYXaaZjZ^ cham
gdYaZYXY^ change
kWZaaXXa^ chao
eWYaaYgY^ chay
YZaabYgZ^ check
XcXaaZgZ^ chess
hXWYZWiZ^ chi
fXaZaZXe^ chia
XbbWVgWj^ cho
YhYbZYaZ^ choir
XZYZaahZ^ chot
YWZaecbZ^ christmas
eZZaaYeX^ chu
aZXaZXkY^ chup
ZYZbahYZ^ church
YcZfcYbV^ chuyen
YgZabZXa^ cinema
dYYahXXa^ ck
YYZaaahZ^ cleaned
XYaaZeeX^ client
YcZaaZca^ club
YYVWYacn^ co
ZhZbZZXa^ coach
ZYZaaZfa^ coached
fdZaaYXZ^ coffee
YZZbahYZ^ collection
sVYaaWVY^ com
XYYaaajY^ commission
bUhadVdX^ con
YgZaaZYZ^ concert
VdYaaefW^ cong
eZaaaZYa^ cough
iYYaaZYZ^ council
YYYbaYha^ covered
gZZaaZYZ^ credit
XZZabZhY^ cty
YYZaajYZ^ cung
aWZabYiY^ cuoc
XdYaZgZY^ cuoi
ZYaaaZfY^ customer
WiYZaZcY^ da
XYZbZiYb^ dam
VbeZZXiY^ dan
WfYaZXfZ^ danh
XXiaZZcY^ dat
lVXaaZZZ^ dau
WcSZXeib^ day
ZaZhYaZZ^ dca
fZaaaZYa^ dentist
cYZbYYiW^ deposit
cgZXXceT^ di
hYZaZYZa^ diapers
YYXbbYjZ^ dich
XWZbaXlZ^ did
gYYaaaaY^ dien
iXYaZYcX^ diesel
gbYaZXaZ^ dinner
ZaaYZaYh^ dividend
YZbXYaXk^ dividends
lVXZaXdY^ do
bXZaaYiZ^ dog
edaXadYV^ doi
fWZaZYfY^ don
YWZaaYkZ^ donate
YYaaZgZa^ donated
hTmaYcXR^ dong
fXZaaZZa^ dont
cYgaZZXZ^ dry
XhZaaZZY^ du
nYbaZWVY^ dua
ZZZaaYfZ^ dude
gYXZZYcZ^ dung
XZZbaWjY^ duoc
bYZbaYfZ^ eggs
fZZaaaYY^ electric
hZZaaZYY^ electricity
fXXbaYfY^ em
bYhaaYXZ^ english
YiYbaZXa^ entry
ZZZeXZYf^ etf
XYZbaahY^ etsy
YeaaaYbZ^ evening
YYeaZZdZ^ exam
XXXaZYfg^ extra
hYZaaZYa^ eye
bZaaaYXe^ farm
YaZaaZYg^ fd
iXYYaeXZ^ filled
UefYYWdc^ first
WXZabZdf^ fixed
cZZZZZXf^ flat
ZYabagXa^ flowers
WXeZZebY^ food
hYZaaZYZ^ formula
ZZZaaZgZ^ four
ZZZaaaea^ freelance
YYZaaagZ^ friday
jZZaZZXZ^ fuel
YYZaZYia^ full
fXYaZWga^ funeral
gWZbaZaZ^ ga
iYZaaYXa^ gao
XZZaaYag^ garage
fYZaaZcY^ gas
aVXaYnaY^ gave
gYZaaYaZ^ ghe
eZWaaYgX^ gia
bXZaaZgZ^ giat
neUaaXVY^ giay
YYZaabfa^ gift
XiYaaZaZ^ gig
eYYaaZeX^ giu
dhZXYeWW^ goi
ZiXaaZXa^ golf
eWWhYgWX^ gop
eZWYXbea^ got
fWXZaYfZ^ grab
YYZbagYa^ grandsons
dYZaZfWZ^ groceries
cVZdjmQR^ gui
eXZaaYbZ^ had
bbWZYWfe^ hai
bbYaZYfY^ half
XXYbZYkY^ han
acXaZVjZ^ hat
gZYaaaZZ^ health
eZaaaaYZ^ heating
aYaZZZgY^ hedge
YYYaZdfZ^ helped
XhaaaZXZ^ hen
XeYaZeaY^ ho
fVWZZdgX^ hoa
XYZZaZiZ^ hoan
UXraZXZX^ hoc
YYZagZgW^ holiday
ddXaabZY^ hom
cYYbacdX^ home
dYXaadbZ^ hop
ZZZaaYgZ^ hospital
edZaZZYZ^ hostel
gZXaZZeW^ hotel
fYZaXZfW^ house
kXYaaZXZ^ hu
YYZaZYjY^ hung
XZXbbahY^ hv
bdYaZgWY^ i
XhZaaZYa^ ice
XWoaaXYY^ in
hZZaaaZV^ income
fZYaaZYa^ insulin
XaaaaaXh^ interest
iZaaZZYX^ internet
XZaaaagX^ invoice
XZaeYaZe^ isa
YiZaaZXZ^ karaoke
hXZaaZXa^ kem
VfZaaXlS^ khach
kZYaaYWZ^ kham
WWoZZeUX^ khoa
YZaccdUd^ khoan
cbYXfaaX^ kids
hYZaaZYZ^ knee
UXdXXYXr^ lai
bVeZYVjX^ lam
YlYZZZXZ^ lan
bXYabYiX^ lanh
WZYbaYja^ lap
nYWaYZWa^ laptop
YhZaaZYZ^ laser
YYZbbZaf^ late
bfYZZYdW^ lau
gXaaaZbY^ laundromat
jZYabZWY^ lay
YXfaacZZ^ le
iZYaaYYZ^ lent
YZfaaaYa^ level
YXZbaiWb^ li
YYYaaahZ^ library
gZaaaZYY^ lidl
YYgZZYeY^ lifeguard
hZZZaZZZ^ light
dWXYYegY^ load
YZaabYXh^ lodger
ZZZaaafZ^ logo
XYfaaYeZ^ lop
YjZbZXXa^ lost
ZgYaaaYZ^ lottery
jWYZZYcY^ lunch
dWXZaYnT^ luong
YYaaaagY^ lyft
jYYZaZXa^ macbook
hZZaaZYY^ mang
XZZaaZgZ^ market
ZYYaZXfe^ mat
XeXaaZdZ^ match
eViZYWdY^ may
WXYaaUrY^ me
gYZaaZYZ^ meal
hYZbaXYa^ men
iXZaaZYZ^ metro
nWXZadVX^ mi
bYZaaYgY^ milk
YZZabZhY^ miss
gZYbbZWa^ mo
fZYaYVjX^ mom
cYYaZfYZ^ moms
dXXfZfXY^ monthly
iZZaZZYY^ mortgage
bdaYeXbX^ move
ZYZaaZea^ mowed
YYabaZfZ^ mr
YYZaZXkZ^ mrs
caejTeUT^ mua
XWegYWgX^ muc
XXYbZoUa^ mung
XiYbaZYZ^ museum
fcbWUfZZ^ my
ZZaaaaca^ nails
iYYbbYWZ^ nam
iaZaaYXZ^ nanny
fkVeXVXX^ nap
fYZaaZYa^ nappies
XYYZagfX^ nau
YZZaaXiY^ nay
mXXZaYZY^ nem
gbZaaZXY^ net
YiYaaaYY^ netflix
ldYZYWXX^ new
baWZZaeb^ nha
lXXZYUbd^ nhan
YYXaaZlW^ nhat
YjZaaYXZ^ nhau
aZXZagcY^ nho
YZZaaYiX^ nhuan
XcXaaagY^ night
YXZbaZhX^ no
gYZaaYYa^ non
hXbgXcVV^ nop
fUYaaYgZ^ nuoc
iYabaYXZ^ o
YYZaahYZ^ offering
eYZaaXeY^ office
gZZaaaXZ^ oil
YXZbaXmY^ old
WXjZZYeX^ on
eYabaYcY^ one
XVgZXdeY^ ong
YYYaaZiZ^ online
YfZaaaYa^ opera
YYZaaagZ^ overtime
lgZaaWUU^ paid
XZZaaYkX^ pay
YZaaaahX^ paycheck
ZaaiYaYX^ pension
XYYaaZkZ^ per
kYZaZYWZ^ petrol
fZZaaZYZ^ pharmacy
ZYYaaafa^ phat
dViZZYcW^ phi
oVYbaYUZ^ pho
kXYaaYYZ^ phone
bVVYYhYi^ phong
ZZdaaZcZ^ photo
VXXaaekX^ phu
gYZbaZYa^ physio
bYZZaZfZ^ picked
abYaaYeZ^ pizza
YfZaaZYa^ pokemon
YgZaaZXZ^ poker
ZWZaaYhb^ pony
YZgaaZYa^ praxis
gXZeZZYZ^ premium
fZaaaZYa^ prescription
ZYYaaZhZ^ private
YZZaZYhZ^ pub
VYceheYT^ put
gVXZZlVY^ qua
VfZaaXhY^ quan
YYZZaZec^ quarterly
fZeaYYXZ^ r
hXZaaaYa^ ramen
jYYaaZWZ^ rau
dYfaaZXZ^ reading
hYYZaZXc^ received
YYaabYga^ refund
nWXZYXUi^ rent
XYZaaZbf^ rental
YYabZZYh^ rented
eZaaaaYa^ rice
iXZZZZZb^ room
YYYhgYXY^ rrsp
XXnbaWVa^ sach
VYZaaanV^ salary
YaaaaahX^ salery
XZaZaZjX^ sallary
XYZZZZlY^ salry
WhZbaZYZ^ san
dUWYZddd^ sang
ZYZaaZfZ^ saturday
ZaaZYaYf^ savings
iTYZYcfW^ school
XiZaaaYa^ season
XeXaZXhZ^ second
YZYaZiYa^ send
aXeZXjWX^ sent
YYZbbYhZ^ sep
YYZaaagZ^ ship
WYYYZYie^ shop
ZWYaaYjZ^ show
gYZaaaXa^ sieu
kYYaaYXZ^ sim
YXYbadda^ sinh
XYYnZYYZ^ sip
XiYaaZbZ^ ski
ZhZaaZYZ^ skin
XYabahYZ^ slipped
XdeZXZXe^ so
XiYaZYdZ^ soft
VdYaZXlY^ sold
ZYZaaYce^ someone
XXhaYYdZ^ son
dcfZZXWZ^ spent
YYZbaiWa^ sponsored
XdXZaZWi^ spotify
fcZaZZYZ^ staff
YZaaaaea^ stall
XbZaaaeZ^ steam
YZaaaaiW^ stipend
ZZagYZYc^ stocks
kbVZYYeV^ sua
YYZaaYhZ^ sunday
YdeaaZYZ^ swimming
gYXZaYeY^ ta
VcXaZkaY^ tang
YXYaaZiZ^ taught
XXYaaajZ^ tax
hXabaZXa^ taxi
ZZZaafYZ^ temple
YaaaaYVi^ tenant
gZZaaaYZ^ tesco
gXXaaYVh^ thang
dZZZZZba^ that
fYXaaXfY^ thay
cWfZWbXd^ the
ZfZaaZYa^ theatre
jZYZaYXa^ them
dZaaaZYa^ therapist
gYZaaZZa^ therapy
YZZZaYjY^ they
WXoZaZWY^ thi
hYYaaeUZ^ thit
ReVZYWji^ thu
kXZabYVa^ thuc
gmWYYXUZ^ thue
oYWbaXUa^ thuoc
UZZZaYrU^ thuong
hYXaYYfX^ tiem
fZdWaVac^ tien
YZaaaZhX^ tiktok
XXaaaZmX^ tip
XYZZZeiW^ tips
chWZXabY^ to
XZYaaZjY^ today
YfZaaZaY^ toi
gXaaaaYZ^ tolls
dYYaaYfY^ tom
XgYZXccY^ took
hYaYaaYZ^ top
YhZbaZaY^ tour
scYZaZST^ tra
iXZbaZXZ^ train
hYZaaZYZ^ tram
jXYaaYdW^ tro
cWZaaWhZ^ trong
gYZabZXZ^ trua
fXYaaZcZ^ truc
bYXbaXgZ^ trung
ZZhaaYZZ^ tuition
ZXaaaYhZ^ tuned
YfZaaacV^ twitch
ahXZYWfX^ two
eXabaYdY^ uber
eZaaaaXa^ uc
ZZeaaZYa^ udemy
WXYaZheZ^ ung
YZaaaZXg^ upstairs
ZYgaaZYZ^ used
bYYaZXiY^ va
jZZaZZXY^ van
WYZbaWnW^ vay
hoTaZUXW^ ve
YZZZZagY^ viet
gYZaaZYa^ vitamin
ZVgZXhYY^ vo
XYeZaYgX^ vua
XYZaaZkW^ wages
YYZaaZga^ walked
XYZaZYjZ^ washed
hYaaaZXa^ washing
hXabaZXZ^ water
XXYaYeiZ^ wedding
YZZaaagY^ week
dXZaaZeX^ weekly
YhabaZXZ^ went
YfYaZbZa^ wifes
hXaabaXZ^ wifi
fYZaZYXd^ winter
ZXaaaZhZ^ won
gYYbbZaY^ work
XdZZZZgZ^ xam
oXYaaYVY^ xang
pWXaaYVZ^ xe
WiYaZWeZ^ xem
ZZaaaadZ^ xmas
mXYZZYXZ^ xoa
jXZaaZXa^ xoi
YYabbahW^ youtube
YhZbaZYZ^ zoo
abZZbbhSa
YVjaYWfYa #
XWYaXhhYa $
YaZaaZeaa @alcohol and going out
XXeaadbZa @asking
aXYZfXfYa @car fuel and parts
eWZaZXfaa @clothes and shoes
cXaaaZcaa @drinks
XYfaaYeZa @electronics
ZXZbaYfaa @family
YdZaZXdaa @feelings and greetings
WaYaZbiZa @friends and flatmates
ddXaZXdZa @games music and films
dXZaYdbZa @gifts and occasions
ebYaaXbZa @groceries
ecZaZXbYa @health and units
XXYaagdaa @hobbies and garden
XbaaZXgaa @household things
WXZaadeaa @meals and snacks
XYZbaYiaa @people and firms that pay
VjZaZZaZa @rent and housing
XecaZXdYa @school and books
abdWecaTa @times and dates
kVXaZXdZa @transport
cdZaZZaZa @weather and sport results
dYZaaYbZa @work done for others
iVZaaaYaa cab
YZZbZYgaa day
YcYZYYiZa head
ZXZbaZfaa kid
YYZaZdeZa lady
befYXeVWa month
YYZafXfZa new
YeZaZZbZa night
YcaaaabZa pint
XZabafYaa present
VhZaaaZZa room
YiZaaZWaa side
jXYabYYaa taxi
fZaaZWbaa wedding
dXZagXZZa week
YXYbaZiZabou*
YXYbaZiZabout
bXXYfXcdacco*
bWYZeXcdaccount
dYZaZZabaccount $
XYhZZZabacti*
YZZaZZecactive
YdZZZYfYad
iYZaaYYZadd
hYZaaYYZadd $
YiZbaYXaadul*
ZhabaYXaadults
YgabaYYaadults #
cdXZYWiYafte*
cdXZZWgYafter
YZZaaafaafter tax
aZZaZYeaafter the
XYZaaZiaafternoon
ceWYXdVfagai*
bfWYXdUfagain
fWXZYdXgagain $
XhZaZdXYagain .
WXYaZeiXagen*
XYZbbZiXagency
YXZaZfeYagent
fVkZZYXYaid
dcZZZYbYair
XgYaZYUiairb*
XgYaZYUiairbnb
ZYaaaaXfairbnb payout
eWYbZYfZairp*
eWYbZYgZairport
fYabaZXaairport .
YXabaZfZairport run
YfYaZYdZalbu*
XfYaaYdZalbum
hYZaaZXZaldi
gYZaaaXZaldi run
faVWdUedall
dYZaYYfZall @times and dates
XZZbaZgZall day
WdXZYffWallo*
YZZZaeeYallowance
YZZZaeeYallowance $
ccZaaYZYalre*
ccZaaYaYalready
XZaaaYhaalte*
YZZaaceZalto*
YZZaaceZaltogether
XZZaaceZaltogether .
iWXaaYeXam
cYZaaacZam $
jbXYXdaVan
bXeaaYbZan #
eXXbaXgYan $
WfXaZfbYan @times and dates
gaYbaXXaan ban
hYZaaZXaan bun
hYYaaZXban ca
kXZabYVaan cho
hZaaaXWaan com
XgYaaYcZan hour
gVZaaVgaan sang
jXZabYWaan toi
hVZaaYdZan trua
ZefZZYXaan uong
gYaaaZYaan voi
feaYSbZZand
baZZaZdZand #
beWdXaZaand $
adYZadVcand @asking
dcZaaXYaand @baby things
gZaaaZYZand @bills phone and internet
edZaaYXaand @clothes and shoes
XeYaaeYaand @cosmetics and hair
gYZbaYYaand @deleting
gXabaaXaand @drinks
YdZaaYbcand @giving money
hZYZZYbYand @groceries
hXYaadWYand @household things
adYZZdbYand @meals and snacks
iXZaaYYZand @medicine and doctors
kXZaaZWZand @refunds and paybacks
WceZYWbeand @tools and materials
ZZZaaZcband @wages and income
gcVYYafWand a
jXZbaZWZand back
cZaaaaZaand electric
ZdYZacWdand i
ecZaaYXZand my
ZdZZZZdYand one
ZZZaaZccand paid
YZaaaZdaand she
YcZaZXeaand some
afYaZZaZand the
YbbYeXhUanh
cfZaZXXaanh em
VZZbaYkZanh nam
lZYbaYUaanh vua
fZZaaZXaanna
fZaaaZXaanna $
YXZbagYaanni*
YXZbahYaanniversary
edXZZYcYannu*
edYZYYdYannual
WWXedecYanot*
WWXedfcXanother
YYYeeXdZanother $
iXZaaZXZanti*
fZZaaZZZantibiotics
beUXYchWao
XYZZaZjZao $
YZabaYfZao dai
lWXZbaWaao sale
dYaZZgWYap
YbZaZZhXapp
XhWdYYdXappl*
YZYaaZhYappr*
YZXaaZhYapprentice
gXZaaYbZapro*
fYZaaYbZapron
fVYZZeVfare
YaZaaZfYarri*
YaZaaZfXarrived
YdXbZZeZart
ZaWYXddeas
agRVbaiZat
aQVXgckbat #
aYaZaZfZat @correcting
XeYaZZdaat @school and books
gXZaZYcZat @shops and brands
YXZaZZiZat a
aYaZaZgZat no
YiUYVdgZat the
YhYaaZYZaudi*
hZZaaYXZauto
ZbYZhXYaaway
WdhXXbZab
aYhZZXcYb #
WedaadWYb $
fbTYbgbVba
hYZaZdVaba $
ZeZaaZYaba chi
WfaaaXeZba chin
haabaYWXba chu
ZYZaZdbaba con
YZZaZjXaba ngoai
ZZZbaeYaba noi
caXaYhXZbaby
YZZaafZababy shower
YaYZZZjYbaby*
ZYZbaZfababysat
YYZaaagZbabysitting
WXZaZdiXbac
bZZaaacYbac #
iZZaaYXZbach
iZZaaYXZbach hoa
hcWYYWeaback
hcXZZXcWback $
cXZaaZiWback .
YZaZaagYback*
bcZaZYbZbag
beZaaZXZbag $
hcXZYWeYbags
heYaaXVZbags $
VbiYYWiWbai
XWhZaYfZbai $
ZZdaaZcYbai @school and books
YZeaaZaabai tap
bXZabYfYbake*
dXYaZXiYbala*
XYZaaYkYbalance
ZZaaaZeZbalance $
XfeaYYbYball*
ZhYaaaYZballs
WXaXXelZban
XXXaaejXban #
cTZYYfafban $
XZZaaZiYban @giving money
VYYbaYkZban @groceries
XXfaaYfYban @times and dates
VYaaaYefban banh
eYZaaZaaban ca
iXZaaZWaban chai
YYZaaZhZban duoc
YYZaaZfZban hang
YZZaaZgZban het
ZZZaZZgZban lua
nYYbbXWXban muon
WZZaaZhZban rau
VZZbaZjYban tra
gZZaZeVYban tru
WUgaZhZYban ve
XYYaaZjYban xe
ZXZbaYhZband
gXZaaZYaband*
fZmXXURebang
fYfZZZYXbang .
iWYbaaXabang the
jXUYYbbcbanh
fZaaaZXZbanh $
fYaaaZYabanh beo
hYZaaZXZbanh can
iYZaaYXabanh canh
fYZaaaYabanh da
dWYaaWbfbanh mi
gXaaaZXabanh tet
bYZbaZdabanh trang
dYYaaeZYbanh trung
gXabaYYabanh xeo
UUdYYgcdbank
YYaaaecZbank .
ZZaaaadYbank shift
YXZbaZhZbank*
dcaXaYgUbao
XeYabXgYbao $
WZdaaYdZbao cao
jWcYcXZXbao hiem
WYZbbZiZbao ve
fdXZZWdYbap
dbXZZXfYbap $
YcYaZYiYbar
aeYZZYdZbarr*
YfZaaZbZbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
XeYZZgXZbask*
lWZZaYaYbat
gYZaaZYabat $
bXZaahXabath
YZabaafXbath*
YZabaafXbathroom
diXYXXcYbatt*
cXZaZYgabattery
XiZZbaYabattle
XiZZaaYabattle @selling and takings
XiZYaaYabattle pass
kXYaaXYabau
eabXWacabay
ccXZaXeXbay $
jVYbaZYabay di
fZaaaZYZbc
XfXaYgZZbday
aYbbccdTbe
hYXaZYbZbe #
edUZgbXXbe $
WXgaYdaZbe na
XXYbafcabe su
iYZaaZXZbean*
iYZaaZXZbeans
hbYaaYXZbeca*
hdYaaYXZbecause
cYZaZZfXbedr*
eYZaZZeYbedroom
XiZaaZXabeer
YfaaaZYabeer $
XjZaaYXabeer*
XjZaaZXabeers
cZaaaabZbefo*
cYaaaaaZbefore
YcYYXgcYbehi*
YcYYYfcZbehind
YZabaYfabell*
WfWfXgXXbelo*
cZWZYdWhben
ZXabbfZZben @places
aWXZZehXbenh
eYYbaXdabenh vien
fYaaaZYabeo
XXeZaYhYbep
YYaaaYgabest
YfZbaZYabet
XkXbaYZZbett*
XkXbaYZZbetta
dbZaaZXZbetw*
dcZaaZYZbetween
iYZZaZZYbhxh
ecdYWdScbi
dZZaadYZbi $
ZhhYZWXXbia
dccZZYWabia $
gXYaaYcZbich
iYYabYWabich $
XlYaZYXZbida
edXZZYeWbien
eXaaaZbZbien #
afYZZYdZbien $
gYXabYbabiet
XXYbalVabieu
geYYYXdXbig
iZZaaZXYbig @buying
iYZaaZXYbig @shops and brands
hZZaaZXYbig shop
bWYaZeeYbike
bYZaZZfZbike $
lYYZZXZXbill
kYYZaZXYbill $
eYaaaZbYbill*
eZaaaaZYbills
eZaaaaZYbills $
lXYaaYWabim
dZZaaZZabim merries
bXZaYecZbin
XhYaZcXZbing*
XhYaZcXZbingo
ZfZaaZYabingo $
jWXZZWgXbinh
cYaaaabZbinh #
fYZaaYcZbinh $
ZYZaaedYbirc*
YXYaZeeYbirch
WeXZXhbYbirt*
WfXZYhYZbirthday
ZeZaYdXabirthday $
YYaaafYabirthday card
cbYfYYbXbit
ZYZjYZZZbitc*
ZYZiYZZZbitcoin
dYaaaaaYbiên
YYZbagXabiếu
ZdZaaZbZbiển
fcXYYcaYblac*
gYYZZdXZblack
YYXbaZiZbloc*
YYXbaZiZblock
ZZZaaaeZblock #
jYYaaYYZbloo*
gZYbbZYZblood
eZZaaZZablood @health and units
eZZaaZZablood pressure
ZdXZZcdYblue
dccVibZQbo
hYYbZZXbbo #
ffhYWaXSbo $
ZYabaYeabo ao
WYZZXWoabo gui
YZZaVegZbo me
YYabahXabo thung
YYZbaYjWboa
ZYabbYhXboa $
WhYZZYfXboar*
XiYZZYdXboard
YgaaaaXZboard game
WjXYXWbfboat
WdZaZYfYboat $
cZeZdYYYbob
cZdZeYYYbob .
cZYaaZgWboc
UgeZZVhWboi
YdWaaZeZboi #
ZZgbaYbXboi cho
XXYbaXkZboi duong
XYZaeZeYboil*
YZaaeZbZboiler
hYZaZYbZbom
YhZYYfZWbong
YefaaYWZbong #
ZdZZZgVZbong $
XYYZZYpWbonu*
WYYZZYpWbonus
YZZZZYjXbonus $
YZiWWZYfbook
WXgZZXcebook $
gYXaaZZabook a
ZehXWUbcbook*
eeYaaZXZbooked
ddYaZZYZbooked a
WdWZZYfebooking
ZbZaaZcZbooking fee
XbjaZYXZbooks
ZZfaaZYabooks $
XbgaaYZabooks .
hacXXcYWboot*
YYeaaZcZbootcamp
kbXZZdVYboots
XYZaZefXboss
YYZaadeYboss $
hXYZZXdZbot
caWXXeYfboth
acXZZYiYbott*
ddYZZYcZbottle
UcWiYbeXboug*
UdWiYbeXbought
YXZiaZZabought #
YYaabYgabought $
XfZaaYdZbowl*
XdZaaYeZbowling
YdXYXhdWbox
YXZZZefZbox $
eWYZYfcYboxe*
eWYZYecYboxes
gYZaZYbZboxes $
WXcaacYeboy
dZhaaXXYboys
cbeaaXXZboys $
dZaZaaYcbp
hZYaaYZZbrac*
gZZaaYZZbraces
YYZabZfabrai*
YYZabZfabraids
ZYZaaZiXbran*
jWYaZYcYbrea*
iWYaZYdYbread
iXYaaZZZbread $
fYaaaaYZbreast
YdYaZWiYbrid*
ZYabaXgYbride
aYabaZeZbride $
ZZabaYeabrides
fZZaaZYZbroa*
fZZaaZYZbroadband
fZZaaaYZbroadband $
XYcaZhXabrot*
YZbaZgYabrother
XYYZZYfgbrou*
YYYZZYfgbrought
XfZaaYdYbrun*
YYZjXZcXbtc
ZZajYaYYbtc $
eYdaaYYabu
fXYaaXfXbua
cYYaaYeYbua nay
WgYZXfbYbuck*
YXaaXgdabucket
gYZaaZYabui
WYZaacccbuil*
YZZaadXebuilding
oTYaaXbZbun
bWZaaZgZbun $
kXYbZZWbbun bo
hXaaaaXabun ca
iYZaaZWabun cha
hXaaaZXZbun dau
fYaaaZYZbun hen
fYZaaZZabun mam
fYaaaaYabun nuoc
gZZaaYYZbun rieu
eZaaaZZabun thang
ZTiYZUgcbuoi
hYXaaaaYbuoi #
UXiaaYhWbuoi $
gWZaaXdaburg*
eXZaaYdaburger
oSVaYeZYbus
iXYaaZXabus $
hXaaaaXabus pass
iXZbZZXabus to
XXYZZgeZbusk*
XffYYZcVbut
afaaaZWabut @receiving money
afaaaZWabut got
iYZbbYXZbutc*
hYZbaYXZbutcher
dXZaaYdabutt*
eZaaaZYabutter
eZaaaZYabutter $
fgYZZYWYbuy
lWZaaZXYbuyt
eYaaaaZZbuyt so
hXZaaZYZbuýt
bVfYYWfdbuổi
bdXYYagXby
YZaaZZgZby @times and dates
XZaaZZgZby noon
cdZZZbZYby the
ebXZbbbXbà
YXeZaYgZbài
eYZaacYZbàn
XZaaabeabác
fZZaaZYabách
YVYZZchcbán
hUWaZabcbánh
ZZYbaZgZbáo
hYaaaYXZbát
dZaaaZZabèo
YYbYcbeXbé
aYZaYdcabê
XYaaadZebên
bZeaaYYabìa
gXZaZYcYbình
iXZaaZYZbò
fYZbZcXabó
YgZaaZYabóng
bWZaZdcZbông
lWZaaYYZbún
XYeaaYfYbút
eYdaZYXabơ
YcdaaZZZbơi
eZaaZZbZbơm
ceVZZecVbạn
ZYabaXfabả
ZWgZZdVdbản
bYfaaaYZbảng
gYXaaYeYbảo
ZZZaabcZbảy
fYZaaYZabầu
ccZaaYaZbắp
bWiZZYWebằng
gZZaaZYZbến
XZdaaZdZbếp
aYZaacdYbệnh
gYZaaZYabỉm
bdYZaZXcbị
fYaaaZXabịch
XbXYidXZbỏ
aZZaWWjabố
XaaaaafYbốc
cdYaaZYabồ
YYZaaZhZbồi
WdeZaWeYbộ
gZZaaYXabột
bYZaaZeYbữa
ddXZaeWYc
ZYZaafZZc $
hbWXYXgXca
eWYaaZdZca #
eWYaaYgZca $
YZZaaZgYca .
bYYaaYgZca @giving money
XhYabYbZca @places
fXYaaYdaca @times and dates
XZZbaYhZca cho
cZZaaXcaca chua
dWZaaZdaca dem
gaXXYXbdca phe
mWZbbYVZca thu
XZaaaaeaca toi
bXYabZfaca tuan
jUZaaZYacab
iVZaaaYacab $
YgXaZYfYcabi*
XgXaZYfYcabin
idXYYXcWcafe
iZZZaZWZcafe $
jXaZZZYacafe .
XYabbahYcafe on
bdaWWZhZcai
iVWZZWdfcai $
WaYbbZhZcai @clothes and shoes
bdYaaYcZcai @household things
XZZaaZiXcai @receiving money
ZYZaaZfZcai @weather and sport results
ZZZaaZfZcai win
acYaYdcYcake
bXYaZYiXcall
fXZaaYdYcall*
gYaaaZYZcalp*
gYaaaZYZcalpol
aeVXYfeXcam
dYZaaXdacam #
aWYXagdacam $
ZcbXWVegcame
bZZaaZgWcame $
YYYZZZeecame in
ZZZaaZfYcame through
VcdZYYZfcame to
XWgZYfbYcamp
egYaZYXYcamp*
hYUWYcdbcan
hVYZaXZecan #
lVXaaWdXcan $
ccZaZcXZcan you
iXZZZYcZcana*
iXZaaYYZcanal
XeYaaeaYcanc*
bVXaZfdZcand*
dWZaZadZcandles
kVZYYcbXcanh
fXZaaYcacanh @groceries
dYYbaYeZcanh cho
hYYaabXacanx*
gYXaacXacanxi
iUbYYafWcao
hXYaaeWYcao $
gYZaaZYacao dan
iXaaaYXacao lau
WejZYUeVcap
bYbaaZcYcap $
YZZaaZgZcap binh
YgYbaZYacap treo
WcXYhVjWcar
fXYZfYXZcara*
gXYZfYXZcaravan
jceWUeWWcard
gdfYXaVXcard $
bcYZWebZcard .
faZaaZYZcard bill
fYaZaZYacard top
ffYaZYWZcard*
ZgZaaYXacards
gYZaaZZZcare
cYYaZYfZcare*
YZZaaZfZcarer
YdZZacbYcaro*
YdZZaccZcarol
eYZaaZbZcarr*
YYZaaZgZcars
ZZZaaZfZcars $
afYaZXdYcart*
YYaaZdcZcase
WWYZYWmecash
YYYZZYkYcash .
ZYZaZYddcash for
ZZZaaafZcash in
XdiZZYXZcasi*
fdWZaVhWcat
cXZaaYfYcat #
XeYZZXhZcate*
YZZZaZhZcatering
eeZXXgYWcau
ZecZYdXYcau $
YfZbaZYacau long
XYZZaZeecaug*
XYZZaZeecaught
XYZZaZeecaught @repairs and services
XYZZaZdecaught up
bUWZZgjWcay
XWZbbZkXcay thue
bYZaaYhXcent*
cYZaaZeYcentre
YYkZZYYZcert
kWYaZXbZcha
eZZaaZYacha $
gYaaaZXacha ca
geWYZXcYchai
feYaaYXachai $
gWfZYXcXchai*
hXYaZXeYchair
hYZaZYbZchair $
YXXaaYlZcham
dXZaaXgYchan
daVYWbddchan*
dbWYYcYdchange
hXZbaZYZchange oil
eZZaZZbZchanh
eZZZZZcZchanh $
jUYaafUachao
fZaaaZXachao long
gXaaaYYachao luon
dcVYYffWchar*
eXYZaYgYcharging
aXYaafaZcharity
VdfZXlSYchau
XZYbZjXachau $
gdUaZUhXchay
ZgWaZYeYchay #
cYXaaZeZchay $
YZaaaaeachay grab
XaaaaagYchay xe
eXYaaYgYche
bdZaaZbZchea*
bdZaaYaZcheap
VVWfYbffchec*
WWXYZcggcheck
XXYZadeccheck $
cYZaaYdachee*
fYaaaZXacheese
YZhaaZYZchem
YZhaaZYZchem @school and books
gYZaaZXZchem*
gYZaaZXZchemist
fYZaaZYZchemist $
bYYZZdgWcheq*
bYZaZedWcheque
dbXZZXgYches*
YcXaaYhZchess
ZXdfZVdZchi
YZXZafdachi $
lZYYZYWachi phi
ZaYgYaZZchi quy
gXaaaaWachi thu
jZYZZYXachi tieu
YZZhZaYachi vang
cgVXYUfechia
gaZaZZcUchia #
XeYZZZbdchia $
aWZZaYiZchia moi
WjZaaZaYchia ra
edZaaZWYchia tien
iWXaaXeYchic*
eYYaaXeZchich
cYYaaYfZchich ngua
hYZaaaXachicken
gYZaaaXachicken $
bfWZYagWchie*
dfWZYbbXchieu
XXZaaddachieu $
ffXaZZVZchieu nay
WbeafWaYchil*
WfabaXdZchin
bXgZZXeYchin*
YYgaZYcYchinh
ZaYaZdcZchip*
ceYaZaYYchiều
aXYXadcdcho
fWXaaXaecho #
iZTYYZjVcho $
iZYaaZXacho .
YZXcaYkYcho anh
ZVYbYehYcho ba
kgXaaVWWcho ban
cUdYgXcWcho be
gYZbbYZZcho ca
YgfZaXXZcho cai
bYXaahXacho chau
bYYaaXhYcho chi
fYYaaXdYcho chu
XXYaaheWcho co
gfgXePYWcho con
YXZaZhbZcho di
XXeaadaZcho em
aYaabZeYcho hang
WXYbbZkYcho khach
egZaYXYYcho khoan
bXZbafXacho ma
ZWXaaoZWcho me
YZZaaYcecho muon
eYaaeXXacho na
kZZaaYXXcho nam
WZZbbXbgcho nguoi
XZZbbYhZcho nha
YYXbacgZcho ong
iZZaaZXYcho phien
ZZZaZgYacho tang
cWeaZccWcho thang
WZaaaYjYcho them
UXYbbYWocho thue
XaabWZhacho tien
eVdeXaaXcho vao
dZZeZYZZcho vo
XcZaagXZchoc*
UmXgYWYZchoi
XgXaZfZYchoi*
XhXaZeZYchoir
fXXaaeZZchon*
eXXaaeZZchong
iZZbbWXachong $
WYfZaaeYchot
WdWYgdaXchri*
YYZaabeachristening
YYZaaaeachristening $
WeXZgeXYchristmas
dVWZZgjUchu
dYZZaZeYchu $
XZZaaZgZchu hang
dYZaZdZZchu khong
bZXbaWhYchu nha
XYZbbYiZchu nhat
iaaaaZWYchu tro
fVWZYlXYchua
dYYZacbZchua $
eXXbbYgYchuc
gTfgXWaVchun*
gUfgYWbVchung
WZiiYYWXchung chi
gZVZbadYchung cu
aXYbZYiZchuo*
bYZaaYeachuoi
bYZaaZeachuoi $
XYZbaZgachuong
XYZbaZhachuong #
gXWZZXiYchup
XcbZYgbXchur*
XWdZZgcXchurch
YXWccZfbchuy*
XWWdbafbchuyen
cVXgXWedchuyen $
XaaaaaeZchuyen @wishing and planning
WZaaaYkYchuyen can
dWYXeafXchuyen khoan
fbcaZXXZchuyen qua
YZZZffXYchuyen sang
eXZeXcYZchuyen vao
XaaaaZeZchuyên
XYaaaZjYchuyến
aaVdaZbcchuyển
fXZaadXacháo
YXdaZhWZcháu
dYZaaZbZchân
dZZaaabZchè
cYZaaYdZchích
XdaaaYcZchín
ZZcaaabachính
dXYZaccZchó
YZZaZiXachùa
cYZaabaachú
XiYeZXYachơi
eYaaaZZachưa
dcWaaXeYchạy
fYZaaZYachả
fZaaaaXachải
ZYYaaZgZchấm
XbdfbaWWchỉ
XZaZZYgdchị
XZdZaacZchốt
eZaaaYYachồng
XeZaaYYfchỗ
XZZbbYhYchở
jWYaaWZcchợ
eZZaaZZachục
eYYaaYfYchụp
dZYaacdWchủ
bZaaabbZchứ
YZaaaaeZchức
XZffZZYYchứng
YZZaaZgZchữ
ZiYaZZYacide*
XjZaaYXacine*
XjZaaYWZcinema
YhZaaZXacinema $
bfYZZXcYcity
cWXahVgXck
ZYaaaYiYck $
abiZXUeWclas*
bbiYXVdWclass
XXfaZZeZclass #
ceeZXWaYclass $
cUXZYWldclea*
cYZaZZgYclean
YZaaaafYclean #
XYZaaZhZcleaned
dYZaaZcXcleaning
WYYZZXifcleared
YZZZaZZfcleared $
bXZaZefWclie*
XYZaZegXclient
ZaaaaZeXclient paid
dZaaaaaYclients
WdXZYbjXclos*
YdYaaYfZclose
YdYaaYfZclose $
YYZaaYiYclosed
WgXZfWdYclub
XaZafYbZclub $
ffYZZYXYcn
UUZfVedhco
dXZZaZeZco #
XebWYZcdco $
ZZZaadbZco @health and units
YXefaXaYco @insurance taxes and fees
YZeaaZcYco ban
dZZaaXeYco bay
YZZZbYkWco dau
WYWaaggYco giao
YXZabZhZco huong
eYYZaYfYco op
aaZiZZYYco phieu
WXZZbXUqco tuc
YfXaZYdZcoac*
ZhZbZZXacoach
ZYZaaZfacoached
fWgaaXXZcoat
YfZZaYfWcoc
YfYZZYgYcock*
hZYZYcaXcoff*
haZZZcVYcoffee
iWaaaZXacoffee $
bdVZZecWcoi
ZYZiYZcZcoin
ZcZaZZdZcoin*
ZcZaZZeZcoins
fZZaaZXZcole*
gZZaaZYZcoles
fZZaaZXZcoles $
UYcXgiaVcoll*
YdYaZXhZcollected
ZdaaaXdZcollected $
XXZbZlXZcollection
ZZabZeYZcollection for
YYdahXaZcollege
ZYYaZZhacolo*
oXVZYZYZcom
gXXZZYadcom $
fYaaaaYZcom bui
hXaaaYXacom chay
iXaaaZWacom ga
hXZaaZYZcom hen
fYaaaYYacom hop
hYZaaYYacom suon
hYZaaZXacom tam
kZZaZYVZcom thuong
aYZaaYgZcom trua
iaaaaWXacom tu
aYaaaZdYcom van
YZZaZahXcome
ZUgXXWiccomm*
XYYaaZlYcommission
XYYaaakYcommission $
edgYYWYXcomp*
eYZaaYcYcompany
bdfWcXaWcon
bYYaaZfZcon #
egdXdPXacon $
bXcZdWcZcon .
cYcaZcXacon be
gZZbaYXacon ca
dfbbZXWZcon di
eXcbZXZbcon gai
ZaZbaYfYcon lai
XZgbbZXacon trai
XkYbaYWZconc*
XkZbaZWZconcert
YgZaaZYZconcert $
YgaaaZXaconcert ticket
eYYaaZYecond*
eYYaaZYecondo
YcTXXdhdcong
aXYaaZcecong #
dWYaaVmXcong $
XZabaYgZcong @times and dates
YYZbZiXZcong duc
ZZabaYeZcong may
bXYbaYgYcong tac
efYZaXYZcong truong
bYZZaYddcong ty
hYYaZXeYcons*
bYZaZYfZconservatory
YcehdXWUcont*
dYYaaZdZcontract
VcWjfaVXcontribution
ZYYlYYYacontribution $
ZYaaaZdZcook*
kYZaaYYZcopa*
jXZaaYXZcopay
hYZaaZYacopay $
cdZaZXcYcorn*
cdZaZYbYcorner
hYZaaZXZcos
iXYaaZaYcost*
jYZaaaXYcostco
fZaaaaYZcostco $
eYZaaYdZcoug*
eZaaaZYacough
eZaaaZYacough syrup
eeWYYXgXcoun*
hWXZZYeYcouncil
jYYZaaXZcouncil @insurance taxes and fees
jYYaaZXZcouncil tax
gWXXXXdgcoup*
XYZaZZfecouple
gZYXYZXgcoupon
TfoYXVbWcour*
WWpZZXbYcourse
YYcaaZdZcourse #
WXlZZYbYcourse $
XgXaaZcZcourt
XXXaYgfZcous*
YXYaZefZcousin
YYYbZebacousins
gdXZYVfXcove*
dXYaaYeZcover
beYaZWdYcovered
XZYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
fYYZaZdYcras*
fYXZZZeYcrash
edYZZYaZcrat*
ddYZZYbZcrate
cgXZZXdXcrea*
fcYaaYWZcream
ceZaaZWacream $
dWhYYXbbcred*
hZYaaZYZcredit
gZZaaZYZcredit card
XZZaaZfccredited
YaZaaafYcredited $
YZiaaZXZcredits
YhYaaZYZcrew
cZWYYjbXcros*
YYYZZjYZcross
fYZaaYaYcrow*
YfZaZacYcrui*
YeZaZadYcruise
eXYaZeaYct
bYXaaXmWcty
fYYaZYfYcty $
YZaaaagXcty tra
aYeVWZedcu
YYgabYaZcu #
eWgXYcbWcu $
YaXbbYhZcu @giving money
eZZbZYaacu ti
ZZgWbZaacua
ceYaaZYZcua $
cadYbXZZcua @family
XceaZYbZcua chi
YUdYYhbccung
YZeaaXdZcung $
YYYaaiYZcung duong
YaYaaXkXcuoc
bXZaaZeZcuoc $
cdTXbkbTcuoi
hVWYefZWcuoi $
ZYZaaiXacuoi ban
ZZZbZgWacuoi con
ahZaZXaYcuoi tuan
dVhZZXaZcuon
dVhZZXbZcuon $
XdYaZYiXcup
XXaaaYiacupc*
XZabaYgZcurt*
XZabaYgZcurtains
XXabaYiYcust*
ZYaaaZfYcustomer
aWYaZXlZcut
XZaaaaeZcut .
YYZaaZhYcuts
YiWYZeaXcuu
bYZaaZeZcuốc
cdZaaYaZcuối
bXdaaZbZcuốn
eZYZZdZYcà
ifXaaXVZcá
cbZXXadbcái
acZaaZbYcát
cWXYZdddcân
ZcbaaZZacâu
bYZaZecZcây
bbcZYYbacòn
dYbYZXadcó
UXeZaegWcô
WaXZYcfccông
XYYaaibZcúng
gYZaaZaYcăn
WbdYYYbecũ
dYcZaZaYcơ
iWYaaaaZcơm
faXZaabYcư
daWYbgaWcưới
cYZaaadYcạo
cXcaaXeYcả
cdaaaZWZcải
eZZZaZaacảm
YXdaaYhYcấp
ZZaaaZdZcần
ebYZZdXYcầu
YeZaaZdYcắm
eYZaaYeYcắt
bbdZaYXacặp
eaaaaZYZcố
YaWgZWXicổ
cdZaaYYZcổng
ZZZaaZdacộng
dZfYcZXYcủa
XZdaaZdZcứng
YdZaadaYcứu
bcXaYYbccửa
dhYZZXZYd
YgZaaaXZd $
djVYZWcXda
dhZaaYWZda $
dYZaaZbada @giving money
beYZZYbada @groceries
XfabaaYZda banh
fYZaaaYada cua
hZZaaZWada day
ZgaaaaWZda lat
jUYbaZYada nang
YXZaaagZda ve
YYfaaZcZdac
XXYaZffYdad
XYZaZeeZdad $
YWYaZhcZdads
ccZViaaUdai
fZZaaZZZdai #
ZZZZjYZZdai han
ZaXZhdYZdai hoc
YZfaaZZadai ly
eWXZYfeXdai te
XTVadhiXdam
cYZaacZadam $
WVYaYigZdam cuoi
ZYZadbbadam gio
bgcYXUgWdan
fYdaaZXadan $
eWZbbabZdan @people and firms that pay
YXXbabhYdan @travel
eWZaaabZdan khach
YXYbabhYdan tour
VkhZZXVXdang
afWXjVaXdanh
hXZaaZXadanh rang
ZffXWUbedao
ZYYaaYhZdao $
aaZYXbZgdao han
bcXZdfXXdap
edYaaYXZdart*
bRcThdbcdat
XZYaaYeedat #
gWVWhfXXdat $
biYaZXaXdate
fcbeVRdZdau
YYZabafYdau #
gWWYaYiYdau $
cYaaaZdadau .
eYaaaaYadau gio
jWZaaZXadau goi
eZZaaZYadau lung
cZaaaaZadau nanh
hXYaaZXadau phu
ZYZiYZZZdau tu
bdiYXYXXdaug*
eWfaZaYYdaughter
XfgaZXXZdaughters
YaWWdcfZday
bYZaaZeZday #
cVcYWebcday $
dXYaeXcYday .
gZaaaZWZday binh
XZYbaYhaday kem
YdaaaZaaday off
YZZaaZgZday rate
XZdaaZcZday them
gYeYXXaadays
bdYaZacYdays $
gVeaZYaXdays .
TVWaeZpXdc
VWYbaVqZdc $
ZaZgYaZZdca
TWfaiZXdde
YZZYlYZZde danh
fYZZaZdYdeal
YYZaZYjZdeal*
YZZaZZhZdealer
gXYZZZfYdece*
ZXZaaZjXdeli*
XZaaaZhXdeliveroo
cYZaaZcZdelivery
fgVZZVhVdem
WWYaaajadem #
bhXZZXeWdem $
ccZaZZbYdem .
YYZaaagYdem duoc
cgXaZXbZden
fYZaZYcaden $
dWYZZWeedent*
eXYZZWbfdentist
eYabaXcYdentist $
YXYZZffYdep
TdcXdYhXdepo*
UecYeTiXdeposit
UeeZdWfVdeposit $
YcZbaZdZdeposit .
YZabaZgZdeposit for
YZabaagXdeposit from
dXZaaZdZdesk
YZYaaafZdete*
YZYaaZfZdetention
ffaXVcZXdi
cWZaaZeZdi #
dYYaZfWadi $
ZccYXdVedi .
YZZaaeaadi @giving money
cXYbbXeZdi @medicine and doctors
gcXaaWaYdi @places
XYZbbYhYdi @repairs and services
qVYbbWVZdi cho
XgaaaZZadi choi
jVYbaZYadi da
eWibZXWZdi hoc
dXYaaWfZdi kham
gXZaaYbZdi lam
dWYZZecYdia
dXZaaeXadia com
jXZaaYYZdiap*
hYZaZYZadiapers
WcVZZdjWdich
YYXabZgadich #
eeZaaZWYdich vu
YaXaZVnYdid
XZaaaafZdid #
VYZaaZkZdid $
YXZaaYgadid a
YXabaZgadid the
fXXZZXhYdiem
kVVaaWaddien
lXZbbZVXdien $
eZZbbXdXdien cho
jZZbaaWXdien nuoc
kZYbbbVWdien thang
eYYaaZdZdien thoai
kWYaZYbXdies*
kXYaZYaXdiesel
kYZaZZVYdiesel $
eZaaaZYadiesel to
dXZaZdcXdieu
dYaaaYdYdieu hoa
fWXZZjYXdinh
bZYaagXZdinh $
chWYYbbXdinn*
ahXYYccXdinner
ViYZZcaYdinner $
kWabaZWadinner at
aYZaZZiYdire*
aYZaZZiYdirect
YYZaZahZdirect @rent and housing
YYZbaagZdirect deposit
XiYZZYcYdisc*
YXYXYYgjdist*
YYZYZZYkdistribution
ZZZYZZYkdistribution $
ZYZaaZhYdistrict
YZZaaZhYdistrict direct
WfZVXZVndivi*
YZaXZaXkdividend
YZaYZaXjdividend $
YZbWYaXkdividends
YZbXYaXjdividends $
geabWaaSdo
faYZaYbZdo #
feWZYbaYdo $
cUYaadfYdo .
YbacaaZado @giving money
bedZaXWado an
hYZaaYXado dung
bYZZZdfXdo la
lYZaaZVZdo xang
YYZbaYgZdoan
WZYeZZgYdoan*
WZZeZZgYdoanh
XaaaaZgZdoanh so
YZZaaafadoanh thu
dYYbaXhXdoc
cZaaaYbadoc duong
gYabbYXZdoct*
gYabbYXZdoctor
dXZaaYgZdog
bWYZZddZdogs
aeYWaeeTdoi
WbXaYdhYdoi $
jYZaaYWadoi binh
cfZaaXWadoi qua
eXaaaZbZdoll*
hVXZaXjWdon
eXYZZZfZdon $
WXZbaaiYdon nha
WfWYXggXdona*
XfXZZVjYdonate
YYaaZfYbdonated
ZYaaaeYadonated $
XdYZZjWZdonation
YYZaaiYadonation $
YVeeWeeVdone
YYYZYffZdone $
cXfbZXZadone .
fWiXWWYedong
fWXbaYgWdong #
ZUhZZWahdong $
beXaZYYedong .
eYYaadXadong bao
faZaaaYZdong dien
XZkbZYXYdong hoc
fbYaaYXZdong nghiep
WYhbbYbYdong phuc
XYbaZeXedong quy
lZXbaaXVdong thue
gXhaZUTfdong tien
eeXgXXXXdont
ZgZZaYZZdont @asking
fXZaaZZadont @deleting
fXZaaZZadont forget
WdYaYefXdoor
XdZaZdaYdoor $
YYZaaYjYdoor*
ZYZaaYhZdoors
YWeZZXfcdot
ZXeZZXecdot #
edXaaYbYdoub*
eeYaaZYYdouble
ccXYXdeXdown
ddZaaYYZdown $
XXYaaYakdown*
beXaYXfYdrea*
cYYbZXhZdream
dbXZYbeYdres*
XcYaZbfZdress
XfYZZXcddrin*
aYabaYfYdrink
WhZaaZWddrinks
XhaaaZXZdrinks $
UdfYXVgddriv*
XgYZZYfYdrive
YXYaZYhfdriveway
YZgaaaXadriving
YXZaZZjZdrop
ddYZYbbXdrop*
eYZaaYeYdrops
eXhZZYXYdry
SkWYYWehdu
ZXaaaZbedu #
WfXZaYbedu $
YaaZZagYdu an
XdZaaadYdu lich
dbYXWaeadua
dfYaZYYZdua #
YfaXXXfbdua $
XdXbagXadua nho
dZaaaaYadua to
lYcaZXWYdua vo
aWiZXhXXduc
ZZZbagXaduc $
YZhZYdXZduc .
ZZZaaYgZdude
dacXXVdedung
iZXaaZYadung @correcting
gYaaaYXadung mua
hYXaaZbZdung quen
TUbaZUnfduoc
WZZabZiZduoc #
RVbaZWlgduoc $
XYZaaaiYduoc chia
ZZZaaVjZduoc li
XaYbbahYduoc tra
dYVbaYagduoi
ddVZYfbWduon*
ddVZYgbWduong
gXabaXZaduong #
YXYaaeeZduong $
XXYaafeZduty
ZZaaeYbZdài
ZZZZgZZZdành
eZaaaZYadày
bdXaaYcadán
YdZaaYfXdâu
YgZaaZYZdù
dZaaaaYadùng
aYaaadZadĩa
cZaaaaaZdương
cZWbaZZedưới
ZZYaafYadường
XeYaaYfZdưỡng
eZaaaZYadạ
YYXbbZiZdạy
haYZaZXZdầu
bbXaaZeZdẫn
aZYaaZeZdặm
ZcXZZcfXdịch
XZabaafYdọn
ZafaaYYadục
ZfXaZWfYe
ZeSbaegTeach
YfaaaYaaeach $
YZUeWamWeach .
YhYaaYZZeach for
bdeZYXYbearl*
bceZYXYbearly
XXYaaZfdearn*
YXYaaZceearned
YZZaaafZearned $
eZZaaZZaech
dZZaaZZaech $
YYkaaZXZed
XbnYYXXYeduc*
XbmZYXXYeducation
YYkaZYYaeducation .
hWXaZYfZeggs
hXXZZZcZeggs $
jXYZZeWXelec*
hYZaaZYYelectric
gZZaaZYYelectric $
gYZZZeXYelectricity
gZZZaZZZelectricity $
faZaZZYZelectricity token
ZZaaaadZelm
badYWedVem
eXYaacaZem $
XXfaZXaeendg*
YYfaaXZeendgame
ZXZaZdeaenga*
ZXZaZdeaengagement
cYgaaYXZengl*
cYhaaYXZenglish
bYhaaYWZenglish @school and books
dYcaaZYZenglish class
XmYbaYWZentr*
XmYbaYWZentry
YjZbaZWZentry $
YYWaYkZZenve*
YYXaZkYZenvelope
YZXaZgbZenvelope $
ZaYaZhXaenvelope for
YYYjVYXgetf
WYZZYZmYetsy
WZZYYZkZetsy .
YYZbaagYetsy deposit
ibYZZYYYeven
hYZaaZZZeven .
WefZYXeXeven*
WfeaZYbYevening
YXfaaZcZevening class
YaYaZZfZevenings
bXYZgcYZever*
XZYagbaZevery
XXkZYXfXexam
YZjZZYYZexam $
ZZgaaZYZexam fee
YYgaaYbZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
hYZaaZYZexpense
hYZaaZYZexpense .
aVXaZWkfextr*
aVXaZWkfextra
dYZbaXfYextra $
YZZaaZgZextra .
YYZaaZiYextra @times and dates
YYaaaaeZextra @work done for others
YaaaaadZextra shift
iYYaaZYZeye
hZYaZZZaeye @school and books
hZYaZZZaeye test
cdeZZYXYf
cbfZZYXYf #
WfeZZWcZfair
XdeZaYYafair $
beWZXbeXfami*
bdWZXceXfamily
eWYaZdbZfamily $
hWYeYXWffarm
WZYbahaZfath*
YZYaaecZfather
YaZaaZYgfd
XcgVWYfbfee
VchWXZbcfee $
YYYabYeefee from
YcgYYdaWfees
dXcZZZeXfees $
XXebaeXZfees for
fXZaZYeYfell*
ZeaaaZXaferr*
aeaaZZXZferry
aeaaZZXZferry $
ceZZaZZZfest*
ceZZaZZZfestival
YbdaZYYdfiel*
YcdaZYXdfield
kXYYZeWYfill*
iXYYaeWYfilled
hYZZbZYZfilled the
fZaZbaYafilled up
XiZbaYYYfilm
YfZaaZZZfilm $
ZfafWWeVfina*
XhYZaYdZfinal
eXZaaYgXfinally
ZZcgYZYZfinancial
ZZcgYZYZfinancial freedom
XZfaaYdYfini*
YaZaaZgZfinished
YchXWYbafirs*
YciXWYbZfirst
YZdaaaaZfirst @giving money
YcbaZYcYfirst @times and dates
YYeaaZcYfirst @wages and income
YXjaaZYZfirst aid
jXYaaZXZfish
efYaaXYYfish*
gZZaaZZYfitt*
ZhYZYbZYfive
ZXYaaYeefixe*
ZWYaaYfefixed
YYZaaYhaflas*
YYYaaYiZflash
cZXZWWbkflat
ZZZaaZWhflat #
gXZaZYfWflat $
XjZaZZZYflig*
XfZaaZcYflight
YhaaaaXZflights
YYZaZfcZfloo*
fYZaaaYZflou*
fYZaaaYZflour
YYYbZkXaflow*
XYYbZkXaflowers
ZYabagXaflowers for
dTfZXgbXfood
XYZbahXafood bank
iYZbaXXafood for
heWZYWcYfoot*
ddYZZXcZfootball
abZUbfbZfor
ZgdXWTddfor #
bYZaaXfZfor @clothes and shoes
ZcXaYiWZfor @family
XaXaZeadfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
eXYaYdbZfor @gifts and occasions
aYaaaZeZfor @meals and snacks
WYZaaefYfor @people and firms that pay
cecaaXXZfor @places
WVdYeeVffor @school and books
fbZdVVZdfor @times and dates
ceYaaZYZfor @work done for others
aXWXhYiXfor a
XeXaaYeZfor an
bdYbaXbZfor both
YZabafYafor dad
fZZaaZYZfor gen
YYZaZedZfor her
XbXaZfZdfor his
YYabaagYfor last
YZYaaZddfor march
ZieZXUeVfor me
XYYaaYjZfor mrs
ZXabbfYafor mum
VbbXcgXbfor my
fYZaZYZdfor october
cfXaZaVbfor once
YYaabYgafor shoes
bcYVccbZfor the
bXYfZYWffor this
fXYaaXeYfor three
adYaZYeXfor two
fWYaaYeYforg*
fXZaaZZaforget
gXZaaZZaforget taxi
gXgZaXXZform*
iYYaaYYaformula
fYZaaZZaformula $
ddYZZYcXfort*
YZabaZfYfortnight
faXZYXfYfour
dbWgYXVefpt
bXYfaZXdfpt $
hZZYXccXfree
hZZZZZZZfree .
ebaaaYXZfree but
XXbgYYgYfree*
ZZcgYZYZfreedom
ZZcgYZYZfreedom .
YZYZaZhafreelance
XZZaaahZfri
YZZaaafZfri $
bWYaaYkXfrid*
aXYaaYkXfriday
XcYZZbfZfrie*
XcYZZddZfriends
WYScVYjlfrom
YYZbaYbffrom #
YeZaaYdYfrom @family
YYYZaYdgfrom @places
YYaaaYgYfrom mom
aWYYYceefrom my
ZYaZZahafrom side
cVXYYWihfrom the
cXZZZYhYfron*
XXZaaYjZfront
lYZaZZXYfuel
iYZaZZYYfuel $
fZZaaZYafuel for
ccXYXWkXfull
YYZaaYhafull set
XhdZZYXZfun
TTUkmfTafund
WWWgkfWWfund $
XWXidgWWfund .
fWYZYceZfune*
eWYZYcfYfuneral
lcXaaXWYg
ibYZaYXZg $
gdWZZVeXga
aYZaaZdaga #
cWZaaZgZga $
hYZaaZWaga ran
hXYbaZZaga ta
fYaaaZXaga xoi
jWXZYXgXgac
dedaXbVYgai
bYaaaZdZgall*
dZaaaaYagallon
WlXZZYbYgame
XjYZZZbYgame $
YbZaaZdagame*
YcZaaacagames
XbZaaadagames $
nVWaaXbZgao
hYYbaZXbgao #
fZZabZYagao st
gYYabYbYgap
VcZaYXZkgara*
VcZaYYZjgarage
XYabaZYggarage $
XcYaaXcegard*
YcYaaXcdgarden
lWYaZcXWgas
jYZaaYXZgas $
daaaaaZZgas and
daaaaaZZgas bill
eZabaZXZgas for
XYZbaYiagate
WWXabfgYgau
ZXUYVgehgave
bcYZYdcWgave $
XWYbYWhigave me
YYZbZiXagave mom
XXaaaiZZgave the
iYYaaZYZgb
gZYaaaYZgb #
gYYaaZYagb $
hYZaaZaYgel
fZZaaZYZgen
YYdaZYfYgerm*
YYeaZYfYgerman
gcZaZXYYget
bfVYYfbWghe
bcXXeeZWghi
aZZaadXaghé
YeaaaZaZghế
acVfWhcUgia
YXXhaeZZgia #
ddWWYfZYgia $
WZXbaYkYgia su
WfjXXWdWgiai
cddYZXcWgiam
WhYaaZdXgian*
WhYaaZdXgiang
VVjXXfeWgiao
YZkaZXYZgiao duc
YYiZaYYagiao trinh
cWZaaYgZgiat
cXaaaZeZgiat #
keYZZWYXgiay
kXXabZWZgiay #
lXXabZWZgiay $
WdXZYlZYgift
YXZbaiYagift $
XgYaaWdagift card
ZYZbaiXZgift for
ciXYYYcXgig
edZZZYYZgig $
ZYZZZahagig .
ZcVYbgeWgio
XXZabZhZgio #
ZdZaZWfZgio $
VYYbbYnXgioi
WZabbZhYgioi thieu
YWYaZchagirl
XeYaZYfZgirl*
XeYaZXfZgirls
XeYaaYfZgirls $
aWXYYcfegiu
bYYaZYbfgiu xe
XdcZZWfZgium
hZYeYcVWgiup
jaaZaYWYgiup viec
YWYZZkdXgive
YXZaZkYZgive .
YaaaaYfZgive me
gcXZaXaYgiày
ZcbeaYYZgiá
XZhZZXdZgiáo
cZaaaaZagió
ZZbaaZdagiùm
fbZZacWZgiúp
XcgYZYbYgiải
acbZaZaXgiảm
bYZaaZdagiặt
ZZZaaZeZgiỏi
ZZZabdZagiỗ
WaabaahYgiới
YYYbbYhZgiờ
dYYZZccZgiữ
fcYaZYaZglas*
gYYaaYaZglasses
gZYaaZYaglasses $
idXaZXWZglov*
idXaZXWZgloves
hXZaaZYagloves $
geXXgWZWgo
eYZaaZZago $
ceZYfYXYgo .
cceYYZaWgoes
dYcZZZdYgoes in
XeeZZbYYgoes under
ieVYYbbVgoi
gWWaaZhXgoi #
kWZbbXWagoi $
bXYbagYZgoi ve
XhXaZXdZgolf
XiYZYXfYgone
YcZZZZfZgone $
cWgZZWeXgood
YbZcdjNagop
bgXYddVXgop $
YZZgYZYegop von
fbXXXdcYgot
acZaaeXZgot #
UWYaaXmdgot $
eWZaaeXZgot a
iYabaZWZgot lunch
dbZaaYaZgot me
cZaaaYeYgot my
afaaaaWagot one
XZaabZjVgot paid
dVYZaYjYgrab
YXcaYgbYgrad*
YYdaaZdYgrade
ZZYaYhZagraduation
TdVYWkddgran*
YXabahYZgrandson
YYZbafYagrandsons
XeYaagXYgrea*
XfYZagXYgreat
fXZaaZcYgree*
fZaaaZYYgreens
iWXZZhWYgroc*
hWXZZiWYgroceries
hZZbaXYZgroceries $
hYYaaZZagroceries .
XXeaZXgZgroo*
bcWZXXgcgrou*
cdXaZXZdground
YYYaZZkZgroup
WadZZWYigues*
YYZaaZYjguest
YbZaaYaeguests
YRTcgjabgui
dWVfUalWgui $
XZYZYqWYgui me
XZZaaYjYgui tien
ZbaWlZZVgui tiet
kaZbZYWXgui xe
WZgZYdcXguid*
WZhZYdcXguide
XahZZYdYguide $
XahaZYcXguit*
XbhaZYcXguitar
hYYaaZXagung
eZaaaZXagung $
WWYZZegdguy
YZbbaXgZguy @giving money
YYZbaZgZguys
eYYaZYgYgym
idYZZYVZgà
cdcaYZXZgái
fdWaaXbYgói
ZdZbdeTYgóp
eYaaaZYagõ
fXXaaXdagạo
YZZbaZeZgấp
XYYaadeagấu
dZaaaaZagọi
afYaaZYagội
ZVWcedaagửi
ebcYYVcZh
gXYaaZbZh #
YfXZZYadh $
XZZabagYh @receiving money
hXZaaaYYh @times and dates
YZZabafYh duoc
iXZaaaYZh sang
hfUYYcbVha
fZZaaZYaha sot
fUYZZfdXhad
XXZbbYiZhad $
fYZaaZXahad lunch
YXaaaYgahaha
ZbaXWZfchai
gcZbaXWZhai @family
XXZabZedhai @health and units
eYaaaaYahai @household things
hXZbaZXahai to
eXYZZYfZhair*
gYZaaYbZhaircut
YYZaaafahaircuts
ibZXVXeZhalf
YbYaZcdZhalf @sports
dWXaZYfdhalf @times and dates
YXYbaZhZhalf day
YbYaZcdZhalf marathon
gXZaaYeXhalf of
cZaaaaXdhalf year
ddYZaXdYhall
deYZaXcYhall $
gXZaZYeYhall*
idXZZXZYham
ZUVegVedhan
YaYfaacXhan #
YaaXZZahhan $
ZZZZjYZZhan .
aaaZXbZehan lai
YdbXdZdWhand
YecaaYZZhand $
bWcZXcfYhand .
XYZbaZjYhand*
dZUeaSdehang
jVXXZXbehang $
gaaaaaWYhang @shops and brands
jaaaaZUXhang shopee
UZZZaZeghang tra
bXZbaYgZhang xom
abiYYWdXhanh
iZYaaZWahanh $
YZfaZZZahanh nghe
cYYaZgYZhann*
bXYZZfdZharo*
cWYZZgcZharolds
bYaaaYdZhas
baXZZVlYhat
YYZaaXjahat dam
adYaadZYhave
abVXWegbhe
XeZaaeXZhe @asking
YYZaaWfdhe @giving money
YZabaXcehe gave
XcYZYYjZhead
YYYZYZkahead .
XYYaZaiahead*
YYYaaagaheads
gYcZaZYZheal*
hYYaaZZZhealth
gZYaaaZZhealth @insurance taxes and fees
hYYaaaZZhealth insurance
iXZaaZYZhear*
aXZZZdZeheat*
aYZZZeXdheating
eZaaaaYZheating oil
aYaZZZhYhedg*
aYaZZZhYhedge
YYYZZdgZhelp*
YYYaZcfZhelped
bXZaaYhXhem
dYZaaZcZhem #
efXYYXXehen
hXaaaZXZhen $
cWYZYXhdhend*
YaaaaZgYhendersons
YWVYkedXheo
aYYbaYeaheo #
ZZZZhZYaheo $
YZYZhfXYheo dat
bTVYXihaher
bYYZZfdYher $
YZaaaYccher @rent and housing
aYYaZYbfhere
WdYYeXhXhet
ZZZaaZfZhet #
cYdZZfWZhi
jWcYcXZXhiem
dZZacZYZhiem $
iZXaaZXZhiem y
VbfYaXgYhinh
ZhYaaaXZhire
XfZaaaYahire $
YYVZYgaghis
dYZaaXYfhis $
WgYZZYiXhit
ZZZaaagZhit $
iZYZaaYZhiểm
aYZaaZeahnay
XgVYYhfUho
dVcaZXfYho #
bYXaZecZho $
YaaaaYdaho @family
YZZaaZfZho @giving money
eWYbaeYaho cho
ZaZaaeYaho quy
VYZZadhZho tro
abfYWbgThoa
bWdaZfXZhoa #
dXeaZaZZhoa $
WWYbbXoYhoa hong
iZZaaYXZhoa xanh
XYYaaZkZhoan
XYZZaZiZhoan tien
YXYZZgeZhoan*
YXYZZffZhoang
TSqYgcYUhoc
YZaZeeYZhoc $
ZZgZeZXYhoc @school and books
YZiaaZXZhoc @times and dates
XZdajXXZhoc cho
ZafaZZXahoc dan
YYiaZZYahoc hanh
VZlaZXZZhoc phi
XZWaZheYhoc sinh
ZZgaaZYZhoc thac
WambaYVZhoc them
ZZhbaYXZhoc tieng
YYkbZYXZhoc ve
XZWbaZiZhoc vien
YXgbZYZbhoc vo
ZgfYWbaUhoi
XXkaaXaZhoi thao
eYaaaaYahoi truoc
XWYafYedholi*
XXYZfYddholiday
ZYabZagXholiday pay
adbZYYgVhom
dWYaaYiXhom nay
aeXaZaaZhom qua
cUWaZjeWhome
ZWYaahbYhome $
XZaaagYZhome to
WfZaZfZXhome*
YYabagXahomeless
YYabafXahomeless guy
WcYZfXgYhone*
WVXaaemXhong
ZXYZbfaZhong $
YYZaaYhZhong ban
hVVZZedXhop
hZZaaYXZhop #
gYZaaXbahop $
XYaaaecYhop @meals and snacks
aZaaaZdZhop com
eYYaaeVahop sua
ZgYZZdXZhors*
YYYZZfeZhosp*
ZYYZZcfZhospital
YZaaaZfZhost
YZabaZfZhost @family
egYaYYYYhost*
dgYaYZYYhostel
fcYaaYXZhot
fZZbaZYahot vit
gaXaYYfWhote*
gbWaYYfWhotel
YeZaZZbZhotel $
jXYaaaWZhotel on
WffaYWdXhour
XefaYXbZhour $
ZeZaaaZZhour .
WZXaZYnYhour*
VZXaaYmYhours
XWYaaZkZhours $
ZZYbaaeZhours .
ZXaaaaeahours at
eaUXgUebhous*
baVXhVdchouse
cYYaZZfYhouse $
fXaabXaYhouse .
XYaaeZWfhouse in
XYaaZaiYhouses
bcZaaYdYhoà
YZZaaZfahoàn
ZYZaZecZhoàng
gYdaaYWZhoá
XXXlZXWghpg
YZYiaZYZhpg gia
dWeaZYdXhr
VcfZYYiWhrs
WceZZYfXhrs $
lbXaaXVZhu
jXaaaZXahu tieu
fYZaaZYahu tiu
YhXabXbZhue
YdZaZYeZhull
dYZaaZdZhund*
XYYZZehYhung
YlXYYZcWhuon*
YlXYYbcWhuong
cWYaaddYhuong $
XmZZZYWZhuong thu
YYZaZfbZhusb*
dXYaZYfZhut
cYYffYXXhuu
gXYaaZcZhuye*
cXZaaZdZhuyen
dZaaabYahuyen $
gZZaaZXahuyet
aXXaaecYhuyn*
aXYaaedYhuynh
bZZaaZcZhuyện
YfYabYbahuế
YYXbbaiYhv
dfXZZcXYhà
ZYZbaZgZhàn
bYXdbWdchàng
bYeZZYcahành
YZZaaafZhái
ZXZaaXiZhát
XadZaZdZhình
ZcaaZZeXhôm
ecZaaZYZhũ
bdZaaZXZhương
YhaaaZZZhưởng
cYZaaZdZhạ
bYYddYXchạn
aZaaaacZhải
fZZaZZbZhầm
aZaaaZeYhẻm
dZaaaaZahến
YcZZdYdYhết
WdYaabdZhọ
WVjYdcaWhọc
WdaaaYdZhồ
fYaaaZYahồi
XXYaaciZhồng
ZXZaafdXhộ
VgdZYcaWhội
fYYaacYZhộp
fYaaaZYahủ
bdYaUfXdi
XYZZaeeZi bought
fYYabcWYi gave
YbZaadaYi got
aeYaacYZi have
ZYaaZfYai put
YZYbbfYai send
WhYaZYdZice
YZhaaZYaielt*
YZhaaZYaielts
WXbacbcbin
edWYeVYdin #
UdSVcbhgin $
VgXXWadgin .
ZaZZZZgYin @games music and films
ZcZaZZeZin @hobbies and garden
XgdaaaWYin @places
YYabaZdcin @rent and housing
aZZgXYZbin @savings and investments
eXZaaeaXin @times and dates
YYaZZZecin @wages and income
WcYZXcgYin a
ZcZaZZeZin coins
dYZaaYdZin full
YZZaaagZin hand
ZYZaZddZin it
aXaaZZhZin lottery
cWXeeWeXin my
aVSafeccin the
aeXZZfWainch
aeXZZfWainch $
gYYZZZbbinco*
gYYZZYadincome
Waaaaacdincome $
iZZabaXWincome tax
YZZiXYZeinde*
YYZiWYYeindex
YYZiXYYeindex fund
XXZaZffZinsi*
bghZYWZVinst*
bchZZYWXinstalment
bYiaaZXYinstalment $
nWcYZXZWinsu*
hYYaaYYainsulin
mXdZZYVYinsurance
kZXZaZYZinsurance $
eVVWWfXlinte*
VYZaZZVointerest
WZZaaZWlinterest $
ZZZaaZYfinterest .
YaaZZaYfinterest on
kZaaZZYWinternet
hZaaaZYYinternet $
abWjhWVWinto
bXYhfXXXinto the
WZZaaZlXinvo*
WZZaaZlXinvoice
WZaaaaiXinvoice #
YZZaaZhYinvoice paid
kXWXaXdaipho*
jYWXaXdaiphone
kYXXaXbaiphone #
aYZbaXgZiron*
eVaVccadis
YYZbabeZis #
WXYfiXWdisa
YYZcgZYaisa $
ZddaZZYZisnt
efaWccYTit
cfXYXccWit .
hZYaZYZZit @asking
YYYbfYbait @times and dates
dcZaZYaZit was
eYeaaYXYital*
eYeaZYXZitalian
WZgZdeWYits
dYYaZYeajack*
eYYaZYeajacket
eXYZZYfajacket $
cZaaaZbZjam
WVYYoXfYjar
YYYagZeYjar $
ZYZYjZYajar .
XXaaaZiZjars
YcZaZZfYjess
jZYZZZYZjio
YYhaaYYajlpt
VWXaZenWjob
YZZaaYhZjob $
ZaaaaYfYjob .
ZZaaaaeYjob paid
fZZaaZbYjuly
aYZbaYdcjune
gfYaZdUWjust
fYaZbZbXk
fVebZYaak #
bWYbaZfak $
jWabZYXak .
gXaaaaWak ly
YlZaaYWYkara*
YkZaaZWYkaraoke
YhZaaZXakaraoke $
cXdaZcZZke
aYeaZXcake $
ZYaaaYfZkeep
bVeaYccYkem
YaZbaZeZkem #
XZYbaYgakem be
hXZaaZXakem danh
aWfYZfaYkeo
YeZaaYdYkept
cbXZaZeZket
bYYZZecZkey
hcWXZcZYkg
lZXabXXakg $
TdWaaWjekhac*
SdWaaVkdkhach
bYaaaZcZkhach #
YXZbaZiYkhach $
ZYaaaYhYkhach ck
YXabbZgZkhach di
XZaaaZgZkhach lay
XiaaaaZXkhach san
YXabbYhYkhach tay
ZYaaaagXkhach tip
WYabbZkUkhach tra
YXYbaYiakhai
XXYbaYiakhai truong
hWXaaWgXkham
gYabaYXakham mat
eaZaaZXakham nhi
gYZaaZXakham thai
feYaaXYYkhan
ecYaaYcYkhan*
dcYaaYcYkhanh
WYeaaZfZkhao
WZZaaagZkhao sat
eXYaZYbekhau
nbXZZXYXkho
dXYaaZdakho #
oXZaaZTYkho $
XUoYYeYXkhoa
YZgaaZXakhoa #
cYZaaeXakhoa $
ZZhaaZXakhoa @school and books
ccYZaaaakhoa*
gXcZZXcYkhoai
hZZaaYXakhoai lang
adWabaaakhoan
aWYYYdedkhoan $
jZYZaZYZkhoe
aZZaaXgYkhoi
XaZbaYhZkhoi @refunds and paybacks
XaZbaZgZkhoi thoi
ebVXYcadkhon*
ebVXYcadkhong
gYaaaZXZkhong $
YcYZYeeXkhong phai
hZYaaYXakhop
XXjZZcZYkhoá
cbZXaaZckhoản
faZZaaYakhoẻ
bZYZZiXakhuy*
YZYZZiYakhuyen
ZZYZZhYakhuyen hoc
ZaYZZfZakhuyến
WcYaaXhbkhách
eXYaaXfYkhám
jYZaaZWZkhô
eWYZacYckhông
fYaaaZZakhăn
YZcaaZdZkhảo
ZaZaaZdakhỏi
dZaaaZYakhớp
WWiYYXYiki
YYfZaZcYki #
YfZaaZaZkich
YZYbZecakid
aeaWecZVkids
YbZbaeZZkids #
YdXaZWgakids $
WYXVmXZgkiem
YaZXfaXdkiem #
ZaZWjZZbkiem $
ZaaZfZZZkiem dai
WXeaZebYkien
YYYaaZhZkieu
hYZbaZXZkilo
WhXaZeaYkim
aWXZaehXkinh
aXZbZYiYkitc*
aXZbZYiYkitchen
aeZZZdXZkitt*
ceaaaYXakitty
ZZZaaaeakiều
YaZXiYXckiệm
YZZaaZeakiện
ffWZaeVWkm
hXZaaZXZkm .
jYZaaYXZknee
efYZXcZWko
YYaaaZgYkoi
aYZZZYjYkowa*
hgYZZYXWktx
hYZaaZYYktx $
ddbbWYYZky
YXfXZYdeky #
kVWYZcbYky $
XaZfaZYbky han
iZZbaZXYky tuc
YZYaaafZky yeu
aZaaaZcakéo
ZZfaaZZZkì
bYZaaZeZkính
ddWZZcaYký
bZZaabaakế
ZdZaaaZakịch
bYccZYZbkỳ
XeZaaZbZkỷ
YedaZXbZkỹ
iXXaaZaZl
hYYabZXal #
fZZaaZYZl $
ZZcWVcdela
bUWZYegcla $
dXeaabWYla @giving money
aXZbZXbhla @wages and income
YZaaYfcZlabo*
cfZaaYXalac
YcaaaZcalach
YcaaaZcZlach @household things
XcaaaZdalach tray
adeaZWZYlad
beeaZXXYlad $
XWZaZdkYlady
ZZaaacaZlady @giving money
YRfaVSdplai
aWcfZXfVlai #
XVcYYWeklai $
aaaZXbYflai duoc
ZaYZZaXilai gui
jZZbaZWYlai mai
gYYYaZVglai ngan
ZaZZXaZhlai so
ZaZaXaXhlai tiet
ZaYXaaZhlai trai
aZiZZYYXlai xe
aWcXaejTlam
cVXZZeeZlam $
fZaaaXZalam @meals and snacks
VZXabZmWlam them
chdXWUgUlan
aXcaaYfYlan #
kWfZZYWYlan $
iXYaZXfWland*
XYaaaahYlanded
hYYaZYcYlandlord
WbXZZdcdlane
gWXZahYYlang
fYZabZYalang $
ZWXbbYmXlanh
dXZaaacZlanh #
dYYaaZeYlanh $
YZZbbZfZlanh cho
VaZaaYjZlanh luong
YYZbbZgZlanh tien
eXYabZeXlao
dYXaZYgZlap
XZZbaYgalap may
kWcZXXaZlapt*
kWcZXXaZlaptop
hYXYZZcZlaptop $
kYWbYZXblaptop cho
YiYaaZYZlase*
YhZaaZYZlaser
YhYaaZYZlaser tag
eaXZYXbdlast
ZfaaaaXZlat
ZfZaaaXZlat #
fWYaZYcelate
gdWYYVaflau
jXZaaYYZlau $
fcYZYYXflaun*
hXaZaZaXlaundromat
YXZbaZiZlawn
bTdYYUlclay
ZYYabYiZlay #
ZWVZZXlflay $
YZZaaYfalay cong
dYZaaZcZlb
YafXXgbVle
YZXZagdYle #
YXiabYaZle phi
ZhYaZYbYleag*
ZhYaZYaZleague
YXgaaYdZlear*
WcYaZYcfleas*
XYZaaYcglease
XWYaYhfZleav*
YYZaaYhZleaves
ZYZbZhXaleaving
ZYabaeYaleaving do
hZaaZZYZlecc*
gZaaZZYZleccy
gWYaZWjXleft
YZabZYgaleft $
YXabaYjYleft me
hYZaaYXalegg*
hYZaaYYaleggings
cXZaaYgYlemo*
cVdYZcgVlen
YdYaaZcaleng*
peTbRVgWlength 0
gcbXXZcXlength 1
bbbXYZdalength 2
XbaWadcblength 3
YaXaZbbelength 4
hZZaaYYZlent
hZZaaYYZlent tom
eYaaaaYaleo
eYaaaaZaleo $
XUjaZWiYless*
XVgaZWiZlesson
ZXeaaYcalesson $
XWiaZYdZlessons
ZacaaZcZlessons $
XXlaaZXZleve*
XXlaaZYZlevel
XXlaaZYZlevel #
XXZaZibZli
XWZaZicZli xi
cYXaaYgYlibr*
cYXaaYhYlibrary
ZagYZaZZlice*
aagYZaZZlicence
aafYZaZZlicence $
XdZZaZgXlich
ZeZaaaYZlich da
jYZaaZXYlidl
iYZaaZXYlidl $
deXYZXeYlien
XfZZaZdZlien quan
eYXaaXfYlieu
bdZaZYbZlife
WVfXehaWlife*
YYgZZYeYlifeguard
bdYaYYbalift
hcXYYfVXligh*
jYZZaYYZlight
iZZZaZYZlight @bills phone and internet
fZZZaZZZlight bill
fYaaaZYZlike
eXYaZYfYlind*
gXZaaeXYlinh
fWWZZedXlit
eWXZZfdXlit $
eXYZaYeZlitr*
fXYaaYdZlitres
dYYaaZdZlitres $
WUfYXhcclitt*
YVWaYidclittle
YYZZaXkZlive
XYZaaZiYlive*
XYZaaZiYlivery
abZaaZdZliên
dZYaaYdZliệu
cbWZYfdXlo
cWXYYcjYload
iXZaaZXZloaf
kXXaaWaZloc
kYYaaYWaloc $
VeZaZYaglock
XdZaZYgZlock*
XZaaaYXklodg*
YZaabYXhlodger
YZZaaZiYlogo
XXXZZXgiloi
YYYaaYjZloi $
caXaaXhYlol
daYaaYbalol .
feZYhUXWlon
ccXaZYbZlon #
edcaZXWZlon $
faUXeXYelong
fYaaacVZlong $
cZZaZZeZlong xuyen
fYaaaXbZlook*
ZUmaYUhWlop
VXfabYgZlop #
YZdaaZcalop @hobbies and garden
XYgaZYdZlop ve
WmYaXbYZlost
YhZbaYYalost $
YjZaYZYZlost .
agYaZXbYlot
WiXYYdcXlott*
YhYZZYeYlottery
aYaZZZhZlottery .
dYZZaYeZlove*
XgYaZeWalu
dWWZaYjYlua
YZZaaafZlua #
YZgbbYXaluan
dWXZZagZluc
dXYaaZdZluc #
kUYZZWhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXZalunch .
fZZabaWalunch on
gYaaaZWalunch was
fZaaaZXalunch with
dXYaZYfalunches
hYXaaZbXlung
dZYaaabZlung $
ZiXaZXdYluon
cfYaaZXaluon $
dZWZaalSluon*
eZWZaZlSluong
VdYYZejTluong $
WZZaaagZluong bao
YZaaaaeYluong cty
YZaaaZgYluong cung
jZZZaYWYluong giup
nYZZZZUYluong kho
jaaaaaUYluong nhan
WZZaaahYluong t
UaZZaZnWluong thang
WZZabZhYluong thu
XZZaaafZluong thuc
WZaaaZhZluong tuan
XZZaaaiYluong ve
edZaaYXZluot
dXZaafXZlut
cYZaZgXalut $
YZjaaZXZluye*
YZjaaZXZluyen
ZZgaaZYaluyện
YaeaaZYaluận
dbhYYTcWly
WcfaaYYaly #
ccdYYWdYly $
jWZaaaValy @drinks
jWZaaaValy ca
YadbaYaZly hoa
YYaaaagZlyft
bVbZYcbelà
dVaZbagWlàm
cZZaaZbZlá
YYgZZZeWlái
YXbZacdZlâm
dYXcXYVjlãi
XZZaaZhYlãnh
cZaaaaZalèo
cdZaaZXalê
bYdZaYeYlên
ZYZaaddZlì
ZYYaadcZlít
caaaaZZalòng
dZaaaZbalô
YcZaaZeZlông
ZYZaaafZlúa
cYZaaadZlúc
bcdZZWcYlý
bZaaaacYlưng
fYaaaZYalươn
cZXZaajUlương
ccaaaZXalượt
YbaaaZcalạch
cXeZZXcZlại
aZaaaacalạng
cXZaaZcalạnh
ZdaaaaYZlạt
bWaZZXhclấy
dbdaZZWYlần
cXZaaYZelầu
ZeZaaaYalẩu
dZZaaZdZlắp
YgZaZZaZlặn
XZYaafdZlễ
ZYfaaZYalệ
YcaaaadXlịch
dZaaaZZalọc
fZZaaYYalốc
XebbaYZalớn
WYgaZXfZlớp
YaaaaaYflời
dYZZeZZZlợn
Zaaaaacalụa
jWaYZYdXm
iXaZZYbYm #
ecdYXdXWma
eXZbafWama $
bXfaZYbZmac
jYYZaZYamacb*
kYYZaZYamacbook
jYYZaZYamacbook $
eZYaaaYamacbook m
eZXYYXdfmach*
dbYZZYgXmachine
XcZaaZhYmachine $
YXZaaYjYmade
XYZaaZiZmade $
ebXZZdaWmai
fYZbafWXmai nha
YZZaaZhZmake*
YZZaaYhZmakeup
decXXbaWmam
dcXaZdWZmam $
XYYZYkaamama
YZZaZhYamama $
eYZZZeXZmama*
fZXZYceWman
hXYZfYZXmang
aYZaaZeamang*
bYZaaZdamango
XbXaZeeZmara*
XbXZZeeZmarathon
YXYaZedZmarathon $
cYXZZYfbmarc*
dXXZZYfcmarch
gYZabaWZmarch #
XZZaaaiXmarch $
dYXaZYiXmark*
cYZaZZgYmarket
ZZXaaagZmarking
eXZaZYdZmart
dYZaZYeZmart $
YZibaYYYmast*
bgVYXaVjmat
idXZYcUbmat $
XZZbaaXgmat bang
ZcWZYYcematc*
YeXZYYdematch
YdYaaZeZmatch fee
YeaaaYcZmate
XXkaaXbZmath*
XXkaZXbZmaths
YhZaaYYZmati*
YhZaaYYZmatinee
dXYZZXhZmatt*
YZZaaZYgmatu*
ZZZaaZYgmatured
bWkZZXbXmau
eYhZZYXZmau $
ZdcWaeeRmay
bXZbaYgXmay #
WfWZegXXmay $
XZZbaYgZmay ao
haYaZZXamay bay
XdXbafYamay dua
WeiZZXYZmay tinh
YYZeaYYgmbb
YZZeaZYfmbb $
YYZaaYiZmc
YcWWTghdme
ZYYVUgffme $
dbbYWacame .
XXZaaWoYme @giving money
bZaaaYeYme @refunds and paybacks
ZZabaYfZme a
bZaaaYeYme back
VXZbZVqZme cho
ZZaaZXjYme chuyen
fgYbaXUZme con
YZabaYgYme for
dfYZZdVZmeal
gYZaaZYZmeal deal
hWXZYecYmedi*
fXYaZgWZmedicine
iXYbZYYZmeij*
iXYbZYYZmeiji
gXYaYcaZmen
WdXZYdgYmeo
YYZaaagZmerc*
YXZaaagZmerch
eYZZeZYZmerr*
eZZaaZZamerries
dZZaaZYamerries size
fYZaaZZZmet
eZaaaZYamete*
fZaaaZYameter
eZaaaaYameter $
mWZZaZXZmetr*
kWZaaZXZmetro
jTTYYeddmi
gWWYZVegmi $
fZaaaYXami goi
iYYaaZWami ly
hYZaaYXami quang
aYYaZgbZmi tom
cZZaZZdZmidn*
cZZaZZdZmidnight
gcYaaYWZmien
hWYaaZcZmien*
hWYaaZbZmieng
hXZabZXbmieng $
eZZaaZYamieng dan
bXYaaZiYmile*
cYZaaZcZmiles
YZYaaZhYmilestone
YZYabZhYmilestone #
fWXaaYhYmilk
kYYaaZWZmilk $
cXZaaZdZmin
gYZaaaYaminc*
gYZaaaYamince
gYZaaaYamince $
gdYZZfUXmine
iYZaaZXZmine @asking
dcTYYheVminh
afXYYeaXminh $
cYaaadXaminh @giving money
hXaaaZWaminh @meals and snacks
gXaaaaWaminh an
XcZZZYgamini
XcYaaZfZminu*
YZZabYiYmiss
XdZaZdbYmiss*
eYZaZacZmiếng
cSdgWdcWmo
ZZYfYXgZmo $
cYXaaYfamo @groceries
bYYaaYeamo rau
fZZaaaYamo ruot
cYYaaZYgmobi*
cYYaaZYgmobile
ZWeZYecYmoc
YYkZaZYZmodu*
YYkZaZYZmodule
XdcaVZdcmoi
ZefZYXaXmoi $
XZWaaZfdmoi @giving money
dXXbbZdZmoi @groceries
XYZbaagZmoi @receiving money
XacdZZcZmoi @times and dates
XYZaaZddmoi dong
ffXZZXfUmoi dua
eYYaaZbZmoi dung
ZXYbbdeYmoi nguoi
WhYeYYWdmoi thang
bVWYddiVmom
XYZbZjXamom $
YYaaaYgYmom .
YZabaWiYmom gave
ZaYaZWkZmom sent
cYYbZhXZmoms
dXfZZYcXmon
YZgbaZXZmon $
aRZWbfdgmone*
aRYWbedgmoney
YXXZYXgimoney $
XXfaZgZXmoney for
eXaaaZbZmong
cXecSdYbmont*
cYdcTdZamonth
eXbZaYfWmonth $
aZdcVfVcmonth .
XYbcWdacmonthly
WbeeYYdWmonthly $
eVdYYbacmonths
cXeZaXXdmonths $
dZZaYfXZmore
cWYaaYiYmorn*
cXZaaYgYmorning
YYZaaZhZmorning $
iYZaZZYYmort*
iZZaZZYYmortgage
jYZaZZYYmortgage $
ZZZZZgZamosq*
ZZZZZgZamosque
bbcYXbgVmot
dZaaaaZamot @household things
dYZaaaaZmot @times and dates
YYYaagZamoth*
XZZaafaamother
ZbZWdcdWmove
YhZaaZYZmovi*
XhZaaZXamovie
YfZaaaYamovie tickets
cYZaaZcamowe*
ZYZaaZeamowed
WVYZYbifmr
YWYaZWqXmrs
XYYaaYlYmu
dZbgeaVSmua
acVlYXYYmua #
XYZZaZjZmua ao
XdfZbYWamua cap
dYYfaZYYmua chung
ZaZgZaZYmua co
gYZaaZYamua con
lZYYZYZamua dat
lZXXbXXbmua iphone
XYcZaYgZmua lai
hYZaaYXamua o
jZXZaYYamua sua
jZYYaXYbmua thuoc
dZYfZYYZmua trai
WYYZiXfZmua xe
ZeddbcVTmuc
hYZaaYXamuc $
XWcZYjYZmuc @giving money
ZYZgdYZZmuc @savings and investments
XXdZYjYZmuc cho
XhaaaYXamuc huong
iXaZaYZZmuc thiet
YXZbafaamug
lYYaaYYYmui
kYYaaZWZmui #
eZZaaYbZmui $
XVYZYigYmum
XWYaYjdZmum $
ZZaaaZdZmum paid
ZYYbZgYamums
XVXaYmdZmung
YYZaZkWamung cuoi
YXYaaXkZmung tuoi
fXZaaZcZmuoi
fZZaaZYamuoi $
gWVZZUegmuon
mXYbbWZXmuon $
gXYaaYaZmuon*
hYYaaYaZmuong
eaZaaaYamuong $
XgeaZYXZmuse*
WgeaZYXZmuseum
YgYaaZZZmuseum $
caaaaaZamuối
dYZaaaaamuống
ZZaYbdZbmy
eYaaaZbZmy $
XXZaZZchmy @car fuel and parts
hYZbaZXamy @electronics
ZaeYWkXWmy @family
dXZaYcdYmy @friends and flatmates
XYYZZdddmy @people and firms that pay
jYZaaZZXmy @rent and housing
aZYcdYeXmy @savings and investments
XYaYZeaemy @school and books
beZaaZXZmy @times and dates
XZZagZeXmy @wages and income
YfZaZXcZmy @weather and sport results
eZZaZZdXmy account
YZaaaZfZmy bike
cdZaaYaZmy bit
YZYaagZamy brother
YYZbaYhZmy cut
eXdaZaXZmy daughter
ZYaZZZddmy old
bccYdcYVmy own
fgXZZYXZmy part
XaaaaZgYmy paycheck
hYZaaZXamy phone
jYZaaZZYmy room
bcZYYagYmy share
ZZZbYfZamy sister
YXgbaXcZmy son
abgdXYYYmyse*
abfcXYYYmyself
eYdaaXZamà
YYgaaZaYmàu
cYZaaeXamá
fZZbaZXZmái
eZcZbWeWmáy
YbYaZcdZmèo
hVXYZdYdmì
ccYZZbdXmình
bdYYZcaZmùa
fYZaaZaZmũi
YZZaaaeZmưa
YaYZaZdemướn
jYZbbYXYmượn
gZZaaaYYmạng
eeYZZcVXmất
YdYZZeaZmấy
YZbaaadamẫu
edYaaYWZmắm
gYaaaYXZmắt
WdYaaZXimặt
abWZXggWmẹ
dZaaaZZamệ
XZZaabfamổ
ceWZZXcamỗi
dbbZYXdYmột
dYYaaZcamớ
ZVdZYcbdmới
daZaaaYamỡ
aedaZcVXmục
WXZaZhdZmừng
cYZaaZdZmực
aYYdaZeYmỹ
heeXVbYUn
WegaZYaYn #
dYZaaZcan @refunds and paybacks
gcYaaZXan a
dYZaaZban back
adeYdbVWna
YdeYebVXna $
YeaaaaYanach*
YeaaaaYanachos
XhYaaYaZnail
YYaaaZeanail*
ZYaaaZeanails
eZbYVaacnam
eZYaaacYnam #
eWWYYdcdnam $
gZYcZZYZnam .
eYXaaXiWnam @loans and debts
UZZbaYkZnam tra
kZYbbYWXnam vay
cXXaahWanam vien
dTfZYceWnang
hUfaZYYYnang $
dZaaaaZananh
dZaaaaZananh $
iaZaZYXZnann*
jaZaZYWZnanny
jaZaaZVZnanny salary
ikUeXUWXnap
nXXYaZXZnap #
iZXgYWWZnap $
XiZZaaYanap game
YfZZaaYanap lien
eYaaaaYanap them
hXZaaYaZnapp*
iYZaaYYanappies
fYZaaZZanappies $
YXXZaghWnau
ZZaaaXfZnau @gifts and occasions
aWaZbYhbnay
bYWbaZiXnay #
bTeWeVianay $
deWZeXZYnay .
ZZaaaadZnay chay
XXZabZianay chia
YZaaaadanay dc
YZYaaahXnay duoc
gXaaaZWanay minh
ZZcaaZcand
YZaaaZgYne
YZaaaZgYne .
oZYZYXXZnece*
maXZYXXZnecessities
kYYZZZYZnecessities .
cXgaZYbYneed*
WUXaYeggneig*
YXZaYXfeneighbour
XWYaZafeneighbours
aYaaaZdaneighbours #
mXXZaYZYnem
jYXZaZaYnem #
hYZaaZXZnep
hdWYZYcWnet
YcZaaacZnet $
dXZaaZeYnet .
YkYaaZXYnetf*
YkYaaZXYnetflix
YhZaaaYZnetflix $
jXTVfeXZnew
hYZaaYYanew @clothes and shoes
WXYbafeZnew @electronics
eZZaaZYanew @medicine and doctors
dZZagYWYnew @rent and housing
cZZaaZcZnewa*
cZZaaZcZnewark
XWYafdfXnext
YWZbadgZnext door
bfYaaYcXng
YYjbbYYXnga
ggXZZXWZngam
bVZebWYfngan
YacaaZdZngan $
cYXfcYShngan hang
baaYXbdbngay
bacYYVcdngay $
TelYYeWXnghe
YXYeYfbYnghe*
XYZeZYgZnghen
XYZeZYgZnghen .
ZZaaafXZngheo
WXYaaffYnghi
baadYbcWnghi*
cZYZaZeZnghiem
cabdZWbXnghiep
bbdeZXXYnghiep $
ZZaaaacanghiệm
cYYdaZcZnghiệp
ZadaaZaZnghề
gXXaZeYYngo
aUdYXeadngoa*
ZUdYXfadngoai
YZYaacdangoai $
fZaaaYZangon
eXZaaYcangot
aYYaZYdcngoài
bYdaZbYangoại
feXYZfWXngu
dYYaZYeZngua
iZZaaYWZngua dai
XeYXYbbfnguo*
XeXXYbbfnguoi
YfYbbZaYnguoi #
bcVYZbdcnguoi $
afWYZcXenguoi .
ZZaaagXZnguoi ngheo
VZZbbYbhnguoi ta
fWWgXadXnguy*
fWXgYXdXnguyen
bZZaaZeZnguyên
cbaZYabangày
cXYcbYYdngân
XeZZZacbngười
eYabaYYangọt
dYZaaeXZngủ
aZZaaZdangừa
fYUYbadcnha
ZYZabZhYnha #
jUaYdaTenha $
jYVbcbbSnha .
YZaaaYfanha bac
VZaaaZhZnha chi
cZZaaWgXnha cho
WWYaadjYnha co
WdaaaXgYnha hang
XYZbagdXnha moi
jYXaZYXbnha thang
dYZaaZdYnha tro
VhfZZXbXnhac
eTYWbbednhan
TZYZZZifnhan $
lZZaZWXZnhan cuoi
XZZaaaadnhan du
nZaaaYWUnhan hang
WaaaaaiXnhan luong
VZYbaZbgnhan tien
jZaaaZUYnhan vien
fVXWeaadnhap
kZXbaaXVnhap $
UegYYeeTnhat
XhXaaWgXnhat $
YYXaaZlXnhat duoc
ZZdaaaYanhat n
YkYaaYZYnhau
eeYaaYWanhay
bffXXaYXnhe
dhcYYXWYnhe .
dXXZZceYnhi
cZYaaYeZnhi $
cXYaZfaYnhie*
aYcYYgdVnho
gYZaabWanho $
fYaaaZYanho mat
fZZaaZYanho rang
eVZYeWfXnhom
YYZaaZjXnhua*
YZZaaZiXnhuan
YYZaaYiXnhuan but
ZZYaaZgZnhuận
eXVYcYdcnhà
dYZZbdYYnhân
aaaaaZcYnhãn
bdcYYaaYnhé
dXYZdYdYnhóm
XedaaYaYnhạc
ccZaaZXanhảy
bdZaaZZZnhất
iZZaZXYZnhẫn
ZYXZZXhenhận
eXXYdbabnhập
WbeZZcbXnhật
ZfZaaZZZnhậu
ZZYaaagYnhặt
bacaZdVZnhỏ
YZZbbYfZnhờ
dXdZYXfYni
aZZaZYhZni $
UjUYXWfhnigh*
UlVZYWddnight
WhXaZYXgnight $
YbaaaZeZnight .
ZYZabaeZnight shift
XbXZYYfgnights
WbXZZZchnights $
bdZZZZZbnights .
edYbZZXanit
fcTYXcfZno
XbXYYdecno #
eWXaZdgXno $
XXZbbZgano dua
jZZaaZWXno nam
XZfYXdfWnoi
aeXaZdYZnoi $
eWfZZXcYnon
cYYaaZfYnong
YaaaaZfZnong $
gXZabaYanood*
gXZabaYanoodles
YZaaaZgZnoon
hVcfWbTZnop
ZYcZaYXgnop $
nZYaaXXWnop tien
ZfYZaYYenort*
daeXWbcXnot
cXXbaWiYnot $
cWdaZdYZnot play
eXYZYbeYnote
YeZaZbbYnoth*
YeZaZbbYnothing
YeZaacZZnothing .
bgbYYXWenove*
ibXZeXZVnow
cYZaaZfYnow $
eYZZeYZZnow .
fYaaaaYYnow was
XYYaYhcZnu
fdcYYVeWnua
hYZaaZXanua @health and units
ZYYbaZhYnua @times and dates
kXZaaYWanua can
iYZaaYXanua ky
ZZYbaZhYnua thang
beYZZcYZnumb*
beYZZdYZnumber
beYZZdYZnumber #
idZZZVcXnuoc
cgeaZZUWnuoc $
eYaaaZbYnuoc .
fYaaaaYanuoc leo
lVZabYVbnuoc mam
eXZaaYbanuoc ngot
XYYZfecYnuoi
deYZZYaZnuon*
deYZZYZZnuong
beaaaZXanuong $
WXYaZeddnurs*
bYdbcVdYnày
XeZbaYbanó
aZaaaadYnóng
YccbYWbcnăm
haXaZXcYnước
bdZZaZZanướng
ggWcYVYYnạp
ZZZZaecZnấu
dYbaadWZnằm
fWZaaaZanẵng
eZaaaaYanếp
gZZaaZXZnệm
bYYaaXhYnốt
bXeaZbYZnội
gYbeYaVZnộp
eYYbaYeXnợ
bXbaaXfZnửa
YZZaZddanữ
beaaaZYZnữa
geZXXcbUo
bdYaaYdXo #
bZYaaYfYo @meals and snacks
dgYZaYWao @places
bZZaaZdao @shops and brands
bZZaaYeYo banh
hYZaaYXao cho
dgYaZXZYoc
bfYaaXaZoc $
fXYZYXZgocto*
fXYZYXZgoctober
dYZaaZYdoctober $
bdZbaZZYof
dffXYWbWof #
dfZaaZWaof @alcohol and going out
eiYZYaVZof @family
gWYdZYaZof @groceries
gXYaaZcYof @times and dates
XXYZZfbeof @wishing and planning
ZZZZfZbZof my
cYaeaaYZof that
ccXZXahWof the
WXYYZfceof them
eiYZYaVYof us
ZfXZXcfXoff
ZdZaZZdZoff $
XaZaZZgZoff the
YYZaaiYZoffe*
YYZaaiYZoffering
gVYZYdfWoffi*
fWYZZbgWoffice
fXYZadbXoffice $
iYaaaYWZoffice chair
nXZaaYVYoil
eZaaaZYZoil #
jXZbaZXZoil $
caXYXVlaold
YYabaYgYold @friends and flatmates
hYaaaZWaold ones
eYZaacYZoliv*
dWXaZiYYom
bbfVTYgcon
iaXaZXcXon #
YXgaaZZaon @buying
YXjaaZXZon @school and books
accYXebWon @times and dates
WcYaZYiYon a
YXgaaZZaon books
cZYaaZfYon call
gYZabaWaon march
bfbZYXVdon my
YeYaZfXZon sunday
bZZYVadeon the
XdZaaYfYon top
aeXaZaYconce
ccSccZdZone
cXZfYYcYone $
ZbZZYXceone .
ccYadYaXone @times and dates
afaaaZWaone at
XcaaeZaZone day
iXZaZdWZones
fXZbaZaaones .
YXeVfdeUong
cYYaagWaong $
YYjaaYXaong @groceries
fYZaZeWaong ba
YYjaaYXaong nghe
hXYaaZbYonio*
gXYaaZbZonions
cYZaaZdZonions $
XWjZZXfXonli*
XWjZZXgXonline
ZZjaaYXZonline $
adXZYWjXonly
YYZaZYiZonly $
ebYYZYfYop
XfXaZYgYopen
XfYZZcbYoper*
ZgZaaZYZopera
XWYaaffYorde*
ZXYaafeYorder
YYeaZYeZorga*
bXXaZZYiot
cYZaaZYeot $
fYYYXeVdothe*
fYYZYeWdother
gWYZdbaXour
WbTVfbajout
YZWXfWajout $
aeaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
dUYZZeadout of
afaaaaWaout show
XeZaZXgYout the
ZcZZfZaYout to
YXZaZbgZouts*
YYZaZbfZoutside
ZYaaZbdaoutside the
aYYaZYddover
cZZaaZYdover the
YXZaaZkYover*
YXYaaZhZovertime
YYZaaagZovertime $
dbdXebYUown
cYZaaZdaoyst*
eYaaaaYaoyster
YcYZaYWip
fcYaaZYYpack
fcYaaZYZpack $
gaXZZXgXpack*
jYZabaWXpackage
jZZabaWXpackage $
cbZZaZaZpacks
YXeaaZdZpage*
YXeaaZdZpages
YXeaaZdZpages $
cbYWWWfgpaid
bVYZaWghpaid $
VXgZZefWpaid .
VfZbaYgWpaid for
YZYaaYfcpaid her
fYabaZaZpaid it
WYZaaVkcpaid me
ZZZZZZbfpaid out
hZaaaZYWpaid rent
cXYaZbeZpaid the
gZaabZXYpaid tom
XYZabacepaid up
XiWZZcbYpain*
YcYaaYfZpainting
iWYZZYdYpair
dbZaaZYapair*
ebZaaZXapairs
gZZaaYXapana*
gZaaaYXapanadol
fXZaaZbapane*
hdYaaXWZpant*
iXZaaYXapants
dXZaZYhZpape*
dXYaZYhZpaper
YXZaaZiZpaper @weather and sport results
YXZaaZhZpaper round
gYZaaZYapara*
gYZaaZYaparacetamol
gYZaaZYaparacetamol $
XdZaaeYZpare*
YZabafYZparents
XcZaZYhYpark
beYaYYWgpark*
beYaYYWfparking
bdaaaZYZparking $
eedYYWbWpart
efeZYXWYpart $
XYZbaZiYpart time
XcWYfecWpart*
cZZaZZdZparts
XeYZXedYparty
YdZbYZcaparty $
glWYZXVYpass
giXZZYUZpass $
aVYaYedcpass*
YYZbafaapassed
ZZaaaZeZpate*
WeXZZfdXpatr*
YXdZaYYhpatt*
YXdaaYWhpattern
ZTcYfUkapay
YZdaaZeYpay #
WXXaaYqVpay $
YaaaaZgYpay day
YYabaafYpay for
ZZabaadYpay from
XYYaaZlWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
gYcaaXbXpaym*
fYdaaYaWpayment
fZdaaZWYpayment $
XXYaaZdgpayo*
XXZaaacgpayout
XXZaaaedpayout $
aYZaaXhYpays
ecZaaZXapeas
ZZZlYZYYpens*
ZZZmYZYXpension
YdWZZahYpeop*
YcXZYbhYpeople
aeXZZYeZpeople $
YYaaabdZpeople .
XYYaZYlZper
YYYaaZkZper @health and units
YYYaaZkZper diem
beZZZZcXpers*
mWYaZXZYpetr*
nXZaZYWYpetrol
kYZaZZWYpetrol $
fZabaYYapetrol for
lXZaaXXZpha
ZbWYXdcdphai
eXZbaXeZphai $
adccVeZUphan
cYdfYYXZphan $
eYabbYaaphan em
dfYZZWcYphan minh
cYYbafXZphan t
ZXfbbZbZphap
dYeZZYbYphar*
dYZaaZdZpharmacy
gZZaaZYZpharmacy $
aXXaahbYphat
YYYaaafaphat to
iZWXYXbdphe
gXaaaaWaphe #
mUaaaZWZphe $
XYYaaeeYphep
dcmXYScUphi
YciZZWZYphi $
YZfbaYYaphi cho
fZbZaaXZphi chung
maYYZYVZphi gui
YZbaaZeZphi lop
XafbbaYZphi thang
YgeaaYWZphi thi
dWVhXXafphie*
hYYaaYbXphien
XYXhYYZgphieu
ZZYfYZYephieu $
ffXZaXZYphim
dfYZZYZZphim $
eZaaaZaYphiên
YZYeZZZdphiếu
jcXaZVaYpho
hVaaaZaZpho $
gYZaaaXapho bo
fYaaaaXapho ga
dYYbaYdZphoi
gZSXXdYiphon*
lWYaaXYZphone
eYZaaZZaphone $
dYaaaaZaphone top
daSXXdYjphong
edXYZWTjphong #
beXZZVZgphong $
eWabaYdXphong gym
fYaaaZWcphong t
aYabaYhVphong tro
VefZXWYgphot*
ZYgaZYcYphoto
ZYYbaZYhphotos
bbZYXggTphu
fZZaaZXaphu $
WYXbaYnXphu cap
WZYaaedYphu huynh
VYibaXeXphuc
bYYaZhZZphun*
bYYaZhZZphung
YeeZZdXWphuo*
aXfaacZYphuong
hYZaaYYaphys*
gYZaaYYaphysio
eZabaZYaphysio for
ZYdaaaaapháp
aYYaaebZphát
gZZZZYaZphê
acgZZWdWphí
daWZZWbgphòng
bdZaaZYYphú
aXZaZcbdphải
aeZXYdcXphần
gWYbaYbaphở
bXZZYdgXphụ
XZfbaYcYphục
YVhaZXgYpian*
XWgaZYgZpiano
ZYfaZYcapiano lesson
afXZZXfYpick*
bXZZaZgZpicked
bYaZaZeZpicked up
WcXaZXjZpiec*
YXZbZYjZpiece
XdYaaYeapieces
gZZaaaYZpier*
fZZaaaYZpierogi
cdYaaYcYpill*
dZZaaaZapills
dZZaaaZapills #
eYXaaYdZpin
YgZbbYZZpint
XiZaaZWapint*
XiZaaZWapints
YgZaaZXapints $
XfYaaYeZpitc*
XeYaaYdapitch
ZeYaaYeZpizz*
ZeYaaYdZpizza
gbYaYXbYplac*
fcYaYXcYplace
fXZaZYdZplace $
dYYfYZcYplan
eWXYYgfXplan*
hXZaaYbZplas*
gYZaaZYZplasters
dZaaaaZaplasters $
YYZaYkYaplat*
YYZaYkXZplate
YndXWbWWplay
cmXZYWXZplay .
WeYZXcgXplay*
ZXZaZYjZplayed
eYYZYcdXplea*
gYYaZdYZplease
fYZZZeYZplease .
ZhdZYaaVplus
YXfaaYeZplus $
XYZaZgdYpock*
XYZaZgdYpocket
YZZaaecYpocket money
YjZaaZXZpoke*
YfZaaZZapokemon
ZhZZaZXZpoker
hYYaZYcYpoli*
eYYaaYdZpolicy
gYZaaaYZpolish
fZZaaaYZpolish shop
ZXZaaYhapony
XXZaaZjZpood*
XXZaaZjZpoodle
XXZaaZjZpoodle $
YbZaZZfZpool
XiaaaZYZpopc*
XiZaaYYZpopcorn
YgaaaZYapopcorn $
XZYaZXgeport*
YYZalYXZpot
bfZaaZXZpota*
afZaaZXapotatoes
fXYZYYgYpoun*
gYZZZZcYpounds
gYZaaZXapowd*
gYZabZXapowder
eZZaaZYapowder $
hXZaaYbZpowe*
hXZaaYbZpower
ZZZaaZeZppl
YZgaaZYZprax*
YZgaaZYapraxis
ZZgaaZYapraxis @school and books
deWeYXaXprem*
deWeYXaXpremium
cZZZZZfZprep*
iUcZYiUYpres*
iYZaaXYZprescription
gYZaaYYaprescription $
XXZbakXapresent
XYabagXapresent for
eZZaaZYapressure
dZZaaaZapressure pills
bdcaZXaYpric*
addZZXaYprice
eWeZYXdYprin*
eYYZZXfaprints
gYYZaZaaprints $
YYYaZYlYpriv*
YYYaZZkZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYhZZYcYproj*
XYiZZZcYproject
cXYaZYgZproo*
jZXZZdWYprop*
cbZaZdXZproper
YdZYgZYZps
YdZYhZYZps #
YbYaYYiZpub
cYZaaZeXpubl*
YZZaaagXpublisher
iXZaZYaYpump
fZZaaZXZpump #
XXZbaZiZpump*
cXZafdWWput
UbVfhhSaput $
YYZaYbhaput a
ccYYdZaXput in
cXeYXeYZput the
bWYZZYfdq
bWYZZZfdq #
chXWWjYUqua
bXZabgWaqua #
ZbXaaVjZqua $
XYZabhYbqua @giving money
XXZabjXbqua cho
YYZaZiYaqua cuoi
chYZZaXZqua muc
XcZdWYecquan
bWZaaWeequan #
UfeeZWdWquan $
kZcaZYUZquan*
jYcaaYUZquang
iWZabaWZquang #
dZZaaZZaquang ech
ebXYXWcgquar*
bWZaYYfcquarter
eYZZZYbcquarterly
ccYZYYYequarters
fYYaZYbZquat
ieXaZWYYquay
jVaaaaXaquay $
hXXaZeYYque
fWeZZXbZquen
hZXaaZYaquen mua
XfZZZZeZquid
YgabZYZaquil*
YgabZYZZquilt
YXYZZegYquin*
XegZYYaYquoc
XTUiheYZquy
eXXXZXffquy #
YaZdZZeYquy $
ZZXZZiYaquy @benefits and allowances
ZZYZZhZaquy khuyen
ZZaaagXZquy vi
aTgXXeXfquye*
bUiYYdTgquyen
dXhZaXYZquyen $
ZZXaagZaquyen gop
XYYaadfYquyet
YaZaaXgYquyet toan
ZaYaadZaquyên
ZaZaaZeZquyết
dXdZZXXequyền
YZfabZZaquyển
YZaaaeaaquà
acZaadXZquá
aYZaaZfZquán
dYdaaZYaquên
cYYYZZdcquý
eZZaaZYaquả
eZYaaaaYquản
eZaaaZYaquảng
aZZaaZeZquầy
eXaaaaYaquẩy
YYaaaYdcquận
YdeaZZZZquốc
WYWhgdXYquỹ
dUaWhUecr
XYZbaYjYr #
fWWWiWbcr $
cjWYZWcWra
eZaaaaXara @shops and brands
hXaabZWara cho
dXXaaZfYrac
fYZaaaXZrac $
XiYZZdXZraff*
XiYZYeXZraffle
eXYaZYgZrain
XWYahYfZrain*
fVWYZfdYram
bYZaagXYram $
ceZaaZXZrame*
ceZaaZXZramen
iXZaaXaZran
pcWZZWVWrang
eeXZZXbZrang $
YYYaaZjZrate
YYZaZZiZrate $
kWXaaXcZrau
hXYZaYbarau $
hXYaaYaZrau muong
ZadZZXfXre
YYZaZYiZread
dXeaZXcYread*
dYeaZXbYreading
bUhXXVdgrece*
cWWYZYfgreceived
WZYaaZfdreceived $
YYZaaahYreceived .
iZZabaWXreceived package
YYjaZYYZrecert
YYkZZYYZrecert $
jYYZZZZZrech*
jYYZZZYZrecharge
XceaZYbYreco*
XYYZZkaZred
YceaaYYaref
XYeZaYiXrefe*
YYkaZZYZrefr*
YYkaZZYZrefresher
YYiZZZYZrefresher $
WcYZaYkYrefu*
WbYaaYjYrefund
XXYaaaiZrefund $
YYaabYfarefund for
WXhZZYgYregi*
cYYZgYbYregu*
XYZaZZlYremo*
YYZaZZjZremoval
ceWZZYdYrene*
mcVYWUQnrent
oWXaXWUhrent $
fXabZYWerent for
VYabaZWmrent from
WaZaaaYhrent received
adWYXVblrent*
ZeWYXWeerental
chZbaYXXrental $
XYZbZYYkrented
YYabZZYhrented out
bYabZZWgrents
ddYZZYbZreso*
YZYaZZcerest
WXZaaYkZrest*
WYZaaYjarestaurant
dWfZZXfYrevi*
mWYaZZXZrice
gYZaaaYarice $
hYZaaYYarice for
YfXaZYeZridi*
YfXaZYeZriding
cYYaaYfZrien*
bYYaaZgZrieng
gZZaaYYZrieu
YfYZZXfZring
cYZaaZdZriêng
eZaaaZYZriêu
dYYaaYdZro
XgXYaYfZrobu*
YhZaaZXZrobux
YgZaaZYarobux $
cTbdWYderoi
YYYaaafaroi #
bXYeYWecroi .
daZaaXdXroi @feelings and greetings
daZaaXcYroi nha
gXabbZXZroll
eZZaaZYZrong
VWXXiheWroof
YZaagbYZroof .
YZZYehYYroof fund
hhVYXVWgroom
XcZaaYcdroom #
ekYaZXXWroom $
jZZaZZYWroom in
cYZaaZfYroom*
YYZaaZhZrooms
WeVXddhVroun*
WeVXddgWround
XfYaZXgZround $
ZYZbZfYaround for
YhYaaaZZrow
YYYaaZWnroya*
YYYaaZWmroyalties
YYYhfYYYrrsp
eXZZaYfZrua
aVXeYbjWrun
fXYaadZZrun $
YaaaaYfZrun .
cYYZZcfYrung
hXXaaYbZruoc
eXYaaZcZruoi
dYYaaZdZruot
fZYaaaXaruot thua
dZZaaXcZruss*
fYZaaaYZruốc
dYYaaZeYrác
eZaaaaYarán
lYZaaZVZrăng
ZZZaaaearơi
ZYZZacfZrằm
accZaZYZrẻ
bXacYaacrồi
ZZZaabdZrừng
dXZZaYdZrửa
eVYaaYgZs
eXYaZYeZs $
cdYZgYYXsa
eeXZZXdXsac
YVlYYdaWsach
eYcaaYYasach $
YYdabXdZsach cu
YZfaaYZasach luyen
ZZeaaYaZsai
eXYZZXlUsala*
fYYZZXkUsalary
gYYZZXgWsalary $
YaZaaafYsalary credited
YaaaaagYsalary march
jbeXZYUYsale
ibeXZYUYsale #
XYZaaZkXsale*
YaaaaagXsalery
YaZaaahWsalery came
YYZaaZhZsales
YZaZaZiXsall*
XZaZaZiXsallary
XZaZaZiXsallary $
XYZYZZlYsalr*
YYZYZZlYsalry
XYZYZZlZsalry $
YZXZZdfZsam
YXZbaYhasams*
YXZbaYhasamsung
clUYYVadsan
YiYaaaXYsan #
bjYaZZWYsan $
hXaaaZXZsand*
cVXZcbdasang
iXabaYXZsang #
cWdZZYgYsang $
ZYZbaWhasang .
WYYaaXegsang ban
YZaaaaeZsang duoc
XYZaaZhasang gio
VcbceeVXsang muc
aWWZYfecsang nay
ZaaafZZYsang tiet
cXZaahXYsanh
YXZaZgbasant*
YXYaZhbasanta
XgZaaabXsao
YeaaaabXsao $
hWYaZdYZsap
bYdZYWiXsat
YYZaaafasat #
aYXaaZhZsat $
YZZaaafasat .
ZXYbaafasat for
XbbZZXjYsatu*
XbbZaWjXsaturday
YeXZZYgZsaturday $
dbVXeTcgsau
XfZZaZcZsau $
aYYaaZgYsau @insurance taxes and fees
XZZaaagXsau thue
gXaaaaXasaus*
fXaaaaXasausage
hYZZgZWXsave*
WWXclXWesavi*
WXXdlXWesavings
YZZXiZYcsavings $
jYZaaZWZsay
bXYZZeeYsays
cfdZZXXYscal*
cfYaaYYZscale
XeaaacYascar*
XeaaZcYascarf
eWfZWZfVscho*
eXfYWaeUschool
WXfbZXfaschool $
XYfaaeWZschool fees
ceZbaYXZscoo*
hYZbbYYZscooter
XgYZYXhYscra*
YgXZYXgYscre*
XcYaaZfZscreen
iXYbaZWascru*
iXYbaZWascrubs
ZhYZZYbYseas*
aiYaZZXZseason
XhZaaZXZseason pass
bdYaaZYaseason ticket
XgZbaZbZseat*
XgZaaYbZseats
ZeaaaaXaseats for
WifYXbaWseco*
WgeYXbcWsecond
XgbaYdWZsecond hand
eeYaZXZZsee
XYYbZjYasend
YZYaagYasend $
VTaWdiZfsent
XXXZXigYsent $
XYYbbiYZsent home
YXYaaefYsep
ZWZaaYjZserv*
XYaaaZhZservice
YZaaaagZservice $
XYYaaZjZsess*
YYZaaZhZsession
YZZaaafasessions
UdWYfedWset
XaYZZgcZset $
XYZaaYlYsett*
XYZaaYkYsettled
ZYeZZXfYsg
eWZaZfXZsham*
eXZaaeXZshampoo
dcUgTVfashar*
ffYaWYfUshare
deYVXZhWshare $
iZbYZaYXshare phong
YYZhXZXfshares
YYafaaYashares of
WYZaYdiXshe
XXZbadfYshe @giving money
YYabbZfZshe @wages and income
ZZaaaYeZshe gave
YYabbZfZshe paid
YYabaZZgshed
ZeXYWbebshel*
bYaZZYdcshell
ZYaaafXashelter
baYaZZgXshif*
caYaaZfXshift
ZYZaaZfashift $
ZYaaaadashift sunday
ZYZabaeZshift x
YZaaaaeZshifts
bdYZZZeYship
dXWaZdeYshir*
bXZaadaashirt
eYYaaZbashirts
cgYaaYWZshoe
hZXZZcZYshoe*
hbXZZcZYshoes
ecYZZcWZshoes $
YYaabYfashoes i
ZXZaaYhZshoo*
bYUWeaedshop
baWYXdcdshop $
hWcZZWfVshop*
gXYaaYfWshopee
hZaaaYaVshopee $
gYdaaXYZshopping
cZbccWcXshou*
bbbccXZXshould
bbbccXZXshould be
dYYZZYeashoulder
WfXZaYgYshow
WfYaaZcYshow $
aeaaaZWashow but
ZWZbaYgashow dam
dWXaZfcYshow*
eXYaZfXashower
XfhYYXbXsi
XiXYZYgYside
YYZZZaiZside @work done for others
YXZZZahaside gig
iYYaaZXasieu
gYZaaaXasieu am
XYYZZYlZsign*
YZZZZYjZsigning
kXYaaYXZsim
eZZaaaYasim #
abcXXgdVsinh
cWZbaYeasinh #
WbWaZgdZsinh nhat
YYYnZYYZsip
XYYlZYYZsip $
XgYaZdXZsis
XXeaXiYYsist*
XYfaXgYZsister
XYZaaZhZsitt*
YYZaaZhZsitting
edXaZYZZsix
idVYYeYWsize
hdWYYdaWsize #
gYZaaZXasize l
eYZaaaYasiêu
XfXYhYYZskat*
WlXaaZZZski
YfZaaaYaski pass
XkYZZXbYskin
YgZZaZYaskin $
ddXZZXdXslee*
YYZaaZhYsleeve
dYfaaYXaslid*
YiZZZYZZslim*
fWXZYecYslip*
XXZaYffZslipped
ceZZZZZZsmal*
beZZZZZZsmall
hYZbZYaYsnow
dbVVacYgso
icWZYVYeso #
ddWZeWdWso $
cbZaZYcZso thats
YZZYcZYhso tiet
gYZaaYZasock*
hXZabYYasocks
gYZabYYasocks $
WiYaYXeZsoft
YiZaaYXasoft play
fYYaZZdZsoft*
UaXaZWqZsold
YXZaaZhasold #
YXYaaXkasold $
ZXZaaZfasold a
YXZaaZiZsold my
YYaaaZgasold one
YeaaaZaZsold out
XXaaaZhZsold the
XhYZaYeZsom
WcYaZWkYsome
YcWZYdbcsome*
ZeZaaYZZsomebody
ZXZbaYcesomeone
TciZXViXson
XYYaaYkZson $
geVZZWVgsong
XXeaYeaZsons
gZYaaZYbsot
eZZaaZYasot mua
gYaaaZXasoup
XhZaaYbZspa
dYZaZYYgspac*
YYZaZXfespar*
YYZaZXfespare
cdXaZYcZspec*
aYZaaYfZspee*
ddeZYbVXspen*
dceZYbUXspent
dafZZcVYspent $
aeYaZYdYspli*
adYaZYdYsplit
ZXYaZhcYspon*
YZabaXhYsponsor
YYZbaiXasponsored
WgXZZYWispot*
WhXZZYWispotify
YjYaaaYXspotify $
eaaZYYXespri*
ZZbaZZYespring
YfYbZYdYsqua*
fYdZaWbYst
gZZZbZYast #
gcZaZYYYstaf*
gcZaZYXYstaff
hYZbZZZYstaff @rent and housing
hYZaZZZYstaff room
dWfZYXfXstag*
dXfZYYdXstage
aYZaaZfastal*
aYZaaZfastall
WaYZZgeYstan*
YcZaafXastanding
UYhXXdZdstat*
XbYaafaZstation
ZYhaaYZZstats
YXZaZZbistay
aeXaZYdZstea*
XdYaaadZsteam
YeaaaaYasteam sale
dhWZZbWYstic*
ffXaaYXZsticker
XZZZaZkWstip*
XZZZaZkWstipend
YZZaaZiYstipend $
XXYgYYbgstoc*
XYZbaYbgstock
ZZZgYZYcstocks
XXZaZYdhstor*
dfWYYWbdstra*
aZYZZWaistre*
fgYZZYXYstri*
YZZYgYeYstuc*
YZaYfYeYstuck
eVaYeWadstud*
XYYZZZcgstudents
iZabaZYVstudio
gZabaaWXstudio $
gbZaaZXZstuf*
fcZaaZXZstuff
dcZXXbfVsu
fYYaaYcZsu #
dYYZaYfYsu $
iXZXXdfTsua
iZYaaXYasua #
hXfYaXWZsua $
gZYaaYZasua @giving money
gYYaaYaasua cho
gZZabWYasua chua
eZaaaaYasua dau
fXYaaYfWsua lai
bYabaXeasua ong
mYZbaYVYsua xe
bXfZZXeXsuat
dYYaZYeZsuat $
ZgZZYYdYsub
YgYaZZbZsub $
YhYZZYcZsubs
YhYaZYcZsubs $
jYYZaZYZsuc
iZYZaZYZsuc khoe
cXYaaZgYsuga*
jYYaaYZZsui
aXYaZdeZsuit
YYcaaZdZsumm*
YYcaaZeZsummer
eXZaaabasun
WbXZYfhXsund*
WbXZYfhXsunday
XbXaaddZsunday $
jWaaaYXasuon
gYaaaYYasuon $
eYZaacZZsuon*
dYZaacaZsuong
eYZaadWasuong $
bXZaZYhZsupp*
dZZaaaZasupply
dZZaaaZasupply $
XdYaaZfZsurv*
aYdaaYcYsuất
dgfYYWaVsv
dgfYZWWWsv $
YgfaZYWZswim*
YgfZZYWZswimming
YgYaaZYaswimming $
XcZaaZcaswit*
XcZaaZdaswitch
aYZaaZdasyru*
aYZaaZdasyrup
dXaaaZdZsàn
XXgZZcbYsách
cVXZZbfcsáng
YZZaaaeZsát
YaaaaZaesáu
cfYaaZWZsân
YefZaZXZsĩ
XdXaYZhYsơn
WeXaaYgZsư
cZZaabZasương
gYaaaZXasườn
dZYaaZaasạch
ZfaaaaXYsạn
dYZaaYadsản
ZZZaacdYsếp
bZXZZeZdsố
eZZaaZYasốt
ZaYabYbesổ
YfZaaYaasớm
fZYaaYZZsủi
fZZZaaYasức
daXZZceWsửa
iWbZZcWZsữa
aabWWabft
cWVZaXhgt #
cYYaafYZt $
deYaaZXZt @giving money
eTcYYVdhta
bYZbaZfXta #
hYYZZXgXtabl*
XZZaZYiZtable
jYZaaYWZtablets
gYZaaYYatablets $
eWYbaXgYtac
YiYaaZYZtag
aUVXYefitai
gYYZZYWgtai $
WZabaZgZtai @rent and housing
XYZZaZfdtai khoan
VZZbaYjYtai nha
YYZaaZhZtake
YYaaZYiZtake*
ZZZaaZgataki*
ZZZaaZgatakings
ZZZaaZfatakings $
eYZbaXeYtalk
febYXXdVtam
ZYdZZYeZtam $
eZYbbYcYtam ung
WcWYZgfXtan
XaaaaaeZtan #
aYZZbZfatan $
SaXYXmbetang
YeYZZXZgtang #
XZZbbYjYtang ca
idXZZYXZtank
XYibbaYZtao
WhjYXVeVtap
WjfZaYWZtap #
ZXiZZXeXtap $
ZZfbaYZatap .
XdYaZYhYtat
ciXaZWaXtau
YcYaaZgZtaug*
YcXaaZfZtaught
jbVXYceUtax
keYZaYVWtax $
XZZaaZfatax .
XXYaaajZtax refund
YYZaaafZtaxe*
YYZaaafZtaxes
ldXZZXVYtaxi
mWXZaYXataxi $
iVXaZWiWtay
dYYaaZfXtay $
fXYbZWeatay cho
hVeYXdbWte
hZYaaaXZte #
aYgZYYbZte $
gXXYYecXte .
bfZaaZWZtea
ZeaaaaYatea $
WXXaZhfZteac*
YZXbahYateacher
faaaaYWateam
YYZaZgcZtemp*
ZZZaagYZtemple
WcfZYcdXten
XYZaZXVotena*
XZZaZYVntenant
YaabaZXftenant in
WdeZgWZXterm
YYfbaYbZterm $
XddZgXWYterm .
hYZaaZYYtesc*
hYZaaaYYtesco
gZZaaaYZtesco $
kWaaZXbYtest
kYZaZYXZtest $
afWYXfdWtet
bYZZZcfXtet $
XXmaaYXYtext*
YXmaaXXYtextbook
ZYgaaZZatextbook $
aYeXXfYath
ZXYbagbYth $
eXdaaXWdth .
YcgZZZYZthac
ZZgaaZYZthac si
eXcaaZYZthag
fbXZYWYfthai
gXZZaYcZthai $
VXcaYjbYtham
hfWYZWUfthan
cWZaacaathan*
dXZaaaZbthang
dUcZZWeethang #
eaadcUWbthang $
ZfccbXXXthang .
dZcaZWbathang cu
XYabaafZthang luong
eVYcfVZdthang nay
fZZbaYcVthang thu
aUcZYfhWthanh
XYXaZgeZthanh $
aYZbbXiYthanh toan
bXZaadcXthank
cXZaadcXthank you
hYYbaYXathanks
bbiYYcVWthao
cYaedWbWthat
eYZaaZcYthat @asking
deZaYXbYthat*
ebZaZYcYthats
cbZaZYcZthats $
XYZaaXlYthau
cUfYXbccthay
eYXaaYdathay pin
acWWbbdathe
dfbYYTcathe #
iafZYYYVthe $
XYYaZYgethe @alcohol and going out
iWYZYdVdthe @bills phone and internet
cZaYXWdethe @buying
dcWXcUddthe @car fuel and parts
fYZZZcaZthe @clothes and shoes
XdZaZYeZthe @cosmetics and hair
YbZaYddXthe @deleting
dXaaZZdYthe @drinks
aYabaYeZthe @electronics
ZdaXddaVthe @family
UfdYWbcbthe @friends and flatmates
bfcaYWaYthe @games music and films
ZVXYhddYthe @gifts and occasions
hXZbaYZZthe @groceries
dYYaaZdYthe @health and units
afXaZXeYthe @hobbies and garden
UdXYdgcVthe @household things
YZaaaYfZthe @insurance taxes and fees
ZYXZYeiWthe @meals and snacks
dZXZYacdthe @medicine and doctors
adWYXbdathe @people and firms that pay
eaWZXbadthe @people one pays
afYaZcZXthe @pets
aeXXUdebthe @places
XWZaZheYthe @religion and donations
cYWXhaXethe @rent and housing
ZeeZYfVXthe @repairs and services
XWcgcWabthe @savings and investments
XffZWXgWthe @school and books
dYZaZYcZthe @selling and takings
ZYaaZXagthe @shops and brands
WZdaYXjYthe @sports
YXZbaZgZthe @subscriptions
fZaZVSegthe @times and dates
XdYaaZeZthe @tools and materials
fTXZffZYthe @transport
ddcZWbaVthe @travel
ZZafYdZYthe @wages and income
ccWYdeaWthe @weather and sport results
bdYaZeZWthe @work done for others
YZaaaYfZthe bank
YZabaafXthe bathroom
eXaaZdXathe bus
WdZaeXcYthe car
YYZaZcfZthe church
ZfaaaYYathe cinema
XdabaZcZthe corner
cXZaaWcethe dentist
gYaaaaXathe dien
XeZaadYYthe door
fWabZZaathe family
bYcaZcaXthe first
fYaaYYXdthe flat
fYZaZeVZthe food
YdaaYYYfthe garage
YYaaZZgathe gate
YYabagYZthe grandson
cXZZZYcdthe half
cdZZhXVWthe house
WgeaXaYYthe kids
ZYabaXhYthe lady
cZYbaXdZthe library
aXXaZcccthe little
cWcZZVbfthe month
YXZbaYiZthe neighbours
cWXYgaYcthe new
dXZaadZYthe office
fXZaZYdZthe old
abZaaZYethe other
ZYaaYiYathe plate
YdZaZdYathe raffle
YYZaZZhZthe rain
aYabaZYfthe rent
ZZZaaZaethe rest
YYZadfYZthe roof
ZaaZZaZdthe savings
VdabZVhZthe school
aZaaaaXethe shop
ZZaaZZfZthe till
dYaaZaaZthe truck
YbYaZYgathe twins
XfZbZYeYthe two
hYZaZYcYthe van
XYZZfZdZthe wedding
gXZbYXeXthe week
eXZZZYfZthe whole
YhZaaZYathea*
YiZaaZXatheatre
XVXYdcecthei*
YVXYdcectheir
bRgdXXfathem
XYXhZXdcthem #
hWYZaVkWthem $
dXYZafaYthem .
XagbaZXZthem ly
YafaaYYathem toan
ZeZbaZZathen
cWeaZYcYtheo
jbWXYfXWther*
dZaaaZYatherapist
hYZaaZYatherapy
eZZaaZZatherapy $
bdYZYeaXthere
YYaaagYathere @asking
YYaaagYathere are
abWYXUldthey
XdZaZVedthey @giving money
eYaaaZbZthey @receiving money
YYaaaYddthey @wages and income
ZYZbbXhYthey gave
YZabaYiWthey paid
ZdkXXVeUthi
WhWaZYgXthi $
YZhaaaXZthi bang
YZiZbaYZthi chung
YZhaaaXZthi lai
iaVWXaZfthie*
dZXYZecYthien
haaaaWYathien $
mbZZYWYYthiet
mcYZYWWYthiet yeu
ZXYZaYchthieu
XZZaaddZthim
dabdWWdWthin*
ZccdXWeXthing
acYeZYaZthing $
hZaaaZXYthir*
gZaZaaYYthird
dcTdVZdcthis
cdVeZcbVthis month
ZZaaaZfZthis morning
cXZaYYhZthis week
eYZZZYcathis wk
jWXaZdXZthit
gYZaaZXathit $
eZaaaZYathit ba
cYZaaeXathit bo
haZaaYWZthit heo
jXaaaXZZthiết
dZZaabYathiện
XaaaaaeZthiệu
cbUYcedVtho
dWYaZcdZtho $
eYZZZZdZthoa*
fYZZZZdZthoai
fYaaaaXathoai .
gbWZZXfXthoi
eXYaaYeZthoi .
YYZaZecZthom
dXZZZfaYthon*
dXZZZfZYthong
cZZaaZcZthoại
fZWZYbhVthre*
eZXZYcgWthree
bdYaZXgXthree @times and dates
YYabbagYthree nights
dbVYecbWthro*
dXXZYdfXthrough
bcXZZdaXthru
ZeYYYWdethu
heXaaXbVthu #
gTWZZWhdthu $
ciYfYWWYthu .
ZdZZZabZthu @feelings and greetings
YYZabahXthu lao
gVWXgWbcthu nhap
WVXaaYiithu tien
WXeZaecYthu vien
ZmXaZXWZthua
ahZaaZXZthua $
XXfZadbYthua*
YZfZaYdYthuat
YZgZaYcZthuat $
gVfZZWdWthuc
XaYaaahYthuc @tools and materials
kXZabYWathuc an
XaZaaahYthuc tap
ahWWXSckthue
WWXZbYggthue #
dXXZaYgZthue $
WaaaaaXhthue cho
gWYaYYUkthue nha
YXabbaWhthue phong
lZXbbbWVthue thu
WiYbZZVethue xe
eUWaZhZYthun*
dVXaZiZZthung
kWZbbXWathung #
bZZaadXathung $
ZZZbZhXathung cong
jWXYaaiSthuo*
oXZaaWXYthuoc
eaWbaXdathuoc $
gZZZaYYbthuoc cam
gYZaaZXathuoc da
gYaaaYXathuoc ho
gZYaaZYathuoc khop
gYZaaZXathuoc nho
fYaaaZXathuoc tay
ZXWYdcnSthuong
hXXZXfcVthuong $
XaaaaZfZthuong doanh
XYaaaZhYthuong du
YZaaaZfZthuong nong
XaZZZZlWthuong quy
XZZaaYhYthuong tet
cXXZgXfYthur*
fYYaZZdZthurs
eYYaYZdZthurs $
XYYagYfZthursday
YfUYYVcjthuê
YZdaaZcZthuật
fYcaaZaXthuế
jYYaaXZZthuốc
bYXaZebZthành
cZbaaZZZthág
cYXbbXcctháng
cWddYVdZthêm
daaaaaXathì
fbYaZZZZthôi
cYaaabaZthông
ZZaaaaeYthù
cWYaafZathùng
aYYaacdZthư
eZaaaZYathường
WZYZdYlWthưởng
ZZeaaaZathạc
XbfZZbZZthảo
YZZaaYhZthầu
XZfbaXcZthầy
acbZYcbWthằng
gccYYWaXthẻ
eYYaaZaathị
hZZaaZWathịt
cZZabcYathọ
ZaZaaZcathối
ZcZaaYdZthợ
XgZaZYXfthụ
dYZaaZdYthứ
gYdaaYWZthức
aXddZZbYthử
XaaaaaeZthực
deZbYXaZti
YYhaaYbZtich
WldXdZWVtick*
YkfYfVSWticket
dfdZYYVZticket $
UjXZYddYtickets
VhZaZYcatickets $
XYZbaXjatiec
gXXaYXjXtiem
dXbXZXbftien
bWWZZhZdtien $
WaYdZdXdtien @giving money
aZYZeXfYtien @rent and housing
fZZYfZYXtien @savings and investments
kYWcaYXZtien an
eYcaYXVgtien cho
bZZbaYeatien com
WZZbbYjXtien cong
XZcbaZfXtien day
jYWaaZTftien dien
VZXfXgVhtien gui
XXZaablWtien hang
WYlbZWbYtien hoc
XZYaaZVltien lai
VYXaafkWtien lam
XXaaaZdgtien mat
XZZaXZlZtien mua
YYZbaVlatien mung
tYXbYXSYtien nha
eeYaaYYZtien nuoc
kXXbaYUctien phong
XhYbaaYZtien san
cYYbaaVhtien thue
XaYafadXtien thuong
fZYZaZWetien tro
eYYbaYcZtien xe
XehZZVdWtien*
UfiZZVeXtieng
VgUaaZhYtieng $
ZYgaaZYatieng anh
aYZaaZeatieng dc
ZZYaaaeYtieng duoc
ZZdaaaZatieng nhat
XZXVmYWgtiet
XZYVmYWgtiet kiem
lXYZaXZZtieu
jZYZaYXatieu .
eZaaaaZatieu go
YYZaaZjXtikt*
XYZaaZjXtiktok
YYYaZZhatil
WWYaaZlZtill
XXZabaiZtill $
gWfYZcWYtim
WgXZYceXtime
XeZZZdbYtime $
gcYZZYaYtime*
hcYaZYZYtimes
YVdYXlbWtin
XXZZZmXZtin $
ZZZZYgcZtin .
WceVbcYbtinh
YeYZfYYZtinh vao
bbXYXejTtip
ceYaZYdWtip $
YYaaaYgYtip from
YYaaZaiYtip jar
YdYaZWiYtipp*
ZXZaaXjYtipped
ZYZaaYhZtipped $
ZYabbYfZtipped me
VVeYYdmVtips
XZZZaZkXtips $
XZZZaZkYtips .
YZZZahYZtith*
YZZZahYZtithe
YZZZahYZtithe $
fYaaaZZatiu
eZZbZYbZtiêm
gZYZaZZatiêu
WfeaZXbYtiếng
YaZXiYYdtiết
eZaaaZZatiếu
dZaYaWcctiền
YZZaaYgatiệc
XZYaaZhZtiệm
ecZYccaUto
acYaZebXto #
aYfXdUZeto $
fYaaaZYato .
fXYZXhXato @family
bYeaZeXYto @giving money
kWYZfXYXto @places
fgZaZXXYto @receiving money
YZaaZfYato @religion and donations
gYabaZXato @travel
cWXaZbhYto a
gYabaZWato airport
gZZaaaXato be
ZYZbaYgZto loi
XYZaZiYbto mama
XYfaYgYZto my
XkZaZYXZto play
YYYaaagato roi
cfYaZYaZto see
aabVdfdTto the
gXZaaZbYtoa
ZVeZYajWtoan
YZfaaZaZtoan #
YZabaZeZtoan not
ZXhZZYfYtoc
ZTbYeVjbtoda*
aTcXdVjbtoday
cZZaZZcZtoday #
WXXaZZnYtoday $
bVdXdVddtoday .
YZiaaZXZtoei*
YZiaaZXZtoeic
iYZaaaXZtofu
cXbYYchVtoi
XYYbaahZtoi #
eWfZZXbZtoi $
aZZaaYeZtoi .
WYYaaZjYtoi nay
XcYaaebZtoi qua
WZaabahXtoi thu
iYZbbYWatoi vs
hXYZYYeYtoke*
gXZaZZbZtoken
gXaaaaYZtoll*
hXaaaaYZtolls
hUaZYhbWtom
ZZbaaeWatom #
gXcZZZcYtom $
bZZbaZeYtom @giving money
hYaabZXYtom @refunds and paybacks
XZabbZgYtom @wages and income
hZaaaZXYtom back
fYabaYZatom nhay
XZabbZgYtom paid
bYZaaYaetoma*
fXXaagWZton
hXZcaZaXtong
eaZcaaWYtong $
XXZbaZjZtoni*
XXZbaZiZtonight
XZaaaZgYtonight $
ZYaaaZfZtonight .
deYaZXdXtoo
UdUWfZiatook
acYZYXjYtook $
XhZaZXcZtook the
iYYaaYYZtoot*
jdWeXWbVtop
icYeZYVXtop @repairs and services
YdZaaZbatop of
jcYeZYUXtop up
eZaaaZZZtopp*
dZaaaZaZtopped
dZaaaZaZtopped up
ecXZZbZXtota*
ddYZZbaXtotal
bcYaZcZZtotal .
WfWaZYjXtour
ZXYaaaiYtour #
YbZaYXhZtour*
YbZaZYeatournament
XYYZjYWgtowa*
XYYZjYWetowards
adZaaYcYtown
dYZaaaaZtoà
bYZaZadatoàn
YYcaZbfYtoán
fXYXYUidtra
fXYbaZdYtra #
ZaVYZVigtra $
iWYbaaYatra bang
VXabbZjYtra cong
gXaaaaXatra da
eYgaaZWXtra gop
gZYXaaWdtra lai
hZaaaYYWtra luong
iXXbZWfXtra no
XZZabZgZtra not
ZXXaZWhftra tien
XdcaWcXetrai
gZZaaYYatrai @groceries
YZXcZaYhtrai phieu
gUhZYWfWtrai*
kWYaZYbZtrain
gYZbaZXatrain to
WYhaZYeYtraining
gUXZZfdXtram
aYZaaZgZtram $
hYZbaYXatram xa
cdXZZYgXtran
acdWcZcXtran*
WahYYcdWtrang
YYeZbZcZtrang #
YWiaaYcZtrang $
fdYaYXbYtransfer
bWXZfdYctransferred
bWXZfcYctransferred $
YYYbaZhatranslation
YZZaaadatranslation #
eWYaYYgZtrav*
fWYaZYfZtravel
XaaaZYhZtray
WfXYYefXtre
YYZZaZhYtre #
YYZZZeZftrea*
YXZaaZhZtree
YbdYZVbetren
dgXaZYYZtreo
XfaeebWVtri
eYZXiYYYtric*
VefYYWZftrie*
XZYaaZaftrieu
YYaZaZiZtrim*
XXiZZYcZtrin*
YYiZaYbZtrinh
ZYdaaYcatrinh $
XciYfVYWtrip
ZZfZdWbYtrip to
jSUYYdcetro
dZaaaZXctro #
cYYaaXiWtro $
aYabbZWhtroi
fWdaaXbZtron
cdWXYbgWtron*
ddWYYbeXtrong
fdYZZXaZtrou*
fXZZaYcatrousers
bYZaaYfatrousers $
eUbZXbbctru
VabaaeZatru $
iUYaaXfYtrua
eVZaaYgZtrua $
fZZaaZXZtrua com
hXZabaWZtrua thu
eXYaaYeYtruc
aYZZeYeYtruc*
aYZZeYeYtruck
dUdZZcdXtrun*
dVdZZbeXtrung
gZZbaZXatrung #
dZXbaYcZtrung $
dYaaaaaZtrung .
aYYbbYeatrung ga
eXYZaeZYtrung thu
eYYaaYaatrung vit
bcaXXZfatruo*
eWWaZWgdtruoc
eXXabYeZtruoc $
eZaaaaYatruoc co
ZbdXXcfVtruong
fWeaZXaYtruong $
afXYZXdZtruong .
YaXbbYgatruong thuong
afVZZXZgtruy*
agVZZXYgtruyen
ZcaZaaeXtrà
cYYbZYaetrái
aZZaaZbatráng
XbcZaYbdtrên
ZZfaaZaatrình
XdYddYZZtrí
XYabaYgatrông
eZcaZbWZtrú
eWZaaYdZtrưa
YYZaaZfatrương
eYYaaYdZtrước
accZZZbYtrường
XYdaadbZtrưởng
cYZaacaZtrạm
eZYYYWfbtrả
ZbZZaaeYtrận
YeYZZcbZtrẻ
cYaZadaYtrị
gWYaZXaetrọ
eYbaaYZatrọn
bZZaaZgYtrợ
iZYaaZWatrứng
YYZaaZectrừ
cYZaaZcZtrực
aaahUceTtu
hZYZabXZtu thien
fhTcXdcRtuan
ZfYaaZcXtuan #
iWZZaYfWtuan $
fYZfYZYYtuan .
fdXZaYdWtuan nay
dXXYaXTptuc
bYZZaYWjtuc $
UgZWXebdtui
YXZbbZhYtui $
XYgaYdbXtuit*
XYgaYcbXtuition
ZZgabZYZtuition fee
YeYZZYhYtune*
ZXaaaYhZtuned
ZXaaaYhZtuned the
XcWZZbjYtuoi
ZeZaaYbZtuoi #
XXYaabjZtuoi $
XgXZZcaZtuon*
XgYZZdZZtuong
eXZaaYcaturk*
XYgaaYcatuto*
XeZaaXfZtuye*
XeZZZXgZtuyen
YZaaaZeatuyến
eeXdYXbVtuần
YYYaaZgatuổi
bbYaZXfZtwin*
bZYaZXfatwins
YeZaaadVtwit*
YeZaaacVtwitch
ZYabbafWtwitch payout
ciaWVShctwo
aZdYWWcftwo @times and dates
YhZbaZXZtwo @transport
ZZabaZeYtwo @work done for others
cXfaZZXctwo days
YdZaaZbZtwo hours
YaZaaaaftwo nights
YgZbaZXatwo tickets
cYYaaafYtwo weeks
cYZZaXccty
XZaaaZgXty tra
aYZZaZcetài
deYaZYaYtàu
ZZZbaZeZtác
bYZaaZeYtám
ZdZaacZZtân
cYZaaZdYtây
fYaaaYZatã
eZaaaZYatét
VddZcWZdtính
eZaaaZZatíu
ecZaaXXatô
bYaaaeZZtôm
YaZZaYectúi
XdZaaYeYtăng
eYYdZaaYtư
adaaaZYatươi
XeZaZcbatượng
YZaaaZgYtại
cZZaaabZtạm
eZZaaaYatấm
YZZaaZfatấn
XZaaaZZetầng
WfgZZXbYtập
dZaaaYaZtắc
ZXaaZjXZtặng
eZdaZZYZtế
XeZaaYdZtết
dXYZZccYtệ
aZZaaZdatỉnh
aacaaWfYtối
YYZbaafatổ
dZZcaZaYtổng
aZZaaZdatới
ZYdaaZaatờ
XaZaaYeatủ
YZZZaZXktức
ZXdYZddYtừ
bXZaZYgau
YXZbaZhau #
cWabaYhWuber
dXabaZcZuber $
cXaaaaeYuc
cZaaaaZauc @groceries
dZaaaaYauc ga
YYiaaYYaudem*
YYjaaYXaudemy
edeWVeXWunde*
eeeWVeXWunder
jXYZZYZaunder @buying
YYZaZgZaunder @giving money
YYiaZYaZunder education
jXYaZYZaunder necessities
YWWZZjgXung
XYYaajWaung ho
dYdaZYcYuni
YYYaaedZunic*
YYYfYfaYunio*
YYYfYfbYunion
YYZaZYYkunit
YYZaaZYiunit #
gZZZZZZZunit*
gZZZZZZZunits
gZZZZZZZunits .
XXZaaZlYuon
ZgfZZXYYuong
dYVfWTgfup
bZZZaaYdup #
fZWfXWabup $
YZaaaZeaup .
YZaaaYfZup front
bYYZaZhZupgr*
XYYaaXZlupst*
XYYaaXZlupstairs
YYZaaYbfupstairs $
YaaaaZXgupstairs paid
fYZaaZZZurge*
gYZaaZZZurgent
gYZaaZaZurgent care
fiXZXZXYus
dgYaZXXaus $
feYZYbWZus .
ZVjYXVceused
fZZaaaYaused to
cYYafbYZusua*
cYYafbYZusual
cYYafaYZusual $
YYZaaZhZuốn
bcdaZZXZuống
ZiYaaYXZv
edWYYddWva
WYZaaZjZva #
cZYZZceXvac
hdYYaYXavai
fdYYaZXavai $
YgZaaZZavalo*
YgZZaZaavalorant
gUfYXUfcvan
YYcbaZdZvan #
hYZbaaXYvan $
cXaaaYfWvan phong
WfXgcXZXvang
aYYfYacZvang $
ZZZhXZZbvang*
ZZZhXZZcvanguard
YgZhdYTVvao
dYbZeZYZvao @friends and flatmates
XYZjfYXXvao @savings and investments
YhaZZaZZvao huong
cgYXXdYZvao muc
dYcZeYYZvao nhom
YaYdhYYYvao quy
ZZZZaZddvao tai
bXWaagcYvat
ccUYYXibvay
gYXaaXeXvay $
WYZbaXnWvay me
YgZaaaYZvbuc*
YgZaaaYZvbucks
YidVUacZve
WgdWWTgeve $
XiXaZZbZve .
YiZbaZYYve @asking
YiYaaZXZve @games music and films
YhZaaZYZve @rent and housing
YgZbbZXave @sports
bbYaaYdYve @times and dates
XiZbaZXZve @travel
WeYaaYeave ca
YYYabZhZve chai
ZfYaaZYave concert
hcYaZYXave may
fVXabXgZve sinh
XaYbahZZve so
cXYbaZfZve thang
XiZaaYXave vao
hXZbaaXZve xe
XjYbbZXYve xem
eZaaaZYavenu*
eZaaaZYavenue
dYZaaYcavest
dZYaaYcZvet
cVZYYdbevi
iYYbaYYavi $
ZZaaafXZvi @religion and donations
ZZaaagXZvi nguoi
jZYaaYaXviec
cZZaaZdYviec #
jZZaaYWYviec $
gacXXeYUvien
fXXabYdavien #
ideYZWWXvien $
dXXaZjWZvien*
YYYaajXavieng
eXYZZXhXviet
ZZYaaadaviet bai
iZZaaZYZviet*
hZZaaZYYviettel
YdZaaZcZvinh
ZYZaabgYvisi*
bYZaadaZvisit
jXYaaXaavit
fYYaaYaavit $
gYZaaZYavita*
gYZaaZYavitamin
fZZaaZZavitamin c
ecbZYbYXviên
ZZZaafYaviếng
ZaZZZafZviết
gaZaaZYZviệc
eXYaafZZviện
dYZaaYcZviệt
WeYaafXavn
YaaaaZWhvnm
YZgZfcaSvo
ZYfaZYcZvo $
ZYdeXdYZvo muc
kZXbaYXZvo tien
ehWbcZUXvoi
UVYaZffevoi $
gcYahWUYvoi @family
XiXaaXdYvoi @friends and flatmates
deZaaZWavoi @groceries
bYaaaeYavoi @health and units
gYZbaYYavoi @medicine and doctors
XiebZXXYvoi bo
gXaaaaWavoi chi
gXZaaZYavoi dau
fYaaaZYavoi nuoc
XYYgZYXhvon
XYZaahaZvong
XkXZaYbZvot
dbYaZbaZvouc*
dYZaZbbavoucher
hagYZUYXvs
hYZbbYWavs ban
ceWZZWbdvu
hWcYYcbVvua
jZYbaXYZvua tra
WdXaaecYvung
WeYaaYfYvuon
dYZaaZcYvuon*
dYZaaZcYvuong
cZZaaacZvuông
YcZfYZaZvàng
ZeYfcZWXvào
eXZaaYeYvá
ekVZZeTXvé
YZaaacYdvì
UbcaeacWvô
ZZYaaeZavùng
bYeaaYcXvăn
YcZaaabZvườn
YXhbZXbZvẽ
bUWYYbidvề
bXYabZgZvệ
eZZaaZZavỉ
fZZaaZXavịt
beZXbaYZvới
gYXaYcXavợ
ccYaaZYcvụ
gYaZZcZXvừa
ekVYXZbWw
WjYaZXdZw the
XYYaaZmWwage
YYZaaZjXwage $
WXYaaYpWwage*
WYYaaYoWwages
YYZaaZkXwages $
YZZZaagZwages .
ZZaaaZgYwages in
YXZaaZhawalk
cXYaaYhYwalk*
YXZaaZhZwalked
cYZaaZdZwalking
cbeZXWdYwant*
aXfaYXeYwanted
bYaaaZdZware*
bYaaaZcZwarehouse
gaVYXbccwas
dYZaaeZYwas #
gdYaZWcWwas $
YcaaadYawas a
fYZaYYdYwash
eWZaZXhYwash*
XYZaZYjZwashed
iYaaaZXZwashing
hYaaaZXawashing machine
WeXZeeYYwatc*
hcXZZXcXwate*
gdYaaYZYwater
deZaaZXZwater $
fYaaaaXYwater bill
cYZaaZeYways
WcZaYgaZwe
aUVYfeiWwedd*
ZUVYffhWwedding
YYYaZgaawedding $
ZaaaaYeZwedding balance
ZZaaaXfawedding dress
ZaZaZgXawedding envelope
hTXahVhWweek
XZaaaagYweek #
dXZbZYfYweek $
hVYafWcXweek .
WddVdTdeweek*
UgdYWWfcweekend
WceYXXcdweekend $
bXYagZdXweekly
accYXXccweeks
acdZZZcWweeks $
aeWeXVjVwent
XXZZZZkawent $
YdYaaYfZwent on
aeYeYWbYwent to
bdZaZYdXwere
XXXYYfiYwest*
fXYaZZeZwet
XfYaaZeYwhee*
YYZaaYeewhil*
YYZaaYdewhile
ZYZbZfYawhip
ZYZbZgYawhip @weather and sport results
ZYZbZfYawhip round
ebhZZXVYwhit*
dbhZZXVYwhite
XXZaZfdawho
eXZaZYgYwhol*
dXZaZYhYwhole
fdYaaZXYwi
fdeYWaVYwife
YeYaZadZwife*
XfYaZadZwifes
jXZabZYYwifi
fZaaaZYZwifi $
beYZZZcYwin
WgXZZebYwine
YgaaaZYawine $
fXYZfXXdwint*
eXXZfXXdwinter
iXYbaYYZwipe*
iXYbaYYZwipes
gYZbaYZawipes $
dgYWUaeYwith
XXYaZfddwith $
bgZaaYXZwith @friends and flatmates
fZaaaZXawith anna
fXYaaWeZwith my
deXZYYeXwith the
cXYaZYiYwk
eYZZZYcawk .
YZfaaaaZwks
YdZZZYfYwon
ZXaaaZhZwon $
jYZaaZXYwool*
YXZbaZiZword*
YYZaaZgZwords
ZZaaaZeZwords at
jdWaaXZXwork
bdYaaZZZwork $
WWhZfXdXwork*
YYiaaZYZworkbook
YYdaZYfZworkshop
YcYZZgbYwort*
YcYZYgbYworth
bfaaZXXaworth it
YfYZaYbbwow
YYZaaYhawrea*
XgaZaZYawris*
fdWWWXgax
febYYUfUx #
YdUXXbhdx $
iWZabaWax quang
edbXXabWxa
fYYZYfaYxa $
ggVYYWgWxam
mXYZaYXZxam $
pVYaaXXYxang
fZaaaZXZxang #
lWYaaXaYxang $
eZaaaZYaxang day
hXaaaZXZxang di
fZZaZZcXxang xe
iWXZZdZYxanh
hYYZZdWZxanh $
WWXZhgdXxay
YZZahdYYxay nha
iWaWdVacxe
ZfXaZXbexe #
ecXZVWdexe $
kWZaaZXZxe buyt
YZYaaZhYxe cu
adXZdfXWxe dap
ccYZeYXZxe may
eXZaaZcZxe om
gaYaYZWexe thang
UoXaaVbYxem
YfZaaZYZxem kich
XiZaaaXaxem phim
iXZaaYYaxeo
gYZaaZYaxeo $
fXZbaYYaxeo tom
gYfaZWaXxep
dZYaaZcZxet
cZYaaZdZxet nghiem
VZXZfhbYxi
ZZZaaViZxi $
ZZZaadZaxi chau
ZZaaadZaxi cho
iZYbaYXYxich
YXfZZjVYxin
XYYbaiXaxin $
fXeaaYWaxiu
YYaaZafZxmas
kWfZZYWYxoa
mXYZZYXZxoa xam
fYZaaZYaxoai
mVXZZXdYxoi
fXYZZYgYxoi $
fYaaaZXaxoi mo
gYZaaZYaxoi xeo
cVYaZdfYxom
YYXaaXnXxong
YZZaaZgZxong #
fXeZZYYZxoá
YYZbaZgZxuat
eYZbaYdYxuon*
dYYbaYdYxuong
cZZaZZdZxuye*
cZZaZZeZxuyen
fZZaaZYZxá
XYZaeeaYxây
YZYaZbfaxã
dZaaaZZaxèo
aZZaaabaxét
ZYZaacdZxì
gZZaaZYZxích
eZaaaZYaxíu
dYaaZcaZxóm
fXZaZYdZxôi
deXZZXeYxăm
kXYaaYZYxăng
eZZaaaYaxương
caaaaaYaxối
gYWZZfbXy
iZXaaZXZy te
fbYZXYXeyear
fYZaaZZZyear $
ccZZXYYeyear .
ZdeZYeWYyear*
aYeaZeXZyears
aeYaZXfXyen
lcXYYWbXyeu
jcYZZXXYyeu .
YXZbaZiZyoga
cYZbaZdZyogu*
cdYZYeYXyou
dgZaZYXZyoun*
YWabbZjXyout*
XWabbZjXyoutube
ZYaabafXyoutube tra
acYbZYdYyên
iXZZZYbZyếu
YYZaaYhazip
XjYbaZXZzoo
ZZdZZadZán
bcYZaYeYáo
cYaaaZaaâm
aYcaaYbaô
dYZaaZbaôm
ZWaaYedZông
ZYaaaaeYúc
eYZZYdbYăn
aeZaaaYađ
eZaaaaYađa
fYbZaaXađau
XXYbbYjZđc
edaXWcYZđi
cYaaaZcYđiều
eZZaaZYađiểm
fXXZZYccđiện
gZZbaYXađong
eaZaaZYZđà
ccYZYcbYđài
YeaaaZbZđàn
YhYZZYcZđá
WWYabdfađám
bcZaZYcađánh
aaaaZaZcđáo
aYZaaZfZđã
cgXaZXbWđêm
YZZaahYZđình
YaYdZafYđó
eYeXXZYdđóng
ZYaaaZeZđôi
dZZaaabYđông
XcZZaZbcđúng
XfeZaZXZđăng
ZZZaaZgZđơn
gWZaZYacđưa
iYZbaYWađường
WXXaaWjeđược
bYaZeaaZđại
bYYaceYZđạp
ZfZbaYbZđảo
XYZYfddYđất
adddYWbYđầu
dZZaZeXZđầy
hYYZaZWdđậu
dZaaaZZađắt
XXcZZcbdđặt
dYeaaZXZđề
XadYgYXcđể
eaZaaZYZđịnh
ZecaaYZZđồ
ZbdYZccWđồng
jXZZaZZZđổ
ddZZYcYYđổi
feYaaYWZđộ
YZZbaeaađội
YZZaZZafđộng
XYdaZYdbđợt
YYaaaacdđủ
bebYYbbVđứa
YYZaZfbZđức
eYcZZZYađừng
ZaYaaeZaấp
bdZaaYZZốc
aZZaafXaốm
abeYfXWZống
cZZaaYeZổ
ceXZZcZXở
YZZaafYaủng
cZaaaaZaức
aZYaaYhZứng`
