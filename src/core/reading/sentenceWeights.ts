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
gaYZSVbYm# #
mgYVXXZaX# $
ZVbadaUVn# .
VWZiYbWZh# ?
haZYbXZZa# @alcohol and going out
eacZcaSWf# @asking
bZcYbUYbg# @buying
UUZYpbaYb# @correcting
bhXXdYYZa# @cosmetics and hair
XdiUZccVa# @deleting
gbXYbZZYb# @drinks
beXYWXgYd# @electronics
kZVYYgZZW# @games music and films
YhaYaXaab# @gifts and occasions
cdXcaVYYf# @groceries
fbWXbXaYf# @health and units
bgYYeWZZZ# @hobbies and garden
eYZZedZYU# @insurance taxes and fees
ffbdSVZZc# @meals and snacks
WkXYdXZab# @people and firms that pay
cfXWcYYYe# @pets
ZbZYbYZZg# @places
YbWegbXWb# @refunds and paybacks
SiXYcXZai# @rent and housing
fYXXaaZZe# @repairs and services
gdXVeZYZY# @savings and investments
fdXXZWXYg# @school and books
dfXYeYZZX# @sports
dbabZVYXg# @times and dates
hdYacYXYX# @travel
fbdbbVYZW# @wages and income
ZZZXdZbWg# @wishing and planning
afXYaYZae# @work done for others
beXadXXYf# a
fXaaZaabY# adults
YXZgZZaad# after
aYYZbZaZg# again
bddcVbXYa# am
dUadYXYZi# an
XYeZZdWXg# and
gdZZWYabY# ao
ZeXYbYYZg# at
jVaaYaaaY# balls
fbWgcUVWf# ban
hbYXfYZZW# bao
hdaaVZabU# bat
fXaaZaaaY# bath
WeZYYZaah# battery
ZgZZVYabc# be
hXaaYZabX# beers
iWaaYabbW# bich
icZZWWbaX# bo
YXZZYabbh# bring
fXabYaaaX# btc
YYaZaaaag# btw
ffYZXZbbW# bua
ZZZYYaZZj# bugs
ehXYbYabU# buoi
gXaaZaabY# burgers
XWZaiXZZf# but
ZYZYZaZai# by
gWacYaaaX# c
ZiZYfYZaV# ca
jdYYZfYZR# can
gcZaWabaW# cap
YXaZaZaZi# cats
gbXXcWZZd# cay
edZYdbZZT# chai
bXfYZaZab# chay
XZaZXaabi# cheaper
fdhTbYXZY# chi
hXaaYaabY# chia
ZgaZYabbW# chiec
cWdXXaZZg# chieu
UfXZmYYZX# chu
eeaZWZfaT# chuc
YjZaVfabU# chuyen
eTeVhaVYe# co
bgYabYaaW# coc
gYaaZZbaY# coffee
hWZZWYbbd# coffees
YZgYXZabb# coi
ggeWYXYZX# con
dbZXVZaah# cong
bWZZZZaai# cookies
gaZabaaaV# cp
jZXWfaXYY# cu
XcbWWZYaj# cua
VjYZfWZZa# cuoc
iYaaYaabV# cuon
kVZZeZaZU# d
WcbYWZbag# da
WcaaXZabh# dai
YhYYYYaZe# dang
UiZaZaaab# dat
TjZZdZYab# dau
eXWbdWWah# days
bcYYVZZZj# degrees
ecXZjYZZS# dem
WXkfYeXaV# den
cXZYYZYaj# diem
iWabYabbV# dinner
aYYYabYag# divided
gdYTUXXZn# do
WgZZZaaac# dogs
gcZZhYZZR# doi
XgaZWZaad# dollar
giZaWYZbU# don
XdZZYZZYj# done
aeVZVadbe# dong
cbVdZWXXj# dua
eYXYXZaag# due
WkZXZaYbb# duoc
aVXicabaW# duong
YgWXgYYZc# each
gSZYcYZaf# eggs
gcZaXZaZX# eleven
TeYdgYYYb# em
YYZaZaZai# emails
ZagZZaaZZ# entries
YYZZZZZZj# episodes
gXacYZaZZ# feb
hWZbYZbbY# film
WeZZZZZag# finally
baYdXYXXi# for
YaWXVYabp# from
fVZZXZZag# ft
jXZZVZaab# g
gYaZZaabX# gal
hdaaWZaaV# gb
cVaaXYbag# ghe
ZZdYYZhaX# ghi
gbaZXZaaY# gia
jYbaVbbbU# giam
XcZWYYYYo# gio
VgZadYabX# girls
cYdefXXYW# go
YYaZZaaah# goals
icaaWZabV# goi
ffYaWaaaV# got
ZYYaaaZbg# gui
hXaaYaaaY# guys
bcXVZbZXi# h
XXYYZeaag# hang
eZYXYYaZh# has
VgZZaZaab# heads
XXaaYaaah# hip
UdWYcdZZf# ho
XfZZYYaae# hom
cfXXUZZah# hours
dhYYXYZZb# hrs
cfYYVdfZV# hu
XZaaZaaaf# huhu
XYZZYaZZl# humidity
VaYZlYZaa# i
YaZaYYabg# if
eZZWcWYZh# in
YdWXdcWXi# is
YYabhZaZX# its
ibYYdZXYY# k
hWbaYabbX# ket
SkaafYbbU# khach
XWlWcedXU# khoan
hVZYeXYXf# khoi
deXVVYdYi# kids
ZZYYYZaaj# kilos
fTYYYabZi# km
hWaZYabbY# kwh
cfXWYXXZj# ky
nUaaWZdaV# l
aZaVZnbWY# lan
eYfbZYYaX# last
XfZaaZabY# lay
fWYZXZZbg# le
VcYXeYZZi# left
XZZZZaaah# lemons
gXaZYZabZ# lengths
bVYXZZYZo# like
XYZZaaZai# likes
jeXXdXeZP# lit
hbabYYZaW# lo
iXaaXabbY# loc
nUaaSZbbZ# lon
XgYYeaabW# lop
kTYXWYhab# luc
XYZZXZaak# luon
jWZZXeaaX# luot
ceYZXTaah# ly
jaYXVXYYi# m
ZVXdhXdYa# ma
iZZZXaabW# mam
YYaYfZZZe# man
aWgXXZabf# march
jVbbYaabW# mat
VhaaaZeYX# may
hWZfWZbbW# me
jaZZXZaZX# met
cbZZYZYZf# miles
dbheWYXaS# minh
WcYYXZaak# minutes
fVaaWZaaf# ml
ecYZVZZae# mm
faXZXZfZZ# mon
ceceVYYYZ# months
cVXWdZZaj# more
XZZZZaaZi# mosquito
dYaYYaZag# mot
hWabYabbX# movie
XUgYcYZag# mua
fbZaXZabX# mui
jVZaYaaaX# n
fUccWXWZk# nam
YcWhZYYab# nay
XWaZZaaai# ne
ebYZXYXZi# new
XZYWZbabk# next
ZXZZXZaaj# nghin
cYYYfWaYf# nguoi
SfWddbYXf# nha
XXZaZaabg# nhac
XaZXgYZad# nhan
XXYYgYaZg# nhe
cbXYgZaaY# nights
XYaZZaaah# nil
WWZYfZaZh# no
ccYXVZZbg# nop
UVaZmZbYa# not
hUWXjYYXf# now
fgYaVYZba# o
YXZaZaabh# oak
hbVUZaXZi# of
cWYYfWZZi# off
aXWfXYaZj# on
YXWZgcYYf# one
aWZagabbX# ong
acXXWcYYk# out
ZYaaXaaai# outside
ZXYYZaaZj# over
fWaaYaaab# oz
faYYcYZZa# p
kWZbWZabX# pack
fZZaYZaaa# packs
bdXYVZZai# pages
ViZaeZbaV# paid
cWZZYZaag# parcels
YXaaaaaag# park
ZZZaWabag# paying
cbWYXYZZj# people
gcaYYaaaX# per
cWZXYZaai# percent
YYaZXaZai# pesos
VXZaaZabh# phai
ZcZXYZaaf# phong
XVZaZaZal# photos
dbYXWZZZj# phut
hVaaZaabY# piece
YWYZeZYai# pin
fXaZYabbZ# pizzas
hYaaYZaaY# pk
WYaaZZaah# platform
YXZZYaaaj# plus
bZXXWcZZk# pm
bdXXWZYai# pounds
ZXYYYaaak# push
eaYYgVYYb# qua
iVabZaabW# quyen
eVZYbYaZf# r
aVYXhcYYe# roi
WYZZYaaaj# room
YggWWeWYa# s
gXaaZaabY# sandwiches
hcXeVXXac# sao
WfYcWZaZe# sau
YYZZZaabh# seconds
mTYbVZccY# show
fXVddaXYc# so
WfaaZaaaZ# sold
gZdZXZZaX# something
YYYZZaaai# squats
WXZZZaaaj# steps
YZaaZaZZh# still
XYaagZabY# sua
XgZZfYaaV# suat
WbdbXYZaf# t
XkaaWabbW# ta
XXZaZaZak# tabs
ZZaaZZgaX# tai
eTYYfXXZk# tam
bgYYdZZaX# tan
WbXeVcZZh# tang
cWWZWZZan# tap
ZXaaZZaah# tbh
YZZaZZZah# tests
VjeZXaabV# tet
dYZgaXYaZ# thang
WZaZjaaaX# thanh
XYaaZabag# thanks
YZZbaYZaf# there
bVZZicZaX# they
YYXXYagbe# thi
YZgYYZeaX# things
WWaXgZaZg# this
gXaaYabbY# tho
VZZZkgZXW# thoi
fYaZbYZaa# thung
edZacYaaU# tickets
aeXXeZUaf# tieng
dVXXXeZZj# times
WWXXYggXi# tin
fbfZeVWWY# to
daXYWZbag# today
ZeieWYXZU# toi
ZZZYaaaZg# tomorrow
fXabXabbY# tong
XgZYYaaad# tonight
ZbZXYbYbh# too
hWaaZaaaY# took
jaYXbZZZZ# tr
ahZaWZbaZ# tra
gaZZdZaZU# trai
jWaZYabbW# train
adWZZZXYi# trang
aagZaZaZZ# transactions
UWZZXZabo# tre
YZZaZaaag# tren
VaZXeZZag# trieu
eVZaWZbbf# trung
cYdeVWXXh# tuan
aVZXWZiZj# tuoi
jXaaYZaaX# tuyp
kVXZXYZae# ty
XYZaZaaag# ugh
YYZZZaYZj# unread
fcZZXZZZb# up
fcZZXaabX# v
dXfXZaYaZ# vay
ffXXZYaaZ# ve
jTYZWddaX# vi
hUXZdYaad# vien
dfaaWaaaV# vo
cTdjVXYac# voi
WZWXgeZYg# was
bYadWaXYi# weeks
WgZaYaaaZ# words
fcYXVbXZg# x
eWWZXZdZi# years
WWdYYaabi# yesterday
gWZZYZaac# yr
kiWVdYVVb$
jfWXbXZZX$ #
dfgWiVYXS$ $
liWWcXVVa$ .
UcgVdXYZh$ ?
nYaaWXZbV$ @alcohol and going out
edXUfdYVc$ @asking
jbZZbXaaU$ @baby things
chYYYZbbX$ @benefits and allowances
iaWYZZYZc$ @bills phone and internet
gfWYXYVYf$ @buying
hcYYYZZYa$ @clothes and shoes
WXZYqbZZV$ @correcting
hYdZVhaZS$ @cosmetics and hair
cWgeZZcUX$ @deleting
gbYYbaZZX$ @drinks
hSZadXZYe$ @electronics
fdZWgZYWY$ @feelings and greetings
cfaVYaYYd$ @games music and films
hbWWcaXXd$ @giving money
jbXXaaYZZ$ @groceries
gcYZdZZZU$ @hobbies and garden
efYYfWaZW$ @household things
jXYZacaZW$ @insurance taxes and fees
bfbVadXZZ$ @loans and debts
gcZWcdaYW$ @meals and snacks
nUZaVYaba$ @medicine and doctors
aeXYUeXYh$ @people one pays
facXWWdZc$ @pets
hTZYbYZae$ @places
dhZbTbUZd$ @receiving money
ZfaakYXTZ$ @refunds and paybacks
aVffXdYXa$ @religion and donations
jeXXYcZYW$ @rent and housing
bdWXfdYZY$ @repairs and services
ibZYeZZZU$ @savings and investments
gcYYYeYZX$ @school and books
djYYWaYZZ$ @selling and takings
fkYZWYZYW$ @shops and brands
dUZZVgaae$ @sports
kXaaYZZaX$ @subscriptions
hgXUbaXYb$ @times and dates
facbZYbXY$ @tools and materials
fZWXcgZZY$ @transport
gbdYZXYZZ$ @travel
ehZWaZYZa$ @wages and income
dcbdTdYYa$ @weather and sport results
ZaefYZWWd$ @wishing and planning
hcdYbWYZW$ @work done for others
hfXVeXXYb$ a
YYaahaaYZ$ actually
XiZYgXbaV$ after
fdXYaaYXc$ again
faWXgXZZc$ all
gYabYZbaX$ also
fgZXYXabX$ altogether
ceXXYhZYY$ and
YVaaZZabi$ any
idaaXXbbV$ ao
fZaaYZaaY$ apiece
WhaaZZabY$ arrived
baYafYZaY$ as
kfVWVXaad$ at
gYZadcZZU$ ba
fYaaZZbbY$ baby
bkXZZXZYa$ back
UlZZfYZZV$ ban
gZaaZaaaY$ bananas
aYWViYXZj$ bang
dZYZcfaaU$ banh
hgaZWaaaT$ bao
hWZaZabbX$ bap
iXaaYZbbW$ bay
hYaZYZabX$ bc
idZaWYaZX$ because
fYaaZZaaY$ beer
acfZYZaaX$ ben
YWYafZaYg$ bi
gXbbZYbbY$ bia
hWZZXZaae$ bob
fVaaXYbbd$ bong
VgaaXZaae$ bonus
eVaaWgbaY$ bun
ZiZaXZabY$ buoi
fWaacZaaY$ but
YhYYaYZac$ by
eaZYgdaaS$ ca
gYaaYYaaZ$ cab
kXaaWYaaY$ cafe
gcZaYXbbW$ cai
bfaaXaaaX$ cam
bkXYYYbaV$ came
heZZXYaZW$ canh
hWaabZaaY$ cap
hiYZVYZaW$ cash
cVabZgabW$ cat
iWabZZaaX$ cay
gYaaXZaaZ$ cf
ZdZaiXbaV$ chan
gXaaYaaaY$ che
lfXXWXZaX$ chi
adZXXZYbh$ chia
kVbYXZZbZ$ chieu
hZVXeYXYg$ cho
XVcYpbZaT$ chu
XWhhZbYWY$ chua
fVaaaaaaZ$ chup
iWZaeXaaW$ chuyen
WcZYkYUXi$ co
hXaaWdbaW$ coffee
beeZUdaaV$ com
XXZZYabbj$ coming
fhZYdXZaS$ con
dXYaYfbZY$ cty
ZfZYafZZW$ cua
gYYZfYZaW$ da
YXabVaaXm$ dat
eUZYjeZZV$ dau
dYZZVZZZj$ de
jXaaYXbaY$ den
gZXacjYVV$ di
fcaaYYZaW$ didnt
lTbbYabbV$ dien
fXaaYabaZ$ diesel
hYZaYcbZX$ dinner
dhVUbgTWe$ do
bZXXfXYag$ doi
iZYYaaZaY$ done
icYaXabbU$ dong
jeZZYYYYX$ dont
mXZbVabbV$ down
kbYaUcZZY$ dua
XXZZZZbaj$ due
WYXYYfWan$ duoc
hlXZTYZaW$ each
gYaaYaaaY$ electricity
hZaaWYaaZ$ entry
WlZaZaaZX$ etsy
hYZZcYaaX$ even
jeWZZZYaW$ every
jYaZWaZaZ$ expense
egZZXXaaX$ extra
fXaaYaabZ$ fee
hWaaYaabY$ fitted
fXaaYaaaZ$ foam
hXaaYZbbY$ food
ggZVZZWYc$ for
XZbbgZZaY$ forgot
XlcUacWXa$ from
fYaaZaaaX$ fruit
lWaaZXbbW$ gao
iYaaYZabW$ gas
UWYakgaYW$ ghi
iXaaYbabW$ giam
WWhhXXbbY$ giao
deWZcfUWb$ giup
XVYXeeeYc$ go
gcaaXYbbV$ goi
dYZZgYZaY$ gom
jYZYeYaZV$ gone
bXZaYZaag$ good
gWXYXeaad$ got
aWabYhbbX$ grab
kXaZXZbaX$ groceries
gYZZdWYZb$ gui
VdZZcYhaW$ ha
mUZacYaZW$ hai
hYZaYZaaX$ haircut
gXZZZdaaX$ hang
gWaaZZbbY$ hanh
YgaaYYabY$ hat
WXdZYZdag$ hay
ddXXjaXYW$ he
WhZZYZaab$ hen
XiaaZYaZZ$ hes
YXabhZbbY$ hi
jWabYZabY$ hic
iXaaXYbbY$ hoa
WZZZYeaag$ hoan
dXYafiYZR$ hoi
gWaaZaabY$ home
XgZZcaaaY$ houses
gdXYWdZZZ$ huhu
faYWlZXXW$ i
hZZaYYabY$ if
fjWRbVaYg$ in
YfaYZaabZ$ income
WhZaZZabY$ interest
iWaaYaaaW$ internet
mVaYdZZZV$ into
XjZbZZaaY$ invoice
XfZaXbYZd$ is
icYYXbaZX$ its
WfaaZaaaY$ jars
gXaaZYbbX$ karaoke
hXaaXZabY$ keo
gVaaXaaZd$ kg
WiYaZeaZW$ khach
hYaaYZabX$ kham
VXfYgZdZX$ khoan
YhaaWdbXY$ khoi
YaXYXXcYm$ khong
YZaaXabZg$ khu
WVZajgaZW$ kia
WTedcdZWe$ ko
QUfYfZdXk$ la
jZYZWZYad$ lai
aUWZkWZZg$ lan
eiXYXXabZ$ last
YWaZZYabi$ le
YcZXYZZah$ left
VhZbcZaaX$ len
fWaaYaaaZ$ limes
afaZYYbbY$ lo
YfYZedZaT$ luc
UXabZZbbj$ lucky
hdYaTUfZc$ lunch
beYZgVZYa$ luon
VjZZVZZae$ luong
gYaaYYbbX$ ly
aXWZiUXZj$ ma
XYbaXZaZj$ mac
fYaaZZaaY$ makeup
YdZZgZabV$ mat
XgXYaYZaf$ may
hfaaXYZZW$ me
jWZYcYaaX$ minh
VTYXqYYZg$ moi
jWZYZaabX$ month
fXaZZZbbZ$ monthly
bXYYeYZZf$ more
aZYWeVYZl$ mot
hXbaXZbbX$ mu
ffXZVWWZj$ mua
lWaaWaabW$ muc
WgaZXZbbc$ mung
cgYYYaabY$ muon
XhXXceYZZ$ my
gbZaXYaaY$ n
jcYXYZbbV$ nam
gYaaZZaaZ$ nasi
hWabYZbbZ$ nem
YXbbfYbaZ$ nen
cfZaXYbbX$ net
fXaaZZabY$ new
XVYZaZabk$ next
WiYZWeaaY$ ngay
bXYahaabX$ nghe
XYZbiZabY$ nghen
iYaZZZabW$ ngoi
geYZYYaaX$ ngon
gdaaWaabV$ nguoi
cdXXicZWX$ nha
ifYZecYUS$ nhe
XiZaYaabW$ nho
eiYYWhYYT$ no
bgabXYbaW$ noi
QRbbqabab$ not
ZZYYdVaXl$ nua
ddZZcZaaU$ nuoc
mcYaXZZaT$ o
cjZZYXbbU$ of
gWcfYbXWa$ of 1 digits
gdXYWXXYi$ of 10 digits
lXZZYZZZa$ of 11 digits
jgXVdYVVb$ of 2 digits
jjUUfXWWZ$ of 3 digits
giXbbXVWZ$ of 4 digits
kcVUeaWVd$ of 5 digits
kiWUbZWWb$ of 6 digits
jjVUeYWWZ$ of 7 digits
dlXXdWWXb$ of 8 digits
WeXdVYYZj$ of 9 digits
lfWVeXWWa$ of cents
bgXWgcYXW$ off
hfYXVXYYf$ on
fXaaZZaaZ$ ong
jWZaYZaaY$ ouch
fWaaYdbaX$ out
hdYaXYabW$ paid
gXZaXebaW$ petrol
hWaaYaaaY$ phan
bdYYdgYXV$ phi
hXabYYbaY$ pho
ifWXZZYYZ$ please
ccgYYWYZb$ pls
fXaZYabba$ postage
hYZZXYbbY$ q
aWYYfXabe$ qua
iUaadYabW$ quan
hWabYabbX$ quat
gWaaZZYac$ quay
WXabhZbaZ$ quen
fVZZaZaad$ quy
cWYfXiZYX$ ra
fXaaYZaaa$ raffle
kWaaXZbaX$ rau
habaXZZaW$ re
VjYZZaabY$ received
iXZaZabbV$ reduced
WYfZYgZZb$ refund
fdXYUdaZb$ rent
fXZacZaaY$ return
ghUYdXYWb$ roi
hYaaYYbbW$ rua
bXabYfabX$ sach
hYaaYXbbY$ sandwich
aiZYdYaaU$ sau
fYaZZZZbY$ school
VXaaZZabj$ seems
YiaaZZabV$ selling
fVYYcZZae$ sent
XgaaXZabZ$ service
fbYXgaZZV$ she
cVbbWhbbX$ ship
YibaXZbaW$ sinh
fZaaZZaaY$ snacks
ZZYYhcYaZ$ so
YfaaZaaaY$ sold
YYZZaZabg$ soon
XXabhaaaY$ sorry
iYaXZabbX$ spent
ZcYalWZaV$ sua
iYZaYZaaX$ sunscreen
iWYYdYabY$ t
cebbRaZZd$ thang
TVaapYbbW$ thanh
kcZZVZbZX$ thanks
feZYcXabU$ thay
jbUVgYbZX$ the
edaaUYbbZ$ them
fWaaWYbae$ then
bWZZeXZag$ there
XaZYaaYbi$ these
eaZYhZaZV$ they
YWYXXeaak$ thi
hkWUZZYZa$ this
gXaaZZaaY$ thit
cWZXsWbSZ$ thoi
iVaaYaabY$ thue
XeaaiYZZW$ thui
jWaaXZbbW$ thuoc
bfaaVeabT$ thuong
jfUVbVYZe$ tien
ZjYXZZbbX$ tieu
mYaaVYbbV$ tip
VnZaXZaaY$ tips
oaVVhWXYY$ to
hiVXaWaaX$ today
gbaYbYZaY$ together
eeZUbaYYc$ toi
XZaZaaaaf$ tomorrow
aXbZhZbaX$ tong
YbZZXYaai$ too
bfZWhYYbV$ total
XgZaYZbbY$ toward
ffZZYYaaW$ towards
gYaaYaaaX$ toys
hXZaaZbbW$ trai
VWfZXZYan$ tro
haabYZaaV$ troi
SgdWVdYYi$ trong
YjaYXabbX$ tru
lUZaWZcbX$ trua
kWYZWZaac$ truoc
XlfWVdXZY$ tu
fbdVXYYYf$ tuan
biYYfYZaU$ two
iYabXZbbX$ ty
gbYZaYaZY$ ugh
gXYZYabbZ$ until
ZgaaYYabX$ up
jYbaWabbU$ used
VdaaVmbbT$ va
fZaaYZabX$ vang
kaWXcYZaZ$ vao
fccYgXXZV$ vay
fhYYUXaaa$ ve
bfYYkdWYS$ vi
afZYcXhYV$ vo
cfYWYeeaU$ voi
fWaaZZaaY$ vong
bcZfWXabX$ vs
eUZahYaaY$ w
XhZaYaZaZ$ wages
kUXYZXabf$ was
lVZZYZbbW$ went
gXZaUebbX$ were
bfZaZZZaY$ what
XaZYaaabg$ whats
iYaZZZaaX$ why
hXaaYZaaX$ wine
eYXZkWYZY$ with
cgYYeYaZV$ worth
ijZaUYbaS$ x
kbYZWdZbU$ xang
kWaaYZaaX$ xe
jWabXZaaX$ xoi
lZaaXXabV$ xong
fiVXZXZbY$ yesterday
PRhhWXiXh?
PShiVWjXg? .
cbWedcXaV? ?
ZXdYaYYZh? @correcting
YYhXZbZbb? @games music and films
ZXeYaYYZh? no
egXXUbZZc@alcohol and going out #
jcXYacXWa@alcohol and going out $
dYVagdXUd@alcohol and going out .
hVaacYaaX@alcohol and going out @clothes and shoes
cWZYgYZZc@alcohol and going out @games music and films
XgZcYaZaY@alcohol and going out @receiving money
ceaZdYdWU@alcohol and going out @times and dates
YfZaXfZaY@alcohol and going out @wages and income
WhaaYabaY@alcohol and going out @work done for others
iWaaZZaaY@alcohol and going out and
kVaaYabbX@alcohol and going out for
fWaaZaaaY@alcohol and going out n
hWaZZaabY@alcohol and going out ngo
dXZZYhaZX@alcohol and going out of
iXfZYYYZW@alcohol and going out voi
gWaaZZaaZ@alcohol and going out w
aYWZlXUXi@asking #
efWZiTVVe@asking $
UUdhVXhac@asking .
XbUiVYhZb@asking ?
UUfhTWhbb@asking @asking
YYeZYcXXf@asking @buying
dXfebUaWb@asking @car fuel and parts
ZWeadXWZg@asking @clothes and shoes
YecZeXcYV@asking @cosmetics and hair
VVjYZdgYW@asking @deleting
edddVWXZc@asking @drinks
XXbcZZfaa@asking @family
VYbhXZdXd@asking @feelings and greetings
jUZXYcbZa@asking @friends and flatmates
bUeiVWaXf@asking @games music and films
WffcUZbYa@asking @gifts and occasions
gVheZYYYV@asking @giving money
dZXdXaZWf@asking @groceries
WYfcadTXf@asking @health and units
gbWWYdYac@asking @household things
aecdTZZWe@asking @insurance taxes and fees
ZXffVYcVf@asking @loans and debts
iVfdaWWXa@asking @meals and snacks
aZhXWbWYg@asking @medicine and doctors
cVfYZYdaY@asking @people and firms that pay
aedaVVcdZ@asking @people one pays
cWbeXcgYU@asking @pets
cVZfdYdZX@asking @places
YchhaWVYX@asking @rent and housing
aUafeXcYZ@asking @repairs and services
abaiaYYYW@asking @savings and investments
dcccTXaYc@asking @school and books
VfhXbYaYZ@asking @selling and takings
gWecXYYZZ@asking @sports
VTeheYeYY@asking @times and dates
TZfdXUfad@asking @tools and materials
dWiYXYYZd@asking @transport
TZebaZaad@asking @travel
eWifabYYR@asking @wages and income
bVafbaZXd@asking @weather and sport results
VSbcVddde@asking @wishing and planning
bZfbVXaZc@asking @work done for others
acUWbbcYg@asking a
YYfVZajZX@asking add
ZYeZbgXYY@asking added
YZXeZZWai@asking afford
XXkdYbVdW@asking all
aZXZXajaZ@asking as
WZXdWbaZj@asking at
abYhZaYaY@asking bad
hYXZbYYZd@asking bang
WWdYhYZZe@asking been
ZZWhZaabb@asking better
dYXWXbiXc@asking biet
ZXhdZZZaW@asking bua
gVZaZZaba@asking but
ZZZhYaZaZ@asking by
gXYfYYZbX@asking ca
YYmXZYYbZ@asking cac
YZZahZbZZ@asking cash
XdZZYZZZg@asking closed
aVcUagXde@asking co
bifXYYYZV@asking cong
aYZhabZaX@asking cu
WXYZZaabk@asking dai
eUdWdfYeU@asking dau
gYZaYZeZX@asking day
WdWYgWjWZ@asking de
bXacVfeZX@asking di
YZYcfYfZV@asking dollars
gXebXYYaZ@asking don
WXbfYZYag@asking dong
WcaWWdfdY@asking dont
YeZaXfZaY@asking double
VYZbYaabi@asking down
fWdZcbZZX@asking e
ZZhYZZZbZ@asking everything
ZYXXZZfag@asking excel
fXXfaaYbX@asking expensive
YZZaZZZah@asking failed
ZWaggUdcT@asking for
ebXXWgcYZ@asking free
VcdefcWZV@asking from
bXbVacalS@asking ghi
YZhcYaZaX@asking gium
WXVcWjeXe@asking go
ZZfYZaabZ@asking goi
bbYaZZgaX@asking happens
accfYYbaV@asking he
lVZaYaaaX@asking helped
XdaZfZZaY@asking her
dfXYYZhYW@asking here
aZbgZZYaX@asking hien
aZYZYejWX@asking hieu
YfZZafZZX@asking hit
aZfaaZZbY@asking ho
YZYgaaabZ@asking hoc
ZZiYYaYbY@asking hom
aZdgZaXaW@asking hon
XeYgZZZaY@asking hop
WXeXZaZai@asking if
UVbcecadZ@asking in
cXYZXYgbc@asking it
XcYeUadeZ@asking ko
WZiZiYXZX@asking la
ZZYfgWabW@asking lai
abZZWfYZd@asking lay
dWWkaXWac@asking left
WhZabYaaY@asking let
cYZYZZZZh@asking live
ZaYYZZYlX@asking luu
VVecYWhXf@asking me
SfcdcWaXe@asking minh
ZWehfYZYV@asking money
YXdhWZbcW@asking my
dYYgYZZaZ@asking nam
gZYaacZZY@asking nhu
YakZZYXZZ@asking nhung
dZXXXbaiY@asking nua
XZZZZZaah@asking number
UZekbVaYa@asking of
XXaaZaaai@asking offered
XScdheWXc@asking on
YZcaYcfYX@asking one
ZagXaaZbY@asking ones
cTbWgcZYd@asking only
bXXgWWZYj@asking out
YZhcaaZZW@asking over
ZaYgaaZbZ@asking per
VWYZieXdZ@asking phai
YZdbYafZX@asking play
XSebhfhXR@asking put
fYYYeYXZc@asking qua
XcZhYaZZY@asking quy
YYhWXeVYh@asking ra
ZZXZYZfZf@asking ranh
XYaafaabZ@asking read
VYabWaabj@asking reduced
WXejVeXYb@asking roi
YXYZiYZda@asking said
fZYZYZjYV@asking say
XYhUYbfYa@asking see
aaZYbagZY@asking start
XXdhXYcYb@asking ta
YVaaZZabi@asking takers
ZaZYZZefX@asking talking
ZhYaYZcaX@asking tay
bbiZZaWaX@asking ten
gdaYXZZZZ@asking than
WaefVcXgW@asking that
TWifYYeZY@asking the
YZYfYahZW@asking theo
adaaWZkXV@asking there
YZaYYZfad@asking things
bXZagZaaY@asking three
bTgiVXWad@asking tien
ZaYYaaXZi@asking time
iXSaTanYa@asking to
VYgcWXXff@asking toi
VXaYWZabo@asking too
eagaWcZZV@asking took
ZZXfaabbY@asking tram
YYjXYZeZX@asking tren
YYXgaaZbb@asking trieu
ZXfhZZWaY@asking tu
XXXYfYhZc@asking two
ZbYYZajZX@asking type
WXeYgfYaW@asking typed
YegYaZYaY@asking under
ZZccYZhZW@asking use
XZfcWYhYY@asking vay
YgZXXZZae@asking ve
YcZWeYkWX@asking voi
hXZZZaaaY@asking washed
WXghYdZaU@asking we
gWefYXYaW@asking went
UWYYeeZag@asking wish
XYdWeajYV@asking write
YZdYfaZaY@asking written
WXXZkcdZX@asking wrote
bRYXfdgUe@asking you
ZaYXaaXZk@asking your
YZfaZWhZX@asking z
hWYfbXaZX@baby things #
hcbXadWXW@baby things $
eZdfSZWXe@baby things .
ZUYdfYYeb@baby things @asking
jXZaYabaX@baby things @baby things
gaZZXdbZW@baby things @family
iWaaYZbaY@baby things @games music and films
VfaaZcaaZ@baby things @groceries
gVcYVXZde@baby things @times and dates
WgeZZZaaY@baby things @wages and income
XaaZZaaaf@baby things @wishing and planning
fYaaYaabZ@baby things la
VXaaZaaai@baby things nang
XZaagaaaX@baby things thanh
WYZaiaaaY@baby things to
WfZZdZaaY@baby things went
XnaZXWaYb@benefits and allowances
WpZZaZZZU@benefits and allowances $
fYfdXYYZX@benefits and allowances .
WjaaYaaaY@benefits and allowances @benefits and allowances
bgaaYZabW@benefits and allowances @family
XjZZYaabX@benefits and allowances @giving money
WhaaZaaaX@benefits and allowances @health and units
UhWcYZgaZ@benefits and allowances @times and dates
VhZaZaaaZ@benefits and allowances @wages and income
XgaaZaaaZ@benefits and allowances first
WgaaZaaaX@benefits and allowances ki
XfaaYaaaZ@benefits and allowances ve
hZXXcbXYb@bills phone and internet $
fReddZXZZ@bills phone and internet @asking
iTcaZcXZb@bills phone and internet @bills phone and internet
fWaabaaaX@bills phone and internet @car fuel and parts
XWYcVdZbi@bills phone and internet @clothes and shoes
ZWZabaYcg@bills phone and internet @correcting
XaZZYieYX@bills phone and internet @deleting
dZYZXZZah@bills phone and internet @feelings and greetings
afdYUZfYY@bills phone and internet @giving money
gVXdWYfaY@bills phone and internet @health and units
YffZWdZZW@bills phone and internet @household things
VkZaZYbbX@bills phone and internet @people and firms that pay
iaZWXcfaT@bills phone and internet @receiving money
WjaZYZbbX@bills phone and internet @refunds and paybacks
cVagYabbX@bills phone and internet @rent and housing
gYeYXZZaZ@bills phone and internet @shops and brands
dVVdXddYc@bills phone and internet @times and dates
kVXYcabbW@bills phone and internet @tools and materials
WjdaYdYZX@bills phone and internet @wages and income
jXYXcZbbV@bills phone and internet @weather and sport results
XUiWgcXYc@bills phone and internet @wishing and planning
hYaZZZabX@bills phone and internet and
aXZZZaabg@bills phone and internet ca
dYZafYWYd@bills phone and internet co
fUchVYYZb@bills phone and internet for
YZZZXabbg@bills phone and internet goes
WXaakaabX@bills phone and internet la
XgZaZaaaZ@bills phone and internet money
WZZZYabbj@bills phone and internet of
XYaaZaaag@bills phone and internet password
YfZaXcaaY@bills phone and internet r
jWZZXabbY@bills phone and internet t
WYbbhaabX@bills phone and internet thanh
fXaZXZZae@bills phone and internet thoai
fYaaYaaaY@bills phone and internet token
gcXWhbWaW@buying $
UcYZYYdah@buying ?
gZYaVXYag@buying @alcohol and going out
aagWbXdYZ@buying @asking
iVZZWcZab@buying @baby things
eSdYWeXZh@buying @bills phone and internet
eYZZWZabf@buying @buying
eRcdVaYZi@buying @car fuel and parts
bWaXibdXV@buying @correcting
gUeYWcXae@buying @cosmetics and hair
XYWYbfgYb@buying @deleting
fXXcVYaag@buying @drinks
dVcZVcYag@buying @electronics
fXZXhaaYX@buying @family
bUXcdaaab@buying @feelings and greetings
hXabZaabX@buying @friends and flatmates
gWcWYaXZe@buying @groceries
iTaYccXZb@buying @hobbies and garden
bgZZdWaZY@buying @insurance taxes and fees
abVcWdaZd@buying @loans and debts
fbZYTZYZi@buying @meals and snacks
hVZaZZabY@buying @people one pays
daZaYXZZf@buying @pets
ZdYeUdbVd@buying @receiving money
TmZZWccaW@buying @refunds and paybacks
gYdXYcbYY@buying @savings and investments
feZZWeaaT@buying @selling and takings
eVXdYXYai@buying @sports
gXaaZZaaY@buying @subscriptions
XbhaUbYZc@buying @times and dates
aVZZXfaag@buying @transport
fWZaYZYZf@buying @travel
VhYbYbbXb@buying @wages and income
TecZYUdce@buying @weather and sport results
ZZYUaccec@buying @wishing and planning
dXXZcZYZg@buying a
jWYYYYfdW@buying and
dcWZVVYfh@buying cai
gXaaZaaaY@buying cap
hZZaYYbZZ@buying choi
aWZZhZeaX@buying chung
gWaaeabaU@buying con
gWZacZZaY@buying cua
VXZafeZYd@buying dau
fYaaZaaaX@buying fair
eZgWdXYZZ@buying for
XdiXXYeaW@buying from
cYXaYfhYX@buying ghi
YZaaYajaW@buying hieu
hXZaYaabZ@buying hoc
XZcagZaaY@buying hom
XYZZZaabg@buying hon
dZgcWWYZa@buying in
YZjZZaYaY@buying j
YaYdZZgaX@buying la
fVbbZfZZX@buying mau
bYaZZYZaf@buying mot
bgXZbXZaZ@buying my
hYZaZZaaY@buying myself
ZajYZaYbX@buying nhung
UeZaVWbYm@buying noi
bdZaYhYZV@buying nua
gVfZdXWXc@buying o
YcgXbXYZc@buying on
cfZaYYaaX@buying one
YaYaXYaah@buying qua
YXabhZZYb@buying says
idXZVXeWb@buying sua
YZaaaYaZh@buying thanh
ddabVcXYc@buying the
cWXYeZhaY@buying tien
gWZZeZaaY@buying ung
hXaaYZabY@buying ve
ZZYbYZegX@buying voi
XaYYYaaak@buying xe
jbWXZdYYb@car fuel and parts $
WadaeYVYh@car fuel and parts @asking
cVcebYZaa@car fuel and parts @bills phone and internet
ibYeXcZZT@car fuel and parts @car fuel and parts
ZYcXYfeXZ@car fuel and parts @deleting
YcYaUeZYg@car fuel and parts @family
bZUeabXcb@car fuel and parts @giving money
bfZaWdaaV@car fuel and parts @household things
dddVZbYYa@car fuel and parts @insurance taxes and fees
hXYYdYcaW@car fuel and parts @loans and debts
eZXfVXZbd@car fuel and parts @receiving money
WgZZZbZZb@car fuel and parts @refunds and paybacks
hUfYaYZaZ@car fuel and parts @repairs and services
eUYeXdZYe@car fuel and parts @times and dates
fWYZfYbaX@car fuel and parts @transport
fYWYVdaea@car fuel and parts @wages and income
YTfUgbcZc@car fuel and parts @wishing and planning
hYZbYZabX@car fuel and parts a
gWaaYabaa@car fuel and parts again
gecZXXZaV@car fuel and parts and
fUYaXabbd@car fuel and parts at
iYaaYZabW@car fuel and parts cu
hXZaYabbY@car fuel and parts cua
hWaaZaabX@car fuel and parts dap
eYZZWgaZY@car fuel and parts di
iaYfXYaaV@car fuel and parts for
gYaaYZaaY@car fuel and parts hut
eXhYeaXYU@car fuel and parts la
gXaaYabbY@car fuel and parts man
dgaaXYaZW@car fuel and parts moi
VgZZdZaaZ@car fuel and parts n
ZZXgZcaaX@car fuel and parts of
dXYYVZZeg@car fuel and parts roi
ibaaXZbYW@car fuel and parts sau
WhaaYZbbZ@car fuel and parts space
YafYaaZaZ@car fuel and parts stops
bZfYYaabY@car fuel and parts stuff
WYaahZbaY@car fuel and parts thanh
YYaZXaabh@car fuel and parts used
hXaaYZbbX@car fuel and parts ve
hXXYbdYZa@car fuel and parts wash
kWZZYZaaY@car fuel and parts xe
fdXYabXWc@clothes and shoes
feXdZWZZY@clothes and shoes #
jaXXXbYYc@clothes and shoes $
bacacYVWg@clothes and shoes @asking
dcdYadYYV@clothes and shoes @buying
hcYbbYYaW@clothes and shoes @clothes and shoes
ZgaZYZaaX@clothes and shoes @games music and films
dfXbTaYad@clothes and shoes @giving money
WgYYeYZab@clothes and shoes @groceries
fUZXcbYad@clothes and shoes @health and units
acXYYZaag@clothes and shoes @meals and snacks
ZgYdXdaaV@clothes and shoes @selling and takings
gYccYaZaW@clothes and shoes @wages and income
hadXXZYZb@clothes and shoes @wishing and planning
gaaacXZaX@clothes and shoes and
hWYdeYZaU@clothes and shoes co
iUbaXbbbY@clothes and shoes cong
VgZZYYabe@clothes and shoes cu
dbZZYgaXX@clothes and shoes di
XZaaaZZag@clothes and shoes do
ZcZYXZjaX@clothes and shoes du
hZYZWYZag@clothes and shoes for
aWaagZabX@clothes and shoes la
WhabYYabY@clothes and shoes lay
gYaaYZaaZ@clothes and shoes n
gYaaYdaYX@clothes and shoes nua
hVaaaaaaY@clothes and shoes phong
gXaaZaaaZ@clothes and shoes resoled
WgZZYaaZe@clothes and shoes roi
bXZZXZZaj@clothes and shoes size
XYaahZbbX@clothes and shoes thanh
WaYYiZZZd@clothes and shoes to
hYabZYaZZ@clothes and shoes two
WYbaYabag@clothes and shoes used
WVWYkabga@correcting
XgWXjbYWb@correcting #
YZZasVZUY@correcting $
SWbZgZefZ@correcting .
dWabfXZdX@correcting @alcohol and going out
VYZZcccXf@correcting @asking
UXaakYaeX@correcting @baby things
XXZbjYYZc@correcting @bills phone and internet
iVYZfcadQ@correcting @buying
eVaajeZXS@correcting @car fuel and parts
WXaVdbZmX@correcting @correcting
VXaeiZbZX@correcting @cosmetics and hair
UXZXbgZhZ@correcting @deleting
RbbbnYaaV@correcting @drinks
WdXZheYbV@correcting @games music and films
VaZcXaXbj@correcting @giving money
STXckfZca@correcting @groceries
eWYYZdYgY@correcting @health and units
XZaZhZaaa@correcting @hobbies and garden
hbaabaZXX@correcting @household things
ZbXeZYXXh@correcting @insurance taxes and fees
STZaqdcXY@correcting @meals and snacks
WYabmYaaW@correcting @medicine and doctors
ZWdYgWXbd@correcting @people and firms that pay
VeWaabYWi@correcting @receiving money
gYZagZdXU@correcting @rent and housing
WYYYgYdgW@correcting @savings and investments
VaYZfcXXh@correcting @school and books
YXaajZaZX@correcting @shops and brands
YYabjZbZW@correcting @sports
jYaaUXYiW@correcting @subscriptions
UWXZjWgiW@correcting @times and dates
WVadkYZZa@correcting @transport
YTacfbVbg@correcting @wages and income
ZdccgXbWU@correcting @weather and sport results
XWbVeeZiX@correcting @wishing and planning
QaZYnZhcS@correcting a
aaZZfZcYY@correcting an
kXbaUZYYd@correcting anh
UaYZgYZZf@correcting ca
YZZYcYhYc@correcting co
XYaagaabY@correcting con
WWYcfZYiY@correcting di
ZaaagZaZX@correcting dollars
YZaaWbYnW@correcting dont
nXYaWdZdT@correcting ghi
YZabkZYYX@correcting gia
YbaafZaaX@correcting he
XYabfZaaZ@correcting ho
aaaaXYagZ@correcting hold
YdYZhZbaW@correcting hom
TVZZoYdbY@correcting it
XYaaiYZdW@correcting its
VYaamZdYW@correcting la
XXZZjZaYb@correcting lai
YaaZYacYf@correcting language
ZZaaXYZlX@correcting leave
ibaaVaZaY@correcting may
WUWjbbaVg@correcting minh
ZZaZkZaYW@correcting muc
ZVXXcYcfg@correcting my
eYYZgXcaV@correcting of
WXaajdZaW@correcting phai
ZaaafaZZX@correcting play
ZZZagZaaX@correcting qua
YZgajYXYW@correcting roi
XVYYnedXV@correcting so
ZZaaYZZkX@correcting stop
YaZahaZZY@correcting stuff
gWZaZWZZh@correcting ten
ZZaafYabZ@correcting thanh
aWYZgaYgY@correcting that
ZYZabgZbX@correcting thats
cRXXkdbcX@correcting the
ZaaaWZahZ@correcting thoi
VaYchccVZ@correcting tien
daXYbaaVh@correcting to
VXZadYZZk@correcting way
ZZaaWeahW@correcting y
gaZXdcVXb@cosmetics and hair
fgYZWYaaW@cosmetics and hair #
jXYXacYYb@cosmetics and hair $
badbZWWaf@cosmetics and hair .
eVdZgWXZa@cosmetics and hair @asking
XhaaZZaaY@cosmetics and hair @correcting
iYaaXZabW@cosmetics and hair @cosmetics and hair
jVaaYabbX@cosmetics and hair @household things
dXgaXYaaY@cosmetics and hair @school and books
hXdaYZabW@cosmetics and hair @shops and brands
hacZXYaaX@cosmetics and hair and
WZZbheZYX@cosmetics and hair co
cYZaZfZYZ@cosmetics and hair di
gbaaXZabX@cosmetics and hair for
hXZZcZaaY@cosmetics and hair thai
XXZZZabbh@cosmetics and hair turned
fXaaZaaaZ@cosmetics and hair voi
VTcWakbhW@deleting
cZeZZecVW@deleting #
cXfXZkWTb@deleting $
SSdZVgcmZ@deleting .
XWaZXjYae@deleting @alcohol and going out
WYadbbbhU@deleting @asking
XYYZeiaZY@deleting @baby things
eVbachYXW@deleting @bills phone and internet
ZVbYgeYYb@deleting @buying
XUeXggYVc@deleting @car fuel and parts
YZaZbhYVd@deleting @clothes and shoes
aXYabfYXe@deleting @cosmetics and hair
TZUbTrahW@deleting @deleting
XWdZclZXV@deleting @drinks
TVbZUiXdj@deleting @family
VWaYUgdjY@deleting @feelings and greetings
bWbdZiXYW@deleting @games music and films
bXfXggXWV@deleting @gifts and occasions
VaaXdibeT@deleting @giving money
YUeXXecaf@deleting @groceries
XYcZahaZZ@deleting @hobbies and garden
XYeZXhZWe@deleting @household things
dVaZccgXW@deleting @loans and debts
XUZYflYVd@deleting @meals and snacks
WYXYedZWi@deleting @medicine and doctors
XZcZgcZZX@deleting @people one pays
WYYZagYee@deleting @pets
acZZZfaZY@deleting @places
VZYYffZcZ@deleting @rent and housing
cXeZYgZXY@deleting @repairs and services
YbZZffYXY@deleting @savings and investments
dXXZfhZWV@deleting @school and books
WYeagaZYY@deleting @shops and brands
eYeZXfZXY@deleting @sports
ZZabagaXZ@deleting @subscriptions
WWbYcjcaV@deleting @times and dates
ZbaXVibcX@deleting @tools and materials
eWZZgdZaV@deleting @transport
XYXYhcXdb@deleting @travel
hYcWZdbaU@deleting @wishing and planning
RVbYYlecb@deleting a
YYaaZdZgX@deleting about
aaYZZiZZZ@deleting all
ZZZbXhZZZ@deleting bot
ZZZaZhZZZ@deleting both
VbYaWkYhW@deleting cai
WUgaVZdYi@deleting co
XXZaXZZbk@deleting con
cZYZXdhZX@deleting cu
XXgZdfYXX@deleting cuoi
XdbZWbYhY@deleting da
ZbYaYhZZa@deleting dau
YfbZXXYhY@deleting de
YYYZbgYfX@deleting di
YZXaheYbW@deleting do
ZaZaYfaYZ@deleting dum
ZaWZajaZZ@deleting everything
ZWgWbccdV@deleting for
YYjZXcZZY@deleting from
YZYaYhYeY@deleting ghi
XYgacbZaY@deleting hom
YYZaaaaZh@deleting im
aYXZWmXjT@deleting it
aaaaZXZgZ@deleting lenh
XYZYXaYfj@deleting me
YYZaZgaaZ@deleting mine
YaZaZmZYV@deleting minh
aYiZXbYaY@deleting moi
ZddYbfYXW@deleting muc
WaWYXfYbj@deleting my
XZWZjbZYd@deleting nay
WZeXYieYW@deleting of
XfdZZaaaX@deleting on
WfYaWidZW@deleting one
ZZZaZfaZZ@deleting out
iZZbXgaWV@deleting ra
dafWXfdXV@deleting roi
kZaaZUZZZ@deleting seo
abYYaYhZY@deleting something
XaabYgZZa@deleting sua
aWZYXkWjT@deleting that
UUZaUvbZX@deleting the
YYebafZYY@deleting tien
YddYXXcWh@deleting to
YYgZYcYZc@deleting tren
YdfZZaaaX@deleting tu
ZYWZigZWZ@deleting vua
ZaYaZgZZa@deleting with
nYabZSYYZ@deleting xam
iXXXceYYZ@drinks $
eaZbadVUe@drinks .
UcYceZZca@drinks @correcting
dfYcdXaZU@drinks @drinks
YVadiaabW@drinks @family
caZbdcZZV@drinks @feelings and greetings
WeZYbYaZg@drinks @health and units
fXaaZZaaY@drinks @meals and snacks
aeWZWZZbh@drinks @medicine and doctors
ZXgaeaXXZ@drinks @times and dates
VgZZbZaaZ@drinks @wages and income
YZabYgbZZ@drinks di
hVaaYZbba@drinks for
gXaaYZaab@drinks leo
gYaaYZbbY@drinks n
VfZZXZaaf@drinks on
YZaZYZbag@drinks roi
WYaakZabX@drinks thanh
XZaagaaaY@drinks to
lVaaYZaaX@drinks voi
gYaaYZaaZ@drinks w
gbXWZcaYc@electronics
icYZcaWZV@electronics #
lZWXYbXYc@electronics $
bZdWeVYWg@electronics @asking
abaZXYZag@electronics @family
fYaaZaaaY@electronics @medicine and doctors
cXaaYgbaX@electronics @people one pays
dcZZWYgdV@electronics @receiving money
WgZaXdaaZ@electronics @refunds and paybacks
WgYddZaaW@electronics @selling and takings
eebYVfWYb@electronics @times and dates
hZaaWZaaY@electronics case
VZaaZaaah@electronics con
TgbaYYYah@electronics cu
fXaaaZaaY@electronics ki
bXaagZabX@electronics la
XXZaZaZak@electronics open
WcZeXXaYg@electronics roi
heWVdWYZd@family $
gZZadXaZW@family @alcohol and going out
gadZWeZZV@family @baby things
gcYZWYdbX@family @bills phone and internet
fXfXYbZYa@family @buying
ZdbcUWYag@family @car fuel and parts
Pacbdcdaa@family @correcting
haZZXXabb@family @cosmetics and hair
caXXbgbcT@family @deleting
YfZcfYZaU@family @drinks
UebXXeYea@family @electronics
YWZVccXfg@family @feelings and greetings
TmbbXaaYY@family @giving money
fZaaYZabZ@family @insurance taxes and fees
jbYZVXaZb@family @meals and snacks
iXcZaaXZZ@family @medicine and doctors
gWdWcaZZZ@family @places
aZZXdWbZh@family @receiving money
XfWXZWfgZ@family @refunds and paybacks
dYbWVeXZg@family @religion and donations
gbfZXYaaU@family @school and books
gaaZXaaaX@family @sports
bYbfZZYXc@family @times and dates
gXdXXcaaW@family @tools and materials
fUZYebZZc@family @transport
YYYcWYddg@family @travel
ccWYUgdYa@family @wages and income
baaVaaZdc@family @weather and sport results
WTaadccWj@family @wishing and planning
gYaaZZZbX@family @work done for others
ZbYaaWXcg@family a
iaZZYYaaY@family and
cVYZYZabi@family at
dbXcbbXeV@family ban
UZaaYZbak@family bao
XgcaXYZZb@family bay
YgZZXZeaY@family ca
ZZaZaagZZ@family cach
eWZZbgaZX@family cai
XYaaaZaah@family called
XWaYaZZZl@family cao
UjaaaZbbW@family chipped
aSeWdacXf@family co
hZdXWbZYb@family di
ZSZZaYeZj@family doi
WkYYfbZZT@family dua
WkaaZZbaW@family dui
VgaaZZaaa@family finally
fdYaYYabY@family for
SSeWddbef@family ghi
fXaZYYaad@family giu
UlaaXabbX@family goi
ajdYWYZYZ@family gui
YXYaaZbbh@family hasnt
hehYWXZZU@family in
WaYefaWYc@family la
gVYdeZZaX@family lai
hUZdZZeZW@family lam
dXWebXYZg@family lan
ZhZZYZbbX@family ly
fUabXZYZi@family minh
eZgYYYZaX@family mo
ViZeaYZZX@family moi
afbWWYYag@family nam
XdYYYZYZj@family ngoan
fWZaZaaaZ@family nho
YgaZXdZcW@family no
dhcZXZZaV@family o
WWaaaabbg@family offered
fWYZddaaW@family on
iWaaZYbbX@family out
dXZcWYaag@family phai
YjYZXZebV@family put
WTZZXYafm@family ra
YZaaafaaY@family sees
WjaaZaaaX@family slipped
VXWbfccXe@family so
XgeZZXaaY@family tam
XUfcWYYaj@family thieu
WhZaYdaaX@family thin
daYiXXYYa@family tien
gUYYecXYf@family to
cZYXXZYYk@family tram
cbbdeaWcS@family tu
XWZZcZbbi@family turned
ZaZZaagaX@family use
aXaZWhXXi@family vao
ZVVdfXgYc@family voi
gbZZZZaZX@family with
XgaaZaabX@family x
jVaZYZbaa@family xin
aaYYaZYbf@feelings and greetings
fZZfcWWXb@feelings and greetings #
efaWcbXWY@feelings and greetings $
YYaZbYYbh@feelings and greetings .
ZZgZXZaZe@feelings and greetings ?
ZZedUbdWc@feelings and greetings @asking
gWaaYabaY@feelings and greetings @baby things
fcYZbYaaX@feelings and greetings @bills phone and internet
fXYYYVWfh@feelings and greetings @buying
TSWdnWbiX@feelings and greetings @correcting
YYeZbZYZf@feelings and greetings @cosmetics and hair
YbTaUjYha@feelings and greetings @deleting
ZdYVaaYbg@feelings and greetings @family
cWWVXeeUn@feelings and greetings @feelings and greetings
cgdbVSeVd@feelings and greetings @games music and films
fZWaZaYYf@feelings and greetings @giving money
YXZaYgZad@feelings and greetings @hobbies and garden
gaaaXZaaW@feelings and greetings @insurance taxes and fees
kVaaYZaaX@feelings and greetings @loans and debts
fYaZcXaZZ@feelings and greetings @meals and snacks
VeWedWcbY@feelings and greetings @receiving money
VcZeYYZZf@feelings and greetings @savings and investments
ZfaaXYaZc@feelings and greetings @school and books
VdaZYZaag@feelings and greetings @selling and takings
fYaaXabbY@feelings and greetings @sports
gXaaZZdaW@feelings and greetings @subscriptions
baXeaWZgY@feelings and greetings @tools and materials
hXaaYYaaZ@feelings and greetings @transport
dbXYVdhXY@feelings and greetings @travel
elYZVYaaV@feelings and greetings @wages and income
WbYYdZYZi@feelings and greetings @wishing and planning
iUZZcYZYd@feelings and greetings a
gXaaZabbX@feelings and greetings also
XYdYZZZag@feelings and greetings and
ZWZaWYbbj@feelings and greetings but
VcWfeWaWf@feelings and greetings co
dZZZZaYgX@feelings and greetings dont
WcZabYYYh@feelings and greetings dung
acYZVcXWl@feelings and greetings for
ZZYYXYaYn@feelings and greetings ghe
gWZaeYYcW@feelings and greetings ghi
VVZZYZfak@feelings and greetings han
XYZZgddZW@feelings and greetings la
XaZZZZZbh@feelings and greetings lam
hUZbYYaac@feelings and greetings minh
UfYYccZYf@feelings and greetings my
YYZZdaZaf@feelings and greetings nam
ZWhYdYZZb@feelings and greetings nay
fXYYZZZaf@feelings and greetings new
ZZaYaaaZg@feelings and greetings nhieu
iYZaYZbaW@feelings and greetings note
jWXZbYZbZ@feelings and greetings of
YZaaZYZZi@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
aaXXWaYWr@feelings and greetings qua
hYXWZaeYc@feelings and greetings so
ZZZZYiaaY@feelings and greetings take
XZZYXcZci@feelings and greetings that
YYaaYYaYk@feelings and greetings thats
XZZaaYYaj@feelings and greetings there
ZaaaYaagY@feelings and greetings thoi
leYYVYZaY@friends and flatmates $
dUbYbbabb@friends and flatmates @asking
VjZaYYZab@friends and flatmates @buying
ZfaZZYdaX@friends and flatmates @car fuel and parts
WfZZYZXdc@friends and flatmates @electronics
QiaZcebYY@friends and flatmates @giving money
gYYccbbYT@friends and flatmates @loans and debts
fbcYcYZaW@friends and flatmates @meals and snacks
bXZbXYaZi@friends and flatmates @receiving money
TmaaYYbbX@friends and flatmates @refunds and paybacks
ViaaZaabX@friends and flatmates @rent and housing
gSXdXfXXh@friends and flatmates @wishing and planning
ZZZZYZbZg@friends and flatmates co
gZaaYZaaX@friends and flatmates for
WgaaaaaaX@friends and flatmates ha
ZZZZZaYbh@friends and flatmates la
gWaaYZaaZ@friends and flatmates my
YWaaZaaag@friends and flatmates offered
aZYaaaYag@friends and flatmates ten
fWaabaaaX@friends and flatmates to
gcaYYYYZa@games music and films #
lfYWaaYYV@games music and films $
gWaaaabbX@games music and films @alcohol and going out
XeYdXYZaf@games music and films @clothes and shoes
aeYXchYXW@games music and films @deleting
gWdZZabaX@games music and films @drinks
caeXYgYYX@games music and films @family
jaZZWZaaW@games music and films @games music and films
ZiXYZZabY@games music and films @gifts and occasions
gabaVbYYc@games music and films @giving money
XdfdVdYZY@games music and films @groceries
YbfXYYZad@games music and films @health and units
aVdcWYZag@games music and films @household things
aWXXfZZag@games music and films @places
YgccXbYZX@games music and films @receiving money
hXZaZZaaY@games music and films @subscriptions
bahdUbaXX@games music and films @times and dates
WgeabcXZW@games music and films @wages and income
cedbYZZaV@games music and films @weather and sport results
UfccbYXYd@games music and films @wishing and planning
YYgcZZYaZ@games music and films all
gWZaZZaba@games music and films but
VZYaWZabm@games music and films co
YaaZZiZZZ@games music and films di
fcZZXZaaZ@games music and films doi
hWaaaaaaY@games music and films elixir
YZfXaaabZ@games music and films everything
hVXhXZaaX@games music and films for
YgZaZXaZc@games music and films im
XUgdXdfaU@games music and films me
WgeaZYYZb@games music and films my
ZacfVbZZb@games music and films on
gXaaYabaX@games music and films set
XYZZZaabi@games music and films starts
YXYbZZZbj@games music and films tai
WciVfXXdV@games music and films the
XgYYaYYZg@games music and films to
XZXjbaaaY@games music and films tu
eYXXhXYab@gifts and occasions #
hfXYXcZYX@gifts and occasions $
bZdZaaWWf@gifts and occasions .
ZbdWXXZaj@gifts and occasions @alcohol and going out
hYaZYabbX@gifts and occasions @baby things
cbgcXYZZW@gifts and occasions @buying
cYYZfaYXd@gifts and occasions @correcting
ibdXdbZaP@gifts and occasions @family
ebZZeYaaV@gifts and occasions @friends and flatmates
heYXXddZT@gifts and occasions @gifts and occasions
gabfbWXaT@gifts and occasions @giving money
VjdaaYZaW@gifts and occasions @health and units
bUdZddaaX@gifts and occasions @insurance taxes and fees
hXZaZZabY@gifts and occasions @loans and debts
iaZaaXbbV@gifts and occasions @meals and snacks
bgXdWXaac@gifts and occasions @receiving money
afZZYaabZ@gifts and occasions @rent and housing
UcccfZaaW@gifts and occasions @selling and takings
fYaaZabbX@gifts and occasions @shops and brands
cTZXfYbbd@gifts and occasions @tools and materials
WfYcYdZaZ@gifts and occasions @work done for others
VhaaYZbbY@gifts and occasions at
YgZacZbaW@gifts and occasions ben
gXZZYZZbc@gifts and occasions co
iXbYYXZZc@gifts and occasions for
UmZacYaaV@gifts and occasions from
cYZYgZaaY@gifts and occasions la
UdZZYZaaj@gifts and occasions minh
ajdXaYaaV@gifts and occasions money
XYYfZaZag@gifts and occasions nay
XiaaYbaaW@gifts and occasions of
YXeZhYaaX@gifts and occasions so
fWaZZabaZ@gifts and occasions thang
YYZahYbbY@gifts and occasions thanh
ZYYYgdcaW@gifts and occasions to
WfaeZZaaX@gifts and occasions toi
diVVaZYYd@giving money $
bVcbbbccV@giving money .
YYYhYZeZa@giving money ?
gcYcUeYYZ@giving money @alcohol and going out
WahgbZYaU@giving money @asking
ecYdVaZYb@giving money @baby things
cYbaWYZZg@giving money @bills phone and internet
beVXbZZae@giving money @car fuel and parts
gcWdWYYaa@giving money @correcting
VWYVkiXdY@giving money @deleting
febXYdZZU@giving money @drinks
bTXdWcbZg@giving money @electronics
hZbbZYXYa@giving money @family
ZccWScbcf@giving money @feelings and greetings
eaXfXbXZa@giving money @friends and flatmates
XddeUaYdY@giving money @games music and films
aiXYWaZZe@giving money @gifts and occasions
bbdbZgXYV@giving money @giving money
cUaZhWdaa@giving money @insurance taxes and fees
YdWfWWaaf@giving money @medicine and doctors
gdabaYZZV@giving money @people and firms that pay
faXZaXaac@giving money @people one pays
cXXgabaZZ@giving money @places
YUaefbbWb@giving money @religion and donations
aXcaZbXZg@giving money @rent and housing
beafWcZZU@giving money @repairs and services
beUcZbYYd@giving money @school and books
VjYYXfZZb@giving money @shops and brands
bcfZWZYab@giving money @sports
ZXYZXdbYh@giving money @subscriptions
WafgdbUaU@giving money @times and dates
eYabdgXYS@giving money @tools and materials
ZeeVZXZXg@giving money @travel
hbYcTdaZX@giving money @wages and income
WeZfZZcUb@giving money @wishing and planning
dWbdUaaYf@giving money @work done for others
fWdabacXX@giving money a
jYZYaaaaV@giving money about
hWZaZZaab@giving money anna
hWaZYeZaX@giving money bai
gcYZVbYZb@giving money ban
fZZZYZebX@giving money bang
febYYYaaY@giving money be
eXWfZZabY@giving money ben
jYaYYXabY@giving money bi
fWaaaaaaZ@giving money both
fcYXZcZZY@giving money ca
XXVVfibeX@giving money cai
YeaXUedXe@giving money chu
fYcbaYZYa@giving money co
gcaaYYaaY@giving money cu
VfZcYZaac@giving money cua
WZXXdWbdh@giving money de
ZgWefYfWT@giving money di
ZgZZYabaX@giving money dot
WgdcYZbaV@giving money du
afcdWabXW@giving money for
VekWXZeZW@giving money from
XZoWZZXaY@giving money gi
eiZYXYZZX@giving money gui
fdXYccYZW@giving money him
gWcaZZaaY@giving money ho
aYWbdXZaf@giving money hoc
ZXaaZYbZi@giving money hoi
XWfXefYaY@giving money hom
jVZaXZaaa@giving money hung
gZZZZYaaa@giving money huy
XbfbUbcXa@giving money in
hcXYbgZXU@giving money it
gXZZZabbY@giving money kevin
cYZXZagbZ@giving money khac
WfaaaaabZ@giving money kho
WYXiZaabb@giving money khoang
afWabdeXV@giving money lai
dYUdSVeal@giving money lan
XgabZZdaV@giving money len
WhZeZYZaY@giving money lo
eafZWYaaX@giving money lop
ZZaaWXbbg@giving money ly
YhecZYZWW@giving money me
OjfZWaeXc@giving money minh
cXXYYcfZa@giving money mo
bccXVYYah@giving money moi
UYVjcZaZe@giving money more
WegXWgYZW@giving money muc
kVaVYZYae@giving money my
hXbaYZbaY@giving money na
WYXcXXlYd@giving money nao
ZbWhZaYaa@giving money nhat
YZXkZZZaY@giving money nhiu
gXaaZaaaY@giving money nho
ZZjXaaXbY@giving money nhung
jVZaZZcbW@giving money no
XYZZaabZh@giving money nothing
gcZbYZZbV@giving money nua
WfYiYZaaX@giving money nuoi
eXgZXYYZb@giving money o
bcVhVaYYf@giving money of
gaZaZYabX@giving money off
abcjZZXZU@giving money on
XYZacgaaY@giving money one
aaaZZYfaZ@giving money or
RhfXfcZYW@giving money out
YabXZZaYj@giving money over
YZYjaaZaY@giving money per
hWaaZZbbX@giving money priya
TeVhkXXXb@giving money qua
hWZeYYabX@giving money quy
ZbZYegZYW@giving money r
dYdabhXXT@giving money ra
ZdeTZfXcX@giving money roi
aVbafcgYU@giving money so
UicgWdYZU@giving money t
kXZYbZabV@giving money thang
XiaZXabaZ@giving money their
WdZZagZaW@giving money thieu
XdbhWZYZa@giving money tien
ZfZdaVZXc@giving money toi
jWZZYZaZc@giving money tom
YcaYgZaXa@giving money tron
YbegXWWdY@giving money tu
iWaaZaabX@giving money tuan
aZeXkYXZV@giving money vao
fbcZWZaaY@giving money ve
fXacfYVYb@giving money vo
cYZYZZjZX@giving money voi
fVZZZZaae@giving money vy
VYeeXYYZg@giving money xin
heaaVYbbV@giving money xong
gcWWcWZZe@groceries #
jbYVcZYYZ@groceries $
aZaZeaWXg@groceries .
YVdeebWXc@groceries @asking
adacUWdZc@groceries @buying
bXZZYXabj@groceries @clothes and shoes
VfZYeaYda@groceries @correcting
bVaaYZbbg@groceries @cosmetics and hair
iWZZdYaaW@groceries @drinks
hXaaYZbbY@groceries @electronics
aWcdaeVXd@groceries @family
WicZXZbbX@groceries @gifts and occasions
YhbWUcbZb@groceries @health and units
afZeYZZaX@groceries @hobbies and garden
fYdbVXZZd@groceries @household things
iUYYWbbZf@groceries @meals and snacks
cYYcYYZag@groceries @places
XgYYaYZae@groceries @school and books
aZbdgYZZU@groceries @tools and materials
aUYfXYeae@groceries @travel
gXbZbVZac@groceries @weather and sport results
fbXXZcYZc@groceries and
bhZaWdaaV@groceries at
agZeXYZbW@groceries ca
hWcXWYZaf@groceries for
iVaZYZbbZ@groceries from
gYXgYZbaW@groceries hon
dYXiZZaaV@groceries khoang
hWaaYaabY@groceries littmann
YZgYaaZbZ@groceries nhung
WbZZXaaah@groceries noi
jXaZYZbaX@groceries nua
hYYeYZabW@groceries on
fXaaaaaaY@groceries online
XVVhaYeXi@groceries qua
ZfZZYXaYf@groceries roi
gYaaYZaaZ@groceries roll
ZfbaXaabX@groceries rung
fXaaZZbaZ@groceries sa
XYaagaaaY@groceries thanh
fYZZXcadX@groceries thoi
TiZZjZZaV@groceries to
ZgZaYabbW@groceries ve
cebdXbYZU@groceries voi
XYaaahbaY@groceries xoa
ccWZYXZYk@health and units #
heYYcXZZV@health and units $
aYaYXaVak@health and units .
iXbaYZaaX@health and units @alcohol and going out
bZWXhbcYZ@health and units @buying
cgZZWZeYW@health and units @clothes and shoes
cVccccZcU@health and units @deleting
fXaaYZZZe@health and units @electronics
aTYXdbbXj@health and units @feelings and greetings
abcXYYYZf@health and units @friends and flatmates
YfaZeYbbV@health and units @gifts and occasions
fdabUcaXZ@health and units @health and units
cVbYeXZaf@health and units @hobbies and garden
cfaaXdaaU@health and units @insurance taxes and fees
fcZZWWaad@health and units @meals and snacks
hYZZcYZaX@health and units @medicine and doctors
ZXWeWXfZh@health and units @pets
XhbfYZYaV@health and units @places
TdYfbXZZe@health and units @rent and housing
UjYZeYZZb@health and units @selling and takings
fXaaZZZab@health and units @subscriptions
ZXZbbWcaf@health and units @times and dates
VidbXYdZV@health and units @wages and income
ZZYgaYXbc@health and units @wishing and planning
aZZaYZZah@health and units and
WgZZYaaad@health and units at
hVZZeXZZc@health and units cai
XfaZcZaaX@health and units chia
fdaZYZZaW@health and units cu
VXbahaaab@health and units gia
UeeXWZYZl@health and units in
WYaahZeaW@health and units la
YYaZYaaah@health and units left
XXabZZbZh@health and units luon
ZcZZWcZXf@health and units moi
XfcaZaZaY@health and units mu
aYaafaaaW@health and units nem
gWaZYYZXh@health and units nua
dYYcVXdYg@health and units of
eWaZYXaZg@health and units off
SXWcfYZhf@health and units on
XeYZXYaag@health and units out
XYaaYaaah@health and units outside
XXaZfgZYY@health and units r
WTXWVffgg@health and units roi
fUdbeaXYY@health and units so
adWYUfbZd@health and units ta
XZabfabaY@health and units thoi
YXejZZZbV@health and units tien
WaaZaZZah@health and units toan
XXZaXaaZm@health and units toi
gXabYZaaY@health and units xop
jYZXWbZab@hobbies and garden #
fcXVdZXXf@hobbies and garden $
aZbUYabce@hobbies and garden .
VYVfhbXYe@hobbies and garden @asking
fZaaZZabX@hobbies and garden @groceries
WjaaXZabW@hobbies and garden @household things
XZaiXYbbZ@hobbies and garden @insurance taxes and fees
gXaZZaaaY@hobbies and garden @religion and donations
hWaaZZaaZ@hobbies and garden @repairs and services
VlaZYabbW@hobbies and garden @selling and takings
WjXacYZaZ@hobbies and garden @times and dates
XfZfYZaaY@hobbies and garden @wages and income
gWaYYZZae@hobbies and garden @wishing and planning
YfZcYaaaX@hobbies and garden @work done for others
faYdXcYZX@hobbies and garden and
XhZZYdaaW@hobbies and garden at
fcYXWYeaZ@hobbies and garden for
VfdYYbZZc@hobbies and garden in
YhaZYZabY@hobbies and garden on
fbYXZaYYd@household things
kbYXZdXXY@household things $
cbYbYYXYg@household things .
bZZZWYdaf@household things @bills phone and internet
fVZbfcZZV@household things @buying
XbaZgZabX@household things @car fuel and parts
cjaaWaZZV@household things @correcting
YZaaZfaZY@household things @deleting
iWZaZZbbY@household things @drinks
iWabZZabW@household things @electronics
ZdYdZWZYh@household things @family
hdaZWXaZb@household things @feelings and greetings
XgZagYaaV@household things @people and firms that pay
cbXfeXcZS@household things @receiving money
gYZZaZZaa@household things @repairs and services
VhZZXcaab@household things @selling and takings
gaaZZZaaX@household things @tools and materials
ZVXdgeXYc@household things @wishing and planning
XefYXYZZd@household things @work done for others
bfaaXcaaV@household things and
YXZZhZaZc@household things co
XXZYcaZai@household things con
fZaaYaaaX@household things cu
dXZZZbZgX@household things di
fYaaZZaaX@household things hoc
jYaaXaaaV@household things hon
fXYXbcfaV@household things la
iWaaZZaaZ@household things lady
WfZYYYZah@household things left
jaaaWaaaV@household things moi
iWabXYbaX@household things nhua
ZYZZZcZhY@household things no
dfZaYaZYX@household things one
XXYYWddcg@household things roi
VZYbfXZag@household things so
bYZaXjZZX@household things the
iXbaZZZaW@household things voi
gdZXcbYXZ@insurance taxes and fees
jbYVaaYYc@insurance taxes and fees $
UfabdcZXY@insurance taxes and fees @asking
VjaaZabbX@insurance taxes and fees @benefits and allowances
gXaaZZbbY@insurance taxes and fees @car fuel and parts
aaYaXgZdX@insurance taxes and fees @deleting
ZaZZgcZaV@insurance taxes and fees @family
WlZaWcZaW@insurance taxes and fees @giving money
baYYXbZag@insurance taxes and fees @health and units
iYfYfWYYU@insurance taxes and fees @insurance taxes and fees
afZaYcYaX@insurance taxes and fees @loans and debts
hWabZZabX@insurance taxes and fees @people one pays
fdcXWbfZT@insurance taxes and fees @receiving money
TlfbcYXYX@insurance taxes and fees @refunds and paybacks
WiaaYaaaY@insurance taxes and fees @savings and investments
aZecTbaXe@insurance taxes and fees @times and dates
afYZXZabb@insurance taxes and fees @weather and sport results
faWWbZZZd@insurance taxes and fees @wishing and planning
fXfZXZZbY@insurance taxes and fees at
WZbZgabbY@insurance taxes and fees con
gWaaaaabY@insurance taxes and fees cua
gcZZWdbbV@insurance taxes and fees for
ZgcZXYabY@insurance taxes and fees from
jWZaXcabV@insurance taxes and fees me
gXaZaabbX@insurance taxes and fees nhan
jWbaYaaaW@insurance taxes and fees of
gYZYYZYad@insurance taxes and fees on
VZaZiZabZ@insurance taxes and fees ve
gWaaaabaY@insurance taxes and fees went
fbbZYZbaW@insurance taxes and fees y
igWVaXWad@loans and debts $
YbfdcXdUY@loans and debts .
XTYbfbYai@loans and debts @buying
YhZdZbYZV@loans and debts @friends and flatmates
fcbWeaaYU@loans and debts @giving money
gOcdcYWZh@loans and debts @insurance taxes and fees
gXYZfYcaW@loans and debts @loans and debts
gXaaZZaaZ@loans and debts @medicine and doctors
ZcaXXdfZX@loans and debts @people and firms that pay
eYdfYWeYU@loans and debts @times and dates
gVYYWbZah@loans and debts @wages and income
XeWgdXbYY@loans and debts @wishing and planning
dYXaZZYag@loans and debts ben
jWaZaaaaX@loans and debts binh
fXaaYaZaa@loans and debts for
gYZZZZabZ@loans and debts her
ahXZWYZaf@loans and debts lan
TcVhVacYi@loans and debts me
YWXjVYYZk@loans and debts minh
cZZgZYYZb@loans and debts my
gcYZZaZaW@loans and debts nam
fZXYXYabh@loans and debts the
XgYfXdZaW@loans and debts tien
fWcZYaZab@loans and debts toi
XhfWaaZbW@loans and debts tu
fbYZccWWa@meals and snacks
iZYWdeYYW@meals and snacks $
eUYgecWXZ@meals and snacks @asking
XcXZgdZYZ@meals and snacks @correcting
cYZaZgaZX@meals and snacks @deleting
agaaWYbbX@meals and snacks @drinks
YYYYfdYYf@meals and snacks @family
gXZYYfaaY@meals and snacks @games music and films
ZgZcXYaaY@meals and snacks @gifts and occasions
WdYdUeZYf@meals and snacks @health and units
iYaaYZbaX@meals and snacks @household things
gZZaXcabX@meals and snacks @insurance taxes and fees
idXXXYaYd@meals and snacks @meals and snacks
ZfZaYabbY@meals and snacks @medicine and doctors
gXaaYZbbX@meals and snacks @pets
feYcVYXac@meals and snacks @receiving money
cYgZZZaaY@meals and snacks @religion and donations
fYZXWabbd@meals and snacks @school and books
hYaaYZbaX@meals and snacks again
hcZZZWdaV@meals and snacks and
lVZZXYaba@meals and snacks at
gYabYZaaX@meals and snacks can
gXabYYbbY@meals and snacks cay
hYbaYZaaX@meals and snacks chi
bXYfgXZXb@meals and snacks co
iWaaXZbbY@meals and snacks cong
gXaaYZbaY@meals and snacks da
oXYZWYabX@meals and snacks for
iZaZbXZaY@meals and snacks go
YYaaXbaYg@meals and snacks it
YZZZZabbg@meals and snacks kieng
jVZYcZabX@meals and snacks la
hYZaYZaaY@meals and snacks lemak
hXaaYZabX@meals and snacks long
fYXeXcYdV@meals and snacks my
iYbaXZbaW@meals and snacks nua
dUabWZabh@meals and snacks o
gUYdZYaac@meals and snacks on
XgaZZaaaY@meals and snacks online
gZaaYZabY@meals and snacks sa
hYZaYaabZ@meals and snacks stuff
fYaaZZaaY@meals and snacks tai
XWbaWZbbi@meals and snacks tang
WWaaiYaad@meals and snacks thanh
fYaaYabbY@meals and snacks thu
hXaaYZbbX@meals and snacks thuong
VbZZkYZZa@meals and snacks to
gXbaZZbbW@meals and snacks va
gUdXYYZag@meals and snacks voi
jVeZXYaaY@meals and snacks w
fXaZWabbb@meals and snacks went
gTZaVcaah@meals and snacks with
gWaaZaaaX@meals and snacks x
gXZaYYbbY@meals and snacks xoi
gdVWVbaYg@medicine and doctors #
iZYYbeXYW@medicine and doctors $
deaZaTaWe@medicine and doctors .
eUabbeWYc@medicine and doctors @asking
gWaaYcaaY@medicine and doctors @car fuel and parts
hWaaYZbbY@medicine and doctors @drinks
fbZbXcaaV@medicine and doctors @family
cXfbcaZaV@medicine and doctors @groceries
aVeYdXaaf@medicine and doctors @health and units
gZYaWYbbc@medicine and doctors @medicine and doctors
YbccTddZa@medicine and doctors @receiving money
UiZaXbaab@medicine and doctors @refunds and paybacks
fXaaZaaaY@medicine and doctors @repairs and services
ZbdiYYXYZ@medicine and doctors @times and dates
gYaaZaaaX@medicine and doctors again
XYZaYZbbi@medicine and doctors appt
VcYZYZaai@medicine and doctors at
YXdafaabW@medicine and doctors epo
gcZaXZabV@medicine and doctors for
YfYZXYaad@medicine and doctors from
gWeaYYaaX@medicine and doctors in
fXZadZaaX@medicine and doctors khop
aYiYXYcZa@medicine and doctors lai
fYaaZabaX@medicine and doctors nhi
gXYbZaabX@medicine and doctors o
hWXaeZaaW@medicine and doctors tim
YZfaZZabY@medicine and doctors tu
fdXfUXZaZ@people and firms that pay #
jgWYcXZZV@people and firms that pay $
XZeWYcWai@people and firms that pay .
UmaaXZbbW@people and firms that pay @benefits and allowances
WcgYYeaaX@people and firms that pay @bills phone and internet
UdbXdbbWd@people and firms that pay @buying
WgZaZcabX@people and firms that pay @car fuel and parts
cUcWacYZh@people and firms that pay @correcting
WhabZaZbX@people and firms that pay @electronics
XfdZWcZZa@people and firms that pay @family
YfYZdcZZX@people and firms that pay @gifts and occasions
RkeZbcXYZ@people and firms that pay @giving money
aXWXabcYi@people and firms that pay @loans and debts
gbYaXYafV@people and firms that pay @meals and snacks
YheeVYZaV@people and firms that pay @places
ZgWZcdZcU@people and firms that pay @refunds and paybacks
bgZaYYbbY@people and firms that pay @rent and housing
dWYZZZYag@people and firms that pay @school and books
faYaZZaaY@people and firms that pay @shops and brands
VceZgYZaW@people and firms that pay @travel
OjhbcbaYU@people and firms that pay @wages and income
aTcWbZWei@people and firms that pay @wishing and planning
YYaaZfaaZ@people and firms that pay bom
agZbYYaaX@people and firms that pay cai
iWaacYaaX@people and firms that pay che
YhaaXZabX@people and firms that pay cu
VhcYYbZeX@people and firms that pay da
VgabYcbbW@people and firms that pay doan
VjeZYZaaX@people and firms that pay from
XfZZYaaad@people and firms that pay goi
UbabYZZah@people and firms that pay hang
YhcdXYZaW@people and firms that pay in
VkZbYZabX@people and firms that pay lay
XgYZZcaaZ@people and firms that pay money
XYZbgaabX@people and firms that pay o
gVZZYYZZh@people and firms that pay say
ZXYaZZabh@people and firms that pay says
YXZaZZbbh@people and firms that pay still
iWYZaZeaX@people and firms that pay to
ZaZZdYYhY@people and firms that pay vo
hWZaZZbbZ@people and firms that pay with
fZaXbcXXc@people one pays
feZbTZaaZ@people one pays #
hbYXeaXYW@people one pays $
iZgZVYYYa@people one pays @car fuel and parts
eXZZfXZZb@people one pays @correcting
iWbbWZaaZ@people one pays @electronics
TjbaXeYYc@people one pays @giving money
gZaaVYbab@people one pays @household things
iWaaXZbbY@people one pays @insurance taxes and fees
YXZbYabbg@people one pays @medicine and doctors
SjaaVfaZa@people one pays @refunds and paybacks
hTdaVaYae@people one pays @times and dates
iWdaZZZaX@people one pays @tools and materials
lYeaVXaaW@people one pays @wages and income
bUWdbbZYg@people one pays @wishing and planning
VXZaYabbk@people one pays appt
ZhaaXZbbX@people one pays ca
hXabYZabX@people one pays cai
jWYZXZaad@people one pays for
fWdZWYabc@people one pays on
gXaaZabbX@people one pays out
XZZagaabY@people one pays to
gVZadZabX@people one pays took
ZZfYaaaaZ@people one pays visits
jdbXTaYZb@pets $
accTWfWaf@pets .
abbdcaaZU@pets @bills phone and internet
ZYZZbcYYg@pets @correcting
gYWiWXYab@pets @giving money
YaXgYdYaZ@pets @groceries
iZYYWZgaV@pets @health and units
eTWcedYYd@pets @meals and snacks
ViYcYYeaY@pets @receiving money
eYgWbWXZc@pets @wishing and planning
ZZafaaZaY@pets duong
fdZZXZabX@pets for
YYYiaaZaY@pets lo
gXaaZabbX@pets out
YZYYZaZZk@pets qua
XgeYYZaaY@pets sitting
YYjYZZaaY@pets visits
WiYdYaZaY@pets walking
dfXdXWZaa@places #
ifXXXYZaZ@places $
aWcbcVbXh@places .
cdcbdWUYc@places @asking
dfaZWYdaU@places @buying
hUZZcZYac@places @clothes and shoes
UafXbXcYe@places @feelings and greetings
ThccbdXZX@places @giving money
gVdYXYYae@places @groceries
kUaaZZabX@places @household things
iWZZcZaaW@places @insurance taxes and fees
fZXYWZZaf@places @meals and snacks
bfYYWYZZg@places @places
UhXcXdZZc@places @receiving money
gYaZZZabY@places @selling and takings
UcceXabXc@places @times and dates
hWdbVbXZb@places @travel
ShcaddZaV@places @wages and income
fWYYXZaag@places @wishing and planning
hWZdYZaaY@places and
bVZZYZaai@places at
gVZZYZcab@places for
jXaaXabbV@places khu
WgaaZaabZ@places lay
iVaaYabbW@places phong
hXaaZZbbX@places to
fXZaZaaaY@places tre
gXdbXZZaY@places tu
YaYdgaaaV@places ve
VmYYbXXZd@receiving money $
YabbebdTZ@receiving money .
aaXaaafbX@receiving money ?
aZXYVhYec@receiving money @alcohol and going out
SVdjVWjZe@receiving money @asking
VhZYZZYad@receiving money @benefits and allowances
abWXWcgZd@receiving money @bills phone and internet
WbYcXYaai@receiving money @buying
ZaXabWacg@receiving money @correcting
YaYackcWV@receiving money @deleting
hXaaYaabX@receiving money @drinks
dcUXdeabX@receiving money @family
ZfcYbWWYf@receiving money @feelings and greetings
XgaZabaaY@receiving money @friends and flatmates
cdYfXYaaV@receiving money @gifts and occasions
UdcgYXXZd@receiving money @giving money
YbaXgWYZe@receiving money @groceries
feZZXXZaa@receiving money @household things
iRdVaaeZa@receiving money @insurance taxes and fees
gUZZaXZah@receiving money @meals and snacks
VfZaZeYeW@receiving money @people and firms that pay
agbaadWZW@receiving money @receiving money
ceVcVgWXc@receiving money @refunds and paybacks
XcZaYYZag@receiving money @religion and donations
SlXZcXZac@receiving money @rent and housing
WfYccZdZW@receiving money @savings and investments
XjYYYafaV@receiving money @school and books
ZZdebXeXV@receiving money @times and dates
VfcZXfbYX@receiving money @tools and materials
gWYXdXiZV@receiving money @travel
OhcbUceZe@receiving money @wages and income
afbdbaWZV@receiving money @weather and sport results
XXcgTYWeh@receiving money @wishing and planning
daaWWZaag@receiving money a
ZUbcYcYag@receiving money at
ZgaZZaZaX@receiving money boi
YaWgZZcbY@receiving money by
iUZeZYZbZ@receiving money cai
WhaaZaZbX@receiving money chia
ZdaaZYgaV@receiving money chu
hYXcXZXbc@receiving money co
bfZZXaabX@receiving money cong
WhdaYZaaY@receiving money cua
XgYfYaYbX@receiving money dc
ecgZWYZZW@receiving money de
fWYZfXYXf@receiving money di
XaZaWgZad@receiving money doi
WhdYZaabX@receiving money du
WegfYcWZV@receiving money for
XcbiXcWbX@receiving money from
XjaZZZbbW@receiving money giai
iVZaZZaaa@receiving money hang
YXXfaZYae@receiving money hon
TjgeWXVZa@receiving money in
ZXXWYZnYe@receiving money ko
WjaZWdZaY@receiving money lai
WkaYZYbaY@receiving money lo
WgWbWfXfX@receiving money me
cgXdVXbZc@receiving money money
aZXhaaYbY@receiving money more
egWYWZdaZ@receiving money my
iWaaZZbaX@receiving money myself
ZZZZaZgaY@receiving money nhung
WZZjaYYab@receiving money on
hWZaYZabZ@receiving money one
hVdcdWYYY@receiving money out
hbZXXeZaW@receiving money phong
gWYYcabbZ@receiving money phu
UgbYXfXYf@receiving money roi
gXZaaZabY@receiving money stung
WWXZkdZYc@receiving money that
WiZYZcbbX@receiving money through
XhZaZaaaZ@receiving money thru
faeacWWYY@receiving money to
iWZaaZaaY@receiving money tom
XcgeXZYaX@receiving money tu
ZdXfdYYaW@receiving money vo
ZYYYZacag@receiving money you
ecgXWbXXb@refunds and paybacks #
amXYeWZWY@refunds and paybacks $
WgaaYXaYe@refunds and paybacks @alcohol and going out
WjZZYYfaW@refunds and paybacks @bills phone and internet
RmZafXaZX@refunds and paybacks @buying
YhaZaYbbX@refunds and paybacks @car fuel and parts
XfaaYXaZe@refunds and paybacks @clothes and shoes
XXaZhbZeX@refunds and paybacks @correcting
YXZaXeZjX@refunds and paybacks @deleting
ZfaaYYadX@refunds and paybacks @drinks
eVWXdbWha@refunds and paybacks @family
WZdYebWgW@refunds and paybacks @feelings and greetings
fVZYYdfZY@refunds and paybacks @friends and flatmates
YhaaYYbaY@refunds and paybacks @gifts and occasions
jSWXddcfU@refunds and paybacks @giving money
eUYYcbYcd@refunds and paybacks @health and units
ahaaYZabX@refunds and paybacks @meals and snacks
hVZaYeaZY@refunds and paybacks @people and firms that pay
ThcbWYfXb@refunds and paybacks @receiving money
YeXYgXYfW@refunds and paybacks @refunds and paybacks
ZiZaXaaZY@refunds and paybacks @rent and housing
YfZacZZaY@refunds and paybacks @repairs and services
XiaaZYaaY@refunds and paybacks @shops and brands
bhaaWYbaY@refunds and paybacks @transport
VcXeXfZfX@refunds and paybacks @wages and income
lSZYYcdYY@refunds and paybacks @work done for others
fTZYdWfXd@refunds and paybacks a
jVaaYZdZZ@refunds and paybacks an
XhYdYdZYX@refunds and paybacks by
WgaabXaaZ@refunds and paybacks cai
cgaaXZaYX@refunds and paybacks du
VfdcZaXYb@refunds and paybacks for
YhYbbVdZZ@refunds and paybacks from
ZiYYXgZaV@refunds and paybacks me
VmaZXYaeV@refunds and paybacks minh
ahZaYaaaW@refunds and paybacks my
bgXeXcYaU@refunds and paybacks of
VhZZXaaZd@refunds and paybacks on
YZZZZdagY@refunds and paybacks out
XWZacnaYW@refunds and paybacks roi
cYabXgaZY@refunds and paybacks so
ZYaaZiaZY@refunds and paybacks take
ajVYWbYXg@refunds and paybacks the
XlZaVdaaW@refunds and paybacks tien
eYdcbcWdT@refunds and paybacks to
jWZaZZaaX@refunds and paybacks tom
WgaaYabaa@refunds and paybacks ve
iWaZYacaZ@refunds and paybacks voi
beZZXYafX@refunds and paybacks with
iWZZXYaad@religion and donations #
qaYYZYaaR@religion and donations $
aVhiaWcTZ@religion and donations .
XWdXYgUai@religion and donations @asking
cWfYXeYYc@religion and donations @family
gWZZaZdZZ@religion and donations @feelings and greetings
jVaaXZaaZ@religion and donations @gifts and occasions
SdcXUdcee@religion and donations @giving money
gXaaZZaaY@religion and donations @household things
jdcaVaYYU@religion and donations @religion and donations
hWaaYZabY@religion and donations @school and books
WgZbUcbYc@religion and donations @times and dates
gZXaXXZdb@religion and donations @wishing and planning
ZaZaagZZZ@religion and donations di
VVYYbeaYk@religion and donations dua
gXaaZZbbX@religion and donations guy
XXYgZaZaf@religion and donations in
hVaZaZaaZ@religion and donations quy
YgYZdZZaY@religion and donations to
gXaZYabaY@religion and donations xay
eYUacYbYd@rent and housing #
jdWYVcYYb@rent and housing $
gYddaYWVc@rent and housing .
fWabYZaba@rent and housing @bills phone and internet
hWaaYZabY@rent and housing @car fuel and parts
XXYYgeZYd@rent and housing @correcting
acYZcfZZW@rent and housing @deleting
ZgYYadaaY@rent and housing @gifts and occasions
bdecUaZaZ@rent and housing @giving money
UdZYdYZdd@rent and housing @hobbies and garden
XfaaZaaaY@rent and housing @loans and debts
afZaYabbX@rent and housing @meals and snacks
UhZaYZaac@rent and housing @people and firms that pay
YfZaZaaaX@rent and housing @people one pays
agfaZYZaT@rent and housing @receiving money
ZfYZdYZZZ@rent and housing @refunds and paybacks
cgYYaYZaZ@rent and housing @rent and housing
hVaaYaaaY@rent and housing @savings and investments
bYaZiYaZX@rent and housing @selling and takings
fYZXfZabV@rent and housing @tools and materials
YafcaWXYg@rent and housing @wishing and planning
iVaZZaabY@rent and housing chia
YcYfTYYZj@rent and housing co
VgbbZZaaY@rent and housing cua
hVZaZaabY@rent and housing dot
RlXdcbYaY@rent and housing from
gXaaYZaab@rent and housing fund
gXYZZabbY@rent and housing gan
XYYYfZZaf@rent and housing goes
hWaaXaaaY@rent and housing half
agffUWXZY@rent and housing in
XZaagZaaY@rent and housing la
WhZYeZaaX@rent and housing money
gbZZWZaaa@rent and housing on
VhZfXYbaX@rent and housing out
hVaaZdaZX@rent and housing phong
YZYdVYcai@rent and housing so
gWaZaaabY@rent and housing t
XYaafaaaZ@rent and housing thanh
iTZZiZaaV@rent and housing to
gXaZbZaaX@rent and housing white
jdWWabXYa@repairs and services $
VabZaacXg@repairs and services @asking
dfZaYZaaX@repairs and services @car fuel and parts
VYYafbcdX@repairs and services @deleting
UYaajZabY@repairs and services @drinks
ZgZZbYaZZ@repairs and services @feelings and greetings
fUaadZaaY@repairs and services @games music and films
dbYZfcZaT@repairs and services @giving money
deaaYZabV@repairs and services @groceries
gaddWZZZW@repairs and services @health and units
hcZZVYZaa@repairs and services @household things
ZUaakZbaW@repairs and services @meals and snacks
acZgXZabX@repairs and services @rent and housing
WgeaXaaaX@repairs and services @times and dates
dVZZhdZZW@repairs and services @wages and income
eeaZWafZV@repairs and services a
agaaYZaaW@repairs and services and
VXaZWabbl@repairs and services by
gZaaXZaaY@repairs and services cua
cXaafZaZY@repairs and services di
WfcYabZZa@repairs and services for
gWZadZaaX@repairs and services gium
fYZaZZaaZ@repairs and services man
ibaaVaZaY@repairs and services may
dVcZfbZZY@repairs and services my
YfdXXZeaX@repairs and services on
WXZYfeeaX@repairs and services so
UXaaiaabZ@repairs and services tien
ccVdbXXZe@repairs and services to
hYZaYZaaY@repairs and services with
faXabYYYe@savings and investments #
ihXXXXXXd@savings and investments $
eWcZeaUdY@savings and investments .
TbYecXdWg@savings and investments @asking
agXedYZYU@savings and investments @buying
gXaaZaaaX@savings and investments @family
WcYahaXaa@savings and investments @feelings and greetings
fWdYaaeYY@savings and investments @giving money
iWbaZYbZY@savings and investments @groceries
UjZadZaZY@savings and investments @loans and debts
UjXdcYcYW@savings and investments @receiving money
WWZZYbbak@savings and investments @repairs and services
kcZYXZZZV@savings and investments @savings and investments
XjYZeYZaX@savings and investments @wages and income
gWYYdYceW@savings and investments @wishing and planning
XYaagaabY@savings and investments dai
XhaaZaaaY@savings and investments distribution
XgYcZaaaY@savings and investments from
YhYYYcdaX@savings and investments in
ZaaaZZZhY@savings and investments it
gaZfVZZbW@savings and investments of
iVaZZabbY@savings and investments phong
aaYbagZYZ@savings and investments ra
ZaaaZYZhX@savings and investments that
bXYYfZZac@savings and investments tien
fdUccWYZc@school and books #
idWZZbXYY@school and books $
cacZWaYYg@school and books .
YdeTeWeXb@school and books @asking
bgZZXZbbX@school and books @baby things
aahXeXZaW@school and books @buying
hYaaYaabX@school and books @clothes and shoes
hWYYYdeYY@school and books @correcting
bZYabgZZY@school and books @deleting
fXZeZYabY@school and books @games music and films
iUdaYZabX@school and books @gifts and occasions
YagZaWZab@school and books @groceries
ZgaaYZbbW@school and books @meals and snacks
fXaaZaaaX@school and books @medicine and doctors
UiZaXfaZX@school and books @refunds and paybacks
kacZaYYbT@school and books @school and books
WgeaYZaaW@school and books @selling and takings
hVdZZaZbX@school and books @sports
fVZYcacZZ@school and books @tools and materials
eUZZXdcac@school and books @travel
XhdfVbYaU@school and books @wages and income
biaaXZZbW@school and books @work done for others
gaZaXXeaW@school and books and
gYbaYaZbX@school and books chung
bhZZXXZab@school and books cu
hbYYacZaW@school and books for
XfdZYaabX@school and books from
XYaYaaabg@school and books khi
hWaaZabbX@school and books ki
iWZaYabbX@school and books ky
bgZaWZbbX@school and books lop
fYaaZaaaY@school and books luyen
gWZaZZaaZ@school and books my
jVaaZaabX@school and books online
VXZZeaaag@school and books so
hWaZYZZac@school and books voi
XhbcYaYXa@selling and takings
ZhaaWaYXc@selling and takings #
cjXWaXZZc@selling and takings $
bYbaXZYag@selling and takings .
XacgdaWYX@selling and takings @asking
WgaaZaaaZ@selling and takings @baby things
YhaaYZbbW@selling and takings @drinks
ZiZZbZZZX@selling and takings @family
beaYfYaZW@selling and takings @games music and films
ZfeYXccaU@selling and takings @giving money
ZjdaVeZZS@selling and takings @groceries
XfaaZaabY@selling and takings @hobbies and garden
ZhZaXZabX@selling and takings @household things
gUeYeZaaX@selling and takings @insurance taxes and fees
dcZeVdaaU@selling and takings @meals and snacks
VjaaYZaaY@selling and takings @people and firms that pay
bdYddaYaU@selling and takings @receiving money
iWXccXZaY@selling and takings @rent and housing
WiaaZaaaX@selling and takings @savings and investments
cibYXZZbW@selling and takings @selling and takings
UchdXbcXX@selling and takings @times and dates
WWafYeZYe@selling and takings @wishing and planning
TjaaYYabd@selling and takings a
VfYZdYaad@selling and takings at
VhaaZaaaY@selling and takings ban
TlaZXXabc@selling and takings cai
VhaZZZZad@selling and takings cu
XcXdWYcZf@selling and takings for
XdYZgeZYY@selling and takings it
RmZZYZabc@selling and takings my
XgaaaaaaY@selling and takings old
haZYcXaaX@selling and takings out
WfZZZYaae@selling and takings some
WgWXUfaZh@selling and takings the
XiZZYaaaZ@selling and takings ve
ZaZZaZgaY@selling and takings vo
jYYacZaaU@shops and brands #
lcVXbaYZX@shops and brands $
cadbWYYWg@shops and brands .
RddadWXZi@shops and brands @asking
beaYeZZZV@shops and brands @buying
YeXhXcZaW@shops and brands @giving money
gWaaZZabY@shops and brands @groceries
fWaaZaaaY@shops and brands @household things
fYaaZZabY@shops and brands @meals and snacks
faZZYabbW@shops and brands @places
YfXfXbXaa@shops and brands @receiving money
RnZaXdaaY@shops and brands @refunds and paybacks
WibYXdZaW@shops and brands @selling and takings
fWZaeZaaX@shops and brands @shops and brands
cbgXcXYZY@shops and brands @times and dates
cbYYYfZYZ@shops and brands @wishing and planning
gZbXXYbaa@shops and brands and
bXZaYZbag@shops and brands at
UXabYabbi@shops and brands do
iUaaZaabZ@shops and brands for
YZaZhZaaY@shops and brands la
fXaaZaabY@shops and brands phien
iZYXeYaZY@sports #
ieWXYbYXc@sports $
gUeeWWXXf@sports .
XYfXcaaba@sports ?
afaZZdYXa@sports @asking
iWaZcZaaW@sports @clothes and shoes
fXaaYabaY@sports @cosmetics and hair
hXabYabZX@sports @deleting
hWaaXcaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
fXaabZaaY@sports @selling and takings
iVaaYabbX@sports @sports
cWYZebYfW@sports @times and dates
iXZaYabbY@sports @tools and materials
WgaaYcaaY@sports @travel
YWaafcaaZ@sports @wages and income
YZYZafaZb@sports @wishing and planning
iWZdYZabW@sports at
YYfZYZZae@sports in
gXYaYdbaX@sports on
fXZZdZbaX@sports so
XYZagZZad@sports to
gcXWVbfXc@subscriptions
iUZeYZYaZ@subscriptions #
peYYWbWXW@subscriptions $
iXZZUcafW@subscriptions @correcting
eYZZXZYgb@subscriptions @feelings and greetings
YhaaYaZbX@subscriptions @giving money
gWaZZaabX@subscriptions @insurance taxes and fees
VdYYefcYX@subscriptions @refunds and paybacks
lWaaYaZaV@subscriptions @subscriptions
VfeddYXaW@subscriptions @wages and income
dZZZYZiYZ@subscriptions co
YZYZZalaV@subscriptions nay
fhcZYXXYX@times and dates $
XUegbYcYZ@times and dates ?
giXcWYaaT@times and dates @alcohol and going out
ZWbgaZZZb@times and dates @asking
gXYbYdbbW@times and dates @baby things
ZfcdZWWZc@times and dates @bills phone and internet
YXhZZdaWc@times and dates @buying
aaTUlgbVb@times and dates @correcting
gSdedWZaX@times and dates @cosmetics and hair
WaadahXUc@times and dates @deleting
hTZgUcZZc@times and dates @drinks
gWZbYcZaa@times and dates @electronics
gXchXUYZa@times and dates @groceries
iXVdVacYa@times and dates @loans and debts
jXZdbXZZX@times and dates @meals and snacks
kTaaWcZaZ@times and dates @medicine and doctors
WbbdcdbUZ@times and dates @refunds and paybacks
hUXZdbZZc@times and dates @rent and housing
cbXfeaZZU@times and dates @savings and investments
ddWhbZYZT@times and dates @shops and brands
WiYYXdaab@times and dates @sports
bZYYZZiYb@times and dates @subscriptions
caeeVZWbZ@times and dates @travel
afabbZXcV@times and dates @wages and income
ZcbeYXWYg@times and dates @weather and sport results
fTdYbZYYe@times and dates a
aaYZZhYYa@times and dates added
YZXjZZabY@times and dates against
XZYeXfXda@times and dates all
haddVWdZV@times and dates an
XgZaYaeaW@times and dates as
YgVXaYYai@times and dates at
UhXddYZZa@times and dates ban
hXZfXaZbW@times and dates be
XWXXffeZb@times and dates bi
hWaZZaabX@times and dates binh
YZZYZZbbh@times and dates bring
bXYZhZaaa@times and dates btw
cYXfZcabV@times and dates ca
becYbdbWU@times and dates cai
UXZVdaabl@times and dates chi
XgaZZaabX@times and dates chia
gXZZZZdbW@times and dates chung
aXiebVcXW@times and dates co
VgYfXZaaZ@times and dates cong
XZaZWabbi@times and dates crazy
ccZYYYfaW@times and dates cu
XWgbYYaZg@times and dates da
XgYcYZZac@times and dates dc
eUdXacXZe@times and dates di
fWaaYZcYd@times and dates do
XeYYWZYbj@times and dates doi
ZiZaYZaaW@times and dates door
YfYgZZYbW@times and dates du
YYYgYZZZf@times and dates e
YYaZXZbbh@times and dates floor
YfZcZVfWb@times and dates for
XgYZXZaae@times and dates ghe
ZVeUccgeU@times and dates ghi
bgbWWYYXg@times and dates gio
ZZXYYcaag@times and dates gium
XYWgXZgfW@times and dates go
XgdaYaXbY@times and dates gom
WcbbXbZZf@times and dates half
jVaaXZaaa@times and dates hand
WfecWXZZb@times and dates he
XYXjZZZab@times and dates het
XYZbZZaah@times and dates hoi
XWZYZaaal@times and dates hop
YYaZgaZbZ@times and dates huong
YYZZZaZaj@times and dates im
abeeUdZWZ@times and dates in
WfYdedYXW@times and dates it
YZZaYZZZi@times and dates keu
YYYZZfZaf@times and dates kill
ZZWhZZWaf@times and dates ko
fYfceVWZW@times and dates la
dcVgdZYZV@times and dates lai
XXVeXdgXe@times and dates lam
dXYXXaaai@times and dates left
YWaaZZbbg@times and dates lets
UXYZYaabm@times and dates lien
fTdfXXcZZ@times and dates me
dcdeUXYaa@times and dates minh
YbXWgddXZ@times and dates moi
XYZZkZabY@times and dates muc
WWXZWZebl@times and dates nam
VdebXXfZZ@times and dates nay
cXZZXaabf@times and dates ne
bWYZfcYab@times and dates nen
bedfXXYaU@times and dates ni
YVZWfXefb@times and dates noi
WUXZWadaq@times and dates nua
bXYZXaZbi@times and dates o
abYXXZYak@times and dates old
adUeaVfaa@times and dates on
WbcajhZTT@times and dates one
XXeYefYYY@times and dates ones
ZahWdXYZc@times and dates out
VUaaWabbo@times and dates phai
VWfXZZaai@times and dates phong
fWYYcabbZ@times and dates phu
YYgYdcYZZ@times and dates put
UZjkTXXYd@times and dates qua
cWbXYYXeh@times and dates ra
WiZfYaZaW@times and dates rate
XZZcbZWag@times and dates roi
YWbdjcXWX@times and dates so
YYYYaadag@times and dates starts
cXYYeYgZW@times and dates sua
cWheeYVYW@times and dates t
fXXdZaZZb@times and dates than
YYYYiZZac@times and dates thanh
YXiXXcZYf@times and dates that
XbZZXbaah@times and dates they
YXXXdZbbg@times and dates thieu
XfWWXbZai@times and dates thu
ZZYgaZdaW@times and dates tien
dUfYebZWa@times and dates time
ZVehcUWae@times and dates to
dYYZZYaZf@times and dates too
YYXjZZZbb@times and dates trieu
ZbXYUYeai@times and dates truoc
ZZZYYZaah@times and dates viet
bYajXYbZW@times and dates voi
gXaaYZabZ@times and dates w
fYgeZdWWS@tools and materials $
VfcYYdXZc@tools and materials @alcohol and going out
ZWeYgcYdV@tools and materials @car fuel and parts
gXcZfYYZX@tools and materials @correcting
ecWZWbXiX@tools and materials @deleting
dcWYVeYaf@tools and materials @family
SWcehdXWc@tools and materials @gifts and occasions
bdaZUccYa@tools and materials @health and units
bVaZceZYd@tools and materials @household things
YVYYfccYf@tools and materials @insurance taxes and fees
cacYbXfYX@tools and materials @loans and debts
WbZYgdZYb@tools and materials @meals and snacks
YgcZYdZZX@tools and materials @repairs and services
ZbZcgZYYY@tools and materials @savings and investments
feaXVacbV@tools and materials @tools and materials
fadacYcWU@tools and materials @wishing and planning
TfaaYXaah@tools and materials a
agaaXabbX@tools and materials be
adaZXZYiX@tools and materials da
caZZXYZga@tools and materials de
eXYZXhZYb@tools and materials di
ZaYaYbYfa@tools and materials ghi
hWZZbZdZY@tools and materials lai
dWZafaZaX@tools and materials lao
hVYYdZbbY@tools and materials phu
ZZfaZZaaZ@tools and materials tren
iRYYZYaai@transport #
ibWXdcYWZ@transport $
bccfWeUVb@transport .
hWZeYZabW@transport @car fuel and parts
fXZZYfaaX@transport @deleting
gXZaXZbab@transport @feelings and greetings
fZbbTdYZa@transport @giving money
YiZZYZbbW@transport @meals and snacks
jYZZVfaaV@transport @places
jWaaYZbbX@transport @rent and housing
fYYXfYZab@transport @selling and takings
dXYYYabbg@transport @tools and materials
eVeXZaZac@transport @transport
hWabYabbX@transport @travel
YcZZYdZYf@transport at
fXaaaaaaY@transport cho
iZaZXcaYW@transport di
fUYZfYaZc@transport for
fYdYYYcaX@transport in
WXaaXYbal@transport leaves
fVaaYfaaW@transport ra
hWabZZabY@transport there
hWYYeXYZc@transport to
cWcgYZZbX@transport tu
iWaaYabbX@transport ve
jZdXTbYZb@travel #
ieWXaeXYX@travel $
bZebZUhVb@travel .
aTafdZWeZ@travel @asking
YceVbgZWZ@travel @buying
YWYdhYXZe@travel @correcting
ZTZZffZXd@travel @family
YYfXeXdXa@travel @feelings and greetings
YgaaZZabX@travel @gifts and occasions
XaafcXdWa@travel @giving money
acgcXZZaW@travel @groceries
gXaaYZabY@travel @meals and snacks
XeYaYYZZf@travel @people and firms that pay
cWYYYXeZh@travel @pets
hbaYcYZaW@travel @places
ZjYaYbZYX@travel @refunds and paybacks
YYYaZabbg@travel @savings and investments
bYedUdXXc@travel @travel
VhgaXZaaX@travel @wages and income
VdZdYbYZe@travel @weather and sport results
YgZZZZeYX@travel biet
VXXcegadV@travel co
jUYZXaabd@travel for
XZfYXaWhc@travel ghi
hYZaZZaaY@travel in
XYZaZZaaj@travel lands
XXaaZaaah@travel leaves
iXbbYZbbV@travel ly
fVZabZZZc@travel moi
kVZaYabaW@travel on
YYaafYaaZ@travel one
VWZZifYcX@travel phai
eXZZYaZZf@travel qua
gZaZYZabY@travel ve
cYYgZYWZe@travel voi
XgbaacYYY@wages and income
cgdaVfYZT@wages and income #
blYVaaWYb@wages and income $
eXYdZYfaX@wages and income ?
TcbeeUcbY@wages and income @asking
hVZZdZabY@wages and income @baby things
VcYbcdZZb@wages and income @car fuel and parts
YYXZfceWb@wages and income @correcting
XXcaXmZYY@wages and income @deleting
mTdaWeYYX@wages and income @family
UhYYWcaeZ@wages and income @feelings and greetings
WedXVkZYY@wages and income @giving money
dgXZUccZY@wages and income @groceries
gaYdWbYYb@wages and income @health and units
WiaaYZbaY@wages and income @household things
cgYXWYZbe@wages and income @insurance taxes and fees
UkaaWZbbZ@wages and income @meals and snacks
kZZZZYaaW@wages and income @people one pays
ddfXWXaaX@wages and income @rent and housing
ViaaYZbaY@wages and income @repairs and services
ZgZZaZabY@wages and income @savings and investments
bXXfVbZZf@wages and income @school and books
WdaZYZfbY@wages and income @selling and takings
XgZaZZbbZ@wages and income @shops and brands
PiebZbaYa@wages and income @times and dates
UbacXjdYX@wages and income @tools and materials
UdcXddeYW@wages and income @wages and income
VZZbabcda@wages and income @weather and sport results
WacbdYXWh@wages and income @wishing and planning
XZcfYYcaY@wages and income and
WhZZYabaa@wages and income binh
YYaaZfaaZ@wages and income bounced
ZadfXdYZW@wages and income by
WcYfYdZaZ@wages and income ca
WWZZXlagW@wages and income cai
WabZfZabZ@wages and income cong
UnZZVaacW@wages and income cua
cZYgWfZZX@wages and income di
cfecTaYaV@wages and income for
SggaYdbYW@wages and income from
XibYXabbX@wages and income giai
WhZZcYaaY@wages and income her
WeebUbcYZ@wages and income in
gcYacZaYW@wages and income it
ajZZWZZaY@wages and income jar
qTaZWZZbX@wages and income kho
XWaajZabY@wages and income la
ZXaYYbZbi@wages and income len
TfhXaaaYa@wages and income me
XVZfYZZZj@wages and income minh
ZZXhZZabZ@wages and income minus
hVYZYYZag@wages and income my
RjbWhYaaW@wages and income nay
iXaaYZabY@wages and income nhan
YhXXcZYZe@wages and income of
hWZbZYabZ@wages and income off
YXhdXadZY@wages and income only
WieYWdaYX@wages and income out
haYbWbaaW@wages and income phe
YcafWaabX@wages and income q
hWYZXibZW@wages and income ra
UkYYbdZZY@wages and income roi
UdeYfZabX@wages and income t
bZZaaaXXg@wages and income the
XhZZYabbY@wages and income their
aZedhWXYU@wages and income to
gWZaZZaZd@wages and income tom
WehbbXXZY@wages and income tu
ZWZYgYbZe@wages and income vao
WiaaXaabY@wages and income ve
YfaaYZaaZ@wages and income vien
ZWYfZagaX@wages and income voi
UiYeZZaaY@wages and income xe
aaccWYXYg@weather and sport results #
fZZabYaaY@weather and sport results @car fuel and parts
XXaZgdZdW@weather and sport results @correcting
caXaXYZZi@weather and sport results @deleting
cUZYeXYYj@weather and sport results @feelings and greetings
bVYgYeaaY@weather and sport results @gifts and occasions
dbYaXYaZf@weather and sport results @health and units
fWZZXbZae@weather and sport results @household things
gVaZZZaac@weather and sport results @pets
bdeYabcYT@weather and sport results @receiving money
gbaZYZbaW@weather and sport results @school and books
afZZZabbW@weather and sport results @selling and takings
ccadTYZWg@weather and sport results @times and dates
dgXbWYZZa@weather and sport results @weather and sport results
YZaaYZaZg@weather and sport results again
gWaZYdZaX@weather and sport results bai
gdXYZYeaV@weather and sport results co
XhaZZabbW@weather and sport results do
dXYYYZZai@weather and sport results for
YZaaZZaaf@weather and sport results hoai
XYdWXdYai@weather and sport results la
XYaYaZZak@weather and sport results nhu
YYZaYfbac@weather and sport results one
dbgWXaZXa@weather and sport results roi
bcZbfXaaV@weather and sport results so
XeVXciXZb@weather and sport results the
VTbcZacdg@wishing and planning
ZeXZbZXXi@wishing and planning #
gcUbdTVah@wishing and planning $
TUfiVaYgb@wishing and planning .
VQdZXceeg@wishing and planning @asking
KaYXWfbbr@wishing and planning @buying
aWbfebYYX@wishing and planning @cosmetics and hair
bTXfbZacb@wishing and planning @deleting
bXaYWYabi@wishing and planning @drinks
ZdhVVZVbf@wishing and planning @family
cYWcUZgdb@wishing and planning @feelings and greetings
VWfaYZZai@wishing and planning @gifts and occasions
UTbbVcbcl@wishing and planning @giving money
YWecaZVcf@wishing and planning @groceries
dWaaXYaag@wishing and planning @household things
aeYYWfYZc@wishing and planning @insurance taxes and fees
baZYWXabi@wishing and planning @meals and snacks
aZbXYYgZc@wishing and planning @people and firms that pay
XacbUbdUh@wishing and planning @receiving money
fXWfXXecY@wishing and planning @religion and donations
fXYYYcZad@wishing and planning @rent and housing
XYaafYfZY@wishing and planning @repairs and services
VXaZYaZej@wishing and planning @savings and investments
abYYYZaag@wishing and planning @school and books
VUdXXYcdk@wishing and planning @selling and takings
YQbfVbdbg@wishing and planning @times and dates
XeWiWXaac@wishing and planning @transport
dWadWYZZg@wishing and planning @travel
ZaTaYadai@wishing and planning @wages and income
TaZgccbYb@wishing and planning @weather and sport results
YaVfeTZgc@wishing and planning @wishing and planning
WbZXVaeYk@wishing and planning a
WXabYYaZk@wishing and planning about
XZaZXZaaj@wishing and planning afford
gXaaZZbZY@wishing and planning again
aaaaZYZgY@wishing and planning anymore
VXaZYZbZm@wishing and planning at
VTWXpbZZg@wishing and planning be
fadaWgbWU@wishing and planning cai
YZXXVeadh@wishing and planning co
dVZaYZZbg@wishing and planning cua
WXYWXcYhh@wishing and planning di
fXaZZZZeY@wishing and planning do
aaYZZZYah@wishing and planning doc
XVYYbeaYj@wishing and planning dua
WXaaYZabl@wishing and planning for
bcaWbVehU@wishing and planning ghi
WYYhWZbae@wishing and planning gium
fXaeYYaaW@wishing and planning ho
cZcXaZfZX@wishing and planning ky
cVcYYiXYd@wishing and planning lay
XYZaWaabi@wishing and planning len
WbXYaXfZh@wishing and planning me
ZaZZZXZmX@wishing and planning mind
UcXYYcfZf@wishing and planning my
aUYZeXbZi@wishing and planning of
ZWeZWZZaj@wishing and planning on
WXaaXaaai@wishing and planning phai
eWYfeXYZa@wishing and planning ra
bXZajZaaX@wishing and planning read
XZaalYZaX@wishing and planning say
XaZbYaaag@wishing and planning t
ZZmYZYZaX@wishing and planning ta
ZZYZaaZag@wishing and planning thay
dYaUdeZYc@wishing and planning the
YTbZaZZge@wishing and planning to
XYXiZZZbb@wishing and planning trieu
YaaZkZZYX@wishing and planning vao
XYZaaaZah@wishing and planning xiu
ZgbbZZaXY@work done for others
biXXaYYab@work done for others #
elVWabXZY@work done for others $
ZYXfZcdaW@work done for others ?
WYefebUXb@work done for others @asking
eYZZYZfaX@work done for others @bills phone and internet
bZZaafZaX@work done for others @correcting
ZgZcYZaaX@work done for others @games music and films
XfabZaaaX@work done for others @gifts and occasions
agZZXYabX@work done for others @meals and snacks
TiceYacZU@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
VficUXXZd@work done for others @times and dates
WfdfVcYaV@work done for others @wages and income
bZeXgXYZa@work done for others @wishing and planning
WhgWafXZU@work done for others @work done for others
WiaaZZabY@work done for others a
ZfYYXZabd@work done for others at
aWYYababh@work done for others dead
XjdXVXbZb@work done for others for
ZcgYZZZaY@work done for others from
XeYYaafaX@work done for others here
WdfbYZbaX@work done for others in
YXYYZZhZg@work done for others me
YcagdXYZX@work done for others money
XgbXWZZae@work done for others on
fXabZabbW@work done for others size
YWZfdaabY@work done for others so
gXZaZaaaZ@work done for others subs
bebXfYZaV@work done for others the
WgaaZZaaZ@work done for others two
geaVbTYVj^ #
ufZSYVVUd^ $
YYYYYYYYq^ .
gcYaeVVaa^ @alcohol and going out
WVhhVWgZa^ @asking
icYXaYWYd^ @baby things
XpYbZZZZT^ @benefits and allowances
iXbaXYXXd^ @bills phone and internet
kaXZWVdYb^ @buying
jYbbZWXXc^ @car fuel and parts
jaZZaUZZb^ @clothes and shoes
XUWWlYYic^ @correcting
laXXcYYXa^ @cosmetics and hair
WVYValZjX^ @deleting
laaXaUYZc^ @drinks
kZaXbaWXZ^ @electronics
YhYYYXZaf^ @family
cZXYZZWYm^ @feelings and greetings
YiXXXYbXg^ @friends and flatmates
gagcZTYVb^ @games music and films
icaYaZXXY^ @gifts and occasions
jTZcacYYZ^ @giving money
icYcaWXYa^ @groceries
dbVXdVYbh^ @health and units
ieXfbXWWW^ @hobbies and garden
iaXXYbXYe^ @household things
lgZUYYZZW^ @insurance taxes and fees
hgaZTXaWb^ @loans and debts
kXYbbXXYb^ @meals and snacks
jZbdXWXXb^ @medicine and doctors
YidXYXYWe^ @people and firms that pay
hYYXeWZXe^ @people one pays
hbbZaYVWc^ @pets
dgWaXWaXe^ @places
ZiadXZWZZ^ @receiving money
fdXYWXWjZ^ @refunds and paybacks
jbXaaUXcZ^ @religion and donations
kbXXaXZYc^ @rent and housing
hfYUeWaYY^ @repairs and services
ieZaVVXVg^ @savings and investments
haZYaXYYe^ @school and books
UlXeXbYXa^ @selling and takings
hhbZaWYYT^ @shops and brands
kYWZfYYYZ^ @sports
jcXYZZeUX^ @subscriptions
lYaaVVYYf^ @transport
hYaYVabac^ @travel
XiZbZdWYY^ @wages and income
cfWaXZWXh^ @weather and sport results
VVXZYVchl^ @wishing and planning
XicdZaaXW^ @work done for others
dbWVgUVgf^ a
ZZZZZZZlY^ abort
hWaaYabaX^ accountant
VWaZjXZjX^ actually
edVegUUVf^ add
hXaaZZZaY^ adobe
WgZaZZaaZ^ affiliate
bcYceYaaU^ after
bXYZfXZiW^ ah
aWhhWWcXa^ ai
bgaaYYZaX^ airport
WXZaXZaZm^ alarm
caZZfZZaW^ album
iXaaYZaaY^ aldi
WaqbWdXYU^ all
hWZYZabbZ^ allotment
fcbXUZYYg^ also
aYYhWZeYa^ am
ZZaafaZZZ^ amount
XfaaZcaaZ^ amy
lVZZVWabe^ an
YiXXVeXZe^ anh
ZfXXWYZZj^ anna
YYhbYZcaW^ any
ZZnVYaZaX^ anything
lTYZdVZZe^ ao
bbcVWVkVf^ app
XYahWXeXf^ are
XgZdZZaaX^ army
fWZZdZbaX^ at
YXaZZZaaj^ ate
XhZaaabbW^ aunt
iVYYeYfYW^ auto
ZZYjZaZbY^ average
ZaYgaaZaY^ avg
XYYZfXYee^ ay
ahXYXYZZe^ b
UhbZZUXch^ ba
eadcUWYcZ^ baby
VjZaYabbY^ babysat
jWaaYZaaX^ babysitter
XgZdYaZaY^ babysitting
WgYWcdgWY^ bac
jXZaYZaaY^ bach
cYXYXXYjf^ back
gXaaZaaaY^ backpack
gYaaZZaaY^ bacon
hYaaZaaaY^ bagel
XgYhYZXYZ^ balance
YZYYcWkdX^ bam
WoUbWYbXc^ ban
iaYYcUZZc^ banh
eceXcaYZU^ bank
dfUlRUaYd^ bao
fXaaYZbaZ^ bap
YcWWeVfXh^ bat
hXaaYaaaY^ bath
gXaaZYaab^ batteries
VYXXabbam^ bau
fVYebXXXg^ bay
fYaaZZaaZ^ bbq
XYWmZZaaY^ bc
ZgaaYZaaY^ bday
aeXXTeYYi^ be
fYaaYaaaY^ beef
XgWXddXXe^ ben
XYaaYaaZh^ bench
XiZaYaaZY^ benefits
iVZaeYaZX^ bep
gcXYXYaac^ bet
gbZZYaaaX^ bh
oSYZScXYi^ bi
kRaabWaac^ bia
fbaaXaaaW^ bida
ZYaYWYabj^ bien
oRXkXYYaV^ bieu
ZabgaZZaX^ biggest
gaYYdcZZV^ bike
dXYZXZabg^ bill
XZiYZZYZe^ bills
jWZYdYZZa^ bim
dgYaVgaXW^ bin
hcZaYZaaX^ bingo
ZVZdWdaaf^ binh
chYaXYbaX^ birthday
YYYYdZbaf^ biscuit
iWYZYZZZc^ black
ZZaaaZZZh^ bless
ecYYXYZZg^ blood
XgXhYZZaX^ bn
XdTWVkXhc^ bo
hYaaYZaaY^ boba
icZZWZabX^ boc
kXYZWYZZe^ boi
iWaaXabbY^ boiler
kWZaZYabX^ bom
WhaaYaaaZ^ bond
fTZafdaaV^ bong
UgYXeYZZg^ bonus
hXabZZaaW^ booked
XiYYXZabd^ booking
iVZcYZabY^ booth
YYYZZaaaj^ born
TmZaaZabX^ borrowed
gVVVeUjWf^ bot
ahaaYZaaX^ bottle
sQZbXYbcV^ bought
hZZXcYaaY^ bread
bYXgYeZaX^ breakdown
XgYYdZaZa^ brewery
YXhXeYaZa^ bring
ZXaagaaaY^ brisket
hXaaZaaaY^ broadband
hWaaZaaaY^ brunch
aXYWcZZZk^ btc
deXXUdYYf^ btw
oUaZXZabX^ bu
bYedacVWc^ bua
gYaaYYaaZ^ bubble
XgaaaZaaY^ bucket
nSYZcWaab^ bun
fVaaeZaaX^ buoi
WeYYZZZYj^ buon
fWaaeYaaW^ burger
YfaaZaaZZ^ bursary
iZXXaWZZe^ bus
ZfaZZZaaY^ busking
XXaaYaaah^ bust
jVaZWfZbW^ but
gWaabaaaX^ butter
hXZaYYabb^ buy
iXaaZZaaW^ buying
hXaaaZaaX^ by
XYZZYfZYh^ bye
laacYWYYY^ ca
VfqXWXYaW^ cac
XYYXXXvXX^ cach
efZZfXZYU^ cafe
OWbWkjbSg^ cai
hdZZXYbaX^ cake
VVXYiYYXo^ call
hcbWTWXVl^ cam
gYaaYaaaY^ campsite
WaYUebkTf^ can
VYXZXeYnb^ cancel
WYbcWYbXl^ cancelled
gVaaZYaad^ candles
jVZZXZaZd^ canh
fYaaYaaaY^ canteen
gXaaZaaaY^ canva
egYWVXeZa^ cao
aZYYkXZYa^ cap
eefWeVYYW^ car
gbYZZZaaX^ caravan
fgXgVXZaV^ cash
UlYZceZXX^ cashback
hgYYWXZZb^ cat
YZgWYeZaZ^ catering
eeZYVYYYg^ cau
cdXXeWXYf^ cay
mVaaWYaaY^ cf
gWaaZaaaY^ chai
WjaaYaZaX^ cham
fdZaVWZZe^ chan
cUZajXVWg^ change
jXZZWYYgX^ changed
fXaaYaaaY^ chanh
YWaZZaaai^ chapter
aXaafZaaX^ charger
fXaaZaaaZ^ charity
dXZZYhZaX^ chatgpt
ZfccUZVZh^ chau
ghXWeXXXY^ chay
ieaZWZaaV^ che
XYZZZZZYl^ cheers
fYaaYZaaZ^ chemist
bgZZYZabX^ chess
XfagYRgYa^ chi
mWYXVYcZd^ chia
hVaZcZaaX^ chicken
ahbWWYYad^ chieu
dgYaXaaaX^ child
jWZaaabaW^ childcare
daZYiXXXc^ chinh
jVaaZZaaY^ chipped
hWaaYZbbZ^ chips
gaZZYZabY^ choir
ZgaYXYYZg^ chong
XbZZYZZah^ chopper
ZkZYXYZYc^ chot
cddfXXZZV^ christmas
XhXbUXdYg^ chu
QTVWgZbhm^ chua
dVZYXZZZk^ chuc
ccWXXYgac^ chung
kWabYYaaX^ chuoc
iXaaZZaaY^ chuot
ZgXXVVhYh^ chup
gYZaZaaaX^ church
hUUdiTXYg^ chuyen
hVYZbZaaa^ cinema
jZeYcWZaU^ ck
XeZYYZZZh^ class
VkaaYZabY^ cleaned
jVZaYZbbZ^ cleaners
YZWYZnaZZ^ clear
cfXaWXZZf^ client
gYaaYZaaZ^ climbing
YXZYaZZjb^ close
cfaZYZaZX^ closed
WgdXUXlVc^ co
fZaaYZaaY^ coach
XgZaYaabZ^ coached
hXZeYZZZY^ coal
iXZaYabaY^ coat
jbYYZcZZV^ coc
XgZZeYZaY^ cockapoo
idXYZVZZb^ coffee
YdoaWWWZZ^ coi
WiaaYaaaY^ coin
gXaaYZaaY^ cold
fXaaYZabZ^ collection
nQYcceaZR^ com
gXaZZaaaZ^ commissary
WjYgbYXZX^ commission
ZZWkZaZbZ^ compare
gaYZbaaaW^ concert
hYabYZaaY^ conference
ZcVhdWXYc^ cong
gYaaYZaaZ^ congestion
ZZZZZaYZj^ connect
XYaaXaZaj^ convert
gYZaYaaaY^ copay
VYaamZZZY^ correct
WWaalaaZY^ correction
iWYhXYaaV^ cost
hXZaYabbW^ costa
gYaaZaaaY^ costco
gXaaZaaaY^ cough
UWbbfeZYc^ could
hdYaXZaaX^ council
hWaaZZaaY^ county
XgaaZZbbX^ covered
gXaaYZaaZ^ coworking
ZXaahaaaX^ creatine
hZZZYZaaY^ credit
iWaaYaaaX^ crew
gYaaYZaaZ^ cricket
gYaaYZaaY^ croissant
YYZaZhaaZ^ cross
WjYadXabW^ cty
nUaZYZaaW^ cung
ZdZYfeZYV^ cuoc
bcVfWWZZi^ cuoi
fXaaYaabZ^ curry
agZaWZaZc^ curtains
ZdYZXbZZg^ customer
VgZYXdZZd^ cut
aXYYYYiYd^ cuu
dakdRaXTd^ da
WiZadYZZY^ dad
adZafYaZW^ dads
ebeWYWWgZ^ dai
jUZeXVZZd^ dam
diYYbXYYZ^ dan
aUYWVWcil^ dang
fglbSVbYR^ danh
fUfgWYXZa^ dao
haYXVWXbk^ dat
gXaaYZabZ^ date
iZbbRcVXg^ dau
XhZZXYZaf^ dave
bkUaTYfYa^ day
gWZZXabab^ daycare
XjaaXYZaY^ dc
hXaYZaZbX^ dca
gXUYcbYjV^ de
YYYYYZZZn^ deadline
XYXaXqZXY^ del
SVXbXuZXd^ delete
YhZZZaaaX^ deliveries
ZaXZWjaaa^ delte
UZgVebYYg^ dem
jUYcfcYYT^ den
dYXYaXaah^ dentist
hVXYVkYiU^ dep
cgZaVZbbX^ deposit
ihWeSVWWf^ di
ZWaZYZaah^ dia
fWYZfYaZa^ diapers
YjXYWYYbh^ dich
QklhTVVZc^ did
XYYZWeaZj^ didnt
VfZZXaaad^ diem
gaYdUXZZe^ dien
hcYZZZaaW^ diesel
ZUYYeZYYl^ dinh
fZYZbXaac^ dinner
XgaaZaaaZ^ disability
ZZiXZaZaZ^ display
ZaZaZYZiZ^ disregard
VkZZYabaX^ dividend
UdieXZaaW^ dividends
XgaaYaaaY^ dj
iXXYXTgcd^ do
aaYZWeZZf^ doan
WeWkXYbbX^ doanh
YWkZWXXbh^ doc
XYWcYZoYY^ does
baTWjTZbh^ doi
gXZaYZaZc^ dollar
aeZVZhVUg^ don
WlXecXZZV^ donate
iXZZYZaaY^ donated
pWdXdWZYT^ dong
ZVVVVdamj^ dont
gWaaYaaaZ^ dorm
acYZgcYZX^ double
XfaZYZaac^ drew
gXaaXabbY^ drinks
jVabXZabZ^ driver
WeXZXgZgX^ drop
iaaaYZaaW^ dropped
hZaaYYaaX^ dry
YXmXZYabZ^ ds
WeXeZYYhX^ dt
dbYXVWfZh^ du
oShWaZXeQ^ dua
YZSSUbaok^ dung
YlYVVXYYi^ duoc
ccZXWYaXj^ duong
bbTaYXZeh^ e
gYaaZZaaZ^ ear
RWabuYaYX^ edit
iWfZXZaaX^ editor
YfYXYZZaf^ eggs
YYZadYZhY^ eh
iWYZVZaaf^ electricity
iXaaYZaaY^ emergency
YZZdYYYjY^ end
jYabXYbbW^ ended
bfaZYYaaX^ energy
iXaaZZbbW^ english
hXabZYaaY^ enter
YZkaYYZZZ^ entries
lYabWXaYY^ entry
VXYbXqaYY^ erase
XXlXaZZbZ^ every
YXrWYZZZX^ everything
VgZZYZZae^ ex
YeYYXZZai^ exam
YYXYZaaZj^ expecting
lWXfXYZaY^ expense
VhffXYYZX^ expenses
ZaYXZalYY^ explain
YZYZZZbZi^ export
UkZdXYaaY^ extra
hYaaZYaaZ^ eye
fYaaYZaaZ^ eyebrows
gWdZYaaaY^ farrier
YfaaZaaaY^ fd
gXaaZZaaZ^ felt
WYaZYaaZl^ fever
gWaadZaaX^ filled
aYiZYaaaY^ filter
hXZZYZZZc^ finally
YYmYYZYaa^ find
jYZaYZaaY^ firewood
egXYdXaYX^ first
iaZZYYabX^ fish
WdZakXZYX^ fix
dgaaXZaZW^ fixed
fYaaZZaaY^ flask
WgaaaaaaX^ flatmate
XfaaZaaaY^ flatmates
dXZZXZZZj^ flight
cXYZYaZbf^ flights
gVZZXdaab^ flowers
YgaaZaaaX^ focus
abgeYUYZb^ food
iWaaYabbY^ football
YaYZXcYlW^ forget
cXaafZaaY^ formula
VjZZWcZZc^ found
WcYZZYabg^ free
ViYeYZZaY^ freelance
YgYceYaaV^ friday
fXaaZaaaY^ frozen
fUfeaXYYZ^ fuel
chaZXZZaW^ full
agYZVYaae^ funeral
kXZZUYbac^ ga
eXZZXjZYX^ gach
iXaaYZbaY^ game
dXhYYZZZZ^ games
iWaaYZaaY^ gang
fTaaWZaah^ gao
VXaahYZZf^ gap
YgeXdYZZW^ garage
ZWZaYZaZj^ gate
pVZZVWaaa^ gave
gXaaYZaaY^ gel
UaWYYmXgY^ get
jXXXTbZYi^ ghe
fcUWbagTd^ ghi
ajWVXXXZl^ gia
SgYXUYaao^ giai
gTXXfYYZi^ giam
cbpVVVYYb^ giao
fjZaUYabU^ giat
hQYZgaZab^ giay
WfZbcZaaY^ gieng
bhZaWYaaX^ gift
gbYZYZabY^ gig
ZZjZYYaaZ^ gimme
nTWbWWfYc^ gio
WWaaXaZZo^ gioi
dXZaYZYag^ giong
XkZZYaaaW^ giu
bZYWXYsWW^ giup
XVfhVdgYV^ give
cZaTZijbP^ go
ZZaaZZZZg^ god
iWVWaWdXj^ goi
haZaVZbbY^ golf
YZZZZZbag^ gonna
YdYYYYYXl^ good
nOXXfdWZc^ gop
hgWYUVcYe^ got
cgYgXWZaW^ grab
iXaaZZaaX^ grabbed
XgZZYZZad^ gran
YfZYXZaZf^ grandma
YgaZYaaaZ^ grandpa
fWaaZaaaY^ grandsons
ZZZgaaZaY^ graph
gUYeVYZZf^ groceries
YXYfeZZaa^ gross
WbZZeYZZf^ group
uLXbbZfaR^ gui
aYZZZZkYY^ guide
iWZaZZaaY^ guitar
YXaaZaaag^ guy
fZYXaYaae^ gym
gYaZZYZfX^ h
ldYaVYYaY^ had
XXaZYZZYo^ haha
XgaVefZXY^ hai
mWZZYYaaY^ hair
iVYZdYaZZ^ haircut
geYZWYZad^ half
gWaaZbabY^ hall
bfZXUYXZk^ han
TkXYfVYgX^ hang
cXYZZZaah^ happy
hXaaYZaaZ^ hard
YZYeYZZZh^ has
ZfWbbeXYZ^ hat
UWigXXYac^ have
dbXXfYXYf^ hay
WZYaXcYYn^ he
faaaYZaaX^ headshots
hXaaYZaaY^ hearing
YYZZYZaZj^ heart
gXfXYaaaX^ heating
XgaaYabaX^ hedge
YZXXZZpYX^ help
agaaYZaZY^ helped
bWZYXYZam^ hen
XdfaaZZZY^ henderson
ZbZfeZaZV^ heo
hVWcYWYXl^ het
ZfmXWYYZW^ hien
aXaaYZbaf^ high
ZYaZZaaag^ highway
YYZZZZZYj^ hihi
ZZjYZaYZZ^ history
YZZaXXZZm^ hit
YZaZZZaah^ hive
YZZZYZZfd^ hmm
cdgeWXWXZ^ hnay
cbZZWYZaf^ ho
ZfceeYWVW^ hoa
djXZWhZVV^ hoan
geXYbWYZb^ hoc
VdaZfaZbY^ hoi
YYZYZYZnX^ hold
cgYaYZbbW^ holiday
fadbWYVYd^ hom
ZgYZZdZaX^ homestay
XgaaYaabZ^ honey
eVVVffXlT^ hong
faZXVWYZl^ hop
bgZaYZaaY^ hospital
jWaaYZaaY^ hostel
diZZXZaaV^ hot
deXdVXYZd^ house
VVUkUWlae^ how
WeZYXZZai^ hpg
ZZmYZZXaX^ hqua
hUWfacgYT^ hu
jYWdWYYZd^ hui
TmZZXYZYf^ hung
bXYYXanZY^ huong
dXZaXYZag^ hut
RZTWRkWqi^ huy
WYZaYaaak^ huyet
fePQeeWbg^ i
mVaYXdaaW^ ice
gYaaZYaaZ^ icloud
ZXYaXdYdf^ id
VVXXXagal^ if
ZZZZZXZjY^ ignore
XYaZaZagb^ ill
TVXXWZmWp^ im
oUbcSWbYb^ in
gfddTXXaW^ income
gYaaYaaaZ^ inner
YZZZYZlYY^ instructions
ZhXYYbZZc^ insurance
ZiaZZZaaV^ interest
lWYZXZabZ^ internet
cWZaYZaaf^ interview
TgXZdXZZg^ invoice
gVaaXZaac^ iphone
UWheUUmYb^ is
eVXZlWXWg^ it
TUXWmgWai^ its
gWXZeZZac^ ive
gXaaYaaaZ^ jars
faZZcZaZW^ jeans
ZgZZXcaaX^ jo
VWWfeeXZe^ job
XhZaYaaaY^ jury
gXbVebXXc^ just
WYXXbfchY^ k
VdhVWVWif^ ke
gXaaYZaaZ^ kebab
YYYZXYYgh^ keep
hTYZcWaZg^ kem
idYZXYaaW^ keo
bVXWXaeZm^ ket
gXaaZZaaY^ kettle
YcZZYZZZi^ kevin
jXZaYZaaY^ key
YibXYZZVf^ khach
jUZZVXabg^ kham
iaYYbWXXe^ khan
jXZaYaabW^ khau
eXZZYZZZg^ kho
jRYbXgWYe^ khoa
fZZcgXYdQ^ khoan
dXZaXYZZh^ khoang
XYYYXXYtY^ khoi
PWUUigWoe^ khong
iXXXdXYeY^ kids
WhidWYYZU^ kiem
XdZZXjZZY^ kill
fXaZZaabZ^ kiln
YXZYfaZgY^ kindly
hVYafZZaW^ kinh
hYZaYYaaY^ knee
SUUUkeemV^ ko
hXaaYZaaZ^ kota
aWZamYZZW^ la
iXZaYZbaZ^ ladder
XgZaZZabY^ lady
bmVfSXWYf^ lai
dgTYXXjWb^ lam
bjhXTVcYY^ lan
VmYXVXZga^ lanh
XiaZWXaZe^ lap
mTaabbaaT^ laptop
hXaaYaaaY^ laser
gXaaYZaaY^ lashes
UWeYVXYjk^ lat
YZZZZaYhb^ later
kbYbVWYYd^ lau
iXaaXZaaY^ lawyer
kabXdbXYT^ lay
kdaZWYZbV^ le
YYZZYYZoX^ leave
XhaaZaaaX^ lee
gYZaZabaZ^ lego
efaZXYabV^ len
hXaaZaabX^ lens
mZYZXZabV^ lent
ZfYZXbZZf^ leo
XgZZXZaae^ lesson
eWiWWVXkX^ let
VWYZcYYhj^ lets
cWZZYZZZi^ level
eZXYeeaaU^ li
ZhZaYZaaY^ library
ZYmWaZYbX^ lich
iXaaYaaaZ^ lidl
XXlcZYZZX^ liet
WXZZYZYZp^ limit
SgWbUdYYl^ linh
XWuUYYcaW^ list
XhZaYabbY^ livery
dTVeVgbcb^ lo
WgYagYZZX^ loa
VXZbXpaYX^ loai
fcZaYZabW^ loan
iYaaZZaaX^ loaned
fXiZYYZaX^ loc
gXaaYZaaY^ locksmith
WhZZZaabZ^ lodger
eYdYYWYWh^ log
XgaaZaaaZ^ logo
TgggWWXYc^ loi
XXYYYeZZl^ lol
YTYYmgYdU^ lon
cdXYXYZaf^ long
XYkZZZaaY^ look
WXbaYZbaj^ looking
fcXXVXZYj^ lop
YYZZYkbaX^ lose
kYXXYXZaf^ lost
iXZaYZabY^ lot
egYYYZaaX^ lottery
XcZZYZYZi^ love
bWgYibXZU^ luc
hdXYaWZYc^ lunch
iVaaYaaaY^ luoi
YiZZZaZbX^ luom
amXadWbZS^ luong
jVYYWYXef^ luu
cdYYfZZZW^ ly
YfaaYaaaZ^ lyft
gYZZZYhXW^ m
XibXTWWdj^ ma
iWaaZZaaY^ macbook
WnYYXabbV^ made
gYaaYZaaY^ magazine
VcVWWYZdq^ mai
iVabXZabZ^ maids
TZXXpWYYg^ make
gdaZWZaaW^ makeup
cVYYfYdab^ mang
fXaaYaaaZ^ mango
iXaaYaaaX^ map
dcfYXYaaY^ march
YaZYYZaai^ maria
ZYZaiZYaZ^ mark
WieXYaaaX^ market
WZYYaaaaj^ married
hWaaZabbX^ massage
ebWWbXbYg^ mat
gXecXZZZX^ materials
XgZaZabaY^ maternity
bZZZZZZZh^ maths
ZbZYYYaah^ max
eejUYXdWT^ may
blWXRccYd^ me
hYaZXYaac^ meal
XYbbhaaYZ^ meant
hWZZXZaac^ medicine
aXZZYZZZk^ meeting
eUaZfaaaX^ men
fXYYYfaaY^ mess
ZYZZYZZYm^ met
hXaaaZaaY^ metro
lRYYeZZYb^ mi
WeZZYYaZg^ mia
gcYZcYYZX^ mic
aYZaZYaZg^ might
ViaaZaabY^ mileage
gdYYZXZZb^ milk
ZXWhYXcYg^ minh
YYaYfZaad^ minus
WhaaYabbY^ miss
bUlVZUcXg^ mo
jaXcQWfWd^ moi
ZdYZXYZag^ mom
gXaaZZaaY^ moms
XiXcWWYXj^ money
eeWjXZXZW^ monthly
XeYZZYZZi^ morning
hWeYcYZZX^ mortgage
bdXeVXXZg^ mot
XdXYoXYZW^ move
hYZZXZaac^ moved
gYZaZZabY^ movie
XgaaZZaaY^ mowed
hXaaZZaaZ^ mpesa
VhZaZZaab^ mr
TjdYYXYZg^ mrs
gVZXaXaag^ mu
pUZbVXYaa^ mua
aeYXbWYYj^ muc
WhYZWYZag^ mum
gZZZYYaaa^ mums
WgYZZYgZY^ mun
fXXXbWZaj^ mung
XkVXYWgYd^ muon
iXaaZYaaY^ museum
cfdWYVXXi^ my
XYZZdYZlW^ nah
iWaaYZbaY^ nail
bcWfUWXXm^ nam
XgaaZaaaY^ nana
bVZZYdYYj^ nang
jWabYZabY^ nanny
qYabWYaaT^ nap
hYaaYZaaY^ nasi
WgYddZZaW^ nau
ZZZabYagY^ naw
dbgUWeTYf^ nay
VXXYeXhXj^ need
jeaZWYaZW^ needed
WgaaZZaaa^ neighbour
kTdZfXZZV^ nem
dZXlXYZaX^ net
hWZZYYZad^ netflix
VWYbYYdbj^ neu
XYYZZbZhc^ never
oWXYaWYZd^ new
fXaaZZaaZ^ newspaper
XYfYXZaah^ next
VfWXWYfZi^ ngan
ZScgbWWZi^ ngay
adXXcVXib^ nghi
WhZZZZdZb^ ngoai
gVZaXZaZe^ ngoi
dWZYYZYYl^ ngu
YZYYYYZoY^ ngung
TnabWXaba^ nguoi
YgXWYWZYm^ nha
SUYYYaact^ nhac
RVZZqVYga^ nham
fjWcXXZeQ^ nhan
hYaaYZabY^ nhang
ebUVdbhWZ^ nhap
WoaYXaabV^ nhat
nTZgXXZZX^ nhau
VZaYYaZal^ nhiet
XYYaYaaak^ nhip
VhcWYbXYh^ nho
VgYdZZabY^ nhom
aWaagZbaX^ nhot
ViZbeWbaW^ nhuan
YXldZYXaX^ nhung
hWZaZZaaY^ nhuom
YZaaZZZZi^ nice
gXYdYaaaY^ nieng
YgeXWXZZf^ night
ZVWSgbZje^ no
XXaZZZaZk^ nobody
adXXfUdVf^ noi
iXaaZZaaX^ non
WWZYaZaam^ nong
iXaaYabaX^ noodles
qSaZXZbbW^ nop
XXYYddXjW^ nope
XUWXcZdlb^ not
lWYZdXZaY^ note
YZYaaZZjY^ nothing
hZZYXVYcd^ nuoc
gVZiZaYbU^ nuoi
ZZZaYXZkZ^ nvm
gYUWfUXge^ o
fYaaZZaaZ^ oat
iWaZWZZZe^ oc
iXaaZaaaX^ offering
fdZaYYaaW^ office
aZVXcaWhe^ oh
XgZZYdZYb^ oi
hXaaZaaaW^ oil
bYZZZZZZg^ okay
YZZaZZaYj^ oke
TmZZWdZZY^ old
hcWYUXZed^ on
ZbWWfaXXj^ one
YgWceVaYc^ ong
WiaaZaaaY^ online
TbdWdXZZj^ only
TWZYmgYeU^ oops
hWaaZZaaZ^ op
dbhXXYYZZ^ open
hXZaZaaaY^ opera
XaYYYZaal^ order
hWaaZaabY^ ordered
dbYYWYZah^ our
gWaaaaaaY^ overdraft
VkXeYZaaW^ overtime
kUabYZaaX^ owed
VgaaWaaad^ p
XYZZYaZZm^ page
tVYZVWcdU^ paid
gYaaYZbaY^ paint
XgaaZaabY^ painted
gXaaZaaaY^ pair
VcYZbZaag^ parcel
ddWXfYZZZ^ parking
TpaaWYabX^ pass
ZXaaYaabg^ passed
WfZZacaaZ^ patreon
biWWaXaac^ pay
WlZaYZaaY^ paycheck
UjXYYYZah^ payday
jXaaZZbbU^ paying
bbXZZXaZh^ payment
YYkZZYZaZ^ payments
WkaYYaaaX^ per
YZZZZZZZj^ perfect
aagZYZZZZ^ pet
fWYYZYaag^ petrol
iUYZZXfYb^ phai
faWheWYZU^ phan
gXfZYZaaY^ pharmacy
jcZZUbaaV^ phat
nVXXYYXae^ phi
XWXZfYZZk^ phim
mUYZcXYaa^ pho
kUZZaYZac^ phone
debWbUXXh^ phong
jaaaXZZaV^ photo
ZicYcYZaV^ phu
fdZZXZaaY^ phung
YgZaZZaaY^ phuong
fXZaXYbbd^ physio
iUYZdbaaX^ piano
WdYZYaaag^ pick
ZXYhfYZZX^ pie
gWaabaaaX^ pilates
kVaaXYaZb^ pin
YYZaZZZbh^ ping
jVaaYZaaY^ pitch
XjaaYZaaY^ plasma
gYaaZaaaY^ plasters
cYZZYZZZi^ play
XgaaZaaaY^ played
abbWcgXXc^ pls
dgYYXZbbX^ poker
ViaaZaabX^ pony
iWabYaaaX^ postage
YgZaYcaZX^ pram
fXaaZZaaZ^ praxis
jWaaYaaaW^ printing
XhaaYaabY^ private
WgYZVXaai^ priya
ZZZZYZbbf^ priyas
YYXlZZaaY^ profit
icZZXYZZa^ propane
gYaaZaaaY^ property
fYaaYaaaY^ protein
bYZYZZZah^ ps
YiZYXYaZd^ pub
hXaaYaaaY^ public
YYlXYZaaY^ pull
fYaaZaaaY^ purchase
gYaaZZaaY^ purchased
gXaaZaaaY^ pure
jZTWkUVWh^ put
YYZgZbaaZ^ q
oReZUYaab^ qua
ehedZXXaS^ quan
cUYZWfZZi^ quat
cfYXXXZhX^ quay
lVaaYYbbY^ que
gWXZabWdd^ quen
lWZaYXabY^ quet
XYXYZdYff^ quit
gaaaZZabX^ quiz
lYZaYZZZX^ quolo
gaVgaXdYV^ quy
hXaZZZaaY^ quyen
gXaaYabaZ^ r
ccYZXYZZg^ ra
dfaaWYaaY^ raffle
eWZZYYaZh^ rain
XgZZYYaac^ rained
WfZYZZZag^ ram
cbYZXYaZg^ ran
dXcbVWfYc^ rang
YYZYYZaaj^ rank
ZYXZaZbbh^ rao
gcXeWYZaX^ rau
VdhXWZXZh^ read
gXaaYZabY^ reading
hdXZXZaaW^ received
ZZjaZZZZZ^ recent
ZgZaZaaaX^ recieved
jXYbaXbZY^ record
agZaYZaaX^ recycling
hcaYXYaaY^ red
XgeYYZaaY^ referral
akYbXXbaW^ refund
kYaaXZaZX^ refunded
jXZZYaaaY^ rego
jVZaZZaaY^ reimbursed
jVabZZaaW^ rem
XYZaZZXal^ remind
TXXaXubYX^ remove
YaZaiZZZY^ rename
hXabZZabX^ renewed
icVabXYYa^ rent
WhaaXaabZ^ rental
YgZaZZbbY^ rented
jVZZZaabX^ repaid
iWZaYZabY^ repaired
eXfYYaaaY^ repairs
WYaahZaaY^ replace
YYYmZaYZY^ report
YYZZZaaah^ resting
XgZaZaaaY^ retreat
cXZaZZagY^ return
haZaWcaYW^ returned
iXZYXaaba^ rice
fXZacbZZX^ ring
fXaaZaaaX^ rings
fYaaYaaaY^ road
gWYdcYaaY^ roses
hXZZYZZZd^ rot
WiZfYZaZY^ royalties
fXaZfZYZY^ rrsp
ieYYdWaaT^ rua
kUbaXaaaY^ ruou
ajXYUdYeW^ rut
ieaaVYaaV^ sac
nShYXYabU^ sach
gdaaYZaZX^ safety
ZZZZpYYYX^ sai
kXaZXZaaY^ salad
VnXXcWZZb^ salary
WZaZZZabh^ sale
YgZZZaaaZ^ salery
XhYZZabbY^ sales
XiaaZZaZY^ sallary
WnZZYZZZX^ salry
bdXYXYaYi^ sam
hTZZddabV^ san
gffaRWYZc^ sang
RUddVWlWk^ sao
SVZdVXZgp^ sap
edZaXabbV^ sat
agYZcZabX^ saturday
dWXhYYYYg^ sau
kXZaZabaV^ save
gVXeYaZZc^ saved
aWaZZaZah^ saving
ZeZfYaZZW^ savings
WXZZYYaZp^ saw
WkaZYaaZY^ scholarship
cfXdTcZaZ^ school
jVaaYZaaY^ scooter
XXZZXabak^ score
XfYYXjZbX^ scrap
eYZZZZfaY^ sd
YZkYZZZaY^ search
gXXXWYbah^ season
ceYWgcZYU^ second
WWlXcXWXi^ see
gXabYZabY^ self
YXaZZZabh^ selling
cVeXXYXZk^ send
oRZZWXaae^ sent
WjVWVcaah^ sep
hWaaYaaaZ^ service
ZTXXjXXZl^ set
jUaaZaaaZ^ settled
WhaaZaaZY^ settlement
gWZZYZZae^ share
WYZZYdaZk^ she
fYaaYaaaY^ sheet
cXWXgYZae^ shift
heYZUYZac^ ship
XXZZYZaal^ shoe
jUZZXYaae^ shoes
XlZZXYabY^ shop
WXYfYaabg^ shopping
VZWYiXbZg^ should
QdmdcWcZS^ show
gXaaYYbbZ^ shower
VhZZYaZZc^ sick
XeZgZZZZY^ side
jXaaXZbbX^ sieu
laZaXYaaW^ sim
faXWVYZYm^ sinh
jYZZYZZZY^ sip
gXZaYabbY^ sitter
hWZaYZaZe^ size
jWZaYZaaY^ skin
hXYZXXYkY^ skip
gXZZaabbY^ sky
iWaaZZaaY^ slime
hVaaZZbbY^ slipped
gXaaZZaaX^ smoke
gYaZYZaaa^ snacks
hXaaYaaaY^ snow
ZVZlXWbWg^ so
XiaZYZaaY^ social
jXaaXZbaX^ socks
jYaaWaZaY^ software
bgZZYZaaZ^ solar
VqZZXYbbT^ sold
gYaaYZaaZ^ soldering
YeaZZZZgX^ some
VfZZYdZZc^ somebody
TcZaYYcah^ someone
gcZZeYZZU^ son
XXZYYZgZg^ song
UWYYgcYcf^ sorry
WZZZXaaak^ sot
jXaaXZbaX^ spa
fXaaZaaaY^ speeding
XZfjYYZZX^ spending
kVUhYYaaX^ spent
hVaaZabaY^ sponsored
bfZZdYYZX^ spotify
gYaaZZaaY^ squeegee
jWZaYZaaY^ staff
XeZZYYZZg^ stage
gaeXXZaaX^ stall
YZYZZZYff^ start
ZgaZYaaZY^ state
cYYjZaYYX^ stats
gXaaZZbbY^ steak
XWZZZaaZk^ still
XiaaZZaaY^ stipend
hbZaYZaZY^ stokvel
XXXWYXXqg^ stop
fdZaYZaaY^ storage
YdYaYhZYZ^ strike
hXZaaZaaY^ strings
iWZaYZaaa^ studio
bZiYYZZaY^ stuff
fYWZoVbYU^ sua
hXZaZZaaY^ subscription
ZZXlYaZaY^ sum
ZaXkZaYZY^ summary
XiYZdYbaW^ sunday
iXaaXaaaY^ swimming
XYYZfZYYi^ switch
XgaaZaaaY^ syndicate
eaciYZZXT^ t
dcWXcXXXg^ ta
cUaaYaaah^ table
XYaafYfZX^ tach
dbYYVXYZk^ tai
VUXYesZYW^ take
jXaaXabaX^ takeaway
cgXZXXYhW^ tam
hZYYiWZZW^ tang
gYaaYaaaY^ tank
mVZZXYZab^ tap
eafWWXVXl^ tat
eVaZWYaaf^ tau
VkaaYZZbY^ taught
beYXUeYYe^ tavi
ZlYZWZaaY^ tax
kSXfWWaZf^ taxi
bUYYXcYgg^ tay
hXaZbZaaY^ tea
XdXgZaZaZ^ teaching
WgaaZZabZ^ team
YYWXZZeZj^ tell
XYZZYaaah^ temperature
gXaaZZaaY^ temple
fYZacYaaX^ ten
YgXZXZaae^ tenant
gYaaZZaaY^ tent
iXaaXaaaY^ tesco
abWeXYYYj^ tet
gWZadZZaX^ textbook
hYaaZYZaY^ tha
haZZXZaaX^ thai
iYbZZZbaX^ than
VedhUZWZc^ thang
hiZZXWabS^ thanh
eXZYYZZYj^ thank
bXZYZZZXl^ thanks
TaVXojXTb^ that
eUXXgYXde^ thats
cYXYjUYXg^ thay
dYXVjdWVe^ the
hYZaYabbW^ theatre
piTVcWZVY^ them
fYZZZdaZX^ therapist
hYZabZZaX^ therapy
VYZaXZYbm^ there
WcXYZYZZn^ they
XXaZYabai^ theyre
XfYfYZZaY^ thg
geXYVXWYi^ thi
bVXWhXaah^ thieu
cgYaYZaaY^ thim
WWaaZZZal^ thinking
iUbfaadXT^ this
jTaZWYbaf^ thit
eZYbaVXYh^ tho
YYYZYYYoY^ thoat
UZWWYaWsd^ thoi
XbWnfZWYU^ thong
hXaZYaaaZ^ thread
YYZZZjaZZ^ throw
XhciUXaYX^ thu
eaYXdVZYg^ thua
mTWWeZYYe^ thuc
qPYXbcZaX^ thue
aYZZXYYpW^ thui
hWaaYbaaY^ thung
lQbYbYaac^ thuoc
XlXVfXaZa^ thuong
XYXfYZZah^ ti
YhaaYZaaY^ tia
ZdYZXbaZg^ ticket
eWZaWaaaf^ tickets
ehXfWYaaT^ tiem
gcahbXVXU^ tien
eVYdXZZaf^ tiet
fYXiZZYbU^ tieu
XiZaYZabY^ tiktok
WhYZcaabX^ till
TdqWUaWYd^ tim
bVWoZVVZg^ tinh
ehbeYUXXZ^ tip
ahgdaYXXS^ tips
YZZYZZZZj^ tks
hfYYVYeaU^ to
WVZaZZabk^ toan
feZWTaabc^ today
hXhYXZZZW^ todays
iYaaYZaZY^ toll
gXaaZZaaY^ tolls
XeadXYWXi^ tom
fXaaYaaaZ^ tomato
ZYZZZaZfc^ tomorrow
lWYhXZYaT^ ton
hbTrTaWaT^ tong
chWYVYYZi^ took
heZZYXaaX^ tooth
cWehXYZZX^ top
iWZaYabbY^ topped
dXZZXZaag^ torque
gVTobZXZV^ total
dZYdYfZaW^ tour
hWaaZZaaY^ towels
hXYZWaaac^ toys
vNcXaaYaU^ tra
jXaaYZaaX^ track
gXZZYZZZf^ traffic
iWZZYXaZf^ train
fXaadZaZX^ trainers
lVZYWYaac^ tram
ZajZZYZZZ^ transactions
lUaaYaabX^ transferred
XYYYYaYan^ translate
fYaaZZaaY^ treated
hYdZXZaZY^ trich
hXaZYaabX^ triet
ffWVVXhgT^ tro
TZYWgYYZn^ troi
VbaeVXYZk^ trong
eWYfeYXaY^ tru
mZYcXZaaU^ trua
bZYYcZYZf^ truc
iXaaYZaaX^ trun
bjddYVYXV^ trung
gWabZYbbY^ truyen
XYaaZaaag^ trying
dTdecWUhX^ tu
RcajVXXZk^ tuan
bVbZaZddZ^ tui
gWXeXYZac^ tuition
XhaaZaaaY^ tuned
WYYXhXWYm^ turn
XbZZYZaag^ turned
XfaaZaabZ^ tutored
XjaZYaaaY^ tutoring
hXaaWdaaX^ tv
ieYZUbYZa^ two
XXXjYZZZg^ ty
WYaalZaYX^ typo
VVVbjVabi^ ua
gbdYZZaaU^ uber
cYZZYZZgc^ ugh
cbbWVbXYj^ um
hYaaZZaaX^ umbrella
WhaaZaaaY^ uncle
YZXZXpWcX^ undo
XhaaZaaZZ^ unemployment
ghYbVYaaV^ ung
hbZaYZaZY^ union
XgZaXZZae^ unit
XgaaZaaaY^ universal
XXYaYaYZm^ uoc
dVXZXYbbj^ uong
YXXXYbaam^ up
UWaalXaZe^ update
hXaaYZaaY^ usb
jWZZYYaab^ used
jfZZXWaaV^ va
ZhaaYaaaW^ vai
ZfYeXZaaY^ valentines
eZYYVXaai^ van
cUaZVZZZo^ vang
gYaaYZaaY^ vape
ZncWZaVXa^ vay
lXWceVYVc^ ve
gZZeYZZaX^ venue
ZZaZZZZag^ version
bgYYWXjYW^ vi
dVgddXYZW^ vien
gVaaYeaaX^ vieng
UgYYWXhYg^ viet
jWZbZZaaX^ visa
aWZeWXaah^ vitamin
cWZZXZabf^ vitamins
ajWdXVXXh^ vo
iXZZZZZbY^ voi
iVaZYgZZX^ vong
YXaahZabY^ vot
egXYaeYZU^ vua
XhZZYZbaZ^ wage
ZhcXfVXYa^ wages
XYYYbXcnW^ wait
XYaZZZbbh^ waited
XUYZZZaZp^ waiting
XYZZZaaaj^ wake
WgaaYaaaa^ walked
YZZYYabai^ want
YZZYZZaai^ warn
dXffbXXZV^ was
VkZaZZaaX^ washed
iVaaZZabW^ washing
iXaaZZaaX^ watch
acYZYYZZi^ watched
gVaaWaaad^ water
eYVWXcZZj^ we
YgcbYWZZa^ wedding
deXiXYZZV^ weekly
hUaZYYabd^ went
fXaaZaaaZ^ western
XShhTVjWd^ what
UVdhVWhXh^ whats
ZZiXaYYZd^ when
YZbfYXkYU^ where
hXZabZZaY^ whey
XWhdWXeZb^ which
VUhdXYXZk^ who
bXXYXdYai^ why
gYZZZaabY^ wifes
jWYYXeZaY^ wifi
hXaaYYbaZ^ window
jWaaWabaX^ wine
fWYZgZaaX^ winmart
bhYYYZbbX^ winter
aZXZYjaZZ^ wipe
YXZYYaaaj^ wish
ZnaZXYbaU^ won
gYaaYaaaZ^ wood
dgZaXYabW^ work
WZZZYaabj^ worked
adYZYYZYh^ wow
gWeZZYaaY^ wreath
iXZbXZYYd^ write
YYZZlfWWX^ wrong
iWZZXgaZX^ x
fYVhXXiYV^ xai
ZiZZbYZaW^ xam
fOXiaWaah^ xang
jVXaVWYYl^ xe
aYnaYUbXY^ xem
TXabYaZal^ xep
hWaaZZabY^ xet
gZZYdZZaV^ xi
ZRTXUygbV^ xoa
iVaaXaaaY^ xoai
iXZaUYaZg^ xoi
bgaaYZaaX^ xong
XgWaYYeZe^ xuat
XfeYadZYW^ xuong
VWaZhYdWg^ y
dYXiYaZaX^ year
cYZiaaYaX^ yearly
YZaaZZZYi^ yep
YZZaYZZZj^ yes
fZgZTWXZf^ yesterday
YYZbYZYZj^ yeu
gWZZXZaad^ yoga
WWVWgcbWk^ you
YZZYZZYYm^ youre
YcaZYZaaf^ zip
hXaaYZaaY^ zoo
jYZaYZaZY^ zorblax
cdVWbZbafa
hcYXXaXZca #
dfaWgVWVfa $
WXYbfZdaaa .
adZaiXYYXa @alcohol and going out
YZaZgZdYXa @bills phone and internet
dTcZcadYaa @buying
aYbbcWYYga @car fuel and parts
YceWeYdcUa @correcting
ebXXVdgVea @deleting
hZaZWXaaca @drinks
ZeYXYZYhaa @family
ZhZZVXcYea @friends and flatmates
XgXZWdeYba @giving money
beXXVXedea @health and units
dcYaabVXea @household things
VgaaXZZZfa @people one pays
UiYZcXegUa @refunds and paybacks
gbXYWcYZda @religion and donations
fZZYXYZafa @rent and housing
ZgZaYaabXa @repairs and services
hZYaYZdaWa @selling and takings
caSdcVYdfa @times and dates
fXWXcbaYea @travel
dfXYVchYWa @wages and income
WXYXYcgaha @wishing and planning
gZaaXaZaZa beer
gXaaYaaaYa beggar
iXaaXZYada bit
bgaaZaZbVa bonus
ZZZYaafaZa budget
fYaaYZabYa cab
VZaaZZabia car
hZcZWXaaba card
gVaaXYabca coffee
gZZZXbZaaa concert
gYZaZZdaWa customer
ehVYcYbYXa day
iWYYXcZaba donation
gTaZdZaaba dress
ZaZaYiZYYa duplicate
jWbbYaaZWa fine
ZcZZYXdYga friend
YYaZXbabfa gallon
UiYYddcZWa gift
XeYYZZYaga good
eWZbVaaafa haircut
ZiYZcZZaXa head
fXYXYdXcca joke
gWaYdYZZba lamp
XXaYXZeaha limit
aYcXaZgbXa list
XgaaZadaXa loan
VXaaYZaala lot
ZZaaXZZjXa ma
bWaYbZZZia minh
fVXeUZXaia month
dTYZaeZZea movie
gUZcZdZZZa museum
YZaafYcaXa necessity
VWbbnZZYXa nham
YeZYfZaaWa night
ZaZfaaYbYa normal
VhYZZbfaWa payment
WgZZYZhaXa photo
aaZZaZfaZa pic
ZdZZfXYZaa pound
dUZZdeZZZa present
VUaZZadaia price
aXabgaaZXa quen
WXaaaaaaha quote
WWaaZZaaia raise
WiYZaaeZVa refund
YYbaXYabja rip
ZaZZZZYaga robot
gWaaYdZZYa roll
gYaaYaaaXa side
UgaZYZZafa table
gWYYccYZaa taxi
ZabaYXZiYa thoi
kTZZWYeaba tip
XhYaZaabYa translation
eUZZacZZca watch
ZaYZZYfaba way
YgZaYZabYa wedding
cZVfdYWYea week
WWZdYaZaja year
XXaaiaZZZa zero
YZZZZZZlYabor*
YZZZZZZlYabort
YZZZZZZjZabort .
XdWVVcaehabou*
YdVVVbaehabout
WYabaZaagabout a
YYZaYbYgbabout it
cXZaXeZYfabout the
WdjZXZZZYabov*
WejZXZZaYabove
YYjZYaaaYabove $
XhZZZbaaXacc
WhaaZaaaYacc @games music and films
haZaYaaaWacca
acZZVYaYiacco*
aeaVUZaZiaccount
ddXXWVcbgaccount .
WVZbYaablaccount says
fZYaeYbZWacti*
gWZcYaabYacting
aXZZgZcaZactive
RYXdkcXiTactu*
SZXdkbXiUactually
XYbakZaXYactually $
YYaahZaZZactually .
aaaaXZZgZactually no
YhYYcYfYWad
ebUZZUfhXadd
ijWWgWWZTadd $
ZaZZYZdgYadd .
gYbaZaaaYadd @alcohol and going out
hZYYXZfaWadd @giving money
XhYYWafaZadd @receiving money
gYYYYZgaXadd @refunds and paybacks
aYXkYYdaXadd @repairs and services
dYhWZZWfXadd @times and dates
ZhYYWZgaXadd @wages and income
fVYYbYgYaadd a
gXaZZacbXadd an
gXaaYaaaYadd expense
XhZYWafaYadd income
YZZZZYciYadd it
XcZYYYeXhadd my
ZZaaZYZhYadd that
XZXkYZcaXadd up
XcgXbjWXWadde*
XcgXbiWXWadded
ZYeYcgXXZadded .
aZZaZgaZZadded it
YeZZXYaagaddr*
YYaaYaaagaddress
hXaaZZZaYadob*
hYaaZZZaYadobe
gYaaZaZaYadobe $
kVWgedWXTads
kXaZXZaZZads $
YZZfdZZaZads @asking
hWabYaabXadul*
hWabYaabXadults
gWaaZaabXadults #
XfaaZaaaYadvance from
eaZXWYZZiae
agZZXdaZYaff
WgYeZZaaYaffi*
WfYeZZaaYaffiliate
WZXfXZWblaffo*
WYXfXZWalafford
ZZZaZaZafafford a
ZaZaZZZbgafford the
ceSdacWbaafte*
adSebcXbbafter
iXaZYZbaZafter $
XcYXZgZeXafter all
YYZYZeaagafter midnight
WhaZXabaYafter tax
efXXWcZZcafternoon
ZgaZZZabXafternoon $
eYVecYVZgagai*
fZYTcZWahagain
jbYYfWaZTagain $
dbYUaYWciagain .
XXaZZZabhagain @feelings and greetings
YZWlZZabXagainst
YaYgZaabYagainst @times and dates
adZdVbXbaagency
gaVWZadYbago
YZaaZZbZgagre*
YYaaZZbZhagreed
YZaaZZbZgagreed $
dWYbeZYiVah
USleVbYWjai
dXbgXYWYcai .
UXVaZZYcrai mua
aaWiaZXZaai no
aZiWaaZbWai tra
kWZaXZbZYaid
iaZZYbaZXair
dbfYbZYZVairb*
dgZaaYZaVairp*
dfZabYZZWairport
WgaabZZaXairport run
fbZZYZaaYairt*
gbZZYZaaYairtime
YWZZWZZZoalar*
YWZZXZZZoalarm
YYZaYaabgalarm for
WXaaYaaalalarm set
dVaafaZbWalbum #
jWaaYZaaXaldi
faZaYaZZZalimony $
VYmgXdTZYall
fYYYYZaaeall #
acgYYYaaXall $
cZhZWcWeVall .
ZZgXZeZZZall @asking
XYgZZfaZZall @deleting
ZYfZaaaaZall @rent and housing
ZgVfWXYZfall @times and dates
YYbgYeZZYall @wages and income
XfYYYZaagall day
WhaaZYabZall gone
hVahcXXZWall in
aZfXaaaaZall money
WbifbXVXball my
aagZdeYWUall of
ZZgZZZbbZall repairs
YYhcVdWbaall the
aYWgbaZaZall together
cecaVXWccallo*
gYcbYZZaXallotment
gXZZZabbZallotment rent
ZYZYYZYdgallowed
ZZZYYaYegallowed to
UYZaZYaalalmo*
VYZaZYaalalmost
VYZaYYaalalmost bought
YcdYUfabYalre*
YcdYUgabZalready
gbaWTabYfalso
hXaaZZaaXalso @household things
XfaaXaaaaalso my
YgfYXZaaYaltered
eeWeWfXYValto*
eeWeWeXYValtogether
ffXdYXYaWaltogether .
cXXWXaXaoam #
iaZZXabbVam $
baSaZebZeam .
ZZafaaZaYam @pets
YZYaaaabgam bao
YZZhaaZaYam hay
WXXibYbYcam i
abdbcdYYUamaz*
acdbcdYYVamazon
VVgYkXdZYamou*
VXdYjYeaWamount
XWfZeYYZcamounts
iVYZZhYZXampl*
XgaaZaaaZamy @giving money
dbZfXZabVan #
ejYYcWZaTan $
dbbXVWYajan .
YYYgZacbXan @asking
fXYbfXeZVan @giving money
jcYbUZZaYan @meals and snacks
YhZZbZZbXan @receiving money
eYYXfXeZWan @refunds and paybacks
gYabaaZaYan @subscriptions
adWWadYYfan @times and dates
ZgZZZaabYan @tools and materials
ZgZZZaabYan @weather and sport results
gYabaaZaYan app
iYaYXaabXan ban
XibaYZbbWan banh
jXaaYZbbWan bun
iWaZZabbXan ca
lUaaXaabVan cho
eYWVYYZZman com
kUaZYYabban cuoi
hXaaXZbbXan dam
VeaZYaZafan dc
WgaZZZeaXan duoc
YZZXZZjaZan example
fXYXfYeZXan expense
ZaYdaZYafan gi
YXbZgabbXan hai
ZYYhaaZbYan het
caYYaYZZhan hour
hWZdYcZaWan kem
XZYYYaablan kieng
jXabXZbaXan lau
dXYYYZabgan may
hWYXXZbafan mi
WeheYYYaVan ngoai
lXaaWYbbWan pho
afaZZZZbYan tet
YgWfZZabXan thang
iQYXfgYYcan toi
gXbaXbbbWan tom
WjZZYZbbYan ui
XTfggXXYban uong
mVaZcZZaUan voi
iccYWYZaWana
gdaZVcaWZand
eYhYVWYYgand #
dbWXYgZZcand $
hWaaYZbaYand @alcohol and going out
hWZabZabXand @bills phone and internet
hXaaZYbaYand @clothes and shoes
hWaacYabWand @drinks
fbZZbcaaVand @meals and snacks
hXeZYYaaXand @medicine and doctors
ehYYWeZZUand @receiving money
hWYeXaZYband @refunds and paybacks
cdYeYYdaVand @wages and income
WXZZYZfaiand @weather and sport results
efYYYecaRand a
kVaaYZaaXand back
fYaaZZabYand bread
ViaZZeZaWand gave
ciYZXdaaVand got
gZWbbcWYband i
ZaaaYZZZgand im
XXZZaaabfand lost
hWZYZZebXand me
fZZaYXaacand one
XfZZZaaZband she
hWaZaaabXand spent
XYaaaaaagand sunny
ceeZYacYUand the
cfZZWXaacand they
bZZaYYZafand two
efYYPcdZcanh
agaaZaZbWanh #
khZYRYXZdanh $
WUbcWccfcanh .
VhaaaabaYanh dua
efaaYZZZXanh dung
YcaYaaiZVanh duoc
edZYWXYYganh em
YfZaXdZaYanh hai
lVabaYabUanh mua
ZeYYXYYaianh nam
gUYZYhXZcanh the
YfaaaaabWanh trai
XiZcYZZaXanh tu
mRabZZaaXanh vua
ecbaYVWXhanna
iYYZYZZZcanna $
YYaZZaaaganna @asking
agZYYZaaaanna @giving money
fWZeZZYacanna @loans and debts
hXaZaaabXanna borrowed
gXaaYZbbYanni*
gXaaYZbbYanniversary
caXWdYcfXanot*
caWWeYcgXanother
ZZZZZZbhXanother time
XdYYXZdZhansw*
XcYYXZdZganswer
YYZZYZdZhanswer .
iVZaXYaacanti*
WUgYVacdgany
YVaaZZabiany takers
XfWXWfXgcanym*
XfXXWfWgcanymore
XbXXXeXgeanymore .
WXjcWYZhXanyt*
WXjbWZZhXanything
ZZXcZYXhcanything .
aZgZaaYaYanything from
YZhXaaaaYanything over
afaaZYaaYanyw*
afaaZYabYanyway
afaaYYabYanyway .
fcYZbdWWbao
ZfZaUYaafao #
iZVXbeXXdao $
diYXVfYZWao .
fWZaXeaaXao blouse
YfZaaaaaYao cho
fcYZcbZZUao dai
eWXZacXYhao khoac
gWaabZbbXao len
gdeYWXaaWao mua
gWaaYcaaYao phao
kUabYZbbWao sale
hXZgXYYbWao so
gUYYeYZZfap
VYZZYaZalap #
gXaabaaaVap suat
YeYYZZgaXapar*
WYWTWYkdjapp
lXaaZZYaWapp $
YZXYcVchbapp .
XYYZZZhYeapp co
YZZZZamaVapp nay
gWaaZabbYapples
gWaaZabbYapples $
YWZZZabbiappo*
YWZZZabaiappointment
XZZZZaaahappointment at
fdYZWXZZeappr*
WYZaYabbjappt
VXZaYabbkappt @times and dates
XZZaZaaagappt tues
UXegccWWcapri*
UXfgccWXcapril
WageacXXXapril .
aZXgYaabZapril to
gaZZXeZZXapro*
gXaaYdaaYaprons
fbaaYZaaYaqua*
fbaaYZaaYaquarium
YVYZaZbZlare
cWXYdYYagare #
WYZaYaabiare $
YZZafYYZdare a
YXaYabaagare at
eYcXXfbZWare the
YaXWYYbYoare you
acWXWcZZjarri*
XhZZZaabXarrived $
WhaaZZabXarrived .
XVZaZZaakarrives
XWaaaZaaiarrives at
ZfXdZYaaYart
WfYdaaaaYart @school and books
hYZZXZZacarti*
UcXRiWfddas
ZZZZgYcaZas @giving money
ZXdXdYfZZas @receiving money
YXdXeYfZZas @wages and income
VddYXYcYgas a
ZXcYeYfZZas income
aaaaXaYhYas it
XbYZeZgZWas well
gXZZXZZacasid*
gYZZXaaabaside
eWWWXXggcask
YZYXYZgZeask for
ZaaZaaYhXask my
abYYaafZYask you
TTYYdYZfnaske*
TTYYdZZfnasked
UWZZeZbaiasked $
XWZZZaZakasked me
VWZcXZYdlaski*
WVZcXZZdlasking
YZaZZaaagasking #
XWaYYaaalasking $
hXZaYZaabasse*
hXZZYZaacassessment
iWZZYZeaXassi*
gWZZZaeaYassistant
iXZZYaaaYasso*
iXZZYZaaZassociation
cgYYVXYXjat
YgVWVZYZnat #
XgbaYabaXat @correcting
YZfWYZYahat @places
WgdYYaaaZat @school and books
YcbcWWfXcat @times and dates
cUYcZZYaiat @work done for others
ViaaXZaacat a
cWZZYaZahat half
XgbaYabaXat no
XcZYZZZaiat number
ZaXZZahaXat once
WfdYZaaaZat school
ZZaaXZbbhat that
fhZZYXWZYat the
XWYeaaYahat this
cUZaZZZbiat work
cXYcWZZZjate
VXaZZZaakate #
gaaZZYbaYate my
gaZZYZaaYatla*
gaZZYZaaYatlas
hbZaXYaZYatm
jWaaYZaaYatm $
gWaaZZaaZatm fee
aZZZaZfaZatta*
aZZZaZfaZattach
fZaaYZaaXauct*
gZaaYZaaXauction
XdcXWbYYhaud
hVdZYYZZcaudi*
ZYhfYXXYbaugu*
aXhgZXXYaaugust
WWifZXYZdaugust .
fbZaZaaaWaunt .
WgaaaabbXaunt gave
jVYYeYeYWauto
kYaaXZZZYauto $
fXXXeZfZWauto*
YYXoZaXbWaver*
YYWnaaYbWaverage
ZaYgaaZaYavg
YZZaYZZZjawak*
YYZZYZZZjawake
ZYZaYaZZiawake .
gTZdUkXYbaway
ZabZZfZaZaway @asking
YZZZYiabYaway the
hYYZZeZaXaws
XYfWgaUgYay
ZZgZZYZdYay .
ZaiaZZZaXay nhi
aaaUZcWcgb
jVeaXYbaWb $
YXdafZaaXb .
ifZaVYbbTba $
bXWcfaXYdba .
hWaaZaZbYba ba
gZYZccZYXba ban
UlaaXZbbWba cho
hZYZVbZacba chu
WgaaZabbYba chuyen
ZbZacgZWXba cu
WaaagaaaYba dua
XfZbZaZaaba duoc
gXaaYabbYba gac
VhaaZZaaYba li
dgaZWZaaWba ma
aiYcXYYaaba me
YWaagadaXba muon
XYeZXYYbiba nghe
fbWYVcZZeba ngoai
gdYZVYcfUba noi
VgdZbYaaYba tam
WhaaYdaaWba thin
cWZfYaabZba tien
VddYVcYagba tra
YYZYZaZZlba tram
XZaaZaaagbaby weighs
biWcZXXYbbaby*
WiZaYaabYbabysat
XfaaZaaaZbabysat for
hTYbZZaZfbabysitter
fXaaXYaZebabysitter $
fXYdZabbXbabysitter on
VhYecZYaXbabysitting
ZXaagYZYdbac ghi
WbdYXZZbibac si
jWdZXZZZYbach
hWcaYZZaYbach hoa
fgYZTWaZdback $
cdYVZcYcbback .
ahYZbWaaaback from
VhZaYYaZeback on
YZZZZdafYback out
ZYaaZfaZYback take
beXaWWaZiback the
XcecZcWdUback to
YeZZZYafXback with
cfXXbbeZUback*
gXaaZZaaZbackground @asking
hXaaZZaaZbackground check
fYaaZaaaYbackpack
iWaaYbaaYbaco*
hXaaYbaaYbacon
YZWffWWcdbad
abYhZaYaYbad @asking
aaYgZaYaZbad was
gYaaZaaaYbadg*
gYaaZaaaYbadge
gUaaXcaabbag $
YZaaXaaZfbag is
gYaaYaaaYbage*
gYaaYaaaYbagel
gYaaZaaaYbagel $
ibYYdZYYYbags
lTaaaYaaWbags $
agaZYYabZbags of
bZZZgYgZVbaht
ehUaYdVWdbai
hgZYVeZZTbai $
XgaaZaZaYbai .
agaaYZZaYbai @times and dates
XgaZaaabXbai duoc
daZZYYXafbai tap
gVaadYbaXbai xe
agaaYZaaYbake*
ahWjaXWYYbala*
ZiWjZXWXZbalance
ZYYkaaYZYbalance .
fbZZeZYZVbale*
fYaaZZaaZball
kZYZWeZZWball*
gVZaZcaaYballoons
gWaaZZabYballoons $
lVZZXdaaXballs
kVaaYZaaYballs $
eXZafZaZXbalo
WTUUebklXbam
ZaZZdafYXbam @asking
aZZZZaiZYbam cho
ZaZZZZhYZbam dau
YjYZYYaYcban
VifWgWXdTban #
bfbVUWYYnban $
eUZXZXcZjban .
ViaaWeaaXban @car fuel and parts
VjZdXZZbYban @clothes and shoes
UiaZXYdacban @family
VlbeVcYZUban @groceries
ZgaZYZabYban @selling and takings
ZicXXYYZcban @times and dates
WhaZZaaaYban acc
VhaaZaaaYban ao
TkceYYZbVban banh
XeYZfYYZbban bao
WgZfYYZeXban bo
ajZdVYabVban ca
VlZYXXZaeban cai
WiaaYabbXban cap
afdWVebYZban cho
VcYXVYdYmban co
TiZZXZdacban con
UfaaXZdacban cung
VkhYXZZaVban dc
hZaaaZaaWban di
WkaZZaabXban do
WiaaaaabWban dong
RldiYZYbPban duoc
WfaaXfaaYban ga
iWaaYabbWban gia
VkZaZaZbXban ha
WgaZZaabZban hai
TeaZcXhdUban hang
VjaaYaabXban heo
VmaZZZabWban het
YhZaZZabXban hoa
iXaaZZabWban hoc
eZZeVaYVhban huy
jUbbZaabWban iphone
YeZZYdfYWban khong
gWYXXZXakban la
dhaYXZaaWban lai
XcYZZZiaXban lam
YaXXhXaadban le
WiZZbZdZXban lua
UjbXZYXZhban may
hWaaaabbWban minh
WgaaaaabYban mo
nSaaYaaaWban muon
WhaZYYZZeban nha
hXaaZaZbXban nhac
XibaXaZbXban o
fUXXfbWdcban oi
XfaZZaabYban phan
iaZYZXXYdban phim
jVaaXZbbYban pho
ciZaWZabWban rau
UjZaZZababan sach
ZZXZZZXZmban ten
gWaeYdYZWban than
VhZZZebZXban thu
eZaacZaaVban toi
VlYZbfZYTban tra
ViaaYcaaXban trai
jVcXfYZaXban tru
WhZaXfaZXban trung
VjaaZabbVban vang
WjaaYabaXban vo
TiaYYYZZhban xe
YidZXaaaWban xoi
hVZaXZaacbana*
fYaaZaabXbananas $
hWaaYZbbZband $
iXZZdZZZXband*
gUYWdUgZdbang
XcYZjYeZVbang $
jcZZXZZaXbang .
WYXcXaXambang @asking
YZYXYZgZfbang @times and dates
YaZWYbYakbang bao
YZZaaaiZWbang giong
hVaZXaYZfbang lai
XZYXYaZblbang may
iYXZdYaaWbang the
aaZbZafZYbang tieng
ZafadZXZYbang yen
acaadcaZVbanh #
iUaZdZaaVbanh $
XgZaXYbacbanh .
hXaZeYaZWbanh bao
kWbbWZbbWbanh can
jWbaXZbbWbanh canh
gYaaYZaaZbanh cuon
gXaaYZbbYbanh da
fWYbUfZZebanh kem
fbaaXZbbWbanh sinh
iWaaYZbbXbanh tet
cbbccaYaVbanh trang
jYaZXXbbYbanh trung
bVaahYbbXbanh xeo
WgZUbZYbgbank
WiYZWYZahbank $
YgXYXXfZdbank .
kTYadYaaYbank fee
WgaaZaabYbank gave
YhaaYZaaYbank*
YYZiXZZYfbao
gcZXZYaaYbao $
gWZYeXYZdbao .
UaSnXYgZabao cao
gWaYZabbZbao con
iWZXfYbaXbao duong
TUbYWZabrbao gia
VSiWYZYanbao gio
jVaaZZbbWbao ho
WXaYZaabkbao khi
TWbkYZaaebao nhieu
YYaZfeaZXbao r
bcYYgXYaabao tang
iXaYZabbXbao thang
YfaaZYbbXbao tho
VXZYdZaajbao thuc
TWdiYXZagbao tien
iVZXZeaaXbao tri
chaZWZbbWbao ve
idYZXXZaYbap
ffZaXYaaWbap $
chYYaXaaYbar
fXZadZaaYbarb*
fYaaYZbaZbarber $
cgaaYYaZYbarr*
iXaaYZaaXbask*
fXabZZaaZbasket
fdaaXYaaYbass
hXXTZahWebat
iWaaXZabXbat $
YWaaZaYZjbat @benefits and allowances
hXabYaabWbat bun
cWZZYZYZjbat che
YZYYZajZYbat dau
gYabXYabYbat pho
jVaaYZaaYbath
fXaaZaaaYbath @household things
hZXXadXXdbatt*
iUZZXeZabbatteries
gWaaYdaaWbatteries $
ddXXaaXXfbattery
hdabXYaZVbattery $
XWaZZaaakbattery left
hZVVZYYZkbau
bWWWYaaanbau #
cdZYWYaagbay #
VbYYhXZZgbay .
aZYiZZZaYbay @asking
WYZaaZZajbay cat
YYXbXXggabay gio
hWZZXfaaWbay mau
ZaaaZgZZXbay xoa
dfZZXYabYbbq
dWVldYZZWbc
YZXjZZaaZbc thang
dgZaXYaaXbday
dbWXgbVYdbe
bWWYiWbYgbe $
bYZZXfaZbbe @feelings and greetings
XXaZZaaaibe @places
XXaZZaaaibe @rent and housing
XXaZZaaaibe home
UVaaZZZaobe nang
hVaaYZabZbe phu
XXYaXgZagbe there
gYaYWYaYfbe tong
ZaZagZZbZbe under
gWaZWZaaebean*
gWaZWZaafbeans
gYaaYaaaXbeans $
gaZaXZaaXbear*
eWaaafZZYbeat
jYYYeYYZZbeca*
kYYYbYYZZbecause
fZZZZaabYbecause i
YgaaZaaaZbech*
YfaaZaaaZbechstein
cZYZXYZZhbed
XXaaZaaagbed .
cgaaXZaaXbedr*
hXZZfZZZYbeds*
gYaZZZabYbee
iWaaYaabXbeef
ZXeXgaWXfbeen
YYYajZZZZbeen $
YXZZZabbgbeen @selling and takings
XaYZZaZahbeen here
YXZZZabbgbeen sold
iXXbVcXYebeer
gYaaZaaaWbeer #
jUaaXYaZdbeer $
aXZYYdYafbeer .
hVZYXeZZcbeer*
hVZZXdZacbeers
iXaaYZabWbeers $
gYYfYZZaXbees
fYaaYaaaYbegg*
gXaaYaaaYbeggar
ZYZYZZfZgbegin
ZYZYZZeZgbegin .
aYZaZXZaibeli*
cYZaaXZagbelieve
XWabZZabibelieve it
eYYYWYYdhbell
WeYYgbZZZbell*
ZXXYlZYZdbelo*
XYYZlbYZYbelongs
ZaZafaaZYbelongs to
YZZagZaaZbelongs under
gXaaZZaaYbelt
gXaaZaaaYbelt $
iYZYYXZadben $
UhZZXZbbdben @buying
adYZfcZXWben @giving money
gaXdYZabXben @places
fXZZYfaaYben @times and dates
ZYYfZaeaXben nao
VgfZYZabXben noi
ZXaaYaaZibenc*
ZXaaYaaZhbench
XYaaZaaZhbench #
XmZZYZaZXbene*
VjaaYaaaYbenefit
WjaaYaaaYbenefit $
ajZZYZZZYbenefits
XjZaYaaZYbenefits $
iaYZXYaabbenh $
YfhXXdXYXbens
dbYXcYYZgbeo
feXdcfWWSbep
gWZaYdaZYbep tu
gYaaZaaaWberl*
gYaaZaaaWberlin
ZfUgVWZYhbest
XXYcYYdZibest .
ZYXiaaZbYbest @times and dates
egaVUcdYXbet
iWZZZabbYbet on
aadgbVVWfbett*
bWbiWXXYgbetter
XYedXYYZfbetter .
fVgWVXhZbbetw*
fUgVWXhZbbetween
WYhaYZZaebetween #
iWYYdaaaYbhnt
gVaSdhZUebi
bhaaXYbbWbi $
bYabYgbZYbi @insurance taxes and fees
ieXZUbZXbbi da
YYZaYeZYgbi huy
YaZaZfaZYbi lap
mVabXXabXbi phat
lUZZhWZZWbi tru
YaZaZiaZXbi trung
eabWYgXWdbia
iVZaWfZYbbia $
YeYYWfYYgbia .
gWabYabaXbia hoi
hXaaYZbaXbib
jVaaXabbWbich $
iZZZXeaZVbida
caXeTdXXgbien
XZaZYaabfbien #
bbXXTbjSibiet
YYYcZaWajbiet @asking
ZZaYZaYahbiet @wishing and planning
bfXmZXYXUbieu
RogYYYbaVbieu $
hXZZZabbYbieu chi
VYVqYYaYcbieu do
fddYXWZYabig
hWeZYZaaYbig @buying
gYabYZaaYbig one
hWZaZaabYbig shop
XWeeVYbYibigg*
YZYYWZdZkbigger
ZZYYXZdZibigger .
XYdgZZWacbiggest
gVXacYeaabill
jXYYaXYZcbill $
bYXXWcfdZbill .
lVaaXZabXbill came
iXZfWZbbVbill for
gXZaZaabZbill is
WZZZZabbibill of
hWZZeZabVbill was
XYicVWeYebill*
XWidVWeYdbills
hWaaZaabXbills $
iVYcZcXXcbim
iaYYVfZZYbim $
dgXZUfYWcbin
iXabZYbZYbin $
WYZaZkaZZbin the
feXaZbYcVbing*
feXZabYbVbingo
hXaaZZaZYbingo $
hcahXYWVYbinh
hWYcXYabZbinh #
jfYWWXYXdbinh $
fYaZYabbZbinh ac
gUaaeaaaWbinh ga
mWbaWZbZVbinh gas
ZZZhZaabWbinh moi
cYZhZZZbXbinh mot
YYagaaabXbinh quan
fYaaXZbaZbinh sua
gWaadYaaXbird
dfaYZZWXdbirt*
dfZWZZXYebirthday
hVaaZZbbYbirthday $
dbbYWYZZfbirthday .
hVabYZabZbirthday card
WhaaaZbbWbirthday from
XYZZXZbbjbirthday is
WjbYcYaZXbirthday money
gXZaZabaZbiscuit $
gaaaYYbaXbiscuits
ZgYYYbabYbisi
dfXYVXYYjbit
hXaaYabbWbit expensive
dYZaXZZZfbitc*
cZZZYZZZfbitcoin
faaaZaaaWbitcoin $
bYZZYZZZhbite*
aYZZYZZZhbites
XZaaZaaZgbites @feelings and greetings
YZaaZaaZgbites ugh
cfcbYZaZUbiếu
YZXkZaaaYbiểu
hYdZVXYYeblac*
hUcaXYZZeblack
hXaaZaaaWblack @clothes and shoes
lWaaYZaaXblad*
fYaaZaaaYblade
jWaaYZaaYblades
hXaaYaaaYblades $
jXZaYZaaZblan*
gXaaYaaaYblanks
fXaaZZaaYbleach
XdYYYcYYibles*
XdYZYcYYibless
YYZaZZZZjbless you
ZfYXbXZZfblock
VgZZYaaacblock #
beXYWXZYjbloo*
beXYWYZZiblood
WXZZZaaajblood @groceries
dXYZZZaZfblood @health and units
hXaaZZbbXblood @school and books
dXYZZZaZgblood pressure
WXZZZaaajblood sugar
hXaaZZbbXblood test
gVZZXdaacblou*
gVYZWeaacblouse
cYZZZZZZfblow*
jXaaZZaaXblue*
ZbabYfaZXbmt
acUqXYXZXbn
YXXlZaYbYbn .
XZXlaaabXbn tien
YYYjZaabXbnhi*
ZWVYVlXlYbo
cTYZUiaXjbo #
hVbXZiZVZbo $
daWXUaWoZbo .
WbacaYaZgbo bao
cbZbYhZYWbo bot
VVaaWnZfXbo cai
UWZZYscZWbo chi
UnaaYZbaWbo cho
WjbaZWbaXbo chuyen
cWYZVhYlVbo di
YZZYZjbYYbo dong
SqbaYWbZXbo gui
kWbaZYbZVbo heo
ZZYZZhbaYbo het
hWabYabbXbo hoa
VWbaZYbYlbo hoi
hXbaYYbaYbo kho
WXcbVnbWZbo khoan
bgeZYXaZVbo me
ZYaaZfaaXbo mot
iVbaZYbZYbo ong
ZaZZbUZpWbo qua
lWYaXibWTbo ra
iWaaYZbaXbo thang
VYfWfeaZXbo thu
hYaZaYbZYbo thung
eWXWaXcYkbo thuoc
fUYbXggYXbo tien
VnaaZXbZWbo tra
XhZeYYZaZbo tu
gXaacYaYYbo vao
XgbceXZaVboa
VjZabZabVboa $
dfYbWXZZdboar*
fdYaWYZaaboard
iUaaYaabYboard game
cebcUYYZcboat
bgZaYYbaYboat $
ZdfZYYaaXboat*
hWYYXZaafbob
gYaaYaaaYbob .
keZZUYZaWboc
gbaaWZaaYboc xep
hfaXZaWWZboi
XgaaXabbXboi #
nXXZWYYZdboi $
gZZaYaabXboi cho
TmZcYZaaXboi duong
gYdXbbXYbboiler
hYabWabaXboiler $
iZaXVjYZVbom
hXaZYZbbYbom $
eXdZYgYYXbom hang
ebYXfYYYbbon
fcaZWaaaYbon $
UkaaXaaaYbond
YgZZcZZaYbond*
YfZZdZZaYbonds
ceUZZeXYebong
hWbaYZbbYbong #
fjaZVYbaTbong $
gVYXXZabhbong .
fYaZZZbbXbong @giving money
ZgaZXdbaVbong da
dTYYeeZZbbong den
WgaaZaaaYbong ki
VlXXcYYZcbonu*
VlXXcYYZdbonus
alZaWZaaVbonus $
WgaaXaaZcbonus .
WhZZYaZbabonus of
gdaaXYaaWbook $
XgaaaaaaYbook royalties
gXaaZaaaXbooked a
gUYaXcZZfboom
gacdcYXXWboot*
hUadbXYZcbooth
gbdWbaYYXboots
icYaYYbbVboots $
aYgZZcZZYboots .
rXbaYSYZXbop
qXaaZSYZYbop $
ZXXaYZZZmborn
XYYYYZZamborn in
ibXYWeXYaborr*
kcZZYYaaUborrowed
kbZZZYaaUborrowed $
acUYZgXZgboss
XhZcYZabXboss give
YWXYYfZdgboss is
YUTYeefXhbot
UgYacjYYUbot #
YVYZkfXZZbot $
VbVeUbfVkbot .
XXZZkZbaYbot cho
YZYYZZdafbot co
WXbbiYaaYbot con
haYYbWYYebot giat
YZaaYajaXbot hieu
gXbaZZabYbot mi
XYZYYgYahbot mot
VXYXWXifhbot oi
ebUZahdWWboth
gWaaaaaaZboth @family
fXaaaaaaZboth kids
cWXYdfYYbboth of
YZZZYZYhbboth*
ZZZZZZZiYbother
ZZaaZZZhYbother .
cgWXcZYXdbott*
efZZWcZZWbottle
hWabYYabYbottle $
WgaaZaaaZbottle deposit
gWaaaaaaYbottle of
XfaaZaaaZbottle returns
ZgXZcYZYdbottles
XgabZaaaYbottles back
fdfZZZXYWboug*
fdfZZYXYWbought
faZbXZbbWbought #
YeXagYaaYbought $
hbYaWYaabbought a
YYhYZaabZbought for
aYgXaaabYbought in
ZiZbYZbbWbought my
gXYaYabbYbought yoga
cdYZWjZYWboun*
bXZaYkZZYbounced
iWZaYZaaYbow
iZaaYZaZXbowl
fcaaYZaZYbowl $
ghXYbbYZUbox
hcYYWYZZdboxe*
fcYYWYZZdboxes
ibZZXZaaWboxes $
hYZZWcaaYboy
gaZdXYaaXboys
hWXYdbYZbbrac*
beaZfXZZWbrai*
fXaaYabaYbrake
gWaacYaaYbras*
cXXgYeZaXbreakdown
YbXgaZabZbreakdown of
fUdXYdYYebreakfast
jWaaWebbVbreakfast $
dbYZXXZagbreakfast .
agbYVaZZcbrid*
XfaaZabbYbride $
WfcYYcaaYbrides
gXaaZZaaYbridge
VZefabWXdbrin*
WUefcbXYebring
aZkXYZZbXbring @repairs and services
aaVhaaZbYbring in
aZjXYZabXbring up
bXaagaaaYbris*
cWaafZaaYbrisket
XXYYYeZefbro .
gbZaYZaaYbroa*
iaWdXbWXbbrok*
hZXfYWXYbbroke
jWaaaZbaWbrother $
WgaaaZbbXbrother gave
XgZaZaaaYbrother in
WfaaaaaaXbrother paid
SjYaZeYYbbrou*
SiYaafYYbbrought
YgaaYZaaZbrought $
XfaaYcaaXbrought the
gWaaZZaaZbrunch $
hWaaYbaaYbrus*
fXaaZbaaYbrushes
fYaaZZaaZbrushes $
dUZZeZaadbtc $
ebVVbbXYhbtw
eYXWfWYZhbtw .
XgaaZaaaYbtw @receiving money
gbVdSebXabu
gXaaZZaaYbu @giving money
iYaaYZabXbu cho
WhaZaaaaYbu dat
gXbZaYbaYbu them
YajaYcTbYbua
VifXdYYaWbua #
bceYXXZgWbua $
dYZZYhbaXbua com
YZgZaZaZZbua di
dfgWWYabVbua hom
XXjXYYYahbua nao
YYYYaYZZmbua ni
ZafZZZZaZbua thu
bWYZfeaaXbua trua
gXaZXcaaYbubb*
fXaZXdaaYbubble
gYaaYYaaZbubble tea
heYZXcYZWbuck*
fXaaZZaaZbucket $
gXZZZdZaYbucks
XWXfWZgYgbudg*
XWXfWZfZgbudget
YYaZYaabfbudget for
YYZdYaYagbudget is
gVZaXdaZbbuff*
fVZZXdaZcbuffet
WiZaXXXYibug
iXbbYZaZXbugi
ZZZYZaZZibugs
ZZZYZaZZjbugs .
cbXXdXYZhbui
hXaaYZbaYbui $
fXaaZZaaYbulb $
gaaaYZaaXbulb*
haaaYZaaXbulbs
XcaYhZaaXbump
faZWeZYWcbun
egaaVZabVbun $
aXaXiYYWgbun bo
gWaZWeaaXbun ca
mWaaVZabWbun cha
gYbaYabbXbun hen
iXaaYZaaYbun mam
gXaaYaaaYbun nuoc
fWaadZaaXbun oc
bdZZgYaZVbun rieu
iYZZYZbaYbun thang
ecXYWbZYgbung
afZZXYZZfbung qua
gXaZYeZZXbung*
cVYYWYgZjbuoc
WXZZZZbakbuoc .
cgbWcaXXZbuoi
ejYaUZacTbuoi $
VdZZZZaafbuoi chieu
WfYZXYaahbuoi sang
bZWdVaXXkbuon
WYZZZZaZlbuon ngu
ZYZYZbaZgbuon qua
hWaacaZbXbup
hWaacaaaWbup be
dUaadeaZYburger $
hWaabZabXburgers
gXaaYaabYburgers $
eYXgZZZaXburn
XfYdYYZZeburn*
fYZZXgaZXburr*
fYZZXfaZXburrito
YfaaZaaZZburs*
YfaaZaaZZbursary
YgaaZaaZZbursary $
iYXWZcYYfbus
dXYYUZbajbus #
jTZZVdaabbus $
cdXXVbZagbus .
fXZaaZbbYbus day
XYaaXYbakbus leaves
iXaaXaabXbus to
fYZaYeZZXbusan
cXYYlYcZWbusi*
dXYYlYbZWbusiness
gXZZZbaaYbusker
ZfYdYZZaYbusking
XXaaYaaahbust
XXaaYaaahbust #
fbXXfdVVbbut
cfZYXVZXhbut $
gYaaXZbbZbut @drinks
gYaaZYbbYbut @receiving money
gYaaYZbbYbut got
daYZfXXYcbut i
WYabhZbaXbut it
gXaaXYbbYbut the
hXaaYaaaXbutc*
gXaaYaaaXbutcher
hWaaYabbYbutter $
ZRhaVdXYjbuy
XXZaWdZaibuy a
hVebZZZaXbuy in
YZaaXaaagbuy it
abhUaaZaYbuy last
aZgYaaZaYbuy on
gZZaYZbbXbuy one
YaYaYZaagbuy tools
dXZcWYZZibuyi*
dWZcWYYZibuying
fYXXdXZZgbuyt
aXZZXZaaibuyt so
cWZZXcYYibuồn
afaaXZZbYbv
fXaaYfZZYbvs
XZcdVZaYiby
WdYYXYYZlby #
YVYYcYaajby $
ZZYjYaYaZby @asking
XXWiWeZcbby @correcting
iVZaZYaeWby @gifts and occasions
XbheWXWYeby @times and dates
XfaZaZaaZby @work done for others
XcZafYYZcby a
iWZaZXaeXby card
ZZYjYaYZZby category
ZXhbaZZaXby day
ZZZZYZfZdby default
XYZZaaabhby friday
aYXhaaZbZby month
WhZYZZababy noon
ZZgXZZabZby one
XfZZaZabZby work
cYYYYeYXhbye
cgXbWaXYcbài
gZXYXXcccbàn
SgccZYaZcbán
TaVhVZcbjbáo
gaYaWYdaZbát
fXaacZaaXbãi
ZhbaXaaaWbì
fcafXZXYYbình
caacdVXZbbò
iVaZYabaZbó
kYbaZUZaYbóp
fbYdWdbYVbù
gaaYdYZXabún
ddZZddZYUbút
jXaaYaZaXbăng
hWbaZZbaYbơ
gaaZYYYZcbơi
WYZZZZeahbước
gbZdXYZaWbạc
haYZVcbYabản
gaXdWZbZZbảng
YWXXdYgiYbấm
dZXXYZaagbầu
XYYYZZdaibật
jYaZYZabWbắn
faZaZZaaXbắp
bWaUeWfafbằng
hWaZYZaacbến
ecZZbdZZVbếp
iYZZXYaabbể
fRaWceaWfbị
gXaaYaaaYbọc
cSVZVkajXbỏ
YjbcWUaWebố
gYbaZYaaXbồ
ZhZaYYaaYbồi
ViYYYZZaebổng
cccbYVaaabộ
haZZYbYYcbột
WaZZjhYYVbớt
ZZfbZbWbZbữa
fWZaYZaacc #
gXaaZaaaYc $
dfXiaUYYWca $
cfWeUZXdaca .
ebYgXYYZaca @asking
cYdbcdYYVca @receiving money
fXZdYZbaXca @rent and housing
acUfVdeYZca @times and dates
hXaaZZabXca ban
aZYfaZabYca bao
aXaaYZaagca buoi
WgbaYaaaYca cho
YgaaZaabXca duoc
WheZYaYaYca gui
eWZagabZWca linh
YfZZfYZZXca loc
hWXhZZZbWca nam
WcYXXdZaica ngay
hXYfWYaaYca nha
hYaZYabbYca phong
aZZfZaabYca thay
mUaZXZbbXca thu
VcZZiabaWca toi
ZhYdXYfaTca tuan
hZZaXcaZXcab
iXaaYYabYcab $
ccXYgYaaWcabi*
cdXZgYaaWcabin
jXaaYZaaYcabl*
hXaaYZaaYcable
gXaaZZaaYcables
UZofUZZZXcac
XXlYXbbaXcac @deleting
ZfcYXZZaccac @family
ZZhYZZZbZcac @giving money
ZYgcYYaaZcac @receiving money
XXjcXbbZXcac @tools and materials
YYgZaZabZcac giao
XXmXXbbaXcac khoan
XXnYZZZaZcac lan
XYXWXXzWVcach
ZaWWabkaYcach @asking
aaZaXZgaZcach @correcting
aaaaYZfaZcach @repairs and services
ZZZZYZmXYcach dung
ZZZZZYmYZcach ghi
aaZZYagaYcach nao
ZaZZYZjZZcach sua
aaXXaahaZcach xem
ZaZZaWjYZcach xoa
ecXajVYXYcafe
hYZadYaZWcafe $
icZaYYaaXcafe .
VgZaXZaadcafe on
YZaWbjYbXcai
gVZaZeaZYcai #
hbcYalXVQcai $
ZRdYZiWYicai .
ZWYbcgWdZcai @asking
YXgaeYZZYcai @bills phone and internet
cdZZXgaaVcai @car fuel and parts
ZfYYZdZXccai @clothes and shoes
YYeaeiYVWcai @deleting
XYZaegaZYcai @drinks
XYcYfgZYYcai @games music and films
WXYZdkZXbcai @gifts and occasions
aeVYYYeXgcai @household things
XXZafdaaZcai @insurance taxes and fees
YZYZgcaaXcai @medicine and doctors
TiXZadeaVcai @receiving money
UZZWfdccbcai @times and dates
XYYaehZYYcai @transport
YZZaXjaZZcai @wages and income
WgZaYfZaYcai @weather and sport results
bYWXdgYWfcai ao
WjZZYXZadcai ban
iYZdXYabXcai banh
fXYZebZZYcai com
YYYZekZXXcai cuoi
VgYYbbaZdcai dam
aaabZWYjXcai dang
XYXYggWeZcai do
VhYaXhaZXcai dong
biZaWWZYdcai ghe
ZZmeWYYaVcai gi
YZgaaYaaZcai hoa
YacXYYjaYcai hu
hVYbXeaaXcai khac
YZfaeeYVXcai khoan
XfaaeYaaXcai laptop
eXZXZbYZhcai lo
cWWZXiZadcai luong
YdWXWVgZkcai may
eXhZXYaaXcai moi
XXbfYecZWcai nao
XWVWddjiUcai nay
VgZZacZZbcai noi
WXZafeaaZcai phat
jWbbXZaaXcai quan
ahZaXXZabcai quat
YZZaZiaYZcai taxi
XZYYejZYXcai tien
XYZaefZZZcai tra
UjYZXXZahcai tu
YdZaWYaafcai tui
VWfXfgWcXcai vua
WhaaYYabZcai win
YZaaZfaaYcai xang
gbXXZbZYbcake
gWYaccaaWcake $
cWZZWbaZhcake .
gYaaYZbaYcake was
gXZZZaaaYcalculator
ZcbYXZYahcale*
XdbYYZYahcalendar
YdbTfUYaicall
aYaaiZZZXcall it
YXZZYaaajcall me
aYVZdbWbgcall*
ZVYYddYYjcalled
XYaaaYaZjcalled #
YZaZZYaagcalled me
aXZaYZabfcalls
fYaaZZaaZcalp*
gYaaZZaaZcalpol
edbVdWYZccam
chZaaYaaUcam $
VkYbYYbbYcam cai
VheZZZaaYcam hoa
TgXXVXXeocam on
gWaeZZZaWcam trai
bicXcaVWYcame
ghYZVYabVcame $
UfZZaeZYdcame back
RlfaWYYZbcame in
hUdecXZZVcame out
WiZYYbbbYcame through
XhZaZZabZcame thru
hbVXdXZabcame to
gfYYWZaaXcamp
hbZZYZaaXcamp $
gVhXfXYYXcamp*
fYYZeZaaYcampsite
aZWTZaigacan
fhYZUXYZccan #
ffYZSXYYican $
dXYXXcWlYcan .
gWaaYaabYcan cam
abZZZZXiYcan dau
aaXZYZdgYcan ghi
YZYZYkcZXcan go
VYdTXWpYgcan i
ZaZZYZiZXcan it
YYZZhZabZcan lai
WjdZYaYaXcan mu
WZZbWYZalcan mua
ZYXYaYgZecan my
XYabZafaacan nang
YXZZZYXlbcan nua
XYXYZbZbjcan only
ZZZaaagaYcan two
YVYcdcbWfcan u
dSYYeefVbcan you
geXYeWcXVcana*
XdZZgYdYXcanadian
jYZaYZZZYcanal
XYUXSdWojcanc*
aXWYWdWobcancel
ZaZaZWYmXcancel .
ZaZaYZZhYcancel that
XYYbYiZWdcancel the
XZZaTfaUncancelled
fWaaZbaaYcandle
faYZYZaaZcandles .
iZeaWZYaWcang
eeWWZVXdgcanh
geaaWZaaUcanh $
VcZYYaZaicanh @giving money
gaaaXZaaXcanh @groceries
fZZZZZZaccanh @religion and donations
YYaZZaabgcanh @school and books
WWaZYaabkcanh bao
fZZZZZZaccanh chua
WYZaaZZajcanh luc
gWaaZaaaYcani*
fWaaZaaaYcanin
fWaaZaaaYcanin #
aYaaYaZafcann*
bYaaYaZafcannot
WgYeeYZZWcans
YiZaXZaaYcans $
fdcXUYaWgcant
XZaZXZaajcant afford
ZaZZaZZZhcant log
XaZZZZaagcant sleep
gXaZYcaaXcant*
gXaZXcaaYcanteen
iWaaZZaaYcanv*
gYaaZaaaYcanva
fXZadYZaYcanxi
dZTjUXdXfcao
XUZhYZZZhcao #
fTZXWeYZkcao $
hWaZaaZbYcao dan
jWbaYZabWcao lau
YYahaaZaZcao quy
ffaaXZZaWcao su
XXXlacZcWcao thang
YZXgZZYaecao thu
hWaYXYaadcao toc
fXXfaaYaXcao tuan
gXaZZadaXcao voi
afaXiWWXbcap
dVZZYZZaicap #
XcgYcaZaXcap betta
WhZZXabaacap binh
bTaZnZaZVcap nhat
bfYYWXaaecar $
WWbbZZabicar can
XgZZXZaadcar is
hbZZYZabWcar park
iVYZYabbacar payment
hZXYadYZacar wash
gbbYYZaaXcara*
gbbYZZaaXcaravan
bfaZYZaaXcarb*
jcYXXcWaYcard
kbYZWbZYZcard $
idYZcYaaTcard .
gXaaZZaaYcard and
gWaaZaaaZcard bill
hXYZdXeaVcard*
gXYZdYeaWcards
iVaaYZaaZcards $
agcYXdZaXcare*
gVZadZaaYcarl*
hVZadZaaYcarlos
ibZaXZaaXcarr*
gYaaYZaaYcarrier
WhaaZaaaYcars
XfaaZaaaZcars $
hXaaYZaaYcarton
fXaaZaaaZcartridges
hWdYZZabYcarv*
hdZZaYZaWcase
ibaaWYaaXcase $
cjccaTaWVcash
ZjZZYZaaXcash $
bhbWaWcYacash .
WfaaZaaaacash @refunds and paybacks
WfaaZaaaacash back
haXZcYaaYcash for
lUZZYZbaXcash out
WjbeceWVTcash*
TmYZceZXWcashback
VoaaWYaZYcashback $
dhaaWZbaVcat #
aWYZYYZgfcat canh
fcaYWfZaVcat co
dTZYbfZZccat food
jWaaYaabWcat kinh
iVbZZZaaYcat lo
iWaaYaaaXcat mi
gWaaZZbaZcat sitter
fVaaZdaaYcat ve
VdcfcagVScate*
ZZWdZZiaXcategories
ZZXdZZfaYcategories .
XXdheXeWWcategory
WfgXXeYZYcatering
XaYgZWbYfcats
YXZZZZdZhcats .
ebWTcZadccau
jbaaVZZZWcau $
gYaaZZaaXcau @groceries
fWbaYfaZWcau duong
ZZZaYXbiZcau vua
WgZZXZZeccaug*
WgZZXZZeccaught
XhaaZabaXcaught @repairs and services
XhaaYabaXcaught up
kVabXZbbWcay #
lYYZcYZaVcay $
XUaZXacblcay so
VjZaYabbYcay thue
afXbWYYYhcent*
bZYcXYZafcentre
bXZaYZaafcere*
iXaaYZaaYcert
fcZaYZaaYcertificate
jbXcThYYVcf
kXaaXYbaXcf $
iZXXbbYXdcha
jYaaWZbaXcha $
iWbaXZbbXcha ca
gXbaYZbbXcha con
cUYYWXZdnchac
hhZYbZZaRchai
dfaaWZbbWchai $
gfZZXZZaWchai .
XgaaZaaaYchai ban
WgaZaaabYchai cho
fXbaYaaaYchai nuoc
hdXdTbYZZchai*
jbaaWYaaWchain
jXaaXZaaXchain $
fYZaZaaaZchainsaw
ecXdVcZZachair
gbZYYXaaachair $
gXZZYZaadchal*
fYaaYaaaZchalk
gXaaYaaaZchalk $
efWWVWcYhcham
iXaaZZbbWchan #
fSZaVfZZfchan $
hWabZZbbXchan ga
XYZZZZbahchan qua
cYXUgZbbbchan*
cXYZWgXYgchang
bYXViVeXdchange
VZaagafZXchange a
YaZYdafZXchange date
XYZZjXdcVchange it
YaaZXacYgchange language
WZbbhZaaXchange lunch
WXZZdZdXjchange my
kZbbVZaZWchange oil
YZaahZZZYchange that
fWYZeWfXbchange the
XZaZcZaZgchange to
gdYYVcYhTchanged
YaZaZZZjYchanged my
jXabXYaZXchanged the
fXeYZaZaYchannel
fbbWXcXWfchao
fccZVaZZachao ban
WXZaZZbajchao buoi
abYcXZZZgchap*
XWaZZaaajchapter
XWZZZaaajchapter #
eZZdceYVXchar*
acXXbfYYccharge
icZZWYaaXcharge $
gWdXgcaZScharged
eVZahYabXcharged $
jWZaXbbbWcharged me
gbZaXZaaYcharges
fcaaXYaaYcharges $
YgZZYdZZZcharging
hZeZXXZaXcharity
YYWlXYaYechart
YaYiYZdZXchart .
aZXhZaZbZchart of
ZWYYWWYjjchat
YXaZXZahechat .
VYaaYZaZjchat qua
fXZZYgZaXchat*
eXZZYgZaXchatgpt
iXaaZYZaYchatgpt $
iaYYVYZZdchau $
UVbeWcgabchau .
VkZcZZaaWchau cho
YYfaZYYZgchau ghi
jVbaZZabWchau noi
WbaZZZaagchau tra
kWaaYaaaWchau vay
cfWcYXUhZchay
WgXXfZYYfchay #
bXXXYfYfdchay .
YXbaYZbYichay bo
VmZZXZbbYchay grab
XYaZaaaZichay luc
jVaYZaaaYchay quang
WhaZYaaaZchay ship
WjZdXYYfUchay xe
fdWcaXWWfche
fcZZcYZYXche $
VfYZXZYZkche do
cXXbaXYZichea*
fbYZWYZZecheap
VXYdYZZakcheaper
WYZZXaabkcheaper online
aebWYbZgWchec*
aeaYYdTfYcheck
fiZZWZaZXcheck $
YWYYYYZhhcheck in
fadWVbXWhchee*
bXYZZYZYlcheers
gVdXXcZZacheese
gWdZYZaaZcheese $
gXaaZZaaZchem
gXaaYZaaYchem @school and books
dWYefbYZXchem*
eWZZgcZZXchemist
iYaaYZabXchen $
YcYgZZZaYchen*
YcYgZZYaYchenh
bfYZYXeYachep
ahYZWdcaWcheq*
agYYWdbaWcheque
XgZaZYabZcheque from
cgZZXZaaZches*
bgZZXZaaachess
dZXXafXZechet
hXZZdZaZXchet $
XdcfWZYaZchi #
jXWcVZWafchi $
QTcffXfVhchi .
ZaZaaafZZchi @family
XYYXdaabfchi @receiving money
ZaXhaaabVchi bao
TebkacVYYchi cho
WfZZbcZZYchi chu
oVXdPcbVcchi co
RTXaaaZbtchi con
aZXVZaYclchi duoc
eYYZZagZYchi em
ZamXZaXZXchi gi
bfcXWZZacchi hai
VgZYeZabYchi hang
iXZZZaabXchi hanh
YgcZYZabYchi hoa
YYbhXgXaXchi hom
ZZZXaagbachi khac
dbVfSWYakchi lan
XZiXYaabachi lon
XXXYhZXagchi ma
hWYcZaabYchi may
ZZYZZakYYchi minh
ZagYXdYaYchi muc
aahYaaWbYchi nhung
fWZZeYcdVchi noi
gSZlfXXaTchi phi
fXZfYaYbXchi quy
gXZZeYZbXchi sua
ZYYfYeZaYchi t
XXakYZZbYchi thang
hVXWffZbWchi thu
fWiWeYYaXchi tiet
cOjiSlcWUchi tieu
WiZYXZaaechi tinh
UjaZYZbbYchi tra
ZZXdXYhfWchi tu
aZYgaaaaYchi tuan
ZaaWZchaXchi tui
feYXdZYaXchi vang
hXZaYZbbYchi ve
fXYeYdYaYchi vo
lUZaXabcWchi vua
YZfWaZeaZchi xem
eeWXZYhXXchia
fcZXWZYbechia #
gXaaaZabXchia @feelings and greetings
gZaaZZabWchia @giving money
WgeYZaZbXchia @receiving money
hYaaZZabXchia cho
bZZccYgYXchia doi
iVabYZaaZchia khoa
ZhaZXaabYchia lai
WiZaZaabYchia moi
kaaaWYZbWchia ra
jWYYXYiZXchia tien
iaXYbcZYXchic*
kVaZbZaaWchicken
gXaaYaaaYchicken $
edXfVWWYechie*
ZgacXZbbVchiec
WXXkZaabachiem
ZYYgaaabYchiem @asking
ZZYfaaabYchiem bao
XYYiZaabXchiem may
icaZXZZaWchien
gXaaYZbaYchien $
cfbaWZZbXchiet khau
fbZaWXXYgchieu
XYZaaZabgchieu #
haaaZaabUchieu $
iabUZYXYfchieu nay
cgcZXZZZWchild
VhaaZaaaYchild benefit
iVbYZYZYdchildcare
hXZaYabaZchildcare $
hXZZaabaYchildcare was
YXccfZaaXchildminder
YfaZYaabYchildren
jWZaZaaaXchim $
ZgYdWXZbbchin
bYWejVdVYchin*
aXWfjVcWZchinh
WVaanaaZWchinh lai
XYZZgaabZchinh ngay
fVcagZZaUchinh sua
WXbaiaaaXchinh tien
diXYVgaaUchip*
fYaaYZabZchipotle
ajYZYYbbVchipped
ajYZZYbbVchipped in
jUZZXdaaYchips
iWaaYYbbZchips $
iXZZYdZZYchir*
iYYZXdZZYchiropodist
cZXYdgWWdchiu
aWZZXdYYjchiu .
gYaaZaaaYchiên
YYYfZaabachiếm
hZZXWZZafchiều
gbXZYXeaYcho #
aoYXbVaZYcho $
YXcXfbgYWcho @asking
XcZaZZZZfcho @family
fUZcWZYbgcho an
ecedWXdYTcho anh
ZYZZYYdZicho app
adabfXXYXcho ba
hXXdVcYaccho ban
fgcYVYbaXcho be
lZZZYWaaXcho bo
gXaaZacbWcho bot
gbZYbYaaXcho ca
fZXZecZYWcho cai
gaZZXZaaacho chau
baeUaaYYecho chi
ecZZYfXaXcho cho
gcaaaZabUcho chong
eaaWVcdYdcho chu
cccWfVXdXcho co
WYmaYZZbXcho coi
jZefQYbZVcho con
jWaaZYaaYcho cu
hXaaZaaaYcho cun
iVZaaaabXcho dai
XdYZeYXYgcho de
aWXYhhYZYcho do
YZXZWZhgYcho dung
iXacXZabVcho giay
WhaaYaabYcho hang
gXZaZabbXcho hoa
bUXeeYaZecho hoc
YXabhaaaXcho hong
jWZaXaaaZcho hung
igZdTWZaVcho khach
YZYYlVdZZcho khoan
bVZZffZYXcho lai
bVZaWZaajcho lan
jWZaXZabYcho linh
XhaZZZabYcho lo
XgZZXdabXcho luon
fZedTdXZXcho ma
gaZXYYeZacho may
mUccUbXYacho me
fTYfXYaaecho meo
PoeaVdYaXcho minh
UdYXXaYancho moi
gWcaYZabXcho mua
TmYYVefbVcho muon
gXbaYZbaXcho na
iVZZZaabYcho nam
ZYZWZZoZWcho nao
iVZZZabbYcho ngoai
hWYZZabbZcho ngoi
VhZbXZaZccho nha
iZZaZZZaXcho nho
hWaaZacaVcho no
hZZYYZZZccho noi
jWbaYZbbVcho nuoc
dcXYYYZahcho ong
jVZZYZabYcho phien
faZYYZXbdcho phong
XcZYgYZZccho qua
XXZadfbYZcho roi
gWZZXZaaccho sep
YVZbdZabfcho sua
WgcfYZZaWcho t
XXfXfZZbZcho tang
jabYaXZbVcho thang
RkZZeYaZbcho them
eXZaYgZaXcho thieu
iWaaXabbYcho tho
kUaaYZbbYcho thu
SpddVWaaWcho thue
UrcYXXbbTcho tien
iWabXZbbXcho tra
XgaaZYabYcho truong
eWgbYaabWcho tuan
cVgYaYWYhcho tui
XYXZnYZbYcho vao
iScWgYYZacho vo
ZXmcXYaZXcho xem
VYeeXYYZgcho xin
aXaaZaYbgcho xoi
hXZYZYZadchoc*
gXZYZZaadchocolate
gWZaXZaadchocolate $
fbbYeaXXXchoi .
XZbagaaaXchoi thanh
gcZZXZabXchoi*
hbZZXZabYchoir
hXZaZaaaZchoir subs
ccXaSacagchon*
ccXZSacafchong
iYaYYZZZcchong $
VhaaaZaaXchong cho
gXZaaZabZchong di
gWaaZcZaYchong dia
VkabZaaaVchong dua
hWaaaaaaWchong muon
fbaaZaZaWchong nang
UdZZYeZadchong tra
YaZZYZaZichop*
XaZZYZZZjchopper
YnVYVZYcdchot
VjabXZbaXchot $
VkaZZaaaWchot loi
XgYZXYaZfchot so
befeWVWXbchri*
YgaabZaaXchristening
cbffUWXXcchristmas
VccaYYZZhchristmas .
WgaaZaaaZchristmas bonus
XdZWjbaXZchu
hWYaeaYaXchu #
agYZeYYZWchu $
RTcXjbgYcchu .
bfYYWddaVchu @health and units
WXZajbaZYchu @travel
WlZYcZYaWchu cho
VhaaWdZabchu hang
YYaZheZZXchu hong
XXZZjcaZYchu k
ZaYbhYaZZchu khoan
WYabmYaYWchu khong
WYaajZaaYchu ko
XYZbiZZZachu lai
ZkYZUgaZUchu nha
gfdWXaaYUchu nhat
WfYZdcZaYchu tra
hVZZXZZbdchu tro
afXeSXYZhchu tu
UNigWdYdfchua
gXaaYZbbZchua #
hdZZXZaaWchua $
TXmpWUVWcchua .
ZYXZaZbbichua ai
YWYZZYZeichua ban
XeaXYfbWachua co
YaXZaZYajchua doc
TXeXZfaYhchua dong
WSVXceYflchua dua
YeYYfZXeWchua dung
daeYYXWiWchua ghi
XadYajYYXchua lay
YaZZZZaagchua ngu
ZVYYZfZZjchua nhan
XakWaYabXchua nhi
ZZnXZYZaXchua ta
SSaVWhZepchua tra
YaiYaZYaYchua vay
XedYYXYZfchua*
XeeXYYYZfchuan
ZaeYZYYZfchuan bi
cfVaZWbYfchuc
hVbaYaabYchuc $
XYaZZZabhchuc bot
XYaZZaaaichuc mung
iWbbYZbbWchuc trung
adXYXgdZXchuc*
eXYZXgdZXchuck
XXYYXeZYmchui
caWZcbgWZchun*
cbWZcahWYchung
iVaZXagbVchung #
dcZYbYgYUchung $
iWZZXbYbachung @giving money
nWaYWZYcZchung chi
bZYacbWYfchung cu
WlZaXZZbYchung khoan
heWXZfVcVchuo*
jZZZXgYZVchuoc
cfaaYZZaXchuoi $
bhaZXYYZcchuong
XibaXabbWchuong #
eUYZddYeWchuot
gXaaYabaZchuot logitech
bfWWTcfYdchup
ZVZZZZYanchup #
edaaYXcaVchup anh
XcaaXgZbYchup ky
bhZYeYVXbchuy*
bhZZeYVXbchuyen
cjYbRWaaechuyen $
XhbaZaaZXchuyen @wishing and planning
VmaZXbaaWchuyen can
mdZZUZccRchuyen cho
XYcZfZbaYchuyen da
igUZfUZaUchuyen khoan
XfaaYaaaZchuyen lai
YgZeXaYbYchuyen nay
XbYYkZZbXchuyen qua
VdYZgYZZdchuyen sang
ZheXaYaaVchuyen tien
XhbaZaaZXchuyên
WfeeUcXYbchuyến
aZYZZaaZgchuyện
hWZbYdaZXchuộc
edaYWZXXfchào
dXZZXYaZhchán
gVXYeaXdacháy
gWZZcZZaZchâu
gXYbYYZZdchùa
XXYZZaZakchúc
SQigXcYdfchưa
afZbUXYfbchạy
cZZaZaYZfchậm
jaZaXYaaXchậu
bXaZYZaahchắc
VgZZYZZagchế
gVWTaYjWichỉ
aYZYhYbYachỉnh
gWaaaaaaXchống
YjXZXWZcdchốt
abYaVZcafchồng
gWaaZaaaYchổi
eWWZVXecgchỗ
YWaagdbZYchớ
bUcZaYYcgchờ
fWbadWaYZchợ
UVYaobcZZchứ
YfaZYaabYchức
hcYYZYbaWchứng
YYZZYbZZhchửi
fXZadZaaXcide*
fUYaecYYcciga*
eTYafcYYccigarettes
jWZaXZbbYcinema $
hcZZXZZaYcirc*
hbZZXZZaZcircle
ckaZXbZZTck
XnaaXZbbTck $
nTZaXZabYck cho
UeeYdbZaXck dua
bkYZWZaZXck lai
agZZYYbbYck tien
bgXYVcbYbclai*
icZZWYbaVclass $
eeXcZhUVXclea*
beXXUfYZdclean
XgaaYZbbYclean #
chZZXYabXcleaned
fUYZeVbbdcleaner $
kVZaYZbbYcleaners
hWZaYZabZcleaners wages
fXaaZZaaZcleaning $
cfUgWjXWWclear
ZaYZZhZaaclear the
VlaZXYbbXcleared
XgaZZaaaYcleared $
gXZaZaaaYclient $
WkYbYZbbWclient paid
YYabZZbafclient still
hYaaYZaaZclim*
hXaaYZaaZclimbing
gYZaYZabZclin*
adXfVYYadclip
iXZaZbZZYclip*
hYZZYcZZYclippers
gbaaXYaZYcloa*
gcaaXYaZYcloakroom
hXaaYaaaYclock $
agVbUWVhhclos*
cbWcWXXhbclose
agaZYaaZYclose $
YjYYXYZYgclosed
ZYaZZaaagclosed .
YWaZZaaZicloses
YXaaaaaZhcloses at
fXZfZZaaXclou*
gdcbXZXYXclub
hbZZXZaaWclub $
XgYcZZaaZclub*
cbYYdYYYfcm
ecaacZZaUcm $
YYaaYaaagcm tall
dZZgcXZYWcn
YRUWndZXjco #
gbUVjVVWjco $
VVWYmfXXfco .
RZigUYdWeco @asking
aabZYfYYZco @deleting
VfXdfYccUco @family
dbhVVceXVco @giving money
bgXXbcXYcco @health and units
ecfaXYZaVco @insurance taxes and fees
TmZbWYYiUco @people and firms that pay
ZefVYYdZYco @receiving money
bdWdWXgZYco @times and dates
YgXXWeeYbco @wages and income
dZYXZaYagco @weather and sport results
ccdWYYjYVco @wishing and planning
UWdYYZYbnco ai
bZYYeeYdVco ba
ZaYZaaiZYco cach
abYZaZjXXco can
ddXYXhcYWco cho
cghYVXcZUco chu
ZXYaWXeakco dat
aZYYZZlbVco doc
WXXhYZWbjco du
YXcZfdeYVco dung
XXmVUaafaco ghi
YZhVXfWfXco gi
XfXZUfZZeco giao
afWdTYXajco hanh
eWZaXZkZVco hieu
gYaaZabbVco hon
WeZbXYZiYco khach
baoVXfTaVco khoan
XgZadZaaVco lien
ZZYjZaZaXco lo
XgXXWddYbco luong
ZaYaZZgdWco luu
YYYZZZiabco mat
ZYXcaYgbaco may
XacXYhXZdco mua
aZXkaaYbWco nao
UaabVYXbnco nen
TnXYbbXaaco nguoi
YYhXYYhaWco nhap
ZaYfaaabXco nhieu
ZZeXZZgaYco nhung
WhZaYfaaWco ong
jbccVaXaVco phieu
chYZVdaaWco quan
aaXYZabYgco sao
ZaZaZZbhWco song
aYXXYXjadco the
ZXaagZabYco them
ZgYeXZaaXco thue
WefXYXYbdco tra
fbcYXYiZUco tu
SpYadbYaUco tuc
hXZZZaZbYco voi
aYbYaagaXco xem
baZYaaiaUco xuat
efYZXbaaXcoac*
hbZZXbZaYcoach
XgZaZaabZcoached
hWYfaZZZXcoal
icXZZaZaWcoat
hWZZdYaaXcoat $
ehdWWcZcQcoc
diXaVdZYYcoc $
VhaaaZbbYcoc banh
kSabaYaZacoc cho
hUaaabaaXcoc nha
UkYaYabbYcoc truoc
VgZabXafXcoc vuon
bhZZeYZZXcock*
XfZZeZZaYcockapoo
gXaaYaaaYcoco*
aeYYXXaahcod
WcXYcZXXmcode
YXZZYZZZlcode #
haYYddaZScoffee $
bZXaUfYXicoffee .
gXaaZZbbYcoffee and
XZaZYZaaicoffee is
YZaagZaaYcoffee to
bYZZgYbbYcoffee was
dUgfcZXYXcoffees
iWZZdZabVcoffees $
cYahXcYZXcoffees .
WaZZZZaahcoffees cant
YVpZYZWaZcoi
YYobYWVZccoi .
aaiXZZZaXcoi bua
YaiXaZZbYcoi chi
ZahbaYYbXcoi gium
YZhXaZbbZcoi het
aagXaaZaYcoi hom
XWkZXZeeWcoi lai
ZajZZZYaYcoi may
aYhaZZYbYcoi thu
XYlXYZabYcoi tien
chYYWfZYWcoin
gXaaYZaaYcoke $
gWZZdYaZZcold
hXaZZZabYcole*
hXaZZZabYcoles
hXaZZZabYcoles $
idXcUbYYZcoll*
chZZYYZaXcollected
iZZaYZabXcollection
bfXXWXdYgcolo*
cdYZXYYZgcolour
gYWWeeXXbcom
ffWYcgYYRcom $
hVaZYebZXcom chay
hWaaYZbbYcom cho
YbXWaZZZncom chua
fUdYdcaaWcom ga
cWaagYabWcom hen
aXafWgaZXcom hop
dYYZfYaaYcom khach
hYaaXZaaZcom nieu
hYaaXZaaYcom suon
fTYZZeaaccom tam
gbZYXabbYcom thang
nVaaWYbbVcom thuong
beZZgVaaVcom trua
hYaZXZabYcom tu
lWZcXZZaYcomb*
gXaaYZaaZcombs
bbecVcVWecome
YYZZYeZafcome .
dVWYXZbalcome*
YWXYXZcbmcomes
XXZaZaaahcomes at
cUXXbcYdgcomi*
VVXYccYejcoming
XZZaYabafcoming on
beYeXXiUYcomm*
YYYYZZkZZcommands
hXaZZaaaZcommissary
hXaZZaaaZcommissary @rent and housing
hWaZZaaaZcommissary kitchen
biXgaXXYVcommission
SoZXeZZaXcommission $
fdZhTXabUcomp*
afbXWbYcacompany
XgZaZZbbZcompany paid
ZZWmaaYaYcompare
ZaYfZaZbZcompare this
ZbXjZaXbYcompared
ZbXiZaYbYcompared to
XgaaZZaaYcompensation
XfaaZZbaZcompensation for
gXZYZZfZXcomputer
WZXVdYfXkcon #
aYWUlVZZicon $
UVebcbbZecon .
YZXiYaeZYcon @asking
hYbaYZbaXcon @meals and snacks
hYZYYZaZdcon an
beaYYgaZWcon ban
XYYhYZfaYcon bao
ZZYhZaZaXcon bn
gaaZZcaZVcon bo
aXafZaabYcon chau
YVgYTZYamcon co
ZjZYXeZaVcon dau
hYeYXZbaXcon di
YYeZWZYahcon doc
ahZZYaZaYcon dream
YeYjYaZbUcon du
ZYabXZZdgcon dung
chYZWZabYcon ga
cfcaUXYYfcon gai
YZcafZZaZcon ghi
YZbaXZagacon khoc
cdehYZWYTcon lai
aaZgZZZaYcon loi
YYZZZZZaicon luc
XYbfZZYabcon may
VeVdUeYZhcon meo
dXaZZZZZfcon minh
lVhZXYaaTcon mua
ZZXnYaXaXcon nhieu
bcZfYZZaXcon nho
QQfbeaXYncon no
XbadgZZaVcon nuoc
ZXZcXZaagcon phai
XWYehZfZWcon so
cXZYYaZZicon sot
TTffVZZalcon thieu
hXYiYZYYXcon tien
ddZWUYYaicon trai
cWYdfaaYXcon tu
gZaaXabbXcon xe
aaaZYfaZYcon xoa
fZXXYdYZeconc*
faXYYcZZdconcert
kWabZXbbWconcert ticket
iVXYWaiXcconf*
kXabYZaaXconference
bcXgeWWYacong
ijZWYYaaScong $
bUYddYXZhcong .
ZbZgYZabYcong @giving money
ddZZdYaaVcong @repairs and services
WhbYYZbbYcong @times and dates
VeZYhZZYbcong @wishing and planning
UnaYWabaXcong @work done for others
YbZgYZabYcong cho
gcZZcZYbVcong chung
gcaYWaabXcong doan
lXaZXYbZXcong duc
jUaaXabbYcong hai
cVXlXbZbXcong lai
TpZYWbacVcong lam
XhZbYZbaYcong may
YZYhaaZaYcong nhieu
bZfWdYYZacong no
hVaadZbbWcong ship
hVbaXabbYcong so
WYaajaaZZcong them
cgZZVabbXcong tho
ZXXjZaabYcong tien
feZZXZaaWcong truong
VceVYdYZhcong ty
YYYZYZeZhconn*
YYYZZZdZhconnect
heYYWYYZccons*
ZhZZZaaaYconservatory
iaVYZbXYdcont*
fYaaZZaaYcontact @medicine and doctors
kZaaWZaaXcontribution
lVaaYZaaXcontribution $
hXaaZZaaYcontroller
daYYVYdYgconv*
iVaZYaaaZconvention
XYZZXadZhconvert
eaYXXZYZicook*
cZYYYbZZgcookies
cZZYYYaagcookies .
hXaaYZaaYcool*
kWeZXYZaXcopa*
kXeZXYZaWcopay
iYZaYZaaYcopay $
jZYZYZaaWcopi*
gdZaXYaZYcopp*
hZZaYZabYcopy
fXaaZZabZcorner @buying
fXaaZZabZcorner @shops and brands
fXaaZZabZcorner shop
XhYZdZZdWcorp*
SZZZpXeYVcorr*
UWZaoYfYVcorrect
YZaafZaaYcorrect it
ZZZagZZaacorrect the
WcaajZZZWcorrection
YYaafaaZZcorrection $
iWeaYYZZXcos
hNXkfVWZecost
eRYXhWaZicost $
mSYiVZWaacost me
eYXiXYabWcost of
hWXhYZZaWcost us
WUdiXVaXjcost*
hYZaYabbXcosta
iWeYYZaaXcostco
gXaaZaaaYcostco $
QSdjXWcYmcosts
XaZZYZaaicosts #
SVZYbZabqcosts $
agaaYZaaXcoug*
fXaaZaaaZcough
gXaaZaaaYcough syrup
XhaaYabaYcoughed
XhaaYZbbXcoughed @repairs and services
XhaaYZbbXcoughed up
UbZdedXXccoul*
TVbefeXYecould
WYYYXYabmcould get
cgZaYYabXcouldnt
ZcYSeedaYcoun*
efeXVXYZacouncil
jXbYXZaaacouncil @insurance taxes and fees
iWcYXZaabcouncil tax
YXWXegdYdcount
YYYZfhYZXcount the
VeYZjeZZVcounted
bhXYbXZYacoup*
afZZWZaadcouple
bfZabZaZXcoupon
WhaaYaaaYcoupon $
gXZaZaaaYcoupons
ibWWaZXYdcour*
gXabYZbbYcourier
haXXbZXYecourse
ZfaaZaaaWcourse #
mZaaWYaaXcourse $
bVZZYYabicourse .
dfZYXYaaacourt
chVcThXXacove*
ecYeWfYYWcover
ZjWbVdYZacovered
ahaaZXbbVcovered $
YYaaZgaaZcovered it
WgabaZbbXcovered my
XfZeaYabXcovered the
fXaaZaabYcow
iYZZYZabYcowo*
fbZZYZaaYcoworking
gaZaaaaaVcp
hWZYYdZdXcpa
gXZZYeaZXcpd
bdgYaYZZXcraf*
bdgYaYZZXcraft
ddYZXXYZfcras*
gbZZZZaaXcrat*
WWaZWabbmcraz*
WWaZXabbmcrazy
VWaZYabbmcrazy .
eUaaXeZaccream $
gZaaYZaaXcreams
gXaaZZaaYcreams $
ZWaajZaaWcreatine
hfYYWYZZZcred*
hcZYXYZZacredit
mTaZYZabYcredit card
XkZZYZabXcredited
hWaaZaaaYcredits
iZZaXZaaXcrew
gYaaZZaaZcric*
gYaaYZaaZcricket
gXaaYZaaZcrisps $
gXaaZZbaYcroissant
gYaaZZbaYcroissant $
cbWcbfXYYcros*
gWYdYhYZXcross
hXZeYYZaZcross $
cbgZYZZZYcrui*
cbfZYZZZYcruise
hVYZYYZZgcrus*
hVYZYYYZgcrush
gaaZZaaZYcrypto $
aZYXZZiZbcsv
gXZZeZZaYctv
XkWXffZaScty
XbZaYfbZZcty cho
XfaaYYaaacty hoan
bhYZWZabYcty tra
chUaYacXacu
gYaZXYZadcu #
ggYXXaXZacu $
ZaWfWWdZfcu .
YXZZfYhZYcu @asking
fWaaacaZYcu @deleting
ZgZZbdYZUcu @giving money
ZfabYaaaXcu ban
UiaaZaabYcu cho
XfaaaZcaXcu duoc
kVaaXaabWcu hanh
XgZZZZeZYcu voi
ceWXWZYahcua #
hYdYVXZZdcua $
ebccccXZScua @family
cYYYhYeZXcua @times and dates
dbfXbcYZVcua ba
adYYdeZaVcua chi
iWaaXdZaYcua chu
WYeYegXZXcua co
ZeafVeYZVcua con
gaaZYYabYcua hang
ZaWajXaZZcua hom
ebbZXXfZXcua khach
deXXUgWYgcua minh
hYaaXZabXcua ong
VidYWcabXcua phong
fVYZhXfaVcua thang
TmcaVYdYacua toi
XWZhZaYaecua tui
iXaaYaaaYcub
fbYXXXZZicuc
gXaaZaaaYcuc $
lXZcXYZZXcui
hXaaYaaaYcun
hXaaYaaaYcun $
eeVbYbbUbcung
hcZaXZaaWcung $
aZZZafZaZcung .
hXZZaabbXcung chua
gYaaZabbVcung co
gYaaZZaaYcung dinh
hXaZZZaaYcung duong
XYYYiZZadcung qua
gXaaZaaaYcung ram
VgdVfcXXacuoc
cXgXZaZaacuoc .
ZZaaYZZZgcuoc @asking
YYaaWZaakcuoc khong
bbbaacXUccuoi
gaUeadXYYcuoi $
SbfVdfWWfcuoi .
oTaaXZbbVcuoi ban
lTebXXaaWcuoi con
VgYZYgZZacuoi cung
dXXYeYZXhcuoi di
WYeaiXYaYcuoi la
ThXfXZZbdcuoi nam
WXZYZYbblcuoi nhau
aWVeVXfajcuoi thang
YYZahYbbYcuoi thanh
cfccXXVaccuoi tuan
kXeYWdYaUcuon
jZaaXZaaWcuon $
eeYZbdYYVcuong
WgYYeYaaacup
SkYdeYZaVcupc*
VhZaeXabXcupcake
VgYdbbZaWcupcakes
WfaacZaaYcupcakes $
XgaZZabbXcups
gYaaYaabXcuro*
gYaaYaabXcuroa
cYWXcXiXdcurr*
ZZYZaahaXcurrencies
XZYYdYgXfcurrency
ZaZZdZfZXcurrency .
YZaZYaZahcurrency to
faaaYZaaYcurry
fSdafYaaYcurtains $
fYaVTZecdcust*
gWabZaaaYcustomer $
ViZbaaabXcustomer paid
fbZaYdZYXcustoms
ZeUddfVWbcut
iXZZWYZZfcut $
XhYZZZdbYcuts
hWaaZZaaZcutt*
fYdVVVhWfcuu
WdeaadZVacuối
gYcZYbZaXcuốn
hWaaZaaaYcuộn
gZWZbZXZecá
WYjeWZZZZcác
YYYYYZqYXcách
aZViYZdZYcáo
afbadXaXWcân
hXaaYaabXcò
YTYfeWZXjcòn
jYXZdcYYUcúng
fXdZXYYZdcăn
eaYZhaYYWcơ
fXaaZaaaYcương
aaZZaZaZfcười
ZZbgZXaYccả
aeYYWYYdgcảm
YgYZbYXZecấp
YcXXYVdiccần
iWaaZaaaXcận
aWaaiZbaWcập
gbeYYZZaVcặp
hYZbYaabYcọ
fbZZXcZaXcỏ
fXZZZaYadcố
egaZXbWXacổ
gVZYXZaagcổng
cVVifYXdXcộng
YZXhZaYbccỡ
hXabYZaaYcủi
YfZZXZYZfcứng
dYYYYYfYecứu
gbYZYbZZZcửa
jZYZdYZZXd
jVZaYabaXd $
dYgYYaVdada
lWabXZaaXda #
hZVZYdYXdda $
eTUWVcXlida .
aekWWVYZbda @buying
bYZZYZaahda @feelings and greetings
jYchWXYYTda @giving money
ccWfbaaZVda @groceries
YehVYdZaWda @receiving money
jVabWZbbXda banh
cXWdYYaagda bong
gXYaXhaZWda cay
lVfaZYaaTda chi
XZXbaWbaida chot
hWaaYZbbYda cua
iWYaZabbWda day
dYfZZbaXYda di
mVXfYYbaVda dong
UZpVcdaXVda ghi
gXZaZaacWda mai
bciYYZZaVda mua
WffXZZabYda nhan
aZhXaZZaZda nhap
cbggZXYXVda tra
WiZZYZbbZda ve
gVZaeZbaWda vien
bbYZXYYahdac
agZWeZYYbdad
XgaaZbaaXdad put
YgaaZZbaXdad sent
YgdadaXYWdads
WiZaZabbXdads car
faZTbZYbedai
bdZaWYZafdai #
mZZaWYaaWdai $
ZWZYXYabmdai .
UdaafZaaZdai co
XYZZiZdaXdai han
hYaYYZaacdai hoc
ViabYZabZdai loan
hVeYZabXZdai ly
hXYcYYZYddail*
hXYbYYZYedaily
feXaWcWXcdam
heZZYYaZWdam $
eadeYaYZVdam gio
iWaaYZbbXdam ma
gcaZYXbbWdam tang
cbchXXYZWdama*
dbchXXYZWdamage
egUYXZhVZdan
gdZZcYZaVdan $
dXZYfYeYXdan .
hbaaYXaaXdan @family
YgaaYaabWdan @health and units
VjaaXabbXdan @travel
XfaaYcZaZdan cuong
eXZZZafaYdan me
WhZaZaabYdan tour
VTUeVWakmdang
VZaaYZaakdang @asking
ZaaZZYXdgdang @buying
gYaaaaaaWdang @health and units
VZaaZaaahdang @savings and investments
VWbaYabajdang @selling and takings
VWaaZZbakdang @wishing and planning
TWbaXZbaodang ban
VUaaYabaldang cho
SYaaeZaYjdang de
jWZYZabZZdang kiem
mWbaZaaaSdang ky
YZZYXZgfZdang lai
ZZZYZWWhhdang nhap
iYaZZabaXdang phi
VZbaZZaaidang tinh
TXZaXZZapdang xem
eXgaaaaSbdanh
hUbaVZZYhdanh $
ZgZbXZbbXdanh @clothes and shoes
XXYgXaabedanh cho
ZfZbXZbbXdanh giay
VXfchXgXUdanh muc
cVeZWZZagdanh rang
rVXZWZabWdanh roi
WXoVWhcYVdanh sach
ddgYaZUXadao
XhZaZabbXdao #
dfabVYbbWdao $
gWaaZaabXdao cao
WhaZYbabYdao han
ZZWeZaWahdao nay
cdYXUeYYfdap
bXYYYYfYidark
ZZZZZZYZjdark mode
cdZVSXdWndat
WkYZVWZZhdat #
oXYZXcYZWdat $
ZXYaUZZaodat .
WgabZZbbWdat banh
dfeZYbZZSdat coc
WXZYXahafdat han
WaaaXYXamdat khong
VWaZXaabldat muc
QXacXYbZrdat qua
hWaaYaabWdat sach
VXaaXYbZmdat that
gWYZZZYZfdat the
eXYYYZaYhdata
eYcdhVfVSdate
VfcceYdWUdate .
YZZagaabXdate of
YZYZhaabYdate to
aYeYYZfaXdates
aZZbZZfcVdau
feaZWfXZVdau #
cdcgbUVXadau $
WWYWWakiZdau .
aXhXdWeYYdau @asking
iWaaYaaaYdau @health and units
ZcZZZYhaYdau @receiving money
fXYcYaYaddau an
YaYaZgZcYdau bo
bXXYbceeVdau co
ZcZYZYhaYdau duoc
gXaaZaaaYdau duong
hWZZefYYVdau ghe
bfYZZeZaWdau gio
fSYZbdZZfdau goi
XXXlZYXZgdau het
ZdZZgYZaYdau lay
ZbZZZZZZgdau long
cWYaZaYahdau lung
iXeYYZZaYdau may
bVaafaZbadau moi
gWZYYZZafdau mua
YcfjYZWZUdau nam
gYaaXaaaZdau nanh
XXYZkeZZXdau phai
cbgeYZXZVdau thang
YhYYYgYaYdau tien
aaXcYafaYdau tru
bVYehXgXVdau tu
aZgXbaZbXdau tuan
abZaagZYXdau xoa
fZWaWcYccdaug*
gYaaaaaaXdaughter $
hXZaZaaaZdaughters
ZfXYabYYedave
XhabYZbaYdave @giving money
bcWaXZWZlday #
igbWWYYYYday $
ZXgWXYcViday .
XiZaYaZaaday at
gbZZYaZbWday binh
gYaaYaabXday curoa
gXabZZaaYday dien
bXYbaZhaXday duoc
YiZeWXaaXday kem
iWZaZcaaWday khang
hWZZXdaaYday pass
WjaZYaaaXday rate
gWaaaaaaYday sac
YZZZgZabYday so
WfYjWZZbXday them
ZaZgZaabWday tro
ZZYZhabaYday was
hWZZYZbabdayc*
hWZZYZbabdaycare
gXaaZabaYdaycare $
eYbYbWWZgdays
iYYYfaaaTdays $
ecZcTXXYidays .
hbYZaZZZYdays ago
aYgXZdaaXdays in
YZZYXbaaidays left
XYaagabbXdays so
ZXYXZabbidays till
WaZYXaZfhdays to
XYYaZbbbhdays until
OoWeWUkWcdc
XfYcZXYaedc #
TvYYWYabUdc $
WdXgXYfZZdc @asking
ZZYfaaabXdc bao
aXaXZZgabdc hong
XWYZYYkZfdc k
ZYZYbZgZbdc ko
aYZgabYbYdc nhieu
WhaaZaabWdc tra
hXaZaaZbXdca
YZRWdZejcde
daYZiZZXWde $
aWfZfZZZXde .
fYXVXYifYde @asking
bXaaWZZZjde @buying
XfZZZiYYXde @games music and films
YgZbYZeZXde @giving money
eXZYbaXkVde @times and dates
aZZZZaYYide @travel
ZgaaYaZbXde cho
gSZcZZZXhde danh
aaaZXZgZZde doi
VhYacfYXXde lai
aaYZaagZZde lam
YZaaYZZjXde lat
YaZaYZZlXde mai
aZYZZZXgdde minh
bXaaVZZZkde mua
bZZhaaYaVde ra
fYaYXYYlUde sau
XbaZYZZYkde thuong
ZYYcXXdiWde toi
WfaZZiYYXde trong
aZZZZaYYide tui
YZaZjaZYYde vao
ZaZeZZfaVde xai
ZZZWZaiZbde xem
WdXXXdZaidead
YaYXYdaagdead .
YYYYZZZZndead*
YYYYYZZZndeadline
ZYZYYaZbhdeadline #
cYYYWdZZideal
iXaaYZaaYdeal $
VYZaZaabjdeal ?
TiYeVaYZfdeal*
WgaaXZaaedealer
aXfYYZZaddec
XYfZZaZaddec .
ZaegYWXXcdece*
UbehaWXYcdecember
WWgebYYZddecember .
gaZZYZaaYdeck*
ZaZZXZfZddefa*
ZaZZYZfZddefault
bbZYVZZZjdegr*
ccYYWZZZidegrees
XXZaZaabgdegrees in
YYaaYaaahdegrees outside
YZXaXqZXYdel
ZZZaZiaYZdel cai
YZZaZgaZZdel the
VfZZXeZZedela*
WgZZXeZZadelay
PTWZVwhZadele*
PTXaVwhZadelete
XXZbZkaaYdelete $
YZXYXgjZXdelete .
VZbbZiaaXdelete a
aaYZagZZZdelete all
XZabYfaaZdelete coffee
YZZaXjZdWdelete it
ZWZZZdYYkdelete my
ZZabYkZWYdelete that
VXYbXncZXdelete the
aaZZagZYZdelete this
agcaXXYYcdeli*
caYZXZZafdelivered
WbZZYabbfdelivered #
XhcbYZZaXdeliveries
XhZZZaabYdeliveries $
WiZZZZbbZdelivering
VhZZaZabadelivering food
gZYZaZaZadelivery
iWaaXZbbXdelivery $
ZZYZWjaaadelt*
ZZYZWjaaadelte
ZZYZWjaaadelte the
SiYZdZZabdem #
igZaTZaaUdem $
faYZVYZZgdem .
XgZaYaabadem @receiving money
YhZZYaabXdem duoc
WWbbjZaaXdem nen
agYZWZaacdem qua
iWZYYZabbdemo
fbddacUXUden
eaieXYWaUden #
heYXWfYZWden $
WWchWXabfden @times and dates
WhaZaaaaXden bu
hWaaXaabYden cho
jVaaYZaaYden do
YYbgaZabXden gio
iWaaZYbaZden khach
XXgZWXabgden ngay
gXZZXYaaeden pin
dbcbaVdZVdentist .
XZZaZaabgdentist appt
YaaaWaabgdentist is
XYZaaabbfdentist last
WYZbaaabfdentist this
iWZaXZaabdeo
gYZaZaaaZdeod*
gYZaZaaaZdeodorant
YZUVUhVikdep
gXaaZdaaWdep #
ZZZaYjaYZdep @deleting
ZZZaYkaXZdep khoan
TWbbWYbardep ma
iXbbYbaZXdep to
dhcWbYYYYdepo*
dhWXdYZYZdeposit
eiZaWYbaUdeposit $
agaaXabaWdeposit back
VhaaYaabYdeposit from
YYZaWZbbjdeposit is
gWaaZabbYdeposit on
iVaaYabbYdeposit to
XfaaZaaaYdeposited
XfaaZaaaYdeposited $
XegXZZaaYdeposits
gWaaYaabZdepot
XgZaZaaaZdesign
XhZZdYaZYdetention
fXaaYdZaXdetergent $
aXYZZgXfadi
jbXYdWaZXdi #
iVaaeXaaWdi $
LSVaejakfdi .
hWaeXYcYXdi @asking
aVZeVdaXhdi @buying
hXbaZZaaXdi @cosmetics and hair
VbeZdgXWZdi @family
ZVcbXcceZdi @feelings and greetings
kVaaYYbaXdi @gifts and occasions
ZeaYXiaYWdi @giving money
bcfZVWZXgdi @places
XfZZYbZZddi @receiving money
VbYZYfZZgdi @refunds and paybacks
XhaaXabbXdi @repairs and services
hXaaZaaaXdi @school and books
jWeaWcaYXdi @transport
aaYgYYXZfdi @work done for others
YZZeZgYYXdi a
hXaZWcaZZdi an
dYZZfXYgWdi ban
hVaaXdbaXdi bao
gYadYZaaXdi bien
XaZZYaaXldi bo
WXZeXdXZidi bot
ZaaZZgaYZdi chi
iTeZaXaXcdi cho
ZdbagWeWWdi choi
fYaXZfZZXdi chua
ZaaaZfbZYdi con
cUaXYeZXidi da
hTdYZXaZedi dam
ZbYlYXYZYdi dau
YgaaZZZaYdi duoc
XXeaebXfWdi em
XfZcaZaaYdi hat
lUeYXZbaWdi hoc
bfeYXXaaYdi kham
ZdZdYUUfedi lam
XbZaYZaahdi lay
gWZdZZaaYdi le
YZZZdYaWhdi luc
YaZaagZZZdi me
hdZaYYbaUdi mua
gXfXaYZaXdi nhau
YZYbcgaYYdi nhe
hWaaaZaaYdi phuot
ZhYcUZZXedi sau
oWabWYaaVdi sieu
VgaadYaaXdi sua
fXdaXYbaYdi taxi
XYafYYZYgdi thai
fXZYZZYZgdi truc
ZZZaZgZZZdi vo
hWbaZZabYdia #
agaaXZbbWdia $
hWaaYZabYdia com
YflbWcWUXdich
WhkWXaaZVdich #
XbgaZYabZdich $
ZaiaaYZYZdich .
WXjZXebaXdich cuoi
YZbhZYaaYdich gan
ZZgZYbaZYdich hom
cfYaXaabXdich thuat
gWXcYcabYdich vu
ZaWYgfaYZdich vua
iWZZbZaaYdict*
fYZZbZaaYdictionary
XgkjXZRYUdid
cdUUeYYZidid #
WmYYYZbbXdid $
WjdZYZZaWdid a
XWnkaZUcQdid i
gWfbZdWZWdid my
hYaZXcaYYdid not
WfdkXWWbWdid the
YYffZZZbXdid we
XbWXbiYXgdidn*
XbWXaiYXgdidnt
UYZaVgaZididnt buy
bfXbWXXZgdiem
WjaZYaaaYdiem $
XWaZabZakdiem .
iVbaZabbWdiem cho
WZaZaaZahdiem toan
gWaaZabbZdiem truong
iVabbZaaWdien #
iWfWbaWYcdien .
aXZZYZabgdien ca
gZWhXZbbUdien nuoc
WXaZXabbidien se
iWZYYabbYdien t
kUVYYfabZdien thang
XYaafaaaYdien thanh
aYgZaaZaYdien tu
dgYaXZabXdiep
gaccbXYZVdies*
gadbcXYYVdiesel
lVZZYabaYdiesel $
cVYXYZaakdiet
XXZYbaaaidiet .
XYZYaaaagdiet @feelings and greetings
cgXafXYZUdieu
jUaaYaaaZdieu $
YYaZfZabadieu chinh
cgZaXZaaXdieu hoa
XeXXbYfeWdiff*
YdXXZafbYdifference
aaXXaagbYdifference between
fXZZfZZZYdigi*
gXaaZaaaYdine*
gXaaZaaaYdiner
bWYaZUddhdinh
fZaaYabaXdinh #
kXaZYaaaXdinh $
TYaaYaaakdinh chi
dZYZaZgZXdinh ky
SYabYZbamdinh mua
fXXZdcZZYdinner $
YfWYfZZYddinner .
jVabYabbVdinner at
gXaaYaaaXdinner for
XYZaZabbgdinner next
aXZaXabbfdinner on
XYabgZabYdinner to
gWaaZabbZdinners $
ZhYYXdZZcdirect
WgaaZZaaZdirect @rent and housing
WgaaZZaaZdirect deposit
XhaaYaaaYdisability
daYYkXYYXdisc*
XWZbkYabYdiscount
WXaajYabYdiscount .
ZYiXYeZZYdisp*
ZZiXZZZaZdisplay
ZYgYaZaaZdisplay all
ZaZaZXZkYdisr*
ZaZZZXYkYdisregard
ZaZZZZZhZdisregard .
ZaaaYYZhZdisregard that
aiYcWXYXddist*
WkaZYaaaYdistribution
WjaZYaaaYdistribution $
YgadYZaaXdistrict
XgaaZZaaYdistrict direct
RihbaXXYadivi*
aYYXabYbhdivided
aYYYabYagdivided by
UnZZYabaWdividend
UmZaYaaaXdividend $
TeidXZZaWdividends
VkYaZabaXdividends $
ZaaZXZZYidiện
XhZaYaabYdj
bZVadWcXgdo #
jbWWdVXYfdo $
cbTZVcZbhdo .
ZaeXWgaYbdo @asking
fXaaaaaaYdo @school and books
XYaZZaZaido @weather and sport results
XaYXYaYaodo am
fZZYbYYabdo an
abYYaaYhYdo anything
WVeZafYYedo ban
YYdjZYYaXdo chi
ZdbdfXXZWdo cho
eRcXedXXfdo choi
UiaZYZYaddo cu
ZZZaiZaZYdo cua
dZcYgZYaXdo cung
iVaZaabbXdo dai
gXgXVhWaWdo dau
fbaZYaabWdo day
WfZafaZaYdo den
aYZaXkZbXdo di
XXhZYZZafdo dien
UWWiWWpYado i
fYWgZaZaYdo in
ZaaaZZYhYdo it
aaZZZdfYXdo ko
XXeWkWeWbdo la
XYZZeZZagdo len
XWaaaZbajdo luon
hXabYaabVdo mat
YYWcdYcYgdo my
gXZaZZbbYdo nghe
bYYYXYXifdo not
aaYbYgZZado ra
dXdXWXXgedo so
abZYYafaZdo tai
ZaaZZXbhYdo that
fYXdYZfZWdo the
fYYYYYdfWdo thi
aaaaYbZfXdo thoi
ahZYcYZaXdo tien
XWYaXZZZodo toi
ZbXYaahaYdo u
hdhbTVXYZdo xang
WZcWWYkYedo you
VdaafXaabdoan #
gZZaYYbaYdoan $
WgdaZZZaYdoan @religion and donations
WhaZZaabZdoan cho
mUaZXZbaYdoan phi
XdViccYZVdoan*
YdVibcYaVdoanh
WiaaXZbbYdoanh so
XcVjZcZaWdoanh thu
WWgYcaeWddoc
YaYZaZYajdoc .
WYVYXgfafdoc duoc
YZkZWYdZXdoc lai
YXaaXaZajdock
gWYbVdbbadoctor $
XYRgWZmXddoes
aaWhbZXaYdoes all
bYWcXYiXddoes it
YZXdbZgZZdoes my
ZZZYZahaYdoes this
WiYdYaZaYdog walking
aWTViabbgdoi
hcYYXXZYedoi #
YaYYfVXXmdoi $
kVabYZabVdoi .
hbZaWYaaZdoi @clothes and shoes
ZZXZgbcZYdoi @deleting
YZXYgZgZXdoi @savings and investments
dcXchXZZUdoi @times and dates
VXbbkZbbWdoi an
oVbaUZaZYdoi binh
bZYfccYZVdoi cho
XZYYgZiZWdoi danh
fWaaWdZYcdoi dep
XiYYXaXafdoi duoc
dZaaZXZYfdoi giay
aZYZhXcZYdoi khoan
ZXaagfaXXdoi lai
YZZZgZYacdoi len
heaZWZZZWdoi may
eaXWWZaahdoi minh
XZZZhaabYdoi muc
XXZZkabbXdoi ngay
ZZaZYaZZhdoi ngon
dWYYgYYXgdoi qua
YXYZhYeXbdoi sang
VjYZXYaafdoi soat
XXbaUabbjdoi tang
iXaaYZabXdoi tat
YYYabXZYkdoi ten
XYbajYaZXdoi thanh
YVYYgXgYedoi tien
eVaaedaZWdoi tra
ZZZYeZgZWdoi tu
hWaZXacaYdoi voi
VdZYVgZlVdoi y
dcVYeVcVgdoll*
YYaaXaaahdollar is
aWWZgWdWidollars
YYYaiYYYedollars .
ZZZYZbYbhdollars ?
aZZZZZZZhdolp*
aYZZZZZZhdolphins
eXaafZZaXdoma*
eXaafZYaXdomain
YgXZWdYZedon #
ZegYTaXXgdon $
XeeYXiXYXdon @asking
YZZZZZZajdon @family
YYZZZZZajdon con
XaYZYfZYgdon hang
aYiXbYZbYdon nao
diZaXYabVdon nha
gXZabZaaYdon nuoc
iXZbZYaaXdon phong
cXYYfXaXedon vi
cgdbccVWUdona*
VjacecWWUdonate
jXZZYZbaYdonated
jWZaZZbaYdonated $
iaWXadYZZdonation
jWZZZZbbYdonation $
iXZaZZabXdonation .
gYbaXabbYdonation was
XYgdZZZaYdonations
edZWVXXehdone
gaZZYZaZadone $
bdYYXZYYidone .
ehWdXXaaVdong #
YaVWUdaZodong $
cWUkgZWWadong .
cYYcXXaahdong bao
agXdYWZZcdong chi
gWZbaabbXdong dien
hYaaYZbaXdong gao
hYaaZYabXdong gas
gXXaYZfaXdong gop
edZZabZZVdong ho
jTdeYYYZYdong hui
XhbaYbabXdong huong
ZaWcaYXbhdong nao
YgbaYaaaXdong nat
gWZZWYZafdong phi
gZbYeYYaWdong phuc
gbZYZYbaYdong quy
ebhYXbaZTdong roi
nRXZXeabYdong thue
eXhUScZZgdong tien
XZZXaabbhdong viet
ifaaWYbaTdong xong
WhZdYcYZXdono*
aXWVRacqddont
YZaZZZYjZdont .
gbWZVeVhXdont @asking
dXYZXWYhfdont @deleting
ZaZaaXahYdont @games music and films
WYZWZdbYkdont @giving money
YZZZYYZmYdont @savings and investments
XddYXhYeUdont @wishing and planning
YZaZZYYmXdont add
iYaaaZZZXdont ask
ZZaZZZZiYdont bother
abbaZWYgZdont delete
ZaZZZYYkYdont do
eZabYXaVhdont forget
iYaaZZaZYdont judge
XYYYaZcYkdont let
ZaZaYcZfYdont log
ZeZaYgYZXdont need
ZZZaXYZlYdont put
ZaZaaXagYdont record
YZZZYYZmXdont save
XZaXaZbZkdont spend
hdZdZYYYWdont tell
ZZYZaeXhXdont want
ZaZbYZZgYdont write
cgXYYXZYfdoor
bgZaYZaaXdoor*
XhZaZaaaYdoors
iVaaYabbXdorm
fegZXVWYYdot
egWZaYZaZdot #
gXaZZaaaZdot lo
afWXeiaXTdoub*
bcWXeibXUdouble
YYZaXkZZZdouble .
ZaaaYgZZadouble @correcting
YaaaYfZZadouble @deleting
YaaaYfZZadouble entry
eYfZdVVcadown
lWZaXZabXdown $
gVgXVZZaddown for
gbZaXabbXdown from
cZfZcYYaWdown the
WXXZiYaZhdown to
bgZZYZaaYdown*
ZYZYYdZagdran*
ZYZYYeZagdrank
aZZZYZaagdrank #
dhYXdbXYXdrea*
dgYYcbYYVdream
iXaaYaaaYdren*
hXaaYaaaYdrench
gXZaaabbYdress for
XdgYZZZaYdresses
XgaZYZaacdrew
gaXcZbYWbdrin*
iWXcZaZZbdrinks
gVZYWdaaddrinks $
ecbVdXcXadriv*
ddXXdbeYVdrive
gdZZYZZaYdrive $
hZZaXYabYdriver
gXZaYZbbZdriver $
iVabXZabZdriver salary
WjZaYZaaYdriveway
WgZaaaabZdriving $
ZYZZaaZahdriving me
YfWYUhXgZdrop
ZZZZYaZhYdrop it
ZZabYfaaYdrop one
YXZbYlbYYdrop the
hZaaYabaWdropped $
gXaaYZabZdropped a
ffXYXYeYXdrops
hXZZXXZafdry
gXaaZZaaZdry cleaning
fWZZYZaaedryer
fXaaZaaaYdryer $
YWoXZYabYds
ZZiYaYZaZds chi
YVjZZaabads thu
hcWdVaXhUdt
jXaaYZaaXdt $
iWaZYdZZZdt .
VfYhaacSbdu
ecXXbgYaVdu #
VnYXVXXZidu $
TZYfcXfVgdu .
WiZYYZfaWdu an
aaYhaaYaVdu bao
ZdYgYaYaXdu duoc
cfYceXYaUdu lich
YYYXZffYbdu lieu
XYZZbegZXdu mot
ejbWZXWaYdua
fZgYUYZZcdua #
blXXcVZXbdua $
dVYYUgZYkdua .
habZXaaaWdua @giving money
hXabYXbaYdua bo
lUZaYZbaYdua cho
YhaaZZaaYdua em
ZiZZaZaaWdua lai
gXaaZabaYdua leo
TofbWZaaTdua minh
iYZaYZabYdua nho
WiZZYbbbYdua t
eWaagZaaWdua them
RgeXbYXfadua tien
iWbbWZbbXdua to
fbZZYZabYdua truoc
jTYZecZYXdua vo
caZbjUcWXduc
jWaaXZaaZduc $
ZWebjWXYbduc .
VbZZeZZaeduck
XfaZZeaZXdude
dTWXWZfZmdue
WYaaYabbhdue friday
XZaaaaaYidue later
XZZYaaabhdue next
YXYaXabbkdue on
jWaaZZbbVdue today
mWcYXcZYWdues
mXZZXZaZXdues $
ZjYZfXZZUdui
aiaaXZZaWdui $
biZZYYaaXdui @giving money
biZZYZaaXdui cho
WSaciiUdYdum
UVXXjeXfddum .
YZaaZfaaZdum cai
TXVSgYhmadung
iZYYiXWXZdung $
SUbXlWliSdung .
gadWVWibVdung @asking
YYYYfZYgbdung @buying
eWabUWXdjdung @correcting
VYYWeddVhdung @giving money
YXcYXZaZldung @groceries
ZaaaZahYXdung @subscriptions
YXaagaZaZdung a
ZaaaZahYXdung app
eZaaYYiYWdung cai
YYaZXagZedung chung
aaZbYZYiYdung co
ZYYYeibZWdung de
ZZZaYZYkYdung dung
ZaXabUXpWdung ghi
YZZZXYYoXdung lai
ZaZbYWYlYdung luu
ZbZaZZXjXdung nhap
eWacYYZUjdung quen
YZZbiaZZXdung ra
ZaZZaahZYdung sao
aaYYaaiYYdung the
YXbYXZaYldung tieu
ZZabYkZWZdung tinh
ehabXZZYWdung tra
YYYXZaaZldung xai
PjXdUYjYdduoc
YgXVWYZakduoc #
PtZZXZZbYduoc $
XVgVWefXeduoc .
URbkZZabfduoc bao
WhaZaaabXduoc boi
iXZeZXZaXduoc cai
ViaaZaZbXduoc chia
WkaaXeYaVduoc cho
ZdaaYZgbVduoc chu
ZZYYZZdYgduoc do
aXYYbajaXduoc gi
fWaZeaaaVduoc giam
ZdXZZZgaXduoc hoa
SqbbYYZZWduoc hoan
aWYWZZlacduoc hong
WXYYfaiZXduoc k
WXWTYYmZlduoc khong
ZXXWYZnYdduoc ko
ViaaaZabXduoc li
WRenZaXbZduoc may
WjaZZZaaXduoc mung
aWUkbbWbbduoc nhieu
aYcXaZgaYduoc nhung
ZXYYZeYYjduoc roi
XnaZZZZbTduoc tang
XgaZZbabWduoc thang
YfaZXYXYhduoc thoi
VeaYYaYahduoc thuong
YeZZZZgbWduoc tien
WWXWaabcmduoc tieu
YbZYaafbXduoc tip
TkZaXfcaUduoc tra
XfYZYfYbXduoc vi
aegYbeWXVduoi
adgZXdYZXduoi $
ecVfWbXbZduong
gaacXZaaWduong #
dhaZXXbaWduong $
dcYiYYZZVduong .
fYaaZZbaXduong bo
XWaYZZaZlduong huyet
fXaaZaaaYduong sinh
XdZaYfZaZdup
aWdgWjYXWdupl*
YXdgYYaaYduplex
ZZZaYkZYYduplicate
ZaZaYiZZYduplicate .
fYaaZaaaZdust @household things
kZZZXYaaXdut
XgZZcZaaXdutc*
cgYYeXZZWduty
iXaaXZaaYdyna*
iXaaXZaaYdynamic
WYaahaabXdysl*
WYaahaabYdyslexic
fVZfWZZYfdành
fXZaZaaaZdày
WhaaYaabYdân
nUaaYcYZXdây
YYcZZZaagdò
XYYZejZXYdòng
gZZaYcZZXdù
VWaafdXcbdùm
caZYWZmWXdùng
XiZaZaaaXdúi
gYaaZZaaYdĩa
ZdZibdUXXdư
gZaaYZbaYdưa
baYiaZZZWdương
dfZYcYaZWdưỡng
eXYZZZaYhdạ
RfbgVaeZadạy
gYbZcdWXYdầu
edZZXXhZVdẫn
XYaaZaabgdậy
YZYZXgZhXdẹp
XbZacZYYhdễ
ZehbXaXVYdịch
ZYZZZZjaYdụ
YYbbgYdZXdục
dYYZWYXpXdừng
bXZXaZYdfe
dWZZfZYYce #
aWWWedVcie .
XfYYYZaYge qua
ZYgZZaabae xem
eicXZVaXXeach
elaXUYZZYeach .
iXYZWZYadeach way
gaZaYZaaYear
ZZZaXdaXgearlier
aaaaXZaYgearlier .
XXUlYaXagearn
XYaaYaaaiearn $
aaWfaaZaYearn in
aZYfaaYbZearn more
WgbhUWWZfearn*
ZlafVYXaVearned
YoWWYaabXearned $
XZdgZZaaXearnings
VUZXZabboearns
VUZYZaaboearns $
hXaaYZaaYearp*
hXaacYZaYeasy*
fXZcZaaaYeate*
YfYfZZZaXeats
WfaaZaaaZebay sale
hXZaXdaaXed
bfaaYZaaYedge
SVaavXeYUedit
ZaZZfZeXYedit .
UXbblYaaXedit a
XYbahYbaYedit coffee
WYbaiZaaYedit rent
XZZbjYaZYedit the
mTdYWYYZdedit*
hWaaYaaaYediting
hWaaXaaaYediting $
gYZaYaabYedition
jVeZXZZaXeditor
gYZZYaaaYeditor #
WYcbnWcYVeduc*
VXcbmWcYWeducation
XXcXlXdYXeducation .
hXaaYZaaYegg $
ceXWaYYYieggs
ieZYbYZaSeggs $
YYaaZaaageggs .
aYaZWbabfeggs are
ZXaaXZaaheggs for
ZZZacYZhYeh
hXbYbWXYeelec*
YZgYYZYZfelectric bill
hYaaYZaaYelectrician
fYaaYaaaYelectrician $
gTXadYZZfelectricity
gWYYfZZZaelectricity $
gYaaYaaaYelectricity token
gdZaXZaZWelev*
gdZaXZaZWeleven
iVaaYaaaXeleven $
hWaaaZaaYelix*
iVaaaaZbYelixir
aXgXYdcYYelse
gVaZYZabcem #
kdYZWZZaWem $
YYaZZZYcgem a
YbZfXYYZgem be
beYYWaYZgem gai
fWXdaZfZWem lam
YfaaXZZZdem moi
nVeZXYabTem mua
hWaaZaaaYem muon
XZXXeXcbgem oi
dfZZYcaaUem tra
YgYZWXZZhem trai
XYYYYZaYnemai*
YYYYYZbZlemail
YYZaZaZaiemails
YYZaZaZZiemails to
YgZZYhZYXemba*
XgZaZdaaYembassy
jXaaYZaaYemer*
kXaaYZaaYemergency
gYaaYaaaZemergency fund
gWZaZbaaZemma
VjaaYZaaYempt*
WiaaZZabYemptied
WhaaZZabYemptied the
YYTbggUfXend
ZZaaZfaZZend @deleting
dVcYfdaZVende*
cVcYfdaZVended
dWYZgdaaVended @repairs and services
dWZZfdaaVended up
XXZZZabbiends
bfZZXdaZXenergy
fYaaYZbbXenergy drinks
gVYYXYaYjengl*
kVYYXYZYhenglish
XaZaYZdYfenglish .
hXaaZZbbWenglish @school and books
XYYfYYYibenou*
XYYeYYYibenough
YYZYYZZjdenough .
dadVVcefTente*
gabXWWffUenter
ZZeYYfZZYentered
kUjaXfcRRentr*
WYnWXcfYWentries
YZjYZdXYYentries .
YaiZZYaaYentries for
YZiZYbZaZentries from
nWVdYhbUUentry
nXZaVYaaZentry $
aZXYdhcWXentry .
gYaaYZaZZentry fee
gaZZaYaZZentry was
hVaaZaabZenvelope for
YgaZZaabYenvelopes
XhaaYYabYep
XYZZYZaZkepis*
YYZZZZZZkepisodes
YYZZZZZZjepisodes .
YYdafaabXepo
UcYaXqZXXeras*
VXYaYraYYerase
XZbbZgaaYerase a
ZZZbZgaZZerase the
iWabYYbbYespr*
hXaaYYabYespresso
ZaZaXZZZhessa*
ZaZaYZZahessay
iWaaXabbYetf $
ZkXYWYbZcetsy
WlZaZaaaXetsy .
VhaaZaaaZetsy deposit
UdYaeWdXeeuro
WXXgeZYZdeuro .
bVbWiXeXbeuro*
WXcYjXeXaeuros
XYXXjYgYaeuros .
iVVaZbdXdeven
fYZZcZaaYeven .
cfbWWXXbfeven*
fbYXXYYahevening
XdZYZZYcfevening .
gcZZYZaaWevening class
ZfeYYZaaXevenings
ZZhXXaXYfever
bVnYSecVZever*
fZhUVWfYbevery
YYgYaaabZevery gig
YfVXYYgbcevery month
ZVodVhWXVeverything
YaYfaeYZZeverything .
YYjWZdYbYeverything @asking
eXgYZYaaYeverything for
WXheYeYZWeverything from
XYhXZeYbZeverything i
YYhZaZaaYeverything over
YahaaYZZZeverything with
ZgcYWXaacex
WgaaaZaaZex paid
ddXZVXZZiexam
jXaaYZaaXexam $
gWabZaabYexam fee
XeZWWXlXbexam*
YZYYZZlZYexample
WfcYYZYZeexams
fVYVVfdXgexce*
bYWVXfeYhexcel
YZZZaZWZlexcel .
gXXXYZXaiexch*
gYYXYZXahexchange
ZaYXaaXaiexchange rate
bYZZYZZjYexit
bSifYYdTbexpe*
YYXYZbaZjexpecting
YYZZZbaZhexpecting $
kTabecdWRexpense
gWWbcddXWexpense .
jYXZYaaaZexpense list
gXaZYdabXexpense of
SalhUXfWXexpenses
WXkdXXgXXexpenses .
cVWhVXYajexpensive
YYXfXYYakexpensive .
hXaaYabbWexpensive but
fYXXYZmYXexpl*
ZaXXZZmYYexplain
YZXZYYgYiexpo*
YZXYYYfYiexport
YaZZaZYahexport to
fXaaYbaaZexte*
ZlXZXeYZVextr*
alXaYeYZTextra
YhYYYeaaXextra $
YfaZYZabaextra @receiving money
WkZZaZaaXextra @times and dates
YfaZYZabaextra @wages and income
XhZZZZbbYextra hours
YgaZYZabZextra income
iXaaYZaaYeye
gZZaZZZaYeye @deleting
fZaaZZaaZeye drops
gYZZXbZeXeyeb*
fYaaYZaaZeyebrows $
gWaacZaaXeyes
fcYZXYZZdf
jWaaYaabXface*
jWaaYaabXfacebook
cXYZYcZZhfail*
cYYZYcZZgfailed
XZZaZZZaifailed #
aaVbaWWcjfair
hYaaYZaaWfair $
VbZeXYZZjfair .
gWaaaZaaZfairy $
dgXeWaZaVfami*
gaaZYZabYfamily $
geZZYZaZWfan
UZfjVXaZcfar
XYfgYYXZefar .
aaYYbafZZfar @refunds and paybacks
fYaabZaaXfare
fZaaZZaaYfare $
hbdYXZZbWfarm
hWZZZabbXfarm $
gWfYYaaaYfarr*
gVgYYaaaYfarrier
eYYZXYYYjfast
dYZZZZYZgfavo*
jbZYXZaaXfb
eWafWYYZefeb
gYZYZaabbfeb $
YZfeZZYaXfebr*
YZgdZZYaXfebruary
YZgdZZYaYfebruary .
hfZXdbYXSfee
ieXZabZZTfee $
ZbYZgdZZWfee .
gWaaYabbZfee at
iVZaYZbbYfee for
WgZaYaabZfee from
aXZafYbbYfee was
afdeWYYZWfeed
iWaaYaaaYfeed $
hXefeWWYTfees
hbZZWZaaYfees $
gXdeXYYaXfees .
gXaaYaaaZfees for
YYZZaaaahfeet
dWZZXbZYifell
ZYaaZaaZffell in
eXaZYXaZhfell off
jWaaYZaaYfelt
gZaaXZbbYferry $
WZZafcaaYferry was
YXZZYZZZmfeve*
ZXZZYZZZmfever
XXZZZaaZkfever #
XYaaZaaagfever .
XZaZZaaaifever of
fXaaZcaaYfield trip
YXZYYZddffigu*
YXWWfWgZgfile
YYXYZYfahfile excel
iUYZeeZZVfill*
hVZaceZaWfilled
gYaaYZaaYfilled the
fWcYbYZZcfilm
gaZaXZbbXfilm $
idgXVYYYVfilt*
iYhYWZZZWfilter
iVhZXZZaWfilter $
chTYYVcadfina*
fiXXUXYZgfinally
eaXYVZZZifinally .
ajZZYYbbWfinally @giving money
cgZYZZabWfinally @wages and income
YYYYfZgZXfinancial
YZYXfagZXfinancial freedom
UWkWWXhbefind
UXgZXaZaifind $
YYhXYXgcXfind the
gaWXadXdZfine
kVabYZbaWfine $
bXZaZfZbYfine i
jVbbYaaaWfine of
gXaaZaabXfined
ZYfdZZZaYfines
dWXZcYZYifing*
cWYYdYZZhfingers
WgXYXYZeffinished
kWZZYdZZXfire*
iXZZYdZZYfirewood
WZeYXYYgefirst .
bgZaXZbaYfirst @wages and income
jWZaXZaZYfirst aid
hWYeYaaaYfirst half
gXZZZbbaYfirst one
hYXXadZZafish
gXaaZaabYfitted .
gaYYfYZaWfive
gYabZaaaYfive of
WbdXkZdWVfix
YZZafZaaZfix it
ZZYZiYbaYfix the
ciZZVYZZbfixe*
bjZZVYZZbfixed
WgbbYaaaZfixed a
hWZZXZaZdfixed the
dgXdWXZZcflas*
WhXeXZaZaflash
WeXWacZZfflat #
XZaZZaaagflat is
gXZZbZaaXflat white
afYYWXbccflat*
hWaaaaaaXflatmate $
XfaaaaaaXflatmate sent
XgaaaaaaXflatmate transferred
faWXcYWYhflig*
fbWXcYXYfflight
gZaaXZaaYflight $
WYZaZZaajflight lands
ceZYVYZagfloo*
beZYVYZagfloor
VfaZWZaaffloor .
fXaaYabbYfloor @rent and housing
gYYYYcbbXflor*
eVXedYZZbflou*
eVXeeYZZbflour
gYaaYaaaYflour $
WeXgeZYZXflow
fWWXfcYYcflow*
fWWXfcYYdflowers
eVZZWeZafflowers $
iWaaYZabYflowers for
dWZYYZaahflu
XYZZZaabhflu .
gXZZeZZaXflye*
gXZZeZZaXflyers
faaaYZaaYflyers $
hXZZdZaaXfoam
XiZZYaaaZfocu*
XiZZYaaaZfocus
XhaaZaaaXfocus group
fYZZXZYZgfont
eaaXUfZZdfood $
gWaaYabbXfood came
hXYZZZbbYfood for
bZfZZZZbYfood last
bYfbZZabXfood this
gWZaYZZadfoot
icZYZaaaVfoot*
fbZZbYaaXfootball
fdaaXXYYcfor
hdcXWVXYffor #
YZfUZZlZWfor .
cZcYXYZZgfor @baby things
dbZcTcXZffor @car fuel and parts
hZYYVcZacfor @drinks
gZeXfaXYTfor @family
hYcaXYZabfor @hobbies and garden
faeZTcWXefor @meals and snacks
fbXabXYZcfor @school and books
gZfXWXZYdfor @sports
gYbdYZZZXfor @travel
decaaYYZVfor @work done for others
fbZXVWcbffor a
hWZabZaYbfor all
aXZYZcZaffor beer
gXaaYZaaZfor being
hWaaYYabafor cat
bfYZZabaYfor christmas
fWZYYZbbdfor clothes
gWeZYaabXfor dad
baXZXZaagfor dinner
ZgdYYYabWfor dog
gWbYYZZacfor games
gWZdZaaaYfor going
XjZZaaaaVfor her
VhYZYaZYffor it
fXXfYaaaYfor july
bccgXZZZWfor june
VfVcgXgZWfor last
gWeZWgYYWfor lunch
UhaeeXYZWfor march
ffUdXVdXcfor me
ZiaaXZabWfor mrs
dXZahYaZYfor mum
dabbUXZdbfor my
XYXYZeZhcfor now
hbacWZZaWfor october
hWZZYZfaXfor one
gXZbYZaaafor paint
gUXbXcZaefor parking
YaXiZaZbYfor q
hWcXYZZadfor saturday
ZgcYXcZZYfor shoes
fXaZXZaacfor snacks
XgZZZaabZfor teaching
gWaaZaabYfor tom
geYZVYZabfor two
ZXZZfabaYfor unit
fbZaZZZaZfor vitamins
gXaZYaabZfor water
cXUWaXZkfforg*
cWWYVZXlgforget
YZZaZYZbgforget .
YYabZcZfXforget about
YaaaaWZjXforget it
kaabYYbWVforget taxi
ZaZaYZZkXforget that
VZbbaabXiforget to
YYbbfaZZYforgot a
fVYZVcbYhforgot to
dWZgYabaXform
eWXXfYhYZform*
dXZagZaZXformula
hYaaYZaaZformula $
geYZYZaaXfort*
XfZaaaaaYfostering allowance
XgVWeeWfYfoun*
ThWWdfWfYfound
WnZZeYaZTfound $
WdZZXcZZffound a
haaaXYaaXfoundation
fgXYYWZZcfour
ggYYWZaaVfpt
bfaZYZaaXfpt $
hXaaYYabYfram*
aZZcfZZaYfrancs
cdWUWheVcfree
ecWXTfdWcfree .
iYaaWXbbYfree but
YZYXfahZXfreedom
YZZYgafZXfreedom .
VjYfXZYaXfreelance
XiaaZaZaYfreelance $
ZYaZXaZajfreezing
ZYaZXaZahfreezing .
cXYZbZYZgfren*
dXYYbZZZgfrench
ZfcaXYYZcfri
WgZaaaaaZfri $
YdbafaUWdfrid*
ZccYfaUXefriday
YeXYVZabifriday $
WXZaYabbhfriday at
dcXXUcbebfrie*
WhabaaaaWfriend gave
gYaaYZaaZfries
WieaYaYWYfrom
fZdbaUbWafrom #
UjdWebXYXfrom @family
XdfaXYXZefrom @people and firms that pay
ahYYXbZaafrom @places
XhZaZabbXfrom @receiving money
YbYgZaZbZfrom @school and books
VgdcWYYZdfrom @shops and brands
YReZchbVdfrom @times and dates
YggXZYZaZfrom @wishing and planning
VhYgYcYaVfrom @work done for others
UlaaYaabWfrom a
XfdcXZZZYfrom amazon
XiYaZabbXfrom anna
YYgXXYabffrom april
WgaaZZaaZfrom aunt
WdXZhaaaXfrom dad
WgZaZaaabfrom grandma
aYaYXYabhfrom june
ViZaYZaaafrom kevin
aYYgaaYbZfrom lessons
XhZaZaabXfrom linh
jYXYcWdZYfrom me
WjdYZZabVfrom mom
YYcZcfZaXfrom monday
VkYabYZaafrom mum
RnZYXabZcfrom my
YaZZYaabgfrom next
eXYXcYXYhfrom now
XgZaYZaabfrom priya
WjaaZZbbVfrom selling
WiZaZaaaYfrom side
YXXZhdaaYfrom sunday
ZffcYYaYVfrom the
YgYaZabbYfrom them
WgZZZZaacfrom tom
VjZZZcZaXfrom work
biYYXZdaWfron*
bgYZYZdaXfront
hcXXVaZadfrui*
iaXXWaZadfruit
jVaaYZaaZfruit $
gYaZXabbYfruit was
fVZZXZZagft
baaefZWWZfuel
eTYYieaaVfuel $
hWaZZabbYfuel for
ViZZaabbYfuel payment
ZafYaaZaZfuel stops
akWbYWcXZfull
YgZaZZabZfull $
XiaZZaZaXfull set
aXZhhXaXWfun
XYXghYbYYfun .
lbYYZXZZYfund
lWaaYZaaXfund $
kXaaXZaaXfund .
ZZZZcZZYgfunn*
ZZZZcZZYgfunny
ZZZZcZZYgfunny .
jXZZVZaacg
fXaZZabbZg #
kZaaWZaaVg $
ddaXdfYYSga
XXZZgZaadga doi
gWZaYcaaYga giuong
bWaafaabWga la
fXaaZZaaYga nuong
YgaaXabbZga r
hVaZeYabWga ran
gXZaYZbbYga xoi
gfYZWYZabgac
afYYWlZXWgach
cfaZUaYYfgai
YXaaaaYaggai #
WXaaaaaaggai chay
WjaaaZabWgai cho
XYdZYZaaggai con
VjaaYabaXgai dua
ZWaZaaZafgai duoc
YYZaZZZZjgai ghi
WhaaaaaaXgai gui
XXaaaaaaggai hoi
ScZZYeZahgai tra
WiaaZabaWgai vua
fXaZZaabYgal
gbWfYbVXcgame
jbXXXYZacgame $
XYZZZabbggame starts
fZeYaXYYcgames
cXgYYZZZcgames .
dVfdaZZWagan
nWZaXZbbWgan $
VWgbdWXafgan day
WZgfbdWYWgan nhat
kVaaYZaaXgang
iWaaZZaaYgang tay
hbZaXYabXganh
gcXXZbXXegao
iWbaXabbXgao #
kcYZVXZZagao $
XZYZWcZZlgao .
ebXXdVXXjgap
WYabXaaZjgap luc
aheXaXZaUgara*
bgeYaXZaVgarage
afZddXYZVgard*
gXaaYZbaYgardener
gXaaYZbaZgardener $
VjZZYabbYgardening
gcXYUdaZcgas $
fXZaaaabZgas and
VaaaYbabhgas is
iWZXaabbYgas thang
ZgZYWXYYigate
ZYaaYZaaggate $
YXaaaaaZhgate closes
ahZYXeZZWgau
gWaZYeaaYgau bong
egcVdYYYVgave
hdXZhXZZUgave $
biabXXbaUgave back
iWZaYZbbYgave her
iVaaXcaaYgave him
hXZaYaabYgave linh
PlbWcbaZagave me
iWZaYaaaXgave mom
kVaaZbaaVgave my
facYcZaaVgave the
TmaaXZbbXgave us
ehZZWaaaUgay
hdaaWZaaUgb
gcaaWZaaVgb $
XYoXZZaZWgd
lWZZWYZZdgel
lWZaYZaaYgel $
hcYZXcaZWgene*
gXaZYdaZYgenerator
faaaYZaaXgeor*
ZTcURiecjget
XZYZYZZalget $
YZZXaabafget a
abaaZZgYXget it
XVbXZZZbkget paid
YWYZZleZXget rid
ZYZaZhaZYget shot
cXYZXgYZfget the
hWYcYZaabgets
cWZYXZfZdgf
fcXUZaVZkghe
kVaaYaabXghe #
efYYdVYYcghe $
cacWUbXWnghe .
XhbaYZbbWghe cho
hXabYYbaYghe nhua
VYZZWYaapghe so
ZgaaXZabXghep
YTdScehiUghi
UUVYWlgWkghi #
lYWYhcWXTghi $
ZUVWZbdqWghi .
cceXXRfYdghi @asking
dYhYWXYZdghi @bills phone and internet
fXhYXXYeWghi @car fuel and parts
XXWaVdiecghi @deleting
TVZdgYacdghi @family
XWXZWcdchghi @feelings and greetings
pSaXUYgdWghi @giving money
cUfbaceWXghi @groceries
eYiZYXaYXghi @household things
eZkXXWbZXghi @meals and snacks
hcYXVWhXbghi @receiving money
YZiXYYeZaghi @rent and housing
aaYZZZiZZghi @tools and materials
TlaYVefYXghi @wages and income
cWhYbXXZcghi @wishing and planning
YaZaZajZWghi bang
ZZgYcWWhXghi cai
mVWYVagYZghi chi
kTcZVWfeUghi cho
VXfaoXWYXghi chu
ZagYaZYcXghi chua
YYaaYZZajghi con
XXgXehXYXghi du
ZXaYaYgYeghi duoc
ZZjYYYWhWghi gi
efZcbTRYhghi giup
gYWZbbeYXghi hom
eYcYWWgdWghi khoan
ZaYZZZjZYghi kieu
YZeaiYXYYghi la
lVZbdbYWXghi lai
VWZbjfXbWghi lon
XYeYbdfZVghi luc
XddZYfYaXghi luong
aZjZZYYaXghi may
XYabjYaaXghi nguoc
YYZaWdYfcghi nha
WWZZhheWWghi nham
mVabXYZbWghi nhan
YZgZaZZaZghi nhung
cZXXbajaWghi no
YaZaYaXnWghi nua
XYeXWiecVghi roi
XZZajXdYXghi sai
ZaXZYZnXWghi sao
ZaZaYZZjXghi sau
eaYZZZgZXghi the
YZdaiYZZXghi thieu
UoXaWXfZYghi thu
VYkTYfkVXghi tien
XZYaZjZZZghi trung
dWZYfZfYXghi vao
dVWXgWfdXghi vo
ZaYZZZdgXghi voi
ZZabYiYZZghi xoa
bgZZXaaaYghtk
baYYWZZYlghê
ORpWWamcagi
QSmWaZoXagi .
XYhXaaeaXgi cho
ZagYaZYYbgi chua
XZYbYaYajgi co
ZYWaXfgbYgi het
ZZkXZZZbXgi ma
YZgYZaabYgi nhi
XZiaaaZbXgi o
YZlYaZXaXgi roi
ZZhfXXXaYgi the
XYhdXYcaXgi vay
ZZYVeXbXlgia
beYZXYYZggia #
daXXcWZZigia $
edcZjXWWTgia .
dWZYYZZaigia @feelings and greetings
ZXYYbbZZhgia @groceries
gXYZdbZaYgia cai
WgYfdZXaVgia dinh
nUaaXZYbWgia han
YXabXZZaigia ma
YYYYeYhYcgia roi
YkYZYabcUgia su
ZWaaXaabhgia ve
TUZaZZbbngia xe
TgYgdUWXigiai
ZibZXabaUgiai #
YhaaZaaaYgiai khuyen
XmZZYaaaVgiai nhi
gaaZYZaaXgiai phau
WSaZWZbbrgiai thuong
WXbgiXaZXgiai tri
cUbceVWYjgiam
oVZZTbcbVgiam #
WXXffZZbagiam .
YaZbfYaaYgiam @deleting
YXaZaaZaggiam @receiving money
VeZYfZYYegiam can
ZUbaQabbngiam con
WWZYZbZblgiam duoc
aWZZaZZZjgiam gia
WZYbiYbaYgiam khoan
iYZaYbabWgiam tu
kXYYWbZYcgian
ecfYYZZZVgian*
YbjabcXSZgiao
eWXYYcZZigiao .
cSoeZeYVSgiao dich
YZZZXZZakgiao dien
UWbdmWeYVgiao duc
VlZaYZZbXgiao hang
ZYZaYfaaZgiao thieu
feabZXWXbgiat
XhabYZbbXgiat #
kcZaWYaaWgiat $
agZaVYZaegiat do
hWeYXaabYgiat la
bfaaXaaaXgiat say
ciYYYZaZYgiau
jUZagZabTgiay #
eeZZWeZaVgiay .
gXacZZbbWgiay bao
fYaaYZbaYgiay da
gXabXaabZgiay nham
VZZaWZabkgiay so
fTeZfYZaXgiay ve
iWaaYZbaYgie
ggYaWYaYYgieng #
eeWXebdYSgift
hZZaYXaabgift $
gWZZacaaYgift .
afaaXYaaZgift card
iUaabZaaXgift for
UkZabZaaXgift from
gYZaYaaaagift money
XiabYZaaWgift of
efgYVYYaWgig
fdZZXZaaYgig $
WjZaZaabYgig .
ZYhYaaZaYgigs
YZiZXaaaZgimm*
YZjZYZaaZgimme
bXbcUWaZkgio
dgYXYZZaagio #
agXYUXZZkgio $
TXbdUaccjgio .
ZZYYaZZaigio cap
YXYdZbZZfgio con
VVYeaabahgio da
aZaWaaYbfgio doi
gWZdZZbbXgio gui
XYZYZaaajgio kham
XYXbZYiXegio lam
bhXXYaZabgio moi
WYaaXaaZjgio nhe
jWaaZZaaXgio ong
WYZZZaaaigio phong
WXaZZabZkgio ve
ahYWTWgXigioi
WiaaZabbWgioi $
VVZYXZhalgioi han
cgaaWaacVgioi thieu
hSbWUehYagion*
hSbWUehYagiong
jWabYZaaWgiong #
jXZaZZZbXgiong $
ZZaaaagaYgiong duoc
XZZbZgZbZgiong nhau
ZZZaaahZWgiong noi
YgYZbXZacgirl*
YgYZcXZabgirls
gXaaZaaaYgiu @family
gXaaZaaaYgiu chau
efXYZZbbXgiu xe
UTedegSZfgium
dVaXcYaZhgium #
VcYYXfZZhgium $
RXacfhTbfgium .
XZZbYZabhgium @times and dates
ZYfZWZZddgium cai
aabWZYZaggium may
YYbfZcaaXgium tien
cYUYcecbbgiup
SUUdfffacgiup .
XdWfXcWgZgiup anh
XeaafYZaXgiup bac
XZYcgcZaYgiup chi
ZcZZaZfaXgiup duoc
dcTWdcYbdgiup minh
gYdcWZZaYgiup tien
XXZZYdZfcgiup toi
lWYZdXZaXgiup viec
YaZefYfVWgive
dfaZYYaaXgive $
XYYYkXeaXgive .
TbehUZeYagive me
aYZYYgZZdgive the
WdZZgYZZbgivi*
XcZZgYZZbgiving
fWXaaXeXcgià
gYXZYcYXdgiày
ZWWWdYbblgiá
gYZaZaaaagiò
XVcdaeVYfgiùm
haYdXaZaXgiả
VdYebWYYhgiải
eWXccXYZggiảm
dfaZYYYYbgiặt
iWbYXdYaZgiống
gZbZZaZaWgiỗ
XYabVYccigiờ
faYXYYZdcgiữ
jabYVZYYbglas*
hWaaYZbaYglass
hbbYWaYZbglasses
gWYaXYaaeglasses $
hWZcbaZaXglaz*
fYZcYYaaZglaze
fUZZeeaaVglov*
fUZZefaZWgloves
kXaaXYaaXgloves $
hWYdcYZZXglue
gYaaYZaaZglue $
WSXYZigeZgo
aYaaXZjaXgo #
dVZZeiYYWgo $
aTWbVebffgo .
aaYbaYkYWgo @asking
YYfYYXahYgo @refunds and paybacks
YYfYYXahYgo back
YYYZXkfXYgo cai
aaZYZZiZYgo dau
ZabYZYkXXgo gi
ZYfWdYfYXgo in
XZXbXmZZZgo khoan
YZaZhXZgXgo lon
XXbbjZZaYgo nguoc
ZaaaeXXgYgo nham
ZYXfaZZZdgo over
YZZaXnYYYgo ra
aaZXaZhZYgo sao
XYZZXaeaggoal
YYZaYaaaigoal is
YYaZaaaahgoal*
YYaZaaaahgoals
YYaZaaaahgoals .
fcYYXZYYegoat
fahXaWYXagoc
hXabYaZbXgoc #
XYZZYZYdjgod
YZaaZaZafgod .
ZZaaZZZZggod bless
TTTehfaWjgoes
ZYZYYgZZcgoes .
XYZYWbbbjgoes @repairs and services
YZZZhZZaYgoes in
ZZYiaaZbXgoes on
YYXcbYZaggoes to
YZYYhZfaXgoes under
XYZYWbbbkgoes up
fXaaYZbbYgogg*
gXabYZbbYgoggles
gdZVYZYXegoi
dhXYTXXYkgoi #
gcXZdWfaTgoi $
aXaZYZabhgoi .
lVaaXZaeWgoi @family
TfXbbXWZjgoi @giving money
fXaaZaaaXgoi @people one pays
TgYcYYXZjgoi cho
dWaagZZZXgoi co
hWaaZaaaWgoi con
hYXZYcYYcgoi dau
iWaaYabbWgoi tho
hZYdWYaZZgoi ve
ZfaaYabaXgoi xe
eUVgWcXYigoin*
eVVgWdXYigoing
XaZYYcaZhgoing to
YccbhUgYSgom
ZYXfdZZaZgom lai
ZabZYZgaXgom nhung
WfYZdaabYgom tien
XffZXcZaWgon
WgaaZaabZgon lay
cfUebeXWYgone
XjaaYZaaYgone $
iZXXbdYXagone .
YhbUWYYYkgood
VYZaZZabjgood deal
YYZaaaaYggood evening
cXYZaZaZggood morning
YXZZaZaaigood night
eWXccXfYagoog*
cXXdaXfYbgoogle
XbZZYZaZjgooo
XXZaZZaajgooo .
fbWcdaaXXgop
ggYWaXZaZgop $
gWaaaaabXgop dien
VgYgYYaaZgop lai
gWaaZaabYgop mua
gYaYZaaaZgop quy
YjaZXZaaXgop tien
aXaaZfaaYgop xang
hVZZZcaaYgop xe
gfbUXaZYbgot
jUYZXXabggot #
RoXZgYaZWgot $
ZZbYZZgaYgot .
dbXYXZXbggot a
iYZZYZabYgot back
gXaaZaabXgot drinks
gXZaaaaaYgot gas
dcXYVgXWfgot it
kVaaXZabXgot lunch
VgZZZZdaZgot money
gfYZXbaaVgot my
iWaaZZaaXgot myself
gWZaZZaaagot one
SkfYZYdaVgot paid
gWaaaZabYgot robbed
gXZaaZabYgot stung
YgaaeeWWXgrab
iXaaYZbbXgrab #
ZbYXfhYYWgrab $
dXgYWbYZbgrab .
YgaZYabbXgrab food
efZZXYaaWgrab*
gdZaYYaaWgrabbed
gXZXYeYZdgram*
dhWdYYXXagran*
XibYaZZbXgrandad
gYZcYZabYgrandchildren
XfaZaaabYgrandma just
XiaZYaaZZgrandpa
hWaaYZaaZgrandson
gWaaZaabXgrandsons
UlZfXZZZWgrant
XgaaZaaaYgrant $
XgaaZZaaZgrant first
ZeYfXYeZWgrap*
ZZZgaaZaYgraph
ZZYgaaZaYgraph of
XcfZdYYZYgratuities
gXaaYZaaYgrave
hXaaYaaaYgrave $
hWZZXYZYigrea*
fYaaZaaaZgrease
fYaaZaaaZgrease $
fXZZYZZYhgreat
XaZZYaaZigreat .
cfZZXYadXgreen
fcZZYZaaYgrin*
gaaaZYaZYgrip*
fVWgecWWYgroc*
eWWffcWXZgroceries
fTdWceZYagroceries $
fdXiWYZZXgroceries .
aheYXYZaXgroo*
XgdZYZaaYgroom
fXdZZZaaZgroomer
ceYbYVZbegrou*
aecWaWaXggroup
YYZYYacZhgroup .
hXZaYZaaZguard
XfYaYeaZZguest paid
acYaWaZagguests
fgaWYZcYXgui
VcXWZiYZggui #
aqYYVXZZZgui $
gXYYdWdYbgui @family
WiZaWYeaagui @hobbies and garden
fVYZeXYadgui ba
iWaaZZaaZgui ban
ciZZYZbbUgui cho
hWaaYaaaYgui do
fXaaaZabYgui em
XgaZYabbZgui gop
hWZaYYZfYgui hang
ehYZUZdZVgui lai
VkaaWYfaXgui len
hQaYjXdYZgui me
TfYYYZbaigui minh
VljWXWYaYgui tien
pQZYWbbbXgui tiet
fbYiaXYZTgui ve
kZYeWZZZWgui vo
iVYYecZZZgui xe
fbXYXYkYWguid*
edXYXYjYWguide
YZZZaaiZZguide .
YbaaYfZZbguitar .
gXZeYZZZYgulp
gXYeYZaZYgulp .
gWaZXeaaXgum
hXZaYZaaZgun
hXZaYZaaZgun $
gXaaZaaaYgung
bUZYhYaafguon*
bUZYhYaaeguong
fXaaZZabZguy .
WiabYZabXguy @giving money
XfabYZabYguy gave
XfaaZaaaZguy in
egZZWXZacguys
jWaaYZaaYguys $
iWZYYbbbXgym #
gWYZYeaYcgym $
XYZafZZadgym to
fZaYdbZYWgà
TUkXZYhcbgì
gcZYXYeaXgói
ZWWVcWjfagõ
gXaaYZaaYgăng
adZZXhZYXgạch
gWdcXZXZagần
eYZZXYZZigặp
aWZYYZYZngọi
gaYZZbYZbgội
YWXfdZZacgộp
cfcYabXaUgởi
bdYaWkYXXgỡ
bbVZYbYahh
bbXXTbZZmh #
gcaadYZaTh $
YUbfWXYYnh .
VgZaYZaach @receiving money
fYXYTccZfh @times and dates
XgaaZaabXh duoc
hYYZUcYaeh sang
ccVcdYdWaha
bVXdXWfXjha .
XfdZYaaaYha @giving money
VgZaZZaacha @loans and debts
fWZaZcaaYha giang
iaZdWYZaXha noi
VmdYYaZbWha tra
keXUcbVbYhad
WgXYbXYZihad $
haYacbYaThad a
hZZaZaabXhad lunch
ZgaaYZaaYhad my
fYZacYZZYhad no
paaaWYZbShad to
ddVXaZbVghaha
ddVXaZcWfhaha .
cdbZfeVVVhai
gXYgXYaaXhai .
aZeZWgYZZhai @deleting
edYeWXdaVhai @family
fdXXacXYbhai @health and units
cZXXccXZfhai @times and dates
XfZcYaabYhai bao
aYfXaaabZhai dua
UecYeZZaYhai gui
WXfZgXabahai la
YZYbXjZaZhai lan
hfaaVYaaVhai nguoi
gVacZZaaZhai ong
UiYZYeabXhai phong
bZaZfYabXhai san
gYXcYZbbXhai tieu
hYaaWZbbXhai to
mWccaZXYThair
gaYZYaaaYhair $
gYaaZZaaZhair @cosmetics and hair
jWaZZXabZhair @rent and housing
iWaZZXaaZhair removal
gYaZZaaaYhair trial
hUcYcaYXchaircut
iWYZeYZZahaircut $
YYZaYaZbhhairdresser
ggZXbUbWZhalf
dgaZXZaaWhalf $
bYYZfXbabhalf .
agXZYbYYchalf @times and dates
haZZbZZaXhalf a
XgZZdcZYWhalf day
eibcVWabUhalf of
hVZacZZZahalf price
gZYeXYZZbhall
fdgXXYZZWhall*
eXfYYZabYhalloween
kZZaXZZbVham
gYaaZZaaZhammer
adXZZUeVihan
faYXXaZafhan #
dgYYWYYZehan $
abXYiYXYehan .
hWfZZZZbWhan bao
bgaaYZaaWhan cai
gcaZXaaaXhan lai
UVYhUYhYjhan muc
igYYYXZZWhand
hcZZXZaaWhand $
ahaZYZaaWhand .
efXYVWfYchand*
WhZaZabbYhands $
ddZXUddbZhang
hWYZXWYZjhang #
ffcWVXVYghang $
gUfbVaWeahang .
gWZaaZaaZhang @shops and brands
gaZaYZZbZhang cho
SmZbZZdZVhang duoc
fXZdaYaaXhang het
ViaaZZabYhang hoan
XXaZgZZhWhang on
fdaZVdYYXhang rao
ZZZaZiZYYhang roi
kUZaaZaaYhang shopee
cZaYXYfZdhang thang
WhbaXZbbYhang thanh
YYYYaYiachang thi
aiaaYZZaVhang tra
ZdYZZXaZfhang ve
ajZaXcZaUhang xom
fdZaXZVYghanh
oTZXWZaachanh $
cfYZWYZZdhanh .
WjZZZabbXhanh @giving money
fYZeZZZaXhanh @loans and debts
XXaaZaaahhanh @wishing and planning
XgaaZabbWhanh cho
XXaZYaabihanh con
ZZZfadZaWhanh no
gXaaeZZZXhann*
gXaaZaabXhao
gXaaYaabXhao hao
iVaaYaabYhap
cbVWWeeVhhapp*
XfZZZfdXXhappened
bbZZZYgZYhappens
fXYYYYZZihappy
XZYYaaaaihappy new
gVZZXdZZdhard
XcXdUbVakhas
WWZXYZZenhas #
ZYaaZaaZghas a
YXZZZaaaihas been
XdfWaaaaZhas paid
XWWhZZYbhhas the
WWXZYeaZlhasn*
WVXZYeaZlhasnt
XWYaZXbblhasnt @giving money
XWYaZXbbkhasnt @wages and income
WVYaZXbblhasnt paid
ahUdbeVYZhat
gVaZdZbbXhat $
ViYYYgaaWhat dam
dYYYZZYZihate
ZaZZZaZahhate mondays
hafZWYZaWhau
XbefYWWXghave
XXYWYbYaphave #
SeYXXbXbnhave $
XYcZhZZaZhave been
VXhjZYVaahave i
cYfXaZZbZhave paid
YlXYabYaYhave received
jYYXaaabVhave spent
VWWWZagdihave to
YYdYYXYeghave*
YYcYYXYeghavent
ZYYaZYbahhavent paid
WSZhWZibdhay
daZZVZeabhay #
YZZiaaZaXhay duong
YYYfZaZbchay giam
YYYjaaZaYhay lo
YZYYZaZZkhay qua
XZaagaabYhay was
hZZaYYabYhe $
UXgcZcfXahe .
ahXbWgZaVhe @giving money
VhZZYYabehe @loans and debts
XgZaZbaaYhe @refunds and paybacks
eYYcYfZZWhe @wages and income
dYZZYfaaYhe did
XfZZYeaaYhe gave
gWdZZZabXhe moved
YYYXZZaakhe nam
XhZaZZabYhe owed
eYXcYfZZXhe paid
bjYYbYZaWhead
VkaaXaaaXhead .
WheYZZZZaheads
iWaaYaaaXheadshots $
hZaaXZaaYhealth @insurance taxes and fees
faZZXZaaZhealth insurance
daXXcXYYhhear*
gbaaYYaaXhearing
XXZZYZaalheart
XXZYYZaalheart rate
iXZaYZaaYheat
iXaaYaaaXheater
XeYYYYYffhehe
gYZaXYaadheif*
fXYZYZaaehell
edWbVbaXfhell*
YYaZaZZZihello .
haYaZZabWhello i
fcUVWXrVahelp
XZXXZZnXchelp .
YYYXZZjZdhelp me
hgXYVaYYahelp*
hfZZXYZZVhelped
iVZaaaabYhelped my
afZaYZabXhelping
ahZZXYZachem
WfZafZZaXhems
acVUgbVXkhen
UXZYgZZaihen #
iXbaXZbbXhen $
WgXYXdYYghen .
XZZZZaaahhen luc
YfcXfWXXdhend*
ZfZaYZabZhendricks
fbbedaXVVheo
geZYWXaYdheo $
fXdeWZaaVheo con
hWZdfYZZUheo dat
dhVVcdXaZher
ibXYWdaaYher $
fbaaYbaZXher @family
fXaaZZaZbher @gifts and occasions
ViaadYaaYher half
ZabVRYhdghere
WZYZZaZajhere #
XcZZXZaaghere $
bXdXUUhcfhere .
hXaaYZaaZherr*
gXaaYZaaZherring
TaZkRdabbhet
XeaZXZZaghet #
bddXVdgYUhet .
XYZnZZYaWhet @asking
XWagXeXeZhet @times and dates
XZWjadaaXhet @wishing and planning
ZZVnbZabShet bao
YZXjaaaaXhet bn
YWaZZaaaihet han
aZaYZhaZYhet khoan
VXakbgXZUhet may
YZWlaaaaVhet nhieu
adZYYXZZihet no
WfbcZZZaXhet sach
XYhVZYZahhet thang
ZcZfZYaaXhet thay
dWeeXVXYghet tien
ZaZaaiYYZhet xoa
YZZZZZZZkhey .
gXaaYabbXhey a
ZZafbaZaWhey how
fYaaYabbXhey the
YVYZgcYXihi .
fdZYZZabWhi i
jWabYZabYhic
jWabYZabYhic .
ZgaaXYbbXhiem #
hQXVefaZdhiem $
UkaZYZbbYhiem chi
jUbZXZbcXhiem cua
jUaZaabbWhiem nhan
SpaYWdabUhiem tra
cWbYYZbbfhiem xe
gbbZYZbaXhiem y
VbjYZSadehien
bbhYZXXbZhien ra
YYiXYaYadhien thi
fYWWXbpUXhieu
aaZZZYkXYhieu .
ZYZZXegXdhieu @asking
aaaaYajYWhieu khong
XZZabafbXhieu la
aWZZegZZWhighland
fXaaYabbYhighlands
ZYaZYZaahhighway
ZYaZYZaahhighway #
XdZYYaZYihihi
YeZZYaZYghihi .
icWXdbXYXhim
jaZZWYabWhim $
UiXZfcYZXhim .
YYZZYfZYfhims*
YYZZYfZZfhimself
gXZaYaaaZhing*
caYfVXcVghinh
mVaaXZaaWhinh $
WXZZaZYanhinh .
XXaaYaabhhip
gYhWbdYXUhire
hWaaZabaYhire #
jVZaXcaZYhire $
gWabYabbYhis #
fdYZWfZaVhis $
XfaaZZaaZhis part
ZYlXZZcYXhist*
YYmWZZbZXhistory
XhWWZaWajhit
XgZaYZZZchit #
WgZZXZaaehit $
WVZbYYaamhit dat
ccYYWaZZghive
YZaZZaaahhive #
ZYYYZcjXZhiểu
WaXffYeYXhk
XYZZYZZgfhmm
aaaaZaZfYhmm no
kXaaYaabWhn
ebgeZWWWYhnay
jcYZYdZZUho $
YbeabgWWZho .
gYabZYabXho @buying
fXZaZZabZho @times and dates
WfaaabaaXho ba
VXabjYbbZho bot
ZXZZYZaajho ca
XYZYgaZZfho cai
gUaaZZZaeho chieu
gbaaXZabWho cho
WhabYZabXho co
YZYZjcZZYho e
VfZZXaabdho hang
iWZaZZbbXho hom
lVbaVYYabho minh
jXabXYbbXho mua
gVaaaaaaaho quy
gVYZcXZZgho so
WhbaaZabXho thanh
dVZZYdaZeho thu
VlZZXZgaVho tro
hZYYXaaabhoa #
hWXYacZabhoa $
eUfYWXYajhoa .
gVaaaaaaZhoa cho
fWaaZaaaZhoa cuc
ZRjVgVheUhoa don
XkXhZdYYRhoa hong
gYaaZaabXhoa qua
iWdaYZZaYhoa xanh
gXYaZeaZWhoach nho
XVYYYXhYmhoai
aXZZZZZZjhoai .
YmaYTgYXYhoan
clabWWaZVhoan $
hXZZccZYYhoan lai
VhabZZaaZhoan phi
TlZaXdaYYhoan thue
VlYZVdYZdhoan tien
UkbbYYbZYhoan ve
egXfVXXZahoan*
efXfVYXZbhoang
faZcbZWXchoc
hXZdXaaaXhoc #
hbYYVXaafhoc $
bfhfWXYZThoc .
gXbaZZbaYhoc @giving money
eVaZXZaafhoc @school and books
jVadYaZaVhoc @times and dates
gWcZfYYZXhoc boi
TmYYWYZaghoc bong
iWbaYZbZXhoc cho
hVaacaaaXhoc dan
YZbchYaZXhoc hanh
YWajZaabYhoc ky
dXWXbdYZghoc phi
ahacWZaaXhoc sinh
lSZZgYaaVhoc them
haaaZaZbVhoc tieng
hUZZeYaaXhoc ve
fXZZZabbZhoc viec
RkhXXbYYbhoc vien
XVbZYZaeihoi
iWgaWYaaWhoi #
hXZZbXYZdhoi $
YaYgXYZZhhoi @buying
hXaaZaaaWhoi @drinks
XhbaYaabXhoi @friends and flatmates
hbZYXabbWhoi cho
YYZeYZXZihoi co
nXabYZaaThoi dat
WjbZYaabXhoi dong
TWabXYaflhoi gia
ZZYYZZfhXhoi lai
TUbaZaaZphoi muon
UWbXjiYdUhoi nay
hXaaZaaaWhoi nuoc
YZeZgfYYUhoi sang
XfgcYYZZWhoi tet
dXfYYZbbYhoi thang
hdZaWaaZWhoi thao
YZYaSYZbphoi truoc
TUZZXZZfphoi vay
adXXWWYnZhold
eYZZYYafYhold @repairs and services
ZaaaZYagZhold off
ZYZZZZZkXhold on
dYaaZYafZhold up
aWdbYZYafholiday .
XhZaZaabXholiday pay
aZiWgdXYShom #
YYhZbcYZXhom @receiving money
dVaeeeXXUhom @times and dates
WciYZdZZWhom bua
kYhaaZXZQhom kia
WXigXXVYghom nao
eeZVbaUWghom nay
gZgYadYYThom thu
bdiXYZZbVhom truoc
gXaaZaabYhome to
gcXYXbZZbhome*
gXaaZZbbYhomeless
gXaaZZbbYhomeless guy
hWZaYdaaXhomestay $
eUXlcVUYfhon
fUdeVWYZfhon $
ZWWifXXYfhon .
aaYgZaYaYhon @asking
aZXgaaabXhon @pets
cXWiZZZaZhon @times and dates
aZXfaaabXhon hay
YYYgZaYaehon thang
bgZedXXZUhone*
XgaaZZaaYhonesty
YgaaZZaaYhonesty box
VcWXcaagbhong
ZdYZfYZbXhong #
YlYWgVYXbhong $
XUdZWXkWjhong .
WiaZYaaaYhong ban
YgYYYZWjYhong can
gWZZYeaaZhong cho
ZaZaYYZiZhong ghi
XWZZkgZXWhong phai
gXZaYdaaXhoodie
gXaaZaabYhoodie $
iYaaYZaaYhoof
fZVbaZWYghop
fTZZXZaaihop #
hYZYZgaZUhop $
XWYeZZaahhop .
bcXaXaZZghop @times and dates
gXabYZbbYhop giay
WYZZZZZalhop luc
fWYZaYZafhop sua
jWaaYZabXhose
gcZZXaaaXhosp*
WfZZcZaaZhost @family
jVYZedYZWhost*
hWYYdeZZWhostel
hWaaYZaaYhostel $
gWaadYZaYhosting
fWaadZZaYhosting $
hiYYVXYZbhot
fXaaaaaaYhot chocolate
gXaaaaaaYhot dog
UmZZYZaaXhot hui
gXabZabbXhot vit
hVZaYbbbXhotel #
hZYaaYZZahotel $
gXaaXabbXhotel for
iWZbYabbXhotel on
cfWXZXYZhhour
fZYXWZZahhour .
ahWWZXZZhhour*
bgWWZXZZhhours
dgZZWZabWhours $
bdXYXZZZihours .
XXZZaaaaghours already
bUYYZaaajhours of
WVZZZaabjhours today
abYdVaaXghouse
YXZZZaabghouse #
aYZZXYabihouse $
YZaZZaaafhouse is
UgdXfZaaWhouses
TWUlVWnZdhow
ZaYXaaiaXhow .
ZaXcaaVZhhow are
aaYhZaYaYhow bad
aaWXZZkaYhow can
aaYfabXbYhow did
aZVSXYrachow do
aaZXaahaXhow does
aaZXZZiZYhow i
XaZYaaXbihow is
ZaZfaabaWhow long
YYagXZWaihow many
XWWpYbVcahow much
aZZZZaiZYhow this
YdXVYaqZVhow to
YZdZZaYafhow was
XYWgYYcYghows
aaYgbaYZYhows my
agZZXZZachoà
YXZZYZfZhhoài
ZkaZUeZWZhoàn
bTfXbXdbchoá
edYYVeXXehpg
feaaWZaaWhpg $
iXabXaabWhpg gia
aXlWddWZVhqua
chXXXYZZchrs
XgZZYaaaahrs .
XhaadZZZXhsg
cXTebciVZhu
ibaZXZZaXhu $
aiYhWYXaVhu .
VWaYWaabnhu con
abYgZaYbYhu giao
ZaXYYakaXhu la
YgZZXeYZbhu mam
eWeWgbXZWhu tieu
abZXYafaZhu tu
TQZZXeaashua
WSaaYZabohua cho
VTaaYZaanhua tra
kYaaYYaZXhuc
gbWVXcYZghuhu
gaXXWdZZehuhu .
dgbZbbbUVhui
clYZXYZZWhui $
kUcXZZabWhui thang
YgfZYYYZYhull
XYZZYaZZlhumi*
XXZZYaZZlhumidity
XYZZYaZZlhumidity .
ejXYVZYYchung
hcZaYZaaWhung $
ZgaaZaaaXhung @loans and debts
eWZZXZZafhung con
WkZZYabbWhung tra
eYZZYZYZghung*
dbUaiVjWWhuon*
dcUahViWVhuong
hbbZWaYaYhuong #
YZYXXanZZhuong dan
fXbaYaabZhuong duong
VWWdmYeZXhuong thu
hcWXabXYdhut
gWZaeZZaXhut bui
fXaaYaaaZhut ham
cfWbcXcZUhuu
XjaZWaaaZhuu $
WhaZYaabZhuu cua
WhZYZabbZhuu thang
VXSXUkUpghuy
fUZYYiZWchuy $
VdXXWWYpdhuy .
bWYeXbXgahuy @asking
WWWaVoacahuy @deleting
UlZYYcaXbhuy @giving money
hZaZYYaYahuy @loans and debts
YbaZZYaYfhuy @receiving money
WhabYYbaZhuy @refunds and paybacks
WXYbVnadXhuy @tools and materials
YbZZaYbZfhuy @wages and income
XYZaZaajXhuy bo
YYZZYjZfWhuy cai
ZaZaZVZmXhuy di
ZYXaZkbXYhuy giao
VWYcVqbcVhuy khoan
ZZaZZYYmXhuy lenh
ZZaaafbYZhuy roi
ZYaZaZaZfhuy toi
VhaaZZbaZhuy tra
caXXWbZZkhuye*
gWaaZaabXhuyen $
aWZYYZaZmhuyet
XXaYZZaZkhuyet #
cXYYXZZZjhuyet ap
YYZZYZaZjhuyết
YXXZTfYfjhuỷ
fYaaZZbbYhygi*
dcYYVbcabhàng
ViXcXeYZahát
WgZaXbaZchãng
XWaaZYaajhít
XUbWdYddfhông
hWZZbbZaYhút
XaUebYhXbhũ
kWaaXYaaahơi
dVaiZXWZchơn
gXZaXbZaahư
gcaZWZYaahương
bYZZYahZZhướng
WaXchYdZXhưởng
iWaYbZabXhạt
XYXdcYfaahả
cYZZXaZZhhẹn
XZZgVbabchết
ZVZZZaaakhọp
UYWZWYefkhỏi
hYaaYcaZWhỏng
WjaaZaZaYhốt
YfXeYbYYbhồng
UiaaYZeaXhỗ
gfaYXaaaUhội
bYWZbcYkVhủy
XTaaZcaZkhứa
ZaZbVaYbhi ?
YYfWZajZXi add
ZZeYbgXZYi added
ZaXYZaWbki afford
VYZaZYabli almost
ZZgXaZbaZi already
abYXaaiaXi ask
aZZfaaYaYi average
gaibeVXaPi bought
ZYjbUXYaei buy
VcdaWXfYci can
fYXZWacYgi cant
abcYXaiYXi change
ZaXhaYYaai clear
XXZageaaYi counted
WbeYXdXYgi did
WYZZXhZZfi didnt
YZbcZZgXYi do
WcbWVdgdYi dont
aZUkbbXbXi earn
ZkcdWYYZWi earned
YZZaZZZahi failed
baXWaagaZi find
ieYabYbYUi forgot
WkYZVeYcWi found
mSfWdbYaTi gave
WXdXXVdZmi get
gYYeYZZaYi give
YZXgZYYZgi go
egcWeaXYTi got
iUbWcXZadi had
dYYYYZYZii hate
ZcaaTaZZii have
kWZaZaZbXi helped
ZYZabfaZZi hit
hXZWWfbfVi just
bYZYaXaagi left
bjdYcXYZUi lent
cYZZZZYZgi live
ZagWaXfZXi log
WYXeaaZagi lost
UhYecbYZWi made
YdWgZZgaUi make
haXaXdYcWi mean
VXZamZXgVi meant
WZZaZZaaji might
eXaaWWgcZi need
ZaZaagaYYi never
jXZaZZabWi ordered
abYfbbZZXi over
aSWjXXXami owe
mWXZZZZbXi owed
nUcbbbZZSi paid
gUgeYZZbUi pay
iYYaYabbWi purchased
XSebhegXSi put
XYZaaaaafi ran
XZaafaabZi read
YfZaZaabYi receive
XgdcbZYaWi received
YZjWbaZbXi record
WXZZjYZdbi said
aaXgabXaZi save
UWYaYZbbmi saw
abYZZZkZWi say
ZahVZYgaXi see
YegWZabaXi sell
eVXdeYgZTi send
YZeZXYYZii should
ZfeXcYYaWi sold
XYdgYaUaei spend
ZbYgaaYbXi spending
lVefXZYbPi spent
bbZYbafZXi start
XYaZaaaahi still
baaYZafaXi tell
eafaXbZZVi took
ZbYYZaiZXi type
WYeYgfYZWi typed
bbZZaXgZZi undo
ZZccYZhZWi use
YWZZZbZaii walked
XXddWeXXgi want
ZbZaYXZZii wanted
WfaXYcUedi was
iWaaZYabYi went
XZZaZZYgbi will
YYZaZZYbgi win
UWYYeeZahi wish
YkXZdeXZTi won
XYcWfakYVi write
VWYZkcdaXi wrote
kXaYZZaaXice $
fZaaYZaaXice creams
dXZaYiZXYiclo*
dXZaZiZXYicloud
cYaaZfZYYicloud $
cTXabcXcgid
WaZaZaZbgid @buying
XYaZYaaahid @feelings and greetings
WaZaZaZbhid buy
XYaaYaaahid love
XTcdUWhYkif
WVbbWWhZiif @asking
WVbbWXhZiif i
ZZZZXXYoYigno*
ZZZZXWYoXignore
ZaZaYYZhZignore .
ZZaZYZZjYignore me
aaZaYXaiYignore that
hWaaZabaXikea
gXaaZaaaYikea .
UXYWXdYkhill
aaZaZZZgYill do
WYaYaabahill spend
SaTTYZidnim
WgYZXZYYiim #
XeZZXYcZfim $
WXZZaaabjim @clothes and shoes
ccYZYYWXjim @feelings and greetings
ZYYZZbdYfim @refunds and paybacks
VXaaZabbhim @savings and investments
XZabYZaahim @wishing and planning
ZaZZaZjZWim new
YXaZZZZajim on
WZaaZaaafim planning
VWaaZabbiim saving
WWZZaaabjim short
YZZZZZZagim so
ZaZZYZZgbim still
bbdaTVaWkin #
amafXUWZZin $
faafZWdYTin @asking
ZZYZgYYacin @buying
YYYZZeZagin @deleting
ZgeYYZaaXin @games music and films
fYZcXZabYin @gifts and occasions
XYXcgYYaein @giving money
afaaYZbbXin @hobbies and garden
bXYbcZYYhin @savings and investments
XRjfWcZXein @times and dates
XjYdXaZbXin @wages and income
cWZWgXdZein @weather and sport results
XgVecWbYain a
ccVfZYcZYin all
hXaaZZaaXin anh
ZYhXZaYacin april
YXdYaaZagin at
ZYgdaZYaXin august
iWaaYdaaWin de
YYYbaaYafin dollars
ZYdXfYZZdin euros
hVZaYaaaZin fees
affVbZaZVin for
WhdbZZaaWin from
YXfVYedYein here
ZggZWXZYain it
UXebYZZajin june
WhZaZabaYin law
XXhdXXZaein march
aZYYaafaZin money
ZiWbUYYcfin my
ZaZagZZaZin necessities
YZgbaaaaYin november
YXhcXZYabin october
dYdYYafYXin one
WXZYfaZZiin savings
ZZjYXhWZVin there
WbWfZZbadin this
WjYcXaZbXin tips
iZYabaYbWin total
XYZZababhin traffic
aZYaZgZaZin twice
XZYjZZZaZin vs
eVZZdYYZfinch
iWaaWaaaainch $
WcdegadWRinco*
WdbegYeWRincome
TmZXeZZbYincome $
TcZciZfWVincome .
aXXgaaZbaincome by
XjfWXZXbZincome list
ZYZYhZcaZincome not
XiaaXZabZincome salary
lUZZXaabZincome tax
WiYYYabbZincome today
ZYhYYgYZZincomes
fXZdZaaaXindi*
gYZaZZaaZinha*
gYZaZZaaYinhaler
YgaaZZaaYinhe*
gXadYZaaYink
fYaaZZaaZink $
YiaaXbZZYinsi*
XiaaXbZZYinsisted
fXeZYZZaXinsp*
gYZaYZbbYinspection
iWVWgdiVUinst*
kUaaWeaaWinstalment
fXaaZaabYinstalment #
iWaaYZabYinstalment $
dYXXhbcXYinstead
XZXYgdaYbinstead .
YZYZZZlZZinstructions
gbZZYYaaYinsulin
jSYYedZaYinsurance $
TkabZXbbZinsurance paid
egYXZZYYcinte*
ZkZaYZabUinterest
WlZaYZaaXinterest $
WhZaZZabZinterest .
iUZXbbZYdinternet
jTXaeYYZdinternet $
fXZZaaabYinternet this
gYaZXabbYinternet was
acYZXYZaginterview
jYUddVeWZinto
jaaZWaaaWinto my
iWYfXZZaXinto the
hWZaeZZZXinve*
bYZYZZcYiinvi*
YZZYZZcZhinvite
SfdVZaZcginvo*
TgUXaaachinvoice
TeXZdcZYeinvoice #
XbYaYZbbginvoice $
WjZbZZZaYinvoice paid
ZYgZaZZaYinvoices
bgaaXZaaXip
bXZaZZZahipad
daYYcYXYfipho*
eZYYcYXZfiphone
gbZaVZYZdiphone #
hXZaYbaaXiron
UWTVfaealis
bYWTjXWZlis #
aeWVgWWZhis $
YZZZfYYhXis .
ZVXXbZfZjis a
XXZcYaZaiis asking
XWZZYZabjis at
ZYaZZZaahis closed
WYZaYaabiis down
VYZZYaZamis due
YYXYhaeZYis for
YYVdXbfWhis it
VaaZYaaahis late
XYZaYZabhis listed
acXfZaXaais my
XZaZZZaahis number
XXZZXYbblis on
XZZYYYbakis out
VYaaVaabkis reduced
XZcbWbkZWis there
ZaXdaZiZWis this
WZaZXZZbkis too
YZaagdYYYis wrong
hcZZXZaaXisa
fbaZYZaaYisa $
fYZYYZaacish
WVXXeiXccisnt
XUWVdgbiZit
eaeYkVYYTit $
ZWaWZhVhbit .
aZXWfXbcdit @asking
YXZacVcfcit @correcting
aZaZaafaYit @places
YYWfcfYYait @receiving money
eZZZZecbUit @refunds and paybacks
bcUZZgaeVit @times and dates
bXYZYYbaiit @weather and sport results
XYWYacdgait @wishing and planning
ZZZYZdiZXit @work done for others
aZZZeZWhYit as
eYZZaeZcVit back
XZeZgbZaXit from
ZZZacYZgYit go
YYZYgZXhXit is
WeZZXlZYWit off
ZZaaYagZZit ok
YZZagaaaYit on
ZbYYWkZeVit out
abZZZahaXit possible
bXZZYZaagit rained
fXZeZZYaYit this
WbXbiabWbit to
ZZZaZiZZYit twice
aaZYZagaYit understand
cZXYgYZWgit was
aZaZaagaYit work
eXYYfZXabitalian
fWfYYZaaYitem*
fXgYYZZaYitems
XXSXmbYbeits
cVYYjXYXfits #
TaZZnWYXfits $
YYZYXeZfcits @feelings and greetings
dXZfXYZgXits @insurance taxes and fees
ZZaZYZZZiits @weather and sport results
ZZZZYZaZhits only
ZZaZYZaagits raining
bUgWeWWdeive
gVfaXZZaZive @giving money
hVdZZabbVive @wages and income
WYdYZaZaiive been
bXZbfZbbXive just
hWeZZaabVive paid
XWmXYXhZXj
XYiYZYeZYj .
gYaaZZaaYjab
eeYZbbZaUjacket $
agZZdZZaWjam
cXeiWYYYZjan
VZfecZbWYjanu*
UZgecaaWYjanuary
YXideXWYZjanuary .
ggWWVWhZZjar
bhZZYZaaXjar $
hXXYVYfaejar .
ceWWcXiYXjars
aZYZZahZZjars .
WgaaZaabYjars at
fdaaXYaZYjean
agaaWZaaYjean $
gaaaXZaaWjeans $
hYZaYZaaYjen $
iXZaYcaZYjio
dbVXdcXXfjo
ZfZZdXaaXjo @giving money
WgaaZZabZjo sent
TecadbUYfjob
biXYVYaadjob $
aZWXfXXbijob .
XgZaZZbbZjob paid
aXlYYYcZWjobs
YYiXaaaaZjobs this
gYaaZaaaYjoe
fYaaZZaaZjoe $
gWaaZdaaXjoll*
gWaaaZabYjord*
iXaaZZaZYjudg*
iXaaZZZZYjudge
fYaaaaaZZjudge .
hXZaXYaZdjuic*
iXaaXZaaZjuice
iXaaYZaaXjuice $
fYfibWWYUjuly
eVegcXXYWjuly .
WYfhXWWYgjune
ZWhfZXXYdjune .
YZYZaaaagjune at
fcZaYZaaYjuni*
XhZaYaaaYjury
YgaaYaaaZjury duty
gYYUccbcYjust
jXZaYZbbWjust $
fXaaYZaaajust a
aaYaZhYYbjust added
hYZbXZbbXjust bought
nUZaXZbbWjust got
YfYZWZabfjust i
hZZaXZbbWjust paid
ViaZaabbWjust sent
iZZYZaabWjust spent
aXgYfaZYXjust the
aWWXbcffWk
afaaWabbWk $
hWZbZViYYk .
YgZZZZeYXk biet
YaaaZZYhZk can
YZYYZgbeXk co
ZaZbZXZiYk ghi
iWbbVbbbXk khuyen
iXbbYZbbVk ly
gVabcZaaYk moi
VWZZifXdXk phai
gVaaXaaZck run
gXabaYaZYk thoi
gXabYaaaYk tv
ibYXWeXYbkara*
gdXYWdXYckaraoke
jaZZUdZYXkaraoke $
iYbaYYbbVkaraoke .
fdZaXZZaXkate
ZZkeRXYiVke
beWlWZZZWke $
cdceWXWeVke .
aYgXaaZaZke cac
ZafaZZYaZke chi
ZYYZZZbYjke chuyen
aagYaZZaYke coi
ZaZYZYZkXke di
ZfaZZaZaZke duoc
YZjXaZZaZke het
gXYZYeaYake hoach
ZYeYZZYjWke no
ZakVaYaaYke ra
WXdjZaYbXke thang
YYjVZbabake tien
gXaaZZaaYkebab $
ZdUUadgdYkeep
YhaaXZYgXkeep it
YZYZYbYZlkeep*
ZZZZYZZZkkeeps
WiaaYZbbXkem #
WgaaZaabZkem be
hXaZYabbXkem cho
dVeZWYZbfkem danh
WaYcXXYfhkenh
hfcaTeYYRkeo
ifYYXXaaWkeo $
WgaaaYbaZkeo @giving money
aYYhbUZbdket
fdZfWXZZWket $
WYZYaaZZmket xe
bXcVZXVfjkeu
YYXaZaaaikeu @travel
YYYaYaZaikeu tui
gUecWXYYfkev
hXZaYZaaYkev $
beXbWXYZikevi*
beXbWXYZhkevin
aYaZYaaafkevin @asking
gcfXXZXYZkey
fXaaaZabYkey $
fXZabZaaYkeyboard
feZZXZaaXkeys
hXZZZZaaZkeys $
jXaaeaaaQkg $
WibbXbbbWkg ban
XfaaZaaaXkg duoc
VWabXaaalkg gao
YZaaZaaZgkg roi
dfeYXYaZVkh
afaacaeXTkhac
ffYaXYaaXkhac $
ZZYcYZhbYkhac @alcohol and going out
ZZYcYZgbYkhac nhau
ifZbUXbaVkhach $
XegYYZaaYkhach .
XjZbZXbaYkhach bo
YYaaZgaaZkhach bom
iWaabYaaXkhach che
XWfZYbYfckhach chua
XhZbXZbbYkhach chuyen
WhZbZZaaYkhach ck
WhZbZZaaZkhach coc
ahZbYXaaXkhach den
UhZbfYbZXkhach di
UgabYdbbXkhach doan
VhbaZaabXkhach du
VjabYZbaXkhach dua
ZcYYZZiaXkhach duoc
WUabZabbjkhach hen
cTZaffZcVkhach huy
UgZZYZZZhkhach lam
VlZbYZabXkhach lay
XYZbgaabXkhach o
bkYXXXgZUkhach quen
dUaXedWWgkhach san
UieeXYZaWkhach tay
agZbXZbaXkhach thue
VfYbfYaaXkhach tip
VibadccZRkhach tra
ZaaaYYZhYkhach vo
cYXdccVXekham
iXaaZZbbXkham $
cbcYVXXaikham benh
hXaaZZabXkham mat
fYaaZabbXkham nhi
ZYXYgeYYdkham rang
iVYeXeZaWkham thai
fbXYaYWXikhan
eccYVcYZakhan*
hWZaZcaaWkhang luc
ZfZaYcabXkhao sat
VVZafZbbgkhat
dZXXbWeWhkhau
gWZZYZaadkhau #
jXZaYaabWkhau trang
ZXcbYVYbikhi
XXZbZZZbikhi @giving money
WYaYaabbhkhi @groceries
XYgWYZVfgkhi nao
WYaYaabbhkhi tieu
YeZfYZaaXkhi tru
XhaaZaaaXkhic*
WiaaZaaaXkhich
hZVXWZeXgkho
ZhaaWabbVkho #
qSZZcXZaVkho $
fWZaYXaagkho .
iZZYSceYakhoa
iVaaZaabYkhoa #
lVZaYYabXkhoa $
YgYZadZaXkhoa .
jVZZZZdaVkhoa @school and books
WZaZZYfZgkhoa @subscriptions
WZaZZYeZgkhoa app
VgaaaZaaZkhoa duoi
jWbbZZZbWkhoa tieng
XXgWeeaaWkhoa*
eXXYZcXYhkhoac
gXYaXeaaYkhoac .
iWabYYbbYkhoac cho
ibZaWYaaXkhoai
gXaaYZaaZkhoai lang
VZhWfebaUkhoan
TffZcjXVVkhoan $
gbVWTWfcgkhoan .
XYaaffaYXkhoan an
YagYcYaaYkhoan ca
oSgURefaTkhoan chi
WViaWWdZikhoan co
VVZbWYZapkhoan con
ZZYZXehZYkhoan cu
XXeZieWXXkhoan cuoi
YZcaXZYhakhoan da
YZZZbhZZZkhoan dau
aaZaXYZgakhoan de
YYhZYcaaZkhoan di
XXZYnfWZVkhoan do
aaYbYWZiakhoan dung
YZibZYYaakhoan duoi
YahWcdXZYkhoan gan
ZaYaYcYgZkhoan ghi
WZncWYYbYkhoan gi
fXZbcYaZYkhoan gieng
YYbafabaYkhoan gui
WXYbdgaZakhoan hoa
WZbZgeaYXkhoan hoc
ZadfXYaYakhoan lon
ZZhZYcXZZkhoan moi
XZdYfdZZXkhoan mua
YZohWYSaVkhoan nao
YaWZjcZYakhoan nay
ZZgYacaZYkhoan no
WZZbhcaYZkhoan sieu
XZgaXfZYZkhoan sua
WYaafZZeakhoan taxi
QljTYfdYUkhoan thu
abgYZcYZXkhoan tien
VagZbbeXXkhoan tra
ZYgaZZaaZkhoan tren
XfgYXcZZXkhoan tu
YhZaYfZZWkhoan vay
WXeZgeZXYkhoan ve
XYZZkeZUZkhoan vua
jUXhUWYZhkhoang
VYZaYaaalkhoang #
lWZYWXaackhoang $
YaYgaaabXkhoang may
aWYZVYZigkhoc
hcXXXYXXjkhoe
aZTTVhYrYkhoi
lXbbXYYYYkhoi $
XXYZZZYqXkhoi .
XYXYYgacekhoi @asking
WjabWZbYZkhoi @refunds and paybacks
WXZZffYeXkhoi @wishing and planning
aZYaagaYZkhoi danh
YZZZYXZgekhoi di
YaZaYcYiYkhoi ghi
aaZaZXZgZkhoi luu
YXaaYkaZZkhoi so
WjabWZbYZkhoi thoi
XZaZffZYYkhoi tinh
afaaYaaaWkhom
USWYbdggekhon*
TSXZbcfhekhong
gXaZlYYXWkhong $
SVbgSVkcikhong .
baYYZZhaWkhong ?
ZYaZaajZWkhong a
dZYXXbgXdkhong biet
bbZZZZWlWkhong can
aaaaZZhYWkhong chau
YaZYbZYZikhong cho
ZaYYXhZXfkhong co
kYaaYZYZXkhong day
aZZZZaXZikhong de
ZYXgZYkYVkhong em
ZbZaYXXmYkhong ghi
aaYYYejWXkhong hieu
XZYZYZabikhong hom
abZYZYYkYkhong luu
RYYaYmXVlkhong mua
YYaaWZaakkhong nghe
XYgXXYWamkhong nhi
UYZanbWiRkhong phai
ZaYZXYdfbkhong thay
jXZaaZabXkhong tra
ZZZZZefZXkhong vay
hWXeceXYVkhop
hXXZWddYbkhoá
dZYaWaZZgkhoác
YagYdebUXkhoản
gXYcWYZZekhoảng
gYZYZZYYfkhoẻ
eVZYbYaZgkhu
gWZZbYaYdkhu hoi
gdaXcXdZTkhuy*
hfaZVZaaWkhuyen
fYZZZZaaZkhuyen hoc
XiaaZaaaXkhuyen khich
gdabVaaaVkhuyen mai
fXZZZadaXkhóa
XYZZXZafekhóc
gaZbWYZaakhô
VUYabcdedkhông
faaabZaZWkhăn
cXZZXZdYgkhẩu
bZXYVeYmWkhỏi
bfaZXaaaXki #
WUdXegVbekia
TaYZWWbbokia $
ZZZaYeafXkia roi
gYWfZYbbWkia tieu
fWZZYZaaekick*
fWZZYZaadkicked
gZaaYWZaekids
WgVdaYWYikids .
fZaaZabbWkids for
cXgYZZaaYkids in
XYaZYaabgkids is
WfaaaaabYkids paid
fXaaaaaaXkids shoes
adcebWVWckiem
ecYWRYaZlkiem $
ZXZXiaZZckiem .
XYaZgaabZkiem dai
aaZfabYaYkiem dc
VkVkYaYbRkiem duoc
YiaYYaaaYkiem them
hWfVXcYZckiem tra
fbYXVYZagkien
hVXbWZZahkien*
hVXbWYZahkieng
XZYYYaabjkieng .
XdVWYaoXakieu
aZXaZahaYkieu @asking
YfaZZXhZXkieu @giving money
ZYXaYYnaXkieu gi
YaXXalYYbkill
YXZZYkaaZkill the
fXaaZaaaZkiln
aaYYYZZajkilo*
aZYYYZZZjkilos
WXZZZaaakkilos .
hbaXgbXYTkim
idZZWYZaXkim $
YadZgYZaZkim .
gXaaYaabYkim chi
WieXYYZZbkin
fXYYYYdZekind
ZbYXebceVkind*
YXZYfbZgYkindly
ZaZaYaZfZkindly @deleting
deZYcUcXbkinh
iWaaYaaaXkinh can
XfeZbYaaXkiot
kXaaYZaaXkit
gXaaYaaaYkit $
agXddYYZWkitc*
bfXddYYZXkitchen
XaYYZabbgkiêng
TdcgWZXaekiếm
fYacYaaaXkiếng
hXeXYaZZakiểm
YZXZZYiackiểu
edYceZZYTkiệm
XYZZXeZYhkkk
XYZZYeZYikkk .
gSYbXZaZhkm
gXaaZabaXkm $
fVaZYZaYgkm .
VXYaYabbjkm on
XYZaaaaafkm today
fXZZYYaaeknee
eYYZYZZZgknee*
dWZZYZaafknif*
dWZZYZaafknife
ZdYYhXZdWknoc*
YXaahYbbZknock
PQXcebihcko
WYaZiYYYfko $
RSeiUWmVgko .
WXZaWgYfdko @buying
XeZZWcYiWko @wishing and planning
eaZZXYkWYko biet
ZaaaYYXkYko can
aZXXWfbdcko co
ZaaaYYYiYko ghi
XfabWeZZYko lay
ZZZZYZXmYko luu
YYZbXhZZeko mua
UXZYodXfSko phai
XgaaYZbbZkoi
jYaaXZZaYkopi
gXZZYeZZYkota
ZiZaXaaaYkowa*
WcYZgZaZckpi
lWZZYZbbXktx
iXaaYZaaYktx $
hWaZYabbYkwh
bgXdVYYacky #
ieZhVYaZRky $
UaYZYZYapky .
UXfXYZZakky roi
dVaaYZabeky thit
bVYeYZZagky truoc
hVYafYZZYky tuc
XcZdZfZaWky yeu
aVifYZcZVkê
bYcXXYXehkêu
aXZYZaZZikẹt
bgYZXcZaXkế
ZdYhXZcZXkết
YZZZaZZkYkệ
cZbeVabZakỳ
lZYZUYcZal
gWaaZaaaYl #
nVaaXZaaWl $
YTdXmXdWala
UbdYmZZaVla #
gZUToWfZUla $
UWebXWgZila @asking
TXdaeWZaila @buying
YYmbXYYbXla @deleting
YXYZgYaadla @gifts and occasions
dXYZgXYYdla @giving money
WYaYifZZYla @groceries
XZZZfeYZZla @receiving money
XWafhaXYZla @times and dates
cYXakWYZZla @wages and income
YZVaXaXbmla bao
ZahWXYdbZla cai
ZaaagZaZYla chi
hZaaXabbWla con
WXbXjeZaWla cua
SYZbWZZbpla dat
bbaagZYZXla do
VZigTWkZUla gi
XYZgjWYaWla hom
WZnZWZZbYla khoan
YYVjWZYbgla may
WZdagYabXla mua
XZYZeZZafla mung
YYgYgXaaXla ngay
YgabbYaaXla qua
ZaYYXalbWla sao
aYXZnWYZala thu
YYZaibZaXla tien
dVYahYZdWlabe*
dfYeXZZZWlabo*
XgaaZaaaYlabor
XgaaZaaaYlabor $
fbYeYZZZYlabour
gbYXgWYZalac
jWaaXaaaXlac $
WcZYfZZadlac .
fZYYaXYealad
gWaaZZaaZlad $
gXaaZZaaZladder $
WgZZeZaaXladi*
WgZZdZaaXladies
jWaaYZabYlads
chXYacZaUlady
adbbeXZdTlai
daZVddWWglai #
akWWjUXdWlai $
ZQffcaYkRlai .
jWZaWZeaYlai @car fuel and parts
XYeahYZZYlai @deleting
eYgaXZYYZlai @groceries
gaZdYZZaWlai @places
WiXgYcXZXlai @receiving money
eWaagYaZZlai an
fWbZZdaZXlai ba
ZaWjabZaXlai bao
eaagYYZYYlai bo
VYbbiZaaZlai bun
lVZaYZaZZlai chi
hYcYcXZZXlai cho
aahYZaYaXlai coi
ZcZYgYZZalai con
ZaYZZZZhZlai da
XXYefXYfYlai di
gWYZgZZaXlai dong
WgWgYYgYVlai duoc
WYdZiZbZXlai giup
ZiaaXZaZYlai gui
ZZjXcZYZYlai hom
XXeZheYXYlai khoan
XYaakZYZYlai la
ZYXiZZdZYlai lo
mXbbUabYWlai mai
ZfhgVXVYYlai may
VmbaYZaaWlai minh
chYeZZYaSlai ngan
XXYYgkZYXlai roi
ViYXeYYZclai so
XXYWabZbllai suat
WhcZYZabZlai t
iWYZXahaWlai thang
hYaYYZfZXlai the
fXZZYgaZXlai tiem
QneWeaZZVlai tien
SpaYWacbWlai tiet
YgYYWdZZdlai tra
WhaaZaaaZlai trai
baYYaYgYalai tu
fYgXZaXaZlai tuan
gXWdeaXWblai vay
akZZbYZZXlai ve
jWXXZaeeUlai xe
aaZYaafaYlai xem
beXYTWibclam
XlXWYZWaflam #
gfZZXZZaWlam $
cUXdYXYYmlam .
VdXWXXpcYlam @asking
cZVeZZhZWlam @receiving money
WiaaZaYaXlam @work done for others
ZYYfaaeaWlam dc
YgbbYZZbYlam do
YZWeaZiZWlam duoc
XXWYZYmfYlam gi
ahaaZZZaWlam ho
jXYXWXfgWlam lai
cfaaYYZaYlam mat
WlYcaaZaUlam ngoai
ZZaaZYYkXlam nua
WWZZabYallam o
WWZZffXZclam on
hXaaZaaaXlam qua
gWZaYZdaYlam rang
hWZZYZYYhlam roi
ZXXXXYpZclam sao
ZZYYZajZYlam the
PkjfVZXaWlam them
jVaaYdZaWlam toc
mUbaYZZbXlam vo
XfZZZdaaYlambs
XZlSdgYValan
idUXgUXZdlan $
ZUfWjdWXblan .
YZYaZgabalan @bills phone and internet
fXgZXZaaXlan @buying
SkfYWfYZWlan @giving money
YXfZZZdablan @receiving money
VgZaadaaXlan @refunds and paybacks
YYZbYhaaZlan bo
WhfYZZZbWlan cho
ZajYZZYbXlan cuoi
eYXZYYiZZlan dau
WXhYYYaaflan di
XYhYYXZaflan do
WgeZYZZaYlan gui
YZabXhaaZlan kia
YahaZZaaYlan mua
aagYaZYbZlan nao
YZfYaaZbZlan nhap
YYgXacaaYlan r
YWkXYfZbXlan roi
YZYaYhabalan tien
UlbZWYaablan tra
ZZabYhZZZlan xoa
biXWXZXYgland*
WkaZYaabXlanded
YgaZZaabYlanded $
gXaaYaabYlandlord $
XYZaZZaajlands
XYZaZZaajlands #
gWbbYZbbXlang #
habaXZabWlang $
hXXYWYeXglang*
bXZYWZeYjlanguage
XbabXaXZklanguage to
agaXYZWbelanh
hbZYXYaZblanh #
haVWZdZZblanh $
WgbaYabaYlanh cho
fYaaYaaaYlanh cu
TlXfVYaaclanh luong
WhaZZaaaYlanh tien
gaZWYdXYclao
fXZbfYZZXlao $
VcXYbfbXdlap
ZaaagYaaXlap #
UgaaXZaadlap may
iYbaWabbVlaptop #
fdZZWWZZelaptop $
kVaaWabbWlaptop cho
gXZabZaaYlase*
hXZabZaaXlaser
fXZabZaaZlaser tag
fZZZbZaaYlashes
fXaaYZaaZlashes $
VVgdefYYWlast
TZigUXXYhlast #
XVmWVfZYdlast $
bcabaiWVXlast .
YbYZffYXZlast entry
ZaZYjYaaXlast friday
aZcfeVgYRlast month
fcZaTbXZelast night
XXcWliXVWlast one
abgXaZaaXlast pay
YYhYXYaaflast time
YYbdYgYaYlast two
dVeeeabWTlast week
ZZiYZZbaYlast weekend
YXbXZVVlhlat
kVZaXbbaXlat #
WYdYXYYielat .
UVZZWXZjklat nua
acUadYXaglate
ZaXXdXZYjlate .
VZZaYabailate again
aVgWVWbidlate*
dWVWWZcjdlater
dXVWXZcidlater .
iWZZbYaaYlatt*
iWZZbYaaYlatte
fYaaZZaaZlatte $
kfWXWaZWZlau
cgaaXYabWlau #
oaYZWXZYYlau $
kWaaZZabWlau .
hbaZXXYZelaun*
gcaZWYXZclaundry
jWYZZZZablaundry $
diYZXYaaXlaw
XgaaZaaaZlawns
hXdZXZaaYlawy*
hXdZXZaaYlawyer
bjcVXeZUYlay
feaaWYacVlay #
coXaZWYbTlay $
VeaaXgaZYlay .
dcfYYdXYWlay @asking
XhabXaaaYlay cong
ZZYZZgYYelay dau
ShdXbXgWelay lai
aXeYfZZbXlay rau
ZYYYYgZaelay tien
agabYYZbYlay ve
gYeYYZZaYlaya*
gYfXYZZaYlayaway
gXdaXZabXlayo*
fXaaYaaaYlbs $
cYWeceaUale
affbWYcaTle #
WacbWfXXele .
YZYgZabbXle @savings and investments
WbZagZabYle tan
YZZgZabbXle tiet
gXaaZaaaYlead $
cfZZYZaaXleag*
cfZZYZaaXleague
fYaaZZabZleap
ZfZZXZZaelease
ccUYXUWpcleav*
ZcWaZWXqWleave
XYaZXXZqWleave it
ZZaZYXajYleave that
XhYYWXaXkleaves
VfZZXYaZileaves #
WXaaZaaaileaves at
kWaaYZaaYleaving
jXaZYaZaYleaving do
gXabYYabYled #
bhZZYZaaXlee
bfSjZXUWgleft
UUXjWZXZnleft .
acaYgZZaWleft a
ZXZZZaabgleft in
WlaZYZabWleft me
jXZZZabbVleft my
XhaZZZaaYleft*
XhaaZZaaZleftover
faZaYZaaYlega*
gXaaYZabZlegg*
gXaaZZabYlegi*
gXaaZZabYlegion
gYZaZZaaZlema*
gYaaZZaaZlemak
gYaaZZaaZlemak .
afYYaYZZdlemo*
WhaacZaaXlemonade
eXZZYZaaflemons
UZUZgYdXklen
bVZYXeZbglen #
TUYXlVZamlen $
TbXXVdhXjlen .
aaZYZZYahlen @asking
WgbaZaabXlen ban
aaaZZaWZglen duoc
YhZeWeYZWlen lai
kYWVWUZfflength 0
gcYYYWXZflength 1
XeZbcfbYSlength 4
gXaZYZabZlengths
XYXXXbimUlenh
YZaaZYYjYlenh .
aaYXZYfhXlenh @asking
gWYaecZaXlens
gXaaZaabXlens #
fYaaZZaaYlens*
gYaaZZaaYlenses
fYaaZZaaYlenses $
ifbZaaXZRlent
lVZaZaabWlent $
VjbaYXabYlent .
WgZaZZabalent him
hWaaaaaaXlent my
fXaaaaabYlent the
fYaaaaaaYlent tom
hXaaYZaaYleo $
WbeefYZYWless
XYeefYZYXless than
chWXbbYZblesson
jZZaXZbbXlesson $
YbfceVaYXlessons
YbfTXaVidlet
YYYZcYZjYlet it
UbhVXdXcflet me
UYXXcWXhnlets
aaZaYaZiXlets @correcting
XbZZYZaZilets gooo
aaZaYaYiXlets not
UWZaeYaZklets say
cXYYXcZahletter
hVZZYaZZfleve*
hVZZXZZZflevel
gVZZXZZZflevel #
ZgaXbbZZYli
ZfaWbcZZZli xi
dgZZXZaaWlibr*
dgZZXZaaWlibrary
hWaZYabbZlibrary $
hWbbYZbaYlibrary fine
lVZdZYZaWlice*
kWZdZZZaWlicence
kXaZYZaaXlicence $
gXaaZaaaYlicense
XchSbebWblich
ZgZbZaZbXlich #
gZYaXgZZWlich $
WVkVYbeZclich su
fVcffYYYVlidl
kXaZXZaaYlidl $
hXaaYaabZlids $
ZWXYWeZajlien .
XYnaZYYZWliet
XXnZaYZaXliet ke
egZaYYZbWlieu $
bbZZXYZZilife
jcYYXYZZblife*
jYXXaaYbbligh*
iXXXbaYbalight
gYaaXaaaYlight @household things
hYaaXZaZYlight bulbs
hXaaZaaaWlightroom
eTYbbZYWklike
XYaYfZaZflike $
XVXfZZXZllike .
aXZZZZZailike*
aXZZZaZahlikes
XYZZaaZailikes on
UVYcVYfYplimi*
UVYcVYfYplimit
WXZZYZYZolimit $
YYZaYaZaglimit is
XYbZYaZahlimit of
ZfZZaYZYdlind*
ecYYXYXZgline*
fXZZYZZadlinen
cacXZaUbglinh
lTXXfYZZalinh $
gaeZYYZaXlinh .
YhZZZaaaWlinh cho
ZeZZYXaaglinh tra
jXZaYZaaYlini*
iXZaYZaaYlining
dXYZYZgZclink
iXaZYZaaYlip
fdZZXZZaYlisa
gaZaXZaaYlisa $
ZYgYYZZadlisb*
aYgYYZZadlisbon
YZrPTffXXlist
jjVXWZYbYlist $
WXiVYifYVlist .
ZZhYaZZaZlist all
ZZiWYZcbYlist for
aYkXaZYbZlist my
ZZfWaZfZXlist of
ZYjYaYYbZlist the
ZagXaaYaZlist what
ZZYYdYZZglist*
XYZZYZbbilisted
XYaaYZbbhlisted at
dbVdaVcXelit
haZZgZYaSlit $
VdYhUXYZjlit .
feXcVWbZblitt*
gXaaaZbbXlitter $
egXcWXbZZlittle
hXZbZZZbYlittle ones
hWaaYaabYlittmann
XjVdVXYYilive
XYZZaaZajlive at
WgZYYZaadlive toi
fbXXdXYZclive*
ZhYYeZZZXlivery
YXaaaaaaglives
YXaaaaaaglives at
YYiaaZZaYliệt
dbRjQdcbZlo
dbYfYZabWlo #
jcZfWXYYVlo $
VcXeYedYblo .
bXXlYbXZalo @asking
ZaaZXfeWZlo @correcting
fXZbYYadYlo @giving money
WhYeZZYaYlo @times and dates
baXlaYYYWlo @wishing and planning
YZaYZfXfYlo bam
abXiaZYYYlo chua
ZaZZXgeYYlo ghi
jbaZZXaaVlo mua
cWaZZiZZXlo tay
bcXYecfXVloa
iWaaYZaaYloa $
dfWWaaYWgload
haZaYZaaYload*
VaXYWojXUloai
aaYaYgaZaloai @deleting
UXbbYnaZXloai bo
aaYaYgaZaloai khoan
feWZdZaZVloan
kWaaXZaaXloan $
gXaYaZabZloan .
XgaaZaaaZloan came
WgZZZdabXloan from
WgacZaZaYloan in
iVabZZabYloan payment
gXaaZaaaZloan repayment
hWdYbYdZWloan*
jXaaZZaaXloaned
dZZZYZYaflobs*
fdiXXaXYWloc
gdZaWZbbWloc $
YZhaZXaaZloc cac
eUZaYZbbeloc nuoc
aahZYYZaZloc ra
gZZZYZeaXloca*
bfXYWcYZdlock
mdYZXbYZVlock*
lXZaYZZaXlocker
iYZZZZaaYlocker $
iYZaYZaaYlocks
hWZaYcaaYlocksmith
YiXfXYaaXlodg*
YgYfXYaaXlodger
XhZcYaaaYlodgers
hVeUWWeadlog
maYbZYYZVlog $
YadYZZYYhlog in
YaZaaYaXklog me
YYfYZddZYlog the
ZaZaZfaaYlogged the
gXaaXZbaZlogitech
agYZXZZadlogo
chYeXXZZXlogs
WganSVZXdloi
egXXWWYZiloi $
ZgYgXYZaWloi .
ecZgXYYZVloi @asking
YeXgaYabXloi @receiving money
YbYgaaabWloi duoc
YYYiaZZaYloi hay
YYXiZYgbVloi lo
XWejZZbbWloi may
aZXiaaabXloi nhieu
WieZYYabVloi ra
ZYdXicUfVlon
gbZacYaZVlon #
cdZalXZXUlon $
YacYiWZYclon .
cXcYcYYYglon ban
eZaYYYagXlon cho
XZgdXYaZZlon nhat
WfdXYZaaclon nhom
XZaafYYgXlon roi
WYaaheZZXlon so
fYaYfYZZYlon tien
gZYaZabWblong
lWaZXZbbXlong $
afdZXYaaXlong xuyen
ZgZZaZaaXlong*
bVjZVYdaalook
YYiZZZaaZlook @repairs and services
YYiZZZaaZlook up
VYVfdaWcglook*
VWYiXYYdglooking
aaYgZaYdWlooking .
VXbaYZbaklooking at
ZVZZabaZilooks
gXaaYcaaXlooks .
WXaaXZbajlooks @feelings and greetings
WXaaXZbajlooks nice
feZYaXWbalop
ZfXXbYZZflop #
jcaZWYaaVlop $
ceYZXXXhalop .
YZZgZaZbZlop @asking
iWaaXabaXlop cap
jXbaXabZWlop sau
iWabXabaXlop xe
WXYbXoabWlose
XYZZYlbaXlose the
hbUYUbdYglost
dVXXZYabklost #
iSYaYcbbclost $
fdZYXYgZWlost .
iVaaZZabWlost a
bgZZYcabVlost the
eZXYUfYYhlot
hWaaZZaaYlot #
VXaaYZabklot for
fVZaZabablotte
fhXYXYZaZlottery
XgaaZaaaYlottery .
WgZZaabbYlottery win
aYdZZfaZXlotto
iXZaZZaaYloun*
gYaaZZaaZlounge
WZXXYYXfnlove
XYaaYaaailove to
cdXYXYYYhlove*
aeXYYZYZhlovely
XbZXXkfYWloại
haZZYZbbWlu
YjUeYcZXZlua
WgaaZaabYlua #
ehaZXYaaWlua $
YgZaZaabXlua @giving money
hXZdYZabWluan
fXZdZZabWluan van
jVZZZeZZXluat
bYZXdadVeluc
fYWXUdYYlluc #
lVaaYYabXluc $
ZaYYZagbYluc duoc
VXYYmaZbbluc nay
bfZZXaaaYluca*
ZbZZXYaahluck*
YaZZXYaahlucky
VXbbZZbbilucky .
fYaaZZaaZlugg*
aYXZjYbbXlui
fYbZYZabZluis
XfZYXYXeglum
XjYYYfZZXlun
eaaUccZYalunch
kWXZccYZWlunch $
eZZUYfZadlunch .
XgaZZZbbZlunch and
hWZZYZZbclunch for
faaZYZabYlunch i
iWZaXabbXlunch on
WYabjZaaXlunch to
gVZZaeaaWlunch was
dVZaXYaailunch with
fdcXVWXfalung
gWZZXeZaYluoc
kbYYacZYUluoi
YiZZZZabYluom
YhaZZaZaXluom duoc
YbZTaeYddluon
fcaZYZbbVluon #
gZabdXaaUluon $
YdbVacVbfluon .
XfYacZaXcluong
UjaZdWXYfluong $
UdXiZXXYjluong .
VibaXabbZluong bao
hVYZdYabYluong be
gVcYXXaagluong cho
hbaaXZaaWluong co
XpaYTZacVluong cua
WhacYZabXluong cung
jYaaVYabYluong giup
UgXdeXeaWluong huu
qUaZWYZbXluong kho
fWaZfZZZYluong lai
YVaYWbbblluong len
XVZZYZablluong minh
iUZcZZabYluong nhan
XgaaYaaaYluong part
VeYZgZbbXluong t
cgdScaYZWluong thang
VdaZeaZbZluong thu
WfZZdZaaYluong thuc
VkZZYabbYluong tuan
agddbWZZTluong ve
kVYYXdeaVluot
hXaaYabbXluot $
kWaZYZaaXlut
hWaaZZaaYlut $
fYcUSScqZluu
YaXYXYXqYluu .
ZaZaZZagZluu @feelings and greetings
ZaeYZXZgYluu cai
ZaaaZYahYluu nha
hXZaZZaaYluye*
hXZaZZaaXluyen
gXaaYcaaZluật
abZZXYaagly #
jdYaVZabWly $
fXYYZbaZfly @drinks
XiaaXabbWly ban
iSZZRcbahly ca
XgaaYaaaYlyft
aWbYjWdXblà
aeYaVXfbalàm
faYZWZZadlá
XWZZWYZkglát
cfVgXXYYclãi
TiYbWZaadlãnh
cWZZZaabglê
ZaVZeYbXhlên
ZgZZZZabZlòi
gXaaZaaaXlót
ZZYagZbbZlùi
XfZZYabZclúa
adcaUYaZdlý
eYbWVVblalưu
ZgYZaZZYclương
gaZaYYaaYlưới
gWaaYcaZYlưỡi
XXaaZaaaglượng
gXZYYccaXlượt
abcZeYadTlại
ahbXZabWZlấy
cYlUUgbYVlần
YgZabYabXlầu
iaZaYXYZclẩu
UWYajdZZblận
cXYXZYeYilắm
gbZbYZaaXlặn
ZXbYZfaaalẹ
dbXgXYYaZlệ
ZaYYYafgXlệnh
YbeVbbbXclịch
fWaaZaaaZlọ
hVfZWZZbZlọc
ZeYiaZYZWlố
fYaaYaabYlốc
iVbacYaaWlốp
gXaaZZabYlồng
fZWgXWdYalỗ
bbaXXZXZilỗi
YYYXhdWdblộn
daeaTWZdblớn
bfbZUYXdclớp
XeVjYYbaWlời
eXZYYeecVlỡ
fYaaZabaXlợp
hbXWTVdahm
gYZXXYYZjm #
oSaaWZZdWm $
UgZYXZYefm .
VXaYdcaZfma
hWaaWaabbma #
aaXXfYXahma $
YXfXkgXXUma .
cXaZWZbahma @feelings and greetings
WYZZYZaakma @wishing and planning
YgZZWYaadma cho
WWbXXeZalma chua
WXYahcYacma co
eYZYYYZahma con
XXYZhiYYZma ghi
WlabXaaaWma gui
YXcgXYYaema het
YaZZYcfaYma mat
dWaZXZZZima minh
WhYYZZiZVma no
aWZaYZadfma ra
ZZYciaWaXma sao
XYaZUYZkfma thoi
VXbbUZbblma tiec
ZYgZYZZdXma toi
efaZXZZaWma van
daWaaVdWhmac
fcaaXZaaXmac #
ZYZZXaeZgmac @wishing and planning
ZZZZXadZfmac dinh
XYZbXYaZkmac qua
haaaYZaaXmacb*
haaaYZaZXmacbook
gbaaYZaZYmacbook $
aUZahZZacmach
deWbUeYXdmach*
eeWcVeXWcmachine
gdYYYdZZVmachine $
gWaaZaaaZmachine @repairs and services
WgaaZZbbZmachine at
fWaaZaaaZmachine service
aYZaaaYagmad
RlYddYXZamade
SmXXfZZbZmade $
eUZaceZZZmagazine $
ZXaZbZaafmagi*
iWZZeZZZXmagn*
ZZUVSZXjrmai
hUZYYZaZgmai #
gfZZXZaZVmai $
XZYYYZZifmai .
VXaZZabbimai chi
QUZZYZccrmai dong
ZaZaZZYjXmai ghi
VXaaZabbimai minh
bWZaZZaagmai mua
oWcbUabYWmai nha
TWabWabbmmai phai
YYYYaaZZkmai thi
TdZaZZaagmai tra
iVabXZabZmaids salary
XhaaZZaaXmailed
gXZaXYZZhmain
PYXgpUcXcmake
ZYYXYagadmake a
aZWgabZbZmake from
WVebkXbYZmake it
XYZYmYaaYmake that
UZXakWcYemake the
VUXehYYZimakes
XYaYZaaaimakes #
WVZXgZbagmakes $
geYXaXZZZmakeup
iWaaYZbbXmakeup $
hWaaYabaYmakeup for
hWXgXYYabmaki*
ZZYhYZYadmaking
fXaZaabbXmall .
hdcaWdXYVmam
hdZaXZZbWmam $
gXZaZaabYmama $
hYZaYaabYmama*
gaYYeZUWeman
hVZZWYaagman $
gXZcaZaaXman @receiving money
gbYWVcWZhman hinh
cWYZcYZZhmana*
ZYZaZaZahmanager
aWaXaacYgmang
cVZZYaabgmang #
dZWXhXZadmang $
VaZaWYackmang giay
UXZZZabblmang re
dXZZYZZafmani*
gYaaYaabXmanicure
eYYYXchZXmanu*
cZYZYZiZYmanual
VWZehXYYfmany
abWgaaaaXmany coffees
hcaZYZaaWmap
hWaaYaaaXmap of
fYabYYaaZmarathon entry
XcecadVWbmarch
iWYZYabbZmarch #
VjXXWYbbgmarch $
UZidcbWWbmarch .
hXYaYZZZdmarg*
gXZcYaabYmargin
dfXXUaYZhmari*
deYYWYZZhmaria
WfZaZZaabmaria @giving money
YYaZZaaafmaria @receiving money
XgZaaaabXmaria gave
dbYYhYbZVmark
ZYZahZZaZmark the
dffbUWXYcmark*
bhecVXZZXmarket
fZZZZZbbYmarket $
bfdYZZaaVmarket .
hVZZZYaadmarketplace
hWZaZZbbXmarketplace $
XgaaZaaaYmarking
dXYYYZZaimarr*
VZYYaaaakmarried
WZYYaaaajmarried for
gXaaYaaaYmars*
gYaaYZaaZmask*
fYcYZcYZZmass*
hTcZZcYZZmassage
iZaaXZabXmast*
gZabXZabXmasterclass
hZZZZWdWcmat
oXZZbZZaTmat $
abgWaWWXgmat .
YZYgaaabXmat bao
cfZZZYZbXmat chuoc
YYaZYaabhmat dien
WXZZXYfXlmat khau
VZZaYacahmat mang
UZaaZZabimat ngu
VfaZgaZaWmat ong
hVZbWZhZVmat phi
beYYXYgbXmat tien
lWaaYZaaVmat toi
nWabWaZcVmat vi
agWcYWZZdmatc*
bfWcYXZZcmatch
gXdeXZZZXmaterials
WhZaZabaYmaternity
XgZaZabaYmaternity pay
hXaaXaaaYmati*
gXaaYaaaZmatinee
gXaaYaabYmats
gXaaYZaaZmattress $
XgZaZaaaZmatu*
YfZaZaaaZmatured
hcWZSfbXbmau
iVadXZabWmau #
mVaaYYabWmau $
cXcYYZYafmau .
bcYYXYZZimax
bWZZYZabhmax $
aZhgVZZWYmay
XlYZXZbbXmay #
jXUjVXeZVmay $
XSajbbYXfmay .
YkXYZYZbZmay anh
gVfeYYZaWmay bua
dYfZWgbXUmay cai
agZZYZabZmay cay
WhXcYZZbcmay chi
ViYZYdZabmay cho
VicYYZYabmay con
jWcfWYYZXmay cu
aYhXZbZbYmay cuoc
VXciYXYaemay dong
ZYhaaZaaXmay dot
YfXcZaeaVmay duoc
gXdYWdYZbmay giat
YZWWaaZYnmay gio
gWYZdcYaZmay hut
lWZaXZbbXmay in
ZYpUZeZYUmay khoan
XWsUaZZcVmay lan
dbZZWYaafmay lanh
YahXababXmay mon
YdXXZYiaamay nay
YafWZaYbemay ngay
cYcYYZgbWmay nguoi
gdYXYZabXmay ong
XYXjZaabYmay phan
ZYVkaZabYmay roi
hYabXaabYmay say
WVaiYYXajmay tien
gbXXXXbZemay tinh
XYWlaabbWmay tram
XXWkZZZbcmay trieu
XZZZZZZfemaybe
agXYXYZafmbb
YhYZgYZZWmc
eXYYYZZahme #
elWVXWYaeme $
bZXfYZdYbme .
YYXXZZfZhme ?
VXYcbYgbcme @asking
gVYYddYYbme @correcting
bdWeUgYZYme @family
acWaXcfYZme @feelings and greetings
WiVWcbXYgme @giving money
hXZcYcZZXme @groceries
ddbaZaabVme @refunds and paybacks
XhYYWbZadme @repairs and services
adfdYVVYeme @times and dates
SaYiaXVZkme a
YYjbYYYbXme all
YZYdYYiaYme an
iXZdXXcaXme and
VWYfcYYZime at
cebaVabbWme back
gaaaYaZbWme ban
WVbaXZbblme bao
YZZYZZbagme before
RsZbYZabTme cho
WhaaaaabWme chong
UnZbWZbbWme chuyen
kVZfWYacWme con
faYZYXZZeme di
aZgYbZYbZme everything
TjeXWXabdme for
WXeYXddYfme ghi
SjeYXYYaeme gui
ZZVbaZjaXme how
YZZYZaaagme if
VXZahfZaZme la
fYZbZeZYXme lo
WegXYdZZXme my
YYZahZaaYme not
ZZZaZgaZYme off
XXecYYZZfme on
cbbYXUWffme out
ZZhaaZZZYme see
aZWgbaZbZme since
YYYXaabZime spend
gWaaaaabZme split
TZbebbYcbme the
aWhdaaYbVme this
UeXZfbYZcme tra
YhYYWcZZdme up
YgaaYZaaYme w
XcgaZZbaWme what
fTXeedYYYmeal
hXaZXcaaXmeal deal
fXaaZabaXmeal*
fXaaZabaXmeals
gZVVVchbZmean
aaXXYZhYdmean .
UWYYnYegUmean*
UXZanYYgVmeant
VXaapaZYWmeant $
XZabgaZZZmeant to
fVcYXYaaemeat $
iWaaXZbbYmech*
gXaaYZbbYmechanic
gbWdZWYYdmedi*
hXYZaXZZemedicine
gXaaZaaaYmedicine for
gXaaZZabXmeds $
eWYYXYZZlmeet*
fWYYXYZZjmeeting
XYaaZaaahmeeting #
XXZZZZaakmeeting at
aaZdXXZZgmei
fXaacaaaXmeij*
gXaabaaaXmeiji
mXaZVaaZXmem
kYaaUaaZZmem $
gXZZXcZZdmembership
gYaaZZabXmembership $
ecXfeXZZUmen
gXaaZaaaZmen vi
bbYYYZhYamenu
daYbZaWXgmeo
gXaaYabbXmeo #
eeZYVYaadmeo $
bVeWXYZalmeo .
YgaZaaZbXmeo con
XXacZaaagmeo nha
deYXXYYYhmerc*
XgaZZabbYmerch
eWYZZZaZfmerr*
fWXYYfYZemess
YaVXVafbjmess*
aWXYXYdYmmessages
WXYZYZdZlmessages .
fYVWVZXbomet
jWabYabZWmet $
WWZZZaZZmmet qua
hXZaZaabYmeter $
kVZYZaZZbmetr*
jWZZZaaaYmetro
gYaZYZaaZmetro pass
hXbbXYbbYmi cay
gVZYYZbbfmi goi
iXbaXZaaYmi khong
gXZZeZaaWmi ly
fcZZWYaZcmia
iXaaYZaaWmia $
fWceXaaaWmich*
iWZZYYZYemicr*
gaZaYZaaYmid
dYZYYYaagmidnight .
jVYYXYZaemien
hXabZaabWmien $
fYaaZaabXmieng dan
UeaaaaZadmieng dat
WYYaYXZfjmigh*
WYYaXXZfkmight
WZZaZZaaimight buy
aYaaZYaZgmight get
bXZgYZZacmile
YhXXWYhYcmile*
WiYYYZhaXmileage
XgaaZaaaYmileage claim
WhaaZaaaZmilestone
WhaaZaaaYmilestone #
iUYZadZaYmilk $
hYaaYZaaYmilk tea
YZaagaabYmilk to
bXZZZYZcgmilk*
gYaaaZaaYmilker
hXaaYaaaXminc*
gXaaYaaaXmince
gXaaZaaaYmince $
VXcYXbWnbmind
XYdYXcXkWmind .
jYWXXhXeVmine
kWaaXZabXmine $
hXZZYdZaYmine @asking
bVZYYZYanminh #
ZiWUaXYYkminh $
ZfaZTfYaaminh .
bTcjbXcbUminh @asking
hbaZYYabVminh @bills phone and internet
hSjWaWdaXminh @buying
STXkfVWehminh @correcting
cXYZYfaZbminh @deleting
UgZZWZZaiminh @family
gZcdcWYZVminh @groceries
UYdhcXWZfminh @loans and debts
kXaXXZacXminh @meals and snacks
UYbWfcYZhminh @receiving money
fVZaZeaYZminh @refunds and paybacks
XfaZZZabaminh @selling and takings
XjaZYaabXminh @wages and income
ZWXXcZZalminh @weather and sport results
bWZWYbfZfminh @wishing and planning
lWbYWYZbaminh an
SkaZYZabbminh ban
bcZlXZXZWminh bao
ZZYZZZkYYminh cach
bRdXdXbZhminh chi
bfZZZZaaXminh cho
YaYXadZZgminh chua
WXdfbadXWminh co
WcYWVZZbominh con
VeZZXaZbfminh cong
WeXgZZaaYminh da
YdYhaaXbXminh du
XiaaYaZbXminh duoc
gbfXeXXXYminh ghi
YhZZZabbWminh gop
lWZaWYZbbminh gui
gZZbYaabYminh khoan
aaZYdYhYXminh khong
hiZYZXXaWminh la
XjaZYaabXminh luong
XXaaYZabiminh mai
aXaZXaabfminh minh
mWjXXYZbRminh mua
hWeZZaYaXminh muon
WYaZaaZajminh nang
XaaZWZabhminh nha
WaeYgZZaWminh nhan
bXfYbXdeUminh nhap
RSZpXZYYlminh no
VfaYfZYbXminh phat
gXaaZaabYminh quyen
VXaaZabbiminh se
WjaZZaabWminh sep
XYZZYZabkminh so
WWaaoXacVminh sua
VbXZcZaaiminh thang
biYYVXZbeminh tien
kWcfYYZaSminh tieu
ZVXXeeZYiminh tra
oVaYZXbbWminh va
gXbaXYYZfminh vo
ZYdXeYhXXminh voi
nVZYYbbbUminh vua
YZcfZZXacminh xem
aZXZXjZZZminh xoa
efaZWZaaWmini
ZZTjdUXXiminu*
ZYUkgVXYcminus
YcZZYYZaiminus #
aYXfaaaaYminus @giving money
bcYXWZZZkminutes
bdYYXZZZhminutes .
XYaZZZbbgminutes for
bfYYXYZYfmiss
cYeWgZXYbmiss*
cXYZhYZZcmissed
UbYYffdbVmist*
gXaaYaaaYmix
fVaZWZaagml
kWbaXaaaWml $
eaXYVYfZemm
iaaaWaabVmm $
fbjXVUcVcmo
ciZZYZZaWmo $
fVWcYYfYdmo .
bYmXYYXaamo @asking
dgYZXYZabmo @groceries
YZgZaZabYmo @school and books
eXgYaaZbWmo coi
ZfYZYZZbdmo cua
ZagaYYaaZmo lai
YZkYZZabXmo so
dfZZYZaaXmobi*
jcZZWYaaYmoc
hXaaYZbaYmoc $
gWZZaaaacmoc chau
ZZZZZZYZjmode
ZZZZZZYZjmode .
gXZaeZZaXmodu*
gXZadZZaXmodule
fUXXcYZahmoi #
sZaZVYaaSmoi $
kZacXZabUmoi @family
YhWXfXdaWmoi @giving money
YaZagYbbXmoi @groceries
WbgYfdXaUmoi @receiving money
gVaZZaZacmoi @school and books
abYcXYXahmoi @times and dates
ZiaaWZabWmoi @wages and income
jVbaYZbbWmoi ba
ddbaYZaaVmoi ban
ZfZbXYbbYmoi cai
UmaaWabbVmoi chuyen
bgZaZYZZamoi co
fXadZZaaXmoi con
VVXXfaYanmoi du
eeZadZZaTmoi dua
TVbcraZYVmoi dung
WhaaZabbXmoi lanh
gbXaWXafYmoi mua
aVVjWXdagmoi ngay
eeaZTYdbYmoi nguoi
VlaaXaabWmoi nhan
XXjZYdYbYmoi nhat
XYZakYaaYmoi phai
aUXbVYcaomoi thang
ZhZYWXYZgmoi vo
debWUaYYfmom
bgYZXYZZdmom .
WhaaaaabWmom gave
WhaaZaaaXmom sent
TjYYVfZYfmomo
iWacYYaaYmoms
bbdTcWeXcmon
cbYZXZZafmon .
hWabZZaaZmon bai
baZYaagaXmon mot
YagYaaabXmon mua
YYZZZaaahmonday #
XZYYcdZYimondays
YaZZZZZZimondays .
dpXWVYbaVmoney $
XSciWbVeemoney .
ZVccjZWVdmoney @asking
WiYYXgcYWmoney @refunds and paybacks
YbXhZZaaZmoney @times and dates
WiYYXfcYWmoney back
lWYZXabbYmoney for
VkgYXYaaWmoney from
aZfeZZWaYmoney go
YcWXhbXYdmoney is
ZYXhaaaaZmoney this
gXaZZadaYmoney to
ZYXYjZaaZmoney was
idZZXYZZZmong
WfabZaabYmong #
hXaaYZaaXmonitor $
gXZZYeZaYmons*
fYZZYdZaYmonster
cbagWYbWamont*
caafWYbXamonth
eiWWXYfbWmonth $
aaYgbaYZXmonth looking
dfUiVacYVmonthly
fWZZZcaaZmonthly .
XiaZXaZbYmonthly income
WgaYaabbYmonthly pay
YZYjaaYaYmonthly summary
YXaYYaaaimonths old
YPZidZYZhmore
cVgbbWWcbmore .
YZaZZabagmore @rent and housing
XXYZYaabkmore @times and dates
aXZYZaabfmore @work done for others
ZYYXZaabimore days
ZaXfaaabXmore on
YZaZZabagmore rent
aXZYZaabfmore shifts
VXVibYeZdmore than
chbVUcWWimorn*
dgXWUbXXimorning
YhZZaZabWmorning $
daaXVbYYimorning .
fbZZYabbXmorning i
iUcddXXYZmort*
hTcecXXYZmortgage
jYZZXZaaYmortgage $
dXZZYZZZhmosq*
gXaaYaaaZmosque
XZZaZaaZhmosquito
XZZaZaaZimosquito bites
YYUmaZZabmost
aaXhaaXbYmost .
WXTZcadbimot
iWaadZaaVmot $
iWYYXhaaWmot .
XYaYWYadjmot @health and units
aWaaWgZaemot cai
UWbbXZZbnmot chi
YYZZZaZajmot co
XXZYZZaalmot ky
gcXZeXfYTmot lan
SWbZWZbbpmot lit
XXbaYaaagmot luong
gYabZaZbXmot nam
ZcYgWYXadmot ngay
XWaZWbbbjmot nhan
XZaaYaabfmot phai
eSYgXZXbgmot thang
agaZWZZYdmot to
bfaaYZaZXmoul*
hWZcYZabXmoun*
gXZcZaaaYmountain
iXaaZYaaYmous*
gXaaZZaaYmouse
XfVZpVaXYmove
YZZZiYaZZmove it
ZZaahZZZYmove that
cXYYkYYaXmove the
cWZaabXYhmove*
cWZabaXYgmoved
iYaZYaaaWmoved $
WXbcZYZaimoved to
eUYadeaZYmovie $
YgaaZZaaYmowed
gWaaYcaaYmower
hXaaYaabYmower $
ZiYYWdYYcmr
VjbXcZWWfmrs
faZZfYYYXms
beWbeaVYdmu
eYXWgbYZamu bao
fXfXZYWXfmua
cYWZhUYagmua #
deXZgWZZXmua $
TYaZdXZammua .
bWaaXYZbimua an
fheYWXZaUmua ao
bVYaYeZafmua banh
iVaZXZbbcmua bao
cWZaYYaagmua bia
jWaaYZabXmua bo
bWZaYZaahmua boi
XYabYZaahmua bong
cXabXXbZgmua bun
jVYZWYbadmua ca
bbiXVWYZfmua cai
fYgXZaabVmua cam
iVabZaabWmua cap
gXaaZaaaXmua cay
fXaaaaaaYmua chai
iSbXdaZZbmua cho
bWaahaZbXmua chung
hUdZYaZaYmua co
iWZaZZaaYmua coc
iaYZWZZbbmua con
ZYXgbbabYmua cuoi
bYZYZZaZhmua da
kWZaaaaaUmua dat
cXYaXgZZcmua dau
agabZZbaVmua dep
WYYaYZabjmua di
XcZaYYZahmua dien
jVjYVYZZYmua do
gYaaZZabXmua doi
cXchYZZbWmua dong
gXaaZaabXmua ga
hXZbYZaZbmua gao
WZpXYaYbVmua gi
aaYaYYZbgmua giay
YheaXYZbWmua gium
aYaYZZabgmua grab
cfYaYbabWmua ho
hUXZXgabZmua hoa
gXabYYaaamua hoc
XZdagZaaXmua hom
jWabZaabUmua iphone
fXZaZaabYmua keo
XfaZXaaabmua khach
ZaYZZaZagmua khong
eiYaWZabUmua lai
dfXaYZabXmua lan
ZXaaZZaafmua laptop
bXZaaaYafmua lau
XgZZYZaaamua ma
gYabWYabcmua moi
VhZgYZZbVmua nay
eXZaXYaafmua nha
YaiYZaYaYmua nhung
bXZbWWaZmmua noi
eYaaYhZWXmua nua
gVcafXWXbmua o
fYaaYdZaWmua phi
YZaaZZZbgmua pho
hbYaXaaaYmua qua
gYeZXZbaVmua quat
gWYbYZabcmua rau
kWaaXabbUmua sale
VWjYcZaZdmua sam
hWaaZZbbXmua sim
hdXaUcXWemua sua
kVZaZabbVmua tang
gYZaYXbabmua thay
aWZaZZabfmua the
fYeZZZaaWmua thit
XXeZYaZafmua thuc
gWYaZXbadmua tien
XYYZZaaajmua to
hUYZZaabbmua trai
YXabZYZbimua trung
fVeacdZZUmua vang
fXXYWdZafmua ve
gXaaZaaaXmua vit
hXaaZaaaYmua vo
iXZaZbaZWmua xang
XeXdXZZZgmua xe
gYaZZaaaYmua xoi
VWZakYcXfmuc
jWabWZabXmuc #
ZYYXdYXZkmuc $
aWVgeXfVcmuc .
YZZajYaZYmuc @giving money
YZZYgeZaXmuc @meals and snacks
YaaZhZZZZmuc @savings and investments
XaZZhZabZmuc an
XfZZeaZbWmuc ban
XZaZYZabhmuc ca
XXeYfYfZXmuc cho
YZfZgYZZYmuc choi
YXgYgZZaXmuc giao
YZZZhaZbYmuc huong
fdZaXZabWmuc in
YgbbWbabWmuc kho
jWaaYZbbXmuc may
aZXfYagaXmuc nao
aZZafZZZZmuc thiet
UXaYWYaarmuc tieu
XUWpYZUagmuch
YYXeXZYZlmuch .
aYWhbaZbZmuch came
YYSnbbYcXmuch did
ZaZkaaWbUmuch do
ZZagaaWaamuch does
YbYYYbYbhmuch for
aaYhaaYbXmuch has
YZVgbbXbemuch have
ZZWkbaabWmuch i
ZZYbWaZaimuch is
baXgaaYaYmuch money
caXhZaYaYmuch on
ZaYgaaZbXmuch went
eXXWfXXYimui
hWZaXZaabmui #
aeaVbbbUemum
icZaWZabWmum $
biWYZXXYgmum .
VheaZZabVmum gave
YXYaaZbbgmum hasnt
XgaaZaaaXmum sent
gaZZXdaZYmums
dfXYdVgXWmun
WhaaYZabZmun cua
OZecdbYYhmung #
iaYedXZaSmung cuoi
iVaaZYbbYmung dam
YYaZZaaahmung nam
hUaaYdaaXmung nha
XiaZYYbaYmung qua
ecZaXfaYVmung tan
ebZZXfaaUmung tho
ZkaaXZabVmung tuoi
fXYYgXYZdmuoi
dVaagZaaWmuoi $
nUXWbXXecmuon $
WgaZbdYZYmuon .
VjaaaaZaXmuon ban
XZaYaaXbimuon de
aaYbaZiZXmuon ghi
cgaaZZYaWmuon me
RVabYZabomuon mua
XegYZZYbYmuon tien
gbaZYZabWmuon xe
ZZbXZaiaWmuon xem
XYZaaaZahmuon xiu
ZaZabYZZfmuon xoa
gZZZXeaaXmuon*
faZZXeaZXmuong
gZXaXdYYbmuse*
gZXbYdXYbmuseum
fUaacdZZXmuseum $
gYZaXeaZXmuseum was
gXXXdXYYhmusi*
gWXYdXYYhmusic
YZZZYaZZimusic .
XYYYbYfZgmust
jVaaZaaaYmut
TVcZXYfcimuốn
bdbbVZZYemy
ZiYZWcZYbmy $
gYZZdZZaXmy .
UbagXdcXamy @asking
hYXbXYcZamy @bills phone and internet
WhYYXYZagmy @clothes and shoes
YZZZhbZYamy @correcting
baXdVeZYemy @cosmetics and hair
XZgXZZiYWmy @deleting
bbhWWYZacmy @drinks
dcWZVcaadmy @family
UiZZZbaabmy @games music and films
VhZWadYZemy @gifts and occasions
adehWdaWSmy @giving money
ZWZZXaaammy @health and units
ZcZZYYZZimy @household things
XUbddWcXhmy @insurance taxes and fees
hXYfaZYaWmy @loans and debts
YeeaVaYXemy @people and firms that pay
cWXWaZeZhmy @people one pays
biddXYWZWmy @receiving money
bXhbWbaVdmy @refunds and paybacks
fbcbYXXYbmy @savings and investments
YagdUcYbXmy @times and dates
WhaaZaabZmy @tools and materials
XidYWXZabmy @transport
UieaZdaWUmy @wages and income
YXYcWaYZkmy @wishing and planning
XgaaaaaaWmy a
ccdXWWXXjmy account
WaYYaZcbgmy accountant
gWYZYaeaYmy assistant
ZaYfaaZbYmy average
bcXZYYZYhmy back
XXYZiaafXmy bad
aZYgaaYaYmy balance
YXWgaaYadmy best
TdZZZZaahmy bike
TicYcXaacmy birthday
adWaWcZZgmy boss
YYZdXaZahmy budget
XZYZYbZbhmy calendar
VeZZZZaaemy camera
jVYYYaabcmy car
fYaaZaabYmy credit
XiaaXabbXmy cut
ViaaZaaaXmy deposit
WXZYaaaakmy diet
ZaYZYZcZgmy email
ZaaaYaZZgmy english
ZabYZZhZYmy entries
ZWaaZZaagmy essay
XXaaaaaagmy exam
XXidZZbZXmy expenses
YYZZaaaahmy feet
XZaZZZaahmy flat
YYZaYaZaimy goal
ibZZYYabWmy half
WgaaZaaaXmy hand
XfYZZYcYcmy hands
WjddXYWaXmy income
hZaaYaabXmy internet
ZViVWeYdcmy last
YYZaYaZagmy limit
fZXdZZaaYmy little
gXaZaZabZmy loan
YaaaYYZjYmy mind
WbdfXbWXdmy money
XfXdZZdZXmy month
WiaaZZaaWmy my
YZZaXZcYimy name
ZaYdZXZZfmy neighbour
YZaaYaaahmy number
UjZdYYZZbmy old
kZYcaXZaWmy own
kVZaaZaaYmy part
ZaZaYZYYimy password
biVeYYabWmy pay
WkZaWaabYmy paycheck
fVZdahXYWmy pham
XYZZaaZaimy photo
YZaaYaZZhmy pin
iWZZZaabWmy room
fYZZbZaaYmy round
PgVbdgcZZmy salary
ZgXeUZYZemy savings
YZaaXaaagmy seat
haaYZaabWmy share
SiYZZaaaemy shift
XfaaZaaaYmy some
YYZhZdbZXmy spending
ZWdgYYXZdmy tax
ViaaZabbXmy tenant
agZaYZbbXmy ticket
ZWgXYbbZdmy tips
WgZaXYaaemy train
ZahaaZZZYmy transactions
dhZYYZaaXmy turn
XkYZbaaaWmy wage
cWZZZYZaimy wallet
YYXgaZZadmy week
ZZaaYaaafmy weight
eYZZZfaZYmyki
gWWbVcZebmyse*
gXXaVbZecmyself
XUaXdcbbfmà
hXaaaabaXmài
gfaZTZZYamái
feVWZZbXemáy
dVYaeXZZgmã
fYaaYaaaYmía
YZaaaaabfmù
cbXhXYYabmùa
UTdbdbZahmùng
gXZZdZZaXmăng
ZdWYYaZZhmưa
gbZcWaYaZmướn
fdXWbaaXbmượn
YgYcXZdbWmạ
lRbbYYcZZmất
UVghWaZZfmấy
WcYYcYdWhmật
ZYZbaZZagmắc
fVYYcXYZhmắt
egaZWYZbZmặt
fXZdZdZYXmẻ
iYaZWaaaZmềm
WXYZZZZckmệt
VVYZeZaakmốt
daXdUYaagmỗi
fXaZYaaaamộc
ZZVZbacbfmột
aYiYWXcZcmở
hYZaZZbaXmỡ
RUcajZcWgmục
fXZbdXZZZmụn
VhbbaaZaXmủ
XVZfWZeZgmức
jdbXbWYYYn
haZaXaaaWn #
gYaaYZaaXn @drinks
gXaaYaaaZn @groceries
hWaaYZbbYn @meals and snacks
jWaaXZaaXn a
jXZYfZaZVna $
fXaaZZaaZnachos $
XYYecXYlWnah
ZZYeXZYhYnah .
ZaaaZZafYnah dont
gaXfWaZaWnail
fbXXfYaaWnail*
gaXXfYaaWnails
hYaaXZbbYnails $
aachVVXWhnam
daUeVXXWpnam #
mjYXXZaaPnam $
cWcdXXaYfnam .
WWaZfaaafnam @correcting
ZYaaaZZafnam @feelings and greetings
XfdcVcYYanam @giving money
ejZZYaaaSnam @loans and debts
XhaaZaabXnam @refunds and paybacks
gUdXZZaacnam @wishing and planning
dgZYZZabVnam cho
aYYfZaaaanam cong
aYXgaaabZnam hoc
XXaZZZaaknam moi
iUaaZaaaZnam muon
VVhmXXXaanam nay
WbgfaZZaUnam ngoai
YYaaaZZagnam nha
XZYcaaZagnam ni
VXYYZZaaonam roi
iWaZYZbbYnam tien
VideXXYaYnam tra
jVZZZaabXnam vay
iVZcYaabXnam vien
dWXYYcZXjname
XYYYecYYgname .
XgaaZaabYnan gave
XgaaZaaaYnan slipped
XgeZZZYbXnana
dbWYUacXjnang
YUZYYYfZknang #
ieaZYYaaTnang $
gYaaXaaaZnanh
fYaaYaaaZnanh $
jXabXYabXnann*
jWabXYabYnanny
kUabYYabYnanny salary
RPliTXkYdnao
UUecXVmXfnao .
ZZhZaZZaYnao ay
aahXaaZaXnao chua
YYgYXYWfdnao co
ZYXfYYeZdnao cung
ZZZYYalZYnao de
YbiXbZZaXnao di
ZajXaZabWnao dong
aZhYYfYYXnao ghi
ZZdgYZWZcnao minh
bbhZZaWaXnao ten
aZgYaaZaYnao thang
ZXgYYYhaXnao the
YYZeYZYahnao tra
YYkYZZYaZnao tren
YZgWYZiaWnao vay
aaYfaaZaYnao xai
nVdeTcYXXnap
mVaaYZaaVnap #
kWaaXZaaYnap $
dUZfXdYYdnap game
fXaaaabaYnap lien
hXZaZZabYnap the
gXbaXaaaYnap them
gXaZZZaaZnap tien
gYaaYZaaZnappies $
jXZaYZaaYnasi
hYZaZZaaZnasi lemak
agbaYaZaXnat
akbbWWVXdnau
WheZXZbbYnau @meals and snacks
WgYeYZaaYnau co
ZZZabYagYnaw
VkUWcXXZinay #
lkTQYYbaZnay $
ZWigXcUYbnay .
bbYXYVddenay @asking
ZYaaZhbZXnay @deleting
XbaYZZbZgnay @family
cYedUacZWnay @giving money
ZchVXecZVnay @groceries
gXZWYZZagnay @loans and debts
gYZgXZaZXnay @meals and snacks
XdWbXXeahnay @times and dates
ZhXdXdZaWnay @wages and income
YXaYaZZainay @weather and sport results
VYXaXXfajnay @wishing and planning
ZgYaaZZbXnay @work done for others
ZaUcaaaaenay am
kcWfTYZZXnay an
TgeeXYWYdnay ban
fXVbZZYagnay bao
ZhYfXYbbVnay ca
XYZZZaZajnay chac
TeWgWZaafnay chay
TSbceXXannay chi
VhZaZaabYnay chia
WYgWfXYacnay chua
WWhhcXcXWnay co
eaVhXYXabnay con
ZZYhZaabZnay cong
YeZgZaZaWnay dc
ZcYcVWYgdnay di
dXYbXZaZgnay do
XeYYfYZaanay doi
ZZXaaZabgnay dong
VfWcXYdaenay duoc
bVhWdedXUnay ghi
ZZdYYdXhWnay gio
YYcdZYZgXnay giup
gVZcYabbXnay gui
YZXiaZbbXnay het
UWZZZbaalnay hop
WkYeZaZbTnay kiem
hcbedWWZRnay la
TXWfYebZhnay lam
ZgaaXaabXnay lo
YXXkaaaaXnay loi
XeWhZabbXnay luong
WXaaZZbbhnay mai
YZWdZYgbanay may
iZedXYYaUnay minh
VfXbhZabVnay moi
fVcXWdZadnay mua
YZaZYXagdnay nha
ViYeXeZbUnay nhan
baXfZgXXYnay nhap
fYWcYZZadnay nhieu
YYZZgafaVnay noi
ZYaZZaaagnay nong
hWYZZZaabnay o
YYYXdZYbhnay sang
ZaVhaaYbZnay so
iWZaZZabXnay sua
YXZefabbWnay tang
gWYZdYbbXnay thanh
aZgcaaVbXnay the
TiUbfXYadnay thu
hXYZeZaaXnay thuoc
cfXdXZbbVnay tien
kUggWYabPnay tieu
bZXkZYZbXnay ton
XeYgZZabWnay tong
oRXYcZaaYnay tra
eXXhYZZbYnay tru
iWaZYabbWnay ve
WhacYaabXnay vo
XYbmZZbaUnay xai
XYZZgaaaYnd .
jWabYZbbXnd hand
WgaaZaabXnd place
ccWWbbZXgne
dcWWcVaYine .
XYbbhYbaXne @correcting
ZgaZYYaaZne @family
lWaaYWbbVne @giving money
WYabZYbagne @wishing and planning
bXZaZZaZgnear*
bXZaZYaZgnearly
VXadnWfYUnece*
VXaelXeXUnecessities
XZbWjYeZWnecessities .
YaZZhZbaWnecessity
hYaaYZaaYneck
gXaaZZaaYneck*
gXaaZZaaYnecklace
ZVYXZahedneed
VYaZYZZamneed #
WYZZZaaZjneed $
ZbYZaajYWneed help
cWVbdYZecneed to
jZWZYcWbaneed*
kdXYaWYeUneeded
fVacYZZZeneedles
gXaaZZaaYneedles $
WYZZYfZZjneeds
ZfYbWbXZeneig*
ZhZZXaZaZneighbours
hZaYgcYXSnem
eZZaeZaaVnem #
hXaaYaaaZnem $
aRWWiiZXgnen
ZWaakYabWnen $
YYabYgbaYnen @deleting
XXaaZgbbZnen bo
VaabVYYbmnen mua
XXabhZbbYnen thanh
YfaaXcaZZnen tra
ZYZbYhbaXnen xoa
iXaaXZbbXnep
gYZaZbaaWneph*
fWaaabaaYnephews
ddZhcdWXRnet
YZXiZaaaZnet for
hXabZZaaXnetflix $
gYZaYaZXenetflix .
UVZaYZdblneu
WYaaZaWcjneu chi
YaaWaaZbhneu mua
bXUVViVmdneve*
bXVWVjWhenever
gXaaaZbZXnever again
YfZaYfaYYnever happened
ZZZZZXZmXnever mind
WVaaZcbYinever paid
iYaXXZbXenew
gXaaZaaaYnew $
kVaaYZbbXnew @clothes and shoes
fYaaZZaaYnew @giving money
lVZaXYZbZnew @household things
fYaaZZaaYnew @insurance taxes and fees
fYaaZZabZnew @medicine and doctors
VgZaYZaadnew @people and firms that pay
XhaaXZabanew @receiving money
gYaaZZaaYnew @refunds and paybacks
iUZZYZZbdnew @rent and housing
XbfbYYXZfnew @times and dates
XgZadZZaYnew @wages and income
gYaaZZabXnew expense
gWaaZabbYnew flat
XhaaXZabZnew income
WYZaZaYalnew messages
iVaaXcaaYnew one
hXaaYZabXnew ones
fWZZbdYYanew phone
fXaaZaaaYnew strings
VdebYZYZenew year
gbaaYZaaYnews*
gbaaYZaaYnewspaper
YXYTWYdfnnext
ZiaaYZaaWnext door
UXXXcaabmnext month
ZUWYYdabmnext week
YYZYZZbahnext year
feZaWXfZVnga
jWZZXYZaengam
ZdZaVWfWgngan
gWZZdYeZWngan $
ViaaZbabWngan @giving money
becYTVeYengan hang
ZZZXaZabgngan mot
TTWfYYgZlngan sach
gWYXZYZYingan*
fVZYaYZYingang
WYdZhbaVdngay
WXfXfeYXangay #
eidVTeZbUngay $
YcUcicZUbngay .
ZXYZfYfbYngay ban
ZaXWZaabingay bao
WhZZYabbangay cong
gVYcbZbbXngay cua
ZfZYXafaXngay duoc
XYfWhdZaXngay hom
gXecVaZbXngay le
UYYZXabbmngay lien
ZZXcZZaZingay mai
UVZZWZbcpngay mot
XZYaiabaXngay mua
WgaYdeaaTngay mung
YXhdXXaYdngay nao
XVZYWaZZqngay nua
VVjkUYYZdngay qua
ZZZafaaaYngay thanh
WbYYYaabkngay thu
ZZXhaaYbYngay thuong
YaYfaaabXngay tieu
cXcUdbXYfnghe
gdZYWdZaVnghe $
TbbWebXcgnghe .
hWaaYaabZnghe littmann
ZXXZfeeUbnghe*
SbaVhgfWanghen
SbaWhefWYnghen .
gYXeVWYZhngheo
fbaaYZZaXngheo $
dZUWVhUffnghi
gYaaXZbbXnghi $
fZZZYZaZbnghi @times and dates
ZfUXcaiXYnghi*
dcXXWZiaYnghia
bfZZXdZaXnghiem
gWaaZZabZnghiem mau
bhZXdYYaYnghiep
kZaZYZZaXnghiep $
XVYbgXfYdnghin
XXZaYZbaknghin @health and units
VYZaYZbaknghin buoc
gZXcVYZZfngo
acecTaVZfngoa*
ZbedUaWZdngoai
hVYZYZbacngoai #
gfYZYYbbTngoai $
XaicZZZaWngoai .
VXZaZYbbkngoai @car fuel and parts
aiYZZZabVngoai cho
hVZZYfaXangoai con
YhZZZZaaXngoai dui
XiYeaaYaUngoai duoc
WVaaaabaingoai hua
TVZaYYcbongoai kia
iWYaZdbaVngoai mua
WiYfZZaaVngoai tra
YXaaZaaafngoai troi
WcYYYZYYmngoan
kZYYWYZadngoi
caUkUWWXkngon
fXZYYZZYingon .
YaZhaaaaWngon @asking
aaYgaaaaXngon bao
YZaZYaZZingon ngu
gYYaWXZZgngot
fcZYWXaadngot $
gWaZYZabbngot .
fbZZUXWWnngu
YgaaYabbWngu #
WYcaXZZZkngu .
XVZZZbYblngu duoc
WZaZZZaYkngu ngon
gXaaZZbaZngu nha
hWaaZZabYngua dai
YZYYYYYoYngun*
YZYYZYYnYngung
TaXZmWZafnguoc
VWabmZZaYnguoc .
gabaXaabVnguoi #
gcabfYZbOnguoi $
gYYZYWWdgnguoi .
XgbaZaabXnguoi duoc
gXabYaabXnguoi lon
UlZcbZZaVnguoi mua
hXaaYZabYnguoi ngheo
aeWYUfcZcnguoi ta
XiZbYYbbXnguoi thue
XXZaXaaYmnguoi toi
YaaafaabWnguoi x
beZYXYYagnguoi yeu
gdZZZaZaWnguyen $
YcZaYXdYfngân
VaYahYZadngược
bbXgaaZbXngốn
hVZZYaabcngồi
fWZYYZYZhngủ
WgZbWYaadnha #
haWVXeZXenha $
bYVZdcVhanha .
XgaaYdaZYnha bac
VeYXeYaafnha chi
YhaaYaabWnha cho
YZggZXYZWnha chua
SfbYeXYXinha co
WgaaYaaaYnha dua
WgaaYcbaYnha gai
VhaaYabaZnha khach
ZfabXZbaYnha khoa
daZahYZYXnha khong
WVaZfZbbenha len
fXZaZdbZWnha mua
deabYZbaVnha nghi
fYYbYZZgXnha noi
VgZZYYaadnha nuoc
XWaaXeaYhnha ong
ZYaaZZaZgnha qua
VcZYUYaaonha so
iXYVbaaaanha thang
XYaafaaaYnha thanh
WiZbYaabYnha thu
cZYgYcaYXnha toi
TiYdXeaaWnha tra
gXdZZZbaXnha tre
gcaZYaaaWnha tro
gXaaZZdaXnha voi
bXVWVYeWrnhac
WZaaZYaainhac #
gXaaZaabYnhac $
YYYZaaabhnhac anh
XZZZaaabgnhac dong
VXYaYZabnnhac minh
ZaZYZaZagnhac ngay
YaYZZZYZjnhac nho
VYZaZaabinhac nop
XaaaYaaagnhac t
YaaZYaZagnhac toi
YYYYaaaajnhac tui
TUWXmfchTnham
ZaabmYZXVnham $
caZZlbWUXnham .
abZZiZYYZnham ngay
YZaalYaXXnham roi
XYaafgXXYnham so
baaaXYgYanham thi
XZabgZaaYnham thuoc
aabbXhYWanham xoa
SfXWeXZZlnhan $
VhXZWcaadnhan .
aaYZZZYahnhan @wishing and planning
YaXZaZYajnhan chua
UiaaZaabZnhan coc
iUbaXbbbYnhan cong
TlaaXabaXnhan cua
kTaZeYaaWnhan cuoi
YYaaZiZbYnhan doi
TgfcVXXZfnhan duoc
oTYaYYaZZnhan hang
VhaZYdaZanhan lai
RpXfbYZaUnhan luong
oSaaYZbbWnhan phong
WjaZYZbbXnhan roi
hUaYfabbVnhan tho
VliXXYYaWnhan tien
mRYZXcebWnhan vien
gZWZaafXZnhan*
hXZZYcaaYnhang
daWabWfYanhanh
YacZacgcRnhap
hSbgUjXaUnhap #
dmgXScUZVnhap $
VUaYedbjYnhap .
aYZagbaaXnhap ao
fWYgXdZYYnhap di
ddWYeVUagnhap giup
hTefbXaYVnhap hang
gXZaYaabZnhap hoc
VkYZXeabYnhap hom
bZYYaYhbZnhap khoan
ZXdXYdfZXnhap luong
YZaaYjWbYnhap nham
aaXZZZgbZnhap nhieu
YYcZZZhYZnhap o
YXZZcehYYnhap sai
ZdgbbWYaWnhap thang
WmZZVZabanhap them
VmXZgXWZYnhap thu
ZaeXYZhZXnhap tien
aacieYVWYnhat
gceVcVZZYnhat $
aTcjYbbXanhat .
WXZageaaYnhat di
WoaYXaZbVnhat duoc
fYdiWZUaXnhat la
bZYZXZaagnhat minh
XgeaWZaaWnhat nha
kYaaUaaZZnhat phan
ZWciWYZZfnhat thang
WXaaiaaaXnhat tien
ZaXhZaYaanhat vao
dWYbYgdVbnhau
VaYYZYbalnhau #
kZZZWXZYdnhau $
dVYYfedZVnhau .
YdZXZZgbYnhau cho
hWgYaZZaXnhau voi
fXaYXZaagnhay
cYTUfbYicnhe
aYUUfbZicnhe .
VXaahdaaYnhen
YakcXXYXbnhi
egYZXZaaWnhi $
SUlfWWbZgnhi .
aYhZaZZaYnhi xem
XTamWYbZdnhie*
YZYZZeYZfnhien
iWaXWZYZinhiet
iYbZZZaaWnhiet $
XYaYYaZZlnhiet do
UUamXZbadnhieu
UVWmYaZbfnhieu .
aZXfbaZbYnhieu ?
ZZYhaaabWnhieu a
aZXiaaYbWnhieu hon
bbcWZXibWnhieu khoan
aaZYaafaXnhieu mon
aaZYZaZafnhieu mot
aZUmZbWbXnhieu nhat
YZUjaZabanhieu roi
WXcjXZWaenhieu tien
ZYYgaaabXnhieu trong
YZYgaaZbYnhieu tu
YYfeZZWaZnhieu vay
XUXdggWWfnhin
aXaZYdZZgnhin .
XXZaYaZZlnhip
XYYaYaaaknhip tim
WWWpYYYZdnhiu
WWWnYYZZenhiu .
VVbiYaZbdnhiêu
bXVhXYeYcnhiều
becVYbXZdnho
jVabYabbXnho #
gZYagYaZUnho $
XXfXfcYYanho .
hXZaYabbWnho mat
cbXZXXZahnho mua
YYZZZZaZinho nha
iWZaYcaaXnho rang
fZZaZZbaXnho trong
XebcbVcWcnhom
WXXgYYeYgnhom .
fXaZXfaaXnhon
hYYZadZYYnhot $
iXbbXZaaXnhot moi
YbUVaafWknhu
gYaYZaZbXnhu moi
aaYZaagaXnhu the
kUaaeXaaVnhua
fWabfXbaXnhua #
hXabXZaaYnhua $
TgWcccZZcnhua*
TgWccdZZbnhuan
UhZaddaaUnhuan but
ZYYYYfYYinhuc
aVlWZZeYYnhun*
aVlWZZeYYnhung
lWXbWYZacnhung $
YYfbbZbaWnhung @asking
ZZhaYcXZZnhung @deleting
YdfZYZZaZnhung @giving money
aZfXaZaaZnhung ai
YZfZZZZbZnhung chi
WYkWYdeaVnhung gi
ZZgZaaZbZnhung hom
ZZjYYdXaYnhung khoan
ZYkYaZYbYnhung lan
YZhZZaYaZnhung mon
dheZWXYaVnhuo*
gdfZXXYZWnhuom
WhabZabbWnhuong
faYXZXZcenhá
hWXXbdYZbnhân
XjZZYdaaVnhì
ZZYeZZYZfnhìu
ZYXXabcYinhư
gbaaYZabWnhạc
YcdmXZVZVnhất
WUYZlebeUnhầm
kZaaXYaaWnhẫn
TVXYZaeZpnhắc
XjaZYaabWnhặt
WXhbYYZZenhỉ
YYZaYaaahnhịp
YVeXcXYYjnhớ
gZaXYZYcbnhớt
cfYaZaabVnhờ
fXiWXYeaVnhững
gWaadYaaXnhựa
ZbcdXabVbni
bhYYYZabYni $
aZWgaaabYni @giving money
WdZZXYYYnnice
YZZZZaYZhnice .
VXaaXZbbjnice but
ZZaaZYZZinice one
gXaaZaaaXniem
gXYdYaaaYnien*
gXYdYaaaYnieng
gXZZYaabZnieng rang
eXgZXYaaYnieu
eebYbZUXbnigh*
hgWYWXbbVnight $
cfWaScXYhnight .
hXbXYdZaZnight i
WgaaZaabYnight shift
ddXZeZaaUnights $
XXaZZZaahnil
YYaZZaaahnil .
hXaaZZbbYnit
jYaaXaaZYnitr*
YZZdUYbfdno
bgfVXbYWdno #
ZmYWgXXUcno $
XfTUXcZieno .
XfaZcdZYXno @giving money
iVXhaaYaVno ba
mVZZXYZXdno binh
fWYdaaaaZno chau
cXbfaaaaVno chi
ghZZWaZZUno cho
gVYfdbZYUno chu
dWYXYZeZgno co
XjaZYZfYVno cu
YaaaXYZlXno dont
XiaZcZZZXno dua
YgaZYaeaVno duoc
fVZZYaaadno em
XZZaXfYhYno ghi
hVZaaaaaYno hung
XZaagaaYYno it
gYYaYYfZYno k
ZaaaYYZiYno leave
gXZabZaZYno lop
WTaZXabbono luong
SRXnWZbYmno minh
lUZZaaaaYno nam
abZZYYZiXno need
aWZWYaZamno ngan
XXZYaXYjfno no
fZaaZZaaYno quan
XgZaXfZYYno show
ZaaaYZZjXno stop
YZaaXZZgbno thanks
aUcXeZXdeno the
ccYZedZZVno tra
WZZaXaZakno way
YcYaXaZYinobo*
YcZaXZZYjnobody
XXaaZZaainobody @wishing and planning
WXaaZZaainobody wants
adZZhZYZVnoi #
fZXXZXeXgnoi $
VVXWWceginoi .
YZZZhZdYXnoi @correcting
XYYhXXZZhnoi @meals and snacks
YXZZYadafnoi @times and dates
ZZaaZahaXnoi bang
gZbaZaZaXnoi chien
UkaabZcZUnoi cho
aaZbYZZhXnoi choi
XhYZXaZadnoi chuyen
bWaZXabagnoi con
WiaaYYbbYnoi dien
XWbbYbabhnoi doi
ZaZYYZeYfnoi duoc
ZYZZaaZagnoi luc
WdZagZabWnoi mi
jXabXZaZZnoi that
YgaaZaaaWnoi tra
acZZXZZafnois*
acZZXZYafnoise
ddXXWXXdgnon
gWbaZZbaYnon $
dgWeUWWYhnong
WWaZZZaalnong #
XhaaYabaXnong $
fYYZbYaZbnood*
gYZaXZaabnoodles $
WhYYYZaadnoon
WgYZYZaadnoon .
jYcWaWXZdnop
ccXYWYaafnop $
gWZZYabbZnop lai
hVaadYaaWnop phat
iTYZXZabenop tien
YaZZZaaafnop to
XYYYecXjXnope
aZZgaaYbYnorm*
aZZgaaYbYnormal
iYZaYZaZZnose
UXXTkZajanot
TYZZoZaZZnot #
QdaaoYaXYnot $
cWeWXWgfZnot .
aaaafZaZXnot dollars
YaaagaZZYnot euros
ZaaaXaYjXnot now
YYfZXYbYhnot paid
VXbbXZbYlnot paying
ZYbbfXabYnot salary
aaaZZZZgYnot save
ZaZafZaaYnot shopping
aaaaXYagYnot that
ZaZYcZYgYnot this
XZYalZbaWnot today
baYZbZYfZnot what
aaZZYZZhYnot yet
jZZXiXYXYnote
lWZaXZbaWnote $
lWYZcYZZYnote lai
faZZYZdaYnote*
cYdWVaWidnoth*
bYeVVaWjdnothing
bYaXWbXhdnothing .
dXYZXYZYmnoti*
YZaZYZZYknotifications
YZaaZZZYinotifications .
fagaeXXXVnove*
behbXYYYXnovember
dYYYgZaaXnovembers
bXYWcXZidnow
ZZaaZaaZfnow #
YZaVXachdnow .
WZaaWaaainow crazy
YYaagaZcYnow i
fYZYYZYZinow on
hYZYgYaYWnow so
hXaaWbbbYnow was
fXZaXZhZWntn
gbYYWZZZenu
agZaZZaaYnu $
aXTVafWkenua
qVbZUXbYYnua $
YSVYUfZngnua .
ZaaaZhZZXnua @deleting
aVZZYeYednua @family
ZaaaYYZiYnua @feelings and greetings
XYXYZZbbknua @gifts and occasions
ZUYYcdXchnua @giving money
fWaadZaZXnua @health and units
XjWdWXYZfnua @times and dates
ZVZYWfZegnua @wages and income
ZZZZXgZeYnua bo
aaaaaaZfWnua cam
kWbaYaaZXnua can
XYXdZZZainua cuoi
YeYeYXWjWnua dau
ZZZZZYZfdnua di
jWbaYZbZXnua ky
YYZZXabahnua la
aVaYYaaajnua lanh
XYbbXabYhnua phai
YXZYYbbainua tet
ZjYaYZbaWnua thang
XYbagZbaYnua thanh
YYZZYaZajnua thi
VkaaYYbbXnua tien
YaabZkZWXnua xoa
YZYZaaabgnudg*
YZYZZaabgnudge
YZZZZbaafnudge me
bVTebaWdhnumb*
fWXVVcXejnumber
fYYXWcYYinumber #
YaZYZZYfdnumber .
XYZZYaaainumber @asking
XZaZYaaainumber is
WaWhgXZZanumbers
YZYfdZaaYnumbers .
ffaZWaabUnuoc #
gbVbaYZZbnuoc $
ThZaXZaaenuoc cho
adbZfaZZVnuoc da
XhaaYaaaZnuoc ho
iWaaYZaaXnuoc hoa
gXaaYZaaanuoc leo
XZZZYYahfnuoc lon
iXaaYZbaXnuoc mam
jWaaXZbaXnuoc mia
eaYcWXZZgnuoc ngot
YZZgaaabXnuoc phong
hWaaZaaaYnuoc suoi
hXZYaabbYnuoc thang
bdcjVWWYbnuoi
UgYeYZZacnuoi con
ibZYVXZZdnuon*
iaZYWXZZdnuong
iXaaYZaaYnuong $
gadZVYZZbnursery
gWZaZaaaZnursery $
hVYYWYYffnut
dXZZXZaZhnuts
gYaaYaaaYnuts $
caYgYYYZbnuôi
ZZZaZXYkZnvm
ZaZaZYZhZnvm .
YiaZXYZZdny
WTgeVZeZdnào
gXaaZaaaXnâng
UVfXjfXcWnãy
caVWZceeZnó
ZXdfXYWYhnăm
jYcdWZZYXnạp
afbZXZZZanấu
WgZaaaabYnậu
gVZacZaaYnằm
UWaaYaeainặng
hWabZaaaXnệm
fhZaVYZZanốt
WYZeWWYginổi
YYcgaWZWenợ
gWaaZaaaYnụ
ceZceXZZUnửa
bWVYZcYhfnữa
dbaSZWgbbo
eUVYheWXfo $
fWZaXZYYjo .
XYaagZZeXo @correcting
efgaVXZaUo @meals and snacks
aifYbYXZTo @places
YZiZUYXaio @shops and brands
caWWcYcYho @times and dates
ffabWYabVo banh
iWbYXZfaWo cho
bdYYWZZZgo cong
XYbXXarWYo dau
VWYYZaeZko day
gXabZaZaYo khoa
VjaaYaZaYo my
gaZaXYZZbo nha
jYZaaZabUo sieu
VUZbWZbboo tiem
jWabWaabYo to
iXZbXZaaYo tram
ZadWdXYYgoak
gdZXZYZZaoc
geZZXZaaWoc $
bbgedWVXXocto*
cbfedWVXXoctober
gXVZbZWXiof #
XeXbVYXZlof $
kVaaZZaaWof @alcohol and going out
hXaaYZaaYof @clothes and shoes
kVbXZWbabof @family
dfYeVXZZbof @groceries
XXYdaaaafof @health and units
fZaaYaabXof @hobbies and garden
fXaaYacaYof @household things
fXZYbZdbXof @school and books
XWaZZZdagof @selling and takings
XWdcdfUcXof @times and dates
cdcWafXXYof @wishing and planning
ZYYYaaabhof @work done for others
feYYUWfZaof a
ZZZhaZZaYof all
eVgbbbWVbof it
gVajWWVZdof my
aVYYaaabhof overtime
YWaaZaaagof selling
XWaaaaaagof sleep
fXaaYdaaYof that
kVYYZXbacof us
baSYbjWacoff
kbZZXYaaVoff $
VVWbbjWahoff .
XYaZYdZZhoff @feelings and greetings
hWaaZZbaXoff @selling and takings
UWaaZZbbloff at
ZaaaYhaZYoff it
eeYdcWZZVoff me
dYaaYYagYoff on
ZfUZedcWXoff the
ZZaaZfaaYoff there
XZXYbXZYooffe*
XWYZfZabfoffer
VTabXZaapoffered
ZYaaZaaZgoffered #
WVaaYZaaloffered $
WUabYZaaloffered me
gYaaZaaaYoffering $
agbYYbYZaoffi*
agbXYbYZaoffice
iUaaaZaaYoffice chair
fYYYYagaXoffl*
fYYZYZgaXoffline
ZZWWcaWheoh
XYaagYZgXoh @correcting
aaaaZYafYoh @wishing and planning
bXYUabbdeoi
bUWabZVhhoi .
WXaZZgaZeoi bo
fXZafXcaWoi chi
WgaaaZeZWoi co
gXaacYaaXoi hom
VjaaYZbbXoi luong
gaaaXZaaWoi tien
ZXbaZhaaXoi xoa
mUZaUbZZcoil
mXaaVZaZXoil $
faUaWYbceok
ebXdUXXWkok .
YaaaZaXbgok for
hYabYabaVok mua
hWZYZceaUok so
hXbaZZaaWok tra
cYZZZZZZgokay
YZZaZZZYjoke
XlWZZbYYdold
XXZYYaZakold .
VhZZYZaacold @clothes and shoes
VgZZYdZZdold @electronics
ZgaaZZaZXold @friends and flatmates
WkaaYZabWold @household things
YgaaZZbbXold fridge
gVZadaZaXold one
hXZaYZabZold ones
VgZZYdZZdold phone
YYgXZZgZYolde*
ZZeYZZfZYolder
hXaaXZabYoliv*
gcaZYeYXWom
dgaZYXbaXom $
gWZdYZabXom tu
ZccZVWVgfon .
ZZaiZZbZWon @asking
cTYcfYaZdon @buying
fWXdYZaacon @car fuel and parts
aZaZZaagYon @correcting
YZZaZaZagon @health and units
hXYdZaYaYon @household things
cWVjXYZZeon @meals and snacks
XfZcZaaaYon @people and firms that pay
fXXeZZabZon @pets
XXYiZZZbcon @rent and housing
WfYdaaaaZon @savings and investments
hWYcYZaaZon @school and books
YbaabXYYgon @selling and takings
YZYcZZZagon @transport
fhVdUXYabon a
fYYcZZaaYon books
bhZZYaaaWon call
hYYaaabbWon candles
YYZZZabZhon con
ZZaaZZZiYon dont
YYaZZaZbhon em
dZWgaZYbXon food
ZYaXZZbahon lunch
gXZaYabbYon march
hcbYUXaZcon monday
XabaaeYVfon my
XXaaZaaYjon nha
ZZZaZaZagon page
ZZYiaaZbYon rent
cUZZdZaafon sale
XYaZZaabgon snacks
dZcWXbYXgon sunday
dXZZcWahYon that
ZagXZdXbXon there
WgYZcZaZbon thursday
agZZYaaaXon top
XXhXgYYaZon tuesday
bbZXZZfaZonce
WeWXbbgYaonce .
aWXUgibbZone
ZfaaZZaaZone #
hbXYbdXYYone $
ZZcWajWbaone .
XWcWifabVone @asking
XfaaYfZYZone @deleting
XYZZXbZZlone @drinks
aXdZgYZaXone @family
gXYaYYebZone @receiving money
badcVYXYfone @times and dates
gWZaZZabaone at
ZZgXZZeaYone by
XYZZXaaZlone coffee
bbZZXYZagone day
aaaaZfZYaone delete
XYYaheaaXone from
YYZafdZaYone in
bXZagYabYone kid
cXYZchYZZone of
ZaaZZZfaYone thing
WXXZicZdXone was
ZZZZgZabXone zero
dWlWahYWSones
fWZZfYaaXones $
ZdkYXZYZXones .
dYfXYcYaXones @asking
aZfXaaZbZones from
fZYZhXaaVong $
ebZaeZZZVong @groceries
jYZYYZaaaong ban
YhaaZabaWong cho
WhaaYabbYong chu
gWdZZZabXong dong
iZaaYYaZYong heo
jWaaYZaaXong hut
gVZaeZZaXong nghe
ZbZdWYYZhong noi
idfZTYZZXong nuoc
XcYgXZZZdong thau
fbZZXZaabonions
egbcTWcYZonli*
egbcTVdYYonline
naaZYYZbSonline $
WXfYWYfZhonline .
XZfXhZYUeonly
aUXXfZZakonly #
cgVYeWdZWonly $
dajacXWYVonly .
XgXcVdXadonly @asking
YVaWiZcZeonly @giving money
YXZZgZdbXonly @receiving money
YXYagZYZeonly @refunds and paybacks
YYiXXZaZeonly @times and dates
YgZaXdaaXonly had
YZZZYaabhonly have
XaZafZbaYonly one
YYXYZbZbjonly spend
XVYYlgXdToops
YZaaiZaYYoops $
hYaaXZaaZoops .
hdYZWYYZcop
gXaaZaaaYop lung
cffWVWWXjopen
cWYZYZZZjopen .
gaZZZZaaZoper*
gXZaaaaaYopera
UWdgZWkVbor
aaZcZZfZXor @asking
YYfdXYhXXor @correcting
abZZZafaXor do
aaXfabZaZor down
YZgYXZiYXor not
fcZZXZaaYorch*
ebdZVaWYeorde*
cZbaVbXYgorder
eWXZZYaagorder #
idYaYYabVordered
hXZaZabbYorganist
feVbccYZVot
baTYebcdYothe*
aYUZdabeZother
fXZaeZaZXother half
jWaaXaaaYouch
iWZaYaaaYouch .
gaabUWXZhour
ZWZZZaaahour @friends and flatmates
iWaaXabbXour half
XYaZaaaahour team
aYZYYlVdZout
ehVXdZZYYout $
YVRgchVddout .
fVeZcaaYWout @asking
YYZZYhaaaout @feelings and greetings
lTaaZYbbYout @games music and films
fWecWXZZcout @times and dates
iXaaYZabYout and
bfZZZZbbXout at
jUaaZYbbYout concert
WfZZZdaaYout my
cYbWTZZgfout of
gVZaZZabaout show
UbXYVpZeWout the
dZYYfYaaaout to
iUYZYYbbcout today
YceYWgaZWout with
afYYVYYZkouts*
afZYVYZZioutside
XYaaYaaaioutside .
ZYaZXaaaioutside @weather and sport results
ZYaaXaaaioutside freezing
XaheUZVcdover
XUheYXZYhover $
abYgbbYZXover @wishing and planning
abYgbaYZXover budget
biahUVYXaover*
ViaaZZbbYovercharged
gXaaaaaaZoverdraft
UhVeXZZZfovertime
WjaZZaaaYovertime $
aVZYababhovertime dead
XZehZZaZXoverview
YYegZZYaYoverview of
XUVlXaVYnowe
gXZZZaabZowe her
hXZYaaabXowe him
XWZiZcXZdowe me
WYZgaaYacowe my
WWaZZaabjowe the
ZYZYaZabgowe tom
jeWXcWcZVowed
gZYZeaZaXowed $
haXZXXdbYowed .
UlaaaXabXowed me
SVWgXYdZnowes
YcZZYaaafowes $
TTXgYYeZnowes me
hXWaXccXbown
aaaYXYXgfox
fXaaZaaaYoyster
gWaaYaaaboz
gcXXZXYZfp
bgXZVZZadp #
gVZZXZaaep $
gWZZYZZYgpa
jVeZcXZaVpack
jWZbXZbbXpack $
heXXaZZZXpack*
kVZaYaaaZpackage
jVZaYaaaZpackage $
gZYaXZaaapacks
fXaaYaaaZpacks $
jWZZcYaaXpad
gXZZcZaaYpad thai
gYaaYYaaYpads $
VWjYWYdXgpage
XYZZYaZZmpage #
adXYWZZaipage*
bdXYWZZZhpages
ZYaZYaaahpages left
YYZaYabagpages on
ffcVYbZXXpaid
gfUYbXbbYpaid $
bfcXUgcaTpaid .
gXZaZaZbZpaid a
abZeYUaZgpaid back
YjdUVbaaZpaid for
WhZZdYaaYpaid her
WhaaaZaaXpaid his
bZfYXcZaapaid in
SjgYcbbYTpaid me
lWZaYYbbVpaid my
hWZbZYabZpaid off
TjdZXdaZYpaid out
XgZZYabaZpaid their
hWaaZZaaYpaid tom
WiaaYabaYpaid up
YYZaXYbZjpaid yet
gZWaccXXbpain*
iRYZeeZYZpaint
gVaZbdaZWpaint $
gXYacbaaXpaint .
XgaaZaaaYpainted
hdZYZbYZUpair
gXaaZaaaYpair $
gXaaZZaaYpair of
gYaaYaabYpair*
fZaaYaabXpairs
fXaaZaaaYpairs $
gZZYWeZZbpan
iWaaYZbbXpanc*
geZZXZaaXpane*
bfZZYZaaYpanel
gaZZZaaaYpanels
iWZaYYabYpant*
hXZaZYabZpants
gbcXbXXYcpape*
fbaXbXYYcpaper
iZWZcYZZapaper $
fYaaYabbXpaper @times and dates
WhaaYaaaYpaper @weather and sport results
WhaaYaaaZpaper round
gaZaYaaaXpapers
gYaaZZaaYpara*
gYaaZZaaZparacetamol
gYaaZZaaZparacetamol $
cWZZYZaagparcels
fgYYWYZZapark
YXaaaaaagpark road
hXaaYZbbXparking #
fYYYeeZaUparking $
iWaaYabbXparking at
WhaaYZbaZparking space
bWZagZbbXparking was
ggYYcaYZUpart
ieZZWYaZXpart $
VkZaYaabYpart time
fZZZZaaaYparts $
gbYZcZaaVparty $
VWZeXaZbjparty .
ZYaaXcZafparty is
hfWXefYYRpass
oSZYbYbbWpass $
VjaaXZaaZpass lai
cabVXXeVipass*
cbZZXYZagpassed
hYaaZaaaXpassed $
YXZaZaaahpassed my
aZXYeahZXpassive
eUeYbcXZbpassport
gXaaZZabYpassport $
YZZaYZZZkpassword
ZaZaYZZYipassword .
YZaaYaZagpassword @asking
YYaaZaaagpassword is
ZWhYXYZagpast
gbZZWZdaXpast*
jVaaYZbbWpate
YYYZZZaefpatient
bfXeXbYZXpatr*
VhYeYcYaYpatreon
WhaZaZaaZpatreon $
dfZZYZaaXpatt*
XigVYWZZdpay $
eVbbZcdcUpay .
WjYZZabbYpay came
WhXYYZbbepay day
eabfYaYaUpay for
XfdYZZaaZpay from
bUgZXYZZipay me
WYZZaaZajpay my
ZWbcXZZZipay the
ViaXYfaaXpay this
UpZZZZaaWpayc*
UoZZZZaaWpaycheck
WlaZYZaaYpaycheck $
XjZaVbbbYpaycheck was
YfZbWXXZhpayd*
YfZcWYXZhpayday
VmaaZabaUpayday $
eVabXXbYipaying $
XZaaYfZdYpaying .
fZlTWbbWYpaym*
gbZVXdcXYpayment
laYaXXabWpayment $
gWeaZYZbXpayment for
XhXZaZcbYpayment in
fXZaYaaaapayment is
VgYZaYZZgpayment of
WWqWYXbZbpayments
ZYiZZZYZZpayments .
ZYjZaYZaZpayments from
YZhZZZZaZpayments to
XefWhZXXXpayo*
eaZZgYYZXpayoneer
ZiZaVZbaYpayout $
XciZYZZaYpayouts
ahYZYYeZXpayp*
UcbVadXXlpays
XbZZcYaZfpays #
UaXZYZablpays $
dZZXZZYZhpdf
gXaaZaaaYpeas
kYZZYZaZYpell*
kYZZYZZZZpellets
iXYZYZdbXpenn*
jWaaYZaaXpens
hWaaYZaaYpens $
dgYccXYYYpens*
dgYdbXYYXpension
YiaZYaaaXpension $
WhaZYabbZpension came
gWaaZZaaZpension contribution
becZVVcYfpeop*
bedXVVcYgpeople
gdZaYZaaUpeople $
WfZaZabbYpeople @giving money
WWZaYabbkpeople @receiving money
VWZaXabbkpeople came
YXZaXZabjpeople in
ciVmXXXZTper
ZjYgZYYYVper @health and units
ebXiYZYZWper @times and dates
VkaYaaaaXper diem
eYYfZaZaXper month
bWXhXYYZgperc*
bWXfYYZagpercent
XYYZaaaagpercent .
VYbZZZabipercent off
eXYZYYYYjperf*
XZZZZZZYkperfect
gXaaZaaaXperfume
gVbZXZaaeperm*
gVcZXZZadpermit
hXaaZaaaXpermit $
baXXdbWYhpers*
XcYXcYXZiperson
XYZZccYZgpeso*
XXZYccYZgpesos
YYZZdZZafpesos .
dZfYbWYdWpet
gaZaYaabXpete
lUZZeXaaVpetrol $
fZXeWfZZVpetrol .
fXaaZaabYpetrol for
abZZfYZaXpg
aYZZYaZafph
aZZZYaZafph #
gdYYXXZZcpha
WLWXocaffphai
WYZZheZYbphai #
SVbcuZaYUphai $
XYZakYaaYphai .
dUYZWZdZiphai @asking
cTZaVXfZkphai @giving money
UYZZeZaajphai @receiving money
jWabVcaaXphai @refunds and paybacks
XYYYkYaZcphai @times and dates
aaZZgXYZcphai chi
ZZabWjZYYphai cua
YYZafYZYfphai do
TXaafXZYlphai dong
abYaYZiZYphai go
ZaYZiZaaYphai hom
UZabXaaakphai kiem
XZabjZZZYphai la
ZZZZgZbbYphai thang
fTZZSZgZiphai tra
eXYfZhXYVpham
gUYYbjaZUpham $
cccgdXWXVphan
ZYYbZaaZgphan .
hWZZdaaaXphan bon
YVaaiZbbZphan ga
hWZaYabbZphan lan
lXaZVaaZYphan mem
eaZXhZZaUphan minh
XiaaYZabYphan no
mUZZYaacXphan t
YZhYZZabZphan thuoc
fYXgZYYaZphan tich
WYYkYbabXphan tram
jWZaXbaaXphan*
jWZaXcaaXphanh
iWaZYcaaXphao
hXaaYZbbXphao $
iXZaZZaaZpharmacy $
gdaWcfWWVphat
gdYYdbZYUphat $
WfaaZaaaZphat @gifts and occasions
hWaaYZbbZphat luong
fWbaYabbZphat nguoi
YiZadWaZWphat qua
XYZbZhbZZphat roi
UiaaYaabYphat to
cWYXggYZYphe $
ZZfWRbYYmphe .
UYZeZZabgphe mat
XgbaYZbbXphe nhan
YZaZhZaaYphe thanh
hXaZZZbbXphe voi
dfdZXYZZXphep
gWaacaZWaphi
lVZZcZaaVphi #
aYbaZfaZYphi cau
iVZaWZbbbphi cho
cRZaddXZhphi chung
lUZbWZabZphi chuyen
dWZZfZabYphi cong
oUZYYaZbXphi gui
XhZaZaabXphi moi
lTfZZZYaUphi ngan
bXYfaaabYphi quan
kVZaZZaaYphi rut
dWaahYaaXphi ship
fXaaZZaaZphi sms
kVZZYacbWphi thang
kcZaWZYbUphi thi
eeZZeWeYSphie*
fdYZYZabYphien
ceZaeXdYTphieu
gfZZXZYaXphieu $
XfaaYbaaZphieu lai
hZTXcZXYhphim
hWZaYbabYphim #
hbUYfXZaZphim $
ZZWZcZYaiphim .
gWYZUYZajphim co
iXaaYabbVphin
hVYXfdXYbpho
hWYYedYZXpho $
fWZabfZaWpho .
gXbaYZbaYpho bo
iXaaXaabXpho co
hYabXZbbXpho ga
cZYYfcXYbphone bill
hZbaWZaaYphone case
fYaaZaaaYphone plan
gXabYaaaYphone screen
ZcdZXZgZXphones
ZdVVcbXXkphong #
icXXVaZacphong $
XgZaaaabXphong @giving money
WgZdZaZaWphong ben
ZicZVbaaUphong bi
gUZaeWZZdphong khach
bbXhYZabVphong kham
fYaZZaabYphong moi
jWaZZabaXphong sanh
VjaaZZbbWphong tra
ZfahXYabUphong tro
hWabXbabXphoto #
XXZZZZfafphoto .
hWbaYaaaYphoto editing
YaZaZafaZphoto of
VgaaZaaaZphoto shoot
gWbaaaabYphoto tai
bcWYdZXYgphotos
gbaZXYaaZphotos $
XVZaZaaalphotos .
jebXcYZaRphu
fWYZcabaYphu #
iWZZYaabZphu $
QkYbfYbaWphu cap
gXZaYaabZphu ho
gaaaYaaaXphu nu
fcaZXaZbXphu quan
hWaaZaabYphu yen
eceWfWcYTphuc
hWabYZbbYphuc #
gcZZXZaaYphuc $
fXYYfXbbYphuc vu
gddZWYZaWphun*
gdeZWYZZWphung
ffYZVfXXYphuo*
egZZVaYaZphuong
WhaaZaaaYphuong @giving money
WhaaZZaaYphuong cho
gWaaaZaaYphuot
ccYXWZZZkphut
edaaYZaaVphut $
YXYYZaZalphut .
XYaZXabZkphut roi
gVYYdcZZbphys*
hXaaYZbaYphà
afYXZdYYbphát
eTdbcXYZdphân
hYaaXZYZdphím
bbYZYZZZfphút
kTcZebZZUphạt
ZQYZkaabdphải
dcbecZYZSphần
gXZYeaYYcphở
eeaZaYaaUphụ
bgaXccYYVpian*
agXYdcZZWpiano
aaZZZZfZZpic
VcYcYaZahpick
WXYZZbbbipick up
fgYYTYZZepick*
bgYZVYaadpicked
eWZYWcaafpickleball
gXaaYaaaYpicks
gXaaYaaaYpicks $
fYaaZYaaYpickup
bUYhedYZWpie
hXaaYZaaZpie $
hWaaYZabZpie and
YaZiYZZaZpie chart
bhYZbYZZYpiec*
bhZaXYaaZpiece
iYZaYZaaYpier*
gVaabaaaXpila*
fWaacaaaYpilates
jabYXYaaYpill*
gXabZaaaXpillows
faWYYVVejpin
haaZWYaYdpin $
dYZZXZYZjpin .
fYaaZaaaXpin den
YYZZYZYbiping
YYZZYaYbiping me
dVaaedaaWpint*
eUaaedaaWpints
daYeVaZYepitc*
gWaaZabbXpitch at
gWaaZabbYpizza for
fXaZYabbZpizzas
hXaaYZaaYpk
gYaaYaaaYpk $
dhXcVXZaaplac*
dhYcVXZaaplace
gWZcaaabYplace .
gcaZYaaZXplan
ecXbUaYYgplan*
ZXaaYZaaiplane
YYaaZaaagplane leaves
aaYZZZaagplanning
WZaaZaaagplanning to
gXbaYaaaYplant
hXaaZZaaYplantain
hXaaZaaaXplants $
dgYYbbZZVplas*
XjaaYZaaYplasma
iXaaYZaaYplasters
fYaaZZaaZplasters $
gVZZWYaaiplat*
kWZaXZaaYplate
hXaaZZaaYplate $
YWaZYZaajplatform
WXaaZZaakplatform #
cVbXkXdVaplay
hXaaYZabYplay $
ZXdWmXdYVplay .
dZXYYagaZplay and
YZZZYZZZjplay some
ceedWXZaVplay*
WhgYXZabXplayed
kWabXZbaWplease add
ZaZaZhaYZplease delete
aaaaZZZgZplease disregard
ZZgYaZZbYplease list
jXZaYZbaWplease note
efVeXTbWeplease record
ZZZaafaZZplease remove
aafYaZZaaplease show
fXZZZabbZplot
YYgZadbYVpls
aZicWXeZUpls .
YZZaZgaaYpls remove
fXaaZaaaYplug
jXaaYZaaYplugs
hYaaYZaaZplugs $
fWfYbVXcbplumber
jXZaYZbaXplumber $
aZhZYZaaYplumber .
bYZZYaZagplumber for
iYXXbWYZgplus
fXaaYabbYplus @insurance taxes and fees
hXaaYZbbXplus @repairs and services
hXaaYZbbXplus delivery
XYaaYaaahplus the
bZXXWcZZlpm
dXYYYZabgpm .
geXZcXZZXpock*
geXYdXZZXpocket
ffZYWZaaXpocket money
caZZYfZZYpodc*
cfWbbeYZUpoke*
bfXbbeYZUpoker
afZYYZbbXpoker night
hXaaYaaaXpole
bfaaYZaaXpolicy
gVcYaXZYfpolish
VhaZYeZaXpony
fYaaZZaaZpoo @clothes and shoes
fYaaZZaaZpoo bags
XfZZdcZZXpood*
XgZZccZZXpoodle
WjaaYZaaYpoodle $
ZfYYcYZZcpool
hXZaZaaaYpop
hXZaXZabYpopcorn $
fXZZeZaZXpoppy
bgfXYWXXfport*
eXgYdZZZXporto
abZZYagaXposs*
abZZZagaXpossible
abZZYagaXpossible to
gZYYXYaadpost
hYaZZZaaYpost $
iVcXeZXYbpost*
fVcZcaaaWpostage
dYZZfZZaYposter
gcYZbaZaVpot
iWaaYaaaXpota*
hXbaYaabXpotatoes
bdVUfYfVepoun*
abZZYbfZYpound sign
bcWVfWcWgpounds
XgZZeZbZWpounds .
VYZYaabbipounds @times and dates
fWaacZaaWpounds of
WYaYaaabipounds this
XWaafaaadppl $
YeeXVXZZgpram
XYZYZZZegpray
YYaYabZbgpray for
aXYYZaaahpreg*
XXZYaaaaipregnant
YYZYaaaahpregnant .
hdZZXZaaXprem*
hdZZXZaaXpremium
gXaaZaaaYprep
fScWbbbeYpres*
iVZaeYaZXprescription
jXZaXZaaYprescription $
gTYZdfZYapresent
cVZaefaaWpresent $
gYaaXYaacpresent .
hWaabZaaXpresent for
abYYYYgfXpress
dXYZZZaZgpressure
VZZZaaaajpressure #
gXZaYdaaYpret
dVZWbWdahpric*
eUaWbWcagprice
iWaadaaZVprice $
gUZaVZabgprice of
icXXVbdZXprin*
jXaZYZZaYprinted
iWaaZZaaYprinter
kVaaYZaaWprinting
gXaaZZaaZprinting $
XgaaXdaaXprints
ViagYXYZapriv*
VgbeYXYZbprivate
XfcZYaaaYprivate @school and books
aeXXaWZZhpriy*
YfXYcWZZgpriya
hZaaYZaaVpriya $
YgZaZaaaYpriya .
VjZZeYabVpriya @giving money
XgbbZYaaYpriya @refunds and paybacks
XhaaYZbbXpriya sent
cjaaWZaaWprize $
XWaaVaablprize is
dXZYZZZafpro #
efYaWYZaZproc*
acWmXZYaWprof*
WdWmYZZaXprofit
XhaYZaaaZprofit $
ZYYfaaaaZprofit for
YbYiZZZaYprofit on
XgZaZaabZproject .
WZZZcYZZjprom*
WYaZcYZaipromised
WVaacaZajpromised me
YgZZdaZZYproo*
XfZZdaZZYproofreading
jYXcUcZabprop*
hcYYWcYYapropane
hYaaZZaaYpropane $
fXZZYeaaYproper
gXZZZadaYproperty
gYaaZaaaYproperty @insurance taxes and fees
gYaaZaaaYproperty tax
gcaaXZaaXpros*
gXaaZZaaYprosecco
iXaaXZaaYprot*
fYaaYaaaYprotein
XheZYZZZYprs
ZhXeYWZZapub
ZgaZYZaaYpub $
hXZZYZZacpublic
gXaaZaaaZpublic liability
WfZabZaaZpublisher
XYjcXYYZbpull
ZYkXYZaaYpull @repairs and services
ZYkXYZaaYpull up
YYZZZaaaipuls*
YYZZZaaahpulse
YYZZZaaaipulse #
fbdYeXZYVpump
fXaaZabbXpump #
iXaaYZaaXpump $
XjaaYZaaYpump*
aXZZZZabgpupp*
lWdYXYaaWpurc*
iWZaYZaabpurchase
kXYaYZabWpurchased
ZafXaaabYpurchases
gWaZXZZadpure
YfZaZZabapurs*
ZXXXYdaakpush
ZXYYYaaakpush @repairs and services
ZXXYYbaakpush ups
bXZVhYdcYput
jbWYlWXYUput $
XgYYUYeZfput a
fZfZYYZbXput down
YagXdYYaZput for
dbdZUffXSput in
aaXhZZYaZput into
ZYYZhcXYcput it
ZZXZZdgZYput my
XYYXgYdiWput that
TUaVlYedcput the
abgXYaYaZput under
ZdfkSWWYaq
ZdfkSWWYaq #
bYZZdYVbhqua
eaYZgYaaVqua #
cfTgZVYXgqua $
WXbZcZWZkqua .
fYaaYaYYequa @buying
XWZZZZaakqua @feelings and greetings
kVdaaZbZUqua @giving money
fXYZVYZaiqua @groceries
WYVWmdZZdqua @times and dates
gYaaZabaYqua @transport
gcXeZYaaUqua an
VlaaXZbbWqua ban
YZaaZaZYgqua bot
kTeZdYZaUqua cho
YeXZgZaaXqua chu
fXfZYaZbXqua co
aegZWYZZYqua con
iWgZbXZZWqua cuoi
eYcZXWZhZqua di
gXaZdbYZXqua ghi
aYYZhYaZbqua hom
cXiZaYXbYqua la
XgZaYYbabqua ma
fYbdYdZYTqua minh
dbiYYZYaVqua mua
YZZZlYaZXqua muc
XZabYZaZhqua nen
YZYZiYabZqua ngay
XiZaXabbXqua nhan
fcXZVYaZequa quen
gXWWbeZYequa sinh
YcZZfZaaXqua tang
ViaaZabbYqua tet
aYYZiYabXqua thang
XeYYgZZaYqua thu
cWZZWYaZlqua troi
gaYaUXZagqua trung
aYZaYgbbXqua xoa
chVdXZYYbquan
YgYfYaaaVquan #
ebZXXXZagquan $
fdYYXYZaaquan .
VfZadcaaXquan @giving money
iWaaYZbbYquan @selling and takings
WgYeZaaaXquan @times and dates
lUaaXZbbYquan ban
XgaZZabbYquan hom
VfXgZaabXquan thang
hYZagYZZVquan*
hYZagYZaVquang
YXabgZbaYquang #
YgaaYaZbZquang @giving money
jVZaZaaaYquang cao
YgaZYaZbYquang cho
bcdeaWbYVquarter
bahYXZZaYquarter .
gdZZXaaaXquarterly
hXaZYaaaYquarterly $
gWdZZaabXquarters .
gZdWabXXbquat
hXZaYZbaYquat #
dddXdVYYaquat $
hWZaYZaabquat .
hXbbXaaaXquat moi
ecZdYWVgXquay
gaaaXZbaYquay $
YdYZXaYjYquay lai
hbbYUdYYbque
aXZZYabagque #
fcZaYZbbVque $
gXZaaaabXque cho
fbYaZabaWque han
gYZZYfaaXque thu
iXYYXdZZbquee*
gXZYYdZZdqueen
cYdUaYXbhquen
WhYZacXXdquen .
YaZZYYZlXquen di
pYZcVXbYVquen ghi
YZhYcYWXfquen mat
nZbcXZaXTquen mua
SZacVYaXrquen tra
fXZZYYedWques*
icXcUceZTquet
naZaWVabVquet the
YaYaXZaaiqueu*
YaYaXZaahqueue
YZZaXZabhqueue .
cXYfYYYYgquick
YZZZZZZZiquick .
bfYYXZZadquid
WXXXYdYghquit
YZYZaZaahquit smoking
XgaaYabbXquiz $
fedcdYWWTquoc
fbaZXZaaYquoc $
jVeYXZabXquoc te
lYaaYZZZXquol*
kYaaYZZZYquolo
lYaaYZZZYquolo $
VXYZXZbanquot*
WXZaZaaakquote
WYaaaaaagquote of
WXZZYZbakquoted
WYZZYZbakquoted #
ebYkXZbXTquy
bfajaWYYUquy #
abdlUbYZUquy $
iVaZZaaaZquy @benefits and allowances
fXYXdYgaWquy doi
bfaYZaZaXquy hoi
fYZZZaaaZquy khuyen
XfXhZaYaXquy nay
XgacXZabYquy ra
fYaaYaabYquy vi
heYYXdZaUquye*
jZZYXeZaUquyen
hWaZZaabYquyen $
jVaaZZabYquyen gop
gWabZZabXquyen sach
YiYaZZbaXquyet
WjZaaZbaYquyet toan
dfaZYZaaXquynh
gXaaZZaaZquyên
fbcWabZYYquà
ZXVdSbaanquá
dUdYcWWcgquên
ZbaiZcXZVquý
hYaaYZaZYquơlơ
fZcXZaYYcquạt
fWaZdaaaXquảng
gcaaXZZZYquần
gaZcXacZVquẹt
hbXaUacZZquỹ
YZccZgTdYr
egZZaXbZVr #
gdWXgVYWbr $
VYfgTfVcdr .
XZabahaZZr @deleting
WgZZYYaZfr @feelings and greetings
WYZaZlaYYr xoa
VXbYchXZdra
YgZZXYYaera #
dfVYiTXVfra $
TVgWapWeVra .
VWgbXfbcWra @asking
fVcXXcZcbra @giving money
YYZZhdbZXra @groceries
XcXiZZWacra @receiving money
YXXYYdbahra @school and books
fWXgWYdaYra @times and dates
hXaaZYbaYra @travel
hUaYXdYebra cho
YZZZdgaYXra co
ZZhVZeYbXra coi
XYZdfZabYra con
XdYgZZWZcra duoc
ZYZZZYbagra file
YaZZZgaaZra gium
YYYYYjZYera khoi
YZbbhZZYXra la
YYhfZYYZYra may
lUafXZZbVra moi
XZabYjaZYra nhe
YXaZZaZbhra quan
bXYYfXZYhra roi
gXabZZbbYra san
ZZcdZXgaVra sao
XgXdbWdZXra tien
ZZYZXYiYfra vnd
iWaaYZbbYrac $
icZaXaaZWrach
gXaaZZaaYrach $
faZbbYZaWradio
hcXYdcYZVraff*
hbXYdcYYVraffle
hYZaYZaaXraffle $
gYaaZZaaYrailcard
XfYYWdZZfrained
VZaaZabahrained for
XdZZYYaZgraining
ZZaaYZaZfraining again
TYYYcYZamrais*
VWZZfYZairaise
WWaaZaaahraise of
VbaaVZabkraised
dcedUVWXeram
lVaaYZabWram $
YZhYYYZacram .
hZYYZcZcXrame*
iaYYYcYcWramen
iXaaYYaaZramen $
ecWXZaXYgran
WYZaYaaajran #
hWaaXYabcran $
hVbWaZfYarang
gYaXedYZVrang $
caYYWYgYerang .
hXaaXbaaYrang dot
YYXZYZhZfranh
XaZYYZZairank
YbZYZaaafrank cao
hYaZWaZZdrao $
ZYYaaaabfrao @selling and takings
XXXaaZbbjrao ban
iWZaYZbbYrap
kYaaYZZZYrat
ZfUddWVXirate
WfYbXZZZhrate #
ZhZYdZZaWrate $
ZaYYaaYbgrate for
iXaaXaaaYrate*
iXaaYaaaYrates
YZYbYaaZhrati*
hadZWcXXbrau
gYdXVdZZcrau $
fZZZXeaaYrau muong
VgaaaaaaXraw
deXfVeZYUray
fZaaZZaaYray $
VhaaZaabYray @giving money
YZYagabbYrd @correcting
beaWUbXZire
gWYZYYaZfre .
UXZZZZabkre hon
XYaaZaZaireac*
YYZaZaZahreach
UdeVgVhWbread
XWYZbaaajread #
WeZZhYZaXread $
YaiYaaYZZread me
aaYaZafaYread receipts
bZYYbaZZfread*
eeVVVeWcfreal
dVYdgXZYareal*
aXYegYZZareally
fYZeYZaaYreally .
XfaaZaaaZreba*
XgaaZaaaZrebate
XfaaZaaaZrebate $
XYaZiZaZZreca*
bihVaWcbRrece*
XXiXXZgdVreceipts
YYfZYZgZXreceipts .
YfZaZaabYreceive
bleZXZYZSreceived
TsXZYbZbVreceived $
VjZZZaabYreceived .
jVZaYaaaZreceived package
ZZiaZaZZZrecent
jXZaYZaaYrecert
jXZaYaaaYrecert $
iXZZYcaZYrech*
iXZZYcZZYrecharge
daYYYZYahreci*
YgZaZaaaXrecieved
ZgZaZaaaXrecieved $
XaaZaaZagrecipe
XaZZaaZagrecipe for
ecdZVXXeZrecord
gcXbYdZZWrecord $
gXZbZYbaYrecord lunch
YgZaZZbaYrecord my
ZgYZXeZaXrecy*
ZgYZXeZaXrecycling
geXfVWXYbred
hYaZZZaaZred cross
ZYZZYfaZcredo
ebbYUYZZgredu*
fWYaVZaahreduced
kXYaYabaWreduced from
XYabVaabjreduced to
aYYYXXZejref
ZgdYbYZaWrefe*
WfdYcZaaYreferral
hWaaYZbbYrefi*
kXZaYZaZYrefr*
kWZaYZaaYrefresher
jXZaYZaZYrefresher $
VicZYeZUZrefu*
TjdWaeaVarefund
UpZbWYbaVrefund $
UkYbYZbbYrefund for
WiZbXZaaZrefund from
WjaaZZZbXrefund of
ZYZaZiaaXrefund roi
bhYZbeZYTrefunded
UkZZeYaZXrefunded $
jUabZZaaYrefunded a
VeaaYgabVrefunded me
WgaaZZabZrefunded my
VhZZeZaZXregister
hVZadYaaXregistration
jWabXYabYregistration $
lWZYYaaaXrego
fdZZXZdZWregu*
hWaaYcaaXrehe*
gWaaYcaaXrehearsal
eifYUbYYUreim*
cheYVcZYVreimbursed
WgaaaaaaYreimbursed my
VjZbXYbbYreimbursed the
hWZaaZaZYreimbursed tom
XgaaYZaaZreimbursement
gaaZZZaaYreli*
gaaZZZaaXrelief
hXaaaZaaYrelief milker
gaZaYdZZVrem
hWaaZeZZWrem cua
WdgXXYfYZreme*
YYgYYZfZaremember
ZaYZaafbXremember my
XYcWVXhWlremi*
WWYZYZhairemind
VXYZYZhajremind me
XZYZYaaaireminder
ZaYYZZeXhreminders
WbWZUxbWTremo*
ehZZYWaaXremoval
feZZYXaaYremoval $
SWXbWzcWVremove
XYaaYibaZremove $
YZZaYkZXYremove .
VYabYjbaXremove a
ZYabYlZWYremove it
ZZabXjbXYremove that
XXYaXpaaXremove the
fYZaYbaZYremoved
YaZajZZZYrena*
YaZajZZZYrename
hbYYaXXZerene*
gbZZWYZZdrenewal
gbZZXYZZcrenewal $
fWZaZZZadrenewed
jdWVdaYZXrent $
faXXeZbbWrent for
PkXddcYaYrent from
YZZYXbbbgrent goes
hWaaYaaaYrent half
WggeXYYaWrent in
UkZaXabbYrent received
aWaaiaaaWrent to
XZaahZbaYrent was
WYZZUZbblrent will
cfdaZYXXZrent*
fdVcaXYZbrental
kUaaYZbbXrental $
XiaaYYbbYrented
WhaZYZbaZrented out
bbfXXcZZZrents
ibdZUcXXYrepa*
gfYZYYabVrepaid
jaXZZYZZarepair
kVaaYZaaXrepair $
fYZaZaaaZrepair man
iWZaYZabYrepaired
hWZaYZabYrepaired the
eXfaUeXXbrepairs
gXaaZaaaZrepayment
fXaaZaaaZrepayment $
XfZYXdgZXrepe*
XfZZYcfYXrepeat
gVYZfZYZcrepl*
dYaagYZZXreplace
XYaagaaaYreplace $
iXZaXbaaYreplaced
iXZaXZabYreplaced $
fYaaZaaaYreplacement
XdTlWYfXarepo*
XdUmWYfXZreport
XeXiZYeXVreport .
ZZYgZaZbYreport for
ebYZXYZgYrequ*
ccYZYYZfYrequest
bbYZYaZYhrese*
geZZXZaZWresi*
chZZWZabXreso*
gXaaZaaaZresoled
hXaaZaaaYresoled $
aggXZWXXbrest*
ViaaXabbYrestaurant
YYZZZaaahresting
YYZZZaaairesting @health and units
YYZZZaaahresting pulse
hXeZYZZaYrestock
iXZaYZaaZrestock $
ZZXYZaYakret
XgZZbZaaYreta*
gZZaZZaaYreti*
bkZYXbXaXretu*
gYZaYabaXreturn $
gUdcdWXeVreturn .
bmYaVeaYUreturned
egaaXZaZWreturned $
WiabZZaaXreturned my
biYaWdaZVreturned the
XgaaZaaaZreturns
XfaaZaaaZreturns $
YdZfXeYZWreve*
XfagYZZaXrevenue
XiaaZaZaYrevenue $
beWeWXXYgrevi*
ZfXgXXYZcreview
WkaaXaaZXrewa*
ZeZYXYYfbri
WgaYYaaacri #
iWZZcdYZXribb*
iWZZcdZZXribbon
fYaaYZaaZribbon $
kXaXYYZYdrice
jVZaXZaaarice $
aZabXZbYfrice it
WaYZYkeZWrid
ZaZaafZZYrid .
WaYZYjeZXrid of
YXfYZYabfrides .
XbccXYgXZrien*
XbccYZfXZrieng
dgZZXaZaXrieng $
eXXXcXXdgrigh*
dXXYbXXegright
ZaZZZaYZhright @times and dates
cfXYXaXYgring
bWZZYaaairing*
ZXbaXXabjrip
XXbaXYabjrip off
fXaaYZaaZrl
haZZXYZZcro
YXaZZdaafroad .
iUZYYYZagrobb*
fVZYYYaagrobbed
hXaaZaaaYrobbery
hXaaZaaaYrobbery .
YZZZYZYairobo*
ZZZZZZYajrobot
ZaaZZZYagrobot .
ZZaZZZYahrobot @asking
bgYYXgYaWrobu*
hWYYZfYaYrobux
gXaaZZaaZrobux $
WWbcbeVaeroi
ZhaaXaaaXroi #
ggVXjRXThroi $
WYcdYdSbgroi .
VbgZWbWcdroi @asking
YXZeXZZZiroi @buying
ZZaagaZaXroi @correcting
XWYaYkaeYroi @deleting
UZadabbadroi @family
WbZbZheXWroi @giving money
gXabXZbbYroi @meals and snacks
iWeYbXYYaroi @times and dates
YWZcYiaaZroi @wages and income
YZYZZZaahroi @wishing and planning
XXZhYZaacroi bay
XWZZXkadZroi bo
XZaeYZZZfroi bot
aaccYYgZXroi chi
aZhWZaabYroi cho
ZaYYZZaahroi chua
WXaaXXbZmroi dat
fXbZXdaaYroi di
YcZYZYaZiroi do
YZZfZZZZeroi em
XYZaYkaaZroi go
ZYgaaZabYroi he
ZZYahXbaZroi la
ZZhXbZZbYroi liet
XgaZZYbaaroi mung
XYbbYibaXroi nen
YaahaaYaXroi nhi
YXbZkZZaXroi sua
YYZahZZbZroi tien
YeYfZZaaXroi tong
WXaeXZbafroi troi
lXbbVZbbUroi vua
XWYaYmYXeroi xoa
iZYYcbYYXroll
kXaaXZaaXroll $
hYZaZZbaYrollers
gYZaZaaaYrollers $
gZaaZZaaXrom
gYaaYdZaXron
cWfgUXYXgrong
efYXXYZZeroof
gWZZYaaabroof .
gXaaYaaaaroof fund
faWacVYYgroom
ccYXaYZZhroom #
gWZZXYaafroom $
hXYYYaabcroom in
iYZaYZZZYroot
jYZaZZZZYroot canal
fXaaYZaaZrope $
gZYdabZZXroses
gXbaYaaaYroses $
kWZYWZYYgrot
iXbaYaZaXrot $
gXaaZaaaYrot mat
dhXXjXZZTroun*
dhYYiWYZUround
cgZZWZaaXround $
YWaahabbYrounded @repairs and services
YWaahabbYrounded up
hWZZXZaaerout*
gWZZXZaaeroute
fWYZYYaagrow
XlYfXYZZWroya*
fWaaZaaaYroyal canin
UmZfXYZZXroyalties
WlaZYZaaYroyalties $
fXaZfZYZYrrsp
XYheZZZaYrua .
fRXZdgaZarua xe
gWYYXeYZdrubb*
ZYYZYfZZfrubbish
XgaaZZaaYrug
VaYYYjYYgrui
lXaaXZaaWrun $
bhXYWXZZgrung
cfXfWbYZWrunn*
ahZZYZaaYrunner
fYYfZbZaWrunning
YZYZYaaahruns
YYYaZZbbhruns out
gbaaXcZaWruoc
haWWkXWYaruoi
fbZaeYZYVruoi $
XdZYYZaahruon*
XcZZYZaahruong
chZZWXZYeruot
gcaZcYZaWruou
hWaZZaabYruou ngo
XfYeYZaaYrush
dhbXTcXdZrut
gaaaZYaaYrut @insurance taxes and fees
ViaaYaaaYrut @savings and investments
iVeYZYaaZrut tien
WjZaYZaaYrut ve
aXZaYaabfrye
gZaaYZaaYrán
ZZYYZaZahrét
XaZZZgYZerùi
gXbXaZdXbrăng
jcYZVZZaZrơi
WXaZiaZaarưỡi
hYZZYZZZdrớt
aceUVebXds
kZZYbYYZZsa
gXaaaZaaXsa @groceries
fXaacYaaYsa ot
gcXZdaXZWsac
iVaaYaaaXsac #
jXaZYZbaXsac $
bZhXWdaVbsach
fbVYWcYZgsach $
YaiYYZYbYsach chi
WhZaYYZadsach cu
WVaaZZZblsach cua
ZZaZbdfYWsach la
fYZaZaaaYsach luyen
WXfXZaYahsach thang
gXabaaZbXsach tieng
hYYZYYYZfsafe
gcaaYZaZXsafe*
hcaaYZaZXsafety
XaaWmbiTUsai
YgfZXZZaXsai gon
ZZaZhZaZXsai muc
WXaamfZWWsai roi
ZZaZjYXaZsai so
abZZXafaYsai thi
UgWWfXWegsaid
XWZajYZZdsaid $
ZgaaYYZbZsaid @correcting
YibbXZZaYsaid keep
bhaWccaXVsala*
lWaaYZaaXsalad
jXaaXZaaYsalad $
dXfZZYaaYsalaries
ZhXXedaXXsalary
dgWYcgYZTsalary $
XdXadXgYXsalary .
YgZZZaabYsalary came
YgZaYZabZsalary credited
XlYYcZYZYsalary is
YgZZYZbbZsalary march
YfZaZaabYsalary of
XgaaYaabZsalary received
XXbbjaaaWsalary to
WkXYcZabXsalary was
aXYZXZbbisalary will
hXXXadZYdsale
iWZZVXaaesale #
gVaadZbaVsale con
UjhcXYZaWsale*
YgZZZaaaZsalery
YgZZZaaaZsalery came
UihcXYYZWsales
XiZaZaZaYsales $
aZgXZaaaZsales since
XiYZZabbXsales today
gXZaYcaaYsali*
gXZaYdaaYsalik
XiaaZZaaYsall*
XiaaYZaZYsallary
XiaaYZaaYsallary $
fXcaZZabYsalo*
WnZZYZZZXsalr*
XnZZYZZZXsalry
WnZZYZZZXsalry $
eXYfYZaaYsalt
fXaaZZaaYsalt $
YeeabUVYgsam
aZYYXZaajsam $
fYYZbZaaasam @asking
UicdYYYabsam @giving money
ZZYYaYachsam @wishing and planning
XYaaZaaagsam at
XcWXaffXbsame
adfYWfYYXsams
YgaaYcaZXsams*
ZgaaYcaZXsamsung
eaXXgaZWbsan
iXZaeZabUsan #
fZYYdfYYVsan $
chabWYabWsan bay
hXaZXZbbYsan bong
XfaaYabbYsan luong
fXZbcZaZYsan nha
XhZaYZaaYsan ve
jUYYccYZbsand*
gVZYZdZZcsandwich
dWZZWfaabsandwich $
iaZZYYabYsandwich .
hXaaYZbbYsandwiches
gYaaZaabYsandwiches $
acZUjZXXcsang
abWXmdYZVsang $
WiZaYabbXsang ban
XgaZZabbYsang ca
bXZZhYabYsang chi
cXZaYZaagsang cho
cYYgYaabYsang day
YZaZXZcZhsang do
XgaaYaabWsang duoc
VkgZXZZaUsang gio
WZXZjdaaXsang hom
XYaZhaZbZsang huong
XYZZlZaaYsang muc
XXYYWbacksang nam
YYYahabbXsang ngay
YaZaZZaafsang roi
YdYYhYYZbsang thu
XXZaYZXansang tieng
XYaZgaaaZsang tiet
gbWheXZZTsanh
hXaaYaabXsanh $
TSbcZWqUhsao
ddZZdZZaVsao $
UWdcUbjVgsao .
aaYaXakYXsao cho
aaXZYZjaYsao con
ZZZWhZiZWsao de
ZZYaeZgXXsao ghi
aacYZZZYfsao hong
YWhgZaXaWsao ke
aZYXZZfYesao no
ZYYgZYYadsao roi
aaYZZagZYsao t
ZaWXZanaXsao vay
UUXcVWZfssap
SWaaYYbbosap dong
YUaZZZZZnsap duoc
VUaaXaaansap nhan
UYaaWZbbksap phai
afbWbYVcbsat
VheYYaZaZsat for
YhaaZbZbXsat vun
cecXeaVWasatu*
cfbXcbVWasaturday
cjYZXYbbWsaturday $
gYaaWabbYsaturday was
XXTbXaVimsau
naaYVYaYXsau $
dUWVadXjdsau .
UnaZXfaYUsau @giving money
aXafYaaaasau bao
WibaZZbZXsau cho
XYZYZYaiesau di
TVZYZYccpsau dong
WjaaZZbaXsau dua
WXbaZaaZisau hoi
bcYhdXYZUsau khi
YVaYWbbblsau luong
UVWZYZccosau mua
XYaZYbbbgsau phai
aWaYWabbhsau tien
UgZZZZbacsau tra
gXaaZZaaYsauc*
hXaaZZaaYsauce
fYaaZaaaZsauce $
fYaaYZaaYsaun*
fYaaZZaaYsauna
gYaaYZbaYsauna $
hXaaYZaaYsaus*
gXaaZZaaYsausage
aTXgVVZlcsave
dWZZYaaZhsave $
YYdbYYYiXsave .
ZaaaZZZhYsave it
ZaaaZYZhXsave that
jTVeXXaeasave*
hUWfXYadasaved
kVaZZabbWsaved $
gXZaZZaaasaver
caUdYXaZhsavi*
XUYeXZYdjsaving
VVaaZabbjsaving up
fcVdZXbWdsavings
egaYYaaaUsavings $
fVYccZXXesavings .
YXaYabaagsavings are
UVYZXYaassaw
WYaaZZbahsaw a
XYZaZZaahsaw the
ZTTUhageesay
gWZZaZZacsay #
XTXYlWfYfsay $
aaZZZagZYsay it
UaVXgaXXosays
ZYYYgYZZfsays #
UYYZhXZYjsays $
ZYZZbZZbgsays the
lXaaYYaaXscal*
iXaaYZaaXscale
fbZZYZaaYsche*
hXaaZaaaZscheme $
WjaZYaaZYscholarship
WjaaYaaZZscholarship $
gVaaZabbYschool club
fXaaZabbYschool dinners
gVaZdZaaYschool fees
jWaaYZaaYscooter $
VbYYWZaamscor*
WcYYWaaakscore
XYYZXaaajscore #
XXZZZZaajscored
XXZZaaaakscored #
hZZZYZaaYscou*
ajWbWhXcTscra*
VgYZXiZcWscrap
aYZZYgacYscrap that
ZWZaZibZZscrap the
cgaaYXaYZscratch card
XYabYhaZascratch the
XiZZaabZXscratchcard
gXYeZZZaYscratchcards
dbZccUbWbscre*
agXYWXeZescreen
dVZdfaZaWscreens
fXaaZaaaYscreenwash
gaaaYZaaYscri*
hWYZXgaZXscru*
eXYZYgaZYscrub
gWaaZZbbYscrubs
SaYcUYYasse
VWaaUaacose len
VXaaZZbbise mua
XZjYZYeZYsear*
XZjXYYfZXsearch
eYedbVWXdseas*
dUfdcWWYeseason
dYXXXYbahseason #
XZheYZZaYseason .
fYYYeZZbXseason pass
fTYYbeYYdseat
hYabYZaaXseat #
YZaaXaaagseat is
hUaaYbbbZseats for
ZcaZYaZfZsec
eaUaecWbbseco*
cbUaecWbZsecond
XYaZXZbbhsecond floor
kVaaXZaaasecond hand
iWaaYabbXsecondhand
XcZYYZaahseconds
gaZZYZbbYsecu*
gaZZYZbbYsecurity
aWlUVahUdsee
ZZfZZafZWsee @asking
YYYZZZdZgsee @feelings and greetings
bXfVXddYbsee @times and dates
ZZkYZZZZYsee all
YacXZZhbYsee last
ZZhXZYdZYsee my
ZZgYZZbaYsee what
YYXaZZZalsee you
gWaZZdZaYseed*
TWaaYYbboseem*
TWaaYYabnseems
VXaaZZbbjseems a
VXaaZZablseems fair
YZaaZgaZZsees
XgfZYZbaWsell
VdXcWeZZfsell*
aZZZYfaZbseller
UfZZXYaahselling
YXaaaZaafselling some
kYZadYZZVsen
YaZZaagaYsend a
XccYYYYZhsend me
aZZZaZYagsend my
gaYZYZZYdsend*
iWaabZaaXsens*
bmYYXcXXYsent
bmYZbXaaSsent $
jWYZZaabYsent .
fXaaZabbYsent anna
XfaaZZaaZsent her
VjaaZYaaYsent his
SqZaZZabTsent me
hWaaZaabYsent mum
iWaaaZbbWsent my
ZiYaWYaabsent the
aWdaYYYagsent to
pYaaZUYZYseo
pYaaZTYZYseo $
dfWYTcYYhsep
jVYYXYaZgsep $
UpZaZZabTsep cho
VnaaYabbTsep thuong
UeZZYXbbhsep tra
ZcYYZZiaYsepa*
bZYYZZhbYseparate
ZWgcdbYZWsept .
fdfWcVXYZserv*
fdXYdWZZbservice
fdYZbYZaWservice $
fXaaYZaaZservo
YhZZccZZWsess*
dYTaiUbWgset
cgYYVYYZgset $
faZaXaabYset .
WiaaYabbXset @times and dates
WWaZXZeajset a
XZaaiZaaXset it
lTYfXZZZYset me
gXbaYaabXset of
XYYZjZZbbset the
gZZaYaaaYsets $
alXYbYdYVsett*
amZZWZaaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
fdZZXZaaXsg
dgZZXZaaZsh
hWZaYZaabsh $
gaZZXYaZcshad*
fXZaYZaacshades
eXZZYZaZfshak*
hXXbbYYZcsham*
hXYbbYZaashampoo
hYaaYZabXshampoo $
ffUbdVcXYshar*
dgaZXaaaWshare $
gWaZZbabYshare phong
ccYYgZXYbshares
fXabYaaaZshares of
fcaZXZaaXsharpened
fYaaZZaaYshaw*
fYaaZZaaYshawarma
WeZUdfVccshe
UjeXcdZZUshe @giving money
YhZZZZbbYshe @loans and debts
VfeYZdaaWshe @wages and income
XfZacaaaYshe gave
WgZaZdaaYshe paid
XgabYZbaYshe sent
ZZaaYcafXshe wants
WbYXcbaZgshed
gXaaZaaaXsheet
fYaaYaaaYsheet music
hXaaYaaaYsheets $
fWZZdZZaYshelter
cdYYXYYfashes
YfYbbWXZeshif*
ZgVadXYadshift
YjaaXZbbXshift $
gaYXebZXZship
haYZWYZZdship*
gXZZYZZacshipping
edYZdbZZVshir*
fXaaZaaaYshirt for
gcaaWZaaXshirts $
bWZZYYZZkshoe
VYZZYZaalshoe size
gaZXbcXXcshoe*
gaZXacXXcshoes
jZYZTcaZashoes $
WhXbYdbaZshoes i
fXaaaZbbYshoes were
gYaZXabbZshooter for
egYYaWabWshop $
XZbfUacYeshop .
hVZaZaabZshop for
ViZaXcaaZshop hoan
WfaaZabbYshop on
gWaaZZabashop rent
dafcYaWWZshop*
dehXWcYYVshopee
gbXZYdaZXshopee $
UjYaYaaaZshopee hoan
hUdeYYZZWshops
iUZZZZbbYshops $
YZXXfYZZhshor*
TcYYeYZaishort
WXZYaaabjshort $
dYZZYhaZXshot
YYZZahaZYshot of
TWWVpebXdshou*
TUYWqZcYdshould
VWZarYaaVshould be
eXZaXYZbfshould get
ZZZaiaZaWshould have
XaWXSYgaoshould i
YYZZiZabYshould read
XZaalYZaWshould say
YaZbXhZbXshouldnt
ZaZbXhabXshouldnt be
ZgZZYcaaXshov*
YcmbZZcYPshow
ibeYTYacWshow $
aahXaZYbYshow .
YYgaZaZbYshow all
gWZaZZabashow but
VkXYZaacZshow dam
WVieYYfbWshow me
aYkWZZZaashow the
YafYaaZaashow us
ZYhWbaZbYshow what
faXYagYYZshow*
XgaaZaaaXsick pay
aiWhVXYYbside
XWYeZZZagside .
VjYfYZZZXside @work done for others
WjZaZaaaYside gig
YfaaZaaaYside job
gTbXgcWYbsieu
jWYYcbaaWsieu am
fVbXgcVYcsieu thi
YgZZXZgaXsign in
aZZZZafaZsignal .
WhXYeaYZasigning
jXaZYZaaYsili*
lcYZXbZaUsim
gZZaYaabXsim #
iVZaZZabZsim du
UZkjXWWYbsinc*
UZkjWWWYbsince
XXdbWaZZisince #
YYfaaaabYsince christmas
ZZYiaaYaXsince i
ZZfZZaabYsince last
YahaYZaaYsince monday
YZgaZaaaYsince spring
YbgcYZZbWsince the
fbaZXcZaXsing*
deZUaXWbfsinh
eUfZgYaaVsinh $
gcabXZaaWsinh .
iWaaYaZbXsinh cho
gbaaZaabTsinh gioi
VXYXYaaZqsinh nam
dbVVbcZZgsinh nhat
kVabcYaaVsinh to
iXZaZaaaYsink
jXZZYZaaYsip
iYZZYZaaYsip $
gaZabZaZXsis
ceabVaVbcsister
eeZZaZbaVsister $
fVaafZaaWsisters
bhcaZcYYUsitt*
iWYZbdaZXsitter
iWaaYZbbYsitter $
VjdbaYYZWsitting
XgZaZaaaZsitting $
bgYZXdZZXsiu
kbXYXZYXdsize
iZYYYZZYesize #
gcaaYYZZYsize $
gXaaZaaaYsize l
gcaaYZaZWsize m
haYYXdaaXski
gXaaaZaaYski pass
faXXgeYYUskin
hXZaYZaaYskin $
fXZZYZZZfskin*
fdXYWWXlXskip
YaZaYXZiZskip it
gXZZaabbYsky
gXZZaabbYsky sports
ceXYYXXYjslee*
VdZZZZYZksleep
VYaaZaZajsleep .
WhaZdZaaYsleeve
hYZZYaaaYsleeves
ZcYYYYaZislep*
ZcYYXYaZislept
WbZZZaaagslept #
hXaaYaaaXslid*
geYbXdYXWslim*
gaZbZYaZYslimming
gYZZdYaaYslip
gfZaXZaaWslip*
chZaYZaaWslipped
WjaaYaaaXslipped me
fXaaZZabZslippers
XgYZXZYZgslow
YZZZYZbZhslow*
gWaZZdZZYslus*
cfYYXdZYZsmall
fZYYYYZZfsmas*
YYZZaZZZjsmel*
YYZZaZZZjsmell
XZXgZXYYjsml
cdYXWbYYhsmok*
gXaaYdaaWsmoke
YYYZaZaahsmoking
YZYYaZaaismoking #
hYaaXZaaYsmoothie $
faXYZaZZdsnac*
fVYYZcZaesnacks
gWZaYdaaXsnacks $
dXZaYZaafsnacks .
dgZZXZaaXsnow
ZVZdfdZUcso
cZXYhaVWfso #
fbWVmVYZYso $
UWZYgfYXiso .
fZaZYXaXfso @asking
bVYYfdcXcso @correcting
WaaZWlaZYso @deleting
fVcYXecaWso @giving money
gYbYYaabYso @meals and snacks
UbXdgabZZso @receiving money
hYbaXabbWso a
XYbbiZaaYso change
WeZYfYfaWso cuoi
ZZZZYhaZZso delete
cXaYXZZbiso dien
XeckWXWYaso du
VZgkWXWaaso far
YZkZYZZbXso hom
iccWVUaZeso i
WXaZjZabZso make
hWabYZbbYso mi
fZaXYZZacso much
WWbZXZcZlso nha
XWZZZfYahso ra
YYaaYgaZZso remove
XYeahYaaWso roi
ZZXjZZZbXso sanh
hXeYXXZfWso sinh
YYZaZhbbYso take
YZWeaaXbfso thang
fbaaaYaaWso thats
dWfkWYXaWso thu
UXVckdiXUso tien
XjZXWbbbYso tiet
WjaZXYbbZso trung
ZZdhaaVcVso voi
haYYYXZZesoap
hVZaZZaacsoap $
UifYWXZZesoat
VjaaXaaaXsoat ve
XfaaYabbYsoc
ciZZXYaZYsoci*
XiaZYZaaYsocial
fVXZedYYasocks
gUYZcdZZZsocks $
gXaaZZbaYsoda $
agZaWXaadsofa $
cfYZcYZaWsoft
gWZadZZaYsoft play
jcaaWZZZXsoft*
jYaaWaZaYsoftware
jYaaWaZaYsoftware update
cWZYeWYYhsoi
bfZZcZZZYsola*
afZZcZZZYsolar
RqbYYXZaasold
UlaaYaabXsold #
SraaXabbUsold $
XbYeYZYafsold .
UlaaYZbbWsold a
XgaaZaaaYsold eggs
ToaaYZbbUsold my
XfaaaaaaYsold old
WhaaYZaaZsold one
haaZYXbbXsold out
XhaaZZabXsold some
ThYZXXabisold the
fYZZdaZZYsold*
dfaZXZaaWsom $
WdZafaaaYsom .
XhUaUaccesome
YZZZYZZZisome music
YfWUXZjbcsome*
TdYZYYfZhsomeone
UkabaaabVsomeone bought
edXWWWidYsomething
aaYZaZhZYsomething .
ZiYZdYaaVson $
XZaZZabbfson is
iWaaYaaaYson lai
XWZZZabbhson turned
baVbUVfgcsong
aaZZaagZXsong thi
XYZZYZaalsoon
YYZZZZaaisoon .
VaXXgcXddsorr*
WbXXgcWdcsorry
ZfZaWYaXhsorry for
XZbbgabZWsorry it
cUYXfZYZjsot
aWYYWaZZnsot #
hXaaZabbWsot mua
acXXdXcXhsoun*
WgZZYZaacsoát
ieYZfWYYUspa
gXaaeXZaYspa $
WgaaYZbaZspace @rent and housing
WgaaYZbaZspace rented
ebYZXZiZWspan*
dbYYXZjZWspanish
ZaZaZafaYspanish .
cgXdWeYYWspar*
ZgXdXdZZXspare
gYZaZZaaZspark
bXXXWZgdespea*
YaYYXYiYfspeak
XYZZhYZYgspel*
YYZahYZZcspelling
fPckXXXYespen*
TVcjXZWZlspend
XWVYYbXcpspend $
WYWhZZbZespend more
ZaZiaaYaVspend on
XYYYaabZkspend over
VXalebcXTspending
YZXhaZeZYspending .
YaWhZaaaYspending this
kRbgXYYaZspent
nSWYZabbbspent $
jYZYaaaaWspent about
iZXYaZbbXspent my
aYehYZYaVspent on
XaahaaZaYspent today
hWaaZZaaYspf
fXaaZaaaYspf #
eYVeaYfXZspli*
WgYZYZZagsplit #
hcZZYZaZXspon*
iXaaZYaaYsponges
gXaaZZaaZsponges $
WfaaZbaaZsponsor
iVaaZZbbYsponsored
bffXXZZaWspoo*
YgfYYZZaYspoons
bdYfYZZaXspot
egYYeXYZWspot*
jVaaYZaaYspotify $
XgaaZaaaZspotify royalties
gXZZcZaaYspra*
fYZabZaaYspray
edXYVYYZisqua*
dfZaXZaaXsquared
YYYZZaaaisquats
YYZZZaaahsquats .
gXZZYYZZesque*
hYaaZZaaYsqueegee
eVbbXWaagst .
nUZaXZaaYstaf*
mUZaYZabYstaff
jVZaYZaaZstaff @wages and income
hWaaZaaaZstaff wages
dfXXVbYZestag*
deYYWXZZgstage
bfYZYYZZdstai*
afYZYabbXstall .
hWYdVaZadstam*
hXaaZZaaYstamp
hVYdVbZadstamps
jVaaZZbaWstamps $
heYYXaZYZstan*
dgZZXbaZXstand
hXaaZZaaYstanding
YYYZZZZZkstar
VWZbSadelstar*
UWaVVdefhstart
YYYYYYedgstart .
YYZZZcaagstart @times and dates
dabgYZYZWstarted
ZYbgZaZaYstarted .
WVXYXYeanstarts
XXZaaaabhstarts #
YZZZZaZbhstarts @times and dates
WXZZYZbakstarts at
bgUjUVWcdstat*
ZhaZYZaaYstate
WhaZZaaaZstate @savings and investments
VhaZZaaaZstate @wages and income
WhaZZaaaZstate pension
abYdXYZagstation
fcYiYYYYWstats
ZhWiXYZaWstay
YaXbfXYYestay*
YdZZgYaaXstayed
YYZZZaaaistaying
YYZZZaaajstaying in
gbeaWdYXVstea*
iWZZYdaaYsteak
gXaaYZaaYstee*
gXaaYZaaYsteel
YWYZYaaakstep*
ZWZZYaaajsteps
WXZaZaaaisteps today
jXaaYZaaYster*
hXaaYZaaXstet*
iYaaYZaaXstethoscope
dfYZeYZZVstev*
kUZZdYaaWstic*
hXaaYZabYsticker
hXaaYZaaYstickers
gYaaYZaaYstickers $
hXaaYZaaZsticks
VVYbVVchnstil*
WWYbUVbgnstill
bVZaaaZZgstill $
VYZYZaaalstill @loans and debts
ZaaaYZZZhstill awake
YYZZaZaZhstill has
XYaaZZaahstill hasnt
XWaYZaaakstill owe
XaZZZaaahstill owes
WmZaYZaaYstip*
WlZaYZaaYstipend
WkZaYZaaYstipend $
gXaaZaaaYstocks $
hbZaYYaZYstok*
gbZaYYaaYstokvel
ZbVVWVVtestop
ZXYYbYYpWstop .
ZbZaYaZZgstop @buying
aaaZZZZgYstop @correcting
ZYZZZZZjXstop @feelings and greetings
ZbZaYaZZgstop buying
ZZZZZZZiYstop stop
ZYZYYYZdhstop the
aaaaZZZfYstop wrong
dVfXXXXgdstop*
fVaaYZZadstopped
fYaaZaaaXstopped for
YafYaaZaZstops
eccVWacWestor*
hdZZYZZZXstorage
gcZaYZaaYstorage unit
eaXYaZYZgstore
gWaaZaaaYstore $
fUZZYYaaistore .
ifXYaaYYVstra*
hXaaYZaaYstrap
agZZYaaaXstrawberries
dfceUWXYbstre*
diYYYZaaXstream
bgXYYZZZestreet .
haWXZhXWbstri*
YcYaXjaYYstrike
YYaaZhaZZstrike the
hXaaZZaaXstring
iWZaeYaaWstrings
gYaaZZaaYstrings $
iXaaYZaaYstrips
gYaaYZaaZstrips $
iXZZYcaaXstro*
bcXXZYfYcstuc*
cbXYaYgYbstuck
ZZaabZgZYstuck .
WcZZZaaagstuck in
adZagbZaTstudent
XfaaYaaaZstudent $
VgaaZaaaYstudent finance
WgbYXYZafstudents
iWZaWdaaYstudio
gVaaaaaaYstudio #
cSiZcZcVastuf*
cTiZbZcVastuff
lWXZWfZaXstuff $
XZgdYZZaYstuff @asking
YYaYaYfadstuff from
XZgZZaabZstuff i
YaZahaZZYstuff to
gXaaaZabYstun*
gXZaaZabYstung
gXaaaZabYstung $
cehTZadWXsu
ehZaXYabVsu $
VeXcXYZbhsu @health and units
XfYZXZZbfsu kien
WgdYZaaaXsu thang
cWXZnacWVsua
dUZffXZaWsua #
hXXYhhWXUsua $
XbcXbVfXgsua .
ZbXegYZaWsua @giving money
gaWWfXfZVsua @times and dates
TXbalZabYsua an
pXcaSaZZWsua anh
ZfaaZYaaYsua ao
UXabkYabYsua banh
UfZefXZaXsua bo
hWZaVhYaZsua bot
SWbapXbbWsua ca
fWZacYfZWsua cai
caZZgZabVsua cho
eXZhVZabXsua chua
VWabkZbbXsua con
iXaaWaaaZsua dau
XWaakdZZWsua di
dhaaVaZbXsua dien
YXZagaZaasua ghi
YZYbiYbaYsua gium
VXbbjZbbYsua grab
XYZaiYbaZsua ho
UXXboUgZXsua khoan
fTabiYZXYsua lai
USaarZabWsua luong
bgaaXZaaYsua mai
ncXXUXXZdsua may
XXXYjYhaXsua ngay
gceZXYZZXsua ong
iWbaXaabXsua quan
YYZYgYgaYsua so
gYaaXZaaZsua tam
XZaahZZbYsua ten
fWhZWYbbYsua thang
WWZalZbbYsua thanh
RVaasYacXsua tien
VXaaiZabZsua tra
hcdbObXZdsua xe
abVaeXXZisuat
feaaVZbbWsuat $
eYgXVWXYisub
hdZaXZaaWsub $
jcZZXZZaXsubs
hdZZXZaaXsubs $
gXiYXXXYcsubs*
lWZaZZZaXsubscription
kWZaYZaaXsubscription $
ZZjZbZYaXsubscriptions
jXaZZabbWsuc
iXaZZaaaWsuc khoe
bWZZYaaahsugar #
hYaZYZaaYsui
gcZaaYaaWsuit
iWaaYZaaYsuit $
fXaaZaaaYsuit for
XeWkaZYZXsum
ZaXgaZaaZsum of
ZbdlVWbVZsumm*
XYWoZZXXcsummary
YZYlaaYZXsummary .
abefXXXZZsummer
XXfeZZYabsummer .
fafXYZZaXsun
iYYZYeZZYsunb*
XecWfaVabsund*
XfcWebUaasunday
cUdVfbXccsunday .
gXaaZaaaYsung*
hXaaYaaaYsunglasses
bWZZXfZZfsunn*
XYaaaaaagsunny
XYaaaaaagsunny .
eWYZcYZZfsuns*
eWYZbYaZgsunscreen
iYZaYZbbWsunscreen $
kWaZYZbaYsuoi
gYaaZaaaYsuoi $
fYaaYZaaYsuon $
ceYYXXZYgsuon*
beYYXYZYgsuong
gXaZaZbbXsuong $
XZZaZaabgsuong mu
jXfYXYZaWsupe*
jUfZYZaaXsupermarket
iVZaZZaaZsupermarket $
fXZaZabbYsupermarket on
dUdbcbYZasupplies
eVZZdZaabsupplies $
XYYYYZfaisure
ahYdXXZZcsurv*
YgaaZaaaZsurveys
fZaaZZaZZsurvival
iXaZXZaaasushi $
aaXacYYZgsuất
kaZaWZZZXsv
iaZaYZaaXsv $
adZZXYZZgswar*
ZZaaaaYafswea*
geYdYZZYWswee*
gXbaYcbZYsweets
bgZaYZaaYswep*
agZaYZaaYswept
gXbeXZZaYswig*
gXbeXZZZXswiggy
hTaabbZZbswim*
gTbabaZZcswimming
iXZaYZaaZswimming $
gYaZXabbXswimming was
ZdXYbXbXgswitch
YZYahZabYswitch the
YZaaYaZZhswitch to
XgaaYaaaYsyndicate @receiving money
YdafXZaaWsyru*
YdafXZaaXsyrup
ZXagYabbYsyrup $
dYfZYaaWbsách
fXabZaaaYsên
gXaZaaabYsăn
gVbYaXYdcsơ
cfZZYaabWsư
eUXZddYYesạn
WVZZYZZelsắp
iYaaYZabXsắt
kZaaZUZZZsẹo
WYZaXaabjsẽ
ebXZWaZZfsếp
XYXadbaWisố
cWaZYaaagsốt
XegUTgcXasổ
hWaaYZabYsở
fYaZaaaaXsức
haacVdWXasữa
WcggaZbVVt
afbidVVZVt #
ZficUWYZZt $
eVgddWYZVt @giving money
YZgcYYZbZt @groceries
aXYfaabbXt @health and units
aZhXaZZaZt da
YZgcZYZbYt tieu
gWYYcdZZYt tra
ZZfYaaZbat xem
WbgbbZZWcta
jaZeWXZaWta $
TTkfUaZagta .
UiaaZZbbYta @buying
UdZacdZabta @giving money
WfaaZdaaYta cho
YfZaZaabYta duoc
afXZaWaYftabl*
YgYYcXYZetable
YUbbYaabitable for
gVaaXZabdtablets
jXaaYZaaVtablets $
dWZaYZZZitabs
XXZaZaZajtabs open
ZgZaXYbaZtac $
VWXdiXjZWtach
WYYfhYYaYtach ra
ZZZYZahaZtach tien
cWfWeYeZWtag
dfTgQXdVitai
ieaYXYaaWtai $
YXYhZgYYZtai .
eUWZUWfXotai @deleting
VgaaaaabYtai @rent and housing
ZZYjYacZVtai chinh
beUYSUeXptai khoan
gbaZZZZbWtai lieu
gZYYUeYYetai nghe
TjZYZYZaetai nha
fYaaYZbaYtail
hXaaYaaaYtail*
SXVdXtaYZtake
XYYeXkZaXtake away
YUdXUlYbetake it
XYZbYiaaYtake off
YaZaYhZaYtake one
XWZaXpaZXtake out
ZZaaYkaYYtake that
ZWXcWpZZWtake the
daZeYWXYgtake*
fYYaaYZZctakeaway
iWaZXZaaatakeaway $
afZdYZZaXtaken
YVaaZZabitakers
YWaaZZabhtakers .
UfceadYXXtaki*
VecdbcYXXtakings
XhZZZabaZtakings $
XcXYXXjXftalk
YZZZaafZatalk to
bXXYbXchatalk*
XXaaYaaaitall
YYaaYaaagtall .
fdaYWcUbbtam
iVabZabaXtam #
iYXYaeZYZtam $
WXZZaZYantam hinh
ZkYZXZbaXtam ung
gYaaYZaaYtampons
bbcWcZXXftan
VhYZbaZbatan #
bbYZTXabltan $
gdcZVeZYUtan gia
WdYYeaXYgtang
beYYVYaaftang #
QnZYSWaamtang $
bVaaXZbbgtang ban
SmZXeZabVtang ca
jVaaYZbbXtang co
YYYfZaZbctang hay
cTaXeXbagtang len
gcYZbYZZatank
fYVZVdeWgtao
hcZZYZaaVtao $
hXZZXeZZYtaob*
hWZZXfZZXtaobao
gcXVabVXhtap
jWaaYZbbXtap #
ghZZVYbbVtap $
fTYYbeYYgtap gym
WZYaYaZaktap phim
kXZaXZaaYtape
iXZaYZaaZtape $
fYfXZaYaYtarg*
fYfXZaZaYtarget
bbZZXYaaftash*
faZaYaaaYtast*
gaZaYaaaYtasting
dbcbSafUdtat
hdZZXYZaXtat $
WageYgXZUtat ca
afaaYZaaYtat nien
gUWWbcYddtau
hYbaZZaaXtau cao
ahZaYZZbXtaug*
ZiZaYZZbYtaught
XXZZZZaZktavi .
XYbagabbXtavi @correcting
gacdbUUXctax
hVaaYaabYtax #
qTZZWZabWtax $
VjfaXZZaXtax refund
hXZaYabaYtaxes $
eXdXgdVWYtaxi
gdWYeaXVbtaxi $
ageVZeWXZtaxi .
hYaaYZbbXtaxi home
bXZagZabXtaxi to
gXaaYabbXtaxi ve
hXZaZZbbXtaxi was
ddWaVdZeZtay
ejYYZXaZVtay $
ZfYZYeZZXtay @giving money
cfZaYZaaXtay cho
aeZZZXXYgtay di
XgZaZZaaYtay tip
hXZaZZbaXtay trang
iWbZZZaaYtay voi
ebYSZcacdte
jTbaZZbaYte #
faZZeYZaWte $
dfbZdVbaTte .
eWZYXYeZgte @times and dates
kTYYcdZZZtea
jVZaVeaaatea $
ZfVfYWgYXteac*
YcZYZZhaYteach
gWaaZaabZteacher $
VgXgYaZaYteaching
XgZZZaabZteaching .
hVaaYZbbYteam $
YYaaaaaagteam scored
ZZaaZgaZYtek
daXcWWfVetell
WXZcZZdYhtell me
gYabaZZZYtell my
baaYZagaXtell you
ZcYYWZZZktemp*
XYZZXaaajtemperature
YYaZZaaagtemperature #
ZZaaYaaaftemperature is
YZZZXabagtemperature was
hXaaZZaaYtemple
gWcUeaUUkten
hYaaYaZbXten $
YZaagZabYten .
ZZaZaaXagten @asking
YZYZhcaaWten @deleting
ZZXZZZXZmten gi
YZYahbbaWten khoan
gYaaZaaaWten mien
afaXcWZabtenant
WgZaZabbYtenant in
TlZbXZbbYtenant paid
eXZcgYZYYtenn*
jWZZYZabYteo $
YYeedVcXZterm
dUheeXZYUterm .
agZZXcaaXterr*
fYYYeYYYdtesc*
gYYYeYYYdtesco
hYaaYaaaYtesco $
eaUaTjXWgtest
mVaaYYbbWtest $
UbXZZeZZitest .
XZYZZcZZitest*
XZZZZcZZhtests
YZZZZcZZgtests .
bhafYVUXetet
ejZYWYbbVtet $
WgdWcXYYdtet .
ZWYaZabbhtet nam
WcZYYZZZltet nay
ZZZfaZZZatet toi
fYaaYZbbZteta*
fYaaYZabZtetanus
WgZZYZZadtexa*
WgZZYZZactexas
aZYYXZYZltext
jYZZdYZZWtext*
kWZZcZZaWtextbook
gYaaYZaaZtextbook $
aZgecWUXbth
cXahVZYZcth #
bcXZUZbbfth $
aTeZhXYYdth .
aahXZbZbXth ?
aXiZYaaaYth nay
fWdXWgeYVtha
hVZZdaaaXthac
gVZZdaaaYthac si
fbahXYYZWthag
XecgZYZZXthag nay
geVcZcXWathai
gbZXWXaYgthai $
UkZYdYaaXthai san
ffcZVWYabtham
hVaaZaaaYtham quan
hWXhZZZUZthan
YZdgXYaYdthan $
iVViYaabXthan @times and dates
aaVgaaabYthan last
abXfZaabZthan this
baegVZYYathang
ccfeXaXZUthang #
dTllYXZaNthang $
eRbfTXdagthang .
WjZYZZbbXthang bai
kWZXZXZfZthang chau
ZfXXYZaZgthang chua
hbbWXYZbathang co
WhZcZabbWthang con
afXXXZhaWthang cu
XaYhZbbbYthang cuoi
WWXieaabZthang dau
WlYXcaabVthang do
WeYZiZabWthang hai
WiZYaabbYthang keo
XhZYZabbYthang luong
chWVVZbbfthang minh
baWjaaXaXthang nao
eccgUaUYathang nay
ZYYYaaabgthang nhac
eaceYYZaUthang ni
iUXYcabbZthang phu
YZegYYXZcthang roi
TSYXVadctthang sau
heZYYaaaVthang ti
XYWhZaaadthang toi
YXdYbaXbfthang tra
SefcecbYQthang truoc
YVaXababithang tuoi
WhYYXeadXthang ut
UZXVsZYZbthanh
SWZamYabcthanh #
NQabzZccUthanh $
YZZbgYabZthanh @gifts and occasions
YYaahZZbZthanh @giving money
YaaahYaaXthanh @meals and snacks
ZaZafaaZXthanh @times and dates
ZZZZgZYaZthanh chi
kWaaWZbbYthanh hoa
YfZYWZZbfthanh long
YnaZVZbbVthanh ly
YYaahZaZYthanh tien
ihcXQfZaRthanh toan
ddXXVXXblthank
gfWWSVYggthanks
geWXUWYgethanks .
ibWYbWYiTthao
fcaaXZaaXthao $
iWZdYZZaXthap
gXaaZaabYthap huong
TSZWhjUkathat
YZfXjgYVTthat $
TUVVciXjithat .
eVcTbZVffthat @asking
YYZabYbZgthat @clothes and shoes
ZaZaaiZYXthat @deleting
XZZZfeaZYthat @drinks
aYYZfgZZXthat @meals and snacks
YYZabYaZhthat @shops and brands
YZZZfeaZXthat coffee
ZYfYYXchXthat i
XYXdfYYhXthat in
WhaaYaaaYthat nghiep
WXYYdfYkVthat one
YZabhZbZXthat ra
XZaaXZbbhthat shop
ZZaahZaZXthat should
ZZaahZaZYthat to
fVVWdcWeethat was
dZUUadaddthat*
dZUUadaddthats
jcaaYYbaUthats $
YYYZZfdeWthats not
XgYgVXZZdthau
XfaZZaaaZthau @giving money
YVZhYZaaethau con
caYYfZWZdthay
eVaZXaaaethay #
UkYZmXZaRthay $
bXYfXgaZXthay .
hWaaYabbXthay binh
hWaaYabaXthay bo
iWbbXZbbWthay bong
iWabYZabXthay cai
gXaZYaabZthay day
TVbbkYbXethay doi
iWaaXabaXthay lop
fdaaWbaaVthay man
gYbWZaYYethay nhot
hXabXabbXthay toc
gXeaYYZaXthay xich
ZZcYgfVVcthe #
YagSclVXathe $
VbfcTTecgthe .
XdbbWbfUcthe @asking
UbddaYWbethe @baby things
bbXcddZcSthe @buying
bZbZgfVWXthe @clothes and shoes
YgWXfdXdVthe @cosmetics and hair
ZdadeeXYSthe @drinks
XfVXdXdeXthe @electronics
fcbbYaWYathe @family
faXYadYYathe @feelings and greetings
hdYaXcZZXthe @friends and flatmates
ZceXaceYVthe @giving money
ZaVagdWeXthe @groceries
bacZTdeWbthe @health and units
UfbbYbVbfthe @insurance taxes and fees
hVZcbZZaYthe @loans and debts
WfZWggWaVthe @meals and snacks
gTXdabcYbthe @refunds and paybacks
eZXcdeYZUthe @repairs and services
dYYdfZWYZthe @selling and takings
TfXdgfYYVthe @sports
VfZWaZdXgthe @subscriptions
badbddXYUthe @times and dates
aZYbffVVcthe @transport
bcZZfXaWathe @travel
ZSeVedZXgthe @wages and income
gdVVXeXZethe @weather and sport results
gcaaUYabZthe a
YZYZhZacYthe amount
XcXYcXeXhthe app
abbcVWYdethe baby
eUXbaaaZfthe babysitter
RgYZWaYdjthe bank
YgZZYZabathe bbq
ZYZcZZXZithe best
dgYYXadaVthe bet
kYYZVZddVthe bill
eYXZfYaaathe boiler
ZYZZabZZgthe cake
XgZaaZbbYthe candles
haYXZbYZcthe cao
dacccUYZathe car
aaYXaahaZthe categories
gZbbXaaaYthe chain
WgZcaZaaYthe chair
bgbbXYaaYthe change
fXZaZZabathe charity
bXZZgcZaXthe chemist
gWZaacaaXthe cinema
XhZaYYZZdthe co
ZYYYehZZXthe coffee
YffXXYYabthe council
aVYZYYbbkthe course
ZbZZYahZWthe currency
XeXhZYZbYthe damage
XZXXjZgZXthe date
acXYaXZZhthe deposit
jXbaXZabWthe dien
ZdXXaafbYthe difference
fYZaZZbbZthe driver
ZXdgYYaaYthe duplex
ZfeXYYYZbthe electric
XYXciiZYUthe end
XZZadgaZXthe entry
ZaXXaaXaithe exchange
fXaaZaabZthe farm
gaYYdZYaYthe flight
WdYaiYaaXthe flowers
XYZZaaabithe flu
gVdcWbZZXthe food
acXXdXZagthe game
bgaaYYaZXthe gate
gWbaYabbZthe gig
gWaaZabbYthe girl
fYaaYaaaYthe girls
gWaaYZaabthe grandson
WZaYiabbYthe groceries
hZZaYZabXthe guy
gWaaXbaaYthe hospital
cRYcabYZhthe house
YdYYWYeafthe jar
YZXYfZiZYthe jars
eXYbXYZagthe job
fXZZZdaaXthe kitty
agZaXabbYthe lady
XaaZXacZgthe language
XUhbegUaXthe last
ZYgXYgcZWthe list
agYaXZdaXthe little
hVZdZZZaYthe loan
fZaaXZaZZthe locks
cbYgYYaaXthe lodger
WgaaZaabZthe logo
gaaaZYabXthe machine
ZfddWYZaYthe market
XXaagabbYthe meal
aUfXZeYZdthe money
cgdXabYZUthe month
aZWjaaabXthe most
YXZfYXpYTthe nao
XgZZYbZabthe neighbours
gVfaXaaaXthe nho
YZaZicZZYthe note
ZZZaYZZZhthe notifications
YYXgdZYabthe numbers
efYadaYaTthe old
VZdcfdXXYthe one
XgaaYabbXthe open
YaYYfeYYbthe other
ZgaaXYaaYthe pair
ZUXeWZaakthe party
YfYZcdZZWthe pizza
cWaaYZaZgthe plane
gYZaXZbaathe plate
eYZZYagZXthe pound
YbdYXXaahthe pram
iXZaZZZeVthe price
XWaaVaablthe prize
gYXeXaYbYthe quarter
YbYaXZZbgthe queue
WgaZYdabXthe rain
ZaYgaaYaYthe red
XbfVcbWYethe rent
ZXgXdYZbYthe salary
gXYZZaaabthe sale
WeXYWegZbthe same
WfaaaaaaYthe savings
YgYddXZbVthe school
UeXbaeZYethe second
ccXeYbcaUthe shop
gYYaZabbYthe shopping
iVYfZZZaXthe shops
XfeYZZZbYthe show
eYYYXaZZhthe store
dfZZYabaUthe street
kVYaYZbbXthe supermarket
fYaZYabbZthe tap
YagYdZZaXthe tax
aebWfeYYUthe taxi
gWadZZaaYthe team
gYZaeXabXthe tenant
aVZaZbaahthe test
YeZZgYabWthe till
bWYZibZaXthe tip
ZZbZfYabYthe tips
jXXfUZcbXthe total
XgZZcZaaXthe twins
dbXcaacaVthe two
iZeaVZaZXthe tyres
eYZfYZZaYthe venue
XaaaYaZafthe vicarage
hYaaYZbaXthe viettel
XgYcZZabZthe village
gWaaccaaWthe way
aaXXbaXaithe weather
iZbZVcYZYthe weekend
YYdYYfZaZthe wreath
hYUiYZZbWthe year
abdYfZYZXthe zoo
dfYYhYZZTthem
cfYYbdYZXthem #
dkXVhWXYXthem $
cXdTbfUdcthem .
jWXaWcabZthem @deleting
ZZbaXaYZhthem @family
hbYYWXfaXthem @giving money
VjZaWYfbZthem @receiving money
WgZZWZfaathem @wages and income
XWZaZfaYethem back
gWZaeYaaXthem ca
mXYYYXeaWthem chi
afZaYZZbYthem cho
YWYhgZZaXthem co
WiXdXadaVthem duoc
oXXbVWcbYthem giao
hkUXSchXTthem khoan
fVZZdaabYthem ly
fXaacZaaYthem sua
UmYZVZhZXthem thu
VhZZdZaaYthem tien
fWaZdZaaXthem toan
aYabfYbbXthem trung
gWZafZbZXthem ve
fYZZZZeaXtheme
eUXXcYYhethen
WXXYgYYjathen .
abUhaXhWYtheo
iWaZXZabZtheo $
bbYgXXeaXtheo @times and dates
ZYYfaZdaXtheo tuan
YYXkZZcaYtheo tung
dYZZYYaaftheo*
gXYZXaaaethep
cUdTafeVdther*
hXYZaYYZdtherapy
hYZaYZaaYtherapy $
ZUeUYgfVethere
hbZbYYZaWthere $
YbdVXfbXfthere .
aVbYcYaZhthere @asking
cYbZXhZaXthere @times and dates
YaXYYYlaZthere a
fYabYYabYthere and
fYZaXYZafthere are
XZZbXZYbkthere is
XZZYYZabithere too
aZYaYhZbYthere twice
XYYaeYZbgthere were
gYaaYYabZthermal
fYaaYYabZthermal @clothes and shoes
ZWYXYZeajthes*
bYYXZZdahthese
XaaYaaYbithese @times and dates
XaZYZaYbithese days
gXZaZaabXtheu
VeYZedWWfthey
aZgZYZZbZthey .
WhaaZZbbXthey @buying
ahWZdcYZXthey @giving money
jWabYYbbWthey @insurance taxes and fees
YfZaceaYUthey @refunds and paybacks
XUaaZZbbkthey @selling and takings
VjZZYfaaWthey @wages and income
cWaZYZaagthey @weather and sport results
XcXYXeaYgthey @wishing and planning
kWabYYbbXthey charged
ThZafaabWthey gave
gZaaYZaaYthey got
dWaZYZaagthey lost
WWaaZZabjthey offered
bXaZgYbbXthey only
ViZaYcabXthey paid
WWbaVZbbkthey raised
WfZadcaaVthey refunded
WfaaYZbbathey returned
bXZaYZaafthey said
XUaaZZbbjthey sold
YXbZZaaagthey still
XZZZZYbaithey want
TcWaccXdethey*
VaXXccYeftheyre
XYaZYabahtheyre @asking
XYaZYabahtheyre asking
ZhciVXYZVthg
WgeZYZZbXthg #
WgZfYZZaYthg nay
aaYUWWnYgthi
YhXYZaYadthi #
YZaaZafbXthi app
aaZZXahZZthi bam
iWabZaZbWthi bang
gYaaaZZbXthi chung
ZaYZZaiaWthi co
XZaWaaYbithi con
hXaaZaZaYthi dau
YcZYaaXagthi duoc
ZYYZZYnaXthi ghi
ZZYZZZjaYthi go
hWaaZaaaXthi lai
ZZaZaaiaWthi lam
bYZaYZZbfthi mua
VYgVYZcagthi sao
XXZbYZbbithic*
XZVaiYbXfthie*
kXZZXaaaYthien $
aWaafYabYthiep #
UiVdjWdYUthiet
WmZYWbZaYthiet ke
YWWdkXeZXthiet yeu
WWYYgbcWhthieu
WaXXhdZZcthieu #
WVWWcYZarthieu $
XZabiZZaWthieu so
fYfXXZZaathieu tien
WjZZXdaaWthin
XYeVZbhYcthin*
idfYWXYZWthing $
VecbgXWdVthing @asking
YZYZiaaaZthing was
aWiVaWlXWthings
XYgYYZgZbthings .
XZhYZYfaYthings @asking
ZZZaaZgaYthings from
XZgZZYeaYthings i
cYYYcbWZgthink
cZaaXZZafthink .
VWZaXYZemthinking
VXbbYZaZkthinking about
YWaaZaaahthinking of
XXaaZaabhthinks
gbYYXYZZethir*
ZZdeUYceYthis
VWUUWcjlcthis .
gcWXXcZZcthis afternoon
YZYYaZhYdthis app
aaXYbbhaXthis for
YXYZabZbhthis job
fdegQcTYZthis month
edZXUdYZdthis morning
YYfcaaZbZthis quarter
YZffYZZaXthis season
aXagaZYaYthis summer
XYggYZZaYthis term
ZaYYaZgaYthis thing
bVXbgdYYbthis time
ZaZYZaaafthis to
ZaYZaZaagthis too
cedaaaUXbthis week
XYdhZZZZYthis winter
YZZZZZbahthis with
ZZZYaagbZthis work
aZZYZaiZYthis works
XZhiYYWZathis year
XdfcYZYaXthis yr
iVZdUcZZcthit
iTZaYfaaXthit $
fYaaZZbaYthit ba
hXaaZYbaXthit bo
bUaaYabbgthit heo
WfXbgYbZXthiết
aVWaebaYhthiếu
haWZdYWXetho
kbZZVZabWtho $
hWZYXeZYbtho .
XfadZaZbXtho cam
gYdZbYZZXtho phu
fVZZYZaaetho sua
caVVYYchcthoa*
gRZZccYZcthoai $
hbaaeYYaSthoai .
TYbaYaaakthoai con
TebaYYYahthoai cu
YYYZYYYoYthoat
WSUWlaVrZthoi
gXabXYbaZthoi #
UWabrYbYVthoi $
bZUYfXVkbthoi .
YXaahZacYthoi @correcting
YYZaYdZhXthoi @deleting
WZZZcXXjathoi @family
WbaZeYZgYthoi @feelings and greetings
ZZZaZaagYthoi @household things
XaZZeZZgXthoi @times and dates
XXaaYcakYthoi bo
ZaaZXZZiYthoi chi
XXZaeYZiYthoi co
WYZZeXZjZthoi con
XXZZgYYjWthoi de
feaaWZaXXthoi du
ZYabXhZbYthoi dung
YYaadZZhXthoi em
YYaZXXZiethoi khoi
ZaaaXYXicthoi khong
hZZZZYZdXthoi ko
VXaZeYZibthoi nha
YXZYcYZhbthoi nhe
lZbaXZbYWthoi noi
XYbbiYbZYthoi sua
ZZaaYYaiXthoi thoi
ZZaaYhZbXthoi xoa
bYThbZaVfthon*
bZTibZbVethong
gXaZXeabXthong gia
XXWnXafZXthong ke
cVeXbgWdVthos*
bWeXbgWdWthose
dXYYaXZfdthou*
ZZZZZZZkYthoát
dhcWfWYYUthre*
lVaZXZaaYthread
cidXdWYYVthree
ZagaYZZaathree things
WgZZeZabYthrew
fbZaYYaaYthri*
fXaaYZabZthrift
bdZdZhWVXthro*
gYaaYZaaZthroat
agZZZZabYthrough $
ZZXheZYaXthrough on
YhZZZZabYthrough the
cXZYYjaZYthrow
YYZZZhaaZthrow out
fcZZXZaaYthru $
XfaaZaaaZthru .
XddfcaYWVthu
dVgVcbWcbthu #
hjTVZeWZXthu $
bVdbiYZXYthu .
gXYYcZaaZthu am
fWWYefZaXthu ba
aZWfaaZdXthu bao
XVgnWYaaVthu chi
XgZZeYZZZthu chu
XfYeZaZbXthu dc
TfefYaZbVthu duoc
hYddZVZaXthu hai
VhZYcZabYthu hom
VjaYZZbbZthu lao
XkZZXZabWthu luong
ZXabZZZZhthu may
YZYgZaaaathu nam
bZhWaaXbZthu nao
WheeeWcWSthu nhap
VkaZZaaaXthu no
gWhXYZabYthu phi
WgaZZeaZYthu quy
UVXXdeaZmthu sau
XXdgYdYaXthu thang
UpZYWYZbbthu tien
bVgfcXXaXthu tu
aYYYgacaXthu vay
XgYfWaabWthu ve
YZYgZZdaYthu voi
jWaaYYbaYthu y
ecUZfeWWathua
WfYXWXablthua #
bcXYgeaYUthua $
YaZYehYYYthua .
hWaZYdZaYthua bai
lWbaXcaZVthua do
dgYZXZabXthuat
ahZZYZZaYthuat $
cXYZhVVcethuc
YgZZbZaaYthuc @tools and materials
hVdXcYZZathuc an
bcZfWYbaXthuc pham
YZaaiYbZYthuc ra
XZXYZbZZothuc tu
efbYccXZSthue
YjXacYbbVthue #
ZfXZfbaYWthue $
XXZafZaZfthue .
fXeYZaaaYthue cau
UYbZjabbXthue con
WiZbYZbbXthue dong
hVaaZabbXthue ghe
gVaaaaabZthue mau
fcfXWYabWthue may
hWaaZZaaZthue mon
iUabXZbbYthue nguoi
chXbaXaZWthue nha
mSYaYYabbthue thu
TlabXZbbYthue tra
gYaYaaabXthue tro
XgYaXeZaYthue vay
egXdXXaaVthue xe
VbVWhVWncthui
WeZZfXZfWthui .
fXaZYZaZethumb
gZYXbYcWdthun*
gZYYbXcWdthung
fTaadZaabthung #
hWaaYZbaYthung $
iYbaZYbZYthung cong
cfaZaXWXdthuo*
gYdXbYXYcthuoc
ZYXXaXcYlthuoc #
iWZbYabbXthuoc cam
ZWgafXZbYthuoc cua
iWYaZabbXthuoc da
gXZaZaaaYthuoc dau
gXZaXYbbcthuoc ho
gYZZaabbWthuoc huyet
hTYaWYZbhthuoc la
YaXgaabbXthuoc men
hXaZaZbaWthuoc nam
jWZbYabbWthuoc nho
gWeZZZZaYthuoc nhuom
hXaaYZaaYthuoc tay
gYbZXabbXthuoc tru
YhWcaXXYfthuong
YgZaYdbaWthuong #
ZfYXYXZZjthuong $
WhdZXaaaXthuong .
WgaaZabaYthuong chuyen
WlZYYabcVthuong cuoi
XhZcXZabYthuong doanh
WiaaYaabXthuong du
XXaaZZaZkthuong ghe
VdaaXaaafthuong lai
WiaaYabbYthuong le
WjZZZabbXthuong nong
TjaXfZabWthuong quy
XhaaYaabYthuong them
XcbUibWXethur*
XZYYfZZafthurs .
XbbVhaXYdthursday
XYbZgZbaZthursday .
fdbbXbWYZthuy
fgdcWaZaRthuê
hZbYaXYXdthuốc
RTZalaaafthành
aZefVYZZctháng
acXbfVbaZthêm
VVaZXakZgthì
XgaaZbabYthìn
YUWXjbVoWthôi
dcZWdXXZgthông
XfaZaaabathù
gaZZaXcYZthùng
jWZZXcaaXthú
bdZYWZZYgthương
WgYaaYZZdthưởng
gcZaYYaaYthảo
RaYYTebcmthấy
YXYedXZYhthật
afXVaaaZethắng
dfVUacYbathằng
haWaWbcYZthẻ
XYcdWXjXcthế
gTYdWcaacthịt
ZYXiYaeZXthống
XcZZYZZZhthời
YZaaYYaZhthở
XYXdhYdZYthụ
bWdVbbXbfthứ
eXYXbZZZgthức
UfaZgdaYVthừa
XbYdgXZdVthực
daVcVZVheti
ZaYgZZZbXti le
YhaaYZaaYtia
haYgYYYaXtich
gZbWcaYYctick*
hXZXacYYcticket
lUYZUbaacticket $
iWabZabbVtickets #
gcXabWaaZtickets $
YfbYWaaadtickets .
hWabXaabYtickets for
iVaaYbaaYtie
fXaaZZaaZtie $
YdXdbWZZftiec
VXbbUZbbmtiec tien
ZcceUZVYhtiem
hWZaYabbXtiem #
hXaaZZabYtiem $
SVZbXabcntiem do
WhYgYZZbWtien #
dlYbZaZaQtien $
SUfcYadbftien .
XbYabegYWtien @asking
hXXYaXZfbtien @baby things
hbbbSebZUtien @buying
bfXWfXZaatien @car fuel and parts
dUaYcbbZbtien @clothes and shoes
hXZZXcaaYtien @deleting
YgaaYZabZtien @electronics
YcbiYYZZXtien @games music and films
gZWWccZZbtien @gifts and occasions
bdXdcbbXUtien @giving money
bYYXXdaahtien @insurance taxes and fees
fZXYVdZZftien @meals and snacks
cZeceYXZVtien @medicine and doctors
daWbebdYTtien @receiving money
dUZXefgYWtien @savings and investments
YeWaeedYTtien @times and dates
WgZfYYbaYtien @wages and income
XlYYbZYaXtien @work done for others
eeZhTTaZbtien an
hWYZXZabetien ba
UgeWfWiYTtien ban
hYXYVZaaftien banh
ZhabZXabWtien bi
bhZZXZbbXtien boi
bfYXWcZabtien bot
XfZZXcaZctien bun
faXWdcZXctien ca
iWaaYZabXtien chan
XgZeYZaaXtien chay
gVheZbbWQtien cho
RjaZbddXXtien coc
bfYZfWabUtien com
VeYbeeZYYtien da
VfYjWXabYtien day
YhXeZXdYWtien di
cWcVbbdcYtien do
VdYZfYZfXtien dung
WcfYXgYaXtien ga
gYceVVYZctien gas
dVYaedabWtien giay
hbYYZZbbXtien giu
XeVdgeYZUtien gui
cgYdYYZaWtien hang
jWZZZaaaYtien hoi
ZXfZZdZaZtien hom
XXaXfggXWtien hui
WhaZYaabZtien huu
dXZagWZZbtien khach
agZZWZabatien kham
gXaaZaabYtien khoa
gWaZaZabZtien ky
UmYhTfYYUtien lai
WmdYWZZaWtien lam
hYZbZYZbYtien loi
cjbZUcZbTtien mat
VfbaZYfaWtien may
VgebXXcYatien minh
bmeYUXabUtien mua
VkXdVeZaVtien mung
eZeVceYZVtien net
hRabbcaWctien nha
ZZWibZaaYtien nhat
YZgWZabbZtien phan
hXaaYYabYtien pho
hbXXgXZZWtien phong
VgZdZaZaZtien phu
gfYXWYaaZtien qua
hVZYYZZaetien quat
YZXgZcbaYtien r
TcYfbeYXatien roi
XYZafZZadtien sach
YcaYhYZaXtien san
cgWdXWYZdtien sua
XkaYWZbbYtien tang
XgXXdaZZctien taxi
YZaZWadYgtien te
WiaZXaabZtien thai
TjZXfZabVtien thang
YfYYdYaaatien thay
WiZdXaZaYtien thiet
ZaXfcaZbYtien thit
aZYafeZZXtien thu
WcaZdfZYYtien thua
VfZfYZbaYtien thuc
WefbabYZVtien thue
dWecdcYZTtien thuoc
WfXgdbZZUtien thuong
TeYZgeYYYtien tip
WgaaYcaaZtien tour
aegXbVXZbtien tra
ZfZZYYabbtien trai
gZYZZWaYetien tro
kWaaXYbbXtien trung
aZgZaaZaXtien tuan
fVYeXbZZctien tui
WYcdYZZZgtien vat
gVXgXcYaZtien vay
egbaUWZaatien ve
YdXWfWcYftien viet
ZfecVXYZatien vo
YZaZYiaaZtien xoa
YZbfaaZaXtien z
ccVVaWgXhtien*
ccVVaWgXhtieng
fhZabaYbPtieng $
WXXXaabamtieng .
eYYYWWhYftieng anh
WVaaZbZaktieng met
UZaaYaZbktieng roi
VaaahbZaXtieng ruoi
ZZaaZaXaftieng viet
gadXUWdXetiep
hWeaYYaaYtiep @people and firms that pay
hVfZXYaaYtiep khach
dddZfVVVatiet
efWdgXYXUtiet kiem
aUfiVfXXatieu
jPUYUjaaitieu $
jVfcVVaYbtieu .
dZTjZZbbVtieu bao
YaXhaaabWtieu cho
gZZeXaZZXtieu co
XXaZZZaahtieu de
XZmVaaYbXtieu gi
hZaZXYZbZtieu go
aaWgaZaaXtieu het
XakYZXabXtieu hom
XZYhaaabXtieu khoang
XZaiaZbbWtieu may
ZbWhZaYaZtieu nhieu
YZfYaaZbZtieu nhung
YWWjWYaZhtieu qua
VdcgZXabXtieu thang
ZYgeaYYaXtieu tu
chYYYZabXtieu vat
gWYYbYZZgtigh*
bYYYYZZahtight
gXZacZaaXtights
WhaaZZaaZtiki
ZhYZeYZaXtikt*
ZgYZeYZaXtiktok
ZgVgVbXbbtil
XYYcZZaahtil #
bgZZZYaaYtile*
bgZZZYaaYtiles
XjZaXZbbXtill $
YXYZYeaagtill friday
ZYgdZZaaYtill now
ZYoUWZZXdtim
XYYaYaaaktim #
ZZhaZZZbYtim ho
YYobXWZaYtim khoan
ZZhZZYabYtim may
fWYecYZaYtimb*
ZbdVaXYedtime
XfZZXYaaftime #
geZZXYaaXtime $
XWWcaWaiftime .
gZcYZYWXgtime @asking
dafXZZZaXtime @times and dates
faeaaZXZXtime i
eYcZVeWXgtime*
dYdbVeXXetimes
fYaaZZabXtimes $
ZYZZYeZZgtimes .
XZYZaZbagtimes @times and dates
aaWgbaZbYtimes did
bcZZgZZaXtims
cbbZTbhVdtin
hWZZXiYaWtin $
cdgYWYXYctin .
XYWYZYibgtin nhan
YfYZYZXYjting
YgYZYYXYjting ting
WYUhddZaatinh
dgZXXfZZUtinh $
YZYYXiZeZtinh .
WTaXYYhYntinh ban
fYZYhYXXctinh bang
gZaZbaZaXtinh dau
WXZhXZbaetinh gium
ZaYlZZYZWtinh hinh
YZafZaaaatinh ho
baZbYhZWZtinh khoan
YZZgYXbgWtinh lai
UXbZYZbaltinh mua
ZZZZdagaWtinh ngay
ZaZZZhaYZtinh nua
eXZfeXZZVtinh ra
XXaZiZbbZtinh them
eWaZdZeaVtinh thieu
WfYgYadYWtinh tien
YaZhZaZZYtinh tong
YaaZkaYYXtinh vao
gZZaYZabXtins
feaZfZaWTtip
gfbWaXWYbtip $
hUYYfcYZYtip .
hWZZZZbbZtip for
XgdZYYabYtip from
ajZZWZZaYtip jar
hVbaaZabXtip of
bfcXbXYZatipp*
YiaaYaaaVtipped $
gXaaYYbbZtipped the
UibfdYaUXtips
UqZZWZbbWtips $
UkdaVaZYbtips .
XhZZYabbYtips tonight
hdZZXZaaWtire
hXXXWYXdhtire*
cYYYXYYditired
XYZZZZaaitired today
iYaaYZaaWtires
fXZeYZaaYtith*
gXaaZaaaYtithe
gXaaZaaaZtithe $
cWdfUeZXatiêu
XaaaXZbbhtiếc
bbXWaXeYftiếng
fXbYXYcYetiếp
bZaZgZZaXtiếu
ZdYcVZYZgtiệm
UgXiXeZZWtk
YZZYZZZZjtks
YZYYZaZajtmrw
dXYYfVcYeto
VadchVWWgto #
aXWXpWYZbto $
ZgVfVWbeato .
aaZbVXefato @asking
YWXZfXZajto @buying
jcXYXXgWYto @deleting
kSbdcYYYYto @family
cfYYfYZYXto @feelings and greetings
ZUXbaYXdmto @giving money
hXZZceZaVto @meals and snacks
fXZaYaabYto @people one pays
jVfXVXYadto @places
gRcYYZcZfto @receiving money
bWaaWZZYjto @savings and investments
WYeijUZVYto @times and dates
ZZZZfYXZdto @tools and materials
fXZaZaabYto @travel
bTWcZaXdjto @wages and income
fWeXWZYafto @weather and sport results
fYZdYaZbYto @work done for others
diYZUYhaTto a
hXYWWYjdWto add
fXZaZaabYto airport
gWfZYZaaYto anna
YYZaZaZaito answer
YZaaaaYgZto ask
aWZYdYaahto be
faaaXZZaYto bun
YXYaXYabkto buy
YaZZcZfYcto change
TYaaXZbblto cost
gXaaYaaaZto dad
YZXjYaabZto date
ZaZZaZgZZto delete
fYdYXZfYYto do
YZaaXaZaito dollars
XYaaYaaahto earn
ZYaafZaaZto education
ZaZZaaWaito excel
VYZaYbZcjto find
jXZcYYZaZto get
YXWXagaWjto go
fZaZXYdZato khong
XYcZkYYbXto last
hXZaYaabYto linh
kaYaYYaYXto log
XhaZZaabXto loi
fYdZYaZaYto mama
SmXcbXYdZto me
gYaaWZaYdto mi
gWZaYaaacto mum
jZbZRWWdfto my
YaZagaZaYto necessities
aZhWZZZbato nhat
fXaaZaaaZto office
iWbbXcaZWto ong
bUXbXaXdjto pay
eWZadfZaUto pho
YZZaiaZaYto play
YZXYZZgYeto put
hZaaXaZaXto replace
chZaWaabWto roi
WXaZYaaZlto save
hYacYaaaWto savings
YZYXecgcVto say
daeaVafXVto see
WaaYaaaafto spend
ZZaafZaYato that
hdYYbXWabto the
XYXcYYeYito this
aaZZaZhYYto type
geYZXZabWto ve
YZXYcaiYato write
YaYYYZggYto you
bbYZXYaaftoa
efbXQeXWftoan
WYZaYYabmtoan #
deYZXfaaUtoan $
gSXdZaYaetoan .
dWZZaZZaftoan @feelings and greetings
aZgXZaaaYtoan bo
ViabXZbbYtoan lai
efaaVZbaXtoan not
VhZZYebZYtoan tien
aWZZZZaagtoan*
aWZZZZaahtoang
hXaacZZaXtoast
hVZaXZaadtoc #
hPZYZgZadtoc $
TkbbZZbbWtoc cho
jWaaXZabXtoc do
dfaYZaVXetoda*
dfYXaaVXftoday
dmWYVXbbWtoday $
fcbaaXUXetoday .
lVZaZabbVtoday paid
iWhXXdZZUtodays
gUaZXZYahtoei*
hUaZXZYagtoeic
jXZZYaaaYtofu
daVgXXddWtoge*
daUgXYdcWtogether
faWdYYeZXtogether .
YabdXXZbftoi
VjfVWXfYctoi #
ecdTaaTXhtoi $
ZYXUceUdhtoi .
lVeZVXebVtoi @buying
ZYZagbYcYtoi @correcting
fWZZYaaadtoi @gifts and occasions
fUadWcYZdtoi @giving money
XXZZfXdZftoi @groceries
fWZZYaaadtoi @rent and housing
UcafVaYagtoi @times and dates
YYcXYXfagtoi @wishing and planning
VXYdXbZbjtoi cuoi
fUcbXcZYctoi da
gYcZYZaaYtoi danh
dZZZZZafXtoi di
hWZZYYZfZtoi doi
WbgYcaWbatoi ghi
XYelaaXZTtoi gio
XXZZaZaaktoi luc
TVZZZZbbotoi mai
kWdaWYabWtoi mua
SjddWXXYetoi nay
XYZZYadaftoi nghe
dWZZYaaYhtoi nha
YYYZdaZZhtoi noi
leeXbbWYPtoi qua
UkWeVaabatoi thang
ZhccWYZaXtoi thu
iVYcYeZaWtoi tra
SaaYaaaaltoi voi
iXbYZabbWtoi vs
iXZaZZbbWtoi vua
hVbYaYYZetoil*
hVbYaYZZdtoilet
fWbYbZYZdtoilet paper
WdYcXYZZjtold
iaZZZbZZWtoll
gbaaYYaaXtoll $
fXZaYeaaXtoll*
fXZaYeaaXtolls
fYaaZZaaYtolls $
gaXdVYYWhtom
kYYXWYZaetom $
YfYYYaaZdtom @giving money
VdaYZaaaftom @receiving money
gYaaaZaaYtom @refunds and paybacks
gXZZZZaabtom @weather and sport results
hWaaZZaaYtom back
gXaaYaaaYtomato
VXXXZZZfmtomo*
VXXXZZZgmtomorrow
Vaaaaaaagtomorrow $
XZYXaaZZmtomorrow .
cZZZagZZXtoms
kVXoWcXaPton
pUbZXZbbUton $
YZYjaaabWton bao
XZZgbZaaYton het
XaYhaabbXton may
ZZZhZaXaZton nhat
YaagZaabXton nhieu
gXaabZaaZtone*
gXaabZaaYtoner
faQqdWYXUtong
cgZVhYZaTtong $
XZYiYZXXhtong .
aYXgbaabYtong bao
XYWoYaYbXtong chi
mTYebZZaVtong cong
jYaYZaZaYtong do
YZZhZaZbZtong hop
XZYnZaZZXtong ket
WZaaiaaZYtong la
ZYYjaaYbYtong may
ZZYfbbZbXtong nhieu
XdVnXaXaXtong thu
kWWjTaXbXtong tien
WiWXYYZaitoni*
WiWXYXZajtonight
ZjYZYZbbWtonight $
WgXXaYZZhtonight .
XWYWbadcitoo
YgZaZZabYtoo $
bXeXXYgXdtoo .
YWXbgXXZjtoo @asking
VYZZYZabltoo expensive
YZZZjZaaXtoo many
YXXbbYYaktoo much
cicWaaXWatook
UeYZXZZZltook #
clXYcXaaStook $
XfaaaZbbXtook all
gYaaYabaYtook it
faaaZYaaXtook my
iVaaYZbaYtook out
gZWYZcYYetool*
fZWYadYYdtools
fdXXWcYYdtoot*
dfZZYbaZWtooth fairy
ibbgTZWXYtop
VfbfXYYZbtop #
oUZZXabaXtop @repairs and services
nUZZYabaXtop up
hYcZXaabXtopped
hYcZXaabXtopped up
cXZZgdZYXtorc*
cYZZfcZZXtorch
dXZZXZaagtorque
bdWeXXYZgtot
dZPncbbXVtota*
eaQnbbaXUtotal
iaZfVZZbVtotal $
dWWlaZXbWtotal for
YbYhYaZbYtotal from
ZZXgZaabZtotal since
YZYhaaZaZtotal this
WXVfdZdadtotals
ZZXgZaabYtotals for
XiZfXhXXUtour
VhZaYeaaXtour #
cgZZcXZaWtour*
bgaaYYbaYtournament
agaaYYaaYtournament $
XgdZZZabYtoward
hcYeXYZaVtowards
gdZaXYaaXtowe*
kWaaYZaaXtowels
hXaaYZaaYtowels $
fXaaZZbaYtoy
iXXYaYZZetoys
ddaYTeYYdtoán
iZXZaYcZYtr
gZYZdZaaWtr #
gYbbXaabXtr @buying
gXbbXabbXtr @selling and takings
jXbaWabbUtr giam
gYbbXaabXtr sale
dfaVZdXWbtra
addZcZZaVtra #
ZlWVYXYYhtra $
ZbcUZiXWetra .
iWZZZZZZctra anh
fXZaZYaYetra ban
iYXZcZdZVtra bang
jXabZaZbWtra bot
cXZZYaaYgtra chau
hVeWYYZadtra chi
hcYZYZacWtra cho
bWYZiYZadtra co
gZabYYZaZtra coc
ZkZZWYaaYtra con
eedXbYZaUtra cong
fQWZeeaZdtra da
bWYagcaaYtra dau
XUZaYZbbltra gia
gUcbaWdYatra gop
ZfZaXgZYXtra hang
eVXbXcYagtra het
iXaaYZbbXtra hoc
WgaaZdaYYtra khach
feYbcdZYQtra lai
XjZaYabbWtra luon
mYcXTXabbtra luong
ZYiZaZaaYtra may
TeYXcXaZjtra minh
gXYeZZZbWtra ngan
gjfWaXaXOtra no
biYZXYYYdtra not
fXYZYZfaYtra phi
WdYZXlaYYtra roi
cbdbcdYYStra sua
iXYYZdZbXtra thang
UbaahZbbXtra them
iVdcXZZZYtra tho
aifZSZabXtra tien
cfZaXZabXtra trc
gbYZfYYaUtra truoc
YXZaYkaaYtra xoa
kVYYWYfZbtrac*
jWZaXZeaWtrack
hdYYbYYYYtrad*
eWYYYZZZitraf*
eXYYYZYZitraffic
XYZZababgtraffic for
dfZZUWYZhtrai
iaZYaYZYZtrai $
iWaaYabbWtrai @groceries
WhaYaabbYtrai bieu
VjaaaZabWtrai cho
WhabZabbWtrai chuyen
XXbaXaaahtrai doi
dfZaYaaaWtrai dua
WhaaZaaaXtrai gui
gWaaZaabYtrai hoc
XWaaZaaahtrai hua
WhabYaabXtrai li
ZgaZYaaaYtrai phieu
WgZYYZZagtrai tra
VgaaZaaaYtrai ut
ecUadcYXctrai*
hWaaZaabYtrailer
ffaaWYbaWtrain $
WYZaZdaYhtrain at
hWaZZabbXtrain cost
YWZaZZabhtrain is
gZaZXZaaatrain to
fXaadZaZXtrainers
ZeXfZZabXtrains
ebchZZVVZtram
fWaaXYabetram #
ehZYXZaaWtram $
bVXkXYZYftram .
fYbbYcZZXtram muon
YZZhYbaaZtram tien
hXaaZZaaYtram xa
hVZZYZabbtran $
dehWcVXTctran*
eUZadZaaatrang #
hcZaXaabUtrang $
bVdZYZXajtrang .
fZabYZabYtrang diem
VXbaXaaYltrang nua
ZZpYYXYYYtransactions
ZZmZZYYYYtransactions .
gYaaYaabXtransfer to
ekXcWZaaStransferred
ejYaWZaaTtransferred $
VkZaaaabWtransferred me
XYYYZaYamtranslate
ZhZaXaabXtranslation
XfZaZaabYtranslation .
iWYZfYZZXtransport
gYYZfYYZYtrap
fbZadYZZWtraps
eZZaYgZYYtras*
eZZaYgZYYtrash
cXYYhXYhWtrat
aYYYgYYiXtrat .
faZZXfZZWtrau
bgXcaXcYXtrav*
ZhXdaXcYXtravel
VhZacZZaZtravel .
gWaaZaaaZtravel insurance
cfYZXeaZWtray
cdccWWhXVtrc
bgZZYZZaYtrc $
ehaWUVYZgtre
fgZaXXabWtre #
fgZYYZaaVtre $
YcYYWYZamtre .
YgaZaaaaXtre duoc
fceYWeYZVtrea*
hXZZYcaaXtreat
gXZaZZaaYtreats
fXaaZaaaZtreats $
cfXXbdZZVtree
VdjdSXdXctren
XYeYZaYZgtren #
ZUmgXXXaYtren $
UXZZZZabltren @bills phone and internet
UXZZZabbltren mang
jUYZZXXYjtreo
gXZdebYYTtri
hYaZXZabYtri $
dgZZXbYYatria*
cgYZXbYYatrial
iXcZWZdZXtric*
hYcZXZaaYtrich
cWViaWYZhtrie*
iVZYXZZZftriet
iXaZYZbaXtriet san
VZVhdYZadtrieu
XYXiZaYbctrieu .
aheZYYYZXtrim*
eeceXYYZVtrinh
fbfcTXZXctrip
hVaaYZaaatrip $
dWdYYZYagtrip .
ZfgYXYaaXtrip*
ZffZXYZaYtrips
ccYbVVebbtro
caZfXaabWtro #
fgYWWYZZctro $
TlZZXaYZctro cap
VVeZXaYantro len
acWXfZVXjtroi
WWaZYaaaltroi #
acXcfWWXftroi .
dYZZYZYZgtroi dat
ecYXVZZZgtroi mua
XXaZZaaaitroi nong
daXffZXWYtron
YbZbgYZXctron .
gWaaZaaaZtron @health and units
hWaaZYbaYtron bo
iVabYaabXtron goi
XbdcUbYZftrong
fcZZXZaaZtrong doi
UVZgVZZbmtrong hu
WdXbYXYZltrong tai
YZgdaZZbWtrong thang
XjZaXZbbXtrong tui
VaXgWXZaktrong vi
ecZZeYZaVtrou*
bhZaXZaaYtrousers $
hXaaYaaaYtrow*
gXaaYaaaYtrowel
gXVhkbbXNtru
XZaafZabZtru #
oWaZVYaaXtru $
aZZgZaZbYtru chi
ZaZhZZZaYtru het
mUaZUfabWtru luong
gXZZYabbZtru thang
UbYdjYZbXtru thue
WXYchdZaXtru tien
bdYYUgXXhtrua .
gWaaXabbZtrua com
ldXcVYabTtrua nay
XYaagaabYtrua thanh
kWZaXZbbWtrua thu
ccaWaXXYgtruc
eYcYWZZZftruc dem
iVZaZZbbYtruck payment
WhZZYZaactrue
jXaaYZaaXtrun
jXaaYZaaXtrun chi
bfYbYeWVbtrun*
cfYaYeWWbtrung
iYZZWaZabtrung #
jdXZdUaaWtrung $
ZUWXhgXXitrung .
YaXlZaZcVtrung binh
XhfZYZZZXtrung de
WkaYZYbaYtrung lo
ZZZaZhaZYtrung roi
WfZZXYabftrung so
egaZWXbbXtrung thu
VlaaYZbbWtrung thuong
WjbaXYbbYtrung ve
fbaaXZbbXtrung vit
fgWYcXYaZtruoc $
ZYcegccXStruoc .
iVZZZaabZtruoc @giving money
XVYdXZabktruoc @wages and income
YVhZSYYbmtruoc co
kWgZWdXZVtruoc do
fcYZYZZaatruoc gio
YVZZYaabltruoc luong
YZiYaaabWtruoc mua
aagXabZbWtruoc thi
bgVWXeWeatruong
geaZWYabXtruong $
afYZXYZactruong .
WjaaYabbWtruong thuong
WiZaYZabYtruong tra
gXZaXYabctruot
VXaZYeaYjtryi*
VXaZXeaYktrying
WXaaYaaZktrying to
hXaaYZabXtrám
abbWcXXXitrâm
WcfcVYdYbtrên
gWaYZcabYtrì
WZZbYkaYYtrùng
hXZYdZaZYtrú
SkcXbWYadtrúng
VeXhcYZaXtrăm
fYaaZZbbYtrượt
faeYWdZYXtrạm
cWZaYZbbgtrần
ZfaZYZZdYtrận
ffbYZZaaUtrẻ
YdZZXXZaitrễ
faZZYZabZtrị
fbXeUZaZbtrọ
adYYdXXYftrời
VXbYXZXgjtrở
WkYaXYfYYtrợ
gScXbaZZetrứng
dYXfhZbZStrừ
bWjYYXaWetu #
dbcVbWWYjtu $
XhXXdZXhWtu .
ZZYaYdgZYtu @asking
hWaaZabbXtu @buying
UlcdXZaaUtu @family
adYZhcXYWtu @giving money
fXceYYaaXtu @household things
afZaZaZaXtu @loans and debts
abiYYZZaYtu @people and firms that pay
bbcdXdYaVtu @receiving money
SbfhYaZZYtu @times and dates
gWYbcbZZYtu @wages and income
YjYZYaZaZtu @work done for others
XfZdZaaaXtu ba
aaagZaaZWtu bao
VgZadYaZZtu bep
XjYcWdZaVtu cho
XiZZaabbVtu co
XZfbYZYfYtu cong
XeeXZZYgWtu da
VUkgYYiYUtu dau
XeYYYZYZjtu day
abZXYafaZtu do
aaZZZahaXtu doi
bdXYYcfZWtu dong
XiZaYaabXtu dua
VVciYaYagtu hoi
ZYbgaZZaXtu hom
XYbiYZYactu luc
XgaXaZdaXtu nam
baWhaaYaXtu ngay
iVZZZaaaZtu nguyen
ZZZZZeYZftu nhien
YYbgZaYaYtu tet
WaegXZabYtu thang
WhZeZYZZZtu tho
XZXgZeZaYtu thu
UdYZYdYagtu tra
XfbZZZaaZtu trong
ZZWWYYhmVtu tu
fZZYZaabYtu van
fbeXXZaaWtua
XbhhTVYXftuan
kgWXWZabTtuan $
dbZgWWWYetuan .
VlZZZabbVtuan @giving money
XhaZYbaZYtuan @refunds and paybacks
WlZZZbabVtuan cho
XkZYYbbaYtuan ck
aYZfaaYaZtuan duoc
jXZaYabaXtuan muon
ZZkiXWVYYtuan nay
XYXYZZbaktuan nua
VahfYVZXdtuan roi
TQXXYaccutuan sau
ZjXXYaabZtuan tra
bdbeWebYStuan truoc
YfgYZZYaXtuan vua
fXaaYZaaZtube $
aiWXeZWYctuc
ZoZaVXZbVtuc $
XdcXXcZZftues
XYYZZZbajtues #
YYfVgbWXetues*
ZZfUfbWXdtuesday
XcdVgcXYatuesday .
XfYYWZaahtui $
UgXcdXXZftui .
ZZiYZaZZYtui coi
YZfZYcXYetui ghi
XYdaXgYZctui nhap
aVYZfYafbtui nho
YgZZaabbWtui quan
fSXYbfYYetui xach
fZXeWYZZbtuit*
faXdWYZZctuition
gWaaZZaaYtuition fee
XhaaZaaaYtuned the
ZYgdaYbeRtung
dXgbYZYaYtung @times and dates
bcWUXYgYhtuoi
haabXYaaXtuoi #
amaaWZZaUtuoi $
SbZXYZXartuoi .
XXZXZZhZgtuoi roi
gdZaXZaaWtuon*
gdaaWZaaWtuong
hWaaYabaYtuong #
iXaaZZaaXtuong $
ebVUdUeagturn
YYZYYYeZiturn off
adUbYYWciturn*
WgWWYYYditurned
WVYZZabanturned #
WgaaabacWturned @repairs and services
agaaZaZaWturned into
WgaaaaacXturned up
YYZZZaaZiturning
YYZZZaaZiturning #
YiWdVXiXYtuto*
hVaaYZaactutor
fYaaZaaaYtutor for
XfaaZaaaZtutored
ZZZYZZkZYtutorial
WjYeYZZaYtutoring
XgaaZaaaZtutoring $
bgYXXYWXjtuye*
cfZYXZaaZtuyen
YZZZZaXYmtuyet
jXaaXZaaXtuyp
iXaaYZaaYtuyp $
fYaaZaaaYtuýp
biXXWYZZgtuấn
YXgeXXZYftuần
ZcYWWYfZhtuổi
iUZaVdZZctv
iWabVYaactv $
XdbXVnXXbtwic*
XdbWVmXXbtwice
XddYXjYYWtwice .
YXZbaYabgtwice today
dfZZaYaaXtwin*
bgZZaYaaXtwins
iWaaYaaaYtwo $
hVXdWcZZdtwo .
XgaaYZabYtwo @clothes and shoes
dfdWXWaZbtwo @times and dates
XgZaZZbbZtwo @work done for others
aXaZfZaaZtwo coffees
hcXZZZZaZtwo days
fXaabZdZXtwo of
ZZZaaagaYtwo people
YYYYZZfagty gia
YZXkaaYbXty le
WTaZWabbpty no
WmZZXacbTty thuong
UnZaXaccTty tra
YZXYZYleWtype
aaZYaZiYYtype .
WWeYhfYcUtype*
WWdYhgYcVtyped
YYabgZbbXtyped $
VXZamdZYXtypo
WYbbkZaYYtypo $
gZYYcdZZWtyre
gXaaYZaaYtyre $
gYdXWYYZftyre*
gXdYWYYZftyres
kWcaVZZabtyres $
beUeTXbXitài
XYYceZfaXtách
fXaaYabbYtét
fVcXbbWWitên
WdjXXaaaatìm
dbYhXYYZatình
YWUfbebZdtính
gaaZZZbaXtôn
WYXccWZaktăng
gXZaXdabXtơ
gXabYaaaZtưới
faZZYZeaWtải
fUZZYcYagtấm
ccecXbYaUtất
iWZZXdZZatầm
dUZaWYbbitận
gYYXabXYftập
gXabYZaaYtắm
XXXdYYfYitắt
chcWbaXYXtặng
fadZXZaaXtế
XibZYZabWtỉnh
hYbbXZaaYtố
jZaaYYaaWtốc
iVWkYaYbUtốn
cgYdWZabWtổ
dbTkcYaZUtổng
XXefTXWdjtới
fdZZXYZaZtờ
XgYZcaYZctức
fXXVVcebdtự
XYXgYZcZetỷ
bZZWcZcWgu
cfZaYZabWu #
YYYZYZZYmu .
ZZZYZZcZgu do
VVVakVZchua
YYaakZZZWua $
ceccXeYYTuber
YbZaZfaZYuber .
ZfZaZZbaYuber eats
dcYgXYaaWuber*
cXYfZZaaYubers
XhZZbYcZZuc
iXaaYZabXudem*
iXZaYZabXudemy
dbXXXXYegugh
ebXYYYZZgugh .
dYZZZXZgZuh
ceXedYZZUui
aUYfeaabYui #
fdZYXZabXui $
ZcZYZZZZiuk
cbbXUbYYjum
hXZaZabbWum @buying
fYbZaZabXumbrella was
agYYXbZZcuncl*
bfYYXbZZcuncle
WgaaaaabWuncle gave
XgaaaabbWuncle sent
WXfZiZfTYunde*
UYgbjaWWaunder
XccdWXYagunder #
VWigVYYaeunder $
ZaeZhYWZYunder @buying
ZaZZhYZaZunder @giving money
YZcZhZYZYunder education
ZadZhYWZYunder necessities
YZcYfdXaYunder play
YaYZYZnYXunderstand
XYWYWohaWundo
YZYYYjgVYundo .
ZbZaYkZVYundo that
YZYbYiaZZundo the
XgaaZaaaZunem*
YgaaZaaZZunemployment
hibYaWZZSung
fdYZeYZZVung $
iYZcYXaaXung ho
YkeZWYZaWung luong
gWeYZaYaYung tien
haZcXZZaXuni
gdaZYZZaXunif*
hfZZXYaZXunio*
hfYZXYZZXunion
gYaaZYaZZunion @wishing and planning
gYaaZZaZZunion dues
jWZaYaaaYunit $
gXaaYaaaYunit*
fYaaZaaaYunits
fYaaZaaaYunits .
bfaaYZaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
YYZZZaYZjunre*
YYZZZaYZjunread
YYZZZZYZjunread messages
gUbaZYZZdunti*
gUcaZXZZeuntil
XYYaZabbguntil my
XYYaXaYZmuoc
XXYbYZYamuoc gi
agYYZYYZfuon
VaceeVWXguong
UZaaXabbjuong #
dWaXWabcguong $
VVdahYYYguong .
XaaZgZbaXuong nuoc
YeXZXYZbguong thuoc
XbdWZZaZgup #
ciXWYXZZfup $
VcbeecVWaup .
hZaaYaaaVup a
XfaaZYaaYup and
bXYaZaaafup at
VXZZWabblup by
VfZZbYaadup for
aaXfaaZaYup or
hXaaWdbbWup paying
YYWbXaaakup since
ZZghUWYZdup the
caVebYYZeup to
iXZaYaaaYup with
YZYZlWYXeupda*
YVZZlXZYdupdate
jYaaWaZaYupdate $
WYbbhaaaXupdate a
WZabjZaaXupdate the
cfaaXZaaXupgr*
XWXYfZZZjups
ZYXYYaaajups .
UhYZdYZabupst*
UhYYdYZabupstairs
XfaaYaabYupstairs $
YZZYZZZZlur
gVaacaaaXure
ceZdUaYYdus
ehZZXZbaTus $
WfacXZZacus a
hXaaYZaaYusb
WcbXkXVXeusd
ZfaZZaaaYusdt .
XbZZVajXcuse
ZZYYaaiZbuse @times and dates
YYYYaZiZbuse this
dbXYRdZYjused
mWaaZZaaVused $
WhaaYeaaWused my
XXabTZbanused to
XdZaYZZZfuser
fYZdZaZaXusua*
XhcWdcZcSut
XgaaYZaaYut cho
hXaaYZaaYute
XgZZZZZacuốn
XabccXXZfuống
eZZcVadWcv
ddbcUmYZOva
VkZZZYbbZva #
hbaZXaabUva $
VZabYhbbZva @baby things
iXbbZWbbYva @bills phone and internet
ZVbaYhbbYva @car fuel and parts
geaZZWaaVva @family
ZXbaZgaaYva @household things
XXaaZfabava @rent and housing
kVZaYYaaZva @tools and materials
WXaaZgbbava bong
gXaaZZaaZva lop
kVZaYYaaZva luoi
gXaaZXbbZva o
gXaaZZaaYva sam
jWbZZYabYva vo
jUeZZYaaXva xe
dgcYYcWXXvai
gYbaYaabWvai #
gcZaXZabWvai $
ZfYeYZaaXvalentines
fYZZZabbYvali*
gaZaYZZaYvalo*
fbZaZZZaYvalorant
hUaZYZabevan $
WXeaZYaafvan @wishing and planning
UXfaYXaaivan chua
gXZaYabbYvan hire
YhaZYabbWvan nghe
XZXZaYfYgvan tay
cZXWbdaVhvang
fXZZXZZaevang #
dbZaUZYagvang $
XYZXZaaajvang gio
hXZadYaaVvang ma
faaaYaaaYvang*
faaaYaaaYvanguard
aUXXkXfcYvao
VWXYgYWigvao .
ZaWgXZfYYvao @asking
WZZajYaZZvao @deleting
XYZYgZYZgvao @friends and flatmates
YYYZcZfabvao @receiving money
iVfYeZYYWvao @savings and investments
fZaaYeaYXvao @school and books
WYYZjZYZdvao @tools and materials
XZYffZYaZvao cai
XYYcdZjXXvao dau
YZYZhYaaavao giao
XaaZiZYZZvao huong
XZYdjYZZZvao khoan
YYXYjYiYXvao muc
XYZYgZYZgvao nhom
jXZZXabaYvao quy
YiYaXZZbYvao tai
ZZZagZZaavao thiet
XXYZgZaaevao thu
gXaaYdZZYvape
fbYYceZZSvat $
iVaaYabbYvat cho
haYZYZabYvat so
YaYfaaabYvat thang
jUWWdbXXhvay $
ZUffXXhVbvay .
aaaYaZfaYvay ?
TjXdXddZVvay ban
fVYhYaabXvay cong
hVYaYbYfXvay di
WgYZZZgbWvay em
UoaZZaZbVvay me
WlXYYZXadvay ngan
aaZaZgZaZvay xoa
gXZaYcaaYvbuc*
gXZaZcaaYvbucks
gXYXXZYZjvcb
cbXYfXZZcve #
elYXeXaaQve $
gbbXVbYZcve .
eachVbYZVve @asking
XYaZYabahve @drinks
ZiZdXXaZYve @feelings and greetings
jWaaXaabXve @games music and films
gaYacYZaYve @giving money
iVZdXcaaVve @places
iUaaYabbYve @selling and takings
iWbbXabbYve @sports
dfXbZZdZUve @times and dates
bWaZgeaZWve @transport
bUaagdaaWve @travel
caaaXYZfYve @wishing and planning
jUaaYaabXve ban
bWaagYbbXve bao
XXYjYaabZve bieu
agbaYaaaWve ca
TmaZYZabXve chai
gZXaeYZZYve cho
hWaaYabbZve cua
iWabYaaaYve dai
gVahXZbaVve nha
XYaZZabahve nuoc
gXdZYZaaZve phep
bbdZWXYZfve que
UmaZUcbbWve roi
hfXaReZZave so
fRYYcdaYfve tau
hWaaYaabXve tet
gVaaZaaaYve tham
ahZYYaaaXve thang
WXaZYabZkve toi
hXbaWaabYve vao
bbaZWYaagve vinh
hWadYaabWve vn
fUdYdfZZTve xe
hYWYeXZZcve xem
faXdeXYYYvege*
gYZaZabbXvegetable
XZaafaaaZvegetables to
dgYZcYZZWvenm*
bhZZYZaaXvenmoed
WjZaZaaaYvenmoed me
iWYhWbYZWvenu*
iWYgWcYZXvenue
ZZaZZZZZhversion #
adYYZXYYivery
ZaZYZaZZgvery @asking
ZZZYZaZZhvery much
gXaaYabbYvet for
gXaaZabbXvet out
ZZgYaaaaZvet visits
bbWXcehTZvi
hXaaXaabYvi #
YZYgWYYahvi .
WfZZXfZacvi @family
VeaagYaaYvi @people one pays
hVZahYYbUvi co
WgZZXZZaevi con
efYaYYZbWvi cu
YXZYYYpZYvi du
hcbZXZYaYvi lam
XWaaYabaivi nha
YfbaZZaaXvi tai
jYZZXYabXvia
gaZaYYabYvia he
XZaaYaZafvicarage
kWfYcXZZVviec
lXaaVYabYviec $
fbeZbYZWVvien
qUZaWYbbVvien $
WgYZZYZYfvien .
lUYaZfaZWvien*
jTYZafaaWvieng
iVaaZYbaYvieng dam
ZfVVeVgXfviet
abWXcZWZjviet .
WjaaYaZbXviet bai
XhaaZaYbXviet kieu
gWYYXXeYfviet*
XZYZZZfYgvietnamese
iXaaXZbaXviettel
iXaaYZaaXviettel $
YYhYXYYZiview
hXcaXZZaYvinc*
ecYbTZYecvinh
ZdZYfZZaXvint*
ZeZYfZZaXvinted
YgaaYZbbYvios
WibaWZbYcvip
haeYXWYZbvisa
bgiXbYYYTvisi*
UeiXfYZYXvisits
hZdXdWXYZvit
ZaaafabaWvit #
iaaaXaaaVvit $
gXaaYZbbYvit lon
gXaaYabaXvit quay
dYYYcfWXcvitamin
eTXYdhZZbvitamin $
cfdZWYZaXvitamin .
fbYYWYZafvitamins
iXaaZZbbXvitamins $
fWZaZdaaZviếng
acYYZYfZbviết
iWdYcYZaXviệc
ZdYXaZaZgviệt
WhXYYZYZjvl
XhXYYZaZevl .
jTZdWZabavn
XYYXeXhWfvnd
YhaaYZabYvnm
jVZZXaYadvo #
leXcTXYYbvo $
dXZXYXXeivo .
XgVhWeVYbvo @asking
XZXagXddYvo @deleting
cXZagZZZavo @savings and investments
VibaZZbaXvo ban
ZVaZZaabgvo bao
gXXgZZXaYvo cai
XiZZdbYZVvo cho
eYZfXYiZTvo chong
WiaaZabbXvo chuyen
ZZXhYZgYXvo dau
hWaabbaZXvo di
VmaaXaaaWvo dua
YZXagYdaZvo khoan
WjaZXabbXvo lon
XZYYlZZaYvo muc
ddfYYZZaUvo muon
WjZZZZbbYvo phat
iUYeXaaaYvo tien
VmZZYZbbXvo tra
YYZYafYZgvo vao
gWYfUWhbXvoi
hagXXZYaWvoi #
VkYWabdYavoi $
TUWSbVrhevoi .
gYaZYZdaYvoi @alcohol and going out
gXaaZZaaZvoi @bills phone and internet
ZfYcXYeaXvoi @car fuel and parts
iSZYacXZgvoi @family
cVZgdVcZZvoi @giving money
jUZcYdZZWvoi @groceries
hWeYZaZaWvoi @health and units
hXacXaaaYvoi @meals and snacks
kVaaZYaaXvoi @people and firms that pay
fWWhYZaeWvoi @receiving money
cWbiWXXcavoi @times and dates
iXaaZaabVvoi anh
lUXdYZeZWvoi ban
hXaaYaaaXvoi but
bYZfZZabYvoi ca
eWVgcXcZZvoi chi
hXacYaaaWvoi con
iWaaYaaaYvoi khach
eYYgZZZaXvoi ky
gYZcZaaaWvoi linh
fYeYYZYbavoi ly
gYZZZabbXvoi may
iXbaXaaaXvoi nuoc
fXdYZZaaYvoi sep
XcehXZVeVvoi thang
fcaZYaZaXvoi tui
iXZZZZZbYvoi voi
eaYYZYiYXvoic*
fZZZZZiYXvoice
aaaaXfaZZvoid*
aZaaXfaZZvoided
dcXecdXZUvon
eaZYUeYZevong
eXaaZfZZXvong co
gXaaaYabYvong hoa
fYYZgaZaWvot
hYaaYaaaYvot $
eeZZYfYXXvps
iXaaZZZaXvps $
hXSrabWZRvs
iXbYZabbWvs ban
gYaZYZabZvs con
YaWiZZabZvs last
hXXbaaZbYvs may
bXaecgTYZvu
kVXYWeYZdvu $
ZZcjZYYaWvu nay
gcaXfdXcNvua
hZaYcZeYSvua @giving money
kVaaXYbbYvua an
hWaaYYhaVvua chi
VjaaZZbbWvua chuyen
lWbbWZbbUvua dong
XYdaeiXUYvua ghi
UnZaYeaZUvua gui
mWZaYYbbWvua mua
YZZahYaZavua nay
WlaaXZaaXvua nhan
YYaZclXVavua nhap
VVbckbWgUvua roi
kWaYYYbbXvua tieu
nQaYdcZaUvua tra
gUXYZYaajvui
dXYZZYaagvui .
XXZZaZbaivui ghe
cXZZYabagvui ve
aiaaYZZbVvun
YaaYdXaZfvung
ccUiWYcYZvuot
gYYaWiaXYvut
cefdUbXXXvy
bbadXhZaTvà
aWYZgXdcavào
fdcYYXZaXvá
hZWWecZXavé
bZYYgeXYavì
adaaSZhYbví
fYbaYaaaXvòi
ZdUcgUbdXvô
gYaaZZZbZvôi
fYaaYZbbYvõng
baXhZaYZavượt
bdcaZcZaVvải
TVddbYfbcvậy
gWaaYZabYvỉ
fdaZXZaaXvỏ
daYZZZXhXvội
hbeXWYZaXvở
gVaadbZaXvỡ
ZcYaXaaYgvợ
icXZdcabOvừa
jaaWfVbXXw
gXaaZaaaZw @friends and flatmates
ccZZgYZaWw the
UoYYdZZZVwage
XjZZYZaaYwage $
XjZZcaZaWwage is
cfcVcZcVYwage*
dfcVcZbVYwages
fjYbUYaaWwages $
gXZaZaabZwages for
XgeZZZYaYwages in
YXZafaabZwages were
cWXXaacnUwait
gXaaaZaZXwait $
ZZaaZZZfZwait dont
aaaaYYYhYwait no
YZaafZaYZwait the
cUWaWXZdowait*
XXaZZZbbhwaited
XYaZZZbbgwaited #
gYaaZZbbYwaiter
ZSXbXXZeowaiting
XUZaZYaZowaiting $
bWYZYYaegwaiting for
YZaaZgaZZwaiv*
YZaaZgaZZwaived
ZXZZYZaajwake
XYZaZaaahwake me
WhaZYZZacwalk
YhcZdVXYbwalk*
afZYXXZZgwalked
XdZZYaZagwalked #
XfaaZaaaYwalked the
hXaaXabbYwalker $
YjXcYZaaWwalking
YgZZZaaaZwalking .
dYYYXdYZhwall*
dYYYXdYZgwallet
iXaaZZaaXwallet $
WcZZYZaagwallet .
VVcbTeVgiwant
XYZaYZbZjwant #
XZZaZZZagwant a
YZZZYgZZcwant the
XYdcWWWfgwant to
eYZWZYXciwant*
idYYYXZYbwanted
iWaZXaaaZwanted $
ZbabXWbbgwanted was
YSaXbbYekwants
YWZZcZbZiwants #
WWaaYdaahwants a
YYZaZcaZfwants his
iWaZYabaXwarm
YZZYZZaaiwarn
YZZYZZaaiwarn me
dYZVmbUaYwas
cUXXoXaaawas #
iYXVmVaXYwas $
UeYYbfXccwas a
YZaagZaaZwas actually
YZZahZbZZwas cash
ZaaZhZZaYwas euros
eVVXlXZiVwas for
edZYYgZZVwas free
XgZaYabbYwas good
YaZajZZaXwas in
WYadjdXYVwas last
YZYYcYaahwas late
ZaYZhZbaYwas monday
XXaaZaaahwas offered
YWWZkfbaVwas on
fVZaiYabVwas only
VjXYbcabXwas paid
caYagXaZYwas sunday
abZaZZZfZwas talking
YZhdYZZZYwas that
VXkedZVdTwas the
YYaafaaaZwas three
VXbaWabbjwas too
YZaafaaaZwas two
XaYYjXfZXwas yesterday
iYXXaeYYZwash
hVYZXdZabwash $
efYYXXZZdwash*
ehZZXZaaWwashed
XgZaZaaaYwashed @family
XgZaZaaaYwashed dads
ZXXYghXgUwasn*
ZWXYghXgUwasnt
bYaaiXaZXwasnt $
YZabYhbZZwasnt me
fWacXYZZdwast*
faXXYdXXewatc*
gZYYZcYZbwatch
fVaaWcZadwatch $
gXaaaZbbXwatch .
ZcYYXcYYiwatched
YYZZZZZZkwatched #
gaXYbWZYewate*
hYYYbXZZewater
gUaaWYaagwater $
iaaZYZaZWwave
hXbZYaaaYwave $
fXaaYaaaZwax #
fYaaYZaaZwax $
cYVWcYgYfway
cXZZWZZajway .
gXaaZaabXway @places
gXaaZaabXway @rent and housing
gXaaZaabXway home
cYYYYYhaaway to
bXcdUcYXhwe
iUdYXYZacwe @asking
fVbdXcYZawe @giving money
fYeYZZaaYwe @meals and snacks
VabaYdXYiwe @receiving money
XhZZZabbXwe @selling and takings
fXddZYabVwe @wages and income
WXZYZdZajwe @weather and sport results
YZaaZZbZgwe agreed
iVaZaZbbXwe had
WZZZaZaaiwe lost
gXdaZYabVwe paid
XgZaZabbXwe sold
hXYdaZaaVwe spent
XcYYXYaajwe won
YfXXZaYaiweat*
YfXXZZYZiweather
VeXYYefYaweb
gYZaZaabZwebsite
gbZZXZbbYwedding $
hVaaZaaaYwedding envelope
gXYZdZZaYwedding gift
XfZZZabaZwedding money
YWfeZZZbYweddings
bgYeXYaaXwee
YdXXaXaaiweek #
jgVWWXbcWweek $
XXYZZdaagweek i
dXcgXZZaWweek in
ZYYZiaaaYweek not
YeXfZaaaYweek please
bdedWYUXdweek*
edfXaZWXZweekend
dfXZXZbbXweekend $
hZdYUcWZdweekend .
YfXhZYZaXweekends
dfUgVbXYbweekly
gWZdZZaaYweekly shop
XbdbVaYZgweeks
WXXYZcdZhweeks ago
XYZYaaaahweeks pregnant
XZYYZZZalweeks to
VdZZbYaZhweig*
YYZaZaaahweigh
YZaaZaZafweigh #
XXaaZaaahweighs
XYaaZaaahweighs #
ZYaaYaaagweight
ZZaaYaaagweight is
baVYcbdVgwell
XaYYcYfXfwell .
hWaaZZabYwell @giving money
gXaaZbaaXwellies
TlYYeXZZcwent $
cTYWhZbagwent @repairs and services
lWZaUabcXwent from
ffYbWbaaVwent on
hUdbcWZaZwent out
dgXeXYYZYwent to
bTYWgZbagwent up
XVdZodUXZwere
bUXZlYZabwere #
aXYZmYabVwere $
aZgZYZZbYwere they
chZZWdZZWwest*
YgZZXdZaZwestie
fYaaYaaaYwets*
VWhgTYiZZwhat
ecWVYYYYmwhat a
aaYgaaYaYwhat am
ZadbYagZVwhat are
YYibZZYbXwhat came
abXXaakZWwhat can
YXhiaZUbVwhat did
ZZUkZZhYWwhat do
YaVfZZfZbwhat does
bbZaZYgZYwhat happens
aZWgbaZbZwhat has
YZghZaVaWwhat have
YgZZaaaaYwhat he
bZhZXcWfUwhat i
XaXWbacbhwhat if
YaUcXZkYcwhat is
aaYZYafZbwhat should
ZaYYaZYZjwhat time
ZaaZaZiXYwhat to
XZodXYWbVwhat was
ZZfdZZYaYwhat were
YSehWZeWfwhat*
iYZaYaZaYwhataburger
TUfhVWgXhwhats
YZYXYaYbkwhats #
XZXjaaYabwhats left
YZVlbaWaawhats my
WXcdWXhYgwhats the
aaYYaaYZhwhats your
gYaaZaaaXwheels
XWhWZWdYiwhen
abhXaZZaWwhen did
ZaXbZZbZgwhen i
aZYZZZZbfwhen the
YYYZaZaaiwhen will
dWcdWViWbwher*
dXbdWViWbwhere
abWVaZlaZwhere do
dZVfYYaYewhere does
fXdZbYZZYwhey
hXaaXaabYwhey #
WaieUWfYZwhic*
WZheUXfYZwhich
aaViabXbZwhich month
gXaaYaaaZwhip
gXaaYaaaYwhip @weather and sport results
gXaaYaaaZwhip round
faaaaZaaXwhip*
jWZdXZaaXwhis*
hXaaYaaaXwhisky
iUcdZXXYdwhit*
jVYYaYYZewhite
aWfbbWZXgwho
YXiWfZabXwho paid
UXYaYZbbmwho pays
YWYYaZabjwho won
edbdUdXXYwhol*
ZfbdVeXXZwhole
WfZeZYabYwhole @times and dates
gYZZZZbbYwholesale
fXXXWdXZiwhy
aXYZXdYajwhy is
dWZafYaaYwi
ebZYYdeZVwife .
XfaaaaaaWwife paid
cZbUZbeXcwifi
dYYZXYZahwifi $
VYYacaabgwifi is
XZaaZaZagwifi password
bSVcSWdgnwill
XXYZTZbcpwill be
VYZYYabbjwill cost
cWYZaabafwill pay
ZiXaWaXZdwin
ZiYYYZZacwin $
dXZZYZaafwind
gYbXZcXXdwind*
fZbYWcZZbwindow
gZXaZbYXdwine
gVZaWdaabwine $
eWdYgZZaXwinm*
dVdZfZZaXwinmart
iXaaXaaaZwinmart $
XeXfWWdZdwinn*
ZfYeXXdaXwinnings
XhaaZZaaZwinnings $
aebgVaXYZwint*
afbgWXYYYwinter
cXdhZZZZXwinter .
ViZZZabbYwinter fuel
YYXZYnaYZwipe
ZZabZgaYZwipe it
aYYaYiaZZwipe the
jXZZdYaZXwipe*
gYZaZaabYwiper
gYYaeYaZYwipes
gYZaYYaaZwipes $
iWaaYZabYwire
UVXXeeZZlwish
VWaYXaabnwish @asking
WWZZWaabmwish i
ZZZZZaaafwish me
eaaVcbZYbwith
cbZYWZaafwith #
bZaZfYaaXwith @drinks
gZYZWYZaewith a
gbZaXZZaYwith ana
fXYZdZZabwith anna
YgZZZaYZcwith me
hadWVWfYawith my
ZYaaYZaagwith sam
aZbVedVeYwith the
YfaecWdXUwith*
YZYheYZaYwithout the
cgYaXZaaXwk
YfZaYaaaZwk #
faZaYcaaXwoma*
faZaYcaZXwoman
WkTVacaYfwon
WaYZXZablwon #
WnXYeXZZYwon $
agaaYYabXwon a
afXXWaZagwon the
dYYZYaYYjwont
gYaaYaaaZwood
gZaaYZaaYwool $
ZZZaaZgZaword
WiZZXZdZaword*
WhZZYZeZZwords
ZbWVadhXbwork
cgZaXZabWwork $
gWaaZZabZwork lunch
ZZZZZafaZwork with
ebUXXbgWework*
fXaadYZaYworkbook
aaXYWdYaiworked
XXZZYaabjworked #
dYZZYaZZfworking
eZYZXdiXWworks
ZZZaZZjZXworks .
cgaaXZabWworkshop
jWaaYaaaXworm*
ZaaaZZafYworr*
gaZaXaaaXworth .
agZZZabbWworth @times and dates
gWZeXYZZcworth it
XhZZZabbXworth today
WbbYTdeWjwoul*
SbbaUeeXiwould
XZaaXeZZgwould be
VYaaXYbbkwould cost
afYZYYZYgwow
gXaaYZaaYwrap
aeeXXfYYWwrea*
cbeXWgZZWwreath
cZYZfZaaXwris*
aTaTeVjgZwrit*
aUZUdWjfawrite
YZaaZZaZhwrite a
hYgYWZbZWwrite down
ZaXZZahbXwrite in
ZabYYZfdXwrite the
SZVWiebebwron*
SaWWiebfawrong
bbZZhZYYZwrong category
ZaaagZYZYwrong currency
YZbbfZaZYwrong it
ZZaagZaZYwrong its
XYbbgZaaZwrong way
UZXYkdbdVwrot*
TZXYkdcdVwrote
YYabhZaaXwrote #
WXaajZabYwrote $
hgWWaaXYbx
ifYXaWYZax #
eiZYTXZZdx $
WZXYcdYYhx .
hXaaYZbbXx @drinks
hXaaYZbbXx coffee
ZWbbgZaaYx quang
hXaaZZaaYx ray
egYbYcYYTxa
kYaZXZaaYxa $
fSXYbfZYexach
gTYZbgZZYxach $
ZVZlWYjTZxai
hXXdXZYZdxai $
ZZiVZZVahxai gi
aaXhaaYbYxai het
aaXgaaYZZxai lo
aaXhaaYaXxai nhieu
XXWgZZZYhxai qua
YaWcZZiaXxai sao
ZaZjaZYZXxai toi
mjZYaQWXZxam
tXaaZRYYYxam $
dadcbaWVbxang
hVZecaabUxang #
fZWWddXYdxang $
gicZUWYZXxang .
ZahYZdYZXxang chua
hWYYYdbaYxang cua
gXaZaaabXxang day
gaZYYYfaXxang di
dWaZWZbbgxang len
gXeYYaabWxang may
WdaaXXbXjxang roi
hVebYYabXxang thang
aeZiXYaaUxang xe
hZZXfWbXaxanh
lWZaXaabXxanh $
gbZZVaXZexe
ddaWUYXZkxe #
kaYYScYYdxe $
bZfWZbXXexe .
hWaaZZabXxe @family
WgYYZcaZdxe @giving money
WYaZaaaZjxe @health and units
gZZZZZZZaxe @wishing and planning
hWaaYZbbXxe ba
gXaaYcaZYxe bi
gZYZUXaahxe buyt
XZaiYabbXxe ca
WYaZaaaZixe chay
UgYXeXZZfxe cho
VgaZYYZafxe cu
jWYZZabaXxe day
YfZbaZaaYxe den
aYZZZZaZhxe het
fYaaYZaaYxe hut
hYbaXbaaWxe khach
YYZYZeaafxe khong
fYfZZYaZXxe la
egXbYZaaWxe may
dgZaVeaaUxe om
XbYYWZZalxe so
gaZYZaabWxe tai
jXaaYZbaWxe tap
fZeWZZabWxe thang
WXaaiZbbYxe thanh
aYYgaaabYxe thu
XZaZeYZfYxe vo
fZaaYaaaYxe wave
YTnYWXgYaxem
WZeYWZYajxem #
YYlcYYVabxem .
ZZVebaiZVxem bao
YZXiaabZXxem bieu
YYkYaZZaZxem cac
ZZkWZZZbYxem chi
baXXaagbXxem duoc
aagYYYZbaxem giao
ZagaZZYaZxem giup
ZYgZaZZaaxem het
ZaiYZaYbYxem hom
ZZkXZZXbZxem khoan
hXaaYaabYxem kich
WVjZbYgZXxem lai
aagXaaXbZxem lich
aYkUZgWbXxem may
ZaiaZYXZZxem nhung
hYUYeYZacxem phim
XZiVZagbXxem thang
bZiWZaZbYxem thu
ZZgXaaYbZxem tien
ZaWgZbeZXxem tong
dVaahYaaWxeo
hYaaXZaaYxeo $
iVYYdWXYgxep
gbaaYZaaXxep $
UXabYaZalxep hang
ccYgYXaaXxet
cfZabbYZWxi
RlaaXeaaVxi $
fYZgXYaaXxi .
jTdYXZaaZxi cho
XiZZZaabXxi duoc
iWZZdZZaWxi mang
hVZaZZbbaxi may
WgaZYabbZxi tet
jVfZXZZaXxich
cWYYYeZafxiec
iYabWZVVixin
lUZZYZbaZxin $
lXZaXZaaWxit
gYXXVWcXmxiu
ZaYYXYXYnxiu .
iYaaYZabWxl
gXaaZaaaXxl $
ebYXXYYahxo
hVaaZaaaYxo dua
XXYYaaabjxo so
WRUYSziZVxoa
WYVaYmfaYxoa #
SVabWuaZWxoa $
VWaYWlgdVxoa .
VYZZZlabYxoa @bills phone and internet
fXZZZgYZXxoa @clothes and shoes
VYWaWqaaZxoa @deleting
YYaaYlZYYxoa @feelings and greetings
XYYaXlYdYxoa @groceries
XYYYYlfZYxoa @times and dates
XYXaWoZZZxoa @tools and materials
XYaaYkaaYxoa an
XZaaZjaaYxoa banh
rXaaZTYZYxoa bop
YaZbXjYaYxoa bot
YaZaZiaZYxoa bua
UXaaWpbbXxoa ca
VWYaXvYYWxoa cai
XZYaXqfUVxoa di
YZYZZhabYxoa dong
YaaaYiZYZxoa dum
YZWaXlabYxoa giao
XZaaahaaZxoa giay
YZZZYlaYYxoa gium
XZZaYqYYVxoa giup
ZZWXZjhWYxoa het
YZYaYkZYZxoa ho
WXWaWsZaYxoa khoan
YZYaYiXfYxoa luon
aYZaZgaaZxoa luong
ZZYZahZZaxoa may
YaaZZiZZZxoa muc
YZaaXlaXYxoa nha
bZaaZXgYaxoa nham
aZbaXgaYZxoa nhe
gYaZadYZXxoa no
pYZaZTZZYxoa seo
VZbbXjZaaxoa sua
YaZabXWYlxoa tai
YaWZZjaaZxoa tat
aaZZaZfaYxoa thi
VXYZYsZaXxoa tien
VYabYiaaYxoa tra
VYbaYlaZXxoa ve
tXabZRXYYxoa xam
hdaZWZaZWxoai
kWaaYYbZXxoay
kWaaYYbZXxoay $
heYXcVXXdxoi
gdXXfXYYaxoi $
accYWYZZfxoi .
hXaaXZbbYxoi ga
hXaaYYbbZxoi mo
gYaaYaaaYxoi xeo
kWZaZZbaXxom $
gVZYZZaadxom .
fkVYSbbVdxong
VhaaZabbYxong #
oVaaVbabUxong .
XcaZaZZYgxong @people and firms that pay
YjbaWaaaWxong @receiving money
jWaaYZaaXxop
gaaaYZaaYxoài
cVWZUnfYWxoá
bgZaYaZaWxr
afZaYZaaZxu
XhWbVWgXgxuat
aYZgaaZaXxuat @asking
WhbaYbbbXxuat @pets
WgbaYbabXxuat chuong
YYXXZZfagxuat file
jXZaXZaaXxuc
cZcWfcXXbxuon*
bacWfcXXbxuong
aZYakXaaWxuong $
bVYgZZhXXxài
fXaaZZaaZxá
fVYZadZZcxách
ZgZbYcaZWxã
gXdaYZaaXxích
TXXaYqeYWxóa
hYaaYZaaYxúc
jhZZZSYXaxăm
gWeYaYZaXxương
cZZYYYYZjxỉu
gYaaZaaaYxịt
fXaaZZaaYxốp
cXVUdeYiay
gYaaYZbaYy $
ZZaZXYamWy roi
gbbZYZbaWy te
YYYZYZfYfya
hWYdcZZaXyarn
ZWekUXZYcyear
ZZgiVWWZcyear .
ZZWfaZZabyear and
YZXhYaZabyear to
fUZeVXdYgyear*
fWXhYZdZVyearly
fXaZaabbYyearly fee
aYZZWYdZiyears
cXcbYZXZfyears .
YXYZabZbiyears at
YZZYYbZbhyears old
gXaaYZbaYyellow
dcZUfVgWbyen
ZbaafZaYYyen @correcting
YYYZYaaajyen @times and dates
afaaZaaaXyen xe
YZaaZZZYiyep
dXXYdaYXiyes
YYZaZZZYkyes .
cadYfbXVZyest*
gXZaYabbZyesterday $
bdcbcaZUYyesterday .
gXZZZabbXyesterday paid
VXjWghXYXyesterdays
WYZahdZaYyesterdays lunch
XYecTbVjbyet
VbbdVVXifyet .
UcTagbdVeyeu
ZYZajYYZayeu .
gVYZfYaZayoga $
aSXVccgZhyou
aeVVVVaelyou .
VYfcWWibayou @asking
YaYaiXWadyou @correcting
hZXZWhWdWyou @deleting
hZfYXWcaWyou @games music and films
XXdZYYXajyou @giving money
ZaZZfZZbYyou @repairs and services
YZaaZaYbgyou @school and books
aaYYaaYZiyou @times and dates
XXabZYZbiyou @wages and income
YaXZYYiZcyou @wishing and planning
YZZZZZhabyou @work done for others
YaZZZZcZfyou a
lYXfWXcaUyou add
ZZZZZZYZkyou are
YYXaZZZalyou at
YZabZYZbhyou believe
abZaZfYaYyou delete
acXXZZlZWyou do
ZZYYfYZadyou make
aaYaaZfaYyou need
WXabZZabiyou pay
cZYafXcaWyou put
ZaYaYZjaXyou read
iZZbZXYbXyou record
ZbfXYZcaXyou show
ZbaaXiYaXyou take
ZbXgaZbbXyou tell
ZaYZZZYaiyou there
ZbaaYaXbgyou think
YbZZYajaXyou understand
hVaaYZaabyoun*
XZXXYZXflyour
cWXWXWebkyour*
XYZYYYXdmyoure
YZaaZZZZiyoure a
XiccbXYZWyout*
fXeYYZaaYyouth
ViYebZYaXyoutube
WhZaZaabYyoutube tra
XhYgYZZZXyt
ZYYjZZaaYytd
YYYkZZaaYytd .
ZdZaXYYZgyêu
XaXbfccZWyếu
bUhbVVicXz
WWhcXXgYbz .
aVZZlXZZazero
YYbbfaaZYzero its
ZZZZgZabXzero too
YgZZXYaaezip
gXZZdaaaYzips
eYcXgbYYWzoo
jYaaYZaZYzorb*
jYZaYZaZYzorblax
jYaaYZaZYzorblax $
WbWVlYafYà
hZWZZbYYdô
gXaaZaaaXôn
XaYYbcWgbý
XfaaZaaaYđai
PSXfaWahođang
ShZdXYiYYđc
gXZZYadaXđo
fWaaaaaaYđong
dcZYYZZfXđt
hZdXXYZZbđào
fcaYXcZZYđám
gdabZYXXbđánh
TaZaacffWđâu
UVeaXbdXjđây
YahbWYXhWđã
kWabWabbWđãi
gVZYbcZZađèn
fYaaZZaaYđò
bYYcVbYZiđòi
VTXYifWchđó
eadYUXZafđóng
UYdYkZdUbđúng
iZYXYdXWdđăng
YadVcbbXcđơn
fXZXWdYdcđường
ShYcWYgYdđược
ZWYYeaWfeđấy
fcYYYZZZbđẩy
fbZYWYZadđậu
YXcZVYXbmđắt
afbXVXeZcđặt
YZZaXXaZlđẹp
bYegWXXabđến
fZbbWcXWeđề
YaTXdachađể
XWZZXZdZlđịnh
VVfXcbcXfđọc
fWYYZZdZbđỏ
gYZdZZZaXđốt
eZbgbWVZZđồ
gcgYVXXZađổ
bZXXdXaafđổi
bbYYVYZZmđộ
cfeaYZZaVđợt
TfeWcYXZhđủ
cdZbTYYZhđứa
aWXYXdVkgđừng
XZaafYZfXơ
UdXXccXchơn
XYYaYaYZjước
gfYXTddXYảnh
XZaZZaZaiẩm
gXdZYaZaYắc
gadZcXZZVống
dgZaWYaaZổ
cbcVZVgZcở
hYZaaZaaXủng
chbYaYZaVứng`
