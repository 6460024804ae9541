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
export const CATEGORY_WEIGHTS = `cbbaYXda#
cebWWbaZ# #
fbeZUUac# $
abYcbWab# .
WjYaZfVZ# @alcohol and going out
ffUaYTaf# @asking
ebXaZYcZ# @baby things
aYZabagX# @bills phone and internet
YcbWXbad# @buying
YYZaaZhY# @car fuel and parts
dVWYZWhg# @clothes and shoes
VVbdZegX# @cosmetics and hair
ZWaZYYhe# @deleting
agYZZYbY# @drinks
ZebYWahW# @family
WbeXWfbZ# @feelings and greetings
XWdaaYiY# @friends and flatmates
blXZZYXY# @games music and films
XYYaaYia# @gifts and occasions
XZaVZdbf# @giving money
dSgYYWed# @groceries
cecYXabW# @health and units
aVXeaXiY# @hobbies and garden
bXYZYcgY# @household things
YVgZZXce# @insurance taxes and fees
ZWYZZegY# @meals and snacks
bXdZZXcc# @medicine and doctors
aUdZZWef# @people and firms that pay
bXdZZZcZ# @pets
cYZaaXdZ# @places
aVWddXah# @receiving money
XYfbaYdZ# @refunds and paybacks
VXYZYYmd# @rent and housing
XXYlYZYc# @savings and investments
ZWhaZXac# @school and books
WeYaaZfZ# @selling and takings
dZdaaYYY# @shops and brands
XeZZZYda# @sports
cacYbZbX# @times and dates
dWbccXXb# @tools and materials
XeYZZXhY# @transport
eZVZceaX# @travel
XWeXfWcd# @wages and income
caYbcVba# @weather and sport results
YXdZaZhY# @work done for others
YeXZdXeY# a
fXYaaZeX# am
adXZZdYd# and
WYdaaYbd# b
gXYZZYdZ# bags
ZYYaaZfa# bai
XYYaaZjY# ban
cYZaZYdZ# banh
hYZaaZXa# bat
XeWbaZgY# be
jYYabYWa# bich
YXhbaXeW# bo
fXaaaYcZ# boxes
ZZZfZaZZ# btc
gZYaaZYZ# bua
ZViZZWiW# buoi
XXZaaYjZ# ca
hWWaaXjW# cai
hWYZbYeY# can
agYZaYbY# chai
aXXhfYZY# chi
ZebXWdXd# cho
XYZaaZjZ# chu
dYYaaYca# chuc
VXZZaXfh# chuyen
YZYkaZYY# co
YecZXVhX# con
YZZaaaXh# cong
XZYkaZYZ# cp
XYeaaYeZ# cu
aXYaaZhZ# cuoc
aVhZaXcZ# cuon
dhYZZZWZ# d
YZaaaaeY# da
XXZZbZjZ# dau
aeYaaZZZ# day
jaWaZZbX# days
YYZbaZfa# dc
ajXaZXdW# dem
kaYeaWYW# do
XYZaaZga# dogs
ZZZaaZea# dollar
WYZaaZkY# don
WYYaaXdi# dong
ZhWZZcbW# dua
XYZaaZcf# duoc
XdZZZYgY# each
lXYaaaVa# eggs
XXYbbZha# em
ZgZaaZXa# film
XeYaZZfY# for
mXYaaXWZ# g
ZeZaaaYa# game
ZeaaaaYa# games
iYYaaZXa# gb
bfXaZYbZ# gio
ZYYaaZga# girls
iWYaaXbZ# goi
YZZbaafY# got
dbcYYVcb# h
YZYaaaga# heads
hXYaaVfY# hop
ZYgbaZYa# hour
WWYaaZlZ# hours
YZaaZafZ# houses
dWeaZYdX# hr
VceZYYiX# hrs
iYYaYYbY# in
bdXZZfWa# inch
XYZZaZde# is
fZVZcbaY# k
hcVYZbZY# kg
WXZbbZcg# khach
adXaYbcZ# kids
aeXaaeWZ# km
hUVYZfeX# ky
hYYaaZXZ# l
bYZaaXae# la
dZaaaZYa# lang
eXZabZcZ# lb
ZaeaaZYa# lessons
fWWZZfdX# lit
cXYaaZeZ# litres
ddYZZYbY# lo
iYYZbYXa# loc
gfWbZXWZ# lon
YYYbaagZ# lop
edZaaYXZ# luot
fUXaaafZ# ly
hWbYZYfX# m
XXabaYga# may
feYbZXWa# me
iXYabZXa# mieng
dYZaaZcZ# miles
cXaaaZdZ# min
dYaaaZaa# minh
fZgaZYYV# moi
aWdYZcac# months
YeZaaaYa# movie
hZZaaYZY# mui
ZfZaaaYZ# n
XgYdZYWe# nam
ZYdaaZcZ# nd
ceYaaZZY# ng
cZbYXbdZ# ngay
ZeUZZadc# nguoi
WZYbaYiZ# nha
UaZaaZcg# nhan
ZZXZZZcf# nights
dZdZaZXb# nop
ecZZeYWY# now
dXYaaXgY# o
bcabcZWa# of
fdYaZYXa# ong
gYYaaaYZ# pack
XXeaaZdZ# pages
WYZbaZde# paid
YeXaZZfZ# people
XVceYfbX# phan
bZaaaZWf# phong
YgZaaZYa# pints
gYZZZZdY# pounds
adXaaXeZ# qua
XfZaaZcZ# quid
XYiabYYa# quyen
YYZaaZhZ# rooms
ZWYaaYjZ# s
YfZaaabX# sao
cZaaZadY# sau
YfZbaZZZ# seats
YZZaaagZ# sessions
YYZfZaYd# shares
eYYabZba# shirts
YiZbbZWZ# show
cZZaaZWe# so
dadaaYZY# st
bYXaZYgZ# suat
YZZaaagZ# ta
WYZZbZjZ# tan
YZYaacdZ# tang
XYfXXgZa# th
gWWddXXb# thang
bYcaaZXd# the
YZZXfaYd# thu
eXYabfVa# thung
WeZaaYda# tickets
VhUbaYhY# tieng
gdYaaYXZ# times
cVgaYWfY# to
aXZaaZag# tra
WVjZaXeZ# trang
YZYaaZae# trieu
jXYZaZbW# tuan
gZZZZZYZ# units
YiVYZXbd# ve
hYZaaZYa# vi
hZYabXYa# vien
beeZZZXW# weeks
YZeaaaaZ# wks
YYZaaZgZ# words
bgUXXcbc# x
aYeaZeXZ# years
dbaXXadZ$
gfUXXecV$ #
ddWYYXiX$ $
ebbWWadZ$ .
dgdZZYUY$ @alcohol and going out
ebaXXddV$ @asking
gYYaaXca$ @baby things
XZaaaYgZ$ @benefits and allowances
jbYYZXcV$ @bills phone and internet
YWaeXdZd$ @buying
ecbXWVdc$ @car fuel and parts
cceYYVdX$ @clothes and shoes
bcZYbUcc$ @correcting
fWYaaYca$ @cosmetics and hair
dfXaZXbY$ @deleting
fbYYYXbb$ @drinks
gXZZaZaa$ @electronics
bcbZXacY$ @family
fZeWWZcX$ @feelings and greetings
bhXZYXdX$ @games music and films
XWXaZjca$ @gifts and occasions
heZXacXT$ @giving money
ndWZZVYY$ @groceries
hhaYaWWX$ @health and units
ZdeZaXcX$ @hobbies and garden
aeXdXbcW$ @household things
gXYaaYdY$ @insurance taxes and fees
WZZaaYcg$ @loans and debts
efWXXbdX$ @meals and snacks
mYXaaXWZ$ @medicine and doctors
bYZbaYeY$ @people and firms that pay
bYZaaYfZ$ @people one pays
beYZZfXY$ @places
bdbXXVfc$ @receiving money
gaWYYWce$ @refunds and paybacks
bYZaafXZ$ @religion and donations
hYbWUcZd$ @rent and housing
cdYZYXgX$ @repairs and services
bXedeZYU$ @savings and investments
bbhZXdWX$ @school and books
adXZYXgY$ @selling and takings
eYZYYZiY$ @shops and brands
ZgYaaaYZ$ @subscriptions
cdcZcacQ$ @times and dates
bccZYXfW$ @tools and materials
ZhXaZXdX$ @transport
WhXZZYad$ @travel
ZaYbXUeg$ @wages and income
ccbZYYdX$ @weather and sport results
decZZWaX$ @wishing and planning
jXYZZYeY$ @work done for others
YecacZdT$ a
dXZaZYgZ$ after
cXZaaZeZ$ all
YaZaabeZ$ altogether
cbXZYaeY$ an
cccWXYdZ$ and
giXXfVXV$ at
aXZaaZhX$ back
YXYaaYmY$ ban
bchZZYXX$ bang
aYaaaZda$ banh
YeaaaaYa$ bap
fZabaZXZ$ bc
hXZaaZZZ$ because
cYaaaaaZ$ before
cZdYdYYY$ bob
gZZaaaXa$ bread
gXaaaZXa$ bun
YYYaaZiZ$ buoi
eZaaaZYa$ butter
aYZaZYhZ$ by
iYZbbYWZ$ ca
jXaZZZXa$ cafe
eYZaaZaa$ cai
XbdaYYZe$ came
eccZZYWZ$ canh
YYYaaeca$ card
XXXZZXkd$ cash
WaaaaafZ$ chan
fZZaaaXa$ che
iYXZZXcZ$ chi
feXaZXaZ$ chieu
YhWYdXdX$ cho
fZabbYYa$ chua
YbWdZWfb$ co
ZZZaaafY$ com
XeYZZZeZ$ con
fWXZYfdX$ dai
fYcYaYaZ$ dau
ZaZZhZZZ$ de
XcebZYdY$ deposit
gWYaaYcZ$ di
bfZaaZXY$ dich
jZaaaZVX$ dien
ZdXZZdeX$ do
gYcbaYXY$ dong
beYfYYXY$ dont
hWZaZYZd$ dua
adTdVeiU$ each
WZZZYZkZ$ etsy
iYZZZZYZ$ even
XYYZfcaZ$ every
gYZaaZZZ$ expense
YYZaaZhZ$ extra
eaaVXbbd$ for
VcWeWbiX$ from
fYaaaaXa$ ga
eZaaaaYa$ gas
YiYZZYaZ$ gone
fZaaaZXa$ gung
cfYaZZYZ$ hai
edYaaZWZ$ hanh
bYaaZYea$ hat
fYZZZYeY$ he
fYaaaaYa$ hoi
YZZaagZZ$ home
YZaaaafZ$ houses
bfYZZfWY$ i
UYQfffea$ in
ZZaabZYf$ interest
cZaaaaZZ$ internet
XXXkiXXY$ into
XaZaaYiY$ invoice
XZaaaZfZ$ khach
bZYabYfZ$ khoi
ZZZcdZbY$ ky
eXYaaYda$ lol
cYZaaeYa$ luc
hXZZZYca$ lunch
XZaaaahY$ luong
aXeaaXca$ ma
hYZbbZXY$ me
efXZZYbX$ moi
dXbZafXY$ month
adcYYWfX$ mot
daabaZYa$ mua
gYZabZXa$ muc
fYaaZdXY$ my
bcZaaYbZ$ n
ZXaaaagY$ net
aYZaaZfZ$ ngay
dgXaaXZX$ nguoi
iXZaaZXZ$ nhe
bXZaZXce$ no
fZaaaaYY$ now
eeZaaZUa$ nuoc
YYefaYaZ$ of
gmYTYhVQ$ of 1 digits
lZYYZYZa$ of 10 digits
dfbUXbdV$ of 2 digits
aVbcaZfY$ of 3 digits
cTZbZaga$ of 4 digits
lfcWXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXfd$ of 7 digits
XRafcVkZ$ of 8 digits
WXXhYYfb$ of 9 digits
kfaUSVbe$ of cents
ageYXVfV$ on
ddYZYcaW$ out
gYdaaZYW$ paid
dXYaaYfY$ phi
ZeZZZaVe$ phong
XaaaaaeZ$ phu
XeZaaYfY$ plus
ZdaaaZYa$ popcorn
fYaaaaXa$ q
edYaaZWa$ quay
dYaaaaYa$ rac
iYZbaYWa$ rau
YYZaaajY$ received
fYaaZYWe$ rent
fYZaaYeX$ roi
eYYaZYdZ$ sat
bWfaZdWa$ second
eYaaaYaZ$ so
dYYaaYfY$ sua
ZacaaZaa$ tang
ZecYeXaW$ thang
heWXhUZW$ the
cZZaaZba$ them
dYZaaZcZ$ they
edWXXddX$ this
fYZaaZYa$ thit
feYZZYaY$ thoi
eZcbaYWa$ thuoc
YaaaaZfZ$ thuong
cdcWTbbc$ tien
YfaaaZbX$ tip
XYZZaZkY$ tips
eeTWgiWT$ to
fZZaaaXa$ toan
XZYaYalY$ today
eZYaaZbZ$ toi
dcYaaXZZ$ total
XYZZiYXf$ towards
cWaaaadZ$ tra
YaaaaZeZ$ tru
dYZaaZaa$ trung
VceZYXbc$ two
fZZaaaYa$ used
bfZZaZWa$ va
WbYgeYbW$ vao
eWYaaYhX$ ve
XWdYZeda$ vo
gaWZYaYd$ voi
cZaaaaZa$ water
XeZaZZeZ$ with
ZbYYZgcY$ worth
dcWYYXhY$ x
gXZaZZaZ$ xang
hYZZZZXa$ xoi
ZcaaadYZ?
YbaaadZZ? ?
ToZWaacW@alcohol and going out
VhWaZYgZ@alcohol and going out #
akZXeTcV@alcohol and going out $
ceZaZYaZ@alcohol and going out .
YhYaaXZa@alcohol and going out @asking
XfabaZZZ@alcohol and going out @correcting
YdZaZfWa@alcohol and going out @games music and films
WhYaZYeZ@alcohol and going out @times and dates
YjZZZYYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadXZ@alcohol and going out for
XhZaaZYZ@alcohol and going out voi
ZeabaZYa@alcohol and going out w
bcaYUbcc@asking
dUbYXcdd@asking #
bbXXWZfe@asking $
edVYYddW@asking .
acWYYbec@asking @asking
ZWdYZedX@asking @buying
gZeZZWZX@asking @correcting
ceaaaYXa@asking @deleting
ZdYaaeZY@asking @family
XZZaabgY@asking @feelings and greetings
hXZbbYXa@asking @friends and flatmates
agZbaYWa@asking @games music and films
ZWZbaYga@asking @gifts and occasions
caabXfSc@asking @giving money
abXdYXZe@asking @health and units
YYfZZZfX@asking @insurance taxes and fees
hYZabZXa@asking @meals and snacks
aYZaaYbe@asking @people one pays
ZdZaacbX@asking @receiving money
YeaXZaYf@asking @savings and investments
WXhaaYdZ@asking @school and books
fXWaZdcY@asking @times and dates
ZVdZZeXe@asking @wages and income
aeYaaZbZ@asking @weather and sport results
icZZaXWZ@asking @wishing and planning
fcYaaXYZ@asking @work done for others
adWeYaaX@asking a
aeaaaaWa@asking but
XXhbZWdZ@asking for
ecXaaZYa@asking free
YYZabagZ@asking from
beYaaYdX@asking in
edZaaXYY@asking my
ZYaaZgYa@asking put
WfYaZXgZ@asking the
ccZaZdWZ@asking you
eacWZgZU@baby things
ggWZZZVZ@baby things #
iaYXcdVW@baby things $
eXeZYdVa@baby things .
gYZaaYYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
YZfbZZZa@baby things na
hYZaaYXa@baby things size
VWVeWiec@benefits and allowances
XYZZadhX@benefits and allowances $
bbZfYYXa@benefits and allowances .
mWWZXXac@bills phone and internet
iXYaaZcV@bills phone and internet #
lWacXVZa@bills phone and internet $
iXZZZeWY@bills phone and internet .
kYZaaZXX@bills phone and internet @bills phone and internet
fZaaaaYZ@bills phone and internet @car fuel and parts
XeXYZXdg@bills phone and internet @giving money
hYZaaZXZ@bills phone and internet @health and units
hZYbbaWY@bills phone and internet @rent and housing
iYXbbaYW@bills phone and internet @times and dates
XZZaaYhZ@bills phone and internet @wages and income
gYaabZXZ@bills phone and internet and
gYabaYXZ@bills phone and internet for
hZYabaXX@bills phone and internet t
bZaaaYdY@bills phone and internet to
faaaZZZZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbcaXba@buying
eYZmYUcT@buying #
dXcZTdbc@buying $
fZcabYaU@buying .
gXdZZXbY@buying @asking
dXfZaZYZ@buying @buying
eYZZgZWZ@buying @car fuel and parts
VhdZaXbY@buying @clothes and shoes
jYWWagWa@buying @electronics
gVdaZWYd@buying @family
dXXXgeZX@buying @feelings and greetings
ZeVXZZag@buying @giving money
gWWYZfZZ@buying @groceries
XcVYZddd@buying @health and units
YgWZaYeY@buying @insurance taxes and fees
YbZaaYfZ@buying @meals and snacks
iZYZaYYb@buying @medicine and doctors
WdXZaajW@buying @receiving money
gXZYaYdY@buying @repairs and services
XXXlgYXY@buying @savings and investments
adiXaXWZ@buying @school and books
XYfZaYdZ@buying @selling and takings
XcWZaZha@buying @times and dates
VfXYaYee@buying @wages and income
fgXYZYXZ@buying a
dYcZZeWY@buying and
YcdZaZYa@buying cap
iYXXYXYg@buying dat
bWfZZdbX@buying for
YhYYYYae@buying in
hYZaaYXa@buying o
hYZZaZZa@buying of
YZeabZbY@buying on
jZXZaYYa@buying sua
bgWXYWcf@buying the
ZYYagXda@buying xe
hXWXaYcd@car fuel and parts
hdVZYWad@car fuel and parts #
hYZXZVdc@car fuel and parts $
eeYXfXVa@car fuel and parts .
aZZaaZfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYa@car fuel and parts @car fuel and parts
TbeYXegW@car fuel and parts @giving money
fYZaaYcZ@car fuel and parts @health and units
eYYaaZdY@car fuel and parts @insurance taxes and fees
cZcaaZYa@car fuel and parts @medicine and doctors
aYZaaZXf@car fuel and parts @rent and housing
hZZaaaXZ@car fuel and parts @repairs and services
iZYaZZVe@car fuel and parts @times and dates
eXYeZaWc@car fuel and parts and
iYabbZWY@car fuel and parts di
iWYbYcYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
hXZaZYdY@car fuel and parts to
fZaYVddX@clothes and shoes
faaYYacX@clothes and shoes #
iYaZUdbY@clothes and shoes $
cWZaZYhZ@clothes and shoes .
cXZZaaeZ@clothes and shoes @asking
fXYaaYda@clothes and shoes @buying
hYZabYYZ@clothes and shoes @clothes and shoes
cYYaadaZ@clothes and shoes @family
VXeaafZa@clothes and shoes @giving money
eeYaaZXY@clothes and shoes @rent and housing
bdZaaZZZ@clothes and shoes @repairs and services
fXYZaZba@clothes and shoes @selling and takings
WXZaZede@clothes and shoes @times and dates
jXYaaYXa@clothes and shoes and
gVXaYhZY@clothes and shoes for
fYabaYYa@clothes and shoes n
adeUYccX@correcting
ZaWYYbhc@correcting #
ZfVZYbiW@correcting $
aWhaZXdY@correcting .
gWbZYeWZ@correcting @buying
iXZbaZXZ@correcting @car fuel and parts
dYZaaYeY@correcting @correcting
bZfbaXbY@correcting @feelings and greetings
YdZaZZca@correcting @games music and films
dbYaZdZX@correcting @giving money
eYdaZYYa@correcting @groceries
dYabaYba@correcting @household things
hYYaaYWd@correcting @rent and housing
XeZaaZdY@correcting @times and dates
eYZabYdY@correcting @wages and income
WgYaZYdZ@correcting for
XYeZeeXY@correcting muc
cWcaZeYZ@correcting play
ZdaaaZZa@correcting qua
ceYaZbXZ@correcting the
XdZaZYda@correcting to
gfbYUadS@cosmetics and hair
aXYabYhZ@cosmetics and hair #
kYXbWadW@cosmetics and hair $
gZZaaaYZ@cosmetics and hair @buying
hcYaaZXZ@cosmetics and hair @cosmetics and hair
eWaaZWhZ@cosmetics and hair @giving money
eeYaaZYY@cosmetics and hair @rent and housing
gZZaaaYZ@cosmetics and hair @shops and brands
XYfbbZaa@cosmetics and hair @times and dates
fYZaaYZa@cosmetics and hair and
XbYaaecZ@cosmetics and hair for
bdaXaZZa@deleting
bdcWWbZc@deleting $
bbXaZXbd@deleting .
YYabafYb@deleting @health and units
YfYadZXZ@deleting @insurance taxes and fees
cXZaadZa@deleting @medicine and doctors
ceZaaYYZ@deleting @transport
XdYaZYfZ@deleting to
iYYaaZYZ@deleting xam
ggTVXYfa@drinks
acXaZYfZ@drinks #
igXYZWYX@drinks $
fdYYYYcX@drinks .
fZaaaaXY@drinks @bills phone and internet
YYaZaZce@drinks @drinks
XeaYYaYg@drinks @savings and investments
YeaaaZaY@drinks @times and dates
YYZZaace@drinks @wages and income
fYaaaZYa@drinks leo
XXaaaadd@drinks on
ecdYZbbS@electronics
eZeVXdbX@electronics #
dfaaVdZV@electronics $
YYYfaYdZ@electronics .
dZZbZYca@electronics @bills phone and internet
YXZaaZga@electronics @electronics
kYWbYYYb@electronics @giving money
fZZaaZXa@electronics @medicine and doctors
fZYaaaYa@electronics m
eYaZaaZa@electronics top
ZbbWbhbU@family
cbYYXfcW@family #
cdUXcjZV@family $
dbZXbbcW@family .
dcZZccWX@family @asking
XXbbZiYa@family @baby things
cXgZZWba@family @buying
cXdaaYba@family @correcting
cYZaaYcZ@family @cosmetics and hair
aadXcdZW@family @family
cWYaZedY@family @friends and flatmates
WgXaXhXZ@family @gifts and occasions
ZVVZcWna@family @giving money
ebWaYeYZ@family @groceries
cXWaZcea@family @health and units
fdaaYZVZ@family @meals and snacks
eWXaZecZ@family @medicine and doctors
bYYaaccY@family @people and firms that pay
YYZaaZea@family @pets
WfgZYeVY@family @places
YdcaZdXX@family @receiving money
XXYbaeda@family @religion and donations
ZZaaZYbf@family @rent and housing
ZYZZgYdZ@family @savings and investments
WXiaeZYZ@family @school and books
YYZaacda@family @selling and takings
XbeaZcXZ@family @sports
cUgZXhXX@family @times and dates
hXXaZacX@family @wages and income
ZdXaYWhZ@family @wishing and planning
bbZaadYZ@family and
aZYaabeZ@family bay
WeabaXeZ@family chin
ZefaXXaY@family di
YXdaaXeZ@family dua
YceaZcWY@family for
XcYaZddZ@family ha
fXXZXhZZ@family in
YXeaaYdZ@family khoa
YaaaaYea@family lay
fYZaaZbZ@family lien
ZYZaaZea@family moi
UYYaadjY@family nam
WaZaadca@family nhan
YfYaadWa@family on
YZZbZXce@family sau
gXcYaZZZ@family tu
aaaXXdcb@feelings and greetings
bVbdYcdX@feelings and greetings #
cYZWZcae@feelings and greetings $
caZbYYca@feelings and greetings .
YbXaYffX@feelings and greetings @family
cceYYVVe@feelings and greetings @feelings and greetings
YdYaabbZ@feelings and greetings @gifts and occasions
fXXZeXeX@feelings and greetings @times and dates
ZeaVXaea@friends and flatmates
ZXYbbZgY@friends and flatmates #
bibXUcYZ@friends and flatmates $
dWZaYdcZ@friends and flatmates .
XddaaZZZ@friends and flatmates @family
YeYaYgWZ@friends and flatmates @gifts and occasions
YXZbaXfd@friends and flatmates @giving money
gXZbaXeX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YcabaYeZ@friends and flatmates at
VpYWXZcX@games music and films
XkdYYWcV@games music and films #
XqVYZVdX@games music and films $
dfbXXWeX@games music and films .
ZcaaaYcZ@games music and films @asking
bfXZZYbZ@games music and films @buying
XkXaaYZZ@games music and films @games music and films
XdYaaWfa@games music and films @gifts and occasions
ccYaaZaZ@games music and films @giving money
XbeaaZcY@games music and films @receiving money
caZaZYdX@games music and films @rent and housing
YVhaZYeZ@games music and films @school and books
XgZaaaaZ@games music and films @selling and takings
ZfZaaZYa@games music and films @subscriptions
WddZZeZX@games music and films @times and dates
WiZaacVa@games music and films @transport
XdeaZYaZ@games music and films @weather and sport results
YgaaaZXZ@games music and films at
aeaaaaWa@games music and films but
YfZbaZYa@games music and films with
WaYWcmdT@gifts and occasions
XebZYeaX@gifts and occasions #
aabVbidT@gifts and occasions $
abWXdfbX@gifts and occasions .
ZbYafWba@gifts and occasions @alcohol and going out
XeZaZccY@gifts and occasions @asking
eZZaaYcZ@gifts and occasions @bills phone and internet
ZYaaadcZ@gifts and occasions @buying
XXYaZggZ@gifts and occasions @clothes and shoes
YcaaZfWZ@gifts and occasions @correcting
VXYbZmXa@gifts and occasions @family
YXZaagca@gifts and occasions @friends and flatmates
VcWZXjdZ@gifts and occasions @gifts and occasions
fWXZZfaZ@gifts and occasions @giving money
ZcWZZVkY@gifts and occasions @health and units
XXZaffYZ@gifts and occasions @household things
WefZXfWY@gifts and occasions @meals and snacks
XYcbagXZ@gifts and occasions @receiving money
ZZZbZhWa@gifts and occasions @school and books
YYaaaXga@gifts and occasions @selling and takings
acbZXecW@gifts and occasions @times and dates
YYabaXiY@gifts and occasions @wages and income
ZYaaaYfa@gifts and occasions @work done for others
bcZaaaZa@gifts and occasions and
YZZbaXga@gifts and occasions at
cWYbYkXY@gifts and occasions for
fYaZaZYa@gifts and occasions top
ZZYYZeca@giving money
eYXXbYce@giving money #
WaadVafb@giving money $
ebYUbhXX@giving money .
VabXYfcd@giving money @asking
aWcZdacY@giving money @baby things
fYWaaXXg@giving money @bills phone and internet
dXXYfWfY@giving money @buying
eYYaaYYe@giving money @car fuel and parts
acfYYdZW@giving money @clothes and shoes
YXZaZhbY@giving money @correcting
efXZYcXY@giving money @deleting
hZYbaZYZ@giving money @drinks
aYcWahaX@giving money @family
bXWZZdae@giving money @feelings and greetings
ggVaYbYW@giving money @friends and flatmates
YfZaaXca@giving money @games music and films
bXZaaccZ@giving money @gifts and occasions
XZdWbcab@giving money @giving money
eXZaadZY@giving money @groceries
VWXaZhed@giving money @health and units
ZaaaaadZ@giving money @hobbies and garden
gYZaaYZa@giving money @insurance taxes and fees
cZYbfYYZ@giving money @loans and debts
ZXaaZddY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
cXdaaXgV@giving money @people and firms that pay
dZXaafXZ@giving money @people one pays
aXYabhbY@giving money @places
cWcaZebW@giving money @receiving money
hXXaZhYV@giving money @rent and housing
bYZZaZbe@giving money @repairs and services
ZXeZYgaX@giving money @school and books
WdaWacYe@giving money @times and dates
XaaafYeY@giving money @wages and income
ZcbZYdcW@giving money @weather and sport results
aXYaadfY@giving money @wishing and planning
cYcZfXUd@giving money @work done for others
XXXaZgae@giving money a
fYZbaaYa@giving money bang
WfeZaXcY@giving money cai
YXbZahcW@giving money co
XYabbagY@giving money cong
XWYaZhZd@giving money di
VfYbabhU@giving money for
YZaaaaeY@giving money from
iYYYXWhY@giving money gui
aXXZZedb@giving money her
cYZaZYhY@giving money in
eXYbZfYY@giving money it
XZhbbZZZ@giving money lop
YSWYXdhi@giving money me
cXYaZfbY@giving money my
gYaafXWY@giving money na
gYYaaXeX@giving money nam
YaaaaZeZ@giving money not
cYYbaYfX@giving money on
ZZZZZZbf@giving money out
eadZYcVY@giving money qua
XYWZegWd@giving money quy
ZYYabXah@giving money roi
cYbaacaY@giving money thang
bcWYYfbZ@giving money the
XaZaZYce@giving money their
eZYaaZbZ@giving money them
dXZaZaca@giving money tho
hWeZYbYY@giving money to
jYcZZZWY@giving money tom
fYYaaYbZ@giving money truoc
dabfbZXV@giving money vao
bYaebaYY@giving money vo
hZbWYYeX@groceries
fZYZYebX@groceries #
kWbXbWbY@groceries $
jdcXXUcW@groceries .
fYZbbYaZ@groceries @asking
bYZaZXbf@groceries @buying
ZYXaZedZ@groceries @car fuel and parts
dYbZdcYY@groceries @family
dYZbaXea@groceries @gifts and occasions
ecbZZXaX@groceries @giving money
keWZZXYX@groceries @groceries
cXYaaccZ@groceries @health and units
gXZbaXab@groceries @household things
bgZaaYWa@groceries @meals and snacks
gYZbbYXa@groceries @places
cXcaaYcX@groceries @receiving money
eYZaaZaZ@groceries @shops and brands
aeYaaZYa@groceries @sports
dWbbaYeX@groceries @times and dates
cXcaaZcY@groceries @tools and materials
decZZYXX@groceries @weather and sport results
eWZaaZdZ@groceries and
dXZaZYfZ@groceries at
cWYaZebZ@groceries for
eYZaaZYa@groceries hai
bZZaaZcZ@groceries kho
gXYaaZaZ@groceries n
eZaaaZYa@groceries nua
cYYaaXgY@groceries rung
dYZbaZbZ@groceries so
eXZbaZba@groceries ta
ceYaaYaY@groceries voi
cdaYWbdY@health and units
dYgWdSbd@health and units #
fadZWacV@health and units $
eeUWXace@health and units .
bYYaadeW@health and units @asking
hYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
hYabbYXZ@health and units @drinks
ZaWZZfdY@health and units @family
XgZZaZZa@health and units @games music and films
XUVfYefc@health and units @giving money
fVWZaddY@health and units @groceries
fYcaaZXa@health and units @meals and snacks
jXYaaXaZ@health and units @medicine and doctors
aYYaadcY@health and units @people and firms that pay
YVYaaYhd@health and units @receiving money
ZZZbZhXa@health and units @religion and donations
gXZaaeVZ@health and units @school and books
YfZaaZYa@health and units @subscriptions
efXaaXZY@health and units @times and dates
YZZaaZgY@health and units @wages and income
YZZaaZfZ@health and units at
XfYbabaZ@health and units for
YYZaaZhZ@health and units in
bZZaadXa@health and units sua
WZZbbXdf@health and units ta
XXZbbZhZ@health and units x
UgcWVbga@hobbies and garden
XhXabYcX@hobbies and garden #
beaWXcfU@hobbies and garden $
YdZaaYfY@hobbies and garden .
YeXaaZdY@hobbies and garden @buying
ZYcaaeaZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YdYaaXae@hobbies and garden @hobbies and garden
aXZaaZfZ@hobbies and garden @household things
XeZaZYYe@hobbies and garden @rent and housing
YYZabZhZ@hobbies and garden @selling and takings
YbYaaZgY@hobbies and garden @times and dates
YeZaaYcZ@hobbies and garden @work done for others
XbYaafbY@hobbies and garden and
YdZaaYeY@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
ZXabaZgZ@hobbies and garden on
daXWbddX@household things
fZVYYadb@household things #
gcSVeeaX@household things $
eVYYdbfW@household things .
YdZaaYeY@household things @asking
hYZaaYXa@household things @buying
gXaaaZYa@household things @cosmetics and hair
ecYaZWcY@household things @giving money
XdZaaZcZ@household things @household things
dXZaadYa@household things @meals and snacks
WYZaadfZ@household things @people and firms that pay
YYZeZZcZ@household things @receiving money
XdfbZYYa@household things @rent and housing
YZaaaYea@household things @selling and takings
ZXaaaafZ@household things @times and dates
gXZaaYcZ@household things and
eeZZYXaY@household things at
bUWZeefW@household things for
gZaaaZXa@household things machine
dceXUZab@insurance taxes and fees
dcgaXUXa@insurance taxes and fees $
acXYYdgW@insurance taxes and fees .
eZZaaaaY@insurance taxes and fees @asking
XYaaaecZ@insurance taxes and fees @buying
YYbaaXbf@insurance taxes and fees @giving money
cXYZZZhY@insurance taxes and fees @insurance taxes and fees
ZYcZaZWh@insurance taxes and fees @loans and debts
bdXaaYfW@insurance taxes and fees @receiving money
WXYZaZhf@insurance taxes and fees @refunds and paybacks
WbbaaYdb@insurance taxes and fees @times and dates
jYXaaZXa@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
fWcZZdaX@insurance taxes and fees for
XXXZadce@insurance taxes and fees from
iZXaaZXZ@insurance taxes and fees y
eWbVYaag@loans and debts
bcWaaZeX@loans and debts #
eZcWWVbg@loans and debts $
YYZaZeXe@loans and debts .
WYZbaWhe@loans and debts @family
YaaaaZeZ@loans and debts @groceries
kZZabaYT@loans and debts @insurance taxes and fees
ZZabZeYa@loans and debts for
jZZaaZVX@loans and debts nam
ZaaZZaYf@loans and debts on
iaYaaYYZ@loans and debts tom
jcWXXbcW@meals and snacks
jTZaZXfZ@meals and snacks #
ifUYYWca@meals and snacks $
dSdXXgfX@meals and snacks .
lYZbbXUZ@meals and snacks @asking
eXZaaYeZ@meals and snacks @buying
fYaaaZYa@meals and snacks @drinks
hXZaaYXb@meals and snacks @family
gWdZZbXZ@meals and snacks @giving money
hWZaaYaZ@meals and snacks @groceries
dXbaaYcZ@meals and snacks @health and units
ZZaaaZda@meals and snacks @hobbies and garden
eYabaZaZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
fVZaZcbZ@meals and snacks @meals and snacks
fXZabYba@meals and snacks @places
dXZaaYeY@meals and snacks @receiving money
faaaaXYa@meals and snacks @religion and donations
dZaaaZYa@meals and snacks @rent and housing
eaaaaYYa@meals and snacks @school and books
ZZabaYfZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
bYeaaXcX@meals and snacks @wages and income
bdYZZeaY@meals and snacks and
jcZaZXVY@meals and snacks at
fZZaaZXa@meals and snacks ca
fZaaaZXa@meals and snacks can
iYZbaZWZ@meals and snacks cong
fXZaaaYa@meals and snacks da
ffYaZaVZ@meals and snacks for
fYaaaZZa@meals and snacks go
eXabaYcZ@meals and snacks in
eZaaaZYa@meals and snacks long
XhaaaZXa@meals and snacks n
fYaZaaYa@meals and snacks nam
iXZbaYXa@meals and snacks o
fdYabZVZ@meals and snacks on
eYZaaZZa@meals and snacks sa
gYaaaZXZ@meals and snacks tai
eZaaaaXa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cfZZZcVZ@meals and snacks voi
fZZaaZXa@meals and snacks with
fZaaaaXa@meals and snacks xoi
mYYXXcaW@medicine and doctors
hVgZZUeW@medicine and doctors #
mbWXXcZV@medicine and doctors $
fYYZZeWZ@medicine and doctors .
hYabbYYZ@medicine and doctors @asking
dZZaaYcZ@medicine and doctors @family
gWXaYbcb@medicine and doctors @giving money
eZYaaaaa@medicine and doctors @groceries
fZZaaZXa@medicine and doctors @health and units
jcYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZdZ@medicine and doctors @times and dates
fZYaaYXc@medicine and doctors @wages and income
hXZaaZXa@medicine and doctors and
fZZaaZZa@medicine and doctors c
iXYaZXbZ@medicine and doctors for
YZaaaYhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
fYZaaZYa@medicine and doctors n
eaZaaZYa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZZaaZXa@medicine and doctors o
iYYZabXa@medicine and doctors tim
WYVXXcii@people and firms that pay
aeZaaYeV@people and firms that pay #
eZZVVcea@people and firms that pay $
ZZZZaZhX@people and firms that pay .
VcYaaYia@people and firms that pay @asking
YYaaaZbd@people and firms that pay @buying
YYYaaefY@people and firms that pay @family
aaYaaZdZ@people and firms that pay @feelings and greetings
YYZaZhaZ@people and firms that pay @gifts and occasions
TVXabWji@people and firms that pay @giving money
XYYbaddZ@people and firms that pay @health and units
WeZaaYfZ@people and firms that pay @meals and snacks
YXZaaacd@people and firms that pay @people and firms that pay
XXZabXfe@people and firms that pay @places
YZZbbZiW@people and firms that pay @receiving money
YXaaaabd@people and firms that pay @refunds and paybacks
YZZbaYYg@people and firms that pay @rent and housing
ZWYaZYch@people and firms that pay @times and dates
ZVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
ZfYabYbX@people and firms that pay cu
YXabaYbf@people and firms that pay for
XYZaYbZi@people and firms that pay in
YZaaaZfZ@people and firms that pay lay
fZbWVbbb@people one pays
cYYaaYgY@people one pays #
fYbXXfdU@people one pays $
eWZaZebY@people one pays .
fYZbbXdX@people one pays @asking
gZZbaYZY@people one pays @car fuel and parts
WdZaaXhY@people one pays @giving money
gZYaaYbY@people one pays @wages and income
cYYbaYfZ@people one pays ca
fZabaZYa@people one pays for
eeWVVagZ@pets
baYaZYfY@pets #
fdWYXafW@pets $
ZcZaZXda@pets @alcohol and going out
YeZaaZcZ@pets @asking
cXZaaeYa@pets @meals and snacks
WXZaadhZ@pets @pets
XeZaaZcZ@pets @times and dates
adZYWcac@places
chVZZTdb@places #
bbdZUbcZ@places $
bgbbWdWW@places .
XeYaaYeZ@places @alcohol and going out
acYZZcWe@places @asking
fXcaaYaZ@places @buying
lXYbbXVa@places @clothes and shoes
eXYbaXca@places @family
WaWZYfZh@places @giving money
XcXaZagY@places @health and units
gYZaadWZ@places @household things
bXgaadVY@places @insurance taxes and fees
acZaZdYZ@places @loans and debts
gXXbaZaa@places @meals and snacks
WWYaafgY@places @places
XYZbbZhY@places @receiving money
VcXZXecd@places @rent and housing
XYZbaahY@places @school and books
aXYZfYad@places @times and dates
WfhbZYVY@places @travel
XXYaaYff@places @wages and income
YZcaaYdZ@places @work done for others
gdZaaYWZ@places and
ZYZaeZcZ@places in
XcZaaXfY@places on
bZZaZgXZ@places to
aZYXXYff@receiving money
eZaYXZba@receiving money #
XXZZZVje@receiving money $
YfYbZZdX@receiving money .
fZabaaXY@receiving money @bills phone and internet
dZabaYcX@receiving money @car fuel and parts
XYZbagaZ@receiving money @family
gZYaaVfY@receiving money @gifts and occasions
XXYaaVke@receiving money @giving money
ZXaaaedY@receiving money @health and units
iZZabaXW@receiving money @insurance taxes and fees
iYabbZWZ@receiving money @meals and snacks
XZYbaZaf@receiving money @people and firms that pay
XYaaaZbe@receiving money @rent and housing
iYYabZaX@receiving money @repairs and services
YaWbaagZ@receiving money @school and books
WbYaZcXh@receiving money @times and dates
VYZaaYja@receiving money @wages and income
XZZaaZhZ@receiving money @work done for others
dcZaZeWY@receiving money a
XYZaaaiY@receiving money chia
XYZbbdeX@receiving money cong
XZabaaYg@receiving money du
faaaaaWY@receiving money hang
XdXZZXed@receiving money in
caYaaXbc@receiving money me
YZZaaedY@receiving money money
dYaaaYeX@receiving money my
deaaaZVZ@receiving money one
YYaabaWi@receiving money phong
YYZbbZgY@receiving money roi
bcZaZYXd@receiving money the
ZZZaaZfY@receiving money through
VccaZXaf@receiving money to
eaZWWWgc@refunds and paybacks
YXabaZgZ@refunds and paybacks #
dYdXXVfd@refunds and paybacks $
dXbYYWdd@refunds and paybacks .
XYZaaZjZ@refunds and paybacks @buying
ZdZZaXdZ@refunds and paybacks for
WXWXXrcX@religion and donations
XXdZZkWY@religion and donations #
ZUZYYobX@religion and donations $
aYYaZhYa@religion and donations .
bZZaZdZZ@religion and donations @buying
YZZbabhW@religion and donations @giving money
WXYaamYZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
ZWYZZbdd@religion and donations @times and dates
YZaaafYa@religion and donations and
ZYabafXa@religion and donations guy
ZZZaafYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUbYag@rent and housing
dXaYWbae@rent and housing #
idYVZZbY@rent and housing $
ibUWfZZZ@rent and housing .
cXZaaYZe@rent and housing @asking
YcZaaXgY@rent and housing @family
bYZaZXce@rent and housing @giving money
XYYaaYdf@rent and housing @health and units
dZZbaZdY@rent and housing @hobbies and garden
hXYaaZeW@rent and housing @insurance taxes and fees
hWZZaYZc@rent and housing @places
aYcaZYVi@rent and housing @receiving money
YVXZgXcg@rent and housing @rent and housing
hZbYZaZX@rent and housing @savings and investments
iXbaZXVc@rent and housing @times and dates
eXcaaZWb@rent and housing @tools and materials
bZZaaYYf@rent and housing @wages and income
eYcaZZYa@rent and housing @weather and sport results
XYabaZhY@rent and housing at
fWYaYXed@rent and housing for
WXZaZYZl@rent and housing from
YYZYeiXY@rent and housing fund
beXZZZdY@rent and housing goes
bWXYeXah@rent and housing in
WYebaebX@rent and housing moi
WXZZeXai@rent and housing money
dXYaZYZg@rent and housing on
XYabZZah@rent and housing out
gYZaaZWb@rent and housing t
fYZaZgXX@rent and housing to
ceZaZZZY@rent and housing with
cbWbUXhb@repairs and services
gcWYYXac@repairs and services #
fcaeWTbZ@repairs and services $
daZaYWfY@repairs and services .
aYZaaZXg@repairs and services @car fuel and parts
WdaaaYfX@repairs and services @giving money
YZZabaeY@repairs and services @household things
XZaaaZce@repairs and services @rent and housing
bWZaabeY@repairs and services and
YZaaaYfZ@repairs and services front
YbZZZYhZ@repairs and services to
QTWqmUSh@savings and investments
UZdifWUb@savings and investments #
VVTliTYg@savings and investments $
WWXmgWYZ@savings and investments .
XYYXhYYh@savings and investments @buying
WWXchbWf@savings and investments @giving money
YaZYZaZh@savings and investments @loans and debts
XXXmbYXb@savings and investments @savings and investments
cZZddZXY@savings and investments @times and dates
YZaXYZZj@savings and investments @wages and income
ZaaZfaZZ@savings and investments dai
ZZZXYaZi@savings and investments distribution
ZYaYiYXd@savings and investments for
ZaaZaaYf@savings and investments from
ZZafaaYa@savings and investments of
hZaYZaYX@savings and investments phong
WUnWbabY@school and books
bThYYddW@school and books #
bWmVXcaX@school and books $
VdeWfbUb@school and books .
ZVeYZadc@school and books @asking
VZfbaYeZ@school and books @baby things
YZeaaZcZ@school and books @buying
YZdaaZeZ@school and books @car fuel and parts
gYbbbYXZ@school and books @clothes and shoes
XXeaaYda@school and books @family
YecaaZYa@school and books @games music and films
XYbaYiXZ@school and books @gifts and occasions
aWdZeadU@school and books @giving money
bZaaaXda@school and books @health and units
bYfaaYYa@school and books @hobbies and garden
TVkZZdab@school and books @insurance taxes and fees
fXWbaYeZ@school and books @meals and snacks
bYcaaXad@school and books @receiving money
WWkZYeZY@school and books @school and books
dccbZYWZ@school and books @sports
fWiZYWbX@school and books @times and dates
cYcaaeXX@school and books @tools and materials
WYWaaYkd@school and books @wages and income
cZfbaYYY@school and books @weather and sport results
XZbaaYhZ@school and books @work done for others
eXfaaYWZ@school and books a
ZafZaaXa@school and books chung
WXcZZaag@school and books cu
XceaaXbZ@school and books fair
UahZXfbW@school and books for
YafaaZYa@school and books ky
WZdaZZfY@school and books lop
YZgaaZZa@school and books luyen
YZiaaZXZ@school and books my
ZZdaaaYa@school and books n
XYhaZYdY@school and books on
ZZfaaaXZ@school and books online
YZeaaYbZ@school and books toan
ZeXXXXmW@selling and takings
fadXZWdX@selling and takings #
bdZXXbiT@selling and takings $
aeYYYXgY@selling and takings .
ZZaaaada@selling and takings @asking
YdZaaZba@selling and takings @clothes and shoes
XdZaaeZa@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
ZXZaaZfZ@selling and takings @groceries
WZaaaZce@selling and takings @meals and snacks
ZaXbaZhY@selling and takings @receiving money
YXYaaahZ@selling and takings @selling and takings
ZXYaaZhZ@selling and takings @times and dates
YZaaaafX@selling and takings @wages and income
ZXaaaZfa@selling and takings a
YZYaaZiZ@selling and takings cu
dYYZZZfZ@selling and takings for
YXZaaZiZ@selling and takings my
XYaaaZha@selling and takings one
YdaaaZbZ@selling and takings out
bXZaaZgY@selling and takings the
jSVWaYhc@shops and brands
jXZaaZZY@shops and brands #
mXWYXZaa@shops and brands $
eXYXfXfX@shops and brands .
eYaaaZbZ@shops and brands @buying
fZZaaaXZ@shops and brands @groceries
fYZaaZWe@shops and brands @health and units
ZaaaaZXe@shops and brands @places
XYZaZafd@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaZYZ@shops and brands @shops and brands
dYZaZZdZ@shops and brands @times and dates
eaaaaaYY@shops and brands phien
VndUbadS@sports
ZjbXXcYW@sports #
XjeWWacV@sports $
WiXYfbWZ@sports .
YgeaZYWZ@sports @giving money
YbZaZZea@sports @household things
YcYaaZeY@sports @places
ZVeaaZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
XhYbaZXa@sports @sports
YfZaaaZZ@sports @times and dates
XeZaaZcZ@sports @weather and sport results
ZXfaaZbZ@sports @work done for others
gbXaZXaZ@sports for
VkeVVSee@subscriptions
WmcYYWeT@subscriptions $
YXYbaYee@subscriptions @giving money
ZZaabagW@subscriptions @refunds and paybacks
YWYaaZgc@subscriptions @wages and income
bbbXZYdb@times and dates
faYYYUfc@times and dates #
abbYYVfc@times and dates $
cZaadYZZ@times and dates .
XgbaZYbY@times and dates @alcohol and going out
hcXaZcYW@times and dates @asking
cZYaaaXe@times and dates @bills phone and internet
gdWZZXeX@times and dates @buying
ZfYaaYcY@times and dates @correcting
ZcYaaYeY@times and dates @deleting
dWXaZfbZ@times and dates @family
acZaaXdY@times and dates @feelings and greetings
WdYaaZeZ@times and dates @games music and films
XXeaYcdZ@times and dates @gifts and occasions
ZebWcaYY@times and dates @giving money
fWYadYcY@times and dates @groceries
WfZaZdbX@times and dates @health and units
ZXYZaZee@times and dates @insurance taxes and fees
hcbaaXUY@times and dates @loans and debts
deZaaYYY@times and dates @meals and snacks
gXdaaZWZ@times and dates @medicine and doctors
XXYbaZgd@times and dates @people and firms that pay
WceZaYdY@times and dates @places
ZVWadXhd@times and dates @receiving money
XZZbbahX@times and dates @refunds and paybacks
dceZYXVc@times and dates @rent and housing
ZZZZcaZe@times and dates @savings and investments
VWiZZcdY@times and dates @school and books
UfXZZXfd@times and dates @selling and takings
dYZaaZcY@times and dates @shops and brands
XcXaaZiY@times and dates @sports
aZVbdZeZ@times and dates @times and dates
fcWaZXeY@times and dates @transport
edYaZYbX@times and dates @travel
aaVZYgfY@times and dates @wages and income
bcWaaYgX@times and dates @weather and sport results
eZYaZYdZ@times and dates @wishing and planning
dbXaZYfX@times and dates @work done for others
YdaaaYca@times and dates and
WeXZYWff@times and dates at
YZZaaafY@times and dates chia
YZhZbaYZ@times and dates chung
YYZaaZgZ@times and dates dc
acYaZcVd@times and dates di
YWZbadfY@times and dates door
bcYaYXdc@times and dates for
XgbaYdWZ@times and dates hand
XdcZeXcX@times and dates in
gXaaaaWa@times and dates minh
aXYbbZhY@times and dates moi
WccdccWY@times and dates muc
XcYZZZhZ@times and dates my
bYZaaYeZ@times and dates ni
dcZaaZXZ@times and dates o
XdYaaZfY@times and dates of
YfabaZZa@times and dates off
eWZaaZeX@times and dates on
YZZaaZhZ@times and dates rate
YXYeXcad@times and dates roi
dZZaaZcY@times and dates so
dZZaaaZa@times and dates supply
eZZaZYdY@times and dates the
ZZaaaaeY@times and dates they
cZZaaZdY@times and dates thu
hZZaZZZZ@times and dates to
gYZbaZXa@times and dates truoc
ZZaaaZeY@times and dates two
bdZaZYcY@times and dates with
XXZaaahZ@times and dates x
aabZZbaZ@tools and materials
bdcYYVbc@tools and materials #
dVebbbZY@tools and materials $
cbeYcWaW@tools and materials .
dXXaZddX@tools and materials @times and dates
kfWWYZbV@transport
ibYZaZWZ@transport #
jeaXWXcV@transport $
cWYZYeeY@transport .
fcZaaYWZ@transport @asking
fXZaaeWZ@transport @car fuel and parts
VXaabZja@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
jaYaaZVZ@transport @selling and takings
jUYaaZeX@transport @times and dates
hYZaaZYZ@transport @transport
XiZbaYXa@transport for
gYZbbZXZ@transport ra
fYaaaaZY@transport so
iYXagXVZ@transport to
ZiaVdYZY@travel
ZkdZYWbU@travel #
ZhgWUTdb@travel $
gabYcUaY@travel .
XdYZeYWe@travel @buying
WbZaYhfV@travel @giving money
WaYaZdfZ@travel @health and units
dWZaiYXZ@travel @household things
ZbZbaZcY@travel @insurance taxes and fees
VlXbaYbX@travel @places
YdYbbZcZ@travel @receiving money
ZYabaaXf@travel @refunds and paybacks
XceaYYeY@travel @rent and housing
YbZaZZaf@travel @times and dates
YXZaZZcg@travel @wages and income
ddYaZZYZ@travel a
jUYbaZYa@travel di
YhZbaZXY@travel for
gXabaaWa@travel ly
lWYbZaWZ@travel on
bcfYdVZX@travel to
YVWZYXjj@wages and income
RWccYXif@wages and income #
YWYVWZjj@wages and income $
YTdaVdef@wages and income .
XZZaaYed@wages and income @asking
XZaZaZbe@wages and income @bills phone and internet
WZabbZhY@wages and income @buying
edYaaXbW@wages and income @clothes and shoes
dYZaZXfZ@wages and income @correcting
YZaaaZZf@wages and income @feelings and greetings
WZZaaYah@wages and income @giving money
fZZaaZbY@wages and income @groceries
YaaaaZeZ@wages and income @household things
hYYZZZWd@wages and income @insurance taxes and fees
YZaaaZcd@wages and income @people and firms that pay
iZZaaYYY@wages and income @people one pays
cXXZYXfe@wages and income @receiving money
hYZaaYXb@wages and income @rent and housing
XZZabZcd@wages and income @repairs and services
ZaaYYZce@wages and income @savings and investments
XZcZZdba@wages and income @school and books
XYZaaafZ@wages and income @selling and takings
VZaaaZdd@wages and income @shops and brands
WVWXfXig@wages and income @times and dates
YaaaaaeZ@wages and income @wages and income
XaZZfYfY@wages and income @wishing and planning
WYYagZgX@wages and income @work done for others
YZZaaZgZ@wages and income binh
XaaaaZfZ@wages and income cong
UfXaZXgd@wages and income for
XXZYZXjf@wages and income from
YZYaaYfb@wages and income her
ZZaaaafY@wages and income hit
XYYZYXlb@wages and income in
fYabaZZZ@wages and income it
YYaaZZjY@wages and income jar
nYaZaZTY@wages and income kho
Xaaaaabc@wages and income lai
WXZZaVif@wages and income me
gaaaaaWZ@wages and income nhan
aXXZZYdg@wages and income on
ZZZZZZbf@wages and income out
WZZaaaiY@wages and income t
dXYaZcdZ@wages and income the
XYZbZZbf@wages and income thu
XZZaaafZ@wages and income thuc
YZaZaaXh@wages and income tien
YYYaaddZ@wages and income to
hZZabZXY@wages and income tom
aeaXZaZb@weather and sport results
cccZZWZb@weather and sport results #
bfbaZWaZ@weather and sport results $
afaXZUeb@weather and sport results .
XeXZZfcX@weather and sport results @buying
hYZaaYaY@weather and sport results @clothes and shoes
YXZbaeeZ@weather and sport results @family
adaZZbcV@weather and sport results @giving money
edYaaYXa@weather and sport results @groceries
YcXaaZgY@weather and sport results @insurance taxes and fees
ZcYaaYba@weather and sport results @meals and snacks
bhYaaYXa@weather and sport results @medicine and doctors
YYeaaZba@weather and sport results @school and books
UUdZgbad@weather and sport results @times and dates
afYaaZZZ@weather and sport results @transport
WfXZZafY@weather and sport results @weather and sport results
dYZaaabY@weather and sport results @work done for others
ZYZbZfYa@weather and sport results for
bcXaZcaZ@wishing and planning
ZXWfZWfd@wishing and planning #
fdbWWddT@wishing and planning $
eWYYYeac@wishing and planning .
dYZaaYcZ@wishing and planning @asking
WYXaZddd@wishing and planning @giving money
bXYaaYiY@wishing and planning @receiving money
eYZbaXcZ@wishing and planning @wishing and planning
babdcXZX@wishing and planning be
YdZZfZYZ@wishing and planning vao
ZZcXYVlZ@work done for others
UVWbbYqZ@work done for others #
abWXXZma@work done for others $
ecXYYXjW@work done for others .
hXYaaYaZ@work done for others @clothes and shoes
ZXYaaaga@work done for others @games music and films
bZXbaYhW@work done for others @giving money
eYYaaaaa@work done for others @meals and snacks
XYZbbagZ@work done for others @people and firms that pay
XZZaaagZ@work done for others @places
bYYZaagX@work done for others @receiving money
VYkaaZaY@work done for others @school and books
ZYYaaaea@work done for others @sports
bVWaaehX@work done for others @times and dates
YgYaaaYZ@work done for others @transport
YZYabaiX@work done for others @wages and income
eZZaaaZY@work done for others @weather and sport results
YXdZZZgY@work done for others @work done for others
ZYXbaYha@work done for others a
XeZbaYcZ@work done for others at
ZaZaaZfY@work done for others done
XXeaZXiY@work done for others for
YZaaaZda@work done for others ho
ZYaaaaea@work done for others in
YYZaaahY@work done for others money
XcZaaZdZ@work done for others on
YaZaaZfZ@work done for others t
YXYaaZjZ@work done for others the
YYeabbaZ@work done for others x
dfWcaSkT^ #
ebXdfYbR^ $
SnUYXdgW^ @alcohol and going out
ebcXWaiS^ @asking
jcVYWgYX^ @baby things
XYZaafbZ^ @benefits and allowances
oWVZZVac^ @bills phone and internet
bcbiSbZV^ @buying
nTYYXZad^ @car fuel and parts
lbYXXcbU^ @clothes and shoes
cdcXVYda^ @correcting
gicXWSdW^ @cosmetics and hair
YacbcaXZ^ @deleting
fdVWXafa^ @drinks
hbfUdSbV^ @electronics
bVdVfddW^ @family
cdTcWgYZ^ @feelings and greetings
ScdYWced^ @friends and flatmates
VrcXYTaZ^ @games music and films
VZTYbnfW^ @gifts and occasions
eccaakTP^ @giving money
kaVXWZba^ @groceries
edYcbbZR^ @health and units
SlZVWeda^ @hobbies and garden
gaUXWbeb^ @household things
hfZaVTZb^ @insurance taxes and fees
iUVXXbgc^ @loans and debts
naXZYXYX^ @meals and snacks
sTVaaXaX^ @medicine and doctors
aXRYYbjg^ @people and firms that pay
iYVYYacb^ @people one pays
ggWYYUhW^ @pets
cbVWVdcg^ @places
cXWXXZhg^ @receiving money
dbVXYdeZ^ @refunds and paybacks
UTVZZteX^ @religion and donations
oRTYaYZh^ @rent and housing
cbUXYUlc^ @repairs and services
RSUolTTl^ @savings and investments
aXmYXabV^ @school and books
ScWaaWrW^ @selling and takings
lUVYYWhc^ @shops and brands
YsbYXUYW^ @sports
XicWWVag^ @subscriptions
bdcXUYdb^ @times and dates
aYaacbaa^ @tools and materials
oaUZYVab^ @transport
bkVWeWXa^ @travel
YWUZXWkl^ @wages and income
cheVdUeS^ @weather and sport results
gZXZYfZX^ @wishing and planning
XbbYYVmY^ @work done for others
ZdVfVeeV^ a
gYZaaZYZ^ add
YZaaaZgX^ agency
XdZaZZVi^ airbnb
YXabaZgZ^ airport
hYZaaZXZ^ aldi
mTXaaWcZ^ an
gYXbZWeY^ anh
lWXZbaWa^ ao
hZZaaYXZ^ auto
bXYadaeY^ ba
dYZaadYa^ baby
ZYZbaZfa^ babysat
iZZaaYXZ^ bach
aYZaaZZd^ back
UTUaaVte^ ban
rUZbbWUZ^ banh
XYZabaaf^ bank
jXWaaXcZ^ bao
YXWaageZ^ be
fYZaaaYZ^ beans
YiYaaZXa^ bia
XhYbbaXZ^ bida
YaYbafYa^ bieu
gYZaZYdY^ big
iYZaaZXa^ bim
YiZaaYYZ^ bingo
YcZaafWZ^ birthday
hZYaaZYZ^ blood
aXYZZdeZ^ blue
ZcUWkZfV^ bo
YeYaZZgX^ board
ZgYaZYWf^ boat
XZZZaaiX^ bonus
cWfYYeVd^ book
deYaZZXZ^ booked
YXZaaZhZ^ booking
eXYZaeYZ^ boots
YeYiaYWZ^ bought
YgZabYYa^ bowling
eYYaaZdZ^ bread
fZZaaaYZ^ broadband
jXZaaYZY^ bua
qUYaaYUZ^ bun
mVXaaYZY^ bus
heVZYeWW^ ca
gVZaaZgX^ cafe
WddZYYZf^ cai
gYaaaZYZ^ calpol
YeXZYcfY^ can
lXYaaYXZ^ canh
fWYaaYeY^ cao
XffaZYYY^ cap
aYYaZZiZ^ car
fXZZfZXZ^ caravan
ZZaaaZfY^ cash
eVYabYiX^ cat
dYZaaZcZ^ cha
YYXaaZjZ^ cham
gdYaZYXY^ change
kWZaaYXa^ chao
eWYaaYfY^ chay
YZaabZgZ^ check
XdXaaYgZ^ chess
gXWYZWiZ^ chi
fXaZaZXe^ chia
YbbWVgWj^ cho
YhYaZYaZ^ choir
XZYZaahZ^ chot
YWZafcbZ^ christmas
eZZaaYeX^ chu
aYXaZXjY^ chup
ZZZaahYZ^ church
YdZfcYbV^ chuyen
YgZabZXa^ cinema
dYYahXXa^ ck
XYZbaahZ^ cleaned
YYaaaeeX^ client
YcZaaZca^ club
YYVWYacn^ co
ZhZbZZXa^ coach
ZYZaaZga^ coached
fdZZaYXZ^ coffee
YZabahYZ^ collection
rVYaaVWY^ com
XYYaaajY^ commission
bUgadVdX^ con
YgZaaZXZ^ concert
VdYaadfW^ cong
eZaaaZYa^ cough
jYYaaZXZ^ council
YYZbaYhZ^ covered
gaZaaZYZ^ credit
XZZabZhY^ cty
XYZaajXZ^ cung
aWZabYhY^ cuoc
XdYaZgaY^ cuoi
ZYaaaZgY^ customer
WiYZaZcY^ da
WYZbZiYb^ dam
WccZZXhX^ dan
XeYaZXgZ^ danh
XXhaZZcY^ dat
kWXaaZZZ^ dau
WcSZYeib^ day
ZaZgYaZZ^ dca
fZaaaaYZ^ dentist
cYZbYYiW^ deposit
cfaWXceT^ di
hYZaZYZa^ diapers
YYXbbYjZ^ dich
XWZbaXmZ^ did
hXXaaaaY^ dien
iXZaZYbY^ diesel
gaYaZYaZ^ dinner
ZZaYZaYg^ dividend
YZbXYaXj^ dividends
lVXZaXdY^ do
aXZaaYiZ^ dog
edaXadYV^ doi
fWYaZYfY^ don
YXYaaYkZ^ donate
YYaaZfYa^ donated
hTmaXcXR^ dong
fXZaaZZa^ dont
cYgaZZXY^ dry
XhZaaZZY^ du
nYbaZWVY^ dua
ZZZaaYfZ^ dude
gYXaZYcZ^ dung
YZZaaWjY^ duoc
bYZbaYfZ^ eggs
fZaaaaYZ^ electric
hZZaaZZY^ electricity
eXXbaYgY^ em
cYgaaYWZ^ english
YiYbaYXa^ entry
ZZZeXZYg^ etf
XYZbaahY^ etsy
XfaaaYbZ^ evening
YZeaZZcZ^ exam
XXYaaYeg^ extra
iYYaaZYZ^ eye
bZaaaZXe^ farm
YaZaaZYg^ fd
iXYYaeWZ^ filled
VefYXWdc^ first
WXZaaZee^ fixed
cZZZZZXf^ flat
ZZabZfXa^ flowers
WXeZZebY^ food
hYZaaZYZ^ formula
YZZaaZgZ^ four
ZZZaaaea^ freelance
YYZaaagZ^ friday
iZZaZZXZ^ fuel
YYZaZYia^ full
eXYaZVha^ funeral
gWZbaZaZ^ ga
hYZaaZXa^ gao
XYZaaYbg^ garage
gYZaaZbY^ gas
aVYaXnaY^ gave
hYZaaYZZ^ ghe
dYWaaZhX^ gia
aXZaaYgZ^ giat
mfUZaXUY^ giay
YYYaabfa^ gift
XhYaaZaY^ gig
dXYaaZfX^ giu
dhZXYeXW^ goi
ZiXaaZXa^ golf
eWXgYgVX^ gop
eZWYXbeb^ got
fWYZaZgZ^ grab
YYZbagYa^ grandsons
dXZbZgWZ^ groceries
dUYdjlQR^ gui
eXZaaYcZ^ had
acWZYWfe^ hai
acYaZXfY^ half
XYZbZYlY^ han
acXaZWjY^ hat
gZYaaaZZ^ health
eZaaaaYZ^ heating
aYaZZZgZ^ hedge
YYYZZcgZ^ helped
YhaaaZXZ^ hen
XeYaaeZY^ ho
fVWZZcgX^ hoa
XYZZaZjZ^ hoan
UXraZXZX^ hoc
XYZafZhW^ holiday
deXaabZY^ hom
bYYaabdX^ home
cYXaacbZ^ hop
ZZZaaXgZ^ hospital
edZaYZYZ^ hostel
gZXaZZeX^ hotel
fYaaYZfX^ house
kXYaaZYZ^ hu
YYZaaYjY^ hung
YZXaaaiY^ hv
bdYaYgWX^ i
XiZaaZYa^ ice
YWoaZXYY^ in
hZZaaZZW^ income
fZYaaZYa^ insulin
XaaZZaXh^ interest
iZaaZZYX^ internet
XZaaaagX^ invoice
YZaeYaYe^ isa
ZhZaaZXZ^ karaoke
hXZaaZXa^ kem
VgZaaXlS^ khach
kZYaaYWZ^ kham
VWpZZeVX^ khoa
ZaZccdUc^ khoan
cbZXfbZX^ kids
gYZaaZYZ^ knee
UXdXXYXr^ lai
bVeaZVkY^ lam
YlYZZZXZ^ lan
bXYabYiX^ lanh
WZZbaYia^ lap
nYWaYZWb^ laptop
ZiYaZZYZ^ laser
YYZabZbf^ late
bfYZZYdW^ lau
gXaZaZaY^ laundromat
jZZabZVZ^ lay
YXgaacZZ^ le
hZYaaYYZ^ lent
ZZfaaaYZ^ level
YXZbaiWb^ li
YYYaaZhZ^ library
hZaaaZXY^ lidl
YYgZZYeY^ lifeguard
gZZZaZYZ^ light
dXXYYegY^ load
YZaabYXh^ lodger
YZZaaZgZ^ logo
XYfaaYeZ^ lop
XjZbZXXa^ lost
YgYaaaYZ^ lottery
jWZaZYcZ^ lunch
eWXZaYmT^ luong
YYaaaagY^ lyft
kYXZaZYa^ macbook
hZaaaaXY^ mang
XZZaaZgY^ market
aYYaZWee^ mat
XeXaaZeZ^ match
eUiZYWdY^ may
VXYaaUrY^ me
fYZaaZYa^ meal
iYZbZXYa^ men
iXZaaZYZ^ metro
nWXZacUY^ mi
bYZaaYgZ^ milk
YZZabZiY^ miss
gYYbbZXa^ mo
fYYaYUjX^ mom
cYYbZfYZ^ moms
cXXeZfXY^ monthly
iYaaZZYY^ mortgage
bdbYeXbX^ move
YYZaaafa^ mowed
ZYabaZfY^ mr
YYZaZYkY^ mrs
daejTdVT^ mua
XWefYWgX^ muc
XXYbZoUa^ mung
XiYbaZYZ^ museum
fcbVUeZZ^ my
ZZZaaada^ nails
iYZbbYWZ^ nam
iaZaaYXZ^ nanny
fkVeXWXX^ nap
fYZaaZZa^ nappies
WZYZageX^ nau
YZZaaXjY^ nay
lXXZaYZY^ nem
hbZZaZXY^ net
YiYaaaYY^ netflix
ldYZYWXX^ new
cZWZZafb^ nha
lXXZYUbd^ nhan
YYXaaZlX^ nhat
YjZaaYXZ^ nhau
ZZXZafdY^ nho
YZYaaZiX^ nhuan
XcXaaagX^ night
YXZbaZiX^ no
gYZaaYYa^ non
hXcgXcUV^ nop
gUYaaXgZ^ nuoc
iYZbaYXZ^ o
YZZaahYZ^ offering
fXZaaXeY^ office
gZZaaaXZ^ oil
YXZaaXlY^ old
WYjaZYdX^ on
eYabZYcZ^ one
YVgZYdeY^ ong
YYYaaZiZ^ online
YfZaaaYZ^ opera
YYZaaZgZ^ overtime
lgZaaWUU^ paid
XZZaaYkX^ pay
YZaaaahX^ paycheck
ZaaiYaYX^ pension
XYYZaZjZ^ per
lYZaZYWZ^ petrol
fZZaaaYZ^ pharmacy
YYYaaafa^ phat
cViZZYdW^ phi
oVYbaYUZ^ pho
jXYaaYYa^ phone
bVVYYgYh^ phong
ZZcaaZcZ^ photo
VYXaafkW^ phu
gYZaaYYZ^ physio
aYZZaZfZ^ picked
ZcYaaYeZ^ pizza
YfZaaZYa^ pokemon
ZgZaaZYZ^ poker
ZXZbaYhb^ pony
YZgaaZYa^ praxis
gXZfZZYZ^ premium
eZaaaZYa^ prescription
YYYaaZhZ^ private
YZZaZYha^ pub
VYcdheYT^ put
gVXZYlVY^ qua
VgYaaWhY^ quan
YYZaaZec^ quarterly
fZeaYYXZ^ r
gXZaaaYa^ ramen
jYZaaZWZ^ rau
dZeaaZXZ^ reading
hYYZaZXc^ received
YYaabYga^ refund
nWXZYXUh^ rent
XZZaaZce^ rental
YYabZZYi^ rented
fZaaZZYZ^ rice
iXZZZZZb^ room
YYYhfYXY^ rrsp
XXnaaXVZ^ sach
VZZZaZnW^ salary
YaaaaahX^ salery
YZaZaZiX^ sallary
XYZZaZkY^ salry
XgZbaZYa^ san
dUWZZddd^ sang
ZYZaaYgZ^ saturday
ZaaaYZYf^ savings
iUYZYcfW^ school
XiZaaaYa^ season
XfXaZYgY^ second
YYYaZhZa^ send
aXeaXjWX^ sent
YYZbbYhZ^ sep
YYZaaagZ^ ship
WYYYZYie^ shop
ZWYZaYjZ^ show
gYZaaaXa^ sieu
kXYaaYXZ^ sim
YXYbadda^ sinh
YYYnYYYY^ sip
XiYaaZaZ^ ski
ZhZaaZYZ^ skin
XYabaiYZ^ slipped
XdeZXYXe^ so
XhYaZXdZ^ soft
VdXaZXlY^ sold
ZXZaaYce^ someone
XXhaYYeZ^ son
dbfZZXXZ^ spent
YXZbaiXa^ sponsored
XdXZaZXi^ spotify
fcZaZYYY^ staff
YZaaaaea^ stall
YbZaaaeZ^ steam
XZaaaaiW^ stipend
ZZZfYZYc^ stocks
kbVZYYeW^ sua
YYZaaYiZ^ sunday
YeeZZZYZ^ swimming
gYXZaYeY^ ta
VcXaZkaY^ tang
YXYaaZiZ^ taught
XXYabaiZ^ tax
hXabaZXa^ taxi
ZZZaafYZ^ temple
YZaaaYVi^ tenant
gZYaaaYZ^ tesco
gXYZaYWg^ thang
dZZZZZba^ that
fYXaaXfY^ thay
cXfYXbXd^ the
YgZaaZYa^ theatre
iZYZaYXa^ them
dZaaaZYa^ therapist
gZZaaZYa^ therapy
YYZZaYjY^ they
XXnZaZXY^ thi
gYYaaeUZ^ thit
RfVZYVij^ thu
kXZaaYWa^ thuc
gmWYYXUZ^ thue
oXWbaXUa^ thuoc
TZZZaYrV^ thuong
hYXaYYfY^ tiem
fZdWaWZc^ tien
YZaaaZhX^ tiktok
WXaaaZmX^ tip
WYYZZeiW^ tips
cgWZXbbY^ to
XZYbaZjY^ today
XfZaaZbY^ toi
gXaaaaYZ^ tolls
dXYaaXfY^ tom
XgYaYcbY^ took
gYaYaaYa^ top
YgZaaZbX^ tour
scXZaZRT^ tra
iXZaaZXZ^ train
hXZaaZYZ^ tram
iXYaaYdV^ tro
cXZaaXhZ^ trong
gYZabZXZ^ trua
fXYaaZbZ^ truc
bYXbaXha^ trung
ZZhaaYZZ^ tuition
ZXaaaYiZ^ tuned
ZeZaaacV^ twitch
aiXZYWfX^ two
eXabaYdY^ uber
eZaaaaXa^ uc
ZZeaaaYa^ udemy
WXYaZgfZ^ ung
YZaaaZYg^ upstairs
YZgaaZYZ^ used
bYYaZXjY^ va
iZZaZZYY^ van
WYZaaWnX^ vay
hoUaZUWW^ ve
ZZZZaahY^ viet
gYZaaZYa^ vitamin
YWgZXhZZ^ vo
XZeZaYgX^ vua
XYZaaZjW^ wages
YYZaaZgZ^ walked
XYZaZYjZ^ washed
hYaaaZXa^ washing
hXaaaaYY^ water
XWYaYeiZ^ wedding
XZZaaagY^ week
dXZaaZeX^ weekly
YhabaZXZ^ went
YfYaZbZa^ wifes
gXaabaXZ^ wifi
fYZaZYYe^ winter
ZXaaZZhZ^ won
gYYabZaY^ work
XcZZZZgZ^ xam
oXYaaYVY^ xang
oWXaaYWY^ xe
WiYaZWeZ^ xem
ZYaaaaea^ xmas
mXYaaYXZ^ xoa
iXZaaZXa^ xoi
ZYZabahW^ youtube
XhZbaaYZ^ zoo
abZZbbhSa
YVjZZWfYa #
XXYZXhgYa $
YZZaaZeaa @alcohol and going out
XXeaadbYa @asking
aXYZfXgYa @car fuel and parts
fWZaZXfZa @clothes and shoes
dXaaaZcaa @drinks
XYfaaYeZa @electronics
ZXZbaZfaa @family
XeZaZYeaa @feelings and greetings
WbYaZbiYa @friends and flatmates
dcXaZXdZa @games music and films
dXZaYdbZa @gifts and occasions
ebYaaYbZa @groceries
dcYaZYcYa @health and units
XXYaafeaa @hobbies and garden
XbaaZYgaa @household things
WXZaadeaa @meals and snacks
YZZbaYhZa @people and firms that pay
VjZaZZaZa @rent and housing
XecaZXcYa @school and books
abeWecaTa @times and dates
jUXaZXeZa @transport
ccZaZZaZa @weather and sport results
eYZaaZbZa @work done for others
iVZaaaYaa cab
YZZbZYgaa day
YdYYYYiZa head
ZYZaaZfaa kid
YYZaZdeZa lady
cdgYXeVWa month
YYZaeXgZa new
YfZaZZbZa night
YcaaaabZa pint
XZabafYaa present
VhZaaaZZa room
YiZaaZXaa side
jXXaaYYaa taxi
eZaaaWcaa wedding
eWZagYZZa week
YXZbaZiZabou*
YXYbaZiZabout
bWXYfXcdacco*
aXXYeXdeaccount
dZZaZZabaccount $
XYgZZZabacti*
YZZaZZecactive
YdZZZYfYad
iYZaaYYZadd
iYZaaYYZadd $
ZiZbaYXaadul*
ZhabaYXaadults
YgabaYXaadults #
cdXZYWiYafte*
ddWZZWgYafter
XZZaaZfaafter tax
bZZaZYeaafter the
XYZaaZhaafternoon
ceWXXdVfagai*
deWXXdUfagain
eWXYYdXgagain $
XhZaZcXYagain .
WXYaaeiWagen*
XYZbbZiXagency
YYZaZedYagent
fWjZZYXYaid
ddZZZYbYair
XgYaZZUiairb*
XgYaZYUiairbnb
ZYabaaWgairbnb payout
eWXbZYgZairp*
fVYbZYfZairport
gYabaZXaairport .
YXabaZgZairport run
XfYaaYdZalbu*
XfYaaYdZalbum
iYZaaZWZaldi
gYZaaZYZaldi run
faVXdTfdall
cYZaYYgZall @times and dates
YZabaZfZall day
WeXYYffWallo*
YZZZaefXallowance
YZZZaeeXallowance $
ddZaaYZYalre*
dcZaaYaYalready
XZaaaXiaalte*
XaZaaceZalto*
YZZaacfZaltogether
XZZaaceZaltogether .
iWXaaYfXam
dYZaaacZam $
ibXYXdaVan
bXeaaYbZan #
fXXbZXgYan $
WfXaZfbXan @times and dates
gaZbaXXaan ban
hYZaaZXaan bun
gYYabaXban ca
kXZaaYVaan cho
hZaaaXWaan com
XgYaaYcYan hour
fVZaaWfaan sang
kXYabXWaan toi
hVZaaYcZan trua
YefZZXYaan uong
gXaaaZYaan voi
feaZSbaZand
bbYZaZdZand #
ceWeXZZZand $
adYZadVcand @asking
dcZaaXZaand @baby things
gYaaaZYZand @bills phone and internet
ddZaaYXaand @clothes and shoes
XdYZaeZZand @cosmetics and hair
gYZbaYYaand @deleting
fXabaaXaand @drinks
YdZaaYacand @giving money
gZYZZYcYand @groceries
hXYaZdWYand @household things
bdXZZcbYand @meals and snacks
jXZabYYYand @medicine and doctors
jXZaaZWZand @refunds and paybacks
WceZYWbeand @tools and materials
ZZZaaZcband @wages and income
gcVYYafWand a
jXZbaZWZand back
dZaaaaZaand electric
adYZabWdand i
dcZaaYYZand my
ZdZZZZcZand one
ZZZaaZcband paid
YZaaaZeaand she
YcZaZYeaand some
ZfYaZaaYand the
YbbXfXgUanh
cgZaZXXaanh em
VZZbaYkZanh nam
lZYbaYUaanh vua
fZZaaZXaanna
fZZaaZXaanna $
YXZbagYaanni*
ZXZbagYaanniversary
edXZZYdYannu*
deXZZYcYannual
XWXedddYanot*
WWXedecYanother
XYYeeYcYanother $
jXZaaYXZanti*
gZZaaZZZantibiotics
bfVXYciWao
XYZaaZjZao $
YZabaYgZao dai
lWXZbaWaao sale
cYbZZgWYap
YbZaZZhXapp
XhXdYYdXappl*
YZYaaZhYappr*
YZYaaZhYapprentice
fYZaaYaZapro*
gYZaaYbZapron
fVYZZfUfare
ZaaaaZfYarri*
ZaaaaZeXarrived
YdYbaZeZart
ZbWYXddeas
agRVaaiaat
ZQVXgdjbat #
aYaZaZfZat @correcting
XeYaZZdaat @school and books
gYZaZYcZat @shops and brands
YXZaaZiZat a
aYaZaafZat no
XiUXVdgZat the
YhYaaZYZaudi*
hZZaaYXZauto
ZcYZhXYaaway
WdhXXcYab
aYhZZXcYb #
WedaZdWYb $
fbTYbgbVba
hXZaZdVaba $
ZfaaaZYaba chi
WfabaXdZba chin
haabaYWYba chu
ZYZaaebZba con
YZYaZiXaba ngoai
ZZZbaeYaba noi
caXaYhXZbaby
YZZbafZababy shower
XaYZZZjYbaby*
ZYZbaZfababysat
YYZaaZgZbabysitting
WXZaZdiXbac
bZZaaacZbac #
iZZaaYXZbach
jZZaaYXZbach hoa
hcWYYWdZback
hcXZZXcWback $
bXZaaZiWback .
YYZaaZhYback*
bdZaZYbZbag
ceZaaYXZbag $
hcXYYWeXbags
heYaaXWZbags $
VahYYWjWbai
WWhZaZeZbai $
YZeaaZbYbai @school and books
YZeaaZaabai tap
bXZabYgZbake*
dXYaZXiYbala*
XYZaaYkYbalance
ZZaaaZeZbalance $
WfeaYYbYball*
ZhYaaZYZballs
WXaXXelZban
XWXaaejXban #
cTZYYfafban $
YZYaaZiZban @giving money
VYYbaYkZban @groceries
XXeaaYfYban @times and dates
VYZaaYefban banh
dZZaaZbaban ca
jXZbaZWaban chai
YYZaaZhZban duoc
YYZaaZfZban hang
YZZaaZgZban het
ZZZaZZhZban lua
mYYbbXXXban muon
XZZaaZgZban rau
VYabaZjYban tra
gZaaZdVYban tru
WVgaZhZYban ve
XYYaaZkYban xe
ZYZbaZgZband
gYZaaZYaband*
fZnXXURebang
fYfZZZYXbang .
iWYbaaYabang the
jXUYYbacbanh
fZaaaZYabanh $
fYaaaZYabanh beo
iYZaaZWZbanh can
iYZbaYXabanh canh
gXZaaaYabanh da
eWYaaXafbanh mi
hXaaaZXabanh tet
bYZaaYdabanh trang
eXZaaeZYbanh trung
gXZbaYYabanh xeo
UUdYYgddbank
XYaaaecZbank .
ZZaaaaeYbank shift
YYZbaZhZbank*
edaXZYgUbao
XdYZbXgZbao $
XZdaaYeYbao cao
iWcYdXaXbao hiem
VYZbaZjZbao ve
edXZZXdYbap
dbYZZXfZbap $
YcYaZYiYbar
ZeYZaYeZbarr*
YfZaaZbZbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
XeZaZfXZbask*
lWZZaYaYbat
gYZaaZYabat $
aXZaahYabath
YZabaafXbath*
YZabaafXbathroom
diXYXXdYbatt*
cXZaYYgabattery
XiZZaaYabattle
XiZZaaYabattle @selling and takings
XjZZaaYabattle pass
kWYaaXYabau
eabXWabbbay
cdXZaXeXbay $
jUYbaZYabay di
fZaaaZXZbc
XeYaZgZZbday
bYaZdcdTbe
hYXaZYbZbe #
edUZfbYWbe $
WXgaYeZZbe na
XXYbafdabe su
jYZaaZXZbean*
iYZaaZXZbeans
hcYZZYXZbeca*
hbZaaYXZbecause
cYZaZZfXbedr*
dYZaZZeYbedroom
YiZaaZXabeer
XgaaaZYabeer $
XjZaaZWabeer*
XjZaaYXabeers
bZaaaabZbefo*
cYaaaabZbefore
YcYYYfcYbehi*
YcYYYfcYbehind
YZaaaYfabell*
WeXfYgXXbelo*
cZWZYdWhben
ZXaabfZZben @places
bWXaaehXbenh
eYYbaXdabenh vien
fYaaaZYabeo
XXeZaYhYbep
YYaaaYhabest
YfZbaYYabet
XkXaaYZZbett*
XkXbaYZZbetta
dcZaaZYZbetw*
dcZaaZXZbetween
iYZYaZZYbhxh
ecdXWdTcbi
dZZaacYZbi $
ZhhYZWXXbia
dddZZYWZbia $
hXYaaYcZbich
iYYabZXabich $
YlYaZYYZbida
edXZZYeWbien
eXaaaZbZbien #
afXZZYdZbien $
fYXabYbabiet
WXYbalVabieu
gdYYYXdXbig
hZZaaZXYbig @buying
iYZbaZXYbig @shops and brands
hZZaaZXYbig shop
bWYaZdfYbike
aYZaaZfZbike $
lYYaZXZXbill
kYYaaZXYbill $
eYZaaZcYbill*
eZaaaaZZbills
fZaaaaYYbills $
lXYaaYWabim
dZZaaZZabim merries
cXZZYedZbin
XgYaacXZbing*
XhYaZcXZbingo
YfZaaZYabingo $
jVYaZWgXbinh
dYaaaabZbinh #
fYZaZYcZbinh $
YYZaaeeYbirc*
YYYaaeeYbirch
WfXZXhbYbirt*
XfYZYhZZbirthday
ZeZaYdXabirthday $
ZYaaafYabirthday card
bcYeYYbXbit
YZZjYZZZbitc*
YZZjYZZZbitcoin
dYaaaaaYbiên
YYZbagXabiếu
ZdZaaZbZbiển
fcXYYcaYblac*
gXYZZdXZblack
YYXbaaiZbloc*
YYXbaZiZblock
YZZbaaeZblock #
jYYaaYYZbloo*
gZYbaZYZblood
eZZaaZZablood @health and units
eZZaaZZablood pressure
ZdXZZcdYblue
ddcVibZQbo
gYZbZZXbbo #
ffhYWZYSbo $
ZZabaYeabo ao
WYZaXWoZbo gui
YYZaVegZbo me
XYabahXabo thung
YZZbaYiXboa
ZYaaaYhXboa $
WhYZZYfXboar*
XiYaZYdXboard
YhaaaaWZboard game
WjXYXXbeboat
WdZaZYfZboat $
bZdZeYYZbob
cZeZdYXYbob .
cZYaaZgWboc
UgfZZVgWboi
YdWaaZeZboi #
ZZgbaYbXboi cho
XXYbbXlZboi duong
YZZaeZeYboil*
ZZaaeZbZboiler
hYZaZYaZbom
YhaYYeZWbong
YeeaaYWZbong #
ZdaZZgVZbong $
XYYZZYpWbonu*
XYYZZYpWbonus
YZZZaYjYbonus $
XZiWWaYfbook
WXfZZXcebook $
hYXaaZZabook a
ZfhXWUbbbook*
eeYaaZXZbooked
deYaZZYZbooked a
WdWZZZfdbooking
ZbZbaacZbooking fee
XbjaZYXZbooks
YZfbaZYabooks $
YbfaaYYabooks .
hZcXXdYWboot*
XZeaaZcZbootcamp
jbWZYdVYboots
XYZaZfgXboss
YYZaaeeYboss $
hXYZZWeabot
cbXXXdZfboth
acXZZXiYbott*
ddYZaXcZbottle
VdWiXcdWboug*
UcWjYbeXbought
YYZhaZZabought #
YYZfbXeZbought $
XfZaaYdZbowl*
XdZaaYdZbowling
YdXYYidXbox
YXZZZeeZbox $
fWYZYfcYboxe*
eWYZYfbYboxes
gYZaZXbZboxes $
WXcaZcYeboy
cahaaXXYboys
cbfaaXXZboys $
eZZZaZYcbp
iZYaaYYZbrac*
gZZaaYZZbraces
YYZabZfabrai*
YYZabZfabraids
ZYZaaZiXbran*
jWYaZYcYbrea*
hWYaZZcZbread
iXYaaZZZbread $
gYabaaYZbreast
XdYaZWiYbrid*
ZYabaXgYbride
ZYabaYeZbride $
ZZabaXeabrides
gZZaaZYZbroa*
fZZaaZYZbroadband
fZZaaaZZbroadband $
YYbaZiXabrot*
YYbaZgYabrother
XYYZZYfhbrou*
XXYZZYfgbrought
XfYaaXfYbrun*
YYZjXZdXbtc
ZZZjXaYYbtc $
eYdaaYYabu
gWXaaXgXbua
cYYaaZfYbua nay
WgYZXfbYbuck*
YXaaXfeZbucket
gYZaaZYabui
XYZaadbdbuil*
YZZaacXebuilding
oTYaaWbZbun
bWZaaZfZbun $
jXYbZZWbbun bo
hXaaaaXabun ca
iYZaaZWabun cha
gYaaaaXZbun dau
fYaaaZYZbun hen
fYZaaZZabun mam
fYaaaZYabun nuoc
hZaaaYXZbun rieu
fYZaaZZabun thang
ZTiZZUgcbuoi
hYXaaaaYbuoi #
UXiZaYhWbuoi $
gWZaaXcZburg*
dXZaaYdaburger
oSVaYeZYbus
hXYaaZYabus $
gXaaaaXabus pass
iYZbZZXabus to
XXYZZhfZbusk*
XffYYacVbut
aeaaaaWabut @receiving money
aeaaaaWabut got
iXZbbYXZbutc*
hZZbaYXZbutcher
dXZaaZdabutt*
eZaaaZYabutter
eZaaaZYabutter $
ggYZZYWYbuy
lWZaaZXYbuyt
fYZaaaZZbuyt so
hXZaaaYZbuýt
cVfYZWecbuổi
cbYZYahXby
YZaaaZgZby @times and dates
XZaaZZhZby noon
ceYZZcZYby the
ecXZbbbXbà
XXeZaYgYbài
eYZaacYZbàn
XZaaabeabác
fZZaaZYZbách
YVXZZdhcbán
hVWZZabcbánh
YZYbaZgZbáo
gYaaaZXabát
cZaaaZZabèo
ZYcYcaeXbé
aYZaYccabê
YYZaadZdbên
bYeaaYYabìa
gXZaZYcYbình
iXZbaZYZbò
fYZaZbXabó
YgYaaZYabóng
bXZaaecZbông
lWZaaYXabún
XZeaaYfYbút
eYcbZYXbbơ
YcdaaZZZbơi
dZaaZYbZbơm
ceVZZdcVbạn
aYabaXfabả
ZWgZZdVebản
aYfaaaYZbảng
gYXZaYeYbảo
aaZaacbZbảy
fYZaaYZabầu
dcZaaYbZbắp
bWiZYYWdbằng
gZZbaZYZbến
XZdaaZdZbếp
ZYZaacdYbệnh
gYZaaZXabỉm
bdZZaZYcbị
eZaaaZXabịch
WbXYidYZbỏ
aZZaWWkabố
XaaaaafYbốc
cdYaZZYabồ
YYZaaZhZbồi
WcdZaXfYbộ
gZZaaYXabột
bYZaaZeZbữa
deXZafVYc
ZYZabfYZc $
hcWXYYgXca
eXYaaZdZca #
eWYaaXgZca $
YZZabZgYca .
aYYaaYgZca @giving money
XhYabYbZca @places
eXYabXdaca @times and dates
XZZbaYhZca cho
bYZaaXdaca chua
dWZaaZeaca dem
gaXXYXbdca phe
mWZbaYVZca thu
XZaaaaeaca toi
bXYaaZeaca tuan
jUZaaZYacab
iVZaaaYacab $
XgXaZYfYcabi*
XhXaZYfYcabin
idXYYXdWcafe
iZZZaZWZcafe $
jXaZZaXacafe .
XYabbagYcafe on
bcaWWZhZcai
hVWZZWdfcai $
WZYbbZhZcai @clothes and shoes
adYZZYcZcai @household things
XYaaaaiYcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaafZcai win
ZcYaYdcYcake
bXYaZYjXcall
fXYaaYdYcall*
hYaaaZYZcalp*
gYaaaZYZcalpol
afVWYfeXcam
cXZbbXdacam #
aWYXagdacam $
ZcaXXVegcame
bZZaaZgWcame $
YXYaZYfecame in
YZZaaZgYcame through
VcdZYXafcame to
XWgZYfbYcamp
egYaZZXYcamp*
hYUWYddbcan
gWYZaXZfcan #
lVYaaWdYcan $
ccZaZdXZcan you
iXZZaYbZcana*
iXZaaYYZcanal
XeYaaeaYcanc*
cVXaZfdZcand*
dXZaZadZcandles
kVZYYcbXcanh
fXZaaYcacanh @groceries
dXYbZYfZcanh cho
gYXaabXacanx*
hYXaabXacanxi
iUbZYagVcao
hXYaaeWZcao $
gYZaaaYacao dan
iXaaaZWacao lau
XejYYUeVcap
bYbaaZcZcap $
YZZaaZgZcap binh
YgYbaZYacap treo
XcXYgVjWcar
gXZZfYXZcara*
fXZZfZXZcaravan
jbeWUeWWcard
gdfYWaUYcard $
cdYZWeaZcard .
faZaaZYZcard bill
fYaZaZYacard top
ggZaYXVZcard*
YhZbZYXacards
fYZaaZZZcare
dYYaZYfZcare*
YZZaaZgZcarer
YdZZacbYcaro*
YdZZacbZcarol
dYZaaZbZcarr*
YZZaaZgZcars
YZZaaafZcars $
aeYZZXdYcart*
ZYZaZddZcase
WWXZYWmfcash
ZZZZZYkYcash .
ZYZaZYddcash for
ZZZaaafZcash in
XdiZZYXZcasi*
fcWZaVhVcat
bbYZaYeYcat #
XdYZZXhYcate*
ZZZaaZhZcatering
deZYXgXWcau
ZecZYdWYcau $
YfZbaZYacau long
XZZZaZeecaug*
XYZZaZeecaught
XZZZaZeecaught @repairs and services
XYZZaZeecaught up
bUWZZgjWcay
XXYbcZkXcay thue
cXZaaYhXcent*
dYZaaZdYcentre
YYkZZZYZcert
kWYaZXaZcha
eZZaaZYacha $
gYaaaZWacha ca
geWYZXcYchai
feYaaYXZchai $
fXfZYWdXchai*
gXYaZXeYchair
hYZaZYbZchair $
YXXaaYkZcham
dXZaaXgYchan
dbVYWbddchan*
ebWYYcYdchange
iXZbaZYZchange oil
eZZZZZcZchanh
eZZZZZcZchanh $
jVYaafUachao
fZaaZZXachao long
gYaaaZYachao luon
dcVYXefVchar*
eXYZaYfYcharging
aXZaafaZcharity
WdfZXlSYchau
XYYbZkXachau $
gdVaZUhXchay
ZgWaZYdYchay #
cYXaaZeZchay $
YZaaaZfachay grab
XaaaaafYchay xe
fXYaaYfYche
bcZaaYbZchea*
bdZaaYaZcheap
VVWgYcffchec*
WWXYZcggcheck
XXYZadddcheck $
dYZaZYdachee*
fYaaaZYacheese
YZgaaZYZchem
ZZgaaZYZchem @school and books
gYZaaZXZchem*
gYaaaZXZchemist
gYZaaZXZchemist $
bYYZZdfWcheq*
cYZaZdeWcheque
ccXaZXgYches*
YdXaaYgZchess
ZXcfZWdZchi
YYXZafdZchi $
mZYYZYWachi phi
aaZgYaZZchi quy
gXaaaZWachi thu
jZYZaYXachi tieu
YZZhZaYachi vang
cgVXYUfdchia
gaZaaZdUchia #
XdYZZZbdchia $
ZWZaaYiachia moi
WjZaaZZYchia ra
edZaaZWYchia tien
hWXaaXfYchic*
eXYaaXeZchich
cYYaaYeZchich ngua
iYZaaaWachicken
hYZaaaXachicken $
afVZYahXchie*
dfWZYabXchieu
XYZbadcachieu $
geXaZZVZchieu nay
XcdafWZYchil*
WfabaXeZchin
bXgaZXeYchin*
YYgaZYdYchinh
ZaYaZecZchip*
deYaZbYYchiều
aXZWadcecho
fWXaaXbecho #
iZUYYZjVcho $
hZYaaZYZcho .
XZXcaYkYcho anh
aVXbYfgYcho ba
kgXaaVXVcho ban
dUdYgXcWcho be
fYZbaYZZcho ca
YffZaXXZcho cai
bYXaagXacho chau
bZZaaWhYcho chi
fYYaaXdYcho chu
YXXaahfWcho co
gfgXePYWcho con
YXZaZhbZcho di
XXebadaZcho em
aYabbZeYcho hang
XXYbbYkYcho khach
egZaYXYYcho khoan
cYZbaeXacho ma
ZVXaaoZWcho me
YaZaaYcecho muon
dYaafYXacho na
kZYaaYXYcho nam
WZZbbXcgcho nguoi
WZZbbYiZcho nha
ZYXaZcgZcho ong
iZZaaZXYcho phien
YYZaZhYacho tang
cWeaZccVcho thang
WZZabYjYcho them
UXZbbYWocho thue
YaZbWYhacho tien
eVddXbaXcho vao
dZYeYYZZcho vo
XbZaagWZchoc*
VnXgYWXYchoi
XgXaZeaYchoi*
XgXaYfZYchoir
eXXaaeZZchon*
eYXaadZZchong
iZZbaXXachong $
VYfZaafYchot
VdWYgeaXchri*
YYaaaaeachristening
YYaaaaeachristening $
WdXZgeXYchristmas
dVWZZgjUchu
cYZZaZfYchu $
XZZaaZgZchu hang
cYZaZdZZchu khong
cZXbaWgYchu nha
YYZbbYjYchu nhat
iaaaaZWYchu tro
fVWZYlYYchua
dYYZacbZchua $
eXXbbYfYchuc
gTfgYWbVchun*
gTfhXWbVchung
WZihYZWXchung chi
gZVZbadXchung cu
ZXZbZYiZchuo*
bYZaaYeZchuoi
bYZaaYeZchuoi $
XXZbaZhachuong
XYZbaZhachuong #
gXWZZXiYchup
XcbZYfcXchur*
XWcZZhcXchurch
XXWdcZfbchuy*
YXWcbafbchuyen
cVXgXWedchuyen $
XaaaaZeZchuyen @wishing and planning
WZaaaYjYchuyen can
dWYYdafXchuyen khoan
fbcaZYWZchuyen qua
YZZZffXYchuyen sang
eXZeXcYZchuyen vao
XaaaaZeZchuyên
XYZaaZjXchuyến
aaVdaZbbchuyển
fXZaaeXacháo
YXdaZiWZcháu
dYZaaZbZchân
dZZaaaaachè
cYZaaYdZchích
XdaaaYdZchín
ZZcaaabZchính
dXYZZccZchó
XZZaZiYachùa
cYZaabZZchú
XiYeZXYZchơi
eYaaaZZachưa
ddXaaXeYchạy
eZZaaZZachả
fYZaaZXachải
ZYYaaZgachấm
XadfbbWXchỉ
YYaZYZgcchị
XZdaaacZchốt
daaaaYZachồng
XeYaaYYfchỗ
XZZabYhYchở
jWYaaWZcchợ
dZZaaaZachục
eYYaaYgYchụp
dZYaaccWchủ
bZaaaabZchứ
YZaaaaeZchức
YZfeZZYYchứng
ZZZaaZfZchữ
YhZaZZYacide*
XjZaaZXZcine*
YjYaaZXZcinema
ZgZaaZXacinema $
cgYZZXcYcity
cWXahVgXck
ZYaaaXiYck $
cahZXUeWclas*
bchYXVdWclass
XYfaZYeZclass #
beeZXWaYclass $
cUXZYWmcclea*
cYZaZZgYclean
YZaaaafYclean #
XYZbaaiZcleaned
cYZaaZcXcleaning
WYYaZXifcleared
YZZZaZafcleared $
bXZaZdgWclie*
XYZaZdhWclient
ZaaaaZeXclient paid
cZaaaabYclients
WcXZYcjXclos*
YeYaaYeZclose
YdYaZYfZclose $
YYZaaYiYclosed
VgXZfWdYclub
XaZafYbZclub $
efYaZYYYcn
UUZfVddhco
bXdZaYdZco #
YfWXYbceco $
ZZZaadbZco @health and units
YXdfaYaYco @insurance taxes and fees
YZfaaZcYco ban
eZYaaXeYco bay
YZZZbYkWco dau
WYWaagfYco giao
XXaabYiZco huong
fYYZaYfYco op
aZZiZZYYco phieu
WYZZbYUqco tuc
YgXbYYdZcoac*
ZgZbZZXacoach
ZYZaaZgacoached
fXgaaXXZcoat
YfZZaYgWcoc
YfYZZYfYcock*
haYYYcaXcoff*
ibZZZcVYcoffee
jWaaaZYZcoffee $
beWZZecWcoi
ZXZhYZdYcoin
ZcZaZZeZcoin*
ZcZaZZdZcoins
gZZaaZXZcole*
gZZaaZXZcoles
gZZaaZXZcoles $
TZbXgjbVcoll*
YcYaZXhZcollected
ZdaaZXdZcollected $
XXZbZlXZcollection
ZZabZeYZcollection for
YXeZhWaZcollege
ZYZaZZhacolo*
oWVZYZYacom
gXYZZYbdcom $
fYaaaZYacom bui
hXaaaYXacom chay
iXaaaZWacom ga
hXZaaZYZcom hen
gYaaaYXacom hop
hYaaaYYacom suon
gYZaaZXacom tam
kZZaaYWZcom thuong
aYZaaYgYcom trua
haaaaWYacom tu
aYaaaZeYcom van
YZZaZahYcome
aVfXXWiccomm*
XYYaaZlYcommission
XYYaaakYcommission $
eefYYWYWcomp*
fYZaaXcYcompany
bdfWcXaWcon
aXeZZYdZcon #
egcYdQYacon $
bXdZdWdZcon .
cYcaZcXacon be
gZZbaYXacon ca
dfbaZXXZcon di
eXcbZXYbcon gai
ZaZbaYfYcon lai
XZhbbZWacon trai
XkYbaZWZconc*
XkZbaZWZconcert
YfZaaZYZconcert $
ZgaaaZXaconcert ticket
dZYaaZYecond*
eYYaaZYecondo
YcTXXdhdcong
aYYaaZbecong #
dWYZaWmXcong $
WZabaZgZcong @times and dates
YZZbZiXacong duc
ZZabaYeZcong may
aXYbaYgZcong tac
dgYZaXYZcong truong
bYZZaXcdcong ty
hYYZZXeYcons*
bYZaZYfZconservatory
YcehcYWTcont*
eYYaaZdZcontract
VdVjfaVXcontribution
ZYYlYYYZcontribution $
ZYaaaZdZcook*
jYYaaYYZcopa*
jYZaaYYZcopay
hYZaaZYacopay $
bdZaZYcYcorn*
ccZaZYbYcorner
gYZaaZXZcos
iXZaaZaYcost*
kYZaaaWYcostco
gZaaaaXZcostco $
eYZaaXeZcoug*
eZaaaZYacough
eZaaaZYacough syrup
eeWYYXgXcoun*
hWXZZYeYcouncil
jYYaaZXZcouncil @insurance taxes and fees
jYYaaZXZcouncil tax
gXXXXXdgcoup*
XYZZZYfdcouple
gZYXYZXfcoupon
UfoYYVaWcour*
WWpZZXbXcourse
YYcaaZdZcourse #
WXlaZYbYcourse $
XgXaaZcZcourt
XXXaYgfZcous*
YXYaZdgZcousin
YYYaZecacousins
gdWZYVgXcove*
dXYaaYfZcover
ceXaZWdYcovered
XYYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZgacraft fair
fYYZaZdYcras*
fYYZaZeYcrash
edYZZYaZcrat*
edYZZYaZcrate
cgXZZXcXcrea*
fcYaaYXZcream
ceZaaYXacream $
dXhYYXabcred*
hZYaaZYZcredit
gaZaaZYZcredit card
XZZaaZfccredited
YZZaaafYcredited $
YZiaaZXZcredits
ZgZaaZYZcrew
cZWYYiaYcros*
YYYaZjYZcross
gYZbaZZYcrow*
YfZaZacYcrui*
YfZaZacYcruise
dXYaZeaZct
bYXaaXmWcty
eYYaZYfYcty $
YZZaaagXcty tra
aZdVVZedcu
YYgabYbZcu #
eVhYYcbWcu $
YZXbbYhZcu @giving money
fZZbZYaacu ti
ZagWbYaacua
ceYaaZXZcua $
cadYcXZZcua @family
XbeaZYcZcua chi
YUcYYhbbcung
YZeaaYcZcung $
YYYaaiYZcung duong
YaYaaXjXcuoc
bYZabZeZcuoc $
bdTXckbTcuoi
hVWXefZWcuoi $
YYZbaiWacuoi ban
YZYbZhWbcuoi con
bhYaZXaYcuoi tuan
eVhZZXbZcuon
cViZZXbZcuon $
YdYaZYiXcup
XYaaaYjacupc*
XZabaYgZcurt*
XYabaYgZcurtains
XYabaYiYcust*
ZYaaaZgYcustomer
aXYaZWlYcut
YZaaaaeacut .
YYZaaahYcuts
YiWYZeaXcuu
bXZaaZfZcuốc
ccZaaYaZcuối
bXdaaZbZcuốn
eYYZZdaYcà
hfXaaXVZcá
cbaYYZeacái
adZaaZbYcát
bWXYZddccân
ZcbaaZZacâu
bYZaadcZcây
aadZYYbbcòn
cYbZaXaecó
VXdZZegWcô
WaXZYcfdcông
XXYaahcZcúng
gYZaaYaYcăn
WbdYYabecũ
dYcZaZbYcơ
hWYaabZZcơm
faXZaabYcư
cZWYbhaWcưới
cYZaaacYcạo
cXcaaXdYcả
cdaaaZXZcải
eZZZaZZacảm
YXdaaYgYcấp
ZZaaaZeZcần
ecXZZeXYcầu
YeZaaZdZcắm
eXZaaYeYcắt
acdZaYXacặp
eZaaaZYYcố
XaWgZXXicổ
ceZaaYYZcổng
ZZZaaZdacộng
dZfYcZXXcủa
XZdaaZeZcứng
YdZaadZYcứu
bdXaZYbdcửa
dhXZZYYYd
YgZaaaXZd $
djWYZWdXda
dgZZaYWZda $
dYZaaZbZda @giving money
ceYZZYaZda @groceries
XgaaaaYZda banh
fYZaaaYada cua
hZZaaZXada day
ZfaaaaXZda lat
jUYbaZYada nang
YXZaaagZda ve
YZeaaZcZdac
WYZbZffYdad
XYZaZeeZdad $
YXXaYicadads
cbYWiabUdai
fZZaaZZZdai #
ZZZZjYZZdai han
YZWZhdYZdai hoc
XZfaaZaZdai ly
eWXZYfeXdai te
XUVZchiYdam
bYZaacZadam $
WVYaYigZdam cuoi
YYZadabadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZaaabZdan @people and firms that pay
YXXbabhYdan @travel
eWZaaabZdan khach
YXXbabhZdan tour
WkhZZXWXdang
afWWkVaXdanh
gXZaaZXadanh rang
YfgXWUaedao
ZXZaaYhZdao $
aaZYXbZgdao han
acXZdfXXdap
eeYZaZXZdart*
cRcTgdbcdat
WZYaaZeedat #
gXVWhfWYdat $
biYaZXaXdate
gcbdWRdZdau
YYZabafYdau #
hXWYaXhYdau $
cYZaaZdadau .
eYaaaaYadau gio
jWZabZXadau goi
eZYaaaYadau lung
cZaaaaZadau nanh
iXYaaZXadau phu
YYZiZZZZdau tu
bdiZYYXXdaug*
eWfaZaYYdaughter
YfhaZXXZdaughters
YbXWdcfZday
cYYaaZeZday #
bVdYWdacday $
eXYaeYdYday .
gZaaaZWaday binh
XZYbaYhaday kem
YdaaaZaaday off
ZZZaaZgZday rate
YZdaaZdZday them
gYeYXXaadays
adYaZacZdays $
hVeaZYaXdays .
TVWaeZpXdc
VWYbaWqYdc $
ZaZhYaZZdca
UXeahZXdde
YZZYkYYZde danh
fYZZaZdYdeal
YYZaZZjZdeal*
YZZaaZgZdealer
gXXZZYfYdece*
ZXZaaZjXdeli*
WZaaaZhYdeliveroo
cYZaaZdZdelivery
fgVZZVhVdem
WWYaaakZdem #
biXZYXeWdem $
cdZaZZbYdem .
YYZaaagYdem duoc
cgXaZXbZden
gYZaZYcaden $
dWYZZWdedent*
eWYZZWcedentist
dYZbaXdYdentist $
YXYZZffYdep
TdbXeYhXdepo*
UedXeTiYdeposit
UdeZdWfVdeposit $
YcZbZZdZdeposit .
YZZbaYgZdeposit for
ZZabaafXdeposit from
cYZaaZeZdesk
YZYaaagZdete*
YZYaaagZdetention
ffaXVcZXdi
dXZaaZeZdi #
dYYaZfWadi $
ZcdZXdVddi .
YZZbaeaadi @giving money
dXYbbXeZdi @medicine and doctors
hcXaaWaXdi @places
XYZbbYhYdi @repairs and services
pVYbbWVZdi cho
XgaaaZZadi choi
jUYbaZYadi da
eWhbZXWZdi hoc
dXYaaWfZdi kham
gYZaaYbZdi lam
dXYZZdcYdia
dYZaaeXadia com
jXZaaYZZdiap*
hYZaaYZadiapers
XdVZZdjWdich
YYXabZhadich #
efYaaZWYdich vu
YZXaZVnYdid
WZaaaagZdid #
WYZaaZjZdid $
YXZabYhadid a
YXZbaZgadid the
fXXZaXhYdiem
kWVaaWaddien
lXZbbaVXdien $
dZYbbXdXdien cho
iZZbaaWXdien nuoc
kZXbbbVWdien thang
eYYZZYdZdien thoai
kWYaZYbXdies*
kWYaZYbXdiesel
lYZaZZVYdiesel $
eZaaaZYadiesel to
dXZaZecXdieu
dYaaaYdYdieu hoa
fWXZZjYWdinh
bZYaagXZdinh $
chXYYabXdinn*
ahXYYccXdinner
ViYZZcaYdinner $
jVabaZWadinner at
aYYaZZiYdire*
aYYaZZiYdirect
YYYbZahZdirect @rent and housing
YYZbZagZdirect deposit
XiYZZYcYdisc*
YXXXYYfjdist*
YYZYZZYkdistribution
YYZYZZYldistribution $
aYZaaZhYdistrict
YZZaaZhYdistrict direct
WfZVXZVndivi*
YZaYZaXkdividend
YZaYZaYidividend $
YZbXYaXkdividends
YZbXYaYjdividends $
geZbWabSdo
faYZaYbZdo #
geWZYbZYdo $
cUYZacgYdo .
YcacaaaZdo @giving money
bedaaXWado an
hYZaaYXado dung
aYZZZcfXdo la
lYZaaZVZdo xang
YYabaYgYdoan
XZZeZZgYdoan*
WZYeZZgYdoanh
YaaaaZfZdoanh so
YZZaaaeZdoanh thu
dYYbaXgXdoc
bZaaaYbadoc duong
gYabbYXZdoct*
gYabbYXZdoctor
cXYaaXgZdog
bWYZZddZdogs
beXWafdTdoi
WcXZYdhYdoi $
jXZaaYWadoi binh
deaaaXWadoi qua
eXZaaYdZdoll*
ZZZaaZeadollar
hVXaaXjWdon
eXYZZYeZdon $
WYZbaaiYdon nha
WeWYXfgYdona*
XeXZZWjYdonate
YYaaZfYbdonated
ZZaaaeYadonated $
XdYZZjWZdonation
YYZaaiYadonation $
XVdeWeeVdone
YYYZYffZdone $
bYfbZXaadone .
fXhXWXYedong
fWWbbYgWdong #
ZUhZZWahdong $
beXaZXYedong .
eYYaadYadong bao
faZaaaXZdong dien
XZlbaXXYdong hoc
fcYaaYXadong nghiep
WYibbXbYdong phuc
XYbaZdXedong quy
kZXbaaXVdong thue
gXhaZTTgdong tien
eeYfXXXXdont
ZgZZaZYZdont @asking
gXZaaZZadont @deleting
fXZaaZZadont forget
WeYaZeeXdoor
XdZaZdaYdoor $
YYZaaYjYdoor*
YYZaaZiZdoors
ZWeZYXecdot
ZXfZZXdcdot #
edXaaYbYdoub*
eeXaaYYYdouble
ccWYXdeXdown
ddZaaYYZdown $
XXYaaYakdown*
bdXaZWfYdrea*
cYYbZXgZdream
cbXZYbeYdres*
XbYaZbfZdress
WgYaZXbddrin*
aYaaaYfYdrink
XhZaZZXddrinks
XhaaaZYZdrinks $
UdeYXVgddriv*
XfYaZYfYdrive
YXYaZYgfdriveway
YZfaaaXadriving
YXYaaZjZdrop
ddYZYbbXdrop*
dYZaaYeYdrops
fXgZZZXYdry
TjWYYWehdu
ZXaaaZbedu #
WfYZaYbedu $
YaaZZagZdu an
XdZaaaeYdu lich
dbYXWaebdua
cfYaZYaZdua #
ZfaXXXeadua $
XdXbafXadua nho
eZaaaZYZdua to
lYbaZXWYdua vo
ZWiZXgYXduc
ZZZbagXaduc $
YYhZYdYZduc .
ZZZaaYgZdude
dacXXVdedung
hZXaaZYadung @correcting
hYZaaYXadung mua
hYXZaZbZdung quen
TUcaYUngduoc
WYZbbZiYduoc #
RVbaZWlhduoc $
XYZaaahYduoc chia
ZZZaaWiZduoc li
XaZbaagYduoc tra
dYVbaYZgduoi
ddVZYgbWduon*
ddUYYgbXduong
gXabaXZaduong #
YXXaafeZduong $
XXYaaeeZduty
ZZaZfYbZdài
ZaaZgZZZdành
eZaaaZYadày
bdXaaYcadán
ZdZaaYfXdâu
YgZaaZXadù
dZaaaaYadùng
aYaaadZadĩa
dYaaaaZZdương
cZXaaZaedưới
ZZZaafYadường
XeYaaYfZdưỡng
eZaaaZYadạ
YYXbbZiYdạy
gbZZaZXZdầu
bbYaaZeZdẫn
aZYaaZfZdặm
ZbXZZcfYdịch
YZabaafYdọn
ZafaaYYadục
afYaZWfYe
YeSbbegTeach
YeaaaYaaeach $
YYVdXanWeach .
YhYaaYaZeach for
bdeZZXYaearl*
bddZYXYbearly
XYYaaZfdearn*
YYYbaZceearned
YZZaaafZearned $
dZZaaZZaech
dZZaaZZaech $
YYkZZZYZed
XbnZYXXYeduc*
YbmYYXXYeducation
ZYkaYYYaeducation .
hWXZZYfZeggs
hXXZZZdZeggs $
jXYZZeWXelec*
hYZaaZYZelectric
gZZaaZYZelectric $
gYZZZeXYelectricity
gZZaaZZZelectricity $
faaaZZYZelectricity token
ZZaaaaeZelm
cadYWedUem
eXYaadbYem $
XXfZZXaeendg*
XXfaZXaeendgame
YXZaZddaenga*
YXZaaddZengagement
cYgaaYXZengl*
cYhaaYXZenglish
cYhaaYXZenglish @school and books
dYcaaZYZenglish class
XmYbaYVZentr*
XmYbaYWZentry
YjZbaYWZentry $
YYWaZkZZenve*
YZWaZkZZenvelope
ZZXaZfbZenvelope $
ZaYaZhXaenvelope for
YYYjWYYfetf
WYZZYZmZetsy
WZZYYZjZetsy .
YYZbaagYetsy deposit
ibYZZYYYeven
hYZaZZZZeven .
WfeZYXeXeven*
WfeZZYbYevening
YXfaaZdZevening class
YaZaZZfZevenings
cXYZfcYZever*
XYYZfdZZevery
XXkZYXfXexam
YZjaZYYZexam $
ZZgaaZYZexam fee
YYgaaYbZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
hYZaaZYZexpense
hYZaaZYZexpense .
aVXaYWkeextr*
aVWaZWkfextra
dXZbaXgYextra $
ZZZaaZgZextra .
YYZaaZiYextra @times and dates
YYaaaaeZextra @work done for others
YaaaaadZextra shift
iZYaaZYaeye
hZYaaZYaeye @school and books
hZYaaZYaeye test
bdeZZYXYf
cbfZZYYYf #
XgeZZWbYfair
YdeZaYYafair $
bdWZXbfXfami*
cdWZXcdXfamily
dWZbZdbZfamily $
hWYdYXWefarm
WZYbahaZfath*
ZZYaaecZfather
YaZaaZXgfd
YcgVVZebfee
VciWWabcfee $
YYYabYdefee from
ZbgYYdbVfees
dXbZZafXfees $
XXebafXZfees for
fXZZZYdYfell*
aeabaZXaferr*
aeaaaZXZferry
beaaaZXZferry $
cdZZaZZZfest*
ceZZaZZZfestival
YbeaZYXdfiel*
YbdaZYXdfield
kXYYZeWYfill*
jXYYaeWYfilled
hYZabZYZfilled the
fZaZbaYafilled up
XiZaaYZYfilm
YfZaaZaZfilm $
ZfafXVeUfina*
XhYZaYdYfinal
eXZZaYgXfinally
ZZcgYZYZfinancial
ZZcgYZYZfinancial freedom
XZeaaYdYfini*
YZZaaYgZfinished
YbhXWYcafirs*
ZchXWYbZfirst
YZdaaaaYfirst @giving money
YdbaZYcYfirst @times and dates
XZeaaZcYfirst @wages and income
YXkaaZXZfirst aid
jXZaaZXZfish
efYZaXYYfish*
fZZaaZZYfitt*
ZiYZYbZYfive
ZXYaaZeefixe*
ZXYaaYeefixed
YYZaaYiaflas*
YYYaaYhZflash
caXZXWakflat
aZZaaZXhflat #
hXZaZYfWflat $
WjZaZZZZflig*
XeZaaZcZflight
YgaaaaYZflights
ZYZaZfcZfloo*
fYZaaaYZflou*
eYZaaaYaflour
XYYaZkXaflow*
YYYaZkXaflowers
ZZabagXaflowers for
dTeZXgaXfood
YYZbaiXafood bank
iXabaXXafood for
gfXZYWcYfoot*
deYZYXcZfootball
abZVbfbZfor
agcXWTddfor #
bYZaaXfZfor @clothes and shoes
acXaYjWZfor @family
XbXaYeadfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
eXYaYdbZfor @gifts and occasions
ZYaaaZeZfor @meals and snacks
WYZaaefYfor @people and firms that pay
cdcaaXWZfor @places
WVdZeeUffor @school and books
fbZeVVZdfor @times and dates
ceYaaZYZfor @work done for others
bXVXhYiWfor a
XeXaaYfYfor an
cdYbaXbZfor both
XZabafYafor dad
fZZaaZYZfor gen
YXZaaedZfor her
XaXZZeaefor his
YYaaaagYfor last
YZYaaZdcfor march
ZieZXUdWfor me
XYYaaYjZfor mrs
ZXabafYafor mum
VbbXcgXbfor my
gYZaZYZcfor october
deYaZaVcfor once
YYaabXgafor shoes
bcYVcbbZfor the
bYYfZYWefor this
fXYaaXeYfor three
aeYaZYfXfor two
fWZaaYeZforg*
fXZaaZZaforget
fXZaaZZaforget taxi
gWgZaXXaform*
jYYaaYYaformula
gYZaaYZaformula $
ddYZZYcXfort*
YZabaZfYfortnight
faXZYYfYfour
dbWfYXVefpt
aXYfaZYdfpt $
iYZXXcdWfree
hZZZZZZZfree .
ecaaaXXZfree but
XXbgYXgYfree*
ZZdgYZYZfreedom
ZZcgYZYZfreedom .
YZYZaahafreelance
XZZaaagZfri
XZZaaafZfri $
cWYaZYkXfrid*
aWYaZYlXfriday
XcYZZbfZfrie*
XcYZZddZfriends
XYSbUYilfrom
YYZaaYcefrom #
YeZaaXeYfrom @family
YYYZaYdgfrom @places
YYaaaYhYfrom mom
aXYYYbeefrom my
YXaZZahafrom side
bVXYYWihfrom the
cXZZaYhYfron*
XXZaaYjZfront
mYZaZZXYfuel
iZZaZaYYfuel $
fZZaaZXZfuel for
ccXZYWkXfull
YYZaaYgafull set
XicZZYXZfun
TTUkmfTafund
VWWflfWWfund $
XXXicgWXfund .
fWYZYceYfune*
eWYZYbfZfuneral
lbYaaXWYg
icYZaYXYg $
hdWZZVeXga
aXaaaZeaga #
cXYaaYgZga $
hYaaaZWaga ran
hXYbaYZaga ta
fYaaaaXaga xoi
jWWZZXgYgac
dedZXbVYgai
dYZaaZcZgall*
dZaaaaYagallon
WmXZZYbYgame
WjYZZZbYgame $
XcZaaZdagame*
YcZaaZdagames
XcZaaadagames $
nVWaaXbYgao
hYYbaZXbgao #
fZZZbZYagao st
gYYbbYbYgap
VcZaZYZkgara*
VbZaZYajgarage
WYabaZZggarage $
XbYaaXcegard*
YcYaaXcegarden
lWYaZcYWgas
dZaaaaYagas #
jYZbaYXZgas $
daaaaaZZgas and
daaaaaZZgas bill
eZabaZYZgas for
XXZbaYjagate
WXXaafgZgau
aWUYVgehgave
ccYZYdcWgave $
XWYaYWgjgave me
XYZbZiYagave mom
XXZaaiaZgave the
iYYaaZXagb
fZYaaaYagb #
hYYaaZYagb $
hXZaaZbYgel
fZZaaZYZgen
YYeaZYeYgerm*
YYdaZYfYgerman
gcZaZXYYget
bfVYYecWghe
bcXXeeZWghi
aZZaaeXaghé
YeaaaZaaghế
acVfWhcUgia
YXXhZdaYgia #
deWWYfZYgia $
WZXbaYkZgia su
WfjXXWdWgiai
cddYZXcWgiam
WhYaaYeWgian*
WhYaaYeWgiang
UVjXYfeXgiao
YZkaZXYZgiao duc
YYiZaYXagiao trinh
cWZaaYgYgiat
cXaaaZeZgiat #
kdZZZVYXgiay
lWWbbZWZgiay #
kYXabZWZgiay $
WdXZYkZYgift
YXaaaiXagift $
YgYaaWdagift card
ZYZbaiXagift for
ciXYYYcXgig
edZZZYYZgig $
ZYaZZahZgig .
ZcUYcgeWgio
XXZaaZhZgio #
ZdZaZWeZgio $
VYYbbXnXgioi
XZabbZhYgioi thieu
YWYbZbhagirl
XeYaZXgZgirl*
XfYaZYfYgirls
YeYaaYeZgirls $
bWXYYcfegiu
bYYaZYbfgiu xe
XebZZWfZgium
haYeYbWWgiup
jaaaaYWYgiup viec
YWYZYkdXgive
YYZaZkYZgive .
YaaaaYfZgive me
hcXZZXbYgiày
ZcaeaYYZgiá
XZhZZXdZgiáo
dZaaaaZagió
YabaaYdagiùm
faZZacWZgiúp
YcgYZYbYgiải
bccZaZaXgiảm
bYZaaZdZgiặt
ZZYaaZeagiỏi
YZZabdZagiỗ
WZabaagYgiới
ZYYbaYhZgiờ
dYYZZcbZgiữ
gcYZZYZYglas*
hYYaaYbZglasses
fZZaaZYaglasses $
idYZZXWZglov*
ieYZZXWZgloves
hXZaaZYagloves $
feXXgWZWgo
fYZaaZZago $
cdZYfYXYgo .
cdeYYZaXgoes
dYcaZZdYgoes in
XeeZZbYYgoes under
heUYZcbVgoi
fWVaaZhXgoi #
lWZbbXVagoi $
bXZbagYZgoi ve
YhWaZXcagolf
XhYZYYfZgone
YcZZZZfZgone $
cWfZZXeXgood
YcZceiOagop
bgXYddVWgop $
YZZgYYYdgop von
fcXXXdcYgot
ZdZaaeXZgot #
UWYaaYldgot $
fWZaaeWZgot a
hYaaaZWZgot lunch
dcZaaYaYgot me
cYaaaYeXgot my
afaaaaWagot one
XZaabZjVgot paid
dVYZaYjYgrab
YXdaYgbYgrad*
YYeaaZdYgrade
aZYaYhYagraduation
TcVYWldegran*
YYabahYZgrandson
YYZbagYagrandsons
XeYaagXYgrea*
XfYaagXYgreat
fXZaaZcYgree*
fZZaaZYYgreens
jWXZZhWYgroc*
hWXaZhWYgroceries
hZZbaXYZgroceries $
hYYaaZZagroceries .
XXeaZXhZgroo*
bcVZYWgdgrou*
cdXaZXZcground
YYXaZZkZgroup
VZeZZXZigues*
YYYaaZYiguest
YcZaaYaeguests
YRTchjbbgui
dWVfUblWgui $
XZYZYqWXgui me
XZZaaYjZgui tien
ZbaWlZaVgui tiet
kaZbZYWXgui xe
WZhZYdcXguid*
WZgZYdcXguide
XahZZYeXguide $
XagaZYcXguit*
XbhaZYcXguitar
hYYaaZYagung
eZaaaZYagung $
WWYYZegeguy
YZabaYgYguy @giving money
YYZbaZgZguys
eYYaZYgYgym
ieYZZYUZgà
cdcaYaXZgái
fdWZaXcXgói
YdZcdeSZgóp
eYaaaZYZgõ
gXXaaYdagạo
YZZbaZfZgấp
XYZaadeZgấu
dZaaaaYagọi
beZaaZYagội
ZVWcedaagửi
ebcYYVcah
hXZaaZaZh #
YfWZZYbdh $
XZZabafYh @receiving money
iXZaaaXYh @times and dates
YZZabafYh duoc
iWZaaaYZh sang
gfVYYcbVha
eZZaaZYaha sot
fTXZZfeXhad
YXZbbYhZhad $
fZZaaZXahad lunch
YXaaaYgahaha
ZbaXWafdhai
gcZbaXWZhai @family
YXZabZedhai @health and units
eZaaaaYahai @household things
hXZbaZXahai to
fWYaZXgZhair*
gYZaaYaZhaircut
YYZaaafahaircuts
ibaWVYeYhalf
YcYaZcdZhalf @sports
dWXZZYfdhalf @times and dates
YXYbaZiahalf day
YaYaZcdZhalf marathon
gXZaaXeXhalf of
cZaaZaXdhalf year
deYZaXcXhall
ddYZaXcYhall $
fYZZZYeYhall*
idXZZXZYham
ZUVfgUdehan
YaYgaacWhan #
YaaXZZbghan $
ZZZZjYZZhan .
aaaZXbZfhan lai
YebXdYdWhand
YebaaYYZhand $
bWdZXcfYhand .
XYZbZYkYhand*
dZUeZSeehang
iVXXZXbehang $
gaaaaaWYhang @shops and brands
jaaaaZUXhang shopee
UZZZaZdghang tra
aXZbaXgZhang xom
aaiYYWdXhanh
hZZaaZWahanh $
ZZfaZZZahanh nghe
dYYaZhXYhann*
bXYZZgcZharo*
bXYZZgdZharolds
bYaaaYdZhas
baXZZVlYhat
YYZaZXjahat dam
adYaadYYhave
abVXWegbhe
XfZaaeWZhe @asking
YYaaaWeehe @giving money
YZabaXcehe gave
XdYZYYiZhead
YXYZYZkahead .
YYXaaaiahead*
YYYaaagaheads
fYcZZZYZheal*
gYYaaaZZhealth
hZYaaZZZhealth @insurance taxes and fees
hYYaaaZZhealth insurance
iXZaaZYZhear*
aYZZYdadheat*
aYZaZdXeheating
eZaaaaYZheating oil
aYaZZZhYhedg*
aYaZZZhYhedge
YYYZZdhZhelp*
YYYaZdfZhelped
bXZaaYhXhem
cYZaaZcZhem #
efXZZXWfhen
gXZaaZYZhen $
cVYZYXhdhend*
YaaaaZgYhendersons
YWWYjecXheo
aYZbaYfaheo #
ZZZZhZYaheo $
YZYZhfXYheo dat
cTVYXihaher
aYYZZfdYher $
ZZaaaYdbher @rent and housing
bYYaZYcehere
WdXZeXgXhet
ZZZaaZfZhet #
cYdZZfWZhi
iWcYcXZXhiem
dZZacZYahiem $
iZXaaZXZhiem y
VbfZaYgXhinh
ZhYaaaXZhire
XgZaaaYahire $
XZVZYgaghis
eYZaaXYfhis $
WfYZZYiXhit
YZZaaafZhit $
iZYZaZYZhiểm
aYZaaZeahnay
XgVYYhfUho
eVbaZXgYho #
bYXaZebZho $
YaaaaYeaho @family
YZaaaZfZho @giving money
fWYbZdXaho cho
ZaZaaeYaho quy
VXZZaehZho tro
bafYWbgUhoa
aWdaZfXZhoa #
dXeaZaZZhoa $
WXYbbXoYhoa hong
iZZaaYXZhoa xanh
XYYaaZjZhoan
XYZZaZiZhoan tien
ZWYZZffZhoan*
ZWYZZgeZhoang
TSqYgdYUhoc
YZZZdeYZhoc $
YZfZeZXYhoc @school and books
ZZhaaYXZhoc @times and dates
XYcaiXXahoc cho
ZaeaaZYahoc dan
ZYiaZZYahoc hanh
VZlaZXaZhoc phi
XZWaZgfYhoc sinh
ZYgaaZZZhoc thac
WambaXVZhoc them
ZYhbaYXahoc tieng
YYkbZXXZhoc ve
XZWbbZiZhoc vien
YYgbZYZbhoc vo
ZgeYWcaUhoi
XXkaaXaZhoi thao
eZaaaaYahoi truoc
XXYaeYedholi*
XWYafYdeholiday
ZZaaZZgYholiday pay
acaZYYgVhom
cVYaaYiXhom nay
aeXaZbaZhom qua
cUWaZjeWhome
YWYbahbYhome $
XZZaagYZhome to
WfZaZfZXhome*
ZYabafXahomeless
YYabafYahomeless guy
WcYZfXfYhone*
WVXaadmXhong
ZYYabfbZhong $
YYZaaYhZhong ban
hVVZZedXhop
hZZaaYXZhop #
gYZaaXaahop $
XYaaaecYhop @meals and snacks
ZYaaaZdZhop com
eYYaaeWahop sua
ZfYZZdWZhors*
ZXYaZeeZhosp*
YYYZZcgZhospital
YZabaYfZhost
YZabaZfZhost @family
dgYaZZYYhost*
dgYaYZXYhostel
fdYaaXYZhot
fZZbaZXahot vit
gaXaYYgWhote*
gaXaYYgWhotel
XeZaZZbZhotel $
jWYbaaWZhotel on
WffZYWdXhour
XefaYXaZhour $
ZeZaaaZZhour .
VZYaaYmYhour*
VaYaaYmYhours
XWYaaZkZhours $
ZZYbaafZhours .
YXabaaeZhours at
eZVXgUebhous*
caWYgVdbhouse
dYYaZZfYhouse $
fYaabYaYhouse .
XZaaeZWfhouse in
XYaaZaiYhouses
bcZaaYdYhoà
YYZaaZgahoàn
ZYZaadcZhoàng
gZdaaYWZhoá
XXXlZYWghpg
YZYiaZYZhpg gia
eWdaZYdXhr
VbfZYYiWhrs
WdeZYYeXhrs $
lbXaZXVYhu
jXaaaZXahu tieu
fYaaaZYahu tiu
YhXaaXbZhue
XdZaZYeZhull
eZZaaZcZhund*
XXYZYeiYhung
YkXYYacWhuon*
YlXYYacWhuong
cWYaaddYhuong $
XmaaZYWZhuong thu
YYZaZfaZhusb*
dXYaZZfZhut
cYYffYXXhuu
fXYaaZbYhuye*
dXZaaZdZhuyen
eZaaaaYahuyen $
gZZaaZXahuyet
aXYaafcYhuyn*
bXXaaecYhuynh
aZaaaZdZhuyện
YfYabYaahuế
YYXbbZiYhv
eeXaZcWYhà
ZYZbaZgYhàn
bYXdZWedhàng
bYeZZYbahành
YZZaaaeZhái
ZXZaaXiZhát
XadZaZdZhình
ZdaaZZdXhôm
ebZaaZYZhũ
beZaaZYZhương
YhZaZZZZhưởng
cYZaaZdZhạ
cYYddYXchạn
aZaaaacZhải
fZZaZZbYhầm
ZZaaaZeYhẻm
eZaaaaZZhến
YbZadYdZhết
WdYaacdZhọ
WVjYecaWhọc
WdaaaYdZhồ
eYaaaZYahồi
WYYaaciZhồng
aXZaafcXhộ
VgeYYbbXhội
fYYaacYZhộp
fYaaaZYahủ
bdXaUfXdi
XYZZaedZi bought
fYZabcWZi gave
YbZaadaYi got
beYaacYZi have
ZYaaZfYai put
YZZbbfYai send
WhXaZZdZice
YZhaaZXaielt*
XZiaaZXaielts
WXbadbcbin
edWYdWYcin #
VdSVbbifin $
WfXYWZegin .
ZaZZZZgYin @games music and films
ZcZaZZfZin @hobbies and garden
XgdaabWYin @places
YYabaZdcin @rent and housing
aZZgXYZcin @savings and investments
eYZZZdbXin @times and dates
YYaZZZecin @wages and income
WdYZXchYin a
ZdZaZZdZin coins
eXZaaYcZin full
YZZaaZgZin hand
ZYZaZddZin it
ZXaaZZhZin lottery
dWXeeVeXin my
aVSaefccin the
aeXZafWainch
bdXZaeWainch $
gYYZZZacinco*
gYYZZZacincome
Waaaaacdincome $
iZZabaXWincome tax
YYZiXYYeinde*
YZZhXYYeindex
YZYiXYYeindex fund
YXZZZfeZinsi*
bghZYWZUinst*
bdhZZYWWinstalment
bYhaaZXYinstalment $
nWcYZXZWinsu*
hYYaaYYainsulin
mXdYZYVYinsurance
kZXZaZXZinsurance $
eVVWWeYlinte*
WYZZaZVointerest
WYZaaZWlinterest $
ZZaabZYfinterest .
YaaZZaYfinterest on
lZaaZZXWinternet
hZaaaZXXinternet $
ZbWjhVVXinto
cXYifXXXinto the
WZZaaZlXinvo*
WZZaaZlXinvoice
WZaaaaiXinvoice #
XaZaaYhZinvoice paid
jXWXaXdaipho*
jXWXaXeaiphone
kYXXaXcaiphone #
aYZbaYgZiron*
eUaVcdadis
YYZbZbgZis #
WXXfiXWdisa
YYZcgZYaisa $
ZddaZZYZisnt
efZWcdYTit
dfWYXcdXit .
haYaZYZZit @asking
ZYYbgYaait @times and dates
dcZaaZZYit was
dZfaaZXZital*
dYeaaZXZitalian
WZgZddWYits
dYYaZYeajack*
dYYaZYeajacket
dXYaZYeajacket $
dZaaaZaZjam
VWYYoXeYjar
YYYagZdYjar $
ZYZYjZYajar .
YYZaaZhZjars
YcZbZZeYjess
jZYZZZYZjio
YXiaaYYajlpt
VWWaZenWjob
YZZaZYhZjob $
ZaaaaYfYjob .
YZaaaafYjob paid
fZZaaZaYjuly
aYZaaYdcjune
hfYaZdUVjust
fYaZcZaXk
fVebZXaZk #
bXXbaZfak $
iWabZYYak .
gXaaaaWak ly
YlZaaZWZkara*
YkZaaZWZkaraoke
YhZaaaXakaraoke $
bXdaZcZZke
aYeaZXcake $
YYabaYfZkeep
bVfaYcbYkem
YaZabZfZkem #
XZYbaYhakem be
hXZaaZYakem danh
ZWfYZfbYkeo
YeZaaYeYkept
bbYZaZeZket
cYZZZebYkey
icWXZbZYkg
lZXabXXakg $
TcXaaWkdkhac*
TdXaaVjdkhach
cYaaaZcZkhach #
XXZbbZjYkhach $
ZYaaaYhYkhach ck
XXabbYhZkhach di
YZaaaYgZkhach lay
XiaaaaYXkhach san
YYabbYhXkhach tay
ZZaaaaeYkhach tip
WYabbZlVkhach tra
YXYbaYiakhai
XXZbaXiakhai truong
hWXbaVgYkham
gYabaYYakham mat
faYaaZXakham nhi
gYZbbZXakham thai
eeYaaXYZkhan
edYaaYbYkhan*
ddYaZYcYkhanh
WYeaaZfZkhao
WZZaaagZkhao sat
eXXaZYbekhau
naXZZXYXkho
dYZaaZcZkho #
oXZaaZTYkho $
WUoZYeYXkhoa
ZZgbaZXakhoa #
cYYaafXakhoa $
ZZhaaZXakhoa @school and books
ccYZaZaakhoa*
gXcZZXbYkhoai
hZZaaZXakhoai lang
ZdXZbabakhoan
aWYYXdfdkhoan $
iZYZaZYZkhoe
aZYaaXgYkhoi
WaYbaZhZkhoi @refunds and paybacks
WaZbaYhZkhoi thoi
ebVXYcadkhon*
eaVXYcadkhong
fYaaaZXZkhong $
YcYZYeeXkhong phai
hZYaaYXakhop
XWjZZcaYkhoá
bbZXaaZckhoản
faZZaZZakhoẻ
bZYZZhXakhuy*
ZZYZZhYakhuyen
YZYaZiYakhuyen hoc
ZaYaZfZakhuyến
VcXaaXhckhách
eYZaaXeYkhám
iYZaaZWZkhô
fWXZZcZckhông
fXaaaZYakhăn
YZcaaZcZkhảo
ZaZaaZcakhỏi
eZaaaZYakhớp
WWiYYYYiki
XYgZaZdYki #
YfYaaZbZkich
YaYbZebZkid
aeaWdbaVkids
YbZbaeZZkids #
XcYbZXgakids $
WYXVmXagkiem
YaZXfaXekiem #
ZaZWiYZbkiem $
ZaaZfZZZkiem dai
WXeaaebYkien
YXZaaZhZkieu
hYZaaZXZkilo
WgXZZebYkim
aWXZaegXkinh
aXZbZYjYkitc*
aXZbaYiYkitchen
aeZZadXZkitt*
ceZaaYXakitty
ZZZaaaeakiều
YaZXhYYdkiệm
YZZaaZeakiện
gdWZaeVXkm
hXZaaZYZkm .
jYZaaYYZknee
efYYXcZWko
YYaaaZgYkoi
bYZZZYiYkowa*
igYZZYWXktx
hYZaaZYYktx $
ddbaXZYZky
YXeWZYdeky #
kVWYZdbYky $
XaZfaaYcky han
iZZbaZXYky tuc
YZZaaafZky yeu
aZaaaZcakéo
ZZgaaZZZkì
bYZabZeZkính
ecWZZdaXký
bZZaabbakế
ZeZaaaYakịch
bYccZYZbkỳ
XeZaaZbZkỷ
YedZZXbZkỹ
iXYaaZaZl
hYYabZWal #
fZZaaZYZl $
ZZcWVbdela
bVVZYegdla $
eXdaacWYla @giving money
ZXZbZXbhla @wages and income
YZaaYfcZlabo*
deZaaYXalac
YcaaaZdZlach
YcaaaZcalach @household things
XcaaaZdZlach tray
aeeaZWZYlad
bdebaXXYlad $
XWZaZckXlady
ZaaaacZZlady @giving money
YRfaVSdplai
aWcfZWfWlai #
WVcYZWdklai $
aaaZXbYflai duoc
ZZZZZZXilai gui
iZZbbZWYlai mai
gZYYaZUglai ngan
ZaZZXbYglai so
ZaZbYaXglai tiet
ZaZXaaZglai trai
bZiZaYYXlai xe
aWbXbejTlam
cVYZZefYlam $
gYaaaYYalam @meals and snacks
VZXbbZmWlam them
chdWWUgUlan
bWcaaYeYlan #
jWfZZYXYlan $
iWYZZXfWland*
XYaaaahYlanded
hYYaZYcYlandlord
WcXZZdcdlane
gWXZahYYlang
fYZabYYalang $
aVXbbYmXlanh
cXZaaacZlanh #
dXYaaZfXlanh $
YZZbbZeZlanh cho
VaZaaYiZlanh luong
YYZbbZfZlanh tien
eYYabZeXlao
dYYaZYfZlap
XZZbaYgalap may
lWcYXXaZlapt*
kWbZXXbZlaptop
hYXZaZcalaptop $
kYXbYYXblaptop cho
YhYaaZZZlase*
ZiYaZZYZlaser
YiYaZZYZlaser tag
ebXZYXadlast
ZfaaaaXZlat
ZfZaaaYZlat #
fWYaZXcelate
gdWYYVaelau
jXZaaYXZlau $
fbXYYYYelaun*
hYaaaZaYlaundromat
YXZbaZiZlawn
bTcYYUldlay
ZYYabYiZlay #
YWVZZXlelay $
YZZaaYgalay cong
dYZaaZcZlb
XbfXXgbVle
YZYZafeYle #
YWiaaZbYle phi
ZgYaZYbZleag*
ZgYaZYbYleague
XXgaaYcZlear*
WcZaZYbfleas*
XYZaaZcglease
XWYaYhfYleav*
YYZaZZiZleaves
ZXZbZiXaleaving
ZYabaeYaleaving do
gZaaZZYZlecc*
gZaaZZYZleccy
gWYaZWiXleft
YZabZYgaleft $
YYabaYiYleft me
hYZaaYXalegg*
hYZaaYXaleggings
cXZaaYgYlemo*
bVdYZdgVlen
YeYaaZcaleng*
peTbRUgWlength 0
gcbXXZcXlength 1
bbbXYadalength 2
XbaXadcblength 3
YaXZYcbelength 4
iZYaaYYZlent
hZYaaYYZlent tom
fYaaaZYaleo
eZaaaaZaleo $
WUjaZWiYless*
XVgaZXiZlesson
YYeaaYdalesson $
XWiaZYdZlessons
ZacaaZcZlessons $
XXlaaZYZleve*
XXlaaZYZlevel
XXlaaZYYlevel #
XWZaahcZli
XXZaahbZli xi
bYXbaYhYlibr*
bXYbaYgYlibrary
aagYZaZZlice*
ZagYZaZZlicence
ZagZZaZZlicence $
XdZZaZgWlich
ZeZaaaZZlich da
jYZaaZXYlidl
iZZaaZXYlidl $
deXYZXdYlien
gYZaaZYalien $
WfZZaYdZlien quan
eYWaaXgYlieu
bcZaZYbZlife
WWeXegbWlife*
YYgZZYeYlifeguard
beZaYYbalift
gcXYYfWXligh*
jYZZaYXZlight
hZZZaZYZlight @bills phone and internet
fZZZaZZZlight bill
eZaaaZYalike
eXYaZYfYlind*
gXZaadYYlinh
fWWZZfdXlit
eWXZZfdXlit $
eXYaaYeZlitr*
eXYZaYeZlitres
dYYaaYdZlitres $
WUfYXhcblitt*
YWWaYheclittle
YYZZaWkZlive
YZZaaZiYlive*
XYZaaZiZlivery
aaZaaZdZliên
dZXaaYdZliệu
bbWZYfdXlo
cWWYYdjYload
iXZaaZXZloaf
kXXaaWaZloc
kYYaaYWaloc $
VdZaZYZglock
XcZaZYgZlock*
XZaaaYWklodg*
YZaabYXhlodger
YZZaaZiXlogo
XXWZZXgiloi
YYYaaZjZloi $
caXaaYgYlol
daYaaYcalol .
fdaYhVXWlon
ccXaZYbZlon #
edbaZXWZlon $
fbUXeXYelong
fdZaZZXZlong #
eZaaacWalong $
cZZaaZdZlong xuyen
fXabaXcZlook*
ZUmaYUhWlop
VYfaaYgYlop #
YZdaZZcalop @hobbies and garden
XYfaZYeZlop ve
WmYaXbYYlost
YhZbaYYalost $
YjZaYZYZlost .
afYaZXbYlot
WiXZYdcXlott*
XhYZZYdYlottery
ZXaaZZhZlottery .
dYZZaYeYlove*
XgYaZeXalu
dWWZaXjYlua
YZZaaafZlua #
YZgbbYXaluan
cWXZZahZluc
dXYaaZdZluc #
kTYZZWhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXaalunch .
gYZabaWalunch on
hYaaaZWalunch was
fZZaaZXalunch with
dYYaZYfZlunches
hYXaaZbXlung
dZYaaabZlung $
ZiXaZXdXluon
cfZaaZXaluon $
dZWZaalSluon*
dYWZaalSluong
WdYYZdjTluong $
WZZbaagZluong bao
YZaaaafYluong cty
YZaaaYgYluong cung
jaaZaYWYluong giup
nYZZZZTYluong kho
jaaaaaUYluong nhan
WZZaaaiYluong t
TaZZaYoWluong thang
WZZaaZhYluong thu
XZZaaagYluong thuc
WZaaaZhYluong tuan
XZaaaahYluong ve
fdZaaYXZluot
dYZaZfXZlut
cYZaafXalut $
YZkaaZWZluye*
YZjaZZXZluyen
ZZgaaZYZluyện
ZadaaZYaluận
dbhYYUdWly
WdfaaYXaly #
cdeYYWcXly $
jWZaaaValy @drinks
jWZaaaValy ca
YaebaYaZly hoa
YYaaaagZlyft
aVbZYcaelà
cVbZcafWlàm
cZZaaZbZlá
YZfaZZeXlái
YXbZacdZlâm
dYXcXZVjlãi
XZZaaZiYlãnh
dZaaaaZalèo
cdZaaZXalê
bYcZaYeYlên
ZYZaacdZlì
aYYaadcZlít
caaaaZZalòng
dZaaaZcalô
YcZaaZeZlông
ZYZabZfZlúa
cYZaaadZlúc
bccZZWcYlý
cZZaaabYlưng
fYZaaZYalươn
caXZZaiUlương
ccaaaZYalượt
Ybaaaacalạch
cXeaZYcYlại
aZaaaacalạng
cXZaaZcalạnh
ZdaaaaYZlạt
aWbZYWhclấy
ebdaZZWZlần
bYZaaYZelầu
ZeZaaaZalẩu
dZZaaZdZlắp
YgYaZZaZlặn
XZYaagdZlễ
ZYfaaZYalệ
YcaaaZdYlịch
dZaaaZZalọc
fZZaaYYalốc
XebbaZYalớn
VYhaZXgZlớp
YaaaaaZelời
dYZZdZaZlợn
Zaaaaacalụa
jWcYYYdXm
iXbZZYaYm #
eddYXdWWma
eXZbZfWama $
bXfaaYaZmac
kYYZaZYamacb*
jYYZaZYamacbook
iYYZaZYamacbook $
fZYaaaYamacbook m
eYXYYXdemach*
daYZZXgXmachine
XcZaaZgYmachine $
YXZbaYiZmade
XYZaaZiZmade $
ecXZZdaWmai
fYZbaeWXmai nha
YYYaaZhZmake*
YYZaaYhZmakeup
decXXbaWmam
dbYaZdXZmam $
XYYZYjbamama
YZZaZhYamama $
eYZZZeYZmama*
ebWZYddWman
gWYZfYaXmang
aYZaaZdamang*
aYZaaZdamango
XbXZYeeZmara*
XbXZZeeZmarathon
ZXYaZedZmarathon $
cYYZZYfbmarc*
cYXZZYfbmarch
gYZabaWamarch #
YZZaaahXmarch $
dXYaZYhXmark*
dYZaZYfYmarket
ZZXaaagZmarking
eXZaZYdZmart
dYZaZYeZmart $
YZibbYXYmast*
bgVXXZVkmat
hdXZYcUbmat $
XZZbaaXgmat bang
ZdWZYYcematc*
ZdWaYYcematch
YcYaaZeZmatch fee
YeaaaYbZmate
XXkaZXbZmath*
XXkaZXbZmaths
YhZaaYYZmati*
YhZaaYYZmatinee
dXYZZXiZmatt*
ZZZaaZYgmatu*
ZZZaaZYgmatured
bWlZZYbXmau
eYhZZYXZmau $
ZdbWbeeSmay
bXZbaYgXmay #
XfWZehWXmay $
XZZaaYgamay ao
hbYbYYXamay bay
XdXbafXamay dua
WeiZZXYZmay tinh
YYZeaYYfmbb
YZZdaZYembb $
YYZaaYiZmc
ZcWWTghdme
ZYYVUgffme $
dbaYWacZme .
XXZaaWoYme @giving money
bZaaaYeYme @refunds and paybacks
ZZabaXfZme a
bZaaaZeYme back
VYZbYVqZme cho
YZaaZXjYme chuyen
fgYbaWVame con
ZZabaXgYme for
deYZZdVZmeal
gYZaaZYameal deal
hWXYYfbXmedi*
fXYaZfXZmedicine
iXYbaYYZmeij*
iXYbZYYameiji
gXYaYcaZmen
XcXZYdfYmeo
YXZaaagZmerc*
YXZaaagZmerch
eYZZeZYZmerr*
eZZaaZZamerries
dZZaaZZamerries size
gXabaZZZmet
eZaaaZYamete*
fYaaaZYameter
dZaaaaYameter $
mWYaaZXZmetr*
kWZaaZXZmetro
jSUYYeddmi
hWWYZVdgmi $
fZaaaYXami goi
iYYaaaWami ly
hYZaaYYami quang
bYXaZgbZmi tom
cZZaZZdZmidn*
cZZaZZdZmidnight
gcYaaYWZmien
hWYaaZcZmien*
gWYaaZdZmieng
hXZabZXamieng $
eZZaaZYamieng dan
bXYaaZhYmile*
cYZaaZcZmiles
YZYaaZhYmilestone
YZYaaZhYmilestone #
gWXaaYgYmilk
kYYaaZWZmilk $
cXaaaZdZmin
hYZaaaYZminc*
gYZaaaYZmince
gYZaaaYZmince $
gdYZZgUXmine
iYaaaZXZmine @asking
dbTYYgeVminh
beXYYdaXminh $
dYaaadWZminh @giving money
hXaaaZWaminh @meals and snacks
hXaaaZVaminh an
XbYZZYhamini
XbYaaZgZminu*
YZZabZhYmiss
XeZaZcbZmiss*
eYZaaZbZmiếng
cTdgWccWmo
YZYfZXgZmo $
dYYZaYeamo @groceries
bYYaaYeamo rau
fZYaaZYamo ruot
cYYaaZYgmobi*
bYYaaZYgmobile
ZWeZZecYmoc
YYkZaZYZmodu*
YYkZaZYZmodule
YdcZVZdcmoi
ZegZYXaXmoi $
YZVaaZfdmoi @giving money
dXXbbZdamoi @groceries
YZZbaZgZmoi @receiving money
YacdaZbZmoi @times and dates
XYYaaZedmoi dong
feXZZWfUmoi dua
eYYaaZaZmoi dung
ZXYbbedYmoi nguoi
WhYeYYWdmoi thang
bVWYddjVmom
XYZbZjXamom $
YYaaaYgYmom .
YZabaXiYmom gave
ZaZaYXjZmom sent
cXYbZhXZmoms
cXfZYXdXmon
YZgbbZXZmon $
aRZWbedfmone*
aRZWbedgmoney
YXXaYXgimoney $
XXfaZfaXmoney for
eXabbZbZmong
bYecTdYbmont*
cZdcTdYZmonth
eXcZaXeWmonth $
aZcdVeVcmonth .
YYccXcabmonthly
WbeeYXeWmonthly $
eVdYYbabmonths
cXeZaYXemonths $
eZZaYfXZmore
bWZaaYiYmorn*
dXZaaYgYmorning
YYZaZZhZmorning $
iYZaZZYYmort*
iYZaZZYYmortgage
jYZaZZXYmortgage $
ZZZZZfZamosq*
ZZZZZfZamosque
bbbYWbgVmot
dZaaaaZamot @household things
dZZaaaaZmot @times and dates
ZYYbagZamoth*
YZZaafZamother
ZaaWecdWmove
XiZaaYYamovi*
YgZaaYYamovie
YfZaaaYamovie tickets
dYZaaZcZmowe*
ZYZaaaeamowed
VVYZYbifmr
YWXZZXrXmrs
YYYaaYkYmu
dZcgeZVSmua
adVlYXYYmua #
XYZZaZjZmua ao
YdfZaYWamua cap
eYXfaZYZmua chung
ZaZgZaZYmua co
hYZaaZXamua con
lZYYZYZamua dat
lZXXaXXbmua iphone
XYdZaYhZmua lai
hYZaaYXamua o
jZXZaYYamua sua
iZYZaYYbmua thuoc
dZYfZYYZmua trai
WYYaiWfZmua xe
ZfeeZcVTmuc
iYZabYXamuc $
XWdaYjYZmuc @giving money
ZYZfdYZZmuc @savings and investments
XXcaYjYZmuc cho
XhaaaYXamuc huong
iXaZaYZZmuc thiet
YXZbafaamug
lYXaaYZYmui
kYYaaZXZmui #
eZZaaYbZmui $
YWYZYigYmum
XWYaYidZmum $
ZaaaaZdZmum paid
ZYYbZgYamums
WVWaYmeZmung
YYZaZkWamung cuoi
XXYaaYkZmung tuoi
fXZaaZbZmuoi
fZZaaZYamuoi $
gWVZZUegmuon
lYYbbWYXmuon $
hYYaaYaZmuon*
hYYaaYZZmuong
eaZaaZYamuong $
XgeaZYXZmuse*
XgeaZYXZmuseum
YfYaaaZZmuseum $
caaaaaZamuối
dYZaaaZamuống
aZaYbdZbmy
eYaaaZbZmy $
XXZaZZdgmy @car fuel and parts
hYZbaYXamy @electronics
ZaeYWkXVmy @family
dXZaYcdYmy @friends and flatmates
XYYZZdecmy @people and firms that pay
jXZaaZaXmy @rent and housing
ZaYdcYeWmy @savings and investments
XYaYZeZfmy @school and books
ceZbaZWZmy @times and dates
XZZagZeXmy @wages and income
YeZaZXcZmy @weather and sport results
eZZaZacXmy account
YYaaaZfZmy bike
cdYaaZaYmy bit
YZXaahZamy brother
YYZbZYiZmy cut
eXdaZaXZmy daughter
ZYaZaZdcmy old
bdcXebYVmy own
gfXZZYXYmy part
XZaaaZhYmy paycheck
hYZbaZXamy phone
jYZaaZZYmy room
acZXYagYmy share
ZZZaZgZamy sister
YXfbaXcZmy son
bbfdXYYYmyse*
bbfcYYYYmyself
eYdaaYZamà
ZZfaaZaYmàu
cYZaaeXamá
gZabaZXYmái
dZcZcWeVmáy
YcZaZbeYmèo
hVXZZdYdmì
ccYZZbdXmình
bdYYZcbZmùa
fYZaaZaZmũi
YZZaaaeZmưa
YaYZaZcemướn
jYZbbYXYmượn
hYZaaaXYmạng
feYZZcVXmất
YdXaZdaZmấy
Yabaaacamẫu
eeYaaYWZmắm
hYaaaYYZmắt
WdZaaYYhmặt
ZbWZWggWmẹ
dZaaaZZamệ
XZZaabfamổ
ceWZZXcbmỗi
dabZYXdYmột
eYYZaYbamớ
ZVdZYdbdmới
eZZaaaYamỡ
aedaacVXmục
XWYaZhdZmừng
bYZaaZdamực
bYYdaZeYmỹ
gfeXVbYUn
WefaZYaYn #
dYZaaZbZn @refunds and paybacks
gcYaZYXan a
dYZaaZbZn back
adeYeaVWna
YdeYdcVXna $
YeaaaaYanach*
YfaaaaYanachos
XiYaaYaZnail
YYaaaZeanail*
YYaaaZeanails
eZbZVbbcnam
eZYaaacYnam #
eWWYYebdnam $
gZYcZZYZnam .
eYXaaWiXnam @loans and debts
UZZbaYjZnam tra
kZYaaYXYnam vay
dYYaagWanam vien
dTgZYcdVnang
hUfaaYYYnang $
dZaaaaZananh
cZaaaaZananh $
iaZaaYXZnann*
iaZaaYXZnanny
jaZaaZVZnanny salary
ilUeXUVXnap
nXXYaZXZnap #
jZXgYXWZnap $
XiZZaaYanap game
YfZZaaYanap lien
fYaaaaYanap them
hXZaaYaanapp*
hYZaaYYanappies
fYZaaZZanappies $
ZXXYafiWnau
aaaaaXfZnau @gifts and occasions
aWaYbYhbnay
cYXbaYiXnay #
bSfWdWianay $
deWZeXZYnay .
ZZaaaadZnay chay
XXYabZianay chia
YZaaaadanay dc
YZZbaahXnay duoc
gXaaaaWanay minh
ZYdaaZcand
YZZaaZgYne
YZaaaZgYne .
naXZYXXYnece*
mbXZYXWZnecessities
kYYZZZYZnecessities .
cXgaZYbYneed*
WUXaYdfgneig*
ZYZaZXfeneighbour
XXYaZafeneighbours
aYaaaZdaneighbours #
mXXZaYZYnem
jYXZZZaYnem #
hXaaaZXanep
idWZZYcWnet
YdZaaacZnet $
dXZaaZeYnet .
YlYZaZXYnetf*
YkYaaZXYnetflix
YgZaaaYZnetflix $
jYTVfeXZnew
hYZbaYXanew @clothes and shoes
WXZbaedanew @electronics
eZZaaZYanew @medicine and doctors
dYaagYXYnew @rent and housing
bZZaaZdZnewa*
bZZaaZcZnewark
XVYaedfXnext
YWZbadfZnext door
bgXaaXbXng
ZYjbbYYYnga
ghXZZYWYngam
cVZebWYfngan
XacaaZeZngan $
cYXfcYShngan hang
bZaYXbdbngay
bacYYVcdngay $
UdkYYeWXnghe
ZXYeYfbYnghe*
XYZeZYgZnghen
XYZeZYgZnghen .
ZZaaagXZngheo
WXYaaffYnghi
bZadYbcWnghi*
bZYZaZeZnghiem
cbbdZWbXnghiep
bcddZXXYnghiep $
aaaaaacanghiệm
cYYdaZbZnghiệp
ZadaaZaanghề
fXYaZfYYngo
aUeYWfaengoa*
aUeYXeadngoai
YYZaaddangoai $
fZaaaYZangon
eXZaaXcangot
aYYaaZddngoài
bYdaZbYZngoại
edXYZfXXngu
dYYaZYeZngua
hZZaaYWZngua dai
WeZXYabfnguo*
WeYXYcbfnguoi
YfYbbZaYnguoi #
bcUYZbdcnguoi $
afWYZbWenguoi .
ZZaaagXZnguoi ngheo
WZYbbXbhnguoi ta
fWWgXbcXnguy*
gXXhYWdXnguyen
bZZaaZdZnguyên
cbaZYbbangày
bYZcaYZdngân
XeYZZacbngười
eYaabZYangọt
dYZaadXZngủ
aZZaaZdangừa
fXUYbZdcnha
ZYZaaYhYnha #
jUZYdaTenha $
jZVccbbSnha .
YZabaYfanha bac
WZaaaZhYnha chi
cZZbaWgXnha cho
WVYaaejYnha co
VdaaaXgYnha hang
WYZbagdXnha moi
jYXaZZXbnha thang
eYaaaYdYnha tro
VheZZXbXnhac
eUYXabfdnhan
TZYZaZhfnhan $
lZZaZWWZnhan cuoi
YZZaaaadnhan du
nYaaaYWUnhan hang
VaZaaajXnhan luong
VZZbaZbgnhan tien
jZaaaZUYnhan vien
fVXWebadnhap
kZYbaaWVnhap $
UegYYeeTnhat
XhXaaWgXnhat $
YYXaaZlXnhat duoc
ZZdaaaYanhat n
YlYaaXZYnhau
eeYaaYWanhay
bffXWaZXnhe
dhdYYXWYnhe .
dXXZZddYnhi
cZYaaZdZnhi $
cXYaZfaYnhie*
aYbYYgdVnho
fYZaabWanho $
fYaaaZYanho mat
fZZaaZYZnho rang
eVaYfWfXnhom
YZYaaZiXnhua*
YZYaaZiXnhuan
YZYaaZiXnhuan but
ZZYaaZgZnhuận
eYVYcYecnhà
cZZZbdYYnhân
aaaaaacYnhãn
bdcYYaZYnhé
dXYZdYeYnhóm
XedaaYbYnhạc
ccZaaZYanhảy
cdZaaZZZnhất
hZaaaXYanhẫn
aYXZYXgenhận
eXXYdabcnhập
WbeZZbcXnhật
ZfZaaYZZnhậu
YZZaaagYnhặt
bacaZdVZnhỏ
ZZZbbYfZnhờ
dXdZYXfXni
ZZZaaYhZni $
UjUYXWfinigh*
UkWZYWdenight
WgYaZYYfnight $
YaaaaZfYnight .
YYZabafZnight shift
XcWYYYegnights
WcXZZYchnights $
bdZZZZabnights .
fdYbZYXanit
ecTYXcfZno
YcXYYcecno #
eWXaZdgXno $
YXZbbZgano dua
kZZaaZWXno nam
XafYXdfWnoi
aeXaZdZZnoi $
eWfZZWcYnon
cYYaaZfYnong
YaaaaZeZnong $
gXZaaaYanood*
gXZaaaYanoodles
YZaaZZhZnoon
hWcfXbTZnop
ZYdZaYYgnop $
nZYabXXWnop tien
ZfYZaYXenort*
eZeXXbcXnot
cXXaaXjYnot $
dWdaZdYZnot play
fXYZYbeXnote
XeZaabbYnoth*
YeZaabbYnothing
YdZaacZZnothing .
bgbYYXWdnove*
ibYZdXZWnow
YZZaaafZnow $
eYZZeYZZnow .
eZaaaaZYnow was
XYYaYgcZnu
fdbYYVeWnua
hYZaaZXanua @health and units
ZYYbaZhYnua @times and dates
kYZabYWanua can
iYZaaYXanua ky
ZZYbaZgYnua thang
beYZZdXZnumb*
bfYZZdXZnumber
ceYZZcYZnumber #
idaYZUcWnuoc
cgdaZZVWnuoc $
eYaaaZaYnuoc .
fYaaaaYanuoc leo
kWZabYWbnuoc mam
dXZaaYcanuoc ngot
XYYZeebYnuoi
ceYZZXaZnuon*
ceYZZYZZnuong
bfZaaZXanuong $
WXYaZedcnurs*
bYcacVcZnày
XeZbaYbanó
baaaaZcYnóng
ZccaYWadnăm
haXZZXdYnước
adZaaZaanướng
ggXcYWYYnạp
aYZZaebYnấu
dYbaadWZnằm
fWZaaaZanẵng
dZaaaZYanếp
gZZaaaXZnệm
aYYaaYhYnốt
bXeaZbYZnội
fXbeYaWZnộp
eYYbaYeXnợ
cXbZaXfZnửa
YZZaZdcanữ
beaaaZYZnữa
geZXXcbUo
bdYaaYdXo #
bZZaaYeZo @meals and snacks
cgYZbYWao @places
bYZaaZdao @shops and brands
bZZaaYdZo banh
hYZaaYXao cho
dgYaZXZYoc
bgYaaXZZoc $
fYYZYXZgocto*
fXYZYXagoctober
dYZaaZXdoctober $
bcZcaZZYof
eefXYWbVof #
dfZaaZWZof @alcohol and going out
eiYZYaVYof @family
gWYdZYbZof @groceries
gXYaaZcYof @times and dates
WXYZZfbfof @wishing and planning
ZZZZgZaZof my
cYaeaaYZof that
ccXZYahVof the
WXYZZfbeof them
eiYZYaVYof us
aeXZXcfWoff
YcZaZZdZoff $
YaZaZZgZoff the
YYZaaiYZoffe*
YYZaaiYZoffering
gVYZZcgWoffi*
fVYZZcfWoffice
fXYZadaYoffice $
hYaaaYXZoffice chair
nXZaaXVYoil
fZaaaZYZoil #
jXZbaZXZoil $
cZXYXVlaold
YZbbaYfYold @friends and flatmates
hYaaaZWaold ones
fYZaZcYZoliv*
eWXaZiYYom
bbfVTZgcon
ibXaZXcXon #
YXgaaZZaon @buying
YYjaaZYZon @school and books
abcYXecWon @times and dates
WcXaaYiYon a
YXgaaZZaon books
bZYaaZfYon call
gYZabaWaon march
bfcZYXVeon my
YdYaZfYZon sunday
baZYWZeeon the
XdZaaYfYon top
afXaZaYconce
cdSbcZdXone
cXZfYYdZone $
YbZaZXceone .
ccYaeXaXone @times and dates
afaaaaWaone at
YcZaeYaZone day
hXZaZdWZones
fYZaaZaaones .
XXeVfdeUong
dYYaagWaong $
YZjaaYWaong @groceries
fYZbZdWaong ba
YYjZaYXaong nghe
hXYaZZbZonio*
gXYaZZcYonions
cYZaaadZonions $
XWjZZXgXonli*
XWjZZXfXonline
ZZjaaYWaonline $
ZdXZYWjYonly
ZYYaZYjZonly $
ebYYZXfYop
YfXaZYgYopen
YfYZZcbYoper*
YfZaaaYZopera
XWYaaffZorde*
YXZaafdYorder
YYeaZYeZorga*
bXXaZZYiot
cYZaaZYeot $
fYYYYeWeothe*
fYYZYeVdother
gWXZdcaXour
WbSVfbbjout
XZWXgWajout $
aeaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
cUYZZfadout of
aeaaaaWaout show
XeZaZXfYout the
YcYafZaYout to
YYZaZbgZouts*
YYZaZbgZoutside
ZYaaZbdaoutside the
YYYaZYeeover
cYZaaZZdover the
YWYaaZkYover*
YYYaaahZovertime
YYZaaafaovertime $
dcbXdbXVown
dYZaaZcZoyst*
eZaaaaYaoyster
YcYZaYWip
fcYaaZYZpack
fcYaaZYZpack $
gaXZZXgXpack*
iZZabaXYpackage
iZZabaXYpackage $
cbZaaZaZpacks
YXdaaZdZpage*
XXeaaZdZpages
XXeaaZdZpages $
caZWWWfgpaid
bWYYaWfhpaid $
WXgZZeeVpaid .
VfZbaYgWpaid for
YZYaaYgcpaid her
eYabaZaZpaid it
WYZZaWkcpaid me
ZZZZZZbfpaid out
hZaaaZYWpaid rent
cXYaZbeapaid the
hZZbbZXYpaid tom
XZZabZcdpaid up
XhWZZccYpain*
YdYaaYfZpainting
iXYZZYeYpair
dbZaaZYapair*
dbZaaZYapairs
gZZaaYXapana*
gZZaaYXapanadol
fXZaaZbapane*
hdYaaYWZpant*
iXZabYXapants
dWYaZYhZpape*
dXYaZYgZpaper
YXZaZZhZpaper @weather and sport results
YXZaaZiZpaper round
gYZaaZYapara*
gYZaaZYaparacetamol
gYZaaZYaparacetamol $
XdZaaeYZpare*
YZabafYZparents
XdZaaXgYpark
beXaYYWfpark*
beXaYYVgparking
aeZbaZYZparking $
eedYXWcWpart
dfeZYXWYpart $
XYZbaZiYpart time
YdWYeebXpart*
cZZaaZdZparts
XeYZXfdYparty
YeabYZcaparty $
glWYZXVYpass
giXZZYUZpass $
aVYaYeecpass*
XYZbafaapassed
ZZaaaZeZpate*
WeWZZfdXpatr*
YXdZaYYhpatt*
YXdaaYWhpattern
aUbXfUjapay
XZfaaZdXpay #
WXXaaYqVpay $
YaZbZZhYpay day
YZaaaafYpay for
ZZaaaaeYpay from
XYYaaZmWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
fYcaaYaWpaym*
fYdaaYaWpayment
eadaaZWYpayment $
WXYaaZcgpayo*
XXZaaadfpayout
XXZaaaedpayout $
bYZaaXgYpays
dcZaaZWapeas
ZZZlXZYXpens*
ZZZmXZYXpension
XdXZYbhYpeop*
YdXZZagYpeople
ZeXZZYeZpeople $
YZaaacdZpeople .
YYYaZYlZper
XYYZaZkZper @health and units
XYYaaZkZper diem
beZZZZcXpers*
mWYaZXaYpetr*
nXZaZYWYpetrol
kYZaZZWYpetrol $
fZZbaYYapetrol for
lXZaaXXZpha
YbWYXdddphai
eXZbaXdZphai $
bebcWeZTphan
dYdfYYWZphan $
eXabbXbaphan em
cfYZZWcYphan minh
cYYaafXZphan t
ZXfbbZaZphap
cXeZZXcYphar*
eYYaaZdZpharmacy
gZZaaZXZpharmacy $
aXXaahcYphat
YYYaaafaphat to
iaWXYWbdphe
gXaaaaWaphe #
lUabbZVaphe $
XYYaaefYphep
dcmXXScUphi
YcjZZWZYphi $
YZfbaYZaphi cho
fZcZaZXZphi chung
mZYYZYWZphi gui
YZaaaaeZphi lop
XafbbbYZphi thang
YhdaaYWZphi thi
cWWhXXagphie*
hYYaaZbXphien
XXWhYYagphieu
ZZYfYZYephieu $
ffXZaXZYphim
deYZZYaZphim $
eZaaaaaYphiên
YZYdZZadphiếu
jbXaZVaYpho
hVaaaZaapho $
gYZaaaYapho bo
gYaaaaWapho ga
dXYbaYdZphoi
fZSXXdYiphon*
mWYaaXYZphone
fYZaaZZaphone $
eYaZaaYaphone top
daSXXdYjphong
fcXYZWTkphong #
cfXZZVYfphong $
fWZbaYcYphong gym
fYZaaaWcphong t
bYabaYhVphong tro
VffYXWYgphot*
ZYgaZYcYphoto
ZYZbaZZhphotos
baYYXggTphu
fZZaaZYaphu $
WXYbaYnXphu cap
XaYaafdYphu huynh
VYibaXeXphuc
bXXaZhZZphun*
bXYaZhZZphung
YeeZZdXWphuo*
bXfaacZXphuong
hYZaaYYZphys*
gZZaaZXZphysio
fZabaZYaphysio for
ZYcaaabapháp
aYYaaebZphát
faZZZYaZphê
bcgZZVdWphí
dZWZZWbhphòng
bdaaaZYZphú
aXZaZcbcphải
aeYXYecXphần
gWZbaYaaphở
bXZZYefXphụ
WZfbaZcYphục
XWgaZYgYpian*
XWhaZYgYpiano
ZYgaZYbapiano lesson
afXZZXfYpick*
bXZZaZgZpicked
bYaZaZeZpicked up
XcXaZYjYpiec*
YYZbZYjZpiece
XdYaaYeapieces
gZZaaaYZpier*
gYZaaaYZpierogi
ccYaaYcYpill*
dZZaaaZapills
dZZaaaZapills #
eYXaaYdZpin
YgZbbYYZpint
XiYaaZWapint*
XiYaaZXapints
YhYaaZXapints $
XeYaZYdZpitc*
XeYaZZdZpitch
ZdYaaXeZpizz*
adYaaYdZpizza
gbYaYWdYplac*
gcYaYWbYplace
fXZaZYeZplace $
dYYfYZcYplan
dWXYYffXplan*
hXZaaYaZplas*
hYZaaZYZplasters
dZaaaZZaplasters $
YYZaYkYZplat*
YYZaYkYZplate
XodXXaWWplay
clXZYXXZplay .
XeYZXcfXplay*
ZYZaZYjZplayed
eYYZYcdYplea*
gYYZZdYZplease
fYYZZeYZplease .
ZheYYaaVplus
bXeaZYdYplus $
XYZaZgdYpock*
XYZaZgdYpocket
YZZaaedYpocket money
YjZZaYYZpoke*
YgZaaZYapokemon
ZhZZaZXZpoker
hXYZZYdZpoli*
eYZaZYdZpolicy
gZZaaaYZpolish
gZZaaaYZpolish shop
ZXZbaYhbpony
XXZaaYjZpood*
XXZaaZiZpoodle
XXZaaYjZpoodle $
YaZaZZfZpool
XhaaaYYapopc*
XiZaaYYZpopcorn
YgaaaZYapopcorn $
XZYaZXgeport*
YYZalYXZpot
cfYaaZXZpota*
afZabZXapotatoes
fXZZYYfYpoun*
gYZZZZcYpounds
gYZaaZXapowd*
gYZaaZXapowder
fYZaaZYapowder $
hXZZaYbZpowe*
hXZaaYbZpower
ZZZaaZeZppl
YZgaaZYZprax*
YZgaaZYZpraxis
YZgaaZYZpraxis @school and books
deWeYYaXprem*
deXeYYZXpremium
dZZZaZeZprep*
iUdZYiUXpres*
iYZaaXYZprescription
gYZaaYYaprescription $
XWZbakXapresent
XYZbagXapresent for
eZZaaZZapressure
dZZaaaZapressure pills
adcaZXaZpric*
bdcZZXaYprice
eWfZYXdYprin*
fYXZZYfaprints
gYYZaZZaprints $
YXYaZYmYpriv*
YYYaZZjZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYiZaYcZproj*
XYiZaZcYproject
cXYaZYgZproo*
jZXZZdWYprop*
cbZaZcXaproper
YdZYhZYZps
YdZYhZYZps #
YbYaYYiZpub
cYZaaZfWpubl*
YZZaaZgXpublisher
iXZaZYaYpump
fZZaaaXZpump #
XYZbaZiZpump*
cWabgeWXput
UbUfigSbput $
YYZaYaiaput a
ccYYdaaXput in
dXeYXeYZput the
bWYZZYfdq
bXYZZYfdq #
chYWWjYUqua
bYYabgWaqua #
ZcXaaVjZqua $
XYZabhYbqua @giving money
XXYabjXbqua cho
XYZbZiYbqua cuoi
chYZZaXZqua muc
XcYdWYedquan
bWZaaVeequan #
UfeeZWdWquan $
kYcaZYVZquan*
jYcaaYVZquang
iWZabaWZquang #
eZZaaZZaquang ech
eaXYXWcfquar*
bWZaYYecquarter
eYYZZYbcquarterly
bdYZYYYfquarters
fYYaaZbaquat
ieXaZWYZquay
jVZaaaXaquay $
hXXaZfYYque
fWeZZXbZquen
hZXaaZYaquen mua
XfZaZZcZquid
YgabZYZZquil*
YhabZYZZquilt
XYYZZegYquin*
XegZYYaYquoc
WTUiheYZquy
eXWXZYfequy #
YaZdZZeYquy $
ZZXaZiYaquy @benefits and allowances
ZZXZZiYaquy khuyen
ZZaaafXZquy vi
aThXXeXequye*
bUhYYeUgquyen
dXhZaXYZquyen $
ZZYaagYaquyen gop
YYYaadfYquyet
YaZaaYgYquyet toan
ZaYaadZaquyên
ZaZaaZeZquyết
dXcaZXXequyền
ZZeabZZaquyển
YZaaaeZaquà
bbZaadXZquá
aYZaaYfZquán
eYcaaZYZquên
dYYYZYdcquý
eZaaaZYaquả
eZYaaabYquản
dZaaaZYaquảng
aZZaaZeZquầy
eXaaaaYaquẩy
YYabaYecquận
YdeaZZaZquốc
XYWggeWYquỹ
dVbWhUear
XZZbaYiYr #
gWWWiWbcr $
cjWZZWcWra
eZaaaaXara @shops and brands
iXaabZWara cho
eXYaaZfXrac
fYZaaaXZrac $
XiYZYeXZraff*
XiYZYeXZraffle
eXYaZYfZrain
YWYaiYeZrain*
fVWYZgdYram
bYZaahXYram $
ceZaaZXZrame*
deZaaZXZramen
iXZaaXaZran
pcWZZWWXrang
edXZZWbZrang $
YYYaaZjYrate
YZZaaZgZrate $
kWXaaXdZrau
gXYaZZbarau $
hYYaaYaZrau muong
abdZZXeXre
YYZaaYhZread
cYeaZXcYread*
cXeaZYbYreading
bUiXXVcgrece*
dWWYZYegreceived
WZYaZZfereceived $
YYYaaaiYreceived .
iZZabaWYreceived package
YYkaZYYYrecert
YYkZZYYYrecert $
jYYZZZZZrech*
jYYZZZZZrecharge
YceaZYbYreco*
XYYZZkaZred
ZdeaZYYZref
XXeZaYiXrefe*
YYkaZZYZrefr*
YYkaZZYZrefresher
YYiZZZYZrefresher $
WbYZaYkYrefu*
WbYaaYjYrefund
XXYabaiZrefund $
YZaabYfarefund for
WXgZZYhYregi*
cXYZgYcYregu*
XYZaZZkYremo*
YYZaZZjZremoval
beXZaYdZrene*
mcVYWUQnrent
oWXaYWUhrent $
fXabZYWerent for
UZabaZWmrent from
WaZbaaYgrent received
adWYXVbkrent*
aeWYXWeerental
chZbaYXXrental $
XXabZZYjrented
YYabZZYhrented out
bXabaZWfrents
ddYaZYaZreso*
YZZaZZcerest
WXZaaYkarest*
WYZbaYiarestaurant
cWfZYXeYrevi*
mWYaZYXZrice
hYZaaYYarice for
YfXaZYeZridi*
YfXaZYeZriding
cYYaaYfYrien*
bYYaaYgYrieng
hZZaaYXZrieu
YeZaZXeZring
bZZaaZeZriêng
eZaaaZYZriêu
dYYaaZdZro
XgYYaYfZrobu*
YhZaaZXZrobux
XhZaaZYarobux $
cTbdWZceroi
ZYZaaafaroi #
bWYfYWddroi .
daaaaXdXroi @feelings and greetings
daaaaXcXroi nha
gXabaZYZroll
eZZbaaZZrong
VWXXiheWroof
YZaagbYZroof .
YZZYfhYYroof fund
hhWYWVWgroom
WcZaaYdcroom #
ekYaZXXWroom $
jZZaZZYWroom in
cXZaaYfZroom*
YYZaaZgZrooms
WeVXcdhVroun*
WeVXddgWround
XfYZZXgZround $
ZYZbagYaround for
YhYaaaYZrow
YYYaaZWmroya*
YYYaaZWmroyalties
YYYhfYXYrrsp
eWZZaXfZrua
bVXeYbjWrun
fXYaadZYrun $
YaaaaYeYrun .
cXYZZcfXrung
iXXaaZaZruoc
eYYZaZcZruoi
cYYaaZdZruot
fYYaaZYaruot thua
dZZaaYbZruss*
eYZaaZZZruốc
dYYaaZdYrác
eZaaaaXarán
lYZaaZVZrăng
ZZZaaaearơi
ZYZaadeYrằm
abdZaZYZrẻ
bXbcYZbbrồi
ZZZaabeZrừng
dYZZaYcZrửa
eVXaaYhZs
eXYaZYeZs $
ccYZgXZXsa
deXZZXdYsac
YVlZYcaXsach
eYcaaYYasach $
YYdabYdZsach cu
YZgaaZZasach luyen
ZZeaaYaZsai
fYYZZXlUsala*
fYXZZXlUsalary
gYYZZXgWsalary $
YaZaaafYsalary credited
YaaaaagYsalary march
ibeXZYVYsale
iaeXaYUYsale #
YYZaaZjXsale*
YaZaaahXsalery
YaaaaagXsalery came
YYZaaZhZsales
YZaZaZiXsall*
YZaZaZiXsallary
YZZZaZiXsallary $
XYZZaZlYsalr*
XYZZZZlYsalry
XYZYZZlZsalry $
YZXZZdgZsam
YXZbaYhasams*
YXZbaYhasamsung
clVYYVZcsan
XiZaaaXYsan #
bjYaZZWYsan $
hXaaaZXZsand*
cWXZcbdbsang
iWabaYXZsang #
cWdZZXgYsang $
ZYZaaWhasang .
WYYaaXegsang ban
YZZaaaeZsang duoc
XYZaaZiZsang gio
VcbceeUXsang muc
ZWWZYfedsang nay
ZaaafaZYsang tiet
dXYaahXYsanh
YYZaZgbasant*
YYZaZgbasanta
YgZaaaaXsao
YeaaaabXsao $
gWYaZdZZsap
aYdZYWiXsat
YYZaaafasat #
aYWaaaiZsat $
YZZaaaeasat .
ZXYbaafasat for
WbbZZWjXsatu*
XbbZaWjXsaturday
YeWaZYgZsaturday $
caVXeTcgsau
XfZZaZcZsau $
bYZaaZfYsau @insurance taxes and fees
XZZaaagYsau thue
gXaaaZXasaus*
fXaaaaXasausage
gYZYgZWXsave*
WWXdlXWesavi*
WXXclXWesavings
YYYXiZZdsavings $
jYZaaYWZsay
aXYZZeeYsays
cfeZZXWYscal*
cfYaaYYZscale
XeaaZcYascar*
XeaaZcYascarf
eWfZWafVscho*
eXgZWZfVschool
XXfbaXfZschool $
WZgaadWZschool fees
ceZaaYXZscoo*
gYabbZYZscooter
XfYZYXhYscra*
ZgXZYWgYscre*
XcYaaYfZscreen
iYYaaZWascru*
iYYbaZWascrubs
ZiXZZYbYseas*
ahYaZZXZseason
XhZaaZXaseason pass
bdYaaaZaseason ticket
XgZaaYbZseat*
XfZbaZbZseats
ZeaaaaWaseats for
WhfYXbbWseco*
XgeYXbcWsecond
XgbaYdWZsecond hand
eeYaZXaYsee
YYYaajYasend
YYZaagZasend $
UTaWdjafsent
XXXZXigYsent $
XYZbbiYZsent home
YXYaaefYsep
aXZaaYiZserv*
XYZaaZhZservice
YZaaaagZservice $
YYYaaZjZsess*
YYZaaahZsession
YZZaaafZsessions
UcWYfeeXset
WaYZZgcZset $
YYZaaYlYsett*
YYZaaYkYsettled
aYeZZXfYsg
dXZaafXasham*
eWZaafXashampoo
ddUhUVfashar*
ffYZWYfUshare
deYWXZhWshare $
iZaYZaYXshare phong
YYZhXZWfshares
ZYafaaYashares of
WZZaYdiXshe
XXZbbcfYshe @giving money
YYabbZfZshe @wages and income
ZZaaaYeZshe gave
YYabbZfYshe paid
YYaaaZZgshed
ZeXYWcfbshel*
bYaZZYdcshell
ZYaaafXashelter
baYaZZhXshif*
caYaaZfXshift
YYZaaZgashift $
ZYaaaadashift sunday
ZYZabaeZshift x
YZaaaaeZshifts
bcYZZZeYship
eXXZZceYshir*
cYYaadaZshirt
eYYabZbashirts
egYaaYXYshoe
haXYZcaYshoe*
gaXYZcZYshoes
fbYZZdWZshoes $
YYaabYgashoes i
ZYYaaYhZshoo*
bXUWebeeshop
baWYYdbcshop $
hWdZZWeVshop*
fYYaaYgWshopee
gZaaaYbWshopee $
gYdaZXYZshopping
cZaccWcXshou*
abbdcXZXshould
cbbcbXZXshould be
eYZZZYdashoulder
WfXaaYgYshow
XfYaaZcYshow $
afaaaaWashow but
YXZbaYhashow dam
dWWaZfdYshow*
eXYaZfXashower
XfiYYWaYsi
XiXYZYgYside
YXZZaaiZside @work done for others
ZYaZZZhZside gig
iYYaaaXasieu
gZZaaaYasieu am
YYYZZYlZsign*
YZZZZYjZsigning
kYYaaYXZsim
dZZaaaZasim #
abcXXfdVsinh
cWZbaYeasinh #
WaWaZgdZsinh nhat
YYYnYYYYsip
YYYlZYYZsip $
XhXaZdXZsis
XYeaYiXYsist*
YYfaYgYZsister
XYZaaZhZsitt*
YYZaaZhZsitting
eeWaZYaZsix
idWYYdYWsize
hdWXYeaWsize #
fZZaaZXasize l
dZZaaaYasiêu
XeYYhYYZskat*
WkXaaYaZski
YfZaaaYaski pass
XlYZaXaZskin
YgZaaZYaskin $
ddXZZXdXslee*
YYZaaZhYsleeve
dYfaaYYaslid*
YiZZaYaZslim*
fWXZXfdYslip*
XXZaYffZslipped
ceZZZZZZsmal*
ceZZZZZZsmall
gYZbZZaYsnow
dbVVabYgso
idWYYVXeso #
edWZeWdWso $
cbZaZYcZso thats
YZZZcYYhso tiet
hYYaaYZasock*
hYZaaYYasocks
gYZaaYYasocks $
XiYZYXeZsoft
YiZaaZWasoft play
fXYaZYdZsoft*
TbXaZWpZsold
YXZaaagasold #
YWYaaYjasold $
ZXaaaZfasold a
YXZaaZiZsold my
YYaaaZhasold one
YeaaaZaZsold out
YXabaZhZsold the
XhYZZXeYsom
XbZaZWkYsome
YcWZYebdsome*
ZfZaaZZZsomebody
ZXZaaZcdsomeone
TciZWVjXson
XYYaaYkZson $
ffWZZWVfsong
XXeaZeaZsons
gZYaaZYasot
eZZaaZYasot mua
gXZaaZXasoup
XhZaaYbZspa
dYZaZYYgspac*
YYZaZYfespar*
YXZaZXgespare
cdXaZYcZspec*
bYZaaZeZspee*
dceZYbVYspen*
dcfZYbVXspent
dZfZZcVYspent $
bdYaZYdYspli*
aeYaZYdYsplit
YWYaZicYspon*
YZabaXhYsponsor
YXZbajWasponsored
XhXZZYWhspot*
WhXZZYWispotify
YjZaaZYXspotify $
eabYYYXespri*
YZbaaZYespring
YeYbaYdYsqua*
fYcZaXbYst
fZZZbZYast #
gcZaZYYYstaf*
gcZaZYYYstaff
hYaaZZZYstaff @rent and housing
hYaaZZZYstaff room
dXfZYXfXstag*
dXfZYYdXstage
ZYZaaZgastal*
ZYZaaZgastall
XZYZZfgYstan*
YdYaafXZstanding
UZhXXdadstat*
XbYaafaZstation
YYhaaYZYstats
YXZaZZaistay
aeXaZYdZstea*
XcYaaaeZsteam
YfaaaaXasteam sale
dhWZZbWYstic*
efXaaYXZsticker
XZZaaZkWstip*
YZZaaZkWstipend
YZZaaZiXstipend $
XXYgYYcfstoc*
YYZaaYbgstock
ZZagYZYcstocks
XXZaZYdhstor*
dfWXXWcdstra*
aZXZZXbistre*
ffYZZYXYstri*
YZaYfZdYstuc*
YZaYfYeYstuck
dVbYfVadstud*
XYZZZYdgstudents
iZabaZYWstudio
gZabaaXXstudio $
fcZaaZXZstuf*
fcZaaZXZstuff
ddZXWbgVsu
gYYaaYbZsu #
dYYaaYfYsu $
iXZXXdfTsua
iZYaaXYasua #
hXgYaXWasua $
gZYaaYZasua @giving money
gYXaaYbbsua cho
gZZabWYasua chua
fZaaaaXasua dau
fXYaaYfWsua lai
bYabaXdasua ong
mYZbaYVYsua xe
cXgaZXdXsuat
dYYaZYeZsuat $
ZgYZZYdYsub
YhZaZZaZsub $
YhYZZYcZsubs
YhYZYYcZsubs $
jYYZaZXasuc
iZYZZZYZsuc khoe
cXYaaZgZsuga*
iZYaaYZZsui
aXYaZeeZsuit
YYbaaZeZsumm*
ZYcaaZeZsummer
dXZaaabasun
WcXZXfhXsund*
WbXZYfhXsunday
XbYZaddZsunday $
jWaaaYXasuon
gXaaaZYasuon $
eYZaadZZsuon*
eYZaacaZsuong
eYZaadWasuong $
aXZaZZhZsupp*
dZZaaaYasupply
dZZaaaZasupply $
WcYaaZfZsurv*
aYeaaYdYsuất
cgfYZVZWsv
dgfYZWWWsv $
XgfZZYWZswim*
XgfZZYWZswimming
YgYaaZYaswimming $
YcZaaZdZswit*
YcZaaZdZswitch
aYZaaZeasyru*
bYZaaZdasyrup
dXaaaZdZsàn
XXgZZcbYsách
cVXZZbfcsáng
YZZaaaeZsát
YaabaYaesáu
bgYaaaXZsân
ZdfZZYXZsĩ
XeXaYZhYsơn
XdXaaYgZsư
cZZaabZasương
fYaaaZYasườn
eZYaaZaasạch
YfaaaaXYsạn
dXZaaYZdsản
ZZZaaccYsếp
bYXZZeYdsố
dZaaaZYasốt
ZaXacYbesổ
YfZaaYaasớm
gZYaaZZZsủi
fZZZaZYasức
dbWZZceWsửa
iWbZZcWZsữa
bbbWWbaft
cWVZaXggt #
cYYaafXat $
deZaaZXZt @giving money
eTdYYUdhta
aYZbaZfXta #
gZYZZWfXtabl*
XYaaaYiZtable
jYZaaYWZtablets
gYZaaYYatablets $
eXZaaXgYtac
YiYaaZYZtag
aUVXYefitai
gYYZZYWgtai $
WZabaZgYtai @rent and housing
XYZZaZfdtai khoan
VZZbaYjYtai nha
YYZaaYhZtake
YYZaZYjZtake*
ZZZaaZgataki*
ZZZaaZgatakings
ZZZaaZfatakings $
dYZbaXfXtalk
eecYXXdVtam
aYeZZYdYtam $
fZYbbYbYtam ung
WcWYZgfXtan
YaaaaadZtan #
aYZZbZgatan $
SaWXXlbftang
YeYZZYXgtang #
XdYaZXgZtang $
XYZbbYjYtang ca
idXZZYXZtank
YYibbaXZtao
WhiYXVfVtap
WjfZaYVYtap #
YWiZZXeXtap $
ZZfbaYZatap .
XeYaZYgYtat
cjXaZWaXtau
YbXaaZgZtaug*
YbYaaZfZtaught
jaVYYddUtax
keYZaYVWtax $
XZZaaafatax .
XXYaaZiZtax refund
YYZaaafataxe*
YYZaaafZtaxes
leXZZXVYtaxi
mWYaaYXataxi $
iVXaZWjWtay
eXZaaYfXtay $
fXYbZWfatay cho
gVdYXdbWte
hZYaaaXZte #
bYgaYYaZte $
fXXYYecYte .
bgZaaZWZtea
aeaaaaXZtea $
WXWaZgfZteac*
YZXbahYateacher
faabaYWateam
XYZaZgcZtemp*
ZZZaagYZtemple
WcfZYccXten
XYZaZXVptena*
XZZaZYVntenant
YaabaZXftenant in
XddZgWZXterm
YYebaYbZterm $
XedZgXWYterm .
hYYaaaYZtesc*
hYYaaZYYtesco
gZZaaaYZtesco $
kWaZYXcYtest
jYaaZYXZtest $
afWYYfeWtet
aYZZZbgXtet $
XXmaaYXYtext*
YXmaaYXYtextbook
ZYfaaZZatextbook $
aYeXWfZath
YYYbagbYth $
eWdaaXWdth .
YdgZZYXZthac
ZYgaaZYZthac si
eXcaaZZZthag
fcXZZWYfthai
hXZZaZbZthai $
VXdaYicYtham
hgWYZWTfthan
cWZbacabthan*
cYYbbaZbthang
dUcZZVeethang #
eZbdbUWbthang $
aeccbXXXthang .
cZdaaWbathang cu
XZaaaafZthang luong
eVXcfVZcthang nay
fZZbaYdVthang thu
aUcZYfhWthanh
XYXaZgdZthanh $
aYZbbXhYthanh toan
bXZaadcYthank
bXZaaecXthank you
hYYbaYXathanks
cchYYcVXthao
cYadeWbWthat
eYZaZZcYthat @asking
ddZaYXcYthat*
ebZaZYdYthats
cbZaZYcZthats $
WYZaaXlZthau
cUfYXccbthay
eYXaaYeZthay pin
acWWbbdathe
dfcYXTbathe #
iZeZYYYVthe $
XZZaZYgethe @alcohol and going out
iWYZYeVdthe @bills phone and internet
bZbZXWdethe @buying
dcWXcUcdthe @car fuel and parts
eYYZZdaZthe @clothes and shoes
XcZaaYeZthe @cosmetics and hair
YbZbYddXthe @deleting
cYaaZZdYthe @drinks
aYabaYeZthe @electronics
ZdaXddaVthe @family
UedYWbdathe @friends and flatmates
bfcaYWZYthe @games music and films
ZVXYhddXthe @gifts and occasions
hWZbaYZZthe @groceries
eYYaaZdZthe @health and units
bfXaZXeXthe @hobbies and garden
VeXYdgbWthe @household things
YZaaaYfZthe @insurance taxes and fees
aYYZYdiXthe @meals and snacks
daXZYZcdthe @medicine and doctors
adWZYadbthe @people and firms that pay
dbWYXbadthe @people one pays
ZfYZZcaXthe @pets
aeXXVdebthe @places
XWZaZheYthe @religion and donations
cYVXgaXethe @rent and housing
ZeeZYeVXthe @repairs and services
XWbgcXbathe @savings and investments
XffaWXgVthe @school and books
eYZaZYcZthe @selling and takings
ZYabZXZgthe @shops and brands
WZcaZXjZthe @sports
YXZbaagZthe @subscriptions
faaZVSegthe @times and dates
XfYaaZdYthe @tools and materials
fTXYffYYthe @transport
decZWbaVthe @travel
YZafYdZYthe @wages and income
ccXYddaVthe @weather and sport results
beYaZdZWthe @work done for others
YZaaaYfZthe bank
YZabaafXthe bathroom
eXaaZdXathe bus
WdZaeXdYthe car
YYZaZcfZthe church
ZfaaaYYathe cinema
XdabaZcZthe corner
cXZaaXbethe dentist
hYZaaaXathe dien
XeZaadZYthe door
fXabZZbZthe family
cYbaZcaXthe first
eYaaZYXethe flat
fYZaZeVathe food
YdaaYZXfthe garage
ZYaaaYgathe gate
YYabagYZthe grandson
cXZZZYcethe half
ceZZhXVWthe house
WgeaXbXYthe kids
ZYZbaYgYthe lady
eZYbaXcZthe library
aYXaZcdcthe little
dWcZYVbethe month
YXZbaYhZthe neighbours
bWYZgaYcthe new
dXZaadZYthe office
fXZaZYdYthe old
acZZZZXethe other
ZYZaYiYathe plate
YcZaZdYathe raffle
YYZaZZhZthe rain
aYabaZYfthe rent
ZZZaaZadthe rest
YYZaeeYYthe roof
ZaaZZaZdthe savings
WdZbZVhZthe school
aZaaaZYethe shop
ZZaaaYfZthe till
dYaaZabZthe truck
YbYaZYhathe twins
XfZaZYeYthe two
iXZaZYcYthe van
XYZZgYdZthe wedding
gXYbYXeYthe week
dXaaZYfZthe whole
YhZaaZXathea*
YhZaaZXatheatre
XWXYddedthei*
YVXYddddtheir
bRfdXXfathem
WXWhZXddthem #
hWZZZVjWthem $
cXZZafaYthem .
YafbaZXathem ly
ZafaaYYathem toan
ZeZaaZYathen
cWeaZYcYtheo
jbWXYfXWther*
eZaaaZYatherapist
hYZaaZYatherapy
fZZaaZYatherapy $
bdYZYeaXthere
YYaaagYathere @asking
YYaaafYathere are
abWYXUlcthey
XdYaZVedthey @giving money
eYaaaZaZthey @receiving money
YYaaaYddthey @wages and income
ZYabbXhYthey gave
YZabbYiWthey paid
adkXXVeUthi
WgYaZYgXthi $
YZhaaaXZthi bang
YZhZbaXZthi chung
YZhaaaXZthi lai
iaUWXaafthie*
eYXYadcYthien
haaZaWYathien $
mbYZYVYYthiet
ncZZYWWYthiet yeu
ZYYZaXbhthieu
XYZaaddZthim
dbbdXWdXthin*
YcddXWeXthing
acYdZZZZthing $
hZaaaZXYthir*
gZaaaaYYthird
dcUdVZebthis
ccVeZcaVthis month
ZZaaaafZthis morning
cXZaYYhZthis week
dYZZZZdZthis wk
jWYaacXZthit
gZZaaZXathit $
fZZaaYYathit ba
bYZaaeXathit bo
iaZaaZWZthit heo
iXaaZXZathiết
cZZaacYathiện
XaaaaaeZthiệu
cbUYceeVtho
dXZaZccZtho $
fYZZZYdZthoa*
eYZaaYdZthoai
fYaaaaYathoai .
gbWZZXfXthoi
eXYaaZdZthoi .
YYZaZedZthom
dXZZZgaYthon*
eXZZZfaYthong
bZZaaZcZthoại
eaWZYbhWthre*
fZWZYcgWthree
beXaZXfWthree @times and dates
YYabbagYthree nights
eaVYecbWthro*
dXXZYdfXthrough
bcXZZeaXthru
ZeYYZWddthu
geXaaXbVthu #
gTWZZWgethu $
ciYfYWWXthu .
YeZZZacZthu @feelings and greetings
YYZabahXthu lao
hVWXfWbcthu nhap
WVXaaYhhthu tien
WXeZaecYthu vien
ZmYaZXWZthua
ahZaaZWZthua $
XYfZadbYthua*
YZfZaYcZthuat
YZgZaYcZthuat $
fWfZZWcWthuc
XaYaaahYthuc @tools and materials
kXZaaYWathuc an
XZZaaahYthuc tap
ahWWXSclthue
WWXZbYhgthue #
eXXZaYhYthue $
XZabbaXhthue cho
gWYaYYUjthue nha
YXabbaXhthue phong
kZXbaaXVthue thu
WiYbZZVdthue xe
eUWaZiZZthun*
eUXaZhaZthung
kXZbbXWathung #
bZZaacYathung $
YZZbZhXathung cong
jWXYbaiTthuo*
oXYaaWXYthuoc
eZXbaXcathuoc $
hYZZaYYbthuoc cam
hYZaaZXathuoc da
gYaaaYYathuoc ho
gZYaaYYathuoc khop
gYZaaZYathuoc nho
fYaaaZXathuoc tay
ZXWYccnSthuong
gXXZXfcWthuong $
XaaaaZgZthuong doanh
XYaaaZhYthuong du
YZaaaZfZthuong nong
XaZZZZlWthuong quy
XaZaaYhZthuong tet
dXXYgXfYthur*
fYYaYZeZthurs
XYYagXfZthursday
YfUYYWcithuê
YZdaaZcZthuật
fYbaaYbYthuế
jYYaaXZYthuốc
bYXaZfcZthành
cZbaaZZathág
bYYbbWcctháng
cWddYVdYthêm
daaaaZXathì
fbYaZZZZthôi
dYaaacaZthông
ZZZaaaeYthù
cWYbZfYathùng
aYYaacdYthư
fZaaaZYathường
VZYadYlWthưởng
ZZdaaaZZthạc
XbgZZbYYthảo
YZZaaYhZthầu
YZfaaXbZthầy
bccZYcaWthằng
gccYYWaYthẻ
eYXaaZbathị
hZZaaZWathịt
cZZabcYathọ
YaZaaZdathối
ZdZaaYdZthợ
XgZZZYXfthụ
dYZaaZdYthứ
gYdaaYWZthức
bXddZZbYthử
YaaaaZfYthực
deZaZYZZti
YYhaaYbZtich
VldXdaWVtick*
YkeYfVSWticket
dffZYXVZticket $
UiXZYddYtickets
WhZaaYbatickets $
XYZaaYjatiec
gYWaYXjXtiem
dXbXZWbftien
bWWZZhZdtien $
XaYdZdWdtien @giving money
bYYZeXfYtien @rent and housing
fZZYfZYXtien @savings and investments
kYWcaYWatien an
fYcaYXVgtien cho
bZZbZZeZtien com
WZZbbYjXtien cong
YZdbaZeXtien day
jYWbaYTftien dien
VZXeXgVhtien gui
XXZaablWtien hang
XYkbYWbYtien hoc
XZYaaZVltien lai
VYWaafkWtien lam
XXZaaZcgtien mat
WYZaXZlZtien mua
YYZbaVlatien mung
sXXbYXTZtien nha
eeXaaYYZtien nuoc
kYXbaYVctien phong
WhYbaaYZtien san
cYYbaaVgtien thue
XaYaeadXtien thuong
fZYaaYWetien tro
fYYbaYcYtien xe
XehZZVdWtien*
UfiZZVeXtieng
VhVaaYhYtieng $
ZZfaaZYatieng anh
aYZaaZeatieng dc
ZZYaaafYtieng duoc
ZZdaaaZatieng nhat
XZYVmYWgtiet
XZYVmYWgtiet kiem
lXYZaXZZtieu
jZYZaYXatieu .
eZaaaaZatieu go
YYZaaZjXtikt*
XYZaaZjXtiktok
ZYYaZZhatil
XXYaaZkZtill
XXZabahZtill $
gWfZZcVYtim
XgXZYceXtime
XeZZZdbYtime $
gcYZZYaYtime*
hbYZZYaYtimes
YVdYXlbWtin
XXZZZmXZtin $
ZZZZYgcZtin .
WcdVbcYbtinh
YdZZfZYZtinh vao
baXYYekTtip
cfYaZYdWtip $
YZaaaYgYtip from
XYZaZZjYtip jar
YdYZZWiYtipp*
YXZaaXjYtipped
YYZaaYiZtipped $
ZZabbYfZtipped me
VWdYYcnVtips
XZaZaZkXtips $
XYZZaZkYtips .
YZZaahYatith*
YZZaahYZtithe
YZZZahYZtithe $
fYaaaZYatiu
eZZbZYbZtiêm
gZYZaZZatiêu
WffaZXbYtiếng
ZaZXhYXdtiết
eZaaaaZatiếu
dZaZaWcctiền
YZZaaYgatiệc
YZYaaZhZtiệm
fcZXccaTto
YYYZZffXto #
aafXdUXdto $
fYaaaZYato .
eXYZXiXato @family
aYeaZdXZto @giving money
kWYZfXYXto @places
fgZaZXWYto @receiving money
YZaaZfYato @religion and donations
fYabaZXato @travel
dWXaZahYto a
fYabaZXato airport
fZZaaaYato be
ZYZaaZgZto loi
YZZZYiYbto mama
XYeaYgYZto my
YkZaZYXZto play
YYYaaafato roi
ceYaZYbZto see
babVcfdTto the
gYZaaZaYtoa
ZVeZXbiWtoan
YZfaaZaZtoan #
YZaaaZeZtoan not
ZXhZYYeYtoc
aTbXeVjatoda*
aTbXdVjbtoday
bZZaZZcZtoday #
WXXaaZnYtoday $
bVdXeVcdtoday .
YZhaaZXZtoei*
YZiaaZXZtoeic
hYZaaZXZtofu
cYbYYbhVtoi
YYYbaahZtoi #
eWeZZYbYtoi $
aZZaaYeZtoi .
WYYaaajYtoi nay
XbYaaebZtoi qua
WZaabahXtoi thu
hYZbbYXatoi vs
hXYYYYeYtoke*
gYZaZZbZtoken
gXaaaaYZtoll*
gYaaaaYZtolls
gUaZXhaWtom
YZbaaeWatom #
hWcZZZcYtom $
bZZbbZeYtom @giving money
hZZabZXYtom @refunds and paybacks
XZabbZgYtom @wages and income
gZZabZXYtom back
fYZaaYYatom nhay
XZabbZfYtom paid
aYZaaYZetoma*
fXXaagWZton
gXYdaZaXtong
eZZcaaXYtong $
XYZaaZjYtoni*
XYZaaZiYtonight
YZZbaZgYtonight $
ZYaaaZfZtonight .
deYaaXcXtoo
UeUWfZibtook
acYZYXkYtook $
XgZaZXcZtook the
iYYaaZYZtoot*
jdWdXWbVtop
jbYeZYVXtop @repairs and services
YdZaaZcZtop of
icYeZYVXtop up
dZaaaZaZtopp*
eZaaaZZZtopped
eZaaaZaZtopped up
dcYZZcZXtota*
ecYZZcZXtotal
bbZaZcZZtotal .
XfXaZZjWtour
YXYaaaiYtour #
YaYaYYhZtour*
YbZaZYeatournament
WXYZjYWgtowa*
XYYZjYWetowards
ZdZaaYcYtown
dYZaaabZtoà
bZZaZZdatoàn
XYbaZbfYtoán
fXXYYUidtra
fWYabZdYtra #
ZZWYZVigtra $
iWYbaaYatra bang
VYabbZjYtra cong
hWbaaaWatra da
eZgaaZXXtra gop
gZYXabWdtra lai
hZaaaYZWtra luong
hXXbZWgXtra no
XZZabZhZtra not
aWYaZWhftra tien
WcdaWcXetrai
fZZaaYZatrai @groceries
YZXdZaYhtrai phieu
gUgZYWfWtrai*
kWYaZYbZtrain
gYZbaZXatrain to
WYhaZYeYtraining
gUXZZfdXtram
aYZaaZhZtram $
hYZaaYXatram xa
ddWZZYfXtran
acdWcZcXtran*
XahYYbdWtrang
XYfZbZbZtrang #
YWhaaYcatrang $
fdXaYXbYtransfer
bWXZfdYbtransferred
bWXZfdXctransferred $
YYYbaZhatranslation
YZZaaaeatranslation #
eWYaZYgZtrav*
fWYaZZgZtravel
XbaaZXhZtray
WfXYZeeXtre
YYZZaahYtre #
YYZZZeYftrea*
YXZaaZiZtree
YbdYZWbetren
chXaZYXZtreo
XfaedbWUtri
eYZXhZYYtric*
WfeYYXYetrie*
YZYaaZaftrieu
YYaZaZiZtrim*
YYiZZYcZtrin*
YXiZZXcZtrinh
ZYdaaYcatrinh $
WciZgUYWtrip
ZZfZdWbYtrip to
jSUYYdcetro
cZaaaZXctro #
bYZaaXiXtro $
ZXabbZWgtroi
eXdaaXbYtron
cdWXYbgWtron*
cdWYYbfXtrong
fdYZaXaYtrou*
fYZZaYdZtrousers
bYZaaYeZtrousers $
eVbZXbcbtru
WabaaeZatru $
iVYaaXfYtrua
eVYZaYgZtrua $
gZZaaZWZtrua com
iYZabaVatrua thu
dXYaaZeZtruc
aYZZeYeYtruc*
aYZZfYeYtruck
dUdZZcdXtrun*
eVdZZbdXtrung
gYZbaYXatrung #
cYYbaYdZtrung $
dYZaaaaZtrung .
aYYbbYfatrung ga
cYZZaeaYtrung thu
eYYaaYbatrung vit
bcaXXZfatruo*
fVWaZWgdtruoc
eYXaaYeZtruoc $
eZaaaaYatruoc co
accXXceVtruong
fXfaZXaYtruong $
bfXZZWdZtruong .
XaYbaYgatruong thuong
ZgVZZXYgtruy*
ZgVZZXYgtruyen
ZcaZZaeXtrà
bYYcZYZdtrái
aZZaaabatráng
XbcZaYadtrên
ZZfZaZaatrình
XdZddYYZtrí
XYabaYgatrông
dacaZbXZtrú
eWYaaYeZtrưa
YYZbaZfatrương
eYYaaYdZtrước
adbZZZbYtrường
XYdaadaZtrưởng
cYZaadZZtrạm
eZZYYWfbtrả
ZbaZaaeYtrận
YdYZZdcYtrẻ
cYaZadaYtrị
gWYaZXaetrọ
dZbaaYYatrọn
bZZaaZgYtrợ
iZYaaZWatrứng
YYZaaZebtrừ
cYZaaZcatrực
aZbhUdeTtu
hZYZabXZtu thien
fhUcXebRtuan
ZeYaaZcXtuan #
iWZZaYfWtuan $
fYZeYZYZtuan .
fdWZaYcWtuan nay
dXYYaXTptuc
bYYZaYWjtuc $
UgZXXebdtui
YXZbbZhYtui $
XYgaZcbXtuit*
XYgaYdbXtuition
ZZgaaZYZtuition fee
XfYZZXgYtune*
ZXaaaYhZtuned
ZXaaaYhZtuned the
XcWZZbiYtuoi
ZeZaaYbZtuoi #
XXYaabjZtuoi $
XgYZZdZZtuon*
YgXZZdaYtuong
dXZaaYcaturk*
XYgaaYcatuto*
XeZZZXgYtuye*
XeZZaYfZtuyen
YZaaaZeatuyến
eeWdYXcVtuần
YYYaaagZtuổi
bbYaZXfZtwin*
bbXaZXgZtwins
ZfZaaacVtwit*
ZeZaaacVtwitch
ZZaabagWtwitch payout
chaWVShctwo
bYdYXXcetwo @times and dates
YiZbaYXZtwo @transport
YZabaZfYtwo @work done for others
bXfaZZYctwo days
ZcZaaZcZtwo hours
YZYaaaaftwo nights
ZgZaaZYatwo tickets
cYXaaafYtwo weeks
cYZZaXccty
YZaaaZgXty tra
ZYZZaYddtài
ddYaZYaYtàu
aZZbaZeZtác
bYZaaaeZtám
YdZaacZZtân
cYZaaZeYtây
fYaaaYZatã
eZaaaZYatét
VccZcXadtính
dZaaaZZatíu
edZaaXYatô
bYaaaeZZtôm
YbZZaYdctúi
YdZaaYdYtăng
eYYdZaaYtư
adaaaZYatươi
XdZaacaatượng
YZabaZfZtại
caZaaabZtạm
eZZaaZYatấm
YZaaaZeatấn
XZabaZZftầng
WfgZZXaYtập
dZaaaYbZtắc
ZXbaZiXZtặng
eZdaZZXZtế
XeZaZadZtết
dYZZZdcYtệ
ZZZaaZdatỉnh
aacaaWfXtối
YYZaaafatổ
dYZcaZaYtổng
bZZaaZcatới
ZYeaaYaatờ
YaZbaYeatủ
YZZZaZWjtức
ZXdYYddYtừ
bXZaZYgau
YYZbaZgau #
cVZbaYiXuber
dXabaZcZuber $
cXaaaadXuc
cZaaaaZauc @groceries
dZaaaaXauc ga
YYiaaYYaudem*
YYjaaYXaudemy
edfWVeXWunde*
defWVeWWunder
jXYZZYZaunder @buying
YYZaZgZaunder @giving money
ZYhaZYaZunder education
jXYZZYZaunder necessities
XWWZZjgXung
YYYaajWaung ho
cYdaZYcZuni
YYYaafcZunic*
YYYfYfaYunio*
XYYgYfbXunion
YYZaaYYkunit
XYZaaZYiunit #
gZZZZZYZunit*
gZZZZZZZunits
gZZZZZYZunits .
XXZaaZkYuon
YgfZZXXYuong
dYUfWTgfup
bZZZaaYdup #
fZWfXWbbup $
YYZaaZfaup .
YZabaYgZup front
aYYZaZhZupgr*
XYYaaXZlupst*
XYYaaXYlupstairs
YYYaaYbgupstairs $
YZaaaZYfupstairs paid
fYZaaZaZurge*
fYZaaZaZurgent
fYZaaZaYurgent care
fiXZXZXYus
cgZaZWXZus $
eeYZYcWZus .
aVjYXVceused
gZZaaaXaused to
cYYZfbYZusua*
cYYaebYZusual
cYYZebYZusual $
YYZaaZhZuốn
bcdaZZXZuống
ZiYaaYXZv
ecWYYddWva
WYZaaZjZva #
cZYZZbdXvac
idYYaYXavai
gdYYaZYavai $
YgZaaZaavalo*
YgZZaZZavalorant
gUfYXUfbvan
XYcbaZeYvan #
hYZbaZXYvan $
cXaabYfWvan phong
WfXhcXZXvang
aYYgYacZvang $
ZZZgXZZbvang*
ZZZhXZZbvanguard
YhYhdZTWvao
dYcZfYXYvao @friends and flatmates
XYZjfYXXvao @savings and investments
YhaZZaYZvao huong
cgXXXdXZvao muc
dXcYfYYYvao nhom
YaYehYYYvao quy
ZZZZaZcevao tai
cXXaagbXvat
cbUYYYibvay
gYXaaXeXvay $
WYZbaWnWvay me
YgZaaaYZvbuc*
YgYaaaYZvbucks
YidVUbcZve
WgcWWTgfve $
XiXaaYaZve .
XiZbbZYYve @asking
YiYaaZXZve @games music and films
YhZaaYYZve @rent and housing
XgZbbZXZve @sports
bbYaaYeYve @times and dates
YhZbbZXZve @travel
WeYaaYeave ca
YYYabZhZve chai
ZfYaaZYave concert
hbYbYYXave may
fVXabXgYve sinh
WaYbahYZve so
cXYbaZfZve thang
XhZaaZYave vao
hXZbaaYZve xe
XkYbbYXYve xem
eZaaaZYavenu*
eZaaaZYavenue
cYZaaYcavest
dZYaaYcavet
cVZYYeaevi
iYYbaYXavi $
ZZaaagXZvi @religion and donations
YZaaafXZvi nguoi
jZYaaYZXviec
cZZaaZdYviec #
jZZaaYWZviec $
gacXXeYUvien
fXXabXdZvien #
iceZZWWXvien $
dXYaZiWZvien*
YYZaajWavieng
dXYZaXhYviet
ZZZaaadaviet bai
hZZaaZYYviet*
hZZaaZYYviettel
YdZaaZcZvinh
ZYZaabgXvisi*
aYZaacbZvisit
jWYaaXaavit
fYYaaYZavit $
gYZaaZYavita*
gYZaaZYavitamin
gZZaaZYZvitamin c
fcbYYbYXviên
ZZZaafYaviếng
ZaZZZafZviết
gaZaaZXZviệc
eXXaafYZviện
dYZaaYcZviệt
XeYaafXZvn
YaZaaZWhvnm
YYgafcZRvo
ZYfaZXdZvo $
ZXdeYdYZvo muc
kaXbaYWZvo tien
egWacZVXvoi
UWXaZfeevoi $
fcYagWUYvoi @family
XiXaZXdYvoi @friends and flatmates
eeZaaZWavoi @groceries
bYZaaeYavoi @health and units
gYZbaYYbvoi @medicine and doctors
XiebZXXYvoi bo
gXaaaZWavoi chi
gXZaaZYavoi dau
fYaaaYYbvoi nuoc
XYZgZYXgvon
XYZaagbZvong
XkXZaYaavot
cbZaZaaZvouc*
eXZaZbbavoucher
hagYZUYXvs
hYZbbYWavs ban
ceWZZWbdvu
hWcYYcbVvua
jZYbaXXZvua tra
WcXaaecYvung
WeYaaXgYvuon
dYZaaZcYvuon*
dYZaaZdYvuong
bZZaaacZvuông
YcZfYZaZvàng
ZeZecZWWvào
fYZaaYdYvá
ekVZZdTXvé
YZZaacYdvì
UccbdacWvô
ZZYaadZavùng
aYeaaYcXvăn
YdZaaZcZvườn
YXhbZXbavẽ
bTXZYaievề
aXYabYgZvệ
fYZaaZZavỉ
fZZaaZYavịt
beYYcbYZvới
gYXaYcXavợ
bcYaaZXdvụ
fYaZZcZXvừa
ekWXXabWw
WjYaZXcZw the
XYZaaZmWwage
YYZaaZjXwage $
WYYaaYoWwage*
WXYaaYpWwages
YYYaaZkXwages $
YZZZaZhZwages .
ZZaaaZfYwages in
YXZaaZhawalk
cXYaaYhYwalk*
YXZbaZhZwalked
dYZaaZdZwalking
bbeZXWdYwant*
bXfaYXeYwanted
bYaaaZdZware*
bYaaaZcZwarehouse
gaVXXbccwas
fYZaafYXwas #
gcYaaWcXwas $
XdaaZdYawas a
fYZaYYeYwash
fWZaZXhYwash*
XYZaZYjZwashed
iYaaaYXZwashing
gZaaaZXawashing machine
WeXZeeZYwatc*
hcXZZXcXwate*
fdYaaYZXwater
ceZaaZXYwater $
fZaaaaXYwater bill
dXZaaYeYways
XcZaXhaZwe
ZUVYeeiXwedd*
aUWYeehWwedding
YYZaYgbawedding $
ZaaaaYeZwedding balance
YZaaaXfawedding dress
ZaZbZgXawedding envelope
iTWZgVhVweek
XZZaaagYweek #
dXZbZYfYweek $
hVYZfWcXweek .
WecVdTceweek*
UgdYVWfcweekend
VceYXXcdweekend $
bXXagZdXweekly
ZccYXXccweeks
bcdZZZcWweeks $
aeVfXVjVwent
XXZZZZlawent $
YdYZaZfZwent on
aeYfYWcYwent to
adZaZYeXwere
XXYYYfiYwest*
fXYaZZdZwet
WfYaaZeYwhee*
YYZabYdfwhil*
XYZaaYdfwhile
ZYZbZgYawhip
ZYZbZfYawhip @weather and sport results
ZYZbagYawhip round
dbhZZWWYwhit*
dbhZZXWYwhite
XXZaZfdawho
fXZaZXgYwhol*
cXZZZYhYwhole
fdYaaZXYwi
gdeYWaVYwife
YfYaYbcZwife*
YeYaYbcZwifes
iXZabZYYwifi
fZaaaZYZwifi $
bfYaZZaYwin
cfZaZZYZwin $
WgXZZebYwine
YgZaaZYawine $
eXXZfXXewint*
fWXZfXXdwinter
iXYbaYYZwipe*
iXYbaYYZwipes
fYZaaYZawipes $
dgYWUaeXwith
XWXaZgcdwith $
bgZaaZXZwith @friends and flatmates
fZZaaZXawith anna
fXYaaXeZwith my
dfXZYZdXwith the
bXYZZZiYwk
eYZZZYcZwk .
YZfaaaaZwks
YdZZZYfYwon
aXaaaZgZwon $
iYZaaZXYwool*
YXYbaZiZword*
YYZaaZgZwords
ZZaaaaeZwords at
jdXZaXZXwork
bdYaaYaZwork $
WWgZfWeXwork*
ZYhaaZYZworkbook
YYdaYYgZworkshop
YcYYYgbYwort*
YcYZZgbYworth
bfaaZYXaworth it
YfYZZYbbwow
YYZaZYhawrea*
XgaaaZYawris*
fcXWWYgax
ffbXYUgUx #
YcUXXcgdx $
iXZabaWax quang
edbXXbbWxa
fYYZYfZYxa $
ggVYYWgWxam
mXYZZYYZxam $
pWYaaXXYxang
fZZaaZYZxang #
kWYaaXaYxang $
eZaaaZYaxang day
hYaaaZXZxang di
eZZaZZcXxang xe
iWXZZcZYxanh
hYYZZdWZxanh $
WWXZhgdWxay
YYZahdYXxay nha
iXaWdVacxe
aeXaZXaexe #
ecXZVWdexe $
kWZaaZXZxe buyt
YZYaaZiZxe cu
adXZdfWXxe dap
ccYZfYXYxe may
fWZaaZcZxe om
gaYaYZWexe thang
UoXaaWbYxem
YfZaaZYZxem kich
XiZaaaWaxem phim
iXZaaYXaxeo
gYZaaZYaxeo $
fYZaaYYaxeo tom
fYfZZWbXxep
dZYaaZcZxet
dZYaaZcZxet nghiem
VZXZehbYxi
ZZZaaWiZxi $
ZZZaadZaxi chau
ZZZaadZaxi cho
iZYbaYXYxich
YWfZZjVYxin
YYYbaiXaxin $
gXdaZYXaxiu
YYaaZagZxmas
kWfZZXWYxoa
mXXZZYYZxoa xam
fXZaaZYaxoai
mVXZYXdYxoi
fXYZZYgYxoi $
fYaaaaXaxoi mo
gYZaaZYaxoi xeo
dVYaadeYxom
YYXaZXnXxong
YZZbaYgZxong #
gXeZZYXZxoá
YYZbaZgaxuat
eYYbaYdYxuon*
eYYbaYdYxuong
cZZaZZeZxuye*
cZZaZZeZxuyen
gZaaaYYZxá
YYZadeaYxây
YZYaZcfaxã
dZaaaZZaxèo
Zaaaaacaxét
ZYZaaddZxì
fZZbaZYZxích
eZaaaZYaxíu
dYaaZbaZxóm
fXZaZYcZxôi
eeXZZYdYxăm
kXYaaYZYxăng
eZZaaZYaxương
caaaaaYaxối
gXWZZfbXy
iZYaaZXZy te
fcYZXYYdyear
fYZaaZZZyear $
ccZZXYYeyear .
YeeZZdWYyear*
aYeaZeXZyears
aeYaYXfXyen
lcXYYVbXyeu
jcZZZXXYyeu .
YXZbaZiZyoga
cYZaaZdZyogu*
ddXZYeYXyou
dfZaZYXYyoun*
YWabbZjXyout*
XWabbZjXyoutube
ZYaabafXyoutube tra
acZbaYdYyên
jWZaZXbZyếu
YYZaaYhazip
XjYbaZXZzoo
YZcZZadZán
bcYZaYeZáo
cYaaaZaaâm
aYcaaYcaô
dYZaaZbaôm
ZXaaYddZông
ZYaaaaeYúc
eZYZYdbYăn
adZaaaYađ
dZaaaaZađa
fYcZaaXađau
XXYbbYjZđc
edZXWcZZđi
dYaaaZcYđiều
eZZaaZYađiểm
gXXZaYbcđiện
fZZbaYXađong
faZaaZXZđà
cbYZZcbYđài
XeaaaZbZđàn
YhYZZYcZđá
WXYabefađám
adZaZXcađánh
aaaaZaZcđáo
aXZaaZfZđã
cgXaaXbXđêm
YZZaahYZđình
YaYcZbeYđó
dYeYXZYcđóng
ZXabaZeZđôi
dZZaaabYđông
XcZaaZbdđúng
XfeZaZXZđăng
ZZZaaZfZđơn
fWZaZZbcđưa
hYZaaYXađường
WWXbZXkeđược
aYbZeaaYđại
cYZaceYYđạp
YfYbaYbZđảo
XYZYfdcYđất
ZdcdYWcXđầu
dZZaZeXađầy
hYXZaZXdđậu
dZaaaaZađắt
XXdZZdbcđặt
dXeaaZXZđề
WbcYgXXcđể
eaZaaZZZđịnh
ZebaaYaZđồ
abdYZbdWđồng
jXZaaZZZđổ
ddZZYbYYđổi
gdYZaYWZđộ
ZZZbaeaađội
YZZaZZafđộng
XZcaZYebđợt
YZaaaabdđủ
aebZYbbVđứa
YYZaZfbZđức
dYcaZZYađừng
ZZYaaeZaấp
bdZaaYZaốc
aZZaafWaốm
aafYfXWZống
dZZaaYdZổ
ceXZZcaYở
ZYZaagXaủng
cZaaaaZaức
aZYaaYhZứng`
