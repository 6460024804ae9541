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
export const SENTENCE_WEIGHTS = `ecYXdXWVi#
gbcYQVaXn# #
mgYVXXZZX# $
YWbZgZUVm# .
UVagdaYYe# ?
iXYYZWZZf# @alcohol and going out
ebbYdZSWe# @asking
gdYYXYZZd# @baby things
dZcYcVXbf# @buying
ccWVfaXYf# @car fuel and parts
UTZZpcaXb# @correcting
bgWWcXYYf# @cosmetics and hair
XcgbXadTc# @deleting
gcXXabYXb# @drinks
cfWXWXgYc# @electronics
badYdVYWg# @feelings and greetings
iYUWZgYYd# @games music and films
XhaXaXYYg# @gifts and occasions
ddYcZVXYf# @groceries
fbXWbXaYg# @health and units
cgXYdVYZc# @hobbies and garden
aeaVcWaXf# @household things
WbcXeYXZg# @loans and debts
ViVWebYYf# @people and firms that pay
ZaZYbYYZi# @places
dbbccXUZb# @receiving money
WbaejbVUb# @refunds and paybacks
hbZWWdYZb# @religion and donations
RiXXabZZh# @rent and housing
bcXXaaYZh# @repairs and services
feXYZWYZf# @school and books
dhYYcXZYX# @sports
dcabZVXXg# @times and dates
fbXXeYXWf# @travel
dbbaaVYZd# @wages and income
cbZcWWZZf# @weather and sport results
ZcZXbXaYh# @wishing and planning
afWYZXYag# @work done for others
deWYeXWYg# a
VZZZbZaZk# again
XXYYhZaaf# all
ddccTcXZa# am
aTcdaXYZi# an
XadXYbYWj# and
aUdZZaabf# anh
fdZYVYZbd# ao
XXdYgYYZe# as
edWXZXYZh# at
abZYWYZai# bai
jVaaYaaaY# balls
gbWfcVVWd# ban
iaZXeXZZY# bao
gdaaWZaaV# bat
fYaaZaaaY# bath
WYZeYZZah# bay
ZhZZWYaad# be
XXaaYaaag# bed
gYbZYZabY# beers
cXYZWXZZn# bi
jWbbYabbV# bich
jcYZWWbaa# bo
hXabYabbW# books
YbaaYYaag# both
XXYZYZbbk# bring
YYZacaaZf# btw
ZZZYZaZZi# bugs
WYZaaZaai# buoc
dhXYbYZbX# buoi
gVZZVdZae# bus
ZWYZjWYZg# but
ZdXXYZZZj# by
ZiZZeXZaV# ca
eccVccXWb# cai
jdYZZfYZQ# can
gcaaXabaV# cap
gXaaYaaaX# case
XXZaZaaai# cat
YXaZZaZai# cats
XZZZWdYYl# cau
gaXXbWYZh# cay
fdZYdaZZU# chai
cXgYZZaZb# chay
aWaaYabbf# chen
fcgTaYXZa# chi
iWaaXZZba# chia
YgaYXZaad# chiec
aabbiVWVd# cho
WdYZYZYai# choi
UeYZmYXZa# chu
XkZaVfbbT# chuyen
caYYcXXYh# cm
bTfWhaUYh# co
cgYaaYaaU# coc
YZZaZaaag# code
hWZZWZabd# coffees
ZZgZXZabZ# coi
YaZZZZaag# coming
fheWYWWYa# con
ccYWbYYZg# cong
bXZZYZaah# cookies
hZaaaaaaV# cp
gYWafaWXc# cu
XbdXWYYak# cua
VkYZeXZZZ# cuoc
hXYZYYZad# cuon
jUZZeZZZZ# d
WecYWZaZg# da
WcaZXZabh# dai
WgYXXYaZk# dang
ViZaYZaZc# dat
XjXYdYYYa# dau
eXYadVVbg# days
cbZZVZZZh# degrees
ecXYiYZZU# dem
XXkfYeXaT# den
ZVebbdVYe# di
cXZXXZYZk# diem
YZYZaaaaf# different
hWabYdbZV# dinner
aZZYabYbg# divided
fdYRYaYXk# do
WgZaZZaab# dogs
fbYZfXZZY# doi
cgaZWZZaZ# dollar
YZaYYaYah# dollars
ehXZVWZad# don
cdYYXZYXi# done
cgVXTbdbd# dong
XfYaYYZag# drops
dbVdYXXYg# dua
fYYYYZaZf# due
YeZZXZYZg# dung
ViYXXaXai# duoc
aVYicabaX# duong
ZcfYZZYaa# e
ZfWXgYYZb# each
hSZZbZaaf# eggs
hdaaYaZYV# eleven
TfZdgZYYZ# em
YYaaZaZag# emails
ZZfYZZeZX# entries
YYZZZZZZj# episodes
YYZYYaZbk# euro
YYYZZaabh# every
hXZcYZaZZ# feb
hWZbYZbbX# film
fZWbZaVWj# for
ZZWWUaabp# from
gVZZXaaae# ft
iXZZUZaaf# g
fXaaYaabX# gal
XYaaZaaaf# gate
gcZZWYYac# gb
YZdXcZhZV# ghi
hbaaWZaaX# gia
hXaaUabba# giam
YYdhYXabY# giao
YcaVaYXXn# gio
VgZadZabX# girls
YYXgfcaaW# gium
XYXhZeZbY# giup
YYZZaaaah# goals
gbYZVYabb# goi
ZYYaaaZbg# gui
cbXVZbZYj# h
VXaaiZYbb# ha
WXaaaaaag# haha
VXYZYfaai# hang
dcYXYYZZh# has
WgZZbaaaa# heads
YZaaYaZZh# here
YYaaZaaag# hip
VeWYddZZd# ho
VWZbZZbbj# hoa
YgaaYYaab# hom
hXZZaaaaY# honey
eaYYXZZag# hour
efWWUZZah# hours
chXXXYZZf# hrs
ceYYUdfZY# hu
YYaZZaZZj# humidity
YZXYnXYac# i
ccaTbYXXj# in
YeVWcdWYi# is
XYZaidZYX# its
YgZaYaabY# jars
fbXWfYXWg# k
ZZZZYaZZi# keeps
iVaZXabbZ# ket
QhYZedaZa# khach
XXlUcfeYT# khoan
ecYXdVXWg# khoi
YZeegXWXY# khong
YXYZhZZac# kia
dfXWUYeYg# kids
daYYYZZZg# kilos
gUZYXaaZj# km
hWbZYabbY# kwh
dfXWXYXZi# ky
lUZZWZdZb# l
ZYXWalaVf# lan
bbaadZaaU# lang
XYaZYabai# late
gWYZXZabe# le
VeYWdYZZi# left
XYZZYaabi# lemons
XXaaZZabh# len
eWZZYZaag# lengths
dVZXZZYZm# like
XYZZZaZak# likes
ieXWcXdZW# lit
hXaaXabbY# loc
hWZZYaaaZ# loi
nTabSabbZ# lon
cXaZZZZag# lost
lTYXVYhaa# luc
jWZaXeaaW# luot
deXZXUZZi# ly
jaXWXXWYj# m
XYWbgVabf# ma
jZZaXaabV# mam
ZYZZdZXZg# man
aWfXXZaaf# march
idYYWZYbZ# mat
VhbZaYeYY# may
XYaZZaZah# mb
eUYeWYYah# me
haZZWZZZc# met
dWYZYZabf# mg
ccZZXYYZg# miles
YZZZZaZah# million
ddWWWYYZk# min
dcheWYXaT# minh
gYZZYZaab# mins
WhaZeYaaW# minus
XbYYWZaal# minutes
fVaZVZZah# ml
fcZZUZYYf# mm
cWWVjWXfe# moi
faXZWYfZc# mon
cebeUYYYa# months
eVWWfXYZj# more
XZZaZaaZi# mosquito
aWZWdYYak# mot
gWabZabbX# movie
YUgZdYZae# mua
iVZaXaaaa# n
fUccVXWZk# nam
YeWhaZYbY# nay
XXaaZaabh# ne
YYaaZaZag# needs
dbYZXYYZh# new
WZYYZbZbk# next
ZeZYWZZah# ng
YaWaaXcYj# ngan
WdZYZZaaf# ngoai
aYZaaZYaf# ngua
dZYXfWaYe# nguoi
ReWddaYXi# nha
YcaXgYZab# nhan
YYYYgYZYh# nhe
XYaaZZabh# nhu
dcXYgYYaZ# nights
XXaZZaabh# nil
VVYYefaYg# no
dWaaXZaaf# noi
dbYYVZZbh# nop
VVaZnZaYa# not
fUXXjXYXg# now
aeYaVYYbg# o
YXZaZaabg# oak
YYbYfaabZ# october
hbWUXaWZj# of
dVWXfbYYi# off
bYZaYaZaf# ok
aaYeaVXWk# on
YWXZgdZYe# one
bWZafabbZ# ong
YYXXcZdag# or
dVYYWeYYk# out
ZZaaXaaag# outside
bYYYZaZai# over
gVaaYaaba# oz
caYXVdZZi# p
kWabXZbbW# pack
fbZaYaaaY# packs
bdYYWZZah# pages
ViZaeabaU# paid
dWZZYZaag# parcels
YXaaaaaaf# park
ZYZaWabbg# paying
YYaaYZabf# payments
acWXXXeYj# people
gbZYYZaZb# per
dWYWZZZbj# percent
YYaZXaZai# pesos
XYZaaZaag# phai
ZdXVaYZZk# phan
fXaaWXZYi# phat
YcYXXYZbl# phong
ZVZZZZZal# photos
caXYWZZZl# phut
fVaaYaaac# piece
aWYZeZYag# pin
hXZZZabbY# pizzas
hYaaYaaaY# pk
fXaaZabbY# plants
XYaaZaaag# platform
YWZZYaaak# plus
daXXWbZZj# pm
WXZaYaabk# points
ddYYWZYag# pounds
VaZZfZZad# ppl
ZXYYYaaaj# push
fbXYgVYYb# qua
bgYXXZYZe# quid
jVbbYabbW# quyen
ZXfZYXZaf# refund
dUXWibYXg# roi
XYaZYaaai# room
ZgfWVeXYa# s
hXabZaabW# sale
cXYYXabbg# sang
gbWeUYWae# sao
WfZYYaaad# sap
XZZZZaaah# screws
YYaZZaaah# seconds
XYZaZaaah# secs
aUZacZaah# sent
XdZaXZaaf# she
ZYZaXaabg# short
mTYbWZccX# show
YYXXZabbi# since
XfaaZaaaY# sold
fZdZXZZaX# something
ZYaahaaZW# sorry
ZZZZZaabf# spent
YYZZZbaah# squats
WXZZZabai# steps
XYaaZaZYj# still
YYaahaaaX# sua
WgZZfZabU# suat
WjZZcZaaV# ta
XZaaYaaag# tables
XYZaZaZaj# tabs
ZZaaaagaW# tai
fWYYeYWYi# tam
bgXYeZZaW# tan
VcYeTdZZi# tang
dWXYWZZam# tap
XYgYeXaYd# tay
YZaaZZaag# tests
UjeZYaabV# tet
VYaakaaaW# thanh
eYYZZZZZg# that
XeXYcWYZj# the
YYYZfYZYi# then
WYYaeYZbg# there
aVYZjcYYb# they
WYXXYbhbf# thi
WWZZeYaai# thieu
XYgYYZeZb# things
UgZUgZZYg# this
hWZZXaZad# tho
TdYYoeYTZ# thoi
VZaafZZad# thue
fXaZaYZab# thung
aeXXeZUag# tieng
dVXXWeZYk# times
XVXYYgfYi# tin
fagYdVXWa# to
fbVWbYZZg# today
YdidVXWYc# toi
ZZZYaaaZg# tomorrow
fWZbeZbaW# tong
XiYYXaaad# tonight
XZZYYaZbk# too
hVaaZaaaY# took
cbXUgYZXh# tr
aiZZVZbbY# tra
gaZZaZZZY# trai
iWaaYabbW# train
bdXZaZYYg# trang
aahYaZZaY# transactions
VWZZYZabm# tre
XXZYYaabk# tren
SZdUgXcYh# trieu
XXZZYaZak# tro
ZcWYYfaYe# trong
eVZZXYaai# trung
VXbYYaZam# tu
dZffVVXYe# tuan
aUYYVZhZj# tuoi
jXaaYZaaW# tuyp
jVXYWZaag# ty
YYZaZaZai# unread
geYYWZZaa# up
cYZYYaaag# usd
ZWgXdZXae# vay
geWXcYZaX# ve
jTZaWedbW# vi
fUXZcXaah# vien
XeZZYZZaf# view
cfaaWZhYU# vo
dTdhVYXaf# voi
WYZaYZabk# vong
XXWXheZYf# was
WZZacZZZg# we
bYYeWbYYh# weeks
YZYXdaZaf# who
ZcYYfXYYf# with
YcZXYZZbg# won
WhZZYZZad# words
gcXXUbXZg# x
XYYZYZbbi# xuong
YZZYZaabf# year
dVWZXZdah# years
XbYYcaYag# yen
fXaZYZaab# yr
kiWVdYVVb$
hcXWZXZZd$ #
dgWYjWYXX$ $
liWWcXVVa$ .
WecYYYXZj$ ?
iZZZUdZaZ$ @alcohol and going out
geYTgdXVY$ @asking
bhYYYZbbX$ @benefits and allowances
hbWYWdYZb$ @bills phone and internet
gfWYbXVYd$ @buying
idZZXWaZY$ @clothes and shoes
YZZZqaZYR$ @correcting
iZdYUcaZW$ @cosmetics and hair
fVhYbaZWY$ @deleting
hbZZbaaZU$ @drinks
hTZadXZYe$ @electronics
fdaWiZXWX$ @feelings and greetings
ceZaeZZaU$ @friends and flatmates
ehcWYWZZb$ @games music and films
ffZaVcbbS$ @gifts and occasions
icYUaaXZd$ @giving money
jbXXZYYZc$ @groceries
feZZUZaZd$ @health and units
heZaVaaaU$ @hobbies and garden
efXZdWYZX$ @household things
kZZZVdaZU$ @insurance taxes and fees
ciaXadXaT$ @loans and debts
gcZWacaYX$ @meals and snacks
lUZZXYabb$ @medicine and doctors
YcXXbeXYg$ @people one pays
gUaZYZaaf$ @places
fjUcUbWZa$ @receiving money
afYWkaYTa$ @refunds and paybacks
aTegWdZYb$ @religion and donations
keXWXdaZV$ @rent and housing
ceXYgXZaW$ @repairs and services
kbZYaZaZU$ @savings and investments
gcXYXaZad$ @school and books
fjYYWbZaV$ @selling and takings
hjYZXYZZU$ @shops and brands
eVYZdYaZe$ @sports
jXaaYZZaX$ @subscriptions
hhXUaaXYa$ @times and dates
fbVdaaYYa$ @tools and materials
hcYZZYYaY$ @travel
dgZWZZYYc$ @wages and income
ffWeUdYZX$ @weather and sport results
ZbegYaWVc$ @wishing and planning
hcdXbWYZY$ @work done for others
deWVhbUXd$ a
XYaahaaZZ$ actually
XiZYgXbaU$ after
gcYYVdZYc$ again
gcXYdYaaW$ all
fYaaZZaaY$ also
ehZXZYabV$ altogether
ZXaZfabbX$ am
gfYXSfYZZ$ an
ceXXYgYYa$ and
hbaaXZabV$ ao
WhaZZZabY$ arrived
jeWWVXZae$ at
cjXaYXZYa$ back
VlZZfYZaU$ ban
gZaaYaaaX$ bananas
aZXXiYXZf$ bang
caZZbgaaV$ banh
ifaYXZaaS$ bao
gWZaaaabX$ bap
jXaaYabbV$ bay
gYaZYZbbX$ bc
ibZZWYZZb$ because
gXaaZYaaY$ beer
ccZZeZbbV$ before
jWZZYaaaX$ bob
VgaaWZaae$ bonus
fdaaWZZbW$ bot
gXaaZZbbX$ breakfast
dVabgYaaY$ bun
ZjZaXZabW$ buoi
YgZZaYaaa$ by
hbZYbeZZT$ ca
fYaaYZaaZ$ cab
eWZafYaaX$ cafe
hcZaXXbbW$ cai
ckYZYYbbV$ came
heaaYYaZV$ canh
hWaabaaaX$ cap
hXabYZbaX$ car
fiXYWYZYb$ cash
hWaaYbbaW$ cat
hXabZZaaW$ cay
fYaaYZaaZ$ cf
adZZgXbaV$ chan
gXaaYabbY$ che
YYaZZaabg$ cheaper
jfXXWXYaa$ chi
ccZXWaYbg$ chia
hbcXWYZbX$ chieu
haUXeYWZg$ cho
VVYZreZaS$ chu
XVhiVdZXa$ chua
bUaaZaabf$ chup
hWZaeYabW$ chuyen
XdWXjYVXi$ co
ZefZdVaaV$ com
eWYaZgbZX$ cty
hYYZfZZaV$ da
bWZbWbaYj$ dat
dUZZieYYV$ dau
eZZZWYZZh$ de
jWaaYYbaY$ den
YZabYYbZh$ dep
gbWXbjYVX$ di
gcaaYYaaW$ didnt
mTaaYZbbV$ dien
fYaaYabaY$ diesel
ghVVdgTWZ$ do
dbZZhYZaV$ doi
feZaYZbaU$ dong
icZYYYYXb$ dont
jWZaVZaab$ down
laaaUcaaT$ dua
ZXYaYabbg$ due
WYYZZfYZi$ duoc
fXbaYaabY$ duong
hlXZTXZaW$ each
fYaaZaaaY$ electricity
hZabWYaaZ$ entry
VlZaZaaZX$ etsy
iYZaYZaaY$ even
jeXZZZYaV$ every
kYaaWaZaZ$ expense
dhZZXXaaX$ extra
hWaaZaabX$ fitted
jXZaYZbbX$ food
ghaUbZWYZ$ for
YldUccWYX$ from
gXaaZaaaY$ fuel
hXaaZZaaX$ gao
aZaaYgbbW$ gas
VWYaigZYZ$ ghi
iYaaXbabV$ giam
cXjZXXbaX$ giao
ZgZaZZZaY$ giu
iaXXeeWXX$ giup
feabWaZbU$ goc
fYYZfYZaW$ gom
kZaZXZaaW$ gone
faZZXeaaW$ got
iYaZYabaX$ groceries
VgYYdXhaW$ ha
biYYbWZaa$ haha
mUZacYaZV$ hai
hYZaYZaaY$ haircut
fYZZadZaX$ hang
hWaaZZbbX$ hanh
ZgaaYZbbX$ hat
feXYkVYYV$ he
WgYZYYbad$ hen
YhaaZZaZY$ hes
ZXabhZbbX$ hi
jWabYZabY$ hic
hXZbYZabY$ hoa
WZZZYdaZg$ hoan
dXYafhZZS$ hoi
cdgWaaWZY$ hom
gXaaZaabX$ home
XhaZYbabY$ houses
fZaXkbXXV$ i
gkTTbUbYe$ in
fXaaYdaZX$ insurance
XhZaZZabX$ interest
hWaaZaaaX$ internet
lVZYeZZZV$ into
XjZbZYaaX$ invoice
idZZXYaaX$ its
WgaaZaabY$ jars
XbZaYZaZg$ just
gXaaYabbY$ keo
gWaaYaZZd$ kg
ViYaZcaYa$ khach
iXaaZZabW$ kham
ZcXYeWXZi$ khong
WXZaggbaW$ kia
XSedccZWe$ ko
TVdYgZcXf$ la
kZYZVZZab$ lai
cWXajXZZc$ lan
fgYZZZabV$ last
YWabagaaY$ lau
aXaZZZabg$ le
afaZYZbaX$ lo
egXYYXaZa$ lol
ZfYZeeZaT$ luc
WZabYZbbg$ lucky
gdXaUUfZd$ lunch
VkZZWZaac$ luong
cXXZgVZXi$ ma
WYbaXYaZk$ mac
fYaaZZaaY$ massage
ZXaagaabX$ mat
XhZZZZbbZ$ may
efaaWXZZa$ me
gYaaYabbW$ milk
gWYXfYZZc$ minh
aUXXoXXZe$ moi
jWZYZabbX$ month
gXaZZabbY$ monthly
gYZZYZaaa$ mortgage
caYWeVYZi$ mot
fXbaYaabY$ mu
efWYZXVZg$ mua
lWaaWaabW$ muc
XgaaYabbX$ mung
bgYZZaabY$ muon
ajYZcYZaU$ my
gbZaXZaaY$ n
jcYXYZbbU$ nam
gYaaZZaaZ$ nasi
gXaaYZbaY$ nem
bgZZXZbbX$ net
XWYZaaabj$ next
ViYaWeabX$ ngay
WXabmZZbW$ nghen
gXaZZZabZ$ ngoi
geZZYYaaX$ ngon
hcaaXabbT$ nguoi
dbWYibYVb$ nha
WiZaXaaba$ nho
fjYYUgYYU$ no
STaaoZaac$ not
iXbaVbbbW$ now
ZVZZdVaXm$ nua
edZZcYbaS$ nuoc
jVZaXaZab$ o
dhZYXXaaZ$ of
gWceZaVWc$ of 1 digits
ffYYWXXXh$ of 10 digits
lXZaYZZZX$ of 11 digits
kgXVcYVVa$ of 2 digits
jkUUfWWWa$ of 3 digits
giWbZYVWa$ of 4 digits
lcVUebWVb$ of 5 digits
ljWUcZWWZ$ of 6 digits
jjVUeXWWY$ of 7 digits
elVXdWXYb$ of 8 digits
WeXdUXYak$ of 9 digits
lfWVeXWVc$ of cents
diXXfZYYU$ off
hgYXTXYZe$ on
aXZZYbZah$ one
fWaaZZaaZ$ ong
jWZaYaaaX$ ouch
hcYaXYabW$ paid
gWaZXfbaW$ petrol
hWaaYaaaY$ phan
ceYYchYYT$ phi
gYabYZbaY$ pho
bZZZWaZaf$ phong
geWXbdYYY$ please
gbYZYYaaa$ plus
fZaaZaabY$ popcorn
fXaaYaaaZ$ postage
iYaZWZbbX$ q
gXZaYZbbb$ qua
jUaaaabbX$ quan
fWabZaabY$ quat
hVaaZZYab$ quay
gWZZaZaab$ quy
dXZaXjZZW$ ra
gXaaZZaaZ$ raffle
mVbbXZbbV$ rau
VjZZZaabY$ received
hXZaYabbW$ reduced
WbZaYgZZc$ refund
gdYYVeaaW$ rent
fWabcZbaX$ return
gjUZaXYWb$ roi
gYaaaZbaW$ rua
gYaaZaaaW$ sac
kXZaZYabX$ sach
hYaaYYbbY$ sandwich
gXaabZbaX$ sang
YbZZXYbah$ sat
WiZYeZbaV$ sau
hWaaZZbaY$ second
XYaaaZbbg$ seems
YhaaZZabW$ selling
hXYYaaabY$ sent
WhabYabbX$ service
gaYXhXZZY$ she
iWabXbabW$ ship
gXabZZabY$ sieu
YibaYZbaW$ sinh
gYaaZZbaX$ size
hYaaZZaaX$ snacks
XgaaZaaaY$ sold
YZZZZZaag$ soon
XYbbhaaZX$ sorry
hYZYZabbX$ spent
caYYlYZbT$ sua
hWYZdYZbY$ t
YVdaZaaaf$ ta
fZaaZZbbX$ takeaway
fZaaYaabX$ tang
gXZbYdbaX$ taxi
fdYcRcZZb$ thang
UVaboZbbW$ thanh
hcYZVdaYX$ thanks
jbUVgaXYa$ the
iXbbXZbbW$ then
YaZYZaYbh$ these
haZZdXaZW$ they
ZXYYYfXai$ thi
giXUbWYZc$ this
gXaaYZaaY$ thit
cWaagZbbW$ tho
cTZYrVaTb$ thoi
iVaaYaabX$ thue
XdaaiYZZV$ thui
dWaaYgbbV$ thuoc
aebaWeabU$ thuong
kfUUcVYZe$ tien
ZiYYZabbX$ tieu
mYaaUZabW$ tip
WmZaXZaaX$ tips
nZWWfVXXc$ to
giVXYWaaZ$ today
ceYUdZYYe$ toi
deZVgYYbV$ total
XgabYZbbX$ toward
gfZZXZaaW$ towards
cdZaadaZU$ tra
iVabYabbW$ trai
fYaaZZbbY$ train
haaaYZaaV$ troi
WheXWYZZf$ trong
XjaZWabbW$ tru
mUZaWZbbW$ trua
gZaZXWbbc$ trung
lWZZVZabZ$ truoc
ZmYXWdYZa$ tu
cZdVXYZYh$ tuan
WYaZZabbh$ tuong
ahXYeXZZZ$ two
iYabWZbbX$ ty
fdYZaYaZY$ ugh
ZgaZZaaaY$ usdt
iYbaWabbV$ used
XdaaVlabT$ va
fZaaYZabX$ vang
jaXXZYYac$ vao
aedYeYZaV$ vay
fhYYVXaaa$ ve
bgYYkdWXR$ vi
fXZaZabbX$ vitamin
cfYWXefbS$ voi
fXaaZaaaX$ vong
dUYZgXZZe$ w
XhZaYaaaY$ wages
jVYYWXaaf$ was
kWZZZZbaX$ went
hWZbUebbW$ were
YaZYaaZbg$ whats
iYaaYZabX$ why
gYaaYYbaY$ wine
eZXZjWZZZ$ with
cgYYeYaZV$ worth
ijZaUZbaR$ x
kbZZWdZaU$ xang
lVbaYZaaW$ xe
iWaaYZaaY$ xoi
gUaaWYabf$ xong
fYYYdZaZY$ xx
gfWXYWZbd$ yesterday
QShhWXjXg?
QShiVWjXg? .
ZXdYbYYZg? @correcting
aXdYbYYZg? no
dfXXWbYZe@alcohol and going out #
haWXcgYWZ@alcohol and going out $
dZVbecZTd@alcohol and going out .
cUZadYaae@alcohol and going out @buying
gVaafYaaW@alcohol and going out @clothes and shoes
fXaaYYZae@alcohol and going out @family
dXaZgYZZa@alcohol and going out @games music and films
dddWYceYT@alcohol and going out @giving money
XfZaXZaeY@alcohol and going out @refunds and paybacks
deaZcXeWU@alcohol and going out @times and dates
XfZaXfaaY@alcohol and going out @wages and income
WhaaYabaX@alcohol and going out @work done for others
fWaaYYaad@alcohol and going out and
jUaaZabbX@alcohol and going out for
fWaaZaaaY@alcohol and going out n
hWaZZabbX@alcohol and going out ngo
eXZZYhaZX@alcohol and going out of
iYfZYYZaV@alcohol and going out voi
ZbUZkWVYi@asking #
egXZiTVVc@asking $
TUdiVXhad@asking .
YbUjWYhZa@asking ?
UVfhTWhbb@asking @asking
baeZUXbea@asking @bills phone and internet
YYeYZbYYf@asking @buying
dYfeZVaXa@asking @car fuel and parts
ZYYaeafcU@asking @correcting
UWjYYegYX@asking @deleting
YcceVXXZh@asking @drinks
hWYcYZYab@asking @electronics
XXbbZZgbZ@asking @family
XZbhYYcYb@asking @feelings and greetings
hTZXWccZf@asking @friends and flatmates
gUdiXVZXa@asking @games music and films
ZhfcUbcYU@asking @gifts and occasions
eVheZYZYW@asking @giving money
XYfdadTXf@asking @health and units
icXXVcYba@asking @household things
bdccTaZWd@asking @insurance taxes and fees
aXfiUXcVd@asking @loans and debts
eVedbVUYf@asking @meals and snacks
dbgXWcXYa@asking @medicine and doctors
cYfaaZdZU@asking @people and firms that pay
bedaUVcdY@asking @people one pays
eZbcWcfYT@asking @pets
bbhfaVUXa@asking @rent and housing
bTZgcXdXc@asking @repairs and services
ZbbiZYYYX@asking @savings and investments
WehXaXbYb@asking @selling and takings
VUehdYeXZ@asking @times and dates
UZfdXUfac@asking @tools and materials
eXiZYYZZX@asking @transport
VbfbZaZbZ@asking @travel
dVieaaZXV@asking @wages and income
bVZebbYXe@asking @weather and sport results
WSccVdded@asking @wishing and planning
eafbVXaZZ@asking @work done for others
ZdUXaccXh@asking a
XZaaZZaag@asking about
ZYfVZajZX@asking add
ZYeYcgXZX@asking added
ZZXeZaWag@asking afford
XWlcXbVcZ@asking all
ZZZZZZYah@asking an
XZYZYYeah@asking and
ZZYZYajaY@asking as
XaXdWbZZi@asking at
abYhZaYaY@asking bad
dUeZYXbYf@asking ban
iYWacYYZc@asking bang
XXcXhYZZe@asking been
YYWhYaabd@asking better
dZXWXbhXc@asking biet
ZXhbZZYaa@asking bua
gWZaaZabZ@asking but
YYYfYaYae@asking by
gXXfYYZaa@asking ca
YYmYZXYbY@asking cac
YYZahZbZZ@asking cash
ZZcZZZZZf@asking chuyen
YcZZYZaaf@asking clean
XeZZYZZZf@asking closed
YVeVagXdd@asking co
efeXaYYaU@asking cong
XXZZefZZa@asking counted
aYZhabZaW@asking cu
aZYgYZYZd@asking cut
XYZYZaabj@asking dai
YZYgZcXXc@asking dang
eTdWceXeX@asking dau
gYZaYZeZX@asking day
XcWZgWjWa@asking de
aZbcUfdYY@asking di
YZYcfYfZW@asking dollars
gYebXYZaX@asking don
WXbfYZYaf@asking dong
WcaWVdgeZ@asking dont
WYZcYaaah@asking down
XYaaZaabf@asking drank
gWcZcbZZX@asking e
ZZhYZZZbY@asking everything
ZYXYZZfag@asking excel
YZZZZZZah@asking failed
XXaggUdcV@asking for
ecXXZgbYX@asking free
UbdeecWZW@asking from
YYcWbcalS@asking ghi
YZhcYbZZX@asking gium
WXVdXjdXd@asking go
ZaYfYaeaX@asking goes
ZZgZYZZbb@asking goi
WYYeYYbbg@asking going
bbYaZZgZY@asking happens
ZccfXXbaW@asking he
jXaaYaaaX@asking helped
dfXXYYhYX@asking here
aZbgZZYaX@asking hien
ZaYYYejWX@asking hieu
aagYaZYbY@asking ho
YaYgaaabY@asking hoc
ZZiYYaYbY@asking hom
aZehZaXaV@asking hon
XeYgZZYaY@asking hop
WYeXZZYai@asking if
VWbcdcadY@asking in
bXYaVZgcd@asking it
XcXdVadea@asking ko
VXhXfYWZg@asking la
ZXdZYZaag@asking lan
YbZZVgYZg@asking lay
dWWkZXWac@asking left
WhZacZaaX@asking let
aaYYZZYlX@asking luu
YYeaVdYfY@asking ma
VWfcYWhWe@asking me
TfcdcWYXe@asking minh
YWegfYZZV@asking money
ZXdhVabcW@asking my
cXefXYYaZ@asking nam
YXedaadaV@asking new
fYYYZZYYg@asking nghi
fZYaYdZZa@asking nhu
YZkZZYXaZ@asking nhung
XYZZZYccg@asking noi
dZXXWbaha@asking nua
YZaZZZaag@asking number
VZfkaVaYX@asking of
YYZaZaaah@asking offered
ZZaZYaYai@asking old
ZTcdheVYZ@asking on
ZagYaaZbY@asking ones
cTcVhdYZb@asking only
bXYgWXZYi@asking out
YZgdYZYZa@asking over
aaYfaaZaY@asking per
XXYZieYeV@asking phai
WReahfgWT@asking put
XcahZaZZX@asking quy
XZgWXeVYi@asking ra
ZZXYYZfZg@asking ranh
XZaafaabY@asking read
WZaaXaaai@asking reduced
YWejVfWYY@asking roi
ZXYZiYYdb@asking said
eZYZYYkZW@asking say
XYhUXcgZa@asking see
aaZYbafYY@asking start
XcedWXfYY@asking t
WWdiWYbYe@asking ta
XYYgXZdac@asking tai
XWaaaZbah@asking takers
ZaZYZZdfY@asking talking
agZaYacaX@asking tay
bbiZZZWaX@asking ten
gfYYYZZZY@asking than
WZdfVdWfX@asking that
TWhfXYebZ@asking the
YZXfYahZV@asking theo
beabVZkYU@asking there
YZbYXZfZd@asking things
cXZagZaaX@asking three
aZfacZYZX@asking thu
YZYYeYYgZ@asking thuc
VWgjYYWac@asking tien
ZaYYaaYYi@asking time
iXSaSZnYb@asking to
WZfcVXWfe@asking toi
WYaZWZaal@asking too
cafbWcZZV@asking took
ZZXfaabbY@asking tram
YYkXYadaX@asking tren
ZZWhZaZbb@asking trieu
aXfhXZWaY@asking tu
XXXZfYhZc@asking two
ZbYYZajZX@asking type
XYeYgfYZV@asking typed
YdfXaYYab@asking under
ZZccYZgZW@asking use
XYfcWYgYa@asking vay
YgZWXaaad@asking ve
ZdZWeYjWW@asking voi
iXZZaaaaY@asking washed
WXggXdZaX@asking we
gWegXYYaW@asking went
WWYYeeZag@asking wish
XYcWeZjYV@asking write
YZeYfaZaY@asking written
WWYYjddaX@asking wrote
bSYXeegVd@asking you
aaYXaaXZj@asking your
YagaZXgZW@asking z
gaZZabVab@baby things
hVYfZYaaa@baby things #
ibZXZeWXY@baby things $
fbefSaWWc@baby things .
ZUZcfYYec@baby things @asking
jXZZYZaaZ@baby things @baby things
gZZZXdbZW@baby things @family
iWaaZZaaX@baby things @games music and films
YXcaYZaag@baby things @health and units
hVdXWYadb@baby things @times and dates
hZYZYaaaZ@baby things for
WXaaaaaag@baby things nang
XYZaiaaaY@baby things to
WfZZdZaaY@baby things went
WmaZZWaYb@benefits and allowances
YoYYcZZYU@benefits and allowances $
fZfdWZYZW@benefits and allowances .
VjaaYaaaY@benefits and allowances @benefits and allowances
XjZZYaabX@benefits and allowances @giving money
WgaaZaaaZ@benefits and allowances @health and units
cfZZXaabX@benefits and allowances @receiving money
UhXcXYgaa@benefits and allowances @times and dates
VhZaZaaaZ@benefits and allowances @wages and income
XgaaZaaaY@benefits and allowances first
WgaaZabaX@benefits and allowances ki
VbaaXabbf@benefits and allowances ve
gZXWcdXYc@bills phone and internet $
eReddZXYb@bills phone and internet @asking
iTdaZbXYa@bills phone and internet @bills phone and internet
gWaabaaaX@bills phone and internet @car fuel and parts
WWZcVdabi@bills phone and internet @clothes and shoes
YVZabbYcg@bills phone and internet @correcting
YaZZYgeZY@bills phone and internet @deleting
daXYXZZah@bills phone and internet @feelings and greetings
ZVZagdaaX@bills phone and internet @gifts and occasions
XedYTYfZc@bills phone and internet @giving money
hVXdWZgaX@bills phone and internet @health and units
TiZZXYaag@bills phone and internet @people and firms that pay
gbZWYafZW@bills phone and internet @receiving money
ViZZYYabb@bills phone and internet @refunds and paybacks
bVagYaabY@bills phone and internet @rent and housing
fYdZZZZaZ@bills phone and internet @shops and brands
eVVdYedYb@bills phone and internet @times and dates
kVXXdabbW@bills phone and internet @tools and materials
UhdZXbYYd@bills phone and internet @wages and income
jYYXcZbbV@bills phone and internet @weather and sport results
YUiVgcXYb@bills phone and internet @wishing and planning
iWaaZZabX@bills phone and internet and
aXZZZaabf@bills phone and internet ca
fUbhVYYZd@bills phone and internet for
XaZZYabbg@bills phone and internet goes
fWccXccZU@bills phone and internet in
WXaaiaabX@bills phone and internet la
ZZaZYaYag@bills phone and internet len
XgZaZZaaY@bills phone and internet money
XaZZZZaah@bills phone and internet of
XfZaYcabY@bills phone and internet r
fWZaXYbYh@bills phone and internet roi
jVZZYabbY@bills phone and internet t
XZaahaabX@bills phone and internet thanh
fYaaYaaaY@bills phone and internet token
hXaaZZaaX@bills phone and internet voi
hXaaYabbW@bills phone and internet went
gcXWgbXYY@buying $
VcYZYZdag@buying ?
XahWaXdYc@buying @asking
eWaaXZaaf@buying @baby things
hUeYXdZZZ@buying @bills phone and internet
fZYZVZZaf@buying @buying
fScdWcYZd@buying @car fuel and parts
fdaYZZYYZ@buying @clothes and shoes
aVaYibdYX@buying @correcting
gVeYVZYbd@buying @cosmetics and hair
aXWYcgfYZ@buying @deleting
dXYdVWaaj@buying @drinks
dUcZVdYag@buying @electronics
gXZXgZaYW@buying @family
gXaaYaYaa@buying @friends and flatmates
cbaaVdYab@buying @gifts and occasions
aaeafZYYV@buying @giving money
gXeVYaXZd@buying @groceries
iTaYdcXZZ@buying @hobbies and garden
ZhYZdXZZa@buying @insurance taxes and fees
hbZYTXYZh@buying @meals and snacks
hWabZaabY@buying @people one pays
daZaYXZYf@buying @pets
ZfaaZaaaX@buying @places
ZZYdbbcVd@buying @receiving money
TlZZXdcaV@buying @refunds and paybacks
eXeWVfYZc@buying @rent and housing
ccYXaZYZg@buying @repairs and services
hYdXZcaYY@buying @savings and investments
hWYaZZabb@buying @shops and brands
fWYcZYXag@buying @sports
hXaaZZaaY@buying @subscriptions
XbhbVcXYc@buying @times and dates
fWZZXYbae@buying @transport
hWYaYZYZf@buying @travel
WhXcZbcXa@buying @wages and income
VebZYVecc@buying @weather and sport results
ZYZVacdcb@buying @wishing and planning
eSXZcaZah@buying a
fVYYYYfca@buying and
aXZbZZaZf@buying bi
ecXZUVYff@buying cai
fXaaZaaba@buying cap
bWZZgZeaW@buying chung
dXYZXZdag@buying co
jWaacaaaU@buying con
VWYaeeZYf@buying dau
cYgWcXYZc@buying for
YdiWYYdaW@buying from
dYXaXfhYW@buying ghi
ZaaaYaiaW@buying hieu
gXZaYaaaZ@buying hoc
XZcagZaaX@buying hom
dZgdWXYZa@buying in
ZZjZZaYaY@buying j
hUaaZfZYX@buying mau
agXZcWZab@buying my
hYYaZaaaY@buying myself
WgZeYZYZc@buying nay
fYZaZaabX@buying new
YajYZaYbW@buying nhung
UeZaWXcYk@buying noi
acYZXgYcX@buying nua
eVfZdYWZc@buying o
gcZaXXaZa@buying of
ZdhXbXYYa@buying on
ZaYaWYbZh@buying qua
ZYaagaZZa@buying says
edXYTZeWf@buying sua
YZaaaXaZh@buying thanh
edbcUcWXb@buying the
cWXYeZhaY@buying tien
VeeYdYcZY@buying to
gWYZdZaaY@buying ung
hWaaZZabY@buying ve
YXYaYYegc@buying voi
XXfYYZaaf@buying with
XaZZXaZZk@buying xe
jbWWXcYYc@car fuel and parts $
TaeagYVXg@car fuel and parts @asking
YefXaeXYX@car fuel and parts @buying
jaYdWcZZU@car fuel and parts @car fuel and parts
ZYcXYfeXa@car fuel and parts @deleting
bZUfYaXcd@car fuel and parts @giving money
dWaZWZbbf@car fuel and parts @hobbies and garden
bfYZWcaZZ@car fuel and parts @household things
hYYZdZcaV@car fuel and parts @loans and debts
fbYYWdaZa@car fuel and parts @places
ebXfVXYbc@car fuel and parts @receiving money
WgZZbbZZb@car fuel and parts @refunds and paybacks
XWfXcfYYd@car fuel and parts @religion and donations
hTfXbYZZa@car fuel and parts @repairs and services
bVZdZdaXc@car fuel and parts @times and dates
YTfUeccZd@car fuel and parts @wishing and planning
fWaaYZbab@car fuel and parts again
gecZXYabU@car fuel and parts and
eUYZYZbbg@car fuel and parts at
fXaaZaabY@car fuel and parts cho
gaaaYZaaW@car fuel and parts cu
hWaaYaabX@car fuel and parts dap
fYZZXgZYa@car fuel and parts di
iaYgVYaaU@car fuel and parts for
gYaaZabaW@car fuel and parts hut
ZWZYZZabj@car fuel and parts ky
fXhXeaXZU@car fuel and parts la
gXaaYabbX@car fuel and parts man
cgaaXZaZX@car fuel and parts moi
WgZZdZaaZ@car fuel and parts n
eXaagZaZV@car fuel and parts nua
ZZXgZdaaY@car fuel and parts of
fZYZXdZfV@car fuel and parts roi
ibaaXabZW@car fuel and parts sau
VfaZYYaad@car fuel and parts space
ZafYaaZaZ@car fuel and parts stops
bYfYYaabY@car fuel and parts stuff
WYaahZbbX@car fuel and parts thanh
hXaaYZbbX@car fuel and parts ve
fUXYcdZZc@car fuel and parts wash
lVaaZaaaV@car fuel and parts xe
gdYYaaXWd@clothes and shoes
kbXXYaYYb@clothes and shoes $
bdaZZYWXh@clothes and shoes .
cbbZdZVXf@clothes and shoes @asking
YZZaXZaah@clothes and shoes @bills phone and internet
hbYcaYYZX@clothes and shoes @clothes and shoes
iXabYZbaW@clothes and shoes @cosmetics and hair
cYZZZhZZY@clothes and shoes @deleting
ZfYYZZaab@clothes and shoes @games music and films
YhZZfYZaV@clothes and shoes @groceries
fTZXbcYae@clothes and shoes @health and units
ZcXYYZabg@clothes and shoes @meals and snacks
cgXbYaYYa@clothes and shoes @times and dates
hYccXZZaV@clothes and shoes @wages and income
gacWbaYYZ@clothes and shoes @wishing and planning
gcZZcYZaV@clothes and shoes and
bfaaYYZbY@clothes and shoes at
hUaaXbbba@clothes and shoes cong
XiZZYZabZ@clothes and shoes cu
dcZZXhaYW@clothes and shoes di
WZaaaZZag@clothes and shoes do
XcZZdgZaW@clothes and shoes doi
acZYYYjaW@clothes and shoes du
hYcYVXZae@clothes and shoes for
eVbcWdYZc@clothes and shoes in
cXaYgZabX@clothes and shoes la
WhabYZbbX@clothes and shoes lay
fYaaZZaaY@clothes and shoes n
afZZXYZZf@clothes and shoes of
iUaaZaaaY@clothes and shoes phong
hXaaYaaaY@clothes and shoes resoled
YgZZYdabW@clothes and shoes roi
bYZZXZaaj@clothes and shoes size
VbcXbcZZe@clothes and shoes so
YYaaiZbbW@clothes and shoes thanh
XaYYiZZab@clothes and shoes to
gYabYbaZY@clothes and shoes two
cXZZZaZag@clothes and shoes with
WVWYjbafa@correcting
WeXXmZZWa@correcting #
ZaYbsTYTb@correcting $
TWaYgYeeZ@correcting .
UWaZjXZeb@correcting @alcohol and going out
UYZecdbYd@correcting @asking
YYaagZZeW@correcting @baby things
ZXZahYZZb@correcting @bills phone and internet
jUXYebacV@correcting @buying
cVaZidYXZ@correcting @car fuel and parts
XWbVebalW@correcting @correcting
WYZejZaaV@correcting @cosmetics and hair
VYZXagYhZ@correcting @deleting
RbbboYbZV@correcting @drinks
cZWVcdeeV@correcting @feelings and greetings
cgZZfWaXW@correcting @gifts and occasions
XaaaYaWbi@correcting @giving money
TUYcjfaaa@correcting @groceries
bVYYYdXhd@correcting @health and units
YYaaiZaaY@correcting @hobbies and garden
gbaZbaYWa@correcting @household things
TTZZqebXY@correcting @meals and snacks
YYZajYZZZ@correcting @medicine and doctors
ZVeYhXXbc@correcting @people and firms that pay
VgWaZcZWh@correcting @receiving money
eXaZgZdYU@correcting @rent and housing
XYYYfYdgW@correcting @savings and investments
YaYZfbXWg@correcting @school and books
fZaabZaZX@correcting @sports
iYaaUYYiW@correcting @subscriptions
VWXYiXfhX@correcting @times and dates
ZdVcacabZ@correcting @tools and materials
WWZcjYYZe@correcting @transport
YUbbfcUcd@correcting @wages and income
XbcbfWbWa@correcting @weather and sport results
YVbVedaiX@correcting @wishing and planning
RaZYkaicS@correcting a
ZaZZgZcZY@correcting an
iYbaVZYYd@correcting anh
YYfZgZZZY@correcting been
eYZaYXZZf@correcting but
WbYZgYaZd@correcting ca
fWYYXXbcf@correcting cai
aZZZfYhZW@correcting co
XYabgaabY@correcting con
YXZZfaYjV@correcting di
ZaaagZaZX@correcting dollars
YZaaWbYnW@correcting dont
lXYaWdZdT@correcting ghi
XZablZYYX@correcting gia
YZZafZaaY@correcting gium
YZaaYZaZi@correcting het
YZabfZaaY@correcting ho
aaaaXYagZ@correcting hold
YdZZgYbaW@correcting hom
TVYZoYdbY@correcting it
YXaajYZeW@correcting its
VYZZjYcXc@correcting la
WYaajZaZa@correcting lai
XaaZYacZf@correcting language
YZaaXYakX@correcting leave
YaaaYZcYg@correcting mat
iaaaVaZaX@correcting may
WWVlcbaVe@correcting minh
fYZZXZdeX@correcting money
ZZaZkYaYX@correcting muc
bVWWaZcfg@correcting my
eYYYfYbaY@correcting of
WYaajeZZV@correcting phai
YZZagZaaZ@correcting qua
YZfajYXXX@correcting roi
YWYYnfcXU@correcting so
ZaaaYZZkX@correcting stop
YaZahaZaY@correcting stuff
gWZaaXYXg@correcting ten
ZYaagYaaZ@correcting thanh
ZWYYgaYgZ@correcting that
ZZZabgZbX@correcting thats
cRYXkdbbW@correcting the
ZaaaWZahY@correcting thoi
WZYefbbVb@correcting tien
caXYcZaVi@correcting to
WXYaeZZZi@correcting way
VXbbeZaYf@correcting xiu
ZZaaWdagW@correcting y
gbZXdaVXb@cosmetics and hair
ffXZaYYaX@cosmetics and hair #
kYZXcXXYc@cosmetics and hair $
cWdZgWXZc@cosmetics and hair @asking
faeYWeYaV@cosmetics and hair @buying
XiaaYaaaX@cosmetics and hair @correcting
hYaaWZabZ@cosmetics and hair @cosmetics and hair
ahXbfXWZZ@cosmetics and hair @giving money
kVbaYabbW@cosmetics and hair @household things
aWgZXZaad@cosmetics and hair @medicine and doctors
eYgaXYaaX@cosmetics and hair @school and books
gXdaYZabX@cosmetics and hair @shops and brands
aaZgYZaaY@cosmetics and hair @wages and income
gYcZXYaab@cosmetics and hair and
YXZaYaabg@cosmetics and hair at
dYZaYhZYY@cosmetics and hair di
fbaaXZabX@cosmetics and hair for
gXZZdZaaX@cosmetics and hair thai
XZZagdaZX@cosmetics and hair to
XYZaZZbbg@cosmetics and hair turned
hXaaYaabX@cosmetics and hair voi
VTcVakbhW@deleting
aZeaZfbUY@deleting #
cXfWYkWTd@deleting $
TSdZWgcmY@deleting .
VWbZdlYbW@deleting @alcohol and going out
ZabcabahQ@deleting @asking
bYYZahaaY@deleting @baby things
ZWbZbiYXc@deleting @bills phone and internet
ZWbYgdYXa@deleting @buying
XXeXfgYWZ@deleting @car fuel and parts
YZaYefYXa@deleting @clothes and shoes
dXZadhYXX@deleting @cosmetics and hair
TYUcTrZhW@deleting @deleting
WXdZcmZXV@deleting @drinks
TXbZUiXch@deleting @family
YWbYTfcjY@deleting @feelings and greetings
ZWacbiXXa@deleting @games music and films
bYeXffWVa@deleting @gifts and occasions
VbaXchbdU@deleting @giving money
YTcYZgcbb@deleting @groceries
WYcZaiaZY@deleting @hobbies and garden
ZZbaYhYXc@deleting @household things
eWZZccgYV@deleting @loans and debts
TVbYekYUg@deleting @meals and snacks
ZXXYgbZXh@deleting @medicine and doctors
WYYZchYeW@deleting @pets
ZbbWadedT@deleting @receiving money
WXZZdgZdX@deleting @rent and housing
XcaZgeYXY@deleting @savings and investments
dYXafhZWV@deleting @school and books
ZWbahcZaW@deleting @shops and brands
dXeZWgZYY@deleting @sports
VXbXcjcZY@deleting @times and dates
ZbbXVibcW@deleting @tools and materials
cWZZhdZaV@deleting @transport
bYWZhZYdY@deleting @travel
hZcWXeabU@deleting @wishing and planning
YYaaZdZgX@deleting about
aaXZZiaYZ@deleting all
aZZbXhZZZ@deleting bot
ZZZaZhZZZ@deleting both
UbYbWkYhW@deleting cai
WVgaVaeYh@deleting co
XXZbXZZbj@deleting con
dZYZYchZX@deleting cu
XXhZdfYYX@deleting cuoi
XbbZWbYhc@deleting da
ZbYaYhZZZ@deleting dau
YfbZWXYhY@deleting de
YYYZbgYfX@deleting di
YZXahdYbW@deleting do
ZaXZZjaZY@deleting everything
ZWgXcccdU@deleting for
YZjZYcZaY@deleting from
YZYaYhYeY@deleting ghi
XYfZdbZaY@deleting hom
ZYXZWmXkT@deleting it
aaaaZXZgZ@deleting lenh
XYYXYbYfj@deleting me
YZZaZgaaZ@deleting mine
ZbZaZkYYW@deleting minh
bYhZXbYZZ@deleting moi
WZWYXeXbl@deleting my
YZWZjbZYc@deleting nay
WZdXXieYZ@deleting of
WeYaXjcZV@deleting one
gXZbYiaWV@deleting ra
dbfXWedXU@deleting roi
iZabZWZZZ@deleting seo
bbYYaZgZY@deleting something
ZWaYYlWjT@deleting that
TUbZTvbZY@deleting the
ZYgZZcZaZ@deleting tren
XbgYZZaZb@deleting tu
YZXZigZWZ@deleting vua
YaZaZgZaZ@deleting with
mYabZTYYa@deleting xam
eeXXZXZZf@drinks #
hXXXceYYZ@drinks $
dbZbbcVUe@drinks .
WaZdgcWXb@drinks @asking
gZYZaYZaZ@drinks @bills phone and internet
YfcXYZaaa@drinks @buying
VbYdeZZdY@drinks @correcting
XVZdgZaab@drinks @family
WfZYbYZYf@drinks @health and units
fXaaZaaaY@drinks @meals and snacks
bdWZXaZbg@drinks @medicine and doctors
aXaZYbbZg@drinks @places
WgZZbZbaY@drinks @wages and income
XXZZYdaai@drinks @weather and sport results
dXfXWcZXf@drinks @wishing and planning
YYabYhaZZ@drinks di
iVaaYZbbY@drinks for
fXaaYZaaa@drinks leo
fYaaXZbbY@drinks n
YfZZXZabc@drinks on
WYaajZabX@drinks thanh
WYaahZZab@drinks to
caYZYZZah@drinks tu
mUaaYZaaW@drinks voi
fYaaYZaaY@drinks w
gbYWYcZYc@electronics
jcXYcaWZX@electronics #
mZZXWYXYd@electronics $
acaZWYZag@electronics @family
fXaaZaabX@electronics @medicine and doctors
cXaaYfbaX@electronics @people one pays
cbZZXXgeU@electronics @receiving money
WgZaXdaaZ@electronics @refunds and paybacks
edaXUfWYd@electronics @times and dates
iZbaWaaaX@electronics case
XZaaZaaaf@electronics con
TjZaYZYad@electronics cu
gXaaaaaaX@electronics ki
XZbahZaZW@electronics la
XYZaZaZai@electronics open
gWaaaaaaY@electronics with
bcWVdWdZg@family #
heXVdWYZc@family $
gadYWfZZU@family @baby things
fcYZWYdaZ@family @bills phone and internet
adccUXYZf@family @car fuel and parts
QcaZdcdaa@family @correcting
cbXXagadU@family @deleting
ZfZcfXZZT@family @drinks
TfbXYeYeZ@family @electronics
UlbaXabYZ@family @giving money
eaXcUaYbd@family @health and units
fXZZZYZbc@family @insurance taxes and fees
gbYYWXaZf@family @meals and snacks
fYbZbbXZZ@family @medicine and doctors
gXcWcbYZa@family @places
aaZXdWaYg@family @receiving money
YfWXZWfgY@family @refunds and paybacks
VZbZfcXZc@family @repairs and services
gafZWXZZY@family @school and books
gaaZXabaW@family @sports
gUZYeaZaa@family @transport
ccWXUfdYc@family @wages and income
XUabecbWf@family @wishing and planning
gZZaaZZbX@family @work done for others
abYbZWXcf@family a
hcZZZYaaX@family and
YXaaZaaag@family arrives
cVZZXZabi@family at
dcXcbZXeV@family ban
VaaaYZaah@family bao
gbaZYZabV@family ben
gXZZYZaab@family bung
WfZYXZdZe@family ca
ZZZZaagZY@family cach
eXZYagaZX@family cai
XZaaZZaag@family called
XXaZaaZai@family cao
bfZZXYaba@family chin
dTeWcbcXc@family co
VeZZXYaah@family cong
XYaaYaabg@family dem
gYdXVbZYd@family di
XSZZaYdYn@family doi
WkYZgbZZT@family dua
WkZaZZaaX@family dui
XfaaZZbbY@family finally
UTdXfdbea@family ghi
fYZdWZZac@family gia
fXaZXYaaf@family giu
UkaaXZaaY@family goi
ZjdYWYZYa@family gui
XXZaaXbbi@family hasnt
XXbgYZZbc@family het
fWaaZZbba@family hoc
WWZYYZZfk@family hoi
gdhZWXYZW@family in
fUYdeYZZa@family lai
iUYceYfXV@family lam
agZZZZbbW@family ly
bWZaZZabg@family mac
fUZcXaYZg@family minh
eYgYYZZaX@family mo
bhbWWYZZe@family nam
YdYZYZYZi@family ngoan
XhaYXeZcW@family no
bibZXYYaX@family o
iWaaZYbbW@family out
cYZcWYZag@family phai
YjYZXZebV@family put
YZaaafaaY@family sees
VjaaZaaaW@family slipped
UYWbfbdXf@family so
XgdZaXaZa@family tam
XTfcVZZaj@family thieu
WhaaXdaaX@family thin
daXiYXYYb@family tien
fTYYdcXXg@family to
aVeYcZYae@family toi
dZYXXZYYk@family tram
VWZZdZbai@family turned
ZaaZaZfaY@family use
aXZZWhXXi@family vao
aWWefXfXa@family voi
hbZaZZaaW@family with
WgaaZaabX@family x
jWaZZZbaZ@family xin
ZaZYbZYbf@feelings and greetings
iaZebWUXb@feelings and greetings #
dgaWcaXXZ@feelings and greetings $
XYaZcYYbh@feelings and greetings .
ZZgYXZaZd@feelings and greetings ?
YZebTaeXd@feelings and greetings @asking
XgZZZZZba@feelings and greetings @benefits and allowances
fdZZXYabY@feelings and greetings @bills phone and internet
bVXYdWWgj@feelings and greetings @buying
RSWfnWciW@feelings and greetings @correcting
YZTaWjXiZ@feelings and greetings @deleting
gdaaXYbaW@feelings and greetings @drinks
adXXaaXbf@feelings and greetings @family
aYWVWefTn@feelings and greetings @feelings and greetings
ZfcZaVeVc@feelings and greetings @games music and films
XXZZYgZad@feelings and greetings @hobbies and garden
gYaaYZabX@feelings and greetings @insurance taxes and fees
iaaaYXaZY@feelings and greetings @meals and snacks
ZfXdVaXca@feelings and greetings @people and firms that pay
fVZaXYZbg@feelings and greetings @people one pays
fdZZYZaaW@feelings and greetings @places
ZdVedXdcU@feelings and greetings @receiving money
cbXdZWZgY@feelings and greetings @tools and materials
kZabXXaZW@feelings and greetings @transport
dbXXVciXa@feelings and greetings @travel
ehXXTdZZa@feelings and greetings @wages and income
YbXecXZYf@feelings and greetings @weather and sport results
ZbXYcYYZi@feelings and greetings @wishing and planning
hXYYdYYYd@feelings and greetings a
XYdYYaaag@feelings and greetings and
YYZZYaaag@feelings and greetings at
ZXZaXZbbh@feelings and greetings but
dZZZYbZfX@feelings and greetings dont
WdZaaZYYg@feelings and greetings dung
bdYYVcYWj@feelings and greetings for
ZaYYXYaYm@feelings and greetings ghe
XYZZYaeag@feelings and greetings gia
VVZZYZfak@feelings and greetings han
cXZZfbZYZ@feelings and greetings it
feZZYZeZT@feelings and greetings ky
XXYYgcdZZ@feelings and greetings la
YZZZZZZbh@feelings and greetings lam
kUZcXYbbZ@feelings and greetings minh
YYZZdaZaf@feelings and greetings nam
XVhYdYZZd@feelings and greetings nay
faYYYYZae@feelings and greetings new
ZZaYZaaZh@feelings and greetings nhieu
iYZaYZbaX@feelings and greetings note
iWXYbYZcb@feelings and greetings of
ZZZaZYZZj@feelings and greetings one
XfaaZZaaY@feelings and greetings part
ZaXXWZZWr@feelings and greetings qua
ebXcWXZgX@feelings and greetings roi
gZXXYZdXd@feelings and greetings so
aZZZYhaaY@feelings and greetings take
chXYWYYZf@feelings and greetings tavi
WZZYXbZci@feelings and greetings that
XYaaYYaYk@feelings and greetings thats
gbYYZWYZe@feelings and greetings the
XZZbaZYZi@feelings and greetings there
ZaaaYaagY@feelings and greetings thoi
leZYVYZaY@friends and flatmates $
abUcXabbf@friends and flatmates .
cUaZababd@friends and flatmates @asking
XiZaZYZaa@friends and flatmates @buying
afaZZYeaV@friends and flatmates @car fuel and parts
WfZZYZXdc@friends and flatmates @electronics
cfaYYdaaV@friends and flatmates @family
RiZZcecYX@friends and flatmates @giving money
gXYbaacYX@friends and flatmates @loans and debts
cXYaXYaZi@friends and flatmates @receiving money
VlaaYYbbW@friends and flatmates @refunds and paybacks
VibaZaabW@friends and flatmates @rent and housing
XVaaZaaaj@friends and flatmates @selling and takings
fTXdWgXYg@friends and flatmates @wishing and planning
YYaaaZaag@friends and flatmates called
gaaaZZaaW@friends and flatmates for
XgaaZaabX@friends and flatmates ha
ZYZZZaYbh@friends and flatmates la
gXaaYZabY@friends and flatmates my
aZYZaaYag@friends and flatmates ten
XfaaaaabX@friends and flatmates took
gbZYZWYZe@games music and films #
mgZWWZYYV@games music and films $
iWaaZabbX@games music and films @alcohol and going out
fbbZYZaaX@games music and films @buying
aeYXchYXV@games music and films @deleting
fWdZZaabX@games music and films @drinks
cbeXXgYYW@games music and films @family
iaYZWZZac@games music and films @games music and films
ZiXYZaabY@games music and films @gifts and occasions
ebcaVbXZc@games music and films @giving money
YdXfVeYaa@games music and films @groceries
XefXXYZZf@games music and films @health and units
bVZdWZZah@games music and films @household things
XhcYYZaaY@games music and films @insurance taxes and fees
bXXXfZZaf@games music and films @places
YgcdXbYZW@games music and films @receiving money
gXaaaaaaY@games music and films @subscriptions
ZahdUbbXX@games music and films @times and dates
TgdaabYYc@games music and films @wages and income
VfdccXXZa@games music and films @wishing and planning
ZYgcZaYbX@games music and films all
gWZaaZabZ@games music and films but
WZYaXaabj@games music and films co
YZaZaiZZY@games music and films di
hWaaZaabY@games music and films elixir
ZZfXaaabY@games music and films everything
gVXhYZaaY@games music and films for
YgaadYaaW@games music and films im
fXeYZZaaX@games music and films in
YVgdXdeaU@games music and films me
VgecYXYZb@games music and films my
abdeUbZZa@games music and films on
hXaaYaaaX@games music and films set
XYaaYaaai@games music and films starts
YXYaZZZbj@games music and films tai
VciVeYYeV@games music and films the
YfYZbYYZe@games music and films to
WYXjaaaaa@games music and films tu
daVWgYYZf@gifts and occasions #
igWZVdZZW@gifts and occasions $
ZcdWXXZag@gifts and occasions @alcohol and going out
hYZZYZbbX@gifts and occasions @baby things
bcfcXYZZW@gifts and occasions @buying
cZYZgaZXb@gifts and occasions @correcting
hacXcaZZU@gifts and occasions @family
fbZYdYaaV@gifts and occasions @friends and flatmates
gdYWYdcYW@gifts and occasions @gifts and occasions
fabebVXaW@gifts and occasions @giving money
VjcbaYZaW@gifts and occasions @health and units
bUdZdeaaX@gifts and occasions @insurance taxes and fees
hXZaZZabX@gifts and occasions @loans and debts
iZZaZYbbV@gifts and occasions @meals and snacks
ZfZaZZbbX@gifts and occasions @places
ZiXcWXaab@gifts and occasions @receiving money
afZZYabbY@gifts and occasions @rent and housing
TcccgZaaW@gifts and occasions @selling and takings
fYaaZabbY@gifts and occasions @shops and brands
dUZYfZbbb@gifts and occasions @tools and materials
gaZYYYbZa@gifts and occasions @weather and sport results
WfYcYdZaY@gifts and occasions @work done for others
WgZaYZaab@gifts and occasions at
ZfZZbYaaY@gifts and occasions ben
iXaYaXZZc@gifts and occasions for
VkZabYaaV@gifts and occasions from
dXYXfYZad@gifts and occasions la
gXYYcYZZd@gifts and occasions me
VdYYYZabh@gifts and occasions minh
aidWbXaaW@gifts and occasions money
XYYfYaZaf@gifts and occasions nay
XgaaYcaaW@gifts and occasions of
fXZaZabbY@gifts and occasions reader
YYeZhYabW@gifts and occasions so
YXZaiYbbY@gifts and occasions thanh
aYYYgddZU@gifts and occasions to
XXdcYZYaf@gifts and occasions tu
eiVVaZXYd@giving money $
aUbabcccX@giving money .
YYYhZYeZZ@giving money ?
edYdUeYXa@giving money @alcohol and going out
VaggbZYaV@giving money @asking
dcZcVaYYd@giving money @baby things
aaZZXZaag@giving money @benefits and allowances
bYcaWZZYh@giving money @bills phone and internet
daVdbZeZW@giving money @clothes and shoes
fcXbVYZad@giving money @correcting
WYXUkhXdX@giving money @deleting
cTWdXdcZe@giving money @electronics
hZbbaYXYa@giving money @family
becWSabdd@giving money @feelings and greetings
faXfXaXZZ@giving money @friends and flatmates
ahXYWbaZd@giving money @gifts and occasions
cbcbYfXYV@giving money @giving money
cUZXfdbZa@giving money @insurance taxes and fees
cfYZbVYac@giving money @meals and snacks
ZeXgWVZad@giving money @medicine and doctors
hdbbbXZaT@giving money @people and firms that pay
gaXZaXaab@giving money @people one pays
bXYgYcaZa@giving money @places
aUaeeabXa@giving money @religion and donations
beagVcZZU@giving money @repairs and services
aVYdYdaYg@giving money @savings and investments
beUcabYYc@giving money @school and books
aiYZYdZbV@giving money @shops and brands
fafaWZYaX@giving money @sports
YXYZXddYg@giving money @subscriptions
YafgcbUZU@giving money @times and dates
eYabdgXYT@giving money @tools and materials
ZaeVZZZXg@giving money @travel
haXcTcaZY@giving money @wages and income
dYbcVZaYe@giving money @work done for others
gWdaaZcXX@giving money a
hYaZaaaaW@giving money about
edYYYWZZf@giving money an
hWZaZZaaZ@giving money anna
cYdcYcbaV@giving money at
iWaZXeaaW@giving money bai
fcYaVaYZc@giving money ban
gYYYZZebX@giving money bang
gWaaaaaaZ@giving money both
XZVVfjbeW@giving money cai
YeaXUecXd@giving money chu
fcaaYYaaX@giving money cu
VeacYZaad@giving money cua
fYZcdYYaX@giving money dau
YgWdfYfWT@giving money di
YWabXaabh@giving money don
ZgaZYabbX@giving money dot
VekWXZeZW@giving money from
XZoWYZXZb@giving money gi
ehZXXXZZc@giving money gui
bXZZZZaaf@giving money hoi
XWfYefYaY@giving money hom
kVZaXZaaa@giving money hung
WbgbUbdXb@giving money in
icXYbgZXT@giving money it
fYZZaaaaY@giving money kevin
dYZXZagbY@giving money khac
WYXiZaabb@giving money khoang
bgWabedXT@giving money lai
dbVYTWeak@giving money lan
XgabYZdaW@giving money len
WhZeZYYaY@giving money lo
fbfZWYbaV@giving money lop
aZZaXXbag@giving money ly
ZhdcZZZWW@giving money me
PjfYWbdXc@giving money minh
UYVicZaaf@giving money more
WegYWgYZW@giving money muc
kXbWXaYYe@giving money my
hXbaYZbaX@giving money na
XYXbXXlZd@giving money nao
ZbWhZaYaZ@giving money nhat
YZXkZZZbX@giving money nhiu
hXaaZaaaY@giving money nho
YZkXaaXbY@giving money nhung
iVZaZZcbY@giving money no
XYZZaabZh@giving money nothing
gdZaXYZbX@giving money nua
WfYhYZaaY@giving money nuoi
bbVhWbYZc@giving money of
gbZaZYabX@giving money off
accjaaWZT@giving money on
XYYacgZaa@giving money one
aaaZaZfaY@giving money or
ShfXebZYV@giving money out
YabXZZaYj@giving money over
YZYjZaZaX@giving money per
fXaaZaaaZ@giving money priya
TeUhkXWXc@giving money qua
iVZeYYabX@giving money quy
ZcZYegZYV@giving money r
bYdZbhWXY@giving money ra
ZcfSYgXcZ@giving money roi
gXYZcYZZc@giving money sam
ZVbaeafXZ@giving money so
ShcfWcXZb@giving money t
kXYYbaaaV@giving money thang
WhaaYabbY@giving money their
beZadZaaU@giving money them
XeZabgaaU@giving money thieu
XdcgWZXZa@giving money tien
baaZXfaaX@giving money tin
ZdaebVZWd@giving money toi
jWaaZZaaY@giving money tom
adaYgZaXX@giving money tron
dbacYYeaV@giving money truoc
XcegXXWdX@giving money tu
iWZaZaabX@giving money tuan
baeXkYXZV@giving money vao
fbbaWYZab@giving money ve
dWbcfZVYc@giving money vo
cXZYZZiZa@giving money voi
gVZZZZaae@giving money vy
WYeeXYYag@giving money xin
hfZZVYaaV@giving money xong
fbVWfWYZf@groceries #
jbWVdaYYZ@groceries $
aZaacaWXg@groceries .
bUdebbWYc@groceries @asking
fVfZWeYaa@groceries @bills phone and internet
ceZcUWdZb@groceries @buying
aXZZXYabi@groceries @clothes and shoes
UbZYeaXdf@groceries @correcting
fVZZcXaae@groceries @drinks
gXaaYZbbY@groceries @electronics
aYcdbdVWc@groceries @family
WicZXabbW@groceries @gifts and occasions
gaXbbYZZa@groceries @groceries
WibYTcbZd@groceries @health and units
fXdbWXZZc@groceries @household things
iVYYWbbZe@groceries @meals and snacks
aabXVceYc@groceries @people and firms that pay
bZYcYXZaf@groceries @places
UddadZaXa@groceries @receiving money
XgYYaYaae@groceries @school and books
XgeYbYZZW@groceries @selling and takings
aZbcgYYZX@groceries @tools and materials
bUYgWZeac@groceries @travel
fYaZcWYab@groceries @weather and sport results
WhZZYabba@groceries @work done for others
fbXXacYZa@groceries and
bgXbWZZaa@groceries at
YfeYeYZaU@groceries ban
fYaaYZaaY@groceries bap
ZfZdWXZac@groceries ca
gVaaXaabb@groceries cong
aeZYXfYZb@groceries doi
hXZYWYZag@groceries for
iVaaYabbY@groceries from
fWaaXaaac@groceries huong
bYXjZaabW@groceries khoang
UacYfYYZh@groceries la
hWaaXaabY@groceries littmann
YbZZWZdag@groceries moi
fcaZXZaaY@groceries n
XZaaZabaf@groceries ngoai
YafYaaZbZ@groceries nhung
WcZYXaaah@groceries noi
fXaaYYaZb@groceries nua
YVVgbYdXh@groceries qua
WdYYfXcYd@groceries ra
bfZYZYaab@groceries roi
gYaaYZaaY@groceries roll
fXaaZZbbY@groceries sa
UiaZgYZaV@groceries to
ZhZaYabbV@groceries ve
fXaaYaabZ@groceries x
XYaaahbaY@groceries xoa
dcWZXWZXk@health and units #
heYYcXZZV@health and units $
aZaYYaVak@health and units .
aaaZZZYaf@health and units ?
iXbaXZaaX@health and units @alcohol and going out
aZWWhbcYa@health and units @buying
bVYYcfYYe@health and units @correcting
bTcbaeZbY@health and units @deleting
dZaZUZaae@health and units @drinks
hVZZYZZZe@health and units @electronics
aVYXdabXi@health and units @feelings and greetings
cZaaVXYdf@health and units @games music and films
YfaZeYbbU@health and units @gifts and occasions
ecabTdZYa@health and units @health and units
fcZZWWaac@health and units @meals and snacks
hYZYdYZaY@health and units @medicine and doctors
aYWeWXeZf@health and units @pets
YgagYZYaV@health and units @places
TcYYdaZed@health and units @refunds and paybacks
eYZZXXZcg@health and units @religion and donations
UeYfcZZZa@health and units @rent and housing
UiZZcYZZb@health and units @selling and takings
hWaaZZZaa@health and units @subscriptions
YYZbbVcbg@health and units @times and dates
VecaebcZT@health and units @wages and income
ZaXfbZXbb@health and units @wishing and planning
dVZbXcYaf@health and units a
bXZaYZZai@health and units and
WhZZZaaab@health and units at
YYZaZYbah@health and units be
cXaaYZZaf@health and units but
hVZZeXZZa@health and units cai
ZdZXYZZag@health and units cao
WfaZdZaaX@health and units chia
WfZZYZZbd@health and units danh
ZZZZYbaaf@health and units down
dWaaYahaX@health and units dung
YfaaYZaYb@health and units gel
eWZZYYafb@health and units ghe
WXbahaaaZ@health and units gia
UeeWWYYZk@health and units in
WYZYhZdbZ@health and units la
YXaZZaaah@health and units left
WXabZZbZj@health and units luon
acZZWcYYg@health and units moi
WgcaZaZaX@health and units mu
bXaafaaaW@health and units nem
hXaZXZaXg@health and units nua
cXYcVYdZi@health and units of
TWWcgXYgf@health and units on
XdYZYYaag@health and units out
YYaaYaaag@health and units outside
gXZaXaaac@health and units qua
XXaZffZZY@health and units r
WUXWVfghf@health and units roi
eUcaebXYa@health and units so
adWYTgcZc@health and units ta
aaaaYZYYh@health and units that
ZfaZZYaaa@health and units tho
XYaafabZb@health and units thoi
WWeiZZZbY@health and units tien
WbaZaZZag@health and units toan
YXZaXZZZl@health and units toi
gWYbXZZad@health and units tu
XYZaZaZai@health and units with
ZbZafZZaY@health and units x
gXabYZbaX@health and units xop
hXYWbaYZe@hobbies and garden #
fcXVdaXXd@hobbies and garden $
aZbUXccbe@hobbies and garden .
VZWfgcXXc@hobbies and garden @asking
dZabbeYZV@hobbies and garden @buying
gXXfXXYad@hobbies and garden @giving money
gZaaYZabW@hobbies and garden @groceries
XjaaXZaaX@hobbies and garden @household things
XbZhcYaaX@hobbies and garden @insurance taxes and fees
acYeeYZaV@hobbies and garden @places
gXaZZZaaa@hobbies and garden @religion and donations
hXaaYaaaY@hobbies and garden @repairs and services
VlaZYabbW@hobbies and garden @selling and takings
VjYacYZaZ@hobbies and garden @times and dates
hWZXYZaae@hobbies and garden @wishing and planning
YgZdYaaaX@hobbies and garden @work done for others
gaXdWcYZa@hobbies and garden and
bhZZYaabW@hobbies and garden at
YYaZYaabg@hobbies and garden doi
hcYYWYeaX@hobbies and garden for
VfdYYcZZb@hobbies and garden in
YgaaZZabX@hobbies and garden on
fbYXZaYYd@household things
cZcaYWXbf@household things #
lbWYYcYYZ@household things $
eUZbfbYZY@household things @buying
XcaZgZabW@household things @car fuel and parts
cbZaYYZYf@household things @clothes and shoes
ciaaYaZZU@household things @correcting
XYaaYdaZg@household things @deleting
cVZaXZbbf@household things @drinks
iWaaaZaaW@household things @electronics
YdYeYXYYg@household things @family
accaZXXYg@household things @giving money
YXXcbaYZh@household things @health and units
XgZagYaaU@household things @people and firms that pay
eVaadYbaZ@household things @people one pays
fXaaeaaaV@household things @rent and housing
gYZZcYZaa@household things @repairs and services
VjaaYcaaW@household things @selling and takings
YgaaYZZaa@household things @travel
dWXdfdWYY@household things @wishing and planning
WYaYdaZah@household things con
fZaaYaaaX@household things cu
dXZZZbZgX@household things di
gZZZXZaac@household things from
YZaaZgbZY@household things it
fXYZbbfYV@household things la
iWaaZZaaY@household things lady
iaaaWaaZX@household things moi
fYaaZaaaX@household things music
hWabXYaab@household things nhua
YZZZZdZhX@household things no
aYaaZZaZf@household things number
dfZaYZZZX@household things one
VaYYVccdh@household things roi
VZYcfXZaf@household things so
WXbbYZbbh@household things tang
bYZaYkaZW@household things the
VcYaiYZaZ@household things to
hYbaZZaaX@household things voi
YfaZWZaac@household things went
kbWWaaYYc@insurance taxes and fees $
UjaaZabbW@insurance taxes and fees @benefits and allowances
gWZZdZaaX@insurance taxes and fees @bills phone and internet
gWaaYYaac@insurance taxes and fees @car fuel and parts
aaYaXgZcX@insurance taxes and fees @deleting
ZZZZhdZaU@insurance taxes and fees @family
WjZZWcZaa@insurance taxes and fees @giving money
fVZZdZaba@insurance taxes and fees @groceries
cXXZWbZai@insurance taxes and fees @health and units
hZeYeVYYX@insurance taxes and fees @insurance taxes and fees
iWaaZZabX@insurance taxes and fees @people one pays
edbWUaeZY@insurance taxes and fees @receiving money
TkeacYXXa@insurance taxes and fees @refunds and paybacks
YYZZcZZaf@insurance taxes and fees @repairs and services
XiaaYaaaY@insurance taxes and fees @savings and investments
aZfcUaaYd@insurance taxes and fees @times and dates
YZcZYaYaf@insurance taxes and fees @travel
fbbbWcZaV@insurance taxes and fees @wages and income
agYZYZaba@insurance taxes and fees @weather and sport results
VabahaabX@insurance taxes and fees con
gXaaZaaaX@insurance taxes and fees first
fccXWcZaW@insurance taxes and fees for
ZgcYXZabY@insurance taxes and fees from
jWZZbbaaV@insurance taxes and fees me
gXaZaabbW@insurance taxes and fees nhan
iWaaYabaX@insurance taxes and fees of
hYZYYZZad@insurance taxes and fees on
aXaafaaaX@insurance taxes and fees thanh
bWYYfcYZe@insurance taxes and fees to
VZaaiZabY@insurance taxes and fees ve
gbbZYZaaV@insurance taxes and fees y
jgWVZXXZd@loans and debts $
XbfecYcUY@loans and debts .
YTXbfbYag@loans and debts @buying
XiaaZcZaW@loans and debts @friends and flatmates
hPcccYXZf@loans and debts @insurance taxes and fees
hYYZeYcaV@loans and debts @loans and debts
hVaaZZaaZ@loans and debts @medicine and doctors
gWYZWaZaf@loans and debts @wages and income
YaWgcXbZc@loans and debts @wishing and planning
YYZcZaZag@loans and debts anna
ViYcXZdZa@loans and debts ban
jWaZaaaaX@loans and debts binh
gZZYZZabY@loans and debts her
agXZWYZae@loans and debts lan
VdUjVZbXh@loans and debts me
ZZVjWYYZh@loans and debts minh
fdYZZaZaW@loans and debts nam
fZWdWXZaf@loans and debts the
YeYfYdZaV@loans and debts tien
XgfVZaYaZ@loans and debts tu
gbaaYaabU@loans and debts xe
fbYaccWWa@meals and snacks
jaXWbeXYX@meals and snacks $
YZeXZaYbf@meals and snacks ?
eVXhgdWXX@meals and snacks @asking
fZXfYcYYY@meals and snacks @buying
acWdUeZZc@meals and snacks @car fuel and parts
XcYZheZYW@meals and snacks @correcting
cZZaZfaZY@meals and snacks @deleting
bgaaWYbbX@meals and snacks @drinks
XYYXgeYYe@meals and snacks @family
ZgYdVeZYY@meals and snacks @health and units
jdXXXZaYb@meals and snacks @meals and snacks
YfZaZabbX@meals and snacks @medicine and doctors
fXaaYcaaX@meals and snacks @people one pays
hXbaYZbbX@meals and snacks @pets
fabZXZbbX@meals and snacks @places
ffYZVZabZ@meals and snacks @receiving money
dYgZYZZaY@meals and snacks @religion and donations
gYZXWabbd@meals and snacks @school and books
icZYZWcaW@meals and snacks and
jUZZdYaaa@meals and snacks at
gXbbYZaaX@meals and snacks can
hXbbYYbbX@meals and snacks cay
cWYfcYYYe@meals and snacks co
iWaaXZbbY@meals and snacks cong
gXaaYZbaY@meals and snacks da
nXYZWYbbX@meals and snacks for
jZaZcXYZX@meals and snacks go
fYZaXeaaY@meals and snacks hai
YYabWabYi@meals and snacks it
XZZZZabbg@meals and snacks kieng
gXaYdZaaX@meals and snacks la
hYaaZZaaZ@meals and snacks lemak
gXaaYZbbY@meals and snacks long
fXaaYabbX@meals and snacks nam
fVabWZabe@meals and snacks o
kTXdZYaaZ@meals and snacks on
XgaZaaaaY@meals and snacks online
ZXZeYXbXi@meals and snacks roi
gZaaYZabY@meals and snacks sa
gWaaXYaac@meals and snacks so
hYZaYZabZ@meals and snacks stuff
gYaaZZaaX@meals and snacks tai
WWaaiYaad@meals and snacks thanh
hWaaYZbbX@meals and snacks thuong
UbZajXZZb@meals and snacks to
YYZeXYaag@meals and snacks tren
gVdYYYZae@meals and snacks voi
jVeaWYaaX@meals and snacks w
gTZaVdaae@meals and snacks with
fWaaZaaaY@meals and snacks x
gXZaZZbbY@meals and snacks xoi
fcXVWbZYg@medicine and doctors #
kaYZZcXYY@medicine and doctors $
cbaZdUaWf@medicine and doctors .
eTbabdWYc@medicine and doctors @asking
ZfdXdXcYV@medicine and doctors @buying
VXdYgdYYc@medicine and doctors @correcting
YdYZcfZZX@medicine and doctors @deleting
gXaaYZbaY@medicine and doctors @drinks
gaZcXcaaV@medicine and doctors @family
jXYaYYeaW@medicine and doctors @feelings and greetings
fZZaeaZZV@medicine and doctors @giving money
gZYZWYaad@medicine and doctors @medicine and doctors
ZXZZbaabf@medicine and doctors @pets
UkaaZbabW@medicine and doctors @refunds and paybacks
gYaaZaaaX@medicine and doctors @repairs and services
bbdiYXXYX@medicine and doctors @times and dates
fYaaZaaaY@medicine and doctors again
XZZaYZbbh@medicine and doctors appt
VcYZYaabh@medicine and doctors at
gaaaYaaaX@medicine and doctors chi
YYdafZabW@medicine and doctors epo
ZgZZXZaab@medicine and doctors from
fWeaZYaaX@medicine and doctors in
aYhYXYcZZ@medicine and doctors lai
fYaaaZbaX@medicine and doctors nhi
gXZbZaabX@medicine and doctors o
ZWXZdZaai@medicine and doctors on
hXZaaabbX@medicine and doctors online
XYZaYZabi@medicine and doctors says
gYZaXdaaW@medicine and doctors so
hVXafZabW@medicine and doctors tim
XaZafZcaZ@medicine and doctors to
YZgaZZabX@medicine and doctors tu
eYaYZZXaf@medicine and doctors voi
jgWYcWZZU@people and firms that pay $
XYdWYcXai@people and firms that pay .
ZfaaYZaaX@people and firms that pay @alcohol and going out
ZfbZZbcZV@people and firms that pay @asking
UlaaXZabW@people and firms that pay @benefits and allowances
WchYYdaaX@people and firms that pay @bills phone and internet
TebYccbWd@people and firms that pay @buying
WfYZYcZZc@people and firms that pay @car fuel and parts
bTcWadYZh@people and firms that pay @correcting
XfdZWcZZZ@people and firms that pay @family
YfYZddZZW@people and firms that pay @gifts and occasions
RkeYbcYXY@people and firms that pay @giving money
aZXXabcZh@people and firms that pay @loans and debts
gbYaXYaeW@people and firms that pay @meals and snacks
YgaaZabbW@people and firms that pay @medicine and doctors
YffdVXZaZ@people and firms that pay @places
agZaYZbbW@people and firms that pay @rent and housing
acZaYZZfX@people and firms that pay @repairs and services
bYZaYZZah@people and firms that pay @school and books
YgZaXaZaa@people and firms that pay @selling and takings
fbYaZZaaY@people and firms that pay @shops and brands
OjhacaZYV@people and firms that pay @wages and income
aUdXbZWeh@people and firms that pay @wishing and planning
fYZaXYaad@people and firms that pay an
YYaaZgaaZ@people and firms that pay bom
eUYbXXaaj@people and firms that pay boom
ahZbYYaaW@people and firms that pay cai
iWZacYaZY@people and firms that pay che
UgcYYbZeX@people and firms that pay da
VgbbYdbbW@people and firms that pay doan
VjeZYYaaX@people and firms that pay from
WeZZYaaaf@people and firms that pay goi
UcabYaZah@people and firms that pay hang
YhcdYYZaV@people and firms that pay in
WgZZZaZad@people and firms that pay lam
UiZbXZabc@people and firms that pay lay
YgYZZcaaY@people and firms that pay money
XZabgaabX@people and firms that pay o
fVZaYYZag@people and firms that pay say
ZXYZZZabh@people and firms that pay says
YWZaZZbbi@people and firms that pay still
dXYafYabX@people and firms that pay the
iWYYaZeaW@people and firms that pay to
YaZZeYZhX@people and firms that pay vo
hdYdTYZaZ@people one pays #
hcYXfbYYV@people one pays $
dYebZeYVX@people one pays .
iYgZUYYZb@people one pays @car fuel and parts
dXZZfXZZb@people one pays @correcting
jWbbXabbV@people one pays @electronics
UhbZYfXYb@people one pays @giving money
eWZaXZZbf@people one pays @health and units
gaaaWZaaZ@people one pays @household things
iWaaXZbbX@people one pays @insurance taxes and fees
gYXYVeeZZ@people one pays @receiving money
SkaaWfaZZ@people one pays @refunds and paybacks
UfZaWZaag@people one pays @school and books
fTdbVaXaf@people one pays @times and dates
jVdaaZZaW@people one pays @tools and materials
kZeZUWZaY@people one pays @wages and income
gWaZYZbbc@people one pays @weather and sport results
bUWdcbZYf@people one pays @wishing and planning
WYZaYZbbj@people one pays appt
ZhaaYZabW@people one pays ca
gWabXYaZc@people one pays cai
iWbZWZZac@people one pays for
gXZaYabbX@people one pays half
gXaaZabbX@people one pays out
VeZaWZabg@people one pays said
XaZaXZaah@people one pays says
XYZajZbbX@people one pays to
iWabZabbV@people one pays toi
gWZadZabX@people one pays took
ZZgYaaaaY@people one pays visits
ecXWYWcZg@pets #
jccXTcYYa@pets $
bccTVfWbf@pets .
YZYZbcZYf@pets @correcting
eXWiVXZae@pets @giving money
ZZYgYeYaZ@pets @groceries
gYYXWZfaa@pets @health and units
fRWbheYZa@pets @meals and snacks
WjYbYZeaV@pets @receiving money
WYXbZXecf@pets @times and dates
fXfXcXXZb@pets @wishing and planning
YaagaaZZY@pets duong
fdYZXZaaX@pets for
YYZjbaZaX@pets lo
gXaaZabbX@pets out
YZZYZaZZk@pets qua
XgeYZZZaY@pets sitting
YYjYZaaaY@pets visits
WiYcZaZaY@pets walking
ifXXXXZaa@places $
ZXcabWbYh@places .
cdcbcWUYb@places @asking
cfZZWYdaY@places @buying
hVZZcZYad@places @clothes and shoes
VcfXbXdYc@places @feelings and greetings
UhccbdXZV@places @giving money
hVeYYYYad@places @groceries
jTZZZZaab@places @household things
iXYYcZZaY@places @insurance taxes and fees
gZXYWaZae@places @meals and snacks
bdYYWYZah@places @places
UgXbXcZaf@places @receiving money
hVdcVcYZZ@places @travel
SicZccZaY@places @wages and income
gVYYXZaah@places @wishing and planning
dVZdXZZaf@places and
cVZZYZaah@places at
abVfYcXZb@places in
jXaaXaaaV@places khu
VhabZaabY@places lay
bfYZWZaaa@places on
iWaaYabbW@places phong
hXaaZZbbX@places to
fXccXaZaY@places tu
WmYYaXXZc@receiving money $
XZbbebdUa@receiving money .
ZbYYVhYea@receiving money @alcohol and going out
TWciUWiZd@receiving money @asking
gYZbYZaaY@receiving money @baby things
ViaYZaYad@receiving money @benefits and allowances
ccVXWbfZb@receiving money @bills phone and internet
YaZacjcWV@receiving money @deleting
iWabXZabY@receiving money @drinks
ccUXcdabZ@receiving money @family
WccgYYYZb@receiving money @giving money
XbbYhVYZe@receiving money @groceries
WfZZaZbba@receiving money @hobbies and garden
iSdVaaeZa@receiving money @insurance taxes and fees
hTZZaXZaf@receiving money @meals and snacks
XffZYZZaX@receiving money @medicine and doctors
UhZaYeYeV@receiving money @people and firms that pay
adVcWgXWf@receiving money @refunds and paybacks
SmYYcYZbZ@receiving money @rent and housing
XjZYXZfaW@receiving money @school and books
UfcZWebYa@receiving money @tools and materials
fXXYdXiZX@receiving money @travel
OhcbUdeZd@receiving money @wages and income
agadabXZU@receiving money @weather and sport results
WXcgTZWeg@receiving money @wishing and planning
aVbbXcYag@receiving money at
WgaZaaabY@receiving money boi
YaWfZYbad@receiving money by
iUYdYXYae@receiving money cai
WhaaZaabW@receiving money chia
ZdaaZYgaV@receiving money chu
hYXcXZXad@receiving money co
bgZZWaaaZ@receiving money cong
VidaYZaaX@receiving money cua
XgZeYaZbW@receiving money dc
eXYZfXYYf@receiving money di
XfdYYYbYb@receiving money do
acZYXgYaa@receiving money doi
WhdYZaabW@receiving money du
WegfXbWZX@receiving money for
YcbiXbWbW@receiving money from
XjaZYabbW@receiving money giai
iVZZZZaaa@receiving money hang
ZYXgaZYad@receiving money hon
TifeVXVZc@receiving money in
ZXXXYYnYd@receiving money ko
VkZaWeYaX@receiving money lai
VkaZZYbaY@receiving money lo
WgWbWfXfZ@receiving money me
eeWcVXbZd@receiving money money
ZZXhZaZbZ@receiving money more
egWYVZdZY@receiving money my
hXaaZaaaX@receiving money myself
aZZZaZgaY@receiving money nhung
XZakaYYaZ@receiving money on
hWaaZZabZ@receiving money one
iWdccWZZW@receiving money out
hcZXYeZaV@receiving money phong
gWZYcabbY@receiving money phu
UgbZXeXXf@receiving money roi
hWZaaZabX@receiving money stung
XWXZkdZYb@receiving money that
WjZYZbbbX@receiving money through
XhZaZZaaY@receiving money thru
iWZaaZaZY@receiving money tom
WcgeXYXZb@receiving money tu
XeYfeYYaW@receiving money vo
ZYYYYacai@receiving money you
fcgXVaXWc@refunds and paybacks #
amXYfWZWY@refunds and paybacks $
VjYZXXeab@refunds and paybacks @bills phone and internet
SmZZeXaaX@refunds and paybacks @buying
agaZZYbbX@refunds and paybacks @car fuel and parts
VhabaYbaY@refunds and paybacks @clothes and shoes
WXaZhbYfW@refunds and paybacks @correcting
YXZaYeZjW@refunds and paybacks @deleting
fVXXdbWhb@refunds and paybacks @family
XZcXdcWgX@refunds and paybacks @feelings and greetings
WWfYZeaXf@refunds and paybacks @games music and films
VgaaXYbZe@refunds and paybacks @gifts and occasions
jTWWddcfT@refunds and paybacks @giving money
ZhZZVXaYg@refunds and paybacks @meals and snacks
YfZZYYaeX@refunds and paybacks @medicine and doctors
XgbbVXfWa@refunds and paybacks @receiving money
YdXYhXYfW@refunds and paybacks @refunds and paybacks
aiZaXbaZW@refunds and paybacks @rent and housing
fYaaYZbaY@refunds and paybacks @school and books
XiaaaYbaY@refunds and paybacks @shops and brands
ahZaXYbaX@refunds and paybacks @transport
ZhZabXZeV@refunds and paybacks @travel
lSZYYdeZX@refunds and paybacks @work done for others
gVZYeXgYW@refunds and paybacks a
jVaaYZdZY@refunds and paybacks an
XhYdZdZYX@refunds and paybacks by
WgZZbXZZe@refunds and paybacks cai
gZZaXeaZX@refunds and paybacks coc
XXaZeZZga@refunds and paybacks de
dhabYYZXX@refunds and paybacks du
XfabZZaaY@refunds and paybacks finally
VgcdaaXYa@refunds and paybacks for
YhYaaVdZZ@refunds and paybacks from
XYaaYYZeg@refunds and paybacks khoi
ZiZZXgZZU@refunds and paybacks me
VmaZXYaeV@refunds and paybacks minh
ahZaYaaaW@refunds and paybacks my
afXdXbYaZ@refunds and paybacks of
UhZZXbaZf@refunds and paybacks on
YZZZZdafY@refunds and paybacks out
XWZacnZZV@refunds and paybacks roi
ZYaaZiaZY@refunds and paybacks take
bjVYWaZXg@refunds and paybacks the
YjYZVdaaX@refunds and paybacks tien
eYecacWdT@refunds and paybacks to
jWaaZZaZY@refunds and paybacks tom
WgaaZabaZ@refunds and paybacks ve
iVaZXacaY@refunds and paybacks voi
ZgZaXYafW@refunds and paybacks with
jUaZXZabc@religion and donations #
qaYXZXZZT@religion and donations $
ZVgiZXcTb@religion and donations .
WWdXYhUbi@religion and donations @asking
bWfYXeZYb@religion and donations @family
kWaaXZbaY@religion and donations @gifts and occasions
RadWZccde@religion and donations @giving money
hXaaZZaaX@religion and donations @household things
kcdZVZYYV@religion and donations @religion and donations
hWZaYYaab@religion and donations @school and books
YfZbTdbYa@religion and donations @times and dates
ZXXYafaad@religion and donations @weather and sport results
gaXZWYYeb@religion and donations @wishing and planning
XZYZafZZe@religion and donations di
WVYYdeaYi@religion and donations dua
gXaaZZbbX@religion and donations guy
XXYgZaZae@religion and donations in
gWaZaaaaZ@religion and donations quy
YgYZdZZaa@religion and donations to
gXaZYabaY@religion and donations xay
dXTaeZaYg@rent and housing #
jeWZUcYYa@rent and housing $
XZbafdWYb@rent and housing @asking
hXaaYZaaY@rent and housing @car fuel and parts
YXYYfeZYd@rent and housing @correcting
ZfYYcdaZX@rent and housing @gifts and occasions
bdfcUaZaW@rent and housing @giving money
UhZaYZaad@rent and housing @people and firms that pay
ZfZaZaaaX@rent and housing @people one pays
agfbZYZaT@rent and housing @receiving money
agZZcYaZX@rent and housing @refunds and paybacks
cgZYaYaaW@rent and housing @rent and housing
iVaaZaabX@rent and housing @savings and investments
bYaaiYZZX@rent and housing @selling and takings
fVZcaZcYb@rent and housing @times and dates
gYZXfZabU@rent and housing @tools and materials
XdZZXcZag@rent and housing @travel
VbfbbWWYh@rent and housing @wishing and planning
YWabZabZg@rent and housing ben
hVbZZaabX@rent and housing chia
TdXfcYYZf@rent and housing co
WfcbZaaaX@rent and housing cua
iVaaZaabY@rent and housing dot
SlWdccYaW@rent and housing from
gXaaYaaaa@rent and housing fund
YZYYfZaad@rent and housing goes
gWZZXaZae@rent and housing half
aggfUWXZX@rent and housing in
WhZZeZaaX@rent and housing money
fbZZWZaac@rent and housing on
UiZfYYbaX@rent and housing out
hUaaZdaZX@rent and housing phong
YaYdVYdah@rent and housing so
gWZZaaabY@rent and housing t
XYaafaaaZ@rent and housing thanh
jTYZjYZZV@rent and housing to
gXZZcZaaX@rent and housing white
kbZWcWXXb@repairs and services $
VYcaaacXg@repairs and services @asking
cfZaYZaaW@repairs and services @car fuel and parts
UYbbjZbbY@repairs and services @drinks
agZZcZaaV@repairs and services @feelings and greetings
dVZZdZaac@repairs and services @games music and films
ceaacZZaU@repairs and services @groceries
dcdcVYZZb@repairs and services @health and units
gWbbYabbY@repairs and services @hobbies and garden
icZZTYZZc@repairs and services @household things
ZVaajZbaW@repairs and services @meals and snacks
ZbZgbZaaV@repairs and services @rent and housing
QgfZYaaac@repairs and services @times and dates
dWZZgdZZV@repairs and services @wages and income
agZaXYaaa@repairs and services and
WXZZWabbk@repairs and services by
XYaafaabY@repairs and services con
fbaaXaaaY@repairs and services cua
YgcYabZYY@repairs and services for
fYZaZaaaZ@repairs and services man
haaaWaZaY@repairs and services may
dUdZfbZZX@repairs and services my
YfcXXZeaY@repairs and services on
aaXgabZaX@repairs and services or
WXYYgceaZ@repairs and services so
VXbbhaabY@repairs and services tien
bdUfbXXYf@repairs and services to
iYZaZZaaY@repairs and services with
jiWXYXYXb@savings and investments $
dWdZdaUdY@savings and investments .
TcZdcXdWf@savings and investments @asking
agYddYZYU@savings and investments @buying
YYZZbZZZi@savings and investments @correcting
YaYagaXaa@savings and investments @feelings and greetings
fWbaYYbZd@savings and investments @groceries
UjZZdZZZZ@savings and investments @loans and debts
UjXedYbYV@savings and investments @receiving money
WWZZYbbai@savings and investments @repairs and services
kcZYXZZaV@savings and investments @savings and investments
XkYZeYZaW@savings and investments @wages and income
fWYWcYcda@savings and investments @wishing and planning
XYaZgaZbb@savings and investments dai
XiaaZaaaY@savings and investments distribution
YfYcZaabY@savings and investments from
XgYXXcbZc@savings and investments in
ZaaaZZZhY@savings and investments it
WgZYXaaad@savings and investments lai
haZfVZZbV@savings and investments of
hWaZZabaY@savings and investments phong
aaYdafZYY@savings and investments ra
ZaaaYYahX@savings and investments that
cXYXfZZac@savings and investments tien
eeUbbWYZd@school and books #
icWZZcXYZ@school and books $
babZXbYXh@school and books .
VceUfWeXd@school and books @asking
agYYXZbab@school and books @baby things
bahWdXZaW@school and books @buying
gXaZXZabb@school and books @clothes and shoes
fWYYYddYa@school and books @correcting
bZYabgZYY@school and books @deleting
gUcZXZaad@school and books @gifts and occasions
aagacWZaX@school and books @groceries
gbYYYcZZZ@school and books @insurance taxes and fees
fYaaZaabX@school and books @medicine and doctors
cVaaYZbbg@school and books @places
YbXbWZeZg@school and books @receiving money
UjZaYfaaW@school and books @refunds and paybacks
kabZaYYaU@school and books @school and books
hWdYZaZbX@school and books @sports
fYaaZaaaY@school and books @subscriptions
hYbXXZcbY@school and books @tools and materials
gVZZXdcaZ@school and books @travel
XhdfVaZaT@school and books @wages and income
ajaaXZabV@school and books @work done for others
gXbaYaZbY@school and books chung
fYZaZeZaW@school and books conan
bhZZYYZbZ@school and books cu
gbXYZcZZZ@school and books for
YYZabYaZg@school and books it
XXaYaaabg@school and books khi
gWaaZabbX@school and books ki
jWaaYabbW@school and books ky
dgZaXZbbV@school and books lop
hYZbZaabW@school and books luyen
fWbaZeaYX@school and books mau
hXaaZZaaZ@school and books my
YYabfabZY@school and books nua
bXZYdXfab@school and books of
hWaaZaabX@school and books online
YYaaYabbg@school and books tang
iXaZYYYac@school and books voi
XhbcYaYXa@selling and takings
YiaZXaYXc@selling and takings #
ciWVaXYZd@selling and takings $
bYbaXYYaf@selling and takings .
WacgdbWXZ@selling and takings @asking
XgaaYabbX@selling and takings @baby things
ZfaaZabbX@selling and takings @car fuel and parts
WhaaZZbbX@selling and takings @drinks
YhZZZZZaa@selling and takings @electronics
ahZZZZaZZ@selling and takings @family
aeaZgYaaU@selling and takings @games music and films
afdYXcdaU@selling and takings @giving money
YjeZVeZZT@selling and takings @groceries
ZgZZXZaaa@selling and takings @household things
fUdYfZaaX@selling and takings @insurance taxes and fees
ViaaYZaaY@selling and takings @people and firms that pay
bfYdbbZaT@selling and takings @receiving money
hVXccYZaZ@selling and takings @rent and housing
WjaaZZaaX@selling and takings @savings and investments
chbXXZaaW@selling and takings @selling and takings
VbfdXacXa@selling and takings @times and dates
UkZaYYaab@selling and takings a
UfZZdYaad@selling and takings at
WhaaZaaaX@selling and takings ban
TlaZXXabd@selling and takings cai
XgaaZaaaY@selling and takings cap
fYaZcZaaX@selling and takings con
WiaaaaaaW@selling and takings cu
YcWdWYcZf@selling and takings for
XaXYfeYXd@selling and takings it
YXZafYYYg@selling and takings la
TmZZZZaba@selling and takings my
gYYXbWaad@selling and takings out
XhZaZZaaY@selling and takings some
aYZZZfZcZ@selling and takings that
WgWXVgZZg@selling and takings the
XhaZYaaaY@selling and takings ve
baZZZZgaX@selling and takings vo
jYXYdYZaY@shops and brands #
mdZWZbZZS@shops and brands $
RedaeXWZg@shops and brands @asking
bfaYfYaaU@shops and brands @buying
WdWgWdZab@shops and brands @giving money
fXaaZaabY@shops and brands @meals and snacks
fbZZZabbV@shops and brands @places
YfXfXbYaZ@shops and brands @receiving money
RoZaXdaaW@shops and brands @refunds and paybacks
XjaYXeZaV@shops and brands @selling and takings
fWZaeZaaX@shops and brands @shops and brands
cbgXbXYZb@shops and brands @times and dates
cbYYYfaYY@shops and brands @wishing and planning
hYcXYYbaZ@shops and brands and
cXYaYZbaf@shops and brands at
VYabYZbbj@shops and brands do
gWYZZZabd@shops and brands for
XYaagYabY@shops and brands la
gZXWeXZZc@sports #
idWWabYXc@sports $
hSddZVXYf@sports .
iWaZcZaaV@sports @clothes and shoes
gXaaYabaX@sports @cosmetics and hair
hYabYbaZX@sports @deleting
hWaaXdaaY@sports @insurance taxes and fees
hXdYYcZaX@sports @rent and housing
gXaabZaaY@sports @selling and takings
hVaaXabaa@sports @sports
eWZZeYZfV@sports @times and dates
iWaaYabbX@sports @tools and materials
WgZZXcaac@sports @travel
XWaagcaaY@sports @wages and income
XYZZafaZd@sports @wishing and planning
iVZcXZaaZ@sports at
WXaZiaaZc@sports co
XYfZYZZaf@sports in
gXZZdZaaW@sports so
YZaahaaaY@sports to
fbXWWbfXb@subscriptions
hUYeXZYad@subscriptions #
oeYYYdWXR@subscriptions $
hYZZUcafW@subscriptions @correcting
eXZaXZYgb@subscriptions @feelings and greetings
YiaaYaZbW@subscriptions @giving money
iVaZZaabX@subscriptions @insurance taxes and fees
WeYYdfcYW@subscriptions @refunds and paybacks
kWaaYaZbW@subscriptions @subscriptions
UfddeYXaW@subscriptions @wages and income
dZYZYZhYZ@subscriptions co
XYZZZfYYh@subscriptions di
YZZZZalaV@subscriptions nay
YYaaZaZbf@subscriptions says
fhcZYYXYW@times and dates $
YUefbZcYZ@times and dates ?
egXcdWZaT@times and dates @alcohol and going out
aVbgaZZZb@times and dates @asking
ZYhZacaWZ@times and dates @buying
XYTVlfbVd@times and dates @correcting
eUcedYZZW@times and dates @cosmetics and hair
VaadbjYUb@times and dates @deleting
cTZgTcZaf@times and dates @drinks
gVYbYdZaa@times and dates @electronics
VbeeZaWYe@times and dates @gifts and occasions
gXdhaUYZY@times and dates @groceries
aafYXYYZf@times and dates @hobbies and garden
hZVcVacZb@times and dates @loans and debts
hWYcbXYZb@times and dates @meals and snacks
iUaaWcZab@times and dates @medicine and doctors
cVedXXYZf@times and dates @pets
WbbdbeaVa@times and dates @refunds and paybacks
hXWZeaZYa@times and dates @rent and housing
dadaaaVXc@times and dates @school and books
aeWheZYZT@times and dates @shops and brands
ViYYWdaad@times and dates @sports
cYYYZZiYa@times and dates @subscriptions
cdafWcXZX@times and dates @transport
cYfeVZWba@times and dates @travel
afabbZXcV@times and dates @wages and income
UXbZcaZdg@times and dates @wishing and planning
adcbaVfXX@times and dates @work done for others
cVdXcaXYf@times and dates a
aaYaZhYYa@times and dates added
ZZXjZZabX@times and dates against
YXZeWgXda@times and dates all
gbdcWXcZV@times and dates an
bbddVbWYc@times and dates and
YYaZZaaah@times and dates apparently
XgaaYaeaW@times and dates as
ZgVXaYYah@times and dates at
UhYddYZZZ@times and dates ban
fXZeWaZbZ@times and dates be
XcYXYaabh@times and dates ben
YWWXegeYc@times and dates bi
hWaaZaabX@times and dates binh
XZZZZabbg@times and dates bring
eZXYhZZaX@times and dates btw
VXZVdaabk@times and dates chi
YgaZZaabW@times and dates chia
gXZZaZdbW@times and dates chung
bXhecWbXV@times and dates co
WhYfXaaaY@times and dates cong
XZaZXaaah@times and dates crazy
bcYZZZgaX@times and dates cu
XXebYYZZi@times and dates da
XgYdYZZab@times and dates dc
eSeYbcXZe@times and dates di
YcYYWZYbj@times and dates doi
YZYfZZZca@times and dates dont
aiZZXZaaX@times and dates door
XXYgZaZZf@times and dates e
YYaaXabbg@times and dates floor
XfZbYVgWd@times and dates for
XhZZXYabc@times and dates ghe
XWeUcdheV@times and dates ghi
chbXWYYYd@times and dates gio
ZZYZYdaaf@times and dates gium
XYVgXZgfX@times and dates go
XfdbYaYbX@times and dates gom
jVaaXZaaa@times and dates hand
WfecXXZZb@times and dates he
YZZZaaZbf@times and dates here
WYXjZZZac@times and dates het
VbYcYaaaf@times and dates hoi
YWZZZaaai@times and dates hop
XXZXgaZbe@times and dates huong
YYZZZaYai@times and dates im
ZbeeUcZWa@times and dates in
VeXdcbYXc@times and dates it
YYaaYaaag@times and dates its
YZZaYZZZi@times and dates keu
ZZWhZZXaf@times and dates ko
eYdbeUWZb@times and dates la
dcVfdYYYZ@times and dates lai
XYVdXcgXe@times and dates lam
gcXZXYZbb@times and dates lay
dXZYXaaah@times and dates left
VXYZYabbl@times and dates lien
cZcfUXYad@times and dates minh
XZYZkZabY@times and dates muc
VXXaWZebl@times and dates nam
VdfbYXfZX@times and dates nay
bedfXXYaU@times and dates ni
ZVZWeXefa@times and dates noi
WVWZWbdao@times and dates nua
aaZXXZZaj@times and dates old
fYZZYaaab@times and dates olds
ZdSeaVfac@times and dates on
WbcYjhZUU@times and dates one
XXeYefZYX@times and dates ones
ZahWeXYZa@times and dates out
WUZZWabbn@times and dates phai
VXfYXZaaj@times and dates phong
cYgXccYYX@times and dates put
UZjkTXYYd@times and dates qua
cWbXYYXeh@times and dates ra
WiZfYaZaW@times and dates rate
ZZZccZWag@times and dates roi
ZWbdjbXWW@times and dates so
YYYYaadaf@times and dates starts
gXYYcYgZW@times and dates sua
ZVhfeYVYa@times and dates t
XYYYiZaab@times and dates thanh
YXiXXcZYe@times and dates that
YZdYbWfeX@times and dates thing
cXfZXYZae@times and dates three
ZfXXXbZZh@times and dates thu
ccXfaYdaV@times and dates tien
eUfXebZWa@times and dates time
YUehbUXbe@times and dates to
YYXjZaZba@times and dates trieu
bcXYVYeaf@times and dates truoc
YZZYYZbag@times and dates viet
bYakXYbZV@times and dates voi
gXaaYabbZ@times and dates w
XXZaYacag@times and dates without
fYfeafWWQ@tools and materials $
VgdYbcXZZ@tools and materials @alcohol and going out
YYaZdcYYf@tools and materials @buying
bWdXecYdV@tools and materials @car fuel and parts
ecVZWbXiY@tools and materials @deleting
dbXYUeYaf@tools and materials @family
UYcegdXXa@tools and materials @gifts and occasions
aebaUcbYZ@tools and materials @health and units
bUaZceZYe@tools and materials @household things
YVYYgbcYf@tools and materials @insurance taxes and fees
cZcYbYfYX@tools and materials @loans and debts
YaaYgdZZX@tools and materials @meals and snacks
YgdZXeZZW@tools and materials @repairs and services
ZcZcgYYXY@tools and materials @savings and investments
bVbcdeYXb@tools and materials @school and books
bWYagYaab@tools and materials @shops and brands
ffaWWacbU@tools and materials @tools and materials
VcdXeZYda@tools and materials @transport
babVaZbda@tools and materials @wages and income
UgZaYYaah@tools and materials a
agaaXabbW@tools and materials be
ZcbYcYXhW@tools and materials da
eaZZXYZgY@tools and materials de
eXYZXhZYc@tools and materials di
aaXaZcYfZ@tools and materials ghi
YZZZZYdZg@tools and materials it
gWZZbZcZX@tools and materials lai
gYaaYaaaY@tools and materials n
ZYZZYaaag@tools and materials phi
hVYZdZbbY@tools and materials phu
fZZaYdZZX@tools and materials sua
ZZfZZZaaZ@tools and materials tren
hRXYZbaah@transport #
icWXdbZYW@transport $
abcgWfUVc@transport .
daeXfcXXW@transport @asking
hWZdYZaaW@transport @car fuel and parts
cYccTdZZd@transport @giving money
VcaaYZaah@transport @health and units
YiaZXZbbW@transport @meals and snacks
hXZYVfaZa@transport @places
kVaaXabbW@transport @rent and housing
fYYYeXZab@transport @selling and takings
dcabdZbYT@transport @times and dates
fYgZYXZZZ@transport @transport
hWabYaabX@transport @travel
XdYYXdZYg@transport at
gZZZWeaXb@transport di
fTXZfYaad@transport for
fYdYYYdaX@transport in
XZbbYYbZf@transport it
XYaaXZbaj@transport leaves
fWaaYfaaW@transport ra
hXabZZabX@transport there
iXXYdXYab@transport to
eWcfYZZaW@transport tu
jWaaXabbX@transport ve
hWaaZaaaX@transport voi
gXcWZcXYd@travel #
kfaXYaYYV@travel $
bYeaYUgVd@travel .
XTafdZZea@travel @asking
YbeVbgZWZ@travel @buying
VbadWcZZf@travel @car fuel and parts
XWYejZXYd@travel @correcting
XYabYZabf@travel @drinks
gWabXeaaV@travel @electronics
aZXYheYWc@travel @family
ZafXdXdXY@travel @feelings and greetings
bgaaYYaaY@travel @gifts and occasions
VbYeeZcWb@travel @giving money
ZbgdVYZZa@travel @groceries
fXaaXZaac@travel @meals and snacks
dWYZYYeaf@travel @pets
habXdYZaV@travel @places
XdecUZZZc@travel @receiving money
bjZbVcZYW@travel @refunds and paybacks
ZXaaZZaah@travel @religion and donations
eWaaYgZZY@travel @school and books
aZZZZYbaf@travel @selling and takings
XdaUZdaYg@travel @times and dates
cYeeVeXXb@travel @travel
VifaXZaaW@travel @wages and income
TcYcXdYai@travel @weather and sport results
gXaaYaaaZ@travel a
YgZZZYfZX@travel biet
XYXcYgaeX@travel co
hUYZYaaaf@travel for
XYfYXaWhb@travel ghi
eWZaXZZaf@travel in
XYaaZZaah@travel lands
YYaaZaaaf@travel leaves
WcaZXaZag@travel mot
kVZaYabbW@travel on
YYaagYaaZ@travel one
VWZZgfYda@travel phai
eXZYYaZZg@travel qua
WYaahYZad@travel roi
VeZaZaZae@travel ta
XZabgZaaX@travel thanh
iZZZYZabX@travel ve
cYYgaYWZd@travel voi
XfbaacYYY@wages and income
blYWaaXYa@wages and income $
QcbefVcba@wages and income @asking
hVZZdZaaY@wages and income @baby things
VdYbcdZZa@wages and income @car fuel and parts
edZaXcaaV@wages and income @clothes and shoes
XXcaWnaYX@wages and income @deleting
kRdbVeYYZ@wages and income @family
XgZYXcZeY@wages and income @feelings and greetings
XddXWjYYa@wages and income @giving money
efYZUbbZZ@wages and income @groceries
gaYdWbYYb@wages and income @health and units
VZXfeXaad@wages and income @hobbies and garden
ViaaYZaab@wages and income @household things
efYXVYaae@wages and income @insurance taxes and fees
UkaZWZbbZ@wages and income @meals and snacks
kZaZZXaaW@wages and income @people one pays
ddfXWYZaY@wages and income @rent and housing
VjaaYabbX@wages and income @repairs and services
ZfZZaZZbY@wages and income @savings and investments
cXXfWbZZe@wages and income @school and books
WdaZYZfbY@wages and income @selling and takings
WgZaaZbbZ@wages and income @shops and brands
RhdaacaXa@wages and income @times and dates
TaacXjdYZ@wages and income @tools and materials
TdcXdcdYZ@wages and income @wages and income
UXabaccdb@wages and income @weather and sport results
VbcaeYXWg@wages and income @wishing and planning
WYbfXXcad@wages and income and
XgZZYabbZ@wages and income binh
YYZaagaZZ@wages and income bounced
WVZZWlZfZ@wages and income cai
eZZYXYaag@wages and income co
WbbafZbbX@wages and income cong
WmZZWaacX@wages and income cua
caYgWfYZW@wages and income di
WgaaYZaba@wages and income du
dffbTbYaU@wages and income for
TggaYebYV@wages and income from
XjbYYabbW@wages and income giai
YXYeYaZaf@wages and income goes
XgZacYaaY@wages and income her
YfZadZaaW@wages and income hit
VffbUbdYX@wages and income in
hcYacYaXX@wages and income it
ajZZWZZaX@wages and income jar
pUaZWZZbW@wages and income kho
YWZZkZZbZ@wages and income la
ZXaZYaZbh@wages and income len
TfhWbZaYa@wages and income me
XVZfYZZZj@wages and income minh
ZZXhZZabZ@wages and income minus
hVYZYYZZh@wages and income my
SiZXgYaaZ@wages and income nay
jWaaYZbbX@wages and income nhan
YhXXbbYab@wages and income of
hWZbZYabY@wages and income off
XWhdXZeZY@wages and income only
WhdZWdaZX@wages and income out
YdafWabbX@wages and income q
XgfYYZaaY@wages and income r
gWYZXjbZV@wages and income ra
VjYYbeZZX@wages and income roi
TdfYgZabV@wages and income t
YYaafaaaY@wages and income thanh
cZZaZaXXg@wages and income the
XgaZYabbY@wages and income their
agYaXcaaX@wages and income tien
aZechWXYY@wages and income to
hWaaaZaaZ@wages and income tom
WegccYXZX@wages and income tu
ZWYYgYbZd@wages and income vao
WjaaXaabX@wages and income ve
XgaaYaabY@wages and income vien
ZWZfZagaX@wages and income voi
ViYeYZaaZ@wages and income xe
WWZZgdYdZ@weather and sport results @correcting
dZXaWYZZi@weather and sport results @deleting
dYYXfXYYh@weather and sport results @feelings and greetings
XfXbccZZY@weather and sport results @games music and films
bVYgYeaaY@weather and sport results @gifts and occasions
iWZZXaZab@weather and sport results @household things
gWYabYdaZ@weather and sport results @medicine and doctors
gVaZZZaac@weather and sport results @pets
YdZYYZZah@weather and sport results @places
cfacaZZZU@weather and sport results @savings and investments
gcaZYYbaW@weather and sport results @school and books
bdZdTZZXg@weather and sport results @times and dates
cgXaXXZZd@weather and sport results @weather and sport results
XccYWdYYg@weather and sport results @wishing and planning
YZaaZZaZf@weather and sport results again
iWaZXeaaX@weather and sport results bai
fcXXZYeaY@weather and sport results co
XhaZZabbX@weather and sport results do
fWZZYZZae@weather and sport results for
YZaZZZaag@weather and sport results hoai
YYdVXeYah@weather and sport results la
fdZZZYaaW@weather and sport results my
XYaYaZZaj@weather and sport results nhu
WdZYYYbah@weather and sport results on
YYZaYgbaa@weather and sport results one
gWYYcabbX@weather and sport results phu
dWdYYZaZg@weather and sport results qua
dcgWXbZYZ@weather and sport results roi
ccZbfXaaV@weather and sport results so
XeVWaiYZb@weather and sport results the
YYZaYabag@weather and sport results to
VTbbZacdf@wishing and planning
aeXYcZWXj@wishing and planning #
hcVccUVWi@wishing and planning $
TUfhVaYgb@wishing and planning .
ZZgaYZbZZ@wishing and planning ?
WQdZXbeef@wishing and planning @asking
MbYWXfbbp@wishing and planning @buying
WWYXfXZfh@wishing and planning @car fuel and parts
ZfcXWcYZb@wishing and planning @clothes and shoes
aUYfbYbdb@wishing and planning @deleting
aVaYcXaai@wishing and planning @drinks
aehVUZWbe@wishing and planning @family
cXVcZafcZ@wishing and planning @feelings and greetings
VWgZXZZaj@wishing and planning @gifts and occasions
TTbbWdbdl@wishing and planning @giving money
ZWbdaaVce@wishing and planning @groceries
fYVedWZXc@wishing and planning @health and units
daZYWXaah@wishing and planning @meals and snacks
aabXXYhZb@wishing and planning @people and firms that pay
XacbUbdVh@wishing and planning @receiving money
VXaZZaaei@wishing and planning @savings and investments
ZbYYYZabg@wishing and planning @school and books
VUeXXYdcj@wishing and planning @selling and takings
YSbeWaeaf@wishing and planning @times and dates
beXiXXaaX@wishing and planning @transport
YVaeYZYZh@wishing and planning @travel
aZTZXaeai@wishing and planning @wages and income
VZZfcbbYa@wishing and planning @weather and sport results
ZaVfeUZgZ@wishing and planning @wishing and planning
WaZYVbeXl@wishing and planning a
WYabYZaZk@wishing and planning about
YZZZYZaai@wishing and planning afford
aaaaZYZhY@wishing and planning anymore
WYaaYZaZl@wishing and planning at
WdYYYYYdj@wishing and planning ban
WTXXoaZZf@wishing and planning be
eadaVgbWX@wishing and planning cai
YaYXTeaci@wishing and planning co
WXZXXbYhi@wishing and planning di
fYaZZZZeX@wishing and planning do
aaYZaZYah@wishing and planning doc
XVYYdeaYh@wishing and planning dua
YdYYeYbeU@wishing and planning dung
WXaaXYabm@wishing and planning for
cbaWbVehU@wishing and planning ghi
YcXXaZZYk@wishing and planning gio
WXZhWZbaf@wishing and planning gium
YfZaYeaYX@wishing and planning happened
eYXYaaZaf@wishing and planning hoc
dWbXYiXYc@wishing and planning lay
XXaZXabbi@wishing and planning len
YacfYZYaZ@wishing and planning like
XbXYaWgZh@wishing and planning me
YZZZZXZmX@wishing and planning mind
WdXYYcfYc@wishing and planning my
XeYYXdXgb@wishing and planning nua
bUYYeXcZh@wishing and planning of
aWeZXZZai@wishing and planning on
XXaaYaaah@wishing and planning phai
YZaaYaXah@wishing and planning qua
eWYfdXYZa@wishing and planning ra
aXZajYZaX@wishing and planning read
XZabmYZZW@wishing and planning say
XYZcYaaag@wishing and planning t
ZZlYZYZaW@wishing and planning ta
ZZYZaZZag@wishing and planning thay
cYaUbeaYd@wishing and planning the
XXaafZcZb@wishing and planning them
fXbadZZbW@wishing and planning thieu
XUaaaZZge@wishing and planning to
YZWjZaZba@wishing and planning trieu
YaZZlYZYY@wishing and planning vao
YYZaZaZag@wishing and planning xiu
VZaccfaZZ@wishing and planning you
ZgaaZZaXZ@work done for others
ajXWZYYbd@work done for others #
elVWabXZX@work done for others $
WXfedbUXb@work done for others @asking
fXZZYZfaX@work done for others @bills phone and internet
aZYaafXZc@work done for others @correcting
YgZbYZZaZ@work done for others @games music and films
YfabaaaaX@work done for others @gifts and occasions
dfZZYZabV@work done for others @people and firms that pay
TgceWbdZX@work done for others @receiving money
WgaaZaabY@work done for others @sports
WficUXXZd@work done for others @times and dates
WfefVdYaU@work done for others @wages and income
ZYfXYaaad@work done for others @weather and sport results
cbdXfXXZY@work done for others @wishing and planning
WhgWafXZV@work done for others @work done for others
XiaaZZabX@work done for others a
YfYYWZabf@work done for others at
aVZZababf@work done for others dead
XjdXVYcZZ@work done for others for
aZgYZaZbY@work done for others from
WdgbYYcaW@work done for others in
YXYYZZiZf@work done for others me
YcagcYYZX@work done for others money
XhbXWZZbd@work done for others on
fXaaZaabX@work done for others size
YWZfdaabY@work done for others so
gXZaZaaaZ@work done for others subs
WhZZaaabY@work done for others two
hdZUbTXVl^ #
tfXTYVVUe^ $
YYYYYYYYq^ .
jdXZdWWbW^ @alcohol and going out
VUhhVWgZa^ @asking
hbYYaZXYc^ @baby things
XpYaXZZZW^ @benefits and allowances
iXbaYYWYe^ @bills phone and internet
kaXZWWdYc^ @buying
jYbbZVXXe^ @car fuel and parts
iaZYbVZYc^ @clothes and shoes
XUVWmYYib^ @correcting
kaXXcaXXa^ @cosmetics and hair
WVYValYkW^ @deleting
mbaWaUYZa^ @drinks
jZZXcZWXc^ @electronics
ZhYXYXZae^ @family
bZXXbaWYl^ @feelings and greetings
YiYXWYcXh^ @friends and flatmates
fZfcZTZVd^ @games music and films
icaYbZXXZ^ @gifts and occasions
jTZcabYYZ^ @giving money
hbYbbVXXd^ @groceries
cbVYdUXbi^ @health and units
idWeaWWWa^ @hobbies and garden
jZXXXbXYe^ @household things
keYUXYYZc^ @insurance taxes and fees
hfbaTXaWc^ @loans and debts
kXYbcXXYa^ @meals and snacks
jZacXXWXc^ @medicine and doctors
YheXXXYWf^ @people and firms that pay
hYYXfWZXe^ @people one pays
hcbaaYVWc^ @pets
cfWaXWaXg^ @places
ZhadXZWZa^ @receiving money
fdXYVXVja^ @refunds and paybacks
ibXaZUYca^ @religion and donations
jaXXaXYYf^ @rent and housing
gfYVdWZXc^ @repairs and services
hdaZXVXVh^ @savings and investments
haZYaXYYd^ @school and books
UmXfVcYXa^ @selling and takings
ghaZZVYYZ^ @shops and brands
jXWZeXYXe^ @sports
ibXYaZfUY^ @subscriptions
kYaaWUYYg^ @transport
hYZYUacac^ @travel
YiZcZcWYY^ @wages and income
ceWbYaWXg^ @weather and sport results
WVXaYWcgl^ @wishing and planning
XibcZZZXX^ @work done for others
daUVjWUhc^ a
YZZZZZZlY^ abort
hWaaYabbX^ accountant
VWZZjXZjX^ actually
edVfgUUUf^ add
YZaagYaZZ^ adjust
hXaaYZZaY^ adobe
XhZZZZaaZ^ affiliate
ceYcdYZaU^ after
ZWZYhYZiW^ ah
aWhjWWbWZ^ ai
WfaaaZZZb^ airline
cgbaYYZZW^ airport
XXZaYZZZl^ alarm
baYYfYZaa^ album
hXaaZZaaY^ aldi
XZqaVcXYW^ all
hWZZZabbY^ allotment
ehXXbWXXe^ alo
eeXaVWYZh^ also
ZXYhWZeZb^ am
XfaaZcaaZ^ amy
lWaaVWabb^ an
dfZZYZaaX^ ang
aiXXVeXYd^ anh
adXYXYZai^ anna
eYZaYZYfY^ another
ZYhZYacaW^ any
ZZnVYaYaX^ anything
jUYZeVZYf^ ao
bcbVWVkVf^ app
XZZZZaaah^ appointment
XXahWXfYe^ are
XgZdZZaaY^ army
fWYZeYaaZ^ at
YXaZYZaaj^ ate
XhZaaabbX^ aunt
jVYYdYeYW^ auto
YYYjYaYab^ average
ZaYfaaZaY^ avg
WWXZjXYee^ ay
ahXYXZZZd^ b
YhaZaUXce^ ba
WjZaYabbX^ babysat
jXaaYZaaW^ babysitter
XfZdYZZaY^ babysitting
VeXVbfgVb^ bac
jXZaYaaaY^ bach
cYXYYXYif^ back
fYaaZaaaY^ backpack
gYaaYZaaY^ bacon
gYaaYaaaY^ bagel
YdYYbXZZh^ bai
YgXiYZXYY^ balance
YZYYcWkcX^ bam
VpUbWYcYb^ ban
gWZYYaYaf^ bang
iaYYeUZZb^ banh
edfXcaYZT^ bank
cdTmSVbZe^ bao
YdWVeVgWh^ bat
gXZaXZZad^ bath
iXaZYaaaX^ batteries
WYYXZbaal^ bau
eVXdcYXXh^ bay
gXaaZZaaY^ bbq
XZWmZZaaX^ bc
ZgYYXYaZe^ bday
YdXXTeZZk^ be
gYaaYabaY^ beef
iXaZXZaaa^ beer
UdXXccYXk^ ben
YXaaZaaZg^ bench
XiaaYaaaY^ benefits
iUaaeYaZX^ bep
hdXYYZaaZ^ bet
hbZYYaabX^ bh
nSYZSeYYh^ bi
mTaaZXbaX^ bia
gbaaXaaaW^ bida
ZYaZWYabk^ bien
nSXlWYYaW^ bieu
ZaagaaZaX^ biggest
hZYYdcZZV^ bike
aZZZXZaag^ bill
XZhYZZYZe^ bills
fWZZhXZZY^ bim
cfYaVgZXZ^ bin
hbZZXYZZb^ bingo
bVYeVeZae^ binh
ciYaXYbbX^ birthday
aXaaYaaag^ bitcoin
iWYZXZZZd^ black
ZZZaaZZZh^ bless
YcYYcYZYh^ block
WhXhYYZaX^ bn
YdTWVlXhb^ bo
hYaaYZaaY^ boba
iaZZWYaba^ boc
kWYYXYZae^ boi
fVaaWZbad^ boiler
kVZaYZbbX^ bom
WiaaYaaaY^ bond
cTZYaeZZg^ bong
UeXXgXZYh^ bonus
iXabZaabV^ booked
XhYZXZabc^ booking
iVZcYZbbY^ booth
XYZZYZaZl^ born
TmZaaZabX^ borrowed
hVWUdUkWf^ bot
XgZYYZaad^ both
agZaYZaaX^ bottle
sQYbXYbbV^ bought
XZaZYaaaf^ bp
haZXbZaaX^ bread
cYXgYeZaW^ breakdown
gYaaZZbaX^ breakfast
XhYYcZaZa^ brewery
YWgXeYaZc^ bring
aYaagaaaX^ brisket
hXaaZZaaY^ broadband
hWaaZaaaX^ brunch
aXZWbZZZj^ btc
fcXYVYZZh^ btw
oUbaXYabW^ bu
gYaaYYaaY^ bubble
qTZadXZaS^ bun
WaaZYaZah^ bung
fVaaeZaaX^ buoi
XdYYZYZYj^ buon
fWaaeZaaX^ burger
YgaaZaaZZ^ bursary
jZXXZWZae^ bus
YYaaZaaaf^ bust
kUaZWfabW^ but
hWaZZZaZb^ butter
gXZaYYabc^ buy
gYaaZZbaX^ by
YZYZYfZYh^ bye
kZacaVYXZ^ ca
VgqXWXYaX^ cac
WYXYXXuXa^ cach
efZZfWZYU^ cafe
PXcWkjbSe^ cai
gaZZVYaac^ cake
WVWYiYXXo^ call
gYaaZZaaY^ calpol
hdcWTWXUl^ cam
gYaaYaaaY^ campsite
VZYUdckTf^ can
WYWZXeXna^ cancel
WYbcWYbYk^ cancelled
fVaaYZaae^ candles
iVZZXZaZe^ canh
gXaaZaaaZ^ canva
fgYWWXfZY^ cao
caYXkXZYZ^ cap
eegVdVYYY^ car
gcYZZZaaX^ caravan
aaYZWdaZf^ card
egXgVYZZW^ cash
UkYZdeZXW^ cashback
ggYXVZYZc^ cat
YZfXYeZaY^ catering
bbZYZXXYj^ cau
XbaaYZZZg^ caught
mVaaWZbaX^ cf
gWbaaaaaX^ chai
gYZaZaabY^ chainsaw
XjaaYaZaY^ cham
geaaUXZZb^ chan
fUYajXVWg^ change
jXZZWYYgX^ changed
fWaaYaaaY^ chanh
YXaaZaaah^ chapter
fXaaZaaaY^ charity
eXZZYgZaY^ chatgpt
YfdWUaWZj^ chau
ggXWdXXXb^ chay
idaZWZZaW^ che
XYZZZZZYl^ cheers
gYaaZZaaY^ chemist
bfYYXZZad^ chess
XfagYRgYZ^ chi
mVYXVYcZe^ chia
iWaZbZaaX^ chicken
dgYaXaaaV^ child
iWZaXabbY^ childcare
dbZXhXXXc^ chinh
jUaaYaabY^ chipped
hWaaYZbbY^ chips
fZaaYaaaY^ chocolate
acYbXYZZf^ choi
gaZZYZabY^ choir
WgaYWYYZj^ chong
XcZZZZZZh^ chopper
ZkaYXYYYb^ chot
YgXcTYdYg^ chu
SUUWgYchl^ chua
dVYXeYZZi^ chuc
bcWXWYfae^ chung
kWZbYYaaX^ chuoc
gWaaYYaZd^ chuot
agXXVVhYe^ chup
fZZaZaaaX^ church
hVUdiTXYe^ chuyen
gXZceYZZX^ cigarettes
fVYZcYaac^ cinema
jZeYbWaaT^ ck
ZeYYXZZZg^ class
UkaaYZabX^ cleaned
fXZZXdaba^ cleaner
iWZaYZabZ^ cleaners
ZYXYZnZZX^ clear
cgXaWYZac^ client
hXaaYZaaY^ climbing
YXZZaZZib^ close
cfaZZZaZW^ closed
XhdVVXlUb^ co
gYZZXYZZd^ coach
YfZaZaabY^ coached
hXZfXZZZX^ coal
iXZaYabbW^ coat
iaXXacYZZ^ coc
XgZZeYZZY^ cockapoo
WfZZXZaaf^ code
jdYYZVZZa^ coffee
ZdnZWWVZa^ coi
WiaZZaaaX^ coin
hYaaYZbaW^ cold
gYaaZaZbZ^ collection
lQYbcdYYa^ com
aXaaYZaag^ combo
fXZaaabbY^ comedy
hXaZZaaaY^ commissary
WiXgcYXZW^ commission
ZZWjZaZbY^ compare
hYabYZaaY^ conference
abVidWXXd^ cong
gYaaYZaaY^ congestion
ZZZZZaYZj^ connect
eWZZYZaaf^ contact
XYaaYaZaj^ convert
gYZaYaaaY^ copay
VXaamZZZY^ correct
WXbalaaZX^ correction
iWYhXYabV^ cost
hYaaYbabW^ costa
fYZaZaaaZ^ costco
fXaaZaaaY^ cough
UWbceeZYb^ could
XXZZeYZZh^ counted
hWaaYZaaY^ county
XgaaZZbbY^ covered
aYZZZYbZg^ covid
gXaaYZaaY^ coworking
YXaahaaaX^ creatine
hZZZYZZaa^ credit
iWaaYaaaX^ crew
gYaaZZaaY^ cricket
hYaaYZaaX^ croissant
YYaaZgaaZ^ cross
fWaaYZZZd^ crush
WjXZcXabZ^ cty
adaaYYXfZ^ cu
oUaZYaabV^ cung
ccVfVWZZg^ cuoi
gXaaYaabY^ curry
YdYYYbZZf^ customer
VhYXWdZYh^ cut
aYYYZZiYc^ cuu
XYaZZaaag^ cycled
ebidRbXTc^ da
XiZadYaaW^ dad
faeXZWWfY^ dai
kWZeXVZZa^ dam
diYYaZXZY^ dan
cUXVUXdij^ dang
efkaRUbXX^ danh
gVfgWYXZZ^ dao
VdZZYZaah^ dap
cWaaXaaaf^ darts
faXXUXXbl^ dat
gXaaYZbbY^ date
iZcbRbWXg^ dau
XhZZXXZaf^ dave
ckVZTYfZZ^ day
hXZZYabaZ^ daycare
XjaaXZabX^ dc
iYZYaaZbW^ dca
eXUXbbZiY^ de
YZYYYZaZl^ deadline
XdZZYZZag^ dealt
YZXaXqZXY^ del
WfZaYZaac^ delay
TWWaXuZWd^ delete
YhZZZaaaX^ deliveries
ZaXZWjaaa^ delte
UagWdbYXg^ dem
kUXbecYYV^ den
cXXZcYZag^ dentist
gUXYUjXiY^ dep
dfZZUZbbY^ deposit
hgVeWUWWg^ di
bXZYYZaai^ dia
fXZZgZaZX^ diapers
YjXZWYYbf^ dich
RkkhTVUZb^ did
XYYYXeaZi^ didnt
VfZZXaZah^ diem
haYdUXYac^ dien
gbYYbYZZb^ diesel
bUYYeZYYj^ dinh
gZXYbXZZc^ dinner
XfaaZaaaZ^ disability
ZZhYZaZaY^ display
ZaZaZYZiZ^ disregard
VkaaYabaX^ dividend
UdhdWYZZb^ dividends
XgaaYaabY^ dj
iYYYVSgcd^ do
aaYYWdZZh^ doan
WeXjXYbbX^ doanh
YXkZVXXbi^ doc
YXeYXZbbf^ doctor
XYWcYYoYa^ does
fgWbdWZZV^ dog
cbTWiTZbg^ doi
hXZaYZaaa^ dollar
aeZUeiUUd^ don
XlXedXZYU^ donate
hXaaYaaaY^ donated
oVdXcWZYW^ dong
YVVUVdZmi^ dont
gWaaYabbY^ dorm
ZcXYfcXYb^ double
XgaZYZaab^ drew
hWaaYabbY^ drinks
jVabXZabZ^ driver
WeXaWhZgW^ drop
gZaZXYaab^ dropped
haZaYYaaX^ dry
YWnYZYabY^ ds
UeXeYXYhc^ dt
ccYWVWeYi^ du
mSgUYZWda^ dua
YfbaZaaaX^ dude
YZSSUbapj^ dung
ZkYVVXZYj^ duoc
gXaaZaaaX^ duolingo
bcZXWYZYk^ duong
bcTbYXZdf^ e
gXZaXZZad^ ear
XfYdZaaaW^ earned
SXaatYaYW^ edit
iWeZXZaaW^ editor
ZZZacYZhY^ eh
hXYZVZaaf^ electricity
YebaTadab^ em
iXZZXYZZf^ emergency
YZZeYYYjY^ end
hYabXYbbY^ ended
ZfaaYZbbX^ energy
iWaaZabbW^ english
hXaaYZaaZ^ enter
YakaYYZZY^ entries
mYabWXaYY^ entry
WfZZYYZag^ ep
XYYaYoZXY^ erase
cfaZYaaaX^ etf
fbYZYZZZc^ evening
XYlYaZZbY^ every
ZWqWYZYZZ^ everything
VgZaZZZbe^ ex
ZcYZXZZah^ exam
YXZZYbaah^ expecting
kXWfWZZZZ^ expense
UhffXYYZX^ expenses
ZaYXZZlYY^ explain
YZYZZZbZj^ export
VkZdXYaaY^ extra
hYaaZYaaY^ eye
fYaaYaaaY^ eyebrows
hWdZYaaaY^ farrier
XfaaaaaaY^ fd
gXaaZZaaY^ felt
cWXZgXZad^ ferry
aXaZYZZZi^ fever
hWZacZaaW^ filled
aXiZYaaaY^ filter
hXZZZZaZc^ finally
XXmYXZZaa^ find
jXZaYZaaY^ firewood
dfXYdWZXd^ first
haZZYYbbX^ fish
WdYaiXYYc^ fix
cgabWaaaV^ fixed
WgabaaaaX^ flatmate
WgaaZaabY^ flatmates
dYZZWYZZj^ flight
gWYedZZZV^ flour
hVZaWebbW^ flowers
XgaaZaaaX^ focus
acgeWVYZb^ food
iWaaYabaX^ football
YaYZXcYkX^ forget
cXaagZaaX^ formula
VjZYWcaZc^ found
afZZYaabX^ four
WcYZZYabg^ free
WiZeYZZaX^ freelance
YhXceYaaV^ friday
gYaaZaaaZ^ fringe
eUeddYZZW^ fuel
bhaZXZZaX^ full
agYZVYaae^ funeral
kXZYVYbac^ ga
eWYYWjZYb^ gach
gWZZXabbb^ game
ZYiYZZZZb^ games
iXaaYaaaX^ gang
gUaZXZabf^ gao
VYaagYZYf^ gap
XfeXcXZZa^ garage
aWYZYZZZm^ gate
pUYZVWaac^ gave
eXaZgZZZX^ gel
caZZfZZaX^ german
VbXYXmXfY^ get
jXXXTbZYj^ ghe
fdUUbchSc^ ghi
bjWVXXXYj^ gia
TjYXUYaam^ giai
hSYXfYYZf^ giam
dapVVVYXb^ giao
hjZaTZabT^ giat
kQZZeaaaX^ giay
bhZaYYaaX^ gift
gaXYXYZae^ gig
ZZiZYYaaZ^ gimme
kSXbWWfYf^ gio
WWaaYZZZo^ gioi
fXZaYZZad^ giong
XkZZYZZZa^ giu
ZZXWYYrWa^ giup
XUfhVdgZV^ give
fYaaZabaX^ glasses
cYbSaiicO^ go
ZZaaZZZZg^ god
jWWYYWdXi^ goi
faZZVZaad^ golf
XYZZYZfag^ gom
YZZZZZbag^ gonna
adXYXYYXl^ good
mOXXgeWZc^ gop
hgVXUVcYh^ got
XXZZYaZal^ gpa
ceXfbUZZZ^ grab
iVaaZZabY^ grabbed
WiZZYZaab^ gran
XgaYZaZab^ grandad
XfaaYaaaZ^ grandpa
fWaaZaaaY^ grandsons
ZZYgaaZaY^ graph
hVYfZZZZZ^ groceries
YXYgeZZaY^ gross
WaYZeZZZg^ group
tNXaaYfZU^ gui
aYZZZZkZY^ guide
hVZaYZaac^ guitar
YXaaZaaaf^ guy
hYXXbYaZd^ gym
gXZZaYZfW^ h
kcYaWXYaY^ had
XXaZYZZYo^ haha
XgbXdfYXV^ hai
jVZZXYaae^ hair
hUYZcYZZe^ haircut
gdYZVXYaf^ half
hVaaZbbbX^ hall
bfZXUYXZk^ han
SjYYgVYgY^ hang
dXYZZZZah^ happy
gXaaZZaaY^ hard
YZYeYZZZh^ has
VXigXYYab^ have
ebXWgYXYe^ hay
UYXaZcYYo^ he
hXaaZaaaX^ hearing
YYZZYaaai^ heart
XgaaZaaaX^ hedge
fdXYWXbXg^ hello
YZXXZZpYX^ help
bfaaYZaaX^ helped
cVZYXZZal^ hen
XdYYYZaag^ hes
hVWcYWYXl^ het
fcXXXcaWe^ hi
YfmXWYZaV^ hien
cXaZYZaaf^ high
gYaaYaaaX^ highland
ZYaZZZaah^ highway
ZYZZZZZYk^ hihi
ZZjYZaYZY^ history
ZZZZXXZZl^ hit
YZaZZZaah^ hive
bdgeWWWXZ^ hnay
ebYZWXZag^ ho
eiXZWhZVU^ hoan
hfWZbXYZY^ hoc
VcaZfaZbb^ hoi
YYZZZYanW^ hold
afYZXZaac^ holiday
eaecWYVYf^ hom
YbZZXaabf^ home
YgXZYeYZa^ homestay
XgaaYaaaZ^ honey
dVVVdeWkY^ hong
ebYXVWYZl^ hop
ZYaZZaaaf^ hoping
gXaZXZaac^ hose
agZaYZaaX^ hospital
hXZZYYZZd^ hostel
fWaadZZaY^ hosting
diaZXZaaU^ hot
VWUkUWmad^ how
WdZYXZZZj^ hpg
ZZmYZZYaX^ hqua
gUWfbcgYS^ hu
iYXdWYYZe^ hui
TmZZWYZZf^ hung
cXYYXZnYX^ huong
fXZaXYZaf^ hut
RaTWSlVre^ huy
VYaaYaaak^ huyet
fePPffWbg^ i
lVZZXdaaX^ ice
gYaaZYZaZ^ icloud
WWXbWdYej^ id
VWXXXahak^ if
ZZZZZYZjZ^ ignore
XYaZZYagc^ ill
TUXXWZmVq^ im
mTbbbVaYa^ in
gfdeTXXaW^ income
fYaaZaaaY^ ink
gYaaYaaaY^ inner
YaYZZZlZY^ instructions
bWZaYZabg^ insulin
XiXYVbZZe^ insurance
ZgZZXZaab^ interest
iWYaYZaab^ internet
dWZaXZaah^ interview
ThXZcYaZg^ invoice
dWaYYaZaf^ ip
fYaaZZaaY^ iron
TWieUUmYb^ is
eVXZlWXWf^ it
TTXWmfVbi^ its
fWWYfYZZe^ ive
faYZZYaab^ jacket
hXaaYaaaY^ jars
haZZcZaZV^ jeans
ahZZXaaaX^ jo
VWWfffYZc^ job
XhaaYaaaY^ jury
gVbXceXXc^ just
VWWWcfchb^ k
haZZWdYYb^ karaoke
VehVWVWic^ ke
gXaaZaaaZ^ kebab
YXYaXYYgh^ keep
jTZZdYaZY^ kem
ifZZWXaaV^ keo
cVYWXZfYk^ ket
iXZaZZaaX^ key
YhcXYaZVf^ khach
jTZYaWaaf^ kham
iaYZbXXXd^ khan
kXZaYaabV^ khau
abYYabYYg^ khi
dWZZXYZaj^ kho
kSYbWfWZe^ khoa
cYacgXYdU^ khoan
XYZYYXYsX^ khoi
PWUTihWpd^ khong
kXXXbXYdZ^ kids
VdidWXYZa^ kiem
XdZZYkZZX^ kill
fXaaZabbZ^ kiln
YXaZfaZfX^ kindly
gVYaeZZZb^ kinh
iYZaYZaaX^ knee
SUUTkfemV^ ko
hXaaZZaaY^ kota
iXZZZbbbX^ ktx
aXZanYYZW^ la
eWZaYYaaf^ ladder
XgZaYZbbY^ lady
cmVeRXVYg^ lai
egTYYXjWZ^ lam
bjhWTUbXc^ lan
WmZXVXZgZ^ lanh
XiaZWXaZd^ lap
jSZabbaZa^ laptop
hWaaYaaaY^ laser
gXaaYaaaZ^ lashes
WYeaebVVh^ last
TWeYWWYkk^ lat
YZZZZaYhb^ later
gZZZYZbbZ^ latte
iZZZUWYYj^ lau
hXaaXaaaY^ lawyer
kZbXdbXYV^ lay
icZZWXZab^ le
YZZZYYZoX^ leave
WgaaZZaaY^ lee
bYYfWXZah^ left
fYZaZabaY^ lego
egaZVYZaY^ len
mZYZXZabW^ lent
YfXYWbZYi^ leo
WgZZXZabe^ lesson
eWiWWVXka^ let
VXYYcXXgj^ lets
fZXZedaaT^ li
ZhZaYZaaY^ library
ZZmXaZYaW^ lich
hXaaYaaaZ^ lidl
XYlcZYZaW^ liet
WXZZXZYZp^ limit
RgYXWfZZk^ linh
XWuUXYcaW^ list
YhZaYabbY^ livery
dTVdUhbcc^ lo
WfYaeXZZc^ loa
egXXdXXYc^ load
XYZaXnaYY^ loai
gXaaZaaaY^ loaned
dbhZYYZaW^ loc
fYZZZZaab^ locker
hXaaYZbaX^ locksmith
WiZZZaabY^ lodger
fYdYYWYWh^ log
WdZaXZaag^ logo
TgggWWWYd^ loi
XXYYYdZZk^ lol
ZTXYmgYdU^ lon
cdXZXYZag^ long
fXaaZaaaY^ loo
XYkYZZaaY^ look
WYbaYZbai^ looking
gdXXUXZYj^ lop
YYZZYkbaX^ lose
jWXXXXabg^ lost
iWaaYZabX^ lot
ehXYYZaaX^ lottery
YdZZYZZYh^ love
XYbbgZbbX^ lower
aWgYicXZU^ luc
hcXYaXZZc^ lunch
eVaaXZaae^ luoi
YiaZZZZaX^ luom
alWZdVbYX^ luong
jVXYWYXdf^ luu
XgaaZaaaY^ lyft
eXYYXYhYd^ m
YiaXSWXei^ ma
jWaaZZaaX^ macbook
WmYYYabbV^ made
gYaaYaaaY^ magazine
VbVWXXYer^ mai
jWabYZabY^ maids
UZXXpXYZe^ make
cVYYfXdad^ mang
fXaaYaaaY^ mango
iWZaXZaad^ map
dcgYXYaZY^ march
VcZZXZZai^ maria
YXYZhZXag^ mark
XhfXZaaaW^ market
WZZZZaaaj^ married
hWaaZabbX^ massage
eaWWdXbYf^ mat
gYaaYaaaY^ matcha
gXecXZZZX^ materials
XfaaZabaY^ maternity
cZZZYYZZg^ maths
ZbZYYZaag^ max
eeiUXXdWV^ may
akWXSbcYd^ me
hYaZXYaab^ meal
XZbbhaaZY^ meant
hXZcXZaaa^ meat
iXaZXabaX^ medicine
aXZZYZaaj^ meeting
dUaafaaaW^ men
XYZYYZhZe^ menu
gWYYYfaaY^ mess
ZYZZYZZXm^ met
hWZZZYaac^ metro
lSZXfYZYa^ mi
WdZZYZaah^ mia
gcZZeYYZW^ mic
aYaaZYaZf^ might
WiaaZaabX^ mileage
ZVWhYadYf^ minh
WiaaYZabY^ miss
bTlVZVdWg^ mo
iZXcQXgWf^ moi
ZcYZXXaai^ mom
YiaaXYaaZ^ momo
gYaaZZaaY^ moms
YgXcXWXYi^ money
fWYYXZZai^ mong
eeVjXYXZW^ monthly
XeYZZYZZi^ morning
ceWeUXXZg^ mot
WdXYoYYZW^ move
hXZZWZaac^ moved
fYZaaaaaY^ movie
XgaaYaaaY^ mowed
hXaaYZaaZ^ mpesa
VhZaYZaab^ mr
TidYaWYYf^ mrs
gYYYaYZZe^ mu
qUZbUYYaa^ mua
bfYXaWYZh^ muc
ahYZXYZad^ mum
gZZZYYaaa^ mums
WgYZZZgZY^ mun
fXXXbWZai^ mung
iYaaXaaaW^ muoi
YjVXYWgYc^ muon
iXaaYZaaY^ museum
cedVaVWXi^ my
XYZZdXYlX^ nah
iWaaZabaX^ nail
bcVfUXXXm^ nam
fdZaWZaaX^ nan
XhaaYaaaX^ nana
bVZZYeYYj^ nang
iXabXYabX^ nanny
pXZaWYaaV^ nap
gYaaYZaaY^ nasi
WgXcbYZab^ nau
ZZZabZagY^ naw
echUWZUZf^ nay
XYabZZbZh^ nearly
WXXYdXhWi^ need
hdaaWYaZW^ needed
WgaaZZabZ^ neighbour
kUdZfXZZT^ nem
dZWlXYZaX^ net
iVZZXYZbd^ netflix
WXYaYZdbi^ neu
XZYZZbZhc^ never
oVXYZWYZd^ new
fXaaZaaaZ^ newspaper
XXfYXZZai^ next
UhWXVZgZh^ ngan
aTcfbWWZi^ ngay
UVaZcZaam^ nghe
acWXcVXjd^ nghi
VgYZZZdZc^ ngoai
eVZaXZZah^ ngoi
eWZZXZZYk^ ngu
YYYYZYYnY^ ngung
TnabWYaba^ nguoi
ahXWXWZZj^ nha
TUYZYZabs^ nhac
SWaZqWYgY^ nham
eiVbWWYda^ nhan
ebWUbbiVY^ nhap
WoZXYZZbY^ nhat
mUZgXXZZW^ nhau
fXaaYYaba^ nhay
XYaZYaZaj^ nhiet
XYZeYZZaf^ nhin
YZZaYaaai^ nhip
VfbWXcXYi^ nho
VgYdYYYae^ nhom
aWaafZbaX^ nhot
UiZbfWbaV^ nhuan
ZWldZYXaW^ nhung
hWZaZabaY^ nhuom
ZZaaZZZZi^ nice
hXYeYaabX^ nieng
YgdWVXZZg^ night
ZVWSfbZje^ no
YYaZZZaZj^ nobody
cdYYgUdWb^ noi
jWaaZZaaX^ non
WXaYaZZZl^ nong
gXaaYZaaY^ noodles
qSZYWZabZ^ nop
XXYYedXjW^ nope
XUWWdZckb^ not
kWXZdYZZY^ note
YZYZaZZjY^ nothing
egYdYVYXb^ nua
jZYVZVYed^ nuoc
fVZhZaYaX^ nuoi
ZZZaZXZkZ^ nvm
dYVWgUXhe^ o
gYaaYZabY^ oat
ZXZZZaabg^ offer
hXaaZaaaX^ offering
fdaaZYaaW^ office
cYVYeXWic^ oh
XgZZYdaZa^ oi
iXaaYaaaW^ oil
bYVabcadb^ ok
dZZZZZZYg^ okay
YZZZZZZYj^ oke
TnZZXeZZX^ old
gcWYVXZdd^ on
acWWgaXXh^ one
XgWddUbXc^ ong
WiaaZaaaY^ online
TceWdXYZi^ only
UWZYlgXeU^ oops
kWaaYZaaX^ op
eahXXYYZZ^ open
gXZaZabbX^ opera
WZYYZYaam^ order
dcYYWYZZh^ our
gWaaaaaaY^ overdraft
VjYfYZaaX^ overtime
jUaaZZaaY^ owed
WgZZXYZaf^ p
fXZacZaaY^ pad
XYZaYaZZj^ page
tVYZVWcdU^ paid
XgaaZaaaY^ painted
fdXYgaaZT^ parking
SnZZVXZah^ pass
aXaaYaaag^ passed
XfZZadaaY^ patreon
ciWXZYaab^ pay
XjZaYZbaY^ paycheck
UjYXYZZah^ payday
hWaZZZaaZ^ paying
bcXZZYaag^ payment
YYlZZZZaY^ payments
gYaaZaaaY^ pens
ddZeZZZZV^ pension
VlaYXabaX^ per
YZZZZZZYi^ perfect
aagZYZZaY^ pet
iWYYYYaae^ petrol
gXaaYZaab^ pha
eUXYZXfYh^ phai
fbVgeWXZX^ phan
jcYZVcaaW^ phat
oWYXZZYZa^ phi
YWYZdZZZi^ phim
kTZZcYZaa^ pho
lUZZaYZab^ phone
bfcWcUXXh^ phong
gYaZZZYZc^ photo
ZhcXdXYZX^ phu
gcYZZZaaX^ phung
ZfZaYYaab^ phuong
iUYZdcaaW^ piano
WcYZYaabg^ pick
ZXYhfYZZX^ pie
gWaacaaaW^ pilates
hUZaVYaZh^ pin
YYYaYZYZl^ ping
gYbaYaaaY^ pint
jVaaYZaaY^ pitch
cWZZYaaag^ planning
XjaaYZaaY^ plasma
gXaaYaaaY^ plasters
bYZZYZZZj^ play
XgaaZaaaY^ played
daaZccUba^ please
ZZdXchXXa^ pls
fdYaWZaZa^ plumber
dXZZYYZag^ podcast
dhYYXZbbW^ poker
fXYZcYaZb^ polish
WhaaZaabY^ pony
YfaZZYZaa^ post
hXabXaaaX^ postage
YfZaYcaaX^ pram
hXZadYaaX^ prescription
jXaaZaZaX^ printed
iWaaYaaaX^ printing
WiaaYaabY^ private
VeZaWYaaj^ priya
YYXlZZZbY^ profit
hcZZYYZYa^ propane
fYaaYaaaY^ protein
bXZYYZZai^ ps
ZhZYXYaZc^ pub
hXaaZaaaY^ public
ZYlXYaaaX^ pull
gXaaZaaaX^ pure
kaTWlVUWf^ put
pSdYZYZZY^ qua
gTZZXfZZd^ quat
bdXXXWYhe^ quay
mVaaYZbbV^ que
kVZZXWZbc^ quet
XXYYYdYgf^ quit
faaaYZabX^ quiz
kYZaYZZZY^ quolo
fZUeaXcYb^ quy
hWaaZZaaY^ quyen
gXaZYabaY^ r
fWZZYYaZh^ rain
XgZZYYaac^ rained
XeZZYZZaf^ ram
gWaZZdaZY^ ramen
ccYZXXZZg^ ran
cXcbWWfZc^ rang
XZZYYaaaj^ rank
WdhXWZYZg^ read
gXZZXZaad^ reading
eXZZYZaZh^ real
idXZXZaaW^ received
ZZjZZZYZZ^ recent
ZfZaZaaaX^ recieved
iXZbZYbaX^ record
agZaYZaaX^ recycling
icaYYYaaX^ red
YXaaZZaah^ ref
XgeYYZaaY^ referral
ZkYaXXaZa^ refund
kVabYZaZX^ refunded
jXYZYabaY^ rego
kVZaZZaZY^ reimbursed
iVaaZZaaW^ rem
XXZaZZXal^ remind
UXXaXuaXX^ remove
YaZaiZZZY^ rename
gXabZaabX^ renewed
ibVbbXYYc^ rent
WhaaYaabZ^ rental
ZgZaZZbbX^ rented
jVZaZaabX^ repaid
gXaaYaabY^ repaired
XYbbiZbaX^ replace
YYXlYaXZc^ report
YYZZYaaah^ resting
XgZaZaaaY^ retreat
ZXZZYZaff^ return
hbaaXcaYW^ returned
gWaZXZaac^ rice
gXaaZaaaY^ rings
gWYdbYaaX^ roses
iWZZXZZZe^ rot
fXZZYZaae^ route
WiZfYZaZY^ royalties
gXZZfZYZY^ rrsp
geZYWXaaa^ rua
jUZYXZZaf^ ruou
bjXYVdYeV^ rut
YYZaZZaah^ s
hdXZVYaab^ sac
kRhYVXZad^ sach
gcaaYZaZX^ safety
YZZZoXYYX^ sai
kXaaYZaaX^ salad
UnXYcWZZc^ salary
WaaZZZabg^ sale
YfZZZaaaZ^ salery
XhYZZabbY^ sales
XiaaYZaZY^ sallary
WnZZYZZYX^ salry
ceXYWYaZi^ sam
gTZYdcYab^ san
hffZRWYaa^ sang
SUedVWlXj^ sao
SUZdVXZfr^ sap
agYZcZaaW^ saturday
dXXhYYYYe^ sau
gXaaZaaaY^ save
hWXdYaZZa^ saved
aWaZZaZah^ saving
ZdZfYZZZZ^ savings
XWZZYYaZo^ saw
bYZaYXYhb^ say
XjaZYaaaY^ scholarship
cfXcUcZaZ^ school
iVZZXZaac^ scooter
XYZZXaaai^ score
WeYZXjacW^ scrap
YZaaZaZag^ screen
gXaaZaaaY^ screws
eYZZZZfZY^ sd
YZkYZZZaZ^ search
hXXXXZaaf^ season
cdXVfcZYZ^ second
VXmXbXWXi^ see
gXabYZabY^ self
dUeXXYXZk^ send
mRZZWXaah^ sent
WjWXUbaah^ sep
dYYZYZZZg^ server
cVaaWabbh^ service
ZTXXlYXZj^ set
jUaaZaaaY^ settled
WgaaaaaaX^ settlement
iXaaYZbaX^ shampoo
fWZZZZZae^ share
WYYYYcaZm^ she
fYaaZaaaX^ sheet
XYYZYZZei^ shes
cYWXgYYad^ shift
idXZTZZZd^ ship
fXZaYaaab^ shipping
YYZZYaaaj^ shoe
lVZaaZaaV^ shoes
XmZZXYabW^ shop
XXYfYaabe^ shopping
WZWYiXcYf^ should
QcmdcWcZU^ show
gXaaYZbbY^ shower
WhZZYZaZc^ sick
XeZgYZaZY^ side
gUYZdYZad^ sieu
laZaXYaaV^ sim
ebYWVYZYl^ sinh
kYZZYZaaY^ sip
gZZabYaaX^ sis
gXaaYaabY^ sitter
fVaaXZaZf^ size
fcZZZZaaX^ ski
gWZZXYaaf^ skin
hXYZXWYkY^ skip
gXZZaabbY^ sky
YXaZZaaag^ slept
jXaaZZaaY^ slime
hWaaZZbbX^ slipped
gXaaZZaaX^ smoke
hXaaYZbaX^ snacks
hXaaYaaaZ^ snow
XWZlXXbWh^ so
hXaZZaabY^ soap
YiaZYZaaY^ social
gXZZXZaac^ socks
hWZaXYaad^ sofa
iYaaWaZaY^ software
bgZZYZaaY^ solar
VqZZWXbbW^ sold
gZaaYZaaY^ soldering
XeaZZZZgX^ some
VfZaYdZZb^ somebody
UcZZZYcZi^ someone
YYZYZZhZe^ song
VVZYhbYdf^ sorry
XYZZXaZak^ sot
fXaaZaaaY^ soy
iVZaXZaaa^ spa
gXabZaaaY^ speeding
XZejYYYZX^ spending
kWUhYYaaX^ spent
hWaaZZbaX^ sponsored
XYaaZaaag^ squat
gYaaZZaaY^ squeegee
jWaaYZaaY^ staff
XdZZZZZZg^ stage
faeXWYaaZ^ stall
hWbaYZbbX^ stamps
ZZYYZZYff^ start
agaZYaaaX^ state
cYYjZaYYY^ stats
YYZZZaaZi^ still
XiZZYZaaY^ stipend
hbZaYZaZY^ stokvel
WXXXXXXrf^ stop
YdYaXhZYZ^ strike
hXZabZaZX^ strings
hXZaYZaab^ studio
bZiZYZZaY^ stuff
ZYaahZaaX^ su
eYWZpVbYU^ sua
iXaaZZZaY^ subscription
gWaabZaaY^ suit
ZZWlYaZaY^ sum
ZaXkZaYYY^ summary
fYZaZabbX^ sun
XjYZdYbbU^ sunday
WXabZZbai^ suyt
XYaagZaZb^ swap
gXaZYZaab^ swimming
XYYZeZYYi^ switch
YgaaYaaaY^ syndicate
dZbhYYaXW^ t
fcWYcXYXf^ ta
bZaaXZaZf^ table
XXaagYgZX^ tach
bcXcVXXYk^ tai
UUXYdrYXb^ take
fYaaZZaaY^ takeaway
dfYZXXYgV^ tam
haYXiXZZX^ tang
hYaaYaaaY^ tank
eVZYXZaai^ tap
gafWVWVXl^ tat
gVbZWYaaf^ tau
VkaaYZabY^ taught
akXYWYaZc^ tax
lSXeZXaZb^ taxi
aVYYWdXgg^ tay
cWZZdYZZf^ tea
YcYgZaZaY^ teaching
YZWXZZeYk^ tell
XYaaYaaah^ temperature
gXaaZaaaY^ temple
gYZabYabX^ ten
YgXZXZaad^ tenant
gYaaZZaaY^ tent
iXaaYaaaY^ tesco
ZcWeXZXYh^ tet
hWZadZZaX^ textbook
gYZZYYYac^ tha
hbYYXYaac^ thai
fcaaXZaaW^ tham
iYbZZZaZX^ than
UfdhUZWZd^ thang
fiaZYXabS^ thanh
eXZYYZZYj^ thank
dXZYYYZXk^ thanks
UaVXojXTb^ that
eVXXgZWde^ thats
daXXiVZXe^ thay
cYWVkdWVf^ the
gXZaXZaab^ theatre
oiSVcYYUY^ them
gYZaZdaZX^ therapist
iYZabZaaX^ therapy
WZZbWZYbl^ there
VcVXbZZZn^ they
ZYZaXZaah^ theyll
YYaZYZaai^ theyre
WfYgYZZaY^ thg
heXXWXWYi^ thi
aVWVhXaak^ thieu
cgYaYZaaX^ thim
WXaaYZZal^ thinking
cXZZZZZZf^ third
gVbfbZdYS^ this
fTaXcXaaf^ thit
YYYZYZYoY^ thoat
UaWWYbWsb^ thoi
YaWngZWZT^ thong
hWaaYaaaY^ thread
YZZZZjaZZ^ throw
XhciVXaXX^ thu
lUXXfXZYb^ thuc
pQYYbbZaY^ thue
aYZZXYYoW^ thui
hWaabbaZW^ thung
lQbYbWabc^ thuoc
YkXVeWZZb^ thuong
XXYfYYaai^ ti
YhaaYZaaY^ tia
YcYZWbaZh^ ticket
eVZaWZbah^ tickets
cfXcZXZZa^ tiem
gcZhbXVXV^ tien
eVYdXZZag^ tiet
eYWjZZYbW^ tieu
WiZaYZaab^ tiktok
WiYYbZabY^ till
TdrWUZVYf^ tim
bYWoaVVYe^ tinh
ehaeYVWXY^ tip
aggcbZXXT^ tips
YZZYYZZZk^ tks
gfYYUXeaY^ to
WWZaZZabj^ toan
gYhYYYZaW^ todays
abZYaWfbb^ toi
hXaaYaaaY^ toilet
hYaaYZaaY^ toll
hXaaZZaaY^ tolls
YeadYYWXh^ tom
fXaaYaaaY^ tomato
ZYZZZaZfb^ tomorrow
iWYhWZYaY^ ton
haTrUaWaT^ tong
YXZZZaaag^ tonight
chXXVXZZi^ took
geZZYXaaX^ tooth
eWciXYYZX^ top
gXaaZaabY^ topped
fWToaZXaV^ total
hWaaZaaaY^ towels
vOcWYbYaW^ tra
hXaaYZaaX^ track
YZaZZaZag^ tracking
fYZZYZZZe^ traffic
fdZZbZaaU^ trai
hWYZYXaZg^ train
gXZacZaaX^ trainers
iUZYWYaah^ tram
ZajZZZZZY^ transactions
mUZaYaabW^ transferred
XYYYYaZam^ translate
hXcYYaaZY^ trich
iWaaYaabX^ triet
deVTbWggV^ tro
UaYWgYYZn^ troi
UbZeVXYam^ trong
dXYggYXaW^ tru
mXYXWZaab^ trua
iYaaYZaaX^ trun
ajcdYUYXa^ trung
WYaZZaaai^ trying
eUdecWUiW^ tu
TbbkVXWYk^ tuan
YYaaYZbbf^ tuesday
aVaaaaddZ^ tui
gWXdXYZac^ tuition
VfaaYZYaf^ tuned
WYYXhXXYm^ turn
ZbYZYYaai^ turned
WgaaZaabY^ tutored
WjaZZaZaY^ tutoring
YZaZZaYYj^ tuyet
gWZaWcaab^ tv
ieYZVZYaZ^ two
XXXjXZZZg^ ty
XYbalZaYX^ typo
VWVakVacf^ ua
hbdYZZZaU^ uber
bYZZYYZgc^ ugh
ecWXcXYXh^ um
hYaaZZaaX^ umbrella
VhaaZZaaa^ uncle
gXYaYZaba^ under
YZXZXpWbX^ undo
XhaaYaaaZ^ unemployment
ggYbVYaaU^ ung
gaZaYZaZY^ union
WfZZXZaaf^ unit
YgaaZaaaY^ universal
XXYbYZYan^ uoc
eVYZXZbbi^ uong
YYXXYbaaj^ up
UXaajYZYf^ update
hYaaZZaaX^ usb
WdZZcZYZg^ usd
YZZZYaYaj^ use
jVZZYYaac^ used
jfZYXWaaV^ va
ZiaaXZaaW^ vai
ZgYeYZaZX^ valentines
fZXYVXaaj^ van
cUZZVZZZn^ vang
hYaaYZaaY^ vape
aZZbXZZag^ vat
ZlbVaZUXd^ vay
gXYXYYZah^ vcb
kXVdgVYWa^ ve
hXaZXZaaa^ vegetables
gZZeXZZaX^ venue
ZZaZZZZai^ version
afYYWWkYa^ vi
dVfddXYZX^ vien
fVaaYdaaY^ vieng
UeYYWXhZh^ viet
iWYaYZaac^ visa
jWZaWYaad^ vitamin
WZaaZaaah^ vnindex
akXdYVWWe^ vo
jYZZZZZbY^ voi
gUYYVfYYh^ vong
YWaahaabX^ vot
fXZZcYZZc^ vps
cfWXZeXYc^ vua
YgaaYZbaZ^ wage
ZibXfVXYa^ wages
WYZZbXcnV^ wait
XYaZZabbg^ waited
XVYaZYaZo^ waiting
XYZZYaaaj^ wake
WhZaZaaaa^ walked
YZZYYaaai^ want
YZZZZZaah^ warn
VlaaZZaaW^ washed
hWaaaZaaX^ washing
jXaaYZaaW^ watch
aeZZYYZZf^ watched
gWaaXZaac^ water
gXaaZaaaY^ wax
eZVWXdYYk^ we
YgdbaWYZZ^ wedding
deWiXYZZW^ weekly
bdWYadXYg^ well
gUYYYYbbg^ went
XXYYXcaal^ were
gWaaZaaaZ^ western
YYaaYZZbh^ weve
YTihTWiWc^ what
UVehUWhXg^ whats
ZaiWZYXZe^ when
XYbeXXjXa^ where
hXaabZZaX^ whey
XVicWXeZc^ which
WUhhXYVZi^ who
cYXXXeYag^ why
iUWYcdYZd^ wifi
YYZZYaaai^ wind
hYZaXYaac^ window
cYZaYZZZf^ windows
jWaaXZbaY^ wine
fWYZgZaaX^ winmart
cgYXYabbX^ winter
ZZXZYkaZY^ wipe
YYZYZaaaj^ wish
YmZZXXaaZ^ won
WbYZYaabh^ worked
WVdcYdZaf^ would
gWeZYYaaY^ wreath
hYZaXZZZc^ write
YYZZlgXWX^ wrong
iWYZXfZZY^ x
eYViYXhYV^ xai
ZhaZbZZaW^ xam
hPXgcWZZg^ xang
jUXaVWZZl^ xe
aZnaYUbYX^ xem
UYabYaaak^ xep
iWaaZZabY^ xet
gYZYdZZaY^ xi
ZRTXUzhbV^ xoa
gVaZXZZag^ xoai
jXZZWYZZe^ xoi
WiXYXYfZc^ xuat
UWZZjYdWf^ y
cXXiYaZaa^ year
bYYiZaYaX^ yearly
YZaaZZZYi^ yep
YZZaYZZZi^ yes
ccfYYbVYb^ yesterday
ZZgXdZZaZ^ yesterdays
YYZbYZXZk^ yeu
hWaZXYaae^ yoga
XWVWjdbWj^ you
YYZYZZYYl^ youre
WdaZXZaZh^ zip
gXaaZZaaY^ zoo
jXaaYZaZY^ zorblax
ccUWcYbafa
gbXXXYZXha #
cfaVhVZVea $
VVXbhbdaba .
ZcZZhXYXca @alcohol and going out
YadceXeZSa @asking
fUdZbbdXXa @buying
abYZWaZZia @car fuel and parts
dXZXbbYZga @cosmetics and hair
daWYVefVfa @deleting
gaZZVXZaea @drinks
fbdXUcfYWa @electronics
ZcYYYYYhca @family
ZiYcVXbYca @friends and flatmates
hdXXVXZaea @games music and films
UfXZWeeYda @giving money
fdYZXaWYfa @household things
hbZZUXYafa @meals and snacks
YWYZiZZada @medicine and doctors
WgaaYZZaca @people one pays
cbZZYYZZga @pets
UhYZcYefUa @refunds and paybacks
dbXYcYYZfa @religion and donations
cXZYcYZZfa @rent and housing
gZZaYZdaWa @selling and takings
dbSdbVXcfa @times and dates
fcdbTWZZca @transport
cdXXVchXaa @wages and income
ZVYYWcgaga @wishing and planning
XXZahZaaca b
gZaaXaZaaa beer
fYaaYaaaYa beggar
gVZZZcZZca bike
bXabZZYafa birthday
hXaaWZXada bit
bgabYZZbVa bonus
ZZZYZagaaa budget
gYaaYaabYa cab
VZaaYZabia car
aZfXdabYYa category
iVeZVfZaWa charger
iXaaXYabba coffee
hWZZXZaada concert
faaaYZaaZa course
gXZaZZdaXa customer
cgWZbXbYaa day
YXaaZZaaga dog
hVaaXZaaca dress
ZaaaYiZYYa duplicate
hXbbYaaaWa fine
UhZZddcZVa gift
XdYZZaZaga good
ZcZZYZZafa guy
ZjZZaZZaVa head
YZZYaaZbga holiday
fYZYXdXbda joke
gXaZXZZada lamp
XXZYXZfaga limit
aZbXaahbXa list
WXbaYaaaia litre
XfaZZadaXa loan
XYZZYZaaka lot
ZZaaXaajWa ma
bUYcebYZba magazine
cXZabZYZfa minh
hVXdVZXaia month
hWZaYZaaaa movie
bdZYZYYZha new
VXbbnZaZWa nham
adZYfZaaWa night
ZaZgaaYaYa normal
fUZYcdZZba pan
gXaaZaaaYa parcel
WfYZZceaXa payment
VgZZXYhaYa photo
VgaaZaaaaa piano
aaZZZagaYa pic
gVaZXZZaea pizza
WeZagYYZZa pound
gUZaaYZZea present
WVaaYZeaia price
WYaaaaabfa quote
XXaaYZaaha raise
WiYZaafZWa refund
ZZZaZaZbga reminder
ZYaaXYZbga rip
ZaaZZZYaga robot
fXaaYdaZYa roll
YYZaZZaZha row
gaaaXaaaWa side
TiZZYZZada table
iaYZVYaaca taxi
ZaZbYfaZZa test
ZZbaYYZhYa thoi
jUZZXYebaa tip
ZaYZYZfaba way
YgZaYaabXa wedding
ZZbbYhZaYa xoa
XXZcYaYaja year
XXaaiaZZYa zero
YZZZZZZlYabor*
YZZZZZZlYabort
ZZZZZZZjZabort .
XdWWVcbehabou*
XdVWVcbehabout
bXZZZZZaiabout #
YYZaYbYhaabout it
XXaZZZcZhabout my
cXZZXfYYgabout the
WejZXYZZZabov*
WdjZXYZZZabove
YYiaYZaaZabove $
agZZYcaaWacc
XhaaaaaaYacc @games music and films
ibYZYaZaWacca
bdZZVYZZgacco*
afbVVZaYhaccount
edXXWVbbfaccount .
XWabYaaajaccount says
fXabYaaaYaccountant $
fZYaeYbZWacti*
gWZdYaZbXacting
aYZZfZcaYactive
SZYdkbXiTactu*
SYXdlbXiTactually
ZYaagaaZYactually #
XYbakaaXYactually $
YYaahaaZZactually .
aaaaWZZhZactually no
XfaaXebYYactually paid
YhYYcYfYWad
cZWZaWfhWadd
iiXWgWWZVadd $
ZaaYXZdhXadd .
hYaaYZbaXadd @drinks
hYYYYZfaXadd @giving money
YhYYXZfaYadd @receiving money
fYYYYafaYadd @refunds and paybacks
YZXkYYcaXadd @repairs and services
ZagWZaXfXadd @times and dates
cfYYWZgZXadd @wages and income
bbYYbYfYbadd a
fXaZZacaYadd an
fYaaYaaaZadd expense
XhZYXZfaYadd income
YZZZZYciYadd it
XbZYYYeXhadd my
ZZaaYYZiYadd that
cYcXaeacUadd the
YZXkYYcaXadd up
WdfWbiWWZadde*
WdfWbiWWZadded
aXfXcgYXYadded .
aZYaZgaZZadded it
XeZZXZaagaddr*
ZXaaXaaahaddress
ZZaagZaZZadju*
ZZaagYaZZadjust
hXaaZZZaZadob*
gXaaZZZaYadobe
fYaaZZZaZadobe $
kXVgdeWXSads
jXaZYZaaYads $
YYZgdZZaYads @asking
gWZaXaaacadul*
gWZaXaabaadults
WgaaZaaaZadvance from
YYaZYaaahae .
ZfZaYdaZYaff
WgYeZZaaYaffi*
WgYeZZaaXaffiliate
XZYfXZXajaffo*
YZYfXZXaiafford
ZZZZZaYafafford a
ceReabXbbafte*
adRebcWbbafter
gWaZXYbadafter $
WbZYYZbbhafter .
XcYXXgZecafter all
XXZZZdaafafter midnight
XhaaXabaYafter tax
fgXZWaaZYafternoon
bgZYaZabXafternoon $
dWWecYVZhagai*
gXZTdaWahagain
hYYZXabbaagain #
hbYYfWZZXagain $
eZZUYZWbjagain .
XXaZZZabhagain @feelings and greetings
WXWlXYZagagainst
ZaYgaaabXagainst @times and dates
YZXgYZbbbagainst the
dbUXYdeXcago
YYaaZZbZgagre*
YZaaZZbZgagreed
YZaaZZbZfagreed $
cVXcfZXhUah
TSkiUZYWkai
dXblYYWYZai .
baXkaaYYVai dang
VXVYYZZcrai mua
aaUnaZWZZai no
YZjVaZZbaai tra
iWZaXZaZcaid
hYYZXbZZdair
dbfYdZYYVairb*
cbfYcaYYVairbnb
WfZZaZZZcairline
fXaaZaaaYairport .
XhbacZZaWairport run
fbZZZZaaXairt*
fbZZZZaaYairtime
YWZZWZZZqalar*
YWZZXZZZnalarm
YZZaYaabgalarm for
XXaaYaaakalarm set
eVaafaZbWalbum #
jWaZZaaaXaldi
ZYZZZZaagalert me
VZmfYdSZYall
gYYXYZaaeall #
acgZYYbaXall $
bYgZWbWdaall .
YYfWZdZZcall @asking
YXgZZfaYYall @deleting
YYdZZfaZYall @refunds and paybacks
ZYgZaaaaZall @rent and housing
agVfVXYYfall @times and dates
YZfdZZZaYall @transport
bYZZYZaafall @weather and sport results
XgYYYZaafall day
WhaaZYbbYall gone
iVahbXXYXall in
aYfXaaabZall money
VahfbYVXcall my
YbgadfXWTall of
ZZgYZabbYall repairs
YZicVeWbaall the
aZWfbaYaaall together
cfdaUXWbcallo*
gYcbYZZbXallotment
fXZZZabbYallotment rent
ZZZYYaYegallowed
ZZZYYaYegallowed to
UYZaYYaamalmo*
VYZaYZaalalmost
VYZbZZaakalmost bought
ehWWbWXXgalo
XYaaZaaZialo .
YZbaYZaZfalone
XcdYTfabbalre*
YbdYTfabbalready
fcWZUbcYealso
fYYcYZdaXalso @asking
WhaaZaaaYalso @receiving money
ZfdZfXYZValte*
YZZahZbaXalter
YffZXZZaXaltered
dXXWWbXamam #
hbZZXabbVam $
baSaWfbZfam .
ZaafaaZaYam @pets
YYYZaaZbham bao
YZZiaaZaXam hay
WXWibZcZcam i
ZZaafaZaYamend
fbZZYcZZXamma
fXaaZaaaZamma .
VVgXkYdaYamou*
WXcYjYeaWamount
ZaaafaZZZamount is
XXgZeZYZcamounts
iWYZYhYZXampl*
XgaaZaaaZamy @giving money
eiYYcVZZYan $
ccbWWWYZkan .
ZZXgZacbYan @asking
dWYYcYYagan @groceries
eWZZYZaafan @health and units
dVZYcfZZaan @household things
kdYZVbZaWan @meals and snacks
XgZYaYZacan @receiving money
dZYXfXeZXan @refunds and paybacks
gYabaaZaXan @subscriptions
aeWVZdXZgan @times and dates
ZfZZZaabXan @weather and sport results
gXabaaZaYan app
jYaYXaabWan ban
XiaZZYbbXan banh
jXaZYZbbWan bun
jWaZZabbWan ca
WhaYZaabZan chia
lVaaYZabVan cho
fXXWYYZZman com
lUaZYYbbZan cuoi
hXaaYZabXan dam
WgYXZZeacan duoc
ZZYXaZjaZan example
eYYXgYeZXan expense
YaXdaZXafan gi
YWbagabbXan hai
YXYgaaZbcan het
YgbaZZabXan hoa
baYXbXYZian hour
gWYdYcZaWan kem
XZYYYaabjan kieng
jXabXYbaWan lau
dWYXZZabgan may
gUZXWeaZfan meo
fWYYWYabhan mi
WdhdYZYaVan ngoai
lXaaWZbbWan pho
agaZZZZbXan tet
ZfWgZZabWan thang
hQXWehZYban toi
gXbaYabbWan tom
WjZZYZbcYan ui
bVaacgaaWan umbrella
XTfggXXYban uong
aXWdZdYYfan vat
lWaZdZYaUan voi
hcbYXXYZaana
fcZZVbaWcand
dVhXUeXYfand #
iWaaZZabXand @bills phone and internet
iWZaZZbaXand @clothes and shoes
eUZZbbaacand @drinks
YXZZaacafand @friends and flatmates
gbZYdXZaWand @groceries
gVaaYYaadand @household things
fbZZcbaaUand @meals and snacks
fXeYYYaaaand @medicine and doctors
fXeYZZaaXand @pets
chWXWfZZaand @receiving money
gWYeXaZYcand @refunds and paybacks
cfYZWYZacand @tools and materials
ddYdYYdZVand @wages and income
WXZZYafagand @weather and sport results
ffYYTdcaXand a
aeXZYXZafand all
hUaaXZaadand back
gYaaYYbbXand coffee
WiZZZeZaWand gave
diXYXdaaTand got
YYZaZaaagand hes
ecUaabWYfand i
YYaaYZZaiand im
hWZYZZebXand me
YcXXXcdZgand my
cXaaYZZZfand no
YZZZaaaagand nobody
fYYZYXabdand one
YfaaYZaZband said
ZfbbYZaaXand some
hXaZaaabWand spent
YYaaZaZahand still
XYaaaaaafand sunny
bWaaXZaagand then
dgZZWXaaZand they
WZaaZZbbfand we
egYYQccZbanh
igYYTYXZdanh $
WSbcXcbfeanh .
ViaaaabaYanh dua
efaaXZZZWanh dung
XeZYaZiZVanh duoc
fdYYXXYYganh em
YfZaXdZaYanh hai
lVabZZabVanh mua
agXXYXZafanh nam
hTYZYhXYbanh the
YgaaZaabWanh trai
YiZdYZZaWanh tu
nRabZZaaXanh vua
fZcYYWXXianna
gZYYXYZZfanna $
YYaaZaaafanna @wishing and planning
hXaaXZaabanni*
hWaZYZabbanniversary
daWWeYbgWanot*
caWWeYcfXanother
YZZZZZchYanother time
XdYYXZdZfansw*
XdYYXZdZfanswer
YYZZYZeZfanswer .
hWZZXZaaeanti*
gYaaZZaaYantibiotics $
WUgYWbcdfany
XWaaaZbahany takers
WfXXWfXgbanym*
WeXXXfXgcanymore
XbXXXfXgdanymore .
XeYYYYeYfanyo*
YdYYYYdZfanyone
XWjcVZZgXanyt*
WXjcVZYhYanything
ZaXcaYYgcanything .
aYgYaaZaYanything from
ZZhWZaaaaanything over
bfaaZYabXanyw*
afaaZYabXanyway
afaaZYabXanyway .
ZfZZVXZafao #
kbWYTfYXcao $
eiYXWcYaXao .
fWaaXebbXao blouse
XgZaaaaaYao cho
YfZZYZabbao cu
fdYZbcZZSao dai
hVXZZYaagao khoac
hWaacYabWao len
gdeZWXaaVao mua
cVaafcbZVao phao
kUabXabbVao sale
hXZgXYYbVao so
fUYYeYZZfap
XXaZYaaakap #
gXaabaaaVap suat
WdYYYZgZdapar*
YYZYYZfaeapart
XYWVVYkdhapp
lWaaZZYaXapp $
ZaXYcVcgbapp .
XYZZZZhYeapp co
YZZZYalaVapp nay
bXZZXZZaiappa*
ZYaZYZZajapparently
XYaZYaaaiapparently .
gWaaZaaaZapples
gWaaZabbXapples $
XXZZYabbjappo*
XWZaYabbjappointment
XZZZZaaafappointment at
fdYZWXZZeappr*
VYZaXZaalappt
WXZaYabbjappt @times and dates
YZZaZZaafappt tues
XWffccWWaapri*
XXfgccVWaapril
VagebdXXXapril .
aZXgYaabZapril to
hbYYXfZZWapro*
fcYYYdZaWapron
gYaaZZabYapron $
fXaaYdaaYaprons
gbZZYZaaZaquarium
ZVXZaabYkare
bWXYdYZajare #
YZaafZXadare a
YYaZabaafare at
eYcXXfbZWare the
YaXWYYbZoare you
XYZaYaaaiarou*
YYaaYaaaharound
bdWXWcZZgarri*
WiZZZabbYarrived $
WhaaaaabYarrived .
XWZaZZbajarrives
XXaaaaaaharrives at
XYZaZaabgarriving
WfYdaaaaXart @school and books
dXZZYZZagarti*
XZaaZZaagarticle
VcYShWfdcas
aZZZhYbaYas @giving money
ZXcXdYfZYas @wages and income
WcdYWYcYhas a
aaaaYaYhYas it
XbYZeZgZVas well
gYZZWaaacasid*
gXZZWZaacaside
bVWWWXgggask
XYYYYagagask for
aaaZaZXhXask my
abZYaafZXask you
TUYYeYYemaske*
TUYYeYYemasked
XWaaZaaZjasked me
WWZcXZYdkaski*
WWZcXYZdkasking
YYaZZaaahasking #
XXaZZaaaiasking $
bXZZYZabgasks
hXZaZZaabasse*
hXZaYZaabassessment
iWYYYZdaaassi*
gWZaYaeaXassistant
jXZZYaaaYasso*
iXZZYaaaYassociation
cgZYUWZXiat
ZgVWWZXYoat #
bXXfYZYZfat @asking
XgbaYabaXat @correcting
gXZaZdabWat @meals and snacks
ZafXYZXafat @places
YfdYZaabWat @school and books
XbcdWWfYdat @times and dates
cUYcZZYaiat @work done for others
UiaaXZaZeat a
dWZZYZZahat half
YgaaYaaaXat no
YdZYZaZafat number
aaYZZaibWat once
XfcYZaabXat school
aYaaWZaafat that
ehYaYVZZaat the
XWYfaaYafat this
cUZZZZYaiat work
cXYdWZZZiate
WYaZYZaakate #
gaaZZYbbXate my
gaZZZZaaYatla*
gaZZYZaaYatlas
hbaaYZaZXatm
jVaaYZaaYatm $
gWaaZaaaZatm fee
XZbXYbYZkaud
jVdZYYZZaaudi*
ZYhfZWWYdaugu*
YWhfYXXYdaugust
WWieZXYZfaugust .
afXdXXZZdaunt
jWYYdYeYWauto
kXaaXZZZYauto $
gYXXeYeZWauto*
XXWoYaXbZaver*
YYWnYZYbZaverage
XYYgYaZaeavg
aYZZYaaagavoc*
XXZZZaZajawak*
YXZZZaZajawake
YYZaZaZZiawake .
eTacUkWXeaway
ZabZZfZaYaway @asking
ZZZZXiabYaway the
hYZZYdZaXaws
WXgWhbUfZay
YYgZXYYdbay .
ZaiaZYZaXay nhi
ZZbUbbWbhb
gUdZWYaadb $
WVeZiYZZcb .
hfZYUYabYba $
cUWceaXYgba .
hWZZZZZbbba ba
gaZZbcZYWba ban
UlaaXZbbWba cho
iaYZVaZbbba chu
ZbZacgZXWba cu
XgabZaZbXba duoc
gWaaYabbXba gac
aXaaZZaafba hang
VhaaZaaaZba li
egaaWZaaWba ma
ZgYcWYYadba me
eUZagacaWba muon
XYeZXZYbiba nghe
gdYYVYdfWba noi
VgdZbYaaXba tam
WhZaXdaaXba thin
WhdYVcYZaba tra
XYZYZaZZmba tram
VceZfZaaXba vua
XXaaZaaahbabi*
YYZZZaaahbabies
dadcWVWddbaby
XZaaZaaagbaby weighs
biWcYcXYZbaby*
WiZaZabbXbabysat
XfaaZaaaYbabysat for
gTYYZeZZdbabysitter
UjYecZYaWbabysitting
WgaZdZaaYbabysitting $
ZYaagYZYdbac ghi
VbeYXZZbgbac si
iWcZXZZZbbach
hWcaYZZaYbach hoa
fgYZUWaZdback $
cdYVZdYcbback .
agXYcXZaaback from
VgZaXYaZgback on
YZZZZdafYback out
ZYaaZgaaYback take
aeXaVXaZiback the
XcdcadWdUback to
YeaaZYafWback with
hXaaZZaaZbackground @asking
hXaaZZaaZbackground check
fYaaZaaaYbackpack
iXaZYbaaXbaco*
hXaaYbaaXbacon
YZVffWWdcbad
abYhZaYaYbad @asking
aaXgZaZaYbad was
gYaaZaaaYbadg*
gYaaZaaaYbadge
haYZXXZZebag
iVabXYababag $
hYaaYaaaXbage*
hXaaYaaaYbagel
gYaaYaaaYbagel $
ibYYdZYYWbags
nUabXZbbVbags $
agZZYYaaZbags of
bYZZgYgYVbaht
dgVZYcUWgbai
gfYXUeYYabai $
ZYabZYZagbai @asking
bhZaYZZaXbai @times and dates
cUaadYaadbai xe
WiYYYZZadbait*
WjYYYZZadbaito
afZZYYaZbbake*
ahWiZXWYYbala*
ZiWjaXWYYbalance
ZYYkaaYZYbalance .
faZYeYYZYbale*
jaXYVeZZZball*
dVZaYdaZeballoons
gWaaZZbbYballoons $
lVZZXdaaWballs
kVaaYZaaXballs $
XTVUdcklVbam
ZaZZdafYXbam @asking
aZZZZahZYbam cho
ZaZZZZiYZbam dau
XZaafYZdYbam lon
YjZZXYaYdban
SieWgWXdZban #
dfYWVXYZjban $
bUVXaZdZmban .
WfbZWWfeXban @asking
WiaaXdaaWban @car fuel and parts
VjZdXZZaZban @clothes and shoes
gbZZXYYZcban @electronics
UhaZXYcadban @family
VlceVdZZTban @groceries
YhcYWYYZeban @times and dates
WiaZZaabXban acc
VhaaaaaaYban ao
TjdfYYYaWban banh
YdYafZYZbban bao
ZkZdWYabVban ca
WkZYXXZafban cai
VhZaXZaacban cap
ZfcWVebYZban cho
WdYXWYdYlban co
ThaZWZdaeban con
UeaZYYcaeban cung
VkhYXZaaUban dc
ViZaZaZaaban dien
VfaZXYZahban do
WgaZZZZbaban dong
SkejYZYbPban duoc
WfaaXfaaXban ga
hWaaXaabZban gia
VjaaZbZbXban ha
WgaZZaabYban hai
TfaZcXhcUban hang
VjaaYaabXban heo
VmaYZaabVban het
ZgZaZZabXban hoa
hVZZXYaaeban hoc
WfYeaZaaWban hom
ccZYWbYWjban huy
jUbaZaabWban iphone
ZeaaYZgYXban khong
gWYXXZXajban la
dhaZXZaaVban lai
XcYZZZiaXban lam
YbXWhYaacban le
WiZYcZdZWban lua
WgbXZYXZhban may
hXbaZZbbWban minh
WhaaaaaaYban mo
mSaaZaabUban muon
ZeaZVXaZhban nha
hYaaZaZbWban nhac
YfaaaabbWban nuoc
ZibaYaZbWban o
gUXXeYXecban oi
YfaZZaabXban phan
iZZZZYXZcban phim
jVaaYabbWban pho
bcZZZfYZXban quyen
WZZaXaabiban ra
ehZZWZabWban rau
VjaaZaabWban sach
aZXZZZXZlban ten
fVZdYdYZbban than
WkZabeZZTban tra
ViaaZdaaWban trai
jUcWfXZaYban tru
WhZaWfbZXban trung
ViaaZaabWban vang
ffaZWZbbUban ve
WjaaYabaXban vo
SgZZYYaahban xe
XhcZYZaaXban xoi
fUZZeYZZcbana*
hWaaZZbbYband $
iWZZeYZZXband*
hUYXaThZfbang
XdZajZZaVbang $
ibZYWZZabbang .
XYXcYaXalbang @asking
aYeZXZYagbang @savings and investments
XYYYXZhZhbang @times and dates
YZZWZbYakbang bao
YaaaaaiZWbang giong
gXaaZaaaYbang keo
hVaZXaXZgbang lai
XZXXZaZblbang may
jYXZdZaaWbang the
YZZbZagZYbang tieng
aagadZWZYbang yen
ZcZZfdaZUbanh #
gZZZdVaaZbanh $
XgYZYYbadbanh .
hWaZeYaZXbanh bao
XgaZYZabbbanh bong
kWbbWZbbWbanh can
jWbbXZabWbanh canh
gYaaYZaaYbanh cuon
gXaaYZbaYbanh da
fZYZUbaZebanh kem
faaaXZbbWbanh sinh
cbbcdaYaTbanh trang
hXZYWXbbfbanh trung
bVbahZbbXbanh xeo
WhZTcaYbfbank
WiZYWYZagbank $
agYZWXfZcbank .
iUZadYaaYbank fee
XgaaZaabXbank gave
YhaaYZaaXbank*
YYZhXYZYebao
hWaYeXYZcbao .
UbSnYYgZabao cao
jWZXfYbZWbao duong
TVaYYZabpbao gia
VUjWYZXambao gio
jWaaZZbbWbao ho
WWaYZaabkbao khi
TWbjYZaaebao nhieu
bbYYgXZabbao tang
fXaYYabbabao thang
YgbaZYbbWbao tho
WYZYdYaaibao thuc
VbejYYZbWbao tien
afaYUYaaebao ve
hcYZWXZZcbap
gfZZXYaaWbap $
dgYYYXZZdbar
bXZaXZaahbar .
gYaaXZbbYbarber $
cgaaYYaZXbarr*
cYZZXYaafbars
gVaaXZaadbask*
fbZZWYZZebass
hYZTYahWdbat
iWabWabbXbat $
YXaaZaZakbat @benefits and allowances
cWZZYZYZibat che
ZaYYZajZXbat dau
gYaaYZabZbat pho
hVZaXZZafbath
gXaaZaaaXbath @household things
fXaaZaaaYbath towels
gZXXbbYXebatt*
kVZaXZaabbatteries
hWZaYZaabbatteries $
bdXXcaYXgbattery
gdabXYaZVbattery $
XWaZZaaaibattery left
fWaaZeaaWbattle
fWaaZeaaWbattle @selling and takings
gYWWZYZZibau
bWXXYaaalbau #
ddYYVYZagbay #
cfhWUXYZbbay $
ZWXYhYZZhbay .
aZYiZaZaXbay @asking
VgaZZZaacbay @giving money
WYZaaaZaibay cat
VXXcXXggebay gio
hVZZWeaabbay mau
aaaaZgZZXbay xoa
dWWlcYZZWbc
YZXiZZaaYbc thang
dcWXgbVXdbe
XdVWgVbYibe #
hYXZkWZYWbe $
ZeYeXYZfWbe .
XYZZZaabgbe @places
XYaZZaabhbe @rent and housing
XYZZZaabgbe home
VWaZZZaalbe nang
iVaaYaabYbe phu
VWYZXhZajbe there
gXaYXYaYfbe tong
YZXZfZZZfbe under
hWaZWZaadbean*
gXaZXZaadbeans
gYaaYaaaXbeans $
aVZZZfZZfbeat
jXYYdYXYabeca*
kYYYbYYZabecause
hZZaYaaaXbecause @asking
hZaaYaaaXbecause i
YgaaZZaaYbech*
YgaaZaabYbechstein
bZYZXYaZjbed
YXaaZaaafbed .
hXZZfYZYXbeds*
fYaZZaaaYbee
hWaaXabbYbeef
ZXdVhaWXgbeen
YZZakZaZXbeen $
dcfXXYaaXbeen @giving money
YXZZZaabgbeen @selling and takings
YaYZZaZagbeen here
YXZZZaabfbeen sold
iXXaacYYbbeer
gZaaZaaaWbeer #
hUZZXcaZcbeer $
gYaZZcaaXbeer .
YZaaXaaagbeer is
jVZYXdZZabeer*
jVZZXdZaZbeers
hXbaYZabXbeers $
aabaYZWZgbefo*
aZbaZZWZgbefore
ZaZZYZaZhbefore #
WYZZZabbhbefore breakfast
fXaaYaaaYbeggar
YfYYYYeYdbegi*
YZZYZZeYfbegin
YYZYZZfYfbegin .
dZZYWYZZibehi*
eaYYWZYZhbehind
fXZZYZaZfbehind the
aYZaaYZaibeli*
cYZaaXZagbelieve
XWabZZabibelieve it
eYYYWZYdgbell
WeYYfcZZZbell*
aXXYkZYZcbelo*
YZYZlaZaXbelongs
ZaZZgaaaYbelongs to
YZZagZaaYbelongs under
hYaaZaaaXbelt $
XbWZZbXakben
hZaZYXaabben $
XYZaZZaaiben .
XWYccZcZfben @asking
ViZZXZbbZben @buying
TbZZVbZfiben @car fuel and parts
gXZZYfaZXben @times and dates
WWaZcZaajben do
TcZZVaZfiben kia
WbaYYYbbiben my
ZYYgZaeaWben nao
YXZcXaaagben nay
WhfZYZaaVben noi
aWaaYZaZjbenc*
bWaaYaaZgbench
WYaaZaaZhbench #
YlZZXZaZXbene*
VkaaYaaaYbenefit
WjaaYaaaXbenefit $
bhZZYZaZYbenefits
XiaaYaaZZbenefits $
ecfVXcWXbbenh
gTYZXfaacbenh $
hWaaXZbabbenh .
YfhYXeYYWbens
cbXXcYXZgbeo
UeZYdeYYdbep .
gYaaZaabWberl*
gYaaZaaaWberlin
YfUgUWbYibest
YXYcYYdZibest .
aYXiaaYbXbest @times and dates
ehbVVbdYXbet
iWZaZabbYbet on
abdgbVVWdbett*
bWbiXXXYfbetter
XXedXYYZgbetter .
eUhVVXhZdbetw*
dUhWVXhZdbetween
YWhaWZZafbetween #
iWZYcaaaYbhnt
eUZadYaZcbhyt
fVbSchZUfbi
chaaXYbbVbi $
ZYabYgbZYbi @insurance taxes and fees
dXZaYaZZfbi @refunds and paybacks
dcYZWWaZibi da
aXaafaabWbi khau
YaZaZfaZYbi lap
lVabWXbbXbi phat
kTZZhVZZbbi tru
YaZaZhaZYbi trung
ebbVbgWWbbia
ZfZaWfaaVbia #
kTaaaeaaTbia $
ThYYXgYYfbia .
gXabYabaXbia hoi
kVaaXabbWbich $
iaZZWeaZVbida
bZXeTdXYibien
YWaaXabbgbien so
bbXYSajThbiet
YYYcYaWakbiet @asking
ZaaZZaYahbiet @wishing and planning
YaaZYZiXbbiet dung
cfXmaYYXTbieu
SobYZZbbWbieu $
VYVqYYbYbbieu do
dVaZaeaaZbieu ong
hWeZZZaaXbig @buying
cVZaYZabfbig @shops and brands
gYabYYaaYbig one
hWZaZaabYbig shop
WXdfVXbXibigg*
ZZYYWZeZjbigger
ZZYYXZdZibigger .
XYefZZXZbbiggest
ZafZaaYaYbiggest expenses
gcZZWXaabbike $
XcfXYXaZfbike .
YfaaZaaaXbike sold
fVXacYeZZbill
jYYYTdZadbill $
aWXXXcgdcbill .
lWaaXZabXbill came
gXYfWZbbVbill for
XaZZZZaagbill of
YaZagZabXbill should
gWZZeZabWbill was
WXhcUWfXebill*
XYidVWeYcbills
hXaaZaabXbills $
hSZddeWYYbim
hVZYbgZZVbim $
dgWZUfYVdbin
hXabZYbaYbin $
XXZbZkaZYbin the
feXaYcYbWbing*
hXaaZZaZYbingo $
hcagXYWVYbinh
iWZaXYbbbbinh #
kfYXVXYWdbinh $
WYdaZaYagbinh .
gXaZYabbZbinh ac
gVaadaaaWbinh ga
lVbaXZbaVbinh gas
ZYZhZaabXbinh moi
bYZiZZZbWbinh mot
YYZgaaabYbinh quan
gWZadYaaXbird
hVaaZabbYbirthday $
eUabYZabfbirthday card
XgZaaabbWbirthday from
XYZaXZbajbirthday is
WibYcYaaXbirthday money
fXaaZaaaYbiry*
fXaaZaaaYbiryani
fWZaZabaZbiscuit $
haZaYYaaWbiscuits
gXaaYZaaYbiscuits $
ZgZYYbabYbisi
dgYYVXYZhbit
gYaaXabbWbit expensive
cYZaXZZZgbitc*
dYZaXZZZgbitcoin
ZZZZYZZZibite*
ZYZZZZZZhbites
YZZaZaaagbites @feelings and greetings
XZZaZaaagbites ugh
dbZZWZfVdbiết
cecbZZaZTbiếu
XZXlZaaaYbiểu
hYcaVXYYeblac*
fVdZWYZZhblack
iXaaZaaaWblack @clothes and shoes
lWaaYZaaXblad*
gYaaZaaaYblade
jWaaYZaaYblades
hXaaYaaaYblades $
iVYZXZZadblan*
hXaaYaaaYblanks
fYaaZZaaYblea*
fXaaZZaaYbleach
XdYYYdYYibles*
XdYZYcYYibless
ZYZaZYZYjbless you
fXaaYZaZablin*
fYaaYZaZbblind
deXXbXYYfbloc*
YgYYbXYYfblock
WfZZZaabbblock #
ceYYWXZZibloo*
afYYXXZZiblood
WXaaYaaaiblood @groceries
WXaaYaaaiblood sugar
gVZZXdaabblou*
gVZZXeaaablouse
baXXbbYYgblue
iXaaZZaaXblue*
XXaZYZaajbmi
ZcabYfaZWbmt
bdUqWYXZXbn
YXXlZaZbYbn .
YZXkaZabWbn tien
YZXiZaabXbnhi*
ZWVYVlXlZbo
dTYZTjaYibo #
iWYXZiZVbbo $
baXXUZWodbo .
afaaZZbbWbo ao
ccZaYhZXWbo bot
VVaaXnZfWbo cai
TWaZZqcZXbo chi
UlZZYZaZcbo cho
WjbbZWcaWbo chuyen
cXYZVhYkVbo di
ZZZZZjbYYbo dong
TqbaZWbZWbo gui
kWbaZYbZWbo heo
ZZYYZhbaZbo het
fVaaYbaacbo hoa
hXbaZYbaXbo kho
WWcbVnbWZbo khoan
YYaZYYZfgbo khong
aheZZXbZUbo me
aZaaZfaaXbo mot
hWbaYYaZcbo ong
eYYYaTYoVbo qua
jWYaYjbXUbo ra
cUaZZdZZfbo rau
fUaagZcaWbo thang
hYaaZYbZYbo thung
eXXWaXbYjbo thuoc
eUXbXhgYWbo tien
WcZaZXbahbo tra
XgaeYYZaYbo tu
gYaadXaYYbo vao
WgbceYZaTboa
WjZabZaaVboa $
ceYbVXYYfboar*
feYcWYZaYboard
iVaaYaabXboard game
cdccUYXZcboat
XYYeYbZafboat .
ZcfZYZaaXboats
iWYYXZZafbob
gXaaYaaaYbob .
hacYWaYZZboba
fcZZXbZaYbobb*
idZYUXYadboc
gbaaXaaaWboc xep
cXZZXZaahbody
fgZYbbUVbboi
YfaaXabbYboi #
nUYZbYaaWboi $
gZZaYaabXboi cho
UlZcXZaaXboi duong
iZbXUjYYXbom
iXZZYZbbYbom $
fYdZXhYYWbom hang
daZXfYYYbbon
UkaaXaaaYbond
YgZZdZZaXbond*
YfZZdZZaYbonds
cdVaZcXXfbong
gWZZXZaZebong #
ffZYdYaaTbong $
hWYXYabaebong .
ZgaZXdbaVbong da
dQZZdcZagbong den
WgaaZabaXbong ki
XgaZYZabbbong lan
WlXXdXYYdbonu*
WkWXeYYYdbonus
ZjZZdYaZUbonus $
WhaaXaaabbonus .
XhZZYZabbbonus of
XYaaZaabgbook #
gdaaXYaaVbook $
gXaaZaabXbook and
fYaaZaaaYbook fair
XfaaaaaaYbook royalties
hYaaZaaaWbooked a
afZaZZaaYbookies
fUXaWcZZhboom
fZcccZXXYboot*
hUaebXYZbbooth
gadWabYYYboots
icZaXYbbVboots $
ZXgYXdZZbboots .
qXaaYTYZYbop
pYaaZTYZYbop $
ZWXbXZZZmborn
YYZZZaaakborn in
icXYWfXYaborr*
aXaaZaZagborrow $
jdYZYYabVborrowed
jcYZZYabUborrowed $
bcUWZgXZgboss
XeZaXYaZgboss .
XgZaZabbXboss gave
YhZaZZbbXboss give
YWYYYfZdfboss is
YTTYgefYfbot
VhYZbiXYYbot #
aVYZjfYZXbot $
WaUdZbeUjbot .
YWZakYbaXbot cho
YZZYZZdafbot co
WYaciZaaWbot con
bTZefZXYfbot giat
ZaaaXajaWbot hieu
gXbaYaabXbot mi
XYZZXgYafbot mot
VYXXWXhgibot oi
dbUYbgcWZboth
gWaaZaaaZboth @family
gWaaaaaaZboth kids
bXYYdfYZbboth of
YZZZZZZhaboth*
ZZZZZZZiYbother
ZZaZZZZhYbother .
chWYcaYYabott*
egZZWcZaVbottle
iWabYZabXbottle $
WgaaZZaaZbottle deposit
gWaaZaaaYbottle of
XgaaZaaaZbottle returns
YgXZcYZYcbottles
XgabZZaaYbottles back
fdgZZZXYVboug*
fdgZaZWYVbought
kUZaYZababought a
YYhYZaabZbought for
bYgXaaabYbought in
YjZbZYbbVbought my
dcXZWkZYWboun*
cWZaYjZYYbounced
hWaaZZaaZbow
haaaYZaaXbowl
gbaaYZaZXbowl $
ghXXZbYYXbox
YgZacZaZXbox @asking
gcYYWYZZdboxe*
gdYYWYZZdboxes
icZZYZaaVboxes $
hZZZXbaaZboy
XZaZYaaafbp #
gWXYdbYZbbrac*
aeaYgYYZWbrai*
afYadYZaXbraids
fWaadYaaYbras*
eWTebcXYgbrea*
fZZYdYaaZbread $
aVYfWYZZibreak
dYXgYeZaWbreakdown
YbXgZZabZbreakdown of
hVYYVcZZgbreakfast
jWbaYZbbWbreakfast $
bYZZYZZbgbreakfast .
bgcXVaZZbbrid*
gWZaYYaadbridge
UZdfbbWXebrin*
VTefbbXYgbring
aZjXYZabXbring @repairs and services
aaVhaaZbXbring in
YYZZfZaacbring the
aZkXYZZbXbring up
cXaagaaaYbris*
cXaafaaaXbrisket
fbZaYZaaYbroa*
iaWdXaWXebrok*
hZXfZWXYdbroke
hYaaaZaaWbrother $
XfZaZYadZbrother .
YfZaaZaaXbrother for
WgZaaZaaYbrother returned
XfaaaZbaXbrother sent
RjYaafZYabrou*
SjYaaeYYabrought
XgaaYZaaYbrought $
WfaZYZabcbrought in
fWaaZaaaZbrunch $
hXaaYbaaYbrus*
fXaaYbaaYbrushes
dVZZdZaZbbtc $
ebbWbVYXgbtw
fXaaZabbYbtw @giving money
fbWdTebXabu
iYaaYZabXbu cho
ViaZaaabXbu dat
fXbZbZbaYbu them
YajZYdTaZbua
VihXcZXaUbua #
ccYZXYbhXbua $
dWZaYgbaWbua com
YZgaaYaZYbua di
dfgXXYabVbua hom
XXjXYYXagbua nao
bdVeXbYXfbua nay
YYYYZZZalbua ni
ZagZZaZaYbua thu
bWYZfeaaXbua trua
hXaZYdaaXbubb*
gYaaYcaaXbubble
gYaaYYaaYbubble tea
gdYYXbXYbbuck*
fXZZYdZabbucks
XWXfVZgZhbudg*
XWXfVZfZhbudget
YYaZYaabgbudget for
fVZZXdaZcbuffet
gXaaZZaaYbuffet lau
VhZaWYYYibug
jXbbXZaZXbugi
ZZZYZaZZibugs
ZZZYZaZZibugs .
cZYYdXYZhbui
gXaaYZaaabui $
gaaaYaaaWbulb
gXaaZZaaXbulb $
gaZaYZaaXbulb*
gZaaYZaaXbulbs
XdaYiZaaWbump
hbXWfZYYZbun
dfaZUYaabbun $
eUXZjUZZebun bo
gWaZWeaaYbun ca
kWbaWZbbXbun cha
gYbaYabbXbun hen
hXaaYZaaYbun mam
gYaaYaaaYbun nuoc
gXaZdZaaXbun oc
ZdZYfXZZabun rieu
iYZZYYaaYbun thang
dcXYVcYYibung
ZfZZXYZZebung qua
hXaZYeZZXbung*
eVYYWXgZibuoc
VYZaZZaalbuoc .
chbWbZXXbbuoi
fjYaUabcRbuoi $
VeZZZZaagbuoi chieu
WfYZXYaahbuoi sang
cZWdVbXXibuon
XYZZZZaZkbuon ngu
YZZYaaaagbuon qua
gWaacaZaXbup
gXaacaZaWbup be
gbZYbXYZbburg*
faZYbXZZbburger
hWaaYabaYburger $
eYXgZZZaWburn
fXZZXfaZYburr*
gYZZXgaZYburrito
XgaaZaaZZburs*
YgaaZaaZZbursary
YfaaZaaaZbursary $
iYWWZbXYgbus
dWZZVZbbibus #
lTZaaWababus $
fXaaaZbbXbus day
XYaaXZbajbus leaves
jXaaXaabWbus to
aZZagYaaXbus was
cYYYlYbZWbusi*
cXXYkYcZWbusiness
gXZZYcaaYbusker
YYaaZaaagbust
YYaaZaaagbust #
gcaaZYaZWbut #
bfZYZVZYgbut $
hYaaXYbbYbut @drinks
gYaaZYbbYbut @receiving money
gYaaZYabYbut got
dbYZfWXYbbut i
XZZZhZaaabut it
hXaaYbaaXbutc*
gXaaYbaaYbutcher
iWaaXabaXbutter $
aQiaWdYYibuy
VYZaWdZajbuy a
hVeaZZZaXbuy in
YZaaXaaagbuy it
abgVaaZaYbuy last
aZhYaZZZYbuy on
hZYaYYbbXbuy one
dXZcXZYZgbuyi*
dXZcXZZZgbuying
fTYXdaaZfbuyt
gVaagXbaVbuyt $
ZYZZXZaahbuyt so
bWZYYdZYhbuồn
afaaYZabXbv
fXaaYfZZXbvs
XabcVZaYiby
cdXYWXYYlby #
YWYYdYaaiby $
ZZYjYaYaZby @asking
YYWiWfYbZby @correcting
hVZZYYaeaby @gifts and occasions
YcgfVXWYeby @times and dates
XcZafYYZcby a
hWaaYYaeWby card
ZZYjYaYaZby category
ZXhbZZaaXby day
ZZZZYZfZdby default
XYYZYaabiby friday
aYXhaaZbZby month
XiZYZabbYby noon
YYgXZZabdby one
feWWVbYZfby the
cYYYXeYXibye
YYZaZZaZibye .
gZYXZWbccbàn
TgccZYaZbbán
TaUhVacbibáo
gaYaWYcaZbát
VZYZbaabgbên
agcaXaaaVbì
fcZfXZXYXbình
eaaeeTXZZbò
gVaZYZaZdbó
kYbaZVZaZbóp
fbYdWdbYUbù
gZYYdaYZZbún
ddZadcZYTbút
jWZaXZYabbăng
hWbbZZbaXbơ
hYaaZYYZbbơi
fZYaVdbYbbản
gZWeXYbZabảng
YXXXcZghXbấm
dYYXYZaafbầu
XXZZZZeahbật
iYaaYZabWbắn
cVaUdWfaebằng
iWZaYYaabbến
iYZaWYaaabể
ebdXVcYYbbệnh
gQZWdeaWfbị
fXaaZaabYbọc
bTVZVkakYbỏ
ZhbYXVaWhbố
gYbaZZbaWbồ
ZhZaYZaaXbồi
VjZZWZaadbổng
VaYZjhYYVbớt
aYZZYaaZhbụng
ZZgaZbWaabữa
gXaaZabbWc $
WYZZYgZZhc .
fhWWacYYYca $
ThXdUbYdeca .
ebXgXXYZaca @asking
bXaZYZaagca @household things
cYdcccYZVca @receiving money
fXZdYZbbXca @rent and housing
ZbUfVddZbca @times and dates
iXaZZZabWca ban
bXaaZZaafca buoi
WgaaYabaXca cho
UjaZWYaYgca doi
YgaaZaZaYca duoc
WheZXaZaXca gui
eWZafabZWca linh
YgaaeZZZWca loc
aZYfaZabXca may
cVaZdaZadca moi
dVYmYZabUca nam
WdYYXeZafca ngay
eVYfWYbadca nha
hYaZYabbXca phong
bZZfZaaaXca thay
nUaZWZbbXca thu
VdZZiabaWca toi
YfXdXXeaYca tuan
gYZZacaZWcab
gWaacYaaXcab $
ccXYfYZZacabi*
dcXYgXZZacabin
iXaaYZaaacabl*
gYaaYZZaacable
gYaaZaaaYcables
UZogUZZZWcac
XXmYXccaXcac @deleting
ZgcYXZZbacac @family
ZZhYaZZbZcac @giving money
XWidXbbZYcac @tools and materials
ZZgZaZabZcac giao
YYmWXbbaXcac khoan
XXnYZZZaYcac lan
VWWWWXzWdcach
ZaXXabjaYcach @asking
aaZaXZgZZcach @correcting
aaaaYafaZcach @repairs and services
ZZZZYamXYcach dung
ZZYZYYnYYcach ghi
aaZZYahaXcach nao
ZaZZYZjZYcach sua
aaXXaahaZcach xem
ZaZZaXjYZcach xoa
fdXaiVYYWcafe
icZZXYZaZcafe .
VgZaYZaaccafe on
YYaWbjYaZcai
dWZZdhYYZcai #
hacYYlXWRcai $
ZSeZaiWYfcai .
ZWZcdfWdXcai @asking
ZXhafYZZXcai @bills phone and internet
ceYZWfZZXcai @car fuel and parts
ZfXZZeYWdcai @clothes and shoes
XZfadiYVVcai @deleting
WXYZcfaZdcai @drinks
cYZaYaZhZcai @feelings and greetings
WXbXfgZYbcai @games music and films
WXYZbkZXecai @gifts and occasions
aeVYZXfXfcai @household things
XXaafdaaYcai @insurance taxes and fees
XaYZgdaaXcai @medicine and doctors
TiYZadeZXcai @receiving money
VaYWgdbbZcai @times and dates
YZYaehZXYcai @transport
YdZaZYZafcai @travel
ZZaaYjZaYcai @wages and income
WgZaYfZaXcai @weather and sport results
aXWXdhXWhcai ao
WfZaWXZahcai ban
gWaaYdaaXcai but
hXXZecZZWcai com
YYYadkZXWcai cuoi
VgYZabaYecai dam
abaaZWZiXcai dang
XXXYggWfYcai do
VgZaYgaZWcai dong
chZaWWZYdcai ghe
YZldXXXaXcai gi
YYhaYYZZecai hoa
ZZbXZZjaXcai hu
iVZbXdaaWcai khac
YZgadfYVWcai khoan
YfZZdYaaWcai laptop
dXZYZcYZgcai lo
cWWZWjZaccai luong
YYYahXaaccai ma
ZdWXXWgZicai may
fXhZXYaaWcai moi
YaZYafaaacai nap
XWWVddjhUcai nay
TgZZbbZZecai noi
XXZafeaaYcai phat
hYZaXZZaccai quan
bhZaYXZaacai quat
gYYZZYYZfcai rang
ZZaaYhZZYcai sau
YZZaZhaYZcai taxi
YYYYfiZZXcai tien
UiYZXXZZhcai tu
WWfXfgWcWcai vua
XhaaYZabYcai win
XZaaZgaaYcai xang
fbWWbcXZccake
hXZZZbaaYcalculator
acaYXZYagcale*
WdbYXaYagcalendar
XccUgUYZicall
aYaaiZZZWcall it
YXZZXaaajcall me
ZYVYcdWchcall*
YVYYddYYicalled
XYaaZYaaicalled #
YYaZZYaZicalled me
ZXZaXYabjcalls
YXZYYaeYhcalo
fXZZYZaadcalp*
fXZZYZaadcalpol
gYaaZZaaYcalpol $
eebUcWZZccam
ddYYfZZZVcam #
ehaaVZabVcam $
XWZZhZZZecam .
VlZbYYbbXcam cai
VheZZZZaXcam hoa
UgWWVXXeocam on
gWZeZaZaXcam trai
ahcXcaVWacame
giYZVZabUcame $
YXZZaZbbgcame at
TbYYaeZYicame back
SleaWYYaacame in
iVdebWZZVcame out
WjZZZcbbXcame through
XgaaZaabYcame thru
hcVXeXZaZcame to
faYZYXZZfcame*
YXaaaZaafcamera .
gfZZXZaaWcamp
hbZZYZaaXcamp $
hWhXfXYYWcamp*
fYYZeZaaYcampsite
aZWTZaigacan
ffYYSWdYfcan #
gfZZRXYYgcan $
dXXXXbWmccan .
fXaaZaaaYcan cam
abZZZZXiXcan dau
aaXZYZdfYcan ghi
YZYZYkcYXcan go
WYdTWWqYecan i
aaZZYZiZXcan it
YYZahZZbZcan lai
VkdZYaYaWcan mu
WaZbWYZakcan mua
YZXZbYgZecan my
XYaaZafaacan nang
YYZZZXXmbcan nua
YZXYYbabhcan only
YYfaZZZaccan tin
ZZZaaagbXcan two
YVZcebbWfcan u
dSYYfdfVbcan you
gfXYeWcXVcana*
YdZZgYdYXcanadian
jYZaYZaaYcanal
YYVXRdWoicanc*
ZXWZVdXnccancel
ZaZaZXYlXcancel .
ZaZaYZahYcancel that
YYZaZjZWccancel the
ZZZaUeaVlcancelled
XYbbYYbZgcancelled the
gWZZXaZZecandle
fcYaZZbaWcandles .
fWaaZZaaZcandles for
iYdaWYYaacang
ffWWZVXdfcanh
hdaaXZaaUcanh $
VdZYYaaaicanh @giving money
gaaaXZaaXcanh @groceries
YYaZZaaafcanh @school and books
WWaYYaabkcanh bao
WYZaaaZahcanh luc
gWaaZaaaYcani*
gWbaZaabYcanin
fWaaZaaaYcanin #
aYaaYaZafcann*
aYaaYaZafcannot
WhYedYZZWcans
YiZaXZaaYcans $
fccXVXaWhcant
YZZZXaaahcant afford
ZaYZaZYZhcant log
iWaaZZaaYcanv*
gYaaZaZaZcanva
fXZadYZaYcanx*
fXZadYZaXcanxi
cZTjTZcXfcao
YVZgYZYZjcao #
eTaYWfZafcao $
hWaaaaabXcao dan
jWbaYZabWcao lau
ZYahaaZaXcao quy
feaaXaZaWcao su
WWWlabZbacao thang
ZZYfZZYaccao thu
gWaYYYaadcao toc
gXXhaaYaWcao tuan
gXaZZZdaYcao voi
bfaWgWWXbcap
aUYYcZZZlcap #
geaaWZaaVcap $
XbgYcaZaXcap betta
XhZZYabbZcap binh
dUaZlYaZXcap nhat
XgaaYaaaZcap that
hWaacZaaWcap treo
ZXYYcZZZicapo
bfYYVXaafcar $
XfadYZabXcar boot
XWbbZZabhcar can
gadYaYaaWcar insurance
XgZZXZaaccar is
haYZXZabZcar park
fUXYcdZZdcar wash
hbaYYZZZXcara*
hbbYYZaaXcaravan
cfaZYYaaXcarb*
jcYWWdWaacard
iaYYWbZYbcard $
ieYZcYaaScard .
gWaaZaabXcard and
gXXYcXeZbcard*
fWYYdXeZbcards
jVaaYZabYcards $
agcYXcZZXcare*
ZgZaYabbXcarer
gWZaeZZaXcarl*
gWZaeZZaYcarlos
haZZXYaaacarr*
gXaaYaaaYcarrier
VhZZYYaaecars
XgaaZaaaYcars $
fdZZdYZZVcart*
iXaaXZabXcarton
fXaaZaaaYcartridges
hWeYZZabXcarv*
hcYYbXYZZcase
icaaWYaaWcase $
fXZabaaaYcase*
cjccaTaVWcash
ZjZZYZaaXcash $
bhbXbXcZXcash .
WfaaZZaaZcash @refunds and paybacks
WfaaZaaaZcash back
kVaaYZbbXcash out
XjbecdWVScash*
UlYZbfZXWcashback
WnaaWYbYYcashback $
dgZZVZaaYcat #
ZbZZYdYYfcat .
bWYaZYZgecat canh
ddZYVfZZZcat co
jVbaYabbWcat kinh
jVbZaaaaXcat lo
gWaZYbaaccat mi
gXaaZabaYcat sitter
fVaaaeaaXcat ve
VccedbgUScate*
YZWdZZjaXcategories
ZZXeZZgaYcategories .
YXdgeXdWVcategory
WfgXXeYZYcatering
XaXfaXbYfcats
YXZZZZcagcats .
dYWTcZadgcau
kcaaVYZZVcau $
gWaZZZaZdcau @groceries
ZZZaYXbiZcau vua
WgZZXYYeecaug*
WgZZXYYedcaught
XhaaYabaXcaught @repairs and services
XhaaYabaXcaught up
feZVbbVXecay
iVZaWYbbbcay #
jZYZcYZZYcay $
YVaZXabbjcay so
VjaaYZbbXcay thue
XXaZZaZakcay vang
dVZaYaabfcay xang
eYZZWYYZicccd
eYZZWYYZicccd #
YYaaYZaaiceil*
YYaaYaaaiceiling
cfaaWXYYfcent*
iXaaYZaaYcert
fbcZYZZaXcert*
hZWcSgYXdcf
kXaaXYbaXcf $
iZXXacYXbcha
hXaaXZbaYcha $
hWbaYZbbYcha ca
fVaZXZbbdcha con
ZUYYWYZdpchac
YZaaYZabgchac #
egYXZYZZbchai
geZZXZZaXchai .
XgaaZaaaXchai ban
gcWYaaYYbchai*
gbaaXZaaXchain
gXaaZZaaYchain $
gYZaZaabYchainsaw
gbZZXYaaachair $
caZZXZZafchairs
fXZZYZaaechal*
gXaaYaaaYchalk
fYaaYaaaZchalk $
dfWWTWcXkcham
fdZWdYWWdchan
jWaaZabbVchan #
mUYaWZabZchan $
gWabZZbbYchan ga
XYZZZabbhchan qua
cYXUgZbbbchan*
XYaZYaaaichance
cXZZWfXYgchang
dYXViVfXbchange
YaZahaaaWchange #
ZZaZbagZYchange a
YaZZdafZXchange date
WXZZkXddVchange it
XaaaXadZfchange language
WYbbhaaaXchange lunch
WXZZbYdXjchange my
jZbbWZaZWchange oil
XZaagaaaYchange rent
XaaaiYaZXchange that
gXYZdWeXachange the
XZaZbZaZgchange to
ecXXUcYgbchanged
ZZZaYZZjYchanged my
iYbbXZaZYchanged the
XYaaXcaZgchanged to
bfaZXYbbYchanh $
fXeYZaZaYchannel
daZYYdXWgchao
caYdUcZYdchao ban
XXZaYZbajchao buoi
gXaaYeaaWchao long
YcYcWYZZichap*
YXaZYaaajchapter
YXaZZaaaichapter #
eZZdbdXVYchar*
gbZZVYaadcharge $
fVcWfbbZVcharged
eWZahYabWcharged $
jWZZabaaWcharged me
hTdYbeYZYcharger
YgZZYdZZZcharging
jZeYXYZaWcharity
YYXlXXaYechart
YaYiYZdZXchart .
ZZYhZaZbZchart of
aVYYVXZkichat
XYaZXYahdchat .
WYaaZaaZichat qua
eXaZYhZaXchat*
fXZZYgZaXchatgpt
hXaaZYZaZchatgpt $
iaZXVYZacchau $
UbbeVcgZZchau .
ZdZgYZaaXchau bieu
WiacZZabXchau cho
YZfaZYYZgchau ghi
iVaaYZaaachau noi
deWcXYVgZchay
WeXXfZYZgchay #
aWYXZfYfdchay .
ZXaaZZbYgchay bo
WlZYYZaaXchay grab
WYaZaaaZichay luc
kVaYZaaaYchay quang
WhaZYaaaZchay ship
WkZeXYYfUchay xe
feWcaWWXeche
gbaacYZZWche $
WfYZXZYZkche do
cXXcbXXZhchea*
gbYZWYZZecheap
WXYdZaYbjcheaper
XXZZYaZbicheaper online
ZebWZbYfXchec*
bfZZZdTfXcheck
ehZZWZaZXcheck $
abXYfcaZXcheck .
YWYYYZZhhcheck in
XfZbZZaZacheckout
gaXXbXYXhchee*
aXZZZZZYlcheers
gVZYdYaZccheese
fWaZYZZaechem
gXaaYZaaYchem @school and books
cXaZfZbaXchemist $
cdZYWXZZgchen
jYaaYaaaVchen $
WbYdZZYZhchen*
WbYdZZXZhchenh
bfYZXXeYachep
biYYWebZVcheq*
ahYZVecaWcheque
XgZaZZabZcheque from
bfYYWYZaeches*
afYYWYZafchess
cYWWeeXYfchet
dXZaiYaZWchet $
YeceVYYZdchi #
jYYbVaVZfchi $
QTcfgXfVhchi .
ZaZaZagZYchi @family
VcZYeZaadchi @giving money
YYYXdaabfchi @receiving money
dZXhZZZbWchi bao
TebkacVYYchi cho
lVXdPdbVfchi co
RUWabaZbschi con
aaXWYaYckchi duoc
cWYZXZgYdchi em
aZmXZaXZXchi gi
bgYYXZZacchi hai
VgZZeZabXchi hang
iXZZYaabXchi hanh
ZgcZXYabYchi hoa
ZYahXfXaXchi hom
ZZZXaagbZchi khac
dgVZVYYbgchi lan
ZahWYaZbZchi lon
YYYYgaXafchi ma
hWYcZaabYchi may
ZZYZZakYXchi minh
ZagZXdYaYchi muc
aahXaaWbZchi nhung
fSZleXXaUchi phi
gWZfYaZbXchi quy
XfZZYYabdchi sau
ZXZfYeZaZchi t
XYZjZaZbYchi thang
hUWWffZbVchi thu
eXiWdYYaWchi tiet
dPjiSjbWSchi tieu
WhZXYZabcchi tinh
WiZZYYZadchi tra
ZZYeWYgfVchi tu
aYZgaaaaXchi tuan
eZYXXbhaXchi tui
geYXdZYaWchi vang
lVZZYabcXchi vua
feXXbZgXWchia
gXaaaaabWchia @feelings and greetings
gZaaZZabXchia @giving money
XfeZZaYbXchia @receiving money
hZZaZaabWchia cho
aaZceYfXVchia doi
jWabXaaaXchia khoa
ZhaZXaabYchia lai
WiZaZaabYchia moi
jcaaWZZbVchia ra
VeZZZeaZbchia tay
jWYYXYiZXchia tien
icXYbbYZXchic*
kVaZaZaaWchicken
fXaaYaaaYchicken $
edYfVWWYechie*
ZfZaWZaacchiec
WZXkZaabYchiem
YZYhaaabXchiem @asking
XZYiZaabXchiem may
icaZWZZaYchien
gYaaYZbaYchien $
dfbaWZZbWchiet
fbZaXXXXgchieu
WXZaZabbhchieu #
iZaaZaabUchieu $
hWaYZZabbchieu .
gZbWaXXYfchieu nay
bgcYXZZZZchild
WiaaZaaaYchild benefit
iUaYbYYZdchildcare
fXYZXZZagchildcare $
ZfaZYaabYchildren
iWaaZaaaXchim $
ZfYdWYZacchin
aXWejVeVachin*
aYWfiVcWbchinh
abZYZafaYchinh la
XWaamaaZWchinh lai
YZZZgaabXchinh ngay
WXbaiaaaXchinh tien
fhXYVgaaTchip*
gYaaYZabZchipotle
biZaYZbaWchipped
ciZZYZbaWchipped in
jUZZXebbWchips
gWaaZZbbYchips $
iXZaYdZZYchir*
iYYaXdZZYchiropodist
dYWXcgWXechiu
bXYZWcYZlchiu .
YYYgaaabZchiếm
hYZYWZZaechiều
aoXXdWYZXcho $
ZaUVedbbccho .
ZYaXdagYacho @asking
fUZdXZZafcho an
ecedWXdYUcho anh
ZYZZYYcZicho app
ZfZchYWZVcho ba
cZedXeXZVcho bac
jZZdXaYaWcho ban
iWaaZabbWcho banh
fecYTXaaacho be
kZZZYYaaXcho bo
gbZaaYaaWcho ca
fZYZdbZYXcho cai
gbZaYZbbUcho chau
baeUbbXZdcho chi
ecZZYfXZWcho cho
fbaXVccYbcho chu
eeeXfVYdRcho co
XYmaYYZbXcho coi
jYefQYbZWcho con
jWaaZYaaXcho cu
hXaaYaaaYcho cun
iVZaaaabXcho dai
edabXZaaVcho dem
ebdbcbYXUcho di
YVXXhgXYecho do
ZfdZdXZaVcho dong
hVZaYabbacho dua
YZYZWYhgYcho dung
XhaaYaabXcho hang
fXaaaaabXcho hoa
gVYedZaaWcho hoc
YYaaiZbaWcho hong
iWZaYZZaacho hung
ihZcUXZbTcho khach
gXaaaZabXcho kham
XZYZlVdZZcho khoan
bVZbWZaaicho lan
YgaZZZabXcho lo
WgaZXdabXcho luon
gaedTdXZVcho ma
gaZXYXeZYcho may
mUdcUcXYacho me
hUZfYXaabcho meo
QoeaVdZZXcho minh
VeYYWaYakcho moi
gWdaYZabXcho mua
TmYYWdeaYcho muon
gXbaYZbaYcho na
iVZZZaabYcho nam
YYZXZZoZZcho nao
dVZZZabbfcho ngoai
iXYZZbbbXcho ngoi
VhZcYaaZacho nha
jYZZZZZaXcho nho
gWaZYacaYcho no
iaZYYYZZbcho noi
kWZZYabbXcho phien
VbZYgZaadcho qua
UWYadfbYfcho roi
fWZeXZZbacho sach
XXaaiaabXcho sang
jZZZYZbbWcho sep
hWZZdaaaWcho sua
VgbeXYXZccho t
lacYaYZbScho thang
aXZZYZabgcho thay
SlZYfYaZZcho them
eXZaXgaaWcho thieu
fXaaZabbYcho thit
iVZZXaaaccho tho
kUZaYZbbXcho thu
RpddVXaaUcho thue
TqdZXYabTcho tien
YgaaZZabXcho truong
gVgbXZaaWcho tuan
bWhYbYWYhcho tui
WXYZnZZbYcho vao
XgbecXWYacho vay
cVaaXYbaicho ve
hTcXfXYZccho vo
YXmcXYaZWcho xem
WYeeXYYZgcho xin
hTYddYaaYchoc*
fVYddYaaYchocolate
fXZZdZaaXchocolate $
eZYYViZYbchoi $
gXaaYZXZechoi co
gbYYXZZacchoi*
gcZZYZabXchoir
gXZaZaaaZchoir subs
XXaaZZaahchol*
XXaaZZaahcholesterol
bcXaSabagchon*
bcXaSacagchong
nUaZZZaaVchong $
VibaaZaaWchong cho
fWaaadZaXchong dia
WXbaYaaaichong doi
VkaaaaaaVchong dua
XgaZaaaaXchong gui
hWaaaaabWchong muon
fbaaZbaaVchong nang
UfaZYdZZdchong tra
XbZZZZaZichop*
XbZZZZaZichopper
XnWYUZYdcchot
WiabXZbaXchot $
VkaYZaaaWchot loi
XgYZXZaZfchot so
bfffVVXXbchri*
YfaaaZaaYchristening
dbffUWXXcchristmas
VbdbYYZZhchristmas .
WgaaZaaaZchristmas bonus
XcZVjbaXachu
agYZhYXYWchu $
RTcYkZgYcchu .
agZYWddaWchu @health and units
WXZahbZZcchu @travel
VlZYbaYaXchu cho
YWYafeWZdchu co
ZZZZgZZabchu dau
VhaZXdZaachu hang
ZYZZidZZWchu hong
WXZZgcZZcchu k
ZaYbhXaZZchu khoan
XZablXZYXchu khong
XZaajZZaXchu ko
XYZbjZZZZchu lai
ZhXYXhZYZchu nha
fgcWYaaYWchu nhat
XfYZdcZaYchu tra
hVaZXZZbechu tro
ccYXTYZakchu tu
VNifWeYdfchua
gXaaYZbbYchua #
jdZZWYaaWchua $
TXmpWUVWcchua .
XYXZaZbbichua ai
YWZaZXaehchua ban
YfZZZZZbachua biet
ZbgZYZZZZchua con
ZaYZZZYajchua doc
TWeWZfaZgchua dong
XTVXeeYfichua dua
daeYYYViWchua ghi
XZcYYjYYbchua lay
ZVYYZeZZjchua nhan
YakXaYZbXchua nhi
ZZnYZYZaWchua ta
YZYZZZbbhchua thay
URbVViZenchua tra
YaiYaZYaYchua vay
WZdYdYYZgchua*
VZdXdYYZgchuan
ceaZbVbXdchuc
hVaaZaabYchuc $
YZaZYZZbhchuc bot
XXZZYaaakchuc mung
iVbbYZbbWchuc trung
aeXYXfdZWchuc*
eXYYYgdZYchuck
WWYZXeZZmchui
daWZbagWZchun*
daWYbbgWachung
cUZYWYjYfchung #
ddaZdYZaVchung $
iWZZXdYbachung @giving money
nWaYXZXcZchung chi
WkYZWYYaechung khoan
gdWXZfVdWchuo*
kZZZXgYZUchuoc
cgaaYZZaWchuoi $
bhZZXYYZbchuong
XiaaYabbWchuong #
dUXZceYeYchuot
hXaaYabaYchuot logitech
afWWTdfXechup
bUZZZZYalchup #
efZaYXcbUchup anh
XcaaYgZbXchup ky
ahYYeYVXcchuy*
agYZeYVXcchuyen
cjYZRXaaechuyen $
XhbaYaaaXchuyen @wishing and planning
VmaYWbaaYchuyen can
ldYYUYbbWchuyen cho
XYcZfZbaXchuyen da
hhUYfUabTchuyen khoan
WgaaXabaYchuyen lai
YgaaYaabXchuyen luong
XfZfWZYabchuyen nay
gebbWXaaVchuyen nham
XaYYkZZbYchuyen qua
WdYZgYZZcchuyen sang
XffVYYZacchuyen tien
XhbaYaaaYchuyên
XfeeUcXYYchuyến
ZXaZZZaahchuyền
aaZZZZZZgchuyện
iWZbYcaZXchuộc
cbXcWbXXhchào
eXZZXZZZgchán
fWYZcaXdacháy
hWZabZZaYchâu
fYZbYcZaYchìa
iXZaYYZZbchùa
XYYZZaZalchúc
gbZaaYZaYchăn
SPhgXcYdfchưa
beZbUXYfachạy
bYZaZaYZhchậm
XZaaZZaafchật
jaZaYZaaWchậu
cXZZYZaahchắc
UfZZYZZagchế
gWWTaYjWhchỉ
bZZYhYbYachỉnh
ZdZVfXYdbchị
gWaaZaaaXchống
YjXZXXZccchốt
ZbYbVZbbfchồng
eWXaUXfcfchỗ
WWZZgcZYechớ
bUaYaZYdhchờ
eeaaXaaaVchở
fWbacXaYachợ
UVYaobcZYchứ
ZgaZYaabYchức
gdYYaYbaVchứng
YXaZZbaZhchửi
dUXaecYYdciga*
eUYbebYYccigarettes
gXXYbbZZccine*
gXXYabZZccinema
iXZaYZbbXcinema $
fbYZXZYZdcirc*
hcZaXZZaXcircle
cbXYfdZZVcity
dkZaVZZZXck
WmZaXZaaWck $
nTZaYZbbXck cho
UfeYebZZWck dua
blYZWaaZWck lai
XdbbWYaZgck nham
agZYYYabbck tien
bgXYWbcXdclai*
idZZWYbaVclass $
eeXcZhUVYclea*
beXXVgZZeclean
XgaaYZbbYclean #
cgaZXYabXcleaned
dScXddZZbcleaner
eVZaXcbaccleaner $
kVZaYYbbYcleaners
hWZaYZabZcleaners wages
gXaaZZaaZcleaning $
efUgVjXWVclear
ZaYZZiZaZclear the
VlaZYZbbYcleared
XgaZZaaaYcleared $
fYaaZaaaYclient $
WkYbYZbbWclient paid
XXabaZaagclient still
XZbbXZbagclient wants
fWZZXZaafclim*
hYaaYZaaYclimbing
gXYZYZaadclin*
fXYZYZaadclinic
aeXgWZYaaclip
iXZaYbaaYclip*
hXZaYcaaYclippers
gbaaXYaZYcloa*
gXaaYaaaYclock $
agUbTVVgjclos*
ccWcWXXhcclose
bfaZYaaZXclose $
XhYYWYZYiclosed
ZYaZZZaagclosed .
XWZZZaaajcloses
YXZZZaaajcloses at
XXZZaabbgclothes this
fXZeZZaaXclou*
fXZfZZaaXcloud
hdbbVZXZYclub
iaZZXYbbXclub $
XgYdZZaaYclub*
caYYcXXYhcm
fcaacZZaTcm $
XXaZZaZajcm .
fZZgdXZYVcn
XSVXlcXYlco #
ieUVjVWVdco $
UVVYnfXXhco .
SZigTZcWeco @asking
UbdYYeeWcco @buying
abbaYfYZZco @deleting
VfXdfYccVco @family
bbhVUceXYco @giving money
cfXXbdXYaco @health and units
ecfbXYZaUco @insurance taxes and fees
ZYYYdZiaWco @medicine and doctors
UlZbWXZiVco @people and firms that pay
cdWdWXgZWco @times and dates
WcYYWdeYfco @wages and income
dYZXYaZZhco @weather and sport results
bcdWXXjXXco @wishing and planning
VXfXXZXbmco ai
YZcXUXdegco ban
afZZYabaaco bay
ZaYZaaiZXco cach
aaYZaZjXXco can
deYYWhaYUco cho
chhZVWcZUco chu
ZWYaWYeakco dat
fdcYdXWZYco dau
ZZYZZZkbWco doc
XXXhXZWajco du
YYcZeedYUco dung
YYmWVaafZco ghi
YZhWXfWfWco gi
ZbZZXaZahco giam
XgXaUfZZdco giao
ceXYUXXakco hanh
eWZaXakZVco hieu
WgaacaZaYco huong
XfZaXYZhYco khach
baoUXfTaWco khoan
XgZadZaaUco lien
YYYjZaYaaco lo
XhXYWddYbco luong
ZaZZZagdWco luu
YXYZZZiabco mat
ZYXdaYgbZco may
XacXYgXZeco mua
aaXkaaYbWco nao
VZabVYYbnco nen
UlXXccXZaco nguoi
YYhXXZiaWco nhap
ZaYgaaabWco nhieu
ZZdXZZgaYco nhung
WhZaXfaaWco ong
jaccUYWZaco phieu
chYZWdaaVco quan
aaXZZabZgco sao
aaZaZZchVco song
ZXYXYYjadco the
aXabgZbbXco them
ZgYfXYaaWco thue
YYdZZZYafco tien
ebdZWYiYSco tu
SmXYdbXZbco tuc
hWZZZaZbaco voi
ZYcYaagaXco xem
baZYaaiaUco xuat
bfXYVZZZgcoac*
eZYYWbYYgcoach
gcaaZYaaXcoach $
XhZaZaabXcoached
ibXYZZZZbcoat
jVZZeZabVcoat $
YYZZabZahcoat*
YYZZabZahcoats
dgdVWcZaWcoc
YaYYXaabicoc #
ejXaVdZYUcoc $
UiaaZZbbYcoc banh
kSabaYaaacoc cho
iUaaYbaaacoc nha
UlYaXabbXcoc truoc
WgaabXafWcoc vuon
chYYdXYYZcock*
XgZZeZZZZcockapoo
gXaaYaaaYcoco*
beYYWXaagcod
WbXYaYXYpcode
XXYZYZZancode #
YYaaXcaagcode @asking
ZYaaXaaagcode is
faYYedZYVcoffee $
eUXbTgZYicoffee .
hXaaZZbbWcoffee and
fYaaZZabYcoffee for
YZaZYZaahcoffee is
XZaagaaaYcoffee to
aYZagYbbYcoffee was
fTgfbZXYXcoffees
kXZaXZbbVcoffees $
dYbhXcZZXcoffees .
ZVpZXZWaacoi
XXncXXUaccoi .
aaiXaZZaXcoi bua
fXeZXYaaZcoi cai
YajXaZZbZcoi chi
ZagbaYYbXcoi gium
ZZhXaabbYcoi het
aahXaaYaXcoi hom
WXkYXZdeWcoi lai
ZaiaZZYbXcoi may
ZYiaZZYbYcoi thu
XZlXZaabXcoi tien
chYYWfZZVcoin
gXaaYZaaYcoke $
fWZZcYaabcold
hYaZZZabYcole*
hYaZZYabYcoles
hXaZZZabYcoles $
jdXbVbYZYcoll*
gXaaZaaaYcollar
chZZYYZaWcollected
iaZZYZZbXcollection
gXaaZaaaZcollection for
dfXXVXdYgcolo*
ceYYXYYZgcolour
hZWVeeXXbcom
YdYYgXaYdcom #
egWZSfZZacom $
gWaZYeaZYcom chay
iVaaZabbYcom cho
YaXWaZZZncom chua
eUeYedaaVcom ga
dWbafYabWcom hen
aXafWgbaXcom hop
dYYZfZaaXcom khach
hYaaXZaaYcom nieu
gYaaYZaaYcom suon
nVaaXYbbVcom thuong
beZZhVaaVcom trua
iYaZXaabYcom tu
jVYbWYYZgcomb*
dWaZYZZafcombo
fYaaZaaaYcombs
abdbVdWWfcome
YYZZZeYagcome .
eWXXXYbalcome*
gXZaaabbYcomedy
YXXYXZcamcomes
YXZaZaabhcomes at
dVWXccXdfcomi*
WWXYcdYdhcoming
bdXdVWjUbcomm*
ZZYZZZkZYcommands
gXaZZaaaYcommissary
gXaZZaabYcommissary @rent and housing
gXaZZaaaYcommissary kitchen
biXgbXXYVcommission
ToZXeZYaXcommission $
feYiTYZcUcomp*
YgZZZZbbZcompany paid
ZZVmaaYaYcompare
ZaXgZaZbZcompare this
ZbXjZaXbXcompared
ZaYiZaXbYcompared to
WhaaZZbbZcompensation
WfaaZZbbZcompensation for
gXZYZafaXcomputer
WaWThXeXjcon #
bZWTlVYZgcon $
VVdbbbbZdcon .
YZXhYaeZYcon @asking
gYbaYabZXcon @car fuel and parts
XfabZaZaZcon @giving money
fXZXZZbZecon an
YZXgYZfZZcon bao
aaYhaaZaXcon bn
faZZYcZZYcon bo
WWYgZZabgcon cai
aXZgYabbYcon chau
ZWfYUZZakcon co
ZjZXWeYZZcon dau
YZeZWZYbgcon doc
ahZZYaZaYcon dream
YeYjZZZaVcon du
YXaaXZZegcon dung
cfZZVZaaccon ga
bgcaUWYZdcon gai
XXaYYZbbjcon giu
ZhaZYbabVcon heo
fWaaYZbbbcon hoc
YZbaXZagbcon khoc
adehWYWYXcon lai
ZYZgZZZaacon loi
YYZZZZaaicon luc
XYagZaYbbcon may
YdWdWdYYfcon meo
dWaZZZZZgcon minh
kWhZWYaaTcon mua
aZXmYaXaXcon nhieu
cbZgYZZaWcon nho
QQgceaXYmcon no
WbadgZZaVcon nuoc
XYaZYeZfacon oi
WXYehZfZVcon so
dXaYYZZZhcon sot
TUgeVZZalcon thieu
iWYiXZYZXcon tien
acYbVYYZjcon trai
bWYcfaaZXcon tu
bcYZXZaZfcon vit
hZZaXabaWcon xe
aaZZXgaZYcon xoa
eZWXYdYZgconc*
fZWXYcYZfconcert
kWaaZYbaWconcert ticket
iVXXVaiYbconf*
jXabYYaaYconference
bcXgeVWYbcong
egYXXYZZdcong #
hjYVYYaaTcong $
cUYdcYXZhcong .
YWaaYYbaicong @family
aaZgXZabYcong @giving money
WibYXabbXcong @times and dates
VeZYhZZYbcong @wishing and planning
WkaZWbaaYcong @work done for others
aaZfaaZaXcong bao
ZbZgXZabYcong cho
gcZZcZZaUcong chung
hcaYWaabXcong doan
lXaZXZbZXcong duc
jUaaXabbYcong hai
fZYZZabbXcong hom
bVXlXbZbYcong lai
TpaYWbbbVcong lam
YhabYZbaXcong may
bfaZXabbXcong nhat
YZZhaaaaXcong nhieu
cagYdYYZWcong no
fXZadaaaVcong ship
hVaZXaabbcong so
XYaajZZZZcong them
bgZZWabbWcong tho
ZYXjYaabYcong tien
VbfUZdYZhcong ty
bZaYXZbafcong x
YYYZYZdZiconn*
YYYYYZdZiconnect
YYZZYZfZeconnect my
hdYYWYZZbcons*
ZgZZZaaaYconservatory
iaVZZbXYccont*
bdYZXYZZfcontact
kZaaXZaaXcontribution
lVaaYZaaXcontribution $
hXaaZaaaYcontroller
iVaZYaaaaconvention
XYZZXadZhconvert
eaYXXbYYhcook*
caYYYbZZfcookies
hXaaYZaaYcool*
kWeYXYZaWcopa*
kWeZXYZaWcopay
iYZaZZaaYcopay $
kYZZYZaaWcopi*
geZaYYaZXcopp*
gaaaYZaaXcopy
XhYZdZZdWcorp*
SaaZoXfYUcorr*
VXZanXfYWcorrect
ZZaagZaaYcorrect it
YaaagZZZZcorrect the
WcaakZZZWcorrection
YYaagaaZYcorrection $
iWeaYYZZXcos
gOXleWWZdcost
eRYWhXaZicost $
mTYjWZWbYcost me
eXYhYZabVcost of
gXXhYaaaWcost us
YVdjWVbYgcost*
hXaaYbabWcosta
jWeYYZaaXcostco
gYZaZaaaYcostco $
RTdjZWcYjcosts
WZYXcZZaicosts #
UWaZXZbbncosts $
agZZYZaaXcoug*
fXaaZaaaYcough
XhZaYZbbXcoughed
XhZaZabbYcoughed @repairs and services
XhZaYZbbYcoughed up
VcadddWXbcoul*
UWadeeZYdcould
XZZZZYZbkcould get
bgZZXZabZcouldnt
acXSddcZccoun*
effYUXYZacouncil
iYbZWZZaacouncil @insurance taxes and fees
iXbZWZZaacouncil tax
ZXWWefdXdcount
YYZZfgZZXcount the
VeXYheXXccounted
YYaafZabbcounted the
YYZZZaYbhcountry
chYYcXZZZcoup*
agZZWZaabcouple
bfZZbYaZXcoupon
WhaaYaaaZcoupon $
gXaaZaaaYcoupons
jdXXYXYZbcour*
gXabYabbXcourier
iaXXaYYZdcourse
lZaaXZaaVcourse $
WbZYYYabjcourse .
efZZXZaaZcourt
gWZaZZabacousin $
bgVdThWXccove*
ecYdWfYYVcover
ZjWcVeYZYcovered
YYaaZgaaZcovered it
WgaaaZaaXcovered my
XfZeZYabWcovered the
XaYZZcaagcovering
bYYYXeZZgcovers
cXZZYYaZgcovi*
cYZZYYaZgcovid
hYZZXZaabcowo*
fbZZYZaaXcoworking
gZZaZaZaYcp
gWYYYdadXcpa
gXZZYeaZYcpd
bdgYaYZZXcraf*
bdgYaYZZXcraft
hcZZZZaaXcrat*
YXaZXabbkcraz*
YWaZXabbkcrazy
YXaZXaabjcrazy .
fVYabYcZccream
kXaaXabaVcream $
YYaaYaaagcream .
fWaaZaabYcreams $
ZWaaiaaaWcreatine
heYXWXYZdcred*
gdYYXYZZccredit
bgaaYaaaWcredit $
kTZZYZaaccredit card
XjaaYZabXcredited
XgaaZaaaYcredited $
hWZZYZaZdcredits
haZZXZaaZcrew
gYaaZZaaYcric*
fYaaZaaaYcricket
fcZZcYaZWcris*
fcaaXYaaXcrisps
gYaaYZaaZcrisps $
hXaaYZaaXcroissant $
eaWcafXXacros*
gWYdXgYZXcross
gXZeZZZaYcross $
bagYXYYYecrui*
cbfZYZZZXcruise
gWZZYYZZhcrus*
gVZZYYZahcrush
gaaZZaaZYcrypto $
aZYXZaiZbcsv
fYaaZaaaXct $
gYZZeZZaXctv
XjVXefYZTcty
XbZaZfbZZcty cho
XfabZZbaZcty hoan
bgYZVYabccty tra
dgUaYacXacu
hZaZYZZbZcu #
ghZYUXYabcu $
bcWfVWeYecu .
YWZYfZgZacu @asking
gWaaacaZXcu @deleting
ZgZZcdZZUcu @giving money
YgabYaaaXcu ban
ViaaZZabXcu cho
jVaaWZaaacu hanh
agZZZZeZWcu voi
eeWYWZYafcua #
jZeYVXZZbcua $
XYaaYaabhcua .
cXXYhYeZYcua @times and dates
dbfXbcYZUcua ba
hVaaXdZaYcua chu
XXfYegXZXcua co
acbfUdYZZcua con
gbaZZYabXcua hang
ZbWajWaZYcua hom
eacZXXgYXcua khach
deWWVfWYgcua minh
gaaaXaabXcua ong
VidYWdabXcua phong
WYacYZbbgcua so
aUYZhXfaacua thang
UkcaVXdYbcua toi
XWahZaYaccua tui
iXaaYaaaXcub
fbYXWXZZjcuc
gXaaZaaaXcuc $
jYYbWYZZbcui
hXaaYaabYcun
hXaaYaabYcun $
ddVaYacVecung
hdaaXZaaVcung $
aZZZafZZZcung .
hXYZaZaaacung chua
hYaaZabbVcung co
gYaaZZaaYcung dinh
iWaZZZaaYcung duong
WfaZXYdaccung phong
YYYZiZZabcung qua
gXaaZaaaYcung ram
VgdVfbXXbcuoc
ZWhXXZZbgcuoc .
YYaaZaabfcuoc doi
YYaaWZaajcuoc khong
abbbbcXVccuoi
gaVdacXYXcuoi $
SbgVffWWecuoi .
nSaaXZbbVcuoi ban
kSebXXaaYcuoi con
YgYZYfZYacuoi cung
dXXYeYZXgcuoi di
WYeZhXYaccuoi la
TeXeXZZbgcuoi nam
XYYYZYcbjcuoi nhau
aWVeVXfaicuoi thang
XYZaiYbbYcuoi thanh
bgbbXXVabcuoi tuan
iXdXVbXZbcuon
kZaaXZbbUcuon $
dXZZXZaZgcuong #
VgXYeXZaecup
YYZZZaabhcup dien
UiXcdZZZZcupc*
VhZaeXabXcupcake
WgXcaaZZbcupcakes
XgaaYabbYcupcakes $
WgaYZZZadcups
gYaaYaabXcuro*
gYaaYaabXcuroa
dXWXcXjXccurr*
ZZYZZaiaYcurrencies
XZYZdYgXfcurrency
ZaZZdZfZXcurrency .
YZaaXbZahcurrency to
gZaaYZaaYcurry
ccYYcWYZgcurt*
jVaaYZaaZcurtains $
WgabZabbXcurtains for
fYaWTaddccust*
gWabZaaZZcustomer $
WhZbZZabYcustomer paid
ZfUdbfVWccut
jWZZWYaaecut $
XgYYYZeaacuts
gWaaZabaYcutt*
eYdWVVgWfcuu
XYYYZYiYgcuu .
fdaaYZZaWcuz
VedXdcYZacuốc
hWaZZaaaZcuộn
YcZbXZZZgcycl*
XYaZZaaagcycled
VYkeWYaZZcác
WYXYXZpXccách
bYViYZdZZcáo
fYbaaZaaXcáp
fbZcYbZZVcát
afbadWbXXcân
eWXXZWbdgcâu
hXaaYaabWcò
ZTYfeWZXicòn
VXeacYeZccó
jYYacbXYWcúng
dXdaXYYZgcăn
ZbXaXXdZhcũng
caYYhaYYZcơ
YhXZbYXZecấp
YcXXYVcjccần
iWaaZaaaWcận
bWaaiZaaWcập
hbcYXZZaXcặp
hXZbYaabYcọ
fcZZXdZaWcỏ
gXYZZaYaccố
egaZWbWXbcổ
fWZYWZaaicổng
bWVifYXcWcộng
YYXhZZYbecỡ
fXaaXeYYbcụ
aZaZYZZafcục
cVYfdYZYdcủ
hXZbYZaaYcủi
ZfZZYZZZdcứng
gbYZWaYYdcửa
gYXYcXYYed
kWZaYabaVd $
WYZZfZZZfd .
dZgXYZUeada
lVZaXYaaZda #
jXWZZZZYeda $
dXSUcaWkgda .
YfkXXWYZbda @buying
XZZZYZbZida @feelings and greetings
iYdhVZYYUda @giving money
dbVfcbaZUda @groceries
XehVYdZaWda @receiving money
gVZZWZbbeda banh
hWYaXhaZVda cay
jWfbYZZZVda chi
YaXbaWbbhda chot
gXaaYZbaYda cua
iWYaZabbWda day
jWWfZYbaWda dong
cdXXefaYUda ga
VZnVdeZXVda ghi
gXYaZaadXda mai
WfiYZZZaWda mua
fcXXZZZZdda nang
WegXZaaaYda nhan
ZZiXaZZaZda nhap
dfZYZZaaWda tay
XYYZZaaajda toi
dbgfYXYYVda tra
WiZaYabbYda ve
gVZaeabaWda vien
dcYZXYYZgdac
ZfYWdbYYcdad
WfaaaaaaXdad covered
XgaaZbabXdad put
XhaaZZbbXdad sent
WiZaZabbXdads car
fbZSbYZbedai
adYZVYZZidai #
mYZaWZaaWdai $
bXZYXYabkdai .
VdaaeaaaYdai co
XYZYhadaZdai han
iXZYXaaacdai hoc
ViabYZabYdai loan
eUeYaabXcdai ly
hWYcYYZYedail*
hXYcYYZYddaily
gfXaWcWXcdam
gdYZXYaYadam $
daedYaYZVdam gio
hWaZYZaabdam ma
gcaaYXbbWdam tang
cbchXXYZWdama*
cbchXXYZWdamage
egUYXYiVZdan
feZZcZYZVdan $
dYZYfYfYXdan .
gbaaZYaaWdan @family
YgbaYaabWdan @health and units
VjaaXabbWdan @travel
kVabXaaaXdan lai
WhaaZaabXdan tour
WSVeVWakmdang
XYbZXaaaidang #
ZXaaZabafdang $
WZaaYaaZidang @asking
ZaZZZYXdgdang @buying
gYaaaaaaWdang @health and units
YYYgZaZabdang @loans and debts
WZaaZaaZgdang @savings and investments
VWaaYabajdang @selling and takings
WWaaYaaakdang @wishing and planning
TWbaXabZodang ban
WVaaYabaldang cho
UYaZeZaYhdang de
jXYYZabZadang kiem
lWbaZaaaTdang ky
YZZYXZgfXdang lai
aaYYYWWhhdang nhap
YYYkXaYYedang no
iYZZZabaWdang phi
VZaaYZaaidang tinh
UYZaYZaZndang xem
dXgbbZaSbdanh
YcYZXZZaidanh #
hVbZVaZXhdanh $
afaaYZabXdanh @clothes and shoes
YXYgYabbbdanh cho
afaaXaabXdanh giay
VXfdiXgXTdanh muc
babZbXXZfdanh rang
pVYZXZabXdanh roi
XXoVWgdYVdanh sach
ddgXaZUXcdao
XgZZYZaabdao #
dgabVZbbVdao $
gXaaZaabXdao cao
VhaYYaabbdao han
dWgZZYaZadao keo
ZZVeZaWahdao nay
beXXUeXYgdap
bXYYXYeYkdark
YZZZZZYZidark mode
cdYVUXdWkdat
XjXZWXaZfdat #
mWXYdcYYWdat $
dXXZVZaakdat .
WgabZabbWdat banh
iWbZZYaZadat bo
dffYXcZZTdat coc
WXaYXZiafdat han
WaZaYZYajdat khong
VXaZYaabkdat muc
SXacXXbZqdat qua
hWabYaabWdat sach
YaaaYZaZgdat that
fXYYZZZZgdata
cYcdhUfVUdate
VfcdeYdXUdate .
aaZYbafZYdate on
YZYZhaabYdate to
feYYVeXZadau #
eebhcVWXVdau $
TYYWXZkibdau .
bXhYcXfYWdau @asking
gWaZXaZaedau @health and units
ZcZZZYhZYdau @receiving money
YWbaZaaagdau @school and books
fWZcYZZacdau an
YaZaZfZdXdau bo
dXXZbceeUdau co
ZcZYZZiZYdau duoc
fYaaZaaaYdau duong
hVZZefYYUdau ghe
afZZZeZaVdau gio
eTYYddYZddau goi
XXXlYYYYfdau het
ZdYZgYZbWdau lay
abZZYZZagdau long
cWYaZaYahdau lung
hWeYYZZaYdau may
cVZaeZZaddau moi
gWZZYZZaedau mua
XcfhYZWZWdau nam
hYaaXaaaYdau nanh
XXZZkeZZXdau phai
gYaaZZaaYdau phu
eafdYZXZUdau thang
XeYYXfYacdau tien
aaYdYagaWdau tru
bUYegXgXYdau tu
aagWbaZbYdau tuan
hZWYWdXdadaug*
fbWYXdXcadaughter
XaYbZYYdgdaughter .
WfaaaZbaYdaughter gave
hWZaYZaabdaughters
XhabYZbaYdave @giving money
bcVaXaWZkday #
hfbWWXYYcday $
ZZgWXXcViday .
WhZZYaZacday at
gbZZYaZbWday binh
gYaaYaabXday curoa
hWaaYZZabday dien
aXZbaYhaXday duoc
YiZeWZZbWday kem
hWZaZcZaXday khang
YYgYeZZbXday nhat
hWZZXdaaYday pass
XjaZYaaaXday rate
gWaaaaaaXday sac
YZZZgZabYday so
WfZjWaZbWday them
ZaZgYaabWday tro
YZYZhabaXday was
hWZZZZaabdayc*
hWZZaZaabdaycare
gXaaZabaYdaycare $
eYcXbYWagdays
iZYYfZaaTdays $
ecadSXXYhdays .
aXgXYdZZbdays in
YZZZYabahdays left
ZZZZgabbXdays so
YXYYZabbidays till
WZZZXZZfhdays to
XYYYZbabidays until
OnXeVVkXcdc
XfXcYXWaidc #
SuYXVYZbZdc $
ZYZdZaYZgdc .
WdXhXYfZYdc @asking
dWXZYYgZedc @travel
ZYYgababXdc bao
aXaXZZhaadc hong
YXYaYYkZddc k
ZYZYbZhZadc ko
YWffZYYabdc may
aYZgabYbYdc nhieu
WhaaZaabWdc tra
iYZYZaZbWdca
YZRWbZejdde
aWYYhYZWhde #
faYZXYYZfde $
dXWVWXifcde @asking
aXaaWZaZjde @buying
WfYXYXcecde @family
WeZYZhYYade @games music and films
bYYYYaZajde @gifts and occasions
dWYXbaWkZde @times and dates
aZZZZaYYhde @travel
YaYYZZcgade @wishing and planning
agaaYaYaXde cho
YYYZXadchde coi
fWaaYZaZdde cuong
gTZdZZZXgde danh
aaaZYZgZZde doi
VhYZcfXXade lai
aaYZaagZZde lam
ZZaaZZZjXde lat
YYZaYYZlZde mai
aZYZZZXgede minh
cWaaXZaZide mua
XWahYZYaede ra
fZaYXYYlUde sau
XbaZYZZYkde thuong
YZZYYZZdgde tinh
ZYYdYXdhWde toi
WfYYZiYYade trong
aZZZZaYYhde tui
YZbZjaZZYde vao
ZaZeZZgaVde xai
ZZYXZahZade xem
WdYYXcZaidead
XbZZYdZafdead .
XXYYXZaZodead*
YZYYYZaZmdeadline
YYZYZbabhdeadline #
eWYYWcZZideal
hXaaXZabYdeal $
WYZaZZabhdeal ?
UiXeVbXYfdeal*
XgaaXZZacdealer
YcZZZZZagdealt
aXfYYZZacdec
YYfYZaaacdec .
ZadgaWXXcdece*
UbegaXYYcdecember
WXfdbXYZddecember .
gaZZYZaaYdeck*
ZbZZXZZZideep
XXaaYaaaideep .
ZZZZYZfZddefault
ccYZVZZZidegr*
XYaaZaaafdegree
ccYYVZZZhdegrees
WXZaZaabhdegrees in
XYaaYaaahdegrees outside
YZXaXpZXYdel
ZZZaZhaYZdel cai
ZZZaZgaZZdel the
WgYZXdZZddela*
QUWZUwhZadele*
RUWZUvgZZdelete
XXabZkaZXdelete $
YZXYWhjZWdelete .
aaYZagZZZdelete all
XZbbYgaaZdelete coffee
YYZaXjZeVdelete it
ZWZaZcZYjdelete my
aZabYkZXYdelete that
XYYbWncZWdelete the
abZZagZYZdelete this
XhdbYaZaWdeliveries
XhZZZabbXdeliveries $
YfYZZabbZdelivering
XgYZZabbZdelivering food
iXaaYabaXdelivery $
ZaXZWjaaadelt*
ZaXZWjaaZdelte
ZaXZWjaaadelte the
SiXZeXZZgdem #
jgZaUZaaTdem $
faYZVYYZhdem .
YgZaYaabZdem @receiving money
YhaZYaabXdem duoc
WVYZiZafbdem lai
XXbbiZaaWdem nen
bfZZWZaaadem qua
gWZZYZaaddem theo
eeZZYZbbVdem tra
iWZYYZabademo
fcceZZUWZden
cXhdaXWZZden #
jfYYTeYZVden $
VbYYYeaagden .
XWdgWYabdden @times and dates
WiaZaaabXden bu
hWaaYabbYden cho
hVZZXZaacden do
YYbgaZabWden gio
iWabYYbaYden khach
YYfZWYabfden ngay
gXZZYZaadden pin
cdeZabYZUdentist $
YZZaZZaafdentist appt
XXZaZabbgdentist at
dWZaXZZahdeo
hYaaYaaaYdeod*
hYaaZaaaYdeodorant
YaUVVhUhjdep
WhZaXYYhXdep .
YZZaYkaXZdep @deleting
YZZaYkaXZdep khoan
TWabWYbbpdep ma
hWbbXcaZXdep to
chcWcYYYYdepo*
dgWXcZZZZdeposit
eiZaWYaaUdeposit $
agabXabaWdeposit back
WhaaYabbYdeposit from
ZYZaVZbbideposit is
gWaaZabbXdeposit on
iUaaYabaYdeposit to
XfaaZaaaYdeposited
WgaaZaaaZdeposited $
XegXZZaaYdeposits
gWaaZabbYdepot
XfZaZaaaZdesign
XgZZeZaZYdetention
bZZYcYZZfdetergent
aXYZZgWfadi
hbXXcWZZbdi #
iVaadXbaWdi $
LSVadjblddi .
gXaaYYaeXdi @alcohol and going out
iWaeYYdYWdi @asking
ZVYeVebXhdi @buying
VceZdhXWXdi @family
bUcbWdceYdi @feelings and greetings
kVaaYYbaXdi @gifts and occasions
ZdYYWgZYcdi @giving money
eWaYXbaYfdi @health and units
ccfZUWZXgdi @places
WfZZXbZaddi @receiving money
WaYaYeaZgdi @refunds and paybacks
WhaaYabbXdi @repairs and services
jWdaWcaYXdi @transport
bZYhYZXZcdi @work done for others
YZZeZgZYYdi a
eZZYfWYgVdi ban
gWbaXdbaXdi bao
fXadYYaaYdi bien
XaaZYZaWkdi bo
WXZeXeYZhdi bot
ZaaZZgaZZdi chi
iTdZeYZWadi cho
bdaagWdWVdi choi
gYbXZfZZWdi chua
ZaaaZgbZXdi con
dVZYXeZXhdi da
gSdYYYaZhdi dam
XdYlZYZZXdi dau
XgZYZZeaXdi day
YgaaZZZbYdi duoc
XXfZdcXfVdi em
XfZcaaaaXdi hat
WfZdZZaZadi het
mUdZXZbaVdi hoc
dcYYXYfdWdi hoi
ZeZdYVUfedi lam
XbYbYZaafdi lay
hWZdZYbaXdi le
YZZYdYaYgdi luc
ZZZaagZZZdi me
gcZbXYbaVdi mua
XYZZZZaYjdi ngu
UdcZVcZcfdi nha
gXgXaYZaXdi nhau
ZZYbcgaXYdi nhe
ZZZaZfaZYdi no
hWaaZZbaYdi phuot
YXZZZcbafdi roi
aiZYVaZXcdi sau
mWaaYYaaVdi sieu
deZYdYaaVdi spa
VgaaeYaaXdi sua
gXdaXYbaYdi taxi
XXafYYaYhdi thai
ZgeYZYaZWdi ut
ZZZaZgaZZdi vo
gbYXUeYZedia
gWaaYZZacdia #
agaaYZbbWdia $
gXaaZZbaXdia com
XYZZZeZZhdial
gVYYecZZadiap*
fXaaaabbYdiapers .
YglbWdWUWdich
WhkWXaaZUdich #
XbgaaYabYdich $
ZaiaaXZYadich .
XXjZXeaaYdich cuoi
ZabgZYZaYdich gan
YZgZYcaaYdich hom
hWXcXcaaadich vu
ZZWYgfaYZdich vua
iWZabZaaYdict*
XgkjXYRYUdid
cfUUeXYYidid #
XiYYXZbbbdid $
WjdbYZYaWdid a
XWmjaYUcSdid i
fYdYYdWYbdid my
hYaZYcaZXdid not
WgdkXXWaVdid the
YZefZZZbWdid we
WbWXbiYXfdidn*
XaWXbiYXfdidnt
UYZaWgaZididnt buy
YdZZYYZZfdied .
cdXbWXYZidiem
hbaZYaabWdiem #
WjaZYaaaYdiem $
WWaZaaZakdiem .
iUaZZaabZdiem cho
WcaZaZZafdiem toan
gWaaZabbYdiem truong
fVYacYYaedien #
hSfWadWYedien .
aXZZZaabfdien ca
bfaZYZabXdien luc
hZXhWZbbTdien nuoc
iWZYYbbbYdien t
lTUXYeabbdien thang
fZaYYZYZedien toi
eXgZZaYaWdien tu
egYaXZZbXdiep
gacbbXXYYdies*
fadbaXYYYdiesel
iVZZXZaacdiesel $
dWZYYaaaidiet
WXZYaaabhdiet .
cgWXfWWZcdieu
jUaaYaaaYdieu $
YYaZgZabZdieu chinh
cgaaXZabVdieu hoa
WeWXbYfeadiff*
YdXYaafbYdifference
aaXYaagbYdifference between
eXZZfZZZYdigi*
hXaaZaaaXdine*
hXaaZaaaXdiner
cVXabUdcfdinh
hYbbWabaWdinh #
kXaZXaaaXdinh $
UXabYaaakdinh chi
caYZaZfZYdinh ky
TYabYZbakdinh mua
hYYZeWZZZdinner $
WeXZfZZYddinner .
gYaaYabaXdinner again
gVabXabbadinner at
gXaaXabbXdinner came
hWaaYaabXdinner for
XYbbgaaaYdinner to
hWaaZabbYdinners $
fVccYZYZbdip
beXYWfZZbdire*
ZgYYXdZZadirect
XfaaZZaaZdirect @rent and housing
WgaaZZaaYdirect deposit
XgaaZaaaYdisability
daYYjXYYZdisc*
hYZaYZaZbdiscord
XWZakYaaZdiscount
XXaajZbbXdiscount .
ZYiXYeZZYdisp*
ZZiYZZaaYdisplay
ZYgYaZaaZdisplay all
ZaYZZXYlYdisr*
ZaZZaXYkZdisregard
ZaZaZZZhZdisregard .
ZaaaZYagZdisregard that
aiYcWXYXedist*
XjaZYaaaXdistribution
WkaZYaaaXdistribution $
ZfZdYZaaXdistrict
XhaaZZaaYdistrict direct
RigbaXXYbdivi*
aZZYZbYagdivided
aZZYZbZagdivided by
UnZaYaaaWdividend
VlaaXaaaWdividend $
TeidWZZZZdividends
VkZaZabaWdividends $
ZaaZXZZZhdiện
XhZaZZabYdj
caVabVcYhdo #
jbWWeVXYddo $
bcSYYcZbhdo .
YZeXWgZYddo @asking
fXaaaaabYdo @school and books
XWZaeZaafdo @times and dates
XYaZZaaZido @weather and sport results
XZYXYbYZmdo am
haZYaYYaZdo an
abYYaZZhYdo anything
gWaaaaZbZdo ba
WVeZcfYXfdo ban
ZXdjYYYaZdo chi
ZcbdfXXZYdo cho
hTZZUiZYcdo choi
gXaZWYZaedo co
VeaZYZZagdo cu
ZaYaiaaZXdo cua
dZcYgYYaWdo cung
iWaZaabbXdo dai
hWhXVhVaVdo dau
gbaaYaabVdo day
WgZZgWYZbdo de
ZXZZVkZcado di
XXhZXYZagdo dien
hWdaWZYZcdo dung
WWWiWWoYZdo i
eZXhZaYaXdo in
YYZZXYXiedo it
abYaXhYYbdo khong
aZZZYdgYYdo ko
YXeWlWeWZdo la
aXYeZZXXido lai
ZWaaaaaafdo lanh
XXaZaZaahdo luon
XVaZeaZagdo ma
YXaaYaaaido man
gXaaXaaaado mat
WYdYhaabZdo mua
YYXbdYcYfdo my
cYYYWYXiedo not
ZYYaXhZYddo ra
gXXbWeZYcdo roi
XgaaZaaaXdo si
bbZYZagaYdo tai
ZaaZZXchYdo that
gYXdXZfZXdo the
eYYYXYefXdo thi
aaaaXcZfXdo thoi
cgZYdYZZXdo tien
XWZaXZZZodo toi
abYZaahaYdo u
hdhcUVXYYdo xang
WacWWYlZddo you
TcaagYaacdoan #
iYZaYZbaXdoan $
UfdZYYZaedoan @religion and donations
WgaZZaabZdoan cho
mVaZXZbbXdoan phi
YdVibcYaUdoan*
YeWicbYaTdoanh
XiaaXZbbXdoanh so
XdWjZcZaWdoanh thu
XWhYdadWbdoc
ZaYZZZYaidoc .
WYVYXgfafdoc duoc
gZZcXdZaVdoc duong
YakZWYdZWdoc lai
YXaaXaaaidock
XZZbYabbfdoctor on
VXRgWYnXhdoes
baWhbZYaYdoes all
aYXbYXiXedoes it
YYXebZfZZdoes my
ZZZYabhbYdoes this
ZYZaYaZahdoesnt @places
YYaaYaZahdoesnt @work done for others
ZYZaYZZahdoesnt work
hVYXaeZZbdog food
gWZZeZbbXdog walker
WiYdZaaaYdog walking
adXfWXYZgdogs
aXTUiabbgdoi
gcZYYXXYfdoi #
acYYeVYYhdoi $
iVaaXYaYfdoi .
YYYZiabZYdoi @deleting
fhXbVZXaadoi @receiving money
YZXZhZgaXdoi @savings and investments
caXciXZZWdoi @times and dates
WXbbiZbbXdoi an
nVbaUZaaYdoi binh
WdaagYaaXdoi ca
baYfcdYYVdoi cho
XZXYhZhZWdoi danh
gfaaXZYZXdoi dau
XkYYWaWaddoi duoc
cYaZaXZYgdoi giay
ZaYZiXdZYdoi khoan
aXaaheaYVdoi lai
YZZYgZYaddoi len
hdaaWZaZWdoi may
XZaahaabXdoi muc
XXZZlabbWdoi ngay
YZaZZaZZhdoi ngon
eWYYgYYXhdoi qua
XXZafYeXddoi sang
VjYZWYaafdoi soat
XXbbVabbhdoi tang
YZZZbXZYkdoi ten
XYbbjZbZWdoi thanh
gVZcWZZafdoi thu
ZUYYhXgYcdoi tien
gVaaceaZVdoi tra
ZZYXeZgZYdoi tu
hWaaYacaYdoi voi
WdZZVfYlVdoi y
XbWfWbWdedoin*
WbWfWbWdfdoing
ccVYeWcVgdoll*
gdYYVaZZcdollar
YYaaXaaahdollar is
ZWWZhWeWidollars
YYZbiXYYedollars .
ZZZZZbYbgdollars ?
YaaYYbYbgdollars in
bZZZZZZZgdolp*
bZZZZZZZgdolphins
ceWZUbXYjdon #
adgYTdXYcdon $
WcdXeiXYWdon @asking
YYZaZZZbjdon @family
YZZaZZaahdon con
WcYcYZfaZdon duoc
WZZZYgaYgdon hang
aZhXbZYbXdon nao
diYZWXZbZdon nha
hYZaaZabXdon nuoc
hXZbYZbaXdon phong
XcYgXZaaadon toi
bXYYfXbXfdon vi
bgdbdbVVVdona*
WjbcedWWTdonate
jXZZYabbXdonated
iXaaYabaYdonated $
gaWXccYYbdonation
gWZZXZaaddonation $
fbYZYZaaZdonation .
XYgdaZZaXdonations
edYWVXWehdone
gbZZYZaaYdone $
ccYYXYYYjdone .
ehWdVXaaXdong #
aaVWVdaZmdong $
dVUkhYWXadong .
ZaYcYXaagdong bao
fWeZZYbbXdong cho
aXYYZYbbhdong cua
hWZcaabbVdong dien
ZfabYabbWdong goi
gXYZYZfbXdong gop
kSdeYZXaWdong hui
XhbaYaabWdong huong
ZaWdZYWbhdong nao
YgbaYaaaXdong nat
eWZZXZZbgdong phi
fYaYeXYZbdong phuc
gbZYZYbaXdong quy
fchYWbZZTdong roi
ZfYZacbZXdong thang
nRXZWeabYdong thue
eYhTScZZgdong tien
XZZXaabbhdong viet
hfaaWYbaUdong xong
XhZdYcYZXdono*
bWWWQacqddont
YaZZYYYjadont .
fbWZVeUhZdont @asking
fYYZXWYhedont @deleting
ZaaaZZZfYdont @feelings and greetings
ZaZaaXagYdont @games music and films
WYZXZcaYkdont @giving money
YZZZZYZmXdont @savings and investments
XcdXYgYfUdont @wishing and planning
YZZaZXYnXdont add
iYZZZZZYbdont ask
ZZZZZZZiYdont bother
aaaaaVZgZdont delete
ZaZZaXYkYdont do
fZabYXaUhdont forget
iYaaZZaZYdont judge
YYYXaZbZjdont let
ZaZaYbafYdont log
ZdZaYfYaXdont need
ZZZaWYZlYdont put
ZaZaaXahXdont record
YZZZYYZmXdont save
XZZXaZbYkdont spend
gcYdZXYXZdont tell
ZZYZaeXhXdont want
ZaaaZZZfYdont worry
ZbZbYZZgYdont write
ehXYXWZYedoor
fcZaYYabXdoor $
ZgYZYYZaedoor*
WgYaYZZafdoors
iVaaYabbXdorm
gegZYVWYYdot
fgXYaYZaXdot #
hXaZZaaaZdot lo
ZdVWchaWbdoub*
bcUWchaWbdouble
YYZaXkZaYdouble .
ZaaaYgZZadouble @deleting
ZaaaYfZZadouble entry
WXZahYZZedouble it
bXeYcWWbfdown
aYYYXZaajdown #
jWZZYYZacdown $
gXhXWZYaadown for
gaYZXZaabdown from
ZXfYcXYaddown the
XWWYiYaZjdown to
agYYYZYZedown*
XfZZZaZacdownloads
YXZaZaaahdr
eXYZXZaafdram*
fXYZXZaafdrama
ZXZYYeZahdran*
ZXZYYdZahdrank
ZZZZYZaagdrank #
cgXYccXYYdream
iXaaYaaaYdren*
hXaaYaaaYdrench
fdXYZcZZZdress
fdaaYZaaWdress $
gWZaaabbYdress for
YegYYZZaXdresses
WgaZYZaaddrew
iWZaYaaaYdrill $
hYXcZaZZZdrinks
hVZZbeaaWdrinks $
ddbUcXdXbdriv*
ddXXdbeYVdrive
gcZZYZZaYdrive $
hZZaXYabYdriver
gXZaYZbbZdriver $
jVabXZabYdriver salary
WiZaYZaaadriveway
fVZaXaabedriving lesson
ZYYZaaZbhdriving me
dWaaYZaZfdron*
dWaaYZaZfdrone
WfVYUhXfcdrop
ZZZZYaZiYdrop it
YXZaYkaYadrop the
haaaZabaVdropped $
XfaaYYaacdropped the
YXaaXbabhdropped to
hYZZXXZaedry
gXaaZZaaZdry cleaning
gWZaYZabcdrye*
fWZaYZabcdryer
fYaaaaaaXdryer $
YWoXYZZbYds
ZZiXaYaaZds chi
ZViZZaabZds thu
hbWcUaWgZdt
WeYZZZZZfdt #
kXaaYZbaXdt $
iWaZYeZZYdt .
WfXgZacTbdu
dfXWbgXYYdu #
WmZXVYYafdu $
UaZebYfVddu .
aXZaZZabfdu @buying
XiZYYZfaVdu an
aaYhaaYaVdu bao
ZdYgYaYbXdu duoc
XWaYZZbbjdu kien
YYYYafgYadu lieu
XXZZcegZXdu mot
aXZaZZabfdu mua
jVbaYabbWdu phong
YZaakXYbWdu so
ejbWZXWaXdua
fcfYZXZZYdua #
clXYaVZYZdua $
cWXXVfZYkdua .
haaYXaZZadua @giving money
gYaaYZbaYdua ba
hXabZYbaYdua bo
kVZaZZbaXdua cho
YUYfeYZZedua con
ahaZYZaaXdua em
ajZZaYaaWdua lai
gXaaZabaXdua leo
UnfbXZZZSdua minh
iYZaYZabXdua nho
ViZZYbbbYdua t
eWaagZaaVdua them
RgeXbaXfadua tien
hWbbWabbZdua to
gbZaYZbbVdua truoc
jTYZedZYXdua vo
cbabjUcWWduc
jWaZXabaYduc $
ZWdajWXYaduc .
VcZZeZZadduck
XfaZZdaZXdude
dUWXVZfZmdue
XZZaYabbgdue friday
ZXYaXabbidue on
hWaaZZbbWdue today
mVdYXcZZVdues
mXZYYZaaXdues $
ZjYYeXYZXdui
ajaaXZZaWdui $
biaZYZaaWdui @giving money
biaZYYaaWdui cho
XSachiVdWdum
VVXXjfXfcdum .
YZaaZgaaZdum cai
UWVTgXhmbdung
dZZYVYdXhdung #
hYYYiXWXbdung $
SUaWkVliTdung .
fadWVXjbUdung @asking
YYYZfZXhadung @buying
fVZbUWYehdung @correcting
XeZZYZbYfdung @electronics
WYYVedeWhdung @giving money
XXcYWaaYmdung @groceries
ZaaaZahYXdung @subscriptions
YYbagaZaZdung a
ZaaaZaiYXdung app
dXaaYYiYYdung cai
YYaZYagYddung chung
aaZbXZYhYdung co
YYYYejbYWdung de
YYZZXYXjfdung dung
ZaYbaUXpVdung ghi
ZZZZXYYoXdung lai
ZaYbYWYkYdung luu
ZbaaYZXjXdung nhap
cZZZYZYZidung noi
gWacYYZUhdung quen
ZZZbhaZZYdung ra
ZaYZaaiZYdung sao
aaXYaaiYYdung the
XXbXXaaZldung tieu
ZZabXkZWYdung tinh
egabXZZYWdung tra
YYYXZaaZldung xai
PjXdVYjXdduoc
ZhWVWYYalduoc #
PsYZZZYbZduoc $
XVgUWeeXgduoc .
VSbkaZZbdduoc bao
WhaZaaabXduoc boi
hXYdYXXadduoc cai
ViaaZaabWduoc chia
XiaZYeZaWduoc cho
XcYdXZXagduoc co
aYYYZZdYhduoc do
ZXXYaaiZbduoc gi
ZcXaZZgaXduoc hoa
TpabZYaZWduoc hoan
aWYWZZlabduoc hong
WXYZfZjaXduoc k
WXXTYYmakduoc khong
ZYXWYYnYeduoc ko
ViaaaaabXduoc li
WUemaZXbYduoc may
WiaZaZaaXduoc mung
aWUlbbWbaduoc nhieu
aYcXaZgaYduoc nhung
ZWYYZeYYiduoc roi
XjZZWZZadduoc tang
YgaZXZYYgduoc thoi
VdaYYaZahduoc thuong
YdYZZZgaXduoc tien
XXXWZbbclduoc tieu
YcZYZagbXduoc tip
TjZaXfdaUduoc tra
YfYZZgYbWduoc vi
YbeWaeVXfduoi
YZZaZfZabduoi len
eWZZYZZbfduol*
cWZZYZZbgduolingo
ebVfWaXbbduong
dZacVZaadduong #
dhaYXXaaYduong $
fbYiYYaZVduong .
cWaYYZaZgduong huyet
gXaaZaaaXduong sinh
WdZaYgZaZdup
ZWcgXjYXWdupl*
YXdgYZaaYduplex
ZaZaYjZYYduplicate
ZaZaYiZYYduplicate .
fXaaZaaaZdust
gYaaZaaaZdust @household things
jYYZWYYZfdut
YgZadYZaXdutc*
ZfaaYZaaYdutch
cgYYeXYZWduty
YXZbZZabgduyet
iYaaXZaaYdyna*
iXaaXZaaYdynamic
XZaahaaaXdysl*
XYaahaabXdyslexic
fWZfWZZYddành
XZYbaaZafdám
faZaaaZZWdán
WhaaXaZbZdân
decYbbYZUdâu
lTZZXbYZcdây
ZaZZZZaZgdí
YYdZYZaagdò
YZYZfjZXXdòng
fYaaZcZZXdù
caaYWZmWXdùng
XiaaZaaaWdúi
fYaaZZaaXdĩa
ZdYibdVYWdư
cZYhbZZZVdương
eXYZYYaYhdạ
aWaZfaaaadại
RfbgWbdZYdạy
aaZYZZfZbdấu
fdZYWXiZVdẫn
XYaaZaaafdậy
YZYaXfYgYdẹp
XbZZcZYYhdễ
ZehcYbXWXdịch
ZYZZZZjaYdụ
YYbbgYdZXdục
aXYZWXWpbdừng
bZZYXZdafdự
eWcZgXXYce #
aWWWecVcje .
ffZZYZaaVe @car fuel and parts
ZaZYYZYZke bot
XfYYYaZYhe qua
ZYfZZaabZe xem
ficYaVZXWeach
elaXUXZZZeach .
jWZZXZZaceach way
gaZZXYZZcear
ZZZZWdaXhearlier
aaaaXZaYhearlier .
eZXXfYYcaearly
XYUlYZXagearn
YZaaYaaagearn $
aaWfaaZbYearn in
aZYfaaZbYearn more
WgbhUWWZeearn*
alafVYXaVearned
YnWWYZabaearned $
YfaZZaabYearned .
YadgYZaaWearnings
VVaYZZabnearns
XXaXbbabhearns #
VVaZZZbblearns $
hYaaZZaaYearp*
gXaabZZaXeasy*
bXYfYZZadeating
YfXfYZZaZeats
WgaaZaaaZebay sale
fZaaXaaaZech $
hXaaYdaaXed
TWZauXeXVedit
ZZZZfZeYYedit .
XYabgaaaYedit a
XZbagYaaZedit coffee
YaYaiYZZYedit the
mUdXWYYZcedit*
gXbaXaaaYediting
gXbaXaaaYediting $
gYZaYaabXedition
jVeZXZZaXeditor
hXZaYaabYeditor #
VYcbnWcYVeduc*
VYdanWcYVeducation
XYcXlXdYWeducation .
abYYWXYegegg
hXaaYZaaYegg $
deXWaYYYgeggs
hdYYbYZZWeggs $
YYZaZaaageggs .
aXaaXZaafeggs for
YZZacYZhYeh
ceYZfXYYZeigh*
deZZcZZaVeight
iZcYbVWXdelec*
edYadYZaUelectric $
YZfYYZZZgelectric bill
iXaaYaaaXelectrician
hYaaYaaaXelectrician $
iUXaaYZZeelectricity
fWZZdYZZbelectricity $
fYZaYaabZelectricity bill
fYaaYaaaYelectricity token
jcZaXZZYVelev*
jdZZXZZYVeleven
jVaaYaabWeleven $
hWaaaaabYelix*
hWaaaaabYelixir
YYZZXaZaielo
ZXfWXdcYcelse
iYYYcYYZbem $
YUdaabfbYem .
YYaZZZZcgem a
XbYeXYYZiem be
afXcVcXYfem gai
YYbZedcbVem ghi
fWXcZZfZWem lam
XgaaXZaacem moi
jVcYXYabZem mua
hWaaZaabYem muon
cgYZYcaaUem tra
agYeWXYZdem trai
YXYYYZaZoemai*
YYYYYYbZmemail
YYaaZaZahemails
YYZaZaZahemails to
XeYYWgYYeemba*
XgYaZdaaXembassy
iWZZWYYYgemer*
jWZZXZZZfemergency
fYZZXZZademergency fund
gWZZYcaZbemma
VjaaYZaaXempt*
WiaaZZabYemptied
WhaaZZabYemptied the
ZYUbggUfYend
YfYcYZZZdend @asking
YZbbfYaaYend @correcting
ZZaaZfaZYend @deleting
bYcYfdZZVende*
bXcYgdZZUended
dVZZgdaaVended @repairs and services
dVYZgdaaVended up
WXZZYZaalends
XXaZaabahends in
cfZZXdaaWener*
agZZXdaaXenergy
fYaaYZbbYenergy drinks
gVYYXYZZkengl*
jVYYXYZYhenglish
XZZZYZdYhenglish .
hXaaZaabWenglish @school and books
fYaaZaabXenglish class
XXYfYYYicenou*
XXYfXYXidenough
YZZYYZZidenough .
dZdVVdefTente*
eabXWWfgVenter
YZeZYgZZYentered
jTjZXfdRTentr*
WYnWXcgXVentries
YZjYZdXYYentries .
YaiZZZaaYentries for
YZiZYbZaZentries from
nVVeahbTSentry
mXYaZXaaXentry $
bZXYdhbWXentry .
hYabXaaZZentry fee
gaZZZZaZZentry was
fdZZXYaaYenvelope
hVaaZaabZenvelope for
XgaZZaabZenvelopes
XgZZXXZZiep
YcZZYZZZhep #
XYZZYZaZlepis*
YaZZYaaagepisode
YYZZZZZZkepisodes
YYZZZZaaiepisodes .
UdYZXqZXXeras*
VXYaYqaYXerase
ZZaaZfaYZerase it
YYZbZhaZZerase the
iXbbXZbbXespr*
hXabYZbbYespresso
bbYZXYZZiessa*
bbZZXYZZiessay
hWaaXabbYetf $
ZYZZZaaaheth
ZkXZWYaZbetsy
VlZaZaaaXetsy .
VhaaZaaaZetsy deposit
TbYceWdYfeuro
WXXgfZYZceuro .
cVbWiXeXZeuro*
aWcXiXdXaeuros
XXWXjYfYceuros .
gVVbXcdXeeven
gYZZcYZaYeven .
dfbWWXXbfeven*
fbYXWYYbgevening
XdZYZZYcfevening .
gcZZYZaaWevening class
ZfeYYZaaWevenings
ZZhXXaXYgever
aUmYRebWeever*
dZgUVVgYdevery
XYYaZaZbhevery #
YZgYaaabYevery gig
ZeWXYYgbbevery month
XXaaaaaafeveryones
ZVnbUgVXbeverything
YZjWZeYbXeverything @asking
eXgYZYaaYeverything for
WXheYfYZWeverything from
YZhXZeYbYeverything i
YZgZaZaaYeverything over
YaiaaYZZYeverything with
ZgcYWXbacex
WgaaaaaaYex paid
dcYYVXZZiexam
WZaZZaaagexam #
jWaaYZaaXexam $
gWabZaabXexam fee
YdaWWWmXbexam*
ZZZXZZlZYexample
XfdYYZYZdexams
eVXVVfeXhexce*
aXWWXfeXiexcel
ZZZZaZWZlexcel .
fXYXZZYaiexch*
fXYXZZXaiexchange
aaYXaaXahexchange rate
aXYYXYYjgexit
bTjgZYdTZexpe*
YYYZYaaaiexpecting
YXZaYbbahexpecting $
kTabecdWSexpense
hWVbcddXXexpense .
iZXZZaaaZexpense list
TamiUXfWXexpenses
WXjcXXgYXexpenses .
cWWhVYYaiexpensive
YYYfXYYajexpensive .
gYaaXabbWexpensive but
fYXXYZlYWexpl*
ZaXYZZmYYexplain
YZXYYYgYiexpo*
YYXZYYgYiexport
ZaZYaZZagexport to
gXaaYbaaYexte*
ZkXaYeYYWextr*
ZkXaYdYZWextra
WfYYXeaacextra $
XjZZaZaaWextra @times and dates
YfaZYZaaaextra income
hXZZXZZZdeye
gZaaZaaaYeye @deleting
gZZaZZaaYeye drops
fXZZXbaeYeyeb*
fYaaYaaaYeyebrows $
hWaacZaaXeyes
jXZaYaabWface*
jXZaYaabWfacebook
bXYZYcZZgfail*
cYYZYcZZgfailed
YZZaZZaagfailed #
baWbaWXbifair
iXaaZaaaWfair $
WcYeXZYZgfair .
deeYXbZYVfair*
hVaaaZaaZfairy $
fYZaZZaaafall
dgXeWaZaVfami*
gaaZYZaaYfamily $
gcZZXZZZZfan
TZfjVWbYefar
WWegXYXZhfar .
baYYbafZYfar back
gZaaZZaaYfare $
gadXXYZabfarm
gWfYYaaaYfarr*
hWgYYZaaXfarrier
fYYZYYZYifast
YaaaYYaYifast .
XeZZYZZZgfast*
YWZZgZZZgfat
ZXZZZZZaifavo*
hbZYXXZabfb
eVbfWYYYffeb
gXZZZaabafeb $
YZgeZZYaXfebr*
YZgdZZYaXfebruary
YZgdZZZaXfebruary .
hfaXdbYXRfee
gXaaZabbXfee #
ifYZZbZZSfee $
ZbYZfdZZWfee .
hVaaYabbZfee at
iWZZZZbbYfee for
WgZaYZabZfee from
aXZafYbbYfee was
iWaaYaabXfeed $
aYaaZZaaffeel
XYZZYZaajfeel*
ZZZZYaZagfeels
iXegeWWYTfees
hbZZXZaaXfees $
hXdfWZYaWfees .
fXaaYaaaYfees for
YYZZZaaahfeet
dWZZXcZYgfell
dXaaYXaZgfell off
hXZZXYZZefelt
fYaaZaaaYfelt $
bUbXddYZeferr*
bUbXedYZeferry
WZYafdaaYferry was
bXZZXZZZkfeve*
bWZYYZZZkfever
XYZaYaaajfever #
YZaaZaaagfever .
XZaZZaaagfever of
YYabhaaZYfift*
XWWXfWgZifile
ZYXXZZfagfile excel
iTYZddYZYfill*
iVZacdZZVfilled
fYaaZZaaYfilled the
gWdYbYZZafilm
hZZaYZbbXfilm $
idhXWYYZVfilt*
iZhYWZZZVfilter
hWiZXZZZXfilter $
djUYYUdacfina*
elWXUWYZffinally
edYYWXYYifinally .
ZjZZYYbcWfinally @giving money
bgZYZZabWfinally @wages and income
XfaaZZabZfinally gave
cgYYZZabWfinally paid
YYYYgahZXfinancial
YZYXfagZXfinancial freedom
UVkWWXgcefind
WXgZXbZagfind $
YXhXYYgdXfind the
gaWWZdXdZfine
lVabYYbaWfine $
iXbbYaaaWfine of
dXfcYYZaXfine*
gXaaZaaaXfined
YZfcZZZbYfines
fWXYbYZYhfing*
dWYYcZZZffingers
WgXYWYZfffinished
kWZaXcZZXfire*
jXZZYcZZYfirewood
VZeYXYYgefirst .
ahZaXZaaXfirst @wages and income
kXZaYaaZXfirst aid
hWYeYaaaXfirst half
iWaaZabaXfirst one
YZZaaaZagfirst time
hZXYadZZZfish
fZaaYaYabfitted
gXaaZaabXfitted .
gZdXfXYZWfive
fYZaZaaaYfive of
VbcXjYdWZfix
ZZYZiYbaXfix the
ciYYUYYYffixe*
biZZUYZYdfixed
WgbbZaaaYfixed a
hWaaYZaabfixed the
dfXeVXZZcflas*
WhXeXZZZbflash
YZaZYaaagflat is
hXZZcZaaWflat white
hWaaZaaaXflatmate $
eaVXccXYgflig*
dbWXccXYfflight
gXabWfaaWflight $
XYaaZZaaiflight lands
WfaadYaaXflip*
dXZZYYaZhfloa*
ddYYVXZZifloo*
ceYYVYZagfloor
WfZaXZaaefloor .
fXaaZabbXfloor @rent and housing
gYYZZcabXflor*
fZZZZcabWflorist
dVXedYYZeflou*
dUXedYYZeflour
hYaaYaaaXflour $
VbXheYYZcflow
dVaaXgabXflowers $
jWaaYZbbXflowers for
WYZZaaabhflu .
gXZZeZaaXflye*
fYZZeZZaXflyers
gZaaYZaaYflyers $
hXZZdYZaXfoam
XiZZZaaaYfocu*
XiZZZaaaYfocus
XhaaZaaaXfocus group
YcYYXYdZifoll*
ZXZZZaaahfollowers
gYZZYZXZgfont
fSbYbeZZbfood $
iWYaZZbbXfood for
YafbZZabXfood this
gWZZXZaaefoot
haZZZZZaYfoot*
hbZZaZaaVfootball
gdaZXWYYcfor
hdcWVVXYhfor #
XZeUaZlZWfor .
gZZaXYZadfor @alcohol and going out
dbacVcWYcfor @car fuel and parts
gZdXXZZaafor @cosmetics and hair
ecXbVbZZcfor @drinks
fZeWeZXYYfor @family
bfaaYdZaVfor @friends and flatmates
dXYZYfZabfor @games music and films
ecabUaXXefor @groceries
fYZaWYZaffor @household things
fYeaTeWYcfor @meals and snacks
aWeXbYZagfor @rent and housing
gYbcYZaZXfor @travel
fdbbaYYaUfor @work done for others
fcaYSVcbffor a
gWZacYaYbfor all
gYaaZZaaZfor being
fXdaZaYaYfor biscuit
gYaZXabaZfor childcare
fYZbZZabYfor chocolate
hVdZYaabWfor dad
cZYZWbaaffor dinner
fYZZZaYbbfor games
XgZaZaabYfor gardening
fXaaZaaaYfor gen
gWZdZZaaXfor going
VeYeYaZacfor groceries
YjYZbaaaWfor her
aZfXaaabYfor in
WhZZYaZZdfor it
eYXfYaZaYfor july
bccgXZZZWfor june
VfUdgXgZVfor last
gXdYVgZYYfor lunch
VgZefXYYXfor march
ffUdXVdWcfor me
fWYaZZbacfor meat
ahZZXZabWfor mrs
dXZahYaaXfor mum
daacVXZdbfor my
XYYZYeZhafor now
gbadWZZaWfor october
hWZZXYgaZfor one
YaXiZaZbYfor q
ZZdYXZZagfor rent
fVcYXZZbffor saturday
ZfdXXcZaZfor shoes
hYZZZZabYfor sunscreen
baXbdWYYffor that
gXZaZaabYfor tom
gfYZVYZaafor two
aXZZfbbbXfor unit
YfZZYZZaefor us
cXUWaXYleforg*
dXWYVZWlfforget
ZaaaYYZbfforget .
YZabZbZgXforget about
ZaaaaWZjXforget it
kZabYYbWXforget taxi
YZZaYYZkXforget that
WZbbaabXgforget to
YYbbfaZZYforgot a
bZaafYZaXforgot the
dWYZWcbYgforgot to
eWXXfXgYaform*
cXZahZZZYformula
hYaaYZaaYformula $
feYYYZZaZfort*
XfZaaaaaYfostering allowance
WfUVdeWfcfoun*
TgVWdfWfbfound
XpZZXZaaTfound $
haaaXZaaWfoundation
gfXYZWZZcfour
ggZZWZZaXfpt
gYZZYbaaZfpt #
bfaZYZaaXfpt $
hXZaYYaacfram*
aZZcfZZaYfrancs
cbWUXheVefree
dcWXafcWafree .
iXaaWYbbYfree but
YZYXfahZXfreedom
YYZYgZfZXfreedom .
VkZeYZZaXfreelance
XhaaZaZaYfreelance $
ZYaZXaaahfreezing
ZZaZXaaagfreezing .
aWYZbZZajfren*
aWYZbZZZkfrench
WgZaaaabYfri $
YdbafaUWefrid*
ZccYgbUWdfriday
YcXZVZbbifriday $
bYdVcdVXhfriday .
ccWZUbadcfrie*
acXaVcbdbfriend
gXaaYaaaYfries
WhfbYaYWYfrom
dZebaTbWcfrom #
XfYaYYaaefrom @bills phone and internet
TjcWecXYZfrom @family
WgZaXZaaefrom @insurance taxes and fees
YdfbXYXZdfrom @people and firms that pay
XfbdXZabXfrom @rent and housing
YbYgZaZbZfrom @school and books
VfecXYZZbfrom @shops and brands
YSeZdhcWbfrom @times and dates
XgfXYYZaZfrom @wishing and planning
VhZgYbYaWfrom @work done for others
VjaaZaabXfrom a
XgebXYZZYfrom amazon
YYgXYYabefrom april
XfaaZaaaZfrom aunt
WeXZgbaaXfrom dad
fWdXecZaVfrom friday
aYbZXZabgfrom june
aYYgaaZbZfrom lessons
jXXXcXcaZfrom me
WidYZZaaWfrom mom
VjXZbXZacfrom mum
SnZYXbbZafrom my
YZYZYaabhfrom next
fXYXdYXYgfrom now
XgZaYaabYfrom priya
WiaaZZbbWfrom selling
YZYbYaabgfrom september
WjZaZaaaYfrom side
YXXZidaaYfrom sunday
XgfcXYbXWfrom the
YgYaYabbXfrom them
XYXfdfZaVfrom today
WiZZZcZaXfrom work
biYZXZcaWfron*
bgZZYZcaWfront
iWaaZZbbXfruit $
fbZZYcZZYfryer
gVZZYaaaeft
edbgfVXXSfuel
jVZZcZaaXfuel $
hWaaYaaaYfuel for
VhZZaaabZfuel payment
bkXbZWcXZfull
XhZaZZabYfull $
YiaZZaaaXfull set
XXahhXZXafun
XYXghYbXYfun .
laYXYXYYbfund
lWaaYZaaXfund $
kXaaYZaaXfund .
ZZZZbZZYgfunn*
ZZZZcZZYgfunny
ZZZZbZZYgfunny .
hXZYUYaahg
gXZZZabbXg #
lZaaWZaaTg $
YYaaYZaahg @groceries
ddbYeeYXTga
dcfYcXaaTga #
YXZZgZaabga doi
fXZaYcaaYga giuong
bWaagaabWga la
fXaaZaabYga nuong
YfZaYabbYga r
hVZZeYabWga ran
faaaXaabWga ta
gXZaZZbbYga xoi
hfYYWYZaagac
ZfXXVlXXcgach
chabTZXYdgai
efZZYZabVgai $
YgdYZaaaVgai .
XhaaaYabXgai cho
VjaaYabaXgai dua
WiaaZaaaXgai gui
XYaaZaZZhgai hoi
TfYZYeYafgai tra
fXaaYaabXgal
fWaaXaaacgallon
WaaaYaaafgallon .
fWZaXZaZegam
faWeaZWWdgame
jbYXWYaabgame $
aXdbZXZaggame .
YYZaZaaaggame starts
fZfZWXXYdgame*
eafZXXXYdgames
cVgcaZaWZgan
lXZaXZabXgan $
VWhcdXWadgan day
WZggcdVYVgan nhat
lVaaYZaaWgang
iVaaZaaaXgang tay
hbZaYYabWganh
fdYWZdWXdgao
YaYZVfXYjgao .
ebXXcWXXkgap
XeZZfYaaWgap doi
XZaaXaaZigap luc
ageXZXYZagara*
bfeYYXYZagarage
gXaaYZbaYgardener
hXaaYZbaYgardener $
WiZZZaabYgardening
fYaaZaabXgas #
fedZYZZZVgas .
WZaaXaabggas is
cXZZYZaahgat
cgXXWYXYkgate
eWYZXZYajgate #
aZZZZaaZfgate .
YYaaaaaaggate closes
YhZYYfZZXgau
gWaYYfaaXgau bong
dgcUeZYYWgave
fdYZhXZZSgave $
biZbXXbaVgave back
iYZaXYbbXgave her
iVaaXcaaXgave him
QmcWdaZZYgave me
hXaaYaaaXgave mom
jUaaZbaaWgave my
fZcYcaZaVgave the
SkZaWYbbcgave us
dhXXUZYZggay
gdZZWYYabgb
hdaaXaaaTgb $
YYoXZZZZWgd
ibYYdWYXbgel
eeZZfYZYVgel $
iWaaYZaaXgels
hdYZWdaZWgene*
fXaZZdaZYgenerator
aUbURidciget
edYYYXZZfget #
XXYZYZZbmget $
aYZXaabafget a
abaaZZfZXget it
XVbXZZackget paid
YXYZYkfZWget rid
YYZaahaaYget shot
bXZZYgYZdget the
dVXdXYZahgets
YaYaXaaZhgett*
YaYaXaaZhgetting
gdXTZbVaighe
jUYZZYZaeghe #
dbbVUbXWmghe .
agaaYYbaWghe @giving money
YhbbYYbbVghe cho
XYZaffYYbghe nua
VYZZWYaanghe so
YgaaWaaabghep
XTdRdfhjTghi
UTVXdkfVgghi #
iYXYdcWXaghi $
aVVWYbdqWghi .
bceUUYfZcghi @asking
aahYZYYaZghi @bills phone and internet
fYhYXXYeXghi @car fuel and parts
dafZXYcYXghi @cosmetics and hair
YZWaWYiedghi @deleting
XZZdgXYcZghi @family
nTbXUYgdXghi @giving money
baXYTgdYeghi @health and units
fZgYXYaZYghi @meals and snacks
geYXVWgXcghi @receiving money
dYiXXXdZZghi @rent and housing
aaYZYYiZZghi @tools and materials
VjaYVefYXghi @wages and income
eYhYcXXYZghi @wishing and planning
YaZaZaiZWghi bang
ZZgZdVWhXghi cai
kWWYWbfYaghi chi
lTbZVWfeVghi cho
WXgaoXWYXghi chu
ZagYaZZdXghi chua
YXgYdhXYVghi du
aXZYaYhYeghi duoc
aZjYYYXhVghi gi
ehVZYcSXgghi giup
ebVYSfbYgghi ho
gYXaabdYXghi hom
ZacZWWheXghi khoan
ZZYZZZjZYghi kieu
YZebiYYYXghi la
iWabfbYWVghi lai
WXZajfXcWghi lon
XYeYadgZVghi luc
YYdaZgYaYghi luong
aZjZZYZaXghi may
XYabjZaaXghi nguoc
ZZZaXdYfZghi nha
VXZZiheWVghi nham
lWbcWYZaXghi nhan
ZagZaZZaZghi nhung
cZXXaZiaWghi no
YaZaXZXnWghi nua
eYdZXceYVghi o
XYeYWhdcVghi roi
XZZbkXdYXghi sai
ZaYZYYnYWghi sao
ZaZaYZZiXghi sau
gYYaeYZaYghi them
XYdajYZaWghi thieu
VoXaWXfZYghi thu
VXmUYflWTghi tien
YZYaZjZZYghi trung
eXYYfYfYXghi vao
YXXYhXfdYghi vo
ZaYZZZdgXghi voi
cfZZXaaaXghtk
daYYXYZYkghê
PRoWWZmcbgi
RSlXaYnXbgi .
XYgWaaeaXgi cho
ZahXaZYYbgi chua
XZYbYaZajgi co
ZZWaYegaYgi het
aZkXZZZbWgi ma
ZZhYZaabYgi nhi
XZjaZaZbWgi o
YalYZZYaXgi roi
ZahfWYXaYgi the
XYidXYcaWgi vay
abYVfXaXigia
cgYYVYYZggia #
dccYiXWWXgia .
dWZZaYZaggia @feelings and greetings
ZXYYcbZZggia @groceries
gXYZdcZZXgia cai
XfZeZYdaVgia duoc
nUaaXZYbWgia han
YXZaXaZbjgia ma
YYYYeYhXbgia roi
ZlYZXabcTgia su
YYZYZZabigia xang
UUabZZbblgia xe
UiZgcUWWfgiai
ZjbaXabaUgiai #
XgaaZaaaYgiai khuyen
XlZZYaaaWgiai nhi
faaZZaaaXgiai phau
VTaZWZbbqgiai thuong
WXbgiXaZWgiai tri
dTbceWWYggiam
jTZYZaabcgiam #
WXZZfZaaegiam $
WXYffZZabgiam .
YZabfYaaYgiam @deleting
YXaZabZafgiam @receiving money
VfZYfZYZdgiam can
dUbZQabbkgiam con
WXaYZbZbkgiam duoc
bWZabYYZigiam gia
WZZbiYbaYgiam khoan
iZZaYbabVgiam tu
jXYYWbZZdgian
ZaiabcXSagiao
eWXYYdZZhgiao .
bTofYgYVRgiao dich
YZZZYZZakgiao dien
UWbdlXeYUgiao duc
gdbZYZZbVgiao trinh
XhabXZbbWgiat #
dTYYgcZZbgiat $
ahZaVYabagiat do
bhYYXZaZcgiau
gaWWbdZYagiay
kUaafZabRgiay #
gXaaZabbXgiay bao
gXabXaabXgiay nham
WaaaWZbbigiay so
fXaaZaabYgiay tien
hXbaYZbbXgie
geYaaYZYWgieng #
fdWXfaeYSgift
haaaYYaaYgift $
fXZZacZaYgift .
bfaaYYaaYgift card
jTZabZaaYgift for
UjZacYaaXgift from
gYZZYZabagift money
YgabZZaaXgift of
egfYVXYZZgig
fcZZYZabYgig $
WjZaZaaaXgig .
ZZiYaaZaYgigs
YYjZXaaaZgimm*
ZZiZXZaaZgimme
cYacUWaaigio
ZdYYVYZakgio #
ehXYWYZZcgio $
VWaeUacchgio .
YfYfZZYaXgio @receiving money
ZZZYaZaZigio cap
YXYdYaYZhgio con
WWYeaabaggio da
aZaWaaYbggio doi
hWZdYZbbXgio gui
fWZaYaaabgio heo
WZYZaaaahgio kham
YYYbZZhXdgio lam
ciXXYaZaYgio moi
XZaaXZaZigio nhe
iWZaYZZabgio ong
WYaZZaaaigio phong
aaWXaZaZjgio roi
XZZZZaabggio toi
XYZZZabZigio ve
ZgYWTWgWjgioi
WiaaZabbWgioi $
VVZZXZhZlgioi han
cgaaWaacUgioi thieu
hSbWUehYbgion*
hSbWUeiYbgiong
iXabYaaaXgiong #
kXZaZZZbVgiong $
YZaaaagaXgiong duoc
XaZbZgZbYgiong nhau
ZaaaaZiZWgiong noi
YgZZcXaaagirl*
YgZZcXZaagirls
ddVWUWcehgiu
WcZaXZbaggiu #
gXaaZaaaYgiu @family
gXaaZaZaYgiu chau
aXaaYaaZhgiu lai
YgZZYZaZcgiu tre
UUedegSZegium
bUZWdeaZfgium #
VdYZXeZZhgium $
RXacfhTafgium .
XYZcYZabggium @times and dates
YYgZWZZdcgium cai
aZbXZZZafgium may
ZYbfZcaaWgium tien
bWTZcedcagiup
TUUegffZbgiup .
WXXfdcXgWgiup anh
WeaagYZaXgiup bac
YZXbgcZaYgiup chi
XYZZYdZfcgiup toi
hXabZYabXgiup tra
kWXYcWYacgiup viec
YaZefZeVWgive
dfaZXZaaXgive $
XYYYlYeaWgive .
UcegTYeYagive me
aYYYYgYZegive the
WdYZgYZZbgivi*
WdYZgYZZbgiving
fWYaaYeXdgià
iXYZZcYYbgiày
ZXWVdYbakgiá
gZaaYaaaYgiò
gVZaacaaXgiường
gZYdXZZaZgiả
VeYebWYYfgiải
gWXcbXYZegiảm
aYZZZZfZbgiọng
hWcYXdYabgiống
fabZXaZZagiỗ
XYbcVXccggiờ
eZXYWYZdggiữ
haXYbbYYaglas*
hWaaZZbaXglass
fbXYbcYYbglasses
hXZaXZaacglasses $
gWZccaZZXglaz*
iUYZccZZZglov*
hVYZdcZZZgloves
jXaaYZaaXgloves $
fVYdcYYZcglue
hYaaYZaaYglue $
WSWXbjheZgo
ZYZZWZkaZgo #
bVYYdhYYbgo $
ZTVaVeaghgo .
YaYadYkYWgo @asking
YYfYXXbhYgo @refunds and paybacks
YZgYXXahYgo back
YYYZXkgXXgo cai
aaZZZZiZXgo dau
ZaaYZYkYXgo gi
YYfWcYgZXgo in
ZZYbWlYZZgo khoan
XZZZhXZgYgo lon
XXaakZZaYgo nguoc
ZaaaeXXfYgo nham
XXXcdZZafgo on
ZZXgaZZZcgo over
YZZaYnYYXgo ra
aaaXZZhZYgo sao
YYZZXaeafgoal
YYZaYaaahgoal is
YYZZaaaahgoal*
YYZZaaaahgoals
YYaZaaaafgoals .
gZhXaVXYcgoc
iWZadZZZVgoc #
YYZZYZYdjgod
ZZaaZZZZggod bless
SSTehfbWjgoes
ZZZYYhZZcgoes .
YYYXXbbbigoes @repairs and services
YZZZiZaaZgoes in
ZZYiaaZbWgoes on
WYYcaYZajgoes to
YZYYhZeaXgoes under
YZYYXabbhgoes up
gdYVZZXYfgoi
cfWWbWbWhgoi #
fcXXbWdZZgoi $
bWYZYZbbhgoi .
lVaaXZaeVgoi @family
TgYacYXZjgoi @giving money
TgYcXYXZjgoi cho
aVZadZZaegoi co
hWaaZaaaXgoi con
haXcZbWYbgoi dau
gXaaYZadXgoi ma
iXaZYabbWgoi tho
ccfYZZZbWgoi tien
iZZdWZaZXgoi ve
eUVgWdXYhgoin*
eVVfWdXYhgoing
XZZZYbaahgoing to
dWZZYZaaggold*
YcaZXYaaggolf #
XacZgUgXZgom
ZXYfeZZbYgom lai
ZZcZYZgaXgom nhung
VbYZdaabegom tien
XgfZWcXaYgon
WgabZaabYgon lay
ceUdaeWVbgone
XjaaYYaaXgone $
iYXXcdYXagone .
ZhaVVZZYjgood
WYZaZZabhgood deal
YYZaaaaYhgood evening
dXYZaZZZggood morning
YXZZZaaZjgood night
cWXcaYfYbgoogle
XcZZYZaZigooo
YYZZZZaZigooo .
geYXbWZaagop $
eVbaeaabXgop chung
gWabaaabXgop dien
VhYgYYaaYgop lai
hWaaZabbXgop mua
gYaZZaaaZgop quy
fXaaZabbYgop sinh
YkaaXYbbWgop tien
fUZZYcZadgop xe
gebTYaZYbgot
eZVXdWYZigot #
SnXYfYZZYgot $
ZZbZZagaXgot .
ebXYWaXcfgot a
hZZZZZabXgot back
hXZaaZZaYgot gas
edXYVgXWdgot it
lVaaYZabXgot lunch
afYYYYaacgot me
WfZZaZdaZgot money
geYZXcZaVgot my
gXaaZaaaXgot myself
gWZaaZabZgot one
SlfYZYdaVgot paid
gWaaaZabXgot robbed
gXZaaZabXgot stung
XWZZYaZangpa
aYZZZaZbggpa #
YgacdeWWWgrab
jXabYZbbVgrab #
YYYYfgZYagrab $
XcgYXcYZagrab .
YgaZYabbWgrab food
dfaaXYabXgrab*
ddZYWYZZfgrad*
ZYZYYaabhgram
fWZYXeYZegram*
ZZZYYaZbggrams
dhVcXZXXcgran*
YXZdYZZafgrand
WhaYZZZaagrandad
WfaaZaaaYgrandads
gXZbYaabYgrandchildren
fWaaaabaYgrandma back
WiaaYaaaYgrandpa
hWaZYaaaZgrandson
fWaaZaaaYgrandsons
UkYfXYZZZgrant
XhaaZaaaYgrant $
XgaaZaaaYgrant first
ZeYfXZeaWgrap*
ZZYgaaZaYgraph
YZZgaaZaYgraph of
YcfYdZYZXgrat*
YcfYdZZZXgratuities
hXaaYZaaYgrave
hXaaYZaaYgrave $
iWYZXYZYigrea*
fYaaZaaaYgrease
fYaaZaaaYgrease $
fXZZXYZYigreat
XaZZZZZZigreat .
gaaaZZaZYgrip*
hWVggbWXXgroc*
hXVghWXXXgroceries
iVaYfZaaWgroceries $
feXgVYYYagroceries .
bheZXYZZWgroo*
XgdZYZaaYgroom
gWdZZZaaYgroomer
fWZaZaaaZgroomer $
beYbYVZZfgrou*
ZfbWZWbXhgroup
XXZZXZdajgroup .
hXZaYZaaYguard
ZbZWabaafgues*
bcXZWaZZfguests
egaVZabYXgui
UcXWYiYahgui #
aqYYVXZYZgui $
iXXYcWdYbgui @family
VhZaWYfaZgui @hobbies and garden
gVYZfYYadgui ba
jWaaZZaaXgui ban
dgZZYZabVgui cho
hWaaYaaaYgui do
hWaaZZabXgui em
XgaaYabbYgui gop
iWZaYZZgXgui hang
dhYZUaeZUgui lai
UjZaWYgaYgui len
gQbXkXcYYgui me
UfYYXZabigui minh
VljWXWYaYgui tien
pRaZWbbbWgui tiet
iXZZZaaaYgui tuan
fbYiZYYZUgui ve
jaZeWYZZVgui vo
fUYXedYZagui xe
gbXYXYkYVguid*
edXYXYjYWguide
YZZZaaiZZguide .
YbaaXfZZaguitar .
gXZeYZZZYgulp
gXZeYZZZYgulp .
gWaZYeaaXgum
gXZaYaaaZgun
gXZaYaaaZgun $
gXaaZaaaYgung
bUaYhYaacguon*
cUaYhYaabguong
gcZZYYaaXguy $
gXaaZZbbYguy .
VhabYZabZguy @giving money
efYZWXZacguys
jWaaYZaaYguys $
dbbYbcVWdgym
gVYYcabbagym #
iXXZZcZYbgym $
YZaahaaaYgym to
UVjXYYgcbgì
fcZYXXcZZgói
ZWWWdXjfZgõ
gXaaYaaaYgăng
bWaZfZaaagương
ZdYYYhYYbgạch
ddZZVcZZdgạo
gWecYaWZagần
eXYYXZZZjgặp
aWZYXZYZngọi
aXcYfZeZWgồm
gaYabaXZYgội
cfbYcaXaUgởi
beYaWkYWXgỡ
bbWYXaZaih
abXXZaYYkh #
heaaWYabTh $
XUcfWWYZoh .
ZaYZaZZahh @asking
WhZaYZabah @receiving money
gXXXUcdafh @times and dates
XXZYYabbkh den
WgaaZaabWh duoc
hYZZUcYadh sang
WZZZZZbbhh thu
cbUbeYdWaha
ZUXdaXgXiha .
WfZaYZaacha @loans and debts
fWZaZcaaXha giang
iaaeWZZaWha noi
fYaaXZabaha sot
VmdYXaYbWha tra
jeWTbbVaahad
VfXYaYZZkhad #
YgYYdYYabhad $
hcYabbYZVhad a
hZZaZaaaWhad lunch
XhaaZabaXhad my
fXaadYaZYhad no
naaaWYZbShad to
beUYZabVhhaha
ceUZZacVfhaha .
cdaYfeXVWhai
hXYfXZaaXhai .
aaeZWgYZYhai @deleting
ddYeWXfaUhai @family
gdXXacXYahai @health and units
caXXccXZfhai @times and dates
XgZcYaabYhai bao
dfaZWZabXhai ca
XYZZXhaZehai dong
VgZYeZabYhai gui
YYZZhYabZhai la
YZZbXiaaYhai lan
hfaaVYaaWhai nguoi
gVacZZaaYhai ong
UdYZXeaaehai phong
aZaZgZbbWhai san
hYaaWabbXhai to
jVbdaZWXZhair
haYaYZaaXhair $
gYaaZaaaYhair @cosmetics and hair
iWaaZYabYhair @rent and housing
hWaaZYabZhair removal
gYaaZaaaYhair trial
gUcXdbYYbhaircut
iVYaeYaaZhaircut $
fZdYcbYYXhaircut .
aXZaYaZbghairdresser
ghZXaUcXahalf
dgaaXZaaWhalf $
ahWaYbYYchalf @times and dates
XgZZddZZWhalf day
ejbbVWZbUhalf of
iXZabZZZZhalf price
fdgXXYZZWhall*
eXgYYZabXhalloween
fbZaXZaaYhalves
hYZZWYZadham
gXaaYaaaXham cau
gXaaZZaaZhammer
beXZZUeWihan
ebYXWaZafhan #
dhYYWYXZdhan $
abXXjZWYehan .
hWeZZaZbUhan bao
cgaaYZaaVhan cai
gbaZYaaaXhan lai
UVYhUYhYkhan muc
igYYZXZZVhand
hcaaWZaaWhand $
ahZZYZaaXhand .
deWXXWeYfhand*
ZfXYXYcYghands
XhZaZZbbYhands $
ddZXUcdbZhang
gVeYXXYYihang #
gfXWVXWZihang $
eWebVaVebhang .
gWZaaZaaZhang @shops and brands
gbZaXZabYhang cho
TlZbZZeaVhang duoc
gXXeaYaaXhang het
VjaaZYabYhang hoan
XVaZiZZhWhang on
fdaZVeZYXhang rao
ZZZaZhZYZhang roi
kUZaaZaaYhang shopee
WhbaXZbbXhang thanh
YYYYaZiabhang thi
gWabcaZbWhang thu
ajZaXaZaVhang tra
YhZYWcZachang xom
ecZYYZWYghanh
qUZZWabbUhanh $
cXaaWZaZhhanh .
VkZaZZabWhanh @giving money
fYaaZaaaYhanh ngo
ZgZaYYZaahanh tra
gXaaeZZZXhann*
gXaZXababhao
gXaaYaabXhao hao
iVaaYaabYhap
ccWVWeeWghapp*
YfZZYfdXWhappened
bbYZaYgaYhappens
fWYYYZZaihappy
XZYYaaZaihappy new
gWZYXeYZdhard
XcXdTcVakhas
WWYXXZZfnhas #
YYaaZaaaghas a
YXZZZaaaihas been
WXWhaZZbghas the
WWXZYebZkhasn*
WWXZYfbZkhasnt
WWYaZXbclhasnt @giving money
WWYaZXbbkhasnt @wages and income
WWZaZXbbkhasnt paid
ZfUdZdVYdhat
hWaZZabbXhat $
VjYYXgaaWhat dam
eVaaZYaaehat karaoke
dYYYYZZZihate
ZaZZZZZahhate mondays
iafZWYZaVhau
VhXVWaXalhave #
VdYXYaYblhave $
ZZcYhZZZYhave been
WXijZYVaZhave i
aaZfaaYaXhave left
YjYZZbZaYhave received
iYZYababVhave spent
WXXXZagdghave to
YYcYYXZehhave*
YXdYYXYehhavent
YYYaZYbahhavent paid
VSYhWZjadhay
dZYXUZeZhhay #
YZZhaaZaYhay duong
YYYgZaZbchay giam
YYZiaaZaXhay lo
YZZYZaZZjhay qua
WYaahaabXhay was
gWaZXZabchdv
hZZaZZaaXhe $
TXgdZcfXZhe .
afWaagYZXhe @giving money
WhZYYZabdhe @loans and debts
XhZaZcabXhe @refunds and paybacks
fXZZZeaaXhe did
gWdZZZabWhe moved
YYYXZZaakhe nam
ZYaaXZaZfhe offered
XhZaZZabYhe owed
YfZaYZaabhe said
aYZZaZaahhe was
bhYYaXZZchead
VkaaWaaaZhead .
gecXbZXXXhead*
hZZaYZaZZheadphones
fYaaZaaaYheadphones $
WhdYbZZZYheads
faZZbZaaXheadshots
iWaaYaaaYheadshots $
iZaaXZabXhealth @insurance taxes and fees
gaZaYaaaXhealth insurance
dZYXbXYYjhear*
YYZZYaaZkheart
YYZZYZaZkheart rate
hXZaZZaaYheat
iWaaYabaWheater
cXYYaZZZjhed
afaZXcZaYhedge
XeYXXYYfghehe
YeZYYZZZfhehe .
gYZaYZaZcheif*
gXYZYZaaehell
fdWYWXcXhhell*
fdWXWXbXhhello
XYaaZaZZihello .
geYZZaabVhello i
gbUVWXrVahelp
XYXXYZnXdhelp .
YZXXZZjZdhelp me
ggXYVaYYchelp*
ggZaWZZZVhelped
hWaaaaaaXhelped my
bfZaYZabXhelping
chYYWYZZchem
WgZafZZaWhems
acVUgbWXjhen
UWZYgZaajhen #
iYbaXZbbXhen $
XgYYXdYYghen .
XZZZZZaahhen luc
YgdXfWXXbhend*
aaeYfXXYchenderson
ZgZaYZaaYhendricks
ebZedYXVYheo
ZdaadaaaVheo #
hdZZVXaYcheo $
beeeVZZaUheo con
eUYchYZYaheo dat
cgVVccXZcher
jaYYabZaVher $
fXaaYZaZcher @gifts and occasions
VjabYYabYher half
ZabURYhdghere
XZYZYaZajhere #
aYdXUUgcfhere .
bYXXXZgcdhere @asking
hXaaYZaaYherr*
gXaaYZaaYherring
adWXVbXeghes
ZYZaZZaaghes #
TaZlQeaadhet
VbYcXYZZlhet #
bcdWUdfXZhet .
XYZoZZYaXhet @asking
XWbgXeXeYhet @times and dates
XZWjYcaaYhet @wishing and planning
ZZWnbZabShet bao
YYXjaaabXhet bn
aWaYYaabihet han
XZaXYZaajhet hon
aYaZZhaZZhet khoan
VXZlcgXaUhet may
ZZYYZhbaahet ngay
YZWlaaaaUhet nhieu
beZYXYZZghet no
YgaZZaaaXhet noi
XYZXZZYifhet pin
YYhVZZZafhet thang
ZbZgYYYabhet thay
fWdeYVWYghet tien
ZaZZZhYZZhet xoa
faaaaZZVchey
YZZZZZZZkhey .
bhYYWYaabhey tavi
YWYZgcYXhhi .
jWabYZabYhic
jXabYZabXhic .
dYWZYYfachide
WgaZZZaabhiem #
hPZXYhaZehiem $
hUZbXZaadhiem .
WgaZaaaaYhiem boi
UkbZZabbWhiem chi
jVbZaabbUhiem nhan
SnZYXdbbWhiem tra
cVaXZZabhhiem xe
gbbZYZbaVhiem y
WbiZYTZddhien
bbiZYXXbZhien ra
YYiXYaZachien thi
aWaZYabafhiep
fYWWXbpUXhieu
ZaZZZYkYYhieu .
YZYYXegXchieu @asking
ZaaaYajYVhieu khong
XZZabafbXhieu la
aWZZfgZZWhighland
gXaaYaaaXhighlands
ZYaZZZaahhighway
ZYaZYZaahhighway #
XfZYYaZXghihi
XgYZYbZYehihi .
hcWXdbXXahim
kaZZWYabWhim $
UiXaedYZWhim .
YYYZYfaZfhimself
gXZaYaaaZhing*
aaZfVWcWhhinh
fbZZYaZbYhinh #
lVaaYZbbVhinh $
WXZZaZYamhinh .
YXaaZaaaghip
YYaaZaaafhip #
hYgXadYXThire
iWaaZabaXhire #
kWZaYZaZYhire $
efVWYfcXahis
gWabYabbYhis #
fdYZXgZZUhis $
XgaaZZaaYhis part
XXlWYYbYdhist*
YYlWYZbYahistory
ZZhYZZYZchistory .
YiVWZaWaihit
WgZaYZaadhit #
WgZZXZaaehit $
XWabYYaakhit dat
ddYYXYZZfhive
YZaZZZaaghive #
ZZYYZckXZhiểu
YZbafZaaXhm
YZZZXZZffhmm
aaaaYaagXhmm no
kXaaYaabWhn
fbgeXWWXXhnay
idXZVdZZYho $
XbebagVWaho .
XZdaZfaaXho @deleting
WXabkYbaYho bot
ZXZZYZaajho ca
XZZZgaZZdho cai
gUaaZZZaeho chieu
YYYYjcZaYho e
WfZZYaaacho hang
facaYYaaXho khach
jZcbXZYaUho minh
gUaZaaaaZho quy
fVXZcXZZhho so
XbaaYZaafho thang
WgaaaZabZho thanh
VlZZWYgaUho tro
WYbbYhabZho xoa
hYYYXaZaehoa #
jVWYZdZZbhoa $
dUfYWYYaihoa .
gVaaaaaaZhoa cho
gWaaYZaabhoa cuc
ZQiVfVgdYhoa don
XlXgadYYQhoa hong
gYaaYaabXhoa qua
iWcaYZZaYhoa xanh
gYZZZeaZWhoach nho
WWYXXXhZnhoai
YXZZYZZalhoai .
YlaYTgYXZhoan
akZaWWaZahoan $
XYbaZaZZghoan .
hWZZdcZYXhoan lai
VhabZaabYhoan phi
TmZaYdaYXhoan thue
VkYZVeYYchoan tien
UlabYYbZYhoan ve
efXfWXXZahoan*
dgXfWXYZZhoang
XgZaYaaabhoat
hXZdYaaaWhoc #
ebWWUeZZhhoc $
YhheVXYZWhoc .
fXbaZZbaYhoc @giving money
fVaZXZZaghoc @school and books
jVadYaZaVhoc @times and dates
gWdYeYYaXhoc boi
SkYXdYYZfhoc bong
iWbaYYbZYhoc cho
hUZacaaaXhoc dan
YZbdgYZZXhoc hanh
YWZjZaabYhoc ky
eVXZacYZghoc phi
ZgabWYZaahoc sinh
lTZYgYaaUhoc them
gZaZYaYbZhoc tieng
hTZYcYaadhoc ve
fYZZZabbZhoc viec
SjhYWdYYZhoc vien
YWbYYZaeghoi
eVgYZXYYfhoi #
gXZZZXZZfhoi $
dXYZYXZZkhoi .
hXaaZaaaWhoi @drinks
WhbaYaabXhoi @friends and flatmates
TUaaYZadnhoi @loans and debts
hcZYXaabYhoi cho
aaYeXZXYhhoi co
lXZaYZabUhoi dat
YaaaXaaZhhoi do
WjbZYaabWhoi dong
UVaaWYagkhoi gia
YZYYZYggXhoi lai
YgXfZYZbXhoi mua
TVaZZbaamhoi muon
UVbXjiYdUhoi nay
hXabZaaaWhoi nuoc
XZdZffYYVhoi sang
WfgbYYaaWhoi tet
eXgYYZbbXhoi thang
hdZaWabaVhoi thao
caYZTZYbkhoi truoc
UUaZZZZdnhoi vay
ZcXXWWXnchold
eYZZZYafYhold @repairs and services
ZaaaYYahZhold off
ZZZZZZakXhold on
dYZZZYafYhold up
YXZaYZaajhold*
YXaaYZaaiholds
fYYZYZbbchole*
fYYZYZabcholes
XeabaYXYgholi*
YdbZbYXYgholiday
YWdbYZYagholiday .
XhZaZaabXholiday pay
bZjWfdXYShom #
VcXagdaaXhom $
YYhZbdZaXhom @receiving money
dWaeedWXVhom @times and dates
XdiYZcZZWhom bua
jYhbbZXYQhom kia
XXigWXVZfhom nao
deZVcbTWghom nay
gagWcdYYThom thu
abhXXZZbahom truoc
YecadYbZVhome .
cWZZYaaafhome at
fXaaZaabXhome insurance
gXaaZaabYhome to
gcWXWdaZchome*
gXaaZZbbXhomeless
gXaaZZbbXhomeless guy
hWaaYZabXhomestay $
bTXlbVUYihon
XYaYYZZakhon #
eUefUXYZghon $
ZVWjeXXZdhon .
aaYgZaYaahon @asking
aZYgbaabWhon @pets
dXWiYZZaahon @times and dates
aZYgbaabWhon hay
abZfZaYaahon khong
YZYgZaYachon thang
cgZdcXXYXhone*
YhaaZZaaXhonesty
YhaaZZaaXhonesty box
WcWWcbagbhong
YbZZgZZaahong #
amZYgWYYThong $
XVcaWXkWjhong .
ViaZXZaachong ban
YfYYYZXjXhong can
gWZYZeaaZhong cho
baYZZaXZhhong con
ZaYbYXZiZhong ghi
fXZbWYZafhong mua
YXZZkgZXUhong phai
gXZZYdaaXhoodie
gYaaZaaaYhoodie $
iYZaXZaaYhoof
gZUcbZWYfhop
fTaZWZbbihop #
hYZZZfaaThop $
gWbbZZbbXhop giay
WYZZZZZakhop luc
dXYYcYZaghop sua
ZaZZZZZYihope
ZXaZZaaaghopi*
ZXaZZaaaghoping
dbWcVbXebhors*
YgZZZaaaXhorse came
jWaZXZaaahose
gXaaZaaaYhose $
gdYZWZZaZhosp*
WgZZdZaaYhost @family
jUXYecYZahost*
hWXYdcYYbhostel
iXaaYaaaXhostel $
hWaadZZaXhosting
fVaadZZaYhosting $
ghYXUXYZdhot
gXaaaaaaYhot dog
VmZZZaaaXhot hui
hXabZabbVhot vit
iVZbYbbbXhotel #
haYabdZZUhotel $
iWabZaaaXhotel on
beWWaXYZjhour
faYXWYZahhour .
bhWWZXZZghour*
biWWZXZZghours
dgaZXaabWhours $
afXYXZZZhhours .
YYZaaaaafhours already
bUZYZaabjhours of
XVZaZabbihours today
YXZZZaabghouse #
aYaZXYabhhouse $
TfdYeYZaahouses
UWUlUWnZdhow
ZaYXaaiaXhow .
ZaXcaaVZhhow are
aaYhZaYaYhow bad
baXXZZkaYhow can
aaXgabXbXhow did
aaVTXYsabhow do
aaZXabhaWhow does
aaZYZZjZXhow i
YaZYaaYbhhow is
ZaZfaaaaYhow long
XXafXZWaihow many
XXWqZaUcahow much
ZZaYYaYaihow old
aaZYZaiZYhow this
XdXWXZqZXhow to
XYXfZYeXfhows
aaYgaaYZYhows my
bgZZXZZabhoà
XYZZYYeZhhoài
ZjaZUeYVbhoàn
cUfXbWdbahoá
eeXYVfWWfhpg
gfZaWYZaXhpg $
iWabXaabWhpg gia
bXlWcdWZUhqua
bhXXXYZZfhrs
VgZaYZaadhrs .
XhaadZYZXhsg
cXTecciVYhu
jbaZXYZaWhu $
aiYgWXXaYhu .
WWaYXaaclhu con
abYgZaYbYhu giao
YaYYYakbXhu la
ZgZZXeYaZhu mam
dWdVgcXZYhu tieu
gZaaWeYaXhu tiu
VQZZWfZashua
YVaaYYaalhua cho
VVabYZabmhua tra
kXaaYYaaXhuc
eaXXfXXYghuhu
cfbaZbbUYhui
clZZXZZaVhui $
XcZYZaaafhui ky
kUcYZZabWhui thang
YgfZYYYZYhull
XYZZZaZZkhumi*
XYZZZaaZkhumidity
YYaZZaaaihumidity .
fkXXVaYXchung
icZaYZaaWhung $
ZfaaZaaaXhung @loans and debts
fWZaWZZafhung con
WjaZZabbWhung tra
eYZZYZYZghung*
dbTYhViVahuon*
dbTZhVhWahuong
hZZYbZXZbhuong #
fZaaYaZbXhuong $
XZZYXaoZYhuong dan
gWbaYaZbYhuong duong
VWWemYeZVhuong thu
ZcWZVccechusb*
faWXabXYghut
YYaaYZabghut #
gXabYaaaXhut ham
XkaZWaabXhuu $
WiaZYaabYhuu cua
XiZYZbbbYhuu thang
TYSVUlUqghuy
XWbagZZZchuy #
bbZZXhZXZhuy $
WcXYWWXpehuy .
YXZYYcYgfhuy @asking
XWXaWnacZhuy @deleting
UjYZYcaXchuy @giving money
XXYbWmacXhuy @tools and materials
YYaaaYbZhhuy @wishing and planning
YYZaZaajYhuy bo
YYYZYjZeWhuy cai
YgaaaZaaWhuy cho
ZaZaYVZmYhuy di
ZYXaZjbXYhuy giao
WWYcWpabXhuy khoan
ZZZZZXYmYhuy lenh
ZZaaafaYZhuy roi
eaXXWbZZhhuye*
gXaaZaabXhuyen $
dWZYXZaZjhuyet
dXaYZZaZfhuyet #
bXYYXaaajhuyet ap
aXZZYaaaghuyết
YXWZUgXfihuỷ
dcZYUbcaahàng
UfYcWeYZdhát
XYaaYYaaihít
XVcWdXddfhông
jWZZabZaWhút
XbUebahXZhũ
jWaZXYaachơi
cVZiZXXYehơn
gXZZXcZaahư
gcaaWaZaYhương
aYYYYZgZfhướng
WaXchZdZWhưởng
cbYZXZZaghạnh
iWaZbZbbWhạt
WXYeaYgabhả
cYYYXbZaghẹn
XZZgUcabchết
ZVZZZaaakhọp
VXWZWYefkhỏi
hXaaYcaZWhỏng
VjaaZaZbXhốt
ccYYbWZZghồ
ZgYdYaYYZhồng
UiaaYadaWhỗ
ggaYXaaaUhội
fYZZcbaaYhộp
YaaaZZZafhụt
bYXZbcYkUhủy
YVZaYcZajhứa
ZaabWaYagi ?
ZZfVZajZWi add
ZYfZbgXZXi added
ZZYYZaWbji afford
VYZaZZabji almost
YYgXZYbabi already
bYWVdZbZhi am
abYYZaiaXi ask
aZZfaaYaYi average
fbibdVXZQi bought
ZYjbUXZadi buy
VcdbWXfYei can
fYWYXadYgi cant
ZacYWaiZXi change
ZaXhbYYaZi clear
ZYZZaZZbgi could
XYZZfeZZZi counted
WaeYXeXZgi did
XZZZXhZZei didnt
ZYacXYgXdi do
XcaWVdgdYi dont
XYaaZaabfi drank
bZUkabXbXi earn
ZicdWYWZYi earned
YZaaZZaagi failed
baXXaagaYi find
heZZaYcYVi forgot
XiZZXfZcXi found
lSgWccYaTi gave
XZcXXVcali get
gYYeYZZaYi give
ZZWgZYYZgi go
efcWeaXYTi got
jWcWcWYZci had
dYYYYZZZii hate
ZdZaTaaZhi have
jWZaYaZaXi helped
ZZZacfaZYi hit
gYaWVfbfUi just
YYZYfdeZWi keep
cYZYaXabfi left
aidXcZXZVi lent
cYZZZaYZfi live
aagWaXfZXi log
WYXeaaZagi lost
VhYecbZZWi made
YdXgZZgZUi make
gaXaXdYdWi mean
WYZZlYXgVi meant
XZZaZZaahi might
XaaafZaaZi misread
cYabVWgcai need
aaZaagaYYi never
iYaaYZabWi ordered
bSWkXXVali owe
mWYYZZZbXi owed
mVcbcaYZSi paid
gTgdYYbbUi pay
abYYaafZYi press
hXYaZZbbXi purchased
WSebhegXVi put
XYZaaaaagi ran
XfZaZaabYi receive
WfdcaYYZXi received
ZahXaZabXi record
XfZaZfZZYi returned
WXZZiYZdbi said
aaWgabXaai save
VYYaXZabli saw
abYZYZjZWi say
YZiVYYfaYi see
YegWZabaWi sell
dVXeeYgZTi send
dVbcdcXZZi sent
YZeZWYYZii should
YYdfYaUadi spend
abYfabYbXi spending
kWdgXZZaPi spent
abZZaafYXi start
XYaZaaaagi still
baaYZagaXi tell
dZfaXcZZVi took
ZbYXZajZXi type
XYeYgeYZVi typed
bbZZaXgYZi undo
aaXfabZaYi up
ZZbcYZhZVi use
YWZaZaZaii walked
YXdeWeWXgi want
ZbZaYYZZhi wanted
WfbZWdUddi was
YZZZZaaafi weigh
hWaaZZbbXi went
YZZaZZYgbi will
ZYZaZZYbgi win
aiWZeeYZTi won
XYcXeakYVi write
WXYYjddZWi wrote
kXaZZZaaXice $
gYaaYZbbYiced
gYaaYZbbYiced @drinks
dXZaYjZXXiclo*
dXaaYiZXXicloud
dYaaYfZYYicloud $
ZTWaccXcjid
YZZZYaZaiid @asking
XYaZYZaefid @correcting
XYaaYaaahid @feelings and greetings
XYaaYaaahid love
dWZZYZZahielt*
dWZYYZZahielts
ZTccUWhYjif
YVbcVWhYhif @asking
fYYZaaabYif @giving money
YVbcVXhZhif i
aZYaZaYbgif only
ZYaaYZaagif we
aZYZYWYoXigno*
ZZZZYWZoXignore
aaZaZYZhZignore .
ZZZZZZZjYignore me
aaZaXWZiZignore that
UWYXWdYkiill
ZaZaaZZgYill do
XYaZaabafill spend
SZUUZZhdnim
VhYYXYdYhim #
XcZZYZYahim $
XXZZaaabhim @clothes and shoes
ccYZYYXXjim @feelings and greetings
XYaaZaaafim @savings and investments
XZabYYaZhim @wishing and planning
ZaaZaaiZWim new
YYZZZaZajim on
XZaaZZaafim planning
XYaaZaaafim saving
XXZZaaabhim short
ZZZZZZZafim so
aaaaYZZgZim still
ccbbSVZXlin #
YlZfbTVXbin $
ZZZZgYYacin @buying
YYYZZdYZhin @deleting
ZgdYXYZaZin @games music and films
fXZcXZabYin @gifts and occasions
XYXcgYYaein @giving money
agaaYZaaWin @hobbies and garden
YZYbZaaafin @household things
cYXbcZYYfin @savings and investments
XRjfXcZXdin @times and dates
WjYdYZZbXin @wages and income
bWZVfXdZein @weather and sport results
YhVebWbXcin a
iWaaZaaaWin anh
YYhXZcZabin april
XYdYYZabgin at
YXfdZZYacin august
YZZaZaaafin bed
iWaaYcaaWin de
XXdfXYZadin december
YXcXgZXaein euros
hWZaYabbZin fees
bffWcaaZUin for
WhccYZaaWin from
YXfVYedYdin here
ZggZWWZYain it
VXdbXYZajin june
WfZaZZaacin law
YXhcXXZadin march
aZYYZafaZin money
ZiWaUXYcein my
ZaZagZZaZin necessities
YYgbYZaaain november
YYhdXZYaain october
XYZYeaZZgin savings
ZZjXXiXZVin there
WaWfYZbafin this
WjZdXZZbXin tips
hYYacaYbXin total
XYZZaaaafin traffic
aaYaZgZaZin twice
XZYjZaZaYin vs
afaaYZaaYince*
eVZZcYYZfinch
jYaaWaaaYinch $
XYaaYaaaginch .
fXaaZaabXincl
WcdfgadVQinco*
WcbehZeWQincome
TlYXeZZbYincome $
UbZdhbfWUincome .
aYXgaaZbZincome by
YXcfZaZbZincome for
XjfWXZYbZincome list
aXZZgZcaYincome not
XhaaYZabZincome salary
lVZZXZabZincome tax
aZfYaaYbZincome this
XgZYZaabaincome today
YYiXYgYZZincomes
fXZdZaaaXindi*
gZZaZaaaYinha*
gYZaZaaaYinhaler
YgZZZZaacinhe*
XfZZYZaacinheritance
hXZdYZaaWink
gYaaZaaaYink $
fXZacZaaXinne*
fYaacZaaYinner
XhZZWbZYdinsi*
ZcZZXYaafinside
WiaaYcaZXinsisted
gXfZYZaaXinsp*
gYZaYabbXinspection
iWUVfdhVWinst*
lUaaXeZaWinstalment
gXaaZaabXinstalment #
jWaaYZabYinstalment $
cYXXhbcXZinstead
YaXYgdaYbinstead .
YZYZZZlZYinstructions
cbYZXYaaginsulin
kSYYcXZaeinsurance $
TkabZXbbYinsurance paid
ehZWVZaXdinte*
YkYaXYaaYinterest
WlaaYZaaVinterest $
WhaaZZabYinterest .
XfaaaZabXinterest from
iWbWYabXeinternet
mZZaYYbbTinternet $
ZcZaYYZZginternet .
fYaaYabaXinternet went
acZZWYZaginterview
jYUedVeWYinto
hbaZWaaaXinto my
jWYfXZZaWinto the
hWYaeZYYbinve*
bYYYZZcZginvi*
YZZYZZcZhinvite
TgdVZZYcfinvo*
ThUXabacginvoice
TfWZdcZYeinvoice #
YXZZZabbhinvoice for
XjZbaYaaXinvoice paid
YXgZZZYadinvoices
bfZZWZZacip
bXZaYaZahipad
daYXcYXYgipho*
dbYXdYXZgiphone
gbZaVZYadiphone #
VXTVgaealis
YcWTkWVZkis #
ddXWcXWZhis $
XXYYfYWgdis .
aUXWbYfZjis a
XXadYaZZhis asking
XWZZYZablis at
ZYaaYZaagis closed
XZZaYaabhis down
XYYYYaZbkis due
YYXYhbfZYis for
ZgZZYZZbais here
VfXXbedZais in
XZVdXbfWhis it
WaaZYaabgis late
YYaaYaabgis listed
adXfZaXaZis my
YZaZZaaagis number
XXYZWYbcmis on
XZZYYZaakis out
WZaaXaaaiis reduced
XZcbWckZVis there
ZYWdYYhYdis this
XZaZYaZbiis too
YZaahcZZYis wrong
hcZZXZaaXisa
faaZZZaaYisa $
fYZYZZaacish
XVXXdiXceisnt
XUWVdgciZit
cYWYacYZgit #
eaXYkUXXcit $
ZXaVZgWhait .
aaXXgWbcbit @asking
XZaZZZfZdit @places
eZZZZebbUit @refunds and paybacks
ccVZZgaeUit @times and dates
aXZZYYbakit @weather and sport results
WYXXZcdgcit @wishing and planning
XXYXZdhZcit @work done for others
ZZXcZdXYgit all
ZYYZcYchXit as
YYZZaYfacit at
fYZZZeZcUit back
XZeZgbZaXit from
ZZZacYZhXit go
XYZYgZXhait is
abaaaZZfXit later
WeZZWlZYWit off
XYZagZaacit on
ZbZZWkZeUit out
abZZYagaXit possible
aXaZYYaaiit rained
YZaagYZZait says
fXZeZZZaYit this
YbXaiaaXZit to
YYaaZaaagit took
aZZaZiZZYit twice
abZYZagaYit understand
cbWXgYZWeit was
aaaZaafaXit work
fXfYYZZaYitem*
fXfYYZaaYitems
YYaaYZabfitll
WYTWlcYafits
cVZYlWYXfits #
TaZZoXYXdits $
YYZYXeZgcits @feelings and greetings
dYZfWXZgXits @insurance taxes and fees
ZZZaYZZZiits @weather and sport results
dZZZfYYaZits an
YZaaYZZcfits not
ZZZZYaaZhits only
aVgWeVXceive
XdZYZZZafive @asking
fXdZZaaaXive @wages and income
WYdYYaZahive been
fWdZZaabXive paid
XWmWXXgYbj
XYiYZYfZYj .
gXaaYZbbYjabs
ffZbXYbbUjacket $
bZaaXYaagjacket was
ZgZZcYZaYjam
cWeiWYYYajan
VagecabWYjanu*
WagebaaWYjanuary
XWiddXWYajanuary .
ffWWVXhZajar
ahZZYZaaXjar $
gYYYWYfZdjar .
afWWcXiYXjars
aZZZZZhZZjars .
WgaaZaabYjars at
geZaXYaZWjean
bfbaXZaaXjean $
hXbaYaaaXjeans #
hZaaYZaaXjen $
iXZaYcaZYjio
WgaaZZaaZjo sent
UecbdbUYejob
ajYYWYZacjob $
bZWXfXXbijob .
XgZaZZbbYjob paid
aXlZYYbZYjobs
YYiXaaaaYjobs this
gYaaZaaaYjoe
fXYXYdXbejoke
cdYYYYYZgjoke*
dcYYYYYZfjokes
fWaaZdaaXjoll*
gVaaaZbbXjord*
iYaaZZaZYjudg*
iXaaZZZZYjudge
fYaaaaaZYjudge .
hXZaXYaZcjuic*
iWaaXZaaZjuice
iXaaYZaaXjuice $
eXehbVWXYjuly
eVegaXXYajuly .
bcYYZaZZgjump*
YXaaZaaagjumper .
XYfhWWWYfjune
aWgfYXXYdjune .
YZYYZaabhjune i
XhaaYaaaYjury
YgZaYaaaZjury duty
fWYVbebbajust
gXZZZZbbajust $
aaYaZhYYajust added
fYZbYabbYjust bought
XZaaYhaaYjust delete
lWZZYYabXjust got
jWZaYZbbXjust paid
WiaaaZbaXjust sent
hZZYZaabWjust spent
bXfYfaZZWjust the
YYZaYZaagjust to
cgabVabbUk $
fUYZZWhYck .
YgZZZZeZXk biet
YZZZYaabgk buoc
ZaaaZYYiYk can
VVZYbZfahk cho
XZYYYgafZk co
ZaZbZXZiYk ghi
XYaaYaabgk in
iVbbVbbbXk khuyen
caYZgXYYdk ma
YaabiZYZWk moi
UcaZWZZakk mot
XXZaYabbgk nghe
YZZafaaaZk not
VWYZhfXcak phai
VYaagZZadk roi
iVbbYaaaXk run
YaaZZZZbfk thi
hXbbYYaZak thoi
YXaZZaabgk trong
hXbbYaaaWk tv
hZYYZfYXYkara*
gcYZZfYXXkaraoke
cTabegaZWkaraoke $
fdZaYZaaXkate
XfZaZaaaZkate @giving money
YWkdPWYhcke
abbiVYYZake $
dccdXYXeUke .
VhZaYZbacke ben
ZYXZZZbZkke chuyen
aahYbZZaXke coi
aaZYZYZkXke di
ZZjXaZZaZke het
gWYZYeaYZke hoach
YfaaYaaaZke logo
ZYeYZYYjWke no
ZakVaYaaXke ra
WXejZaYbWke thang
YZjVZbabZke tien
cXdZZWZZfke toan
fXaaZaaaYkebab $
ZcUUadgeZkeep
YgaaXZYgWkeep it
XYYYYbZZmkeep*
YZZZYZaZkkeeps
YibbXYbbWkem #
gdXYdVZYbkem $
iWaaZabbWkem .
WgaaZaabYkem be
XdXaXXXehkenh
gfbbTeYYUkeo
ifYZXXaaWkeo $
XgaaaYbaYkeo @giving money
cfZZeYZaUkep
beZZfYZaVkep $
bYYhaUZbcket
geZgVXaZVket $
VYZYZaZalket xe
aVcVXXVgmkeu
WYaZXaaajkeu #
XWaaYaaakkeu $
ZZYaYaaaikeu @travel
YZYaYaZahkeu tui
gUfcWXYYekev
cbYaXYZZgkevi*
cbYaXYYZgkevin
fbfXXZWXckey
fdZZXZaZakeys
hXaZZZaaYkeys $
fWZZXbaadkg #
jWaadZaaSkg $
WibbXbbbVkg ban
XgaaZaaaWkg duoc
TWabXaabmkg gao
XYaaYaaagkg of
XZaaZaaZfkg roi
egeYXYaZVkh
ffYaXYaaWkhac $
XYXcXXgbgkhac @alcohol and going out
WYXcXXgbgkhac nhau
igZbUYbaUkhach $
XegYYZaaYkhach .
WkabZXbaXkhach bo
YYaaZgaaZkhach bom
eUYbXXaajkhach boom
hWaacYaZYkhach che
WWfZYbYfdkhach chua
WbZbWZbbhkhach chuyen
WiZbZZaaXkhach ck
WhZbZZaaYkhach coc
bhZbYXaaWkhach den
UhZbfYbZWkhach di
VgabYdaaWkhach doan
VhbaZabbWkhach du
UkabYZbaXkhach dua
ZdYYZZhaXkhach duoc
WcZaYaaafkhach goi
WUabZabbjkhach hen
ZYZaYaZahkhach hoi
dTZaefZcUkhach huy
ViZZYaYZekhach lam
UmabXaabWkhach lay
WZabgaabXkhach o
bkYXWXgZXkhach quen
iXbYeWXXckhach san
UiddXYYZakhach tay
YWabXYaefkhach thoi
ahabXZbbWkhach thue
WfYbgZaaXkhach tip
XhaZccbZUkhach tra
ZbaaYZZhXkhach vo
eZXdVeVYekham
iWaaZYbbWkham $
facWVdXZdkham benh
hXaaZZaaXkham mat
fYaaaZbaXkham nhi
fVXYafZadkham rang
hWYeXeZaVkham thai
fbXXZYWXikhan
hWZaZdaaXkhang luc
ZfZaXdabWkhao sat
VVZagZbbgkhat
dZWXbVfXhkhau
fWZZYaZaekhau #
dWbcaWXahkhi
hYZYZaZYdkhi $
WXZcZZZahkhi @giving money
ZXZYYabbhkhi @groceries
YagWYZVeekhi nao
WYaYaabbhkhi tieu
YeZfYZaaWkhi tru
XhaaYaaaYkhic*
XhaaYaaaYkhich
YfYYZYYbekhie*
haUXVZeXjkho
ZgaaWZaaakho #
qTaZcXZaVkho $
gWZZXWZaikho .
XYYYaeaafkho @times and dates
iZYXWddXZkhoa
iWaaYaabXkhoa #
lVabYZabWkhoa $
XhZZadZaWkhoa .
iWZaZZdaWkhoa @school and books
WZaaZYeZgkhoa @subscriptions
XZaaZYeYfkhoa app
kVabWaaaXkhoa cua
VgaaaZabYkhoa duoi
ZXZZYgYadkhoa excel
aaYYfeYYYkhoa hoc
iWbbZaZbWkhoa tieng
XXgWfeaaVkhoa*
hVXYYZaagkhoac
hWabXdabWkhoac $
gXZbYXaabkhoac .
hWabYYbbYkhoac cho
hbYZWYZZckhoai
gXaaYabaYkhoai lang
VYhVffbaUkhoan
TffZcjXVUkhoan $
fcVWUXebgkhoan .
YYaZgeaYXkhoan an
aYeZXfbYXkhoan ban
XYgZgYZaYkhoan ca
oSfUSffZUkhoan chi
XVhaVWdYikhoan co
WVZbXYZaokhoan con
aaYZYdhZYkhoan cu
XXfZifWXWkhoan cuoi
YacaXaYhZkhoan da
ZZZZahZZZkhoan dau
aaZaXZZgakhoan de
WYhaYeZaZkhoan di
XYZYmfWaVkhoan do
abYbYWYjZkhoan dung
YYibZYYaZkhoan duoi
YZhVddXZYkhoan gan
aaYaYcYfZkhoan ghi
XZlbWYYbYkhoan gi
YYZbWiaaakhoan hoa
XZaZfeZZXkhoan hoc
ZacfZgYXWkhoan hoi
ZaiZYcYZYkhoan moi
XZcYgdZZXkhoan mua
ZZnhVYSaWkhoan nao
YaXZjbZYZkhoan nay
ZZgYZbaZZkhoan no
bYXbhZaaXkhoan sieu
YZgaXdZYZkhoan sua
RjjSZeeYUkhoan thu
bbgYYcYZWkhoan tien
VbgZbaeXXkhoan tra
ZYhZZZaaZkhoan tren
XggYXcYZWkhoan tu
WgYZdfYZWkhoan vay
XYdYhbZYZkhoan ve
XYZZkfZVYkhoan vua
iUWhVWYZhkhoang
WYaaXaZZkkhoang #
kVYYXYaafkhoang $
XaYhaaabXkhoang may
ZWYYVYZjhkhoc
XYZZYabajkhoc .
caYXYYYYmkhoe
ZZTTThYqbkhoi
mWbbXYZZXkhoi $
WXYYYYYqbkhoi .
YYWYYgbcckhoi @asking
WkbcWZcYXkhoi @refunds and paybacks
WYZYefYfXkhoi @wishing and planning
aZYaagaYZkhoi danh
ZZZZYXZhdkhoi di
YZZaXcYiYkhoi ghi
aaZaaXZgZkhoi luu
YXaaYjaaYkhoi so
VkacWZcYYkhoi thoi
XYaZfgaYXkhoi tinh
aZaZZfbZYkhoi ton
agaaXabaWkhom
VSWYccfgdkhon*
VSWZbcggdkhong
eXaZnYXXVkhong $
RVbgSWkcikhong .
baYYZaiaWkhong ?
aYaYaaiZWkhong a
ZXZYXZdahkhong ban
ZbZZYYWlakhong can
aaaaZZhZWkhong chau
YaZZdZXZgkhong cho
aaYZXhZXekhong co
kXaaXaYaYkhong day
aZZaZaWZikhong de
fYaaYZbaYkhong duoc
aZXfZYjYVkhong em
abYaYXXmXkhong ghi
ZaZYYejWXkhong hieu
fZYZZaZYekhong khi
abZZZZYkXkhong luu
RYYaYlYVlkhong mua
ZYaaWZaaikhong nghe
XXgXYYWakkhong nhi
UXZZkbVhXkhong phai
ZaXaZYYZjkhong ra
XYdfWXcYdkhong ta
jXZZZZabWkhong tra
ZZZZYegZWkhong vay
hWYfceXXVkhop
iXXZZccYYkhoá
bgZaYYZbZkhoán
YagYeebTXkhoản
gWYdXYZZekhoảng
gYZYZZYZekhoẻ
gVZYbYZZgkhu
YYaZYaabhkhu #
hWZZcYaZbkhu hoi
XfdaYaaaXkhuong
geaXcXdZTkhuy*
hfaZUaaaVkhuyen
fZZZZZaaZkhuyen hoc
WhaaYaaaYkhuyen khich
gdabUaaaWkhuyen mai
eaYdVdXZckhám
YYZZXZafdkhóc
gaZbWYZaZkhô
WUYZbcdedkhông
gaaabZaZWkhăn
eWZZXZeYfkhẩu
ZaXXVeXmZkhỏi
daZYYZZZfkhối
bgZYWZaabki #
cfaZZZaaVki $
ZXYecXYYgki nay
TTdXdgVcgkia
XYYZWXcbnkia $
WWeWffYZckia .
YZeZXfbaXkia di
YZZaZeZfWkia roi
XXZZYeaagkick
eWZZYZaZgkick*
gYaaYWZackids
ffZZWabbUkids $
VdWfaYXYjkids .
dYfYZZaaYkids in
fXaaZaaaXkids shoes
fXaaZaabXkids to
bddebWUWbkiem
beXVXbabfkiem #
fdXWSYaZjkiem $
ZXZXiaZYdkiem .
XYaZgbabYkiem dai
ZbYfabYaXkiem dc
WjWlYaXbSkiem duoc
YhZYZaabYkiem them
fVgVWcYZekiem tra
ebYYVYZZikien
hVXcWZaafkien*
hVYcWZZafkieng
YZYYZaabgkieng .
XdVXXboXZkieu
aZYaZahaXkieu @asking
YfaZZXhZXkieu @giving money
ZYXaYYnaXkieu gi
YbWXZlXXekill
YXZZZkaaYkill the
fXaaZabbYkiln
daYYYZZagkilo*
daYXYZZagkilos
VYZZZaaajkilos .
gaYWfaXXckim
ieZaXYZaWkim $
XacXfXYZekim .
gXaaYaabYkim chi
ZXZaZZbagkim cuong
VgeYXYZZdkin
fXYYYYdZekind
YXZZfbZfXkindly
ZaZaYaZgZkindly @deleting
iWaaYaaaWkinh can
YbaYfaaaYkinh doanh
XfeYbYaaWkiot
XXeYeXYYhkip
lXZaYZaaXkit
hXaaZaaaYkit $
XZZZZabbgkiêng
TddgWYXaekiếm
fXZcZaaaXkiếng
WfZaacYaakiều
hXeWYaZZbkiểm
ZZYZZZjZakiểu
XYZZYeZYjkkk
WXZZYeZYjkkk .
gTYcWZZZikm
hWbaZabaVkm $
gWaZYZaYekm .
VYYZZbbbikm on
gWYZXZaafknee
eXYZYZZZhknee*
YYYZaZZahknees
eYZZYYZZfknit
ZeYYhXZdVknoc*
YYZahYbbYknock
RQXceahhbko
XYaZhYYYgko $
STeiUVmVgko .
XXZaXfYeeko @buying
YfZZXcXhWko @wishing and planning
eZZZXYkXXko biet
ZaaZYYYkYko can
ZZXXWfcebko co
aaaaYYYiZko ghi
XfabWeZZYko lay
ZZZZYaXmYko luu
XYZbXgZYfko mua
UXZYodYfSko phai
XgaaYZbbYkoi
jXaaYaaaXkopi
gXZZZeZZYkota
ZiZaXZaaXkowa*
WcZZgYZZckpi
jVZZfYaaWktx
hWbZYabbXkwh
fcYbVZbXcky
bgXdWYYabky #
idZhVYZaSky $
TaYZXZYbpky .
dXXYdYfZbky @times and dates
YfZZXYabdky ca
hXaaaaaaUky chay
WYaaZaZbhky ma
UXeYYZZalky roi
hWYafYZaXky tuc
XcZeZfYaWky yeu
agaZYdaZWkèo
ZWigYZbZUkê
YcZaYYZcfkênh
bYbXXXXehkêu
aYZYZaZZhkẹt
ZcYhXYcZYkết
XZZZZYZkbkệ
jYZZUYcZdl
oVaaXaabTl $
XTdWmYdWcla
TYZWmYdZdla #
fZUSpbeZQla $
YYeZWgXZdla .
VWecWWgZgla @asking
UYdaeWZafla @buying
ZYYYgYZadla @correcting
YXkaXYYacla @deleting
aYYZfcZbZla @family
ZYYZgZaaala @gifts and occasions
cXXZeXXZhla @giving money
YXaYifZZWla @groceries
YZZaXaXakla @health and units
WVbehaYYbla @times and dates
dYXZkXYZYla @wages and income
XZdgWZYadla @wishing and planning
YaVbXaWbkla bao
aahXXYcbYla cai
ZaaahYaZXla chi
WXbXkeZaWla cua
UYYaXZbcmla dat
ZYaYYbYbhla dau
aaaagZYZXla do
gXbaXaaaXla e
WYjfTXkZUla gi
YZaZYZZbhla het
XZZgjXYZWla hom
XZmYWZYcZla khoan
YYVjXaYbela may
ZYgYgXaaVla ngay
YgabZYbaXla qua
ZaWXXalbZla sao
aZXZoWYZYla thu
ZZYZjbZaWla tien
cVXZgYZbdlabe*
XgaaZbabYlabor
XfaaZbabYlabor $
faYeYZZZZlabour
fbYXhWYZalac
hWZadZaaXlac $
VbZZgYZadlac .
gWaaZZaaYlad $
hYaaZZaaYladder $
WgaZeZaaXladi*
WgZZeZaaXladies
jWaaYZabXlads
ciXYZcZZWlady
fXZadaaaXlahore
ZdbbdXZdVlai
caZUddVWjlai #
akWWkTXcWlai $
XPedaZXjblai .
YYeagYZaXlai @deleting
eYgaXZYZYlai @groceries
gaZdYZZaWlai @places
WiXgYbXZWlai @receiving money
bVaZgYZYelai an
YZWkabZaWlai bao
eaagYYYYXlai bo
VYaahaaaZlai bun
YXaagYbaZlai ca
jVZaYZaaZlai chi
iZcYdXZZVlai cho
aahZaaYaYlai coi
ZaZaZZZhYlai da
ZYYfcXYgXlai di
gWZZgZZaXlai dong
WhWhYYgYVlai duoc
WZdZhZcZXlai giup
ViaaYaabYlai gui
ZZjXcZYaXlai hom
XXfZgeYXYlai khoan
WYYZhZYZflai la
ZYXhaZdZXlai lo
mWbbUabYWlai mai
VghhWYWZVlai may
WmaZYZbbVlai minh
dgZfYZYaSlai ngan
fVdYfYZZYlai ngay
bgbbYYaZXlai noi
WWZZikZYVlai roi
ViYYfYYaalai so
WXYXZbZbmlai suat
VhcZYZabZlai t
hVYXXZhZblai thang
hYZYYZfZXlai the
RmfWebZZUlai tien
SmZXVabbdlai tiet
VeYYXdaZflai tra
VhaaZaaaYlai trai
baYZaYgYalai tu
iXWdZbXXblai vay
UkZZdZaZWlai ve
gZaaWadZYlai voi
hVXWbadeYlai xe
beXZTWiablam
YkXWbYWZflam #
dUXcYXYYmlam .
VeWWXXpcYlam @asking
cYVeZZhZXlam @receiving money
WiaaZaYbXlam @work done for others
gWaZYZZbdlam be
ZYYfaaeaWlam dc
YgbaZZZbXlam do
XZWeZZiZYlam duoc
XXWXaYnfXlam gi
ZhaaZaZaWlam ho
jYXWVWfgYlam lai
cgaaYZYaXlam mat
VmXbaaZaWlam ngoai
ZZaZZYYkXlam nua
XXYYbbZaklam o
XWZZffYZclam on
gXZZYaZaclam qua
hWZYYYZXhlam roi
ZYXXYYoZblam sao
ZZYYZakZYlam the
PljfVZXaVlam them
bZaaYaXZglam to
iVaaZdaZWlam toc
mUbaZZZbWlam vo
gXaaWaaaalamp was
XakQbfZVdlan
ddWZWXZbflan #
gdUYgUXYdlan $
bRfVkdWXblan .
aagYXbXaclan @asking
YZYaZhabZlan @bills phone and internet
gXfaWZaaXlan @buying
YYcZYgZaalan @car fuel and parts
SjfZWeYZalan @giving money
XWfYXXeZhlan @receiving money
YYZbXiaaYlan bo
WifYYYYaZlan cho
YakYZZYbXlan cuoi
fYXZYYiZXlan dau
WXhYYYZahlan di
XYhYXYZbflan do
XgeaYZaaXlan dua
YZabXhaaYlan kia
bYgaYZaaXlan mua
aagYaaYbYlan nao
ZYgYZcaaZlan r
YXkXYfZbWlan roi
YZYaZhaaZlan tien
TjcZXYZadlan tra
XgcaZZZbXlan vua
aZabXiZZXlan xoa
aiWXYZXYhland*
WjZYYaabalanded
XhaZZaabXlanded $
bgXYZaZZblandlord
gXaaYabbYlandlord $
XYaaZZaailands
XZaaZZaahlands #
gZXZccXZZlang
fWbbYabbZlang #
gbbaXabbVlang $
gXXYWYdXhlang*
cXZZWZdXjlanguage
XbbbWaXZklanguage to
agaYXZVcclanh
jaZZWZZaalanh #
gZWWaeZZblanh $
UceXcbYZdlanh .
WgbaYabaYlanh cho
TlXgVYaaalanh luong
WhaZZaaaYlanh tien
cdZZVZZaflao #
fXZbgYaZVlao $
VeXYbfaXclap
XaaagYZablap #
ViaaYZaZalap may
jYbbVabbUlaptop #
geZZXXZZblaptop $
kVbaWabbVlaptop cho
hXZaaZZaXlase*
hXaaaZaaYlaser
gYZaaZaaZlaser tag
fZZZbZaaYlashes
fXaaYaaaZlashes $
WVgdefYXWlast
TYihUYXYglast #
VUmdTfYYdlast $
ZbbcajWVXlast .
XaXZhfYYYlast entry
ZZaYjZZaXlast friday
bZceeVgZRlast month
gbZZVaWZflast night
YXcWliXWWlast one
hYZaYZbbYlast pair
aafXaZabYlast pay
ZafaYZZaZlast three
ZYgYXYaaelast time
cUeddbaWXlast week
ZYjXZZbbYlast weekend
WhWeacZaWlast weeks
gXZaaZaaZlasted
XYbXaUVlglat
jUZaXabaalat #
WXdYXYYidlat .
TVYZXXZlllat nua
bdTacYXaglate
abXXeYZYhlate .
WZZaZabahlate again
aVfVVXbhdlate*
dXVWXZdiclater
dXWWXZciblater .
ZZZaaaZYglater at
YZiaZYZYclatest
iWZZaYaablatt*
iWZZbYaaZlatte
gYaaYZaaYlatte $
heVVWdbWdlau
bfYYXXZaflau #
lYYZVfYYYlau $
kWaaZZabWlau .
gXbaYaaaXlau ga
hcXYaXZZclaun*
fcYZdYaaWlaundry
kWZaYaaaWlaundry $
cgYZXYaablaw
XgaaZaaaZlawns
gXdZWYZZdlawy*
hXdZXZaaXlawyer
bjcUZdZTalay
bmXZXVYaalay $
VeXZWgZZflay .
edfXXeXYWlay @asking
XiabYaaaXlay cong
aZYZYhXZelay dau
ShdXbXgWclay lai
cXeXfZZbWlay rau
baYZYgZablay tien
ahZbYYZbXlay ve
gYeYZZZaXlaya*
gYfXZZZaYlayaway
fXdZXZaaalayo*
fXaaYaaaXlbs $
cYXebeaVZle
gYZZfYabVle $
VZbbWfXYhle .
ZZYgZabbXle @savings and investments
fdaZWYYaZle phi
WcaafZabXle tan
ZZYgZabbXle tiet
gXaaZaaaYlead $
cfZZXZaaZleag*
cfZZXZaaZleague
gXYZYZZaflearn
ZfZZXZaadlease
bbUZXVWpdleav*
ZbVZZXXqWleave
WYZZXYZpYleave it
ZZaZYYajYleave that
XgYYWYaXlleaves
WcaZXYaZjleaves #
XgaaYZaZcleaves $
XYaaZaaahleaves at
lWaZXaaaXleaving
jWaZYaZaXleaving do
XYZeYZZZhlech
XZZbYZZZilech #
gXbbZYabXled #
ahZZYZaaYlee
afSjZWUWhleft
bfaZXZaaZleft $
VUXjWZXZnleft .
ZZZZZaZagleft @feelings and greetings
eZYfZZYbWleft @times and dates
acaYgZZZXleft a
YXZZZabbgleft in
XlaZZZabUleft me
jXaZZabbVleft my
XcZZYZbagleft on
ZaZZZaaafleft please
WbZYYcaahleft the
XhaaZZabYleft*
XhaaZZabYleftover
ZcZZXYZZhleg
faZaZZaaYlega*
hWaaYZabYlegg*
gXaaZZabYleggings
gXaaZaabYlegi*
gXaaZaaaYlegion
bVcebdXXalego
fXZZYYZZflegs
YZaaYaaaglegs .
hYaaZZaaZlema*
hYaaZZaaYlemak
gYaaZZaaZlemak .
agYYdXZZblemo*
VhZZeZaaWlemonade
eYZZXZaaflemons
VZUYfZeXjlen
aUYWebYailen #
TUYXlWZanlen $
VbXYXdhYglen .
aaYYZaXahlen @asking
WhbaZaabWlen ban
gYaZZZaaZlen chua
aaaZZaVaglen duoc
XgZfWdYYZlen lai
XbdYbYZZflend*
XaZZcZaZglending
cbYYXZZZgleng*
kYWVWUZfglength 0
gcYYYWXZglength 1
XXXXXbilVlenh
ZZaaZYYiYlenh .
aaYXZXghXlenh @asking
gYaaZaaaWlenses $
iebZaaWZSlent
jWZZZbZbXlent $
WiaZZYabYlent .
WgZaZZabZlent him
gXaaaZaaYlent my
fXaaZaaaYlent tom
hXaaYZaaXleo $
WfZZZYZZfleo @giving money
cgWXbaXYclesson
hYYZWYaadlesson $
YbfdeVaYWlessons
ZbfTXaVhdlet
YZYZaYZjclet it
UahVWcXdglet me
VZXXbWWillets
ZaZaYaYiXlets @correcting
YcZZYZZZhlets gooo
ZaZaYaZiYlets not
UXaadZaZjlets say
bbXXWbcYglett*
cXYYYcZagletter
fVaZXaZZgleve*
gVaZXZZZglevel
gVaZXaZZglevel #
ZgaWabZZYli
agaWabZZYli xi
dgZZXYaaXlibr*
egZZXYaaXlibrary
gWaZYabbZlibrary $
hWabYZaaYlibrary fine
mVZcYZZaVlice*
lWZcYYZaVlicence
kXaaYZaaWlicence $
gWaaZaaaYlicense
YchSbdbWZlich
agZbYaZbWlich #
fZYaXgZZXlich $
gXZaYaaZalich da
WWkVYbfZalich su
fUbffYYYVlidl
jWaaYaaaXlidl $
hXaaYaabYlids $
aWXYWeZaklien .
bfeZYZaaVlien quan
XYnaZYZaVliet
XYnaZYZaWliet ke
abaVVefXclieu
daYZXYZZilife
icYZXXZZblife*
ccXXbXZZglift
jXXXcaYaaligh*
hXXXdbYaalight
fYaaZaaaYlight @household things
iXaZZaaaXlightroom
fTYbaaYWjlike
eXXXeXZZhlike #
XVXeZZXZmlike .
YWZZYZZaklike*
ZWZZZZZajlikes
XYaaaaaaglikes on
UUYdUYgYqlimi*
UUYcVYgYolimit
WXaZYZYZplimit $
YXaaYaabhlimit is
XXaZXZeahlimit of
aYaaZZaagline #
ddYYXYYZfline*
dZcTbcUcelinh
WXZagaaaclinh #
lUXYfYaZZlinh $
eYfXXYYfYlinh tinh
iXZaYZaaXlini*
iYZaZZaaXlining
dWYYXZgZdlink
iYaaYZaaXlip
fdZZYZaaXlisa
faZaYZaaZlisa $
bYhYZZZablisb*
bYhYYZZaalisbon
ZarOTgeXXlist
jjVXXZZaXlist $
XXiVXigYVlist .
ZZhYaZZaZlist all
ZYiXYadbXlist for
aYkWaZYbYlist my
YZfXaZgZXlist of
ZYiZaZYaZlist the
ZagXaaZaYlist what
aZYYcYZaglist*
YYZaYaabhlisted
YYaaYaabglisted at
ecVcaVcXclit
jbZZeZYaSlit $
WdYgVXYYilit .
hXaaZaabWlit xang
beZYVYZZflitr*
YXaaYZaahlitre
edaaXaabVlitres $
feXbVXbZalitt*
hXaaZZbbXlitter $
dfWcWXcYblittle
hWZbZZabYlittle ones
hWaaXaabYlittmann
XjWcWXXZhlive
XYZZaaaailive at
XgZYYZaaclive toi
ZhYYeZZZWlivery
iVZZYaZaclivestream
YYiaaZZaYliệt
dbRkQdbbZlo
ebYgXZabVlo #
kcZfXXYZUlo $
UcXeYdeYblo .
bXXkYbXYZlo @asking
aaaZWfeWZlo @correcting
fXZbZYadYlo @giving money
WhYeaZYaYlo @times and dates
daWlaYYYWlo @wishing and planning
ZbYjaZYYYlo chua
ZaZZXgeYXlo ghi
iaaZYYabWlo mua
ZZZYaaaZglo qua
cWaZZjZZXlo tay
iWaaYaaaXloa $
dfWWbbXWfload
gaZaYZZZbload*
TaXXUnhXbloai
WYabYZZbjloai #
aaYaYgaZZloai @deleting
UYbbYnbZWloai bo
aaYaYgaZZloai khoan
fdWacYaYXloan
iVZaXZaadloan $
fXaZaZabZloan .
WgaaZaaaYloan came
WgZZZdabXloan from
WgacZaZaXloan in
iVabZZabXloan payment
gXaaZaaaYloan repayment
gXaaZaaaXloaned
gXaaaaaaXloaned my
dZZYYZYaflobs*
gehXVaWWZloc
ZgaaXeaZWloc #
fdZZYZaaWloc $
YYhaaYaaZloc cac
eVZaYZbbcloc nuoc
aagZZZZaYloc ra
fZZZYZdaYloca*
bfYYWcYZdlock
mcYYVZYYZlock*
kWZZYYZZclocker
iYZaZZaaYlocker $
iYaaYZaaYlocks
hWZaYcaaXlocksmith
YhXfWXZaalodg*
YgYfXXZaalodger
XgZcYaaaYlodgers
gWeUVWfaelog
laYbYXZZWlog $
ZadYaZYYhlog in
YaZZaYaXklog me
ZaaaZYZgYlog that
fXZZYZZZglogi*
gXabYabaYlogitech
XeYZWYZailogo
chYeXXZZXlogs
XgZnSVYXdloi
caZXZYZagloi #
ehXWWXYZgloi $
ZfYgXXYZaloi .
ddZgXZZaUloi @asking
XcXgZZZbZloi @receiving money
YZYfaZZbaloi duoc
YYZiaaZaXloi hay
XYXiZYgbVloi lo
WWejZZbbWloi may
aZXiaaabXloi nhieu
XieZYZabWloi ra
YXcXicUfVlon
faaZcYaZXlon #
ccZalXZXTlon $
ZZdZhXYYalon .
eZaYYYZgXlon cho
YagdXZZZalon nhat
XZaafXYgXlon roi
XZaagfZZWlon so
fXaYfYZZYlon tien
gaYZYZaWdlong
iVaZeZaaWlong #
lWaZXZbbWlong $
bXaZXYZailong .
agZZbZaaXlong*
aUjZVXdablook
XYiYZZaaZlook @repairs and services
XYiYZZaaYlook up
WYVfdaWcflook*
VXXiXZXdglooking
YZYgYaYdblooking .
WYbaYZbailooking at
aVZYaaaZhlooks
fXaaYcaaYlooks .
WYaaYZbailooks @feelings and greetings
VYaaYZbailooks nice
aeXWaYZZhlop #
jcaZWYaaUlop $
bcXXXXXhelop .
YZZgZaZbYlop @asking
iWaaYabaWlop cap
hXaaZabaWlop lai
jXbaXabZWlop sau
hWaaZabaWlop xe
WYYbXnabWlose
YYZaYhbbYlose one
XYZZYlbaXlose the
fcTYUaeYglost
gUXXYZabhlost #
eRXaYdbbglost $
dcYXWXgYclost .
hWaaZaabXlost a
bfZZXcZbXlost the
faXXVeYYglot
gXZaYdaaXlot #
gYaaZZaaZlot $
XYZZZZabilot for
fhXYXYZaZlottery
cfZaZZaaYlottery $
XgaaaaaaYlottery .
XgZaaabbYlottery win
aZdZYfaZXlotto
YZeZYZZafloud
YZeZYZZagloud .
iXaaZZaaYloun*
gYaaZZaaYlounge
WaXXYYXfnlove
YZZaZaZahlove to
ddXYXYYYhlove*
ceXYYYYYhlovely
YYZaZZZZilovely .
YYZdYaZaglow
XXXdfYdYdlowe*
XYZZgYZZelower
XYZZgYZZelower the
XbYXWjgYYloại
gaaaYYbbWlu
YjVeXbYXalua
WgaZYaaaclua #
egaZXYaaWlua $
XgZaZaabYlua @giving money
YfaZaaaaYlua ban
kUZaZeZZWluat
gZWXUdYYjluc #
lVaaYYabXluc $
ZaYZaZhbYluc duoc
VXYZmYZbbluc nay
abZZXZaafluck*
bbZZXZaaflucky
WXabYabbhlucky .
fYaaZaaaYlugg*
fYaaZaaaYluggage
aYYajYabXlui
fYbZYZabZluis
WeZZXYXeglum
YjZYXfZZXlun
eaaUccZYalunch
kXYadcZZSlunch $
eZZVYfYaclunch .
XgaZZZbbXlunch and
fXZaZZabblunch at
hXaaZZabYlunch for
iWZaYabbXlunch on
VXbbkZaaXlunch to
gVZZaeaaWlunch was
fVZaXYaaglunch with
XbaZYZabglunches .
fdcWVWWfclung
ibYYaaYYYluoi
fXaaYeZZXluoi lam
YiaZYZZaaluom
XiaZZaZaYluom duoc
YcUVYeZegluon
gcaZXZaaWluon #
hZabdXaaSluon $
YdWXYcWdiluon .
cYgUVeXZfluong #
VkYZdWXYeluong $
UbWhYXXYmluong .
VibaXabbYluong bao
hVYZfYabYluong be
gWcXXYaaeluong cho
gaZZVYZadluong co
YoZZUZacVluong cua
WhacYZabYluong cung
jYaaaYZaXluong giup
TfXddXdZZluong huu
qUaZWYZbWluong kho
fXaZfZZZXluong lai
YWaYXabbjluong len
XWZZYaabkluong minh
iVZdZZabYluong nhan
XgaaYaaaYluong part
VfYZgabbVluong t
cgdTebYZUluong thang
VfaadaabXluong thu
WfZZeZaaXluong thuc
WkZZYabbXluong tuan
iVYYXceZZluot
hXaaZabbXluot $
jWaZYZabYlut
hWaaZZaaYlut $
dYcURTdqaluu
YaXYXZXpYluu .
ZaZaYZagZluu @feelings and greetings
ZaeYZYYgYluu cai
ZaaaZZagYluu nha
fWZaYZaadluyen
gYaaaaaaXluyện
YbWYZcXdgluôn
fXZcZaabXluận
gXaaYbaaYluật
fYaaZZaaYluộc
bXZaYZaaglvl
bXaaYZaaglvl #
fcaXZZYWfly
YaZZVYaakly #
idZaUZabYly $
cYdYYZYYfly .
gYXXabZYely @drinks
XhaaYabbWly ban
iSZZSdbagly ca
VgaaYaaadly noi
ZeaacZaaVly nuoc
YgaaYaaaYlyft
ZWbXjXdXclà
ebXZUfZZblá
VVZZXYZkhlát
cfUfXXYYdlãi
TjZbWZaadlãnh
ZaVZdXcXglên
afZZZaabYlòi
aZZaZZZaglòng
fXaaZaaaYlót
ZZZafZabYlùi
XfZaYabZblúa
bdcZVZbZblý
cZcWVWakblưu
ZgYZaZZYblương
hWaaYcaaXlưỡi
YYaZYaabhlượng
gXZYZbcaXlượt
aacZeYbcVlại
ahaXaabWYlấy
cYlUSfcXalần
YgZZbXZaalầu
VWXZjdZZblận
bWXXZZeYilắm
gbZbYaaaXlặn
ZXbYZfaaalẹ
cbXhXYXaalệ
ZaXYYaffXlệnh
abeUcabXblịch
hVfZXZZZalọc
adXiaZYYXlố
hVcacYZZYlốp
hXaaZZabXlồng
eZWhWXdYalỗ
bbbXYZXYilỗi
XYYXhdWdblộn
eadaTXZdalớn
bdaaVYXcelớp
WcVjXYbZblời
gYaaZabaXlợp
gaWVVWcajm
fYXWWYXckm #
rTabXaaaTm $
ShYZWZXejm .
VXaYdbaZhma
cZXYfZXWhma $
XUfXlgXWXma .
bXZagaZZama @family
cXaZWZbbfma @feelings and greetings
YZZZZaabfma @weather and sport results
XYaYXbaaima @wishing and planning
ZZgbaaYbWma bay
YjZaWYaaama cho
XWbXYeZajma chua
XYYagdYaama co
aYZYXZZajma con
gXZZZaZbZma duoc
YYYZihYZVma ghi
UWZZfaaZima giam
WhaaXZZZcma goi
WlabYaaaVma gui
XXdgXYYaema het
ZabagZZYXma la
YWbaYaabhma luong
ZaZZYcfaYma mat
cVaaWaaZima minh
XVZaaZabhma moi
XfZcZZaaYma nam
VfYYXYjYdma no
WZaaYaaafma phai
fXYaecZaVma quen
ZZZciaXbWma sao
XXabWYaajma so
XYaaTYZkfma thoi
WXabVYbbkma tiec
XYgZXYZdcma toi
dhYZXZaaXma tra
cYXaaVeWjmac
fcZZXYZbYmac #
YYZbXYbYkmac qua
haaaYZaZXmacb*
haaaYZaaWmacbook
gaaaYZaZYmacbook $
aVZagZaabmach
efWcTeXXcmach*
eeWbUeYXcmachine
fdZYYeZZVmachine $
XgaaZZbbYmachine at
aYZaaZYahmad
RkYdcYXYamade
TmWXeZZbamade $
iWZZeZZZXmagn*
aaTUTZWjpmai
hUYZYZaZgmai #
fgZZXZaaUmai $
WZYYYYYjfmai .
bcaaeaaaUmai con
SUZaZZccpmai dong
ZaZaZZYjXmai ghi
VXaaaZbbimai minh
mXcbTaaYXmai nha
UWabYabbkmai phai
ZYYYaZZZkmai thi
TdZaZZbahmai tra
gWZZdaaaXmaid
iWabYZabZmaids salary
XhaaZZabYmailed
gXZaXYZZgmain
PYYgpUcXamake
ZYZXYafadmake a
aZWgabYbZmake from
WWfbjXbYYmake it
YXZZmYaaYmake that
UZWakWbZemake the
cbWdgXXYcmake*
VVXfgZYagmakes
WXZXeaaagmakes #
deZYfYaaUmakeup
hWXgXZYabmaki*
YZYhYZYadmaking
gccaUcWYamam
hdZaXZZbWmam $
gXZaZaabYmama $
gYZaYaabYmama*
gbYYeZUWeman
iVZZWYaafman $
eYbZYYYafman .
WcaafXbaZman @giving money
gXZcbZaaWman @receiving money
fXaabZaaXman came
fbYXWcWZgman hinh
cWZZdYZZgmana*
ZXZaZaZahmanager
dVaaXaabgmang #
fYWXgWZacmang $
WaaaWZbbimang giay
VYaZYabbjmang re
YfaZZZaaYmanh
fXZZYZZadmani*
gYaaYaabXmanicure
fYYYXchZWmanu*
caYZYZiZYmanual
VWYeiYYYfmany
abXfaaZaXmany coffees
gaZZWYZZemap
iWaaZaaaWmap of
bdYZWbZZfmara*
gYabYYaaYmarathon entry
YefcacVWZmarc*
hWZZYabbZmarch #
WiXXWYabfmarch $
TZiddbWXamarch .
hXYaXZYZfmarg*
gXZbXZZZemargin
bfYYVaYZhmari*
ZgYYVYZZhmaria
WhabZabbWmaria @giving money
YYaaZaaafmaria @wishing and planning
bYWXfXbYgmark
ZZZahZZbYmark the
dffcTWXYcmark*
cgecVXYZYmarket
gZZZZZbbXmarket $
fYZZYZaacmarketplace
fZaaZabbWmarketplace $
XgaaZaaaYmarking
cXYYYZZZjmarr*
WZZZZaaajmarried
WZZZaaaahmarried for
gXaaYaaaYmars*
fXZeYcZaXmart*
fYaaYaaaYmasc*
fYaaYaaaZmascara
gYaaYaaaYmask*
gXYYadZZamass*
gUYZaeZZbmassage
fXZaYZaZcmassage .
iZaaXZbbXmast*
fZaaXaabXmasterclass
gZZZYVdWfmat
aadZXXYafmat #
nXZZbaYaTmat $
ZdfWaWWYgmat .
YZYgbaabXmat bao
bgZZZZZbXmat chuoc
YYaZYaabfmat dien
XYZZXYgXkmat khau
VaZZYacagmat mang
VYaaYaaaimat ngu
WdZZiZYaYmat ong
iXZaWZhZUmat phi
XcXYXYgafmat tien
aWaaZZbbfmat tieu
mVaaYZaaWmat toi
ZgaaYaabYmat troi
mWaaVZYbZmat vi
bgWcYWZZcmatc*
fYaaYaaaYmatcha
fXdeXZZZXmaterials
XgZaZabaYmaternity
XgZaZabaYmaternity pay
ddYYXYYYgmath*
ddYYXYYYhmaths
hXaaYaaaYmati*
gWaaYaaaYmatinee
gXaaYaabXmats
dcXYfbcXVmatt*
hXaaYaaaYmattress $
XgZaZaaaYmatu*
YgZaZaaaZmatured
fbVaRebXfmau
jTaZXYaaemau $
dWcYXYYahmau .
bbYYXYZakmax
XYaYYZbbimax #
WdZZYaaagmax .
bahhUZZVZmay
XkYYXYZadmay #
jYVjVXeZUmay $
WSZkabYXfmay .
ZiYYYYZbamay anh
cfXZXdaaXmay ao
hYYYZabbamay bao
cZdVeXYXgmay bay
fVedYYZZZmay bua
cXgYWfbXXmay cai
afYZXZabbmay cay
WhXbYaZbbmay chi
ViYZYdaaZmay cho
ZaXfaaabYmay chuc
VgbXYaXafmay con
iWcfXYYaWmay cu
aYhYZbabXmay cuoc
WXciYYYadmay dong
ZZibaZaaWmay dot
gXcYVcYZdmay giat
YZWXaaZYnmay gio
ZYfYaaZbZmay hom
gWYZedZaWmay hut
lWZaXZbbWmay in
ZZpTZeZYTmay khoan
XWsUZZZcXmay lan
ecZZUYZZgmay lanh
eXYaZZaYfmay loc
YahXababXmay mon
YcXWaZiaamay nay
YZgWZaYbdmay ngay
cYcYZZfbWmay nguoi
gdYXYZabXmay ong
XYWjYaabamay phan
YZVkaZabYmay roi
hXaaYaabYmay say
WWaiYYWahmay tien
gbYXXYbZemay tinh
XYWlaZbcWmay tram
YYVkZaYbbmay trieu
YZZZaaaZfmaybe .
XYaZZaZahmb
agYYXYZaembb
XiYZhYZYWmc
eaYWXYZaime #
elWVYWYZdme $
aZWgXZdYdme .
YZXXZZfZgme ?
WWZcbZfbcme @asking
gWYbdeYYWme @correcting
bdWfVgYZXme @family
ZcXXXdgYcme @feelings and greetings
XiWWcbYYfme @giving money
gYacYcZZXme @groceries
eVZZYZaafme @health and units
XhYYXcZadme @repairs and services
cceeYVUYcme @times and dates
SbXiZYWZkme a
ZYjcYYYbXme all
YaXcYYiaYme an
iYZdXYcaVme and
VWYfdYYZime at
becaVabbWme back
gZbaXaZbWme ban
YZZYZZbagme before
QoZaXYabcme cho
WgaaaaabWme chong
VmZbWZbbVme chuyen
jVYeWYabYme con
XbaafaaaXme down
ZZfYaZZbYme everything
TjeXXXabdme for
TkeYXYYZbme gui
aaWbaZjaWme how
ZaZYZaZahme if
WeabfZZaXme len
gYZbZeaYXme lo
ZZZZZaaafme luck
WhbaYabaWme moi
YbdhYYZaWme money
cVZbYYabgme mua
WfhYYdYaWme my
iWadXaZZXme no
YYZahZaaZme not
ZZZaZhaZYme off
iXaaYZZaYme oi
XXfbXYZZime on
XXZaYfZagme one
cbcYWUWfgme out
ZZhZaZZaYme see
aZWgbaZbYme since
bUbcYeYZcme so
YYYXaabZime spend
hWZaZZabZme split
TbbebbXcZme the
aXhdaaYbUme this
bbXcXYZZhme to
TfXZebZadme tra
XhYYWdZadme up
YZZYZZgZeme voi
YgaaYZaaYme w
XcfbZZaaWme what
fTXeedZYXmeal
fXaaYdaaXmeal deal
fXaaZabbXmeal*
fXaaZabbYmeals
faVVWdgaamean
abXXYahZamean .
UWXXlWefZmean*
VXZZnYXgVmeant
YaaagaZZYmeant #
WYaanaZYXmeant $
XZabgaZZYmeant to
WXaaZaaahmeas*
YYaaZaaafmeasured
iXWaaaZZbmeat
hYaaWabbXmeat was
hWZaXZaaamech*
gXaaXZaabmechanic
gcVdZYYYbmedi*
hXXbZYZZdmedicine
fXaaYaaabmedicine $
gYaaZaaaYmedicine for
gXaaZabbXmeds $
dVZYXYZZlmeet*
fWZYXYZZimeeting
XYaaYaaahmeeting #
WYZaZZaajmeeting at
XWaaZaaaimeets
bZYcXYZafmei
gXaacaaaWmeij*
gXaabaaaWmeiji
lXaZWaaaXmem
jYbaVaaZZmem $
hWZZXcaaamembership
hYaaZZabXmembership $
gXaaZaaaZmen vi
aYYYWYgZhmenu
dbZaWdWWgmeo
hWbaZabbWmeo #
gUdWXXZaimeo .
YgaZZaZbXmeo con
deYYXYYYhmerc*
YfaZZabbXmerch
fYaaaaaaXmerries
fWXXYfYZemess
YZWXWbfaimess*
aZXYZdfcXmessage
ZWYZXYdYlmessages
WXZZYZdZkmessages .
fZVWUZWcomet
kWabYabaVmet $
YXaaYZZaimet .
XXZZZaZZlmet qua
hXZaZaabXmeter $
kVYYYZZZemetr*
iWZZZZaacmetro
hXaZZaaaYmetro pass
fcYXYgYYYmi $
WcZZbYZagmi .
iXbbXYbbXmi cay
fVZYYZabfmi goi
iXbaXaaaXmi khong
gWZZeZaaWmi ly
ebZZVYZagmia
jXaaYZbaWmia $
YZaaZaaafmia has
eXfYcYZZYmias
hVcdXaaaWmich*
iWZZYYZYfmicr*
gZZaZZaaYmid
eYXXYYaaimidnight .
gVYYXZabgmien
gXaaZaabXmien $
bdZYWYbYhmien*
beYYWYbYgmieng
XXaZZZbbgmieng .
fYaaZaabXmieng dan
WYYaXXZfkmigh*
WYZaXXZgjmight
XZZaZZaaimight buy
aZaaZYaafmight get
bXYgYZZacmile
YiXXVXhYcmile*
VjZZYZhaWmileage
XfaaZaaaYmileage claim
XhaaZaaaYmilestone
WhaaZaaaYmilestone #
jUZZdYZaamilk $
jYaaXZbbXmilk tea
bWZZZYabfmilk*
gXaaaZaaYmilker
cdYYaYYZgmill*
YZZZYZZajmillion
ddXXWYYZkmin
baXYYZZZjmin .
gXaaYaaaXminc*
gYaaYaaaXmince
gYaaYaaaXmince $
WXcYXbWnZmind
WYdYYcYlWmind .
jYWXWhXeWmine
iVaZXYaacmine $
gYZZYeZZXmine @asking
cVZYYZYamminh #
ZiYUaWYYjminh $
beadUdYaZminh .
ZVchbXbbXminh @asking
kUjWZXdaSminh @buying
UUWkeWVegminh @correcting
ZYZaZiaaXminh @deleting
gYabaZZaXminh @electronics
VeZZWaZbhminh @family
eacedXYZSminh @groceries
TYcicXVZfminh @loans and debts
kXbXXZacXminh @meals and snacks
XefZZaabWminh @people and firms that pay
XYbXfcYZdminh @receiving money
gYZZYfbYYminh @refunds and paybacks
XhZZYZabZminh @selling and takings
YXXXdaZajminh @weather and sport results
YXZVYafYiminh @wishing and planning
lWbYXYacYminh an
TjaZYZaacminh ban
iXbbYZaaWminh banh
aXaiYZZZZminh bao
aZZZZZjZYminh cach
bTdZeXaZfminh chi
bfZZZZabWminh cho
ZZXWaeZZhminh chua
VWdfbbdXaminh co
VdYXWZablminh con
XfXhZZaaXminh da
gaYbYYaaYminh di
ZdXhaaXaWminh du
dZeXfXXYZminh ghi
gVZYYZabfminh gui
WXYZZZdffminh hoi
aaZYdYgYWminh khong
hhYYaWXaXminh la
cYZdYfYaYminh lo
lWiXXYabTminh mua
XYZYaaZaiminh nang
WbeYfZZaWminh nhan
WYfXcXeeWminh nhap
STYpXZYYkminh no
VgaYfZZbXminh phat
VXaaaZbbiminh se
XYZZYZabkminh so
geYYXYbcXminh tien
hXbgZYZaUminh tieu
YYWWffYYgminh tra
lWaZaXbbWminh va
aadiZaXaUminh vay
WfaZYZXZiminh vo
aYdXeYhXXminh voi
mWZYYbbbVminh vua
aZcfaZXaYminh xem
aaXZYjaZZminh xoa
bdZZWYZZgmini*
cXZZXZZahminimum
gYZZYZaabmins
aYTieUXXiminu*
aZUkfVXYcminus
YcZYYYZZjminus #
bbYXWZZZkminutes
WXaZZaabiminutes for
XaaagZZaYmisr*
XaaagZaaZmisread
cgZYXYYZemiss
bXdWfYWXfmiss*
cVYYhYYYfmissed
XcfYXYZZgmissing
UcXXfecbYmist*
YZaahZZaYmistyped
gXaaYaaaYmix
fYYYZZZbcmiền
fVaZWZZahml
kWbaWbaaWml $
WZaaaaZaiml .
ecXYUYfYemm
hbaaWaabUmm $
ecjWVUcVdmo
dhZZYZZaWmo $
fVWcXYeYemo .
cXlXYZWaamo @asking
dgYZXYZabmo @groceries
YZgZaZabXmo @school and books
eYgYaaYbWmo coi
ZgYYXZZbdmo cua
ZagaYYZaZmo lai
eVYYYaZbhmo quan
YZkYZZabWmo so
jbZZVXYZcmoc
hWaaYabaYmoc $
gWZZaaaabmoc chau
YZZZZZZZimode
ZZZZZaYZjmode .
YYdYYZaZhmodel
gWZadZZaYmodu*
gXZadZZaYmodule
eTYXbYYalmoi #
rZZZXYZZSmoi $
iXbaZZaaWmoi @car fuel and parts
XYcZXeYYfmoi @correcting
hZacXaaaUmoi @family
bgWYeWdaXmoi @giving money
YZZagYabZmoi @groceries
WbgXeeXZWmoi @receiving money
aaYdXYXagmoi @times and dates
chaaWYabWmoi @wages and income
fdbaXZaaVmoi ban
bXabXfbaYmoi bo
afacXYbbXmoi cai
VkaaXabbWmoi chuyen
bgZZYYZZbmoi co
fcaZYeaXVmoi di
WUYYgaYakmoi du
ffZabZZaTmoi dua
UWbcsaZYTmoi dung
fXYadabZWmoi ghi
WgaaZabbXmoi lanh
eZYaWXZgbmoi mua
aVWjVXeadmoi ngay
deaYTXdbbmoi nguoi
WkaaXaabWmoi nhan
XYkZXdZbXmoi nhat
WYZZlYZaZmoi phai
bWWbVYbammoi thang
WXZZYZbblmoi toi
VeZZXZYajmoi vo
edbYUaWYgmom
ZhYZYYZZdmom .
VeZaZaaadmom gave
WiaaZaaaXmom sent
TiYYVfZYfmomo
XhaaZZaaYmomo @refunds and paybacks
XhaaZZaaYmomo hoan
iWacZYaaXmoms
badUcWfXdmon
bbYZXZYagmon .
hWabYZabXmon bai
baZYaagaXmon mot
YahYZaabXmon mua
YYZZZaabgmonday #
XZYYbdZYimondays
YaYZZZZZimondays .
YeefaaWXWmone*
dpXWVYbaVmoney $
YSbjWbVedmoney .
aVccjZXWcmoney @asking
WiYYXgdYWmoney @refunds and paybacks
ZcXgZZaaYmoney @times and dates
XhYYXgcYWmoney back
kXYYYZabXmoney for
UkgYWYaaXmoney from
aZffZZXaXmoney go
XcXXhbXYemoney is
ZZXhaZaaZmoney this
gXZZZadaYmoney to
ZYXYjZabZmoney was
gbYYWYYZhmong
XgbbZaabXmong #
gXaacZaaWmonitor $
gXZZYdaaXmons*
fYZZYeZaXmonster
cbagWYbWZmont*
daafWYbXamonth
eiWWYYfaVmonth $
aaYhaaYZXmonth looking
dfUiVbcXWmonthly
YhZZXaabZmonthly income
XgZYaabbYmonthly pay
YZYjaaYZYmonthly summary
ZXaZZaabgmonths old
ZQZidZXYgmore
dWfacVWcamore .
YZaZZaaafmore @rent and housing
XWYbYZabkmore @times and dates
aXZYZaabfmore @work done for others
YYZYZaabhmore days
ZaXgaaabXmore on
aXZYZaabfmore shifts
VXUibYdZfmore than
egaUUbWWimorn*
ffYVUbXXimorning
agZZZabbVmorning $
gcaWWYYYimorning .
hTcecWXXcmort*
gTcdcWXXcmortgage
lXZZXaaaWmortgage $
fYZYXaYagmortgage .
hXYZXZZZgmosq*
hXZaYaaaYmosque
bYZZYZZZimosquito
XZZaZaaZimosquito bites
YYUmaZYabmost
ZZXhaaXbcmost .
XXTZcadchmot
iVaadZaaVmot $
iWYYWhaaXmot .
XZaYWZZdkmot @health and units
ZWZaXfYagmot cai
VYaaYaZbjmot chi
YYZYZaZajmot co
ZYaaYaZahmot gio
WXZYYZablmot ky
fcXZfWfYTmot lan
SXbZXaabomot lit
YYaaXZabgmot luong
YcXhVYXafmot ngay
dUYgWZXbgmot thang
agaZWZZYcmot to
bgaaYZaZXmoul*
gVZcYZaabmoun*
iXaaZZaaYmous*
fYaaZaaaYmouse
WeVZpVbXYmove
ZZZZiYaZYmove it
ZZaZhZZZYmove that
dYYYkYYaXmove the
cWYaaaXYjmove*
dWYabaXYhmoved
hYaaYaaaWmoved $
VXccaYZZjmoved to
hbaYZXZZZmovi*
haYZWYaacmovie
iVZaaZbaXmovie $
XgaaYaaaYmowed
hWaaYcaaYmower
gXaaYabbXmower $
ZjYYWdYYbmr
VkbWcaWWemrs
caZZhYZYYms
efYdXVWYfmu
faaaYZaaXmu $
haZbYVaYcmu bao
fXgXaYVWfmua
cYWYhWYZhmua #
bgWZgWaZWmua $
TYaYdXZammua .
gVYaXYabfmua an
fheYWWZZWmua ao
cVaaYZaahmua banh
iVaYZZZacmua bao
iXaaZZabXmua bia
jWZbYZbbYmua bo
fVYaXXabhmua ca
cciYVWYZdmua cai
fYgXZaabWmua cam
jVabZaabWmua cap
gXZaWabbbmua cat
fXabZaaaXmua cay
gXaaaaabWmua chai
jSbXcaaZYmua cho
cWZahaZbWmua chung
gVdZYaaaYmua co
iXZaZZaaXmua coc
hUYaWZabfmua con
ZYXgbbabXmua cuoi
aYZYZZaaimua da
jWYaYZZabmua dat
YXYaXgYZhmua dau
agabYabaVmua dep
aYZaZZYagmua di
XWabaaZagmua dien
hUjYXXYaZmua do
iYaaZZabWmua doi
cXcgYZZbWmua dong
gXaaZaabYmua ga
YXabZaaagmua gao
WZpYYaYbVmua gi
faZaYYaZbmua giay
YhdaXYabWmua gium
fTXZXfbbcmua hoa
YYZaXYZakmua hoc
XZdagYaaYmua hom
iWabZabbVmua iphone
fXaaZaabYmua keo
ZXYaXeZagmua kham
aaYZZaZagmua khong
eiYZWYabXmua lai
cgXZXZZabmua lan
XVaaZaaaimua laptop
XfZZYZabcmua ma
gYabWZZbamua moi
hWaaZZaaZmua mua
VhZfYZYZamua nay
ZaiYZaYbXmua nhung
cWZaWXaZlmua noi
fYaaYiZWXmua nua
dVYaYYabgmua nuoc
cVdZgYWZdmua o
XZaaZaaafmua pho
ibYaXZZaZmua qua
gYdZYZbbWmua quat
hVYZYZabemua rau
jXaaXaabVmua sale
VXiYbZaZdmua sam
dWYaWaabfmua ship
gXaaZZabXmua sim
deYZVZYXimua sua
hYaaZZabVmua tai
jVZbZZbbVmua tang
gaZaWZaaamua them
XXfZZYaZfmua thuc
gWZaYYaZdmua tien
XXYZZaaajmua to
ZYZbWZbahmua tra
hVaZYYaZcmua trai
bWZaYYbafmua trung
iXZaZZbbWmua tui
fVeZcdZZUmua vang
cZXYWeYagmua ve
gXaaZaaaXmua vit
YYZZYaZbimua vo
fYZZdaaaWmua vot
gXZaZaaaXmua xoi
VWZakYbXdmuc
iVaaWZabamuc #
aYYXdYXZkmuc $
cWWfeWeVbmuc .
YZZajYaZYmuc @giving money
YZZYheZaWmuc @meals and snacks
YaaZhaZaYmuc @savings and investments
YZZYhaabYmuc an
WYbZXYacjmuc ca
WYeYgYfZXmuc cho
YZfZhYZZXmuc choi
YYgYgZZaXmuc giao
YYZZhaabYmuc huong
YgbbWbabVmuc kho
jWaaXZbbWmuc may
aZXfYZgaWmuc nao
aaZagZZZYmuc thiet
UXaYWZbbqmuc tieu
ZVVpYZUafmuch
YYXeXYYZkmuch .
aYXgbaZbYmuch came
ZZTnbbXbWmuch did
abZkaaWbUmuch do
YaZZXaYbhmuch for
aaYhaaYbWmuch has
YZUgabXbdmuch have
ZaVjbaZbWmuch i
ZZYbXaYaimuch is
baYgaaYaYmuch money
caWhZaYaYmuch on
ZaYgaaZbXmuch went
fXYWdWXYkmui
hVZZXYZagmui #
WYaZZaZbimui .
beZWbbbVcmum
icZaWZabVmum $
ajXYaXXYfmum .
VheaZZabWmum gave
ZYYaaZbbgmum hasnt
WhaaZaaaXmum sent
WgZaaaabXmum transferred
gZYZWdaZZmums
dfXYcVgXWmun
WhaaYZabYmun cua
QcecdZYZemung #
YecYdcaaUmung $
iZYeeXZaSmung cuoi
iVaaZYbbZmung dam
YYZZYaaahmung nam
hVaaYcaaXmung nha
XiaZYYbbYmung qua
ebaaWeaaUmung tho
ZkaaXZabVmung tuoi
eXXXdXZagmuoi
cUaZfYaZcmuoi $
cfaWYXdYamuon
bgYYeYZbVmuon #
oVYYVZYaemuon $
WfbZbcYZYmuon .
ViaaaaZaXmuon ban
WZaZaaXbhmuon de
ZaYbaZiZXmuon ghi
cgaaZaYaVmuon me
TWZbYaabnmuon mua
XegYZZYbXmuon tien
gbaZYZabVmuon xe
YZaXaahbXmuon xem
YYaaZaZagmuon xiu
fcXZZbYYbmuse*
gWaacZZaXmuseum $
ZZZaXYabhmuseum is
gWXXdXYYgmusi*
gWXYdYYYhmusic
YZZZYZZZjmusic .
XYYYcYfZfmust
kWaZYaaaXmut
bVYZeZaaemuối
TVcZXYgcimuốn
bdcbVYZYemy
acdbXXXYgmy #
aiYYWcZYamy $
hYZZdZYaWmy .
UcZgXdcXYmy @asking
XfXdXXZagmy @car fuel and parts
WgYZXXZaimy @clothes and shoes
YYZZhcZYbmy @correcting
YZgXZbiXWmy @deleting
abhXYXZacmy @drinks
dcWYVdbadmy @family
aaVaUcbedmy @friends and flatmates
VhZZYcaabmy @games music and films
WgZWbdXZemy @gifts and occasions
abdhXbaWUmy @giving money
YXZZXaaammy @health and units
YbZZXZZZkmy @household things
aUbdcWdXfmy @insurance taxes and fees
hXYfaZYaWmy @loans and debts
XedaVbZXemy @people and firms that pay
bWXWbYeZhmy @people one pays
ahceXYWZYmy @receiving money
bYhbVaZWdmy @refunds and paybacks
gcccZXXYYmy @savings and investments
XagdUdYcXmy @times and dates
WgaaZaabYmy @tools and materials
XicXWYZadmy @transport
UifaadaWVmy @wages and income
ZXYcXaZZjmy @wishing and planning
ZfWcXXYaemy @work done for others
cdeYWWXXhmy account
XaYYaZcbfmy accountant
gWZaYaeaXmy assistant
ZaXfaaZbYmy average
ccYZYYZYimy back
XXYZiZafXmy bad
aZYgaaYaZmy balance
YXWhaaYadmy best
UeZZZZaagmy bike
UgbYdXaZdmy birthday
ZfWZXdYZfmy boss
YYYdYaZagmy budget
YZYZYbZbhmy calendar
XjaZXZabXmy cut
gaXaYWYdcmy daughter
ViaaZaaaXmy deposit
WXZYbaabimy diet
ZaYZYZcZgmy email
ZaaaYaYZgmy english
ZabZaYhZYmy entries
aWaaZaaagmy essay
YXaaaaaagmy exam
XXhdZabZXmy expenses
fXYeaaZaXmy family
YYZZaaaahmy feet
cYZZZaZZfmy fingers
YYZaYaaagmy goal
ibZaYYabVmy half
WgaaaaaaXmy hand
WjdeXYWaXmy income
gXaaXabbZmy insurance
YZZZaZZZhmy knees
ZgaYZZabamy laptop
ZWiUWfYebmy last
YYaaYaaagmy limit
gaXeZZaaWmy little
gYaZaZabYmy loan
YZZaZZZjYmy mind
XgXdZZdZWmy month
adYYYXfYdmy mum
XgaaaaaaXmy my
YYZaXZcYjmy name
YZaaXaaagmy number
VjZdZYaZZmy old
jYYcZXZZYmy own
lVaaaYaaXmy part
YZaaYaYYimy password
cfVdZXZaamy pay
WjZaXaabXmy paycheck
fUccacXXamy pham
YYaaaaaagmy photo
bYaZYaZZgmy pin
iWZZZabbXmy room
faZZbZaaXmy round
QhWbdfcZXmy salary
afXeVZZZcmy savings
YZaaXaaafmy seat
gdZYaZZaWmy share
TjYZYaaadmy shift
YYZhZdbZWmy spending
ZWdgYYYacmy tax
WhZaZabbYmy tenant
XgaaZabbXmy the
agZaYZbbWmy ticket
XgZaXYaaemy train
ZagaaZZZYmy transactions
chZZYZZaXmy turn
XjYZbaaaWmy wage
cWZZZYaahmy wallet
YYXhaZZacmy week
ZZaaXaaagmy weight
eWWbUcZedmyse*
fWXbUbZfcmyself
XUaYebbbemà
gXaaaabaXmài
ffaZUZZYbmái
cXYZcXZZimã
gbYYbbYYYmì
fZaZYZZZbmóng
XYaaZaaagmù
bbXhWYYZcmùa
VUdbdbZZfmùng
gXZZdZZaXmăng
gZacYXaZamũ
aeVYZbZZfmưa
gbZcXaYaXmướn
ZgYcXZdcVmạ
dVbXdYaaemạng
kSbbXXcZcmất
VVghVaZZdmấy
XbYYeXdWgmật
ZXZcZZYZimắc
fXYYbXZagmắt
cfaYVYYadmặt
fXZdYdZYZmẻ
iYaZXaaaYmềm
XXYYZZZdkmệt
VVZZeZaajmốt
dcXdTYbaemỗi
gWaaYaaaamộc
YaVZbabbemột
ZYiYWXcZdmở
hYYZYZaabmỡ
RVcbjZcWfmục
gXZbdXZZZmụn
WhabbaZaXmủ
WWYfVZfZhmức
kdaXbXYYXn
gZZaWaaaan #
gYbbYZbbXn @drinks
gXaaYaaaYn @groceries
gWaaYZbbYn @meals and snacks
fZaaYaaaYn @refunds and paybacks
kWaaXZaaXn a
jXZZdYaZVna $
XYYecXXlWnah
ZaYeXZYhYnah .
aaaaYZafZnah dont
gZXdWbZaanail
fZXXeYZaanails
hYaaXabbXnails $
aZdhUWXWgnam
cbUeUXXXpnam #
miYWWYZaUnam $
aWegXWZYdnam .
YgZbYaabYnam @asking
ZdddUdYYYnam @giving money
XXZaZaabgnam @groceries
egYXYZaaYnam @loans and debts
WcYYYZgZfnam @times and dates
eUdXZYaagnam @wishing and planning
WVeZaZaZjnam chua
aYZfZaaaZnam cong
ZgZaZZbbWnam di
aYXgZaabZnam hoc
XcZYYZZajnam moi
gVaZaaabYnam muon
WUhmXXXaanam nay
XbfgaZZaUnam ngoai
WaYcaaZagnam ni
WXYYZZbamnam roi
VideXXZaYnam tra
kVZZZaabXnam vay
iVZcYaabWnam vien
aVXYYcbXmname
XYYYecYZhname .
YYZZZZaahname*
YYZZZaaahnames
YYaZZZaahnames .
XgaaZaabYnan gave
WgaaZaaaYnan slipped
XgeZZZYbXnana
ebWYUacXinang
XUZYYZfZlnang #
ieaZYZaaTnang $
gYaaXaaaYnanh
gYaaXaaaZnanh $
jXabXYabXnann*
jXabXYabXnanny
kUabYYabYnanny salary
TPlhTWkYcnao
TUddYVmXfnao .
aahYZZZaYnao ay
aahXaaYaXnao chua
YYgYXYWfdnao co
ZZYXZalZYnao de
ZbiYaZZaXnao di
ZZjXaZabWnao dong
aahYYfYYXnao ghi
aafZYYYacnao la
YZdfYZWZcnao minh
bbiYZZWaXnao ten
bYgYaaZaYnao thang
ZYgXYZhaWnao the
YXZeZZYafnao tra
YYlXYaYaZnao tren
XYgVXZgadnao vay
mVddUbYWXnap
jVaaYZaaZnap #
jWaaXZaaYnap $
dTYfbdYYbnap game
gXaaaabaYnap lien
iXZaYZabXnap the
gXbbXaaaYnap them
gYaaYZbaXnappies $
jXZaYZaaYnasi
gYaaZZaaZnasi lemak
ZjbZWWVYhnau
XfZcZaaaXnau @gifts and occasions
WheZYZbbXnau @meals and snacks
WhYeYZabXnau co
ZaZabYagYnaw
WiUXcXXYknay #
kkTRVYbacnay $
XVigYdUYbnay .
XZaageaXYnay @correcting
edfeWVcZTnay @giving money
aXhVXfcZYnay @groceries
eYagXaZZXnay @meals and snacks
XZaaZZbafnay @people and firms that pay
WbWaYXeainay @times and dates
XhYeYZabXnay @wages and income
YYaYaaaainay @weather and sport results
WVYbXYeaknay @wishing and planning
ZhYaaaZbXnay @work done for others
ZaUcaaaafnay am
kdXfUYZZWnay an
UfffXYWZbnay ban
WiWcYZYafnay bao
aYYYXfZaenay bi
bfYfWXbbVnay ca
XYZaZaZainay chac
UfWgYZaabnay chay
VTbbeWXamnay chi
WhZaaaabXnay chia
WYhWgYZabnay chua
WWhhcXdWWnay co
gXWiXYYaanay con
XXXiYaZaenay cong
XeZgZaZaWnay dc
aWadWWZgfnay di
VeXdXZdacnay duoc
bWgWeedXTnay ghi
gWaaZabbXnay giay
ZZeYYdXgWnay gio
YZcdZYZgXnay giup
YZWiaZbbWnay het
UXaZaaaajnay hop
cZXWbYcYinay khong
WiYfZaZbUnay kiem
fddeeVWZRnay la
TZWeYebZhnay lam
XgaZXZZZenay lo
YXXlaaabWnay loi
WgWhYZbbWnay luong
YYWdaYgbZnay may
hUedWYZaZnay minh
VfYbhZabUnay moi
fUbXWcZaenay mua
gWYZWYaganay nha
WgYeXeZaVnay nhan
baXfZgXXYnay nhap
fYXbZZZacnay nhieu
ZYZZhZfZVnay noi
YYaZZaaagnay nong
XXZcYabbgnay ong
YYXXeZYbgnay sang
ZaViaaYbZnay so
YXZffabbWnay tang
gYgbYaVbXnay the
ShVceYZadnay thu
kVgfWYabPnay tieu
bZXjYZZbXnay ton
XeYgZZabWnay tong
mVXZbZaaZnay tra
YXZaZaZbinay trong
fXXhYZZbWnay tru
gZYYYbbaXnay trung
XfadYaabXnay vo
YYcmZYbaTnay xai
cYZaZfaaXnay xoa
WXYZhbabbnd .
jVabYZbbWnd hand
WgaaYaabXnd place
cdXWYaaXhne
ZcXWaWcYkne .
aXZaYYaZinear*
bYZaYZaZinearly
VYZdnWfYTnece*
VYaelXfXUnecessities
XZcXjYeYWnecessities .
YZZZhZbaXnecessity
hXaaYZaaYneck
gXaaZZaaZneck*
gWaaZaaaZnecklace
YVYYZagecneed
VYZZYZYanneed #
ZbYZaZkXWneed help
hZWZZcVbcneed*
idYYaWYeTneeded
hVadYYZZbneedles
gXaaZZaaYneedles $
VXZZXfZYlneeds
XYaZZZaahneeds #
YYaaZaZahneeds a
ZgYcWbXYdneig*
ZgZYXaZZdneighbours
hZaYgdYYRnem
faZaeYaaUnem #
hXaaYZaaZnem $
aSWWihZXfnen
aWaajXZaZnen $
YYabYgbaYnen @deleting
WdZZVeeYcnen @refunds and paybacks
XYabZgbbYnen bo
WaabXZabgnen khong
WZZbVYZbmnen mua
XXabgabbXnen thanh
YgaaXcaaYnen tra
YYZbZhbaXnen xoa
hWaaXZaabnep
gYZZYaaaaneph*
fWaaabaaYnephews
cdYgacWXWnet
YZXhZaaaZnet for
gcXYdbXWbnetf*
gcXYdaWXbnetflix
gXabZZaaYnetflix $
gXZaYaZYdnetflix .
UWYaXZebmneu
WYaZZaXbkneu chi
XaZWaaZbhneu mua
bYVVUiVmdneve*
bXVWVjWhdnever
gXaaaYbZZnever again
YfZaYeaYXnever happened
ZaZZYXZmXnever mind
XWaaZdaZgnever paid
jYZXZYbWdnew
gXaaZaaaXnew $
kVaaYZabWnew @clothes and shoes
kVZaXYZaanew @household things
fYaaZaabYnew @medicine and doctors
VgYZYZZafnew @people and firms that pay
XhaaXZabZnew @receiving money
iVZZXZZbcnew @rent and housing
hWaaYabbXnew flat
XhaaYZabZnew income
XYZaZaYajnew messages
iVaaXdaaWnew one
hXaaZZabXnew ones
fcaaYZaaXnews*
gcaZYZaaXnewspaper
ZXXSYZcflnext
ajZaXYaaVnext door
VXYXeaabjnext month
aVWXXdZblnext week
YZYYZabagnext year
bcYYVZYZkng
YWaaZaZahng @family
YWaaZaZahng ma
YXaZYZabhng ta
YYaZZZZaing yeu
geZZWXeZVnga
gXbYXabbangai
jWYYWYYahngam
ZeYaWWeWhngan
hWZZfXdYVngan $
agZZYYYadngan @family
ViaaZbabWngan @giving money
bfcYTWeYdngan hang
ZbZXZZZbgngan mot
XZaYYaZbingan roi
TTWgXYgZlngan sach
eWYXbYYYkngan*
eWZXZYZYkngang
XYaYcaZZgngang #
cXZZYYaZgngang .
YYZZYZaaingap
WYdZgbaVcngay
gjWXSeacUngay $
VaTcicZUhngay .
ZXYZfZfbYngay ban
ZaWWZaabingay bao
WiZZXabbZngay cong
gWZccZabWngay cua
YZcYYaZbgngay cuoi
ZfZYYafaXngay duoc
XYeWhcZaWngay hom
XgWaWbabfngay la
dXdcUYYaengay le
VYYZYabbkngay lien
YZXcYaZZingay mai
VWZZXabcmngay mot
XZZZiabbYngay mua
WfbYddZaUngay mung
YXhdXXbZcngay nao
XWaYWaZZpngay nua
UVjlUYZZcngay qua
XYYYZZbbjngay roi
WcYYXZaakngay thu
ZaXiaaYbXngay thuong
aVcVfaXZgnghe
XZZaYaaahnghe #
VVaWebXdhnghe .
YZYYgZabanghe con
hWaaXaabYnghe littmann
WXaZXaabjnghe noi
XYZZZaabgnghe xong
YWWagddVcnghe*
SZZVjfeWanghen
TbaVidfWYnghen .
hXXdWXZZgngheo
dZUWWhUfgnghi
gYbbXabbWnghi $
XXaZZaaajnghi .
faZZYZaYbnghi @times and dates
afUWaZiWbnghi*
caXXVYiZenghia
ZYacZZfZYnghich
bgaYXdZaWnghiem
gXaaZaabYnghiem mau
cgYWcYYZcnghiep
jZaZYZaaWnghiep $
XVXbfcfYanghin
WZZaYZaajnghin @health and units
WZZaYZaainghin buoc
fZXcWXYZhngo
ZcedTaWZfngoa*
ZcfdTaWZdngoai
gVYZZabacngoai #
biXXXXZZdngoai $
YbicZYZaWngoai .
VXaaZZbaingoai @car fuel and parts
bhYZZZabWngoai cho
hUZZXfaXbngoai con
YhZZZZaaXngoai dui
YfYeaaZaWngoai duoc
TWZaZZbbnngoai kia
hWYaZcbbWngoai mua
YWaaaaaafngoai troi
XcYYYZYZmngoan
gYXYVYYakngoi
cWZZYaaafngoi #
daUkUWWXjngon
fXZYYZZYhngon .
YaYhaaabWngon @asking
ZaZgaaaaWngon bao
YZaZYaZZingon ngu
gZYYUbYZhngot
hTaaWcZZdngot $
dbaaUXWWongu
ZgZaXaaaZngu #
VXdbXYZZlngu .
YWZZZbYbjngu duoc
WZaZYZaYkngu ngon
hXaaZabaWngu nha
fbcYWcXYbngua
hWabZZbbWngua dai
YYYYYYYoZngun*
YYYYYYYoYngung
bcXVeabZbnguo*
TcXZmWYZdnguoc
WWaanZZaYnguoc .
XZabiYbaXnguoc so
cdYVbacZbnguoi
gbbaXaabVnguoi #
gcabfYZbNnguoi $
gYXZaVXdfnguoi .
XYaYYeZbgnguoi bao
XgbaZaabXnguoi duoc
gXabYabbXnguoi lon
YXbaWaabinguoi ma
fXaaYZeaXnguoi mot
WjZbbZZaXnguoi mua
hXaaYZabYnguoi ngheo
bdXZTfcZcnguoi ta
YhZbYYbbXnguoi thue
YXaaXZZZlnguoi toi
ZaaafaaaVnguoi x
ZZYZYagbbnguoi xem
aeYYXYXahnguoi yeu
gdZZZaZaVnguyen $
gXdZaYaaYnguyen lieu
VaYahYZadngược
aaXgaaZbXngốn
hWZYXZZbdngồi
fVaYYZYZingủ
XZaaZaaZgngữ
acXYdbVdcnha
XgYbWYYagnha #
hbWVYcZXfnha $
bYVYdbWhanha .
XfaaXdaZYnha bac
YgaaeZabTnha cho
VeZZVeZaenha chu
XaggZYZZWnha chua
TfaYfXYYgnha co
VgaZfZZaYnha con
XgaaYabaZnha dua
WYaaZZbainha e
iWXcRbWfcnha em
WgaaXcbaYnha gai
eeeZZZYZUnha hang
VhaaYabaZnha khach
ZfaZXZaZdnha khoa
eaZahYZYVnha khong
XZaZfZZacnha la
WeZZWZaZhnha ma
XYaZdYaagnha me
gXZaYdbaWnha mua
deabYZbaUnha nghi
eYZbYZZgXnha noi
WgZZYYaacnha nuoc
YWZZZeaYhnha ong
ZZaaZZaZfnha qua
XdZYUXaamnha so
iXYUacbaanha thang
YYaafaaaYnha thanh
WiYbYabbXnha thu
cYYgYcaYXnha toi
TjYdWeaaWnha tra
gXdZZZbaXnha tre
hbaYXaaaWnha tro
XWYgYabbdnha tu
XXZYZaabjnha tui
bYVWVZeWpnhac
XbaaZYaagnhac #
gXaaaaabXnhac $
YZYZaaZahnhac .
YYYZaaabgnhac anh
XZZZaZabgnhac dong
VWYaZZabnnhac minh
ZaZYYaabgnhac ngay
YaYaZYYZjnhac nho
VYZaZaabinhac nop
XaaaYaaafnhac t
YaaaZaYagnhac toi
ZZYYaaaagnhac tui
SUWWlebhYnham
YZaajWYWcnham $
caZalbWUXnham .
abaYjYZYYnham ngay
ZZaakYaXXnham roi
YYaaegXYYnham so
baaaYYgYanham thi
aabbXhYWanham xoa
TfXWeXZZjnhan $
VfYZWdaaenhan .
aaYaaZYafnhan @wishing and planning
YaYaaZYahnhan chua
UiaaZabbXnhan coc
hUaaWbabbnhan cong
UlaaXabbWnhan cua
jSYYdYZZenhan cuoi
XYaaYiZbYnhan doi
XfaaZaabYnhan du
UefcWXXZfnhan duoc
pTYaYZaaXnhan hang
VhaZYdaZZnhan lai
SoXfdYZaTnhan luong
oSaaYabbWnhan phong
WiaZYabbXnhan roi
hVaYgabbUnhan tho
VkiXXZZaVnhan tien
jTYZWcdaanhan vien
gaWZaZfXZnhan*
fXaZYcZabnhang
fYaaaaabXnhang tram
ebWabWfXZnhanh
XZcZZdgcRnhap
hScgTjYaTnhap #
dkfWRcUYbnhap $
VUZZdcciWnhap .
aYZafaaaXnhap ao
eXZgYdZYZnhap di
addXbWUYinhap giup
hTdfbWaYWnhap hang
gWeYZYabYnhap hoa
gXZaYaabYnhap hoc
WjYZXdabYnhap hom
baYYZZgaYnhap khoan
ZYdXYdfZYnhap luong
YZaZZjXbXnhap nham
aaWZaZgbYnhap nhieu
YYcZZZhZZnhap o
XYZZdcgYXnhap sai
ZdhbcVXaWnhap thang
YZaafZabYnhap thanh
WlZZWaabZnhap them
VlWYhYXZYnhap thu
ZaeXYZhZXnhap tien
XceUdccYXnhap tu
aabidYVWYnhat
aScjXbaXbnhat .
WlZXWZYadnhat duoc
YgZcYaZbXnhat kiem
YZciXZUadnhat la
bZXZYZabgnhat minh
VgeaYZbbXnhat nha
iYaaVaaZZnhat phan
eVaaYabbcnhat sep
aXbiWYZZcnhat thang
VXaajaabYnhat tien
ZbXhZaYaZnhat vao
dWXbYfcVdnhau
VaZYZYabknhau #
laZZWWZYcnhau $
dUYYecbYcnhau .
YeZXZYgbYnhau cho
hWfYaZZaXnhau voi
hWaZWYaafnhay
aVTUhcZicnhe
aUUUgcZjdnhe .
VXaahdaaXnhen
VcYfYZaaenhet
XakcXYZXanhi
egYZXZaaXnhi $
SUmfXWbZenhi .
aZhZaZZaYnhi xem
YTamWYaadnhie*
YZZYZeYZgnhien
hVaYXYZahnhiet
iYbZZZaaWnhiet $
YYaZXaZaknhiet do
VUamXZbadnhieu
UVWnYbZbenhieu .
aZXfaaZbYnhieu ?
ZZZgaaabWnhieu a
aaXhaaYbWnhieu hon
bbcWZWiaWnhieu khoan
abZYaafaXnhieu mon
aaUmabWbYnhieu nhat
ZZVjaZabZnhieu roi
XXciYaWadnhieu tien
YZXgaaabXnhieu trong
ZZYfabZbYnhieu tu
ZYfeZZXaZnhieu vay
VUXcffWXinhin
bXaZXdZZgnhin .
XYaaZaabfnhin an
WWYaYaaannhip
XYZaYaaZknhip tim
WWWpYYZZcnhiu
XWXnYYZadnhiu .
VVbiYaZbdnhiêu
bXWgYYdYcnhiều
jVabXabbWnho #
hZYagYaZUnho $
ZXgXecXYanho .
abZYZZZZgnho @family
abYZZYZZgnho @giving money
iXaaYabbWnho mat
ebXZXXZbfnho mua
YZZZZZaZinho nha
jWZaXcaaWnho rang
faZaZZbaWnho trong
YeacbVbWdnhom
WYYgYYfZenhom .
gWaZYfaaWnhon
gWbbabWeVnhot
iUZZecaZVnhot $
cWZaXZbbgnhot .
VZVVaaeXonhu
XYaaaaZagnhu @groceries
fYaZZaabYnhu @times and dates
YYaZZZabhnhu cai
hZaZZaZbWnhu moi
aaYZaahaXnhu the
kUZZdWaZZnhua
gWaafXaaWnhua #
iXabXZaaYnhua $
TgWcccZZbnhua*
TgWcccZZbnhuan
UiZbddZZUnhuan but
ZYYYXgYYinhuc
ZWlWZZeYXnhun*
ZWlWZZeYXnhung
jWXbWYZaenhung $
YXfbbZbaXnhung @asking
ZZhaYdXZYnhung @deleting
YdfZYZZaYnhung @giving money
aZgXaZaaYnhung ai
ZafZZZZbZnhung chi
WYkWYdeaVnhung gi
ZZgZaaZaYnhung hom
ZZjXZcXaYnhung khoan
ZYkYaZYbYnhung lan
ZahZZaYbYnhung mon
cgeYWXYZanhuo*
gdeZXYZaVnhuom
gXaaZabaYnhuom toc
VgaZYZbabnhuong
VfXbabaZbnhuận
fbYZVVZcgnhá
iVYXadYZcnhân
eXXYfbXfXnhé
XjZZYcZaWnhì
ZZYeZZZZfnhìu
XYXYaacZjnhư
fcaaYZabWnhạc
YccmXZUZYnhất
XVYYldaeTnhầm
jYZZWYaacnhẫn
faacbbXXXnhậu
TVXYZbeYonhắc
WhaYYaZbbnhặt
WXhcYYaacnhỉ
YYZaZaaainhịp
XVeXdYYYknhớ
gVaYabYdZnhớt
cgYaYaabVnhờ
aZZZZaZZgnhức
dYiVXYeaVnhững
fWaacYaaZnhựa
acddXZbVani
bhYYYZabYni $
aZWfaaabYni @giving money
WdZZXYYYmnice
ZZZZZZZZhnice .
WYaaYZbahnice but
ZZaaZYZZinice one
bWZaXabagniem
gXZaYaabYnieng rang
eYgZXYaaYnieu
eebZbZUXbnigh*
feZZaZVXcnight
hgWYXYbbWnight $
beYbTaXZinight .
fYbYXdZaYnight i
WgaaZabbXnight shift
edXZeZaaTnights $
XWaZZaabinil
YYZZZaaagnil .
jYaaYZaZXnitr*
YZYdUZafeno
bfeUWcXWfno #
YlYVjWXUcno $
XfUUXbajfno .
XfZZcdZYWno @giving money
aaXnaaYZUno ai
fXXfaaYaYno ba
aaZhYfYYTno bao
mVaZXYZXeno binh
hWcaZZZbXno chi
igZZXaZZTno cho
XXZaYdaYino chua
gXYZZafZYno co
XiaZYZfZWno cu
YYcYZcfaYno cua
YZaaYYZlWno dont
XjaZcZZZVno dua
XgaZYadaWno duoc
fWZfZaZZYno em
YZZaXfYgYno ghi
XYZcZZZZino het
iVZaaaaaYno hung
YZaagaaYXno it
gYYaYYfZXno k
ZaaaYYZiXno leave
YZaaYZaagno lift
hYZbaYaZXno lop
XTaZXabbmno luong
UTVpXYaXlno minh
lUZZaaaaXno nam
abZZYYZiXno need
aYaWYaZakno ngan
XXZXdWXjfno no
XZZaaYZahno ra
XhZaXgaZXno show
ZaaaYZZjXno stop
ZZaaXZZfbno thanks
bUdXfZXdcno the
baXkaaYYVno tien
cbZZfdZZUno tra
YYZbZaaZgno tuan
cYZZZdYfWno wait
XZZaYaZajno way
XbYZXbZYknobo*
YcYZXaYYknobody
XYaaZZaahnobody @wishing and planning
XYaaZaaahnobody wants
ZZWXcWddgnoi
bdYZhYXXbnoi #
gbYXZXdYcnoi $
UVXWXcdgjnoi .
ZZZZhZdYXnoi @correcting
YaeZWZZZgnoi @family
XfZZXZbZdnoi @giving money
YXZZYaeZhnoi @times and dates
fXaacaaaVnoi ap
ZaaaZahaXnoi bang
gYbaXaZaZnoi chien
TkZacZcZVnoi cho
aaabXZYhXnoi choi
faYZXfYYbnoi com
WiaaYZbbXnoi dien
XfbbZZabYnoi li
ZYaZaZaZgnoi luc
WdZagZaaWnoi mi
XYaagZYYfnoi nham
jWbbXZaZYnoi that
cXZhYYZZcnoi tien
eeXXVXXehnon
hXbaZZbaXnon $
dhXdUXXYenong
dVaYZZaahnong #
WiaaYabaXnong $
YYaYZaaafnong .
YYaYaZZahnong nhu
fVZYcbZZcnood*
fVZYcbZZcnoodles
WhYYYZaadnoon
XgYYYZaadnoon .
iXcWaWXZfnop
YaZWaaZbhnop bao
hWZZYabbZnop lai
jWaadZaaUnop phat
fbaZYZaaWnop quy
hTZZXZbbenop tien
YZZaZaZafnop to
XXYYecXjWnope
XYaaiZaYYnope $
baYgaaYaYnorm*
baYgZaYaYnormal
hXZaZZaZZnose
WYXTkZaiZnot
QYaaraaYXnot #
VhYYgXYXenot $
ZZaahZZZXnot dollars
YaaagaZZYnot euros
ZaZaXZYkXnot now
YYeYXYbYhnot paid
VXbbXZbYlnot paying
aaaZZZagYnot save
YaZagZaaYnot shopping
aaabXYahYnot that
ZaZYbZYfYnot this
XZYZkYbZYnot today
baYZbZZfYnot what
aaZZYZZhYnot yet
jZZWhXZXWnote
kXZaXZbbXnote $
jWYadYZZXnote lai
gZZZYZdaXnote*
cZdWVZWicnoth*
cZdVVZWicnothing
cYaXXcXhbnothing .
cXXYWYZYnnoti*
YZZZYZZYknotifications
ZZaaZZZYinotifications .
fagacXXXXnove*
aehbWYYYZnovember
eYYZfZaaXnovembers
cYXWaXYidnow
XZYYbaZZinow #
YZbVWabhcnow .
XZaaXaaahnow crazy
XYZagaZdYnow i
fYYYYZYZhnow on
gYZYgYaZWnow so
hYaaVbbbXnow was
YYZaYaaahnr
fXaaXZhZVntn
hbXXWZZafnu
ZgZaZZabXnu $
ZWTWZfWkfnua
pXbZVXbYYnua $
ZSVZTfZnfnua .
fWXYeZdfUnua @asking
XXZZYhZZdnua @deleting
XaaaYXZianua @feelings and greetings
XYYYZabbjnua @gifts and occasions
YUXXddYcinua @giving money
gWbadZaZXnua @health and units
WjXdXXZZenua @times and dates
ZaZaXgZeXnua bo
aaaaaaZfWnua cam
kWbaXaaaWnua can
aYaYZaZafnua co
XYXdZZaagnua cuoi
YdYeYYWiWnua dau
jXbZYZaZYnua ky
XYaZXZZaknua la
aWaZZaaahnua lanh
geZZYWZYcnua ne
ZXaZYabahnua tet
ZjYbYYbaWnua thang
XYbahZbaYnua thanh
XYZZZaZajnua thi
VkabYYbbWnua tien
XgZaaaaZXnua toi
YZabZkaXXnua xoa
ZZZZaaZbfnudg*
ZZYaaZZafnudge
cWTdbaWcinumb*
eWWVVcYeknumber
fYXXWcZXinumber #
dYZYYZYfdnumber .
YZaaXaaahnumber @asking
YZaaXaaahnumber is
WbWhgXZYbnumbers
ZZYfdZaaXnumbers .
fbWacaZYanuoc $
cdaccVYYanuoc .
YXbaYZbagnuoc bien
UhZaYZaadnuoc cho
aeaZebYYUnuoc da
XhaaYaaaYnuoc ho
gWaaXYaZenuoc hoa
gXaaYZaaZnuoc leo
WZZZYYahenuoc lon
kWaaXZbaWnuoc mia
faYZUbZZenuoc ngot
XcZgZZabWnuoc phong
fWaafYZaXnuoc suoi
hWYXZZbbdnuoc thang
VeZZZaZagnuoc tu
bdbjVWWYbnuoi
YYagZaaaZnuoi #
UhYeYZZabnuoi con
haaYWXZZdnuon*
haaYWXZZdnuong
hXaaYZaaYnuong $
dccYVWZZgnurs*
WeYZYZabfnurse
gbcZWXZZbnursery
gXZaZaaaYnursery $
hWYYWYXgenut
dXaZXZaZgnuts
fYaaYaaaYnuts $
caYgYYYZbnuôi
ZZZaYXZkYnvm
ZaZaZYZhZnvm .
XfaZXYZZfny
XTgeVZeZcnào
gXaaZaaaXnâng
UWfXjfXbVnãy
ccYYaXbYfnè
ZZUVYdeeenó
fbZZXYZZdnóng
ZYcgWYXYgnăm
jXbdXZZYWnạp
XgZaaaabYnậu
dVZZcZaabnằm
VWaZZZeajnặng
hWaaZaaaWnệm
ehZZVYZZZnốt
WYZeWXYfhnổi
XYaaZZbagnở
ZZbgZWaWenợ
gWaaZaaaYnụ
aYVYXdXgfnữa
cbaRaWhbco
cTZalYYXco $
gWZaXZYYjo .
XYYYdZXefo @asking
YYaagZYfXo @correcting
gYabYXZabo @cosmetics and hair
dffZUXZaZo @meals and snacks
ZZiYUYXaho @shops and brands
efaaVYZaZo banh
jWbZXZfaVo cho
WXbWWarWbo dau
WWYYYadZlo day
dWaZXZaafo lai
VjaaYaaaXo my
gbaaWZZZYo nha
WbZaYZaaho que
iXYaaabbVo sieu
XVZbWZabno tiem
iWaaWaZabo to
iXabXZaaXo tram
ZbdWcXYYfoak
fcYXdXYYboc
cbgfeWUXWocto*
cbgedWVXWoctober
eXUaZZZWlof #
ZfYYUaXZkof $
kVaaYZaaXof @alcohol and going out
iXaaYZbaYof @clothes and shoes
gYaaXYaZcof @drinks
gXaaZaaaaof @electronics
jWbXbWcZaof @family
edYeUXYZcof @groceries
XXZdZaaafof @health and units
gXaaXacaXof @household things
ZYaZZZaafof @repairs and services
YWdbdgUcWof @times and dates
XcYYcYZZhof @weather and sport results
bgZZWWfYcof a
ZZZhaZZaYof all
fWgbbbWVaof it
gXbjVVVZdof my
aWZYababgof overtime
YWaaZaaafof selling
XWaaZaaahof sleep
gXaaXeaaXof that
jWXYbWbZcof us
aYaaZaaZfof water
caRYbjWacoff
ibZYXXZaboff $
WWWbakWagoff .
hWYZYYaadoff @selling and takings
VXaaZZabkoff at
ZZaaYhaZYoff it
edYddWZZUoff me
fcZYXfZaVoff my
dYaZYYagYoff on
fXbbbYbbWoff so
ZgUZeebXWoff the
YYZaYgZacoff there
XaXYbXZYnoffe*
WWZZfaabfoffer
VUaaXZaZpoffered
XWZaYaaZloffered #
XVabYaaakoffered me
ffZZWYaZZoffering
gXaaZaaaYoffering $
agaXYbYZboffi*
bgbXYcYYaoffice
iVaaZaaaXoffice chair
eYYZZafaXoffl*
eYYYZagaXoffline
cYVWfXWidoh
XYaagYZfXoh @correcting
gXaaZaaaYoh @giving money
bTWabZVhhoi .
gbabYZaZXoi con
ZZZYZZZbhoi het
XhaaZaaaWoi nhan
lUYZUcZZeoil
nXaaWZaaVoil $
daTaYcbbcok
WfaaYZaacok $
cfWdZVWVjok .
YZaaYaXbhok for
gXZZaceZUok so
dYZZZZZYgokay
YZaZZZZYioke
YlVZYbYYcold
XXaYYaZbkold .
ZZaYYaYaiold @asking
WhaaZZaaaold @clothes and shoes
UhZZYdZZcold @electronics
ZgaaZZaZXold @friends and flatmates
WiZaYZaaaold @household things
XfaaZZaaYold @tools and materials
gVZadbZaXold one
hXaaYZabYold ones
YYgYYagZXolde*
ZZfZZYfZYolder
fYZZYaaaaolds
gXZZXZZaeoliv*
dgaaYXbaWom $
gXZeZZabXom tu
dZdVYVcWjon #
abaZfaaZWon $
XecZUWVggon .
ZZbiZZbYWon @asking
dUYcgYaacon @buying
hXXfZZaaVon @car fuel and parts
fXYZZaZadon @clothes and shoes
YYaZYaagbon @correcting
fYWdYZZabon @groceries
bXZZYaZahon @health and units
iXYdZaZaYon @household things
bXVkYYZZeon @meals and snacks
YYYiZaZabon @rent and housing
XXZcZaaafon @repairs and services
WfXdZaaaYon @savings and investments
jXZcZZaaVon @school and books
WdZbcWYYgon @selling and takings
eaeXaYVZdon @times and dates
XZYdZZZagon @transport
eiWcUXYacon a
gZZcZZaaXon books
bhZZYaaaWon call
gYYaaabbWon candles
YYZaYabYion con
fYaZaaaaXon detergent
ZZaaYZahYon dont
YYaaYaZbhon em
YZWhaaYbcon food
bYaXZZbafon lunch
gXZaYabbYon march
hebXVXaaZon monday
YYaaZaaYion nha
YZZaZaZagon page
ZZYiaaZbXon rent
bUZZcZbaeon sale
dYcWXcYXgon sunday
dYZZcXahXon that
ZahXacXbXon there
WgYacYaZbon thursday
bgZaYZaaWon top
YYhXgYYaYon tuesday
aZZXYZfbbonce
WcVXbciYconce .
ZWXUgiaaaone
YgZZYdaaXone #
hcYYcbYYWone $
YYbYZiWbcone .
XVdWhgaaVone @asking
XfaaYgZXZone @deleting
XZZZXbZZlone @drinks
bXeZgXZaXone @family
aXZZZcZZgone @groceries
gXYaYYebZone @receiving money
cbecUZYYeone @times and dates
gWZaYYZaeone at
ZZgXZZeaXone by
XYZZXaaZlone coffee
baZZXYaagone day
aZaaYfZYZone delete
XXYaieaaWone from
YYZafdZZYone in
bXZbgYabYone kid
cWXZbiYZaone of
ZZZZZgaaYone they
ZaZafXbaYone to
XYXYjcZdXone was
YZZZhZaaXone zero
eVlVagYVXones
iWaZZaabXones $
ZcjXWZYYbones .
eYgXYcYaXones @asking
aafXaaZbZones from
hYZZgXaaUong $
jXZYYZaaaong ban
YhaaYabaWong cho
WhabYabbYong chu
gWeZYZabXong dong
iZbaXYaZZong heo
jWaaXZaaXong hut
WfZZeeaYVong khach
hVZaeaZaWong nghe
YcZYYXYZkong noi
fceYSYYZeong nuoc
ZXYYYabbhong tao
YcYgXZZabong thau
fbZZXZaabonions
dgbcUVcYaonli*
efacTVcYbonline
naZaYYZbTonline $
VWfYXZeZhonline .
XZgXiZYUdonly
ZbVWfYZahonly #
daibcWWYVonly .
YhXcVdYaconly @asking
YVbWhacZconly @giving money
YXZZhZdbYonly @receiving money
YXYagZYZeonly @refunds and paybacks
YYiYYZaaconly @times and dates
YgZaXdabXonly had
ZZZZXaabhonly have
XZaafZcaYonly one
YZXYYbabionly spend
cYfYZZdaXonly the
ZVXXkfWdYoops
ZaaagZaZXoops #
YZaahZaYYoops $
hYaaXYZZdoops .
XYbahZaaXoops a
gcYZWYZZdop
gXaaZaaaYop lung
cefWWWWXiopen
cXZZZZZZhopen .
VdaZYYZZjopen*
XWZZZabaiopens
YYZaZabagopens at
gaZZaZaaYoper*
gWZabZaaXopera
UVdfZWkVeor
YYXXcZbahor #
YYfeXYhXWor @correcting
aaXfabZaYor down
YZgYYZiXXor not
ebeZUaWYforde*
dZcbVaYYgorder
dWYZZZaahorder #
ZXaaaZbagorder for
hWZaZaaaYorganist
feVbccYZUot
caTYdbbeZothe*
aaUZdbbdaother
fWZaeYaaXother half
WXaaYZaZmotp
jXZaYaaaXouch
kWZaYZaaXouch .
faacTXXZhour
ZYZZZaaagour @friends and flatmates
iWaZYabbXour half
XYaZZaaahour team
ZYZZYlVdZout
fhWYdbZYSout $
YWRhchVdcout .
fVfYcbbYVout @asking
ZYZZZhaaZout @feelings and greetings
lTaaaYbbXout @games music and films
fVedWXZZdout @times and dates
hXaaYZbbYout and
kTaaaYbbXout concert
bYaXTZafgout of
WXfadYZabout on
gWZaaZabZout show
UcXYVpadXout the
YaZaYYaaiout there
jVYZYZbbbout today
YceYWfaYZout with
aeYXVYYZkouts*
bfYYVYZYioutside
XYaaYZaZjoutside .
ZZaaXaaagoutside @weather and sport results
ZZaaXaaagoutside freezing
XageSaUdeover
XVgeYXYXhover $
bbYgbaYZXover @wishing and planning
bbYgbbYZXover budget
aiahTVZWcover*
VjaaZZbbXovercharged
XfaaaZabYovercharged me
gWaaaaaaYoverdraft
XbZZYaZagovernight
efZZZZaZXoverpaid
UhWeXZZaeovertime
WjaZZaaaXovertime $
aWZYababgovertime dead
YYdhZZbZXoverview
YYefZZZaYoverview of
ZUVlWaTYnowe
abXkbbVaWowe .
XYZcZaZafowe anna
gXZZZabbYowe her
gXaYaaabXowe him
XWZgZdXZeowe me
WWZdYZaahowe the
keWXcWcZUowed
fZYYeaZaXowed $
hbXZXXdbYowed .
VmaZZYbaWowed me
SWVkXXcYlowes
TUWkXYdZkowes me
hXWaYccXbown
aabYXYXfeox
gWaaYaaaaoz
ecWXTbYYkp
ZgXZVYZahp #
jWaaYZbbWp $
YZZaZZaagp .
fXaZZZYYfpa
jVeZaYaaVpack
jXZbXZbbWpack $
gdWXZYYYepack*
iUYZXZZaepackage
jVZaYaaaZpackage $
gaZaYaaaXpacks
fYaaYaaaYpacks $
jVZZcYaaXpad
gXZZcZaaYpad thai
gYaaYZaaYpads $
VWiYWZeYgpage
XYZZYaZZmpage #
bdYZWYZahpage*
bdYZWZZahpages
YXaaZaaagpages left
YXZaYabagpages on
ffcVYcZXWpaid
gfUYbWabYpaid $
bfcXUgcbTpaid .
bbYeYVaZfpaid back
ZidVUcaaYpaid for
fWaaaabaYpaid grandma
XhZadYaaXpaid her
ViabaZaaXpaid his
bZfYXcZaZpaid in
SihXcbbZTpaid me
kXZaYYbbVpaid my
hWZbZYabYpaid off
TjdZXdaZXpaid out
gXZaZZabZpaid sam
XhaaXabbYpaid their
afYZYZbbYpaid today
hWaaaZaaZpaid tom
WiaaXabbXpaid up
ZYZaYZbZipaid yet
fXaZYYYYfpain
gZaYdcWXapain*
iSbXfcXYapaint
gWaafYaaWpaint $
fXYZceZZXpaint .
gXaaZZabYpaint for
XgaaZaabYpainted
gdaYcbYZUpair
fXaaYaaaYpair $
gYaaYZabYpair of
fZaaYaabXpair*
faaaYaaaXpairs
fXaaZaaaYpairs $
hTZYcdZZapan
iYaaYZaaWpan .
hWZaXZaabpanc*
heYZXZZaXpane*
bfZZYZaaYpanel
gbZZZZZaYpanels
hXabYZabYpant*
hYaaYZabYpants
hdbXZXYYapape*
geYYZYZYbpaper
iZYZXZZabpaper $
WiaaYaaaXpaper @weather and sport results
WiaaYaaaXpaper round
faZaYaaaYpapers
gYaaZZaaYparacetamol
gYaaZZaaYparacetamol $
dWZZYZaafparcels
fgYYWXZabpark
dfaaZYaaWpark $
gXZaYaaabpark .
fZZbbeWWZpark*
gaZaceWWVparking
hXaaYabbXparking #
gYYYceZZYparking $
iXZZYeZaWparking .
eVaaYZbbdparking at
VgaZYYaadparking space
aXZZgZbbYparking was
fgXXbaYYZpart
ieaZWYaaWpart $
VkZaYaabXpart time
gYaZZaaaYparts $
gbYZcYaaWparty $
WXZeYaZbhparty .
gfUWcdWXapass
oSZYcZabVpass $
XgaaZYaaYpass cai
UkZZYYaabpass lai
aZbVYXeVkpass*
ccZZWYZagpassed
hXaaZaaaXpassed $
XXZaZaabhpassed my
ZZXYeZhZXpassive
dUfYcaXYcpassport
fXaaZaabYpassport $
YYZaYaYZlpassword
ZaZaYZYYipassword .
YZaaYaaafpassword @asking
YZaaYaaagpassword is
YWhYWYZbipast
gbZZXYdZZpast*
fXaaYaaabpasta
hVaZYZabbpate
ZYYdYXZegpati*
bfXeXcYZXpatr*
VhYeYdYaYpatreon
WhaZZZaaZpatreon $
dfZZYZaaYpatt*
WigWVXZZepay $
eVabZcccVpay .
XiYYZabbXpay came
WiYYYZbbcpay day
YfdYZYaaYpay from
cVfZYYZYgpay me
WYZZaaaZkpay my
ZVcbWaZZhpay the
WhaXZfaaXpay this
UoZaZZaaVpayc*
UoZZaZaaWpaycheck
WlaaYZaaXpaycheck $
XiZaXabbXpaycheck was
YeZcWXXZhpayd*
ZeacVYXZhpayday
VlaaaabaUpayday $
eVabWXaZipaying $
XYaaYgadYpaying .
eZlTWbbXYpaym*
gbbVYdcYWpayment
laXaXYabWpayment $
fXdaZYZbYpayment for
XgXZaZdbYpayment in
VfZZZZZaepayment of
WVpWXXbadpayments
ZYiZZZZaZpayments .
ZYiZZYZaZpayments from
XZgZYZZadpayments to
XegWgaXXWpayo*
dbZZgYZZWpayoneer
XfXYfbZZZpayout
ZiZaVZbaYpayout $
XciYYZZaZpayouts
agYZYYeZXpayp*
WbbVZdXXkpays
WcXYbYaajpays #
WZZZZaabhpays $
dYZXZZYZhpdf
gXaaZaaaYpeas
kYZZYZZZZpell*
kYZZYZZZYpellets
iYYZZZdbWpenn*
gWZaYZaacpens
hXaaZZaaYpens $
cfXdbWYYZpens*
cfYcbXYYZpension
YiaZYaaaXpension $
WhaaZaabYpension came
gWaaZaaaZpension contribution
XfaaZaaaYpension in
aebZVVeYfpeop*
bedWVVeXfpeople
geZaXaabUpeople $
WWZaYaabjpeople @receiving money
WWZaYaabjpeople came
XXZaYaZbjpeople in
biUmXWXXYper
ZjYgZYYZUper @health and units
ebWiYZYZVper @times and dates
VkaYaaaaWper diem
aYZfaaaaZper year
cWWhXZYafperc*
cWYeYZZafpercent
YZYbaaZagpercent .
VYbZZZbbhpercent off
fXZZXZZYiperf*
YZZZZZZYkperfect
gXaaYZaabperfume
gYaaZaaaXperfume $
fUbZcYZZdperm*
gVbYbZZacpermit
gWZZcaaaXpermit $
ZaYXdbWYipers*
XdYXcYXZiperson
YXZZcdYZgpeso*
YYZZcdYZgpesos
gbZaYZZbXpete
kVZZfXbaUpetrol $
fWabZaaaZpetrol for
abZZfYaaXpg
ZYZZYaaaiph
ZYZZYaaaiph #
gdYYWXZZdpha
bWZZYZaagpha #
WLWXncaffphai
TXZZmdYYaphai #
TWcbrZaXVphai $
XYZZmYZaZphai .
cUYZYYeZiphai @asking
cTZaWXfYkphai @giving money
VYZZeYaagphai @receiving money
jWabWcaaXphai @refunds and paybacks
XYYYkYbZbphai @times and dates
XXZZfXXZjphai chi
ZZbbWiaZYphai cua
YZaacYZafphai de
ZXZagZZYephai do
TXaagXZYjphai dong
abYaYZiZYphai go
ZbYZiZaaWphai hom
WYabXZbaiphai kiem
XZZakZaZXphai la
YYZZhabbXphai thang
eTZZTYiYjphai tra
iVfWXYaabpham $
bWZYZZabgpham .
gWZZYcaaZphan $
ZXYcYaaahphan .
hVZZcZaaZphan bon
YWaaiZbbXphan ga
hWZaZZabYphan lan
kXaZWaaaYphan mem
gaZYhZaaTphan minh
XiaaXaaaXphan no
mUZZYZacWphan t
YZhYZZabYphan thuoc
eZYgZZYaYphan tich
VWYiXbbbephan tram
jWaaYbaaWphan*
jWaaXcaaWphanh
fVZafcaZVphao
cWaagZbaWphao $
iWZaYZaaYpharmacy $
gdaVbeWVZphat
WgaaZabbYphat @gifts and occasions
hXaaXZbbYphat luong
gXaaYabbXphat nguoi
ZiZacXaaVphat qua
YYabZhbZXphat roi
VibaYabbXphat to
gaaZYZaaXphau
gaZZbYaaXphe #
cXYWehZZZphe $
YagWSbYYkphe .
fXbbYabbYphe goi
YWYYgebbXphe sang
ZZaagZaaYphe thanh
hXaZZZbbXphe voi
cfbYXYZZcphep
hWabcZZWaphi
lVYYWZaadphi #
gcXXbZYYcphi $
ZfYYWYaagphi .
aYbaZfaZYphi cau
iVZZXZbbbphi cho
fSaYacYbephi chung
iTZaVYZbhphi chuyen
cWZZgZabXphi cong
pUZYYaZbWphi gui
YgZaYZaZbphi moi
jUfZaaZaVphi ngan
dWZaXZabgphi nhan
aWYfYZabdphi quan
jVaaZZaaYphi rut
cVZZgYZZcphi ship
fXaaZZaaYphi sms
hWZZZbbbWphi thang
jcZZXZZbUphi thi
fbXYWYYZhphien
gfZZXZZaVphieu $
XfaaZbaaYphieu lai
haTXbaXXiphim
hVZaYbabYphim #
jbVZeYabSphim $
aYXZcYZZhphim .
hVYZVZabgphim co
iWaaXabbWphin
jWXWdbYYdpho
iXZZdXZaYpho $
gYbaYZbaYpho bo
gXabXabbXpho ga
hZaaWZaaYphone case
hXabZaaaXphone screen
YceYXYgYZphones
adVVdeXXgphong #
jdXXUWaaephong $
WhZaaaabXphong @giving money
XgadZaZaVphong ben
bicZVcaaTphong bi
dUZadXZZfphong khach
acXhYZabVphong kham
XXaZcZaafphong len
gWZZYZaadphong minh
fZaaZaabXphong moi
jVaZYabaXphong sanh
eXZZYfabXphong thu
UkaaZZbbWphong tra
ZfYgWYaaZphong tro
iWbbXbabWphoto #
hXbaXaaaYphoto editing
YZaaYZfaaphoto of
WhaaZaabZphoto shoot
hWbaZaZbWphoto tai
hcaZXYabXphotos $
XXaaZZaajphotos .
hcaWaXYZaphu
gWZZcabaYphu #
jWZaYZabYphu $
gWZZXaZadphu @times and dates
QlYbgZbbUphu cap
gWaaYabbYphu ho
fZZZYZaabphu nu
gYZZXZZbcphu quan
cUdaWdYaephu quoc
hWaaZbabWphu yen
dcdVeVbYYphuc
gWabYZbbYphuc #
fdZaXaabXphuc $
gXYYfXbbXphuc vu
gcdZZYZZVphun*
gcdZZYZZVphung
ffYZUeYXaphuo*
ehZZVZYaZphuong
egaaYZZaVphuong $
WhaaZZaaaphuong @giving money
WhaaZaaaXphuong cho
bZXYWZZZnphut
YVZYYaablphut .
XYaZXabajphut roi
gWYYdcZZaphys*
fYaaZaaaXphysio for
afYYZdYYbphát
fSdacXXZephân
hZaaXZYZbphím
bbYYXZZZhphút
iTbZdbZYXphạt
aQYZjaacdphải
gXZYdYZZdphở
bgZXcbYYapian*
afXXccYYapiano
WcYbYaZahpick
XYZZZaabhpick up
egXYUZZZepick*
bgYZWYZadpicked
fXZaYZaadpicks
gXaaZaaaYpicks $
bVYhedYZWpie
hXaaYZaaYpie $
hXaaYZabYpie and
YaZiYZZaZpie chart
bhYYcXZYZpiec*
biZaWYaZapiece
iXaaYZaaYpier*
fYZaZZabZpierogi
gVaacaaaWpila*
gVaacaaaWpilates
jaaZXYaZYpill*
fcZaXYaaYpillow
fYWYcVVeipin
WhaaWZaacpin #
gUZaeYaZapin $
VYaaYaYampin .
aYaZYaZagpin con
gYaaYabaWpin den
YYYaXZYamping
ZZZZYZZbhping me
bVbagZbaXpint $
eVaaecaaWpint*
dbYeUaZYepitc*
daYeVaZYepitch
aWaZYZaaipitch $
gWaaZabbXpitch at
fdXXbbYYapizz*
hXZZXeZaZpizza .
gWaaZabbYpizza for
hXZZYabbYpizzas
hYaaYaaaYpk
gYaaZaaaYpk $
diXbVXZZbplac*
dhXcVXZZbplace
dfZZYZaaXplace $
fcZZYaZZYplan
dcXbTZYYjplan*
bXZaYZaagplane
YYaaYaaagplane leaves
ZXaaYaaafplank
ZaZZYZaahplanning
WaaaZZaagplanning to
gXbaYaaaXplant
hXaaZZabYplantain
gXbaYabbXplants $
dhYYcbZYVplas*
XjaaYZaaYplasma
hWZacZaaXplasters
gYaaZaaaYplasters $
gWYZWXZZiplat*
iVZaXYaadplate
hYaaZZaaXplate $
aWZZXZaajplatform
WXZaYZaalplatform #
bVaXkYdVbplay
iXaaYZabYplay $
bXdXmXdYUplay .
dZXZYagbYplay and
YZZZZZZZjplay some
XhfYXZabWplayed
XdfYZaabYplayed at
kXaaXYbaXplease add
aaZaZgaYZplease delete
aaaaZYZfZplease disregard
ZZgYaZZbYplease list
iYZaYZbaXplease note
ZaYaZgaZZplease remove
aagYZZZZZplease show
fYZZZabbYplot
WXhabecYUpls
XZibXYfZVpls .
YZZaZfaZZpls remove
fYaaZZaaYplug
jXaaYZaaYplugs
hXaaZaaaYplugs $
fXfXcVXcaplumber
kXZbYabaWplumber $
aZhZYZaaYplumber .
bYYZYaZagplumber for
iYXXcWYZgplus
gWaaYabbYplus #
fYaaYaaaXplus @repairs and services
fYaaYaaaXplus delivery
YYaaYZaagplus the
dZXXWbYZkpm
dWYYXZaahpm .
iYaZYaZZZpo
fdXZdXYZYpock*
ffZYWZaaXpocket money
YXaaZaaagpoints .
dgVabdYYWpoke*
cgWbcdYZUpoker
afZZYabbXpoker night
hXaaYaaaYpole
cadXaWXXgpoli*
gUcYbXZYepolish
XgZZXZZaepoll*
VhaZYeZaXpony
fYaaZaaaZpoo @clothes and shoes
WfYZcbZZbpoodle
WjaaZZaaXpoodle $
ZfYYcYZabpool
hXZaZaaaYpop
hYZaYZabYpopcorn $
bZYYdXZZgpopp*
WbZaYZaahpopped
fXZZeZaaXpoppy
cfeWYWXXeport*
eWfXcYYZaporto
abZZYagaXposs*
abZZYagaXpossible
abZZYagaXpossible to
hZYYXYZaepost
iXaZYZaaYpost $
gVbWfaWXdpost*
gVdZdbaaVpostage
gbYYaZZaapot
fWaaXZaabpota*
iYaZYaabXpotatoes
gYaaYaaaWpotatoes #
cdUUfYeVepoun*
bbZZZbfZXpound sign
XgZYeZcZXpounds .
WbZZfZZZdppl
ZXaagaaaXppl $
XdeXWZZZfpram
fXaaZZaaZpraxis
XXZYZZZfipray
XXZYaaabipray for
aYZZZaaagpreg*
XYZZaabagpregnant
YYZZaaaagpregnant .
hdZZXZaaWprem*
idZZWZaaWpremium
fXaaZaaaYprep
gScXZYcdcpres*
jWZadYaaWprescription
iXaaYaaaXprescription $
iSYZccYYdpresent
hWaaXZaZdpresent $
gVaacaaaWpresent for
ZYdcXYZZgpresents
aaZYXYffXpress
dXYZYaaZgpressure
UYZZZaaajpressure #
gXZaYdaaYpret
iWZacaaZVprice $
fUaaXZaagprice of
icXXUbcYZprin*
kWaaYZZaXprinted
gWZaZZaabprinter
fXaaZaaaYprinter ink
kVaaYZaaWprinting
fXaaZZaaZprinting $
XgaaYdaaWprints
ViagXYYZZpriv*
VgafYYYZbprivate
XfcZYaaaYprivate @school and books
ZeXYcWZZfpriya
fbaaYZaaXpriya $
VdZZeYaadpriya @giving money
ZfVcbWeXcpriz*
YgXWcZeXcprize
bjaaWZZaWprize $
YXaaVaabjprize is
fWZYeZYZbpro
egZaWYaaZproc*
abWmXYYZZprof*
WdWmYZZaWprofit
XgaYZaaaYprofit $
ZYYfaaaaZprofit for
YZZiZaZbXprofit on
WbZZbYZZiprom*
WZZacYZZhpromised
XWaacaZZipromised me
ZfZZcbZZXproo*
XgZZdbZZYproofreading
hXWcUcZbeprop*
hcZZXcZYYpropane
iYaaZZaZYpropane $
fYZZYdaaYproper
gXaaZZaaYprosecco
iXaaXaaaYprot*
fYaaYaaaYprotein
cZZZYZaZgprou*
cZZZYZaZfproud
XZZZZabagproud .
XheZYYZZYprs
ahXeYXZZapub
ZgaZYYaaYpub $
iXZaYaZaapublic
gXaaZaaaYpublic liability
XgZacZaaYpublisher
XXjcXYYZdpull
YYlXYaZZbpull @repairs and services
ZYkXYZZZbpull up
XXaZYaaakpuls*
XXaZXaaakpulse
YYZZZaaaipulse #
gXaaZabbXpump #
XiaaYZbaXpump*
aYZZZZZagpupp*
ZZaZZaZafpuppy
jWeXXZaaYpurc*
hXZaXZaaapurchase
iXZaZZbbXpurchased
ZafXaaabYpurchases
fYaaZaaaXpure @drinks
ZXYXYdaajpush
ZYYYYaaajpush @repairs and services
ZXYYYaaajpush ups
aWaUiYdcZput
ibWYlWWYWput $
XgYYUYeZfput a
gZfZZYYbWput down
YafYdZYaZput for
dbeZUffXSput in
abXhZaYbYput into
ZXXZhdXYdput it
aZXYZegZYput my
XYYYgYdiVput that
TUbWlWfcdput the
abgXYaYaZput under
bWZaYZaagpuzz*
ZXZaYaaahpuzzle
adfkSWWZZq
ZdfkSWXZZq #
bXaZdXVbhqua
fZYZeYYZaqua #
bgUgcVYWdqua $
WZbZcZWZjqua .
fYaZYaYYequa @buying
caYYWdZYgqua @family
XXZZYZaakqua @feelings and greetings
jVeaZYbaUqua @giving money
hXZZUYaZhqua @groceries
fYYXfXXZdqua @receiving money
WXWXmdZZbqua @times and dates
hYaaXZbaYqua @transport
fcXfaYaaTqua an
VlaaXZbbWqua ban
YZaaZaZYhqua bot
kTeZdYZaUqua cho
aaYZgZaaXqua chu
fYeZYaZaXqua co
befZWZZZXqua con
hWfYaXZZZqua cuoi
hXZbYabbWqua dat
fYcZWWahXqua di
XfZaYaZbbqua duoc
WZYZjZaaZqua hom
eWhYXYXbbqua la
YZbbXZbYhqua ma
ebiYXZXaVqua mua
YZZYmZaZXqua muc
WZabXYbZjqua nen
XZYZiYabYqua ngay
YYaagabaYqua tang
ViZZYaaacqua tet
dYXaiYabVqua thang
XYZYhYZaequa thu
hYbcYZabVqua tieu
aXYaXabbhqua toi
dXaYVZaZkqua troi
faZbUXZafqua trung
cgWdVZYYdquan
WfXeXZZbbquan #
ecZYWYZafquan $
hcYYXYZaaquan .
iWaaZZbbYquan @selling and takings
WgYeZaabXquan @times and dates
kUbaYZbbWquan ban
XZXYZaabjquan bun
VfaZYZaacquan ca
YfaZaaabXquan cu
XgaZZabbXquan hom
VgYfZaabXquan thang
hZYZgXYZWquan*
hZYZfXYZWquang
YXbbgZbaXquang #
ZfaaYaZaZquang @giving money
jXZaYaaaXquang cao
YgaaYaZbYquang cho
ccddbXbYUquarter
cbhYXZZaXquarter .
gcZZXaaaXquarterly
iWaZYaaaYquarterly $
gWdZZaaaXquarters .
fabXTgXXdquat
hXZaZZbaXquat #
cgXYWeYZZquat $
baYcYWVgequay
ZWaaYZbbiquay #
cXaaWYbagquay $
WeXYXaYjbquay lai
hbZYUdXYdque
bXYZYaaahque #
hcYZYZaaVque $
gXZaaaabXque cho
fbYbZabaWque han
iXZYYeaaWque thu
hXZYYdZZZquee*
gXZYYdZZcqueen
cZdTaYWcgquen
XcaaWaaZhquen #
XhYZabXXequen .
ZaZaYYalXquen di
oYZcVYbYVquen ghi
XYiYaYWYhquen mat
oZbcWaZWSquen mua
TYabWXbYqquen tra
WXYaaZabjqueo
fdWbUcdYXquet
kcZaWWabWquet the
YaZZYZZaiqueu*
YaZaYZZahqueue
ZZZaXZZagqueue .
cXYeYYYYgquick
YZaZZZZYiquick .
bgYYXZZZdquid
WXXYYdYghquit
ZZZZaZaahquit smoking
fcYYWaZZdquiz
beddcYVVZquoc
haaZYZaaXquoc $
eUeYWYabfquoc te
kYZaYZZZYquol*
lYZaYZZZYquolo
lYZaYZZZYquolo $
VWZZXabanquot*
WXZZYabbkquote
WYaaaaabfquote of
WYZaYZbakquoted
WYZaXZbajquoted #
ebYkWZaWWquy
bgZjZWYYVquy #
aadmUaYZUquy $
iVaZZaaaZquy @benefits and allowances
fXYYdYfaWquy doi
bfaYaaabXquy hoi
gYZZZaaaZquy khuyen
fWZYYbaacquy mo
XfYhZaYaXquy nay
XgacXZabYquy ra
fXaaYaabYquy vi
geWXWdZZaquye*
jaaZXeZaUquyen
iWbZZZabXquyen $
iWaaZZabYquyen gop
gXabYabbXquyen sach
XhXYZXaZfquyet
WjZaaZbaWquyet toan
dfZZYYaaWquyn*
dgZZYZaaXquynh
fXaaZZaaZquyên
aXVdSbaamquá
ZacZXYZZgquê
dVdYcXVcgquên
ZbahYcXZWquý
hYaaYZaZYquơlơ
fZZZeYaZXquả
fWZZeaaaXquảng
fbbZVZYZcquần
iaXaUYdZbquỹ
YaccZgSdZr
egZZcXaYUr #
gdXWfWZXcr $
UYfgXfUabr .
YZaaahaZZr @deleting
XgZZYZaZdr @feelings and greetings
XYZaYlaZYr xoa
VXbYchYYera
YeXYXWYZora #
cgXYjVXXara $
UVgVapWeUra .
WXgbWebcXra @asking
eVdXXdZcara @giving money
YYZagdbZXra @groceries
WdXhZZXabra @receiving money
XXYYXdbaira @school and books
gXWgWYdaYra @times and dates
fXaaZYaaara @travel
eXYZYYaagra ben
gUbYXdYeZra cho
YZZZegaYXra co
ZZhWZeYbWra coi
WYYdfZZbbra con
XdYgZZWacra duoc
WWZaZZbbjra gia
ZaZZZgaaZra gium
XXYZYiaYfra khoi
YZbbhZZYXra la
YZheZYYZYra may
jUafXZZbWra moi
YZaaYjaZYra nhe
ZYaYZbZbgra quan
dWYYeXZYira roi
ZZceZYfaVra sao
XgXdcXeZWra tien
ZZYZXYiYera vnd
ZZgdYYWfXra xem
iWaZYZabYrac $
icZaXZaZVrach
gXaaaZaaYrach $
fZYacYZZaradio
fYaaZaaaWradio $
hbXXdbYYXraff*
hcXXdcYYWraffle
iYZaZZaaXraffle $
aZZYZaaagrai
hYaaYZbbYrailcard
YbXXdcYYgrain
beXXVdYYhrain*
WfYYWdZZfrained
WZZaZaaagrained for
YdZZZYaZfraining
UYYZfYZakrais*
XWYZhYZagraise
XWaaZaaahraise of
VbaaVZabiraised
dceeUWWYeram
lVaaYZbbWram $
YYiYYYZberam .
iaYYYcZcVrame*
iaYYYcZdVramen
iXaaYYaaZramen $
XZZaYaaairan #
gVaaXYabcran $
fXaaYcaaXran .
iWaWXZeYcrang
dWYYYYgYfrang .
hXaaXbaaYrang dot
jWabYZZaXrang gia
fWaaXZabcrang so
cWabYYZbgrang su
YXXYYZhZgranh
WaZYYZaakrank
ZcZXZZaafrank cao
ZaZfZZZcYrank*
eWaaWZZZhrao $
ZYXaaZabgrao ban
iVZaXZabarap
kYaaYYZZYrat
ZfVecWVXirate
WfYcWZZYgrate #
agZYdZZaWrate $
ZaYYaaYbgrate for
iXaaYaaaZrate*
iXaaYaaaYrates
YYYZZaaajrati*
YYYZZaaZjrating
hcaZVcWXcrau
hbXZVdaaZrau $
ZdZZXYaZhrau .
gZZZXeaaWrau muong
VgaabaaaXraw
bdXfUeYYaray
gYaaZZaaYray $
VhaaZaabYray @giving money
YYZafabbYrd @correcting
aeZWUbXYkre
gVYZYYaahre .
UXaaYaabkre hon
aWaZXaabhre nhat
WYZZYZZalreac*
YYZaaaYagreach
TcdVhUhWcread
XVYadaabiread #
WfZZiZYaXread $
ZahYaaZZZread me
bZYYaYYZjread*
fXaaZabbYreader
ZaYYdXYYireading
eeVVVdWcfreal
eWXcgXYYcreal*
bXXcgYZZbreally
fYYeYZaaYreally .
XgaaZaaaZreba*
XfaaZaaaZrebate
XfaaZaaaZrebate $
XYaZiZaaZreca*
bihVaVcbRrece*
ZYabgbaZXreceipt says
XXiXXZgeWreceipts
YZfZYZgZYreceipts .
bleaWYYZTreceived
UqXZYaZbWreceived $
WjZaZaabYreceived .
jVZaYaaaZreceived package
ZZiZZaZZZrecent
jXZaYZaaYrecert
jXZaYZaaYrecert $
iXZZYcaZYrech*
hXZZYdZZYrecharge
dbYYXZYahreci*
ZgZaZaaaXrecieved
ZgZaZaaaXrecieved $
XZaZZaZahrecipe
XZaZaaZagrecipe for
fXXaXcZZcrecord $
YZZaZbaZfrecord .
ZgYZXeaaXrecy*
ZgZZXdaaXrecycling
fdXfVWXYdred
XXYeYZZahred .
fXaaZabbYred @weather and sport results
gXaaZabbYred bull
hXaZZZaaYred cross
ZZZZYgaZaredo
gccYVYZZcredu*
iXYZWZaadreduced
jXYaYabbXreduced from
ZZaaWaaagreduced to
gXZZYZZZereel
bXYYXXZejref
ZgdYbYZaVrefe*
WfeYcZaaXreferral
hWaaYabbYrefi*
kXaaYZaaXrefr*
jXaaYZaaYrefresher
iXaaZZaaYrefresher $
WidZZfZUXrefu*
VjcWaeaVZrefund
VoZbWYaaWrefund $
UkYbYZbbYrefund for
XhZbYZaaYrefund from
WhaaZYZabrefund of
YYaaZjaZXrefund roi
bgYZaeZZTrefunded
UjaacYaaXrefunded $
jUaaZZaaYrefunded a
VdaaYhaaXrefunded me
WgaaZZabYrefunded my
ecbZfXZZVregi*
VhZZeZaZXregister
hVaadYabWregistration
jWabYYabXregistration $
lWZZYaaaXrego
gWZZYbaacrehe*
gWZZYbaZbrehearsal
difYVcYYUreim*
didYWcYYUreimbursed
XfZaZaaaZreimbursed $
WgaaaaaaZreimbursed my
VjZbYYbbYreimbursed the
hXaaZZaZZreimbursed tom
XgaaYaaaZreimbursement
gaaaZZaaXreli*
gbaZZZaaXrelief
gXaZbZaaYrelief milker
iaZaXeZZUrem
hWaaZdZZWrem cua
XYfYYYfZcremember
YYcWWXgXkremi*
WXYYYZgairemind
VXYZYYhairemind me
YYYZYaZaireminder
ZaYYZZeXhreminders
ZZYYZZfXfreminders .
XbWZUwbWTremo*
diZZYXaaXremoval
SWYbWycWUremove
XYabZhaZYremove $
YZZaYkaXXremove .
ZYabXlZWYremove it
YZabYjbXYremove that
XXYaYpaZXremove the
YaZajZZZYrena*
YaZajZZZYrename
hbYYZXXZerene*
haZZWYYZdrenewal
ibaaYYZaWrenewal $
dWYYXZbbfrent #
leXWZcaaSrent $
RkWddcYaYrent from
ZaYYYabbgrent goes
hWaaYaabYrent half
VfffXYYZYrent in
VjZaYabbYrent received
bWZajaaaWrent to
cVZZeZaadrent went
XZZZWabbirent will
dgdZZYXYXrent*
gXZZZaabarental #
kVZaYabbXrental $
YiZaYYbbXrented
WiaaYZbbYrented out
aeYYWYZahrep
jbfZWWYYYrepa*
geYZYZabVrepaid
jZXZaZZZYrepair
lVZaXaaaWrepair $
fXaaZaaaYrepair .
gXZaYaabYrepaired
hXZaYaabYrepaired the
eYhbVYYYbrepairs
gXaaZaaaZrepayment
fXaaZaaaZrepayment $
XfYZXcfXarepe*
gUXYgYYZdrepl*
cXaahYZZWreplace
XYbbgabaXreplace #
hXZaXbabXreplaced
gYZaYaabYreplaced $
fYaaZaaaYreplacement
XdSlWXfXbrepo*
XdTlWXfXareport
XeXjZZdYVreport .
aZYgZaZbZreport for
ebYZXYZgYrequ*
ccYZYYZfYrequest
acYYXbZYirese*
YZZaZZaZireset
geXYWYZZcresi*
chZaXZabWreso*
gXaaYaaaYresoled
gXaaYaaaYresoled $
ZggXZWXXerest*
ViaaXabbXrestaurant
YYZZYaaahresting
YZZaZaaagresting @health and units
ZZZZZaaagresting pulse
hXeZYZZaXrestock
iXZaYaaaYrestock $
ZZXYZaYbkret
XhZZbZaaYreta*
fZZZZZZacreti*
fZaaZZaaYretirement
ajZYWbXbZretu*
gYZaYabaXreturn $
hUdbdWYfUreturn .
blXaVeaYTreturned
egaaXYaYWreturned $
WiaaYZaaYreturned my
biYaWdbZUreturned the
XgaaZaaaYreturns $
aXaaYZabfreunion
YdYfXeYZXreve*
XfafYZZaYrevenue
XiaaZaaaYrevenue $
ZfYfXYYZbreview
XkaaYaaaXrewa*
ZfaZYZYfYri
WgaZYaaabri #
iWZZbcYZXribb*
iWYZbdZZXribbon
gYaaYZaaYribbon $
jYYXVcZZcrice
hUaaXfbaWrice $
fXaZaaabYrice for
iXaZWabbXrice was
WaYZYkeZWrid
WaYZYjeZWrid of
YXfYZYabfrides .
YbbcXYfXarien*
XbccXZfXZrieng
fXaZYZaacrieng #
egaZXaZaWrieng $
acZYfYZZarieu
VfaafZaaXrieu $
cXYYbXYehrigh*
cWYYbXYehright
ZaZZZaZZhright @times and dates
ZaZZZaZZgright now
bfXYWaXYiring
bWaZXaaahring*
bYaaXYZahrip
ZYaaXYZbhrip off
haZZXYZZcro
iUZYXYaagrobb*
gWZZYYaagrobbed
gXaZYZaacrobbery
gXaZYZaacrobbery .
XXaZYZYamrobo*
XXaZYZYalrobot
ZZZZZZZahrobot .
ZZaZZaYagrobot @asking
cgYYXgYaWrobu*
hWYYZfYaXrobux
gXaaZZaaYrobux $
WXbcbeVadroi
ZgZZaYYYdroi #
feVZjSXTgroi $
YZbdXcTagroi .
ZcgZVaWccroi @asking
YZaZgZZZaroi @correcting
XWYaYkZeYroi @deleting
TYZdababfroi @family
ZbYaZgdXWroi @giving money
YZfYeYXYcroi @pets
hWfYbXYYaroi @times and dates
YXacYiaaYroi @wages and income
XaYZYabahroi @wishing and planning
YZaZXaaagroi ba
YYZhYZaaaroi bay
XXZaXkadYroi bo
YZZdYZZZfroi bot
ZZbcXYgYZroi chi
aZgWaaabYroi cho
YaYYZZbahroi chua
XaabYYaZgroi dat
bWaZWcaagroi di
YcZXZZZZjroi do
XYYfZZZZgroi em
XYYaYkbaZroi go
aagYXYYYfroi hay
ZYgaaZaaYroi he
XYbaYgaYdroi khoi
ZaYaiXbaYroi la
ZagXbZZbYroi liet
XhaZYYbaZroi mung
XgaaZZaaZroi ne
YXbbYhbaXroi nen
YaagaZYaYroi nhi
cXaZjZYZWroi sua
aZZagYZbYroi tien
XfYfZZaaXroi tong
jYbaWZbbUroi vua
XWYaYmYXdroi xoa
iZYYbcYYZroll
lXaaXZaaXroll $
deYYWYZYgroll*
gYZaZZbaYrollers
gYZaZabaYrollers $
gZaaZZaaWrom
gWZZXZaaeroma*
YZZZZbZagrome
hYaaYdZaWron
bWfhUXYXgrong
ZYfeYZZaYrong .
ffXXXYZZcroof
gWZZYaaacroof .
gXaaYaaaaroof fund
fbWacWXZgroom
gWZaXYaafroom $
hWYYYabbaroom in
jYZaZZZZYroot
iYZaZZZaYroot canal
gXaaZZbaZrope $
fZYdabZZYroses
hWbaXabaYroses $
jUZYWYYZkrot
jXaaZaZaXrot $
XXaZZaaairot @family
XXaZYaaahrot con
hXaaZaaaWrot mat
cfWWiWXYbroun*
cgWWhVXYdround
fXaaYaaaYround for
gXbaYabbXround of
YcaZfZaaWrounded
YXaahabbYrounded @repairs and services
YXaahabbXrounded up
edYYWYYZgrout*
dcYZXYZZfroute
dWYZYXZZkrow
gYZaZYYacrow #
XlYfWYaaWroya*
gWbaZaabYroyal canin
UmYfXYaZXroyalties
WlaZYZaaYroyalties $
gXZYfZYaYrrsp
XXZZYaabiru
daccSbXXerua
VWgfYXYaerua .
eWXZWeaZhrua xe
fWYYXfZZdrubb*
YfaaZZbbXrug
VdYYYjXYfrui
ghXXXWZZcrun
mXaaWaaaWrun $
cgYYVYZZgrung
jVaaYaabXrung $
cfXfWaYYarunn*
bgZZYZaaYrunner
dWYgXbZZarunning
XaYZYbaagruns
YZYaYZbbhruns out
gbZZZcZZVruoc
eZWWkWWYfruoi
hbaaeXZZTruoi $
ibXWVYYZiruoi .
XcZZYZaZiruon*
WcZYYZaairuong
cfYYVXZZgruot
XaaZYZaairuot .
hWaZZbbbXruou ngo
XgZeYZaaYrush
dhbWTcWdarut
gaaaZYaZYrut @insurance taxes and fees
WiaaZaaaYrut @savings and investments
jUeYYYaaYrut tien
WjaaZZaaYrut ve
gZaaYaaaXrán
ZZYYZaZbhrét
XcZZZfYYdrùi
gXaYYZdXcrăng
jdYZWZZaZrơi
WXZYiaZZdrưỡi
XYaZYaaahrộng
gXZZYZZZfrớt
bceVUdbWes
dXYaYYaags #
XYfZZXZahs .
kYZYbYZZYsa
gXaaaZaaYsa @groceries
fXaacYaaYsa ot
jWaaYZZaZsac #
gXZZXZaaesac $
cUeZdXYYfsac dien
cYiXWdaVbsach
fXZaYaabZsach #
fbVYbbXYdsach $
YajYYZYbYsach chi
XgZaZYZbcsach cu
YWaaZZZbjsach cua
aZaZZdfZWsach la
gYZbZaabXsach luyen
WXfXZaYbisach thang
gXabaaZbWsach tieng
gYYZYYYZgsafe
gcaaYZaZWsafe*
hcaaYZaZWsafety
WZaVnbhTVsai
YYYajYbbWsai .
XffZXZYaZsai gon
YZaZiZbZWsai muc
ZZaafaaZYsai r
XYaaleYWXsai roi
aaZZkXYaYsai so
abZZXagZYsai thi
UeWWfXWdjsaid
WWZZgZaZgsaid #
aXaahZaaXsaid $
YYZZYYZehsaid .
afaaXZZbZsaid @correcting
YibbXZaaXsaid keep
ZXaaXZaZisaid on
aYaaYaaafsaig*
aXaaYaaafsaigon
bgaWcbaWYsala*
iWaaXYaacsalad
kXaaYZaaXsalad $
dXgZZYaaYsalaries
ZhYWddbWYsalary
cfWXcfXYYsalary $
XdXbeXhYWsalary .
YgZaZabbYsalary came
ZfZaYaabZsalary credited
XiYYbYYabsalary is
YhZZYZbbYsalary march
YgZaZZZbYsalary of
XXbbiaaaXsalary to
XjXXcaabXsalary was
bYYZYZabgsalary will
iZXWbdZYbsale
jXZYVXabdsale #
fcYZdYabUsale $
iVZacZbZVsale con
UiicXYYZWsale*
YgZZZaaaZsalery
XgZZZaaaZsalery came
UhicXYYaWsales
XhZaZaZaYsales $
aZgXaaaaZsales since
XgZZaabbYsales today
gXZaYdaaXsali*
gXZaYdaaYsalik
XiaaYZaZYsall*
XiaaZZaZYsallary
XiaaYZaZYsallary $
fXcaZZaaYsalo*
XnZZYZZZXsalr*
XnZZYZZZXsalry
WnZZYZZZXsalry $
eXYgYZYabsalt
gXaaZZaaYsalt $
ZceaaUVYhsam
VhdZYZaaZsam #
cVZZXZaajsam $
TgcbXYYadsam @giving money
YYYZaZacgsam @wishing and planning
XgZaZabbXsam gave
VaVWafhYesame
acfYWfXYZsams
YgZZWcYYesams*
YgZZWcYYesamsung
gcXXfXaWasan
fWYZeYYabsan #
jbZZaXZYZsan $
cgZaWZaaXsan bay
hXaZXabbXsan bong
YXabYaabgsan cho
XgaaYabbYsan luong
WcaZXaabgsan so
XhaaYaaaYsan ve
kVXYeaYZasand*
gXYYbbYZbsandwich
gXaZXeaaWsandwich $
gcaaYYaaWsandwich .
hXaaXabbYsandwiches
acZViZXXcsang
eVYZbXbbfsang #
bbWXjdYYXsang $
WhZaZabbXsang ban
XgaZaabbXsang ca
bYZZhYabXsang chi
dYYgYaaaXsang day
YZaZXZcZhsang do
XgaaYaZaasang duoc
VkgZXZZaVsang gio
WYXZjcaaXsang hom
ZYaZhaZbYsang huong
XYaaZaaagsang mai
XYYZlYaaYsang muc
XXZYWbabksang nam
YYYahabbWsang ngay
ZdYYiYYZasang thu
YXZZXZYansang tieng
YYaZhaabYsang tiet
gbWhdXZZTsanh
hXaaYaabXsanh $
VTbbZWqUfsao
deZZcaZaVsao $
UWdcUbjVfsao .
ZaZaXakYXsao cho
aaYZYZibYsao con
ZYZWhZiYWsao de
ZZXaeZgYXsao ghi
bVghYYWaYsao ke
XXZZfaZadsao lai
aaYXZZgZesao no
ZZYhZYZacsao roi
aaYZZagZYsao t
ZaWWZanaXsao vay
XVXbVWZfqsap
UWaaZZbamsap dong
YVaZZZZZmsap duoc
WVaaXaaamsap nhan
VYaaXZabksap phai
bfaXbXVbcsat
UcaaeYYYgsat .
VgeYZaaaXsat for
eXYZXaaafsat thep
YhaaZbZbWsat vun
cfcXeaUXasatu*
cfbXcbVWasaturday
ZjYaXZbbWsaturday $
bfYZYZabYsaturday i
YXTbYZVilsau
ahZXWeZYbsau #
mWaZVZaYbsau $
bXWVbeXibsau .
UlaZXeZZYsau @giving money
YhZZZZbaXsau @loans and debts
XibbZZbZXsau cho
dVaZYaaagsau con
aWZXYYZiesau di
TVYYZYccnsau dong
fbXhcXYZUsau khi
YWaZXabbjsau luong
TWXZYZccosau mua
XVZYYbbbksau nhan
XXaZYabaisau phai
YXbgYZYacsau tet
WXYbabbagsau thang
XYaZYbbbgsau tien
VcZZZZbahsau tra
iXaaYZaaYsauc*
hXaaYZaaYsauce
gYaaYaaaYsauce $
fYaaZaaaYsaun*
fYaaZaaaYsauna
gXaaZabaYsauna $
hXaaYZabXsaus*
gXaaZaaaXsausage
bTYgVVZlcsave
dWZZXZaZhsave $
XYecYYYiXsave .
ZaaaZZZhYsave it
ZaaaZYZhYsave that
hTWeXYbdbsave*
fVWeXYaddsaved
kWZZYabbWsaved $
hXZaZaaaYsaver
cbUeYXaZgsavi*
XVZdYZYdisaving
WWaaZaabhsaving up
fcVdZXbWbsavings
dfaZYaaaVsavings $
YYaZaaaafsavings are
VWYZXYaarsaw
YYZZZZaahsaw #
XYZaZZbbhsaw a
XZYaaaaagsaw the
bUTUhafedsay
fVZadYZacsay #
ZUYYlWeYdsay $
XZZZXZfZgsay .
aaZZZagZYsay it
TaVXgZXXpsays
VWYYjXYZksays #
VaYZeZaZhsays $
YZaaZZZahsays @feelings and greetings
jWZZYYaZbscal*
hWZZYZaacscale
gYaaZaaaXscale $
fXaaZaaaYscarf $
faaaYZaaYsche*
hXaaZaaaYscheme $
XjZZYaaZYscholarship
XiaZYaaaZscholarship $
WXfXcYaZgschool .
gVaaZabbYschool club
gWaaZabbYschool dinners
gVZZdZaaXschool fees
gVaaYaaabschool trip
gWaaYZaacscooter $
WdYYXZaZkscor*
XeYYWZaahscore
YYZZYaaaiscore #
YXZZZaaajscored
XXZZZaaajscored #
hZZaYZaaYscou*
ajVaXhXbTscra*
VgYZXiacXscrap
ZWZaZibZZscrap the
XYbbXibYascratch the
XhZZabbaXscratchcard
gXYdZZaaYscratchcards
dcZdaVbWcscre*
cfXYVXeYescreen
YeZaYZfaXscreen .
fYaZZaabZscrews $
gaaaYZaaXscri*
hVZZYgaZXscru*
eXZZYgbZYscrub
hWaaZZbbYscrubs
eYZZZZfaYsd
SbYcUYYbqse
YXaaXZbahse #
VWaZVabcmse len
VXaaaZbbise mua
ZXZZYZaahsea
XYjXYYdZbsear*
XZjYYYfZXsearch
eXeccVWXdseas*
eUfdcVWYcseason
dYYXXZbahseason #
XYgdYZZaaseason .
fYZZeZZbXseason pass
cYYZYaaagseasons
gTYYaeYYeseat
fYaZXZaZeseat #
YZaaXaaagseat is
fVaaYaabcseats for
YbZZYZZgbsec
daUadcWbaseco*
dbUaecWbasecond
YYaaXabbgsecond floor
jUaaXZaaasecond hand
iWaaYabaXsecondhand
XcZZYZaZgseconds
XYZaZaaahsecs
gaZZYZbbYsecu*
fbZZYZbbYsecurity
aWlTWbgUdsee
YZeZZagZVsee @asking
YZYZZZeZgsee @feelings and greetings
bXfWXddXbsee @times and dates
ZZkZZZZZXsee all
YZcXZZhbYsee last
ZZhXaYeZXsee my
aaXZZafbZsee only
XegWYXcZasee the
ZahXaZaaYsee what
YYXaYZZamsee you
UXZaZZbamseem*
UWZaZZbamseems
XYaaaZaahseems a
VXZaZabakseems fair
WWZZfeZZdseen
YYaaZhaZYsees
fXaaYZaaaself
WefZXZbZbsell
WcXcWeZZgsell*
ZXYZXfaaeseller
VfZZYYaagselling
fXaabZaaXsem #
kYZadYZZVsen
YaZZZagaYsend a
YdcYYYXZhsend me
aZZZaZYagsend my
gbYZYZYYdsend*
iWaacZaaXsens*
blXYYbWXasent
bmYZaXZaWsent $
iWYYZaabYsent .
gXaaZabbXsent anna
WgbaYZbbYsent her
WkabZYaaXsent his
SpZaZZabUsent me
hWaaZaabYsent mum
gYaaaZaaXsent my
XhYZWZZafsent the
nYaaYVZZYseo
nYaaYVZZYseo $
agXZSbYZisep
kWYYXYaadsep $
UnaaYYabVsep cho
YXYZZdbZhsep chua
XWZaYabbisep doi
WmaaZZbbTsep thuong
VjYZZYabbsep tra
ZdZYZZhaXsepa*
aZYYZZhbYseparate
WZffdaXYWsept
ZWfcdcYZWsept .
YXefaYXZdseptember
WWefbYXZcseptember .
edeVbVWXfserv*
dXgXYYYZeserver
XYZaZaaahserver #
gdYaaZaaUservice $
gYaaZZabYservo
YhZZdcZZVsess*
ZfZZccZZWsession
dZTajVbWfset
dgYYUYYZgset $
WiaaYabbXset @times and dates
WWaZWZeajset a
YZaaiZaaXset it
jVYfXaaaXset me
gXaaYaabXset of
XYYZjZZbaset the
gZZaYaaaYsets $
alXYaYdYVsett*
ZmZZWZaaVsettled
XiaaYaaaXsettled $
WgaaYabbYsettled for
YYZZhYdXcseve*
fVZaXZZafsh $
caZZXYaZgshad*
gXZaYZaabshades
eWZZXZZZishak*
XYaZZaaaishaking
fZbbVdYYasham*
ffUacWcWbshar*
dfaZXaaaVshare $
gWaZZbabYshare phong
ccYXfYYYcshares
fXbbYaaaYshares of
fYaaZZaaYshaw*
VeZVbfVcdshe
UjeXcdZZTshe @giving money
YhYYaYbbashe @loans and debts
WgeYZdaaWshe @wages and income
WfZabaaaYshe gave
WgYaZeaaYshe paid
YYZaaaZagshe says
YgabZYbaYshe sent
YYZdXaaZgshe was
WbYYcbZZfshed
gWaaYaYabsheet
fYaaZaaaXsheet music
hXaaYaaaYsheets $
bWaaYZaagshelf
YdXYXYYggshes
YgYbcWWZdshif*
ZhUadXXaeshift
YkaaXZbbWshift $
aYZYZaabfshifts till
fabZgVZWZship
hYdWgXXYYship $
gaYYWYZZfship*
gXZaYaaabshipping
fWaaZaabYshirt for
dXYYXYaZjshoe
WYZZYZaakshoe size
gZaXbdXXashoe*
gaZXccXYbshoes
jaYaYXaZZshoes $
VhYaYcaaZshoes i
fXaaZZbbYshoes were
gXaZXabbZshooter for
gfYXaWabWshop $
WYbfVacYfshop .
hWaaZabbYshop for
VhZaYcaaZshop hoan
WfaaZabbYshop on
gWaaZZbbZshop rent
dbfcYZWWashop*
eegWVcYYXshopee
TkZaZabaYshopee hoan
WcfYfZZZWshopping .
fVddYYYZashops
hVZaaZbbYshops $
aaXXeYZZgshor*
WcYYdXZZhshort
ZXaZZaaahshort $
fWZZXhZZbshot
YYZaahaaYshot of
TWXVoebXdshou*
SUYWqacYeshould
UWZZrYZaXshould be
ZZZahZaaWshould have
XaWXTYganshould i
YYZajZZbXshould read
XZablYZaWshould say
ZaZbYhabXshouldnt
ZZZbXhabXshouldnt be
ZhZZYdZaWshov*
XbmaYZcYUshow
hceYUYacVshow $
aahXbZYbYshow .
YYgbZaZbYshow all
gWZaaZabZshow but
VjXZZaacYshow dam
YZfYaaabZshow everything
WWheXYfbVshow me
ZYlXYZZaZshow the
ZafYaaZaZshow us
ZZhWbaZbYshow what
caWXagYYeshow*
fcZZXcaaVshower
WXYZdYaajshows
ZYZaYZZbhshut
cUaaYZaahsi #
XhaaZabaXsick pay
YhWhVXYYdside
WWYeZaaahside .
VjYgYZZZXside @work done for others
WkZZZaaaYside gig
XgaZZaaaYside job
gXcWebWYasieu
hWYYgcZaVsieu am
ZfZZXafaXsign in
YfbcaVdWYsign*
ZZZZZafabsignal
aZZZaagaYsignal .
WiXYebYZYsigning
iXaZYZaaYsili*
kcYZXbZaUsim
gZZaYaabWsim #
gXaaZZaaZsim card
iVZbZZabYsim du
UZkjWWWYcsinc*
UYkjWWWYdsince
XYddVZZZhsince #
YYZiZZYabsince i
ZYbfYaYaasince january
XZhZXZabdsince monday
ZZgaZaaaXsince spring
WagbXYZacsince the
iTZafZbbVsinh $
ZfaaXZaaZsinh .
iWaaYaZbXsinh cho
fbaaZaabUsinh gioi
VWYXYZaZrsinh nam
jVaadYaZVsinh to
hWZaYZaadsink
kXZZYZaZYsip
jYZZYZaaYsip $
gZZacYaZXsis
XgXZYbXeasister .
WfaaaaaaYsister sent
gWaafZaaVsisters
XfaaZZbbZsite @wages and income
ahbaZcXYVsitt*
iVYZbdaZXsitter
hWaaYZbbYsitter $
UjdbbYYaXsitting
XgZaZaaaZsitting $
bfZZYdZaXsiu
faXdYYZZbsix
haYYWYYYhsize
gYYYYZYYgsize #
gbaaYYZaXsize $
cVaaYaaafsize l
fYbXcaXZasiêu
haYYXdZZZski
gXaaaZaaYski pass
fZXXgeXYYskin
iXZaYZaaXskin $
fXZZYZZZfskin*
fdXZWVXlXskip
fYabYbaYZskip hire
ZaZaYXZiZskip it
gXZZaabbYsky
gXZZaabbYsky sports
cfXXZXXYhslee*
XcZZYZYZjsleep
WXaaZaZajsleep .
XYaaYaaahsleeps
WhZZcZZaYsleeve
iXZZYaaaYsleeves
ZcYYXYZZislep*
ZcYYXYZZislept
WbZZZaaagslept #
geYbXeYXWslim*
gaZdZYaZXslimming
fZZZdZaaXslip
gfYZXYZZZslip*
chaaXZaaVslipped
WjaaYaaaWslipped me
fWYaZZZadslippers
YgZZWYYZgslow
YZZZYZbZislow*
gXaZZdZZXslus*
cZZZYZZagsmar*
faYYYYZZfsmas*
YYZZZZZZjsmel*
ZYZZaZZZismell
bfZaZYaaYsmit*
YZXgZYYYisml
fXaaZdaaXsmoke
ZZZZaZaagsmoking
YZZZaZaagsmoking #
hYaaYaaaXsmoothie $
fUcZbYZadsnacks
iXaaYZbaXsnacks $
aXZbYZaagsnacks .
cfYYYYZZcsnow
YVZdfdZUdso
daXXiZVXfso #
fbXWlTZZZso $
UVYXhfYYiso .
faaYXZaXeso @asking
XZaZXlaZYso @deleting
UdXegbcaUso @receiving money
WZbbiZaaXso change
WfYYeYfaWso cuoi
ZZaZZhaaYso delete
dXZZXZYbhso dien
WdekWXWYcso du
UZgkVXVadso far
YZjZYZZbXso hom
ibdVTYaZdso i
bZaafZZaXso its
WXaZjZabYso make
iWbbXZbbWso mi
WWbZXZdZkso nha
YZaagZZbYso put
YXZZYfZagso ra
ZYaaYgaZZso remove
XYeahYaaXso roi
YZYjZZZbYso sanh
gXeYYYZfVso sinh
WXYZfYZbhso so
YYaZYhbbYso take
YZXdaaYbfso thang
bUfkWXWaaso thu
TVVckehXYso tien
YiaXWbbbXso tiet
WjbZXYbbYso trung
XYdiYaVcZso voi
jbYZcYaaUsoap
iWZaYabaXsoap $
UifYVXZZfsoat
WjaaXaaaXsoat ve
XfaaZabbYsoc
ciZZXZaaXsoci*
YiaZYZaaYsocial
dWXXddYYfsock*
fTXXeeZZdsocks
fYaaZZbaYsoda $
caWXbcXYhsofa
bfZZWYZZesofa $
dfZZbYZaVsoft
hWZZdZZaYsoft play
icaaWZZZXsoft*
iYaaWaZaYsoftware
iYaaWaZaYsoftware update
dVZYfXYZisoi
bgZZcZZZXsola*
bgZZcZZZXsolar
RqbZXWZacsold
UlaZYaabWsold #
SqaaXabbTsold $
WkaaZZabVsold a
XgaaZaaaYsold eggs
TmaaZZbbVsold my
XgaaYZaaZsold one
hYZZYWaadsold out
XgaaZZaaYsold some
TiZZXXabgsold the
WfaaZaaaZsold two
gYZZcaZZYsold*
gYZZdaZZYsoldering
cfaZYZaaWsom $
XeZafaZZXsom .
YiVbUZbdbsome
YZZZYZZZisome music
ZeWUYYiadsome*
TdYYYYeZisomeone
VjabaaabVsomeone bought
dbXWVXjcasomething
aaZZaZgZYsomething .
dgYXbbYYZson
ZiZacYaaUson $
WiaaZZabYson .
YYaZYaabfson is
iVabYaaaYson lai
XYZaZZbbhson turned
aYVbUVggesong
baZZaagYXsong thi
XZZZYZaaksoon
YZZZYZaaisoon .
WbXXgcWdcsorr*
WbXXgcWdcsorry
YfaaWYaXgsorry for
YZbbfabZXsorry it
bUYXhYYZisot
cWZZVZYZmsot #
fYaaZaabXsot $
XZZZhaZaasot .
gXaaZabbWsot mua
ZbXWdXcXjsoun*
aYYYYZdZisound
eWZZgYZaasoup
feZZYYZZYsourdough
XgZaYZaadsoát
heXYeWYYXspa
gXaaeYZaYspa $
WhaaZZbbYspace @rent and housing
WgaaZZbaZspace rented
XZffZaZaXspai*
XYffYaZaXspain
dbYYWZjZYspan*
cbYZYZiZWspanish
ZaZaZafaYspanish .
YgXdXcXYcspare
hXZaZZaaYspark
bXXXXYgcespea*
YZYYXYhYfspeak
XYYZiYZYgspel*
XYZZgYaZespelling
fPdkXXXYespen*
UVcjXYVZlspend
YXVZYbYbospend $
WYXgZZaZfspend more
YaZiaaYaWspend on
XYYYaabYkspend over
UXamdbbYTspending
YZXhZZeZYspending .
ZaWhZaaaYspending this
kRbhXYXaZspent
nSVZYZbbcspent $
iYaZaaabWspent about
iZXYbZbbXspent my
aZeiYZYaUspent on
XaahaaZaYspent today
gXaaZaaaYspf
fXaaZaaaYspf #
eZVeZZfXZspli*
eaVcZZeXZsplit
VfYZXZYahsplit #
ibZaYZaaWspon*
hYaaZYaaYsponges
fXaaZZaaYsponges $
WfaaZbaaZsponsor
jVaaZZbbXsponsored
YffXYZYabspoons
VgaaZZZadspoons #
caeZWYYZfspor*
dfYYhXXYYspot*
beYYhXXZZspotify
iUaadZZaXspotify $
XgaaYaaaZspotify royalties
iXaaaZaaXspra*
hXaaaZaaXspray
edYYWYYZhsqua*
fWaaaaaaYsquad
XYaaZaaagsquat
XYaaZaaagsquat #
YYZZZbaahsquats
YYZZZbaahsquats .
gXZZYYZZfsque*
gYaaZZaaYsqueegee
bUfZXZZZhssi
dUbcWXaagst .
mUZaXZaaYstaf*
mUZaXZabYstaff
jVZaYZaaZstaff @wages and income
hWaaZZaaZstaff wages
dfXYVcYZestag*
cdYYWYZZgstage
ZeYYXYZZhstai*
WeZYZZZagstairs
agYZYabbXstall .
cWZafZaaYstall fee
fRXddeZZZstam*
hXaaYZabXstamp
dSXddeZZastamps
cVaacgaaVstamps $
fYaaZZaaZstamps .
feYYWaZYcstan*
dhZZYbZZXstand
YYYYZZZZlstar
ZZaZZZZZhstar .
TWabTZcdnstar*
YYZaZaaagstars
UVaVWddfistart
YYYYYXeegstart .
YYZZZcaafstart @times and dates
dcbfYYYaVstarted
ZYbgZaZaYstarted .
WUYYXZeaostarts
WXZZYaabkstarts #
YYZZaaZbhstarts @times and dates
WXZaYaabjstarts at
bgUkTWVccstat*
ZhaZYZaaXstate
WhaZZaaaYstate @savings and investments
WhaZZaaaYstate @wages and income
WhaZZaaaYstate pension
XfYfYZZeWstatement
acYdXXYafstation
fcXiYZYYWstats
ZhWiXYYaYstay
ZbXbgYYYcstay*
ZdZZgYaaXstayed
YYZZZaaaistaying
YYZZZaaaistaying in
gadYWdYYZstea*
fVZZXcaadsteak
hXaaYZbbXstee*
hXaaYabbXsteel
fYaaYZaaZstep
ZWZZYaabjstep*
bWYZYaaahsteps
XYZaZabbhsteps today
jXaaYZaaYster*
hXaaZZaaYstet*
iYaaZZaaYstethoscope
dfYYdYZaWstev*
jUYZeYZZbstic*
gXaaZaabYsticker
hXaaXZaaXstickers
gXaaYZaaYstickers $
WVYaVVbgnstil*
WWYbUVbgnstill
ZYZZaaaZgstill #
WYZXZZablstill @loans and debts
YXZZZaaZistill has
XXabaYaahstill hasnt
YZaaZaaZfstill no
YYZaaaaagstill open
XXaZZaaajstill owe
XaZYZaabistill owes
fYaaYZaaZsting $
WlZaYZaaYstip*
WlZZYZaaYstipend
WkZaYZaaYstipend $
XfaaZaabXstock photos
gZZZYaaaZstocks
gXaaZaaaYstocks $
gbZaYZaZYstok*
hbZaYZaZYstokvel
ZbVVXVVtestop
ZXYYaYXoZstop .
ZbZaYaZZgstop @buying
aaaZYZZgYstop @correcting
ZYZZZZZjYstop @feelings and greetings
ZbZaYaZZgstop buying
ZZaZZZZiYstop stop
YZZYZZZdgstop the
bUfXWYXfhstop*
eWYaYYaagstopped
YYfYYYZafstops
YYaaZYaahstops .
hdZZYZZaXstorage
fdZaYZaaXstorage unit
dVZZXZabistore .
ebYZXYZZfstory
jfXXabXYWstra*
iXaaYZaaXstrap
gYaaZZaaYstrap $
ZgZZYabbWstrawberries
dfbdTWXYestre*
diYYYZaaWstream
haWXZhXWdstri*
ZcYaXjZYYstrike
YZaaYhaZZstrike the
hXaaZZaaXstring
iWZZdYZZastrings
jXaaYZaZXstrings $
jXaaYZaaXstrips
iXaaYZaaXstrips $
hWZaYcaaXstro*
ccXXXYgYdstuc*
ccXXXYfYdstuck
iWaaZaabYstuck $
ZYaaaZgZastuck .
ZdYZgaYZYstudent
XfabYaabYstudent $
VhabZaabXstudent finance
WgaYXYYagstudents
jXZaWcaaYstudio
gVaaaabbXstudio #
cTiZcadWYstuf*
cSiZdZdWZstuff
kWWZWgZaYstuff $
XZgdYaZaXstuff @asking
YXcXbXgacstuff from
YagZZaabZstuff i
YaZahaZZYstuff to
gXZaaZabXstun*
gXZaaZabXstung
adgTZZdWasu
egZZVYZaYsu #
ffZaXYZbWsu $
eWfZYXXZesu .
VdYdXYZbhsu @health and units
VfYZXZZbgsu kien
WgeYZaaaXsu thang
cWYZmXdWXsua
eVZegXYaXsua #
jYXYhZYXYsua $
WbbXdVfXfsua .
ccXeeYZaUsua @giving money
geZZVYZZcsua @household things
YYaagaabYsua @rent and housing
fbVWfYfZXsua @times and dates
VYbaiZbbYsua an
nWcaTaZaXsua anh
ZfaZaYaaYsua ao
VXbaiabbXsua banh
VgYedYZaWsua bo
iUaaaWYaesua bot
TVbbpXbcWsua ca
dZZZgZabVsua cho
cWYgVZabcsua chua
WVabkZbbWsua con
VXaZmeZZWsua di
cgaaWaZaWsua dien
YYZbgaZaZsua ghi
YZYakZaaXsua gium
XZZajZaZYsua ho
VXXanVgZXsua khoan
fTabjZZYXsua lai
VSaapaabWsua luong
cgaZXaaaXsua mai
nbYXTYYacsua may
XXXYjZhaXsua ngay
hbfZWZZaVsua ong
XYZYhYgaXsua so
XYaajZZaXsua ten
gVgaWZabXsua thang
WWaamZbbWsua thanh
QUaarabbXsua tien
UXaakZbbYsua tra
fddbWcXYVsua xe
acVbeWXYhsuat
eeaaVabbVsuat $
eafXXWXXhsub
icZaXZaaWsub $
kcZZXZaaWsubs
icYZXZaaXsubs $
gYiYWXXYdsubs*
lXZaZZZaXsubscription
jXZZZZaaYsubscription $
ZZjZaZYaXsubscriptions
fYaaZaaaYsubway
jXaZYZaZYsuc
jXaZZaabVsuc khoe
daYYZZZZfsugar
cWaZYaaafsugar #
hYaZYZabYsui
hbZZZYaaXsuit
iWaaYZaaYsuit $
XeVkZYYZYsum
aaXhaZaaZsum of
aadlVWbVZsumm*
XYWoYZXXdsummary
YZYlaaYZXsummary .
XXfeYZZabsummer .
cYfWXYYZgsun
YZgYYZZadsun .
hYZZYeZZYsunb*
WecWfaVacsund*
XebXebVabsunday
cTeVfbXcbsunday .
hXaaYaaaYsung*
hXaaYaaaYsunglasses
bWZZXfZadsunn*
dXaaYfaaXsunnies
XYaaaaaagsunny
XYaaaaaafsunny .
daYYXYaagsuns*
fbYYXYaadsunscreen
gYZZZaabYsunscreen .
hVaZeYZaXsuoi
dYaZfYZaXsuoi $
gXaaZZaaYsuon $
ceZYXXZYgsuon*
ceZYWYZYgsuong
hXaZZZbbXsuong $
WXZaZaabisuong mu
jYfYXZZaVsupe*
iVfYYZaaXsupermarket
hWZaZZabZsupermarket $
cdcZcVcXZsupp*
dXfcXZYZasupplies
hXZaZaaaYsupplies $
WYXYYYgbisure
ahXdXYZZZsurv*
WgYdYZZabsurvey
XgZaZaaaYsurveys
gZaaZZaZZsurvival
WXZbaZbaisuyt
WXabZZbahsuyt mua
ZbWacYYZgsuất
kaZaXZZaXsv
jaZaYYaaWsv $
YZaafZaaYswap the
adZZYYZZfswar*
YYZaZaZaiswea*
geYdXZZZVswee*
gXaaYbaZXsweets
YYZaZaaagswel*
YYaaZaaagswell
YYaZZaaagswell #
bgZZZZaaYswep*
agZaZZaaYswept
fXceXZZaXswig*
gXcdXZZaXswiggy
YaYahZaaYswitch the
YZaaYaZZhswitch to
feYYYaaaWsynd*
feYYYaaaWsyndicate
YgaaYaaaYsyndicate @receiving money
ZdafXaaaWsyru*
ZeafXaaaVsyrup
bWbfYabbYsyrup $
cYfYZZbWbsách
ZZZfaaZaZsánh
YcYaaXaZgsáu
aZaZZZaYgsâu
gXabYabaYsên
gVaYaXZdesơ
cgYZXabbVsư
iWYZdYYYbsạn
XVZZXZZdksắp
gYZZYZaabsắt
jZabZVZZZsẹo
WXaZXabbjsẽ
bcXZVaaZgsếp
YYXadbaWhsố
dWaaYZaafsốt
XegUTgdXasổ
gWZYXZabdsở
gYaZZaaZYsức
XYgXZZeacsử
hZacWZXXcsữa
XcfgZYbUYt
afdicTVYWt #
agfdTWYaYt $
eWWgYZYact .
eWgedXYZUt @giving money
YZgcZZZbYt @groceries
YZYgZaZabt con
aYhXaZZaZt da
YZgcYYZbYt tieu
hWZZcdZaXt tra
ZZfYaaabZt xem
WagcaYZWdta
iZYdcXZZUta $
TSkgTaYahta .
ViabZZbbXta @buying
VcZacdZZbta @giving money
XfaaZcaaXta @refunds and paybacks
WfaaZdaaXta cho
YgZaZaabXta duoc
cgXYYXaZftabl*
XhYYbXYZetable
XgaaZZaaYtable .
ZTbbZaabgtable for
XZZdYZZagtables
jVZZXZaaatablets
kWaaYZaaVtablets $
dWZaYZZahtabs
XYZaZaZajtabs open
aebWbeXcVtac
ZgZaXYbaZtac $
VccZeZbaYtac phi
VWXdhYjZVtach
XYYfhZYbYtach ra
ZZZYZahaZtach tien
egSgRWdVhtai
cWZZZaZahtai #
ieaYXYaaWtai $
XXYgYgZZatai .
eUWZVWfXotai @deleting
WgaaaabbXtai @rent and housing
ZZYjYacZVtai chinh
beUYSVfWotai khoan
gbaaZZZbVtai lieu
jTYdVdYZbtai nghe
TkaYZYaactai nha
YeaZYYaaftai xe
gYaaYZaaYtail
hYaaYaaaYtail*
SYVcWtZZbtake
XXZYfYaaftake #
XYYeXkZaWtake away
YVcYUlYcctake it
YYabYiaaXtake off
ZaZaYgaaYtake one
XXZZXpbZWtake out
ZZaaYkZYYtake that
ZVXdVnYYbtake the
fTYbadZZctakeaway
agZeYYaaXtaken
YXaaaZbagtakers
XWaaaZbahtakers .
bYYYXZaaitakes
aZYYXZaajtakes #
UecdaeYXXtaki*
UfceadYXXtakings
XhZZZabbYtakings $
XcXXXXkWhtalk
ZWYXbXdhctalk*
WXaafZZZftalked
fYYYXZefXtalking
ZaYYZZegXtalking to
XYaaYaaaitall
XcXfYZZaetall*
ecaYWcTcdtam
hVZaYaZactam #
hZXXbeYYatam $
WXZZaaYZmtam hinh
YjYaYZbaXtam ung
gXaaYaaaYtampons
VhYZcaZbatan #
bbYZUXabjtan $
gcdZVeZYUtan gia
XcYYfaWYgtang
dgXXTYaaftang #
TlYXbVZZitang $
dXYZegZZWtang .
SlZYeYabXtang ca
iVaaYZbbXtang co
YYYgZaZbbtang hay
cTZXeXbagtang len
cWbZWaaagtang them
gaYYaYYYdtank
eXVaUceWhtao
hdZZYZaaVtao $
iXYZYeZZYtaob*
iXYZYeZZXtaobao
gdXVaZUXitap
iVZYXZabdtap #
ghZZVYbbUtap $
eUXYcbXYitap gym
VZYaYbZaktap phim
kWZZXZaabtape
jXZaYZaaYtape $
gaZaYaaaYtasting
bbcbRafUetat
YageXfXZUtat ca
afaaYZaaYtat nien
edYYdeZZStau $
WXZZYeaahtau .
hXbaZaaaWtau cao
WYaaZaaahtau se
ZiZaYZZbXtaug*
ZiZaYZZbYtaught
XXZZZZaZktavi .
cYYZZaYagtavi @asking
YfabaaaaXtavi @receiving money
gacdbUUXctax
hWaaZbabXtax #
qTZZWZabWtax $
YfYYdYZZdtax .
VjfaXYZaWtax refund
iXZaZabaYtaxes $
gdWXdaYZXtaxi $
hXaaYZbbWtaxi home
aYabYgaaYtaxi ra
bXZagZabXtaxi to
gXaaZaabXtaxi ve
gXabZYbaXtaxi was
ccWZTdYectay
dhYYYXZZctay $
XXZZYZZfgtay .
beZaZXXYftay di
XhZaZZaaYtay tip
iXZaZabaXtay trang
hXbZZZaaYtay voi
gXabYbabXtb $
daYSZcacete
eSZYfZaaete #
jbZZWYabWte $
dfbZdWcaSte .
eWZYXXeZgte @times and dates
gVXYccYYdtea
kUZZVeaaatea $
ZeWfYWgYateac*
YcZYZZhZXteach
gWaaZaabYteacher $
XeXgZaZaYteaching
gWaaZabbYteam $
YYaZZaaafteam scored
ZZaaZgaZYtek
YZaZZZZZitele*
WYacZYcZhtell me
baaZZagaXtell you
ZbYYWZZZltemp*
WWaaXaaaktemperature
YYZaYabagtemperature was
hXaaZZaaXtemple
gWcUgaTUjten
iYaaYaabWten $
YZaagZabYten .
ZZbZZaXaften @asking
ZaYZibaaWten @deleting
aZXZZZXZmten gi
ZZYZhcaaWten khoan
gYaaZaabWten mien
agaXcWZaatenant
WgZaZabbXtenant in
UkZbXZbbYtenant paid
cXYcgXZYbtenn*
kWZZYZabXteo $
eUhedXaYUterm .
YXaaZaaagterm*
YXaaZaaagterminal
bgZZXdaZXterr*
hYaaYaaaYtesco $
faUbTjXWftest
mWaaYYabVtest $
VdXZYeZZgtest .
YZYZZcZZhtest*
YZZZZcZZgtests
YZZZZcZZgtests .
ahafXVUXetet
diYXVYaactet $
WgdXcXYYetet .
ZXYaZabbgtet nam
WbZZYZZZktet nay
ZZagaZYZatet toi
bXZaXZaahtetr*
WgZZXZZaetexa*
WgZZXZZaetexas
aZYYXZZZktext
jZZZcYZZVtext*
lVZZcZZaWtextbook
gYaaYaaaYtextbook $
aafdcWUXcth
dWbiWZYZath #
bcYaTZbbfth $
bUeYhXXYdth .
bahXZaYbXth ?
aXiZYaaaYth nay
aZZagaaZYth not
XZXZdZbbfth of
cVdWVfeXdtha
gYZaZZYactha #
hVZZdaaaXthac
gVYZeaaaXthac si
edahYXXZVthag
YfbgZYZZWthag nay
geVbYcXWbthai
gbZXWXaYfthai $
cXZZZZaagthai .
UjZYdYZZbthai san
ffbZVXYaatham
hVaaZaaaYtham quan
gWXhYZZUdthan
YZefXYaYcthan $
cXaZZZaafthan .
cfYacZZaVthan @asking
iVViXaabYthan @times and dates
aaWhaaabXthan last
aZegVaZYathang
cdgeWYYZUthang #
eTljYcZaLthang $
eSbfSXeafthang .
WjZYZZbbXthang bai
abZYYZZahthang ban
jXZXYYZeathang chau
ZfXYYYaZfthang chua
hbcXXZZbYthang co
VgZbfZaaWthang con
afXXYZiaWthang cu
WbYhYbbbXthang cuoi
XVXieaabYthang dau
VmYXbaabWthang do
deXVXcZadthang em
XgYYhZabVthang hai
WhZYaabbYthang keo
VfZbZYaacthang khoa
XYdWYaZbgthang la
aYYfaaZaZthang ma
UaXbZeabfthang may
acXXWXabkthang minh
ZXZYZaabgthang moi
YZViaaXadthang nao
eccgVaUYZthang nay
ZYYYaaabgthang nhac
beYZeZbbUthang nho
faceYYZaUthang ni
iUYYcabbXthang phu
XXdfXYXafthang roi
TTYXWZccuthang sau
fWeZZcaaWthang tam
heZXYaaaVthang ti
XYXgYaaafthang toi
RdfcdbaYWthang truoc
YVaYaaabithang tuoi
TaXVrZYZbthanh
TWYaoZabathanh #
NQbbyZccVthanh $
XYaZYZabjthanh .
YZaagZabYthanh @gifts and occasions
ZZZahYZbZthanh @giving money
YZaahYaaXthanh @meals and snacks
aaZZgZaZXthanh @times and dates
ZaZagYYbZthanh chi
jXaaVZbbXthanh hoa
ZfZYWZabdthanh long
XmaZUZabZthanh ly
YYaahZaZYthanh tien
hibXQfZaUthanh toan
eeXXVWXbkthank
YZZZZaaZithank .
geVVSZXggthanks
fcWWTaXgethanks .
gbVXZVXhdthao
gcaaXZaaWthao $
iWZcWZZaathap
gXaaZaabYthap huong
VTZVhjUkZthat
aZZZfeYZXthat #
XZfXjgYWTthat $
UUVVciYjethat .
eVcTbaUfgthat @asking
YZZabYaZgthat @clothes and shoes
ZZZacgZXXthat @deleting
YZZZfdaZYthat @drinks
bYYZfgZYWthat @meals and snacks
ZYabZfaYZthat @selling and takings
XZaabYaZgthat @shops and brands
YZZZfdaZYthat coffee
ZYfYYXchXthat i
XYXefYYhWthat in
WhaaYaaaXthat nghiep
WXYYdfYkVthat one
YYabhZbZXthat ra
XZaaXZabgthat shop
aaaahYaZXthat should
ZZaahZaZYthat to
fUVWdbXefthat was
dYUUbdadethat*
cZUUbdaddthats
gYZZdYaYZthats #
fdaaZYaaWthats $
WXYYZfcdbthats @correcting
XYaaYdZYgthats a
YYZZZfdeVthats not
XgYhVXZZbthau
WgaaZaaaZthau @giving money
XWahZaaacthau con
baYZfZVZethay
dVaZWaabgthay #
TjWYlXZZXthay $
bWYfYfZZZthay .
hWaZYabbYthay binh
hWZaXZbabthay bo
iXbbXZbbVthay bong
gWabXYaZcthay cai
fWaZVZaahthay cung
gXaZYabbYthay day
TUbblYaYdthay doi
iVabYaabXthay khoa
iWaaXabaWthay lop
eeaaWbaaUthay man
jSdYacYXathay nhot
iXabXZabZthay ong
gXeaYZZaXthay xich
ZYcXffUXdthe #
ZcfSakVWbthe $
WcfcTUecethe .
ZbZaaeVbbthe @alcohol and going out
XdbbWbgUathe @asking
VaddaYWbethe @baby things
baaZffVWYthe @clothes and shoes
WgWYcdcYZthe @correcting
YfXXfeYdUthe @cosmetics and hair
XcadgeXYSthe @drinks
XgVYdXdeathe @electronics
fbcbZaVYZthe @family
gaXXacYYcthe @feelings and greetings
idYZXbZZXthe @friends and flatmates
adeXZceYUthe @giving money
cZdaTdeWathe @health and units
XaYdfcbWXthe @hobbies and garden
UgbbXcVbethe @insurance taxes and fees
iVZcbZZaWthe @loans and debts
WfaVhgWaWthe @meals and snacks
gUWdbbcYZthe @refunds and paybacks
dZadgYWYYthe @selling and takings
TeXdfgXXYthe @sports
VfYXbXdXgthe @subscriptions
aadbddXYVthe @times and dates
bZZafeVVbthe @transport
acZZgaaWZthe @travel
aSeVfdZXethe @wages and income
ecUUbdWZgthe @weather and sport results
YZYZhZacXthe amount
WcXXbXeYithe app
YcbcVXYddthe baby
eVYYaeaZethe babysitter
SgZYWbYdithe bank
ZfZZYZabZthe bbq
ZYYcZZXZjthe best
bgZYXaeaVthe bet
baZZZYZagthe big
gYXYVYcdethe bill
WcZZWeaZfthe boss
gYWXbbZYdthe bus
gWZaYaaabthe cabin
WgaaZYaabthe candles
faZYafZaTthe cao
eZccaUYZethe car
ZfaaYabaXthe card
aaXXaahaYthe categories
bgbbXYaaWthe change
gXZaZZbbZthe charity
hXaaaaaaXthe cinema
bUbYabZafthe cleaner
XhYaYYYZethe co
ZXYYehaZXthe coffee
WWaZWfaaithe con
YfgYXZYaZthe council
cWYZXYabjthe course
abZaYahZXthe currency
XeXhZYZbXthe damage
YZXYiZfZXthe date
aecaacbYTthe dentist
ZbXYbXZZhthe deposit
jXabXaabVthe dien
YdXYaagbYthe difference
gXZaYZbbZthe driver
ZWdgYZaaYthe duplex
WYWbhiYYYthe end
XZZadgaZXthe entry
ZaYXaaXahthe exchange
WdYaiYaaXthe flowers
WYZZaaabhthe flu
hVdcXbZaXthe food
ZZaafZaaYthe fuel
cgZZZZYaZthe gate
gWaaZaaaYthe gig
gWabZZbbYthe girl
fWaaZaaaathe grandson
WYaYiabbYthe groceries
cXZZYZZahthe group
iZaaYZbbWthe guy
aXZafcaaYthe haircut
fYYcYYaabthe hall
fWZZXaZbdthe hospital
dSYcabYZhthe house
YbYYWYeahthe jar
YYXYeZiZYthe jars
eXYbWYZahthe job
cWYeWYZagthe kitchen
agZaXaaaYthe lady
XaaZXacZgthe language
YVibegUaVthe last
YXgWYhcZWthe list
agYaXZdaWthe little
hVZdZZaaYthe loan
WgaaZaabYthe logo
aWdZYZaafthe long
faaZXYaabthe machine
WXabgZbbYthe meal
bTfXafYZcthe money
cfeYZbXZWthe month
aZVjaaabXthe most
YXZfXXpYUthe nao
fZaaZYabYthe neighbour
XhZZYbaaathe neighbours
bfXcWaZaZthe new
gWfaWbaaWthe nho
YZZZhcZZXthe note
ZZZaYZZYithe notifications
YYXfdZYabthe numbers
cfXacZYZXthe old
XadcfcXXXthe one
XgaaZaabXthe open
YcYYfdYYathe other
XYZagcZaYthe paint
ZgZabYaaXthe pair
YbeddeXXVthe parking
aVYeXZZajthe party
VdWYdZdeYthe phone
cXaaYZaafthe plane
cVfYdWXccthe plumber
fYZZYagZXthe pound
YbeYXXaahthe pram
gYaaaZZdVthe price
YXaaVaZbjthe prize
fZYeYaYbYthe quarter
aaYgaaYbXthe red
fYaaXZaacthe rice
YaZaXYZbhthe ring
aXgYeYZbYthe salary
gZYZZcaaXthe sale
VcWXWehZethe same
XfXcdWYacthe school
VeYcbdZYbthe second
gYYaZabbXthe shopping
hWYfZZZaXthe shops
fXZZZaabZthe staff
eaXYXbZafthe store
jWYZZZbbXthe supermarket
YagZdZZaWthe tax
ZeaWgeYYVthe taxi
gWacZZaaYthe team
fYZZfXabXthe tenant
bXXZhbYaZthe tip
YbbZgYabXthe tips
XbZZYcZZgthe top
hXYfVZbaXthe total
YgZZcZaaWthe twins
dcXbaacaVthe two
iZdaVYaaYthe tyres
bcdeXaXbUthe van
iYaaXZbaWthe viettel
WgZcZaabYthe village
aaXXbaYahthe weather
iZbZVXYacthe weekend
YYdZZfZaZthe wreath
iYVjYZZbWthe year
abdYgZXZXthe zoo
ceYYgYZZVthem
cfXXZdXYathem #
dkWVhWXYYthem $
dYdTbfUdbthem .
hXYaXdZbZthem @deleting
babaXZYZgthem @family
hbYZXXfaWthem @giving money
WiYZWYgbYthem @receiving money
WhYZXZfaZthem @wages and income
lXZYYXebVthem chi
afZaYZZbYthem cho
YWYhgYZaWthem co
fcaaXaaaWthem con
WjXdXaeaVthem duoc
mXXbWXbbYthem giao
hiUXSciYUthem khoan
gVZZcabbXthem ly
UkXYVYhZdthem thu
UhaZdYaaYthem tien
fWZZdZaaYthem toan
gYYZZZeZYthem*
gYZZZZeZXtheme
gYaaZaZaYtheme @places
gYaaZaZaYtheme park
aSWXbXYikthen
ZVZaYZaZkthen $
XYYYfYYjZthen .
ZXZaYcaZgthen the
ZcVhYXhWZtheo
jWaZXZabYtheo $
caZfYXeaVtheo @times and dates
YYXjZZdaXtheo tung
eXZZYYaaftheo*
fXaaZaaaYtheory @school and books
cTdTafeVether*
hYYZbYYZctherapy
hYaaYZaaXtherapy $
aUeUYgfVethere
gcZbYYZaXthere $
WaeVWfaXgthere .
bVbXcaaZethere @asking
dYbYXgZaXthere @times and dates
ZaXYZYlaYthere a
fYabZZabYthere and
YZZbXZYbithere is
XZZZZZabhthere too
aaYaYhZbYthere twice
cXYYXeZagtheres
fZaaZYabYthermal
aWYXYZeaithes*
bXYXZZeagthese
XaZYZaYbhthese @times and dates
YaZYZaYbhthese days
YXaaZaaagthesis
gYZaZaabYtheu
UeYZeeWWgthey
aagZYZZbYthey .
VcYYdfYZdthey @asking
WhaaZZbbXthey @buying
ZhXadbYZXthey @giving money
gWZaXYaadthey @insurance taxes and fees
XfZaceaYVthey @refunds and paybacks
XUaaYZbbkthey @selling and takings
ViZZYeaaVthey @wages and income
XbYYXeZYhthey @wishing and planning
jWabYZbbWthey charged
TfZZfaaaZthey gave
fZaaYZaaXthey got
YYaaYaabfthey have
YXaaaZabgthey offered
bXaZgYaaZthey only
VjaaYbbbWthey paid
XXaaWZabithey raised
XgbbYYbbYthey returned
bWaaWYaakthey said
YYZaYaZahthey say
XVaaZZbbithey sold
YZaaZYaZithey want
TdWZbcXdgthey*
YXZZXeaagtheyll
VcXXcbYeftheyre
XYaZYaaahtheyre @asking
XYaZYaaahtheyre asking
ZhdiWXXZVthg
WgeZYZZbXthg #
WgZfZZZaXthg nay
aaZVUWnZgthi
XgXYYaYafthi #
fbcXUfWYbthi $
ZZaaZagbWthi app
aaZZYZhZZthi bam
iWabZaZaWthi bang
hXaaaaZbXthi chung
dYYYXaiaZthi co
XaZWaaYbithi con
hXaaZaaaXthi dau
XcZYaaXagthi duoc
ZYXYZZnaWthi ghi
ZaXZZZjaYthi go
iWabZaZaXthi lai
ZYaZaaiaWthi lam
WYgVYZdafthi sao
XbdXZZYagthi thu
WXZaYZaakthic*
WXabYZbajthich
XYWaiYbWgthie*
kXZZYaaaYthien $
cWaafYbbXthiep
TgVejWcYXthiet
XmZYXbZbWthiet ke
YXWdkXfZVthiet yeu
XWXYgbcWithieu
UaWWgdXZithieu #
WWXWgXZaothieu $
YYbaXZZaithieu dung
XWaYYabbjthieu minh
XZbbjZZaVthieu so
afeYXYZZathim
XiZZXcaaXthin
XYeUacgYbthin*
idfYWXYZWthing $
ZdVbbVebbthing .
WecbgWWdWthing @asking
XfddaWWdWthing i
YZYZiZZaZthing was
ZWiVaWlXXthings
YYgXYYgZathings .
XZhYZYgaXthings @asking
ZZZZbZgaXthings from
YZgYZYeaYthings i
dXYZcbWZfthink
YaaaZaXafthink #
VWZaYYZelthinking
WYabYZaZjthinking about
YXaaZaaagthinking of
XXbaZZbahthinks
faYYYYZZfthir*
YZddUYceZthis
UXUUWcjmdthis .
jdXZWaaaXthis afternoon
YZYYaZhYcthis app
aaXYbbhaXthis for
YYZZabZbgthis job
ecegRcTYathis month
gcZWVcYZdthis morning
ZYfbaaZbYthis quarter
XZgeYZZaZthis season
aYbgaaYaYthis summer
XYggYZZaXthis term
ZZZZZZhaYthis thing
cWWbgdXXcthis time
ZaYYaaaafthis to
ZaYZaZZagthis too
aeebbbUWathis week
WXdhZZZZathis winter
YaZYZZbagthis with
ZaZYaafaYthis work
aaZYZaiZYthis works
XYgiXXWZbthis year
fVYccbYYbthit
eSYZheaZWthit $
fXaaYZaaathit ba
hXbaYZbaXthit bo
cUaaWabbgthit heo
XeXbhYcZWthiết
aVWaebZYhthiếu
hbWZdYWXetho
jbZYVYaaatho $
gVYYWeZYftho .
XYaZXbaaitho bao
XfadZaZbWtho cam
hYaaXabbXtho dien
bfZZVZabbtho ho
gYcYaYYYatho phu
bbZVXXbhcthoa*
jSfZVZZadthoai $
gWYaeZYaZthoai .
gWaaZaabYthoai cho
VYabYaZaithoai con
UhZaZZYadthoai cu
iWZYaabbXthoai thang
YYYZYZYoYthoat
VSUWjaVqethoi
TVaarZaYYthoi $
ZZUYgYVjcthoi .
YZaahZabWthoi @correcting
YZZaXdZhXthoi @deleting
WYZZdXYkbthoi @family
dbZZYXYfZthoi @feelings and greetings
ZZZaZaagXthoi @household things
YaZZeZZgXthoi @times and dates
XXZaYcakXthoi bo
ZZaZYZZiYthoi chi
ZZaagbaZYthoi chinh
XXZZbYYidthoi co
VXZZcYZjcthoi con
XXZZfYYhZthoi de
gfabWYZXWthoi du
aZabWhZcXthoi dung
YYaadZZhWthoi em
YYZagZfYXthoi ghi
WYaaXXZhhthoi khoi
ZaaaXYXicthoi khong
WXaZbXZiethoi nha
YYaZXZZicthoi nhe
kabbWYbYVthoi noi
XYaaiZbaYthoi sua
ZZaaYZaiXthoi thoi
ZZaaZhZaXthoi xoa
bZTibZbVethon*
bZTibZaVethong
XZaYZZZbjthong bao
gWaZXdabXthong gia
XYWnXafZWthong ke
ZVeXagWdathos*
ZUeXafWdathose
ZZZZZZZjZthoát
eicWdVXYXthre*
lVZaYabaXthread
chcXcWXYYthree
ZafaYZZaZthree things
WgZZdZabXthrew
fXaaZZabZthrift
cdYdYgWVZthro*
gYaaYZaaZthroat
XfaeadWWathrough
afZZZZabXthrough $
ZZXheZZaWthrough on
YhZZZZbbXthrough the
dWZYYjaZYthrow
XYZZZhaaZthrow out
gbaZXaaaYthru $
YfaaZZaaZthru .
WcdfbaYWYthu
cVfVbdWbdthu #
hjTVXcXZbthu $
aVdahZZXbthu .
hYYYdZabWthu am
gWXYefYaWthu ba
aZWgaaadXthu bao
XcbYgXZZbthu bay
XVgnXYaaUthu chi
XgaZeXZZYthu chu
YfYeYbYbXthu dc
XgZZZZabcthu du
VfdfXaZbVthu duoc
gYccaWYaZthu hai
WhZZcZabYthu hom
WjaYZabbXthu lao
XjZZYZabWthu luong
ZXabZZYahthu may
YZYgZaaaZthu nam
bagWZaXbZthu nao
VgeeeVcVUthu nhap
ViZYYaZadthu no
dWgXWYZafthu phi
VeaYZdaZdthu quy
TUXYceaZnthu sau
fYZZYfaaXthu thai
XXcgYeZbXthu thang
UpZYWYabZthu tien
ZVgfcXXZathu tu
aYYfaaaaYthu tuan
aYYYhacbXthu vay
XgYgWaabVthu ve
YZYgZZdbXthu voi
iWaaZZbaXthu y
ecUZedWWdthua
XfYXWYabjthua #
ccXYfeaYUthua $
WaZYdgYYcthua .
iWaZXeaaWthua bai
kVaZWcZZZthua do
fedYXYZaWthua*
fXeaZZZaYthuan
dXXYfaVcfthuc
dXaZYaZafthuc #
XhZZcYaaYthuc @tools and materials
hSdXYdZZdthuc an
XaaafabaXthuc nhan
adZgXYbaWthuc pham
YZaaiYbZYthuc ra
YfZZeYaaXthuc tap
XZYZZaZZlthuc tu
efbYbcXYUthue
YiXZbYaaZthue #
gXeYZZaaXthue cau
UZbajabbVthue con
XiZbYZbbXthue dong
XaaaYZabgthue duoc
hVaaaZbbXthue ghe
WdZZYaabfthue mat
gVaaaaabYthue mau
fcgXWYZbWthue may
hWabYZabYthue mon
iUabXabbYthue nguoi
dhXbaXaZWthue nha
beXfWdZaVthue phong
mTYaYYabathue thu
TkabXZbbYthue tra
hYaYZbbbXthue tro
XgYaYeZaXthue vay
egXdXXaaWthue xe
VaWWhVWncthui
WeYYgXYfZthui .
bWZYgYZZdthum*
gZYYbXcWethun*
gZYYcYbWdthung
hTaacaaaWthung #
iWbbYZbaXthung $
YcZZXbZafthung bia
iYbaYYbZXthung cong
bXXXbXbZjthuoc #
dbXYUeZadthuoc $
feYbXYbZWthuoc .
hXZaZabbXthuoc cam
ZWgafXZbYthuoc cua
iWYaZabaXthuoc da
fXaaZaaaYthuoc dau
gXZZcXaaathuoc ho
fYZZaabbXthuoc huyet
fUYaSiaaethuoc la
YaXgbabbXthuoc men
hYaZaZbaWthuoc nam
iXabYabbVthuoc nho
gWeZZZZaXthuoc nhuom
hXaaYZaaYthuoc tay
gYaaXabbXthuoc tru
ZhWcbXWYethuong
bhZXTXaZithuong $
VidZXZaaZthuong .
XgaaZaaaYthuong chuyen
WjZZYabbXthuong cuoi
WiabXZabYthuong doanh
XhbaYaabWthuong du
XXaaZZaZkthuong ghe
ViaaYabbYthuong le
VkZZZabbXthuong nong
TkaXfZbbVthuong quy
XhaaYaabYthuong them
YcbUibWXethur*
XYYZfZaaethurs .
YbbWiaXYbthursday
YXbZgZaaYthursday .
YXaaYabbfthursday at
gZaYabXYbthuốc
RTZalaaagthành
aZefVXZZbtháng
VVaZWbkZfthì
XfaZZbaaYthìn
XYabZZaafthích
XTVXibWoZthôi
dcZWcXXZfthông
XgaZaaabYthù
iVZYYcaaathú
bdZYXZZYgthương
XgXbbYZZcthưởng
gcZaZZaaWthảo
RaZYTdbdmthấy
agWVbZaZethắng
ddVVabYbethằng
hbWZWccYathẻ
XXcdWWjXcthế
eSYccbaZcthịt
faaacYbYWthối
aYXiYaeZXthống
YcZZZZZYhthời
YZaaYZaZithở
WYXdiZdZXthụ
aWdUacXcgthứ
fVYXZcZZgthức
UeZYfbZYbthừa
dYefUcWXbthử
XbYegXZdWthực
caUcUbVheti
XXZgYZZaeti le
YhaaYZaaXtia
haXgWYXaatich
fZbVbaXYdtick*
hYaXacYYbticket
lVZaVXbabticket $
gWZZYYaacticket for
gXZaXcaaYticket was
iXabZabbVtickets #
ieZbVYbbTtickets $
YYaaYZaahtide
iWaaYaaaYtie
gXaaZZaaYtie $
WYabVYbbktiec tien
adddVYWYftiem
hVZZcZZaatiem #
hXaaZYabYtiem $
WgZaYaaaatiem .
TWZaWZbbotiem do
VhYfXZYbZtien #
dlXYYaYZVtien $
UUfcWacbftien .
XaZaaegYWtien @asking
fYYXbXYfbtien @baby things
dZbbSecZZtien @buying
dbYWgXZaatien @car fuel and parts
eYaZbccZVtien @clothes and shoes
afgXcZaZTtien @drinks
YdbiZYZZWtien @games music and films
gZWWcbaZZtien @gifts and occasions
bdXedbaYTtien @giving money
fZWfbaZWZtien @groceries
aecXfYYZYtien @household things
bVYYYeaagtien @insurance taxes and fees
gXYYVdZZftien @meals and snacks
iUfdYZZaVtien @medicine and doctors
cXYfbYcaXtien @places
ZbVbeddYVtien @receiving money
fcYZdYaaWtien @rent and housing
dUZYdegYWtien @savings and investments
cZcbebXZTtien @school and books
XeWafecYTtien @times and dates
eUdWbeYZbtien @transport
WfZfYYbaYtien @wages and income
cbcZYadaVtien @wishing and planning
XkYZcZYaXtien @work done for others
dfZhUUaZZtien an
hYZaXZbbYtien ao
gWYYYZabetien ba
VfeVfWhYTtien ban
abXYXbaagtien banh
WfeYYbaZZtien bo
fWaZXZbbctien bong
bgXXWdYYdtien ca
fUgeYbbWVtien cho
ReZZcddXctien coc
bfYZgWabUtien com
VeYjXYabXtien day
afWfYWdXatien di
bYdVdadeTtien do
WdZZfYZfXtien dung
WceYYgZaXtien ga
dgZaYZZaWtien gao
hWdfWVYactien gas
XbYZgcYZZtien giay
hbYYZabbWtien giu
VcVehcXZZtien gui
dgYcYYZaVtien hang
gdYXaYabXtien hoa
bUfcbZXYdtien hoc
jWZaZaaaXtien hoi
ZXfZZcZaZtien hom
XXaXfgfXXtien hui
XgaZYaabZtien huu
gZZbZZaaXtien khach
gWaZaZabYtien ky
VlZhTfZYUtien lai
WmdYXZZaWtien lam
gYZcaYabXtien loi
WZeYXYdaftien luong
aibYUbYaZtien mat
VfbbZYfaWtien may
WgedXXbXYtien minh
ZkdYUWZabtien mua
VkXdVeZaWtien mung
fZeVccYZVtien net
gTabdaaWbtien nha
aZWicZZaYtien nhat
YcYaXeXYgtien nuoc
YYhWZZbactien phan
ibXXhXZZWtien phong
VgZcZaabYtien phu
geYYXYaaYtien qua
YZXgZdbaYtien r
fZZYXZZaetien rac
UdYfbeYXbtien roi
YdbYhZZaUtien san
chWdbWXZZtien sua
WjaZXZbbYtien tang
YZaZXZeZgtien te
WibZXabbYtien thai
UjaXeZabWtien thang
XgZeYaZaXtien thiet
gYXfaYZaWtien thit
bYXbfeZZWtien thu
XfgbacYZTtien thue
WfXgdcZYUtien thuong
TfYagfYZXtien tip
WhZaYcaaYtien tour
WfhXbWXZdtien tra
gZaaYXYZetien tro
aZhZaaZbWtien tuan
jWYdXcZaXtien tui
fWYZXffYWtien vang
XYbdYaZZgtien vat
bfWgXcYaUtien vay
cgbaWWZabtien ve
fWdbdXYaWtien vien
adWWfXbYftien viet
haecVYZbVtien vo
YZaZYiaaYtien xoa
ccVVaWfXhtien*
ccVVaXgXgtieng
fhZabZYbRtieng $
ZYXXbZbajtieng .
eYYYWXhYftieng anh
VgZZXaeaYtieng duoc
WWaaZbZajtieng met
VYaaZaaahtieng roi
VaaahbabXtieng ruoi
fadWUWeXgtiep
hWeZYYaaYtiep @people and firms that pay
hWeaYYaaYtiep khach
dddZeVVVctiet
XYZZZaaajtiet #
efVdhXXWWtiet kiem
bUfiVdWXbtieu
jQTYTjZajtieu $
jUfcVUbYbtieu .
XYVkafbaUtieu bao
YaWiaaabWtieu cho
hZZeWaZZXtieu co
XXaZZZabhtieu de
XamVaaZbWtieu gi
hZaZXYZbZtieu go
XZjYZYabXtieu hom
XZYiaabbXtieu khoang
WZbiaZbbVtieu may
YagWYYabdtieu ngay
ZbWiZaYbZtieu nhieu
YafYaaZbYtieu nhung
WXXjWZaZhtieu qua
UddgZYabXtieu thang
ZYffaZYaWtieu tu
dgYYYZbbVtieu vat
gWYYaYZaftigh*
bYZYZZZahtight
fXZacZaaXtights
WgZZXZaaetiki
ZfVfUbWbdtil
XYYdZZaahtil #
bfYYXYZZgtile*
bgYYYYZZctiles
WhYZWZabdtill $
ZYgdZZaaXtill now
aXoUWZZWftim
XYZaYaaZktim #
cXYaYZaagtim $
ZZhaaYZbXtim ho
YYobXWYZYtim khoan
ZZgZZYabZtim may
fWYdcYZaWtimb*
ZbdUYWaeetime
XWVcaWdhetime .
gYcYZYWXgtime @asking
bYfXZZZactime @times and dates
fadaaZXZWtime i
ZaYZaZYZitime is
dYdYUdWXitime*
cXcaUeWXhtimes
cXYZXfZZftimes .
XZZZaZbagtimes @times and dates
ccYZhYZaWtims
cabZUbgVctin
iWZZXiYZWtin $
cffYWXXZbtin .
XYWYZYjbftin nhan
XgYZYYXYjting
YgYZYYXYiting ting
WYUhedZaZtinh
gfZYXdZaUtinh $
YYYXXiZebtinh .
WUZYXZhZmtinh ban
fYZYhZXXatinh bang
gYaZbaZaXtinh dau
XYbYZZbZitinh di
WXZiWZbaftinh gium
ZZYlZZYaWtinh hinh
YZagZaaaZtinh ho
bbZaYhZWZtinh khoan
WXYfZWafdtinh lai
UWbZYZaantinh mua
ZaZZeafaVtinh ngay
ZaaZZiaXYtinh nua
eXZfeXZZWtinh ra
WYbakZaZXtinh them
fXaZcYdaVtinh thieu
VhYfWbdYWtinh tien
YaZgZaZZYtinh tong
YaaZkZZYXtinh vao
fZZZXYZZetins
feZYeZbWVtip
ffcWaXXYZtip $
hUYYfcYZYtip .
hWZZYZbbZtip for
XgdZYYabYtip from
ajZZWZZaYtip jar
gWabZYbbYtip of
bfeXbXYZZtipp*
ZfdXbXZZatipped
XiaaYaaaWtipped $
XfeYZaabXtipped me
gYaaYZbbZtipped the
VicgdYaUVtips
UqZZWYabXtips $
UleaVaYYatips .
XiZZYabbXtips tonight
heZZXZaaWtire
hWYYWYYdhtire*
bXYYXYYdjtired
XZZZZaaahtired today
iZaaYaaaWtires
gXZeYZaaXtith*
fYaaZaaaYtithe
fXaaZaaaYtithe $
ZbYZbaYZgtivi
cWefUdYXatiêu
XbaaWZaagtiếc
YdYcWZYZftiệm
UgXiXeZYYtk
YZZYYZZZktks
XYYYZaZaktmrw
ZYZZZaaahtmrw .
XZcbkUVWhto #
bYVXoWXZdto $
ZgVgVWaeato .
ZZZaUWffdto @asking
ZXXZfYYZito @buying
ibXYXXgXato @deleting
kTbddYYZWto @family
cfYZeYZYXto @feelings and greetings
ZVWbbYWdlto @giving money
ZfZZXZZZdto @health and units
gXaaYaabYto @people one pays
jVfXUXaadto @places
gTcXYacZeto @receiving money
fYcaYZaaYto @religion and donations
cWZaXZZZito @savings and investments
VXeikUZVXto @times and dates
YZZZgZXZdto @tools and materials
fXZaZaabYto @travel
bUWbZaXdjto @wages and income
diYYUYhZVto a
fXXWXYjdXto add
fXaaZaabXto airport
gXaaZaaaZto amma
hWfZYaZaXto anna
YYZaZaZahto answer
ZZaZaaXgZto ask
aWZZdYaagto be
aXZaXZaajto buy
XaYZcZfYcto change
UYbaXabajto cost
gXaaYaaaYto dad
YZYjYaaaYto date
ZbZZaYhZZto delete
gYdYXZeYXto do
YZaaXaZahto dollars
YZaaYaaagto earn
ZaZZaaWaito excel
WYZaYbYdito find
iYZcYYaaZto get
XXWYagaWkto go
fZaZXYdZZto khong
XYcajYYbXto last
YZaZXZdafto len
gXZaZaaaYto linh
jaYbYYZZYto log
XhaZZbabWto loi
fYdZYaaaYto mama
SmYcbXYdYto me
gXaaXZaYbto mi
iYcaSVWefto my
YaZagaZaZto necessities
aZhWaZYbZto nhat
iWbbXbaZWto ong
bUXbWaYdjto pay
dVZZdfYZato pho
YZaaiaZaYto play
XZYYaahYeto put
hZaaXaZaXto replace
egZZVZZaato roi
hWaaZabbWto sam
WYaZZaaZkto save
hYabYaaaWto savings
XZaZaaaagto spend
hcYYbWWadto the
WYXcYZeYito this
ZaaaaZgYYto type
geZZXZabVto ve
YZXYcaiYato write
YaYYYZfgYto you
efcXQfYWetoan
XaYaXYZaktoan #
fdZZWgaaTtoan $
gSXdYaZaftoan .
aZgXaaaaYtoan bo
WiabXZbbYtoan lai
eeaaVZbaWtoan not
VhaZYeaZYtoan tien
hYaaYaaaXtoast $
heXWYZXYdtoc
fWZZXZZagtoc #
nRZZVYZbetoc $
SkaaZaaaYtoc cho
jWaZXZaaatoc do
cfaYabUWetoda*
dfZYaaUXftoday
bnWYVXbbXtoday $
fdaZaXUXftoday .
fbXXXdabZtoday i
iWZaZabbWtoday paid
gYaZWZbbZtoday the
cdgXWcXYZtodays
gVaZYZYagtoei*
gVaZYZYagtoeic
fYYZYZZadtoes
iXaZYaaaYtofu
daUgXYdcVtoge*
eaUgXYdcVtogether
faWdYYeZWtogether .
XabdWXZbgtoi
VjfUUXfYftoi #
eadUbbUXhtoi $
ZYZUceUditoi .
kVdYVXfaWtoi @buying
VXaZibZdYtoi @correcting
XXaYdXdZgtoi @groceries
YdXXXcefXtoi @health and units
gXaYYaaabtoi @places
XgccYZYZYtoi @receiving money
abafUZYadtoi @times and dates
WhYbXZZaetoi @wages and income
WXcXYXfaitoi @wishing and planning
YXaaZZaahtoi bac
WWYcXbZbktoi cuoi
eUcaWdZYetoi da
YYgYcaWbZtoi ghi
XXflZaYZVtoi gio
VVZaYabbltoi mai
ZfaaZaaaXtoi minh
iWeaWZabWtoi mua
TjddWXYYetoi nay
eXYZYYaZgtoi nha
YXYZdZZZitoi noi
leeXZbWYQtoi qua
WjXeWaabXtoi thang
ZhccWZZaWtoi thu
YYaZZaaaftoi toi
TaaZaaaajtoi voi
iXaYZaabWtoi vs
iXabXZaaXtoi vua
gaZZXYZZetoil*
gZZZXYZZftoilet
bdYYecZZVtoke*
WdYcXYZZktold
YcaaZZZZftold me
iaZZacZZVtoll
gcaaXYaaXtoll $
fXZaYeaaXtoll*
gXZaYeaaXtolls
fYaaZZaaYtolls $
faXdWZXYftom
fWaZcaZaYtom #
lYYXWYaZdtom $
XgYbYaZadtom @giving money
XcYZZaaaftom @wages and income
gWaaaZaaZtom back
gXaaYabbYtomato
YXXWZZYgltomo*
YXXXZZYgktomorrow
VZaaaaaaftomorrow $
YaYXaZZZltomorrow .
cZZZagZZXtoms
jUXoVcWZTton
oUbZWabbUton $
ZXaYZaaagton .
YZXiaaabWton bao
YZZhaZaaYton het
XaYhaabbWton may
ZZahZaYbYton nhat
YaZgZaaaXton nhieu
adZYXYZahtone
fXaabZaaYtone*
fXaabZaaYtoner
eaQqdWYXVtong
dfZUgYZaWtong $
XZYiYaXYgtong .
aYXgaaabYtong bao
YZWoYaYaXtong chi
kTXedZZZVtong cong
jXaYZaZaYtong do
YZZhaaZbZtong hop
XYYnYaZZXtong ket
WZaZiaaZYtong la
ZYYjaaYbXtong may
ZZXfbbabXtong nhieu
XdVnXbXbWtong thu
kWWjUaYbXtong tien
WiWWZXZZktoni*
WjWWYXZaktonight
YhYZXZaadtonight $
XgXXaYZahtonight .
YXZZZaabgtonight i
XcaZYZaaftonnes
YXYVcZdbhtoo
YhZaYZaaYtoo $
bXeXXagXbtoo .
ZXWbhXXZhtoo @asking
WZZYYZabktoo expensive
YZaZjZaaWtoo many
aXXbbYXZitoo much
bibWbaWWatook
VdZZXZZZltook #
dlXYdYaaStook $
XfZaaabbXtook all
gYaaYbbaXtook it
iWZaYZbaYtook out
dfYZYXaaatook the
iXXbbXYYdtool*
iXXbbXYYdtools
hXaaWabbXtools was
gdXYWcYXetoot*
ibafSZWXbtop
VechWYYZctop #
gbZZYZaaYtop $
oTZZYabaWtop @repairs and services
oUZZYabaXtop up
gWcZdZaaVtopp*
gZcZYZabWtopped
gYcZYZabXtopped up
gXYYdYZYdtorq*
eXZZYZZaftorque
ZcWdWYXajtot
daPncbbXVtota*
daQncbaXUtotal
hZZgVZZbVtotal $
cWWlaZYaWtotal for
ZcXhYaZbYtotal from
ZZYgZbabYtotal since
YZYhaaZaYtotal this
WYVgcZcactotals
ZZXgZaabYtotals for
XgZeXhXXWtour
WhZaYeaaWtour #
cgXYcXZZZtour*
agYZYYaabtournament
agZaYYbaXtournament $
ffZeWYZaVtowa*
XfdYYZabXtoward
gdXeXYZaWtowards
fdZaXZaaWtowe*
jWaaYaaaXtowels
hXaaZaaaYtowels $
fbYYXYZZftoys
fZZaXZZZctoys $
edaXUeXYctoán
caWVfYZXhtr
ecZWgaWXatr #
WgZbWZeZatr .
XZYZXZYaltr @asking
cXZZXZabftr @family
fXYZcZZaatr @groceries
gXbbXbbbWtr @selling and takings
XeYYWdYaftr @times and dates
XYaZYaabgtr bao
aYZZaZYagtr co
lYbbVbbbStr giam
YaZZYZabhtr may
XbaZYZaagtr moi
VZbZYaZbitr mot
gXbbXbbbWtr sale
WYabcZZYitr thoi
egbUZdXWbtra
ZfdXfXXZZtra #
amVVXYYYhtra $
ZdbUZiWWdtra .
hXZZZZZZctra anh
iYWYcZdZVtra bang
hWcdZYZbWtra bao
VYZaYcaYjtra bo
jXZaYaZbXtra bot
gVfWYYZadtra chi
ZWYZiYYaetra co
gaabYXaaYtra coc
YjZaXYbZYtra con
egdXbYYaTtra cong
fUWZeZZZetra da
fXbaYZabZtra dai
cWYagcaZXtra dau
ZTabXZabktra gia
ZfZaXgZYWtra hang
fVXbXdYaftra het
WgZaZdaZYtra khach
gXYZZeZaYtra linh
dUaZZaXahtra loi
XiZaYabbVtra luon
lXcYTXabbtra luong
ZYiZaZaaYtra may
UeYXdYaaitra minh
hWZfZZZbWtra ngan
fifVaXaXStra no
biYZXYYYdtra not
fXYZYafaXtra phi
WcYaYlaZWtra roi
aWaagZabatra sau
XhYZXYabdtra t
iYYYZdZbXtra thang
TbaahZbbXtra them
iVdbXZZZXtra tho
ahfZRaabXtra tien
cgZaXaabXtra trc
gbXZfZZaUtra truoc
hUZaZZaadtra xe
YXZaYkabXtra xoa
iVYYWXfYgtrac*
hWZZWYfZbtrack
YZaZZaZZgtracking
hdZZbYZZWtrad*
XfaaaaaaYtraded
eXZZYZZZhtraf*
fXZZYZZZgtraffic
XYZZaaaaftraffic for
dgZbTWXZhtrai
cWZaYaaagtrai #
jaYYaYZZZtrai $
XgaZaaaaYtrai .
iWaaZabaWtrai @groceries
aaZgaaaaUtrai bao
ViaYaabbXtrai bieu
VjaaZaabWtrai cho
WiaaZabbWtrai chuyen
VVbaYaaaktrai doi
UfZZZaaadtrai gui
ZgaZYaaaXtrai phieu
WeZZYYaaftrai tra
VgaaZaaaYtrai ut
gXaaZaabXtrailer
ceZaUXaaetrain $
XYZaZeaYftrain at
hWaZZabbWtrain cost
XXZaYaabhtrain is
gaZZXaabYtrain to
cfZaYZaaWtraining
dbbhbYVVatram
chYXWYaZdtram $
aUXjXYZYgtram .
YZZhYbaaYtram tien
hWaaZZbaYtram xa
aeWWZWXehtran
XYZZZaZZjtran #
hVaZYaabZtran $
dehWbVXTdtran*
eUYZeZZadtrang #
icZaWaabTtrang $
ZVdZXZYaltrang .
WYbaYaaYjtrang nua
ZZpYZYYYXtransactions
ZamZZZYXYtransactions .
gXaaYaabXtransfer to
dkYdWZaaRtransferred
ekYaXZaaTtransferred $
WhaaaaabWtransferred me
XYYYZaZamtranslate
agZaXaabXtranslation
iVYZfZZaXtransport
gWYZhYYYbtrap
gXaZfZZZWtrap $
fbZabZaZWtrap*
fbZabZZZWtraps
eZZaYfZXZtras*
eYZaYgZXZtrash
dXYYgXYhVtrat
aYYYhYYhXtrat .
bgWdaXcYXtrav*
ZhXeZYbYXtravel
VhZacZabYtravel .
gWaaZaabYtravel insurance
bgZZXeZZWtray
cdcdWWgXUtrc
bhYaZZZaXtrc $
egbXTWYZftre
geaZYZaaVtre $
YeYYWXZaktre .
edeYXfYZUtrea*
gXZaZcaaXtreat
eYZZZfZaXtreated
gXaaZZaaYtreats
bfXXbdYZYtree
WbicRXdXftren
aVZZZaZajtren #
XUmhYYXaXtren $
VXaaYaabktren @bills phone and internet
VXaaYaabktren mang
iUYZZXXYktreo
iYaZXZabXtri $
dgYZXbZYZtria*
dgYZXbYYatrial
iWcZXZdZXtric*
iXcZXaaaYtrich
aVaedVbXftrie*
YYZZZZabhtried
jVZZWZZZetriet
iWaaYaabXtriet san
TYbefXaXftrieu
XcWiZaYabtrieu .
YaWgYZabctrieu @wishing and planning
ZZZZgZaaYtrieu ma
iXaaYZaaYtrim $
aheYYYYaXtrim*
fbfbTYZYatrip
hVaaZaabZtrip $
YefYWXYZftrip*
caZgWaaaXtro #
efYWcYYZZtro $
aWZZZaabhtro .
TlaYXaYactro cap
WXdYXaYaltro len
abVZfZVXjtroi
XWaZZaaaltroi #
dYZZYZYZgtroi dat
ddYYVZaZftroi mua
WXaZZaaaitroi nong
acZbgYZWatron .
fVaaZZaaatron @health and units
gVaZZYbactron bo
hVabXaaabtron goi
XcdcUbZZetrong
aUcaZZabftrong #
VVZgWZZbktrong hu
VgZZYZabetrong phong
WcXaYYYZltrong tai
YagcaZZbWtrong thang
XkZaXabbWtrong tui
WcXfWYYaitrong vi
edYZfYZaVtrou*
dfZaXZaaXtrousers $
hXaaYaaaYtrow*
hYaaYaaaYtrowel
fWUfhaaWWtru
VYYXfYZbjtru #
oVaZWZaaWtru $
aZZgZaabWtru chi
ZZZhZaZbXtru het
lTZYVeYactru luong
bUaahZabYtru phi
gXZZZabbYtru thang
UaYdiYZbbtru thue
XYYchcZaXtru tien
YgXdaZaaWtru xang
YcXYUgYYktrua .
gWaaYabbYtrua com
maYYVZabYtrua nay
XYbahaabYtrua thanh
kWZaXZbbWtrua thu
bcbVbXXZhtruc
fYcYWZZactruc dem
jVZaZZbaYtruck payment
WhZZYZaactrue
jYaaYZZaXtrun
jYaaYZaaXtrun chi
geYYUcaaZtrung $
aUVXhgXXgtrung .
XZXjYZZcZtrung binh
XgfZZZZZXtrung de
WkaYZZbaYtrung lo
ZZZaZiaYYtrung roi
WfaZXYabftrung so
cfZYVWbbetrung thu
UfaafZbbVtrung thuong
VjbaWYbbYtrung ve
YgYXXZZagtruoc #
efWXbXXactruoc $
hVZZZZaabtruoc @giving money
XVZdYZaaktruoc @wages and income
dXgYTZXbftruoc co
mWhZVcYZTtruoc do
gdYZYZZaZtruoc gio
XWZZYaaaktruoc luong
YZiYaaabWtruoc mua
aafXabZbWtruoc thi
geaaWYabVtruong $
WjaaYabbVtruong thuong
WiZaZZabYtruong tra
eWZaYYZaftruot
fXaaZeZaWtruyen conan
WXZZYfZYitryi*
WXZZYfaYjtrying
WXaZZaaajtrying to
hYaaYaabWtrám
bbaXbXYXitrâm
XafbVYdZdtrên
fbZaZaaaVtrông
XaZbZjaYYtrùng
iWZYdZaaXtrú
SkcXbWZaetrúng
VdXgdYZaYtrăm
gaeYWdZYXtrạm
cWZZYZaaitrần
YgZZYXZdbtrận
fdbYYZZaWtrẻ
ZdZZXYZagtrễ
fbXfUZZZZtrọ
baZYZZZbftrồng
acYYeYWZgtrời
WXbYXaYghtrở
UkYZWYgYatrợ
fUcWbdZYctrứng
bWWegYbYZtrừ
aWiZYWZWitu #
gdaWaWXYftu $
WcXWdXXggtu .
XYXaXdgZftu @asking
hXaaZabbWtu @buying
VldcYYZZVtu @family
ZcYZgcWYZtu @giving money
afYaZaZbXtu @loans and debts
aciYYZYbXtu @people and firms that pay
SafhXbZZZtu @times and dates
gWXbdbZaXtu @wages and income
XiYZZaZbYtu @work done for others
WfZaeYaaYtu bep
VZfaYZYfbtu cong
XeeXZZYgWtu da
VUigXYhYVtu dau
XcYYZZYZktu day
XYZYYZfagtu do
ZXZZXZhadtu doi
ccXZYcfZXtu dong
XYdiYaYZatu hoi
YYbgaZZbXtu hom
fZeYbXXYbtu lanh
XYbiYZYactu luc
aXZZYbZagtu mat
aXZaYaabftu mua
XgZWZZdZatu nam
baWiaaYaXtu ngay
iVZZZaaaYtu nguyen
ZZZYZeYZgtu nhien
YZbgaaYaXtu tet
VaefWZabatu thang
ecXceXaZUtu thien
XhZeaYZZXtu tho
XXXgXeZactu thu
VgYZXdZaftu tra
YZWWXYhmVtu tu
fZZYYaaactu van
fbeXXZZaWtua
ZahhTWXXetuan
gcXXXabbYtuan #
kfWVWZaaatuan $
daahVWXYetuan .
WhYZZabbatuan @giving money
WiaZYbaaYtuan @refunds and paybacks
WhZZaabbYtuan cho
WlZYYbbaXtuan ck
ZakhXWVYZtuan nay
XYYYaZbaktuan nua
TZhfXVYYgtuan roi
USXXYacbttuan sau
ZgXXYZabctuan tra
ccceVdbYVtuan truoc
fXaacZaaXtube
fYaaYZaaZtube $
ZhVXeZVYgtuc
ZkYZdXZaUtuc $
WgaaZaabYtuc tien
XdcWWcYagtues
ZYYZYZZajtues #
YYfVhbWXetues*
ZZfVgbWXdtuesday
YbdWgcXYZtuesday .
aXYZfZZaetuesdays
ZWYYYaabktui #
YfZYXZaaetui $
UfXcdYWZftui .
ZZhYZaZZYtui coi
YZfZZdXYdtui ghi
YYgXaaabbtui mua
XZdaYgYaatui nhap
aVYZfYafatui nho
YgZZaaabWtui quan
dUXYffYZbtui xach
faXeWYZabtuit*
fZXeWYZabtuition
gWaaZZaaZtuition fee
bXZaYZaagtuli*
XhaaZaaaXtuned the
YWfdZXbdYtung
cXgbXYYZctung @times and dates
ccWUXYgYituoi
gbZaXYabatuoi #
blaaWZZaTtuoi $
ScZXYZYaqtuoi .
XXZXZZhZetuoi roi
ebYZWYZYhtuon*
ecYZXXZYhtuong
gWZaYZaYetuong #
jYabYZbaWtuong $
ebVUcUeagturn
YYZZXYfZiturn off
ZdVbWYWckturn*
VfWXYZYditurned
XVYZZZaanturned #
WgaaabacWturned @repairs and services
bfaaZaZaWturned into
WgaaabadWturned up
YYYZZaaaiturning
YYZZZaaZiturning #
eWZZYZaafturns
dXZYWYZaktut
ahXcVXjXWtuto*
hWaaYZaaZtutor
gXaaZaabXtutor $
WgaaZaabYtutored
YZZZZZkYZtutorial
WhZeYZZaYtutoring
cfYXXYWXktuye*
ceYYWZYaftuyen
abZYXaYaftuyen #
YZZZZaXYltuyet
jXaaYZaaXtuyp
iXaaYZaaXtuyp $
fYaaZaaaYtuýp
cfWZWXZZhtuấn
ZZgdWXZYdtuần
acYWWYfZftuổi
fUZaVdZZetv
jWaaWZaaatv $
YdaWUmXXdtwic*
YcbWVmWXdtwice
WcdYXjYYatwice .
ZYZaZYabgtwice today
dgZYaYaZXtwin*
cgYYaZaaYtwins
ffYWYbdWYtwo
jVaaYZaaYtwo $
iVZZWaZadtwo .
gWZZfZZaXtwo @drinks
XgaaZZbbZtwo @work done for others
gXaabZdaWtwo of
mXYZXaZaYty #
bWYXeaYYity .
YYYYYZgagty gia
YZXkaaYbXty le
XXaaYabbgty ma
WTaZXabbmty no
WYYdaZaahty roi
WkaaYabbUty thuong
VmZZXaccUty tra
ZaYYYXleWtype
aaZYaZiYYtype .
WWeYhfYcUtype*
WXeXhfYcUtyped
XYabhZbbYtyped $
ZWXXcXcegtypi*
WXZamdZYWtypo
XYaakZaYYtypo $
gYYXadYZbtyre
iXaaYZaaXtyre $
gVcXacYZctyre*
gVcXacXZbtyres
iXaaXdaaVtyres $
bfVeTWbXitài
fUcXbbWWhtên
WdiWXaZZctìm
ebYgXYYYbtình
YXUececZbtính
cgWbbbYZWtúi
XZWbdWZajtăng
gXZaXdabYtơ
hXZaXaZactưới
aeZebYZaVtại
eXZYYbYZgtấm
beaZdaaaUtấn
cbfcXbYaUtất
cUZaYYabitận
hYXXbZXYftập
gXabYZaZZtắm
WXXcZYfYjtắt
bfcWaaXYbtặng
XiaYXZaaatỉnh
gYbbYaaaXtố
jZaZYZaaWtốc
iWWkXbYbUtốn
ZcYYYaYahtốt
caTkcZZZWtổng
XXefTXWcitới
ZZaZYaaagtụt
YhXZaZYZetức
WaeeZVccZtừ
VWXgYYcajtỷ
bYZXbZcXgu
bgZaYZZaXu #
YYYZYZZYlu .
ZZZYZZcZgu do
WWValVZcgua
YZaagaZaXua #
ZcZaZfaYYuber .
ZfZaZZbbXuber eats
ecYfXZaaVuber*
dXYgZZaaXubers
YhaZZYcZZuc
iYZaYZabXudem*
iXZaYZaaXudemy
fdWXYXYddugh
gcXYaYZYcugh .
dYZZZXagYuh
beXegXYZUui
aVYefaabXui #
gdaZWZabXui $
YcYYYZYZkuk
ecWXcXYXhum
gZYZdZaaVum $
eaZZcgZZUumbr*
ecZZbfYZUumbrella
dWaaXgaaXumbrella $
ZhYYXbZZcuncl*
afYYXcZZcuncle
XXeZiZeTaunde*
VYgaiaWVcunder
abbgUWXYhunder #
WXjZWYZbfunder $
ZaeZgYXZYunder @buying
ZaZZhYZbYunder @giving money
YZcZiZYZYunder education
ZaeZgYWaYunder necessities
YZcYfdXaXunder play
YaYZYZnYXunderstand
WYWYWogaWundo
YZYYYjgWYundo .
ZaZaYkZVZundo that
YZYaYiaZZundo the
XgaaYaaaZunem*
XhaaZaaaZunemployment
hhcYaWYZTung
fdYZdYZZVung $
iYYcXXaaZung ho
ZkeZWYZaWung luong
fWeYaaZaYung tien
afaaYZbbXung truoc
fbZcXZZaauni
gcaaYZaaVunif*
fcaaXZaaWuniform
hfYZXYaZXunio*
gfZZXYaZXunion
gYaaZZaZYunion @wishing and planning
gYaaZZaZYunion dues
jWZaYaaaYunit $
gYaaZaaaXunits .
bfaaZaaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
YgaaZaaaYuniversal credit
YYZaZaZahunre*
YYZaZaZaiunread
YYZaZaZZiunread messages
gVbZaYZZdunti*
hVcYaYZZduntil
XYYaZabbguntil my
fZYaXZbbbuntil the
WXXaYZYaouoc
XXYbXZYanuoc gi
agYYZXZZfuon
aXZaZZaafuon toc
VacfgVWXfuong
UYZaWabbluong #
cWaWWabchuong $
VWeahYYYfuong .
WaaZjZaaWuong nuoc
ZeXZXZZbfuong thuoc
VbcWaZaZiup #
ciXXZYZYdup $
gZaaXZZaaup a
XgaaZYbaYup and
aVYaZaaahup at
WYZZWabbkup by
XgYZcYaaaup for
aaXgabZaXup or
hXZaWdbbWup paying
ZYWcYaaahup since
YaghUWYZcup the
caVfbXXYgup to
iYZaYZaaYup with
XZZZlXYYdupda*
YVZalXZYdupdate
iYaaWaZaYupdate $
XYaagaaaYupdate rent
YYabhZaaXupdate the
cfabXZaaXupgr*
XWXXfaZZjups
ZXYYYaaajups .
UhYYeZZaaupst*
UhYZeZZaaupstairs
XfaaZaaaYupstairs $
YZZZZZZZlur
gVaadaaaWure
ehZaXZbaTus $
cbVdUdXYgus .
WgadXZZZcus a
aXaaZZaafus for
iXaaYaaaXusb
YZaXkWVXiusd
cfZZYaaaXusdt
afaZZaaaYusdt .
WbaZValXbuse
ZZYYaZiZbuse @times and dates
ZZYXaZiZbuse this
ecXXTdZYhused
kWaZZZaaWused $
VhaaXeaaWused my
WVbcUZbamused to
fYaaZaaaYusual
XgbVdcYbXut
WhaaYaaaYut cho
UfZZYZaaeut gui
hXaaYZaaYute
ZgZZZZZaZuốn
gZZcUadWbv
XZcfZZXYfv .
edbcUkYZPva
VjaZZZbbYva #
gbaZYaaaVva $
XXbbYfbbava @alcohol and going out
efaZZXaaVva @family
WXbbZgbbZva @medicine and doctors
kVZaYZaaZva @tools and materials
gXaaaZaaZva lop
kVaaYZaaYva luoi
fXaaZaaaXva sam
hYeZYYaaVva xe
gWYZYZabdvacc*
XZZaYYbaivach
egcXZcWXYvai
gZbaXaabWvai #
hcZaXZabVvai $
cccYXXYYfvai .
ZgYdYZaaXvalentines
fXaZZaabXvali*
gbZaYZZaXvalo*
gaZaYZaaYvalorant
bcZaXXbYgvan
caZaWYZagvan #
iTZaYZabdvan $
WWfeXZaZevan .
XYdaZZaafvan @wishing and planning
VYfaXYZbhvan chua
gXZaZabbYvan hire
ZgaaYabbVvan nghe
ceZaXcaaVvan phong
XZYZaYfYfvan tay
cZXXadaVhvang
ebZaUZaadvang $
WZfZYYZZhvang .
XYZYYbabjvang gio
iXZadYaaVvang ma
gaaaXaaaYvang*
faaaYaaaYvanguard
aVWYkXfdXvao
VWXYgYWigvao .
ZaWgYaeYYvao @asking
ZYaagZabXvao @bills phone and internet
XZZakYZZZvao @deleting
XYZYgZYaevao @friends and flatmates
XYYZdafaZvao @receiving money
hVfXfZZYWvao @savings and investments
ZZfZYeaZXvao @times and dates
XYZZjYYZcvao @tools and materials
XZYffZZaYvao cai
aYYccYjXWvao dau
YZYahZaaZvao giao
YaaZiZYZYvao huong
XZYejYZZYvao khoan
YYXYjXiYXvao muc
XYZYgZYaevao nhom
jXZZXabbXvao quy
XiZbXZZbYvao tai
ZaZagZZaZvao thiet
XXYZgaabcvao thu
gXaaYcaZYvape
jVaaYabbYvat cho
hbZaXZZbXvat so
XgZZaabbYvat tuan
eVZYWaabgvay #
lWWWeVXYfvay $
WXfeYXhVbvay .
aaaYaZfaYvay ?
UjXcXdcYXvay ban
ZaYaaaYafvay bot
fVYcZabaZvay co
ZYfaZZdaWvay con
fVYgYaabXvay cong
iVZaYbYfWvay di
XfXaZafbXvay em
UnaZYaZbVvay me
WkYYYZXbcvay ngan
aaZaYgZaYvay xoa
gXZaZcaaXvbuc*
gXZaZcaaXvbucks
gXYXXZYZjvcb
ekXXcWZZVve $
dZaXYbYYhve .
fachWcXYUve @asking
YZaZYabafve @drinks
ZgZdWYZZbve @feelings and greetings
jWZaYaabXve @games music and films
haYacYZaWve @giving money
jUZdXdaaVve @places
edacXYbaVve @rent and housing
iVaaYabbYve @selling and takings
iWbbXabbXve @sports
bWZZgeZZWve @transport
dTZageaaVve @travel
aZaaXYZfcve @wishing and planning
jUaaYabbXve ban
bVaaiZbbWve bao
XYZjYaabZve bieu
bfaZYaaaWve ca
TlZZXZaadve chai
fZXadYZZave cho
XXZYfaYZfve co
bcYYVeZZeve concert
iVZZYabbYve cua
iWabYaaaYve dai
hUZiXZaaWve nha
XZaZZabagve nuoc
gXdZZZZbYve phep
bbdaWXYZfve que
VmaZVdbbVve roi
gfXYXeYYXve so
hVaZYabbave tet
gVaaZaaaYve tham
ZhZZYaaaXve thang
XXZZfaaadve thu
XYZZYabZive toi
hWbaWaabYve vao
caZZWYaafve vinh
gWZdYaabWve vn
gVdYdfaZSve xe
iaYYWXaYfve xem
faWdVdXZbvege*
gYZaZZbbXvegetable
daXdUfXYcvegetables
egYZcYZZWvenm*
ZhZZYZaaYvenmoed
WjaaZaaaYvenmoed me
iWXgWcYZYvenu*
iWYgWcYZYvenue
YYYdYYdZgvers*
YZYYYYeZhversion
ZZaZZZZaiversion #
adYYaXYYivery
ZZZYZaZZgvery @asking
ZaZYZaZZgvery much
fXaaZaabXvet for
fYeYYaabXvet on
gXaaZabbXvet out
YZgYZaaaYvet visits
bbWWcegUZvi
YaYfWYYagvi .
VfZZWfZacvi @family
YYaaZfaaZvi @people and firms that pay
VeaagYaaXvi @people one pays
fXaaYcaaYvi @religion and donations
gVaahZYbVvi co
WgYZXZZbfvi con
YXZYYZpZYvi du
hdaZXZYaXvi lam
gXaZZaaaYvi sinh
YgbaZYaaXvi tai
aaZafYZbXvi tra
kYaZYZbbWvia
gaZaYZabXvia he
kXdWaWYZbviec
lXZaVYabZviec $
eeYaXZbbVvien #
pWZaXYbbTvien $
WgZaXYZZhvien .
UgaaXaaZfvien moi
kTYZZeaZWvien*
jTYZaeaaXvieng
iVaaZYbbYvieng dam
afVVdVgXfviet
acXWdYWZjviet .
VjbaYaabWviet bai
WhbaZaZbXviet kieu
hVXXWXfYgviet*
XZYZYZfYgvietnamese
XZZZYaeZfvietnamese .
iXaaYZaaXviettel
iYaaXZbaWviettel $
VegXVXXYkview
YYZZXaZajview .
XXZZZZZakview*
XYaZZZabgviews
hXcaXZZaXvinc*
dcXaUYYfdvinh
ZeZYfZZaXvint*
ZeZYfYZaXvinted
YgaaZZbbXvios
TgaaVabZgvip
gaeYWXYZdvisa
adhWeXXXavisi*
iXYZeYaaWvision $
UgiXeYZZWvisits
iZdXcWYYavit
ZaaafabaWvit #
iZaaWaaaWvit $
WZfZYZYahvit .
hXabYZbbXvit lon
gXaaZabaXvit quay
gZbWbdXXavita*
fXdaYZaaYvitamin .
fYcZXYZZcvitamins
gaZaZZaaWvitamins .
fWZaZdaaYviếng
acYYaYfYbviết
hWeYaXYaaviệc
YdYXbZaZfviệt
VgXYYZYZkvl
WgYYYZaZfvl .
jTYbXaabbvn
XYYXeXhWfvnd
WZaaYaaahvnin*
WZaaZaaagvnindex
XhaaYaabXvnm
iVYeWYZabvo #
kdXXThYXZvo $
WYbYZXYfjvo .
WfWhWdWYcvo @asking
XZXagXdeXvo @deleting
efbZWZaaWvo @health and units
YZaYYaabgvo @places
XcYfZZaaYvo @receiving money
dXZagZZZZvo @savings and investments
VibaZaaaXvo ban
gXXgZZYaZvo cai
XhYXdbYZbvo cho
fYZfYYhYSvo chong
XhaaYabbXvo chuyen
aXaaXaaafvo con
aZXhYZgYXvo dau
gWaaccaYXvo di
VmaaXaaaXvo dua
WYbaYaZZjvo hoi
YZXagYdaYvo khoan
ViaaYaabYvo lon
XaXYlZaaYvo muc
edfZXZZaUvo muon
WjZaYZbbXvo phat
jTYfWaaaYvo tien
UiYZXZaaevo tra
XYZYbeYZgvo vao
iWabYZZbXvo vay
gWYfUWhaYvoi
eYfUYXcYevoi #
WlZYWdYZavoi $
TUXSbWrhdvoi .
fYaaZaaaYvoi @cosmetics and hair
iSYYabYZgvoi @family
hbZcYYcaUvoi @friends and flatmates
dWZgcWcZYvoi @giving money
kUZcYdZZWvoi @groceries
gWeYYZYabvoi @health and units
hXacXZZbXvoi @meals and snacks
lVZbZYabXvoi @people and firms that pay
dXWgYYZdavoi @receiving money
cWbjWXYcZvoi @times and dates
kUYeXYdZZvoi ban
hXaaYaaaXvoi but
gXVgcYcaUvoi chi
fXaXZdXZdvoi chong
hXacYaaaVvoi con
gXbaZaabXvoi em
hWaaYaaaYvoi khach
eZYgZZZaWvoi ky
fZeYYZYbZvoi ly
gXaZZabbYvoi may
kXbaWaaaWvoi nuoc
gXeYZaaaXvoi sep
XcdiYZVeTvoi thang
iXaZZZZbYvoi voi
eaZZYZiYWvoic*
fYZZYZiYXvoice
ZZaaYfaZZvoid*
eaXXUdYYjvong
ZWbaYZabgvong #
fXaaYfZZXvong co
gXaaaZabXvong hoa
dXXYfZXYfvot
eXZaWZZagvot $
YYZZYZaajvote*
YYZZYaaaivotes
XVaadZabfvoucher #
iWaaYZaaYvps $
hXSrZcWZRvs
jXbYZaabWvs ban
gYaZYZabZvs con
YZWiZZabZvs last
gXYbaaZbYvs may
bXbedgTYYvu
jVYYWeZZdvu $
ZZbiZZYaWvu nay
ebaXdcXbVvua
WYfZXZZajvua .
haaXdYeYSvua @giving money
iWbaYYbbYvua an
hXaaYYgZVvua chi
WjaaZZbbVvua chuyen
lXaaWZbbUvua dong
XYdadiYUZvua ghi
WkZaXeaZVvua gui
lWZaXZbbWvua mua
YaZagYaaZvua nay
XlaaXZabXvua nhan
YYaZclXVYvua nhap
UVcckbWgTvua roi
jXaYZYbbXvua tieu
mRZYecZaUvua tra
gUXXZYaajvui
eWYZYZaagvui .
XXZZaZaaivui ghe
aiaaYZZbWvun
YaZYeXaZfvung
bdViWXcXbvuot
gYYaXhaXXvut
bcZeXgZaTvà
aXYYgXdbZvào
gdbYYXaaWvá
haYXebYWZvé
bZYYgeWYavì
acaaTahYaví
iYbaWaaaXvòi
baYZXcZZfvòng
ZcUcgTbdavô
gYaYZZYacvôi
fYaaZabbYvõng
aaXhZaYZavượt
cdcaacYaUvải
ZcZZWZaagvẫn
TUdebXfadvậy
gWaaYaabYvỉ
eaYZZZXhXvội
hVaZdbZaWvỡ
hbYZdbabRvừa
UbbZdbYZdvựa
iaaWdVbXaw
gXZaZaaaaw #
gXaaZaaaYw @friends and flatmates
dbZZgYZaVw the
UnXYdYZZZwage
WjZZYZaaYwage $
XiZZcaaaWwage is
cfcVcZbWXwage*
dfcVdabWXwages
fjXaUYaaWwages $
bfZZXZdaXwages .
fYZaZaabZwages for
XheZYZYaYwages in
YXZagaabZwages were
YbZZYaaagwais*
WcZZXaaagwaist
XXaaYaaagwaist #
cVYXbZbnUwait
gYaaaaaYYwait $
ZZaaZZZfZwait dont
ZaaaYYYhYwait no
XZaahZaZZwait the
cUWZWXZenwait*
XYaZZZbbgwaited
XYaZZZbbgwaited #
gYZaZZbbYwaiter
YTXaYYZenwaiting
XVZaZYaZnwaiting $
aWYZYZaegwaiting for
YZaaZgaZZwaiv*
YZaaZgaYZwaived
ZXZZYZaajwake
XYZZZaaahwake me
VgZZXZZafwalk
YhcYcVXXdwalk*
agYYXYZZfwalked
gYaaZZaaZwalked off
XgaaZaaaXwalked the
fWZZdZbbXwalker
hXaaXabbYwalker $
XhXcWYZZgwalking
XbZZXZaahwalking .
jXaaZZaaWwallet $
WcZZZZaafwallet .
WVdcTeVfhwant
XYaaYZbZiwant #
XZZaaaZahwant a
YZZZYhZZbwant the
ZYecWWWfgwant to
dYZVZaXchwant*
ieXXZYYYbwanted
fYZacYaaXwanted #
iWaaXaaaawanted $
ZSaXaaYekwants
YWYZdYaZhwants #
XYZaZabagwants $
VXaaXcaajwants a
YYZaZcaZgwants his
iWaZYabaYwarm
YZZYZZaahwarn
YZZYZZaahwarn me
cYZWnbUaYwas
cTXXoYaZawas #
hYXVlUaXbwas $
VeXYbfWbdwas a
YZZZgZaaZwas actually
YZZahZbZZwas cash
YaaZhZZaYwas euros
dWWWkYZiVwas for
ecZYagZZUwas free
YgZaYabbYwas good
YZZZhYZZcwas in
XYadjdXZVwas last
ZaYahabaXwas monday
ZXceYfXZZwas my
YYZaZaaahwas offered
YWXajfbZVwas on
eWYZiYabWwas only
UjYZbcabXwas paid
caYagXaZYwas sunday
abZaYZZfZwas talking
YZhdYZZZYwas that
VWjedZVcXwas the
XXaagaaaZwas three
XYbaXabaiwas too
XaXZjXfaXwas yesterday
hWXXbdZYdwash
eVXYddZZawash $
egYYWXZZcwash*
ehZZYZaaVwashed
XgZaZaaaYwashed @family
XgaaZaaaYwashed dads
aVWXggXfXwasn*
ZWWXggXfYwasnt
YZaaiYaZYwasnt #
YZabZgaZYwasnt me
fWacYYZZcwast*
dbXXZdXXgwatc*
hUaaWeaaZwatch $
ZdXYYcYYgwatched
YYZZZZZZjwatched #
faXZaWYZgwate*
fYXZaWYZhwater
gUZZVYaahwater $
faYZbYZaZwater bill
gYZYYYZZewave
bXaaYZaafwave #
iXbZYaaaXwave $
fXaaZaaaYwax #
fXaaZaaaYwax $
dXVWcYhYfway
dXZaWZZaiway .
gXaaZaabXway @places
gXaaZabbWway @rent and housing
gXaaZabbXway home
aYYYYYiacway to
bYbdUbYWiwe
gTdYXYZahwe @asking
fVbdXcYZawe @giving money
WacbZdWYfwe @receiving money
XgaZZabbXwe @selling and takings
XXYYZeZahwe @weather and sport results
YaaaXaaZgwe @wishing and planning
XYaaZZbZhwe agreed
gVZZZZabewe had
WZaZaZabhwe lost
YaaaYYaagwe need
XgaZZabbXwe sold
hYYcaZabUwe spent
XYZaZaabgwe were
XcYZXZaahwe won
YXZZZZabgwear*
YXZZaZabgwearing
YfXXZZYahweat*
YfXXZZYahweather
VfYYYffYYweb
fYZaZaabYwebsite
gbZZXZbbXwedding $
YfZZZabbZwedding balance
hVaaZaaaZwedding envelope
gYZZcZZaZwedding gift
XfZZZabbZwedding money
gXaaZaaaZwedding present
YWfeZZZbXweddings
cgXeXYaaXwee
ZeXXbYaafweek #
ieVWWXbbcweek $
aYfcYbVWfweek .
eWdgXZZaXweek in
aYYYhaaaYweek not
aeedXXUXdweek*
fegXaVWYaweekend
ffXZXabbVweekend $
fZeYWXXYgweekend .
YeYgZZZaXweekends
dfVgVZXYbweekly
gWZdZZaaYweekly shop
XcdcUYYZgweeks
edZZZabbVweeks $
VbdaYbYZfweeks .
YYYYZcdZfweeks ago
YYZZaabagweeks pregnant
YZZYZZaaiweeks to
VcYZdYZZiweig*
XYZaZaaahweigh
XZaaZaaagweigh #
WXaaZaaaiweighs
XXaaYaaaiweighs #
ZZaaXaaafweight
bbVWbadWhwell
WbYYbYfYewell .
gXaaZaabYwell @giving money
gXaZYcZaZwell*
gXaaYcaaXwellies
dfXacYVWcwent
TlYYdXaZawent $
ZaaaYZZagwent @feelings and greetings
cUXXhZbadwent @repairs and services
YYYYYbabiwent down
iWYZVaabcwent from
ZaZaYZZagwent ok
dgYcXbZZVwent on
gSebcWZZbwent out
dgXdXZYZZwent to
dUXXgZbacwent up
XVdYndUXbwere
bZWYkYZZawere #
bUYZmYabVwere $
aZhZYZZbYwere they
ciZZWeZZWwest*
XgZaYdZZYwestie
YYdZYZZahweve
WWhgSYhZZwhat
dcVVYYXYmwhat a
aaYgaaYbYwhat am
ZadbYZgZWwhat are
ZYiaZZZbXwhat came
abXXaakZVwhat can
abaXZaXahwhat day
XXgiZaUbXwhat did
YaUmZZgZUwhat do
YaVfZafZawhat does
bbYZaYfaYwhat happens
bZWgbaZbYwhat has
YZghZZVaWwhat have
XfZZaaabYwhat he
cagZXcXfSwhat i
XaXWbabbhwhat if
YYUcXZkYfwhat is
aaYZYZfZcwhat should
ZZfVZZcadwhat the
ZaYYaaXZjwhat time
ZaaaZZiXXwhat to
XYoeXYXbVwhat was
ZZfdZZYaXwhat were
YTdhVZfWfwhat*
iYZaZaZaXwhataburger
aaZZaYYZhwhatever that
TVeiUWgYgwhats
YZXWZbYblwhats #
XZXjaaXabwhats left
ZZUlbaWaawhats my
WXccWXhYgwhats the
aaYYaaYZhwhats your
YfaaZaaaYwheel
gYaaYaaaXwheels
XWgXYWcYjwhen
abhXaZaaWwhen did
YaXcXZaZiwhen i
ZZZZaZZafwhen the
YYYZaYaahwhen will
bWdcWViWewher*
bWadWWiWewhere
ZZWVZZlacwhere do
eZVgZYZYcwhere does
gXdZbYZZXwhey
hXbaXaabYwhey #
WZieUWfYZwhic*
XbheUWfYZwhich
aaViaaXbZwhich month
dedbWYcZVwhil*
bffYYYYaXwhile i
hXaaYaaaYwhip
hXaaYaaaYwhip @weather and sport results
gXaaYaaaYwhip round
jWZdYZaaXwhis*
hXaaYZaaYwhisky
iTcdZWXYdwhit*
jUYYaYYZfwhite
cWedaWXWfwho
ZZXnbaXaTwho owes
XXiWfZaaXwho paid
WYXZZZabkwho pays
ZXYXaaZbjwho won
dcbdUeWYZwhol*
ZfadVeXYZwhole
WgZeYYabYwhole @times and dates
gYaZZZbbYwholesale
eWXXXeYaiwhy
ZXYYXeYaiwhy is
eWZafYaaXwi
fXYcYedZUwife .
cWbUdadWgwifi
bXYZgWYYhwifi $
YZaaYaaafwifi password
cTVcTVcglwill
ZXYZUZbbmwill be
VYZYZabbiwill cost
abaaaZYfXwill do
cWYZaaaZfwill pay
ZiWaWbYZdwin
fXZaZaabZwin #
XiYYYYZafwin $
dXZZXZaahwind
dXaXabXYhwind*
VcaaYYaahwindow .
YYZaYZaajwindows
iZXXebYXZwine
iUZZceZZXwine $
fXaaZZaaYwine and
eVdZfYZZWwinm*
eVdZgYZaWwinmart
iXZaXZaaZwinmart $
XfXfWWdZdwinn*
WhaaZaabYwinnings $
beagVaXXawint*
bfbgVXYYZwinter
bWehZZYZYwinter .
ViZYZabbYwinter fuel
YZXaYnaYYwipe
YZabZgaZZwipe it
ZZXaYjaZZwipe the
jXYadXaZXwipe*
gYZaZaabYwiper
gYZZeYaZYwipes
gZaaYYaaZwipes $
iXaaYZbbXwire
WUXWfeYZkwish
XXZYXaaamwish @asking
XXZYXZabmwish i
YZZZZaaafwish me
cgXXVXYZjwith #
dZZZfYaaWwith @drinks
gWeaXZaaZwith @family
eYYZWYaahwith a
gbZaXaZaYwith ana
gXYZdZaaYwith anna
XgZZZZZZdwith me
aZbVddVebwith the
UcbebWcXdwithout
YYYheYZaYwithout the
dhYaXZaaWwk
WkTUabaXhwon
WaYZXZabkwon #
WmXYdXZZZwon $
agaaYZabWwon a
agXXWbZafwon the
cXYZXbYYkwont
fdaZZYaaWwool
fXZaeYaZYwool*
aZZaZZgZaword
VhYYXYeZfword*
VhZZXZeZcwords
YfaaaaaaWwords at
ZcWWbdhXZwork
cfaaYZabWwork $
ZbWVfXfZdwork .
gWaaZZabZwork lunch
YXZaaaZbgwork today
ebVXXcgWdwork*
gXaadYZaXworkbook
gXaaYZaaYworkbook $
aaXYWdYahworked
WYZZYaabjworked #
eZXYWchXZworks
YYYaYZiYcworks .
bhaaXZabWworkshop
cXYZYZaZjworl*
bXYZYZZZjworld
jXaaYaaaXworm*
ZaaaZZZfYworry
YYaZYaabgworth #
bfZZZabbWworth @times and dates
hWZdXYZYeworth it
XgaZZabbXworth today
WcbZSdeWhwoul*
TacZUdfXiwould
XZZaXeZZgwould be
WYaZYZaajwould cost
ddYZXYZYfwow
aeeXWgYZWwrea*
cbdYXgYZWwreath
aTbTeWjfZwrit*
aUaVdWjeZwrite
YXaafafZXwrite $
YYZaaZZZgwrite a
hYfYWabZWwrite down
ZaXZZahcXwrite in
ZabYYZfeXwrite the
aYeYfaZaXwritten
SaWWiebfawron*
RaWWiebebwrong
YYbbiZaZYwrong $
bbZYhZYYZwrong category
ZaabhZYYYwrong currency
YZbbgZaZYwrong it
ZZaahZZZXwrong its
YYbbgZaaXwrong way
TYXYkdcdXwrot*
TYXYkdbcXwrote
XYaahYaaawrote #
WWaajZabYwrote $
hgWWZbWYbx
ifXXYWYYcx #
ejZYTYaaZx $
WZXXddYYix .
hXaaYZbbWx @drinks
hXaaYZbbWx coffee
ZWbbgZaaXx quang
hWaaZZaaYx ray
VcZZYYZbixa #
kYaZXZaaWxa $
cTWYffYZexach
bVYahgZaUxach $
XTalUZkUcxai
jXZZYZYacxai $
aaXfaaaaXxai bao
ZZiVZYVagxai gi
aaXhaaYbYxai het
ZbYhaaYZZxai lo
aaYhaaYZXxai nhieu
XXWhZZZYixai qua
YaWcZZjaWxai sao
ZaYjaZYZXxai toi
mjZYaRWXZxam
sXbbZSXYYxam $
fUZdgZZZVxang #
gZWXZdYYfxang $
dicZUVZZcxang .
ZbhYZcZZYxang chua
kVYZYdabXxang cua
gXZZaaabYxang day
gaZZYYeaWxang di
cXaZWZbbgxang len
fXfYYaabWxang may
cdXiXYaaUxang xe
lWZaXZabXxanh $
WXYbhZZaexanh .
fbZYWaXaexe
edaWTaXZhxe #
iZXXWcYYfxe $
hWaaZZaaYxe @family
WfZYYcaZdxe @giving money
WYaZaaaZjxe @health and units
hZdYYZaaYxe @weather and sport results
hZaZZaZZYxe @wishing and planning
hWaaYZbbXxe ba
gXaaYcaZXxe bi
hUZZVbbafxe buyt
ZaYhZZaaWxe ca
WYaZaaaZixe chay
UgYYdYZaexe cho
YiaaZZaaWxe cu
jWYZaabaXxe day
bXZZZZaagxe het
gYaaZabaVxe hut
fYbZWaaZbxe khach
fgWcYYaaVxe may
deYZUeZZZxe om
XcZYXZZajxe so
haaYYaabWxe tai
jXaaXabaWxe tap
gZfWZZabWxe thang
WXabhZbbYxe thanh
aYYgaaZbYxe thu
YZaZeYZgYxe vo
ZTnZUYhYZxem
XYkcXYVadxem .
ZZVebaiZVxem bao
YZXiaacZXxem bieu
YYkZaYZaZxem cac
ZakWZaZbYxem chi
baXXbagbXxem duoc
aagYZYZbZxem giao
aagaZZYaZxem giup
aYhZZYZbZxem het
ZbiXZaYbYxem hom
aZkWZZXbZxem khoan
gXaaYaaaYxem kich
XWjZbYgZVxem lai
aagXaaXbZxem lich
ZYkVZfVbXxem may
ZaiaZYXZZxem nhung
iaVZXXaZexem phim
XYhVZagbXxem thang
aZiWZaZbYxem thu
ZZgXaaZbZxem tien
ZZVgZafYXxem tong
WgYZZYbadxen
cVaahYbaWxeo
gYaaYZaaYxeo $
iVXYeWXYgxep
gbaaXaaaWxep $
TXabYaZamxep hang
dbXfYYZaYxet
RmaZYeabVxi $
fYZfXYaaXxi .
jTdYYZaaZxi cho
WiZZZabbXxi duoc
gVZZdZZabxi mang
hVZaZabbZxi may
WhaZYabbYxi tet
jVeZWZZaZxich
jYabWYVWhxin
lVZZYYbbYxin $
iWZaXYaZdxit
cXXWcVcWnxiu
baYXXYYYnxiu .
fXZaYZaabxl
hXaaZaaaWxl $
XZcaYZZafxmas .
fcYXXYYafxo
hVbaYbabXxo dua
XYYYaaabixo so
XRUYSziZVxoa
WYVZXldaaxoa #
TVabWuaZVxoa $
VWZYWmhdVxoa .
WZZZZlZaYxoa @bills phone and internet
WXWaXqaaYxoa @deleting
YYaaYlZYXxoa @feelings and greetings
XYYaYlYeWxoa @groceries
XYYYYkfYYxoa @times and dates
YYXaXoZZYxoa @tools and materials
XYaaYjabYxoa an
qYaaZTYZYxoa bop
YaZbXjYaXxoa bot
YZZaZiaZYxoa bua
TXaZWpbbYxoa ca
WXYaXvZYVxoa cai
XZYaXqfUVxoa di
XZYZahbbZxoa dong
YZaaYiZYZxoa dum
YZXaXkabYxoa giao
YZYZYlaYYxoa gium
YaZaXpYYWxoa giup
ZZWXZjhWXxoa het
YZYbYkZYZxoa ho
WXVaWsZaYxoa khoan
ZZZaYjXeXxoa luon
aYZZZgaaZxoa luong
ZZYZahZZZxoa may
YaaZYiYZZxoa muc
YYaaYmaYXxoa nha
baaaZXgZaxoa nham
aZbaYgaYYxoa nhe
hYaZadYYXxoa no
nYaaYVZZYxoa seo
YZZaaXWYlxoa tai
ZaWZZjZbZxoa tat
VWYZXrZaYxoa tien
WYaaZmaZXxoa ve
sXaaZSXYZxoa xam
gdZYWYYZcxoai
kWaaYZaaXxoay
kWaaYZbaXxoay $
jgZYUWYYbxoi
jfZZXYZaVxoi $
fXaaYaabYxoi ga
gXZaZZbbYxoi mo
gXaaYZaaYxoi xeo
feXXVbZZexom
jWZaZZbaWxom $
hVZYZZaadxom .
cjVYSabVixong
VgZZZaaabxong #
ahZZYZbbWxong $
mVYZWcZaZxong .
WbZaYZbbfxong @games music and films
XcaaZZZYfxong @people and firms that pay
XjbaWaZaWxong @receiving money
YYZaZaaagxong @wishing and planning
cWaZZZZbgxong het
YYZaZZaagxong muon
hWaaXZaabxop
fXaaYZZabxot
gbZZYZZaaxoài
bVWZUnfYYxoá
chYaYaZaVxr
afZaYZaaYxu
WiWbUWgXgxuat
aYZfaaZaWxuat @asking
WgbaYbbbWxuat @pets
WhbaYbbbWxuat chuong
ZXYYZZfagxuat file
iWZaXZaabxuc
gXZZYYZaexui
bZbWfaXXexuong
VeYacXaafxuong #
ZYYalYaaVxuong $
afdaXYaaXxuyen
YgXaWYdYexuất
XZWXecZZfxuống
aVZgYagXbxài
ZfZbXcZZYxã
hXdaYZaaXxích
baZaZYZZfxíu
UXXaXqeYWxóa
hYaaYZaaYxúc
jhZZYTYXZxăm
hXfYaYZaWxương
cZZYXZYZixỉu
fYabZZaaXxốp
dWVUdeYiYy
gXaaZZbaYy $
XYbbgaaZYy la
ZZaZYYamXy roi
gcbZYZbaVy te
YZYZZZeZgya
hWZdbZZaWyarn
ZXekTXZYdyear
gWYYZabbcyear $
ZZfiWWWZdyear .
ZaXfaZabayear and
YZYhYaZabyear to
eVYeVXdYgyear*
gWXhYZdZVyearly
cYZZWYcZhyears
YXZZabZbhyears at
YZZYYaZbgyears old
gYaaYZbaYyellow
ccZUeUgVdyen
abaafZaYXyen @correcting
ZaaafZaYYyen @feelings and greetings
YZYZYaabjyen @times and dates
afaaYaaaWyen xe
YZaaZZZYiyep
bWXYbbYXkyes
ZYZZZZZZjyes .
bXeZfcYVZyest*
cYcbdZZVayesterday .
gbXYWYabeyesterday i
VXiWhgXYWyesterdays
WZZahdZaYyesterdays lunch
WYdcUbVjcyet
WbbeVVXifyet .
UcTahZdVgyeu
YYZakZYZZyeu .
gUZZdeaZUyoga $
gXZaZZaaayoga .
ZTWVecgZhyou
afVVVWafkyou .
VXebZViaayou @asking
YaYZiYWadyou @correcting
gaXYXiWdVyou @deleting
gafYXXcaWyou @games music and films
XYdZYYYajyou @giving money
YYZaaaYbgyou @school and books
aaYZZZYZiyou @times and dates
XXZbZZZbhyou @wages and income
ZaXYYYiZcyou @wishing and planning
YYZZZZhaayou @work done for others
lYXfVXcaVyou add
ZaZZYZYZlyou are
XYXaYZZalyou at
ZZaaYYZbfyou believe
abXXYZlZZyou do
ZaZafaZbYyou fix
YZYYhYZadyou make
YYZbZYZbhyou pay
eaYZfXcaVyou put
ZaYaYZjaXyou read
gaZbZYZbXyou record
ZaYZaafbXyou remember
ZbgYYYcaYyou show
ZaZZYZfZcyou speak
ZaZaXiYaayou take
ZbXfaZbaYyou tell
ZaYZZZYahyou there
ZaaaYaXbfyou think
YbZZYZjaXyou understand
XYaagZabYyou wrote
hWZZYZaacyoun*
YYXXYZXelyour
cWXXWWfcjyour*
XYZYYYYcmyoure
ZZaaZZZZiyoure a
WibdaXXYayout*
fXdYYaaaYyouth
VjXeaYYZayoutube
WhaaYaabXyoutube tra
YWZahabbYyouv*
XWZahabbYyouve
XgYfYZZZXyt
YYYkZZaaYytd
YYYkZZaaYytd .
ZdZaXZXZfyêu
XaXcgbcZWyếu
cUhcVVicWz
WWhcYXgYZz .
ZYZZYaYakzalo
bWZZlXZZazero
YYbbfZaZZzero its
YZZZhZabXzero too
bXZZfZdZXzero*
XfZZXYZZhzip
gXZYdaaaXzips
eYcYgbYZVzoo
jXaaYZaZYzorb*
jYZaYZaZYzorblax
jYZaYZaZYzorblax $
VbWVmZagXà
UXbYgbXecá
fbaYbaYYZáo
gXaaZaaaYôn
XaZYcdXgZý
XfaaZaaaXđai
PSXfZWbhnđang
ShadWXiYYđc
YYbaYZbagđiên
fZYbXYYZeđiểm
fWaaaaaaYđong
ecZYYZYfXđt
gZcXXYaacđào
SYYbbbffYđâu
UVfaXcdXiđây
YbgcXYWhVđã
jWabXabaWđãi
fUZYabZaeđèn
bYZafZaaXđính
fYaaYZaaYđò
bZZcVbYYiđòi
USXWjfVciđó
dWZaZZaafđón
ebdXUYaZfđóng
VZcYkZcUbđúng
gYYXYdYWgđăng
fYbYZZZZbđơ
bfdXcYZaWđưa
SgYcWYgYdđược
faYacZXXcđất
aWZZeaXfcđấy
fcYZYaZZađẩy
daZYWYZagđậu
ZWcZWYYalđắt
ZfbXVYeZbđặt
YZZZXYaZkđẹp
cbZaWYZagđẻ
UccXdYZcdđếm
gZcbVdWWcđề
fcZbcaaZTđền
XbTYcachZđể
YWYZYZdakđịnh
VVgXdbcXeđọc
fWYYYZeZbđỏ
dYbgaaWaWđồ
gdgYVXXYbđổ
dbYYUYYZlđộ
cfeaYZZaUđợt
TgeWaYWZgđủ
ddYbUYYZgđứa
VcZZdZZZgđứng
bWXYWcVjfđừng
UdXXbbXchơn
ZYYaZaYaiước
feXXUdcXZảnh
XZaZZaaZhẩm
gaaZZaaaYốc
hadZcXZZVống
dfZaWYZaYổ
WXZahZZeaờ
dbcVZVgZbở
YaZcfZbXZủa
hYZabZaaXủng
chcYZYZaVứng`
