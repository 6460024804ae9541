// Written by scripts/sentences/build.mjs: edit the messages there and run it again.

export const SENTENCE_KINDS = [
  'ADD_EXPENSE',
  'ADD_INCOME',
  'LIST',
  'REPORT_TRANSACTIONS',
  'UPDATE',
  'DELETE',
  'HELP',
  'CANCEL',
  'MISC',
] as const

/** A line for each feature, as `createJudge` reads it. */
export const SENTENCE_WEIGHTS = `ecZXcXWWh#
faYZSVbYm# #
mgYUXXZaX# $
ZWbadaUVn# .
VWZiXbWZg# ?
hZZYcXZZa# @alcohol and going out
ebcZcaSWf# @asking
bZcYbUXbg# @buying
UUZYpbaYb# @correcting
bhXXeXZZb# @cosmetics and hair
XdiTZccVa# @deleting
gcXXbZZYa# @drinks
beXYWYgYe# @electronics
kaVYYfYZW# @games music and films
YhaYZXaab# @gifts and occasions
bdXcbVYYf# @groceries
fbWXbXaYg# @health and units
bgYYeWZZZ# @hobbies and garden
fXZZedZZU# @insurance taxes and fees
ffbeSVZZc# @meals and snacks
WkXYdXZab# @people and firms that pay
cfXXcXYYe# @pets
ZbZYbYZZh# @places
YbWegbXWa# @refunds and paybacks
fWZYYeZaa# @religion and donations
SiXYbXZai# @rent and housing
fZXXbaYZd# @repairs and services
hdXWdZYZY# @savings and investments
fdXXZWYYg# @school and books
dfXYeYZZX# @sports
dbacZVYXg# @times and dates
hcYacYXYY# @travel
YYZXdZbWh# @wishing and planning
bfXYZYZae# @work done for others
fXaaZaabY# adults
YXZfZZZad# after
aXZZbZaZg# again
beccUcXYa# am
dUbdYXYZi# an
YYfZZdWXg# and
fcZaWZabY# ao
XbWfcZZaa# april
ZeXYbYYZg# at
iVaaYaaaY# balls
faWfcVVWf# ban
hbYXfYZZX# bao
idaaWZabV# bat
fXaaZaaaY# bath
VfZYYZaah# battery
ZgZZWYabc# be
hXaaYZabX# beers
iVaaYabbW# bich
jcZZWWbaX# bo
YXZaYabbh# bring
XYaZaaaag# btw
ffYZXZaaW# bua
ZZZYZaZZj# bugs
ehWYbYabU# buoi
gYaaZaaaY# burgers
XXZaiXYZf# but
aYZYZZZah# by
gWacYaaaX# c
ZiZYfYZaU# ca
fdcVccZWW# cai
jdXZZfYZR# can
fcaaXaaaW# cap
YYaZZZaZi# cats
hbXXcWYZd# cay
edZYdbZZT# chai
bXgYZaZab# chay
XZaZXaabi# cheaper
fdhUbXXZX# chi
hXaaYaabY# chia
ZhaZYZbbX# chiec
dWcXYaZZg# chieu
ZZdafWWYd# cho
UeYZmYYaY# chu
deaZXZfZU# chuc
XjZaVfabU# chuyen
cbYYdYYYf# cm
eTeVhaUYf# co
bhYaaYaaW# coc
gYaaZZaaX# coffee
iXYZWYaad# coffees
YZgZXZabb# coi
ggeWZXXZX# con
dcZXVYaah# cong
bWZZZZaai# cookies
gaaaaaaaV# cp
jZXVgaXYY# cu
XdcWWZYaj# cua
fXaaZaaaX# cuc
UjYZfXZZb# cuoc
jXaaYaabW# cuon
kVZZeZaaV# d
WdcYWZbag# da
VcaaXZabh# dai
YfYYYYaZf# dang
VhZaZZaab# dat
TjZZdZYaa# dau
eYWadWWbg# days
cbYYWZZZi# degrees
ecXZjYZZS# dem
VWkeYdXaV# den
dWZYYZYZk# diem
hWabYabbW# dinner
aZZYaaZag# divided
gdYTUXXZn# do
WgZZZaaac# dogs
hcZZhYZZR# doi
XgaZWaZac# dollar
ghYaWYabU# don
WdZZYZZYj# done
afVYVadbd# dong
dbVdYWXXj# dua
dYXZXZaag# due
WkZXZaYbb# duoc
aVYibabaW# duong
ZfWXgYYZc# each
hTZZcYZZe# eggs
gcaaYZaZW# eleven
TeYdgZYYb# em
YYZaZaYZi# emails
ZagZZZaaZ# entries
YYZZZZZZj# episodes
gXacYZaZZ# feb
hWZbYZbbX# film
WeZaZZZaf# finally
cZYdYYXXi# for
YZWXVZabp# from
gVZZXZaaf# ft
iXZZVZaad# g
fXaaZaabX# gal
icaaXZaaU# gb
cWaaYYbaf# ghe
ZZdYYZhaW# ghi
gcaZXZaaY# gia
jZbaVbbbU# giam
XcZWYYYXo# gio
WgZadYabX# girls
YXaZaaaah# goals
icaaXZabU# goi
ffYaWaaaV# got
ZYYaaaZbg# gui
gXaaYaaaY# guys
bcXVZcZYi# h
XXYYZeaag# hang
dZYXYYaZh# has
VgYZaaaab# heads
XXaaYaaah# hip
VdWYdcZZf# ho
XfYaYYaae# hom
deXXUZZah# hours
dhXYWZZZc# hrs
cfYYVdeZU# hu
XZaaZaaaf# huhu
XXZYYaZZl# humidity
VaYZlYZab# i
ZZZaYYabg# if
eaaWbWYZh# in
YdWXdcWXi# is
YYabhZaZX# its
icYYdYXYY# k
hWbZYbbbX# ket
RlZafZbaV# khach
WWkVcfeYV# khoan
hWZZeWXXf# khoi
YYfffYXZV# khong
ceWVVZdYi# kids
aZYYYZaaj# kilos
fTYYYabZi# km
hWbZYabbY# kwh
cfXWYXXZj# ky
nUaaWZdaW# l
aZZWYmbWY# lan
fWYZXZZbg# le
VcYWfYZZj# left
XZZZZaaah# lemons
gXaaZaabY# lengths
cUYXZZYZo# like
XYZZaaZai# likes
jeXXdXeZP# lit
icabYYZaW# lo
iWaaXabbY# loc
mTaaSZbbb# lon
XfYZfaabV# lop
lTZXVXhaa# luc
XYaZXZaak# luon
iWZaXdaaX# luot
ceYZXUaai# ly
jbYXVYYYi# m
ZVXdhYcYa# ma
haZaXaabW# mam
ZWfXXZbbg# march
kVbbYaabV# mat
ViaZbZeYX# may
gWZfWabbW# me
jaZZXZaZY# met
ecaaXaabV# mieng
cbZZYZYZf# miles
dcheWYYaS# minh
WdYXXZaak# minutes
gVaZWZZaf# ml
fbYZUZYae# mm
fbXZXZfZZ# mon
cdcfVYYYZ# months
cVXWdZZak# more
XZZaZaaZi# mosquito
dYZYYaZag# mot
gWabYabbX# movie
WUgZdYZag# mua
iWZaYabaX# n
fUccWXVZk# nam
YcWgZZYab# nay
XWaaZaaai# ne
dbYZXYXZi# new
XZYXZbabj# next
afaaXZabY# ng
ZXZZYZaaj# nghin
cZYYfWaXf# nguoi
SgWddbYXe# nha
XYZaZaaaf# nhac
XbZWfYZad# nhan
XYYYgYaZg# nhe
cbXYgYZaZ# nights
XXaZZaaah# nil
WWZYfZbZh# no
ccYXVZZbg# nop
UWaZnabZa# not
gUWXjYYWg# now
efYaWXYba# o
ZXZaZaaag# oak
hbWUYaXZi# of
cWYYgWZZh# off
aXWfYYZYi# on
YWXZgdYYf# one
aWZafabbX# ong
acXXWcYYk# out
YYaaXaaai# outside
aXYYZaaZj# over
fWaaYaaab# oz
faYYdYZZb# p
kWabXZbbX# pack
gZZaXZaaZ# packs
bcXYWZZai# pages
UiZaeZbZV# paid
cWZZYZaaf# parcels
YXaaaaaag# park
YZaaWabag# paying
ccXYWYZaj# people
hcaYYaaaW# per
cWZXYZaai# percent
YYaZXaZai# pesos
WXZabZabh# phai
WVZaZZZam# photos
dcYXWZZZj# phut
hVaaYaabY# piece
XWYZfZYZj# pin
gXaZYabbY# pizzas
hXaaYZaaY# pk
WYaaZZaai# platform
ZXZZYaaai# plus
bZXXXcZZk# pm
bdXXWZZai# pounds
VaZafZaac# ppl
ZYXYYaaak# push
fbYZgVYYb# qua
bfaZXaabW# quan
jVabZaabW# quyen
eVZYbYaZf# r
aVXXhcYYf# roi
WYZZYaaaj# room
YgfWWfWYZ# s
gXaaZaabY# sandwiches
hcXeVXXac# sao
YYZZZaaah# seconds
mTYbWZccY# show
fXVcdaXYb# so
WgaaZaaaY# sold
fZdZXZZaY# something
YYZZZaaaj# squats
WXZZYaabk# steps
YZaZZaZYh# still
YYaagaabZ# sua
XfZZfYaaV# suat
VbdbXYZaf# t
XjaaWabbW# ta
WXZaZaZak# tabs
ZZaaZagaX# tai
eTYYfXXYk# tam
agYYdZZaW# tan
VbXdVdZZi# tang
cWXZWZZam# tap
YYaaZaaag# tbh
YZZZZZZah# tests
VieZXZabX# tet
dYZgZXYaZ# thang
VYaZjaaaX# thanh
XYZaZabag# thanks
YZZabYZaf# there
bVZZhcZaX# they
XXXXZagbf# thi
ZZhYYZeaX# things
WWZXgZaZg# this
gXaaYabbY# tho
VaZajfaXW# thoi
VbaafZabY# thue
fYaabYZaZ# thung
edZacYaaU# tickets
aeXXeZUaf# tieng
dWXXXeZZi# times
WWWXYggXi# tin
fbgZeVWWY# to
dbXYWZbaf# today
ZfieWYYaT# toi
fXabXabbY# tong
XfZYYaaad# tonight
ZbZXYbYbh# too
iWaaZaaaY# took
iaYXbZZZY# tr
bhZaWZbaY# tra
haZZcZaZV# trai
iWaaYabbW# train
adWZbZXYh# trang
aagYZZaaZ# transactions
UWZZXZabo# tre
XZZaZaaZh# tren
UaZXeZZah# trieu
dVZaXYbbg# trung
cYeeVWXXh# tuan
aVZXWYiZj# tuoi
jXaaXZaaX# tuyp
kWYYXYZaf# ty
YYZaZaaaf# ugh
YYZZZaYZj# unread
fcZZXZZab# up
eXfXZaZaZ# vay
jTYZXdeaX# vi
hVWZdYaac# vien
dfaaWaaaV# vo
cTdjVXZac# voi
WZWXgfZYg# was
cXacWaXYi# weeks
WgZaYaaaa# words
fcYXVbXZg# x
bfYZdZZaW# xe
eWWZXZdZi# years
XWdYYZabi# yesterday
gWZZYZaab# yr
kiWVdYVVb$
jeWXbXZZX$ #
dfgWiVYXS$ $
liWWcXVVa$ .
UbgVdXXZi$ ?
nZaaWXabV$ @alcohol and going out
edXUfeYVc$ @asking
jaZZcXaaU$ @baby things
chYYYZbbX$ @benefits and allowances
iaWYZZYZc$ @bills phone and internet
gfWYXYWYg$ @buying
hcYZZZZYa$ @clothes and shoes
WXZYqaZZV$ @correcting
hYdZViaZS$ @cosmetics and hair
cWfeZacUX$ @deleting
gbZYbaZZX$ @drinks
hTZadXZYe$ @electronics
feZWfZYWY$ @feelings and greetings
cfaVYaYYe$ @games music and films
hbWXcaXXd$ @giving money
kbXXbZYZZ$ @groceries
gcZZdZZZU$ @hobbies and garden
efYZfWaZV$ @household things
iXYZbdaZV$ @insurance taxes and fees
gbZWbdaYW$ @meals and snacks
nUZaVYbba$ @medicine and doctors
dcVYceYWc$ @people and firms that pay
aeXYUeXYh$ @people one pays
iUZYbYZae$ @places
dhZbSbUZd$ @receiving money
ZfaZkYXTZ$ @refunds and paybacks
jeWWXcZYX$ @rent and housing
ibZYeZZZU$ @savings and investments
hcYYXeZZX$ @school and books
djYYWaYZZ$ @selling and takings
fkYZWYZZW$ @shops and brands
dVZZVgaae$ @sports
kXaaYZZaX$ @subscriptions
ggXUbaXYb$ @times and dates
fZWYbgZYZ$ @transport
gbeYYWYaZ$ @travel
egZWZZYZa$ @wages and income
dcaeTdYYZ$ @weather and sport results
ZaefXYWXd$ @wishing and planning
hcdYcWYZV$ @work done for others
hfXUeWXYb$ a
XYaaiaaZZ$ actually
YiZYgXbaV$ after
eaWXgXZZc$ all
hYabYZbaX$ also
fgZYYXabW$ altogether
ceXXYhZZX$ and
YVaaZZabi$ any
idaaXXabU$ ao
fYaaZZaaY$ apiece
WhaZZZabY$ arrived
cZYagYZaY$ as
jeVWVXaad$ at
hYZadcZYU$ ba
fZaaZYbbY$ baby
bkXZZXZZa$ back
VlZZfYZaV$ ban
fYaaZaaaY$ bananas
ZZWUjYXZj$ bang
dZZZdeaaT$ banh
hgaYWZaaT$ bao
gWZaZaabX$ bap
iXaaXZbbW$ bay
hYaZXZabY$ bc
jdZaWYaaW$ because
fYaaZZaaZ$ beer
acfZYYaaX$ ben
XWZafZaYf$ bi
gXbbZYabY$ bia
hWZZXZaae$ bob
fVaaXYabd$ bong
UgaaXZaae$ bonus
ZiZaXZaaY$ buoi
YhYYaYZac$ by
daZYgdaZT$ ca
fYaaZYaaZ$ cab
kXZaWYbaY$ cafe
hbZaXYbbX$ cai
bfaaYaaaW$ cam
bkXZYYbbV$ came
heZZXYaZW$ canh
hWaaaZaaY$ cap
hjYZVYZaW$ cash
cVabZgbbW$ cat
hWabZZaaX$ cay
gYaaXZaaZ$ cf
ZdZZiXaaV$ chan
lgXXWXZbX$ chi
bdZXWZYbh$ chia
kWaYXZabZ$ chieu
hZVXeYXXg$ cho
XUcYocZaT$ chu
XWhhZbYWZ$ chua
gVaaaaaaZ$ chup
iVYaeXaaW$ chuyen
fYaaYabbY$ cinema
WcYXkYUWi$ co
hXZaWcbaW$ coffee
befYUdaaW$ com
YYYZYabai$ coming
fhZYcXZaS$ con
fXZaZaaaY$ council
dWZaYgbZY$ cty
YfZYafZaV$ cua
gYYZfYZaX$ da
YWabVaaXm$ dat
fUZZjeZYV$ dau
dXZaVZZZi$ de
jXaaYXbaZ$ den
gaXabjYVV$ di
fcaaYYaaX$ didnt
mTbbYabbV$ dien
hYZaXcbaW$ dinner
ehVVbgTWe$ do
bZXXfXYag$ doi
iYYYaaZaY$ done
hdYaXabbU$ dong
jeZZYYZXX$ dont
mWZaVabbW$ down
kcYZUcZZX$ dua
YXYZZZbaj$ due
bfZZfZZZW$ dung
XYWXYfWam$ duoc
fXaaYaaaZ$ duong
ikXZTYZaV$ each
fYaaYaaaY$ electricity
hZabWYaaZ$ entry
VlZaZaaaX$ etsy
hYZZcZZaY$ even
jeWZZZYaW$ every
kXaZVaaaZ$ expense
dgZZXXaaX$ extra
fXaaXabbZ$ fee
hWaaZaaaY$ fitted
fXaaYZaaZ$ foam
iXaaYZbbX$ food
ggZVZZWYc$ for
YYbbgZaaY$ forgot
YlcUacWXa$ from
lWaaZYbbV$ gao
iYaaYZbbW$ gas
VWYakgaYW$ ghi
hYaaYbabW$ giam
WWhiXXbbY$ giao
afZaZaZaY$ giu
deWZcfUWb$ giup
XVYXfeeYc$ go
gdaaXYbbV$ goi
eYZZfYZaY$ gom
jYZYeXaaV$ gone
bXZaYZabf$ good
fVYYXeaad$ got
bVabYgbbX$ grab
jXaZXZbaX$ groceries
fYZZeXYaa$ gui
VdZZbZhaX$ ha
lUZacYaaV$ hai
hYZaYZaaY$ haircut
gXZZacaaX$ hang
gWaaZZbaY$ hanh
YgaaYZbbY$ hat
WWcZYZdag$ hay
ddXWjbXXX$ he
XhZYYZaac$ hen
YhaaZZaZZ$ hes
YWabhZbbX$ hi
jWabYZabY$ hic
iXZaXYbbY$ hoa
WZZZZdaZg$ hoan
eYYafhYZR$ hoi
gXaaZaabY$ home
WgZZcaaaY$ houses
geXYWcZZZ$ huhu
fbYWlZWYX$ i
hYZaYZabX$ if
fkVRbVaYg$ in
YfaYZaaba$ income
WhZaZZabZ$ interest
iWaaZaaaW$ internet
mVZYdZZZV$ into
XjYbZYaaY$ invoice
XgaaYaYZc$ is
hcYZXcaZX$ its
WgaaZaabY$ jars
gYaaZYbbX$ karaoke
hXaaXZabY$ keo
fVZaXaaZf$ kg
XiYaZdaaV$ khach
gYaaYZabX$ kham
VYfXgYeZY$ khoan
XiaaWdaXY$ khoi
YbXYZWbYm$ khong
ZYaaXabZg$ khu
WVZaihaZW$ kia
WSecceZWe$ ko
QUeYfYeXk$ la
jZYZVZZac$ lai
aUWZkWZag$ lan
eiXYXXabY$ last
YWaZZZabi$ le
XcZYYZZah$ left
VhZbcZaaX$ len
fWaaYaaaZ$ limes
afaZYYbbY$ lo
ZfYZedZaT$ luc
UXabZZbbj$ lucky
hdXaTUfZc$ lunch
cdYZgVZYa$ luon
UkZZVZaae$ luong
ZXXZiUXZj$ ma
XYaaXZaZj$ mac
XeZZgaabV$ mat
WgYYaYZbg$ may
geabXYZaV$ me
jWZYcYbaX$ minh
VUYXqYYZg$ moi
jWZYZaabY$ month
ZZYWeVYZl$ mot
hXbbXZbbX$ mu
fgXZVVWYj$ mua
lWaaWaabV$ muc
WgaZXZabd$ mung
bgYZYaaaY$ muon
XhXXceYZa$ my
gbaaXZaaX$ n
jcYXYZabV$ nam
gYaaZZaaZ$ nasi
hWaaYZbaY$ nem
cfZZXYbbY$ net
gXaaZZabY$ new
WVYaaZabk$ next
WiYZWeaaY$ ngay
aXYahaabX$ nghe
XYabiZaaY$ nghen
iYbZZZabW$ ngoi
geZZYYaaW$ ngon
gdaaWZbbW$ nguoi
cdWXidZWX$ nha
ZYaafZaaY$ nhap
igYZebYUS$ nhe
WiZaYabbW$ nho
eiYYVhYYT$ no
bgabWYbaX$ noi
QSbbqabab$ not
ZaYYdWaXl$ nua
cdZZdZaaU$ nuoc
lcZbXZZZU$ o
cjZZYXbbU$ of
gWcfYbXWa$ of 1 digits
fdYYWXXYj$ of 10 digits
lXYZYZZYa$ of 11 digits
jgXVdYVVb$ of 2 digits
jjUUfXWWZ$ of 3 digits
giXbbYVVZ$ of 4 digits
kcVUeaWVd$ of 5 digits
kiWUbZWWb$ of 6 digits
jjVUeYWWZ$ of 7 digits
dlXXdWWXb$ of 8 digits
WeXdWXYZj$ of 9 digits
lfWVeXWWa$ of cents
chXWgcYXW$ off
hfYYWXXZf$ on
fXaaZZaaZ$ ong
jWaaYZaaY$ ouch
gWaaYdaaX$ out
hcYaYYabW$ paid
gWZaXfbaX$ petrol
hWaaYZaaZ$ phan
bdYYdhYYU$ phi
hXabYYbbY$ pho
ieWXZZZYZ$ please
ccfYZWYZb$ pls
fZZaZZabY$ popcorn
iYZZXZbbY$ q
aWYYfXabe$ qua
hTaadYbbW$ quan
hWabYabbX$ quat
fWaaZZYad$ quay
WXabhZbaZ$ quen
fWZZaZaac$ quy
cXZfXiYYW$ ra
fXaaYZaaa$ raffle
lWaaXZbaW$ rau
gabaYZabW$ re
VjYZZaabZ$ received
iXZaZabbV$ reduced
WZeZXgZZb$ refund
gdXXUdZZb$ rent
fXaabZbaY$ return
fhUXdZYWb$ roi
hYaaYYbbW$ rua
aXabZgabW$ sach
gYaaYXbbZ$ sandwich
ZiZXeZaaU$ sau
gYaZZZZbY$ school
cWZafYbaY$ second
VXaaZZbbj$ seems
YhaaaZabV$ selling
fVYYdZZae$ sent
WgaaYaabZ$ service
fbYXhZZZV$ she
cWabXgbbX$ ship
YibaYZaaX$ sinh
ZaYYhcYZZ$ so
fYaaZZaaY$ socks
XfaaZaaaY$ sold
XZZZaZabg$ soon
XYabgaaaY$ sorry
iYaXZabbX$ spent
YcYalXZaV$ sua
iYaaZZbaX$ sunscreen
hWYZdYZbY$ t
fWfZdYYZX$ tay
cebbRaZZd$ thang
UVaapYbbW$ thanh
kcYZWYaZX$ thanks
feZYcWabU$ thay
jaUVgYbZX$ the
fcaaUYbba$ them
gWaaVZbae$ then
cWYZeXYag$ there
XaaYZaYbi$ these
eaYYhZZYW$ they
YWYXWfaak$ thi
hjWUaXYZa$ this
dWZYsVbSZ$ thoi
iUaaYabbX$ thue
XdaahYZZW$ thui
jWbaXZbbW$ thuoc
ZgaaVebbU$ thuong
jfUVbVYZe$ tien
ZiYYZZbbX$ tieu
mYZaVYbbW$ tip
VnYaXZaaX$ tips
naVVhVXYY$ to
hiVXaWaaY$ today
gbaYaYZaY$ together
feYVbZYYc$ toi
YYaZaaaaf$ tomorrow
aWbZgZbaX$ tong
YbZZXYaah$ too
bfZWhYYbW$ total
XgZaZZbbY$ toward
ffYZYZaaW$ towards
gYaaZaaaY$ toys
hXZZaZbbW$ trai
UWeZXaYan$ tro
hZbbYZaaW$ troi
SgdWVeYYh$ trong
XjaZWabbW$ tru
mUZaWZcbX$ trua
kWYZWYabc$ truoc
XkfWVdXZZ$ tu
biYYeZZaU$ two
iYabWZbbX$ ty
gcYZZYaZZ$ ugh
gYYaYabbZ$ until
bfaaWabbX$ uong
ZhaaYYabX$ up
ZgaZZaaaY$ usdt
jYbaWabbU$ used
VdaaVmbbT$ va
kaWWcYZaZ$ vao
gXaaYaaaZ$ vat
fccYgXXaU$ vay
fhYZUXaaa$ ve
bfYYkeWYS$ vi
agYYbXhYV$ vo
ceYWYeeaT$ voi
fXaaZaaaY$ vong
ZfaaYZbbX$ voucher
bdafWXabX$ vs
fVZahYaaY$ w
XhZaYaZaZ$ wages
kUXYZXabe$ was
lVZaYZbbW$ went
hXZaUebbX$ were
XaZYaaabg$ whats
iYaZZZZbX$ why
gXaaYZaaY$ wine
eYXZkWZZY$ with
cgYYeYaZV$ worth
iiZaUZbaS$ x
kaZZWcZaU$ xang
lWaaYZaZX$ xe
iWabXZaaY$ xoi
lYaaXXZbV$ xong
fiVXaXZbY$ yesterday
QRhhXXiXh?
PShiVWjXh? .
cbWedcYaV? ?
YXdYaYYZi? @correcting
YYhWZaYbb? @games music and films
ZXeYaZYZh? no
dgXXUcZZc@alcohol and going out #
jcXXacXWa@alcohol and going out $
dYVafdYUd@alcohol and going out .
hVaacZaaX@alcohol and going out @clothes and shoes
cWZYgYZZc@alcohol and going out @games music and films
XhYdYaZaY@alcohol and going out @receiving money
XfZaXfaaY@alcohol and going out @wages and income
XhaaYabaY@alcohol and going out @work done for others
iWaaZZaaX@alcohol and going out and
jVaaZabbX@alcohol and going out for
fWaaZaaaY@alcohol and going out n
hWaZZaabY@alcohol and going out ngo
dXZZYhaaX@alcohol and going out of
jYfZYYYaV@alcohol and going out voi
aYWZkXUYi@asking #
efWZiUVVe@asking $
UUdhVXhac@asking .
XaUjVYhZb@asking ?
UUfhTWhbb@asking @asking
YYeZYcXYf@asking @buying
dWfdaUaXc@asking @car fuel and parts
aXeZdWXZf@asking @clothes and shoes
ZYYaeaecV@asking @correcting
ZecZfXcYV@asking @cosmetics and hair
WWjYZdgYV@asking @deleting
edddVWWZc@asking @drinks
XWbcZafaZ@asking @family
UYbiXZcYc@asking @feelings and greetings
jUZXYdcZa@asking @friends and flatmates
bUfiWWZXf@asking @games music and films
VffdTYbYb@asking @gifts and occasions
fUheYZZYV@asking @giving money
dZXeWaZWf@asking @groceries
XYecadTXf@asking @health and units
haXWZdXab@asking @household things
aeccTZaWe@asking @insurance taxes and fees
ZXeiUXcWf@asking @loans and debts
iWfdbVWXZ@asking @meals and snacks
ZagXVcWYg@asking @medicine and doctors
cVfYZYeaY@asking @people and firms that pay
ZedaVVcdZ@asking @people one pays
bWbdXdgYU@asking @pets
dVZfdXdZX@asking @places
XfdcYZaXZ@asking @receiving money
ZbhhZWVYY@asking @rent and housing
aUafeXdYY@asking @repairs and services
abbiZYYXY@asking @savings and investments
dbccUYaYc@asking @school and books
VfiXaXbYa@asking @selling and takings
gWfbXYYZZ@asking @sports
VTeheYeXY@asking @times and dates
TZfdYVfad@asking @tools and materials
dWiYXYYZd@asking @transport
UZebaaZad@asking @travel
eWiebbYYQ@asking @wages and income
aVbfbaYXd@asking @weather and sport results
VTccVdddd@asking @wishing and planning
cZgbVXaZb@asking @work done for others
acUVbbcXg@asking a
YYfVZajZX@asking add
ZZeYcgXYX@asking added
YZXeZZWbi@asking afford
YXkdYaWdW@asking all
aaXYYajaZ@asking as
XZXdXZaZj@asking at
ZaYhZaYaY@asking bad
hYXZbYYZc@asking bang
WWdYhYZZe@asking been
ZYWhZaabb@asking better
eYYWXbiXc@asking biet
ZXhdZZZaX@asking bua
gWZaaZaba@asking but
ZZZgZaZaZ@asking by
gXYfZYZcW@asking ca
YYmYZXYbZ@asking cac
YZZahZbZZ@asking cash
aZcZZZZZf@asking chuyen
YeZYYZZZg@asking closed
aUcVZgXde@asking co
bifXZYYZV@asking cong
YXZZffZZY@asking counted
aYZhabZaX@asking cu
XYZZZaabj@asking dai
XZYgZcXXe@asking dang
eUdWdeXeU@asking dau
hZZaZZeZX@asking day
XdWYfWjWa@asking de
aZabVfeYY@asking di
aaYfaaYaY@asking doing
gXecXYYZY@asking don
WXbfYZXag@asking dong
XcaWWdgdY@asking dont
YdZaXgYaZ@asking double
VYYcYaabi@asking down
gWcZcbZZX@asking e
YZhYZZZbZ@asking everything
YYYYZZfag@asking excel
YZZZZZZah@asking failed
YWaggUddT@asking for
ebXXWgcYZ@asking free
UcdfecWZV@asking from
bYbWacalR@asking ghi
YZhcYaZaX@asking gium
WXUcXjeXe@asking go
ZZgYaaZbY@asking goi
bbYZZYgaY@asking happens
ZddfYYbaU@asking he
kVZaYaabX@asking helped
XdaZfZZaY@asking her
cfXYXZhYW@asking here
aZbgZZYaY@asking hien
ZaYYYejWX@asking hieu
XfZZafZYX@asking hit
aafZaZZbY@asking ho
YZYgaaabZ@asking hoc
ZYiYZaYbZ@asking hom
aZdhZaWaW@asking hon
XeYgZZZaY@asking hop
XYfWZZYbi@asking if
bWZaWYgcc@asking it
WcYdVadda@asking ko
WZhahYWZX@asking la
ZZXggWZbX@asking lai
ZbZZVfYZe@asking lay
dXWkZXXZc@asking left
WhZacZaaY@asking let
cYZZZZYZh@asking live
ZaYYZYYlY@asking luu
VVedYVhXf@asking me
TfcccWaXe@asking minh
ZWehfXZZV@asking money
YXdiWZbcW@asking my
cYZgYZYaZ@asking nam
fYYaZdZZY@asking nhu
YakZaYXaZ@asking nhung
dYXXWcaiY@asking nua
XZZZZZaai@asking number
VZfkaVaYZ@asking of
XXaaZaaai@asking offered
WScdheWYc@asking on
YagYaaZbZ@asking ones
dTbWgcZZd@asking only
aXXgXWZYj@asking out
ZZgdaaZZW@asking over
ZaYfaaZbY@asking per
VWYZieXeZ@asking phai
ZZdbYafZX@asking play
XSfbhfgXR@asking put
XcZhZaZZY@asking quy
YYgWXeVYh@asking ra
XZaafaabZ@asking read
VYabWaabk@asking reduced
WXejVfWYb@asking roi
YWZZiZZda@asking said
fZYZYYkYV@asking say
XYhUYcfZZ@asking see
aaZYbagZY@asking start
XdfcWYfYW@asking t
XXdhWYcYc@asking ta
YVaaZZabi@asking takers
ZaYYZadfX@asking talking
agZaYacaX@asking tay
bbhZZaWaX@asking ten
feZYXZZZZ@asking than
WaefVdWfW@asking that
TWifYYeaY@asking the
YZXfYZhZX@asking theo
adZbVZkYV@asking there
YZaYYZfZe@asking things
cWZagZaaY@asking three
aZfabZZaY@asking thu
bUgiVYWad@asking tien
ZaYYaZXYj@asking time
iXSZTZnYa@asking to
VYfdWXXff@asking toi
UXaYWZabo@asking too
eZfaXcZZV@asking took
ZZXgaabbY@asking tram
YYjXZaeaX@asking tren
YZXgaaZba@asking trieu
ZXfhYZWaY@asking tu
WXXYfYhZc@asking two
ZbYYZaiZY@asking type
WXeYgfZaW@asking typed
YegXbZYaX@asking under
ZZbcYZgaW@asking use
YYfbXYhYY@asking vay
YgZWXZaae@asking ve
ZdaWdXjWW@asking voi
iXZZZaaaY@asking washed
WXghYeYaU@asking we
gWdgYXYaW@asking went
UVXYfeZah@asking wish
XYcWeakYV@asking write
YZdYfaZaY@asking written
VXYZkddaX@asking wrote
bSYWfegVe@asking you
ZaYXaaXZk@asking your
YafaYWhZX@asking z
iWYfaXaZY@baby things #
hbbXaeWWX@baby things $
eadeSZWXe@baby things .
ZUZdfXYeb@baby things @asking
jXZaYabaX@baby things @baby things
gaZZXdbZW@baby things @family
iWaaYZbaX@baby things @games music and films
cXWXbdaZf@baby things @meals and snacks
hVdXVXZdd@baby things @times and dates
XfeZZZaaX@baby things @wages and income
XaaZYaaaf@baby things @wishing and planning
faYaZabaX@baby things for
gYZaYZaaZ@baby things la
WXaaZaaah@baby things nang
XZbbfaaaX@baby things thanh
XYZajaaaY@baby things to
WfZZdZaaY@baby things went
XnaZXWaYa@benefits and allowances
XpZZaZZZU@benefits and allowances $
WjaaYaaaY@benefits and allowances @benefits and allowances
bfaZYZabW@benefits and allowances @family
XjZZYaabX@benefits and allowances @giving money
XhbaZaaaX@benefits and allowances @health and units
cfZZXaabX@benefits and allowances @receiving money
UhXdXYfZZ@benefits and allowances @times and dates
WhZaZZaaZ@benefits and allowances @wages and income
XgaaZaaaZ@benefits and allowances first
WgaaZaaaY@benefits and allowances ki
haXXccXYb@bills phone and internet $
gRedcZXZZ@bills phone and internet @asking
hSdbZbXZb@bills phone and internet @bills phone and internet
fWaabaaaX@bills phone and internet @car fuel and parts
XWZcVcabi@bills phone and internet @clothes and shoes
aWZZbbYcf@bills phone and internet @correcting
YaYZYieYX@bills phone and internet @deleting
dZYZXZZZg@bills phone and internet @feelings and greetings
afdYUZfYY@bills phone and internet @giving money
gVXdXZfaZ@bills phone and internet @health and units
ZfeZWdZZW@bills phone and internet @household things
UkZaZYbbX@bills phone and internet @people and firms that pay
iaZXWcfaS@bills phone and internet @receiving money
WiaZYZbbX@bills phone and internet @refunds and paybacks
cUagYabbX@bills phone and internet @rent and housing
fYeZYZZaZ@bills phone and internet @shops and brands
cWVdXedYc@bills phone and internet @times and dates
jVYYbabbW@bills phone and internet @tools and materials
VeZZWZeZf@bills phone and internet @travel
WjdZYcXZX@bills phone and internet @wages and income
kXYYcZbbW@bills phone and internet @weather and sport results
XUiWgcWYc@bills phone and internet @wishing and planning
hYaZZZabY@bills phone and internet and
ZXZZZaabh@bills phone and internet ca
cYaafYWYc@bills phone and internet co
gUchUYZZc@bills phone and internet for
YZZZYaabg@bills phone and internet goes
WYaajZabX@bills phone and internet la
XgZaZZaaZ@bills phone and internet money
XZZZYaaai@bills phone and internet of
YZaaYaaag@bills phone and internet password
kWZZXabbY@bills phone and internet t
WYbahaabX@bills phone and internet thanh
gYaaYaaaY@bills phone and internet token
gcXWgbWaW@buying $
UcYZYYdah@buying ?
gaYaVXYah@buying @alcohol and going out
aagVbWdYa@buying @asking
iVZZWdZac@buying @baby things
eSdYWeXZh@buying @bills phone and internet
eYaZWZZbf@buying @buying
eRcdVaZZi@buying @car fuel and parts
bVbYjadYV@buying @correcting
fUeYWdXae@buying @cosmetics and hair
YXXYbgfYb@buying @deleting
fXXcVZZaf@buying @drinks
dUdZVdYag@buying @electronics
eWZXhbbYX@buying @family
cVYcdaZab@buying @feelings and greetings
gXaaZaaaY@buying @friends and flatmates
ecbZUdYZZ@buying @gifts and occasions
baeafZZYV@buying @giving money
gXdXYaXYe@buying @groceries
iTaYccXZb@buying @hobbies and garden
agZZdWaZY@buying @insurance taxes and fees
fbZYTYYZi@buying @meals and snacks
hWZbZZabY@buying @people one pays
daZZYXYZg@buying @pets
ZcYeVcbVd@buying @receiving money
TmaZWdcaW@buying @refunds and paybacks
fYeWVeZZa@buying @rent and housing
gYdXYbaYY@buying @savings and investments
bbcXdVbYc@buying @school and books
feaZWeaaT@buying @selling and takings
eUYdYXYai@buying @sports
hXaaZZaaY@buying @subscriptions
XbibVcYYc@buying @times and dates
bWYZXeaag@buying @transport
fXZaYZYZg@buying @travel
VhYcZbcXb@buying @wages and income
TfcZZUecd@buying @weather and sport results
ZYYVacdeb@buying @wishing and planning
eXXZcZYZg@buying a
jWYYZYedV@buying and
dcXZVVYfg@buying cai
gWaaZaabX@buying cap
gZYaYZbZa@buying choi
ZWZZhZebX@buying chung
gWaaeaaaU@buying con
gWZacYZaY@buying cua
dZgWdXYZZ@buying for
YdiWXYeaW@buying from
cYXaXfhYX@buying ghi
YZaaYaiaW@buying hieu
gXZaYaaaY@buying hoc
XZcafZaaX@buying hom
XYZZZaabg@buying hon
eZgcWWZZa@buying in
YZjZZaXaZ@buying j
YaYcZZfbX@buying la
gVaaZeZYY@buying mau
agXZbXaaZ@buying my
gYZaZaaaY@buying myself
YaiYZaYbX@buying nhung
VeZaVWbYm@buying noi
bdZaYgYZV@buying nua
gVfZcXWXc@buying o
YcgXbXYZc@buying on
YaYaXYbah@buying qua
YXaagZZYb@buying says
ieYZUXeWb@buying sua
YZaaaXaYi@buying thanh
cWXYeZhaY@buying tien
gWYZeZaaY@buying ung
hXaaYZabY@buying ve
ZZYbYZefX@buying voi
WaYZYZZak@buying xe
jbWWZdYYb@car fuel and parts $
WadaeYVXh@car fuel and parts @asking
cUdecYZaZ@car fuel and parts @bills phone and internet
jbYeVcZZU@car fuel and parts @car fuel and parts
ZYcXYfeXZ@car fuel and parts @deleting
YcXbVeZYg@car fuel and parts @family
cZUfaaXdb@car fuel and parts @giving money
dfYYVdcaW@car fuel and parts @groceries
bfZaWeaaV@car fuel and parts @household things
gYYZdZcaW@car fuel and parts @loans and debts
eZXfVXYbe@car fuel and parts @receiving money
WgZZZbZZc@car fuel and parts @refunds and paybacks
gUgYaYZZa@car fuel and parts @repairs and services
eUZeWdZYe@car fuel and parts @times and dates
XTfUfcbac@car fuel and parts @wishing and planning
hYZaYZabX@car fuel and parts a
gWaaYabaa@car fuel and parts again
gebaXXZaV@car fuel and parts and
eUYaYZbbf@car fuel and parts at
hZaaYZaaW@car fuel and parts cu
hXZaYabbY@car fuel and parts cua
hWaaZabbX@car fuel and parts dap
fYYZWgaYZ@car fuel and parts di
hbYfWYZaV@car fuel and parts for
gYaaYZbaY@car fuel and parts hut
eXgYeaXYV@car fuel and parts la
gXaaYabbY@car fuel and parts man
dgaaXZaZW@car fuel and parts moi
VgZZdZaaZ@car fuel and parts n
ZZXgZdaaY@car fuel and parts of
cXYYWaZeg@car fuel and parts roi
iaaaXZaZX@car fuel and parts sau
WhaaYZbbZ@car fuel and parts space
ZagYaaZaZ@car fuel and parts stops
bZfYYaabY@car fuel and parts stuff
WYaahZbbY@car fuel and parts thanh
YXaaXaabg@car fuel and parts used
hWaaYZbbX@car fuel and parts ve
gYXYbeYZZ@car fuel and parts wash
kWaZYZaaX@car fuel and parts xe
fdXYaaYWc@clothes and shoes
feXeZWZZY@clothes and shoes #
jaWXYbYYc@clothes and shoes $
bacZcXVXg@clothes and shoes @asking
ddeYadYYU@clothes and shoes @buying
hbYbaZYZW@clothes and shoes @clothes and shoes
deZZWcZdV@clothes and shoes @correcting
ZgaZZZabX@clothes and shoes @games music and films
dfXaUbYad@clothes and shoes @giving money
XgYYfXZab@clothes and shoes @groceries
fUZXbbYae@clothes and shoes @health and units
acXYYYabg@clothes and shoes @meals and snacks
ZgYdWdaaW@clothes and shoes @selling and takings
gYbcXaZaX@clothes and shoes @wages and income
hadXXZZZb@clothes and shoes @wishing and planning
faaacXaaW@clothes and shoes and
iVYdeYZaU@clothes and shoes co
hUbaXbbbY@clothes and shoes cong
VgZZZZabd@clothes and shoes cu
cbZZYhaYW@clothes and shoes di
WZaabZZag@clothes and shoes do
ZcZYXZjaX@clothes and shoes du
hZYZWYaaf@clothes and shoes for
bWaagZabX@clothes and shoes la
WhabYZabY@clothes and shoes lay
fYaaYZaaZ@clothes and shoes n
hXaaYdbYX@clothes and shoes nua
iUaaaaaaY@clothes and shoes phong
hXaaZaaaY@clothes and shoes resoled
WgZZXZaZe@clothes and shoes roi
cXZZXYZaj@clothes and shoes size
YYaZhZbbX@clothes and shoes thanh
XaYYiZZZd@clothes and shoes to
hYabZYaZZ@clothes and shoes two
WYbaZabaf@clothes and shoes used
WVWYjbaga@correcting
XgWXjaYWb@correcting #
YZZasVZUY@correcting $
SWbZgYefZ@correcting .
UYYecccXe@correcting @asking
VYaajYaeW@correcting @baby things
XXaajYZZc@correcting @bills phone and internet
hWYZgcZdQ@correcting @buying
dVaajeZXT@correcting @car fuel and parts
XWbUdbalX@correcting @correcting
VXaeiZbaW@correcting @cosmetics and hair
UYZXagYhb@correcting @deleting
SbbbnYaaV@correcting @drinks
WdXZieYbV@correcting @games music and films
cgZZeWaYX@correcting @gifts and occasions
VaZcXaWbj@correcting @giving money
STXckgZaa@correcting @groceries
dWZYZdYhY@correcting @health and units
WZaaiZaaa@correcting @hobbies and garden
hbZZbaZXX@correcting @household things
ZbYcaYXXh@correcting @insurance taxes and fees
RTZaqdbYZ@correcting @meals and snacks
WYZblYaaW@correcting @medicine and doctors
ZVdYgWXcd@correcting @people and firms that pay
VeWabbYWi@correcting @receiving money
gXaZfZdXU@correcting @rent and housing
WYYYgYdgW@correcting @savings and investments
VaYZgcXXh@correcting @school and books
YYaajZaZX@correcting @shops and brands
YZaajZbZW@correcting @sports
kYaaUYYiW@correcting @subscriptions
UWXYjXghW@correcting @times and dates
WWackXZZa@correcting @transport
eWeYfXcYW@correcting @travel
XSbbfcVbg@correcting @wages and income
ZdcchWcWU@correcting @weather and sport results
XWbVedZiW@correcting @wishing and planning
QaZYnZhdS@correcting a
baZYgYcYY@correcting an
kXbaUZZYd@correcting anh
VaYZgYZZf@correcting ca
fWYZYXcce@correcting cai
XYZXdYhYc@correcting co
XYaafaabY@correcting con
WWXceZYiZ@correcting di
ZaaagZaYX@correcting dollars
YZZaWbYnW@correcting dont
nXYaWdZcT@correcting ghi
YZablZYYX@correcting gia
YbaafZaaX@correcting he
XYabfZaaZ@correcting ho
aaaaXYagZ@correcting hold
XdZZgZbaW@correcting hom
TWZZoZdaX@correcting it
YYaaiYZeW@correcting its
VYaamZdXV@correcting la
WYaZjZaZb@correcting lai
XaaZYadYf@correcting language
ZZaaXYakY@correcting leave
iaaaVaZaY@correcting may
WUVlccaVg@correcting minh
ZZaZkZaYW@correcting muc
ZVWXbZbfh@correcting my
eYZZfXcZW@correcting of
ZZZaYeZYf@correcting one
WXaajeZZW@correcting phai
ZaaafaZZY@correcting play
ZZZahZaaY@correcting qua
YYgajYWYX@correcting roi
XVZYnfbXV@correcting so
ZaaaXZZkX@correcting stop
YaZahaZZY@correcting stuff
gWZaaWZZg@correcting ten
ZYaagYZaa@correcting thanh
aWYYgaYgY@correcting that
ZYaabgZbX@correcting thats
cRYXkdcaX@correcting the
ZaaaWZagZ@correcting thoi
VaYegbbVZ@correcting tien
eaXYbZaVh@correcting to
VYZZdYZZj@correcting way
ZZaaXdagW@correcting y
gaZYdcVXb@cosmetics and hair
fgYZXYZaW@cosmetics and hair #
jXYXacYYb@cosmetics and hair $
bacbaWVaf@cosmetics and hair .
eVcYgXXZc@cosmetics and hair @asking
XiaaYZaaY@cosmetics and hair @correcting
iYaaWZabX@cosmetics and hair @cosmetics and hair
jVaaXabbW@cosmetics and hair @household things
cXgZXZaaa@cosmetics and hair @medicine and doctors
dYgZXYaaY@cosmetics and hair @school and books
hXdaYZaaW@cosmetics and hair @shops and brands
XZYZfZaZe@cosmetics and hair @wishing and planning
hacZXYaaX@cosmetics and hair and
WZZbheZYX@cosmetics and hair co
cZaaZfZYZ@cosmetics and hair di
gbaaYZaaX@cosmetics and hair for
WfcXdZXab@cosmetics and hair in
gXZacZaaY@cosmetics and hair thai
XZZafdZZY@cosmetics and hair to
XXZZaZbbh@cosmetics and hair turned
fYaaZaaaY@cosmetics and hair voi
VTcWakbhW@deleting
bZeaaebVW@deleting #
cXfXYkWTc@deleting $
SSdZWgcmZ@deleting .
XWaZWkYae@deleting @alcohol and going out
WYbdabahU@deleting @asking
XYYZeiaZY@deleting @baby things
fVbacgYXW@deleting @bills phone and internet
YVbYgeZYa@deleting @buying
XUdXghYVd@deleting @car fuel and parts
YZaYbhYVe@deleting @clothes and shoes
aWZabfYWe@deleting @cosmetics and hair
TZVbUrZgW@deleting @deleting
XWdablZYV@deleting @drinks
UVcZUjXci@deleting @family
VWcZUgcjX@deleting @feelings and greetings
bWacajXYW@deleting @games music and films
bXfXggXWV@deleting @gifts and occasions
UaaYchbdU@deleting @giving money
YUeXWdcag@deleting @groceries
WYbZahaZZ@deleting @hobbies and garden
XYdZYgZWe@deleting @household things
dWaZccgXW@deleting @loans and debts
WUYYflYWd@deleting @meals and snacks
WYXYfdYWi@deleting @medicine and doctors
YabZfcYZY@deleting @people one pays
WYYZZfYee@deleting @pets
UYYYffYdZ@deleting @rent and housing
dXeZXfZXY@deleting @repairs and services
XcaZfeYXY@deleting @savings and investments
dXXZgiZWV@deleting @school and books
WYeagbZYX@deleting @shops and brands
ZZabafaXZ@deleting @subscriptions
WWcYcjcaV@deleting @times and dates
ZbaXVibcW@deleting @tools and materials
eWZZgcZaW@deleting @transport
XYXYhcXda@deleting @travel
hYdWZeaaU@deleting @wishing and planning
RUbYXlecb@deleting a
YZaaZdZfX@deleting about
aaYZZiaZZ@deleting all
ZdYYYcfZY@deleting an
ZZZbXhZZZ@deleting bot
ZZZaZhZZZ@deleting both
VbXaWjYhW@deleting cai
XVfaVZdYi@deleting co
XXZbXZZbk@deleting con
cYYZXchYY@deleting cu
XXhZdfYXX@deleting cuoi
WdaZWcYhY@deleting da
ZcYaYhZZZ@deleting dau
YebZXXYhZ@deleting de
YYYYcfYfY@deleting di
YZXahdYbW@deleting do
ZaWZajaZZ@deleting everything
YWgXcccdV@deleting for
YZjZYcZZY@deleting from
YZYaYiYeY@deleting ghi
XYgadbZaY@deleting hom
ZYZZaaaZg@deleting im
aYWZWlXjT@deleting it
aaaaZYYhZ@deleting lenh
XYYYYbYgj@deleting me
YZZaZgaaZ@deleting mine
YbZaZmZYV@deleting minh
bYiZXbYaY@deleting moi
WaWYXeYbk@deleting my
XZWZibYYd@deleting nay
WaeXXieYW@deleting of
XeYaXjcZV@deleting one
iYZbXgaWV@deleting ra
dafWWfdXU@deleting roi
kZaaZUZZZ@deleting seo
abYYaYhZZ@deleting something
YaabYgZZa@deleting sua
aWaYYkWjS@deleting that
UUaaUvcZX@deleting the
YYebagZYX@deleting tien
YedYXXcVh@deleting to
YXgZYcZZc@deleting tren
YcfZZbaZX@deleting tu
YZXZhgZWZ@deleting vua
nYabZSYYZ@deleting xam
iXXXceYYZ@drinks $
daZcadVUd@drinks .
UcYceZZda@drinks @correcting
dfZbdXaZT@drinks @drinks
YWadhZabV@drinks @family
dZZbddYYV@drinks @feelings and greetings
WeZYbYZZg@drinks @health and units
fXaaZaaaY@drinks @meals and snacks
aeWZWZZbh@drinks @medicine and doctors
adZZdcaaV@drinks @receiving money
ZWgbebXYZ@drinks @times and dates
VgZZbZaaZ@drinks @wages and income
YYabYgaZZ@drinks di
hVaaYZaba@drinks for
gXaaYZaaa@drinks leo
gYaaYZbbY@drinks n
WfZZXZaaf@drinks on
YZaZYZbag@drinks roi
WYaakYabX@drinks thanh
XZaahZaaY@drinks to
lUaZYaabX@drinks voi
gYaaYZaaY@drinks w
gbXVZcZYc@electronics
ibYZcaWZV@electronics #
lZWXYcXYc@electronics $
badWeVYWf@electronics @asking
cVZadeaZY@electronics @buying
acaZXYZag@electronics @family
cXaZXgbaX@electronics @people one pays
cbZZWYgdV@electronics @receiving money
WfZaXdaaZ@electronics @refunds and paybacks
WgXddZaaW@electronics @selling and takings
eebXVfWYb@electronics @times and dates
hZaaVZaaY@electronics case
VZaaZaaah@electronics con
TgbaYYYah@electronics cu
fcYZYZZZZ@electronics for
fXaaaZaaY@electronics ki
bXZagZaaX@electronics la
XXZaZaZak@electronics open
WcZdXXaZh@electronics roi
heWVdWYZd@family $
faZadYaaV@family @alcohol and going out
gadYWeZZV@family @baby things
fdYZWYdbX@family @bills phone and internet
fXfXZaZZa@family @buying
ZebcUWYag@family @car fuel and parts
Qabadddaa@family @correcting
haZZXXabb@family @cosmetics and hair
baYXagbdV@family @deleting
XfZcgYZaU@family @drinks
UfcXXeXeZ@family @electronics
YWZVccYff@family @feelings and greetings
eeZdXbZYV@family @gifts and occasions
TmbbWabYY@family @giving money
fYaaZYabZ@family @insurance taxes and fees
jaYZVXaac@family @meals and snacks
iXcYaaXZZ@family @medicine and doctors
gXcXcaYZY@family @places
aZZXcWbZh@family @receiving money
XfWXYWfgZ@family @refunds and paybacks
eZaWWdXZh@family @religion and donations
gbfZXYaaU@family @school and books
haaZXabaX@family @sports
bYcfYYYXc@family @times and dates
gYcYXcaaW@family @tools and materials
fUZYebZab@family @transport
YYXcWYcdf@family @travel
ccWYVfdYa@family @wages and income
bZZVbaadc@family @weather and sport results
WSabccbXj@family @wishing and planning
gZaaZZZbX@family @work done for others
acYaaWXbg@family a
haZZYYZaY@family and
cWYZXZabi@family at
dbXcbaXeU@family ban
UZaaYZbak@family bao
YgdZXYYab@family bay
YZfYZZYaf@family by
ZgZaXZeaY@family ca
ZZaaaagYZ@family cach
dWZYahaaX@family cai
XYaaaZbah@family called
XWaYaZZZm@family cao
ViaaaZbbW@family chipped
aSeWcbdXg@family co
hZdXWbZYb@family di
ZRZZbYeZk@family doi
WkYYfbZZT@family dua
WjaaZaaaW@family dui
WfZaZZaab@family finally
SSeWdebdf@family ghi
fXaZYYaad@family giu
UlaaXZbbX@family goi
ZjdYWYZYZ@family gui
YXYaZYbbh@family hasnt
gehYWXYZU@family in
XaXefaWYd@family la
gVYdeZZaX@family lai
iUZcYZfZW@family lam
dWWdbXYZg@family lan
ZgaZYZbbX@family ly
fVabXZYZh@family minh
fYhYYYZaX@family mo
ViZeaYZZX@family moi
afbWVYZah@family nam
XdZZYZYZj@family ngoan
YgaZXeZcW@family no
dhaZXYYaW@family o
XWaaaabbg@family offered
iWaaZYbbX@family out
dXZbXYaaf@family phai
XkYZXZebW@family put
XUZZXYafm@family ra
YZaaafaaY@family sees
WjaaZaaaX@family slipped
VWWbfcdXe@family so
XhdZaXaaY@family tam
XUfcVZZak@family thieu
WhZaXdaaX@family thin
daYiXYYZa@family tien
fUYYecXYf@family to
dYYYXZZYk@family tram
cbcdeaWcR@family tu
WWZZcZbbi@family turned
ZaZZaagaX@family use
aXaZWhXXi@family vao
ZWVefXgXb@family voi
fcaZYaaZX@family wave
gcZZZZaZX@family with
WhaaZaabX@family x
iWaaYZaaa@family xin
aaYYaZYbf@feelings and greetings
fZZfcWVXb@feelings and greetings #
efbWcbXWY@feelings and greetings $
YYaYbYXbh@feelings and greetings .
ZZgZXZbZd@feelings and greetings ?
YZedTbeWc@feelings and greetings @asking
fXaaYabaZ@feelings and greetings @baby things
fXYYXWWfi@feelings and greetings @buying
TSXfmWchX@feelings and greetings @correcting
YaSbUjXha@feelings and greetings @deleting
ZdXVaaYbg@feelings and greetings @family
cWWVWeeUn@feelings and greetings @feelings and greetings
bfdbVSeVd@feelings and greetings @games music and films
fZWZaaYYf@feelings and greetings @giving money
YYZaYgZZd@feelings and greetings @hobbies and garden
gbaaXZaaW@feelings and greetings @insurance taxes and fees
kVaaZZaZX@feelings and greetings @loans and debts
gZaZcXaZY@feelings and greetings @meals and snacks
VeWedXcbY@feelings and greetings @receiving money
VcZdYYZZf@feelings and greetings @savings and investments
YfaaXYaZc@feelings and greetings @school and books
VdaZYZaaf@feelings and greetings @selling and takings
fYaaXabbY@feelings and greetings @sports
gXaaZZdaW@feelings and greetings @subscriptions
bbXeZWZgX@feelings and greetings @tools and materials
hXZaYYaaa@feelings and greetings @transport
cbYYVchXa@feelings and greetings @travel
dlYZWYaaV@feelings and greetings @wages and income
VaYYdZYZi@feelings and greetings @wishing and planning
iVZZcYZYd@feelings and greetings a
gXaaZabbX@feelings and greetings also
XYdYZaaag@feelings and greetings and
ZWZaWZbbj@feelings and greetings but
dZZZYbZgX@feelings and greetings dont
WdZZbZYYh@feelings and greetings dung
acZZWbXWk@feelings and greetings for
YZYYXYaZm@feelings and greetings ghe
gVZafYZcW@feelings and greetings ghi
VWZZYZfak@feelings and greetings han
XXZZfdeZW@feelings and greetings la
XaZYZZZch@feelings and greetings lam
hUZcYYbac@feelings and greetings minh
UfYXbcZYf@feelings and greetings my
YWhYdYZZa@feelings and greetings nay
YZaYaaaYg@feelings and greetings nhieu
jXZaYZbaW@feelings and greetings note
jWXYbZZcZ@feelings and greetings of
YZaaZYZZj@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
ZZXXWaZWr@feelings and greetings qua
dYZZYZafa@feelings and greetings r
gYXXYZeYc@feelings and greetings so
aZYZYiaaY@feelings and greetings take
WZZYXcZdi@feelings and greetings that
XYaaYYaYk@feelings and greetings thats
XZZaaYYaj@feelings and greetings there
ZaabYaagY@feelings and greetings thoi
leZYVYZaX@friends and flatmates $
dUbZababb@friends and flatmates @asking
WjZaYYZaa@friends and flatmates @buying
WfZZZZXdd@friends and flatmates @electronics
QiaYdebYY@friends and flatmates @giving money
WfYYdYbcZ@friends and flatmates @health and units
hYYbcbbYU@friends and flatmates @loans and debts
fbdYcXZZW@friends and flatmates @meals and snacks
bXZbXYaZi@friends and flatmates @receiving money
UmaaXYbbX@friends and flatmates @refunds and paybacks
VibaZaabX@friends and flatmates @rent and housing
gSXdXfWXg@friends and flatmates @wishing and planning
ZZZZYZbZg@friends and flatmates co
hZaaZZaaW@friends and flatmates for
WgaaaaaaX@friends and flatmates ha
ZYZZYaYbi@friends and flatmates la
gXaaYZabZ@friends and flatmates my
XWabZaaag@friends and flatmates offered
aZYaaaXag@friends and flatmates ten
gWaabaaaY@friends and flatmates to
gcaYZYZZa@games music and films #
lfYWZaYYV@games music and films $
gWaaZabbX@games music and films @alcohol and going out
XeYeXYYaf@games music and films @clothes and shoes
bfYXbgZXW@games music and films @deleting
gWdZZabaX@games music and films @drinks
dZeXYgYYW@games music and films @family
kaZaWZabW@games music and films @games music and films
ZiXYZZabY@games music and films @gifts and occasions
gbcaUaXYc@games music and films @giving money
YbfYYYZad@games music and films @health and units
bVdcWYZag@games music and films @household things
bXXXeZZag@games music and films @places
XhccYbYZX@games music and films @receiving money
hXZaaaaaX@games music and films @subscriptions
bZgdUcbXX@games music and films @times and dates
XgdbabYZW@games music and films @wages and income
cdeaYaZaU@games music and films @weather and sport results
UfdccWYYc@games music and films @wishing and planning
ZYfcZaYaY@games music and films all
gWZaZZaba@games music and films but
VZZZWZabm@games music and films co
YZaZZiZZZ@games music and films di
fdZZXYZaZ@games music and films doi
iWaaaaabY@games music and films elixir
gVXhYZaaX@games music and films for
YfZaZYaZc@games music and films im
YUhdXdeaV@games music and films me
WfebZYYZa@games music and films my
ZZcfVaZZc@games music and films on
gXaaYabaY@games music and films set
XYZZZaabi@games music and films starts
YXYbYZZbj@games music and films tai
XciVfYXdV@games music and films the
YfYYaYYZg@games music and films to
XZXjbaaaY@games music and films tu
eYXXhYYab@gifts and occasions #
hfXYXcZYX@gifts and occasions $
bZeZaZWWf@gifts and occasions .
ZccWXWZaj@gifts and occasions @alcohol and going out
hYaZYabbX@gifts and occasions @baby things
cbgcXYZZW@gifts and occasions @buying
cZYZgZZXc@gifts and occasions @correcting
ibdXdaZaP@gifts and occasions @family
fbZZdYaaU@gifts and occasions @friends and flatmates
heYXYdcZT@gifts and occasions @gifts and occasions
gbbebWXaT@gifts and occasions @giving money
WjcaaXaaW@gifts and occasions @health and units
bUdYddaaX@gifts and occasions @insurance taxes and fees
gXZaZZaaY@gifts and occasions @loans and debts
iZZaaXbbV@gifts and occasions @meals and snacks
afZaZZbbX@gifts and occasions @places
bgXdVWaad@gifts and occasions @receiving money
afYZYabbZ@gifts and occasions @rent and housing
fZZaZZabY@gifts and occasions @school and books
UcccgZaaW@gifts and occasions @selling and takings
fXaaZabbX@gifts and occasions @shops and brands
cUZYfYbbd@gifts and occasions @tools and materials
fZZYYYbZd@gifts and occasions @weather and sport results
VfYdYdZaZ@gifts and occasions @work done for others
ViaaYZbbY@gifts and occasions at
YgZZcZbaX@gifts and occasions ben
gYZZZYZac@gifts and occasions co
iXbYZXZZb@gifts and occasions for
UmZacYaaU@gifts and occasions from
cXZYgZaaY@gifts and occasions la
UcZZYZabj@gifts and occasions minh
aidWaXaZW@gifts and occasions money
XZXfYaZZg@gifts and occasions nay
XiaaXcaaW@gifts and occasions of
YYeZhYabX@gifts and occasions so
YYaahYbbY@gifts and occasions thanh
ZYYYgdcaV@gifts and occasions to
WgZeZZaaX@gifts and occasions toi
diVVaZXYd@giving money $
bVcbbbccV@giving money .
XYXgZYfaa@giving money ?
gbYdUeYYZ@giving money @alcohol and going out
WaggbZYaU@giving money @asking
ecYcVaZZc@giving money @baby things
cYbbWYZZg@giving money @bills phone and internet
beVXbZYae@giving money @car fuel and parts
fcWcWXZbb@giving money @correcting
VXYVkiXdY@giving money @deleting
gebXYdZZU@giving money @drinks
cTXcWdbZg@giving money @electronics
hZbbaYXYa@giving money @family
ZccWScacf@giving money @feelings and greetings
faXfYbXZZ@giving money @friends and flatmates
XcdfUaYdY@giving money @games music and films
ZiXYWaZYe@giving money @gifts and occasions
bbdaZfXYV@giving money @giving money
ZbZaZfWXd@giving money @groceries
cUbYgWcaa@giving money @insurance taxes and fees
XdWgWXaaf@giving money @medicine and doctors
gdaaaXZZV@giving money @people and firms that pay
gZXZbXaac@giving money @people one pays
bXXgacaZZ@giving money @places
ZUaefabWb@giving money @religion and donations
aYbbZaWZg@giving money @rent and housing
beafVcZZU@giving money @repairs and services
beUcabYYc@giving money @school and books
UjYYWfYab@giving money @shops and brands
bbfYWbYab@giving money @sports
ZXZZXdbYh@giving money @subscriptions
XbfgdbUZU@giving money @times and dates
eYacdgXYS@giving money @tools and materials
ZeeVZWbXg@giving money @travel
hbYcSdaZW@giving money @wages and income
fZabWaYdX@giving money @weather and sport results
WeaeZabUa@giving money @wishing and planning
dWabUbbZf@giving money @work done for others
gVeZbabXX@giving money a
jZZYaaaaW@giving money about
iVZaZZaaZ@giving money anna
hWaZYeZaX@giving money bai
gcYaWbYZb@giving money ban
eXXfaZabY@giving money ben
kYaYYWabY@giving money bi
gWaaaaaaZ@giving money both
fbYYabZZY@giving money ca
XXUVgjbeX@giving money cai
YeaXVecXd@giving money chu
gYbbaYZZa@giving money co
fcaZYYaaY@giving money cu
VfZcYZZac@giving money cua
XaXYdWbeg@giving money de
ZfWefXfWT@giving money di
ZgZZYZbaY@giving money dot
WgdcYYbaV@giving money du
VekWXZfZW@giving money from
XZoWZZYaY@giving money gi
eiZYXXZZX@giving money gui
efYZbWaaW@giving money her
gXdaYYaaY@giving money ho
aXWcdXZaf@giving money hoc
ZXaaZYbZh@giving money hoi
XXfXefYaY@giving money hom
kWZaXZZaa@giving money hung
gYZaZYaZb@giving money huy
XbgbUbcXb@giving money in
hcXYagZXU@giving money it
gXZaaabaY@giving money kevin
dYZWZagbZ@giving money khac
XfaaaaabZ@giving money kho
XYXhZaabc@giving money khoang
afWabedXU@giving money lai
cYVdSVeZm@giving money lan
XgaaYZdaW@giving money len
WhZeZYYaY@giving money lo
fZfaXYaaX@giving money lop
aaaaWXbbg@giving money ly
YhdcZZZWX@giving money me
OjfYWaeYc@giving money minh
dXYYYcfZZ@giving money mo
bccXWYYag@giving money moi
VYVjcZaZe@giving money more
XfgXWgYZX@giving money muc
kWaVYaYZe@giving money my
hWbaYZbaY@giving money na
fcYZYZabY@giving money nam
XYXbYXlYe@giving money nao
ZbWhZaYaa@giving money nhat
YZXkaaYbY@giving money nhiu
hXaaZaaaY@giving money nho
YZkXaaXbY@giving money nhung
iVaaZZbbW@giving money no
XYZZabbZh@giving money nothing
gcZbYZZbV@giving money nua
WfYiZYaaX@giving money nuoi
eWgZYYYZb@giving money o
bbVhWZYYf@giving money of
haZaZXabX@giving money off
ZcciaaWZU@giving money on
XYZacfabY@giving money one
ShfXecZYW@giving money out
ZabXZZaXj@giving money over
YZXjZaZaY@giving money per
gWaaZZaaX@giving money priya
TdVhkWXXc@giving money qua
hWZeYYabX@giving money quy
ZbYYegZYW@giving money r
dZdabhXXT@giving money ra
ZdfTZfXcX@giving money roi
bVbZfbfYV@giving money so
TicgWdYZU@giving money t
kXZYbZaaV@giving money thang
ZaXdVfbXc@giving money that
WhZZYabbZ@giving money their
adZbeZaaU@giving money them
WdZabgZaW@giving money thieu
XdcgWZYZa@giving money tien
bYfaYabXa@giving money to
iWZZYZaZc@giving money tom
YcaYgZaXa@giving money tron
YcefWWWdZ@giving money tu
iWZaZaabX@giving money tuan
aZeXkYXZV@giving money vao
fbbaWZZaY@giving money ve
fWacfXWYb@giving money vo
cYZYZZjZX@giving money voi
fVZZZZaae@giving money vy
WYedXZYZg@giving money xin
ieZaVYbbV@giving money xong
fcWWcXZZe@groceries #
jbYVcZYYZ@groceries $
aaaadZVYg@groceries .
YVdeebXXc@groceries @asking
eWfZXeYaW@groceries @bills phone and internet
aeabUWdZc@groceries @buying
bWZZYYZak@groceries @clothes and shoes
VfYYeaYda@groceries @correcting
bVaaYZbbg@groceries @cosmetics and hair
iWaZdYaaX@groceries @drinks
gXaaYZbbY@groceries @electronics
aXcdaeVXd@groceries @family
WjcZXZbbW@groceries @gifts and occasions
YibWUcbZb@groceries @health and units
agYeYZZaX@groceries @hobbies and garden
hUYYWbcZf@groceries @meals and snacks
bZYcXXZaf@groceries @places
cXaYXcZaf@groceries @religion and donations
bZbcgZYZU@groceries @tools and materials
bUYgWYdae@groceries @travel
gXaZcVYZc@groceries @weather and sport results
fbYXZcZZb@groceries and
bhZZWdaaV@groceries at
fYaaZZaaZ@groceries bap
bgZeXYZbW@groceries ca
cdZYXgYZa@groceries doi
fYaaYaaaZ@groceries feed
hXcXWYZaf@groceries for
iVaaYZbbZ@groceries from
gXXgYZbaW@groceries hon
eYXjZZaaW@groceries khoang
hWaaYaabY@groceries littmann
YZgYaaZbY@groceries nhung
WcZZXaaah@groceries noi
jYaZYZbZW@groceries nua
hXYeYZaaX@groceries on
gXaaaaaaY@groceries online
WVVhaYeXi@groceries qua
ZfZZYYaYg@groceries roi
gYaaYZaaZ@groceries roll
ZgaaXaabX@groceries rung
XYaagaaaY@groceries thanh
fYZZXcZdX@groceries thoi
ThZZiYZaV@groceries to
ZgZaYabbW@groceries ve
cebeXbYZV@groceries voi
XYaaahbaY@groceries xoa
ccWZXXZYk@health and units #
heYYcYZZV@health and units $
bYaYXaVak@health and units .
hXbaYZZbY@health and units @alcohol and going out
bZWXhbcYZ@health and units @buying
dgZYWZdYX@health and units @clothes and shoes
bVcccdZbU@health and units @deleting
ZUYXdabXj@health and units @feelings and greetings
YfaZdYbbV@health and units @gifts and occasions
fcabUdZYY@health and units @health and units
bUcYeXZaf@health and units @hobbies and garden
ceaaXcaZV@health and units @insurance taxes and fees
gcZZWXaac@health and units @meals and snacks
hZZYdYaaX@health and units @medicine and doctors
aXWeWXeZh@health and units @pets
YgafYZYaV@health and units @places
fYZZXXZde@health and units @religion and donations
TdYfcYZZe@health and units @rent and housing
VjZZdYZZb@health and units @selling and takings
gXaaZZZab@health and units @subscriptions
ZWZbbWcaf@health and units @times and dates
UjdbXYdaW@health and units @wages and income
ZaXgaZXac@health and units @wishing and planning
aZZaYZZah@health and units and
VgZZZaaad@health and units at
hWZZeXZZb@health and units cai
XfaZdZaaX@health and units chia
eWZZXZafa@health and units ghe
WXbahaaab@health and units gia
UeeXWYYZk@health and units in
WYaahZeaW@health and units la
YYaZYaaah@health and units left
XYabZZbZh@health and units luon
abaYWcZYf@health and units moi
XgcaZaZaX@health and units mu
aXaagaaaW@health and units nem
gWaZXYZXh@health and units nua
eYYbVXeYg@health and units of
eWaZYYaag@health and units off
SXWdeYZhf@health and units on
XdYZYYaag@health and units out
YYaaXaaah@health and units outside
dXaaXZaZf@health and units qua
XYZZfgZYY@health and units r
XUXVWffgg@health and units roi
fUdbebXYX@health and units so
adWYUfcZc@health and units ta
YgaaZYbbX@health and units tho
XYabfabaY@health and units thoi
YXejZZZbW@health and units tien
WaaZaZZah@health and units toan
XXZaWaaZm@health and units toi
YbZZfZZaZ@health and units x
gXabYZaaY@health and units xop
jYYXWcZab@hobbies and garden #
fcXVeZXXf@hobbies and garden $
bYbUYbbce@hobbies and garden .
VZVfgcXXd@hobbies and garden @asking
VjbaXaabW@hobbies and garden @household things
XaaiXYabZ@hobbies and garden @insurance taxes and fees
gXaZZaaaY@hobbies and garden @religion and donations
hXaaYZbaZ@hobbies and garden @repairs and services
UlaZYabbW@hobbies and garden @selling and takings
WjXacYZaZ@hobbies and garden @times and dates
daaaWfaaY@hobbies and garden @travel
XfYeYZaaY@hobbies and garden @wages and income
gXaYYZZad@hobbies and garden @wishing and planning
faXdXcZZX@hobbies and garden and
YhZZYdaaW@hobbies and garden at
VfdXYbZZc@hobbies and garden in
XgaZZZabY@hobbies and garden on
fbYXZaYYd@household things
kbYXZcXXY@household things $
cbZbYZWYg@household things .
fVZbfbZZV@household things @buying
XbaZgZabY@household things @car fuel and parts
cjaaVaaZV@household things @correcting
ZZaaZgaZY@household things @deleting
hWZaZZbbY@household things @drinks
iWaaZZabW@household things @electronics
YdXdaXYXg@household things @family
gdaYWYaZa@household things @feelings and greetings
XgZagYaaV@household things @people and firms that pay
cbXffXcZS@household things @receiving money
gXZZbYZab@household things @repairs and services
VhZaXbaab@household things @selling and takings
gZaZZZaaX@household things @tools and materials
aVXdgeXXc@household things @wishing and planning
YefXXXZZd@household things @work done for others
ZXZZhYaZc@household things co
XXaYcaZai@household things con
gZaaYaaaX@household things cu
dXZZZaagX@household things di
faZaXYaac@household things from
jYbaYaaaV@household things hon
fXYXbcfaV@household things la
iWaaZZaaZ@household things lady
VeZYYZZah@household things left
jbaaWaaZV@household things moi
fYaaYaaaY@household things music
iWabXZbaY@household things nhua
YYZZZcZgY@household things no
XXaafcZYc@household things nua
dfZaYZZZX@household things one
XYYYWcdcg@household things roi
WZYbfXZag@household things so
aXZaXkaZX@household things the
iXbaZZaaW@household things voi
fdZXcbXXZ@insurance taxes and fees
fcWYcXYab@insurance taxes and fees #
jbYVaZYYc@insurance taxes and fees $
VfabdbZXY@insurance taxes and fees @asking
UjaaZabbX@insurance taxes and fees @benefits and allowances
hXaaYZabY@insurance taxes and fees @car fuel and parts
aaYZYgZdX@insurance taxes and fees @deleting
ZaZZgdZaV@insurance taxes and fees @family
WlaaWcZaV@insurance taxes and fees @giving money
aaXZXbaag@insurance taxes and fees @health and units
iYfYeWYZV@insurance taxes and fees @insurance taxes and fees
afZaYeYaX@insurance taxes and fees @loans and debts
hXaaZYabY@insurance taxes and fees @people one pays
gdcXWbeZS@insurance taxes and fees @receiving money
SlfacYXYW@insurance taxes and fees @refunds and paybacks
XiaaYaaaY@insurance taxes and fees @savings and investments
fWaaZcaaY@insurance taxes and fees @school and books
aaecTaZXe@insurance taxes and fees @times and dates
fbabWcZaX@insurance taxes and fees @wages and income
agYZXZabb@insurance taxes and fees @weather and sport results
fbWWcZaZd@insurance taxes and fees @wishing and planning
fYeZYZZbY@insurance taxes and fees at
WaaZgabbX@insurance taxes and fees con
gWbZaaabY@insurance taxes and fees cua
fYaaZaaaZ@insurance taxes and fees first
gcYYWdabV@insurance taxes and fees for
ZgdYXYabY@insurance taxes and fees from
kWZaXcabW@insurance taxes and fees me
gXbZaabbX@insurance taxes and fees nhan
jWbaYabaW@insurance taxes and fees of
hXZYYZZae@insurance taxes and fees on
VZaZiZabZ@insurance taxes and fees ve
fbbZYZaaX@insurance taxes and fees y
adfZZXXYc@loans and debts #
igWVaXWac@loans and debts $
YbeebXdUX@loans and debts .
WSYbfbZai@loans and debts @buying
YhZdZbZZV@loans and debts @friends and flatmates
fbcWeaaYU@loans and debts @giving money
hObccYWZg@loans and debts @insurance taxes and fees
gXYZfYcaW@loans and debts @loans and debts
gXaaZYaaZ@loans and debts @medicine and doctors
UecdZXcYZ@loans and debts @receiving money
eZdfZVeYU@loans and debts @times and dates
gVYYWbZah@loans and debts @wages and income
XeWgdXcYY@loans and debts @wishing and planning
dYXZZZZag@loans and debts ben
jWaZaaaaX@loans and debts binh
afXWYbZad@loans and debts from
gYZYZZabZ@loans and debts her
agXZWYZaf@loans and debts lan
UcUjVacXh@loans and debts me
XWWkWYYZj@loans and debts minh
cZZfZYYZb@loans and debts my
gcYZZaZaX@loans and debts nam
fZXYXXabg@loans and debts the
WgYgXcaaV@loans and debts tien
fWcZYZZab@loans and debts toi
YhfWaaYaW@loans and debts tu
fbYZccWXa@meals and snacks
iZYWdeYYW@meals and snacks $
eUXgfcWXZ@meals and snacks @asking
WcXZgdZYZ@meals and snacks @correcting
cZZaZgaZX@meals and snacks @deleting
agaaWYbbX@meals and snacks @drinks
gXZYYeaaY@meals and snacks @games music and films
ZgZcXYbaZ@meals and snacks @gifts and occasions
XdYdTeZYe@meals and snacks @health and units
hZaZYZaaX@meals and snacks @household things
gZZaYcabW@meals and snacks @insurance taxes and fees
jdWXXYZYc@meals and snacks @meals and snacks
fXbaYbaaY@meals and snacks @people one pays
gYaaYZbbX@meals and snacks @pets
eeYcVYXbb@meals and snacks @receiving money
XZaZbZaaf@meals and snacks @refunds and paybacks
dYfZYZZaY@meals and snacks @religion and donations
fYZXWaabd@meals and snacks @school and books
fXaaXdaaY@meals and snacks a
hXaaYZbaX@meals and snacks again
hcZYaWcbU@meals and snacks and
mUZZXYabZ@meals and snacks at
gXabYZaaX@meals and snacks can
gXabYYbbY@meals and snacks cay
hYaaYZaaX@meals and snacks chi
aWYggYZXb@meals and snacks co
iXaaXZbbY@meals and snacks cong
gXaaYZbbY@meals and snacks da
nXYZWYabX@meals and snacks for
jZaZbXYaX@meals and snacks go
YZabXaaYh@meals and snacks it
XZZZZabbg@meals and snacks kieng
jWZYcZabX@meals and snacks la
hYZaZZaaZ@meals and snacks lemak
hXaaYZabX@meals and snacks long
fYXeYcZcV@meals and snacks my
fXaaYabbX@meals and snacks nam
iXbaYZbaW@meals and snacks nua
dUabWZabg@meals and snacks o
gUXcaYaac@meals and snacks on
XgaZaaaaY@meals and snacks online
gZaaYZabY@meals and snacks sa
hYZaYZabY@meals and snacks stuff
gYaaYZaaY@meals and snacks tai
XWbaXZbbi@meals and snacks tang
WXaaiXaad@meals and snacks thanh
gYaaYabbX@meals and snacks thu
hXbaYZbbX@meals and snacks thuong
UbZZkYZZa@meals and snacks to
hXbaZZbbW@meals and snacks va
gUcXYXZag@meals and snacks voi
iVeaXYaaY@meals and snacks w
fUZaWbaah@meals and snacks with
gXaaYZbbZ@meals and snacks xoi
gdVWVbaZg@medicine and doctors #
iZYYbeXYW@medicine and doctors $
debYbTbWe@medicine and doctors .
eTbbbdWYd@medicine and doctors @asking
gWaaYdaaX@medicine and doctors @car fuel and parts
gXaaZZbaY@medicine and doctors @drinks
fbZbXbaaW@medicine and doctors @family
dXeacbZaV@medicine and doctors @groceries
aUeYdXZae@medicine and doctors @health and units
cXYZYfZad@medicine and doctors @insurance taxes and fees
gZYZWYabc@medicine and doctors @medicine and doctors
YaccTcdZa@medicine and doctors @receiving money
TjZZWbaac@medicine and doctors @refunds and paybacks
fYaaZaaaY@medicine and doctors @repairs and services
ZbdhYZXYY@medicine and doctors @times and dates
gYaaZZaaX@medicine and doctors again
XYZaYZbbi@medicine and doctors appt
WcYZYZaai@medicine and doctors at
YXdafaabX@medicine and doctors epo
hcZaYZabV@medicine and doctors for
YfYZXZabc@medicine and doctors from
hWeaXZaaX@medicine and doctors in
fXZadZaaX@medicine and doctors khop
aYhYXYcaa@medicine and doctors lai
fYaaZabbX@medicine and doctors nhi
hXYbZaabX@medicine and doctors o
aXaaYaabf@medicine and doctors tang
hVXaeZaaX@medicine and doctors tim
YZfaZaabZ@medicine and doctors tu
edXfUXZaa@people and firms that pay #
jgWYcXZZV@people and firms that pay $
XZeVYcXai@people and firms that pay .
UlaaYaabW@people and firms that pay @benefits and allowances
WchYYdaaX@people and firms that pay @bills phone and internet
UdbYccbXd@people and firms that pay @buying
WhZaZcaaX@people and firms that pay @car fuel and parts
dUcXacYYh@people and firms that pay @correcting
WhabZaabX@people and firms that pay @electronics
XgcZWcaZZ@people and firms that pay @family
ZfYZdcZZX@people and firms that pay @gifts and occasions
RkeYacYXZ@people and firms that pay @giving money
bXWXabbYi@people and firms that pay @loans and debts
gbYaXXaeW@people and firms that pay @meals and snacks
YhedVYZaW@people and firms that pay @places
ZfXYceYdU@people and firms that pay @refunds and paybacks
bgZaYYaaY@people and firms that pay @rent and housing
acZaYZZfX@people and firms that pay @repairs and services
eWYZZZYag@people and firms that pay @school and books
gaYaZZaaY@people and firms that pay @shops and brands
VedYabbXb@people and firms that pay @times and dates
VceZgYZbW@people and firms that pay @travel
PkhbcaaYU@people and firms that pay @wages and income
aTcVcaWei@people and firms that pay @wishing and planning
fZaaYZaaZ@people and firms that pay an
YYaaZfaaZ@people and firms that pay bom
agZbYYaaX@people and firms that pay cai
hVaacYaaY@people and firms that pay che
YhaaXZabY@people and firms that pay cu
VgcYYcZeX@people and firms that pay da
VgabYdbbW@people and firms that pay doan
VjeZYZaaX@people and firms that pay from
UbabYaZai@people and firms that pay hang
YhcdXYZaV@people and firms that pay in
VkZbYZabX@people and firms that pay lay
YgYZZcaaY@people and firms that pay money
XZabgaabX@people and firms that pay o
gVYaYYZZh@people and firms that pay say
ZXYaZaabh@people and firms that pay says
YWZaZZabh@people and firms that pay still
iWYZaZeaX@people and firms that pay to
YZZZdYYhX@people and firms that pay vo
gXZaYZbbY@people and firms that pay with
fZaYbcXXc@people one pays
feZbTZZaZ@people one pays #
hcYXeaXYW@people one pays $
iZgZUXYYZ@people one pays @car fuel and parts
dXZZgXZZb@people one pays @correcting
iVbbWZaaZ@people one pays @electronics
TiaaXeXYd@people one pays @giving money
gYaaVYaac@people one pays @household things
iXaaXZbbY@people one pays @insurance taxes and fees
ZXZaYZbbg@people one pays @medicine and doctors
RjaaWfaZb@people one pays @refunds and paybacks
hUcaVaXaf@people one pays @times and dates
iWdaZZZaX@people one pays @tools and materials
lYfaVXaaW@people one pays @wages and income
aUXdbcZYg@people one pays @wishing and planning
VXZaYabbk@people one pays appt
YiaaYZaaX@people one pays ca
iWabXZabX@people one pays cai
kVZZWZZac@people one pays for
gVdZXYaac@people one pays on
gXaaZabbX@people one pays out
XZaagaabY@people one pays to
gWZacYabX@people one pays took
ZZgYaaaaZ@people one pays visits
jdcXTaYZa@pets $
adcTWeWbg@pets .
ZfZZYeaaW@pets @alcohol and going out
abbdcabZU@pets @bills phone and internet
ZYZZbcYYh@pets @correcting
gXViWYYab@pets @giving money
ZaYgYdYaY@pets @groceries
iYYZXZgaV@pets @health and units
eSWbeeYYd@pets @meals and snacks
ViYbYYdaZ@pets @receiving money
XXXabXddf@pets @times and dates
eYgXbWXZc@pets @wishing and planning
YYZiaaZaY@pets lo
gXaaZabbX@pets out
aaaZYafaX@pets phai
YZYYZZZZk@pets qua
XgeYYZaaY@pets sitting
YYjYZZaaZ@pets visits
WiYdYaZaY@pets walking
dfXcXWZaa@places #
ifXXYYZaZ@places $
aWcbcVbXg@places .
dccbcWUYc@places @asking
efaZWYdaV@places @buying
hUZZcYYac@places @clothes and shoes
VbfXbXdYe@places @feelings and greetings
ThccbdXZW@places @giving money
hVeYXYYae@places @groceries
jUaaZZabX@places @household things
jXZYcZaaW@places @insurance taxes and fees
bfYYWYZZg@places @places
UhXcXdYZc@places @receiving money
gYaZZZabY@places @selling and takings
UcceWZbXc@places @times and dates
hVdbVbXZb@places @travel
RhcbcdZaU@places @wages and income
fVZZXZaag@places @wishing and planning
hVZdYZaaY@places and
cUZZYZaai@places at
gWZZYZdab@places for
aaWfYcXZc@places in
jXaaXaaaV@places khu
VgaaZaabZ@places lay
iWaaYabbW@places phong
iXaaYZbbX@places to
fXdcXZZaY@places tu
ZaYdfaaaV@places ve
VmYYbXXZd@receiving money $
YabbebdTZ@receiving money .
aZXYVhYec@receiving money @alcohol and going out
RWdjVWiYe@receiving money @asking
VhaYZZYad@receiving money @benefits and allowances
acWXXbfZd@receiving money @bills phone and internet
WbYcXYaai@receiving money @buying
ZaXabWZdg@receiving money @correcting
YZZackcWV@receiving money @deleting
hXaaYaabX@receiving money @drinks
dcUYcdZbY@receiving money @family
ZfcabVWYf@receiving money @feelings and greetings
XgaZabaaY@receiving money @friends and flatmates
ceYfXYaaV@receiving money @gifts and occasions
UdcgYYYZd@receiving money @giving money
YbaXgXYZf@receiving money @groceries
iSdVYaeZa@receiving money @insurance taxes and fees
gUYZaXZah@receiving money @meals and snacks
UfZaZeYfW@receiving money @people and firms that pay
agbaYdXZW@receiving money @receiving money
ceWcWgXXb@receiving money @refunds and paybacks
XcYaZYZah@receiving money @religion and donations
SmYYcXZac@receiving money @rent and housing
WfYccZdZX@receiving money @savings and investments
XjZYYZfaV@receiving money @school and books
VgcZXfbYX@receiving money @tools and materials
gWYYdWiZW@receiving money @travel
NhcbUcfZd@receiving money @wages and income
afbcaZXZW@receiving money @weather and sport results
XXcgTYWeh@receiving money @wishing and planning
dZZWXZbag@receiving money a
ZVbcYcXag@receiving money at
ZfaZZaZaY@receiving money boi
YaWgZZcbZ@receiving money by
iUZeZYZaZ@receiving money cai
VhaaZaabX@receiving money chia
ZdaaZYfaW@receiving money chu
hYWcXZXbc@receiving money co
cfaZXaabW@receiving money cong
WgdZYZaaZ@receiving money cua
WgYfYaZbX@receiving money dc
fWYYfXYYf@receiving money di
XaaaWgZad@receiving money doi
WhdYZZabX@receiving money du
WegfXcWZW@receiving money for
XcbiXbXaW@receiving money from
XjaZYaabW@receiving money giai
iUZaZZaab@receiving money hang
ZYXfaZYae@receiving money hon
UjheVXWZZ@receiving money in
ZXXWYYnYe@receiving money ko
VkaZWeZZY@receiving money lai
WjaYZYbaY@receiving money lo
WgWbWfXfX@receiving money me
cfXdVXbZc@receiving money money
aZXhaaYbY@receiving money more
egWYWZdaY@receiving money my
iWaaZZaaX@receiving money myself
aZYaaZhaY@receiving money nhung
WZajaYXab@receiving money on
hWZaYYabZ@receiving money one
hWdbdWYZY@receiving money out
hbZXYeZaW@receiving money phong
gWYYcabbY@receiving money phu
UfaZWfXXg@receiving money roi
gXaaaZabY@receiving money stung
WWXZkdZYc@receiving money that
WiZZZbabY@receiving money through
XgZZZZabZ@receiving money thru
fbeacWVYY@receiving money to
iWZaaaaZY@receiving money tom
XcgdXZYaY@receiving money tu
aYYYZabag@receiving money you
ecgWWaXXc@refunds and paybacks #
amXYeWZXY@refunds and paybacks $
VgaaYXaYe@refunds and paybacks @alcohol and going out
WjZZZYfaW@refunds and paybacks @bills phone and internet
RmZafXaZX@refunds and paybacks @buying
YgaZaYbbX@refunds and paybacks @car fuel and parts
XgaaXXaZe@refunds and paybacks @clothes and shoes
VYaZhbZeX@refunds and paybacks @correcting
YXZaXeZjX@refunds and paybacks @deleting
ZfaaYYadX@refunds and paybacks @drinks
fVWXdbWhZ@refunds and paybacks @family
XZdYfcWgX@refunds and paybacks @feelings and greetings
fVZZYcfZX@refunds and paybacks @friends and flatmates
XhaaYYbaY@refunds and paybacks @gifts and occasions
iSWWdecfT@refunds and paybacks @giving money
eUYYcbYcd@refunds and paybacks @health and units
ZhZaYZabX@refunds and paybacks @meals and snacks
hVZaYeaZY@refunds and paybacks @people and firms that pay
ThcbWXgXc@refunds and paybacks @receiving money
YdXZgXYfW@refunds and paybacks @refunds and paybacks
ZiZZXbaZY@refunds and paybacks @rent and housing
ZfaaYYbaY@refunds and paybacks @school and books
XiaaZYaaY@refunds and paybacks @shops and brands
bhaaWYbaX@refunds and paybacks @transport
VdXeXeZfX@refunds and paybacks @wages and income
lSZZYcdZY@refunds and paybacks @work done for others
fTZYeWfXd@refunds and paybacks a
jVZaYYeZZ@refunds and paybacks an
XhYcYdZYX@refunds and paybacks by
WgaZcXaaZ@refunds and paybacks cai
cgbaXZaYX@refunds and paybacks du
VgccaaXYa@refunds and paybacks for
YhXaaVdZa@refunds and paybacks from
ZjZYXfZaU@refunds and paybacks me
VlaZXYaeU@refunds and paybacks minh
ahZaYZaaW@refunds and paybacks my
bhXdXcYaU@refunds and paybacks of
ViZZXaaZd@refunds and paybacks on
YZZZZeafY@refunds and paybacks out
XWZabnaYW@refunds and paybacks roi
dYZaXgaZY@refunds and paybacks so
ZYaaZiaZY@refunds and paybacks take
ajVYXbYXf@refunds and paybacks the
XlZZVdaaX@refunds and paybacks tien
dYdcbcVcU@refunds and paybacks to
jWaaZZaaX@refunds and paybacks tom
WgaaYaaaZ@refunds and paybacks ve
iVaZXZcaY@refunds and paybacks voi
jVZZWYaad@religion and donations #
raYYZYaaR@religion and donations $
aVhiaWcTZ@religion and donations .
XXdXYgUaj@religion and donations @asking
cWfYXfYYb@religion and donations @family
gWZZaZdZZ@religion and donations @feelings and greetings
jVaaXZbaZ@religion and donations @gifts and occasions
RcdWUdcef@religion and donations @giving money
hXaaZZaaX@religion and donations @household things
jcdZVaYYV@religion and donations @religion and donations
hXaaYZabY@religion and donations @school and books
XfYcUdbZc@religion and donations @times and dates
ZXYYZfaad@religion and donations @weather and sport results
gaXaXXZeb@religion and donations @wishing and planning
ZaZaagZZZ@religion and donations di
WVYYcfaYj@religion and donations dua
gXaaZZbbY@religion and donations guy
XXYgZZZaf@religion and donations in
gWaZaZaaZ@religion and donations quy
YgYZdZZaY@religion and donations to
hXaZYaaaY@religion and donations xay
fYUacZbYd@rent and housing #
jdWYVcYYb@rent and housing $
gZccaYWVc@rent and housing .
ZXbZfdWXc@rent and housing @asking
fVabYaaba@rent and housing @bills phone and internet
hWaaZZabY@rent and housing @car fuel and parts
YXYYgeZYd@rent and housing @correcting
ZfYZadZZY@rent and housing @gifts and occasions
bdecUZZaY@rent and housing @giving money
UdZYeXZdd@rent and housing @hobbies and garden
XfaaZaaaY@rent and housing @loans and debts
UiZaYZaac@rent and housing @people and firms that pay
ZfZaZaaaX@rent and housing @people one pays
ZgfaaYZaT@rent and housing @receiving money
ZfYZdYaZZ@rent and housing @refunds and paybacks
bfYYbYZaa@rent and housing @rent and housing
hVaaZaaaY@rent and housing @savings and investments
bZaZiYZZW@rent and housing @selling and takings
fYZXfZabW@rent and housing @tools and materials
XafbaWXXg@rent and housing @wishing and planning
hVaZZaabY@rent and housing chia
YcXfTYYZk@rent and housing co
VfbbZZaaY@rent and housing cua
iVZbZaabX@rent and housing dot
RlWdcbYaX@rent and housing from
gWaaYaaab@rent and housing fund
gXZZZabbX@rent and housing gan
YYYXeaZaf@rent and housing goes
hWaaYaaaY@rent and housing half
agffUXXZY@rent and housing in
XZaagZaaZ@rent and housing la
WhZYeZaaX@rent and housing money
gcZZWZaaa@rent and housing on
VhZfXYbaX@rent and housing out
hVZaadaZX@rent and housing phong
YaYdVYdai@rent and housing so
gWZZbaabZ@rent and housing t
XYaafaaaZ@rent and housing thanh
iTZZhZaaV@rent and housing to
gWaacZaaX@rent and housing white
jcWWbcXYa@repairs and services $
VabZbacXf@repairs and services @asking
VYYZgcdcX@repairs and services @deleting
UXbakZabY@repairs and services @drinks
YgZZbYaaZ@repairs and services @feelings and greetings
fVaadZaaY@repairs and services @games music and films
dbYZecaaU@repairs and services @giving money
gaddWYZZW@repairs and services @health and units
hbZZVYaab@repairs and services @household things
aUaakZbaW@repairs and services @meals and snacks
acZgXZaaW@repairs and services @rent and housing
WgeZYaaaX@repairs and services @times and dates
dVZZhcZZW@repairs and services @wages and income
deaZWZfZV@repairs and services a
agaaXZaaX@repairs and services and
UXaZWabbm@repairs and services by
gZaaXZaaY@repairs and services cua
cXaafZaZX@repairs and services di
WfcYaaZZb@repairs and services for
fWZbdYbaX@repairs and services gium
fYZaZZaaZ@repairs and services man
hbaaVaZaY@repairs and services may
dVdZebZZX@repairs and services my
aaXfabZaY@repairs and services or
WXZZfdeaX@repairs and services so
cWefcVZXb@repairs and services the
UXaajaabZ@repairs and services tien
ccVebYXZe@repairs and services to
iYZaYZaaY@repairs and services with
faWabYYYd@savings and investments #
ihWXXXYXd@savings and investments $
eWcadaUdY@savings and investments .
TaZedYdWf@savings and investments @asking
agYdeYZYU@savings and investments @buying
gYaaZaaaX@savings and investments @family
VcYbgZYaa@savings and investments @feelings and greetings
gWdYZaeYX@savings and investments @giving money
iWbaZYbZY@savings and investments @groceries
UiZadZZZY@savings and investments @loans and debts
UjXecYcYW@savings and investments @receiving money
WWZZYabbk@savings and investments @repairs and services
kcZZXaZaU@savings and investments @savings and investments
WkYYeZZaX@savings and investments @wages and income
gWZYcYceW@savings and investments @wishing and planning
XYaagaabZ@savings and investments dai
XhaaZaaaY@savings and investments distribution
XgZcZaaaY@savings and investments from
XgYYYcdaX@savings and investments in
ZaaaZZZhY@savings and investments it
gaZfVZZbW@savings and investments of
iVaZZabbY@savings and investments phong
ZaaaZYZiX@savings and investments that
bXYYgZZad@savings and investments tien
edVcbWYZc@school and books #
idWZZcXYY@school and books $
cacaWbYXg@school and books .
YdeTdXdXb@school and books @asking
bfZZXZbbX@school and books @baby things
aahXeXZaW@school and books @buying
hYaZYaZbX@school and books @clothes and shoes
hVYYYdeYY@school and books @correcting
bZYaagZZY@school and books @deleting
fWZeZYbbX@school and books @games music and films
iVcaYZabX@school and books @gifts and occasions
YagabWYab@school and books @groceries
dbaZVcaaa@school and books @health and units
YgaaXZbbX@school and books @meals and snacks
UiZaXfaZX@school and books @refunds and paybacks
kZbZaXYbT@school and books @school and books
hWdZZaZbX@school and books @sports
fYaaZaaaY@school and books @subscriptions
fVaYcacaZ@school and books @tools and materials
eVZZXdcac@school and books @travel
WhdfVcYaU@school and books @wages and income
fXaXdYZZb@school and books @weather and sport results
biaaXZabW@school and books @work done for others
gbZaXYeaW@school and books and
gYbaYaZbX@school and books chung
bhZZXXZab@school and books cu
fZYbXadbX@school and books cua
gbYYacZaW@school and books for
YYaZaaabg@school and books khi
gWaaZabbY@school and books ki
iWZaYabbW@school and books ky
cgZaXZbbW@school and books lop
fYZaZaaaY@school and books luyen
hWaaZZaaa@school and books my
iWaaZaabX@school and books online
VXZZeaaaf@school and books so
XfZaaaabY@school and books two
iWaYYZYad@school and books voi
XhbcYaYXa@selling and takings
ZibaWaYXb@selling and takings #
djWWZWZZc@selling and takings $
bYbaXZYbf@selling and takings .
XacgdaWYX@selling and takings @asking
WgaaZZaaZ@selling and takings @baby things
YhaaYZbbW@selling and takings @drinks
XfaZYYZae@selling and takings @electronics
YiZZbZaZX@selling and takings @family
ZfdXXbdaU@selling and takings @giving money
ZjeaUeYZT@selling and takings @groceries
XfaaZaabY@selling and takings @hobbies and garden
ZhaaXZaaW@selling and takings @household things
gUdYeZaaW@selling and takings @insurance taxes and fees
dcZdVdaaU@selling and takings @meals and snacks
ViaaYZbaY@selling and takings @people and firms that pay
beXdcbYaU@selling and takings @receiving money
iWXccYZaY@selling and takings @rent and housing
VjaaZZaaX@selling and takings @savings and investments
cicYXZabW@selling and takings @selling and takings
VcgdXacXY@selling and takings @times and dates
TiaaYYabd@selling and takings a
VfYZdYaad@selling and takings at
WhaaZaaaY@selling and takings ban
TlZZXXabc@selling and takings cai
WgaZZZZad@selling and takings cu
XcXdXYcZf@selling and takings for
XdYZgeYXY@selling and takings it
RlZZYZabb@selling and takings my
XfaaaaaaY@selling and takings old
hZZZcXbbW@selling and takings out
aYZaYfZcY@selling and takings that
WfWYUgZZh@selling and takings the
faeYYZZaX@selling and takings tren
XiZZYaaaY@selling and takings ve
ZaZZaZgaY@selling and takings vo
iYYacZaaU@shops and brands #
lcVXbaYZW@shops and brands $
cbdbXXYWg@shops and brands .
RedaeXXZg@shops and brands @asking
cebYeYZZV@shops and brands @buying
YeWgXdZaW@shops and brands @giving money
gWaaZZabY@shops and brands @groceries
fXaaZaaaY@shops and brands @household things
gXaaZaabY@shops and brands @meals and snacks
faZZYabbV@shops and brands @places
YfWgXbXaa@shops and brands @receiving money
RnZZXdaaX@shops and brands @refunds and paybacks
XjaYXeZaX@shops and brands @selling and takings
cbgXcXYZY@shops and brands @times and dates
daYYYfaYZ@shops and brands @wishing and planning
gZbXYYbab@shops and brands and
bXYaYZbaf@shops and brands at
UXabYabbi@shops and brands do
iUaaZaabZ@shops and brands for
XYaaiZaaY@shops and brands la
ZZZYfdZaY@shops and brands one
hZYXeYaZX@sports #
ieWXYbYXc@sports $
hUdeWWXXf@sports .
XYfXdaaba@sports ?
iWaZbZaaX@sports @clothes and shoes
gXaaYabaY@sports @cosmetics and hair
hXabYabZY@sports @deleting
hWaZXcaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
gWaabZaaY@sports @selling and takings
iVaaYabbY@sports @sports
hXZaYabbY@sports @tools and materials
WgaaYdaZY@sports @travel
XWZagcaaZ@sports @wages and income
hVZdYZabX@sports at
gXYaYdbaX@sports on
XYZagZaad@sports to
gcXWVbfXb@subscriptions
iVZfYZYaY@subscriptions #
oeYYVcWXW@subscriptions $
iXZZUbafW@subscriptions @correcting
eXZZXZYgb@subscriptions @feelings and greetings
YiaaYaZbX@subscriptions @giving money
hWaZZaabX@subscriptions @insurance taxes and fees
lWaaYaZaW@subscriptions @subscriptions
UgdddYXaW@subscriptions @wages and income
dZYZZZhYZ@subscriptions co
YaYZZamaV@subscriptions nay
fhcZYXXYX@times and dates $
YUefbZbYY@times and dates ?
giXcWXabU@times and dates @alcohol and going out
ZWbgaZZYb@times and dates @asking
gXYZYebbW@times and dates @baby things
YXhZZcaWc@times and dates @buying
aZTUlfcVb@times and dates @correcting
gTcecXZZX@times and dates @cosmetics and hair
WaadZhXUd@times and dates @deleting
hTZgUcZZc@times and dates @drinks
gXZaYcZaZ@times and dates @electronics
gXchYUYZZ@times and dates @groceries
iXVdVbcZb@times and dates @loans and debts
iXZdbXYZY@times and dates @meals and snacks
kTbaWcZaZ@times and dates @medicine and doctors
VbcdbdaVZ@times and dates @refunds and paybacks
gUXadbZYb@times and dates @rent and housing
cbXfdZZZT@times and dates @savings and investments
ceWhbaYaT@times and dates @shops and brands
WiYXXdaab@times and dates @sports
bYYYZZiYb@times and dates @subscriptions
cZeeVZWbZ@times and dates @travel
bfabbZXcU@times and dates @wages and income
ZcadZWWYg@times and dates @weather and sport results
fUdYbZYYe@times and dates a
aaYaZhZYa@times and dates added
YZXjZZabY@times and dates against
WYZfXfXda@times and dates all
gadcVWdZV@times and dates an
XgZaYaeaW@times and dates as
YgVXaYYai@times and dates at
UhYddYYZa@times and dates ban
gYZeXaZbW@times and dates be
XWWWffdYc@times and dates bi
hWaZaaabX@times and dates binh
YZZYZZbbg@times and dates bring
bXYZhZaaZ@times and dates btw
XXfedYZZX@times and dates bua
cYYfZcabW@times and dates ca
aecZbdaWV@times and dates cai
VXaVdaabk@times and dates chi
YgaZZaabX@times and dates chia
gXZZZZdbW@times and dates chung
aXiebVcXW@times and dates co
VgYeXZaaa@times and dates cong
XYZZWabbj@times and dates crazy
dbYZYYfaX@times and dates cu
YWfbXYaZg@times and dates da
XfYcYYZac@times and dates dc
eTdXbdXZe@times and dates di
YdYYXZZbi@times and dates doi
ZiaaXZaaW@times and dates door
XgYfZZZbW@times and dates du
YYYfYZZZf@times and dates e
XYaaXZbbh@times and dates floor
YfZcZVgWb@times and dates for
YgYZXYaae@times and dates ghe
ZVeUdcgeT@times and dates ghi
bhbWXYYXf@times and dates gio
ZZXYYdaaf@times and dates gium
XYVgXYgfX@times and dates go
XgdaYaYbY@times and dates gom
XcbaXbYZf@times and dates half
kUaaXZaaa@times and dates hand
XYXjZZZab@times and dates het
WZZcZZaah@times and dates hoi
WWZYZaaal@times and dates hop
YZaZhaYbZ@times and dates huong
XZZZZaZaj@times and dates im
YZZaYZaZi@times and dates keu
YYYZYfZaf@times and dates kill
ZZWgZZWag@times and dates ko
eYfceVWZW@times and dates la
dcVgdYYaV@times and dates lai
XYVeXdgXe@times and dates lam
dXYXXaaaj@times and dates left
ZWaaZZbbg@times and dates lets
UXYZXabbm@times and dates lien
eTdfXXbZa@times and dates me
dcdeUXYaa@times and dates minh
XcXWgddXZ@times and dates moi
XYYZkaabY@times and dates muc
WebZVcdYd@times and dates my
WWXaWZebl@times and dates nam
VdebXXfZY@times and dates nay
YYZfZZZad@times and dates ngon
bedfXXYaU@times and dates ni
YVZWeXdfb@times and dates noi
WUWYWaeaq@times and dates nua
bXYZXaZbi@times and dates o
abYXXZZak@times and dates old
adTeaVeba@times and dates on
WccZjhZUT@times and dates one
aZhWeXYZc@times and dates out
VVZaVabbo@times and dates phai
VXfXYZaai@times and dates phong
gVYYdabbY@times and dates phu
YYgYdcYYY@times and dates put
UZjjTWYYe@times and dates qua
cWbXYYXeh@times and dates ra
WjZfXaZaW@times and dates rate
YZZcbZVZh@times and dates roi
afZYYaZaZ@times and dates sau
YWaekbWXY@times and dates so
YXYYaaeag@times and dates starts
bWZZfYgZX@times and dates sua
bWheeYWYW@times and dates t
gWXeYZZZb@times and dates than
XXYZiZaac@times and dates thanh
YXiXXcZYe@times and dates that
bcbZfXZZW@times and dates the
XbZZXbaag@times and dates they
YXXXeZbbg@times and dates thieu
YZcXbWfeX@times and dates thing
dYfaYZZaZ@times and dates three
YeWWYaZai@times and dates thu
ZZYfbZdaX@times and dates tien
dVfYdbZWa@times and dates time
ZVdhcUWae@times and dates to
dYYZZZZag@times and dates too
XYXiZZZbb@times and dates trieu
acXYUYeai@times and dates truoc
YZZYZZbag@times and dates viet
cYajXYbZW@times and dates voi
gWaaYaabZ@times and dates w
fYgfZeWWS@tools and materials $
VfcYXdXZd@tools and materials @alcohol and going out
aWeXgbYdV@tools and materials @car fuel and parts
gWdZfYYYX@tools and materials @correcting
dcWZWbYiY@tools and materials @deleting
dcWYVeYag@tools and materials @family
TWcegeXWc@tools and materials @gifts and occasions
beaZUdbYa@tools and materials @health and units
bVaZceZXd@tools and materials @household things
ZWXXgbbYf@tools and materials @insurance taxes and fees
WaaYgcYYb@tools and materials @meals and snacks
YcZbgaYYY@tools and materials @savings and investments
cVadeeYYX@tools and materials @school and books
ZdbZZecVa@tools and materials @times and dates
feaXVacbV@tools and materials @tools and materials
gadZcZcVV@tools and materials @wishing and planning
UfaaYXaah@tools and materials a
agaaXZabX@tools and materials be
acaZXYYhY@tools and materials da
caYZXYZga@tools and materials de
dXYZYgZYc@tools and materials di
aaYaYcYgZ@tools and materials ghi
gWZZbZdZX@tools and materials lai
fYaaYaaaZ@tools and materials n
hVYYdabbY@tools and materials phu
ZZfaZZaaZ@tools and materials tren
iRXYaXaai@transport #
icWXdcYWZ@transport $
bccfWeUVb@transport .
hWZeYZabW@transport @car fuel and parts
eXZZYhaaW@transport @deleting
gXZaXZbab@transport @feelings and greetings
eacbUcYZb@transport @giving money
YiZZXZbbW@transport @meals and snacks
iZZZWgaZV@transport @places
kVaZYabbW@transport @rent and housing
dXYYYaabg@transport @tools and materials
eUfXYaZac@transport @transport
hWabYaabX@transport @travel
eXYZXfbbX@transport @weather and sport results
YcYZXdZYf@transport at
iZaZXbaYW@transport di
fUYZfYaZb@transport for
WYaaXYbal@transport leaves
XfZaXeaaY@transport om
eWaaXfaaW@transport ra
eWZZVbaaf@transport so
gXabZZabY@transport there
hXYYeXYab@transport to
dWcgXYZbY@transport tu
iWaaYabbX@transport ve
jZdXSbZZb@travel #
ieWXaeXYX@travel $
aZebZVhVb@travel .
aUagdZWeZ@travel @asking
YcfVcgZWZ@travel @buying
YWYdhYXYe@travel @correcting
ZUZZffZXd@travel @family
ZgaaZZabX@travel @gifts and occasions
acgdXZZaW@travel @groceries
gXaaYZabY@travel @meals and snacks
cYZZXaaaf@travel @people one pays
cWYZYXeZg@travel @pets
haaYcYZaV@travel @places
XfecWaaZV@travel @receiving money
ZjZbXcZYW@travel @refunds and paybacks
YYYaZabbg@travel @savings and investments
bYfeUdXXb@travel @travel
VifaXZaaX@travel @wages and income
YgZZZZeZX@travel biet
VXYcegadV@travel co
jUYZXaaad@travel for
XZfYXaWhc@travel ghi
hYZaYZaaY@travel in
WYZaZZaaj@travel lands
YYaaZaaag@travel leaves
iWbbYZbbV@travel ly
kWZaYabaW@travel on
YZaafYaaa@travel one
VWZZifYdX@travel phai
hZaZYZabY@travel ve
cZYgZYWZd@travel voi
XgbaacYYY@wages and income
cgdaVfYZT@wages and income #
alYWaaXYb@wages and income $
eXXcYZfaX@wages and income ?
UcbefUcaY@wages and income @asking
hVZZcYabY@wages and income @baby things
YYXYfceWc@wages and income @correcting
YXcaWmZYY@wages and income @deleting
lTcbWeYYX@wages and income @family
UiYYWdaeY@wages and income @feelings and greetings
WedWWkZYY@wages and income @giving money
dfXaTcbaY@wages and income @groceries
gaYdWbYYb@wages and income @health and units
VZYfdXaae@wages and income @hobbies and garden
ViaaYZbaY@wages and income @household things
cgYXWYZad@wages and income @insurance taxes and fees
UkaZWYbbZ@wages and income @meals and snacks
lZZZYYaaW@wages and income @people one pays
edfXWYaaX@wages and income @rent and housing
ViaaYabaX@wages and income @repairs and services
ZgZZaZabZ@wages and income @savings and investments
cXXfVbZZf@wages and income @school and books
WdaZYZfbY@wages and income @selling and takings
WgZaZZbbZ@wages and income @shops and brands
PidbZcaXa@wages and income @times and dates
TaadXjdXX@wages and income @tools and materials
TecYddeZV@wages and income @wages and income
VZabaccdZ@wages and income @weather and sport results
WabbdYXWi@wages and income @wishing and planning
XZcfYYcaZ@wages and income and
XhZZYabba@wages and income binh
YYaaZfaaa@wages and income bounced
WWZZXlZgX@wages and income cai
WabZfZabY@wages and income cong
VnaZVaacX@wages and income cua
cZYgWeZZY@wages and income di
cgecUaYaV@wages and income for
TgfaXdbYW@wages and income from
WibYXabbX@wages and income giai
WhZZcYaaY@wages and income her
YfZZeZaZX@wages and income hit
WefbUbcYZ@wages and income in
gdXacYaYW@wages and income it
bjZZWZZaY@wages and income jar
pTaZWZZbX@wages and income kho
YWaakYabX@wages and income la
YWaZYbZbi@wages and income len
SghWbZaYa@wages and income me
XVZfYYZZk@wages and income minh
YZXhZZabZ@wages and income minus
hVYZYYZah@wages and income my
RkbXgYaaW@wages and income nay
iWaaYZbbY@wages and income nhan
YgXXcZYZe@wages and income of
hWZbZYabZ@wages and income off
XXhdXadZX@wages and income only
WidZWdaZX@wages and income out
hbYaWbabW@wages and income phe
YcafXaabX@wages and income q
hVYZXjbZW@wages and income ra
UkYYbdZZY@wages and income roi
UcfYfZabW@wages and income t
bYaaaZXXh@wages and income the
XhaZYabaZ@wages and income their
aYfdhXXYU@wages and income to
gWZaZZaZd@wages and income tom
WehbcXXZX@wages and income tu
YWZYhYbZe@wages and income vao
WiaaXZabY@wages and income ve
YfaaYaabZ@wages and income vien
ZWZfZagaX@wages and income voi
cXZcfZYaY@wages and income went
UiYeZZaaY@wages and income xe
aaccWYXYg@weather and sport results #
gZZabXaaY@weather and sport results @car fuel and parts
WXaZgcZdW@weather and sport results @correcting
caXaXYZZh@weather and sport results @deleting
cUZZeXYYj@weather and sport results @feelings and greetings
bWYgYeaaX@weather and sport results @gifts and occasions
fVaZZZaad@weather and sport results @pets
adYXYZZag@weather and sport results @places
bdeYZbcYT@weather and sport results @receiving money
gcaZYYbaW@weather and sport results @school and books
bgZZZZbaW@weather and sport results @selling and takings
ddadTXYXg@weather and sport results @times and dates
dgYaWXZZa@weather and sport results @weather and sport results
ZZaaYZaZg@weather and sport results again
gWaZYeZaX@weather and sport results bai
geXXZYeaV@weather and sport results co
XhaZZabbW@weather and sport results do
dXYZYZZZi@weather and sport results for
YZZZZaaag@weather and sport results hoai
XYdWXdYah@weather and sport results la
XYaYaZZak@weather and sport results nhu
YYYaYgaac@weather and sport results one
fWYYcabbY@weather and sport results phu
cbgWXbZYb@weather and sport results roi
ccZafXZaV@weather and sport results so
XdVWcjYZb@weather and sport results the
VTbcZacdg@wishing and planning
ZdXabZXXi@wishing and planning #
gcUbdTVah@wishing and planning $
TUgiVaXgc@wishing and planning .
VQdZXbeeg@wishing and planning @asking
LaYYWebbr@wishing and planning @buying
aWbgfaXYY@wishing and planning @cosmetics and hair
cTYfbYadb@wishing and planning @deleting
cXbYWYabh@wishing and planning @drinks
ZegVVZWcf@wishing and planning @family
dYVcUagca@wishing and planning @feelings and greetings
WXfZYYaai@wishing and planning @gifts and occasions
TTbbVdadl@wishing and planning @giving money
YVecaZVcf@wishing and planning @groceries
fYWedWaXb@wishing and planning @health and units
dWaaXZaag@wishing and planning @household things
aeYYWfYZb@wishing and planning @insurance taxes and fees
caYYWYabi@wishing and planning @meals and snacks
aZbXXYhZc@wishing and planning @people and firms that pay
XacaVbdVh@wishing and planning @receiving money
fYaYWdYbb@wishing and planning @refunds and paybacks
fWWfXXecY@wishing and planning @religion and donations
fXYZYbZad@wishing and planning @rent and housing
XYaafZfZY@wishing and planning @repairs and services
VXaZZZZej@wishing and planning @savings and investments
baZYYZaaf@wishing and planning @school and books
VUdYYYdbk@wishing and planning @selling and takings
ZQbeVbebf@wishing and planning @times and dates
XeWiWXaab@wishing and planning @transport
dWadXZYZf@wishing and planning @travel
aZTZYadaj@wishing and planning @wages and income
TZagbbbYb@wishing and planning @weather and sport results
YZVfeTYgb@wishing and planning @wishing and planning
VbdXeccZY@wishing and planning @work done for others
VbYYVaeYl@wishing and planning a
VXbbYZaZk@wishing and planning about
XZaaXZabj@wishing and planning afford
gXaaZZbZY@wishing and planning again
ZaaaZYZhY@wishing and planning anymore
VXaZYZbZl@wishing and planning at
VTWXpbZZf@wishing and planning be
ebdaWgbWU@wishing and planning cai
YZXXUdadh@wishing and planning co
cVaaYaZbg@wishing and planning cua
WYYXXcYhh@wishing and planning di
fXaZZZZdY@wishing and planning do
aaYZZZYah@wishing and planning doc
XVYYbeaYj@wishing and planning dua
WWaaXZbbl@wishing and planning for
bcaVbVehU@wishing and planning ghi
XXYiWZbae@wishing and planning gium
fYaeYYaaW@wishing and planning ho
cZcXaYgZW@wishing and planning ky
ZYZcfYeZX@wishing and planning la
bWbYZhYYc@wishing and planning lay
XYaaWaabi@wishing and planning len
XZXXaYgZh@wishing and planning me
ZaZZZXYmX@wishing and planning mind
VcXYYcfZf@wishing and planning my
aUYZeXcZh@wishing and planning of
YWeZWZZaj@wishing and planning on
WXaaYZaai@wishing and planning phai
eXYffWYZZ@wishing and planning ra
bXZajZZaX@wishing and planning read
XZaalZZaW@wishing and planning say
XZZcYaaaf@wishing and planning t
ZYmYZYZaX@wishing and planning ta
ZZYZaaZbg@wishing and planning thay
cXaUceaZd@wishing and planning the
YUaabZZgf@wishing and planning to
XYXiZZZbb@wishing and planning trieu
YaaZlYYYY@wishing and planning vao
YYZaaaZag@wishing and planning xiu
ZgbbZZaXZ@work done for others
biXXZYYab@work done for others #
elVWabXZX@work done for others $
VYefebUXb@work done for others @asking
eYZZYZfaX@work done for others @bills phone and internet
bZZaagZaX@work done for others @correcting
afdYYYcaW@work done for others @feelings and greetings
ZgZcYZaaX@work done for others @games music and films
YfabZaaaX@work done for others @gifts and occasions
bgZZXYabY@work done for others @meals and snacks
TiceXbcZU@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
WficUXXZc@work done for others @times and dates
fXaaZaabZ@work done for others @travel
WfdfWcYaV@work done for others @wages and income
bZeXgXYZa@work done for others @wishing and planning
WhgWZfXaU@work done for others @work done for others
WiaaYZabY@work done for others a
YfYYXZabd@work done for others at
aVZYababh@work done for others dead
XjcXWXbZb@work done for others for
YcgYZZZaX@work done for others from
XdfbYZcaX@work done for others in
XXYYZZiZg@work done for others me
YcahcYYZX@work done for others money
XgbXWZZbe@work done for others on
gXaaZaabX@work done for others size
YWZgdaabY@work done for others so
gXZaZaaaZ@work done for others subs
bebXgXZaV@work done for others the
XgaaZZaaZ@work done for others two
bdZZYZfaX@work done for others with
gdaVbTYVj^ #
teZSYVVUd^ $
XYYYYZYYq^ .
gcYadVWaa^ @alcohol and going out
WVhhVWgZa^ @asking
icYXbYWYd^ @baby things
XpZbYZZZT^ @benefits and allowances
iXbaXYXYd^ @bills phone and internet
kaXZWVdYb^ @buying
jYbbZVXXc^ @car fuel and parts
jbZZbUZYa^ @clothes and shoes
XUVWlYYic^ @correcting
laXXcYYYa^ @cosmetics and hair
WUYValZjX^ @deleting
kaaXaUYZb^ @drinks
kZaXbZWXZ^ @electronics
YhXYYXZaf^ @family
cZXYaYWYm^ @feelings and greetings
YhXXYYcXg^ @friends and flatmates
gagcZTYVb^ @games music and films
icaYaZXXY^ @gifts and occasions
jTZcacYYZ^ @giving money
icYcaWXXa^ @groceries
dbVXdVXbh^ @health and units
ieWfaXWWW^ @hobbies and garden
iZXXYbYYe^ @household things
lgZUYYZZW^ @insurance taxes and fees
ggaZTYaWb^ @loans and debts
kXYbbXXYb^ @meals and snacks
jZbdXXXXb^ @medicine and doctors
YidXYXYXe^ @people and firms that pay
hYYXeWZXe^ @people one pays
hbbZaYVWd^ @pets
dgWaXWaXe^ @places
ZiadXZWZa^ @receiving money
fdXYWXVjZ^ @refunds and paybacks
jbXaZUYcZ^ @religion and donations
kbXXaXZYc^ @rent and housing
hfYVeVaYY^ @repairs and services
ieZaWVXVg^ @savings and investments
haZYaXXYe^ @school and books
UlXeWbZXa^ @selling and takings
hibZbWYYT^ @shops and brands
kXWZfYYYZ^ @sports
jcXXaaeUX^ @subscriptions
lZaaVUZYe^ @transport
hYaYVacac^ @travel
XiZbYdXYZ^ @wages and income
cfWaXZWYh^ @weather and sport results
WVXaYVcgl^ @wishing and planning
XicdZZaXW^ @work done for others
dbWVgUVgf^ a
ZZZZZZZlY^ abort
dWZZfZaaY^ ac
hWaaYabbX^ accountant
VXaZjXZjW^ actually
edUfgUUVf^ add
hXaaZZZaY^ adobe
XhZaZZbaZ^ affiliate
bdYbeYaaU^ after
bXYYfXZiW^ ah
ZWhjWWbWa^ ai
bgaaYYZZY^ airport
WXaaYZaZm^ alarm
hWaaYZaaY^ aldi
WaqaWdXYU^ all
hWZZZabbY^ allotment
fdaXUYXYh^ also
ZXYhXZeYa^ am
ZZaafaZZZ^ amount
XfaaZbaaZ^ amy
kVaZUWabe^ an
dgZYYZaaX^ ang
YiXYWeXYe^ anh
afXXWYZZj^ anna
YYhZYZdaX^ any
ZZmVYaYaY^ anything
kUYZcVZZe^ ao
bbcVWVkVf^ app
YZZZZaaaf^ appointment
XYZhWXeYf^ are
XgZdZZaaY^ army
fWZZdabaX^ at
ZXaZZZaai^ ate
WiZaaabbX^ aunt
jVYYdYeYW^ auto
ZZYjZaZbX^ average
XYXYfXYff^ ay
agXYXYZZe^ b
UhaZZUYch^ ba
dbebUWYda^ baby
WjZaYaabY^ babysat
jWaaXZaaX^ babysitter
XgZdYaZaY^ babysitting
WgYWbefWX^ bac
jXZaYaaaY^ bach
cZXYXXXif^ back
gYaaZaaaY^ backpack
gYaaYZaaY^ bacon
gYaaZaaaY^ bagel
YgYiYZYYY^ balance
ZZYYcWkcX^ bam
WoUaWZbXc^ ban
fWZZYZZaf^ bang
iaXYdTZZb^ banh
eceXcaYZU^ bank
dfUlRUaZd^ bao
gXaaZZaaZ^ bap
YdWWdWfXi^ bat
gXaaZaaaY^ bath
gXaZYYaab^ batteries
WYXXZbaam^ bau
fVYebXXXf^ bay
fYaaZZaaZ^ bbq
XZXlZZaaY^ bc
afaaYZaaY^ bday
afXXTeYYi^ be
fYaaZaaaX^ beans
XgXWccYXf^ ben
XYaaZaaZg^ bench
XiZaYaaaZ^ benefits
iVZaeYaZX^ bep
gdXXXYaab^ bet
gbZYYaaaX^ bh
oRYZScYYh^ bi
jSaabWaac^ bia
fbaaXaaaW^ bida
ZYaZWXabj^ bien
oRXkXZYaV^ bieu
ZaagaZZaX^ biggest
gZYYccZZW^ bike
eXZZXZaag^ bill
XZiXZZYZe^ bills
kWYYdXZZa^ bim
cfYaWgZXV^ bin
icZaYYaZX^ bingo
aUZeWeZaf^ binh
chYaWZbbX^ birthday
iWYZYZZZc^ black
ZZZaaZZZh^ bless
ecYYXYZZg^ blood
WhYhYZZaX^ bn
XdSWVkXhc^ bo
hYaaYZaaY^ boba
icaZWZabW^ boc
kXYYWYZZf^ boi
iWaaXabbY^ boiler
kWaaYYabX^ bom
WhaaYaaaY^ bond
fTZZfdaaV^ bong
UfYXdYZZh^ bonus
hXaaZZaaW^ booked
XiYZWZaae^ booking
iVZcYZbbY^ booth
YYYZZZZaj^ born
TmZaZZaaW^ borrowed
hVWVeUkWf^ bot
agaaYZaaX^ bottle
tQYbXYbcV^ bought
fcZaYZZaY^ box
gaZXdXaZZ^ bread
cXXgXeZaX^ breakdown
XgYXdZaZa^ brewery
ZXhXfYZZa^ bring
ZXaafaaaY^ brisket
hXaaZaaaY^ broadband
fYaaZaabX^ broke
hWaaZaaaY^ brunch
aWYXcZZZj^ btc
eeXXVcYYf^ btw
nTaZXZabX^ bu
gYaaYYaaZ^ bubble
YgaaaZaaY^ bucket
nSYZbWZZb^ bun
XdZYZYZYj^ buon
gWaZeYaaW^ burger
YfaaZaaZZ^ bursary
jZXXaWZae^ bus
afZZZZaaZ^ busking
XXaaYaaah^ bust
kVaZVfZbW^ but
gWaabaaaX^ butter
hWZaYYabb^ buy
iXaaZZaaW^ buying
hXaaZZbaX^ by
XZYZYfYYi^ bye
laacXWYYX^ ca
VfqXWXYaX^ cac
XYXXYYvXX^ cach
efZZgXZYU^ cafe
PXbWljbSf^ cai
hcZZXYbaW^ cake
VVXYiYYYo^ call
hcbWTWXVl^ cam
gXaaYaaaY^ campsite
WaYTdbkTf^ can
WXWZXdYnb^ cancel
WYbcWYbXl^ cancelled
gUaaZYbad^ candles
jVZZXZaZd^ canh
fYaaYaaaY^ canteen
gYaaZaaaY^ canva
egYXVWeZa^ cao
bZYYkXZYa^ cap
eegWdVYYW^ car
fbYZZaaaY^ caravan
fhXgVXZZW^ cash
UlYYcfZXX^ cashback
hgYYXWZZa^ cat
YZgXYeZaY^ catering
deZYVYYYg^ cau
ccXWeWYYf^ cay
mVaaWYbaY^ cf
gVaaZaaaY^ chai
WjaaYaZaX^ cham
fdZaVXZZe^ chan
dUZajXVWg^ change
jXZZWZYgX^ changed
fXaaYaaaY^ chanh
YXaZZaaah^ chapter
aXaafZaaX^ charger
fXaaZZaaZ^ charity
eXZZYgZaX^ chatgpt
ZfcbUaVYh^ chau
ghXWeYXXY^ chay
ieaZWZaaV^ che
XYZZZZZYm^ cheers
gYaaYZaaZ^ chemist
bgZZYaaaX^ chess
XfahYQgYa^ chi
nVYYVYcZd^ chia
ZgZaXeaaV^ chich
gWaZcZaaY^ chicken
agcWWYYad^ chieu
dgYaXaaaW^ child
jXZZZabaW^ childcare
dbYXiXXXc^ chinh
jVaaZZaaY^ chipped
hWaaYZbbZ^ chips
fbZZYZabY^ choir
ZhZYXYYZg^ chong
XcZZYZZZh^ chopper
ZkaYXYZYc^ chot
WiYbTXdYg^ chu
QTVWgZbim^ chua
dWZYXYZZl^ chuc
ccXXXYgac^ chung
kWZbYYaaX^ chuoc
iYaaYZaZY^ chuot
YgXXVVhYh^ chup
gZZaZaaaX^ church
hUUejTXYg^ chuyen
gVYabZaab^ cinema
jZeYbWZaU^ ck
XeZZXZaah^ class
VkaZYZabY^ cleaned
fWaZXdabX^ cleaner
jVZaYZabZ^ cleaners
ZZXYZnaYY^ clear
cfXaWXZZf^ client
gYaaYZaaZ^ climbing
YXZZaZZjb^ close
cfaZYZaZX^ closed
WgdXUXlVc^ co
fZaaZZaaY^ coach
XgZaYZabZ^ coached
hXZfXZZZY^ coal
hXZaYabbY^ coat
ibYZZdZZV^ coc
XfZZdZZaY^ cockapoo
idXYZVZZb^ coffee
XenZWWWZa^ coi
ViaZZaaaX^ coin
gYaaYZbaY^ cold
fXaaZZabZ^ collection
oRZccdaZR^ com
hXaZZaaaZ^ commissary
WiYgcYXZW^ commission
ZZWjaaZbZ^ compare
gaZZbaZaW^ concert
hYabYZaaY^ conference
adVhdWXYc^ cong
ZZZZZaYZj^ connect
XYaaYaZai^ convert
fYZaZaaaZ^ copay
VYaamZaZX^ correct
XWaalaaZX^ correction
iWYhXYabW^ cost
gXaaYabbX^ costa
gYaaZaaaY^ costco
gXaaZaaaY^ cough
UWbbfeYYc^ could
hcYaXZaaX^ council
hWaaYZaaY^ county
XfaaZZbbY^ covered
gYaaYZaaZ^ coworking
YXaahaaaX^ creatine
gZaZYZaaY^ credit
iWaaYaaaY^ crew
gYaaYaaaZ^ cricket
gYaaYZaaY^ croissant
YYZaZhaaZ^ cross
XjYacXabW^ cty
ZeaaZZXfW^ cu
oUZZYaabV^ cung
ZcYYfeZZV^ cuoc
bcVfWVZai^ cuoi
gXaaYaabY^ curry
afZaWZaZc^ curtains
ZcYZYbZZg^ customer
VhZYXdZZe^ cut
aXYZYYiYd^ cuu
dakdRZXTd^ da
ViZadZaZY^ dad
eaeXYWWgZ^ dai
jUaeXVZZd^ dam
diYYbXXYa^ dan
aUYWVWchl^ dang
fgkbSVaYS^ danh
gUffWXXZb^ dao
haYXVWYak^ dat
gXaaYZbbZ^ date
iabaRbVXg^ dau
XhZZXYZaf^ dave
ckUaTZfYZ^ day
gXZZYZaac^ daycare
XjaaXZZaY^ dc
hYaYaaZbX^ dca
gXUXcbYjW^ de
YYYYZZZZn^ deadline
XZYaXpaXY^ del
SVXaXvZWd^ delete
YhZZZaaaX^ deliveries
ZZXZWjaaa^ delte
UZgWdbXXg^ dem
jVYbedYYT^ den
dYXYZYaah^ dentist
hUXYVjYhV^ dep
dfZaVZbbX^ deposit
igXeSVWWf^ di
aWaZYZaah^ dia
fWYZgYaZa^ diapers
YiXYWYYbh^ dich
QkkhTVUZb^ did
WYZZWeaZi^ didnt
WfZZYaaae^ diem
gaYdTYZae^ dien
hcYZaZaaW^ diesel
YVYXeZZYl^ dinh
fZYYbXaac^ dinner
ZZiYZaZaZ^ display
ZaZaZYZiZ^ disregard
UlZZYabaX^ dividend
UdieXZaaV^ dividends
XhaaYaabY^ dj
iYXXWTgcd^ do
abYYWeYZf^ doan
WeXjXYbbX^ doanh
YXkZVWXbg^ doc
YYdYYZaaf^ doctor
XYWbYYoYZ^ does
baTWjTabh^ doi
gXZaYZaZc^ dollar
dXaafZZaY^ domain
afZVaiVUf^ don
WkXedXZZV^ donate
iXZZYZaaY^ donated
pVeXcXZYS^ dong
ZVUUVdamj^ dont
fXaaYaaaZ^ dorm
ZcZZgcYYX^ double
aZaZYZaaf^ drank
XgaZYZaac^ drew
gXaaYabbY^ drinks
jVabXZabZ^ driver
WeXZWhZfX^ drop
iZaaYZaaW^ dropped
haZaYYaaX^ dry
YWmYYYabZ^ ds
VfXeZYYhX^ dt
daYXUWfZi^ du
pThXZZXeQ^ dua
XfbaZaaaY^ dude
XZSSUbapk^ dung
ZlYVVXYYj^ duoc
ccZXWYZXj^ duong
bbTaYYZdh^ e
hXaaYZaaZ^ ear
XfYdZaaaX^ earned
SWabuXZYW^ edit
iWfZXZaaX^ editor
ZfYXYZZZf^ eggs
YYZadYZhY^ eh
iWYZVZaag^ electricity
iXaaYZaaY^ emergency
YZZdYYYjY^ end
iYabXYbbW^ ended
bgaaYYaaX^ energy
iXaaZZabX^ english
hXabZYaaY^ enter
YakaYYaaY^ entries
mYabWWaZY^ entry
VXZaYqaYX^ erase
cfZZYaaZX^ etf
cfZZXZaaY^ etsy
WYlXaZZbY^ every
YXrWYZZZX^ everything
UgZaYZZae^ ex
acYYXZZZi^ exam
YZYYZbaZj^ expecting
lWXfWYZaY^ expense
UhffXYYaX^ expenses
ZaXXZZlYY^ explain
YZYZZZbZj^ export
VkZdXYaaY^ extra
hYaaZZaaY^ eye
gYaaYZaaZ^ eyebrows
gWdZYaaaY^ farrier
gXaaZZaaZ^ felt
WYaZYaaZl^ fever
aXiZYaaaY^ filter
hXZZYZaac^ finally
XYmYYZYaa^ find
fXabZabaY^ fine
jXZaYZaaY^ firewood
egXYdXaYY^ first
haZZYYabY^ fish
XdZakYZYW^ fix
dgaaXZaZW^ fixed
fYaaZZaaY^ flask
WgaaaaaaY^ flatmate
XfaaZaabY^ flatmates
dXYZXZZZj^ flight
bXYZYaZbg^ flights
gWZZWeaaa^ flowers
fWZZeZaaY^ flyers
XgaaZaaaX^ focus
abgdYUYZb^ food
hWaaYabaY^ football
ZaYZXcYlX^ forget
cXaafZaaY^ formula
VjZYXcaZc^ found
XcYZYYabh^ free
ViZeYZZaX^ freelance
YgXceXaaV^ friday
fYaaZaaaY^ frozen
eUfebXZYZ^ fuel
biaZYZZaX^ full
bgZZVYaae^ funeral
kYZZUYbac^ ga
eXZYXkZYX^ gach
iXaaYZbaY^ game
cWhYYZaaZ^ games
iWaaYZaaY^ gang
gTaaWZaah^ gao
VXaahYZZf^ gap
YgfYcYZZX^ garage
ZWZaYZaZj^ gate
pVYZVWaaa^ gave
gXaaYZaaY^ gel
UaXYXnXfY^ get
jYXYTaZYi^ ghe
fcVWbbgTd^ ghi
ajWVYXXZl^ gia
SgYXVYZap^ giai
gTXXeYYZi^ giam
bcpVVVYXb^ giao
fjZaUYabU^ giat
gQYZhaZab^ giay
WfZadZaaY^ gieng
biZaXYaaX^ gift
fbYZYZabY^ gig
ZZjZYYaaZ^ gimme
nTWaWXfYc^ gio
WWaaYZZZo^ gioi
dXZaYZYaf^ giong
XkZZZaaaW^ giu
aZYWYYsXW^ giup
XUfhUegYV^ give
cZbSaiicP^ go
ZZaaZZZZg^ god
iWWWaWeXj^ goi
haZZWZbaZ^ golf
YZZZZZbag^ gonna
YeXYYYYXl^ good
nOWWgeXZc^ gop
hgWYTVcYe^ got
cgXgWVaaY^ grab
iWaaZZaaY^ grabbed
fWaaZaaaY^ graduation
WgaZYYaad^ gran
XgZYXZaZf^ grandma
XgaaYaaaa^ grandpa
gWaaZaaaY^ grandsons
ZZYgaaZaY^ graph
fVYfVYZZf^ groceries
YXYfeZaaZ^ gross
VbZZeYZZf^ group
uMYbaZfaR^ gui
bYYZZZkYY^ guide
iWZaZZabY^ guitar
XXaaZaaag^ guy
fYaZZYZfX^ h
kdYZWYYaY^ had
XXaZYZZYo^ haha
XgZWdfZXY^ hai
mWaZYXaaY^ hair
iVYZdYaZa^ haircut
gdYZVYZad^ half
gWaaZbbbX^ hall
bfZYUYXZk^ han
SkXYfVYhX^ hang
cXYZZZZah^ happy
gXaaZZaaY^ hard
YYYeYYYZi^ has
ZfWbaeXYZ^ hat
VXigXXYac^ have
daXXfXXYf^ hay
WZXaXcYYm^ he
faZaYaabX^ headshots
hXaaYZaaZ^ hearing
YYZZYZaak^ heart
fXfYYaaaX^ heating
XgbaYabaX^ hedge
XZXXZZqYY^ help
bfaaYZaZX^ helped
bWYYXYZam^ hen
gVWcYWYXl^ het
YflXWYYZW^ hien
ZYaaZZaah^ highway
ZYZZZZZYj^ hihi
ZZjYZZYZZ^ history
ZYZaXXZZm^ hit
YZaZZaaah^ hive
YZZZYZZfd^ hmm
cdgeWXXXZ^ hnay
daZZWYZaf^ ho
djYZWhZVV^ hoan
geXYbWYZc^ hoc
YYZZZYZnX^ hold
cfYaYZbaW^ holiday
fadbWYVYe^ hom
ZgZZZdZaX^ homestay
XgaZYaabZ^ honey
eVVVfeYlT^ hong
fbYXVWYZl^ hop
agZaYZaaY^ hospital
iXaaYZaaY^ hostel
diZZXZaaU^ hot
VWUkUWlae^ how
YZWfYYeYe^ hows
WeZYXZZai^ hpg
YZmYZZYaX^ hqua
gUVfbcgYS^ hu
jYWdWYZZd^ hui
TmZZWYZYg^ hung
cXYXXanZY^ huong
dXaaXYZah^ hut
RZTWRkWrh^ huy
VYZaYaaak^ huyet
gePQefWag^ i
mVaZXdaaV^ ice
fYaaZYZaZ^ icloud
UWXXXahal^ if
ZZZaZXZjZ^ ignore
XYaZaZagb^ ill
TUXXWZmWp^ im
oTbcSWbYb^ in
gfceTXXaW^ income
fYaaZaaaZ^ ink
gYaaYaaaY^ inner
YZZZZZlZY^ instructions
fXaaZZaaZ^ insulin
ZhYYXbZZc^ insurance
ZiZZZZaaV^ interest
lWZZXZabY^ internet
cWZaYZaaf^ interview
ThXZdXZZg^ invoice
gVaaXZaad^ iphone
ZfaaZZaaY^ ironing
UXhdUVlYb^ is
eVXYlWXWg^ it
TUWWmgWah^ its
gWXZeZZab^ ive
hXaaYaaaY^ jars
gZZacZaaV^ jeans
ahZZXaabX^ jo
VVWfefXZe^ job
XhZaYaaaZ^ jury
gXbVebXXd^ just
WYXXbfchY^ k
VchWWVXif^ ke
gXaaYZaaZ^ kebab
ZYYZXYZgh^ keep
hTYYcXaZg^ kem
idZZXYaaW^ keo
bVXWXZfZl^ ket
gXaaZZaaY^ kettle
YcZZYZZZi^ kevin
jYZaYZaaY^ key
YhbXYZZVf^ khach
jUYZWXabg^ kham
haYYbXXXe^ khan
iXZaYaabW^ khau
fXZZYZZZg^ kho
jRYcWfWZe^ khoa
eZZcgXYeQ^ khoan
dXZaXYZZi^ khoang
XYZZYXYsX^ khoi
PWTUhgWpf^ khong
jXYYcYZeX^ kids
VhjdXYYaU^ kiem
XdZZXkZZY^ kill
fXaZZaaaZ^ kiln
YXZYfaZfX^ kindly
hVYafZaaW^ kinh
hYZaZZaaY^ knee
SUUUkeemW^ ko
hXaaZZaaZ^ kota
aXZamYZZW^ la
iXZaYZbaZ^ ladder
XgZaZZabY^ lady
cmVeSXWYf^ lai
dgTYXXjWb^ lam
ckhXTVcYY^ lan
VmYXVXZga^ lanh
XiZZXYaZe^ lap
mTaabbaaU^ laptop
iXaaYZaaY^ laser
gXaaYZaaZ^ lashes
aXeacbVWg^ last
UWeYVXYjk^ lat
YaZZZZYia^ later
fZZZYZbbZ^ latte
kbYbVWYYd^ lau
hXaaXZaaY^ lawyer
kabYdaXYT^ lay
kdaaWYZbV^ le
YYZZYYZnX^ leave
XhaaZaaaY^ lee
eaYfYZZaX^ left
gYZaZZbaY^ lego
egaZWZabV^ len
gXaaZaabX^ lens
mYYZYZabV^ lent
XgZZWZaae^ lesson
eWiWWVXkX^ let
UWYYcYXhk^ lets
dWZZYZZYi^ level
eaXYeeaaU^ li
ZhZaZZaaY^ library
ZYmXaZYbX^ lich
hXaaYaaaZ^ lidl
XYlcZYZaX^ liet
WXZZXZYZp^ limit
SgXbUeYYl^ linh
XWuUXYdaW^ list
YhZaYabbY^ livery
dTVeVgbcc^ lo
XfYagYZZY^ loa
efXXdXXXc^ load
VXZbXpaYX^ loai
fdZaYZabW^ loan
iXaaZZaaX^ loaned
fXiZYYZaX^ loc
hXaaZZaaY^ locksmith
WiZZZaabY^ lodger
eZdYYWYWh^ log
XgaaZaaaZ^ logo
TgggWWWYc^ loi
XXYYYeZZk^ lol
ZUXYlgYcV^ lon
cdXYXYZag^ long
XYkZZZaaY^ look
WXbZYZbaj^ looking
gdXXVXZYj^ lop
YYZZYjbaX^ lose
kXXXXXZag^ lost
iWaaYZbbX^ lot
ehXYYZaaX^ lottery
YcZZYZYYi^ love
bWgYibYZV^ luc
hcXYaWZZc^ lunch
iVaaYaabX^ luoi
YiaZYZZaY^ luom
amXZdWbZS^ luong
jVYYWYYdf^ luu
YgaaYaaaY^ lyft
gYZZZYgYW^ m
YibXTWWdj^ ma
iXaaZZaaY^ macbook
WmYYXabbV^ made
gYaaZZaaY^ magazine
VcVWWYZeq^ mai
iWabYZaaZ^ maids
TaXXpWYYf^ make
gdaZWZaaW^ makeup
cWYZfYdab^ mang
fXaaZZaaZ^ mango
iXaaYaaaX^ map
dbgYYYaZX^ march
YaZYYaaai^ maria
ZYZajZYaZ^ mark
WieXYZaaX^ market
WZZYaaZaj^ married
hWaaZabbX^ massage
ebWWbXaYg^ mat
fYaaYaaaY^ matcha
fXecXZZZY^ materials
XgZaZabaY^ maternity
bZZZZYZZh^ maths
ZbZYYYaah^ max
efjUYYdXT^ may
alWXRccYd^ me
gXaZXYaad^ meal
XYbbhZaZZ^ meant
hVZZXZaac^ medicine
aWZZYYZZl^ meeting
eUaZfaaaX^ men
gXYYYfaaY^ mess
ZYZZYZZYm^ met
hXaaaZaaY^ metro
lRYYeZZYb^ mi
gcYZdYYZX^ mic
aZaaZYaaf^ might
WiaaZaaaY^ mileage
fcYYaXZZb^ milk
YXWhYXdXg^ minh
WhaaYabbY^ miss
cUlVZVdXg^ mo
kZXcQWgWd^ moi
adYZXYZah^ mom
fYaaZZaaY^ moms
XiWcXWYXj^ money
dZYfaaZZX^ month
eeWjXZXZW^ monthly
XeYZZYZZh^ morning
hWeYcYZZW^ mortgage
beXeVXXZg^ mot
WcYYoYYZW^ move
iXZZXZaab^ moved
gYZaZZabY^ movie
XgaaZZaaY^ mowed
gXaaZZaaZ^ mpesa
WhZaYZaac^ mr
UidXYXYZg^ mrs
hVZXbXaaf^ mu
pUZbVXZaa^ mua
aeYXaWXYj^ muc
XhYZWYZag^ mum
gZZZYYaaa^ mums
WgZZZYgZY^ mun
fXXXaWaai^ mung
XkVXYWgYd^ muon
hYaaZZaaY^ museum
cfdVYVXXi^ my
YYZZdXYlX^ nah
iXaaZabaX^ nail
bcVfVWXXm^ nam
fdZaXZaaX^ nan
XhaaZaaaX^ nana
bVYZYeYYk^ nang
jWabXYabX^ nanny
pYZbWYaaT^ nap
hYaaYZaaY^ nasi
WhYdcZZaW^ nau
ZZZacYagY^ naw
dbgUWeTYf^ nay
WXXYdYhWi^ need
ieaZWYaZW^ needed
WhaaZYaaa^ neighbour
kUdZfXZZU^ nem
eYXlWXZaX^ net
hWZZYYZad^ netflix
VWYaYZdbk^ neu
XZYZYbZhc^ never
oXXYZWYZd^ new
XXfYWZZah^ next
VfWXXZfZi^ ngan
ZTcfbXWZj^ ngay
adXXcWXib^ nghi
VgZZZZdYb^ ngoai
hVZZXZaae^ ngoi
dWZZXZZYl^ ngu
YYYYZYYoY^ ngung
SnabWXaba^ nguoi
YgXWYWZYm^ nha
SUYZYaact^ nhac
RVZaqVYgb^ nham
fjWcXXZeQ^ nhan
hYaaYZabY^ nhang
ebUVdbhWZ^ nhap
VnaYYaabW^ nhat
mUZgXXZZW^ nhau
VYaZYaZak^ nhiet
XYYaYaaZk^ nhip
VhbWYcXYh^ nho
VgYdZZabZ^ nhom
bXaafZbaX^ nhot
VjZbeWaaV^ nhuan
YWldaYXbX^ nhung
hWaaZZaaY^ nhuom
YZaaZZZZh^ nice
gXYdYaaaY^ nieng
YgeWWXZZe^ night
ZVVSgcZje^ no
XXaaZYaZk^ nobody
adXXfVdVf^ noi
iWaaZZaaY^ non
WWaYaZZam^ nong
iWbaYabaX^ noodles
rSaZXZbbV^ nop
XXZYedXjW^ nope
YUWXdZdkb^ not
lWYZdYZaY^ note
YZZaaZajY^ nothing
hYZZZVYdd^ nuoc
gVZhZaZbV^ nuoi
ZZZaYYZkZ^ nvm
gXUWfUXgf^ o
iVaZWZZZe^ oc
iXaaZaaaX^ offering
gcZZYYaaX^ office
aZVXcaWhe^ oh
WgZZYdZYb^ oi
hXZaZaaaX^ oil
faWZXYadc^ ok
cYZZZZZYg^ okay
YZZZZZZZj^ oke
UmZZXeZZX^ old
hcWYUYZed^ on
ZbWWfZXXj^ one
XgWceVbYb^ ong
WjaaZaaaX^ online
TcdWdXZZj^ only
TWZYmhYeU^ oops
iWaaZZaaY^ op
dahYXYYZZ^ open
gXZaZaaaY^ opera
XZYYZZaal^ order
hWaaZaabX^ ordered
fXaaZaaaY^ organ
ebYYWYZZh^ our
gWaaZaaaY^ overdraft
VjYfYZaaX^ overtime
lTabZZaaY^ owed
VgaaXZaad^ p
fXZadZaaY^ pad
XYZZYaZZl^ page
tVXZVWcdU^ paid
hYaaYYbaY^ paint
XfaaZaaaY^ painted
fYaaZaaaY^ pair
afaaYaaaY^ paper
VcYZcZaaf^ parcel
TpaaWXbbX^ pass
ZXaaYaaah^ passed
WfZZacaaY^ patreon
biWWZXaac^ pay
WkZaYZaaY^ paycheck
UjXXYYZah^ payday
jXaaZZbbU^ paying
abXZZYaZh^ payment
YYlYZZZaZ^ payments
VkaYYaaaX^ per
YZZZZZZZi^ perfect
bagZYZZZZ^ pet
fWYYaXaag^ petrol
hUYZaXfYb^ phai
faWhfWYZT^ phan
fXfZYZZaY^ pharmacy
jcZZUcaaV^ phat
nVXXYXYae^ phi
XWXYfZZZj^ phim
mUZZcWYaZ^ pho
kUZZaYZac^ phone
debVcUXXh^ phong
jZaaWaZbW^ photo
ZicYdYYZV^ phu
fdZZXZaaY^ phung
YgZaZYaaY^ phuong
jUZZdbaZX^ piano
WcYYYaaah^ pick
ZXYhfYZZX^ pie
fWaacaaaX^ pilates
kVaaXZaZc^ pin
YZZaZZZah^ ping
iWaZYZaaZ^ pitch
WjaaYZaaY^ plasma
hXaaZZaaY^ plasters
bYZZYZZZi^ play
XgaaZaaaY^ played
abbWcgXXb^ pls
dfYWeYaZX^ pocket
dhYYYZbbW^ poker
WhaaZaabX^ pony
iXabXaaaX^ postage
YgZaYcaZX^ pram
fXaaZZaaZ^ praxis
fXZadYaaY^ prescription
jWaaYaaaX^ printing
XiaaYaaaY^ private
VgZZVXaaj^ priya
ZZZZYZbbf^ priyas
YXXlZZabY^ profit
hcZZXYZZa^ propane
gYaaZaaaZ^ property
aYaZZZZah^ ps
XiZZXYaZd^ pub
hXaaZaaaY^ public
ZYlXYZaaY^ pull
gYaaZZaaY^ purchase
gYaaZZaaX^ purchased
fXaaZaaaY^ pure
jaTVkVVWh^ put
oSdZUYaab^ qua
ehdcYWXaS^ quan
bUYaWgZZi^ quat
cfYYXYZhX^ quay
kVaaYYbbX^ que
hWXZbaVdd^ quen
lWaaXWabY^ quet
XXXYYdYgf^ quit
gaaaZZaaX^ quiz
kXZaYZZZY^ quolo
gaVfcXdYU^ quy
gXaZZZaaZ^ quyen
gXaaYabaY^ r
ccZYYYYZg^ ra
dWZZYZaZi^ rain
XgZZYYaac^ rained
fXZZadaZY^ ramen
cbZZXYaZg^ ran
cXcbVWgZc^ rang
YYZYYZaaj^ rank
YYXZaZbbh^ rao
gcXfWYZaX^ rau
WehXWYYZh^ read
gXaaYZabY^ reading
heXaXZaaW^ received
ZZjZZZZZZ^ recent
YgaaZaaaX^ recieved
jWYbaXcaX^ record
agZaYZaaX^ recycling
hdZYXYZaY^ red
XgeYYZaaY^ referral
ZlZbXXbaW^ refund
jYaaXZaZX^ refunded
jXYZYaaaY^ rego
jVZaZZaZY^ reimbursed
jVabZZaaW^ rem
WYZaZZYal^ remind
TXXaXubXX^ remove
YZZajZZZY^ rename
gWabZZabX^ renewed
icWaaXYZa^ rent
WiZaYaabZ^ rental
ZfZaZZbbY^ rented
jVZZZaabY^ repaid
hXZaYaabY^ repaired
eXfYYaaaX^ repairs
WYaahZaZY^ replace
ZYYmYaYZY^ report
YYZZZaaah^ resting
XgZaZaaaY^ retreat
cYZaZZagY^ return
haaaWcaYX^ returned
iWZZYaaaa^ rice
fXZabcaaX^ ring
fYaaZaaaY^ rings
gWYdcYaaY^ roses
hXZZXZZZd^ rot
WiZfYZaZY^ royalties
gXaZfZYZY^ rrsp
ifZZcWaZT^ rua
kVbaXZaaY^ ruou
bjXYUeYeV^ rut
ieaaWYaaV^ sac
nShYXYabU^ sach
ZZZZoYYYX^ sai
jYaaXZaaY^ salad
VnXXcWZZc^ salary
WYaZZZabh^ sale
XgZZZaaaZ^ salery
XhZZZabbY^ sales
XiaaYZaaY^ sallary
XnZZYZZZX^ salry
cdXYXYaYi^ sam
hUZZdcabV^ san
gffZRWXab^ sang
RUdcVWlWk^ sao
SVZdVXZfp^ sap
ZgYZcZabW^ saturday
dWXhYYXYg^ sau
kXZaZabaV^ save
hWXdYZZZb^ saved
aWaZZaZah^ saving
VXZZYYaZp^ saw
XjaZYaaZY^ scholarship
cfWdTbZaa^ school
kVaaYZaaY^ scooter
XXZZXabal^ score
WeYZXiZcX^ scrap
fYaaZaaaZ^ screws
dYZZZZgZY^ sd
YZkYZZZaY^ search
gXXXWYbah^ season
deXWfdZYU^ second
WXmXbXWYh^ see
gXabYZbbY^ self
XYaZZYabh^ selling
dVeYWYYZk^ send
oSZZVXaae^ sent
WjVWVcaah^ sep
gWaaYaaaZ^ service
ZTXXjYXZl^ set
jUaaYaaaY^ settled
WhaaZaaaY^ settlement
gWZZZZZaf^ share
WYZZYdaYk^ she
cYXXfYZae^ shift
heYZUXZac^ ship
XXZZYZaal^ shoe
jUZZWYaaf^ shoes
YlZZXYabX^ shop
WXYfYaabf^ shopping
VZWXiXdZh^ should
QdmddWcZS^ show
gXaaYYbbZ^ shower
WhZZYZZZd^ sick
XeZgZZaZY^ side
jXaaXabbX^ sieu
mZZaXYaaW^ sim
faXWVYZYm^ sinh
jXZaYZZaY^ sip
faZabYaZX^ sis
efaZYYaZX^ sister
gXZaYabbY^ sitter
gWZaYZaZe^ size
jWZaYZaaY^ skin
hXYZXWYkY^ skip
gXZZaaabY^ sky
iXaaZZaaY^ slime
hWaaZZbbY^ slipped
hXaaZZaaX^ smoke
fYaZYZaab^ snacks
gXaaYabbY^ snow
ZWZkXWbWg^ so
XiaZYZaaY^ social
iYaaXZaaX^ socks
fXZaYYaad^ sofa
iYaaWaZaY^ software
bgZZYZaaY^ solar
VqaZXYbbT^ sold
gZZaYZaaZ^ soldering
YfZZZZZgX^ some
VfZaYdZac^ somebody
TcZaYZcah^ someone
fbZZeYZZU^ son
XYZYYZgZg^ song
VVZYgcYcf^ sorry
WZZZXaaak^ sot
jXZaXZbaX^ spa
XZejYYYZX^ spending
kVUhYYaaX^ spent
WfaaZaaaZ^ sponsor
hVaaZaaaY^ sponsored
bgZZdYYZX^ spotify
gYaaZZaaY^ squeegee
jWZaYZaaY^ staff
XeZZYZZZg^ stage
gbeXWYaaX^ stall
YZYYZZYfg^ start
ZgaZYaaZY^ state
cYYjZaYYY^ stats
hXaaZZbbX^ steak
XWZaZaaZk^ still
XiZZYZaaZ^ stipend
hbZZYZaZY^ stokvel
WXXWXXXqg^ stop
fdZaYZaaY^ storage
YcYaYhZZZ^ strike
hXaaZZaaY^ strings
hWZaYZaab^ studio
bZiZXZZaY^ stuff
fYWZoUbYU^ sua
gXaaZZaaZ^ subscription
fWaabaaaY^ suit
ZZXlYaZaY^ sum
ZaYkZaYZY^ summary
XiYZcYaaX^ sunday
hYaaXaaaY^ swimming
WYYZeZYZi^ switch
XgaaYaaaY^ syndicate
eachZYbXT^ t
dcWXcXXXh^ ta
dUaaYZaag^ table
XYaafYfZX^ tach
ebYZVXYZj^ tai
VVXYesZYW^ take
iYaaXabaX^ takeaway
cfXZXXYhW^ tam
hZYXiXZaX^ tang
hYaaYaaaY^ tank
mWZZXYaab^ tap
eafWWWWWl^ tat
eWaZWZaag^ tau
VkaaYZabY^ taught
ZlYZWZaaZ^ tax
jSYeXXaZf^ taxi
bUYYWdYgh^ tay
hXZZcYaZZ^ tea
XdYgZaZaZ^ teaching
WgaaZZabZ^ team
ZZWWZaeYj^ tell
YYaaYaaah^ temperature
gXaaZZaaY^ temple
fYZabZabX^ ten
YfXZXZaae^ tenant
gXaaZZaaY^ tent
iXaaXaaaY^ tesco
aaWeXYYYj^ tet
hXZadZZaX^ textbook
hYaaZYZaY^ tha
hbZaXZaaX^ thai
hYbZZZaaX^ than
WfdhUZWZc^ thang
hiZZXWabT^ thanh
eXZYYZZYi^ thank
bXZZZZZXl^ thanks
TbVXojXTc^ that
eVXXgYWdf^ thats
cYXYjUYXg^ thay
dYXVjdWVe^ the
hXaaYabbX^ theatre
piTVcXZVX^ them
fXZaZdaaX^ therapist
iYZabZaaX^ therapy
VYZaXYYbn^ there
WdXXaYZZn^ they
XYaZYabai^ theyre
XfZfYZZaY^ thg
gfXYVXWYi^ thi
bVXWgXaah^ thieu
bgZaYZaaY^ thim
WWaaZZZal^ thinking
iUbfaZdYT^ this
iTaYVYbag^ thit
eaXbaWYYh^ tho
YYZZYZYoY^ thoat
UZWWZaWsd^ thoi
YbWngZWYU^ thong
hWaZYaaaZ^ thread
YYZZZjaZZ^ throw
XhciUXaYX^ thu
ebYXeUYYg^ thua
mTVXeZYYe^ thuc
qQYXbcZaX^ thue
aYYZXYZpX^ thui
gXaaYbaaY^ thung
lQaYcYabb^ thuoc
WlXVfXaZa^ thuong
XYYgYZZah^ ti
YhaaYZaaY^ tia
ZeYZXaaZf^ ticket
dWYdfaaaV^ tiec
ehXeWYaaT^ tiem
gcahbXVXU^ tien
fVYcXaZae^ tiet
gYWiYZYbV^ tieu
WjZaXZabY^ tiktok
WiZZbaabX^ till
TdrWUZWYe^ tim
dWZafZZaY^ tims
bVWoZVVYg^ tinh
ehaeYUXXZ^ tip
aggdZZWXS^ tips
YZZYZZaZj^ tks
hfYZVXfaU^ to
VVaaZZabk^ toan
eeZXTaabc^ today
hXhZXZZZV^ todays
hYaaYZaZY^ toll
gXaaZZaaY^ tolls
YebcXXWXh^ tom
fXaaYaaaZ^ tomato
ZYZZZaZgc^ tomorrow
lWYhXZYaT^ ton
ibTrTaWZT^ tong
chWYVYYZi^ took
geZZYXaaX^ tooth
dWdhXYYZY^ top
iWZaYabbY^ topped
hVToaZXaV^ total
hWaaZZaaY^ towels
gXZaWaaad^ toys
vNcXaaZaU^ tra
iXaaYZaaX^ track
fXZZZZZZf^ traffic
iWZZZXaZe^ train
gXaacZaaX^ trainers
mVZYWZaab^ tram
ZajZZYZZY^ transactions
lUaaYaabX^ transferred
XYYYYaZam^ translate
hYcZYZaZY^ trich
gXaZYaabY^ triet
fgWVUXhhT^ tro
UaYVfXYZn^ troi
VbaeVXYZk^ trong
eWYgeYXaX^ tru
laYcXZaaU^ trua
baYYcZZZg^ truc
iYaaYZaaY^ trun
bkcdYWZXV^ trung
gXabZYbbY^ truyen
XYaaZaaag^ trying
dTdecWUiY^ tu
RcajVYWZk^ tuan
gWXeXYZac^ tuition
WhaaZZaaY^ tuned
WYYYhXXYm^ turn
YbZZYZaag^ turned
WfaaZaaaY^ tutored
WjaZYaZaZ^ tutoring
iXaaXcaaX^ tv
ieXZUaYaa^ two
XXXjYZZZf^ ty
XYbbkZaYX^ typo
UVVbjVbci^ ua
gbdZYZaaU^ uber
bYZZYZZgc^ ugh
cbbWUbXYj^ um
gYaaZZaaX^ umbrella
WhaaZaaaX^ uncle
YZXZXpWbY^ undo
XgaaZaaaZ^ unemployment
ghYbVYaaV^ ung
hbZZYYaZZ^ union
XgZaXZZae^ unit
XgaaZaaaY^ universal
XXYaXaYan^ uoc
dVXZXZabi^ uong
YYXXXbaal^ up
UWaalXZYe^ update
hXaaYZaaY^ usb
jWZZYYaac^ used
jgZYXWaaW^ va
ZhaaXaaaW^ vai
ZfZdXZaaY^ valentines
eZXZVXaai^ van
cUaZVZZZo^ vang
hYaaYZaaY^ vape
ZmbWaaVXa^ vay
kXWceVYWc^ ve
gZZeXZZaX^ venue
ZZaZZZZag^ version
bfYYWXkYW^ vi
dWgceXYZW^ vien
gVaaYeaaY^ vieng
VfYYWXhYg^ viet
kVZbYZaaX^ visa
ZWZeWXbai^ vitamin
ZjWdYVXXg^ vo
iXaZZZZbY^ voi
iVaZYfZZX^ vong
YXaahaabY^ vot
WXcfadYYa^ vu
egWYaeYZU^ vua
YYZZbZaaf^ vui
YhZZYZbaZ^ wage
YhcXfVXXa^ wages
WYZZbXcnW^ wait
XYaZZZbbg^ waited
XUYZZYaZp^ waiting
YYZZYZaaj^ wake
WgaaZaaaa^ walked
YZZZYabai^ want
YYZYZZaai^ warn
eXfebXXZV^ was
VlZaYZaaX^ washed
hWaaaZaaX^ washing
jXaaYZaaW^ watch
acYZYYZZi^ watched
gWaaVaaad^ water
fYVWXdZYj^ we
ZgdbYWYZb^ wedding
deWiXYZZW^ weekly
hUaZYZabd^ went
gWaaZaaaZ^ western
XSihTViWd^ what
TVehVWgXh^ whats
YZjXaYYZd^ when
YYcfYYkYU^ where
hXZabZZaY^ whey
XWicWXeZb^ which
VUhhXYVZi^ who
cXXYWeYai^ why
fZZaZaabY^ wifes
jWYZXeZaZ^ wifi
hXaaYYbaY^ window
jXaaXZbaX^ wine
fWYZgZaaX^ winmart
bhYYYabbX^ winter
aZWZYkaZZ^ wipe
YXZZYaaaj^ wish
ZnaZXYbaU^ won
gYaaYaaaZ^ wood
dfZaXZabW^ work
WZYZYaabj^ worked
adYZYYZYg^ wow
gWeZZYaaZ^ wreath
iYZbWZYYd^ write
YYZZkgXWX^ wrong
iVZZYfaZX^ x
eXWhYXhYV^ xai
ZiaZbZZaW^ xam
fPXhaWZZi^ xang
jVXZVWYZm^ xe
aYnaXVbYZ^ xem
TXabYaZal^ xep
hWaaZZabZ^ xet
hZZYdZZaW^ xi
ZRTXUyhbV^ xoa
jVaaXaaaY^ xoai
iWZaUYaZf^ xoi
WgXZYYeZd^ xuat
XgeYadZYW^ xuong
VWZZhYcXh^ y
cYXjYaZaX^ year
bXZiaaZaX^ yearly
YZaaZZZYi^ yep
YZZaYZZZj^ yes
fZhZUWXZg^ yesterday
YZZaYZYZj^ yeu
gWZZXZaad^ yoga
WWWWhcbWk^ you
XYZZZZYYm^ youre
XdaZYZaaf^ zip
hXaaYZbaY^ zoo
jYZaYZaZY^ zorblax
cdVWbYbZfa
icXYXaXZda #
dfaWgUVWfa $
XXXagZdbaa .
acaaiXYYYa @alcohol and going out
YZaZfZdYYa @bills phone and internet
dTdYbcdXaa @buying
aZbbbWYYga @car fuel and parts
ZcdWdXecUa @correcting
eaXYVdfVda @deleting
haaZWXaaca @drinks
YeYYZYYhba @family
ZhZZVXcZea @friends and flatmates
XgWZWeeYba @giving money
bcZZXXZafa @groceries
beXXUXedea @health and units
aXaaZZZafa @medicine and doctors
VgZaYZZZfa @people one pays
UhXYdXefUa @refunds and paybacks
haXYWcYada @religion and donations
eaZXXYZafa @rent and housing
agYaYaabXa @repairs and services
hZZaYZdZWa @selling and takings
daRecVYcga @times and dates
dfXXVdgYWa @wages and income
VXYXYbgaia @wishing and planning
ZfXYbYZaca @work done for others
gZaaXZZaaa beer
fYaaYaaaZa beggar
iXZaXZXada bit
bgaaZZZbVa bonus
ZZZYaafaZa budget
gYaaYZaaYa cab
UZaaZYabja car
hZdYWXaaba card
gWaaYYabda coffee
gZZZWbZaaa concert
dVZZbcZada course
gXZaZacaXa customer
egWZcXbYXa day
ZYaaZZaZfa dog
jVYYXdZbba donation
gTaZbZaaba dress
ZaaaYiZYYa duplicate
iWbbYaaaWa fine
YcZZYXcYga friend
ZYaZXbabfa gallon
ThYYdccZXa gift
XeYZYZYaga good
eWZbVaaafa haircut
ZiZZbZZaXa head
fWZZdYZZca hotel
gVaYdZaZba lamp
XXaYYZeaha limit
aYdXaZgbXa list
XgaaZZdaXa loan
WXaaYZaala lot
ZZaaWaajXa ma
bWaYaZZZia minh
fVXeVZXaja month
dTYZadZZea movie
gUYcadZZZa museum
VWbbmZZYXa nham
ZeZYfZaaXa night
ZaYgaaYbYa normal
VhYZZceaWa payment
WgZZXZhaXa photo
aaZZaafaZa pic
ZdZZgYYZaa pound
eUZZdeZZZa present
VUaZZadaja price
WYaaaZaaga quote
WXaaZZaaia raise
ViYZZbeZWa refund
YXbaXYabja rip
ZaZZZZYaga robot
gXaaYdZaYa roll
gYaaXaaaXa side
UgZZYZZafa table
hVYYccYZaa taxi
ZabaYYZhYa thoi
jTZZWYeaca tip
XhYaZaabYa translation
eTZZacZada watch
ZaYaYYfaba way
XhZaYZabYa wedding
aZZaZafZaa word
XWZcYaZaja year
XXaajaZaYa zero
YZZZZZZlYabor*
YZZZZZZlYabort
YZZZZZZjZabort .
XdVWVcbehabou*
YdVWVcaehabout
WYabZZaagabout a
XYZaYcYgaabout it
YZZZZZcZfabout my
WdjZXZZaYabov*
WdjZXZZZYabove
YXkaYZaaYabove $
XgZZZcaaXacc
XhaaZZaaYacc @games music and films
haZaYaZaWacca
acZZWXaYiacco*
aebWTZaZiaccount
edXXWVcagaccount .
WWZbYaabkaccount says
fXaaYaaaYaccountant $
fZYadYcZWacti*
gWZcYaabXacting
aXZZfZcaZactive
SYXdkbYiTactu*
SYXdkbXiUactually
XXbakZaXYactually $
XYaahZaZZactually .
aaaZWZZhZactually no
YgYYdYfYXad
eaVYaVfgXadd
ZZYZabfaZadd #
jjWWgWWZUadd $
YaaZYZdgXadd .
gYbaYaaaYadd @alcohol and going out
iZYYXZfaWadd @giving money
XiZYWafaYadd @receiving money
gYYYYZfaXadd @refunds and paybacks
aYXkYYdaXadd @repairs and services
dZgWZaWfXadd @times and dates
ZhYYWZgaXadd @wages and income
fVXYcYgYbadd a
gXaYZacbXadd an
hYaaYaabYadd expense
bgZZXaaaYadd i
XhZYWafaZadd income
YZZZZYciXadd it
YdYXYYeXhadd my
ZZYZaafaZadd something
ZZaaZYZiYadd that
XYXkYYdaXadd up
XdfXbiWXWadde*
XcgXbiWXWadded
ZYfXcgXXZadded .
aZZaZgZZZadded it
YeZZXZZagaddr*
ZYaaYZaahaddress
hXaaZZZaYadob*
hYaaZZZaYadobe
fYaaZZZaYadobe $
kVWgdeWXTads
jXaZYZaaYads $
YYZgdZZaZads @asking
hWabYaabXadul*
gWabYaabXadults
gXaaZaabXadults #
XfaaZaaaZadvance from
daZYWYZZjae
agYZXdaZYaff
WgYeZZaaYaffi*
WgYeZZaaYaffiliate
XZXfXZWblaffo*
WYXfXZWblafford
ZZZaZaYafafford a
ZaZaZZZbgafford the
ceReacWbbafte*
adSebbWbbafter
iXaZYZbaYafter $
XcYYXgZeXafter all
WhaZXabaYafter tax
efWWXcZZcafternoon
ZgaZZZbbXafternoon $
eYVebYVZgagai*
fZYTdZWaiagain
jcZYfWaZSagain $
dbZUZYWaiagain .
XXaZZZabhagain @feelings and greetings
YZWlZYabYagainst
YaYhaaabYagainst @times and dates
fXaaZaaaYage #
bdYdUbYbbagency
faZaYZaaYagent $
gaVWYbeYbago
YYaaZZbZgagre*
YYaaZZbZhagreed
YZaaZZbZgagreed $
dWYcdYYiVah
USkiVaYWhai
dXbkYYWYaai .
bZYkaaYZWai dang
UXUZYZYdrai mua
aaUnaZWZaai no
ZZjWaaZbXai tra
kWZaXZaZYaid
hbYZYbZZWair
dafYcaYYWairb*
cbfYcbYYVairbnb
dfZaaYZaWairp*
dfZabYZZWairport
fXZaZaabYairport .
WhaacZZaXairport run
fcZZYZaaYairt*
fbZZYZaaYairtime
YWZZWZZZoalar*
YWZZWZZZnalarm
XZZaYaabgalarm for
WXaaXaaalalarm set
dVaafaZbXalbum #
jWaZYaaaYaldi
fXaaaaaaYaldi run
faaaYZaZZalimony $
VZmfYdTYYall
acgZYYaaXall $
cZhZWdWeVall .
ZZgWZeZZZall @asking
XXgZZfaYZall @deleting
bZfXYeZaYall @giving money
ZYgZaaaaZall @rent and housing
ZgWfVXYZfall @times and dates
YZfdZZZaYall @transport
XfYYYZaagall day
WhZaZYabZall gone
hVahcYXZWall in
aYfXaaabZall money
WagfbXWXball my
ZagZdfXWUall of
ZZgYZZbbZall repairs
YZicVdWbaall the
aYXfbaZaaall together
bfdaUWWccallo*
gXbaYZZbYallotment
gXaZZabbZallotment rent
ZZZYZZYdgallowed
ZZZYYZYegallowed to
VYZaYYaalalmo*
VYZaYYaalalmost
VYZbYYaalalmost bought
eeWXdXXYfalo
YcdYUfZcZalre*
ZbeYUgabYalready
VfebZXXYealready .
gbaWTabYealso
gXaaZZaaXalso @household things
XgaaXaaabalso my
YffYXZZaYaltered
eeWeXeXZValto*
efWeWeXZUaltogether
ffXdYXZbWaltogether .
cYXVXaXaoam #
hcZZXabbVam $
baSaYebZfam .
YZafaaZaYam @pets
YZYaaaZbgam bao
YZZhaaZaXam hay
XYXibZbYcam i
acdbbdYYUamaz*
acdbccYYVamazon
faZZYcaZXamma
fXaaZaaaZamma .
VVgXkYdZZamou*
WXdXjZeaVamount
YXfZfYYZbamounts
iVYZYgYZXampl*
XgaaZaaaZamy @giving money
dbZfXZabVan #
ejYYcWaaTan $
ccaXVWYajan .
ZYYgZacbXan @asking
gWXcfXeYWan @giving money
jdYaUaZaYan @meals and snacks
YhZZbZZaXan @receiving money
gXabaaZaYan @subscriptions
bdWWadYYgan @times and dates
ZfZZZaabYan @tools and materials
ZfZZZaabYan @weather and sport results
gYabaaZaYan app
iYaYXaabXan ban
WibaYZbbWan banh
kXaZXZbbWan bun
iWaZZabbXan ca
lUaaXaabWan cho
eYWVYYZZman com
lTaZYYbbaan cuoi
hXaaYZabXan dam
WeaZYaZafan dc
WgZZZZfaXan duoc
ZZYXZZjaZan example
fXYXfYeZWan expense
YaYdaZYagan gi
YWbagZbbYan hai
ZYYhaaZbZan het
caYYaXZZhan hour
gWYdYcZaWan kem
WZYYYaablan kieng
jXabXZbaXan lau
dXYXZZabfan may
hWYXWYbafan mi
WegeYYYZWan ngoai
lXaaWYbbWan pho
agaZZZZbYan tet
ZfWfZZabXan thang
iQXYfgYYban toi
gXbaYbbbWan tom
WjZYYZabYan ui
YUfggWXYban uong
mVaZcZZaUan voi
iccYXYZaXana
fdaaVcaXZand
dZhZVWYYfand #
daWXYgZZband $
hWaaYZbaYand @alcohol and going out
hWZacZabXand @bills phone and internet
hXaaZYbaYand @clothes and shoes
hWaacYbbWand @drinks
eVZaYdaadand @household things
faZZbcaaVand @meals and snacks
hXeZYYaaXand @medicine and doctors
dhYYWeZaUand @receiving money
gXYdXaZYcand @refunds and paybacks
WXZZYZgaiand @weather and sport results
ffYYYecaRand a
kVaaYaaaXand back
fYaaZZabYand bread
fXaaZZbbYand cake
aaZZYafaXand euros
WiZZZeZaWand gave
ciYYXdaaVand got
gZWbbcXYaand i
ZaaaYZaZgand im
XXZZababfand lost
fXabZZabYand lunch
hWYYZZfbXand me
fZcZZZZaYand new
fXaaZZaZband no
faYaYXaacand one
XfZaZaaZband she
hWaZaaabXand spent
XYaaaaaahand sunny
ceeYZacYUand the
dgZZWXaacand they
efYZOccacanh
agaaZaYbWanh #
jhZYRYXZdanh $
XTbcWbcfcanh .
bfaaYYZbXanh cuoi
VhaZaabaYanh dua
dfaaYZZZWanh dung
YcaYaaiZVanh duoc
fdZYXXYYganh em
XgZaXdaaYanh hai
mVabaYabUanh mua
ZeYXYYZaianh nam
gTYZYhXYbanh the
YfaaZaabXanh trai
YhZbYZZaXanh tu
nSaaZZaaXanh vua
dccZZVWXganna
iYYZXZZZdanna $
YYaZZaaaganna @asking
ZhYYYZaabanna @giving money
gXaZaaabXanna borrowed
gXaaYZbbYanni*
hXaaYZbbZanniversary
caWWdYcgWanot*
caWWdYcfXanother
ZZZZZZchXanother time
XdYYXZeYhansw*
XdYYXZdYganswer
XYZZYZeZganswer .
iWZaYYaacanti*
WUgYWbbdfany
YVaaZZabiany takers
WfXXWeXgcanym*
WfXWXfXgbanymore
XbXXXfXheanymore .
WXicWZZhXanyt*
WWibWZZhXanything
ZZWcaZXgbanything .
aZhYaaYaZanything from
ZZhXabaaYanything over
agaZZYabYanyway
fcYZccWWaao
ZfZaUYaafao #
iYVXbeXXdao $
diXXVfYZWao .
YfZaaaaaYao cho
fdYZccZZUao dai
fXXYZcYZhao khoac
gWaabYabXao len
gceYWYZaWao mua
gWaaYdaaXao phao
jUabYZbbWao sale
hXZgXYZbWao so
gUYYdYZZfap
VYaZYaaalap #
gXaabaaaVap suat
YeYYZZfaYapar*
cfZaYZaaYapiece
WYWUWYkdjapp
mXZaZZYaWapp $
ZZXYcVchbapp .
XYYZZZhYeapp co
YaZZZalaVapp nay
fcZZYbaaWappl*
gWaaZabbYapples
gWaaZabbYapples $
YWZZZabbiappo*
YWZZZabbiappointment
XZZZZaaahappointment at
gdYZWXZZeappr*
VXZaYabbkappt
WYZaYabbjappt @times and dates
XZYaZaabgappt tues
UXfgccWXcapri*
UXfgcbWXcapril
VafebdXXXapril .
aZXgYaabYapril to
gaYYXfZaXapro*
fYaaZZabZapron $
gXaaYdaZYaprons
fcZZYZZaYaqua*
gbZaYZaaYaquarium
ZVYZaZbZkare
cXXYdYYagare #
XYZZYaabiare $
YZZafYXZeare a
YXaYababgare at
fYcXXfbZWare the
YZXVYYbZoare you
acWXWbZZjarri*
XiZZZabbXarrived $
WhaaaZabXarrived .
XWZaZZbakarrives
XWaaaZaaharrives at
ZfXdZYabYart
WfXeaaaaYart @school and books
hXZZXZZadarti*
UcXRiWfddas
aYZZhYcaZas @giving money
ZXcXdYfZZas @receiving money
ZXcXeYfZYas @wages and income
VcdYXYcYfas a
aaaaXaYhYas it
XbYaeZgZWas well
gYZaXaZacasid*
gYZaXaZacaside
eWWWXXggcask
fYZZZZaYdask .
YZYYZZfZfask for
ZaaZaZYhXask my
abYZaafZYask you
TUYYdZZenaske*
TUYYdZYfnasked
VVZZdabaiasked $
XWZZZaZajasked me
WVZcWZZelaski*
VWZbWZZelasking
XZaZZaaagasking #
XXaZYaaalasking $
hXZZYZZZcasse*
hXZZYZaacassessment
iWZZYZeaYassi*
gWZaYadaYassistant
iXZZYZaaYasso*
iXZZYaaaZassociation
chZYVXYXjat
YfVWVZYZnat #
XgbaZabaWat @correcting
YZfXXZYaiat @places
XfdYZaaaZat @school and books
cUYcYZYaiat @work done for others
ViaaXZaacat a
dXZZYZZagat half
XgbaZabaWat no
WcZYZZaaiat number
ZaYZaahaXat once
WfdYZaaaZat school
YYaaXZbbhat that
fhZaXXXZYat the
XXYeaaYahat this
cUZZZZYbjat work
bXXcWaZZiate
VXaZZZaakate #
gaaZYYbaYate my
gbZZYZaaYatla*
gaZZYZaaYatlas
hbZaXZaZYatm
jVaaYZaaYatm $
gWaaZZaaZatm fee
aZZZaZfaZatta*
aZZZaZgaYattach
fZaaYZabYauct*
gZaaYZabXauction
XdcXXbXZhaud
iWdYXYZZcaudi*
ZYhfZXXYbaugu*
ZXhfYXXZbaugust
WWifZYYZcaugust .
faaaZaaaWaunt .
WgaaaaabWaunt gave
jWYYdYfYWauto
kYaaXZZZYauto $
fYXXeZfYWauto*
YYXoZaXbWaver*
YYXnZaYbWaverage
ZaYfaaZaYavg
YYZZYaZZjawak*
YYZaYaZZiawake
YYZaYaZZiawake .
gTYdUlXXbaway
YZZZXiaaYaway the
hXZZZeZZWaws
XXgXfaUfYay
ZZgZYZZdYay .
ZajZYZZaXay nhi
babUZcWcgb
jUeaXZbbWb $
YWeafaaaXb .
ifZaVYbbTba $
bXWcfaXYdba .
hWaaZaZbYba ba
gZYZccZYXba ban
bfYaWXabbba chin
UlaaXZbbWba cho
gaYZVbZadba chu
XgaaYabbYba chuyen
aaZacfZXXba cu
WaaahaaaXba dua
XfabZaZaZba duoc
gWaaYabbYba gac
VhaaZaaaYba li
egZaWZaaWba ma
ahYdWYYaaba me
YWaagacaXba muon
XXeZXYYbiba nghe
faWYVcZZeba ngoai
gdYZVYdfTba noi
VgdZaYaaYba tam
WhaaYdaaWba thin
bWZfYabbZba tien
VddYWbZagba tra
YYZYZaZZlba tram
XYaaZaaagbaby weighs
biVdaYXYbbaby*
WjZaYaabXbabysat
XgaaZaaaYbabysat for
hTYaaZaZebabysitter
gWaaXYaaebabysitter $
fXYdZabbXbabysitter on
ViXecZZaWbabysitting
YeZbZebVZbac
YYaagYZYebac ghi
WadYXYZbibac si
aVaagdZaYbac xe
iWdZYZZaYbach
hWdZYZZaYbach hoa
ceXWVcZdcback
fgYZTWaZdback $
agXZcWaaaback from
VhZZXYaZeback on
YZZZZdagYback out
ZYaaZgaZYback take
beXaWWaZiback the
XcddacWdUback to
bfXXbbeaUback*
gXaaZZaZZbackground @asking
hXaaZZaZZbackground check
gXaaZaaaYbackpack
iXaZYbaaXbaco*
hXaaYbaaYbacon
fYaaYZaaZbacon bap
YZVgfWWdbbad
aaYhZaYaYbad @asking
aaYgZaZaZbad was
gYaaZZaaYbadg*
fYaaZaaaYbadge
gTabXbaacbag $
YZaaXaaZfbag is
hYaaYaaaXbage*
hYaaYaaaXbagel
hYaaYaaaXbagel $
icYYcZYYYbags
mTaaaZaaVbags $
bYZZgYgYVbaht
ehUaYdVWdbai
hgZYVeZZUbai $
YfaaZaZaZbai .
agaaYZZaXbai @times and dates
XhaZaaabXbai duoc
hVaadYbaXbai xe
agaaYZaaYbake*
agWiZXWYZbala*
ZiWiaXWYZbalance
ZZYkaaYZYbalance .
kZYZWeZaWball*
gVZaYdaaYballoons
gWaaZZabYballoons $
lUZZXdaaXballs
jVaaYaaaYballs $
dXZagZaZXbalo
WTVUecklWbam
ZZaZdafYXbam @asking
aZZZZahZYbam cho
ZaZZZZiXZbam dau
YjZZYYaYcban
VieXgXYdUban #
bfbVUWYYnban $
eUZXaXbZjban .
VjaaWdaaXban @car fuel and parts
VjZdXZZbXban @clothes and shoes
TiaZXYdacban @family
VlbeUcYZVban @groceries
ZgaZYZaaYban @selling and takings
YicXXYYZcban @times and dates
XhaZZZaaYban acc
VhaaZaaaYban ao
SkdfXYZaWban banh
ajZdVYabVban ca
VlZYXXZaeban cai
WiaaYabbXban cap
aecWUeaYZban cho
WcYXWYdYmban co
TiZZXZdabban con
VfaaXYdacban cung
VkgYXZaaUban dc
hZaaaZaaVban di
WkaZZaaaWban do
WiaZaaabXban dong
WfZZdaabYban dua
SmdiYZYbPban duoc
WfaaXfaaXban ga
iWaaYabbXban gia
VjZaZbZbXban ha
WgaZZaabZban hai
TeZZcXidVban hang
WiaaYaabXban heo
VmZYZZabWban het
ZhZaZZabYban hoa
jXaaYYabWban hoc
eZZdVZYVhban huy
jUbbYaabXban iphone
YeZZYdfYWban khong
gWYXXZXakban la
chaZXZaaWban lai
XcYZaZiaXban lam
XbXXhXaaeban le
WhZYbZdZXban lua
UjbXZYXZhban may
hWaaaabbVban minh
WhaaaaaaYban mo
mTaaYaaaWban muon
WgaZYYZZeban nha
hXaaZaZbXban nhac
YhbaXaZbXban o
fUXXfbWdcban oi
XgaZZaabYban phan
iaZYZXXZdban phim
jVaaXZbbYban pho
ciYaWZabXban rau
UjZaZZabZban sach
aZWZZZWZlban ten
gWaeYeYZWban than
WiZZZebZWban thu
eZaacZaaVban toi
VkYZcfZYTban tra
ViaaZcaaXban trai
jVcXfXZaWban tru
VhZaXfaYYban trung
VjaaYaabWban vang
VjaaYabaXban vo
SiaYZYZahban xe
XidZXZaaXban xoi
iWZZXZaacbana*
hWaaZZbbZband $
iXZZdYZZXband*
hUYWdUhZdbang
WcYYjYeaVbang $
jcZZXaYaXbang .
WYXcXaXambang @asking
YZYXYZgafbang @times and dates
XZZXYbZajbang bao
YaZaZaiZXbang giong
fXaaZaaaYbang keo
gWaZXaYZfbang lai
YZYWYaZblbang may
iZXZcZaaWbang the
aaYbZagZXbang tieng
aafZdYXZYbang yen
acaadcaaVbanh #
iVaZdYaaWbanh $
XgZZYYaacbanh .
gXaZdYaZXbanh bao
kWbbXZaaWbanh can
jWbbXZbbWbanh canh
gXaaYZaaZbanh cuon
gXaaYZbaYbanh da
eVYbUfZZfbanh kem
gbZaXZbbXbanh sinh
jWaaYZbbXbanh tet
bcbccaYaVbanh trang
kYaZXXbbXbanh trung
cVaagYbbWbanh xeo
WgaTbZYahbank
WiYYWYaahbank $
ZgXZWXeZdbank .
jTZadYaaYbank fee
WgaaZaabYbank gave
ZhaaYZaaXbank*
YYZiXZZYfbao
gcZYYYaaYbao $
gWZYeXYZdbao .
VbSnYYgZabao cao
fWaYaabbZbao con
iWZYfYbZXbao duong
TUbYWZabrbao gia
VSjWZZYanbao gio
jWaaZZbbWbao ho
WXaYZaabkbao khi
TWckYZZaebao nhieu
YYaZfeaZYbao r
bbYYgYZaabao tang
hYaYZabbWbao thang
YgaaZYbbXbao tho
WWZYdZZajbao thuc
TWeiXXZagbao tien
iVZXYeaaYbao tri
bhaZVZbbXbao ve
idYZXXZaYbap
ffZZXYaaWbap $
dgYYaXaaZbar
bgaaYYaZYbarr*
iWaaYZaaYbask*
fXabZZaaZbasket
fcZaXYaaYbass
iXYTYahWebat
iWaaXZabXbat $
YXaaZZYakbat @benefits and allowances
hXabYaabXbat bun
bWZaZZYZibat che
YZYYZajZYbat dau
gYabXYabYbat pho
kWaaXaaaXbath
gXaaZaaaYbath @household things
fXaaZaaaYbath towels
hYXXaeXXebatt*
iUZZXeZabbatteries
gWaaZdaaWbatteries $
heabWYaZVbattery $
WWaZYaaakbattery left
hZVVaYYZjbau
bWXWYaaanbau #
cdZYVYaagbay #
VbYYhXZZgbay .
ZZYjZaZaYbay @asking
WYZaaZaaibay cat
YYXcXXggabay gio
iWZZXeaaWbay mau
ZaaaZgaZXbay xoa
dXVldXZZWbc
YZXiZZaaYbc thang
dfZaXYaaXbday
dbWYgbVYdbe
beWXeWYYfbe #
bWXYiVbYgbe $
ZeYeXYZfXbe .
bYZZXfaZcbe @feelings and greetings
XXaZZaaahbe @places
XYaZZaaahbe @rent and housing
XXaZZaaahbe home
cfZZcZaaWbe na
UVaaZZZanbe nang
iVaaYZabYbe phu
XYYaXgZafbe there
hYaYWYZYfbe tong
ZaZagZZbZbe under
gWaZWYaafbean*
gWZZXZaafbeans
gYaaYaaaYbeans $
fbZaXZaaXbear*
jZYYdZYZYbeca*
kZYYbYYZZbecause
fYZaYaaaYbecause i
YfaaZZaaYbech*
XfaaZZaaZbechstein
cZZZYYZZhbed
XYaaZaaagbed .
bgaaWZaaXbedr*
hXZZfZZYXbeds*
gYaZZZabYbee
hWaaYaabYbeef
aWeWgZXWfbeen
YZYajZZZZbeen $
YYZZZaabgbeen @selling and takings
XaYZZaZahbeen here
YXZZZabbgbeen sold
iXXbVcXYebeer
gZaaZaZaWbeer #
kUZZXYaZdbeer $
aXZYZdYafbeer .
hVZYXeZZcbeer*
iUZYXdZacbeers
iXaaYZabWbeers $
fZXfYZZaXbees
gXaaYaaaZbegg*
gXaaYaaaZbeggar
YYZYZZfYfbegin
YYZYZZfZgbegin .
aYZaaYZahbeli*
cYZaZYZagbelieve
WWabZZabibelieve it
dZYYWZYcgbell
WeYYfbZZZbell*
ZXXYkZYZdbelo*
YZYZkaZaXbelongs
ZaZZgaaZYbelongs to
ZaZafZaaZbelongs under
hXaaZaaaYbelt
hXaaZaaaYbelt $
iYZYXXZadben $
UhZZXZbbdben @buying
ZcZZfbZYXben @giving money
fZYdYZabXben @places
gXZZYfaZYben @times and dates
ZYYfZaeaXben nao
VffZZZabXben noi
aWaaYaaZhbenc*
ZXaaYaaZhbench
XYaaZaaZgbench #
XmZaXZaZWbene*
VjaaYaaaYbenefit
WjaaYaaaYbenefit $
ajZZYZZZYbenefits
XjZaYaaZYbenefits $
haYZXYaabbenh $
XghXWdYYXbens
ebXXcYXZgbeo
eeWddfXWTbep
WfZYdfYZXbep .
hXZZYdaZYbep tu
hXaaZaaaWberl*
gYaaZaaaXberlin
ZfUhVWaYhbest
XYXbYYdZjbest .
aYXhabZbYbest @times and dates
fgaVUccYXbet
iWZZZabbYbet on
abdgaVVWebett*
dZfWeXXXabetta
aWbiWXXYhbetter
XYddXZYZfbetter .
fUgWVXhZbbetw*
fVgWVXhZbbetween
WYhaYZZaebetween #
iWZYdaaaYbhnt
gWbSdgYTfbi
bhaaXXbbWbi $
aZabYgbZYbi @insurance taxes and fees
ieXZUaZXcbi da
YXZaYeZYgbi huy
YaZaZfaZZbi lap
XZeZYXdYfbi mat
mVabXXabWbi phat
kTaZhWaZWbi tru
YaZaZiaZXbi trung
fabWXgXWdbia
iUZaXfZYbbia $
ZeYYWfYYgbia .
hWabZZbaXbia hoi
gXaaYZbaXbib
jVaaXabbWbich $
iZZZWeaZVbida
caXeTdXYgbien
bcXYTbkSibiet
YYYcYZXakbiet @asking
ZaaZZaYahbiet @wishing and planning
bfXmZXYXTbieu
RngYYXbbVbieu $
hXZYZabbYbieu chi
WXVpYYbYbbieu do
fddYXWZYabig
hWeYYZaaYbig @buying
gYabYYaaYbig one
hWZaZZabYbig shop
WXdfVXbYhbigg*
ZZYXWZeZjbigger
ZZZYXZdZibigger .
XYefZZXZcbiggest
ZafZbaYaZbiggest expenses
fVXacYdaZbill
jYYYaXYZcbill $
bZXXWdfdZbill .
lVaaXZabXbill came
hXZfWZbbVbill for
fXaaZaaaabill is
XYZZZabaibill of
hWZZeZabVbill was
XZhcVWeXebill*
XXicVWeYdbills
hWaaZaabXbills $
hUYdadXXcbim
iZYXUfZZZbim $
egXZUfYWbbin
hXabZYbaYbin $
XXZbYkaZZbin the
feXaacYbUbing*
feXaZbYbVbingo
iWabZZaZZbingo $
hcbhWYWVXbinh
hWYdXYabZbinh #
jfYWWXYXdbinh $
fXaZYabbZbinh ac
gVaaeaaaWbinh ga
mWbaXZbaVbinh gas
ZYZhZaabXbinh moi
bYZhZZabXbinh mot
YYZgaaabYbinh quan
fZaaXZbaabinh sua
gWZadZaaXbird
dfaYYYWXdbirt*
dfaWZaXYebirthday
hVaaZZbbYbirthday $
cbaYXYZZfbirthday .
hVaaYZabZbirthday card
WhZaaZbbWbirthday from
XYYZYZbbjbirthday is
WjbYcYaZWbirthday money
gXZaZabaZbiscuit $
haZaYYbbXbiscuits
ZgZYYcaaYbisi
eeYYVXXYjbit
hXaaYabbWbit expensive
cYZaYZZZfbitcoin
aYZZYaZZhbite*
aYZZYZZZhbites
YZZaZaaZgbites @feelings and greetings
YZaaZaaZgbites ugh
cbYYWafVebiết
decbYYaZUbiếu
XZXlZaaaYbiểu
iYcaVXYYdblac*
gVcaWYYYfblack
iXaaZaaaXblack @clothes and shoes
kWaaYZaaXblad*
fYaaZaaaYblade
jWaaYZaaYblades
hXaaYaaaYblades $
jWZaYaaaYblan*
gXaaZaaaYblanks
fYaaZZaaYblea*
gXaaZZaaYbleach
XdYYYcYYhbles*
XdYYYcYYibless
ZZZZZYZYjbless you
YgXYcXZZeblock
WfZZYaaacblock #
ceXYWXZZjbloo*
afXYWYZZiblood
WXZZZaaajblood @groceries
dXYZZZaZgblood @health and units
hXaaZZaaXblood @school and books
dXYZZZaZgblood pressure
WXZZZaaajblood sugar
hXaaZZbbXblood test
gVZZXeaacblou*
gVZZXdaacblouse
cYZZZaZZgblow*
iWaaZZaaXblue*
ZcabYgaYXbmt
bcTqXYXZXbn
YXWmZaZbYbn .
XZXkaaZbXbn tien
YZXiZaabYbnhi*
ZWVYVlXlYbo
cTXZUhZYjbo #
hVcXYiZVZbo $
cbXXVaWoZbo .
WaabZYaZhbo bao
cbZbXiZYWbo bot
VVaaXmZgXbo cai
UWZZXscZXbo chi
UnaaYabZVbo cho
WjbbZXbaXbo chuyen
bVYaVhYlWbo di
YZZYZjbYZbo dong
SqbaYWbZYbo gui
kWbaZYbZWbo heo
ZaYZZhbaYbo het
hWaaYabaXbo hoa
VWbaZYbZlbo hoi
hXaaZYbaYbo kho
XXcbVnbWZbo khoan
aheZYXaZWbo me
jWbaZYbZYbo ong
ZaZZbUYpWbo qua
lWYaWibXUbo ra
aXbaZfaZYbo tai
jVaaZZbaXbo thang
hYaaaYbZXbo thung
eXXWaXcYjbo thuoc
fUYbWggYXbo tien
VnaaZWbZWbo tra
XhZeYYZaZbo tu
hXaacXaYYbo vao
WhbbeXZaVboa
VjZaaZaaWboa $
fdYbWYZaaboard
jUZaYaabXboard game
ddbcUZXYbboat
bfZaYYbbXboat $
ZdfZYYaaXboat*
gVYYXZaafbob
gYaaYaaaYbob .
fZdYWaYZcboba
fbZaXbZZYbobb*
keZaVYZaWboc
gbaaXaZaXboc xep
hgaXZbVWZboi
YfaaXabbYboi #
nYXZVXZZdboi $
gYZaYabbXboi cho
TmZcYZaaXboi duong
fYcXcaXYaboiler
hYabWabaXboiler $
iZbXViYYUbom
hXZZYZbbZbom $
eXcZYgYYYbom hang
eaYXgYYYbbon
dXZZXaZafbon #
UkaaXaaaYbond
YfZZcZZaYbond*
YgZZcZZaYbonds
ceUZZdXYebong
hVbaYZbbXbong #
fjaZWYbaTbong $
gVYXXZbbhbong .
gYaaZZbbXbong @giving money
ZgaZXdaaWbong da
dTYYeeZZcbong den
WgaaZaaaYbong ki
VmXXcYYZcbonu*
VlXXcYYZdbonus
amZaWZaaVbonus $
WhaaYaaacbonus .
WhZZYZZbabonus of
gdaaXYaaVbook $
WgaaZaabYbook royalties
gYaaZaaaXbooked a
gVYaXcZZfboom
gZccbZXXWboot*
gUadbWYZcbooth
gbeWbbXXYboots
idYZYYbbVboots $
ZYgZZcaaYboots .
rXbaYTYZYbop
rXbaZTXZYbop $
aXXaXZZZmborn
XYYYYZZamborn in
ibXXWfYYaborr*
lcZZYXaaUborrowed
kbZZZYaaUborrowed $
acUXZgXagboss
YhZcYZabXboss give
XWXYYfZdhboss is
YUTXeefYgbot
UgYacjYYVbot #
ZUYZkfYZZbot $
WaVeTbfVkbot .
YWaajYbaYbot cho
WXaciYaaYbot con
haYYbXYXebot giat
YZaaYajaXbot hieu
hWbaYaabXbot mi
XYZZXgYagbot mot
VXYXVXhfibot oi
dcUaahdWWboth
YfZZYZfaYboth .
fWaaaaaaZboth @family
gWaaaaaaZboth kids
bWXYdfYZcboth of
ZZZZZZYhbboth*
ZZaZZZZiYbother
ZZaZZZZiYbother .
bgWXcaYXcbott*
dgZZWcZaVbottle
iWabYZabYbottle $
XfaaZZaaZbottle deposit
gWaaaaaaYbottle of
XgaaZaaaZbottle returns
ZgXZcYZYdbottles
XgabZZaaYbottles back
fdfZaYXYWboug*
fcgZZYXYWbought
gaZbXZbbWbought #
YeXagYaaYbought $
gbYaXYaabbought a
YYhYZaabZbought for
aYgXaaabZbought in
ahZbYYabWbought my
YafYdYZaXbought on
eeYZVbZZcbought the
gXZaYabbYbought yoga
cdYZWkZYWboun*
bWZaYkZZYbounced
iWaaYZaaYbow
gaaaYZaaYbowl
fbaaYZaZYbowl $
fhXYbbYZUbox
gcYZWYZZdboxe*
fcYZWYZadboxes
icZZXZaaXboxes $
iZZZXbaaYboy
faZdXYaaXboys
fXaaZaaaZboys $
hWXYdbYZcbrac*
aeaYgYYZWbrai*
fXaaYabaZbrake
fXaacYaaYbras*
ZfZZZZaaabread and
cYXgYeZaXbreakdown
YbXgZZabZbreakdown of
fVcXYeYYebreakfast
jVaaWebaVbreakfast $
fXaaZabbYbreast
agcYVaZZbbrid*
XfaaZZbbYbride $
gXaaZZaaYbridge
UYefbbXXebrin*
WUefbbXYebring
aZkXYZaaXbring @repairs and services
aaVhaaZbYbring in
ZZkXYZabXbring up
bXZagaaaYbris*
bWaagaaaYbrisket
XXYZXeZdgbro .
gcZaYZaaXbroa*
iaWdXbVXcbrok*
hZXfaWXYbbroke
iWaaaZbaVbrother $
XgaaaZbbXbrother gave
XgaaZaaaYbrother in
WfaaaaaaXbrother paid
SiYaaeYYabrou*
SiYaafYYbbrought
YgaaYZaaZbrought $
XfaaYbaaYbrought the
fWaaZaaaZbrunch $
hXaaYbaaYbrus*
fXaaZaaaYbrush
fXaaYbaaYbrushes
fYaaZZaaZbrushes $
dUZZeZaZdbtc $
dbVWcbXYhbtw
eZXXeWYZhbtw .
gbWdTdbXabu
afaaXZabYbu $
fXaaZZaaYbu @giving money
iYaaYZZbXbu cho
WhaZaaaaYbu dat
gXbZaZbaYbu them
ZajaZcTbYbua
VigXdYZaUbua #
bcdYXXZgXbua $
dYYZYgbaYbua com
YZgZaYbZYbua di
efgWXYabUbua hom
XXjYXYYahbua nao
ceVeXbYYdbua nay
YYYYaYZalbua ni
ZZfZZZZaZbua thu
aWYZgeaaXbua trua
gXZZXdaaYbubb*
gXaaXcaaYbubble
gYaaYYaaZbubble tea
heYZXbZZWbuck*
efZaYYZaXbucket
fYaaZZaaZbucket $
gXZZZdZaYbucks
YXXfWZgYfbudg*
XWXfVZeZgbudget
YYZeYaZagbudget is
fVZaYdaZbbuff*
gVZaXdaZbbuffet
WhZaXXXYibug
jXbbXYaZYbugi
ZZZYZaZZibugs
ZZZYZaZZjbugs .
caXYcXYZgbui
hXaaXZbaYbui $
gXaaYZaaYbulb $
gbaaXZaaWbulb*
hbaaXZaaXbulbs
fXZaaaabYbulbs for
XdaYhZaaXbump
faZWfZYXcbun
fgaaVYabVbun $
aXaXiYYWgbun bo
gWaZXeaaXbun ca
mWaaWZabWbun cha
fcaZXZaaYbun dau
gYaaYabbXbun hen
hXaaYZaaYbun mam
gXaaYaaaYbun nuoc
fWaadZaaXbun oc
bdZZfYZZVbun rieu
jZZZYYbaYbun thang
ecXYVcZYgbung
afZZXYZYfbung qua
gXZZYeZZYbung*
cVYYXYfZjbuoc
VYZZZZaakbuoc .
cgbWbaXYZbuoi
fkYaUZacTbuoi $
UeZZZZaafbuoi chieu
VfYaYYaahbuoi sang
cZXcVbXXlbuon
WYZZZZaZlbuon ngu
ZZZYZbaZgbuon qua
gWaacaaaWbup
gWaacaaaXbup be
dUaZdeaaYburger $
gWaabZabXburgers
gXaaYaabYburgers $
eYXgZZZaXburn
fYZZXfaZYburr*
fYZZXgaZYburrito
YgaaZaaZZburs*
YgaaZaaZZbursary
YfaaZaaZZbursary $
iYWWZcXYfbus
dXYYUZaajbus #
kUZZUdababus $
gXZaZZbbXbus day
XXaaXYbakbus leaves
iXaaXaabWbus to
bZZbfYbbXbus was
cXYYlYcZWbusi*
dXYYkYcZWbusiness
fYZZZcaaZbusker
XXaaYaabhbust
XXaaYaaahbust #
fbXXfdVVbbut
cgZYYVZXgbut $
daYZfXXYdbut @asking
gYaaXZbbZbut @drinks
gXZaYYabYbut @receiving money
gYabYYabYbut got
dbYZfXXYcbut i
WZabhZaaXbut it
gXaaYYabZbut the
hXZaZbaaXbutc*
gXZaZbaaYbutcher
fYaaYZaaZbutcher $
iWaaYabaXbutter $
gXaabZaaYbuu
ZQhaVdXYjbuy
XYZaXdZaibuy a
hVeaZZZaXbuy in
YZaaXaaagbuy it
abgVaaZaYbuy last
aZhYaZZZYbuy on
gZYaZZbbXbuy one
YaYaZZaagbuy tools
dWZcWYZZhbuyi*
dXZbWYZZibuying
fXXXdXaZfbuyt
aXZZXZaahbuyt so
bVZZYcZYibuồn
afaaXZabYbv
fXaaYeZZXbvs
WZccUabZhby
XdYYYYZZlby #
YVYYdYaajby $
ZaYjYaYZZby @asking
YYWhXeYcaby @correcting
iWZaYXaeXby @gifts and occasions
YbgeWXXYeby @times and dates
jWZaYXaeXby card
ZZYjYaYaZby category
ZXhcaZZaXby day
ZZZZYZfZdby default
WYZZaaabhby friday
aYXiaaZbZby month
XhZYZZaaaby noon
ZZgXZZabZby one
cYYYYeYXhbye
cfXbXbWYcbài
gZXYXXbccbàn
TgccZYZZcbán
SaUhVZcakbáo
gaYaWYcaZbát
fXaacZaaYbãi
fbaZYbaaXbão
ZhbaXaaaWbì
fcafXYXYYbình
iWaZYZbaZbó
kYaaZVZaYbóp
faYdWdbYVbù
fZZYdZZXbbún
ddZZdcZYUbút
jXaaZZZaXbăng
hWbbYZbaXbơ
gZaZYYYZcbơi
WYZZZZdZhbước
gbZeXYZaWbạc
hYYZVdbYabản
gZXeXYbZZbảng
YWXXdZfhYbấm
eaXWYZaagbầu
XXZZZZeahbật
jYaaYZabXbắn
bVZUfWfafbằng
hWaaXYaabbến
hYaZWYaacbể
fRaXcfaWebị
gXaaYaabYbọc
cTUZVkakXbỏ
YjbcWTaXfbố
fYbaZZbaXbồ
ZgabYZaaXbồi
WiYYXZZaebổng
haYZYbYYcbột
VZYakgYYVbớt
ZZgaZbWcabữa
gXaaZaabYc $
efXiaUYYXca $
dfXdVZXdZca .
ebXgXYXZbca @asking
cYdcccYYUca @receiving money
acUfVeeYZca @times and dates
iXaaZZabWca ban
bXZaYZaagca buoi
WhaaYaabYca cho
fdZZYZbaXca chua
ZfaaZaabXca duoc
WheYXaYaYca gui
XXaZYdbafca hoi
eWZagabZWca linh
YfaaeZZZXca loc
hWXhZZZbWca nam
WdYXWdZaica ngay
hXYfWYaaZca nha
hYaZYZbbYca phong
bZZfZaaaXca thay
mUaZXZbbYca thu
VcZaiabaWca toi
ZhYdXYfaTca tuan
iZaaWcaZXcab
iXaaYYabYcab $
ccYZgYaaWcabi*
cdXZgYaaWcabin
jXaaYZaaYcabl*
gYaaYZaaYcable
gXaaZaaaYcables
TZofUaZZXcac
XXlYXbcaXcac @deleting
YgcXXZZaccac @family
ZZhYZZZbZcac @giving money
ZXgcYYabZcac @receiving money
XXjcXcbZXcac @tools and materials
ZZfZaZabZcac giao
XYmXXcaaXcac khoan
XWnYZZZaZcac lan
YYXWXXzWWcach
ZaWWabjaZcach @asking
ZaZaXZhaZcach @correcting
ZaaaYZfaZcach @repairs and services
YZZZYamXYcach dung
ZZYZYYmYZcach ghi
aaZZYagaYcach nao
ZaZZYZjZZcach sua
aaYXaahaZcach xem
ZaZZaWjYZcach xoa
ecXajUYXYcafe
iYZadYaZXcafe $
hcZaYYaaXcafe .
VfZaXZaaecafe on
YZaWbjZbXcai
fWZaZeaaXcai #
hbcYZlXWQcai $
ZRdZZiWYicai .
ZXgaeYZZYcai @bills phone and internet
cdZZWgaaVcai @car fuel and parts
ZfXYZdZXccai @clothes and shoes
YYfaeiXVWcai @deleting
XYZaegaZYcai @drinks
XXcXfgZYYcai @games music and films
XXYZdjZXccai @gifts and occasions
abXYbfYYccai @giving money
aeVYYZeXgcai @household things
XXZagdaaYcai @insurance taxes and fees
dbdaYeXZVcai @meals and snacks
YZYZgdaaXcai @medicine and doctors
TiYZadeaVcai @receiving money
UZYWfdccbcai @times and dates
XYZaehZYYcai @transport
YZZZYiZZZcai @wages and income
VhZZYfZaYcai @weather and sport results
cYWXcgXWfcai ao
XjZZXYZaccai ban
hZZdXYabXcai banh
gXYZecZYYcai com
YYYadkZXXcai cuoi
VhXYabaZccai dam
aaaaZWZiYcai dang
WXXXggWeZcai do
VhZaXhZZXcai dong
biZaWWZYccai ghe
YZmeXYXbVcai gi
YZhaaYZZZcai hoa
ZabXZYiaYcai hu
hVZbXdaaYcai khac
YZgafeXVXcai khoan
ZdZaYYZafcai kinh
XfaZeYaaXcai laptop
dWZXZcYZhcai lo
cVWaWiZaecai luong
YdWXWWgZkcai may
eXhZYYaaXcai moi
WXcfYecZWcai nao
YZZYafaaacai nap
WXWWddjiUcai nay
VfZZbcZZbcai noi
XXZafdaZYcai phat
jWbbXZbaWcai quan
ahZaWXZabcai quat
YZZaZiaYZcai taxi
XYYYeiZZYcai tien
ViYZWXZahcai tu
YdZaWYaafcai tui
VWfXfgWdXcai vua
WhaaYZabZcai win
YZaaZfaaYcai xang
gbXXZbZYbcake
gWZadbaaVcake $
bXZZWcZahcake .
gYaZZZaaYcake was
gXZZZaaaYcalculator
ZcaXYZYahcale*
WdbYYaYahcalendar
YdcTfUYZicall
aYaaiZZaXcall it
YXZZYaaakcall me
aZVZbcWbhcall*
YVYYedYYjcalled
XYaaaYaZicalled #
YYaZZYaagcalled me
aXZaZZbbfcalls
eebUdWYYdcam
dgZaaYaaUcam $
VkYbYYabYcam cai
VheZZYZaYcam hoa
TgXWVXXeocam on
gWaeZaZaXcam trai
aicYcbVWYcame
giYZVZabVcame $
VeYYafZYccame back
SlfaWYYZbcame in
hVdecXZZVcame out
WiZZZbabYcame through
XhZZZZabYcame thru
gbWXdXZabcame to
fbZZXXZZecamera
geYYXZaaXcamp
hbZZYZaaYcamp $
gVhXfXYYWcamp*
gYYYeZaaYcampsite
aZWTZahgacan
ggYZTYYYccan #
gfYYRXYYican $
eXYXXbWmYcan .
gXbbYaabYcan cam
abZZZZXiYcan dau
aaXZYZdfXcan ghi
YZYZYkcZYcan go
WYcTWWpYgcan i
ZaZZZaiZXcan it
YYZahZabYcan lai
WjdZYaYaWcan mu
XZZbWYZalcan mua
YYXYaYgZecan my
XYaaZafaacan nang
YXZZZYXlccan nua
XZXYYbabjcan only
ZZZaaagbXcan two
YUZcdcbWfcan u
dSYYfdfVbcan you
geXYeXcXWcana*
YdZZfYdYXcanadian
jYZaZZZZYcanal
XYUXSdWojcanc*
ZXWYWdXobcancel
ZaZZZXYlXcancel .
ZaZaYaagYcancel that
YYYbYiZWecancel the
XZYaTfaUncancelled
faYaYZaaacandles .
fWaaZZaaZcandles for
iZdaWZYaWcang
eeWWYVXegcanh
heaaWZaaVcanh $
VdZYYaZaicanh @giving money
gaaaXZaaXcanh @groceries
fZZZZZZabcanh @religion and donations
YYaZZaZbfcanh @school and books
WXaZYaabkcanh bao
ZfaaZaaaWcanh cho
fZZZZZZabcanh chua
WYZaaZZajcanh luc
gVaaZaaaYcani*
fWaaZaaaZcanin
fWaaZaaaZcanin #
bYaaYaZafcann*
bYZaYaZagcannot
WgYeeYYZWcans
YiZaXZaaYcans $
fdcXUYaWgcant
XZaaXZaajcant afford
YaZZaaYZhcant log
WaZZZZaagcant sleep
gYaZXcaaXcant*
gYaZXcaaYcanteen
iWaaZZaaYcanv*
gYaaZaZaYcanva
fXZadYZaYcanx*
fXZadYZaYcanxi
dZTjUYdXfcao
YUZgZZZZhcao #
fTZXWeYZkcao $
iWaZaZZbYcao dan
jWbaYZabXcao lau
YYahaaZaYcao quy
ffaaXZZaWcao su
XXXlacZcWcao thang
YZXfZZYafcao thu
fWaYYYabfcao toc
fXXgaaYaXcao tuan
gXaZZZdaYcao voi
ZfaXiWWYbcap
eUaZXZZajcap #
XcgYcZZaXcap betta
XhZZYabbacap binh
bUaZnYaZVcap nhat
XfaaYaaZZcap that
bfYZWXaaecar $
XfZdYZabXcar boot
WWbbZZabicar can
XgZZXZaadcar is
hbZZYZaaWcar park
jVYZYabbZcar payment
gYXYbdYYacar wash
gbbZYZaZXcara*
gcbYYZZaXcaravan
afaZYZaaXcarb*
jbYXXdXaYcard
kbYZWbZZZcard $
heYZcYaaTcard .
gWaaZaaaYcard and
hWaaZaaaZcard bill
iXYZcXeaVcard*
fYaaYaabYcardigan
hXYZcXeaWcards
iVaaYZaaZcards $
afdYXcZZXcare*
ZfZaYaabYcarer
gVaadZaaYcarl*
gVaaeZZaYcarlos
iaZaXZaaXcarr*
gXaaYaaaYcarrier
fYaaZaaaZcarrots
WhaaZaaaYcars
XgaaZaaaYcars $
hXaaYZaaYcarton
fXaaZaaaZcartridges
hWdYYZabYcarv*
hdZZbXZZVcase
ibaaVYZaYcase $
diccbTbWVcash
YjZZYZaaXcash $
bhbXZWcYZcash .
WfaaZZaaacash @refunds and paybacks
WfcYYZYaecash @wages and income
WfaaZZaaacash back
gaXZcYaaXcash for
lUZaYZbaXcash out
WkbdcdWVTcash*
UmYZceZXWcashback
VnaaWYaYYcashback $
dgZaWZbaVcat #
bWYZZYZgfcat canh
gdZYWfZaVcat co
eUZYafaaccat food
iWaaYaabXcat kinh
iVbZZZaaYcat lo
iWaZYbaaXcat mi
gXaaZZbaZcat sitter
fUaaZeaaYcat ve
VddedagUScate*
YZWdZZjaXcategories
ZYXeZZgaYcategories .
YXdgfXeWWcategory
WfgXYeYaXcatering
YaXfZWbXfcats
YXZZaZcZhcats .
ebWTcZZeccau
jbaaVZZaWcau $
hXaaZZaaXcau @groceries
fWbaYgaZXcau duong
ZZZaYXbiZcau vua
WgZZXYZeccaug*
WgZZXYZedcaught
XhaaYabaXcaught @repairs and services
XhaaYabaXcaught up
kWZbXYbbXcay #
lYYZcYZaVcay $
XUaZXabbkcay so
VjZaYZbbYcay thue
afXbWYYYhcent*
baYcXYZafcentre
bWZaYZaafcere*
iXaaYZaaYcert
fcZaYZaaYcertificate
jbXcThYYVcf
kXaaXYbaYcf $
iZXXabYXdcha
jXaaXZbbXcha $
hWbaYZbbXcha ca
hXbbYZbbXcha con
cUXXWXZemchac
hhZYbaZaRchai
dfaaWZbbWchai $
gfZZXZZaWchai .
XgaaZaaaYchai ban
WgaZaaabYchai cho
fXbaYaaaYchai nuoc
icXcTbZZZchai*
jaaaWZaaWchain
jXbbXZaaXchain $
fYZaZaabZchainsaw
edXdVbZZachair
gbZZYXaaZchair $
gXZZYZaZechal*
gXaaYaaaZchalk
gYaaYaaaZchalk $
ffWWVXbYhcham
iXaaYZbbWchan #
gTZaWeZZfchan $
hWabZZbbYchan ga
XYZZZZbbhchan qua
cYXVgZcacchan*
cXZZWgXYgchang
bYYVjWeWdchange
VZaagafZWchange a
YaZYdafZXchange date
XYZZjXddVchange it
XaaZYadYfchange language
WZbbgaaaXchange lunch
VWZadYdXjchange my
kZbbVZaZXchange oil
YZaahZaaYchange that
fWYZeWeYbchange the
WZaZcZaZgchange to
gcYYVcZhTchanged
YaaaZZZjYchanged my
jXbbXYaZXchanged the
ebbWXcXWgchao
gcbZVaZZachao ban
XXZaZZbajchao buoi
acYbXZZZhchap*
XWZZZaaajchapter
YWZZYaaajchapter #
icZZWZaaXcharge $
fWdXfcbZScharged
eWZahYaaWcharged $
jWZaYbabWcharged me
gbZZXaaaXcharges
YgZZYdZZacharging
iZdYYYZaXcharity
XZWlXYaYdchart
YaYiYZcZXchart .
ZZYgZaZbZchart of
ZVYYWWYkkchat
XYaZXZahechat .
VYaaYZbZjchat qua
fXZZZgZaXchat*
eXZZYhZaXchatgpt
hYaaZYZaYchatgpt $
iaYYWYZZechau $
UVbeXcgZbchau .
acYfYZaaXchau bieu
VkZcZZabWchau cho
ZYfaZYYZfchau ghi
jVbaZaabXchau noi
VbaZZZaahchau tra
jWaaYaaaWchau vay
cfWcXXVhZchay
WfXXfZYYfchay #
bWYXYeYfdchay .
YYbaYZbYichay bo
VmZYXZbaYchay grab
WYaZaaaZjchay luc
jVZYZaaaZchay quang
WiaZZaaaZchay ship
WjZdXYYfVchay xe
fdWcZXWXfche
gbaacYZYWche $
WgYYXYYZkche do
cYXcaXYYichea*
VXYdYZZakcheaper
WXaZXaablcheaper online
aebWZbYgWchec*
afaYXdTfYcheck
fiYZWZaZXcheck $
YWYYYYZhhcheck in
gadWVaXWgchee*
bXYZYYZYlcheers
gVeXXcZZacheese
fWdZYZaaacheese $
fYaaZZaaYchem
fYaaZZaaZchem @school and books
dWYefaZZXchem*
eWZZfbZaXchemist
iYaaYZabWchen $
YcZgZaZaXchen*
YdZgZaYaYchenh
bgYZXXdYachep
ahYZWdbaWcheq*
agYZWdcaWcheque
YgZaZYabZcheque from
cgZZXZaaYches*
bgYYXZaaachess
gXZadZaZXchet $
jXWbWaWafchi $
QTcffXfVhchi .
ZaYaZafZZchi @family
YXYXeaabgchi @receiving money
aZXiaaabWchi bao
TebkacUYYchi cho
WfZaadZZZchi chu
oVYePcbVcchi co
RTXaaaZbtchi con
ZaXVYaYckchi duoc
fYYZYZgZYchi em
aamXZaXZXchi gi
bfbXWYYacchi hai
WgZYeZabXchi hang
iXZZZaabXchi hanh
YgcZYYabYchi hoa
YYbhYfXaWchi hom
ZZZWaagbachi khac
dbVfSXYakchi lan
XYiXYaabachi lon
XYYYhZYagchi ma
hWYcZaabYchi may
ZZYYZakZYchi minh
YagYYdZaYchi muc
aahYaaXbYchi nhung
gSZleXXaUchi phi
gXZfYaYbXchi quy
gXZZeYZbXchi sua
ZXYgYeZaYchi t
XXakYZZbYchi thang
hUXWefZbWchi thu
eXiWdYXaXchi tiet
cOiiSlbWUchi tieu
WiZYXYabdchi tinh
UkaZYZbbYchi tra
YZXdXYgfWchi tu
aYYgaaabYchi tuan
ZaaXZcgaXchi tui
geYXdZYaXchi vang
iXYaXZabZchi ve
fXXeYcYaYchi vo
lUZaWabcXchi vua
feXXZYgXXchia
fcZXWZYbechia #
fXaaaaabYchia @feelings and greetings
gYaaZZabXchia @giving money
XgeYZaYbXchia @receiving money
hZaaZZabWchia cho
aZZccXgYWchia doi
jWabXZaaZchia khoa
YhaaXaabYchia lai
WhZaZaabYchia moi
laaaWZZbVchia ra
jWYYWYiZXchia tien
iaYYcbZZWchic*
kVaZbZaaWchicken
gXaaYaaaYchicken $
edYfVWWYechie*
afabXZabWchiec
WYXjZaabbchiem
YYXhaaabYchiem @asking
XZYiZaabXchiem may
icaZXZZaWchien
gXaZYZbaYchien $
fbZaWXXZhchieu
XYZaaZbbgchieu #
iZaaZaabUchieu $
iabUaYXYfchieu nay
dgcZXZZZWchild
VhaaZaaaYchild benefit
iVbYaYZZdchildcare
hXZaYZbaZchildcare $
gYZZaabaXchildcare was
ZXdbfZaaWchildminder
jWaaZaaaXchim $
ZgYdWYZbbchin
bYWfjVdVYchin*
aYWfkVcWZchinh
VWaaoaaZWchinh lai
XYZZgaabZchinh ngay
fVcafZZaVchinh sua
WXbaiaaaXchinh tien
dhXYVfaaTchip*
fYaaZZabZchipotle
ajZZYYbbVchipped
ajYaYYbbVchipped in
jUZZXeaaYchips
hWaaYYbbZchips $
iXYaXdZZYchir*
iYYZYdZZYchiropodist
caWXcgWXechiu
aWZZXdYZjchiu .
gYaaZaaaYchiên
YYYfZaabbchiếm
hZZXWZZafchiều
gaXZYXeaYcho #
ZoYXbVZZYcho $
abVWdebbZcho .
YYbXfagYXcho @asking
fUZcWYYagcho an
ecedWXdYTcho anh
ZYZZYYcZicho app
aeZbgXWZYcho ba
hXXdVbYadcho ban
ggcYUYbaWcho be
lZZZYXaaXcho bo
gXaaZZdbWcho bot
fXaadZaaWcho bun
gbZYaYaaXcho ca
gZYZdbZYWcho cai
gaZZXZaabcho chau
bbeVaaXZdcho chi
fcaaaZabUcho chong
eaaXUbcYdcho chu
WYmaYYZbYcho coi
jZefQYaZVcho con
kWaaZXaaYcho cu
hXaaYaaaYcho cun
iVZaaaabYcho dai
XdYZeYXYhcho de
aWXYhhYZYcho do
YZYZXZhgYcho dung
fXZccdVWacho em
iXadXZabVcho giay
XhaaYaabXcho hang
gXZaaaabXcho hoa
bUXedYaZecho hoc
XXabiaaaXcho hong
jWZaYaZaacho hung
igZdUWZaVcho khach
YZYYlUdaacho khoan
aWZZffaYYcho lai
bVZaWZaajcho lan
jWZbXZbbXcho linh
XhaZZZabYcho lo
XgZZXdabYcho luon
fZfdTcYZWcho ma
gaZXYYeZacho may
mUdcUbXYacho me
gTYfXYaadcho meo
PoeaVdYaXcho minh
UdXYXaYancho moi
gVcaYZabYcho mua
TmXYVdfaVcho muon
gXbbZZbaXcho na
iVZaZaabYcho nam
YZZWZZoZXcho nao
iVZZZabbYcho ngoai
hXXYabbbYcho ngoi
VhZbXZaZdcho nha
iZZZZZZaXcho nho
hWaaZadaWcho no
iaZYYZYZbcho noi
jWbaYZbbWcho nuoc
ccXYZXZahcho ong
jWZZYZabYcho phien
fZYYYZXbecho phong
WcZYfZZZccho qua
YXZadfbZZcho roi
gXZZXZaadcho sep
VhcfYZYaWcho t
XYeYfZZbZcho tang
jacYaXZbVcho thang
RkZYeYaZbcho them
dXZaYgZaXcho thieu
iWaaXabaYcho tho
lTZZYZbbYcho thu
RpceVXaaWcho thue
UrdZXXbbScho tien
ZfYcbWaXdcho toi
hXaaYZbbXcho tra
YgaaZYabYcho truong
eWgbXaZaWcho tuan
cVgXbYWYhcho tui
WXXZnZZaZcho vao
VebecXWYfcho vay
iTbXgYYZacho vo
YXmbXYaZXcho xem
WYedXYYZgcho xin
ZXaaZaZbgcho xoi
hYZXYZaadchoc*
gYYYZZaadchocolate
XZaagaaaXchoi thanh
gcZZYZaaYchoi*
hbYZYZabYchoir
hXZaZaaaZchoir subs
ccXZTabafchon*
ccXaSZcafchong
iYaXYZZZcchong $
VibbaZaaWchong cho
gYaaaZabYchong di
fWaaZcZaYchong dia
UkaaZaaaWchong dua
hWaaaaaaWchong muon
UdaZZeZadchong tra
XbZZYZZZichop*
XbZZZZZZjchopper
YnVYVZYddchot
WjabXZbaXchot $
VkaYZaaaWchot loi
XgYZXYaZfchot so
beffVVXXcchri*
YgaZaZaaYchristening
ccffVWXXcchristmas
VccaYYZZhchristmas .
XgZZZaaaZchristmas bonus
XcZWjaaXZchu
hWYZeaYaXchu #
agYZeYYZXchu $
RTcYkagYbchu .
bgYYWcdaWchu @health and units
WXaajcaZYchu @travel
WlYYcZZaXchu cho
VgaaXcZacchu hang
YYZZhdZZXchu hong
XXZaicaZYchu k
ZaYbhXaZachu khoan
XZabmYaZWchu khong
WYaakZaaXchu ko
XYZbjZZZZchu lai
ZkYYUhaZVchu nha
hfeVXaaYUchu nhat
XfYZccZaYchu tra
iUaZXZabdchu tro
afXeTXYZichu tu
UNifWdYdfchua
gXaaYZbbZchua #
hdZZXYaaWchua $
TXmpWUVWcchua .
ZYXZaZbbichua ai
YWYaZYZeichua ban
YebXXfcXbchua co
YaXZaZYaichua doc
TXdWZgaZgchua dong
WSVXceYgkchua dua
eaeXYYViWchua ghi
YZdYajYYWchua lay
YaZZZZaagchua ngu
ZVYYZfZZjchua nhan
XakXaYabXchua nhi
YZnXZYZaWchua ta
SSbUWhaepchua tra
YaiYaZYaYchua vay
XedXYYYZfchua*
XedXYYYZfchuan
cfVaaVbXfchuc
hVaaZaabXchuc $
XZaZZZZbhchuc bot
XYaZZaaaichuc mung
iWbbYZbbWchuc trung
aeXYXgcZXchuc*
dXYZXgdZYchuck
XXZYXeZZmchui
caWZbbgWZchun*
caWZcagWZchung
iVaZXahbVchung #
cdZYbYgYUchung $
iWZZXbYbachung @giving money
nVaZWZXcZchung chi
bZYacbWYfchung cu
WlZaXZZbYchung khoan
gdWXZfVcWchuo*
jZYZXgYZVchuoc
dfaaYZZaXchuoi
cgaaYZZaXchuoi $
bhaZXYYYcchuong
XhbaYabbVchuong #
eVXZdeYeWchuot
gXaaYZbaYchuot logitech
bfWWTcfYdchup
YVZZZZYanchup #
fdaaYXcbUchup anh
YcaaYfZbYchup ky
bhYYeYVXbchuy*
bhZYeYVXachuyen
bjYbQXaadchuyen $
XhbaYbaZXchuyen @wishing and planning
VmaZWbaaWchuyen can
mdZZUaccRchuyen cho
XYcZgZbaXchuyen da
igVYfUaaUchuyen khoan
WgaaXaaaZchuyen lai
XgaaYaabYchuyen luong
YgZeXaYbXchuyen nay
fdabWYaaXchuyen nham
XbYYkZZbXchuyen qua
VdYZfYZZechuyen sang
ZhfWaYaaVchuyen tien
XhbaYbaZXchuyên
XeeeTcXYachuyến
aaYZZZaZgchuyện
WfaaZaabYchuồng
hWZbZcaZYchuộc
edZYWaXXfchào
dXZZXZaZgchán
fVXYeaXdacháy
cfZZXYYZcchân
gWZabZaaZchâu
hXYaYZZZdchùa
XYYZZaZakchúc
SPigXcYdgchưa
bfZbUXYgbchạy
bZZaZZYZgchậm
jYZaYZaaXchậu
bXZZYYaahchắc
VfZZYZZagchế
gVWTaYiWichỉ
bYYYhYbYbchỉnh
gWaaZaaaXchống
ZiXZXWZcdchốt
aaYaVZbbgchồng
fWWaVXedgchỗ
YWaagdbZXchớ
cUbZbYYdgchờ
gXbacWaYachợ
UVYaobcZYchứ
ZfaZYaabYchức
hcYYaYbaWchứng
YYZZYcZZhchửi
eUYafbYYcciga*
eUYafbYYccigarettes
fYZXcZZZbcine*
fXZXcaZZbcinema
jXZaXZabYcinema $
hbZaXaYZYcirc*
hcZaXaYaYcircle
ckaZYaZZTck
XnaaXZbbTck $
nTZaYZbbXck cho
UeeYebZaXck dua
bkZZXZaZXck lai
agZZYYbbYck tien
bgYYVbbYcclai*
icZZWYbaWclass $
eeXcZhUVXclea*
ceXXUfYZeclean
XgaaYZbbXclean #
chaZXYabXcleaned
eUYZdVbbdcleaner $
YadYfbZZWcleaner .
jUZaYZbbYcleaners
hWaaYZabZcleaners wages
gXaaZZaaZcleaning $
cfUgVjXWWclear
ZaYZahZaaclear the
VlaZYZbbYcleared
XgaZZaaaYcleared $
gXZaZaaaYclient $
VkYbYZbbXclient paid
XXabZZbafclient still
gYaaYZaaZclim*
gXaaYZaaZclimbing
gYZaYZabZclin*
adXfVYYaeclip
iXZaZaaaYclip*
gYZaYcaaYclippers
gcaaYYaZYcloa*
gbaaYYaZYcloakroom
gXaaYaaaYclock $
bgVaUVVhhclos*
bcWcWXXhcclose
bgaZYaaZYclose $
YjYYXYZYgclosed
ZYaZZZaahclosed .
YWaZZaaZicloses
YXaaZaaZhcloses at
ZZYYZZbbfclothes this
fXZeZZaaXclou*
fXZfZZaaXcloud
gdbbXZXYXclub
haZZYZabXclub $
XgYcZZaaZclub*
cbYYdYYYfcm
ecaacZZaUcm $
YYaaYaaafcm tall
eZagcXZZWcn
YRUWmdZXjco #
gbUViVWVjco $
VWWYnfXXfco .
RZifUZdWeco @asking
VfXdfYccUco @family
cbhWUceYVco @giving money
cgWXbdXYbco @health and units
ecfaXYZaVco @insurance taxes and fees
TmYbWYZiUco @people and firms that pay
YfgVYYcZZco @receiving money
cdWdWYgZYco @times and dates
XgXXWedYbco @wages and income
dZZXZZYZgco @weather and sport results
cddWXYjYVco @wishing and planning
UXdXYZYbnco ai
ZYYfZceZXco an
bZYYeeYdVco ba
cbcXVWcddco ban
ZaYZaaiZXco cach
abYZaZkXXco can
ddYYWhbYVco cho
cghYVXcZUco chu
ZXYaWXeajco dat
aZYYZakbVco doc
WXXhYZWakco du
YYcZedeYVco dung
XXmWUZafZco ghi
YZhVYfWfXco gi
XeXZVfZZeco giao
afWdTYXajco hanh
eXZZYakZVco hieu
hYaaZabbVco hon
WfaacaZaZco huong
WeZbXYZiYco khach
baoVXfTaVco khoan
XgZaeZaaWco lien
ZYYjZaZaXco lo
XgXXWdeYbco luong
ZaZZZZgdWco luu
YYYZZZhabco mat
ZYXdaYfbaco may
XacXZgXYdco mua
aZWkaaYbWco nao
UaacVYYboco nen
TmXXbcXaaco nguoi
YYhXYYhaXco nhap
aaYfaaZbXco nhieu
aZeXZZgaYco nhung
WgZaYfaaWco ong
jbccVaXaVco phieu
chYZVeaaWco quan
aaXZZaaZhco sao
ZZZZZZchWco song
aYXYYYjadco the
ZXaafZabYco them
ZgYeXYaaXco thue
YYeZZZYafco tien
facXXYiZUco tu
SpYaccYaUco tuc
iXZZZaZbYco voi
aYbXaagaYco xem
baZYaaiaUco xuat
hbZZXbZZXcoach
XgZaZZabZcoached
hWYfbYZZXcoal
ibXYaaZaWcoat
hWZZdYabWcoat $
fhdWWcZcQcoc
diXaVdZYYcoc $
VhaaaZbbYcoc banh
kSabaYaaacoc cho
iUaaabaaWcoc nha
TkYaZabbZcoc truoc
VgZacXaeYcoc vuon
bgYZdYYZXcock*
WfZZeZZaYcockapoo
gXaaYaaaYcoco*
ZeYYXXaahcod
WcXXcZXYmcode
YXZZYZaalcode #
ZZZaXbaafcode @asking
eYccbcVWbcoff*
haYYdeaZRcoffee $
caXZUfYXjcoffee .
gXaaZZbbYcoffee and
XZaaYZaaicoffee is
YZaagZZaYcoffee to
bYaZfYbbYcoffee was
dTgfcaXYWcoffees
iWZZeYabVcoffees $
cYbhXcYZXcoffees .
XaZZZZaagcoffees cant
YVpZYaWaZcoi
XXncYWVZccoi .
aaiYZZZaXcoi bua
YajWaZZbYcoi chi
ZahaaYYbXcoi gium
ZYhWaabbZcoi het
aahXaaYaYcoi hom
WXkYXZdeWcoi lai
ZaiZZZYaYcoi may
aYhaZZYbYcoi thu
XYlXZaZbYcoi tien
bhYYWgZYWcoin
gXaaYZaaYcoke $
hWZZcYaaacold
hXaaZZabZcole*
hXaZZZabYcoles
gXaaZZabYcoles $
idWbVbYYacoll*
dhZZYYZaXcollected
iaZZYZabXcollection
fXaaZaaaZcollection for
cfXXWXcYgcolo*
ddYYXYYZgcolour
gZWWefXXbcom
ffWYdgYYRcom $
hWaZYeaZXcom chay
iVZaZZbbYcom cho
YbWWaZYZncom chua
fUdYdcaaWcom ga
cWaagYabWcom hen
aXZfWgaZXcom hop
cYZZfYabYcom khach
hYaaXZaaZcom nieu
gYaaYZbaYcom suon
fTYZadaaccom tam
haZYXZbbXcom thang
nVaaWYbbWcom thuong
beZZgVaaVcom trua
hYaZXZabYcom tu
lWZbXZaaXcomb*
bbdcVdWWecome
YYZZYeYagcome .
eVWYWYcalcome*
fXZaaaabYcomedy
YXXYXZcamcomes
XXZZaaaahcomes at
cVWXbcYdgcomi*
VWXYbcYeicoming
XZZaYabbfcoming on
beYdYWiUYcomm*
ZZYZZZkZYcommands
hXaZZaaaZcommissary
gXaZZaaaZcommissary @rent and housing
hWaZZaaaZcommissary kitchen
biXgbXXYVcommission
SoZXdZYaXcommission $
feYiTYZaVcomp*
bfaXWbYcacompany
XgZaZZbbZcompany paid
ZaVlZaYaYcompare
ZaXgZaZbZcompare this
YaXjZaYbYcompared
YaXiZaYbYcompared to
XgaaZZaaZcompensation
fXZYZafaYcomputer
WZXVdYfXkcon #
aYXUmVZZicon $
UVebbbbZecon .
ZZWiYaeZXcon @asking
WfacZaabYcon @giving money
gYbaYZbaXcon @meals and snacks
hYZYYYbZccon an
XYYgYZfaYcon bao
ZaYhaaZaXcon bn
gaaZZcaZVcon bo
aXagZabbXcon chau
YVgYUZYamcon co
ZjZYXeZaVcon dau
iYeYXYbaWcon di
YZeZWZYahcon doc
bhYZYaZbYcon dream
YeYjYaZaVcon du
ZYZaXZZdfcon dung
chYZWZabZcon ga
bfbaUXYYfcon gai
YZcafZZaYcon ghi
gWaaYZbbacon hoc
YZbaXZagacon khoc
cedhYZXYTcon lai
aaZgZZZaYcon loi
YYZZZZZajcon luc
YYbgZZYabcon may
WeWdUeYZhcon meo
cXaZZZZZgcon minh
lWhZXYabScon mua
ZZXnYaXaXcon nhieu
cbZgYZZaWcon nho
QRfbeZXZocon no
WbadgZZaWcon nuoc
ZYZcXaaafcon phai
XXYehZfZVcon so
cXZYYZZZicon sot
UTfdVZZalcon thieu
hXYiXZYZXcon tien
ddZVUYYajcon trai
cWYcfaaZXcon tu
hZaaXabbXcon xe
aaZZYgaZYcon xoa
jWaaZYbbXconcert ticket
fcZaZZaaXcone*
iVXXWbhYcconf*
jXabYZaZXconference
bcXgeWWYacong
ijZVYYaaScong $
bUYdcYYZgcong .
ZbZgYZaaYcong @giving money
XhbYYabbYcong @times and dates
VeZYhYZZccong @wishing and planning
UnaZWaaaXcong @work done for others
ZaZfaaZaXcong bao
ZbZgYZabYcong cho
hbZZcYZbVcong chung
gcaYXaabXcong doan
lXaZXZbZXcong duc
iUaaYabbYcong hai
cWXlXbZbXcong lai
TqZZWbacUcong lam
XhabYYbaYcong may
YZYhaaaaYcong nhieu
bZgXdYYZacong no
gVaadZbbWcong ship
hVbaYabbYcong so
WXaajZZZZcong them
cfZZVabbXcong tho
ZXXjYaabYcong tien
fdaZXZaaWcong truong
VcfVYdYZhcong ty
bZaYXZaafcong x
YYYYYZdZhconn*
YYYYYZdZhconnect
ZYYZYZfZeconnect my
gdYYWYYZccons*
ZgZZZaaaYconservatory
iaVaZaXYdcont*
jZaZXYaaXcontribution
lVaaYZaaXcontribution $
hXaaZZaaYcontroller
daYYVYdYgconv*
iVaZYaaaaconvention
WXaZXadZiconvert
eaYXXbYZicook*
baYYYbZZgcookies
cZZYYYaagcookies .
hXaaYZaaYcool*
kWeZYYZaWcopa*
kWeZXYZaWcopay
hYZaZZaaYcopay $
jZZZYZaaXcopi*
gdZaXYaZXcopp*
haZZYZaaXcopy
gXaaZZabYcorner @buying
gXaaZZabZcorner @shops and brands
fXaaZZabZcorner shop
XhYZcYZdWcorp*
SZZZpXfYVcorr*
UXZaoXfYVcorrect
YZaafZaaZcorrect it
ZZaafZaaZcorrect the
WcaZjZZZWcorrection
YYaagaaZZcorrection $
cbXfbYZZXcors*
iWeaYYZZXcos
hOWkfVWZecost
eRYXiWaZicost $
mRYjVZWaacost me
eYYiXYabWcost of
hWXhYZabVcost us
WVdjVVaYjcost*
hYaaYabbWcosta
jWeYYZaaXcostco
gYZaZaaaYcostco $
PSdjYWcYmcosts
YaZZYZaahcosts #
SVZYbZabqcosts $
ZYcfZaZaXcosts for
agZZYZaaXcoug*
gXaaZaaaYcough
gXaaZaaaYcough syrup
XhZaZZbaYcoughed
XhZaYZbaYcoughed @repairs and services
XhZaZZbaYcoughed up
UcZdddXXccoul*
TWaefeXXdcould
WYYZYYabmcould get
YZZfefVaVcould you
cgZaXYabXcouldnt
acYTeedaYcoun*
eefYVXYZacouncil
iWbYXZaabcouncil @insurance taxes and fees
jWbYWZZabcouncil tax
XXWWegeXdcount
YYYZfgYZYcount the
UdYZjeZZVcounted
chXYbXZZacoup*
agZZWZaadcouple
bgZabYZZXcoupon
WhaaYaaaYcoupon $
gXZaaaaaYcoupons
icXXaYXZecour*
fXabYabbYcourier
haXXbYXYfcourse
ZfaaZaaaWcourse #
lYaaWYaaXcourse $
bVZZYYabicourse .
efZYXYaaacourt
chVdThWXacove*
ZjXcVdYYZcovered
ahaaZXbbVcovered $
ZYaaZgaZZcovered it
WgaaaZbbXcovered my
XfZeZYabXcovered the
fXaaYaabYcow
iYZaYZabXcowo*
fbZZYZaaYcoworking
gaZaaaaaWcp
hWYYXdZeXcpa
gXZZYeaZYcpd
bcgYaYZZXcraf*
bdgYaYZZXcraft
ddYZXXZZfcras*
gbZZZZaaXcrat*
WWaZXabbmcraz*
WWaZWabbmcrazy
VWaZXabbmcrazy .
baWZfZaYbcrea*
fVaZXdZabcream $
fZaaYZaaXcreams
gXaaZZabYcreams $
ZWaajZaaXcreatine
hfYYWYZaZcred*
hdZYXYZZacredit
lTaaYZabYcredit card
WjZaYZabYcredited
YfaaZaaaYcredited $
hWaaZaaaYcredits
hZaaXZabXcrew
gYaaYZaaYcric*
gYaaYZaaYcricket
gXaaYZaaZcrisps $
hYaaYZbaYcroissant
gYaaYZbaYcroissant $
dbXcafYXYcros*
fWYdXgZYXcross
hXZdYZZaZcross $
bcfZYZZZYcrui*
cbfZYZZZYcruise
hVYZYYYZhcrus*
hVZZYYZZhcrush
fZaZZaaZYcrypto $
ZZYXZZjZbcsv
fXaaZaaaYct $
gYZZeYZaYctv
WjVYgfZaScty
bhYaWZbbYcty tra
dhUaYZcXacu
fYaZXYZadcu #
ghYXXaXZacu $
ZaWfWWdZgcu .
ZXZZfYhZXcu @asking
fWaaacaaXcu @deleting
agZZbdZZVcu @giving money
agabYaaaXcu ban
ViaaZaabXcu cho
XfaZaZcaXcu duoc
kWaaXaabWcu hanh
XgZZZZeZXcu voi
cfXXWZYahcua #
hYeXVXZZdcua $
dbcbdcXYScua @family
dXYXhYeZXcua @times and dates
cbfXccYZVcua ba
adYYedZaVcua chi
iWaaWdZaYcua chu
XYeYegYZXcua co
ZfafUeZZVcua con
fbaaYYabYcua hang
ZaWakWbZZcua hom
ebbZXXfYYcua khach
deWWTgWYgcua minh
hYabXZabXcua ong
VidYWcabXcua phong
fUXZhXfaVcua thang
UmbYVXdZacua toi
XWZhZaYaecua tui
iXaaYaaaYcub
ebYYXXZZicuc
hXaaZaabXcuc $
kYZcXYZZXcui
hXaaYaaaZcun
hXaaZaaaYcun $
eeWaYcbVbcung
hcaaXYaaWcung $
ZZZZafaaZcung .
iXZZZZbaXcung chua
gYaaZabbVcung co
gYaaZZaaYcung dinh
hXaZZZaaYcung duong
XYZYiYZadcung qua
hXaaZaaaYcung ram
VgdVfcXXacuoc
bWgXZaZaacuoc .
ZZaaYaZZfcuoc @asking
YYaaVZaakcuoc khong
bbcbadXUbcuoi
faVeadYYYcuoi $
SbfVdfWWgcuoi .
oTaaYZbbUcuoi ban
kTfaXXaaXcuoi con
VhYYYgZYbcuoi cung
dXXZeYZXhcuoi di
WYeaiXZaYcuoi la
TgXeXZZbdcuoi nam
WXZYZYbblcuoi nhau
aVVeVXfajcuoi thang
XYaaiYbbXcuoi thanh
cfbcXXUaccuoi tuan
kYeZVcYaUcuon
jZaaXZaaWcuon $
edYZbeYYUcuon*
edZYbeYYUcuong
VhYZeYaaacup
TkYdeZZaVcupc*
ViZaeXabXcupcake
VgZdbbZaWcupcakes
XgaaYabbXcups
gYaaYaabXcuro*
gYaaYaabXcuroa
cYWXcXiXdcurr*
ZZYZaahaXcurrencies
XYYZcYgYfcurrency
YaZZdZgZWcurrency .
YZaZYaZahcurrency to
gaaaXZabYcurry
fTcagYaaXcurtains $
fYaVTZecdcust*
gWabZaaaYcustomer $
ViZbaaabXcustomer paid
gaabXdZYXcustoms
ZeUddeWVbcut
iXZZWXZZfcut $
VeZdeZaaXcut @asking
XhYZZZebYcuts
gWaaZZaaYcutt*
fZdVVVhWfcuu
WeeaadZVacuối
fZdZYbZaWcuốn
hWaaZaaaYcuộn
gYWabYXZecá
WYkeWZYaZcác
YZYYYZqYXcách
bZViYZdZZcáo
afabdXaXXcân
hXaaYaabXcò
YTYfdWZXjcòn
jZYZbcYYVcúng
fYdZXYZZccăn
cfXXVaeZbcũ
eaYYhbYYXcơ
fXaaZaaaYcương
aaYZaZaZgcười
ZZbgZXZYbcả
aeYYWYYdfcảm
YhXacYYZdcấp
XcXXZWciccần
iWaaZaaaXcận
aWaaiZaaXcập
gbeYYZZZVcặp
gXZbYaabYcọ
fbZZXdZaXcỏ
gXZZZaYadcố
dfaZXbWXacổ
fWZYXZaahcổng
cWVifYXcXcộng
YYXhZaYbccỡ
hXabYZaaYcủi
ZeZZYZYZgcứng
dYYXYYfYecứu
gcYZYaZZZcửa
jZYZdYZZXd
jVaaYabaWd $
dYgXYaVeada
lWabXZaaXda #
hZVYXeYXeda $
eTUWVcXljda .
adkWXWYZcda @buying
bYZZYYaZhda @feelings and greetings
jYchWZYYUda @giving money
ccWfcbaYVda @groceries
XehVYeZaWda @receiving money
kWabWZbbXda banh
cXWdYYaZgda bong
gWYaXhaZWda cay
lVeaZYaaTda chi
XZXbaWbajda chot
hXaaYZbbYda cua
jWYaZabaWda day
dXgZZbZXYda di
mVWfYYbaVda dong
UZoVcdaXVda ghi
gXZaZaacWda mai
bdiYYZZZWda mua
WffXZZabYda nhan
ZZiYaZZaYda nhap
dfYYZZaaXda tay
cbgfZXYYVda tra
WiZaYZbbZda ve
gVZaeZbaWda vien
bcYZXYYaidac
agYXdaYYbdad
XgaaZbabXdad put
YgaaZZbaXdad sent
XfaaZaaaYdad transferred
YgcadaXYWdads
WiZaZaabXdads car
faZTbZZbedai
bcZaVZZafdai #
lZZaWYaaWdai $
ZWZYXYabndai .
VdaafZaaZdai co
XYZZhZdaYdai han
iXaZYZaabdai hoc
ViZbYZabZdai loan
hVeYYabYZdai ly
hXYcYYZYddail*
hXYcYYZYedaily
feXaWcWXcdam
heYZYZaZXdam $
daeeYaYZUdam gio
hWaaZZbbYdam ma
gbaZYYbbWdam tang
cbdhYYYZWdama*
cachXYYZWdamage
ehUYXYhVZdan
gdZZcYYaVdan $
gbaaZXaaWdan @family
YgaaXaabWdan @health and units
VjaaXabbXdan @travel
XfZaYcZaZdan cuong
eXZZYZgaYdan me
WhZaYaabYdan tour
VTUfVWakmdang
bYZaYZbZfdang $
VYZaYaaakdang @asking
ZaaZZYXdgdang @buying
gYaaaaaaWdang @health and units
YYZgZaZabdang @loans and debts
UYaaZaaahdang @savings and investments
VWbaYabajdang @selling and takings
VWaaZZbakdang @wishing and planning
SWbaXZbapdang ban
VUaaYabaldang cho
SXaZeZaZkdang de
kXZYZZbZYdang kiem
lXbaZaaaTdang ky
YZZYXZgfZdang lai
ZZYYYWWhhdang nhap
YXYkYaYYedang no
iYZZZabaXdang phi
VZbaZZaaidang tinh
TXZaXZZapdang xem
eXhaaZbSbdanh
hTbaVaZYhdanh $
ZfaaYZbbXdanh @clothes and shoes
XXYgYaabedanh cho
ZgZaXZbbXdanh giay
VXechYgXTdanh muc
dWeZVZZbfdanh rang
rVYZWZabWdanh roi
WWnVXgdYVdanh sach
ddgYaYUXadao
YgZaYabbXdao #
dgaaWYbbWdao $
fWaaZaabYdao cao
WhaYYbbbYdao han
ZYWfZaWahdao nay
cdYXUfYYfdap
bXYYXYfYidark
YZZZZZYZjdark mode
cdZWSWdWndat
XjYZWXZZgdat #
oYYYWcYYXdat $
ZXYaUZZandat .
WgabZZbbWdat banh
dffYYcZZRdat coc
WXZYXZhafdat han
WaZaXYXamdat khong
VXaZYaackdat muc
QXacXYbZrdat qua
iWaaZaabWdat sach
WXaaXXbZmdat that
gWYZZZYZfdat the
eXYYZZZZhdata
dZcdhVfVRdate
VfcdeZdWUdate .
YZZafaabYdate of
ZaZYbafZYdate on
YZYZhaabXdate to
ZXdYeYfZXdate*
aYeYYZfaYdates
aYZbZZfcVdau
ddcgaUWXZdau $
VXZWWakiZdau .
aXhYcWeYYdau @asking
iWaaYaaZYdau @health and units
ZcZZZYgZYdau @receiving money
fXYbYaZaddau an
YaYaZgacXdau bo
ZcZYZZhZYdau duoc
fXaaZaaaYdau duong
hWZZefYYWdau ghe
afZZZeZaWdau gio
fSYZbcZZgdau goi
XXXkYYXZgdau het
ZdZZgYZaYdau lay
aaZZYZZZgdau long
bWYaZaYahdau lung
iWeYYZZaYdau may
gWZZYZZafdau mua
YcejYZWaVdau nam
gYaaXaaaZdau nanh
WXZZkeZZXdau phai
dcfdYZXZVdau thang
YgYYYfZaYdau tien
aaXcYagaYdau tru
aVYehXgXVdau tu
aZgXbaZbYdau tuan
afZZYZbbZdau xe
abZaagZYYdau xoa
fZWaWcXccdaug*
fYaaaaaaXdaughter $
hWZaZaaaZdaughters
ZfXYabYYedave
YgabYYbaYdave @giving money
cbWZXZWZlday #
igcVWZYYYday $
ZZgWWZdUiday .
XiZZYaZaaday at
hbZZYaZbWday binh
gYaaYaabXday curoa
hWaaZZaaXday dien
bXZbaZhaWday duoc
YjZeWXZaXday kem
hWZaZdZaWday khang
YYfYeZZbXday nhat
hWZZXeaaYday pass
XjaZYaaaYday rate
fWaaaaaaYday sac
YZZZgZabYday so
fcYaYZbbWday thang
WgYjWZZbXday them
ZaZgZaabXday tro
YZYahabaYday was
iWZZZZaaadayc*
hWZZZZaabdaycare
hXaaYabaXdaycare $
eXcYbXWZgdays
iYYYfaaaTdays $
ebYdTXXYidays .
hbXYaZZZYdays ago
aXgXZdaaXdays in
XYZYXbaajdays left
XYaagabbXdays so
ZWYXZabbjdays till
WZZYXaZfidays to
WXYaZbbbhdays until
OoWeWUkWcdc
XfYbZXYafdc #
TwYYWZabUdc $
WdXgYYfZZdc @asking
ZYYfaaabXdc bao
aYaXZZhabdc hong
XWYZYYkZedc k
ZYZYbZgZbdc ko
ZWffZZXabdc may
aYZgabYbYdc nhieu
WhaaZaabXdc tra
hYaZaaZbXdca
YZRWdZdjbde
eaYZiYZXWde $
bXfZfZZZXde .
eZXWXYifYde @asking
bWaaWZZZjde @buying
WeYYacfaWde @correcting
XfaaZhYYXde @games music and films
ZfZbYZeZWde @giving money
eXYXbaXlVde @times and dates
aZZZZaYYide @travel
ZaYZZZdfYde @wishing and planning
ZhaaZaZaYde cho
gSZcZZZXhde danh
aaaZYZhZZde doi
aZZaaafZade ghi
VhZadfYXXde lai
aaYZaafZZde lam
YZaaZZZjXde lat
YaZaZZYlXde mai
ZZYZYZXgede minh
bXaaWZZZjde mua
bZagaaYaWde ra
eYaYYYYlVde sau
WbaZYZYYkde thuong
ZYYdXXeiXde toi
XfZZZiYYXde trong
aZZZZaYYide tui
YZbZjaZZXde vao
ZaZdZafaVde xai
ZaYWZahZbde xem
XdYXXcZaidead
YaYXYdaagdead .
YYYYZZZZndead*
YYYYYZZZndeadline
ZYZXYbZbideadline #
cYYYWcZZideal
iXaaXZaaXdeal $
VYZaZZabjdeal ?
TiYeVaYZedeal*
WgaaXZZaedealer
aXfYYZZaddec
ZaehZWXXbdece*
UbehbWXYcdecember
WWgecXYZcdecember .
gaZaYZaaZdeck*
ZaYZYZfZddefa*
ZZZZYZfZddefault
ZZZZYZfZedefault .
bbYYWZZZjdegr*
bcYYWZZZidegrees
XXZaZaabgdegrees in
XYaaXaaahdegrees outside
YYXaXqaWYdel
ZZZaZhaYZdel cai
ZZZaZgaZZdel the
VfZZXdZZedela*
VgZZXeZZcdelay
PTWZUwhaZdele*
PUWZVvhZadelete
WXZbZkaaXdelete $
YZXYXhjZWdelete .
VZbbZiaaYdelete a
aaYZafZZZdelete all
XZabYgaaZdelete coffee
YYZaXjZdVdelete it
YWZZZdZYjdelete my
ZZabYkZWYdelete that
WXYbXndZXdelete the
ZaZZagZYZdelete this
agdaXWYYcdeli*
cZYZXZZagdelivered
XhdaYaZaXdeliveries
XgZZZbbbYdeliveries $
WhYZZZbbZdelivering
ViZZaZbbZdelivering food
gZXZaZaZbdelivery
iWaaYabbXdelivery $
ZaXZWjaaadelt*
ZZYZWjaaadelte
ZaXZWjaaadelte the
SiYZdZZZbdem #
ihZaUZaaUdem $
faYZVYZZgdem .
XfZZYaabadem @receiving money
XhaZYaabWdem duoc
WWbbiZaaXdem nen
afYZWZaacdem qua
iWZYYZabbdemo
fbddbbUWVden
eaheWYXaUden #
heYXWgYZXden $
XWdhWXabeden @times and dates
ViaZaaabXden bu
afaaYYabYden cai
hWaaXaabYden cho
jWaZYZaaYden do
ZYagaZabXden gio
iWaaZYbaZden khach
XXfaWXabgden ngay
fXZZYYaaeden pin
eXWfaZbbXden thang
dbcbZXdZUdentist .
YZYaZaabgdentist appt
ZaaaXaaafdentist is
iWZaXZZabdeo
hYZaZaaaYdeod*
hYZaZaaaYdeodorant
YZUVUiVikdep
gXaaZdaaWdep #
ZZYaYkaYZdep @deleting
ZZZaYkZXZdep khoan
TVbbWYbaqdep ma
hWbbYbaZWdep to
dhcWbYYYYdepo*
dhWXdYZYZdeposit
eiZaWYaaUdeposit $
ZgabXabaWdeposit back
WhaaYabbZdeposit from
YYZaVZbbjdeposit is
gWaaZabbYdeposit on
iUaaYabbZdeposit to
XfaaZaaaYdeposited
XfaaZaaaZdeposited $
XegXZZaaYdeposits
fXaaYaaaYdepot
XgZaZaaaYdesign
XhZZdYaZXdetention
aXYZYgWfadi
jbXYcXaZYdi #
jVaaeXbaWdi $
LTVadkaledi .
hWaeYYdYWdi @asking
ZVZeVebXhdi @buying
XYaaYgadYdi @correcting
iWbaZZaaXdi @cosmetics and hair
VbeZdhXWYdi @family
ZVcbXcceZdi @feelings and greetings
kVaaYYbaXdi @gifts and occasions
ZeaZXiaYXdi @giving money
bcfZVWZXgdi @places
XfZZXcZZddi @receiving money
WbYZYeaZgdi @refunds and paybacks
WhaaYabbXdi @repairs and services
hXaaZabaXdi @school and books
jWdaWcaYWdi @transport
aaYgYYXZedi @work done for others
YZZeZhZYYdi a
hYaZXcaZZdi an
dZYZfWYgVdi ban
hVaaXdbaXdi bao
gXadZZaaWdi bien
XaZYYaaWldi bo
WXZeXdXZhdi bot
YaaaZgaYZdi chi
iTeZbWbXbdi cho
ZcbafWdXWdi choi
fYaXZgZZXdi chua
ZZaaZfbZYdi con
dUZYYeaXidi da
hSdYZXaaedi dam
abYlYYYZYdi dau
YgaaZZZaYdi duoc
WXfZebXfWdi em
XfZcZZaaYdi hat
lUeZXZbaWdi hoc
YeZeYUUfedi lam
XbZaYZaagdi lay
gWZdZZaaYdi le
YZZZdYaWhdi luc
YZZaagZZZdi me
icZaYXbaUdi mua
gXgXaYZaXdi nhau
ZZYbdgZXZdi nhe
ZZZaZfaZZdi no
gWaaaZaaZdi phuot
ZiYcUZZWedi sau
oWbbWYZaUdi sieu
VgaadYaaYdi sua
fYdaXYbaXdi taxi
XYafYYaYgdi thai
eXZYZZYZgdi truc
fbYYUdYZddia
hWaaZZabZdia #
ahaaXZbbWdia $
hXaaYZabXdia com
eXZaWfbaXdiapers $
YgmbVcWUXdich
WhkWXaaZUdich #
WcfaZYabZdich $
ZaiZaXZZZdich .
XXjZXebZYdich cuoi
YZbhZYZaZdich gan
ZZfZYbaaYdich hom
bfZaXaabXdich thuat
gWXcYcabYdich vu
YZWYgfaYadich vua
iWZZcZZaYdict*
fXZZcZaaYdictionary
WgkjXZRYUdid
cdUUeYYYidid #
XmYYYYbbXdid $
WjdYZZZaWdid a
YWnjaZUcQdid i
fVfbZdXZWdid my
hYaaXbaZYdid not
WfdkXXWbWdid the
YYefZZZaXdid we
WbXYaiYXgdidn*
XaWXajYXgdidnt
UYZaVhaZjdidnt buy
bfXbWXXZgdiem
XiaZYaaaYdiem $
XWaZaaZakdiem .
iVbaZabbWdiem cho
WaaZaZZahdiem toan
gVaaZabbZdiem truong
hWaabZaaWdien #
iWfVbaWYbdien .
ZXZZZaabgdien ca
hZWhXZbbTdien nuoc
WXaZWabbidien se
jWZYYabbYdien t
kUVYYfabZdien thang
XYaafaabYdien thanh
ZYgZaaZaYdien tu
dgZZXZZbXdiep
gadbbYYZVdies*
gZdcdYYZUdiesel
lVZaXabaYdiesel $
cWYXYZaakdiet
XXZYbaaahdiet .
YYZYaaaagdiet @feelings and greetings
chXZfXYZUdieu
jUaaYZaaZdieu $
YYaZfZaaadieu chinh
cgZaXZaaXdieu hoa
WeXYbZfeWdiff*
YdXXZafbYdifference
aaXYaafbYdifference between
gXaaZaaaYdine*
gXaaZaaaYdiner
bVYaZVddhdinh
fZaaYabaXdinh #
jXaZYaaaXdinh $
TYaaYaaakdinh chi
daYZaZgZXdinh ky
RYabYZbamdinh mua
ZZaZXacZgdinh sang
fXXZddaZXdinner $
iWabYabbWdinner at
hWaaYaabXdinner for
aXZaXabbgdinner on
XYabgZabYdinner to
fVaaZZaabdinners
gWaaZabbYdinners $
ZgYYXdZZbdirect
WgaaZZaaYdirect @rent and housing
XfaaZZaaZdirect deposit
XhaaZaaaYdisability
eaYZkXZYWdisc*
XXaakYabXdiscount
WXaaiYbbYdiscount .
ZYiXYeZZYdisp*
ZZiYZZZaZdisplay
ZYgYaZaaadisplay all
ZaYZZXYlZdisr*
ZaYZZXYkZdisregard
ZaZZZYZhZdisregard .
ZaaaZYZgZdisregard that
aiYcXXYXcdist*
XjaZYaaaYdistribution
WjaaYaaaYdistribution $
YgadYZaaXdistrict
XgaaZZaaYdistrict direct
RigbaXXYbdivi*
aZZYaaZagdivided
aZYYaaZagdivided by
UnZZYabaXdividend
UmZaYaaaXdividend $
UeieXZZaWdividends
VkYaZabaXdividends $
ZaaZXZZZhdiện
XhZaYZabYdj
aaVaeWcXgdo #
jbWWdVXYfdo $
cbTZVcabhdo .
ZafYXfYYbdo @asking
XYaZZaZaido @weather and sport results
XaXXXaYaodo am
gZZYaYYabdo an
abYYaaYhYdo anything
XVeZafYXedo ban
YYdjZXYaXdo chi
eRcYddXXfdo choi
UiaZYYZaddo cu
ZZYaiaaZYdo cua
cZbYgZYaXdo cung
iVaZZaabXdo dai
hXgXWhWYWdo dau
fbaZYaabWdo day
aYZaWkZbXdo di
XXgZXYZafdo dien
UXWiWWoYado i
fZWhYaZZYdo in
aaaZZZYhYdo it
aZZZZefYYdo ko
XXeWkWeWbdo la
XYZZeZZagdo len
XWaaaZaajdo luon
hYabXaabWdo mat
YYXbeYcYfdo my
hXZaZZabYdo nghe
bYYYWYXifdo not
eYZYfYZYbdo qua
bZYbXhZZZdo ra
cWdXWXYgfdo so
abZYYafaZdo tai
ZaaZYXcgYdo that
fYXdYZfZWdo the
eYZYYYefWdo thi
ZaaaYcZfXdo thoi
agZZdYZaXdo tien
XWYZXZZaodo toi
ZbYZaahaYdo u
hcgcTVXYZdo xang
WZbWWYlYedo you
VdaafYZabdoan #
gaZaYYbaYdoan $
WgdaZZZaYdoan @religion and donations
WhaZZaabZdoan cho
mVaZXZbaXdoan phi
YdVibcZaVdoan*
YdViccYaUdoanh
XiaaXZbbYdoanh so
XcVjZcZaWdoanh thu
XWgYbaeWddoc
YaXZaZYaidoc .
WYVYWggafdoc duoc
ZZkZWYdZXdoc lai
YXaaXaZajdock
fVYbVdbbbdoctor $
XYSgWYnXddoes
aaXhbZYaYdoes all
bYXcXXhXddoes it
YZXdbZfZZdoes my
ZZZYaagbZdoes this
WjYcYaaaYdog walking
aWTUiabcgdoi
hcYYXXZYedoi #
ZaYXeVYXmdoi $
kVabYZaaVdoi .
haZaWYaaZdoi @clothes and shoes
ZZYZgbcZYdoi @deleting
egXbWYXacdoi @receiving money
YZXZgZgZXdoi @savings and investments
dcXchXZZUdoi @times and dates
VXbbkZbbWdoi an
oVbaUZaZZdoi binh
baYfccYZVdoi cho
XZXZgZhZWdoi danh
ffaaYYXZYdoi dau
fWaaWdZZcdoi dep
WiYYXaWagdoi duoc
aaYZhXcZYdoi khoan
aXaageaXWdoi lai
YZZZgZYacdoi len
hdaaWZZZWdoi may
eZXXWZaaidoi minh
XZZZhaabXdoi muc
XXZZlZbbWdoi ngay
YZaZZaZZhdoi ngon
dWYYgYXXgdoi qua
XXZahYeXbdoi sang
VkYZWYaafdoi soat
XWbaUabbjdoi tang
iXaaYZabYdoi tat
XZYZbXZZkdoi ten
XYbajZaZXdoi thanh
ZVYYgXgXddoi tien
eVaaeeaZWdoi tra
ZZZYeZhZWdoi tu
hWaaXZcaZdoi voi
WdZYVfYlVdoi y
ccVYfVcVhdoll*
ffYYVaYZcdollar
ZYaaXaaahdollar is
aWWZgWdWidollars
YYZbiXYYedollars .
ZZZYZbYbhdollars ?
aYZZZZZZhdolp*
aYZZZZZZhdolphins
eXaafZYaXdoma*
YgXZWdZZedon #
ZdgYTaXXgdon $
XedYXjXYXdon @asking
YYZZZZZajdon @family
VdXYccZZfdon @groceries
YYZZZZZajdon con
XeYcZZfaWdon duoc
WYZZYgaYgdon hang
aYhXbZZbYdon nao
ciZaXYabWdon nha
hXZaaZaaYdon nuoc
iXZbYYaaXdon phong
cdfZXYZZXdon tu
dYYZfXaXedon vi
cgdbccVWUdona*
VjbdecWWUdonate
jWZZYZbaYdonated
iWZZYZbaYdonated $
ibXWacYZZdonation
kVZaYZbbYdonation $
hYZaZZaaYdonation .
gYbaXabbXdonation was
YXgdaZZaYdonations
edYWWWWfhdone
gbZZYZaaZdone $
bcYYXYYYjdone .
ehWdXXaaVdong #
ZaVWUdaZodong $
cWUjhYWXadong .
cZYbXXaahdong bao
ZfXdYWZZcdong chi
gWZbaabbXdong dien
hXaaYZbbXdong gao
gYaaZYabXdong gas
ZfabYZabXdong goi
gXYZYZfaXdong gop
fdZZacZZVdong ho
jTeeXYXaYdong hui
XhbaXaZbXdong huong
YcWfZZaacdong khach
ZfaaZaaaXdong lai
ZaWcaZXbidong nao
YgbaYaaaXdong nat
fWZZWYZagdong phi
gZbZeYYaWdong phuc
fcZYZXbaYdong quy
ecgYXbZaUdong roi
afYZZcbZXdong thang
nRYZWeabYdong thue
eXhUScZZgdong tien
XZZYaaabgdong viet
ifaaVYbaUdong xong
WhZdYcYZXdono*
bWWVQabqddont
YZaZZZYiadont .
fbWaVeVhXdont @asking
dXYZXWYhfdont @deleting
ZaZaaXahYdont @games music and films
XYZWZdbYjdont @giving money
YZZZZYZmXdont @savings and investments
XccXXgYfUdont @wishing and planning
YZaaZYYmXdont add
jXaaZZaZXdont ask
ZZaZZZZiYdont bother
aabaaWZgZdont delete
ZbZZZYYkYdont do
eZabXXaUidont forget
iXaaZZaZYdont judge
YYYXaZbZkdont let
ZZZaZcafYdont log
YeZaYgYaXdont need
ZZZaWZZlYdont put
ZaZaaXahYdont record
YZZZZYZmYdont save
XZZXaZbYkdont spend
gdZdYXYYWdont tell
ZZYZaeXhXdont want
ZbZaZZZgYdont write
cgXYYWZYfdoor
bgZaYZaaXdoor*
XiZaZZZaYdoors
iVaaYabbXdorm
gefZXWWYYdot
egWYaYZaZdot #
gXaZZaaaZdot lo
aeWXehbXUdoub*
bdWXeibXUdouble
YYZaXkZaZdouble .
YaZaYgZZadouble @deleting
ZaZaYgZZadouble entry
lWZaYZabXdown $
gWgXVZYacdown for
gbZaXaaaXdown from
cZfYcYYaXdown the
XWXZiYaZgdown to
afZZYZaaZdown*
ZYZYYeZagdran*
ZYZYYeZahdrank
aZZZYZaagdrank #
dgYXcbXXYdrea*
egYYdbXYVdream
iXaaYaaaYdren*
hXaaYaaaYdrench
gXZaZabbYdress for
XegYYZaaYdresses
XgaZYZaacdrew
gaWcZbYXcdrin*
iWXbZaYZcdrinks
gVZZWcaaddrinks $
ecbVcXcWadriv*
gdZZYZZaZdrive $
hZZaXYabYdriver
gXZaZZbbZdriver $
iWabXZabZdriver salary
WjZaYZaaYdriveway
WgZaaaabZdriving $
ZYYZaaZbhdriving me
YfVYUhXgZdrop
ZZZZXbZhYdrop it
XXZbYlbYYdrop the
gaaaYabaWdropped $
gWaaYZabYdropped a
fgXYXYeYXdrops
ZfYYceZYWdrummer
hXZZXXZafdry
gXaaZZaaZdry cleaning
YWoXYYZbYds
ZZiYaYZaZds chi
YVjZYaabads thu
hcXcVbXgUdt
jXaaYZaaXdt $
hWaZYdZZZdt .
VeYhabcSbdu
ecYXbfZZUdu #
VnYXVXXZhdu $
SZZfbYgVgdu .
XhZYYZfaWdu an
aaYhaaYaWdu bao
ZdYhYaXaXdu duoc
bfYcfXYaUdu lich
YYXYZggYadu lieu
XYZZbegZXdu mot
ejcWZXWaYdua
gZgYUYZZcdua #
blXYbVZXadua $
cVYYUgZYkdua .
habZXbaaVdua @giving money
fYaaYZaaYdua ba
hXabYYbaYdua bo
lUZaYabaXdua cho
ZhaaYZaaYdua em
ZjZZZYaaXdua lai
fXaZZabaYdua leo
TofbWZZaSdua minh
hYZaYZabXdua nho
cgaYYZbaXdua roi
WiZZYabbZdua t
eWaagZaaWdua them
RgeXbYXfadua tien
iWbbWZbbYdua to
jTYZecZYXdua vo
caabjUcWXduc
jWaaYaaaYduc $
ZVeciXWYbduc .
XfaZYeaZXdude
cTWYVZfZndue
WYZaYabbhdue friday
XZaZaaaYidue later
XZZYaaabhdue next
ZWXaXabbjdue on
jWZaZZbbVdue today
mVdYXcZZWdues
mXZZYZaaXdues $
akYZeXZZUdui
aiaaXZaaXdui $
aiaaYYaaWdui @giving money
biaZYZaaWdui cho
WSaciiUdYdum
UVXXjeWfddum .
YZaaZgaaZdum cai
TXVSgYimadung
iZXYiXWWadung $
SUbXlWliSdung .
fadWVXjbUdung @asking
YZYZeZYgadung @buying
eVabUXXdjdung @correcting
WYYWeddWhdung @giving money
YXbYXZaYldung @groceries
ZaaaZahYXdung @subscriptions
YXbafaZaZdung a
ZaaaZahYXdung app
eZZZYYhYXdung cai
YYaZXZgZddung chung
ZaabXaYiYdung co
ZXYYejbZVdung de
ZZZaYZXkYdung dung
aaXabVXpVdung ghi
YZZZXYYoYdung lai
ZaZbYXYlYdung luu
abaaYZXjXdung nhap
fXabYXYUjdung quen
YZZbiaZZYdung ra
ZaYZaaiZXdung sao
aaXYaahYYdung the
YXbYXZaYldung tieu
ZZabYkZWZdung tinh
fgabXZZYWdung tra
YYYXZaaZldung xai
PjXdUYjYdduoc
YgWWWZYakduoc #
PtZZXZZbYduoc $
XWgVXefXeduoc .
URclZZZbfduoc bao
WhaZaaabYduoc boi
iXZeZYZaXduoc cai
ViaaZaZbXduoc chia
WlaZYeYaUduoc cho
ZdaaXZgbVduoc chu
ZaYYZZdYgduoc do
aXYYbajaXduoc gi
fWaZeaaaVduoc giam
ZcYZZZgaXduoc hoa
SqbbZYZZXduoc hoan
aWYVZZlacduoc hong
XXZYfZiaWduoc k
VXWUYYmalduoc khong
YXXXYYnYeduoc ko
WhaaaZabXduoc li
WRenZaXbZduoc may
WjaaZZaaXduoc mung
aWVlbbWbaduoc nhieu
aYcXaZgaYduoc nhung
ZXYYZeYYjduoc roi
XmaaYZabTduoc tang
XhaYZbabXduoc thang
XfaZXYXYhduoc thoi
UeaYYaZagduoc thuong
YfYZZZgbWduoc tien
XVXVaabcmduoc tieu
YcaYZZgbXduoc tip
TkZZXfcaUduoc tra
XfZZYgYbXduoc vi
ZegYbeWXWduoi
adfZXcYZXduoi $
haacXZaaWduong #
dhaZXYbaWduong $
ebYhYYaZVduong .
XXaYZZaZkduong huyet
fYaaZaaaYduong sinh
WeZZYgZZZdup
aWcgWiYXWdupl*
YXdgYZaaYduplex
ZaZaYjZYYduplicate
ZaZaYjZYYduplicate .
fYaaZaaaZdust
gXaaZaaaZdust @household things
kaZZXYaaXdut
XgZacZaaXdutc*
YfaaYZbaYdutch
cgZZeXYZWduty
iXaaXZaaYdyna*
iYaaXZaaYdynamic
XYaahaaaYdysl*
XYaahaabYdyslexic
fVZgWZZYedành
WiaaYaabXdân
cecZbbYZUdâu
nUaaYbZaWdây
YYdYZYaagdò
XZYafjZXYdòng
fZaaYcZZYdù
WWaafdXdadùm
daZYWZmWXdùng
XiaaZaaaXdúi
adZiadUXWdư
gZaaYZbaYdưa
bZYiaZZZWdương
cfZZcYaZWdưỡng
dXYZZZaYhdạ
SfagVadZZdạy
aaZYZZgZcdấu
fYbZddWYYdầu
fdZYXXiZVdẫn
XYaaaaabfdậy
YZZZXgZhXdẹp
XaZZcZYYhdễ
ZegcYaXVYdịch
ZYaZZZjaYdụ
YYacfYcZXdục
fZYZZaaZbdừa
dYYZWYWpXdừng
dXZZgYXYce #
aWWWddWcje .
XfZYYZaYge qua
ZXgZYaabae xem
eicXaVZXXeach
dlbXUYZZYeach .
iXZZWaZbceach way
gbZaYZaaYear
ZZZZXdaXgearlier
aaaaXZaYhearlier .
XXUlYaWagearn
XYaaYaaahearn $
aZYfaaZbYearn more
WfbhTXXZfearn*
ambfVYXaTearned
YpWWYaabXearned $
XfaZZaabZearned .
XZdgZZaaXearnings
VUZXZaaboearns
VUZYZaaboearns $
hYaaZZaaYearp*
hWaabYZaXeasy*
fcdbXYYaWeat
dYYfYZZaaeati*
ZfYfZZaaXeats
WgaaZaaaZebay sale
gYaaXZaaZech
gXZaYdaaXed
RVZavXeYVedit
ZaZYgZeYYedit .
UYbblZaaXedit a
WZbagZaaZedit coffee
WYbaiaaaYedit rent
XaYbkYZZYedit the
mTeXWYYZcedit*
hWaaXaaaZediting
hWaaXaaaYediting $
gYZaYaaaYedition
jVeZXZZaXeditor
hXZZZaaaZeditor #
VYcbnWcYVeduc*
WYcbnWcYVeducation
XXdXlXdYXeducation .
hXaaYZaaZegg $
cdXWZYYYieggs
ieZYdYaaSeggs $
XYaaYaaageggs .
aYZZWbabfeggs are
aXaaXZaaheggs for
ZYZZdYZhYeh
hXcZbWXYeelec*
YZfYYZYZfelectric bill
hYaaYZaaXelectrician
gYaaYaaaYelectrician $
gTWbdYZZfelectricity
gWYYfYZaaelectricity $
gYaaYaaaYelectricity token
hcaaXZaZWelev*
hcaaXZaZWeleven
iVaaYaabXeleven $
hVaaaaabYelix*
hWaaaaabYelixir
ZXgXZecZXelse
fWaaYZabcem #
jcZZXZZaVem $
WYdaZbfbYem .
YYaZZZZchem a
XbZfXYYZgem be
aeYYWaYagem gai
gVXdZZfZWem lam
XfaZXZZZdem moi
nVeYXYabTem mua
iVaaZaaaYem muon
XaXXeXcbgem oi
efZZXdaaUem tra
YhYYWXZZhem trai
XXZYYZaYoemai*
YYZYYZaZmemail
YYZaZaYZiemails
YYZaZaYaiemails to
YgZZXgZYXemba*
XgZaYdaaXembassy
jXaaYZaaYemer*
jXaaYZaaYemergency
gYaaYaaaZemergency fund
gWZaYcaaZemma
VjaaZZabXempt*
WiaaZYabYemptied
WhaaZZabYemptied the
ZYUbggUfWend
ZZXbeeXfVend .
ZZaaZfaZZend @deleting
cVcYfdaaVende*
dVcYfdZZVended
dVYZgdaaVended @repairs and services
dWYZgdaaVended up
XXZYZabbiends
bgZZXdZZXenergy
gYaaYZbbXenergy drinks
gVZYXYaYiengl*
kVYYXYZYhenglish
hXaaZaabXenglish @school and books
fXaaZaabYenglish class
XYYfYYYicenou*
XYYfYYYibenough
YZZYYZZidenough .
eZdVVddfTente*
gabWWWffVenter
YZfYZfZaYentered
kUkZXgcSRentr*
WYnWXcfXWentries
YZkYZdXXYentries .
YaiZZYaaYentries for
YZiZYaZZZentries from
nWVdYhbTTentry
nXZaVYaaZentry $
aZXYdhcWXentry .
hYaaXZaZZentry fee
gaZZaZaZZentry was
gcZZXYaaZenvelope
bfaaZZaaXenvelope $
hVaaZaabYenvelope for
XgaZZaabYenvelopes
XhaaYYabZep
XYZZYZaZkepis*
XYZZZZaZjepisodes
YYZZZZZZjepisodes .
YXdafaabXepo
UcYaXqZXWeras*
WXZaXraYXerase
XYbbZfaaZerase a
ZZZaYgaZZerase the
hWaaXYbbYespr*
hXaaXYbbYespresso
YaaaXZZZhessa*
ZaZaXZYZiessay
feZZZZZZWetf
iWaaXabaYetf $
ZkXYWYbZcetsy
WkZaZaaaXetsy .
VgaaZaaaZetsy deposit
UdYaeXdXeeuro
XXXgeYYZdeuro .
cVbWiWdXbeuro*
VXcXjXfYbeuros
XYXXkYfYbeuros .
iVVaYaeXdeven
gYZZcZZaYeven .
cfcWWXXafeven*
gaXXXYYbhevening
XcZYZZYcgevening .
fcZaYZaaWevening class
ZfeYYZaaWevenings
aZgXXbXYfever
aWnYSfcVZever*
fZhUVVgXbevery
YYgZaaZbZevery gig
ZeVXYYgbcevery month
aUncVhVXWeverything
YZYfafYYZeverything .
XZjWZeYbYeverything @asking
eXfYZYaaYeverything for
WXheYeYZWeverything from
YZhXZdYbYeverything i
YYhZZZabYeverything over
YZhaaYZZZeverything with
ZgdYWXbacex
WgaaaZaaZex paid
edYYVXZZiexam
jWaaYZaaXexam $
gWaaZaaaYexam fee
XeaXWXmXbexam*
ZZYYZZlZYexample
fVYUWfeXgexce*
aYWVXgeYhexcel
YZYZaZWZlexcel .
gXYXYZXaiexch*
fXYXYaXahexchange
aaXXaaXaiexchange rate
bYZZZZZjYexit
aSjfZYdTbexpe*
ZZYYZbaZjexpecting
ZaXYaaaagexpecting #
YYZZZbaZhexpecting $
kTZbdceWSexpense
gWVbcddXWexpense .
jYYZYaaaZexpense list
gWaZYdabXexpense of
SaliUWfWXexpenses
XXkdXXfXXexpenses .
cVWhWXYajexpensive
YYXfXYZajexpensive .
iXaaYabbWexpensive but
fYXXYZmYWexpl*
ZaYYZZmZYexplain
YZXYYYgYiexpo*
YYXZZYfYiexport
ZaZYZZZagexport to
gXaaYbaaYexte*
alXaYeYZUextr*
alWZYeZZTextra
XhYYYeabXextra $
bfYZXeZZXextra .
YgaaYZaaaextra @receiving money
WlYZaZabWextra @times and dates
YgaaYZaaaextra @wages and income
XhZZZZbbYextra hours
YgaaYZaaaextra income
iXaaYZaaZeye
fZaaZZZaZeye @deleting
fZaaZaaaZeye drops
gXZZXaZeYeyeb*
fYaaYZaaZeyebrows $
hWaacZZaXeyes
jXaaYaabWface*
jWaaYaabXfacebook
cXYZYcZZgfail*
bYZZYcZZgfailed
XZZZZZZaifailed #
abWbaWXbifair
hYaaZZaaWfair $
WbZeXYYZifair .
hWaaaZaaYfairy $
dgYeWaZaVfami*
gaaZYZaaYfamily $
heZZYZaaVfan
UZfjWWbZcfar
XYfgXYXZefar .
baYYaafZYfar back
hbdXXZZaWfarm
hWZZZaabXfarm $
gVfXYaaaYfarr*
gVfYYaaaXfarrier
eZYZXYYYjfast
cYZZZZZZgfavo*
jaZYYZaaXfb
eWafWYYYffeb
gXZZZaabafeb $
YZfeZZYaYfebr*
YZgeZZYaXfebruary
YZgdZZYaXfebruary .
hfZXebYXTfee
ieXZbbZZSfee $
gWaaYabbZfee at
jVZZYZbbYfee for
WgZaYaabZfee from
aXZafYbbZfee was
iVaaYaabYfeed $
gXZZZadZYfeed*
fXaZZadZYfeeding
hXdgeWWYSfees
hbZZWZaaXfees $
gXdfWZYZXfees .
gXaaYaaaZfees for
YYZZaaaaifeet
dWZZXcZYhfell
dXaZYXaZhfell off
jXaaYZaaYfelt
hYabXZbbYferry $
WZZafcaaYferry was
YXZZYZZZlfeve*
YXZZYZZZmfever
WYZZZaaZkfever #
XZaaZaaagfever .
WZaZZaaaifever of
YXWXfWgZhfile
ZYXXZYfahfile excel
iUYZdeZZWfill*
gVZZceZZWfilled
fXaaZZaaYfilled the
gXbYbYZZbfilm
gZZaXZbbXfilm $
hdhXWYYYVfilt*
iYiYWZYZWfilter
iVhYXZZZXfilter $
chUYYVdadfina*
fiWXUXYZhfinally
eaXYWZYZifinally .
ZjYZYYbbWfinally @giving money
cgYYZZabWfinally @wages and income
dfYYZZabXfinally paid
YYYZgZgZXfinancial
YZYXfagZXfinancial freedom
UVkWVXhbefind
VXfZXbZaifind $
YYhYYXgdXfind the
gaWXZdXdZfine
kVabYZbaXfine $
jWbbYaaZWfine of
eXfbYYZaXfine*
gXaaZaabYfined
YYfcZZZaYfines
dWXYcYZYifing*
cWYYcYZZgfingers
WfXYXYZeffinished
lXZZXcZZXfire*
iXZZXdZZYfirewood
WaeYXZZgdfirst .
bhZZXZbaXfirst @wages and income
kXZaXZaZYfirst aid
hWYdYaaaXfirst half
hXZZZabaYfirst one
gZXXbcZZafish
fXYdXYeaYfish*
faZZcZaaXfitt*
gXZaZaabYfitted .
gaYYfXZaWfive
WbcXkZdXVfix
YZZagZaaYfix it
aYZZhYbaYfix the
bjZZVYZZbfixe*
bjZZVYZYcfixed
WgbbYaaaYfixed a
hWaaYZaacfixed the
cgXdWYZZbflas*
ViXeXZaZbflash
WeXXadZafflat #
dbdeWYaaVflat $
XZaZZaaagflat is
gWaacZaaXflat white
agYZWXcbcflat*
hWaaaaaaXflatmate $
WfaaaaaaXflatmate transferred
fbWXcYXYhflig*
ebWXcYXYgflight
hZaaXZaaZflight $
XYZaZZaZjflight lands
ceZYVXZagfloo*
beZYVYZagfloor
WgaZWZaaffloor .
gWaaYabbXfloor @rent and housing
gYYYYcbbXflor*
eVXedYZZbflou*
fYaaYaaaYflour $
WeXgeYZZXflow
gWWXecYYdflow*
eVYZWeZafflowers $
jWaaYZabXflowers for
dWZZYZaahflu
XYZZZaabhflu .
gXZZeZZaXflye*
gXZZeZaaXflyers
gZaaYZaaYflyers $
hXZZeYZaXfoam
fYaaYZaaZfoam $
XiZZYaaaZfocu*
XiZZYaaaZfocus
XhaaZaaaXfocus group
gYZZXZYZgfont
eaZXUgZZcfood $
hXaaYabbWfood came
iWYaZYbbYfood for
gYaZaZbbWfood lol
bYfbZZaaXfood this
gWZZYZaacfoot
ibZYZbZaVfoot*
gcZYbYaaXfootball
fdaaXWYYcfor
hdbXWWXYffor #
ZZeUZZlZXfor .
eVYbXcZaffor @alcohol and going out
cZcYXXZZhfor @baby things
dbZcTbWZffor @car fuel and parts
hZZXVcZacfor @drinks
gaeXfZXZUfor @family
afaaXdaaWfor @friends and flatmates
hYcaXYYabfor @hobbies and garden
eaeZTcWXefor @meals and snacks
fbXbbWYZcfor @school and books
gYfXWYaYdfor @sports
gYbdYZZZXfor @travel
dfbcbYYZUfor @work done for others
fbZXVWcbffor a
hWZaaZaZafor all
aXZYZcZagfor beer
gYaaZZaaZfor being
fXdaZaYaYfor biscuit
gXaaYYabafor cat
hVdZYaabXfor dad
bZYZXaaaffor dinner
ZhdYYYabWfor dog
gWbYYZabcfor games
fXaZZaaaZfor gen
gWZdZaaaYfor going
YjZZbZaaWfor her
aZfXaaabYfor in
VhYZYbZZffor it
fXXfYaZaYfor july
bccgXZZZWfor june
VfVcgXgZVfor last
gXdZWhZYWfor lunch
UhaefXYYWfor march
ffUcXUdWdfor me
ZhaaXaabWfor mrs
dXZahYaZXfor mum
dZbcUXZdbfor my
XYXYYeZhbfor now
hbacWZZaWfor october
iWZZYZfaXfor one
hXZcYZZaZfor paint
fVXaXcZaffor parking
XaXiZaabZfor q
hVcYYZZacfor saturday
YadfYaYaYfor september
ZgcYXbZZZfor shoes
gXaZXZabcfor snacks
XfZaZaabZfor teaching
gWZaZaabYfor tom
geYZUYZabfor two
aXaafabaYfor unit
fbZZZZZaYfor vitamins
hYaZXZaaafor water
fYbacZZZXfor work
cYUWZXYkfforg*
cWWYXYWlfforget
ZaZaZYZbgforget .
YZaaZcZfXforget about
YaaaaWZjXforget it
kZbbYYbWVforget taxi
YaZaYZZkXforget that
WYbbaZbWiforget to
YYbafaaZZforgot a
fVYZVcbYhforgot to
dWZgYabaYform
eVXYfYhYZform*
cXZahYaZXformula
hYaaXZaaYformula $
feYZYZaaXfort*
afYZZabbYfortnight
XgVWeeWfYfoun*
ThWWeeWfZfound
VnZZdYaZTfound $
WdZZXdZZffound a
gaaaXYaaXfoundation
ffXYZXZZbfour
ggYZWZaaWfpt
hXaaYYabYfram*
aZZcgZZaYfrancs
cdWUWheVcfree
edWXUfcWcfree .
iYaaWXbbYfree but
YZYXgZhZXfreedom
YZZYgZfZXfreedom .
VjZfYZYaXfreelance
XhaaZaZaZfreelance $
YYaZXaZajfreezing
ZYaZXaZaifreezing .
dYYYbZYZgfren*
cXYZbZZZgfrench
ZfcaXYYYcfri
WgZaaaabZfri $
YdbafZUWdfrid*
acbZebUWdfriday
XeXYVZabifriday $
VXZaZabbhfriday at
cdXXUbbebfrie*
XgabaaaaWfriend gave
gYaaYZaaZfries
WieaYaYWZfrom
fZdbaUbXbfrom #
UjdWebXZWfrom @family
ahYYXcZabfrom @places
XhZaZabbXfrom @receiving money
YbYgZaZbZfrom @school and books
VfdcWYZZefrom @shops and brands
XReZcgbVdfrom @times and dates
YggXYYZaZfrom @wishing and planning
VhZgYbYbVfrom @work done for others
UlaaYaabWfrom a
XfecXZZZYfrom amazon
XiZaZabbXfrom anna
YYfYXYabffrom april
WgaaZaaaZfrom aunt
WdXZgbaaXfrom dad
XgZaZZaabfrom grandma
aXbYWYabifrom june
WjZZYZaaafrom kevin
aYYfaaZbZfrom lessons
XhZaZabbXfrom linh
jYXYbWdZZfrom me
WidZZZaaWfrom mom
XYdZdfZaXfrom monday
VjYabYZaafrom mum
RnZYXbcZbfrom my
YaZZXaabgfrom next
fXYXcZXYhfrom now
WgZaYZaacfrom priya
WjaaaZbbUfrom selling
WjZaZaaaYfrom side
YXXZgdaaZfrom sunday
YfecYZbYVfrom the
YgYaZabbYfrom them
XYYfdfZaWfrom today
VgZZYZaacfrom tom
WiZZYcZaXfrom work
biYZWZdaXfron*
bgZZXZdaXfront
hcXXWaYadfrui*
ibYXWaYadfruit
jVaaYZaaZfruit $
gYaaXabbYfruit was
fVZZXZZagft
dTYYieaZVfuel $
hWaZYabaZfuel for
VhZZaaabYfuel payment
ZafYaaZaZfuel stops
akWcXWcXafull
XfZaZaabYfull $
YiaZZaZaXfull set
ZXZhhXaXWfun
XYXghYbYYfun .
mbYYZXZZXfund
lWaZYZaaXfund $
kXaZXZaaXfund .
ZZZZcZZYgfunn*
ZZZZbZZZgfunny
ZZZZbZZZgfunny .
jXZZVZaabg
fYZaZabbYg #
kZaaWZaaVg $
edaXeeYYTga
XXZZgZaadga doi
fWaaYbaaZga giuong
aXaagaabXga la
gXaaZZabYga nuong
gVaaeYabVga ran
gXZaYZbbZga xoi
gfYZWYZaagac
ZgYYWlZXWgach
cgaYUZYZfgai
YXaaaaZaggai #
WXaaaaaaggai chay
WjaaaZabWgai cho
XYdZYZaaggai con
VkaaYabaWgai dua
ZXaZaaabfgai duoc
YYZaZZZZjgai ghi
WhaaaaaaXgai gui
TdYZYdZahgai tra
VibaZabaWgai vua
fXaaZaabYgal
WaaaZaaafgallon .
gaVfZbVXcgame
jbYXWYaacgame $
YYZZZaabggame starts
fZeYaXYYcgame*
cXfZYZZZcgames .
dVfcaZaWagan
nWaaXZabWgan $
VWgcdXXafgan day
VZffcdVYXgan nhat
kVaaXZaaXgang
jVaaYZaaYgang tay
hbZaXYabWganh
gbXXZbXXegao
jWbaXZbbWgao #
jdYZWWZZagao $
XaYZWbZZlgao .
dcXXdVXXjgap
WYabXaaZjgap luc
aheYaYZaVgara*
bfeXbYZaVgarage
agZcdXYZVgard*
gXaaYabaYgardener
gXaaYaaaYgardener $
ViZZZabbYgardening
fdXYUdZZbgas $
VaZaXbabhgas is
iWZXaabbYgas thang
cZZZYZaZfgat
ZgYYWYZYigate
aXaaYZaaggate $
YXaaaaaZhgate closes
ahZYWfZZWgau
hWZYYfaaXgau bong
dhcVdZYYVgave
hdXYgXZZTgave $
biabXXbaVgave back
iXYaYYbbYgave her
jVaaWbabYgave him
hXZaYaabYgave linh
PlcWcaaZagave me
hWaaYaaaXgave mom
lUZaZbaaVgave my
eadYcaZaUgave the
TmaaXZbbXgave us
ehZZWaaaVgay
hdaaWZaaUgb
gdaaWZaaVgb $
YYpXZZZZWgd
lXZZWYZZdgel
lWZaXZaZYgel $
hcYZXcaZXgene*
fXaZYdaZYgenerator
YTcURidciget
XZYaYZZalget $
abaaZZfZXget it
XVbYZZabkget paid
YWYZYleZXget rid
YYZaZhaaYget shot
bXYZWgZZfget the
hWYcYYaabgets
cWZZXZfZegf
fcXTZaVZkghe
kVaaYaabXghe #
eeYYdVYXcghe $
cabWUbXWnghe .
afaaYZbbWghe @giving money
YgbaYZbbXghe cho
hXabYYbaYghe nhua
VYZZWYaapghe so
ZgaaXZaaXghep
XTdScegiUghi
VTVYVlgWkghi #
mYWYhcWXTghi $
ZVVWZbdqWghi .
cceXYReZdghi @asking
eYhYWXXZeghi @bills phone and internet
gXhYXXYeXghi @car fuel and parts
WXVZVdiebghi @deleting
TVZegYacdghi @family
XWXZWddchghi @feelings and greetings
pRbXUYgdVghi @giving money
cUebabeWXghi @groceries
eYiZYXaZYghi @household things
dYkYYWbZXghi @meals and snacks
icXYVWgXbghi @receiving money
YZiXYYeZZghi @rent and housing
aaYZZYiZZghi @tools and materials
UlaYVefYXghi @wages and income
bWiYcXYYdghi @wishing and planning
YaZaZaiZXghi bang
ZZfYcVXhXghi cai
mVWYVZgZZghi chi
lTcZVWfeUghi cho
VYfapWWYXghi chu
ZbfYaYZcYghi chua
YYaaXZZaighi con
XXgXehYYWghi du
ZYZYaYgYeghi duoc
aZjYYYWhWghi gi
ffZcbTRYhghi giup
gYXZabeYXghi hom
dYcYVWhdWghi khoan
ZaYZaZiZYghi kieu
YZdaiYXYYghi la
lVZbdbYWXghi lai
VWZakfXcXghi lon
XYfYadfZWghi luc
XddZYfXaXghi luong
aZjZZYZaXghi may
WYabkYaaXghi nguoc
YYZaWeYfcghi nha
VWZZhhfWWghi nham
nVabXYZbWghi nhan
ZZgZaZZaZghi nhung
baXXaZjaXghi no
YaZaXaXnXghi nua
XZeXXidbVghi roi
XZZakXdYXghi sai
ZaYZYZnXWghi sao
ZaZaZZZjXghi sau
eaXZZZgZYghi the
YZcaiYZaXghi thieu
UoXaWXfZYghi thu
UYlTYfkWWghi tien
XZYaZjZZZghi trung
dXZYfYfYXghi vao
dVWXhWfdXghi vo
ZaYZZZdgXghi voi
ZZabYiYZZghi xoa
XefYXfZZXghos*
bfaZXaaaXghtk
cZZYXYZYlghê
OQpWXamcagi
QSmXaZoXagi .
ZafaYZZaZgi ay
XYgWaaeaXgi cho
ZahYaZYYbgi chua
XZYbYaYajgi co
ZZWaYegaZgi het
aZkWZZZbWgi ma
YZhYaaabYgi nhi
XZiaaaZbXgi o
YZkYaZXaYgi roi
ZZifWYXaYgi the
YYhdXYcaXgi vay
ZZYVeWbXkgia
ceYZWYYZggia #
cZYXcWZZigia $
edcZiXWWUgia .
dWZZZZZahgia @feelings and greetings
ZXZYabZahgia @groceries
gXYZdbZZXgia cai
WhYfdZYZVgia dinh
XfZdZZdaVgia duoc
nVaaXZYbWgia han
XXabXaZaigia ma
YYYYeYhYcgia roi
ZkYaXabcUgia su
ZXZaXaabhgia ve
UUZaZZbbngia xe
TgZgcUWWhgiai
ajbZXabaUgiai #
XhaaZaaaYgiai khuyen
WmZZYaaaVgiai nhi
VSaZWZbbrgiai thuong
WXcfiYaYXgiai tri
cUaceVWYigiam
oVZZTbbbWgiam #
WXYgfZZbagiam .
YZZbfYaaYgiam @deleting
VeYYfZZZegiam can
YVbaPaccogiam con
XWZYZbZblgiam duoc
bWYZbZZZjgiam gia
WZYbiYbaYgiam khoan
hYZaYbabWgiam tu
kYYYWaZZbgian
YbiabcYSZgiao
eWXYXcZZigiao .
cSoeZeYVSgiao dich
YZZZXZZakgiao dien
UWcdlWdYVgiao duc
VlZZYZZbXgiao hang
gfabYXWXbgiat
WiabXZbbXgiat #
kcZZWYaaWgiat $
ZgZaVYZadgiat do
hWdYXaZbYgiat la
afaaXaaaXgiat say
ciYYYZaZZgiau
jUZZgZabTgiay #
fdZZWeZaVgiay .
gXacZZbbXgiay bao
gXabXaabZgiay nham
VZaaWYackgiay so
eTfZfYZaXgiay ve
iWaaYZbaYgie
ggYaWYaYYgieng #
feVWebdYTgift
hZZaXXaabgift $
gWZZadZaYgift .
agaaXYaaYgift card
iUaabZaaXgift for
UkZacYaaWgift from
fZZZYZaaagift money
XiabYZaaWgift of
dggYWYYaVgig
fcZZYZabXgig $
XiZaZaaaYgig .
ZZiYaaZaYgigs
YYjZYaaaZgimm*
YYjZYaaaZgimme
aXbcUWaakgio
dgYXXZZabgio #
agXYUWZZlgio $
SXbeUabcjgio .
YeYfZZYaZgio @receiving money
ZZYYaZZaigio cap
WVXeaabahgio da
aZaXZaYafgio doi
gWZdYaabXgio gui
fVZaYaaadgio heo
WYZZZaaajgio kham
YYYbZYhXfgio lam
bhXXYaZabgio moi
WYaaXaaZjgio nhe
jWaaZZaaXgio ong
WYaZZaaaigio phong
WXaZZabZkgio ve
ZhXWTWgXigioi
WiaaZabbWgioi $
UVZZWZhZlgioi han
cgaaWaacVgioi thieu
iSaWUehYagion*
hSbWUehYagiong
jXabYZaaWgiong #
jXZaZZZbXgiong $
YaaaZafaYgiong duoc
XaZbZgZbZgiong nhau
ZaZaaahZWgiong noi
YgYZbXZabgirl*
YgYZbXZacgirls
gXaaZaZaYgiu @family
gXaaZaaaYgiu chau
UUeddgSZfgium
dVaXdYaZggium #
VcYYXfZZhgium $
RYacghTafgium .
XYdZfZaaYgium @deleting
XYZbYZabhgium @times and dates
YYgZWZZdcgium cai
aabWZZZaggium may
YYagYcaaXgium tien
bXUYcecbbgiup
SUUdggeabgiup .
XdWeYcWgZgiup anh
WdaafYZaXgiup bac
YZXbgcZaYgiup chi
ZcZZZZfaYgiup duoc
WXeWfZeXcgiup em
dcTVecYbdgiup minh
fZdbWZZaYgiup tien
XXZZYdZfcgiup toi
lWYZeXZaWgiup viec
YaZefYfVWgive
XYYYlXeaXgive .
UbegUYfYZgive me
aYZYYgYZdgive the
WcZZgYZZbgivi*
WdZZgYZZbgiving
fWYaZXeXdgià
hYYZXdYYdgiày
ZXWWbYcalgiá
fYZaYaaaagiò
fcYYYdYZZgió
XVcdadVZfgiùm
cZVZbbcaagiúp
haYdXaYaXgiả
VdZeaWYYhgiải
eWXcbYYZggiảm
fYaXdYaZZgiấy
hWcYXdYaZgiống
gZcZZZZaWgiỗ
XYbcVYbcigiờ
jaaYWZZYaglas*
hWaaYZbaYglass
haaYWaYZbglasses
hWYaYZaaeglasses $
fXYacZaaaglasses .
hWZcbaZaXglaz*
fYZcYYaaZglaze
fUZZeeZZWglov*
fUZZdeaaVgloves
jXaaXYaaYgloves $
iWZecYZZWglue
hYaaYZaaZglue $
WSWXZihfZgo
aYaZXajaXgo #
cVZZeiZYWgo $
aTWcVeaffgo .
ZaXbZYkYXgo @asking
YYgYYXaiYgo @refunds and paybacks
YYfYYYbhYgo back
YZYZXkfXYgo cai
ZaZYZYjZYgo dau
ZaaYZYkYYgo gi
YYfWdYfYXgo in
YYXbXmYZZgo khoan
XYaZhXZgYgo lon
XXbajZZaZgo nguoc
ZaaaeWXfYgo nham
XZZZYnYYZgo ra
aaZXaZhZZgo sao
XXZYXafaggoal
YYZaYaaaigoal is
YYaZaaaaggoal*
YXaZaaaahgoals
YYaZZaaZggoals .
fahXaWXXagoc
hXabYaZbXgoc #
YYZZYZYdkgod
YZaaYaZaggod .
ZZaaZZZZfgod bless
TSTehfbWjgoes
ZYZYYgZZcgoes .
XYYYXbbbjgoes @repairs and services
ZZZZhZaaYgoes in
ZZYiaaZbXgoes on
YYYcbZZaggoes to
YZYYhZeaYgoes under
XYZXXbbbkgoes up
gXaaXZbbZgogg*
fYaaXYbbZgoggles
gdYVYZYYegoi
dgXYTXYXkgoi #
gdXZcWfZTgoi $
aXaZYZabhgoi .
kVaaXZaeWgoi @family
TgXbcYWZigoi @giving money
UhYcXYXZjgoi cho
eWaagZZZWgoi co
hXaaZaaaWgoi con
hYXZZcYYcgoi dau
iWaaYabbWgoi tho
bbfYZZZbXgoi tien
hZZdWZaZagoi ve
eUVfWdXYigoin*
eVVgWdXYigoing
XZZYYcaahgoing to
WZYeZaZbfgoing up
YdcahVgYSgom
ZYXfdZZaZgom lai
ZabZYZgaXgom nhung
WgYYdaabYgom tien
XffZXcZaXgon
WgaaZaabZgon lay
cfUebeWWYgone
YjaaYYaaYgone $
jZXWbdYXagone .
YhaUVZXYkgood
VYZaZZabjgood deal
YYZaaaaZhgood evening
bXZZaZaZhgood morning
YXZZaZaaigood night
eWXcbXfXbgoog*
cXXcbXgYagoogle
XbZZYZaZigooo
YXZZZZaZjgooo .
fbWdcZaXWgop
gfXXbXZaYgop $
gWaaaaabXgop dien
UgYgYYaaZgop lai
gWaaZabbYgop mua
gXaYZZaaZgop quy
XkaZXZaaXgop tien
hVZZZcaaYgop xe
gebUXaZYagot
iUYZXWabggot #
RoXZfYaZWgot $
ZZbYZagaXgot .
ccXYXaXcfgot a
iYZZYZabYgot back
fYaaZaabYgot drinks
hXZaaaZaYgot gas
ecXYVgXWfgot it
lVaaXZabXgot lunch
VgZZaZcaagot money
geYZXbZaUgot my
iWaaZZaaXgot myself
gWZaaZaaagot one
SkfZZYdaUgot paid
gWaaaZabYgot robbed
gXaaaZabYgot stung
fafYbWXYagot the
YgaaeeWWWgrab
iXaZYZbbXgrab #
acYXfhYYVgrab $
dXgYWcYZagrab .
YgaZYabbXgrab food
egZaXYabVgrab*
gcZaYYaaXgrabbed
gXZXYeXZdgram*
diWcXZXXbgran*
WhaZaaaaYgrandad
XfaaZaaaYgrandads
gYZcYZabXgrandchildren
XiaaYZaaZgrandpa
hWaaYZaaYgrandson
fXaaZaaaYgrandsons
UlZfXZZZXgrant
XgaaZaaaYgrant $
XgaaZaaaZgrant first
YeXgXYeZWgrap*
ZZYhaaZaYgraph
ZZYgaaZaYgraph of
XcfYdYYZYgrat*
YcfYeYYZXgratuities
hXaaYZaaZgrave
hXaaYZaaZgrave $
hVYZXYZYigrea*
fYaaZaaaYgrease
fYZaZaaaZgrease $
fXZZYZZYigreat
XZZZZZaZigreat .
cfZYXYadXgreen
faaaZYaZYgrip*
fVWfedWWYgroc*
fWWffcWXZgroceries
eUcWceZYagroceries $
fdXhVYZZXgroceries .
ageYXYaZWgroo*
XgdZYZaaYgroom
fXdZZZZaZgroomer
fXZaZaaaZgroomer $
WcXfdYZZbgross
ceYaZVZbdgrou*
aebWaWbXggroup
YYZZYadZhgroup .
hXZaYaaaZguard
ZcYZWaZagguests
egaWZZcYXgui
VcYWYiYaggui #
aqYYVXZZZgui $
hXYYcXdYbgui @family
VhZZWZeaagui @hobbies and garden
fVYZfYYadgui ba
iWaaZZaaYgui ban
ciZZYZabUgui cho
hWabYaaaYgui do
fXaaaZaaYgui em
XfaaYabbZgui gop
hWZaYYZfXgui hang
diYZUYeaWgui lai
UjZaWZfZYgui len
hQaXjXcYYgui me
TfYYXZaajgui minh
VmjWXWZaXgui tien
pRZYWcbcWgui tiet
fbYiaYYZSgui ve
kaZeWZZZWgui vo
iUZYdcYZYgui xe
fcXYXYjYWguid*
ecYYXYjYWguide
YZZZaaiZYguide .
YbaaXfZZbguitar .
gXZeYZZZYgulp
gYZeYZZZYgulp .
gVaZYeaaXgum
gXZaYaaaZgun
gWZaYaaaZgun $
fXaaZaaaYgung
bUZYhXaZeguon*
bUZYhXaZeguong
fXaaZZabZguy .
WiabYZabYguy @giving money
XfabYZbbXguy gave
efYZWXZacguys
iWaaYZaaYguys $
iWZYYbbbYgym #
gWYYYeZYcgym $
XYZagZZacgym to
gZaZdbZZWgà
SUkWZYhcbgì
gcZYYYeZXgói
ZWWWdWigbgõ
gXaaZaaaYgăng
adZZYhZYXgạch
gWddYZWZagần
eXZYXZZZigặp
aWZZYZYZngọi
gZXZZbYZbgội
cfcZbaXaUgởi
beXaXkXWYgỡ
bbWZYaZZhh
bcXXTcYYlh #
gcaZdXZaTh $
YUbfWWYYnh .
WgZaYZabbh @receiving money
gXXYTccafh @times and dates
XgaaZaabXh duoc
hZYZTcYadh sang
dcUcdYdWZha
bVXcYXfXjha .
UgZaYZaadha @loans and debts
gVZaZcaaYha giang
haZdVYZaXha noi
UmdZYaYbWha tra
keWTcbWaYhad
WgXYcXYZihad $
gaYadbYaThad a
hYZaZaabXhad lunch
ZgaaYZaZXhad my
fXaadYZZYhad no
paZaXYZbShad to
ddVYaZcVghaha
ddVYaZcVfhaha .
ddaYgeVWUhai
gXYgXYaaYhai .
aZeZWgYZZhai @deleting
edYeWXdbVhai @family
geXXZcXYbhai @health and units
XgZcYaabYhai bao
bYfXaaZbZhai dua
VecYeZZaYhai gui
WXfZgYabZhai la
YZYbXjZaZhai lan
hfaaVYaaVhai nguoi
gVacZZaaZhai ong
ViYZYfabXhai phong
bZaZfYabXhai san
gYXcYZbbXhai tieu
hXaaXZbbYhai to
lWcdaaXYUhair
gaYZYZaaYhair $
gYaaZZaaZhair @cosmetics and hair
jWaZZYaaZhair @rent and housing
jWaZZXabZhair removal
gYaZZZaaYhair trial
hUcYcaYXchaircut
iWYZeYZZZhaircut $
YXZaYaabhhairdresser
ggZXcUbWZhalf
cgaaXZaaXhalf $
bYYZfXbabhalf .
agWaYaYYchalf @times and dates
hZZZbZZaWhalf a
XhZZccZZWhalf day
eicbUWabUhalf of
gVZacZZZahalf price
gZYeXYZabhall
fdgXXYZZVhall*
eYfYYZabXhalloween
kZZaXYZbWham
gXaaYaaaYham cau
fXaaZZaaZhammer
fYaaZZaaZhammer $
adXaZUeVihan
dgYYWYXZehan $
bbXXiYWYehan .
hWeZZZZbVhan bao
bgaaYZaaWhan cai
fcaZXZaaYhan lai
UVYgUYhYjhan muc
ihYYZXaaUhand
hcaaXZaaXhand $
ahZZYZaaXhand .
eeXYVXfYdhand*
XgZaZaabYhands $
ddYXUcdbYhang
gXYZXXYZkhang #
ffcVVXVYhhang $
gUfbVaWeZhang .
gWZaaZaaZhang @shops and brands
hZZaXZabYhang cho
SmabZZdZWhang duoc
gXZdaYaaXhang het
ViaaZZaaYhang hoan
VfaaYdaaYhang khach
XXaZfZZiWhang on
fdaZVeZYXhang rao
ZaZZZhZYZhang roi
kUZaaZaaZhang shopee
cZaYXXfZdhang thang
WhbaXZbbYhang thanh
YYYYaYiachang thi
aiZaYZZaWhang tra
ZdYZZXaZfhang ve
ajaaXdZaUhang xom
fdZaXYWYghanh
nUYXWZaadhanh $
bgZZWYZZdhanh .
WjZaZabbXhanh @giving money
XXabZaaahhanh @wishing and planning
XhaaZabbWhanh cho
XXaZYaabihanh con
fYaaZaaaZhanh ngo
ZZafadZZWhanh no
hXaadZZZXhann*
fXaaYaabXhao
fXaaZaabXhao hao
hVaaYaabYhap
cbWVWeeWhhapp*
YfZZYfdXXhappened
bbYaaYgaYhappens
fWYYYYZZihappy
XZZZaaZahhappy new
gWZYXdYZehard
XfZZYaaacharding
YcXdUcVakhas
XWYXYZZemhas #
YYaaZaaZghas a
XXZZYaaajhas been
XWWhZZZbhhas the
WVXZYeaZlhasn*
WVXYYeaZlhasnt
WVYaZYbbkhasnt @giving money
XVYaZXbbkhasnt @wages and income
XVYaZXbbkhasnt paid
agVeaeVYYhat
gVaZeZbbXhat $
ViYYYgaaWhat dam
dYYYYZYZihate
ZaZZZZZahhate mondays
hZfZWYZaWhau
WbffZWWXghave
XXXWYbZaphave #
TfYWXbXbmhave $
YYdZhZZZYhave been
WXhjYYVaahave i
YkYZabZaXhave received
kYYXaabbUhave spent
WWWXYagdhhave to
YXdYYXYeghave*
YXdYYXYeghavent
ZYYaZYbaghavent paid
WTZhVaiachay
daZZVZeabhay #
YZahaaZaXhay duong
YYYgZaZbbhay giam
ZYZiaaZaYhay lo
aaaaYafaXhay phai
YZYYZZZZkhay qua
XZaagaabXhay was
hZZaYYabYhe $
UXgcYcfWahe .
bgXaXgZaVhe @giving money
WhZYYYabdhe @loans and debts
YgZaZbaaYhe @refunds and paybacks
dYZZYfaaYhe did
WgZZZeaaYhe gave
gWdZZZabXhe moved
YYYXZZaalhe nam
YgZaZZabYhe owed
aYZZbZZaghe was
biZYaZZaWhead
VkaaXaaaYhead .
WgdYaYZZaheads
iWZaYaaaYheadshots $
gZaaXZaaZhealth @insurance taxes and fees
faaZYZaaZhealth insurance
daYXcXYYhhear*
fbaaYYaaYhearing
YXZZYZaalheart
YXZZYZaalheart rate
iXZaYZaaYheat
iWaaYaaaXheater
XeYYYYYeghehe
gXZaXZZZdheif*
fXYZYZaaehell
edWbVbZXfhell*
edVbUbaXfhello
XYaZaZZZihello .
iaYaZZabVhello i
fcUVWXrVahelp
YZYXZZnXbhelp .
YZXXZZjZdhelp me
hgXYVaYYbhelp*
hgZZWYZZVhelped
iVZaaaabYhelped my
agZaYZabXhelping
ahZZXYZachem
WfZZfZZaXhems
ZcVVgaWXkhen
UWZZgZZaihen #
iXaaXZbbWhen $
XgYZXdYYghen .
XZZZZZaaihen luc
YfdXfWXXchend*
ZgZaYZabZhendricks
fbaedZXVVheo
gdZZWXaYdheo $
iVZcfZZZUheo dat
dhVVccXaZher
ibXYWdaaYher $
faaaYbaZXher @family
fXaaZZaZbher @gifts and occasions
abZZYZaZfher @times and dates
UiZadXaaYher half
ZZbVRYhdghere
WZYZZaZajhere #
XcZZXZaaghere $
bXdXTUhdfhere .
cYXXYZfcahere @asking
gXaaYZaaZherr*
gXaaYZaaYherring
TaZkReabchet
XeaZXZZaghet #
bddWVdgZUhet .
XYZnZZYaXhet @asking
WWbfXeYeYhet @times and dates
XaWjacaaWhet @wishing and planning
ZZWobZabShet bao
YZXjaaZaYhet bn
YWaZYaaaihet han
aZaZZhaZYhet khoan
VXakcfXZUhet may
YZXlaaabVhet nhieu
bdZXYXYZihet no
WgbcZYZaYhet sach
XYhVZYaahhet thang
acZgYYZaXhet thay
dWdeYWWYghet tien
ZaZZahYZZhet xoa
XZZZZZZZkhey .
fXaaYabbYhey a
ZZafbaZaWhey how
fYaaYabbXhey the
XVYYhcYXihi .
gdZYZZabVhi i
iWabYZabYhic
jWabYZabYhic .
ZgaaXYbbXhiem #
hQXWdfaadhiem $
WgaaaaaaYhiem boi
UkaZYZbbXhiem chi
jVbaXaabXhiem cua
jVaZZabbVhiem nhan
SpbYXcabUhiem tra
cWbYYZbbfhiem xe
fbbZYZbaXhiem y
VajXZTacdhien
ZZeXYaXbfhien @asking
bbhYZXXbZhien ra
YYiXYaZadhien thi
gZWWWboUXhieu
ZaZZZYkYYhieu .
YYYYXegXdhieu @asking
ZaaaYajYVhieu khong
XZZabagbYhieu la
fXabYaabYhighlands
ZXaZZZaaihighway
ZXaZZZaahhighway #
XeYYZaZYjhihi
XeZZZaZYghihi .
icWYebXYWhim
kaaZWZabWhim $
UiYaecYZXhim .
YYYaYfZZfhims*
YYYZYfZZfhimself
gXZaYaaaZhing*
cbYfUXcVghinh
faZZXaZbZhinh #
mVbaXZaaWhinh $
WXZZaZYanhinh .
XXaaYaabhhip
gZhXadYXUhire
hWaaZabaYhire #
jWZaYcaZYhire $
dfVWafbYXhis
gWabXabbYhis #
fdYZWfZZVhis $
XgaaZZaaZhis part
YYmXZZcYXhist*
YYmXZZcYXhistory
XiWWYbWajhit
WgZaZZaZchit #
VgaZXZaZehit $
WVZaYYaanhit dat
dcYYWZZZghive
XZaZZaaahhive #
YZYYacjXZhiểu
WaYffYeYXhk
YYZZYZZffhmm
kXaaXaabWhn
dbgeZWWXYhnay
icYZYdZZUho $
XbebbgWWYho .
gYabZYabXho @buying
gXZaZZabZho @times and dates
VWabjYbbZho bot
ZWZZYZaajho ca
XYYZgaZZfho cai
gUaaZZZaeho chieu
fcaaXZbbWho cho
WhabYZabYho co
YZYZjcZZYho e
VfZZXaaadho hang
iWZaYZbbXho hom
lVcaVXYacho minh
jXabXYbbXho mua
fWaaaaaaaho quy
gVYZdXZZfho so
WhbaZZabXho thanh
UlZZXYgaVho tro
hZYYXaaabhoa #
hWWYadZachoa $
dTfYWXYajhoa .
hVaaaaabZhoa cho
gWaaZZaaYhoa cuc
ZRjVgVheUhoa don
XlXhZcYXRhoa hong
gYaaZaabXhoa qua
hWdZYZZaYhoa xanh
gXYaZeaZXhoach nho
XWYXXXhZmhoai
aXZZZZZZkhoai .
YmaYTgYXYhoan
bmabWWaZWhoan $
hXZZccZYYhoan lai
VhabZZaaYhoan phi
UlZZXdaYYhoan thue
VmYZVdYZchoan tien
UlbbYYbZYhoan ve
dfXfWXXZahoan*
dfYfVXXZahoang
hWZdYaaaWhoc #
gcYYVWaafhoc $
bggeWWYZShoc .
gXbaZZbZYhoc @giving money
eVaZXZaaghoc @school and books
jVadYaZaWhoc @times and dates
gWdZfYYaXhoc boi
UmYYWYZaghoc bong
iWbaYYbZYhoc cho
gVZacaabYhoc dan
YZbdhYaZWhoc hanh
YWajZaabXhoc ky
dXWWbeYZghoc phi
ahZcWZZaXhoc sinh
kSZZgZaaVhoc them
hZaaYaZbVhoc tieng
hVZZeYabXhoc ve
RjhXWcYYbhoc vien
XVbZYZadihoi
iXhaWYaaWhoi #
iYZZaXZZdhoi $
ZaYfXYZZhhoi @buying
hXaaZaaaWhoi @drinks
XgbaYaZbXhoi @friends and flatmates
hcZYYabbWhoi cho
YYZeXZXZjhoi co
nXabYZaaThoi dat
WiaZYaabXhoi dong
TVabWYaflhoi gia
ZZYYZYfhYhoi lai
SUbaYaaZphoi muon
UVbXkiYcVhoi nay
gXaaZaaaXhoi nuoc
YYeagfYZUhoi sang
WfhbYYZaWhoi tet
dXgXYabbXhoi thang
gdZaWZaaWhoi thao
YZYaSYZbphoi truoc
TUaZYZZfphoi vay
adXXXXYnZhold
ZaaaYYahZhold off
YYZZaZZkXhold on
dYZZZYafYhold up
aWcbYZYafholiday .
XhZaZaabXholiday pay
aZiWgdXYShom #
VccZfdYaWhom $
YYhZbcYaXhom @receiving money
eVaeedXYVhom @times and dates
WdiXZdZZXhom bua
kYhaaaXZQhom kia
WXigXXVYfhom nao
eeZVbZUXghom nay
YYfdaZZaYhom ram
gYgYacYYThom thu
bdhXYZZbVhom truoc
babcaVbZbhome
gXaaZaabYhome to
gcXXXbZZbhome*
gXaaZZbbXhomeless
gXaaZZbbYhomeless guy
hVaaYdaaYhomestay $
dUYlcVUYfhon
fUeeUWYZfhon $
ZVWifXXYehon .
aaYgZaYaYhon @asking
aZYfbaabXhon @pets
bXWiZZYaahon @times and dates
aZYfbaZbXhon hay
XYYgZaYaehon thang
bgaddXXYUhone*
XgaaZaaaYhonesty
YgaaZaaaYhonesty box
VcWXcaagchong
YdYZgYZbXhong #
XlYWgVYXbhong $
WUdZWWkWjhong .
VjaZYaaaYhong ban
YfYYYZXjYhong can
hWZYYeaaZhong cho
ZaYaYZYiZhong ghi
XWZZkgZYWhong phai
hXZZYdaaXhoodie
gYaaZaaaXhoodie $
iXZaYZaaYhoof
fZVbaaWYghop
eTZZXZbaihop #
gYZZZgaaUhop $
XWYeZZaaihop .
bcXbXZZZghop @times and dates
gXbbZZbbXhop giay
WYZZZZZakhop luc
fXYZZYZafhop sua
ecWcVbXeZhors*
jWaZYZaaXhose
gdYZYZaaXhosp*
jVYZedZZVhost*
hWYZddZZWhostel
iXaaYZaaYhostel $
hWaadZZaXhosting
gWaadZZaYhosting $
ghYYVXYZbhot
gXaaaaaaYhot dog
UmZZYaaaXhot hui
gXabZabbXhot vit
iVZbYbbbXhotel #
hZYZaZZZbhotel $
gXaaYabbXhotel for
iVZbYaaaXhotel on
cfWXaXYZghour
fZYXXZZahhour .
ahWWaXZZhhour*
ahWWZXZZhhours
dgZaWZaaWhours $
bdXYWYZZihours .
YYYZaaaaghours already
bUZYZaaaihours of
XVZZZabbjhours today
abYdWaZXfhouse
YXZZZabbhhouse #
aYZYXYabihouse $
YZaZZZaafhouse is
UgdYeZZaXhouses
TWUlVXnZdhow
ZaYXaaiaXhow .
ZaXdaaVZhhow are
aaYhZaYaYhow bad
baWXZZkaYhow can
aaYfaaXbYhow did
aaVSXYrachow do
aaZWabhaXhow does
aaZXZZjZYhow i
XaZYaaXbhhow is
ZaZfaacaWhow long
XYagXZXaihow many
XWWqYbUcahow much
aaZYZaiZYhow this
XdXWYZqZVhow to
ZZdZZaXZfhow was
YYWfYYdXghows
aaYgbaYZYhows my
agZYYZZZchoà
YYZYZZfZghoài
ZkaZUeZWahoàn
bTfXbWdbchoá
geZZXZZaXhpg $
iWabXaabWhpg gia
bXlWccWZVhqua
dhXYYYZZbhrs
XgaZYaaaahrs .
WeZZfYaZZhs
XhaadZZZXhsg
cXSdbciVZhu
iaaZXYZbXhu $
aiXhWYXaWhu .
VWaZWaabnhu con
abYhZZYbYhu giao
ZaXYYakbXhu la
YgZZXeXZbhu mam
eWeWhbXZVhu tieu
fZaaWfYaXhu tiu
TPZZXeaathua
XSaaYZbaohua cho
VTabYYaaohua tra
kYaaYYaaXhuc
hbWVWcYZghuhu
gaWXVdZZehuhu .
cgaaabbUWhui
clYZXYZaWhui $
lUcXZZabWhui thang
XhfZYYZaYhull
XYZZYaZZlhumi*
XYZZYaZZlhumidity
XYZZYaZZlhumidity .
ekXYVZYYchung
icZZYZaaXhung $
ZfZaZaaaXhung @loans and debts
WjZZYabbXhung tra
eYZZYZYZghung*
dbUaiViWWhuon*
dbUahVjWVhuong
ibbaWaYaYhuong #
XZZYXanZZhuong dan
gWbaYaZbZhuong duong
VWWemYeZXhuong thu
hcWXZbXYehut
gXZaeZZaXhut bui
fXaaYaaaYhut ham
XjaZWaaaZhuu $
WhaZXaabZhuu cua
XhZYYabbZhuu thang
VXSXUkVphhuy
gUZYYhZXchuy $
WdXXWWXqdhuy .
WWWaWobdZhuy @deleting
TlZZYcaXbhuy @giving money
hZaYYYaYbhuy @loans and debts
YbaZZZaZfhuy @receiving money
WhZaYZbaZhuy @refunds and paybacks
WXYbWmacXhuy @tools and materials
XYZaZaZjYhuy bo
YYYZYkZfVhuy cai
ZaZaZVZmXhuy di
ZYXaZkbXYhuy giao
VWYcVqbbWhuy khoan
ZZaZZXYmXhuy lenh
ZZaaafbYZhuy roi
VhaaZZbaahuy tra
caXXXaZZkhuye*
gXaaZaabXhuyen $
bWZXYZaZmhuyet
XXaYZZaZkhuyet #
cXYYXZZZjhuyet ap
YYaZYaaZjhuyết
XWWZTfYfkhuỷ
fYaaZZbbYhygi*
dcZYUbcabhàng
VhXcXeYZahát
WfZZXcaZchãng
XXaaZZaajhít
YVcXcXddehông
hWZZaaZaZhút
XbUebZhXahũ
lWZZYYaaZhơi
dWYiZXWZchơn
hXZZXcZaahư
gcaaVZYaahương
bYZYYaiZZhướng
WaXcgYdZYhưởng
iVaZbZabXhạt
WYYdbYfaahả
cYZYWbZahhẹn
XZZfVbbbchết
ZVZZZZaakhọp
VXXZWYefkhỏi
iXaaYcaZWhỏng
VjaaZaZbXhốt
YfXeZaYYbhồng
UiaaYZeaXhỗ
gfaYWaaaUhội
aYXZbcYkVhủy
YUaaZcaZjhứa
ZaZbWaYbhi ?
YYgVZajZXi add
YYfYcgXYYi added
ZaXYZaWbki afford
VYZaZZabki almost
ZZgXaZbaZi already
ZbYXaajaXi ask
aZZZaZfaZi attach
aZZfaaYaYi average
haibdVXaPi bought
ZYkbUWYaei buy
UceaXXfYdi can
eYXZWbcYgi cant
abcYWaiYWi change
aaXhaYYaai clear
aZZZaaZafi could
YXZZfeZaYi counted
XceXXdXYfi did
WYYaXhZZfi didnt
YZbcZZgXYi do
WcaWVdgdYi dont
aZUlbbXbXi earn
ZkcdVYXZWi earned
YZZaZZZahi failed
aaXXaagaZi find
heZaaYbYUi forgot
WjYZWeYcXi found
mSgWcbYaTi gave
VXdXWXdZmi get
gYYeYZZaYi give
YZXfZYYZhi go
fgcWdaXYSi got
iUcWcXZZci had
dYYYYZZZhi hate
ZcZaTaZZji have
kWaaZaaaXi helped
hXaWVfbfUi just
bYZYaXaahi left
cjcXcYXZUi lent
cYZZZZZZgi live
ZZgXaXfZXi log
WYXeaaZagi lost
UhZecaZZWi made
XdWgaZgZUi make
gaXZXdZcWi mean
VXZZmYYgWi meant
WZZaZZaaii might
dYZbVXhcZi need
ZaZaahaYYi never
jXZaZZabWi ordered
abYfbaZZXi over
aSVlXYUami owe
mVYZaZZbXi owed
nUcabbZZSi paid
gTgeXYabUi pay
iYYaYabbWi purchased
WSebhehXSi put
XYZaaaabfi ran
WgdcaZYaWi received
YajWbaZbXi record
WfZaYfZZZi returned
WWZZiZZebi said
aaWgabXaZi save
UWZaYYbbmi saw
abYZZZjZWi say
ZZhVZZgaXi see
YegWZabaXi sell
dWYeeYfZUi send
YZeZWYZZii should
YgeXcYYaVi sold
WYdgYZUaei spend
ZbYgaaYbXi spending
lVdgYZYbPi spent
abZYbafZXi start
XYaZaaaahi still
bZaYZagaXi tell
dagaWcZZVi took
ZbYYZaiZYi type
WXeYgfZaWi typed
bbZZaXgZZi undo
aaXfaaZaYi up
ZYccYZhaVi use
YWZZaaZaji walked
XXdeWeWXgi want
ZbaaYXZZhi wanted
WfaXYdUedi was
YZZZZaZafi weigh
iWaaZYabYi went
XZZaZZYgci will
YYZaZZYbgi win
UWYYeeZagi wish
YkWZeeXaTi won
XZcWeajYVi write
WWYYkddZXi wrote
jXaYYZaaYice $
gYaaYZaaYice creams
dXZaYiZXYiclo*
dXZaYiZXYicloud
cYaaZfaXZicloud $
cTXZadYdgid
WaZaZaZbgid @buying
XYaaYaaahid @feelings and greetings
WaZaZaZbgid buy
XYaaYaaahid love
YUccUWhYlif
XWbcVWhZiif @asking
WWbcVXhZiif i
aZYZXWZoXigno*
ZZZZYXYoXignore
aaZaZYZhZignore .
ZZaZZYZjYignore me
aaZaYXaiYignore that
hVaaZaaaYikea
fXaaZaaaYikea .
UXYWXdYkhill
aaZaZZZgYill do
WYaYaabahill spend
SZTTZaidnim
VgYZXZYYiim #
XeZZXYbZgim $
WWZYaaabjim @clothes and shoes
ZZZZYbfcXim @correcting
bcYZZYWXjim @feelings and greetings
WWaaZabbhim @savings and investments
WZabZZaahim @wishing and planning
ZaZZaaiZXim new
YXaaZZZajim on
WZaaZZaafim planning
WWaaZabbhim saving
WXZYaaabjim short
YZZZZZZagim so
ZaZZXZZgcim still
bbdaTVaWkin #
amZfXUWZZin $
fZaebWdZTin @asking
ZZZZgYYacin @buying
XYZZYeZagin @deleting
ZheYXZabXin @games music and films
fXZcYZabYin @gifts and occasions
XYXcgYYaein @giving money
afaaYZaaXin @hobbies and garden
bXYaeZYYhin @savings and investments
WSjeXcYXein @times and dates
WkYdXZZbXin @wages and income
cWZWfXdYdin @weather and sport results
XgVebXcYain a
hXaaaZaaXin anh
YXhXYbZacin april
YXdYZaaafin at
ZYgdZZZaXin august
iWaaYcaaWin de
YYYcbaYafin dollars
YYdXfZYZdin euros
hWZaYaaaZin fees
affVbbaZVin for
WhccZZaaWin from
XXfVYdcYein here
ZhgZWWZYbin it
VXeaXZZajin june
WhZaZabaZin law
XXhdXXZadin march
aZYYZafaZin money
YhWbUYYcfin my
ZaZagZZaZin necessities
YYgbaaaaYin november
XXhdYZYabin october
eXdYYbfYWin one
WXZYfaZZiin savings
ZZiYXhXaVin there
WaWfYZcadin this
WjYcYaZbYin tips
iYXacaYbWin total
XXZZababhin traffic
ZaYaYgaaZin twice
XZYjZZaaZin vs
eVZZcYZZginch
hXaaWaaZainch $
fXaaZaaaYincl
WcdegbdWRinco*
WdbfhZdXRincome
TnZWdZZbYincome $
SdZbiafXVincome .
aXXgaaZbZincome by
XjfWXZYbYincome list
ZYZYhZcaZincome not
XhaaXZZbaincome salary
lUZZXZabZincome tax
WiZYYabbZincome today
YYiYYfYZYincomes
gXYcZaaaYindi*
hYZaZZaaZinha*
gYZaZZaaZinhaler
YgaaZZaaYinhe*
hXZdYZaaXink
fYaaZZaaYink $
ZiaZXbZZXinsi*
WiaaXcaZYinsisted
fXfZYZZaXinsp*
gYZaYZbbYinspection
iWVWgciVVinst*
kUZaWfZaWinstalment
gXaaZaabYinstalment #
jWaaYZabXinstalment $
dYXYhbcXYinstead
XaXYgcaYbinstead .
eZZZfYdaVinstead of
YZZZYZlZYinstructions
fcZZYYaaYinsulin
kSYYdcZaYinsurance $
TkabZXbbZinsurance paid
egYXYZYYcinte*
ZkZaYZabVinterest
WlaaYZaaWinterest $
WhZaYZabZinterest .
XgaaaZabXinterest from
iUZXbbaYdinternet
jSXaeYYZcinternet $
fXZZaaabYinternet this
gYaZXaabYinternet was
acZZXYZaginterview
jXUecVeWZinto
jaaZWaaaXinto my
jXYeXYZaYinto the
hWZafZZZWinve*
bYYYYZdYhinvi*
YZZYZZcZhinvite
TfcWZZZbginvo*
TgUWbbachinvoice
TeXZdcZYeinvoice #
XaZaXYbbhinvoice $
XjZbZYZaYinvoice paid
ZYgZaZZbZinvoices
bfaaXaaaWip
aWZaZZZahipad
daYXcYXYgiphone
fbZaVZYZeiphone #
iWZaYaaaXiron
WfZZacaaYironing for
UXUVfaealis
aYWUjXWZlis #
aeWWgWWZhis $
YZZZgYXhXis .
ZUXXcYfZjis a
XWZcYaYajis asking
WWaZZZabkis at
ZYaZZZaahis closed
WYYaXaabiis down
WYYZYaZamis due
XZXXhafZYis for
ZZaYYaabfis going
YZWcXafWiis it
VaZZYaaahis late
XYaaYZabhis listed
XZZZZZaaiis number
WXZZXYbbmis on
XZZYYYbakis out
VYabWaabkis reduced
XYcbWbkZWis there
aaXcaZhZXis this
WZaYXaZbjis too
YZaahcZYXis wrong
hcZZXZaaXisa
fbaZZZaaYisa $
WWXXeiXcdisnt
XUWVdgaiZit
fadYkVYYTit $
ZWaVZhWhbit .
aZXXgWbccit @asking
aaaZaafaYit @places
XYXfcfYYait @receiving money
eZZYZebcVit @refunds and paybacks
cbVZZgaeUit @times and dates
bXZZYZbahit @weather and sport results
XYXYabdgait @wishing and planning
ZZZYZehZXit @work done for others
XfZZZdZaYit and
aZZZdZWhYit as
XZdZgbZaXit from
ZZZacYZhYit go
YYZZgZXhXit is
WeZZXkaYWit off
ZZaaZafZZit ok
YZZahaaaYit on
YbZYWjZeVit out
abZZYagaXit possible
cXZZYZaagit rained
fXZeaZYaYit this
WcXaiZcXait to
ZZZaZiZZYit twice
ZaZYZagZZit understand
caWYgXaVgit was
aZaZaafaYit work
fWfYYZaaYitem*
fXfYYZaaYitems
XXTWmcYbeits
cVZYjXYYfits #
TaZZnWYXfits $
YYZYXeZfdits @feelings and greetings
cYZfXXZgYits @insurance taxes and fees
ZZaaYZZZiits @weather and sport results
ZZaZYZaZhits only
ZZZZYZaafits raining
bVgVeWXddive
gVfZXZZaaive @giving money
hWeZYaabVive @wages and income
WZdYZaZahive been
cXYbfZbbXive just
hWeZYaabWive paid
XXnXYXgZXj
YYiYZYeZYj .
gYaaZZaaYjab
eeXZabaaUjacket $
YYabZYaafjacket for
agZZcYZaWjam
bXfiWYYZZjan
VagdcabWYjanu*
VagecZbWYjanuary
XXidfXWYZjanuary .
ffWXWWhZajar
bgZZYZaaYjar $
hXXYVXfZejar .
beWWdXiYXjars
aaZZaagZZjars .
WgaaZaabYjars at
agaaXZaaYjean $
gaaaXZaaXjeans $
hZZaYZaaXjen $
hXZaYcaZYjio
ccVXdcXXfjo
YfZZdYaaXjo @giving money
XgaaYZbbZjo sent
TecadcUYfjob
biXYVYaadjob $
aZWXfXXbjjob .
XgZaZZbbYjob paid
aYlZYYcZWjobs
YYiXaaaaZjobs this
gZZaZaaaYjoe
fXaaZdaaXjoll*
hVaaaZabYjord*
iXaaZZaZYjudg*
iXaaZZZZYjudge
fYaaaaaZZjudge .
gXZaXYaZejuic*
iXaaXZaaZjuice
iXaaXZaaXjuice $
gXfhbVWYVjuly
eWdgbXXYXjuly .
fXaaZaaaYjumper $
WYehYWWYgjune
ZWgeZWXYdjune .
YZYZaaaagjune at
XhaaYaaaYjury
YgZaYaaaZjury duty
hYYUbcbcXjust
kXYaYZbbWjust $
gXaaYZabZjust a
aaYZZgYYajust added
iYYbXZbbYjust bought
YZabYfaaZjust delete
mVZaYZbbWjust got
hZZZXZbbWjust paid
ViaZaabbWjust sent
iZZYZaabWjust spent
aXgYfaZYXjust the
aXWXacfgWk
ceeaVYaaXk #
afabWZbbWk $
hWZbYVhYYk .
YgZZZYeYXk biet
ZaaaZYZiYk can
YZYYZgbeXk co
ZaZbZXZiYk ghi
jVbbVbbbWk khuyen
iWbbYZbbVk ly
fWabcZaaYk moi
VXZZieYcXk phai
gVaaXaaZbk run
gXbbaYaZYk thoi
gXabYaaaYk tv
hcYYWeXYbkara*
hcYYWcXYbkaraoke
jaZaVeZYXkaraoke $
hYbaYYabWkaraoke .
fdZaYYaaXkate
aZkdRXXiVke
adXlVZZaWke $
aYgXaaaaZke cac
ZYYZZZbYjke chuyen
aahXaZZaYke coi
ZaZZZYZkYke di
ZgaZZaZaYke duoc
YZjXaZZaZke het
fXYZYeaZake hoach
ZYeXZYYkXke no
ZajVaYaaYke ra
WWdjZbYbXke thang
ZZYeYafZYke theo
YYjVZbabZke tien
fXaaZZaaZkebab $
ZcUUadgeYkeep
YhaaXYYgXkeep it
YYZYYbZZkkeep*
YYZZYZZZkkeeps
WibbYZbbXkem #
WgaaZaaaZkem be
gXaZYabbYkem cho
cWeZWZZafkem danh
WaYcXYYfgkenh
hfcbTeZYRkeo
igYYXXaaWkeo $
XfaaaYbaZkeo @giving money
ceZZeYZaVkep
aYXhaUZbeket
fdZgWYZZVket $
VYZYaaZamket xe
bXcVYYUfjkeu
YYXaYaZajkeu @travel
YYXaYaZaikeu tui
fUfcWXXYfkev
iXZaZabbYkev $
beXbVXZZikevi*
beXaWXYZikevin
fcfXYbXXZkey
fXaaaZabYkey $
hXaZZZaaZkeys $
eWZYXbaagkg #
jXaaeaaaPkg $
WibbXbbbVkg ban
YfaaZaaaXkg duoc
VWaaXaaalkg gao
XYaaZaaZgkg roi
afZacafXTkhac
ffYZXZZaXkhac $
ZZXcYZhbYkhac @alcohol and going out
ZZXcYZhbYkhac nhau
ifZbVXbaVkhach $
WegYYZaaYkhach .
YjZbZXbaXkhach bo
YYaaZfaaZkhach bom
iVaacYaZYkhach che
XWeZXbYfckhach chua
XiZbXZbbZkhach chuyen
WhZbZZaaYkhach ck
WhZbZZaaZkhach coc
ahZbYXaaXkhach den
UhZbeXbZXkhach di
VgabYcbbWkhach doan
UibaZaabXkhach du
VkabYYbaYkhach dua
ZcYYZZiaXkhach duoc
WTabZabbkkhach hen
dTZaegZbVkhach huy
VhZZYZZZgkhach lam
UlZbXZabXkhach lay
XYZbgaabYkhach o
bkYYXWhZUkhach quen
dUZXfeWWgkhach san
VieeXYZaWkhach tay
agZbXZbaXkhach thue
WfYbfYaaXkhach tip
WibadbbZRkhach tra
ZbaaYYZhXkhach vo
cZXdbcVXekham
hXaaYZbbYkham $
cbcYUXYaikham benh
hXaaZZbbXkham mat
gYaaZabbXkham nhi
ZXXXgeYYdkham rang
hVYeXeZaVkham thai
fcXYZXXXhkhan
ddcYVcYZbkhan*
hWaaZdZaWkhang luc
ZfZaYdabWkhao sat
VVZafZbbgkhat
dYXXbWeWikhau
gWZZYZaackhau #
jXZaYaabWkhau trang
aXbbZVXcikhi
WYZbZZZbikhi @giving money
WYaYaabbhkhi @groceries
XZfWYZVehkhi nao
WYaYZabbhkhi tieu
YeZfYZaaXkhi tru
XhaaZaaaYkhic*
XhaaYaaaXkhich
iaUXVZeWgkho
agaaWabbWkho #
qSZZcXZaWkho $
fXZaYXZafkho .
jZZYSceYakhoa
iVaaYaabXkhoa #
lWZaYZabXkhoa $
YgYZadZaXkhoa .
jVZZZYdaWkhoa @school and books
WZaaZYeZgkhoa @subscriptions
XZaaZXfZfkhoa app
VgaaaZaaZkhoa duoi
iWbbZaZbWkhoa tieng
XXgWeeaaWkhoa*
eXWYZcYYhkhoac
gXZaXeZaYkhoac .
iVabYYbbYkhoac cho
jbZaWYaaXkhoai
gXaaYZaaZkhoai lang
VZhVfebaUkhoan
TfgZcjWVUkhoan $
hbVWUWebgkhoan .
ZafZcYaaYkhoan ca
oSgURfgaTkhoan chi
XVhaWWdZikhoan co
VVZbWYZapkhoan con
ZZYZXehZZkhoan cu
WXeZifWXXkhoan cuoi
YacaXZYhakhoan da
ZZZZahZZZkhoan dau
aaZaXYZgbkhoan de
XZgaYbaaZkhoan di
WYZZnfWaVkhoan do
abYbYWYiakhoan dung
YZhbZYYaakhoan duoi
YahWcdXZYkhoan gan
aaYaZcYgZkhoan ghi
WZncVZYbYkhoan gi
WXYbcgaZakhoan hoa
WYbZgeaYYkhoan hoc
ZZiZYbYZZkhoan moi
WZcZfdZZXkhoan mua
YZohVZSaVkhoan nao
XaXZjbZYZkhoan nay
ZaYbYfZaZkhoan nhau
ZZgYabaZYkhoan no
XZZbgcaYYkhoan sieu
YZgaXeZYZkhoan sua
PljTYeeYUkhoan thu
abgYZcYZWkhoan tien
UbfZbceWYkhoan tra
ZYgaZZaaZkhoan tren
XfgYXbZZXkhoan tu
YhYaYfZZWkhoan vay
WYeYgeZXZkhoan ve
XYZakeZUZkhoan vua
iVWhUWYZhkhoang
WYZaXZaZmkhoang #
lWZYWYaadkhoang $
YaYgaaabXkhoang may
aWYYWXajgkhoc
hbXXXYXXjkhoe
ZaTTUhYqYkhoi
lXbbXYZYYkhoi $
XXZYZZYqXkhoi .
YYWYYgbcdkhoi @asking
WjbbWZbYZkhoi @refunds and paybacks
WXZZefYeXkhoi @wishing and planning
ZZYaahaYZkhoi danh
ZZaZYXZgdkhoi di
YaZaXcYhZkhoi ghi
ZaZaaYZgZkhoi luu
YXaZYkaZZkhoi so
WjabWZbYZkhoi thoi
WZaZffZYYkhoi tinh
afaaXaaaWkhom
USXZbcggekhon*
USXZbdggekhong
gXaZlYXXVkhong $
SUbgSVkcikhong .
bbYYZahaWkhong ?
ZYaZaaiZWkhong a
bXZYYZdZfkhong ban
dYYYXcfXekhong biet
bbZZZZWkWkhong can
aaaaZZhYWkhong chau
YZZYcZYZhkhong cho
ZaYZXhZXgkhong co
kYZaYZYZXkhong day
aaZZZaWZikhong de
ZYYfZYjZVkhong em
ZbYaYXXlYkhong ghi
ZZYYYejWXkhong hieu
XZYaYZabikhong hom
abZYZYYkXkhong luu
RYXaZlXVmkhong mua
YYaaVZaalkhong nghe
XYgXYYWalkhong nhi
VYaZnbWiRkhong phai
ZaYZYYcfckhong thay
jXZaaZabWkhong tra
ZZZZZefZXkhong vay
hWXfbeXXVkhop
hXXaWccYbkhoá
dZYaWaZZgkhoác
ZbfYdebTXkhoản
fXYcWYZZfkhoảng
gXZYZZYZfkhoẻ
fVYYcYaZgkhu
fWZZcYaYekhu hoi
feaXcXdZTkhuy*
gfaZUaaaVkhuyen
gYaZZaaaZkhuyen hoc
WhaaZaaaYkhuyen khich
gcbbVaaaWkhuyen mai
YYZZXZagekhóc
gaZcWYZaakhô
VUYZbcdfdkhông
gaaabZaZWkhăn
dXZZWZdYfkhẩu
aYXXWeYnXkhỏi
caaZXYZZfkhối
efYcXWYYbki
dfaZYZaaWki $
WUdXegVcekia
TZZaWWbbokia $
ZVdWffYYakia .
XZeZXgaaYkia di
YZZaYeafXkia roi
gYXeYYbbWkia tieu
gWZZYZaZekick*
gYaZYVZadkids
WfVdZYXXjkids .
cXgYZZaaZkids in
YYaZYaabgkids is
fcXWSYaZlkiem $
ZXZXiaZYckiem .
XYaZgbabYkiem dai
ZaYfaaYaYkiem dc
VkVkYaYbSkiem duoc
aZYfaaZaXkiem nhieu
YiaYYaabYkiem them
hWfVWcYZdkiem tra
gbYXWYZagkien
hVYbVYZahkien*
hVXbWZZagkieng
WZYYYaabkkieng .
XdVXXboXakieu
aZXaZahaYkieu @asking
YfZZZXhZXkieu @giving money
ZZXaYYnZXkieu gi
YbXXalYYbkill
YXZZYkaaZkill the
aZYYYZaajkilo*
aaYYYZZajkilos
WXZZZaaakkilos .
hbZXfcXYTkim
heZZXYZaXkim $
ZacYgYZaYkim .
gXaaYaabYkim chi
WheYZYZZakin
fXYYXYdZekind
XXZYfbZfYkindly
ZaYaYaagZkindly @deleting
dfYYcVbXbkinh
iWaaYaabXkinh can
XaaZfaaaYkinh doanh
eWZafZaaXkinh lao
lXaaYZaaXkit
hYaaYaaaXkit $
bfXddYYZWkitc*
bfXddYYZWkitchen
XZZZZaabhkiêng
TcdgWZXaekiếm
fXacYaaaXkiếng
hXcXYaZZbkiểm
YZXZZZiZckiểu
edYceZZYUkiệm
XYZZYeZYikkk
XYZZYeZYhkkk .
gSYcXZaZgkm
gXaaZabaWkm $
fVaZYZaYgkm .
VYYaYabbjkm on
XYZaaaaafkm today
fWZZYZaaeknee
eYZZYZZYgknee*
dWZZYZaafknife
adYYhWZdWknoc*
YYZahZbbZknock
QQXcebiicko
XYaZiYYYfko $
STeiVVmVgko .
WXZaWgYfdko @buying
XeZZXcYiWko @wishing and planning
eaZZXYkWYko biet
ZaZZYYYkYko can
ZZXXWfbecko co
ZaaaYYYjZko ghi
WgabWeZZYko lay
ZZZZYZXmYko luu
XYZbXgZYeko mua
UXZYoeXeSko phai
XgaaYZbbZkoi
iYaaYZZaYkopi
hXZZYeZZYkota
ZiZaXZaaXkowa*
WcYYgZaZbkpi
lWZZYZbbXktx
hXaaYZaaYktx $
hWbZYabbYkwh
bgXdVYYacky #
heZiVYaaQky $
UaYZYZYaoky .
XfaaaaaaXky duoc
afaaZaaaVky gao
UXfXYZZakky roi
bWYeXZZagky truoc
iVYbfYZZXky tuc
XcZdYfYaWky yeu
ZVigYZbZVkê
bYbXXXXehkêu
ZXZYZaZZikẹt
bhYZXcZaXkế
ZdYhXZcZXkết
YZZZZYZjYkệ
kZZZUYcZal
fXaaZaaaYl #
nVaaWaaaWl $
YUdXmXdWala
UcdYmZZaUla #
gYVToWfZUla $
UWebWWgYila @asking
TXdaeXZaila @buying
YYmbXYYbXla @deleting
YYYZfZaadla @gifts and occasions
dXYZgYXYela @giving money
XXaYhfZZXla @groceries
XYZZfeZZZla @receiving money
XWafibYYZla @times and dates
cZXZkXYZala @wages and income
WXaadZaafla ban
YaVaXaXblla bao
ZagWYYdbYla cai
ZaaagYaZYla chi
hYaaXabbWla con
WXbYjeZaWla cua
SYZbVZabpla dat
bbaagZYZXla do
WYifSWkZUla gi
XYZgjXYaXla hom
WZnZVZZbYla khoan
YYVjWZYbgla may
XZeafXZbYla mua
ZYgYgYaaXla ngay
YgabaYbaYla qua
ZaYXXalbWla sao
ZYXZmXYZala thu
YYYZjbZaXla tien
cVYagaZdWlabe*
XgaaZaaaYlabor
XhaaZaaaYlabor $
gbYeYYZZYlabour
gbYXfWYZalac
jWaaXabaXlac $
WbZYgZYadlac .
gWaaZZaaZlad $
gYZaZZaaZladder $
WgZZdZaaXladi*
WgZZdZaaXladies
jXaaYZabXlads
ciXZacZZUlady
adbbeXZdTlai
daZVddWWglai #
akWWkTXdWlai $
ZQefdZYkRlai .
jVZaXZdaYlai @car fuel and parts
XYeahYZZYlai @deleting
eZgaXZYYZlai @groceries
hZZdYZZaXlai @places
WiXgYbXZXlai @receiving money
dVaagYaZZlai an
fWbZZdaaXlai ba
ZZXkabZaWlai bao
eaahXYZYXlai bo
VYbbiZaaZlai bun
lVZaYZaZZlai chi
iYcYdXZZXlai cho
aahYZaXaXlai coi
acZYgYZZalai con
ZaYZYaZhZlai da
WZYefXYfYlai di
gWYZfZZaYlai dong
WgWgYYgYVlai duoc
WYdZiZbZXlai giup
YiaaXZaaYlai gui
ZZjXcZYZXlai hom
WXeZheYXYlai khoan
YZaajZYZYlai la
ZYXiaZdZXlai lo
mXbbUaaYWlai mai
YgggVXWYXlai may
VlbaYZaaVlai minh
chYfZZYaSlai ngan
XYbbfaaaYlai nha
XXZYfkZYXlai roi
ViYXfYYaclai so
XXZWabZbllai suat
VhbZZZaaZlai t
iVZZYZhZXlai thang
hYZYYZfYXlai the
fYYZYfaZXlai tiem
QneWeaZZVlai tien
TpaYWacbWlai tiet
ZgYZVcZZclai tra
WhaaZaaaZlai trai
baYYaYgYalai tu
fYgXZaXZZlai tuan
gYWdeaWWblai vay
akZZaYZZXlai ve
kWXWZaeeUlai xe
YfbbZYaaYlaid
ceXZTWibblam
XlXWYZWaflam #
gfZZXZZaWlam $
dUXdYXYYmlam .
VeXWWXpcZlam @asking
cYVeaZhZWlam @receiving money
WiaaZaYbXlam @work done for others
ZYYfaaeaWlam dc
YgbaYaZbYlam do
YZWeaZiZWlam duoc
XXWXZYnfYlam gi
ahaaZZZaWlam ho
jXYXVWggWlam lai
cfaaYYZaYlam mat
XlYcaaYaUlam ngoai
YZaZZYYkYlam nua
WXZYbbYallam o
hXaaZaaaXlam qua
gWZaYZdaZlam rang
gWZZYZYXilam roi
YYXWXYpZblam sao
aaYYYakZYlam the
QkjfVZWaWlam them
iVaaYdaaWlam toc
mUbaYYZbXlam vo
XfZZZdaaYlambs
XZlRdgYValan
idUXgUXZdlan $
aUfWjdWXblan .
YZYaZhabZlan @bills phone and internet
fXgaWZaaXlan @buying
SjfZWeYZWlan @giving money
YXfYZZdablan @receiving money
VgZabdaaXlan @refunds and paybacks
YYZbYhaaZlan bo
WhfYZZZbWlan cho
ZakYZZYbXlan cuoi
eYXZYYiZZlan dau
WXhYYYaaglan di
YYgYXXZbflan do
WheaYZZaYlan gui
YZabXhaaZlan kia
XahaZZaaYlan mua
aagYaZYbYlan nao
YZfYaaZbYlan nhap
ZYgYacaaZlan r
XXjYYeZbXlan roi
YYYaYiaaZlan tien
TlcZWXaablan tra
ZZabYhZYZlan xoa
biXXYYYYgland*
WkaZYaabXlanded
XhaYZaabYlanded $
fXaaYaabYlandlord $
WYZaZZaZjlands
XYZaZZaZjlands #
fZXZccXZalang
gXbbYabbYlang #
haaaXZaaXlang $
hXXYWYdXhlang*
bXZYWZdYjlanguage
XbaaWaXZklanguage to
ZgZXYZWcelanh
iaZYXZaZalanh #
hZVWYeZZclanh $
VgbaYabaYlanh cho
TlXfVYaaclanh luong
WiaZZaaaYlanh tien
gbZWZdXYclao
fYZafYaZWlao $
YbaagYaaXlap #
UgaaXZaadlap may
feXXYdXYalapt*
iYbaWabbVlaptop #
gdZZVWZZdlaptop $
jVaaWabbXlaptop cho
gXZacZaaYlase*
gXZabZaaYlaser
fYZacZZZYlaser tag
faZZbYaaYlash*
gZZZbYaaYlashes
fXaaYZaaZlashes $
WVgdefYXWlast
SYigUYYZhlast #
XVmVVfZYflast $
bcacaiWVXlast .
YbXZfgYYYlast entry
ZZaYjYaaXlast friday
aZceeVgYSlast month
fdYZVaXZelast night
YXdWkiXVWlast one
aagXaZabXlast pay
ZafaYZZaalast three
YYgYXYaaflast time
YYcdXgYaYlast two
dVeeebaWSlast week
ZYjYZZaaYlast weekend
WfWeacYaXlast weeks
ZXbXZVWlglat
kVZaXbbaXlat #
XYcYXYYielat .
UWZaWXZjklat nua
bcTadYXZglate
aaXXdXZYilate .
VZZZYabbilate again
aVfVVXbhdlate*
cXVWXZcidlater
dXWWXZdidlater .
jWZZbYaaXlatt*
iWZZbZaaYlatte
fYaaYZaaZlatte $
kfWXXaZWZlau
cgaaXZabWlau #
oaZaWXZYYlau $
jWaaYZabWlau .
fXaaYaaaYlau ga
hbaZXWYYdlaun*
gbaZXYYZblaundry
jWYZZZZablaundry $
dhZZXYaaXlaw
XgZaZaaaZlawns
hXdZXZaaYlawy*
hXdZXZaaYlawyer
bjdVYeYUYlay
boXZZWZbTlay $
WfabXgaZYlay .
WhabYaaaYlay cong
ZZYZYgYYelay dau
RhdWbWgWelay lai
aYeXfYZbXlay rau
ZYYYYgZaelay tien
agZaYYZbYlay ve
gYfYYZZaXlaya*
gYfYYZZaXlayaway
gXdaXZabXlayo*
cYWecfaVZle
affaWYdaVle #
ZZYgZabbXle @savings and investments
VcaafaabYle tan
ZZYgZabbXle tiet
gXaaZaaaYlead $
cgZZYZaaXleag*
cgaaYZaaXleague
YfZZXZaaelease
ccUXXVWqcleav*
ZbWaZWXqWleave
YYZZXXZqWleave it
ZZaZYXajYleave that
WhYYWXaXkleaves
VgZZWXaZileaves #
XXaaZaaZileaves at
kWaZYZaaYleaving
jXZZZaZaYleaving do
gXabYYabYled #
bhZZYZaaXlee
beSkZYUWgleft
VUXjWZYZoleft .
acaYgYaaWleft a
YXaZZaabgleft in
WlaZYYabWleft me
iWaZZabbWleft my
aZZfaaZbYleft of
XhaZZZabYleft*
XhaZZZabYleftover
faZaYZaaYlega*
gXaaYZabZlegg*
fYaaZZabZleggings
gXaaZZabYlegi*
gXaaZZabYlegion
hYaaZZaaZlema*
hYZaZZaaZlemak
gYaaZZaaZlemak .
afYYbYZZclemo*
WhaacZaaXlemonade
UZUZgYdXklen
bVZYXeZahlen #
TUYXlWZamlen $
TbXXWdhXjlen .
aaYYZZYahlen @asking
WgbaZaabYlen ban
abaYZaVZhlen duoc
XhZfWdYZVlen lai
kYWVWUZfflength 0
hcYYYWXZflength 1
YeZbcfbXSlength 4
gXaaZaabYlengths
XYXXXaimVlenh
ZZaaZYYjYlenh .
ZaYXZYfgXlenh @asking
gWYZecZZXlens
gXaaZaabXlens #
fYaaZZaaYlens*
fYaaZaaaYlenses
fYaaZZaaYlenses $
ifcYabXZRlent
kVZaZaabWlent $
VjbaYXabYlent .
WgZaYZabalent him
hWaaaZaaXlent my
gXaaaaaaYlent tom
iXaaYZaaXleo $
WfZaZYZZfleo @giving money
XYdefYZYXless than
cgWXbaYYblesson
iZZaXZbbXlesson $
YcfceVbYXlessons
YbfTXaVhdlet
YZYZcYZjYlet it
UbhUXcXdflet me
UYXXcWWhnlets
aaZaYaYiXlets @correcting
XbZZYZaZjlets gooo
ZaZaYaYiXlets not
UWZaeZaZklets say
cXYYXbZahletter
gVZZYZZZfleve*
gVZZYZZZflevel
hVZZYZZYflevel #
ZgaWacZZZli
ZgaXabZZYli xi
dgZZXZaaWlibr*
dgZZXYaaWlibrary
hWaZYabbYlibrary $
gWabZZaaYlibrary fine
lVZcZZZaWlice*
kWZdZYZaWlicence
kXaaXZaaXlicence $
gXaaZaaaYlicense
XchSaebWblich
ZgZbZaZbXlich #
faYZXfZZXlich $
WWlUYafZclich su
fVcfeYYYVlidl
jXaZYZaaYlidl $
gXaaYaabZlids $
ZWXYXeZajlien .
YXnZZYZaXliet
XXnaaYZaWliet ke
dgZaZZZbWlieu $
bbZZXYZZilife
jcYYXYYZblife*
kXWXbaYabligh*
iYXXbaYaalight
hYaaYaaaYlight @household things
hYaaYaaaYlight bulbs
iXaaZaaaXlightroom
eTYbaaYWklike
XVXfZZXZmlike .
aXZZZZZailike*
aXZZZZZahlikes
XYZZaaZailikes on
UUZcVYfYplimi*
UVYcVYfYolimit
WXZZYZYZolimit $
YYZaYaZahlimit is
XYbZYaZailimit of
ecYYXYYZfline*
fXZZZZYadlinen
cabWZaUcglinh
lTXXfYZZblinh $
gZeZXYZaXlinh .
YiZZZaabVlinh cho
ZeZZYWaaglinh tra
iXZZYZaaYlini*
iXZaYZaaYlining
eXYZYZgZblink
iYaaYZaaYlip
feZZXZZaYlisa
faZaYZaaYlisa $
aXgYYZZadlisb*
aYhYYZZadlisbon
YZrOTfeXXlist
jjVWXZYbYlist $
WXiVYifYVlist .
ZZhYaZZZZlist all
ZZiXYZdbXlist for
aYkXaZYbZlist my
ZZeWaZgZYlist of
ZYiZaZYbZlist the
ZafXaaZaZlist what
aZYYdYZZglist*
XYZZYZbbilisted
XYZaYZabhlisted at
dbVcaVdXelit
iaYZgZYaSlit $
WdYhUXYZjlit .
feXcVXbZalitt*
hXaaaZbaXlitter $
efXcVXcZZlittle
hXYbZZZbYlittle ones
hWaaYaabZlittmann
XjWdWXXZilive
WYZZZZZaklive at
WgZZYZaadlive toi
ZhYZeYZZXlivery
YXaaaaaaglives
YXaaaaaaglives at
bcccbYZaVliên
YZiaZZZaYliệt
ebRjQdcaZlo
dbYfYZabWlo #
jcYfWXYZVlo $
UcXeYdcYblo .
bXXlYbXYalo @asking
ZaaZWfeWZlo @correcting
WhYeZZYaYlo @times and dates
cbXkaYYYWlo @wishing and planning
ZZaYZeXfZlo bam
ZbXjaZYZYlo chua
ZaZZXgeYXlo ghi
jbaZZXabVlo mua
cWaZZjZaXlo tay
bcXYedeXVloa
iWaaYZaaYloa $
dfWWbaXWgload
haZaYZaaYload*
VaXYWpjXTloai
ZaXaYgaaaloai @deleting
UXbcYnaZXloai bo
ZaYaYgaZaloai khoan
feWZdZaZVloan
kVaaXZaaXloan $
gXaYaZabZloan .
WgaZZaabZloan came
WgZZZdabXloan from
WgacZaZaXloan in
iVZbZZabYloan payment
fXaaZaaaZloan repayment
hVeYbYdYWloan*
jXaaZZaaXloaned
dYZZYZYaglobs*
fdhXWaXXXloc
fdZZWabbWloc $
YYhaZYaaZloc cac
dVZaYZabfloc nuoc
aahZYYZaZloc ra
fZZZYZeaXloca*
bfYYWbXZelock
mcYZWaZZVlock*
kXZaYZaaXlocker
iYZaYZaaZlocker $
iYaaYZaZZlocks
gZaaXZaZZlocks $
hWZaYcaaYlocksmith
YiXgXYaaWlodg*
XhYfYYaaXlodger
XgYcYaabYlodgers
iWeUVWeadlog
maYbZXZZVlog $
YZdZZZXYhlog in
YaZZaYaXklog me
ZaaaZYafYlog that
XYfYZeeYYlog the
fXaZYZZZelogi*
gXaaYZbaYlogitech
ZgYZXZZadlogo
cgZdXYZZXlogs
XgZnSUZXcloi
egXWWXYZiloi $
ZhZfYYZaWloi .
dcahXYYaVloi @asking
XeYgZZabWloi @receiving money
ZbYgaaabWloi duoc
YYZiaaZaYloi hay
YXXhZYgbWloi lo
XWdjYZbbWloi may
ZZXiaaabXloi nhieu
WieYYZabWloi ra
ZYdXicVfVlon
gaZadYZZVlon #
ccZZlXZXUlon $
YadYhXYYclon .
bXcZcYXYglon ban
eZaYYYagXlon cho
XYheWZaZalon nhat
XZaafYYgXlon roi
WYaZheZZXlon so
fYaYfYZZYlon tien
faYZYbbWblong
mWaZYZaaXlong $
ZgZZbZaaXlong*
aUjZVZdaalook
XYiZZZbaZlook @repairs and services
XYiZZZaaZlook up
WYVfdaWbglook*
VWYiXYYdhlooking
aaYgaaXdWlooking .
VXbaYZbaklooking at
ZVZZaaaZjlooks
gXaaZcaaXlooks .
VXaaXZbbklooks @feelings and greetings
VXaaXZbaklooks nice
feaYaXWcalop
ZfXXbZZZflop #
jcaZWYaaVlop $
ceYYWYXhalop .
YaZgZaZaZlop @asking
iWaaYabaXlop cap
jWaaXabZXlop sau
jWaaXabaXlop xe
VXYcXoabXlose
XYZZYmbbXlose the
gcUXUadYflost
dVXXZZabklost #
iSYaYcaablost $
edZYXYgZWlost .
hWaaZZabXlost a
bfZZXcZbVlost the
eZXYVfYYhlot
hXaaZZaaYlot #
VXaaYZabjlot for
ghXYXYZaZlottery
dfYZYZaaXlottery $
XfaaZaaaYlottery .
WgZaaaabYlottery win
aZdZYfaZXlotto
iXaaZZaaYloun*
gXaaZZaaZlounge
WZYYYXXenlove
XYaaYaaailove to
beXYXYYYilove*
bdXYYYYYilovely
XbYXXkgYWloại
haaaYYbbWlu
YjVeYcZXZlua
WgaaZaabYlua #
ehZZXYaaXlua $
YgaaZaabXlua @giving money
gXZeYZabXluan
fXZeZZabWluan van
jUZaZeZZYluat
bYZXdaeVfluc
fZWXUdYYlluc #
lWZaYYabXluc $
ZaYZZZhbYluc duoc
VWYYmaZbbluc nay
ZbZZXYaahluck*
ZbZZXYaahlucky
VWabZZbbilucky .
fYaaZZaaYlugg*
fYaaZZaaZluggage
aXXZjYabYlui
fYbZYaabZluis
WfZZXYXeglum
XjYYYfZZXlun
faZUcdZYalunch
kXXZbcYZWlunch $
dZZUZfYadlunch .
XgaaYZbbYlunch and
hWZZYZZbblunch for
iWZaXabbXlunch on
WXbbjZaaXlunch to
gVZZaeaaWlunch was
dVZaXYaailunch with
fdbWWXXfalung
gWZZYeZaXluoc
kaYYacZYVluoi
YiZZZZZaYluom
YhaZZaZaXluom duoc
YbZTafYddluon
gcaZYZbbVluon #
hYabdXaaVluon $
YdbVadVbfluon .
XfYZcZaXcluon*
UiaZeWXYeluong $
UdWiYXXXjluong .
VibaXabbYluong bao
hVYZeYabYluong be
fWcYXYaafluong cho
hbaaXZaaWluong co
YfaZXeaaYluong cty
XqZZTZacVluong cua
WhacYZabXluong cung
jYaaVYabYluong giup
TgYeeYdaWluong huu
pTaZWZabXluong kho
XVaYWabblluong len
YWZZYZabkluong minh
iUYdYZabYluong nhan
WhaaYaaaYluong part
VfYZgZbbXluong t
dgdSdaYZWluong thang
VeaZeaZbZluong thu
WfaZeZaaXluong thuc
VkZZYaabYluong tuan
agcdbWZZTluong ve
aYZfZbZbZluong voi
kVYZXdeaWluot
gXaaZaabXluot $
jWaZYaaaYlut
hWaaZZaaYlut $
fYcUSScqZluu
YaXYYYXqYluu .
ZaZaZZagZluu @feelings and greetings
ZaeYZXZgYluu cai
ZaaaZZZgYluu nha
iXZaZZaaXluye*
hXZaZZaaYluyen
fYaaZaaaYluyện
gXaaYcaaZluật
fYaaZaaaYluộc
abZZWYaagly #
jeYaVZaaWly $
afXeXbZaWly @asking
gWXYabZZfly @drinks
XiaaYabbXly ban
iTZZRcbaily ca
WdZafbaYXly vo
XgaaYaaaYlyft
aVbYjWdXblà
XWZZWYZjglát
cfVgXXYYclãi
TjZbWZaadlãnh
cWYZZaabglê
YaVZdYcXhlên
ZgZZZZabZlòi
gXaaZaaaXlót
XeaZYYZaflô
ZZYagZbbYlùi
WgZaYabZblúa
adcZVZbZdlý
dZbWVVakalưu
ZgYZaZZYclương
gaaaYYaaYlưới
gWaaYcaZYlưỡi
YfaZZaZaYlượm
YXaaYaaaglượng
gXZZYbcaXlượt
abcZeYbdSlại
agbYZabWZlấy
dYlUUgbXWlần
ZgZZcYZaXlầu
haZaYXYZclẩu
UWYajdZZblận
bWXXZZeYilắm
gbYaXaZaXlặn
ZXbYZfaablẹ
fadbbXXZXlễ
dbXgXYYaZlệ
ZaYYYaffXlệnh
gVfZWZZbalọc
ZeYiaZYYWlố
hVcacYaaXlốp
hXaaZZabYlồng
fYWgXXeZZlỗ
bbbXXZXZilỗi
XZYXheWdalộn
daebTWZdblớn
bfaaVYXcclớp
XeVkYYbaXlời
eXZYYeedVlỡ
fabaXabaXlợn
fXaaZabaYlợp
iaXWTWdbhm
gYZXXYYZjm #
oSaaXZZeVm $
UhZYXZYefm .
WXaYdcaafma
hWaaWZabcma #
ZaXXfYXahma $
ZXfXkgXWTma .
cXaYWZbahma @feelings and greetings
XXaZYbaZkma @wishing and planning
ZZfcZaYbXma bay
YgZaWYaacma cho
WWbXYdZalma chua
WXYahcYZcma co
dYZYYZYZhma con
YXYZgiYYZma ghi
WlabXaaaVma gui
YXcgXYYaema het
aaaafZZYYma la
XZZZYcfaZma mat
cWaZYZZZima minh
XhYYZZjYVma no
aWYaYZaefma ra
ZZZciaXaWma sao
XYZZUYZkfma thoi
VXbbUZbblma tiec
ZZgZZZZdXma toi
dfaZXZZaXma van
daWZaVcXimac
ZZZZWZdZgmac @wishing and planning
ZYZZXZdZgmac dinh
XZZbXYaZjmac qua
haaaYZaaXmacb*
haaaYZaZXmacbook
gbaaYZaZYmacbook $
aUZahZZabmach
dfWbUeYWcmach*
eeWcUeYWcmachine
feYYYeZZVmachine $
gWaZZaaaZmachine @repairs and services
XfaaZZbbYmachine at
ZYZaaZYagmad
SlYddYXZZmade
SmWWeZZbZmade $
eUZZceZZZmagazine $
ZWaZbZaafmagi*
jWZZeYZZXmagn*
YaUVSZXjrmai
iUYYYZaZgmai #
gfZZXZaaUmai $
XZYYZZZiemai .
UXaaZabbjmai chi
RTZZZZccrmai dong
ZaZaZZYkXmai ghi
UXaaZZbbimai minh
aWZaZZaahmai mua
oWcbTabYWmai nha
SWabXabbmmai phai
ZYYYaZZZkmai thi
TdZaZZaahmai tra
jVabXZaaZmaids salary
XhaaZZaaXmailed
fWZaXYYZhmain
PYXgoUdXcmake
ZYYXYafadmake a
aZWgabZbZmake from
WVfbkXaYZmake it
XYZZlYaaXmake that
UaXajWbYfmake the
VVXfgYYZhmakes
XXaYZaaaimakes #
WVZYgZbagmakes $
gdYXbYZZZmakeup
iXaaYZbbXmakeup $
gWaaZaaaYmakeup for
hWXgXYYaamaki*
YZYhYZYadmaking
fXaZaaabXmall .
hdcaVdXYVmam
hdZaXZZbWmam $
gXZZZaabZmama $
gXZaYaabZmama*
gbYYeZUWeman
hVZZWYaagman $
fWZdaZaaXman @receiving money
fXaaaZaaYman came
gbYWVcXZhman hinh
cWYZcYZZgmana*
ZYZaZaaahmanager
aVZYbbcYgmang
cVZZYaabfmang #
dZWXhXZadmang $
eXZaYfZaXmang .
WZaaWZabkmang giay
UXZZZaablmang re
ZfaaZZaaYmanh
gYaaYaabXmanicure
fXYYXchYXmanu*
caYZYZiZYmanual
VWZfhXYYfmany
abXgaaZaYmany coffees
hbaZYZaaWmap
iXaaYaaaXmap of
fZaaYYaaZmarathon entry
hXZZYabbYmarch #
VjXXWYbbfmarch $
TZidcbWXbmarch .
gWZaYZZadmarg*
fXZcZaabYmargin
deXXVaZYhmari*
ceYYWYZZhmaria
WgZaZZaabmaria @giving money
YYaZZaaafmaria @receiving money
YfaaaaabXmaria gave
cbYYiXcZWmark
YYZahZZaZmark the
cffbUWXYbmark*
bhecVXYZXmarket
bfdYZZaaVmarket .
hVYZYYaadmarketplace
hWaaZZbbYmarketplace $
WgaaZaaaYmarking
dXYYYZZaimarr*
WYYYaaaakmarried
WZYYaaaajmarried for
gXaaYaaaYmars*
fYaaYaaaZmasc*
gYaaYZaaZmask*
gZcYZcYYZmass*
hUcZZcYZamassage
iZaaWZabXmast*
gZaaXZabXmasterclass
hZZZZVdWdmat
oXYZcaYaTmat $
acfWaXWYgmat .
YZYgaaabXmat bao
bfZZZYabYmat chuoc
YYaZYaabgmat dien
WYZZXYgXkmat khau
UZZZZacbgmat mang
VZaaZZabhmat ngu
VfaZgaZaWmat ong
hWZbWZhZVmat phi
beYZYYfaXmat tien
mVaaYZaaVmat toi
oWabVZZbVmat vi
bgWcZWYZdmatc*
bfWcaWZZcmatch
gXcdXZZZYmaterials
XfZaZabaYmaternity
XfZaZabaYmaternity pay
hXaaXaaaYmati*
gXaaZaaaZmatinee
gXaaYaabYmats
hWaaYZaaZmattress $
XgaaZaaaZmatu*
YfaaZaaaZmatured
hcWZRfbXbmau
iVadXZabXmau #
mUaaYYabWmau $
cbYYXYZZimax
bWZZYZaagmax $
aZhgVZZWZmay
YkYZXZbbXmay #
jXVkUXdZVmay $
YSZkabYXfmay .
YkYYYYZbZmay anh
daWVfbYXfmay bay
gVfeYYZZWmay bua
dYgYXgbXUmay cai
agYZYZabYmay cay
WhYaYZZbcmay chi
VhYZYdZabmay cho
VicYYaYacmay con
jWcfWXYZWmay cu
ZYhXZbZbYmay cuoc
WXcjYXYaemay dong
ZYhaaZZaYmay dot
YeXdZaeaUmay duoc
fXcYWdYZbmay giat
ZZVWaZZYnmay gio
gWYZecYaZmay hut
lVZaYZabXmay in
YZpUZdZYUmay khoan
XXtUaZZcVmay lan
YaiXZbabXmay mon
YcXXZYiabmay nay
YZgWZaYbemay ngay
cYcYYZgbWmay nguoi
gdYXYZabXmay ong
XZXiZaabYmay phan
ZYVkaaabXmay roi
hYaaYaZaYmay say
WWZiYYXajmay tien
gbXYXXaZemay tinh
XZWlaZbcWmay tram
XYWkZZZbcmay trieu
ZgYYYYZaembb
XhYZhYZYWmc
dYZXYZZaime #
elWVXWYaeme $
bYWgYZdYame .
YYYXZZfZhme ?
VXYcbYfbcme @asking
gVYYddYYame @correcting
bdWeVgYYZme @family
ZcXbXcfYYme @feelings and greetings
WiVWbbYYhme @giving money
hYZcXcZZXme @groceries
ddbaYbabVme @refunds and paybacks
XhYYXcZZdme @repairs and services
adfdYVVXeme @times and dates
SaYiaXWZkme a
XZdYZZaafme again
YZjbYYYbYme all
YZYcYYjaYme an
iXZdYYcaXme and
VWYfcYYZjme at
gaaaYaZbWme ban
VVbaYZbbkme bao
YZZYZZbagme before
RsZbYZabTme cho
WhaaaaabWme chong
VmZbWZbbWme chuyen
kVYfWYacWme con
faYZXYZZeme di
XbaafaaaYme down
aZgYaZZbZme everything
UjeWWXabdme for
WXeXXddYfme ghi
SkeYXYZZdme gui
ZZVbaZjaXme how
YZZYZaaagme if
WXZahfZaZme la
gXZaZeZYXme lo
ZZZZZaaZfme luck
YaehYYZaVme money
WfhXYdYZXme my
ZYZahZaaYme not
ZZaaZgaZYme off
XYecYYYZfme on
cabZXVWffme out
ZZiZaZZZYme see
aYWgbaZbYme since
cVbcbfYZXme so
YYYXaabZime spend
gWaaaZabYme split
TZbebbZcame the
aWhdaaYbVme this
VeXZfbYZbme tra
XhYYXcZZdme up
XgaaYZabYme w
XcfbZZaaVme what
fTXeecYYZmeal
hXaZYdaaWmeal deal
gXaaZabbXmeal*
gXaaZabbXmeals
gZVVVcgbZmean
aaXYYZhYdmean .
UWYYnYegUmean*
UWZaoYYgVmeant
WXaaoaZYWmeant $
XZbbgaZZZmeant to
fVcZWZaafmeat $
hWaaXZbbYmech*
hXaaYZbbYmechanic
gbWdZXYYdmedi*
hYYYbXYZemedicine
gXaaZaaaYmedicine for
gYaaZZaaYmeds $
eVYYXYZZmmeet*
fWYYXYZZjmeeting
XYaaZaaahmeeting #
XXZZZZaalmeeting at
aaYdYYZagmei
gXaacaaaWmeij*
gXaabaaaWmeiji
mXaZVaaZYmem
kYaaVaaZZmem $
gWZZXcZZcmembership
fYaaZZabXmembership $
fbXfeWZZUmen
bbYYYYgYbmenu
caZcZbWXgmeo
gXaaYabbXmeo #
bUeXWYZalmeo .
XgbZZaZbYmeo con
XWacZaaagmeo nha
ceYYXYYYhmerc*
eXYZYZZZfmerr*
fXXXYfYZemess
YZVXWbfakmess*
ZZXZZdfdXmessage
ZWYYXYdYmmessages
WXYZYZdZlmessages .
fZUWUYXbpmet
kWabYZbaWmet $
XWaaZaZZlmet qua
hXZaYaabYmeter $
lVZZYZZZbmetr*
jWZZZaaaXmetro
gYaaYaaaYmetro pass
iXbbXYbbYmi cay
fVZYYZabfmi goi
iXbaXZaaYmi khong
hWZZeZaaWmi ly
iXaaYZbaXmia $
fWceXaaaWmich*
iWZZYYYYfmicr*
gaZZZZaaYmid
dYYYYYaahmidnight .
jVYYXYZbfmien
hXaaZaabWmien $
Ueaaaaaacmieng dat
WYYaYXZfjmigh*
WYYaYXZfjmight
WZZaZZaaimight buy
aZZaZYaagmight get
bXZgYZZabmile
XhXXWYhYdmile*
ViZYYZgZXmileage
XgaaZaaaYmileage claim
WhaaZaaaYmilestone
WhaaZaaaYmilestone #
iTYZadZaZmilk $
hYaaYZbaYmilk tea
YZaagZaaYmilk to
bXZZZYZbgmilk*
gXaaaZaaZmilker
gXaaYaaaXminc*
gXaaYaaaYmince
gXaaZaaaYmince $
VWbYXbWncmind
XYdYYcYlWmind .
jYWXWiXeVmine
kWaaYYabYmine $
gXZZYdaaYmine @asking
bUZYYYYanminh #
YiWUaXZYkminh $
ZfacSfYaZminh .
bTdjaXccUminh @asking
ibaZYYabVminh @bills phone and internet
hSjWaXdaXminh @buying
STXleWWfhminh @correcting
UgZZWZZaiminh @family
gZcdcWYZVminh @groceries
UYcicXVZfminh @loans and debts
kWbYXYacXminh @meals and snacks
WefYZaabXminh @people and firms that pay
VZbWfbYZhminh @receiving money
gUZaZeaYZminh @refunds and paybacks
XgaZZZabZminh @selling and takings
XjaZYaabXminh @wages and income
ZXXXcZYalminh @weather and sport results
bXYVYbfYfminh @wishing and planning
kWbYWYabaminh an
SkaZYZabbminh ban
acZkXZYZWminh bao
ZZZZZajYYminh cach
bRdYdXaahminh chi
afZZZZabXminh cho
ZaXWadZZhminh chua
WcYXVZZbnminh con
VfZZXZZafminh cong
XeXhZZaaYminh da
YdYgaaYbXminh du
XiaaYaYbXminh duoc
gaeXeXWXYminh ghi
YhZZZZbbWminh gop
kWZZWYZabminh gui
fZZbXaZbYminh khoan
aaZYdZhYXminh khong
hiYYYXXaWminh la
YjaYXaabXminh luong
WXabYaabjminh mai
mWjXXYZbRminh mua
hWeZZaYaXminh muon
WYaYaaZajminh nang
XbaZWZabhminh nha
WbfXgaZaWminh nhan
aXfYbXdeUminh nhap
RSYqXZYYlminh no
XYbfYaYacminh ong
VfaYfZZbYminh phat
gXaaZaZbZminh quyen
UXaaZZbbiminh se
WjaaZaabWminh sep
XYZZYZabkminh so
XWaaoXZbVminh sua
VaXYcZaajminh thang
aiYYWXZbeminh tien
lWbfYYZaSminh tieu
aVXXeeZYiminh tra
oVaYZXbbVminh va
ZadhaaXaUminh vay
gWbaXZYZfminh vo
ZXdXfYhYXminh voi
nVZYYbbbUminh vua
YYcfZZWacminh xem
aZXZXjZZZminh xoa
egZZWZaaWmini
ZZTjeUXXiminu*
aYVkgUXYcminus
YbZYYYZajminus #
aZXfaaaaYminus @giving money
acYXWZZZkminutes
bdYXXZZZhminutes .
XYaZZZbbhminutes for
XaaafZZaZmisread
bgYYXYYYemiss
cWYZhYZZcmissed
VbYXffdaVmist*
gXaaYaaaYmix
fVaZWZZagml
kXbaWbabWml $
ebXYUYfZdmm
hbaaWaabVmm $
fbjXUUcVdmo
ciZZYYZaWmo $
fWXbYYeYdmo .
ZYlYYYWacmo @asking
dfXZYYZabmo @groceries
ZZgZaZabYmo @school and books
dXgYaaYbXmo coi
ZfXZYZZbdmo cua
ZagaYYZaZmo lai
YZkYZZabXmo so
dfZZYZaaYmobile
kbZZWXaaYmoc
hXaaYabaYmoc $
gWZZaaaacmoc chau
YZZZZZYZjmode
ZZZZZZYZjmode .
gXZadZZaXmodu*
fXZaeZZaYmodule
eUYXcZZahmoi #
sZZZVYZZSmoi $
jYacXZabUmoi @family
ZhXXfXeaWmoi @giving money
XaZahYbbXmoi @groceries
VbgXfdXaVmoi @receiving money
gWaZYaZabmoi @school and books
aaXdXYXahmoi @times and dates
ZiaaWZabWmoi @wages and income
iVbaYabbWmoi ba
UmaZXabbVmoi chuyen
bgZZZZZZZmoi co
fXadYZaaXmoi con
VVXXgaYanmoi du
eeZacZZaTmoi dua
SVbcraZZVmoi dung
WhaaZabbXmoi lanh
hbXaVXagYmoi mua
aVVjWXdafmoi ngay
eeaYTYebYmoi nguoi
VlaaXaabWmoi nhan
XXjYYeYbYmoi nhat
YYZajYaaYmoi phai
bUXbVYbaomoi thang
ZhZYWYYagmoi vo
eebWUaYYfmom
bgYZXYZZdmom .
XhaaZaabWmom gave
ViaaZaaaXmom sent
TjYYVgZYfmomo
jVacYZaaXmoms
badUdVfXcmon
hVaaYZaaZmon bai
baZYaafaXmon mot
YahYZaabXmon mua
ZZZZZaaagmonday #
XZYYcdZYimondays
YaZZZZZZimondays .
YedebaVYXmone*
dpXWVYbaVmoney $
XScjWbVeemoney .
aVcciZWVdmoney @asking
WiYYXfdYWmoney @refunds and paybacks
YbXgZZaaZmoney @times and dates
WhYYXfcYXmoney back
lWZZXZbbXmoney for
UkhYXYaaXmoney from
aZfeZZXaYmoney go
XcWXhbYYemoney is
ZYXhaZaaZmoney this
gXZZZadaYmoney to
ZYXYjZabZmoney was
icZZXYYZZmong
WgabYaaaYmong #
hXaaYaaaXmonitor $
gXZZYeZaYmons*
fYZZYeZaYmonster
cbagWXbXamont*
caafWYbXamonth
eiVWYYfaWmonth $
XYZZaabagmonth at
aaYhaaYZXmonth looking
XWedZfYZXmonth please
dfUiVacYVmonthly
fWZZZdaaZmonthly .
XjZYXaabYmonthly income
WgaYaabbYmonthly pay
YZYjaaYZYmonthly summary
YXaZYbaaimonths old
fXYZXdbaZmoor*
ZPZicYYZhmore
cWgbbWWcbmore .
XZaZZabagmore @rent and housing
YXYaYaabkmore @times and dates
aXZYZaabfmore @work done for others
ZXYXZaabjmore days
ZaXfaaabXmore on
YZaZZabagmore rent
aXZYZaabfmore shifts
VYUjbYdZdmore than
dgbVUbWWimorn*
egXWUbXXimorning
YhZZaZabXmorning $
dbaXWaYYjmorning .
fbYZYabbXmorning i
iUbecXXYZmort*
iUcedXXYZmortgage
jXaZYZaaYmortgage $
dXYZXZZZimosq*
hXZaYaaaYmosque
XZZZZaaZimosquito
XZZaZaaZimosquito bites
YYUmaZZabmost
aZXhaaXbYmost .
WWTYdaebimot
jWaZcZZaWmot $
iWZYWhaaXmot .
XYaYXZZdjmot @health and units
aWaaXgZaemot cai
UWbbXaZbmmot chi
YYZYZaZajmot co
XXZXZZaalmot ky
gcXZfXeYTmot lan
SWbZWZbbpmot lit
YXbaYaabgmot luong
fYabZaZbXmot nam
YdYgWYXbemot ngay
XWaZXbabjmot nhan
XYaaXabbgmot phai
eSYgXZYbgmot thang
agaZVYZZcmot to
faZZZaabXmother in
bfaaYZaaXmoul*
hWZcYZabXmoun*
gXZcZZaaYmountain
iXaaZYaaYmous*
gXaaZaaaYmouse
XfVZpVaXZmove
ZZZZiYaZZmove it
YZaaiZZZYmove that
cXYZkYYaXmove the
dWXabbXXhmove*
dWYabbXYgmoved
hYaaYaaaWmoved $
WXccZYZaimoved to
eUYaceaaYmovie $
XgaaYaaaYmowed
hWaaYcaaYmower
gXaaYaaaYmower $
ZiXYWdZYcmr
VjbWcaWWemrs
faZZeZYYXms
beWaeaVYdmu
eYXVgbYZbmu bao
fXfXaYWXfmua
cXWZhVYagmua #
deXZgWZZXmua $
SZaYcYZZmmua .
bWZaXYZbimua an
eifYWXZZVmua ao
bVYaYdZagmua banh
iUaZXZaacmua bao
cWZaYYaagmua bia
jWaaZZabXmua bo
cWYaYZZahmua boi
XZabYZaagmua bong
dXZbXYaZgmua bun
jVZZWYbadmua ca
bbiYUWYZfmua cai
fYgWZaabWmua cam
jVabZaabWmua cap
bWZbYYbbfmua cat
gXabZaaaXmua cay
iTaWcbZZbmua cho
bWaZhaZbXmua chung
hVdaYaZaYmua co
iXZaZZaaYmua coc
haYaVZZbbmua con
ZYXgbbbbXmua cuoi
aYZYZZaZhmua da
kWZaaaaaVmua dat
cXYaXgZacmua dau
agabZZbaWmua dep
WYZaZaaajmua di
XcZaYZZahmua dien
iVjYVYYZYmua do
hXaaZZabXmua doi
cWdgYZZbWmua dong
gXaaZaaaXmua ga
hWZbYZaZbmua gao
WYpXZaYbVmua gi
baYaYXZbgmua giay
YhdaXYZbWmua gium
aYaYZZabgmua grab
YYaaZZabgmua gui
cfYaYbabXmua ho
hUXZXfaaZmua hoa
hWabYXaabmua hoc
YZdafZaaXmua hom
iWabYaabVmua iphone
fWaaZaabYmua keo
XfaZXaaabmua khach
ZYZaZaabfmua kham
aaXZaaYahmua khong
eiYaWZabUmua lai
bXZaaaYafmua lau
XgZaYZaaamua ma
fYabWYZacmua moi
ViYhYaZbVmua nay
dYZaXZaagmua nha
YaiYaaZbXmua nhung
bXZbVXaZmmua noi
eYaaZhZWXmua nua
gVdZfXWXbmua o
gXaaZdZaWmua phi
YZaaZZZagmua pho
hbYaXaaaYmua qua
hXeZYZaaVmua quat
gWYbYZabcmua rau
kWaaXabbUmua sale
VXiXbZaZdmua sam
hWaaZZabXmua sim
gdXaUdXWemua sua
jWaaZabbVmua tang
hXZaZYbabmua thay
aWZaZZabgmua the
gWYaYXbaemua tien
XYYZZaaajmua to
hVYZZaabbmua trai
YXabZYZbimua trung
fVeacdZZTmua vang
gXaaZaaaXmua vit
hXaaZaaaYmua vo
iXZaZcaZWmua xang
XeYdXYZZgmua xe
gXaaZaaaYmua xoi
VVZakYdXfmuc
kWaaWZabXmuc #
ZYYXdYXZkmuc $
aWWgeXeVdmuc .
ZZZajYZZXmuc @giving money
YZZZgeZaWmuc @meals and snacks
XaaZhaZaZmuc @savings and investments
YaZYgaabZmuc an
YfZYeaZbWmuc ban
WYaZYYacimuc ca
XYeXfYfZWmuc cho
YZfZgXZZYmuc choi
YYgYgZYaYmuc giao
YZZZgaZbZmuc huong
fdZaXZabWmuc in
YgbbWbabWmuc kho
jWaaYZbbXmuc may
aYXfYafaXmuc nao
aaZafZZZZmuc thiet
TXZYWYaarmuc tieu
XVVpYaUagmuch
YYXeXZYZlmuch .
aYXgaaZbZmuch came
YYTnbbYcWmuch did
abZkbaVbUmuch do
ZZagaaWaamuch does
ZbZZYbYbhmuch for
aaYgaaYbXmuch has
YZUfbbYbdmuch have
ZZVjaaabWmuch i
ZZYaWaZaimuch is
aaYgaaYaYmuch money
cZWgZaYaYmuch on
ZaYgaaZbXmuch went
fXXWfXYYimui
hWZaXZaabmui #
aeZVabbVfmum
jcZaWZabWmum $
biWYaXXYgmum .
VieaZZZbVmum gave
WgaaZaaaXmum sent
hZYZXdaZYmums
eeXYdVfXWmun
WhaaYZabZmun cua
PYebdbYYhmung #
ZfZZeYaaVmung $
iaXeeXZaSmung cuoi
iVaaZYbbYmung dam
YYaZZaaahmung nam
hVaaZdaaXmung nha
XiaZYYbaZmung qua
fcZaXfaYUmung tan
ecZZXeaaVmung tho
ZkaaXZabVmung tuoi
fXYXgXYZdmuoi
dVaahZaaWmuoi $
mTXWbXYecmuon $
WgaZbdYZYmuon .
UjabaaZaXmuon ban
WZaYaaXbimuon de
ZaXbaZiZXmuon ghi
cfaZZZYaVmuon me
SUabYZabomuon mua
XfhYZZYaXmuon tien
fbaZZZabWmuon xe
YZbXZaibXmuon xem
YYZaaaZahmuon xiu
gaZZXeZZXmuon*
gaZZXeaZXmuong
gaXbXcYYbmuse*
gZXbXdYYbmuseum
gYZaXeaZXmuseum was
gXXYcXYYhmusi*
gWXYcXYYimusic
YZZZYZZZimusic .
XYYYbXfZhmust
jWaaYZaaYmut
TVcaXZfbimuốn
bdbbVZYYemy
ZiYYXbZYcmy $
hYZZdZYaXmy .
UbZgXecXamy @asking
hYXcXZcZamy @bills phone and internet
XhYYXYZagmy @clothes and shoes
YZZZhbZYbmy @correcting
baXdVdZYfmy @cosmetics and hair
YZgYZaiXWmy @deleting
bchWWYZacmy @drinks
bZWZVcbedmy @friends and flatmates
UiZZYbaacmy @games music and films
VhZWacYZemy @gifts and occasions
adehWcbXSmy @giving money
ZXYZXaaalmy @health and units
ZcZZYYZZimy @household things
XUbedWcXgmy @insurance taxes and fees
hXYeaZYaXmy @loans and debts
YedbVaYXfmy @people and firms that pay
cWXXZYeZhmy @people one pays
bcZaYYYZfmy @pets
chcdXXWZWmy @receiving money
aYhcWaaVdmy @refunds and paybacks
fbbbZXXYbmy @savings and investments
XagdVdYbYmy @times and dates
WhaaZabbZmy @tools and materials
YidYWXZabmy @transport
TjfaZdaXUmy @wages and income
XWYdXaYakmy @wishing and planning
YgaaaaaaWmy a
cddYWWXXjmy account
XaYYaZdbfmy accountant
gWZaYadaYmy assistant
ccYZYYZYhmy back
XXYZiZafXmy bad
aZYgbaYaYmy balance
YXXhaaYadmy best
UdZZYZaagmy bike
TicXcXaZcmy birthday
ZeWaWcZZfmy boss
XYZdXaZahmy budget
XZYZYbZbimy calendar
jVYYYaabcmy car
fXaaZabbYmy credit
XiaaXZabYmy cut
ViaaaaaaXmy deposit
WXZYbaaakmy diet
ZaYYYZcZgmy email
ZaaaYaYZgmy english
ZaaZaYhZYmy entries
aWaaZZaagmy essay
XXZaaaaagmy exam
XYhcZacYWmy expenses
fXYdaaZaXmy family
YYZZaaZaimy feet
YZaaZaaagmy flat
YYZaYaaahmy goal
ibZZXYabWmy half
WgaaaaaaXmy hand
XfYZZYcYcmy hands
VkeeXYWaXmy income
gZZaYaabYmy internet
aViVWeYeamy last
ZZaaYaZagmy limit
gYXdZZaaXmy little
gXaYaZabZmy loan
YaaaYZZjYmy mind
XfXdZZdZWmy month
WiaaaZaaWmy my
YZZaXZbYimy name
ZbYdZXZZfmy neighbour
fYaaaaaaXmy nephew
YZaaYaaagmy number
UiZdYYaZamy old
kZYcaXZaWmy own
ccbcZZZaUmy parents
kVaZbYaaXmy part
ZaZaZZYYimy password
bhVeYYabWmy pay
WkZaWaabYmy paycheck
fVZdahXYWmy pham
XYZaZaZaimy photo
YZaaYaZZgmy pin
jVZaZaabXmy room
PgVbdgcZZmy salary
ZfXeUZZZemy savings
YZaaXaaahmy seat
gaaZZZabWmy share
SjZZYaaadmy shift
YfaaaaaaXmy some
YYZhZdbZWmy spending
ZWdgYYYZcmy tax
WhaaZabbXmy tenant
bgZaYZabWmy ticket
WgZaXYaafmy train
ZagaaZZZYmy transactions
dhZZYZZaWmy turn
YkZZaZZaVmy wage
bVZZZZZaimy wallet
YYXhaZZadmy week
ZYaaXaaagmy weight
gWXbVbZebmyse*
gWXaVcZebmyself
adfYYZaaYmystery @shops and brands
XUaXecbcemà
hWaaaabaXmài
gfaZTZZYbmái
cVYaeXZZfmã
fYaaYaaaYmía
YYaaaaabfmù
bbXhXYYabmùa
UUdbeaZZgmùng
gXaZcaZaXmăng
ZdVYZaZZhmưa
gbYcWaYaZmướn
YgYbXYdbWmạ
dVbXdYbZemạng
lScbXYcYZmất
UVggWaZZfmấy
WcYZcYdWhmật
ZYZcZZZagmắc
fVYYcXYZhmắt
egaZVYYbZmặt
fXZdZdZYWmẻ
iYaZWaaaZmềm
WXYZZZZckmệt
UVZZdZabkmốt
daXeUYaafmỗi
gWaZYaaaamộc
YZVZbaccfmột
bYhYWWcZdmở
hYZaYZbaYmỡ
RVcbkZbWgmục
fYZbdXZZZmụn
VhabaaZaXmủ
XWZfWZeZgmức
kcbXbWYYYn
haZaXaaaWn #
gYaaYZaaYn @drinks
gYaaYZaaZn @groceries
hWaaYZbbYn @meals and snacks
jWaaXZaaXn a
fZaaYaaaYn back
jXZYeZaZUna $
XYYdcXYlWnah
ZaYeXZYgYnah .
aaaaYZafYnah dont
ZaaaYZafZnah leave
YfYcbZaaXnaid*
gaYfWaZaWnail
gbXXfYaaWnail*
gbXXfYZaWnails
hYaaXZbbYnails $
aachVWXWhnam
daVeVXWWpnam #
mjYXXZabPnam $
bWcdXXbYfnam .
WVaZfaaafnam @correcting
XfdcVcYYanam @giving money
ejZZYaaaSnam @loans and debts
WhaaaaabXnam @refunds and paybacks
gVdXYZZacnam @wishing and planning
dgZZZZabVnam cho
aXZfZaaaanam cong
aYXgaaabZnam hoc
XXaZZZZalnam moi
iUaaZaaaYnam muon
UVhmYXXabnam nay
WaggaZZaUnam ngoai
YYaaaZZagnam nha
WaYcaaZagnam ni
VXYYZZaaonam roi
iWaZYZbbYnam tien
ViddXXYaYnam tra
iWZaZaabXnam vay
iWZcYabbXnam vien
dWXYYbaXjname
XYYYedYZgname .
XfaaZabbYnan gave
XgaaZaaaYnan slipped
YgeZYZZaXnana
ebWYUZcXjnang
XUaZYYfZlnang #
ieaZYYaaUnang $
gYaaXaaaZnanh
fYaaYaaaZnanh $
jXabXYabXnann*
iXabXYabYnanny
kUabYYabYnanny salary
SPliTXkYenao
TUddXVmXfnao .
ZahYaaZaYnao ay
aaiWaaYaXnao chua
YYhYXZWfdnao co
YYXgYYeZcnao cung
ZZZXZZlZYnao de
YbiYbZZaXnao di
ZajXbZabWnao dong
ZahYYfYZXnao ghi
ZZdgYZWZcnao minh
bbhYZaWaXnao ten
bZgYaaYaYnao thang
aYfXXZhaXnao the
YXaeYZYahnao tra
YYlYZaYaZnao tren
YZgVYZhaWnao vay
aaXgaaYaYnao xai
nVdeTbYXXnap
mVaaYaaaVnap #
jWaaXZaaYnap $
dUZfXdYYdnap game
gWaaaabaYnap lien
hXZaZZabYnap the
gXbaXaaaYnap them
gYaaYZbaYnappies $
jXZZYZaaYnasi
hYZaYZaaZnasi lemak
afbaYaaaXnat
akbbXWVXdnau
VheZYZabYnau @meals and snacks
WgZeYZaaYnau co
ZaZabYagYnaw
UkUYcXXZinay #
lkTQZYbaZnay $
ZVigXcUYanay .
abZXZVddenay @asking
ZYaaZhbZXnay @deleting
XcaYZZaZgnay @family
cZeeUbcYWnay @giving money
acgVXecZVnay @groceries
fXZWYZZagnay @loans and debts
fYZgXZaaXnay @meals and snacks
XdVbXXfahnay @times and dates
YgXdXdZaWnay @wages and income
YXaZaaZahnay @weather and sport results
VZXbXYeaknay @wishing and planning
ZgYaaZZbXnay @work done for others
ZaVcaaaaenay am
kcWfTYaZXnay an
TfeeXYWZdnay ban
fXaaZZbbYnay banh
fXVbZZYafnay bao
ZhYgXYbbUnay ca
YYZZZZaZjnay chac
UdWgXZaafnay chay
TScbeYXannay chi
WhZaZaabYnay chia
WYgWgYYacnay chua
WWhhcXdWXnay co
eZViWYYZbnay con
YYYiZbabZnay cong
XeYgZaZaXnay dc
abYcVWYgdnay di
eXYcXZaZfnay do
UfXcXYdaenay duoc
bWgWdeeXUnay ghi
ZZdYXeXhWnay gio
YYbeZYZgXnay giup
hVZbYabbXnay gui
YZWiaabbXnay het
TXZZabaalnay hop
daWVXecYgnay khong
WkYeZaZbTnay kiem
hdbddWWZRnay la
cbWabZXZfnay lai
TWWfYecZhnay lam
ZgaaXZabXnay lo
YXXlaaabWnay loi
WfWhYabbXnay luong
WXaaZZbbgnay mai
YYWdZYgbanay may
iaddXYYaUnay minh
VfXbiZabUnay moi
YYZZYYagenay nha
UiZfXeZbUnay nhan
baXfZgXXYnay nhap
fYWbYZZadnay nhieu
YYZZgafZWnay noi
ZYaZZaaafnay nong
hXYZZYaabnay o
YYXXdaYbhnay sang
ZaVhaaYbZnay so
jWZaZZbbXnay sua
YXZefabbWnay tang
gWYZfYbbXnay thanh
aZhbaaVbXnay the
ThVcfYYadnay thu
gXZYeZaaXnay thuoc
kUhgWXabPnay tieu
bZXjYYZbXnay ton
XeYhZZabXnay tong
oRXYcZabZnay tra
eXXhYZZbXnay tru
iWaZYabbWnay ve
WhZcYaabXnay vo
XYbmZYaaUnay xai
XYZZhaabYnd .
iWabYZbbXnd hand
WgaaZaabXnd place
ccWWccZXgne
dcWWcVaYine .
XYbbgYbaYne @correcting
afaZXZaaZne @family
lWaaYXbbVne @giving money
WYabZZbagne @wishing and planning
aXabYZaZgnear*
bXZbYYaZgnearly
VYZdnXfYUnece*
VYaelXfXVnecessities
XZcXjYeYWnecessities .
ZaZZhZbaXnecessity
iXaaYZaaYneck
gXaaZZaaYneck*
gXaaZZaaZnecklace
YVYXaagedneed
VYaZXZZamneed #
WZZZZaaajneed $
ZbZZaajYWneed help
jZWZXcWcaneed*
ldXYbVYdUneeded
fYabZZabYneeded the
fVZcYYZZdneedles
gXaaZZaaYneedles $
WYZZYfZYjneeds
ZfYcWbXZeneig*
ZiZZYZZaZneighbours
hYaYgdYXSnem
hXaaYZaaZnem $
ZSWWhhZXgnen
ZWaakYabVnen $
XZabYgbaYnen @deleting
XYabYgbbZnen bo
XaaaZZaafnen khong
VaZbVYYbmnen mua
XXabgabbYnen thanh
YfaaXcaZYnen tra
ZYabYhbaXnen xoa
iXabXabbXnep
hYZaZaaaWneph*
gWaaaaaaYnephews
cdYhcdWXQnet
YZXhZaaaZnet for
hXabZZaaYnetflix $
fXZaYaZXfnetflix .
UVYaYZdblneu
WYaZZaXckneu chi
YaaWZaZbhneu mua
bXVVUiVmeneve*
cWVWVjWhenever
gXaaaZbZXnever again
cYaaZfaXZnever came
YfaaYfaYXnever happened
ZaZZZXZmXnever mind
WVabZbbZinever paid
jYZXYYcXdnew
gXaaZaaaXnew $
kWaaYZabWnew @clothes and shoes
fYaaZZaaYnew @giving money
mVZaWYZbanew @household things
fYaaZZaaYnew @insurance taxes and fees
fYaaZZabYnew @medicine and doctors
VgZaYZaadnew @people and firms that pay
WiaaXZZbZnew @receiving money
gYaaZZaaYnew @refunds and paybacks
hVZZXZabenew @rent and housing
WafbYYXZfnew @times and dates
WfZZeZZaYnew @wages and income
gYaaZZaaXnew expense
hWaaYabbXnew flat
WiaaXZZbanew income
WYZaZaYalnew messages
iVaaXcaaXnew one
hXaaYZabXnew ones
fWZZbdYYanew phone
fXaaZaaaYnew strings
gbaaYZaaXnews*
gbaaYZaaXnewspaper
YXYTWXeennext
ZiaaYZaaWnext door
UXXXcaabmnext month
aUWYYdZblnext week
YYZYZabagnext year
ffZZXXeZVnga
jWYZWYZafngam
ZdZbWWgWgngan
gWZZdYeZVngan $
ViZaZbabXngan @giving money
becYTWeYfngan hang
ZZZXaZabgngan mot
TTWgXYgZlngan sach
gXZXZYZYingan*
gWZXYYZYingang
VYdZgbaVdngay
WXfYffXXangay #
eieUTeYbUngay $
YcTdidYUbngay .
ZaWWZaabjngay bao
WhZZXabbangay cong
gWYcbZbbXngay cua
cZfYeYYZYngay di
XYfWhdZaWngay hom
gYecVZYbXngay le
VYYZXabbmngay lien
YZXbZaZZingay mai
UVZZWabcongay mot
YZYZiZaaYngay mua
WfaYdeaaUngay mung
XXhdXXbYdngay nao
XUZYWaaZqngay nua
VVjkUYZZdngay qua
YYZagaaaYngay thanh
WbYXXaabkngay thu
ZZXiaaYbYngay thuong
cXcUdbYZfnghe
gdZYWeZaVnghe $
TbbWebXcfnghe .
hWaaYaabYnghe littmann
ZYWafddUcnghe*
SbZVhffWanghen
TbaVhegWXnghen .
gYXdWXYZhngheo
eZUWVhUgfnghi
gYbaYaaaXnghi $
agUWcZjXYnghi*
dcXXWZiaXnghia
bfZYXdZaXnghiem
gWaaZZabZnghiem mau
cgZXcYYZYnghiep
kYaZYZZaXnghiep $
XWYbfXfYdnghin
XYZaYZaajnghin @health and units
WYZaYZaaknghin buoc
gZXcVXYZgngo
ZcecUaVYfngoa*
abecUaWZengoai
hVZZYZbacngoai #
gfYZXYbcTngoai $
XaibaZZaWngoai .
VXZaYYcbkngoai @car fuel and parts
aiZZZZabUngoai cho
hVZZYfaXangoai con
YhZZaaaaXngoai dui
XiZdaaYaVngoai duoc
XVaaaabaingoai hua
SVaaXXcbpngoai kia
hWZaZdbaVngoai mua
WiYfZZaaVngoai tra
ZXaaZaaafngoai troi
WbYYZZYZmngoan
jZXYWYZaengoi
caUkVWWXlngon
fXZXYZZYingon .
ZaZhaaaaWngon @asking
abZfaaaaWngon bao
YZaZYaZZingon ngu
fZYaXXZZgngot
gbZZWXaadngot $
gVaaYZabbngot .
ebZaVXVWnngu
YgbaZabbWngu #
VXcbYZZZkngu .
XVZZZbYblngu duoc
WZaZZZaYkngu ngon
gXaaYZbaZngu nha
hWaaZZabXngua dai
YYYYYYYoYngun*
YZYYYYYoYngung
TbXZmWYZenguoc
VWabmZZaYnguoc .
gabaXaabUnguoi #
gcabfYZbOnguoi $
fZYZYWWdgnguoi .
XgbaZaabXnguoi duoc
hXabXaabXnguoi lon
gXaZYZeaWnguoi mot
UlZcbYZbVnguoi mua
hXaaYaabYnguoi ngheo
adWYTfcZcnguoi ta
XiZbYYbbXnguoi thue
YXZaWZaZmnguoi toi
YaabgaabVnguoi x
beZYXYYahnguoi yeu
gdYZZaZaXnguyen $
gXdZZYaaZnguyen lieu
VaYZhYZadngược
aaXgaaZbXngốn
hWZZYaabbngồi
fWZYYZYZingủ
WgZbWYaacnha #
haWVXeZXenha $
bYVZdcWhanha .
XgaaXeaZYnha bac
VdYXeYaafnha chi
XhaaYaabWnha cho
XZghZYZZWnha chua
TfbYeXYXinha co
XgaaYabaYnha dua
fcWXYaWebnha em
WgaaXcbaYnha gai
cXabfZaZYnha ghi
WgaaYabaZnha khach
ZgaaXZbaYnha khoa
daaahYZYWnha khong
WVbZfZbbenha len
fXZaZdbZWnha mua
ceabYZbaVnha nghi
fYZbYYZgXnha noi
WgZZYYaadnha nuoc
XWZaXfaYhnha ong
ZYaaZZaZgnha qua
VbZYVYaaonha so
iXYVbaaaanha thang
XXaagaaaZnha thanh
ViZbYaabYnha thu
cYYgYcaZXnha toi
TiYeWeaaXnha tra
gYdZZYbaWnha tre
hbaZYaaaWnha tro
fWZaYZeaXnha voi
bYVWVYeWrnhac
WZaaZYaahnhac #
gXaaZaabYnhac $
XYYZaaZbhnhac anh
XZZZaZaafnhac dong
UWYaYZabnnhac minh
ZaZYZaZagnhac ngay
YZYZZZZZjnhac nho
WYZaZaabhnhac nop
XaaaYaaagnhac t
YaaZZaZagnhac toi
XYYYZaaajnhac tui
TVXXnfbhTnham
ZaabmYZXWnham $
bZZalbWVXnham .
abaZiZYYYnham ngay
YZaakZaXXnham roi
XYaafgYXYnham so
baaZYXhYanham thi
XZabhZaaYnham thuoc
aabbXhYXanham xoa
SgXWcXZZlnhan $
VhXZWdaadnhan .
aaYZZZYagnhan @wishing and planning
YaXZaZYajnhan chua
UiaaaaabZnhan coc
iUbaXbbbYnhan cong
TlaaYZbbXnhan cua
kTaZeYaaWnhan cuoi
XYaaZiZbYnhan doi
WfaZZaabZnhan du
TgfcWYXZenhan duoc
oUYaYYZZanhan hang
ViZZYdaZZnhan lai
RpXfcZaaTnhan luong
pRaaXZbbXnhan phong
WjaZYZbbXnhan roi
hUZYfaabVnhan tho
VkiWXZYaWnhan tien
nRYYXcebWnhan vien
fZWaaafXZnhan*
hXZZYcaaYnhang
eZWabWfXanhanh
YacZacgcSnhap
hSbgUjXaUnhap #
dmgXScVZVnhap $
VUZYecbiYnhap .
aXZafbaaYnhap ao
fWYgXcZYYnhap di
ddXYeVUagnhap giup
iSeebXaYVnhap hang
gXZaYaabYnhap hoc
VkXZXeabYnhap hom
bZYZaYhaZnhap khoan
ZZaZYjXcYnhap nham
aaXZZZgbYnhap nhieu
YZcZZZhYZnhap o
YYYZcdhYXnhap sai
ZdhacWYaWnhap thang
YZaafYabZnhap thanh
VmZZUZabanhap them
UmYYhYXZYnhap thu
fXcaYZZbYnhap thuoc
ZaeXZZhZWnhap tien
XceVdccYXnhap tu
ZacieXWWXnhat
aeZZWZYbfnhat #
fceWcVZZYnhat $
ZSckZbZXbnhat .
WYYafeaaYnhat di
WoaYXaZbVnhat duoc
eYdiWZUbXnhat la
bZYZXZabgnhat minh
YgdaWZaaXnhat nha
kYaaVaaZZnhat phan
ZWbiWYYZenhat thang
WYaaiaabXnhat tien
ZaXhZaYbanhat vao
dVYbZgcVbnhau
VbYYZXbalnhau #
kZZYWWZYdnhau $
ZeZXZZgbYnhau cho
hWgYZZZaXnhau voi
fXZYXYZagnhay
bYTTgcYicnhe
aYUTfbZicnhe .
VWaahdbaXnhen
XbkcXXZXbnhi
egYZXZaaWnhi $
SUlfWWbZgnhi .
ZYhZaZZaYnhi xem
XTamWYbZdnhie*
YZYZZeZZfnhien
iWaXWYYZinhiet
jYbZZZaaWnhiet $
XYaYYaZZlnhiet do
UUamXZbadnhieu
UVWmYbZbfnhieu .
aaXfaaZbXnhieu ?
ZZYhaaabWnhieu a
aZXiaaYbXnhieu hon
bbcWZXjbVnhieu khoan
aaYYaafaXnhieu mon
ZaZZZaZafnhieu mot
aaUmZbWbXnhieu nhat
YZVjaZabZnhieu roi
aaYfaaaaWnhieu thang
WWcjYZWaenhieu tien
ZYYhababXnhieu trong
ZZYgabZbYnhieu tu
ZYgdZZXaanhieu vay
XVXcgfXWenhin
aXZZYcZZhnhin .
XXZaYaZamnhip
XYYaYaaaknhip tim
WWWpYYZZdnhiu
WWWnYYZZenhiu .
VVbiYaZbenhiêu
bXWhYYeYbnhiều
becVYbYYdnho
jUabYabbXnho #
hZYafYaZVnho $
YXgYfcXYanho .
iXZaYabbWnho mat
cbXZXXZbhnho mua
YYZaZZaYinho nha
iWZaXbaaXnho rang
faZaZZbaXnho trong
YebcbVcWcnhom
WYXgXYeZgnhom .
fXaZXfaaYnhon
gYYZafZYZnhot $
iXbbXZaZXnhot moi
YbVUabfWlnhu
hZaYZaZbXnhu moi
aaYZaahaXnhu the
lVaZeWaaVnhua
fVabfXbaXnhua #
hXabXZaaYnhua $
SgWbccZZcnhua*
TgWcccZZbnhuan
TiZbddZaVnhuan but
ZYYYYgYYinhuc
aWlWYZeYYnhun*
aWlVYZfYYnhung
lWXbWYZbdnhung $
YYgabZbaXnhung @asking
YahbYcXaYnhung @deleting
XdfZZZZaZnhung @giving money
aZfXaZaaZnhung ai
YZfZZZZbZnhung chi
WYkWYdeaVnhung gi
ZZgYaaZbZnhung hom
ZZjYYcXaYnhung khoan
YXkYaZYbZnhung lan
YaiZZaYbYnhung mon
dheZWYZaUnhuo*
gdeYWYYZWnhuom
WhaaZabbXnhuong
hXXXbdYZbnhân
WjZZYdZaWnhì
ZZYdZZZZfnhìu
ZXYXaacZinhư
fbaaYZabWnhạc
YddmXZVZVnhất
WUYYmebeTnhầm
kZaaXZaaWnhẫn
TVXYZceYonhắc
WkaYZaZbWnhặt
WXhbYYZaenhỉ
YYZaYaaainhịp
YWeXcXYYjnhớ
gZaXXZYdbnhớt
cgYaYabbVnhờ
eXiWYYeaVnhững
gWaadZaaXnhựa
bhYYYZabYni $
WdZZXXZYnnice
ZZZZZZYZinice .
VXaaXZbbjnice but
YZZaZZZZinice one
gXaaZabaXniem
gXXeYaaaYnien*
fXYdYaaaYnieng
gXZaYaabZnieng rang
fXgZXYaaYnieu
eebYcZUXbnigh*
hgWZWYbbVnight $
ceXaSbXZhnight .
fXaaZabbYnight bus
hXbXXdZaZnight i
fZaaZZaaYnight prize
WgaaZaabYnight shift
ddXZeZaaUnights $
XXaZZaaahnil
YXaZZaaahnil .
hXaaYZbbYnit
kYaaXZaZXnitr*
YYYeVZafdno
bgfUWaYWdno #
ZmYVgYXTcno $
XfTTXcZifno .
XfaZbdZYXno @giving money
aaXmZaYZUno ai
iVYhaaYaVno ba
ZZaiZfYZUno bao
mVaYXYZXeno binh
hgZZXaZZUno cho
gVYfebYYUno chu
dWYWYZfZgno co
XiaZYZfYWno cu
YaaaXYZlXno dont
YiaZdZaZWno dua
YgaZZadaWno duoc
fVaZYaaadno em
XZZaXfYhYno ghi
iVZaaaaaYno hung
XZaahaaYYno it
gZYZYYfZYno k
ZaaaYYZiYno leave
gYZacYaZYno lop
WTaZXabbono luong
TRWpXZbXmno minh
lUZZaaaaYno nam
abZZZYYiXno need
aXZWYaZamno ngan
XXZXbXXkfno no
fZaaZZaaYno quan
XgZaXfaYYno show
ZaaaYZZjXno stop
YaaaXZZgbno thanks
aUdWfZXdeno the
bZYkaaYYWno tien
bcYYfdZZVno tra
WfXWVcfYfno tu
WZZaXaaakno way
XbYaXaZYjnobo*
YbYaXaZYjnobody
WXaaZZbainobody @wishing and planning
XXaaZZbainobody wants
bdZZhZYZVnoi #
fZXWZXdXgnoi $
VWXWWbeginoi .
YYZZiZdYXnoi @correcting
XYZgXXZZhnoi @meals and snacks
YXZZYaeafnoi @times and dates
fXaabaaaWnoi ap
ZaaaZahZXnoi bang
gZbaZaZaXnoi chien
TkaacZcaUnoi cho
ZaabXZYiXnoi choi
XgZZYaYadnoi chuyen
cXaZXabafnoi con
WiaaXZbbYnoi dien
XWbaYaZbhnoi doi
ZYZZaaZahnoi luc
XeZagZZaWnoi mi
jXabXZaZZnoi that
XgaaZaaaXnoi tra
acZZXZYagnois*
ddXXVWXegnon
hXbaZZaaXnon $
dgXdUWWYhnong
WWaZZZaamnong #
YhaaZaaaXnong $
fYYYcYaabnood*
hXZaXZaaanoodles $
WhYXYZaadnoon
XfZZZZaadnoon .
jYcWaWXZdnop
ccYZWYaafnop $
hWZZYabbZnop lai
hVaadZaaWnop phat
hTZZXZbbenop tien
YaZaZaaafnop to
WXZZddXjXnope
aZYgaaXbYnorm*
aZYgaaYbYnormal
iYaaYZZZYnose
UXXSlZajanot
TYZanZaZZnot #
QdaaoYaXYnot $
dVeWXWgfZnot .
ZaaagZaZXnot dollars
YZaagaZZYnot euros
ZaZaXZYkXnot now
YYeZXYbYgnot paid
UXbbXZbYlnot paying
aaaaYZafYnot save
YaZagZaaYnot shopping
aaaaXYZhYnot that
ZaZYbaYgZnot this
XZZakYbZWnot today
baYZbZZfYnot what
aaZZYZahYnot yet
jZZXhXYXYnote
kXZaXZbaWnote $
lWYadXZZXnote lai
XZZafZcaZnote to
faZZYZdaXnote*
bYdWVZWidnoth*
bZdWVaWidnothing
bYbXWbXhdnothing .
dXYZWYZYmnoti*
YZZZYZZYlnotifications
YZaZZZZZinotifications .
fagadXXXVnove*
aehbXYYYXnovember
dYYYgaaaYnovembers
cXYWcXYidnow
ZZZaZaZZfnow #
YZaVXachdnow .
XZZaWaabinow crazy
YYaagaZcXnow i
gYZYYZYZinow on
gYZYfYaZWnow so
hXaaWbbbYnow was
fXZaXZgZWntn
hbYYWZZadnu
agZaYZaaYnu $
aXTVaeWkenua
qVbZVXbYYnua $
YSVYVfYngnua .
eWXZeYdfUnua @asking
ZaaaZhZZXnua @deleting
ZaaaYZZhXnua @feelings and greetings
XYXYZabbjnua @gifts and occasions
ZUYYceXchnua @giving money
gWaadZaZXnua @health and units
XjWeWXYYenua @times and dates
ZVZYXfZdgnua @wages and income
ZZZaYgZeXnua bo
lWbaXaaaWnua can
XXXdZZaajnua cuoi
YeYeYXWjWnua dau
iXbaYZaZYnua ky
YYZZXabahnua la
aVaYYaaainua lanh
XYbbYabYhnua phai
YWZYYbbajnua tet
ZjYaYZbaWnua thang
XYbagZbaYnua thanh
XYYZYaZaknua thi
VjabYYbbXnua tien
ZaaaZkZWXnua xoa
YYYZaaabgnudg*
YZZZZZabgnudge
YYZZZbabgnudge me
cWTdbZXdhnumb*
fWXVVbXejnumber
fXYXXcYYinumber #
YaZYZZZfdnumber .
XZaaYaaainumber @asking
XZaZYaaainumber is
WaWhgXZZZnumbers
YZYfeZaaYnumbers .
fbWaYaXacnuoc
feaZWaabUnuoc #
hbWabYZZanuoc $
ThZaYZaaenuoc cho
aebZebZYUnuoc da
XgaaYaaaZnuoc ho
iWaaYaaaXnuoc hoa
fXaaYZaaanuoc leo
XZZZXYagfnuoc lon
iWaaZZbaXnuoc mam
jWaaXZbaXnuoc mia
eaYbWXZZgnuoc ngot
XaZgaZabXnuoc phong
hWaaYZaaYnuoc suoi
gXZYaabbYnuoc thang
bdcjVWWYanuoi
VgYeYZZacnuoi con
iaZYWXZZdnuon*
ibZYWXZadnuong
hXaaYZaaYnuong $
gacZWYaZbnursery
gXZaZabaZnursery $
hVYYWYXffnut
dXZZXZaZhnuts
fYaaYaaaYnuts $
caYgYYYZcnuôi
ZZZaZXYlZnvm
ZaZaZYYhZnvm .
ZiaZXYYZcny
WTgeVZfZdnào
gXaaZaaaXnâng
VWfXjfXcVnãy
baVWYdedanó
ZXdfXXXYhnăm
fZaZYYaacnướng
jYbdWZZYYnạp
WfZaaaabYnậu
gVZadZaaYnằm
UWaaZaeainặng
hWaaaaaaXnệm
ehZZVYZZZnốt
WYZeWWXfinổi
YZbhZWaWenợ
gWaaZaaaYnụ
cfZceXZZUnửa
bWVXZcXhfnữa
ebaSZXgbbo
eUWXhfWXfo $
eWZaXZYYko .
XYaagZYfYo @correcting
edYaXZfYWo @health and units
efgaVYZaUo @meals and snacks
aifYcYXZTo @places
XZhYUYXaio @shops and brands
cZWWcYcYgo @times and dates
fcbaVZaaXo ban
fgabVYabWo banh
iWbZXZeaWo cho
ccYYWZZago cong
XYbXWarWZo dau
VWXYaadZlo day
fWaZYZZaeo lai
VkaaYZZaXo my
gaaaWZZZbo nha
iYZaaaabUo sieu
VUYbWZbcoo tiem
kWabWaabXo to
iXabXZaaYo tram
ZadWdXYYgoak
gdZYaYYZZoc
geZYXZaaWoc $
bbfedWVXXocto*
bbgedWVXXoctober
gWVZbaWXiof #
XeXcUYXZlof $
kVaaYZabWof @alcohol and going out
hXaaZZaaYof @clothes and shoes
kVcYZXbabof @family
XWYdaaaagof @health and units
fZaaYaabXof @hobbies and garden
fXaaYacaYof @household things
fXYYcZdbXof @school and books
YWZZZZeagof @selling and takings
YWdbdgTcXof @times and dates
ZZYYaaaahof @work done for others
eeYYUWfZaof a
aZYhaZZaZof all
fWgbbbWVaof it
gVajWWVZeof my
aVYYababhof overtime
YWaaZZaagof selling
XWaaabaahof sleep
fXaaXeZaYof that
abYZaZfaYof things
kWYYaXbabof us
baSYbjWadoff
lbZYXYabVoff $
UWWcajWagoff .
XYZZYdaZhoff @feelings and greetings
hWaaZZbbXoff @selling and takings
UWaaZZbbloff at
YZaaYhaZYoff it
eeXdcWZZVoff me
ddYYXfZaXoff my
dYaaYXagYoff on
ZeUZeecWYoff the
ZZaaZfaaYoff there
XYXYbXZZpoffe*
XWYZfZabfoffer
VTabXZaaqoffered
ZYZaZaaZgoffered #
WVaaYZbaloffered $
WUbaZaaaloffered me
ffYZWYaZaoffering
fYaaZaaaYoffering $
bgaXZbYYaoffi*
agbXYbYZaoffice
hVaaaZaaYoffice chair
fYZZYagaXoffl*
eYZZZagaXoffline
aZVXcbWhdoh
XYZagYZgXoh @correcting
ZaaaZYafZoh @wishing and planning
ZaaaZZafYoh never
bXXUacbdeoi
bUWZbaVhhoi .
WXaZZgaZeoi bo
WfaabZeZVoi co
gXZacYaaXoi hom
VkaaYZbbWoi luong
gbaaYZaaWoi tien
ZXbaZhaaXoi xoa
mVZaVbZZboil
mXaaVZaaXoil $
faUaXZaceok
ebXdVXXWkok .
YaZaZaXbgok for
hYaaYabaVok mua
iWZYZceaUok so
hYbaZZaZWok tra
bZZZZZZYhokay
YZZaZZZYjoke
XlWZYbYYeold
YXZYYaZbkold .
ViZZYZaacold @clothes and shoes
VgaZYcZZcold @electronics
ZgaaZZaZXold @friends and flatmates
WkaaYZabWold @household things
YgaaYZbbXold fridge
gVZadbZaYold one
hXZaYZabZold ones
UfZZYdZZdold phone
YYgYYZfZYolde*
YZeZZZfZYolder
ZYfZZbaZaoldest
hXZaYZabYoliv*
hdaZYeYXWom
dgaaYXaaXom $
gWZeYZabXom tu
ZccZVWVgfon .
ZZZiaZdZVon @asking
cTYbgYaZdon @buying
aZaZYaafZon @correcting
ZZZaZaZZfon @health and units
iXXcZaYaYon @household things
cWVjYYZZfon @meals and snacks
fXYeZZabZon @pets
YXYhZaZacon @rent and housing
iXYbYZaaYon @school and books
YbaacWYYgon @selling and takings
cdcbYZZaVon @shops and brands
YZZcZZZagon @transport
fhVdUXYabon a
fYYcZZaaYon books
ahZZYaaaXon call
iYZZaabbWon candles
YYZZZabZhon con
ZZaaZZaiYon dont
YYaaYaZbgon em
eZWhaZYbWon food
aYaXZZbahon lunch
gXZaYabbXon march
hcaYVXZacon monday
XabZadYWgon my
XYaaZaaYion nha
ZZZaZaZagon page
ZZYiaaZbXon rent
bUZZeZaaeon sale
XYaZZaabgon snacks
dYcXXcYXgon sunday
dYZZbWahXon that
aagXadXaXon there
WgYZdYaZbon thursday
bgZZYZaaXon top
XXhXfYZaZon tuesday
bcYYZYfaYonce
WeWXbbgYaonce .
aWYUgiaaYone
gcXYbcXYYone $
ZYbWajWbaone .
XWcWifbaVone @asking
XfaaYfZXYone @deleting
XYZZXbZZlone @drinks
bXeZgXZZXone @family
gXYaXYebZone @receiving money
caecUZXYfone @times and dates
gVZaZZabaone at
ZZgXZYeaYone by
XYZZXaaZlone coffee
bbYZXYaahone day
aaaaYgZYZone delete
XXYahfaaXone from
XZYafdZaYone in
aYZagYabYone kid
cWYZciYZZone of
WXXZjcZdXone was
ZZZZgZabXone zero
eXmVagZWSones
fWZZfZaaYones $
ZckXXaYZXones .
dYfXYcYaYones @asking
fZYZgXaaVong $
jYZYXZaaaong ban
YhaaYabaWong cho
WgaaYabbYong chu
hWdZZZaaXong dong
iZaaYYaZYong heo
jWaaYZaaYong hut
gVZafZZaXong nghe
ZcZdVYYZhong noi
idfZTYZZWong nuoc
YbYgXZZadong thau
egbcTWbYZonli*
fgbcTWcYZonline
naaZYYZbTonline $
WXeYWYfZgonline .
YZfXhYZUeonly
ZUXXfZaakonly #
cgWYeWdZXonly $
daibcWWYVonly .
XgXcVdXadonly @asking
XVbWhabYdonly @giving money
YXZZgadbYonly @receiving money
YXYafZYZfonly @refunds and paybacks
YYiYYZaZeonly @times and dates
YgZZXdaaXonly had
YZZZYaabgonly have
WaZafZbaYonly one
XZXYYbabjonly spend
cXfZZZdZXonly the
YVYYlgXdToops
XYaaiZaYYoops $
hYaaYZaZZoops .
hdYZWYYabop
fcZaYZZaYop $
gXaaZZaaYop lung
cffWVWWXiopen
cXYZYZYZjopen .
gaYZZZaZaoper*
gXZabZaaYopera
UVdgZXjVbor
aaZcZZfZWor @asking
YYfeXYhWWor @correcting
abZZZafaXor do
aaXgabZaYor down
YZgYXZiXXor not
ebdZVaWXforde*
dYcbVcYXforder
eWYZZYaahorder #
hdYaYYabUordered
fXaaZaaaYorgan shoes
hXZaZabbYorganist
fdVbccYZUot
bZUZdbcdYothe*
bZUZebbeYother
gWZaeZaaYother half
iXaaYZaaYouch
jWZaYZaaYouch .
fbabUXXZhour
ZXZZZaaahour @friends and flatmates
iWaaXaabXour half
YaaZZZaafour house
XXaZZaaahour team
ZYZZYlUcZout
egVXdaYYZout $
YVRhchVddout .
YYYZZhaabout @feelings and greetings
kTZaZYbbYout @games music and films
fXecWWZZcout @times and dates
bdZaXfZZWout again
hXaaYYabYout and
jUaaZYbaYout concert
dZaWTYZgfout of
XXfZdYZadout on
gWZaZZabaout show
UbXYVpZeWout the
jUYZYZbbcout today
YdeYWgaZWout with
aeYXVYZZkouts*
aeZYVYZZioutside
YYaaYaaahoutside .
YYaaXaaaioutside @weather and sport results
YYaaWZaaioutside freezing
XageTaUddover
XUhfXXYXhover $
abYfbaYZXover @wishing and planning
abYgbaYZXover budget
aiahUVYXbover*
WiaaZZbbXovercharged
gWaaaaaaYoverdraft
dgZZZZaZXoverpaid
UhWeXZZZeovertime
WjaZZaaaYovertime $
aVYYababhovertime dead
YYdhZZbZXoverview
ZYefZZYaYoverview of
YTVlXbUYnowe
abXkbbUaVowe .
gXZYZabbZowe her
hXaYaaabXowe him
XWZhZdXZdowe me
WXagaaYadowe my
WWaZZabbjowe the
ZYZYaZabgowe tom
jeWXcWcaUowed
fYYZeaZaXowed $
haYZXXdbYowed .
UlaZaYaaXowed me
fWaaaZaaZowed my
RVVkXYdYmowes
YbZZYaaafowes $
TTWkXYdZlowes me
iXWaWcdXbown
aaaYXYXgeox
gWaaXaaaboz
gcWYZXYZfp
bfXZVZZadp #
gVZZXZaaep $
fWZZYZZYgpa
jUfYcXZaVpack
jWZaXZbaXpack $
heXXbZZZXpack*
kVZaYaaaZpackage
jVZaYaaaapackage $
faYaXZaaZpacks
jVZZcYaZXpad
hXZZdYaaYpad thai
gYaaYZaaYpads $
VWjYXYdXgpage
XYYZYaZZnpage #
adXYWZZahpage*
adXYWZZahpages
YYaZYaaahpages left
ffcVYbZXXpaid
gfUYaXabZpaid $
afbXUgcbTpaid .
fXaaZaZbZpaid a
abYeYVaZgpaid back
YidUVcaaZpaid for
WhZadYaaYpaid her
VhaaaZaaXpaid his
SjgYcabZTpaid me
lXZaZYbbVpaid my
iWZbZYabZpaid off
SjeZXdaYYpaid out
gXZaZaabZpaid sam
XgaZYabaZpaid their
hWaaZZaaYpaid tom
ViaaYabaYpaid up
ZYZaYYbZipaid yet
fXaZYZZZfpain
fZWaccXXbpain*
iRYaeeZZZpaint
gUaZceaaVpaint $
gXZZcbaaWpaint .
XgaaZaaaYpainted
gdZXZcYZWpair
gXaaZaaaYpair $
fYaaZZaaYpair of
fZaaYaaaYpair*
gZaaXaaaXpairs
fXaaZaaaYpairs $
gZZYWeZZcpan
hXaaYZbaYpanc*
geZZXZaaXpane*
afZaYZaaYpanel
gaZZZZaaYpanels
iXZaYYabYpant*
hXZaZYabYpants
gbcXbXXYcpape*
iYXZcYZZapaper $
fYZaYabbYpaper @times and dates
WiaaYaaaZpaper @weather and sport results
WiaaYaaaZpaper round
gaZZYZaaYpapers
gYaaYZaaYpara*
gYaaYZaaYparacetamol
gYaaZZaaZparacetamol $
baWYaeYYfparc*
cWZZYZaafparcels
ffYYWXZZbpark
YXaaaaaagpark road
hWaaYZbbXparking #
fYYXeeZaUparking $
iVaaYabbXparking at
gWYcZZbbYparking on
WhaaYZbaZparking space
bWZafZbbXparking was
ggXYbaYZUpart
ieZZWYaZXpart $
VkZaYaabYpart time
gYZaZaaaXparts $
gbYZbYaaWparty $
VWYeXaZbjparty .
YYaaXcZagparty is
heVXfeYYRpass
oTZYcYaaWpass $
VjaaXZaaZpass lai
cacVYWeVipass*
caZZWYZahpassed
hXaaZaabWpassed $
YXZaZaabhpassed my
aYXYeahZYpassive
dUfYccXZbpassport
fYabZZabYpassport $
YZZaYZZYkpassword
ZaZaZZYYipassword .
YZaaYaaagpassword @asking
XZaaYaaagpassword is
ZWhYXYZagpast
gbZZXZdaXpast*
iWaaYabbXpate
YYZZZZaefpatient
bfXeXcYZXpatr*
VhYeYcYaXpatreon
WhaZZZaaZpatreon $
dfZZXZaaYpatt*
WigVZWZYdpay $
eWaaacccUpay .
WjYZZabbYpay came
WhYYYZbbepay day
eaceYZYaVpay for
YfdYZYaaZpay from
bUfZYYZZhpay me
WYZZaaZZjpay my
YVccXaZZhpay the
ViaXZeabXpay this
UpZZZZaaWpayc*
UoZZZZaaWpaycheck
WlaaYZaaXpaycheck $
XjZaWaabYpaycheck was
ZgZbWXXZhpayd*
ZfZbWXWZhpayday
UmaaZabaVpayday $
eVabWXbZipaying $
XYaaYfadYpaying .
fZlTVbbXYpaym*
hbaVXdbXZpayment
laYaXYabVpayment $
gXeaZYZbXpayment for
XgXZaZdbZpayment in
VgYZaZZZgpayment of
WWpWXXbZbpayments
ZYiZZZZZZpayments .
ZYiZZYZaZpayments from
YZhZZZZaZpayments to
YefWhZXYXpayo*
ebZZfYZZXpayoneer
WfXYfbZZZpayout
aiZaVYbaYpayout $
XbiYZZZaZpayouts
agYZYYeaWpayp*
VcbVZdXWlpays
UbWYYZablpays $
dZZXZZYZhpdf
gWaaZaaaYpeas
jYZZYZZZZpell*
kYZZYZaZYpellets
iXYZYZdbWpenn*
iWaaYZaaYpens
gXaaYZaaYpens $
dgYccXYYXpens*
dgYdbXYYXpension
XiaZYaaaXpension $
WiaZYabbYpension came
gWaaZaaaZpension contribution
XfaZaaaaZpension in
bebZUVcYfpeop*
aedXUWcYfpeople
hcZaYZaaTpeople $
XfZaaaabYpeople @giving money
WWZaYabbkpeople @receiving money
WWZaYabbkpeople came
YYYaXZZbjpeople in
ciUmXXYYTper
ZjYgZYYZVper @health and units
dbWiYZYZWper @times and dates
VkaYaaaaXper diem
aYYgaaaaZper year
cWWhXYYZgperc*
bWYeYYZagpercent
XYZaaaZagpercent .
VYaZZZbbhpercent off
fXYYZYYYiperf*
YZZZZZZYkperfect
gXaaZaaaXperfume
gVbZXZZaeperm*
gVcZXZZadpermit
iXZaZaaaXpermit $
baXXdcWYhpers*
XdYYcYXZiperson
YXYYccYZgpeso*
YXYYccYZgpesos
gaZaYaZbXpete
mVZZdXaaVpetrol $
gYXeWfZZVpetrol .
fXZbZaabYpetrol for
aaZZgZaaXpg
aZZZZaaafph
ZYZZZaaafph #
gdZYWXZZbpha
WLWXocaefphai
WYZYhfZYbphai #
SVbbuZaYTphai $
XYZakYaaZphai .
dUYaWZdZiphai @asking
cTZaVXfZkphai @giving money
UWZZdZaajphai @receiving money
jVabWcaaXphai @refunds and paybacks
XYXYkYaZdphai @times and dates
ZaZZhXYZdphai chi
ZZbbWjZYYphai cua
YYZafYZYfphai do
TXaafXZYlphai dong
abYZYZiZYphai go
ZaXZiYaaYphai hom
UXabXaaalphai kiem
XZaajZaZXphai la
ZZZZgZbbYphai thang
fTZZRZhZiphai tra
dYYfahWXVpham
gUYYciaZVpham $
ccbgdXWXVphan
fYaaYcaaXphan $
ZYYbZaaZgphan .
ZZfXZaabZphan @medicine and doctors
hVZZdZaaXphan bon
YVaaiabbYphan ga
gXZaZaaaZphan lan
lXaZVaaZYphan mem
eaZXhZZaUphan minh
XiaaYZaaZphan no
mUZZYaacXphan t
YZhYZZabZphan thuoc
eYYgZYYaZphan tich
WYYkYbabXphan tram
jWZaYbaaXphan*
jWZaYbaaWphanh
hXZZYcaaXphao
gXaaYZbbYphao $
iXZaZZaaYpharmacy $
geZWcfWWVphat
gdYZdaZYUphat $
VgaaZaaaZphat @gifts and occasions
hWaaYZbbZphat luong
gXbaYaabYphat nguoi
YiZacXaaXphat qua
XYaaZhbZYphat roi
ViaaYaabYphat to
gaaZYZaaXphau
dWYXggYZYphe $
ZZgWScYYlphe .
VXZeZZabgphe mat
XgbaYZbbXphe nhan
YZaahZaaYphe thanh
hXaZZZbbXphe voi
cgdZXYZZXphep
gWaacaaWaphi
lWZYcZaaVphi #
aYbaZfaZZphi cau
jWaaWYbbaphi cho
bRZbdcXZgphi chung
mUZbWZabZphi chuyen
dXZZfZabYphi cong
oUaYYaZbXphi gui
XhZaZaabXphi moi
lTfaZZZaUphi ngan
bXZfaaabYphi quan
kVZaZZaaYphi rut
dWaagYaaXphi ship
fXaaZZaaZphi sms
kVZZYabbWphi thang
kbZaXZZbUphi thi
deZZdXeYTphie*
gcYZXZabXphien
ceaaeXeYTphieu
gfZZXZZaWphieu $
XgaaYaZaZphieu lai
iaTXcYWZhphim
hWZbYbabYphim #
gaVYfXZaZphim $
ZZWZcZYajphim .
fWYZUZZajphim co
iWaaXabbWphin
hVXXfdXYcpho
hWXYedYZYpho $
gYbaYZbaYpho bo
iXaaXabbXpho co
gXabWZbbYpho ga
dYYYfcXYbphone bill
iZaaVZaaYphone case
fYaaZaaaYphone plan
gWabYaaaYphone screen
ZceYXZfZXphones
adWWbbXXjphong #
icXWVbZacphong $
WhZaaaabXphong @giving money
XgZdZaZaWphong ben
aicZVcaaUphong bi
XdZZXZabgphong gym
fUZaeWZZephong khach
bbXhXZabWphong kham
fWZYXZaafphong minh
gYaaZaabYphong moi
jVaZZaaaYphong sanh
YfYYZabbYphong thang
VjaaZZbbWphong tra
ZfagWYabVphong tro
gXbaXbabXphoto #
XYZZZZfagphoto .
hWaaYaaaYphoto editing
ZaZaZZfaYphoto of
VgaaZaabZphoto shoot
gWbaaaabYphoto tai
acXYdZXYgphotos
gbaZXYaaZphotos $
WVZaZZaalphotos .
jecXbYZaRphu
fWYZcabaYphu #
iWZaYZabZphu $
QkYbfYaaXphu cap
gWZaZaabZphu ho
fbZaYZaaXphu nu
gbaZXaabXphu quan
gWaaZaabYphu yen
eceWfWdYTphuc
gWabYZbbZphuc #
fcYZWaaaYphuc $
gXYYfXbbYphuc vu
gddaWYZaWphun*
gceZWYZaWphung
ffYZUfYXYphuo*
egZZWaYZaphuong
WhaaZZaaYphuong @giving money
WhaaZaaaYphuong cho
gWaaZZaaZphuot
cbYXWZZZkphut
edaaYaabUphut $
YXZYZaZalphut .
WYaZXabZkphut roi
gVYYdbYZbphys*
gXaaZZbaYphà
afYYZdYYaphát
fSeacXYZdphân
hZaaXZYZcphím
kTcZebZZUphạt
ZRYYjaacdphải
ddaecZYZTphần
fXZYeaYYbphở
eeaZaZaaVphụ
bhZXccYYVpian*
bhXYccZYWpiano
aaZZaZfaZpic
VcXcYaaahpick
WYYZZbbbipick up
egYYUYZadpick*
bgYZVYZadpicked
eWZYWbaafpickleball
gXaaZaaaYpicks
gXaaYaaaYpicks $
acXYWdfYcpict*
bUYhecYZWpie
gXaaYZabZpie $
gWaaYZabZpie and
YaZhYZZaZpie chart
ahYZcYZZYpiec*
bgZZXYaZZpiece
iXZaYZaaZpier*
fXZaZaabZpierogi
fWaacaaaXpila*
gVaacaaaXpilates
jabZXYaaXpill*
gXaaZaaaYpillows
fZWYZVVfipin
gaaZWYZYdpin $
cYZZXZYZjpin .
fYaaZaaaXpin den
YZZZYZYbiping
YZZZZZZbiping me
dVaaecaaWpint*
gWaabZaaYpints $
daYeVZZZdpitc*
dWaZYYaagpitch $
gWaaZabbXpitch at
hVaaYZbbYpizza for
gXaZYabbYpizzas
hXaaYZaaYpk
gYaaYZaaZpk $
chYcVXZZbplac*
dhXcVXZaaplace
gWZcaaabYplace .
gbaZYaZZXplan
ecXcUaYYgplan*
aXZaXZaahplane
XXaaZaaahplane leaves
ZbYYZZZagplanning
VZaaZaaagplanning to
hWbaYaaaXplant
hXaaZZabYplantain
gXaZZaaaYplants $
dgYYbcZZVplas*
XiaaYZaaYplasma
iXaaYZaaYplasters
gYaaZZaaZplasters $
hWYZXXaZiplat*
lWZaXZaaYplate
gYaaZZaaYplate $
YVaZYZaajplatform
VYaaZZaakplatform #
dWaXkYdVZplay
iXaaYZabYplay $
aXdWlXdYVplay .
dZXZYagbZplay and
YZaZYZZZiplay some
WhgYXZabWplayed
lXabXZbaVplease add
YZaafYaZZplease correct
ZaZaZhaYZplease delete
aaaaZYZfZplease disregard
ZZgYaZZbZplease list
jXZaYZbaXplease note
fgVdXTbWeplease record
YZYaagaZZplease remove
ZagYaZZaZplease show
YYgZadcYWpls
aZicXXeZUpls .
YZZaagaZZpls remove
gXaaZZabYplug
jXaaYZaaYplugs
hXaaZZaaZplugs $
fWfYbVXcbplumber
jWZbXabaXplumber $
aZhZYZZaYplumber .
aYZZYaZagplumber for
iYXXcVYZgplus
gXaaYabbYplus @insurance taxes and fees
hXaaYZbbXplus @repairs and services
hXaaYZbbXplus delivery
XYaaYaaahplus the
cZXXXbZZlpm
cXYYYaabhpm .
geXZdXZZXpock*
gdXZdXZZYpocket
faZcYZZbXpocket .
fgZYWZaaXpocket money
bbZaYfZZYpodcast
cgWbadZZUpoke*
cgWbbdZZUpoker
hXaaYZaaYpole
gUbZbXYZepolish
VhaZYeZaXpony
fXaaZZaaZpoo
fYaaZZaaZpoo @clothes and shoes
XgZZccZZXpood*
XfZZdcZZXpoodle
WjZaYZaaYpoodle $
ZfYYcYZZcpool
gXZaZaaaYpop
hYZaYZabYpopcorn $
gXZZeYaaXpoppy
cfeWYWXXfport*
dXgYdYYZXporto
abZZYagaXposs*
abZZYagaXpossible
abZZYagaXpossible to
gaYYXYaadpost
hYaZZZaaYpost $
iUcWeaXYbpost*
fVdYdbZZWpostage
cYZZfZaaYposter
iXaaYaaaXpota*
gXaaYaabXpotatoes
cdUUfYfWepoun*
abZZYbfZXpound sign
bcVVeWdWgpounds
XgZZfZcZVpounds .
WYaYaaabhpounds @times and dates
WXZYaaabipounds this
XaZZfZZZcppl
YWaafZaadppl $
XddXXZZYfpram
fYaaZZaaZprax*
fYaaZZaaZpraxis
YYZYZZZfgpray
YYaYabZbgpray for
aXYYZaaahpreg*
XYZZaaaaipregnant
XYYYaaaahpregnant .
heZZXZaaXprem*
hdZZXZZaXpremium
gXaaZaaaYprep
fTcXbbbdZpres*
iWZaeYaaXprescription
jXaaXZaaYprescription $
fSYZefZYapresent
bVZaefaaWpresent $
gXaaYXaacpresent .
hWaacZaaWpresent for
ZaYYYZgfXpress
dXYZZZaZfpressure
VZZZaaaajpressure #
fXZaYdaaYpret
dVaWbWdagpric*
eUaWbWcagprice
jWaadaZZVprice $
gUZZVZabhprice of
jcXXVbcZYprin*
jWaZYZZaYprinted
hWaaZaaaXprinter
kVaaYZaaXprinting
XgZaYdaaWprints
ViZfYYYZapriv*
VhaeZYYZaprivate
XfcZYaaaZprivate @school and books
aeXXbWZZhpriy*
ZfXYcWZZgpriya
gaaaYZaaVpriya $
YgZaZaaaYpriya .
UiZZfYabVpriya @giving money
XgaaZZaaYpriya @refunds and paybacks
XgaaYZbbXpriya sent
fXYZYZaadpriyas
ZZZZYZbbfpriyas birthday
bkaaWZZaWprize $
XWaaUaablprize is
acWmXZZaWprof*
WdXmYZZaWprofit
XhaYZaaaYprofit $
ZYYfaaaaZprofit for
YZZiZZaaYprofit on
cfZZYZaaXproj*
XfZaZaaaZproject .
VbZZbYZZiprom*
VYaZcZZZjpromised
VVaadaZajpromised me
YgYZcaaZYproo*
XfYZdbZZYproofreading
iYWcUcZabprop*
hbYYXcYYapropane
iYaaZZaZYpropane $
fXZZYeaaYproper
gYZZZadaYproperty
gYaaZaaaZproperty @insurance taxes and fees
gXaaZaaaYproperty tax
fcaZYZaaXpros*
gWaaZZaaYprosecco
iWaaYaaaYprot*
gYaaYaaaYprotein
XheZYYZZYprs
adXfWYZeXpt
ZiXeYXZZapub
ZgaZYYabYpub $
hXZZYZZZcpublic
gXaaZaaaZpublic liability
YYjcXYYZbpull
ZYlXYZaaYpull @repairs and services
ZYlXYZaaYpull up
YYZZZaaahpuls*
YYZZZaaahpulse
YYZZZaaaipulse #
faeYfXZYVpump
iXaaYaaaXpump $
XiaaXZbaYpump*
aYZZZZabfpupp*
lWeXXZaaWpurc*
iWZaYZaabpurchase
kXZaYZabWpurchased
YagXaaabYpurchases
fWaZXZaadpure
ZXXXYcaakpush
ZYXYYaaakpush @repairs and services
ZXXYYaaakpush ups
bXaUiYdcYput
jbWYkWXYVput $
XhYYUYeZeput a
fZfZYYYbXput down
ZagYdYYaZput for
dbdaUfgXSput in
aaXhZZYbZput into
ZXYZhcXZbput it
ZZXYZegZYput my
XYYYfYdiWput that
TUaWlXedcput the
abhXYaYbZput under
ZdfkSWWZaq
ZdelSWWZaq #
bYZZdYVbhqua
faYYgYaaWqua #
bfTfaVYXfqua $
WXbacaWZjqua .
fXaaYaYYequa @buying
daYYWdYYfqua @family
YWZaZZaajqua @feelings and greetings
kVeaYZaaUqua @giving money
fYYZVYZaiqua @groceries
VYWXmcZZdqua @times and dates
fYaaZabaYqua @transport
gbXeaYaaTqua an
VlaaXZbbWqua ban
YZaaZaZYgqua bot
kTdZfYZaUqua cho
YfYZgZaaWqua chu
fXfZYaZaXqua co
begZWYZZYqua con
iWfZbXZZWqua cuoi
eYcZXWagZqua di
gXaZccZZWqua ghi
aYXZhXaZbqua hom
ZeYfYaZaWqua kiem
bXiZbZYbXqua la
XgZaYYbabqua ma
fYbdYeZYUqua minh
dciYYZYaVqua mua
YYZYlZZZXqua muc
XaabXZaZhqua nen
XaYZjYbbZqua ngay
XiZaXabbXqua nhan
gbYZVYaZequa quen
gXWWaeZZdqua sinh
XcaZgZaaXqua tang
ViaaZabbYqua tet
aYYYjYabYqua thang
YfZYgZZaYqua thu
cWaZWYaZlqua troi
gaYaUXZagqua trung
aYYaYhbbXqua xoa
cgVdXZYYbquan
YfYfYaaaVquan #
ebZXXXZahquan $
UfZadcaaXquan @giving money
iWaaYZbbYquan @selling and takings
WgYeZaabXquan @times and dates
kVaaXZbbYquan ban
XfaZZabbYquan hom
VfYgZZabXquan thang
hYYagYZaVquan*
hYZahYYZVquang
YXabgZbaYquang #
YgaZYaZbZquang @giving money
iVZaYaaaZquang cao
YgaZYaZbZquang cho
bahYYZZaXquarter .
hdZZXaaaWquarterly
iXaZYaaaYquarterly $
gWdZZaaaYquarters .
hadWZbXXbquat
hXabYZbbXquat #
hVZaYZaacquat .
hXbbXaaaXquat moi
ebZdZWVgXquay
gaaaWZbaYquay $
XcYYXbYjYquay lai
hbbYUdYYbque
aXZZZabagque #
fdZaYZbbWque $
gXZaaaabXque cho
fbYaZabaXque han
gXZZYfaaXque thu
hXZYXcZZbquee*
fXZYYdZZdqueen
cZdUZYXbhquen
WhYZZbYYdquen .
ZaZZXYalYquen di
qYZcUXbYVquen ghi
YZhYcYWXfquen mat
nZbcXZaXUquen mua
SYabWYaYrquen tra
icWcUdeZTquet
naZaWVabWquet the
YbYaXZZaiqueu*
YaYaXZaahqueue
ZaZaXZabgqueue .
fWWeXXcXfquic*
cYYeYYYYgquick
YaaZZZZZhquick .
bfZYXZYadquid
WYXYYdYghquit
YYYZaZaaiquit smoking
fcYYWaZabquiz
YgaaYabbXquiz $
feddeYWVSquoc
gaaZXZaaYquoc $
kVeYXZabXquoc te
kYZaYZZZYquol*
kYZaYZZZYquolo
lXZaYZZZYquolo $
VXZZYZbanquot*
WXZaYaaajquote
WYaaaZaagquote of
XYZZYZbakquoted
WXZZYZbakquoted #
ebYkWaaXUquy
bfajaWYYUquy #
aacmUbYZUquy $
iVaZZZaaZquy @benefits and allowances
fYXYdYfaXquy doi
gYaZZaaaZquy khuyen
XfXhZaYaXquy nay
XgacXZabYquy ra
fXaaYaabYquy vi
hdYYXdZaUquye*
jaZYXeZaUquyen
hWaZZZabYquyen $
jVaZZZabYquyen gop
gWabZZabXquyen sach
XiYaZZbaXquyet
WjYaaZbaXquyet toan
dfaZXYaaXquyn*
efaZXYaaXquynh
gXaaZZaaZquyên
XfZaaZbaYquyết
fbbWabZYYquà
ZXVdSaaanquá
cVdYbXWchquên
YbaiYdYZVquý
hYaaZZaZYquơlơ
hcaaWZYZYquần
faZcXbcZVquẹt
iaXaUacZZquỹ
YaccZgScYr
egZZbYbZVr #
gdWWfVZXcr $
VYfhTfVbcr .
YYabagaZZr @deleting
WgZZYYaZfr @feelings and greetings
WYZaZlaZYr xoa
WYcYchXYdra
ZgZZXYYadra #
dfWXhTYVfra $
TVgWZqWeVra .
VWgbWfcdWra @asking
XYZagdbZXra @groceries
XcXhZZXacra @receiving money
YYXYYdbahra @school and books
fWWhWYeaXra @times and dates
gYaaZZbaXra @travel
WfYfYdZZXra @wishing and planning
hUaYXdYdbra cho
YZZaegZYXra co
ZZhVZeYcXra coi
XYZdgZabYra con
ZYZaZYbagra file
YaZZZgaaZra gium
YYXZYiZYera khoi
YZbbhZZYXra la
YYhfZYYZYra may
lUafWZabWra moi
XZabYjaZYra nhe
YYaYZaZbhra quan
cXYYeXZYhra roi
gXabZZbbYra san
YZceZXfaVra sao
XgXdbXdZXra tien
ZZYYXYiYera vnd
iWaZYZbbXrac $
ibZaXaZZWrach
gWaaaZaaYrach $
faZbbYZaWradio
hbXYdcYZVraff*
hcXYedYYUraffle
iYZaYZaaYraffle $
fYaaYZaaYrailcard
XfYYWdZZfrained
WYZaZabairained for
YcZZYYaZgraining
ZZaaZZaZfraining again
TYYZbYaamrais*
VWaZfYaahraise
WWbaZaaahraise of
VaaaVZabjraised
cceeUWWYeram
lVaaYZbbWram $
YZiYYYZbbram .
haYYYbZcWrame*
haYXYcZdWramen
iXaaYZaaZramen $
ebWXaZXYgran
WXZaZaaajran #
gVaaXYabcran $
fXaaYbaaYran .
hVbWZZeYbrang
gYaXfdYZVrang $
cbXYWYgYdrang .
hXaaXbaaYrang dot
YYYZYZhZgranh
XbZYYZaajrank
YbZXZZaagrank cao
ZbZfZZZbYrank*
hYaZWZZZdrao $
YXYaaaabgrao @selling and takings
XXXaaZbbirao ban
iWZaXZbbYrap
kYaaYZZZYrat
ZfUedWVXirate
WfYbXZZZhrate #
ZgZYdZZaWrate $
aaYYabXbhrate for
iXaaYaaaYrate*
iXaaYaaaYrates
XZYbYaaZhrati*
gadZWdXWarau
fYeXUdZZcrau $
faZZXeZZXrau muong
VgaaaaaaXraw
deXfWeZYVray
fZaaZZaaZray $
VhaaZaabYray @giving money
YYYagabbYrd @correcting
beaWUcXYire
hVYZYYaZfre .
UXZZZaabkre hon
XZZZZaZaireac*
XZZaZaZahreach
TddUhVhWbread
XVYZcaaajread #
WeZZhZYaXread $
ZaiYaaYZZread me
aaYaZafaYread receipts
efVVVdWcfreal
dWYegXYYZreal*
aXYegYZZareally
fYYeYZaaYreally .
XgaaZaaaZreba*
XgaaZaaaZrebate
XfaaZaaaZrebate $
XYaZiZaaZreca*
bihVZVcbRrece*
XXiXXZfeVreceipts
YYfZYZgZXreceipts .
YgZaZaabYreceive
bleZXZXZSreceived
TrXZYbZbVreceived $
VjZZZaabYreceived .
afZaaZZbXreceived a
jVZaYaaaZreceived package
YZjZZaZYZrecent
jXZaYaaaYrecert
kXZaYZaaYrecert $
hXZZYcaZYrech*
iXZZYbaZYrecharge
dbYYYZYahreci*
ZgZaZaaaXrecieved
XaZZZaZagrecipe
XZaZZaZagrecipe for
ecdZUXXeYrecord
gcXbXdZZWrecord $
gXZbZYbaYrecord lunch
XfaaaZbaYrecord my
ZhYZXdaaXrecy*
ZgZZXeaaXrecycling
gdXfWWXYbred
fXaaZZbbYred @weather and sport results
fXaaZZbbYred bull
hXaZZZaaYred cross
fWaaYdaaYredbull
ZZZZYfaZcredo
dbbZUYZZgredu*
fWYaVZaahreduced
jXYaYabbWreduced from
XYaaVaabjreduced to
bYXXYXZejref
YgdYbYZaXrefe*
hWaaYZabYrefi*
kXZaYZaaYrefr*
jXZaYZaaXrefresher
iXZaYZaaYrefresher $
VicYZeZUZrefu*
TjcWaeaVbrefund
UpZbWYbaVrefund $
UkYbYZbbYrefund for
XhZbXZaaZrefund from
WjaaZYZbXrefund of
YYaaZiaaYrefund roi
bhYZaeZYTrefunded
TkaadYaZXrefunded $
iUaaZaaaYrefunded a
VeaaYgaaWrefunded me
XgaaZZabZrefunded my
WhZZeZaZXregister
hVZadYabXregistration
iWabYYabYregistration $
lXZZYaaaXrego
fcZZXZdZWregu*
hWaaYcaaXrehe*
hWaaZcaaXrehearsal
eifXVcYYVreim*
cieYVcYYVreimbursed
WgaaaaaaZreimbursed my
WjabXYbbYreimbursed the
hWaaZaaZYreimbursed tom
XgaaYaaaZreimbursement
gaaZZZaaYreli*
gaaZZZaaXrelief
hXaaaZaaYrelief milker
gZZaYdZZVrem
gWaaZdaZXrem cua
WefXXYfYareme*
YYgYYZfZbremember
XYbWWYhXkremi*
VXYZYYgajremind
VXYZYYgairemind me
YZYaYaZajreminder
YaYYZZeXhreminders
WbWZUxbWUremo*
dfYZXYabYremote
ehZZYWaaXremoval
feZZYXaaYremoval $
SWXbWzcXVremove
XYZaZibaYremove $
ZZZaYkZYYremove .
WYabYibaXremove a
YYaaYlaXYremove it
ZZabXiaXYremove that
XXYaXpaZXremove the
YaZajZZZYrena*
YaZajZZZYrename
gbYYZXXZerene*
hbZZWYYZdrenewal
hbZZXYZZbrenewal $
fWZaZZZacrenewed
kdWVdbYZWrent $
acceaYVWcrent .
faYYeZbbVrent for
QkXcdbYaYrent from
YZZYXbbbhrent goes
hWaaYaaaYrent half
WfffXYYaWrent in
UkZaXabaYrent received
bWaaiaaaWrent to
XYaagZbaYrent was
XYZZVabblrent will
cfdZZYXYYrent*
kVaaYZbbYrental $
XiZaYYbbYrented
WhaaYZbbZrented out
iadZWcWXXrepa*
geZZYYabVrepaid
jZYZaYZZarepair
lVaaXZaaXrepair $
fXaaZaaaYrepair .
fYZaZZaaZrepair man
hXZaYaabYrepaired
iWZaYaabYrepaired the
eXfaUeXXbrepairs
fVYZYeZZdrepairs $
gXaaZaaaYrepayment
YfZYXcgZXrepe*
XfZZXcfZXrepeat
gVYZfZYZbrepl*
cYaagYZZXreplace
XYaagaaZYreplace $
jWZaXaaaYreplaced
iXZaXZbaYreplaced $
XdTlWXfXarepo*
XeUmWYfXZreport
XeXiZZeYWreport .
ZZYgZaZbZreport for
ebYZXYZgYrequ*
cdYZXYZgYrequest
bbYZXbZYhrese*
gfZZXZaZXresi*
cgZZWZabXreso*
hXaaZaaaYresoled
gXaaZaaaYresoled $
bhfWZWXXcrest*
ViaaXZbbYrestaurant
YYZZZaaairesting
YYZZZaaairesting @health and units
YYZZZaaahresting pulse
hWfZYZZaYrestock
hXZaYZaaYrestock $
ZZXXZaYalret
XhZZbZaaYreta*
fZZaZZaaYreti*
fZZaZZaaYretirement
bkZYXbXaXretu*
gYZaYabaXreturn $
gVdbcWYeWreturn .
bmYaVeaYUreturned
ehaaXZaYWreturned $
WiabZYaaYreturned my
bjYaVdaZVreturned the
XgaaZaaaZreturns
XfaaZaaaZreturns $
YdYfXfYZWreve*
WfagYZZaXrevenue
XiaaZZZaYrevenue $
beWeWXXYgrevi*
XkaaYZZaXrewa*
ZeZYXZYfari
WfaYYaaadri #
iWZZbdYZXribb*
hWZZcdYZXribbon
gYaaYZaaZribbon $
kXaXYXZYdrice
jWYaXaaaarice $
fXdYZaaaYrice for
aZabXZbYgrice it
WaYZYkeZWrid
WaYZYjeZXrid of
XXgYZYaberides .
YbccYZfXZrien*
XbccYYfXZrieng
ehZZXaZaXrieng $
aZYYaafbYrieng tien
eXXYbYXdfrigh*
dXXYbXXdgright
ZaZZZaZZiright @times and dates
cfXYXaXYgring
aWZZYaaairing*
ZXaaWYabjrip
XXbaXYabjrip off
haZZXYaZbro
iVZYYYZagrobb*
fVZYYYZahrobbed
hXaaZaaaYrobbery
hXaaZaaaYrobbery .
YZZZZaXajrobo*
ZZaZYZYajrobot
ZaaZZZYafrobot .
ZZaZZaYahrobot @asking
cfYYXgYaWrobu*
hWYYZgYaYrobux
gXaaZZaaZrobux $
ahZaXaaaXroi #
gfVXjRXThroi $
WYcdYeSbgroi .
VcgaWbWdcroi @asking
ZXZeXYZZiroi @buying
ZZaagaZaYroi @correcting
XWYaYkZdYroi @deleting
TZadaabadroi @family
WbYbZhdYXroi @giving money
gXaaXZbbYroi @meals and snacks
iWfYbXYYaroi @times and dates
XXacYiaaZroi @wages and income
YZZZZZaahroi @wishing and planning
YXZhYZaadroi bay
WXZZXkadZroi bo
XZZeYZZZgroi bot
aZbcYYhZXroi chi
aZgWZaabYroi cho
ZaYYZZaahroi chua
WXaaXXbZmroi dat
gXbZWeaZYroi di
YcZYZYaZiroi do
XYYaZkaaZroi go
ZYfaaZabYroi he
YZZahXbaZroi la
ZahXbZZbYroi liet
XgaZZYbaZroi mung
XYbbYibaXroi nen
YaahaZYaXroi nhi
YYaZkZZaXroi sua
YYZagZZbZroi tien
WXaeXZbagroi troi
lXbbVZbbTroi vua
WXYaYmYWfroi xoa
iZYYccYYXroll
kXaaXZaaYroll $
ffYYXYZZcroll*
gYZZZZbaYrollers
gYZZZZaaYrollers $
fZaaZZaaXrom
gXaZYdYaXron
cWfhUXXXfrong
ZYfeYZZaYrong .
efXXYYZZdroof
hWZZXaaabroof .
gXaaYaaabroof fund
ebXZbVYYgroom
cbXXbXZZgroom #
gXYZWYaafroom $
hWYYYabbcroom in
jYZaYZZZYroot
jYZaYZZZYroot canal
faZZYZaaZrope
gYaaYZaaZrope $
hXbaYaaaYroses $
kWZYWYYZgrot
iXaaZaZaXrot $
hXaaZaaaXrot mat
dgXXjWZZTroun*
egXYhWZZTround
dgZZWZaaXround $
fXaaYaaaYround for
XdaZfZaaXrounded
YWaahabbYrounded @repairs and services
YXaagabbYrounded up
hWZZXZZZerout*
gWYZYZaaeroute
fWYZYYaagrow
XkYfWXZZWroya*
gVaaZaaaYroyal canin
UmZfXYZZXroyalties
VlaZYZaaYroyalties $
gXZZfZYZYrrsp
XZgeZZZaXrua .
eSXZdhaYarua xe
gWYYXeZZerubb*
ZXYZYfZafrubbish
XgaaZZaaYrug
WaYYYjXYgrui
efYXZXYZerun
mWaaXZaaWrun $
biXYWXZZgrung
cfXgWaYZWrunn*
agZZYZaaYrunner
fXYfZbZaWrunning
XZXZZcaahruns
YYYaZZbbhruns out
gbZaXcZaWruoc
gZWWkYWYaruoi
XdZYYZaairuon*
XcZYYZaairuong
dhZZWXZZdruot
gbaZdYZZWruou
cfaaXZaaYruou $
hWaZZaabYruou ngo
XgZeYZaaYrush
dhbWTcXdZrut
gZaaZZaaYrut @insurance taxes and fees
WiaaZaaaYrut @savings and investments
jUeYYYaaZrut tien
WjZaYZaaYrut ve
hZaaYZabXrán
ZZYYZaZbhrét
XaZZZfYZerùi
gWbXaZdXarăng
jcYZWZZaZrơi
WXZZiaZabrưỡi
hXZZYZZZdrớt
bfZaYZaaXrừng
acfUVecWds
kYZYbXYZasa
gXaabZaaYsa @groceries
fXaacZaaYsa ot
gcXZdaXZWsac
iVaaYaaaXsac #
jXaaYZbaXsac $
cZhXWdaWbsach
fbVYWcYZgsach $
YaiYYZYbYsach chi
WhZaYYZbdsach cu
XVaaZZZblsach cua
YYaZcdfYWsach la
fYZaZaaaYsach luyen
XXeXZaYbisach thang
hXabaaZbXsach tieng
hYYZYYYZfsafe
gcaaYZaZWsafe*
hcaaXZaZWsafety
XZbWnbhTTsai
YffZXZZaXsai gon
ZZaYhaaZXsai muc
WXaaleYWWsai roi
ZZaZjXXaZsai so
abZZXagZYsai thi
UgWWfYVegsaid
YWZaiYZZdsaid $
XibbXZZaXsaid keep
bgaWdbaXVsala*
lWaaYZaaXsalad
kXaaXZaaYsalad $
dXgZYYaaYsalaries
ahXWedaXXsalary
dgWYbgYZTsalary $
XdXbdXhYXsalary .
YgZaZaabYsalary came
YfZaYaabZsalary credited
XkYYcZXZYsalary is
YgZZYZbbZsalary march
YgZaZaabYsalary of
XgaaYaabZsalary received
XWbbjaabWsalary to
WlXYcZabXsalary was
aYYZXZbbisalary will
hXYXadZXdsale
iWZZWYaaesale #
gaYZcXaaasale $
gVaadZbaWsale con
UjhcXYYaVsale*
YgZZZaaaZsalery
YfZZZaaaZsalery came
UihdXYYaWsales
WiZaZaZbYsales $
ZZfbZYZaZsales .
bZgWZaaaZsales since
WiYZaabbYsales today
gXZaYdaaYsali*
gXZaYdaaYsalik
XiaaYZaZYsall*
XiaaYZaaYsallary
XiaaYZaZYsallary $
gWcaZZaaYsalo*
XnZZYZZZXsalr*
XnZZYZZZXsalry
XnZZYZZZXsalry $
eXYfYZaaYsalt
gYaaZZaaYsalt $
XeeabUVYgsam
aaYYXZaajsam $
gYYZbZaaZsam @asking
UicdYYYaasam @giving money
ZYYYaZacgsam @wishing and planning
XYaaZaaagsam at
YfZaZabaXsam gave
XdVXbffXbsame
YgaaYdaZXsams*
YfaaYdaZXsamsung
eaXXgaZWbsan
hXZaeYabUsan #
faYYdfYYVsan $
cgabWXbbWsan bay
hXaZXabbZsan bong
WhaaYZbbYsan luong
fXZbdZaYYsan nha
XhZaYZaaZsan ve
jUYYccZZbsand*
hVZYZdZZcsandwich
haZYZYabYsandwich .
hXaaYZbbYsandwiches
gXaaZaabYsandwiches $
acZVjZXXcsang
aaWXmcYZVsang $
WiZaYabbXsang ban
XgaZZabbXsang ca
bXZZhZbbXsang chi
bXZaYZaagsang cho
cYYgYaabYsang day
YZaZXZcZhsang do
XhaaYbabWsang duoc
VkgZXZZaUsang gio
WYXZjdbaXsang hom
YYaZhZZbZsang huong
XYYalZZaZsang muc
XWZZWbaclsang nam
YYYahZbbXsang ngay
YaZZZZaagsang roi
YcYYhYYZcsang thu
XXZZXaYansang tieng
XYaZhaabZsang tiet
fbWhdXYZTsanh
hXaaYaabYsanh $
TSbcZXqUhsao
deZZcZZaVsao $
UWdcUbjVfsao .
ZaZaXakYXsao cho
aaYZYZibYsao con
ZZZWgZiZVsao de
ZZXaeZgYXsao ghi
YXhgZaXaWsao ke
aaYXYZgYesao no
ZYYgZYZaesao roi
aaYZaagZYsao t
ZaWWZanaXsao vay
UUXbVXZfssap
SVaaYYbbosap dong
YUaZZaZansap duoc
VUaaXabansap nhan
UYaaXZbbksap phai
bfbXaXWbbsat
VgeYZaaaYsat for
YgaaZbZbXsat vun
cebXebUWasatu*
cfbYbbVXasaturday
ciYZXZbbWsaturday $
fXaaXbbbYsaturday was
YXTbYZVimsau
afYWXeZZdsau #
naaYVYbYYsau $
cVWWadXjdsau .
TnaZXfaZTsau @giving money
WibaZYbaXsau cho
XYZYZYaiesau di
TVYYZYccosau dong
WjaaZabaXsau dua
WXbaZaaZisau hoi
ccYheXYZUsau khi
XVaYWbbblsau luong
UVWaYaccosau mua
XYaZYabbgsau phai
bWaYWabbgsau tien
UhZZZZbacsau tra
gXaaZZaaZsauc*
gXaaZZaaYsauce
fYaaZaaaYsaun*
fYaaZZaaYsauna
gYaaZaaaYsauna $
hXaaYZaaYsaus*
gYaaZZaaYsausage
bUYgVVZlcsave
dWZZYaaZhsave $
XYdcYYYiXsave .
ZaaaZZZhYsave it
ZaaaZYZhXsave that
jTVeXXadasave*
gUWfXYadasaved
kVaZZabbVsaved $
gXZZZZaaasaver
caUeYXaZhsavi*
XUZdXZZdjsaving
VVaaYabbjsaving up
ecVdaXbWdsavings
dhaYYaaaUsavings $
fUYccZYXesavings .
YXaYababhsavings are
UWYZXYaassaw
WYaaZYbahsaw a
XYZaZZbahsaw the
ZUTUhagfesay
gWZZaZZacsay #
XTXYlXfYfsay $
ZaYZYZfZcsay .
aaZZZagZYsay it
bYZaZaaZfsay song
VaVWgZXXosays
YYYYfYZZfsays #
UYYZhYZYjsays $
YXZZbZZbgsays the
kWaaYYaZYscal*
iXaaYZaaYscale
fbZZYZaaYsche*
hXaZYaaaYscheme $
WkaaYaaZZscholarship
XjaZYaaZYscholarship $
gWaZZabbYschool club
gWaaZaaaYschool dinners
gVZZdZaaYschool fees
jWaaYZaaXscooter $
VbYYWZaanscor*
WdYYWZaakscore
XYYZYaaajscore #
XXZZZZaajscored
XXZZZaaakscored #
haZZYZaaYscou*
ajVbXhXbSscra*
WgYZXiZcWscrap
aYZaYgZcYscrap that
ZWZaZibZZscrap the
dfaaXXaYZscratch card
XYabXiaYascratch the
XhZZaabZXscratchcard
gXYdZZaaYscratchcards
ccZcbUcWbscre*
cVZdfaZaWscreens
gaaaYZaaYscri*
hWZZXgaZXscru*
eYZZYgaYYscrub
gXaaZZbbYscrubs
eYZZZZfZYsd
SaYdTYYarse
UWaaUaacose len
VXaaZZbbise mua
bYZZZZZafsea
XZjXYZeZXsear*
XZjYYYfZYsearch
dYfdbVVXdseas*
dUfccWWYeseason
dYXXXZbaiseason #
XYhdYZZaYseason .
fYYYfZZbXseason pass
gTYYafYYdseat
hYaaYZbaXseat #
YZaaXaaahseat is
hUaaYbbbZseats for
ZcaZYaZfZsec
eaUadcWbbseco*
dbUaecWbZsecond
YYaaXZbbhsecond floor
jVaaXZaaasecond hand
iWaaYabaXsecondhand
XcZZYZaagseconds
gaZZYZbbYsecu*
gZZZYZbbYsecurity
aWmUVagUdsee
YZeaZagZVsee @asking
YYYZZZeZgsee @feelings and greetings
bWfWXddYbsee @times and dates
ZZjZZZZZYsee all
ZabXZZhbXsee last
ZZhXZYeZXsee my
ZahYaZZaXsee what
YYXaZZYalsee you
gWaZZdZaYseed*
TVaaYZbboseem*
TWaaYZbboseems
VXaaZZbbjseems a
VXaZZZablseems fair
XYZZfdYYdseen
YZaaagaaYsees
XgfYYZbaWsell
VdXcWeZZfsell*
aYZZYfaabseller
UfZZXYaahselling
YXaaZZaagselling some
jZZadYZZVsen
dbXYfYYZasend $
YaYZaagaYsend a
YccYYYXZhsend me
ZZZZaZYagsend my
ZYdYYZYbgsend the
gaYZYZYYdsend*
iWaabZaaXsens*
cmYYYcXYXsent
bnYZbXaaSsent $
jWYYZaabZsent .
fXaaZabaYsent anna
XfaaYZbbZsent her
WkabZYaaXsent his
SrZaZZaaUsent me
hWaaZaaaYsent mum
hXaaaZbbWsent my
aiYaWXaabsent the
aWdaYYYagsent to
pYZaZUZZYseo
pYZaZTYZYseo $
cfWYTcYYhsep
jUYYXYaZhsep $
UpZaYZabUsep cho
ZYXYadbafsep chua
VnaaYabbTsep thuong
UeZZYXbbhsep tra
ZdZYZZiaXsepa*
bZYYZZhbYseparate
ZWgcdbYZWsept .
bWefaYXZbseptember
fdXYdWZZbservice
gdYZaYaaWservice $
YhYZccZZWsess*
ZfZZccZZWsession
cZTaiVbXgset
dfYYVYYZgset $
faZaXaabXset .
WiaaYbbbWset @times and dates
WXaYXZeajset a
XZaaiZaaXset it
kUYfXZaaXset me
gYaaYaabXset of
XYYZjYZbbset the
gaZaYaaaYsets $
ZlXYaYdYVsett*
amZZWZaaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
dgZZXZZZZsh
hWZaYZaacsh $
fXZZYYaZgshak*
hXXbcYZZcsham*
hYXbbYZaashampoo
gYaaZZabXshampoo $
ffVacWdXYshar*
dfaZXaaaWshare $
fbZfVZZbWshare of
gWaZZbbbYshare phong
ccYYgZYYashares
fYaaZZaaZshaw*
fYaaZZaaZshawarma
WeZVdfVccshe
UjdXbdZZUshe @giving money
YhZZZYbbYshe @loans and debts
VfeYYdZaWshe @wages and income
WfZacaaaYshe gave
WgYaZdaaYshe paid
XgabZZbaYshe sent
WbYXcbaZgshed
gXaaYaaaXsheet
fYaaZaaaYsheet music
hXaaYaaaYsheets $
fWZZeZZaYshelter
cdYYXYYgashes
YgZbcWXZdshif*
ZgUZcXYZeshift
YjaaXZbbWshift $
faaaYabbXshift .
aXZYZaabfshifts till
gZYXecYXZship
YgaaXZabZship #
faXXdeXYXship $
haYZXYZZcship*
gXZZYZZacshipping
edYZcbZZVshir*
gWaaZaabYshirt for
fcaaWZaaXshirts $
bXYZYYZZkshoe
VYZZYZaalshoe size
gaZXacXXcshoe*
gaZXadXXcshoes
jZYZUdZZashoes $
VhYbYcbaZshoes i
fXaaZZbbXshoes were
acXbfcYZVshoo*
gXaZXabbZshooter for
fgYYbWaaWshop $
XZbfUabYeshop .
iUZaZZabZshop for
ViZaXcaaZshop hoan
WfaaZabbYshop on
gWaaZZabZshop rent
dagcXaWWZshop*
eehWWcYZVshopee
UkYaYbaaZshopee hoan
WcfYfYZZWshopping .
hVedYYZZWshops
iVZaZZbbZshops $
ZaXXfXZagshor*
UdYYeXZaishort
WWZZaaabjshort $
eYZZYhZZXshot
YZZaahaaYshot of
TWXVoecXcshou*
TUXVqbcYdshould
UWZarYabUshould be
eYZaXYabfshould get
ZaZahZaaWshould have
WaWXTYgaoshould i
YYZaiZZaYshould read
XZaalYZaXshould say
ZaZbXhZbYshouldnt
ZaZbXhZbYshouldnt be
ahZZYdZaWshov*
YcnaYacYPshow
hbeYUYacWshow $
ZahWaZYbYshow .
ZYgaZaZbYshow all
gWZaZZabashow but
VjXYZbacYshow dam
WVieYYfbVshow me
ZZfYYabbZshow only
ZZkXZZZaashow the
YafYaaZbashow us
ZYhWbaZbZshow what
fZXYbfYYYshow*
XgaaZaaaXsick pay
ZiWhVXYYbside
XXYeZaaafside .
VkYfYZZaXside @work done for others
WjZaZaaaYside gig
XgaaZaaaYside job
gUbXgcWYbsieu
iWYYccaZWsieu am
fUbXgcWYcsieu thi
YgZZXZgaXsign in
ZfccaXdWYsign*
ZYZYZZfadsignal
aZZYaagaYsignal .
WhXYdbYZasigning
jXaZYaaaYsili*
kcYaWbZaUsim
gaZaYaabWsim #
fXaaZZaaZsim card
iVZaZZabZsim du
UZkjXWWYbsinc*
UZkjWXWYbsince
XXcbWaaaisince #
YYfaaaaaZsince christmas
ZZZiaaYaXsince i
ZZfZZaabYsince last
YZiaYZabXsince monday
ZaWfZaaaZsince october
YYgZZaabYsince spring
YbgcYYZaXsince the
gcZZXbZaXsing*
deYVZYWbfsinh
dTfZhYaaVsinh $
fcZbXZaaWsinh .
iWaaYaZbXsinh cho
fbaaZaabUsinh gioi
VWYXYaaZqsinh nam
dbVVbbYYgsinh nhat
kWabbYaZWsinh to
iXZaZZaaYsink
jXZZYZZaYsip
iXZZZaaaZsip $
gaZabYaaWsis
cdZabZVbasist*
ceYbVbVcdsister
edaZZZbaUsister $
gWaafYaaWsisters
XfaaZZbbZsite @wages and income
agcaacYYUsitt*
jUYZbdZZXsitter
hWaaYZbbYsitter $
UjdbaYZZXsitting
XgZaZaaaZsitting $
bgZZXcZZXsiu
fbYdYYZaXsix
kbYYXZYXdsize
iZYYXYZZesize #
gcaaYYZaYsize $
hWaaZaaaYsize l
haYYZdaZXski
fXaaaZaaYski pass
faXXgeYYVskin
iXZaYZaaYskin $
fXZZYZaZfskin*
fdXYWWXlXskip
ZaaaYXZiZskip it
gXZZaaabYsky
fXZZaaabYsky sports
ceXYZXXYjslee*
VcZZZZYZksleep
WYZZZaZaksleep .
WhZZcZaaYsleeve
iYaZYaaaYsleeves
ZcYYXYaZislep*
YbYYYYaajslept
XaZZZaaagslept #
hXaaYaaaYslid*
hdYbXeYXWslim*
fbZcZYZZYslimming
gfZaXZaaVslip*
chZaXZaaWslipped
VjaaYaaaXslipped me
XgYZXZYZhslow
YZZZZZbZhslow*
gXaZZdZZXslus*
bgYYXdZZZsmall
fZYYYYZZfsmas*
YYZZaZZZjsmel*
YZZZaZZZjsmell
XZXgZXYYjsml
cdYXWbYYhsmok*
fXaaZcaaXsmoke
YYYZaZaahsmoking
YYYZaZaahsmoking #
hYaaXZaaYsmoothie $
gaXXYbZZesnac*
fUYYZcaaesnacks
gXZaYdaaXsnacks $
dWZaYZaafsnacks .
dgZZYYaaXsnow
ZVZdfdZUcso
cZYYhaVWfso #
fbVVmVYZYso $
UVZYgfYYiso .
faZYYXaXfso @asking
aVXYfdbXcso @correcting
XaZZWlaZYso @deleting
gYbYXaabZso @meals and snacks
VbXdgacZXso @receiving money
hYbaXabbXso a
YXbaiZaaYso change
WeYYfYfaWso cuoi
ZYaZZhaZZso delete
bWaYXZZbjso dien
XeekWWWYZso du
VagjXXWaaso far
YZkZYZZbXso hom
ibdWVTbZeso i
aXaagZZaZso its
WXaZiZabZso make
hWaaYZbbXso mi
gZaYYZaabso much
WWaZXZcZlso nha
XXZZZfZahso ra
ZYaaYgaZZso remove
XYeahYaaWso roi
ZZXiZZZbYso sanh
hXeYXYZfVso sinh
YXaaYhbbZso take
cVfkXYXaWso thu
TXVckeiXUso tien
XiZXWbbbZso tiet
WjaZXYbbYso trung
ZZehaaUcVso voi
gaYYYYZZfsoap
hVZaZZaabsoap $
TigYWXZZesoat
WjaaXaaaXsoat ve
YfaaZabbXsoc
biZZXYaaYsoci*
XiaZYZaaYsocial
gWYYddYYZsocks
gUZZcdZZZsocks $
gXaaYZbaYsoda $
bfZaWXaadsofa $
cfZZcYZaWsoft
gVZadZaaXsoft play
icaaWZZZWsoft*
jYaaWaZaYsoftware
jYaaWaZaYsoftware update
bWZYeXZZisoi
bfZZbZZZYsola*
bgZZbZZZYsolar
RqbYXXZaasold
UkaaYaabXsold #
RraaXabbVsold $
XbZdYZZZfsold .
VlaaZZbbWsold a
XgaaZaaaZsold eggs
ToaaZZbbUsold my
XgaaYZaaZsold one
iZZZYYbbXsold out
XhaaZZabXsold some
TiZZWXabisold the
fYZZdZZZYsold*
gYZZdaZZYsoldering
dfaZXZaaWsom $
WeZZfZZZYsom .
WhUbTacdesome
YZaZZZZZisome music
YfVUYYjbcsome*
TdYYYYfZhsomeone
UjabaaabVsomeone bought
ecXWVWidYsomething
aaYZaZhZYsomething .
aaYYZafaZsomething @asking
cfXZbbXYZson
aiZZeYaaTson $
ZgZfYZZaWson .
YZaZZaaafson is
iVaaYaaaYson lai
YXZZZabbgson turned
baVbUVfgbsong
aaZZaagZWsong thi
WYZZYZaalsoon
YZZZYZaajsoon .
VaXXgcWddsorr*
VbXXgcXdcsorry
YfZaWYaXhsorry for
XZbbgabZXsorry it
cUYXfZYZjsot
aWZYWaZZnsot #
gXZaZabbWsot mua
acWXeXcXhsoun*
XgZaYZaadsoát
ifXYeWYYVspa
gXaadXZaYspa $
WgaaYZbaZspace @rent and housing
XgaaYZbaZspace rented
fbYYXZiZWspan*
dbYZYZiZWspanish
ZaZZZafZZspanish .
cgXdXeYYWspar*
ZgXdXdZZXspare
hXZaZZaaZspark
bXXXXXhcfspea*
YZYYYZiYfspeak
WYYZiYZYfspel*
XYZZhYZZdspelling
fPckXXXYespen*
SVcjXZVZlspend
XWVZYbYcpspend $
WYWhZZbZespend more
YaaiaaYaWspend on
XYXYaabYkspend over
UXamdbcXTspending
YZXhZZeZYspending .
YaXhZaaaYspending this
kRbgYYYaZspent
nSWYZabbbspent $
iZZYaaaaWspent about
jZXYaZbbWspent my
aYdhYZZaVspent on
YaahaaYaXspent today
gXaaZZaaZspf
dYUeaZfXaspli*
WgYZYZZagsplit #
hcZaYZaaWspon*
hXaaZYaaYsponges
fXaaZZaaZsponges $
WfaaZbaaZsponsor
iVaaZZbbXsponsored
YffXYZZaXspoons
aeYfYZZaXspot
dgYYeXYZWspot*
jVabYZZaYspotify $
XgaaYaaaZspotify royalties
gXZZbZaaYspra*
edXYVYYZisqua*
fWaaZaaaZsquad
dfZaXZaaXsquared
XYZZZaaajsquats
YYZZZaaaisquats .
gXZZYYZZesque*
gYaaZZaaYsqueegee
dVbbXXaahst .
mUZaXZabYstaf*
nUZaXZaaYstaff
jVZaYZaaZstaff @wages and income
hWaaZaaaZstaff wages
dfXXVbYZestag*
ddYYWYZZgstage
agZZYabbXstall .
hVYdVaZadstam*
hWaaZZaaYstamp
hWYdVaZadstamps
jVbaZZbaWstamps $
geZYXbZZYstan*
dgZZXaaZXstand
iWaaZZaaYstanding
YYZZZZZZkstar
VVZbTZdelstar*
VWaVVdefhstart
YYYYYYedfstart .
YYZZZcZagstart @times and dates
dbbfYYYaWstarted
ZYbgZaZaYstarted .
WVXYXZeanstarts
XXZaaaabhstarts #
YYZZZaYbhstarts @times and dates
WYZZYZbakstarts at
bgUjUVWccstat*
ZhaZYZaaYstate
WhaZZaaaZstate @savings and investments
WhaZZaaaYstate @wages and income
WgaZZaaaZstate pension
acXdXYYafstation
edXiYZYYWstats
ZhWiXZZbWstay
YaXbfXYYestay*
YdZZgZaaWstayed
YYZZZaaaistaying
YXZZZaaajstaying in
gbdZWeYYUstea*
hWZaYdaaXsteak
gYaaYZaaYstee*
gXaaYZaaYsteel
ZWZZYaaajstep*
aWYZYaaaisteps
WXZaZabaisteps today
iXaaYZaaYster*
iXaaZZaaXstet*
iXaaZZaaXstethoscope
efYYdYZZWstev*
kVZZdYaaWstic*
gXbaYZabZsticker
hXaaYZaaXstickers
gYaaZZaaYstickers $
hXaaYZaaZsticks
VWYbUVcgnstil*
WVYbUVbgnstill
cVZaZaZZhstill $
VYZYZaaamstill @loans and debts
ZaaaYZaZgstill awake
ZYZZZZaahstill has
XXabZZaahstill hasnt
XWaYZaaakstill owe
XaZYZaaahstill owes
WlZaYZaaYstip*
XlZaYZaaYstipend
XkZaYZaaYstipend $
XfaaZaabYstock photos
gXaaZaaaYstocks $
gbZZYZaZYstok*
hbZZYZaZYstokvel
YbVVWVWtdstop
aXYYaYYoWstop .
ZbZaYZZZgstop @buying
aaaZYZZgYstop @correcting
ZYZZaZZjXstop @feelings and greetings
ZbZaYaZZgstop buying
ZZZZZZZiYstop stop
ZZZYYYZdhstop the
dVfXXXXgdstop*
fWaaYZaadstopped
fYaaZaabXstopped for
ZafYaaZaZstops
hcZZYZaaXstorage
fdZaYZaaYstorage unit
dbXYaZYZgstore
gWaaZaaaYstore $
fUYZXYabistore .
ifXXabYYWstra*
hXaaYZaaYstrap
agZZYaabXstrawberries
efceUWYYbstre*
ciYYYZaaXstream
afXYXZZZfstreet .
hZWXZhXWbstri*
ZcYaXjaYYstrike
ZZZaZfaZastrike out
YYaaYhaZastrike the
hWaaZZaaYstring
jWZZeYZaWstrings
gYaaZZaaYstrings $
iXaaYZaaYstrips
hYaaYZaaYstrips $
hXZZYdaZYstro*
fYZZZdaZYstroller
cbXXZYgYbstuc*
cbXXZYgYcstuck
ZZaabagZYstuck .
XcZZZaaafstuck in
adZZgbZaUstudent
XfaaYaabZstudent $
VhaaZaabYstudent finance
WhaYXYZafstudents
iXZaVcaaYstudio
gVaaaaaaYstudio #
bTiZcZcVastuf*
cSiZcacVastuff
kWXZWgZaXstuff $
XZhdYZZaXstuff @asking
YXaYaXgadstuff from
YagZZaabZstuff i
YaZagaZaYstuff to
gWaaaZabYstun*
gWaaaZabYstung
gXaaaZabYstung $
cehSaZdWXsu
ehYZXYabVsu $
eWgZYXXZfsu .
WeYbXYZbhsu @health and units
WgYZXZZbgsu kien
WgeYZaaaXsu thang
cWYZnadWVsua
eVZffYZaWsua #
hXXYhhWXUsua $
XbbXcVeXgsua .
ZbYefYZaWsua @giving money
haWWfYfZVsua @times and dates
UXbakZbbYsua an
pXcaSaZaWsua anh
ZgaZZYaaYsua ao
VXabkYabYsua banh
VfYeeYZaXsua bo
hWZaWgYZasua bot
SWbapWbbXsua ca
gWZZcYeZXsua cai
cZZZgZabWsua cho
dXZgWZabYsua chua
VWabkZbbXsua con
iYaaWZaaZsua dau
XWaZkdZZXsua di
dhaaVZZaXsua dien
ZYZafZZaasua ghi
YZYbiYbaYsua gium
VXbbjZbbYsua grab
XYZaiYbZZsua ho
UXXboUgZYsua khoan
fTabiYZYYsua lai
TSaaraabWsua luong
cgbaXZaaXsua mai
nbXXTYYaesua may
XXXYjZhaXsua ngay
gbeZWYZZXsua ong
iWbaXaabYsua quan
YYZYgYgaYsua so
gYaaXZaaZsua tam
YZaahZZbYsua ten
eXgZWZabYsua thang
WWaalZbbXsua thanh
QVaarYabXsua tien
VXaaiZabZsua tra
hdcaOaYZesua xe
acVbeWWYisuat
eeaaVabbVsuat $
fZgXVWXYisub
hdZaXZaaWsub $
jcZZXYZaXsubs
hdZZXZaaXsubs $
gYiYXXXYcsubs*
mWZaYZZaXsubscription
kWZaZZaaXsubscription $
ZZjZaZYaXsubscriptions
fXaaZaaaYsubway
jXaZZaabWsuc
iXaZZaabWsuc khoe
daYYaYZZfsugar
cXZZYaaahsugar #
hYaZYZabYsui
gcaaZYaaWsuit
iWaaYZaaYsuit $
fXaaZaaaYsuit for
XdWkaZYaXsum
aaXgaZaaZsum of
ZadlVWbVZsumm*
XYWoZZXXdsummary
YZYlaaYZXsummary .
fZgXYZZaXsun
hYYYYeZZYsunb*
YfcWgbUZasund*
XfbWebUaasunday
afYZeXbaWsunday $
bUeWfbXbcsunday .
gXaaYaaaYsung*
gXaaZaaaYsunglasses
XYaaaaaagsunny
XYaaaaaagsunny .
eXYZbYaZgsuns*
eWYZbYaZfsunscreen
iXZaYZbbXsunscreen $
kWaZXZbaYsuoi
fYaaYZaaZsuoi $
fYaaZZaaYsuon $
ceYYXYZYhsuon*
beYYXXZYhsuong
gYaZZZbbXsuong $
YZZaZaabgsuong mu
jXfYXYaaWsupe*
iUfYYZaaXsupermarket
iVZaZaabZsupermarket $
cVdbcbYZasupplies
eVZZdZaabsupplies $
XYYYYYgaisure
ahYdXXZZcsurv*
WfYcYZZadsurvey
XgaaZaaaZsurveys
fZaaZZaaZsurvival
iWaZYZaaZsushi $
ZaWacYYZhsuất
kaaaWZZaXsv
iZZaYZaaXsv $
adZZXYZZgswar*
feYdXaZZVswee*
gXaaYcbZXsweets
agZZYZaaZswep*
agZaYYaaYswept
gXbeXZZaXswig*
gXbeYZZaYswiggy
hTbaaZZZcswim*
gUbabaZZcswimming
iXZaYZaaYswimming $
hYaZXabbXswimming was
ZeWYbXbXfswit*
ZdXYcXbXfswitch
YaYahZabYswitch the
YZaaYaZZhswitch to
XgaaZaaaYsyndicate @receiving money
YdafXZaaXsyru*
YdafXZaaXsyrup
ZWagYabbZsyrup $
cYfZXZbWbsách
ZZZfZaZaZsánh
ZcYaaXZZfsáu
gXabYaaaYsên
gXaZaZabYsăn
gVbYaXZdcsơ
cfYZYabbVsư
eUXZcdYYfsạn
WVZZYZZelsắp
hYaaYZaaXsắt
kZaaaVZZZsẹo
WXaaXabbjsẽ
ebXYWbZZfsếp
bfcZYZaaWsỉ
XYXaeaaWisố
cWaZYaaagsốt
XegUUgdWasổ
gXaaYabbYsở
fYaZaaaaXsức
hZacVeXXasữa
XcggaYaVVt
ZfbidUVZVt #
aeicTWYaZt $
eVgedWYZVt @giving money
YZgcZYZbYt @groceries
aXYfaabbYt @health and units
aYhXaZZaZt da
YZgcYYZbYt tieu
gWYYbdZaYt tra
YZfYaaabat xem
WbgbbYZWcta
jaZeVXaaWta $
TTkfTbYbhta .
ViabZZbbXta @buying
XgZaZaabYta duoc
bfXZaWZYftabl*
YgYYcXYZetable
WfaaYZbaatable .
YUbbYaabhtable for
gVaaXZaadtablets
jWaaYZaaWtablets $
dWZaYZZZitabs
XYZaZaZajtabs open
ZhaaXYbaZtac $
VWXeiYjZVtach
WYYfhYYbYtach ra
ZZZYaagbZtach tien
dfTgQXdVjtai
idaYXXaaWtai $
XXYgYgZZZtai .
eUWZVVfXotai @deleting
VgaaaaaaYtai @rent and housing
ZZYjXacZWtai chinh
beVYSTeXptai khoan
fbaZZZZbWtai lieu
gZYYVeYYetai nghe
TjaYYYZaetai nha
YdaZYYaaftai xe
gYaaYZaaYtail
gXaaYaaaYtail*
SXVdXtaZZtake
XZYdXkZaXtake away
YVcYUlXbetake it
XYZbYiaaZtake off
ZaZaYhZaZtake one
WWZaXqaZXtake out
ZZZaYkaYYtake that
ZWYdWoZZWtake the
daaeYWXYgtake*
gZYaaYZZctakeaway
iXaZXZaaatakeaway $
afYdYZaaXtaken
YVaaZZabitakers
YWaaZZabhtakers .
UecdbdYXXtaki*
UeceadYXXtakings
XhZZZabbYtakings $
XcXYXXkXgtalk
bWYYbXchZtalk*
eYYYXZefXtalking
ZaYYZZegYtalking to
XXaaYaaaitall
YYaaYaaaftall .
XaYgYZZaftall*
fdaYXdUbatam
iVabZabaWtam #
iYXYZeYYZtam $
WXZZaZYantam hinh
YkZaXZbaYtam ung
gYaaZZaaYtampons
bbcWcZXXgtan
WgYZbaZaatan #
bbYZTXaaltan $
gcdZVfZYTtan gia
WdYYeaXYhtang
cfYYVYaaftang #
RnZYTWaaltang $
bWaaXZbbgtang ban
TnZYdZabUtang ca
jVabYZbbXtang co
VeaZfZZZctang gia
YYYgZaZbbtang hay
cTaXfWbagtang len
WVbZfZbbftang tien
hbYZbYYZZtank
eYVZVdeVgtao
gdZZZZaaVtao $
hWZZYeZZYtaob*
hXZZYeZZYtaobao
gcXWaaVXhtap
jVaaYZbbXtap #
ghZZVYbbVtap $
XebXdXXZftap .
eTYXbfYYftap gym
WaXaYbZaktap phim
kWZaXZaaYtape
iXZZYZaaZtape $
fXfYZaZaXtarg*
fYfXZaZaYtarget
baZZXYaagtash*
gaZaYaaaYtast*
fbZaYaaaYtasting
dbcbSbeUdtat
gdZZXYZaXtat $
XagdYfXZUtat ca
bfZaYZaaYtat nien
gUWWbcYedtau
gYbaZZaaXtau cao
aiZaYZZbYtaug*
ZhZaYZZbYtaught
XXZZZZaZktavi .
XYbafabbXtavi @correcting
ceZXVdYYetavi oi
facdbUUXdtax
hWaaYaabXtax #
qTZZWZabXtax $
ZZXfaaZaatax did
VkeaXYaZXtax refund
iXZaYabaYtaxes $
eYdXgdVWYtaxi
fcWYfaYVbtaxi $
ageVZfXWYtaxi .
hYaZYZbbXtaxi home
aXZahZabXtaxi to
gXaaYaabXtaxi ve
hXZaZZbbXtaxi was
cdWZVdZeZtay
ejYZZXaZVtay $
ZfYZYeZZXtay @giving money
cfZaYYaaXtay cho
aeZZZXXYgtay di
XgZaZZaaZtay tip
hXZaZZaaYtay trang
hWbZZZabYtay voi
eaYSZdZccte
kTbaZZbaYte #
fbYZeYZaWte $
dfaZdVbaTte .
dWZYXXdZhte @times and dates
kTYZcdZZZtea
jVZZWeZaZtea $
ZfWeYWgZXteac*
YdZYZZhZYteach
fWaaZaabZteacher $
WgXfYZZaYteaching
XfZZZaabZteaching .
hVaaZabbYteam $
YYaaaaaagteam scored
ZZaaZfaZYtek
daYcWWfWftell
XXZcZYdYgtell me
gYabaZZZYtell my
baaYZagaXtell you
ZcYYWZZZjtemp*
XYZZXaaajtemperature
YYaaZaaagtemperature #
YZZaXabagtemperature was
hXaaZZaaYtemple
gWdUeZUUkten
hYaaYaZbXten $
YZaafZabYten .
ZZbZaaXagten @asking
YZYZhcaaXten @deleting
aZXZZZXZlten gi
YZYZhcaaWten khoan
hYaaZaabWten mien
agaXcWZabtenant
XgZaZabbYtenant in
UlZbXZbbYtenant paid
eXZchYZYXtenn*
kWZZYZabYteo $
ZYdddVcXYterm
dUhedXaYUterm .
agZYXcaaXterr*
fYYYdYYYctesc*
fYYYeYYYctesco
hYaaYaaaYtesco $
eaUbUjXWgtest
mVaaXXbbWtest $
UbXZZeZZitest .
XZZZZbZZitest*
XZZZZcZZhtests
YZZZZcZZhtests .
ahafXVUXdtet
ejZYWYbbUtet $
WgdWcXZZdtet .
ZWYaZZbbhtet nam
WcYYYZZZltet nay
ZZZgaZZaatet toi
fYaaYZbbZtetanus
WgaZYZZadtexa*
WgaZYZZactexas
aaYYXZZZltext
jYZZcYZZWtext*
lVZZcZZaWtextbook
gYaaYaaaYtextbook $
aZgecWVXbth
dXZiWZXZcth #
bcXZUZbbgth $
aUeXhYYZeth .
bahWZaZbXth ?
bXiZYaaaXth nay
aZYafaaaZth not
gWdWWgeYVtha
hVZZdaaaXthac
gVZZeaaaXthac si
ebagXYYZWthag
XebgZYZZXthag nay
heVcYcXWathai
gbZXWXaYfthai $
UjZYdYaaYthai san
ffcZVWYabtham
fWdaZZaaYtham khach
hVaaZaaaYtham quan
hWXhZaZVathan
XZegXXaYdthan $
iVViYaabWthan @times and dates
ZaWhaaabYthan last
aZegVZYYathang
ccfeXaXZUthang #
eUlkZXZaNthang $
fQafTXeagthang .
WjZYZabbXthang bai
kWZXYXZeathang chau
YfXYYYaagthang chua
hbbWXYZbathang co
WhZcZabbWthang con
agXXYZhaXthang cu
WaXhZabbYthang cuoi
WWXieaabYthang dau
WlZXcaabUthang do
VfYYhZabWthang hai
WiYYaabbYthang keo
gXZZYabbZthang lon
YhZYZabbYthang luong
cgWVVZbbgthang minh
baVjaaXaXthang nao
ebchUaUYathang nay
YYYYaaabhthang nhac
eaceYYZaUthang ni
iUXYcabbYthang phu
XYegYYXZdthang roi
TTYXVacctthang sau
fWeYZcaaXthang tam
heZXYaaaVthang ti
XYWhZaaadthang toi
XXdZbaXbfthang tra
SffcecaYRthang truoc
YVaXaaabjthang tuoi
VhYYYeadWthang ut
UZXVsZYZbthanh
SWZZmYabcthanh #
MQabzZccUthanh $
YYZbfZbbZthanh @gifts and occasions
ZZZahZYbZthanh @giving money
YaaahYaaXthanh @meals and snacks
aaZagZaZXthanh @times and dates
ZaZagYYbZthanh chi
kXZaWZbbXthanh hoa
YgZYWZZbethanh long
XmaZVZbbVthanh ly
YYaahZaZYthanh tien
iicXQfZaRthanh toan
ddXWVWWclthank
deYXXXXcfthank you
geXWSVYghthanks
geWXUWYgethanks .
icXYbWYiTthao
gcaaYZaaXthao $
iWZdYaZaXthap
gXaaZaabYthap huong
TSZVhjVkathat
YZfXjhYVTthat $
UUUVdiXjhthat .
fVdTbZVffthat @asking
YYZabYbZgthat @clothes and shoes
ZaZaahZXYthat @deleting
YZZZfeaZYthat @drinks
aYYZfgZZXthat @meals and snacks
XYZabYaZgthat @shops and brands
YZZZfdaZYthat coffee
ZYfYYXchXthat i
XYYdfYYgWthat in
XhaaYaaaYthat nghiep
WXYYcgYkVthat one
YYabhZbZXthat ra
YZaaXZbbhthat shop
ZZaahZaZXthat should
ZaaahZZZYthat to
eVVWdcWefthat was
eYUUadadethat*
cZUUadaeethats
jdaaYYaaTthats $
YZYZZfceWthats not
XgYgUXZZdthau
WgaaZaaaZthau @giving money
XWZhYZaaethau con
caXYfZWYdthay
UkYZmXZaRthay $
bXZfXgaZXthay .
hWaZYabbXthay binh
gXaaYabaXthay bo
hWbbYZbbWthay bong
iWabXZabXthay cai
gXaZYaabZthay day
SVbblYbYdthay doi
iWaaXabaXthay lop
gYbXZaYYdthay nhot
fXaaWZbabthay ong
afYcZXYYcthay pin
hXabXaabYthay toc
fYeaYYZaXthay xich
ZYcYgfVVcthe #
YafSblVXathe $
WbfbTTebfthe .
ZaaaaeVbdthe @alcohol and going out
YcbbWbfUbthe @asking
UbddaYWbethe @baby things
bbWdddZcSthe @buying
babZgfVWXthe @clothes and shoes
WfWXbdcZbthe @correcting
XfWWgdYdVthe @cosmetics and hair
ZdacefXYTthe @drinks
YgVXdYceYthe @electronics
fcbbYZVYathe @family
gaXYacYYbthe @feelings and greetings
icYaXcZZVthe @friends and flatmates
ZceXYcfYVthe @giving money
ZbWagdWdXthe @groceries
cZdZTeeXbthe @health and units
UfbbYcVbfthe @insurance taxes and fees
iVZdbZZaXthe @loans and debts
WfaWggWaVthe @meals and snacks
gTWdabcYathe @refunds and paybacks
dYXceeYZUthe @repairs and services
dYZdfZWYZthe @selling and takings
TfXdffYXWthe @sports
VfYXaYdXgthe @subscriptions
aadbddXZUthe @times and dates
aZZaffVVcthe @transport
bcZZfXaXathe @travel
ZRfVfeZXgthe @wages and income
gdVVWfXZethe @weather and sport results
gcaaUYabZthe a
YZYZhZabYthe amount
WcXYbWeYhthe app
ZbbcUWYedthe baby
dUXbaaaZfthe babysitter
SgZYVaYdithe bank
YfZZYZabathe bbq
ZYYcZZXZithe best
bgYYXaeaVthe bet
kYYYWZceUthe bill
dYXYfYaabthe boiler
ZYZZZaZZhthe cake
XgaaaZbbYthe candles
hZYXZcXZcthe cao
eacccUYZathe car
ZfaaYabaXthe card
aaXXaahaZthe categories
gZbbWZaaYthe chain
WfZcaZaaYthe chair
agbbXZaaXthe change
gXZaZZabathe charity
bXZagcZaXthe chemist
hXZaZbbaWthe cinema
XhZaYZYZdthe co
YYYZehaZXthe coffee
YffYWZYabthe council
aWYZXYabkthe course
fXaaYaaaYthe crew
ZbZaYahZXthe currency
YeXhZYZbXthe damage
YZXYjZfZWthe date
acXYbXZZhthe deposit
jXbaXZabWthe dien
YdXYZafbYthe difference
gXZaZZbbZthe driver
ZXdgYYaaYthe duplex
XZXbiiZYUthe end
XZZadfaZYthe entry
aaYXaaXaithe exchange
fXaaZaabYthe farm
gbXYdZYaYthe flight
WdZahYaaXthe flowers
XYZYZaabhthe flu
gVecXbZZXthe food
acXXdXZagthe game
bgaaYYaZXthe gate
gWbaYabbYthe gig
gWabZZbaYthe girl
gXaaYaaaZthe girls
gWaaZZaabthe grandson
XYaYiabbYthe groceries
iZZZXYbbXthe guy
fXZdZZaaXthe hall
gWaaYbaaZthe hospital
dRYcabYZithe house
ZdXYWYeafthe jar
YYYYfYiZYthe jars
eXYbXYYahthe job
fbZaZZabXthe kid
bgZaXabbXthe lady
XaaZWacZgthe language
XUibefUaXthe last
XYdfZcZZXthe lego
YYgWYgdZWthe list
ZgZaXZdaWthe little
hVZdZZaaYthe loan
fZaaXZaZZthe locks
WgaaZaabYthe logo
fZZaYcabWthe lot
gaaZZYabXthe machine
ZgddXYZaYthe market
XXaagabbZthe meal
bUfXZgYZcthe money
cfeXabXZUthe month
aZVjaaZbXthe most
YXZfXXqYTthe nao
YgZZYbZabthe neighbours
gWfaWaaaXthe nho
XZaZhcZZYthe note
ZZZaYZZZhthe notifications
YYXfdZYabthe numbers
deYadbYaTthe old
VZccfcXYZthe one
XhaaYabbYthe open
YaYYfdYYbthe other
ahaaYYaaYthe pair
aVYdXZaajthe party
bWaaYZaafthe plane
hXZaXZbaZthe plate
dVfYcWXdbthe plumber
eYZZYagZXthe pound
YbeYWXaagthe pram
iXZaZZZdVthe price
XXaaVaablthe prize
edXfaYaaVthe pub
gZXeXaYbYthe quarter
YbYaXZabgthe queue
ZbYZfdYZXthe raffle
WgZZYebbXthe rain
ZaYgaaYaYthe red
XbfVdbWYethe rent
ZXgYeYabYthe salary
hYYZYaabathe sale
WeXYWegZbthe same
YhXddXZaWthe school
fYZYYZcZdthe screen
UdYbaeZYdthe second
aaYZfeZZVthe shoes
ccYfXacaUthe shop
gYYaZZbbZthe shopping
iVYfZZZaXthe shops
eYYYXaZZhthe store
efZZYabaUthe street
kVYaYZbbYthe supermarket
gXaZXabbZthe tap
YagZdZZZXthe tax
gWadZZaaYthe team
fYZaeXabWthe tenant
aWZaYaaahthe test
ZeZZgYabWthe till
bXYaibZaXthe tip
ZZaZfYabYthe tips
jWYfUZcbXthe total
XgZZcZaaXthe twins
iZdaVZaaXthe tyres
eYZfYZZaYthe venue
XZaaZaaafthe vicarage
iXaaYZaaXthe viettel
WgZcZZabZthe village
aaXWbaYaithe weather
iZbZVbYZYthe weekend
hYUjYYZbWthe year
abcYfZYZXthe zoo
dfXXabZaYtheir
dfYYhYZZTthem
dkXViWXYXthem $
dXdTbfUdcthem .
iXYaWcabZthem @deleting
aabaYaYZhthem @family
haYYXXfaXthem @giving money
VjYaWYfbYthem @receiving money
WhZZWZfaathem @wages and income
YWZaYfaYfthem back
gWaadYaaXthem ca
mXYXYWebWthem chi
afZaYZZbZthem cho
YWYhgZZaXthem co
WiXdXadaVthem duoc
oXXbVWcbYthem giao
hkUXSciXTthem khoan
fUZZdabbXthem ly
gXaacZaaXthem sua
VmYYVZhZXthem thu
VhaZdYaaZthem tien
fWZZeZaaYthem toan
hVZaeYbaXthem ve
eTXXcXYidthen
cWaZYZbafthen $
WYYYfYYiathen .
abVhaXhWYtheo
iXZZXZabZtheo $
caYgXXeaXtheo @times and dates
ZYYfaZdaXtheo tuan
YYXkZZcaYtheo tung
cYZZYYaaftheo*
fWYZXaaaethep
cTdTafeVdther*
gYYZaYYZdtherapy
hYZaYZaaYtherapy $
ZUfTYffVfthere
hbZbYYZbXthere $
aVbYbaZZhthere @asking
dYbZXgZaXthere @times and dates
YaXZZYlaYthere a
gYabZYabYthere and
eYYaXYZafthere are
XYZbYZYbjthere is
XZZZZaabhthere too
aaYaYgZbYthere twice
XYYaeYZbfthere were
fZaaYYabZthermal
gZaaYYabZthermal @clothes and shoes
fXYadYabYthermometer
ZXYXYZeajthes*
aYYXZZdahthese
XaaYZaYbithese @times and dates
XaZYZaYbithese days
hXZaZaabYtheu
UdYaddXWgthey
aZgZYZZbYthey .
WhaaZZbbYthey @buying
ahWZcbYZXthey @giving money
kWabYYbbWthey @insurance taxes and fees
YgZaceaYUthey @refunds and paybacks
XUaaYZbbjthey @selling and takings
WiZZXeaaWthey @wages and income
cWaZYZaagthey @weather and sport results
WcXYXfaZgthey @wishing and planning
kWaaYYbbWthey charged
ThZZfaabWthey gave
gZaaYZbaXthey got
cWaZYZaagthey lost
XWaaZZabjthey offered
bYaZgYabXthey only
WiZaYbabXthey paid
WWbaWZbbkthey raised
XfaaYYbbZthey returned
bXZaYZaafthey said
XUaaYZbbkthey sold
YXaYZaaagthey still
XZZZZZbaithey want
TcWaccXdethey*
VaXXcbYegtheyre
XYaZYabahtheyre @asking
XYaZYabahtheyre asking
ZhdhVXYZVthg
WgeaYZZaXthg #
WgZgYZZaXthg nay
aaYUWWnYgthi
YgXYZaYadthi #
YZbaZagbXthi app
ZaZZXZiZZthi bam
iWabZaZbWthi bang
hXaaaaZbWthi chung
ZaYZZaiaWthi co
XaaVaaYbithi con
iXaaZaaaXthi dau
YcZYaaXagthi duoc
YYYZZYnaXthi ghi
YZYZZZjaYthi go
hXaaZaaaXthi lai
ZZaZZaiaWthi lam
bYZaYZZbfthi mua
VYgVYZcbgthi sao
XXZbYYbbithic*
XZVZiYcWgthie*
kWZZXaaaYthien $
bXaafYabYthiep
cXaafYabXthiep #
ThWdjWdYUthiet
WmaYWbZbYthiet ke
XXXckXeZXthiet yeu
WWXYgcbXhthieu
VaXXhdZZcthieu #
VVXWdXZaqthieu $
XZbajZaaVthieu so
eYfXXYZabthieu tien
WiZZXdaaWthin
XYdUabgYcthin*
idfYWXYZWthing $
VecbgYWdVthing @asking
YYYZiZZaZthing was
aWiVaWlXWthings
XYfYYYfZbthings .
YZgXZYfaYthings @asking
ZZZZaZgaYthings from
XZhZZYeaYthings i
cYYZdbWZfthink
cZaZXYZafthink .
VWaaYYZdmthinking
VXbbYZaZkthinking about
YWaaZaaahthinking of
WXaaZaabhthinks
gbYYXYZZethir*
ZZdeTYceYthis
VXUUXbjmcthis .
gcWWXcZZcthis afternoon
ZZYYaZhYdthis app
aaXYbbhaXthis for
YXZZabZbhthis job
fcefQdTYZthis month
eeZXVcYZdthis morning
YXfcaaZbZthis quarter
YZffYZZaXthis season
aYahaZYaYthis summer
XXggYZZaYthis term
aaYYaagaZthis thing
bWXbhcYYbthis time
ZaZYaaaafthis to
ZZYZaZaagthis too
cddbaaUWathis week
XYdhZZZZYthis winter
YZZYZZbahthis with
ZZZYaagaZthis work
aaZYZaiYYthis works
XYhiYYWZZthis year
iVZcVcZZcthit
iTZaYfaaYthit $
fYaaZaaaYthit ba
hYaaZYbaWthit bo
aUaaYabbhthit heo
WfXcgYbZWthiết
aUWaeaaYhthiếu
gaWZeXWXetho
kbZZWZabWtho $
hVZYXeZYbtho .
XfadZaZbWtho cam
gXdZbYZZXtho phu
fVZZXZaaftho sua
cbVVYZcgcthoa*
gRZZccYZdthoai $
iaaafYYaSthoai .
TXbaYaaakthoai con
TebaYYYahthoai cu
YYYZYZYoYthoat
WSUWlaUrathoi
hXbbWZbaZthoi #
TWaarZbYWthoi $
bZUZfXVjbthoi .
XYaagYacXthoi @correcting
YZZaXdZhXthoi @deleting
WZZZcXYjbthoi @family
WbaZdYZfYthoi @feelings and greetings
ZZZaZaagYthoi @household things
YaZZdZZgXthoi @times and dates
XXaaYcakYthoi bo
YaaZYZZiYthoi chi
XYZaeYZiYthoi co
WXZZeXZjZthoi con
XXaZgYYiWthoi de
ZZabWgZcYthoi dung
YYaadZYhWthoi em
YYZZXXZiethoi khoi
aaaZYYXicthoi khong
hZZZZYZdXthoi ko
VXaZeXZibthoi nha
YXZZcYZhbthoi nhe
kZaaWZbYWthoi noi
WYbbiYbZYthoi sua
ZZaaYYaiXthoi thoi
ZZZaYhZcYthoi xoa
bZTiaZaVethon*
bYTicYaVfthong
gXaZXeabXthong gia
XXWnXafZXthong ke
cVfXbgWcWthos*
cVfXagWdVthose
cXYZaXYfdthou*
ZZZZZZZjYthoát
dicXeWYYUthre*
kVaaXabaYthread
gXaaYaabYthread $
cidXdWYYVthree
ZafaYZZaathree things
WgZZdZabYthrew
gXaaYZabZthrift
bdaeXhWVXthro*
hYaaYZabYthroat
agZZZZabYthrough $
ZZXgeZZaXthrough on
YhZZZZabYthrough the
dXZYZiaZYthrow
XZZZZhaaathrow out
fcaZXZaaYthru $
XfaaZZaaZthru .
XddfcaYWVthu
dVfVcbVcbthu #
hjTVZeWZXthu $
bVdbiZaXXthu .
gYYYcZaaZthu am
gWWYefZaXthu ba
aZXfaaadXthu bao
YfcYfXaZXthu bay
XVgnWYaaVthu chi
XgZZeYZZZthu chu
ZXfdaZZbZthu cua
XgZeYaZbXthu dc
UfdfYaZbVthu duoc
gYecaVZaXthu hai
VhZYcZabZthu hom
VjZYZZbbZthu lao
XlZZXZabXthu luong
ZYabZZZZhthu may
YZYfZaaabthu nam
bagXZaXbZthu nao
VhfeeVcWSthu nhap
WkaZYaaaXthu no
gWhXXZabYthu phi
WgaZZeaZYthu quy
UUXXceaZmthu sau
XWdgYdYaXthu thang
VoZYWYZbathu tien
bUgfcXYaXthu tu
aYYYhacbXthu vay
XgYgWaabWthu ve
YZYgZZdbXthu voi
jWaaYZbaYthu y
ecUZfeWWathua
WfYXWYaalthua #
bcXXgeaYTthua $
YaZZegYYYthua .
hWaZYeZaXthua bai
mVbaWcaZVthua do
dgZZXZabXthuat
agZZYZaaYthuat $
cYXZhVVdfthuc
YgZZbZaaYthuc @tools and materials
hVdXcYZZathuc an
XZaafabaYthuc nhan
YZaaiYbYYthuc ra
YfZZdYaaXthuc tap
WZXYYbZZnthuc tu
efbYccXZRthue
YiYZcYbbVthue #
ZfXZgbZYWthue $
XXZafZaZfthue .
fXeYZZaaXthue cau
UZbZjabbWthue con
WiZbYZbbXthue dong
gWaaZabbYthue ghe
hVaaZaabXthue mau
ecfYVYZbXthue may
gVaaZZaaZthue mon
iVabXZbbZthue nguoi
dhXbaXaZWthue nha
mTYaYYabbthue thu
TlZbXZbbYthue tra
gYaYZaabXthue tro
XgYaXeZaYthue vay
egXeXXaaVthue xe
VbWWhVWncthui
WeZZgXYfWthui .
gZYXbYcWdthun*
hZYYbYcWcthung
fTaadZaabthung #
hWbaYZbaYthung $
YcZZYaZafthung bia
hYbaYYbZYthung cong
cfaZaYWXdthuo*
fYdXcXXYcthuoc
aXYXaXcYlthuoc #
fdYbXZbZXthuoc .
hWabYabbXthuoc cam
ZWgZfYZaYthuoc cua
jWYaZabaWthuoc da
gXaaZabaXthuoc dau
XXdZfaabWthuoc epo
hXZZWYabdthuoc ho
gYZZabbbWthuoc huyet
hUYaVYZbithuoc la
ZaXfaabbXthuoc men
hXaZaZbaWthuoc nam
iXZaYabbWthuoc nho
gWfZZaZaXthuoc nhuom
iWaaYaaaYthuoc tay
gYbZXabbYthuoc tru
ZhWcaYXYfthuong
YgZaZdaaVthuong #
ZfYXYXZZjthuong $
VidZYaaaXthuong .
XgaaZabaXthuong chuyen
WlZYYabcWthuong cuoi
WhacXZabYthuong doanh
WibaYaabWthuong du
XYaZYZZZlthuong ghe
WiaaYZbbYthuong le
XiZZZabbXthuong nong
SiaXgZbbXthuong quy
WhaaXaabYthuong them
XdbUibWXethur*
XYYZfZaafthurs .
XabWhaXYdthursday
YYbZgZbaYthursday .
fWaaZeZaZthuyen
fgdbWaYaRthuê
hZbXbYYYdthuốc
RTZalaaafthành
aZefVYZZctháng
bcXaeVbaathêm
VVZZXakZgthì
XgaaZbbbXthìn
YUWXjcVoWthôi
cbZVeXXZgthông
XfZYZaabZthù
gaZZaXcYZthùng
jWZZYcaaXthú
bdZZWZZYgthương
WgXbbYZZdthưởng
fcZaZZaaXthảo
SaYYTebcmthấy
YXZddXZYhthật
ZgXVaaZZethắng
dfVUadYcathằng
ibWZXbbYZthẻ
YXcdWWjXcthế
eXYYXYfeathể
gUYcXcaacthịt
ZYXiYaeZXthống
XcZZYZZZhthời
YZaaYZaZhthở
XYXchYdZYthụ
bXeVabXbethứ
fWYXbZZZfthức
UfaZgcaYWthừa
XbYdfXZdWthực
daVcVZVheti
ZaYhZZabXti le
YhaaYZaaYtia
gaXgXYZaXtich
fZbWbaYYctick*
iXYXacYYdticket
lUYaUbaabticket $
hXabZabbWtickets #
gcXZbXaaZtickets $
XfbYWaaadtickets .
hWabYabbYtickets for
jWaaYaaaXtie
UXbbUZbbmtiec tien
ZdceUYWYhtiem
iVZaZabbXtiem #
hXaaZZabXtiem $
SVZbWabcntiem do
VhYgXZZbXtien #
clXbZaZaRtien $
SUfcYadbgtien .
WaYabffYWtien @asking
hXYYZXZfbtien @baby things
gbbbRecZTtien @buying
dUaYdabZbtien @clothes and shoes
hXaZXcaaXtien @deleting
XhaaYZaaZtien @electronics
ZcbiYYZaWtien @games music and films
gYWWdbZZbtien @gifts and occasions
bdYddcaYTtien @giving money
cXYXWdaahtien @insurance taxes and fees
cZdcfYXZVtien @medicine and doctors
cXXfbZcaYtien @places
eaVbebdXUtien @receiving money
dUZYeegXVtien @savings and investments
YeWaeedYTtien @times and dates
VdYafcYZatien @travel
WgZfYYaaYtien @wages and income
YlZYbZYbWtien @work done for others
eeZgTTaZbtien an
gWZZYZabetien ba
VgeWfWhYTtien ban
gYYYVaaaftien banh
ZhabZXabXtien bi
WfeYYbaaYtien bo
aiZZXZbbXtien boi
gZWWccYXdtien ca
iWaaYZbaXtien chan
gVheZbbWQtien cho
SjZZbddXXtien coc
bfYZgWabUtien com
VfYkXYabXtien day
ZhXfZXcYWtien di
cXcVbaddYtien do
WdYYgYZfYtien dung
WceYYgYaXtien ga
gYceVVYZctien gas
hbXYZZbbXtien giu
WdWdgeYZVtien gui
chYcYYZaWtien hang
jWZZZZaaYtien hoi
ZYgZZcZaZtien hom
XXaXfgfXWtien hui
WhaZYaabZtien huu
YfaaZZabXtien kem
dYZagWZZatien khach
ZgZZWZabatien kham
gXaaZaabYtien khoa
gWaZaZabZtien ky
UmYiSeZYVtien lai
WldYWaZaWtien lam
gYZbZZZbYtien loi
cibZVbZbTtien mat
VfbbZYfaWtien may
VhfdXXbXZtien minh
cmeZTXZbUtien mua
UlXdVeZaWtien mung
eZfVcdYZVtien net
hRabccaWctien nha
ZZWibZaaYtien nhat
YZgXZabbZtien phan
hXabYYabXtien pho
ibXXgXZZWtien phong
VhZcZaZaYtien phu
gfYXWYaaatien qua
hWZYXZZaetien quat
XZXgZdaaYtien r
TcYfbeYXatien roi
XYZafZYadtien sach
YdaYgYZaXtien san
cgVdXWYZdtien sua
WkaYWZbbYtien tang
fZZYXaabbtien tap
YfXXdaZYctien taxi
YZaZXZeYgtien te
WiaZXaabZtien thai
TjZXfZabVtien thang
YfYYdYaaZtien thay
WiZdXaZaYtien thiet
aZXgcZZbYtien thit
aYYbgeYZXtien thu
VgZfYZaaXtien thuc
XefbabYZVtien thue
cXecddYZTtien thuoc
VfXgdcZYVtien thuong
TeYageYZXtien tip
WgZaYcaaZtien tour
begWaUXZctien tra
YgZZYZabbtien trai
gYZZZWZYftien tro
dcdaZZZaVtien trong
kXaZXYbbXtien trung
aZgZaaZaXtien tuan
fVYeYbYZctien tui
fWYZYefYXtien vang
ZZfXcacaXtien vao
WYbdYZZZgtien vat
gVXgXcYaZtien vay
egbaUXZaatien ve
YdXXeXbYgtien viet
ZfecUXYZbtien vo
YZaZYiaaYtien xoa
ccVVaWgXhtien*
ccVVaWgYhtieng
fhZabZYbPtieng $
WXXXbabamtieng .
eYYYWXhYftieng anh
XfZZYaeaWtieng duoc
WWaaZbZajtieng met
UZaaYaZbjtieng roi
VbaahbabXtieng ruoi
ZZaaZaXagtieng viet
fadXUWeXftiep
hVfaXYaaYtiep @people and firms that pay
hVfZYYaaYtiep khach
dddafVVUbtiet
efWdgXYXUtiet kiem
aUfiVfXXZtieu
jPUYUkaaitieu $
jVfcVUbYctieu .
dZTkaZbbVtieu bao
YaXhaaabXtieu cho
gZaeXZZZXtieu co
YXaZZZaahtieu de
WanVaaYbXtieu gi
hZaZXYaaZtieu go
YajYZXabXtieu hom
XZXiaabbXtieu khoang
XZbhaYbbVtieu may
ZbWiZaYbZtieu nhieu
YZfYaaZbZtieu nhung
YXXjWYaYhtieu qua
VdcgZXabXtieu thang
ZYgeaYYaXtieu tu
chYYYZacXtieu vat
fWYYbYZagtigh*
bYYYYZZahtight
gXaacZaaXtights
WhaaZZaaZtiki
ZgYZdYZaXtikt*
agYZeYZaXtiktok
ZfVfWaWcctil
XYYcZZaahtil #
bgZZZZaaYtile*
cfZZYZaaYtiles
XjZaXabbXtill $
YXYZYeaagtill friday
ZXgdZZaaXtill now
ZYoUWZZWdtim
XYYaYaaaltim #
ZZhaZZZbYtim ho
YYobXWZaYtim khoan
aagZZYabYtim may
fWYdcYZaYtimb*
ZbdVYXYfdtime
XfZZXYaaftime #
geZZXZaaXtime $
YXWcbWZiftime .
gZcYZYWXgtime @asking
dafXZZZaXtime @times and dates
fZeaaZXZXtime i
dYcYVeWXgtime*
dYdbUdXXetimes
gYaaYZabYtimes $
ZYZZYfZZgtimes .
YZZZaZbaftimes @times and dates
aaWfbaZbYtimes did
ccYYgYZaXtims
bbbYUbgVctin
iVZZXiYZWtin $
cefYWYXZctin .
XXWYZYjbgtin nhan
XgYZYYXYjting
YgYZYYXYiting ting
WYUhddZaatinh
dgZXXfaYUtinh $
YZYYXiYdatinh .
VTaYYYhZntinh ban
fYZYgZWXctinh bang
gZaZbaYaXtinh dau
WXYiXZbaetinh gium
ZaYlZZYaWtinh hinh
XZagZaaaZtinh ho
baZaYhYWZtinh khoan
YZZgYXbgWtinh lai
UXbZYZbamtinh mua
ZZZZdafaWtinh ngay
ZaaZZhaYZtinh nua
eXZfeXZZWtinh ra
WXaZhZbaZtinh them
WfYgYadZWtinh tien
YaZhZaZZYtinh tong
YaaZkaYYXtinh vao
hZZaYZabYtins
fdZYeZbWUtip
ffbWbXWYatip $
hUYYfcYZZtip .
hWZZYZbbZtip for
XgdZYYabYtip from
ajZZWZZaYtip jar
hVbaaZabXtip of
YiaaYaaaXtipped $
XfeYZaabWtipped me
gXaaYZbbZtipped the
UicfdYaVWtips
UrYZWYbaXtips $
UkeZVbZYbtips .
YiZZYabbXtips tonight
hdZZXZaaWtire
hWXYWYYchtire*
cXYYXZYditired
XZZZZabahtired today
iYaaYZaaXtires
gXZeYZaaYtith*
gYaaZaaaYtithe
gXaaZaaaZtithe $
eYfZVfYZWtiu
cWefUdZXbtiêu
XaaaXZbahtiếc
fXbYXYcZdtiếp
bZaZfYZbYtiếu
YdZdVZYZftiệm
UhXiXeZYWtk
YZZYZZaZktks
YZYYZaZaitmrw
dXYYfWbZdto
WZdchVWXgto #
aXWXpWYZcto $
ZfWfVWbeato .
ZaZbUXffato @asking
ZWXZeYZZjto @buying
jbXYXXgWYto @deleting
kTbdcXYYYto @family
cfYYeYZYXto @feelings and greetings
YUXbaYXdmto @giving money
YfZZXYZZfto @health and units
hXZZceYaVto @meals and snacks
fYaaYaabYto @people one pays
jVfXVXZadto @places
gRbYYacZfto @receiving money
bWZaXZZYjto @savings and investments
WXfikUYVYto @times and dates
ZZZZgZXZeto @tools and materials
fXZaZaabYto @travel
bUWbZaXdjto @wages and income
eWeXWZYafto @weather and sport results
gYZdYZZbYto @work done for others
diYZUYhaTto a
hXXXWYjdXto add
fXaaZaaaZto amma
gWeZYZaaYto anna
YYZaZaYaito answer
ZZaZaaYgZto ask
aVZYcZaahto be
fbaaXZZaYto bun
ZXYaXYabkto buy
TYbaWZbblto cost
fXaaYaaaZto dad
YZXjYaabZto date
ZaZZaZgZZto delete
gXdYXZfYXto do
YZaaXaZahto dollars
XYaaYaaahto earn
ZaZZaaWaito excel
VYZaYbZcito find
iXZbYYaaZto get
YXVXbgaWjto go
fZaZXYdZZto khong
XYcZkYZbXto last
YYaZXadafto len
iXZaYaaaXto linh
kaYaYYaYXto log
XhaZZaabXto loi
aaZZZafaYto make
RnXcaXYcato me
gXaaWZaYdto mi
gWZaYZaadto mum
jZbaRWWefto my
YaZagaZaYto necessities
aZhWZaZbato nhat
fXaaZaaaZto office
hXbbYbaZWto ong
bUXcWaXdjto pay
dWZadfZaVto pho
YYaaiaZaYto play
YZXYaZgYeto put
hZaaWZZaYto replace
chZaWaabWto roi
WYaZYaaZlto save
hYacYaaaWto savings
dadZVagYWto see
XZaYaaaafto spend
YZaafZaYato that
hdXYaXWZcto the
XXXdYYeYito this
aaaZaZgYYto type
feYZXZabWto ve
XZXYcaiYbto write
YaYYYZggYto you
bbYZXYaaftoa
efcXQfXWetoan
WZZaYYZbmtoan #
deZZXgaaUtoan $
fSXdZbYaetoan .
dWZZaZZagtoan @feelings and greetings
aZhXZZaaYtoan bo
WiabWZbbYtoan lai
efaaUZbaXtoan not
VgZZYeaZYtoan tien
aWZaZZaagtoan*
aWZZZZaahtoang
hXaacZZaXtoast
fdXVZdYYctoc
hVZaXZaadtoc #
hPYYbgZZctoc $
TkbbZZbaXtoc cho
jWaaXZabXtoc do
dfaXZaUXetoda*
dfYYZaVXftoday
dmWYVYccWtoday $
fcaZaXUXftoday .
kVZaZabbVtoday paid
iWiXXdZYVtodays
hUaZXZZagtoei*
gVaZXZYagtoeic
jXZZYaaaYtofu
daUgXXdcWtoge*
dbVgXYdcWtogether
gZXeYYdZXtogether .
YbbcXXYbgtoi
UjfVVXfYctoi #
ecdUaZUXhtoi $
ZYYUcfUdhtoi .
lVeYVXebVtoi @buying
fUaeWcZZctoi @giving money
WXaZeXdZgtoi @groceries
UcbfVaYagtoi @times and dates
YYcXYXfagtoi @wishing and planning
VWYdYbZbjtoi cuoi
fUcaXcZYctoi da
gYdZYZaaXtoi danh
gWZZYXZfZtoi doi
XbgYcaWbatoi ghi
XYflaaYZStoi gio
XXZYaZZaktoi luc
TVZZZabbotoi mai
kWdaWYabVtoi mua
SideWXYYetoi nay
dXZZYZaYgtoi nha
ZYXZdZYZhtoi noi
ledYabWYPtoi qua
VjXeVaabbtoi thang
ZhccWZZaXtoi thu
iVYcYeaaWtoi tra
XXYeaaaagtoi tuan
TaaYaaabktoi voi
iXaYZabbWtoi vs
iXZaZZbbXtoi vua
hVcYaYYZetoil*
hVbYZYYZdtoilet
WdYbXYZZjtold
haZZZcZZWtoll
gbaaYYaaXtoll $
fWZaYeaaXtolls
gXaaZZaaYtolls $
gaXcWXYXhtom
kYYXWYZZetom $
XgYYYaaZetom @giving money
VdZYZaaagtom @receiving money
gYaaaZaaYtom @refunds and paybacks
gXZZZZZaatom @weather and sport results
hWaaZZaaYtom back
gXaaYaaaYtomato
VWXXZZZgmtomo*
WWXXZZZgmtomorrow
Waaaaaaaftomorrow $
XZXXaaZZmtomorrow .
bZZZbgZZXtoms
kUXpWcXaPton
pUbZXZbbTton $
YYYjaaabWton bao
XZZhbZaaZton het
XZYhaabbXton may
ZaZhZaXaZton nhat
YaagZaaaXton nhieu
fXaabZaaZtone*
fXaabZaaYtoner
faRqdWZXUtong
cgZVhYZaTtong $
XZYiYZXXhtong .
aYXhbaabXtong bao
XZWpYaYbXtong chi
mTYebZZaUtong cong
kYaXZaZaYtong do
YZZgZaZbZtong hop
XYYnZaZZXtong ket
WZaZiaZZYtong la
YYYjaaYbYtong may
ZZXgbbZbYtong nhieu
XdVnXaXbWtong thu
kWWjUZYbXtong tien
WiWWZYZZjtoni*
WjWXYXZaitonight
ZjYZYZbbWtonight $
WfXXbYZZitonight .
WWZXbacbitoo
YhZaYZabYtoo $
bXeXXZhXctoo .
XWXbhXXZjtoo @asking
VYZZYZabltoo expensive
YYZZiZaaXtoo many
YXXbbYYaktoo much
bicWaaXWatook
VeYZXYZZltook #
clXYcXaaStook $
XgZaZZbbXtook all
gYaaYbbaYtook it
gaaaZYaaWtook my
iWZaYZbaYtook out
gZWYacYYdtool*
gZWYacYYdtools
geXXWcYYctoot*
cfZZYbaaWtooth fairy
ibbfTZWXZtop
WfbgXYYZbtop #
nUZZXabaXtop @repairs and services
nUaZXabaXtop up
gYcZXZabXtopped
hYbZXaabXtopped up
cXZZgcZZYtorc*
cYZZgcYYYtorch
dXZZXZaagtorque
acWdXYYZhtot
dZPncabXVtota*
eaQnbbaYUtotal
haZgVZZbVtotal $
eWWlaZXaWtotal for
YbXhYaZbYtotal from
ZZXgZbabYtotal since
YZYhaaZaZtotal this
WXWgcZcactotals
ZZXgZaabZtotals for
XhZeYhXYTtour
VhZaYeaaYtour #
cgZZbXZaWtour*
bgZZYYbaXtournament
agZaYYaaYtournament $
efZeWYZaUtowa*
gdYeXYZaVtowards
hdZaXYaaWtowe*
jWaaYZaaXtowels
hXaaZaaaYtowels $
fXaaZZaaYtoy
iXXYaYZZetoys
ddZXVeYYdtoán
iaXYaYcYYtr
gZYZdZaZWtr #
fYbbXaabXtr @buying
fYbbXaabXtr @selling and takings
jYbaVbbbUtr giam
gXbbXaabXtr sale
efbUZdXWbtra
ZedZcZZaUtra #
ZlWVYXYYhtra $
abcTaiWWetra .
iWYZZZZZctra anh
fWZaZYaZdtra ban
hYXZcYdaWtra bang
jXabYZZbXtra bot
dXZaYaaZftra chau
hVdWYYZadtra chi
gcYZYZabWtra cho
bWXZhZYadtra co
gZabYXaaZtra coc
akZaXYaaYtra con
fQWZefaZdtra da
cWZagcaaXtra dau
XUZaXZbbltra gia
fUbbaXdYatra gop
YgZaWgZYXtra hang
fVXbXcYZgtra het
iXaaYZbbXtra hoc
WfZaZdaYZtra khach
feZbcdZYQtra lai
XiZaYabbWtra luon
lYcYTXabbtra luong
ZYiZZZaaYtra may
UeYYcYaZjtra minh
hXYeZZZbWtra ngan
gjgWaXaXPtra no
ciYYXYYYdtra not
gXYZYZfaYtra phi
VcYZXlaYYtra roi
cbdbcdYYStra sua
jXYYZeZbXtra thang
UbaahZbbXtra them
iWccXZZZYtra tho
aieZSZabXtra tien
cfZaXZabXtra trc
gbYZfYYaVtra truoc
YXZaYjaaYtra xoa
kVYZWYfZbtrac*
jWZZXYfaWtrack
hdZZbYZZXtrad*
eWYYYZZZitraf*
eWYYZZYZjtraffic
XXZZababhtraffic for
dfZZUWYZhtrai
iaZYbYZYZtrai $
iWaaZabaWtrai @groceries
VhaYaabbXtrai bieu
VkaaaZabVtrai cho
WhaaZaabXtrai chuyen
XXbaXaaahtrai doi
dfZaYaaaVtrai dua
WhaaZaabXtrai gui
hVaaaZabYtrai hoc
WVaaZaaaitrai hua
XhabYaabWtrai li
ZgaZYaaaYtrai phieu
XfYYZZZagtrai tra
VhaaaaaaYtrai ut
ecUadbYXctrai*
gXaaZaabYtrailer
ffaaVXbaWtrain $
WYZaZeaYhtrain at
hWaZZabbXtrain cost
YWZaZaaahtrain is
gaaZXZZbZtrain to
fYaadZaZXtrainers
cfaaXZabXtraining
ebciZYVVZtram
eiZYXZaaWtram $
aVXjXYZYgtram .
YZZhYaaaYtram tien
hXaaZYaaZtram xa
hVZZYZabbtran $
dehWcWXTbtran*
eUZaeZaabtrang #
hcYaWaabVtrang $
bVcZYZXajtrang .
VXbaXaaYltrang nua
ZZqYYXYYXtransactions
ZZnZZYYYYtransactions .
gXaaYaabYtransfer to
ekYbWZaaStransferred
ekYaWaaaTtransferred $
VjZaaaabWtransferred me
XYYYYZZantranslate
ZhYaXaabXtranslation
XgZaZaabYtranslation .
iVYZfZaaXtransport
gYYZgZYZYtrap
eZZaYfZYYtras*
eZZaYgZYZtrash
dXYYgXYhWtrat
aXYYhYYhXtrat .
faZZXeZZWtrau
bgXdZXcYXtrav*
ZgXdaXcYXtravel
WhZabZZaZtravel .
gWaaZaaaZtravel insurance
cfZZXeaZWtray
cdccXWgXUtrc
bgZaYZZaXtrc $
ehaXTVYZgtre
egZaWYabVtre #
ffZZYZaaWtre $
YcYYWYZamtre .
YfaZaaaaXtre duoc
ecdYXfYZVtrea*
hXZaZcaaXtreat
gXaaZZaaYtreats
fXaaZaaaZtreats $
bfYYcdZZVtree
WcjdSWeXctren
XYeYZaYZgtren #
YTmgXYXaYtren $
VXZZZabbltren @bills phone and internet
UXZZZaabltren mang
jVYZZXXYitreo
gYZdebYYTtri
iYaZXZabZtri $
dfYZYbYYatria*
cgYZXcYYatrial
iWcZXZdZXtric*
hXdZXZaZYtrich
dVViaXYYhtrie*
iVZZXZZZftriet
iXaZYZbaXtriet san
WYVhdYZaetrieu
XXXhZaYbctrieu .
aheZXYYZXtrim*
eeceWYYZVtrinh
fafbTYZYctrip
gWaaZZaaatrip $
dWdYYZYaftrip .
ZfgZXXaaXtrip*
ZffZYYaaYtrips
ccYbVVdcbtro
bbZgXaabWtro #
fgYWWYZZctro $
TlZZXaZZdtro cap
UWeZXaYantro len
acWYfaVXjtroi
WXaZYaaaltroi #
bcXcfWWXftroi .
cYZZYZYZftroi dat
fbYYWYaZftroi mua
XXaZZaaahtroi nong
daXffZXWYtron
YaZbgYZWctron .
gWaaZaaaYtron @health and units
iWaaZYbaYtron bo
hWaaYaabYtron goi
XcdbTaZaftrong
fdZZXZaaZtrong doi
UVZgWZZbltrong hu
ZadaZfaYYtrong so
WcXbXYYaltrong tai
YZgdaZZbWtrong thang
XkZaXZbbXtrong tui
UZXgWYZaktrong vi
cgZaXZZaXtrousers $
hXaaYaaaYtrow*
hXaaYaaaYtrowel
gXVgkbaXNtru
XZaafZabYtru #
oWaZVYaaYtru $
aZZgZaabXtru chi
ZZZhZZZaYtru het
nUaYUfaaWtru luong
hXZZYabbYtru thang
UaZdiYZbXtru thue
WXYchdZaYtru tien
ZfXcZZbbXtru xang
bdYYVgXXgtrua .
gWaaYabbZtrua com
mcXcVYabTtrua nay
WYaahaabYtrua thanh
kVaaXabbWtrua thu
ccaWbYWYgtruc
eYcYWZZZftruc dem
cdcbaVYYbtruc*
iWZaZZbbXtruck payment
WhZZYZaactrue
jXaaYZaaYtrun
jXaaYZaaXtrun chi
bfZaYeWWbtrun*
cfZaYeWVbtrung
hXZZWbaabtrung #
jdXZdUaaWtrung $
ZUWXhgXWitrung .
XaXlZaZcWtrung binh
XgfZYYZZYtrung de
WjaYZYbaYtrung lo
ZZZaZhaYZtrung roi
WgaZXYabftrung so
dgaZWXbbXtrung thu
UlaaYZbbVtrung thuong
WibaXYbbYtrung ve
fbaaXZbbXtrung vit
fgWXdWYaatruoc $
aYbdfccWStruoc .
iVZZZaabYtruoc @giving money
XVYcXZabktruoc @wages and income
YVhZSYZbmtruoc co
jXgZWcXZVtruoc do
fcYZYZZabtruoc gio
YVZZYZabktruoc luong
YZiYaaabWtruoc mua
bgVWXeWeatruong
gdaaWYabWtruong $
bfZZXZZactruong .
VjaaYabbWtruong thuong
WiZaYZabYtruong tra
gWZZXYabctruot
VXaZYfaYjtryi*
VXaZYfZYjtrying
WXaaYaaZjtrying to
hYaaYZabXtrám
bbbWcXXXitrâm
gWaYZcabYtrì
XZZbYjaZYtrùng
iXZYcZaaXtrú
SkcXbWYadtrúng
WdWhdZZaXtrăm
fYaaZZabYtrượt
cWZaYZbbgtrần
ZgZZZYZdYtrận
febZYZaaUtrẻ
YdYZXXZaitrễ
gZZZYZabZtrị
fbXeVZaZatrọ
acYYeXXYftrời
WWcYYZXfjtrở
VkZZXYfYYtrợ
fRcXbcZZetrứng
cXWehZbZTtrừ
cWjZXXaWetu #
ebcWbWVYitu $
XgXXdYXhXtu .
ZaYZZdgZYtu @asking
gXaaZaabXtu @buying
UlcdYZaaUtu @family
acZZhcXYVtu @giving money
gXafYZaaWtu @household things
agYaZaZaYtu @loans and debts
ZbhYYZYbYtu @people and firms that pay
bacdXdZaVtu @receiving money
SafhYbYZZtu @times and dates
gWYbcbZaYtu @wages and income
YkYZYaZaZtu @work done for others
WgZeYaaaXtu ba
aaafaaaaWtu bao
WfZadYaaZtu bep
XjYcWdZbUtu cho
XiZaaabbVtu co
XZfbYZYfYtu cong
XeeXZZYhXtu da
VUkhXYhZUtu dau
WeYYYZYZjtu day
aaZZYahZXtu doi
bdXYXcfZXtu dong
YhZaYaabXtu dua
UVdjXaYZgtu hoi
ZYbgaZZbYtu hom
XYchYZYabtu luc
XhaXaadaWtu nam
baWiaaYaXtu ngay
iVaZZaaaZtu nguyen
YZYZZeZZftu nhien
YYbgaaZaYtu tet
WaegXZabZtu thang
WhZeZYZZZtu tho
XYXhZeaaYtu thu
UdYZXeYahtu tra
YfbZZZZaZtu trong
YZWWYZhmWtu tu
gZZZZaabYtu van
fbeXYZaaWtua
XbhhTVYXftuan
kgWXWaabUtuan $
dbZgVXWYftuan .
WkZZZaabVtuan @giving money
fbZZZaaaXtuan @loans and debts
XhZZYaaZZtuan @refunds and paybacks
VlZYYbabWtuan cho
WlZYYbbaYtuan ck
aXafaaZbZtuan duoc
iXZaYabaXtuan muon
ZZkhXWVYYtuan nay
XXXYZZbaltuan nua
VahfYWYXetuan roi
TRXXYaccvtuan sau
ZjXXZaabZtuan tra
bccdWdcYStuan truoc
YfgXZZYaXtuan vua
fYaaYZaaZtube $
aiWYeaWYctuc
ZoZaVXZaWtuc $
XcbXXcZZgtues
YYYZZZbajtues #
YYeUhcWXetues*
YZfVgcWXdtuesday
XcdWgbYYatuesday .
XeZYWZaahtui $
UfXceXXZgtui .
ZZiYZaZZYtui coi
YZfZZdXYdtui ghi
XYdaYgYZctui nhap
aVYZfXafatui nho
YgZZaaabWtui quan
fSXYbgYYetui xach
YZbbYffXWtui xai
faXdWYZabtuit*
faXeWYZabtuition
hWaaZaaaYtuition fee
WhaaZaaaYtuned the
aYgdaYceRtung
eYgbYZYaXtung @times and dates
ccWUXYgYhtuoi
iZabXYabXtuoi #
amaaVZZbVtuoi $
RbZXYaXartuoi .
WXZXZZhZgtuoi roi
gdZaXYaaWtuon*
gdZaXYaaWtuong
hWaaYaaaYtuong #
hXaaZZaaYtuong $
ebVUcUeagturn
YYZYYYfZiturn off
adVbYYWciturn*
VgWWYZYditurned
WVYZYZbanturned #
WfaaaaacXturned @repairs and services
agaaZaZaWturned into
WgaaaaacWturned up
YZZZZaaZiturning
YYZZZaZZiturning #
ZhWcVWjXZtuto*
hVaaYZaabtutor
fXaaZaaaYtutor for
WgaaZaaaZtutored
ZZZZZZkZZtutorial
VjYdYZZaXtutoring
XgaaZaZaZtutoring $
bgYXXYWXjtuye*
bgZYXZaaatuyen
YZZZZaXYltuyet
jXaaYZaaXtuyp
iXaaYZaaYtuyp $
fYaaZZaaYtuýp
bhXXWYZZgtuấn
YXgdWXZYetuần
ZcYWWYfZgtuổi
jVZaVdZZctv
iVaaWYaactv $
XdbXVmXXbtwic*
XdaXVnXXbtwice
YddYXjYZWtwice .
ZXZaaYabgtwice today
dgZZZYaaWtwin*
bgZZaYaaWtwins
iWaaYaaaYtwo $
hVWdXcYZctwo .
XfaaYZabZtwo @clothes and shoes
dWaZfYabYtwo @drinks
dfdWXWZZbtwo @times and dates
XgaaYZbbZtwo @work done for others
aYaZfZaaZtwo coffees
hdXYZZZaYtwo days
ZZZaaafaYtwo people
YYYYYZfagty gia
ZZXkZaYbYty le
WTaZWZbboty no
WmZaXabbTty thuong
VmZaXaccUty tra
YZXXZYkeWtype
aaZYaZiYYtype .
WWeXhgZcVtype*
WVdXhgZcVtyped
YYabgYbbYtyped $
WXZamdZXXtypo
XYabjZaYYtypo $
hYYYbdZZWtyre
gXaaYZaaYtyre $
gYdYWXYZetyre*
gYeYWYYZftyres
kVcaUZZactyres $
beVeTXbXitài
dacZcbZZUtân
gYaaYaabXtét
fUcXbbVWitên
WdjWXaaZZtìm
dbYgXYYZatình
cdYXXXYfbtí
XVVebebZdtính
faaZZZbaXtôn
VZXbdWZZktăng
gXZaYdZaXtơ
gXabYaaaZtưới
fUZZYcYagtấm
cbebXcYaVtất
iWZZXdZZatầm
cVZaWYbbitận
gYYXabXYftập
hXabYZaZYtắm
XXXcYYfYhtắt
chcWbaXYYtặng
fadYYZaaXtế
YibYYZabWtỉnh
hYbbYZaZXtố
iZaZYZaaWtốc
iWWkYaYbUtốn
acYYZaZaftốt
cfZdVZaaWtổ
dbTkcZaZVtổng
XWefTXWcjtới
fdZZXYZaZtờ
ZgYZbZYZbtức
fXYVVcecdtự
YXXgYZcZetỷ
cZZWbYcXgu
cgZaZZabWu #
YYZZYZYYmu .
ZZZYZZcZhu do
VWVakWZbiua
YZaakZZZWua $
deccXdYYSuber
ZbZaZfaZYuber .
dcYgXZaaWuber*
cXYgZZaaYubers
XgaZaYdZYuc
iXaaYZabXudem*
iXZaYZabXudemy
dbWXYXYegugh
dbYYYYZZgugh .
dYaZZXagZuh
ceXedYZZUui
bUYeeaabYui #
YbYYZZZZjuk
cbbXVbXXjum
hXaaZZbbWum @buying
bVaaYfaacumbrella $
fYaZaZabXumbrella was
agYYXbZZcuncl*
bfYYXaZZcuncle
WgaaaaabXuncle gave
WfaaZZaaZuncle ray
XgaaaaabXuncle sent
WWfaiaeTYunde*
UZgajbWWaunder
XccdWXYagunder #
VWifVYYaeunder $
ZaeZhYXZXunder @buying
ZaZZhYZaZunder @giving money
YZdZhYYZYunder education
ZaeZhYXZYunder necessities
YZcYfdXaYunder play
YaYZYZoYWunderstand
WXWYWohaWundo
YZYYZjfWYundo .
ZbZaYjZVYundo that
YZYaYiaZZundo the
YgaaZaaaZunem*
XgaaZaaaZunemployment
hicYaWZaSung
jZYcYXaaWung ho
YkeZWYZaVung luong
gWeYZaYaZung tien
bfZZYZabXung truoc
gaZcXZZaXuni
fdaZXZaaXunif*
gfZZXYZZYunio*
gfZZXYZZXunion
gYaaZZaZZunion @wishing and planning
gZaaZYaZZunion dues
jVZaYaaaYunit $
gYaaZaaaYunit*
fYaaZaaaZunits
gXaaZaaaYunits .
bfaaYaaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
YYZZZZYZjunre*
YYZZZZYZjunread
YYZZZaYZjunread messages
fVcZZYZZdunti*
gUcaZYZZduntil
XXYaZabbguntil my
XXYbXaYanuoc
XXYbYaYamuoc gi
agYYZXYYfuon
VacfeVWXguong
VYaaXabbjuong #
dXaXWabbguong $
VVdahYYYfuong .
XaaZgZbaYuong nuoc
YfXZXZZbguong thuoc
WdceZVWaeup
XadXaZZZgup #
biXWXXZZfup $
gZaaYaaaVup a
YfaaZZaaYup and
VXZZWabblup by
VgZZbYaadup for
aaXfabZaYup or
hXZaWdbbWup paying
ZXWbXaaakup since
YZghUWYZdup the
caVebYYZeup to
hYZaYZaaYup with
YZYZkWYXeupda*
ZVZZlYZYcupdate
jYaaWaZaYupdate $
WYbbhZaaXupdate a
XYabiZbaXupdate the
bgZaXZaaYupgr*
YWXXgZZZjups
ZYYYYaaajups .
UhYZeZZabupst*
UhYZdZZabupstairs
XfaaZaabYupstairs $
YZZZZZZZlur
gVaacaaaXure
beZdUZYYeus
ehaZXZbaTus $
ccWdVdXYeus .
WfacXZZZcus a
hXaaYZaaYusb
XbbYkXVXeusd
ZfaZZaaaYusdt .
XbZYVajXduse
ZZYXaaiZbuse @times and dates
ZZYYaZiZbuse this
ebXYSdZYiused
mWZZZZbaVused $
VhaaXeaaWused my
WXabTZbamused to
XhcWdcZcSut
WhaaZZaaZut cho
hYaaYZaaYute
XgZZZZZacuốn
XabccXXYfuống
fZZcUacWcv
XZbeZZXYfv .
dcbcUmZZOva
UkZZZZbbZva #
hbaZXZabVva $
VZabYhbbZva @baby things
iXbbZWbbYva @bills phone and internet
aWaaYgbbYva @car fuel and parts
heaZZWaaVva @family
YXbaZgbaYva @household things
WXaaZgbbava @rent and housing
kVZaYZaaZva @tools and materials
fcaZZWaZYva bo
WXbaagbbava bong
gXaaZZaaZva lop
jVZaYZaaZva luoi
hXabZWbbZva o
gXaaZZbaXva sam
iWaZZYabYva vo
jUfZZXaaXva xe
fWYZYZabevacc*
efdYYcWXXvai
gZbaYaabWvai #
gcZaXZaaVvai $
ZfZdYZaaYvalentines
fYZZZaabYvali*
haZaYZZaYvalo*
gbZaYZZaYvalorant
hUZZXZbbdvan $
WYdaaYaafvan @wishing and planning
UYfaYXaaivan chua
hXZaYabbYvan hire
YhaaYabbWvan nghe
YZYZaYfYgvan tay
cZYXbdaVhvang
cbZaUZYahvang $
XYaXZaaajvang gio
iXZadYaaVvang ma
gaaaYaaaYvang*
gZaaYaaaYvanguard
aTWXkXfcYvao
UWXYgXWihvao .
ZaWgYafYYvao @asking
XZZbkYZZZvao @deleting
XYZYhZXafvao @friends and flatmates
iUfXeZYYXvao @savings and investments
XYZZjYYZevao @tools and materials
YYYffZYaZvao cai
XZYbdZjXXvao dau
YZYZhZaaavao giao
YaaZiZYZZvao huong
XYYdjYZZZvao khoan
YYXYjYiYXvao muc
XYZYhZYafvao nhom
jXZYXabaYvao quy
YiYbXaabZvao tai
ZZZagZZaavao thiet
XXYZgZaaevao thu
gXaaYdZZYvape
fbYYdeZZSvat $
iVaaYabbYvat cho
hbYaYZZbYvat so
YaYfaaabYvat thang
jUWVcbXXivay $
YVffXWiUbvay .
ZabYaZfaYvay ?
UjYcYddZVvay ban
eVYhYZabYvay cong
hVYZYbYfXvay di
WfYaZZfaXvay em
TnaZZaZbVvay me
WlYYZZWbdvay ngan
aaYaYhZZZvay xoa
gXZaZcaaYvbuc*
gXZaZdaaYvbucks
hWYXXZYZjvcb
elYXdXaaQve $
gbbXUbYZcve .
eachVcYZVve @asking
YYaZYabahve @drinks
ZiZdXXaZYve @feelings and greetings
jWaaXaabXve @games music and films
gaXabYZaYve @giving money
iVZdXcaaVve @places
iVaaYabbYve @selling and takings
iWbbXZbbXve @sports
deXcZZdaVve @times and dates
bVZZgeaZWve @transport
bUaagdaaVve @travel
caabYYZfYve @wishing and planning
jVaaYabbXve ban
aVaahYbbXve bao
XXZjYaabZve bieu
agaZYaaaWve ca
UnaZYZabXve chai
fZXaeYZaYve cho
hWaaYabbYve cua
iVabYaaaYve dai
gVaiXZbaUve nha
YYaZYabahve nuoc
gWdZYZabYve phep
bbdZWXYZgve que
VmaZUcbbWve roi
hfXZReZZave so
gSYYcdZYfve tau
hWaaYaabXve tet
gWaaZaaaYve tham
ahZZYaaaXve thang
WXaZZabZjve toi
iWbaWaabXve vao
cbZZWYaZfve vinh
gWZdYaabXve vn
fVdXdfZZTve xe
hZWYdYZZcve xem
YXacXZaafvega*
gaXdeXYYYvege*
gYZaYaabYvegetable
fVaZcYaabvegetables $
efYZcYZZWvenm*
ahZZYZaaXvenmoed
WjaaZaaaXvenmoed me
jWYgWcYZWvenu*
iWYgWdYZWvenue
ZZaZZZZagversion #
adYYZYYYivery
ZZZYZaZZgvery @asking
ZaZYZaZZhvery much
gXaaYabbYvet for
fXeYZZabXvet on
gXaaZabbXvet out
ZZgYaaaaZvet visits
bbWXcdgUZvi
gWaaXaabYvi #
YYYgWYYahvi .
VfZZXfZabvi @family
ZYaaZfaZZvi @people and firms that pay
VeaagYaaYvi @people one pays
fXaaYdaaXvi @religion and donations
hVZaiYYbUvi co
WgZZXZZbevi con
YYZYYYoZYvi du
hcaZXYYaXvi lam
XVbaYabaivi nha
YfbaaYaaYvi tai
jYZZYYabXvia
gaZaYYabYvia he
kWfYcXYZVviec
lXaaVYabYviec $
qUZaWYbbVvien $
WgYZZYZYgvien .
YeebfWYYVvien phi
kUZZZeaZWvien*
jTYZaeZZXvieng
jWaaZYbbYvieng dam
ZfVUdVgXgviet
ZcXXcZWZjviet .
VjaaYaZbXviet bai
WhbaZaYbXviet kieu
gWYYXXfXfviet*
XZYZYZfYgvietnamese
hXaaYZaaXviettel
iXaaYZaaXviettel $
XYhYXYYZiview
hXcaXZZaYvinc*
ecXbTZYfbvinh
adYYfZZaXvinted
YgaaYZbbYvios
WiaaWZbYdvip
haeYWXYZbvisa
bgiXbYYYTvisi*
VfiXeYYYWvisits
iZdXcWXYZvit
iZaaWZaaWvit $
gXaaYZbbYvit lon
gXaaZabaXvit quay
dYXZbfWXcvitamin
eUXYchZZavitamin $
fbYYXYZafvitamins
iXZaZZbaWvitamins $
gWZabdaaYviếng
hVeYcXZaXviệc
YdXXbZaZgviệt
VgXYYZYZkvl
WhYYYZaZevl .
jUZdWZabavn
YYYYeXhWfvnd
XhaaYZabYvnm
iVZZXaZaevo #
leXcTXYYbvo $
dXZXYXXehvo .
XgVhVeWYcvo @asking
XZXafXddYvo @deleting
cXZZfZZZavo @savings and investments
VibaZZbaWvo ban
ZVaZZaabgvo bao
gXXgZYXbZvo cai
XiZYdbYaVvo cho
dYZfXYiZUvo chong
WiaaYabbXvo chuyen
aZXgYZgYXvo dau
gWaabbaYYvo di
VmaaXaaaWvo dua
XZYagYdaZvo khoan
WjaZYaabYvo lon
XZYYlZZaYvo muc
cdfZYZZaVvo muon
WjZZZZbbYvo phat
iUYfXZaaYvo tien
VlZZYZbbXvo tra
XYZYbfXZgvo vao
gWYfUWgaXvoi
hafXYYYaWvoi #
UkYWZbdYbvoi $
TUXTaWrhevoi .
gYaZXZdaYvoi @alcohol and going out
fXaaZZabZvoi @bills phone and internet
YgYcXYeaXvoi @car fuel and parts
iSZXabYZgvoi @family
dVYgcVcZbvoi @giving money
jUZcYdZZXvoi @groceries
hXeZYaZaXvoi @health and units
gXabYaaaYvoi @meals and snacks
kVZaYZaaYvoi @people and firms that pay
eWWhYZaeWvoi @receiving money
cWbiWXYcavoi @times and dates
iXaaaaaaWvoi anh
lUYdXZdZVvoi ban
iXaZYaaaYvoi but
eWVgcXbaZvoi chi
hXacYaaaVvoi con
iWaaYaaaYvoi khach
eZYfZZZaXvoi ky
fYZbZaaaXvoi linh
fYeXYZYbZvoi ly
gYZZZabbYvoi may
iXaaXaaaXvoi nuoc
gXeYZZaaXvoi sep
XcdhXZVeVvoi thang
iXZZZZZbYvoi voi
eaYYYZiYXvoic*
fYYZYZiYXvoice
aZaaXfaZZvoid*
ecXeceXYUvon
eaZYVfYZdvong
eWaaZgZZYvong co
gWaaaZabYvong hoa
eXZZgcZaVvot
hXaaYZaaYvot $
XeXYfcaZYvoucher
fdYZYfYYXvps
iWaaZZZaYvps $
hYRracWZRvs
jXaYYabbWvs ban
gYaZYZabZvs con
ZaXhZZabZvs last
gXYcaZZbYvs may
bXaecgTYZvu
kUYYXdZZdvu $
ZabiZZYaXvu nay
gcaYfdXcMvua
hZaYcZeYSvua @giving money
lVaaXYbbYvua an
hWaaYYhZWvua chi
VjaaZZbbWvua chuyen
lXbbVZbbUvua dong
XYdaejYUYvua ghi
VnZaXeaZTvua gui
lWZaYYbbVvua mua
YZZahYaZavua nay
WlaaXZaaXvua nhan
YYaZclXVZvua nhap
UWbdjbWfUvua roi
lWaYYYbbXvua tieu
nQaZecZaTvua tra
fUXYaYaajvui
dWZZZYaagvui .
XXZZaZbahvui ghe
cXYZYaaagvui ve
aiaaXZZbWvun
XaaYeXaZgvung
bcUiWYcYZvuot
fYYaXhaXZvut
cefcUbXXZvy
cbacXhZaTvà
aXYYgXcbavào
fecYYXaaWvá
hZWWecZXavé
aZYYgeXYavì
adabTZgYbví
gYaaXaaaYvòi
ZdUdgUbdXvô
gYaZZZZaZvôi
fYaaYZaaYvõng
aaXhZaYZavượt
bdcaabZZVvải
UUcebYfacvậy
gWaaYaabYvỉ
daYZZZXhXvội
ibeXXYZaXvở
gVaadaZaXvỡ
ZcZZXbaYgvợ
hbYZdcbcOvừa
jaaWfVbXXw
gXaaZaaaYw @friends and flatmates
ccYZgYZaWw the
UoYYeYZaVwage
WkZZYZaaYwage $
XjZZbaaaVwage is
cfcVcZbVYwages
fjYaVYaaWwages $
bfZZXZdZYwages .
fYYaZaabZwages for
WheZYZZaYwages in
YXZafaabZwages were
dVXYaacnUwait
gXaabZaYYwait $
ZZZaZZZgZwait dont
aaaaYYYhYwait no
bTWZWXZeowait*
XXaZZZbbhwaited
XXaZZZbbhwaited #
gYaaZZbaYwaiter
ZSXbXXZeowaiting
XUZaZZaZowaiting $
bWYZYZaehwaiting for
YZaaZgaZZwaiv*
YZaaZfaZZwaived
ZXZZYZaajwake
YYZaZaaagwake me
WhaZYZZacwalk
YhcZdWXXcwalk*
afZZWXZZgwalked
XdYZYaYagwalked #
XfaaZaaaYwalked the
hXaaXabbYwalker $
YjXcYZaaXwalking
YfZaZaaaZwalking .
dXYYXdYZhwall*
dXYYXdYZgwallet
iXaaZZaaXwallet $
WcZZYZaagwallet .
UVccUeVgiwant
XYZaZZbZjwant #
XZZaZZZahwant a
YZZZYgaZcwant the
XYecVWXfgwant to
eXYWaYXciwant*
idYYZWZXcwanted
iWaaXaaaawanted $
ZaabXWbagwanted was
ZRbXabYekwants
YWZYdZaZiwants #
WXaaYdaagwants a
YYZaZcZZgwants his
XYaaZZbafwants the
iWaaYabaXwarm
YZZYZZaahwarn
YZZYZZaahwarn me
dYZVmaUaYwas
cUXXoXaaawas #
iXXVmVaXYwas $
VeYYbeXccwas a
YZZZgZaaZwas actually
YZZagZaZZwas cash
ZaZZhZZaYwas euros
eVVWkYZiVwas for
dcZYYgZZVwas free
YgZaYabbYwas good
YZZZjZaaXwas in
YafYaaZaZwas it
XYadjcYYVwas last
YZYYbYaaiwas late
ZaXZhabaXwas monday
XXaaZaaaiwas offered
YWXajfbZVwas on
fVZaiYaaVwas only
VjXZbcabXwas paid
caXahXaZZwas sunday
abZaZZZfZwas talking
YZhdYZZZYwas that
UWlfdaVdTwas the
YXaagaaaZwas three
VXbaWabbjwas too
YZZafaZaZwas two
XaYYjYeZXwas yesterday
iZXXbdYYZwash
hVYZXeZabwash $
egYYXXZZcwash*
ehYZYZaaWwashed
XgaaZaaaYwashed @family
XgaaZaaaYwashed dads
YWXYghXgUwasn*
YXXYghXgUwasnt
cYaahXaZXwasnt $
YZabYgbZYwasnt me
fWacYYZZdwast*
fWabYYZZdwaste
fZXXYdXXewatc*
gYZYZcYZbwatch
fVaaWcZadwatch $
hXaaaZabWwatch .
ZcYYXcYYiwatched
YYZZZZZZkwatched #
gaXYbWZYewate*
gYYYcXZZewater
gVaaVYaagwater $
ibaYYZaaWwave
hXbZYaaaYwave $
fXaaYaaaZwax #
gXaaYZaaZwax $
cYVWdXgXfway
cYZZVZZajway .
gXaaZaabXway @places
gXaaZaabXway @rent and housing
gXaaZaabXway home
cYXYYZhaZway to
afaZXZaaYways so
bXccUcYXhwe
iUdYXYaacwe @asking
gVadYcYZawe @giving money
VabaYdXYiwe @receiving money
WhZZZabbWwe @selling and takings
gXddZYabVwe @wages and income
XXYYZeZajwe @weather and sport results
YYaaZZbZhwe agreed
iVaZZZbbXwe had
WYZZaZaaiwe lost
gXdaZYabVwe paid
WhZaZabbXwe sold
iXZdaZabUwe spent
WcYYXYabkwe won
YfXXZZYZiweat*
YfXXZZYZiweather
UeXYYffYaweb
fYZaYaabZwebsite
XbZZaZaafwedding #
gbZZXZabYwedding $
hVaaZaaaZwedding envelope
gYYYdZZaZwedding gift
YXfeZZZbYweddings
bgYeXXaaXwee
YdXXbXaahweek #
kgWWWYbcWweek $
YYYZacaafweek i
dXcgXZZaWweek in
ZYYYiZaaYweek not
YeXgZZaaYweek please
beedWYUXeweek*
fdfWbYWXYweekend
dgXZXZbbXweekend $
gZdXVcWZdweekend .
YeXhZYZaYweekends
cfVgVbXYcweekly
gWZdZZaaYweekly shop
YcdaVaYZgweeks
WbgXZbZZeweeks .
WXYYZddZhweeks ago
XYZZaaaaiweeks pregnant
XZYYZZZalweeks to
VdYZbYZZiweig*
XYZZZaaahweigh
YZaaZaaagweigh #
XXaaZaaahweighs
XXaaZaaahweighs #
ZZaaYaaagweight
ZZaaYaaafweight is
aaVYcbcVgwell
WbYYcYfYewell .
hWaaZZbbYwell @giving money
hWaaYcaaXwellies
TlYYcXZZdwent $
bTYWhZaagwent @repairs and services
lWZaUabcWwent from
eeYcWcaZVwent on
iTdbdWZaZwent out
cgYdXaYZXwent to
cTYWfZaagwent up
XUdZodUXYwere
cUXZlYZabwere #
bXYZmYbbVwere $
aZgZYZZbYwere they
chZZWdZZWwest*
YgZaXdZZZwestie
VWhgSYhZZwhat
dcWUZYXZmwhat a
aaYgaaYbYwhat am
ZacbYZgZWwhat are
YYiaaZZbXwhat came
abXXbakZWwhat can
YXhiaaVbVwhat did
YaUlZZgZUwhat do
YaVeZafZbwhat does
bbYZZYgaYwhat happens
bZWgaaZbYwhat has
XZghZZWaXwhat have
YgZZaaabYwhat he
aagZXcXeVwhat i
XZXWbabbhwhat if
YZUcYZkYbwhat is
ZaYYaZYYjwhat time
ZaaZaZiXXwhat to
XZodXZXbVwhat was
ZZfdZYYaYwhat were
YSehWYfWfwhat*
iYZaZaZaXwhataburger
TUehVWgXhwhats
YZYXZbYbkwhats #
XYXjaaXabwhats left
YZUlbaWaawhats my
WXcdWWhYfwhats the
ZaYYaaYZiwhats your
YfaaZaaaYwheel
hXaaYaaaXwheels
XXhWYWcYjwhen
abiXaZZaWwhen did
ZaXcZZaZgwhen i
aaYZZZZbgwhen the
YYYaaZaahwhen will
dWddWViWbwher*
dWadWViWcwhere
ZafdaZWZYwhere did
abVVaalaZwhere do
dZVfYYaYewhere does
gWdZbYZZYwhey
gXaaXaabZwhey #
WbieVWfYYwhic*
XaieUWfYYwhich
aaViabXbZwhich month
hXaaYaaaYwhip
hXaaYaaaZwhip @weather and sport results
hXaaYaaaZwhip round
jWZdXZaaXwhis*
gXaaYabaXwhisky
iUcdZXWYdwhit*
jVYYaYXZfwhite
aWfebWXXfwho
aZXnbaXaTwho owes
YXjVfZabWwho paid
UXYZYZbbmwho pays
YXYYaZabiwho won
ddbdUeXXZwhol*
ZfbdVdXYZwhole
WgZeYYabYwhole @times and dates
gYZaZZbbYwholesale
fWXXXdXaiwhy
ZXYZXdYajwhy is
ebZXYdeZVwife .
XgaaaaaaWwife paid
faZZZZabXwife*
cZaUabdXcwifi
dYYZXYZahwifi $
WYYacaabfwifi is
XYaaYaaagwifi password
aSVcSWdgnwill
XXXZUZbbowill be
UYZYYbbbjwill cost
cWYZaabafwill pay
ZiXaVaYZdwin
aiYYXYZacwin $
dXZZYZaZgwind
gYbXXcYYewind*
facYVcZZbwindow
hZXaZaYXdwine
hVZaXdZabwine $
eVdZfYZZWwinm*
dVeZfYZZXwinmart
hXaaXaaaZwinmart $
XeXfXWdYdwinn*
WhaaZZaaZwinnings $
afbgVaXYYwint*
afbgWXYYZwinter
bWegZZZZXwinter .
VjZYaabbYwinter fuel
ZYXZYmaYZwipe
YZabZgaYZwipe it
aYYaYiaZawipe the
jXYZdYaZXwipe*
fYZaZaabYwiper
gYZZdYaZYwipes
gZZaYYbaZwipes $
iWaaXZabYwire
UUXXfeZZkwish
VWZZXaabnwish @asking
VWZZXaabnwish i
ZZZZZaaafwish me
cZZZfYaaXwith @drinks
hYYZXYaZewith a
gbZaXZZaYwith ana
fXYZdZZabwith anna
WgZZZZZZcwith me
hZdXVWfYbwith my
YfbecWcXVwith*
YZYheYZaYwithout the
cgYcXZaaWwk
YfZaYaaaYwk #
faZZYcaZXwoma*
WlUVbcaYfwon
WaYZXZaalwon #
WnXXdYZaXwon $
agaaYZabXwon a
afXXWaZagwon the
dXYZXaYYjwont
gYaaYaaaZwood
fZaaYZaaYwool $
fWZaeYaZYwool*
ZZZaaZgZaword
ViZZYZdaZword*
WhZZYZdaawords
YfaaaaaaWwords at
ZaXWbdhXbwork
cgZZYZabWwork $
gWaaZZabZwork lunch
eaVXXbgWdwork*
gXaadYZaXworkbook
aaXYWdYaiworked
WXZZYaabjworked #
eXZZYZZZfworking
eZXZXdhXWworks
ZZZbZZjZXworks .
chaaXZabWworkshop
jWaaYZaaXworm*
gbaZXaaaXworth .
ZgZZZabbWworth @times and dates
fXZdXYZZcworth it
WhZaZabbXworth today
WbaZTceWjwoul*
SbbaUdfXiwould
XZaaYeZYgwould be
VYaZXZbbkwould cost
ZfYZYYZYgwow
gXaaYZbaYwrap
aedXWgYZWwrea*
ccdXWgYZXwreath
aUbTfVjfYwrit*
aUZUdWjfawrite
YZaaZZaZhwrite a
iXgYVZbZWwrite down
ZaXZZahcXwrite in
ZabYYZfdXwrite the
bYeXfaYaXwritten
RZWWiebfbwron*
SaWWiebeawrong
baZYhZYYZwrong category
ZaaagZYZYwrong currency
YabbfZaaYwrong it
ZZaagZZZYwrong its
YYbbgZaaYwrong way
UZXYkdbdVwrot*
UZXYkdbdVwrote
YXbbhZaaXwrote #
WXaajZabYwrote $
ggWWaaXYbx
ifYXYWYZbx #
diZYTYZZdx $
WZXYddYYhx .
hXaaYZbbXx @drinks
hXaaYZbbXx coffee
ZWbbgZaaYx quang
hXaaZZaaYx ray
egZaYdZYTxa
kYaZXZaaYxa $
fSXYbfYYexach
gUYZbgaZYxach $
ZUakWYkTZxai
hXXdXZYZdxai $
aaXfaaaaXxai bao
ZZiVZZVahxai gi
aaXhaZYbYxai het
ZaXhaZYZZxai lo
aaYhaaYaXxai nhieu
XXWhZZZYixai qua
YaWcZaiaXxai sao
ZaYjaZYaXxai toi
mjZYaQWXaxam
sXaaZRXZYxam $
dadcaaWVbxang
hVZdcaaaVxang #
fZWWddXXdxang $
gicZUWZZXxang .
ZahYZdYZXxang chua
hWYYYdbaZxang cua
fYaZaaabYxang day
gZZYYYeaXxang di
cWaZWZbbgxang len
fXeYYaabWxang may
WcaaXYbXjxang roi
hVecXYabWxang thang
adYjXZaaUxang xe
gZaXfWbXZxanh
lVZaXZabYxanh $
gbZZVaXZexe
ddaWUYXZkxe #
kaXYTdYYdxe $
hWaaZZabXxe @family
VgZYYcaZdxe @giving money
WYaZaaaZixe @health and units
gZZYZaaZbxe @wishing and planning
hWaaYZbbXxe ba
gXaaYcaZZxe bi
gZYYUXaahxe buyt
XaZiYabbWxe ca
WYaZaaaZjxe chay
UgYYeYZZfxe cho
WgaZYYZafxe cu
jWYZZabaXxe day
YfabaZaaYxe den
ZYZYaZaahxe het
afZYZaaabxe hoi
gYaaYZbaYxe hut
gacaXaaaWxe khach
YYZYZeZZgxe khong
gYfZZYaZXxe la
egXbYZaaVxe may
cgZaVfaaUxe om
WbZYWZZalxe so
gaaYYaabXxe tai
jXaaYZbaWxe tap
VXabiZbbYxe thanh
aYYgaaabXxe thu
YZaZeYZgYxe vo
YTmYWXgYaxem
VZeYXZYajxem #
YYlbXYWaaxem .
ZZVebaiZVxem bao
YaXiaacZXxem bieu
YYkYaYZaZxem cac
ZZjWZZZbYxem chi
baYYbafbXxem duoc
aagYYYZbaxem giao
aagaZZYaZxem giup
ZXhZZYabaxem het
ZajXZaYbXxem hom
aZjXZZXbZxem khoan
hXaaYaaaYxem kich
WVjZbYgZXxem lai
aagXaaXbYxem lich
ZYkVZgWbXxem may
ZahaZZXZZxem nhung
hZUYdYZabxem phim
XYhVZagbYxem thang
aZiWZaZbYxem thu
ZZgXabZbZxem tien
ZaVgZafZXxem tong
XfYZZYbadxen
cVaahYbaWxeo
hYaaXZaaYxeo $
jVYYdXXYgxep
gcZaYZaaXxep $
TXabYaZalxep hang
ccYgYXZaYxet
cfZaabYZXxi
RlaaYfabVxi $
gYZfXYaaWxi .
fZaaXZbbYxi chau
kTdYYZabZxi cho
WiZZaabbWxi duoc
iWZZdZZaWxi mang
hVZaZZaaaxi may
WgaZYabbZxi tet
jVfZXYZaXxich
cXYYYeZafxiec
jYaaVZVVixin
kUZZYYbaZxin $
lWZaXZaaXxit
gYXXVVbXnxiu
aZYYXYXYoxiu .
hXaaYZabXxl
hXaaZaaaXxl $
XZcaYZZafxmas .
fbYXXYYagxo
gVaaZaaaYxo dua
XXYYaaabjxo so
XRUYSziZVxoa
WYVaXmfaYxoa #
TVabWuaZWxoa $
VWZYWlhdVxoa .
VYZZZlabYxoa @bills phone and internet
eXZaZgYZXxoa @clothes and shoes
VYWaWqaaYxoa @deleting
YYaaXlaYYxoa @feelings and greetings
XZYZXlYdXxoa @groceries
XYYYYkfYYxoa @times and dates
XYXaXnZZZxoa @tools and materials
WYZaYlaaYxoa an
XYaaYjaaYxoa banh
rXaaZSXZYxoa bop
ZaZbXjYaXxoa bot
XZZaZjaZYxoa bua
UYaaVpbbXxoa ca
WXYaXvYYWxoa cai
XZYaXpfUWxoa di
YZZZahabZxoa dong
ZZZaYiZZYxoa dum
XYXaXlabZxoa giao
XZaaahZaZxoa giay
YZZZZlaYXxoa gium
XZZaYqYYVxoa giup
ZZWXZigXYxoa het
YZYaZkZYZxoa ho
WXWaWsaaYxoa khoan
YZYaYiYeYxoa luon
aYZaZgaaZxoa luong
ZaYZahZZZxoa may
YYabYdZfYxoa mot
YaaZYiZZZxoa muc
YYaaYlZYYxoa nha
bZaaZWhYaxoa nham
aZbaXhaYZxoa nhe
hYZZaeYZXxoa no
oYZaZUYZYxoa seo
VZbbXjZaZxoa sua
YaZabXWYlxoa tai
ZaWZZiZbZxoa tat
UWYZYsZaXxoa tien
VZbbZiaaYxoa tra
WXaaZlaZXxoa ve
tXabZSYYXxoa xam
gdaZXZaZXxoai
lWaaYYbZXxoay
kWaaYYbaXxoay $
heZXcVXXdxoi
gcXYfXYYaxoi $
ZccYWYZZgxoi .
gXaaYZabYxoi ga
gXZaYZbbZxoi mo
hYaaXZaaYxoi xeo
jVZaZZbaXxom $
hVZYZZaaexom .
fkVZSbcVdxong
VhaaZabbYxong #
afZZZZbbYxong $
oUZaVcabUxong .
YbaZaZZYgxong @people and firms that pay
XkbaWaaaWxong @receiving money
jXabYZaaXxop
gaaZYZaaYxoài
bVWZVnfYXxoá
cgZaYaZaXxr
afaaYZaaZxu
XhWbVWgXgxuat
aYZfaaZbXxuat @asking
WhbaYbabXxuat @pets
WhbaYbbbXxuat chuong
YYYYZZfagxuat file
jXZaXZaaYxuc
bacWfbXXbxuon*
VeYZYaaagxuong #
aZYakXaaWxuong $
YdXaXYdYfxuất
bWZhYZhXWxài
fUYZadZZcxách
ZgabYbaZXxã
gXdaYZaaYxích
TXXbXreZWxóa
gYZaYZaaYxúc
jhZZZSYYaxăm
gWeZbYZaXxương
bZZYYYYZjxỉu
gYaaYaaaYxịt
fYaaZZaaYxốp
cWVUcfXiay
hXaaYZbaYy $
ZZaZXYamXy roi
gcbZYYbaWy te
YYYZZZfYfya
hWYdbZZaXyarn
YWekUYZYcyear
fWYXYabbeyear $
ZZfiVWWZcyear .
ZZXhYaZabyear to
fVYdWXdYgyear*
gVXhYZdZWyearly
gXaZZabbXyearly fee
bXaZWYcYhyears
cXbcXZYYfyears .
YXZZabZbgyears at
YZZYYbZbiyears old
gXaaYZbaYyellow
ccZUfUhWbyen
abaafZaYYyen @correcting
YZYYYaaajyen @times and dates
agaaYaaaXyen xe
YZaaZZZYiyep
dWXYcaYXjyes
YYZZZZZYjyes .
cadYfcXVZyest*
fXZaZabbYyesterday $
bdccbaZUYyesterday .
gXZaZabbXyesterday paid
VXjWghXYWyesterdays
WYZaidZaXyesterdays lunch
XZdbTbVjcyet
VbbdUVXifyet .
UcTahbdVeyeu
ZYZajYYZZyeu .
YfaaXaabYyoga #
gUZZfYaZayoga $
aTWVccgZhyou
afVVVWZelyou .
WXecWWibayou @asking
YaYZiYWadyou @correcting
iZXZXhWcWyou @deleting
hZeXXWcaWyou @games music and films
XXdZYYXbkyou @giving money
YaZafaZbYyou @repairs and services
YYZaZaZbgyou @school and books
aaYYaZYZiyou @times and dates
XXZbZZZbiyou @wages and income
YaXZYYiZcyou @wishing and planning
YZZZZZhabyou @work done for others
YaZYZZdafyou a
lYXgVXdaUyou add
ZZZZZZXZlyou are
XYXaZZZakyou at
ZYaaYYZbgyou believe
abaaZfYaZyou delete
acXXZZlZWyou do
ZZYYgYZadyou make
aaYaaZfaYyou need
XXZbZZZbiyou pay
dZXZgXcaWyou put
ZaYaYZjaXyou read
iZZcZYYbXyou record
ZbfXYYcaYyou show
ZbaaYiYaXyou take
ZbXgaZbbXyou tell
ZaYZZZYahyou there
ZbZaYaXbgyou think
YbZZYZjaXyou understand
hWaaYZaabyoun*
fXaaYZaabyoung
YZXXYZXelyour
cWXXXXebkyour*
XYZYYZXdmyoure
YZaaZZZZiyoure a
XiccbXYZWyout*
WjYecYYZWyoutube
WgZaZaabYyoutube tra
WefaZZZaYyr .
WhZgYZZaXyt
ZYYkZZZaYytd
ZYYkZZaaYytd .
ZeZaXZYZgyêu
XaYbgcbZWyếu
bUhcVVicYz
VWhcYXgYbz .
XfdZYfZZWzell*
aVZZlYZZbzero
ZZbafaaZYzero its
ZZZZgZabXzero too
bXZZfZdZXzero*
YgZZXYaaezip
fXZYdZaaYzips
eYcYgbYZVzoo
jYZaYZZZYzorb*
jYaaYZaZYzorblax
jYZaYZZZYzorblax $
VbWVlYbfYà
gZXYZcYYdô
gXaaZaaaYôn
WaZYcdXgZý
gWZacZaaXđ
WgaaZaaaYđai
PTXfZWahođang
ShZdWXjYYđc
gXaZZZdaXđo
gWaaaaaaYđong
gZcXXYaabđào
fcbYYbZZXđám
gdZbZYXXađánh
TaYaabffWđâu
UVeaXbdXkđây
YahbXYWhWđã
kWabXabbWđãi
gVZYbcZZađèn
bYYcVbYYiđòi
VTXXifVchđó
eadXUXZagđóng
faYfXYZaZđông
UYdYkZdUbđúng
iZZYYdXXcđăng
YZeVdbbWcđơn
bfcXbYZaXđưa
gXZXWdYccđường
ShYcWYhYcđược
faXaaZXXeđất
fcYZYZYabđẩy
fbZZWYZadđậu
YXcZVYYbmđắt
afaXVYfZcđặt
ZaZZWXaZkđẹp
VccXcYZdcđếm
cYefWXXabđến
fZcbWcWWdđề
YaTYcZchađể
XXZZXZdZkđịnh
VVfXcbcXgđọc
fWYZZZdZcđỏ
gYZdZZZaXđốt
dZcgbWVZZđồ
hchYUXXZađổ
bZXXcYbagđổi
baYYVZYZmđộ
XfZZYdfYXđỡ
ceeZYZZaVđợt
TfdWbYXZhđủ
ddYaUYYZhđứa
aWXYWcVkfđừng
UdXYbcXchơn
YYYaYaYajước
heXXTecXZảnh
XZaZZaZaiẩm
ccZYYZZYfế
gadZcXZZVống
cbcVZVgYcở
hYZbaZaaWủng
chcYZYZaWứng`
