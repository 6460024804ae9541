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
becWWbaa# #
gceZUVab# $
adYacXab# .
XjZaaZXZ# @alcohol and going out
fgUaYTZf# @asking
ebXaZYba# @baby things
bXZabagX# @bills phone and internet
YcaWXcae# @buying
YZZaaZgZ# @car fuel and parts
dVWYZWig# @clothes and shoes
dcZaZYbZ# @correcting
WVbcZegY# @cosmetics and hair
ZWZZZYge# @deleting
agYZaYcY# @drinks
ZdbYWahW# @family
WbfXXfbZ# @feelings and greetings
XWdaaYhY# @friends and flatmates
blXZaYXY# @games music and films
XYYaaZia# @gifts and occasions
XaaVZdbf# @giving money
dSfYYVee# @groceries
cecYXbbV# @health and units
bVXeaXiY# @hobbies and garden
bYYaYcgY# @household things
YWgZZYce# @insurance taxes and fees
ZWYZZfgY# @meals and snacks
bWdZZXbc# @medicine and doctors
aUcZZWef# @people and firms that pay
bXdZZYdZ# @pets
cYZabXeZ# @places
aVWccXah# @receiving money
WYfbaYeZ# @refunds and paybacks
VXYZYYme# @rent and housing
XXYlYZYc# @savings and investments
ZWhaZWac# @school and books
WeYaaYfZ# @selling and takings
eZdaaYZY# @shops and brands
XeZZZYda# @sports
cacYbZbX# @times and dates
cWbccXXb# @tools and materials
XeYZZYhY# @transport
eZVZcdaX# @travel
XWfXfWcc# @wages and income
caXccVbb# @weather and sport results
YWeZaZgY# @work done for others
YeYZeXdY# a
fWYaaZeY# am
adXZZdXd# and
WYdaaZbd# b
gXYZZZdZ# bags
ZYYaaZfZ# bai
XZYbaZjY# ban
cYZaZYdZ# banh
gYZaaZXa# bat
XeVbaZgY# be
iYYabYXa# bich
YWhbaXeW# bo
fXaaaYbZ# boxes
ZZZgZaYZ# btc
fZYbaZYZ# bua
aVhZZWiW# buoi
WYYabYja# ca
gWWabXjW# cai
hXYZbXeY# can
afYZaYcY# chai
aXXheYZY# chi
ZebYWcXd# cho
XYZaaZjZ# chu
dYYabYca# chuc
WXYZaYgh# chuyen
ZZXkaZYY# co
YecZXVhY# con
YZZaaZYh# cong
XZYkaZYZ# cp
XYeaaXeZ# cu
ZXZaaZiZ# cuoc
aVhZaXcZ# cuon
diYZZZWY# d
YZaaaaeY# da
WYZZbZjZ# dau
aeYaaZaZ# day
ibWaZZbX# days
YYZbaZfa# dc
ajXaZXcW# dem
jaXdZWYW# do
XYZaaaga# dogs
ZZZaaaea# dollar
WYZaaZjZ# don
WYYaaXcj# dong
ZhWZZdaW# dua
XYZabZbg# duoc
XbZZZZgZ# each
lXYaaZVa# eggs
XYYbbZha# em
ZfaaaZXa# film
XeYaZYhX# for
mXYaaXWZ# g
YeZaaaYa# game
YeZaaaYa# games
iYYabZXa# gb
bfXaZYbZ# gio
ZXYaaZga# girls
iWYabXbZ# goi
YZYaaagY# got
dbcYYVca# h
YZYaaagZ# heads
hXYaaWfY# hop
ZYgbaZYa# hour
WWYaaZlZ# hours
YZaaZafZ# houses
dXdaZYdX# hr
VceZYYiX# hrs
iYYaYYaZ# in
adXZafWa# inch
fZVZcbbY# k
hcVYZbZY# kg
WXZbbZcg# khach
adXaYbcZ# kids
afXaaeWZ# km
hUVYZffX# ky
hYYaaZXZ# l
bXZaaXbf# la
eZZaaZYa# lang
eXZaaZcZ# lb
ZadaaZZa# lessons
fWWZZfdX# lit
dXYaaZfZ# litres
ddYZZYbZ# lo
iYYZbYXa# loc
gfWbZXXZ# lon
YYYbaahZ# lop
edZaaZWZ# luot
fUXaaaeZ# ly
hWbYZYfW# m
XXabaYga# may
feYbZXWa# me
hXYbbZWa# mieng
cYabaZcZ# miles
cXaaaZdZ# min
dYaaaZaa# minh
gZgZZYYV# moi
aWdYZbac# months
YfZaaaYa# movie
hYZaaYZY# mui
YfZaaaYZ# n
XfYcZYVe# nam
aYdZaZcZ# nd
ceYaaZZY# ng
bZbYXcdZ# ngay
ZeTZZadd# nguoi
WZZbaYiZ# nha
VaZaaZbg# nhan
ZaYZZZbf# nights
dYdaaYXa# nop
fYaaeYXZ# now
dXYabXgY# o
ZcaddZVZ# of
fdYaZXXa# ong
gYZabaYZ# pack
YYdaaZdZ# pages
VYZbaZde# paid
YeXZZZfZ# people
XVceYfbX# phan
bZabaZVf# phong
YfZaaZYa# pints
fYZZZZdY# pounds
ZdXaaXeZ# qua
XfYZZZdZ# quid
XYhZbYYa# quyen
YYZaaZhZ# rooms
ZXYaaYjZ# s
XgZaaabX# sao
YfaaaZZZ# seats
YZZaaaga# sessions
YYZfZaXd# shares
eYYbbZaa# shirts
XiZbbaWZ# show
cZZaaZWd# so
eZdaaYZY# st
bYXaZYhZ# suat
XZZaaagY# ta
XYZZbYiZ# tan
YZYbaddY# tang
XZfXXgZa# th
gWWedYXb# thang
YZcaaZYd# the
YYZXfaYd# thu
dXYabfWa# thung
WeZaaYda# tickets
ViUbaYgY# tieng
gcYaZYYZ# times
cVgaZWfX# to
aXYaaZah# tra
WVjZaXfZ# trang
YaYaaZaf# trieu
jXYaaZbW# tuan
gZZZZZZZ# units
YhWYZXce# ve
hYYbaYYa# vi
hZYabXYa# vien
beeZZZXW# weeks
YZeaaaaY# wks
ZYZaaZfZ# words
bgUXXcac# x
bYeaZeXZ# years
dbaXXadZ$
gfUXXecV$ #
edWYYXiW$ $
ebbXWadZ$ .
cfcZYdTY$ @alcohol and going out
dbaXXedU$ @asking
gXYaaXca$ @baby things
XZaaaYfZ$ @benefits and allowances
jcYYZXcV$ @bills phone and internet
YWaeXdZd$ @buying
edaXWVdc$ @car fuel and parts
bceYYWdY$ @clothes and shoes
acaYbVcc$ @correcting
fWYaaYda$ @cosmetics and hair
dfXaZXbY$ @deleting
fbYYYXbb$ @drinks
hXZaaZaa$ @electronics
bbbZXadY$ @family
fZeWWacY$ @feelings and greetings
chXZYXeX$ @games music and films
XWXaZjcZ$ @gifts and occasions
hdaXbcXT$ @giving money
ncWZZVZY$ @groceries
hhYZaWWX$ @health and units
ZdeZZXcX$ @hobbies and garden
beXcXbcW$ @household things
gXXaaYdY$ @insurance taxes and fees
WYZaaYcg$ @loans and debts
feWXXbcX$ @meals and snacks
mYYaaXWZ$ @medicine and doctors
cYZbbYeY$ @people and firms that pay
bXZaaYfZ$ @people one pays
aeYZZgXY$ @places
adbXXVfc$ @receiving money
gaWZYWcd$ @refunds and paybacks
bYYaafXZ$ @religion and donations
hYaWUdZd$ @rent and housing
ccYZYXgX$ @repairs and services
bXddeaYU$ @savings and investments
bbgZXeWX$ @school and books
adXZYYhY$ @selling and takings
dYZYXZiY$ @shops and brands
YgYaaaYZ$ @subscriptions
cdcZcacQ$ @times and dates
ccbZYXeW$ @tools and materials
ZhYaZXdX$ @transport
XhXZZYae$ @travel
ZaZbXUeg$ @wages and income
ccbaYXdX$ @weather and sport results
decZZWaX$ @wishing and planning
iXYZYYeY$ @work done for others
XebbcZdT$ a
dXZaZYgZ$ after
bXZYeZdY$ all
XZZaadeZ$ altogether
cbXZYaeY$ an
ccbXXYeZ$ and
giXXfVYV$ at
aXZaaZhX$ back
YXYaaYlY$ ban
bchZZYXX$ bang
aYaaaZda$ banh
XeaaaaYa$ bap
fZabaZYZ$ bc
gXZaaZZZ$ because
cYaaaaaa$ before
cZdYdYYY$ bob
gZZaaaXa$ bread
gXaaaZXa$ bun
XYYaaZiZ$ buoi
eYaaaZYa$ butter
aYZaZYiZ$ by
iYZbbYWZ$ ca
iXaZZaYa$ cafe
eZZaaZZa$ cai
XbcaZYae$ came
dbcZaZWZ$ canh
YYYaaeba$ card
XXYZZXkd$ cash
WaaaaafZ$ chan
fYZaaaYa$ che
iYYZZXcZ$ chi
feXaYXaZ$ chieu
ZhXYdXdW$ cho
fZabaYYZ$ chua
YbXdZXfb$ co
ZZZaaafY$ com
XeYZZYeZ$ con
fXXZYfdX$ dai
fYdYZYZZ$ dau
YaZZhZZZ$ de
XcebZXcY$ deposit
gWYaaYcZ$ di
bfZaaZYY$ dich
jZaZaZVY$ dien
ZdXZZddX$ do
gYcaaYXY$ dong
ceYfYYXY$ dont
gWZaZYZd$ dua
adTdVdiV$ each
WZZYYZja$ etsy
iYYZZZYZ$ even
XYYZgcaZ$ every
gYZaaZYZ$ expense
YYZaaZhZ$ extra
eaaVXbbc$ for
UdWeXbiX$ from
fYaaaaXa$ ga
eZaaaaYa$ gas
YiYZZYaZ$ gone
eZaaaZYa$ gung
cfZaaZYZ$ hai
fdYaaZWZ$ hanh
bYaaZYea$ hat
eZZZZYeY$ he
fYaaaaXa$ hoi
YZZaagZZ$ home
YZaaaZfZ$ houses
bfXZZfWX$ i
UXReffea$ in
YZaabZXg$ interest
dZaaaaZZ$ internet
XWXkhXXY$ into
XZZaaZiY$ invoice
XZaaaZfZ$ khach
aZZabYfZ$ khoi
ZZZbdZcY$ ky
dXZaaYda$ lol
cYZaadYa$ luc
hXZZZXdZ$ lunch
YZaaaahY$ luong
aXeaZXca$ ma
hYZbbZXY$ me
ceXZZYbY$ moi
dXbZagXY$ month
ZddYXXfX$ mot
daabaZYa$ mua
hYZaaZXa$ muc
fYaaadXY$ my
bcZaaYbZ$ n
ZYaaaafY$ net
aYZaaZfa$ ngay
chYaaXZX$ nguoi
jXZaaZXZ$ nhe
bYZaaZaf$ no
dcaaaaXY$ now
eeZaaZUa$ nuoc
XXeeZZaZ$ of
gmZTXhVQ$ of 1 digits
lZYYZYZZ$ of 10 digits
dfaUXbdV$ of 2 digits
aVbcaZfZ$ of 3 digits
cTZbZaga$ of 4 digits
lfcXXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXfd$ of 7 digits
XRafcVlZ$ of 8 digits
WXYiYYec$ of 9 digits
kgaUSVbe$ of cents
ageZYUeV$ on
eeZaYdWW$ out
gYdbaZYX$ paid
dXYaaYfY$ phi
adYZZaVe$ phong
XZaaaafY$ phu
XfYaaXfY$ plus
ZeaaaZYa$ popcorn
fYaaaaYa$ q
fdZaaZWa$ quay
cZaaaaYa$ rac
iYZaaYWa$ rau
YYZaaaiX$ received
fYaaZYXe$ rent
fYYaaYeX$ roi
eYYaZYeZ$ sat
aWfaZeXZ$ second
eYaaaZaZ$ so
dYYaaYfY$ sua
bddaaYXZ$ t
ZacaaZZa$ tang
ZfcYeXaV$ thang
heWXhUaW$ the
cZZaaZba$ them
dYZaaZcZ$ they
ddWXXceX$ this
fYZaaZYa$ thit
fdYZZYaY$ thoi
eZcbaXWb$ thuoc
YaaaaZfZ$ thuong
ddcWTbbb$ tien
YfaaaZcY$ tip
XYZZZZlY$ tips
eeTWgiWT$ to
fZaaaaXa$ toan
XZYaYalY$ today
eZYaaZbZ$ toi
dcYaaXaZ$ total
XYZZiYXf$ towards
cWaaaadZ$ tra
XaaaaZeZ$ tru
dYZaaZba$ trung
WdfZYXbd$ two
fZZaaaYa$ used
bfZZaZXa$ va
XbYgeYaW$ vao
dYYaaYgX$ ve
XWdYZeea$ vo
gaWZYaXd$ voi
dZaaaaZa$ water
XeZaZZeZ$ with
ZbYZZgbY$ worth
ccWZYXiY$ x
gXaaZZaZ$ xang
iYZZZZXa$ xoi
ZcaaadYZ?
YbaaacaZ? ?
ToZVaadW@alcohol and going out
VgXaZYgZ@alcohol and going out #
ZlZXeUcV@alcohol and going out $
cdZaaYZZ@alcohol and going out .
YhYaaXZa@alcohol and going out @asking
XfaaaZYa@alcohol and going out @correcting
YdZaZfWa@alcohol and going out @games music and films
XgYaZYeZ@alcohol and going out @times and dates
YjZZZYYa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaadXZ@alcohol and going out for
XiZaaZYZ@alcohol and going out voi
ZfaaaZXa@alcohol and going out w
bcaYUbcc@asking
dVbYYccc@asking #
abXYWZfd@asking $
edWYYceW@asking .
acWXYbdc@asking @asking
ZWdYaddY@asking @buying
gZeZZWaX@asking @correcting
beaaaYXa@asking @deleting
acYaaeZY@asking @family
XZZaabfY@asking @feelings and greetings
hXZbbYXa@asking @friends and flatmates
bgZbaYWa@asking @games music and films
ZXZbaYhb@asking @gifts and occasions
caabXfSc@asking @giving money
acXeYWae@asking @health and units
XYgYZYfX@asking @insurance taxes and fees
iYZaaZWa@asking @meals and snacks
ZYZaaYbf@asking @people one pays
YdYaaccX@asking @receiving money
YeaYZaYf@asking @savings and investments
WXiaaYdY@asking @school and books
fXWaadcY@asking @times and dates
ZVeYZeXe@asking @wages and income
ZeZaaZaZ@asking @weather and sport results
icZZaXXZ@asking @wishing and planning
fdYaaXYZ@asking @work done for others
bdWeXbaY@asking a
afaaaaWa@asking but
XYhaaXcZ@asking for
edXaaYYa@asking free
YYZabZgZ@asking from
beYaaYcX@asking in
fdYaaXYY@asking my
ZYaaZgYa@asking put
WfYaZXfZ@asking the
ccZaZcWZ@asking you
fabWZgZU@baby things
ggWZZaWZ@baby things #
haZXddVW@baby things $
eXeZYdVa@baby things .
gYZaaYYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
YZfbZYaa@baby things na
gYZabYXa@baby things size
WWVeWhfc@benefits and allowances
XZZZaegX@benefits and allowances $
bbZfYYXa@benefits and allowances .
mWWaXXac@bills phone and internet
iXYaaZcW@bills phone and internet #
lWabXVZa@bills phone and internet $
hXZZZeWZ@bills phone and internet .
jYZaaZXX@bills phone and internet @bills phone and internet
eZaaaaYZ@bills phone and internet @car fuel and parts
WeXZZWdf@bills phone and internet @giving money
hYaaaZXZ@bills phone and internet @health and units
hZYabaXY@bills phone and internet @rent and housing
iYYbbbYW@bills phone and internet @times and dates
XZZaaYhZ@bills phone and internet @wages and income
gYaabZYZ@bills phone and internet and
gZabaYXZ@bills phone and internet for
hZYabaXX@bills phone and internet t
bZaaaYdY@bills phone and internet to
eaaaZaYZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbdaXaa@buying
eXamYUcT@buying #
dXcXTdcc@buying $
gZcbbXaU@buying .
fXdZZXcX@buying @asking
dXfZaZYZ@buying @buying
dYZZgZWZ@buying @car fuel and parts
VgdZaXcY@buying @clothes and shoes
jYWWagWa@buying @electronics
gVdaZXYd@buying @family
dWXXgeZX@buying @feelings and greetings
ZdVXZaag@buying @giving money
gWXYaeZZ@buying @groceries
XcWYZddd@buying @health and units
XgWZaYeY@buying @insurance taxes and fees
YaZaaZfZ@buying @meals and snacks
jZXZaYYb@buying @medicine and doctors
VdXZaajW@buying @receiving money
fXZYaZdY@buying @repairs and services
XWXlgYYX@buying @savings and investments
adiXaWWZ@buying @school and books
XYfZaYeZ@buying @selling and takings
YbWZZZhb@buying @times and dates
VfXYaYed@buying @wages and income
gfXYZYWZ@buying a
dYbaaeXY@buying and
YceaaZXa@buying cap
iYXXYXYh@buying dat
bWfaYdaX@buying for
YhYYYYae@buying in
hYZaaYXa@buying o
hYZZaZZa@buying of
YZeabYdY@buying on
jZXZaYYa@buying sua
bgWXYVbf@buying the
ZYYagXeZ@buying xe
hXWWbYdd@car fuel and parts
hcVZYWad@car fuel and parts #
hYZWZVcc@car fuel and parts $
eeXXfWVb@car fuel and parts .
bZZaaYfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYa@car fuel and parts @car fuel and parts
UbeZXegW@car fuel and parts @giving money
eXZaaYcZ@car fuel and parts @health and units
fYYaaacY@car fuel and parts @insurance taxes and fees
dZcaaZYZ@car fuel and parts @medicine and doctors
bYZaaZYf@car fuel and parts @rent and housing
gZaaaaXZ@car fuel and parts @repairs and services
iZYaYZVe@car fuel and parts @times and dates
eWYeZbVc@car fuel and parts and
jXabbZWZ@car fuel and parts di
iWYbYdYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
gXZaZYdY@car fuel and parts to
gZaYUddX@clothes and shoes
faZYYbbY@clothes and shoes #
hYaZUcbY@clothes and shoes $
bWZaaYhZ@clothes and shoes .
bWZZabeZ@clothes and shoes @asking
gWYaaYca@clothes and shoes @buying
hYZaaYYa@clothes and shoes @clothes and shoes
cYYaadbZ@clothes and shoes @family
WXeaafZa@clothes and shoes @giving money
eeYaaZXY@clothes and shoes @rent and housing
beYaaZYZ@clothes and shoes @repairs and services
fXYZaZba@clothes and shoes @selling and takings
WXYZZede@clothes and shoes @times and dates
kXYabYXa@clothes and shoes and
gVXaYhZY@clothes and shoes for
fZabaYYa@clothes and shoes n
addUZcdW@correcting
ZaWYXcgc@correcting #
ZfVZYbiW@correcting $
bWhZZXdX@correcting .
fWbZZeXZ@correcting @buying
iXZbaZXZ@correcting @car fuel and parts
dXZaaYeY@correcting @correcting
bYeaaYaY@correcting @feelings and greetings
YdZaZZda@correcting @games music and films
dcYaZcZX@correcting @giving money
dYdaaYYa@correcting @groceries
dYaaaZaa@correcting @household things
hYYaaYVd@correcting @rent and housing
XeZbaZdY@correcting @times and dates
fYZbbYcX@correcting @wages and income
WgYbZYdZ@correcting for
XYeZeeXY@correcting muc
cWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
bfYaZbXZ@correcting the
XeZaZYda@correcting to
gecYUaeS@cosmetics and hair
aWYabYiZ@cosmetics and hair #
kYWcWadW@cosmetics and hair $
fZZaaaYZ@cosmetics and hair @buying
gcYaaZXZ@cosmetics and hair @cosmetics and hair
eWbaZWgZ@cosmetics and hair @giving money
efYaZZXY@cosmetics and hair @rent and housing
fZZaaaYZ@cosmetics and hair @shops and brands
XYebaZba@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
WbYaZfcZ@cosmetics and hair for
bdaXaZZb@deleting
bdcWWbac@deleting $
cbXZZXbe@deleting .
YYZbaeZb@deleting @health and units
YfYadZXZ@deleting @insurance taxes and fees
bXZaadZa@deleting @medicine and doctors
ceZaaYYZ@deleting @transport
YdYaZYeZ@deleting to
iYYaaZYZ@deleting xam
ggTWXYfa@drinks
bbXaZYeZ@drinks #
jhXYZWYX@drinks $
feYYYYcX@drinks .
fZaaaaYY@drinks @bills phone and internet
YYaZZZce@drinks @drinks
XeaXYaYg@drinks @savings and investments
YeaaaZaY@drinks @times and dates
YZZZaace@drinks @wages and income
fYaaaaYa@drinks leo
XXaaaadc@drinks on
eceYZabS@electronics
fYdVXeaX@electronics #
dfaaVdYV@electronics $
ZYYeaZeZ@electronics .
cZZbZYdZ@electronics @bills phone and internet
YXZaaZgZ@electronics @electronics
kYWbYYXb@electronics @giving money
fZZaaaYa@electronics @medicine and doctors
fZYaaaYa@electronics m
eYaaaaYa@electronics top
ZbbWbhcU@family
cbYYXfcW@family #
cdTXcjZV@family $
daZXbbcW@family .
dcZZdcWX@family @asking
YXbbZhYa@family @baby things
cXfZZWba@family @buying
bXdbaYbZ@family @correcting
cYZbaYcZ@family @cosmetics and hair
aadXcdZW@family @family
bWYaZecZ@family @friends and flatmates
XhXaXhWZ@family @gifts and occasions
aVVZcXmb@family @giving money
ebWaYfYY@family @groceries
cXWaZcda@family @health and units
fdbaYZVZ@family @meals and snacks
fWXaZdcZ@family @medicine and doctors
bYYaadcX@family @people and firms that pay
ZYZaaZea@family @pets
VffaYeVY@family @places
YedaZcXX@family @receiving money
XXYbZeea@family @religion and donations
ZZaaZYbf@family @rent and housing
ZYZYgYdZ@family @savings and investments
WXiaeYYZ@family @school and books
XYZaadda@family @selling and takings
XbeaZcXZ@family @sports
cUhZXhXX@family @times and dates
gXYaZacX@family @wages and income
ZcXbYWhZ@family @wishing and planning
bbZaacYa@family and
aZZaabdZ@family bay
WfaaaXeZ@family chin
ZceaXYbY@family di
YXeaaXfZ@family dua
YceaZcWZ@family for
XcYaZddZ@family ha
fXYaXgZZ@family in
YXeaaYeZ@family khoa
YaaaaYea@family lay
fXYaaZbZ@family lien
ZYabaZea@family moi
TYYaaejY@family nam
WaZaaeca@family nhan
XgYaadWa@family on
ZZZbaXbe@family sau
gYbYaZZZ@family tu
aaZXXdcb@feelings and greetings
bVcdYcdW@feelings and greetings #
bYYWacbe@feelings and greetings $
caZbYXcb@feelings and greetings .
YbWaZffX@feelings and greetings @family
dcdYZVWe@feelings and greetings @feelings and greetings
YdYbaaba@feelings and greetings @gifts and occasions
fXXYeXeX@feelings and greetings @times and dates
ZebVXaea@friends and flatmates
aXYbbZgY@friends and flatmates #
bibXUcYa@friends and flatmates $
eWZaYccZ@friends and flatmates .
XddaaZZY@friends and flatmates @family
ZeYaYgVZ@friends and flatmates @gifts and occasions
YXZbaXed@friends and flatmates @giving money
fXZbaYeX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YbaaZYeZ@friends and flatmates at
VpZWWZcX@games music and films
YjcYZWcV@games music and films #
WqVYZWdX@games music and films $
cfcYXWeX@games music and films .
YcabaYcZ@games music and films @asking
beXZZZbZ@games music and films @buying
YkWaaZZZ@games music and films @games music and films
YfXaaWfa@games music and films @gifts and occasions
ccYaaZbZ@games music and films @giving money
XceaaYcY@games music and films @receiving money
caZaZYeY@games music and films @rent and housing
YVhaZYeZ@games music and films @school and books
XfZaaaaa@games music and films @selling and takings
ZfZaaZYa@games music and films @subscriptions
WddaZeZX@games music and films @times and dates
WhZaacVa@games music and films @transport
XdeaZYaZ@games music and films @weather and sport results
YgaaaZXZ@games music and films at
afaaaaWa@games music and films but
YfZbaZYa@games music and films with
VaYWcmdT@gifts and occasions
XebZYebX@gifts and occasions #
aacVaidT@gifts and occasions $
abWXeebX@gifts and occasions .
YcYafWba@gifts and occasions @alcohol and going out
XdZaZccY@gifts and occasions @asking
eZYaaYcZ@gifts and occasions @bills phone and internet
YYaaaecZ@gifts and occasions @buying
XXYaYfgZ@gifts and occasions @clothes and shoes
YcaaafWZ@gifts and occasions @correcting
WXYbamWa@gifts and occasions @family
YXZaagcZ@gifts and occasions @friends and flatmates
VcWZXjdZ@gifts and occasions @gifts and occasions
fVYZZebZ@gifts and occasions @giving money
abWZZWkY@gifts and occasions @health and units
XXZaffZZ@gifts and occasions @household things
WffaXdWY@gifts and occasions @meals and snacks
XYcbagXZ@gifts and occasions @receiving money
ZZYbZhWa@gifts and occasions @school and books
YYZbaXha@gifts and occasions @selling and takings
acbZXecW@gifts and occasions @times and dates
YYabZWiZ@gifts and occasions @wages and income
ZZaaaYfa@gifts and occasions @work done for others
bbZaaaZa@gifts and occasions and
YZZbaXga@gifts and occasions at
cWYbYlWZ@gifts and occasions for
fYaZaZYa@gifts and occasions top
ZZYYZecb@giving money
fYXXbXbe@giving money #
WabdVafa@giving money $
ecZUahXX@giving money .
VbbXXecd@giving money @asking
aWbZdacY@giving money @baby things
fYWaaXXg@giving money @bills phone and internet
dXXYfWfY@giving money @buying
eYYaaYYe@giving money @car fuel and parts
ZbfZYdZW@giving money @clothes and shoes
ZWZbahbZ@giving money @correcting
dfXZYdXY@giving money @deleting
hZYbbYYZ@giving money @drinks
aYcWahaX@giving money @family
bXWZZdbe@giving money @feelings and greetings
hgVaYbYW@giving money @friends and flatmates
XfZaaYba@giving money @games music and films
bXZaaccZ@giving money @gifts and occasions
XZdWccab@giving money @giving money
eXZaaeZY@giving money @groceries
VWXaZhec@giving money @health and units
ZaaaaadZ@giving money @hobbies and garden
fYYaZYaa@giving money @insurance taxes and fees
dZYbfYYZ@giving money @loans and debts
ZXZaZedY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
cWdbaXgV@giving money @people and firms that pay
dZXaafXZ@giving money @people one pays
ZWYaaiaY@giving money @places
cWdaZdbW@giving money @receiving money
hXXaZgZV@giving money @rent and housing
bYZZaZcd@giving money @repairs and services
ZXeZYfbX@giving money @school and books
WdZXadZd@giving money @times and dates
XZZafYeY@giving money @wages and income
ZcZaZdcW@giving money @weather and sport results
ZXYaZdgY@giving money @wishing and planning
cYcZfXUd@giving money @work done for others
XXXaZgae@giving money a
fYZbaaZa@giving money bang
WfeZZWdY@giving money cai
YXbZagcW@giving money co
XYabbZhY@giving money cong
XWYaYhae@giving money di
UfYbachU@giving money for
YZabaaeY@giving money from
iYYYXViY@giving money gui
aXXZZedb@giving money her
cYYaZYiY@giving money in
eYYaaeYY@giving money it
WZhbaYZZ@giving money lop
ZSWYXdhi@giving money me
cXYaZfcY@giving money my
fYbaeXWY@giving money na
gYYaaXeX@giving money nam
YZaaaZeZ@giving money not
dYYbaYfX@giving money on
ZZaZZZbf@giving money out
daeZYcWY@giving money qua
XYWZegWd@giving money quy
ZYYaaYah@giving money roi
cYaaacaX@giving money thang
bcWYXgbZ@giving money the
XZaaZYce@giving money their
eZYaaZbZ@giving money them
cXZaZada@giving money tho
hWeZYaYY@giving money to
jYbZZZWY@giving money tom
gYYaaYbZ@giving money truoc
dabfbZXV@giving money vao
bYadbbYY@giving money vo
hZcWYYeX@groceries
fZYZYdbX@groceries #
kXbXaWbX@groceries $
jdcYXUcW@groceries .
fZZbaXaZ@groceries @asking
bYZaZXbe@groceries @buying
ZYXaZedZ@groceries @car fuel and parts
cXbZdcYY@groceries @family
dXZbaXea@groceries @gifts and occasions
ecbZZXaX@groceries @giving money
keWZZXXX@groceries @groceries
dXYaaccZ@groceries @health and units
gXZbaXab@groceries @household things
bgZaaYXa@groceries @meals and snacks
gYZbbZXa@groceries @places
cXdaaZcX@groceries @receiving money
eYZaaZaZ@groceries @shops and brands
adYbaZYa@groceries @sports
dWcbaYeX@groceries @times and dates
dXbaaZdY@groceries @tools and materials
dedaZYXX@groceries @weather and sport results
eWZaaZdZ@groceries and
cWZaZYgZ@groceries at
dXYaZdbZ@groceries for
eYZaaZYa@groceries hai
bZZaaZcZ@groceries kho
fXYaaZbZ@groceries n
fZaaaZXa@groceries nua
cZYaaXgY@groceries rung
dYYbaZbZ@groceries so
eYZbaZaa@groceries ta
ceYaZYbY@groceries voi
cdaYWbdY@health and units
dZgWdRac@health and units #
fadZWacV@health and units $
deUWXace@health and units .
cXYaadeX@health and units @asking
hYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
hXabbYXZ@health and units @drinks
ZbWZZfcY@health and units @family
XhZZaZZZ@health and units @games music and films
XUVeYefc@health and units @giving money
fVWZaddZ@health and units @groceries
fYcaaZXa@health and units @meals and snacks
jXYaaXZZ@health and units @medicine and doctors
aYYaaecY@health and units @people and firms that pay
YWYaaYhd@health and units @receiving money
YZZbZhXa@health and units @religion and donations
gYYaaeVZ@health and units @school and books
YeZaaaZa@health and units @subscriptions
eeXaaXZZ@health and units @times and dates
YZZaaZgY@health and units @wages and income
YZZaaafZ@health and units at
XfYbabbZ@health and units for
YYZaaZhZ@health and units in
bZZaadXa@health and units sua
WZZbbXdf@health and units ta
XXZbbZhZ@health and units x
UgcWVbga@hobbies and garden
XiXbbZbX@hobbies and garden #
aebXXcfU@hobbies and garden $
XeZaaYfX@hobbies and garden .
XeYabZdY@hobbies and garden @buying
ZXcaadaZ@hobbies and garden @giving money
gXZaaZbZ@hobbies and garden @groceries
YdYaaXZe@hobbies and garden @hobbies and garden
aXZaaYgZ@hobbies and garden @household things
XfZaZYZe@hobbies and garden @rent and housing
YYZabZgZ@hobbies and garden @selling and takings
XcXaaZgY@hobbies and garden @times and dates
YeZaaYcZ@hobbies and garden @work done for others
XbYaZgcX@hobbies and garden and
YdZZaYfY@hobbies and garden at
ZYZaaZfa@hobbies and garden fair
YXZbaZgZ@hobbies and garden on
dbWWbddY@household things
fZWYYbdb@household things #
gcSVeeaX@household things $
eVYYdbfW@household things .
YdZaaYeY@household things @asking
hYZaaYXa@household things @buying
fXaaaZYa@household things @cosmetics and hair
fcYaZVdY@household things @giving money
YdZaaZbZ@household things @household things
eWZaadYa@household things @meals and snacks
WXZaadfZ@household things @people and firms that pay
YYZeZacZ@household things @receiving money
XdfbZYXa@household things @rent and housing
YZaaaYea@household things @selling and takings
ZXaaaafZ@household things @times and dates
fXZaaYcZ@household things and
eeZaYXbY@household things at
aUWZeffW@household things for
hYaaaZXa@household things machine
dceXUYbb@insurance taxes and fees
dbgaXUXb@insurance taxes and fees $
adXYYcfW@insurance taxes and fees .
eZZaaaaY@insurance taxes and fees @asking
XYaaaedZ@insurance taxes and fees @buying
XYbaaYbg@insurance taxes and fees @giving money
cYYZZZgZ@insurance taxes and fees @insurance taxes and fees
YYcZaZWh@insurance taxes and fees @loans and debts
bdXaaZeW@insurance taxes and fees @receiving money
WXYZaZhf@insurance taxes and fees @refunds and paybacks
WbbaaYdb@insurance taxes and fees @times and dates
jYXaaaWa@insurance taxes and fees @wages and income
ZZaaaadY@insurance taxes and fees @work done for others
fWbZYeZX@insurance taxes and fees for
XXXZZece@insurance taxes and fees from
iZXaaZXZ@insurance taxes and fees y
eWaVYaah@loans and debts
bdXaaZeX@loans and debts #
facXWUbg@loans and debts $
YYZaZfWf@loans and debts .
WYZbaWhe@loans and debts @family
YaaaaYeZ@loans and debts @groceries
kZZabbZT@loans and debts @insurance taxes and fees
ZZabZeYZ@loans and debts for
jZZaaZWX@loans and debts nam
YaaZZaYf@loans and debts on
hZYaaYYZ@loans and debts tom
icWXXbcW@meals and snacks
jTZaZXfZ@meals and snacks #
ifTYYXcZ@meals and snacks $
cSeXWggX@meals and snacks .
mYZabXUZ@meals and snacks @asking
eXZaaYeY@meals and snacks @buying
fYaaaaYa@meals and snacks @drinks
hXZaaYXb@meals and snacks @family
hWdaZbWZ@meals and snacks @giving money
hWZaaYaa@meals and snacks @groceries
cWcaaYdZ@meals and snacks @health and units
ZZaaaZda@meals and snacks @hobbies and garden
eYaaaZaZ@meals and snacks @household things
XYZaajWa@meals and snacks @insurance taxes and fees
gVZaZcaZ@meals and snacks @meals and snacks
fXZabYaa@meals and snacks @places
dWZaaYfY@meals and snacks @receiving money
eaaaaXYa@meals and snacks @religion and donations
dZaaaZZa@meals and snacks @rent and housing
eaZbaYYa@meals and snacks @school and books
ZZabaYfZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
aZeaaYbY@meals and snacks @wages and income
bdYZZeaY@meals and snacks and
jcZaZXUZ@meals and snacks at
gYZaaZXa@meals and snacks ca
fZaaaZYa@meals and snacks can
hZZaaZXZ@meals and snacks cong
gXZaaaYa@meals and snacks da
ffYaZaUZ@meals and snacks for
fYaaaZZa@meals and snacks go
eXabZYcZ@meals and snacks in
fZaaaaYa@meals and snacks long
XgaaaZYa@meals and snacks n
fYaZaaYa@meals and snacks nam
iXZbaYXa@meals and snacks o
fdZaaZVZ@meals and snacks on
eYZaaZZa@meals and snacks sa
gYaaaaXZ@meals and snacks tai
eZaaaaYa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cfZZZcVZ@meals and snacks voi
fZZaaZXa@meals and snacks with
fYaaaaXa@meals and snacks xoi
mYYXXcaW@medicine and doctors
iUgZZVdW@medicine and doctors #
mbXXXbZV@medicine and doctors $
fYYZZeXZ@medicine and doctors .
gYabbYYZ@medicine and doctors @asking
dYZaaYbZ@medicine and doctors @family
fWWaYccb@medicine and doctors @giving money
eZYaaaZa@medicine and doctors @groceries
faZaaZXa@medicine and doctors @health and units
idYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZdZ@medicine and doctors @times and dates
fZYaaYXc@medicine and doctors @wages and income
hXZabZXa@medicine and doctors and
fZZaaZYa@medicine and doctors c
hXZbaXaZ@medicine and doctors for
YZaaaYhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
fYZaaZYa@medicine and doctors n
faYaaZYa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZYbaZXa@medicine and doctors o
iYYZabWa@medicine and doctors tim
WYVXXcii@people and firms that pay
aeZaaYeW@people and firms that pay #
eaZWVcea@people and firms that pay $
YZZZaZiX@people and firms that pay .
VcYaaYia@people and firms that pay @asking
YYabaZbe@people and firms that pay @buying
YYYaaefY@people and firms that pay @family
ZaZaaadZ@people and firms that pay @feelings and greetings
YYZbZhaZ@people and firms that pay @gifts and occasions
TVXbbWji@people and firms that pay @giving money
XYYbaedZ@people and firms that pay @health and units
WeZaaYeZ@people and firms that pay @meals and snacks
YXZaaacd@people and firms that pay @people and firms that pay
XXZaaXfe@people and firms that pay @places
XZZbaYjW@people and firms that pay @receiving money
YXZaaabe@people and firms that pay @refunds and paybacks
YZZaaYZg@people and firms that pay @rent and housing
aWYaZYdh@people and firms that pay @times and dates
aVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
ZfZabYbX@people and firms that pay cu
YXabaYbf@people and firms that pay for
XYZZYcYj@people and firms that pay in
YZaaaYfZ@people and firms that pay lay
fZbWVcbb@people one pays
bYYaaYgY@people one pays #
gabXXfcU@people one pays $
dWZaYecY@people one pays .
fYZbbXdX@people one pays @asking
gZZbaZZY@people one pays @car fuel and parts
VdZaaYhY@people one pays @giving money
gZYaaYbY@people one pays @wages and income
cYYbaXfZ@people one pays ca
fZZbaZYa@people one pays for
eeXVVbgY@pets
bWYbaYhZ@pets #
eeVYXafX@pets $
YcaaZYda@pets @alcohol and going out
YfZZaZbZ@pets @asking
dXZaadXa@pets @meals and snacks
WXZaZdhZ@pets @pets
XdZbaZcZ@pets @times and dates
adZYWbac@places
ciVZZTea@places #
bbcZUbcZ@places $
bgacWdWW@places .
XdZaaYeZ@places @alcohol and going out
acYZZcWe@places @asking
eYdaaXaZ@places @buying
lXYbbXWa@places @clothes and shoes
eXYbaXca@places @family
WaWZYfah@places @giving money
XcXaZbgY@places @health and units
gXZaadWZ@places @household things
bXgaaeVY@places @insurance taxes and fees
adZaZcYZ@places @loans and debts
hXWbaYaa@places @meals and snacks
WWZaafgY@places @places
XZZbbZhY@places @receiving money
WcXZXece@places @rent and housing
XYZbaahY@places @school and books
aYYZeYad@places @times and dates
XfhbZYVX@places @travel
XXYaaYef@places @wages and income
YZcbbYdZ@places @work done for others
gcZaaYWZ@places and
YYZaeZcZ@places in
XdZaaXfY@places on
bZZaZgXY@places to
aZZXXYff@receiving money
ebaYXZba@receiving money #
XVZaZWkf@receiving money $
ZfZaZYdY@receiving money .
fZabaZXZ@receiving money @bills phone and internet
eYabaYcX@receiving money @car fuel and parts
XXYbagbZ@receiving money @family
fZYaaVgY@receiving money @gifts and occasions
YXYaaVkd@receiving money @giving money
YXaaaedY@receiving money @health and units
iZZabaXX@receiving money @insurance taxes and fees
iYaaaZWZ@receiving money @meals and snacks
WZXbaaag@receiving money @people and firms that pay
XYaaaZbe@receiving money @rent and housing
iYZaaZaX@receiving money @repairs and services
YaWbaagZ@receiving money @school and books
WbYaZcXh@receiving money @times and dates
UYZaaYjb@receiving money @wages and income
XZZaaZgZ@receiving money @work done for others
ccZaZeVZ@receiving money a
XYZaaahY@receiving money chia
XYZbbeeX@receiving money cong
XZabaaYg@receiving money du
gaaaaaWY@receiving money hang
XdXZZXee@receiving money in
caYaaXac@receiving money me
YZZaaedY@receiving money money
cYaaaYfX@receiving money my
deaaaZWZ@receiving money one
XYaabaWi@receiving money phong
YYZbbZgZ@receiving money roi
bcZaaYXd@receiving money the
ZZZaaZfZ@receiving money through
VccaZYaf@receiving money to
ebaWWWfc@refunds and paybacks
ZYabaZfZ@refunds and paybacks #
dXdXXVfc@refunds and paybacks $
eYbYYWdc@refunds and paybacks .
XYYZaZjZ@refunds and paybacks @buying
ZdZaaXdZ@refunds and paybacks for
WXXXXrcX@religion and donations
YXdZakVZ@religion and donations #
aUaYYoaX@religion and donations $
aYYaahZa@religion and donations .
cZZaadZZ@religion and donations @buying
YZZbaahX@religion and donations @giving money
WXYaZmZZ@religion and donations @religion and donations
YYZbZgcZ@religion and donations @rent and housing
ZWYZZbee@religion and donations @times and dates
YYaaafYa@religion and donations and
ZYabafXa@religion and donations guy
ZZZaagYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUbYag@rent and housing
dYaYWbZe@rent and housing #
icXVZZbY@rent and housing $
iaUWeaZa@rent and housing .
cXZaaYZf@rent and housing @asking
YcZaaXfY@rent and housing @family
bYZaZXce@rent and housing @giving money
XYYaaZcf@rent and housing @health and units
cZZbaZdY@rent and housing @hobbies and garden
hXXaaZeW@rent and housing @insurance taxes and fees
gWZZaYac@rent and housing @places
aYbaaZVi@rent and housing @receiving money
YVXZfXcg@rent and housing @rent and housing
iZbYZaYX@rent and housing @savings and investments
jXbaYXVc@rent and housing @times and dates
eXcbaZWb@rent and housing @tools and materials
bZZaZYYg@rent and housing @wages and income
eYcaZZYa@rent and housing @weather and sport results
YYabaZhY@rent and housing at
eWYaYXee@rent and housing for
WXZaZYZm@rent and housing from
YZZYehYY@rent and housing fund
ceXaZYcY@rent and housing goes
cVWYeXbg@rent and housing in
WYeaadbX@rent and housing moi
XXYZeXbh@rent and housing money
dXYaZYZg@rent and housing on
XYabZZag@rent and housing out
gYZaaZWb@rent and housing t
fYZaZgXX@rent and housing to
beZaZYaY@rent and housing with
cbWbVXhb@repairs and services
gcWYYXad@repairs and services #
fcbeVSaa@repairs and services $
daZaYXfY@repairs and services .
aYZaaZWh@repairs and services @car fuel and parts
WeaaaYfW@repairs and services @giving money
YZZabaeY@repairs and services @household things
XZaaaZbe@repairs and services @rent and housing
bXZaabfY@repairs and services and
YZaaaYfa@repairs and services front
YaZaaYhZ@repairs and services to
QTWqmUTh@savings and investments
UacieWVb@savings and investments #
WVTljTXg@savings and investments $
WWXmfWYa@savings and investments .
XZYXhYYh@savings and investments @buying
WWXchaWg@savings and investments @giving money
ZaaYZbYg@savings and investments @loans and debts
XXXmbYXb@savings and investments @savings and investments
bZZddYYY@savings and investments @times and dates
YZaXYZZk@savings and investments @wages and income
ZaaZfaZZ@savings and investments dai
ZZZXZaZi@savings and investments distribution
ZYaYiYXd@savings and investments for
ZaaYZaYf@savings and investments from
YZafaaYa@savings and investments of
iZaYZaYX@savings and investments phong
WVnWbabY@school and books
bThZYddW@school and books #
bWmVYcaV@school and books $
VeeWgbUb@school and books .
ZVeYYbdc@school and books @asking
VZfbaYdZ@school and books @baby things
YZdaaYdY@school and books @buying
YZcaaZeZ@school and books @car fuel and parts
gYbbbYXZ@school and books @clothes and shoes
YYdaaYda@school and books @family
YdcaaZXa@school and books @games music and films
XYbaZiXZ@school and books @gifts and occasions
bWdZeadU@school and books @giving money
bZZaaXea@school and books @health and units
bYeaaYYa@school and books @hobbies and garden
UUkZZdab@school and books @insurance taxes and fees
fXVbaYeZ@school and books @meals and snacks
bYcaaXad@school and books @receiving money
WWkZYeZY@school and books @school and books
dccbZYWa@school and books @sports
eWiZYXbX@school and books @times and dates
cYdaaeXX@school and books @tools and materials
WYWaaYkd@school and books @wages and income
dZfbaYYY@school and books @weather and sport results
YZaaaYhZ@school and books @work done for others
dXgaaYWZ@school and books a
ZafZaaXa@school and books chung
WXcZZbbg@school and books cu
XdeaaYaZ@school and books fair
UbiZXebW@school and books for
YZfaaZYa@school and books ky
WadaaZfY@school and books lop
YZgaaZZa@school and books luyen
YZiaaZXZ@school and books my
ZZeaaaYa@school and books n
YXhaaYdY@school and books on
ZZfaaaYZ@school and books online
YZfaaYbZ@school and books toan
ZeXXXYmW@selling and takings
fadXZWdX@selling and takings #
bdZXXbiT@selling and takings $
beYYYXgZ@selling and takings .
aZaaaaca@selling and takings @asking
YdZaaZba@selling and takings @clothes and shoes
WeZaaeYa@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
ZXZaaZfZ@selling and takings @groceries
WZaaaZbe@selling and takings @meals and snacks
ZZXaaZhY@selling and takings @receiving money
YYYaaZhZ@selling and takings @selling and takings
aXYaaZgZ@selling and takings @times and dates
ZZaaaaeX@selling and takings @wages and income
ZXaaaZfa@selling and takings a
YZYaaZiY@selling and takings cu
dYYaZYfZ@selling and takings for
YYZaaZiZ@selling and takings my
YYaaaZha@selling and takings one
YeaaaZbZ@selling and takings out
bXZaZYhY@selling and takings the
jTVWbYgc@shops and brands
jXZaaZZY@shops and brands #
mXVXXbaa@shops and brands $
eXYXfXgX@shops and brands .
fXaaaZaZ@shops and brands @buying
fZaaaaXZ@shops and brands @groceries
fYZaaZWf@shops and brands @health and units
ZaaaaZXf@shops and brands @places
XXZaZafd@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaZYZ@shops and brands @shops and brands
dYZaZZdZ@shops and brands @times and dates
eZaaaaYZ@shops and brands phien
VndUbadS@sports
aiaYYbZW@sports #
WkeWWadV@sports $
XiXYfaWZ@sports .
YgdaZYXZ@sports @giving money
YbZaaZda@sports @household things
YcYaaZeZ@sports @places
ZWeaZZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
YhYbaZXa@sports @sports
XfZbaaZZ@sports @times and dates
YeZaaZcZ@sports @weather and sport results
ZXfaZZbZ@sports @work done for others
fcYaZXaZ@sports for
VkfVVSdf@subscriptions
WmcYYXfT@subscriptions $
YXYbaYdd@subscriptions @giving money
ZYaabagW@subscriptions @refunds and paybacks
YWYaaZgd@subscriptions @wages and income
bbbXZYdb@times and dates
eZYYYUfc@times and dates #
abbXXVfc@times and dates $
bZaadZZZ@times and dates .
XgcZZYaY@times and dates @alcohol and going out
hcXaZbZV@times and dates @asking
cZYaaaXd@times and dates @bills phone and internet
gdWZZYeX@times and dates @buying
ZfYaaZcX@times and dates @correcting
ZdYaaZdY@times and dates @deleting
eWXaZebZ@times and dates @family
adZaaWdY@times and dates @feelings and greetings
WdYaaZfZ@times and dates @games music and films
XWeaYcdZ@times and dates @gifts and occasions
aebWdbYY@times and dates @giving money
fWYadYbY@times and dates @groceries
WgZaZcbX@times and dates @health and units
ZXYZaZee@times and dates @insurance taxes and fees
hccaaXVY@times and dates @loans and debts
ceZaaYYY@times and dates @meals and snacks
gXdaaZWZ@times and dates @medicine and doctors
XWZbaZgd@times and dates @people and firms that pay
WceZaYdX@times and dates @places
aVWZcYge@times and dates @receiving money
YZZbbagX@times and dates @refunds and paybacks
dcdZYWVc@times and dates @rent and housing
ZZZZcaYd@times and dates @savings and investments
VWiZZbdY@times and dates @school and books
UfXZZXee@times and dates @selling and takings
dYZaaZcY@times and dates @shops and brands
XcXaaZhY@times and dates @sports
aZWbcZeZ@times and dates @times and dates
fbWaZXdY@times and dates @transport
ddYaZZbX@times and dates @travel
aaVZYgfY@times and dates @wages and income
bcWaaYgX@times and dates @weather and sport results
eZYaZYdZ@times and dates @wishing and planning
cbXaZYgW@times and dates @work done for others
YdaaZYca@times and dates and
WdYZYWff@times and dates at
YZZaaafY@times and dates chia
YZhZbaYZ@times and dates chung
YYZaaZgZ@times and dates dc
acYaZcWd@times and dates di
YWZbadgY@times and dates door
bcXaYXdc@times and dates for
XfbaZdWZ@times and dates hand
XdbZeXcX@times and dates in
gXaaaZWa@times and dates minh
aXYbbZhY@times and dates moi
WcbdccWY@times and dates muc
XcYZZZhZ@times and dates my
bYZaaYeZ@times and dates ni
dcZaaZYZ@times and dates o
XdYaaZfY@times and dates of
YfabaZZZ@times and dates off
fWZaaZeX@times and dates on
ZZZaaZgZ@times and dates rate
YYYeXbad@times and dates roi
dZZaaZcY@times and dates so
dZZaaaZa@times and dates supply
eYZaaYdY@times and dates the
ZZaaaaeY@times and dates they
cZZaaZeY@times and dates thu
hZZaZZZY@times and dates to
gYZbaZXa@times and dates truoc
ZZaaaZeY@times and dates two
ccZaZYbY@times and dates with
WXZaaahZ@times and dates x
bZcZZbbZ@tools and materials
bdcYYWbc@tools and materials #
dVfbaaZX@tools and materials $
cceYcWZX@tools and materials .
dXXaZddX@tools and materials @times and dates
kfVWYabW@transport
ibYZaZWZ@transport #
jeaXWXcV@transport $
cWYZYeeY@transport .
fcZaaYWZ@transport @asking
fXZaaeWZ@transport @car fuel and parts
VXaaaZja@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
iaZaaZVZ@transport @selling and takings
jUYaZZeX@transport @times and dates
hYZaaZYZ@transport @transport
XjZbaYXa@transport for
hXZbbZXZ@transport ra
fYaaaaYY@transport so
iYYagXVZ@transport to
ZibVcYZY@travel
ZkdZYWbU@travel #
ZhgWUTdb@travel $
gaaYcVbY@travel .
XdYZeZXd@travel @buying
WbYaYgfV@travel @giving money
XaZaZdfZ@travel @health and units
eWZaiYYZ@travel @household things
ZbZaaZcY@travel @insurance taxes and fees
VlXbaYbX@travel @places
XdZbaZcY@travel @receiving money
ZYabaaXf@travel @refunds and paybacks
XceaYYeX@travel @rent and housing
XaYaZZbf@travel @times and dates
YXaaZZcf@travel @wages and income
deYaZZYZ@travel a
jVYbaZYa@travel di
ZiZbaZXY@travel for
gXaaaaWa@travel ly
kWYbZaXZ@travel on
acfYdVZX@travel to
YVWZYXjk@wages and income
RXccYXif@wages and income #
YWYVWZjj@wages and income $
YTcaVeee@wages and income .
XYZaaYee@wages and income @asking
XZaZaZae@wages and income @bills phone and internet
WZabaZhY@wages and income @buying
fdYaaXbW@wages and income @clothes and shoes
cXZaZXfa@wages and income @correcting
YZaaaZZf@wages and income @feelings and greetings
WZZaaYZh@wages and income @giving money
eZZaaZcY@wages and income @groceries
XaaaaaeZ@wages and income @household things
hYYZZZWd@wages and income @insurance taxes and fees
XZaaaZce@wages and income @people and firms that pay
iZZaaYYY@wages and income @people one pays
dXXZYYfe@wages and income @receiving money
hYZaaYXb@wages and income @rent and housing
XYZaaZdd@wages and income @repairs and services
ZZaYYZce@wages and income @savings and investments
XZcZZcbb@wages and income @school and books
YZZaaafZ@wages and income @selling and takings
WZaaaZdd@wages and income @shops and brands
VVWXfXjg@wages and income @times and dates
YaaaaaeZ@wages and income @wages and income
WaZZeYfY@wages and income @wishing and planning
VYYagZgX@wages and income @work done for others
YZZaaZgZ@wages and income binh
YaaaaZeZ@wages and income cong
UeYaZXgd@wages and income for
WXZYYYjf@wages and income from
YZYaaYgc@wages and income her
YZaaaZgY@wages and income hit
YYZZYYka@wages and income in
fYabaZZZ@wages and income it
YYZaZZjY@wages and income jar
nYaZZZTY@wages and income kho
Xaaaaacc@wages and income lai
VYZaaVig@wages and income me
gaaaaaWZ@wages and income nhan
bXXZZYdg@wages and income on
ZZaZZZbf@wages and income out
WZZabaiX@wages and income t
dXYaZbea@wages and income the
XZZbaZaf@wages and income thu
YZZaaafZ@wages and income thuc
YZaZaZYh@wages and income tien
YYYaadcZ@wages and income to
hZaaaZXY@wages and income tom
aeaXZaZb@weather and sport results
cdbZYWZb@weather and sport results #
bebaZWaZ@weather and sport results $
afaXZUeb@weather and sport results .
XeXZZgbX@weather and sport results @buying
gXYaaYbY@weather and sport results @clothes and shoes
YXZbaeeY@weather and sport results @family
bdaZZbbV@weather and sport results @giving money
eeYabYWa@weather and sport results @groceries
XcXaaZgY@weather and sport results @insurance taxes and fees
ZcZbaYba@weather and sport results @meals and snacks
ahYaaYXa@weather and sport results @medicine and doctors
YYeaaZbZ@weather and sport results @school and books
UUdZgbad@weather and sport results @times and dates
afYaaZZZ@weather and sport results @transport
WfXZZbfY@weather and sport results @weather and sport results
dYZaaabY@weather and sport results @work done for others
ZYZbZfYa@weather and sport results for
abXaZdaZ@wishing and planning
ZWWfZWfd@wishing and planning #
febWWddT@wishing and planning $
fWXYYeZd@wishing and planning .
cZZaaYcZ@wishing and planning @asking
WYXaZdde@wishing and planning @giving money
aYYaaYiY@wishing and planning @receiving money
eYZbaXdZ@wishing and planning @wishing and planning
bbbdcXYX@wishing and planning be
YdZZfZZZ@wishing and planning vao
ZZcXYVlZ@work done for others
UVWbbYqZ@work done for others #
aaXXXamY@work done for others $
ecXYYXiV@work done for others .
hXYaaYaZ@work done for others @clothes and shoes
ZXYaaafa@work done for others @games music and films
bZYbaZhW@work done for others @giving money
eYYaaaaa@work done for others @meals and snacks
XYZbbagY@work done for others @people and firms that pay
XZZaaagY@work done for others @places
cYYZZagX@work done for others @receiving money
WXkaaZaY@work done for others @school and books
ZYYaaaea@work done for others @sports
cWVaZehX@work done for others @times and dates
XgZbaaYZ@work done for others @transport
YZYabahX@work done for others @wages and income
eYZaaaaY@work done for others @weather and sport results
ZXeYZZfY@work done for others @work done for others
ZYYbaYha@work done for others a
XeZbaYcZ@work done for others at
ZaZaaZfY@work done for others done
XWebZXiZ@work done for others for
YZaaaZda@work done for others ho
ZXaaaaea@work done for others in
YYZaaahY@work done for others money
XcZaaZdZ@work done for others on
YaZaaZfZ@work done for others t
XXYbaZjZ@work done for others the
YYeabaaY@work done for others x
ceWdaSkT^ #
ebYdfYbR^ $
TnUYXdgW^ @alcohol and going out
ebdXWaiS^ @asking
icUYWgYX^ @baby things
YXZaagbZ^ @benefits and allowances
pVVZZVac^ @bills phone and internet
bcbiSbZV^ @buying
nTXYXYad^ @car fuel and parts
mbXXXcbU^ @clothes and shoes
becXWYeZ^ @correcting
gjcXWSdW^ @cosmetics and hair
YadadbWa^ @deleting
fdVWXbea^ @drinks
hceUdSbV^ @electronics
aWdVfdcW^ @family
cdTcWgYZ^ @feelings and greetings
ScdYWbed^ @friends and flatmates
VrcXYTaZ^ @games music and films
VZTYamfW^ @gifts and occasions
ebcaakTP^ @giving money
kaVXXaba^ @groceries
edYcbbZR^ @health and units
SkZVWedb^ @hobbies and garden
haUXWbec^ @household things
hfaaVTZb^ @insurance taxes and fees
iUVXXbgc^ @loans and debts
naXZYXYX^ @meals and snacks
sTVaaXaX^ @medicine and doctors
aXRYYbjg^ @people and firms that pay
iZVYYaca^ @people one pays
ggWYXUhW^ @pets
cbUWVdcf^ @places
cXXXXZgf^ @receiving money
ccVXYcfZ^ @refunds and paybacks
UTVZZteX^ @religion and donations
oRUYaYZh^ @rent and housing
caVXYVlb^ @repairs and services
SSUomTTl^ @savings and investments
aWmYXabW^ @school and books
ScWaaWsW^ @selling and takings
lUWYYVhc^ @shops and brands
YrcYXTYW^ @sports
XicWWVaf^ @subscriptions
bddYUYda^ @times and dates
aZaacbZZ^ @tools and materials
oZUZYVaa^ @transport
ckVWeVXb^ @travel
YVUZXWkl^ @wages and income
bieVcUeS^ @weather and sport results
gZXZYfZX^ @wishing and planning
XcaYYVmZ^ @work done for others
ZdVeVfeV^ a
gYZaaZYZ^ add
YZaaaZgX^ agency
XeZaZZVh^ airbnb
YYabaZgZ^ airport
hYZaaZXZ^ aldi
mTXaaWcZ^ an
gYXbZWeY^ anh
lXXZbaWa^ ao
gZZaaZXZ^ auto
bXYadadY^ ba
cYZaadYa^ baby
ZYZbaZfa^ babysat
iZZaaYXZ^ bach
aYZaaZad^ back
UTUaaVte^ ban
rUZbbWUZ^ banh
YYZabaae^ bank
iXWaaXdZ^ bao
XXWbageZ^ be
fYZaaZYZ^ beans
YjYaaZXa^ bia
YgYbbaXa^ bida
YaZaafYa^ bieu
fYZaZYdY^ big
iYYaaZXa^ bim
YiZaaZYa^ bingo
YdZaaeWa^ birthday
hYXbbZYZ^ blood
aXYZZceZ^ blue
abUWkZgV^ bo
YeXaZZfX^ board
ZgYZZYWf^ boat
XZZaaajX^ bonus
cWeYYdVf^ book
deYaaZXZ^ booked
YXZabZhZ^ booking
eXYaaeYZ^ boots
XeYiaYWZ^ bought
YfZabYYa^ bowling
dYYaZZeZ^ bread
fZZaaaYZ^ broadband
jXYaaYZY^ bua
qUYbaYUZ^ bun
mVXaaYaZ^ bus
hfVZYdWW^ ca
fVZaaYhX^ cafe
WddZYXZf^ cai
gYaaaZYZ^ calpol
YeXZZbfY^ can
kXYaaYXZ^ canh
gWYaaYeY^ cao
XefaZYZY^ cap
bYYaZZiY^ car
fXZZfZXZ^ caravan
ZYaaaZgX^ cash
eVYabYiX^ cat
dYZaaZdZ^ cha
YYXaaZjZ^ cham
geYaZYXY^ change
kWZaaYXa^ chao
eWYaaYgY^ chay
YZaabZgZ^ check
XcWaaYgZ^ chess
gXXYZWiZ^ chi
gXaZaZWe^ chia
YbbWVfWj^ cho
YhYbZYbZ^ choir
XZYZaahZ^ chot
YWZafcbZ^ christmas
eZZaaYeX^ chu
aYXaZXjY^ chup
ZZZbahYY^ church
YdafbXcV^ chuyen
YhYbbZXa^ cinema
dYYahXXa^ ck
XYZbaahZ^ cleaned
YYaaaeeX^ client
YcZaaZda^ club
YYVWYZcn^ co
ZhZbZZXa^ coach
ZYZaaZfa^ coached
fcZZaYXZ^ coffee
YZabahXZ^ collection
rVYaaVWY^ com
XYYaaajY^ commission
cUgadVdY^ con
YgZaaZXa^ concert
VeYaadfW^ cong
eZaaaZYa^ cough
iYYaaZXZ^ council
YYZbaYga^ covered
faZaaZYZ^ credit
XZZabYhY^ cty
YYZaaiYa^ cung
ZXZbbYiY^ cuoc
WdYaZgaY^ cuoi
ZYaaaZgY^ customer
WiYZaYdY^ da
XYZbZiYb^ dam
VcdZZXiY^ dan
WfYaZYfZ^ danh
YXiaaZbY^ dat
kWXaaYZZ^ dau
WbSZYeib^ day
ZaZgYaZZ^ dca
fZaZaaYa^ dentist
cYZbZYiW^ deposit
cfaXXceT^ di
hYZaZYZa^ diapers
YYXabYjZ^ dich
XWZbaXlZ^ did
gYYaaabY^ dien
jXYaZYbY^ diesel
gaYaZXaZ^ dinner
ZZaXZaYg^ dividend
YZaYZaXj^ dividends
lVXZaXdY^ do
aXZaaYhZ^ dog
ecaXadYV^ doi
fWZaZYfY^ don
YWYaaZkZ^ donate
YYaaZfYa^ donated
hTlaXdXR^ dong
fXZaaZZa^ dont
cYgaZZYY^ dry
XhZaaZZY^ du
nYbaZXVY^ dua
ZZZaaYfZ^ dude
gYXZaYcZ^ dung
YZZaaVjY^ duoc
bYZaaYfZ^ eggs
fZZaaaYZ^ electric
hZZaaZZY^ electricity
eYXbaYfY^ em
cYhaaYXZ^ english
YiYbaYXa^ entry
ZZZeXZZf^ etf
YYZbaahY^ etsy
YeaaaZbZ^ evening
YYeaZYdZ^ exam
XXYaaYfg^ extra
hYYaaYYZ^ eye
bZaaaZYe^ farm
YaZaaZYg^ fd
iXYZaeXY^ filled
UegYXWcc^ first
WXYabZee^ fixed
cZZZZZXf^ flat
ZZabZfXa^ flowers
WXfZZebY^ food
hYZaaZYZ^ formula
ZZZaaZgZ^ four
ZZZaaZeZ^ freelance
YYZaaagZ^ friday
jZZaZZXZ^ fuel
YYZaZZia^ full
eXYaZWga^ funeral
gWZbaZaZ^ ga
iXZaaZXa^ gao
XZaaaYag^ garage
gYZaaZcY^ gas
aVYaXnZY^ gave
gYZaaYZZ^ ghe
eYWaaZgX^ gia
aXZaaZgZ^ giat
meUZaXUY^ giay
YYZaabfa^ gift
XiYaaZaY^ gig
eYYaaZeX^ giu
dhZXYdWW^ goi
ZiXaaZXa^ golf
eWWhZgVX^ gop
eaWYXbea^ got
fWYZaYfZ^ grab
YYZbagYa^ grandsons
dXZaZfXZ^ groceries
dVXdjmQR^ gui
eXZaaYcZ^ had
bbWZYVfe^ hai
bcXaZYfY^ half
YXYbZYlY^ han
acXaZWjY^ hat
gZYaaaZZ^ health
fZaaaaYZ^ heating
ZYaZZZgY^ hedge
YYYZZcgZ^ helped
XhaaaaXZ^ hen
XeYaaeZY^ ho
fVWZZcgX^ hoa
XYZZaZjZ^ hoan
UXraZXZX^ hoc
YYZagYgW^ holiday
ddXaabZY^ hom
cYYaaccY^ home
cYXaadbZ^ hop
ZZZaaYhZ^ hospital
edZaYZYZ^ hostel
hZXaZZeX^ hotel
fYaaYZfX^ house
kXZaaZYZ^ hu
ZYZaZYjY^ hung
XZXaaaiY^ hv
bdYaZgWY^ i
XiZaaZYa^ ice
YWoaZXYY^ in
hZZaaaZV^ income
fZZaaZYa^ insulin
XaaaaaXh^ interest
iZaaZZYX^ internet
XZaaaagX^ invoice
XZaeYaZe^ isa
YhZaaZYZ^ karaoke
gXZaaZYa^ kem
VfZaaXlS^ khach
jZYaaYWZ^ kham
VWoZZeVX^ khoa
ZZacbdUc^ khoan
cbZXfaZX^ kids
hYZaaZYZ^ knee
UXcXXYXr^ lai
cVeZYVjY^ lam
YlYZZZXZ^ lan
bXYbbYiX^ lanh
WZZbaYja^ lap
nYWaYZWa^ laptop
YiYaaZYZ^ laser
YZZabZaf^ late
bfYZaYdW^ lau
hXaZaZaY^ laundromat
jZYabZVZ^ lay
YXfaacZZ^ le
haYaaYYZ^ lent
YZfaaaYZ^ level
YXZbaiWa^ li
YYYaaZgZ^ library
gZaaaaXY^ lidl
YYfZZYeY^ lifeguard
hYZZaZYZ^ light
dWXYYffY^ load
YZaabYXh^ lodger
ZZZaaZgZ^ logo
XYeaaYeZ^ lop
YjZbZXXa^ lost
ZgZaaaXZ^ lottery
iWZaZYcY^ lunch
dWXZaYnT^ luong
YXaaaagZ^ lyft
jYYZaZYa^ macbook
gZZaaaYY^ mang
YZZaaZgY^ market
aYYaaXfd^ mat
XeXaaZeZ^ match
eUiZYWdY^ may
VXZaaUrY^ me
gYZaaZYZ^ meal
iYZbaXYa^ men
iXZaaZYZ^ metro
nWXZacVY^ mi
cYZaaYfY^ milk
YZZabYhY^ miss
gYYbbZWa^ mo
fYYaYUjX^ mom
cYYbZfYZ^ moms
cXXeZfXY^ monthly
iYaaZZYY^ mortgage
bcbYeXbX^ move
ZYZaaaea^ mowed
ZYabaZfZ^ mr
YYZaZXkY^ mrs
caejTeUT^ mua
XWefYWgX^ muc
XXZaZoUa^ mung
YiXbaZYZ^ museum
fcbWUfZZ^ my
ZZaaaada^ nails
iYYbbYWZ^ nam
iaZaaYXZ^ nanny
fkUeXWXX^ nap
gYZaaZZa^ nappies
WZYZageX^ nau
YYZaZYiY^ nay
lXXZaYZY^ nem
gbZZaZXY^ net
YiYaaaYY^ netflix
ldYZYWXX^ new
caWZZaeb^ nha
lXWZYUce^ nhan
YYXaaZkX^ nhat
YjZaaYXZ^ nhau
aZXZagcY^ nho
YYYaaZiX^ nhuan
XcYaaagX^ night
YXZbaZhX^ no
gYZaaYYa^ non
hXcgXcUV^ nop
fTYaaYgZ^ nuoc
iYZbaYXZ^ o
YYZaaiYZ^ offering
fYZaaXdY^ office
gZZaaaXZ^ oil
XXZaZYlY^ old
XYiaZYdX^ on
eYabZYcY^ one
YVgZXeeY^ ong
YYYaaZhZ^ online
YgZaaZYZ^ opera
YYZaaagZ^ overtime
kgZaaWUU^ paid
XZZaaYkX^ pay
YZaaaagX^ paycheck
ZZaiYaZX^ pension
XYYZaZkZ^ per
lYZaZYWY^ petrol
fZZaaZYZ^ pharmacy
YYYaaafa^ phat
dViZZYdW^ phi
oVYbaYVZ^ pho
jXYaaYYZ^ phone
bVVYYgZi^ phong
ZZdaaZcZ^ photo
VYWaaelX^ phu
gYZaaZYa^ physio
bYZZaZfZ^ picked
acYaaXdZ^ pizza
YfZaaZYa^ pokemon
ZhZaaZXZ^ poker
ZXZbaYgb^ pony
ZZgaaZYZ^ praxis
gXYfZZYZ^ premium
fZaaaZYa^ prescription
ZYYaaZhZ^ private
YZZaZZha^ pub
VYcdheYT^ put
gVYZZlUY^ qua
UgYaaXgZ^ quan
YYZZaZed^ quarterly
fZeaZZXZ^ r
gYZaaZYa^ ramen
jYYaaZVZ^ rau
cYfaaYXZ^ reading
hYYZaZXd^ received
YYaabYga^ refund
nWXYYXUh^ rent
XZaaaZbf^ rental
YYabZZYh^ rented
fYaaaZYZ^ rice
iXZZZZZb^ room
YYYhgYYY^ rrsp
XXnbaXWZ^ sach
VZZZaanW^ salary
YaZaaagX^ salery
YZZZaZiX^ sallary
XYZYZZlY^ salry
XhZbaZYa^ san
dUVYZedd^ sang
ZYZabZgZ^ saturday
ZaaaYZZf^ savings
iUYZYbfW^ school
XhZaaaYa^ season
XfXaaXgZ^ second
YYYaZhYa^ send
ZXfZYjWX^ sent
XYZbbYiY^ sep
XYZaaagZ^ ship
XYYZZYie^ shop
ZWYaaYja^ show
gYZaaaYa^ sieu
kYYaaYXZ^ sim
YXYbadda^ sinh
XYYnZYYZ^ sip
XiYaaZaZ^ ski
ZhZaaZYZ^ skin
YYabahYa^ slipped
XdeZXYXe^ so
XiYaZYcZ^ soft
VdXaZXlY^ sold
ZXZbaZce^ someone
XXgaYYeZ^ son
ccfZZXWZ^ spent
YYZbaiXa^ sponsored
XdYZaZXi^ spotify
fcZaZZYY^ staff
YZaaaaea^ stall
XbZaaaeZ^ steam
XZZaaaiW^ stipend
ZZZfYaYc^ stocks
kaVZYYeV^ sua
YYZaaYiZ^ sunday
YdeaaZYZ^ swimming
fYYZaYeY^ ta
VcWaZkaY^ tang
YXYbaZiZ^ taught
XXYaaajZ^ tax
hXabaZXa^ taxi
ZZZaafYZ^ temple
YZaaaZVi^ tenant
hZYaaaYZ^ tesco
fXXaaYWg^ thang
dZZZZZba^ that
fYXaaXfY^ thay
cXfYXbXd^ the
YgZaaZYa^ theatre
jZYZaYXa^ them
eZaaaZYa^ therapist
hYZaaZYa^ therapy
YZZZaYjY^ they
XXnZaZWY^ thi
hYYaaeVZ^ thit
RfVZXVij^ thu
kXZaaYVa^ thuc
gmWYYXUZ^ thue
oYXbaXUa^ thuoc
TZZZaYrV^ thuong
iYXaYXfX^ tiem
fYdWaWac^ tien
XZaaaZhX^ tiktok
XXaaZZmX^ tip
XYZZaeiW^ tips
chWZXbaY^ to
XYYaaZjY^ today
XfZaaZbY^ toi
gXaaaaYZ^ tolls
dXYaaYfY^ tom
XgYZYdcY^ took
hXZYbaYZ^ top
YgZaZZbY^ tour
scYZaZRT^ tra
iXZaaZXZ^ train
hYZaaZXZ^ tram
iXYaaYdV^ tro
dWZaaXga^ trong
gYZabaXZ^ trua
fXZaaZbZ^ truc
bYXbaXgZ^ trung
YZhaaYZZ^ tuition
ZXaaaYhZ^ tuned
YfZabacV^ twitch
aiXZYWfX^ two
eXabaYcY^ uber
eZaaaaXa^ uc
ZZeaaZZa^ udemy
WXYaZhfZ^ ung
YZaaaZXg^ upstairs
YZhaaZYZ^ used
bYYaZXiY^ va
jZZaZZXY^ van
WZZbaWmX^ vay
hoTaZUWW^ ve
ZZZZaagY^ viet
gYZaaZYa^ vitamin
YVgZXhZY^ vo
XZeZaYgX^ vua
XYZaaZjW^ wages
YYZaaZga^ walked
XYZaZYjZ^ washed
hYaaaZXa^ washing
hXaaaZXY^ water
XXYaYeiZ^ wedding
YZZaaagY^ week
dXZaaZdY^ weekly
YhabaZXZ^ went
YfYaZbZa^ wifes
hXaabaXZ^ wifi
fYZaZYYe^ winter
aXaaaZgZ^ won
gYYabZaY^ work
XdZZZZgZ^ xam
oXYaaYVY^ xang
oWXaaYVZ^ xe
WiYaZWeZ^ xem
ZYaaaadZ^ xmas
mXYZZYXZ^ xoa
iXZaaZXa^ xoi
ZYaabagW^ youtube
XhZbaaYZ^ zoo
abZZbbhSa
YVjZYXfYa #
XWYaXhhYa $
YZaaaZfaa @alcohol and going out
XWeaadbZa @asking
bXYZfXfYa @car fuel and parts
fWZaZWfaa @clothes and shoes
cXaaaZcaa @drinks
XXfaaYeZa @electronics
ZXZbaYfaa @family
XdZaaYdaa @feelings and greetings
WaYaZbiZa @friends and flatmates
ddXaZXdZa @games music and films
dXZaYebZa @gifts and occasions
ebYaaXcZa @groceries
dcYaZYcYa @health and units
XXYaagdaa @hobbies and garden
YbaaZYgaa @household things
WXZbaceaa @meals and snacks
YYZbaYiZa @people and firms that pay
VjZaZZaZa @rent and housing
XecaZXcYa @school and books
abeWedZTa @times and dates
kUXaZYdZa @transport
cdZaZZaZa @weather and sport results
eYZaaZbZa @work done for others
hVZaaaYaa cab
YZZbZYgaa day
YcYYYYiZa head
ZXZbaZfaa kid
YYZaZdeZa lady
cdfYXeVWa month
XYZZeXgZa new
YeZaZZcZa night
YbaaaabZa pint
XZabagYaa present
VhZaaaZZa room
XiZaaZXaa side
jXYaaYYaa taxi
eZaaaWbaa wedding
eXZagYYZa week
YXYbaZiZabou*
YXZbaZiZabout
bWXYfXcdacco*
aWXZfXcdaccount
dYZaZZbcaccount $
XYgZZZZcacti*
YZZaZaecactive
YdZaZYfYad
iYZaaXYZadd
iYZaaYYZadd $
YiZbaYWaadul*
YhabaYXaadults
YgabaZXaadults #
cdWZYWiYafte*
dcXZZWgYafter
YZZaaafaafter tax
aZZaZYeaafter the
XYZaaZhZafternoon
ceWYXdUgagai*
ceWYXdUfagain
eWXZYeXgagain $
XhZaZcXYagain .
WXYbZejWagen*
XYZbbZjXagency
YXZaZedZagent
fWkZZYXYaid
dcZZZYbYair
XgYaZZUiairb*
XgYaZYUiairbnb
ZYabaaXfairbnb payout
eWYbZYgZairp*
eWYbZYgZairport
gYabaZXaairport .
YYabaZgZairport run
XfYaaYdZalbu*
YfYaaYdZalbum
iYZaaZWZaldi
gYZaaZXZaldi run
faWXcUedall
dYZaYYfZall @times and dates
YZabaZfYall day
WdXZZgfWallo*
YZZZaeeYallowance
YZZZaeeXallowance $
dcZaaYZYalre*
dcZaaYaYalready
XZaaaYhaalte*
XZZaaceZalto*
XZZaaceZaltogether
XZZaadeZaltogether .
iWXaaYfXam
dYZaaacZam $
ibXYXdaVan
bWeaaYbaan #
fXXbZXfZan $
WgXaZebYan @times and dates
gaYbaYXaan ban
iYZaaZXaan bun
gYYaaaXban ca
kXZaaYVaan cho
hZaaaXWaan com
XgYaaYcZan hour
gVZaaVfaan sang
jYYabXWaan toi
hVZaaYcZan trua
YdfZZXYaan uong
gXaaaZYaan voi
ffZYTbZZand
bbZZaZdZand #
beXdXaZZand $
adYZadVcand @asking
dcYaaXZaand @baby things
gYaaaZYZand @bills phone and internet
dcZaaYXaand @clothes and shoes
XdYaaeZaand @cosmetics and hair
gYZbaYYaand @deleting
fXabaaXaand @drinks
YdZaaYbcand @giving money
hZYaZYbYand @groceries
iXZaZdWYand @household things
beYZZbbYand @meals and snacks
jXZabYYZand @medicine and doctors
jXZbaZVZand @refunds and paybacks
WbeZYWbeand @tools and materials
ZZZaaZccand @wages and income
gcVYYafWand a
jXZbaZWZand back
dZaaaaZaand electric
adYZabWdand i
dcZaaYYZand my
ZdaZZZdYand one
ZZZaaZccand paid
YZaaaZdaand she
YdZaZYeaand some
afYaZaaZand the
YbbXeWhUanh
dgZaZXWaanh em
UZZbaYkZanh nam
lZYbaYUaanh vua
fYZaaZXaanna
fZZaaZXaanna $
ZXZbagYaanni*
ZYZbagYaanniversary
edXZZYcYannu*
edXZZYcYannual
WWXeeecXanot*
WWXedecXanother
YYYedXdYanother $
jXZaaZXZanti*
gYZaaZZZantibiotics
beUXYciWao
XYZZaZjZao $
YZabaYgZao dai
lWXZbaWaao sale
cYbZZgWYap
YbZaaZhXapp
XhWdYYdXappl*
YZXaaZhYappr*
YZYaaZhYapprentice
fYZaaYbZapro*
fYZaaYbZapron
fVYZZeVfare
YaZaaZfXarri*
YaZaaZfYarrived
YdXbaZdZart
YbWYXddeas
agRVaaiaat
ZPVXgdkbat #
aYaZaZfZat @correcting
XdYaZZdaat @school and books
gXZaZYcZat @shops and brands
YXZaZZiZat a
aYaZaZfZat no
YiUYVdgZat the
YhXaaaYZaudi*
hZZaaYXZauto
YbYahXYaaway
WdhXXaZab
aYhZZYbYb #
WedaadWYb $
ecTYbgaVba
hYZaZdVaba $
ZeaaaZYaba chi
WfaaaXeZba chin
haabaYXXba chu
aYZaZebZba con
ZZZaZiWaba ngoai
ZZZbafYaba noi
caXaYhWZbaby
YZZbafZababy shower
XbYZZZjYbaby*
ZYZbaZfababysat
YYZaaagZbabysitting
WXZaZdiXbac
cZZaaabYbac #
jZZaaYXZbach
jYZaaYXZbach hoa
hcWYYWdZback
hcXZaXcWback $
bWZaaZiXback .
YYZaaahYback*
bcZaaYbZbag
ceZaaYXZbag $
hcXZYWeYbags
hdYaaXWZbags $
VaiYYWiWbai
XXhZZYeYbai $
YZeaaZbYbai @school and books
YZeaaZaabai tap
bXZabYfYbake*
dXYaZXiYbala*
XYZaaXkYbalance
ZZaaaZeZbalance $
XfeaYYaYball*
ZhYaaZYZballs
WXaXXelZban
XWXaaejXban #
cTaYYfZfban $
YZZaaZiYban @giving money
VYZbaYkZban @groceries
XYfaaYfYban @times and dates
UZaaaYefban banh
eYZaaZbaban ca
iXZbaZWaban chai
YYZaaZhZban duoc
YYZabZgZban hang
YZZaaZgZban het
ZZZaaZgZban lua
mYYbbXWXban muon
XaZaaagZban rau
VYabaZjYban tra
gZbaZcVYban tru
WVgaahYYban ve
XYYaaZkYban xe
ZYZbaZgZband
gYZaaZYaband*
fZmXXURebang
fYfZZZYXbang .
iWYbaaXabang the
jXTYYbbcbanh
fZaaaZXZbanh $
fYaaaZYabanh beo
hYZaaZXZbanh can
iXZbaYXabanh canh
fXZaaaYabanh da
eWYaaXafbanh mi
hYaaaZXabanh tet
cYZaaYeabanh trang
dYZaaeZYbanh trung
gYZaaYYabanh xeo
UVdYYhcdbank
YYaaaecZbank .
ZZaaaaeYbank shift
YYZbaZhZbank*
ddZXaZfUbao
WdYaaYgYbao $
WZdaaYeZbao cao
iWcYcXZXbao hiem
WYZaaZiZbao ve
fdXZZWdYbap
dbYZZXfZbap $
YcYaZYiYbar
aeYZZYdZbarr*
YfYaaZbYbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
XdYaZgXZbask*
lWZZaYaYbat
gYZaaZYabat $
bXZaahXZbath
YZabaafXbath*
YZabaafXbathroom
diXYXWdYbatt*
dXZaYYgabattery
XiZZaaXabattle
XiZZaaYabattle @selling and takings
XiZZaaXabattle pass
kXYaaXYabau
ebbXWababay
cdXZaXdYbay $
jUYbaZYabay di
fZaaaZXZbc
XeXZYgaZbday
bYbadbdTbe
hYXaaZaZbe #
edTZfbZXbe $
WXgaYeaZbe na
XXYbafdabe su
iYZaaZYZbean*
iYZaaZXZbeans
hdYaaYXZbeca*
gdYaaYXZbecause
dYZaZZfXbedr*
dYZaZZeYbedroom
YiZaaZXabeer
XgaaaZYabeer $
XjZaaZWabeer*
XjZaaZXabeers
cYaaaaaabefo*
cYaaaabZbefore
YbYZYfdYbehi*
YcYYYgbZbehind
ZZaaaYfabell*
WeWfYgXXbelo*
cZWZYdWhben
ZXaaafZZben @places
aWXaZehXbenh
eYYbaXdabenh vien
eYaaaZYabeo
XXeZaYhYbep
YYZaaYgabest
YfZbaZYabet
XkXbaYZZbett*
XkXbaYZZbetta
dcZaaZXabetw*
ccZaaZYabetween
iYZZaZZYbhxh
ecdYWcTcbi
dZZaadXZbi $
ZhhYZWXXbia
dcdZZYWZbia $
gXYaaYcZbich
iYYabYXabich $
YkYaZZYZbida
ecXZZXeWbien
eXaaaZbZbien #
afYaZYcZbien $
fYXabYcZbiet
XXYbalVabieu
gdYZYXdXbig
hZZaaZXYbig @buying
iYZbaZXYbig @shops and brands
hZZaaZXYbig shop
bVYaZdfYbike
aYZaaZfZbike $
mYYaZXZXbill
kYYaaZXZbill $
eYaaaZcZbill*
fZaaaaZYbills
fZaaaaZYbills $
kXYaaYWabim
dZZaaZZabim merries
cWZaYddZbin
XhYaadXZbing*
XhYaZdXZbingo
YfZaaZYabingo $
jVYaZWgXbinh
cYaaaababinh #
fXZaZYcZbinh $
YYZaaeeYbirc*
ZYZaZeeYbirch
WfXZXhbYbirt*
WfXZYhYZbirthday
YdZbZeXabirthday $
YYabafYabirthday card
cbYfYYbXbit
YYZjYZZZbitc*
ZZZiYZZZbitcoin
dYaaaaaXbiên
XYZbagXabiếu
ZdZaaZcZbiển
gcXYYcaYblac*
gYYaZdXZblack
YYYbaZiZbloc*
YYYbaZhZblock
YZZbaafZblock #
jYYaaYYZbloo*
hZXbbZYZblood
eZZaaZZablood @health and units
eZZaaZZablood pressure
ZdXZZccYblue
ddcUibZQbo
gYZbZZXbbo #
ffhYWaXSbo $
ZYabaYfabo ao
XYZaXWoZbo gui
YZZaVegZbo me
XYabahXabo thung
YZZbaYiWboa
ZZaaaYgXboa $
XiYZZYfXboar*
XiXZZZdXboard
YgaabaWZboard game
WjXYXXbfboat
WeZaZYfZboat $
bZdYdYYYbob
cZdYdYXYbob .
cZYaaZgWboc
UffZZVgWboi
YdWaaZeZboi #
YZhbaYaXboi cho
XXYbaXkZboi duong
XYZafZeYboil*
YZaaeabZboiler
gYZaZXbZbom
YhZYYeZXbong
YefaaYWZbong #
adaZZgVZbong $
XYYZZYpWbonu*
XYYZZYpWbonus
YZZZZZjYbonus $
XZiXXaYfbook
WXgZZXcebook $
gYXaaZYabook a
ZfhXWUbcbook*
dfYaZZXZbooked
ddYaZZXZbooked a
WdWZZYfebooking
ZcYaaZcZbooking fee
XbjaZYXZbooks
ZZfbaZYabooks $
YcfaaYYabooks .
iZcXXdYXboot*
XZeaaZdZbootcamp
jaXZZdVYboots
XYZaZegXboss
YYZaadeYboss $
iXYZZXdZbot
cZWXXeYgboth
acXZZXiYbott*
cdYZaXdZbottle
UcWiYceWboug*
UcWiYbdXbought
YXZjaZZabought #
YYaabYgabought $
WfZaaYdZbowl*
XdZaaYeZbowling
YdXYXhdWbox
YXZZZfeZbox $
eWYZYfcYboxe*
fWYZYecYboxes
gYZaaXbZboxes $
WXdaacYeboy
cZhaaXXYboys
cbdaaXXZboys $
dZZZaaYcbp
iZYaaYYZbrac*
gZZaaYYZbraces
YYZabZfabrai*
YYZabZfabraids
YYZaaZjXbran*
jWYaZYcYbrea*
iWYaaYcYbread
iXYaaZYZbread $
fYaaaaYZbreast
XeYaZViYbrid*
ZYabaYgYbride
ZYabaZeZbride $
ZZaaaYeabrides
fZZaaaYZbroa*
fZZaaaYZbroadband
eZZaaaZZbroadband $
XYcaZiXabrot*
YYbaZgYabrother
XYYZZYehbrou*
XYYZZYfgbrought
XfYaaYeYbrun*
YYZjYZcXbtc
ZZZjYaYYbtc $
eYdaaYYabu
gWXaaXgXbua
cYYaaZeYbua nay
WfYZXfbYbuck*
YWaaXgdabucket
gYZaaZYabui
WYZaadbdbuil*
YZZaacXdbuilding
oTYaaWbZbun
bWZaaYgZbun $
jXYbZZWbbun bo
hXaaaaWabun ca
iYZaaZWabun cha
gYaaaaXabun dau
fXaaaZYZbun hen
fYaaaZYabun mam
fYaaaZYabun nuoc
gZZaaYYZbun rieu
fZaaaZYabun thang
ZTiYZUgbbuoi
hYXaaaZYbuoi #
UXiaaYhWbuoi $
gWZaaXdZburg*
eXZaaXdaburger
oTVaYeZYbus
iYYaaZXabus $
hXaaaaXabus pass
hYZbZZXabus to
XXYZZgfZbusk*
YffYYacVbut
aeaaaZWabut @receiving money
aeaaaaWabut got
iYZbbYXZbutc*
hZZbbYXZbutcher
dXZaaZdabutt*
eZaaaZYabutter
eZaaaZYabutter $
ffYZZYXYbuy
lWYaaZXYbuyt
fYaaaaZYbuyt so
iXZaaZYZbuýt
bVfYYWddbuổi
bcXYYahXby
XZaaaZgZby @times and dates
YZaaaZgZby noon
ceZZZbYYby the
ebXZbbaXbà
YXeaaYgYbài
eYZaacYZbàn
XZaaaceabác
fZZaaZYabách
XVYZZchcbán
iUWZZabdbánh
YZYbbZgZbáo
hYaaaZXZbát
dZaaaZZabèo
YYbYdbeXbé
bYZaYccabê
XYZaadYebên
cYeaaYYabìa
gXZaZYdYbình
iXZaaZYZbò
fYZaZcXabó
YgYaaZYabóng
bWaaZecZbông
lWZaaYYZbún
XYdaaYeYbút
eYcbaYYbbơ
YbdaaZZZbơi
eZaaZYbZbơm
ceWZZdcVbạn
aYZaaXfabả
ZWgZZcWdbản
bYeaaaZYbảng
fYXaaYeYbảo
aZZaacbZbảy
fYZaaYZabầu
dcZaaYaZbắp
aWjZZYWebằng
gZZbaZYZbến
XZeaaZdZbếp
ZYYaaddYbệnh
gYZaaZXabỉm
bdYZaZXcbị
eZaaaZYabịch
WbXYidYZbỏ
aZZaWWjabố
XaaaaafYbốc
dcYaaZYabồ
YYZaaZgZbồi
WddZaXfYbộ
gZaaaYXabột
bYZaaZeYbữa
deXZaeVYc
ZXZbbgYZc $
hcXXYYgXca
eWYaaYdZca #
eWYaaYgZca $
YZZaaZgYca .
bYYaaYgZca @giving money
XhXabYbZca @places
fXYabYcaca @times and dates
XYZbaYhZca cho
cZZaaXcaca chua
cWZaaZdaca dem
gZXXYXcdca phe
mWZbaYVZca thu
XZaaaaeaca toi
aXYabZfaca tuan
jVZaaZXacab
iVZaaaYacab $
XgXaZYfYcabi*
XgXaZYfYcabin
idXYYXcWcafe
iZZZaZWZcafe $
jWaZZZXacafe .
XYabbagXcafe on
bdZWWZgacai
hVWZZWdecai $
WZYbbZiZcai @clothes and shoes
aeYZZYcZcai @household things
WYaabZiYcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
abYaYdcYcake
bXYaZYiXcall
fXYaaYcZcall*
gYaaaZYZcalp*
gYaaaZYZcalpol
aeVXYgeXcam
dXZabXcacam #
aXYXagdacam $
YcbXXVefcame
cZZaaZgWcame $
YXYaZYfecame in
ZZZaaZgZcame through
WccaZXafcame to
XWgZYfcYcamp
ehYaZYXYcamp*
hYUWYddacan
gVYaaXZfcan #
lWYaaWdYcan $
ccZaZdWZcan you
iXZZZYcZcana*
jXZaaYYZcanal
XeYaaeaYcanc*
bVXaZfdZcand*
dWZaZadZcandles
kWZYYcbXcanh
eXZaaYcacanh @groceries
dXYbaYfZcanh cho
gYXaacYacanx*
hYXaabXacanxi
hUbYYbfWcao
hXYaaeWZcao $
gYZaaZXacao dan
iXabaYWacao lau
XejYYUeVcap
bYbaaZcZcap $
YZZaaZgZcap binh
YhXbaZYacap treo
XcXYhVjWcar
gXYZfZXZcara*
fXZZgZXZcaravan
jbeWUeXWcard
fdgYWaVYcard $
bcYZWebZcard .
gaZaaZYZcard bill
fYaZaZYacard top
ffYaYYWZcard*
ZhZaZYXacards
fYZaaZaZcare
eYYaZYfZcare*
YZZaaZfZcarer
YdZZacbZcaro*
YdZZacbZcarol
dYZaaZbZcarr*
YZZaaZgZcars
YZZaaZfZcars $
afYZZXdYcart*
ZYZaZddZcase
WWXZYWmfcash
ZZZZZYkYcash .
ZZZaZYcdcash for
ZZZaaafZcash in
XdiZZYXZcasi*
fdWZaVhVcat
cXZaaZfZcat #
XeYZZXhZcate*
YZZaaZhZcatering
eeZXXgXWcau
YecZZdWYcau $
YgZbaZYacau long
XYZZaZeecaug*
XYZZaZeecaught
XYZZaZdecaught @repairs and services
XZZZaZedcaught up
bUWZZgjWcay
XWYbcZkXcay thue
bXZaaZiXcent*
dYZaaZdYcentre
YYkZZYYZcert
kWYaaXaZcha
eZZaaZYacha $
gYaaaZXacha ca
heWYZXbYchai
feYaaYXZchai $
gWeZYWdXchai*
gXYaZXeYchair
hYZaZYbYchair $
YXXaaZkZcham
dXZaaXgYchan
eaVYWbddchan*
ecWYYbYdchange
hYZbaZYZchange oil
dZZaZZcZchanh
dZZZZZcZchanh $
jVYaafUachao
fZaaaZXachao long
hXaaaYYachao luon
dcVYYeeVchar*
fXYZaYgYcharging
aXZaafaZcharity
WceZYlSYchau
XYYbZjXachau $
gdVZZUgXchay
YgXaZYeYchay #
cYXaaZfZchay $
XZaaaZfachay grab
XaaaaagYchay xe
eXYaaYgXche
cdZaaYaZchea*
cdZaaYaZcheap
UVWgYbffchec*
WWXYZdfgcheck
XXYZadeccheck $
cXZaaYeachee*
fYaaaZYacheese
ZZhaaZYZchem
ZZhaaZYZchem @school and books
gYZaaZYZchem*
gYaaaZYachemist
gYZaaZYZchemist $
bYYZZefWcheq*
bYZaZdeWcheque
dcWaZXgYches*
XcXaaYgZchess
ZXcfZVcZchi
YZXZafcZchi $
laYYZYWachi phi
aaYgYaaZchi quy
gXaaaaWachi thu
jZYZaYXachi tieu
YZZhZaZachi vang
cgVXYUfdchia
hZZaaZcUchia #
XeYZZZbechia $
aWZaaYiachia moi
WjZaaZZYchia ra
edZaaZWYchia tien
hWXaZYeYchic*
eYYaaXfZchich
cYYaaYeZchich ngua
hYZaaaWachicken
gYZaaaXachicken $
afWZXahWchie*
dfWZYabXchieu
XYZaadcachieu $
geYaZZVZchieu nay
XceafWaYchil*
WfaaZXeZchin
bXgZZXeXchin*
YYgaZYdYchinh
ZaYaZecZchip*
deYaZbYYchiều
aWZXadcecho
fWXaaXbecho #
iaTYYZjVcho $
hZYaaZYZcho .
XZXcaYjYcho anh
aVXbYfhYcho ba
kgXaaVXVcho ban
cVeYgXcWcho be
fYZbbYZZcho ca
YffZaXXZcho cai
bYXaagYacho chau
bZZaaXhYcho chi
fYYaaXdYcho chu
YXXZahfXcho co
gfgXePXWcho con
YXZaZhbZcho di
XXeaaeZZcho em
aYabbZeYcho hang
XXYbbZkYcho khach
egZaYXYYcho khoan
cYZbaeXacho ma
ZWXaaoYWcho me
XaZaaYcdcho muon
dYaafYXacho na
kZYaaYXXcho nam
VZZbbXcgcho nguoi
WZZbbYhZcho nha
ZYXaacgZcho ong
iYZaaZYYcho phien
YYZaZhYacho tang
cWeaZccWcho thang
WZZaaYjYcho them
UXYbaYWpcho thue
XaZbWZhacho tien
eVddXbaXcho vao
eZZeZYYZcho vo
XcZaagWachoc*
UnXgYWYYchoi
XhXaYeZYchoi*
XgXaZfaYchoir
fXXaadZZchon*
fXXZadZZchong
iYZbaWXachong $
WYfZaafYchot
WdWYgeZYchri*
YYaaaaeachristening
YYaaaaeachristening $
WeXYgeYYchristmas
dVWZZgjUchu
dYZZaZeYchu $
XZZaaYhZchu hang
cYZaZdZZchu khong
cZXbaWgYchu nha
YYZbaYiYchu nhat
iaaaaZWYchu tro
fVWZYlYYchua
dYYaabbZchua $
eXXbbYgXchuc
gUfgYWbVchun*
gTfhYWbVchung
XYihYZWXchung chi
fZWZaadXchung cu
aXYbZYiZchuo*
bYZaaZeachuoi
bYZaaZeachuoi $
XYZbaZhachuong
XYZbaZhachuong #
gXWZZXjYchup
WccZYfbXchur*
XXcaZgcYchurch
XXWcbZfbchuy*
YWWdcZfbchuyen
cVXfXWfcchuyen $
XaaaaaeZchuyen @wishing and planning
WZaaaYjYchuyen can
dWYXdbfXchuyen khoan
fbdaZXWZchuyen qua
YZYZgfXYchuyen sang
eXZfXcYZchuyen vao
XaaaaaeZchuyên
XYZaaZkXchuyến
baVdaZbbchuyển
fXZaaeXacháo
ZXeaZhWacháu
eYZaaZbZchân
dZZaaZbachè
cYZaaYdZchích
XdaaaYcZchín
ZacaaaaZchính
dXYZZccZchó
XZZaZiXachùa
cZZaabZZchú
XiYeZYYZchơi
eYaaaZZachưa
dcWaaYeYchạy
fYZaaZZachả
fYaaaaXachải
ZYYaaZgachấm
XbdfbbWWchỉ
YYbZYYfdchị
XZdaaabZchốt
daaaaYYachồng
XeZaaYYfchỗ
YZZbbYhYchở
jWYaaWZcchợ
dZZaaZZachục
dYXaaYgZchụp
dZYaaccWchủ
bZaaabaZchứ
XZaaaafZchức
YZfeZZYYchứng
YZZaaagZchữ
YhZaZZYacide*
XjZaaYXacine*
XjYaaYXacinema
YhZaaZXacinema $
cfXZZYcYcity
bWXahVgXck
ZYaaaYiYck $
bbiZXVeWclas*
bbhYXVeWclass
XXfaZYeZclass #
ceeZXWaYclass $
cUXZYWmdclea*
cYZaZZgYclean
YZaaaafYclean #
XYZbaahZcleaned
dYZaaZcXcleaning
WYYZZXhfcleared
YZZZaZafcleared $
bXZaZdgWclie*
XYZaZegXclient
ZaaaaZeXclient paid
cZaaaaaYclients
XcXYYcjXclos*
YdYZZYeZclose
YeYaaYfZclose $
YYZaaYiYclosed
VfXZfWdYclub
XaZaeYbZclub $
efXaZYYYcn
UUZfVddhco
cXZZaZeZco #
XebWXZcdco $
aYZaadbZco @health and units
YYefaYaYco @insurance taxes and fees
YZfaaYcYco ban
eZZaaXdYco bay
XZZZbYkXco dau
WYWaagfYco giao
YXabbYhZco huong
eYYZZYgYco op
aZZiZZYYco phieu
WXYZbYUqco tuc
YgXbZYdZcoac*
ZhZbZZXacoach
ZYZaaZgacoached
fXgaaXWZcoat
YfZZaYfWcoc
YeYZZXgYcock*
haYYYbbXcoff*
iaZZZcVYcoffee
iWaaaZYZcoffee $
bdVZaecWcoi
YYZhYZdYcoin
ZcZaZZeZcoin*
ZcZaZZeZcoins
gZZaaZYZcole*
gZaaaZXZcoles
gZZaaZXZcoles $
UYcXgjaVcoll*
YdYZZXhYcollected
ZdaaaXdZcollected $
XXZbZmXYcollection
ZZaaZeZacollection for
YXeahWZZcollege
YYYaZZiacolo*
pWVZYZZacom
hXXZZYadcom $
fYaaaaYacom bui
hXZaaYYacom chay
iXaaaZWacom ga
hXZaaZYZcom hen
gYaaaYXacom hop
hYZaaYYacom suon
hYZaaZXacom tam
kZZaaYVZcom thuong
aYZaaYgZcom trua
iaaaaWXacom tu
aYaaaZeYcom van
YZZaZahYcome
ZVgXXWiccomm*
XXYaaZlYcommission
XYYaaZkYcommission $
edgYYWYWcomp*
fZZbaXbYcompany
bdfWcXaXcon
aXcZZYeZcon #
egcXdPYacon $
aXcZdWdZcon .
cYcaZcXacon be
gZZbaYXbcon ca
dfbaZXWZcon di
fXcbaXZacon gai
YaZbaYfYcon lai
XZhbbZWacon trai
XkYaaZWZconc*
XkYbaZWZconcert
YfZaaZYZconcert $
YgaaaZXaconcert ticket
eYYaaZYecond*
dZYaaZYecondo
YcUXXchecong
aYYaaZcecong #
cWYaaVmXcong $
WZabaYhZcong @times and dates
ZZZaZiXacong duc
ZZabaYeZcong may
bYYbbYgZcong tac
dgYZaXYZcong truong
bYZaaYcdcong ty
gXYaZYeYcons*
aYZaZZfZconservatory
YcehdYWTcont*
dYYaaZeZcontract
VcVkfbVXcontribution
ZYYkYYYacontribution $
ZYaaaadZcook*
jYZaaYYZcopa*
jYZaZYYZcopay
hYZaaZYacopay $
cdZaZYcYcorn*
cdZaZYaYcorner
hYZaaZXZcos
iXYaaZaYcost*
jYaaaaWYcostco
gZaaaZYZcostco $
eYZaaYdZcoug*
eZaaaZYacough
eZaaaZYacough syrup
eeWYYXgXcoun*
iWXZZYeYcouncil
jYYZaaXZcouncil @insurance taxes and fees
jYYZaZXZcouncil tax
fXXWXXdhcoup*
XYZaZYfdcouple
gZYXYZXgcoupon
UfoYXVaWcour*
WWpZZXbYcourse
YYcaaZdZcourse #
XXmZZYbYcourse $
XgXaaZcZcourt
XXXaYfgZcous*
YXXaZegZcousin
YYYaZecacousins
gdWZYVgXcove*
dXYaaYfZcover
beXaZXdYcovered
XYYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
gYXZaZeYcras*
gYYZaZdYcrash
edYZZYaZcrat*
edYZZYaZcrate
cgXZZXdXcrea*
fdYaaYWZcream
ddZaaYWacream $
dWhYYXabcred*
hZYaaZYZcredit
faZaaZYZcredit card
XZZaaaeccredited
YaZaaafXcredited $
YZiaaZYZcredits
YgZbaZYZcrew
cYWYYibYcros*
YYYZZkYZcross
gYZbaYaYcrow*
YfZaZacYcrui*
YfZaZacYcruise
dXYaZeaYct
bYXaaXlWcty
fYYaZYfYcty $
XZaaaagXcty tra
aZeVVZedcu
YYgaaYbZcu #
eVgXYcbWcu $
YaXbbYhZcu @giving money
fZZbZYaacu ti
ZagWbYaacua
ceYaaZYZcua $
dadYbXZZcua @family
XceaZYcZcua chi
XUcYYhcccung
YZeaaYcZcung $
YYYaaiYZcung duong
XaYaaXkXcuoc
aXZabZeZcuoc $
bcTXckbTcuoi
hVWYefZWcuoi $
YYZaaiXacuoi ban
ZZZbZhWbcuoi con
bhYaaXaYcuoi tuan
eUhZZXbZcuon
dVhZZXbZcuon $
XcYbZYiXcup
XYaaaYiacupc*
XZabaYgZcurt*
XZabaYgZcurtains
XYabaYiYcust*
ZYaaaZgYcustomer
ZWYaZWlZcut
XZaaaaeZcut .
YYZaaahYcuts
YiWYZfaXcuu
bXZaaaeZcuốc
ccZaaYaZcuối
aXeaaZbacuốn
eZYZZdaYcà
hfXaaXVZcá
caaYXZeacái
adZaaZbYcát
bWWYZdddcân
ZcbaaZZacâu
aYZaZdcZcây
cadZYYbZcòn
dYaZaXadcó
VWdZaegWcô
WbWZYcfdcông
XYYaahbZcúng
gZZaaZaYcăn
WbdYYYbecũ
dYcaaZaYcơ
iWYaaaZZcơm
faXZaabYcư
caWYbgaWcưới
cYZaaacYcạo
bXdaaXeYcả
cdaaaZXZcải
eZZZaZaacảm
YXeaZYhYcấp
ZZaaaZeZcần
ecXZZdXYcầu
YeYaaZdZcắm
eYZaaYeYcắt
acdZaYXacặp
eZaaaZYZcố
XbWgZXXicổ
ceZZaYZZcổng
ZZZbaZeacộng
cafYcZXYcủa
XZdaaZeZcứng
YdZaadaYcứu
ccXaZYbccửa
chYZZYZYd
YgZaaaXZd $
eiVYZWdXda
chZaaYWZda $
dYZaaZbZda @giving money
ceYZZYaZda @groceries
XgabaaYZda banh
fYZaaaYada cua
hZZaaZWada day
YfaaaaXZda lat
jUYbbZYada nang
YYZaaagZda ve
YYeaaZcZdac
XXYaZffYdad
XYZaZeeZdad $
YXXaZhdZdads
ccZWiabUdai
gZZaaZYYdai #
ZZZZiYZZdai han
YZWZhdYZdai hoc
XZfaaZaadai ly
eXXZYfeXdai te
YUVZdhhXdam
bYZaacZadam $
WWYaYigZdam cuoi
YYZadbbadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZaaacZdan @people and firms that pay
YXXbabiYdan @travel
eWZaaZcZdan khach
YXXbabhYdan tour
VkhZZXWXdang
afWXjVbXdanh
gXZaaZXadanh rang
ZfgXWUbedao
ZYYaaYhZdao $
aaZYXbZgdao han
adXZdfWXdap
eeYaaYXZdart*
bRbTgdccdat
XZYaaZdedat #
hXVWhfXXdat $
biYaZXZXdate
gbbeVRdYdau
YYZabafYdau #
hWWYaYhYdau $
cYZaaZcadau .
eYaaaaYadau gio
iWZaaZXadau goi
eZZaaaXadau lung
dZaaaaZadau nanh
hXYaaZXadau phu
ZZZiYZZZdau tu
bdiYXZXXdaug*
eWfaZaYYdaughter
XfhaZXXZdaughters
YbWWdcfZday
cYYaaZeZday #
bVdYWebcday $
dXYaeYcYday .
gZaaaZWZday binh
XZYbaZhaday kem
YdabaZZaday off
YZZaaZgZday rate
XZdaaZdZday them
gYdYXXabdays
adYaZacYdays $
hWeaZYaXdays .
UVWaeYpXdc
VWYbaWqZdc $
ZaZgYaZZdca
TWfZiaXdde
YZZYkYYZde danh
gYZZaYcYdeal
YYZaYZjZdeal*
YZZaaZhZdealer
gXXZZZfYdece*
ZXZaaZjYdeli*
WZaaaZhYdeliveroo
cZZaaZdZdelivery
fgVZZVhVdem
WWYaaakadem #
biXZZXeWdem $
ccZaZZbYdem .
YYZabagYdem duoc
cgXaZXbZden
fYZaZYcaden $
dWYZZWefdent*
fWYaZWafdentist
eYabaXcZdentist $
YXZZZefZdep
TdbXdYhXdepo*
TedYeThXdeposit
UdfZeWfVdeposit $
YbZbaYeZdeposit .
YZZbaYgZdeposit for
YZabaZgXdeposit from
cXZaaZeZdesk
YZYaaafZdete*
YZYaaafZdetention
ffaXVcZXdi
cXZaaZeZdi #
eXYaZfWadi $
ZbdYXdVddi .
YZZaaeaadi @giving money
dXYbbXeZdi @medicine and doctors
gcYaaWaYdi @places
XYZbbZhYdi @repairs and services
qVYbaWVZdi cho
XfaaaZaadi choi
jUYbaZYadi da
eWibZWWZdi hoc
dXYaaWfZdi kham
gXZaaYbZdi lam
dXYZZecYdia
cXZaafXadia com
jXZaaYZZdiap*
hYZaaYZadiapers
WcUZZejWdich
YYXabZhadich #
dfZaaZWYdich vu
YZXaZVnYdid
XZaaaZfadid #
VYaaaZkZdid $
YXZaaYhadid a
YXZbaZgadid the
fXXZZXhYdiem
kWVaaWaddien
lXZbbZVXdien $
dZZbbXeXdien cho
jZZbaaWXdien nuoc
kZYbbbVWdien thang
eYZaZZdZdien thoai
kXYaZYbXdies*
kXYaZYbXdiesel
lYZaZZWYdiesel $
eZaaaZYadiesel to
eXZaZdbXdieu
eYaaaYeYdieu hoa
fWXZZjYXdinh
bZYaagXZdinh $
chWYYbbXdinn*
aiXYYcbXdinner
VhYZZcbYdinner $
kWabaZWadinner at
aYZaZZiYdire*
aXYaZZiYdirect
YYZbZagZdirect @rent and housing
ZYZaZagZdirect deposit
XiYZZYdYdisc*
YXYXYYgjdist*
ZYZYZZYkdistribution
ZYZYZZYkdistribution $
aYZaZZgYdistrict
YZZaaZhYdistrict direct
WeZVXZWndivi*
YZaXZaXkdividend
YYaXZaXjdividend $
YZbXYaYkdividends
YZbXZaYjdividends $
heZaWabTdo
faYZaYbZdo #
fdWZYbaYdo $
cUYaacfYdo .
YcacaZaZdo @giving money
bedaaXWado an
hYZaaYXado dung
aYaZZcgXdo la
lYZaaZWZdo xang
YYabaYhYdoan
XZZeZZgYdoan*
XZZeZZhYdoanh
XaaaaZfZdoanh so
YZZaaaeZdoanh thu
dYYbaXgYdoc
bZaaaYbadoc duong
gYabbYXZdoct*
gYabbYXZdoctor
dXYaaXgZdog
bWYZZdeZdogs
bfXWaeeTdoi
WbXZYehYdoi $
kXZaaYWadoi binh
deZaaXWadoi qua
eXZaaYdZdoll*
ZZZaaZeadollar
hVXZaXjWdon
eXYZZYfZdon $
WXZbaaiYdon nha
WfWYXfgXdona*
XfXZZWjYdonate
ZYaaZfYadonated
ZZaaaeYadonated $
XdYZZjWZdonation
YYZaaiYadonation $
YVdfWfeUdone
YYYZYffZdone $
cYfbZXZadone .
eXiXWWYedong
fWXbaYgWdong #
YUhZZWahdong $
beXaZYYfdong .
dYXbadXadong bao
faZaaZYYdong dien
XZlbaXXYdong hoc
fcYaaYYZdong nghiep
WYibbXbYdong phuc
XYbaZeXedong quy
kZXbbaXVdong thue
hXhaZTSfdong tien
efXfYXXXdont
ZgZZaZYZdont @asking
fXZaaZZadont @deleting
gXZaaZZadont forget
WdXaZefXdoor
XdZaZdaYdoor $
YYZaaYjZdoor*
YYZaaYhZdoors
ZXeZZXecdot
ZXeZYXdcdot #
ecXaZYbYdoub*
eeXaaYYYdouble
dbWYXefXdown
ddZaaYXZdown $
XXYaaYakdown*
beXaZXfYdrea*
cYXbZXgZdream
dbXZYbeYdres*
XcYaYbgZdress
WgYaZXccdrin*
aYaaaYfYdrink
XgZaaZWddrinks
XhaaaZXZdrinks $
UdfYXWgddriv*
XfYaZYfYdrive
XXYaZYhfdriveway
YZgaaaXadriving
YXYaaZjZdrop
ceYZYbbXdrop*
eXZaaYeYdrops
fXhZZZXXdry
TjWYYWehdu
ZXaaaZbfdu #
WfXZaYbedu $
YaaZZafZdu an
XdZaaadZdu lich
dbYXWaeadua
dfYaZYXZdua #
ZfaXXXfbdua $
XdXbafXadua nho
eZaaaZYZdua to
kYbaZYWYdua vo
aWiZXhXXduc
ZZZbagXaduc $
YYhZYdYZduc .
ZZZaaYfZdude
dZcXXUdedung
iZXaaZYadung @correcting
hYZaaYXadung mua
gYXZaZbZdung quen
TUbaZUngduoc
WYZbbZjYduoc #
RVbaZWlhduoc $
XYZaaaiYduoc chia
ZZZaaWiZduoc li
XaYbaahYduoc tra
eYVbaYagduoi
deUYYgbWduon*
cdUYYgcWduong
gXabaXYaduong #
YXYaafdZduong $
XXYaaeeZduty
ZZaZfYbZdài
ZZZZgZZZdành
eZaaaZYadày
bdXaaYcadán
YdZaaYfYdâu
YgZaaZXadù
dZaaaaYadùng
bYaaacZadĩa
dZaaaaZZdương
cZWbaZaedưới
ZZZaafZadường
XeYaaYfZdưỡng
eZaaaZYadạ
YYXbbZiYdạy
hbYZaZXZdầu
bbXaaZdZdẫn
bZYaaZeZdặm
ZbXZZdfYdịch
XZabaafYdọn
ZafaaYZadục
ZfYaZVfYe
ZdRcbfgTeach
YfaaaYZaeach $
ZYUdWbmWeach .
XhYaaYZZeach for
bceZYXYbearl*
bdeZYXXbearly
XXYaaZfdearn*
YYYaaZceearned
YZYaaafZearned $
dZZaaZZaech
eZZaaZZaech $
YYjaaZXZed
YbnYYXXYeduc*
XbmYYXXYeducation
YYkaYYYaeducation .
hWXZZYeZeggs
hXXZZZcZeggs $
jXZZZeWXelec*
iYZaaZYZelectric
gZZaaZYYelectric $
hYZZZeXYelectricity
gZZZaZZZelectricity $
faZaZZYZelectricity token
YZaaaaeZelm
cacYWedVem
eXYaadaYem $
XXgaZXaeendg*
XXgaZXZeendgame
YXZaZdeZenga*
YXZaaddaengagement
cYgaaYXZengl*
cYgaaYXZenglish
bYhaaYXZenglish @school and books
dYcaaZYZenglish class
XmYbaYVZentr*
XmYbaYVZentry
YjZbaZWZentry $
YYXaZlYZenve*
YZXaZkYZenvelope
YZXaafbZenvelope $
ZaYaZhXaenvelope for
YYYjWYYfetf
WYZZYZmYetsy
WZZZYZkZetsy .
YYZbaagZetsy deposit
jaYZZYYYeven
hZZaZZZZeven .
WfeZYXeXeven*
XgeZZYaYevening
YXfaaZdZevening class
YbYaZZfZevenings
bXYZgcZYever*
XYYZfcaZevery
XXkZYXfXexam
YZkZZYXZexam $
ZZgaaZYZexam fee
YYgaaYaZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
gYZaaZYZexpense
hYZaaZYZexpense .
aVXaZWkeextr*
aVWaZWkfextra
cXZbaXgYextra $
ZYZaaZgZextra .
YYZaaZjYextra @times and dates
YYaaaaeZextra @work done for others
YaaaaadZextra shift
iYYaaZYZeye
hZYaZZYaeye @school and books
hZYaaZYaeye test
adeZaYXYf
cbfZaYXYf #
WfeZZWcYfair
YdeaaYYZfair $
bdWZXbfXfami*
beWZXcdXfamily
dWZaZdbZfamily $
hWYdYXWffarm
WZYbahaZfath*
YZYaaedZfather
YaZaaZYgfd
YcgVVZebfee
WchWWabcfee $
YYYaaYeefee from
ZbgYYcbVfees
cXbZZbeXfees $
XXebafXZfees for
fYZZZYdZfell*
aeabZaXZferr*
aeaaaZXZferry
ZfabZZXZferry $
beZZaZZZfest*
ceZZaZYZfestival
YcdaZYYdfiel*
YbeaZYXdfield
kWYYZeWYfill*
jXYYaeWYfilled
hYZZbZYZfilled the
fZaZbaYafilled up
YiZbaZYYfilm
YfZaaZZZfilm $
ZfafXVfVfina*
XhYZZYdYfinal
eXZZaYgXfinally
ZYcgYZYZfinancial
ZZdgYZYZfinancial freedom
XZfaaYdYfini*
YZZaaYgZfinished
ZbhXWYcZfirs*
YciXWZcZfirst
YZdaaabZfirst @giving money
YdcaZZbYfirst @times and dates
YYeaaZdYfirst @wages and income
YXkaaZYZfirst aid
jYZaaZXZfish
efYaaXYYfish*
gZZaaZZYfitt*
ZiYZYbZYfive
ZXYaaYeefixe*
ZWYaaYeefixed
YYZaaYiZflas*
YYZaaYhaflash
caXYWWakflat
aZZaaZWiflat #
hXZaYYfWflat $
XiZaZZZYflig*
XeZaaZbZflight
YhZaaaYZflights
ZYZaZfcZfloo*
eYaaaaYaflou*
eYZbaaYaflour
YYYbZkXaflow*
XYYbZkXaflowers
YYabagXaflowers for
dTeYXgbXfood
XZabahXafood bank
iYabaXXafood for
heXZYWcYfoot*
ddYZZXbZfootball
abZUbfbZfor
afdXVTddfor #
bYZaaXfafor @clothes and shoes
adXaYiVZfor @family
XaXaZeadfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
fXYaYcaafor @gifts and occasions
aYaaaZeZfor @meals and snacks
WYZaadfZfor @people and firms that pay
cdcaaXXZfor @places
WVdZeeVffor @school and books
fbZeUVZdfor @times and dates
ceYaaZXZfor @work done for others
aWWXiYiWfor a
XeXaaYfZfor an
cdYbaXaZfor both
XZabafYafor dad
eZZaaZYZfor gen
YYZaZedZfor her
XbYaYeadfor his
YYabaagYfor last
YZZaaZddfor march
ZieZXUdWfor me
XYYaaYjZfor mrs
ZXabbfYafor mum
VbcXcgXbfor my
gYZaZYZdfor october
cfXaZbVcfor once
YYaabYgafor shoes
bcYWccbZfor the
bYYfaYXefor this
gXYaaYeYfor three
aeYaZYeXfor two
gWYaaYeYforg*
fXZaaZZaforget
fXZaaZZaforget taxi
fWgZaXXaform*
jXYaaYYaformula
gYZaaYZaformula $
ddYZZYcXfort*
YZabaZfYfortnight
gaXZYYfYfour
dbWfYXVefpt
aXYgaZXdfpt $
iYaXXccWfree
hZZZZYZZfree .
ecaaaXXZfree but
XXagYYgYfree*
ZZcgYZYZfreedom
ZZdgYZYZfreedom .
YZYZaZhafreelance
XZZaaahZfri
XZZaaafZfri $
cWYaaYkXfrid*
aXYaZYlXfriday
XcYZZbfZfrie*
XdYZZcdZfriends
XXRbVZilfrom
YYZbaYcefrom #
YeZaaXeYfrom @family
XYYZaYdgfrom @places
YYaaaYgYfrom mom
aWXYYceefrom my
ZYaZZZhZfrom side
cVXYYVihfrom the
cXYZZYhYfron*
XXZaaZiZfront
mYZaZZXYfuel
iYZaZZYYfuel $
gZZaaZXZfuel for
bdXZYWkXfull
YXaaaYgafull set
XhcZZYXZfun
TTUlmfTafund
VWWflfWWfund $
XXXicgWXfund .
fWXZYceYfune*
eXXZYcfYfuneral
lbXaaXVYg
icYZaYXZg $
geWZZVeXga
bYZaaZdaga #
cXZaaYhZga $
hYZaaZWaga ran
hXZbaYZaga ta
fYaaaaXaga xoi
jWXZZXgYgac
deeaXaVYgai
bYZaaZdZgall*
dZaaaaYagallon
WlXZZYcYgame
WjYZZZbYgame $
XcZaaacagame*
XcZaaZdagames
XcZaaadagames $
nVWaaXcYgao
hXYbaZYbgao #
fYZabZYagao st
gYYbbYbYgap
VcZaYYZkgara*
VcZaYYajgarage
WYabaZZggarage $
YcYaaXcegard*
YcYaaXbegarden
kWYaZcYWgas
jYZaaYXZgas $
daaaaaZZgas and
daaaaaZZgas bill
eZaaaZYZgas for
XYZbaYiagate
WWXaafhZgau
aXUYVgeggave
ccYZZdcWgave $
XWYbYWgigave me
YYZaZiXagave mom
XXZaaiZZgave the
iYYaaZXagb
fZYaaaYagb #
hYYaaZYagb $
hYZaaYaYgel
fZZaaZYZgen
YYeaZYfYgerm*
YYeaZYfYgerman
gcZaZXYYget
cfVYYfbWghe
bcXXeeaWghi
aZZaadXaghé
YeZaaZbZghế
acVeWhcTgia
YXXhaeZZgia #
edWWYfZYgia $
WZWbbYkZgia su
WfjXXWdWgiai
bddYZXcWgiam
WhYaaZeWgian*
WhYaaZdWgiang
VVjXXfeXgiao
YZkaZXYagiao duc
YYjZaZXagiao trinh
cWZaaYgYgiat
cXaaaZdZgiat #
keYZZVYXgiay
lWWabYXZgiay #
lXXabZWZgiay $
VeXZYkZYgift
YXZaaiXagift $
YgYaaWdagift card
ZYZbaiXagift for
bjXYYYcXgig
edYZZZZZgig $
ZYaZZZhZgig .
YcUYcfeWgio
XYZaaZhZgio #
YdZaZWeZgio $
UZYbbYnXgioi
WZabbZhXgioi thieu
YWYbZbhagirl
XeYaZXfZgirl*
XeYaZYfZgirls
YeYaaYeYgirls $
aVXYYcfegiu
cYYaYYbfgiu xe
WecZZWfYgium
hZYeYcWWgiup
iZaZaYXYgiup viec
aWYZYkdXgive
YXZaZkYZgive .
YaaaaYfZgive me
hcXZZXbYgiày
ZcbeaYYZgiá
XZhZZXdZgiáo
cZaaaaZagió
YZbaaZdagiùm
faZZabXZgiúp
YcgZZYbYgiải
accZaZaXgiảm
bYZaaZdZgiặt
ZZZaaZeZgiỏi
YZZaccZagiỗ
WaabaahYgiới
ZYYbbYhZgiờ
cYYZZccZgiữ
fcYZZYaZglas*
hYYaaYaZglasses
gZZaaZYaglasses $
idYZZXWZglov*
idYaZXWZgloves
hYZaaZYagloves $
gdXXgWZWgo
eYZaaZZago $
cdZYeYXYgo .
cdeYYZaWgoes
dYcaZZdYgoes in
XeeZZbXYgoes under
ieVYYcbVgoi
gXVaaYhYgoi #
lWZbbXWagoi $
bXYbagYZgoi ve
YhWaZYdZgolf
XhYYZYfZgone
YcZZZZfZgone $
cWgZZXdXgood
ZbYcdiOagop
bgXYddVWgop $
YZZfZYYegop von
fcXXWdcZgot
acZaaeYZgot #
UWYaaXmegot $
fWZaaeWZgot a
hYaaaZWZgot lunch
dbZaaYaYgot me
cYaaaYeXgot my
afaaaaWagot one
XZaabZjVgot paid
dVYZaYkYgrab
YXcaYgbYgrad*
YYdaaZdYgrade
ZZYbYhYagraduation
TdVXWkddgran*
YYabahXZgrandson
YYZbagYagrandsons
XfYZagXXgrea*
XeYZahXYgreat
fYZaaZcYgree*
fZaaaZYYgreens
iWXZZiWYgroc*
hWXaZhWYgroceries
hZZbaXYZgroceries $
hYYaaZYagroceries .
XXeaZYgZgroo*
bdWYYXgcgrou*
cdXaZXadground
YYXaZZkYgroup
WaeZZXYigues*
YYZaaZYiguest
YbZaaYaeguests
YRTcgjabgui
dWVgUalWgui $
WZYZYqWYgui me
XZZaZXjYgui tien
ZbaWlZZVgui tiet
kaZbZYXXgui xe
XZgZYccXguid*
WZhZYdcXguide
XahZZYdXguide $
XahaZYcXguit*
XbgaZYcXguitar
hYYaaZYagung
eZaaaZYagung $
WWYZZdfeguy
YZabbXgYguy @giving money
YYZbaZgYguys
eYYaZXgYgym
icYaaYUagà
bdcaYaXZgái
fdWZaXcYgói
YdZbdeTYgóp
eYaaaZZZgõ
fXXaaYdagạo
YZZbaZeZgấp
XYZaadeZgấu
dZaaaaZagọi
beZaaZYagội
ZVWcedaagửi
ecbYYVcah
hXYaaYbZh #
ZfXZZYadh $
XZZbbafYh @receiving money
iXZaaaYYh @times and dates
XZZbbafYh duoc
iXZaaaXYh sang
hfVYXcbVha
fZZaaZYaha sot
gUXZZedXhad
YXZbbYiZhad $
gZZaaZXahad lunch
ZXabaYgahaha
ZbaXWafchai
gcZbaWWahai @family
XXZbbZedhai @health and units
eYaaaZYahai @household things
hXZbaZXZhai to
fWYZZXgZhair*
gYZaaYaZhaircut
YYZaaafahaircuts
ibaXWXeYhalf
YaYaZceZhalf @sports
cWYaZYfdhalf @times and dates
YXYbaZhahalf day
YbYZZcdZhalf marathon
gXZaaXeXhalf of
bZaaaaYdhalf year
deYZaXcXhall
deYZaXcYhall $
fYZaZZeYhall*
idXZZXZYham
aUVefUeehan
XaZfaacXhan #
YaaYZZaghan $
ZZZZiYZZhan .
aaaZXbZfhan lai
YfaXdZcWhand
YecaaYYZhand $
aWdZXcfYhand .
XYZbZYkYhand*
dZUeZSeehang
jVXXZXbehang $
gaaaaaXYhang @shops and brands
jaaaaZVXhang shopee
UZZZaZeghang tra
aXZbaXhZhang xom
aahYYWdXhanh
iYYaaZWahanh $
YZfaZZZahanh nghe
cYZaagXZhann*
bXYZZfcZharo*
cXYZZfcZharolds
aYabaYeZhas
caXZZVlYhat
YYZaZWjahat dam
adYaadZYhave
abVXWegbhe
XfZaaeWZhe @asking
YYaaaWeehe @giving money
YYabaXcehe gave
XdYYYYiZhead
YXZZYZkahead .
YYYaaZiZhead*
YYYaaagaheads
gYcZaZYZheal*
gYYaaaZZhealth
gYYaaaZZhealth @insurance taxes and fees
hYYaaaZZhealth insurance
iXZaaZYZhear*
ZYZZZeaeheat*
aYZaZdXeheating
eZaaaaYZheating oil
aYaZZagYhedg*
ZYaZZZhYhedge
XYYZZdhZhelp*
YYYZZdfZhelped
bXZaaYhXhem
cYZaaZcZhem #
efXYYXWehen
hXaaaZXZhen $
dWYZYXgehend*
ZaaaaZgYhendersons
YWWYkecWheo
bYZaaYeaheo #
YZZZiZYaheo $
YZYZhfWXheo dat
bUVYXigaher
aYYZZfdYher $
ZZaaaZccher @rent and housing
aYYaZYcfhere
WdXZeXhXhet
ZZZaaZfZhet #
cYdZZfVZhi
jWbYdXZXhiem
dZZacZYahiem $
iZYaaZXZhiem y
VbfYaYgXhinh
ZhYaaaXZhire
XfZabaYahire $
YZVYYfaghis
dYZaaXYfhis $
WfYZZYhXhit
ZZZaaZfYhit $
iYYZaZZZhiểm
aYZaaZfahnay
XgUYXhgUho
eVcaZXfYho #
bYYaZebZho $
XaaaaYeaho @family
YZaaaZfZho @giving money
fWYbZeXaho cho
ZaZaaeYaho quy
VXZZadhZho tro
abeYWbfThoa
bWcaZfXZhoa #
cXeaZZaZhoa $
WWYbbXoYhoa hong
iZZaaYXZhoa xanh
XYYZaZjZhoan
XYZaaZjZhoan tien
ZWYZZgeZhoan*
YXYZZgeZhoang
TSqYgcYUhoc
YZaZeeXZhoc $
YZgZeZXYhoc @school and books
ZZibaYXZhoc @times and dates
YYcajWXahoc cho
ZafaZZYahoc dan
ZYiaZYYahoc hanh
VZlaZXZZhoc phi
WZWaZgfYhoc sinh
ZYgaaZZZhoc thac
WambaXVZhoc them
ZZhbaYXZhoc tieng
YYkbaXXZhoc ve
XZWbaaiZhoc vien
YXgbZYZbhoc vo
ZgfYWbaUhoi
XXkaaXaZhoi thao
eYaaaaXahoi truoc
XWYafYedholi*
XXYZfYdeholiday
ZZaaZZfYholiday pay
adaZYZgVhom
cWYbaYiXhom nay
aeXaZbaZhom qua
cUXaZjdWhome
YXYaahcYhome $
XZZaagYZhome to
WfZaafZXhome*
YYabafXahomeless
ZYabafXahomeless guy
WcYZgXgYhone*
VVWaaemXhong
ZYZabfaZhong $
YYZabYhZhong ban
gVVZZedXhop
hYZaaYXZhop #
gYZaaXbahop $
XYaaaecZhop @meals and snacks
aYaaaZdZhop com
fYYaaeVahop sua
ZgYZZeWZhors*
YXYaZfeZhosp*
ZYYZZcfZhospital
YZaaaZeZhost
YZabaZfZhost @family
egYaYZXYhost*
dgYaYZYYhostel
gcYaaXYZhot
fZZbaZYahot vit
gaXaYYgWhote*
haXZYYfWhotel
XeZaZZcZhotel $
jWYbaaXZhotel on
WffaYXdXhour
XdgaYXaZhour $
ZeZaaaZZhour .
VZYaaYnYhour*
VZYaaYmYhours
XWYaaZkZhours $
ZZYbaaeZhours .
ZYaaaaeahours at
eZVXgUebhous*
caVXgVcchouse
cYZaZZfYhouse $
fYaabYaYhouse .
YZaaeZWfhouse in
YYaaZaiYhouses
bcZaaYdYhoà
YZZaaZfahoàn
YYZaZecZhoàng
gYdaaYWZhoá
XXXlZYWfhpg
YZYhaZYZhpg gia
dWeaZYdXhr
VceZYYiXhrs
WceZZYeXhrs $
lbXaaXVYhu
jXaaaZXahu tieu
fYZaaZYahu tiu
YhXabXbZhue
XdZaZYeZhull
eZYZZZcZhund*
XYYZZehYhung
YkXZYbbWhuon*
YlXYYbbWhuong
cWYaaddYhuong $
XmaaZYWZhuong thu
YYZaZfaZhusb*
dXYaZYgZhut
cYYffYXXhuu
fXYaaZcZhuye*
cXZabYeZhuyen
dZaaabYahuyen $
gZZaaZWahuyet
aXYaaecYhuyn*
bXXaaecYhuynh
bZaaaacZhuyện
YfYabYbahuế
YYXbbaiYhv
deXaZcXYhà
ZYZbaZgYhàn
bYXdaWddhàng
aYeZZYcahành
YZaaaafZhái
ZYZaaXiZhát
XadZaZdZhình
ZcaaZZeXhôm
ecZaaZXZhũ
cdZaaZYZhương
YhaaZZZZhưởng
bYZaaZdZhạ
cXYddYXchạn
aZaaaacZhải
fZZZZZcZhầm
aZaaaZeYhẻm
dZaaaaZahến
YcZZdYcZhết
WdYaacdZhọ
WVjYecaWhọc
XeaaaYdZhồ
eYaaaZYahồi
WYYaaciZhồng
ZXYaafdYhộ
VgeZYbbXhội
fYYaabYZhộp
fYaaaZYahủ
beXZUfXdi
XYZZadeZi bought
gYZbbbXZi gave
YbZaadaYi got
aeXaacYZi have
ZYaaZfYai put
YYZbafYai send
WhYaZYdZice
YZhaaZYaielt*
XZiaaZXaielts
VXbadbcbin
edWYdVXdin #
UdSVcbhfin $
VgXYWZdgin .
ZbZZZZgYin @games music and films
ZcZaZZeZin @hobbies and garden
XgdaabWYin @places
YYabaYecin @rent and housing
ZZZgXZZcin @savings and investments
eYZaZeaXin @times and dates
YYaZZZecin @wages and income
WdYZXcgYin a
ZcZaZZeZin coins
eYZaaYcZin full
ZZZaaafZin hand
ZYZaZddZin it
ZXaaaZhZin lottery
cWXfeVeXin my
aVSafeccin the
aeXZafWainch
aeXZafWainch $
gYYZZYbcinco*
gYYZZYacincome
WZaaaacdincome $
iZZabaXXincome tax
YZZiXYYeinde*
ZZZiXYYeindex
YZZiXYYeindex fund
YXZZZefZinsi*
aghZZWZUinst*
bchZZZWWinstalment
aYhaaZXYinstalment $
nWcYZXaWinsu*
hYZaaYYainsulin
mXdYZYVXinsurance
jZXZaZXZinsurance $
eVWWWfXlinte*
WYZZZZVointerest
WYZaaaWlinterest $
ZZaabZYfinterest .
YaaZZaYfinterest on
kZaaZZXWinternet
hZaaaZYXinternet $
ZbWkhVVXinto
bXYifXXXinto the
WZZaaZlXinvo*
WZZaaYlXinvoice
WZaaaahXinvoice #
YZZaaYhYinvoice paid
kXWXaXdaipho*
kYWXaXcaiphone
kYXXaXbaiphone #
aYZbaXgZiron*
eTZVcdadis
YYZbabeZis #
XXYfhYWcisa
YZZbhZYZisa $
ZddaZZYZisnt
eeaWccYTit
bgWYXcdXit .
gaYaZYZZit @asking
ZYYbfYbait @times and dates
XecaZdWYit for
dcZaaZZZit was
dYfaaYXZital*
eYeaaZXYitalian
WZgZedWYits
eXYaZYeajack*
dXYaZYfajacket
dYYaZYeajacket $
dZaaaZaZjam
WWYYnXfYjar
YYYagYdYjar $
ZYZYjZYajar .
XXZaaZiZjars
YcZbZZfYjess
jZYZZZZZjio
YYhaaYYajlpt
VWXaZdnWjob
YZYaaZhZjob $
ZaaaaYfYjob .
ZZaaaafYjob paid
fZZaaZbYjuly
aYZaaYdcjune
gfYaZdUVjust
fYaZcZbXk
fVeaZYZak #
bWXbbZfak $
iWabZYXak .
gXaaaaWak ly
YkZaaZWZkara*
YkZaaZWZkaraoke
ZhZaaaXakaraoke $
bXdaZcZZke
aYeaZXcake $
ZYabaYfZkeep
bWeaYcbYkem
YaZbaZfZkem #
XZYbaZgakem be
gXZaaZYakem danh
ZWfYZebYkeo
YeZaaYeYkept
bbYZaZeYket
cYYZZebZkey
idVYZbYYkg
lZXabXXakg $
SdXaaWkdkhac*
TdXaaWkdkhach
cYaaaZbZkhach #
YXZbbZiYkhach $
ZYaaaYhYkhach ck
XXabbZgZkhach di
YZZaaYgZkhach lay
XiaaaaYXkhach san
YXabbYiYkhach tay
ZYaaaZfYkhach tip
WXabbZlVkhach tra
XXYbaYiakhai
YXZbaYiakhai truong
hWXbaWgYkham
gYabaYYakham mat
fZYaaZYakham nhi
gYZbbZWakham thai
eeYaaXYZkhan
ddXaaYcXkhan*
dcXaaYcYkhanh
WYeaaZfZkhao
XZZaaagZkhao sat
eXYaZYbekhau
naXZZXXXkho
dYYaaZcakho #
oXZaaZTYkho $
XUoZYeXXkhoa
ZZgaaZXakhoa #
cYYaaeXakhoa $
ZZhaaZXakhoa @school and books
bdYYaaaakhoa*
hXdZZXcYkhoai
hZZaaYXakhoai lang
adXZbaaakhoan
aWYYYdedkhoan $
jZYZaZXZkhoe
aZYaaXgYkhoi
XaZbaYgZkhoi @refunds and paybacks
XaZbaYgZkhoi thoi
ebVXYcadkhon*
dbVXYcadkhong
fYaaaZYZkhong $
YcYZYefXkhong phai
hZXaaYXakhop
XXjZZcaYkhoá
bbZXaaackhoản
faZZaaYakhoẻ
bZXZZiXakhuy*
ZZYZZhZakhuyen
YZYaZhYakhuyen hoc
ZaYZZfZakhuyến
WcYaaXgckhách
eXYaaXfYkhám
iYZaaZWZkhô
eWYZZcZckhông
fYaaaZYakhăn
XZdaaZdZkhảo
YaZaaZdZkhỏi
eZaaaZYakhớp
WWiYYXYiki
XYfZaZcYki #
YfZaaZaZkich
YaXaZecZkid
aeaWebaVkids
YbZbaeZZkids #
XdYaZXgakids $
WYXVmXZgkiem
YaZXfaXekiem #
ZaZWjZZakiem $
ZZaZgZZZkiem dai
WXeaZfbYkien
YYYaaZhZkieu
hYZaaZXZkilo
WgXZZebYkim
aWXZaehXkinh
aXZbZYiYkitc*
aXZbaYiYkitchen
aeZZZdXZkitt*
ceZaaYXakitty
ZYZaaaeakiều
YZZXiYYdkiệm
YZZbaZeakiện
geWYaeVXkm
iXZaaZXZkm .
iYZaaYXZknee
efYZXcYWko
YYaaaZhYkoi
bYZZZYiYkowa*
igYZZYXWktx
hYZaZZYYktx $
ddcbXYYZky
ZXeXZYedky #
lVWZZcbYky $
XaZfaZYcky han
iZZbaZYYky tuc
YZYaaafZky yeu
aZaaaZcakéo
ZZgaaZZZkì
bYZaaZeYkính
dcWZZcaYký
bZZaabaakế
ZdZaaaZakịch
bYcdaYZbkỳ
XeZaaZbZkỷ
YecaZYbZkỹ
iXXaaZaZl
hYYabZXal #
fZZaaZYZl $
ZYcWVcdfla
bUVZZdgdla $
dXeaacWYla @giving money
ZWZbZXbila @wages and income
XZaaZfbZlabo*
ceZaaYWalac
YcaaaZdZlach
YcaaaZcZlach @household things
XcaaaZdZlach tray
beeaZWZYlad
beeaZXXYlad $
XWZaZckXlady
ZaaaacaZlady @giving money
YRfaVSdqlai
aXcfZWfWlai #
XVbYZXeklai $
aaaZXbYflai duoc
ZZZZZZXilai gui
iZZbaZWYlai mai
gZYYaaUflai ngan
ZaZZXaZglai so
ZaZaYaXglai tiet
ZaZXaaZhlai trai
bZjZZYYXlai xe
ZWbXaejTlam
cWXZZeeZlam $
fYZaaYZalam @meals and snacks
VZXbbZmWlam them
cheWWUgUlan
aWdaaYfYlan #
kWeZZYXYlan $
iWYaZXfWland*
XYaaaagYlanded
hYZaaXbYlandlord
WcXZZdcdlane
gVXZaiYYlang
fYZabZXalang $
ZWXbbXmXlanh
cXZaaacZlanh #
eYXaaZeXlanh $
YZZbbZeZlanh cho
VaZaaZiZlanh luong
YZZbbZgZlanh tien
dXZabZfXlao
dYXaZYgZlap
XZZbaYgalap may
kWcYXXbZlapt*
kWcZXXaZlaptop
gYXYZZdZlaptop $
kYWbYYXblaptop cho
YiYaaZYZlase*
YhZaaZYZlaser
YiYaaZYZlaser tag
eaXZYXaelast
ZfaaaaXZlat
ZfZaaaYZlat #
eWYaZXdelate
gcWYYVaflau
iXZaaZXZlau $
fcXYYXXelaun*
gXaZaZaYlaundromat
YXZaaZiZlawn
bTbYYUlclay
YXYabYiZlay #
YWVZZXmflay $
YaZaaYfalay cong
dXZaaZdZlb
XbfXXgbVle
YYXZageYle #
XWiabYaYle phi
agYaZYbYleag*
ZgYaZYbZleague
YYgaaYcZlear*
WcYZZYcfleas*
XYZaaYdglease
YWYaYhfYleav*
YYZaZYhZleaves
ZXZbZhXaleaving
ZYabafYaleaving do
gZaaaZYZlecc*
gZaaaZYZleccy
gWYaZXiXleft
YZabZYgZleft $
YXabaYiYleft me
hYZaaYYalegg*
hYZaaYYaleggings
bWZaaYhYlemo*
cVdYZdgVlen
YeYaaZcaleng*
peSbRVgWlength 0
gcaXXZcXlength 1
bbbXYadalength 2
XbaXadcblength 3
YaXZYcbelength 4
hZYaaYYZlent
haYaaYYZlent tom
fYaaaaYaleo
eZaaaaZaleo $
WTjaZWiZless*
XVgZZXiZlesson
ZYeaaYcalesson $
XWhaZYdZlessons
ZacaaZcZlessons $
XXlaaZYZleve*
XYlaaZXZlevel
XXlaaZXZlevel #
XXZaZhbZli
XWZaZicZli xi
cXXaaYgYlibr*
cXXaaYgZlibrary
ZagYZaZZlice*
ZagYZaZZlicence
ZagYZaZZlicence $
XdZZaZgWlich
ZeZaaaYZlich da
iYZaaZXYlidl
jYZaaZXYlidl $
deXYZXeYlien
WeZZaZeZlien quan
eZXaaXgYlieu
bcZaZYbZlife
WWfXdhbWlife*
YYgZZYeYlifeguard
bdZaYYcalift
hcXYYfWXligh*
jYZZaYYZlight
hZZZaZYZlight @bills phone and internet
fZZZaZYZlight bill
eZaaaZYZlike
fXYaZXfYlind*
gXYaaeYYlinh
fWWZZedXlit
eWXZZedYlit $
eXYaaYeZlitr*
eXYaaZeZlitres
dYZaaZdZlitres $
WUfYXhcblitt*
XVWaYiedlittle
YYZZaWlZlive
YYZaaYiYlive*
XYZaaZiYlivery
abYaaZdZliên
cZYaaZdZliệu
ccWYYfdWlo
cWWYYdjYload
iYZaaZXZloaf
lXXaaWaZloc
kYYaaXWaloc $
VeZaZYZglock
XcZaZYgZlock*
XZaaaYXklodg*
YZaabYXhlodger
YZZaaZiXlogo
XXXZZYgiloi
YYYaaYjZloi $
caXaaXgYlol
daYaaYcZlol .
feZXhUXWlon
dbYaZYcZlon #
edbaZXWZlon $
faUXfWYelong
fYaaZcVZlong $
cZZaZZdZlong xuyen
fYaaaXcZlook*
ZUmaZUhWlop
VXfaaYgYlop #
ZZcaZZcalop @hobbies and garden
XYgaZYdZlop ve
WmYaXbYYlost
YhZbaYYalost $
YjZaYYYZlost .
afYaZXbYlot
WhXYYecXlott*
XhYZZYeYlottery
aXZaZZhZlottery .
dYZZaYeZlove*
XgYaZeXalu
dWWZaXjYlua
YZZaaafZlua #
YZhbbYXaluan
dWXaZagZluc
dXYaaZdaluc #
lTYZZWhYlunc*
kUYZZWgYlunch
jWZaaYaYlunch $
kXZZZXZalunch .
gYZabaWalunch on
gYaaaZWalunch was
fZZaaZXalunch with
dYYaZYealunches
hYXabZbXlung
dZYaaaaZlung $
ZiXaZXdXluon
cgYaaYXaluon $
eZWZaZlSluon*
eZWZaalSluong
WdYYZdjTluong $
XZZaaagZluong bao
YZaaaaeZluong cty
XZaaaZgZluong cung
jZaZaYWYluong giup
nYaZZZTYluong kho
jaaaaaUZluong nhan
WZZaaaiYluong t
UaZZaZnWluong thang
WZZabZhYluong thu
XZZaaahYluong thuc
WZaaaZhZluong tuan
XZZaaaiYluong ve
fdZaaYWZluot
dYZaafWZlut
cYZaagXalut $
YZkaaZXZluye*
YZkaaZXZluyen
ZagaaZXZluyện
ZaeaaZYaluận
dchYYTcWly
WcgaaYXaly #
ccdYYWcXly $
jWZaaaValy @drinks
jWZaaaValy ca
YaebaYZZly hoa
YYaaaagYlyft
bVbZYbbelà
dVbZbagWlàm
bZZaaZcZlá
YYgaZZeXlái
YXcZacdZlâm
cYXcYZVklãi
XZZaaZhYlãnh
cZaaaaZalèo
ddZaaZWalê
aYdZaYeYlên
YYZaacdZlì
aYYaadcZlít
cZaaaZZalòng
dYZaaZbalô
YcZaaZdZlông
ZYZabZfZlúa
cYZaaZdZlúc
bcdZZWbYlý
bZaaaacYlưng
fYaaaZYalươn
caXZZaiUlương
ccZaaZYalượt
Ybaaaabalạch
dXeaZXcZlại
aaaaaacalạng
cXZaaZdalạnh
ZeaaaaYZlạt
bWbZYWhblấy
dbeaZZWYlần
cXZaaYZelầu
ZdaaaaYalẩu
dZZaaZdZlắp
YgZaZZbZlặn
YZYaZfdZlễ
ZYfaaZYalệ
YcaaaadYlịch
dZaaaZZalọc
fZZaaZYalốc
XfabaZYalớn
WYhaZXgZlớp
YaaaaaYflời
dYZZdZaZlợn
Zaaaaacalụa
jWaZZYdXm
iXbZZYaYm #
ecdYYdWWma
dXZbafWZma $
cXfaZYaZmac
kYYZaZYamacb*
kYYZaZXamacbook
iYYZaZYamacbook $
fZYaaaYamacbook m
eZXYYXdfmach*
dbYZZXgXmachine
XcZaaZgYmachine $
YXZaaYiZmade
XYZaaZiZmade $
ecXZZeZWmai
fYZbafWYmai nha
YYZaaZhZmake*
YYZaaZhZmakeup
decXXbaWmam
dcXaZdXZmam $
XYYZYkaamama
YZZaZhYamama $
eYZZZeXZmama*
eaWZYddXman
hXYZfYaXmang
aYZaaZdamang*
bYZaaZdamango
XcXZZeeYmara*
XbXZZeeZmarathon
ZXYaZeeZmarathon $
cYXZZYebmarc*
cYYZZYfbmarch
gYZabaWamarch #
YZZaaahXmarch $
dXYaZYiXmark*
cYZaZYgYmarket
ZZXaaagZmarking
fXZaZYdZmart
dYZaZYeZmart $
YYibaYYYmast*
bgVYXaVjmat
icXZYdUamat $
XZZbaaXgmat bang
ZcWaYYcematc*
YcXaYYdematch
YcYaaZeZmatch fee
YeaaaYcZmate
XXkaZXbZmath*
XXkaZXbZmaths
YiZaaYYZmati*
YhZaaYYamatinee
dXYZZXhZmatt*
ZZZaaZYgmatu*
ZZZaaZYgmatured
bWlZZXbXmau
dYhZZYXZmau $
ZcbWbeeSmay
bXZbaYgYmay #
WfWZegXXmay $
XZZaaYhZmay ao
hcYbYYXamay bay
XdXbafXamay dua
WeiZZXXZmay tinh
YYZeaYYgmbb
YZZeaZYembb $
YYZaaYiZmc
YbWWTghdme
ZYYVUhffme $
dcaYXZcame .
WXZaaWoYme @giving money
bZaaaZeYme @refunds and paybacks
ZZabaYfZme a
aZaaaYeYme back
VXZbYVqZme cho
YZaaZXjYme chuyen
fgYbZXVame con
YaabaYgYme for
deYZZdVYmeal
gYZaaZYZmeal deal
hWXZYfcYmedi*
eXYaZfWZmedicine
iXYbaYYZmeij*
iXYbaYYameiji
gXZaYcaZmen
XcXZYdgYmeo
YYZaaagZmerc*
YYZaaagZmerch
eZZZeZYZmerr*
eZZaaZYamerries
dZZaaZYamerries size
gYZaaZZZmet
fYaaaZYamete*
eZaaaZYameter
dZaaaaYameter $
mWYaaYXZmetr*
kWZaaZYZmetro
jSTYYecemi
hWWYZVdfmi $
fZaaaYXami goi
iYYaaaWami ly
hYZaaYXami quang
aYXaZgaZmi tom
bZZaZZdZmidn*
cZZaZZdZmidnight
gdYaaYWZmien
hWYaaZcZmien*
hWYaaZcZmieng
hXZabZXamieng $
fZZaaZYamieng dan
bXYaaZhYmile*
cYZaaZcZmiles
YZYaaZhYmilestone
YZYaaZiYmilestone #
fWXaaYgYmilk
kXYaaZWZmilk $
cXaaaadZmin
gYZaaaYaminc*
gYZaaaXamince
gYZaaaYamince $
fdYZZfUXmine
dXZaaeWamine $
iYZaaZXZmine @asking
dbTYYheVminh
beXYZeaXminh $
dYaaadWZminh @giving money
hXaaaZWaminh @meals and snacks
gXaaaaWaminh an
XbZZZYhamini
YbYaaZgZminu*
YZZabYiYmiss
XdYaZccYmiss*
eYZaaabZmiếng
dTdgWccWmo
YYYfZXgZmo $
cYYaaYfamo @groceries
bYYaaYeamo rau
fZYaaZYamo ruot
cYYaaZYgmobi*
cYYaaZXgmobile
ZWeZZecZmoc
YYkZaZYYmodu*
YYkZaZYYmodule
YdcaVZdcmoi
ZffZYXbXmoi $
YZVaaZfdmoi @giving money
cXXbbZdamoi @groceries
XYZbaagZmoi @receiving money
YacdaZbZmoi @times and dates
XZYaaZedmoi dong
ffWZZXfUmoi dua
fYYaaZbZmoi dung
ZXYbbdeYmoi nguoi
WhYeYYWdmoi thang
bVWYddiVmom
XYZbZjYamom $
YYaaaYgYmom .
YZabaWiYmom gave
YaZaYWjZmom sent
cYYbZhXZmoms
dXgZYXcXmon
YZgbbZYZmon $
aRZWbfefmone*
aRZWcedfmoney
ZXXZYWgimoney $
XXfbZgZXmoney for
eXaabZbZmong
cYecSdYbmont*
cYdcTdZamonth
eXcZaXfVmonth $
aZcdUeVcmonth .
YYccXdabmonthly
WbeeYYdWmonthly $
eVdYYaZcmonths
cXfZaXXdmonths $
dZZaYfXZmore
cWZaaYiYmorn*
cWYaaYhYmorning
YYZaaZhZmorning $
iYaaZZYYmort*
iYaaZZYYmortgage
jZZaZZXYmortgage $
ZZZZZgZamosq*
ZZZZZfZamosque
bbbYXbgVmot
cZaaaaZamot @household things
dYZaaaaZmot @times and dates
ZYYbagZamoth*
XZYaafaamother
aaaXdcdWmove
XhZaaZYamovi*
YgZaaYYamovie
YfZaaaYamovie tickets
cYZaaZdamowe*
ZYZaaZeamowed
VVYZYbjfmr
YWYZZXqXmrs
XYYaaYlYmu
dYbgfaVSmua
bdVlYXYYmua #
XYZZaZiZmua ao
XdfZaYWamua cap
dYYfaZXZmua chung
ZaZgZaZYmua co
gYZaaZYamua con
lZYYZYZZmua dat
lZXXaYXbmua iphone
XYdZaYgamua lai
hYZaaYXamua o
jZXZaYXamua sua
jZXZaYYbmua thuoc
eZYfZYYZmua trai
WYYaiXfZmua xe
ZeeeacVTmuc
hYZaaZXamuc $
YWdZYjYZmuc @giving money
ZYZfeYZZmuc @savings and investments
XXcZYjYZmuc cho
YhaaaYWbmuc huong
iXaZaYZamuc thiet
YXZbafZamug
lXYaaYZYmui
kYYZaZXZmui #
dZZaaYcZmui $
XWYZYigYmum
XXYaYidZmum $
ZaaaaZdZmum paid
ZYYbZgYamums
WVXaYmeZmung
YYZaZkWamung cuoi
XXYaaYkZmung tuoi
eXZaaZcZmuoi
gZZaaZYamuoi $
gWVZZVegmuon
lXYbbWZWmuon $
hXYaaYaZmuon*
hXYaaZZZmuong
eaZaaZYamuong $
XgeaZYXZmuse*
XgeaZYXZmuseum
YgYaaaZZmuseum $
caaaaaZamuối
dYaaaaaamuống
ZZaYbcYbmy
eYaaaZbZmy $
XYZaZZcgmy @car fuel and parts
hYZbaYXamy @electronics
ZaeYWkXWmy @family
dXZaYcdYmy @friends and flatmates
XYYZZdddmy @people and firms that pay
jXZaaZaXmy @rent and housing
aaYccYeXmy @savings and investments
XYaYYeaemy @school and books
ceZaaZXZmy @times and dates
XZZagZeXmy @wages and income
YfZaZYcZmy @weather and sport results
eZZaZacYmy account
YZaaaZfZmy bike
ddYaaYaZmy bit
ZZYaagZamy brother
YYZbZYiZmy cut
eXcaZaXZmy daughter
ZYaZaZdcmy old
bbcXdcYVmy own
ggXZZYXYmy part
XZaaaZhXmy paycheck
hYZaaZXamy phone
jYZaaZZYmy room
bbZXYagYmy share
ZZZbYfZamy sister
YYfbaYcZmy son
abfdXYYYmyse*
abfdXYYYmyself
dYdaaXZamà
ZZfaaZbYmàu
cZZaaeXamá
fZabaZXYmái
eZcZcWeWmáy
YbZaZcdZmèo
hVXYZdYdmì
cbYZZbeXmình
bdYYZcaZmùa
gYZaaZaZmũi
YaaaaadZmưa
YaYZaZdemướn
jYZbbYXYmượn
gYZaaaYYmạng
eeYZZdVXmất
XeXaZeaZmấy
YZbaaadamẫu
eeYaaZWamắm
gYaaaYYZmắt
WcZaaYYhmặt
abWZXggWmẹ
eZaaaZYamệ
XZZaabfamổ
ceXZZXcamỗi
dbaZYXdYmột
eYYZaZbamớ
ZVdYYcadmới
daZaaaYamỡ
ZedaacVXmục
XXYaZidZmừng
bYZaaZdamực
aYYdaZeYmỹ
hedXVaZUn
WefaZYaYn #
dYZaaZban @refunds and paybacks
gbYaaZWan a
dYZaaZban back
aceYebVWna
YdeYebVXna $
YeaaaaYanach*
YeaaaaYanachos
XhYaaYaZnail
ZYaaaZeanail*
ZZaaaZeanails
eYbYVabcnam
eZYaaacYnam #
eWWYYdbdnam $
gZYcZZYZnam .
eYXaaWiXnam @loans and debts
UZZbaYkZnam tra
kZYbbYXXnam vay
dYYaagWZnam vien
dTgZYcdVnang
hUfaaYZYnang $
dZaaaaZananh
dZaaaaZananh $
jaZaaYWZnann*
iZZaaYXZnanny
jaZaaYVZnanny salary
ilUeXUVXnap
nYXYaZXZnap #
iZXgYWWZnap $
XiZZaZYanap game
YfaZaaYanap lien
fYaaaaYanap them
hXZaaYaanapp*
iYZaaYYanappies
fYZaaZZanappies $
ZXXZafiWnau
ZaaaaXfZnau @gifts and occasions
aWZYbYhbnay
cYXbaZhXnay #
bTeWdVianay $
deWYeXZYnay .
ZZaaaaeZnay chay
XXZabZianay chia
YZaaaadanay dc
YZZbaahXnay duoc
gXaaaaWanay minh
ZYcaaZcZnd
YZaaaZgYne
YZZaaZhYne .
naXZYXWYnece*
mbXZYXXZnecessities
kXYZZZYanecessities .
cXgaZZaYneed*
WVXaXdfgneig*
YXZaZYfeneighbour
XWYaZafeneighbours
aZaaaZcaneighbours #
lXXZaYZYnem
jYXZaZaYnem #
hXZbbZXZnep
hdWZZYcWnet
ZcZaaacZnet $
dXaaaZeYnet .
YkYaaZXYnetf*
YlYaaZXYnetflix
YgZaaaYZnetflix $
jXTVgeXZnew
hYZaaYYanew @clothes and shoes
WXYbafdanew @electronics
eZZaaZYanew @medicine and doctors
dYZagYXYnew @rent and housing
bZZaaZcZnewa*
cZZaaZcZnewark
XWYafdfXnext
YWZbadfYnext door
bgYaaYbXng
ZYibbYYXnga
fhXZZXXZngam
bVYecWYfngan
YacaaZdZngan $
cYXecYShngan hang
aaaYXbdbngay
bacYYVddngay $
UdkYYdWXnghe
YXYeZfbYnghe*
XYZeZYgZnghen
XYZeZYgZnghen .
ZZaaafXZngheo
WXYaafgYnghi
bZbcYccWnghi*
bZYaaZeZnghiem
cbcdZWbXnghiep
bbdeZXXYnghiep $
aaaaaabanghiệm
cYYcaZbZnghiệp
YadaaZaZnghề
gXXaZfYYngo
aUeYXfZengoa*
aUdYXeadngoai
YYYaacdangoai $
fZaaaYZangon
dYZaaYbangot
aYYaaYddngoài
bYdaZbYZngoại
feXYZfWXngu
dYYaaYeZngua
hZZaaZWZngua dai
XeYXYbbfnguo*
XeYXYbbfnguoi
YfYbbZaYnguoi #
bcVYZadcnguoi $
afWZZaXenguoi .
ZZaaagXZnguoi ngheo
VZZbbXbhnguoi ta
fWWgXbdWnguy*
gXXgYXdXnguyen
bZZaaZeZnguyên
baaZYbbangày
bYacaYYdngân
XeZYZaccngười
eYaabYYangọt
dYZaaeXZngủ
aZZaaZcangừa
fXUYbZdcnha
YYZabZhYnha #
jUZYdaTfnha $
iZVbcbcSnha .
YZaaaYfanha bac
WZaaaZhYnha chi
cZZaaWgXnha cho
WWYaadjYnha co
WdaaaXgZnha hang
XYZbagdXnha moi
jYXaZZWbnha thang
dXZaaZdYnha tro
VheZZXaXnhac
dUYWabfdnhan
TZYZZZhfnhan $
mZZaZWWZnhan cuoi
YaZaaaadnhan du
nYaaaYWUnhan hang
VZZaaajXnhan luong
WaZbaZbfnhan tien
jZaaaaUZnhan vien
fVXWebadnhap
kZXbbaXVnhap $
UdgYYeeTnhat
XgXaaWgYnhat $
YYXaaZlWnhat duoc
ZZdaaaZanhat n
XlYaaYYYnhau
eeYaaYWanhay
bffXXaZWnhe
dhdYYXWYnhe .
dXXZZdeYnhi
cZYaaYeZnhi $
cXYaZfaZnhie*
aYbYYgdVnho
gYZaabWanho $
fYaaaZYanho mat
eZZaaZZZnho rang
eVaYfWfXnhom
YYYaaZiXnhua*
YYYaaYjXnhuan
YYZaaYjXnhuan but
ZZYaaZgZnhuận
eYVYcYecnhà
dZZZcdYYnhân
aaaaaacYnhãn
bdcYYaZYnhé
dXYZdYdYnhóm
XedaaYbYnhạc
cdZaaZXanhảy
bdZaaZaZnhất
hZZaaXYanhẫn
bYWZZXgfnhận
eXXYdaabnhập
WbeZZccXnhật
ZeZaaYaZnhậu
ZZYaaagYnhặt
cadaZdVZnhỏ
YZZbbYfZnhờ
cXdZYXfYni
ZZZaaYhZni $
TjUYXWfinigh*
UkVZYWddnight
WhXaZYYfnight $
YaaaaZfZnight .
ZYZabaeZnight shift
XcWYYYfgnights
WcXZZZcgnights $
bdZaZZZbnights .
edYbZYXZnit
fcUYXcfZno
YbXYYcecno #
dWXaZdgXno $
YXZbbZgano dua
jZZaaZWXno nam
XbeYXdfWnoi
aeXZZeZZnoi $
fWfZZWcYnon
cYYaaZfYnong
YaaaaZeZnong $
gXZabZYanood*
gXZabZYanoodles
XZaaaZgZnoon
hWcfWbUZnop
YYdZaYXgnop $
nZYabWXWnop tien
ZfYZZXXenort*
dZeXWbcXnot
cXXaaXjYnot $
cWdaZeXZnot play
eXZZYbeXnote
YeZaabbYnoth*
YeZaZbbYnothing
YdZaacZZnothing .
bfbYXXWdnove*
iaYZeXZWnow
bYZaaZfYnow $
eYZZeYZZnow .
eZaaaaZYnow was
XZYaYgdZnu
fcbYYVeWnua
gYZaaZXanua @health and units
YZYbaZhYnua @times and dates
kXZabYWanua can
iYZaaZXanua ky
ZZYbaZgYnua thang
ceYZZdXZnumb*
ceYZZdXYnumber
ceYZZcXZnumber #
icaZZVcXnuoc
cgdaZZVWnuoc $
eYaaaZaYnuoc .
fYaaaaYanuoc leo
kWZabYWbnuoc mam
eXZaaYbanuoc ngot
XYYZfecYnuoi
deYZZYaZnuon*
deYZZYaZnuong
beZaaZXanuong $
WXYaZedcnurs*
bYcacVcZnày
XdZbaYbanó
aaaaaZcYnóng
ZccaYWbcnăm
gbXZZXdYnước
bcZZaZaanướng
ggWcYVYYnạp
aZZZadcZnấu
dYbaadWZnằm
gWZbaaZanẵng
dZaaaaYanếp
gZZaaZXZnệm
bYYaaYhYnốt
aXeaZbYZnội
fYbeYaVZnộp
eYYaaYeXnợ
bYbaaXfZnửa
YZZaZecanữ
beaaaZYZnữa
geaXXbbUo
bdYaaYdXo #
bZZaaYeYo @meals and snacks
dgYZbXWao @places
bYZaaZcao @shops and brands
bZZaaYeYo banh
hYZaaYXao cho
cgYaaXZZoc
bfYaaXaZoc $
fXYZYXZgocto*
fYYaYXZgoctober
dYZabZYdoctober $
bdZcZYaYof
dffXYWbWof #
cgYaaZWZof @alcohol and going out
eiYZXaVYof @family
fWYeZYbZof @groceries
gXYaaZcYof @times and dates
XXYYZfbeof @wishing and planning
ZZZZfZbZof my
cYaeaaYZof that
dcXZXahWof the
XXYYZfbeof them
eiYZYaVZof us
afXZXceWoff
ZcZaZZdZoff $
YaZaZZgZoff the
YYZaaiYZoffe*
YYZZajXZoffering
gVYZZcgWoffi*
fWYZZcfWoffice
eXYZZdcXoffice $
hYaaaYWZoffice chair
nXZaaYVYoil
fZaaaZYZoil #
jXZbaZXZoil $
dZXYXVkaold
YYabaYgYold @friends and flatmates
hYaaaZXaold ones
eXZaacYZoliv*
eWXaZiYYom
bbfVTYfcon
iaXaZXcXon #
YXgaaZZaon @buying
YXjaaZYZon @school and books
bbcYXebWon @times and dates
XcYaZYiYon a
YXgaaZZaon books
cZYaaZfYon call
gYZabaXaon march
bgbZYXVeon my
YdYaZfYZon sunday
baZYWZdeon the
XdZaaYfYon top
aeXaZbXconce
cdSccacYone
cXZfZXdZone $
YbZaYXceone .
ccZaeXaXone @times and dates
aeaaaZWaone at
YcaadYaZone day
iWZaZdXZones
fYZaaZaaones .
YXeVedeUong
cYYaahWaong $
YYjaaYXaong @groceries
fXZaZeWaong ba
YYjZaYXaong nghe
gXZaaZbYonio*
gXZaZZcYonions
dYZaaadZonions $
XWjZZXgXonli*
XWjZZXgXonline
YZjaaYWZonline $
ZdXZYWjXonly
YYZaZYjZonly $
dbYYZXfYop
XfXZZYgYopen
XgYZZcbYoper*
YgZaaZYZopera
XWYaafgYorde*
YXZaafdYorder
YYeaZYeZorga*
bXXaZZYiot
cYYaaZZeot $
fZYYYeWdothe*
fZYZYeVdother
gVYZdcaXour
WbTVfbbjout
YZWXfWajout $
aeaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
cUYZYebdout of
afaaaaWaout show
XdZaaYfYout the
ZcYZfZaYout to
ZXZaZbgZouts*
ZXZaZbfZoutside
ZYaaZbdaoutside the
ZYYaZYedover
cYZaaZZdover the
YWZaaajYover*
YYYaaahZovertime
YYZaaagaovertime $
dccXdbYVown
bYZaaZdZoyst*
eZaaaaYaoyster
YcYZaYWip
fcYaaZYZpack
fcYaaZYZpack $
haXZZXfXpack*
jZZabaWXpackage
iYZabaWYpackage $
cbZaaZaZpacks
XXeaaZdZpage*
YXeaaZdZpages
YXeaaZdZpages $
caYWXXfgpaid
bVYYZWfhpaid $
WXgZZeeWpaid .
VfZbaYgWpaid for
YZYaaYgcpaid her
fYabaZZZpaid it
WYZZaVkcpaid me
YZaZZZbfpaid out
hZaaaZYXpaid rent
cWYaZbdbpaid the
hZaaaZXYpaid tom
XZZabacdpaid up
XiWZZccYpain*
YdYaaYeZpainting
iXYYZYeYpair
dbZaaZYapair*
dbZaaZXapairs
gZaaaYXapana*
gZaaaYXapanadol
fXZaaZbapane*
hdYaaXWZpant*
iYZaaYXapants
dXYaZYhZpape*
dXYaZYgYpaper
YXZaaZiZpaper @weather and sport results
YXZaaZhZpaper round
gYZaaZYapara*
gYZaaZYaparacetamol
gZZaaZYaparacetamol $
XcZaaeYZpare*
YZabafYZparents
XdZaaYgYpark
beYaYYWfpark*
beYaYYVgparking
aeZaaZYZparking $
eedYXWcWpart
efdZYXWYpart $
XYZbaZiYpart time
YdWYfdcXpart*
bZZaaZeZparts
XeYZXfdYparty
YdZbYYcZparty $
glWYZXVYpass
giXZZYUZpass $
aVYaYeecpass*
XYZbafaapassed
ZZaaaZeZpate*
WeXZZfdXpatr*
YXdZaYYhpatt*
YXdaaZWgpattern
aTcXfUjapay
XZeaZZeYpay #
WYXaaYqVpay $
ZZaaaZgYpay day
YYabaagYpay for
YZabaaeYpay from
WYYaaZmWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
gYdaaYaWpaym*
fYdaaYaWpayment
fZdZaZWYpayment $
WXZaaZchpayo*
XXZaaacfpayout
WXZaaaedpayout $
aYZaaXhZpays
dcZaaZXapeas
ZZZmXZYXpens*
ZZZmXZYYpension
YdWZYaiYpeop*
YcXZZahYpeople
ZeXZZZeZpeople $
XYaaaceZpeople .
YXYZZYlZper
XYYZaYkZper @health and units
YYYaaZkZper diem
aeZZZZcYpers*
mWYaZXaYpetr*
mXZaZYWYpetrol
jYZaZZXYpetrol $
fZabaYYapetrol for
lXZaaXXZpha
ZbWYXdddphai
fXZbaWdZphai $
bdccWeZUphan
dYdeZYWZphan $
eYabbXaaphan em
dfYYZWcYphan minh
cYYaafYZphan t
ZXfbbZaZphap
cXeZZXbYphar*
dYYaaZdZpharmacy
gZZaaZXZpharmacy $
aXXaahbYphat
YYYaaafaphat to
iaXXYXbdphe
gXaaaaWaphe #
lUaaaZVZphe $
XYYaaefYphep
dcmXYScUphi
YcjZZWZYphi $
YZfbaYYaphi cho
eabZaZXZphi chung
maYYZYVZphi gui
YZbaaZdZphi lop
XafbbbYZphi thang
YgdaaYWZphi thi
cWWhYXZfphie*
hYYaaZbXphien
XXWhYYagphieu
ZZYfYZZephieu $
ffXaZXZYphim
efYZZYZYphim $
dZaaaaaYphiên
YZYdZZadphiếu
jbXaZWaYpho
hVZaaZaZpho $
gYZaaaXapho bo
fYaaaaXapho ga
dYYaaYdZphoi
fYSXXdYiphon*
mWYaaXYZphone
fYZabZZaphone $
eYaZaaYaphone top
daTXXeYiphong
fcXYZXTjphong #
bfXZZVZgphong $
fWZbaYdYphong gym
eYZbaaWcphong t
bZZbaYhVphong tro
VfeYXVYhphot*
YXhaZYcYphoto
ZYZbaYYiphotos
baZYXggTphu
fZZaaZYaphu $
WXYbaYnYphu cap
XZXbaedYphu huynh
VYibaXeXphuc
bXYaZhZZphun*
bXYaZhZZphung
YeeZZdXWphuo*
bXfZabZXphuong
gYZaaZYaphys*
gYZaaZYaphysio
fZaaaZYaphysio for
ZYcaaZaZpháp
aYYaaebZphát
gZZZaYaZphê
acgZZWdWphí
daWZZVbgphòng
bdZaaZZYphú
aXYaZcbdphải
beZXYdcXphần
gWZbaYbaphở
aXZZYegXphụ
XYfbaYcYphục
XVgaZYgZpian*
XVhaZXgZpiano
ZYfaZYcapiano lesson
afXYZXfYpick*
aYZZaZgZpicked
bYaZaZeZpicked up
XcXaZXjZpiec*
YXZbZYjZpiece
XdXaaYeapieces
fZZaaaYZpier*
gZZaaZYZpierogi
ccYaaYcYpill*
dZZaaaZapills
dZZaaaZapills #
eYXaaYdZpin
YhYbbZYZpint
XiZaaZWapint*
XiYaaZWapints
YgYaaaXapints $
XeYaaYeZpitc*
XeYaaYeZpitch
ZdYaaXdZpizz*
ZeYZaXdZpizza
gcYaYWcYplac*
gbYaYWcYplace
fYZaZXdZplace $
dYYfYZcYplan
dWXYYffXplan*
hXZaaYaZplas*
hYZaaYYZplasters
dZaaaZZaplasters $
YXZaYkZZplat*
YYZaYkXZplate
XocXXaWXplay
cmXZYWXZplay .
XeYZXcgXplay*
ZYZaZYiZplayed
eYYZYceYplea*
gYYZZdYZplease
fYYZZeYZplease .
ZhdZYZaVplus
bXfaZYdYplus $
XYZaZgdYpock*
YYZaZgdYpocket
YZZaaddYpocket money
YjZZaZXZpoke*
YfZaaZZapokemon
ZhZZaZXZpoker
hYYaZYcZpoli*
fYZaZXdZpolicy
fZZaaaYZpolish
gZZaaaYZpolish shop
ZXZaaYhbpony
XXZaaZjZpood*
XXZaaZjZpoodle
XXZaaZjZpoodle $
YaZaZZfZpool
XiaaaYYZpopc*
XhaaaYYZpopcorn
YgaaaZYZpopcorn $
XZYaZXgeport*
YYZalYXZpot
cfYaaZXZpota*
aeZaaZXapotatoes
fXYZYYfYpoun*
gYZZZZcYpounds
gYZaaZXapowd*
gYZaaZYapowder
fZZaaZXapowder $
iXZZaYaZpowe*
hXZaaYaZpower
ZaZaaZeZppl
YZgaaZYaprax*
ZZgaaZYZpraxis
ZZgaaZZZpraxis @school and books
deWeYYZXprem*
ceXeYYaXpremium
dZZZZZfZprep*
iUcZYiUYpres*
iYZaaXYZprescription
gYZaaYZaprescription $
XXZbakXapresent
YYZbagXapresent for
eZZaaZZapressure
dZZaaaZapressure pills
bdcZZXaYpric*
bdcZZXaYprice
fWfYYXdYprin*
eXXZZYfaprints
gYYYaZaaprints $
YXYaZYlYpriv*
ZXYaZZjZprivate
YZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYhZZZdYproj*
XYhZZZcYproject
cXZaZZfZproo*
iaXZZcWYprop*
ccZaZcXZproper
ZdZYgZYZps
ZcZYhZYZps #
YbYaYYiZpub
cYZaaZfXpubl*
YZZaaZhXpublisher
jXZaZYaYpump
fZZaaZXZpump #
WYZbaZiZpump*
cWabgdWWput
UaUfhgSbput $
YYZaYahaput a
cbYYdaaXput in
cXeYXeYZput the
bXYZZZfdq
bXYZZYedq #
chYWWjYUqua
bXZabgXaqua #
ZbXaaWjZqua $
YYZabhYbqua @giving money
XYYabiXbqua cho
XYZbZiXbqua cuoi
bhYZZbWZqua muc
XcYdWYecquan
bWZaaWedquan #
UfedZWdWquan $
kYcaZYVYquan*
jZcZaYVZquang
iXZabaWaquang #
dZZaaZZaquang ech
eaXYXWcgquar*
cWZaYYfcquarter
eYYZZYbdquarterly
bcYZYYYfquarters
fYZaaZbaquat
ieXZZWYYquay
jVaaaZXaquay $
hXXaZeYYque
fWeZZXbZquen
iZXaaZYaquen mua
XfYaZZeZquid
YgabZYZaquil*
YgabZYZaquilt
YXYZZehYquin*
XegZZYZYquoc
XTUiheYaquy
eXXXZXgequy #
YaZdZZeYquy $
ZZXaZiYaquy @benefits and allowances
YZYZZiYaquy khuyen
ZZaaagXZquy vi
aTgXXeXfquye*
cUiYYdTfquyen
dXhZaXYZquyen $
ZZYaagZaquyen gop
YYYaadfYquyet
YaZaaYgYquyet toan
ZaZaaeZaquyên
ZaaaaZdZquyết
dYdaZXXdquyền
YZfabZZaquyển
YZaaaeaaquà
bcZaadXZquá
aXZaaZgZquán
dYdaZZZZquên
cYYYZZecquý
fZZaaZYaquả
eZYaaaaZquản
dZaaaZYaquảng
aZZaaZeZquầy
eYaaaaYaquẩy
YYabaXdcquận
YcdaZZZZquốc
WYWhfdXYquỹ
dVaWhUebr
XZZbaYjYr #
gWWXiWbcr $
cjWZZXdWra
eZaaaaXara @shops and brands
iXZbbZWara cho
dXXaaZgYrac
eYaaaaXarac $
XiYZZeXZraff*
XiYZYdXZraffle
eXYaZYfZrain
YWYZiYfZrain*
fVWYZgdYram
bYZaahXZram $
ceZZaZXZrame*
ceZaaZXZramen
jXZaaXZZran
pcWaaWVWrang
edXZZXbZrang $
YYYaaZjZrate
YYZaZZhZrate $
kWXaaXcZrau
gXYZaZbarau $
hXYaaYaZrau muong
ZbdZZXeXre
YYZaZZiZread
cXeaZXcYread*
cYeaZXcYreading
bUhXXVdfrece*
cWWYZYegreceived
XZYaaZfdreceived $
YYYaaahYreceived .
jZZabaWXreceived package
YYkaZYYZrecert
YYkaZYYZrecert $
kYYZZZZZrech*
jYYZZZZZrecharge
XcdaZYbYreco*
XXYZZkaZred
ZdeaZYYZref
XXeaaYhYrefe*
YYkaZZYZrefr*
YYkZZZYZrefresher
YYiZZZZZrefresher $
WbYZaYkYrefu*
WaYaaYjZrefund
XXYabajZrefund $
YYaabYfarefund for
WXhZZYhYregi*
cXYZgYbYregu*
XYZaZZkYremo*
YYZaZZjZremoval
ceXZZYdZrene*
mcWYWUQnrent
oWXaYWUhrent $
eXabZZWdrent for
UZabaZWmrent from
WZZbaaYhrent received
adWYXValrent*
aeWYXWeerental
chZaaYXXrental $
XXabZZXjrented
XYabZZZhrented out
bYabaZWgrents
cdYaZYaZreso*
YZYaZZcerest
XXZaaYkZrest*
WYZaaZiarestaurant
cWeZZXeYrevi*
mWYaZZXZrice
gYZaaaYarice $
gYZaaYYarice for
YfXaZYfZridi*
YfXaZYeZriding
bYYaaYgYrien*
bYYaaYfZrieng
gZZaaYYZrieu
YfYaZXeZring
bZZaaZdZriêng
eZaaaZYZriêu
dYYaaYeZro
WhYYaYfZrobu*
YhZaaZYZrobux
YgZaaZYarobux $
cTbdWZcdroi
ZYZaaafaroi #
bWYfYWecroi .
caaaaXeYroi @feelings and greetings
eaZaaXbXroi nha
hXabaZXZroll
eZZaaZZZrong
VWXYiheWroof
YZaagbYZroof .
YYZYfhYYroof fund
hhWYWVWfroom
WcZaaYddroom #
ekYaZXXWroom $
jZZaZZYWroom in
bXZaaYfZroom*
YYZaaZhYrooms
WeVXcdhVroun*
WfVXddgVround
XfYZZXgZround $
ZYZbZgYaround for
YhYaaaZZrow
YYYaaZWmroya*
YYYaaZWmroyalties
YYXhfYYYrrsp
eXZZaYgZrua
aVXeYcjWrun
fXYaadZYrun $
YaaaaYfZrun .
cYYZZcfXrung
hXXaaZaZruoc
fYYaaZcZruoi
cYYaaZeZruot
fZYaaZYaruot thua
dZaaaXbZruss*
eYZaaaYZruốc
dYYaaZeYrác
fZaaaaXarán
lYZaaZVZrăng
ZZZaaadarơi
ZXZZadeZrằm
abcaaZYZrẻ
bWacYaacrồi
ZZZaabeZrừng
dYZZaYdZrửa
fVYaaXgZs
eXYaZYeZs $
dcYZgXZXsa
eeXZZXdYsac
YVlYYcaWsach
eZcaaYYasach $
YYdabYdZsach cu
YZgaaYZasach luyen
ZZeaaYaZsai
fXXZZXlUsala*
eXXZZXlVsalary
gYYZZYgWsalary $
YaZaaafYsalary credited
YaaaaagYsalary march
jbeXZYUYsale
ibeXZYUYsale #
YYZaaZkXsale*
YaZaaahXsalery
YaZaaahXsalery came
ZYZaaZhZsales
YZaZaZiXsall*
YZaZaZiXsallary
YZaZaZiXsallary $
XYZYZZlYsalr*
YYZZZZlYsalry
XYZYZZkZsalry $
YaXZZdfYsam
YXZbaYhasams*
YXZbaYhasamsung
clVYYVZcsan
XiYbaaXYsan #
bjYaZZWYsan $
hXaaaZXZsand*
dWXZdacbsang
jXabaYWZsang #
cVdZZYgYsang $
aYZaaWhasang .
WYYaaXegsang ban
XZaaaaeZsang duoc
XYZaaZhZsang gio
VcbceeUXsang muc
aWWZYfedsang nay
ZaaafaZYsang tiet
dXZaagXYsanh
YYZaZgbasant*
YYZaZhaasanta
XgZabaaXsao
YeaaaabXsao $
hWYaZdYZsap
aYdZYWiXsat
YYZaaafasat #
aYXaaahZsat $
YZZaaafasat .
ZXYbaafasat for
WbbaaXjXsatu*
WbaaaXjYsaturday
YeWaaYgZsaturday $
caVXdTdgsau
XfYZaZdZsau $
aYYaaZgYsau @insurance taxes and fees
XZZaaagXsau thue
gXabaaXasaus*
fXaaaaXasausage
gYZYgZWXsave*
WWXclXWesavi*
WWXdlXWesavings
YZZXiZYcsavings $
jYZaaYWZsay
bXYZZeeYsays
cfdZZXXZscal*
bgYaaYYZscale
XeaaacYascar*
XeaaacYascarf
eXfZWaeUscho*
eXgZWZfVschool
XXfaaXfZschool $
WYgaadWZschool fees
ceZaaYXZscoo*
hYabbYYZscooter
WfYZZXhYscra*
YgYZYXgZscre*
XcZaaZfZscreen
iXYbaZWascru*
iYYbaZWascrubs
ZiYZZYbYseas*
aiYaZZXZseason
YhZaaZXZseason pass
bdYaaaZaseason ticket
XfZaZYcZseat*
XfZaaZbZseats
ZeaaaaXaseats for
WhfXXabWseco*
WgdYXbcWsecond
XgaaZdWZsecond hand
feYZZXaZsee
YYYaajYasend
YYZaagYasend $
VTaWdjZfsent
XYXZXhhYsent $
XYYbbhYZsent home
YXYaaefYsep
ZXZaaYiZserv*
YYZaaZhZservice
YZZaaagZservice $
YYYaaZiZsess*
YYZaaZhZsession
YZZaaafZsessions
UdWYfeeWset
XaYZZfdZset $
XYZaaYlYsett*
XYZaaYkYsettled
ZYeZZXfYsg
eXZaZfXZsham*
eXZaaeXashampoo
dcUhUVfashar*
ffYaWYeUshare
deZVXZiWshare $
hZbZZaYXshare phong
YYZhXZXfshares
ZZafaaYashares of
WZYaYdiXshe
XXZbacfYshe @giving money
YZabbZfZshe @wages and income
ZaaaaYeZshe gave
YZabbZfYshe paid
YYabaZZgshed
ZdXYWbebshel*
bYaZZYdcshell
ZYaaafXashelter
baYaaZgXshif*
baYaaZgXshift
YYZaaZgashift $
ZYaaaadashift sunday
ZYZabafZshift x
YYaaaaeZshifts
acYZZZeYship
eXWaZceYshir*
bXYaadaashirt
eYYabZbashirts
dfYaaYXZshoe
haXZZcZYshoe*
haXZZcZYshoes
ecYZZdWZshoes $
YYaabYgashoes i
ZYYaaYhZshoo*
bYUWdbeeshop
caWYXcbdshop $
hWdZZWeVshop*
fYYaaYgWshopee
hZaaaYaVshopee $
gYcaaXYZshopping
dZadcWcWshou*
babccXaXshould
bbbcbXZXshould be
dYZZZYfashoulder
WfXZaYgYshow
WfYaaZcYshow $
afaaaZWashow but
ZWZbaYhbshow dam
dWXaZfdYshow*
eXYaZfXashower
XfiYYWaXsi
XiXYYYgYside
YXZZaaiZside @work done for others
ZYaZZZhZside gig
iXYaaaXasieu
fZZaaaYasieu am
XYYZZYlZsign*
YZZZZYjZsigning
kYYaaYXZsim
eZZaaZYasim #
abcXXfdVsinh
cXZbaYeasinh #
WbWaZgdZsinh nhat
YYYnZYYZsip
XYYlZYZZsip $
XhYaZdXZsis
XYdaYiXZsist*
XYfaXgYZsister
YYZbaZhZsitt*
YYZaaZhZsitting
deWaZYaZsix
idWYYdYWsize
gdWYYfaWsize #
fZZaaZXasize l
dZZaaaYasiêu
XfYYhYYZskat*
WkXaZYaZski
XgZaaaYaski pass
XlYZaXbZskin
YgZaaZYaskin $
ddXZZXeXslee*
YYZaaZhYsleeve
dYeaaYYaslid*
XiZZaYZZslim*
fWXZYfcYslip*
XXZaYffZslipped
cdZZZZZZsmal*
beZZZZZZsmall
gYZbaYaYsnow
dbWVabYgso
idWZYWYeso #
ddWZeWdWso $
cbZaZYcZso thats
YZZZcZYhso tiet
hYYaaYZZsock*
hYYaaYYasocks
gYZaaYYasocks $
WiYZYXfZsoft
YiZaaZXasoft play
fYYaZYdZsoft*
UbXaZWpZsold
YYZaaZgasold #
YWYaaYkasold $
ZXZaaZfasold a
YYZaaZiZsold my
XYaaaZhasold one
YeaaaZaZsold out
XXabaZhZsold the
XgYZaXeYsom
WcZaZXkYsome
YcWZYebdsome*
YfZaaZZZsomebody
ZXZbaZbesomeone
TciZXViXson
WXYaaYlZson $
geVZZWVgsong
XXeaZeaZsons
fZYaaZYbsot
eZZaaZYasot mua
gXaaaZXasoup
XhZaaYbZspa
dYZaZYYgspac*
YXZaZXfespar*
YXZaZYfespare
bdXaZYdZspec*
aYZaaYfZspee*
dceZZbUYspen*
dceZYbVYspent
eafZZcVYspent $
adYaZYdYspli*
beYaZYdYsplit
YXYaZhcYspon*
YZabaXhYsponsor
YYZbaiXasponsored
WhXZZYWispot*
WgXZZYXispotify
XjZaaZYXspotify $
eaaYYYWespri*
ZZbaaZYespring
YeYbaYdYsqua*
fYcZaWbYst
gYZabZXast #
gcZaZYYYstaf*
gcZaZYYYstaff
gYaaZZZYstaff @rent and housing
hYabZZZYstaff room
cWfZYXfXstag*
cXfZYYeXstage
ZYZaaZfastal*
ZYZaaZgastall
XaYZZfeYstan*
YcYaagXZstanding
UZhYYdZdstat*
XbYaaeaZstation
YYhaaYZZstats
YXZaZZahstay
beXaZYcZstea*
XcYaaaeZsteam
YeZaaaXasteam sale
dhWZZcWYstic*
efXaaYXZsticker
YZZZaZjWstip*
YZZZaZkWstipend
YZZZaZiXstipend $
XXYgYYbgstoc*
XYZaaYcgstock
ZZZgYZYbstocks
YXZaZYdgstor*
dfXXYWbdstra*
aZYZZWaistre*
fgYZZYXYstri*
YZaYfZeYstuc*
XZaYgYeYstuck
eVbYeWadstud*
XYZaZYdgstudents
iZabaZYWstudio
hZabaaXXstudio $
fcZaaZXZstuf*
fcZaaZXZstuff
ddaXWbfVsu
gYYaaYcYsu #
dYYaaYgYsu $
iYZXXdfTsua
iZYaaXYasua #
hXgYaXWasua $
gZYZaYaasua @giving money
gYYZaYabsua cho
gZZabXYasua chua
fYZaaaXasua dau
fXYbaYfWsua lai
bYabaXeasua ong
mYZbaYUYsua xe
cXgZZXeXsuat
dYYaZYeZsuat $
agZZZYdXsub
YhZaaZaZsub $
YhYaZYcZsubs
YhYZZYcZsubs $
jYYZaZXasuc
iZYZaZYasuc khoe
cXYaaZgYsuga*
jZYaaYZZsui
aXYaZeeZsuit
YYcaaZeZsumm*
YYcaaZeZsummer
dXZaaabasun
WbXZYfhXsund*
WcXZYfhXsunday
XcYZaddZsunday $
jWaaaYXasuon
gYaaaZYasuon $
eYZaacZZsuon*
eYZaacaZsuong
eYZaadWasuong $
ZXZaaYiZsupp*
dZZaaaZasupply
dZZaaaZasupply $
XcYaaZfZsurv*
aYdaaYcYsuất
cgfYYWZWsv
dgfYZWWWsv $
YffaZYWZswim*
YgfZZYWZswimming
ZgYaaZYaswimming $
YcZaaZcaswit*
YbZaaZdaswitch
aYZaaZdasyru*
aYZaaZdasyrup
cXaaaadZsàn
WXgZZdbYsách
cVXZZafcsáng
YZZaaaeZsát
YaabaYaesáu
bfYaaZXZsân
YefZaZXZsĩ
XeXaZZhYsơn
XeXaZYgZsư
cZZaabaasương
gYaaaZXasườn
dZZaaZaasạch
YgaaabXYsạn
dYZaaYZdsản
ZZZaaccZsếp
bZXZZeZdsố
dZZaaaZasốt
ZaXabYbfsổ
YfZaaYaasớm
fZZaaZZZsủi
gZZZaaYasức
daWZZceWsửa
iWbZZbWZsữa
babWWbagt
bWVZaXggt #
dYYaafXZt $
deZaaZXZt @giving money
fTbYYVdgta
aYZbaZfXta #
gYYZZXgXtabl*
XYZaaYiZtable
kYZaaYWZtablets
hYZaaYYatablets $
eXYaaXgYtac
YiZaaZYZtag
ZUVXYdfitai
hXYZZYWgtai $
WZabaZgZtai @rent and housing
XYZZaZfdtai khoan
VZZbaYjYtai nha
XZZaaZhZtake
YYaaZYiZtake*
ZZZaaZgataki*
YZZaaZgatakings
ZZZaaZfatakings $
dYZbaXeYtalk
febYXXcVtam
aYeZZYeYtam $
eZYbbYbYtam ung
WdWYZgfXtan
YaaaaadZtan #
aYZZbZfatan $
SaXYXmbetang
YeYZZXYgtang #
XYYbbYjYtang ca
idXZZYXZtank
YYiabaXYtao
WhiYXVfVtap
WjfZaYVYtap #
ZWiZZXeYtap $
ZZfbaYZatap .
XeYaZYgZtat
cjXaZXaXtau
YbYaaZfZtaug*
YbYaaZgZtaught
jbVYYcdUtax
keXZaYWWtax $
XZZaaafatax .
XXYabaiZtax refund
YYZaaagZtaxe*
YYZaaafZtaxes
ldXZZXVYtaxi
lWYaaYXataxi $
hVYbaWiWtay
eXZaaZfXtay $
fYYbZWfatay cho
hVeYXdbWte
hZYaaaYZte #
bYfZYYbZte $
gXXYYedXte .
cgZaaZWZtea
ZeaaaZXatea $
WXXaZgfZteac*
YZXbahYateacher
fbaaaYWateam
XYZaagcZtemp*
ZZZaagYZtemple
WcfZYaeXten
XYZaZXVptena*
XZZaZYVntenant
YZabaZXftenant in
XdeZgWZXterm
YYebaYbZterm $
XedZgXWYterm .
hYZaaaYYtesc*
hYZaaaYZtesco
gZZaaaYZtesco $
jWbZYXbYtest
jYaaZYXZtest $
afWYXfeWtet
aXZZZcgXtet $
XXmaaYXYtext*
YXmaaYXYtextbook
ZYgaaZYatextbook $
aYeXXgYath
YYYbagbYth $
dXdaaXXeth .
YdgZZYYZthac
ZYgaaZYZthac si
eYcaaZYZthag
fbXZYWYfthai
gXZZZZcYthai $
VWdaYibYtham
ifWZZWTfthan
cWZaacbbthan*
cXZabaZbthang
dUcZZWeethang #
eabdbUWbthang $
ZfccbXXXthang .
cZdaaWbathang cu
XZaaaafZthang luong
eVXcfVZcthang nay
fZZbaZcVthang thu
aUcZYfgWthanh
XYXaZgeZthanh $
aXZbbXiYthanh toan
cXZaadcXthank
cXZaadcYthank you
hYYbaYXathanks
bchYYcVXthao
cYadeVbWthat
eYZaaZcYthat @asking
ddZaYXcYthat*
dbZaZYcYthats
ccZaZYbZthats $
XYZaaXlZthau
cTfYXcccthay
dYXaaYeathay pin
acWWbbdathe
dfbYYTcZthe #
iafZYYYVthe $
XZZaZYfethe @alcohol and going out
hXYZYeVdthe @bills phone and internet
cYbZXWdethe @buying
ccWXcUcethe @car fuel and parts
eYYZZcaZthe @clothes and shoes
XcZaaYeZthe @cosmetics and hair
YbZaYddYthe @deleting
cYaaZZeYthe @drinks
bYaaaYeZthe @electronics
ZdaXcdaVthe @family
UfdYWbdbthe @friends and flatmates
bfcaYWaYthe @games music and films
ZWXYhddXthe @gifts and occasions
gXZaaYZZthe @groceries
dYYbaZcZthe @health and units
bfYaZXeXthe @hobbies and garden
UeXYdhbVthe @household things
YZaaaYfZthe @insurance taxes and fees
ZYXZXeiWthe @meals and snacks
caXZYacdthe @medicine and doctors
adWZYbdathe @people and firms that pay
eaWZXbadthe @people one pays
ZfYZZdZYthe @pets
aeWXVdebthe @places
XWZaZheYthe @religion and donations
bYWXgaXethe @rent and housing
ZeeZYeWXthe @repairs and services
XXbgbXabthe @savings and investments
XefZWXgVthe @school and books
dYZaZYcZthe @selling and takings
ZYabZYafthe @shops and brands
WYcaZXjZthe @sports
YXZbaagZthe @subscriptions
fZZZVTegthe @times and dates
XeYaaZdYthe @tools and materials
fTXZfgYYthe @transport
cddZWcaVthe @travel
YZZfYdZYthe @wages and income
bcXYddbWthe @weather and sport results
bdYaZeZWthe @work done for others
YZaaaYgZthe bank
YZabaZfXthe bathroom
eXaaYdYathe bus
WdZaeXdYthe car
YYZaacfZthe church
YfaaaYYathe cinema
XdaaaZcZthe corner
cXZaaXcethe dentist
gYZaaaXathe dien
XeZaadZYthe door
fXZbZZbZthe family
cYcaZbaXthe first
fYaaYYXdthe flat
fYZaZeVathe food
YcaaYZYfthe garage
YYaaaZhathe gate
YYabagYZthe grandson
cXZZZYcethe half
ddZZhYVWthe house
WgeaYbXYthe kids
ZYabaYgYthe lady
dZYbaYdZthe library
aXWaZcddthe little
cWcZYVcfthe month
YXZbaYhZthe neighbours
cWYYgbYcthe new
dXZaaeYYthe office
fXZaZYeZthe old
abZaZYYfthe other
ZYZaYiYathe plate
YdZaZeYathe raffle
YYZaZZhZthe rain
aYabZZYfthe rent
ZZZaaZaethe rest
YYZaeeYYthe roof
ZaaZZaZdthe savings
VcabZVhZthe school
aZaaaZYethe shop
ZZaaZZeathe till
dYaaZabZthe truck
YbYaZYgathe twins
WfZbZYeYthe two
hYZaZYcYthe van
XYZZfZdZthe wedding
gXYbYXeYthe week
eYZZZXfZthe whole
YhZaaZYathea*
YhZaaZXatheatre
XVXYddddthei*
YWXYecddtheir
aRgeXXfathem
XYWiZXddthem #
hWYZaVjWthem $
cXYaafaYthem .
YafbaZYathem ly
ZafaaYXathem toan
aeZbaZZathen
dWeaZYcYtheo
jbWYXfYWther*
eZaaaZYatherapist
hYZaaZYatherapy
fZZaaZYatherapy $
bdYZYeZXthere
YYaaafYathere @asking
YYaaafYathere are
ZbWZYUlcthey
XdYaZVedthey @giving money
eYaaaZaZthey @receiving money
YYaaaYddthey @wages and income
ZYZbbXhYthey gave
ZZabaYhWthey paid
ZdkXXVeUthi
WhXaZYgXthi $
YZhbbaXZthi bang
YZhZbaYZthi chung
YZhaaaXYthi lai
iaVWXaZfthie*
dYXYZecYthien
haaaaWXathien $
mbYZYWZYthiet
mcYZYWWYthiet yeu
YYYZaXbithieu
XZZaadeZthim
dabdXWdWthin*
YbcdXXdXthing
abYeZZaZthing $
hZaaaZXYthir*
gZaaaaXZthird
dbUdVZecthis
cdVeZcaVthis month
ZZaaaaeZthis morning
cXZaYYhZthis week
eYZaZYdathis wk
jWYaZcXZthit
gYZaaZXathit $
fZZaaZYathit ba
bYZbaeXathit bo
hZZaaZWathit heo
jXaZZXZathiết
caZaacYathiện
XZaaaaeZthiệu
cbUYcedVtho
dWYaZcdZtho $
fYYZZZdZthoa*
eYZZZZdZthoai
fYaaaaYathoai .
gaWZZXfXthoi
eXYaaYdZthoi .
ZYZaZedZthom
eWZZZfaYthon*
dXZZZfaYthong
bZZaaZcZthoại
eZWZYbhVthre*
fZWZYcgWthree
ccYaZXfXthree @times and dates
XYabbagYthree nights
dbVYecbWthro*
dXXZYdfYthrough
bcYZZdaXthru
ZeYYZWddthu
heXaaXbVthu #
gTXZZWhdthu $
ciYfYWWXthu .
ZeZZZacZthu @feelings and greetings
YYZabahXthu lao
hWWXfXbcthu nhap
XVXaZXhhthu tien
WWeZaecYthu vien
ZnXaZXWZthua
ZhZaaZXZthua $
XYfZadbYthua*
XZgZaYdYthuat
YZfZaYcZthuat $
gVfZZXcWthuc
XZYaaahYthuc @tools and materials
kXZabYVathuc an
XZYaaahYthuc tap
ahWWXSbkthue
WWXZbYhgthue #
eXXZaYhYthue $
WZabbaXhthue cho
fWYaYYUkthue nha
YXabbaXithue phong
lZXbbaXVthue thu
WiYbZZVdthue xe
eUWaZhaZthun*
eVXaZiZZthung
kXZbbXWathung #
bZZaacYathung $
ZZZbZgXathung cong
jWWYbZiTthuo*
nXaaaWXYthuoc
eZWbaXcathuoc $
gZZZaZYbthuoc cam
hZZaaZXathuoc da
gYaaaYXathuoc ho
gZYaaZYathuoc khop
gYZaaZYathuoc nho
fZaaaZXathuoc tay
ZWWYcenSthuong
gYXZYgcVthuong $
XaaaZZgZthuong doanh
XYaaaZhYthuong du
YZaaaZfYthuong nong
XaZZZZlXthuong quy
XZZaaYhYthuong tet
cXXZgXfYthur*
eYYaZZdZthurs
fYYaZZdZthurs $
XYYagXfZthursday
YfUYYWcjthuê
YZdaaZbZthuật
fYbaaYaYthuế
jYYaaXZYthuốc
bYXaZfbZthành
cZbaaZaathág
bZYbbXcbtháng
dWcdYVdZthêm
eaaaaZXathì
fbYaZZZZthôi
dYaaacaZthông
YZZaaafYthù
cWYbafYathùng
aYYaaceYthư
eZaaaZYathường
VZYZdYlWthưởng
ZZdaaaZathạc
XbgZZcZZthảo
YZZaaYhZthầu
YZgaaXbYthầy
accZYcbWthằng
gdcYYWaYthẻ
eYYaaZaathị
hZZaaZWathịt
dZZZccXathọ
YaZaaZdathối
ZcZaaXdZthợ
XhZZZYXfthụ
dYZaaZdYthứ
gYdaaYWZthức
aXddZZbYthử
YaaaaafYthực
deYbZXaZti
XZhaaYbZtich
WldXdaWVtick*
YkfYfVSWticket
dfeZYXVZticket $
UjXZYecYtickets
VhZaaYcatickets $
XYZbaXjatiec
hXXaYXjWtiem
dWcXZWbgtien
bWXZZhZdtien $
XaYdZdXdtien @giving money
aYYZeXfYtien @rent and housing
fZZYfZYXtien @savings and investments
lYWcaYWatien an
fYcaZXVgtien cho
aZZbZYeatien com
XZZbbYiXtien cong
XZcbaZeXtien day
iYWbaZTftien dien
VZXfXfVhtien gui
XXZaablWtien hang
XYlbYWbYtien hoc
XZYaaZVmtien lai
VYXaafkWtien lam
XXZaaYcgtien mat
XZZaXZlZtien mua
YYYbaVlZtien mung
tYXbYXSYtien nha
eeYaaYYZtien nuoc
kYYbaYUbtien phong
XhYbaaYZtien san
cYYbaaVgtien thue
XaYaeadXtien thuong
fZYaaYWetien tro
fYYbaYcYtien xe
XehZZVdWtien*
UfhZZWeXtieng
VhUaaYhYtieng $
ZYfaaZYatieng anh
ZYZaaYfatieng dc
ZZZaaaeYtieng duoc
ZZdaaaZatieng nhat
XZXVmYWgtiet
XZYVmYWgtiet kiem
mXYZaXZZtieu
jZYZaYXatieu .
eZaaaaZatieu go
YYZaaZjXtikt*
YYaaaZjXtiktok
ZYZaZZhatil
WXYaaZlZtill
XXZabahZtill $
gWfYZcVYtim
XgXZYdeXtime
XeZZZdbYtime $
gcYZZYaZtime*
gcYaZYZZtimes
YWdYXmbXtin
XYZZZmXZtin $
ZYZZYgcZtin .
WceVbdXctinh
YdZZfZYZtinh vao
bbXYXejTtip
ceYaZYdWtip $
YZaaaYgYtip from
YYaaZZjYtip jar
YdYZZWiYtipp*
YXZaaXkYtipped
YYZaaYhZtipped $
ZZabaYfZtipped me
VWeXYdnVtips
XZaZaZjXtips $
XYZZaZkYtips .
YZZaahYatith*
YZZZahYatithe
YZZZahYZtithe $
fYZaaZYatiu
dZZbZYbZtiêm
gZYZaZZatiêu
WffaZXaYtiếng
YaZXiYXdtiết
eZaZaaZatiếu
dZaYaWcctiền
YZZaaYgatiệc
YZYaaZhZtiệm
fcZYbcaUto
YcYaZfcXto #
aYfXdUZdto $
fYaaaZYato .
eXYZXhXato @family
ZYeaZeXYto @giving money
kWYZfXYXto @places
egZZZXXYto @receiving money
ZZaaZfYato @religion and donations
gYabaZXato @travel
cWYaZbhYto a
fYabaZXato airport
gZZaaaXato be
ZYZaaZgZto loi
XYZaYiYato mama
XYeaYgYZto my
XkZaZYYZto play
YYYaaafato roi
ceZaZXbZto see
babVcfdTto the
gXZaaZbYtoa
ZVeZYaiWtoan
YZfaaZaZtoan #
YZabaZeZtoan not
ZXhZZYeYtoc
aTcXeVjbtoda*
aTbYdVjbtoday
bZZaZZcZtoday #
WXXaaZnYtoday $
ZVeXeVcdtoday .
YZiaaZXZtoei*
YZiaaZXZtoeic
iXZaaZYZtofu
cXbYYchVtoi
XYYbaahZtoi #
fWeZZXbZtoi $
aZZaaYeZtoi .
WYYaaajYtoi nay
XcYaaebZtoi qua
XZaabahXtoi thu
hYZbbYXatoi vs
iXZZYYdYtoke*
fYZaZZbZtoken
gXaaaaYZtoll*
gXaaaaYZtolls
hUaZXhbWtom
ZZbaaeWatom #
hXcYYZbXtom $
aZZbbZeYtom @giving money
hZaaaZXYtom @refunds and paybacks
XZabbZgYtom @wages and income
hZaaaZXYtom back
fYZaaYYatom nhay
XZabbZfYtom paid
aYZaaYaetoma*
gXXaagWZton
gXYcaZaXtong
eZZcaaXYtong $
YXZbaZiZtoni*
YXZbaZiZtonight
YZZaaZgYtonight $
ZYaaaZfatonight .
deYaZXcXtoo
UeVWfZiatook
ZcYZYXjYtook $
XhZaZXcZtook the
jYYZaZYZtoot*
icWeXWbVtop
ibYeZYUXtop @repairs and services
YeZaaZbZtop of
icYeZYVXtop up
eZaaaZZZtopp*
eZaaaZZZtopped
eZaaaZZZtopped up
ecYZZcZXtota*
edXZZcZXtotal
bcYaZcZZtotal .
WfWaZZjXtour
ZXZaaaiYtour #
YaYbYYiZtour*
YcZaZYeatournament
XYYZjYWgtowa*
XYYZkYWetowards
ZdZaaYcYtown
dYZaaaaZtoà
bYZaZZdatoàn
YYbaZbfYtoán
fXXYYUidtra
fWYbaZdYtra #
ZZWZZViftra $
jWYbaaXatra bang
VYabbZjYtra cong
hXbaaaWatra da
eYgaaZWXtra gop
gZYXaaWdtra lai
hZaaaZZXtra luong
hXXbaWgWtra no
XZZaaZgZtra not
ZXYaZWhftra tien
WcdaWcYetrai
fZZaaYYatrai @groceries
YZYcYaYhtrai phieu
gUgYYWfWtrai*
kWYaZYbZtrain
gYZbaZXZtrain to
WYhaZYdYtraining
gVXZZedXtram
ZYZaaZhZtram $
hYZbaYXatram xa
ceWZZYfXtran
ZcdWcYbYtran*
XagYYbeWtrang
YYeZbabZtrang #
YWhaZXdZtrang $
fdXaYXbYtransfer
bWXZfdYctransferred
bWXZfcYctransferred $
YYYaaZhZtranslation
ZZZaaadatranslation #
fWYaZZgZtrav*
eWYaZYgZtravel
XbaaZXhZtray
WfXYYeeXtre
YYZaaahYtre #
YYZZZeZftrea*
YXZbaZhZtree
XbeYZWbetren
cgXaZYYZtreo
YeZeebWUtri
eYZXiYYYtric*
WeeYZXZetrie*
XZYaaZbetrieu
YYZaaZiYtrim*
YYiZaYbZtrin*
YXiZaYcZtrinh
ZYdaaYcatrinh $
WciYfUYWtrip
YZfZdWbYtrip to
jSUYXdcetro
dZaaaZXctro #
cYZaaWiXtro $
aXZbbZWhtroi
fWdaZXbYtron
cdWYYbgWtron*
cdXYYbeXtrong
fdYZZXaYtrou*
fYZZaYcZtrousers
bYZaaYfZtrousers $
eUbZXbcctru
WabaaeZatru $
iUYaaXfYtrua
eVYaaYgZtrua $
fZZaaZXZtrua com
iXZabaVZtrua thu
eXYaaZeYtruc
aYZZfYeYtruc*
aYZZeYeYtruck
eUdZZbdXtrun*
dVdZZbdXtrung
gYZbbYXatrung #
eZXaaYcZtrung $
dYZaaaaZtrung .
ZYYaaYfatrung ga
eYZaaeZYtrung thu
fZYaaZaatrung vit
acbXXZfatruo*
fVWaaWgdtruoc
fXXaaYeZtruoc $
eYaaaaXatruoc co
accXXcfVtruong
fWfaZXaYtruong $
bfXZZXdZtruong .
XaYbaYgZtruong thuong
agVZZXZgtruy*
agVZZXYgtruyen
ZbaZZaeYtrà
bYYcZYZetrái
bZZaaabatráng
XccZaYadtrên
YZfZaZaatrình
XdYddYYZtrí
XYabaYgatrông
dZcaZbXZtrú
eWZaaYdZtrưa
YYZbaZfatrương
dYYaaYdZtrước
bccZZZbYtrường
XYdaaebZtrưởng
cYZaadZZtrạm
eZZYYWfatrả
ZbZZaafYtrận
XeYZZccYtrẻ
cYaZadaYtrị
gWYaZXaetrọ
eYbaaYYatrọn
aZZaaZgYtrợ
jYYaaYVatrứng
YYYaaZectrừ
cYZaaZbZtrực
bZahUddTtu
hZYZabXZtu thien
ehUcXdcRtuan
afYaaZcXtuan #
iWYZaYeWtuan $
fYZfZZYYtuan .
fdWZaYcWtuan nay
dWXYaXTqtuc
bYYZaYWjtuc $
UgZWWebdtui
YXZbbZgYtui $
XYgaZcbXtuit*
XYgaYcbXtuition
ZZgaaZXZtuition fee
XfYZZYgYtune*
ZXaaaYhZtuned
YXaaaYhZtuned the
XcWZZbiYtuoi
ZeZaaYaZtuoi #
XXYaabjZtuoi $
XgYZZdaYtuon*
XgXZZdaYtuong
dXZaaYcaturk*
XYgaaYcatuto*
XdZaaXgZtuye*
XeZZZXgZtuyen
YZaaaZeZtuyến
eeXcZYbVtuần
YYYaaagZtuổi
bbYaZXfZtwin*
baYaZXgZtwins
ZfZaaacVtwit*
YeZaaadVtwitch
ZZabbafWtwitch payout
chaWVShbtwo
aYdYXWcftwo @times and dates
YhZbaZXZtwo @transport
YZabaZeYtwo @work done for others
bXfaZZYctwo days
ZcZaaZcZtwo hours
YZZaZaaftwo nights
ZfaaaZYatwo tickets
cYYaaaeYtwo weeks
bYZZaYcdty
XZaaaZgXty tra
ZYZZZZdetài
ddYaZYbYtàu
aYZbaZeZtác
bYZbaZeYtám
YcZaacZZtân
cYZaaZeYtây
fYaaaYaatã
eYaaaZYatét
VddZcXZdtính
dZaaaZZatíu
edZaaXYatô
bYaaZeZZtôm
YbZZaYddtúi
XdZaaZdYtăng
eYYdZaaYtư
adaaaZYatươi
XdZaabbatượng
YZabaZgYtại
bZZaaabZtạm
eZZaaaYatấm
YZZabZeatấn
XZabaZZetầng
WffZZXbYtập
cZaaaZbZtắc
aXaaZjXZtặng
fZdaZYXZtế
XfZaZZdZtết
dYYZZdcYtệ
ZZZaaZeatỉnh
abcaZXeXtối
YYZaaafatổ
dYZbaZaYtổng
aZZaaZcatới
ZYeaaZaatờ
YaYbaZfatủ
YZZZbZWktức
ZXdZYddYtừ
aXZbaYgau
YYZbaZgau #
cVabaYhXuber
dXabaZcZuber $
dWaaaadXuc
cZaaaaZauc @groceries
eZaaaaXauc ga
ZYiaaYYZudem*
YYiaaYYaudemy
edeWVeXWunde*
edeWVeXWunder
jXYZZYZaunder @buying
YYZaZgZaunder @giving money
ZYiaZYZZunder education
jXYZZYZaunder necessities
YWXZZjgXung
YYZaajWaung ho
dYdaZYcYuni
YYYaaedZunic*
YYYfYfbXunio*
YYYfYfaYunion
XYZaaYZkunit
YYZaaZYhunit #
gZZZZZYZunit*
gZZZZZYZunits
gZZZZZZZunits .
XYZaaZkYuon
ZgfZZXXYuong
dYUfWTgfup
cZZZaaYdup #
fZWgXWbbup $
ZYaaaZeaup .
YZaaaYfaup front
aXYZaZhZupgr*
XYYaaXZlupst*
XYYaaXZlupstairs
YYYaaYbgupstairs $
YZaaaZYfupstairs paid
fYZaaZZZurge*
fYZaaZaZurgent
gYZaaZZZurgent care
fiXZXaWYus
chYaZXXZus $
fdYZYcVZus .
aVkYXVceused
fZZaaaYaused to
cYYafbYZusua*
cYYaebYZusual
cYYafbYZusual $
YYZaaZhZuốn
bddaZZYZuống
ZiYaaYXZv
edWYYddWva
XYZaaYjZva #
cZYZacdXvac
icYYaYXavai
gcYYaZXavai $
YgZZaZZavalo*
YgZZaZZavalorant
gUfYXUfbvan
XYcbaZeYvan #
iYZbaZXYvan $
cYaaaYfWvan phong
WgXhbXYXvang
aYYgYZcZvang $
ZZZhXZZbvang*
ZZZhXZZbvanguard
YgYheZSVvao
dYcZfYYYvao @friends and flatmates
XYZjfYXXvao @savings and investments
ZhaZZaYZvao huong
dhXXXdXZvao muc
dYcZfYYYvao nhom
YaYehZYYvao quy
ZZZZaZddvao tai
bYXaagcXvat
cbUYYYibvay
hYXaaXdXvay $
WYZbaWnWvay me
YhZaaaYZvbuc*
YgYaaaYZvbucks
YidVUbcZve
WgdWWTheve $
XiXaaZaZve .
XiZbbZXYve @asking
YiYaaYXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXZve @sports
bbYaaYeYve @times and dates
XhZbaZXZve @travel
WeYaaYeave ca
YYYabZhZve chai
YfZaaZYave concert
hbYbZYXave may
fVXabXhYve sinh
WaYbahZZve so
cXXbaZfZve thang
XiYaaZYave vao
hXZaaaYZve xe
XkYbbYXYve xem
fZaaaZYavenu*
eZaaaZYavenue
cYZaaYcavest
dZYaaYcavet
cVZYYdadvi
iYYbaYYavi $
YZaaagXZvi @religion and donations
ZZaaagXZvi nguoi
jZYaaYZXviec
cZZaaaeYviec #
jZZZaYWYviec $
gadXXeZUvien
fXXabXdavien #
hdeZZWWXvien $
dXYaZjWZvien*
ZYZaajXavieng
dXYZaXiYviet
ZZZaaadaviet bai
iZZaaZYYviet*
iZZaaYYYviettel
YdZaaZcZvinh
aYZaabfYvisi*
bYaaadaZvisit
iWYaaXaavit
fYYaaYaavit $
gYZaaZYavita*
gYZaaZZavitamin
fZZaaZZavitamin c
fcbZYaYXviên
ZZZaafYaviếng
ZaZZZafZviết
gaaaaZYZviệc
eXXaafYZviện
dYZaaYcZviệt
XeYaafXZvn
YZaaaZXhvnm
YZgaecZSvo
ZYgaZXcZvo $
ZYddYdYZvo muc
jZXbaYXZvo tien
ehVbcZVXvoi
UVXaZfeevoi $
gcYahWUYvoi @family
XiXaaXdYvoi @friends and flatmates
deZaaZWavoi @groceries
cYZaaeYavoi @health and units
gYZbaYYbvoi @medicine and doctors
XiebYXXYvoi bo
gYaaaZWavoi chi
gXZaaZYavoi dau
fYaaaZYbvoi nuoc
XYYgZYXgvon
XYZaahbZvong
XkXYaYaZvot
dbZaZbZZvouc*
dYZaZbbavoucher
hagYZUYYvs
hYZbbYWavs ban
ceWZZWbdvu
gWcYYccVvua
jZYbaXXZvua tra
WcYaaecYvung
XeYaaYfYvuon
dYZaaZcYvuon*
dYZaaZdYvuong
cZZaaacYvuông
YbZfYZbZvàng
ZdZfcZWXvào
fYZaaYdYvá
dkVZZdTXvé
YZaaadYcvì
VbbbeacWvô
ZZYaadZavùng
cZeaaYbXvăn
YcZaaabZvườn
YXhbZYbZvẽ
bUXZYbidvề
aXYabZgZvệ
fYZaaZZavỉ
fZZaaZXavịt
ceYYcaYZvới
gYXaYdXavợ
bcYaaZYcvụ
fYbZZcZXvừa
ejVXXabWw
WjYaZWdZw the
XYZaaZmWwage
YZZaaZjXwage $
WYYaaYoWwage*
WXYaaYoWwages
YYYaaZjXwages $
YZZZaZgZwages .
ZZaaaZgYwages in
YXZaaZhawalk
bXYaaYiYwalk*
YYZaaZhZwalked
dYZaaZdZwalking
bceZXWdYwant*
bXfaYXfYwanted
cYaaaZcZware*
cYaaaZcZwarehouse
gaVYXbcbwas
dYZaaeYYwas #
gdYaZWcXwas $
XdaaadYawas a
gYZaYYeYwash
fWZaZXhYwash*
XYZaZYjZwashed
iYaaaZXZwashing
gYaaaZXZwashing machine
WeWZedZYwatc*
hcXZZXcXwate*
gdYaaYZXwater
deZaaZXYwater $
fZabaaXYwater bill
cXZaaYfYways
XcZaXgaZwe
ZUWYfehWwedd*
aUVYfehWwedding
YYYaYgbawedding $
ZaaaaYeZwedding balance
ZZaaaXfawedding dress
ZaZaZgXawedding envelope
iTWahVhVweek
XZZaaagYweek #
dXZbZYfYweek $
hVYaeXcXweek .
XecVdTdeweek*
UgdYVWfdweekend
WbeYXXceweekend $
bXXagZdXweekly
ZcbYXXcdweeks
acdZZZcWweeks $
aeVeXVjVwent
XXZZZZlawent $
YdYaaYfZwent on
aeYeYXbYwent to
adZaZYeXwere
XXYYYfiYwest*
fXYaZYeZwet
XfYaZZeYwhee*
YXZaaYdfwhil*
YXZaaYeewhile
ZYZbZgYawhip
ZYZbZgYawhip @weather and sport results
ZYZbZgYawhip round
ebgZZWWYwhit*
dahZZXWYwhite
XXZaZfdawho
fXZaZXgYwhol*
dXZaZYhYwhole
fdYaZZXYwi
gddYWaVYwife
YeYaZadZwife*
XeYaZbcZwifes
jYZabZXXwifi
fZaaaZYZwifi $
bfYZZZcYwin
WgXZZebYwine
YgZaaZYawine $
eXYZfXXdwint*
eXYZfXXdwinter
iXYbaYYZwipe*
iXYbaYYZwipes
fYZbaYZawipes $
dgYWUaeYwith
XWXaZfddwith $
bfZaaZXZwith @friends and flatmates
fZZaaZXawith anna
fXYaaXeZwith my
deXZXZeXwith the
cXYaZZiYwk
eYZZZYbawk .
YZeaaaaYwks
YdZZZXfYwon
ZXZaaZhZwon $
jYZaaZXYwool*
YXYbaZiZword*
YYZaaZgZwords
ZZaaaaeZwords at
jdXaaXZXwork
bdYaaZZZwork $
WWhZfWeXwork*
YYiaaZYZworkbook
YYdaYYgZworkshop
YcYYYgbYwort*
YcYYYgbYworth
bfaaaXXaworth it
YfYZaYabwow
YYZaaYgawrea*
YgaZaZZawris*
fcXWWYgax
ffaYYUgVx #
YdUXXbgdx $
jWZabaWax quang
edbXXbbWxa
fYYZYfZYxa $
ggVXYWgWxam
mXYZZYXZxam $
qVYaaXXYxang
gZaaaZXZxang #
lWYaaXaYxang $
eZaaaaYaxang day
hXaaaZXZxang di
fZZaaZbXxang xe
iWXZZdZYxanh
hYYZZdWZxanh $
VWXZhgeWxay
YYZagdYYxay nha
iXaWdWacxe
ZfXaZXaexe #
fcXZVWdexe $
kWZaaZXZxe buyt
YZYaaZiZxe cu
acXZdfXXxe dap
ccYZfYXZxe may
fXZaaYcZxe om
gaYaYZVexe thang
UoXbaVbYxem
YfZaaZYZxem kich
XiZaaaWaxem phim
iXZaaYYaxeo
gYZaaZYaxeo $
fYZaaYYaxeo tom
fYfZZWaXxep
dZYaaZcZxet
dZYaaZcZxet nghiem
WZXZehbYxi
ZZZaaVjZxi $
ZZZaaeZaxi chau
ZZZaadZaxi cho
iZYbaYXYxich
YWfZZjVYxin
XYYbaiXaxin $
gXdaaYXaxiu
YYaaZagZxmas
kWfZZXWYxoa
mXYZZYYZxoa xam
gXZaaZYaxoai
mVXZYXdYxoi
fXYZZXgYxoi $
fZaaaaXaxoi mo
gYZaaZYaxoi xeo
cVXaadeYxom
YYXaaXnYxong
YZZbaYhZxong #
fXeZZYYZxoá
YYZbaZgaxuat
eYYbaYdYxuon*
dYZbaYdYxuong
cZZaaZdZxuye*
cZZZZZdZxuyen
fZZaaZYaxá
XYZaeeaYxây
YZYZZcfaxã
dZaaaZZaxèo
aaaaaacaxét
ZYZaacdZxì
gZZaaZYZxích
dZaaaZYaxíu
dYaaZcaZxóm
fXZaZYcaxôi
edXZZXdYxăm
kXYaaYZYxăng
eZZaaZYaxương
caaaaaZaxối
gYWZZfaXy
iZYaaZXZy te
fcYZXYXeyear
gYZaaZYZyear $
ccZZXYYeyear .
YeeZYeWYyear*
bXeaZdXZyears
aeYbZXfXyen
lcXYYWbXyeu
jdYZYXYYyeu .
YXYbaZiZyoga
cYZaaZdZyogu*
ddXZYeYXyou
dfZaZYXZyoun*
XWabbZjXyout*
YWabbZjXyoutube
ZYaabafXyoutube tra
ZcZbaYdYyên
iWZZZYbZyếu
YYZaaYhazip
XjYbaZXZzoo
ZZcZZadZán
bcXZaYeYáo
cZaaaZaaâm
aYcaaYbaô
dYZaaZbaôm
ZXaaYddZông
ZYaaaaeYúc
eZYZYdbYăn
adZaaaYađ
dZaaaaZađa
fYbZaaXađau
XXYbbYjZđc
edaXXbZZđi
cZaaaZcYđiều
eZZaaZYađiểm
gXXaaXbcđiện
gZZbaYXađong
faZaaZXZđà
cbYZYcbYđài
XeaaaZbZđàn
YgYZZZcZđá
WWYabefađám
bcZaZYcađánh
aaaaZaZcđáo
aYZaaZfZđã
cgXaaYbXđêm
YZZaahYZđình
YaYcZbeYđó
dZeXWYZdđóng
ZXabbZfZđôi
dYZaaabYđông
XcZZaZbdđúng
XfdaaZXZđăng
ZYZaaZfZđơn
fWZaZZacđưa
hXZbaYXađường
XWXaaWkeđược
bYaZeabZđại
cYYaceYYđạp
YfZbaYbZđảo
XZZYgccYđất
ZdddYWcXđầu
dYZaZeXZđầy
hYXZaZXdđậu
dZaaaaYađắt
XYdZZcacđặt
cYebaZXZđề
XbcYgXXcđể
daZaaZZZđịnh
YecaaYaZđồ
aadYZbdWđồng
iXZaaZZZđổ
dcaZYcYYđổi
geYZaYWZđộ
YZZbaeaađội
YZZaZZafđộng
XYdaZYebđợt
YYZaaacdđủ
aebZYbcWđứa
ZYZaZfbZđức
dZcZZZYađừng
ZaYaaeZaấp
bdZaaYYaốc
aZZaafXaốm
aaeYfXWZống
dZZaaYdZổ
ceXZZcaXở
ZZZaafXaủng
cZaaaaZaức
aZYaaYhZứng`
