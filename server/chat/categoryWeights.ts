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
export const CATEGORY_WEIGHTS = `cbbaXXda#
bdbWWcaa# #
gbeZUVab# $
bcWacXab# .
XkYaaZXZ# @alcohol and going out
fgUaYUZf# @asking
ebXaZYbZ# @baby things
bYZabafX# @bills phone and internet
YcbWXbae# @buying
YXZaaahY# @car fuel and parts
dUWYZWig# @clothes and shoes
ccYZaYbZ# @correcting
VVbdZdgY# @cosmetics and hair
ZWaZYYhe# @deleting
agYZZYcY# @drinks
WYZaaZhZ# @electronics
YdbYWahW# @family
XbeXXebZ# @feelings and greetings
XWdaaYiZ# @friends and flatmates
blXZZYXY# @games music and films
XYYaaYja# @gifts and occasions
XaaVadbf# @giving money
dSfYYWee# @groceries
cecYXabW# @health and units
aVXeaXjX# @hobbies and garden
abYZYcfY# @household things
YVgZZYbe# @insurance taxes and fees
ZWYZZfgY# @meals and snacks
bXdZZXbd# @medicine and doctors
bTdZZWff# @people and firms that pay
bXeZZYdZ# @pets
cYZaaXeZ# @places
aVWcdXah# @receiving money
XYfbaYdZ# @refunds and paybacks
VXYZYYmd# @rent and housing
XXYlYZZc# @savings and investments
dWgZZWZc# @school and books
VeYaaZfZ# @selling and takings
eZdaaYZY# @shops and brands
YeZZZYda# @sports
cacYbZbX# @times and dates
cWcccXYb# @tools and materials
XeYZZYhY# @transport
eZVZceaX# @travel
WWfXfWcd# @wages and income
caYbcVbb# @weather and sport results
YWeZaZgY# @work done for others
YeXZeXeY# a
eWYaaZfY# am
YdXZZdYd# and
XYdaaYbc# b
gXYZZZcZ# bags
ZYYaaZfa# bai
YZYaaZjY# ban
cYZaZYdZ# banh
hXZaaZXa# bat
WeWbZZgY# be
iYYabZXa# bich
YXhbaXfX# bo
fYaaaYbZ# boxes
ZZagZaYZ# btc
gZYaaZXZ# bua
ZViZZWiV# buoi
WXZabYkZ# ca
gWWabXjW# cai
hWYZbYeY# can
agYZZYbY# chai
aXXheYZX# chi
ZebXWdYd# cho
XYZaaZjZ# chu
VXZZZXgh# chuyen
ZZXkaZYY# co
YecZXVhX# con
XZZaaaYh# cong
XYYkaZYZ# cp
XYeaaXfZ# cu
ZXZaaZiZ# cuoc
aVhZaXdZ# cuon
dhYZZZWZ# d
YZaaaaeY# da
XYZZbZjZ# dau
aeZaaZZZ# day
ibWaZZbX# days
YYZbaZfa# dc
ajXaZXdW# dem
kZYeZWYW# do
XYZaaZga# dogs
ZZZaaZea# dollar
WYZaaZjY# don
WYZaaXci# dong
ZhWZZcbW# dua
WYZabZbf# duoc
XbZZZYhZ# each
lYYaaZWa# eggs
YYYbbZha# em
YgZaaZXa# film
XeZZZZfY# for
mXYaaYXZ# g
YeZaaaYa# game
YfZaaaXa# games
iYYaaZXa# gb
bfXaZYcZ# gio
ZYYaaZga# girls
jWYabXbZ# goi
YZYbaafY# got
dbbYYWda# h
YZYaaaga# heads
hXYaaVfY# hop
ZYgbaZXa# hour
WWYaaZmZ# hours
YZaaZagZ# houses
dWeaZYdX# hr
VceZYYhX# hrs
iZYaYYbY# in
bdXZZfWa# inch
faVZcaaY# k
hcWYabZY# kg
WXZbbZbg# khach
ZdXaYbdZ# kids
aeXaaeWY# km
hUVYZfeX# ky
hYYaaZXZ# l
bXZaaXce# la
eZZaaZYa# lang
dXZaaZdZ# lb
ZadaaZZa# lessons
fWWZZedX# lit
dXYaaZeZ# litres
ddYZZYbZ# lo
iYYabYXa# loc
geWbZYWZ# lon
YYYbaahZ# lop
edZaaYXZ# luot
eUYaaafZ# ly
hWbYZYfX# m
XXabaZga# may
feZbZXVa# me
hXZabZWa# mieng
cYZaaZcZ# miles
cXaaaZdZ# min
cYZaaYba# minh
gZgZZYYV# moi
aWeYZbac# months
YeaaaaYa# movie
hZZaaYZY# mui
YfZaaaYZ# n
YfYdZYWe# nam
ZYcaaZca# nd
ceYaaZZY# ng
cZbYXcdZ# ngay
ZeTZZadd# nguoi
VZZbaYiZ# nha
UZZaaZcg# nhan
ZaYaZabf# nights
dZdZaZXb# nop
ecZZeYWY# now
dXYaaYfY# o
acabdZWZ# of
feYaZXXa# ong
gYYabaYZ# pack
YXeaaZdZ# pages
WYZbaZde# paid
YeXZZZfZ# people
XVbeYfcX# phan
bZaaaZWf# phong
YgZaaZYa# pints
gYZZZZcY# pounds
adXaaXeZ# qua
YfZaZZcZ# quid
YYhabYYa# quyen
YYZaaZhZ# rooms
ZWYaaYjZ# s
XgZaaaaX# sao
YfZbaZZZ# seats
YZZaaaga# sessions
YYafZaYd# shares
eYYabZba# shirts
YiZbbaWZ# show
cZZaaZWe# so
eadaaYZX# st
bYXaaYga# suat
XZZaaagZ# ta
WYZZbZia# tan
YZYaaddZ# tang
XZeXXgZb# th
fWWedXXb# thang
bYcaaZXd# the
YYZXfaYd# thu
eXYaaeWa# thung
XeZaaYda# tickets
WiUbaYgY# tieng
gdYaZYXZ# times
cZgaYWeX# to
aXZZaZah# tra
WVkZaXeZ# trang
YZYaaZaf# trieu
jXYaaZbW# tuan
YiVYZXce# ve
hYYbaZYa# vi
gZYabYYa# vien
beeZZZYW# weeks
YZeaaaaY# wks
YYZaaZgZ# words
bgUXXcbc# x
aYeZZeXZ# years
dbaXXadZ$
gfUXXecV$ #
fdXYYWhX$ $
ebbXWadZ$ .
bfcZYdTY$ @alcohol and going out
dbaXXedU$ @asking
gXYaaXca$ @baby things
XZaaaZfZ$ @benefits and allowances
icYYZXcV$ @bills phone and internet
ZWaeXeZd$ @buying
ecbXWVcd$ @car fuel and parts
cceYYVdX$ @clothes and shoes
YcaYbVdc$ @correcting
fWYaaYda$ @cosmetics and hair
dfXaZXbY$ @deleting
fcYYYXbc$ @drinks
iYZaaZXa$ @electronics
abbZXaeY$ @family
faeXXZcX$ @feelings and greetings
cgXZYXdX$ @games music and films
XWXaZjba$ @gifts and occasions
heZXbbXT$ @giving money
ncWZZVZY$ @groceries
hhZZaWXW$ @health and units
YdeZaXcY$ @hobbies and garden
bdYdXbbX$ @household things
hXXaaYcY$ @insurance taxes and fees
WYZaaYcg$ @loans and debts
feWXXacX$ @meals and snacks
mYXaaXWZ$ @medicine and doctors
cYZbaYeY$ @people and firms that pay
bXZaaYfZ$ @people one pays
beYZZgXY$ @places
adbXXVfc$ @receiving money
gaWYYWcd$ @refunds and paybacks
bZYaafYZ$ @religion and donations
hYaWUdZd$ @rent and housing
ccYZZXgX$ @repairs and services
cXddeZYU$ @savings and investments
ZciYXeWX$ @school and books
acXZYXhY$ @selling and takings
eYZYYZiY$ @shops and brands
ZgYaaaYZ$ @subscriptions
ccdYdbcQ$ @times and dates
ccbZYXeW$ @tools and materials
YhYaZXdX$ @transport
WhXZZYae$ @travel
ZbZaXUeg$ @wages and income
dcbZYYdX$ @weather and sport results
dfcZZWaX$ @wishing and planning
jXYZZYdY$ @work done for others
YecacZdT$ a
dXZaZYfZ$ after
bXZYfZeY$ all
XZZaaceZ$ altogether
cbXZYaeY$ an
dcbWXYeb$ and
fiWXgVYV$ at
bXZaaZhX$ back
YXYaaYlY$ ban
bbhZZYXX$ bang
aYaaaZda$ banh
XeaaaaYa$ bap
eZaaaZYZ$ bc
gXZaaZZZ$ because
cYaaaabZ$ before
bZeYdYYY$ bob
gZZaaaXa$ bread
fXaaaZYa$ bun
YYYaaZiZ$ buoi
dZaaaZYa$ butter
aYZaZYhZ$ by
iYZbbYWZ$ ca
jXaZZZXa$ cafe
eZZaaZaa$ cai
XbdaZYad$ came
eccZZYWZ$ canh
YYYaaeca$ card
XXYZZXke$ cash
WaaaaafZ$ chan
eZZaaaYa$ che
iYXZZYcZ$ chi
geXaZZWZ$ chieu
ZhXYdXdW$ cho
gYabbYYZ$ chua
YdXZaXga$ co
ZYZaaafY$ com
XeYaZZeZ$ con
fXXZYedX$ dai
fYdYaYZZ$ dau
YaZZhZZZ$ de
YcebZYcY$ deposit
gWYaaYbZ$ di
bfZaaZYY$ dich
jZaaaZVY$ dien
ZdXZZddX$ do
gZcbaYXY$ dong
bfYfYYXY$ dont
gWZaZYZd$ dua
bdTcVeiU$ each
XZZZYZkZ$ etsy
iYYZZZZZ$ even
XYYafcaa$ every
hYZaaZYZ$ expense
YZZaaZhZ$ extra
eaaVWbbd$ for
UdWeWbhY$ from
fYaaaaXa$ ga
eZaaaaYa$ gas
YhYaZYbZ$ gone
fZaaaZXa$ gung
cfYaZZYZ$ hai
edYaaZVZ$ hanh
bYaaZYea$ hat
fZZZZYdY$ he
fYaaaaXa$ hoi
YZZaagZZ$ home
YZaaZZgZ$ houses
bfYZZfWY$ i
TXRffeea$ in
ZZZabZXg$ interest
dZaaaaZZ$ internet
XWXkiXXY$ into
XZaaaZiY$ invoice
XZaaaZfZ$ khach
bZYabYfZ$ khoi
YZZbdZcY$ ky
dXYbaYda$ lol
dYZaadXa$ luc
hXZZZXdZ$ lunch
YZaaaagY$ luong
bXfaZXca$ ma
hYZbaZXY$ me
ceXaZYcY$ moi
dXcZZfYY$ month
ZdcZXWgX$ mot
daabZYZa$ mua
gYZaaZXa$ muc
fYaaadXY$ my
bcZaaYbZ$ n
YXaaaagY$ net
aYZaaZfa$ ngay
dhXaaXZX$ nguoi
iXZaaZXZ$ nhe
bYZaaZZf$ no
eZaaaaZY$ now
edZaaZUa$ nuoc
XYeeaYaZ$ of
gmZTXhUQ$ of 1 digits
lZYYZYZa$ of 10 digits
dfaUXbdV$ of 2 digits
aVbcaZfY$ of 3 digits
cTabZaga$ of 4 digits
lfbXXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXfd$ of 7 digits
XRafcWkZ$ of 8 digits
WXYhYYec$ of 9 digits
kgaUSVbe$ of cents
ageZYUfV$ on
eeZaYdXW$ out
gYdbaZYW$ paid
cXYaaYfY$ phi
adYZZbVe$ phong
XaaaaafY$ phu
XeYaaYfY$ plus
YeaaaZZa$ popcorn
fYaaaaYZ$ q
fdZaaZVa$ quay
cZaaaaYa$ rac
hZZbaYWa$ rau
YYZaaaiX$ received
fYaaZYXd$ rent
fZYaaYdX$ roi
eYYaZZeZ$ sat
aXfaZdXZ$ second
eYaaaZbZ$ so
eYYaaYeY$ sua
bddaaYWZ$ t
ZacaaZaa$ tang
ZfcYeWaW$ thang
heWXhUaW$ the
cZZaaZba$ them
dYZaaZcZ$ they
ecWXXceX$ this
gYZaaZXa$ thit
fdYZZYaY$ thoi
eZcaaYWa$ thuoc
YaaaaZeZ$ thuong
ddcWTbbb$ tien
XeaaaZcY$ tip
XYZZaZkY$ tips
eeUWgiWT$ to
fZaaaaXa$ toan
XZYaYalY$ today
eZYaaZcZ$ toi
dcYaaXaZ$ total
XYYZiYXf$ towards
dWaaaacZ$ tra
XaaaaZeZ$ tru
dZZaaZaa$ trung
WcfZYXbc$ two
gZZaaaXa$ used
bfZZaZWa$ va
WaYheYbW$ vao
dYYaaYhX$ ve
XWdZZdea$ vo
gbWZYaYd$ voi
cZaaaaZa$ water
WeZaZZeZ$ with
ZaYZZgcY$ worth
dcXZYXhY$ x
gXZaZZaZ$ xang
iYZZZZXa$ xoi
ZbaaadZZ?
ZbaaadZZ? ?
TnZVabdW@alcohol and going out
WgWaZXgZ@alcohol and going out #
ZlZXeTbW@alcohol and going out $
cdZaZYaZ@alcohol and going out .
YhZbaXZa@alcohol and going out @asking
XfabaZZa@alcohol and going out @correcting
YdZaZeWa@alcohol and going out @games music and films
WhYaZYeZ@alcohol and going out @times and dates
ZiZZZYYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadWZ@alcohol and going out for
XhZaaZYZ@alcohol and going out voi
ZeabaZXa@alcohol and going out w
bcZYVbcc@asking
dUaYYccd@asking #
bbXYWZfd@asking $
edVYYcfW@asking .
acWXYbeb@asking @asking
aWdYZddX@asking @buying
gZeZZWZX@asking @correcting
ceaaaYXa@asking @deleting
acYaadZY@asking @family
XZZaabfY@asking @feelings and greetings
iXZbbYXa@asking @friends and flatmates
ahZbaYWa@asking @games music and films
ZXZbaYga@asking @gifts and occasions
cZacXfTc@asking @giving money
abXdZXad@asking @health and units
XYfZZZfX@asking @insurance taxes and fees
hYZaaZXa@asking @meals and snacks
aYYaaYbe@asking @people one pays
ZdYaaccW@asking @receiving money
YeaXZZYf@asking @savings and investments
WXiaaYdY@asking @school and books
fXWaZdcY@asking @times and dates
YWdZZeWf@asking @wages and income
aeYaaZbZ@asking @weather and sport results
icZZaXXZ@asking @wishing and planning
fcZaaXYZ@asking @work done for others
bdWeXabY@asking a
afaaaaWa@asking but
XYgaZXdZ@asking for
ecXaaYYa@asking free
YZZabagZ@asking from
beYZaYdY@asking in
eeZaaXYY@asking my
ZYaaagYa@asking put
WfYaZXfZ@asking the
ccZaZdXZ@asking you
fabWagZU@baby things
hfWZYaVZ@baby things #
iaYXcdVW@baby things $
dXeZYdVa@baby things .
gYZabYYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
YZfbZYaa@baby things na
hYZabYXa@baby things size
WWVeWhed@benefits and allowances
XYZZadhX@benefits and allowances $
bbZfYZXa@benefits and allowances .
mWWaXXac@bills phone and internet
iXYaaZdV@bills phone and internet #
lWacXVZa@bills phone and internet $
hXZZZeWY@bills phone and internet .
jYZaaZYX@bills phone and internet @bills phone and internet
fZaaaaYZ@bills phone and internet @car fuel and parts
WeXYZWdg@bills phone and internet @giving money
hYZaaZXZ@bills phone and internet @health and units
hZYbbaXY@bills phone and internet @rent and housing
iYYbbaXW@bills phone and internet @times and dates
XZZaaZhY@bills phone and internet @wages and income
fYaabZYZ@bills phone and internet and
gZabaYXZ@bills phone and internet for
iZYabaXX@bills phone and internet t
bZaaaYdY@bills phone and internet to
faZaZZZZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbdaXaa@buying
eYamYUcT@buying #
dXcZTdbc@buying $
fZcbcYZU@buying .
gXdZaXaY@buying @asking
eXeZaZYZ@buying @buying
dYZZgZWZ@buying @car fuel and parts
VhdYaXbY@buying @clothes and shoes
jXWWafWa@buying @electronics
gVcaYXYd@buying @family
dXXXgeZY@buying @feelings and greetings
ZeVYZYbh@buying @giving money
gWXYZfZZ@buying @groceries
XcVYZddd@buying @health and units
XgWZaYfY@buying @insurance taxes and fees
YaZZaYfZ@buying @meals and snacks
iZXZaYYb@buying @medicine and doctors
WcYZaajW@buying @receiving money
fXZYaYdY@buying @repairs and services
XWXlgYYY@buying @savings and investments
adjXZXWZ@buying @school and books
XYfZaYeZ@buying @selling and takings
XcWZZZha@buying @times and dates
VeXYaYee@buying @wages and income
gfWZZYWa@buying a
dYbaafWY@buying and
YddZaZYa@buying cap
iYXXYXZh@buying dat
cWfZYdaX@buying for
YhYZYYZe@buying in
hZZaaYXa@buying o
hXZZaZZa@buying of
YZfabZcY@buying on
jZXZaYYa@buying sua
cfWXYWcf@buying the
YYYagXea@buying xe
hXWXaYdd@car fuel and parts
gcVZYWZe@car fuel and parts #
hYZXZUdc@car fuel and parts $
feXXfWVb@car fuel and parts .
aZZaaYfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYa@car fuel and parts @car fuel and parts
UceYXegW@car fuel and parts @giving money
fXZaaZbY@car fuel and parts @health and units
fYYaaZcY@car fuel and parts @insurance taxes and fees
cZdaaZYZ@car fuel and parts @medicine and doctors
bYZaaZYf@car fuel and parts @rent and housing
hZaaaaXZ@car fuel and parts @repairs and services
iZYaYZVe@car fuel and parts @times and dates
eXYeZbWc@car fuel and parts and
jXabbYWZ@car fuel and parts di
iWYbYcYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
gWZaZYdZ@car fuel and parts to
gZaYVcdW@clothes and shoes
faaYYacX@clothes and shoes #
iYaZUdaY@clothes and shoes $
cWZaaYhZ@clothes and shoes .
bXZZabeZ@clothes and shoes @asking
gWYaaYca@clothes and shoes @buying
hYZabYYa@clothes and shoes @clothes and shoes
cYYaadbZ@clothes and shoes @family
VXeaafZa@clothes and shoes @giving money
deZaZZXY@clothes and shoes @rent and housing
aeYaaZZZ@clothes and shoes @repairs and services
fXYZaZba@clothes and shoes @selling and takings
WXYaZede@clothes and shoes @times and dates
kXYaaXYa@clothes and shoes and
gVXaYhZX@clothes and shoes for
fYaaaZYa@clothes and shoes n
addUYccX@correcting
ZaWYYcgb@correcting #
ZfVZYbiW@correcting $
bWhZZXdX@correcting .
fWcZZeXZ@correcting @buying
jXZbaZXZ@correcting @car fuel and parts
dXZbaYdY@correcting @correcting
bZfaaXbX@correcting @feelings and greetings
YcZaZZda@correcting @games music and films
cbYaZdaX@correcting @giving money
eYdaaYYa@correcting @groceries
dYaaaZba@correcting @household things
hYYaaYVd@correcting @rent and housing
XeYbaZdY@correcting @times and dates
eYZabYdX@correcting @wages and income
WgYaZYdZ@correcting for
XYfZdeXY@correcting muc
cWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
ceZaZaXZ@correcting the
XdZaZYda@correcting to
gebYUaeS@cosmetics and hair
aWYabYiZ@cosmetics and hair #
kXXcWadW@cosmetics and hair $
gYZaaaYZ@cosmetics and hair @buying
hcYZaZXZ@cosmetics and hair @cosmetics and hair
dVbaZWhZ@cosmetics and hair @giving money
dfYaaZXZ@cosmetics and hair @rent and housing
gZZaaaXZ@cosmetics and hair @shops and brands
XYfbaZaa@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
WbYaZfcZ@cosmetics and hair for
bdbYZZZa@deleting
bdcWWbZd@deleting $
bbXaZXbe@deleting .
YYZbafYb@deleting @health and units
YgYadZXZ@deleting @insurance taxes and fees
cXZaadZa@deleting @medicine and doctors
ddZaZYYZ@deleting @transport
XdYaZYfZ@deleting to
hYYaaZYa@deleting xam
ggTWXYfa@drinks
abYaZYfZ@drinks #
ihXYZWYX@drinks $
fdYYYYdX@drinks .
fZaaaaXY@drinks @bills phone and internet
YYaZaZce@drinks @drinks
XeaXYaYg@drinks @savings and investments
YeaaaZZZ@drinks @times and dates
YYZZaabe@drinks @wages and income
fYaaaZYa@drinks leo
XXabaadd@drinks on
ecdYabaS@electronics
eXfVXebX@electronics #
dfaaVdZV@electronics $
YYZfaYdZ@electronics .
dZZbZYcZ@electronics @bills phone and internet
YXZbaagZ@electronics @electronics
lYWbYYXb@electronics @giving money
fZZaaaYa@electronics @medicine and doctors
eZYaaaYa@electronics m
dZaaaaYa@electronics top
YbbWbhcU@family
bbZYXfcW@family #
cdTXcjZV@family $
ebZXbbcW@family .
dcZZdcWX@family @asking
XXbaYhYa@family @baby things
cXgZZWba@family @buying
bXdaaYba@family @correcting
cZZaaYcZ@family @cosmetics and hair
aadXcdZW@family @family
cWYaZecY@family @friends and flatmates
XgXaXiWZ@family @gifts and occasions
ZVVZbXmb@family @giving money
eaWaYfYZ@family @groceries
bXWaZdea@family @health and units
fdaaYYVZ@family @meals and snacks
fVXaZecZ@family @medicine and doctors
bZYaaccX@family @people and firms that pay
ZYZaaZda@family @pets
VfgZYdWY@family @places
YddaZdXX@family @receiving money
XXYbZeda@family @religion and donations
YZaaZYbf@family @rent and housing
ZYZZgYcZ@family @savings and investments
WXiaeYYZ@family @school and books
YYZaacda@family @selling and takings
XbeaZcXZ@family @sports
cUhZXgXX@family @times and dates
gXXaZbcX@family @wages and income
ZdXaZWhZ@family @wishing and planning
bcZaacXa@family and
aZZaabdZ@family bay
WfabaXeZ@family chin
ZdeaXYbY@family di
XXeaaXfZ@family dua
YdeaZcWY@family for
XcYaZcdZ@family ha
eXXZXhZZ@family in
YXeaaYdZ@family khoa
YaZaaYea@family lay
fYYaaZbZ@family lien
ZYaaaZea@family moi
TYYaadkY@family nam
Waaaaeba@family nhan
YgYaadWa@family on
ZZZbaYbe@family sau
gYcZaZZZ@family tu
aaaXWdcb@feelings and greetings
bVbdYcdW@feelings and greetings #
cYZWZcaf@feelings and greetings $
caZbYXca@feelings and greetings .
YbWaZefX@feelings and greetings @family
dcdYZWWe@feelings and greetings @feelings and greetings
YdYaabbZ@feelings and greetings @gifts and occasions
fXXZfWeX@feelings and greetings @times and dates
ZebVYaea@friends and flatmates
aXYbbZgY@friends and flatmates #
ciaXUcYZ@friends and flatmates $
eWZaYccZ@friends and flatmates .
XcdaaZaZ@friends and flatmates @family
YeYaYgWZ@friends and flatmates @gifts and occasions
YXZbbXed@friends and flatmates @giving money
fXZbaXdX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YbaaZYeY@friends and flatmates at
VpZWWZcX@games music and films
XjcYZWcW@games music and films #
WqVYZVdX@games music and films $
cgbXXWeX@games music and films .
YcaaaYcZ@games music and films @asking
bfXZaYcZ@games music and films @buying
YkWaaZZY@games music and films @games music and films
YeYaaWfa@games music and films @gifts and occasions
ccYaaZaZ@games music and films @giving money
XcdaaYcY@games music and films @receiving money
daZaZYdY@games music and films @rent and housing
YVhaZYfZ@games music and films @school and books
WgZaaaaa@games music and films @selling and takings
ZgZaaZYa@games music and films @subscriptions
WcdZZeZX@games music and films @times and dates
WiZaacVa@games music and films @transport
YdeaZYaZ@games music and films @weather and sport results
YgaaaZYZ@games music and films at
afaaaaWa@games music and films but
YgZbaZYa@games music and films with
VaYWcldT@gifts and occasions
XebZYebX@gifts and occasions #
aabVaidT@gifts and occasions $
aaWYdfbX@gifts and occasions .
YbZaeWca@gifts and occasions @alcohol and going out
XeYaZccY@gifts and occasions @asking
eZZaaXcZ@gifts and occasions @bills phone and internet
YYaaadcZ@gifts and occasions @buying
XXYaYfgZ@gifts and occasions @clothes and shoes
YcaaZfXZ@gifts and occasions @correcting
WXYbZmWa@gifts and occasions @family
YXZaagcZ@gifts and occasions @friends and flatmates
UcWZXkdZ@gifts and occasions @gifts and occasions
fVYZZfbZ@gifts and occasions @giving money
acWZZUkY@gifts and occasions @health and units
XXZaffYZ@gifts and occasions @household things
WefZXeWY@gifts and occasions @meals and snacks
YYcbagXZ@gifts and occasions @receiving money
ZZYbZhWa@gifts and occasions @school and books
YYaaaXga@gifts and occasions @selling and takings
ZcbZXebX@gifts and occasions @times and dates
YYabZXiZ@gifts and occasions @wages and income
ZYaaaYfa@gifts and occasions @work done for others
bcZaaaZa@gifts and occasions and
YZZbaXga@gifts and occasions at
cWYbYkWZ@gifts and occasions for
gYaZaZYa@gifts and occasions top
ZZYYZecb@giving money
eZWXbYbe@giving money #
WabdVafb@giving money $
ecYUahXX@giving money .
VbbXYecd@giving money @asking
aWcZdabY@giving money @baby things
fYWaaXXg@giving money @bills phone and internet
dXXYfWfY@giving money @buying
eYYaZZXe@giving money @car fuel and parts
ZcfZYdZW@giving money @clothes and shoes
ZWZbahbY@giving money @correcting
dgXZYdXY@giving money @deleting
hZYbaYYZ@giving money @drinks
aYcWahaX@giving money @family
bXWZZdbe@giving money @feelings and greetings
hgVaYbYW@giving money @friends and flatmates
YfZaaXca@giving money @games music and films
aYZaaccZ@giving money @gifts and occasions
XadWccab@giving money @giving money
eXZaaeZY@giving money @groceries
VWXZZhed@giving money @health and units
YaaaaZeZ@giving money @hobbies and garden
gYYaaZZZ@giving money @insurance taxes and fees
cZYbfYYZ@giving money @loans and debts
ZXaaZedY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
cWeaaXgV@giving money @people and firms that pay
eZXaafWZ@giving money @people one pays
ZWXabiaY@giving money @places
cWdaZdbW@giving money @receiving money
hXXaZhZU@giving money @rent and housing
aYZZaZcd@giving money @repairs and services
ZXeZYgbX@giving money @school and books
WdZWadZe@giving money @times and dates
XZZafYeY@giving money @wages and income
ZcaaYdcW@giving money @weather and sport results
aXXaadgY@giving money @wishing and planning
dYcZeXUd@giving money @work done for others
XXWaZgae@giving money a
fXZaaaZa@giving money bang
WeeZaXdY@giving money cai
XXcZahcW@giving money co
XYabbZgY@giving money cong
XXYaYhZe@giving money di
VfXbZchV@giving money for
ZZabaaeY@giving money from
jYYXXVhY@giving money gui
ZXXZZeeb@giving money her
dXZZZYhY@giving money in
eXYaZfYY@giving money it
WZibbZYY@giving money lop
ZSVYXdhi@giving money me
bXYaZfcY@giving money my
fYbafXXX@giving money na
hYYaaXdX@giving money nam
ZZaaaadZ@giving money not
cYYbaYgY@giving money on
YZaZZZbf@giving money out
eZeZYbVZ@giving money qua
XYWZegWd@giving money quy
ZYYaaYah@giving money roi
cYbaadaX@giving money thang
bcVYYfbZ@giving money the
XZaaZYce@giving money their
eZYaaZbZ@giving money them
cXZaZaca@giving money tho
hWeZXbXZ@giving money to
jYbZZZXY@giving money tom
gYYaaYbZ@giving money truoc
dabebaWV@giving money vao
bYadbbYY@giving money vo
hZcWYYdX@groceries
fYZYYdbX@groceries #
kXbXbWbY@groceries $
iebYXTdW@groceries .
fYZbaXaZ@groceries @asking
aXZaZXbf@groceries @buying
YYXaZedZ@groceries @car fuel and parts
cXaZddYY@groceries @family
dYZaaXea@groceries @gifts and occasions
edbZZXaX@groceries @giving money
keXZZXXY@groceries @groceries
cXYaZccY@groceries @health and units
fXZbaXab@groceries @household things
bhZaaYWa@groceries @meals and snacks
hYZbbZWa@groceries @places
cXcaaYcX@groceries @receiving money
eZZaaZaZ@groceries @shops and brands
adYaaZYa@groceries @sports
dWcbaYeX@groceries @times and dates
cXbaaYdY@groceries @tools and materials
decZZYXY@groceries @weather and sport results
eWZaaZdZ@groceries and
dXZaZZfZ@groceries at
cWYaZebZ@groceries for
eZZaaZYa@groceries hai
bZZaaZdZ@groceries kho
gXZaaZbZ@groceries n
eZaaaZXa@groceries nua
dZZaaXfY@groceries rung
eYZbaZbZ@groceries so
dXYaaZca@groceries ta
ceYaaYbY@groceries voi
ccaXWbdY@health and units
dYgWdSac@health and units #
fadaWacV@health and units $
eeUWXZce@health and units .
cYYZadeW@health and units @asking
hYZbbYWa@health and units @buying
WfYaaXgZ@health and units @clothes and shoes
hXabbYXa@health and units @drinks
aaXaafcY@health and units @family
XhZZaZZZ@health and units @games music and films
XUVfXefc@health and units @giving money
fVWZaddY@health and units @groceries
fYcaaZXa@health and units @meals and snacks
jXYaaXZZ@health and units @medicine and doctors
aYYaadcY@health and units @people and firms that pay
YWYaaYhd@health and units @receiving money
ZZZbZhXa@health and units @religion and donations
hXXaaeVZ@health and units @school and books
YfZaaZYa@health and units @subscriptions
eeXaaXZY@health and units @times and dates
YZZabZgX@health and units @wages and income
YZZaaZfZ@health and units at
XgYbabaZ@health and units for
YYZaaZhZ@health and units in
bZZaadYa@health and units sua
WZZbaXef@health and units ta
XXZbbZhZ@health and units x
UgcWUbga@hobbies and garden
XiXabYbX@hobbies and garden #
aebWXcfV@hobbies and garden $
XeZaaYfY@hobbies and garden .
XeYaaadY@hobbies and garden @buying
ZYcaadaZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YdYaaXZe@hobbies and garden @hobbies and garden
bXZaaYfZ@hobbies and garden @household things
XfYaZYZe@hobbies and garden @rent and housing
YYZaaZgZ@hobbies and garden @selling and takings
XcYaaZgY@hobbies and garden @times and dates
YeZaaYcZ@hobbies and garden @work done for others
XbYaZgcY@hobbies and garden and
YdZZaYeZ@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
ZWZbaZgZ@hobbies and garden on
daXWcddY@household things
fYWYYbdb@household things #
gcSVefaX@household things $
eVYYdbfV@household things .
YdZaaYeY@household things @asking
hYZaaYXa@household things @buying
gXZaaZYa@household things @cosmetics and hair
edYaYWdY@household things @giving money
XdZaaZbZ@household things @household things
eXZaadYa@household things @meals and snacks
WXZaadfZ@household things @people and firms that pay
YYaeZacZ@household things @receiving money
XdfbZYXa@household things @rent and housing
YZaaaYea@household things @selling and takings
YXaaaafZ@household things @times and dates
fXZaaYcZ@household things and
eeaaYXaY@household things at
aUWZeffX@household things for
gZaaaZXZ@household things machine
dbeXUYbb@insurance taxes and fees
dcgaWUXa@insurance taxes and fees $
adXYYdfV@insurance taxes and fees .
eZYaaaaY@insurance taxes and fees @asking
XYaaaecZ@insurance taxes and fees @buying
XYbaaYcf@insurance taxes and fees @giving money
cXYZZZhZ@insurance taxes and fees @insurance taxes and fees
YYcZaZWh@insurance taxes and fees @loans and debts
aeXaaZfW@insurance taxes and fees @receiving money
WXXZaZhf@insurance taxes and fees @refunds and paybacks
WcaaaYdc@insurance taxes and fees @times and dates
jYWaaZXa@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
fWcZYdZX@insurance taxes and fees for
XXYZZece@insurance taxes and fees from
iZXaaZYZ@insurance taxes and fees y
eWaUYbag@loans and debts
adXaaZeX@loans and debts #
eZdXWUbg@loans and debts $
YYZaZfXe@loans and debts .
WYZbaWhe@loans and debts @family
ZaaaaYeZ@loans and debts @groceries
jZYabbZT@loans and debts @insurance taxes and fees
ZZabZeYa@loans and debts for
jZZaaZVX@loans and debts nam
YaaZZaYf@loans and debts on
hZZaaYYZ@loans and debts tom
jcWXXbcW@meals and snacks
iTYaZXgZ@meals and snacks #
ifUYYXca@meals and snacks $
dSdXWhfX@meals and snacks .
mZZabXUZ@meals and snacks @asking
dXZaaYfY@meals and snacks @buying
fYaaaaYa@meals and snacks @drinks
iXZaaYXb@meals and snacks @family
hWdaZaWZ@meals and snacks @giving money
iWZaaYZa@meals and snacks @groceries
cXcaaYcZ@meals and snacks @health and units
ZZaaaZda@meals and snacks @hobbies and garden
eYaaaZaZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
gVZaZcaZ@meals and snacks @meals and snacks
fXZaaYaa@meals and snacks @places
dXZaaYeY@meals and snacks @receiving money
eaaaaXZa@meals and snacks @religion and donations
cZaaaaZa@meals and snacks @rent and housing
eaabaYYa@meals and snacks @school and books
aZaaaYeZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
bYeaaYbY@meals and snacks @wages and income
bcYZZeaY@meals and snacks and
jcZaZXVY@meals and snacks at
fZZaaZXa@meals and snacks ca
fZaaaZYa@meals and snacks can
iYZaaZWZ@meals and snacks cong
gXZaaaYa@meals and snacks da
egYaZaUZ@meals and snacks for
eYaaaZZa@meals and snacks go
eXaaaYcZ@meals and snacks in
eZaaaZYa@meals and snacks long
XgaaaZXa@meals and snacks n
fYaaaZYa@meals and snacks nam
iXZbaYXa@meals and snacks o
fcYbbZVZ@meals and snacks on
fYZaaZZa@meals and snacks sa
hYabaZXZ@meals and snacks tai
eZaaaaYa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cfZZZcVZ@meals and snacks voi
fZZaaZXa@meals and snacks with
fYaaaaXa@meals and snacks xoi
mYYXXcaW@medicine and doctors
iUgZZVeW@medicine and doctors #
mbXXXbaV@medicine and doctors $
fYYZZeWZ@medicine and doctors .
hYabbYYZ@medicine and doctors @asking
dZZaaYba@medicine and doctors @family
gWXaYbcb@medicine and doctors @giving money
eYYaabaa@medicine and doctors @groceries
faZaaZXa@medicine and doctors @health and units
icYaZYVZ@medicine and doctors @medicine and doctors
bZZaaZdZ@medicine and doctors @times and dates
gZYaaYXc@medicine and doctors @wages and income
hXZabZXa@medicine and doctors and
fZZaaZZa@medicine and doctors c
iXYaZXbZ@medicine and doctors for
YZaaaYhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
fYZaaZYa@medicine and doctors n
faZaaZXa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZYaaZXa@medicine and doctors o
hYXZacWa@medicine and doctors tim
WYUXXcii@people and firms that pay
aeYaaYeV@people and firms that pay #
fZZVVcea@people and firms that pay $
ZZZZaZiX@people and firms that pay .
VcYaaYiZ@people and firms that pay @asking
YYaaaZbe@people and firms that pay @buying
YYYaafeX@people and firms that pay @family
ZaZaaZdZ@people and firms that pay @feelings and greetings
YXZaZiaZ@people and firms that pay @gifts and occasions
TVXaaWji@people and firms that pay @giving money
XYYbadeZ@people and firms that pay @health and units
VeaaaYfZ@people and firms that pay @meals and snacks
YXZbaacd@people and firms that pay @people and firms that pay
XXZaaXfe@people and firms that pay @places
YZZabYiX@people and firms that pay @receiving money
YXZaaabd@people and firms that pay @refunds and paybacks
XZZaaZZg@people and firms that pay @rent and housing
ZWYaZYdh@people and firms that pay @times and dates
aVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
ZfZbbYbX@people and firms that pay cu
YXabaYbf@people and firms that pay for
XYZaYbYi@people and firms that pay in
YZaaaZfZ@people and firms that pay lay
gYbWVbcb@people one pays
cYYaaYgY@people one pays #
fZbXWfcU@people one pays $
eWZaZebY@people one pays .
fYZbbXdX@people one pays @asking
gZZbaZZY@people one pays @car fuel and parts
VcZaaXhY@people one pays @giving money
gZZaaYbY@people one pays @wages and income
cYYbaXeZ@people one pays ca
fZaaaZYa@people one pays for
efWWVbfY@pets
bWYbaYhZ@pets #
fdWYXafX@pets $
ZcZaZXea@pets @alcohol and going out
YeZaaZbZ@pets @asking
dXZaadYa@pets @meals and snacks
WXZZZdhZ@pets @pets
XeZaaZcZ@pets @times and dates
bdZYWbac@places
chVZZTeb@places #
bbdZUbca@places $
bgcaXdVW@places .
YeYaaYeZ@places @alcohol and going out
acYZZcWe@places @asking
eYcaaYbZ@places @buying
lXYbbXWa@places @clothes and shoes
eXYbaXda@places @family
VaWZYeah@places @giving money
XcXaaagY@places @health and units
fXZaaeVZ@places @household things
bXgaadVY@places @insurance taxes and fees
bcZaZcYZ@places @loans and debts
hXXbaYaa@places @meals and snacks
WWZaafgY@places @places
XYZbbZhY@places @receiving money
VdXZXebd@places @rent and housing
XYZbabhX@places @school and books
aYYZfYad@places @times and dates
WfhbZYWX@places @travel
XXYaaYff@places @wages and income
YZcaaYdZ@places @work done for others
fcZaaYXZ@places and
ZYZaeZcZ@places in
XcZaaXgY@places on
aZZaZgXZ@places to
aZYXXYff@receiving money
eZbYXZba@receiving money #
XWZaZVkf@receiving money $
ZfYbYZdX@receiving money .
fZabaZXY@receiving money @bills phone and internet
dZabaYcX@receiving money @car fuel and parts
WXZbagbZ@receiving money @family
fZYaZVgY@receiving money @gifts and occasions
ZXYaaVjd@receiving money @giving money
ZXaaaedX@receiving money @health and units
jZZabaXW@receiving money @insurance taxes and fees
hYaaaZWZ@receiving money @meals and snacks
XZYbaZag@receiving money @people and firms that pay
XYaaaZbe@receiving money @rent and housing
iYZaaZZX@receiving money @repairs and services
YaWbaagZ@receiving money @school and books
WbYaZcYh@receiving money @times and dates
VYZaaYja@receiving money @wages and income
WZZbaZhZ@receiving money @work done for others
dbZaZeWZ@receiving money a
XYZaaahY@receiving money chia
XYZbbefY@receiving money cong
XZabaaYg@receiving money du
gaaaaaWY@receiving money hang
XdYZZYed@receiving money in
caYaaXbc@receiving money me
YZZaaecY@receiving money money
cYaaaYeX@receiving money my
deaaaZWZ@receiving money one
YYaabaWi@receiving money phong
YYZbbYhZ@receiving money roi
bcZaaYWe@receiving money the
ZZZaaZfY@receiving money through
VcdaZXaf@receiving money to
eaaWWWfc@refunds and paybacks
ZYabaZfY@refunds and paybacks #
dXdXXVec@refunds and paybacks $
dYbYYWdd@refunds and paybacks .
XYYZaZjZ@refunds and paybacks @buying
ZdZZaXdZ@refunds and paybacks for
WXXXXrcX@religion and donations
XXdZakWY@religion and donations #
aUZYYpaX@religion and donations $
aYYaZhZa@religion and donations .
bZZaacaZ@religion and donations @buying
YYZbbahX@religion and donations @giving money
WXYaZmYZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
ZWYZZbed@religion and donations @times and dates
ZZaaafYa@religion and donations and
YYabafXa@religion and donations guy
ZZZaafYa@religion and donations quy
ZYZaagXa@religion and donations xay
gaWUbXag@rent and housing
dYaYWcZe@rent and housing #
icYVZZbY@rent and housing $
ibUWeZZa@rent and housing .
bXZaaYZf@rent and housing @asking
YcZaaYfY@rent and housing @family
bYZaZXbe@rent and housing @giving money
XYYaaZdf@rent and housing @health and units
cZZaaYeY@rent and housing @hobbies and garden
iXYaaZdV@rent and housing @insurance taxes and fees
hWZZaYZc@rent and housing @places
aYbaaZVh@rent and housing @receiving money
YVXZfXcg@rent and housing @rent and housing
hZbYZaZX@rent and housing @savings and investments
iXbaYXWc@rent and housing @times and dates
eXcaaZXb@rent and housing @tools and materials
bZZaaYYf@rent and housing @wages and income
eYcaZZYb@rent and housing @weather and sport results
YYaaaZhY@rent and housing at
eWYaYXed@rent and housing for
WXZaZYZl@rent and housing from
YZZYehYY@rent and housing fund
bfXaZZcY@rent and housing goes
cWXYeXah@rent and housing in
WYdaaebY@rent and housing moi
XXYZeXbi@rent and housing money
dXZaZYYf@rent and housing on
XYabZZag@rent and housing out
gYZaaZWb@rent and housing t
fYZaYgXX@rent and housing to
bdZaZZaY@rent and housing with
ccVbUXhb@repairs and services
gcWYYXbc@repairs and services #
fdafWTbZ@repairs and services $
eaZaYXfY@repairs and services .
aYZaaZWh@repairs and services @car fuel and parts
WeaaaYeX@repairs and services @giving money
YZZabaeY@repairs and services @household things
XZaaaZce@repairs and services @rent and housing
bWZaabeZ@repairs and services and
YZaaaYfa@repairs and services front
YaZZZYhZ@repairs and services to
QSWqmUSh@savings and investments
UacieWUb@savings and investments #
WUTmjTYg@savings and investments $
WWXlgWZa@savings and investments .
WZYWiYYh@savings and investments @buying
WWXcgaXg@savings and investments @giving money
YaZYZaZh@savings and investments @loans and debts
XXXmaYXb@savings and investments @savings and investments
cZZddZXY@savings and investments @times and dates
YZaXYZZk@savings and investments @wages and income
ZZaZfZZZ@savings and investments dai
ZZZXZaZi@savings and investments distribution
ZYaYhYXd@savings and investments for
YaaZaaYf@savings and investments from
ZYafaaYa@savings and investments of
hZaZaaYX@savings and investments phong
XUnWbabY@school and books
cTgZYddW@school and books #
aWmVYcaW@school and books $
VdeWgaUb@school and books .
ZVeYZadb@school and books @asking
WZfbaYdZ@school and books @baby things
YZeaaYdZ@school and books @buying
XZdaaZdZ@school and books @car fuel and parts
gZbaaYWZ@school and books @clothes and shoes
XYeaaYda@school and books @family
YecaaZXa@school and books @games music and films
YZaaZiXZ@school and books @gifts and occasions
aWdZfadU@school and books @giving money
bZaaaXda@school and books @health and units
bYfaaZYa@school and books @hobbies and garden
TVjZZeab@school and books @insurance taxes and fees
fXWbaYdZ@school and books @meals and snacks
bXcaaXZd@school and books @receiving money
WWkZYeZY@school and books @school and books
dbcbaYWa@school and books @sports
fWiZXWbX@school and books @times and dates
cYcaaeXX@school and books @tools and materials
WYWaaYje@school and books @wages and income
cZfbaYYY@school and books @weather and sport results
XZaaaYhZ@school and books @work done for others
dWgaaYXZ@school and books a
ZaeZaaYa@school and books chung
WXcZZZbh@school and books cu
XdeaaXaa@school and books fair
UbhZXfbW@school and books for
ZafaaZYa@school and books ky
WadaaZfZ@school and books lop
ZZgaaYZa@school and books luyen
YZiaaZXZ@school and books my
ZZeaaaYa@school and books n
XXhaZYeY@school and books on
ZZfaaZYZ@school and books online
YZeaaYcZ@school and books toan
ZeXXXYmW@selling and takings
faeXZWdX@selling and takings #
bdZXXbiT@selling and takings $
bdYYYYgY@selling and takings .
aZaaaaca@selling and takings @asking
YdZaaZba@selling and takings @clothes and shoes
XdZaaeZZ@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
ZYZaaZgZ@selling and takings @groceries
WZaaaZce@selling and takings @meals and snacks
ZaXaaZhY@selling and takings @receiving money
YXZaaZhZ@selling and takings @selling and takings
aXZaaZgZ@selling and takings @times and dates
YZaaaafX@selling and takings @wages and income
ZXZaaZfa@selling and takings a
YZYaaZiY@selling and takings cu
eXYaZZeZ@selling and takings for
YXZaaZiZ@selling and takings my
YYaaaZga@selling and takings one
YeaaaZbZ@selling and takings out
bXZaaYgY@selling and takings the
jTVWbYgc@shops and brands
jXZaaZYY@shops and brands #
lYVXXbaa@shops and brands $
eXYXeXgX@shops and brands .
fXaaaZaZ@shops and brands @buying
fZaaaaXZ@shops and brands @groceries
fXZaaZWf@shops and brands @health and units
ZaaaaZXe@shops and brands @places
XYZaZafd@shops and brands @rent and housing
YaaaaafY@shops and brands @selling and takings
eZaaaZYZ@shops and brands @shops and brands
dYZaZZdZ@shops and brands @times and dates
eaaaaaYZ@shops and brands phien
VncUcZdS@sports
ajbXXcYW@sports #
XjeWWacV@sports $
XiXYeaWZ@sports .
YgeaZYXZ@sports @giving money
YbZaZZda@sports @household things
YcYaaZeZ@sports @places
ZWeaZZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
XhYbaZYa@sports @sports
YfZaaaZZ@sports @times and dates
XeZaaZcZ@sports @weather and sport results
ZXfaaZcZ@sports @work done for others
gcYaZXaZ@sports for
VkeVVSef@subscriptions
XlcYYWfT@subscriptions $
ZXYbbYed@subscriptions @giving money
ZYabbagV@subscriptions @refunds and paybacks
YWYaaZgc@subscriptions @wages and income
bbbXZYdb@times and dates
fZZYYUfd@times and dates #
abbXYWfc@times and dates $
cZZadZZZ@times and dates .
XgcZZYaY@times and dates @alcohol and going out
gcXaZcYW@times and dates @asking
cZYaaaWe@times and dates @bills phone and internet
gdWZZXeX@times and dates @buying
YfYbaYdY@times and dates @correcting
acYaaYdY@times and dates @deleting
eWXaZfbZ@times and dates @family
adZaaXeY@times and dates @feelings and greetings
WdYaaZeZ@times and dates @games music and films
XWeaZdcZ@times and dates @gifts and occasions
ZecWdbYY@times and dates @giving money
fWYadYcY@times and dates @groceries
WgZaZcaX@times and dates @health and units
YXYZaZef@times and dates @insurance taxes and fees
hccaaXUZ@times and dates @loans and debts
ceZaaYYY@times and dates @meals and snacks
hXcaaZWZ@times and dates @medicine and doctors
XWYbaZgd@times and dates @people and firms that pay
WceaaYdY@times and dates @places
aVWZdXhd@times and dates @receiving money
XZZbbagX@times and dates @refunds and paybacks
dceaYXVb@times and dates @rent and housing
ZZZZcaZe@times and dates @savings and investments
VWiZZbdY@times and dates @school and books
UeXZZYfd@times and dates @selling and takings
cYZbaZcY@times and dates @shops and brands
XcXbaZiY@times and dates @sports
aZWadYeZ@times and dates @times and dates
gbWaYYeY@times and dates @transport
ddYaZZcX@times and dates @travel
aaVYYhfY@times and dates @wages and income
bdWaaXgX@times and dates @weather and sport results
eZYaZYdZ@times and dates @wishing and planning
dbXaZYfW@times and dates @work done for others
YdaaZZca@times and dates and
WeYaYWge@times and dates at
YYZaaagY@times and dates chia
YZhZbaYZ@times and dates chung
YZZaaZfZ@times and dates dc
acYaZcWd@times and dates di
YWZbadfZ@times and dates door
bcYaYXdc@times and dates for
XgaaZdWZ@times and dates hand
XcbZeXcX@times and dates in
gXaaaaWa@times and dates minh
aXYbbZhY@times and dates moi
WcccdbWZ@times and dates muc
XcYZZZhZ@times and dates my
bYZaaYeZ@times and dates ni
dcZaaZXZ@times and dates o
XcYaaafY@times and dates of
YfabaZZZ@times and dates off
eWZbaZeX@times and dates on
YYZaaZhZ@times and dates rate
YYYeXcbd@times and dates roi
dZZaaZcY@times and dates so
dZZaaaZa@times and dates supply
eYZaZYeY@times and dates the
ZZaaaaeY@times and dates they
cZZaaZdY@times and dates thu
hZZaZZYZ@times and dates to
gYZbaZXa@times and dates truoc
bdZaZYbY@times and dates with
WXZaaahZ@times and dates x
bZcZZabZ@tools and materials
bdcYYWac@tools and materials #
dVecbaYY@tools and materials $
cceYcWaW@tools and materials .
dXXaZedX@tools and materials @times and dates
kfVWYaaV@transport
ibYaaZVZ@transport #
keZXWYcV@transport $
dWYZYeeY@transport .
fcZaaYWZ@transport @asking
gWZaaeWZ@transport @car fuel and parts
VXaabZia@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
jaYaaZVZ@transport @selling and takings
jUYaZZeX@transport @times and dates
hYZaaZYZ@transport @transport
XiZbZYXa@transport for
gYZbbZXZ@transport ra
fYZaaaZZ@transport so
iYYagXVZ@transport to
ZibVdYZY@travel
YkdZYXcU@travel #
ZhgWUTeb@travel $
gabYcVaY@travel .
XdYZeYXd@travel @buying
WcYaYgfV@travel @giving money
WaYaZcfZ@travel @health and units
cWYaiXbY@travel @household things
ZcYaaacZ@travel @insurance taxes and fees
VlXbaYbX@travel @places
XcZbbZdY@travel @receiving money
ZYabaaXf@travel @refunds and paybacks
XceaYYeY@travel @rent and housing
XaYaZYdf@travel @times and dates
YXZaZZdf@travel @wages and income
deYaZZYa@travel a
jUYbaZYa@travel di
ZiZbaZXY@travel for
gXaaaaWa@travel ly
kWYbZaWZ@travel on
acfZdVaX@travel to
YVWZYXjk@wages and income
RWcdYXif@wages and income #
YWYVWZjj@wages and income $
YSdaVdef@wages and income .
YYZaaYee@wages and income @asking
XZaZaZbe@wages and income @bills phone and internet
WZaaaZgY@wages and income @buying
fdYaaXbV@wages and income @clothes and shoes
cXZaZXgZ@wages and income @correcting
YZabbZZf@wages and income @feelings and greetings
WZZaaYah@wages and income @giving money
eZZaaZcY@wages and income @groceries
XaaaaZfZ@wages and income @household things
hYYZZZWe@wages and income @insurance taxes and fees
XZaaaZce@wages and income @people and firms that pay
iZZaaYYY@wages and income @people one pays
dWXZYXff@wages and income @receiving money
hYZaaYXb@wages and income @rent and housing
XYZabZcd@wages and income @repairs and services
ZZaYYZce@wages and income @savings and investments
WZcZZdbb@wages and income @school and books
XYZaaafZ@wages and income @selling and takings
WZaaaZdd@wages and income @shops and brands
VVVYgXig@wages and income @times and dates
YaaaaaeZ@wages and income @wages and income
XaZZeYfY@wages and income @wishing and planning
WYZagZgX@wages and income @work done for others
YZZaaZgZ@wages and income binh
XaaaaZfZ@wages and income cong
UeYaZXgd@wages and income for
WYZYZXif@wages and income from
YZYaaYgb@wages and income her
YZaaaZgY@wages and income hit
XYYZYXla@wages and income in
eYabaZaZ@wages and income it
YYZaZZjY@wages and income jar
nYaZaZTY@wages and income kho
XaZaaabd@wages and income lai
WXZaaVif@wages and income me
gaaaaaWZ@wages and income nhan
aYXZZYeg@wages and income on
ZYZZZZbf@wages and income out
WZaaaaiX@wages and income t
dXXaabea@wages and income the
XZabaZbf@wages and income thu
XZZaaafZ@wages and income thuc
YZaZaaYh@wages and income tien
YYYaaddZ@wages and income to
hZaabZXY@wages and income tom
aebXZaZb@weather and sport results
ccbZYWab@weather and sport results #
bfbaZWZY@weather and sport results $
afZXZUeb@weather and sport results .
XdXZZgcX@weather and sport results @buying
hYYaaZaY@weather and sport results @clothes and shoes
YXZbaedZ@weather and sport results @family
adaZZbcV@weather and sport results @giving money
fdXaaYWa@weather and sport results @groceries
XdXaaZgX@weather and sport results @insurance taxes and fees
ZdZaaYba@weather and sport results @meals and snacks
ahYaaYXa@weather and sport results @medicine and doctors
YZeaaYbZ@weather and sport results @school and books
UUcZgbae@weather and sport results @times and dates
afZaaYZa@weather and sport results @transport
XeXaZbfY@weather and sport results @weather and sport results
dYZaaabY@weather and sport results @work done for others
ZYZbZgYa@weather and sport results for
abXaZdaZ@wishing and planning
ZXWgZXfd@wishing and planning #
feaWWddT@wishing and planning $
fWXYYeac@wishing and planning .
dYZaaYcZ@wishing and planning @asking
XYXaZcdd@wishing and planning @giving money
aYYaaYiY@wishing and planning @receiving money
fYZbaXcZ@wishing and planning @wishing and planning
babccXZX@wishing and planning be
YdZZfZYZ@wishing and planning vao
ZZcXZVlZ@work done for others
UVWbbYqZ@work done for others #
ZaXXXamZ@work done for others $
fcXYYXiV@work done for others .
hXYaaYaZ@work done for others @clothes and shoes
ZXYaaaga@work done for others @games music and films
bZXbaYiW@work done for others @giving money
dYYaaaaa@work done for others @meals and snacks
XYZbbagZ@work done for others @people and firms that pay
YZZaaagZ@work done for others @places
bYYZaahX@work done for others @receiving money
WYjaaZaY@work done for others @school and books
ZYYaaaea@work done for others @sports
bWVaZehX@work done for others @times and dates
YgZbaaYZ@work done for others @transport
XZYabaiX@work done for others @wages and income
eZZaaaaY@work done for others @weather and sport results
ZXeZZYgY@work done for others @work done for others
ZYYbaYha@work done for others a
XeZbaZcY@work done for others at
ZaZaaZfY@work done for others done
XXeaZXiY@work done for others for
YZaaaZea@work done for others ho
ZYaaaaea@work done for others in
YYZaaahY@work done for others money
XcZaaZdZ@work done for others on
XaZaaZfZ@work done for others t
YXYaaZjZ@work done for others the
YXfabbaZ@work done for others x
dfUdaSkT^ #
ebYdfYbR^ $
SoVYXdfX^ @alcohol and going out
ebdWWaiS^ @asking
idVYWfYX^ @baby things
XYZaafbZ^ @benefits and allowances
pWVZZVab^ @bills phone and internet
bcbiSbZV^ @buying
oSXYXZad^ @car fuel and parts
lbYWXcbU^ @clothes and shoes
becXWXdZ^ @correcting
gjcXWScW^ @cosmetics and hair
YacbcaXZ^ @deleting
edVWXbea^ @drinks
hcfUdSbW^ @electronics
bWdVfddV^ @family
cdTcWgYa^ @feelings and greetings
TddYWbed^ @friends and flatmates
VrcXYSaZ^ @games music and films
VZTYbmfW^ @gifts and occasions
eccaakTQ^ @giving money
kaVXXZba^ @groceries
edYdbbZR^ @health and units
SkZVWeeb^ @hobbies and garden
gaUXWbfc^ @household things
hgZaWTZb^ @insurance taxes and fees
iUVXXahc^ @loans and debts
oaXZYXYX^ @meals and snacks
sUVaaXaX^ @medicine and doctors
aXRYYbjg^ @people and firms that pay
jXWYYacb^ @people one pays
hgWYXUhW^ @pets
dbVWVdbg^ @places
cXWXXZgg^ @receiving money
dbVXYcfZ^ @refunds and paybacks
TTVZZteX^ @religion and donations
oRUXaYZh^ @rent and housing
caVXYUmc^ @repairs and services
SSUolUTl^ @savings and investments
aXmYXabW^ @school and books
ScWaaWsW^ @selling and takings
lTWYYWhc^ @shops and brands
YrdYXTYW^ @sports
YicWWVag^ @subscriptions
bdcYUYdb^ @times and dates
ZZabcbZZ^ @tools and materials
oaUZYVba^ @transport
clVWfVXa^ @travel
YVTZXWkl^ @wages and income
bheVcVeS^ @weather and sport results
gZXZYfZX^ @wishing and planning
XbbYYVmZ^ @work done for others
ZdUfVfeW^ a
gYZaaZYZ^ add
YZaaaZgX^ agency
XdZaZZUi^ airbnb
YXabaZgZ^ airport
hYZaaZXZ^ aldi
nTXaaWbZ^ an
gYXbZWfY^ anh
lWXZbaWa^ ao
hZZaaZXZ^ auto
bXYadZdY^ ba
cYZaadYa^ baby
ZYZbaZfa^ babysat
iZZaaYXZ^ bach
aYZaaZZd^ back
UTUaaVte^ ban
rUZbbWUZ^ banh
YZZaaaae^ bank
jXWaaXdZ^ bao
YXWaageZ^ be
fYZaaaYZ^ beans
YiYaaZXa^ bia
YgYbaaXZ^ bida
YaYbafYa^ bieu
fYZaZYdY^ big
iYYaaZXa^ bim
YiZaaYYZ^ bingo
YcZaafWa^ birthday
hZYbbZYZ^ blood
bXYZZdeZ^ blue
abUWkZfV^ bo
YeYaZZfX^ board
ZgYZZYWf^ boat
XZZZaajX^ bonus
cWfYYdVd^ book
deYaZZXZ^ booked
YXZaaZhZ^ booking
eXYZafYZ^ boots
XeYjaYWZ^ bought
YfZabYYa^ bowling
dYYaaZdZ^ bread
fZZaaZYZ^ broadband
jYYaaYYY^ bua
qUYbaYUZ^ bun
mVXaaYaZ^ bus
hfVZYeWW^ ca
fVZaaYgX^ cafe
WcdZYXaf^ cai
gYaaaZYZ^ calpol
YeXZYcfY^ can
kXYaaYXZ^ canh
gWYaZYeY^ cao
XfeaZYYZ^ cap
bYYaZZiY^ car
fXYZfYXZ^ caravan
ZZaaaZgY^ cash
eVYZbYiX^ cat
dYYaaZdZ^ cha
YYXaaZjZ^ cham
gdYaZYXY^ change
kWaaaYWa^ chao
eWYaaYgY^ chay
YZaabZgY^ check
XdXaaZgZ^ chess
gXXYZWiZ^ chi
fXaZaZXe^ chia
YbbWVfWj^ cho
YhYaZYbY^ choir
XZYZaaiZ^ chot
YXZafcbZ^ christmas
eZZaaYeX^ chu
aYXaZXkY^ chup
ZZZbahXZ^ church
YcafbZbV^ chuyen
YgZabZXa^ cinema
dYYahXXa^ ck
XYZbaahZ^ cleaned
YYaaZeeX^ client
YcZaaZda^ club
ZYVWZZcn^ co
ZhZbZZXa^ coach
ZYZaaZga^ coached
gcZZaYXZ^ coffee
YZabagYZ^ collection
sVYaaVVY^ com
XYYaaajY^ commission
cUgadUdX^ con
YhZaaZXZ^ concert
VdYaadfW^ cong
eZaaaZXa^ cough
jYYaaZYZ^ council
YYZbaYha^ covered
faZaaZYZ^ credit
XZZabZhY^ cty
YYZaajYZ^ cung
aWZabYhY^ cuoc
XdYaZgZY^ cuoi
ZYaaaZgZ^ customer
WiYZaZcY^ da
XYZbZhYa^ dam
WcdZZXiX^ dan
XeYaZXfZ^ danh
XYiaaZbY^ dat
lVXaaZZZ^ dau
WcSZXeic^ day
ZaZhYaZZ^ dca
fZaaaZYZ^ dentist
cYZbYYiW^ deposit
dfZXXceT^ di
hYZaZYZa^ diapers
XYXbbYjZ^ dich
XWZbaXmZ^ did
gXYaaZbY^ dien
jXYaZYbY^ diesel
gaZaZXaZ^ dinner
YabYZbYg^ dividend
YZaXYaYj^ dividends
lVXZaXeY^ do
bXZaaYhZ^ dog
edbXadYV^ doi
eWZaZYfY^ don
YXZaaYkZ^ donate
ZYaaZfYa^ donated
hTmaYdXR^ dong
fXaaaZZa^ dont
cYgaZZYY^ dry
XiZaaZZY^ du
nYbaZWVY^ dua
ZZZaaYfZ^ dude
gYXaaYcZ^ dung
XZZbaWjY^ duoc
bYZaaYfZ^ eggs
fZaaaaYZ^ electric
hZaaaZYY^ electricity
eYXbaYfY^ em
bYhaaYXZ^ english
YiYbaZXa^ entry
ZZZdXZZf^ etf
XYZbZahY^ etsy
YeZaaZbY^ evening
YYeaZZdZ^ exam
YXXaZYeg^ extra
hYYaaZYa^ eye
bZaaaZXe^ farm
YaZaaZYg^ fd
iXYYaeXZ^ filled
UffYYWdc^ first
WYZaaZde^ fixed
cZZZZZXf^ flat
ZZabZfXa^ flowers
XXeZZebY^ food
hYZaaYYa^ formula
ZZZaaZgZ^ four
ZZZaaaea^ freelance
YXZaaagZ^ friday
jZZaZZXZ^ fuel
YYZaZZia^ full
eYYZZWgZ^ funeral
hWZbaZaZ^ ga
iXZaaZXa^ gao
XZZaaYbg^ garage
gYZaaZbY^ gas
bVXaXnZY^ gave
hYZaaYZZ^ ghe
dYXaZYhX^ gia
aXZaaZgZ^ giat
neUZaXUY^ giay
YYYaabfa^ gift
XiYaaaaY^ gig
dYYaaZfX^ giu
chaXYdWW^ goi
ZiXaaZXa^ golf
eWWgYhVW^ gop
fZWYXaeb^ got
fWYZaYfZ^ grab
YYZbagYa^ grandsons
eYZaZeXY^ groceries
dVYcjmQR^ gui
eXZaaYcZ^ had
bbWZYWfe^ hai
bbXaZYgY^ half
XYZbZYkY^ han
ZcXZZWiZ^ hat
fZYaaaZZ^ health
eZaaaaZZ^ heating
aYaZZZgY^ hedge
YYYZZdfZ^ helped
XhaaaZXZ^ hen
XeYZaeaY^ ho
fVWZZcgX^ hoa
XYZZaZjZ^ hoan
UXraZXZX^ hoc
YYZagZgW^ holiday
ddXaabZY^ hom
cYYaaccX^ home
dYXaacbZ^ hop
aZZaaXgZ^ hospital
edZaYZXZ^ hostel
hZXaZZdX^ hotel
fYaaYZeW^ house
kXYaaZXZ^ hu
YYZaZYjY^ hung
XZXbbahY^ hv
adYaZgWY^ i
XiYaaZYa^ ice
YWoaaXYY^ in
hZZaaZaV^ income
fZYaaZYa^ insulin
XaaZaaXh^ interest
jZaaZZYX^ internet
XYaaaahX^ invoice
YZaeYaYd^ isa
YhZaaZXZ^ karaoke
hXZaaZXa^ kem
VfZaaXlS^ khach
kZYaaYWZ^ kham
VWoZZeVX^ khoa
YZaccdUc^ khoan
cbZXfaZX^ kids
hYZaaZYZ^ knee
UXcXXYXr^ lai
bVeZYVkY^ lam
YlYaZZXZ^ lan
bXYabYiX^ lanh
WZZbaYja^ lap
nYWaYZWb^ laptop
YiYaaZYZ^ laser
YYZaaZbe^ late
bfZZaYdW^ lau
hXaZaZbY^ laundromat
jZYabZWZ^ lay
YXgaacZZ^ le
hZYaaYYZ^ lent
YZfaaaYa^ level
YXZbaiWb^ li
YYYaaaga^ library
gZaaaZXZ^ lidl
YYfZZYeY^ lifeguard
iZZZaZYZ^ light
eWXYYegY^ load
YZaabYXh^ lodger
YZZaaafZ^ logo
XYeaaYeZ^ lop
YkYbaXXa^ lost
ZgYaaaYZ^ lottery
jWZZZYcY^ lunch
dWXZaYnT^ luong
YYaaaagZ^ lyft
kYYZaZYa^ macbook
gZaaaaYY^ mang
YZZaaZgZ^ market
aYYaZXee^ mat
YeXaaZeZ^ match
eViZXXdX^ may
VXYaaVrY^ me
gYZaaZYa^ meal
iYZbZXYa^ men
jXZaaZYZ^ metro
nWXZacVY^ mi
bYZaaYgZ^ milk
YZZZbZhY^ miss
gYYbbZXa^ mo
fYYaYUjX^ mom
cYYaZfYZ^ moms
cXXeZfXY^ monthly
jZZaZZYY^ mortgage
bdbYeWaX^ move
ZYZaaafa^ mowed
YYabaZgZ^ mr
YYZaZXkY^ mrs
cbejTdVT^ mua
XWegYWgX^ muc
XXYbZoVa^ mung
YiYbaZYZ^ museum
fcbWUfZY^ my
ZZaaaada^ nails
iYZbbYWZ^ nam
iaZaaYWZ^ nanny
fkVeXVXX^ nap
fYZaaZZa^ nappies
XYYZagfX^ nau
YZZaaXiY^ nay
mXXZaYYY^ nem
hbZaaZWY^ net
YiYaaaYY^ netflix
mdYZYWXX^ new
caWZZZeb^ nha
lXXZYUcc^ nhan
YYXaaZlX^ nhat
YjZaaYXZ^ nhau
aZXZagcY^ nho
YYZaaZiX^ nhuan
XcXaaagX^ night
YXZbaZhY^ no
gYZaaYYa^ non
hXcgXbVV^ nop
fUYaaYgZ^ nuoc
iYZbaYXZ^ o
YZZaaiYZ^ offering
fYZaaXeY^ office
gZZaaaXZ^ oil
YXZaZYlY^ old
XYiaZYdX^ on
eYabZYcZ^ one
XVgZYdeY^ ong
YYYaaZiZ^ online
YfZaaZYZ^ opera
YYZaaZgZ^ overtime
lgZaaXUU^ paid
XZZaaYkX^ pay
YZaaaahX^ paycheck
ZaaiYZYX^ pension
XYYZaZjZ^ per
lYZaZYWZ^ petrol
fZZaaZYZ^ pharmacy
ZYYaaafa^ phat
cViZZYdW^ phi
oVYbaYUZ^ pho
kXYaaYYa^ phone
bVVYYhZi^ phong
ZZcaaZca^ photo
UYXaaelW^ phu
gZZaaZYZ^ physio
bYZZaZfZ^ picked
abYaaYeZ^ pizza
YfZaaZZa^ pokemon
YhZaaZXZ^ poker
ZWZaaYhb^ pony
YZgaaZYa^ praxis
fXZfZZYZ^ premium
eZaaaZYa^ prescription
YYYaaZhZ^ private
YZZaZYhZ^ pub
WZcdgeXT^ put
hVXZYlUY^ qua
UgYaaWhY^ quan
YYZaaZec^ quarterly
fZeaYZXZ^ r
gXZaaZYa^ ramen
jYYaaZWZ^ rau
dYeaaYXZ^ reading
hYYZaZXc^ received
YYaabYga^ refund
nWXZYXUh^ rent
XZZaaZbf^ rental
YYabaZYh^ rented
fZaaZZYZ^ rice
iXZZZZZc^ room
YYXhfYYY^ rrsp
XXnaaXVZ^ sach
VYZZaanV^ salary
YaaaaagX^ salery
YZZZaZiX^ sallary
XYZYZZlY^ salry
XhZbaZYa^ san
dUWZZedc^ sang
ZYZabYgZ^ saturday
ZaaaYaZf^ savings
iTZZYbfW^ school
XiZaaaYa^ season
XfXaaXgZ^ second
YYYaZhYa^ send
ZXeZXjWY^ sent
YYYbbYiY^ sep
YYZaaagZ^ ship
WYYYZYie^ shop
ZWYaaYja^ show
gYZaaaYa^ sieu
kYYaaYXZ^ sim
YXYbadda^ sinh
YYYnYYZZ^ sip
XiYaaZaZ^ ski
ZhZaaZXZ^ skin
XYabahYZ^ slipped
XdeZXZXe^ so
XhYaZYcZ^ soft
WdXaZXlY^ sold
ZXZaaZce^ someone
XXhaYYeZ^ son
dceZZWWZ^ spent
YYZbahWa^ sponsored
XcYZaZXi^ spotify
fcZaZZYZ^ staff
YZaaaafa^ stall
XaZaaaea^ steam
YZaaaaiW^ stipend
ZZZgYZYc^ stocks
kbVZYYdW^ sua
YXZaaYhZ^ sunday
YeeaZZXZ^ swimming
gYXZaYdY^ ta
VcWaZkaY^ tang
YXYaaZiZ^ taught
XXYaaajY^ tax
hXaaaZXa^ taxi
ZZZaafYZ^ temple
YZabaYVi^ tenant
gZZaaaYZ^ tesco
gXXZaYWg^ thang
dZZZZZba^ that
fYXaaXfY^ thay
cXfYXbXd^ the
ZfZaaZYa^ theatre
jZYZaYYa^ them
dZaaaZYa^ therapist
hYZaaZYa^ therapy
YYZaaYjY^ they
WXoZaZWY^ thi
gXYaaeVZ^ thit
RfVZYVii^ thu
kXZaaYVa^ thuc
gmWYYXUZ^ thue
oYXbaXUa^ thuoc
TZZZaYrV^ thuong
hXXaYYfY^ tiem
fZcWaWac^ tien
YZaaaZhX^ tiktok
XXaaaZlX^ tip
WYZZaeiW^ tips
chWZXabY^ to
XZYaaZjX^ today
YfZaaZaY^ toi
gXaaaaYZ^ tolls
dYYaaXfY^ tom
XgYZYdbY^ took
hYaYbaYZ^ top
YgZaZZaY^ tour
scXZaZST^ tra
iXZbaZXZ^ train
hYZaaZYZ^ tram
iXZaaYdV^ tro
cXZaaXga^ trong
gYZabZXZ^ trua
fXZaaZbZ^ truc
bXXbaXhZ^ trung
YZiaaYYZ^ tuition
YXaaaYhZ^ tuned
YfZaaacV^ twitch
ahXZYWfX^ two
eXabaYdX^ uber
eZaaaaXa^ uc
ZZeaaZYa^ udemy
WXYaZheZ^ ung
YZaaaZXf^ upstairs
ZZgaaZYZ^ used
bXYaZXiY^ va
iZZaaZYY^ van
WYZbaXnW^ vay
hoTaZUXW^ ve
YZZZaagY^ viet
gYZaaZZa^ vitamin
YVhZXhZY^ vo
XZeZaYgX^ vua
XYZaaZkW^ wages
YYZaaZga^ walked
XYZaZYjZ^ washed
hYaaaZXa^ washing
hXabaaXY^ water
XXYaYehZ^ wedding
YZZaaagY^ week
dXZaaZeY^ weekly
YhabaZXZ^ went
YfYaZcZa^ wifes
hXaabaXZ^ wifi
eYZaZYYe^ winter
ZYaaZZhZ^ won
gYYbbZaY^ work
XdZZZZgZ^ xam
oYYaaYUY^ xang
oXXaaYVY^ xe
ViYaZWdZ^ xem
ZZaaaaeZ^ xmas
mXYZZYYZ^ xoa
iXZaaZXa^ xoi
YYZabahW^ youtube
YhZbaZYZ^ zoo
abZZbbhSa
YVjZYXfYa #
XXYaXhgZa $
YaZaaZfaa @alcohol and going out
XWeaadbYa @asking
aXYZfXfYa @car fuel and parts
eXZaZWfaa @clothes and shoes
cXaaaZcaa @drinks
XYeaaYfZa @electronics
ZXZbaZfaa @family
YdZaZYeaa @feelings and greetings
WbYaZaiZa @friends and flatmates
dcXaZXdZa @games music and films
cXZaZebZa @gifts and occasions
ebYaaXbZa @groceries
ddYaZXbYa @health and units
XXYaafdaa @hobbies and garden
XaaaYYgaa @household things
WXaaadeaa @meals and snacks
YYZbaYiZa @people and firms that pay
VkZaZZZZa @rent and housing
XedaZXcYa @school and books
abdWedaTa @times and dates
kUXaZXeZa @transport
ccZaZZaZa @weather and sport results
dYZaaZcZa @work done for others
iVZaaaYaa cab
YZZbZYhaa day
XcYZYYiZa head
aXZbaZfaa kid
YYZaZceZa lady
cdgYXeVWa month
YYZaeXgaa new
XfZaZabZa night
Ycaaaabaa pint
YZabafYaa present
ViZaaaZZa room
YiZaaZXaa side
jXXabYYaa taxi
eZaaaXbaa wedding
eXZagYZZa week
YXYbaZiZabou*
YXYbaZiZabout
aXYZfXcdacco*
aXYZfWceaccount
dZZaZZabaccount $
XYgZZZZbacti*
YZZaZZecactive
YdZZaYfYad
hYZaaYYZadd
iYZaaYYZadd $
ZhZbaYXaadul*
YhabaYXaadults
ZgabaYXaadults #
ceWZYWhYafte*
ddWZZWgYafter
XYZaaafaafter tax
aZZaaYfaafter the
XYZaaZhaafternoon
ceWXXdVgagai*
ceWYXdVfagain
fVXZYdXgagain $
XhZaZdXYagain .
WXYbZdjWagen*
XYZbbZiXagency
YYZaZeeYagent
fWkZZXXYaid
dcZZZYbYair
XgYaZZUiairb*
XgYaZZUiairbnb
ZYabaaXfairbnb payout
eVYbZYgZairp*
eWYbZYgZairport
gYabaZXaairport .
YXabaZgZairport run
XfYaaYdZalbu*
XfYaaYdZalbum
iYZaaZXZaldi
gYZaaZYZaldi run
fZVXdUedall
cYZaYYgZall @times and dates
YZabaZfZall day
WeXZZffWallo*
YZZZaeeXallowance
YZZZaeeXallowance $
dcZaaYaYalre*
ddZaaYZYalready
XZaaaYhaalte*
XZZaaceZalto*
XZZaaceZaltogether
XZZaadeZaltogether .
iWXaaYfXam
dYZaaacZam $
jbXYXdaVan
bXdaaYbZan #
eXXbaXgZan $
WfXaZfbYan @times and dates
gZZbaXXaan ban
hYZaaZXaan bun
gYYaaZXban ca
kXZaaYVaan cho
hZaaaXWaan com
YgYaaYcYan hour
fWZaaVfaan sang
jXZabXWaan toi
hVZaaYcZan trua
YefZZYYaan uong
gYaaaYYaan voi
ffaZSbaZand
bbYZaZcZand #
beWeXaYZand $
ZdYZadVcand @asking
ebZaaYZaand @baby things
gYZaaZZZand @bills phone and internet
ddZaaYXaand @clothes and shoes
XeYZaeYaand @cosmetics and hair
gYZaaYZaand @deleting
gXaaaaXaand @drinks
YdZaaYbband @giving money
hZYaZXbYand @groceries
hXYaZdXYand @household things
adXZZdbYand @meals and snacks
jXZabYYZand @medicine and doctors
jXZaaZWZand @refunds and paybacks
VdeZYWbeand @tools and materials
ZZZaaZcband @wages and income
gcVYYbfWand a
jXZbaZWZand back
dZaaaaZaand electric
adYZacWdand i
dcZaaYYZand my
ZZZaaZcband paid
YZaaaZeaand she
YcZaZXeaand some
afYaZaaZand the
ZbbXeXhUanh
dfZbZXXaanh em
UZZbaYkZanh nam
lZYbaYUaanh vua
fZZaaZXaanna
gZZaaZXaanna $
YXZbahYaanni*
ZXZbahYaanniversary
edXZZYcYannu*
edXZZYcYannual
WWXedecYanot*
WWXedecXanother
YYYedXdYanother $
jYZaaYXZanti*
gYZaaZYZantibiotics
beUXYchWao
XYYZaZjZao $
YZabaYgZao dai
lWXZbaWaao sale
cYbZZhWYap
YbZaZZhXapp
XhWeYYdXappl*
YZYaaYhYappr*
YZYaaYhYapprentice
gYZaaYaZapro*
fYZaaYbZapron
fVYZZfVfare
YaZaaafYarri*
YaaaaZfYarrived
YdYbaZdZart
ZbWYXcdeas
agRVbaiaat
ZQVXgejbat #
aYaZaZgZat @correcting
XdYaZZdaat @school and books
gXZaZYcZat @shops and brands
YXZaZYiZat a
aYaZaZfZat no
YiUYVdgZat the
YhXaaZYZaudi*
hZZaaZXZauto
YbYZhYYaaway
VdhXXaZbb
bYhZZXcXb #
WedaadWYb $
fbTYbgbVba
hYZaZdVaba $
ZeaaaZYaba chi
WfaaaXdZba chin
haabaYWYba chu
aYZaaeaZba con
YZZaZiXaba ngoai
ZZZbafYaba noi
caXaYgXZbaby
YYZbafZababy shower
XaYZZZjYbaby*
ZYZaaZfababysat
YYZaaZgZbabysitting
XXZZZdiXbac
bZZaaacZbac #
iZZaaYXZbach
iZZaaYXZbach hoa
hcWYYWeZback
hcXZZYcWback $
bXZaaZhXback .
YYZaaahYback*
bdZaaYbZbag
ceZaaZXZbag $
hcXYYWeYbags
heYZaXWZbags $
VaiYYWiWbai
XWgZaYfZbai $
ZZeaaZcYbai @school and books
YZdaaZaabai tap
aXZabYgYbake*
dXYZZXjYbala*
XYZaaYkYbalance
ZZaaaZeZbalance $
XffaZYaYball*
ZhYaaZYZballs
WXZXWelZban
XWXaaejXban #
cTZYYfZfban $
XZZaaZiYban @giving money
VYYbaYkZban @groceries
XXfaaYfYban @times and dates
VYaaaYefban banh
eYZaaZbaban ca
iYZaaZWaban chai
YYZabZhZban duoc
YYZabZfZban hang
YZZaaZhZban het
ZZZaZZhZban lua
mYYbbWXXban muon
XZZaaZgZban rau
VZZbbZjYban tra
gZaaZdVYban tru
XUgaahYYban ve
XYYaaZkYban xe
ZXZbaZhZband
fYZaaZYaband*
fYmXXURfbang
eYfZZZYXbang .
iWYbaaYabang the
jXTYYbbcbanh
fZaaaZXZbanh $
eYaaaZYabanh beo
hYZaaZXZbanh can
jXZbaYWabanh canh
fYZaaaYabanh da
eWYaaXafbanh mi
gYaaaZXabanh tet
cYZbaYdabanh trang
eYZZaeZYbanh trung
gXabaYYabanh xeo
UUeYYgddbank
YYaaaecZbank .
ZZaaaaeYbank shift
YYZbaZhZbank*
ddZXaZgUbao
WdYZaYgYbao $
XZdaaYdZbao cao
jVcYdXZXbao hiem
WYZbbZiZbao ve
fdXZZWdYbap
daYZZXgZbap $
YcYaZYiYbar
ZeYZZYeZbarr*
YgYaaZaZbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
YeYZZgXZbask*
kWZZaYbYbat
gYZaaZYabat $
aXZaahXabath
YZabaZfXbath*
YZabaZfXbathroom
diXYXWdYbatt*
dXZaYYgabattery
XiZZaaYabattle
XiZZaaYabattle @selling and takings
XiZZaaYabattle pass
kWYaaXYabau
dabXWbbbbay
cdXZaXeXbay $
jVYbaZYabay di
fZaaaZXZbc
WeYZZfaZbday
aYbadcdTbe
hYXaZZbZbe #
fdTYfbZWbe $
WXgaYdZZbe na
XXYbafdabe su
jYZaaZYZbean*
iYZaaZYZbeans
hdYaaYXZbeca*
hcZaZYXZbecause
cYZaZZfXbedr*
dYZaZZeYbedroom
YiZaaZXabeer
XgaaaZYabeer $
XjZaaZXabeer*
XjZaaZWabeers
cYaaaaaZbefo*
cYaaaabZbefore
YbZZYgcYbehi*
YcYYXgdYbehind
YZaaaYfabell*
WfWfXgXXbelo*
cZWZYdWhben
ZXaaafZZben @places
aWXaZdiXbenh
eYYbaXdabenh vien
fYaaaZYabeo
XXdaaYhYbep
YYZaaYhabest
YgZbaZYabet
XkXbaYZZbett*
XkXbaYZZbetta
dbZaaZYZbetw*
dcZaaZXZbetween
iYZZaZZYbhxh
ecdYWcScbi
dZZaadYZbi $
ZhhYYWXXbia
dccZZYWZbia $
hXYaaXcZbich
iYYabZXabich $
XkYaZZYZbida
edXZZYeWbien
eWaaaaaZbien #
afXZZYcZbien $
fYYabYbZbiet
WXYbamWabieu
fdYZYXdXbig
iZZaaZXYbig @buying
iYZaaZXYbig @shops and brands
hZZaaZXYbig shop
cVYZZefYbike
bYZaaZfZbike $
lXYZZXaXbill
kYYZaZXYbill $
eYZaaZbYbill*
fZaaaaYYbills
fZaaaaYZbills $
kXYaaYWabim
dZZaaZZabim merries
cWZZYedZbin
XhYaZcXZbing*
XhYaZdXZbingo
YfZaaZYabingo $
jWYZZWgXbinh
cYaaaababinh #
fYZaZYcZbinh $
YYYaaeeYbirc*
YXZaaeeYbirch
WfXZYhbYbirt*
WeXZYhZZbirthday
ZdZaYdXabirthday $
YYaaafYabirthday card
cbYfZYbXbit
ZYZjYZZZbitc*
ZYZiZZZZbitcoin
dYaaaaaXbiên
YYZbagXabiếu
ZdZaaZcZbiển
fdXYYcaYblac*
hYYZZdXZblack
YYXbaZiZbloc*
YYXbaZiZblock
YZZbaaeZblock #
kYYaaZXZbloo*
hZXbaZYZblood
eZZaaZZablood @health and units
eZZaaZZablood pressure
ZdXZZcdYblue
ddcVibZQbo
hXZbZZXbbo #
ffhYWZXSbo $
ZYabaYfabo ao
XYZaXWoabo gui
YZZaWdgZbo me
XYZbahXabo thung
YZZbaYiXboa
ZYaaaYgXboa $
XiYZZYfXboar*
XiYZZYeXboard
YgZbbaWZboard game
WjXYXXbeboat
WeZaZYfZboat $
cZdYeYYYbob
cZdZdYYZbob .
cZYaaZgWboc
UfgZZVgWboi
YdWaaZeZboi #
ZZgbaYbXboi cho
XXYbbXkaboi duong
YZZaeZeYboil*
YZaZeabZboiler
hYZaZYaZbom
ZhZYYeZWbong
YefaaYWZbong #
adZZZgVZbong $
XYYZZYpWbonu*
XYYZZZpWbonus
YZZZZYjXbonus $
YZiWWaYfbook
XXfZZXcebook $
gYXaaZZabook a
ZfhWWUbbbook*
eeYaaZXZbooked
ddYaZZYabooked a
WdWZZYfebooking
ZcZaaZcZbooking fee
XbjaZXXZbooks
ZZfaaZYabooks $
XbfaaYZabooks .
iadXXcXXboot*
XYdaaZdabootcamp
jbWZZdVYboots
XYZaZegXboss
YYZaaeeYboss $
hXYZZXeabot
caWXXeYgboth
acXZZXhYbott*
cdXZaYdYbottle
UdWiXbeWboug*
UcWiXbeXbought
YXZhaZaabought #
XYZfbXeZbought $
XfYaaXdZbowl*
YdZaaYdZbowling
YcXYYhdXbox
YXZZafeZbox $
eWYZYfcYboxe*
eWYZYfcYboxes
gYZaaYbZboxes $
WXdaZcYeboy
cahaaXXYboys
dbeaaXXZboys $
dZZZaaYcbp
hZZaaYYZbrac*
gZZaaYYZbraces
YYZabZfabrai*
YYZabZfabraids
ZYZaaZiYbran*
jWYaZYcYbrea*
iWYaZYdYbread
iWYaaZZZbread $
fYaaaaYZbreast
XeYaZWiYbrid*
aYabaXgYbride
ZZabaZeZbride $
ZZabaYeabrides
gYZaaZYZbroa*
gZZaaZYZbroadband
eZZaaaZZbroadband $
XYbaZhXabrot*
YYbaZgYabrother
YYYZYYfgbrou*
YYYZZYfgbrought
XeYaaYeYbrun*
YYZjXZcXbtc
ZZZiYaYYbtc $
eYdaaYYabu
gWYaaXgXbua
bYYaaZfYbua nay
WgYZXfbYbuck*
YWaaXgdabucket
gYZaaZYabui
XYZaadbcbuil*
YZZaacXebuilding
oSYaaWbZbun
bWZaaYgZbun $
jXYbZZWbbun bo
gXaaaaXabun ca
iYZaaZWabun cha
hXaaaZXabun dau
fYaaaZYZbun hen
fYZaaZYabun mam
fYaaaZYabun nuoc
gZZaaYYZbun rieu
eZaaaZYabun thang
ZTiYZUgdbuoi
gYXabaaYbuoi #
UXiaaYhWbuoi $
gWZaaXdZburg*
fXZaaXcaburger
oTVaYdZYbus
hXYaaZXabus $
hXaaaaXabus pass
hYZbZZYabus to
XXYZZgeZbusk*
YffYYabVbut
afaaaZWabut @receiving money
afaaaZWabut got
jXZbbYWZbutc*
hYZbbYXZbutcher
dXZaaYdabutt*
eZaaaZYabutter
eZaaaZYabutter $
fgYZZYXYbuy
lWYaaZXYbuyt
eYZaaaZZbuyt so
hXZaaaXZbuýt
bVfYZWecbuổi
bcXYYahXby
YZaaaZgZby @times and dates
YZaaaZgZby noon
ceYZZbZYby the
dcXZbbaXbà
YXeZaYgYbài
eYZaacYZbàn
YZaaZbeabác
fZZaaZYabách
YVYZZchcbán
hUWZZabcbánh
YZYbaZgZbáo
hYaaaYXZbát
cZaaaZZabèo
YXcYcbeXbé
aZZaZdbabê
XYZaadZebên
bZeaaYYabìa
gYZaaYcYbình
iXZaZZZZbò
fYZaZcXabó
YgZaaZYabóng
bWZaadcZbông
lWZaaYWabún
XYeaaYeZbút
dYcbZYXbbơ
YcdaaZZZbơi
eZaaZYaZbơm
ceVZZdcVbạn
aYaaaXfabả
ZWfZZdWdbản
bYfaaaYZbảng
fYXZaYeYbảo
aZZaabcZbảy
fYZaaYZabầu
ccZaaXbZbắp
aWiZZYWebằng
gZZaaZYZbến
XZdaaZdZbếp
aYZaacdYbệnh
gYZaaZXabỉm
adZZaZYcbị
eZaaaZYabịch
XbXYidYZbỏ
aZZaXWjabố
XaaaaafXbốc
dcYaaZYabồ
YYZaaZgZbồi
WceZaWfYbộ
gZaaZYYabột
bYZaaZfZbữa
deXZaeVYc
ZYZabfYZc $
hcWXYXgYca
eWYaaZeZca #
eWYaaYfZca $
YZZabZgYca .
aYYaaXgZca @giving money
XhYaaYcZca @places
eXYabXdaca @times and dates
XZZbaYhZca cho
cZZaaXdaca chua
cWZaaZeaca dem
hZXXYXbdca phe
mWZbaYVZca thu
YZaaaaeaca toi
bXYaaZfaca tuan
jUZaaZYacab
iVZaaaYacab $
XgXaZYfYcabi*
YgXaZYfYcabin
idXYYXdWcafe
iZZZaZWZcafe $
jXaZZZXacafe .
XYabbagYcafe on
bcaWWZgacai
iVWZZWcecai $
WaYbbZhZcai @clothes and shoes
beYZZYcZcai @household things
XYZabZiYcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
abYaYdcYcake
bXYaZYiXcall
fXZaaYdZcall*
gYaaaZYZcalp*
gYaaaYYZcalpol
bfUXYfdWcam
cYZaaXdacam #
ZWYXagdacam $
ZcaXXVegcame
bZZaaZgWcame $
YXYaZYfecame in
ZaZaaZfZcame through
VcdaYYafcame to
XWgZYfbYcamp
egYaZYXYcamp*
hZUWYddacan
hWYZaXZecan #
lVXaaWdYcan $
ccZaZcXZcan you
iXZZZYbZcana*
iXZaaYYZcanal
XeYaaeaYcanc*
cVXaZedZcand*
dXZaZadacandles
kWZYYcbWcanh
fXZaaYcacanh @groceries
eXYbaYeZcanh cho
gYXaabXacanx*
gYXaacXacanxi
iUbYYbfVcao
hXYaaeWYcao $
gYZaaZYacao dan
iXaaaYXacao lau
XejYYUeVcap
bZbaaZdYcap $
YZZaaZgZcap binh
YgYbaZYacap treo
XcWYhVjWcar
fXYZfYXZcara*
gYYZfZXZcaravan
jbfWUeWWcard
fcfYWbVXcard $
bcYZWebZcard .
faZaaZYZcard bill
fYaZaZYacard top
ggYaYXWZcard*
YhZbaYXacards
gYZaaZaZcare
dYYaaYfZcare*
YZZaaZfZcarer
YcZZacbZcaro*
YdZZacbZcarol
eYZaaZbZcarr*
YYZaaZgZcars
YZZaaZfZcars $
aeYZZXdYcart*
YYaaZddZcase
WWYZYWmfcash
YYZZZYkYcash .
ZYZaZYddcash for
ZZZaaafZcash in
XdiZZYXZcasi*
fcWZZVhVcat
cXZaaZfZcat #
XeYZZYgZcate*
YZZaaZhZcatering
deaXXgXWcau
ZecZYdXYcau $
YfZbaZYacau long
XZZZaZdecaug*
XYZZaZeecaught
XYZZaZedcaught @repairs and services
XYZZaZedcaught up
bUWZagjWcay
XXYbbZkYcay thue
cXZaaYhXcent*
dYZaaZdZcentre
YYkZZZYZcert
kWYaZYaZcha
eZZaaZYacha $
gYaaaZWacha ca
heWYZXbYchai
fdYaaYXZchai $
fWeZYXdXchai*
gXYaZXeYchair
hYZaZYbZchair $
YXXaaYkZcham
eXZaaXfYchan
daVYWbddchan*
dbWYYcYdchange
hYZbaZYZchange oil
dZZZZZcZchanh
eZZaZZbZchanh $
jUZaafUachao
fZaaaZXachao long
hYZaaYYachao luon
dcVYXfeVchar*
eXYZaYgYcharging
aXYaafaZcharity
VdfZXlSYchau
XYYbZjYachau $
geUZZVgXchay
ZgXaZYeYchay #
cYXaaZeZchay $
XZaaaZfachay grab
XaaaaagYchay xe
fXYaaYgXche
bdZaaYbZchea*
cdZaaYaZcheap
VVWgYaffchec*
VWXYZdggcheck
XXYZadedcheck $
dYZaZYdachee*
fYaaaZYacheese
ZZhaaZYZchem
ZZhaaZYZchem @school and books
gYZaaZYZchem*
gYZaaZXZchemist
fYZaaZYZchemist $
bYYZZefWcheq*
aYZaZeeWcheque
dcWaZXfYches*
XdXaaZgZchess
ZXcfZVdZchi
YZXZafcZchi $
lZYYZYWachi phi
ZaZgYaZZchi quy
gYaaaaWachi thu
jZYZaYXachi tieu
YZZhZaZachi vang
cgVXYUfdchia
gZZaaZdVchia #
XeYZaZbdchia $
ZWZZaYiachia moi
WjZaaZZYchia ra
fdZaaZWYchia tien
hWXaaXeZchic*
fYYaaXeZchich
cYYaaYeZchich ngua
iYZaaZXZchicken
gYZaaaXachicken $
beWZXagWchie*
cgWaYabXchieu
XXZaadcachieu $
feXaZZWZchieu nay
XcdZfWaYchil*
WfaaaXdZchin
aXgZYXeXchin*
YYgaZYdYchinh
ZaYaZecZchip*
deYaZaYYchiều
aWZWadddcho
fWXaaXaecho #
iZUYYZjVcho $
hZYaaYYacho .
XZXcaYkYcho anh
aVXbYehXcho ba
kgXaaVXWcho ban
cVdYgXcXcho be
fYZbaYZZcho ca
XgfZaXXZcho cai
bYXaagXacho chau
bZYaaXhYcho chi
fYYaaXdYcho chu
YXXZahfWcho co
gegXePYWcho con
YXZaZhbZcho di
XXeaadaZcho em
aYabaZeYcho hang
WWYbbZlYcho khach
egZaYXYZcho khoan
bYZbaeXacho ma
ZWXaaoZWcho me
XaZaaYcecho muon
dYaafYXZcho na
kZYbaYXXcho nam
WZZbbXcgcho nguoi
WZZbbYhZcho nha
ZXXaacgZcho ong
jYZaaZXYcho phien
YZaaZhYacho tang
cWeaZccVcho thang
WZZaaYiYcho them
UXYbaYWpcho thue
YaZbWZhacho tien
eVddXaaXcho vao
eZYeZYYZcho vo
XcZaagWachoc*
VnXfYWYYchoi
XhXaZeZYchoi*
XgXaZeaYchoir
fXXaaeZYchon*
eXXaadaYchong
iYZbaXXachong $
WYfZaafYchot
VcWYgeaYchri*
YYaaaaeachristening
YYaaaaeachristening $
WdXYgeXYchristmas
dVWZZgjUchu
dYZZaZfYchu $
XZZaaYhZchu hang
dYZaZdZZchu khong
cZXbaWgYchu nha
YYZbbYiYchu nhat
jaaaaYVYchu tro
fVXZYlYYchua
dYYZabbZchua $
fXXabYfXchuc
gTfhYWaVchun*
gTggYWbVchung
WZhhYZWXchung chi
gZWZaadXchung cu
ZXZbZYiZchuo*
bYZaaYeZchuoi
bYZaaYeZchuoi $
XYZbaZhachuong
XYZbaZhachuong #
gWWZZXiYchup
WccZYfcWchur*
XWcZZgcYchurch
YXWcbZfachuy*
YWWdcZfbchuyen
bVXgXWfdchuyen $
XaaaaaeZchuyen @wishing and planning
WYaaaYjYchuyen can
dWYYdbfXchuyen khoan
fbdaZXXZchuyen qua
YZZZgfXYchuyen sang
eXZfXcYYchuyen vao
XaaaaZeZchuyên
WYZaaZjYchuyến
aaVdbZbcchuyển
fXZaaeXacháo
ZXdaZiWZcháu
dYZaaZbZchân
dZZaaaaachè
cYZaaYdZchích
XdaaaZdZchín
ZZcaaaaZchính
cXYZZccZchó
YZZaZiXachùa
cYZaabZZchú
XiYeZYYZchơi
eYaaaZZZchưa
dcWaaXeYchạy
eYZaaZaachả
fYaaaZXachải
ZYYaaZgachấm
XbdfbbWWchỉ
YYbZYYgdchị
XZdZaacZchốt
dZaaaYZachồng
XeZaaYXfchỗ
XZZabYhYchở
jWYaaWZcchợ
dZZaaZZachục
eYXaaYfZchụp
dYYaaccWchủ
cZaaabaZchứ
YZaaaaeZchức
YZfeZZYYchứng
YZZaaZgZchữ
YiZaZZYacide*
XjYaaYXacine*
XjZaaYXacinema
YhZaaZXacinema $
bfYZZXcYcity
cWXahVgXck
ZYaaaXiYck $
bbiYXVfWclas*
bchYXVdWclass
dXdZZYdYclass #
WegaYXbYclass $
bUXZYWmdclea*
cXZaZZgYclean
YZaaZafYclean #
XYZbaahZcleaned
dYZaaZcXcleaning
WYYZZXhecleared
ZZZZaZafcleared $
bXZaYefWclie*
XYZaZegXclient
ZaaaaZeXclient paid
cZaaaabYclients
XdXZYbjXclos*
YdYaaYfZclose
YeYaaYeZclose $
YYZbaYiYclosed
WhXZfWdYclub
YZZafYcZclub $
egXaZYYYcn
UUZfVddhco
dXZZaZeZco #
XebWXacdco $
ZZZaaeaZco @health and units
YXefaYZYco @insurance taxes and fees
ZZeaaZcYco ban
eZZaaXdYco bay
XZZZbYkXco dau
WYWaagfYco giao
XXabbZiZco huong
eYYZZYfYco op
aZZiZZYYco phieu
WXZZbYUqco tuc
YfYbZYdZcoac*
ZhZbZZXacoach
ZYZaaZgacoached
gXgaaXXZcoat
XfZZaYgWcoc
YeYZZXgYcock*
haYYYbaXcoff*
haZZZdWYcoffee
iWaaaZYacoffee $
bdVZZedWcoi
ZYYhYZdYcoin
ZdZZZZdZcoin*
ZcZaZZdZcoins
gZZaaZXZcole*
gZZaaZYZcoles
gZZaaZXZcoles $
UYcXgibVcoll*
YdYZZXhZcollected
ZdaaaXdZcollected $
XXZbZmXYcollection
ZZabaeYZcollection for
YYdZhXZZcollege
ZYYaZZiacolo*
oWVZZYZacom
hXYZZYadcom $
eYaaaZYZcom bui
hXaaaZXacom chay
iXaaaZWacom ga
hYZaaZYZcom hen
fYaaaYYacom hop
hYZaaYYacom suon
hXZaaZYacom tam
kZZaaYWZcom thuong
bYZaaYgYcom trua
iaaaaWXZcom tu
aYaaaZeYcom van
YZZaZahYcome
ZUgXXWiccomm*
XYYaaZlYcommission
XYYaaZkYcommission $
fdgYYWYWcomp*
eYZbaYcYcompany
bdfWcXaWcon
aXcaZYeZcon #
egcXdQYacon $
bXcZeWdZcon .
bYcaZcXacon be
gZZbaYWacon ca
cfbaZXWZcon di
eXcbZXYacon gai
ZaZbaYfYcon lai
XZhbbZWacon trai
XkYbaZWZconc*
XkZbaZWZconcert
YfZaaZYZconcert $
ZfaaaZXaconcert ticket
dYYaaZYecond*
dYYaaZYecondo
XcTXXchdcong
aYYaaZbecong #
cWYaaVmXcong $
WZabaYgZcong @times and dates
YYZbZiXZcong duc
ZZabaZeZcong may
cYYbaYfYcong tac
dgYZaXYacong truong
bYZaaYcdcong ty
hXYZZYeYcons*
bYZaZZfZconservatory
YbdhdYWTcont*
eYXaaZeZcontract
WdVjfaVXcontribution
ZYYkYYZacontribution $
ZYaaaadZcook*
kYZaZYXZcopa*
jYZaaYXZcopay
gYZaaZYacopay $
ccZaZXcYcorn*
cdZaZYbYcorner
hYZaaZXZcos
iXZaaZaYcost*
jYZaaaWYcostco
gZaaaZXZcostco $
eYZaaYdZcoug*
fZaaaZXacough
eZaaaZYacough syrup
eeWYYXgXcoun*
hWXZZYeYcouncil
jYYZaZXZcouncil @insurance taxes and fees
jYYZaZYZcouncil tax
gWXXXYdgcoup*
XYZaZZfdcouple
fZYXYZXgcoupon
UfoYXVaWcour*
WWpZZXbXcourse
YYcaaZdZcourse #
XXmZZYbYcourse $
XgXaaZcZcourt
XXXaYggZcous*
XXYaZdgZcousin
YYYaZecacousins
gdXZYVgXcove*
dXYaaYfZcover
beYaZWdYcovered
XYYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
fYYZaZeYcras*
fYYZZZdYcrash
edZZZYZZcrat*
edYZZYaZcrate
cgXZZXdXcrea*
fdYaaYWZcream
ceZaaZXacream $
dWhYYXabcred*
hZYaaZYZcredit
gaZaaZYZcredit card
XZZZaZfccredited
YaZaaafYcredited $
YZiaaaXZcredits
YgZaaZZZcrew
cZWYYibYcros*
YYYZZjYZcross
gYZbaZZYcrow*
YeZaZacYcrui*
YfZaZacYcruise
eXYaZeaYct
bYXaaXmWcty
eYYaZYfYcty $
YZZaaagXcty tra
aZeVVaedcu
XYgabYbZcu #
eVgXYcbWcu $
YaXbbYhZcu @giving money
eZZbZYaacu ti
ZZgWbYbacua
ceYaaZXZcua $
cadYcXZZcua @family
XceaZYbZcua chi
YUdYYhbccung
YZeaaYcZcung $
YYYaaiXZcung duong
YaYaaXkXcuoc
bXZabZeZcuoc $
cdTXbkbTcuoi
gVWYefZWcuoi $
YYZaaiXacuoi ban
ZZZbahWacuoi con
ahYaaXaYcuoi tuan
eVhZZXaZcuon
dViZZXbZcuon $
YcYaZYiXcup
XXaaaYjacupc*
XZabaYgZcurt*
XZabaYgZcurtains
XXabaYiYcust*
ZYaaaZgYcustomer
ZXZaZWlYcut
YZaaaaeZcut .
YYZaaahYcuts
YiWYZeaXcuu
bXZaaZeZcuốc
bdZaaZaZcuối
aXeaaZbZcuốn
eZYZZdaYcà
ifXaaXVZcá
cbZXYZebcái
adZaaZbYcát
bWXYZdddcân
ZbbaaZZacâu
aXZaZdcZcây
badZYYbacòn
dYaZZXadcó
VXeZaegWcô
WbWZYcfccông
XYYaahbZcúng
gYZaaZaYcăn
WcdYYYbdcũ
cYcZaZbYcơ
iWYaabZZcơm
faXaaabZcư
dZWYbgaWcưới
cYZaaadYcạo
cXcaaXeYcả
cdaaaZXacải
eZZZaZZacảm
YXeaZYgXcấp
ZZaaaZdZcần
ebXZZdXYcầu
YdZaaZdYcắm
eYZZaZeYcắt
acdZaYXacặp
eZaaaZYZcố
XaWgZXXicổ
ceZaaYYZcổng
ZZZbaZeacộng
dZfYbZXXcủa
XZdaaZdZcứng
YdZaadZYcứu
bcXaZYbccửa
dhYZZYZYd
YgZaaaXZd $
diVYZWdXda
dhZZaYWZda $
dYZaaZbZda @giving money
cdYZZYbZda @groceries
YfZbaaYZda banh
fYZaaaYada cua
hZZaaZWada day
ZfaaaaXZda lat
jVYbaZYada nang
YXZaaagZda ve
YYeZaZcZdac
WYZaZefYdad
XYZaZeeZdad $
YWYaZhcadads
ccYWiabUdai
gZZaaZYYdai #
ZYaZiYZZdai han
ZZWZhdYZdai hoc
XZfaaZaZdai ly
eXXZYfeXdai te
XUVZdihXdam
bYZaacZadam $
WWYaXigZdam cuoi
YYZadbbadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZaaabZdan @people and firms that pay
YXXbabiYdan @travel
eWZaaabZdan khach
YXYbabiYdan tour
VkhZZWWXdang
afWXkVbXdanh
hXZaaZXadanh rang
ZffXWUbedao
ZXZaaYhZdao $
aaZYXbZgdao han
bcXZcfXXdap
eeYaaYXZdart*
cRcTgdbcdat
XZYaaYeedat #
gWVWhfWXdat $
biYaZXaYdate
gbbeWRdZdau
YYZabafYdau #
hWWYaXhYdau $
cYZaaZcadau .
eYaaaaYadau gio
jVZabZXadau goi
fZZaaZXadau lung
cZaaaaZadau nanh
hXYaaZXadau phu
ZZZiYZZadau tu
bciZYYXXdaug*
eWfaZaYZdaughter
XggaZXXZdaughters
YbWWdcfZday
bYZaaZeZday #
bVdYWeadday $
dXYaeYcYday .
gZaaaZWZday binh
XZYbaYhaday kem
ZdaaaZZaday off
YYZaaZhZday rate
YZeaaZcZday them
gZdYXWaadays
adYaZabYdays $
hVeaZYaXdays .
UVWaeZpYdc
VWYbaVqZdc $
ZaZhYaZZdca
TWeaiZXdde
YZZYkZYZde danh
fYZZaZcYdeal
YXZaZYkZdeal*
YZZaZZgZdealer
gXXZZZfYdece*
ZXZaaZjXdeli*
WZaaaZhYdeliveroo
cZZaaZcZdelivery
egVZZVhVdem
WWYaaajadem #
biXZZXeWdem $
cdZaZZaYdem .
YYZbbagYdem duoc
cgXaZXbZden
fYZZZYcaden $
eWYZZWdedent*
eXYaZWbfdentist
eYZbaXcYdentist $
YXYZZffZdep
TebXdXhXdepo*
UecYeUiXdeposit
UeeZdWfVdeposit $
YcZbZYdZdeposit .
YZZbaYgZdeposit for
ZZabaagXdeposit from
cXZaaZeZdesk
YZYaaafZdete*
YZYaaafZdetention
ffaXVcZXdi
dXZaaZdZdi #
dYYaafWadi $
abdYXdVddi .
YZZbaeaadi @giving money
dXYbbXdZdi @medicine and doctors
hcXaaWaYdi @places
XYZbbZhYdi @repairs and services
pVYbaWWZdi cho
XgaaaYZadi choi
jVYbbZYadi da
eWibaWWZdi hoc
dXYaaWfZdi kham
gYZaaYbZdi lam
dXYZZecYdia
dXZaaeXZdia com
jXZaaYZZdiap*
hYZaZYZadiapers
XcVZZdjWdich
YYYabZgadich #
dfZaaZWYdich vu
ZZXaZVnYdid
XZZaaZfZdid #
WYZaaZkZdid $
YYZaaYgadid a
YXabaZgadid the
fXXZZXhYdiem
kWVaaWacdien
mXZbbaUXdien $
dZZbbXdXdien cho
iZZbaaWXdien nuoc
kZYbbbVWdien thang
eYYaaZdZdien thoai
kXYaZYbXdies*
kXYaZYbXdiesel
kYZaZZVYdiesel $
eZaaaZYadiesel to
dXYaZdcYdieu
cXaaaYeYdieu hoa
fWXZZjYWdinh
bZZaagXZdinh $
bhWYYbbXdinn*
bhXYYcbXdinner
ViZZZcaYdinner $
jWabaZWadinner at
ZYZaZZiYdire*
aYZaZZiYdirect
YYZaZagZdirect @rent and housing
YYZbZagZdirect deposit
XiYZZYcYdisc*
YXXXYYfjdist*
YYZYZZYkdistribution
YYZYZZYkdistribution $
aYZaZZhYdistrict
YZZaaZhZdistrict direct
WeZWXZWndivi*
YZaYZZXkdividend
YZaYZaXjdividend $
YZaXYaXjdividends
ZZbXYaYjdividends $
geZbWabTdo
fbYZaYcZdo #
fdWYYbaYdo $
dUYaacfYdo .
YcacaZaZdo @giving money
bedZaXWado an
hYZaaYXado dung
aYZZZdfXdo la
kYZaaYWZdo xang
YYZbaZhYdoan
WZYeZZhYdoan*
XZZeZZgYdoanh
XaaaaZgZdoanh so
YYZaaafZdoanh thu
eYYbaXgXdoc
bZaaaYcadoc duong
gZabbYYZdoct*
gYabbYXZdoctor
dXZaaYgZdog
bWYZZedZdogs
afXWafeTdoi
WcXZYehYdoi $
kXZaaYWadoi binh
deZaaXWadoi qua
eXYaaZdZdoll*
ZZZaaZeadollar
hVXZaXjWdon
eXYZZYfZdon $
WYZbaaiYdon nha
VfWYXggYdona*
YeXZZWjYdonate
YYaaZfYadonated
ZZaaaeZadonated $
XeYZZiWZdonation
YYZaaiYadonation $
YWdeWeeVdone
ZYYZYffZdone $
cYebZXaadone .
fXiXWXYedong
fWYbaYgWdong #
ZUhZZWahdong $
beXaZXXedong .
eYXaadXadong bao
faZaaZYYdong dien
XZlbaYXYdong hoc
fcYaaYXZdong nghiep
WYibbXcYdong phuc
YYbaadWedong quy
kZXbbaXVdong thue
gXhaZTTfdong tien
efYeXXXYdont
ahZZaZYZdont @asking
fXZaaZZadont @deleting
fXZaaZZadont forget
WeXZYefWdoor
XdZaZdaYdoor $
YYZaaYiZdoor*
YYZaaZiZdoors
ZWeZZXecdot
ZXeZZXdcdot #
edXaaYbYdoub*
eeXaaYYYdouble
cbXYXdeXdown
ddZaZYXZdown $
XXYaaYakdown*
beXaYXfYdrea*
cYXbZXhZdream
dbXZYbeYdres*
XcYaYcfZdress
XgYZZXcddrin*
aYaaaYfYdrink
WhZaZYXedrinks
XhaaaZXZdrinks $
UdfYXWfddriv*
XfYaZYfYdrive
YXYaZYhfdriveway
YZfaaaXadriving
YXZaaZjZdrop
ddYZYcbXdrop*
dYZaaYeYdrops
eXgZZZXYdry
TkWYYVegdu
ZXaaaYbfdu #
WfYZaYbedu $
YaaZZagZdu an
XdZaaadYdu lich
ebYXWaeadua
cfYaZYaZdua #
ZfaXXYeadua $
XdXbagXadua nho
eZaaaZYZdua to
kYcaYXWYdua vo
aWiZXhYWduc
ZZZbagXaduc $
YYhZYdYZduc .
ZZZaaYfZdude
dacXXVdedung
hZXaaZYadung @correcting
hZZaaYXadung mua
gYXZaZcZdung quen
TUcaZUngduoc
WZZabZiYduoc #
RVbaZWlhduoc $
XYZaaaiXduoc chia
ZZZaaWiZduoc li
XaYbbahYduoc tra
dYVbaYagduoi
ddUYYgbWduon*
cdVZYgbWduong
gXZbaXZaduong #
YXXaaeeZduong $
YXYaaeeZduty
YZaZfYbZdài
YZZZgZZZdành
eZaaaZYadày
bdXaaYcadán
ZcZaaYfYdâu
XgZaaZYadù
dZaaaaYadùng
aYaaadaZdĩa
cZaaaaZZdương
bZXaaZaedưới
ZZZaafYadường
WeYaaXfZdưỡng
eZaaaZYadạ
YYXbaZiZdạy
hbYZaZXZdầu
bbXaaZeYdẫn
bZYaaZeZdặm
YbXZZdfXdịch
XZaaaafYdọn
ZafaaYZadục
afYaZWfYe
YeSbbfgTeach
YeaaaYaaeach $
ZZUdWamWeach .
XhYaaYaZeach for
bceZYXYbearl*
bceZYXXbearly
XXYaaZedearn*
XYYbbZceearned
YZZaaafZearned $
eZZaaZZaech
eZZaaZZaech $
YYkaaZXZed
XbnZYXXYeduc*
YbmYYXXYeducation
YYkaZYYaeducation .
hWXZZYfZeggs
hWXZZZcZeggs $
jXZZZeWYelec*
hYZaaZYZelectric
gZZaaZYYelectric $
gYZZZeXYelectricity
gZZZaZYZelectricity $
faaaZZYZelectricity token
ZZaaaadZelm
cZcYWecVem
eWYaacaZem $
YXfaZXZeendg*
YYgaaXZeendgame
YXZaZddZenga*
YXZaZdeaengagement
cYhaaYXZengl*
cYgaaYXZenglish
cYhaaYXZenglish @school and books
dYdaaZYZenglish class
XmYbaYVZentr*
XmYbaYVZentry
YjZbaYWZentry $
YYXaZkZZenve*
ZYXaZkYZenvelope
YZYaZgbZenvelope $
ZaYaZgXaenvelope for
YYYjWYYfetf
WYZZZZmYetsy
WZZYZZkZetsy .
XYZbZagZetsy deposit
ibYZZYXYeven
hYZaZZZZeven .
WeeZYXfXeven*
XffZZYaYevening
YXfaaZdZevening class
YaYaZZfZevenings
cXYZfbZZever*
XZYagbaZevery
XXjZYXfYexam
YZjaZYYZexam $
ZZgaaZYZexam fee
YYgaaYaZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
hYZaaZYZexpense
hYZaaZYZexpense .
aVXaZWkeextr*
ZVXaZWkfextra
dXZaaXfYextra $
ZZZaaZgZextra .
XYZaaZiYextra @times and dates
YYaaaaeZextra @work done for others
ZaaaaadZextra shift
iYYaaYYZeye
hZYaZZYaeye @school and books
gZYaaZYaeye test
bdfZZYXYf
cbfZaYYYf #
WfdZZWcYfair
YdeZaYYafair $
bdXZXbfXfami*
cdWZXcdXfamily
eWZaZdbZfamily $
hWYeYXWffarm
WZYbahZZfath*
YZYaadcZfather
YaZaaZYgfd
YbgVVZfbfee
WciXXZacfee $
YYYabYeefee from
ZbgYYcbVfees
cWbZZbfXfees $
XXebafXZfees for
eXZaZYeZfell*
aeabaZXaferr*
aeabaZXaferry
aeabZaXaferry $
ceZZaZYZfest*
ceZZaZYZfestival
YbdaZYYdfiel*
YbeaZYYdfield
kXXYZeWYfill*
iXYYaeWYfilled
hYZZaZYZfilled the
fZaZbaYafilled up
XiZaaZYZfilm
YfZaaZaZfilm $
ZfafXVeUfina*
XhYZZYdZfinal
eXZZaYgXfinally
ZZcgYZYZfinancial
ZZdfYZYZfinancial freedom
XZeaaYdYfini*
YZZaaZgYfinished
YchXWZcZfirs*
YciXWYbafirst
ZZdaaaaYfirst @giving money
XdbaaZcZfirst @times and dates
YYeaaZdYfirst @wages and income
YXkaaZYZfirst aid
jYZaaZXZfish
efYZZYZYfish*
gZZaaZZYfitt*
ahYZYbZYfive
ZXYaaYeefixe*
ZXYaaZeefixed
YYZaaYhaflas*
YYZaaYiZflash
cZXYWWakflat
aZZaaZXhflat #
gXZaYYgWflat $
XiZaZZZZflig*
XfZaaZbZflight
YhZaZZXZflights
ZYZaZfcZfloo*
fYZaaaYZflou*
fYZaaaYaflour
XYYbZkXaflow*
YYYbYkXaflowers
ZYabZhXaflowers for
eTeZXgbXfood
YYaaaiXafood bank
iYabaXXafood for
heXZYWcYfoot*
edYZYXbafootball
abZVbfaZfor
ZfcYWUdefor #
bYaZaXfafor @clothes and shoes
acXaZiVZfor @family
XaXaZeZefor @feelings and greetings
YYZaaYhZfor @friends and flatmates
fXYaYdbZfor @gifts and occasions
aYaaaZeZfor @meals and snacks
WYZaaefZfor @people and firms that pay
cecaaXXZfor @places
VWdYeeUffor @school and books
faZdVVZefor @times and dates
ceYbaZYZfor @work done for others
aXVXiZiWfor a
YfXaaYeZfor an
cdYbaXaZfor both
XZabafYafor dad
fZZaaZYafor gen
YXZaZedZfor her
XbXaZeadfor his
YYabaagXfor last
YZZaaZdcfor march
ZieZXUdWfor me
XYYaaYjZfor mrs
ZXabbfYafor mum
VacXcfXbfor my
gYZaZYYdfor october
cfXaZbVcfor once
YYaabYfafor shoes
bcYVcbbZfor the
bYZfZYWffor this
fXYaaYeYfor three
beYaZYeWfor two
fWZaaYeYforg*
fXZaaZZaforget
fXZaaZZaforget taxi
fWgZaXXZform*
iXYaaYZaformula
gYZaaYZaformula $
deYZZYcXfort*
YZabaafYfortnight
fZXZYXfYfour
dbWfYXWefpt
bXYfaZXdfpt $
hYZYXbdXfree
hZZZZZZZfree .
ecZaaXXafree but
XXbfYYgYfree*
ZZcgYZYZfreedom
ZYcgYZYZfreedom .
YZYZaZhZfreelance
XZZaaagZfri
XZZaaafZfri $
bWYaZYkXfrid*
bWYaaYkXfriday
WdYZZbfZfrie*
XcYZZddZfriends
XXScUZilfrom
YYZaaYcffrom #
YeZaaYdYfrom @family
YYZZaYdffrom @places
YYaaaYgYfrom mom
aWYYYceefrom my
ZYaZZahafrom side
bVXYYWihfrom the
bXZZZYiYfron*
XXaaaZjZfront
lYZaZZXYfuel
iYZaZZYYfuel $
fZZaaZXafuel for
ccXZYWkXfull
YYaaaYgafull set
XidZZYXZfun
TTUkmgTafund
VWWflfWWfund $
XWXidgWWfund .
fWXZYbeYfune*
eXYZYceYfuneral
lbXaaXVYg
icYZaYXYg $
geWZZVeXga
aYZaaZeaga #
cXYaaYhZga $
hXZaaZXaga ran
hXYaaZaaga ta
fZaaaaXaga xoi
jWWZYXgYgac
dedaXbVYgai
cYZaaZcZgall*
dZaaaaYagallon
WlXZZYcYgame
WjYZZZcYgame $
YcZaaZdagame*
YcZaaZcagames
XcZaaadagames $
nVWaaWcYgao
hXYbaZXbgao #
gZZabZYagao st
gYYbbYaYgap
UcZaZYZkgara*
VcZaYYajgarage
WZabaZZfgarage $
XcYaZXcegard*
YcYaaXcegarden
kWZaZbYWgas
dZaaaaYagas #
jYZbaYXZgas $
daaaaaZZgas and
caaaaaZZgas bill
eZaaaZYZgas for
YYZbaYiagate
WWXaafhZgau
aXUYVgehgave
ccYZYdcWgave $
YWYaYWgigave me
XYZbZjYagave mom
XXaaaiZZgave the
iYYaaZXagb
fZYaaaYagb #
iYYaaZXagb $
hYZaaYaZgel
fZZaaZYagen
YYeaaYfYgerm*
YYeaaYfYgerman
gcZaZXYYget
bfVYYfbWghe
bcXXeeZWghi
aZZaadXaghé
YeZaaYbaghế
bcVfWhbTgia
YXXhadZZgia #
eeWWYfZYgia $
WZXbbYkYgia su
WfjXYWdXgiai
ccdYZXcWgiam
XhYaaYeWgian*
WhYbaZdWgiang
UVjYXfeXgiao
YZkaZXYZgiao duc
YYjZaZXagiao trinh
cWZaaYgYgiat
cXaaaZeYgiat #
keYYZVYXgiay
lWWbbZXagiay #
lYXabZXZgiay $
VdXZYkZYgift
YXZbaiXagift $
YgYaaWdagift card
YYZbaiXagift for
ciXYYYcXgig
edZZZYYZgig $
ZYaZZZhZgig .
ZcUYbgfWgio
XXZaaZhZgio #
ZdZaZXeZgio $
VYYbbYnXgioi
XZabbZhYgioi thieu
YWYbZchagirl
XeYaaYfZgirl*
XeYaaYfZgirls
YeYaaYeZgirls $
bWXYYcfdgiu
bYYaZYbfgiu xe
WecZZWfZgium
hZYeYcWXgiup
jZZZaZWZgiup viec
ZWYZYkdXgive
YYZaZkYZgive .
XaabaYfZgive me
gcXZZXbYgiày
ZcaeaYYZgiá
XZhZZXdZgiáo
cZaaaaZagió
ZZbaaYdagiùm
faZZabWZgiúp
YbgYZYbYgiải
bccZaZaYgiảm
bYZaaZdZgiặt
ZaYaaZeZgiỏi
ZZZabcaagiỗ
WZabaahYgiới
YZYbaZhZgiờ
cYYZZcbagiữ
fdYZZYaZglas*
hYYaaYaZglasses
gZYaaZYaglasses $
idYZZXWZglov*
idXaZXWZgloves
hXZaaZYagloves $
gdXXfWZWgo
fYZaaZZago $
ceZYeYXYgo .
bdeYYZaWgoes
cYbaZZdYgoes in
YeeZZaYYgoes under
ieVXYcbVgoi
fXVaaZhXgoi #
lWZbbXWagoi $
bXYbagYZgoi ve
YhXaZXdZgolf
XhYZZXeZgone
YcZZZZfZgone $
cWgZZWdXgood
YcZdeiOagop
bgXYddUWgop $
YZZgYYYegop von
ecYXWdbYgot
acZaaeXYgot #
UWYaaYmdgot $
eWZaafXZgot a
iYaaaZWZgot lunch
dbZaaYaYgot me
cYaaaYeXgot my
afaaaZWagot one
XZaabZjVgot paid
dVXZaYkYgrab
YXcaYhaYgrad*
YYdaaZdZgrade
ZZYaYhZagraduation
SdVXWlddgran*
YYabahXZgrandson
YYZbafYagrandsons
XfYZagXYgrea*
XfYZagXYgreat
fXZaaZcYgree*
fZaaaZYYgreens
iWXaZhVYgroc*
hWXaZhWYgroceries
hZZbaXYZgroceries $
hYYaaZZagroceries .
YXeaZYhZgroo*
adWYXWgdgrou*
ccYaZXadground
YYYaZZkZgroup
WaeZYWYigues*
YYZaaZYiguest
YcYaaYbeguests
YQTbhjbbgui
dWVgUalWgui $
WZYZYqWYgui me
XZZaaXjZgui tien
ZbaWlZZVgui tiet
kaZbZYWXgui xe
WZgYYdcXguid*
XZgYYdcXguide
XahZZYcYguide $
XahaZYcXguit*
XbgaZYcXguitar
hYZaaZXagung
fZaaaZYagung $
WWYZZdfeguy
YZabbXgYguy @giving money
YYabaZgZguys
eYYaZYgXgym
jdYaZYUZgà
cddaYaXZgái
fdWZaXcYgói
ZdZbdeTZgóp
eZaaaZZZgõ
gXXaaYcagạo
YZZbaZeZgấp
YYZaadeagấu
eZaaaaYagọi
beZaaZXagội
ZVXcedaagửi
ebcYYVcah
hXYaaZbZh #
ZeXZZYadh $
XZZabafYh @receiving money
iWZaaaYZh @times and dates
XZZabagYh duoc
iXZaaaYZh sang
hfVYXcbVha
fZZaaZYaha sot
gUXaZfdXhad
YXZbbYiZhad $
fZZaaZXahad lunch
ZXaaaYgahaha
ZaaXWZfdhai
gcZbaWWZhai @family
XYZabZedhai @health and units
eYaaaZYahai @household things
hYZaaZXZhai to
fWYZZXgZhair*
hYZaaYaZhaircut
YYZaaafahaircuts
icaXVYdYhalf
YbYaZcdZhalf @sports
dWXZZYedhalf @times and dates
YXYbaZhZhalf day
YbYaZbdZhalf marathon
gXZaaXdXhalf of
bZaaZaYdhalf year
deYZaXcXhall
ceYZaXcYhall $
fXZZZYeYhall*
idYZZYYXham
ZUVfgUeehan
YaYfbabWhan #
YaZYZZbghan $
ZZZZjYZZhan .
aaaZXbZfhan lai
YeaXdZdWhand
YecaaYYZhand $
bWcZXcfYhand .
XYZbZYkYhand*
dZUeaSeehang
jVXXZXbfhang $
gaaaaaWYhang @shops and brands
jaaaaZUXhang shopee
UZZZaZeghang tra
aXZbaYhZhang xom
ZbhYYWdXhanh
iZYbbYWahanh $
ZZfaZZZahanh nghe
cYYaZhXZhann*
bXYZYgcZharo*
bXYZYgcZharolds
bYaaaYeZhas
bbXZZVlYhat
YYZaZXiahat dam
acXaadZYhave
abVXWdgbhe
XfZaaeWZhe @asking
YYaaaWfdhe @giving money
YZabaXcehe gave
XdYYYYiZhead
YXYZYZkahead .
XYYaaZiahead*
YYYaaagaheads
gYcZZZYZheal*
gYYaaaZZhealth
gYYaaaZZhealth @insurance taxes and fees
gYYaaaZZhealth insurance
iXZaaZYZhear*
ZXZZZdZeheat*
aYZZZdXeheating
eZaaaaYZheating oil
aYaZZZgYhedg*
aYaZZZgYhedge
YXYZZdgZhelp*
YYYaZcgZhelped
bXZaaYhXhem
dYZaaZcZhem #
efXYYXWfhen
hXaaaZYZhen $
dVYZYXhdhend*
ZZZaaZgYhendersons
YWVYjedWheo
aYZbaYeaheo #
ZZZZiZYaheo $
YZYYhfXYheo dat
bTWYXigbher
bXYZZfdYher $
YZaaaZccher @rent and housing
bYYaZYcfhere
WdXYeXhXhet
ZZZaaZfZhet #
cYdZZfWZhi
jWcYbXaXhiem
dZZacZYahiem $
iZXaaZXZhiem y
VbfYaXgYhinh
ZhYaaaXZhire
XfZaaaYahire $
YZVYYgaghis
eYZaaXYfhis $
WfYZZYiXhit
YZZaaafYhit $
iYYZaZZZhiểm
aYZaaZeahnay
WhUYYhgUho
dVcaZYfYho #
bYXaZebZho $
XaaaaYeaho @family
YZZaaZfZho @giving money
eWZbZeXaho cho
ZaZaaeYaho quy
VXZZadiZho tro
abeYWbgThoa
bWdaZfXZhoa #
dXeaZaZZhoa $
WWYbbXoYhoa hong
iZZaaYXZhoa xanh
XYYZaZkZhoan
XYZZaZjZhoan tien
YXYZZgeZhoan*
YXYZZgeZhoang
TSqYgcYUhoc
YZaZeeXZhoc $
ZZfZeYXYhoc @school and books
ZZhbaYXZhoc @times and dates
XZcaiWXZhoc cho
ZafaZZYahoc dan
YYiaZZYahoc hanh
VZlaZXaZhoc phi
XZWaagfYhoc sinh
ZZgaaZYZhoc thac
WalbbYVZhoc them
ZZhbaYXahoc tieng
XYkbaXXahoc ve
YZWbbZiZhoc vien
YYgbZYZbhoc vo
ZhfYWcaUhoi
YXkaaXaZhoi thao
eYaaaaYahoi truoc
XWXafYedholi*
XXYZfYddholiday
ZZaaZZgYholiday pay
adbZYXhVhom
cVYbaYiXhom nay
aeXaabaZhom qua
cUXaZjeWhome
ZXYaahbYhome $
XZaaagYZhome to
WfZaZfZXhome*
YYabafXahomeless
YYabafYahomeless guy
WcYZfXfYhone*
VVXaaemXhong
ZYZZbfaZhong $
YYZabYhZhong ban
gVVZZedXhop
iYZaaYXZhop #
gYZaaXaahop $
YYaaaecYhop @meals and snacks
aZaaaZdZhop com
fZYaadVahop sua
afYZZeXZhors*
ZYYZZeeZhosp*
ZYYZZcfZhospital
YZabaYfZhost
YZabaZfZhost @family
dgYaYZYYhost*
egYaYZXYhostel
gdYaaXXZhot
fZZbaZYahot vit
hZXaYYfWhote*
haXaYYfWhotel
YeZaZZbZhotel $
jWYbaaWZhotel on
WffZYWdXhour
XdfaYXbZhour $
ZeZaaaZZhour .
VZXaaYmYhour*
VZXaaYmYhours
XXZaaZjZhours $
ZZYbaaeZhours .
ZYaaaaeahours at
eZVXgUebhous*
caVXgVdchouse
cYYaZZfYhouse $
fYaabYaYhouse .
XZaaeZWfhouse in
XYaaZaiYhouses
bcZaaYcYhoà
YZZaaZfahoàn
ZYZaZdcZhoàng
gYdaaYWZhoá
XXXlZYWghpg
YZYiaZYZhpg gia
dWeaZYdXhr
VceZYYiXhrs
WceZZYeXhrs $
lbXaaXVYhu
jXZaaZXahu tieu
eYaaaZYahu tiu
YgXabXbZhue
XdZaZYeZhull
XYYZZdiYhung
YkXYYbcWhuon*
YlXZYacWhuong
cWYZadeYhuong $
XmaZZYXZhuong thu
YZZaZebZhusb*
dXYaZZfZhut
cYYffYWYhuu
fXYaaZcYhuye*
dXYaaZdZhuyen
dZaaaaYahuyen $
gZZaaZXahuyet
bXXaaecYhuyn*
aXXaaedYhuynh
aZaaaacZhuyện
ZfYabYaahuế
YYXbbZjYhv
eeXaZcXYhà
ZYZbaZgYhàn
bXXdZWddhàng
bYeZZYcahành
YZZaaaeZhái
ZXZaaXiZhát
XadZaZdZhình
ZdaaZZeXhôm
ecZaaZYZhũ
beZaaZYZhương
YhaaZZZZhưởng
cYZaaZdZhạ
cYYddYWchạn
aZaaaabZhải
fZZaZYaZhầm
aZaaaZdZhẻm
dZaaaaZahến
YcZZdYcYhết
WdYaacdZhọ
WVjYfcaWhọc
WeaaaYdZhồ
eYaaaZYahồi
XXYaachZhồng
bXZaagbXhộ
VgdZYbbXhội
fYYaacYZhộp
fYaaaZZahủ
bdXaUfXdi
XYZZaeeZi bought
gYZaacXYi gave
YbZaadaYi got
beXaacYZi have
ZYaaZgYai put
YZZbbfYai send
WiXaZYcZice
YZhaaZXaielt*
YZhaaZXaielts
VXbadbcain
fdWYdVXdin #
UdSVbchfin $
VgWXWZegin .
ZaZZZZgYin @games music and films
ZcZaZYfZin @hobbies and garden
XgcaabWZin @places
YYabaZdcin @rent and housing
aZZhXYZcin @savings and investments
dYZaaeaXin @times and dates
YYaZaZedin @wages and income
WdYZXcgYin a
ZcZaZZeZin coins
eYZaaYcZin full
YZZaaagZin hand
ZYZbZedZin it
ZXaaaZgZin lottery
dWXeeVeXin my
bUSbfecbin the
bdXZZfWainch
beWZZfWZinch $
gYYZZZacinco*
fYYZZYadincome
XZaaaacdincome $
iZZabaWWincome tax
YYZiXYYeinde*
YZZhXYYeindex
YYZhXYYeindex fund
YWZZZffZinsi*
bfhZZXZVinst*
bdgZZYWXinstalment
bYhaaZXYinstalment $
nWcYZXZWinsu*
hYYaaYYainsulin
mXcYZYVXinsurance
jZXZaZYZinsurance $
eVVXWeXlinte*
WZZZZZVointerest
WZZaaaWlinterest $
ZZZaaZYfinterest .
YaaZZaYfinterest on
kZaaZZYWinternet
hZaaaZYYinternet $
ZbWjhVVWinto
cXYhfXXXinto the
WZaaaZkXinvo*
WZZaaZlWinvoice
XZaaaahYinvoice #
XZZaaZhYinvoice paid
jXWXaXdaipho*
jYWWaXdaiphone
kYWXaXcaiphone #
aYZbaXfZiron*
eUaVbcadis
YYZbabeZis #
WXYfiXWdisa
YYYchZYaisa $
ZdeaZZYZisnt
efaWccYTit
dfWYWccWit .
hbYaZYZZit @asking
YYYbgZbait @times and dates
dcZaZZZZit was
eZeaZZXYital*
eZeaaYXYitalian
WafZedWYits
eXYaZYeZjack*
dYYaZYeajacket
dYYaZYeajacket $
dZaaaZaZjam
WWYYnXeYjar
YYYagYdYjar $
ZYZYjZYajar .
XXZaaZiZjars
YcZbZZfYjess
jZYZZZYZjio
YXhaaZYajlpt
VWXaZenWjob
YZZaaYhZjob $
ZaaaaYfYjob .
ZZaaaafYjob paid
fZZaaZbYjuly
aYZaaYdcjune
gfYaZdUVjust
fYaZcYbXk
dWeaZYbak #
aWXbbZgak $
iWabZYXak .
gXaaaaWak ly
YkZaaZWYkara*
YkZaaZWZkaraoke
YhZaaZXakaraoke $
cXeaZbZYke
aYeaZXcake $
YYabaYfZkeep
bVfZYcbYkem
YaZaaZeZkem #
YZYaaZgakem be
hXZaaZXakem danh
ZWfYZfbYkeo
YeZaaYdYkept
bbYZZZeYket
bYYZZecZkey
icVXacYYkg
lZXabXXakg $
TcXaaWkdkhac*
TdXaaVjdkhach
cYaaaZcZkhach #
YXZbbZjYkhach $
ZYaaaYiYkhach ck
XXabbZgZkhach di
YZZaaZgZkhach lay
XhaaaaYXkhach san
YYabbZhYkhach tay
ZYaaaafXkhach tip
WXabbZlVkhach tra
YXZbaYiakhai
XXZbaYiakhai truong
hWXaaVgYkham
fYabaYYakham mat
faZaaZXakham nhi
hYZbbZWakham thai
eeYaaXYYkhan
ddYaaYcXkhan*
ddYaaYbXkhanh
WYeaaZfZkhao
WZZaaagZkhao sat
eXYaZYbekhau
naXZZXYXkho
cYZaaZcakho #
oYZZZZTZkho $
XUoZYfYWkhoa
ZZhbaZXakhoa #
cYYaaeXakhoa $
ZZhaaZYZkhoa @school and books
ccXYaaaakhoa*
gXcZZXcYkhoai
hZZaaYXZkhoai lang
adWZbabakhoan
bWYYYcedkhoan $
iZYZaZYZkhoe
ZZYaaYgZkhoi
XaZbaYgZkhoi @refunds and paybacks
WaZbaYhZkhoi thoi
ebVXYcZekhon*
eaVXXcbdkhong
fYaaaZXZkhong $
YcYZZeeXkhong phai
hZYaaZXakhop
XXkZZbZYkhoá
bbYXababkhoản
faZZaaZakhoẻ
bZXZZhXakhuy*
YZYZZiZakhuyen
YZYZZhZakhuyen hoc
ZaYZZfZakhuyến
VdYaaXgckhách
eXYaaXfYkhám
jYZaaZWZkhô
eXYZadYckhông
fXaaaZYakhăn
YZdaaZdZkhảo
ZaZaaZcakhỏi
eZaaaZYakhớp
WWiYYXZhki
XYfZaZcYki #
YfYaaZbZkich
YaYbZebZkid
aebWebZVkids
YbZbadZZkids #
XdYaZXgakids $
WYXVmXZgkiem
YaZXfaXdkiem #
ZaZWjZYakiem $
ZaaZfZZZkiem dai
VXeaafbYkien
YYYaaZhZkieu
hYZbaZXZkilo
WgXaZebXkim
aWXZaehXkinh
aXZbZYiYkitc*
ZXZbaYiYkitchen
aeZZZdXZkitt*
ceaaaYXakitty
ZZZaaaeakiều
YZZXhYYdkiệm
YZZaaZeakiện
geWZaeVWkm
iXZaaZXZkm .
iYZaaYYZknee
efYZXcZXko
YYZaaZgYkoi
bYZZZYiYkowa*
igYZYYXWktx
hYZaZZYYktx $
ddcaVZYZky
ZXeXZYdeky #
kUWYZdcYky $
XaZfaaYbky han
jZZbaZXYky tuc
XZYaaagZky yeu
aZaaaZcakéo
aZgaaZZZkì
bYZabZeYkính
ddVZZcaYký
bZZaabaakế
YeZaaaZakịch
bYccaYZbkỳ
XeZaaZbZkỷ
YedaZXaZkỹ
iXYaaZaZl
hYYabZWal #
fZZaaZZZl $
ZZcWVbdfla
cUVZZdgdla $
dXeaacWYla @giving money
ZXZbZXbhla @wages and income
YZaaYfbZlabo*
deZaaYXalac
YcaaaZdalach
YcaaaZdalach @household things
XcaaaZdalach tray
adeaZWZYlad
beeaaXXYlad $
XWZZZckXlady
ZaaaacaZlady @giving money
ZRfaVSdplai
aWcfZXfWlai #
WVbYYXeklai $
aaZZXbYflai duoc
ZZZZZaXjlai gui
iZZbaZWYlai mai
gZYYaZVglai ngan
ZaZZXbZglai so
ZaZaXaXhlai tiet
ZaZXaaZhlai trai
aZjaaYYXlai xe
aWbXaejTlam
cWXZZefZlam $
fYaaaYZalam @meals and snacks
VZXbbZmWlam them
cheWWUgUlan
aXcaaYeYlan #
jWfZZYXYlan $
iWYaZXfWland*
YYaaaahYlanded
hYZaZYbYlandlord
WbXZZdcdlane
gWXZahYYlang
gYZabYYalang $
ZVXbbYmXlanh
dXZaaabZlanh #
eXXaaZeYlanh $
YZZbaZfZlanh cho
VaZaaZjZlanh luong
YYZabZgZlanh tien
eXYabZeXlao
dYXaaYfZlap
XZZbaYgalap may
kWcYXXbZlapt*
lWbZXXaZlaptop
gYXYZZdZlaptop $
kYWbYYXblaptop cho
YiYaaZYZlase*
YiZaaZYZlaser
YiYaaZYZlaser tag
dbXZYXaelast
ZfaaaaXZlat
ZfZaaaYZlat #
fWYaZXdelate
gdWYYVaelau
jXZaaYYZlau $
fcXYYYYflaun*
hXaZaZaXlaundromat
YXZbaZhZlawn
cTcYYUlclay
YXYabYiZlay #
YWVZZXlflay $
YaaaaYfalay cong
dYZaaZcZlb
XbfXXgbVle
YYYZageYle #
XWiaaZbZle phi
agYaZYbYleag*
ZhYaZYbZleague
YXgaaXdZlear*
WcZaZYbgleas*
XYZaaYcglease
XWYaYhfYleav*
YYZaZYhZleaves
ZYZbZhXaleaving
ZYaaafYaleaving do
gZaaZZYZlecc*
gZaaaZYZleccy
hWYaZWiXleft
YZabZYgaleft $
YXabaYiYleft me
gYZaaYYalegg*
hYZaaYYaleggings
cXZaaYgYlemo*
cUeYZcgVlen
YeYaaZcaleng*
peTbRUgWlength 0
gcaXXZcXlength 1
bbbXYZdalength 2
XbaXadcblength 3
YaXZZcbelength 4
hZYaaYYZlent
hZYaaYYZlent tom
eYaaaaZaleo
eZaaaaZaleo $
WUjaZWiZless*
XVgaZXiZlesson
YXeaaYdalesson $
XWhaZYdZlessons
YacaaZcZlessons $
XXlaaZXZleve*
XXlaaZXZlevel
XXlaaZXZlevel #
XWZaZicZli
XXZaZicZli xi
bYXaaYhZlibr*
cYYaaYgYlibrary
ZagYZaZZlice*
ZagYZaZZlicence
ZafZZaZZlicence $
XdZZaZgXlich
ZeZaaaYZlich da
jYZaaZXYlidl
iYZaaZXYlidl $
deXYZXdYlien
XfZZaYeZlien quan
eZWaaYfYlieu
bdZaZYbZlife
WWeXegbWlife*
YYgaZYeYlifeguard
bdYaXYcalift
gcXYYfWXligh*
jYZZaYXZlight
hZZZaZYZlight @bills phone and internet
fZZZaZYZlight bill
fZaaaZYalike
eXZaZXfYlind*
gXZaadYYlinh
fWWZZfdXlit
eWXZZfdXlit $
eXYaaYeZlitr*
eXYaaYeZlitres
eYYaaZdZlitres $
WUeYXhcblitt*
YVWaYieblittle
YYZZaWkZlive
XYZaaZiZlive*
XYZaaZiZlivery
aaZaaZdZliên
dZXaaYdZliệu
ccWYYfcWlo
cWWYYdjYload
iXZaaZYZloaf
lXXaaWaZloc
jYYaaYXaloc $
VdZaZYaglock
WcZaZYhZlock*
XZaaaYWklodg*
YZaabYXhlodger
YZZaaZiXlogo
XXXZZYgiloi
YYYaaZjZloi $
cbXaZYgYlol
daYaaYcZlol .
gfZYgUXWlon
ccYaZYbZlon #
edbaZXXZlon $
faUXeXYelong
fYaaacWZlong $
bZZaaZdZlong xuyen
fYabaXbYlook*
aUlaYUhWlop
VXfaaYgYlop #
ZZdaaZcalop @hobbies and garden
XYgaZYdZlop ve
WmYaXbYYlost
YgZbaYYalost $
YjZaYZYZlost .
agYaZXbZlot
XiXYYccXlott*
YhYZZYeYlottery
aXaaaZhZlottery .
dYZZaYeYlove*
XgYaZeXalu
dWWZaXkYlua
YZZaaagZlua #
YZhbbYYaluan
dWXaZagZluc
dXYaaZdZluc #
kTYZZWhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXaalunch .
gYZabaWZlunch on
gYaaaZXalunch was
fZZaaZXalunch with
dXYaZYfZlunches
hYXbbZaXlung
dZYaaaaZlung $
YiYaZXdYluon
dgYaZYWZluon $
eZWZaalSluon*
eZWZaZlSluong
WdYYZejTluong $
XZZaaagZluong bao
YZaaaafYluong cty
XZZaaYgZluong cung
jZaaaYWYluong giup
nYaZaZTYluong kho
jaaaaaUYluong nhan
WZZaaahYluong t
UaZZaZoWluong thang
WZZaaZhYluong thu
XZZaaagYluong thuc
WZaaaZhZluong tuan
XZaaaahXluong ve
eeZaaYXZluot
dXZaafWZlut
cYZaagXZlut $
YZkaaZXZluye*
YZjaZZXZluyen
ZZgaaZXZluyện
YaeaaZYaluận
ebhYYTcWly
WdfaaYXaly #
ccdYYWdXly $
jWZaaaValy @drinks
jWZaaaValy ca
YadbaZaZly hoa
YYaaaagYlyft
aVbZYcbelà
cVbZbbgWlàm
cZZaaZcZlá
YZfaZZeXlái
YXcZacdZlâm
cYXcYYWjlãi
WZZbaZiYlãnh
cZaaaaZalèo
cdZaaZXalê
bYcZaYeYlên
ZYZaacdZlì
aYYaaddZlít
dZaaaZZalòng
dYZaaZcalô
YcZaaZdZlông
YYZaaafZlúa
cYZaaadZlúc
bcdZZWbYlý
cZaaaacYlưng
fYaaaZYalươn
caXZaajUlương
ccZaaZYalượt
Ybaaaacalạch
cXeZZXcalại
ZZaaaacalạng
cXZaaZcalạnh
ZdaaaaYZlạt
aWbZZXhblấy
dccaZZWZlần
bXZaaYZelầu
YeZaaaZalẩu
dZZaaZdZlắp
YgZaaZaZlặn
XZYaafdYlễ
YYfaaZYalệ
YcaaaadYlịch
cZaaaaZalọc
fZZaaYYalốc
XebaaZZalớn
VYhaZXfZlớp
YaaaaaZelời
eYZZeZaZlợn
Zaaaaacalụa
jWaYZYdXm
iXaZZYbYm #
ecdYXdWWma
dXZbagWZma $
cXfaZYaZmac
kYYZaZXamacb*
jYYZaZXamacbook
iYYZaZYamacbook $
fZYaaaYamacbook m
eZXYYXdfmach*
dbYZZYgXmachine
XcZaaZgYmachine $
YXZaaYiZmade
XYZaaZiZmade $
ecXZZeZWmai
fYZbaeWXmai nha
YYZaaZhZmake*
YYZaaZhZmakeup
decXXbaVmam
dcYaZdXZmam $
XYYZYjbamama
YZZaZhYbmama $
eYZaZeXZmama*
fbWYYcdWman
hXYZfYaXmang
aYZaaZdamang*
bYZaaZdamango
XbXZYeeZmara*
XbXZZeeZmarathon
YXYaaeeamarathon $
cYXZZYfbmarc*
cYXZZYfcmarch
fZZabaWamarch #
XZZaaaiXmarch $
cXYaZYiXmark*
dYZaZYgYmarket
ZZXaaagZmarking
eXZaZYdZmart
dYZaZZeZmart $
YZibaYYYmast*
bgVXXbVjmat
hdWYYcUbmat $
XZZbaaXgmat bang
ZeWZYYcematc*
acWZYYcdmatch
YdXaaZeZmatch fee
YdaaaYcYmate
XXkaZXbZmath*
XXkaZXbZmaths
YiZaaYYZmati*
YiZaaYYZmatinee
dXYZZXiZmatt*
ZZZaaZYgmatu*
YZZaaZYgmatured
bWkZZXbXmau
eYhZZYWZmau $
ZccWaeeSmay
bXabaYgXmay #
WfWZfgXXmay $
XZZaaYhZmay ao
hcYbYYXZmay bay
XdXbagXamay dua
WeiZZXYZmay tinh
YYZeaYYfmbb
YZZeaZYfmbb $
YYZaaYiZmc
YbWWTghdme
ZYYVUgffme $
dbaYWZdame .
WXZaaWoYme @giving money
bZaaaYdXme @refunds and paybacks
ZZabaYfZme a
bZabaYeXme back
VYZbYVpZme cho
YZaZZXjYme chuyen
fgYbZXVZme con
ZZabaYgYme for
deYZZdVZmeal
gYZaaZYameal deal
hWXZYfbYmedi*
fXYaZgWZmedicine
jXYbZYYZmeij*
jXYbZYYZmeiji
gXYaYcaZmen
WcXZYdgYmeo
YYZaaagZmerc*
YYZaaagZmerch
eYZZeZYZmerr*
eZZaaZZamerries
dZZaaZZamerries size
gYaaaZZZmet
fZaaaZYamete*
eZaaaZYameter
dZaaaaYameter $
mWYaaYWZmetr*
kWZaaZXZmetro
jTUYYdddmi
hWWYZWefmi $
fZaaaZXami goi
iYYaaaWami ly
hYZaaYYami quang
aYYaZgaZmi tom
cZZaZZdZmidn*
cZZaZZdZmidnight
hcYaaYWZmien
hWYaaZdZmien*
hWYaaZcZmieng
hXZabZXamieng $
fZZaaZYamieng dan
bXYaaZiYmile*
dYaaaZbZmiles
YZYaaZhYmilestone
YZYaaZhYmilestone #
gWXaaYgYmilk
kYYaaZWZmilk $
cXaaaZdZmin
gYZaaaYaminc*
hYZaaaXZmince
gYZaaaYZmince $
fdYZZgUXmine
dYaaadXamine $
iYZaaZXZmine @asking
dbTYYheVminh
beXYYfaXminh $
dYaaaeWaminh @giving money
gYaaaZWaminh @meals and snacks
gXaaaaWaminh an
XbZZZYhamini
YcYaaZfYminu*
YZZZbZhYmiss
XdZaZccYmiss*
dYZaaabZmiếng
cTdgWccWmo
ZYYfZXgZmo $
dYYaaYeamo @groceries
bYYaaYeamo rau
fZYaaaXamo ruot
bYYaaZYgmobi*
cYYaaZYgmobile
ZWeZYecYmoc
YYkZaZYYmodu*
YYkZaZYYmodule
YdcaVZdbmoi
ZffZYXaXmoi $
XZWaaZfcmoi @giving money
cXXbbZdZmoi @groceries
YZZbaafZmoi @receiving money
YacdZZbZmoi @times and dates
XYYaaZedmoi dong
ffXZZWeVmoi dua
fYYaaZbZmoi dung
ZXYbbddYmoi nguoi
XhYdYYVdmoi thang
bVWYediVmom
XYZbZjXamom $
YZaaaYgYmom .
YZabaXiYmom gave
ZZYaYWjamom sent
bYYbZhXZmoms
cXfZYYdXmon
YZgbbZXZmon $
aRZWbfdgmone*
ZRZWbeefmoney
ZXXZYXfimoney $
XXfaZgaXmoney for
eXZabYbZmong
bXecTdYbmont*
cZdbUdZZmonth
eXbZaYfWmonth $
aZcdUeVcmonth .
XYccWdbbmonthly
WbeeYYdWmonthly $
eVdYYbZcmonths
cXeZaXXdmonths $
eZZaYfXZmore
cWZaaYhYmorn*
dXZaaYgYmorning
YYZaaZgZmorning $
iZaaZZYYmort*
iZZaZZYYmortgage
jZZaZZYYmortgage $
ZZZZZfZamosq*
ZZZZZgZamosque
bccYXbfVmot
dZaaaaYamot @household things
dYZaaaaZmot @times and dates
YYYbahZamoth*
YZZaafaamother
ZaaWecdWmove
YhZaaZYZmovi*
YgZaaYYamovie
YfZaaaYamovie tickets
dYZaaZcZmowe*
ZYZaaaeamowed
WVYZYbifmr
YWXZZXrXmrs
XYYaaYlYmu
dZbgfaVSmua
bdVlYXYYmua #
XYZZaZjZmua ao
YdfZaYWamua cap
dZYfaZYZmua chung
ZaZgZZZYmua co
gYZaaZXamua con
lZYYZYZZmua dat
mZXXaXXbmua iphone
XYcZaYgZmua lai
iYZaaYWamua o
jZXZaYYamua sua
jZYZaYYbmua thuoc
dZYfZYYZmua trai
WYYZiXfZmua xe
ZfeeabVTmuc
iYZaaYWamuc $
XWcaYjYamuc @giving money
ZYZfdYZZmuc @savings and investments
XXdZYiYZmuc cho
XhaaaYXamuc huong
iXaYZYZZmuc thiet
YXZbafaamug
lYYaaXZYmui
kYYaaZXZmui #
eZZaaYbZmui $
XWYZYigYmum
XWYaYidZmum $
ZaaaaZdZmum paid
aYYbZfYamums
WVXaYmeZmung
YYZaZkWamung cuoi
XXYaaYkZmung tuoi
hXYaaYaZmuoi
fZZaaZYamuoi $
gWVZZUegmuon
lYYbbWZWmuon $
hXYaaYaZmuon*
hYYaaYZZmuong
eaZaaaYamuong $
XgeaZZXZmuse*
XgeaZZXZmuseum
YgYaaaZZmuseum $
cZaaaaZamuối
eYZaaaZamuống
ZZZYbdYcmy
eYaaaYbZmy $
XYZaZZcgmy @car fuel and parts
hYZaaZXamy @electronics
YafYWkXWmy @family
cXZaYceYmy @friends and flatmates
XYYZZdddmy @people and firms that pay
jXZaaZZXmy @rent and housing
ZZYdcYeXmy @savings and investments
XYaYZeaemy @school and books
beaaaZXZmy @times and dates
XZZagZeXmy @wages and income
YfZaZYcZmy @weather and sport results
eZZaZacXmy account
YZaaaZfZmy bike
ddYaaYaZmy bit
YZYaagZamy brother
YYabaYhZmy cut
fXdaZZYZmy daughter
YYZZaZddmy old
bbcXdbYVmy own
gfXZZYXZmy part
XZaaaZhXmy paycheck
hYZaaZXamy phone
iYZaaZYYmy room
bcZXYafYmy share
ZZZbZfaamy sister
YXfbaYcZmy son
abfcXYYYmyse*
abfcXYYYmyself
dYdaaXZamà
ZYfaaZaZmàu
bYZaaeXamá
gZabaZXYmái
dZcZcWeVmáy
YcYaZbdZmèo
hWXZZdYdmì
ccYZZbdXmình
bdYYZcaZmùa
fYZaaZaZmũi
YZZaaaeZmưa
YaYZaZdemướn
jYZbbYXYmượn
hZaaaaXYmạng
eeYZZcWXmất
YeXaZeaZmấy
YZbaaacamẫu
edZaaZWamắm
hYaabZXZmắt
WdZaaYYhmặt
ZbWZXggWmẹ
dZaaaZZamệ
YZZaabfZmổ
ceWZZWcbmỗi
ebbZYXdYmột
eYYZaYbamớ
ZVdYYcbdmới
dZZaaaYamỡ
aedaacVXmục
XXYaZidZmừng
bYZabZcamực
aYYcaZeYmỹ
gfdXVbZUn
WefaZYaYn #
dYZaaZban @refunds and paybacks
gbYaaZXan a
dYZaaZban back
bdeYebVWna
YdeYebUXna $
YeaaaaYanach*
YeaaaaYanachos
XhYaaYaZnail
ZYaaaZeanail*
ZYaaaZeanails
fZbZVbabnam
eZYaaabYnam #
eWWYYdbenam $
gZYcZZYZnam .
eYXaaXiXnam @loans and debts
UZZbaYkZnam tra
kZYbbYWXnam vay
cXYaagWanam vien
dUgYYceVnang
hUfaaYYYnang $
dZaaaaZananh
dZaaaaZananh $
iaZaZYXZnann*
iaZaaYWZnanny
jaZaaYVZnanny salary
ilUeXUVXnap
nXXYaZXZnap #
iYXgYXWZnap $
XiZZaaYanap game
YfZZaaYanap lien
fYaaaaYanap them
hXZaaYaanapp*
hYZaaYYanappies
fYZaaZZanappies $
YWXYagiWnau
ZZaaaXfZnau @gifts and occasions
aWZYbYhbnay
cXXbaYiXnay #
bTeWdVianay $
ddWZeXZYnay .
ZZaaaadZnay chay
XXZZbZianay chia
YZaaaadanay dc
XZZaaahXnay duoc
hXaaaaWanay minh
ZZdaaZcand
YZaaaZgYne
YZZaaZgYne .
naXZYXXZnece*
maYZYXXZnecessities
lXYZZZYanecessities .
cXgaZYaYneed*
WUXaYdggneig*
YXZaYXfeneighbour
XXYaZZfeneighbours
ZYaaaZdaneighbours #
mXXZaYZYnem
iYXZaZbYnem #
hXZbbZXanep
hdWYZYcWnet
YdZaaabZnet $
dXZaaaeYnet .
YkYaaZXYnetf*
YkYaaZXYnetflix
YgZaaaYZnetflix $
jYSVfeYZnew
hYZaaXYanew @clothes and shoes
WXZbafdZnew @electronics
eZZaaZYanew @medicine and doctors
eYZagYWYnew @rent and housing
bZZaaZcanewa*
cZZaaZcZnewark
XVYagdfXnext
YWZbadgZnext door
bgYaZYbXng
YZiaaYYXnga
ggXZZXWYngam
cVZebWYfngan
YacaaZdZngan $
cXXfcYSgngan hang
baaYXbdbngay
bbbYYVddngay $
TelYYeWXnghe
ZXYeYfbYnghe*
XYZeZYgZnghen
XYZeZYgZnghen .
ZZaaafXZngheo
WXYaaffYnghi
baadXbcWnghi*
cYYZaZeZnghiem
cbcdZWaXnghiep
bcddZXXYnghiep $
aaaaaacanghiệm
cYYcaZcZnghiệp
ZZdaaZbZnghề
gXXaZeYYngo
aUdYXfZengoa*
aUdYXfZdngoai
YYZaaddangoai $
gZaaaYZangon
dXZaaXcangot
aYYaaYddngoài
bYeaZbYZngoại
fdXYZfWXngu
dYYaaYeZngua
iZZbaZWZngua dai
WeYXYbbfnguo*
XeZXYbbenguoi
YfYbbZaYnguoi #
ccVYZbdbnguoi $
afWZZbWenguoi .
YZaaagXZnguoi ngheo
VZZbbXbhnguoi ta
fWWgXbdWnguy*
fXXhYXdXnguyen
bZZaaZdZnguyên
caaZYabangày
cYZcaYZcngân
XeZYZacbngười
eYaaaZYangọt
dYZaaeXZngủ
aZZaaZdangừa
fXUYbZdcnha
ZYZabYhYnha #
jUZYdZUfnha $
iZVccbbSnha .
YZaaaYfanha bac
VZaaaZiYnha chi
cZZaaWgXnha cho
WWYabdiYnha co
WdaaaXgYnha hang
XYZbagcXnha moi
jYXaZZWbnha thang
dYZaaYdYnha tro
VheZZXbYnhac
dTZXabednhan
TZYZZZifnhan $
lZZaZWXZnhan cuoi
YaaaaaZdnhan du
nYaaaYWUnhan hang
WaZaaajWnhan luong
WaYbaZbgnhan tien
jZaaaaUYnhan vien
fUXWebadnhap
kZXbaaXVnhap $
UdgYYeeTnhat
XhXaaWfYnhat $
YYXaaZkXnhat duoc
ZZdaaaYanhat n
YlYaaXZYnhau
eeYaaYWanhay
bfgXWaZXnhe
chdYYXWYnhe .
dXXZZdeYnhi
cZYaaYeZnhi $
dXYaZeaYnhie*
aYcYYgdVnho
fYZaabWanho $
fYaaaZYanho mat
fZZaaZYZnho rang
eVaYfWeXnhom
YYYaaYjXnhua*
YYYaaYjXnhuan
YYZaaZiXnhuan but
ZZYaaZfZnhuận
eXVZcZecnhà
dZZZbdYYnhân
aaaaaZbYnhãn
adcYYaZYnhé
cXYZdYdZnhóm
XedaaYbYnhạc
bdZaaZXanhảy
bdZaaZaZnhất
iZZaaXXZnhẫn
aYXZZXhenhận
dXYYcaabnhập
WceZZcbXnhật
ZfZaaZaZnhậu
ZZYaaagYnhặt
bacaZdWZnhỏ
YZZbbYgZnhờ
dXdZZXfXni
ZYZaaYhZni $
TjUYXVghnigh*
UlWZYWddnight
WhYaZYYfnight $
YaaaaZfZnight .
ZYZabaeZnight shift
XbWZYYfgnights
WbYaZZcgnights $
bdZaZZZbnights .
edYaZZXanit
fbTYXcfZno
YcXYYcebno #
dWXaZcgXno $
XXZbbZgano dua
jZZaaZWXno nam
XafYXdeWnoi
ZeXaZeZZnoi $
fWfZZWcYnon
cYZaaZfXnong
YaaaaZeZnong $
gXZabaYZnood*
gXZabaYanoodles
YZaaZZgZnoon
iWcfWbUZnop
ZYdZaYXgnop $
mZYabXXWnop tien
ZfYZZYXenort*
dYeXWccYnot
cXXbaWiYnot $
cXcaZeYZnot play
eXYZYceXnote
YfZaabaYnoth*
YeZaabbYnothing
YeZaacZZnothing .
bgbYXXWdnove*
hbYZeXZVnow
bYZaaZfYnow $
eYZaeYZZnow .
eZaaaaZYnow was
XYYaZgdZnu
fdcYYVeWnua
gYZaaZXanua @health and units
YYYbaZhYnua @times and dates
kXZabYVanua can
iYZaaYXanua ky
YZYbaZhYnua thang
bfYZZdXYnumb*
ceYZZcYZnumber
beYZZdYZnumber #
icaZZUcXnuoc
dgdaaZUXnuoc $
eYaaaZaYnuoc .
fYaaaaYanuoc leo
lWZabYVbnuoc mam
eXZaaYcanuoc ngot
XYYZeebYnuoi
ddYZZXaZnuon*
deYZZXZZnuong
bfZaaZXanuong $
WXYaZedcnurs*
bYcbcVdanày
XeZbaYbanó
bZaaaZcYnóng
adcbYVacnăm
haXZaXcYnước
bdZZaZaanướng
ggWcYWYYnạp
ZZZZaebZnấu
dYbaadWZnằm
gWZbaaZanẵng
eZaaaaYanếp
gZZaaaXZnệm
bYYaaYhYnốt
bXeaZbYZnội
fYbeYaWYnộp
eYYaaYfXnợ
bXcaaYfZnửa
YZZaZddanữ
adaaaZYZnữa
geaXYbbUo
bdYaaZcXo #
bZYabYeYo @meals and snacks
cgYZbYWao @places
bYZaaZdao @shops and brands
bZZaaYdYo banh
hYZaaYXao cho
dhYaZXZYoc
bgYaaXZZoc $
fYYZYXZfocto*
eYYZYXZgoctober
dYZaaZXdoctober $
bcZcaZZYof
dffXYWaWof #
cfZaZZWZof @alcohol and going out
eiYZXbVZof @family
gWYeZYaZof @groceries
gXYaaZcYof @times and dates
XXYYZfbeof @wishing and planning
ZZZYgZbZof my
bYaeaaYZof that
dbXZXahWof the
XXYZZfbfof them
eiYZXaVZof us
afXZXdeWoff
ZdZaZYdZoff $
XaZaZZgZoff the
YYZaaiYZoffe*
YYZaaiYZoffering
gVYZZcgWoffi*
fWYZZcfWoffice
eXYZZebXoffice $
iZaaaYXZoffice chair
nXZaaYWYoil
fZaaaZYZoil #
jXZbaZXZoil $
cZXYXVlbold
ZZabaYfYold @friends and flatmates
gYaaaZWaold ones
fXZaacYZoliv*
eVXaZjYYom
abfVTZgcon
gbWaZXdXon #
YXgaaZZaon @buying
YXjaaZYZon @school and books
bbbYXecWon @times and dates
WcYaZXiYon a
YXgaaZZaon books
bZYaaZgYon call
gYZabaWaon march
bfcZYWVeon my
YdYaZfXZon sunday
caZYWadeon the
XdZaaYeZon top
bfXaZaXconce
cdSccacYone
cXZfZXcZone $
YbZaZXcfone .
ccYZeXaXone @times and dates
aeaaaaWaone at
YcZaeYaZone day
iWZaZdWZones
fXZaaZaaones .
XXfVfdeUong
dYYaagWaong $
YYjaaYXaong @groceries
fYZbZdWaong ba
YYjaaYXaong nghe
hXYaZZcZonio*
hXYaZZbZonions
dYZaaacZonions $
XWiZZXgXonli*
WWjZZXgXonline
ZZjaaYXZonline $
YdXZYWkYonly
ZYYaZYjZonly $
ebYYZXfYop
YfXZZYgYopen
YfYZZcbYoper*
YgZaaZYZopera
XWYaafgYorde*
YXYaagdYorder
YYeaZYeZorga*
bXXaZZYjot
dYZaaZYeot $
eZYZXfWdothe*
fYYYXfVeother
gWYZdcZXour
VbTVfbbjout
YZXXfWajout $
afaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
cUYZYebdout of
afaaaaWaout show
XdZaZXgYout the
YcYZfZaYout to
YXZaZbgZouts*
YXZaZbgZoutside
YYaaZbdaoutside the
ZYYaZYddover
cYZaaZZdover the
YXYaaZkYover*
YYYaaZhZovertime
YYZaaagaovertime $
dbcXdbYVown
cYZaaZdZoyst*
eZaaaaYaoyster
YcYZaYXip
fcYaaZYZpack
fcYaaZYZpack $
gaXZZXgXpack*
iZZabaXXpackage
iZZabaXXpackage $
cbZZaZaZpacks
YXdaaZeZpage*
XXeaaZdZpages
XXeaaZdZpages $
bbYWWXfgpaid
bVYYZWghpaid $
WXfZZefWpaid .
VfZbaYgVpaid for
YZYaaYgcpaid her
fYabaZaZpaid it
WYZaaVkdpaid me
ZZaZZZbfpaid out
iZaaaZYWpaid rent
cXXaZbeapaid the
gZaabZXYpaid tom
XZZabZcdpaid up
XiWZZbcYpain*
YdYaaYfZpainting
iWYZZYeYpair
dbZaaZXapair*
dbZaaZYapairs
gZaaaYXapana*
gYaaaYXapanadol
fXZaaZbapane*
hdYaaYWZpant*
iXZaaYXZpants
dXZaZYhYpape*
dXYaZYgZpaper
YXZaaZiZpaper @weather and sport results
YXZaZZhZpaper round
fZZaaZYapara*
gZZaaZYaparacetamol
gZZaaZYaparacetamol $
XcaaafYZpare*
YZabafYZparents
WdZaaYgYpark
bfXaYYWgpark*
beXaYYWfparking
beZaaZYZparking $
dedYYWcWpart
efeZYXWYpart $
XYZbaaiYpart time
YcWYfdbXpart*
cZZaZZdZparts
XeYZXgcYparty
YeZbYZcaparty $
glWYZXWYpass
ghXZZYUZpass $
ZVYaYeecpass*
XYZbafbapassed
ZZaaaZeYpate*
WeXZZfdXpatr*
YXdZaYYhpatt*
YXdaaZWhpattern
aTbYeUjbpay
XYeaaZeXpay #
WXXabYqVpay $
ZaZbaZgYpay day
YYaaaafYpay for
ZZabaaeYpay from
XYYaaZmWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
gYdZaYaXpaym*
fYdZaYaXpayment
eZdZaZWYpayment $
WXZaaZchpayo*
XXYaaacgpayout
XXZaaaedpayout $
aYZaaXhZpays
ecZaaZXapeas
ZZZlXZYYpens*
ZZZmXZYXpension
XcXZYbhYpeop*
YcXZYchYpeople
ZeXZZYeZpeople $
XYaaabeZpeople .
XXYZZYlZper
XYYZaZkZper @health and units
XYYZaZjZper diem
beZZZZcXpers*
mWYaZXZYpetr*
mXZbZYWYpetrol
kYZaZZXYpetrol $
fZabaYYapetrol for
lXZaaXXZpha
ZbXYXdddphai
fXZbaXdYphai $
adcbWeaTphan
dYdeYYXZphan $
eYabbYaaphan em
cfYYZWdYphan minh
cYYaafYZphan t
ZXfbbZbZphap
cYeZaYcYphar*
dYZaaZdZpharmacy
gZZaaZXZpharmacy $
bXWaahbYphat
YYYaaafaphat to
iaWXYXbdphe
gXaaaaWaphe #
mUaaaZVZphe $
XYYaaefYphep
dcmXYTcUphi
YdiZZWZYphi $
YZfbaYZaphi cho
fZbZaZXZphi chung
maYYZYWZphi gui
XZbaaaeaphi lop
XaebbaYZphi thang
XgdaaYWZphi thi
cWVhYXZfphie*
iYYaaYbXphien
XXXhYYagphieu
YZYfYZZdphieu $
ffXaZXZYphim
dfYZZYaYphim $
eZaaaaaYphiên
YZYdZZadphiếu
jbWaZWaYpho
hVaaaZaZpho $
gYZaaaYapho bo
fYaaaaXapho ga
dXYaaYdZphoi
gZSXXcYjphon*
mWYaaXYZphone
eYZaaZZaphone $
dZaaaaYaphone top
daTXXeYiphong
ecWYZXTkphong #
bfXZZVZgphong $
fWabaZcYphong gym
eYabaaWbphong t
bZabaYhVphong tro
VffYXWYgphot*
YXhaZYdYphoto
ZYYbaYZhphotos
baZYXggTphu
fZZaaZYaphu $
VYYbaYmXphu cap
XZXbafdYphu huynh
VYibaXeXphuc
bXXaZhZZphun*
bXXaZhZZphung
YeeZZdXWphuo*
bXeZacZXphuong
gYZbaZYaphys*
gZZbaYYaphysio
fZabaZYaphysio for
ZYdaaZaapháp
aYYaaecZphát
gZZZaYaZphê
bcgZZWdWphí
daWZZWbgphòng
bdZaaZZYphú
aXZaZdacphải
aeZXYdcXphần
gWYbaYbaphở
aXZZZdgXphụ
XZfbaYcYphục
XWgaZYgYpian*
XVhaZYgZpiano
ZXfaZYbapiano lesson
afXZZXfYpick*
aYZZaZgZpicked
bYaZaZeZpicked up
XcXaZYjYpiec*
YYZbZZjZpiece
XdYaaYeapieces
gYZaaaYZpier*
fZZaaaYZpierogi
ccYaaYcYpill*
dZZaaaZapills
dZZaaaZapills #
eYXaaYeZpin
YgZbbYZZpint
XiYaaZWapint*
YiYaaZXapints
YhYaaZXapints $
XeYaaYeZpitc*
XeYaaYdapitch
ZdYaaYdZpizz*
ZeYaaYeZpizza
gbYaYXbYplac*
gbYaYWcYplace
fXZaZXeZplace $
dYYfYZcYplan
dWXYZgfXplan*
hXZaaYaZplas*
hYZaaYYZplasters
eZaaaZZaplasters $
YYZaYkYZplat*
YYZaYkYZplate
XndXXaWWplay
bmXZZXXZplay .
XeYZXdgXplay*
ZXZaZYjZplayed
dYYZYddXplea*
gYYaZdYZplease
eYYZZeYZplease .
ZheYYZZVplus
bWfaZYdYplus $
XYZaZgdYpock*
XYZaZgdYpocket
YZZaaedYpocket money
YjZaaZXZpoke*
YfZaaZZapokemon
ZhZZaZXZpoker
hXYZZYdYpoli*
eYZaZXdZpolicy
gZZaaaYZpolish
fZZaaaYZpolish shop
ZXZbaYhbpony
XXZaaZiZpood*
XXZaaZiZpoodle
XXZaaZjZpoodle $
YaZaZZfZpool
XhaaaZYZpopc*
XiaaaYYZpopcorn
YgaaaYYapopcorn $
XZYaZYgeport*
YYZalYXZpot
bfZaaZXZpota*
aeZaaZXapotatoes
fXZZYYgYpoun*
gXZZZZdYpounds
gYZaaZXapowd*
gYZaaZYapowder
fZZaaZYapowder $
hXZZaYaZpowe*
hXZZaYaZpower
ZZZaaZeZppl
YZgaaZYaprax*
YZgaaZYZpraxis
YZgaaZYZpraxis @school and books
ddXdYYaXprem*
deWeYYZXpremium
cZZZaZfZprep*
iUcZYiUYpres*
iYZaaXYZprescription
gYZaaZYaprescription $
XXZbakXapresent
YYZbagYapresent for
eZZaaZZapressure
dZZaaaZapressure pills
bdcaZXaYpric*
bdcaZXaYprice
fWeYYXdYprin*
eXYZZYfaprints
gYYZaZaaprints $
YXYaZYmYpriv*
YYYZZZjZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYhZZZdYproj*
XYhZaZdYproject
cXYaZZgZproo*
kZXZZcWYprop*
ccZaZdXZproper
YdZYgZYZps
ZdZYhZYZps #
YbYaYYiZpub
cYZaaZfXpubl*
YZZaaagXpublisher
iXZaZYaYpump
fZaaaZXZpump #
WYZbaYiZpump*
cWZbfdXXput
ZaTehgRaput $
YYZaYaiaput a
ccYYdbZXput in
cXfYXeYZput the
bXYZZYedq
bWYZZYeeq #
chXWWkYVqua
bXZabgWaqua #
ZbXaaVjZqua $
XZZaahYbqua @giving money
XYZabiXbqua cho
XYZaZiYbqua cuoi
chYZZaXZqua muc
XcZdWYdcquan
bWZbaWdequan #
UfeeZWdWquan $
kZcaZYVZquan*
jYcaaYVZquang
iWZabaXZquang #
dZZaaZZaquang ech
ebXYXWcfquar*
bWZaYYecquarter
eYZZZYbcquarterly
bdYZYYYfquarters
fYYaaZbZquat
ieXZZXYYquay
jVaaaaWaquay $
gXXaZfYYque
gWeZZXbZquen
hZXaaZYaquen mua
XfZaaZbZquid
YgabZYZaquil*
XgabZYYZquilt
YXYZZegYquin*
XegZZYZYquoc
XTUiheZaquy
eXXXZXfequy #
YaZdZZeYquy $
YaXZZiYaquy @benefits and allowances
YZYZZiZaquy khuyen
ZZaaafXZquy vi
ZThXXeXfquye*
bUiXYdUfquyen
cXhaaXYZquyen $
ZZYaafZaquyen gop
YYXaaefYquyet
YaZaaYhYquyet toan
ZaZaaeZaquyên
ZaZaaZeZquyết
dXdZZXXequyền
YZeabZZaquyển
XZaaafZaquà
bcZaadWZquá
ZYZaaZgZquán
eYcaaZYZquên
cYYYZYecquý
eZZaaZYaquả
fZYaaaaYquản
eZaaaZYaquảng
aZZaaYeZquầy
fXaaaaYaquẩy
YYabaYecquận
YdeaZZZZquốc
WYWhgeXYquỹ
dVaWhUebr
XZZbaYiYr #
gWWWiWadr $
djWZZWcWra
dZaaaaXara @shops and brands
hXabbZWara cho
dXXaaZgYrac
fYZaaaXarac $
XiYZZdXZraff*
XiYZZeXZraffle
eXYZZYgZrain
YWYZiYeZrain*
fVWYZgeYram
bYZaagXYram $
ddZaaZXZrame*
ceZaaZXZramen
iXZaaXaZran
pcWZZWWWrang
fdXZZXbZrang $
YYYaZZjZrate
YZZaaZgZrate $
kWXaaXcZrau
gXYZaZbarau $
iXYaaYaZrau muong
ZbdZZXeXre
YYZaZYiZread
cYeaZYcYread*
cYeaZXcZreading
bUiXXVdgrece*
cWXYZYehreceived
XZYaaZeereceived $
YYYaaaiYreceived .
jZZabaWXreceived package
YYkaZYYZrecert
YYkaaYYZrecert $
kYYZZZZZrech*
jYYZZZZZrecharge
XceaZYbYreco*
XYYZZkaZred
ZddaaYYaref
XYeZaYiXrefe*
YYkaZZYZrefr*
YYkZZZYZrefresher
YYiZZZYZrefresher $
WaYaaYkZrefu*
WbYZaYkYrefund
XXYaaaiZrefund $
YYaabYgarefund for
WXgZZYhYregi*
cXYZgYcYregu*
XYZaZZkYremo*
YYZaZZjZremoval
beXZZYcYrene*
mcVYWUQnrent
pVXaYWUgrent $
fXabZZWerent for
VYaaaZWlrent from
WZZbaaYgrent received
ZdWYXVblrent*
aeWYXWeerental
chYbaYXXrental $
XXabZZYjrented
XYabZZZgrented out
bYabZZXfrents
ddYaaYbZreso*
YZZaZZcerest
WXZaaYkarest*
WYZbaYjarestaurant
cWfZYXeYrevi*
nWYaZYXZrice
hYZaaYYarice for
YfXaZYeZridi*
YfXaZYeZriding
bYXaaYgZrien*
bYYaaYgZrieng
hZZaaYYZrieu
YfYZZXeZring
bZYaaZeZriêng
eZaaaZYZriêu
eYYaaYdZro
XgYYaYfZrobu*
YhZaaZYZrobux
YgZaaZYarobux $
cTbdWZcdroi
YYZaaafaroi #
bXYfYWedroi .
caaaaXeXroi @feelings and greetings
eaaaaXbXroi nha
hXabaZXZroll
eYZaaaYZrong
VWXXihdWroof
YYaagbYZroof .
YYZYehYYroof fund
hhWYWVWgroom
WcZaaYcdroom #
fkYaZXWWroom $
jZZaZZZWroom in
cXZaaZfZroom*
YYZaaZhZrooms
WeVXdehWroun*
WeVXddgWround
XfYZYXgZround $
ZYZbZgYaround for
YhYaaaYZrow
XYYaaZWmroya*
XYYZaZWmroyalties
YYYhfYYYrrsp
eXZZaYfZrua
bVXeYbjWrun
eXYaadaYrun $
YaaaaYfYrun .
cXYZZbgYrung
hXXaaZbZruoc
fXYaaZcZruoi
dYYaaZdZruot
fZYaaZYaruot thua
dZaaaXcZruss*
fYZaaaYZruốc
dYYaaZdYrác
eZaaaaXarán
lYYaaZVYrăng
ZZZaaadarơi
ZYZZaceZrằm
abcaaZYZrẻ
bXbcYaacrồi
ZZZaabeZrừng
dYZZaYdZrửa
fVXaaYgZs
eXYaZYeZs $
ddYZgYYXsa
eeXZZXcYsac
YVlYYdaWsach
eYcaaYYasach $
YYcabYeZsach cu
ZZfaaYZasach luyen
ZZeaaYbZsai
fXYZZXlUsala*
fXYZZXkUsalary
gYYZZXgWsalary $
YZZaaagYsalary credited
YaaaaagXsalary march
jcdXZYUYsale
iaeXZYUYsale #
YYZaaZkXsale*
YaaaaahXsalery
YZZaaahXsalery came
YYZaaZhZsales
YZZZaZiXsall*
XZaZaZiXsallary
YZaZaZiXsallary $
XYZZZZlYsalr*
XYZZZZlYsalry
XYZYZZkZsalry $
YbXZYdfYsam
YYZbaYhasams*
YXZbaYhasamsung
clVYYVZcsan
XiYbbaXYsan #
cjYaZZWYsan $
gXaaaZXasand*
cWWZcbdbsang
iXabaYXZsang #
cVdZZXgYsang $
aYZaaVhasang .
WYZaaYegsang ban
YZaaaaeZsang duoc
XYZaaZhZsang gio
VcbdeeVXsang muc
aWWZYfedsang nay
ZaaZfaZYsang tiet
dXZaahWYsanh
YYZaZhaasant*
YYZaZgbasanta
XgZaaabXsao
YdaaaabXsao $
gWYaZdZZsap
aXdZYXiXsat
ZZYaaaeasat #
aYXaaahZsat $
YZZaaafasat .
ZXYbaafasat for
XbbZZWjXsatu*
XcbZZWiXsaturday
YdXaaYgZsaturday $
dbVXdTcgsau
XfZZaZdZsau $
bYYaaZgYsau @insurance taxes and fees
XZZaabgXsau thue
gXaaaZXasaus*
fXaaaZXasausage
gYZYgZWYsave*
WXXcmXWesavi*
WWXdkXWesavings
YZZXiZZcsavings $
jYZaaYXasay
bXYZZeeYsays
ceeZZXWYscal*
dfYaaYXZscale
XeaaZcXascar*
YeaaZcYascarf
eXfZWbfUscho*
eXgZWZfVschool
WXfbaXfaschool $
WYfaaeWZschool fees
ceZaaYXZscoo*
gYabbZYZscooter
XfYZYXhYscra*
YfYZYXgYscre*
XcYaaYfZscreen
iXYaaZWascru*
iXYaaZWascrubs
ZiYZZYbZseas*
aiYaZZXZseason
XhZaaZXZseason pass
bdYaZaYaseason ticket
XfZaaZbZseat*
XfZbaZbZseats
ZeaaaaXaseats for
WhfYXabWseco*
XhdYXbcWsecond
XgbaYdWZsecond hand
eeYaZXZZsee
YYYaajYasend
YYYaagYasend $
VTaWdjZfsent
XYXZXigYsent $
XYYbbiYZsent home
YXYaaefYsep
aXZaaYiZserv*
XYaaaZhZservice
YZaaaagZservice $
YYYaaZiZsess*
YYZaaZhZsession
YZZaaafZsessions
UdXYfedWset
XWZaZgeaset $
XYZaaYlYsett*
YYZaaYjYsettled
ZYeZZXfYsg
eXZaafXasham*
eXZaaeXashampoo
ecUhUVfashar*
ffXaWYfUshare
ddYWXZiXshare $
iZaYaaYXshare phong
YYZhXZWfshares
ZYafaaYashares of
WaYaYdiXshe
XXZbacfYshe @giving money
YYabbZfZshe @wages and income
YaaaaYeZshe gave
YYabbZfZshe paid
YXaaaZZgshed
ZdXYWcfashel*
bYaZZYdcshell
ZYaaafYashelter
baYaZZgXshif*
caYaaYgXshift
YYZaaZfashift $
ZZaaaacashift sunday
ZYZabaeYshift x
YZaaaaeashifts
bcYZZZeYship
eXWZZceYshir*
bYYaadbZshirt
eYYabYbashirts
dfYaaYXZshoe
haXYZbaYshoe*
gaXYZcZYshoes
ecYZZdWZshoes $
YYaabYfashoes i
ZXYaaYiZshoo*
bXUWcbfeshop
baWYYdbcshop $
hWdZZWeVshop*
gYYaaYgWshopee
gZaaaZbWshopee $
gYcaaXYZshopping
cYaccWcWshou*
bbbccXYXshould
bbadcXZXshould be
dYZZZYeashoulder
WfXaaXgYshow
XfYaaZcYshow $
aeaaaaWashow but
ZWZbaYhbshow dam
dWXaZfcYshow*
eXYaZgXashower
XfiYYWaXsi
XiXYZYgYside
YYZZZaiZside @work done for others
ZYaZZZhZside gig
iYYaaZWasieu
gYZaaaXasieu am
YYYZZYkZsign*
YZYZZYjZsigning
kYYaaYXZsim
eZZaaZYasim #
abcXXfeUsinh
cWZbaYeasinh #
WaWaZgdZsinh nhat
YYYnYYYZsip
YYYmZYYZsip $
XgYaZdXZsis
XYfaXiXZsist*
XYeaYgYZsister
XYZaaZiZsitt*
YYZaaZhZsitting
eeWaaYZZsix
hdWYYeYWsize
gdWXYeZWsize #
fZZaaZXasize l
dZaaaaYasiêu
XfYYhYZZskat*
WkXaZYaZski
YfZaaaYaski pass
XlYZaXbZskin
ZgZaaZYaskin $
ddXZZXeXslee*
YYZaaZhYsleeve
dYfZaYYaslid*
YiZZaYZZslim*
eWXZYfcYslip*
XXZaYffZslipped
cdZZZZaZsmal*
beZZZZZZsmall
hYZbYYbYsnow
dbWVabYgso
icVZYWYfso #
ddWZeWeWso $
cbZaZYcZso thats
YZYZcZYhso tiet
hYYaaYZasock*
hYYaaYYasocks
gYZaaYZasocks $
WhYaZYdZsoft
YiZaaZXasoft play
fYYaZYdZsoft*
UaXaZWpZsold
YXZaaZgasold #
YWZaZYkasold $
ZXZaaZfasold a
YYZaaZiZsold my
XYaaaZhasold one
YeaaaZaZsold out
XXaaaZhZsold the
XhYZZXeYsom
WbZaZWkZsome
YcWZYdbdsome*
ZfZaaZZZsomebody
ZXZaaYcesomeone
UciZXViXson
WXYaaYkason $
geVZZWVgsong
XXeaZeaZsons
gZYaaZYbsot
eZZaaZZasot mua
gXaaaZXasoup
XhZaaYbZspa
dYZaZYYgspac*
YXZaZYfespar*
YYZaZYfespare
ceXaZYcZspec*
aZZaaZfZspee*
dceZZbUYspen*
dceZZbUXspent
dafZZbVYspent $
aeYaZYdYspli*
aeYaZYdYsplit
YXYaahcYspon*
YZabaXhYsponsor
YYZbajWasponsored
XgXZZYWispot*
WgXZZYWispotify
YkYaaaYXspotify $
eaaZYYXespri*
ZZbaaZYespring
YfYbaYdYsqua*
gYcZaXcYst
fZZabZYast #
gcZaZYYYstaf*
gcZaZYYYstaff
hYZaZZZYstaff @rent and housing
gYZaZZZYstaff room
cWgYYXfXstag*
dXfZYYdYstage
aXZaaZgastal*
aYZaaZgastall
WaYZZgeYstan*
YdYaafXZstanding
UYhYXdZdstat*
XbZaaeaZstation
YYhbaZZYstats
YYZaZYbistay
beXaZYcZstea*
XdYaaadasteam
YfZaaaXasteam sale
chWZZbWZstic*
efXaaYXZsticker
YZZaaZkWstip*
XZZaaZkWstipend
YZZaaZiYstipend $
XXYgYYbgstoc*
YYZbaYcfstock
ZZZgYZYcstocks
YXZaZYdhstor*
dfXXXWbdstra*
aZXZZWbistre*
fgYZZYXYstri*
YZaYgYeYstuc*
YZaYfZeYstuck
eVbYeWadstud*
XZZZZYchstudents
iZabaZXWstudio
hZabaaWXstudio $
fcZaaZXZstuf*
fcZaaZXZstuff
ddZXXcfVsu
fYYaaXcYsu #
dYYaaYfYsu $
iXZXXdfTsua
iZYaaXYasua #
hXgZaXWasua $
gZYaaYZasua @giving money
gYXaaYabsua cho
gZZabWYasua chua
eZaaaaYasua dau
fXYbaYfWsua lai
bYabaXeasua ong
mYZbaYVYsua xe
bXfZZWeXsuat
dYYaZYeZsuat $
agYZZYdYsub
YgZaaZaZsub $
YhYZZYcZsubs
YhYZZYcZsubs $
jZYZaZXZsuc
iZYZaZYZsuc khoe
bXYaaZgYsuga*
jYYaaYZZsui
bXXaZeeZsuit
ZYcaaZdZsumm*
YYcaaZeZsummer
dXZaaabasun
WbXZYfhXsund*
WcXZYehXsunday
WcXaaedZsunday $
jWaaaYXasuon
hYaaaZXasuon $
dYZaacZZsuon*
dYZaadZYsuong
eYZaadWasuong $
aXZaZYgZsupp*
dZZaaZZasupply
dZZaaaZasupply $
WcYaaZfZsurv*
aZeaaYcYsuất
cgfYZWZWsv
dgfYZWWWsv $
YgfZZYWZswim*
XgfZZYWZswimming
YgYaaZYaswimming $
XdZaaZdZswit*
YcZaaZdaswitch
aYZaaZdasyru*
aYZaaZdasyrup
cXZaaadZsàn
WXgZZccYsách
cVXZZbfdsáng
YZZaaaeZsát
YaabaYaesáu
bfYaaaWZsân
ZefZaZXZsĩ
XeXaZYhYsơn
XeXaaYfZsư
cZZaaaZasương
fYaaaZYasườn
dZZaaZaasạch
ZfaaaaXYsạn
dYZaaYZdsản
ZZZaaccYsếp
bZXZZeYdsố
dZZaaZZasốt
ZaXabYbesổ
ZfZaaYZasớm
gZYaaYZZsủi
fZZZaaYasức
dbXZZceWsửa
iWcZZbWZsữa
babWWaaft
cWVZaXggt #
cYYaafXZt $
dfZaaZXZt @giving money
eTcYYVegta
cYZaaZdZta $
hZYZZWgXtabl*
XYZaaYiZtable
jYZaaYWZtablets
hYZaaYYatablets $
eXZbaXgYtac
YiYaaZYZtag
ZUVXYefitai
gXYZZYWftai $
WaabaZgYtai @rent and housing
XYZZaZfdtai khoan
VZZbaYjYtai nha
YYZaaZhZtake
YYaaaYiZtake*
ZZZaaZgataki*
YZZaaZgatakings
ZZZaaZfatakings $
eYZbaXeXtalk
ffbYXXdVtam
ZYeZZYeYtam $
fYYbbYbYtam ung
WdWYZgfXtan
YaaaaaeZtan #
aYZZaZgZtan $
SaXYXlbetang
ZeYZZYXgtang #
XdZaZXfZtang $
XYZbbYjYtang ca
idXZZYXZtank
XYibbaXYtao
WhiXXVfVtap
WjfZaYWZtap #
ZWiZZYeXtap $
ZZfbaYZatap .
XeYaZYhYtat
diXaZWaXtau
YbYaaZgZtaug*
YbYaZZgZtaught
jbUXYdeUtax
keXZaYVWtax $
YZZaaafatax .
XXYaaaiZtax refund
YYZaaafZtaxe*
YYZaaafZtaxes
leXZZXVYtaxi
mWXaaYXataxi $
hVXaZWjWtay
eYZaaZfXtay $
fXYbZWfatay cho
hUeYXdbWte
hZYaaaYZte #
bYfZYYcYte $
fXXYYedXte .
bgYaaZWZtea
aeaaaZXatea $
WXXaZgfZteac*
YZXbahYateacher
faaaaYWateam
XYZaagcZtemp*
ZZZaagYZtemple
WbfZYbeXten
XYZaZYVotena*
XYZaZYVntenant
YZabaZXgtenant in
XdeZgWZXterm
ZYebaYbZterm $
XecZgXWYterm .
hYZaaaYYtesc*
hYZaaZZYtesco
gZZaaaYZtesco $
jWaZYXbYtest
kYZaZYXZtest $
afVYYfdWtet
aYZZZbgYtet $
XXmaaXXYtext*
XYmaaYXYtextbook
ZYgaaZZatextbook $
aZfXXfZZth
YXYbagbYth $
eXcaaXXeth .
YdgZZZYZthac
ZZgaaZYZthac si
eYcaaZYZthag
gbXZYWYfthai
gXZZaZbZthai $
VXdaYibYtham
hgWYZWTfthan
cWZaacaathan*
cXZbbaZbthang
dUcZZWeethang #
eabdcUWathang $
ZeccbXXXthang .
bZdaaVcathang cu
YZaaaafZthang luong
eVYceVZcthang nay
fZZbaZdVthang thu
aUbZYfhWthanh
XYXaZgeZthanh $
aXZbbXhYthanh toan
cXZaadcXthank
bXZaadcYthank you
hYYbaYXathanks
bbiYYdWXthao
cZadeWbWthat
eZZaaZbYthat @asking
ddZaZXcYthat*
dbZaZYcYthats
cbZaZYcZthats $
XYZaaXlZthau
cTfYXccbthay
eYXaaYeZthay pin
acWWbbdathe
dfbYYTcathe #
iafZXZYVthe $
XYYaZYfethe @alcohol and going out
iWYYYdVdthe @bills phone and internet
cZbZXWdethe @buying
dcWXcUcethe @car fuel and parts
eYYZZdaZthe @clothes and shoes
XdZaaYeZthe @cosmetics and hair
YbZaYddYthe @deleting
cYaaaZdYthe @drinks
bYaaaYfZthe @electronics
ZdaXddaVthe @family
TeeYWbcbthe @friends and flatmates
bgcaYWaYthe @games music and films
ZVXYhddXthe @gifts and occasions
hXZbaYZZthe @groceries
dYYbaZdZthe @health and units
afYaZXeXthe @hobbies and garden
VeXYdgbVthe @household things
YZaaaYgZthe @insurance taxes and fees
ZZXZXeiWthe @meals and snacks
dZXZYacdthe @medicine and doctors
adXYXbdbthe @people and firms that pay
dbWYXbadthe @people one pays
ZfYZZdZYthe @pets
ZeXXVdebthe @places
XWZaYheYthe @religion and donations
bYWXhaXethe @rent and housing
ZdeZYeVXthe @repairs and services
XXbgcWbathe @savings and investments
YdeZWYgVthe @school and books
dYZaZZcZthe @selling and takings
aYaaZXagthe @shops and brands
XYdaYXjZthe @sports
YXZbaahZthe @subscriptions
fZZZVTegthe @times and dates
XfYaaZdYthe @tools and materials
fUXYffYYthe @transport
dddZWbZVthe @travel
YZZfYdaYthe @wages and income
bcWYdeaWthe @weather and sport results
cdYaZdZWthe @work done for others
YZaaaYfZthe bank
YZabaZfXthe bathroom
eXaaYdXathe bus
WdZaeXdYthe car
YYZaadfZthe church
ZfabaYYathe cinema
XdabaZcZthe corner
cXZaaXcethe dentist
gYZaaaXathe dien
XfZaadZXthe door
fWabZabZthe family
cYcaZbaXthe first
fYaaYYYdthe flat
fYZaZeVZthe food
YdaaYZXgthe garage
YYaaaYgathe gate
YYabagYathe grandson
bXZZZYcethe half
cdZZiXVWthe house
WgdaXbYZthe kids
ZYabaYgYthe lady
dZYbaYcZthe library
aYXaZbdcthe little
cWcZYVbfthe month
YXZbaYiZthe neighbours
cWYZgbYcthe new
eXZaadZYthe office
fXZaZYeYthe old
abZaaYYfthe other
ZYZaYiYathe plate
YcZaYeYathe raffle
YYZaZZhZthe rain
aYabaZYfthe rent
YZaaaZaethe rest
YYZaeeYZthe roof
ZaaZZaZdthe savings
WcabZVhZthe school
aZaaaZYethe shop
ZZaaZZfathe till
dYaaZaaZthe truck
YbYaZYgathe twins
XfZbZYeYthe two
hYZaZYcXthe van
XYZZgZdZthe wedding
gXYbYXeYthe week
eXZZZYfZthe whole
YhZaaZXathea*
YiZaaZXatheatre
XWXYecddthei*
XVXZdcddtheir
bRgdXXfathem
XXWhZXcdthem #
hWZZaVkWthem $
cYYaafZYthem .
XafbbZXathem ly
ZafaaYYathem toan
ZeZbaZYathen
cWfaZYcYtheo
jbWYXfYWther*
dZaaaZYatherapist
hYZaaZYatherapy
fZZaaZZatherapy $
bdYZYeaXthere
YYaaagYathere @asking
YYaaagYathere are
abWYYUldthey
XdZaZVedthey @giving money
dYaaaZbZthey @receiving money
YYaaaYddthey @wages and income
ZYZbbXhYthey gave
ZZabbYhWthey paid
ZekXXVdUthi
WgYaZYgXthi $
YZhabaXZthi bang
YZhZbaXZthi chung
YZhaaaXYthi lai
jZVWXZZfthie*
dYXYZecYthien
haaaaWXathien $
mcYYYWZYthiet
mcZZYWWYthiet yeu
YYYaaYbithieu
XZZaaddZthim
dbbdXWdWthin*
YcceXWeXthing
abYeZZaZthing $
hZaaaZXYthir*
gZaaaaYYthird
dcTdVZecthis
ddVeZcaVthis month
ZZaaaaeZthis morning
cXZaYYhZthis week
eYZaZZcathis wk
jWXaZcXZthit
gZZaaZXathit $
fZaaaYYathit ba
cZZaaeXathit bo
haZaaZWZthit heo
jXaZZYZathiết
cZZaacYathiện
YZaaaaeZthiệu
cbUYcedVtho
dXYaZccZtho $
fYZaZZcZthoa*
fYYZZZdZthoai
fYaaaaYathoai .
gbWZZXfXthoi
eXYaaYdZthoi .
YYZaZecZthom
dXZZZfZYthon*
eXZZZfZYthong
bZZaaZcZthoại
eZWZYbhWthre*
fZXZYbgWthree
cdYaZXfWthree @times and dates
YYabbagYthree nights
dZVYfbcWthro*
dXXZYdfYthrough
bcXZaeaWthru
ZeXYZWdethu
geXaaXbVthu #
gTXZZWhdthu $
chYfYWWXthu .
ZdZZZacZthu @feelings and greetings
YYZabaiXthu lao
gWWXeXbcthu nhap
WVXaaYihthu tien
WXfZaecYthu vien
ZmYaZXWZthua
ahZaaZXZthua $
XYfZadbYthua*
XYgZaYdYthuat
YZgZaYcYthuat $
gWfZZXcWthuc
XZYaaahYthuc @tools and materials
kXZaaYVathuc an
XZYaaahYthuc tap
agWWXSblthue
WWXZbYggthue #
eWXZbYhYthue $
WZabaaWhthue cho
gWYaYYTjthue nha
YYabbaWhthue phong
kZXbbaXVthue thu
WiYbZZWdthue xe
eUWaZiZZthun*
eUXaZiZZthung
kWZbbXWathung #
bZZaadXathung $
ZZZbZgXathung cong
jWXYbaiSthuo*
oXYaaWXYthuoc
eZWbaXcathuoc $
gZZZaZYbthuoc cam
gZZaaZXathuoc da
gYaaaYXathuoc ho
fZYaaZYathuoc khop
gZZaaZXathuoc nho
gZaaaZXathuoc tay
ZXWYcdnSthuong
gXXZYfcVthuong $
XaaaaZgZthuong doanh
XYaaaZhYthuong du
XZaaaZgZthuong nong
XaZZZZlWthuong quy
XaZaaZgZthuong tet
dWXZgWgYthur*
fYYaYZdZthurs
XYYagXfZthursday
YgUYYWcithuê
YZdaaZcZthuật
eYcaZYbYthuế
jYYaaXZYthuốc
bYYaZfbZthành
cZbaaZZZthág
bYYbbXcctháng
dWddYVdYthêm
daaaaaYathì
fbZaaZYZthôi
cYaaacaZthông
ZZaaaaeYthù
bWYbZfZathùng
aYYaaceYthư
eZaaaZYathường
VZYZdYlWthưởng
ZZeaaaYathạc
XbgaZbYYthảo
YZZaaYhZthầu
XZgaaXbZthầy
bcbZYdaWthằng
gccYYWaYthẻ
eYYaaZaathị
hZZaaZWathịt
cZZabbYathọ
YaZaaZdathối
ZdZaZXdZthợ
XhZZZYXfthụ
dYZaaZdYthứ
gYdaaYWZthức
aXdeZYbYthử
YaaaaaeYthực
eeZbZYYZti
YYhZaYbZtich
VldWeZWVtick*
YkfYfVSWticket
cffZYXVZticket $
UjXZYdcYtickets
WhZaZYcatickets $
XYZbaXjatiec
gXWaYXjXtiem
dXcXZWaftien
aWWZZhZdtien $
XaYdZdXdtien @giving money
aYYZeXfYtien @rent and housing
fZZYfZYXtien @savings and investments
lYWcaXWatien an
eYcaYXVgtien cho
bZYbZZeZtien com
WZZbbYjXtien cong
XZdbaZeXtien day
iYWbaYTftien dien
VZXfXgVhtien gui
XXZaablWtien hang
WYlbZWbYtien hoc
XZYaaZVmtien lai
VYXaafkWtien lam
XWZaaZcgtien mat
XZZaXZlZtien mua
YYYbaVlatien mung
sXXbYYSZtien nha
eeXaaYYZtien nuoc
kXYbaZUbtien phong
XhYbaaYZtien san
cYYbaaWgtien thue
XaZZeadXtien thuong
fYYaaYXetien tro
fYYbaYbYtien xe
XfhZZVdWtien*
UfiZZWeXtieng
VhUaaYgYtieng $
ZZfaaZYatieng anh
ZYZaaZeatieng dc
ZZYaaafYtieng duoc
ZZeaaaYatieng nhat
XZYVmYWgtiet
XZYVmYWgtiet kiem
lXYZaXYZtieu
jZYZaYXatieu .
dZaaaaZatieu go
YYZaaZjXtikt*
YYaaaZiXtiktok
ZYZaZZhatil
WXYaaZlZtill
XXZabahZtill $
gWfZZcVYtim
XgXZYceXtime
XeZZZdbYtime $
gbYaZYaZtime*
gcYaZYaYtimes
YWcYXmcXtin
XXZZZmXZtin $
ZZZZYgcZtin .
WddVbdYbtinh
YdZZfZYZtinh vao
bcXYXejTtip
deYaZYdWtip $
YZaaaYgYtip from
XYZaZZjYtip jar
YdYZZWiYtipp*
YXZaaXjYtipped
YYZaaYiZtipped $
ZZaaaYfZtipped me
VWdYYcnVtips
XZaZaZkXtips $
XZZZZZkYtips .
ZZZZahYZtith*
YZZZaiYZtithe
YZZZahYZtithe $
eYaaaZZatiu
eZZbZYbZtiêm
gZYZaZZatiêu
WffaZXbYtiếng
YaZXhYYdtiết
eZaaaZZatiếu
dZaYaXcctiền
YZZaaYgatiệc
YZYaaZiZtiệm
fcZYccaTto
YXYZZffYto #
bZfXdUXdto $
fYaaaZYato .
fXYZXhXato @family
aYeaZeXZto @giving money
kWYZeXYYto @places
egZaZXXYto @receiving money
YZaaZfYato @religion and donations
gYabaZWato @travel
dWXaZbhYto a
gYabaZXato airport
fZZaaaXato be
ZYZbaZgZto loi
XYZaZiYbto mama
XYeaYgYZto my
XjZaZZYZto play
YYYaaafato roi
ceYaZXbZto see
baaVdfdTto the
gYZaaZbYtoa
aVdZXbjWtoan
YZfaaZaZtoan #
YZabaZfZtoan not
YXhZZYfYtoc
ZTcXeVjbtoda*
aTaYdVjctoday
bZZaZacZtoday #
WXXaaZnYtoday $
aVeXdVcdtoday .
YZiaaZXZtoei*
YZhaaZXZtoeic
hYZaaZYZtofu
cYbYYcgUtoi
XYYbaaiZtoi #
fWeZZXcYtoi $
aZZaaYeZtoi .
XYYaaZjYtoi nay
XbYaaebZtoi qua
XZaabahXtoi thu
hYZbbYWatoi vs
hXYYYYdZtoke*
fYZaZZbZtoken
gXaaaaYZtoll*
gXaaaZYZtolls
hUZYYhbWtom
YZcaaeXatom #
hWcYZYcYtom $
bZZbbZeYtom @giving money
hZabbZXYtom @refunds and paybacks
XZabbZgYtom @wages and income
gZaabZXYtom back
fYZaaYYatom nhay
XZabbZgYtom paid
aZZaaYaetoma*
fXXaahWZton
hXYcaZaXtong
eZZcaaXYtong $
YXZbaZjYtoni*
XXZbaZiYtonight
YZZaaZgYtonight $
ZYaaaZfZtonight .
deYaZXcXtoo
VeVWeZiatook
acYZYXjYtook $
XhZaZXcZtook the
iYYaaZYZtoot*
icWdXWbVtop
ibYdZYVXtop @repairs and services
XdZaaZcatop of
icYeZYUXtop up
dZaaaZZZtopp*
dZaaaZZZtopped
dZaaaZaZtopped up
ddXZZbZXtota*
ecXZZcZYtotal
acYaZcaZtotal .
XfWaZYjWtour
ZXYaaaiYtour #
YaYbYXiZtour*
YcZaZYeatournament
XYYZjYWgtowa*
XYYZjYWetowards
ZdZaaZcYtown
dYZaaabZtoà
bYZaZZdatoàn
XYbaZafYtoán
fXXYYUidtra
eWYabZdYtra #
aZWYZViftra $
iWYbaaYatra bang
VYabbZjXtra cong
gXaaaaWatra da
eYfaaZWXtra gop
gZYXabWdtra lai
hZaaaYYWtra luong
hXXbZWgXtra no
XZZabZgZtra not
ZXYaZWhetra tien
WcdaWcXetrai
gZZaaYYatrai @groceries
YZYcZaYhtrai phieu
gUgZYWfWtrai*
kVYaZYbZtrain
gYZbaZYatrain to
WYhaZYeYtraining
gUXZZedXtram
ZYZaaZgZtram $
hYZbaYXatram xa
ceXYZYgXtran
ZcdWcZbYtran*
XagYYbeWtrang
XYfZbZcZtrang #
YWhaaYcZtrang $
fdXaYXbYtransfer
bWXZfdYctransferred
bWXZfcYctransferred $
ZYYaaZgZtranslation
ZZZaaacatranslation #
fWYaZYgZtrav*
eWYaYZfZtravel
XbaaZXhZtray
WfXYYefXtre
ZYZZaahYtre #
YYZYZeYftrea*
YXZaaZiZtree
YbeYZWbetren
cgYaZYYZtreo
XeadebWUtri
eZZXhZYYtric*
WfeYYWYetrie*
YZYaaZaftrieu
YXZZaZiZtrim*
XXiZaYcZtrin*
XYiZaYbatrinh
ZYdaaYcatrinh $
WciZgVYXtrip
ZZfZdWbYtrip to
jSUYXecdtro
dZaaaZXctro #
cYYaaXiWtro $
ZYabaZWhtroi
fWdaaXbYtron
cdWXYbgWtron*
cdWYYbeXtrong
fdYZZXbYtrou*
fXZZaYcZtrousers
bYZaaYgZtrousers $
eVbZXbbctru
WabaafZatru $
iVYaaXfYtrua
eVYZaYgZtrua $
gZZaaZXZtrua com
iYZabaVZtrua thu
eXYaaZeYtruc
ZYZZfYeYtruc*
aYZZeYeYtruck
dVdZZbdXtrun*
dUdZZbdXtrung
gYZbaZXatrung #
dYYbaYdZtrung $
dYZaaaaZtrung .
ZYYbaZfatrung ga
dYZZaeZYtrung thu
eYYaaZbatrung vit
bcbXWZfZtruo*
eVWaZWgdtruoc
fXXaaYeZtruoc $
eYaaaaYatruoc co
ZccXXcfVtruong
gWeaZXaYtruong $
afXYZXeZtruong .
YaYbbYgZtruong thuong
ZgVZZXZgtruy*
afVZZXZgtruyen
ZbaZaaeXtrà
cYYcZYZetrái
bZaaaZaatráng
XbbZaYadtrên
ZZfZaZaatrình
XdZddYYZtrí
XYabaYgatrông
eacaZbWZtrú
eWZaaYdZtrưa
YYZbaYfatrương
eYYaaYdZtrước
adcZZZbYtrường
XYdaadbZtrưởng
cYZaadZZtrạm
eZZYYWfbtrả
ZbZZaaeYtrận
YdYZZdcZtrẻ
cYaZadZYtrị
gWYaZXaetrọ
eZbaaYYatrọn
aZZaaZgYtrợ
iZYaaZWatrứng
YYZaaZebtrừ
cYZaaZcZtrực
bZbhUddTtu
hZYZabXZtu thien
fhUcXebRtuan
ZfYaaZcXtuan #
iWZZaYfWtuan $
fYZfYZYYtuan .
fdWZaYcWtuan nay
dXXYaXTptuc
bYYZaYWktuc $
UgZWXebdtui
YXZbbZhYtui $
XYgaYcbXtuit*
XYhaZdaXtuition
ZZgaaZYZtuition fee
XeYZZYgYtune*
YXaaaYhZtuned
YXaaaYhZtuned the
XcWZZbiYtuoi
ZeZaaYbZtuoi #
XXYaaajZtuoi $
XgXZZdaYtuon*
XhXZZcaYtuong
dXZaaYcaturk*
XYgaaYcatuto*
XdZZaYgYtuye*
XeZaaYgYtuyen
YZaaaZeatuyến
eeXcZYbVtuần
YYYaaagZtuổi
bbXaZXfZtwin*
baXaZYgZtwins
YfZaaacWtwit*
YfZabacVtwitch
ZYabbagWtwitch payout
chZWVShctwo
aZdYXXdftwo @times and dates
YhZbaZXZtwo @transport
YZabaZeYtwo @work done for others
bXfaZZXctwo days
YdZaaZcZtwo hours
YaZaaaZftwo nights
YgaaaZXatwo tickets
dYYaaaeXtwo weeks
bYZZaYcdty
XZaaaZgXty tra
ZYZZaZcetài
ddYaZYaYtàu
aYZbaZeZtác
bYZbaZeZtám
YdZaadZZtân
bYaaaZdYtây
eYaaaZZatã
eZaaaZYatét
VdcZcXadtính
dZaaaaZatíu
edZaZXYatô
bYaaaeZZtôm
YbZZaYdctúi
YdZaaZdYtăng
eYXdZaaYtư
adaaaZYatươi
XeZaZcbatượng
YZabaZfZtại
bZZaaabZtạm
eZZaaZYatấm
YYaaaZfatấn
XZabaZZetầng
WfgZZXaYtập
dYaaaYbZtắc
aXZaZjXZtặng
eZdaZZYZtế
XeYaZadZtết
dYZZZccYtệ
aZZaaZeatỉnh
aacaaXfXtối
YYZbaafatổ
dYZbaZaYtổng
aZZaaZdatới
ZYeaaZaatờ
XaZbaYfatủ
YYZZbZXktức
ZXdZYddYtừ
aXZaZYgZu
YYZaaZhau #
cWZbaYiXuber
eXabaZcZuber $
cXaaaaeYuc
cZaaaaZauc @groceries
dZaaaaYauc ga
YYiaaYXaudem*
ZYiaaYYaudemy
edeWVeXWunde*
edfWVeXWunder
jXYZZYZaunder @buying
YYZaZgZaunder @giving money
YYiaZYZZunder education
jXYZZYZaunder necessities
YWWZZjgXung
XYZaajWaung ho
cYdaZYcYuni
YYYaaecZunic*
YYYfYgbXunio*
XYYfYgaYunion
YYZaaYYkunit
YYZaaZYiunit #
gZZZZZYZunit*
gZZZZZYZunits
hZZZZZYZunits .
XXZaaZkYuon
YgfZZXXYuong
dYVfWTgfup
bZZZaaYdup #
fYWfXVbcup $
ZYaaaZeaup .
YZaaaYfaup front
bYYZaZhYupgr*
XYYaaXZlupst*
XYYaaXZlupstairs
YYZaaYbgupstairs $
YaaaaZYfupstairs paid
gYZaaZZZurge*
fYZaaZaZurgent
gYZaaZZZurgent care
fiXZXZXYus
chZaZWYaus $
feYZYcVZus .
YVkYXVcfused
fZZaaaYaused to
cYYZfbYZusua*
cYYafaYZusual
cYYafaYZusual $
YYZaaZhZuốn
bcdaZZYZuống
ZiYaaYXZv
edWYYddVva
WYZaaZjZva #
cZYZZcdXvac
hdXYaYWavai
gdYYaYXavai $
YgZZaZaavalo*
YgZZaZaavalorant
gUfYXUecvan
XYcbaaeYvan #
hYZbaaXYvan $
cXaabZfWvan phong
WfXgcXYXvang
aYYgYZcZvang $
ZZZgXZZbvang*
ZZZhXZZavanguard
YhZhdYTVvao
dYcZfYYYvao @friends and flatmates
XXZjfYXXvao @savings and investments
ZhaZZaYZvao huong
dgXXXeYZvao muc
dYcZfYYZvao nhom
YaYehYYYvao quy
ZZZZaZcevao tai
cXWaagcXvat
cbUYXXicvay
gYXaaYeXvay $
WYZbaWnWvay me
YhZaaaYZvbuc*
YgZaaaYZvbucks
YidVUbcZve
WgdWWTgeve $
XhXaZZaZve .
XiZbbZYZve @asking
YiYaaYXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXave @sports
bbXaaYeYve @times and dates
YhZbbZXZve @travel
WeYaaYeave ca
XYYabZhZve chai
ZfYaaZYave concert
hcYbYYXave may
fVXabXgYve sinh
WaYbaiZZve so
bXXbaZfave thang
XiYaaZYave vao
hWZbaaYZve xe
XjYbbYXYve xem
eZaaaZYavenu*
eZaaaZYavenue
cXZaaZcavest
eZZaaYbZvet
cVYYYdbevi
iYYbaYYavi $
YZaaagXZvi @religion and donations
ZZaaafXZvi nguoi
jZYaaYaYviec
cZZaaadYviec #
jZZaaYWZviec $
gacXXeYUvien
fXXabXdZvien #
iceZZVWXvien $
cXYaZjWZvien*
YYYaajWavieng
eXYZaXhYviet
ZZZaaadaviet bai
iZZaaZYZviet*
hZZaaZYZviettel
XdZaaZcavinh
ZYZaabfYvisi*
aYZaadbZvisit
iXYbaXaavit
fYYaaYZavit $
gYZaaZYavita*
gYZaaZYavitamin
fZZaaZYavitamin c
fcbZYbYXviên
ZZZaafYaviếng
ZaZZZaeZviết
gaZaaZYZviệc
eXXaaeZZviện
dYZaaYcZviệt
WeYaafXZvn
YaaaaZWhvnm
YZgaedZSvo
ZYfaZXcZvo $
ZXeeXdYZvo muc
kZXbaYXZvo tien
egVbcZVYvoi
UVYaZfeevoi $
gcYahWTZvoi @family
XjXaaXdYvoi @friends and flatmates
dfZaaZWavoi @groceries
cYZaaeYavoi @health and units
gYZbaYYbvoi @medicine and doctors
XieaYXXYvoi bo
gXaaaaWavoi chi
gXZaaZYavoi dau
fYaaaYYbvoi nuoc
XYYgZYXgvon
XYZaahbZvong
XkXZaYaZvot
dbZZZaaZvouc*
dXZaZbaavoucher
gbgYZUYXvs
hYZbbYWavs ban
ceWZZWbdvu
hWbYYcbVvua
jZYbaYXZvua tra
WdXaaecYvung
XeYaaYfYvuon
dYZaaacYvuon*
eYZaaZbYvuong
cZZaaacZvuông
YbZfYZaZvàng
adYfcaWXvào
fYZaaYeYvá
dkVZZdTXvé
YZZaadYdvì
UccbeacWvô
ZZZaadZavùng
bYeaaYbYvăn
YdZaaabZvườn
YXhbZXbZvẽ
bUXYYbhevề
aXYabZgZvệ
eZZaaZZavỉ
fZZaaZXavịt
beYYbaYZvới
gYXaYdXavợ
bcYaaZXdvụ
fYbZZbZXvừa
ekVYXZbWw
WjYaZXcZw the
XYZaaZmWwage
YZZaaZjXwage $
WYYaaYoWwage*
WXYaaYoWwages
YYZaaZjXwages $
YZZZaZgZwages .
ZZaaaZfYwages in
YXZaaZhawalk
cXYaaYiYwalk*
YYZbaZhZwalked
cYZaaZdZwalking
bbeZXVeYwant*
aXfaYXeYwanted
cYZaaZcZware*
cYaaaZcZwarehouse
faVYXcccwas
dYZaaeZYwas #
gcYaaWbWwas $
XdaaadYawas a
fYZaYYeYwash
fWZaZXhYwash*
XYZaZYjZwashed
iYaaaZXZwashing
hYaaaZXawashing machine
WeXZeeYYwatc*
gcXZZXcXwate*
gdYaaYZXwater
ddZaaZXYwater $
fZaaaaXYwater bill
cYZaaYfYways
XbZaYhaZwe
aUVYfehWwedd*
ZUWYfeiWwedding
YYZaYhbawedding $
ZaaaaYeZwedding balance
YZaaaXfawedding dress
ZaZaZgXawedding envelope
iTWagVhVweek
XZZaaagYweek #
dXZbZYfYweek $
hVYafWcXweek .
XecVdTddweek*
UgeXWWecweekend
WceYXXceweekend $
bWYagZeXweekly
ZcdYXXcdweeks
acdZZZcWweeks $
aeWeXVjVwent
XXZZZYlawent $
YdYZaYfYwent on
ZeYeYXbYwent to
adZaZYdXwere
YXYYYfiYwest*
fXYaZZdZwet
WfYaZZeYwhee*
YYZaaYdewhil*
YYZaaYdewhile
ZYZbZgYawhip
ZYZbZgYawhip @weather and sport results
ZYZbZgYawhip round
dbhZZXVYwhit*
dbhaZXVYwhite
XXZaZfeawho
eXZaZXgYwhol*
dXZaZYhYwhole
fdYaaYXYwi
fdeYWaVYwife
XfYaYbcZwife*
XeYaYbdZwifes
jXZabZYYwifi
fZaaaZZZwifi $
bfYZZZbYwin
cfZZZZYZwin $
XgXZZebYwine
YgZaaZYawine $
fXXZfXXdwint*
eXXZfXXewinter
iXYbaYYZwipe*
iXYbaZYZwipes
fYZaaZZawipes $
dgYWVafYwith
XWYaZfcdwith $
bgZaaZXZwith @friends and flatmates
fZZaaZXawith anna
fXYbaXeZwith my
eeXZYYdXwith the
bXYaZZiYwk
eYZaZYcawk .
YZeaaaaYwks
YcZZZYfYwon
ZXaZZZhZwon $
iYZaaZXYwool*
YXZbaZhZword*
YYZaaZgZwords
ZZaaaaeZwords at
jdWaaXZWwork
beYaaZZZwork $
WWhZgWeXwork*
ZYiaZYYZworkbook
YYdaYYfZworkshop
YcYZYfcYwort*
YcYZYgbYworth
bfaaaYXaworth it
YfZZaYbawow
YYZaaYgawrea*
XgaZaZZawris*
fcXWWYgZx
febYYVgVx #
YdUXXbgdx $
jWZabaWZx quang
fdbXXbbWxa
fYYZYfZYxa $
ggVXYWgWxam
mXYZZYYZxam $
pWYaaXXYxang
gZaaaZXZxang #
lWYaaXaYxang $
dZaaaZYaxang day
hXaaaZWZxang di
fZZaaZbXxang xe
iWYZZdZYxanh
hYYZZdWZxanh $
VWXZhgeWxay
YYZagdYXxay nha
iXaWdWabxe
afXaZXaexe #
ebXZVWdexe $
kVZaaZXZxe buyt
YZYaaZhZxe cu
acXZcfXXxe dap
ccYZfYXZxe may
fXZaaYcZxe om
gaYaYZWexe thang
UoXaaWbYxem
YfZabZYZxem kich
XiZaaaXaxem phim
iXZaaYXaxeo
gYZaaZYaxeo $
fYZbaYYaxeo tom
gYfZZWaXxep
dZYaaZcZxet
dZYaaZcZxet nghiem
VZXZehbYxi
ZZZaaWjZxi $
ZZZaaeZaxi chau
ZZZaadZaxi cho
iZYbaYYYxich
YXfZZjVYxin
YYYbaiXaxin $
fXeaZYXaxiu
YXaaZafZxmas
kWgZZXWYxoa
lXYZZYYZxoa xam
fXZaaZYaxoai
mVXZYXeYxoi
fXYZZXgYxoi $
fYaaaZXaxoi mo
gYZaaZYaxoi xeo
dVYaadeYxom
YXXaaXnXxong
YZZaaZhYxong #
gXdZZYYZxoá
YYZbaZfaxuat
dYZbaYdYxuon*
eYYbaYdYxuong
cZZZZZdZxuye*
cZZaZZeZxuyen
fZaaaZYaxá
XYZaeeaYxây
YZYZZcfaxã
cZaaaZZaxèo
aaaaaacaxét
ZYZaacdZxì
gZZaaZYZxích
dZaaaZYaxíu
dYaaZcaZxóm
fXZaZYdZxôi
edXZZXeYxăm
kXYaaYZYxăng
eZZaaZYaxương
caaaaaZaxối
gYWZZfbXy
iZYaaZXZy te
fcYZXYYeyear
gYZaaZYZyear $
ccZZXYYeyear .
ZedZYdWYyear*
aYeZZdXZyears
aeYbYXfXyen
lbXYYWbXyeu
idZZYXXYyeu .
YXZbaZiZyoga
cYZaaZdZyogu*
ddXZYfXXyou
dfZaZYXYyoun*
XWabbZjXyout*
XWabbZjWyoutube
YYaabafXyoutube tra
abZbaYdYyên
iWZZZYbZyếu
YYZaaYhazip
XjYbaYXZzoo
YacZZadZán
bbYZaYeZáo
cYaaaaaaâm
ZZcaaYbaô
dYZaaZbaôm
ZXaaYdeZông
ZYaaaaeYúc
eZZZYcbYăn
adZaaaYađ
dZaaaaZađa
eYbaaZXađau
XXYbbYjZđc
edaXWbZZđi
cYaaaZcZđiều
eZZaaZXađiểm
gXXZZXcdđiện
gZZbaYXađong
faZaaaXZđà
ccYZYcbYđài
XeaaaZbZđàn
XhYZaYcZđá
XWYacdeađám
adZaZXcađánh
aaaaZaZcđáo
aYZaaZeZđã
cfXaaYcWđêm
YZZaahYZđình
YaYcZafYđó
eYeXXZYdđóng
ZYaaaZeZđôi
dZZaaabYđông
XcZaaZbdđúng
XfdaaZXZđăng
ZZZaaZfZđơn
fWZaZZacđưa
iYZbbYWađường
WXXaaXjeđược
aYaZeaaZđại
bYZaceYZđạp
YfZaaYbZđảo
XYZYfdcYđất
ZdcdYWbXđầu
dYZaZeXZđầy
hYXZaZWdđậu
dZaaaaYađắt
XXcZZcbcđặt
dXeaaZXZđề
XbdYgXXcđể
eaZaaZYZđịnh
ZecaaYZZđồ
abdYZbdWđồng
jXZZaZZZđổ
dcaZYcYYđổi
gdYZaYWZđộ
YZZbaeZađội
YZZbZZafđộng
XYdaZYebđợt
YYaaaabdđủ
aebZYbcVđứa
YYZaZfbZđức
dZdZZZYađừng
ZaYaaeZaấp
bdZaaYZaốc
aZZaafXaốm
aafYeXWZống
cZYaaYeZổ
ceXZZdaXở
YYZaafYaủng
cZaaaaZaức
aZYaaXhYứng`
