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
cdbWWbba# #
gbdYVWab# $
ZdZbdWbZ# .
WjYaafVY# @alcohol and going out
efUZXaZd# @asking
dcXaZXdZ# @baby things
cXZaaZfX# @bills phone and internet
abaWXbae# @buying
YXZaaZiY# @car fuel and parts
eUVYZVig# @clothes and shoes
ebYZZYdY# @correcting
YVacZefX# @cosmetics and hair
aWZZZXhd# @deleting
agYZZYcY# @drinks
bYZZaZgZ# @electronics
YdbYWahX# @family
WbeXXfbZ# @feelings and greetings
XWdaaYiY# @friends and flatmates
akbZZXWX# @games music and films
XYYaaZia# @gifts and occasions
ZZaVacaf# @giving money
dSfYYVee# @groceries
decYXabW# @health and units
bVXdaXjX# @hobbies and garden
baYZYceY# @household things
aVgZZXbd# @insurance taxes and fees
ZWYZZfgY# @meals and snacks
aXeZZXcc# @medicine and doctors
aUcZZWff# @people and firms that pay
aXdZaZcZ# @pets
cYZabXeZ# @places
ZUXcdXah# @receiving money
bXeaZXeY# @refunds and paybacks
UXYZYYme# @rent and housing
YXYlYYZc# @savings and investments
YXhaaWac# @school and books
aeXZaXeZ# @selling and takings
eZdaaYYY# @shops and brands
XeYZZYea# @sports
cacYbabX# @times and dates
caacdWXb# @tools and materials
YdYZZXiY# @transport
eZVZceaX# @travel
WWeXfWcd# @wages and income
dZYccVab# @weather and sport results
dYYaaYdZ# @wishing and planning
ZXdZaYgY# @work done for others
acXXdddW# a
fXYaaYeY# am
bdYaaXZd# and
XhZZZYdY# at
WYeaaYad# b
fXYZaYdZ# bags
ZYYaaZfZ# bai
XZYaaZjY# ban
cYZaaYdZ# banh
fWYaaXfZ# bao
hXZaaZYa# bat
WeWbaZgY# be
jXYabYXa# bich
YXhbaXeW# bo
eYaaaYbZ# boxes
ZZafZaYZ# btc
gZYaaZXa# bua
aVhZaWiV# buoi
XYYabYjZ# ca
hVWabXjW# cai
hXYZbYeY# can
agYZaYbY# chai
ZXXheYaY# chi
edaaaZXW# chia
ZdbYWdXe# cho
YYZaaZjY# chu
dZYabYca# chuc
WXYZaXfh# chuyen
ZZYkaZYY# co
YecZXViX# con
XYZaaZZh# cong
XYYkaZYZ# cp
XYeaaXfZ# cu
ZXZaaZiY# cuoc
aWhZaXcZ# cuon
dhYZZZWZ# d
ZZaaaaeY# da
WXdZaYjY# dau
aeYaaZaZ# day
ibWZZZbX# days
YYZbaZfa# dc
ajXaZXdW# dem
kZYeaWYW# do
YZZaaZga# dogs
ZZZaaZea# dollar
WYZaaZlY# don
YXYaaXci# dong
ZgWYZbZc# dua
XYZabZcf# duoc
XeZZZYgY# each
kYYaaZWa# eggs
XYYbbZha# em
ZYeaZZdX# fee
ZgZaaZXa# film
bfWXXdeW# for
lXYaaYXZ# g
YfZaaaYa# game
YfZaaaXa# games
iYYabZXa# gb
bfXaZYbZ# gio
ZYYaaZga# girls
jWYabXbY# goi
YZZaaafY# got
dccYYVca# h
YZYaaaga# heads
hXYaaWfY# hop
ZYgbaZYa# hour
XWYaaZmZ# hours
YZaaZagZ# houses
dWeaZXcX# hr
VbeZYYjX# hrs
XdYZafaX# i
hcYZXXcY# in
aeXZafWa# inch
XYZZaYdf# is
fYWZcbbY# k
hcWXabZY# kg
WXZbbZcg# khach
acXaYbdZ# kids
ZfXaaeWZ# km
hUVYZfeX# ky
hZYaaZXZ# l
aXZaaXce# la
dZZaaZYa# lang
dYZaaZdZ# lb
ZadaaZZa# lessons
fWWZZedX# lit
dXYZaZeZ# litres
ddYZZXcZ# lo
iYYabYXa# loc
ffXbZYWZ# lon
YYYbaahZ# lop
fdZaaYXZ# luot
fVXaaaeZ# ly
hWbYZYfX# m
XXabaYga# may
feZbZXVa# me
hYZbbYXa# mg
iXYabZXa# mieng
cYaaaZbZ# miles
cXaaaZdZ# min
dYaaaZaa# minh
gZgZZYZV# moi
ZZeaaaZZ# mon
ZWeYZbac# months
YfZaaaYa# movie
hYZaaYZY# mui
ZfZaaaYZ# n
XedcZXVd# nam
ZZcZaZca# nd
ceYaaZZY# ng
cabYXbdY# ngay
ZeTYZbdc# nguoi
WaZbaYiZ# nha
VaZaaZbg# nhan
ZZYZZZcf# nights
dYdZaZXb# nop
ecZZeYWY# now
dXYabYgY# o
abadcZWZ# of
fdYaZXXa# ong
gYZaaaYZ# pack
YXeaaZdZ# pages
WYZbaZdf# paid
YdXZZZfZ# people
XVceYfbX# phan
bZaaaZWf# phong
YgZaaZXa# pints
gXZZZZcY# pounds
ZdYaaXeZ# qua
XeZZZZeZ# quid
YYhabYYa# quyen
YYZaaZhZ# rooms
XdXZZXiZ# s
YgZabaaX# sao
dZZaZadX# sau
YfaaaZaZ# seats
ZZZaaafZ# sessions
YYaeZaYd# shares
eYYabZbZ# shirts
YiZbbZWZ# show
fYZaaYWe# so
eZdaaYZY# st
bYXaZYgZ# suat
XZZaaahZ# ta
WYZZbZjZ# tan
YYYbbdcZ# tang
YYeXXgZa# th
gVXddXXb# thang
aYcaaZYd# the
dYYZaZfZ# thoi
ZZZXfaYd# thu
dXYabfWa# thung
WeZaaYca# tickets
VhUbaYhY# tieng
gdYZZYXZ# times
ccfYXabW# to
bXbZZXdc# tr
ZXZaaYbh# tra
WVjZaXeZ# trang
jXYaaabW# tuan
dXYaafVa# tuoi
gZZZZZYZ# units
YiVYZWce# ve
hYYaaYYa# vi
hZYabXYa# vien
beeZZZYW# weeks
YZeaaaaZ# wks
YXZaaZgZ# words
bgUXXcbd# x
aYeaZdXZ# years
ebaXXadZ$
gfUXXdcV$ #
ddXYYXhX$ $
ebbWWadZ$ .
chdZZYUY$ @alcohol and going out
ebbXXccV$ @asking
fYYaaXca$ @baby things
XZaaaZfZ$ @benefits and allowances
idYZZXcV$ @bills phone and internet
aWaeYdWd$ @buying
ecaXWVdd$ @car fuel and parts
ZceZYXeY$ @clothes and shoes
acbYbVbd$ @correcting
gWYaaYca$ @cosmetics and hair
dgYaZYYY$ @deleting
fcYYYXac$ @drinks
hYZaaZXa$ @electronics
dcXZYbcY$ @family
fZeXXZcW$ @feelings and greetings
cfXZYXeY$ @games music and films
XWYaajcZ$ @gifts and occasions
heaXbcXT$ @giving money
mcWZZVYY$ @groceries
ghaYaWWW$ @health and units
YdeZZXcX$ @hobbies and garden
bdXdXbcW$ @household things
gYYaaYdZ$ @insurance taxes and fees
XYZaaYdg$ @loans and debts
feWXXbdX$ @meals and snacks
mYYaaYVa$ @medicine and doctors
bYZbaYeY$ @people and firms that pay
bXZaaZfa$ @people one pays
bdYZZfXY$ @places
bdbXXVfb$ @receiving money
gbWYYWbd$ @refunds and paybacks
ZZZaafYZ$ @religion and donations
hYaWUdZd$ @rent and housing
ccYZZXgX$ @repairs and services
cXddfZYU$ @savings and investments
bbgZXdWX$ @school and books
bcXZYYhY$ @selling and takings
eXZYXZiY$ @shops and brands
ZgYaaaYZ$ @subscriptions
bddXcbdQ$ @times and dates
cccZYXdW$ @tools and materials
YhYZZXdX$ @transport
WhXZZYae$ @travel
ZbZbXUeg$ @wages and income
ccbZYYdW$ @weather and sport results
cfdZZWaX$ @wishing and planning
jXYZZXdY$ @work done for others
XedbcXdT$ a
dWZaZYgZ$ after
bXZYeZeY$ all
XZZaacfZ$ altogether
cbXZYaeY$ an
ccbWWZeZ$ and
ggXYfUYV$ at
bXZaaZhX$ back
YXYaaYlY$ ban
bchZZYXX$ bang
aYaaaZda$ banh
YeaaaaYa$ bap
fZaaaZXZ$ bc
gXZaaZZZ$ because
cYaaaabZ$ before
cZdZeYYY$ bob
gZZaaaXZ$ bread
fYaaaZYa$ bun
XYYaaZja$ buoi
dZaaaZYa$ butter
aYaaaZeZ$ by
hZZbbYWa$ ca
iXaZZaXa$ cafe
eZZaaZZa$ cai
XadaZYae$ came
ebZaaZXZ$ canh
YYYaaeca$ card
XXYZZXje$ cash
XaaaaafZ$ chan
fYZaaaYa$ che
iYXZZYcZ$ chi
fdXaZXaZ$ chieu
ahXYeWcX$ cho
eYaaaZYZ$ chua
ZcXZaXga$ co
ZZZaaagY$ com
XeYaZYeZ$ con
fWXYYedX$ dai
gZZZaaXa$ dau
YaZZhZZZ$ de
XcebZYcY$ deposit
hWYaaYcZ$ di
bfZaaZYY$ dich
jZaaaZVY$ dien
ZdXZZddX$ do
fYcaaYXZ$ dong
cfYfYYXX$ dont
iXZaaYaY$ dua
bdTcWdhU$ each
XZZYZZkZ$ etsy
hYZaZZYZ$ even
XYYafcaZ$ every
hYZaaYZZ$ expense
YYZaaZhZ$ extra
eZbVWbbd$ for
VcWfXbiX$ from
fYaaaaXa$ ga
fZaaaaXa$ gas
YhYZZYbZ$ gone
cYYaaadY$ got
eZaaaZXa$ gung
cfYaaZXZ$ hai
edYaaZVZ$ hanh
bZaZZYea$ hat
fZZZZYdY$ he
fYZaaaYa$ hoi
YZZaagZZ$ home
YZaaaZfZ$ houses
deYZZcXY$ i
UXQegfea$ in
ZZZabZYg$ interest
eZaaaaZZ$ internet
XWXkjXXY$ into
XZZaaZiY$ invoice
WZaaaZgZ$ khach
cZZaaYcZ$ khoi
ZZZbdZcY$ ky
dXYaaYda$ lol
cYZaadYa$ luc
iXZZZXcZ$ lunch
YZaaaagY$ luong
hYZbbZXY$ me
aiXaaYZX$ moi
dXcZafXY$ month
YedYXXfX$ mot
caabaZZa$ mua
gYZaaZYa$ muc
fYaaacXY$ my
acZaaYcZ$ n
ZXaaaagZ$ net
chYaaXZX$ nguoi
hXZaaZXa$ nhe
aYZaaZae$ no
eZaaaaYY$ now
edZaaZUa$ nuoc
ZYeeaYZZ$ of
gmYTYiUQ$ of 1 digits
lZYYZYZa$ of 10 digits
dfbUYbdV$ of 2 digits
aVbcaZfY$ of 3 digits
dSaaaZga$ of 4 digits
lfcWXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXed$ of 7 digits
XRafcVla$ of 8 digits
WYYiYYeb$ of 9 digits
kgZUSVae$ of cents
ZgeZYUeV$ on
cdZZYcbW$ out
gYdbaYYX$ paid
cXZaaYfY$ phi
adYZZbVf$ phong
XaaaaafY$ phu
XeYaaYeY$ plus
ZeaaaZYa$ popcorn
fYaaaaXa$ q
edZaaZVa$ quay
dZaaaaYa$ rac
iZZaaYWa$ rau
YYZaaaiX$ received
fYaaZYWe$ rent
eYYaaYeX$ roi
eYYaZZcZ$ sat
bWfaZdXZ$ second
dYYaaYfY$ sua
ZacaaZZa$ tang
ZgcYdWZV$ thang
heVXhUZW$ the
cZZaaZba$ them
dYZaaZcZ$ they
edWXXceX$ this
fYZaaZYa$ thit
efZaaZVZ$ thoi
fZcbaYWb$ thuoc
YaaaaZeZ$ thuong
ddcWTbbb$ tien
XfaaaZbY$ tip
XYZZaZkY$ tips
edUWgiWT$ to
fYaaaaXa$ toan
XZYaYakY$ today
dZYaaZcZ$ toi
ddYaaXZZ$ total
XYZZhYXe$ towards
dWaaaacZ$ tra
XaZaaZfa$ tru
dYZaaZaa$ trung
WcfZYYac$ two
fZZaaaYa$ used
bfZaaZXa$ va
WbYgeYbW$ vao
eWYaaYhX$ ve
XWdYZeea$ vo
gbWZYaYd$ voi
dYaaaaZa$ water
WeZaZZeZ$ with
YbYZZgcY$ worth
dbXZYXhY$ x
gWZaZZbZ$ xang
iYZZZZXa$ xoi
YcaaadZZ?
ZcZaadYZ? ?
ToZVaadW@alcohol and going out
VgWaaYgZ@alcohol and going out #
alYXdUcV@alcohol and going out $
ceZaZYZZ@alcohol and going out .
YhYaaXaa@alcohol and going out @asking
XgaaaZZa@alcohol and going out @correcting
ZdaaaZZa@alcohol and going out @deleting
YcZaafWa@alcohol and going out @games music and films
XgYaZYfY@alcohol and going out @times and dates
ZiZZZZYa@alcohol and going out @wishing and planning
ZXZaaZga@alcohol and going out @work done for others
YgYaadWZ@alcohol and going out for
XhZaaZYZ@alcohol and going out voi
ZfZbaZYa@alcohol and going out w
bcaYUacc@asking
dZZXXadc@asking #
bcWYWZfd@asking $
ddWYYdeW@asking .
acWYYbeb@asking @asking
ZWdYZddX@asking @buying
gZeZZXZX@asking @correcting
cdaaaYXa@asking @deleting
ZdYaadZY@asking @family
XZZaabfY@asking @feelings and greetings
iXZbbYWa@asking @friends and flatmates
agZbaYWa@asking @games music and films
ZWabaYga@asking @gifts and occasions
dZZbXgSd@asking @giving money
abXdZWae@asking @health and units
YYgZZYgX@asking @insurance taxes and fees
hYZaaYWa@asking @meals and snacks
ZYYaaYbf@asking @people one pays
XfYaaZbZ@asking @places
ZcZaaccX@asking @receiving money
YeaXZaYf@asking @savings and investments
WXiaaXdY@asking @school and books
fXWaZdcY@asking @times and dates
ZWeYZeWe@asking @wages and income
adYaaZbZ@asking @weather and sport results
hdZZaXWZ@asking @wishing and planning
fcYaaXYZ@asking @work done for others
adXeXbaY@asking a
afaaaaWa@asking but
XYhbaXcZ@asking for
ecXaaZYa@asking free
YYZabafZ@asking from
bdYaaYdY@asking in
fdYaaXYZ@asking my
ZYaaZgXa@asking put
beYaZXeY@asking the
cdZaZdXZ@asking you
fZbWahZU@baby things
ggXZZaVZ@baby things #
hYYXcgVW@baby things $
dXeZYdVa@baby things .
gYZaaYYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
dXZbZeXa@baby things for
YZfbZYaa@baby things na
gYZabYYa@baby things size
WWVeWhec@benefits and allowances
XZZZaegX@benefits and allowances $
abZfYZXa@benefits and allowances .
mWWaXXac@bills phone and internet
jWYZaZdV@bills phone and internet #
lXacXVZa@bills phone and internet $
hXZZZeWY@bills phone and internet .
kYZaaZXX@bills phone and internet @bills phone and internet
eZaaaaYZ@bills phone and internet @car fuel and parts
XeXZZWdg@bills phone and internet @giving money
hYZaaZXZ@bills phone and internet @health and units
hZYabaXY@bills phone and internet @rent and housing
iYYbbaYW@bills phone and internet @times and dates
XZZaaYiZ@bills phone and internet @wages and income
gYaabZXZ@bills phone and internet and
gZabaZXZ@bills phone and internet for
hZYabaXX@bills phone and internet t
cZaaaYdY@bills phone and internet to
faaaZZYZ@bills phone and internet token
caaaaaZZ@bills phone and internet top
bZbcaXaa@buying
eXZlXXcS@buying #
dZbZTeac@buying $
fZcbbYaU@buying .
gXdZZXcX@buying @asking
dXfZaYZa@buying @buying
dYZZgZWZ@buying @car fuel and parts
VgdZaYcY@buying @clothes and shoes
jXWWafWa@buying @electronics
gVdaZXXd@buying @family
cXYXgeYY@buying @feelings and greetings
ZeVXZaag@buying @giving money
gWXYZfZZ@buying @groceries
XcVYZddd@buying @health and units
XgWZaYfY@buying @insurance taxes and fees
YaZZaZgZ@buying @meals and snacks
iZXZaYYb@buying @medicine and doctors
VdXZaajW@buying @receiving money
fXZYaYdY@buying @repairs and services
XWXlgYXY@buying @savings and investments
adiXaXWZ@buying @school and books
XYfZaYeZ@buying @selling and takings
YcWZaZha@buying @times and dates
VfXYZYee@buying @wages and income
gfXZaYWa@buying a
dXcaaeWY@buying and
YceZaZXa@buying cap
iYXXYXXg@buying dat
abcZYcaX@buying for
YhYYYYad@buying in
hYZaaYXa@buying o
iXZZaZZZ@buying of
YYfabYcY@buying on
jZXZaYYa@buying sua
bfWXYWcf@buying the
YYYafXea@buying xe
hXWXaYdd@car fuel and parts
hcVZYWbd@car fuel and parts #
hYZXaVcc@car fuel and parts $
eeXXfWVb@car fuel and parts .
bZZaaYfY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYa@car fuel and parts @car fuel and parts
UbeYXegW@car fuel and parts @giving money
eXZaaYcZ@car fuel and parts @health and units
eYYaaZdY@car fuel and parts @insurance taxes and fees
cadaaZYZ@car fuel and parts @medicine and doctors
aYZaaZYf@car fuel and parts @rent and housing
iYZZaZXZ@car fuel and parts @repairs and services
iZYaYZVe@car fuel and parts @times and dates
eWYeZaVc@car fuel and parts and
jXabaZWZ@car fuel and parts di
iWYaYcZY@car fuel and parts for
cYZaaZeY@car fuel and parts on
hXZaZYcZ@car fuel and parts to
gZaZUcdX@clothes and shoes
fZaYYbcY@clothes and shoes #
iXaZUdaY@clothes and shoes $
cXZaaYhZ@clothes and shoes .
bXZZabeZ@clothes and shoes @asking
fWYaaYca@clothes and shoes @buying
gYZabYYa@clothes and shoes @clothes and shoes
cYYaadbZ@clothes and shoes @family
WXeaafZa@clothes and shoes @giving money
deZaaZXY@clothes and shoes @rent and housing
beZaaZZZ@clothes and shoes @repairs and services
fXZZaZba@clothes and shoes @selling and takings
XXYZZede@clothes and shoes @times and dates
kWYaaXXa@clothes and shoes and
gVXaYhZY@clothes and shoes for
fYabaZYa@clothes and shoes n
addUYcdX@correcting
ZaVXYchb@correcting #
ZgUZYagW@correcting $
bWhaZXdY@correcting .
fWcZZdWZ@correcting @buying
jXZbaZXZ@correcting @car fuel and parts
dXZaaYdY@correcting @correcting
bYeaaXbX@correcting @feelings and greetings
YcZaZZda@correcting @games music and films
dbYaZcaX@correcting @giving money
eYdaZYYa@correcting @groceries
dYaaaZaa@correcting @household things
iYYaaYVd@correcting @rent and housing
XfZbaZcY@correcting @times and dates
eYZabYcY@correcting @wages and income
XgYaZYdZ@correcting for
XYeZeeXY@correcting muc
dWdaZdYZ@correcting play
ZdaaaZZa@correcting qua
bfYaZaXZ@correcting the
XeZbZYda@correcting to
gfbYUadS@cosmetics and hair
aWYabYiZ@cosmetics and hair #
lXWcXadW@cosmetics and hair $
fYZaaaYZ@cosmetics and hair @buying
gcYaaZXZ@cosmetics and hair @cosmetics and hair
eWaaZWgZ@cosmetics and hair @giving money
eeYaaZYY@cosmetics and hair @rent and housing
gYZaaaYZ@cosmetics and hair @shops and brands
XYfbaYba@cosmetics and hair @times and dates
fXZbaYYa@cosmetics and hair and
WcYaZgbZ@cosmetics and hair for
bdbYZZZb@deleting
ccaZZXac@deleting #
becWWbba@deleting $
ccXaZXbd@deleting .
YYabaeZb@deleting @health and units
YfXadZXZ@deleting @insurance taxes and fees
bYZaadZa@deleting @medicine and doctors
deZaaYYZ@deleting @transport
YdYaZYfZ@deleting to
hYYaaZYZ@deleting xam
ggTWXXfa@drinks
abXaZYfZ@drinks #
ihXYZWZX@drinks $
fdYYYYcX@drinks .
fZaaaaYY@drinks @bills phone and internet
YYaZaZce@drinks @drinks
XeaXYaYg@drinks @savings and investments
YeaaaZaY@drinks @times and dates
YYaZaabe@drinks @wages and income
fYaaaZYa@drinks leo
YXaaaZdc@drinks on
ebeaYbaS@electronics
eadUXdbX@electronics #
dfZZWeZV@electronics $
YYYfaYeZ@electronics .
dZZbZYca@electronics @bills phone and internet
YYZaaZfa@electronics @electronics
kYXbYZXb@electronics @giving money
eZZaaaYa@electronics @medicine and doctors
fZYaaaYa@electronics m
dZaZaaZa@electronics top
ZbbWaicU@family
cZZYXgcW@family #
cdTXcjZU@family $
dbZXbbdV@family .
ccaZdcWX@family @asking
YXbbZhYa@family @baby things
cXfZZXba@family @buying
bXdbaYba@family @correcting
cYaaaZcZ@family @cosmetics and hair
aadXcdYW@family @family
bWYaZedY@family @friends and flatmates
XgXaXhXZ@family @gifts and occasions
ZVVZcXmb@family @giving money
eaVaXebY@family @groceries
bXWaZdea@family @health and units
fdaaYYVZ@family @meals and snacks
eWXaZecZ@family @medicine and doctors
bYZaadcX@family @people and firms that pay
XdcaaXba@family @people one pays
ZZZaaZda@family @pets
VfgaYeVY@family @places
YdcaZdXX@family @receiving money
XXYbZeda@family @religion and donations
YZaaZYbf@family @rent and housing
ZYZYgYdZ@family @savings and investments
aWhZeYXY@family @school and books
YYZaacda@family @selling and takings
XbeaZcXZ@family @sports
cUhZXgXX@family @times and dates
hXXaZbcX@family @wages and income
YdYbZXhZ@family @wishing and planning
bcZaacXa@family and
aZZaabdZ@family bay
WfabaXdZ@family chin
ZceaXZbY@family di
YXdaaXfa@family dua
YceaZcWY@family for
XcYaZddZ@family ha
fXYZYgYZ@family in
ZXeaaYdZ@family khoa
XaaaaYea@family lay
fXYaaZbZ@family lien
ZYaaaZea@family moi
TYXaadkY@family nam
WZZaaeca@family nhan
YgYaadWa@family on
ZZZbaXbe@family sau
gYcZaZZZ@family tu
aaaXXdcc@feelings and greetings
bVbdYcdW@feelings and greetings #
bYZWZcbe@feelings and greetings $
caZaYYdb@feelings and greetings .
XbWaZffX@feelings and greetings @family
cceYZWVe@feelings and greetings @feelings and greetings
YdYaabaZ@feelings and greetings @gifts and occasions
fXXZeWeX@feelings and greetings @times and dates
ZebVXaea@friends and flatmates
ZXYbbZgY@friends and flatmates #
bibXUcYZ@friends and flatmates $
eWYaYdcZ@friends and flatmates .
XdeaaYZZ@friends and flatmates @family
YeYaZgWZ@friends and flatmates @gifts and occasions
YXZbaXfd@friends and flatmates @giving money
gXYbaXdX@friends and flatmates @loans and debts
ZYZbaXgZ@friends and flatmates @times and dates
YbaaZYeY@friends and flatmates at
UpZWXZcY@games music and films
XjdYZWdV@games music and films #
WqUYYZcX@games music and films $
dfaXXWfX@games music and films .
ZcabaYcZ@games music and films @asking
beXZaYcZ@games music and films @buying
XkXaaZZZ@games music and films @games music and films
XfXaaWfa@games music and films @gifts and occasions
ccYaaZaZ@games music and films @giving money
XbeaaZcY@games music and films @receiving money
caZbZYeY@games music and films @rent and housing
YVhaZYeZ@games music and films @school and books
XfZaaZaa@games music and films @selling and takings
ZgZaaZYZ@games music and films @subscriptions
WddaZeZX@games music and films @times and dates
WiZaZdVa@games music and films @transport
YdeaZYaZ@games music and films @weather and sport results
ZfaaaZYa@games music and films at
afaaaaWa@games music and films but
YeZaZfWZ@games music and films set
YgZbaZYa@games music and films with
VaYWcmdU@gifts and occasions
XdZYYedX@gifts and occasions #
aacVaidT@gifts and occasions $
aaWYdebX@gifts and occasions .
ZbYafWca@gifts and occasions @alcohol and going out
XeYaZbdY@gifts and occasions @asking
eZZaaYbZ@gifts and occasions @bills phone and internet
ZYaaadcZ@gifts and occasions @buying
WXYaZfgZ@gifts and occasions @clothes and shoes
YcaaZfWZ@gifts and occasions @correcting
WXYbanWa@gifts and occasions @family
YXZaagca@gifts and occasions @friends and flatmates
UcWZXkdZ@gifts and occasions @gifts and occasions
gVXZZebZ@gifts and occasions @giving money
ZbWZZVlY@gifts and occasions @health and units
XXZZgeYZ@gifts and occasions @household things
VefZYfXY@gifts and occasions @meals and snacks
XYcbagXZ@gifts and occasions @receiving money
ZZZbZhXa@gifts and occasions @school and books
YYaaaXga@gifts and occasions @selling and takings
ZbcZXecW@gifts and occasions @times and dates
YYabaWiZ@gifts and occasions @wages and income
ZYaaaYfa@gifts and occasions @work done for others
acZaaaZa@gifts and occasions and
YZZbaXga@gifts and occasions at
cWYbYkXY@gifts and occasions for
fYaZaZYa@gifts and occasions top
ZZYYZeca@giving money
daXXaXce@giving money #
VabdVafb@giving money $
ebZVbhXX@giving money .
VbbXYebe@giving money @asking
aWbZeabY@giving money @baby things
fYWaaYXg@giving money @bills phone and internet
dXXYeXgY@giving money @buying
dYYaaZYe@giving money @car fuel and parts
YcfZYdZW@giving money @clothes and shoes
YXZbahbY@giving money @correcting
dgYZYdXY@giving money @deleting
hZYbaYYZ@giving money @drinks
aYcWahZX@giving money @family
bXWZZdae@giving money @feelings and greetings
hgVaYbYW@giving money @friends and flatmates
YeZaaYba@giving money @games music and films
bXZaaccZ@giving money @gifts and occasions
XadWccab@giving money @giving money
fXYaZeZY@giving money @groceries
VVXaZhed@giving money @health and units
ZaaaaZdZ@giving money @hobbies and garden
gYYaZZZa@giving money @insurance taxes and fees
cZYbeYYZ@giving money @loans and debts
YYaaZddY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
bWdbaXhV@giving money @people and firms that pay
eZYaaeXZ@giving money @people one pays
ZXYaahbY@giving money @places
cWcaZebW@giving money @receiving money
gXXaZgZV@giving money @rent and housing
aYZZaZcd@giving money @repairs and services
aXeZYgaX@giving money @school and books
VdaWadYe@giving money @times and dates
XaZZeYeY@giving money @wages and income
abaaYdbW@giving money @weather and sport results
aXYZadfY@giving money @wishing and planning
cYdZeXUd@giving money @work done for others
XXXaZgbe@giving money a
fXZbaaZa@giving money bang
WfeZaWcY@giving money cai
YXcZZgcW@giving money co
XYabbZhY@giving money cong
XWYaZgZe@giving money di
VeYbZchV@giving money for
ZZabaaeY@giving money from
jYYXXVhY@giving money gui
aXXZZddb@giving money her
cYZaZYhY@giving money in
eXYaZfYY@giving money it
XZhbaYZZ@giving money lop
YSVYXdhi@giving money me
cXYaZfbY@giving money my
fYaafXWY@giving money na
gYYaaXeX@giving money nam
YZaaaadZ@giving money not
cYYbbYfY@giving money on
ZZaYZZbg@giving money out
daeZYcWZ@giving money qua
YYWZegWd@giving money quy
aXYabYag@giving money roi
cYbaacZY@giving money thang
ccWYXgbY@giving money the
WZaaZYce@giving money their
eZYaaZbZ@giving money them
bYZaZaca@giving money tho
gWeZYbYY@giving money to
jYbZZZWY@giving money tom
fYYaaYbZ@giving money truoc
eabfaaWV@giving money vao
aYadbbYY@giving money vo
hZcWYYeX@groceries
gYZZZeaX@groceries #
kXbXaXbX@groceries $
jdcXXUcW@groceries .
fYZbaYaZ@groceries @asking
bYZaaYbe@groceries @buying
aYXaZedZ@groceries @car fuel and parts
bWaYcccY@groceries @family
dXZaaXea@groceries @gifts and occasions
edbZZXaY@groceries @giving money
jdXZZXYX@groceries @groceries
cYYaZdcY@groceries @health and units
gXZbaXab@groceries @household things
bgZaaYWa@groceries @meals and snacks
gYabbZXa@groceries @places
cXdaaZcX@groceries @receiving money
eYZaaZbZ@groceries @shops and brands
aeYbaZYa@groceries @sports
dWcbaYeX@groceries @times and dates
dXcaaYdY@groceries @tools and materials
decaZYXX@groceries @weather and sport results
fWZaaZcZ@groceries and
cXZaaYfZ@groceries at
cWYaZebZ@groceries for
eZZaaZYa@groceries hai
bZZaaZdZ@groceries kho
gXZaaZaZ@groceries n
eZaaaZYa@groceries nua
dZYaaXgY@groceries rung
dXYbaZcZ@groceries so
eXZbaZba@groceries ta
cdYaZYbY@groceries voi
ccaYWbdY@health and units
eYgWcRac@health and units #
fadZWacV@health and units $
deUWXZce@health and units .
cYYZadeW@health and units @asking
gYZbbYXa@health and units @buying
VgYaaXfZ@health and units @clothes and shoes
gXZbbYZZ@health and units @drinks
ZaWZafcY@health and units @family
YgZZaZaZ@health and units @games music and films
XUWfYefc@health and units @giving money
gVWZaddY@health and units @groceries
afWZZccY@health and units @health and units
hXYZaYba@health and units @household things
eYcaaZXa@health and units @meals and snacks
kXYaaXZZ@health and units @medicine and doctors
aYYaaecY@health and units @people and firms that pay
XWYaaYid@health and units @receiving money
YZZbZgYa@health and units @religion and donations
gXYaaeVZ@health and units @school and books
YeZaaZZa@health and units @subscriptions
efXaaXZY@health and units @times and dates
YZZabZgY@health and units @wages and income
YZZaaZfZ@health and units at
WfYaabaZ@health and units for
YYZaaZhZ@health and units in
bZZaacYa@health and units sua
VZZbbYcg@health and units ta
XYZbbZhZ@health and units x
UgcXUcga@hobbies and garden
XiXabYbX@hobbies and garden #
ZeaWXefU@hobbies and garden $
XeZaaYfX@hobbies and garden .
XeYabZdY@hobbies and garden @buying
ZYcaaeZZ@hobbies and garden @giving money
fXZaaZbZ@hobbies and garden @groceries
YcZaaXae@hobbies and garden @hobbies and garden
aXZaaYgZ@hobbies and garden @household things
XfZaZYYf@hobbies and garden @rent and housing
YYZabZgZ@hobbies and garden @selling and takings
YcYaaZgY@hobbies and garden @times and dates
YeZbaYcZ@hobbies and garden @work done for others
WeXZafbY@hobbies and garden and
YeZZZYfY@hobbies and garden at
ZYZaaZga@hobbies and garden fair
XcYZZfWe@hobbies and garden for
ZXabaYhZ@hobbies and garden on
dbWWcddX@household things
fbVYYbca@household things #
gbSVdfaY@household things $
eUYYecfW@household things .
YdZaaYeY@household things @asking
hYZaaZXa@household things @buying
gXaaaZYa@household things @cosmetics and hair
edYaZVdY@household things @giving money
iYYbbZYY@household things @health and units
XdZaaZbZ@household things @household things
eXaaacYa@household things @meals and snacks
gYZaaZXa@household things @medicine and doctors
WXZaadfZ@household things @people and firms that pay
YYaeaacZ@household things @receiving money
YdeaZYYa@household things @rent and housing
ZZaaaYea@household things @selling and takings
ZXaaaafZ@household things @times and dates
fXZaaYcZ@household things and
eeaaYXaY@household things at
aUXZedgX@household things for
gYZaZcWZ@household things machine
dbeXUYbb@insurance taxes and fees
YXYabZiY@insurance taxes and fees #
dbgaXVXb@insurance taxes and fees $
bdXYYdfV@insurance taxes and fees .
eYZaaaaY@insurance taxes and fees @asking
XYaaaecZ@insurance taxes and fees @buying
YYbaaYbf@insurance taxes and fees @giving money
cXYYZZhZ@insurance taxes and fees @insurance taxes and fees
XYcZaZWh@insurance taxes and fees @loans and debts
adXaaYfW@insurance taxes and fees @receiving money
WXYZaZhe@insurance taxes and fees @refunds and paybacks
WbbaaYdc@insurance taxes and fees @times and dates
jYXaaaWa@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
fWcZYeZX@insurance taxes and fees for
XXXZZecf@insurance taxes and fees from
iZXaaZXZ@insurance taxes and fees y
eWaUZaah@loans and debts
adXaaZeX@loans and debts #
eZcXWUcg@loans and debts $
YYZaZfWf@loans and debts .
WYZbaWhe@loans and debts @family
YaaaaYeZ@loans and debts @groceries
kZZabaZT@loans and debts @insurance taxes and fees
ZZabZeYZ@loans and debts for
jZZaaZWX@loans and debts nam
YaaZZaYf@loans and debts on
iaYaaYYZ@loans and debts tom
jcWYXbcW@meals and snacks
jTYaaXfZ@meals and snacks #
ieTYYXca@meals and snacks $
dSdXWhgX@meals and snacks .
lYZbbXUZ@meals and snacks @asking
eXZaaYeY@meals and snacks @buying
fYaaaZYa@meals and snacks @drinks
hYZaaXXb@meals and snacks @family
hWeaYZXZ@meals and snacks @giving money
hXZaaYZa@meals and snacks @groceries
bXcaaYdZ@meals and snacks @health and units
ZZaaaZda@meals and snacks @hobbies and garden
eYaaaZaZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
gVZaZcbZ@meals and snacks @meals and snacks
fXZaaYba@meals and snacks @places
dXZaaYeY@meals and snacks @receiving money
eaaaaXYa@meals and snacks @religion and donations
dZaaaZZa@meals and snacks @rent and housing
faZbaYXa@meals and snacks @school and books
ZYabaYfZ@meals and snacks @shops and brands
ZWYbaYkY@meals and snacks @times and dates
bYeaaXbX@meals and snacks @wages and income
bcYZZdbY@meals and snacks and
haYaZfUY@meals and snacks at
gZZaaZXa@meals and snacks ca
fZaaaZXa@meals and snacks can
hYZaaZXZ@meals and snacks cong
gXZaaaYa@meals and snacks da
ffYaZaVZ@meals and snacks for
fYaaaZYa@meals and snacks go
eXabaYdZ@meals and snacks in
eZaaaaYa@meals and snacks long
XgaaaZYa@meals and snacks n
eYaaaaYa@meals and snacks nam
hXZbaYXa@meals and snacks o
fdYabZWZ@meals and snacks on
eYZaaaZa@meals and snacks sa
gYabaZXZ@meals and snacks tai
eZaaaaXa@meals and snacks thu
eZaaaZYa@meals and snacks thuong
cgZZZbVZ@meals and snacks voi
fZZaaZXa@meals and snacks with
fZaaaZXa@meals and snacks xoi
mXYXXcaW@medicine and doctors
gUfYZbdU@medicine and doctors #
nbWYXZaW@medicine and doctors $
fYYZZeWZ@medicine and doctors .
hYabbYXZ@medicine and doctors @asking
cZZaaYcZ@medicine and doctors @family
fWXaYbcb@medicine and doctors @giving money
eYYaaaaa@medicine and doctors @groceries
fZYaaZYa@medicine and doctors @health and units
icYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZdZ@medicine and doctors @times and dates
fZYaaYXc@medicine and doctors @wages and income
hXZaaZYZ@medicine and doctors and
fZZaaZZa@medicine and doctors c
eYZaaZZa@medicine and doctors d
iXZbaWbZ@medicine and doctors for
ZZaaaZhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
gYZaaZYa@medicine and doctors n
eaZaaZYa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZZaaZXa@medicine and doctors o
iYXZabWa@medicine and doctors tim
WZUXXbii@people and firms that pay
ZgYaaYdV@people and firms that pay #
eZaWWcea@people and firms that pay $
YZZZaZiX@people and firms that pay .
UcYaaYia@people and firms that pay @asking
YYaaaZbd@people and firms that pay @buying
YYYaaefX@people and firms that pay @family
aaZaaadZ@people and firms that pay @feelings and greetings
YYZaZhaZ@people and firms that pay @gifts and occasions
UVXabWji@people and firms that pay @giving money
XYYbaedZ@people and firms that pay @health and units
VeZaaYfZ@people and firms that pay @meals and snacks
YXZbaZcd@people and firms that pay @people and firms that pay
XXZaaXfe@people and firms that pay @places
XZZbbZjW@people and firms that pay @receiving money
YXZbaabe@people and firms that pay @refunds and paybacks
XZZaaYZg@people and firms that pay @rent and housing
ZWYZZYdh@people and firms that pay @times and dates
ZVZaZXgf@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
ZfZabYbX@people and firms that pay cu
YXabaYbg@people and firms that pay for
XYZaZbZj@people and firms that pay in
YZaaaYfZ@people and firms that pay lay
gYbWVbca@people one pays
bYZaaYgY@people one pays #
gZbXXecU@people one pays $
fWYZYebY@people one pays .
eYYbbXeX@people one pays @asking
gZZbaYZY@people one pays @car fuel and parts
VdZaaXhY@people one pays @giving money
fZYaaYcY@people one pays @wages and income
cYYbaYfZ@people one pays ca
fZZbaZYa@people one pays for
feWWVagY@pets
baYaaYfY@pets #
fdWYXaeW@pets $
ZcZaZYda@pets @alcohol and going out
YeYaaZbZ@pets @asking
cXZaaeXa@pets @meals and snacks
aWYZZdgY@pets @pets
XdZaaZcZ@pets @times and dates
adZYWcac@places
dhVZYUeb@places #
accZUbcZ@places $
bgbaWdXW@places .
YdYaaYfZ@places @alcohol and going out
acYZZcWe@places @asking
eYcaaXbZ@places @buying
kXYbbXWZ@places @clothes and shoes
eXYbaXca@places @family
WaWZYeZh@places @giving money
XcXaZbgY@places @health and units
gYZaadWZ@places @household things
bXgaaeVY@places @insurance taxes and fees
adZaZcYZ@places @loans and debts
hXXbaYaZ@places @meals and snacks
WWYaafgY@places @places
XYZbbZiY@places @receiving money
VdXZXecd@places @rent and housing
XYZbabhY@places @school and books
aXZZeYad@places @times and dates
XfgbZYWX@places @travel
XXXaaYeg@places @wages and income
YZcbbYdZ@places @work done for others
gcYaaYWZ@places and
YdZbaYdZ@places for
ZYZaeZbZ@places in
XdZaaXfY@places on
bZZaZgXZ@places to
aaYXXYff@receiving money
daaYXZbb@receiving money #
XVZaZVkg@receiving money $
ZeZbYZdY@receiving money .
fZabaZXY@receiving money @bills phone and internet
eZabaYcX@receiving money @car fuel and parts
XXZbagbZ@receiving money @family
fYYaaVgY@receiving money @gifts and occasions
YXYaaVjd@receiving money @giving money
bXaaZecX@receiving money @health and units
iZZabaXW@receiving money @insurance taxes and fees
hYaaaZWZ@receiving money @meals and snacks
XZYbaaag@receiving money @people and firms that pay
XZaaaZae@receiving money @rent and housing
iYZaaZaX@receiving money @repairs and services
XaWbaaga@receiving money @school and books
WbYaZbXh@receiving money @times and dates
VYZaaYja@receiving money @wages and income
XZZaaZgZ@receiving money @work done for others
dcZaZeVY@receiving money a
XYZaaaiY@receiving money chia
XYZbbeeX@receiving money cong
XZabaaYg@receiving money du
gaaaaaWY@receiving money hang
XdYZZXed@receiving money in
cbYaaXac@receiving money me
YZZaaddY@receiving money money
cYaaaYeX@receiving money my
deaaaZVZ@receiving money one
YYabbaWi@receiving money phong
YXabbZgZ@receiving money roi
bbZaaZXd@receiving money the
ZZZaaZgY@receiving money through
VccaZXaf@receiving money to
faaWWXgb@refunds and paybacks
ZYabaZfZ@refunds and paybacks #
dXdXXVed@refunds and paybacks $
dYaYYWed@refunds and paybacks .
XYZaaZjZ@refunds and paybacks @buying
ZdZaaXdZ@refunds and paybacks for
WZWXXrcX@religion and donations
YXcZajWZ@religion and donations #
ZTZYYpbX@religion and donations $
ZXYaahZa@religion and donations .
aeZaZcYY@religion and donations @buying
ZYZbbahW@religion and donations @giving money
WXYaamYZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
beabbWYZ@religion and donations @shops and brands
ZWYZZbee@religion and donations @times and dates
ZZaaafYa@religion and donations and
ZYabafYa@religion and donations guy
ZZZaagYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUbYaf@rent and housing
daaXWcZe@rent and housing #
icXVZZcY@rent and housing $
hbUWeZZa@rent and housing .
cXZaaYZe@rent and housing @asking
YdZbaYfX@rent and housing @family
cYZaZXbe@rent and housing @giving money
YYYaaZcf@rent and housing @health and units
cZZaaYdY@rent and housing @hobbies and garden
iXYaaZdW@rent and housing @insurance taxes and fees
hWZZaYab@rent and housing @places
bYbaaZVi@rent and housing @receiving money
ZVXZgXcf@rent and housing @rent and housing
hZaYZaYX@rent and housing @savings and investments
iXbaYXVc@rent and housing @times and dates
gYcaZZWb@rent and housing @tools and materials
bZZaZYYg@rent and housing @wages and income
dYcaZZYb@rent and housing @weather and sport results
XYabaZhY@rent and housing at
fWYaYXed@rent and housing for
VXZaZYZm@rent and housing from
YYZYehXY@rent and housing fund
bfXaZYcY@rent and housing goes
bWXYfXah@rent and housing in
WYeaadbX@rent and housing moi
WXYZeXah@rent and housing money
dXYaZYZf@rent and housing on
YYaaZZag@rent and housing out
gYZaaZWc@rent and housing t
eYZaZgXX@rent and housing to
aeZaZZaZ@rent and housing with
dbVcUXhb@repairs and services
gcWYYXbc@repairs and services #
gcaeVSaa@repairs and services $
daZaYXeY@repairs and services .
ZYaaaZXh@repairs and services @car fuel and parts
VeaabYfW@repairs and services @giving money
YZZabafY@repairs and services @household things
XZaaaZce@repairs and services @rent and housing
bXZaabeZ@repairs and services and
cYaZaYfZ@repairs and services for
YZabaYfa@repairs and services front
YbZZZYhZ@repairs and services to
QTXqmTSh@savings and investments
VZcieWVb@savings and investments #
WVSljTYg@savings and investments $
WWXmgWYZ@savings and investments .
XZYWhYYh@savings and investments @buying
WWXbhbWg@savings and investments @giving money
YaZYZaZh@savings and investments @loans and debts
XYXmbZWa@savings and investments @savings and investments
cZZdcZYZ@savings and investments @times and dates
ZZaXXZZj@savings and investments @wages and income
ZaaZeaZZ@savings and investments dai
ZZZYZaZi@savings and investments distribution
ZYaYiYXc@savings and investments for
ZaaZaaYf@savings and investments from
ZYafZaaZ@savings and investments of
hZaYZaYX@savings and investments phong
XUnWabbY@school and books
dTgYYccW@school and books #
aVmVZcbW@school and books $
VdeWgaUc@school and books .
XfZaaYcZ@school and books @alcohol and going out
ZVeYZbcb@school and books @asking
VZfbaYeZ@school and books @baby things
YZeaaYcY@school and books @buying
XZcaaZeZ@school and books @car fuel and parts
gYcaaYWZ@school and books @clothes and shoes
XYdaaYea@school and books @family
YdcaaZYa@school and books @games music and films
YYbaZiXZ@school and books @gifts and occasions
aWdZebdU@school and books @giving money
bYaaaXea@school and books @health and units
aZfaaYYa@school and books @hobbies and garden
UVkZZcab@school and books @insurance taxes and fees
fXWbbYeZ@school and books @meals and snacks
bXcaaXad@school and books @receiving money
VWkZZdZZ@school and books @school and books
dccbaYWa@school and books @sports
fXiZYWbX@school and books @times and dates
cYcaaeXX@school and books @tools and materials
WYVaaYkd@school and books @wages and income
cZfbaYYY@school and books @weather and sport results
YZaaaYhZ@school and books @work done for others
dWgabYWZ@school and books a
YafZaaXa@school and books chung
WXcYZbag@school and books cu
YceZaXbZ@school and books fair
UegZXebW@school and books for
YZgaaZYa@school and books ky
WZeaaZeY@school and books lop
YZgaaYYa@school and books luyen
YZiaaZXZ@school and books my
ZZdaaaZa@school and books n
XXhaZYdY@school and books on
ZZfaaaYZ@school and books online
YZeaaXcZ@school and books toan
ZeXXXZlV@selling and takings
fbdXZVeX@selling and takings #
cdZXXchT@selling and takings $
ceYYXXfY@selling and takings .
aZaaaaca@selling and takings @asking
XcZaaZca@selling and takings @clothes and shoes
XdZaaeYa@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
ZYZaaZfZ@selling and takings @groceries
WZaaaZcd@selling and takings @meals and snacks
ZaXaaZgY@selling and takings @receiving money
YXYaaZia@selling and takings @selling and takings
ZXZaaZgZ@selling and takings @times and dates
YZaaaafX@selling and takings @wages and income
ZYZaaZfa@selling and takings a
YZYaaZiZ@selling and takings cu
dXZaZYfZ@selling and takings for
YYZaaZhZ@selling and takings my
YYaaaZga@selling and takings one
YeaaaZaZ@selling and takings out
bXZaaYgY@selling and takings the
jVUWaXgc@shops and brands
lXZaaZYY@shops and brands #
laWXXZaa@shops and brands $
eWYXfXgX@shops and brands .
eXZaaZcZ@shops and brands @buying
ZZZaaZcc@shops and brands @giving money
fZaaaaXZ@shops and brands @groceries
fYZaaZWe@shops and brands @health and units
ZaaaaZXe@shops and brands @places
WYZaZafe@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaaYa@shops and brands @shops and brands
dZZaZZdZ@shops and brands @times and dates
bZZabaeX@shops and brands @wages and income
eaaaaaYZ@shops and brands phien
WncUbZdS@sports
ZjbYXcYW@sports #
WleWWacV@sports $
XiXYfaWZ@sports .
beYaaYXa@sports @clothes and shoes
YgeZZYXZ@sports @giving money
YbZaZZea@sports @household things
YcYbaZeZ@sports @places
edYZaaXa@sports @repairs and services
YWeaZZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
XhYaaZYa@sports @sports
XfYaaaaZ@sports @times and dates
YeZaaZcZ@sports @weather and sport results
ZWfaaZcZ@sports @work done for others
gcXaZXaZ@sports for
VkfVVSdf@subscriptions
WlcYYXfT@subscriptions $
ZXYbaYde@subscriptions @giving money
ZYaabagW@subscriptions @refunds and paybacks
YWYaaZgc@subscriptions @wages and income
bbbXZYdb@times and dates
eYZZYTfd@times and dates #
acbYYVec@times and dates $
cZaZdZZa@times and dates .
XgcZZYbY@times and dates @alcohol and going out
hcXaZbZW@times and dates @asking
cZYaaaXe@times and dates @bills phone and internet
feWZZXeX@times and dates @buying
fYYadYcX@times and dates @clothes and shoes
ZfYaaYcY@times and dates @correcting
ZcYaaZdY@times and dates @deleting
eWXaZfaZ@times and dates @family
adZaaWdY@times and dates @feelings and greetings
WdYaaZeZ@times and dates @games music and films
XWeaYfcY@times and dates @gifts and occasions
ZecWcaYY@times and dates @giving money
gWYadYcZ@times and dates @groceries
WgZaZdbX@times and dates @health and units
YXYZaZef@times and dates @insurance taxes and fees
hccaaXVY@times and dates @loans and debts
deZaaYXY@times and dates @meals and snacks
gXdaaZWZ@times and dates @medicine and doctors
XWZbaZgd@times and dates @people and firms that pay
WbeaaYdX@times and dates @places
ZVWacYhe@times and dates @receiving money
XZZbbahX@times and dates @refunds and paybacks
eceZYXVb@times and dates @rent and housing
ZZZZcaYe@times and dates @savings and investments
VbhZYbcX@times and dates @school and books
UfXZZXfd@times and dates @selling and takings
dYZbaZcY@times and dates @shops and brands
WbXbaZiY@times and dates @sports
aZWbdYea@times and dates @times and dates
fcWaYXeY@times and dates @transport
ddYaZZbX@times and dates @travel
ZaVZYgfY@times and dates @wages and income
bdWbaXfX@times and dates @weather and sport results
eZZaZYdZ@times and dates @wishing and planning
cbXaZYgX@times and dates @work done for others
YdaaZZcZ@times and dates and
VdYaYWge@times and dates at
YZaaaafY@times and dates chia
YZhZbaXZ@times and dates chung
YYZaaZgZ@times and dates dc
acYaZcVd@times and dates di
YWZbadfY@times and dates door
bcYaYXeb@times and dates for
XfbaZdWZ@times and dates hand
XdcZdXcX@times and dates in
hXaaaaWa@times and dates minh
aXYbbZhY@times and dates moi
WccdcbVY@times and dates muc
YcYZZZhZ@times and dates my
bYZaaYfZ@times and dates ni
ecZaaZXZ@times and dates o
XdYaaZfY@times and dates of
YfabaZZZ@times and dates off
eWZaZZfY@times and dates on
YZZaaZhZ@times and dates rate
ZXYeXcac@times and dates roi
dYZaaZdY@times and dates so
cZZaaaZa@times and dates supply
eYZaaXdY@times and dates the
ZZaaaaeY@times and dates they
bZZaaZdY@times and dates thu
iZZaZZYZ@times and dates to
fYZbaZYa@times and dates truoc
bdZaZYbY@times and dates with
XXZaaahZ@times and dates x
babZZabZ@tools and materials
bdcYYWbc@tools and materials #
dVfbaaZY@tools and materials $
cceYcWaX@tools and materials .
fYZaacXa@tools and materials @medicine and doctors
dXXaZdeX@tools and materials @times and dates
eXZaaWgY@tools and materials @tools and materials
jfVWZaaV@transport
kaYaaZWZ@transport #
jeaXWYcV@transport $
cWYZYeeY@transport .
fcZaaYWZ@transport @asking
gWZaaeWZ@transport @car fuel and parts
VXaaaZia@transport @meals and snacks
gYabaZXa@transport @places
fXZaaacY@transport @receiving money
gYabaZXZ@transport @rent and housing
iaZaaZVZ@transport @selling and takings
jUYaZZeW@transport @times and dates
hYZaaZYZ@transport @transport
XjZbZYXa@transport for
hXZbbZXZ@transport ra
eYaaaaZZ@transport so
iYYZgWVZ@transport to
ZibVdYZY@travel
YkdZYWcU@travel #
ZhgWUTdb@travel $
gabYcVaY@travel .
XdYZeYXe@travel @buying
WbZaYheV@travel @giving money
WcYZZceZ@travel @health and units
dbYZhYWY@travel @household things
ZbZaaZcZ@travel @insurance taxes and fees
VkXbaYbX@travel @places
XcZbbadZ@travel @receiving money
ZYabaaXf@travel @refunds and paybacks
WceaYYeX@travel @rent and housing
YbYaZZbf@travel @times and dates
YWZaZZcg@travel @wages and income
ddYaZZXa@travel a
jUYbaZYa@travel di
YhZbaZXY@travel for
hXaaaaWa@travel ly
kWYbZaWZ@travel on
acfYdVZX@travel to
XVWZYXjk@wages and income
RWbcYXjg@wages and income #
YWYVWZjj@wages and income $
YTcaVede@wages and income .
XYZaaYfd@wages and income @asking
XZaZaZaf@wages and income @bills phone and internet
WZabaZhY@wages and income @buying
edYaaXbW@wages and income @clothes and shoes
dXZaZXfa@wages and income @correcting
YZabbZZf@wages and income @feelings and greetings
WZZaaYah@wages and income @giving money
fZZaaYbY@wages and income @groceries
XaaaaaeZ@wages and income @household things
hYYZZZWe@wages and income @insurance taxes and fees
XZaaaZcd@wages and income @people and firms that pay
jZZaaYYY@wages and income @people one pays
dXXZYYfe@wages and income @receiving money
hYZaaYXb@wages and income @rent and housing
WZZZbZde@wages and income @repairs and services
ZaaYYZce@wages and income @savings and investments
WZcZZcbb@wages and income @school and books
XYZaaafZ@wages and income @selling and takings
WZaaaZdd@wages and income @shops and brands
VVWXfXjg@wages and income @times and dates
YaZaaaeZ@wages and income @wages and income
XaZZfYfY@wages and income @wishing and planning
VYZafZgX@wages and income @work done for others
YZZaZZdd@wages and income at
YZZaaZfZ@wages and income binh
ZaaaaZeY@wages and income co
YZaaaZeZ@wages and income cong
UeYaZXgd@wages and income for
WXZYZYje@wages and income from
YZYaaYgc@wages and income her
ZZaaaafY@wages and income hit
XYYZYXlc@wages and income in
fYabaZZZ@wages and income it
YYaaZZjY@wages and income jar
nYaZZZTY@wages and income kho
Xaaaaabc@wages and income lai
WXZZaVig@wages and income me
gaaaaaWZ@wages and income nhan
ZXYZZYeg@wages and income on
YZaZZZbf@wages and income out
WZaabaiY@wages and income t
dWYZZbea@wages and income the
XYZaZZbf@wages and income thu
XZZaaafZ@wages and income thuc
YZaZaZYh@wages and income tien
YYYaaddZ@wages and income to
gZabbZXY@wages and income tom
aebXZaZa@weather and sport results
cdcZYVZc@weather and sport results #
bebaZXaY@weather and sport results $
ZfaXZUeb@weather and sport results .
YeXZZfcW@weather and sport results @buying
hYZaaZZY@weather and sport results @clothes and shoes
YXYbadeZ@weather and sport results @family
adaZZbcV@weather and sport results @giving money
deYaaYXa@weather and sport results @groceries
YcXaaZgY@weather and sport results @insurance taxes and fees
ZdZbaYba@weather and sport results @meals and snacks
ahYaaYXa@weather and sport results @medicine and doctors
YYfaaZba@weather and sport results @school and books
UUdZgbad@weather and sport results @times and dates
aeYaaYZa@weather and sport results @transport
WfXZZbfY@weather and sport results @weather and sport results
dZZaaaaY@weather and sport results @work done for others
ZYZbZgYa@weather and sport results for
YgZaaZYa@weather and sport results of
bbXaYdbZ@wishing and planning
ZWXfZWfd@wishing and planning #
feaWWcdT@wishing and planning $
eWXYYead@wishing and planning .
cYZaaZcZ@wishing and planning @asking
WYXaZced@wishing and planning @giving money
aYYaaYiY@wishing and planning @receiving money
eYZbaXcZ@wishing and planning @wishing and planning
babccXZX@wishing and planning be
YdZZfZYZ@wishing and planning vao
ZYcXYVlZ@work done for others
XVWbbYpY@work done for others #
ZaXXXamZ@work done for others $
ecXYYXiV@work done for others .
hXYaaYaZ@work done for others @clothes and shoes
ZYYaaafa@work done for others @games music and films
bZXbaYhW@work done for others @giving money
dYYaaaaa@work done for others @meals and snacks
XYZbbahY@work done for others @people and firms that pay
XZZaaagZ@work done for others @places
bYYZaahX@work done for others @receiving money
WYjaaZbX@work done for others @school and books
ZYYaaaea@work done for others @sports
cWWaZegX@work done for others @times and dates
YgYbaaYZ@work done for others @transport
YZYabahX@work done for others @wages and income
eZZaaaaY@work done for others @weather and sport results
YXdZZZgY@work done for others @work done for others
ZYXbaYha@work done for others a
XdZbaYdZ@work done for others at
ZaZaaZfY@work done for others done
XXeaZXhY@work done for others for
YZaaaZda@work done for others ho
ZXaaaaea@work done for others in
YYZaaahZ@work done for others money
XdZaaZdZ@work done for others on
YaZaaZeZ@work done for others t
XXYbaZja@work done for others the
YYeabaaY@work done for others x
eeUcZVjS^ #
daYefXcR^ $
SnVYXefW^ @alcohol and going out
fbcWWaiT^ @asking
jcUYWhYX^ @baby things
XXZbagbZ^ @benefits and allowances
pUVZZVac^ @bills phone and internet
bdbiTbZU^ @buying
nSXYXZad^ @car fuel and parts
maYXXcaU^ @clothes and shoes
bdcXWYda^ @correcting
hidXWScW^ @cosmetics and hair
ZadacbWZ^ @deleting
fcVWXbea^ @drinks
hbfVeScV^ @electronics
bVdVfcdW^ @family
ceTcWhXZ^ @feelings and greetings
TcdYXaee^ @friends and flatmates
VrbXYTaZ^ @games music and films
VaTYbmfW^ @gifts and occasions
ebcaakTQ^ @giving money
laVXXZbb^ @groceries
ecZcbbaR^ @health and units
SlYVWeeb^ @hobbies and garden
hZUXVbfb^ @household things
hfZZVTZb^ @insurance taxes and fees
iUUXXagc^ @loans and debts
naXZYYYX^ @meals and snacks
sUVaaXZY^ @medicine and doctors
aWRYYbjg^ @people and firms that pay
jYVYYacb^ @people one pays
ifWXXUhW^ @pets
dbUWVdcg^ @places
cXVXXZhg^ @receiving money
cbVYYcfZ^ @refunds and paybacks
UTVZZteX^ @religion and donations
pRTYaYZh^ @rent and housing
daVXYUlc^ @repairs and services
SSUolTTl^ @savings and investments
aXmYXZbW^ @school and books
SbWaaWsW^ @selling and takings
lTWYYWib^ @shops and brands
arcXXTYV^ @sports
XieVWUaf^ @subscriptions
bdcYVYdb^ @times and dates
ZYabcaaa^ @tools and materials
oZUZYVbZ^ @transport
bkVWfVXb^ @travel
YVUZXWkl^ @wages and income
bheVdVdS^ @weather and sport results
gYXZYgZX^ @wishing and planning
XbcYYUmY^ @work done for others
ZcVeVefW^ a
gYZaaZZZ^ add
ZZaaaZgX^ agency
XdZaZZVh^ airbnb
YXabaZgZ^ airport
hYZaaZXZ^ aldi
nTXaaWcZ^ an
gXXbaWeY^ anh
ZYaaafYa^ anniversary
eZaaaZZa^ antibiotics
lWXZbZWa^ ao
hZZaaYXZ^ auto
dXXZdadX^ ba
dYZaadYa^ baby
ZYZbaZfa^ babysat
hZZaaYXZ^ bach
bYZaaZZe^ back
UTUaaVte^ ban
rUZbbWUZ^ banh
YZZabaae^ bank
jXWaaYcZ^ bao
aXWaZgeY^ be
eZZaaaYZ^ beans
YiYaaZYa^ bia
YgYbbaXa^ bida
YZYbafYa^ bieu
gXZaaYdY^ big
iYYaaYXa^ bim
YiYbaYXa^ bingo
YcZaafWa^ birthday
iZYabYYZ^ blood
bXYZZdeZ^ blue
ZaUWkZgV^ bo
YeYaZZgX^ board
ZgYZZYWf^ boat
XZZZaajX^ bonus
badXYdUe^ book
deYaZZXZ^ booked
YXZbaZhZ^ booking
fXYZZeXZ^ boots
XeYjaYWZ^ bought
YhZaaZXa^ bowling
dXYaZZeZ^ bread
fZZaaaZZ^ broadband
jXYaaYYY^ bua
qUZbaYUZ^ bun
mVXaZYaY^ bus
ifVZYdWW^ ca
gVZaaYgX^ cafe
WddZYXZf^ cai
gYaaaZYZ^ calpol
XeXZZcfY^ can
kXYaaYXZ^ canh
gXYaaYfY^ cao
XfeaZYYY^ cap
bYYaZZiY^ car
fXZZfZXZ^ caravan
ZYaaaZfY^ cash
eUYabYiX^ cat
dYZaaYdZ^ cha
YYXaaZjZ^ cham
gdYaZYXY^ change
kXZaaYXa^ chao
eWXaaYgY^ chay
YZaabZgZ^ check
YdWaZYgZ^ chess
gXWYZXiZ^ chi
fXaZaZWe^ chia
aZYaaYfZ^ chich
YbbWVgWj^ cho
YhYbZYbY^ choir
XZYZaahZ^ chot
YWZaebbZ^ christmas
eYZaaYeW^ chu
bYXaZXjY^ chup
ZYZaahYZ^ church
YcafbYbV^ chuyen
XhZabZXa^ cinema
dYYahXXa^ ck
XYZbaagZ^ cleaned
XYaaZefX^ client
YfZaaZZa^ climbing
YcZaaZca^ club
ZZVWYZcm^ co
ffYaYYXZ^ coach
ZXZaaZga^ coached
gcZaaYXZ^ coffee
YZabagXa^ collection
sVYaaVVY^ com
WYYaaajY^ commission
cUgadVdY^ con
YfZaaaXa^ concert
VeYaadfW^ cong
eZaaaZYa^ cough
jXYaaZYZ^ council
XYZbaYga^ covered
gaZaaZXZ^ credit
YZZabZhY^ cty
YYZaajXZ^ cung
bWZabYhY^ cuoc
XdYaZgZY^ cuoi
ZYaaaZfZ^ customer
WiYZaYdY^ da
XYYbZiZa^ dam
VbdZZXiX^ dan
WeYaZYgZ^ danh
YgZaaZYa^ darts
YXiaZYcY^ dat
kVXaaZaZ^ dau
WcSZYehb^ day
ZaZhYaZZ^ dca
fZaaaaYZ^ dentist
bYZbYYjW^ deposit
cfZXXdeT^ di
hYZaaXZa^ diapers
XYXbbYjZ^ dich
XWZbaXmZ^ did
hXYaaZbY^ dien
iXZaZYbY^ diesel
gbZaZWaZ^ dinner
ZaaYZbYh^ dividend
YZaXYaXk^ dividends
lVXZaXdY^ do
bXZaaYhZ^ dog
ddbXZdYV^ doi
fWYaZYfY^ don
YWZaaYjZ^ donate
ZYaaZfYb^ donated
hTmaYdXR^ dong
gXZaaZZa^ dont
YZhaaaXZ^ driving
cYgaaZYY^ dry
WiZaaZbY^ du
nYbaZWVY^ dua
aZZaaYfZ^ dude
gYXaaYcZ^ dung
YZZaaWjY^ duoc
YXjabaYY^ duolingo
cXZaaYeZ^ eggs
fZZaaaYY^ electric
hZZaaZZY^ electricity
eXXbaYgX^ em
cYgaaYXZ^ english
YiYbaYXa^ entry
YZZeXZZf^ etf
XYZbaahY^ etsy
YeaaaYbZ^ evening
YYfaZYdZ^ exam
YXYbaYef^ extra
iYYaaYYZ^ eye
bYaaaZYf^ farm
YaZaaZXg^ fd
hXYYaeXY^ filled
VefYXWdc^ first
WXZaaZef^ fixed
cZZZZZXf^ flat
ZYabafXa^ flowers
WXeZZfbY^ food
deZaaYXZ^ football
hYZaaYYZ^ formula
YZYaaZgZ^ four
ZZZaaaea^ freelance
YYZaaagZ^ friday
jZZaZZXZ^ fuel
YYZaZZia^ full
eXYZZWha^ funeral
hWZbaZZZ^ ga
iYZaaYXa^ gao
XZZaaYag^ garage
gYZaaZbY^ gas
bVXaXnZY^ gave
hYZaaYaZ^ ghe
dYWaaZhX^ gia
aXZaaZgZ^ giat
meVZaXVY^ giay
YYYaaafa^ gift
XiYaaZaZ^ gig
dYYaaZeX^ giu
fYaaaZZa^ gloves
chZYYeWW^ goi
egXZaYWZ^ golf
eWWhYhWX^ gop
eZWYXceb^ got
fVYZbYfZ^ grab
XYZbagYa^ grandsons
eXZaZfWY^ groceries
dUXcjmQR^ gui
hXZaaYaZ^ had
acWZYWfe^ hai
adYaZYfY^ half
XXZbaYlY^ han
bdXZZWiX^ hat
gZYaaaZZ^ health
gYZaaZZZ^ hearing
eZaaaaYZ^ heating
aYaZZahY^ hedge
YYYaZcfZ^ helped
XhaaaZXZ^ hen
XeYaaeZY^ ho
fVWZZcgX^ hoa
XYZZaZjZ^ hoan
UXraZXZX^ hoc
YYYagYgW^ holiday
ddXaabZY^ hom
cYYaacdX^ home
dYXaaccZ^ hop
aZZaaXgZ^ hospital
edZaYZYZ^ hostel
hZXaZZeX^ hotel
fYZaYZeX^ house
kXYaaZXZ^ hu
YYZaaYjZ^ hung
YZXbaahY^ hv
bcYaZgXY^ i
XiYaaZYa^ ice
YZhaaZYZ^ ielts
XWoaaXYY^ in
iZZaaZYW^ income
eZZaaZZa^ insulin
WZaaaaXi^ interest
iZaaZZYX^ internet
XZaaaahX^ invoice
YZaeYaYe^ isa
YhZaaZYZ^ karaoke
hXZaaZXa^ kem
XYXaafeZ^ keo
VfZaaXlS^ khach
kYYaaYWZ^ kham
VWoZZeVX^ khoa
ZYZdcdUc^ khoan
ccZXfaZX^ kids
jYZaaZYZ^ knee
VXcXXYXs^ lai
bUdZZVkY^ lam
YlYZZZXZ^ lan
bWYbbYiX^ lanh
WZZaaYia^ lap
nYWaYZWa^ laptop
YiYaaZYZ^ laser
XYYaaZde^ late
bfZZZYdW^ lau
gXaaaZaY^ laundromat
jYZabZWZ^ lay
YXgaacZZ^ le
haYaaYYZ^ lent
ZZfaaaYa^ level
YXZbajWa^ li
YZYaaahZ^ library
hYaaaZXY^ lidl
YYgZZYeY^ lifeguard
hZZZaZYZ^ light
dWXYYegY^ load
YZaabYXh^ lodger
YZYaaZhZ^ logo
XYfaaYeZ^ lop
YkYbZXXa^ lost
YgYaaaYZ^ lottery
jWZZZYcY^ lunch
eWXZaYmT^ luong
YYaaaagY^ lyft
jYYZaZXa^ macbook
hZZaaZXY^ mang
XZZaaZgZ^ market
ZYYaaXfe^ mat
XeYaaZeZ^ match
YZfaaXbZ^ maths
eViZYWdY^ may
VXYaaVqY^ me
gYZaaZYZ^ meal
iYZbaXYa^ men
jXZaaZYZ^ metro
oWXZZdVX^ mi
cYZaaYfY^ milk
XZZabZiY^ miss
gYYbbZXa^ mo
fZYaYVjX^ mom
cYYbZfYZ^ moms
dXYeZeXY^ monthly
jYZaZZYY^ mortgage
bdbXeWbX^ move
ZYZaaaea^ mowed
YYabaZfZ^ mr
XYZaZXkY^ mrs
cZejTeUT^ mua
XWefYWfX^ muc
XXYbZoUa^ mung
YhYbaZYZ^ museum
fcbVUfZZ^ my
ZZZaaada^ nails
hYZbbYXZ^ nam
iaZaaYWZ^ nanny
fkUeXVXX^ nap
hYaaaYYa^ nappies
XYYZaffX^ nau
YYZaZYjY^ nay
mXXZaYZY^ nem
gbZaaaWY^ net
YkYaaaXX^ netflix
ldYZYWXX^ new
cZWZZaeb^ nha
lXXZYUbd^ nhan
YYXaaZlX^ nhat
YjZaaYXZ^ nhau
bYXZagcY^ nho
YYZaaZiX^ nhuan
gZZaaaYY^ nieng
XcXaaagX^ night
XYZbaZhY^ no
gYZaaYYa^ non
hXcgXcUV^ nop
fUYaaYgZ^ nuoc
jXZbaYXZ^ o
YZZaahXZ^ offering
eXZaaXeY^ office
gZZaaaXZ^ oil
YXZaZYlY^ old
WYjaZYdX^ on
eYabaYbZ^ one
XVgZXeeY^ ong
YYYaaZhZ^ online
YgZaaZYZ^ opera
YYZaaZhZ^ overtime
lfZaaXUU^ paid
XZZaaZkX^ pay
YZaaaagX^ paycheck
ZaaiYaYY^ pension
YYYaaZjZ^ per
lYZaZYWY^ petrol
fZZaaZYZ^ pharmacy
YYYaaaga^ phat
dViZZYdW^ phi
pVYbbYUZ^ pho
kXYaaYXa^ phone
bUVYYgZj^ phong
ZZcaaZcZ^ photo
VXWaaflX^ phu
YZYaaiXa^ phung
gZZaaZYa^ physio
bXZZaZfZ^ picked
abYaaYdZ^ pizza
YfZaaZZa^ pokemon
ZgZaaZYZ^ poker
ZXZbaYhb^ pony
YZgaaZYZ^ praxis
fXZfZZYZ^ premium
fZaaaZYa^ prescription
ZYYaaZhZ^ private
YbYaZYhZ^ pub
WYcdgeYT^ put
hVXZZlVY^ qua
VfZaaWhY^ quan
YYZaaZec^ quarterly
fYeaYZXY^ r
gXZaaaYa^ ramen
jYZaaZVZ^ rau
dYeaaZXZ^ reading
hYYZZZXc^ received
YYaabYga^ refund
mWXZYXUh^ rent
XZZaaZbf^ rental
YYZbZZYi^ rented
gYaaaZYZ^ rice
cZYZgXcY^ roof
iXZZZZZb^ room
YfZaaZYa^ round
ZYYhfYYY^ rrsp
XXobbXVZ^ sach
VYZaaanV^ salary
YaZaaagW^ salery
YZZZaZiX^ sallary
XYZZZZlY^ salry
XhZbaZYa^ san
dUWYZedd^ sang
ZYZaaYgZ^ saturday
ZaaZYZZf^ savings
hUYZYcfW^ school
XhYaaaYa^ season
XfXaZYgY^ second
YZYaZhZa^ send
ZXeaYjWX^ sent
YYZbbYhZ^ sep
YYZaaagZ^ ship
WYYYZYie^ shop
ZWZZaZjZ^ show
gYZaaZXa^ sieu
kYYaaYXZ^ sim
YXYbadca^ sinh
YYYnYYYY^ sip
gYaaaYYa^ size
WiYaaZaZ^ ski
YhZaaZYZ^ skin
XYabahYZ^ slipped
YdeYXYXf^ so
XhYaZYcZ^ soft
WdXaZXlY^ sold
ZXZbbYce^ someone
XXgaYYeZ^ son
ccfZZXXZ^ spent
YXZbaiXa^ sponsored
XeXZaZXi^ spotify
fdZaZYYZ^ staff
YZaaaafa^ stall
YbZaaadZ^ steam
XZZaaaiW^ stipend
YZagYZYc^ stocks
lbVZYXeW^ sua
YYZaaYhZ^ sunday
YgYaaZaa^ swim
YddaaZXZ^ swimming
gYXZaYeY^ ta
VbXaZkaY^ tang
YXYaaZia^ taught
XXYaaZiZ^ tax
hXabaZYa^ taxi
ZZaaafYa^ temple
YZabaYVi^ tenant
gZYaaaYZ^ tesco
gXYaaYVg^ thang
dZZaZZba^ that
eYXaaXfY^ thay
cXfYXbXd^ the
YfZaaZYa^ theatre
jZYZaYXa^ them
dZaaaZYa^ therapist
gZZaaZYa^ therapy
YZZZaZiY^ they
WXoZaZXY^ thi
gYYaaeUZ^ thit
RfVZYWii^ thu
kXZbbYVa^ thuc
gmWYYXUa^ thue
oXXbaXUa^ thuoc
UZZZaYrV^ thuong
gYXaYYgY^ tiem
gZdWZWZc^ tien
YYaaaZhX^ tiktok
YZZaaaea^ till
WXaaaZmX^ tip
WYZZZeiW^ tips
cgXZXaaY^ to
XYYbaZjY^ today
YfZaaZaY^ toi
gXaaaaYZ^ tolls
dYYaaYfY^ tom
XgYZXccY^ took
hYaYbaYa^ top
XhZbZZaX^ tour
scXaaZRT^ tra
kWZbaYXa^ train
hXZaaZXZ^ tram
jXYaaYdW^ tro
cWZaaXha^ trong
hYZabZXZ^ trua
fXYaaZcZ^ truc
bXYbaXha^ trung
YZiaaYYZ^ tuition
ZYaaaYhZ^ tuned
YfZaaadV^ twitch
ahXZYWfX^ two
fWabaYdX^ uber
eZaaaaXa^ uc
ZZeaaaZa^ udemy
WXYaZhfZ^ ung
YZaaaZXf^ upstairs
ZYgaaZYZ^ used
bXYaZXjY^ va
iZZaaZXY^ van
WYZbaWnX^ vay
hoTaZUXW^ ve
YZZZaagY^ viet
hYZaaZYZ^ vitamin
ZVgZXhZY^ vo
XZeZaYgX^ vua
XYZaaZkW^ wages
YYZaaZgZ^ walked
YYZaZYjZ^ washed
hYaaaYXa^ washing
iWaaaaXY^ water
XXYaXfhZ^ wedding
YZZaaagY^ week
dXZaaZfY^ weekly
YhZbaZXZ^ went
YfYaZcZa^ wifes
hXaabaXY^ wifi
gYYaZYXe^ winter
ZYaaaZhZ^ won
fYYabZaY^ work
XhZZaYbY^ wow
XdYZZZgZ^ xam
oXYaaYVY^ xang
oWXaaZVY^ xe
WiYaZWeZ^ xem
gZZaaZXa^ xet
ZYaaaaeZ^ xmas
mXYZZYXZ^ xoa
iXZaaZXa^ xoi
ZXZabahX^ youtube
XhZbaaZZ^ zoo
ZbZZbbhSa
YVkaYWfYa #
XWYaXigYa $
YaZaaZeaa @alcohol and going out
XXfaadbZa @asking
aWYZfXfYa @car fuel and parts
eXYaZXgZa @clothes and shoes
cXaaaZcaa @drinks
XYfaaXeZa @electronics
ZXZbaYfaa @family
YdZaZYdaa @feelings and greetings
WaYaZbiZa @friends and flatmates
ccXaZXeZa @games music and films
cXZaZdbZa @gifts and occasions
ecYZaXbZa @groceries
dcYaZXbYa @health and units
XXYaafeaa @hobbies and garden
XaaaYYgaa @household things
WXaaaddaa @meals and snacks
YZYbaYhZa @people and firms that pay
VjZaZZaZa @rent and housing
XecaZXcYa @school and books
abeWecaTa @times and dates
kUXaZXeZa @transport
cdZaZZZZa @weather and sport results
dYZaaZbZa @work done for others
iVZaaaYaa cab
YZZbZYgaa day
YcZYYYiZa head
ZXZaaZeaa kid
YYZaZceZa lady
cefYXeVWa month
XYZaeXgZa new
YeZaZZbZa night
Ycaaaabaa pint
XZabagYaa present
VhZaaaZaa room
YiZaaZWaa side
jXXabYYaa taxi
eZaaaWbaa wedding
eXZagXZZa week
YXYbaZiZabou*
YXYbaZiZabout
aXXZfXcdacco*
aXXZfXcdaccount
dZZaZZabaccount $
XYgZZZabacti*
YZZaZaecactive
YdZZZYfZad
iYZaaYYZadd
hYZaaYZZadd $
YiZbaYXaadul*
ZgabaYXaadults
YgabaYYaadults #
cdWZYWhYafte*
ddXZZWgYafter
YZZaaafaafter tax
bYZaZYeaafter the
XYZaaZhaafternoon
ceWXXdUgagai*
ceWYXeUfagain
fXYZZXYhagain $
XhZaZdXYagain .
XXYbaeiWagen*
YYZbbZiXagency
YXZaZfeYagent
dWjZZYXYaid
gYZaaZZZaid @household things
gYZaaZZZaid batteries
dcZZZYbYair
XgYaZYUiairb*
XgYaZYUiairbnb
ZYaaaaXfairbnb payout
eVYbZYhZairp*
eVYbZYgZairport
fYabaZXaairport .
YXabaZgZairport run
YgYaZYdYalbu*
YgYaZYdYalbum
iXaaaZXZaldi
gYZaaZYZaldi run
faVXdUedall
dXZaYYfZall @times and dates
XZabaZgZall day
WeXYZffWallo*
YZZZadfYallowance
YZZZaefXallowance $
dcZaaYaYalre*
cdZaaYaYalready
XZaaaYiaalte*
YZZaaceZalto*
YYZaaceZaltogether
XZZaadeZaltogether .
iWXaaYfXam
cYZaaZcZam $
jbWYXdaWan
bWeaaYbZan #
eXXbZXgZan $
WfXaZfcXan @times and dates
gaZbaXXaan ban
iYZaaZXaan bun
hYYaaZXban ca
jXZabYVaan cho
hZaaaXWaan com
YgYaaYbZan hour
gVZaaVfaan sang
jYZbbYWaan toi
hVZaaYcZan trua
YefZZXYaan uong
gXaaaYYaan voi
ffaYTbZaand
bbYaaZdZand #
ceWdYaZZand $
adYZadVcand @asking
ddZaaXYaand @baby things
gYaaaZYZand @bills phone and internet
fbZaaYXaand @clothes and shoes
XeYaaeYaand @cosmetics and hair
fYZbaYYaand @deleting
fXabaaXZand @drinks
YdZaaYbcand @giving money
hZYaZYbYand @groceries
bdZaaYZZand @hobbies and garden
iXYaacWYand @household things
adXZZdaYand @meals and snacks
jXZabYYZand @medicine and doctors
jXZbaZWZand @refunds and paybacks
WbeZYWceand @tools and materials
ZZZaaZbcand @wages and income
gcVYYafWand a
jXZbaZWZand back
cZaaaaZaand electric
adYZabWdand i
edZaaYXZand my
ZZZaaZcband paid
ZZaaaZdaand she
ZdZaZXdaand some
ZfYaZaaZand the
YbbXeXhUanh
dfZaZXWaanh em
UZZbaYkZanh nam
lZYbaYUZanh vua
fZZaaZXaanna
gZZaaZXaanna $
YXYaajXaanni*
YXYaajXaanniversary
ZXaaafYaanniversary dinner
edXZZYcYannu*
edXZZYcYannual
WWXededYanot*
WVXedddYanother
YYYeeXdYanother $
jXZaaZXZanti*
gYZaaZZZantibiotics
eZaaaZZaantibiotics $
beUXYciWao
XYZZaZjZao $
YZabaYgZao dai
lWXZbZWaao sale
cYbZZgWZap
YbZaZZhXapp
XgWeYYdXappl*
VhXfZaXaapple
ZZXabYhYappr*
YZYaaZhYapprentice
fYZaaYbZapro*
fXZaaYbZapron
fVYZZfUfare
YaaaaafXarri*
YaaaaafXarrived
YdXbaZeZart
ZbVYXddeas
afRVabiaat
aQVXgdjaat #
aYaZZZgZat @correcting
YdYaZZdaat @school and books
gXZaaYcZat @shops and brands
YXZaZZiZat a
aYaZZagZat no
XiUYVdgaat the
YhYaaaYZaudi*
hZZaaYXZauto
YcZZhXYZaway
WdhXXbYab
aYhaZXcYb #
WedaadWYb $
fbUYagaVba
hYZaZcVaba $
ZfaaaZXaba chi
WeaaaXeZba chin
haabaZWXba chu
aYZaadbaba con
YZZaZjXaba ngoai
ZZZbafYaba noi
caYaYgXZbaby
YZZbafZababy shower
VZXZYfjXbaby*
YYZbaZgababysat
XYZaaZhZbabysitting
XXYZZfiXbac
cZZaaabZbac #
YZZZafbZbac tu
iYZaaYXZbach
iYZaaYXZbach hoa
hcWYYWeZback
hcXZZXcWback $
aXZaaZiXback .
YYZaaahYback*
acZaaYbZbag
ceZaaZXZbag $
gcXYYWfXbags
ieYaaXWZbags $
VaiYYWiWbai
WWhZaYfZbai $
ZZdaaZcYbai @school and books
YZdaaZaabai tap
bXZabYgYbake*
dXYaZYiYbala*
XYZaaYkYbalance
XfeaZYaYball*
ZhYaaZYZballs
WXaXXelZban
XWXaadkXban #
dTZYYfaeban $
YZZaaZiYban @giving money
WYYbaYkZban @groceries
XXfaaYeYban @times and dates
VYaaaYefban banh
eYZaaYcZban ca
iXZbaZWZban chai
YYZaaZhZban duoc
YYZaaZgZban hang
XYZaaZhZban het
ZZZaaZgZban lua
nYYbbWXXban muon
XZZaaagZban rau
VYabbZjYban tra
gZaaZeVYban tru
WUgaahZYban ve
XYXaaZkYban xe
iYZaaaXZbana*
YXZbaZiZband
fYZaaZYaband*
fZmXXUQfbang
fYeZZZYXbang .
iVYbaaYabang the
jYTYYabcbanh
fZaaaZXabanh $
eYaaaZYabanh beo
hYZaaZWabanh can
iXZbaYXabanh canh
fYZaaaYabanh da
eWYaaXafbanh mi
fXZaaYcabanh tet
cYZbaYdabanh trang
dYZZaeaYbanh trung
fYabaZYabanh xeo
UUeYYgcebank
YYaaaebZbank .
ZZaaaaeYbank shift
YYZbaZhZbank*
eeZXZYfUbao
XdYZbYfYbao $
XZdaaYeYbao cao
jVcZbXZXbao hiem
XgYaaYdYbao tang
WYZbbZiZbao ve
edXZZWdYbap
daYZZXfZbap $
XcYaZYiYbar
aeYZZYdZbarr*
YfYaaZbYbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
XfYZZgXZbask*
lWZZaXaYbat
gYZaaZYabat $
aXZaahXabath
dYZaZZeXbath*
dYZaZZeXbathroom
cjXYYWcYbatt*
fYZaaZZZbatteries
gYZaaZZZbatteries $
cXZaYYgabattery
WjZZaZYabattle
WjZYaZYabattle @selling and takings
WiZYaaYabattle pass
kWYaaXYabau
dabXXababay
cdXZaXeXbay $
jUYbaZYabay di
fZabaZXZbc
XeYaZfZZbday
bYbadbdTbe
gdWaZXaZbe #
gbUZfbYXbe $
XXfbYdaZbe na
XYYbafdabe su
iYZaaZYZbean*
hYZaaZYZbeans
hcYaaYYZbeca*
gcYaaYXZbecause
dYZaZZfXbedr*
eYZaZZdYbedroom
hYZaaaWZbeef
YiZaaZXabeer
YgaaaZYabeer $
XjZaaZWabeer*
YjZaaYWabeers
cYaaaabZbefo*
cZaaaaaZbefore
YcYZXfcYbehi*
YcYYYfcZbehind
ZZaaaYeabell*
XeXfXgXYbelo*
caWZYdWhben
aXaaaeZZben @places
eWWaZegWbenh
eYYbaXeabenh vien
fYaaaZYabeo
XXdaaYhYbep
YYaaaYhZbest
YfZbaYYabet
XkXbaYYZbett*
XkXaaYZZbetta
dcZaaZXabetw*
dcZaaZXabetween
iYZZaZZZbhxh
ecdYWdTcbi
cYYbaeYabi $
ZhiYZWXXbia
dcdZZYWZbia $
gXYaaYcZbich
jYYabZXabich $
YkYaZZYZbida
ecXaZYeWbien
eWaaaZbZbien #
afXaZYcZbien $
fYXabYbZbiet
WXYbalVabieu
feYYYXdXbig
iYZaaZXYbig @buying
iYZaaZXYbig @shops and brands
hYZaaZXYbig shop
bWYaZdfYbike
aYZaaZfZbike $
lYYaaXaXbill
kYZaaZXZbill $
eYZaaZcYbill*
eZaaaaYYbills
eZaaaaYYbills $
kXYaaYXabim
dZZaaZZabim merries
bXZaYecZbin
XhYaacWZbing*
XhYaZdXZbingo
ZfZaaZYabingo $
kWXZZWgXbinh
dYaaaababinh #
fYZaZYcZbinh $
YYZaaeeYbirc*
YYZaaeeYbirch
WdXZYjaYbirt*
WdXZYiZZbirthday
ZeZaYdXabirthday $
YXZaahYabirthday card
ccXfYYbXbit
ZZZjYZZZbitc*
ZYZjYZYZbitcoin
dZaaaaaYbiên
YYZbagXabiếu
ZdZaaZbZbiển
fcXYYdaYblac*
gXYaZcXZblack
YXXbaZiZbloc*
YYXbaZiZblock
YZZbaaeZblock #
kYYaaYXZbloo*
hZYabYYZblood
fZZaaZZablood @health and units
fZZaaZZablood pressure
acXZZbdYblue
ddcViaaQbo
hYZbaZXbbo #
ffhYWaXSbo $
fZZaZZYbbo @groceries
ZYabaYeabo ao
WYZaXWoabo gui
YZZaWefabo me
XYabahXabo thung
XZZbaYjWboa
ZZaabYgXboa $
XhYZZYfXboar*
XiYZZYdXboard
YgZabaWZboard game
XjXYXXbeboat
XdZaZYfZboat $
bZdZeYYYbob
bZeZeYXYbob .
bZYaaZhWboc
UffZZVhWboi
YcWbaZfZboi #
ZZgbaYbXboi cho
XXYbaXjaboi duong
cYYZeYdXboil*
dYZZeZbYboiler
gYZaZYbZbom
YhZYYfZWbong
YefaaYWZbong #
ZdaZZfVZbong $
WYZZZZpWbonu*
XYYZZZpWbonus
YZZZZZkXbonus $
YbiWWaXebook
XXfaZWcebook $
gYXaaZZabook a
YddbaYXZbook for
ZfiXWVbabook*
eeYaZZXZbooked
ddYaZZXabooked a
XeWZZYfdbooking
ZbYbbZcZbooking fee
XbjaZXXZbooks
YZfaaZYabooks $
YbfaaYZabooks .
jYcXXcYXboot*
XYeaaZcabootcamp
kaXZZeVYboots
iYZaaYXaboots $
XYZaZffXboss
YYZaaeeYboss $
hXYZZWeabot
caXXXeYgboth
acXZZXhYbott*
cdYZZYdZbottle
VcWiYbdWboug*
VcWiXceWbought
ZXZiaZaabought #
YXZfbXeZbought $
XgYaaYdZbowl*
XeYaaYeZbowling
acXYXgdWbox
YXZZZfeZbox $
fWYZYfbYboxe*
eWYZYfcYboxes
gYZaaYbZboxes $
WXdaacYeboy
cZhaaXXYboys
cbeaaXXZboys $
dZZZaZYcbp
hZYaaYYZbrac*
gZZaaYYZbraces
YYZabZfabrai*
YYZabZfabraids
ZYZaaZiXbran*
iWYaZYdYbrea*
hWYaaYcZbread
iXYaaZZZbread $
fYaaaaYZbreast
XdYaZWiYbrid*
ZYabaXgZbride
aYabaYeZbride $
ZZaaaYeabrides
fZZaaZYZbroa*
gZZaaZYZbroadband
fZZaaaYZbroadband $
XYcaZiXabrot*
XZbaZgXabrother
XYYZZYfgbrou*
XYYZZYfgbrought
XfYaaYeYbrun*
YYZjXZdXbtc
ZZZiYaYYbtc $
eYdaaXYabu
fWYaaXgXbua
cXYaaZeYbua nay
WgYZXfbYbuck*
YWaaXgdabucket
gYZaaZYabui
XYZaacbdbuil*
YZZaacXebuilding
nTYaaWbZbun
bXZaaZgZbun $
jXYbaZWbbun bo
hXaaaaXabun ca
iYZaaZWabun cha
hXaaaZXabun dau
fYaaaZYZbun hen
gYaaaZYabun mam
fYaaaZYabun nuoc
gZZaaYYZbun rieu
eZaaaZZabun thang
ZTiYYUgdbuoi
hYXaaaZYbuoi #
UXiaaYhWbuoi $
gWZaaXdZburg*
eXZaaXdaburger
pTVaYdZYbus
jXYaaZXabus $
eZaaaZYabus fare
gXaaaaXabus pass
iXZbZZXabus to
WXYZZgfZbusk*
XffYYacVbut
afaaaaWabut @receiving money
aeaaaaWabut got
iYZbbYXZbutc*
hZZbaYXZbutcher
eWZaaYdZbutt*
fYaaaZYabutter
fYaaaZYabutter $
fgYZZYWYbuy
lWZaaZXYbuyt
eYaaaaZZbuyt so
hXZaaaYZbuýt
bVfYZWfcbuổi
cbYYYZhXby
XZaaaZhZby @times and dates
XZZaaZhZby noon
cdYZZcZYby the
dbWZbcbXbà
XXeaaYgYbài
eYZaacYZbàn
YZaaabdabác
fZZaaZYabách
YVYaZchcbán
hUXZZZcdbánh
YZYbbZgZbáo
hYaaaYXabát
dZaaaZZabèo
ZZbYcbeXbé
aZZaYccabê
XYaaadZebên
bYeaaYYabìa
gXZaZYdYbình
iXZaaZYZbò
gYYaZbXabó
YfZaaZYabóng
bXaaadcZbông
lWZaaYXabún
XYdaaZeYbút
eYcaZYXabơ
YbdaaZZabơi
eZaaZYbZbơm
ceVZZdcVbạn
aYaaaXfabả
ZWgZZdWdbản
bYfaaaYZbảng
fbWZZYdYbảo
aZZaabcZbảy
gYZaaYYabầu
ccZaaXbZbắp
aWjZZYWebằng
gZZbaZYZbến
XZeaaZcZbếp
cYYaaddYbệnh
gZZaaYXabỉm
bdZZaZXcbị
fYZaaZYabịch
XbXYidYZbỏ
aZZaWWjabố
XaaaaafYbốc
cdYaaZYabồ
YYZaaZhZbồi
WceZYWgYbộ
gZZaaYYabột
cYZaaZeYbữa
ceXZaeWYc
ZYZabfYZc $
gcXXYXgXca
eWYaaYeZca #
fVYaaXgZca $
YZZabZgYca .
aYYaaXhZca @giving money
XhYabYbZca @places
eXYabXdaca @times and dates
XYZbaYhZca cho
cYZaaXcaca chua
dWZaaZdaca dem
XYZaaYiaca doi
gZXXYXcdca phe
mWZbaYVZca thu
XZaaaaeaca toi
aXYaaZfaca tuan
jVZaaZYbcab
iVZaaaYacab $
XiXaZYeYcabi*
XiXaZYeXcabin
idXYYXcWcafe
iaZaaZWZcafe $
iWaZaaXacafe .
XYabbagYcafe on
bdZWWZhZcai
iVWZZXdecai $
WZYbbZiZcai @clothes and shoes
adYZZYdZcai @household things
XYZaaZiXcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
YbYaYfbYcake
bXYaaYiXcall
fYYaaYdYcall*
gYaaaZYZcalp*
gYaaaZYZcalpol
eZZaaZZacalpol $
beVXYfdXcam
dXZaaXdacam #
aXYXagdacam $
ZbbXXVegcame
bZZaaZgWcame $
YXYZZYfecame in
ZZZaaZfYcame through
VccZZXagcame to
XWgZYgbZcamp
fgYaZYXYcamp*
iYUWYcdbcan
hWYZaXZecan #
lVXaaWdYcan $
ccZaZdWZcan you
iXYZZYcZcana*
iXZaaZYZcanal
XeYaadaYcanc*
bWXaZeeZcand*
dXZaZadacandles
kWZYYbbWcanh
fXYaaYcacanh @groceries
dXYbaYeZcanh cho
gYXaabYacanx*
gYYaabXacanxi
hTbZYbfWcao
hXYaaeWYcao $
fYZaaaYacao dan
hXaaaYXacao lau
XejYYUeVcap
cZbaaZaZcap $
YZZaaZfZcap binh
YhYbaZYacap treo
YcWYhVjWcar
bXZaZZfZcar $
fZZaaaYZcar insurance
gXZZfZXZcara*
fXZZfYYZcaravan
jafWUeXWcard
fdfYXaUYcard $
bcYZWebZcard .
gZZaaZXZcard bill
fYaZaZYacard top
ggYaYXWZcard*
YhZaaYYacards
fYZaaZaZcare
dYYaZYfZcare*
YZZaaZgZcarer
YcZZaccYcaro*
YdZZadbZcarol
dXZaadaZcarr*
YYZaaZhZcars
ZZZaaZfZcars $
beYZZXdYcart*
YYZaZddZcase
WWXZYWmecash
YYZZZYkYcash .
YZZaZYddcash for
ZZZaaafZcash in
XdjZZYXZcasi*
fdWZZVhVcat
baYaaYfYcat #
gYZabZWacat kinh
XdYZZXhZcate*
YZZaaZhZcatering
eeZXXgXWcau
ZdcZYdWYcau $
YgZbaZYacau long
XYZZaZeecaug*
XYZZaZeecaught
XYZZaZeecaught @repairs and services
XYZZaZeecaught up
cUWZafjWcay
XWZbbZkXcay thue
bYZaaYhXcent*
cYZaaZdYcentre
YYkZZYYZcert
jWYaaYaZcha
eZZaaZYacha $
fZaaaZXacha ca
geWYZXcYchai
fdYaaYXZchai $
fWeZYXdXchai*
gXYaZXfYchair
hYZaZYaZchair $
YXXaaZkZcham
dXZaaXgYchan
dbWYWbddchan*
ebWZYcXdchange
hYZbaZYZchange oil
eZZaZZbZchanh
eZZZZZbZchanh $
jVZaZfUachao
gZaaZZXachao long
gYaaaYYachao luon
dfVYXddVchar*
eXYZaYfZcharging
YeYZZeZYcharity
WdeZXlSYchau
XYYbZjYachau $
gdVaZVgXchay
YgWaZYeYchay #
cYXaaZeZchay $
YZaaaZfachay grab
YaZaaafZchay xe
eXYaaYgYche
cdZaaYaYchea*
bdZaaYbZcheap
VVWgYbgechec*
VWXYZcgfcheck
XXYZadedcheck $
cYZaaYdachee*
fZaaaZXacheese
ZZiaaZYZchem
ZZhaaZYZchem @school and books
gYZaaZYZchem*
gYZaaZYZchemist
fZaaaZYZchemist $
cYYZZdfWcheq*
cYZaZddWcheque
ccWaZXgYches*
YdXaZYgZchess
ZXdfZWdYchi
YYcZafbZchi $
laYYZYWachi phi
aaYgYaZZchi quy
hXaaaZWachi thu
iZYZaYXachi tieu
YZZhZaZachi vang
cgVXYUfdchia
gaZaaZdUchia #
XeYZZZbdchia $
aWZaaYiachia moi
WjZaaZZYchia ra
edZaaZWYchia tien
hWXaaXfZchic*
fYYaaXdZchich
dYYaZYeZchich ngua
hYZaaaXachicken
gYZaaaXachicken $
beWZYagXchie*
dfWaYabXchieu
YYZaaddachieu $
geYaZZWZchieu nay
WbeZfWaYchil*
WfabaXeZchin
aXgaZXeXchin*
XYgaZYdYchinh
ZZYaZedZchip*
deYaZbYYchiều
aXZWZccdcho
fWXaaXbecho #
iaTYYZjVcho $
gZZaaZYacho .
XZXcaXkYcho anh
aVXbZfhYcho ba
kfXaaVXWcho ban
dUdYgXcWcho be
fYZbaYZZcho ca
XgfZaXWZcho cai
bYXaahXacho chau
cZYaaXgYcho chi
fYYaaXdYcho chu
YXXZagfXcho co
gegXePXWcho con
YYZaZgbZcho di
XXeaadaZcho em
aYaabZeYcho hang
XXYbbYkYcho khach
egZaYXYYcho khoan
cXZbaeXacho ma
YWXaaoZWcho me
XaZaaYcecho muon
dZaafXXZcho na
kZYaaYWXcho nam
WZZbaYcgcho nguoi
XZZbbYhZcho nha
ZYXaacgZcho ong
iYZaaZYYcho phien
YYaaZgYacho tang
cWeaZccVcho thang
WZZaaYjYcho them
UYYbaZWocho thue
YaabWZhacho tien
eVddXbaXcho vao
dZZeZYZZcho vo
WcZaahWachoc*
UmXgXWYZchoi
XgXaZfZYchoi*
XgXaZeaYchoir
fXXaaeZYchon*
fXXaadZZchong
iYZbaWXachong $
WYfZaafYchot
VdWYheaYchri*
YYaaabeachristening
YYaaaaeachristening $
WdXYheYYchristmas
dVWZZfjTchu
cYZZaZfYchu $
XZZaaZgZchu hang
eYZaZdZZchu khong
cZYbbWhXchu nha
YYZbbYiYchu nhat
iaaaaYVYchu tro
fVWZYlYYchua
dYYaabbZchua $
dXXbbYgYchuc
gTggYWaVchun*
gTfhXWbVchung
XYihYYWXchung chi
gZWZaadXchung cu
ZXZbZZhZchuo*
bYZaaZeZchuoi
bYZaaYeZchuoi $
WYZbaahachuong
WYZbaagZchuong #
gXWZZXiYchup
XccZYgbWchur*
YWdZZgdXchurch
YYWcbZfbchuy*
XWWccZfcchuyen
bVXgXWfdchuyen $
XaaaaZeZchuyen @wishing and planning
WYaaaYjYchuyen can
dWYXebfXchuyen khoan
fbcaZYXZchuyen qua
YZYZfgXYchuyen sang
eXZfXcYZchuyen vao
XaaaaZeZchuyên
WYZaaZjXchuyến
aZVdbabbchuyển
fXZaadXacháo
YXeaZhWZcháu
dYZaaYbZchân
dZZaaabachè
dYZaaYdachích
XdaaaYcZchín
ZZcaaaaZchính
cXYZZccZchó
XZZaZjXachùa
bYZaabaZchú
XiYdZXYachơi
eYaaaZZachưa
cdWaaXeYchạy
eZZaaZZachả
fZaaaaXachải
ZYYaaZgachấm
XbdebbWXchỉ
YYaZZYgcchị
XZeaaacZchốt
eZaaaYYachồng
XeZaaYYfchỗ
XZZbbYhYchở
jWYaaWacchợ
dZZaaZaachục
eYXaaYgZchụp
eYYaZdcWchủ
cZaaaabZchứ
YZaaaaeZchức
YZfeZZYYchứng
YZZaaagZchữ
YiZaaZYacide*
YjZaaYXZcine*
XjZaaYXZcinema
YhZaaZYZcinema $
cfXZZXcYcity
cWWahVgXck
ZYaaaYiYck $
abiZXUfWclas*
bchYXVdWclass
XXgaZYeZclass #
cdeZXWaYclass $
bUXZYWldclea*
cXZaZZhXclean
YZaaaafZclean #
XYZbaahZcleaned
cYZaaZcXcleaning
WYYZZXifcleared
ZZZaaZafcleared $
bXZaZdfWclie*
XYZaZegXclient
ZaaaaZfXclient paid
dZaaaZaYclients
YfZaaZYaclim*
YfZaaZYaclimbing
WcXZYcjXclos*
YdYaaYfZclose
YdYZZYfZclose $
YYZbaYiYclosed
WhXZfWdYclub
YeXafYbZclub $
ZdZaaZZaclub entry
egXZZYYYcn
UUZgVddhco
cXdZaYdZco #
YeWXYadeco $
ZYZaaebZco @health and units
YXdfaYZZco @insurance taxes and fees
YZfaaYdYco ban
dZYaaXeYco bay
XZZaafbYco chu
YZZZbYkWco dau
WZWaaggYco giao
YXZaaZhZco huong
fYYZZYfYco op
aZZiZZYYco phieu
XXZZbYUqco tuc
dfXZYXdYcoac*
fgYaYYWZcoach
ZXZaaZgacoached
gXgaZXXZcoat
dXfaaYYZcoat $
YfZZaYgWcoc
YfYZZXgYcock*
hZYYYbbXcoff*
iaZZZcVYcoffee
jVaaaZYZcoffee $
bfVZZecWcoi
YYZhYZdYcoin
ZcZaZZeZcoin*
ZcZaZZeZcoins
gZZaaZXZcole*
fZZaaZYZcoles
gZZaaZXZcoles $
XXbXghbUcoll*
YdYaZXhYcollected
YdaaaXdZcollected $
XXYbZmYYcollection
ZZabZeZZcollection for
YYdahWaZcollege
XfYZZYgZcolo*
oXVZZYYacom
gXYZZYadcom $
fYaaaZYacom bui
iXZaaYXacom chay
jXZaaZWacom ga
gYZaaZYZcom hen
fYaaaYYacom hop
hYZaaYYacom suon
hXZaaZXacom tam
kZZaaYVZcom thuong
aYZaaYgZcom trua
iaaaaWYacom tu
aYaabZdYcom van
YZZaZahXcome
ZUfXXWiccomm*
WYYaaZlYcommission
XYYaaakYcommission $
edgYZWYWcomp*
fYZbaXbYcompany
bdfWcXaWcon
eXeZZYcXcon #
dgbXdPabcon $
aXcZdWdZcon .
cYcaZcXacon be
gZZbaYWacon ca
dfbbZXWZcon di
fXbbZXZacon gai
YaZbaYfYcon lai
XZgbbZWacon trai
XkYbaZWZconc*
XkYbaZVZconcert
YgZaaZYZconcert $
ZgaaaZWaconcert ticket
eYYaaZYecond*
dZYaaZXecondo
XbTXXdhecong
aXYaaZcecong #
cWYaaVmXcong $
XZabaZhZcong @times and dates
YZZbaiXZcong duc
ZZabaYeZcong may
bXYbbYgZcong tac
YYaabZgZcong tho
egYZaXXZcong truong
cYaaaXcccong ty
gYYZZXeYcons*
bYZaZZfZconservatory
YcehdXVUcont*
eYYaaZeZcontract
VdVjfaVXcontribution
ZYYlYYYacontribution $
ZYaaaZdZcook*
jYZaaYYZcopa*
jYZaZYYZcopay
gYZaaZYacopay $
beZaZYcYcorn*
cdZaZYbYcorner
gYaabZYZcos
iXZaaYbYcost*
jXaaaaWYcostco
fZaaaaYZcostco $
dYZaaYdZcoug*
eZaaaZYacough
eZaaaZYacough syrup
efWYYXfXcoun*
iWYZZYfYcouncil
jYYaaZXZcouncil @insurance taxes and fees
kYYZaZXZcouncil tax
gWXXXYdgcoup*
XYZZZYfecouple
gZYXYZYfcoupon
UfoYXVbWcour*
WWpZZXbXcourse
YYcaaZdZcourse #
XXlZZYbYcourse $
XhXaaZbZcourt
XWXaZgfZcous*
YXYaZefZcousin
YYYbZecacousins
gcXZYWgXcove*
dXYaaYfZcover
beYaZXdYcovered
XYYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
fYYZaZeYcras*
fYYZaZeYcrash
edYZZYaZcrat*
edYZZYbZcrate
cgXZZXdXcrea*
fdYaaYWZcream
ddYaaZXacream $
dXhYYXZccred*
hZZaaZXZcredit
gaZaaZXZcredit card
XZYaaZeccredited
YZZaaafYcredited $
YZiaaZYZcredits
YgZaaZZZcrew
cYXYYibYcros*
YYYaZjYZcross
gYZbaZZYcrow*
ZfYaZacYcrui*
YfZaZacYcruise
eXYaaeZYct
bYXaaXlWcty
eYYaaYfYcty $
YZaaaagXcty tra
aZdVWZeecu
YYgaaYbZcu #
fWhXYbbWcu $
YZWbbYiZcu @giving money
fZZbZYaacu ti
ZagWaYbacua
ceYaaZYZcua $
cadYcXZZcua @family
XceaZYbZcua chi
YTcYYhcccung
YZeaaYcZcung $
YYYaajXZcung duong
XaYaaXlXcuoc
bXZabZeZcuoc $
bdTXbkbTcuoi
gVWYegYXcuoi $
YYZaaiWacuoi ban
ZZZbahWbcuoi con
ahYaaXaYcuoi tuan
eVhZZXbZcuon
cUhZZXcZcuon $
XcYbZYiXcup
XYZaaYiZcupc*
XZabaYgZcurt*
XZabaYgZcurtains
XYabbYhYcust*
ZYabaZgYcustomer
ZWZaZWmYcut
XZaaaaeZcut .
YYZaaZgZcuts
XiWYZeaXcuu
aXZaaZfZcuốc
cdZaaYZZcuối
bXeaaZaZcuốn
eYYZZdaYcà
hfXaaXVZcá
caaYYZebcái
adYaaZbYcát
bWXYZdddcân
ZcbaaZZacâu
aYZaadcZcây
badZYYbacòn
dYcYZXZecó
VXdZZegWcô
WbXZYcfccông
WYYaahcZcúng
gYZaaZZYcăn
WbeYYYbdcũ
cYcZaZbYcơ
iWYaabZZcơm
eaXaaabZcư
dZWYbhaWcưới
cYZaaadYcạo
cXcaaYdYcả
cdaaaZXacải
eZZZaZZacảm
YXeaaYgYcấp
aaaaaZdZcần
ebXZZeXYcầu
fYaaaZXacận
YdZaaZdZcắm
eXZaaYeYcắt
bcdZaYXacặp
faaaaZYZcố
XaWgZXYicổ
ddZZaYYZcổng
ZZZaaZdacộng
dYfYcZYYcủa
XZdaaZdZcứng
YdZaadaYcứu
bcXaZYbccửa
dhYZZXZYd
cYZaaYdad #
ZgZaaaYZd $
djWYZWcXda
chZaaYVZda $
dYZaaZbZda @giving money
beYZZZbZda @groceries
XfabaaYZda banh
fYZaaaYada cua
hZZaaZXada day
ZfZaaaXZda lat
jUYbaZYada nang
YYZaaagZda ve
XZeZaZcZdac
cXYaYeeYdad
cXYaYceYdad $
YXXaZhcadads
bcZWibaUdai
fZZaaZZZdai #
ZZZZjYYZdai han
YZWZhdYZdai hoc
YZfaaZaZdai ly
eWXZYfeXdai te
XTVZdiiYdam
bZZaacZadam $
WVYaYjgZdam cuoi
YYZadabadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZbaabZdan @people and firms that pay
YXYbabiYdan @travel
dWZaaacZdan khach
YXXbabiYdan tour
VkhZZXWXdang
afWWkWaXdanh
gXZaaZXadanh rang
ZfgXWUbedao
ZXZaaYhZdao $
aaZZXbZgdao han
acXZdfXWdap
eeYaaYXZdart*
YgZaaZYadarts
bRcThdbcdat
WZYaaYeedat #
hWWWhfWYdat $
biYaZXaYdate
fcbdWRdZdau
YYZabagYdau #
gWWYaXiYdau $
cYZaaZcadau .
eYaaaaYadau gio
jWZaaZXadau goi
eaZaaaYadau lung
dZaaaaZadau nanh
iXYaaZXadau phu
ZYZiYYZadau tu
bciZXZXXdaug*
dWfaZaYZdaughter
XfgaZXXZdaughters
YaWWdcfZday
cYZaaZeZday #
bVcYWebcday $
dXZaeXcYday .
gZaaaZWZday binh
YZYbaZhaday kem
YdabaZaaday off
YZZaaZgZday rate
YZeaaZcZday them
gYdYXXaadays
bdYaZZbZdays $
gWeaZYbXdays .
UVWaeZpXdc
VWYbaVqYdc $
ZaZhYaZZdca
TWeaiaXcde
YZZYkZYZde danh
gXZZaZdYdeal
YYZaZZjZdeal*
YZZaaZgZdealer
gXYZZYeYdece*
ZXZaaZjXdeli*
XZaaaZhYdeliveroo
cZZaaZdZdelivery
fgVZZVhVdem
WWYabajadem #
biXZZXfWdem $
cdZaZZbYdem .
YYZbbagYdem duoc
cfXaZXcYden
fYZaZYcaden $
dWYZZWdedent*
eXYZZWbedentist
dYaaaYcYdentist $
YXYZZefYdep
TdcXdYhYdepo*
UddYeTiYdeposit
UdeZdWgVdeposit $
YcZbZYdZdeposit .
YZZbaYhZdeposit for
YZabaagXdeposit from
cYZaaYeZdesk
YZYaaZfZdete*
YZYaaafZdetention
efaWVdZXdi
dXZaaZeZdi #
eXYaZfVadi $
ZcdYXdVddi .
YZZaaebadi @giving money
cXYbbXfadi @medicine and doctors
hcXaaWaYdi @places
XYZabYhZdi @repairs and services
pVYbbWWZdi cho
XgaaaZaadi choi
jUYbaZYadi da
eWibZXWZdi hoc
dXZaaWfZdi kham
gYZaaYbZdi lam
cXYZZecYdia
cXZaafXadia com
jYZaaXYZdiap*
hYZaZXZadiapers
YcUZZdjWdich
YYXabZhadich #
feYaaZWYdich vu
ZaXaZWnXdid
XYZaaZiYdid #
VZaaaZiZdid $
YXZaaYgadid a
XXZbaZhadid the
fXXZZXhYdiem
lWVaaWaddien
lXZbbZVXdien $
dZZbbXeXdien cho
jYZbaaWXdien nuoc
kZYbbbVWdien thang
eYZZaYeZdien thoai
kXYaZYbXdies*
lXYaZYaXdiesel
kYZaZZWYdiesel $
eZaaaZYadiesel to
eXZaZdcYdieu
dYaaaYeYdieu hoa
fWXZZjYWdinh
bZZaagXZdinh $
cgWYYdbWdinn*
ahWYXdcXdinner
ViYZZdaYdinner $
jWabaXWadinner at
XdababYadinner for
ZYZaZZiYdire*
ZYYaZZiYdirect
YYZbZagZdirect @rent and housing
YYZbZagZdirect deposit
XiYZZYdYdisc*
YXYXYYfkdist*
YYZYZZYkdistribution
YYZYZZYkdistribution $
aYYaZZhYdistrict
YZZaaZhYdistrict direct
WfZWXZWndivi*
YYaXZaXldividend
YZaYZaXjdividend $
YZaXYaXkdividends
YZbXYaYjdividends $
geZbWaaTdo
faYZaYbZdo #
fdWYYbaYdo $
dUYZadfYdo .
YcacaZZZdo @giving money
aedZaXXado an
hYZaaZXado dung
aYZZZdfXdo la
mYZaaYVZdo xang
YYZbaZhYdoan
WYYeZZhYdoan*
WZZeZZhYdoanh
XaaaZZgZdoanh so
YZaaaaeadoanh thu
dYYbaXhXdoc
cZaaaYbadoc duong
gYabbYXZdoct*
gZabbYXZdoctor
dXYaaYgZdog
bXYZZedZdogs
beYWaeeTdoi
WcWZYeiXdoi $
jXZaaYWadoi binh
deZaaXWadoi qua
eXYaaZdZdoll*
ZZZaaZeadollar
gVXZaXkWdon
fXYZZYeZdon $
WYZbaaiYdon nha
VfWYXggXdona*
XeXZZWkYdonate
ZYaaZfYbdonated
ZYaaafYadonated $
XdYZZjWZdonation
YYZaajYadonation $
YVdeWeeVdone
YYYZYffZdone $
cXebZXaadone .
eXiXWXYedong
eVYaaYecdong #
YUhZZWbgdong $
beXaZYYfdong .
eYXbadXadong bao
faZaaZYZdong dien
XZlbZYXXdong hoc
gbYabYXZdong nghiep
WYibbYbYdong phuc
YYaaZdXedong quy
kZXbaaXVdong thue
gXhaZUTfdong tien
eeXfYXXXdont
ZgZaaZYZdont @asking
gXZaaZZadont @deleting
gXZaaZZadont forget
WdYaZefWdoor
XdZaZdaYdoor $
YYZaaYjZdoor*
YYZaaYiZdoors
ZWeZYXfcdot
aWeYYXecdot #
edXaaYaYdoub*
eeXaaZYYdouble
ccWYXdeXdown
ddZaaYXZdown $
XXYaaYaldown*
beXaYWfYdrea*
cYYbZXgZdream
cbXZYbeYdres*
XbYaZbfZdress
XgYZZXcddrin*
aYabaYeZdrink
XhZaZYXedrinks
YiZaaZXZdrinks $
TchYXWfddriv*
XgYZZYgYdrive
YYYaZYgedriveway
YZiaaaXadriving
XXZaaZjZdrop
ddXZYbbXdrop*
eXZaaYeYdrops
eXhaZZXYdry
TjWYYVehdu
ZXaaaYcedu #
WfYaaYaedu $
YaaZZagZdu an
XdZaaacYdu lich
dbYXWaeadua
cXZaZYfZdua #
ZfaXXXebdua $
XdXbafXadua nho
eZaaaZYZdua to
lYbaZXWYdua vo
aWiZXhYXduc
YZZbagXaduc $
YYhZYdYZduc .
aZZaaYfZdude
dabXXVeddung
hZXaaZYadung @correcting
hYZaaYXadung mua
hYWaaZcZdung quen
UUbaZUnfduoc
WYZbbZiZduoc #
RVcaZWkgduoc $
YYZaaahYduoc chia
ZZZaaWiZduoc li
XaYbbagYduoc tra
dYVbZYagduoi
YWjbbaXYduol*
YXjabaYYduolingo
ddVZYgbWduon*
ddUYYgbWduong
gYabaXZaduong #
YXYaageZduong $
XXYaaeeZduty
ZZaZeYcZdài
ZZZZgaZZdành
dZaaaZYadày
bdXaaYcadán
ZcYaaYeYdâu
YgaaaZXadù
dZaaaaYadùng
bYaaadZadĩa
cYaaaaaZdương
bZWbaZZedưới
ZZZaafYadường
WfYaaYfZdưỡng
dZaaaZYadạ
YXXbbZjYdạy
hbYZZZXZdầu
baYaaZeZdẫn
bZYaaZeZdặm
aaXZZcfXdịch
XZabaafYdọn
ZafaaYYadục
ZfYaZWfYe
YdSbaehTeach
YeaaaYaaeach $
XZUdWanWeach .
YgYaaYaZeach for
bceZYXYbearl*
bdeZYXXaearly
XXYaaZeeearn*
YYYaaZceearned
YZZaaafZearned $
eZZaaZZaech
eZZaaZZaech $
YYkaaZXZed
XamYYXXZeduc*
XbmZYXXYeducation
ZXkaYYYaeducation .
hWXaZXfZeggs
hXXZZYdZeggs $
jYYZZeWXelec*
hYZaaZYYelectric
gZZaaaYYelectric $
gYZZZeXYelectricity
gZZaaZZZelectricity $
faaaZZYZelectricity token
ZZZaaadaelm
dZcYWedVem
eXYaadaZem $
YXfaZXZeendg*
YXgaZXadendgame
YXZaadeaenga*
YXZaaddaengagement
bYhaaYXZengl*
cYhaaYXZenglish
cYgaaYXZenglish @school and books
dYcaaZYZenglish class
XmXbaYVZentr*
XmYbaYVZentry
YkZbaYWZentry $
YYXaZkZZenve*
YYXaZkZZenvelope
YZXaZfcZenvelope $
ZaYaZhXaenvelope for
XXiZZYeYessa*
XXiZZYeYessay
YYYjWYXgetf
WYZZYZmYetsy
WZZZZZjZetsy .
YYZbaagZetsy deposit
jbYZZYYYeven
hZZaZZZZeven .
WeeZYXfXeven*
XfeZZYbYevening
YXfaaZdZevening class
YaZaZZgZevenings
cXYZfbZZever*
XYYagcaZevery
XXkZYXeXexam
YZkaZYXZexam $
ZYgaaZXZexam fee
YYgaaYbZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
gYZaaZZZexpense
hYZaaZYZexpense .
ZVWaZWkfextr*
ZVWaZWkfextra
dXZbaXgYextra $
ZZZaaZgZextra .
YYZaaZiYextra @times and dates
YYaaaafZextra @work done for others
YaaaaadZextra shift
iYYaaYYaeye
hZYaaZYaeye @school and books
hZYaaZYaeye test
bcfZaYXYf
cbfZZYYYf #
WgeZZWbZfair
YdeaaYXafair $
aeWZXbfXfami*
ceXZXbdXfamily
dWZaYdbZfamily $
YhZbaZZXfan
eZaaaZZafare
eZaaaZZafare $
hWYeXXWffarm
WZYbahaZfath*
YZYaaecZfather
YaZaaZXgfd
XcgVVZfbfee
VciWXaabfee $
YYYabYeefee from
ZbhYYcbVfees
cWbZZafXfees $
XXebafXZfees for
eXZZZYeYfell*
ZeabZZXaferr*
ZfabZZXaferry
adabZZYaferry $
ceZZaZZZfest*
ceZZaZZZfestival
YbdaZXYdfiel*
YbdaZYYdfield
lWYYZdWYfill*
iXYZaeWYfilled
hYZaaZYZfilled the
eZaZbaYafilled up
XiZaaZZZfilm
YfZaaZZZfilm $
ZfafXVfUfina*
XhYZZYdZfinal
dXZZaYhXfinally
ZZdgYZYZfinancial
ZZcgYZYZfinancial freedom
YZfZaZdYfini*
YZZZaZhZfinished
YciXWZbZfirs*
YdiXWXcZfirst
YZdaaZcYfirst @giving money
YdbaaZcZfirst @times and dates
YYdaaZdYfirst @wages and income
YXkaaZXZfirst aid
jYZaaZXZfish
efYaaYZYfish*
fZZaaZaYfitt*
aiYZYbZYfive
ZXYaaZeefixe*
ZWYaaYeefixed
YYZaaYhZflas*
YYZaaYhZflash
bZXZXWakflat
aZZaaZXhflat #
hXZaYYfWflat $
XiZaZZZYflig*
XfZaaZbZflight
YhZaZaYaflights
ZYZaZfcZfloo*
fYZaaaYaflou*
fYZaaaYZflour
eZZaaaYaflour $
YYYbZkXaflow*
XYYbZkXbflowers
YYabagXaflowers for
eTdZXgbXfood
XYabaiXafood bank
iYabaXXafood for
heXZYWbYfoot*
edXZZXbZfootball
abYVbfbafor
aicXVSddfor #
aYaaaXfafor @clothes and shoes
bcXaYhVZfor @family
XbXaZeadfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
eXZaYdbafor @gifts and occasions
aYaaaZeZfor @meals and snacks
XYZaaefYfor @people and firms that pay
cecaaXWZfor @places
WVeYeeVffor @school and books
fcYcVWZdfor @times and dates
ceYaaYYZfor @work done for others
ZXVYhZiWfor a
XeXaaYeZfor an
cdYbaXaZfor both
dYZaadXafor dad
fZZaaZYZfor gen
bXYaZddYfor her
WbXaZeZdfor his
YYabaagYfor last
YZYaaZecfor march
ZieZXUdWfor me
XYYaaYjZfor mrs
ZXabbfYafor mum
XacWcgWbfor my
gYZaZYZdfor october
cfXaZaVbfor once
YYaabYgafor shoes
acYVccbZfor the
bYYfZXWffor this
fXYaaYeYfor three
aeYaZYfXfor two
gWYaaYeYforg*
gXZaaZZaforget
gXZaaZZaforget taxi
fWgZaXXZform*
iXYaaYYaformula
gYZaaYZaformula $
deYZZYcXfort*
YZabaafYfortnight
ZfZaaaYZfortnite
faXZYXfXfour
ccWfYXVefpt
bXYfaZXdfpt $
hZaXXccWfree
hZZZZYaZfree .
ecaaaYXafree but
XXbgYYfYfree*
ZZcgYZYZfreedom
ZZcgYZYZfreedom .
YZYZaZhZfreelance
XZZaaagZfri
YZZaaZfZfri $
bWYaZYlXfrid*
bWYZZYkXfriday
XdYZZbfZfrie*
XdYZZddZfriends
WZRbUZilfrom
YYZbbYbffrom #
YeZaaYdYfrom @family
YYYZaYdgfrom @places
YYaaaYgYfrom mom
aWYYYcdefrom my
ZYaZZZhafrom side
abWYXUhhfrom the
cXZZaYhYfron*
XYZaaZiZfront
mYZaZZWYfuel
iYZaZZYYfuel $
gZZaaZXZfuel for
cdXZXWkXfull
YYaaaYgafull set
XhcZaYXZfun
TTUkmfTafund
VWWgkfWWfund $
WWXjdgWXfund .
fWYZYceYfune*
eWYZYcfZfuneral
laXaaXWZg
ibYZaYXZg $
geWZZVeXga
aYZaaZdaga #
cWZaaZhZga $
gYaaaZXaga ran
hXYbaZZaga ta
fYaaaZXaga xoi
iWXZZYgYgac
cedaXbVYgai
cZZaaZcZgall*
dZaaaaYagallon
WmXZZYbYgame
XjYZZYbYgame $
YcZaaZcagame*
XdZaaZcagames
XcZaaZdagames $
oVWaaWbYgao
hYYbaZXbgao #
gZZabZXagao st
gYYbbXbYgap
UbZaZYZkgara*
VcZaYXajgarage
XYabaZafgarage $
YcYaaXcegard*
YbYaZXcdgarden
lWZaZcXWgas
eZaaaaXagas #
kYZbaYWZgas $
daaaaaZZgas and
daaaaaZZgas bill
eZaaaZXZgas for
caaaaaZagas meter
XXZbaYiagate
WXXabehZgau
aWUYVgeggave
bbYZZdcWgave $
XWYaYWgjgave me
XYZbZiYagave mom
WXZaaiZZgave the
dYZaaZcZgay
hYYabZXagb
fZYaaaYagb #
hYYaaZXagb $
eXYaZYhYgel
dXYaZYhZgel $
fZZaaZYZgen
YYeaZYfYgerm*
YYeaZYfXgerman
gcZaZXYYget
fYaaaYaZget #
bgVYYfbWghe
bbXXfeZWghi
bZZaadXaghé
XeaaaYbaghế
acUfWhcTgia
YXXhadaZgia #
ceWWYgZYgia $
WZWbbYkZgia su
WfjXXWdWgiai
cddZZXcVgiam
WhYbaYdWgian*
WhYaaZdWgiang
UVjXYfgWgiao
YZjaZXYagiao duc
YYjZaYYagiao trinh
cWZaaYgZgiat
cXaaaZdZgiat #
jeZYZWYXgiay
lXWbbZXZgiay #
lXXaaZXZgiay $
VdXaYkZYgift
YYZaaiXagift $
YgYaaWdagift card
ZYZbaiXagift for
ciXYYYcXgig
eeZZZYYZgig $
YYaZaZhZgig .
ZbUYcgeWgio
YXZaaahZgio #
YcZaZXfZgio $
VYYbbYnXgioi
XZabbZhYgioi thieu
XWYbZbhagirl
XeYaZYgZgirl*
XeYaZXfZgirls
YeYaaYeZgirls $
aWXYYcfegiu
cYYaZYbfgiu xe
XecZZWfZgium
hZYeYbXXgiup
jaZZaYWYgiup viec
ZWYZYkdXgive
YYZaZkYZgive .
YaaaaYfZgive me
gcXZaXbYgiày
ZcbeaYYZgiá
XZhZZXdZgiáo
cZaaaaZagió
ZZbaaYdagiùm
fbZZabXZgiúp
YcgYZYbYgiải
bccZaZaXgiảm
aYZaaZeagiặt
ZZYaaZeZgiỏi
ZZZaccZagiỗ
WZabaagXgiới
ZYYbaYhZgiờ
dXYZZcbZgiữ
fcYZZYaYglas*
gYYaaYbZglasses
fZZaaZYaglasses $
idYaaXWZglov*
idYZZXWZgloves
iXZaaZYagloves $
geXYfWYWgo
eYaaaZZago $
ceZYeYXYgo .
cceYYaaWgoes
dYcaZZdXgoes in
XddZZbYYgoes under
ieUYYcbVgoi
fWWaaZhXgoi #
kWZbbXWagoi $
bXYbagYZgoi ve
dgWZZXcZgolf
XiYYYXfYgone
YcZZZZgZgone $
cWgZZXeYgood
YbYcejOagop
cgXYedVWgop $
YZZgYYYegop von
ebXXXdcZgot
aaZaaeYZgot #
UaXaZXlcgot $
eWZaafXZgot a
iYaaaZWZgot lunch
dbZaaYaYgot me
cZaaaYeXgot my
afaaaaWagot one
XZabbZjVgot paid
dUYZaYkYgrab
XYdaYgbYgrad*
YYfaaYcYgrade
YYfabZZZgrade #
ZZYbYhYagraduation
VcVXVkddgran*
YYabahXZgrandson
YYZbagYagrandsons
XeYZagXYgrea*
XfYZagXYgreat
fXZaaZcYgree*
fZaaaZYYgreens
jWXZZhWYgroc*
hXXZZiWYgroceries
hZZbaXYZgroceries $
hYYZaZYagroceries .
XXeaZYgZgroo*
acWZYWhdgrou*
cdXaZXacground
YYYaZZkZgroup
WadZZXYigues*
YYYbaZYjguest
YbZaaYaeguests
YRTbhjabgui
dWVfUalWgui $
XZYZYqWXgui me
YZZaZYjYgui tien
ZbaWlZZVgui tiet
kaZbZYWXgui xe
WZgZYecXguid*
WZgZYdcXguide
XahZZYdXguide $
XbgaZYcXguit*
XbgaZYcXguitar
hYYaaZYagung
fZaaaZXagung $
WWYZYefeguy
YZabbXgYguy @giving money
YYZbaZgZguys
eXYaZYhYgym
jdYZZYUZgà
bcdaYaXZgái
fdWaaXcYgói
YdabdeTYgóp
eYaaaZZagõ
gXXaaXcagạo
YZZbaZeagấp
XYZaaceagấu
dZaaaaYagọi
ceZaaZXagội
ZVXbedbbgửi
ebcYYVcah
gbYaZYbYh #
YeXZZZbeh $
YZZabafYh @receiving money
iWZabaYYh @times and dates
YZZbbafYh duoc
jWZaaaXYh sang
heVYYcbVha
fZZaaZZaha sot
gUXZZfdXhad
YXZbbYhZhad $
fZZaaZXahad lunch
ZXaaaYgahaha
ZaaXWZfdhai
hcZbaWWZhai @family
XYZabZedhai @health and units
dZaaaaYahai @household things
hXZaaZXahai to
eXYaaXgZhair*
gYZaaYaZhaircut
YYZaaafahaircuts
ibZXWXeZhalf
YcYaZcdZhalf @sports
cWXaZYedhalf @times and dates
YYYbaZhZhalf day
YbYaZcdZhalf marathon
gXZaaYdXhalf of
cZaaZaXdhalf year
ddYZaXcYhall
deYZaXcYhall $
fYZaZYdYhall*
jdYZZXYYham
ZUVefVedhan
YaYgbacWhan #
YaaYZZaghan $
ZYZZjYZZhan .
aaaZXbZehan lai
YebXdYcWhand
YecaaYZZhand $
bWdZXceYhand .
XYabZZkYhand*
dZUeaSeehang
jVXXZXbehang $
gaaaaaWYhang @shops and brands
jZaaaZVXhang shopee
UZZZaZeghang tra
aXZbaXgZhang xom
abhYYVdXhanh
hZYbaZWahanh $
YZfaZZZahanh nghe
dYZaZgXZhann*
bXYZYfdZharo*
bXYZYgcZharolds
bYaaaYeZhas
bcXZZVlXhat
YYZaZXjahat dam
adXaadZYhave
ZbVXWegbhe
XfZaaeWZhe @asking
YYaaaWeehe @giving money
YYbbaWbfhe gave
XcYYYYjZhead
YXYZYZkahead .
XYYaaZiZhead*
YZYaaagaheads
hYdZaZXZheal*
hYYaaaZZhealth
hYYaaZYZhealth @insurance taxes and fees
gZYaaaZZhealth insurance
gYZaaZZZhear*
fYZaaZZZhearing
fYZaaZZZhearing aid
aXZZYdaeheat*
aYZaZeXeheating
eZaaaaYZheating oil
aYaZZZhYhedg*
aYaZZZhYhedge
XYYZZdgZhelp*
YYYaZcfahelped
bXZabYhXhem
cYZaaZdZhem #
dfXZZXWfhen
hXaaaZXZhen $
bWYZYXhehend*
ZaaaaZgYhendersons
YVVYkeeXheo
bYZbaYeaheo #
YZZZiZYaheo $
YZYZhfXYheo dat
cTVYXhgbher
cXYZZfdYher $
YZaaaZccher @rent and housing
aYYaZYcehere
WdYYeXhXhet
ZZZaaZfZhet #
cYdZZfVZhi
jWcYbXZXhiem
cZZacZYahiem $
iZXaaZXZhiem y
VbfYaYfYhinh
ZiYaaZWZhire
XgZaaaYahire $
XZVZYgaghis
eYZaaXYfhis $
WfYZYYiYhit
ZZZaaafZhit $
iYYaaZYZhiểm
aYZaaZeahnay
XhUYYhgUho
dVcaZXfYho #
aXYZZedZho $
XaaaaYeaho @family
YYZaaZfZho @giving money
fWZbZdXaho cho
ZaZaaeYaho quy
UXZZadiZho tro
abfYWbgThoa
bWcaZfXZhoa #
dWeaZZZZhoa $
WWYbbXoYhoa hong
iYZaaYXZhoa xanh
WYYaaZkZhoan
XYZaaZiZhoan tien
ZWYZZgeZhoan*
ZXYZZfeZhoang
TRqYgcYUhoc
YZaZdeXZhoc $
ZZfZeZXYhoc @school and books
ZZibaYXZhoc @times and dates
XZdaiWXZhoc cho
ZafaZZYahoc dan
ZYiaZZYahoc hanh
VZlaZXZZhoc phi
XZWaZgfYhoc sinh
ZZgaaZYahoc thac
WambbXVZhoc them
ZZhbaYXahoc tieng
YYkbaXWZhoc ve
XaWbbZiZhoc vien
YXhbZYZbhoc vo
ZgfYWcaUhoi
XXkaaXZZhoi thao
fZZaaaYahoi truoc
XXXafYecholi*
XXYZfYceholiday
ZYabZagXholiday pay
aeaZYYgVhom
cVYbaYiXhom nay
aeXaZbaZhom qua
dUXaZjdWhome
ZXYaahcYhome $
XZaaagYZhome to
WfZaZfZXhome*
ZYabafYahomeless
ZYabafYahomeless guy
WcYZfXfYhone*
VVXaaemXhong
ZYYabfbZhong $
YYYabYhZhong ban
hVVZZedXhop
iZZaaYXZhop #
gYZaaXbZhop $
XYaaaecZhop @meals and snacks
ZYaaaZdZhop com
fYYaaeVahop sua
ZfYZZdWZhors*
YYYZZeeZhosp*
ZYYZZcfZhospital
YZabaZfZhost
XZaaaZfZhost @family
egYaYZYYhost*
dfYaYZYYhostel
fcYaaXXZhot
fZZbaYYahot vit
gaWaYYgWhote*
gaXaYYfWhotel
YeZaZZbZhotel $
jXYbaaWZhotel on
VffZYXdXhour
XdfaYXbZhour $
ZeZaaZYZhour .
VaYaZYmYhour*
VZYaZYnYhours
XWZaaZkZhours $
ZYZaZagZhours .
YXaaaaeahours at
daVXgUebhous*
bbVXgVdchouse
cYZaZZfYhouse $
fXaacXaYhouse .
YZaaeZWfhouse in
XYaaZaiYhouses
bcZaaYdYhoà
YZZaaafahoàn
ZYZaaecZhoàng
fYdaaYWZhoá
XXXlZYWfhpg
YZYiaZYZhpg gia
dWeaZYdXhr
VbeZYYiXhrs
WceZZYeYhrs $
mbXaaXVYhu
jXaaaZXahu tieu
fYZaaZYahu tiu
YgXabXbZhue
YdZaZYdZhull
YYYZZdiYhung
YlXYYacWhuon*
YlXYYacWhuong
cXZaadbZhuong $
XmaZZYXZhuong thu
YYZaZfbZhusb*
dXYaZYfZhut
cYYffYXYhuu
gXYaaabYhuye*
cXZaaZeZhuyen
dZaaaaYahuyen $
hZZaaZXahuyet
bXXaafcYhuyn*
bXYaafcYhuynh
aYaaaadZhuyện
YfYabYbahuế
YYXbbZiYhv
eeXaZcXXhà
ZYZbaZgYhàn
bYXdZWddhàng
aYeZZYcahành
YZaaaaeZhái
YaZaZXhZhát
XadZaZdZhình
ZcaaZZeXhôm
ebZaaYYZhũ
cdZaaZYZhương
YhaZaYZZhưởng
bYaaaZeZhạ
bXYddZWchạn
aZaaaacZhải
fZZZZYcZhầm
aYaaaZeYhẻm
dZaaaaZahến
YcZZdYcYhết
XdYaacdZhọ
WUjYecaWhọc
XdZaaYdZhồ
eYaaaZYahồi
XYYaaciZhồng
aXZaafcXhộ
VgeZYbaXhội
gYYaabXahộp
eYaaaZZahủ
beYZUfXci
XYZZaedZi bought
fYZaacXZi gave
YbZaadaYi got
aeXaacYZi have
ZYaaZfYai put
ZZZbbeZai send
WhYaZYdZice
YZiaaZXZielt*
YZiaaZXZielts
VYbZcbccin
efVYeVYcin #
VcSVbcifin $
WgXYWYegin .
YaZaaZgYin @games music and films
ZbZaZYfZin @hobbies and garden
XgcaabWYin @places
YYabaZdcin @rent and housing
aZZgXZZcin @savings and investments
dYZaZdaXin @times and dates
YYaZZYedin @wages and income
XdYZXcgYin a
ZcZaZZdZin coins
eYZaaZcZin full
ZZZaaZgZin hand
ZYZaZddZin it
ZYaaaZhZin lottery
cWXeeVfWin my
bUSbfeccin the
bdXZafWainch
adXZafWainch $
gYYZZYacinco*
gYYZZZacincome
Waaaaabdincome $
iZZabaXWincome tax
YZZhXYYfinde*
YZZiXYYeindex
YZZiXYYeindex fund
XXZZZffZinsi*
bfhZZWZVinst*
bchZZYWXinstalment
bYhaaZXYinstalment $
nWcYZXZWinsu*
gZZaaYYainsulin
mXdZZYVYinsurance
kZXZaZXZinsurance $
eVWWWeXminte*
WYZaZZVointerest
WYZaaaWlinterest $
YZZabZYfinterest .
YaaZZaYfinterest on
lYaaZZXWinternet
hYaaaZYYinternet $
ZbWjiVVWinto
bXYigXWXinto the
VZZaaZlXinvo*
WZZaaZkXinvoice
WZaaaaiXinvoice #
XZZaaYhZinvoice paid
jXWXaXdaipho*
kXXXaXdaiphone
kYXXaXbaiphone #
aYZbaYfZiron*
eUZVbdacis
YYZaZagZis #
WXYfiYWcisa
YZZbiZYaisa $
ZdeaZZYZisnt
efZWdcXTit
cfXYXcdWit .
haYaZYYZit @asking
ZYZbfYbait @times and dates
YdcaZdXYit for
dcZaZZaYit was
dYfaaYXZital*
dYeaaZXZitalian
WZgZddWYits
dYYaZYeajack*
dYYaZYeajacket
dYYaZYfZjacket $
cZaaaYbZjam
WWYYoXeYjar
YYYagYdYjar $
ZYZYiZYajar .
YXZaaYiZjars
gXYaaXcZjean*
fXZaaYcZjeans
YcZaZZfYjess
jZYZZZZZjio
YXiaaYYajlpt
WWXaZdnWjob
YZYaaZhZjob $
ZaaaaYgYjob .
ZZaaaafYjob paid
fZZaZZbYjuly
aYZbaYdcjune
hfYaZdUVjust
fXaZcZbXk
fWeaZXZZk #
bWXbaZfak $
jXabZYXak .
gXaaaaWak ly
YkZaaZWYkara*
XlZaaZWYkaraoke
YhZaaZXakaraoke $
cXeaZcZZke
aYeaZXbake $
ZYabaYfZkeep
bVfaZcbYkem
YaYbbZfZkem #
YZYbaZgakem be
gXZaaZXakem danh
ZVfYYecYkeo
YeZaaYdYkept
bbYZZZeYket
bYYZZecZkey
ibVYacZYkg
kZXabXXakg $
TdWaaVkdkhac*
TcXaaWkdkhach
cYaaaZcZkhach #
YXZbbZiYkhach $
ZYaaaYhYkhach ck
YXabbZgZkhach di
XZZaaZgZkhach lay
XhaaaaYXkhach san
YYZbbZhYkhach tay
ZZaaaafYkhach tip
WXabbZlVkhach tra
XXZbaYiakhai
XXYbaYiakhai truong
hWXaaVhXkham
gYabaYXakham mat
eaZaaZXakham nhi
gYZbbaWakham thai
fdYaaXYZkhan
ecXaaYcYkhan*
ecXaaYcYkhanh
WYeaaZfZkhao
XZZaaagZkhao sat
fWXaZYbekhau
eZZaaZYakhau trang
naXZZXYXkho
dYZaaZcakho #
oXZaaZTZkho $
WUnZYfYXkhoa
ZZgaaZXakhoa #
cYZaafWakhoa $
ZZhaaZYZkhoa @school and books
ccXZaaaakhoa*
gXdZZXbYkhoai
hZZaaZYZkhoai lang
adXZbbaakhoan
aVYYYdfdkhoan $
iZYZaZYZkhoe
aZYaaXgYkhoi
XaZbaYgZkhoi @refunds and paybacks
WaZbaYgZkhoi thoi
ebVXYcbdkhon*
ebVXYcbdkhong
gYaaaZXZkhong $
YdYZYeeXkhong phai
hZYaaYXakhop
XWjaZbZYkhoá
cbZXZaZckhoản
faZZaaYakhoẻ
bZXZZiXakhuy*
ZZYZZiYakhuyen
YZYZZiYakhuyen hoc
ZaYaZeZakhuyến
WcYaaXgbkhách
eXYaaXfYkhám
iYZaaZWZkhô
eWYZacYckhông
eYaaaZZakhăn
YYdaaZdZkhảo
eZZaaaYakhẩu
YaZaaZdakhỏi
eZaaaZYakhớp
WWiYYXYiki
XYgZaZdYki #
YfZaaZaZkich
YZYaZecZkid
aeaWebZVkids
YbZbadaZkids #
YdYbZXgakids $
WYXVmXZgkiem
YaZXfaXekiem #
ZaZWjZYbkiem $
ZZaZfZZZkiem dai
WXeaZebYkien
ZYYaaagakieu
iYZaaZXZkilo
VhXZZebYkim
aWYZadhWkinh
ZXZbaYjYkitc*
aXZbaYiYkitchen
beYZZdWZkitt*
bfaaaYXakitty
ZZZaaaeakiều
YaZXhZYdkiệm
YZZaaZeakiện
heWZaeVWkm
hXZaaZYZkm .
kYYaaYXZknee
efYZXbZWko
YYZaaZgYkoi
bYZZZYiYkowa*
ifYZZYXXktx
hYZaZZYYktx $
ddbaXYYZky
YXeWZYedky #
lVWZZcbYky $
XaZfaaYcky han
iZZbaZXYky tuc
YZYaaagZky yeu
aabaaaaZkèm
bZaaaZbakéo
aZgaaZZZkì
bYZaaZeYkính
dcWZZcbYký
bYZaabaakế
ZdaaaaZakịch
bYccZYZbkỳ
XeZaaZaZkỷ
YedZZXbZkỹ
iXXaaYaZl
iYYabZXal #
fZZaaaYZl $
ZYcWVcdfla
YYZaaYiYla #
bVVZYefdla $
dXeaacWYla @giving money
ZXZbZXbila @wages and income
XZaaZfbZlabo*
cfZaaYXalac
XcaaaZcZlach
XcaaaZdZlach @household things
XcaaaZdZlach tray
adeaZWZYlad
bdeaZXXYlad $
YeaaacXZlads
XWYaZckXlady
ZZaaacaZlady @giving money
YRfbVTcplai
aWcfZXfWlai #
WVcYYWeklai $
aaaaXbYflai duoc
ZZZZZaXilai gui
iZZbaZWYlai mai
fZYYaZUhlai ngan
ZaZZXbZglai so
ZaZbXbXhlai tiet
ZaZXaaZglai trai
aZiZZYZXlai xe
aWbXaejTlam
cWXZZefYlam $
fYaaaYZalam @meals and snacks
VZXabZmWlam them
chdWWUgUlan
aWdaaYeYlan #
kWdZZYYYlan $
iWYaZXfWland*
XYaaaahYlanded
ZZaaaaeYlanded $
hYYaZXcYlandlord
WbXZZdbelane
gWXZZhYYlang
fYZabZYalang $
aVXbbYmXlanh
dXZbaacZlanh #
eYXaaZeYlanh $
YZZbbZeZlanh cho
VaZaaZiZlanh luong
YZZaaZfZlanh tien
eYYabZeXlao
dYYaaYfZlap
XZZbaYgalap may
kWbZXYaZlapt*
kWbZXXbZlaptop
gYXYaZdZlaptop $
lYWbYYXblaptop cho
YiYaZZYZlase*
YiYaaZYZlaser
ZiYaZZYZlaser tag
eaXZXXbelast
gYaaaZXZlast pair
YYZaZahZlast weeks
ZfZaaaXZlat
ZfZaaaYZlat #
fWXaZYcelate
gdWYYVaelau
jXZaaYXZlau $
gbXYYXXflaun*
gXaaaZaXlaundromat
YXZbaZhZlawn
bTcYYUldlay
YYYabYiZlay #
YWVZZXlelay $
YaaaaYfalay cong
eXZaaZcZlb
XbgXXgbVle
YYXZageXle #
ZZdaaZbZle $
XXiaaYbZle phi
ZgYaZYbYleag*
ZgYaZYbYleague
YXgaaYdZlear*
XcYZZXcfleas*
XYZaaYcglease
XWYaZgfZleav*
YYZaaYhZleaves
ZYZbZhXaleaving
ZYabafYaleaving do
gZaaZZYZlecc*
gZaaZZYZleccy
gWYaZWiXleft
YZabaYgaleft $
XXabaYiYleft me
iYZaaYXalegg*
hYZaaYXaleggings
bXZaaYhYlemo*
cVdYZcgWlen
YeYaaZcaleng*
pgTaRUfWlength 0
gcbXXZcXlength 1
abbXYadalength 2
XbaXadcblength 3
YaYYYcbelength 4
hYZZaZYalens*
hYYZaZYalenses
hYYZaZYalenses $
iaYaaYYZlent
iaYaaYYZlent tom
fYaaaZYaleo
eZaaaaZaleo $
XUjaZWiYless*
YVgaZWiZlesson
YYfaaYcalesson $
XWgaaYdZlessons
ZacaaZcZlessons $
WXlaaZXZleve*
XXlaaZXZlevel
XXlaaZYZlevel #
XWZaaicZli
XWZaahcZli xi
cYXaaYgZlibr*
cYXbaYgYlibrary
aafYZaZZlice*
ZagYZaZZlicence
aafYZaZZlicence $
XdZZaZgWlich
ZeZaaaZZlich da
jYZaaZXYlidl
jYZaaZXYlidl $
deXYZXdYlien
XfZZaYdZlien quan
eZWaaXgYlieu
bcZaZYbZlife
WWeXdhbWlife*
YYgZZYeYlifeguard
bdZaYYbalift
hbXYYfWXligh*
jYZZaYYZlight
hZZZaZYZlight @bills phone and internet
gZZZaZYZlight bill
eZaaaZYZlike
fXYaZXfYlind*
gXZaadYYlinh
gWWZZfcXlit
eWXZZfcYlit $
dXYaaZeZlitr*
eXYaaZeZlitres
eYYaaZdZlitres $
WUeYXhcblitt*
YVWaYheclittle
YYZaaWkZlive
XYZaaZiZlive*
XYZaaZiYlivery
aaZaaYeZliên
cZXaaZdZliệu
dbWYYfcWlo
bdYaaXcalo #
bWWYYdjYload
iYZaaZXaloaf
kXXaaWbZloc
eYZaaZbZloc #
kYYaaYWaloc $
VeZaZYZglock
XcZaZYhZlock*
XZaaaYWklodg*
YZaabYXhlodger
XYYaaZjYlogo
YZZaaaeZlogo $
XXXZZYgjloi
YYYabYjZloi $
baXaaXgYlol
daYaaYcZlol .
feYYhVXWlon
ccXaZYbZlon #
edcaZXWZlon $
fbVXeWYdlong
edZaZZXZlong #
eZaaacWalong $
bZZaaZdZlong xuyen
eYaaaYcYlook*
ZUmaZUhWlop
VXfabYgYlop #
YZdaaZcalop @hobbies and garden
XYfaZYeZlop ve
WnXaXbYYlost
ZfZbaYYalost $
YjZaYZYZlost .
agYaZXbZlot
WiXYYdcXlott*
XhYZZYdYlottery
ZYaaZZhZlottery .
dYZZaZeYlove*
XgYaZeXalu
dWWaaYjYlua
YZZaaafZlua #
YZhbbYXaluan
dWXaZagZluc
dXYaaZdZluc #
lUYZZVhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXZZlunch .
fZZabaXalunch on
gYaaaZXalunch was
fZZaaZXalunch with
dYYaZYfalunches
hYXaaZbYlung
dZYaaaaZlung $
ZYZaaYgZluoi
YiXaZXdXluon
dfYaaYWZluon $
eZWZaZlSluon*
dZXZaZlSluong
VdYYZckTluong $
WZZbaagZluong bao
YaZaaZfYluong co
XZaaaafYluong cty
XZaaaZgYluong cung
jZaZaYWYluong giup
nYZZZZTYluong kho
jZaaaaUYluong nhan
WZaaaahYluong t
UaZZaYnWluong thang
WZaabahYluong thu
XZaaaagZluong thuc
WZaaaZhZluong tuan
XZZaaahXluong ve
edZaaYXZluot
dXZaafXZlut
bYZaagXalut $
YZkaaYXZluye*
YZjaaZXZluyen
ZZgaaZYZluyện
YaeaaZYaluận
dbhYYTdWly
WdfaaYXaly #
ccdYYWdXly $
jWZaaaUaly @drinks
kWZaaaValy ca
YadbaYaZly hoa
YYaabagYlyft
aVbZYbbelà
cVbZbbfWlàm
baZaaZcZlá
YYgaZZeXlái
YXbZacdZlâm
dYXcXYVjlãi
WZZbbZiYlãnh
dZaaaaZalèo
cdZaaZXalê
bYdZaYeYlên
ZYZaacdZlì
aYYaaddZlít
cZaaaZZalòng
dZaaZZbalô
YcZaaZdZlông
YYZabafZlúa
cYZaaZdZlúc
addZZWbYlý
cZaaaacYlưng
fYZaaZYalươn
caXZZbiUlương
ccZaaZYalượt
Ybaaaacalạch
cXeZZYcalại
Zaaaaacalạng
cXZaaZcalạnh
ZdaaaaYalạt
aWbZZXhclấy
dbdaZZWZlần
bXZaaYaelầu
YeZaaZYalẩu
dZZaaZdZlắp
YfZaZZbZlặn
YZYaagdYlễ
YYgaaZYalệ
YcaaaadYlịch
dZaaaZYalọc
gZZabYYalốc
XeabaZZalớn
WXhaZXgZlớp
YaZaaZZflời
dYZZdZaZlợn
ZaaaaZcalụa
jWaYZYdXm
iXaZZYaYm #
dcdYXeXVma
dXYaZhWama $
bXfaZYbZmac
jYYZaZXamacb*
jYYZaZXamacbook
iYZZaZYamacbook $
fZYaaaYamacbook m
eYXYXademach*
cZYZYcgXmachine
XcZaaYhYmachine $
YXZbaYiYmade
XYZaaZiZmade $
ecXZZeZWmai
fYZbaeVYmai nha
YZZaaYhZmake*
YZZaaZhZmakeup
eecXXbZWmam
dbYaZdXZmam $
XYYZYjaamama
YZZaZhYamama $
eYZaadXZmama*
gaXZYcdWman
eeZaZYXZman $
hWYZfYaXmang
bYZaaZdamang*
bYZaaZdamango
WcXaZeeZmara*
XcXZZedZmarathon
YWZaaedamarathon $
cXXZZYfbmarc*
cXXZZYfbmarch
fYZabaXamarch #
YZZaaahXmarch $
cXYaZYiXmark*
cYZaZZfYmarket
ZZXaaZgZmarking
eXZaZYeZmart
dYZaaYeZmart $
YZibbYZYmast*
bgVXXaVjmat
hdWYYcUcmat $
XZabaaXgmat bang
ZeXaYXdematc*
ZdXaYYdematch
YdYaaZeZmatch fee
YdaaaZdYmate
XXkaZXbZmath*
XXlaZXbYmaths
YiZaaYYZmati*
YhZaaYYamatinee
dYYZZXhZmatt*
YZZaaZYgmatu*
YZZaaZYgmatured
cWkZZYaXmau
eYgZZYXZmau $
ZccWbeeRmay
bXabaYgXmay #
XeWYfhWXmay $
XZZaaYgZmay ao
hbYbYYXamay bay
XdXbafXamay dua
XfiZZXXZmay tinh
YYZeaYYgmbb
YZZdaZYfmbb $
YYZaaYiZmc
YbWVTghdme
ZYZZafaZme #
ZYXVUgffme $
daaYWacbme .
XXZZaWoYme @giving money
aZabbYeXme @refunds and paybacks
ZZaaaXfZme a
bZaabYeXme back
VXZbZVqZme cho
ZZaZZXjYme chuyen
fgYbaXUame con
YZabaYgYme for
deYZZdVZmeal
fYZaaZYameal deal
hWXZYfbXmedi*
fYYaZfWZmedicine
iXZbaZYameij*
iXYbaYYZmeiji
gWYaYcbZmen
WdXZZdgYmeo
YYZaaagZmerc*
YYZaaagZmerch
eYZZeZYZmerr*
eZZaaZYamerries
dZZaaZYamerries size
fYZaaZZZmet
eZaaaZYamete*
fZaaaZYameter
dZaaaaZameter $
mWYaaYXZmetr*
kWZaaZXZmetro
gYZbbYXamg
jTUYYecdmi
hVWYZVegmi $
fZaaaZXami goi
iYYaaZWami ly
gYZaaYYami quang
aXYaZgbZmi tom
cZZaZZdZmidn*
cZZaZYdZmidnight
gcYaaYWZmien
hWYaaZcZmien*
hWYaaZcZmieng
iXYabZXamieng $
eZZaaaYamieng dan
aXYaaZiYmile*
cYaaaZcZmiles
YZYaaZhYmilestone
YZYaaZhYmilestone #
gWXZaYgYmilk
jYZaaZWZmilk $
cXaaaZdZmin
gYZaaZYaminc*
gYZaaZYZmince
fYZaaaYamince $
fdYZZfUXmine
iYZaaZXZmine @asking
ccTYYheVminh
beXYYeaXminh $
dYaaadWZminh @giving money
hXaaaZWaminh @meals and snacks
hXaaaaWaminh an
XbYZZYhamini
XbYaaYgZminu*
YZZabZhYmiss
XdZaZdbYmiss*
dXZaaZcZmiếng
cTchWdcWmo
YYYfZXgZmo $
dYYZaYfamo @groceries
bYZaaYeamo rau
fZZaaZYamo ruot
cYYaaZYgmobi*
cYYaaZYgmobile
aWeZYdcYmoc
YYkZaZYZmodu*
YYkZaZYZmodule
XccZVZdcmoi
ZefZYXaXmoi $
XZWabZgcmoi @giving money
dXYbbZdamoi @groceries
YYZbaagZmoi @receiving money
YacdZZbZmoi @times and dates
XZYaaZedmoi dong
ffWZZXfUmoi dua
fYYaaZaZmoi dung
ZXYbbddYmoi nguoi
XhYeYYWdmoi thang
aVWZedjWmom
XYZbZjYamom $
ZYaaaYgYmom .
YZabaWiYmom gave
YaYaYWkZmom sent
bXYbZhYZmoms
dWfZZXdXmon
YZfbbZYZmon $
aRYWbeegmone*
ZRaWbedgmoney
ZXXZYWgimoney $
XXebZgaXmoney for
eXaabZbZmong
bWecTeYbmont*
cZdcTeYZmonth
eXcZaXfWmonth $
bZccUeVbmonth .
YYccWdZcmonthly
WcdeYXeWmonthly $
eVdYYbZbmonths
cXeZaXXdmonths $
dZZaYfXZmore
cWZaaXiYmorn*
cWZaaYhYmorning
ZYZaZZhZmorning $
jYZaZZYYmort*
jYZaZZYYmortgage
jZZaZZYYmortgage $
fYYZZfYYmosq*
ZZZZZfZamosque
cbbYXbfVmot
dZaaaaZamot @household things
dYZaaaaZmot @times and dates
YYYbagZamoth*
XZZaagZamother
aaaWdcdWmove
XiZaaYYamovi*
YhZaaYYamovie
YfZaaaYamovie tickets
dYZaaZcZmowe*
ZYZaaaeamowed
VVYZYbifmr
YWXaZXrXmrs
YYYaaYkYmu
cZcgfaVSmua
beVlYWYYmua #
XYZaaZiZmua ao
XdfZaYXamua cap
dZYfaZYZmua chung
ZaZgZaZYmua co
hYZaaZXamua con
lZYYZYZamua dat
mYXXbXXbmua iphone
XYdZaYgamua lai
hYZaaYXamua o
jZXZaYYamua sua
iZXYaYYbmua thuoc
dZYeZYYZmua trai
WYYZiXfZmua xe
ZeedacVTmuc
hYZaaYXamuc $
XWcaYjYZmuc @giving money
ZYZgdYZZmuc @savings and investments
YWcaYiYZmuc cho
YhaaaYXamuc huong
iXaZZYZZmuc thiet
YXabaeaamug
lYYaaXZYmui
kYYaaYXZmui #
eZZaaYbZmui $
YWYZYigYmum
XXYaYieZmum $
ZZaaaZdZmum paid
aYYbZgYamums
WVXaYmeZmung
YYZaakWamung cuoi
YZZbahWamung tho
XXYaaYkZmung tuoi
gXYaaYcZmuoi
fZZaaZYamuoi $
gWVZZUehmuon
lYYbbWYXmuon $
hXYaaYaZmuon*
hYYaaYaZmuong
eaaaaZYamuong $
XfeaZZXZmuse*
XfeaZZXZmuseum
YgYaaaYZmuseum $
eZZaaaYamuối
eYZaaaZamuống
aZZYbdZcmy
eYaaaYbZmy $
XXZaZZchmy @car fuel and parts
hYZbaZXamy @electronics
ZZfYWkXWmy @family
dXZaYcdYmy @friends and flatmates
XYYZZddcmy @people and firms that pay
jYZaaYZXmy @rent and housing
ZaYcdYeWmy @savings and investments
XYZYZeafmy @school and books
ceaaaZXZmy @times and dates
XZZagZeXmy @wages and income
YeZaZXcZmy @weather and sport results
eZZaZacXmy account
YYaaaZfZmy bike
ddZaaYaZmy bit
YZYaagZamy brother
YYabZYhZmy cut
eYdaZaXZmy daughter
YYaZaZecmy old
bcdYdbYVmy own
gfXZZYXYmy part
XZaaaZhXmy paycheck
hYZbaYXamy phone
jXZaaZZYmy room
acZXYahYmy share
YZZaZgZamy sister
YXgbaXcZmy son
abfcXYYYmyse*
acfcYYYYmyself
WeZaaYfYmyst*
WeZaaYeYmystery
dYdaaXZamà
ZYgaaZaZmàu
bYZaaeXamá
fZabaZXYmái
dacZbWeWmáy
XcZaZcdZmèo
hWXZZdYdmì
dbYZZbdXmình
ZYcaaZcamôn
beYYabZZmùa
fZZaaZaZmũi
YZZaaaeZmưa
YZYZaZcemướn
jYZbbYXYmượn
hYZbaaXYmạng
eeYaZcVXmất
YdXaZeaZmấy
YZbaaacamẫu
edYaaZWZmắm
gYaaaYYZmắt
WdYaaYXimặt
ZcWZXggWmẹ
dZaaaZYamệ
XZZaaafamổ
deWZZWdamỗi
dbbZYXcYmột
dZYaaYcamớ
ZVcYYcbdmới
dZZaaaYamỡ
ZedaacVXmục
WXZaZidZmừng
cYZabZcamực
aYYdaZeYmỹ
geeXVbZUn
WefaZYZYn #
dYZaaZban @refunds and paybacks
gcYaaYXan a
dYZaaZban back
aceYebVWna
YdeYecVXna $
YeaaaZYanach*
YeaaaZYanachos
XhYaaYaZnail
YYaaaZeanail*
ZYaaaZeanails
eacZVaacnam
eZYaaabYnam #
eUcXYdbbnam $
gZYcZZYZnam .
eYXaaWiXnam @loans and debts
UZZbaYkZnam tra
kZYbaYXXnam vay
cYYaagWanam vien
dTfYYceWnang
iUfaZYZYnang $
dZaaaaZananh
dZaaaaZananh $
iaZaZYXZnann*
iaZaaYWZnanny
jaZaaYVZnanny salary
ikUeXUWXnap
nYXYaZXZnap #
jZXfYWWZnap $
XiZZaZYanap game
YfZZaaYanap lien
fYaaaaXanap them
jXZaaXaanapp*
jXZaaXXanappies
gYZaaYZanappies $
YXXZaghWnau
aaaaaXfZnau @gifts and occasions
aXZYbYgbnay
bXZaaYiWnay #
aSeWdVianay $
dfWZeXYXnay .
ZZZaaadZnay chay
XXYZbZianay chia
YZaaaaeanay dc
YZZaaahXnay duoc
hXaaaZWanay minh
ZZdZaZcZnd
YZaaaZgYne
YZaaaZgYne .
naXZYXXZnece*
maYZYXWZnecessities
kXYaZYYanecessities .
adfZZXZYneed*
WUXaYeggneig*
YXZaYXgeneighbour
XXYaZZfeneighbours
aYaaaZdaneighbours #
lXXZaYaYnem
jYXZaZaYnem #
hXZbbZXanep
YYZaaiXaneph*
hdWYZYcXnet
YdZaaacZnet $
cXZaaZfYnet .
XlYaaaXXnetf*
YlYaaZXXnetflix
YhZaaaYZnetflix $
jYSVgeYZnew
hYZaaYYZnew @clothes and shoes
WXYaZfeanew @electronics
eZZaaZYanew @medicine and doctors
cZaagYXYnew @rent and housing
cZZaaZcZnewa*
cZZaaZcZnewark
XVYafcfXnext
YWZbadfYnext door
agYaZYbXng
bYiaaYXXnga
ghXZZYWYngam
bVZebWYfngan
cXXfcYShngan hang
baZYXbdbngay
cccYYUbdngay $
UelYYeVXnghe
ZXXdYfcYnghe*
XZZeZYgZnghen
XYZeZYgZnghen .
ZZaaagXZngheo
WXYaaegYnghi
bZbdYbcWnghi*
bZYaaYeZnghiem
caceZWbXnghiep
bccdZXXYnghiep $
aZaaaZcanghiệm
cZYcaZbZnghiệp
YZeaaZaZnghề
fXYaafYYngo
aUdYXfadngoa*
aUeYXeaengoai
YZZaacdangoai $
fZaaaYZangon
eXZaaYbangot
aYYaaYdcngoài
bYeaZbYangoại
feXYZfWXngu
eYYaZYdZngua
hZZaaZWZngua dai
WeYXYbbfnguo*
WeYXYbbfnguoi
YfYbbZaYnguoi #
bcVYZbdcnguoi $
beWYZbXdnguoi .
ZZaaagXZnguoi ngheo
WZZbbYbhnguoi ta
fWWgXbdWnguy*
gXXgYXdXnguyen
cZZaaZdZnguyên
caaZYaabngày
cXZcbYZcngân
XeZZZacbngười
eYabbZYangọt
dYZaaeXZngủ
bZZaaZdangừa
fWUYcZdcnha
ZYZaaZhYnha #
jUaYcZUfnha $
iZVbdbbSnha .
YZaaaYeanha bac
WZaaaZhZnha chi
cZZaaWgXnha cho
WVYabcjYnha co
WdaaaXgYnha hang
XYZbafdXnha moi
jYXaZYWbnha thang
dYZaaZdYnha tro
VheZZXaXnhac
dUZWabfcnhan
SZXZaZifnhan $
lZZaZWXZnhan cuoi
YZZaaaadnhan du
nYaaaYWUnhan hang
VaZaaajXnhan luong
WZZbaZbgnhan tien
jZaaaZUYnhan vien
eUXWebadnhap
lZXbaaXVnhap $
UdgYYeeTnhat
WhXaaWgYnhat $
YYXaaZlXnhat duoc
ZZdaaaZanhat n
YlYaaXYYnhau
eeYaaYWanhay
bffXXaZXnhe
dhdYYWWYnhe .
dXYZZcdYnhi
cZYaaZeZnhi $
cXYaZfaYnhie*
bZcYYgdUnho
fYZaaaWanho $
fYaaaZYanho mat
hZZaaYYZnho rang
eVaYfWeXnhom
YZYaaZiXnhua*
YYZaaZiXnhuan
YYZaaZiXnhuan but
ZZZaaZfYnhuận
eYVZbYecnhà
dZZZbeXYnhân
aaaaaZcZnhãn
adcYYbaYnhé
dXYZdYdZnhóm
XecaZYbYnhạc
bdZaaZXanhảy
bdZaaZaZnhất
iZZaaXXZnhẫn
aXXZZXgenhận
eXXYdaabnhập
WceZZcbXnhật
ZfZaaYaZnhậu
ZZYaaZhYnhặt
badaZdVZnhỏ
bZYZaZeZnhổ
ZZZbbYfZnhờ
cXdZZXfYni
YZZaaZhZni $
gZZaaaYYnien*
gZZaaaYYnieng
gZZaaaYYnieng rang
UjUYXWfhnigh*
UkWZYWdenight
WhYaZYYfnight $
XaZbaZfZnight .
ZYaabaeZnight shift
XcWZYYegnights
XbXZZZchnights $
aeZaZZZanights .
fcZaZZXanit
fcTXWcfZno
XbXYYcecno #
eWXaZdfXno $
YXZbbZgano dua
kZYaaZWXno nam
XbfYXdfVnoi
aeXaZeZZnoi $
eXfZZWcYnon
cYYaaZfYnong
YaaaaZeZnong $
gXZabZYZnood*
gXZaaZYanoodles
eYaaaaYanoodles $
XZaaaZgZnoon
hVcfXcTYnop
ZYdZaYXgnop $
nZYabXXWnop tien
ZfYZZYYenort*
dZeXWbcZnot
cXXaaXjYnot $
cWdaZdYYnot play
fXZZYafYnote
YeZaabaYnoth*
YeZaZbbYnothing
XeZaacaZnothing .
bfbYYXWdnove*
haYZeXZWnow
cYZaaZeYnow $
eYZaeYZZnow .
eZaaaaYYnow was
XYYaYhcZnu
fccYYVeWnua
gYZaaZXanua @health and units
YZZbaZhYnua @times and dates
kXZabYWZnua can
iYZaaYXanua ky
YZYbaZhYnua thang
edYYZdXYnumb*
eeYYYdXYnumber
beYZZdYZnumber #
hdaZZUcXnuoc
cgdZZZVWnuoc $
eYaaaZaZnuoc .
fYaaaZYanuoc leo
kWZabYWbnuoc mam
eXZaaYbanuoc ngot
XYYZeecYnuoi
deYZZYZZnuon*
deYZZXaZnuong
afZaaZXanuong $
ZXYZZdccnurs*
bYZZZebZnursery
bacacVcZnày
XeZbaYaanó
bZaaaacYnóng
YcdbYWbcnăm
gaXaZXcYnước
bdZaaZZanướng
ggWdYVYYnạp
ZZZZaecYnấu
dYbaadXZnằm
gWZbaaZanẵng
dZaaaaYanếp
gZZaaZXZnệm
aYYaaYhYnốt
aXeaZbYanội
fYbeYaWZnộp
eYYbaYfXnợ
bXcZaXfZnửa
YZZaZddanữ
bdaaaZYZnữa
gdZXXcbUo
bdYaaYdXo #
cZZaaYeYo @meals and snacks
cgYZaYXao @places
bYZaaZdao @shops and brands
cZZaaYdYo banh
hYZaaYXao cho
dhYZZXZYoc
fXYaYXZgocto*
fYYaYXZfoctober
dYZaaZXdoctober $
bcYdZZZYof
dffXYWbVof #
cfZaaZWZof @alcohol and going out
YYZhaZYaof @electronics
eiYZYaVZof @family
fWYfZYaZof @groceries
gXYaaZdYof @times and dates
WXYYZfbfof @wishing and planning
ZZZYfZcZof my
cYaeaaYZof that
cbXZYbhVof the
WYYYZfbeof them
eiYZYaVZof us
afXZXdeWoff
YcZaZYeZoff $
YaZaZZgZoff the
YYZaaiXZoffe*
YYZaaiXZoffering
gVXZZcgWoffi*
fWYZZcfWoffice
fXYZZebXoffice $
iZaaaYWZoffice chair
nXZaaYVYoil
fZaaaaYZoil #
kXZbaZXZoil $
cZXYXVlbold
ZYabaYgYold @friends and flatmates
hYaaaZXaold ones
fYZaZcYZoliv*
dWXaZiZYom
bbfVTYgcon
iaXaZXcXon #
YXgaaZZaon @buying
YXjaaZXZon @school and books
accYXdcXon @times and dates
XcYaZYiYon a
YXgaaZZaon books
cZYaaZfYon call
fZZabaXaon march
bfcZYXVdon my
YeYaZfXZon sunday
caZXVZdeon the
XeZaaYeYon top
aeYaYbXconce
cdScbZcYone
cXZfZXcZone $
YbZaZXceone .
ccYaeXaXone @times and dates
aeaaaaWaone at
YcaaeYaZone day
iXZaZcXZones
fXZaaZaaones .
XXeWedeUong
dYYaagWaong $
YYjaaYXaong @groceries
fYZaZdWaong ba
YYjaaYXaong nghe
hXYaaZbYonio*
gXZaaZbZonions
cYZaaZdZonions $
XWjZZXgXonli*
XWjZZXgXonline
ZZjaaYWZonline $
ZeYZYWjYonly
ZYYaZYjZonly $
ecYYZXeXop
XfYZZXgYopen
XfYZZcbYoper*
YgZaaZYZopera
XWYaagfYorde*
YWYaafeYorder
YYdaZYeZorga*
bXXaZZZhot
cYZaaZYfot $
eYXYXeXdothe*
eYYYXeYdother
gWYZebaXour
XbSUfbbjout
YZWXfWZjout $
afaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
cUYZZeadout of
afaaaaWaout show
XdZaZXfYout the
ZcZZfZaYout to
YXZaZbfaouts*
YXZaZbgZoutside
ZYaaZbdaoutside the
YYYaZYeeover
cZZaaZYdover the
YXYaaZkYover*
YYYaaahZovertime
YYZaaagZovertime $
dbcXdbYVown
dYZaaZcZoyst*
eZaaaZYaoyster
YcYZaYWip
fbYaaZYZpack
ecYaaZYZpack $
haXZZXfXpack*
iZZaaaWYpackage
iZZaaaWYpackage $
ccZaaZZZpacks
YYeaaZdZpage*
YXdaaZeZpages
YXeaaZdZpages $
cbYWWXffpaid
aWYYZWfipaid $
WXfZZefVpaid .
WfZbaXgWpaid for
YZYaaYgcpaid her
fYabaZZZpaid it
XYZaaVkcpaid me
YZZZZZbfpaid out
hZaaaZYWpaid rent
cXYZZbeapaid the
gZaaaZXYpaid tom
XYZZbZcepaid up
XhWZZbcYpain*
YdYaaYfZpainting
iWYZZYeYpair
faZZaZXapair*
fbZZaZXapairs
gZaaaYYapana*
gZZaaYXapanadol
gXYaaZbZpane*
hdYaaXWZpant*
iXaaaYXZpants
ZeYZYXhYpape*
dWZaZYhZpaper
YXZaaZiZpaper @weather and sport results
YXZaaZiapaper round
fZZaaZZapara*
fZZaaZYaparacetamol
fYZaaZYaparacetamol $
XdZaaeYZpare*
YZabafYZparents
XgYZZXfYpark
YfYZZYeZpark $
aeYaZYWgpark*
beYaZYVgparking
aeZaaZYZparking $
eedYYWbWpart
efeYYXWXpart $
XYZbaZiZpart time
YdWYedcXpart*
cZZaaZdZparts
XeYZXedYparty
YdZbYZcaparty $
glWYZXVYpass
hhXZZXUZpass $
ZVYaYeecpass*
YYZbaebapassed
ZZaaaZeYpate*
XdXZZfdXpatr*
YXdZaYXhpatt*
YXdaaZWgpattern
aTcXfUkapay
XYfaaZeXpay #
WXXaaYqVpay $
ZaZbZZgYpay day
YYabaafYpay for
ZZaaaaeYpay from
WYYaaZmWpayc*
WYYaaZmWpaycheck
XZZaaZhXpaycheck $
fYdZaYaWpaym*
fYdaaYaXpayment
fZdZaZWYpayment $
WXYaaZdgpayo*
XXZaaacfpayout
XXZaaaedpayout $
bYZaaXhYpays
dcZaaZXapeas
ZZZmXZYYpens*
ZZZmXZYYpension
XcXZYaiYpeop*
YdWZYbhYpeople
aeXZZZeZpeople $
XZaaZceZpeople .
XYYaZYlZper
XYYaaZkZper @health and units
XYYZaZkZper diem
afZZZZcXpers*
mXYaZXZYpetr*
mXZaZYWYpetrol
kYZaZZXYpetrol $
fZabaYYapetrol for
lXZaaXYZpha
ZbWYXdcdphai
cYZaaYgYphai #
beccWeZUphan
dYdeZYXZphan $
eYabbYaaphan em
dfYYZWcYphan minh
cYYbafYZphan t
ZXebbZbZphap
cXeZZXcYphar*
dYZaaZdZpharmacy
gZZaaZYZpharmacy $
aXXaahbYphat
YYYaaafaphat to
iZXXYXcdphe
hXaaaaWaphe #
kUZaaZaZphe $
XYYaaefYphep
dcmXXScUphi
cbhZZWYYphi $
YZfbaYYaphi cho
eZbZaaXZphi chung
maYYZYVZphi gui
Xaaaaaeaphi lop
XafbabXZphi thang
XgeaaYWZphi thi
cWVhXXagphie*
hYYaaZbXphien
XYXhYZZgphieu
YZYfYZZdphieu $
fgXZaXZXphim
deYZZYaYphim $
eZaaaaZYphiên
YZZdZZadphiếu
jbXaZVbYpho
hVZaaZaZpho $
fYZaaaXapho bo
gYabaZWapho ga
dXYaaYeZphoi
faSXXdYiphon*
mWYaaYYZphone
fYZaaZZaphone $
eYaZaaZaphone top
dbSXXdYiphong
eeXYZWTjphong #
beXZZVZgphong $
YZYbagZZphong bi
eWabaZdYphong gym
eXabaaWbphong t
aYabaYhVphong tro
VgeYXVXgphot*
YYhaZYdYphoto
YYYbaZYhphotos
acYYXfhTphu
fZaaaZYaphu $
WXYbaYnXphu cap
XZYbafcYphu huynh
VYibaXeXphuc
bXYZZhZZphun*
bXYZZiZZphung
YfdZZcYWphuo*
bXfaabZXphuong
hYZaaYXaphys*
hYZaaYXaphysio
eZaaaZYaphysio for
ZYcaaZbapháp
aYYaaebZphát
faYZZYbZphê
ccgZZVcWphí
dbWZZWahphòng
bdZaaZZYphú
aXYaZcbdphải
aeZXYdcXphần
hWZbaYaZphở
bWZaYefXphụ
XYfbaYcYphục
XVhaZXgZpian*
XVhaZYgZpiano
ZYfaZYcapiano lesson
ZfXZZXfYpick*
aXZZaZgZpicked
cXaZaZeZpicked up
XcXaZYjYpiec*
YYZbZZjYpiece
XdXaaYeapieces
gYZaaaYZpier*
fYZaaaYZpierogi
dcYaaXcYpill*
eYaaaZYapills
dZZaaaZapills #
eYXaaYdapin
YgZbbYZZpint
XiYabZWapint*
XiZaaZWapints
YhZaaZXapints $
XeYaZYeZpitc*
XfYaZYdZpitch
ZdYaaYeZpizz*
ZdYaaYdZpizza
gbYaYWcYplac*
gcYaYXdXplace
fXZaZXeYplace $
dYYfYYcYplan
dWXYYgfXplan*
gXZaaYaZplas*
hYZabZYZplasters
eZaaaZZaplasters $
YYZaXkYaplat*
YYZaYkXaplate
XodXXaWWplay
cmXZZXXZplay .
XeYZXcgXplay*
ZXZaZYiZplayed
dXYZYddYplea*
gYZaZcYZplease
fYYZZeYZplease .
cYZZaYZeplum*
ahcZYZaVplus
YXdaaYfZplus $
YYZaZfdYpock*
YYZaZgdYpocket
YZZaaecYpocket money
YjZZaZXZpoke*
YfZaaZZapokemon
ZhZZaZYZpoker
hXYZZYdYpoli*
fYYaZYdZpolicy
gYZaaaYZpolish
fYZaaaYZpolish shop
ZXZbaYhbpony
XXZaaZjZpood*
XXZaaZjZpoodle
XXZaaZjZpoodle $
YaZaZZfZpool
XiZaaYYZpopc*
XiZaaYYZpopcorn
YgaaaYYapopcorn $
XZYaZYgeport*
XYZZmYXZpot
cfZaaZXZpota*
aeZaaZXapotatoes
fXZZYYgYpoun*
fYZZZZdYpounds
fYZaaZYapowd*
gYZaaZYapowder
eZZaaZYapowder $
iXZZaYZZpowe*
hXZZaZaZpower
ZZZaaZeZppl
YZgaaZYZprax*
YZgaaZYZpraxis
YZgaaZYZpraxis @school and books
ceXeYYaYprem*
deWeYYZXpremium
cZZZaZeZprep*
iUdZXjUYpres*
iYZaaXYZprescription
gYZaaYYaprescription $
XXZbalWapresent
ZZZaagXapresent $
XYZbahYapresent for
fZZaaZZapressure
dZZaaaZapressure pills
addaZXaZpric*
adcaZXaZprice
eWhYYXcXprin*
eYXZZYfaprints
hYYZaZaaprints $
YYYaZYlYpriv*
ZYYaZZjZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYiZZZcYproj*
XYhZZZcYproject
bYYaZZgZproo*
jaXZZcWYprop*
bcZaZcXZproper
YdZYgZYZps
YdZYgZYZps #
YdYZYXiZpub
cYZaaZfXpubl*
YZaaaagXpublisher
jXZaZYaYpump
gZZaaZYZpump #
WYZaaZiZpump*
cWabgdXWput
UbUehhSbput $
YYZaYahaput a
dbYYdaaXput in
dXfYXeYZput the
aWYZZZeeq
bWYZZZfdq #
chXWWjYVqua
bYYabgWaqua #
ZbXaaVjZqua $
XYZaahYbqua @giving money
XXYabjXbqua cho
XXZbZiYbqua cuoi
bhYZZbWZqua muc
XcYdWZecquan
bWZaaWedquan #
UfeeZWcWquan $
kYcaZYVYquan*
jYcaaYVZquang
iXZabaWaquang #
eZZaaZZaquang ech
eaXYXWbgquar*
bWZaYYfcquarter
eYYZZYbcquarterly
bdYZYYYequarters
fYZaZZbZquat
ieXaZWYYquay
jVaaaZXaquay $
iWXaZeYYque
hYZaaZYaque thu
fWeZZXbYquen
hZXaaZYaquen mua
XfZZZZdZquid
YhabZXZZquil*
YgabZYZZquilt
XYYZZegYquin*
ZgZaaYYaquiz
XigYZXZXquoc
XTUiheYZquy
eXXXZXffquy #
YaZdZZeYquy $
YZYZZiYaquy @benefits and allowances
YZYZZiYaquy khuyen
ZZaaagXZquy vi
ZThXYeXfquye*
bUhYYdTfquyen
cXhZaXYZquyen $
ZZYaagZaquyen gop
YYXaaefYquyet
YaZaaXhYquyet toan
ZaZaaeZaquyên
ZaZaaZeZquyết
dXdZZXXequyền
YZfabZZaquyển
YZaaaeaaquà
acZaadWZquá
aYZaaYfZquán
eYcaaZZZquên
cYYYZYecquý
eZZaaZYaquả
eZYaaaaYquản
dZaaaZZaquảng
aZZaaZdZquầy
eYaaaaYaquẩy
YYabaYecquận
YdeaZZZZquốc
WYVhgeXYquỹ
dUaWiUecr
XZZbaYiYr #
fWWWiWbcr $
djWZZWcWra
eZaaaaXara @shops and brands
hXabbZWara cho
dXXaaZgXrac
fYZaaaYZrac $
XiYZYeXZraff*
XiYZYeXZraffle
eXYaZYfZrain
YWYahYeZrain*
fVWYZgdYram
bYZaagXYram $
ceZaaZXZrame*
ceZaaZXZramen
iXZaaXaZran
pdWZZVVXrang
edXZZXcZrang $
YZYaZZiZrate
YZZaaZgZrate $
kWXaZXdZrau
iXYaZYaarau $
hYYaaYaZrau muong
ZbeZZXeXre
YZZaaYhZread
dYdaZXcZread*
dYdZZXcYreading
aUiXXWdgrece*
dWWZZYegreceived
XYYaaZfdreceived $
YYYaaaiYreceived .
jZZaaaWYreceived package
YYkaZYYYrecert
YYkaZYYZrecert $
jYYZZZZZrech*
jYYZZZYZrecharge
XceaZZbZreco*
XXYZZkaZred
ZdeaZYYaref
XXeZaYiXrefe*
YYkaZZYZrefr*
YYkaZZYZrefresher
YYiZZZYZrefresher $
WaYaaYkZrefu*
WbYaaYjYrefund
XYYaaZiZrefund $
YYaabYgarefund for
WXhZYYhYregi*
cXYZgYcYregu*
XYZaZZkYremo*
XYZaZYjZremoval
ceXZZYdYrene*
mcVYWUPnrent
oVXaYVUhrent $
eXabZZWdrent for
VYZaaZWlrent from
WaaaaaYgrent received
ZdWYXWblrent*
aeWYXXeerental
cgZbZZXXrental $
XYZbZZYjrented
YZabaZYgrented out
cYaaaZWfrents
bdYaZYbZreso*
YZYaZZderest
WXZaaYkZrest*
WYZaaYiarestaurant
dWfZYXeYrevi*
mWYaaYWZrice
gZZaaZYarice $
gYZaaYYarice for
YfXaZYeZridi*
XfXaZYfZriding
bYYaaZgYrien*
cYYaaZfZrieng
hZZaaYXZrieu
YfYZZXfZring
bZYaaZdZriêng
eZaaaZYZriêu
dYYaaYdZro
XgXYaYfZrobu*
YhZaaZYZrobux
YgZaaZYarobux $
caacVYbdroi
YYYaaagaroi #
bYeZZYXdroi $
cVYfYWecroi .
dZZaaXeYroi @feelings and greetings
eaZaaXcYroi nha
gXabbZXZroll
eZZaaZYZrong
ZVXXhhdVroof
YZaahaYZroof .
YZZYehXYroof fund
hhWYWVWgroom
WcZaZYcdroom #
fkYaZXWWroom $
jZZaZZZWroom in
cXZaaZfYroom*
YYZaaZhZrooms
YXYaaiZZrose*
YXYabiZaroses
XeVXcdhVroun*
XeVXcdgWround
YfYZZXfZround $
ZYZbZgYaround for
YgZaaZYaround of
dYZZZZeZrout*
dYZZZZeZroute
YiYaaaYZrow
YYYaaZWmroya*
YYYaaZWmroyalties
ZYYhfYXYrrsp
eXZZaYfZrua
aZWeXbiVrun
eXYaadaYrun $
YZaabYfYrun .
cYYZZcfXrung
iXXaaZbZruoc
fXYZaZcZruoi
dYYaaZdZruot
eZZaaZYaruot thua
dYZaaYbZruss*
fYZaaZYZruốc
eYYaaZdYrác
fZaaaaXarán
mYYaaZVYrăng
ZZZaaadarơi
ZXZaaceZrằm
accZaZYZrẻ
abZcXZZbrồi
ZZZaaceZrừng
dYZaaYdZrửa
dbWZZXgYs
dXYaZYfas $
ccYZgYYXsa
eeXaZWcYsac
YVlZZcaWsach
dYdaaYYasach $
YYdabYeZsach cu
YZgaaYYasach luyen
ZZeaaYaZsai
eXYZZXlUsala*
fYYZZXkUsalary
gYYZaYgWsalary $
YaZaaafYsalary credited
YaaaaafYsalary march
jZdXZdSYsale
hbfYaYUYsale #
YYYaaZkXsale*
YaZaaagWsalery
YaaaaagWsalery came
YYZaaZhZsales
XZaZaZiXsall*
XZaZaZiXsallary
YZaZaZiXsallary $
XYZZZZlYsalr*
XYZZZZlYsalry
XYZZZZlYsalry $
YaXZZdfYsam
YXZbaYhasams*
YXZbaYhasamsung
clVYYVZcsan
YiYbaaXYsan #
biYaZZWYsan $
iWZaaZXZsand*
cWXZcbdbsang
jXabaYWZsang #
cWdZZXgYsang $
aYZbaWhasang .
WYZaaXegsang ban
YZaaaaeZsang duoc
XYZaaZhZsang gio
VcbdeeUXsang muc
aVWZYfecsang nay
ZaaZgZZYsang tiet
cXZaahXYsanh
YYZaZgbasant*
YYYaZgbasanta
XgZabZaXsao
YeaaaabXsao $
gXYaadZZsap
bYdZYWiXsat
YZZaaafZsat #
aYXaaahZsat $
YZZZaafasat .
ZWZbaafasat for
XbbZaWiXsatu*
XbbZZWiXsaturday
YdXaaYgZsaturday $
cbVXdTdgsau
aYZaaZgXsau @insurance taxes and fees
XZZaaagYsau thue
gYZaaZYZsauc*
gYZaaZYZsauce
gYZaaZYZsauce $
gXaaaZXasaus*
fXaaaaYasausage
hYZYgZWYsave*
WWXcmXWesavi*
WWXdlXWesavings
ZZZXhZYcsavings $
jYZaaYWZsay
bXYZZedYsays
deeZZXWYscal*
ffYZZYXZscale
aeZaZcXZscar*
bdZaZcXZscarf
dXfZWbfUscho*
dXfYWafVschool
XXfaaWfaschool $
WZgaadWZschool fees
ceZaaYXZscoo*
gYabaZYZscooter
XfYZYXhYscra*
YgXZYXgYscre*
XcYaaYfZscreen
iYYbaZWascru*
iYYbaZWascrubs
ZhXZZYbZseas*
ahYaaZXZseason
XhZaaZXaseason pass
bdYaaZYaseason ticket
XgZaaZbZseat*
XgZaaZbZseats
ZeaaaaXaseats for
WhfXXbbWseco*
XgdYXbcWsecond
YfbaZdWZsecond hand
YYZaahYasecr*
YYZaahYasecret
YYZaahYasecret @gifts and occasions
YYZaahYasecret santa
edYaZXaYsee
YYXaajYasend
YZZaagYasend $
VTZWdjafsent
XYXZXigYsent $
XZZbbiXZsent home
YXYaaefYsep
cWZZaYiYserv*
dXZZZZgYservice
cXZZZafZservice $
YYYZaZjZsess*
YYZaaZhZsession
YZZaaafZsessions
UeWYfeeWset
XaYZZgeZset $
YYZaaXkYsett*
XYZaaYkYsettled
aYeZZXfYsg
gWYZZgWZsham*
eXZaaeXashampoo
dcUgUVfashar*
fgYZWYfUshare
ddYWXZiWshare $
iZbYaaYXshare phong
YXZiXZWfshares
ZYafXZZdshares .
ZZaeaaYashares of
WZZaYdiXshe
XXZbbdfYshe @giving money
YYabbZfZshe @wages and income
ZZaaaYeZshe gave
YZabbZfZshe paid
YYaaaZZgshed
cdWYWbeashel*
aYaZZYdcshell
ZYaaafXashelter
baYaZYhXshif*
baYaaZgXshift
YYZaaZhZshift $
ZZaaaadashift sunday
YYZabaeZshift x
YZaaaaeZshifts
ZdYZZZeYship
eXWZZdeYshir*
bYYZadbZshirt
eYYabZbashirts
dfYaaYWZshoe
iZWYZcaYshoe*
iYXZZbaYshoes
ebYZZdXZshoes $
YYaabYgashoes i
ZXYaaYhZshoo*
aaUWdaedshop
cdWYXbadshop $
hWcZZWeVshop*
gXYaaYfWshopee
hZaaaZbWshopee $
gYdaaXYZshopping
dYbccWcXshou*
abbdcXZXshould
babdcXZXshould be
dYYZZYeashoulder
WfXaaXhYshow
WfYabZdZshow $
afaaaZWashow but
ZXZbaYhashow dam
dWXaZedYshow*
eXYaZfWashower
XfhYYWaXsi
XiXYZYgYside
YYYZaaiZside @work done for others
ZXZZZZhZside gig
jXYabZWasieu
gYZaaZXasieu am
XYYaZYkZsign*
YZZZZYjZsigning
kYYaaYXZsim
eZZaaZYasim #
abcXXfeVsinh
cWZbaYeasinh #
WbWaZgdZsinh nhat
YYYnYYYZsip
YYZlZYYZsip $
XhXaZdXZsis
XYeaYjXYsist*
XYfZYgYZsister
YYZaaZhZsitt*
YYZaaZhZsitting
deWaaYZZsix
hdWYYdZWsize
gdWYYeaWsize #
fZZaaZXasize l
fYZaaaXasiêu
XfYZhYYZskat*
WlXaZYaYski
YfZaaaYaski pass
XlYZZXaYskin
YhZZaZYaskin $
ddXZZYdXslee*
YYZaaZhZsleeve
dYeaaYXaslid*
YiZZZYaZslim*
fWXZYfdYslip*
XXZaYffZslipped
beZZZZZZsmal*
ceZZZZZZsmall
gYZbaYaZsnow
ebWVabXgso
icWZYWYeso #
fcWZeWcWso $
cbZaZYcZso thats
YZZZcYYhso tiet
hXYaaYZZsock*
hYYaaYYasocks
hYZaaYYasocks $
XiYZYXdZsoft
YiZaaYXasoft play
fYZZZYdZsoft*
UaXaZWpZsold
YXZaaZhasold #
YXYaaYjasold $
ZXZaaZfasold a
YXZaaZiZsold my
YYaaaZhasold one
YdaaaZbZsold out
YXabaZhZsold the
XgYZaYeYsom
XbYaYWkYsome
YdWYYdbdsome*
ZfZaaYZZsomebody
ZXZaaYcesomeone
TciZWViXson
XXYaaYlason $
geWZZWVfsong
XXeaZeaZsons
gZYaaZXasot
dZZaaZZasot $
eZZaaZYasot mua
gYaaaZYasoup
XhZaaXbZspa
cYZaZYYgspac*
YXZaZYfespar*
YYZaZYfespare
cdXaaYcZspec*
aYZaaYfZspee*
ddfZZaVYspen*
ddeZZaVXspent
eZfZZbWYspent $
bdYaZYeYspli*
adYaaYeYsplit
ZWYaahcYspon*
ZZabaXgYsponsor
YYZbaiWasponsored
WhWZZYXispot*
XgWZZYWispotify
YkYaaaYXspotify $
eabYYYWespri*
ZZbaaZYespring
YeYbaYeYsqua*
gYcZaXbYst
fZZabZYast #
gcZaZYYYstaf*
gcZaZYYYstaff
gYaaZZZYstaff @rent and housing
gYaaZZZYstaff room
dXfZYXfXstag*
cXfZYYdYstage
ZYZaaZgastal*
ZXZaaZgastall
XbYZZfeYstan*
YcYaafXZstanding
UYhYXdZdstat*
XaYaaeaZstation
YYhaaYZZstats
YYZaZZaistay
beXaZYcZstea*
XdYaaadZsteam
YeZaaaXasteam sale
dhWZZbWZstic*
efXaaYXZsticker
YZZaaZkWstip*
XZZaaZkWstipend
YZZaaZiXstipend $
hYZbaZWZstit*
hYZbaZXZstitches
XXYgYYagstoc*
XYZbbYbgstock
ZZafYZYcstocks
YXYaZYdhstor*
dfXXXWcdstra*
aZYZZWbistre*
gfXaZXXZstri*
hYYbaYYastrips
hYYbaZYastrips $
YZaYgZdYstuc*
YZaYgYeYstuck
eUbYeWadstud*
XYYaZZcgstudents
hZabaZYWstudio
hZabaaWXstudio $
fcZaaZXZstuf*
fcZaaYXZstuff
dcZXXbgVsu
fYYaaYcZsu #
dYYaaYgYsu $
iXZXXdfTsua
iZYaaXZasua #
hXfYaXWasua $
gZYaaZZasua @giving money
iYYaaXabsua cho
gZZabWYasua chua
eZaaaaXasua dau
fXYaaYfWsua lai
bYabaXeasua ong
mYZbaYVYsua xe
bXgaZXeXsuat
dYYaZYeZsuat $
ZiYZYYcXsub
XiZaZYbYsub $
YjXZZYbZsubs
XjYZZYcZsubs $
jYYZaZXasuc
iZYZaZYasuc khoe
cXYaaZgZsuga*
iYYaaYZZsui
aXYaZeeZsuit
ZYcaaZdZsumm*
ZYcaaZdZsummer
eWZaaabasun
fXZaaaYasun cream
XbXZXfhXsund*
XbXZYfhXsunday
WcYZaddZsunday $
jWZaaYXasuon
gYaaaYYasuon $
eYZaacZYsuon*
eYZaacZZsuong
eYZaadWasuong $
dXYaZYgYsupp*
dZZaaaZasupply
dZZaaaZasupply $
XcYaaZeZsurv*
aYdaaYcYsuất
cgfYZWZWsv
dgfYZXWWsv $
YgYaaYbaswim
XgfaZYWZswim*
XffZZYWZswimming
YgYaaaYaswimming $
XcZaaZdaswit*
XcZaaZdaswitch
bYZaaZdasyru*
aYZaaZeasyrup
fZZaaZYasyrup $
cXaaaZeZsàn
WXhZZdbYsách
cUXZZbfdsáng
YZZaaaeZsát
YaabaYaesáu
bgYaaaXZsân
YefZaZXZsĩ
XdXaYZiYsơn
XdXaZYgZsư
cZZaabaasương
fYaaaZYasườn
dZYaaZaasạch
ZfaaaaXYsạn
dYZaaYadsản
ZZaaaccYsếp
cYXZZdZdsố
dZZaaZZasốt
ZaXabYaesổ
YfZaaYaasớm
gZYaaYZZsủi
fZZZaaYasức
caWaZcfWsửa
iWbZZcWZsữa
acaWWbaft
abUYZWggt #
cYYbafXZt $
deZaaZXZt @giving money
eTcYYVegta
bYZbaZeXta #
hXYZZXgYtabl*
XZZaZYiYtable
kYZaaYWZtablets
iYZaaYXatablets $
eWYaaXgYtac
YiYaaZYZtag
aUVXYdfitai
gYYZZYWftai $
XZabaZgYtai @rent and housing
XYZZaZgdtai khoan
VZZbaYjYtai nha
YYZaaZhZtake
YYaaaYjZtake*
YZZaaZgataki*
ZZZaaZgatakings
ZZZaaZfatakings $
eYZbaXeXtalk
fecYXWdVtam
aYeZZYdZtam $
gYXbaYbYtam ung
VdWYZgeXtan
YaaaaadZtan #
ZYZZbZgatan $
SbXXXlbetang
YeYaZXYgtang #
XfYaZWfZtang $
XYZbbYjYtang ca
idXZZYXZtank
XYibbZYZtao
WhjYXVeVtap
WjfZaYWYtap #
ZWiaZXeYtap $
ZZfbaYYatap .
XdYaZYhYtat
ciXaZWaXtau
YbXaaZgZtaug*
YbXaaZgZtaught
jaUYYddUtax
leYZaYVWtax $
XZZaaagatax .
XXYaaaiZtax refund
YYZaaafZtaxe*
YYZaaagZtaxes
leXZZXUYtaxi
mWYaaYXataxi $
hVXaZWiWtay
eYZaaZeXtay $
fXYbZWeatay cho
hUeYXebWte
hZYaaaYZte #
bYgZYYbZte $
fXXZYedYte .
bgZaaZWZtea
ZeaaaaXatea $
WXXaZgfateac*
YZXbahYateacher
faabaYWateam
XYZaagcZtemp*
ZZZaagYatemple
VcfZYbeXten
XYZaZXUptena*
XZZaaYVntenant
YZabaZXftenant in
WdeZgWZXterm
YYfbaYbZterm $
XdcZgXXYterm .
hYZaaZYYtesc*
hYZaaaYZtesco
gZZaaaYZtesco $
lWcZYWaYtest
iYcaZYXZtest $
ZfVXXffWtet
aXZZZbgXtet $
XXmaaYXYtext*
XXmaaXXYtextbook
ZYfaaZZatextbook $
aZfXXgZZth
YYYbahaYth $
eXcaaYXeth .
YdgaZZXZthac
ZZgaaZYZthac si
eYcaaZYZthag
fcXZZXYfthai
gXZZaZbZthai $
UWdaYjbYtham
hfWYZWTfthan
cXZaacaathan*
cXZbbaZathang
dUcZZVeethang #
eabccUWathang $
ZfccbWXXthang .
bZdaZWbZthang cu
YYaaaafZthang luong
dZYbdUYcthang nay
fZZbaYcVthang thu
aUbZYfhWthanh
YYXaZgdZthanh $
aXZbbXhYthanh toan
bXZaadcYthank
bXZaadcXthank you
hYZbaYXathanks
bciYYcVXthao
cZadeVbWthat
eYZaaZbYthat @asking
cdZaZXcYthat*
dbZaZYcYthats
cbZaZYcZthats $
WYZaaXmYthau
bUfYXccbthay
fYXaaYdathay pin
acXWbbdathe
efcYYTbathe #
hZfZYXaVthe $
XYZaZYfethe @alcohol and going out
aXZaZecZthe @baby things
iXYYYdVdthe @bills phone and internet
cZbZXWdethe @buying
dbWXcUcethe @car fuel and parts
eYYZZcaZthe @clothes and shoes
XcZaaYeZthe @cosmetics and hair
YbZaZcdYthe @deleting
cYaaaZdYthe @drinks
bYaaaYeZthe @electronics
adaXddZVthe @family
TfcYWcbbthe @friends and flatmates
bgdZYWZYthe @games music and films
ZVXYidcXthe @gifts and occasions
hXZbaYZZthe @groceries
dYYaaZdZthe @health and units
bfXaZWeYthe @hobbies and garden
UdXZdhcVthe @household things
YZaaaZgZthe @insurance taxes and fees
aYYZYdiXthe @meals and snacks
cZXZYZddthe @medicine and doctors
adWZYadcthe @people and firms that pay
ebWYXbadthe @people one pays
edXZYdYXthe @pets
ZeXXVeebthe @places
VcYZYgdXthe @religion and donations
cZWXgaXethe @rent and housing
ZeeZYeVXthe @repairs and services
XWbgcWabthe @savings and investments
VdfZWbfVthe @school and books
eYZaZYcZthe @selling and takings
ZYaaaYagthe @shops and brands
WZcaYXjZthe @sports
YXZbaahZthe @subscriptions
fcZYVSdfthe @times and dates
YeYaaYdYthe @tools and materials
daWYfeXXthe @transport
cecZWbaVthe @travel
YZZfXdbYthe @wages and income
bdWYddaVthe @weather and sport results
cdYaZdaWthe @work done for others
YZaaaZgZthe bank
XZabaafXthe bathroom
fXaaYdXathe bus
ZdZZeXbYthe car
YXZaacfZthe church
ZfaaaZYathe cinema
YdZaaZcZthe corner
bXZaaXcethe dentist
gYZaaaXathe dien
XeZaadaXthe door
fWZbZZbathe family
cYcaZcaXthe first
fYaaZYXdthe flat
fYZaZeVathe food
YdaaYYXfthe garage
YYaaaZgathe gate
YYabagYZthe grandson
cXZZZYddthe half
ddYZiXVWthe house
WgeaXbXZthe kids
ZYZbaYgYthe lady
fYaaaaYZthe last
dZYbaXdZthe library
aXXaZcdcthe little
cWcZZVbfthe month
YXZbaYhZthe neighbours
bVXYfbadthe new
eXZaadZZthe office
fXZaZYeZthe old
aZZZZYafthe other
ZYZaYiYathe plate
YdZaZdYathe raffle
YYZaZZhZthe rain
aYabaZYfthe rent
YZZaaZaethe rest
YZZaeeYYthe roof
ZaaZZaYethe savings
VbZaZdfZthe school
aYaaaaYethe shop
ZZaaaZfathe till
cfZaZYXathe train
eYaaZaaYthe truck
caYaZXfZthe twins
WfZbZYeYthe two
hYZaYYcYthe van
cXaaaZdZthe warehouse
XYZagYdZthe wedding
gXZbYYeYthe week
eYZaZYfZthe whole
YhZaaZXathea*
YhZaaZXatheatre
YWXYdcedthei*
YWXYeddctheir
bSgdXWgathem
WXWiZXddthem #
gWZZaVjWthem $
cXYZagZYthem .
XagbbZXZthem ly
YagaaYXathem toan
ZeZbaZYathen
bXeaZYcYtheo
jcWXYfYWther*
dZaaaZYatherapist
hYZaaZYatherapy
fZZaaZYatherapy $
bdYZYfZXthere
XYaaagYathere @asking
YZaaagYathere are
ZbWYYUlcthey
XdYaZVedthey @giving money
eYaaaZaZthey @receiving money
YYaaaYecthey @wages and income
ZYabbWhYthey gave
ZZabbYhWthey paid
ZclXYVeUthi
WgXaZZgXthi $
XZhbbaXZthi bang
YZhZbaYZthi chung
YZhaaaXYthi lai
jaVWXZafthie*
dYXYZecYthien
haaaaWYathien $
mcYZYVYYthiet
ncZZYWWYthiet yeu
ZYYZaXchthieu
XZZaaddZthim
ebbdWVdWthin*
YcceXWeXthing
acYeZZaZthing $
iYaaaZXYthir*
gZaaaaYYthird
dcUdVaebthis
cdVeYcbVthis month
ZZaaaafZthis morning
cWZaYYiZthis week
eYZZZYdZthis wk
iWYaZcXZthit
gYZaaZXathit $
fZaaaYYathit ba
bZZaaeXathit bo
haZaaZWZthit heo
jXaZaYZZthiết
cZZaacYathiện
XaaaaaeZthiệu
caUYcedWtho
dXZaZbcZtho $
XYZaaYhZtho ho
eYZZZZdZthoa*
eYZZaZdZthoai
fYaaaaYathoai .
hbWZaXeXthoi
eYYaaYeZthoi .
ZYZaZecZthom
dXZZZfaYthon*
dXZZZfaYthong
bZZaaZdZthoại
fYWZYbiWthre*
eZXYYcgWthree
beYaZXfXthree @times and dates
YYabbagYthree nights
daWYeccVthro*
dXXZYdfXthrough
bdXZZdbXthru
ZeXYZWdethu
geXaaXbVthu #
gTXZZWgdthu $
ciYfYWWXthu .
ZdZZZacZthu @feelings and greetings
YYZabahXthu lao
gVWXfXbcthu nhap
WVXaaYihthu tien
VWeZaecZthu vien
ZmYaaXWZthua
ahZaaZXZthua $
XYfZadaYthua*
XYgZaYdYthuat
YZgZaYcYthuat $
fWfZZXdXthuc
XZYaaahYthuc @tools and materials
kXZabYVathuc an
XZZaaahYthuc tap
ZgXWXSblthue
WWXZbYggthue #
eWXZaYhYthue $
XZabbaWhthue cho
gWYaYYUjthue nha
YXabbaWhthue phong
kZXbaaXVthue thu
WiYbZZWethue xe
fUWaZiZYthun*
eUXaZiZYthung
jXZbbXWathung #
bZZaadYathung $
YZZbZhYZthung cong
jWWYbZiTthuo*
nXZaaWXXthuoc
eZXaaYcathuoc $
gYZZaZYbthuoc cam
hYZaaZXathuoc da
gZaaaYXathuoc ho
fZYaaZYathuoc khop
gYZaaZYathuoc nho
fZaaaZXathuoc tay
ZWWYddnSthuong
gXXZXfdVthuong $
XaaaZZgZthuong doanh
YYaaaahYthuong du
YZaaaZfZthuong nong
WaZZZZlWthuong quy
XZZaaZhYthuong tet
cbWYfWfXthur*
fXYaZZdZthurs
XYYagXfZthursday
YfUYZWdithuê
YZdaaZbZthuật
fYcaaYaYthuế
jYYaaXZYthuốc
bYXaZecZthành
cZbaaZZathág
baYbbWcbtháng
cWddYVdZthêm
daaaaaYathì
fbZaaZZZthôi
cZaaacaZthông
YZZaaaeYthù
cWYbafZathùng
YaZbafXathăm
aYYaacdZthư
eZaaaZYathường
VZYadYlWthưởng
ZZdaaaZathạc
XbgZZcYZthảo
YZZaaYhZthầu
YZfaaYbYthầy
acbZYdbWthằng
gdcYYWaYthẻ
eZYaaZbathị
hZZaaZWathịt
cZZabcXathọ
YaZaaadathối
ZdZaaYdZthợ
XgZZZYXfthụ
dYZaaZdYthứ
gYdaaYWZthức
cXddYYbYthử
YaaaaaeYthực
deZbYXZZti
YYhaaYaZtich
VkeXeaWVtick*
YkfYeVSXticket
dfeaYXVZticket $
XhZbZZYaticket for
UjXZYddYtickets
WhYaZYcatickets $
XYZbaXjatiec
gXXaYXkXtiem
jZZaZZWZtiem #
eWbXZWagtien
aWWZZiZdtien $
XaYdZdWdtien @giving money
bYYZeXfYtien @rent and housing
fZZZfaYXtien @savings and investments
lYWcbXWatien an
eYcaYXVgtien cho
aZZbZZeatien com
XZZbbYiXtien cong
XZcbaZeXtien day
jYWbaYTftien dien
VZXeXgVgtien gui
XXZaaalWtien hang
WYlbZXbYtien hoc
XZXaaZVltien lai
VYWaafkWtien lam
XWaaaYdgtien mat
WYZaYZlZtien mua
XYYbaVlZtien mung
sYXbYXSZtien nha
eeYaaYXZtien nuoc
kXYbaYVctien phong
XhYbaaYZtien san
bYYbaaVgtien thue
XaZZeadXtien thuong
hYYaZYWdtien tro
fYYbaYbYtien xe
WfhZZVdWtien*
TfiZZVeWtieng
WhVaaYhYtieng $
ZZfaaZYatieng anh
ZYZaaZeatieng dc
ZYYaaafYtieng duoc
ZZdaaaYatieng nhat
XZXVmYWgtiet
XZXVmYWgtiet kiem
mXYZaXYZtieu
iZYZaYXatieu .
dYaaaaZatieu go
YYaaaZiXtikt*
YYaaaZjXtiktok
ZYYaZZhatil
WXYaaZlZtill
YYZaaZgatill #
YXZabahZtill $
gWfYZcWYtim
XgXZYdeXtime
XYZaaedZtime #
YeZaaYdYtime $
hcYaZXaYtime*
gcYZZXZYtimes
YVeXXlbWtin
ZXZZZmXYtin $
ZZZZYfcZtin .
VcdVbcYbtinh
YdZZfZYZtinh vao
bbXYYdjTtip
cdYaZYdWtip $
YYaaaYhYtip from
XYaaZajYtip jar
YdYZZXiYtipp*
YXZabXjYtipped
YYZaaYiZtipped $
ZZabbXfZtipped me
VWeXYdmVtips
YYZZaZkXtips $
YYZZaZkYtips .
ZZaaaaeYtips tonight
YZZZahYZtith*
YZZaahYZtithe
YZZaahYZtithe $
fYZaaZYatiu
dZZbZYbZtiêm
gZYZaZZatiêu
WffaZXaYtiếng
YaZXhYXdtiết
eZaaaZZatiếu
dYaYaWcctiền
YZZaaYfatiệc
YZYaaZhZtiệm
ecZYbcaTto
XbXYfecWto #
cZfZYUZeto $
eYaaaZYato .
fXYZXhXato @family
ZYeaZeXZto @giving money
kWYZfXYYto @places
egZZZYXZto @receiving money
ZZaaZfZato @religion and donations
gYabaZWato @travel
cWXaZaiYto a
gYabaZXato airport
fZZaaZYato be
ZYZaaYhZto loi
XZZaZiYbto mama
XYeaYgYZto my
XjZaZZXato play
YYYaaagato roi
cfYaZXaYto see
bZbVdfdUto the
gXZaaZbYtoa
ZVeZYajWtoan
YZfaaZaZtoan #
YZZbaZfZtoan not
ZXhZZYeYtoc
aTbXdVkctoda*
aTbYdVjbtoday
bZaaZZdZtoday #
XXXaZZnYtoday $
aUdXeVdctoday .
ZZhaaZXZtoei*
ZZhaaZYZtoeic
iXZaaZXZtofu
cYaYYchUtoi
YYYbbahZtoi #
eWfZZXbZtoi $
aZZbaYeZtoi .
WYZaaZjYtoi nay
XcYaaeaZtoi qua
WYabbahXtoi thu
hYZbbYWatoi vs
iXZZYYdZtoke*
fYZaZZbZtoken
gXaaaaYZtoll*
gXaaaaYZtolls
hUaYXhaWtom
YZbaaeXatom #
hXcZYYcYtom $
bZZbbZeYtom @giving money
hZZaaZXYtom @refunds and paybacks
XZabbZgYtom @wages and income
gZabbZXYtom back
fXZbaYZatom nhay
XZaabZgYtom paid
aYZaaYaetoma*
fXXaagWZton
gXYdaZaXtong
dZZcaaXYtong $
YYZaaZjYtoni*
XXZaaZjYtonight
XZaaaZhYtonight $
ZYZaaZfZtonight .
deYaZXcXtoo
XdUVeZhatook
cbYZXWjYtook $
XgZaZXdZtook the
gXYZZfXZtoot*
eXYZZgYZtooth
jdWdXWbVtop
jbYeZYVXtop @repairs and services
YdZaaZcZtop of
jbYdZYVXtop up
eZaaaZZZtopp*
eZaaaZZZtopped
dZaaaZZZtopped up
dcYZZcZYtota*
ddYZZbZYtotal
acZaZcaZtotal .
WhXaZYhWtour
ZXYaaaiYtour #
YbYaYXiZtour*
YcZaZYeatournament
WYYZjYWgtowa*
XYZZkYWetowards
ZdZaaYcYtown
cZaaaabZtoà
cZZaZZdatoàn
YYbaZbfXtoán
cXaZZXdctr
eYaaZYabtr #
fYXXYUidtra
fWYabZdYtra #
ZbVYZVhgtra $
iVYbaaYatra bang
WYabbYjYtra cong
hXaaaaWatra da
dYgaaZXXtra gop
hZYXabWdtra lai
iZaaaZYWtra luong
iXXbaWgWtra no
XZYabZhZtra not
ZWXaZWhgtra tien
XcdaWcXetrai
gZZaaYYatrai @groceries
YZYdYaYhtrai phieu
dZeXWceVtrai*
haWZYeZYtrain
eeZaZYWZtrain $
gXabaZXatrain to
WXhaZXeYtraining
gUXZZedXtram
bXZaaYhZtram $
hYZbaYWatram xa
cdWYZYgXtran
acdWcZbXtran*
XagYYbdWtrang
YYfZbZcZtrang #
XWhaaYdZtrang $
fdXaYXbYtransfer
bWXZfcXctransferred
bWXZfdYctransferred $
YYYbaZhatranslation
ZZZaaadatranslation #
fWYaZYfZtrav*
eWYaZZgZtravel
XbaaZXhZtray
WfXYYeeXtre
ZYZZaagZtre #
YYZYZeZftrea*
YWZaaZhZtree
YbeYZWbetren
cgXaZYYZtreo
YfaedbWUtri
eYZXiZXYtric*
WefXYWYftrie*
YYaaaZiZtrim*
YXiZaYbZtrin*
XXiZaYcZtrinh
ZYdaaYcatrinh $
WciZfVYXtrip
YXhbaZXZtrip $
ZZfZdWbYtrip to
jSUYXdcetro
dZaaaZXctro #
dYYaZXiWtro $
ZYabbZWhtroi
fWdaaXbYtron
ceWXYbhWtron*
cdWYYbeXtrong
fdYZaXaYtrou*
fXZZaYcZtrousers
bYZaaYfZtrousers $
eUbZXbbctru
WabaaeZatru $
hVYaaXfYtrua
eVYaaYgZtrua $
gZZaaZWZtrua com
hYZabaWZtrua thu
eXYaaZdYtruc
aYZZeYfYtruc*
aXZZfYdYtruck
eUdZZbdXtrun*
dUdZZbdXtrung
hYZbbYXatrung #
dZXbaYcZtrung $
dYZaaaaZtrung .
aYYbbZeatrung ga
dYZaaeZYtrung thu
eZYaaZaatrung vit
bcbXXafZtruo*
eWWaZWgdtruoc
fXXbaYeZtruoc $
fZZaaaYatruoc co
abcYXbfVtruong
fWeaZXbYtruong $
agXYZXeZtruong .
YaYbaYgZtruong thuong
agVZZXZgtruy*
agVZZXZgtruyen
ZbaZaaeXtrà
cYYcZYZdtrái
bZaaaabatráng
XbcZaYadtrên
ZZfZaZaatrình
XdZddYZZtrí
YYabaYgatrông
eacaZbWZtrú
fWZaaYdZtrưa
YYZbaZfatrương
eYYaaYdZtrước
adbZZabYtrường
XYdaaebZtrưởng
cYZaadaZtrạm
eaYYYWfbtrả
ZbZZaafYtrận
XeYZZccYtrẻ
cYaZadaYtrị
gXYaZXadtrọ
eZbaaYYatrọn
aZYaaZgYtrợ
iZYaaZVatrứng
YYZaaaectrừ
cYZaaZbZtrực
aZahUedTtu
fYXYaeXatu $
hZYZabXZtu thien
fgUdXdbRtuan
aeYaaZcXtuan #
hWZZaYfWtuan $
fYZfYZYYtuan .
gdWZaYcWtuan nay
dWYYaXTqtuc
bYYZaYWjtuc $
YZaaaZYgtuc tien
UgZWXebdtui
YYZbbZgYtui $
XYgaZdaXtuit*
XYgaYcbXtuition
ZZgabZYZtuition fee
XeYaZXgZtune*
ZXaaaYhZtuned
ZXaaaYhZtuned the
ZcWZYbiXtuoi
ZeZaaYbZtuoi #
bWXaZbiZtuoi $
XgXZZcaZtuon*
XgYZZdaZtuong
dXZaaYdaturk*
XXYaagcZturn*
XYfaaYcatuto*
YZhbaYYatutor
YZhaaYYatutor $
WdZaaYgYtuye*
WeZaaYfZtuyen
YZaaaZeZtuyến
eeXcYYbVtuần
aXYaaafZtuổi
daYaZXfZtwin*
caYaZXfZtwins
dbZaZXbatwins $
YfZaaadVtwit*
YeZaaadVtwitch
ZYaabagWtwitch payout
chZWVShdtwo
bYdYXWcftwo @times and dates
YhZaaZXZtwo @transport
YZabaZfYtwo @work done for others
cXfaZZXctwo days
ZcZaaZbZtwo hours
YZZaaZaftwo nights
YgZaaZYatwo tickets
dYYaaaeYtwo weeks
cYZZaYccty
XZaaaZgXty tra
ZYZZZZdetài
deYaZYbYtàu
aYZbaZeZtác
dZYaaZXetái
bYZbaZeZtám
ZdYaacZZtân
bYZaaZeYtây
fYaaaYZatã
cYZaaZcatét
WcdYcXactính
dZaaaZZatíu
ddZaaXYatô
bYaaaeZZtôm
XbZZaYddtúi
YdZaaZdZtăng
eYYdZZaZtư
adaaaZYatươi
WeZaabbatượng
YZabaZfYtại
dZYaaZbZtạm
eZZaaaYatấm
YYZabZfatấn
YZabaZZetầng
WggZZXZXtập
dZaaaZbZtắc
ZXaaZjXZtặng
eYdaZZXZtế
XfYaZZdZtết
dYZZZdcYtệ
aZZaaZeatỉnh
aacaaWfXtối
YYZbaafatổ
dYZcaZaYtổng
aZZaaacatới
aXeaaYaatờ
XaZaaZeatủ
YYZZbZWjtức
ZXdZYddYtừ
bXZaaYgau
YXZbaZhau #
dWZaaYhXuber
eXabaZcZuber $
cWaaaaeYuc
cZaaaaZauc @groceries
dZaaaaYauc ga
YYiaaYXaudem*
YYiaaYXaudemy
cfeWVfXWunde*
dfeWVeXWunder
jXYaZYZaunder @buying
YYZaZgZaunder @giving money
ZYiaZYaZunder education
jXYZZYZaunder necessities
ZWWZZjfXung
YYZaajWaung ho
dYdaZYcZuni
YYYaaecZunic*
YYYfYfbYunio*
YYYgYfaYunion
XYZaaYYkunit
YYZaaZYiunit #
gZZZZZYZunit*
gZZZZZYZunits
gaZZZZYZunits .
XXYaaZlYuon
ZgfZZXXYuong
dYVfWSgfup
bZZZaaYdup #
eZWgXWbaup $
ZZaaaZeaup .
YZabaYfZup front
aXYZaZhZupgr*
XYYaaXYlupst*
XYYaaXZlupstairs
YYYaaZbfupstairs $
YaaaaZXfupstairs paid
fZZaaZaZurge*
gYZaaZZZurgent
gYZaaZZZurgent care
eiXZXaXYus
cgZaZWXaus $
feYZYbWZus .
ZVkYXVceused
fZZaaaYaused to
cYYaebYZusua*
cYYafbYZusual
cYYaebYZusual $
YYZaaZhZuốn
bcdaZZYZuống
ZiYaaYXZv
edWYYddWva
XYZaaYjZva #
bZYZZceXvac
hdYZaYXavai
fcYZaYXavai $
YgZaaZZavalo*
XgZaaZZavalorant
gUgYXUebvan
XYcaaZeZvan #
hYZbaZXYvan $
cYaabZfWvan phong
WfXgcXYXvang
aYYgYZcZvang $
ZZZhXZZbvang*
ZZZhXZZbvanguard
YgYheZSWvao
dYcZeYYYvao @friends and flatmates
XXZjfYXXvao @savings and investments
YhaZZaYZvao huong
chXXXdXZvao muc
dYcZfYYYvao nhom
ZaYehYXYvao quy
ZZZZaZcevao tai
cYXaagbXvat
cbUYYZibvay
hYXaaYdXvay $
WYZbaWnWvay me
YhZaaaYZvbuc*
YgZaaaYZvbucks
YidVUbcZve
WgcWWTheve $
XhYaZZbZve .
XjZbbYYZve @asking
YiYaaZXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXave @sports
bbYaaYeYve @times and dates
XjYbaZXZve @travel
XeYaaYeave ca
XYYabZiZve chai
YgYaaZYZve concert
hcYaYYXave may
fVXabXgYve sinh
WaYbahZZve so
cXYaaZfZve thang
YiZaaYYZve vao
jWZaaaXZve xe
XjYabZXYve xem
eZaaaZYavenu*
eZaaaZYavenue
cYZaaZcavest
gYZaZYbavet
bVZYYdbevi
iYYbaYXavi $
ZZaaagXZvi @religion and donations
ZZaaagXZvi nguoi
jZYaaYaXviec
cZYaaZdYviec #
jaZaaYXYviec $
hacXXeYUvien
eXXabXeavien #
hdeZZVWXvien $
gZYaaZYavien phi
dXYaZiWZvien*
YYZaajWavieng
ccXZZXgXviet
ZZYaaadaviet bai
hZZaaZYZviet*
hZZaaZYZviettel
XdZaaZcavinh
ZgZaaZXaviny*
YgYaaZXavinyl
ZXZaabgYvisi*
aYZaadbZvisit
iWYaaXaavit
fZYaaYZavit $
hYZaaZYZvita*
hYZaaZZZvitamin
fZZaaZZavitamin c
fYZaaZYavitamin d
fcbZYbYXviên
ZZZaaeYaviếng
ZaZZaaeZviết
faZaaZYZviệc
eXYaafYZviện
dYZaaYbZviệt
WeYaafXZvn
YZaaaZXhvnm
YZgafdZSvo
aYfaZXcZvo $
ZXeeYdXZvo muc
kaXbaYXZvo tien
ehVbcZUXvoi
UVYaZfefvoi $
fbYahWUZvoi @family
XiXaaXdYvoi @friends and flatmates
deZaaZWavoi @groceries
bYZaaeXavoi @health and units
gYZbaYYbvoi @medicine and doctors
XieaZYXYvoi bo
hXaaaaVavoi chi
hXZaaZXavoi dau
fYaaaYYbvoi nuoc
YYYgYYXgvon
XYZaagbZvong
XkXZaYaZvot
dbZaZaZavouc*
dXZaZabavoucher
hbgYZUZXvs
hYZbbYWavs ban
deVZYWbdvu
gWbYYdcVvua
jZYbaXXZvua tra
WdXaaecYvung
WfYaaYfYvuon
dYZbaZcYvuon*
eYZbaZcYvuong
cZZaaabZvuông
YcZfYZaZvàng
ZeYfcZWXvào
fYYaaYdYvá
ekVZZcTXvé
YZZaadYdvì
UccbeacWvô
ZZZaadZavùng
bYeaaYcXvăn
YdZaaabZvườn
XXhbaXbZvẽ
bTXZYbievề
aXZabYgZvệ
fYZaaZYavỉ
fZZaaZYavịt
ceYYcZYZvới
gYXaYdXavợ
ccYaaZYcvụ
fYbZZbZXvừa
fjWYXZbWw
WiYaZXcZw the
XYZaZZmWwage
YZZaaZiXwage $
WXYaaYpWwage*
VXYaaYpWwages
XYZaaZkXwages $
YZZZaZgZwages .
ZZaaaZfYwages in
YXZaaZhawalk
bXYaaYiYwalk*
YXZaaZhZwalked
cYZaaZdZwalking
cbeZXWdYwant*
bWfaYXeYwanted
bXZaaZfZware*
bXZaaZeZwarehouse
gaVYXaccwas
fXZaadZXwas #
gcYaaWcXwas $
YcaaadYawas a
fYZaYYdYwash
eWYZYbgYwash*
YYZaZYjZwashed
hXZaZcWZwashing
gYZaZcXZwashing machine
VdWZeeZZwatc*
hcXZZXcXwate*
gdYaaYZXwater
deZaaZXYwater $
fZaaaaXYwater bill
dXZaaYeYways
XdZaXhaZwe
aUWYffhWwedd*
ZUWYffiWwedding
YYZaYhbawedding $
ZaaaaYeZwedding balance
YZaaaXfawedding dress
ZaZbZgXawedding envelope
iSXZgVhWweek
XZZaaagYweek #
dXZbZYfZweek $
iVYaeXbXweek .
WfcVcTdeweek*
UhdYWWecweekend
VeeYXXbdweekend $
cXYagZdWweekly
ZccYXXdcweeks
acdZZZcWweeks $
adVfXVjWwent
XXZZZYlawent $
XdYaaYfZwent on
aeYeYXbYwent to
bdZaZYdXwere
XXYYYfjYwest*
fXYaZYeZwet
WgYaaZeYwhee*
YYZaaYdewhil*
YYZaaYdfwhile
ZYZbZgYawhip
ZYZbZfYawhip @weather and sport results
ZYZbZfYawhip round
dbhaZXVYwhit*
dbhZZXVYwhite
XXZaZfdawho
eXZaZXgYwhol*
dXZaZYgYwhole
fdYaaYXYwi
gdeYWaVYwife
XeYaZadZwife*
XeYaZadZwifes
jXZabZYYwifi
gYaaaZYZwifi $
bfYZZYbYwin
XgXZZebXwine
YgZaaZYawine $
fWXZfXXdwint*
gWXZfXXdwinter
iXYbaYYZwipe*
iXYbaYYZwipes
fYZbaYZawipes $
cgYWVafXwith
XdYaZebZwith #
XXXaaeddwith $
bfZaaZXZwith @friends and flatmates
fZZaaZXawith anna
fXYaaXeZwith my
deXZYYeXwith the
bXYZZYjYwk
eZZZZYcZwk .
YZeaaaaZwks
YdZaZXfYwon
ZYaaZZhZwon $
XZYaZfdZwood*
cfYaaYYYwool
iYZaaZXYwool*
YXZbaZiZword*
YXZaaZgZwords
ZZaaaadZwords at
jeWZaXZXwork
bdYaaZaZwork $
XVhYfWfXwork*
ZYiaZYYZworkbook
ZZhaaZYZworkbook $
YYcaYYhZworkshop
YcYYZgbYwort*
YcYYYgbYworth
bgaaaYXaworth it
XgYZZYbbwow
YYZaaYgawrea*
XgaZaZZawris*
fcXWXXgax
ffaYYVgVx #
YcUYXbhdx $
jWZabaWax quang
fdbXXbbWxa
eYYZYfaYxa $
ggVXYWgWxam
mXYZZYYZxam $
pWXaaXYYxang
gZZaaZXZxang #
kWYaaXbYxang $
dZaaaZYaxang day
hXaaaZXZxang di
fZZaZZcXxang xe
iWYZZdZYxanh
hYYaadWZxanh $
VWXZhgeXxay
YYZagdXYxay nha
iWaWdWabxe
cdXZZXaexe #
ecXZVWdexe $
kVZaaZXZxe buyt
YZYaaZhZxe cu
acXZdfXXxe dap
ccYafYXZxe may
fXZaaYcZxe om
gZYaYZWexe thang
UoXbaWaYxem
YfZaaZZZxem kich
XiZaaaXaxem phim
iXZaaYYaxeo
gYZaaZYaxeo $
fYabaYYaxeo tom
fYfZZWaXxep
dZYaaYdaxet
dZYaaYdZxet nghiem
WZXZehaYxi
ZZZaaWiZxi $
ZZZaaeZaxi chau
ZZZaadZaxi cho
jZYbaYXYxich
YXeZZjVYxin
YYYbaiXaxin $
fXeaZXXaxiu
YYaaaafZxmas
kWfZZXWYxoa
mXYZZYXZxoa xam
fXZaaZZaxoai
lVXZYXeYxoi
gXYZZXgYxoi $
fYaaaaXaxoi mo
gYZaaZYaxoi xeo
cVXaadeYxom
YXXaZXoXxong
XZZbaYhZxong #
gXdaZYYZxoá
YXYbZZiaxuat
fYZaaYcYxuon*
fYZbaYcYxuong
cZZaZZdZxuye*
cZZaZZdZxuyen
YYZbZZfaxuất
fZZaaZYZxá
XYZaeebYxây
YZZZZceaxã
dZaaaZZaxèo
aaZaaZbaxét
ZYZaacdZxì
gZZbaZYZxích
dZaaaZZaxíu
cYaaZbbZxóm
gXZaZYcZxôi
edXZZXeYxăm
kXYaaYZYxăng
eZZaaZYaxương
caaaaaZaxối
gYVZZebXy
iZXaaZXZy te
fbYZXYYeyear
fYZaaZYZyear $
cdZZXYYeyear .
ZdeZZdVYyear*
aYeaZdXZyears
adYaYXfYyen
lcXYYWbXyeu
idYZYXYYyeu .
WcYaaYhYyoga
cYZaaZdZyogu*
ddXaZeYXyou
dfZaZYXZyoun*
XWabbZjXyout*
XWabbZkXyoutube
ZYaabafXyoutube tra
acYbaYdYyên
jXZZZXbZyếu
YYZaaYgazip
XjYbaZYZzoo
ZZcZZadZán
bcYZaYeYáo
dYaaaZaaâm
ZYcaaYcaô
dYZaaZbaôm
ZXaaYdeZông
ZYaaaaeYúc
eZYZYdbYăn
adZaaaYađ
dZaaaaZađa
fYbaaZXađau
XXZbbYjZđc
edZYWcZZđi
dYaaaZcYđiều
eaZaaZYađiểm
gXXZaXbcđiện
gZZaaYXađong
faZaaZXZđà
dbYZYcbYđài
XeaaaZbZđàn
XgYZZYcZđá
WWYacdfađám
bcZaZYcađánh
aaaaZaZcđáo
ZYZaaZfZđã
cgXaaXcXđêm
XZZaahYađình
YaYcZbfZđó
dZeXXZZdđóng
ZXabaZfZđôi
dYZaaabYđông
XcZaaZbdđúng
XfdZaZYZđăng
aYZaaZfZđơn
fWaaZZacđưa
jXZbaYWađường
WWXaaWkeđược
bYZZeaaZđại
cYZaceYZđạp
YfZbaXbZđảo
YZZYfdbYđất
ZdcdYVbXđầu
dZZaZeXZđầy
hYYaaZXcđậu
dZaaaaYađắt
XXcZZcbcđặt
XZYaZdeađẻ
dYeaaZXZđề
XadYgYXcđể
eaZaaZZZđịnh
ZdbaaYaZđồ
aadYZcdWđồng
jXZaaZZYđổ
dcaZYbYYđổi
gdYZaYXZđộ
ZZZbaeZađội
YZZaZZafđộng
YYdaZYdbđợt
YYZaaacdđủ
aeaZYcbVđứa
ZYYaZfbZđức
dYdZZZYađừng
ZZYaaeZaấp
beZaaYYaốc
aZZbafWaốm
abfYeXWZống
cZZaaYeZổ
ceXZZcZXở
ZZZaafYaủng
cZaaaaZaức
bZYaaYgZứng`
