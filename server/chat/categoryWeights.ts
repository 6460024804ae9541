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
cecWWbbZ# #
fbeZUVab# $
adXacYZb# .
XjZaaZXZ# @alcohol and going out
fgUaYTae# @asking
ebXaZYcZ# @baby things
aYZabafX# @bills phone and internet
YcbWXbae# @buying
YXZaaahY# @car fuel and parts
dUWYZWig# @clothes and shoes
dcYZZYbZ# @correcting
WVadZegX# @cosmetics and hair
ZWaZYYgd# @deleting
afYZZYbY# @drinks
ZeZYWahX# @family
WbeXXfbY# @feelings and greetings
XXeaaYiY# @friends and flatmates
blXZZYXY# @games music and films
XYYaaYja# @gifts and occasions
XaaVadbf# @giving money
dSfYYVee# @groceries
cecYXabV# @health and units
aVXeaXiY# @hobbies and garden
abYZYbfY# @household things
YVgZZYce# @insurance taxes and fees
ZWYZZfgY# @meals and snacks
bWdZZXcc# @medicine and doctors
bUcZZWff# @people and firms that pay
bXdaZZcZ# @pets
cYZabXda# @places
aUWddXah# @receiving money
XYfbaYdY# @refunds and paybacks
VXYZYYmd# @rent and housing
XXYlYZYc# @savings and investments
ZWiaZWac# @school and books
WeYaaZfZ# @selling and takings
dZdaaYZY# @shops and brands
YeZZZYda# @sports
cacZZZbX# @times and dates
cWccdXXb# @tools and materials
XeYZZXhY# @transport
eZVZdeZX# @travel
WVfYfWcd# @wages and income
caXccVbb# @weather and sport results
YWdaaZgY# @work done for others
XeYYeXdY# a
eXYaaZeX# am
acXZZcYd# and
XYdaaYbd# b
gXZZaZcZ# bags
ZYZaaaea# bai
YZYaaZjY# ban
cYZaZZdZ# banh
gYZaaZYa# bat
WeWbaZgY# be
iYYabZXa# bich
YWhbaXeW# bo
fXaaaYbZ# boxes
ZZZfZaZZ# btc
gZYbaZXa# bua
aViZaWhW# buoi
XXZabYjZ# ca
gWWaaXjW# cai
hXYZbYeY# can
agYZZYbY# chai
aXXhfYZY# chi
ZebXWdXd# cho
XYZaaZjZ# chu
dYYaaYca# chuc
WXZZZXgh# chuyen
ZZXkaZYY# co
YecZXVhX# con
XZZaaaXh# cong
XYYkaZYZ# cp
XZdaaXfZ# cu
ZXZaaZhZ# cuoc
aWhZaXcZ# cuon
dhYZZZWZ# d
YZaaaaeY# da
WYZZbZjZ# dau
aeYaaZZZ# day
ibWaZZbX# days
YZZbaZfa# dc
ajXZZYdW# dem
kZYdaWYW# do
XYZaaafa# dogs
XYZaaZkZ# don
WYYaaXdi# dong
ZhWZZdaW# dua
WYZabZbf# duoc
XcZZZYgZ# each
lXYaaZVZ# eggs
YYYbbZha# em
ZgZaaZXa# film
XeZaZZfY# for
mXYaaXWZ# g
YeZaaaYa# game
ZeaaaaYa# games
iYYaaZXa# gb
bgWaZYbZ# gio
ZYZaaZga# girls
iWYabXbZ# goi
YZZbaafY# got
dbcYYVca# h
YZYaaaga# heads
gXYaaVfY# hop
ZYgbaZXa# hour
WWYaaZlZ# hours
XYaaZagZ# houses
dXeaZYcX# hr
VceZZYhX# hrs
iYYaYYbZ# in
aeWZafWa# inch
fZVZcbaY# k
icVYZcZY# kg
WXZbbZbg# khach
adXaYbcZ# kids
aeXaaeWY# km
hUVYZfeY# ky
hYYaaZXZ# l
bXZaaXbf# la
eZZaaZYa# lang
dYZaaZcZ# lb
ZaeaaZYa# lessons
gWWZZecX# lit
cXYaaZfZ# litres
cdYZZYcY# lo
iYYZbYXa# loc
heWbZYWZ# lon
YXYbaahZ# lop
feZaaYWZ# luot
eUYaaZfZ# ly
hWaYZYfX# m
XXabaYga# may
geYbZXVa# me
hXYabZXa# mieng
cYZaaZcZ# miles
cXaaaZdZ# min
dZaaaZaa# minh
fZgaZYYU# moi
aWdYZcbc# months
YfZaaaYa# movie
hYZaaYaY# mui
ZfZaaaYZ# n
XgYdZYVe# nam
ZYdaaZca# nd
cdYaaZZY# ng
bZbYXcdZ# ngay
ZeTYZbdc# nguoi
WZZbaYjZ# nha
UaZaaZcg# nhan
ZaYZZZbf# nights
dYdZaZXb# nop
fYaaeZXY# now
dXYabYfY# o
acaccZWZ# of
fdYaZXXa# ong
hXYabaYZ# pack
YXeaaZdZ# pages
WYZbaYde# paid
YeXaZZfZ# people
XWceYfbX# phan
bZaaaZWf# phong
YgZaaZXa# pints
gYZZZZcY# pounds
acXaaXeZ# qua
XfYZZZdZ# quid
YYhabYYa# quyen
XYZaaZhZ# rooms
ZXYaaYjZ# s
XfZaaabX# sao
ZfaaaZZZ# seats
ZZZaaafZ# sessions
YYZfZaYc# shares
eYYabZba# shirts
XiZbbZWZ# show
cZZaaZWd# so
dZcaaYZY# st
bYXaaYga# suat
YZZaaafZ# ta
XYZZbZiZ# tan
YZYaaddZ# tang
XZeXXgZa# th
gWWddYXb# thang
bWcaaYae# the
ZZZXfaYd# thu
dXYabfWa# thung
WeZaaYca# tickets
WhUaaYgY# tieng
gdYZZYXZ# times
cVgaYWeX# to
aXYZaZah# tra
WVjZaYeZ# trang
YZYaaZaf# trieu
jXYaaZbW# tuan
gZZZZZYZ# units
ZhWYZXbe# ve
hYYbaYYa# vi
hZYabXZa# vien
beeZZZYW# weeks
YZeaaaaY# wks
YYZaaZhZ# words
bgUXXcac# x
aYeaZeXZ# years
dbaXXadZ$
ggUXXdbW$ #
ecXYYXiX$ $
ebbWWadZ$ .
cgcZYdTY$ @alcohol and going out
dcaXXecU$ @asking
gXZaaXca$ @baby things
XZaaaZfZ$ @benefits and allowances
jbYZZXcV$ @bills phone and internet
YWaeXeZd$ @buying
edbXWVcc$ @car fuel and parts
cceYYVdX$ @clothes and shoes
YcbYbVdc$ @correcting
gWYaaYda$ @cosmetics and hair
dfXaZXbY$ @deleting
fcYYYXbb$ @drinks
hXYZZYcZ$ @electronics
bbdZXZcY$ @family
fZeWWZcX$ @feelings and greetings
cgXZYXdX$ @games music and films
XWXaajba$ @gifts and occasions
heZXbbYT$ @giving money
ncVZZUZY$ @groceries
hhZYaWXW$ @health and units
YdeZaXcX$ @hobbies and garden
bdXdXbcW$ @household things
gXYaaYcY$ @insurance taxes and fees
WYZabYcg$ @loans and debts
feWXXbcX$ @meals and snacks
mYXaaYWZ$ @medicine and doctors
cYZbaYeY$ @people and firms that pay
bXZaaYfa$ @people one pays
beYZZgXY$ @places
adbXXVfc$ @receiving money
haWYYWcd$ @refunds and paybacks
bYZaafYZ$ @religion and donations
hYbWUdZd$ @rent and housing
cdYZYXfX$ @repairs and services
bXddeaYU$ @savings and investments
bbgZXeWX$ @school and books
bdXZYXhY$ @selling and takings
dYZYYZiY$ @shops and brands
ZgYaaaYY$ @subscriptions
ccdYebbQ$ @times and dates
cdaZYXeW$ @tools and materials
ZiYZZXcX$ @transport
WhXZZYad$ @travel
ZbZaXVeg$ @wages and income
cccZYXeX$ @weather and sport results
decZZWaX$ @wishing and planning
iXYZYXeY$ @work done for others
YecbbZdS$ a
dXZaZYfZ$ after
bXZYeZeY$ all
YYZaaceZ$ altogether
ccXZYaeY$ an
dccWXYda$ and
fiWYfVXV$ at
bXZaaZhX$ back
YXYaaYlY$ ban
bchZZYXX$ bang
aYaaaZda$ banh
YeaaaaYa$ bap
fZabaZYZ$ bc
hXZaaYZZ$ because
bYaaaaba$ before
cZdZeYYY$ bob
gZZaaaXZ$ bread
gXaaaZXa$ bun
YYYaaYia$ buoi
eZaaaZYa$ butter
aYZaZYhZ$ by
iYZbbYWZ$ ca
jXaZZZXa$ cafe
dZZaaZaa$ cai
XbdZYYae$ came
eccZZZWZ$ canh
YYYaaeca$ card
XXXZZXkd$ cash
XaaaaafZ$ chan
eZZaaaYa$ che
iYYZZYcZ$ chi
feXaYXaZ$ chieu
ZhXYdWdX$ cho
fZabaYYa$ chua
YcWdZXfa$ co
aYZaaafZ$ com
XeYaZZeZ$ con
fXXZYfdX$ dai
fYdYaYaZ$ dau
YaZZhZZZ$ de
YcebZYcY$ deposit
gWYaaYcZ$ di
bfZaaZYY$ dich
jZaZaZVY$ dien
ZeXZZddX$ do
gYcaaYXY$ dong
ceYfYYXY$ dont
gWZaZYZc$ dua
adUcWeiU$ each
WZZZYZka$ etsy
iYZZZZZZ$ even
XYYZfcaZ$ every
hYZaaZYZ$ expense
YYZaaZhZ$ extra
eaaVXbbc$ for
UdXeWbhY$ from
fYaaaaXa$ ga
eZaaaaYa$ gas
YiYZZYbZ$ gone
eZZaaZXa$ gung
ceZaaZYZ$ hai
fdYaaZWa$ hanh
bZaaZYea$ hat
fYZZZYeY$ he
fYaaaaXa$ hoi
YZZaagZZ$ home
YZaaaZfZ$ houses
bfYZZfWX$ i
TXQffeea$ in
ZZZabZXg$ interest
dZaaaaZZ$ internet
XWXkiXXY$ into
XZZaaYiY$ invoice
XZaaaZfZ$ khach
aZZabYfZ$ khoi
YZZbdZcY$ ky
eXYaaYda$ lol
dYYaadYa$ luc
iXZZZXdZ$ lunch
YZaaaZgY$ luong
aXgaZXba$ ma
hYZbbZXY$ me
ceXaZYbY$ moi
dWcZZgYY$ month
ZdcYYWgX$ mot
cabbaZYa$ mua
gYZaaZXa$ muc
fYaaacXY$ my
bdZaaYbZ$ n
ZXaaaagY$ net
aYZaaYfa$ ngay
chXaaXZX$ nguoi
iXZaaZXa$ nhe
aYZaaZaf$ no
edaaaZXY$ now
eeZaaZUa$ nuoc
YYefaYZZ$ of
gmZTYhVQ$ of 1 digits
lZYYZXZa$ of 10 digits
dfaUXbdV$ of 2 digits
aVbcaZfY$ of 3 digits
cTZbbZga$ of 4 digits
lfbXXYWV$ of 5 digits
cdaWVecY$ of 6 digits
aVcZZXed$ of 7 digits
XRafcWka$ of 8 digits
WYYhYYeb$ of 9 digits
jgaUSVae$ of cents
ageZYUfV$ on
eeZaYdXW$ out
gYdbaYYX$ paid
dXZaaYfY$ phi
aeZZZbVe$ phong
XaaaaafY$ phu
WeYbaYfY$ plus
ZdaaaaZa$ popcorn
fYaaaaXa$ q
fdZaaZWa$ quay
dZaaaaYa$ rac
iYZaaYWa$ rau
YYZaaaiY$ received
fYaaZYXd$ rent
fYYaaYeX$ roi
eYYaZYeZ$ sat
bXfaZdXa$ second
eYaaaYaZ$ so
eYYaaYfY$ sua
aedaaYWZ$ t
ZacaaZaa$ tang
ZecYeXbV$ thang
heWXhUZW$ the
cZZaaZba$ them
dYZaaZcZ$ they
edWXXdeW$ this
fYZaaZYa$ thit
feYZZYaY$ thoi
eZcbaYWb$ thuoc
YaaaaZeZ$ thuong
debWTbbb$ tien
YfaaaZcY$ tip
XYZZaZkY$ tips
eeTWgiWT$ to
fZZaaaXa$ toan
XZYaYalY$ today
eZYaaZcZ$ toi
dbZaaXaZ$ total
XYZZiYXe$ towards
cWaaaadZ$ tra
YaaaaZeZ$ tru
cYZaaZba$ trung
WcfZYXbc$ two
gZZaaaXa$ used
bfZaaZWa$ va
XaYgeYbW$ vao
dYYaaYgX$ ve
XWdYZdea$ vo
haWZYaXd$ voi
dZaaaaZa$ water
XeZaZZeZ$ with
ZbYYZgbY$ worth
dcXZYXhY$ x
gXZaZZbZ$ xang
iYZZZZXa$ xoi
ZbaaadYZ?
ZcZaadZZ? ?
ToYVaadW@alcohol and going out
WhWaZYgZ@alcohol and going out #
akZXdTcV@alcohol and going out $
cdZaZXaZ@alcohol and going out .
YhYaaXaa@alcohol and going out @asking
XfabaZZa@alcohol and going out @correcting
XdZaZfWa@alcohol and going out @games music and films
WgYaZYeY@alcohol and going out @times and dates
ZiZZZYXa@alcohol and going out @wishing and planning
ZWZaaZha@alcohol and going out @work done for others
YgYaacXZ@alcohol and going out for
YhZaaZYZ@alcohol and going out voi
ZfaaaZYa@alcohol and going out w
bbaYUbcd@asking
dVaYYbcd@asking #
bcXXWafd@asking $
edWYYddV@asking .
acWXYbdb@asking @asking
aWdYZddY@asking @buying
gZeZZWZX@asking @correcting
ceaaaYXa@asking @deleting
adYaaeZY@asking @family
XZZaabfY@asking @feelings and greetings
hXZbbXXa@asking @friends and flatmates
bgZbaYWa@asking @games music and films
ZWZbaYga@asking @gifts and occasions
cZabXfTc@asking @giving money
abXdZXZe@asking @health and units
XYfZZZfX@asking @insurance taxes and fees
hYZabZWa@asking @meals and snacks
ZYYbaYbf@asking @people one pays
ZdYaacbX@asking @receiving money
YeaXZZYf@asking @savings and investments
WXiaaYdY@asking @school and books
fXWaZdcX@asking @times and dates
YVdZZeXe@asking @wages and income
ZeYaaYbZ@asking @weather and sport results
hdZZaXWZ@asking @wishing and planning
edZaaXYZ@asking @work done for others
bdWeXabY@asking a
aeaaaaWa@asking but
XYhbZXdZ@asking for
ecXaaYYa@asking free
YYZabZfZ@asking from
bdYaaYdX@asking in
edZaaXYY@asking my
ZYaaZgXa@asking put
WfYaZXfZ@asking the
ccZaZdXZ@asking you
facWZgYU@baby things
ggXZZaVZ@baby things #
ibYXddVW@baby things $
eXeZYcVa@baby things .
gYZabYYa@baby things @baby things
YZZbafZa@baby things @weather and sport results
YZfbZYaa@baby things na
hYZabYXa@baby things size
WWVeWhec@benefits and allowances
XYZZadgX@benefits and allowances $
bbZfYYXa@benefits and allowances .
mWWZXYac@bills phone and internet
iXYaaZcW@bills phone and internet #
lWadXVZZ@bills phone and internet $
hXZZZeWY@bills phone and internet .
kZZaaZXX@bills phone and internet @bills phone and internet
eZaaaaYZ@bills phone and internet @car fuel and parts
WfXYYWdg@bills phone and internet @giving money
hYaaaZXZ@bills phone and internet @health and units
iZYbbaWY@bills phone and internet @rent and housing
iYYbbbYW@bills phone and internet @times and dates
YZZaaYiY@bills phone and internet @wages and income
gYaabZYZ@bills phone and internet and
gZabaYXZ@bills phone and internet for
hZYabaXX@bills phone and internet t
bZaaaYdY@bills phone and internet to
faZaZaZZ@bills phone and internet token
dZaaaaZZ@bills phone and internet top
bZbdaXaa@buying
eXZmYUdT@buying #
dXcaTdbc@buying $
gZcacYaU@buying .
gXdZZXbY@buying @asking
eXfZaYYZ@buying @buying
dYZZgZWZ@buying @car fuel and parts
VhdYaYcY@buying @clothes and shoes
jXWWagWa@buying @electronics
hVdaYXYd@buying @family
dWXXgeZX@buying @feelings and greetings
ZeVXZaag@buying @giving money
gWXYZfZZ@buying @groceries
XcWYZddd@buying @health and units
XgWZaYfY@buying @insurance taxes and fees
YaZZaYfZ@buying @meals and snacks
iZXZaYYb@buying @medicine and doctors
VdXZaajW@buying @receiving money
gXZYaYcY@buying @repairs and services
XXXlgYYX@buying @savings and investments
ZdjYaXWZ@buying @school and books
XYfZaYeZ@buying @selling and takings
XbWZaZib@buying @times and dates
VfXYaYee@buying @wages and income
fgXZZYXZ@buying a
dYbZafWY@buying and
YcdaaZXa@buying cap
iYXXYXYg@buying dat
bWfZYdaX@buying for
YhYYYYae@buying in
hYZaaYWa@buying o
hXZZaZaa@buying of
YZeabZbY@buying on
jZXZaYYa@buying sua
bfWXZWbf@buying the
ZYYafXeZ@buying xe
hXWXaYdd@car fuel and parts
hcVZYWad@car fuel and parts #
hYZXaVdc@car fuel and parts $
eeYXfWVb@car fuel and parts .
aZZaaZeY@car fuel and parts @asking
daaaaaZZ@car fuel and parts @bills phone and internet
eZZaaaYZ@car fuel and parts @car fuel and parts
UbeYXdgX@car fuel and parts @giving money
eYZaaYcZ@car fuel and parts @health and units
eYYaaZdY@car fuel and parts @insurance taxes and fees
dZcaaZYa@car fuel and parts @medicine and doctors
bYZaaZYf@car fuel and parts @rent and housing
gZaaaaXZ@car fuel and parts @repairs and services
iZYaZZVe@car fuel and parts @times and dates
eWYfZbWb@car fuel and parts and
jXabaZWZ@car fuel and parts di
iWYaYdYY@car fuel and parts for
YZaaaZfZ@car fuel and parts on
hXZaZXdY@car fuel and parts to
gZaYVcdX@clothes and shoes
fZaYYbcX@clothes and shoes #
hYaZUdaY@clothes and shoes $
cWZaaYhZ@clothes and shoes .
bXZZabeZ@clothes and shoes @asking
gWYZaYca@clothes and shoes @buying
hYZabYYa@clothes and shoes @clothes and shoes
bYYaadbZ@clothes and shoes @family
WXeaafZa@clothes and shoes @giving money
eeZaaZXY@clothes and shoes @rent and housing
beZaaZYZ@clothes and shoes @repairs and services
eXYZaZca@clothes and shoes @selling and takings
WXYaZede@clothes and shoes @times and dates
kXYaaXYa@clothes and shoes and
gVXaYhZY@clothes and shoes for
gYaaaZYa@clothes and shoes n
addUYcdX@correcting
ZbWYYcgb@correcting #
ZfVZYaiW@correcting $
bWhaZXdY@correcting .
fXcZYeWZ@correcting @buying
jXZbaZXZ@correcting @car fuel and parts
eXZaaYdY@correcting @correcting
bZeaaXbY@correcting @feelings and greetings
YdZaZZda@correcting @games music and films
dcXaZcaX@correcting @giving money
eYdaaYYa@correcting @groceries
cYaaaZba@correcting @household things
hYYaaYVd@correcting @rent and housing
XeYaaZdY@correcting @times and dates
eYZabYdY@correcting @wages and income
WgYaZYca@correcting for
XYeZdeXY@correcting muc
cXdaZdYZ@correcting play
ZdaaaZZa@correcting qua
bfZaZaXZ@correcting the
XeZbZYda@correcting to
gfbYUadS@cosmetics and hair
aWYabYiY@cosmetics and hair #
kXXcWZdW@cosmetics and hair $
gZZaaaYZ@cosmetics and hair @buying
gcYaaZXZ@cosmetics and hair @cosmetics and hair
eVaaZWgZ@cosmetics and hair @giving money
efYaaZXY@cosmetics and hair @rent and housing
gZZaaaYZ@cosmetics and hair @shops and brands
XYebaZba@cosmetics and hair @times and dates
gXZaaYZa@cosmetics and hair and
WbYaZfcZ@cosmetics and hair for
bdbYZZZb@deleting
bdbWWbac@deleting $
cbXaZXbd@deleting .
YYabaeZb@deleting @health and units
YfYadZXZ@deleting @insurance taxes and fees
cXZaadZa@deleting @medicine and doctors
deZaZZYZ@deleting @transport
XdYaZYfZ@deleting to
iYYaaZYZ@deleting xam
ggTVXYfa@drinks
bbYaZYeZ@drinks #
igXYZWYX@drinks $
gdYYYYcX@drinks .
fZaaaaXY@drinks @bills phone and internet
YYaZaZce@drinks @drinks
YdaXZaXg@drinks @savings and investments
YeaaaZaY@drinks @times and dates
YYZZaacf@drinks @wages and income
fYaaaZYa@drinks leo
XXaaaZdd@drinks on
eceYZbbS@electronics
eYeVXdaX@electronics #
dfZaVeZV@electronics $
YYZfaYdZ@electronics .
cZZbZYda@electronics @bills phone and internet
YYZaaaga@electronics @electronics
kYWbYYYb@electronics @giving money
fZZaaaYa@electronics @medicine and doctors
fZYaaaYa@electronics m
eYaZaaYa@electronics top
YbbWbibU@family
dcTZYfdX@family #
cdUXcjZV@family $
ebZXbbcW@family .
ccZZccWX@family @asking
YXabZhYb@family @baby things
cXfZZWca@family @buying
bXdbaYca@family @correcting
cYZaaZcZ@family @cosmetics and hair
aaeXcdZW@family @family
bXYaZddZ@family @friends and flatmates
WhXaXhXZ@family @gifts and occasions
ZVVZcWmb@family @giving money
ebWaYfXY@family @groceries
bXWaZcea@family @health and units
fdaaYZVZ@family @meals and snacks
eWXaZebZ@family @medicine and doctors
cYYaadbX@family @people and firms that pay
ZYaaaZda@family @pets
VffZYeVY@family @places
YdcaZdXY@family @receiving money
YXYbZeda@family @religion and donations
ZZZaZZbe@family @rent and housing
ZYZYgYcZ@family @savings and investments
WWiaeZYZ@family @school and books
XYZaadda@family @selling and takings
XbeaZcXZ@family @sports
cUhZXhXX@family @times and dates
hXXaZacX@family @wages and income
YdXbZWhZ@family @wishing and planning
bbZaadYZ@family and
aZZaabdY@family bay
WfaaaXdZ@family chin
ZceaYYbY@family di
YXdaaXfZ@family dua
YceaZcWY@family for
XcYaZddZ@family ha
fXYZXhYZ@family in
YXeaaYdZ@family khoa
YaaaaYea@family lay
gYYaaZbZ@family lien
ZYZaaZfa@family moi
TYYaaekY@family nam
WZZaaeba@family nhan
XgYaadXZ@family on
ZZZbZYce@family sau
gYcYaZZY@family tu
aaaXXdcb@feelings and greetings
bVbdYcdX@feelings and greetings #
cYYWZcae@feelings and greetings $
caZbYYcb@feelings and greetings .
XcWaYefX@feelings and greetings @family
dcdYZVWe@feelings and greetings @feelings and greetings
YdYaabaa@feelings and greetings @gifts and occasions
fXXZfWeX@feelings and greetings @times and dates
ZeaVXaeZ@friends and flatmates
ZXYbbZhY@friends and flatmates #
bibXUcYZ@friends and flatmates $
eWZaYccZ@friends and flatmates .
XddaaYZY@friends and flatmates @family
YeYaYgVZ@friends and flatmates @gifts and occasions
YXZbaXfd@friends and flatmates @giving money
fXYbaXeX@friends and flatmates @loans and debts
ZZZbaXgZ@friends and flatmates @times and dates
YbaaaZeZ@friends and flatmates at
VpZWXZdY@games music and films
XjdYZWdV@games music and films #
XqVYZVdX@games music and films $
dfbXXWeX@games music and films .
YcabaYcZ@games music and films @asking
beXZZZcZ@games music and films @buying
YkXaaZZY@games music and films @games music and films
XeXaaWfa@games music and films @gifts and occasions
bcYaaZaZ@games music and films @giving money
XceaaYbY@games music and films @receiving money
daZaZYdX@games music and films @rent and housing
YUhaZYfZ@games music and films @school and books
XgZaaaaZ@games music and films @selling and takings
ZfZaaZYZ@games music and films @subscriptions
WedZZeYX@games music and films @times and dates
WiZaadVa@games music and films @transport
YddaZZaZ@games music and films @weather and sport results
ZfaaaZYZ@games music and films at
afaaaaWa@games music and films but
YfZbaZYa@games music and films with
WaYWcmdT@gifts and occasions
XebZYeaX@gifts and occasions #
aacVaidT@gifts and occasions $
abWXdfbX@gifts and occasions .
YbZafWba@gifts and occasions @alcohol and going out
XeZaZccY@gifts and occasions @asking
eZZaaYcZ@gifts and occasions @bills phone and internet
YYaaadcZ@gifts and occasions @buying
XXYaZfgZ@gifts and occasions @clothes and shoes
YcaaZfWZ@gifts and occasions @correcting
WXYbZmXa@gifts and occasions @family
YWZaagba@gifts and occasions @friends and flatmates
UcWZXkdY@gifts and occasions @gifts and occasions
fVXZZebZ@gifts and occasions @giving money
ZcWZZWlY@gifts and occasions @health and units
YXZafeYZ@gifts and occasions @household things
WefZYfWY@gifts and occasions @meals and snacks
XYcbbgXZ@gifts and occasions @receiving money
ZZZbZhXa@gifts and occasions @school and books
YYZabXga@gifts and occasions @selling and takings
ZbbZXdcW@gifts and occasions @times and dates
YYabaWjY@gifts and occasions @wages and income
ZZaaaXfa@gifts and occasions @work done for others
bcZaaaZa@gifts and occasions and
YYZbaXga@gifts and occasions at
cWYbYkXY@gifts and occasions for
fYaZaZYa@gifts and occasions top
ZZYYZebb@giving money
eYWXbYbe@giving money #
VabdVafa@giving money $
ecZUbhXW@giving money .
VbbXYebd@giving money @asking
aWcZdacY@giving money @baby things
fYWaaYYf@giving money @bills phone and internet
dYXXfWgX@giving money @buying
dYYaaYYe@giving money @car fuel and parts
ZcfZYdZW@giving money @clothes and shoes
YXZbahcY@giving money @correcting
efXZYcXY@giving money @deleting
hZYbbYYZ@giving money @drinks
aYcWahaX@giving money @family
bXWZZdbe@giving money @feelings and greetings
hgVaYbXW@giving money @friends and flatmates
YfZaaXba@giving money @games music and films
bXZaabcZ@giving money @gifts and occasions
XZdWbcac@giving money @giving money
dXZaaeaY@giving money @groceries
VWXZZhdd@giving money @health and units
YaaaaaeZ@giving money @hobbies and garden
gYZaaZZZ@giving money @insurance taxes and fees
cZYbeYYZ@giving money @loans and debts
YXaaZdeY@giving money @meals and snacks
eZZaacXZ@giving money @medicine and doctors
cWdaaXgW@giving money @people and firms that pay
dZXaafXZ@giving money @people one pays
ZXYaaiaX@giving money @places
cWcaZecW@giving money @receiving money
hXXaZgZV@giving money @rent and housing
bYZZaZbd@giving money @repairs and services
aXeZYgaW@giving money @school and books
WdZWbdZe@giving money @times and dates
XZaaeYdY@giving money @wages and income
acbZYdbW@giving money @weather and sport results
ZXYaadgY@giving money @wishing and planning
cYcZeXUd@giving money @work done for others
XXXaZgae@giving money a
fYZaaaZa@giving money bang
WfeZaXcY@giving money cai
ZXcZahcW@giving money co
YYabbZgY@giving money cong
XXYaZhZe@giving money di
VeYbachV@giving money for
ZZabaaeY@giving money from
jYYYXWhY@giving money gui
aXWZZeeb@giving money her
cYZaZYiY@giving money in
eXYaafYY@giving money it
XZibbYYZ@giving money lop
ZSWYXdhi@giving money me
cXYaZfcY@giving money my
fYbaeYWY@giving money na
gZYaaXdX@giving money nam
YZaaaZeZ@giving money not
cYYbaYgX@giving money on
YZaZZZbf@giving money out
eaeZYbWY@giving money qua
XYWZegWd@giving money quy
ZYYaaXah@giving money roi
cYbaZcaY@giving money thang
bbWYYgcY@giving money the
XZaaZYde@giving money their
eZXaaZbZ@giving money them
cXZaZada@giving money tho
hXdZYbYY@giving money to
jYbZZZWY@giving money tom
gYYaaYbZ@giving money truoc
dabeaaWV@giving money vao
bYadbaYY@giving money vo
hZcWYZeX@groceries
gZYYYeaX@groceries #
kWbXbXbY@groceries $
jdcXXTcW@groceries .
gYZbbYZZ@groceries @asking
bYZaZXbf@groceries @buying
YYYaZedZ@groceries @car fuel and parts
cYbZdcYY@groceries @family
dYZaaXea@groceries @gifts and occasions
fcbZZXaY@groceries @giving money
keXZZXXY@groceries @groceries
dXYaacbZ@groceries @health and units
fXZbaXab@groceries @household things
cgZaaYWa@groceries @meals and snacks
hYZbbZWa@groceries @places
cXdaaZcY@groceries @receiving money
eZZaaZba@groceries @shops and brands
aeYaaZYa@groceries @sports
dWdbaYeX@groceries @times and dates
dXcaaYcY@groceries @tools and materials
decaZYXX@groceries @weather and sport results
eWYaaZeZ@groceries and
cXZaZYfZ@groceries at
cWYaZebZ@groceries for
fYZaaZYa@groceries hai
bZZaaZcZ@groceries kho
gXZaaZaZ@groceries n
eZaaaZYa@groceries nua
dYYaaXgY@groceries rung
dYZbaZbZ@groceries so
eYYbaYba@groceries ta
beYaaYbY@groceries voi
cdaYWbdY@health and units
dYgWdSbd@health and units #
fadaWacV@health and units $
deUWXZbe@health and units .
cYYaadeW@health and units @asking
hYZabYXa@health and units @buying
WfYaaXfZ@health and units @clothes and shoes
hXZbbYXa@health and units @drinks
ZaXZZfcY@health and units @family
XhZZaZZZ@health and units @games music and films
XUVfYefc@health and units @giving money
gVXZadcZ@health and units @groceries
fYcaaZXa@health and units @meals and snacks
jXYaaXZZ@health and units @medicine and doctors
aXYaadcY@health and units @people and firms that pay
YWYaaYhd@health and units @receiving money
ZZZbZgXa@health and units @religion and donations
gYYaafVZ@health and units @school and books
XfZaaZZa@health and units @subscriptions
efXaaXYY@health and units @times and dates
YZZaaZgY@health and units @wages and income
YZZaaZfZ@health and units at
XfXbabaZ@health and units for
YYZaaZhZ@health and units in
bZZaadXa@health and units sua
WZYbbXdf@health and units ta
XYZbbZhZ@health and units x
UgcWVbgZ@hobbies and garden
XiXabYbX@hobbies and garden #
aebXXbfU@hobbies and garden $
XdZaaYfY@hobbies and garden .
XeXabZdY@hobbies and garden @buying
ZXcaZeaZ@hobbies and garden @giving money
gXZaaZaZ@hobbies and garden @groceries
YdZaZXae@hobbies and garden @hobbies and garden
bXZaaYfZ@hobbies and garden @household things
XfZaZYYe@hobbies and garden @rent and housing
YYZaaZgZ@hobbies and garden @selling and takings
YcYaaZgY@hobbies and garden @times and dates
YeZaaYcZ@hobbies and garden @work done for others
XbYaZfcY@hobbies and garden and
YdZZaYfY@hobbies and garden at
ZYZaaZga@hobbies and garden fair
ZXZbbZgZ@hobbies and garden on
daXWbddY@household things
eZWYYadc@household things #
gcSVefaW@household things $
eUYYebfW@household things .
YcZaaYfY@household things @asking
hYZaaYXa@household things @buying
gXaaaZYa@household things @cosmetics and hair
edYaZWdY@household things @giving money
YdZaaZcZ@household things @household things
eXZaacYa@household things @meals and snacks
WXZaadfZ@household things @people and firms that pay
YYaeaZcZ@household things @receiving money
YdfbZYXZ@household things @rent and housing
YZaaaYea@household things @selling and takings
YYaaaafZ@household things @times and dates
fXZaaYcZ@household things and
edZaYXaY@household things at
bUWZeffW@household things for
hYaaaZXa@household things machine
dbeXUZbb@insurance taxes and fees
dcgaWVYb@insurance taxes and fees $
acXYZcfV@insurance taxes and fees .
eYZaaaZZ@insurance taxes and fees @asking
XYaaaecZ@insurance taxes and fees @buying
XYbaaYbf@insurance taxes and fees @giving money
cXYYZZgZ@insurance taxes and fees @insurance taxes and fees
YYdZaZWh@insurance taxes and fees @loans and debts
bdXaaZeW@insurance taxes and fees @receiving money
WXYZaZhf@insurance taxes and fees @refunds and paybacks
WcbaaYdc@insurance taxes and fees @times and dates
jYWaaZXa@insurance taxes and fees @wages and income
ZZaaaaeY@insurance taxes and fees @work done for others
eWdZYdaX@insurance taxes and fees for
WYXZaece@insurance taxes and fees from
iZYaaZXZ@insurance taxes and fees y
eWaUYbag@loans and debts
bcXaaZeX@loans and debts #
fZcWWVbg@loans and debts $
YYZaZfXe@loans and debts .
WYZbaVhe@loans and debts @family
ZaaaaYeZ@loans and debts @groceries
jaZabaYT@loans and debts @insurance taxes and fees
ZZaaZeZa@loans and debts for
kZZaaZVX@loans and debts nam
YaaZZaZf@loans and debts on
iZYaaYYZ@loans and debts tom
jcWXXbcW@meals and snacks
jTZaZXfZ@meals and snacks #
ifTYYXcZ@meals and snacks $
cSeXXhfX@meals and snacks .
mZZabXUZ@meals and snacks @asking
eXZaaYeY@meals and snacks @buying
fYaaaaYa@meals and snacks @drinks
iXZaaYXb@meals and snacks @family
hWdZZbWZ@meals and snacks @giving money
iXZaaYaa@meals and snacks @groceries
cXcaaYdZ@meals and snacks @health and units
YZaaaZda@meals and snacks @hobbies and garden
eYaaaZaZ@meals and snacks @household things
XYZbajWa@meals and snacks @insurance taxes and fees
fVZaacaZ@meals and snacks @meals and snacks
fXZabYaa@meals and snacks @places
dXZaaYfY@meals and snacks @receiving money
eaaaaYYa@meals and snacks @religion and donations
cZaaaaZa@meals and snacks @rent and housing
eaZbaYYa@meals and snacks @school and books
ZZabaYfZ@meals and snacks @shops and brands
ZWYaaYkY@meals and snacks @times and dates
bZeaaXbY@meals and snacks @wages and income
bcXZZdaY@meals and snacks and
jcZaZXVY@meals and snacks at
fYZaaZYa@meals and snacks ca
eZaaaZXa@meals and snacks can
hYaaaZWZ@meals and snacks cong
fYZaaaYa@meals and snacks da
ffYaZaUZ@meals and snacks for
fYaaaZZa@meals and snacks go
fXabaYcZ@meals and snacks in
fZaaaZYa@meals and snacks long
XgaaaZYa@meals and snacks n
fYaaaaYa@meals and snacks nam
hXZbaYYa@meals and snacks o
edZaaZVZ@meals and snacks on
eYZaaZZa@meals and snacks sa
gYaaaZXZ@meals and snacks tai
eZaaaaXa@meals and snacks thu
fZaaaZYa@meals and snacks thuong
cfZZZcVZ@meals and snacks voi
fZZaaZXa@meals and snacks with
fYaaaaXa@meals and snacks xoi
mYYXXcaW@medicine and doctors
iVgZZVeW@medicine and doctors #
mbWXXbaV@medicine and doctors $
eYYZZfXZ@medicine and doctors .
hYabbYXZ@medicine and doctors @asking
dZZaaYba@medicine and doctors @family
gWWaYbcb@medicine and doctors @giving money
eYYaabZa@medicine and doctors @groceries
fZYaaYXa@medicine and doctors @health and units
icYaZYWZ@medicine and doctors @medicine and doctors
bZZaaZdZ@medicine and doctors @times and dates
gZYaaYXd@medicine and doctors @wages and income
hXZaaZYa@medicine and doctors and
fZZaaZZa@medicine and doctors c
iXYaaXbZ@medicine and doctors for
YZaaaYhY@medicine and doctors from
fZYaaZYa@medicine and doctors khop
gXZaaZYa@medicine and doctors n
eaZaaZYa@medicine and doctors nhi
caaaaaZa@medicine and doctors nho
gZZbbZXa@medicine and doctors o
iYXZabXa@medicine and doctors tim
WYVXXbii@people and firms that pay
aeYaaYeV@people and firms that pay #
eaZVVcea@people and firms that pay $
YZZaaZhY@people and firms that pay .
UcYaaYiZ@people and firms that pay @asking
ZYaaaZbe@people and firms that pay @buying
YYYaaefX@people and firms that pay @family
ZaZaaadZ@people and firms that pay @feelings and greetings
YXZaZhZZ@people and firms that pay @gifts and occasions
TVXbbWji@people and firms that pay @giving money
XYYaaedZ@people and firms that pay @health and units
WeZaaYeZ@people and firms that pay @meals and snacks
YXZaaacd@people and firms that pay @people and firms that pay
XXZaaXfe@people and firms that pay @places
YZZbaZiW@people and firms that pay @receiving money
YXaaaaae@people and firms that pay @refunds and paybacks
XZaaaZZg@people and firms that pay @rent and housing
ZWYaZYch@people and firms that pay @times and dates
aVZaZXge@people and firms that pay @wages and income
ZaaaaacZ@people and firms that pay @work done for others
ZfZabYbX@people and firms that pay cu
YXabaYag@people and firms that pay for
XYZaYbYj@people and firms that pay in
YZaaaZfZ@people and firms that pay lay
fZbWVbbb@people one pays
bYYaaYgY@people one pays #
fabXXfcU@people one pays $
eWZaZdbY@people one pays .
fYZbbXdX@people one pays @asking
gZZbaYZY@people one pays @car fuel and parts
VdZaaYhY@people one pays @giving money
fZYaZYcY@people one pays @wages and income
cYYbaXfZ@people one pays ca
fZabaZYa@people one pays for
eeXWVbgY@pets
cWYbaZgZ@pets #
fdWYXZfX@pets $
ZcZaZYda@pets @alcohol and going out
YeZaaZbZ@pets @asking
cXZaaeXa@pets @meals and snacks
WXZZZdhZ@pets @pets
XeZaaZcZ@pets @times and dates
adYYWbac@places
ciVZZTeb@places #
bbdZUbcZ@places $
bgbbXdWW@places .
YdZaaYeZ@places @alcohol and going out
acYZZbWe@places @asking
eYcaaXbZ@places @buying
lXYbbXVa@places @clothes and shoes
eXYbaYca@places @family
WaXZYeZh@places @giving money
XcXaabgY@places @health and units
fXZaadWZ@places @household things
aXgaadVY@places @insurance taxes and fees
adZaZcYZ@places @loans and debts
gXXbaYbZ@places @meals and snacks
WXYaafgY@places @places
XZZbbZhY@places @receiving money
VdXZXdcd@places @rent and housing
XYYbachY@places @school and books
aYYZfYZd@places @times and dates
XfhbZYWX@places @travel
XXYaaYff@places @wages and income
YZcbaYcZ@places @work done for others
fdZaaYWZ@places and
ZYZaeacZ@places in
XdZaaXgY@places on
bZZaZgXZ@places to
aZYXXYff@receiving money
ebbYXZba@receiving money #
XVZZZWkf@receiving money $
YfYbYYdY@receiving money .
fZabaZXY@receiving money @bills phone and internet
eZabaYcX@receiving money @car fuel and parts
XXZbagbZ@receiving money @family
fZYaaVgY@receiving money @gifts and occasions
ZXYaZVjd@receiving money @giving money
ZXbaaecY@receiving money @health and units
iZZabaXX@receiving money @insurance taxes and fees
hYabbZWZ@receiving money @meals and snacks
XZYbaaag@receiving money @people and firms that pay
XYaaaZbe@receiving money @rent and housing
iYZaaZZX@receiving money @repairs and services
YaXbaagZ@receiving money @school and books
WbXaZcXh@receiving money @times and dates
VYZaaYjb@receiving money @wages and income
XZZbaZgZ@receiving money @work done for others
dcZaZeWY@receiving money a
XYZaaaiY@receiving money chia
WYZbbefY@receiving money cong
XZabaaYg@receiving money du
gaaaaaWY@receiving money hang
XdXZZXee@receiving money in
dbYaaXac@receiving money me
YZZaaedY@receiving money money
cYaaaYeX@receiving money my
deaaaZWZ@receiving money one
XYaabaWi@receiving money phong
XYZbbZgZ@receiving money roi
bcZaaYXd@receiving money the
ZZZaaZfY@receiving money through
VccaZXaf@receiving money to
eaZWWXfc@refunds and paybacks
aYZbaZfY@refunds and paybacks #
dYcXXVfd@refunds and paybacks $
dZbYYWdc@refunds and paybacks .
XYZaaZkZ@refunds and paybacks @buying
ZdZaaXdZ@refunds and paybacks for
WXXXXrcX@religion and donations
YXdZakWZ@religion and donations #
ZUaYYobX@religion and donations $
aXYaZiYa@religion and donations .
cZZaacZZ@religion and donations @buying
YZZbabgW@religion and donations @giving money
VXYaZmZZ@religion and donations @religion and donations
YYZbZgbZ@religion and donations @rent and housing
aXYZZadd@religion and donations @times and dates
ZZaaafYa@religion and donations and
YYabagYa@religion and donations guy
ZZZaafYa@religion and donations quy
ZYZaagYa@religion and donations xay
gaWUbXaf@rent and housing
dYaYXbZe@rent and housing #
idXVZZcY@rent and housing $
ibUWeZZa@rent and housing .
cXZaaYZe@rent and housing @asking
YcZaaXgY@rent and housing @family
bYZaZXce@rent and housing @giving money
YYYaaZcf@rent and housing @health and units
dZZaaZdY@rent and housing @hobbies and garden
iXXaaZdV@rent and housing @insurance taxes and fees
hWZZZYZc@rent and housing @places
aYcaZZUi@rent and housing @receiving money
ZVXZgXcg@rent and housing @rent and housing
hZbYZaYX@rent and housing @savings and investments
iXbaZYVc@rent and housing @times and dates
eXcaaZWb@rent and housing @tools and materials
bZZaZYYf@rent and housing @wages and income
eYbaZZYa@rent and housing @weather and sport results
XYabaZhY@rent and housing at
fWYaYWee@rent and housing for
WXZaZYZm@rent and housing from
YYZYfhXY@rent and housing fund
bfXZZZcY@rent and housing goes
cWWYeXah@rent and housing in
WYebaebX@rent and housing moi
WXYZeXai@rent and housing money
eXZaZYZf@rent and housing on
YYabZZZg@rent and housing out
gYZaaZWb@rent and housing t
fYZaZgXX@rent and housing to
beZaZZaY@rent and housing with
cbVbVXhc@repairs and services
gdWYYXac@repairs and services #
fdaeWTbY@repairs and services $
eaYaYXfY@repairs and services .
aYaaaZWh@repairs and services @car fuel and parts
WeaaaYeX@repairs and services @giving money
YZZabaeY@repairs and services @household things
XZaaaZce@repairs and services @rent and housing
bWZaaceY@repairs and services and
YZaaaYfa@repairs and services front
YbZZaYhZ@repairs and services to
QSWqmUSh@savings and investments
VacieWVb@savings and investments #
WVTljTYg@savings and investments $
WWXlfWZZ@savings and investments .
XZYWhYYh@savings and investments @buying
WWXcgbWg@savings and investments @giving money
YaZYZaZh@savings and investments @loans and debts
XYXmbYXb@savings and investments @savings and investments
cZZcdZYY@savings and investments @times and dates
YZaXYZZj@savings and investments @wages and income
ZaaZfZZZ@savings and investments dai
ZZZYZaZi@savings and investments distribution
ZYaYhYXd@savings and investments for
YaaZaaYf@savings and investments from
ZZafaaYa@savings and investments of
hZaYaaYX@savings and investments phong
XUnWbabY@school and books
bThZYddW@school and books #
bXmUYcaW@school and books $
VeeWgbUb@school and books .
ZWeYYadc@school and books @asking
VZfbaYdZ@school and books @baby things
YZeaaYdY@school and books @buying
YZdaaZdZ@school and books @car fuel and parts
gYcaaYXZ@school and books @clothes and shoes
YYdaaYda@school and books @family
YedaaZXa@school and books @games music and films
XYbaZiXZ@school and books @gifts and occasions
bWdZeadU@school and books @giving money
bYaaaXea@school and books @health and units
bZeaaZYa@school and books @hobbies and garden
UVkZZdab@school and books @insurance taxes and fees
fXWbaYdZ@school and books @meals and snacks
bXcaaXZd@school and books @receiving money
VWkZYeZY@school and books @school and books
eccbZYWa@school and books @sports
eWiZYWbX@school and books @times and dates
cYcaaeXX@school and books @tools and materials
WYWaaYkd@school and books @wages and income
cZebaYYY@school and books @weather and sport results
YZbaaYgZ@school and books @work done for others
dXgaaYWZ@school and books a
ZaeZaZYa@school and books chung
XXcZZbag@school and books cu
YdeaaXaZ@school and books fair
VahZXebW@school and books for
YafaaZYa@school and books ky
WZdaaZeY@school and books lop
ZZfaaYZa@school and books luyen
YZjaaZXZ@school and books my
ZZeaaaYa@school and books n
YXhaZYdY@school and books on
ZZfaaZYZ@school and books online
YZeaaYbZ@school and books toan
ZeXXXYmW@selling and takings
fbdXZVcX@selling and takings #
bdZXXbiT@selling and takings $
bdYYYXgZ@selling and takings .
aZaaaaca@selling and takings @asking
YdZaaZba@selling and takings @clothes and shoes
XdZaaeZa@selling and takings @games music and films
ZZaaaaeY@selling and takings @giving money
aYZaaZfZ@selling and takings @groceries
WZaaaZce@selling and takings @meals and snacks
ZaXaaZhY@selling and takings @receiving money
YXYaaZhZ@selling and takings @selling and takings
aXYaaZgZ@selling and takings @times and dates
ZZaaaafX@selling and takings @wages and income
ZXZaaZfa@selling and takings a
YZYaaZhZ@selling and takings cu
eYYaZYeZ@selling and takings for
YXZaaZiZ@selling and takings my
YYaaaZha@selling and takings one
YeaaaZaZ@selling and takings out
bXZaaZgY@selling and takings the
jTVWbYgc@shops and brands
kWZaaZYY@shops and brands #
mXWYXaaZ@shops and brands $
eXYXeXgX@shops and brands .
fYZaaZaZ@shops and brands @buying
fZaaaaXZ@shops and brands @groceries
fYZaaZWf@shops and brands @health and units
ZaaaaZXf@shops and brands @places
XYZaZaee@shops and brands @rent and housing
YaaaaaeY@shops and brands @selling and takings
eZaaaZYa@shops and brands @shops and brands
cZZaZZdZ@shops and brands @times and dates
fZaaaaYY@shops and brands phien
UndUbZdS@sports
ajaYYcYW@sports #
WkeWWbcV@sports $
XiXYfaWZ@sports .
XgdaZZXZ@sports @giving money
YbZaZZda@sports @household things
YcYaaZeZ@sports @places
ZWeaZZeZ@sports @school and books
YfZaaaYa@sports @selling and takings
XhYbaZXa@sports @sports
YfZbaaZZ@sports @times and dates
YeZaaZcZ@sports @weather and sport results
ZXfaaZcZ@sports @work done for others
gcYaZXaZ@sports for
VkeVVSef@subscriptions
WmcYYWfT@subscriptions $
YXYbaYdd@subscriptions @giving money
ZZaabagW@subscriptions @refunds and paybacks
XWZaaagd@subscriptions @wages and income
bbbXZYdb@times and dates
eaYYYUfc@times and dates #
abbYXVfc@times and dates $
cZZadZZZ@times and dates .
XgcZZYbY@times and dates @alcohol and going out
hcXaZbZV@times and dates @asking
cZYaaaWe@times and dates @bills phone and internet
gcWZZXeX@times and dates @buying
YfYbaYdY@times and dates @correcting
acYaaZdY@times and dates @deleting
eWXaZfbZ@times and dates @family
acZaaWeY@times and dates @feelings and greetings
WdYaaZfZ@times and dates @games music and films
XWdaZddY@times and dates @gifts and occasions
ZecWcbXZ@times and dates @giving money
gWYadYcY@times and dates @groceries
WgZaZdbX@times and dates @health and units
YXYZaZee@times and dates @insurance taxes and fees
hccaZXUY@times and dates @loans and debts
deZaaYYY@times and dates @meals and snacks
gXdaaZWZ@times and dates @medicine and doctors
XWZbaZgd@times and dates @people and firms that pay
WceaaXdY@times and dates @places
ZVWZdXhe@times and dates @receiving money
YZZbbagX@times and dates @refunds and paybacks
dceaYXVb@times and dates @rent and housing
ZZaZcaYe@times and dates @savings and investments
VWiaZbdY@times and dates @school and books
UfYZZXfd@times and dates @selling and takings
dYZaaZcY@times and dates @shops and brands
XbXaaZiY@times and dates @sports
aZXbcYeZ@times and dates @times and dates
fcWaZXdY@times and dates @transport
edYZZYbX@times and dates @travel
aaVZYgfY@times and dates @wages and income
bdWaaYfX@times and dates @weather and sport results
eZYaZYdZ@times and dates @wishing and planning
cbXaZYgX@times and dates @work done for others
XdaaZZca@times and dates and
WeYaYWfe@times and dates at
YZZaaafY@times and dates chia
YZhZbaYZ@times and dates chung
YYZaaZgZ@times and dates dc
acYaZcWd@times and dates di
YWZbadfY@times and dates door
bcYaYXdc@times and dates for
XfbaYdWZ@times and dates hand
XdcZeXcX@times and dates in
hXaaaaWa@times and dates minh
aXYbbZhY@times and dates moi
WdcccbWY@times and dates muc
XbYZZZhZ@times and dates my
bYZaaYeZ@times and dates ni
dcZaaZXY@times and dates o
XcYaaZgY@times and dates of
YeabaZZZ@times and dates off
eWZaaZeX@times and dates on
ZYZaaZgZ@times and dates rate
YYYeXcad@times and dates roi
cZZaaZcY@times and dates so
dZZaaaZa@times and dates supply
eZZaZYdY@times and dates the
ZaaaaadY@times and dates they
cZZaaZdY@times and dates thu
hZZaZZZZ@times and dates to
gYZbaZXa@times and dates truoc
ZZaaaZeY@times and dates two
bdZaZYcY@times and dates with
WXZaaahZ@times and dates x
bZcZZbbZ@tools and materials
adcYYWac@tools and materials #
dVebbaZX@tools and materials $
cceZbWZX@tools and materials .
dXXaZdeX@tools and materials @times and dates
kfVWYZbV@transport
jbYZaZWZ@transport #
jeaXWXcV@transport $
cWYZYeeY@transport .
fcZaaYXZ@transport @asking
gXZaaeWZ@transport @car fuel and parts
VXaabZja@transport @meals and snacks
gYabaZXZ@transport @places
gYabaZXZ@transport @rent and housing
jaZaaZVZ@transport @selling and takings
kUYaaZdW@transport @times and dates
hYZaaZYZ@transport @transport
XiZbaYXa@transport for
gYZabaYZ@transport ra
fYZaaaYZ@transport so
iZXZgXVZ@transport to
ZiaVdYZY@travel
ZkdZYXbU@travel #
ZifWUTeb@travel $
habZcVaY@travel .
XdYZeYXd@travel @buying
WcYaYgeV@travel @giving money
WaZaZdfZ@travel @health and units
dWZaiYXZ@travel @household things
ZbZbaacZ@travel @insurance taxes and fees
VkXbaYbX@travel @places
XcZbbZdY@travel @receiving money
ZYaaaaXf@travel @refunds and paybacks
XdeZYYeX@travel @rent and housing
YbYaZZbf@travel @times and dates
XWabZZdf@travel @wages and income
ddYZZZYZ@travel a
jUYbaZYa@travel di
ZiZbaZXY@travel for
gXaaaaXa@travel ly
kWYbZaWZ@travel on
acfYcVaX@travel to
YVWYYYjj@wages and income
RXccYXhf@wages and income #
YXYVWYjj@wages and income $
YTdaVdef@wages and income .
YYZaaYee@wages and income @asking
XZaZaZbe@wages and income @bills phone and internet
WZaaaZhY@wages and income @buying
fdYaaXbW@wages and income @clothes and shoes
dXZaZXgZ@wages and income @correcting
YZaabZZf@wages and income @feelings and greetings
WZZaaYah@wages and income @giving money
eZZaaYbY@wages and income @groceries
XZaaaZfZ@wages and income @household things
hYYZZZWd@wages and income @insurance taxes and fees
XZaaaZcd@wages and income @people and firms that pay
iYZaaYZY@wages and income @people one pays
cXXZYXfe@wages and income @receiving money
hYZaaYXb@wages and income @rent and housing
XYZabZdd@wages and income @repairs and services
ZZaYYZce@wages and income @savings and investments
XZcZZdbb@wages and income @school and books
XZaaaaeZ@wages and income @selling and takings
WZaaaZcd@wages and income @shops and brands
VVWYfXjf@wages and income @times and dates
YaZaaaeZ@wages and income @wages and income
XaZZfYfY@wages and income @wishing and planning
VYYagZgX@wages and income @work done for others
YZZaaZgZ@wages and income binh
YaaaaZeZ@wages and income cong
UeYaYXhd@wages and income for
XXZYYXje@wages and income from
YZYaaYgc@wages and income her
ZZaaaZgY@wages and income hit
XYZZZYkb@wages and income in
fYabaZZZ@wages and income it
XYaaZZjY@wages and income jar
nYaZaZTY@wages and income kho
Xaaaaabc@wages and income lai
WYZaZVig@wages and income me
gaaaaaWZ@wages and income nhan
aXXZZYeg@wages and income on
ZZZZZZbf@wages and income out
WZZaaaiX@wages and income t
cXYaZbea@wages and income the
XYZaZZbf@wages and income thu
XZZaaagZ@wages and income thuc
YZaaaZXh@wages and income tien
YYYbadcZ@wages and income to
hZaaaZXY@wages and income tom
aeaXZaZa@weather and sport results
dccZYWab@weather and sport results #
bebaYWaZ@weather and sport results $
ZfaXZVeb@weather and sport results .
XeXZZfcW@weather and sport results @buying
hYZaaYaY@weather and sport results @clothes and shoes
YXZbaedZ@weather and sport results @family
adbZZbcV@weather and sport results @giving money
eeYaaYWa@weather and sport results @groceries
YdXaaZgY@weather and sport results @insurance taxes and fees
ZcZaaYba@weather and sport results @meals and snacks
bhYaaYXa@weather and sport results @medicine and doctors
YYfaaYba@weather and sport results @school and books
UUdYgbad@weather and sport results @times and dates
afZaaYZZ@weather and sport results @transport
WeXZZbgY@weather and sport results @weather and sport results
dYZaaaaY@weather and sport results @work done for others
ZYZbZgYa@weather and sport results for
bcXaYdbZ@wishing and planning
YWWfZXfd@wishing and planning #
feaWWcdT@wishing and planning $
fWXYYeac@wishing and planning .
cYZaaYcZ@wishing and planning @asking
WYXaZddd@wishing and planning @giving money
bXYaaYhY@wishing and planning @receiving money
eYZaaXdZ@wishing and planning @wishing and planning
cbbdcXYX@wishing and planning be
YdZZfZYZ@wishing and planning vao
ZZbXYVlZ@work done for others
UVWbbYpZ@work done for others #
aaXXXZmZ@work done for others $
ecXYYXjV@work done for others .
hXZaaYaZ@work done for others @clothes and shoes
ZXYaaaga@work done for others @games music and films
cYXbaYhW@work done for others @giving money
dYYaaaaa@work done for others @meals and snacks
XYZbbagZ@work done for others @people and firms that pay
XZZaaagZ@work done for others @places
bYYaZahX@work done for others @receiving money
WYjaaYbY@work done for others @school and books
ZYYaaaea@work done for others @sports
bWWaZehX@work done for others @times and dates
XhZbaaYZ@work done for others @transport
YZYabahX@work done for others @wages and income
eZZaaaZY@work done for others @weather and sport results
ZXdZZZgY@work done for others @work done for others
ZYXbaYha@work done for others a
XeZbaYcZ@work done for others at
ZaZaaZfY@work done for others done
XXebZXhZ@work done for others for
YZaaaZda@work done for others ho
ZYaaaaea@work done for others in
ZYaaaahY@work done for others money
XdZaaZdZ@work done for others on
YaZaaZeZ@work done for others t
YXYaaZia@work done for others the
ZYeabaaY@work done for others x
dfVdaSlT^ #
ebXdfYbR^ $
TnUYXdgW^ @alcohol and going out
eccWWaiT^ @asking
idUYWgYX^ @baby things
XYZaafbZ^ @benefits and allowances
pVVZZVac^ @bills phone and internet
bdciSbZV^ @buying
oSXYXZad^ @car fuel and parts
lbYWXcaU^ @clothes and shoes
cddXWYeY^ @correcting
gidXWSdW^ @cosmetics and hair
YacacbXZ^ @deleting
edVWWceb^ @drinks
hcfVdSbV^ @electronics
bWdVfccW^ @family
ccTcWgYa^ @feelings and greetings
ScdYXbde^ @friends and flatmates
VqbXYTaa^ @games music and films
VZTYbmfW^ @gifts and occasions
eccaakTP^ @giving money
kaVYXZba^ @groceries
fdZbbbZR^ @health and units
SkZVWddb^ @hobbies and garden
gaVXWbfa^ @household things
hgZaVTZb^ @insurance taxes and fees
iUVXXahc^ @loans and debts
naXZYXYX^ @meals and snacks
sTVaaXaX^ @medicine and doctors
aXRYYbjg^ @people and firms that pay
iYVYYaca^ @people one pays
ggWYXUhW^ @pets
cbVWVecg^ @places
cXWXXZgg^ @receiving money
dcVXYceZ^ @refunds and paybacks
TTVZZteX^ @religion and donations
oRTYaYZh^ @rent and housing
cbVXYUlc^ @repairs and services
SSUolTTl^ @savings and investments
aXmYXabW^ @school and books
ScWaaWsW^ @selling and takings
lUVYYWhc^ @shops and brands
ZscYXTYW^ @sports
YidWWVaf^ @subscriptions
cdcXUYdb^ @times and dates
ZYbbcbZZ^ @tools and materials
oZUZYVbb^ @transport
clVWfVXa^ @travel
YVUZXXkl^ @wages and income
bheVdVeS^ @weather and sport results
gZXZYgYX^ @wishing and planning
XcaYYUmZ^ @work done for others
ZdUfVeeV^ a
hYZaaZYZ^ add
YZaaaZgX^ agency
XeZaZaVh^ airbnb
YYabaZfZ^ airport
hYZaaZXZ^ aldi
nTXaaWbZ^ an
gYXbZWeY^ anh
lWXZbaWa^ ao
hZZaaZXZ^ auto
bXYadadY^ ba
cYZaadZa^ baby
ZYZbaZfa^ babysat
hZZaaYXZ^ bach
bYZaaZZd^ back
VTUaaVte^ ban
rUZbbWTZ^ banh
XZZabaae^ bank
jWWaaXda^ bao
YXWbageY^ be
fYZaaaZZ^ beans
YiYaaZYa^ bia
YgYbbaXZ^ bida
YaYbafYa^ bieu
gXZaZYcY^ big
iYYaaYYa^ bim
YiYaaYXZ^ bingo
YdZaaeWa^ birthday
gZYbaZYZ^ blood
bXYZaceZ^ blue
acUWkYgV^ bo
YeYaZZfX^ board
YgYZZYWf^ boat
XZZZaajX^ bonus
cWeYZdVe^ book
ceYaaZXZ^ booked
YXZabZhZ^ booking
eXYZaeYZ^ boots
XeYiaYWZ^ bought
YfZabYYa^ bowling
dYYaZZeZ^ bread
fZZaaaYZ^ broadband
jYYaaYYZ^ bua
qUYaaYUZ^ bun
mVXaaYaY^ bus
hfVZYeWW^ ca
gVZZaYgX^ cafe
WdeZYXZf^ cai
gYaaaZYZ^ calpol
XeWZYdfY^ can
kXYaaYXZ^ canh
gWYaaYeY^ cao
XffaZXYY^ cap
bYYaZZiY^ car
fXZZfZXZ^ caravan
ZZaaaZgY^ cash
eVYabYiX^ cat
eYYaaZcZ^ cha
YYXaaZjZ^ cham
geYaZYXY^ change
kXZaaYXa^ chao
eWYaaYgY^ chay
YZaabZgZ^ check
XdXaaZfZ^ chess
gXWYZXiZ^ chi
gXaYaZWf^ chia
YbbWVgWj^ cho
YhYaZYbY^ choir
XZYZaaiZ^ chot
YWZafcbZ^ christmas
eZZaaYeX^ chu
aYXaZXkY^ chup
ZZZbahYZ^ church
XcZgbYcV^ chuyen
YhZabZXa^ cinema
dYYbhXXa^ ck
XYZbaahZ^ cleaned
XYaaZefX^ client
YcZaaZda^ club
ZZVWYZcn^ co
ZhZbZZXa^ coach
ZYZaaZga^ coached
gcZZaYXZ^ coffee
YZZbZhYZ^ collection
rVXaaVWY^ com
XYYaaakY^ commission
cUgadUdX^ con
YgZaaZXZ^ concert
VeYaaeeW^ cong
eZaaaZXa^ cough
jYYaaZYZ^ council
YYZbaYga^ covered
gaZaaZYZ^ credit
XZZabZhY^ cty
YYZaajYZ^ cung
aXZbbYiY^ cuoc
WdYaZgaY^ cuoi
ZYaaaZfY^ customer
WhYZaYdY^ da
XYZbZiYb^ dam
WcdZZXhX^ dan
XeYaZXgZ^ danh
XXiaZYcY^ dat
lVXaaYZZ^ dau
WcTZYeib^ day
ZaZhYaZZ^ dca
fZaaaZYa^ dentist
cYZbZYiW^ deposit
cfZXXceT^ di
iYZaZYZa^ diapers
YYXabYjZ^ dich
XWZbaXmZ^ did
gXXaaabY^ dien
iXZaZYcX^ diesel
gbZaZXaZ^ dinner
ZaaYZaYg^ dividend
YZbWYaYj^ dividends
lVXZaXdY^ do
aXZaaYhZ^ dog
edbXadXV^ doi
fWZaZYfY^ don
YWZaaYkZ^ donate
YYaaZfYb^ donated
hTlaYdXR^ dong
fXZaaZZa^ dont
cYgaZZXY^ dry
XhZaaZZY^ du
nYaaZWVY^ dua
ZZZaaYgZ^ dude
gYXaaYca^ dung
YZZbaWjY^ duoc
bYZaaYfZ^ eggs
fZaaaaYZ^ electric
hZaaaZYZ^ electricity
eYXbaYgY^ em
cYhaaYXZ^ english
YiYbaZXa^ entry
ZZZdXZYf^ etf
XYZbaahY^ etsy
YeaaaZcY^ evening
YZeaZZdZ^ exam
YXXaaYff^ extra
iYYaaZYZ^ eye
bZaaaZYe^ farm
YaZaaZYg^ fd
iXYYafWY^ filled
UegYYWdb^ first
WXZabZee^ fixed
cZaZZaXf^ flat
ZYabZgXa^ flowers
WXeZZebY^ food
gYZaaZYa^ formula
ZZZaaZgZ^ four
ZZZaaZea^ freelance
YYZaaagZ^ friday
jZZaZZXZ^ fuel
YYZaZYia^ full
eXYaZWga^ funeral
gWZbaZaZ^ ga
hXZaaZXa^ gao
XZaaaYag^ garage
gYZaaZcY^ gas
bVXaYmZY^ gave
gYZaaYZZ^ ghe
eYWaaZgY^ gia
aXZaaZgZ^ giat
meVZaXUY^ giay
YYZaaafa^ gift
XiYaaZaY^ gig
eXYaaZfX^ giu
chaXYdWW^ goi
ZiXaaZXa^ golf
eWWhYhVW^ gop
eZWYXbdb^ got
fVYZbZfZ^ grab
YYZbagYa^ grandsons
eYZaZfWZ^ groceries
dVYdjmQR^ gui
eXZaaZcZ^ had
bbWZYVfe^ hai
bcXaZYfY^ half
XXYbZYlY^ han
acXZZWiY^ hat
gZYaaaZZ^ health
eaaaaaYZ^ heating
aYaZZagY^ hedge
YXYaZdgZ^ helped
XhaaaZXZ^ hen
XeYaaeZY^ ho
fVWZZcgX^ hoa
XYZZaZjZ^ hoan
UXraZXZX^ hoc
XYYagZgW^ holiday
ddXaabZY^ hom
bYYaacdX^ home
dYXaadbZ^ hop
ZZZaaYgZ^ hospital
edZaZZYZ^ hostel
hZXaZZeX^ hotel
fYZaYZfX^ house
kWYaaZYZ^ hu
YYZaZYjY^ hung
XZXbaahY^ hv
bdYaZgWY^ i
XiYaaZYa^ ice
XWnaZXYY^ in
hZZaaZZW^ income
fZZaaZYa^ insulin
XaaZZaXh^ interest
iZaaZZYX^ internet
XZaaaagX^ invoice
XZaeYaYe^ isa
YhZaaZXZ^ karaoke
hXZaaZXa^ kem
UfZaaXlT^ khach
kZYaaYWZ^ kham
WWoZZeUX^ khoa
ZZZccdUc^ khoan
dbZXfaZX^ kids
gYZaaZYZ^ knee
UXcXXYXs^ lai
bVeZYVkY^ lam
YlYZZZXZ^ lan
bXYabYiX^ lanh
WZZbaYia^ lap
nXWaYZWa^ laptop
YiZaaZYZ^ laser
YYZabZbe^ late
bfYZZYdW^ lau
gXaZaZaY^ laundromat
jZYabZVZ^ lay
YXfaacZZ^ le
iZYaaYYZ^ lent
ZZfaaaYZ^ level
YXZbajWb^ li
YYYaaagZ^ library
hZZaaZXY^ lidl
YYgZZYeY^ lifeguard
hZZZaZYZ^ light
cXXYYfgY^ load
YZaabYXh^ lodger
YZZaaZgZ^ logo
XYeaaYeZ^ lop
XkZbZXXa^ lost
YgYaaaYZ^ lottery
jWZZZYcZ^ lunch
dWXZaYnT^ luong
YYaabagY^ lyft
jYYZaZXa^ macbook
gZaaaaYY^ mang
YZZaaZgY^ market
aYYaaXed^ mat
XfXaaZdZ^ match
eUiZYWeY^ may
VXYaaUqY^ me
gYZaaZYZ^ meal
iYZbZXYa^ men
iXZaaZYZ^ metro
nWXZadVY^ mi
cYZaaYfY^ milk
YZZabYhY^ miss
gZYbbZXa^ mo
eYYaYUkX^ mom
cYYbZfYZ^ moms
cXXeZeXY^ monthly
jZZaZZYY^ mortgage
bdbXeXbX^ move
ZYZaaaea^ mowed
ZYabaZfZ^ mr
XYZaZXkY^ mrs
caejTdUT^ mua
XWegYWfX^ muc
XXYbZoUa^ mung
YiYbaZYZ^ museum
fcbWUfZZ^ my
ZZaaaada^ nails
hYYbbYXZ^ nam
iZZaaYWZ^ nanny
fkVdXVXX^ nap
gYZaaZYa^ nappies
WYYZahfX^ nau
YZZaZYiY^ nay
lXXZaYZY^ nem
gbZaaZXY^ net
YjYaaaYY^ netflix
ldYZYWXX^ new
caWZZaea^ nha
lXXZZUbd^ nhan
YYXaaZlX^ nhat
YjZaaYXZ^ nhau
aZXZagcY^ nho
YYYaaYjY^ nhuan
XcXaaafY^ night
YYZbaZhX^ no
gYZaaYYa^ non
hXbgXcUV^ nop
gUYaaYgZ^ nuoc
iYZbaZXZ^ o
YYZaaiYZ^ offering
fXZaaXdY^ office
gZZaaaXZ^ oil
YXZaZYlY^ old
WYjaZYdX^ on
dYabaYcY^ one
XVgZXeeY^ ong
YYYaaZhZ^ online
YgZaaZYa^ opera
YYZaaagZ^ overtime
lgZaaWUU^ paid
XZZaaYkX^ pay
YZaaaahX^ paycheck
ZaaiYaYY^ pension
XYYaaZkZ^ per
lYZaZYWY^ petrol
gYZaaZYZ^ pharmacy
ZYZaaafa^ phat
dViZZYcW^ phi
oVYbaYUZ^ pho
jXYaaYXa^ phone
aVWYYhZi^ phong
ZZcaaZca^ photo
VXXaaelX^ phu
gZZaaZYa^ physio
bYZZaZfZ^ picked
ZcYaaYeZ^ pizza
YgZaaZYa^ pokemon
ZgZaaZYZ^ poker
ZXaaaYhb^ pony
YZgaaZYZ^ praxis
fXZfZZYZ^ premium
fZaaaZYa^ prescription
ZYZaaZhZ^ private
YaZaZYgZ^ pub
VYceheYT^ put
gVXZYlVY^ qua
VfYaaWhY^ quan
YYZaaZec^ quarterly
fZeaYZXY^ r
gXZaaaYa^ ramen
jYYaaZWZ^ rau
cYfaaYXZ^ reading
hYYZaZXc^ received
YYaabYfa^ refund
nWXZYXUh^ rent
XZZaaZbf^ rental
YYabZZYh^ rented
fZaaZZYZ^ rice
iXZZZZZb^ room
YYYhgYXY^ rrsp
XXobaXVZ^ sach
VZZaaanW^ salary
YaaaaagX^ salery
YZaZaZiX^ sallary
XYZZZZkY^ salry
XhZbaZYZ^ san
dUWZZedd^ sang
ZYZaaYgZ^ saturday
ZaaaYaZe^ savings
iUYZYbfW^ school
XiZaaaYa^ season
XfXaaYgY^ second
YZYaZhZa^ send
ZXeZXjWX^ sent
YYZbbYhZ^ sep
YZZaaagZ^ ship
WYYYZYie^ shop
ZWYaaYjZ^ show
gYZaaaXa^ sieu
kYYaaYXZ^ sim
YXYbadda^ sinh
YYYnYYYZ^ sip
XiYaaZbZ^ ski
YhZaaZYZ^ skin
XYabahXZ^ slipped
XdeYXZXe^ so
XhYaZYdZ^ soft
VdYaZXlY^ sold
ZXZaaYce^ someone
XXgaYYeZ^ son
dceZZWXZ^ spent
YXZbaiXa^ sponsored
XdXZaZXi^ spotify
fcZaZYYZ^ staff
YZaaaaea^ stall
XaZaaaeZ^ steam
YZaaaaiW^ stipend
ZZagYZYc^ stocks
lbVZYYdW^ sua
YXZaaYiZ^ sunday
YdeZZZYZ^ swimming
gYXZaYeY^ ta
VcXaZkaY^ tang
YXYaaZiZ^ taught
XXYaaZiZ^ tax
hXaaaZXa^ taxi
ZZZaafYZ^ temple
YZabaYVi^ tenant
gZZaaaYZ^ tesco
gXYaaYWg^ thang
dZZaZZba^ that
fYXaaXgY^ thay
cWgYXbXd^ the
ZgZaaZYa^ theatre
jZYZaYXa^ them
eZaaaZYa^ therapist
gYZaaZZa^ therapy
YZZZaZjY^ they
XXnZaZXY^ thi
gXYaaeVZ^ thit
RfVZXWjj^ thu
kXZabYVa^ thuc
glWYYXUZ^ thue
oYWbaXTa^ thuoc
UZZZaYrU^ thuong
hYXaYYfX^ tiem
fZdWaWac^ tien
XYaaaZhX^ tiktok
XXaaaYmX^ tip
XYYZaeiW^ tips
chWZXbbX^ to
XZYaaZjY^ today
YfZaaZbY^ toi
gXaaaaYZ^ tolls
dYYaaYfY^ tom
XgYZXdbY^ took
hYaYbaYZ^ top
YgZbZZbX^ tour
scXZaZRT^ tra
iXZbaZXZ^ train
hXZaaZYZ^ tram
jXYaaYdV^ tro
cWYaaWha^ trong
gYZabZXZ^ trua
fXYaaZbZ^ truc
bXXbaXga^ trung
YZhaaYZZ^ tuition
ZXaaaYhZ^ tuned
YfZabacV^ twitch
ahXZYWfX^ two
eXabaYdY^ uber
eZaaaaXa^ uc
ZZeaaaYa^ udemy
WYYaZheZ^ ung
YZaaaZXf^ upstairs
ZYgaaZYZ^ used
bYYaZYiY^ va
iZZaaZYY^ van
XYZbaWnX^ vay
hoTaZUXW^ ve
YZZZaagY^ viet
gYZaaZYa^ vitamin
YVhZXhZY^ vo
XZeZaYgX^ vua
YYZaaZkW^ wages
YYZaaZgZ^ walked
XYZaZYjZ^ washed
hYaaaZXa^ washing
hXabbaXY^ water
XXYaYehZ^ wedding
YZZaaagY^ week
dXZaaZeX^ weekly
YhZaaZXZ^ went
YfYaZbZa^ wifes
hXaabaXZ^ wifi
fYYaZYXe^ winter
ZXaaaZhZ^ won
gYYabZaY^ work
XcZZZZgZ^ xam
oXYaaYVY^ xang
oWXaaYVY^ xe
WjYaZXeZ^ xem
ZYaaaaeZ^ xmas
mXYZZYXZ^ xoa
jXZaaZWa^ xoi
YYZbbagX^ youtube
YhZbaaYZ^ zoo
abZZbbhSa
YVkaZXeYa #
XWYZXihYa $
YaZaaZeaa @alcohol and going out
YWeaacbYa @asking
aXYZfXfYa @car fuel and parts
fWZaZXeaa @clothes and shoes
cXaaaZcaa @drinks
XYfaaYeZa @electronics
ZYZbaYfaa @family
YdZaZYeaa @feelings and greetings
WaYaZbiZa @friends and flatmates
ddXaZXdZa @games music and films
cXZaZdbZa @gifts and occasions
ebYaaXbZa @groceries
ecYaZXcYa @health and units
XXYaafdaa @hobbies and garden
XaaaZYgaa @household things
XXZaadeaa @meals and snacks
YZZbaYhZa @people and firms that pay
VjZaZZZZa @rent and housing
XecaZXdYa @school and books
ZbeWfdZTa @times and dates
kUYaZYdZa @transport
cdZaZZZaa @weather and sport results
dYZaaZbZa @work done for others
iVZaaaYaa cab
XZabZYgaa day
XcYZYYiZa head
ZYZbaZeaa kid
YYZaZcfZa lady
ccgYXeVWa month
YYZZeXgZa new
XeZaZZcZa night
YbaaaabZa pint
XZabafYaa present
WhZaaaZaa room
YiZaaZXaa side
jXXaaYYaa taxi
eZaaaWcaa wedding
eWZagYZZa week
YXYbaZiZabou*
YXZbaZiZabout
aXXYfXcdacco*
bXYYfWcdaccount
dZZaZZabaccount $
XYhaZZZbacti*
YZZaZaecactive
YdZZZYfYad
iYZaaYYZadd
hYZaaYYZadd $
YiZbaYWaadul*
ZhabZYWaadults
ZgabaYXaadults #
cdWZYWiYafte*
ccWZZXgYafter
XZZaaafaafter tax
aZZaZYeaafter the
XYZaaZhaafternoon
ceWXXdVgagai*
ceWYXdVgagain
fWXZYdXgagain $
XhZaZdXYagain .
WXYaZejWagen*
XYZbbZiXagency
YXZaZeeYagent
fWjZZXXYaid
dcZZZYcYair
XgYaZYUiairb*
XgYaZYUiairbnb
ZYabaaXfairbnb payout
eWXbZYgZairp*
eWYbZYgZairport
gYabaZXaairport .
YXabaZgZairport run
XfYaZYdZalbu*
XgYaZYdZalbum
iYZaaZWZaldi
gYZaaZXZaldi run
fZVXcUedall
cYZaYYgZall @times and dates
XZZbaZgZall day
WdXZZffWallo*
YZZZaeeXallowance
YZZZaeeYallowance $
ccZaaYaYalre*
dcZaaYZYalready
XZZaaYhaalte*
XaZaaceYalto*
XaZaaceZaltogether
XaZaabfZaltogether .
iWXaaYeXam
cYZaaacZam $
ibXYXdaVan
aXeaaYbZan #
fXXbZXgYan $
WfXaZfbXan @times and dates
gaYbaXXaan ban
hYZaaZXaan bun
gYZaaZXaan ca
kXZabYVaan cho
iZaaaXWaan com
XhYaaYcYan hour
fWZaaVgaan sang
kYZbbXVaan toi
hVYaaYcZan trua
ZdfZZYYaan uong
hXaaaYYaan voi
feaZSbZZand
cbYZaZdZand #
ceWdXaZaand $
ZdYaadVdand @asking
dcZaaXZaand @baby things
gYZaaZYZand @bills phone and internet
ddZaaXYaand @clothes and shoes
XeYZaeYZand @cosmetics and hair
gYZbaYYaand @deleting
fXabaaXaand @drinks
YdZaaYacand @giving money
hZYaZYbYand @groceries
iXYaadWYand @household things
beXZZcaYand @meals and snacks
jXZabYYZand @medicine and doctors
jXZaaZWZand @refunds and paybacks
WbeZYXbfand @tools and materials
ZZZaaZcband @wages and income
gcVYYafWand a
jXZaaZWZand back
dZaaaaZaand electric
adYZacWdand i
ddZaaYXZand my
ZdaZZZdYand one
ZZZaaZcband paid
YZaaaZdaand she
YcZaZYeaand some
afYaZbaYand the
YbbXeXhUanh
cfZbZXXaanh em
UZZbaYkZanh nam
lZYbaYUZanh vua
fZZaaZXaanna
fZZaaZXaanna $
ZXZbahYaanni*
ZXZbahYaanniversary
edXZZYcYannu*
eeXZZYcYannual
WWXedddXanot*
WWXeeecXanother
YYYfeXcYanother $
jXZaaZXZanti*
gYZaaZYZantibiotics
beUXYchWao
XYZZaZjZao $
YZabaXgZao dai
lWXZbaWaao sale
cYbZZhWYap
YbZaZZhXapp
YhWdYZcXappl*
YZXaaZhYappr*
YZYaaZiYapprentice
gYZaaYbZapro*
fYZaaYaZapron
fVYZZfUfare
YaZaaZfXarri*
ZaaaaZeYarrived
YdXbaZeZart
ZbWYXdddas
agRVaaiaat
ZQWXgdjaat #
aYaZaZfZat @correcting
XeYaZZcaat @school and books
gXZaZYcZat @shops and brands
YXZaaZiZat a
aYaZaZfZat no
YiUXVdgZat the
YhYaaZYZaudi*
hZZaaZXZauto
YcZZhYYaaway
WdhXXbYab
aXhZZYbYb #
WedaadWYb $
fcTYbgbVba
hYZaZdVaba $
ZeaaaZYaba chi
WfaaaXeZba chin
haabaZWXba chu
aYZaZebZba con
YZZaZiXaba ngoai
ZZZbaeYaba noi
daXaYhXZbaby
YZZbafZababy shower
XaYZZZjYbaby*
ZYZbaZfababysat
YYZaaagZbabysitting
WXZaZdiXbac
bZZaaacZbac #
iYZaaYXZbach
jYZaaYXZbach hoa
hcWYYVeaback
hcXZZXcWback $
bXZaaZhWback .
YYZaaahYback*
bdZaaYaZbag
ceZaaZXZbag $
gcXZYWeYbags
idYaaXWZbags $
VZiYYWjWbai
XWgZaYfZbai $
YZeaaZcYbai @school and books
YZeaaZaabai tap
bXZabYfZbake*
dXYaZXiYbala*
XYZaaXkYbalance
ZZaaaZeZbalance $
XffaZXaYball*
ZhYaaZYZballs
WXZXXelZban
XXXaadjXban #
cTaYYfafban $
YZZaaZiZban @giving money
VYYbbYkZban @groceries
XXfaaYfYban @times and dates
VYabaYefban banh
eZZaaZaaban ca
iXZaaZWaban chai
YYZaaZhYban duoc
YYZaaZfZban hang
YZZaaZgZban het
ZZZaaZgZban lua
mYYbbXXXban muon
XaZaaZgZban rau
VYZbaZjYban tra
gZaaZdVYban tru
WVgaZhZYban ve
XYYaaZkYban xe
YXZbaZhZband
fXZaaZYaband*
fZmXXURebang
fYfZZZYXbang .
iWYbaaXabang the
jYTZYbbcbanh
gZaaaZXZbanh $
fYaaaZYabanh beo
hYaabZWZbanh can
iYZbaYXabanh canh
fYZaaaYabanh da
eWYaaXbfbanh mi
hYaaaZXabanh tet
cYZbaYdabanh trang
dXZZaeaYbanh trung
fYZbaYYabanh xeo
UVeYYgddbank
YYZaadcZbank .
ZZaaaaeYbank shift
YYZbaZhZbank*
ddZXaYgUbao
WdYZaYhYbao $
WZdaaYeZbao cao
iWcZcXZXbao hiem
WYZbaZiZbao ve
edXZZXdYbap
daYZZXfZbap $
XcYaZYiYbar
ZeYZZYeZbarr*
YfYaaZbYbase
ZZaaaadZbase @giving money
ZZaaaadZbase @wages and income
ZZaaaadZbase pay
YeYaZgXZbask*
lWZZaYaYbat
gYZaaZYabat $
aXZaahXZbath
YaabaaeXbath*
YZabaafXbathroom
ehXYXWdYbatt*
dXZaYYgabattery
XiZZaaYZbattle
XiZZaaYabattle @selling and takings
XiZZaaYabattle pass
kWZaaXYabau
dabXWacabay
cdXZaXeXbay $
jUZbaZYabay di
eZaaaZYZbc
WfXZZfZZbday
aYbadcdTbe
iYXaZZaabe #
edTZfbYWbe $
WXfaYeaZbe na
XXYbafdabe su
iYZaaZXZbean*
iYZaaZXZbeans
hcYaZYXZbeca*
hcYaaYXZbecause
dYZaZZeXbedr*
dYZaZZeYbedroom
XiZaaZXabeer
YgaaaZYabeer $
XjZaaZWabeer*
XjZaaZWabeers
cYaaaaaZbefo*
cYaaaaaabefore
YcYYYgcZbehi*
YcYYYfcYbehind
YZabaYfabell*
WfWfXgXXbelo*
caWZYdWgben
ZXabbfZZben @places
aWXZZdhXbenh
eYYaaXdabenh vien
fYaaaZYabeo
XXeaaYhYbep
YYaaaYgZbest
YfZbaYYabet
XjXbaYZZbett*
XjXbaYZZbetta
dcZaaZXZbetw*
ccZaaZYabetween
iYZZaZZYbhxh
fcdYWcScbi
dZZaadXZbi $
YhiYZWXXbia
dcdZZYWZbia $
gXYaaYcZbich
iYYabZXabich $
YkYaZZXZbida
edXaZYeWbien
eXaaaZbZbien #
afYaZYcZbien $
fYXabYcZbiet
WYYbalVabieu
feYYYXdXbig
iZZaaZXYbig @buying
iYZbaZXYbig @shops and brands
iYZaaZXYbig shop
bVYZZefYbike
bYZaZZeZbike $
lYYZZYZXbill
kYYZaZXZbill $
eYZZZZcYbill*
fZaZaaYYbills
eZaaaaYZbills $
kXYaaYWabim
dZZaaZZabim merries
cXZZYecZbin
XhYaZcXZbing*
XhYaZdXZbingo
YfZaaZYabingo $
jVXZZWhXbinh
dYaaaabZbinh #
fYZaZYcZbinh $
ZYZaaeeYbirc*
YYYaaeeYbirch
WeXZXhbYbirt*
WeYZYhZZbirthday
YeZaYeXabirthday $
ZYaaafYabirthday card
cbYfZYbXbit
YZZiYZZZbitc*
YYZjYZZZbitcoin
dYaaaaaXbiên
YYZbahXabiếu
YdZaaZcZbiển
fcXYYcZYblac*
hYYZZdXZblack
YYYbaZiZbloc*
YYYbaaiZblock
YZZaaafZblock #
jYYaaYYZbloo*
hZXbbZYZblood
eZZaaZZablood @health and units
eZZaaZZablood pressure
ZdXZZcdYblue
ddcVibZQbo
hYYbZZXbbo #
ffhYXZXSbo $
ZYabaYfabo ao
WYZaXWoabo gui
YZZaWdgZbo me
XYabahYabo thung
YYZbaYjXboa
ZYabbYhYboa $
WiYZZYfXboar*
XiYaZYdXboard
YgZaaaXZboard game
XjXYXXbeboat
WeZaZYfZboat $
cZdZeYYYbob
cZeZdYYYbob .
cZYaaZgWboc
UffaZVhWboi
YdWaaZeZboi #
YZgbaYaXboi cho
XXYbaXkZboi duong
XZZaeZdYboil*
YZaaeZbZboiler
hYZaZYaZbom
ZhaYYeZWbong
YefaaYWZbong #
ZdaZZgVZbong $
XYYZZYpWbonu*
XYYZZYpWbonus
ZZZZZYjXbonus $
XZiXXaXfbook
XXfZZXcebook $
gYXaaZZabook a
ZfhXWUbbbook*
eeYaaZXZbooked
ddYaZZXZbooked a
WdWZZYfebooking
ZcZaaacZbooking fee
XcjaZXXZbooks
ZZfaaZYabooks $
YcfaaYYabooks .
iadXXcYXboot*
XYeaaZcabootcamp
jaWZZeVYboots
YYZaZefXboss
YYZaadeYboss $
hXYZZXeZbot
cbWXXeXfboth
acXZZXiYbott*
ddYZZYcZbottle
VdWiXbdWboug*
UcWjXceXbought
YXZhaZaabought #
XXZfbXeZbought $
XfZaaYdZbowl*
XdZaaYdZbowling
YdXYYhdWbox
YXZZZfeZbox $
eWYZYfcYboxe*
eWYZYecYboxes
hYZaaYaZboxes $
WXdaabYeboy
cZhaaXXYboys
cceaaXXZboys $
dZaZaaXcbp
hZYaaYZZbrac*
gZZaaYZZbraces
YYZabZfabrai*
YYZabZfabraids
ZYZaaZiXbran*
jWYaZYcYbrea*
iWYaZYcYbread
iXYaaZZZbread $
fYaaaaYZbreast
XdZaZWiYbrid*
ZYabbXgYbride
aYabaZeZbride $
ZZabaXeabrides
fZZaaZYZbroa*
gZZaaZYZbroadband
fZZaaZYZbroadband $
XYbaZhYabrot*
YYbaZgYabrother
XYYZZYfgbrou*
XYYZZYfgbrought
XfYaaYdYbrun*
YYZjXZdXbtc
YZajYaYYbtc $
eYdaaXYabu
gWXaaYgXbua
cYYaaZfYbua nay
WgYZXgbYbuck*
YWaaXfdabucket
hYZaaZXabui
WYZaacccbuil*
YZZaadXebuilding
oSYaaWbZbun
bWZaaYgZbun $
jXYbZZWbbun bo
hXaaaaXabun ca
iYZaaZWabun cha
hXaaaaXabun dau
fYaaaZYZbun hen
fYaaaZZabun mam
eYaaaZZabun nuoc
hZZaaYYZbun rieu
eZZaaZZabun thang
ZThZZUgcbuoi
hYXaaaaYbuoi #
UWiaaYiWbuoi $
gWZaaXcZburg*
dXZaaXdaburger
oSVaYdZYbus
iXYaaZXabus $
gXaaaaXabus pass
iYZbZZXabus to
XXYZZgeZbusk*
XffYYacVbut
afaaaaWabut @receiving money
afaaaaWabut got
iYZbbYXZbutc*
hZZbaYXZbutcher
dXZaaZdabutt*
eZaaaZYabutter
eZaaaZYabutter $
fgYZZYXYbuy
lWYaaZXYbuyt
fYaaaaZZbuyt so
hXZaaaYZbuýt
bVfYZWecbuổi
bcXYYahXby
YZaaZZgZby @times and dates
YZaaaZgZby noon
ceYZZcZXby the
dcXZbbaXbà
YXeaZYgYbài
eYZaacYZbàn
XZaaabeZbác
fZZaaZYabách
YVYaZdgcbán
hUWZZabdbánh
YZYbaZgZbáo
hYaaaZXZbát
cZaaaaZabèo
YZbYcafXbé
bYZaYccabê
XYZaadZdbên
cYeaaYXabìa
hXZaZYcYbình
jXZaaZYZbò
fYZbZbXabó
YgYaaZYabóng
bWZaadcZbông
lWZaaYXZbún
XZeaaYeZbút
eYdbZYXbbơ
YcdaaZZZbơi
eZaaZZbZbơm
ceVZZecVbạn
aYaaaXfabả
ZWgZZcWdbản
bYfaaaZZbảng
gYXZaYeYbảo
ZZZaabcZbảy
fYZaaYYabầu
dcZaaXaZbắp
aWjZZYWebằng
fZZaaZYZbến
XZeaaZcZbếp
ZYYaaddYbệnh
gYZaaZYabỉm
bdZZaZYcbị
fZaaaZYabịch
XbXYidYZbỏ
ZZZaWWkabố
XaaaaafYbốc
cdYaZZYabồ
YYZaaZgZbồi
WceZZXeYbộ
gZZaaYXabột
cYZaaZeYbữa
ddXZZeWYc
ZYZbbgYZc $
hcXXYXgXca
eWYaaZdZca #
eWYaaYfZca $
YZZabZgYca .
aYYaaYgZca @giving money
XgYabYbZca @places
fXYabXdaca @times and dates
XZZbaYhZca cho
cZZaaXdaca chua
dWZaaZdaca dem
haXXYXbdca phe
mWZaaYVZca thu
XZaaaaeaca toi
aXYaaZfaca tuan
jUZaaZYacab
iVZaaaYacab $
XgXaZYfYcabi*
XgXaZYfYcabin
idYYYXdWcafe
iaZZaZWZcafe $
jXaZZZXacafe .
XYabbagXcafe on
bcaWWZgacai
hVWZZWdfcai $
WZYabZhZcai @clothes and shoes
adYaaYcZcai @household things
XYZabZiXcai @receiving money
ZYZaaZfZcai @weather and sport results
ZYZaaZfZcai win
abYaYdcYcake
aXYaaYiYcall
gXZaaYcYcall*
gYaaaZYZcalp*
gYaaaZYZcalpol
aeVWYfeXcam
dXZbbXcacam #
aXYXagcacam $
ZdaXWVegcame
bZZaaZgWcame $
YXYZZYfecame in
ZZZaaZfYcame through
VcdaYXZfcame to
XWfZYfcYcamp
egYaZYXYcamp*
hZUWYcdbcan
hVYZaXZecan #
lVXaaWdYcan $
ccZaZcXZcan you
jXZZZYbZcana*
jXZaaYYZcanal
XeYaZeaYcanc*
bVXaZfeZcand*
dWZaZadZcandles
kXZYYcaWcanh
eXZaaYcacanh @groceries
dXYbaYfZcanh cho
gXXaacXacanx*
gYYaabXacanxi
iUbYYbfVcao
iXXaaeWYcao $
gYZaaZYacao dan
hXaaaYXacao lau
YejYYUeVcap
bZbaaZcZcap $
YZZaaZgZcap binh
YgYbaZYacap treo
XcXYhViWcar
fXYZfYXZcara*
fXZZfZXZcaravan
kbeWUeWWcard
fcfYWbVYcard $
bcYZWeaZcard .
gaZaaZYZcard bill
fYaZaZYacard top
gfYaYXVZcard*
YgZbaYXacards
gZZaaZZZcare
dYYaZYfZcare*
YZZaaZgZcarer
YdZZacbZcaro*
YdZZacbZcarol
eYZaaZbZcarr*
ZYZaaZhZcars
YZZaaZfZcars $
aeYZZXdYcart*
YYZaZddZcase
WWXZYWmfcash
ZYZZZYkYcash .
ZZZaZYedcash for
ZZZaaafZcash in
XdiZZYXZcasi*
fcWZZWhWcat
cXZaaYfYcat #
XdYZZXhZcate*
YZZaaZhZcatering
eeaXXgXWcau
YedZYeWYcau $
YgZbaZYacau long
XZZZaZeecaug*
XZZZaZedcaught
XZZZaZedcaught @repairs and services
XZZZaZeecaught up
aUWZagjXcay
XWYacZkXcay thue
bXZaaYiXcent*
dYZaaZdYcentre
YYkZZZYZcert
kWYaZXaZcha
eZZaaZYacha $
gYZaaZXacha ca
geWYZXbYchai
fdYaaYXZchai $
gWeZYXdXchai*
gXYaZXeYchair
hYZaZYbZchair $
YXXaaYkZcham
dXZaaXgYchan
dbVYWbddchan*
dbWYYcYdchange
hXZbaZYZchange oil
dZZaZZcZchanh
eZZZZZbZchanh $
kVYaZfUZchao
fYaaaZXachao long
gXZaaYYachao luon
dcVYYfeVchar*
fXYZaYgYcharging
aXZaafbZcharity
WcfZYkSYchau
XYYbZjXachau $
hdUaZVgWchay
ZgXaZYeYchay #
cYXaaZfZchay $
YZaaaZfachay grab
XaaaaafYchay xe
fXYaaYgXche
cdZaaYaYchea*
bdZaaYbYcheap
VVWfYbgfchec*
VWXYZdggcheck
XXYZadeccheck $
dYZaZYdachee*
fZaaaZXacheese
ZZgaaZYZchem
ZZhaaZYZchem @school and books
gYZaaZYZchem*
gYZaaZYZchemist
fYaaaZYZchemist $
bYYZZefWcheq*
bYZaZdeWcheque
bcXaZXgYches*
XdXaaZgZchess
ZXcfZVdZchi
YZXZafdZchi $
laYYZYWachi phi
ZaYgYaZZchi quy
gXaaaZWachi thu
jZYZaYYachi tieu
YZZhZaZachi vang
cfVXYUfdchia
gZZaaZdUchia #
XeYZZZbdchia $
aWZaaYiachia moi
WjZaaZZYchia ra
edZbaZWYchia tien
iWXaaXeZchic*
eXYaaXeZchich
dYYaaYfZchich ngua
iYZaaaXZchicken
hYZaaaXachicken $
afWZYahWchie*
dfWZYabXchieu
XYZaadcachieu $
ffXaZZWZchieu nay
XceafWZYchil*
WfaaZXdZchin
aXgZYXeYchin*
YYgaZYdYchinh
ZaYaZecZchip*
deYaZbYYchiều
aXZXZdcecho
fWXaaXaecho #
iZUYYZjVcho $
gZYaaZYacho .
XZXcaYjYcho anh
ZVYbYfhYcho ba
kgXaaVXWcho ban
cUeYgXcWcho be
fYZbbYZZcho ca
YgfZaXXZcho cai
bYXaahXacho chau
bZYaaXhYcho chi
fYYaaXdZcho chu
YXYZagfWcho co
gfgXeOYWcho con
YYZaZgbZcho di
XXfaadZZcho em
aYabbZeYcho hang
XXYbbYkYcho khach
egZaYXYYcho khoan
bXZbaeYacho ma
ZWXaanYWcho me
XZZaaYdecho muon
dZaaeYXacho na
kZYaaYXYcho nam
WZZbbYcfcho nguoi
WZZbbYhZcho nha
ZYXaabgZcho ong
jYZaaZXYcho phien
ZYZaZgYacho tang
cWeaZcbWcho thang
WZaabYjYcho them
UXYbaYWpcho thue
YaZbWZhacho tien
eVdeXbaXcho vao
eZZeZYZZcho vo
XcZaagWZchoc*
UmXgYWYZchoi
XgXaZeaYchoi*
XgXaYfZYchoir
fXXaadZZchon*
eXXaadaZchong
iYZbaWXachong $
WYfZaafYchot
VdWYgeaXchri*
YYaaaafachristening
YYZaaaeachristening $
WdXZgeYYchristmas
dVWZZgjUchu
dYZZaZeYchu $
XZZaaZgZchu hang
eYZaZcYZchu khong
cZXbaWgZchu nha
XYZbbYjYchu nhat
jaaaaYVYchu tro
fVXZYlYYchua
cYYZacbZchua $
dXXbbYgYchuc
gTfgXWbVchun*
gUfhXWbVchung
WZihYZWXchung chi
gZWZaZeXchung cu
ZXZbZYiZchuo*
bYZaaYeachuoi
bYZaaYeZchuoi $
XYZbaZhachuong
WYZbaahachuong #
gWWZZXiYchup
WccZYfcXchur*
XWcZZgdXchurch
YWWdcZfbchuy*
XXWbcafcchuyen
cVXgXWfcchuyen $
XaaaaZeZchuyen @wishing and planning
WZaaaYjYchuyen can
dWYXdbfXchuyen khoan
ebcaZYXZchuyen qua
YZYZgfXYchuyen sang
eXZfXcYYchuyen vao
XaaaaaeZchuyên
XYZaaZjYchuyến
baVdaZabchuyển
fXZaaeXacháo
YXeaZhWZcháu
dYZaaZcachân
cZZaaabachè
cYZaaYcachích
XdaaaYdZchín
ZZcaaaaachính
cXYZZdcZchó
XZZaZiXachùa
cZaaabaZchú
XiYeZXYZchơi
eYaaaZZachưa
ddWaaXeYchạy
eYZaaZZachả
fZaaaZXachải
ZYYaaZgZchấm
XbdfbbWXchỉ
YZaZYYgcchị
XZdaaacZchốt
eaaaaYYachồng
XeZaaYXfchỗ
XZZabZhYchở
jWXaaWacchợ
dZZaaaZachục
dYYaaYfYchụp
dZYaacdWchủ
bZaaabaZchứ
YZaaaadZchức
XZffZZYYchứng
YZZaaZfZchữ
ZiYaZZYacide*
XkYaaYXacine*
YjZaaYXZcinema
YgZaaaYacinema $
cfXZZXcYcity
cWXahVgYck
ZYaaaYiYck $
bchYXUfWclas*
cbiYXVdWclass
YXgaZYdZclass #
cdeZXWbYclass $
bUXZYWmeclea*
dYZaZZgXclean
YZabaafYclean #
XYZbaahZcleaned
dZZaaZcXcleaning
WYXaaXifcleared
ZZZZaZafcleared $
cXZaZcfWclie*
WYZaZehXclient
ZaaaaZeXclient paid
dZaaaaaYclients
XcXZYcjXclos*
XeYZZYfZclose
YeYZZYfZclose $
YYZaaYiYclosed
WgXZfWdYclub
XaZafYbZclub $
efYaZYXYcn
UUZfVedhco
dXZZaZeZco #
XecWYZcdco $
ZZZaadbZco @health and units
XXegaYaYco @insurance taxes and fees
YZeaaZbYco ban
eZYaaXeYco bay
XZZZbYkXco dau
WYWaagfYco giao
XXaabZhZco huong
fYYZZYfYco op
aZZiZZYYco phieu
WXZZbYUrco tuc
YfYaZYeZcoac*
ZhZbZZXacoach
ZYZaaZfacoached
fXgaaXXZcoat
YfZZaYfWcoc
YeYZYYgYcock*
iaYYYcaXcoff*
haYZZdVYcoffee
iWaaaZYZcoffee $
aeVZZecWcoi
YYZhYZdYcoin
ZdZaZZeZcoin*
ZcZaZZeZcoins
gZZaaZXacole*
gZZaaZXZcoles
gZZaaZXZcoles $
UYcXgjbVcoll*
YcYaZXhZcollected
YdaaaXdZcollected $
XXZbZmYYcollection
ZZaaZeYacollection for
YYdahWaZcollege
ZYYaaZhacolo*
oWVZZYZZcom
gWXZZYadcom $
eYaaaaZacom bui
hXZaaZXacom chay
iXaaaZWacom ga
gYZaaZYZcom hen
fYaaaYYacom hop
hYZaaYXacom suon
hXZaaZXacom tam
kZZaaYVZcom thuong
aYZaaYgYcom trua
haaaaWYZcom tu
aYaaaZeYcom van
YZZaZahYcome
YVgXXWiccomm*
XYYaaZlYcommission
XYYaaZkYcommission $
fdgYYWYWcomp*
fYZbbYbYcompany
bdfWcXaWcon
bYYaZZfZcon #
efdXdPYacon $
aXcZdWdZcon .
cYcaZcXacon be
gZZbaYWacon ca
dfbbZXWZcon di
fXcbZXZacon gai
YaZbaYfYcon lai
XZhbbZWacon trai
XkZbaZWZconc*
XkZbaZWZconcert
YfaaaZYZconcert $
ZgaaaZWaconcert ticket
dYYaaZXecond*
eYYaaZYecondo
XcTXXchdcong
aYYaaZbecong #
cWYZZWmXcong $
XZabaZgZcong @times and dates
YZZbZiXZcong duc
ZZabaYfZcong may
bXYbaYgZcong tac
dgYZaXYZcong truong
bYZZaYdccong ty
hYYZZXeYcons*
bYZaZZfZconservatory
YcehcXWUcont*
dYXaaZeZcontract
WdWjfaVXcontribution
ZYYlYYYacontribution $
ZYaaaZdZcook*
jYZaaYYZcopa*
jYZaaYXZcopay
hYZaaZYacopay $
cdZaZYbYcorn*
cdZaZYbYcorner
hYZabZXZcos
iXZZaZbYcost*
jXaaaaWYcostco
gZaaaZYZcostco $
dYZaaYdZcoug*
eZaaaZXacough
fZaaaZXacough syrup
feWYYXgXcoun*
hWYZZYeYcouncil
jYYZaZYZcouncil @insurance taxes and fees
jYYZaZXZcouncil tax
fWXXXXdhcoup*
XYZaZYgdcouple
gZYXYZXgcoupon
UfoYXVaWcour*
WWpZZXbXcourse
YYcaaZdZcourse #
WXmZZYbYcourse $
XgXaaZbZcourt
XXXaYgfZcous*
XXYaZdgZcousin
YYYbZebacousins
gdXZYVgXcove*
dXYaaYfZcover
ceYaZWdYcovered
XZYkaZYZcp
ZYZaaZfacraf*
ZYZaaZfacraft
ZYZaaZfacraft fair
fYYZaZeYcras*
fYYZZZeYcrash
ddYZZYaZcrat*
edYZZYaZcrate
cfXZZXdXcrea*
fcYaaYWacream
cdZaaZXacream $
dWgYYXabcred*
hZZaaZYZcredit
gaZaaZYZcredit card
XZZaaZfccredited
YZZaaafYcredited $
YZiaaZYZcredits
YhZaaZYZcrew
cYWYYjbYcros*
YYYZZkYZcross
gYZbaZZYcrow*
YfZaZacYcrui*
YfYaZacYcruise
dXYaaeZYct
bYXaaXmWcty
eYYaaYfYcty $
YZaaaagXcty tra
aZeVWaedcu
YYgabYbZcu #
eVgYYcbWcu $
YZWbbYiZcu @giving money
fZZbZYaacu ti
ZZgWbYaacua
ceYaaZYZcua $
cbdYbXZZcua @family
XbeaZYcZcua chi
YTdYYhbccung
YZeaaYdZcung $
YYYaajYZcung duong
YaYaaXkXcuoc
aXZabZeZcuoc $
cdTXbkbTcuoi
hVWYefZWcuoi $
YYZaaiWacuoi ban
ZZZbZhWbcuoi con
ahYaaXaYcuoi tuan
eVhZZXbZcuon
dVhZZXbZcuon $
YcYaZYhXcup
XYZaaYiacupc*
XZabaYgZcurt*
XZabaYgZcurtains
XYabaYiYcust*
ZYaaaZfYcustomer
ZXYaZXlYcut
YZaaaaeZcut .
YYZaaZhYcuts
YiWYZfaXcuu
aXZaaafZcuốc
cdZaaYaZcuối
aXeaaZbacuốn
eZYZZdZYcà
ifXaaXWZcá
cbaYYZeacái
adZaaZbYcát
bWXYZdedcân
ZcbaaZZacâu
bYZaZecZcây
badZYYbacòn
dYbYZXadcó
VWeZZegWcô
WaXZZcfccông
XYYaahcZcúng
gYZaaZZYcăn
WceYYYbdcũ
dYdZaZaYcơ
iWYaabZZcơm
faXaaabZcư
cZWYbgaWcưới
cZZaaacYcạo
cXcaaYeYcả
cdaaaZXacải
eZZZaZaacảm
YXeaaYgYcấp
ZaaaaZeZcần
ecXZZdXZcầu
YeYaaYdZcắm
eYZaaYeYcắt
bcdZaYXacặp
eZaaaZYZcố
XaWhZXXicổ
ceZZaYYZcổng
ZZZaaZeacộng
cZfYcZXYcủa
XZdaaZeYcứng
YdZaadaYcứu
bdXaZYbccửa
chYZZYYYd
YgZaaaXZd $
eiWYZWdXda
dgZZaYWZda $
dYZaaZbZda @giving money
beYZZZaada @groceries
YfaaaaYZda banh
gXZaaaYada cua
hYZaaZWada day
YgaaaaXZda lat
jUYbaZYada nang
YYZaaagZda ve
YYeaaZbZdac
XYZaZffZdad
XYZaZeeZdad $
ZWXaYhdZdads
bcYWiabUdai
gZZaaZZZdai #
ZZZZjYYZdai han
YaWZhdYZdai hoc
XZfaaZaadai ly
eXXZYfeXdai te
XTVZdhiYdam
bZZaacaadam $
WWYaYigZdam cuoi
ZYZadabadam gio
bgcYXUgWdan
eYdaaZXadan $
eWZaaabZdan @people and firms that pay
YXXbbbhYdan @travel
eWZbaabZdan khach
YXXbbbhYdan tour
WkhZZXWXdang
afWXjVaXdanh
gXZaaZYadanh rang
ZfhXVUaedao
ZYYaaYhZdao $
aaZYXbZgdao han
acXZdfXXdap
eeYaaYXZdart*
bRcTgdbcdat
WZYaaZeedat #
gWVWhfXXdat $
ciYaZXZXdate
fcbeWRdYdau
YYZabafYdau #
hXWYaXiYdau $
cYaaaZcadau .
eYaaaaYadau gio
jWZaaZXadau goi
eaYaaZXadau lung
caaaaaZadau nanh
hXYaaZXadau phu
ZZZiYZZZdau tu
bdiYXZXXdaug*
dXfaZZZZdaughter
XggaZXXZdaughters
YbWWdcfZday
cYYaaZeZday #
bVcYWebcday $
dXYaeXcYday .
gZaaaZWZday binh
XZYbaYhaday kem
YdabaZaaday off
YYZaaZhZday rate
XZeaaZcZday them
gZdYXWbadays
adYaZacYdays $
gVeaZYaXdays .
UUWaeZpXdc
VWYbaWqZdc $
ZaZhYaZZdca
TVfbiYXdde
YZZYkZZZde danh
fYZZaZdYdeal
YYZaZZjZdeal*
YZZaZZgZdealer
gXYZZYfYdece*
ZXZaaZjYdeli*
WZaaaZhYdeliveroo
cYZaaZcZdelivery
fgVZZVhVdem
WWYabakZdem #
bhXZZXeWdem $
bdZaZZbYdem .
YYYbbagYdem duoc
cgXaZXbZden
fYZaZYcaden $
dWYZZWdfdent*
eXYZZWcedentist
dYZbbXcYdentist $
YXZZZefYdep
TdbXdYhXdepo*
UedXdThYdeposit
UeeZdWfVdeposit $
YcZbaYdZdeposit .
YZZbaYhYdeposit for
YZabaZgYdeposit from
cXZaaZeZdesk
ZZYaaafZdete*
YZYaaZgZdetention
ffaWVcZXdi
dXZaaZeZdi #
eYYaZgWadi $
ZbdYXdVddi .
YZZaaeaadi @giving money
dXYbbXeZdi @medicine and doctors
gcXaaWaYdi @places
XYZbbZhYdi @repairs and services
pVYbbWVZdi cho
XgaaaZZadi choi
jUYbaZYadi da
eWibZXWZdi hoc
dXYaaWgZdi kham
gXZaaZaZdi lam
dWYZZecYdia
cXZaafXadia com
jXZaaXYZdiap*
hYZaZXZadiapers
XcUZZdjWdich
YYXabZgadich #
deZaaZWYdich vu
YaXaZWnYdid
XZaaaafadid #
VYZaaZkZdid $
YYZaaYgadid a
YXZbaZgadid the
fXXZaYhYdiem
kWWaaWaddien
lXZbbZUXdien $
dZYbbXdXdien cho
jZZbaaWXdien nuoc
kZYbbbVWdien thang
fYYZZYdZdien thoai
kXYaZYaXdies*
kXYaZYbXdiesel
kYaaZZVYdiesel $
eZaaaZYadiesel to
dXYaZebXdieu
eYaaaYdYdieu hoa
gWXZZjXWdinh
bZZaagXZdinh $
chWYYbbXdinn*
ahXYYccXdinner
ViZZZbaYdinner $
kVabaZWadinner at
ZYYaZZjYdire*
aYYaZZiYdirect
YYYbZagZdirect @rent and housing
YYZbZahZdirect deposit
XiYZZYcYdisc*
YXXXYYgkdist*
YYZYZZYkdistribution
YYZYZZYkdistribution $
ZYZaaZhYdistrict
YZZaaZhYdistrict direct
WeZVXZWndivi*
YZaXZaXldividend
ZZaXZaXjdividend $
ZZbWYaXkdividends
ZZbXYaYjdividends $
geZaWabSdo
faYZaYbZdo #
eeWYYbaYdo $
cUYaacgYdo .
YcacaaZZdo @giving money
aedaaXWado an
hZZaaYXado dung
aYZaZcfXdo la
lYZaaZVZdo xang
YYZbaYgZdoan
XYYeZZhYdoan*
XZZeZZgYdoanh
YaaaaZfZdoanh so
YZZaaaeadoanh thu
eYYbZXgXdoc
cZaaaYbadoc duong
gYabbYXZdoct*
gYabbYXZdoctor
dXYaaYgZdog
aWZaZddZdogs
bfXWZeeTdoi
WbXZYehYdoi $
jXZaaYWadoi binh
ceZaaYWadoi qua
hVXZaXjWdon
fXYZZYfZdon $
WYZbaaiXdon nha
WfWYXfgXdona*
XfXZZWjYdonate
YYaaZfYadonated
ZYaaaeYbdonated $
XdYZZiWZdonation
YYZaaiXadonation $
YVdeWeeVdone
ZYYZYffYdone $
cXfbZXZadone .
fXhXWWYedong
fWYbaYgWdong #
ZUhZZWahdong $
beXaZYYedong .
dYYaadXadong bao
eaZaaZYZdong dien
XZlbZXXYdong hoc
fcYaaYXadong nghiep
WYibbXbYdong phuc
XYbaZeXedong quy
kZXbbaXVdong thue
hXhaZUTfdong tien
efYfXXXXdont
agZZaZYZdont @asking
fXZaaZZadont @deleting
fXZaaZZadont forget
WeYZZdfXdoor
XdZaZdbYdoor $
YYZaaYjYdoor*
YYZaaYhZdoors
ZWeZZXecdot
ZXeZZXdcdot #
edXaZYbYdoub*
eeXaaYYYdouble
dcXYXdeXdown
ddZaZYYZdown $
XXYaaYZldown*
ceXaYXfYdrea*
cYXbZYhZdream
cbXZYbeYdres*
WcYaZcfZdress
XgYZZXcddrin*
ZYaaaZfYdrink
XhZaZZXddrinks
XhaaaZXZdrinks $
UdfYXVgddriv*
XgYZZYfYdrive
XXYaZYhedriveway
YZfaaaXadriving
YXZaaZjZdrop
ddXZZbbXdrop*
eXZaaYeYdrops
eXgaZZXYdry
SkWYYWdhdu
ZXaaaZafdu #
WfYZaYbedu $
YaaZZafYdu an
XdZaaadZdu lich
dbYXWaeadua
dfYaZYZZdua #
YfaYXWfbdua $
XdXbagXadua nho
dZaaaaYadua to
lYbaZXWYdua vo
aWiZXgYXduc
YZZbagXaduc $
YYhZYdXZduc .
ZZZaaYfZdude
dacXXVdddung
hZXaaZYadung @correcting
gZZaaYXadung mua
hYXZaZbZdung quen
TVbaZUnfduoc
WYZbbZiZduoc #
RVcaYWlgduoc $
XYZaaahYduoc chia
ZZZaaWiZduoc li
XaYbbahYduoc tra
dYVbaYZgduoi
ddUZYgbWduon*
cdVZYgbWduong
gXabaXZaduong #
YXXaaeeZduong $
XXYaaeeZduty
ZYaZfYbZdài
ZZaZgZZZdành
eZaaaZYadày
cdXaZYbadán
YdZaaYfYdâu
YgaaaZXadù
dZaaaaYadùng
aYaaacZadĩa
cZaaaaZZdương
bZXaaZaedưới
ZZZaafYadường
XdYaaYfZdưỡng
dZaaaZYadạ
YYXbbZiYdạy
hbYZaZXZdầu
bbXaaZdZdẫn
aZYaaZeZdặm
abXZZcfXdịch
XZabaafYdọn
ZafaaYYadục
ZfYaZWfYe
ZeScaehTeach
XfaaaYaaeach $
YYUdXbmWeach .
YhZaaYaZeach for
bceZYXYbearl*
bceZYXYbearly
XXYaaZeeearn*
XYYaaaceearned
YZZaaafZearned $
eZZaaZZaech
eZZaaZZaech $
YYjZaZYZed
XbnYYXXYeduc*
XbmYYXYYeducation
ZXkaZYYaeducation .
hWXZZYfZeggs
hXXZZZcZeggs $
jXZYZeWYelec*
hYZaaZYZelectric
gZZaaZYZelectric $
gYZZZeXYelectricity
gZaZaZYZelectricity $
faZaZZYZelectricity token
ZZaaaaeZelm
cadYWedVem
eXYaadaZem $
YXgaZXZeendg*
YXgaZXZeendgame
YXZaadeZenga*
YXZaadeaengagement
cYhaaYXZengl*
cYgaaYXZenglish
cYgaaYXZenglish @school and books
dZcaaZYZenglish class
XmYbaYVZentr*
XmYbaYVZentry
YjZbaZWZentry $
YYWaZkZZenve*
ZZWaYkZZenvelope
YZXaZfcZenvelope $
ZaYaZhXaenvelope for
YYYjWYYfetf
WYZZYZmYetsy
XZZZYZjZetsy .
YYZbaagZetsy deposit
jaYZZYYYeven
hYZaZZZZeven .
WeeZYXfXeven*
XfeZZXbYevening
YXfaaZdZevening class
YaZaZZfZevenings
cXYZfcZYever*
XZYZgcaZevery
XXjZYXfXexam
YZkZZYYZexam $
ZZgabZYZexam fee
ZYgaaYbZexce*
YYgaaYbZexcel
hYZaaZYZexpe*
hYZaaZYZexpense
hYZaaZYZexpense .
bVWaZWkfextr*
aVXaZWkfextra
dYZbaXfYextra $
ZYZaaZhZextra .
YYZaaZiYextra @times and dates
YYaaaaeZextra @work done for others
ZaaaaacZextra shift
iYYaaYYZeye
hZYaaZYaeye @school and books
hZYaaZYaeye test
bcfZaYYYf
bbfZaYYYf #
WfeZZWcYfair
YdeaaYYafair $
beWZXbeXfami*
beXZXcdXfamily
dWZbZdbZfamily $
hWYeYXWefarm
WZYbahaZfath*
YZYaaedZfather
ZaZaaZXgfd
XcgVVXfbfee
VciXXaacfee $
XYYabYeefee from
ZbgYXdaVfees
dXbZZafXfees $
XXebafXZfees for
eXZaaYeYfell*
beabaZXaferr*
aeaaZZXaferry
aeaaaZXZferry $
ceZZaZYZfest*
cdZZaZZZfestival
YbeaZXXdfiel*
YcdaZYYdfield
kXYYZeWYfill*
jXYYaeWYfilled
hYZZbZYZfilled the
fZaZbaYafilled up
XiZbaZZYfilm
YfZaaZaZfilm $
ZfafXVdVfina*
XhYZZYeZfinal
eXZaaXgXfinally
ZZcgZZYZfinancial
ZZcgYZYZfinancial freedom
XZeaaZdYfini*
YaZaaZgYfinished
YciXWYcZfirs*
ZciXWXbafirst
ZZdaaabYfirst @giving money
YdbaZZcYfirst @times and dates
XYeaaZdYfirst @wages and income
YXkaaZYZfirst aid
jYYaaZXZfish
efYaaXYYfish*
fZZaaZZYfitt*
ZiYZYbZYfive
ZWYaaZedfixe*
ZXYaaYeefixed
YYZaaYhaflas*
YYYaaYiZflash
caXYWWakflat
ZZZaaZXhflat #
gXZaZYfVflat $
XiZaZZaYflig*
XfZaaZbZflight
YhZaaaXZflights
ZYZaZfbZfloo*
eYaaaaYaflou*
fYZaaaYaflour
YYYbZkXaflow*
XYYbZkXaflowers
ZYabZgXaflowers for
dTeYXgbXfood
YYZbaiXafood bank
iYabaXXafood for
heXZYWbYfoot*
deYZZXbZfootball
abZVbfbZfor
afdXWTdefor #
bYaaaXfafor @clothes and shoes
adXaYiVZfor @family
XbXaZeZdfor @feelings and greetings
YYZaaYhZfor @friends and flatmates
eXYaYdbZfor @gifts and occasions
aYaaaZeZfor @meals and snacks
XYZaadeZfor @people and firms that pay
cddaaXXYfor @places
VWdYedUffor @school and books
fbZeVUZdfor @times and dates
ceYbaZXZfor @work done for others
ZXWXiZiWfor a
XfXaaYfZfor an
cdYbaXaZfor both
YZabafYafor dad
fZZaaZYZfor gen
YYZaZedZfor her
XbXaZeZdfor his
YZabaagYfor last
YZYaaZdcfor march
ZieZXUeVfor me
XYYaaYjZfor mrs
ZXabafZafor mum
WbbXcgYafor my
gYZaYYYdfor october
cfYaZbVcfor once
YYaabYgafor shoes
bcYVcccZfor the
bYYfaYWffor this
gXYaaYeXfor three
beYaZYeXfor two
fWYaaYeZforg*
fXZaaZZaforget
fXZaaZZaforget taxi
gWgZaXXZform*
iYYaaYYaformula
fYZaaYZaformula $
ddYZZYdXfort*
YYabaagYfortnight
faXZYXfYfour
cbWfZXVefpt
bXYfZZXdfpt $
iYZXXccXfree
gZZZZZaZfree .
ecaaaYXafree but
XXbgXXgYfree*
ZZcgYZYZfreedom
ZZcgYZYZfreedom .
YZYZaZhZfreelance
YZZaaagZfri
XZZaaafZfri $
bWYZZYlXfrid*
aWYaaYkXfriday
XcYZZcfZfrie*
XcYZZddZfriends
XXSbVZilfrom
YYZbaYcefrom #
YeZaaXeYfrom @family
YYYZaYdgfrom @places
YYaaaYgYfrom mom
aWYYYbeefrom my
ZYaZZahZfrom side
bVXYYWihfrom the
cXZZaYhYfron*
XXaaaYiZfront
lXZaZZXYfuel
iYZaZZYYfuel $
fZZaaZYZfuel for
cdXYXWkXfull
YYZaaYgafull set
XhcZZYXZfun
TTUkmfTbfund
VWWfleWWfund $
XXXichWWfund .
gWYZYceYfune*
eXYZYceZfuneral
lbXaaXWYg
icYZaYWZg $
geWZZVeXga
aYZaaZdaga #
cXZaaZgZga $
hXZaaZWaga ran
hXZbaZZaga ta
fYaaaaXaga xoi
iWXZZXgYgac
cedaXbVYgai
bYaaaZdZgall*
cZaaaaYagallon
VmXZZYcYgame
WjYZZZcYgame $
YcZaaZdagame*
YcZaaZcagames
XcZaaadagames $
nVWaaWbYgao
hYYbaZYbgao #
fZZabZYagao st
gYYbbYbYgap
VcZaYYZkgara*
VcZaYXajgarage
XYabaaZggarage $
YbYaZXcegard*
YbYaaXcegarden
lWYaacXWgas
jYZaaYXZgas $
daaaaaZZgas and
daaaaaZZgas bill
eZaaaZXZgas for
XYZaaYjagate
WWXaaehZgau
aWUYVgehgave
ccYZYdcWgave $
XWYaYWgigave me
YYZaZiXagave mom
XXZaaiZZgave the
hYYaaZXagb
fZYaaaYagb #
hYYaaZYagb $
hYZaaZaYgel
fZZaaZYagen
YYeaZYfYgerm*
YYeaZYfYgerman
gcZaaXYYget
bfVYYfbWghe
bcXXeeZWghi
aZZaadXaghé
YdZaaZbaghế
acUfWhcTgia
YXXhaeZZgia #
ddWWZfZYgia $
WZWbbYkZgia su
WfjXYWcXgiai
cdeZZXcWgiam
XhYaaZdWgian*
WhYaaZeWgiang
VVjXYfeWgiao
YZkaZXYZgiao duc
YYiZaZYagiao trinh
cWZaaYgYgiat
cXaaaZdZgiat #
keYZZVXXgiay
lWXbbYWZgiay #
lYXabZWZgiay $
WdXZYkYYgift
YXZaaiXagift $
XgYaaXdagift card
ZYZbaiWZgift for
ciXYYXcXgig
edZZZYYZgig $
ZYaZZZhZgig .
YcUYbgeWgio
YXZaaZhZgio #
YdZaZXeZgio $
VYYbbYnXgioi
XZabbYhYgioi thieu
YWYbZbhagirl
XeYaZYgZgirl*
XeYaZXfZgirls
XeYaaYeZgirls $
aWXZYcfegiu
cYYaZYbfgiu xe
WdcZZWfZgium
haYeYbWXgiup
iZaaaYWZgiup viec
ZWYZYkdXgive
YXZaZjYZgive .
YaaaaYfZgive me
hdXYZXaYgiày
ZcbeaYYZgiá
XYhZZXdZgiáo
cZaaaaZagió
ZZbaaZdagiùm
eaZZabXZgiúp
YcgYYYcYgiải
bccZZZbYgiảm
bXZaaZdagiặt
ZZYbaZeZgiỏi
ZZZabdZagiỗ
WZZbaagYgiới
ZYXbbYhZgiờ
dYYZZcbZgiữ
gcYZZYaZglas*
hYYaaYaZglasses
fZZaaZYaglasses $
idYZZXWZglov*
idXZZXWZgloves
hXZaaZYagloves $
feXXfWZXgo
fYZaaZZago $
ceZYfYWYgo .
cdeYYZaWgoes
dYcaZZdYgoes in
XeeZZbXYgoes under
ieUXYcbVgoi
fXVaaZhXgoi #
kWZbbXWagoi $
bXYbagYZgoi ve
YhXaZXdZgolf
XiYZZYeZgone
XcZZZZfZgone $
cXfZZXeYgood
YbYcejOagop
cgXYddUWgop $
YZZfYZYegop von
ecXXWdcYgot
ZcZaaeXZgot #
UWYaaXmdgot $
eWZaaeXZgot a
iYaaaZWZgot lunch
ccZaaYaYgot me
cZaaaYfXgot my
aeaaaaWagot one
XZaabZjVgot paid
dVYZaYkXgrab
YXbaYgbZgrad*
YYdaaZdYgrade
ZZYbYhYagraduation
ScVYWkddgran*
YYabahXZgrandson
YYZbagYagrandsons
XeYaagXYgrea*
XeYaagXYgreat
fXZaZZcYgree*
fZaaaZYYgreens
iWXZYiWYgroc*
hWXaZhWYgroceries
hZZbaXYZgroceries $
hYYaaZYagroceries .
XXeaZYgZgroo*
bcWYYWhdgrou*
cdXaZXadground
YYYaZZkZgroup
WaeZZWYigues*
YYYaaZYiguest
XcZaaYaeguests
YRTbhjabgui
dVVfUalWgui $
XZYZYqWYgui me
XZZaaYjYgui tien
ZbaVlZZVgui tiet
kaZbZYWXgui xe
WZgZYecXguid*
XYhZYecXguide
XahZZXdXguide $
XbhaZYcXguit*
XbgaZYcXguitar
gYZaaZYagung
eZaaaZYagung $
WWYYYefeguy
YZabaXgYguy @giving money
YYZbaZgZguys
eZYaZXgXgym
idYaaYUagà
cdcaYZXZgái
fdWZaXcYgói
YdZbdeTZgóp
eZaaaZZZgõ
gXXaaYcagạo
YZZbaZeZgấp
XYZaadeZgấu
dZaaaaZagọi
beZaaZXagội
ZVXcedbagửi
dccYYVdah
hWYaaZbZh #
ZfXZZYadh $
XZZbbafYh @receiving money
iXZaaaXYh @times and dates
YZZabafYh duoc
iXZaaaYYh sang
gfVYYcbVha
fZZaaZYaha sot
gUYZZfdXhad
YXZbbYhZhad $
fZZaaZXahad lunch
YXaaaYgahaha
ZbaXWZfchai
hcZbaWWZhai @family
XXZaaZedhai @health and units
eYaaaaYahai @household things
hXZbaZXahai to
eWYZaXgZhair*
hYZaaYaZhaircut
YYZaaafahaircuts
icaXVXeYhalf
YbYaZccZhalf @sports
cWXaZYfdhalf @times and dates
YYYbaZhZhalf day
YaYaZcdZhalf marathon
gXZaaXeXhalf of
cZaaaaYdhalf year
deYZZXdXhall
ddYZaXcYhall $
fYZZZYdYhall*
hdYZZXZYham
ZUVefVeehan
XaYfbacXhan #
YaaYZZbghan $
ZZZZjYZZhan .
aaaZXbZfhan lai
ZebXeYcWhand
XebafYXZhand $
aWcZXcfYhand .
XYZbaYkYhand*
dZUeaSeehang
jVXXZXbfhang $
gaaaaaWYhang @shops and brands
jaaaaZVXhang shopee
VZZZaZeghang tra
aXZbaXgZhang xom
abhYYWdXhanh
iZYaaZWahanh $
ZZfaZZZahanh nghe
dYZaZgXZhann*
cXXZYfdYharo*
cXYZYfcYharolds
bYabaYdZhas
caXZZVlYhat
XYZaZXiahat dam
adXaadZYhave
acVXWegbhe
XeZaaeXZhe @asking
YYZaaWfdhe @giving money
YZabaXcehe gave
XcYYYYjZhead
YXYZZZkahead .
XYYaaZiZhead*
YZYaaagaheads
gYdZZZYZheal*
hZYaaaZZhealth
gYYaaaZZhealth @insurance taxes and fees
gZYaaaZZhealth insurance
iXZaaZYZhear*
aXZZZdZeheat*
aYZaZdXeheating
eZaaaaZZheating oil
aYaZZZgYhedg*
aYaZZZhYhedge
YXYZZdhZhelp*
YXYaZcgZhelped
bXZaaYhXhem
dYZaaZcZhem #
efXZYXWfhen
gXaaaZXZhen $
dWYZYXhdhend*
YZZaaZgYhendersons
ZWWYkecWheo
aYZaaZeaheo #
ZZZZhZYaheo $
YZYZhfWXheo dat
cTVYXhhaher
aYYZZfdYher $
YZaaaYccher @rent and housing
aYYaZYdehere
WdYYeXgXhet
ZZZaaZfZhet #
bYdZZfWZhi
jWbZdXZXhiem
dZYacZYahiem $
iZYaaZXZhiem y
VbfZaYgYhinh
ZiYaaaXZhire
XfZaaaYahire $
YZVYXgbghis
eYZaaXYfhis $
WfYZZYiXhit
ZZZaaZfYhit $
iYYZaZZZhiểm
aYZaaZeahnay
XhUYYhgUho
eVcaZXfYho #
bYYaZebZho $
YaaaaYeaho @family
YZZaaZgZho @giving money
eWYbZeYaho cho
ZaZaaeYaho quy
VXZZadiZho tro
abfYWbfThoa
bWcaZfXZhoa #
dXeaZaYZhoa $
WWYbbXoYhoa hong
iYZaaYXZhoa xanh
XYYaaZjZhoan
XYZZaZiZhoan tien
ZWYZZgeZhoan*
ZXYZZgeZhoang
TSqYgcZUhoc
YZaZdeYZhoc $
YZfZeYXYhoc @school and books
ZYibaYXZhoc @times and dates
XZcaiXXZhoc cho
ZafaZZYahoc dan
YYiaZZYahoc hanh
VZlaZXaZhoc phi
XZWaZgfYhoc sinh
ZZgaaZYZhoc thac
WalbaYVZhoc them
ZZhbaYXahoc tieng
YYkbZXXahoc ve
XaWbbaiZhoc vien
YYhbZYZahoc vo
ZgfYWcaUhoi
XXkaaXaZhoi thao
fZaaaaXahoi truoc
XWYafYedholi*
XXYZfYdeholiday
ZZaaZagXholiday pay
adaZYYgVhom
cWYbaYiXhom nay
aeXaZbaZhom qua
cUWaZjeWhome
YWYaahcYhome $
XZZbagYZhome to
WfZaZfZXhome*
YYabagYahomeless
YYabafXahomeless guy
WcYZgXfYhone*
VVWaaemXhong
ZYYabebZhong $
YYYaaYhZhong ban
gWVZZedXhop
hZZaaYXZhop #
gYZaaXbahop $
YYaaadcZhop @meals and snacks
ZZaaaZdZhop com
fYYaaeVahop sua
ZfYZZeWZhors*
ZYYaZfeZhosp*
ZYYZZcfZhospital
YZabaZfZhost
YZabaZfZhost @family
dgYaYZYYhost*
efYaYYYYhostel
gdYaaXYZhot
fZZbaYYahot vit
haWaYYfWhote*
gaXaYYfWhotel
YeZaZZbZhotel $
jWYaaaWZhotel on
WffZYWdXhour
XdfaYXbZhour $
ZeZaaaZZhour .
WZXaaYmYhour*
VZYaaYnYhours
XWYaaZkZhours $
ZZYbaaeZhours .
YYaaaaeahours at
daVXgUechous*
caVXgVdbhouse
cYYaZZfYhouse $
fYaacXaYhouse .
XYaafZWfhouse in
XYaaZaiYhouses
bcYaaYdYhoà
YZZaaZfahoàn
ZYZaZecZhoàng
gZdaaYWZhoá
XXXlZXWghpg
YZYhaZYahpg gia
eWdaZYcXhr
VcdZZYiXhrs
WceZZYeXhrs $
lbXaaXVZhu
jXaaaZXahu tieu
fYZaaZYahu tiu
YhXabXbZhue
XdZaZYeZhull
dZZaaZdZhund*
YYYZZdhYhung
YkXYYbcWhuon*
YlXZYabWhuong
bWYaadeYhuong $
XmaaZYWZhuong thu
YYZaZfbZhusb*
dXYaZZgZhut
cYYffYWXhuu
gXZaaZcYhuye*
dXZaaZeZhuyen
dZaaaaYahuyen $
gZZaaZWahuyet
bXXaafcYhuyn*
bXXaaedYhuynh
aYaaaacZhuyện
YfYabYaahuế
XYXbbajYhv
dfXaZcXXhà
ZYZbaZgYhàn
bXXeZWddhàng
aYeZZYcahành
YZZaaafZhái
ZYZaaYhZhát
XadZaZdZhình
ZdaaZZeXhôm
ebZaaZYZhũ
bdZaaZYZhương
YhZZZYZZhưởng
cYZaaZdZhạ
cYYddYXchạn
bZaaaacZhải
fZZaZZbYhầm
aYaaaZeYhẻm
dZaaaaZahến
YcZZdYcYhết
XcYaacdZhọ
WVjYecaWhọc
WdbaaYdZhồ
eYaaaZYahồi
XXYaadhYhồng
ZXZaafcXhộ
VfeZYbbXhội
fYYaacYZhộp
fYaaaZZahủ
bdXaUfXci
XYZZaedai bought
gYZaacWYi gave
YbZaadaYi got
aeYaacYZi have
ZYaaZgYai put
YZYbafYai send
WhYaZYcaice
YZhaaZXaielt*
YZhaaZXaielts
VXbadbcbin
fdWYdVYdin #
UdSVbcifin $
WgXYWZegin .
ZbZZZZgYin @games music and films
ZcZaZYfZin @hobbies and garden
XgcaZbWYin @places
YYabaZdcin @rent and housing
ZZZgXZZbin @savings and investments
eYZaZdaXin @times and dates
YYaZaZecin @wages and income
WcYZXchYin a
ZdZaZZdZin coins
eXZaaYcZin full
ZZZaaagZin hand
ZYZaZddZin it
ZXaaaZgZin lottery
dWXeeVdXin my
aVSafeccin the
aeWZafWainch
bdXZZfWainch $
gYYZZYadinco*
gYYZZZbbincome
Waaaaacdincome $
iZZabZXXincome tax
YYYiXYYfinde*
YZZhXYYeindex
YZZiXYYeindex fund
YXZZZffZinsi*
bfhZYWZVinst*
bdhZZZWXinstalment
bYiaaZXYinstalment $
nWcYZXZWinsu*
gYZaaYYainsulin
mWdZZYVXinsurance
kYXZaZXZinsurance $
dVWWWeYminte*
WYZZZZWointerest
WYZaaaWlinterest $
ZZZabZYfinterest .
YaaZZaYginterest on
kZaaZZXWinternet
hZaaaZYXinternet $
ZbWjhVVWinto
bXYifXXXinto the
WZZaaZlXinvo*
WZZaaZlWinvoice
XZaaaahXinvoice #
YZZaaZiYinvoice paid
jYXWaXdaipho*
jXWXaXdaiphone
kYXXaXbbiphone #
aYZbaXgZiron*
eUZVbdadis
YYZbabeZis #
XXYehYWdisa
YYZbhZYbisa $
ZddaZZYZisnt
efaWccYTit
dfWYXcdWit .
gbYaZYZZit @asking
YYZbfYaait @times and dates
dcZaaZaZit was
dZeaaZXZital*
eZeaaZXZitalian
WZgZddWYits
dXYaZYeajack*
dXYaZYeajacket
dYYaZYeajacket $
dZaaaZaZjam
WWYYoXfYjar
YYYagZdYjar $
ZYZYjZYajar .
XXZaaYiZjars
XcZbZZfYjess
jZYZZZYZjio
YYhaaYYajlpt
VWXaZdoWjob
ZZYaaYhZjob $
ZaaaaYfYjob .
ZZaaaafYjob paid
fZZaaZbYjuly
bYZaaYccjune
hgYaZdUVjust
fYaZcYbXk
fVebZYZZk #
aWXbbZgak $
iWabZYYak .
gXabaaWak ly
YkZaaZWZkara*
YkZaaZWZkaraoke
YhZaaaXakaraoke $
cXeaZcZZke
aYeaZXdake $
ZYabaYfZkeep
bVfZYcbYkem
YaZbbZeZkem #
XZYbaYhakem be
gXZaaZYakem danh
ZWfYZfaYkeo
YeZaaYdYkept
cbYZaZeZket
cYZZYdcZkey
icWYaaZYkg
kaXaaXXakg $
TdWaaVkdkhac*
TdXaaWkdkhach
bYaaaacZkhach #
XXZbbZjYkhach $
ZYaaaYhYkhach ck
YXabbZgZkhach di
YZZaaZgZkhach lay
XhaaaaYXkhach san
YXabbYhYkhach tay
ZYaaaaeYkhach tip
WYabbZlVkhach tra
XXZbaYiakhai
XXYbaYiakhai truong
hWXaaVgYkham
fYabaYXakham mat
eZZaaZYakham nhi
gYZabZXakham thai
feYaaXYZkhan
ddXaaYcYkhan*
dcYaZYcYkhanh
WYeaaYfZkhao
XZZaaagZkhao sat
fXXaZYaekhau
mbXZZXYXkho
dYYaaZcakho #
oXZaaZTZkho $
XUoYYfXXkhoa
ZZgaaZXakhoa #
cYYaafXakhoa $
ZZhaaZYZkhoa @school and books
bcYYaaaakhoa*
hXcZZXbYkhoai
hZZaaYXakhoai lang
adWabaaakhoan
aWYYYdedkhoan $
iZYZZZYakhoe
aZZaaXgYkhoi
XaZbaYgZkhoi @refunds and paybacks
WaZbaYgZkhoi thoi
eaVXYdadkhon*
eaVXYcbekhong
fYaaaZXZkhong $
YcYZZeeXkhong phai
hZYaaZWakhop
XXjZZbaYkhoá
bbZXZbabkhoản
eaZZaZYakhoẻ
bZYaZhXakhuy*
YZYZZiYakhuyen
ZZYaZiZakhuyen hoc
ZaYaZfZakhuyến
WcYaaXhbkhách
eYYaaXfYkhám
jYZaaZXZkhô
eXYZacZckhông
fYaaaZZakhăn
YZcaaZdZkhảo
ZaZaaadakhỏi
eZaaaZYakhớp
WWiYYXYiki
XYfZaZcYki #
YfZaaZaZkich
YaYaZecZkid
ZebWebaVkids
YbZaaeZZkids #
XdYaZXgakids $
WYXVmXagkiem
YaZXfaXdkiem #
ZaZWiZZakiem $
ZaaZfZZZkiem dai
VXfaaebYkien
YYZaaZgZkieu
hYZaaZXZkilo
WhXaZeaXkim
aWXZaehXkinh
aXZaaYiYkitc*
aXZbaYiYkitchen
aeZZadWZkitt*
cfaaaYXakitty
ZZZaaaeakiều
YZZXiYYdkiệm
ZZZaaZeZkiện
geWZaeVWkm
iXZaaZXZkm .
iYZaaYYZknee
efYYXcZWko
YYZaaZgYkoi
aYZZZYiYkowa*
igYZZYXWktx
hYZaZZYYktx $
ddbbXZYZky
YXeXZYdeky #
lVWYacbYky $
XaZfaZYcky han
iZZbaZYXky tuc
XZYaaagZky yeu
bZZaaZcakéo
ZZgaZYZZkì
bYZaaZeYkính
dcWZZdaYký
aZZaabbZkế
ZdaaaaZakịch
bYccZYZbkỳ
XeZaaZbZkỷ
XedZZXbZkỹ
iXYaaZaZl
hYYabZXal #
gZZaaZYZl $
ZYcWVcdela
bVVZYdgdla $
dXeaabWYla @giving money
aXZbZXaila @wages and income
YZaaZfbZlabo*
cfZaaYXalac
XcaaaZdalach
XcaaaZcalach @household things
XcaaaZcZlach tray
aeeaZWZYlad
beeaZXXYlad $
XWYZZckXlady
ZaaaabaZlady @giving money
ZRfbVScplai
aXcfZWfWlai #
WVcYZWeklai $
aaaZWbYflai duoc
YZYZaaXilai gui
iZZbaZWYlai mai
gZYYaaVglai ngan
ZaZZXbZhlai so
ZaZbYaXhlai tiet
ZaZXaaZhlai trai
aZiZaYYXlai xe
aWcXbdiTlam
cWXZZfeYlam $
fYZaaYZalam @meals and snacks
WZXbbZlWlam them
cheWWVgUlan
aXcaaYeYlan #
kWfZZYXYlan $
iWYaZXfWland*
XYaaaagYlanded
hYZaZYcYlandlord
WcXZZdbdlane
gWXZahYYlang
gYZabYYalang $
aWXbbYmXlanh
dXZaaacZlanh #
eXYaaZeYlanh $
YZZbbZeZlanh cho
VaZaaZiZlanh luong
YZZbbZfZlanh tien
eYYaaZeXlao
dYXaaYfZlap
XZZbaYgalap may
lWbZXXaZlapt*
kWcZXXaZlaptop
hYXYZZcZlaptop $
kYWbYYXblaptop cho
YiYaaZYZlase*
YiYaaZYZlaser
YiYaZZYZlaser tag
dbXZYXaelast
YfaaaaXZlat
ZfZaaaYZlat #
fWYaZXcelate
gdWYYVaelau
iXZaaYYZlau $
fcYZYXXflaun*
hXaZaZaXlaundromat
YXZbaZhZlawn
cTcYYUlclay
YYYabYiZlay #
YWVZZXlelay $
YZaaaYfalay cong
dXZaaZdZlb
XafXXgbVle
YYXZageYle #
YXhaaZaYle phi
ZhYaZYbZleag*
ZgYaZYbZleague
YXfaaYdZlear*
WcYaZYcfleas*
XYZaaZcglease
YWYaYgeZleav*
YYZaZYhZleaves
ZYZbZhXaleaving
ZYabaeYaleaving do
hYaaZZYZlecc*
gZaaaZYZleccy
fWYaZXjXleft
YZabZYgZleft $
YXabaYiYleft me
hYZaaYYalegg*
hYZaaYXaleggings
cXZaaYgYlemo*
cVeYZbgVlen
YeYaaZbaleng*
peSbRVgWlength 0
gcbXXZcXlength 1
abbXYZdalength 2
XbaWadcblength 3
YaXZZcbelength 4
iZYaaYYZlent
iZYaaYYZlent tom
fYaaaZYaleo
eZaaaaZaleo $
WUjaZWiYless*
XVgaZWiZlesson
ZYfaaYcalesson $
XWiaaYcZlessons
ZacaaZcZlessons $
XXlaaZYZleve*
WYlaaZYZlevel
XXlaaZXZlevel #
XWZaahcZli
XWZaZicZli xi
cYXbaYgYlibr*
bYXbaYhYlibrary
ZagYZaZZlice*
ZagYZaZZlicence
aagYZaZZlicence $
XdZZaZgWlich
ZeZaaaYZlich da
jYZaaZXYlidl
jYZaaZXYlidl $
deXYZXdYlien
XfZZaZdZlien quan
eYWaaYfYlieu
bcZaZYbZlife
WWfXdhbWlife*
YYgaZYeYlifeguard
bdZaYYbalift
hcXYYeWXligh*
jYZZaYXZlight
hZZZaZYZlight @bills phone and internet
fZZZaZYZlight bill
fYaaaZYalike
eXYaZYfYlind*
gXZaadYYlinh
fWWZZfdXlit
eWXZZfdYlit $
eXYZaYeZlitr*
eXYZaYeZlitres
eYYaaZdZlitres $
WUfYXhcalitt*
XVWaYidclittle
YYZaaWkZlive
YYZaaZiZlive*
YZZaaZiYlivery
abZaaZdZliên
dZXaaZdZliệu
ccWYYfdWlo
cWWYYdjYload
iXZaaZXZloaf
kXXaaWaZloc
jYZZaYXaloc $
VeZaZYaglock
XcZaZYgZlock*
XZaaaYWklodg*
YZaabYXhlodger
YZZaaZiYlogo
XXWYZYgjloi
YYYaaZjYloi $
caXaaYgYlol
cbYaaYbZlol .
feZXhUXWlon
ccXaZYcZlon #
edbaZXWZlon $
faUXfXYelong
gYaaZcVZlong $
cZZaZZdZlong xuyen
eXaaaYcZlook*
aUlaYUhWlop
WYfaaYgYlop #
ZYdaaZcalop @hobbies and garden
XYgaZYdZlop ve
WmYaYbYZlost
YgZbaYYalost $
YjZaYZYZlost .
agYaZXbYlot
XiXYYdbXlott*
XhYZZYeYlottery
ZXaaaZhZlottery .
dYZZaYeZlove*
XfYaZeXalu
dXWZaYjYlua
YZZaaafZlua #
YZhbbYXaluan
dWXaZagZluc
dXYaaZdZluc #
kUYZZWhYlunc*
kUYZZWfYlunch
jWZaaYaYlunch $
kXZZZXZalunch .
fYZabaXalunch on
gYaaaZWalunch was
fZZaaZXalunch with
dXYaZZfZlunches
hYXaaZbXlung
dZZaaabZlung $
YiXaZXeYluon
cgZaaYXaluon $
eZWZaalSluon*
eYWZaalSluong
WdYYZdkTluong $
WZZaaagZluong bao
XZaaaafYluong cty
YZaaaZgYluong cung
jZZaaYWZluong giup
nYaZaZTYluong kho
jaaaaaUYluong nhan
WZaaaahXluong t
TaZZaZoWluong thang
WZZaaZhYluong thu
XZZaaagZluong thuc
WZaaaZhZluong tuan
XYZaaZiYluong ve
edZaaYXZluot
dYZaafWZlut
cYZaafXalut $
YZjaaZXZluye*
YZkaaZXZluyen
ZagaaZXZluyện
ZaeaaZYaluận
dchYYTdWly
XdfaaYXaly #
ccdYYWdXly $
jWZaaaValy @drinks
jWZaaaValy ca
YadbaZaZly hoa
YYaaaagYlyft
aWbYYcbflà
cVbZbbgWlàm
cZZaaZbalá
YZfaaZeWlái
YXbZacdZlâm
cYXcXYVklãi
WZZabZhYlãnh
dZaaaaZalèo
cdZaaZXalê
bYcZaYfYlên
YYZaacdZlì
ZYYaaddZlít
cZaaaZZalòng
cZaaaZcalô
YcZaaZdZlông
YYZabafZlúa
cYZaaZdZlúc
bddZZWbYlý
bZaaaacYlưng
gYZaaZYalươn
caXZZajUlương
ccZaaZYalượt
Ybaaaacalạch
cXeZZXcZlại
aaaaaacalạng
cXZaaZcalạnh
ZeaaaaXZlạt
bWcZZWhblấy
dbdaZZWYlần
cXZaaYZelầu
ZeZaaaZalẩu
cZZaaZdZlắp
YgZaZZaZlặn
YZYaagdZlễ
YYfabZYalệ
YcaaaadYlịch
dZaaaaZalọc
fZZaaZYalốc
XebbaZYalớn
WXhaZXfZlớp
YaZaaaZelời
dYZZdZaZlợn
ZaaaaZcalụa
jWaYZYdXm
iXaZZYbYm #
ecdYXdWWma
eXZbZfWama $
bXfaZYbZmac
kYYZaZXamacb*
jYYZaZXamacbook
iYZZaZYamacbook $
eZYaaaYamacbook m
eYXYYXdfmach*
daYZZYgXmachine
XcZaaZhYmachine $
YXZaaZiZmade
WYZaaZiZmade $
ecXZZdZWmai
fYZbaeWYmai nha
YZZaaZhZmake*
YYZaaZhZmakeup
decXYbaWmam
dbYaZdXZmam $
XYYZYjaamama
YZZaZhYamama $
eYZaZeYZmama*
eaXZYceXman
hWYZfYZXmang
bYZaaZdamang*
aYZaaZdamango
XbXaZeeZmara*
XbXZZeeZmarathon
YXYaZeeZmarathon $
cYYZZYfbmarc*
dXYZZYecmarch
gYZabaWamarch #
YZZaaZiXmarch $
dYXaZYiXmark*
cYZaZYgYmarket
ZZXaaagZmarking
eXZaZZdZmart
dYZaZYeZmart $
YZibaYYYmast*
bfVYXaVjmat
hdXYYcUbmat $
XZZbaaXgmat bang
ZdWZYYcematc*
ZdWZYYcematch
YdXaaZeZmatch fee
YeaaaYcYmate
XXkaZXbZmath*
XXlaaXaZmaths
YiZaaYYZmati*
YhZaaYXamatinee
dXYZZXhZmatt*
ZZZaaZYgmatu*
ZZZaaZYgmatured
bWlZZXbXmau
eYhZZYXZmau $
adbWaeeSmay
bXabaYgXmay #
XfWZehWXmay $
XZZbaYhZmay ao
hcYaZYXZmay bay
XdXbafXamay dua
XfiZZXXZmay tinh
YYZeaYXgmbb
YZZeaZYfmbb $
YYZaaXiZmc
YcWWTghdme
ZYZVUgffme $
dbaYWZcame .
XXZaaWoXme @giving money
aZaaaYeYme @refunds and paybacks
ZZabaYeZme a
bZaaaYeXme back
VXZbYVqZme cho
ZZaaZXjYme chuyen
fgYbaXVZme con
YZabaYgXme for
deYZZdVZmeal
gYZabZYZmeal deal
hWXZYfcYmedi*
fXYaZfWZmedicine
jXYbZYYZmeij*
jXYbaYYameiji
gXYaYcbZmen
XcXZYdgYmeo
YYZaaagZmerc*
YXZaaagZmerch
eYZZeZYZmerr*
eZZaaZZamerries
eZZaaZYamerries size
fYZaaaYZmet
fYaaaZYamete*
fYaaaZYameter
dZaaaaYameter $
mWZaaYXZmetr*
kWZaaZYZmetro
jTUYYeddmi
hWWYZVegmi $
gZaaaYXami goi
iYYaaZXami ly
hYZaaYXami quang
aYYaZgaZmi tom
cZZaZZdZmidn*
cZZaZZdZmidnight
gcYaaYWZmien
gWYaaZdZmien*
hWYaaZcZmieng
hXZabZXamieng $
fZZaaZYamieng dan
bWYaaZiYmile*
cYaaaZcZmiles
YZYaaZhYmilestone
YZYaaZhYmilestone #
gWXZZYhYmilk
jYZaaaWZmilk $
cXaaaZcZmin
hYZaaaXZminc*
gYZaaaYZmince
gYZaaaYZmince $
fdYZZgUXmine
dXaaaeXZmine $
iYZaaZXZmine @asking
dcTYYheVminh
beXYYeaXminh $
cYaaadXaminh @giving money
gXaaaZWaminh @meals and snacks
hXaaaZWaminh an
XbYZZYhZmini
XcYaaZgZminu*
YZZabYiYmiss
XeZaZdbYmiss*
eXZaaabZmiếng
cTdgWccWmo
ZYYfZXgZmo $
dYYaaYfamo @groceries
bYYaaYfamo rau
fYYaaZYamo ruot
cYYaaZYgmobi*
cYYaaZYgmobile
ZWeZYecYmoc
YYkZaZYYmodu*
YXkZaZYYmodule
YdcZVZdcmoi
ZffZYXaXmoi $
YZWaaZfcmoi @giving money
dXYbbZdamoi @groceries
YYZbaafZmoi @receiving money
YZcdZZcZmoi @times and dates
XZYaaZedmoi dong
ffWZZXfUmoi dua
eZYaaZbZmoi dung
ZXYbbedYmoi nguoi
WhYeYYWdmoi thang
aVWYedjWmom
YYZbZjXamom $
YZaaaYgYmom .
YZabaXiYmom gave
YaYaYXjamom sent
dYYaZhXZmoms
eWfZYYcXmon
YZfbbZYZmon $
aRZWcfdfmone*
aRZWbedgmoney
ZXXZYXgimoney $
XXeaZfaXmoney for
eXabbYbZmong
cYecTdZbmont*
cZebTdYamonth
eXbaaXfWmonth $
aZccUfVcmonth .
YYbcXdabmonthly
WbeeYYdWmonthly $
eVdYYaacmonths
cXeZaXXdmonths $
dZZaYfXZmore
cWZaaYiYmorn*
dWZaaYgYmorning
YYZaaZgZmorning $
jYZaZZYYmort*
iZZaZZYYmortgage
jYZaZZYYmortgage $
ZZZZZfZamosq*
ZZZZZfZamosque
bbbYXbgVmot
dZaaaaZamot @household things
dYZaaaaZmot @times and dates
ZYYbagZamoth*
YZYaagaamother
ZbZXebdWmove
XiZaaYYamovi*
YgZaaYYamovie
YfZaaaYamovie tickets
cYZaaZcamowe*
ZYZaaaeamowed
VVYZYbigmr
YWYZZWqXmrs
XYYaaYlYmu
dYbgeaVSmua
bdVlYXYYmua #
XYZZaZjZmua ao
XdgZaYWamua cap
dYYfaZXZmua chung
ZaZgZaZYmua co
hYZaaZXamua con
kZYYZYZamua dat
lZXXbYXbmua iphone
XYdZaYgZmua lai
hYZaaYXamua o
jZXZaYYamua sua
jZXYaYYbmua thuoc
eZYfZYYZmua trai
VYYZiXfZmua xe
YfdeacVTmuc
hYZabYXamuc $
XWcaYjYZmuc @giving money
ZYZfdYZZmuc @savings and investments
XXdZYiYZmuc cho
XhaaaZXamuc huong
iXaZZYZZmuc thiet
XXabagZamug
lYYaaXZYmui
kYYaaZXZmui #
eZZaaYbZmui $
YWYZYjfYmum
XXYaYidZmum $
ZaaaaZcZmum paid
ZYYbZgYamums
XVXaYmdZmung
YYZaakWamung cuoi
XXYaaYkamung tuoi
hXYaaYaZmuoi
fZZaaZYamuoi $
gWVZZUehmuon
lXYbbWZWmuon $
gYYaaZaZmuon*
iXYaaYZZmuong
eZZaaaYamuong $
XgeaZYXZmuse*
XgeaZYXZmuseum
YgYaaaYZmuseum $
caaaaaZamuối
dYZaaaaamuống
ZZZYbdYbmy
eYaaaYbZmy $
XYZaZZcgmy @car fuel and parts
hYZbZYXamy @electronics
ZaeYWkYWmy @family
dXZaYcdZmy @friends and flatmates
XYYZZddcmy @people and firms that pay
jXZaaZaXmy @rent and housing
aZYdcYeXmy @savings and investments
XYaYZeaemy @school and books
ceaaaZXZmy @times and dates
XZZagZeXmy @wages and income
YfZaZXcZmy @weather and sport results
eZZZZadXmy account
YZaaaZfZmy bike
ddYaaYaZmy bit
YZYaagZamy brother
YYZbaYhZmy cut
fXcaZaXZmy daughter
YYaZaZdcmy old
bbcXdcZVmy own
fgXZZYXYmy part
YZaaaZhXmy paycheck
hYZbaYXamy phone
jYZaaZZYmy room
bcZXYagYmy share
YZZbZgaamy sister
YXfbaYcZmy son
bbfcXYYYmyse*
bbfcXYYYmyself
dYdaaYZamà
ZYgaaZaZmàu
bYZaaeXamá
fZabaZXZmái
dZcZbWeWmáy
XbZaZcdZmèo
hWXYYdYdmì
ccYZZadXmình
bdYYZcaZmùa
gYZaaZaZmũi
YZaaaaeZmưa
YaYZaZcemướn
jYZbbYXYmượn
gZZaaZYYmạng
eeYZZdVXmất
YdXaZeaZmấy
YZbaaacamẫu
eeYaaZWamắm
hYaabYXZmắt
WdYaaYYhmặt
ZbWZXggWmẹ
dZaaaZZamệ
XZZaabfamổ
ceWZZXcbmỗi
dbbZYXdYmột
eYYZaZcamớ
aVcYYcbdmới
daZaaaYamỡ
ZedaacVXmục
XWYaZidZmừng
bYZaaZdamực
bYYdaYeYmỹ
hfdXVbYUn
WefaZYZYn #
dYZaaZbZn @refunds and paybacks
gcYaaYXan a
dYZaaZbZn back
acfYdbVWna
YdeYebVXna $
YeaaaaYanach*
YeaaaaYanachos
XhYaaYaZnail
ZYaaaZeanail*
ZYaaaZeanails
eZbYVaacnam
eZXaaacYnam #
eWWYYdbdnam $
gZYcZZYZnam .
eYXaaWiXnam @loans and debts
UZZbaYkZnam tra
kZYbaXXYnam vay
dXYaahWZnam vien
dTfZZceWnang
hUfaZYZYnang $
cZaaaaZananh
dZaaaaZananh $
iZZaaYWZnann*
iaZaZYXZnanny
jaZaaYVZnanny salary
ikUeXUVXnap
nYXYaZYZnap #
jYXfYWWZnap $
XiZZaaYanap game
YfZZaaYanap lien
eYaaaaYanap them
hXZaaYZanapp*
iYZaaYYanappies
fYZaaZZanappies $
YWXZafiXnau
ZZaaaXfZnau @gifts and occasions
aWaZbYgbnay
bYXbaZiXnay #
bSeWeViZnay $
deWYeXZYnay .
ZZZaaaeZnay chay
YXZabZhZnay chia
YZaaaadanay dc
YZZaaahXnay duoc
hXaaaZWanay minh
ZYcaaZcand
YZZaaZgYne
YZaaaZgYne .
naYZZXWYnece*
mbXZYXXZnecessities
kXYZYZYanecessities .
cXfaZYbYneed*
WVXaXeggneig*
YXZaYXfeneighbour
XWYaZZfeneighbours
ZYaaaadaneighbours #
mXXZaYZYnem
jYXZaZaYnem #
gYabbZXanep
hdWYZYcWnet
ZcZaaacZnet $
dXZaaZeYnet .
YlYaaZXYnetf*
YlYZaZXYnetflix
YhYaaaYZnetflix $
jXSVfeXZnew
hYZaaYYanew @clothes and shoes
XXYbafdanew @electronics
eZZaaZXanew @medicine and doctors
dYZagYWYnew @rent and housing
bZZaaZcZnewa*
cZZaaZcZnewark
XWYafdfXnext
YWZbadfYnext door
bfXaaYcYng
ZYiabYYXnga
ggXZZXWYngam
cVZebVYgngan
YZcaaZdZngan $
cXXecYShngan hang
baaYXadbngay
babYYVddngay $
UelYYeWXnghe
YXYeYfcYnghe*
XYZeZYgZnghen
XYZeZYgZnghen .
ZZaaagXZngheo
WXYaaffYnghi
baadYbcWnghi*
cZYaaZeZnghiem
cbcdZWbXnghiep
bcddZXXYnghiep $
aZaaaacanghiệm
bYYdaZcZnghiệp
ZZdaaZaanghề
gXXaZfYYngo
aUeYXfadngoa*
aUdYXfadngoai
YZYaacdangoai $
gZaaaYYangon
eXZaaYbangot
ZYYaaYdcngoài
bYeaZbYZngoại
eeWYZfXXngu
dYYaaYeZngua
hZZaaZXZngua dai
WeZXYbafnguo*
WeYXYbbfnguoi
YfYbbZaYnguoi #
bcVYZbdbnguoi $
beWYZbXdnguoi .
YZaaagXZnguoi ngheo
WZZbbXcgnguoi ta
fWWgXbdXnguy*
gXXgYWdXnguyen
bZYaaZeZnguyên
baaZYabbngày
cXZcbYZcngân
XeYZZacbngười
eYaabZYangọt
dYZaaeXZngủ
bZZaaZdangừa
fXUYbZdcnha
ZYZabZhZnha #
jUZYdaUenha $
iZVbcbbSnha .
YZaaaYfanha bac
WZaaaZiYnha chi
dZZaaWgXnha cho
WWYaadjYnha co
WdaaaXgZnha hang
XYZbagcXnha moi
jYXaZZWcnha thang
dYZbaZdYnha tro
VheZZXaXnhac
dTYXabednhan
TZYZaZifnhan $
lZZaaWXZnhan cuoi
Yaaaaaadnhan du
oYaaaYWUnhan hang
VaZaaajXnhan luong
WaYaaZbgnhan tien
jZZaaZUYnhan vien
fUYWebZdnhap
kZXbbaXVnhap $
UegYYeeTnhat
XhXaaWgYnhat $
YYXaaZlXnhat duoc
ZZdaaaZanhat n
YlYaZYYZnhau
eeZaaYWanhay
bffXWaZWnhe
dheYYXWYnhe .
dXXaZcdZnhi
cZYaaZeZnhi $
cXYaZfaYnhie*
aYbYYgdVnho
fYZaabWanho $
fYaaaZYanho mat
fZZaaZYZnho rang
eVaYfWfXnhom
YYZaaZiXnhua*
YYZaaYjXnhuan
YZZaaYiXnhuan but
ZZZaaZfZnhuận
eXVYcYecnhà
dZZZbdYYnhân
baaaaZcYnhãn
bccYYbaYnhé
dXYZdYdYnhóm
XedaZYbYnhạc
ccZaaZXanhảy
bdZaaZaZnhất
iZZaaXYZnhẫn
aYXZZXhenhận
eXXYdabbnhập
WbeZZccXnhật
ZfZaaYaZnhậu
ZZYaaahYnhặt
cZcaZdVZnhỏ
ZZZbbYfZnhờ
dXdZZXfYni
aYZaaZhZni $
TjUYXVfinigh*
UkWZYXddnight
WgYaZYYfnight $
YaZaaZeZnight .
ZYZabaeZnight shift
XbWYYYfgnights
WbXZZZchnights $
bdZaZZZanights .
fcYaZZXanit
ecTYXcfZno
YbXYYcecno #
eWXaZcgXno $
YXZbbZgano dua
kZZaaZVXno nam
XafYXdfWnoi
aeXaZeYZnoi $
eWfZZWcYnon
cYYaaZfYnong
YaaaaadZnong $
gXZabaYanood*
gXZaaaYanoodles
XZaaaZgZnoon
hWcfWbTZnop
ZYdZaYXgnop $
mZYabXXWnop tien
ZfYZZYXenort*
eZeXXbcXnot
cXXaaWiYnot $
cWdaZdYZnot play
eXZZYceYnote
YeZaZcbYnoth*
YdZaZcbYnothing
YeZaacZZnothing .
cgcYXXWdnove*
haYZeXZVnow
cYZaaZeXnow $
eYZZeYYZnow .
fYaaaaZYnow was
YYYaYgdZnu
fccYYVeWnua
gYZaaZXanua @health and units
YZYbaZiYnua @times and dates
kXZabZVanua can
iYZaaYXanua ky
ZZYbaZhYnua thang
beYZZcYZnumb*
beYZZdYZnumber
ceYZZdYYnumber #
icaZZVcXnuoc
cgdZZZVWnuoc $
eYaaaZaZnuoc .
fYaaaZZanuoc leo
lWZaaYWbnuoc mam
eXZaaYbanuoc ngot
XYYZfecYnuoi
deYZZYaZnuon*
ceYZZYaZnuong
bfZaaZXanuong $
WXZaaddcnurs*
bYcacVdZnày
XeZbaYbanó
bZaaaacYnóng
ZdbbYWacnăm
gaXZZXdYnước
adZZaZaanướng
ggWdYVYYnạp
ZZZZaecYnấu
dYbaadXZnằm
gWZbaaZanẵng
dZaaaaYanếp
gZZaaZXZnệm
bYYaaYhYnốt
aXeaacYZnội
fYbeYaWZnộp
eYYbaYeXnợ
bXbZaYfZnửa
YZZaZddanữ
aeZaaZYZnữa
geaXXbbUo
bdYaaYdXo #
bZYabYeYo @meals and snacks
cgYZbYWao @places
bYZaaZcao @shops and brands
bZZabYdYo banh
hYZaaYXao cho
dgYZZXZYoc
bfYaaXaZoc $
fXYZYXZgocto*
fYYZYXZfoctober
dYZaaYXeoctober $
bcZcZZZYof
dffXYWaVof #
cfZaaZWaof @alcohol and going out
eiYZYbVYof @family
gXYdZYbZof @groceries
fXYaaZdYof @times and dates
WXYZZfbfof @wishing and planning
ZZZYfZbZof my
bZaeaaYZof that
cbXZYbhVof the
WXYZZgbfof them
eiYZYaVZof us
afXZXdeWoff
ZcZaZZdZoff $
YaZaZZgZoff the
YYZaaiYZoffe*
YYZaaiYZoffering
gVXZZcgWoffi*
fWYZZcfWoffice
fXYZZebXoffice $
iYaaaYWZoffice chair
nXZaaYVYoil
fZaaaZYZoil #
iXZbaZXZoil $
cZWZXVlbold
YZbbaYgYold @friends and flatmates
hYaaaZWaold ones
fXZaacYZoliv*
eWXaZiYYom
abfVTYgcon
gaXaZXdXon #
YXgaaZZaon @buying
YXjaaZYZon @school and books
abcYXebWon @times and dates
WcYaaXiYon a
ZXgaaZZaon books
bZYaaZfYon call
gYZabaWaon march
bfcYYXVeon my
YdYaZfXZon sunday
caYYWZdeon the
XeZaaYeYon top
afXaZaYbonce
cdRccacYone
cXZfZXcZone $
ZbZZYXcfone .
dcZadYaXone @times and dates
afaaaaWaone at
XcaaeZaZone day
iXZaZdWZones
fYZaaZaaones .
YXeWfdeUong
dYXaagWaong $
YYjaaYXaong @groceries
fYZbZdWaong ba
YYjaaYXaong nghe
gXYaaZcYonio*
gXYaZZcYonions
cYZaaadZonions $
XWjZZXgXonli*
XWiZZXgXonline
YZjaaYWZonline $
ZdYZYWjYonly
YYYaZYjZonly $
ebYYZXfYop
XfYZZYgYopen
XgYZZcbYoper*
YgZaaZYZopera
XWYaafgYorde*
YXYZbfeYorder
YYeaZYeZorga*
bXXaZZYiot
cYYaZZZfot $
eZYYYeVeothe*
fZYZXeWdother
gVYZdbaXour
WbTVfcbjout
XZWYgWajout $
afaaaaWaout @asking
ZgaaaaVaout @games music and films
ZeaaaaXaout concert
dUYZZebdout of
afaaaaWaout show
XeZaZXfYout the
ZcZZfYaYout to
ZYZaZbgZouts*
YYZaZbgZoutside
YZaaZbdaoutside the
ZYZaZYedover
cZZaaZYdover the
YXZaaZjYover*
YYYaaZhZovertime
YYZaaagaovertime $
dccXdbYUown
cYZaaZdZoyst*
fYaaaaXaoyster
YcYZaYWip
fcYaaZYZpack
fcYaaZYZpack $
gaXYZXgXpack*
iYZabaWYpackage
iYZaaaXYpackage $
ccZZaZaZpacks
YXeaaZdZpage*
XXeaaZdZpages
YXeaaZeZpages $
caYWWXffpaid
bVYZZWghpaid $
WXgZZdfWpaid .
VfYbaYgWpaid for
YZYaaYgcpaid her
fYabaZZZpaid it
XYZZZVkcpaid me
YZZZZZbfpaid out
iZaaaZXWpaid rent
cXYaZaeapaid the
hZaaaZXYpaid tom
XZZabZbdpaid up
XhWZZccYpain*
YdYZaYfZpainting
iWYZZYeYpair
dbZaaZXapair*
dbZaaZXapairs
gZZaaYYapana*
gZaaaYXapanadol
gXZaaZZapane*
hcZaaYWZpant*
iYZaaYXZpants
dXYaZYhZpape*
dWZaZYgZpaper
YXZaaZhZpaper @weather and sport results
YXZaaZiZpaper round
fZZaaZZapara*
fYZaaZYaparacetamol
gYZaaZYaparacetamol $
XdZaaeYZpare*
YZabafYZparents
XdZaaYgYpark
aeYaYYWgpark*
beYaZYWfparking
aeaaaZYZparking $
eedYYWcWpart
efeZYXWYpart $
XYZbaZiYpart time
YcWYdecXpart*
cZZaZZeZparts
XeYZXedYparty
YdZbYZcaparty $
glWYZXVXpass
giXZZYUZpass $
aVYaZeecpass*
XYZbafaapassed
ZZaaaZeZpate*
WeXZZfdXpatr*
YXdZaYYhpatt*
YXdaaYWhpattern
aUbYeUjapay
XZfaaZbYpay #
WXXaaYqVpay $
YaZbaZgYpay day
YYaaaafYpay for
ZZabaaeYpay from
XYYaaZlWpayc*
XYYaaZmWpaycheck
XZZaaZiXpaycheck $
fYdaaYaXpaym*
fYdaaYaXpayment
fZdaaZXYpayment $
XWZaaZchpayo*
XXZaaadfpayout
XXZaaaedpayout $
bYZaaYgYpays
ecZaaZXZpeas
YZZlXZYXpens*
YZZlYZYXpension
YdWZYbhYpeop*
YcWZYbhYpeople
aeXZZYeZpeople $
XYaaaceZpeople .
YXYaZYlZper
XYYaaZkZper @health and units
YYYZaZkZper diem
ceZZZZbXpers*
mWYaZXaYpetr*
mXZaZYWYpetrol
kYZaZZWYpetrol $
fZabaYYapetrol for
lYZaZXXZpha
ZbWYXccdphai
fXZbaXdYphai $
bdccVdZUphan
dYdeYYXZphan $
dYabbYbaphan em
cfYZZWcYphan minh
cYYaafXZphan t
ZXebbZaZphap
cXeZaYcYphar*
dYZaaZdZpharmacy
gYZaaZXZpharmacy $
aXXaahbYphat
ZYYaaafaphat to
jZXXYXadphe
hXaaaaWaphe #
mUaaaZVZphe $
XYYaaefYphep
ccmXYTcUphi
YciZZWZYphi $
YZfbaZZaphi cho
eacZaZXZphi chung
maYYZYWZphi gui
Xaaaaaeaphi lop
XaebbaYZphi thang
YgdaaYWZphi thi
cWVhXXagphie*
hYYaaYbXphien
XYXhYYagphieu
YZYeYZZephieu $
ffXZZXZYphim
dfYZZYaZphim $
dZaaaaaYphiên
YZYdZZadphiếu
jcWaZWbYpho
hVZaaZaapho $
gYZaaaYZpho bo
fYabaaXapho ga
dXYbaYeZphoi
fZSXXeYiphon*
mWYaaYYZphone
eYZaaZZaphone $
eYaZaaZaphone top
daSXXdYiphong
fdWYZWTjphong #
bfXZZVZgphong $
eWabaYdXphong gym
fYabaaWbphong t
bYabaYhVphong tro
UffZXWYgphot*
YYhaZYdYphoto
YYYbaZZhphotos
baYZXghTphu
fYZaaZYaphu $
VXYbaYnXphu cap
XZYbafdYphu huynh
VXibaXfXphuc
bXYaZhZZphun*
bXYaZhZZphung
YeeZZdXWphuo*
bXfZacZXphuong
hYZaaYXaphys*
gZZaaYYaphysio
fZabaZYaphysio for
ZYdaaZaapháp
aYYaaebZphát
gaZZZYaZphê
acgZZVdWphí
daWZZVbhphòng
bdZaaZZYphú
aXYaZdadphải
aeZXYdcXphần
gWZbaYaaphở
aXZZYefXphụ
XYfbaYcYphục
YVhaZXgZpian*
XVgaZYgZpiano
ZYfaZYbapiano lesson
afXZZXfYpick*
aYZZaZgZpicked
cYaZaZdZpicked up
WcXaZYjYpiec*
YXZbZYiZpiece
XdXaaYeapieces
fZZaaaYZpier*
gZZaaaYZpierogi
ccZaaYcYpill*
dZZaaaZapills
dZZaaaYapills #
fYXaaYdZpin
XgZbbYZZpint
XiZaaZWapint*
YiYaaZWapints
YhYaaZXapints $
YeYaaYdZpitc*
XeYaaYeZpitch
ZdYaaYdZpizz*
ZdYaaYdZpizza
fcYaYXcYplac*
gcYaYXcYplace
fXZaZYdYplace $
dYYfYZcYplan
dWXYZgfXplan*
hXZaaYaZplas*
hYZaaYYZplasters
dZaaaZZaplasters $
YXZaYkYZplat*
YYZaYkXaplate
YncXWbWWplay
cmXZYWXZplay .
XeYZXcgXplay*
ZYZaZYiZplayed
eYYZYcdYplea*
gYZZZdYZplease
eYZZZdYZplease .
ZhdYYZaWplus
bXeaZYdXplus $
XYZaZgdYpock*
XYZaZfdYpocket
YZZaaecYpocket money
YjZZaZXZpoke*
YgZaaZZapokemon
ZhZZaZYZpoker
hXYZZYdYpoli*
fYYaZYdZpolicy
fZZaaaYZpolish
fZZaaaYZpolish shop
ZWabaYhbpony
XXZaaZjZpood*
XXZaaZiZpoodle
YXZaaZjZpoodle $
YaZaZZgZpool
XiZaaYYZpopc*
XiZaaYYZpopcorn
YgaaaYYapopcorn $
XZYaZXgeport*
YYZalYXZpot
cfYaaZXZpota*
aeZaaZXapotatoes
fXZZYYgYpoun*
gYZZZZcYpounds
gYZaaZYapowd*
gYZaaZYapowder
eYZaaZYapowder $
hXZZaYaZpowe*
hXZZaYaZpower
ZaZaaZdZppl
YZgaaZYZprax*
YZgaaZYZpraxis
YZgaaZYZpraxis @school and books
deWeYXaXprem*
deXeYYZYpremium
dZZZaZeZprep*
iUcZYiUYpres*
hYZaaXYZprescription
gYZaaYYaprescription $
XXZbakWapresent
YYZbagXapresent for
eZZaaZZapressure
dZZaaaZapressure pills
adcaZXaYpric*
bdcZZXaYprice
fWeYYXdYprin*
eYYZZYfaprints
gYYZaZaaprints $
YYYaZYmYpriv*
YYYaZZkZprivate
ZZXaaZfaprivate @school and books
ZZYaaZeaprivate lesson
XYhZZYdYproj*
XYiZaZcYproject
cXYaaZgZproo*
jZXZZdWYprop*
ccZaZcXZproper
YdZYgZYZps
YdZYgZYZps #
YbYaYYiZpub
cYZaaZfXpubl*
YZZaaZhXpublisher
jXZaZYaYpump
fZaaaZYZpump #
WYZbaZiapump*
cXZbgdWWput
aZTehgRbput $
YYZaYahaput a
cbYYeaZXput in
dXeYXeYZput the
aWYZaZfdq
bWYZZZedq #
ciYWWjYUqua
bXYabgXaqua #
ZbXaaVjZqua $
XZZaahYbqua @giving money
XXYabjXbqua cho
XYZaZiYaqua cuoi
chYZZaWZqua muc
XcYdWYecquan
cWZaaWddquan #
TfedZWdWquan $
kYdaZYVYquan*
kYcaaYUZquang
iWZabaWZquang #
dZZaaZZaquang ech
eaXYXWcgquar*
bWZaYYfcquarter
fYYaZYbcquarterly
cdYZYYXfquarters
fYYaaZbZquat
ieXaZWYYquay
jVaaaZXaquay $
hWXaZeYYque
fWeZZXbZquen
hZXaaZYaquen mua
XfYZZZdZquid
YgabZYZaquil*
YgabZYZZquilt
XXYZZegZquin*
XehZYYZYquoc
XTUiheYaquy
eXWXZXfequy #
YaZdZZdYquy $
ZZXaZiYaquy @benefits and allowances
ZZYaZiYaquy khuyen
ZZaaagXZquy vi
aThXXeXfquye*
bUhYYdTgquyen
cXhZaXYZquyen $
ZZYaagZaquyen gop
YYYaadfYquyet
YaZaaYgYquyet toan
ZaYaaeZaquyên
ZaZaaZdZquyết
dXdZZXXequyền
YZfabZZaquyển
YZaaaeZaquà
acZaadXZquá
aYZaaZfZquán
eYcaaZYZquên
cYYYZYecquý
fZZaaZXaquả
eZYaaaaYquản
eZaaaZYaquảng
ZZZaaZeZquầy
fXaaaaYaquẩy
YYabaYdcquận
YdeaZZZZquốc
XYWhgdXYquỹ
dVZWhUebr
XZZbaYiYr #
fWXWiWadr $
cjWZZWdWra
eZaaaaXara @shops and brands
hXaabZWara cho
dXYaaZfYrac
eZaaaaXZrac $
XiYZZdXZraff*
XiYZYeXZraffle
eXYaZYfZrain
YWYZhYfZrain*
fVWYZgdYram
bYZaagXYram $
cfZaaZXZrame*
ceZaaZXZramen
iXZaaXaZran
pdWZZWVWrang
fdXZZXbZrang $
YYYaaZiZrate
YYZaZZiZrate $
kWXaaXcZrau
gXYZaYbarau $
hYYaaZaZrau muong
abdZZXeXre
ZYZaaZhZread
cXfaZXcYread*
cXfaZXcZreading
bUiXXVdgrece*
dWWYZYegreceived
XZYaaZeereceived $
XYYaaaiYreceived .
iYZabaXYreceived package
YYkaZYYYrecert
YYkaZYYYrecert $
jYYZZZZZrech*
jYYZZZZZrecharge
XceaZYbYreco*
XXYZZkaZred
ZceaaYXaref
XXeZaYiXrefe*
YYkZZZYZrefr*
YYkaZZYZrefresher
YYiZZZYZrefresher $
WbYZaYkYrefu*
WbYZaYjYrefund
XXYaaZiZrefund $
YYaabYgarefund for
WXhZZYhYregi*
cXYZgYcYregu*
XYZaZZkYremo*
YYZaZYjZremoval
beXZZYcZrene*
mbVYWUPorent
oWXaYWUhrent $
fXabZYXdrent for
VYaaaZWlrent from
WaZbaaYhrent received
adWYXWblrent*
aeWYXWferental
chYaaZWXrental $
XYZbZZXjrented
YYabZZZhrented out
bYabaZWfrents
cdYaZYbZreso*
YZZaZZcerest
WYZaaYkZrest*
WYZaaYjarestaurant
dWeZZXeYrevi*
mWYaZZXZrice
hYZaaYYarice for
YfXaZYeZridi*
YfXaZYeZriding
bYYaaYfZrien*
bYYaaYfZrieng
hZZaaYYZrieu
YfYaZXeZring
bZZaaZeZriêng
eZaaaZYZriêu
dYYaaYeZro
WgYYaYfZrobu*
XiZaaZYZrobux
YgZaaZYarobux $
cTbdWZceroi
ZYYaaafaroi #
bXYfYWecroi .
caZaaXeXroi @feelings and greetings
eaZaaXcXroi nha
gXabbZXZroll
eYZaaaYZrong
VWXYiheWroof
XYaahbYZroof .
YYZYehYYroof fund
hhWYXVWgroom
WdZaaYccroom #
fkYaZXWWroom $
jZZaZZZWroom in
cXZaaYfYroom*
YYZaaZhYrooms
WeVXddhVroun*
WeVXddgWround
XfYZZXgZround $
ZYZbZgYaround for
YhYaaaYZrow
XYYZaZWmroya*
YYYaaZWmroyalties
ZYYhgYXYrrsp
eXZZaYfZrua
aVXeYbjWrun
eYYaadZYrun $
YaaaaYfZrun .
cYYZZcfYrung
iXXaaYbZruoc
fYYZaZcZruoi
dYYaaZdZruot
fZYaaZYaruot thua
dZaaaYbZruss*
fYZaaZYZruốc
dYYaaZeYrác
fZaaaaXarán
mYYaaYVZrăng
ZZZaaadarơi
ZYZZacfZrằm
accZaZYZrẻ
aXbbYbadrồi
aZZaabeZrừng
eYZZaYcZrửa
fVXaaYgZs
eXYaZYeZs $
ddXZgXYXsa
deXZZXdXsac
YVlYYcaWsach
eYdaaYYasach $
YYdabYeZsach cu
YZfaaZZasach luyen
ZZeaaYaZsai
eXYZZXlUsala*
eXXZZXlUsalary
gYYZZYgWsalary $
YZZaaagYsalary credited
YaaaaagYsalary march
ibeXZYUYsale
ibeXZYTYsale #
YYZaaZjXsale*
YaaaaahXsalery
YZZaaahXsalery came
YYZaaZhZsales
YZaZaZiXsall*
YZaZaZiXsallary
XZaZaZiXsallary $
XYZZZZlYsalr*
XYZZZZlYsalry
XYZYZZlZsalry $
YZXZZefZsam
YXZbaXhasams*
YXZbaYgasamsung
clVYYVZdsan
YiYbaaXYsan #
bjYaZZWYsan $
hXaaaZXZsand*
cWXZcbdasang
iWabaYXZsang #
cWdZZYgYsang $
aYZaaWhasang .
WYYaaXegsang ban
XZZaaaeZsang duoc
XYZaaZhZsang gio
VcbdeeUXsang muc
ZWWZYfedsang nay
ZaaafZZYsang tiet
cXYaahXYsanh
YYZaZgbasant*
YYZaZhbasanta
XfZaaabXsao
YeaaaaaXsao $
gWYaZcZZsap
aZdZYWiXsat
YZZaaafasat #
ZYXaaZiZsat $
YZZaaaeasat .
ZXYbaafasat for
XbbZZWjXsatu*
XbbZZXjXsaturday
YdXZZYhZsaturday $
daVXdTdgsau
XfZaaZcZsau $
aYYaaZgYsau @insurance taxes and fees
XZZaaagYsau thue
gXaaaZXasaus*
fXaaaZYasausage
hYZZgZWXsave*
WWXdlXWesavi*
WWXdlXWesavings
YYYXiZZdsavings $
iYZaaYXasay
aXYaZeeYsays
ceeZZXWYscal*
cfYaaYYZscale
XeaaacXascar*
XeaaacYascarf
eWfZWbeVscho*
eWgZWYgVschool
WYfaaXfZschool $
XYfaaeWZschool fees
ceZbaYXZscoo*
gYabaZYZscooter
XfYZYXhYscra*
ZgXZYXgYscre*
XbZaaZfZscreen
iXYaaZWascru*
iYYbaZWascrubs
ZiYZZYbZseas*
aiYaZZWZseason
YhZaaZXZseason pass
adZaaZYaseason ticket
XfZaaYbZseat*
XfZaaZbZseats
ZeaaaaXaseats for
WifYXbbWseco*
WgdYXbcWsecond
XgbaYdWZsecond hand
eeYZZXaZsee
YYYaZjYasend
YYYaahYasend $
VTbWdiaesent
XXXZXihYsent $
XYYbbiYZsent home
YXYaaefYsep
aXZaaYhZserv*
XYaaaahZservice
YZaaaagZservice $
YYYZaZjZsess*
YYZaaZhZsession
ZZZaaafZsessions
UdWYffdXset
XWYaZfeaset $
XYZaaYlYsett*
YYZaZYkYsettled
ZYfZZXeYsg
dXZaZgXZsham*
eXZaaeXashampoo
dcVhTVeashar*
ffYaWYfUshare
cdZWXZiWshare $
hZaYaaYXshare phong
YYZhXZWfshares
ZZafaaYashares of
WZYaYeiXshe
XXZbadfYshe @giving money
YZabbZfZshe @wages and income
YZaaaYeZshe gave
YZabbZfZshe paid
YYabaZZgshed
adXYWbebshel*
bYaZZYdcshell
ZYaaafYashelter
baYaZZhXshif*
baYaaZgXshift
YYZaaZgashift $
ZYaaaadashift sunday
ZYaabaeZshift x
YZaaaaeZshifts
bcYZZZdYship
eXWaZdeYshir*
bYYaadaashirt
eYYabZaashirts
dgYaaYXYshoe
haWYZcaYshoe*
haXZZbZYshoes
ecYZZdWZshoes $
YYaabYgashoes i
YYYaaYiZshoo*
bXUWdbedshop
baWYYdbdshop $
hWcZZWfWshop*
fYYaaYgWshopee
gZaaaYaWshopee $
gYdaaXXZshopping
cZaccWcXshou*
bZbdcXaXshould
bbbdcXZXshould be
eYZZZYeashoulder
WfXZaYgYshow
WfYabZcYshow $
aeaaaaWashow but
ZXabaYgashow dam
dWXaZfdYshow*
eXYaZfXashower
XfhYYWbXsi
XiXYZYgYside
YXZZaaiZside @work done for others
ZYaZZZhZside gig
iXYaaaXasieu
gYZaaaXasieu am
YYYZZYlZsign*
YZZZZYjZsigning
kYYaaYXZsim
eZZaaZYasim #
acbXXfdVsinh
cWZbaYeasinh #
WbWaZgdZsinh nhat
YYYnYYYZsip
YYYmZYYZsip $
XhXaZdXZsis
XYfaXiXYsist*
YYfZXgYZsister
YYZaaZhZsitt*
YYZaaZhZsitting
eeWaZXaZsix
hdWYYdZWsize
gdWYYeZWsize #
fYZaaZXasize l
eYaaaaYasiêu
XfXYhYZZskat*
WlXaZYZZski
YfZaaaYaski pass
XkYZaXaYskin
YgZaaZZaskin $
ddXZZXdXslee*
YZZaaZhYsleeve
dYeaaYYaslid*
XiZZaYZZslim*
fWXZYedYslip*
XXZaYfeZslipped
ceZZZZZZsmal*
ceZZZZaZsmall
hYZaYYbYsnow
dbWVabYgso
hdWZYWXeso #
ddWZeWdWso $
bcZaZYcZso thats
YaYYcZYhso tiet
hYZaaYZasock*
hYZaaYYasocks
gYZaaYYasocks $
WhYaZXeZsoft
YiZaaZXasoft play
fYYZZYdZsoft*
UbXaZWpZsold
YXZaaagasold #
YWYaaXkasold $
ZXaaaZfasold a
YXZaaZiZsold my
YYaaaZhasold one
YeaaaZbZsold out
XXabaZhZsold the
XhYZaXeZsom
XcYaZXkYsome
ZcWYYdbdsome*
YfZabZZZsomebody
ZXZaaYcdsomeone
TdiZWVjXson
XYYaaYkZson $
geVZZWVgsong
XXeaZeaZsons
gZYaaZYbsot
eZZaaZYasot mua
gXaaaZYasoup
XhZaaYaZspa
cYZaZYYgspac*
YYZaZYefspar*
YXZaZYfespare
ceXbaXbZspec*
aZZaaZeZspee*
dceZZbVXspen*
dceZYcVXspent
eafZZbWYspent $
adYaZYdYspli*
adYaZYdYsplit
ZXYaZhcYspon*
YZabaXhYsponsor
YXZbajWasponsored
WgXZZYWispot*
XgXZZYWispotify
YkYaaZYXspotify $
eabYYYXespri*
ZZaaZZYespring
YeYbaYdYsqua*
fYcZaXcYst
fZZabZYast #
gcZaZZYYstaf*
gcZaZYYYstaff
hYZaZZZYstaff @rent and housing
hYaaZZZYstaff room
dXgYYXeXstag*
dXfZYYdXstage
aXZaaZgastal*
aXZaaZfastall
WaYZZgfYstan*
YcYaagXZstanding
UZhYXdacstat*
XbYaaeaZstation
YYhaaYZYstats
YYZaZZaistay
bfXaZYcZstea*
YdYaaadZsteam
YfZaaaXasteam sale
dhWZZcWYstic*
efXaaYXZsticker
YZZaaZkWstip*
YZZaaZkWstipend
YZZaaZiXstipend $
WXYgYYbfstoc*
YYZaaYcfstock
YZagYZYcstocks
XXZaZZdhstor*
dfXXYWbdstra*
aZYZZWaistre*
fgYZZYXYstri*
YZaYfZeYstuc*
YZaYfZdYstuck
dVaYfWadstud*
XYZaZYcgstudents
iZabaZXWstudio
gZabaaXXstudio $
fcZaaZXZstuf*
fbZaaZXZstuff
ddaXWafVsu
fYYaaYcZsu #
dYYaaYfYsu $
iXZXXdfTsua
iZYaaXZasua #
hXgZaXWasua $
gZXaaYZasua @giving money
gZXaaYbasua cho
gZaabXYasua chua
fYaaaaYasua dau
fYYaaYfWsua lai
bYabaXeasua ong
mYZaaYVYsua xe
cXgZZWeXsuat
dYYaZYeasuat $
agYZZYdYsub
YgYaZZbZsub $
YhYZZYcZsubs
YhYaZYcZsubs $
jYYZaZXasuc
iZYZaZXZsuc khoe
cXYaaZgZsuga*
iZYaaYZZsui
bXYaZeeZsuit
YYcaaZeZsumm*
ZYbaaZeZsummer
eXZaaabasun
WbXZYfhXsund*
WbXZYfhXsunday
WcXZaedZsunday $
jWZaaYXasuon
gYaaaZYasuon $
dYZaadaZsuon*
eYZaacaZsuong
eYZaadWasuong $
aXZaaYhZsupp*
dZZaaaZasupply
cZZaaaZasupply $
XcYaaZfZsurv*
aYdaaYdYsuất
cgfYZVaWsv
dgfYZWWWsv $
XgfZZYWZswim*
XggZZYWZswimming
YhXaaZYaswimming $
YcZaaZcaswit*
YdZaaZcaswitch
aYZaaZeasyru*
aYZaaZdasyrup
cXaaaZdZsàn
WXgZZcbYsách
dVXZZafbsáng
YZZaaaeZsát
YaaaaZaesáu
bfYaaZWZsân
ZefZaYXZsĩ
XdXaYZiYsơn
XeXaZYgZsư
cZZaabaasương
fYaaaZYasườn
dZZaaZaasạch
YgaaaaXYsạn
dYZaaYZdsản
ZZZaaccYsếp
bZXZZeZdsố
dZZaaaYasốt
ZaXabYbfsổ
ZfZaaYaasớm
gZYaaZZZsủi
fZZZaZYasức
dbWZYceWsửa
iWbZZcWZsữa
aabWWbagt
cWVZaXggt #
cYYaafXZt $
deYaaZXZt @giving money
fTdYYVdgta
aYZbaZfYta #
hYYZZXfXtabl*
XZaaaYiZtable
jYZaaYXZtablets
gYZaaZXatablets $
eXYaaXgYtac
YiYaaZYZtag
aUVXXefitai
hYYZZYWftai $
WZabaZgZtai @rent and housing
XYZZaZgdtai khoan
VZZbaYkYtai nha
XYZaaZhZtake
YYaaZYiZtake*
ZZZaaZgataki*
ZZZaaZgatakings
ZZZaaZfatakings $
dYZbaXfXtalk
eebYXXdVtam
aYdZZYeZtam $
eZYbbYcYtam ung
WdWYZgfXtan
YaaaaaeZtan #
aYZZbZgatan $
SaXYXmbetang
YeYZZYYgtang #
XdZaZXgZtang $
XYZbbYkYtang ca
idXZZYXZtank
XYjbbZXZtao
WhjXXVfVtap
WjeZaYWZtap #
ZWiZZXeXtap $
ZZfaaYYatap .
XdXaZYhYtat
diXaZXaXtau
YbYaaZgZtaug*
YbXaaZgZtaught
jbVXYddVtax
kdYZaYWWtax $
XZZaaZfatax .
XXYaaZiZtax refund
YYZaaafZtaxe*
YYZaaafZtaxes
ldXZZXUYtaxi
mWYaaYXataxi $
hVXaZWjWtay
eXYaaZfXtay $
fXYbZWfatay cho
hVeYXebWte
hZYaaaYZte #
bYgZYYbZte $
gXYYYdcXte .
cgYaaZWZtea
ZeaaaaXatea $
WXXaZgfateac*
YZYbahYateacher
faabbYWateam
XYZaagcZtemp*
ZZZaafYatemple
WcfZXbeXten
XYZaZYVotena*
XZZaZYVntenant
YZabaZXftenant in
XceZgWZXterm
YYebaYaZterm $
XedZgXWYterm .
hYZaaZYZtesc*
hYZaaaYZtesco
gZZaaaYZtesco $
jWaZZXcYtest
kYaaZYWZtest $
afWYYfdWtet
bYZZZbgXtet $
YXmaaXXYtext*
YXmaaXXYtextbook
ZYgaaZZatextbook $
aZeXXfYath
YXYbagbYth $
eXdaaXXdth .
YdgaZYYZthac
ZZgaaZYZthac si
eXcaaZYZthag
gbXZZWXfthai
hXZZaZbYthai $
VXdaYibYtham
igWYZWTfthan
cWZbacaathan*
dXZabaZbthang
dUbZZWfethang #
eabdcUWbthang $
aeccbXXXthang .
bZdaaWcathang cu
XZaaaafZthang luong
fVYbeWZdthang nay
fZZbaZdVthang thu
aUbZYfgWthanh
XYXaZgdZthanh $
aYZbbXhYthanh toan
bXZaaebXthank
bXZaadcYthank you
hYYbaYXathanks
bbiYYdWWthao
cYadeWbWthat
eZZaaZcYthat @asking
ddZaZXcYthat*
dbZaZYcYthats
ccZaZYcZthats $
WYZaaXlZthau
cUfYXccbthay
fYXaaYdZthay pin
acXWbbdathe
dfcYYTbbthe #
iZfZYXZVthe $
XYZaZYfethe @alcohol and going out
iXYZYdVdthe @bills phone and internet
bZbZXWdethe @buying
ccWXcUcethe @car fuel and parts
fYZZZcZZthe @clothes and shoes
XdZaaYeZthe @cosmetics and hair
YaZaYddYthe @deleting
cYaaZZdYthe @drinks
bYabaXeZthe @electronics
ZdbXddaVthe @family
UfdYWacbthe @friends and flatmates
bgdZYWZYthe @games music and films
YWXYhddXthe @gifts and occasions
hXZbaYZZthe @groceries
dYYaaZdYthe @health and units
bfYaZWeXthe @hobbies and garden
VdXYdhbVthe @household things
YZaaaYfZthe @insurance taxes and fees
aYXZXeiWthe @meals and snacks
dZXZYacdthe @medicine and doctors
adXZYbdbthe @people and firms that pay
dbWYXbadthe @people one pays
ZfYZZdaYthe @pets
aeXXUddcthe @places
XWZaZheYthe @religion and donations
cYWXgaXethe @rent and housing
YeeZYfVXthe @repairs and services
XWcgbWbbthe @savings and investments
XffZWXgVthe @school and books
dYZaZYcZthe @selling and takings
ZYabZYagthe @shops and brands
WYdaZXjZthe @sports
YYZbaagZthe @subscriptions
eaaZVSegthe @times and dates
XeYaaYeYthe @tools and materials
fTXYgfYXthe @transport
dedZWbaVthe @travel
YZZfYdaYthe @wages and income
bcXYddaWthe @weather and sport results
bdYaZdZWthe @work done for others
YZaaaYfZthe bank
YZabaafXthe bathroom
eYaaYdXathe bus
WeZadXcYthe car
YYZaacfZthe church
YfaaaYYathe cinema
XdaaaZcZthe corner
cXZaaWbethe dentist
gYZaaaXathe dien
XeZaadZYthe door
fXZbZZbZthe family
cYcaZbaXthe first
fYaaYYYdthe flat
fYZaZeVZthe food
YdaaYYYfthe garage
YYaaaZgathe gate
YYabagYZthe grandson
cXZZZYddthe half
ceZZhYVWthe house
WgeaXbYYthe kids
ZYZbaYgYthe lady
dZYbaYdZthe library
aXXaZbdcthe little
dXcZYVbfthe month
YXZbaYhZthe neighbours
cWXYgcYcthe new
eXZaadZYthe office
fXZaZYdZthe old
abZZZZYfthe other
ZYaaXiYathe plate
YdZaZeYathe raffle
YYZaZZhZthe rain
aYabaZYfthe rent
YZZaaZZethe rest
YYZaeeYYthe roof
ZaaZZaZdthe savings
WcabZVhZthe school
aZaaaZYethe shop
ZZaaaYfathe till
eYaaZaaZthe truck
YbYaaYgathe twins
XfZbZYeYthe two
hYZaZYbXthe van
XYZZfacZthe wedding
hXYbYXeYthe week
dYZaZYfZthe whole
YhZaaZXathea*
YhZaaZYatheatre
XVXYddddthei*
YWXYdcdctheir
bSgdXXfathem
WYWhZXddthem #
hWZZaVjWthem $
cXYaafaYthem .
XafbaZXathem ly
YafaaYYathem toan
aeZbaZYathen
dXeaZYcYtheo
jbWYYfYWther*
eZaaaZYatherapist
hYZaaYZatherapy
gYZaaZYatherapy $
cdYZZeZXthere
YYaaagYathere @asking
YYaaagYathere are
abWYYUlcthey
XdYaZVedthey @giving money
eYaaaZbZthey @receiving money
YZaaaXddthey @wages and income
ZYabbXgYthey gave
YZabbYiWthey paid
adkXXVeUthi
WgXaZYgXthi $
YZhabaXZthi bang
YZhZbaXZthi chung
YZhaaaXYthi lai
iaUWXZafthie*
eZXYZecYthien
haaZaXYathien $
mbYZYVYYthiet
nbZZYWWYthiet yeu
YYYaaXchthieu
YZZaaddZthim
dbbdWWdWthin*
ZbceXWdXthing
abYeZZaZthing $
hZaaaZXYthir*
gZaaaaYYthird
dcUcVZdcthis
cdVeZcbVthis month
ZZaaaaeZthis morning
cXZaYYiZthis week
eYZZZYdZthis wk
jWXaZcXZthit
fZZaaZXathit $
eZaaaZYathit ba
cYZaaeXathit bo
haZaaZWathit heo
jXaZZXZathiết
cZZaacYathiện
XaaaaaeZthiệu
cbUYcedVtho
dXYaZcdZtho $
fYZaaZcZthoa*
eYZaZZdZthoai
eYaaaaYathoai .
gbWZZXfXthoi
eXYbaYdZthoi .
YYZaZecZthom
dXZZZfZYthon*
dXZZZgZYthong
bZZaaZdZthoại
eaWZYbhWthre*
eZWZYcgWthree
bdYaZXfXthree @times and dates
YYabbagXthree nights
daWYecbWthro*
dXXZYdfXthrough
bcXZZdbXthru
ZeXYZWddthu
heXaaXbVthu #
gTXZZWgdthu $
ciYeYWWXthu .
ZeZZZabZthu @feelings and greetings
YYZabahXthu lao
hVWYfXbcthu nhap
WVXaZYihthu tien
WXfZZecYthu vien
ZmXaaXWZthua
aiZaaZXZthua $
XYfZZdbYthua*
YZgZaYdYthuat
YZgZaYcZthuat $
gVfZZXcWthuc
XZYbaahYthuc @tools and materials
kXZabYVathuc an
WZZaaahYthuc tap
ahWWXSclthue
WWXZbYggthue #
eWXZaYhYthue $
XZabbaWhthue cho
gWYaYYUjthue nha
YXabbaXhthue phong
lZXbbaXVthue thu
WiYbZZVdthue xe
eUWaZiZZthun*
eUXaZiaZthung
kXZbbXWathung #
bZZaadYathung $
YZZbZgYathung cong
jVXYbaiSthuo*
oXYaaWXYthuoc
eZWbaXdathuoc $
fZZZaZYbthuoc cam
hYZaaZXathuoc da
gZaaaYYathuoc ho
fZYaaZYathuoc khop
gYZaaZYathuoc nho
fZaaaZXathuoc tay
ZXWYccnSthuong
gXXZYgcVthuong $
XaaaaZfZthuong doanh
XYaaaahYthuong du
YZaaaZfZthuong nong
XaZZZZlWthuong quy
XZZaaZhYthuong tet
dXXZgWfYthur*
fYYaZZdZthurs
eYYaZZdZthurs $
XYYagYfZthursday
YfUYYWcithuê
YZeaaZcZthuật
fYcaaZaXthuế
jYYaaYZYthuốc
bYYaZebZthành
cZbaaZZZthág
bYYbbXdctháng
dWddYVdZthêm
eaaaaZXathì
fbYaaZYZthôi
cYaaacZZthông
ZZaaaaeYthù
cWYaZfZathùng
aYYaacdYthư
eZaaaZYathường
WZYZdYlWthưởng
ZZeaaaYathạc
XbgZZbYZthảo
YZZaaYgZthầu
YZfaaXcZthầy
acbZYcbWthằng
gcbYYWaYthẻ
eYXaaZbathị
hZZaaZWathịt
cZZZbbYathọ
YaZaaZdathối
ZcZaaYdZthợ
XhZZZYXethụ
dYZaaZdYthứ
gYdaaYWathức
aXddZZbYthử
YaaaaaeZthực
deZbZYZYti
YYhZaYaZtich
VldXdbWVtick*
YleYfVSXticket
dfeZYXVZticket $
UiXZYecYtickets
WhZaaYbatickets $
XYZaaXjatiec
gXXaYXjXtiem
dWcXZWbftien
aWXZZhZdtien $
XaZdZdWdtien @giving money
bYYZeXfYtien @rent and housing
fZZYfaYXtien @savings and investments
lYWcaYWZtien an
fYdaYWVftien cho
aZYbZZeatien com
XZZbbYiXtien cong
XZcbaZeXtien day
iYWbaZTftien dien
VZXfXgVhtien gui
XXZaablWtien hang
WYlbZWbYtien hoc
XZYaaZVltien lai
VYWaafkWtien lam
XXZaaZcgtien mat
XYZaXYlZtien mua
XYYbaVlatien mung
sXXbYXSZtien nha
eeXaaYYZtien nuoc
jYYbaYVctien phong
XhYbaaXZtien san
cXYbaaVgtien thue
XaZZeaeXtien thuong
fZYaaZWetien tro
fYYbaYbYtien xe
XfhZZVdWtien*
TfiZZWeXtieng
VgVaaYhYtieng $
ZZfaaZYatieng anh
ZYZaaYeatieng dc
ZZYaaaeYtieng duoc
ZZdaaaZatieng nhat
XZXVmYWgtiet
XZYVmYWgtiet kiem
mXYZaXYZtieu
jYYZaYXatieu .
dZaaaaZatieu go
XYaaaZjXtikt*
XYaaaZjXtiktok
ZYYaZZhatil
WXYaaZlZtill
XXZabahZtill $
gWfYZcVYtim
WgXZYdeXtime
XeZZZdbYtime $
gcYaZYaZtime*
gcXaZXaZtimes
YVdXXmcXtin
YXZZZmXZtin $
ZZZZYgcZtin .
VceVbcYctinh
YdZZfYYZtinh vao
abXYXejTtip
ceYaZYdWtip $
YZaaaYgYtip from
XYaaZZiYtip jar
YdYZZWiYtipp*
YXZaaXkZtipped
YYZaaYiZtipped $
ZYabbXgZtipped me
VWeYYcmVtips
XZaZaZjXtips $
XYZZaZkYtips .
YZZZahYZtith*
YZZZahYZtithe
YZZaahYatithe $
fYZaaZZatiu
eZZbZYcZtiêm
gZYZaZZatiêu
WffaZXbYtiếng
ZaZWhZYdtiết
eZaaaZZatiếu
dZaYaWcctiền
YZZaaYgatiệc
YZYaaZhZtiệm
fcZYccaTto
ZbYaZebXto #
aYfXdUZeto $
eYaaaZYato .
fXYZXhXZto @family
aYeaZeYZto @giving money
kWYZfXZXto @places
ehZaZXXYto @receiving money
YZaaafYato @religion and donations
gYabaZWato @travel
dWXaZahYto a
gYabaZXato airport
fZZaaaYato be
ZYZaaZgZto loi
XYZZYjYato mama
XYeaYgYZto my
XjZaZZXato play
ZYZaaafato roi
ceYaZYbYto see
bZbVdfdTto the
gXZaaZaYtoa
ZVeZXbiWtoan
YZfaaZaZtoan #
YZabaZeZtoan not
ZXgZZYfYtoc
aTbXdVjbtoda*
aTcXdVjbtoday
bZZaZZcZtoday #
WXXaZZnYtoday $
bVeXdWcdtoday .
YZhaaZXZtoei*
ZZhaaZXZtoeic
iYZaaZXZtofu
cXbYYchVtoi
YYYbaahZtoi #
fWeZZXbZtoi $
aZZaaYeZtoi .
WYYaaajYtoi nay
XbYaaebZtoi qua
WZabbahXtoi thu
iYZbbYWatoi vs
hXZZYYdYtoke*
fYZaZZcZtoken
gXaaaaYZtoll*
gYaaaaYZtolls
hUbZXgbWtom
ZZbaaeWatom #
hWcYYZcYtom $
bZZbbZeYtom @giving money
hZaabZXYtom @refunds and paybacks
XZabbZgYtom @wages and income
hZaabZXYtom back
fYZaaYYatom nhay
XZaabZgYtom paid
aYZaaYaetoma*
fXXaagWZton
hXYdaZaXtong
eZZcaaXYtong $
XXZbaZjYtoni*
XXZbaZjYtonight
YZZaaZgYtonight $
ZYaaaZfatonight .
deZaZXcXtoo
VeUWfZiatook
ZcYZYXkYtook $
XhZaZXcZtook the
iYYaaZYZtoot*
idWeXWbVtop
ibYeZZUXtop @repairs and services
YeZaaZbZtop of
ibYeZYVXtop up
dZaaaZaZtopp*
eZaaaZZZtopped
eZaaaZZZtopped up
ecXZZcZYtota*
ddYZZbZYtotal
bbYaZcaZtotal .
XgWaZYiWtour
YXYaaaiYtour #
YbYaYXiZtour*
YbZaZYeatournament
XXYZjXWgtowa*
XYYZjYWetowards
adZaaYcYtown
dYZaaabZtoà
cYZaZZdatoàn
XYcaZbfYtoán
fXYYYUidtra
eWYbbZdYtra #
ZZWYZViftra $
iWYbaaXatra bang
VXabbZjYtra cong
hXaaaaWatra da
eYgaaZWXtra gop
gZYXaaWdtra lai
iZaaaYYWtra luong
hXXaZWgXtra no
XZZaaZgZtra not
ZWYaZXhftra tien
WccaWcXetrai
fZZaaYZatrai @groceries
YZYdZaYhtrai phieu
gUhZXWfXtrai*
kWYaZYbZtrain
fYZbaZYatrain to
WYhaZYeYtraining
hUXZZfdXtram
aYZaaZgZtram $
hYZbaYXatram xa
ceWYZYfXtran
abdWcZcYtran*
WahYYbeWtrang
XYfZbZbZtrang #
ZVhaaYcZtrang $
fdXaYXbYtransfer
aWXZfcYctransferred
bWXZfdYctransferred $
YYYbaZgZtranslation
ZZZaaadatranslation #
eWYaZZgZtrav*
fWYaZYfZtravel
XbaaZYhZtray
WfXYYeeXtre
ZYZZaahYtre #
YYZZZeYftrea*
YXZaaZhZtree
YbdYZVbetren
cgYaZYYZtreo
YeaedaXUtri
eYZXiYYYtric*
WffYYWZetrie*
YZYaaaaftrieu
YXZaaZiZtrim*
YYiZaYbZtrin*
YYiZaYbZtrinh
ZYdaaYcatrinh $
WciZgVYXtrip
YZgZeWbYtrip to
jSUYYddetro
dZaaaZXdtro #
cYYaaXiXtro $
aYabbZWgtroi
eWdaaXbZtron
cdWXYbgWtron*
ddWYYbeXtrong
fdYZZXbYtrou*
fXZZaYcZtrousers
bYZaaYfZtrousers $
eUbZXccbtru
VabaafZatru $
iVYaaXfYtrua
eVYaaYgZtrua $
fZZaaZXatrua com
hXZabaWatrua thu
eXYaaZeYtruc
aXZZeYeYtruc*
aYZZeYeYtruck
eUdZZbdXtrun*
dUdZZbdXtrung
gYZbbYXatrung #
dZXbaYdZtrung $
dZZaaaZZtrung .
ZYYbbYfatrung ga
dYZZaeaYtrung thu
eYYaaYaatrung vit
bbbXXZfatruo*
eWWaZWgetruoc
fXXaaYeZtruoc $
fYaaaaXatruoc co
acdXXbfVtruong
fWeaZXaYtruong $
afXZZXdZtruong .
XaYbbYgatruong thuong
ZgVZZXYgtruy*
agVZZXYgtruyen
YbaZaaeYtrà
cYYcZYZdtrái
aZZaaabatráng
XbcZaYadtrên
ZZfZaZZatrình
YdYddYYYtrí
XYabaYgatrông
dacaZbWZtrú
eXZaaYdZtrưa
ZYZbaYfatrương
eYYaaYdZtrước
accZZZbXtrường
XYdaadbZtrưởng
cYZaadZZtrạm
eZZYZWfatrả
ZaZZaafZtrận
XeYZZdcZtrẻ
cYaZZdaYtrị
gXYaZYaetrọ
dYbaaYZatrọn
aZZaaZgYtrợ
iYYaaZWatrứng
YYZaaZectrừ
cYZaaZcatrực
bZbhUcdTtu
hZYZabXZtu thien
fhUcXdbRtuan
ZeYaaZdXtuan #
iWZZaYfWtuan $
eYZfYZYZtuan .
fdWZaYcWtuan nay
dXYYaXTptuc
bYYZaYWjtuc $
TgZXXebdtui
YXZbbZgYtui $
XYgaYdbXtuit*
XYhaYcbXtuition
ZZgaaZYZtuition fee
XeYZZYgYtune*
ZXaaaYhZtuned
YXaaaYhZtuned the
XcWZZaiYtuoi
ZeZaaZbZtuoi #
XXYaabjZtuoi $
XgYZZdZZtuon*
XgYZZdaZtuong
dXZaaYcaturk*
XYfaaYcatuto*
XeZZZYgZtuye*
XeZZaXfZtuyen
YZaaaZeatuyến
feWcZYbVtuần
YYYaaagZtuổi
baXaZXgZtwin*
baYaZYgZtwins
YfZaaacVtwit*
YfZaaacWtwitch
ZZaabagWtwitch payout
chZWVShctwo
bYcYXXdetwo @times and dates
YhZaaZXZtwo @transport
YaabaZeYtwo @work done for others
bXfaZZXdtwo days
ZcZaaZbZtwo hours
YaZaaaaftwo nights
ZfaaaZYatwo tickets
dYYaaaeYtwo weeks
bXZZaYcdty
YZaaaafXty tra
aYZZaYdetài
ddYaZYaYtàu
aYZbaZdZtác
bYZbaadZtám
YdYaacZZtân
bYZaaZeYtây
fYaaaZZatã
eZaaaZXatét
VddZcWZctính
dZaaaZZatíu
edZaaXYatô
aYaaadZZtôm
YbZZaYectúi
YdZaaZdYtăng
eYYdZZaYtư
adaaaZYatươi
XeZaabbatượng
YZabaZfZtại
caZaaabZtạm
eZZaaZYatấm
YZaaaZeatấn
XZabaZZetầng
WfgZZXaYtập
dZaaaZbZtắc
ZXZaZjXZtặng
eZdaZZXZtế
XfZaaYdZtết
dYZZZdcYtệ
ZZZaaZeZtỉnh
aacaaWfXtối
YYZaaafatổ
eYZbaaaYtổng
aZZaaZcatới
ZYeaaZaatờ
XaZaaZeatủ
YYZZbZWktức
ZXcZYddYtừ
bXZaZYgZu
YXZbaZhau #
cVabaYhXuber
dXaaaZcZuber $
dXaaaadYuc
cZaaaaZauc @groceries
eZaaaaXauc ga
YYjaaYXaudem*
YYiaaYYaudemy
eefWVeXWunde*
edeWVeXWunder
jXYaZYZaunder @buying
YYZaZgZaunder @giving money
YYiaZYaZunder education
jXYaZYZaunder necessities
XWWZZjgXung
XYZaajWaung ho
cYdaZYcYuni
YYYaaedZunic*
YYYgYgaYunio*
YYYfYfaYunion
YYZaaYYkunit
YYZaaZYiunit #
gZZZZZYZunit*
gZZZaZYZunits
gZZZZZYZunits .
XXZaaZlYuon
ZgfZZXXYuong
dYVeXSgfup
bZZZaaYdup #
fYWgXWbcup $
ZZZaaZeaup .
YZaaaYfZup front
aYYZaZhZupgr*
XYYaaXYlupst*
XYYaaXYlupstairs
YYYaaYcgupstairs $
YaaaaZXfupstairs paid
gYZaaZaZurge*
gYZaaZaZurgent
gYZaaZaZurgent care
fiXZXZXYus
dgZaZXXZus $
fdYZYcVZus .
ZVjYXVcfused
fZZaaaYaused to
cYYafaYZusua*
cYYafbYZusual
bYYafbYZusual $
YYZaaZhZuốn
bcdZZZYZuống
ZiYabYXZv
ddWYYddWva
WYZaaZjZva #
cZYZacdXvac
icYYaYWavai
gcYYaZXavai $
YgZaaZZavalo*
YgZaaZZavalorant
gUgYXUfcvan
XYcbaZeYvan #
iYZbaZXYvan $
cYaaaZfWvan phong
WfXgcXZXvang
aYYgYacZvang $
ZZZgXZZbvang*
ZZagXZZbvanguard
YhZheZSVvao
dXcZfYYZvao @friends and flatmates
XXZkfYXXvao @savings and investments
ZhaZZaYZvao huong
dgXXXdYZvao muc
dYcZfYYYvao nhom
YaYdhYYYvao quy
ZZZYaZddvao tai
cXXaZgcXvat
cbUYYYjbvay
gYXaaXeXvay $
WYZaaWnXvay me
YhZaaaYZvbuc*
YgZaaaYZvbucks
YidVUbcZve
WgdWWTheve $
XiXaaZbZve .
XiZbbZYYve @asking
YiYaaZXZve @games music and films
YhZaaYYZve @rent and housing
YgZbbZXave @sports
bcYaaYdYve @times and dates
YhZbaZXZve @travel
WeYaaYfave ca
XYYabZiZve chai
ZfZaaZYave concert
gcYaZYXave may
fVXabXhYve sinh
XaYbaiYZve so
bXYbaZfave thang
XiZaaZXave vao
hXZbaaYZve xe
XkYbbYXYve xem
eZaaaZYavenu*
dZaaaaYavenue
cXZaaYdavest
eZYaaZcavet
cVZYYdbevi
iYYaaYXavi $
ZZaaafXZvi @religion and donations
ZZaaafXZvi nguoi
jZYaaYaXviec
cZZaaadYviec #
jZZaaYWZviec $
hadXXeYUvien
fXXabXdavien #
ideZZVWXvien $
dXYZZiWZvien*
YYZaajXavieng
eXYZaYhYviet
ZZZaaadaviet bai
hZZaaZYZviet*
iZZaaZYZviettel
YdZaaZcZvinh
aXZaabgYvisi*
bYZaadaZvisit
iWYbaXaavit
gYYaaYZavit $
gYZaaZYavita*
hYZaaZYavitamin
fZZaaZZavitamin c
fcbZYbYXviên
ZZZaafYaviếng
aaZZZaeZviết
gaZaaZYZviệc
eXXaafYZviện
dYZaaYcZviệt
WeYaafXZvn
YZZaaZWhvnm
YZgaedZRvo
ZYgaZXcZvo $
ZYedXdYZvo muc
kaXbaYXZvo tien
ehWacZUXvoi
UVYaZffevoi $
fcYagWUZvoi @family
XjXaaXdYvoi @friends and flatmates
eeZaaZVavoi @groceries
bYZaaeYavoi @health and units
hXZbaYYbvoi @medicine and doctors
XiebYXXYvoi bo
gXaaaZWavoi chi
gXZaaZYavoi dau
fYaaaYYbvoi nuoc
YYYgYYXgvon
XYYaahbZvong
XkXZaYbZvot
dbZaZaaavouc*
dYZaZbbavoucher
hagYZUYYvs
iYZbbYWavs ban
ceWZZWbdvu
hWbYYccWvua
jZYbaXYZvua tra
WdXaaecYvung
WeYaaYgYvuon
dYZaaacYvuon*
eYZaaacYvuong
bZZaaacZvuông
YbZfYZaZvàng
aeZfcZWWvào
fYZaaYeYvá
ekVZZeTXvé
YZaaacYdvì
VbbbeacWvô
ZZZaadZavùng
bYeaaYcXvăn
YcZaaabZvườn
YXibaXbZvẽ
bUWZYbhevề
aXYabZhZvệ
eZZaaZZavỉ
fZZaaZXavịt
beZYcaYZvới
gYXbYcXavợ
bcYaaZXcvụ
gYbZZbZXvừa
fjVYXZbWw
WjYaZWcZw the
XYZaaZmWwage
YZZaaZjXwage $
WXYaaYoWwage*
WYYaaYoWwages
YYZaaZjXwages $
YZZZaZgZwages .
ZZaaaZfYwages in
YXZaaZhawalk
cXYaaYhYwalk*
YXZaaZhZwalked
cYZaaZeZwalking
bbeZXWdYwant*
bXfaYXeYwanted
cYZaaZcZware*
cYaaaZcZwarehouse
faVYXbccwas
dYZaaeYXwas #
hcYaZWbWwas $
YdaaadYawas a
fYZaYYeYwash
fWZaZXgYwash*
YYZaZYjZwashed
iYaaaYXZwashing
hYaaaZXawashing machine
WeXZeeZYwatc*
hdXZZXbXwate*
fdYaaYZXwater
ceZaaZXZwater $
fZaaaaXYwater bill
cXZaaZeYways
XcZaYgaZwe
aUWYfehXwedd*
ZUWYfeiXwedding
YYYaYhaawedding $
ZaaaaYeYwedding balance
ZZaaaXfawedding dress
ZaZaZgXawedding envelope
iTXZhVhVweek
XZZaaahYweek #
dXZbZYgYweek $
hVYaeWcXweek .
XecVcTceweek*
VgdYWWedweekend
VcfYXXddweekend $
cXXagZdXweekly
ZccYXXccweeks
bcdZZZcWweeks $
aeVeXVjWwent
XXZZaZkawent $
YdYZaYfYwent on
ZeYeYWcYwent to
adZaZYeXwere
XXXYYgjYwest*
fXYaZZeZwet
XfYaZZeYwhee*
XYZaaYeewhil*
XYZaaYdfwhile
ZYZbZgYawhip
ZYZbZgYawhip @weather and sport results
ZYZbZgYawhip round
ecgZZXWYwhit*
dbhZZXVZwhite
XXZaZfeawho
eXZZZYgYwhol*
dXZaYYhYwhole
feYaaYXYwi
fdeYWaVYwife
YfYaZadZwife*
YeYaZbdZwifes
iXZabZYYwifi
fZaaaZYZwifi $
beYZZYbYwin
XgXZZebYwine
YhZaaZYawine $
fXXZfXXdwint*
fXYZeXXdwinter
iXYbaYYZwipe*
iXYbaYYZwipes
fYZaaYZawipes $
egXXVaeYwith
WXXaZfddwith $
bgZaaZXZwith @friends and flatmates
fZZaaZXawith anna
fXYaZXeZwith my
cfXZYYeXwith the
cXYaZZiYwk
eYZaZYcawk .
YZfaaaaYwks
YdZaaYfYwon
ZXaaaZhZwon $
jYZaaZXYwool*
YXZbaZhYword*
YYZaaZgZwords
ZZaaaaeZwords at
jdXaaXZXwork
bdYaaZZZwork $
WWgZgWeXwork*
ZYhaaZYZworkbook
YYdaYYfZworkshop
YcYYZgaYwort*
YcYZZfcYworth
cfZaZYXaworth it
YfYZZYbbwow
YYZaaYhawrea*
XgaaaZYawris*
fdWWWYgZx
febYYVgVx #
YdUYXbhcx $
iWZabaWax quang
edbXXbbWxa
eYYZYfZYxa $
ggVXYWgWxam
mXYaaYXZxam $
pVXaaXXYxang
fZaaaZYZxang #
lWYaaXaYxang $
dZaaaaYaxang day
hXaaaZXZxang di
fZZaaZbXxang xe
iWYZZdZYxanh
hYYaadWZxanh $
WWXZggdWxay
YYZagdYYxay nha
iXaWdWZcxe
aeXaZWaexe #
ecXZWWddxe $
kWZaaZXYxe buyt
YZYaaZiYxe cu
adXZdfXXxe dap
ccYZfYXZxe may
fXZaaZcZxe om
gZYaYZVexe thang
UoXbaVaYxem
YfZaaZYZxem kich
XiZaaaXaxem phim
iXZaaYYaxeo
gYZaaZYaxeo $
fYZaaYYaxeo tom
fYfZZWaXxep
cZYaaZcZxet
dZYaaZcZxet nghiem
VZXZehaYxi
ZZZaaWiZxi $
ZZZaadZaxi chau
ZZZaadZaxi cho
iZYbaYXYxich
YWfZZjVYxin
YYYbaiXaxin $
gXeaaXXaxiu
ZYaaZafZxmas
kWfZZXWYxoa
mXYZZYXZxoa xam
fXZaaZYaxoai
mVXZYXdYxoi
fXYZZYgYxoi $
fYaaaaXaxoi mo
gYZaaZYaxoi xeo
dVXaZdeYxom
YXXaaXnYxong
YZZbaYhZxong #
gXdaZYYZxoá
YYZbaZfaxuat
eYYaaYdYxuon*
dYZaaYdYxuong
cZZaZZdZxuye*
cZZaZZeZxuyen
fZaaaZYaxá
YYZaedaYxây
YYZaZcfaxã
dZaaaZZaxèo
aaaaaacaxét
ZYZaacdZxì
gZZbaZYZxích
dZaaaZYaxíu
cYaaZcaZxóm
fXZaZZdZxôi
eeXZZXeYxăm
kXYaaYZZxăng
eZZaaaYaxương
caaaaaZaxối
gXWZZfbXy
iZXaaZXZy te
fcYZXYYeyear
fYZaaZZZyear $
dcZZXYYeyear .
YeeZZeWYyear*
aYeaZeXZyears
adYbZXfXyen
lcXYYVbXyeu
jdYZYXXYyeu .
YXYbaZiZyoga
cYZaaZdZyogu*
ddXZYeYXyou
dfZaZYXYyoun*
XWabbZjXyout*
XXabbZjXyoutube
ZYaabafXyoutube tra
ZcZbaYeYyên
iWZZZXbZyếu
YYZaaYhazip
XjYbaZXZzoo
YZcZZadZán
bcXZaYeYáo
cZaaaZaaâm
aYcaaYcaô
dYZaaZbaôm
aWaaYdeZông
ZYaaaaeYúc
eZYZYdbYăn
adZaaaZađ
eZaaaaYađa
fYbZaZXađau
XXYbbYjZđc
edZXWbZZđi
cYaaaZcZđiều
eZZaaZYađiểm
fXXaaXbcđiện
fZZbaYXađong
fZZaaaXZđà
cbYZYcbYđài
YeaaaZbZđàn
XhYZaYcZđá
WWYacdfađám
adYaZYcađánh
aaaaZaZcđáo
aYZaaZfZđã
bgXaaYbXđêm
YZZaahYZđình
XaYdZafZđó
dYeYXZYdđóng
ZYabbZfZđôi
dZZaaabYđông
WcZaaZbdđúng
XfeZaZXZđăng
ZZZaaZgZđơn
fWZaZZbbđưa
hYZbaYXađường
XWXaaWjeđược
aYaZeaaZđại
cYZaceYZđạp
ZfZaaYbZđảo
XYZYfdcYđất
YcddYWbXđầu
dZZaZdXZđầy
hYXZaZXdđậu
dZaaaaYađắt
XXdZZdbcđặt
dXeaaZXZđề
XbcYgYXcđể
eaZaaZYZđịnh
ZecaaYZZđồ
aadYZcdWđồng
jXZaaZZZđổ
cdaZYbYYđổi
gdYZaYWZđộ
ZZZbaeaađội
YZaaaZafđộng
XYcaZYebđợt
YYaaaabdđủ
aeaZYccVđứa
ZYZaZfbZđức
dZcZZZYađừng
ZaYaaeZaấp
bdZaaYZZốc
aZZaafXaốm
ZafZfXWZống
cZZaaYdZổ
ceXZZcaYở
YZZaagXaủng
cZaaaaZaức
aZYaaYgZứng`
