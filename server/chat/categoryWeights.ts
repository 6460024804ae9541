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
cfbWWbbY# #
gbeZUVac# $
acYacYZb# .
XjYaaZXZ# @alcohol and going out
fgUZYTZf# @asking
dcXaZYca# @baby things
bYZabafX# @bills phone and internet
YdbWXcae# @buying
YZZaaZhZ# @car fuel and parts
dUWYZWig# @clothes and shoes
WVbdZegX# @cosmetics and hair
ZWaZYYge# @deleting
afYZaYbY# @drinks
XYZaaZhZ# @electronics
ZeZYWahW# @family
WbfXXebZ# @feelings and greetings
XXdaaYiY# @friends and flatmates
blXZZYXY# @games music and films
XYYaaYia# @gifts and occasions
XaaVadbf# @giving money
cSfYYVef# @groceries
cecYXbbW# @health and units
bVXeaXiY# @hobbies and garden
bYYZYcgY# @household things
YWgZZXbe# @insurance taxes and fees
ZWYZZegY# @meals and snacks
bWdZZXcd# @medicine and doctors
aTdZZWff# @people and firms that pay
bXdZaZcZ# @pets
cYZaaYda# @places
ZVXdcXah# @receiving money
WYfbaYdZ# @refunds and paybacks
UXYZYYme# @rent and housing
XXYlYZYc# @savings and investments
cWgaZWab# @school and books
WeYaaZfZ# @selling and takings
eadaaYZY# @shops and brands
YeYZZYda# @sports
cacYbYbX# @times and dates
cWcddXXb# @tools and materials
XeYZZYhY# @transport
eWWZdebY# @travel
WWfYfWcd# @wages and income
caXbcVbb# @weather and sport results
YXeZaZgY# @work done for others
YeYZeYdY# a
eWYaaZfX# am
bdXZZcWe# and
XYdaaYbd# b
gXYZZYdZ# bags
ZYYaaZfZ# bai
XZYbaZjY# ban
cYZaaZdZ# banh
hYZaaZXa# bat
XeWbaZgY# be
iYYabYXa# bich
ZWhbaXeW# bo
fYaaaYbZ# boxes
ZZZfZaYZ# btc
gZYaaZYa# bua
aViZZWiV# buoi
WYYabYja# ca
hVWaaXjW# cai
hWYYbYeY# can
afYZZYbY# chai
aXXheYaY# chi
YebXWdXd# cho
XYZaaZjY# chu
dYYabZba# chuc
WXYZZYgh# chuyen
YZYkaZYY# co
YecZXVhX# con
XZZaaaXh# cong
XYYkaZYZ# cp
XZeaaXeZ# cu
ZXZaaZhZ# cuoc
aWhZaXcZ# cuon
dhYZZZWZ# d
YZaaaaeY# da
XYZZbZjZ# dau
aeYaaZZZ# day
jbWaZZbX# days
YZZbaZea# dc
ajXaZXdW# dem
kZYeaWYW# do
YZZaaafa# dogs
WYZaaZkY# don
XYYaaXci# dong
ZhWZZcbW# dua
XYZabZbf# duoc
XbZZZYgZ# each
lYYaaZWa# eggs
YYYbbZga# em
ZgZaaZXa# film
XeYaZYfY# for
mXYaaYWZ# g
YeZaaaYa# game
YeaaaaXa# games
hYYaaZXa# gb
afWaZYbZ# gio
ZYYaaZga# girls
iWYabXbZ# goi
YZZbbagY# got
dbcYYVcb# h
YZYaaagZ# heads
hXYaaVfY# hop
ZYgbaZYa# hour
XWYaaZmZ# hours
YZaaZagZ# houses
dXeaZYcX# hr
VbfZYYhX# hrs
iYYaYYbZ# in
beXZZeWa# inch
gTWadbcZ# k
hdWYZbZY# kg
WXZbbZbg# khach
adXaYbcZ# kids
afXaaeWY# km
gUVYZgfX# ky
hYYaaZXZ# l
cYZaaXae# la
eZaaaZYa# lang
dYZaaZcZ# lb
ZadaaZZa# lessons
fWWZZedX# lit
dXYaaZeZ# litres
cdYZZXcY# lo
jYYZbYXa# loc
gfXbZYWZ# lon
YXYbaahZ# lop
edZaaYWZ# luot
eUXaaafZ# ly
hXaYZYeX# m
XXabaYga# may
geYbZXVa# me
iXYabZXa# mieng
cYZaaZcZ# miles
cXaaaZdZ# min
dYZaaYba# minh
eZgaZZZU# moi
bWeZZbac# months
YeZaaaYa# movie
hYZaaYZY# mui
ZfZaaaYZ# n
YfZcZYVe# nam
ZZdaaZca# nd
ceYaaZZY# ng
cZbYXcdZ# ngay
ZeUZZZdc# nguoi
WaYbaYiZ# nha
UaZaaZbg# nhan
aZYaZZbf# nights
dYcZaZXb# nop
fYaaeZXY# now
dXYaaYgY# o
acadcYVa# of
fdZaZXXa# ong
hXYaaaYZ# pack
YXeaaZdZ# pages
WYZbaZde# paid
YeXaZZfZ# people
XVbeYgbX# phan
bZaaaZWf# phong
YgZaaZYa# pints
gYZZZZcY# pounds
adXaaXeZ# qua
YeZZZacZ# quid
XYiabYYa# quyen
YYZaaZhZ# rooms
ZXYaaYjZ# s
XfZaaaaX# sao
YfZbaZZZ# seats
YZYaaafZ# sessions
YYZfZaYd# shares
eYYabYbZ# shirts
YiZabaWZ# show
cZZaaZXd# so
eadaaYYY# st
bYXaaYgZ# suat
XZZaaafZ# ta
WYZZbZjZ# tan
YZYabddZ# tang
YZeYXgZa# th
gWWedXXb# thang
bYcaaZYd# the
YYZXfaYd# thu
eXYabfVa# thung
WeZaaYca# tickets
WhUbaYhY# tieng
gdYaZYXZ# times
bVgaYZeX# to
bXYZaZah# tra
WVjZaXeZ# trang
YZYaaZae# trieu
jXYaaabW# tuan
gZZZZZYZ# units
YhVYZXce# ve
hYYbaYXa# vi
hZYabXYa# vien
ceeZYZXW# weeks
YZfaaaaZ# wks
YXZaaZgZ# words
bgUXXcac# x
aYeaZeXZ# years
dbaXXadZ$
gfUYXdaW$ #
edWYYXiW$ $
ebbWWadZ$ .
cgcZYdTX$ @alcohol and going out
ebbXXddU$ @asking
gXYaaXca$ @baby things
XZaaaZfZ$ @benefits and allowances
jcYZZXcV$ @bills phone and internet
aWaeXeWd$ @buying
ecbXWVdd$ @car fuel and parts
bceYYWeX$ @clothes and shoes
acZYbVdc$ @correcting
fWYaaYca$ @cosmetics and hair
dgXaZXaY$ @deleting
fcYYYXbb$ @drinks
hXYZaYaa$ @electronics
abdZXacY$ @family
fZeXXacX$ @feelings and greetings
bhXZYXdX$ @games music and films
XWXaajbZ$ @gifts and occasions
heZXacXT$ @giving money
ncWZZVZY$ @groceries
hhZYaWXW$ @health and units
YdeZaXbX$ @hobbies and garden
aeXdXbcW$ @household things
hXYaaYcY$ @insurance taxes and fees
WYZaaYcg$ @loans and debts
fdWYXadX$ @meals and snacks
mYXaaXWa$ @medicine and doctors
cYZbaYeY$ @people and firms that pay
aYZaaYfa$ @people one pays
bdYZZfXY$ @places
acbXXVfc$ @receiving money
gaWYYWbe$ @refunds and paybacks
bYZaafXZ$ @religion and donations
hYaWUdZd$ @rent and housing
ccYZYYgX$ @repairs and services
bXdefZXU$ @savings and investments
YciZXeWX$ @school and books
bdXZYXhY$ @selling and takings
dYZYYZiY$ @shops and brands
YgYaaaYZ$ @subscriptions
bcdZdbcQ$ @times and dates
bdbZYXeW$ @tools and materials
ZhYZZXdX$ @transport
WhXZZYad$ @travel
YbZbXUeg$ @wages and income
ccbZYYdW$ @weather and sport results
decZZVaX$ @wishing and planning
jXYZZXeY$ @work done for others
YecabZdT$ a
dWZaZYfZ$ after
bXZaaZeZ$ all
XZZaaceZ$ altogether
dbXZYaeY$ an
cccWWXea$ and
giXXfVXV$ at
bXZaaZiX$ back
YXYaaYlY$ ban
bchZZYXX$ bang
aZaaaZda$ banh
YeaaaaYa$ bap
fZabaZXZ$ bc
hXZaaZZZ$ because
bYaaaaba$ before
cZdYeYYY$ bob
gZZaaaXa$ bread
gXaaaZXa$ bun
YYYaaZiZ$ buoi
eZaaaZYa$ butter
aYZaZYhZ$ by
iYZbbYWa$ ca
jXaZZZYa$ cafe
eZZaaZZa$ cai
XadaZYae$ came
eccZZYWZ$ canh
YYYaaeca$ card
XYXZZXke$ cash
WaaaaafZ$ chan
fZaaaaXa$ che
iYXZZXcZ$ chi
feXaYXbZ$ chieu
ZhXYdWdX$ cho
fZabbYYZ$ chua
YcXcZXfa$ co
ZYYaaagY$ com
XeYaZZeZ$ con
eWXZYfdX$ dai
fYdYaYaZ$ dau
ZaZYhZZZ$ de
YceaZYcY$ deposit
gXYaaYcZ$ di
bfZaaZYY$ dich
jZaZaZVY$ dien
adXZZddX$ do
gZcbaYXY$ dong
ceYfYYXY$ dont
gXZaZYZc$ dua
bdTcVeiU$ each
XZZZYZkZ$ etsy
iYZZZZZZ$ even
XZYZgcZZ$ every
hYZaaZYZ$ expense
YYZaaZhZ$ extra
eaaVXbbc$ for
VdWfWbiX$ from
fZaaaaXa$ ga
eZaaaaYa$ gas
YhZaZYaZ$ gone
eZaaaZYa$ gung
cfYaZZYZ$ hai
eeXaaZWa$ hanh
bYaaZYea$ hat
fZYZZYeY$ he
fZaaaaYa$ hoi
XZZaagZZ$ home
YZaaaZfZ$ houses
bfYZZfWX$ i
UXRfffea$ in
ZZZabZXg$ interest
eZaaaaZZ$ internet
XWXkiXXY$ into
XaZaaZiY$ invoice
XZaaaZfZ$ khach
aZYabYfZ$ khoi
YZZadZcY$ ky
dXYbaYda$ lol
cYZaadYa$ luc
hXZZZXcZ$ lunch
YZaaaagY$ luong
aXgaZXba$ ma
hYZbaZXY$ me
diWZZYZX$ moi
dXcZZfXY$ month
ZdcZXWfX$ mot
daabaZYa$ mua
gYZaaZXa$ muc
fYaaZdXY$ my
ccZaaYbZ$ n
ZXaaaagY$ net
aXZaaYfZ$ ngay
dhXaaXZX$ nguoi
iXZaaZXZ$ nhe
bXZaaZZf$ no
dcaaaaXY$ now
eeZaaZVa$ nuoc
YYeeaYaZ$ of
gmZTYhVQ$ of 1 digits
lZYYZYZZ$ of 10 digits
dfaUYbdV$ of 2 digits
aVbcaZfY$ of 3 digits
cTabZaga$ of 4 digits
lfbXXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXed$ of 7 digits
XRafcWkZ$ of 8 digits
WYYiYYeb$ of 9 digits
jfaUSVbe$ of cents
ZgeYXVfV$ on
bdZZYfZW$ out
gYcbaZYW$ paid
dXYaaYfY$ phi
adYZZaVe$ phong
XaaaaafY$ phu
XeZbaYfY$ plus
ZdaaaaZa$ popcorn
fYaaaaXZ$ q
fdZaaZVa$ quay
dZaaaaYa$ rac
iYZbaYVa$ rau
YYZaaaiX$ received
fYaaZYWe$ rent
eYYaaYeX$ roi
eYXaZYeZ$ sat
aXfaZdXa$ second
eYaaaZaZ$ so
eYYaaYfY$ sua
bddaaYWZ$ t
ZacaaZaa$ tang
ZfcYdWbW$ thang
heWXgUaW$ the
cZZaaZba$ them
eYZaaZcZ$ they
edWXXdeX$ this
gYZaaZXa$ thit
feYZZYZY$ thoi
eZdbaXWb$ thuoc
YaaaaZfZ$ thuong
ddcWUbac$ tien
XfaaaZbY$ tip
XZZZaZlY$ tips
eeUVgiWT$ to
fZZaaaYa$ toan
XZYaYalY$ today
dZYaaZcZ$ toi
ecYaaXaZ$ total
XYZZiYWe$ towards
dWaaaacZ$ tra
XaaaaZeZ$ tru
dYZaaZaa$ trung
WceZYYbc$ two
gZZaaaXZ$ used
bfZZaZXa$ va
XaYheYbW$ vao
dYYaaYhX$ ve
WWdYZeda$ vo
haWZYaXd$ voi
dZaaaaZa$ water
XeZaZZeY$ with
YbYZZgbY$ worth
dcWZYXhY$ x
gXZaZZaZ$ xang
jYZZZZXa$ xoi
ZcaaadYZ?
ZcaaadYZ? ?
ToZWZadX@alcohol and going out
VhWZZYgZ@alcohol and going out #
akaXeTbV@alcohol and going out $
cdZaZYaZ@alcohol and going out .
YhZaaXZa@alcohol and going out @asking
XfaaaZYa@alcohol and going out @correcting
YdZaZfXa@alcohol and going out @games music and films
XgYaZYeY@alcohol and going out @times and dates
ZjZZZYYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadXZ@alcohol and going out for
XhZaaaXZ@alcohol and going out voi
ZfaaaZXa@alcohol and going out w
bbaYUacd@asking
dVaYYbcd@asking #
bcXXWZfd@asking $
eeVYYdeV@asking .
acWXYaec@asking @asking
aWdYZdeX@asking @buying
gZeZaXZX@asking @correcting
cdaaaYWa@asking @deleting
ZdYaaeZY@asking @family
XZZaabfY@asking @feelings and greetings
iXZbbYXa@asking @friends and flatmates
agZbaXWa@asking @games music and films
ZXZbaXha@asking @gifts and occasions
caabXfTc@asking @giving money
bcXdZXZc@asking @health and units
XYfYZZfX@asking @insurance taxes and fees
hYZaaZWa@asking @meals and snacks
aYYaaYbe@asking @people one pays
YdZaaccW@asking @receiving money
YeaXZaYf@asking @savings and investments
WXiaaYdY@asking @school and books
fXWaZddX@asking @times and dates
ZVeZZeXe@asking @wages and income
ZeYaaZbZ@asking @weather and sport results
icZZaXWZ@asking @wishing and planning
edZaaXYZ@asking @work done for others
aeWeXbaY@asking a
aeaaaaWa@asking but
XXhbaXcZ@asking for
edXaaYXa@asking free
YZZabZgZ@asking from
beYZaYdX@asking in
edZaaYXY@asking my
ZYaaZgYa@asking put
WfYaZXfZ@asking the
cdZaZcXZ@asking you
eabWZhZU@baby things
gfXZZaVZ@baby things #
ibXXddVW@baby things $
dXfZYcVa@baby things .
gYZabZYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
YZfbZYaa@baby things na
hYZaaYXa@baby things size
WWVeWiec@benefits and allowances
XZZZadhX@benefits and allowances $
bbZfYZYa@benefits and allowances .
mWWZXXad@bills phone and internet
iWYaaZcW@bills phone and internet #
lXZcXVaa@bills phone and internet $
hXZZZeWY@bills phone and internet .
jZZaaZXX@bills phone and internet @bills phone and internet
fZaaaaYZ@bills phone and internet @car fuel and parts
XeXYZXdg@bills phone and internet @giving money
hYZaaZXZ@bills phone and internet @health and units
hZYabaXY@bills phone and internet @rent and housing
iYXbbbYW@bills phone and internet @times and dates
XaZaaZiY@bills phone and internet @wages and income
gYaabZXZ@bills phone and internet and
gZabaYXZ@bills phone and internet for
hZYabaXX@bills phone and internet t
bZaaaYdY@bills phone and internet to
faZaZZZZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbcaXaa@buying
eXamYUcT@buying #
dYbXUdbc@buying $
gZcacYZU@buying .
gXcZZXcY@buying @asking
eXfZaYYZ@buying @buying
dYZZhZWZ@buying @car fuel and parts
VhdZaYbY@buying @clothes and shoes
jXWWafWa@buying @electronics
gVcaYXYd@buying @family
dWXXgeZX@buying @feelings and greetings
ZeVYZZag@buying @giving money
gWXYZfaZ@buying @groceries
XcWYZddd@buying @health and units
XgWaaYfY@buying @insurance taxes and fees
YaZaaYfZ@buying @meals and snacks
iZXZaYYb@buying @medicine and doctors
VcXZaajW@buying @receiving money
gXZYaZdY@buying @repairs and services
XXXlfYXX@buying @savings and investments
ZdiYZXWZ@buying @school and books
XXfZaZeZ@buying @selling and takings
XcWZZZha@buying @times and dates
VeXYZYee@buying @wages and income
fgWZZYXZ@buying a
dYcZaeXY@buying and
YddZaZXa@buying cap
iYXXYXYg@buying dat
bWfaYdaX@buying for
YhYZYYZe@buying in
hYZaaYXa@buying o
hXYZaZZa@buying of
YZeabYcY@buying on
jZXZaYYa@buying sua
bgWXYWce@buying the
ZYYagXdZ@buying xe
hXWWbYdd@car fuel and parts
hcVZYWbd@car fuel and parts #
hYZWaVdc@car fuel and parts $
efXYfWVa@car fuel and parts .
bZZaaYfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYa@car fuel and parts @car fuel and parts
TbdZXegW@car fuel and parts @giving money
eXZaaYcY@car fuel and parts @health and units
eYYaaadY@car fuel and parts @insurance taxes and fees
cZdaaZYZ@car fuel and parts @medicine and doctors
bYZaaZYf@car fuel and parts @rent and housing
hZZaaaXZ@car fuel and parts @repairs and services
iZYaZZVe@car fuel and parts @times and dates
fXYeZaWc@car fuel and parts and
jXabbZWZ@car fuel and parts di
iWYbZcYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
hXZaZYdY@car fuel and parts to
gZaYVcdX@clothes and shoes
faaYYacY@clothes and shoes #
iYaZUcaY@clothes and shoes $
bXZaaYhZ@clothes and shoes .
cXZZabeZ@clothes and shoes @asking
fXYaaZca@clothes and shoes @buying
gYZabYYZ@clothes and shoes @clothes and shoes
cYYaadbZ@clothes and shoes @family
VXeaafZa@clothes and shoes @giving money
edZaaZXY@clothes and shoes @rent and housing
aeZaaZZa@clothes and shoes @repairs and services
fXYZaZba@clothes and shoes @selling and takings
WXYaZedd@clothes and shoes @times and dates
jXYaaXYa@clothes and shoes and
gVXaYhZY@clothes and shoes for
gYabaZYa@clothes and shoes n
adeUYbdX@correcting
ZaWYYcgc@correcting #
ZfUZYbiW@correcting $
bWhaZXdY@correcting .
fWcZYeXZ@correcting @buying
jXZbaZXZ@correcting @car fuel and parts
dYZaaZdY@correcting @correcting
bYebaYbX@correcting @feelings and greetings
YcZaZZdZ@correcting @games music and films
dbYaZdZX@correcting @giving money
dYdaaZYa@correcting @groceries
dYabaYaa@correcting @household things
hYYaaYVd@correcting @rent and housing
XeZbaZcY@correcting @times and dates
eYZabYdY@correcting @wages and income
XgYaZYdZ@correcting for
XYeZeeXY@correcting muc
cWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
cfZaZaXZ@correcting the
XeZaZYda@correcting to
gfbYUbeS@cosmetics and hair
bWYaaYhZ@cosmetics and hair #
kYYbWZcV@cosmetics and hair $
fZZaaaYZ@cosmetics and hair @buying
gcYaaZXZ@cosmetics and hair @cosmetics and hair
eWbaZWgZ@cosmetics and hair @giving money
eeYaaZXY@cosmetics and hair @rent and housing
gZZaaaYZ@cosmetics and hair @shops and brands
XYfaaZba@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
WcYaZfcZ@cosmetics and hair for
bdaXaZZa@deleting
bdcWWbZc@deleting $
cbXaZXbd@deleting .
YYabafYb@deleting @health and units
YfXadZXZ@deleting @insurance taxes and fees
cXZaadZa@deleting @medicine and doctors
ceZaZYYZ@deleting @transport
YdYaZYfZ@deleting to
iYYaaZYZ@deleting xam
ggTWXYfZ@drinks
acXaZYfZ@drinks #
ihXZZWYX@drinks $
gdYYYYcX@drinks .
fZaaaaXY@drinks @bills phone and internet
YYaZaZce@drinks @drinks
XeaXYaYg@drinks @savings and investments
YeaaaZaY@drinks @times and dates
YYaZaabe@drinks @wages and income
fYaaaZYa@drinks leo
XXaaaadd@drinks on
eceYZbbS@electronics
eZdVXdbX@electronics #
dfZZVeZV@electronics $
YYZeaYeZ@electronics .
dZZbaYcZ@electronics @bills phone and internet
YYZaaZfZ@electronics @electronics
kYWbYYYb@electronics @giving money
fZZaaaXa@electronics @medicine and doctors
fZYaaaYa@electronics m
eYaZaaYa@electronics top
ZbbWbhbU@family
dbTZYgdX@family #
cdUXcjZU@family $
dbaXbbcW@family .
dbaZdcWX@family @asking
YXbaZhYa@family @baby things
bXgZaWba@family @buying
bXcbaYba@family @correcting
cYaaaZcZ@family @cosmetics and hair
aadXbeYW@family @family
bXYaZecY@family @friends and flatmates
XhXaXhWZ@family @gifts and occasions
aVWZcXmb@family @giving money
ebVaYfYZ@family @groceries
bXWaZcea@family @health and units
fdbaYZWZ@family @meals and snacks
eWXaZecZ@family @medicine and doctors
cYYaZdbX@family @people and firms that pay
YYZaaZea@family @pets
VfgaYeVY@family @places
YdcaZdYX@family @receiving money
YXYbZeda@family @religion and donations
YZaaZYbf@family @rent and housing
ZYZZgYdZ@family @savings and investments
XXiadZYZ@family @school and books
XYZaadda@family @selling and takings
XbeaZcXZ@family @sports
dUhZXgXX@family @times and dates
gXYaZbcX@family @wages and income
ZcXbZWhZ@family @wishing and planning
bbZaadXZ@family and
ZZZaacdZ@family bay
WfabaXeZ@family chin
ZdfaXYaY@family di
YXdaaYfa@family dua
YcdaZcWZ@family for
XcYaZddZ@family ha
eXXZXhZZ@family in
YXeaaYeZ@family khoa
XaaaaYea@family lay
gYYaaZaZ@family lien
ZYZaaZea@family moi
TYYaadkY@family nam
WZaaadca@family nhan
XgYaadXa@family on
YZZbaYbe@family sau
gYbZaZZZ@family tu
baaWXdcb@feelings and greetings
bVbdYcdX@feelings and greetings #
bYYWZdaf@feelings and greetings $
caZbYXcb@feelings and greetings .
YbWaZefX@feelings and greetings @family
dcdYZVWe@feelings and greetings @feelings and greetings
YdZaabaZ@feelings and greetings @gifts and occasions
fWXZfXfX@feelings and greetings @times and dates
ZfaVXaea@friends and flatmates
aXYbbZgY@friends and flatmates #
cicXUbYZ@friends and flatmates $
eWZaYccZ@friends and flatmates .
XcdaaZaZ@friends and flatmates @family
ZeYaZgVZ@friends and flatmates @gifts and occasions
YXYbaXfd@friends and flatmates @giving money
gXZbaXdX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YbaaZYeY@friends and flatmates at
UpZWWZcY@games music and films
XjdYYWdV@games music and films #
XqVYZVdX@games music and films $
dfcXXWeW@games music and films .
YcabaYcZ@games music and films @asking
cfXZZYbZ@games music and films @buying
XkWaaZaY@games music and films @games music and films
YfXaaWfa@games music and films @gifts and occasions
ccYaaZaZ@games music and films @giving money
XbeaaZcY@games music and films @receiving money
caZbZYeX@games music and films @rent and housing
YVhaZXeZ@games music and films @school and books
XfZaaaaZ@games music and films @selling and takings
ZgZaaZYa@games music and films @subscriptions
VddaZeYX@games music and films @times and dates
WiZaacVa@games music and films @transport
XeeaZZZZ@games music and films @weather and sport results
YgaaaZYZ@games music and films at
aeaaaaWa@games music and films but
YfZaaZYa@games music and films with
WaYWcmdT@gifts and occasions
XebZYeaX@gifts and occasions #
aZcVaidT@gifts and occasions $
abWXdfbX@gifts and occasions .
YcZafWba@gifts and occasions @alcohol and going out
XdZaZccY@gifts and occasions @asking
eZZaaXcZ@gifts and occasions @bills phone and internet
YYaaaebZ@gifts and occasions @buying
XWYaYggZ@gifts and occasions @clothes and shoes
YcaaZfWZ@gifts and occasions @correcting
WXYbZnWa@gifts and occasions @family
YXZaagca@gifts and occasions @friends and flatmates
UcWZXjdY@gifts and occasions @gifts and occasions
fWXZZfbZ@gifts and occasions @giving money
abWZZVkY@gifts and occasions @health and units
XXZafeYZ@gifts and occasions @household things
WffZXfWX@gifts and occasions @meals and snacks
XYcbagXZ@gifts and occasions @receiving money
ZZYbZhWa@gifts and occasions @school and books
YYZaaXha@gifts and occasions @selling and takings
ZdbZXdbW@gifts and occasions @times and dates
YYabaWiZ@gifts and occasions @wages and income
ZYaaaXfa@gifts and occasions @work done for others
bcZaaaZa@gifts and occasions and
YZZbaXga@gifts and occasions at
cWYbYlWZ@gifts and occasions for
gYaZaaYa@gifts and occasions top
ZZYYZecb@giving money
eXXWbZbe@giving money #
WabdWafa@giving money $
ebZUahXX@giving money .
VbbXXfbd@giving money @asking
aWcZdacY@giving money @baby things
fYWaaYXg@giving money @bills phone and internet
dXXYfWgY@giving money @buying
eYYaaYYe@giving money @car fuel and parts
ZbfZYdZW@giving money @clothes and shoes
YWYbahcY@giving money @correcting
dfXZYcXY@giving money @deleting
hZYbaYYZ@giving money @drinks
aYcXahaX@giving money @family
bXWZZdae@giving money @feelings and greetings
hgVaYbYW@giving money @friends and flatmates
YfZaaXba@giving money @games music and films
bYZaaccZ@giving money @gifts and occasions
XacWccbb@giving money @giving money
eXZaaeZY@giving money @groceries
VWXaZhed@giving money @health and units
YaaaaZdZ@giving money @hobbies and garden
gYZaaYZa@giving money @insurance taxes and fees
cZYbfYYZ@giving money @loans and debts
YXaaaedY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
cXcbaWgV@giving money @people and firms that pay
dZXaafXZ@giving money @people one pays
ZXYaaibY@giving money @places
cWdaZebW@giving money @receiving money
hXXaZhYU@giving money @rent and housing
bYZZaZcd@giving money @repairs and services
aXeZYfaX@giving money @school and books
WdZWadZe@giving money @times and dates
XaaZfYeY@giving money @wages and income
ZcbaYdcW@giving money @weather and sport results
ZXYaadgY@giving money @wishing and planning
dYcZeXVd@giving money @work done for others
XYXaZgae@giving money a
fYZaaaZa@giving money bang
WfeZZXcY@giving money cai
YXbZahcW@giving money co
XYabbZgY@giving money cong
XXYaZhZd@giving money di
UeXbZciU@giving money for
ZZabaaeY@giving money from
jYYXXWhY@giving money gui
aXXZZedb@giving money her
cYZaZYhY@giving money in
eXYaZfYY@giving money it
XZhbbZYZ@giving money lop
YSWZXdhh@giving money me
cXYaZfcY@giving money my
fYaafXWY@giving money na
hYYaaXdX@giving money nam
ZZaaaZeZ@giving money not
cYYbaYfY@giving money on
YYaZZZbf@giving money out
eaeZYbWZ@giving money qua
XYWZegWd@giving money quy
ZYZaaXah@giving money roi
dYaaZdaX@giving money thang
ccWYYgbY@giving money the
XZaaZYce@giving money their
fZXaaZbZ@giving money them
cXZaZada@giving money tho
hWeZYbYY@giving money to
jYbZZZWY@giving money tom
fYYaaYbZ@giving money truoc
dabfaZXV@giving money vao
bYadbaYY@giving money vo
gZcWYYeX@groceries
gZYZYdaX@groceries #
kXbXbXbX@groceries $
jdbYXUcW@groceries .
fYZbbYaZ@groceries @asking
bYZaZYbe@groceries @buying
ZYXaZedZ@groceries @car fuel and parts
cXbZdcYY@groceries @family
dXZbaXda@groceries @gifts and occasions
fdbZZWaX@groceries @giving money
keWZZWYY@groceries @groceries
cYYaacbZ@groceries @health and units
fXZbaXbb@groceries @household things
bgZaaZWa@groceries @meals and snacks
gYZbbZWa@groceries @places
bXdaaZdX@groceries @receiving money
eZZaaZaa@groceries @shops and brands
aeYaaZYa@groceries @sports
dWcbaYeX@groceries @times and dates
dXcaZYcY@groceries @tools and materials
edcaZYWX@groceries @weather and sport results
fWZaaZdZ@groceries and
cXZaZYgZ@groceries at
cWYaZebZ@groceries for
fYZaaZYa@groceries hai
bZZaaZdZ@groceries kho
gYZaaZaZ@groceries n
eZaaaZXa@groceries nua
dYYaaXgY@groceries rung
dYYbaZbZ@groceries so
eXYaaZba@groceries ta
cdYaZYbY@groceries voi
cdaXWbdY@health and units
dZgWcSbc@health and units #
fadZWacV@health and units $
eeUWXZde@health and units .
cYYZaddW@health and units @asking
hYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
hYabbYXa@health and units @drinks
YaXaZfdY@health and units @family
XhZZaZaZ@health and units @games music and films
XUVfYffb@health and units @giving money
fVWZaddZ@health and units @groceries
fYcaaZXa@health and units @meals and snacks
kXYaaYZZ@health and units @medicine and doctors
aYZaaebY@health and units @people and firms that pay
YWYaaYhd@health and units @receiving money
YZZbZgYZ@health and units @religion and donations
gXYaaeVZ@health and units @school and books
YfZaaaYa@health and units @subscriptions
efXaaXZZ@health and units @times and dates
YZZabZgY@health and units @wages and income
YZZaaZfZ@health and units at
WfYbacaZ@health and units for
YYZaaYhZ@health and units in
bZZaadYa@health and units sua
WZZbbXdf@health and units ta
XYZbbZhZ@health and units x
UgcWVbga@hobbies and garden
XiXabYbX@hobbies and garden #
aeaXXcfU@hobbies and garden $
XeZaaYfY@hobbies and garden .
XeYabZdY@hobbies and garden @buying
ZYcaaeZZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YcZbaXae@hobbies and garden @hobbies and garden
aXZaaZfZ@hobbies and garden @household things
XfYaZYYe@hobbies and garden @rent and housing
YYZabZgZ@hobbies and garden @selling and takings
XcYaaZgY@hobbies and garden @times and dates
YeZaaYdZ@hobbies and garden @work done for others
XbYaZfcY@hobbies and garden and
YdZZaYfY@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
ZWZbaZgZ@hobbies and garden on
daXWbdcY@household things
fYWYYadc@household things #
gcSVefaX@household things $
fVYYdbfV@household things .
YdZaaYeY@household things @asking
hYZaaYXa@household things @buying
gXZaaZYa@household things @cosmetics and hair
fdYaZVcY@household things @giving money
YdZaaZbZ@household things @household things
eXaaadYa@household things @meals and snacks
WXZaadfZ@household things @people and firms that pay
YYZeZacZ@household things @receiving money
YdfaZYYZ@household things @rent and housing
YZaaaYea@household things @selling and takings
ZXaaaafZ@household things @times and dates
gXZaaYcZ@household things and
eeZZYXaY@household things at
aUWZeffW@household things for
gYaaaZXa@household things machine
dbeXUYbb@insurance taxes and fees
ebgaWVXa@insurance taxes and fees $
bdXYYdfV@insurance taxes and fees .
eZZaaaaY@insurance taxes and fees @asking
XYaaaecZ@insurance taxes and fees @buying
XYbaaYbg@insurance taxes and fees @giving money
cXYZZZhZ@insurance taxes and fees @insurance taxes and fees
YYcZaZXh@insurance taxes and fees @loans and debts
aeXaaZeW@insurance taxes and fees @receiving money
WXXZaZhf@insurance taxes and fees @refunds and paybacks
WbaaaYdc@insurance taxes and fees @times and dates
jYXaaaXa@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
fVcZYeZX@insurance taxes and fees for
XXXZZdde@insurance taxes and fees from
iZYaaZXZ@insurance taxes and fees y
eWaUYbag@loans and debts
adWaaZeX@loans and debts #
eZdXWVbg@loans and debts $
YYZaZfXe@loans and debts .
XYZbaWhe@loans and debts @family
ZaaaaYeZ@loans and debts @groceries
jZZabaZT@loans and debts @insurance taxes and fees
ZZaaZeYa@loans and debts for
jZZaaZWX@loans and debts nam
YaaZZaYf@loans and debts on
iaYaaXYZ@loans and debts tom
jcWXXbcW@meals and snacks
iTYaZXfZ@meals and snacks #
ifTYYWca@meals and snacks $
cSeXWhgX@meals and snacks .
lYZabXUZ@meals and snacks @asking
eXZaaYeY@meals and snacks @buying
fYaaaZYa@meals and snacks @drinks
hYZaaYXb@meals and snacks @family
hWdaZaXZ@meals and snacks @giving money
iWZaaYZa@meals and snacks @groceries
cWcaaYcZ@meals and snacks @health and units
YZaaaZda@meals and snacks @hobbies and garden
eYaaaZbZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
fVZaZcbZ@meals and snacks @meals and snacks
fXZabYba@meals and snacks @places
dXZaaYfY@meals and snacks @receiving money
eaaaaXZa@meals and snacks @religion and donations
cZaaaaZa@meals and snacks @rent and housing
faZbaYXa@meals and snacks @school and books
ZZaaaYeZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
aZeaaXbY@meals and snacks @wages and income
adYZZdbY@meals and snacks and
jcZaZXVY@meals and snacks at
fZZaaZYa@meals and snacks ca
eZaaaZYa@meals and snacks can
hYZbaZWZ@meals and snacks cong
gXZaaaYa@meals and snacks da
fgYaZaUZ@meals and snacks for
fYaaaZZa@meals and snacks go
eXabZXdZ@meals and snacks in
fZaaaaYa@meals and snacks long
XgaaaZYa@meals and snacks n
fYaZaaYZ@meals and snacks nam
hXZbaYXa@meals and snacks o
fdYabZVZ@meals and snacks on
eYZaaaZa@meals and snacks sa
gYaaaZXZ@meals and snacks tai
eZaaaaYa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
deZZZcVY@meals and snacks voi
gZZaaZXa@meals and snacks with
fZaaaZXa@meals and snacks xoi
mYYXXcaW@medicine and doctors
hVgZZUeW@medicine and doctors #
mbWXXbZV@medicine and doctors $
fYYaZeWZ@medicine and doctors .
hYabbYYZ@medicine and doctors @asking
dZZaaYba@medicine and doctors @family
fWWaYbcc@medicine and doctors @giving money
eZYaaaZa@medicine and doctors @groceries
gZYaaZXa@medicine and doctors @health and units
idYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZdZ@medicine and doctors @times and dates
fZYaaYXc@medicine and doctors @wages and income
hXZaaZYa@medicine and doctors and
fZZaaZZa@medicine and doctors c
hXZaaXbZ@medicine and doctors for
ZZaaaYhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
fYZaaZYa@medicine and doctors n
faYaaZXa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZYaaZXa@medicine and doctors o
iYYZabXa@medicine and doctors tim
WZUXXcii@people and firms that pay
aeYaaYeV@people and firms that pay #
eZaVWdea@people and firms that pay $
ZZZZaZhY@people and firms that pay .
UbYaaYia@people and firms that pay @asking
YYaaaZbe@people and firms that pay @buying
YYYaaeeY@people and firms that pay @family
ZaZaaZdZ@people and firms that pay @feelings and greetings
YYZaZhaZ@people and firms that pay @gifts and occasions
TVXabWji@people and firms that pay @giving money
XYYaaedZ@people and firms that pay @health and units
VeZaaYfZ@people and firms that pay @meals and snacks
YXZaaadd@people and firms that pay @people and firms that pay
XXZabXfe@people and firms that pay @places
YZZaaZiW@people and firms that pay @receiving money
YXaaaabe@people and firms that pay @refunds and paybacks
YZZaaYZg@people and firms that pay @rent and housing
ZWYaZYdh@people and firms that pay @times and dates
aVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
YfZabYbX@people and firms that pay cu
YXabaYag@people and firms that pay for
XYZaYaZj@people and firms that pay in
YZaaaZfZ@people and firms that pay lay
fZbWVcbb@people one pays
cYYaaYgY@people one pays #
fabXXfcU@people one pays $
eWZaZdbY@people one pays .
fYYbbXdX@people one pays @asking
gZZbaZZY@people one pays @car fuel and parts
VdZaaXhY@people one pays @giving money
gZZaaYbY@people one pays @wages and income
cYYbaYfZ@people one pays ca
fZZbaZYa@people one pays for
eeXWVbgY@pets
baYaZYfY@pets #
fdWYXafX@pets $
YcZaZYda@pets @alcohol and going out
YfZaaZbZ@pets @asking
cXZaaeYa@pets @meals and snacks
WXZaZdhZ@pets @pets
XeZbaZbZ@pets @times and dates
adZZWbac@places
ciVZZTdb@places #
bbdZTbca@places $
bgbcWdVW@places .
YeYaaYeZ@places @alcohol and going out
bcYZacWe@places @asking
eYdaaXbZ@places @buying
lXYbbYWZ@places @clothes and shoes
fXYbaXca@places @family
WaWZYfZh@places @giving money
XcXaZbgY@places @health and units
gYZaadWZ@places @household things
aXgaaeVY@places @insurance taxes and fees
adZaZcYZ@places @loans and debts
hXXbaYaZ@places @meals and snacks
WWYaafgY@places @places
XYZbbZhY@places @receiving money
WdXZXebd@places @rent and housing
XYZbabhY@places @school and books
aYYZeYZd@places @times and dates
XfibZYWY@places @travel
XXYaaYff@places @wages and income
YZcaaYdZ@places @work done for others
fdZaaYWZ@places and
ZYZaeZcZ@places in
XcZaaXgY@places on
bZZaZgXZ@places to
aZZXXYgf@receiving money
ecbYXVcb@receiving money #
XVZaYXjf@receiving money $
YfYbZZdY@receiving money .
fZabaZXY@receiving money @bills phone and internet
eZabaYcX@receiving money @car fuel and parts
XXZbagbZ@receiving money @family
fZYaaVgY@receiving money @gifts and occasions
YXYaaVkc@receiving money @giving money
ZYaaaecY@receiving money @health and units
iZZabaXW@receiving money @insurance taxes and fees
hYaaaZWZ@receiving money @meals and snacks
XZYbaaaf@receiving money @people and firms that pay
XZaaaZbe@receiving money @rent and housing
iYZaaZaX@receiving money @repairs and services
YaWbaagZ@receiving money @school and books
WbYaZcYh@receiving money @times and dates
VYZaaYjb@receiving money @wages and income
XZZbaZgZ@receiving money @work done for others
dbZaZeWZ@receiving money a
XYZaaahX@receiving money chia
XYZbbdeX@receiving money cong
XZabaaYg@receiving money du
faaaaaWY@receiving money hang
XdYZZXed@receiving money in
caYaaXbc@receiving money me
YZZaaecY@receiving money money
cZaaaYeX@receiving money my
deaaaZVZ@receiving money one
YYabbaWi@receiving money phong
YYZbbZgZ@receiving money roi
bcZaaYWe@receiving money the
ZaZaaZfY@receiving money through
VbdaYYaf@receiving money to
eaaWWWfc@refunds and paybacks
ZYabaZfZ@refunds and paybacks #
dYdXXVed@refunds and paybacks $
dXbYYWdd@refunds and paybacks .
XYZaaZja@refunds and paybacks @buying
ZdZabXcZ@refunds and paybacks for
WWXXXrcX@religion and donations
XXdZakWZ@religion and donations #
ZUaYYoaX@religion and donations $
aYYaZhZa@religion and donations .
cZZaadZZ@religion and donations @buying
YZZbbahX@religion and donations @giving money
WXYaamZZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
ZWYZZbed@religion and donations @times and dates
YZaaafYa@religion and donations and
YYabafXa@religion and donations guy
ZZZaafYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUbXag@rent and housing
dZZYWcZe@rent and housing #
icYVZYbY@rent and housing $
hbUWeZZa@rent and housing .
cXZaaYZe@rent and housing @asking
XcZaaYgY@rent and housing @family
bYZaZXce@rent and housing @giving money
YYYaaYdf@rent and housing @health and units
cZZbaZdY@rent and housing @hobbies and garden
iXXaaZdW@rent and housing @insurance taxes and fees
gWZZaYZd@rent and housing @places
aYbaaZVi@rent and housing @receiving money
ZVXZfXcg@rent and housing @rent and housing
hZbYZaYX@rent and housing @savings and investments
iXbaZXUd@rent and housing @times and dates
eXcaaZWb@rent and housing @tools and materials
cZZaZYXg@rent and housing @wages and income
dYcaZZYb@rent and housing @weather and sport results
XYabaZhY@rent and housing at
fWYaYXed@rent and housing for
WXZaZYZm@rent and housing from
YYZYehYY@rent and housing fund
ceXaZZcY@rent and housing goes
cWXYeXah@rent and housing in
WYdaadbX@rent and housing moi
WXYZeXbi@rent and housing money
cXZaZYZg@rent and housing on
XYaaZZah@rent and housing out
gYZaaZWb@rent and housing t
eYZaZhXX@rent and housing to
aeZaZZaZ@rent and housing with
cbVcUXib@repairs and services
gcWYYXbc@repairs and services #
gdbeVTaZ@repairs and services $
daZaYXeY@repairs and services .
aYZaaZXh@repairs and services @car fuel and parts
WeaaaYfW@repairs and services @giving money
YZZabaeY@repairs and services @household things
XZaaaZbe@repairs and services @rent and housing
bWZaabeZ@repairs and services and
YaaaaYfZ@repairs and services front
XbZaaZhZ@repairs and services to
QSWqmUSh@savings and investments
UacifWUa@savings and investments #
WVTliTYg@savings and investments $
WWXlgWYa@savings and investments .
XZYXhYYh@savings and investments @buying
WWXcgaWg@savings and investments @giving money
YaZYZaYh@savings and investments @loans and debts
XYXmbYXb@savings and investments @savings and investments
bZZdcZXZ@savings and investments @times and dates
YZaXYZZj@savings and investments @wages and income
ZaaZfZZZ@savings and investments dai
ZZZXYaZi@savings and investments distribution
ZXaYiYYd@savings and investments for
ZaaZaaYf@savings and investments from
ZYafaaYa@savings and investments of
hZaYaaYX@savings and investments phong
XUnWbabY@school and books
bUgYYddW@school and books #
bWmVYcaW@school and books $
VdeWgbUc@school and books .
ZWeYYbdb@school and books @asking
VZfbaYdZ@school and books @baby things
YZeaaYcZ@school and books @buying
XZdaaZeZ@school and books @car fuel and parts
gZbbaYXZ@school and books @clothes and shoes
XYeaaYda@school and books @family
YecaaZXa@school and books @games music and films
YYbaZiXZ@school and books @gifts and occasions
bWdZeadU@school and books @giving money
cZZaaXea@school and books @health and units
bZeaaYYa@school and books @hobbies and garden
UVjZZdab@school and books @insurance taxes and fees
fXWbaYeZ@school and books @meals and snacks
cXbaaYZd@school and books @receiving money
VWkZYeaY@school and books @school and books
dccbZYWa@school and books @sports
eXiZYWbX@school and books @times and dates
bYcaaeXX@school and books @tools and materials
WYVaaXkd@school and books @wages and income
dZebaYXY@school and books @weather and sport results
XZaaaYgZ@school and books @work done for others
dXgaaYXZ@school and books a
ZafZaaYa@school and books chung
WXcYZbag@school and books cu
XdeaaXaZ@school and books fair
UbhZXfbW@school and books for
YagaaZYZ@school and books ky
WZdaaZfY@school and books lop
YZgaaYZa@school and books luyen
YZiaaZXZ@school and books my
ZZdaaaZa@school and books n
YYgaaYdY@school and books on
ZZfaaaYZ@school and books online
YZfaaYbZ@school and books toan
ZeXXXYmW@selling and takings
faeXZVdX@selling and takings #
cdZXXbiT@selling and takings $
bdYZYXgZ@selling and takings .
ZZaaaada@selling and takings @asking
YdaaaZba@selling and takings @clothes and shoes
XdZaaeYa@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
ZYZaaZga@selling and takings @groceries
WZaaaZcd@selling and takings @meals and snacks
aaXaaZgY@selling and takings @receiving money
XYYaaZiZ@selling and takings @selling and takings
ZXZaaZhZ@selling and takings @times and dates
ZZaaaafX@selling and takings @wages and income
ZXaaaZfa@selling and takings a
YZYaaZhZ@selling and takings cu
eYYaZYeZ@selling and takings for
YXZaaZhZ@selling and takings my
XYaaaZha@selling and takings one
ZeaaaZaZ@selling and takings out
cXZaaYgY@selling and takings the
jSVWbXhc@shops and brands
jXZaaZZY@shops and brands #
lYWYXbaZ@shops and brands $
eXYXeXgX@shops and brands .
eYaaaZbZ@shops and brands @buying
fZaaaaXa@shops and brands @groceries
eXZaaZWf@shops and brands @health and units
ZaaaaZXe@shops and brands @places
XYZaZafd@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaZYZ@shops and brands @shops and brands
cZZaZZdZ@shops and brands @times and dates
eaaaaaYY@shops and brands phien
VncUcadS@sports
ajZYXcZW@sports #
WkeWWbdV@sports $
XiXYfbWZ@sports .
XgdaZYXZ@sports @giving money
YbZaaZda@sports @household things
YcYaaZeZ@sports @places
ZWfaZZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
XhYbaZYa@sports @sports
YfZaaaZZ@sports @times and dates
XeZaaZcZ@sports @weather and sport results
ZXeaaZcZ@sports @work done for others
gcXaZXaZ@sports for
VkeVVSee@subscriptions
WmdYYWeT@subscriptions $
YXYbaYde@subscriptions @giving money
ZYabbagW@subscriptions @refunds and paybacks
XWYaaZgc@subscriptions @wages and income
bbbXZYdb@times and dates
eaZZYUfc@times and dates #
abbYXVfc@times and dates $
cZZadZZZ@times and dates .
XgcZZZbY@times and dates @alcohol and going out
hbXaZbZW@times and dates @asking
cZYaaaXd@times and dates @bills phone and internet
gdWZZXdX@times and dates @buying
ZfYaaYdY@times and dates @correcting
acYaaZdY@times and dates @deleting
dWXaZfbY@times and dates @family
acZaaXdY@times and dates @feelings and greetings
WdYaaZfZ@times and dates @games music and films
XXeaZddY@times and dates @gifts and occasions
aebXcbYY@times and dates @giving money
gWYadYbY@times and dates @groceries
WgaZZcbX@times and dates @health and units
YXYZaZee@times and dates @insurance taxes and fees
hccaZXUY@times and dates @loans and debts
dfYaaYYY@times and dates @meals and snacks
gXdaaZXZ@times and dates @medicine and doctors
WWZbaZgd@times and dates @people and firms that pay
WceaaYdY@times and dates @places
ZVWacYhe@times and dates @receiving money
YZZbbagX@times and dates @refunds and paybacks
dceZYXVc@times and dates @rent and housing
ZZZZcaZe@times and dates @savings and investments
VWiaZbdY@times and dates @school and books
UeXZZXfd@times and dates @selling and takings
cZZbaZcY@times and dates @shops and brands
WbWbaZiZ@times and dates @sports
aYXbcYeZ@times and dates @times and dates
fcWaYXdY@times and dates @transport
eeYZZYbX@times and dates @travel
abUYXhfY@times and dates @wages and income
bdWbaYgW@times and dates @weather and sport results
eZYaZYdZ@times and dates @wishing and planning
cbXaZYgX@times and dates @work done for others
YdaaaYca@times and dates and
WeYaYWfe@times and dates at
YZZaaafY@times and dates chia
YZhZbaYZ@times and dates chung
YYZaaZgZ@times and dates dc
bcYaZcWd@times and dates di
YVZbadfZ@times and dates door
abYaYXdc@times and dates for
XfbaZdWZ@times and dates hand
XecZdXcX@times and dates in
gXaaaaWa@times and dates minh
aXYabZhY@times and dates moi
WdcdcbVY@times and dates muc
XcYZZZhZ@times and dates my
bYZaaYeZ@times and dates ni
ddZaaZXZ@times and dates o
XdYaaZfY@times and dates of
YeabaZZZ@times and dates off
eWZaaZeX@times and dates on
YYZaaZgZ@times and dates rate
XYYeXcad@times and dates roi
eZZaaabY@times and dates so
dZZaaaZa@times and dates supply
eYZaaYdY@times and dates the
ZZaaaaeY@times and dates they
cZZaaZdY@times and dates thu
iZZaZZYZ@times and dates to
gYZbaZXa@times and dates truoc
ZZaaaZeY@times and dates two
ccZaZYcY@times and dates with
XXZaaahZ@times and dates x
bacZZbbZ@tools and materials
bdbYYWac@tools and materials #
cVebbaYY@tools and materials $
cceYcXZW@tools and materials .
dYXaZdeX@tools and materials @times and dates
kfVWZabV@transport
jbYaaZVZ@transport #
keaXWXcV@transport $
cWYZYeeY@transport .
fcZaaYWZ@transport @asking
gXZaaeWY@transport @car fuel and parts
VXaabZia@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
jaZaaZVZ@transport @selling and takings
jUYaZZeW@transport @times and dates
hYZaaZYZ@transport @transport
XjZbaYXa@transport for
gXZbbaXZ@transport ra
fYZaaaZZ@transport so
iZXZgXVZ@transport to
ZhaVdYZY@travel
YkeZXXbU@travel #
ZhgWUTdb@travel $
gabYcVaY@travel .
XeYZeYXd@travel @buying
WbYaYgfV@travel @giving money
XaYaZdfZ@travel @health and units
eWZaiYXZ@travel @household things
ZbZaaacZ@travel @insurance taxes and fees
VkXbaYbX@travel @places
XdZbaZdY@travel @receiving money
ZZabaaWf@travel @refunds and paybacks
XceZYYfX@travel @rent and housing
YbYaZZbe@travel @times and dates
YXaaZZcf@travel @wages and income
ddYaZZYa@travel a
jVYbaZYa@travel di
ZhZbaZXY@travel for
gYaaaaWa@travel ly
kWYbZaXZ@travel on
acfYdVZX@travel to
YVWYYXjj@wages and income
RXbcYYif@wages and income #
YWYVWZjj@wages and income $
YSdaVdef@wages and income .
XYZaaYee@wages and income @asking
XZaZaZbe@wages and income @bills phone and internet
WZaaaagY@wages and income @buying
fdYaaXbW@wages and income @clothes and shoes
cXZaZXgZ@wages and income @correcting
YZaaaZZf@wages and income @feelings and greetings
WZZaaYah@wages and income @giving money
eYZaaZcY@wages and income @groceries
XaaaaZfZ@wages and income @household things
hYYZZZWe@wages and income @insurance taxes and fees
XZaaaZce@wages and income @people and firms that pay
iZZaaYYY@wages and income @people one pays
cXXZYYfe@wages and income @receiving money
gYZaaYXc@wages and income @rent and housing
XYZabZcd@wages and income @repairs and services
ZaaYYZce@wages and income @savings and investments
XZbZZccb@wages and income @school and books
YZZaaafZ@wages and income @selling and takings
WZaaaZdd@wages and income @shops and brands
VVWYfXig@wages and income @times and dates
YaaaaaeZ@wages and income @wages and income
XaZZeYfY@wages and income @wishing and planning
VYYagZgX@wages and income @work done for others
YZZaaZgZ@wages and income binh
YaaaaZeZ@wages and income cong
UeYaZXgc@wages and income for
XXZYZYie@wages and income from
YZYaaYgc@wages and income her
YZaaaagY@wages and income hit
XYYZYYlb@wages and income in
fYabaZZY@wages and income it
YYaaZZjY@wages and income jar
nYaZZZTY@wages and income kho
Xaaaaabc@wages and income lai
VYZaZVig@wages and income me
gaaaaaWZ@wages and income nhan
aXXZZYeg@wages and income on
YYZZZZbf@wages and income out
WZZaaaiX@wages and income t
cXYaZaeb@wages and income the
XZZbaZaf@wages and income thu
XZZaaafZ@wages and income thuc
YZaZaZYh@wages and income tien
YYYaaecZ@wages and income to
hZaaaZXY@wages and income tom
afaXZaZb@weather and sport results
cdcZYWZb@weather and sport results #
bebaZWaZ@weather and sport results $
afaXZUea@weather and sport results .
XeXZZgcW@weather and sport results @buying
hXYaaZaZ@weather and sport results @clothes and shoes
XXYbaeeY@weather and sport results @family
bdaZZbcW@weather and sport results @giving money
edYaaYWa@weather and sport results @groceries
YcXaaZgX@weather and sport results @insurance taxes and fees
ZdYbaYba@weather and sport results @meals and snacks
ahYaaYXa@weather and sport results @medicine and doctors
YYfaaYbZ@weather and sport results @school and books
UUcYgcad@weather and sport results @times and dates
afZaaYZZ@weather and sport results @transport
WfXZZbfY@weather and sport results @weather and sport results
dYZaaaaY@weather and sport results @work done for others
ZYZbZgYa@weather and sport results for
abXaZdaZ@wishing and planning
ZWXfZWfd@wishing and planning #
feaXWcdT@wishing and planning $
eWXYYead@wishing and planning .
dYZaaYba@wishing and planning @asking
WYXaZddd@wishing and planning @giving money
aYYaaYiY@wishing and planning @receiving money
eYZaaXdZ@wishing and planning @wishing and planning
caadcXZX@wishing and planning be
YeZZfYYZ@wishing and planning vao
ZZbXZVlZ@work done for others
UVWbbYqZ@work done for others #
aaXXXZmZ@work done for others $
edXYYXiV@work done for others .
hXYaaZaZ@work done for others @clothes and shoes
ZXYaaaga@work done for others @games music and films
cZXbaYhW@work done for others @giving money
dYYaaaaa@work done for others @meals and snacks
XYZbbahY@work done for others @people and firms that pay
XZZaaagZ@work done for others @places
bYYZaagY@work done for others @receiving money
WYjaaZbY@work done for others @school and books
ZYYaaaea@work done for others @sports
bWWaZfhX@work done for others @times and dates
XgZbaaYZ@work done for others @transport
YZYabaiX@work done for others @wages and income
eZZaaaaY@work done for others @weather and sport results
ZXeZZZgY@work done for others @work done for others
ZYYaaYha@work done for others a
XeZbaYcZ@work done for others at
ZaZaaZfY@work done for others done
XXebZXhY@work done for others for
YZaaaZea@work done for others ho
ZYaaaaea@work done for others in
YYZaaahY@work done for others money
XcZaaZeZ@work done for others on
XaZaaZfZ@work done for others t
YYYaaZiZ@work done for others the
YXfabaaY@work done for others x
deVdaSkT^ #
eaYdfYbR^ $
SnUYXdgW^ @alcohol and going out
ebdWWZiT^ @asking
jcUYWgZX^ @baby things
XXZaafbZ^ @benefits and allowances
oVVZZVac^ @bills phone and internet
bcciSbZV^ @buying
oSXYXZac^ @car fuel and parts
lbYXXcaU^ @clothes and shoes
becXWYda^ @correcting
hicXWScW^ @cosmetics and hair
ZacacaXZ^ @deleting
fdVWWbea^ @drinks
hcfVdSbV^ @electronics
aVdVfddW^ @family
ccTbWgYa^ @feelings and greetings
SddYXbde^ @friends and flatmates
VrbXYTaZ^ @games music and films
VZTYbmfW^ @gifts and occasions
eccaakTQ^ @giving money
kaVXXZba^ @groceries
ecZcbbZR^ @health and units
RlZVWedb^ @hobbies and garden
haUXWbfb^ @household things
hgZaVTZb^ @insurance taxes and fees
hUVXXbgd^ @loans and debts
naXZYXYX^ @meals and snacks
sUVaaXaX^ @medicine and doctors
aXRYYajg^ @people and firms that pay
iZVYYZca^ @people one pays
ghWYXUhW^ @pets
cbUWVecg^ @places
cXXXXZhg^ @receiving money
cbVXYdeZ^ @refunds and paybacks
TUVZZteX^ @religion and donations
oRTXaYZh^ @rent and housing
cbVXYUlc^ @repairs and services
SSUolTTl^ @savings and investments
aXmXXabW^ @school and books
ScWaaWsW^ @selling and takings
lUWYYWhb^ @shops and brands
YscYXUYW^ @sports
YidVWVag^ @subscriptions
bddYUYda^ @times and dates
ZZabcbZZ^ @tools and materials
oZUZYVab^ @transport
blVWfWXa^ @travel
YVTZXWkl^ @wages and income
bheVdVdS^ @weather and sport results
gYXZYfZX^ @wishing and planning
XcbYYVmY^ @work done for others
ZdUfUfeW^ a
hYZaaZYZ^ add
YZaaaZgX^ agency
XeZaZZVh^ airbnb
YXabaZgZ^ airport
iYZaaZWZ^ aldi
mUXaaWbZ^ an
hYXbZWeY^ anh
lWXZbaWa^ ao
hZZaaYXZ^ auto
bXYadZdY^ ba
dYZaadYa^ baby
ZYZbaZfa^ babysat
hZZaaYXZ^ bach
bYZaaZZe^ back
UUUaaVte^ ban
rUYbbWTZ^ banh
YZZaaaae^ bank
jXWaaXcZ^ bao
YXWaaffZ^ be
fYZaaaZZ^ beans
YiYaaZXa^ bia
YgYbbaXZ^ bida
YaZaafYa^ bieu
gXZaaYcY^ big
iYZaaZXa^ bim
ZhZaaYYZ^ bingo
YcZaaeXa^ birthday
hZYbbZYZ^ blood
bXYZZceZ^ blue
acUVkZgV^ bo
YeYaZZgX^ board
ZgYZZYWf^ boat
YZZZaaiX^ bonus
bWfYZdVe^ book
deYaZZXZ^ booked
XYZbaZhZ^ booking
eXYZaeYZ^ boots
XeYiaYWZ^ bought
YfZabYYa^ bowling
eYYaZZdZ^ bread
fZZaaaYZ^ broadband
jXYaaYYZ^ bua
qUYaaYUZ^ bun
mVXbaYZY^ bus
hfVZYeWW^ ca
gVZaaYgX^ cafe
WddZYXaf^ cai
fYaaaZZZ^ calpol
YeWZYdfY^ can
kXYaaYXZ^ canh
fWYaaYeY^ cao
XfeaZXZY^ cap
bXYaZZiY^ car
fXZZfYXZ^ caravan
ZYaaaZgY^ cash
eVYabYiW^ cat
dYZaaYcZ^ cha
YYXaaZkZ^ cham
geYaZYXY^ change
kWZaaYXa^ chao
eVYaaYgY^ chay
YZaabZgZ^ check
XcXaaYgZ^ chess
gXWYZXiZ^ chi
gXaZaZWe^ chia
YbaWVgWi^ cho
YiYaZYaY^ choir
XZYZaaiY^ chot
YWZafbbZ^ christmas
eZZaaYeX^ chu
aYXaZXjY^ chup
ZYZbahXZ^ church
YcafcYcV^ chuyen
YhZabZXa^ cinema
dYYagXXa^ ck
XYYbaahZ^ cleaned
XYaaZeeX^ client
YcZaaZca^ club
YYVWYacn^ co
ZhZbZZXa^ coach
ZYZaaZfa^ coached
fdZaaYXZ^ coffee
YZZbZhXZ^ collection
sVYaaVWY^ com
XYYaaajY^ commission
cUgaeUcX^ con
YgZaaZXa^ concert
VeYaaefW^ cong
fZZaaZYa^ cough
jYYaaZYZ^ council
YYZbaYha^ covered
gaZaaZYZ^ credit
XZZabZhY^ cty
YYZaajXa^ cung
aWZabYiY^ cuoc
XdYaZgZY^ cuoi
ZYaaaZfY^ customer
WhYZaZdY^ da
XYZbZiZb^ dam
WcdZZXhX^ dan
XeYaZXgZ^ danh
XXiaaZbY^ dat
lVXaaYZZ^ dau
WcSZXehb^ day
ZaZhYaZZ^ dca
fZaaaaYa^ dentist
cYZbZYiW^ deposit
dfZXXceT^ di
hYZaZYZa^ diapers
XYXbbYjZ^ dich
XWZbaXmZ^ did
hYYaaZbY^ dien
iXYaZYcX^ diesel
gbYaZXaZ^ dinner
ZZaYZaYg^ dividend
YZaXYaXk^ dividends
lVXZaXeY^ do
aXZaaYhZ^ dog
edbXZdYV^ doi
fWYaZYfY^ don
YXZaaYkZ^ donate
YYaaZfYb^ donated
hTmaYcXR^ dong
fXZaaZZa^ dont
cYgaaZXY^ dry
XhZaaZZY^ du
nYaaZWVY^ dua
ZZZaaYfZ^ dude
gYXaaYcZ^ dung
YZZaaWjY^ duoc
bYZaaYfZ^ eggs
fZaaaaYZ^ electric
hZaaaZZY^ electricity
eXXbaYfY^ em
bYhaaYXZ^ english
YiYbaYXa^ entry
ZZZdYZYf^ etf
XYZbaahY^ etsy
YfZaaZbZ^ evening
YZeaZZdZ^ exam
XXXbaYeg^ extra
iYYaaYYa^ eye
bZaaaZXe^ farm
YaZaaZYg^ fd
iXYYaeXY^ filled
VefYXWdc^ first
WXZabZde^ fixed
cZZZZZXf^ flat
ZZabZgXa^ flowers
WXfZZebY^ food
hYZaaYYa^ formula
ZZYaaZgZ^ four
ZZZaaaeZ^ freelance
YYZaaagZ^ friday
iZZaZZXZ^ fuel
YXZaZZia^ full
fXYZZWha^ funeral
gWZbaZaZ^ ga
iXZaaZXa^ gao
XZaaaYag^ garage
gYZaaZbY^ gas
aVXaYnZY^ gave
hYZaaYZZ^ ghe
dYXaaZgX^ gia
bXZaaZgZ^ giat
meVZaXUY^ giay
YYZaaafa^ gift
XiYaaZaY^ gig
eYYaaZfX^ giu
chaXYeWW^ goi
ZiXaaZXa^ golf
eWXhYgVX^ gop
eYWYXbeb^ got
fWYZaZfY^ grab
YYZbagYa^ grandsons
eXZaZfWZ^ groceries
dVYdklQR^ gui
eXZaaYcZ^ had
bbWZYWfe^ hai
bbXaZYfY^ half
XYZbZYkY^ han
ZcXaZWjZ^ hat
fZYaaaZZ^ health
eZaaaaZZ^ heating
aYaZZagY^ hedge
YYYaZcfZ^ helped
XhaaaZXZ^ hen
WeYaaeaY^ ho
fVWZZdgX^ hoa
XYZaaZiZ^ hoan
UXraZXZX^ hoc
XXZagZgW^ holiday
ddXaabZY^ hom
cYYaacdY^ home
dYXaacbZ^ hop
aZZaaXgZ^ hospital
eeZaYZYZ^ hostel
hYXaZZeX^ hotel
fYaaYZfW^ house
kXYaaZXZ^ hu
YYZaZYjY^ hung
XZXaaahY^ hv
bdYaZgWY^ i
XhZbaZYa^ ice
YWoaZXYY^ in
hZZaaZZW^ income
fZZaaZYa^ insulin
XaaaaaXh^ interest
iZaaZZYX^ internet
XZaaaagX^ invoice
XZaeYaZd^ isa
YhZaaZXZ^ karaoke
hXZaaZXa^ kem
UfZbaXlS^ khach
jZYaaYWZ^ kham
VWoZZfVX^ khoa
YaacbdUb^ khoan
cbYYfaZX^ kids
hYZaaZYZ^ knee
UXdXXYXr^ lai
bUeZYVkY^ lam
YlYZZZXZ^ lan
bXYaaYiX^ lanh
WZZbaYja^ lap
nYWaYZWa^ laptop
YiYaZZYZ^ laser
YYZabZbf^ late
bfZZaYdW^ lau
gXaZaZaY^ laundromat
jZYabZWZ^ lay
YXgaacZZ^ le
iZZaaYYZ^ lent
ZZfaaaYZ^ level
YXZbaiWa^ li
XZYaaagZ^ library
hZaaaZXY^ lidl
YYgZZYeY^ lifeguard
hZZZaZYZ^ light
dWXYYegY^ load
YZaabYXh^ lodger
ZZZaaagZ^ logo
XYfaaYeZ^ lop
YjZbZXXa^ lost
ZgYaaaYZ^ lottery
jWZaZYcY^ lunch
dWXZaYnT^ luong
YYaaaagY^ lyft
kYYZaZYa^ macbook
gZaaaaXY^ mang
XZZaaZgZ^ market
ZYYaZXfe^ mat
XeXaaZeZ^ match
eViZYVeY^ may
VXYaaVrY^ me
gYZaaZYZ^ meal
iYZbaXYa^ men
iXZaaZYZ^ metro
nWXZacVY^ mi
cYZaaYfY^ milk
YZZabZiY^ miss
gZYbbZXa^ mo
fYYaYUjX^ mom
cYYaZfYZ^ moms
cXXeZeXY^ monthly
iYaaZZXY^ mortgage
cdaXeWaX^ move
ZYZaaaea^ mowed
ZYaaaZfZ^ mr
YYZaZXkY^ mrs
cbejTeUT^ mua
XWegYWfX^ muc
XXYaZoUa^ mung
YiYbaZYZ^ museum
fcbWUeZY^ my
ZZaaaada^ nails
hYZbbYXZ^ nam
iaZaaYXZ^ nanny
fkVdXWXX^ nap
fYZaaZZa^ nappies
XYYZagfX^ nau
YZZaaXjY^ nay
mXXZaYaY^ nem
hbZZaZXY^ net
YiYaaaYY^ netflix
ldYZYWXX^ new
caWZZaeb^ nha
lXXZYUbd^ nhan
YYXaaZkX^ nhat
YjZaaYXZ^ nhau
aZXZagcY^ nho
YYYaaZiX^ nhuan
XcYaaagX^ night
YXabaZhX^ no
gYZaaYYa^ non
hXbfXdUV^ nop
fUYaaYgZ^ nuoc
iYZbaYXZ^ o
YZZaahYZ^ offering
fYZaaXeY^ office
gZZaaaXZ^ oil
YXZaZYlY^ old
XXjaZYeX^ on
dYabaYcY^ one
XVfZYdeY^ ong
YYYaaZiZ^ online
YfZaaaYZ^ opera
YYZaaagZ^ overtime
lgZaaWUU^ paid
XZZaaYkW^ pay
YZaaaahX^ paycheck
ZaaiYZYX^ pension
XYYaaZjZ^ per
kYZaZZWY^ petrol
fZZaaZYZ^ pharmacy
YYZaaafa^ phat
dViZZYcW^ phi
oVYbbYUZ^ pho
kXYaaYYZ^ phone
bVVYYgZi^ phong
ZZdaaZbZ^ photo
UXXaaflW^ phu
gYZbaYXZ^ physio
aYZZaZfZ^ picked
abYaaYeZ^ pizza
YfZaaZZa^ pokemon
YgZaaZYZ^ poker
YXabaYhb^ pony
YZgaaZYa^ praxis
fXZfZZYZ^ premium
fZaaaZYa^ prescription
ZYYaaZhZ^ private
YaZaZYha^ pub
VYcegeYT^ put
hVYZYlVY^ qua
VgYaaWhY^ quan
YYZaaZfc^ quarterly
fZeaYYXZ^ r
gXZaaaYa^ ramen
jZYaaZWZ^ rau
dYfaaYXZ^ reading
hYYZaZXc^ received
YYaabYga^ refund
mWXZYXUh^ rent
XZZaaZbf^ rental
YYabZZYh^ rented
fYaaZZYZ^ rice
iXZZZYZc^ room
YYYhfYYY^ rrsp
XXoaaWVZ^ sach
VZZZaanV^ salary
YZZaaahX^ salery
XZZZaZjX^ sallary
XYZZZZlY^ salry
XhZbaZYZ^ san
dUWZZddd^ sang
ZYZaaZgZ^ saturday
ZaaaYZZf^ savings
hUYZYcfW^ school
XiZaaaXa^ season
XfXaaYgZ^ second
YYYaZiZa^ send
ZXeZYkWX^ sent
YYZbbYhY^ sep
YYZaaagZ^ ship
WYYYZYie^ shop
ZWYaaYja^ show
gYZaaaXa^ sieu
kXYaaYXZ^ sim
YXYbadca^ sinh
YYYnYYZZ^ sip
XiXaaZbZ^ ski
YhZaaZYZ^ skin
XYabahYZ^ slipped
YceZXYYe^ so
XiYaZYcZ^ soft
VdXaZXlY^ sold
ZXZbbZce^ someone
XXhaYYeZ^ son
dcfZZWWZ^ spent
YYZbaiWa^ sponsored
XdXZaZWi^ spotify
fcZaZZYZ^ staff
YZaaaaea^ stall
YbZaaaeZ^ steam
XZZaaaiW^ stipend
ZZZfYZYc^ stocks
kbVZYYeV^ sua
YXZaaYhZ^ sunday
YdeaaZYZ^ swimming
gYXZaYeY^ ta
VcXaZkaY^ tang
YXYaaZiZ^ taught
XXYaaajZ^ tax
iXabaZXa^ taxi
ZZZaafYZ^ temple
YZaaaZVi^ tenant
gZZaaaYZ^ tesco
gXYaaYWg^ thang
dZZZZZba^ that
fYXaaXfY^ thay
cXfZXbXd^ the
YgZbaZYa^ theatre
jZYZaYXa^ them
dZaaaZYa^ therapist
gYZaaZZa^ therapy
YZZZaZjY^ they
XXnZaZXY^ thi
gXYaaeUZ^ thit
RfVZYWji^ thu
kXZabYVa^ thuc
gmWYYXUY^ thue
oYWbaXUa^ thuoc
TZZZaYrV^ thuong
iXXaYYfY^ tiem
fYdWaWac^ tien
XZaaaZiX^ tiktok
XXaaaZmX^ tip
XYZZadjW^ tips
chWZXbbX^ to
XZYbaZjY^ today
XfZabZbY^ toi
hXaaaaYZ^ tolls
dYYaaYfY^ tom
XgYZYdbY^ took
hYaYaaYZ^ top
YgZaZZbY^ tour
scXaaZRT^ tra
jXZbaZXZ^ train
hYZaaZYZ^ tram
jXYaaYdV^ tro
dWZaaWga^ trong
hYZabZXZ^ trua
fXYaaZcZ^ truc
bXXbaXha^ trung
ZZhaaYZZ^ tuition
ZXaaaYhZ^ tuned
YfZaaacV^ twitch
ahXZYWfX^ two
eXabaYdX^ uber
eZaaaaXa^ uc
ZZeaaZYa^ udemy
WYYaZgfZ^ ung
YaaaaZXg^ upstairs
YZgaaZYZ^ used
bYYaZXiY^ va
jZZaaZXY^ van
WYZbaXnW^ vay
hoUaZUXW^ ve
YZZZaahY^ viet
gYZaaZYa^ vitamin
YWgZXgaY^ vo
XZeZaYgX^ vua
YYZaaZkW^ wages
YYZaaZgZ^ walked
YYZaZYjZ^ washed
hYaaaZXa^ washing
hXaaaaXY^ water
XXYaYehZ^ wedding
YZZaaagY^ week
dXZbaZeX^ weekly
YhZaaZXZ^ went
YeYaZbaa^ wifes
gXaabaXZ^ wifi
fYYaZYXe^ winter
ZXaaaZhZ^ won
gYYabZaY^ work
XcYZZYgZ^ xam
oXYaaYVY^ xang
oWXaaYWY^ xe
WjYaZWeZ^ xem
ZYaaZaeZ^ xmas
mXYaZYYZ^ xoa
iXZaaZXa^ xoi
ZYabbagW^ youtube
XhZbaZYZ^ zoo
abZZbbhSa
YVjaYXeYa #
WWYZXhhYa $
YaZaaZeZa @alcohol and going out
XXeaadbYa @asking
aXYZfXfYa @car fuel and parts
eWZaZXfaa @clothes and shoes
cXaaaZcaa @drinks
WYfaaYeZa @electronics
ZXZbaYfaa @family
YdZaZYdaa @feelings and greetings
WaYaZbiZa @friends and flatmates
dcXaZXdZa @games music and films
dXZaYebZa @gifts and occasions
ecYaaXbZa @groceries
dcYaZXcYa @health and units
XXYaagdaa @hobbies and garden
XbaaZYgaa @household things
WXaaaddaa @meals and snacks
XYZbaYiZa @people and firms that pay
VjZaZZaZa @rent and housing
XecaZXcYa @school and books
abdWecaTa @times and dates
kUXaZXdZa @transport
cdZaZZaZa @weather and sport results
dYZaaZbZa @work done for others
iVZaaaYaa cab
YZZbZYgaa day
YcYZYYiZa head
ZXZbaZfaa kid
YYZaZdeZa lady
bdgYXeVWa month
YYZZeXgZa new
YeZaZZbZa night
YdaaaabZa pint
YZabafYaa present
VhZaaaZaa room
YiZaaZXaa side
jXXaaYYaa taxi
eZaaZWcaa wedding
eXZagYYZa week
YXZbaZiZabou*
YXZbaZiZabout
aXYYeXceacco*
aXYYfWcdaccount
dZZaZZabaccount $
XYgaZZZcacti*
YZZaZafbactive
YdZZZYfZad
hYZaaYYZadd
iYZaaYYZadd $
ZiZbaYXaadul*
YhabaYXaadults
ZgabaYXaadults #
cdXZYWiYafte*
cdXZZWgYafter
YYZaaafaafter tax
bYZaZYfaafter the
YYZaaZhZafternoon
ceWYXeVfagai*
ceWXXdUgagain
eWXZZdXgagain $
XhZaZdXYagain .
XXYaZeiWagen*
XYZbaZiXagency
YXZaZfdYagent
fWkZZXWYaid
dcZZZYbYair
XgYaZZUiairb*
XgYaZYUiairbnb
ZYaaaaXfairbnb payout
eWYbZYgZairp*
eWYbZYgZairport
gYabaZXaairport .
YYabaZgZairport run
XgYaZYdZalbu*
YgYaZYdZalbum
iYZaaZWZaldi
gYZaaZYZaldi run
fZVXcUfdall
dYZaYYfZall @times and dates
YZabaZgZall day
WdXZYffXallo*
YZZZaeeXallowance
YZZZadfXallowance $
ccZaaYaYalre*
ccZaaYaYalready
XZZaaYiaalte*
XaZaaceYalto*
XZZaaceZaltogether
YZZaaceZaltogether .
iWXaaYfXam
cYZaaacZam $
ibXYXdaVan
bXeaaYbZan #
fXXbZXgZan $
WfXaZebYan @times and dates
gaYbaXXaan ban
hYZaaZXaan bun
gYYabaXban ca
kXZaaYVaan cho
hZaaaXWaan com
XgYaaYcZan hour
fWZaaWfaan sang
jXZbbXWaan toi
hVYaaYcZan trua
YefZZYYaan uong
gXaaaZYaan voi
feaZTbZZand
bbYaaZdZand #
cdWdXZZaand $
adYZadVcand @asking
dcZaaXZaand @baby things
gYaaaZYZand @bills phone and internet
ddZaaYXaand @clothes and shoes
XeYZaeYZand @cosmetics and hair
gYZbaYYaand @deleting
fXabaaXaand @drinks
YeZaaYbcand @giving money
hZYZZYbYand @groceries
hXYaadXYand @household things
aeYZZcbYand @meals and snacks
iXZabYYZand @medicine and doctors
jXZbaZWZand @refunds and paybacks
WceZYXbeand @tools and materials
ZZZaaZbcand @wages and income
gcVYYafWand a
jXZbaZWZand back
cZaaaaZaand electric
adYZabWdand i
ecZaaYXZand my
ZdaZZZdYand one
ZZZaaZcband paid
YZaaaZdaand she
YcZaZYeaand some
afYaZZbZand the
XfZabYaZand two
YbaXeXhUanh
cfZbaXWaanh em
UZZbaYkZanh nam
lZYbaYUaanh vua
fZZaaZXaanna
fZZaaZXaanna $
YXZbahYaanni*
YXZbahYaanniversary
edXZZYcYannu*
deXZZYcYannual
WVXeeecXanot*
WWXeeecXanother
YYYeeXdYanother $
jXZaaZXZanti*
gYZaaZZZantibiotics
beUXYciWao
XYZaaZjZao $
YZabaYgZao dai
lWXZbaWaao sale
cYbZZgWYap
YbZaZZhXapp
XhWdYYdXappl*
YZYaaZhYappr*
YZYaaZhYapprentice
gYZaaYbZapro*
fYZaaYaZapron
fVYZZfUfare
YaZaaZfYarri*
YaZaaZfYarrived
YdYbaZeZart
ZaWYYcdeas
afRVbaiaat
ZQVXgdjbat #
aYaZaZfZat @correcting
XeZaZZcaat @school and books
gYYaZYcZat @shops and brands
YXZaZZiZat a
ZYaZaZfZat no
YiUYVdgaat the
YhYaaZYZaudi*
hZZaaYXZauto
ZbYZhYYaaway
WdhXXaZbb
aYhZZYbXb #
WedaaeWYb $
fcTYbgaVba
hYZaZdVaba $
ZfaaaZXaba chi
WeabaXdZba chin
haabaYXXba chu
aYZaZdbZba con
YZZaZiXaba ngoai
ZZZbafYaba noi
caYaYhXZbaby
YZZbafYbbaby shower
YbYZZZjYbaby*
ZYZbaZfababysat
YYZaaagZbabysitting
WXZaadiXbac
cZZaaacYbac #
iZZaaYXZbach
iZZaaYXZbach hoa
hcWYYWeZback
hcXZZXcWback $
bXZaaZiXback .
YYZaaahYback*
bcZaZYaZbag
ceZaaZXZbag $
gcXZZWdYbags
hdYaaXWZbags $
VahYYWjWbai
XWhZaZeZbai $
YZeaaZcYbai @school and books
YZeaaZaabai tap
bXZabYgYbake*
dYYaaXhYbala*
XYYaaYkYbalance
ZZaaaZeZbalance $
XffaYYaYball*
ZhYaaaYZballs
WXaXXelZban
XWXaaejYban #
cTaYXfZfban $
YZZaaZiZban @giving money
VYZbaYkZban @groceries
XXfaaZfYban @times and dates
UYZaaYefban banh
eZZaaZbaban ca
iYZaaZWaban chai
YYZaaZhZban duoc
YYZabZgZban hang
XZZaaZhZban het
ZZZaZZgZban lua
mYYbbWXXban muon
XZZaaagZban rau
VYZbbZjYban tra
gZaaZdVYban tru
WVfaZhZYban ve
XYYaaZkYban xe
ZXZbaZgZband
fYZaaZYaband*
fZmXXVRebang
eYfZZZZXbang .
jWYbaaXabang the
jXTYYbacbanh
fZaaaZXZbanh $
fYaaaZYabanh beo
hYZaaZXZbanh can
iXZbaYWabanh canh
fYZaaaYabanh da
eWYaaXafbanh mi
gYaaaZXabanh tet
cYZbaYdabanh trang
dXYZaeaYbanh trung
gYabaYYabanh xeo
UUdYYgddbank
YYaaaecZbank .
ZZaaaadYbank shift
YYZbaZhZbank*
dcZXaYgUbao
WdYZbYhZbao $
XZdaaZdZbao cao
jWcYcXZXbao hiem
WYZaaZiZbao ve
edXZZXdYbap
daYZZXfYbap $
XcYaZYiYbar
aeYZZYdZbarr*
YfYaaZbYbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
XeYaZgXZbask*
lWZZaYZYbat
gYZaaZYabat $
bXZaahXZbath
YZabaafXbath*
YZabaafXbathroom
diXYXWdYbatt*
cXZaYYgabattery
XiZZaaYabattle
XiZZaaYabattle @selling and takings
XiZZaaYabattle pass
kWYaaXYabau
eabXWacabay
cdXZaXeXbay $
jUYbaZYabay di
fZabaZYZbc
XeYZYfZZbday
aYbadcdTbe
hYXaZZbZbe #
fdTZfbYWbe $
WXfbYdaZbe na
XXYbafdabe su
jYZaaZXZbean*
iYZaaZXZbeans
hdYaZYXZbeca*
hcYaaYXYbecause
dYZaZZfXbedr*
dYZaZZeYbedroom
XiZaaZXabeer
XgaaaZYabeer $
XjZaaZWabeer*
YjZaaYWabeers
bYaaaabZbefo*
cYaaaaaZbefore
YcYYYfcYbehi*
YcYYYfbYbehind
ZZaaaYfabell*
WfWeXgXXbelo*
caWZYdWhben
ZYaaaeZZben @places
aWXZZehXbenh
eYYbaXdabenh vien
fYaaaZYabeo
WXeaaYhYbep
YYaaaYgZbest
YfZbaYYabet
XkXbaYZZbett*
XkXbaYZZbetta
dcZaaZXZbetw*
dcZaaZXZbetween
iYZZaZZYbhxh
fcdXWcTcbi
cZZaadYabi $
ZhhYYWYXbia
dcdZZYWZbia $
gXYaaYcZbich
iYYabZXabich $
XlYaZZXZbida
edXZZXeWbien
eXZaaZbZbien #
afYZZYdZbien $
fYXabYbZbiet
XXYbalWabieu
feYYYXdXbig
hZZaaZXYbig @buying
iYZbaZXYbig @shops and brands
hZZaaZXYbig shop
cWYaZdfYbike
bYZaaZfZbike $
lYYaaYZXbill
kYYZaZXYbill $
eYZZZZcYbill*
eZaaaaZZbills
fZaaaaZZbills $
lXYaaYWabim
dZZaaZZabim merries
cXZaYedZbin
XhZaZcXZbing*
YgYaZcXZbingo
ZfZaaZYabingo $
jWXZZWgXbinh
dYaaaabZbinh #
fYZaZYcZbinh $
YXZaaeeYbirc*
YYZaaedYbirch
WeXZYhbYbirt*
WfYZYhZZbirthday
YdZaZeXabirthday $
YYaaagYabirthday card
ccYfYYbXbit
YYZiYZZZbitc*
ZZZiYZZZbitcoin
dZaaaaaXbiên
YYZbagXabiếu
ZdZaaZcZbiển
fcXYYcaYblac*
gXYZZdXZblack
YYYbaZiZbloc*
YYYbaZiZblock
YZZbaafZblock #
jYYaaYYZbloo*
gZYbaZYZblood
eZZaaZZablood @health and units
eZZaaZYablood pressure
ZcYZZcdYblue
ddbVibZQbo
hYZbZZXbbo #
ffhYWZXSbo $
ZYabaYfabo ao
WYaaXWoZbo gui
YZYaWegZbo me
XYabahXabo thung
XZZbaYjXboa
ZZaaaYhXboa $
WiYZZYfXboar*
XiYaZZdXboard
YgZaaaXZboard game
XjXYXXbeboat
WeZaZYgYboat $
cZdYeYYYbob
cZeYeYXYbob .
cZYaaZgWboc
UffZZVgWboi
YdWaaZeZboi #
YZfbaYbXboi cho
XXYbaXkZboi duong
YZZaeZdYboil*
YZaaeabZboiler
gYZaZYaZbom
YhZYYfZWbong
YeeaaYWZbong #
adZZZgVZbong $
XYYZZYpWbonu*
XYYZZYpWbonus
YZZZaZkXbonus $
XYiXXbYfbook
XYfaZWcebook $
hYWaaZZabook a
ZfhXWUbcbook*
eeYaZZXZbooked
ddYaZZXabooked a
WeWZZYfebooking
ZcYaaZdYbooking fee
XcjaZYXZbooks
YZfaaZYabooks $
XcfaaYYabooks .
hadXXdYWboot*
XZeaaZcZbootcamp
jbWZZdVYboots
XYZaZefXboss
YYZaaeeYboss $
hXYaZWeabot
cbWXXdYfboth
acXZZXhYbott*
cdYZaXcZbottle
UdWiXceWboug*
UcWiYbeXbought
YXZiaZZabought #
YYaabYgabought $
XfZaaXdZbowl*
XeZaaYdZbowling
YdXYXhdXbox
YXZZZfeZbox $
eWYZYfcYboxe*
eWYZYfcYboxes
gYZaZYbZboxes $
WXdaadYeboy
cZhaaXXYboys
cbeaaXXZboys $
dZZZaaYcbp
iZYaaYYZbrac*
gZZaaYYZbraces
YYZaaZfabrai*
YYZaaZfabraids
ZYZaaZiXbran*
jWYaaYcYbrea*
iWYaZYdYbread
iXYaaZZZbread $
fYaaaaYZbreast
XdYaZWiYbrid*
ZYabaYgYbride
ZYabaZeZbride $
ZZabaYeabrides
gZZaaZYZbroa*
fZZaaZZZbroadband
fZZaaaZZbroadband $
XYbaZiXabrot*
YYbaZgXabrother
XXYZZYfhbrou*
YYYZZYfgbrought
XfYaaYeYbrun*
YYZjXZdXbtc
ZZZjYaYYbtc $
eYdaaYYabu
fWXaaYgXbua
cYYaaZfYbua nay
WgYZXfbYbuck*
YWaaXgeabucket
gYZaaZYabui
WYZaadbdbuil*
YZZaadXdbuilding
nTYaaWbZbun
bWZaaZgZbun $
jXYbZYWbbun bo
hXZaaaXabun ca
iYZaaZWabun cha
hXaaaaXabun dau
fYaaaZYZbun hen
fYZaaZZabun mam
fYaaaZZabun nuoc
hZZaaYYZbun rieu
eZZaaZZabun thang
ZTiYZUgdbuoi
gYYaaaaYbuoi #
UXiaaYhWbuoi $
gWZaaXdZburg*
eXZaaYdaburger
oSVaYdZYbus
iXYaaZXabus $
hXaaaaXabus pass
iXZbZZXabus to
XXYZZhfZbusk*
YgfYYabVbut
afaaaaWabut @receiving money
afaaaaWabut got
iXZbbYXZbutc*
hYZbaYXZbutcher
dXZaaYcabutt*
eZaaaZYabutter
eYaaaZYabutter $
ggYZZYWYbuy
lWYaaZWYbuyt
fYZaaaZZbuyt so
hXZaaaYZbuýt
bVeYZWecbuổi
bcXZYZhXby
YZaaaZhZby @times and dates
XZaaaZgZby noon
cdYZZcZYby the
dbWZbbbXbà
XXeaaYgYbài
eYZaacYZbàn
XZaaaceabác
fZZaaZYabách
YVYaZcgcbán
hUWZZabdbánh
YZYbbZgZbáo
hYaaaYXZbát
cZaaaZZabèo
YYbYcaeXbé
aYZaYdcabê
XYZaadZebên
bZeaaZYabìa
gXZaaYcYbình
iYZbaZYYbò
fYZaZbXabó
YgZaaZYabóng
aXaaadcYbông
lWZaaYXZbún
XYeaaYeYbút
eYdbZYXbbơ
YcdaaZZZbơi
eZaaZYbZbơm
ceVZZdcVbạn
aYaaaXfabả
ZWgZZdVdbản
bYfaaaZZbảng
fYXaaZeYbảo
aZZaacbZbảy
gYZaaYZabầu
dcZaaXaZbắp
aWiZZYWebằng
gZZbaZYZbến
XZeaaZdZbếp
ZYZaaddYbệnh
gYZaaZYabỉm
adYZZZYcbị
fYaaaZXabịch
XbXYidXZbỏ
ZZZaWXjabố
XaaaaafYbốc
cdYaZZYabồ
YYZaaZgZbồi
WdeZZWfYbộ
gZaaZYXabột
bYZaaYeZbữa
deXZZeWYc
ZYZabfZZc $
hcXXYXgXca
eXYaaZeZca #
eWYaaYgZca $
YZZabZgYca .
aYYaaYhZca @giving money
XhYabYbZca @places
fXYabYdaca @times and dates
XZZbaYhZca cho
bZZaaXdaca chua
dWZaaZeaca dem
haXXYXbdca phe
mWZbaZVZca thu
XZaaaaeaca toi
aXYaaZfaca tuan
jVZaaZXacab
iVZaaaYacab $
YgXaZYfYcabi*
XgXaZYfYcabin
hdXYYXdWcafe
iZZZaZWZcafe $
jXaZZZXacafe .
XYabbagYcafe on
acaWWZhZcai
hVWZZWdfcai $
WZYbbZhZcai @clothes and shoes
aeYZZYcZcai @household things
XZaabZiXcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
ZcYaYdcYcake
aXYaZYjXcall
fXYaaYdYcall*
gYaaaZYZcalp*
gYaaaYYZcalpol
bfVWZfeXcam
dXZbbXcacam #
aXYXagcacam $
ZcaYXVegcame
bZZaaZgWcame $
YYYZZYeecame in
ZaZaaZfYcame through
VcdaZYafcame to
XWgZYfcYcamp
egYaZYXYcamp*
hYUWYddbcan
hVYZaXaecan #
kVXaaWdYcan $
cdZaZcXZcan you
iXZZaYbZcana*
jXZaaYYZcanal
XeYaaeaYcanc*
bVXaZfdZcand*
dWZaZacZcandles
kXZYYcbWcanh
fXYaaYcacanh @groceries
eYYbZYeZcanh cho
hYXaabXacanx*
gYXaabXacanxi
iUbZYbfVcao
hXYaaeWYcao $
gYZaaaYacao dan
iXZaaYXacao lau
XejYYUeVcap
bYbaaZcYcap $
YZZaaZgZcap binh
YgXbaYYacap treo
XdWYhViWcar
fXZZfZXZcara*
gXYZfYXZcaravan
jbeWUdWWcard
fcfYWaVYcard $
ccXZWfaZcard .
gaZaaZYZcard bill
fYaZaZYacard top
ggYaYXVZcard*
YgZbZYYacards
gYZaaZaZcare
dYYaZYfZcare*
YZZaaZfZcarer
YcZZaccZcaro*
YdZZacbYcarol
eYZaaZbZcarr*
YYZaaZhZcars
YZZaaZgZcars $
afYZZXdYcart*
ZYZaZddZcase
WWXZYXmfcash
ZZYZZYkYcash .
ZYZaZYddcash for
ZZZaaafZcash in
XdjYZYXZcasi*
fcWZaViVcat
bZYaaZeYcat #
YdYZZXhZcate*
ZZZaaZhZcatering
eeZXXgXWcau
ZddZYdWYcau $
YfZbaZYacau long
XZZZaZeecaug*
XZZZaZeecaught
XYZZaZeecaught @repairs and services
XYZZaZfecaught up
bUWZZgjWcay
XWYbbZkXcay thue
cYZaaYhXcent*
cYZaaZdYcentre
YYkZZZYZcert
kWYaZYaZcha
fZZaaZYacha $
gYZaaZXacha ca
heWYZXcYchai
fdYaaYXZchai $
gWfZYWdXchai*
gXYaZXeYchair
hYZaZYbZchair $
YXXaaYkZcham
dXZaaXgYchan
dbVYWbddchan*
ebWZYcYdchange
iXZbaZYZchange oil
eZZZZZbZchanh
eZZZZZbZchanh $
iVYaafUachao
fYaaaZXachao long
gYaaaZYachao luon
ccVYYfeVchar*
fXYZaYfYcharging
aXYaafaZcharity
WcfZXkSYchau
XYYbZjYachau $
gdVZZUhWchay
ZfXaZYeYchay #
dYXaaZeZchay $
YZaaaZfachay grab
XaaaaZfYchay xe
eXYaaYgXche
cdZaZYaZchea*
cdZaaYaZcheap
UVWfYcgechec*
WWXYZcggcheck
XXYZaceccheck $
cYZaZYdachee*
fYaaaZYacheese
ZZhaaZYZchem
ZZgaaZYZchem @school and books
gYZaaZYZchem*
gYZaaZYZchemist
fZZaaZYZchemist $
bYYZZdfWcheq*
bYZaZddWcheque
ccXZZXgYches*
XdXaaYgZchess
ZXdfZWdZchi
YZXZafcZchi $
laYYZYWachi phi
aaYgYaZZchi quy
gXaaaaWachi thu
jZYZaYXachi tieu
YZZhZaZachi vang
cgVXYUfdchia
gaZaaZcUchia #
XeYZaZbdchia $
aWZaaYiachia moi
WjZaaZZYchia ra
edZaaZWYchia tien
hWXaZXfYchic*
eYYaaXeZchich
cYYaaYfZchich ngua
hYZaaaXZchicken
gYZaaaXachicken $
afWZYZhXchie*
dfWZYbcXchieu
XYZaadcachieu $
geXaZZWZchieu nay
XceafWaYchil*
WeaaaXeZchin
bXgZZXeYchin*
YYgaZYcYchinh
ZaYaZfbZchip*
deYaZaYYchiều
aWZWZdcecho
fWXaaXbecho #
iaTYYZjVcho $
gZYaaZYacho .
XZXcaYkYcho anh
aVXbYfhXcho ba
kgXaaVWVcho ban
cVeYgXcWcho be
fYZbaYaZcho ca
XgfZaXXZcho cai
bYXaahXacho chau
bZZaaWhYcho chi
fYYaaXdZcho chu
YXXZahfWcho co
gegXdPYWcho con
YYZaZhbZcho di
XXeaadaZcho em
aYabbZeYcho hang
WXYbbZkYcho khach
egZaYXYYcho khoan
bXZbafYacho ma
ZWXaanYWcho me
XaZaaYcecho muon
dYaaeYXacho na
kZZbbYWXcho nam
WZZbaXcgcho nguoi
WZZbbYhZcho nha
ZYXaabgYcho ong
iYZaaZXYcho phien
YYZaZgZacho tang
cWeaZccWcho thang
WZZabYjYcho them
UXYbaYWpcho thue
XaZbWZhacho tien
eVddXaaXcho vao
eZYeZYYZcho vo
XcZaagWachoc*
VmXgYWYYchoi
XgXaZeaYchoi*
XgXaYfZYchoir
eXXaaeaYchon*
fXXaaeZYchong
jYZbaWXachong $
WYfZaafYchot
VeWYgdaYchri*
YYaaaaeachristening
YYaaaaeachristening $
WdXZgeXYchristmas
dVWZZgjTchu
dYZZaZfYchu $
XZZaaYhZchu hang
dYZaZcZZchu khong
bZXbaWgYchu nha
YYZbbYiZchu nhat
iaaaaYVYchu tro
fVWZYlYYchua
dYYZabbZchua $
eXXbbYfYchuc
gUfhXWbVchun*
fUggXWbVchung
WZiiYZWXchung chi
gZVZbadYchung cu
ZWZbZYiZchuo*
bYZaaYeachuoi
bYZaaZfZchuoi $
XYZbaZhachuong
XYZbaZhachuong #
gXWZZXiYchup
XcbZYgbXchur*
XWcaZgcXchurch
XXWdcafbchuy*
YXWccZfbchuyen
cVXgXWfcchuyen $
XaaaaaeZchuyen @wishing and planning
WZaaaYjYchuyen can
dWYYdafXchuyen khoan
fbcaZXXZchuyen qua
YYYZffXYchuyen sang
eXZfXcYZchuyen vao
XaaaaaeZchuyên
XYZaaZkXchuyến
baVcbZbbchuyển
gXZaadXacháo
YXeaZiWZcháu
dYZaaYbZchân
dZZaaabZchè
cYZaaYdZchích
XdaaaYdZchín
ZZcaaaaachính
dXYZZdcZchó
YZZaZiXachùa
cZZaabaZchú
XiYeZXYachơi
eYaaaZZachưa
dcWaaXeYchạy
eYZaaZZachả
fZaaaaYachải
ZYYaaZgachấm
XbdfbbWWchỉ
YZaZYYfcchị
XZcZaadZchốt
eaaaaYYachồng
WeZaaYYfchỗ
XZZbbYhYchở
jWYbaWZcchợ
dZZaaZZachục
dYXaaYgZchụp
eYYaacdWchủ
bZaaabbZchứ
YZaaaZeZchức
YZeeZZYYchứng
YZZaaZgZchữ
YiZaZZYacide*
XjYaaYXacine*
XjYaaYXZcinema
YhZaaaXacinema $
cgXZZXcYcity
cWXahVgXck
ZYaaaYiYck $
bbhZXUfWclas*
bciYXVdWclass
XXgaZYdZclass #
cdfZXXaYclass $
cUXZYWldclea*
cYZaZZgYclean
YZaaaafYclean #
XYZbaahZcleaned
dYZabZcXcleaning
WYYZZXiecleared
ZZZaaZafcleared $
bXZaZdfWclie*
XYZaZehXclient
ZaaaaZeXclient paid
dZaaaaaYclients
WcXZYcjXclos*
YdYaZYfZclose
YdYaZYfZclose $
YYZaaYiYclosed
VgXZfWdYclub
XaZafYbZclub $
efXaZYYYcn
UUZfVddhco
cYYZaZfZco #
XebWXacdco $
ZZZaadbZco @health and units
YXdfaYaZco @insurance taxes and fees
ZZfaaZcYco ban
eZZaaXeYco bay
XZZZbYkXco dau
WYWaagfYco giao
XXabbZiZco huong
fYYZZYfYco op
aZZiZZYYco phieu
XYZZbYUqco tuc
YfXaYYdZcoac*
ZgZbZZXacoach
ZYZaaZgacoached
fXgaaXXZcoat
XfZZaYfWcoc
YfYZZXgYcock*
haYZYbaXcoff*
iaZaZcVYcoffee
jWaaaZYZcoffee $
beVZZecWcoi
YYZhYZdYcoin
ZdZaZZdZcoin*
ZcZaZZeZcoins
gZZaaZXZcole*
gZZaaZXZcoles
fZaaaZXZcoles $
UYcXgibVcoll*
YdYZZXhYcollected
YdaaaXdZcollected $
XXZbZlYYcollection
ZZaaZeYZcollection for
YYdahXZZcollege
ZYZaaZhacolo*
oXVZYZZZcom
hXXZZYadcom $
eYaaaaYacom bui
hXZaaYXacom chay
iXaaaZWacom ga
hXZaaZXZcom hen
fYaaaYYacom hop
gYZaaYYacom suon
gYZaaZYacom tam
kZZaZYVZcom thuong
aYZaaYgYcom trua
haaaaWXacom tu
aZaaaZeYcom van
YZZaZahYcome
ZVfXYWjccomm*
XYYaaZlYcommission
XYYaaakYcommission $
edgYYWYXcomp*
fYZbaYcYcompany
bdfWcXaWcon
bYYaaZfZcon #
egdXdPYacon $
bXcZdWdZcon .
cYcaZcXacon be
gZZbaYWacon ca
cfbbZXXZcon di
fXcbZXZacon gai
YaZbaYfYcon lai
XZgbbZXacon trai
XkZbaZWZconc*
XkZbaZWZconcert
YfaaaZYZconcert $
ZgaaaZWaconcert ticket
eYYaaZXdcond*
dYYaaZYecondo
XcTXXchecong
aXYaaZcfcong #
dWYZaWmXcong $
XZabaZgZcong @times and dates
YZZbZiXZcong duc
ZZabaYeZcong may
bXYbbYgZcong tac
dfYZaXYZcong truong
bYZaaYdccong ty
hXYZZXeYcons*
aYZaZZfZconservatory
YcehdXWTcont*
dYXaaZdZcontract
VdVjfaVXcontribution
YYYlYYYacontribution $
ZYaaaadZcook*
jYZaZYYZcopa*
jYYaaYYZcopay
hYZaaYZacopay $
cdZaZYdYcorn*
ccZaZYbYcorner
hYZaaZXZcos
iXZaaZaYcost*
jYaaaaWYcostco
gZaaaZYZcostco $
eXZaaYdZcoug*
eZaaaZXacough
fZaaaZXacough syrup
eeWYYXgXcoun*
hWXZZYeYcouncil
jYYZaZXZcouncil @insurance taxes and fees
jYYZaZXZcouncil tax
fWXXXYegcoup*
XYZZZZgecouple
gYYYYZYgcoupon
UgoYXVbWcour*
WWpZZXbXcourse
YYdaaZdZcourse #
WXlZZYbYcourse $
XgXaaZbZcourt
XXXaYggZcous*
YXYaZdgZcousin
YYYbZfaacousins
gdWZYVgXcove*
dXYaaYfZcover
bfYaZWdYcovered
XZYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
gYYZZZeYcras*
fYYZZZeYcrash
edYZZYaZcrat*
edYZZYaZcrate
cfXZZXdXcrea*
fdYaaYWZcream
ceZaaYXacream $
cWhYYXabcred*
hZZaaZXZcredit
faZaaZXZcredit card
XZYaaZfccredited
YZZaaafYcredited $
YZiaaZXZcredits
YhZaaZYZcrew
cZWYYibYcros*
YYYaZjYZcross
gYZbaZZYcrow*
YfYaYacYcrui*
YfZaZacYcruise
eXYaZeaYct
bYXaaXlWcty
eYYaaYfYcty $
YZZaaagXcty tra
aZeVVaedcu
YYgabYbZcu #
eWgXYbcWcu $
YZWbbYhZcu @giving money
eZZbZYbacu ti
ZZhWbYaacua
ceYaaZYZcua $
cadZcXYZcua @family
XbeaZYbZcua chi
XUdYYhcccung
YZeaaYdZcung $
YYYaajYZcung duong
YaYaaXkXcuoc
bXZabZeZcuoc $
bcTXckbTcuoi
hVWYefZWcuoi $
ZYZaaiXacuoi ban
ZZZbZhWacuoi con
bhZaZXZYcuoi tuan
eVhZZXaZcuon
dVhZaXbZcuon $
YdYaZYhXcup
XXZaaYjacupc*
XZabaYgZcurt*
XZabaYgZcurtains
XXabaYiYcust*
ZYaaaZfYcustomer
ZXYaZWmYcut
XZaaaaeZcut .
YYZaaahYcuts
XiWYZeaXcuu
aXZaaafZcuốc
cdZaaYZZcuối
bXeaaZbZcuốn
eZYZZdZYcà
hfXaaXWZcá
cbaYXZeacái
acZaaZbYcát
bWXYZdddcân
ZcbaaZZacâu
aXZaadcZcây
bbdZYXbacòn
cYbZZYaecó
VXdZaegWcô
VbXZYcfccông
XYYaahbZcúng
gYZaaYaYcăn
WbeYYZbecũ
dYcZaZbYcơ
hWYaabaZcơm
faXZaabZcư
cbWYcgaWcưới
bYZaaadYcạo
cXcaaYeYcả
cdaaaZXacải
eZZZaZaacảm
YXeZZYgYcấp
ZZaaaZdZcần
ecXZZeXYcầu
YeZaaZdZcắm
eXZZaYeYcắt
bcdZaYXacặp
eaaaaZYZcố
YaWgZXXicổ
ceZZaYYZcổng
ZZZbaZeacộng
dafYbZXYcủa
XZdaaZeZcứng
YdZaadaYcứu
bcXaZYbccửa
chYZZXZZd
YgZaaaYZd $
djWYZWdXda
dgZaaYWZda $
dYaaaZbZda @giving money
beYZZYaZda @groceries
YfabaaYZda banh
gXZaaaYada cua
hZZaaZXada day
ZfaaaaXZda lat
jUYbaZYada nang
YYZaaagZda ve
YYeZaZcZdac
XYZaZefYdad
XYZaZeeZdad $
ZWXaYhdZdads
ccYWiabUdai
fZaaaZZYdai #
ZZaZiYZZdai han
YZXZhdYZdai hoc
YZfaaZaZdai ly
eXXZYfeXdai te
XUVZcihYdam
cYZaacZadam $
WWYaYigZdam cuoi
YYZadbbadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZbaabZdan @people and firms that pay
YXXbabhYdan @travel
eWZbbabZdan khach
YXYbabhYdan tour
VkhZZWWXdang
afWXjWaXdanh
hXZaaZXadanh rang
ZfgXVUbedao
YYZaaZhZdao $
aaZYXbZgdao han
acXZdfXXdap
eeYaaYXZdart*
bRcTgdbcdat
XZYaaYeedat #
gWVWhfXYdat $
biYaZXaXdate
fcbdWRdZdau
YYZabafYdau #
hXWYaXhYdau $
cYZaaZdadau .
dYaaaaYadau gio
jWZaaZXadau goi
eZYaaaXadau lung
cZaaaaZadau nanh
hXYaaZXadau phu
ZYZiYZZZdau tu
bdiZYYXXdaug*
eWfaZaYYdaughter
XghaZXXYdaughters
YaWWdcgZday
cYZaaZeZday #
bVcYWeadday $
dXYaeYcYday .
gZaaaZWaday binh
YZYbaZhaday kem
YdabaZZaday off
YZZaaZhZday rate
XZeaaZcZday them
gYdYXWbbdays
adYaZacYdays $
hVeaZYaXdays .
TVWafYpXdc
VWYbaWqYdc $
ZaZhYaZZdca
UWfZiZXdde
YaZYkYYZde danh
fYZZaZcYdeal
YXZaZYjZdeal*
YZZaaZgZdealer
gXXZZYfYdece*
ZXZaaZjXdeli*
XZaaaZhYdeliveroo
cZZaaZdZdelivery
fgVZZVhUdem
WWYabakZdem #
biWZYXeWdem $
ccZaZZbYdem .
YYZaaagYdem duoc
cgXaZXbZden
fYZaZYcaden $
dWYZZWdedent*
eWYZaWcedentist
dYaaaXdYdentist $
YXYZZffZdep
TdcXdXhXdepo*
UecYdTiYdeposit
UdeZdXfVdeposit $
ZcZbZYdYdeposit .
YZZbaYgZdeposit for
YZabaZgXdeposit from
cXZaaZeZdesk
ZZYaaafZdete*
YZYaaafZdetention
efbWVcZXdi
cWZaaZeZdi #
dYZaZfWadi $
acdYXdVddi .
YZZbaeaadi @giving money
dXYbbXeZdi @medicine and doctors
gcYaaWaYdi @places
XYZbbZhYdi @repairs and services
pVYbbWVadi cho
XgaaaZZadi choi
iVZbaZYadi da
eWibZWWZdi hoc
dXYaaWfZdi kham
gYZaaYbZdi lam
dWYZZecYdia
cXZaaeXadia com
jXZaaYYZdiap*
hYZaaYZadiapers
XcVZZdjWdich
YYYabZgadich #
efZaaZWYdich vu
ZZXaZWnYdid
XZaaaafadid #
VXZaaZkZdid $
YXZabYhadid a
YXZbaZhadid the
fXXZZXhYdiem
kWWaaWaddien
lXZbbZVXdien $
dZYbbXeXdien cho
iZZbaaWXdien nuoc
kZYbbbVWdien thang
eYZaaYdZdien thoai
kWYaYYcXdies*
kXYaZYbXdiesel
kYZaZZVYdiesel $
eZaaaZYadiesel to
eXZaZdcXdieu
dYaaaYdYdieu hoa
fWXZZjXXdinh
cZYaafXZdinh $
chXYYbbXdinn*
ahXYYbcXdinner
ViYZZcbYdinner $
jWabaZWadinner at
aYYaZZiYdire*
aYYaZZiYdirect
YYZbZagZdirect @rent and housing
YYZbZagZdirect deposit
XiYZZYdYdisc*
YXYXYYgjdist*
YYZYZZYkdistribution
ZYYYZZYkdistribution $
ZYZaaZhYdistrict
YZZaaZhZdistrict direct
WeZVXZWndivi*
YZaXZaXkdividend
YZaYZaXjdividend $
YZbXYaYkdividends
YZbXYaYjdividends $
geZbWbbTdo
faYZaYbZdo #
feWZYbaYdo $
dUYaacfYdo .
YcacaaaZdo @giving money
bedZaXWado an
hYZaaYXado dung
aXZZZcfXdo la
lYZaaYWZdo xang
YYZbaYgYdoan
WZYeZZgYdoan*
WZZeZZgYdoanh
XaaaaZfZdoanh so
YZZaaafZdoanh thu
dYYbaXgXdoc
bZaaaYbadoc duong
gYabbYXZdoct*
gYabbYXZdoctor
eXYaaYgZdog
bWYaZddZdogs
beXWaeeTdoi
WbYZYdhYdoi $
jXZaaYWadoi binh
dfaaaYWadoi qua
eXaaaYbZdoll*
hVXZZXjWdon
fYYZZYeZdon $
WXZbaaiXdon nha
VfWYXggYdona*
YeXZZWjYdonate
YYaaZfYbdonated
ZZaaaeYadonated $
XdYZZjWZdonation
YYZaaiYadonation $
YVdfWeeVdone
YYYaYffZdone $
bYebZXaadone .
fXiXWXYedong
fWXbaZgWdong #
ZUhZZWahdong $
beXaZYYedong .
eYXbadXadong bao
eaZaaaYZdong dien
XZlbaYXYdong hoc
fcYaaYXZdong nghiep
WYibbYbYdong phuc
XYbaZeXedong quy
lZXbaaWVdong thue
hXhaZUTfdong tien
eeXfXXXXdont
ZgZZaZYZdont @asking
gXZaaZZadont @deleting
fXZaaZZadont forget
WeYaZdeXdoor
XdZaZdaYdoor $
YYZaaYjYdoor*
YZZZaYiZdoors
ZWeZZXecdot
ZXeZZXebdot #
edXaZYbYdoub*
feXaaZYYdouble
ccXYXdeXdown
ddZaZYXZdown $
XXYaaYbkdown*
beXaYWfYdrea*
cYXbZXgZdream
dbXZYbeYdres*
XcYZYbfZdress
WgYZZXcddrin*
aYabaYfZdrink
XgZaZZWedrinks
XhZaaZXZdrinks $
UdfYXWfddriv*
XfYZZYgYdrive
XXYaZYhedriveway
ZZfaaaXadriving
YXZaaZjZdrop
cdYZYbbXdrop*
eYZaaYeYdrops
eXhZZZXYdry
TkWYYWehdu
ZXaaaZbedu #
WfXZaYbedu $
YaaZZafZdu an
XdZaaadZdu lich
dbZXWaeadua
fYZaZZbZdua #
YfaXXXfcdua $
XcXbagXadua nho
eZaaaZYZdua to
lYbaZXWYdua vo
aWiYXhYWduc
ZZabafXaduc $
YZhZYdYZduc .
ZZZaaYfZdude
dacXXVdddung
hZXaaZYadung @correcting
iYZaaYWadung mua
gYXaaZbZdung quen
TUbaZUngduoc
WYZbbZjYduoc #
RVbaZWlhduoc $
XYZaaahYduoc chia
ZZZaaWiZduoc li
XaYbbahYduoc tra
dYVbaYagduoi
ddVZYgbWduon*
ddUYYgcWduong
gXabaXZaduong #
YXXaaeeZduong $
XXYaafeZduty
ZZaaeYcZdài
ZaZZgZZZdành
eZaaaZYadày
bdXaaYbadán
YcYaaYgXdâu
YhZaaZXadù
dZaaaaYadùng
aYaaadZadĩa
dZaaaaZZdương
cZXbaZZedưới
ZZZaafYadường
XeYZaYfZdưỡng
eZaaaZYadạ
YYXbbZiYdạy
haZZaZXZdầu
bbXaaZeZdẫn
aZYaaZeZdặm
acXZZceXdịch
YZaaaaeYdọn
ZafaaYYadục
ZfYaZWfYe
YeSbbehTeach
YeaaaYaaeach $
ZZVeXZmWeach .
XhZaaYaZeach for
bdeZYXYbearl*
bdeZYXYaearly
WYYaaZeeearn*
XYYbbZceearned
YZZaaafZearned $
eZZaaZZaech
eZZaaZZaech $
YYjaaZXZed
YbnYYXXYeduc*
XbnZYXXYeducation
YYkaZYYaeducation .
hWXZZYfZeggs
iXXZZZcZeggs $
jYZZZeWXelec*
iYZaaZYZelectric
gZaaaZYYelectric $
hYZZZeXYelectricity
gZZaaZZZelectricity $
eaaaZZZZelectricity token
ZZaaaaeZelm
cacYWedUem
eXYaacaZem $
YYgaZXZeendg*
YXgaaXZeendgame
YXZaZddaenga*
ZXZaZdeaengagement
cYgaaYXZengl*
cYhaaYXZenglish
cYgaaYWZenglish @school and books
cYdaaZYZenglish class
XmXbaYWZentr*
XmYbaYWZentry
YjZbaZWZentry $
YZWaZkZaenve*
YYWaZkZZenvelope
YZXaZgcZenvelope $
ZaYaZhXaenvelope for
YYYjWYYfetf
WYZZYZmYetsy
XZZZYZkZetsy .
XYZbaagZetsy deposit
iaYZZYYYeven
hYZaZZZZeven .
WfeZYXfXeven*
XfeZZYbYevening
YXfaaZcZevening class
YaZaZZfZevenings
cXYZfbYZever*
XZYZfcaZevery
XXjZYXfYexam
YZjaZYYZexam $
ZYgaaZYZexam fee
YYgaaYaZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
hYZaaZYZexpense
hYZaaZYZexpense .
aVWaZWkeextr*
aVWaYWkfextra
dXZbaXfYextra $
ZYZaaZgZextra .
YYZaaZjYextra @times and dates
YYaaaafZextra @work done for others
YZaaaadZextra shift
iYYaaYYaeye
gZYaaZYaeye @school and books
hZYaZZYaeye test
bdfZaYXYf
bceZaYYYf #
WgeZZWcYfair
XdeaaYYZfair $
beWZXbfXfami*
ceWZXbdXfamily
eWYaYdbZfamily $
hXYdYXWefarm
WZYbahaZfath*
YZYaaedZfather
YaZaaZYgfd
XcgVVZfbfee
VchWWbbcfee $
YYYabYeefee from
ZbgYYdbVfees
cXcZZaeXfees $
XXfaafXZfees for
fXZZZYeYfell*
aeaaZaXaferr*
aeaaZaXZferry
aeabZaXZferry $
ceZZaZYZfest*
ceZZaZYZfestival
YcdaZYYdfiel*
YcdaZYXdfield
kWXYZeWYfill*
iXYYaeWYfilled
hYZZbZYZfilled the
fZaZbaYafilled up
XiZbaYZYfilm
YfZaaZaZfilm $
afafWVfVfina*
XhYZaYeYfinal
eXZZaYgXfinally
ZZcgYZYZfinancial
ZZdfYZYZfinancial freedom
XZfaaYdYfini*
YaZaaZgZfinished
YchXWZbafirs*
YciXWZcZfirst
YZdaaaaZfirst @giving money
YcbaaZcZfirst @times and dates
XZdaaZdYfirst @wages and income
YXkaaZYZfirst aid
jYZaaZXZfish
egXaaYYYfish*
fZZaaZaYfitt*
ZiYZYaaYfive
ZXYaaZeefixe*
ZWYaaZeefixed
ZYZaaYhaflas*
YYZaaYiaflash
caXZXWakflat
ZZZaaZXhflat #
hXZaYYfWflat $
XiZaZZZZflig*
XeZaaZcZflight
YhZaaZXZflights
ZYZaZfcZfloo*
fYZaaaYaflou*
eYabaaYaflour
YYYbYkXaflow*
YYYbZkXaflowers
YZabagXaflowers for
dTeZXgbXfood
XYZbaiXafood bank
iYabaXXafood for
heWZYWcYfoot*
edYZZXbZfootball
abZVbfbZfor
afdXWTddfor #
aYaaaXfafor @clothes and shoes
acXaYiVZfor @family
XbYaZeadfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
eXYaYcbafor @gifts and occasions
aYaaaZeZfor @meals and snacks
XYZaaefYfor @people and firms that pay
cdcaaXXZfor @places
VVdZfeVffor @school and books
fbZdUVZdfor @times and dates
cfYaaYYZfor @work done for others
aWVXhYjXfor a
XfXaZYeZfor an
bdYbaXbZfor both
YZabaeYafor dad
fZZaaZYafor gen
YXZbaedZfor her
XaYaZfadfor his
YYabaafYfor last
YZYaaZdcfor march
ZieZXUeVfor me
XYYaaYjZfor mrs
ZXabbfYafor mum
VabXcgXbfor my
gYZaZYZdfor october
cfXaZaVcfor once
YYaabYgafor shoes
bcYVccbZfor the
bXYfZXWffor this
gXYaZXeYfor three
aeYaZYeXfor two
gWYaaYeYforg*
fXZaaZZaforget
gXZaaZZaforget taxi
fWgYaXXaform*
jXYaaYYaformula
gYZaaYZaformula $
ddYZZYcXfort*
YZabaZfYfortnight
faXZYYfYfour
ccWgYXVefpt
aXYfaZYdfpt $
iYZYXccXfree
hZZZZZZZfree .
ecaaaXXZfree but
XXbgYYgYfree*
ZZdgYZYZfreedom
ZZcgYZYZfreedom .
YZYZaZhZfreelance
XZZaaagZfri
YZZaaafZfri $
bWYaZYlXfrid*
bWYaaYkXfriday
XcYZZbfZfrie*
XcYZZcdZfriends
XXRcUZilfrom
YYZaaYcefrom #
YeZaaXeYfrom @family
XYYZaYdgfrom @places
YYaaaYhYfrom mom
aWYYYdeefrom my
ZYaZZahZfrom side
cVXYYVihfrom the
cXYZZYhYfron*
XXaaaYjZfront
lXZaZZXYfuel
iYZaZaYYfuel $
fZZaaZYafuel for
cdXYXWkXfull
YXZaaYgafull set
YhcZZYXZfun
TTUkmfTafund
VWWglfWWfund $
WWXjdgWXfund .
fWYZYbeYfune*
eWXZYcfZfuneral
lcXZaXWYg
hbYaaYXZg $
gdWZZVeXga
aXZaaZdaga #
cXZaaYgZga $
hYZaaZXaga ran
hXYbaZZaga ta
fZaaaZXaga xoi
jWWZZYfYgac
cedaXbVYgai
cYaaaZcZgall*
dZaaaaYagallon
WmXZZYbYgame
XjYZZZbYgame $
XcZaaadagame*
YcZaaZdagames
YcZaaadagames $
mWWaaWcZgao
hXYbaZXbgao #
fZZZbZYagao st
gYYbbYbYgap
VcZaYXZkgara*
VbZaYYajgarage
WYabaZZggarage $
XcYaaXcegard*
YcYaaXcegarden
lWYaabXWgas
dZaaaaXagas #
iYZaaZXZgas $
caaaaaZZgas and
daaaaaZZgas bill
eZaaaZYZgas for
XYZbaYiagate
XWXabegYgau
aWUYVgehgave
ccYZYdcWgave $
XWYaYWgjgave me
XYZbZiXagave mom
XXZaaiZZgave the
iYYabZXagb
fZYaaaYagb #
hYYaaZXagb $
hYZaaZaZgel
fZZaaZYagen
YYeaZYfYgerm*
YYeaZYfYgerman
gcZaZXZYget
fXabaYaZget #
cfVYYfbWghe
bcXXeeZWghi
aZZaadXaghé
YeZaaYbZghế
acVeWhcUgia
YXXhZeZYgia #
ddWWYgZYgia $
WaXbaYkZgia su
WfjXYWdXgiai
cddZZXdWgiam
WhYaaZdWgian*
WhYaaZeWgiang
VVjYYfeXgiao
YZkaZXYagiao duc
YYiZaYYagiao trinh
cWZaaYgYgiat
cXaaaZeZgiat #
keYZZWYXgiay
lWXbbZXZgiay #
kXXabZWZgiay $
WdYZYkZYgift
XXZaaiXagift $
YgYaaWdagift card
ZYZbaiXZgift for
biXYYYdXgig
fdZZZYYZgig $
ZYaZZahZgig .
ZbVYbffWgio
YXZaaahZgio #
YdZaZXeZgio $
VYYbbYnXgioi
XZabbZhYgioi thieu
YXYaZbhagirl
XeYaZXgZgirl*
XeYaZYgZgirls
YfYaaYeZgirls $
aWXYYcfegiu
bYYaYYbggiu xe
WebZZXfYgium
haYeYbWXgiup
iZaZaYXZgiup viec
ZWYZYkdXgive
YYZaZkYZgive .
YaaaaYeZgive me
hcXZaXaYgiày
ZcbeaYYZgiá
XYhZZXdYgiáo
dZaaaaZagió
ZZbaaYeZgiùm
faZZabXYgiúp
YcgYZYbYgiải
bcbZaZaYgiảm
cXZaaZdZgiặt
ZZYaaZeZgiỏi
YZZabdaagiỗ
WZabaahYgiới
ZYXbaYhZgiờ
dYYZZcbagiữ
gcYZZYZZglas*
hYYaaYaZglasses
fZZaaZYaglasses $
idXZZXXZglov*
idXZZXWZgloves
iXZaaZYagloves $
gdXXgWYWgo
eYZaaZZago $
ceYYfYXYgo .
cdeYYZbWgoes
cYcaZZdYgoes in
XeeZZaYYgoes under
heWYYbbVgoi
gWVaaZhXgoi #
lXZbbXWagoi $
bXYbagYZgoi ve
XhXaZXdagolf
XhYYYYfYgone
YcZZZZfZgone $
cWgZZXeXgood
ZbYceiNagop
bgXYedUXgop $
YYZgYYYegop von
ecXXWdcZgot
beZaaZZZgot #
UVXaZdkcgot $
eXZaafWZgot a
iYaaaZWZgot lunch
dbYaaYbYgot me
cYZaaYfXgot my
aeaaaaWagot one
XZaabZjVgot paid
dVYZaYkYgrab
YXcaYgbYgrad*
YYeaaYdYgrade
ZZYaYhYagraduation
TdVYWkddgran*
YYabahXZgrandson
YYZbagYagrandsons
XfYZagXYgrea*
XeYaagXXgreat
fXZaZZcYgree*
fZaaaZYYgreens
iWXaZhWYgroc*
hWXaZhWYgroceries
hZZbaXXZgroceries $
hYYaaZYagroceries .
XXeaZYgZgroo*
bcWZYWhcgrou*
cdYZZXZdground
YYYaZZkZgroup
WaeZZXXjgues*
YYYaaZYiguest
XcZaaYaeguests
YRSchjabgui
eWVgUalWgui $
XZYZYqWXgui me
XZZaZYjYgui tien
ZbaWlZZVgui tiet
kaZbZYXXgui xe
WYgZYdcXguid*
WZgZYdcXguide
XbgZZYdXguide $
XahaZYcXguit*
XbgaZYcXguitar
gYYaaZYagung
eZaaaZYagung $
WWYZZefdguy
YZbbaXgYguy @giving money
YYZbaZgYguys
fZXaZYfYgym
idYaZYUagà
bddaYaXYgái
fdWZaXcYgói
YcZbdeTZgóp
eYaaaZYZgõ
gXXaaXdagạo
YZZbaZfZgấp
YYYaadeZgấu
dZaaaaYagọi
beZaaZYagội
YVWcedbagửi
ebcYYVcah
gXZaaZaZh #
YfWZZYbdh $
XZZbbafYh @receiving money
iWZaaaYZh @times and dates
XZZbbafYh duoc
jXZaaaXYh sang
hfVYYcbVha
fZZaaZYaha sot
gTYZZfdXhad
YXZbbYiZhad $
fZZaaZXahad lunch
ZXabaYfahaha
ZbaXWZfdhai
gcZbaWXahai @family
XYZabZddhai @health and units
eYaaaaYahai @household things
hXZbaZXahai to
fXYZZYgZhair*
gXZaaYbZhaircut
YYZaaafahaircuts
ibaXWXeYhalf
YbYaZbdZhalf @sports
dWXaZYedhalf @times and dates
YXYbaZiahalf day
YbYaZcdZhalf marathon
gXZaaXeWhalf of
cZaaZaXdhalf year
deYZaXdXhall
deYZaXcYhall $
fYZaZZdYhall*
hdYZZXZXham
ZUVegVeehan
XaYfbacWhan #
YaZYZZbghan $
ZYZZjYZZhan .
aaaZXbZehan lai
ZeaXdZdWhand
YfcaaYYZhand $
bWdZXcfXhand .
XYZbZYkYhand*
dZUeaSeehang
jVXXZXbfhang $
faaaaaWYhang @shops and brands
jZaaaZVXhang shopee
VZZZaZeghang tra
bXZbaXgZhang xom
aahZYWdXhanh
iYYaaZWahanh $
YZfaZZZahanh nghe
cYZaZgXZhann*
bXYZZgdZharo*
bXYZZgdZharolds
bYabaYeZhas
cbXZZVlYhat
XYZaZXjahat dam
adXaadZYhave
ZbVXWegbhe
XeZaaeWZhe @asking
YYaaaWeehe @giving money
YZabaXcehe gave
XdYYYYjZhead
YXYZZZkahead .
YYYaaZiZhead*
YZYaaagaheads
gYcZZZYZheal*
hYYaaZZZhealth
gZYaaaZZhealth @insurance taxes and fees
hYYaaZZZhealth insurance
hXZaaZYZhear*
ZXZaZdZeheat*
aYZaZeXeheating
eZaaaaZZheating oil
ZYaZZZhYhedg*
aYaZZZgYhedge
XYYaZcgZhelp*
YYYaZcfZhelped
bXZaaYiXhem
dYaaaZcZhem #
efXZYXWehen
hXaaaZYZhen $
cWYZYXhdhend*
YaaaaZgYhendersons
ZWVYkecXheo
bYZbaYeaheo #
ZZZZhZYaheo $
YZYZhfXYheo dat
cTWYXihaher
bXXZZfdYher $
YZaaaYdcher @rent and housing
bYYaZYcehere
WdYYeXhXhet
ZZZaaZfZhet #
bYdZZfWZhi
jWcYcXZXhiem
dZYadZYahiem $
iZXaaZXZhiem y
VbfYaYgYhinh
ahYaaaXZhire
YfZaaaYahire $
YZVYYfbghis
eYZaaXYfhis $
XfYZZYhYhit
ZZZaaafYhit $
iZYZaZYZhiểm
aYZaaZeahnay
XgVYYhgUho
eVcaZXfYho #
bYYaZecZho $
YaaaaYeaho @family
YZZabZfZho @giving money
eWYbZeXaho cho
ZaZaaeYaho quy
VXZZadiZho tro
abfXWcfThoa
bWdaafXZhoa #
dXeaZaZZhoa $
VWYbbXpYhoa hong
iZZaaYXZhoa xanh
XYYaaZkZhoan
XYZZaZjZhoan tien
ZWYZZgeZhoan*
ZXYZZffZhoang
TSqYgcYUhoc
YZaZdfYZhoc $
ZZfZeZXYhoc @school and books
ZZibaYXZhoc @times and dates
XYdajWXZhoc cho
ZafaZZYahoc dan
YYiaZZYahoc hanh
VZlaZXaZhoc phi
XZXaZgeYhoc sinh
ZZgaaZZZhoc thac
WambaYUZhoc them
ZZhbaYXahoc tieng
YYjbZYXahoc ve
XZWbbaiZhoc vien
YYgbZYZbhoc vo
ZgfYWcaUhoi
XXkaaXaZhoi thao
eZaaaaXahoi truoc
XWXafYedholi*
XXYZfYceholiday
ZZabZagXholiday pay
adaZYYgVhom
cWYbaYiXhom nay
aeXaZabZhom qua
cUXaZjeWhome
ZXYaahbYhome $
XZaaagYZhome to
WfYaZfZXhome*
ZYabafYahomeless
YYabagXahomeless guy
WcYZgXfYhone*
WVWaaemXhong
ZYYabfaZhong $
YYZabYhZhong ban
hWVZZedXhop
hYZaaYXZhop #
fYZaaXbahop $
XYaaaddYhop @meals and snacks
aZaaaZdZhop com
eYYaaeVahop sua
afYZZeWZhors*
ZYYZZfdZhosp*
YYYZZcfZhospital
YZabaYfZhost
YZabaZfZhost @family
dgYaYYYYhost*
efYaYYYYhostel
fdYaaXXZhot
fZZaaZYahot vit
gaXaYYfWhote*
gbXaYYfWhotel
YeZaZZbZhotel $
kWYbaaWZhotel on
WffZYWdXhour
XdfaYXbZhour $
ZeZaaaZZhour .
VaXaaYmYhour*
WZYaaYmYhours
XWYaaZjZhours $
ZZYaaaeZhours .
ZXaaaaeahours at
dYVXhVechous*
cbWXhVdahouse
cYYaZZfYhouse $
fYaacXbYhouse .
XYaafZWfhouse in
XYaaZaiYhouses
bcZaaYcYhoà
YZZaaZgahoàn
ZYZaZecZhoàng
gYdaaYWZhoá
XXXlZYWghpg
YZYiaZYZhpg gia
dXeaZYdXhr
VceZYYiWhrs
WceZZYfXhrs $
lbXaaXVZhu
jXZaaZXahu tieu
fYZaaZYahu tiu
YhXabXcZhue
XdZaaYeZhull
dYZaaZdZhund*
YYYZZdiYhung
YlXYYacWhuon*
YkXYYacWhuong
cWYaaddYhuong $
XmaZZYWZhuong thu
YYZaZfbZhusb*
dXYaaYfZhut
cYYffYXXhuu
gXYaaabYhuye*
cXYabZeZhuyen
dZaaabYahuyen $
gZZaaZWahuyet
bXXaaecYhuyn*
bXXaaecYhuynh
aYZaaacZhuyện
YfYabYbahuế
YYXbbaiYhv
efXaZcWYhà
ZYZbaZgYhàn
bYXdaWddhàng
bYeZZYcahành
YZZaaaeZhái
ZXZaaXiahát
XbdZaZdZhình
ZdaaZZeXhôm
ebZaaZXZhũ
beZaaZYZhương
YhaaZYZZhưởng
cYZaaZdZhạ
cYYddYXbhạn
aZaaaacZhải
fZZaZYbZhầm
aZaaaZeYhẻm
dZaaaaZahến
YcZZdYcYhết
XdYaacdZhọ
WVjYecaWhọc
WdZaaYdZhồ
eYaaaZYahồi
WYYaaciZhồng
aXZaafcXhộ
VgdZYbbXhội
fYYaacYZhộp
fYaaaZYahủ
beXaUfXdi
WYZZaeeZi bought
fYZabcWZi gave
YcZaadaYi got
beYaabYZi have
ZYaaZgYai put
YZZbbfYai send
VhYaZYdZice
YZhaaZYaielt*
YZhaaZYaielts
VXbadbcbin
edWYdVYcin #
UdSVbbigin $
VgXYWZegin .
ZaZZaZgYin @games music and films
YcZaZZeZin @hobbies and garden
XgcaZbWYin @places
YYabaZdbin @rent and housing
aZZgXZZcin @savings and investments
eYZaadaXin @times and dates
YYaZaZecin @wages and income
WdYZXcgYin a
ZcZaZZeZin coins
eXZaaYdZin full
ZZZaaZgZin hand
ZYZaZddZin it
ZXaaaZhZin lottery
dWXefVeXin my
aVSafeccin the
bdXZafWainch
bdXZZfWainch $
fYYZZYadinco*
gYYZZYbcincome
Waaaaacdincome $
iZZabaWWincome tax
YZZiXYYeinde*
YZZiXYYeindex
YZZhXYYeindex fund
YXZZZffZinsi*
bghZYWZUinst*
bdhZZYWWinstalment
bYiaaZXYinstalment $
nWcYZXZWinsu*
hYYaaYYainsulin
mXdYZYVYinsurance
kZXZaZXZinsurance $
eVWXWeYlinte*
WYZZZZVointerest
XZZaaaWlinterest $
ZZZabZYfinterest .
YaaZZaYfinterest on
lZaaZZXWinternet
gZaaaZYYinternet $
abWkhVVWinto
bXYifXXXinto the
WZZaaZlXinvo*
WZZaaZlXinvoice
WZaaaaiXinvoice #
YZZaaZhYinvoice paid
jXWXaXdaipho*
kYWWaXdaiphone
kYXXaXcaiphone #
aYZbaXfZiron*
eVaVbdZcis
YYZbabeZis #
WXYfiYWdisa
YYZcfZYbisa $
ZdeaZZYZisnt
efaWccYTit
dgWZXbcWit .
haYaZYZZit @asking
ZZYbfYaait @times and dates
YecaZeWYit for
dbZaaZZZit was
dYeaaYYYital*
eYeaaYXYitalian
WZgZddWYits
dYYaZYeajack*
dYYaZYeajacket
eYYZZYeajacket $
dZaaaZaZjam
WWYYnXeYjar
YYYagZdYjar $
ZYZYjZYajar .
YYZaaZiZjars
YcZaZZeYjess
jZYZZZZZjio
YXhaaYYajlpt
VWWaZenWjob
YZYaaZhZjob $
ZaaaaYgYjob .
ZZaaaafYjob paid
fZZaaZbYjuly
bYYbaYccjune
hfYaZdUVjust
gSaZdacYk
fWeaZYZZk #
aXXbaafak $
iYabZYXak .
gYaaaaWak ly
YkZaaZWYkara*
YkZaaZWYkaraoke
ZhZaaZXakaraoke $
bXdaZcaZke
aYeaZXcake $
ZYabaYfZkeep
bVfZZcbYkem
YaZaaZeZkem #
XZYbaYhakem be
gXZaaZXakem danh
ZWfYZebYkeo
YeZaaYdYkept
cbYZaZeYket
cYYZZdcZkey
hcVXabZYkg
lZXabXXakg $
TcXaaWkdkhac*
TdXaaWkdkhach
cYaaaZbZkhach #
XXZbbZjYkhach $
ZYaaaYhYkhach ck
YXabbYgZkhach di
XZZaaZgZkhach lay
XiaaaaXXkhach san
YXabbZhYkhach tay
ZYaaaafYkhach tip
WXabbZlVkhach tra
XXYbaYiakhai
XXZbaYiakhai truong
hWXbaWgXkham
gYabaYXakham mat
faYaaZXakham nhi
hYZbbZXakham thai
eeYaaXYZkhan
ddXaaYcYkhan*
ddYaZYbYkhanh
WYeaaZfZkhao
WZZaaagZkhao sat
fXXaZYbekhau
nbXZZXYXkho
dYYaaZcakho #
oXZZZZTZkho $
XUoZYeYXkhoa
YZgaaZXakhoa #
dYYaaeXakhoa $
ZZhaaZXakhoa @school and books
ccYZaaaakhoa*
hXdZZXbYkhoai
hZZaaZXakhoai lang
adWZbabbkhoan
aWYYYdedkhoan $
iZYZaZXZkhoe
aZYaaXgZkhoi
WaZbaYgZkhoi @refunds and paybacks
XaZbaYgZkhoi thoi
eaVXYdbdkhon*
eaVXYcbdkhong
fYaaaZYZkhong $
YcYZYeeXkhong phai
hZYaaZXakhop
XWjZZcaYkhoá
ccZXZaabkhoản
eaZZaZZakhoẻ
bZYZZiYakhuy*
YZYZZiYakhuyen
ZZYZZhZakhuyen hoc
ZaZZZfZakhuyến
VcYaaXhbkhách
dYYaaXfYkhám
jYZaaZWakhô
eWXZZdZckhông
eXaaaZZakhăn
YZdaaZdZkhảo
ZaZaaZdakhỏi
dZaaaZYakhớp
WWiYYXYiki
XYfZaZdYki #
XfZaaZbZkich
YbYaZebakid
aebWdbZVkids
YbZaZeZZkids #
XdYaZXgakids $
WYXVmXagkiem
YaZXfaXdkiem #
ZaZWiYZbkiem $
ZZaZfZZZkiem dai
VXeaZfbYkien
YYYaaahZkieu
hYZbaZXZkilo
WhXZZeaXkim
aWXZaehXkinh
aXZbZYiYkitc*
ZXZbaYjYkitchen
aeZZadWZkitt*
ceZaaYXZkitty
ZYZaaaeakiều
YaZXhYYdkiệm
YZZaaZeakiện
geWZaeVWkm
iYZaaZXZkm .
iYZaaYYZknee
efYZXcZXko
YYZaaZgZkoi
bYZZZYiYkowa*
igYZZYXWktx
hYZaZZYYktx $
ddbbXYYZky
ZXfWZYdeky #
kUWZZcbYky $
XaZfaZYcky han
iZZbaZXXky tuc
YZZaaagZky yeu
aZZaaZcakéo
aZfaaZZZkì
bYZabZeYkính
dcWZZcaYký
bZZaabaakế
ZdaaaaZakịch
bYccZYZbkỳ
XeZaaZaakỷ
YddaZXbZkỹ
iXYaaZaZl
hYYabZXal #
fZZaaZYZl $
YYcWVcdfla
bUVZYegdla $
eXeaacWYla @giving money
ZXZbZXbila @wages and income
XZaaZfbZlabo*
cfZaaYXalac
YcaaaZcZlach
XcaaaZcZlach @household things
XcaaaZcalach tray
aeeaZWZYlad
aeeaaXXYlad $
XWZaZckXlady
ZZaaacaZlady @giving money
YRfbVSdplai
aWdfZWfVlai #
XVbZYXejlai $
aaaZXbYflai duoc
ZaYZZZXilai gui
iZZbaZXYlai mai
gZYYaZVglai ngan
ZZZZXbZhlai so
ZaZaYaXglai tiet
ZaZXaaZglai trai
aZiZZYZXlai xe
bXbXadiTlam
cWXZZfeYlam $
fZaaaYaalam @meals and snacks
VZXbbZmWlam them
cheWWUgUlan
aWdaaYeYlan #
jWfZZYXYlan $
jWYZZYfWland*
XYaaaahYlanded
hYYaZYcYlandlord
WbXZZccdlane
gWXZahYYlang
gYZabZXalang $
ZVXbbYmXlanh
dXZaaacZlanh #
eYXaaZeYlanh $
YZZbbZeZlanh cho
VaZaaZjZlanh luong
YZZabZgZlanh tien
eYYabZeXlao
eYXaZYfZlap
XZZbaYgalap may
kWcZXXaZlapt*
kWbZXXaZlaptop
gYXYZZdZlaptop $
lYWbYYXblaptop cho
YiYaZZYZlase*
YiYaaZYZlaser
YiYaaZYZlaser tag
dbXZYXaelast
ZfaaaaXZlat
ZfZaaaYZlat #
eWYaZXcelate
gdWYYVaflau
iYZaaZYZlau $
fcYYYYXelaun*
hXaZaaaYlaundromat
YXZbaZiZlawn
cTcYYUlclay
YXYabYiZlay #
YWVZZXlflay $
YZZaaYfalay cong
dYZaaZcZlb
XbfXXgbVle
YYYZafeXle #
YXiaaYaZle phi
ZgYaZYbZleag*
YhYaZYbZleague
YXgaaYdZlear*
XcZaZYcfleas*
XYZaaYdflease
XWYaYhfZleav*
YYZaZYiZleaves
ZXZbZhXaleaving
ZYabaeYaleaving do
gZaaZZYZlecc*
gZaaZZYYleccy
fWYaZWjXleft
YZabZYgaleft $
YXabaYjYleft me
hYZaaYYalegg*
hYZaaYYaleggings
cXZaaYgYlemo*
cUdYZcgWlen
YeYaaZbaleng*
peTbRUgWlength 0
gcbXXZcXlength 1
bbbXYadalength 2
XbaWadcblength 3
YbXZYcbelength 4
haYaaYYZlent
haZaaYYZlent tom
fYZaaZYaleo
eYaaaaZaleo $
WUjaZWhYless*
XVgaZXiZlesson
YYeaaYcalesson $
XWhaZYdZlessons
YacaaZbZlessons $
XXlaaZXZleve*
XXkaaZYZlevel
XXlaaZYZlevel #
XWZaZhcZli
XWZaZicZli xi
cYXbaYgYlibr*
bYXaaYhYlibrary
ZZgYZaZZlice*
ZagYZaZZlicence
aafZZaZZlicence $
XdZZaZgWlich
ZeZaaaZZlich da
jYZaaZXYlidl
jYZaaZXYlidl $
deXYZXdYlien
gYZaaZYalien $
WfZZaYeZlien quan
eYWaaXgYlieu
bdZaZZbZlife
WWfXdhbWlife*
YYgaZYdYlifeguard
bdYaXYbalift
gbXYYfWYligh*
jYZZaYYZlight
hZZZaZYZlight @bills phone and internet
fZZZaZYZlight bill
fZaaaZYalike
eXYaZXfYlind*
gXYaadYYlinh
fWWZZedXlit
eWXZZfdXlit $
eXYaaYeZlitr*
eXYaaYeZlitres
eYYaaYdZlitres $
WUeYXhcclitt*
YVWaYidclittle
YYZZaWkZlive
XYZaaZiYlive*
XYZaaZiZlivery
abZaaZdZliên
dZXaaZdZliệu
cbWZYfcWlo
cWWYYdjYload
iXZaaZXZloaf
lXXaaWaZloc
jYYZaYXaloc $
VeZaZYaglock
XdZaZYgZlock*
XZaaaYWklodg*
YZaabYXhlodger
YZZaaZiXlogo
XXWZZXgiloi
YYYaaYjZloi $
cZXaaYgYlol
daYaaYbZlol .
feZYhVXWlon
dcXaZYbZlon #
edcaZXXZlon $
fbUXfXZdlong
fYaaZcWalong $
cZZaZZdZlong xuyen
fYabaYbZlook*
aUmaYUhWlop
VXfabXgYlop #
ZZdaaZcalop @hobbies and garden
XYgaZYdZlop ve
WmXaXbYYlost
YhZbZXYalost $
XjZaYZYalost .
agYaZXbZlot
XhXZYddXlott*
XhYZZYeYlottery
ZXaaaZhZlottery .
dYZZaZeYlove*
XgYaZeXalu
dWWaaXjYlua
YZZaaafZlua #
YZhbaYXaluan
cWXaZahZluc
dXYaaZdZluc #
lUYZZWhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXZalunch .
fZZabaXalunch on
gYaaaZXalunch was
gZZaaZXalunch with
dXYaZZfZlunches
gYXaaZbXlung
dZYaaabZlung $
ZiXaZXdXluon
cfYaaYXaluon $
eZWZZalSluon*
eZWZaalSluong
WdYYZdkTluong $
XZZaaahZluong bao
YZaaaafYluong cty
YZaaaZgZluong cung
jZZZaYWZluong giup
nYaZZZTYluong kho
jaaaaaTYluong nhan
WZaaaahYluong t
UaZZaYoWluong thang
WZZabZiYluong thu
XZaaaagZluong thuc
WZaaaZhZluong tuan
XZZaaahYluong ve
edZaaYXZluot
dXZaafXalut
cYZaagXalut $
YZkaZZWZluye*
YZjaZZXZluyen
ZagaaZXZluyện
YaeaaZYaluận
echYYTdWly
WdfaaYXaly #
cceYYWcXly $
jWZaaaValy @drinks
jWZaaaValy ca
YZebaYaZly hoa
YYaaaagYlyft
bVbZYcbelà
cVaZcagWlàm
cZZaaZcZlá
YYfZZZeXlái
YXbZacdZlâm
dYXbYZVjlãi
XZZaaZhYlãnh
cZaaaaZalèo
cdZaaZXalê
bYcZaYeYlên
ZYZaacdZlì
aYYaadcZlít
cZaaaZZalòng
cZaaaZcalô
YcZaaZdZlông
YYZabafZlúa
cYZaaZdZlúc
bcdZZWcYlý
cZZaaacYlưng
fYZaaZYalươn
caXZZajUlương
ccZaaZYalượt
Ybaaaacalạch
cXeaZYcZlại
aaaaaacalạng
cXZaaZdalạnh
ZdaaaaYalạt
bWbZYWhclấy
dcdaZZWYlần
cXZaaYZelầu
YeZaaaZalẩu
eZZaZZdZlắp
YgZaZZaZlặn
XZYaafdYlễ
ZYfaaZZalệ
YcaaaadYlịch
dZaaaZZalọc
fZZaaZYalốc
XfabaZZalớn
WXhaZXgZlớp
YaaaaZZelời
dXZZeZaZlợn
Zaaaaacalụa
jWaYZYcXm
iXbZZYaYm #
ecdYXdWWma
dXZbafWama $
bXfaZYbZmac
kYYZaZXamacb*
jYYZaZYamacbook
iYYZaZYamacbook $
eZYaaaYamacbook m
dZXYYXeemach*
daYZZYgXmachine
XcZaaZgYmachine $
YXZbaYjZmade
XYZaaZiZmade $
ecXZZeZWmai
fYZbafWYmai nha
YZZaaZhZmake*
YYZaaZhZmakeup
decXXbaWmam
dbYaZdXZmam $
XYYZYjbamama
YZZaZhYbmama $
fYYZZeXZmama*
eaXZYcdXman
hWYZfYaXmang
bYZaaZdamang*
bYZaaZdamango
XbYZZeeZmara*
XbXaZedZmarathon
YXYaZeeZmarathon $
cYXZZYfcmarc*
cYXZZYfbmarch
gZZabaWZmarch #
YZZaaahXmarch $
dXXaZYiXmark*
cYZaZYfYmarket
ZZXaaagZmarking
eXZaZYdZmart
fXZaZYdZmart $
YZibbYYYmast*
bgUXXaVjmat
idXZYcTbmat $
XZZbaaXgmat bang
ZcWaYYcematc*
adXZYYcematch
YcYaaZeZmatch fee
YdaaaZcYmate
XXkaZXbZmath*
XXkaZXbZmaths
YiZaaYYZmati*
YhZaaYXZmatinee
dXYZZXhZmatt*
ZZZaaZYgmatu*
ZZZaaZYgmatured
bWkZYXbXmau
dYhZZYXZmau $
ZdbWbeeSmay
bXZbaYgXmay #
WfWZegWWmay $
XZZaaYgZmay ao
hcYbYYXamay bay
XdXbagXamay dua
WeiZZXXZmay tinh
YZZeaYXfmbb
YZZeaZYembb $
YYZaaYiZmc
YcWWTghdme
ZYYVUgffme $
dbaYWacame .
WXZaaWoYme @giving money
bZaaaZeXme @refunds and paybacks
ZZabaYeZme a
bZaaaZeXme back
VXZbZVqZme cho
YZaaZXjYme chuyen
fgYbaXVZme con
YZabaXgXme for
deYZZdVZmeal
fYZaaZYZmeal deal
iWXZYebYmedi*
fXYaZfWZmedicine
iXYbaZYZmeij*
jXYbaYYZmeiji
gXYaYcaZmen
WcXZYdgYmeo
YYZaaagZmerc*
YXZaaagZmerch
eZZZeZYZmerr*
eZZaaZYamerries
dZZaaZZamerries size
fYZbaZZZmet
fZaaaZYamete*
eZaaaZYameter
dZaaaaYameter $
mWYaaZXZmetr*
kWZaaZXZmetro
jTTYYeddmi
gWWYZWefmi $
fZaaaZXami goi
hYYaaaXami ly
hYZaaYYami quang
aYXaZgaZmi tom
bZZaZZdZmidn*
cZZaZZdZmidnight
gdYaaYWZmien
hWYaaZcZmien*
hWYaaZcZmieng
gXZabZXamieng $
eZZaaZYamieng dan
bXYaaZiYmile*
cYZaaZdZmiles
YZYaaZhYmilestone
YZYaaZhYmilestone #
gWXaaYgYmilk
jYZaaZWZmilk $
cXaaaZdZmin
gYZaaaYZminc*
gYZaaaYZmince
gYZaaaYZmince $
gcYZZgUXmine
dXZaaeWamine $
iYZaaZXZmine @asking
dcTYYhfVminh
beXYZeaXminh $
cYZaadWZminh @giving money
hXaaaaVaminh @meals and snacks
gXaaaaWaminh an
XbYZZYhZmini
XbYaaZgZminu*
YZZabYhYmiss
XdZaZdbZmiss*
dXZaaacZmiếng
cTdgWdcWmo
ZYYfZXgZmo $
dYYaaYeamo @groceries
bYYaaYfamo rau
fZYaaZYamo ruot
cYYaaZYgmobi*
cYYaaZYgmobile
YWeZYecYmoc
YXkZaZYYmodu*
YYkZaZYYmodule
YccZVZdcmoi
YegZYXbXmoi $
YZWaaZfdmoi @giving money
cXYbbZdamoi @groceries
XYZbaagZmoi @receiving money
YZccaZbZmoi @times and dates
XYYaaZedmoi dong
ffWZZWfUmoi dua
eYZaaZaZmoi dung
ZXYbbdeYmoi nguoi
WhYeZYWdmoi thang
cVWYddjVmom
XYZbZjXamom $
ZZaaaYhYmom .
XZabaXiYmom gave
ZaYaYWjZmom sent
cXYaZhXZmoms
dXfZYXdXmon
YZgbbZXZmon $
aRYWbfdgmone*
aRZWbedfmoney
ZXXZYWgimoney $
XXebZgaXmoney for
eXabbYbZmong
bYecSdYbmont*
cZdcTdYZmonth
eXbZaXfWmonth $
aYccVeWcmonth .
YYbcXdabmonthly
XbddYXeWmonthly $
eVeYYaZcmonths
cXeZaYXdmonths $
eZZaYfXZmore
cWZaaYiYmorn*
dXZaaYgYmorning
YYZaaZgZmorning $
iZZaZZYYmort*
iYZaZZYYmortgage
jYZaZZYYmortgage $
ZZZZZfZamosq*
ZZZZZfZamosque
bbcYXagVmot
cZaaaaZamot @household things
dYZaaaaZmot @times and dates
ZYYaagZZmoth*
XZZaafaamother
ZaaXdcdWmove
XiZaaYYamovi*
YgZaaZYamovie
YfZaaaYamovie tickets
cYZaaZcZmowe*
ZYZaaaeamowed
WVYZYbifmr
YWYZZWqXmrs
XYYaaZkYmu
dZbgfaVSmua
bdVlYXYYmua #
XYZaaZiZmua ao
YdfZaYWamua cap
dYYfaZYYmua chung
ZaZgZaZYmua co
hYZaaZXamua con
lZYYZYZZmua dat
lYXXbXXbmua iphone
WYdZaYgZmua lai
hZZaaYXamua o
jZXZaYYamua sua
iZXYaYYbmua thuoc
dZYfZYYZmua trai
WYYZiXfZmua xe
ZeddacVTmuc
hYZaaYXamuc $
XWcaYjYZmuc @giving money
ZYZgdYZZmuc @savings and investments
XXcaYjYZmuc cho
YhaaaYWamuc huong
iXaZaYZamuc thiet
XXZbagaamug
lYYaaYZYmui
kYYaaZXZmui #
dZZaaYcZmui $
XVYZYjgYmum
XWYaYidZmum $
ZZaaaZdZmum paid
ZZYbZfYamums
WVXaYmdYmung
YYZaZkWamung cuoi
XXYaaYkZmung tuoi
hXYaaYaZmuoi
fZZaaZYamuoi $
gWVZZUegmuon
lXYbbWZXmuon $
hYYaaYZZmuon*
hYYaaYZZmuong
eaZaaZYamuong $
XgeaZYXZmuse*
XgdaZYXZmuseum
YgYaaZYZmuseum $
caaaaaZamuối
dYZaaaZamuống
aZaZadYbmy
eYaaaZbZmy $
XXZaZYcgmy @car fuel and parts
hYZbaZXamy @electronics
ZaeYWkXWmy @family
dXZaYceYmy @friends and flatmates
XYYZZdddmy @people and firms that pay
iYZaaZZXmy @rent and housing
ZZYcdYeXmy @savings and investments
XYaYZeaemy @school and books
ceaaaZXZmy @times and dates
XZZagZeXmy @wages and income
YfZaZYcZmy @weather and sport results
eZZZZadXmy account
YZaaaZfZmy bike
ddZaaYaYmy bit
YZYaagZamy brother
YYabaYiZmy cut
fXdaaaXZmy daughter
YYaZaZddmy old
bccXebZVmy own
fgXZZYXYmy part
XZaaaZgYmy paycheck
hYZbaZXamy phone
jYZaaZZYmy room
acZYYagYmy share
ZZZaZgZamy sister
YXfaaYcZmy son
abfcXYYYmyse*
abgcXYYYmyself
dYdaaXZamà
ZZfaaZaZmàu
bYZaaeXamá
gZabaZXZmái
dZcZcWdWmáy
YbZaZcdZmèo
hWXYZdYdmì
dcYZZadXmình
bdYYZbaZmùa
gYZaaYaZmũi
YZZaaaeZmưa
YaYZaZdemướn
jYZbbXXYmượn
hYZaaZYYmạng
eeYaZdVXmất
YeXaZeaZmấy
YZbaaadamẫu
fdYaaYWZmắm
gYaabYYZmắt
VdZaaZYimặt
ZbWZXggWmẹ
eZaaaZYamệ
XZZaaafamổ
ceWZZXdamỗi
dbbZYXdYmột
dYYaaZcamớ
ZVcZYcbemới
daZaaaZamỡ
ZedaadVXmục
XXYaZicZmừng
bYZabZdamực
aYYdaZfYmỹ
gfeXVaYUn
WefaZYZYn #
dYZaaaban @refunds and paybacks
gcYaaYXan a
dYZaaZban back
aceYebVWna
YddYebVXna $
YfaaaaYanach*
YeaaaaYanachos
XhYaaYbZnail
ZYaaaZeanail*
ZYaaaZeanails
eZaZVaacnam
eZYaaacYnam #
fWWYYdbcnam $
gZYcZZYZnam .
eYXaaXiXnam @loans and debts
UZZbaYkZnam tra
kZZbaYXXnam vay
dYXaagWanam vien
dTgZZcdWnang
hUeaaYZYnang $
dZaaaaZananh
dZZaaaZananh $
iaZaaYWZnann*
iaZaaYXZnanny
jaZaaYVZnanny salary
ilUeXUWXnap
nXXYaZYZnap #
jZXgYXWZnap $
XhZZaZYanap game
YfaZaaYanap lien
fYaaaaYanap them
hXZaaYaZnapp*
hYZaaYYanappies
fYZaaZZanappies $
ZWXYagiWnau
ZZaaaXfZnau @gifts and occasions
aWaYbYgbnay
cXXbbZiXnay #
bSeWeVianay $
deWYeXZYnay .
ZZZaaaeZnay chay
XXZZbZianay chia
YZaaaaeanay dc
XZZaaahXnay duoc
gXaaaaWanay minh
ZZdZaZcZnd
YZZaaZgYne
YZaaaZgYne .
naXZYXXZnece*
maYZYXXZnecessities
kYYZYZYZnecessities .
cXgaZYbYneed*
WUXaYefgneig*
YXZaYXfeneighbour
XWYaaafeneighbours
ZYaaaZdaneighbours #
mXXZaYZYnem
iZXZaZbYnem #
hXZbbZXZnep
idWYZYcWnet
ZcZaaacZnet $
dXZaaZeYnet .
YkYaaZXYnetf*
YlYaaZXYnetflix
YgZaaaYZnetflix $
jYSVgeXZnew
hYZaaYYanew @clothes and shoes
WXYbafdZnew @electronics
eZZaaZXanew @medicine and doctors
dYZagYWYnew @rent and housing
bZZaaZcZnewa*
cZZaaZcZnewark
XWYafdeXnext
YWZbadfZnext door
bgYaaYbXng
ZYibbYYXnga
fgXZZYXZngam
cVZdbWXgngan
YZcaaZdYngan $
cXXfcYShngan hang
aaaYXbdbngay
bacYYVcdngay $
UdkYYeWXnghe
YXYeZfbYnghe*
XYZeZYgZnghen
XZZeZYgZnghen .
ZZaaagXZngheo
WXYaaffYnghi
bZadYbcWnghi*
bZYaaZeZnghiem
cbbeZWbXnghiep
bbdeZXXYnghiep $
aaaaaacanghiệm
cYYcaZbZnghiệp
ZadaaZaZnghề
fXYaZfYYngo
aUdYXfZdngoa*
aUeYXfadngoai
YZZaadcangoai $
fZaaaYZangon
eXZaaYcangot
aYZaaYdcngoài
bYdaZbYZngoại
eeXYZfWXngu
eYYaZYeZngua
hZZaaZWZngua dai
WeYXYbbfnguo*
XeYXYbafnguoi
YfYbbZaYnguoi #
bcUYZbdcnguoi $
beWYZcWdnguoi .
ZZaaafXZnguoi ngheo
WZZbbXbhnguoi ta
fWWgXccXnguy*
gWXhYWeXnguyen
bZZaaZeZnguyên
caaZYaaangày
cXacaYYdngân
XeYZZaccngười
eYabbYYangọt
dYZaaeXZngủ
bZZaaZcangừa
fXUYbadcnha
YYZabZhZnha #
jUaYdZTfnha $
iYVcbcbSnha .
XZaaaYfanha bac
WZaaaZhYnha chi
cZZaaWgXnha cho
WWYabdjYnha co
VdaaaXgYnha hang
XXZbafdXnha moi
jYXaZZWbnha thang
dXZaaYdYnha tro
VhfZZXbXnhac
eUXXabednhan
TZYZaZhgnhan $
lZZaZWXZnhan cuoi
Yaaaaaacnhan du
nYaaaYWUnhan hang
VaZaaajWnhan luong
VaYbaZbgnhan tien
jZaaaaUYnhan vien
fUXWebadnhap
kZXbaaXVnhap $
UegYYeeTnhat
XhXaaWgXnhat $
YYXaaZlXnhat duoc
ZZdaaaYanhat n
XlYaaXYYnhau
edYaaYWanhay
bffXWaZXnhe
dgdYYXWYnhe .
dXXZZddZnhi
dZYaaZeZnhi $
cYYaZfaYnhie*
aYbYYgeVnho
gYZaaaXanho $
gYaaaZXanho mat
fZZaaZZZnho rang
eVaYeWfXnhom
YYYaaZiXnhua*
YYYaaZjXnhuan
YYZaaZjXnhuan but
ZZZaaZfZnhuận
eYVYcXecnhà
dZZZcdYYnhân
aaaaaZcYnhãn
bdbYYaaYnhé
cXYZdYeZnhóm
XedZaYbYnhạc
bdZaaZXanhảy
cdZaaZZZnhất
hZaaaXYanhẫn
aYXZZXhenhận
eXXYdbbbnhập
WbeZZccXnhật
ZfZaaYZZnhậu
ZZYaaagYnhặt
badaZdVZnhỏ
ZZZbbYfZnhờ
dXdZYXfXni
ZZZaaYhZni $
TkUYXVfinigh*
UkWZYWdenight
WgYaZYYfnight $
YaaaaZfYnight .
YXZabafZnight shift
XbWZYYfgnights
WbXZZYchnights $
bdZZZZZbnights .
edYbZZXanit
edTYXcfZno
YbXZYcebno #
eWXaZcgXno $
XXZbbZhano dua
jZZaaZVXno nam
WafYXdfWnoi
aeXaZeZZnoi $
eXfZZXcYnon
cYYaaZfYnong
YaaaaZeZnong $
gXZaaaYanood*
gXZabaYanoodles
XZaaZZgZnoon
iWbfWcTZnop
ZYdZaYXgnop $
nZYabXXWnop tien
ZfYZZYXenort*
daeXWbcXnot
cXXbaXjYnot $
cWdaZeYZnot play
eXZZYbeYnote
YeZaabaYnoth*
YeZaabbYnothing
YeZaacZZnothing .
bgbYYXWdnove*
hbYZeXZWnow
bYZaaZfYnow $
eYZZeYZZnow .
fZaaaaYYnow was
XYYaYhdZnu
fccYYUeWnua
gYZaaZXanua @health and units
YYYbaZhYnua @times and dates
kXZabYVanua can
iYZbaYXanua ky
ZZYbaZhYnua thang
bfYZZcXYnumb*
beYZZdXZnumber
beYZZcYYnumber #
icaZZVcWnuoc
cgcaZZVWnuoc $
eYaaaZaYnuoc .
eYaaaaZanuoc leo
kWZabYWbnuoc mam
dXZaaYcanuoc ngot
XYYZfebYnuoi
deYZaXaZnuon*
deYZZYaZnuong
beZaaZXanuong $
VXYaZeddnurs*
bYcacVcZnày
XdZbaYbanó
bZaaaZcYnóng
accZYWadnăm
hbXZZXcYnước
bdZaaZZanướng
ggWcYWYYnạp
ZYZZaebZnấu
dYbaadWZnằm
gWZaaaZanẵng
eZaaaaYanếp
gZZaaaXZnệm
bYYaaYhYnốt
aXeaZbYZnội
fYbeYaWZnộp
eYYaaYeXnợ
bXbaaXfZnửa
YZZaZedanữ
bdZaaZYZnữa
feaXXcbUo
bdYaaYdXo #
bZYabYeYo @meals and snacks
cgYZbYWao @places
bZZaaZdao @shops and brands
bZYabYdYo banh
hYZaaYXao cho
dgYaaXZYoc
bfYaaXZZoc $
fYYaYXZgocto*
fXYZYXagoctober
dYZaaZXdoctober $
bcZbaZaYof
effXYWaWof #
dfYaZZWZof @alcohol and going out
eiYZYZVZof @family
gXYdZYaZof @groceries
gXYaaYcYof @times and dates
XYYYZfbeof @wishing and planning
ZZZZgZbZof my
cYaeaaYZof that
ccXZYbhVof the
XXYYZfbeof them
eiYZXaVZof us
afXZXcfXoff
ZcZaZYdZoff $
YZZaZZhZoff the
YYZaaiYZoffe*
YYZaaiYZoffering
gVYZZcgWoffi*
fWYZZdfWoffice
fXYZZeaXoffice $
iZabaYWZoffice chair
nXYaaYWYoil
fZaaaZYZoil #
iXZbaZXZoil $
caXYXVlaold
YYabaYgYold @friends and flatmates
hYaaaZWaold ones
fXZaZcYZoliv*
eWXaZiYYom
abfUTZfcon
ibXaZXbXon #
YXgaaZZaon @buying
YYjaaZYZon @school and books
abcYXecWon @times and dates
XaYbaXjZon a
YXgaaZZaon books
cZYaaZfYon call
fZZaaaXaon march
cfbZYXVeon my
YdYaZfXZon sunday
baZYVadeon the
XdZaaYfYon top
afXaZaYconce
cdSccacYone
cXZfYYdYone $
ZaZaZWdeone .
ccYaeYaXone @times and dates
afaaaaWaone at
YcaadZZZone day
iWZaZdWZones
fYZaaZaaones .
XXeWfdeUong
dYYaZfWaong $
YZjaaYXaong @groceries
fYZbZdWaong ba
YYjaaYXaong nghe
gXYaaZcZonio*
gXYaZZcZonions
dYZaaZdZonions $
XWjZZXgXonli*
XWjZZXgXonline
ZZjaaYXZonline $
ZdXZYXjYonly
YYYaZYjZonly $
ebYYZXfYop
YfXZZYgYopen
XfYZZccYoper*
YgZaaaYaopera
XWYaagfYorde*
YXYaafeYorder
YYeaZYeZorga*
bXXZZZZiot
dYZaaZYfot $
fZYYYeWdothe*
fYYZYeWdother
hVYZdcZXour
WbSVfbbjout
YYWXgWajout $
afaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
cUYZZeadout of
aeaaaaWaout show
XdZaZXgYout the
ZcZZfZaYout to
ZYZaZbgZouts*
YYZaZbgZoutside
ZYaaZbdaoutside the
ZYYaZYedover
cZZaaZYdover the
YXYaaZjYover*
YYYaaZhZovertime
YYZaaagaovertime $
eccXdbXUown
cYZaaZdZoyst*
eYaaaaYaoyster
YcYZaYWip
fcYaaZYZpack
fcYaaZYZpack $
haXZZXfXpack*
iZZaaaWYpackage
jZZabaWYpackage $
dbZZaZaZpacks
YXeaaZdZpage*
YXeaaZeZpages
YXeaaZdZpages $
bbYWWXffpaid
bVYZZVghpaid $
WXgZZefVpaid .
VfZbaYgWpaid for
YZYaaYgbpaid her
fYabaZaYpaid it
XYZZaVkcpaid me
YYaZZZbfpaid out
hZaaaZYWpaid rent
cXYZZbdapaid the
hZaaaZXYpaid tom
XYZabZcdpaid up
WhWZZccYpain*
YdYaaYfZpainting
iWYZZYeYpair
dbZaaZXapair*
dcZaaZYapairs
gZaaaYYapana*
gYaaaYXapanadol
fXZaaZbapane*
hdYaaYWZpant*
iXZaaYXapants
dXZZZYhYpape*
dXYaZYhZpaper
YXZaaZiZpaper @weather and sport results
YXZaaZiZpaper round
gYZaaZYapara*
gYZaaZYaparacetamol
gYZaaZYaparacetamol $
XcZaaeYZpare*
YZabafYZparents
XdZaaXhYpark
beYaZYVgpark*
beYaYYWgparking
aeZbaZYZparking $
eedYXWbWpart
efeZYXWYpart $
WYZbaaiYpart time
YcWYeecXpart*
cZZaZZdZparts
XeYZXfdYparty
YeZbYZcZparty $
glWYZXVXpass
giXaZYUZpass $
aVYZYeebpass*
XYZbafbapassed
ZZaaaZeZpate*
WeXZZfdXpatr*
YXeZaYXhpatt*
YXdaaZWhpattern
aTcXeUkapay
XZfaaZdXpay #
WXXaaYqVpay $
YaZaaZgYpay day
XYabaafYpay for
ZZaaaaeYpay from
XYYaaZmWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
fYdaaYaXpaym*
fYdaaYaWpayment
fZdaaZXYpayment $
WXZaaZchpayo*
WXZaaadfpayout
XXZaaaedpayout $
bYZaaXhYpays
dcZaaZXapeas
ZZZmYYYXpens*
YZZmYZYXpension
YcXZYbhYpeop*
YdWZYbhYpeople
ZdXZZYeZpeople $
XYaaaceZpeople .
XYYaZZlZper
XYYaaZkZper @health and units
YYYZaZjZper diem
beZZZZcXpers*
mWYaZXaYpetr*
mXZaZYWYpetrol
jYZaZZXYpetrol $
fZZbaYYapetrol for
lXZaaXYZpha
ZcWYXccephai
eXZbaXeZphai $
beccVdZTphan
dYdfZYWZphan $
eYZbbYaaphan em
dfYZZWcYphan minh
cYYaafXZphan t
ZXfbbZbZphap
cXeZZYcYphar*
dYYaaZdZpharmacy
gZZaaZYZpharmacy $
aXXaahcYphat
YYZaaafaphat to
iaWXYXbdphe
gYaaaaWaphe #
mUabaZWZphe $
XYYaaefYphep
dcmXYScUphi
YciZZWZYphi $
YafbaYYaphi cho
fZbZaZXZphi chung
mZYZZYWZphi gui
YZaaaZeZphi lop
XafbbbYZphi thang
YheaaYWYphi thi
dWWhXXafphie*
hYYaaZbXphien
XYWhYYZgphieu
YZYfYZYephieu $
ffXZZXZYphim
dfYZZYaYphim $
dZaaaabYphiên
YZYdZZadphiếu
jbXaZWaYpho
gWZaZZaZpho $
gYZaaaXapho bo
fYabaaXapho ga
dYYaaYdZphoi
fZSXXdYjphon*
mWYaaYYZphone
eYZaaZZaphone $
eYaZaaYaphone top
daSXXeZiphong
fdXYZWTjphong #
cfXZZVYgphong $
fWabaYcYphong gym
eYZbaaWcphong t
bYabaYhVphong tro
VffYYVYgphot*
YYhaZYcYphoto
YYYbaZZiphotos
baYYXfgTphu
fZZaaaYaphu $
VXYbaYnXphu cap
XZYbafcYphu huynh
VYibaXeXphuc
bXYaZhZZphun*
bXYaZhaZphung
XfeZZdXWphuo*
bXeZacZXphuong
hYZaaYYaphys*
gZZbaYYaphysio
fZZbaZYaphysio for
ZYdaaZaZpháp
aYYaaebZphát
gZZZaYaZphê
bcgZZWdWphí
daWZZWagphòng
bdZaaZZZphú
aXZaZcadphải
aeZXYdcXphần
hWYbaYaaphở
aXZaYdfXphụ
XYfbaYcZphục
XVhaZXgZpian*
XWhaZYgYpiano
ZYfaZYcapiano lesson
afYZZXfYpick*
aXZZaZgZpicked
bYaZaZeZpicked up
WcXaZXjZpiec*
YXZbaYiZpiece
XdXaaYeapieces
fZZaaaYZpier*
gZZaaaYZpierogi
ccZaaYcYpill*
dZZaaaZapills
dZZaaaZapills #
eYXaaYdZpin
YgZbbYZZpint
XiZaaZWapint*
XiZaaZWapints
YhYaaaXapints $
XeYaZYdZpitc*
XeYaaYeZpitch
ZeYaaXdZpizz*
ZeYaaYdZpizza
gbYaYXcYplac*
fcYaYWcYplace
fXZaZXdZplace $
dYYfYZcYplan
dWXYYffXplan*
hXZaaYaZplas*
hYZaaYYZplasters
eYZaaZZaplasters $
YYZaYkYZplat*
YYZaYkYZplate
XndXWbWWplay
bmXZYXXZplay .
XdYZXdfXplay*
ZXZaZYiZplayed
dXYZYdeXplea*
gYZaZcYZplease
fYZaZdYZplease .
YhdZYZaVplus
bWeaZYdYplus $
YYZaZgdYpock*
XYZaZgdYpocket
YZZaaedYpocket money
YjZZaZXZpoke*
YfZaaZZapokemon
YhZaaZXZpoker
hYYaZYcYpoli*
eYYaZYdZpolicy
gZZaaaYZpolish
gZZaaaYZpolish shop
YXaaaYgbpony
XXZaaZjZpood*
XXZaaZiZpoodle
XXZaaZjZpoodle $
YaZaZZfZpool
XiaaaZYZpopc*
XhaaaYYZpopcorn
YgaaaYYapopcorn $
XZYaZXgeport*
YYaalYXZpot
cfZaaZWZpota*
ZfZabZXapotatoes
fXZZYYgYpoun*
gYZZZZcYpounds
gYZaaZXapowd*
gYZaaZXapowder
fZZaaZYapowder $
hXZaaYbZpowe*
hXZaaYbZpower
ZZZaaZeZppl
YZgaaZYZprax*
YZgaaZYapraxis
YZgaaZYapraxis @school and books
ddXeYYaXprem*
deWeYYZXpremium
dZZZaZeZprep*
hUdZYiUYpres*
iYZaaXYZprescription
gYZaaYYaprescription $
XXZbakXapresent
YYZbagXapresent for
eZZaaZYapressure
cZZaaaZapressure pills
adcaZXaYpric*
bccaZXaYprice
fWeZYXdYprin*
eYYZZYfaprints
gYYZaZaaprints $
YXYaZYmYpriv*
ZXYaZZkZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYiZaZcYproj*
YYhZZZcYproject
cXYaZYgZproo*
jZXZZcWYprop*
cbZaZcXZproper
YdZYgZYZps
YdZYgZYZps #
XbYaZYiZpub
cYZaaZfXpubl*
YZaaaZgXpublisher
iXZaZYbYpump
fZaaaZYZpump #
XYZaaZiZpump*
cWabgdWWput
UbVeihSaput $
YYZaYbhaput a
ccYYdaZXput in
cXeYXeYZput the
bWYZZZfdq
bWYZZZfeq #
chXWWkYUqua
bXZabgXaqua #
aaXaaVjZqua $
XYZabhYbqua @giving money
XXZabiXbqua cho
XYZaZiYbqua cuoi
chYZZaWZqua muc
XcYdWYecquan
bWZaaWedquan #
UfedZWdWquan $
kYcaZYUZquan*
jYcaaYUZquang
iWZabaWaquang #
eZZaaZZaquang ech
ebWYXWcgquar*
bWZaYYfcquarter
eYYZZYbdquarterly
cdYZYYYequarters
fYYaaZaaquat
ieXaZXYYquay
jVaaaZXaquay $
hXXaZeYYque
gWdZZXbZquen
hZXaaZYaquen mua
YfZZZacZquid
YhabZYZZquil*
YgabZYZZquilt
YXYZZegYquin*
XegZZYZYquoc
WTUiheYaquy
eXXXZXffquy #
YaZdZZeYquy $
YZXZZiYaquy @benefits and allowances
ZZYZZiZaquy khuyen
ZZaaafXZquy vi
aThXXfXfquye*
cUhXYdTgquyen
cXhZbXYZquyen $
ZZYaagYaquyen gop
YYYaadgYquyet
YaZaaXhYquyet toan
ZaZaaeZaquyên
ZaZaaZeZquyết
dXdaZXXequyền
YZfabZYaquyển
YZaaaeZaquà
acZaaeWZquá
aXZaaZgZquán
eYdaaZYZquên
dYYYZYebquý
eZZaaZYaquả
fZYaaaaZquản
eZaaaZYaquảng
aZZaaZeZquầy
eYaaaaYaquẩy
YYabaXecquận
YceaZZZZquốc
WYWhfeXXquỹ
dVbWhUear
XZZbZYiYr #
fWWWiWadr $
cjWZZWdWra
eZaaaaXara @shops and brands
iXaabZWara cho
eXXaaZfYrac
eYaaaaYZrac $
XiYZZdXZraff*
XiYZYeXZraffle
eXYaZYfZrain
YWYahYeZrain*
gVXYZfdYram
aYZaahXYram $
ceZaaZXZrame*
ceZaaZXZramen
iXZaaYaZran
pdWZZWVXrang
edXZZXcZrang $
YYZaaZiZrate
YYZaZZiZrate $
kWXaaXdZrau
gYYZaYbarau $
hXYaaYZZrau muong
aadZZXeXre
YYZaZZiZread
cYeaZXcYread*
dYeaZXbYreading
aUiXXWdgrece*
dWWZZYehreceived
WZYaaZfdreceived $
YYZaaahYreceived .
iZZaaaXYreceived package
YYkZZYYZrecert
YYkaZYYZrecert $
jYYZZZZZrech*
jYYZZZYZrecharge
XceaZYbYreco*
XYYZZkaZred
ZddaZYYaref
XXeaaYiXrefe*
YYkaZZYZrefr*
YYkZZZYZrefresher
YYjZZZZZrefresher $
WaYaaYkYrefu*
WaYaaYjYrefund
XXYaaaiZrefund $
YYaabYgarefund for
WXhZZYhYregi*
dXYZgYbYregu*
XXZaZZlZremo*
YYZaZZjZremoval
ceXZZYdYrene*
mcVYWUQnrent
oWXaXWUhrent $
eXabZZWerent for
VYZbaZWmrent from
XZZbaaXgrent received
adWYXWbkrent*
aeWYXWeerental
chZaaYWXrental $
XYabZZYjrented
YYabZZYhrented out
bYabZZWgrents
ceYaZYaZreso*
YZZaZZcerest
WYZaaYkZrest*
WYZbaYjarestaurant
dWeZYXeYrevi*
mWYaZYWZrice
gYZaaaYarice $
gYZaaYYarice for
YfXaZYeZridi*
XfXaZYeZriding
bYYaaZfZrien*
bYYaaYfZrieng
gZZaaYYZrieu
YfYZZXeZring
bZZaaZdZriêng
dZaaaZYariêu
dYYaaYeZro
XgYYaYfZrobu*
YhZaaZYZrobux
YgZaaZYarobux $
cTbdWYddroi
YYYaaafaroi #
bWYfYWecroi .
caaaaXeXroi @feelings and greetings
eaaaaXbXroi nha
hXabbZXZroll
eYZbaaYZrong
VWXXiheWroof
YYaagbYYroof .
YYZYeiXYroof fund
hhWYXVWfroom
WcZaaYccroom #
fkYaZXWWroom $
jZZbZZYWroom in
bXZaaZfZroom*
YYZaaZhZrooms
WeVXcdhVroun*
XeVXddgWround
XfYaZXgZround $
ZYZbZgYaround for
YhYaaaYZrow
YYYaaZWmroya*
XYYZaZWmroyalties
YYXhgYYYrrsp
fWZZaXfZrua
aVXeYbjWrun
fXYaZdaYrun $
YaaabYfYrun .
cYYZZcfXrung
hXXaaZbZruoc
fXYaaZcZruoi
dYYaaZdZruot
fZYaaZYaruot thua
dZaaaYbZruss*
fYZaaaYZruốc
dYYaaZeZrác
eZaaaaXarán
lYYaaYVZrăng
ZZZaaadarơi
YYZaacfZrằm
bccZaZYZrẻ
aXacXbacrồi
ZZZaabeZrừng
eYZZaYcZrửa
fVYaaYgZs
dXYaZYfZs $
ccXZgYYXsa
eeXZZXdXsac
YVlYYcaXsach
eYcaaYYasach $
YYcabYeZsach cu
YZgaaYZasach luyen
ZZeaaYaZsai
fYXZZXkUsala*
eYYZZXlUsalary
gYYZaXgWsalary $
YaZaaagYsalary credited
YaaaaafYsalary march
jbeXZYUYsale
iaeYZYUYsale #
YYZaaZkXsale*
YZaaaahXsalery
YaaaaagXsalery came
YYZaaZhZsales
XZZZaZjXsall*
XZZZaZiXsallary
XZZZaZiYsallary $
XYZZZZlYsalr*
XYZZZZlYsalry
XYZZaZlZsalry $
YZXZZegZsam
YXZbaYhasams*
YXZbaYhasamsung
clVYYVZcsan
XiYaaaYYsan #
biYaZZXYsan $
hXaaaZXZsand*
cWXZcbdasang
jXabaYWZsang #
cWdZZYgYsang $
aYZaaWhasang .
WYYaaXegsang ban
YZaaaaeZsang duoc
XYZaaZhZsang gio
VcbdeeVXsang muc
aWWZYfdcsang nay
ZaaafaZYsang tiet
dXYaahXYsanh
YYZaZgbasant*
YYZaZgbasanta
YfZaaaaXsao
YdaaaabXsao $
gWYaZdYZsap
aYdZYXiXsat
YYZaaafasat #
aYXaaahZsat $
YZZaaaeasat .
ZXYbaafasat for
XZbaaWjYsatu*
XbbZZWjXsaturday
YeXaaYgZsaturday $
cbVYdTdgsau
bYYaaZhYsau @insurance taxes and fees
XZZaaagXsau thue
gXaaaZXasaus*
fXaaaaYasausage
gYZZgZWXsave*
WWXdmXWesavi*
WXXdlXWesavings
YZZXhZZcsavings $
jYYaaZWasay
bXYaZdeYsays
cedZZXWYscal*
cfYaaYXZscale
XeZaZcYascar*
XeZaZcYascarf
eWfZWafUscho*
eXgYWZeVschool
WXfbZXfZschool $
WYgaaeWZschool fees
ceZbaYYZscoo*
gYabbZYZscooter
XfYaYXhYscra*
YgYZYXgYscre*
XcZaaYgZscreen
iXYbaZWascru*
iXYbaZWascrubs
ZiYZZYbYseas*
ZiYaZZXZseason
YiZaaZXZseason pass
bdYaaZZaseason ticket
YfZbaZbZseat*
XgZbaYbZseats
ZeaaaaXaseats for
WhfXXbbWseco*
XgeYXbcXsecond
XgbaYdWZsecond hand
eeYaZXZZsee
YYYaajYasend
YYYbagYasend $
VTZWdjafsent
XXXZXigYsent $
XZYbbhYZsent home
YXYaaefYsep
ZWZaaYiZserv*
XYaaaZhZservice
XZaaaagZservice $
YYYZaZjZsess*
YYZaaZhZsession
YZZaaafZsessions
UcWYffdWset
XaYZZfcZset $
XYZaaYlYsett*
YYZaaYkYsettled
ZYeZZXfYsg
dXZaZfXZsham*
eXZaaeXashampoo
dcVgTVfashar*
ffXaWYfUshare
ddYWXZhWshare $
hZaZZaYXshare phong
YYZhXZXfshares
ZYafaaYashares of
WZYaYdiXshe
WXZbadgYshe @giving money
YYabbZfYshe @wages and income
YZaaaYeZshe gave
YYabbZfZshe paid
YYabaZZgshed
ZdXYWbeashel*
bYaZZYdcshell
ZYaaafYashelter
baYaaZhXshif*
baYaaYgXshift
YYZaaZgashift $
ZYaaaadashift sunday
ZYZabaeZshift x
YZaaaaeZshifts
acYZZZeYship
eXWaZdeYshir*
bYYaaeaashirt
dYYabZbashirts
dgYaaYWYshoe
haXZZcZYshoe*
hZXZZcZYshoes
ecYZZdWZshoes $
YYaabYgashoes i
ZYYaaYiZshoo*
bXUWdbfeshop
baWYYdbdshop $
hWcZZXeVshop*
fYYaaYgWshopee
hZaaaZaWshopee $
gYdaZXYZshopping
dZbdbWcWshou*
cbbdbXYXshould
baadcXaXshould be
dYZZZYeashoulder
WfXaaYgYshow
WgYaaZcYshow $
afaaaaWashow but
ZXZbaYhashow dam
cWXaZfdZshow*
eXYaZfXashower
XfhYYWaYsi
XiXYZYgYside
ZYYZZajZside @work done for others
ZYaZZahZside gig
iYYabaXasieu
gYZaaaXasieu am
XYYZZYlZsign*
YZZZZYjZsigning
kXYaaYXZsim
eZZaaZYasim #
bbbXXfdUsinh
cWZbaYeasinh #
WaWaZgeZsinh nhat
YYYnYYYYsip
XYYmZYYZsip $
XhXaZdWZsis
XXeaYiXZsist*
YYfZYgYYsister
YYZbaYiZsitt*
YYZaaZhZsitting
edXaaYaZsix
icWYYdZWsize
gdWYYeaWsize #
fZZaaZXasize l
dZZaaaYasiêu
XfYYhYYZskat*
WlXaZYZZski
YfZaaaYaski pass
XlYZZXbYskin
YgZaaZZZskin $
deXZZYdXslee*
YYZaaZhYsleeve
dYeZaYXaslid*
XjZZZYZZslim*
fWXZYfcYslip*
XXZaYffZslipped
cdZZZZaZsmal*
ceZZZZZZsmall
gYZbZYaZsnow
daWVbbXgso
idWZYWXeso #
ecWZeWeVso $
ccZaZXcZso thats
ZaYYbZYhso tiet
hXYaaYZasock*
hYZaaYYasocks
hYZaaYYasocks $
WhYaYXeZsoft
YiZaaYXasoft play
fYYaZYdZsoft*
UaXaZWpZsold
YXZaaagasold #
YXYaaYkasold $
ZXaaaZfasold a
YYZaaZhZsold my
XYaaaZgasold one
ZeaaaZaZsold out
YXaaaZhZsold the
XhYZaYeZsom
XbYaZWlYsome
YcWZYdbdsome*
ZfZaaYZZsomebody
ZXZbaYcesomeone
TdiZXViXson
XXYaaYkZson $
gfVZZWVfsong
YXdaZfaZsons
fZYaaZYasot
eZZaaZYasot mua
gXaaaZXasoup
XhZaaYbZspa
cYZaZYYgspac*
YYZaZYffspar*
YYZaZXfespare
cdXaZXdZspec*
aZZaaZeZspee*
dcfZZbVXspen*
dceZYcVXspent
eafZZbVYspent $
beYaZYdYspli*
bdYaZYdYsplit
YXYaahbYspon*
YZabaXgYsponsor
YYZbaiXasponsored
WgXZZYWispot*
WgXZZYWispotify
YkYaaZYXspotify $
eaaYYYXfspri*
aZbaZZYespring
YeYbaYdYsqua*
gYcZaWcYst
gYZZbZYast #
gcZaZYYYstaf*
gcZaZYYYstaff
hYZbZZZYstaff @rent and housing
hYZaZZZYstaff room
dXfYYXfXstag*
dXeZYYdXstage
ZYZaaZgastal*
aYZaaZgastall
XaYZZfeYstan*
YdZaafXastanding
UZhYXdZdstat*
XbYaafaZstation
YYhaaYaYstats
YYZaZZaistay
beXaZYdZstea*
XdYaaadZsteam
YeZaaaXasteam sale
dhWZZbWZstic*
ffXaaYXZsticker
YZZZaZkWstip*
XZZZaZlWstipend
YZZZaZiXstipend $
WXYgYYbgstoc*
XYZbaYbgstock
ZZZfYZYcstocks
YXZaZYdhstor*
dfXXYWbdstra*
aZYZZXaistre*
ffYZZYXYstri*
YZaYfZdZstuc*
YZaYfYeYstuck
eVbYfWadstud*
XYZaZYdgstudents
iZabaZYWstudio
gZaaaaXXstudio $
fcZaaZXZstuf*
fcZaaZXZstuff
ddZXXbfVsu
fYYaaYcZsu #
dYYZaYgYsu $
iYZXXdfTsua
iZYaaXYasua #
hXfYaXWasua $
gZYaaZZasua @giving money
hYXaaYabsua cho
gZaabXXasua chua
fYaaaaXasua dau
fXYbaYfWsua lai
bYabaXeasua ong
nYZbaYVYsua xe
bXgaZXeXsuat
dYYaZYdZsuat $
ZgYZYYdYsub
YgZaaZaZsub $
YhYZZYcZsubs
YhYZZYcZsubs $
jZYZaZXasuc
iZYZaZYasuc khoe
cXYaaZgZsuga*
iZYaaYZZsui
bXYaZedZsuit
ZYcaaZeZsumm*
ZYcaaZdZsummer
dXZaaaaasun
WbXZYfhXsund*
WbXZXfhXsunday
XdXZaedYsunday $
jWaaaYXasuon
gYaaaZYasuon $
eYZaacaYsuon*
dYYaacaYsuong
eYZaadWasuong $
aXZaaYhZsupp*
dZZaaaZasupply
dZZaaaZasupply $
WcYaaZfZsurv*
aYeaaYcYsuất
cgeYZWZWsv
dggYZWWXsv $
XffaZYXZswim*
XgfZZYWZswimming
YhYaaZYaswimming $
YcZaaZdaswit*
YcZaaZdaswitch
aYZaaZdasyru*
aYZaaZdasyrup
cXaaaaeZsàn
WXgZZccYsách
cUXZZbfdsáng
YZZaaaeZsát
YaabaYaesáu
bfYaaZXZsân
ZefZaYXZsĩ
XdXaYZiYsơn
XeXaZYgZsư
cZZaabZasương
fYaaaZYasườn
dZYaaZaasạch
ZfaaaaXYsạn
dYZaaYZdsản
ZZZaaccYsếp
bZXZYeYdsố
dZZaaZYasốt
ZaXacYaesổ
YfZaaZaasớm
fZYaaZZZsủi
fZZZaaYasức
dbWZZceWsửa
iWcZZbWZsữa
babWWbbft
cWVZaXgft #
cYYaafYZt $
deZaaZXZt @giving money
fTcYYVegta
aYZbaZfXta #
hYYZZXgXtabl*
XZZaaYjZtable
kYZaaYWZtablets
gZZaaYYatablets $
eXZaaXgYtac
YhZaaZYZtag
aUVXYefitai
hYYZZYWftai $
WZabaZgZtai @rent and housing
XYZZaZgdtai khoan
VZZbaYjYtai nha
YYZaaZhZtake
YYaaZYiZtake*
YZZaaZgataki*
YZZaaZgatakings
ZZZaaZfatakings $
eYZbaXeXtalk
eebYXXdVtam
aYeZZYdZtam $
eZYbbYbYtam ung
WdWYZgfXtan
XaaaaaeZtan #
aYZZbZgatan $
SaXYXmbetang
YeYZZXYgtang #
XdYaZXgZtang $
XZZbbYjYtang ca
idXZZYXZtank
YYibbaXYtao
WhiXXVfVtap
WjfZaYWZtap #
ZXiZZXeXtap $
ZZfbaYYatap .
XdYaZYhYtat
ciXaZXaXtau
YbYaaZfZtaug*
YbXaaZgZtaught
ibVXYceUtax
keXZaYVWtax $
YZZaaafatax .
XXYaaajZtax refund
YYZaaafZtaxe*
YYZaaafZtaxes
leXZZXUYtaxi
mWYaaYXataxi $
hVYbZViWtay
eYYaaYfXtay $
fYYbZVeatay cho
hUeYXdbWte
hZYaaaYZte #
bYgZYYbZte $
fXXYYedXte .
bgYaaZWZtea
adaaaaYatea $
WYXaZgfZteac*
YZXbahYateacher
fbabbYWateam
XYZaagcZtemp*
ZZZaahYZtemple
WcfZXaeWten
XYZaZXVotena*
XZZaZYVntenant
YZaaaaXftenant in
XdeZgWYXterm
ZYebaYbZterm $
XedZgXWYterm .
hYZaaaYYtesc*
hYZaaaYZtesco
gZZaaaYZtesco $
jWbZYXcYtest
jYaaZYXZtest $
afWYYfdWtet
bXZZZbgYtet $
XXmaaYXZtext*
YXmaaXXZtextbook
ZYgaaZZatextbook $
aYfXXfYath
ZXYbagcYth $
eWcaaXWeth .
YdgaZZXZthac
ZZgaaZYZthac si
eYdaaZYZthag
fbXZZWYethai
hXZZaZbZthai $
VXcaYjbYtham
hgWYYWUfthan
cWZbacaathan*
cXZabaZbthang
dUcZZVfethang #
ebbdbUWbthang $
aeccbXWYthang .
cZcaaWbathang cu
XYaaaafZthang luong
eVYceVZcthang nay
fZZbaYcWthang thu
aUbZYfhWthanh
XYXaZgeZthanh $
ZYZbbXhYthanh toan
cXZaadcXthank
bXZaadcXthank you
hYYbaYXathanks
bciYXdWWthao
cYZeeWbVthat
eYZaaZcYthat @asking
deZaZXbYthat*
dbZaZYcYthats
ccZaZXcZthats $
XYZaaXlZthau
cUfYXccbthay
eYXaaYdZthay pin
acWWbbdathe
dfbYYUbZthe #
iaeZYYYVthe $
XZYaZYgethe @alcohol and going out
iWYZYeVdthe @bills phone and internet
cZaZXWdethe @buying
ccWXcUcethe @car fuel and parts
eYZZZcaZthe @clothes and shoes
XdZaZYeZthe @cosmetics and hair
YaZaYddYthe @deleting
cYaaZZdYthe @drinks
bYabaYeZthe @electronics
ZdaXddaVthe @family
UeeYWbccthe @friends and flatmates
cfdaYWZYthe @games music and films
ZVXYgddYthe @gifts and occasions
hXZbaYZZthe @groceries
dYYaaZdYthe @health and units
afYaZXeXthe @hobbies and garden
UeXYdhbVthe @household things
YZaaaYfZthe @insurance taxes and fees
aYXZXdjXthe @meals and snacks
dZXZYZcdthe @medicine and doctors
adXZYbdbthe @people and firms that pay
ebWZXaZethe @people one pays
ZfYaZdZYthe @pets
aeXXVdebthe @places
XWZaZheYthe @religion and donations
cYWXgaWethe @rent and housing
ZeeZYeVXthe @repairs and services
XXbgcXbathe @savings and investments
YeeZWXgVthe @school and books
dYZaZYcZthe @selling and takings
ZYabZYagthe @shops and brands
WZcaYXjZthe @sports
YXZbaZgZthe @subscriptions
faaZVTegthe @times and dates
XfYaaYdYthe @tools and materials
fUXZffYYthe @transport
ddeZWaZVthe @travel
YZafYdZYthe @wages and income
ccXYddaWthe @weather and sport results
bdYaZdaWthe @work done for others
YZaaaYfZthe bank
YZabaafXthe bathroom
eYaaYdXathe bus
WdZaeXdYthe car
YYZaacfZthe church
YfabaYYathe cinema
XdaaaZcZthe corner
cXZaaXcethe dentist
hYZaaaWathe dien
XeZaaeYYthe door
fWZbZabZthe family
bYcaZcaXthe first
fYaaYYYdthe flat
fYZbZeVathe food
YdaaYYXgthe garage
YYaaaZgathe gate
YYabagYZthe grandson
cXZZZYddthe half
ceYahXVWthe house
WgeaYaXZthe kids
ZZabaXgYthe lady
dZYbaYcZthe library
aXXaZcecthe little
dWcZYVbfthe month
YXZbaYiZthe neighbours
cWXYfbYcthe new
dXZaadZYthe office
fXZaZYeYthe old
abZaaZYethe other
ZYaaYiYathe plate
YdZaZeYZthe raffle
YYZaZZhZthe rain
aYabaZXfthe rent
ZZZaaZadthe rest
YYZaeeYZthe roof
ZaaZZaZdthe savings
VcabZWhZthe school
ZZaaaZYethe shop
ZZaaZZfathe till
eYaaZaaZthe truck
YaYaZYgathe twins
XfZaZYfYthe two
hYZaYYcYthe van
XYZZfZdZthe wedding
gXZbYYeXthe week
eXZaYYfZthe whole
YhZaaZXathea*
YhZaaZXatheatre
YVXYdcedthei*
YVXYecedtheir
aRgdXXfathem
WXWiZXddthem #
hWZZaVjWthem $
cXYaagaYthem .
YafbaZXZthem ly
YafaaYYathem toan
ZeZaaZZathen
cXeaZYcYtheo
jbWYYfXWther*
dZaaaZYatherapist
hYZaaZYatherapy
fZZaaZYatherapy $
cdYZYeZXthere
XYaaagYathere @asking
YYaaagYathere are
ZbWZYUlcthey
XdYaZVedthey @giving money
eYaaaZaZthey @receiving money
YYaaaXddthey @wages and income
ZYZbbXgYthey gave
ZZabbYhWthey paid
ZdlXXVeUthi
WgYaZYgXthi $
YZhaaaXZthi bang
YZhZbaYZthi chung
YZhaaaXYthi lai
jZVWXaafthie*
dZXYZecYthien
haaZaWYathien $
mcYZYVZYthiet
ncZZYWWYthiet yeu
YYYaaXbithieu
YZZaaddZthim
dbbdXWdWthin*
ZbcdXXeXthing
bcYeZYZZthing $
hZaaaZXZthir*
gZaZaaYYthird
ccTdVaebthis
cdVdZcbVthis month
ZZaaaafZthis morning
dXZZYYhZthis week
eYZZZYdathis wk
iWYaZcYZthit
gYZaaZXathit $
fZZaaYYathit ba
bYZaaeXathit bo
haZaaZWathit heo
jXaZZXZathiết
caZaacYathiện
XZaaaaeZthiệu
caVYceeVtho
dXZaZccZtho $
fYZaaYdZthoa*
fYYaZZdZthoai
eYaaaaYathoai .
gcWZZXfXthoi
eXYaaZdZthoi .
YYZaZfcZthom
dXZZZfaYthon*
eXZZZgZYthong
bZZaaZcZthoại
eaWZYbhVthre*
eaWZXcgWthree
beYaZXfWthree @times and dates
YYabbagXthree nights
daVYebcWthro*
cXXZYdfXthrough
bcXZZeaXthru
ZeXYZWdethu
heXaaXaVthu #
gTXZZWhdthu $
ciYeYWWXthu .
ZdZZZabZthu @feelings and greetings
YYZabaiXthu lao
gVWXfXbcthu nhap
WVXaaYihthu tien
WWeZZedYthu vien
ZmXaZXWZthua
ahZaaZXZthua $
XXfZaeaYthua*
YZfZaYcYthuat
YZfZaYcZthuat $
fWfZZWcWthuc
WZZaaahYthuc @tools and materials
kXZabYVathuc an
XZZaaahYthuc tap
ahXWXSbkthue
WWXZbYhgthue #
eXXZaYhYthue $
WaabaaWhthue cho
gWYaYYUkthue nha
YXabbaWhthue phong
kZXbaaXVthue thu
WiYaZZWethue xe
eUXaZhaZthun*
eUWaZiZZthung
kXZbbXWathung #
bZZaadXathung $
YZZbZhYZthung cong
jWWYbZiTthuo*
oXZaaWXXthuoc
eZWbaXdathuoc $
fZZZaZYbthuoc cam
gYZaaZXathuoc da
fZaaaYYathuoc ho
fZYaaZYathuoc khop
gYZaaZYathuoc nho
fZaaaZXathuoc tay
ZXWYddnSthuong
gXXZXfcWthuong $
XaaaaZfZthuong doanh
YYaaaZhYthuong du
YZaaaZfZthuong nong
XaZZZZlWthuong quy
YaZaaZgYthuong tet
cXXZgXfYthur*
fYYaZZdZthurs
fYXaZZdathurs $
XYYagXfZthursday
YfUYZWcithuê
YZdaaZbZthuật
fYcaaYaXthuế
jYYaaYZYthuốc
bYYaZfbZthành
cZbaaZZZthág
bYYbbXcbtháng
dWddYVdYthêm
daaaaZYathì
fbYaZZZZthôi
cZaaacaZthông
YZZaaafYthù
bWYbafYathùng
aYYaaceYthư
eZaaaZYathường
VZYZdYlWthưởng
ZZeaaaZathạc
XbgZZbYYthảo
YZZaaYhZthầu
YZfaaXcYthầy
acbZYcaWthằng
gdcYYWaYthẻ
eYYaaZaathị
hZZaaZWathịt
cZZZbcYathọ
YaZaaZdathối
ZdZaaXdZthợ
XgZZZXXfthụ
dYZaaZdYthứ
gYdaaYWZthức
aXddZZbYthử
YaaaaaeYthực
deZbZXZZti
YZhaaYbZtich
VkdXdaWVtick*
ZkfYeVSWticket
dfeZYXVZticket $
UjXZYecYtickets
WhZaaYbatickets $
XYZbaXjatiec
gXWaYXjXtiem
dXcXZWbftien
aWWZZhZctien $
XaYdZdXdtien @giving money
aYYZeXfYtien @rent and housing
fZZZfaYXtien @savings and investments
kYWcaYWZtien an
eYbaYXVgtien cho
bZZbZZeZtien com
WZZbbYjXtien cong
XZcbaZeXtien day
iYWaaZTftien dien
VZXfXfVhtien gui
WXZaablWtien hang
WYkbZWbYtien hoc
XZXaaZVltien lai
UYXaagkWtien lam
XWZaaZcgtien mat
XYZaXYlZtien mua
YYYbaVlatien mung
sYXbYXTYtien nha
eeYaaYYZtien nuoc
kXXbaYVbtien phong
WiYbaaYZtien san
cXYbaaVhtien thue
XaZZeadXtien thuong
fZYaaZWetien tro
fYYbaYbYtien xe
XehZZVdWtien*
UfiZZVeWtieng
VhVaaYgYtieng $
ZZgaaZYatieng anh
ZYZaaYeatieng dc
ZZZaaaeYtieng duoc
ZZdaaaYatieng nhat
XZXVmYWgtiet
XZXVmYWgtiet kiem
lXYZaXZZtieu
iZYZaYXatieu .
eZaaaaZatieu go
YYaaaZjXtikt*
XYZaaZjXtiktok
ZYYaZZhatil
XXYaaZlZtill
XXZabahZtill $
gWfYZcVYtim
XfXZYceYtime
XdZZZdcYtime $
gcYZZYaYtime*
gcYZZYaYtimes
YWdYXlbXtin
YXYZZmYZtin $
ZZZZYgcZtin .
WcdVccXctinh
YdZZfZYZtinh vao
bbXYXejTtip
ceYaZYdWtip $
ZZaaaYgYtip from
YYaaZZiYtip jar
XdZZZWiYtipp*
ZXZaaXjYtipped
ZYZaaYiZtipped $
ZZabbYfZtipped me
VWeXYcnVtips
YZZZaZjXtips $
YZZZaZkYtips .
YZZZahYZtith*
YZZZahYZtithe
YZZaahYZtithe $
fYZaaZYatiu
eZZbZYbZtiêm
gZYZaZZatiêu
VffaZXbYtiếng
YaZXhYYdtiết
dZaaaZZatiếu
dZaZaWcctiền
YZZaaYgatiệc
XZYaaZiZtiệm
ecZYccaTto
ZYYaaecYto #
bZfXdTYdto $
fYaaaZYato .
fXYZXhXato @family
aYeaZeXYto @giving money
kWYZfXYXto @places
egZaZYXYto @receiving money
YZaaafZato @religion and donations
gYabaZWato @travel
dWXZZbhYto a
gYabaZWato airport
fZZaaaYato be
ZYZaaZhZto loi
YYZaYiYbto mama
XYeaYgYZto my
XkZaZYYZto play
YYZaaafato roi
ceYaZXbZto see
bZbVdfdTto the
fYZaaZbYtoa
ZVeZYaiWtoan
YZfaaYaZtoan #
ZZabaZeZtoan not
ZXhZZYfYtoc
aTcXeVibtoda*
aTbXdVjctoday
bZZaZacZtoday #
WXXaZZnYtoday $
aVeXeWcctoday .
YZiaaZXZtoei*
YZhaaZXZtoeic
iXZaaZXZtofu
bYbYYchUtoi
XYYbaaiZtoi #
eWeZZXbZtoi $
aZZaaYeZtoi .
WYYbaajYtoi nay
XcYaaeaZtoi qua
WZabbahXtoi thu
iYZbbYWatoi vs
hYYYYYeYtoke*
fYZaZZbZtoken
gXaaaaYZtoll*
gXaaaaYZtolls
hUaYYgbWtom
ZZbaaeWatom #
hWbZZZcYtom $
bZZbbZdYtom @giving money
hZaaaZXYtom @refunds and paybacks
XZabbZgYtom @wages and income
hZaaaZXYtom back
fYaaaYYatom nhay
XZaaaZgYtom paid
aYZaaYaetoma*
fXXaagWZton
gXYcaZaXtong
eZZcaaXYtong $
XXZbaZiZtoni*
XXZbaZjZtonight
YZZaaZgYtonight $
ZYaaaZfatonight .
deYaaXcXtoo
VeUWeaiZtook
adYYYXjYtook $
XhZaZXcZtook the
iYYaaZYZtoot*
jcWdXWbVtop
ibYeZZUXtop @repairs and services
YdZaaZcZtop of
icYdZYVXtop up
eZaaaZZZtopp*
eZaaaZZZtopped
dZaaaZZZtopped up
ddYZZbaXtota*
edYZZbZXtotal
bcZaZcYZtotal .
XfWaZZiXtour
YXYaaaiYtour #
ZaZbYXhZtour*
YbZaZYfatournament
WYYZjYWftowa*
XYYZjYWftowards
ZcZaaYdYtown
dYaaaaaZtoà
bZZaZZdatoàn
YYcaaafYtoán
fXYYYUidtra
fXYbaZdYtra #
ZZWZZViftra $
jWYbaaXatra bang
VYabbZjYtra cong
hXaaaaWatra da
eYgaaZWXtra gop
gZYYaaWdtra lai
hZaaaYZWtra luong
iXXbaWfWtra no
XZZabZgZtra not
ZXYaZWhftra tien
XccbWbXetrai
gZZaaYZatrai @groceries
XZYcZaYhtrai phieu
gUgZYWgWtrai*
kWYaZYaZtrain
gYZbaZYatrain to
WYhaZYdYtraining
gUXZZedXtram
ZYZaaZgZtram $
hYZbaYXatram xa
cdWZZYgXtran
acdWbZcXtran*
WagYYbeWtrang
YYfZbZbZtrang #
YWhaaXdZtrang $
fdXaYXcYtransfer
bWXZfcYctransferred
bWXZfcYctransferred $
ZYYbaZgZtranslation
ZZZaaadatranslation #
eWYaZYgZtrav*
fWYaZZgZtravel
XaZaZYiZtray
WfXYYeeYtre
ZYZZaagZtre #
YYZZZeYftrea*
YXZbaZiZtree
YbdYZVbetren
cgXaZYYatreo
YeadeaWVtri
eYZXiYXYtric*
VefYYXZftrie*
XZYaaZaftrieu
YYaZaZiYtrim*
YXiZaYcZtrin*
YXiZZYcZtrinh
ZYdaaYcatrinh $
XcjZfUYXtrip
ZZfZdWbYtrip to
jSUYYdcetro
dZaaaZXctro #
cYZaaXiWtro $
aYZbbZWgtroi
fWdaaWcZtron
cdWXYbgWtron*
ddWYYbfXtrong
fdYZZXaYtrou*
eYZZaYcZtrousers
bYZaaYfZtrousers $
eUbZXcbctru
WabaafZatru $
iVYaaXfYtrua
eVYZaYgZtrua $
gZZaaZWZtrua com
hXZabaWatrua thu
eXYaaZeYtruc
aXZZfYeYtruc*
ZYZZeYeYtruck
eVdZZbdXtrun*
dUdZZcdXtrung
gYZbaYXatrung #
dYXbaYdZtrung $
dYZaaaaZtrung .
aYYbbZeatrung ga
dXYZaeaYtrung thu
eYYaaYaatrung vit
bcbXXYfZtruo*
eWWaaWfdtruoc
fXXaaYeZtruoc $
eZaaaaYatruoc co
abcXXcfVtruong
gWeaZXaYtruong $
afXZZXdZtruong .
YaXbaYgZtruong thuong
ZgVZZXZgtruy*
agVZZXYgtruyen
ZbaZaaeXtrà
cYYcZYZdtrái
aZaaaabatráng
XbcZaYadtrên
YZfZaZaatrình
YdYddYZZtrí
XYabaYgatrông
dZcaZbWYtrú
eXZaaYeZtrưa
YYZbaYfatrương
eYYaaYdZtrước
adcZZYbYtrường
XYdaadbZtrưởng
cYZaadZZtrạm
fYZYZWfatrả
ZaZZaaeYtrận
YdYZZccZtrẻ
cYaZadZYtrị
gXYaZXaetrọ
dYbaaYZatrọn
bZZaaZgYtrợ
iZYaaZWatrứng
YYYaaZectrừ
dYZaaZbZtrực
bZbhUcdStu
hZYZabXZtu thien
egTdXdbRtuan
ZfYaaZcXtuan #
iWZZaYfWtuan $
fYZfYZYYtuan .
gdWZaYcWtuan nay
dXYYaXTptuc
bYYZaYWjtuc $
TgZWXecetui
YXZbbZhYtui $
WYgaYdbXtuit*
XYgaYdbXtuition
ZZhaaZXZtuition fee
YfYZZYgYtune*
ZXaaaYhZtuned
ZXaaaYhZtuned the
XcWZZbiYtuoi
aeZaaYbZtuoi #
XXYaaajZtuoi $
XhXZZdaZtuon*
XgXZZdaYtuong
dXZaaZcaturk*
XYfaaYcatuto*
XdZaaXgZtuye*
XdZZaXgYtuyen
YZaaaZeatuyến
eeWdZXbVtuần
YYYaaagatuổi
baYaZXgZtwin*
baYaZXgZtwins
YfZaaacWtwit*
YfZaaacWtwitch
ZZaabagWtwitch payout
chaWVShctwo
bZdYXXdetwo @times and dates
YhZbaZXZtwo @transport
YZabaZeYtwo @work done for others
bXfaZZXdtwo days
ZcZaaZbZtwo hours
YaYaZZaftwo nights
YgZaaZYatwo tickets
cYYaaaeYtwo weeks
bYZaaXcdty
YZaaaZgXty tra
ZYZZaZdetài
cdYaZYbYtàu
aYZbaZdZtác
bYZbaaeYtám
YdZaacZZtân
bYZaaZeYtây
fYaaaYZatã
eZaaaZYatét
VcdYcXadtính
dZaaaaZatíu
ecZaaXYatô
bYaaaeZZtôm
XcZZaYddtúi
XcZaaZeYtăng
dYYdZaaZtư
adaaaZYatươi
XdZaacaatượng
XZabaZgZtại
baZaaacZtạm
eYZaaZYatấm
YYaaaZfatấn
YZabaZZetầng
WfgZZXbYtập
dZaaaYbZtắc
aXaaZjXZtặng
eZeaZYXZtế
XfZaaYdZtết
dYZZZccYtệ
aZZaaZdZtỉnh
aacaaWfXtối
YYZaaafatổ
eYZcaaaYtổng
bZZaaacatới
ZYeaaYaatờ
XaYaaYfatủ
YZZZaZXktức
aXcYYddYtừ
bXZaZYgZu
YXZbaZhau #
cVabaYhXuber
dXabaZcZuber $
cXaaaaeYuc
cZaaaaZauc @groceries
dZaaaaXauc ga
YXjaaYYaudem*
YXjaaYXaudemy
ddfWVeXWunde*
ddeWVeXWunder
jXYZZYZaunder @buying
YYZaZgZaunder @giving money
ZYhaZYaZunder education
jXYaZYZaunder necessities
YWXZZjfXung
YYYaajWaung ho
cYdaYYbZuni
YYYaafdZunic*
YYYfYfbXunio*
YYYfYfaXunion
XYZZaYYkunit
XYZaaZYiunit #
gZZZZZZZunit*
gZZZZZZZunits
gZZZZZYZunits .
XXZaaZlYuon
YgfZZXXYuong
dYUfWTgfup
cZZZaaYdup #
fZVfXWbcup $
ZZZaaZeaup .
YaaaZYfZup front
aYYZaZiZupgr*
XYYaaXZlupst*
XYYaaXYlupstairs
YYZaaYbfupstairs $
YaaaaZXgupstairs paid
fZZaaZaZurge*
gYZaaZaZurgent
gYZaaZaYurgent care
giXZXZWYus
chYaZXXaus $
feYZYbWZus .
ZVkYXVcfused
fZZaaaXaused to
cYYZfbYZusua*
cYYaebYZusual
cYYZebYZusual $
YYZaaZhZuốn
bcdaZZYZuống
ZiYaaZXZv
edWYYedWva
WYZaaYjYva #
cZYZZcdXvac
hcYYaYXavai
gcYYaZXavai $
YgZZaZZavalo*
YgZaaZaavalorant
gUfYXVecvan
XYcbaZeYvan #
hYZbaaXYvan $
cYaaaYfWvan phong
XfXhbXYXvang
aYYgYZcZvang $
ZZZgXZZcvang*
ZZZhXZZbvanguard
YgYheZSWvao
dYcZfYYZvao @friends and flatmates
XYZjfYXXvao @savings and investments
ZhaZZZYZvao huong
dhXXXdXYvao muc
dYbZfYYZvao nhom
YaYehYXYvao quy
ZZZZaZddvao tai
cXWaZgcXvat
ccUYYXibvay
gYXaaYeXvay $
XYZbaXmWvay me
YhZaaaYZvbuc*
YgZaaaYZvbucks
YidVUacave
WgdWWThdve $
YhXaZZbZve .
YiZbbYYYve @asking
YiYaaZXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXave @sports
bbYaaYdYve @times and dates
YhZbaZXZve @travel
WeYaaYeave ca
YYYabahZve chai
ZfYaaZYave concert
hbYaYYXZve may
fVXabXgYve sinh
WaYbaiZZve so
bXXbaZfave thang
XiZaaYYave vao
hXZbaaYZve xe
XkYbbYXYve xem
eZaaaZYavenu*
eZaaaaYavenue
dXZaaYcavest
dZYaaYcZvet
cVZYYdbevi
iYYbaYXavi $
ZZaaagXZvi @religion and donations
ZZaaagXZvi nguoi
jZYaaYaYviec
cZZaaadYviec #
jZZaaYWZviec $
hacXXeYUvien
fXXabXeZvien #
ideZZWWXvien $
dXYZZiWZvien*
ZYZaajXavieng
eXYZaXhYviet
ZZZaaadaviet bai
iZZaaZYYviet*
iZZaaZYYviettel
XdZaaZcavinh
ZYZaabgXvisi*
bYZaacaZvisit
iWYbaXbavit
fYYaaYaavit $
gYZaaZYavita*
gYZaaZYavitamin
fZZaaZZavitamin c
fcbZYbYXviên
ZZZaafYaviếng
ZaZZZaeZviết
gaZaaZYZviệc
eXXaafYZviện
dYZaaYcZviệt
WeYaafXZvn
YZaaaZWhvnm
ZZgaecZSvo
aYfaZXcZvo $
ZYdeXdYZvo muc
kZXbaYWZvo tien
ehVbcZVYvoi
UVYaZffevoi $
fbYahWUYvoi @family
XiXaZXdYvoi @friends and flatmates
dfZaaYWavoi @groceries
bYZaaeXavoi @health and units
gYZbaXYbvoi @medicine and doctors
XjebZXWYvoi bo
gXaaaaWavoi chi
gXZaaZYavoi dau
gYaaaYYbvoi nuoc
XYYgZYXgvon
XYZaagbZvong
XkXZaYaavot
dbZaZaaavouc*
dXZaZbbavoucher
hagYZUYXvs
hYZbbYXavs ban
cfVZZWaevu
hWcYYcbWvua
jYYbaXXZvua tra
WdXaaecYvung
WfYaaYfYvuon
dYZaaZcYvuon*
dYZbaZcYvuong
bZZaaacZvuông
YcZfYZaZvàng
ZeYedaWWvào
fYZaaYeYvá
dkVZZeTXvé
YZaaacZdvì
UbcbdacWvô
ZZZaadZavùng
bYeaaYcXvăn
YdZaaabZvườn
YXhbaYaZvẽ
bUWZYbhevề
aXYabYgYvệ
fYZaaZZavỉ
fZZaaZXavịt
beYYcaYZvới
gYXaYdXavợ
ccYaaZYcvụ
fYbZZcZXvừa
ekVYXabWw
XiYaZXdYw the
XYZaaZmWwage
YZZaaZjXwage $
WYYaaYpWwage*
WXYaaYpWwages
YYZaaZjXwages $
YZZZaZgZwages .
ZZaaaZgYwages in
YXZaaZhawalk
cXYaaYhYwalk*
YYZaaZhZwalked
cYZaaZdZwalking
cbeZXWdYwant*
aXfaYXfYwanted
cYaaaZcZware*
bYaaaZdZwarehouse
faVYXccbwas
dYYaaeZYwas #
gdYaZWcXwas $
YcaaadYawas a
fYZaYYeYwash
fWZaZXhYwash*
XYZaZYjZwashed
iYaaaZWZwashing
gZaaaZXawashing machine
WeXZeeYYwatc*
hcYZZXbXwate*
gdYaaYZXwater
ceZaaZXYwater $
gZaaaaXYwater bill
cXZaaZfYways
XbZaYgaZwe
ZUWZeeiXwedd*
aUVYffhXwedding
YYYaZgaawedding $
ZaaaaYeZwedding balance
YZaaaXgawedding dress
ZaZaZgXawedding envelope
iTXZgVhVweek
XZaaaagYweek #
dXZbZYgYweek $
hVXZfWcXweek .
XecVdTceweek*
UfeYWWedweekend
WbeYXXddweekend $
bXYagZdXweekly
ZccYXXdcweeks
accZZZcXweeks $
aeVfXVjVwent
XXZZZZlawent $
YdYaaYfYwent on
aeYeYWbYwent to
aeZaZYeXwere
XXXYYgjYwest*
fXYaZZeZwet
WfYaZZeYwhee*
XYZaaYdfwhil*
YYZaaYdewhile
ZYZbZgYawhip
ZYZbZgYawhip @weather and sport results
ZYZbZgYawhip round
ebhZZXWYwhit*
dchZZXVYwhite
XXZaZfeawho
eXZaYYgYwhol*
dXZaYYhYwhole
fdZaZZXYwi
fddYWaVYwife
XfYaZacZwife*
YfYaZadZwifes
jXZabZXYwifi
fZaaaZYZwifi $
bfYZZYcYwin
WgXZZeaYwine
YhZaaZYawine $
fXXZfXXdwint*
fWXZfXXdwinter
iXYbaYYZwipe*
iXYbaYYZwipes
fYZaaYZawipes $
dgZWUafXwith
XXYaZfddwith $
bfZaaZXZwith @friends and flatmates
fZZaaZXawith anna
fXYbaWeZwith my
dfWZXYeXwith the
bXYaZZiYwk
eYZZZYbawk .
YZfaaaaZwks
YdZaaXfYwon
ZXaaaZhZwon $
iYZaaZXYwool*
ZXZbaZiZword*
YYZaaZgZwords
ZZaaaaeZwords at
jdWZaXZXwork
bdYaaZZZwork $
XWhYgWeXwork*
ZYhaZZYZworkbook
YYcaZYgZworkshop
YcYZYgbYwort*
YcYZYgbYworth
bfaaZYXaworth it
YfYZZYbbwow
YYZaZYgawrea*
YgaaaZYawris*
fdXWWZgZx
febYYUgVx #
YdUYXbhcx $
jWZabaWax quang
fccXXbbWxa
fYXZYfZYxa $
ggVXYWgWxam
nXYZZYXZxam $
pWYaaXXYxang
fZaaaZXZxang #
lWYaaXaYxang $
dZaaaaYaxang day
hXaaaZXZxang di
eZZaZZcXxang xe
iWYZZdZYxanh
iYYaacWZxanh $
VWXZhgeWxay
YYZagdYYxay nha
iXaWcVacxe
aeXaZXadxe #
ebXZVWdexe $
kWZaaZXZxe buyt
YZYaaZiYxe cu
bcXZdfXXxe dap
ccYZfYXYxe may
fWZaaZcZxe om
gaYaYZVexe thang
UoXbaVbYxem
YfZaaZYZxem kich
XiZaaaXaxem phim
iXZaaYYaxeo
gYZaaZYaxeo $
fXZbaYZaxeo tom
fYfZZWaXxep
cZYaaZcZxet
dZYaaZcZxet nghiem
VZXZfhbYxi
ZZZaaWiZxi $
ZZZaaeZaxi chau
ZZaaadZaxi cho
jZYbaYXYxich
YXfZZjVYxin
YXYbaiXaxin $
gXdaaYXaxiu
YYaaZZgZxmas
jWfZZXWYxoa
mXYZZYYZxoa xam
fXZbbZYaxoai
lVXZYXeYxoi
fXYZZYgYxoi $
fZaaaZXaxoi mo
gYZaaZYaxoi xeo
cVXaZdfXxom
YXXaaXnXxong
YZZbaYgZxong #
gXdZZYYZxoá
YYZbaZfaxuat
eYZaaYdYxuon*
dYZbaYdYxuong
cZZaZZeZxuye*
cZZaZZeZxuyen
fZZaaZXZxá
YYZaeeaYxây
YZZZZceaxã
dZaaaZZaxèo
aZZaaabaxét
ZYZaadcZxì
gZZaaZYZxích
dZaaaZYaxíu
dYaaZcaZxóm
fXZaZZcZxôi
eeXZZXdYxăm
kXYaaYZYxăng
eZZaaaYaxương
caaaaaZaxối
gXWYZfbXy
iZYaaZXZy te
fbYZXYYeyear
fYZaaZZZyear $
ccZZXYYeyear .
YeeZYdWYyear*
aYeaZeXZyears
aeYaZXfXyen
lcXYYWbXyeu
idYZYXXYyeu .
YXZbaZiZyoga
cYZaaZdZyogu*
ceXZYeYXyou
dfZaaYXZyoun*
XWabbZjXyout*
XWabbZjXyoutube
YYaabafXyoutube tra
acZbaYdYyên
jWZZZXbZyếu
YYZaaYhazip
YjYbaZXZzoo
YZcZZadZán
bcXZaYeYáo
cYaaaZaaâm
aYcaaYcaô
dYaaaZaaôm
ZXaaZdeZông
ZYaaaadYúc
eZZZYdbYăn
adZaaaYađ
dZaaaaZađa
eYcZaaXađau
XXYbbYjZđc
edaXWcZZđi
dYaaaZcZđiều
eaZaaZYađiểm
gXXaaXbcđiện
gZZbaYXađong
faZaaZYZđà
cbYZZcbYđài
YeaaaZbZđàn
YhYZZYcZđá
WWYabdfađám
bdYaZXcađánh
aaaaZaZcđáo
aYZaaZeZđã
cgXaZYcXđêm
YZZaahYZđình
YaXcZbeYđó
dZeXXZYdđóng
ZYabaZfZđôi
dYZaaabYđông
XcZZaZbdđúng
XfeZaZXZđăng
aYZaaZfZđơn
fWaaZZacđưa
hXZbaYXađường
WWXbaWkeđược
aYaZeaaYđại
cYZacdYZđạp
YfZbaYbZđảo
XYZYgccYđất
ZdddYWbXđầu
dZZaZeXZđầy
hYXaaZWdđậu
eZaaaZYađắt
XXdZZcbcđặt
dXeaaZXZđề
XadYgXXcđể
daZaaZZZđịnh
ZecaaYZZđồ
abdYZccWđồng
jXZaaYZZđổ
ccZZYcYYđổi
gdZaaYWZđộ
YZZbaeaađội
YZZaZZbfđộng
XYdaZYdbđợt
YYZaaacdđủ
aeaZYcbVđứa
ZYZaZfbZđức
dYdZZZYađừng
ZaYaaeZaấp
bdZaaYZZốc
aZZaafXaốm
aaeYeXWZống
dYZaaYdZổ
ceXZZdaYở
YZZaafYaủng
cZaaaaZaức
aZYaaYhZứng`
