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
export const SENTENCE_WEIGHTS = `ecYXcXWWg#
gaZYQVbYm# #
lgYUWXZZZ# $
aVbadZUVn# .
XXZhXbXag# ?
gZZYbXZZb# @alcohol and going out
ebcZcaSVf# @asking
cZcZZUXcf# @buying
TUZYobaYc# @correcting
ahXXdYYZc# @cosmetics and hair
aegVbcYWZ# @deleting
gcXYcZZYZ# @drinks
kZWYYgZaU# @games music and films
YhYYZXaac# @gifts and occasions
fbXWbXaYg# @health and units
bgYYeWZaY# @hobbies and garden
bdWWeWbZf# @household things
ggceSVaZW# @meals and snacks
WjXXdXZZc# @people and firms that pay
afXXbXYYg# @pets
ZcZYbYZZg# @places
YbWdfcXXb# @refunds and paybacks
TiXYcXZag# @rent and housing
hUYYacZac# @repairs and services
fdXVdZXZb# @savings and investments
dbacaVYXg# @times and dates
hcYacYXYY# @travel
ebdabVYZY# @wages and income
aeXZZYZaf# @work done for others
ZcWaeXXYg# a
fXaaZaabX# adults
YYaaZaaah# again
dVceZXYZf# an
ZYfZXeWXg# and
fcZZWYaba# ao
XbWfcZZab# april
YdYYcYYZg# at
jVaaZaaaY# balls
fbXfdYYaS# ban
gaYXeYZZY# bao
fdaaWZabW# bat
fYaaZaaaY# bath
VfaYYZZZg# battery
ZgZZWYabc# be
hXaaYZabY# beers
iWaaYabbW# bich
icaZWWbaY# bo
YXZZYabbh# bring
fXaaYaaaY# btc
ZZZYZaZZj# bugs
ehWYbYabV# buoi
WWZajXYYh# but
ZYYYZaZaj# by
hXaaYabaX# c
ZiZYfXZaU# ca
fdcWbdZWT# cai
kcXZZdYZR# can
fcZaWaaaX# cap
ZYaZaZaYi# cats
gbWXcVYZf# cay
fdZZcbZaS# chai
cXgYZaZab# chay
hdgUaYXZW# chi
iXaaXaabY# chia
YhaZYabbX# chiec
dWZXYaaag# chieu
abecgXYZT# cho
UeXZmZYaY# chu
deaZXZfaU# chuc
YjZZVfabU# chuyen
cbYYdYYYf# cm
gUbVeaVYg# co
chYaYYabW# coc
kXZaXZbbX# coffees
YZgZXZabc# coi
fgeWXXXZZ# con
ebZXVYaag# cong
faZaaaaaV# cp
jZYXgXYYZ# cu
YccWWZYaj# cua
VjZagYabT# cuoc
jXaaYaabV# cuon
kVZZeZaZV# d
WdbYWZbag# da
WcaaWZabh# dai
UiZaZaaab# dat
UjYZdZYab# dau
eWXaeVWcg# days
bbZZWYZZj# degrees
dcYZjZaaS# dem
WWjeYeXaV# den
cXZYZYYZk# diem
iWabYabbW# dinner
aZYYZaYag# divided
geYUUWWZn# do
WgZZYaaab# dogs
fbYahYaZT# doi
giYaWYZbU# don
ZdZZYZZZf# done
dcWeaWXYf# dua
WkZXYaYab# duoc
bVYicabaW# duong
ZbfYaaYaY# e
YfWXhYYZd# each
gTZZcYZZf# eggs
gdZaYZaZW# eleven
SeYdfZZYb# em
YYZaZaYai# emails
hXacYZaZZ# feb
iWZbYabbX# film
dbWacWYXh# for
XaXXVYabo# from
eVZZYZaah# ft
iXZZVZaad# g
gXaZZaaaY# gal
hdaaWaaaU# gb
cWaaXYbag# ghe
ZZdYYahaW# ghi
hYaaWbbbW# giam
aebVYXYYk# gio
VgZadYabY# girls
jcaaWYabV# goi
ZYYaaaZbg# gui
gXaaYaaaY# guys
abXVabZYj# h
XXYYZfZah# hang
XaZZZZaZj# has
VgZZbZaZb# heads
XXaaYaabh# hip
VdWYcdZZf# ho
XgZaYYaad# hom
dfXXUYZah# hours
dhXXXYZZc# hrs
bfYYVcfZW# hu
UZYZkZZab# i
ZaZaZYabf# if
fYXXaWaag# in
YdWXcdWXi# is
YYabgZaZY# its
hbYYdYXYZ# k
gWbaYabbY# ket
RkaafZbaV# khach
XXjXdgWZW# khoan
hWZZeXXWf# khoi
ceXWUZdYh# kids
aZYYYZZZj# kilos
fUYYYZbZj# km
iWbZYabbX# kwh
dfXVYXXaj# ky
nUZaWZdaW# l
aYbVZlbWY# lan
XfZaaZabY# lay
fWYZXZZbf# le
VbYXfYZZi# left
XZZZZaaag# lemons
gXaZYZabY# lengths
hfYXdXeZR# lit
hcabYYZaW# lo
iWaaXabbY# loc
lTaaSZbbc# lon
YfYYeZabW# lop
jTYXWYhad# luc
iWZaXeaaX# luot
beXZXUaai# ly
jaYXYXYYh# m
YWYdgXcXc# ma
iZZZXaabW# mam
ZXfXXZabf# march
jUbbYaabW# mat
VibZYZeYX# may
gVZfWabbW# me
jaZZXZaZZ# met
cbZZYZYZg# miles
cbhfWYXaT# minh
WdYYXZaZk# minutes
gVaZWZZae# ml
fcYZVZYaf# mm
fXWWdXXfe# moi
fbXZXZfZZ# mon
ZWXWeZZal# more
dXaYYZZaf# mot
hWabYabbY# movie
cVhZXYZad# mua
fbaaYZabW# mui
jWZaYabaX# n
gUdcWWXZi# nam
YdWgZZYbb# nay
XZZXZabbh# next
UhWZecZZc# nha
YYZaZaaaf# nhac
ZbaWgYZaZ# nhan
YYYYgYaZe# nhe
ccXXgYZaZ# nights
YXaZZaaah# nil
WWZZeZaYh# no
ccYXVZabg# nop
UWaZnabZZ# not
eVWXjYYWh# now
dfYaVYYbc# o
jdXWUcXZd# of
eUZZeWaaf# off
aWXdZYZYk# on
YWXZgcYYf# one
aWZagabbY# ong
acXXWbYYk# out
bXYYZaaZi# over
lVabXZbaX# pack
faZaYZaaa# packs
bdXZWZZah# pages
ViYaeZbaV# paid
cbWYYYZZj# people
gbaZYaaaX# per
dXYXYaZah# percent
acZXXZaag# phong
ccYXWZZZj# phut
hVaaZaabY# piece
XVYZeZZaj# pin
fXaZYaabZ# pizzas
hYaaYZaaY# pk
ZXZZYaaai# plus
cZWXWbZZk# pm
ceXXWZYah# pounds
faXYgVZYb# qua
bhYXXZZab# quid
jVabYaabX# quyen
fYaaYaaaZ# rl
ZVXXhdYYg# roi
YYZaYabbg# room
YgfWWeXYa# s
gXaaZaabY# sandwiches
gcXeVXXad# sao
YYaZZaaah# seconds
XfaabaaaY# sessions
nTYbVZccY# show
WgaaZaaaY# sold
gZdZXZZaX# something
ZXZZZbabf# steps
YYaaZaZZh# still
YYaafaabY# sua
XgZZfYaaV# suat
fYaaYabaY# sugars
XjaaWabbW# ta
fUZYfYXZe# tam
bgYYeZYaX# tan
VbYdUcZZj# tang
VjeZXaabW# tet
eZYfYXYaZ# thang
VXaajaaaY# thanh
XfYZWYaaf# the
cWZZhbaaX# they
YXYXZafbf# thi
ZZgYZZdaX# things
hWaaXabbY# tho
VZZaifaXX# thoi
WbaafaabY# thue
beXXeYUae# tieng
cWXXXfZZh# times
XXZZaghYX# tin
bYYYYZaah# today
ZfieWZYZU# toi
fXabXabbY# tong
ZbZXXbYbh# too
hWaaZaaaX# took
iZYXbZZZZ# tr
ahZaWZbaZ# tra
gaZadYaZV# trai
jWaaXabbW# train
bcWZbZXag# trang
aZgYZZaaZ# transactions
VXZZYZbal# tre
VaaXdZZah# trieu
eVZaXYbag# trung
cYefVVXXg# tuan
ZUZXXYiZj# tuoi
iXaaYZaaX# tuyp
jVXZWZZaf# ty
fYaaYaaaZ# units
hVZZXaaad# up
eXgWaaZaZ# vay
ffXXYYaaa# ve
kUZaXZebW# vi
gVWZdYaad# vien
efaaVaaaV# vo
dTdjVYYab# voi
YZWXfbZYf# was
bYacWaXXi# weeks
ZdZZXYaag# with
WgZaYaaab# words
fbYXVaXZg# x
eWWYXZeZh# years
YXYZYZbbj# yesterday
gWZZYZaac# yr
khWVdYVVb$
jeWXaXZZZ$ #
cggWiVYXS$ $
kiWWcYVWZ$ .
UbeYdWXZh$ ?
nZaaWWZbX$ @alcohol and going out
fdYTgdYVa$ @asking
kaZZZYaaV$ @baby things
chYYYZabY$ @benefits and allowances
jaWYYZYZd$ @bills phone and internet
gfWYaWWXg$ @buying
fZWVecYZc$ @car fuel and parts
WWZYqaZYX$ @correcting
iaeZUfaZS$ @cosmetics and hair
bWidYaeUW$ @deleting
gbYYcaaZW$ @drinks
gaYYaWdXc$ @electronics
bcVZdafWa$ @family
fdbVgcXXV$ @feelings and greetings
beZaeZZaV$ @friends and flatmates
cfaUWbYZf$ @games music and films
fdZZZcaaU$ @gifts and occasions
ibWXdaXXc$ @giving money
ibXWaYYZc$ @groceries
fcYZdZZZV$ @hobbies and garden
jYYZVgaYX$ @insurance taxes and fees
YgaWbfXZW$ @loans and debts
kaZZVXaaa$ @medicine and doctors
dbUXcebWc$ @people and firms that pay
aeXYTeYZh$ @people one pays
hUZYbYZae$ @places
dhbaSbWYb$ @receiving money
ZfZZkYXTa$ @refunds and paybacks
jeXWYbaYW$ @rent and housing
iaZYeYZZU$ @savings and investments
fdYXYfXYZ$ @school and books
eiXYWaYZa$ @selling and takings
fkYYXYZZW$ @shops and brands
eVZZWdaZg$ @sports
kXZaYZZaX$ @subscriptions
ggYUbZXYb$ @times and dates
faWXZgYYa$ @transport
gZdbYXYZY$ @travel
ehZWZZYZa$ @wages and income
ddZdTdYYZ$ @weather and sport results
ZZffYZWXc$ @wishing and planning
hcdYcWYZW$ @work done for others
hgXVeXXXb$ a
YYaahZaYZ$ actually
XhYXfWaZb$ after
feYYZXZYc$ again
dZVXgXZZf$ all
hYbbXYbaY$ also
gfZYYYabW$ altogether
beXXagZYZ$ and
eaZZWgaaV$ ao
fZaaZZaaY$ apiece
WhaZZZabY$ arrived
cZYagXZaY$ as
jdVWUXaaf$ at
gYZacdZYV$ ba
bkXZYWZYc$ back
VkZZfYZaV$ ban
gYaaZaaaY$ bananas
ZYWVjYXZj$ bang
dXZZagaaV$ banh
fgaYXaaaU$ bao
gWZaZabbX$ bap
iXaaYZbbX$ bay
hYaZXZabY$ bc
jdZaWXaaW$ because
ZcfZYZaaY$ ben
ZWZafZaYf$ bi
hWYZYZZae$ bob
fVaaXYbbe$ bong
UgZaXZaaf$ bonus
kVabXYbaY$ bun
ZiZaXZaaY$ buoi
ZhZZbYaaY$ by
daYXhdaZT$ ca
gYaaZYaaZ$ cab
kXaaWYaaY$ cafe
gbYYXXabc$ cai
bgaaYaaaW$ cam
ckXYYYbbW$ came
ZYabZgaaY$ can
heZZYYaaW$ canh
hWaabZaaX$ cap
iYZaXZbaX$ car
fYaaZaaaZ$ carrots
gjXZVZaaW$ cash
iWaaYbabX$ cat
hXabZZaaY$ cay
fYaaXYaaZ$ cf
YcYZheaZU$ chan
fXaaYaaaZ$ che
kdWWbXYZb$ chi
acZXXZYbh$ chia
jcVXXZabZ$ chieu
haVXfYXXf$ cho
TXZZpcZaW$ chu
XWhhZbYWZ$ chua
gVaaaaaaZ$ chup
iXYaeXabW$ chuyen
WadXlWTWi$ co
iWZaXcbaW$ coffee
fhYYdXZaT$ con
fXaaZaaaY$ council
dXYaYfbZY$ cty
YgZZafZZV$ cua
gYYZfZZaW$ da
dYZZYYaZh$ dang
ZXZbWaaYk$ dat
cUYYjhZYU$ dau
dYZZWYZZi$ de
jWaaYYbaZ$ den
eYWbeiXVW$ di
fcaaYYaaX$ didnt
lTaaXaebV$ dien
fiUTahTWe$ do
cZXXfXYaf$ doi
iYYYaaZaY$ done
hdYaWabbU$ dong
jeZZYYYYX$ dont
mWZbVZbbW$ down
gaYZUcZZe$ dua
ZXZZYabbg$ due
ikXZSYZaW$ each
fYaaYaaaY$ electricity
hZabWYaaZ$ entry
VkZaZaaaX$ etsy
hXZZcYZaY$ even
keXZZZYaW$ every
kXaZWZZaZ$ expense
egZZYXaaX$ extra
gXaaXabbY$ fee
hWaaYaabY$ fitted
hXaaYZbbY$ food
hgZVZZWYa$ for
XZbbfZaaZ$ forgot
YlbUabWXb$ from
gXaaYabaY$ fuel
iXabXZbaX$ gao
hZaaYYbbX$ gas
VWZakgaYX$ ghi
hXaaYbabX$ giam
XWhiXXbbX$ giao
afZaYaZaY$ giu
XWYZgebbY$ gium
gcVbfdVXW$ giup
XUWegdcXb$ go
gdaaXYaaW$ goi
jYZYeXaaV$ gone
fVXYXeaae$ got
hWaYdZaaX$ groceries
gZZZdWYZb$ gui
VdZZbYhaX$ ha
efYWYdYZY$ haha
lUZadYaaW$ hai
gYZaZZaaY$ haircut
hWaaZYbbY$ hanh
ZgaaYZbbY$ hat
ddWXjaYYW$ he
WhZYZZabc$ hen
XhaaZYaZZ$ hes
ZXabhYbbX$ hi
jWabYZabY$ hic
iWZaXZabY$ hoa
WZZZYdaag$ hoan
YeZaXfaaW$ hoc
dXXagiYaS$ hoi
fgfaQbYZW$ hom
gXaaZaabY$ home
XhZZZbabY$ houses
fZYWlZWYZ$ i
fkWRbUaYf$ in
XhZaZZabZ$ interest
gXaaZZaaY$ internet
mVZYdZZZW$ into
WkZbZZaaX$ invoice
XgaaXbXbb$ is
gcYYccZYW$ its
XgaaZaabY$ jars
gYZaXZabZ$ keo
fWaaXaaZd$ kg
WhXaZddZW$ khach
hXaaZZbbX$ kham
UXjWfagXW$ khoan
XiaaWdaXY$ khoi
ZadZZVbXh$ khong
ZYaaYabZg$ khu
WVZbigaZW$ kia
WSeccdaWg$ ko
WWfYiZeXY$ la
jZYYVZZae$ lai
YTVYigXYg$ lan
fhYYYZabV$ last
hXaaZYabX$ lau
YWaZZZabi$ le
XaZXYZZak$ left
VhZbdYaaY$ len
fWaaYaaaZ$ limes
ehXZZWbaX$ lol
YfYZeeZaT$ luc
hdXaUUfZa$ lunch
dhZYVVZZe$ luon
VjZZVZaae$ luong
bXXYjUWYi$ ma
XYaaXZaZj$ mac
fYaaZZaaY$ massage
XdZZgaabW$ mat
WfXXcYZah$ may
gfaaWYZaW$ me
fYaaZZaaZ$ metro
fYaaZaaaX$ milk
iWZYdYaaY$ minh
bbYZXZZZg$ mo
VTYXqYYZh$ moi
jWZZaaabY$ month
gXZZaZabZ$ monthly
baYVfVYZj$ mot
iXbZYYbbX$ mu
feWZYWWYi$ mua
lWaaWaabW$ muc
VgaZXZabd$ mung
cfYZYaabY$ muon
ZkXYdaZaU$ my
gbaaXZaaX$ n
jcYXYZbbV$ nam
hYZaZZaaZ$ nasi
edYZdVYZc$ ne
hXaaYZaaY$ nem
YXbbfXbaZ$ nen
bfZaYYbbY$ net
fXaaZZabZ$ new
XWYZYZacl$ next
WiXfWeaaW$ ngay
aXYagaabY$ nghe
XYZbiZabY$ nghen
iXbZZZabV$ ngoi
geZZYYaaX$ ngon
gcaaWZabV$ nguoi
daZZheYZR$ nha
aYaafZaaY$ nhap
gbXYfZXZa$ nhe
WiZaYaabW$ nho
eiYYWiYYT$ no
ZgaaXZbaX$ noi
QRaapZbZd$ not
fWZZeYZZb$ now
XbYZdUaWm$ nua
edZZcYbbU$ nuoc
mcZaXZZZU$ o
ahYXdWaaa$ of
eUcfXcXXb$ of 1 digits
edXYWXXYj$ of 10 digits
jWYZXZYYf$ of 11 digits
jgYVeYVVb$ of 2 digits
jjUUfXWWa$ of 3 digits
ghWbcWWVa$ of 4 digits
ldWUebWVa$ of 5 digits
liWUaZWWa$ of 6 digits
ijVUeXWWa$ of 7 digits
dkWXcVWXd$ of 8 digits
XeXcWYYZk$ of 9 digits
kfWUdXWYb$ of cents
dhXWfdYYS$ off
hfYYVWYYf$ on
fZaaYZaaY$ ong
bbYagYZaX$ only
jXZaYZaaX$ ouch
fWaaXeaaX$ out
hcZZYYabW$ paid
gXaaXebaW$ petrol
hWaaYZabZ$ phan
ceYYcgYXV$ phi
iWabXYbbY$ pho
hfYXYcYYX$ please
cehXWaYYa$ pls
fYZZYabba$ postage
iYZZXZbbY$ q
aWXYeXabg$ qua
iUaacZaaW$ quan
gWabZZaaY$ quat
gVaaYZYad$ quay
WXabhZbaY$ quen
gWZZaZaac$ quy
bXYfXjZZX$ ra
fXaaYZaaa$ raffle
kWaaWZbaW$ rau
gabaXaZbX$ re
VjYZZaabY$ received
hXZaZabbX$ reduced
WZfZYgZZb$ refund
fdXXcXaZY$ rent
fXaabZbaY$ return
egUabXYWd$ roi
hWabZYbbX$ rua
iXabYZabX$ sach
hYaaZXbbY$ sandwich
ZiZYeYaaU$ sau
fYaZZZabY$ school
dWZafYbaX$ second
YhaZZaabX$ selling
fVYYcYZae$ sent
WhaaXaabZ$ service
fbXXhaZZV$ she
dVbbWgbbX$ ship
ZhbaXYbaY$ sinh
YaYYfbYZd$ so
XgaaZaaaX$ sold
XXabhabaX$ sorry
hYaXZabbX$ spent
ZaYakYaaU$ sua
iYZaZZaaX$ sunscreen
iVYYdYZbZ$ t
gXYaYeaZY$ taxi
bZYZgYZaa$ tbh
cecdTaYZZ$ thang
UUaapZbbX$ thanh
gcYZbebYS$ thanks
laVWgVbZY$ the
ebaaUYaac$ them
aWYZdXYai$ there
faYZhYZZV$ they
ZWYWXedZi$ thi
fjVTbZYZa$ this
gXaaZZaaY$ thit
cWaafZbbW$ tho
dVZYsVaSa$ thoi
iVaaYabbY$ thue
XeaaiYZZW$ thui
agaZWebbT$ thuong
jfUVaVYZg$ tien
YjYXZabbX$ tieu
VgZZXZZZg$ tin
mYZaVYbbW$ tip
WnYaXaaaX$ tips
mZbVhVXXY$ to
hiUWbZaZV$ today
fbaYaZZaY$ together
YYZYaabai$ tomorrow
aXbZhZbaX$ tong
XfZZWaaac$ tonight
bfZVhYYbW$ total
XgaaZZbbY$ toward
ffZZYYaaW$ towards
gYaaYaaaY$ toys
gXabYZbbY$ trai
habbYYaaV$ troi
SfdXVdYZj$ trong
YiaZWabbX$ tru
jUhaVYaaW$ trua
jWYZWZaad$ truoc
XleVVcXZZ$ tu
fadVXYZYg$ tuan
cjYYeXZaT$ two
hXaaWYbac$ ty
hdZZZZaaV$ ugh
bfaaWabbW$ uong
ZiaaYYabW$ up
ZfaZZaaaY$ usdt
kYbaWabbU$ used
WdaZUmbbV$ va
kbXWbYZZZ$ vao
fYaaYaaaZ$ vat
WccYffYZW$ vay
ffXXUeZaZ$ ve
afYYkfWYS$ vi
bgYcbWhYT$ vo
ceYWYeeaU$ voi
gWaaZZbaY$ vong
ZfaaXZbbY$ voucher
bcafWXabY$ vs
fVZZhYaaY$ w
XhaaYaZaZ$ wages
lUXYddaaU$ was
kVZZcYbaW$ went
hXZbUebbX$ were
XaZYaaZbg$ whats
hYZaZZZaY$ why
gXaaYZaaY$ wine
eaXZlVYYY$ with
cgYYeYaZV$ worth
iiZaUYbaS$ x
jbYYWcabV$ xang
lWaaYYaaY$ xe
iXaaXZaaY$ xoi
jXaaYYabX$ xong
icZaWYbaW$ xx
QRhhWXiWg?
QShiWWjXh? .
bcWfdcXaV? ?
cfXXUcZZf@alcohol and going out #
jcZWaeXXX@alcohol and going out $
eZVaedYTd@alcohol and going out .
hVaacYaaX@alcohol and going out @clothes and shoes
cYZaXfZfX@alcohol and going out @deleting
fVaacaaaZ@alcohol and going out @electronics
gXaaaZZZa@alcohol and going out @family
cWZYgYZYe@alcohol and going out @games music and films
bcdWTceYc@alcohol and going out @giving money
XhZdYaZaY@alcohol and going out @receiving money
XgZaXfZaY@alcohol and going out @wages and income
WhaacaaZX@alcohol and going out @work done for others
hYaaYZaaY@alcohol and going out and
jVaaYZbbX@alcohol and going out for
hWZZZaabY@alcohol and going out ngo
dXZZYhaZX@alcohol and going out of
iXfZYYYaX@alcohol and going out voi
fWaaZZaaZ@alcohol and going out w
ZYXZlXUYh@asking #
egVaiUVVd@asking $
UUdhVXhad@asking .
YaTjYYhZX@asking ?
ccaabadXV@asking @alcohol and going out
VUfhTWiba@asking @asking
fXfdZVaXZ@asking @car fuel and parts
ZUiYYdfYW@asking @deleting
hWXbZaZab@asking @electronics
XWbcZafaZ@asking @family
VXbhXZdYd@asking @feelings and greetings
jUZXYcbZb@asking @friends and flatmates
fVdiWVZXc@asking @games music and films
UffdaYcXW@asking @gifts and occasions
gVhfZYYYU@asking @giving money
XYfbadTXf@asking @health and units
UgbbYabXb@asking @hobbies and garden
hdXYadYbU@asking @household things
YbdcUaaWf@asking @insurance taxes and fees
aXffUXcVf@asking @loans and debts
iWfebVWYW@asking @meals and snacks
fagWWbWYb@asking @medicine and doctors
dWfZbYeaT@asking @people and firms that pay
becZVVccZ@asking @people one pays
ZYbeXdgYU@asking @pets
YfdcZZZWY@asking @receiving money
YahgYWVYb@asking @rent and housing
iVbgUYeZV@asking @repairs and services
abaiaYYXX@asking @savings and investments
bbccUYbYd@asking @school and books
VehXaYbYZ@asking @selling and takings
bVecXYZYg@asking @subscriptions
VTegeYeXY@asking @times and dates
VZedXTfae@asking @tools and materials
hXiZYXZZW@asking @transport
cagbYZabU@asking @travel
eXieabYYR@asking @wages and income
aUafbZZXe@asking @weather and sport results
UTccUddef@asking @wishing and planning
eZfaVXaZb@asking @work done for others
acUVbccXg@asking a
YYfVZajZX@asking add
ZZeYcgXZX@asking added
XZXeYZWbj@asking afford
XXlcYbWcW@asking all
aZYZYajZZ@asking as
WZXdWbaZj@asking at
ZbYhZaYaY@asking bad
gXXZcYYZd@asking bang
WWdYhYYZf@asking been
ZYWhYaZbb@asking better
dYYWXbhXd@asking biet
aXhcaZYaW@asking bua
gWZaZZaba@asking but
ZZZhYaZaZ@asking by
gXYeYYabX@asking ca
YYmXZYYbZ@asking cac
YZZagZaZZ@asking cash
aZbZZZZZf@asking chuyen
YVdVZgYce@asking co
YXZZffZZY@asking counted
aYZhabZaX@asking cu
XYYZZaabj@asking dai
eUdWdfXeU@asking dau
gYZaZZeZX@asking day
WdWYgWjWb@asking de
bZZcUfeZX@asking di
YZYcfYeZW@asking dollars
gXebYYZaY@asking don
WXbfYZYag@asking dong
XcaWVegdX@asking dont
YeZaXgZaY@asking double
XZZbYaabf@asking down
gVdZbbZZX@asking e
YZiYZZZbZ@asking everything
YYXXZZfag@asking excel
eYXfZaYaX@asking expensive
YWaggUcdW@asking for
ecXXWfbYa@asking free
UbdffcWZU@asking from
XYcWbcamT@asking ghi
YZhcYaZaX@asking gium
WXVcWjeXe@asking go
ZaYfYaeaX@asking goes
ZZfZZaZbY@asking goi
bbYaZYgaY@asking happens
lVZaYZabX@asking helped
WcaafZaaZ@asking her
cfXYXZhYW@asking here
ZZbgaZYaX@asking hien
ZaYYYejXX@asking hieu
XfZZbfZYX@asking hit
YZYgaaabZ@asking hoc
YZiYZaYbY@asking hom
aZdgZZWaW@asking hon
WdZhZZYaY@asking hop
WYfWZaaah@asking if
UWacdbadZ@asking in
bXZZWYgbd@asking it
WZhahYWZX@asking la
ZaWffXZbX@asking lai
ZbYZWfYae@asking lay
cWWkaXXad@asking left
WhZacZaaY@asking let
bYZZZZYZh@asking live
aaYYZYYmY@asking luu
VVfcYViXg@asking me
RebdcWZYg@asking minh
ZWehfYYZV@asking money
YXdiVabbW@asking my
cYYgYZZaZ@asking nam
fZYaacZZY@asking nhu
YZkZZZXaZ@asking nhung
cZYXXbaiZ@asking nua
YZZZZaaag@asking number
UYfkbVaYa@asking of
XTcdheWXa@asking on
ZagYaaZbY@asking ones
cUbWgcZYd@asking only
cYYfXXZYh@asking out
ZZgcaaYZW@asking over
ZZYfaaZaZ@asking per
XXYZjdYeW@asking phai
ZZdbXafZX@asking play
YSebhfgWR@asking put
XcahZaZZY@asking quy
WXdeXbXYf@asking r
YYhWXdWYi@asking ra
ZaYYYYfZf@asking ranh
WYaagaabZ@asking read
VXfjVeWYb@asking roi
YWZZiYZda@asking said
eZZZYYkYV@asking say
YYgUYcfYa@asking see
dVaZeYbXd@asking so
aaZYaafYZ@asking start
XdecWYfZW@asking t
XXchWYbYc@asking ta
ZaZfYadaW@asking tai
ZaYYZZefY@asking talking
ZgYaXacaX@asking tay
bbiZZZWaX@asking ten
WadfVdXfW@asking that
TWifXYeaY@asking the
ZZXfYahZW@asking theo
aeaaVZkYV@asking there
YZaYYZfZe@asking things
bWZagZaaY@asking three
UVgjYZWae@asking tien
ZaYYaZXYi@asking time
iYSaSZnXa@asking to
VYfcVXXfg@asking toi
YZZZZaZah@asking too
eZfaWcZZW@asking took
ZZXgaabbY@asking tram
YYjXYaeZX@asking tren
YYXgaaZbb@asking trieu
ZXfhYZWaZ@asking tu
XXXYfYhZc@asking two
ZbYYZaiZY@asking type
WXeYgfYZX@asking typed
YdgYaZZaY@asking under
ZZbcYZhZV@asking use
XYfcXYhYY@asking vay
YgZXXZZae@asking ve
YdaXeXjWW@asking voi
iYZZZaZaY@asking washed
WWggYeZaU@asking we
gVegYXYaV@asking went
UWXYfeYah@asking wish
XYdWeakYU@asking write
YZdYfaZaY@asking written
WXXYkddZY@asking wrote
bSZWeegUe@asking you
ZaYYaaXZj@asking your
YZgZZWgZX@asking z
gaaZbYVab@baby things
iVYfZYZZY@baby things #
icaXabYXX@baby things $
ZUZdfXYec@baby things @asking
jXZaYabaX@baby things @baby things
gZZZXdaZW@baby things @family
iWaaYZbaX@baby things @games music and films
cecbYbYYV@baby things @giving money
fVYYeZaZd@baby things @meals and snacks
gVdXWYZde@baby things @times and dates
WgeZZZaaY@baby things @wages and income
faYZZabaX@baby things for
XYaaZaaag@baby things nang
XYZaiaaaY@baby things to
WfZadZaaX@baby things went
XnaZXWaYc@benefits and allowances
WpZZaZZZU@benefits and allowances $
fZedXYYZW@benefits and allowances .
WiaaYaaaY@benefits and allowances @benefits and allowances
YiZZYaabX@benefits and allowances @giving money
WhbaZaabX@benefits and allowances @health and units
bfZZXaabX@benefits and allowances @receiving money
UiWcXYgZZ@benefits and allowances @times and dates
ViZaZZaaZ@benefits and allowances @wages and income
XgaaZaaaZ@benefits and allowances first
XgaaZaaaX@benefits and allowances ki
hZYWbdXYb@bills phone and internet $
fRedeZYZX@bills phone and internet @asking
hScaYbXZd@bills phone and internet @bills phone and internet
ZffYdXYYW@bills phone and internet @buying
fWaabaaaX@bills phone and internet @car fuel and parts
ZWZabaYcg@bills phone and internet @correcting
WYYZcdZZf@bills phone and internet @drinks
ZfdYTZfZY@bills phone and internet @giving money
gVXdVYgab@bills phone and internet @health and units
UkZaZZbbY@bills phone and internet @people and firms that pay
iZZXYbfaU@bills phone and internet @receiving money
WiZZYZbbY@bills phone and internet @refunds and paybacks
cUagYabbY@bills phone and internet @rent and housing
fYdZYZZaZ@bills phone and internet @shops and brands
fWUcWedYb@bills phone and internet @times and dates
jVXYdabbX@bills phone and internet @tools and materials
VdYZWZeZh@bills phone and internet @travel
VjdZYcYZX@bills phone and internet @wages and income
iXYYdZbbW@bills phone and internet @weather and sport results
YVhVgdXYb@bills phone and internet @wishing and planning
hWaZZZabY@bills phone and internet and
ZXZYZaabg@bills phone and internet ca
XYZagZWZf@bills phone and internet co
fUbgVYZZd@bills phone and internet for
XZZZXabbg@bills phone and internet goes
WXaajaaaY@bills phone and internet la
XgZaZZaaY@bills phone and internet money
XZaaYaaag@bills phone and internet password
YfZaXdaaY@bills phone and internet r
jVZZYabbY@bills phone and internet t
WXaajaabX@bills phone and internet thanh
eXZZXZYag@bills phone and internet thoai
fYaaYaaaZ@bills phone and internet token
fXaaZabbX@bills phone and internet went
gcWWhbWaX@buying $
hYXaVbZZe@buying @alcohol and going out
ZagWYWdZc@buying @asking
gWZZWYaag@buying @baby things
eSeZWXaah@buying @bills phone and internet
eXZaVYZbh@buying @buying
eRccVcYZg@buying @car fuel and parts
bVaYibdYV@buying @correcting
eUeYVcXah@buying @cosmetics and hair
cXWYcggYV@buying @deleting
eWYcVbYZh@buying @drinks
cUcZWdYZh@buying @electronics
eXYXgaaYa@buying @family
cUXcdbaab@buying @feelings and greetings
hXabZaaaX@buying @friends and flatmates
cbaaUdZab@buying @gifts and occasions
aaebfZZYV@buying @giving money
gYdWYaYXe@buying @groceries
iTZYedXZa@buying @hobbies and garden
ZgZZeXZZY@buying @insurance taxes and fees
icZYSZYYg@buying @meals and snacks
hVabZabbY@buying @people one pays
adYdUcbVd@buying @receiving money
TmZZWdcaX@buying @refunds and paybacks
eXeWVfYZb@buying @rent and housing
gZdXYcaYY@buying @savings and investments
ddZZVdaaZ@buying @selling and takings
iWaaYaabX@buying @shops and brands
gUXdZWYah@buying @sports
gXaaaaaaX@buying @subscriptions
XbhbVbXZb@buying @times and dates
fbccbWbZT@buying @tools and materials
eWZaWYabh@buying @transport
gVZaYZYZg@buying @travel
ViYcYacXb@buying @wages and income
TecZYUece@buying @weather and sport results
ZYYUbcced@buying @wishing and planning
dWXZcaYZg@buying a
jWYYZYedV@buying and
XXeXZaaaf@buying at
ZXYaYZbbh@buying bi
dbWZUVYej@buying cai
gXabZaaaX@buying cap
gYZaZaaaX@buying choi
aWZZhZeaW@buying chung
fWaadaaaW@buying con
fWZadZaaY@buying cua
cYgWdXYaZ@buying for
YdiWXYeaW@buying from
bYYaXfgYX@buying ghi
YZaaYajaW@buying hieu
gXZaYaabY@buying hoc
XZbafZabX@buying hom
eZgcWWZZa@buying in
WeZaZcYXg@buying it
YZjZZaYaY@buying j
YaYcZZfaY@buying la
gVaaZeZYY@buying mau
bhYZbXZaY@buying my
gYYaZaaaY@buying myself
XajZZaYbX@buying nhung
cdZaYfYaW@buying nua
eVfadYXZa@buying o
gcZZXYZZc@buying of
YcgXbXYZc@buying on
YXaagaaYc@buying says
feXZUYeWd@buying sua
YZaaaYaZh@buying thanh
XYaaZdaZf@buying that
bVYYdZhaX@buying tien
hXaaZZabY@buying ve
YZYaZZefX@buying voi
adZYXaZZf@buying xe
kbWWYeYYZ@car fuel and parts $
WZdafYVXh@car fuel and parts @asking
XffYaeYYV@car fuel and parts @buying
ibYeVcZZV@car fuel and parts @car fuel and parts
ZfZdXYbbW@car fuel and parts @clothes and shoes
XbXabdZXf@car fuel and parts @family
dbWafcYXY@car fuel and parts @feelings and greetings
daUfYcXdY@car fuel and parts @giving money
cWaZWZbbg@car fuel and parts @hobbies and garden
bfZaWdaaV@car fuel and parts @household things
hYYZdZcaW@car fuel and parts @loans and debts
fYaaZaaaY@car fuel and parts @medicine and doctors
eaXeVXYbf@car fuel and parts @receiving money
XgZabcZZX@car fuel and parts @refunds and paybacks
gUfYaYZZa@car fuel and parts @repairs and services
fVXeWYdad@car fuel and parts @tools and materials
XTfTgbcZd@car fuel and parts @wishing and planning
fYZbYaabX@car fuel and parts a
hWaaYabaY@car fuel and parts again
gebaXXabW@car fuel and parts and
eUZaYabbf@car fuel and parts at
gaaaYZabX@car fuel and parts cu
gWZZZZbbZ@car fuel and parts cua
iVaaYabbX@car fuel and parts dap
eYYZWhaYZ@car fuel and parts di
haXfWYaaY@car fuel and parts for
hYaZYabaY@car fuel and parts hon
fYaaZaaaY@car fuel and parts hut
eYhYcaXZV@car fuel and parts la
gXaaYabbY@car fuel and parts man
egaaWZaZX@car fuel and parts moi
VgZZcZaaZ@car fuel and parts n
dWbZgZaZX@car fuel and parts nua
ZZXgZcaaY@car fuel and parts of
iaaaXZaYX@car fuel and parts sau
WhaaYZbaZ@car fuel and parts space
ZafYaaZaZ@car fuel and parts stops
XYZagZbbZ@car fuel and parts thanh
hXaaYZbbX@car fuel and parts ve
fWXZeZZYb@car fuel and parts wash
lWZZXZaaZ@car fuel and parts xe
gdYYaaYWc@clothes and shoes
jbXXXbYYc@clothes and shoes $
ddbZXYWWf@clothes and shoes .
bacadYVWg@clothes and shoes @asking
hcYcaYYZV@clothes and shoes @clothes and shoes
hXabZYbaY@clothes and shoes @cosmetics and hair
eeZZcZZZU@clothes and shoes @feelings and greetings
ZgaaYZaaY@clothes and shoes @games music and films
YgZZeYZaW@clothes and shoes @groceries
fUZXabYaf@clothes and shoes @health and units
acXYYYaag@clothes and shoes @meals and snacks
YhYcWdaZW@clothes and shoes @selling and takings
hXcbXZZaW@clothes and shoes @wages and income
haeYWaZYZ@clothes and shoes @wishing and planning
faZZcYZaX@clothes and shoes and
gYbbXaaaX@clothes and shoes chi
fWZdgZYZV@clothes and shoes co
iUbaXbbbY@clothes and shoes cong
WhZZYYZbc@clothes and shoes cu
cbZaYgaYX@clothes and shoes di
WZaabZZag@clothes and shoes do
ZcZYXYjaY@clothes and shoes du
gYYZWYZag@clothes and shoes for
aXaahZabW@clothes and shoes la
WhabYZbbY@clothes and shoes lay
fYaaYaaaZ@clothes and shoes n
iVaaZaaaY@clothes and shoes phong
hXaaYaaaY@clothes and shoes resoled
ZgZZXcabX@clothes and shoes roi
YbdYdcaaV@clothes and shoes so
WbYYjZZaa@clothes and shoes to
hYabZYaZZ@clothes and shoes two
WVWXjaaga@correcting
XfWXjaYWc@correcting #
YaYasVZTa@correcting $
RWbZgYefa@correcting .
WYbaiZZdX@correcting @alcohol and going out
VbZadccXd@correcting @asking
VXaakZaeW@correcting @baby things
YWZbkXZYc@correcting @bills phone and internet
iVXZgdacP@correcting @buying
cWaajeZYS@correcting @car fuel and parts
WWbVdbamW@correcting @correcting
aXafiXaYV@correcting @cosmetics and hair
UYYXbgYha@correcting @deleting
UabbnXaZV@correcting @drinks
cfZZgWaXX@correcting @gifts and occasions
YcZaYaWbg@correcting @giving money
VTXbgfZbc@correcting @groceries
eWZYZcXgZ@correcting @health and units
XYaaiZZaa@correcting @hobbies and garden
hbaZdZZXW@correcting @household things
RTZaqdcXa@correcting @meals and snacks
YXablXaZV@correcting @medicine and doctors
aVdYhWXbe@correcting @people and firms that pay
XdZZhXZdV@correcting @pets
VeWbabYXi@correcting @receiving money
gXaaeZdXU@correcting @rent and housing
cWfadZZZW@correcting @repairs and services
WYYYfYegW@correcting @savings and investments
UZZZhcXWh@correcting @school and books
YXaajZaaX@correcting @shops and brands
ZYaagZaaY@correcting @sports
jYaaUXYiX@correcting @subscriptions
UVXYiXfhY@correcting @times and dates
bdVcacbbU@correcting @tools and materials
VXackYZZc@correcting @transport
cXeZgXcYV@correcting @travel
YSabfcUcg@correcting @wages and income
YdcchXbWU@correcting @weather and sport results
XWaVeeZhX@correcting @wishing and planning
OaZYnZhdS@correcting a
aZZZgZcZX@correcting an
kXbZUZYZd@correcting anh
VaZZgYaZf@correcting ca
fWYZYXcce@correcting cai
aZZZdYhYX@correcting co
XYaafaabY@correcting con
WXYYfZYib@correcting di
ZaaafZaZX@correcting dollars
YZaaWbYnW@correcting dont
mWYbUcZeV@correcting ghi
XZablZYYX@correcting gia
YaaafZaaY@correcting he
XYbbfZaaY@correcting ho
aaaaXYagZ@correcting hold
XbZZhYbaX@correcting hom
TWZZoYdbZ@correcting it
XXaaiYZeW@correcting its
VYaalZdYW@correcting la
WXZZjZaZc@correcting lai
YaaZXacZf@correcting language
YZaaXYakY@correcting leave
iaaaVaZaY@correcting may
ZZZZafZdY@correcting mine
VUWjdbbWh@correcting minh
YZZZlZaYX@correcting muc
YVXXcZbfh@correcting my
eYZZfYcaW@correcting of
WWaajdZZX@correcting phai
ZZZahZaaX@correcting qua
YYgajYXXX@correcting roi
YWYYoecXU@correcting so
ZaaaYYYkX@correcting stop
YaZZhaZaY@correcting stuff
fWZaaWZZg@correcting ten
ZYaagYaaZ@correcting thanh
aWXYgaYfZ@correcting that
ZYaabgZaX@correcting thats
cRXXkdbaX@correcting the
aaaaWZagZ@correcting thoi
WbZcgcbVZ@correcting tien
dcXYaZaVg@correcting to
WYaadYZZg@correcting way
ZZaaXdZgW@correcting y
gbZXdcVXb@cosmetics and hair
ggYZVYZaY@cosmetics and hair #
iWZWdcXXb@cosmetics and hair $
bbcZZWWZh@cosmetics and hair .
eVcZfWXZd@cosmetics and hair @asking
XiaaYZaaY@cosmetics and hair @correcting
iZaaWZabX@cosmetics and hair @cosmetics and hair
ZhXZeWXZd@cosmetics and hair @giving money
jVaaYZabX@cosmetics and hair @household things
ZWgZXZaae@cosmetics and hair @medicine and doctors
eYgaXYaaY@cosmetics and hair @school and books
hXdaYZabW@cosmetics and hair @shops and brands
ZaYgZYaaa@cosmetics and hair @wages and income
XYZaaZaah@cosmetics and hair @wishing and planning
iYcZXYaaX@cosmetics and hair and
fbaaXZaaX@cosmetics and hair for
gXfYcYYaY@cosmetics and hair la
gYbbXaaaY@cosmetics and hair moi
fdYYcZaaW@cosmetics and hair on
gWZZdYaaY@cosmetics and hair thai
YYaafabaY@cosmetics and hair thanh
XXZaZZbbh@cosmetics and hair turned
gYaaYaabY@cosmetics and hair voi
VUcWakbhW@deleting
bYfaZfcVW@deleting #
dXeXYkWWa@deleting $
QSdZWgcma@deleting .
XYaZWlZbY@deleting @alcohol and going out
XYbcbaahU@deleting @asking
ZYYabgaZZ@deleting @baby things
YVcZelYYV@deleting @bills phone and internet
ZVbYgdYYb@deleting @buying
WXfYgjZWW@deleting @car fuel and parts
WaZafddXX@deleting @correcting
UYdZfjYYX@deleting @cosmetics and hair
UXUbTqZgX@deleting @deleting
VXdZekYXW@deleting @drinks
VVcZViXdh@deleting @family
VWbYWgcjY@deleting @feelings and greetings
aVadZkYYW@deleting @games music and films
bYfXggXVV@deleting @gifts and occasions
UbaYchbdV@deleting @giving money
YScXZfcbc@deleting @groceries
XYbZagaZZ@deleting @hobbies and garden
bZbabhZWX@deleting @household things
dWaZccgXW@deleting @loans and debts
YUaYelYWc@deleting @meals and snacks
XXWYhdYWh@deleting @medicine and doctors
WYbYbgYeY@deleting @pets
ZccWabdcU@deleting @receiving money
WXYZdgZdZ@deleting @rent and housing
cXdaXiZXY@deleting @repairs and services
bXXZgiZXV@deleting @school and books
WZeagYZaZ@deleting @shops and brands
aYeZXhZYa@deleting @sports
ZZabZgaXZ@deleting @subscriptions
WXbXdjcaV@deleting @times and dates
ZbaXViccX@deleting @tools and materials
eWZagcZaV@deleting @transport
YYWYhbXdc@deleting @travel
hYdWYeaaU@deleting @wishing and planning
TYbYZkddV@deleting a
YYaaZcZgX@deleting about
aaXZZiaZZ@deleting all
ZZZbXhZZZ@deleting bot
ZZZaZhZZZ@deleting both
VbYaWjYhX@deleting cai
ZZhaVbdYX@deleting co
YYYaYZabi@deleting con
cYYZXdhZZ@deleting cu
XXhZdfXXY@deleting cuoi
XdaZWbYhY@deleting da
ZbYaXhZZZ@deleting dau
XfbZXXYhZ@deleting de
ZYYZbgYfX@deleting di
YZXahdYdW@deleting do
ZaWZajaZZ@deleting everything
YWgXccccV@deleting for
YZjZXcZZY@deleting from
YaXZYiXeZ@deleting ghi
XZgZcaZZY@deleting hom
bYWYWlXjT@deleting it
ZaaaZXZga@deleting lenh
WYYXYaYgj@deleting me
YZZaZgaaa@deleting mine
YbZaZmZXV@deleting minh
bYhaYbZaY@deleting moi
WYWYXfYbk@deleting my
XZWZjbYYd@deleting nay
WZeXXieYW@deleting of
XfdZZaaaX@deleting on
WfYaWidZW@deleting one
ZZZaZfaZa@deleting out
iXZbYfaWW@deleting ra
cafWXfcYV@deleting roi
kaabZUYYa@deleting seo
abYZaYhZX@deleting something
aWaYXkXjT@deleting that
UUaZUvcZY@deleting the
YYebafZYX@deleting tien
YddYWXcWh@deleting to
YYgZZcZaZ@deleting tren
XcfYZbaZY@deleting tu
YZWZigZWa@deleting vua
ZaYaZfZZa@deleting with
nYabZSYYZ@deleting xam
efZaTYaab@drinks #
iXXXceZYZ@drinks $
cbZbbcVUf@drinks .
YZZcfcWXb@drinks @asking
UbYceYZda@drinks @correcting
aaaaZgaZX@drinks @deleting
efYcaYaZU@drinks @drinks
ZWZdgZabX@drinks @family
ZeZZgYaaV@drinks @groceries
YgZYdYZYc@drinks @health and units
gXaaYZaaY@drinks @meals and snacks
aeWZWZZbg@drinks @medicine and doctors
aXfbdaXYa@drinks @times and dates
VgZZbZaaZ@drinks @wages and income
YYabXhbZa@drinks di
iVaaYZbbY@drinks for
gXaaYZaaa@drinks leo
fYaaYaaaZ@drinks n
WfYcXZZad@drinks on
dYZZXYbaf@drinks roi
XYaajZabY@drinks thanh
XZaagaaaY@drinks to
lUaaYaabX@drinks voi
fYaaYZaaZ@drinks w
gXaacYaaX@drinks with
gcXVYcZYb@electronics
icYZcXXZW@electronics #
laaYSYYYe@electronics $
badWfWYWf@electronics @asking
fYaaZaaaY@electronics @medicine and doctors
bXaaYgaaX@electronics @people one pays
cbZZXYgeV@electronics @receiving money
WfZaXdaaa@electronics @refunds and paybacks
WhXddZaaW@electronics @selling and takings
febXUfWYa@electronics @times and dates
hZaaWZaaY@electronics case
hXZaYZeZW@electronics co
WYaaZaaag@electronics con
UjaaZYZab@electronics cu
gXaaaZaaY@electronics ki
bYaZgZZbY@electronics la
ccXWaWeYg@family #
heWWeWXYc@family $
fZZadYaaX@family @alcohol and going out
hadYWeZZU@family @baby things
ceccVWYZc@family @car fuel and parts
QdbaeddaV@family @correcting
gaZZWXaad@family @cosmetics and hair
eYXXbgadU@family @deleting
YfZcfYZaU@family @drinks
UfbXXeXfZ@family @electronics
aWZUccXfe@family @feelings and greetings
eeZeXcZZU@family @gifts and occasions
TmbbWabYY@family @giving money
ebXdVaYbb@family @health and units
haYZVXaae@family @meals and snacks
gXbZZbXZb@family @medicine and doctors
gWcWcaZZa@family @places
cZZXcVbYh@family @receiving money
WgWXYWfga@family @refunds and paybacks
eaaWVfWZg@family @religion and donations
hbfZWYaaV@family @school and books
gYcYXcaaW@family @tools and materials
cUZYebZad@family @transport
cbXYUfdYc@family @wages and income
dZaUbbZda@family @weather and sport results
hXZaZZZbY@family @work done for others
abYabWXcg@family a
gaZZYYaaZ@family and
gWZZYZaac@family at
XgcaXYZZc@family bay
ZYeYZYZaf@family by
dfZZWYeZX@family ca
ZZZZaagZY@family cach
dWZZagaZZ@family cai
WWbZXaaZm@family cao
UiaaaZbbX@family chipped
ZSfWcbbXg@family co
gYdXVbZYd@family di
ZSZabXeZi@family doi
WjYYfaZZV@family dua
WjaaZZbaX@family dui
UUeWddcea@family ghi
gXaZYYaad@family giu
WlaaXZaaX@family goi
ZjdYWYYYb@family gui
acYZXZZaf@family hanh
gehZWXZZT@family in
fUYdeZZaX@family lai
iUZcZZfZW@family lam
agaZYZbbX@family ly
fVabXZYYh@family minh
eZgYYYaaX@family mo
WhZdbYZZZ@family moi
XbYZYZZZj@family ngoan
XgaZXdZcW@family no
aicaXZYaX@family o
fWZZdcaaW@family on
iXaaZYbaX@family out
cYZbXYaag@family phai
YjYZXZebV@family put
XfaaZZaaZ@family ray
YZaaafaaY@family sees
WjaaZaaaX@family slipped
WZWagbcXb@family so
XgdZaXaaZ@family tam
XVfbWZZai@family thieu
XhaaYcaaW@family thin
fZYiWYYZZ@family tien
fTYYddXXg@family to
bVeXcaYad@family toi
dZYXXZZYk@family tram
cacceaWcS@family tu
WVYZdZbai@family turned
ZaZZaZfaX@family use
aXZZWhXXi@family vao
ZXVdeXgYb@family voi
WhaaZaabX@family x
iVaZYZaab@family xin
aaZYaaYbg@feelings and greetings
fZYfbWWXc@feelings and greetings #
fgZWdbXXW@feelings and greetings $
YYaZbZXbi@feelings and greetings .
ZYgZXZbZe@feelings and greetings ?
bYecUbdXZ@feelings and greetings @asking
hWbaYabaX@feelings and greetings @baby things
eXYYZVXfi@feelings and greetings @buying
YgZZWaafY@feelings and greetings @car fuel and parts
TTWcnWbiY@feelings and greetings @correcting
YaTXZjXhZ@feelings and greetings @deleting
gdabWXbZW@feelings and greetings @drinks
YdYaYbXag@feelings and greetings @family
dXWVVdfTm@feelings and greetings @feelings and greetings
cgdXZSdVd@feelings and greetings @games music and films
XeZZWfZZc@feelings and greetings @hobbies and garden
hXadXZaZY@feelings and greetings @household things
gYaaZZaaY@feelings and greetings @loans and debts
jZbaWYbbW@feelings and greetings @meals and snacks
WfVfeWdcV@feelings and greetings @receiving money
XYaagZdaX@feelings and greetings @repairs and services
XaZeXZZZg@feelings and greetings @savings and investments
UhaaZYaae@feelings and greetings @selling and takings
gXZabZbaX@feelings and greetings @shops and brands
gXabXZbbX@feelings and greetings @sports
gXaaZZdaX@feelings and greetings @subscriptions
dbXeZWZgW@feelings and greetings @tools and materials
gaXYVciWY@feelings and greetings @travel
ejYZWYaaW@feelings and greetings @wages and income
WcYZdZYZh@feelings and greetings @wishing and planning
gVYZeYZYe@feelings and greetings a
fdXbVcYYb@feelings and greetings add
gXaaZZbbX@feelings and greetings also
XYcYZaaag@feelings and greetings and
dZZZZaZgW@feelings and greetings dont
ZcYZWcXWl@feelings and greetings for
ZaYYXXaZm@feelings and greetings ghe
hVZaeYZcW@feelings and greetings ghi
VWZZXZfak@feelings and greetings han
XYZZgdeZW@feelings and greetings la
YYZYZZabh@feelings and greetings lam
VgXYbcZXe@feelings and greetings my
XYZZcZZag@feelings and greetings nam
YWhYdZZZb@feelings and greetings nay
eXZZZYZag@feelings and greetings new
ZZaYZaaYh@feelings and greetings nhieu
jYZaXZbaW@feelings and greetings note
jWXZbYZca@feelings and greetings of
ZZZaZZZZi@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
ZZXXWZYXr@feelings and greetings qua
fWXXYaeYf@feelings and greetings so
ZZYZYiaaY@feelings and greetings take
edXaXXYZf@feelings and greetings tavi
WYZYXcZdi@feelings and greetings that
YYaaYYaYk@feelings and greetings thats
XZZaaZYZi@feelings and greetings there
XfabZZabY@feelings and greetings they
YaaaYaagX@feelings and greetings thoi
gYYaXZfaX@feelings and greetings tien
ZWXXcbeYg@feelings and greetings to
leYXVXZaZ@friends and flatmates $
YbUcWabbg@friends and flatmates .
dTcYbbabc@friends and flatmates @asking
WiZaYYZab@friends and flatmates @buying
YfaZYYeaX@friends and flatmates @car fuel and parts
WfZZZZXcd@friends and flatmates @electronics
QiZZdebXX@friends and flatmates @giving money
hYXabbcZU@friends and flatmates @loans and debts
facYcXZaW@friends and flatmates @meals and snacks
bYYbXYaZh@friends and flatmates @receiving money
TnaaYYbbX@friends and flatmates @refunds and paybacks
ViaaZaabX@friends and flatmates @rent and housing
gTXdXfXXe@friends and flatmates @wishing and planning
aZZZYZcZg@friends and flatmates co
gaaaYZaaW@friends and flatmates for
fXaaaaabX@friends and flatmates gia
WgaaaaaaX@friends and flatmates ha
ZYZZZaYbh@friends and flatmates la
hWaaYZaaZ@friends and flatmates my
aZXZaaXag@friends and flatmates ten
gWaaaaaaY@friends and flatmates to
gcaZYYZZb@games music and films #
kfYWYbYXX@games music and films $
gWaaZabbY@games music and films @alcohol and going out
XdYdXYZag@games music and films @clothes and shoes
afYXbgZWX@games music and films @deleting
fXdZYaaaY@games music and films @drinks
dZeYYgYZW@games music and films @family
jaYaWZabW@games music and films @games music and films
ZiXYYaabY@games music and films @gifts and occasions
gbcZVaXZc@games music and films @giving money
WdceVdYZa@games music and films @groceries
YbgXYYZad@games music and films @health and units
XhZaZZaaZ@games music and films @insurance taxes and fees
befYXYaaX@games music and films @meals and snacks
aWXXeZZbh@games music and films @places
YgccWbYZY@games music and films @receiving money
afZdYcYZY@games music and films @school and books
hXZaZaaaY@games music and films @subscriptions
bagdTbbXY@games music and films @times and dates
WgdbbbYZW@games music and films @wages and income
cdebXbZaU@games music and films @weather and sport results
VedbdXXZb@games music and films @wishing and planning
ZYgcZaYbY@games music and films all
gWZaaZaba@games music and films but
YZaZZiZZZ@games music and films di
fcZZXYaaa@games music and films doi
hWaaaaZaY@games music and films elixir
gVXhYZaaY@games music and films for
YgZaYYaZc@games music and films im
XVgeXdeaU@games music and films me
WfeaZXYZb@games music and films my
ZZceVbZZc@games music and films on
gXaaYabaX@games music and films set
YXYaYZZbj@games music and films tai
VchVeYXcZ@games music and films the
WfYZcYYYg@games music and films to
XZXjbaaaY@games music and films tu
fYXXfXYac@gifts and occasions #
hfYYYdYYX@gifts and occasions $
aZdZaaXWg@gifts and occasions .
accVXWZaj@gifts and occasions @alcohol and going out
gYaZYabbY@gifts and occasions @baby things
dbgbWXaaX@gifts and occasions @buying
fedXXdZZU@gifts and occasions @clothes and shoes
cZYZgZZXc@gifts and occasions @correcting
iacXdbZaQ@gifts and occasions @family
heXWYdcZT@gifts and occasions @gifts and occasions
gbbfbWXaU@gifts and occasions @giving money
WjcaaYZaW@gifts and occasions @health and units
bVcYddaaX@gifts and occasions @insurance taxes and fees
hXZaZZaaY@gifts and occasions @loans and debts
iZZaZYbbW@gifts and occasions @meals and snacks
ahXcVXaac@gifts and occasions @receiving money
ZgYZYabbY@gifts and occasions @rent and housing
fYZaZZbbY@gifts and occasions @school and books
TaccfYaab@gifts and occasions @selling and takings
fYaaZabbY@gifts and occasions @shops and brands
cbcbVdXXc@gifts and occasions @times and dates
dUZXfYbbc@gifts and occasions @tools and materials
fZZYYYbZd@gifts and occasions @weather and sport results
VfYdYdZbZ@gifts and occasions @work done for others
VhaaYZbbZ@gifts and occasions at
YfZZcYbaX@gifts and occasions ben
gYYZYZZbc@gifts and occasions co
jXXZZXaad@gifts and occasions for
UlZacYabV@gifts and occasions from
XZZahZaaZ@gifts and occasions la
dWZYcYZZf@gifts and occasions me
UcZZYYabj@gifts and occasions minh
aidXbXZaW@gifts and occasions money
XXXfYaZag@gifts and occasions nay
WhaaYbaaX@gifts and occasions of
fXaaZabaZ@gifts and occasions reader
YXeZgYabX@gifts and occasions so
fXaZZabaZ@gifts and occasions thang
YYZahYbbX@gifts and occasions thanh
XfZacZaaX@gifts and occasions they
ZXYZgdcaW@gifts and occasions to
WfYeZZZaa@gifts and occasions toi
fWZdZZabY@gifts and occasions voi
ejVVaZYYc@giving money $
bVcbbbccU@giving money .
XYXhZYeZa@giving money ?
eeWdVfYYY@giving money @alcohol and going out
XZggbZYZV@giving money @asking
gdZdVbZZW@giving money @baby things
bXcaXYYZi@giving money @bills phone and internet
bcUXbbZZf@giving money @car fuel and parts
cbVdcceZS@giving money @clothes and shoes
fbWdWYZab@giving money @correcting
ddXfVWYab@giving money @cosmetics and hair
WVYVjhXdY@giving money @deleting
bTXcYccZg@giving money @electronics
hYbbZYXYb@giving money @family
bcbVRbbcf@giving money @feelings and greetings
VcceVaXdc@giving money @games music and films
biXYWaZZc@giving money @gifts and occasions
cbcbYgXYV@giving money @giving money
acZZbfWYa@giving money @groceries
YZYXdYZdf@giving money @hobbies and garden
bVZYgWcZc@giving money @insurance taxes and fees
ZdXfVWZag@giving money @medicine and doctors
gdabbXZZU@giving money @people and firms that pay
faXYbXaac@giving money @people one pays
cXYhaXaZa@giving money @places
YfabacYWb@giving money @refunds and paybacks
ZVbffcbXV@giving money @religion and donations
beafVbZZV@giving money @repairs and services
aeUcaaYYe@giving money @school and books
YjXYWbXad@giving money @shops and brands
dbgaXaZaW@giving money @sports
ZXYZXdcYh@giving money @subscriptions
XZggdcUZV@giving money @times and dates
eZacdfXYS@giving money @tools and materials
aceWZYaXg@giving money @travel
hbYcSdaZX@giving money @wages and income
XeZfaZcVZ@giving money @wishing and planning
dXZcVaaYf@giving money @work done for others
gVdaaZbXX@giving money a
jYZYZaaaW@giving money about
gVZZZZaad@giving money anna
hWaZYeZaX@giving money bai
hbYaVaZZc@giving money ban
fYYYYZfbY@giving money bang
eXXfaZabY@giving money ben
fWaaaaaaZ@giving money both
XYVVgjaeV@giving money cai
YeaXUecXe@giving money chu
fYbaaXaZZ@giving money co
fcaaYYaaY@giving money cu
VfZcYZaac@giving money cua
WbXXdWbcg@giving money de
XfXefYeWU@giving money di
ZgaZYZbbX@giving money dot
XfcbYYcaW@giving money du
VekWXYeaW@giving money from
XZoWZZYaZ@giving money gi
eiZYXXZZX@giving money gui
gWdaYYaaY@giving money ho
ZaWbdWZZg@giving money hoc
XXfXefYaX@giving money hom
XZXeZZaaf@giving money hon
jVZaXZZZb@giving money hung
gZZaZYbaZ@giving money huy
YbfaUccXa@giving money in
hcYZbgZXU@giving money it
gXZZaaaaZ@giving money kevin
dYZXZZgbZ@giving money khac
XfaaaaabZ@giving money kho
WYXhZaabc@giving money khoang
afWYcddXU@giving money lai
cbVeSVdZk@giving money lan
XgabYZdaW@giving money len
XhZeZYZaY@giving money lo
ZbaaWYbbg@giving money ly
ZhdcZYZWV@giving money me
PjfZWZdXd@giving money minh
cafZZZZaW@giving money money
VYVicZaZe@giving money more
WegYWgYZX@giving money muc
kWaVYZYaf@giving money my
hXbaYZbaY@giving money na
WYXbYXlYf@giving money nao
ZbWhZaXaa@giving money nhat
YZXkaZYbY@giving money nhiu
gXaaZaaaY@giving money nho
YZkXaaXbY@giving money nhung
iVaaZZcbW@giving money no
XYZZaabZh@giving money nothing
gdYbYYZbV@giving money nua
WfYiYYaaX@giving money nuoi
YdgYZZaaW@giving money o
bcVhVZYZd@giving money of
haZaZXabY@giving money off
ZcbjbaWZT@giving money on
XYZacgabY@giving money one
aaaZaZgaY@giving money or
RifXfbZYW@giving money out
YabXZZaYj@giving money over
YZYiaaZaY@giving money per
gWaaZZabY@giving money priya
TdVhkWXXd@giving money qua
iWZeYYaaX@giving money quy
ZbZYegZYW@giving money r
dYdbahXYU@giving money ra
YdfTYgXcY@giving money roi
aVbaecfYU@giving money so
hfYZWXZaZ@giving money sua
ThcgXdYZV@giving money t
kXYYaZaaW@giving money thang
ZaYdVedXd@giving money that
WiaZYabaY@giving money their
WdZZagZbW@giving money thieu
XdbgWZYZb@giving money tien
bXfaXbbXa@giving money to
iVZZYZaZd@giving money tom
XcaZhZaWa@giving money tron
iVZaZaabX@giving money tuan
aZeXkYXZW@giving money vao
fbcaWZaaY@giving money ve
bXZZaZjZY@giving money voi
fVZZZZaae@giving money vy
WYeeXYYZg@giving money xin
idZZWYaaV@giving money xong
gcXXcWZZc@groceries #
jbWWcaYYa@groceries $
aaaZdaWXg@groceries .
YVdedbXYc@groceries @asking
aeabUWdZd@groceries @buying
UfZZebYeW@groceries @correcting
jWZZdYaaX@groceries @drinks
hXaaYZbbY@groceries @electronics
cYcdcfVWY@groceries @family
WicZXZbbX@groceries @gifts and occasions
XhbXUcbZc@groceries @health and units
hUYYWbbYf@groceries @meals and snacks
baYcXXZaf@groceries @places
VbcadZcXc@groceries @receiving money
ZfZZcZaaX@groceries @school and books
XfeYcYZZW@groceries @selling and takings
aZbcgYYZV@groceries @tools and materials
ZUYgXZeZe@groceries @travel
TcabadcYa@groceries @wages and income
fYaacVYZc@groceries @weather and sport results
biaaXZabV@groceries at
fYaaZZaaZ@groceries bap
agZdXYZbX@groceries ca
gYaaYaaaX@groceries chi
bdZYXgYZa@groceries doi
gXZYWYaaf@groceries for
iVaZYZbbZ@groceries from
bYXiZaabW@groceries khoang
WacYhYYZc@groceries la
hWaaYaabY@groceries littmann
VbaZXaabi@groceries noi
iXbaYZbZX@groceries nua
ZVZZXfaah@groceries o
hYYeYYaaX@groceries on
gWaaaaaaY@groceries online
XVVgaYeXi@groceries qua
ZgZYaYbaZ@groceries roi
gYaaYZaaY@groceries roll
ZfaaXaabX@groceries rung
fXaaZZbaZ@groceries sa
XYaagaaaZ@groceries thanh
ViZZfZZaW@groceries to
ZgZaYabbW@groceries ve
beceXbYZV@groceries voi
cdWaYWZYi@health and units #
heYYbXZZY@health and units $
aYbYXbVZk@health and units .
hXbaYZaaY@health and units @alcohol and going out
ZXXXgbcYb@health and units @buying
bgZYVaeYX@health and units @clothes and shoes
bVZYcfYYd@health and units @correcting
cUccbcYcW@health and units @deleting
bUXXebcXg@health and units @feelings and greetings
ZadYYYZZh@health and units @friends and flatmates
cfadXaaaU@health and units @giving money
fcabUdaYY@health and units @health and units
bUcYdXZag@health and units @hobbies and garden
hYZYdYaaY@health and units @medicine and doctors
ceaZWdaaV@health and units @people and firms that pay
aXWeWYeZg@health and units @pets
YhafYZYaV@health and units @places
UfYfdZZZY@health and units @rent and housing
UhYZdYZZc@health and units @selling and takings
fXaaZZZab@health and units @subscriptions
ZWZbaWdag@health and units @times and dates
VidaXYdaW@health and units @wages and income
YZXfaZWae@health and units @wishing and planning
bZZZYZZag@health and units and
VfYZYaaaf@health and units at
YXZaaaaaf@health and units by
hWZZdXZYc@health and units cai
XfaZcZaaX@health and units chia
eWZZXZafa@health and units ghe
VXbahZZac@health and units gia
UddXWYYZl@health and units in
WYaahZeaW@health and units la
XgcaZaZaY@health and units mu
XXaaaaaag@health and units ne
aYaafaaaW@health and units nem
dXYbWYeYf@health and units of
hXbaZZaaX@health and units off
TWWdeYZhf@health and units on
XdYZYYaag@health and units out
YYaaXaaai@health and units outside
XYZZffZZZ@health and units r
XUXWWefgg@health and units roi
fUcbdbXYY@health and units so
YWaagYaad@health and units sua
adXYTfcZd@health and units ta
WYaafabaY@health and units thoi
XXdiaZZbW@health and units tien
WaaZaZZai@health and units toan
gXabYZaaY@health and units xop
jYYXXbZac@hobbies and garden #
fdWUeZXXf@hobbies and garden $
VZWfidXYa@hobbies and garden @asking
daZcbdYZV@hobbies and garden @buying
gXWecXXaa@hobbies and garden @giving money
VkbbXZabX@hobbies and garden @household things
XaaiYYbbZ@hobbies and garden @insurance taxes and fees
gYaZZaaaY@hobbies and garden @religion and donations
hWaaYZaaY@hobbies and garden @repairs and services
UlZZYabbX@hobbies and garden @selling and takings
WjYZdYZZa@hobbies and garden @times and dates
gWZYZYaae@hobbies and garden @wishing and planning
YfZcYaaaY@hobbies and garden @work done for others
YhZZYabbW@hobbies and garden at
gcZYXYeaW@hobbies and garden for
UfdXYcZZd@hobbies and garden in
YhZZYZabY@hobbies and garden on
fbYWabYYc@household things
fbcaXVYba@household things #
kbYXYeXYX@household things $
caYaZaWYg@household things .
XYgXZcXbd@household things ?
eVZbfcYZW@household things @buying
WcZZgZabY@household things @car fuel and parts
djaaVZaZV@household things @correcting
ZZaaZfaZY@household things @deleting
iWZaZZbbY@household things @drinks
hWaaZZbbW@household things @electronics
YdYdZWYYh@household things @family
feaZWXaZa@household things @feelings and greetings
eaYYYYbZf@household things @games music and films
WfZahXaaW@household things @people and firms that pay
cbYeeXcZT@household things @receiving money
fWaaeaaaW@household things @rent and housing
gXYYbYZac@household things @repairs and services
VjaaYbaaX@household things @selling and takings
gaaZZZaaX@household things @tools and materials
XfaaXYZae@household things @travel
bWXegeXXY@household things @wishing and planning
dWaZYZbZf@household things again
bgZaXbaaW@household things and
cbYaXYaaf@household things at
ZXZZgYaZe@household things co
gYaaYaaaY@household things cu
bcXYYaZZf@household things for
fYaaZZaaY@household things hoc
gWdaXYaaZ@household things hoi
gXYZZcfZW@household things la
iWaaZZaaZ@household things lady
WfZYXZZah@household things left
jaaaWaaaV@household things moi
iWabYYbaX@household things nhua
YZZZZcZhY@household things no
ZXaaYaabf@household things o
cgZaYZZZY@household things one
YYZdfYabY@household things so
bXZaXkaZY@household things the
VcaaiZZaX@household things to
hXaaZZaaY@household things voi
fdZXcbXXZ@insurance taxes and fees
lcZXaYYYW@insurance taxes and fees $
TfZcdcZXZ@insurance taxes and fees @asking
UjaZZabbX@insurance taxes and fees @benefits and allowances
gXaaZZaaY@insurance taxes and fees @car fuel and parts
aZYaYgZcY@insurance taxes and fees @deleting
ZaZZgcZaU@insurance taxes and fees @family
XlabXcZaU@insurance taxes and fees @giving money
baXYYbZag@insurance taxes and fees @health and units
hZfYeWYZV@insurance taxes and fees @insurance taxes and fees
hWaaZZabY@insurance taxes and fees @people one pays
gccXVbeZT@insurance taxes and fees @receiving money
SlebbYXYX@insurance taxes and fees @refunds and paybacks
XiaaYaaaY@insurance taxes and fees @savings and investments
bZdbUbZYe@insurance taxes and fees @times and dates
agYZXZaab@insurance taxes and fees @weather and sport results
fXfYYaZbY@insurance taxes and fees at
WaaZgabbY@insurance taxes and fees con
gbYZWdabV@insurance taxes and fees for
ZgcZXZabY@insurance taxes and fees from
jWZaYbabW@insurance taxes and fees me
gXaZaabbW@insurance taxes and fees nhan
jWaaYZbaW@insurance taxes and fees of
gYZYZZZad@insurance taxes and fees on
VZaZhZabZ@insurance taxes and fees ve
fcaZYZaaW@insurance taxes and fees y
acfaZXXYa@loans and debts #
ifVUYZWae@loans and debts $
XbedcYdUX@loans and debts .
WSYbfbYai@loans and debts @buying
YhZdZbZZU@loans and debts @friends and flatmates
fbcWcaaYW@loans and debts @giving money
jPbdcYXZb@loans and debts @insurance taxes and fees
gYYYfYcaV@loans and debts @loans and debts
fYdfYWeYV@loans and debts @times and dates
gVYYWbZai@loans and debts @wages and income
XdWfdXbYZ@loans and debts @wishing and planning
dYXaZaYag@loans and debts ben
iWaZaaaaW@loans and debts binh
gXaaZaaaZ@loans and debts for
gXZYZaaba@loans and debts her
YZZYYYZfg@loans and debts huy
agXZWYYaf@loans and debts lan
UdViVZcWi@loans and debts me
XWXjWYYZk@loans and debts minh
gdYZZaZaW@loans and debts nam
ibYZYYbbW@loans and debts the
WgYeYdZaW@loans and debts tien
fWcZYZZac@loans and debts toi
XhfWZaZbX@loans and debts tu
fbYZdcWXZ@meals and snacks
iZYWdeYYW@meals and snacks $
YaeWYaYbf@meals and snacks ?
eUXhedWXZ@meals and snacks @asking
XcYZgeaYW@meals and snacks @correcting
aZaaZjaYW@meals and snacks @deleting
ahaaWYbbY@meals and snacks @drinks
XYYXfdYYg@meals and snacks @family
gXZZYeaaY@meals and snacks @games music and films
YfZcXYbaa@meals and snacks @gifts and occasions
fZXfbVZaY@meals and snacks @giving money
afYdVeZYW@meals and snacks @health and units
hYaaYZabX@meals and snacks @household things
idXXXXaYe@meals and snacks @meals and snacks
YfZaYZbbY@meals and snacks @medicine and doctors
gXaaXZbbY@meals and snacks @pets
faaZXZbbY@meals and snacks @places
eeYcVYYba@meals and snacks @receiving money
dYgYYZZaY@meals and snacks @religion and donations
fXYYWabbe@meals and snacks @school and books
VWebcWdXh@meals and snacks @wishing and planning
gWaaXdaaX@meals and snacks a
gXaaXabaY@meals and snacks again
gdZYZXcbV@meals and snacks and
kUZZWYabd@meals and snacks at
fXabYZaaZ@meals and snacks can
gXabXYbbZ@meals and snacks cay
bWYgeXZXc@meals and snacks co
jWaaVZbbY@meals and snacks cong
gXaaYZbaZ@meals and snacks da
nXbZWYbbV@meals and snacks for
jZaZbXYZY@meals and snacks go
fYaaZaaaX@meals and snacks hoi
hWZabYaaX@meals and snacks la
hYZaZZaaZ@meals and snacks lemak
hXaaYZaaY@meals and snacks long
fXaaYabbY@meals and snacks nam
hVaaWZZbc@meals and snacks o
iUXdbcaaV@meals and snacks on
ZgaZZZaaY@meals and snacks online
fZaaYZaaY@meals and snacks sa
hYZaXZabZ@meals and snacks stuff
fYaaYaaaY@meals and snacks tai
WWaaiYaad@meals and snacks thanh
hXaaYZbbX@meals and snacks thuong
VbaalYaaV@meals and snacks to
VYbbWabbi@meals and snacks used
lVeYYYZbW@meals and snacks voi
iWeaXYaaY@meals and snacks w
iYaZWabbX@meals and snacks went
kUZZWcZab@meals and snacks with
fXaaZaaaY@meals and snacks x
gXZaYZbbZ@meals and snacks xoi
gdVWVZaZh@medicine and doctors #
kaZZZcXYW@medicine and doctors $
fTbbbdWYc@medicine and doctors @asking
hWaaYZbaY@medicine and doctors @drinks
hWYZdZeaW@medicine and doctors @feelings and greetings
dXeacaZaV@medicine and doctors @groceries
bXYZYfZae@medicine and doctors @insurance taxes and fees
gYYZWYabc@medicine and doctors @medicine and doctors
YaccUddYb@medicine and doctors @receiving money
UkZaYbaaX@medicine and doctors @refunds and paybacks
fYaaZaaaY@medicine and doctors @repairs and services
XadhXXXYd@medicine and doctors @times and dates
gYaaZaaaX@medicine and doctors again
XZZaZaabh@medicine and doctors appt
WcZaZZabf@medicine and doctors at
YXdZfaabX@medicine and doctors epo
hcZZXZabW@medicine and doctors for
YfYZXZabe@medicine and doctors from
gWeaZZaaX@medicine and doctors in
gYaZYaabY@medicine and doctors la
YYhYXYcZb@medicine and doctors lai
fXaaaabaX@medicine and doctors nhi
gXZbZaabY@medicine and doctors o
XWXZdYabh@medicine and doctors on
gVXafZaaX@medicine and doctors tim
WaZZfabaa@medicine and doctors to
YZfaZZabY@medicine and doctors tu
fdXeUXZZb@people and firms that pay #
jgWacWYZU@people and firms that pay $
XZeWZcWai@people and firms that pay .
UlaaXZbbV@people and firms that pay @benefits and allowances
WchXYdaaX@people and firms that pay @bills phone and internet
UdbXccbXd@people and firms that pay @buying
bUcXacYYi@people and firms that pay @correcting
YfdZWcZZa@people and firms that pay @family
YfYZccZZY@people and firms that pay @gifts and occasions
QkeYbcYXa@people and firms that pay @giving money
bWWcZabYi@people and firms that pay @loans and debts
gbYaWYafW@people and firms that pay @meals and snacks
ZheeVXZaW@people and firms that pay @places
WdZdacfXV@people and firms that pay @receiving money
ZgXYceZcU@people and firms that pay @refunds and paybacks
bfYaYYaaY@people and firms that pay @rent and housing
dWYZZZYag@people and firms that pay @school and books
YfZaXZZad@people and firms that pay @selling and takings
gaYaZZaaY@people and firms that pay @shops and brands
VedZbbbXa@people and firms that pay @times and dates
VceZgYZbX@people and firms that pay @travel
OkhacaaYT@people and firms that pay @wages and income
aTcWcZWei@people and firms that pay @wishing and planning
fZaaYYabY@people and firms that pay an
YYaaZgaaZ@people and firms that pay bom
agZbYYaaY@people and firms that pay cai
hWaadYaZX@people and firms that pay che
XhaaXZabY@people and firms that pay cu
VgcYYaZeX@people and firms that pay da
VfabYdbbW@people and firms that pay doan
VjeZYZaaX@people and firms that pay from
YhcdXYZaW@people and firms that pay in
VfZaZaZaf@people and firms that pay lam
VkZbYZabY@people and firms that pay lay
bfZaYaaaX@people and firms that pay left
YhYZZbaaY@people and firms that pay money
WZZbgaabX@people and firms that pay o
gVYZYYZag@people and firms that pay say
ZXYaZZabh@people and firms that pay says
XWZaZZbbi@people and firms that pay still
iWYYbZeaX@people and firms that pay to
YaZZdYZhX@people and firms that pay vo
gXZaYZabY@people and firms that pay with
fZaXbcXXc@people one pays
icYXdaXYW@people one pays $
aXXbdZWcg@people one pays @asking
iagZUXYYa@people one pays @car fuel and parts
fWaZfZbbV@people one pays @clothes and shoes
gXabXabbX@people one pays @electronics
TjbaSfYYe@people one pays @giving money
kZabVZbbU@people one pays @household things
ZXZaYabbg@people one pays @medicine and doctors
SkabWgaZX@people one pays @refunds and paybacks
fWaaXaaac@people one pays @repairs and services
VfZZXZaag@people one pays @school and books
fUdbVZYag@people one pays @times and dates
iWdaZZZaW@people one pays @tools and materials
lYeaVXabV@people one pays @wages and income
aUWdcbZYg@people one pays @wishing and planning
VYZaYabbj@people one pays appt
ZhaZYZbbX@people one pays ca
iXabXZabX@people one pays cai
jVYZWZabd@people one pays for
dVeYXZabf@people one pays on
gXaaZabbX@people one pays out
XYaahabaY@people one pays to
hVZadYaaX@people one pays took
ZZgYaaaaZ@people one pays visits
icaWaXYYb@pets $
bccUWfVaf@pets .
ZfZZYeZaX@pets @alcohol and going out
VcYdddcWY@pets @asking
ZbbecaaZV@pets @bills phone and internet
YYZZbcYYg@pets @correcting
fXViWXYac@pets @giving money
XZYgYeYaZ@pets @groceries
hZYYXagaV@pets @health and units
dTabfdYYa@pets @meals and snacks
cfbcWXYYa@pets @pets
UiYbXZdaa@pets @receiving money
XYWbbWdcf@pets @times and dates
fXgWcWXYc@pets @wishing and planning
ZaafaaZZY@pets duong
YYYjaaZaY@pets lo
gXaaZabbX@pets out
YZYYZaZZj@pets qua
XgeYYZaaY@pets sitting
YYjYZZaaY@pets visits
WjYcYZaaY@pets walking
dfXdWWZaa@places #
ieXXXYZaa@places $
aXcbcVbYg@places .
cccbcWUYc@places @asking
cgaZWYdaV@places @buying
hUaZbYYac@places @clothes and shoes
bXZZZdaZf@places @deleting
UafXcXdYe@places @feelings and greetings
TgbcbdXZY@places @giving money
gVdYYYYad@places @groceries
kUaaZZaaX@places @household things
iYZZbZaaW@places @insurance taxes and fees
bfZYWYZaf@places @places
ViYcYYZad@places @receiving money
gYaZZZabY@places @selling and takings
UcdeXabXd@places @times and dates
hWdbVcXZb@places @travel
RicaddZaU@places @wages and income
fVZZXZaah@places @wishing and planning
hWYdZZaaY@places and
aVZaZabbh@places at
fWZZYZcab@places for
abWfYcXZc@places in
jXaaXabbV@places khu
VhaaZaabZ@places lay
iVaaYabbW@places phong
ZYZfZZZad@places roi
iXaaYZbbX@places to
gXcbXaZaY@places tu
YbYdfaaaV@places ve
VmYYbXXYd@receiving money $
XabbebdTa@receiving money .
aaYYXiZeX@receiving money @alcohol and going out
SWdiVWiYe@receiving money @asking
ViZYZZYad@receiving money @benefits and allowances
dbVXXbgZa@receiving money @bills phone and internet
XbYcXYaah@receiving money @buying
fbYYdXdaV@receiving money @car fuel and parts
XaYacjdWV@receiving money @deleting
jXaaXZabX@receiving money @drinks
cbUYddZba@receiving money @family
XgaZabaaY@receiving money @friends and flatmates
UdbgZXYZd@receiving money @giving money
XaZYfWYZh@receiving money @groceries
feZaXYaaW@receiving money @household things
hScVaaeZb@receiving money @insurance taxes and fees
kUZaZXZac@receiving money @meals and snacks
UgZaZeYeW@receiving money @people and firms that pay
XgWdVhXWd@receiving money @refunds and paybacks
SmYZcYZaa@receiving money @rent and housing
WfYccZdZW@receiving money @savings and investments
WjZYYZfaV@receiving money @school and books
XZefcXeXV@receiving money @times and dates
WfcZXfcYX@receiving money @tools and materials
eYXYeXiZW@receiving money @travel
OhcaUceZd@receiving money @wages and income
aabgTYWee@receiving money @wishing and planning
ZfYdXYZab@receiving money an
ZUbbYcYah@receiving money at
ZfaZZZZaY@receiving money boi
YaWgZZcbZ@receiving money by
iUZeZXZbZ@receiving money cai
WhaaZaZbX@receiving money chia
acaaZYgaV@receiving money chu
iZXdYaYbW@receiving money co
bfaZXaabX@receiving money cong
VheZYZaaZ@receiving money cua
XgYfYaZbX@receiving money dc
fdfYWYZZW@receiving money de
eXYZfWYYf@receiving money di
acaaXgZaX@receiving money doi
WhdYZaabY@receiving money du
WegfYcWZV@receiving money for
YcbiXbWbW@receiving money from
XjaZYZbaW@receiving money giai
iUZZZZaab@receiving money hang
YYXfaZYbe@receiving money hon
UjgdWXWaa@receiving money in
ZXXWYYnYe@receiving money ko
VjaZXeZZY@receiving money lai
WkbYZYbaY@receiving money lo
WgWbWfXfa@receiving money me
dfXdVXbZc@receiving money money
aZXhaaZbY@receiving money more
efWXWZdaa@receiving money my
iXaaZZaaY@receiving money myself
ZZaZaZgaY@receiving money nhung
WZajaYXab@receiving money on
hWaaYYbbZ@receiving money one
hWccdVYYY@receiving money out
ibZXXeZaV@receiving money phong
gWYYcabbY@receiving money phu
UfcZXeXXg@receiving money roi
gXZaaZabY@receiving money stung
XWYZkdZYb@receiving money that
WjZZZbbbX@receiving money through
XhZaZZabZ@receiving money thru
gaebaWVYa@receiving money to
iWZZZZaaY@receiving money tom
XcheXYYaX@receiving money tu
ZYYYZabag@receiving money you
edgXTaXYc@refunds and paybacks #
alXYfXZWX@refunds and paybacks $
VlZaXXfaW@refunds and paybacks @bills phone and internet
RmZafXaZX@refunds and paybacks @buying
YhaZaXbbX@refunds and paybacks @car fuel and parts
YgaaZYaaY@refunds and paybacks @clothes and shoes
XXZZhbZeX@refunds and paybacks @correcting
YXZaXeZkX@refunds and paybacks @deleting
eVWXdbWhb@refunds and paybacks @family
WadXdbWgY@refunds and paybacks @feelings and greetings
fVZYYcfZX@refunds and paybacks @friends and flatmates
jSWWddcfU@refunds and paybacks @giving money
faaaaZaZX@refunds and paybacks @groceries
eTYYdbYce@refunds and paybacks @health and units
YfaaYbaaY@refunds and paybacks @hobbies and garden
VfZaeaaZY@refunds and paybacks @household things
ZiZaXZabX@refunds and paybacks @meals and snacks
ZgZZYYZeX@refunds and paybacks @medicine and doctors
gWZaYeaZY@refunds and paybacks @people and firms that pay
XfbbWXfXc@refunds and paybacks @receiving money
XeXZgXYgW@refunds and paybacks @refunds and paybacks
ZiZZXaaZY@refunds and paybacks @rent and housing
XiaZaXaaY@refunds and paybacks @shops and brands
bXccZZWfY@refunds and paybacks @times and dates
bhZaWYbaY@refunds and paybacks @transport
kUZYYcdZY@refunds and paybacks @work done for others
hTaYfXgYX@refunds and paybacks a
jVaaYZdZZ@refunds and paybacks an
WhYcYdZZY@refunds and paybacks by
WgaabXaaZ@refunds and paybacks cai
chaaXZZYY@refunds and paybacks du
UfccaZXYc@refunds and paybacks for
TkYbaWdZb@refunds and paybacks from
YiZZXgaZV@refunds and paybacks me
VlaZXXaeW@refunds and paybacks minh
agZaYaaaX@refunds and paybacks my
bgYdXcYaV@refunds and paybacks of
VhZZXbaZd@refunds and paybacks on
YZZZZeafY@refunds and paybacks out
XVZabnaYW@refunds and paybacks roi
dYZbYfaZY@refunds and paybacks so
YYaaZiaZY@refunds and paybacks take
bkVYXbZYb@refunds and paybacks the
XkYZWdaaX@refunds and paybacks tien
dYdcacWdU@refunds and paybacks to
jVZZZZaZY@refunds and paybacks tom
WgaaYaaaa@refunds and paybacks ve
hVaZYacaZ@refunds and paybacks voi
jVZZXYaad@religion and donations #
qaYYaYaaS@religion and donations $
aWgiZWcTZ@religion and donations .
XWeYYhUai@religion and donations @asking
bWfYXeZYb@religion and donations @family
jVaaXZbaZ@religion and donations @gifts and occasions
RcdVUccef@religion and donations @giving money
hXaaZZaaY@religion and donations @household things
jcdZVZYYW@religion and donations @religion and donations
gXaaYZabY@religion and donations @school and books
VgZbUcbZd@religion and donations @times and dates
ZXXYZfaae@religion and donations @weather and sport results
hYXaXXZeb@religion and donations @wishing and planning
ZaZZahZZZ@religion and donations di
XXYYcfaZf@religion and donations dua
gXaaZZabY@religion and donations guy
XXYgZZZae@religion and donations in
gVaZaZaaa@religion and donations quy
YgYZeZZaY@religion and donations to
gXaZYaaaZ@religion and donations xay
eYUcbZbYc@rent and housing #
jdXZUbYYb@rent and housing $
gYddaYWVd@rent and housing .
gXaaZZabY@rent and housing @car fuel and parts
XXYYgeZYd@rent and housing @correcting
acYZbfZZX@rent and housing @deleting
YfYZbdaZY@rent and housing @gifts and occasions
bdfcUZZaY@rent and housing @giving money
VeZYeYZdZ@rent and housing @hobbies and garden
XfaaZaaaZ@rent and housing @loans and debts
UiZaYZaac@rent and housing @people and firms that pay
ZfZaZabaW@rent and housing @people one pays
afgbZYZaT@rent and housing @receiving money
ZgZZcYZZa@rent and housing @refunds and paybacks
bfYYaYZab@rent and housing @rent and housing
hVaaZaaaY@rent and housing @savings and investments
bZaahYZZX@rent and housing @selling and takings
fVabZYcYc@rent and housing @times and dates
fYZXgZaaW@rent and housing @tools and materials
YafbdWXXd@rent and housing @wishing and planning
hVaZZaabY@rent and housing chia
YdXfTYYZi@rent and housing co
hVZbZaabX@rent and housing dot
SlWccbYaZ@rent and housing from
gXaaYaaaa@rent and housing fund
XYYXeZZag@rent and housing goes
gWaaYaaaZ@rent and housing half
affeUWXZa@rent and housing in
XYaagZaaZ@rent and housing la
WhZYeZaaX@rent and housing money
gcZZWZaaZ@rent and housing on
ViZfXYbaX@rent and housing out
hVZaZdaZX@rent and housing phong
WYYdUYdak@rent and housing so
WYaahaaaY@rent and housing thanh
iTZZhZaaV@rent and housing to
gWaYZadbY@rent and housing voi
gXZZcZaaX@rent and housing white
jcVWbaYYa@repairs and services $
XYZZdfYdY@repairs and services @correcting
VYYagbddY@repairs and services @deleting
VYaaiZbbY@repairs and services @drinks
ZgZZbZaaW@repairs and services @feelings and greetings
fVaadZaaY@repairs and services @games music and films
cfaabZaaV@repairs and services @groceries
gadcWYZZW@repairs and services @health and units
hcZZVYZab@repairs and services @household things
YUaalZbbW@repairs and services @meals and snacks
abZgYZabW@repairs and services @rent and housing
ThebXaZaa@repairs and services @times and dates
dWZZgdaZV@repairs and services @wages and income
deaZWafZV@repairs and services a
agaaYZabX@repairs and services and
gbaaXZZaY@repairs and services cua
XgdYVbaZb@repairs and services for
fWZadZaaY@repairs and services gium
hYaYXaZba@repairs and services la
fYZaZaaaZ@repairs and services man
iaaaVaZaY@repairs and services may
dUdZfbZZX@repairs and services my
YfcXXZfaX@repairs and services on
aaXfaaZaZ@repairs and services or
WXaZfdeaX@repairs and services so
WZaagaaaZ@repairs and services tien
ZbUebYYZg@repairs and services to
hYZaYaaaY@repairs and services with
gZWacYYYd@savings and investments #
jiXXXXYXb@savings and investments $
eWdaeaVdW@savings and investments .
TaZedXdVf@savings and investments @asking
agYddYZYV@savings and investments @buying
fYaaZaaaY@savings and investments @family
WdZcgZYaY@savings and investments @feelings and greetings
fVdYaaeYY@savings and investments @giving money
iXbaZYbZY@savings and investments @groceries
UjZadZZZY@savings and investments @loans and debts
UkXdcYbYW@savings and investments @receiving money
WWZZZbbak@savings and investments @repairs and services
kcZYXaZaV@savings and investments @savings and investments
dVVbcZZcd@savings and investments @times and dates
WjYZeZZaX@savings and investments @wages and income
fWZYdYcdW@savings and investments @wishing and planning
XYaZgbaaY@savings and investments dai
XiaaZaaaY@savings and investments distribution
XfYbZaaaY@savings and investments from
XgZYYcdaX@savings and investments in
ZaaaZZZhY@savings and investments it
gaZfUZZbW@savings and investments of
iVaZZabbY@savings and investments phong
ZaYcagZYZ@savings and investments ra
ZaaaYYahX@savings and investments that
bXYYfZZad@savings and investments tien
jdVaZcYYY@school and books $
cZcaWcXXf@school and books .
YdeTfXeXa@school and books @asking
agZZXZbbX@school and books @baby things
bbhXeXaaU@school and books @buying
hXaZYaabX@school and books @clothes and shoes
iWYYYdeZW@school and books @correcting
aYYabhZZY@school and books @deleting
daXdVbcYc@school and books @feelings and greetings
fXYeZYabX@school and books @games music and films
jVcaYZabX@school and books @gifts and occasions
abgabXZaW@school and books @groceries
ZgaaYZbbX@school and books @meals and snacks
UiZaXfaZX@school and books @refunds and paybacks
kZbZaXYaV@school and books @school and books
hVcZZaZbY@school and books @sports
fVaXabcaa@school and books @tools and materials
fVZZXdcab@school and books @travel
XhdfVbZaT@school and books @wages and income
bhZaXZZbW@school and books @work done for others
gYbaYZabY@school and books chung
bfZZXXZad@school and books cu
fZYaWZdbY@school and books cua
hbYZZcZaU@school and books for
XgcZYZabX@school and books from
XYaYaaabg@school and books khi
hWaaZabbY@school and books ki
iXaaYZabX@school and books ky
bgZZXZbbW@school and books lop
gXZaZaaaY@school and books luyen
gXZaZZaaa@school and books my
aYYXdYfZc@school and books of
hWaaZZaaY@school and books online
XYaafbbaY@school and books so
iWaYYZYad@school and books voi
XhbcYaYXa@selling and takings
ZiWbXaZXc@selling and takings #
djYVZWZZc@selling and takings $
bZaaXZYah@selling and takings .
XacgdbWYY@selling and takings @asking
XhaaYabbX@selling and takings @baby things
YhaZZZabX@selling and takings @car fuel and parts
fYaaYabaX@selling and takings @cosmetics and hair
WhaaZZbbX@selling and takings @drinks
XiaZZZaaX@selling and takings @electronics
YiZZaZZaY@selling and takings @family
beaZfXaZW@selling and takings @games music and films
aedYXbdaU@selling and takings @giving money
ZjeZVeYZT@selling and takings @groceries
XfaaZaabY@selling and takings @hobbies and garden
ZiaaXZaaX@selling and takings @household things
fVdYeZaaX@selling and takings @insurance taxes and fees
ViaaYZaaZ@selling and takings @people and firms that pay
XfaaZaaaY@selling and takings @pets
beXdcaYaU@selling and takings @receiving money
hVXccYZaZ@selling and takings @rent and housing
VjaaZZaaX@selling and takings @savings and investments
cgcXXZabW@selling and takings @selling and takings
VchdXacXY@selling and takings @times and dates
UlaaYZabW@selling and takings a
UeZadYaab@selling and takings at
VhaaZaaaY@selling and takings ban
ToaaYXbbW@selling and takings cai
XfaaZaaaY@selling and takings cap
WjaaZZaaY@selling and takings cu
WjaaaaaaV@selling and takings dap
XdYZffYXY@selling and takings it
SlZZYZabb@selling and takings my
WhaaZaabX@selling and takings old
hZZYcXaaX@selling and takings out
XiaaZZaaY@selling and takings some
aXZZZfZdY@selling and takings that
WfWYUgZZh@selling and takings the
XiaZYaaaY@selling and takings ve
ZaZZaZhaY@selling and takings vo
iYYZdZaaV@shops and brands #
ldWXcbYZU@shops and brands $
SddbdWWYh@shops and brands @asking
bebYeYZZU@shops and brands @buying
YeXhXdZaW@shops and brands @giving money
hWaaZZabY@shops and brands @groceries
fbaZZZaaY@shops and brands @health and units
fWaaZaaaY@shops and brands @household things
gXaaZaabY@shops and brands @meals and snacks
faaZYabbV@shops and brands @places
YfWfXbXab@shops and brands @receiving money
RnZZXdaaY@shops and brands @refunds and paybacks
XiaYXdZaX@shops and brands @selling and takings
dagXcXXZa@shops and brands @times and dates
daYYYfZYZ@shops and brands @wishing and planning
gZaXYYbab@shops and brands and
cXYaYZbag@shops and brands at
VXabYaabj@shops and brands do
hVZaZaabZ@shops and brands for
bYZZgZabY@shops and brands la
ZYZYfcZaY@shops and brands one
fXaaZaabZ@shops and brands phien
fcZZcbVXc@sports
hZYXeYaZY@sports #
ieVXYcYXb@sports $
hTddVZXXg@sports .
iWaZbYaaX@sports @clothes and shoes
gXaaYaaaY@sports @cosmetics and hair
gYaaYaaZZ@sports @deleting
hVaZXdaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
fWaabZaaY@sports @selling and takings
iVaaYabbY@sports @sports
fXaaYZaaa@sports @subscriptions
cXYaeYYgW@sports @times and dates
hXZaYabbY@sports @tools and materials
WgZaYcaZY@sports @travel
YWZagcaaY@sports @wages and income
iVadYZabW@sports at
YYfZYZZaf@sports in
gXYaYdbaX@sports on
YYaagZaaY@sports to
fcXWVbfXc@subscriptions
iVYfXYYab@subscriptions #
peYYWcWYS@subscriptions $
iXZZUcaeW@subscriptions @correcting
fXYZYZYga@subscriptions @feelings and greetings
XiaaYaZbX@subscriptions @giving money
hWaZZaabX@subscriptions @insurance taxes and fees
kWaaZaZaV@subscriptions @subscriptions
VgdddYXaW@subscriptions @wages and income
cZYZZZhYZ@subscriptions co
YZZZZalaU@subscriptions nay
egcZYXXXY@times and dates $
YUefaZcYZ@times and dates ?
ghXcWXaaU@times and dates @alcohol and going out
ZVbgaYZZc@times and dates @asking
YYhZacaWb@times and dates @buying
ZZTUlfbVc@times and dates @correcting
fTdecXZZY@times and dates @cosmetics and hair
RbbdakYVb@times and dates @deleting
hTZfTbZad@times and dates @drinks
eXWWdbYZf@times and dates @friends and flatmates
VcdeaaWYc@times and dates @gifts and occasions
hYdhYTYZX@times and dates @groceries
baeYXYYZf@times and dates @hobbies and garden
hZVdVacZa@times and dates @loans and debts
jWZcbXZZZ@times and dates @meals and snacks
jTbaWcZaZ@times and dates @medicine and doctors
VfYccXeaY@times and dates @receiving money
TdccceaVa@times and dates @refunds and paybacks
fVXadbYYe@times and dates @rent and housing
bdXfeZZZU@times and dates @savings and investments
beWhcZYZU@times and dates @shops and brands
XhYYXcaac@times and dates @sports
cZYXZZiYb@times and dates @subscriptions
dZeeVaWbZ@times and dates @travel
afaacYXcW@times and dates @wages and income
VYbZaZZcg@times and dates @wishing and planning
acdaaVfXY@times and dates @work done for others
eUdXabXYf@times and dates a
aaYZZhZYa@times and dates added
YZXjZZbbY@times and dates against
XZYeXfXda@times and dates all
gadcVWdZW@times and dates an
XgZaYaeaW@times and dates as
ZgWYbXZae@times and dates at
UgYdcXZZc@times and dates ban
hYZeXaZbW@times and dates be
hXaZZaabX@times and dates binh
YZZYZaabg@times and dates bring
aXYYhYaab@times and dates btw
XXfedYZZX@times and dates bua
fXXgYcaaW@times and dates ca
addYbdbXU@times and dates cai
VYaWeZabh@times and dates chi
XgaZZaabY@times and dates chia
gXZZZZdbW@times and dates chung
aXieaVcXX@times and dates co
VgYeXZaaa@times and dates cong
XZaZWaaah@times and dates crazy
ccYZYYfaX@times and dates cu
WWfbYYaZh@times and dates da
XfYcYYZad@times and dates dc
fXaZYYbYd@times and dates do
ZeYYXZYbh@times and dates doi
aiZaXZaaW@times and dates door
XgXgZZYbX@times and dates du
YYYfYZZYg@times and dates e
ZZZdZZZZf@times and dates end
YYaZXZbbh@times and dates floor
XeZcaVfXb@times and dates for
XgZZWYaae@times and dates ghe
XYdUddgeR@times and dates ghi
ahbXWXYXg@times and dates gio
ZZXYYcaaf@times and dates gium
XYWgXZffX@times and dates go
YfcaYaXbY@times and dates gom
jVaaXZaab@times and dates hand
WfecXXZab@times and dates he
XYXjZZZab@times and dates het
dXWfZaabZ@times and dates hoc
VYYcYZaai@times and dates hoi
XWZYZaaaj@times and dates hop
YYaZhaZbZ@times and dates huong
YYZZZaZai@times and dates im
bbedUcZWa@times and dates in
YZZaYZaZi@times and dates keu
ZZWhZZWaf@times and dates ko
eYfceVWZY@times and dates la
edVgdYYZU@times and dates lai
ZbVeYcfXZ@times and dates lam
feYZYZacW@times and dates lay
fTdfXXbZa@times and dates me
cdddUXYaa@times and dates minh
ZaXWgddXa@times and dates moi
XYZZjaaaY@times and dates muc
YgaZVbdYb@times and dates my
WWYaXaZbm@times and dates nam
UaecXYfZb@times and dates nay
bedfWXZaV@times and dates ni
YVZWfXefc@times and dates noi
WUWYWadco@times and dates nua
hXYZXZZbe@times and dates o
acYXXZYaj@times and dates old
adTeaVfba@times and dates on
WbcZjhaTT@times and dates one
XXeYdgZYY@times and dates ones
ZYhWeXYZc@times and dates out
XVZZWZabm@times and dates phai
VWfXZZaai@times and dates phong
gWYYcabbY@times and dates phu
YYgYdcXYY@times and dates put
UZikTWXYf@times and dates qua
bXbXYYXfh@times and dates ra
XiZeYZZaW@times and dates rate
ZZZcbZVag@times and dates roi
ZXbekcXXS@times and dates so
YXYYaadag@times and dates starts
cXZZfYgZW@times and dates sua
bWheeXWYW@times and dates t
XYZXcaaaf@times and dates tang
gXXeYZZZc@times and dates than
XXZZiZZac@times and dates thanh
YXiXXdZYe@times and dates that
YcYZXcaaf@times and dates they
dXfaYZZaZ@times and dates three
ZeXXYbZZh@times and dates thu
ZaXfaZdaX@times and dates tien
cUfYebaWa@times and dates time
aUehcUWbc@times and dates to
YYXiZZZab@times and dates trieu
ZeWZVXeag@times and dates truoc
YZZYYZbag@times and dates viet
aYZjXZcaW@times and dates voi
gWaaYZabZ@times and dates w
eXgfZeWVU@tools and materials $
WgcYXeYaY@tools and materials @alcohol and going out
ZXaadcYYf@tools and materials @buying
YVdXebYea@tools and materials @car fuel and parts
ZZcZbZYYf@tools and materials @clothes and shoes
gWdZeYYYX@tools and materials @correcting
dcWZWbXiY@tools and materials @deleting
VWdYfdYYd@tools and materials @drinks
ebWXUdYbf@tools and materials @family
TWcdgeXWc@tools and materials @gifts and occasions
aYcWaXacg@tools and materials @giving money
aeaZUccYa@tools and materials @health and units
dUZZdcZWe@tools and materials @household things
YVXYgbbYg@tools and materials @insurance taxes and fees
cacYbXgYX@tools and materials @loans and debts
aXcbgaZZX@tools and materials @medicine and doctors
ZdacZbcZV@tools and materials @receiving money
aYYacfaZY@tools and materials @rent and housing
ZbZbgZYYY@tools and materials @savings and investments
ZebZZdbVZ@tools and materials @times and dates
gdaXVZdbW@tools and materials @tools and materials
UfaaYXaag@tools and materials a
bgaaXZabX@tools and materials be
acbZXYYhY@tools and materials da
daZZXYZga@tools and materials de
dXYZXhZYc@tools and materials di
aaXaYcYga@tools and materials ghi
gWZZbZdZY@tools and materials lai
gYaaYaaaZ@tools and materials n
XfYYYYbaf@tools and materials nua
hWYYcZbbY@tools and materials phu
fZZaYeZZY@tools and materials sua
aXZaYZbaf@tools and materials the
ZYgaZZaaZ@tools and materials tren
hRYYbYaai@transport #
icXXdcYXV@transport $
bbcgXeUVb@transport .
eXdabbYaV@transport @buying
gWaeYZabW@transport @car fuel and parts
fYaaYdaaY@transport @deleting
hYZaYZbbZ@transport @feelings and greetings
dZbcUcYab@transport @giving money
YiZaYZbbW@transport @meals and snacks
iYZZWfaaV@transport @places
jWaaXZbbX@transport @rent and housing
fYYXfYZab@transport @selling and takings
dWYYYZbbg@transport @tools and materials
hWabYaabX@transport @travel
fXYZXfbbY@transport @weather and sport results
fXaaZZaaZ@transport cho
gWabZZbbX@transport cua
jYaZXcaYW@transport di
fVYZfYaZc@transport for
XXZaXZbZl@transport leaves
XfZaXeZaY@transport om
dWZZVbaah@transport so
WYbbhabaX@transport thanh
hWabZYabY@transport there
hXXYeXYZb@transport to
cWcgYZZbY@transport tu
hWaaYabbX@transport ve
jZcXUbYZc@travel #
jeWXZaYYY@travel $
cZdbYUhVc@travel .
XYZfdZVfY@travel @asking
ZceWagZWY@travel @buying
ZWYdhYXZe@travel @correcting
ZUYZfeZXd@travel @family
YZfXdXdXb@travel @feelings and greetings
ZgaaZYbbW@travel @gifts and occasions
ZcgcXZZaW@travel @groceries
gXaaYZabY@travel @meals and snacks
XeYaYYZZf@travel @people and firms that pay
gabYcYZaX@travel @places
ajZbWcZYX@travel @refunds and paybacks
cXZaZZZaf@travel @subscriptions
bYeeUdXXd@travel @travel
VifaXZaaW@travel @wages and income
gYaaZaaaX@travel a
YgaZZZeZX@travel biet
XYYcZgadX@travel co
kVZaYaabX@travel for
WYfYYbWgb@travel ghi
iYZaYZaaY@travel in
WYZaZaaaj@travel lands
iWbbYZbbV@travel ly
fVZacZZZc@travel moi
jWZaYabaX@travel on
YZaagYaaZ@travel one
VWZZifYcX@travel phai
eXZZYaYZg@travel qua
XYabhZbaX@travel thanh
dYYgYYWZd@travel voi
XfbaadYYY@wages and income
cgdaWeYZT@wages and income #
alYWZaWYc@wages and income $
VbbacZcbZ@wages and income .
eYYcZYgaX@wages and income ?
TcbeeVcaa@wages and income @asking
iVZZdYaaY@wages and income @baby things
XfZZcXZZc@wages and income @bills phone and internet
bfYZZZbbY@wages and income @buying
VcYbccZZc@wages and income @car fuel and parts
YZXZfcdWb@wages and income @correcting
XXbaXmZYZ@wages and income @deleting
kScaWeYYZ@wages and income @family
UiYZXcafY@wages and income @feelings and greetings
XeeYWlZYT@wages and income @giving money
dfXaUdbZZ@wages and income @groceries
gcYeWbYYX@wages and income @health and units
ViaaYZbbZ@wages and income @household things
dfXXWYZae@wages and income @insurance taxes and fees
UkaaWYbbZ@wages and income @meals and snacks
WfZYddZaX@wages and income @people and firms that pay
kZZZZYaaW@wages and income @people one pays
ViaaYabaY@wages and income @repairs and services
ZgZZaZaaZ@wages and income @savings and investments
bXXfVbZZf@wages and income @school and books
WcaZYZfbY@wages and income @selling and takings
WhZaZZbbZ@wages and income @shops and brands
QidaabaYb@wages and income @times and dates
UbacXjdYX@wages and income @tools and materials
UedXdceZW@wages and income @wages and income
UXacbcccZ@wages and income @weather and sport results
XZcadZXXg@wages and income @wishing and planning
XZcgYYcaY@wages and income and
XgZZYabaa@wages and income binh
YYaaafaaa@wages and income bounced
WVZZWlZgX@wages and income cai
WabZfZbbY@wages and income cong
UnZZVaacX@wages and income cua
cZYgWfZYY@wages and income di
dfecTZYaW@wages and income for
TgfaYdbYW@wages and income from
XibYXabbX@wages and income giai
WgZadYaaY@wages and income her
WefaUbcYZ@wages and income in
gdYbcXaXW@wages and income it
bjZZWZZaY@wages and income jar
pTaZWZZbX@wages and income kho
YVaZkZabZ@wages and income la
ZXZYYbZbi@wages and income len
ThhXbabYX@wages and income me
YZYhZaabZ@wages and income minus
hVYZYXZah@wages and income my
SkbXgYaaV@wages and income nay
jWaaYZabY@wages and income nhan
ZgXXbZYad@wages and income of
iWZbZYabZ@wages and income off
XXhdXadYY@wages and income only
XidZWcaYX@wages and income out
XcagXabbX@wages and income q
gVYZXibZX@wages and income ra
UkYYbdZZY@wages and income roi
TdfYgZabW@wages and income t
cYZbZaXXh@wages and income the
XhaZYabaZ@wages and income their
bYfehXXYU@wages and income to
gVZZZZaZe@wages and income tom
WegcbXXZY@wages and income tu
ZXYYhYbZe@wages and income vao
WjaaXZabY@wages and income ve
ZWZgZagaW@wages and income voi
cWacfZYaY@wages and income went
VhYeYZaaZ@wages and income xe
abddWWYZf@weather and sport results #
bbYaXYZZh@weather and sport results @deleting
fWaadbaaV@weather and sport results @drinks
cVYYfXYYi@weather and sport results @feelings and greetings
cVYfYfaaY@weather and sport results @gifts and occasions
gWZZXaZae@weather and sport results @household things
fVXZbccaa@weather and sport results @medicine and doctors
fVaZZZaad@weather and sport results @pets
aeYYYZZZf@weather and sport results @places
cdeYZccYT@weather and sport results @receiving money
gbaZYYbbW@weather and sport results @school and books
agZZZZabW@weather and sport results @selling and takings
dcadTYaWf@weather and sport results @times and dates
dgYbWXZZZ@weather and sport results @weather and sport results
hWaZYeZaX@weather and sport results bai
gbXXZYeaX@weather and sport results co
XhaZaabbW@weather and sport results do
fXZZYZZaf@weather and sport results for
YZaaZZaag@weather and sport results hoai
XYdWXdYai@weather and sport results la
XYaYaZZak@weather and sport results nhu
fZaaYZbbY@weather and sport results of
YYZaYgbab@weather and sport results one
fWYYcabbY@weather and sport results phu
cbgWXbZXb@weather and sport results roi
YeVXbiYZc@weather and sport results the
VUabZaceg@wishing and planning
aeYZbYWXi@wishing and planning #
faUbcTXbh@wishing and planning $
STgiWaYgc@wishing and planning .
UQdaXbffg@wishing and planning @asking
LaYXXfbbr@wishing and planning @buying
cWYZdXafa@wishing and planning @car fuel and parts
afcXWcYZb@wishing and planning @clothes and shoes
dTXfbYacc@wishing and planning @deleting
eWaZWYabg@wishing and planning @drinks
ZfhVVZVcd@wishing and planning @family
bWccTYfca@wishing and planning @feelings and greetings
XWfaYYZai@wishing and planning @gifts and occasions
TVbaVcbcl@wishing and planning @giving money
fYVedWaXc@wishing and planning @health and units
ZeYYWfYZd@wishing and planning @insurance taxes and fees
aabXYYgaa@wishing and planning @people and firms that pay
ecZZXdcaV@wishing and planning @places
ZacaVbdUh@wishing and planning @receiving money
fXaYWcYbc@wishing and planning @refunds and paybacks
XYaafYfZY@wishing and planning @repairs and services
VXaYYaZej@wishing and planning @savings and investments
aaYZXZaag@wishing and planning @school and books
YRbfVadbg@wishing and planning @times and dates
YfWiYYabY@wishing and planning @transport
bXacYZYZg@wishing and planning @travel
ZaSaXbdZi@wishing and planning @wages and income
TZagbbbYb@wishing and planning @weather and sport results
ZbVgdUYgY@wishing and planning @wishing and planning
VbZXVafXl@wishing and planning a
WXabYYaYl@wishing and planning about
gXaaaZbaY@wishing and planning again
ZaaaZYZgY@wishing and planning anymore
VSWXqbZZf@wishing and planning be
eadaWgbWU@wishing and planning cai
YaXXUeaci@wishing and planning co
XXYXYbYih@wishing and planning di
YeYXeYceU@wishing and planning dung
VWaaXYabl@wishing and planning for
acZWbVfhV@wishing and planning ghi
WXZhWZbaf@wishing and planning gium
YfZZYeaYY@wishing and planning happened
ZYZbfZeZX@wishing and planning la
bWbYYhXYc@wishing and planning lay
YbXYZXgZg@wishing and planning me
ZZZaZXZmX@wishing and planning mind
VdWYYdfZc@wishing and planning my
ZWeZWZZai@wishing and planning on
WYaaXZaai@wishing and planning phai
eWXfeXYZa@wishing and planning ra
aXZaiZaaX@wishing and planning read
XZaakYZaX@wishing and planning say
XZZcYaaaf@wishing and planning t
ZZlYZZZaW@wishing and planning ta
ZZZZaZabg@wishing and planning thay
cXaUceaYc@wishing and planning the
XUaaaZZgf@wishing and planning to
XYXjZZZbb@wishing and planning trieu
YaaZlYZYY@wishing and planning vao
YYZaZaZag@wishing and planning xiu
ZgbbZYaWZ@work done for others
bjXYaYYaZ@work done for others #
elVVaaXZY@work done for others $
WWffdcUXd@work done for others @asking
eXZYYZfaX@work done for others @bills phone and internet
aYZaagZaY@work done for others @correcting
ZgYcYZaaX@work done for others @games music and films
YfbbZaaZX@work done for others @gifts and occasions
TibeXbdZV@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
WfhcTXXZe@work done for others @times and dates
WfdfWcYaU@work done for others @wages and income
badXgXXZa@work done for others @wishing and planning
WhgWafXZU@work done for others @work done for others
WiaaZaabY@work done for others a
XjdXWXcZc@work done for others for
aZgYZaZaY@work done for others from
XdgbYZbaX@work done for others in
YXYYZZhZg@work done for others me
ZdafdYYZW@work done for others money
XhaXWZZbe@work done for others on
gXaaZaaaX@work done for others size
YWZgdaabY@work done for others so
hXZaZaaaZ@work done for others subs
afaaWbbbY@work done for others t
bebXgYYaV@work done for others the
WgaaZZaaY@work done for others two
geZVbTYVi^ #
ueaSYVVUc^ $
YYYYYZYYp^ .
hcYadVWaY^ @alcohol and going out
WVhhVWgZa^ @asking
ibZYZZXYc^ @baby things
XpYaZZZZU^ @benefits and allowances
jXbbYYXXb^ @bills phone and internet
kaXZVVdYc^ @buying
jYbcZVXXc^ @car fuel and parts
jbZZbUZYZ^ @clothes and shoes
XUVWlYYic^ @correcting
mbXXdYYYX^ @cosmetics and hair
WVYWalZkV^ @deleting
laaWbVYZa^ @drinks
kZaXcZWXa^ @electronics
ZiXYZXZad^ @family
baXYaYWZm^ @feelings and greetings
XiZYVYbXg^ @friends and flatmates
gagcaSYVa^ @games music and films
icaYaZXXZ^ @gifts and occasions
jTZcacYYZ^ @giving money
icYcbWXXa^ @groceries
cbVYdUYch^ @health and units
ieWfaXWXX^ @hobbies and garden
jaXXYbYYd^ @household things
lfZUYYZZX^ @insurance taxes and fees
hgaZTXaWc^ @loans and debts
lYYcbXYYX^ @meals and snacks
jZbdXXXXb^ @medicine and doctors
YieXXXXWg^ @people and firms that pay
gYYWdWZXf^ @people one pays
hbbaZYVWd^ @pets
dgWaYWaXf^ @places
ZiadXZWZZ^ @receiving money
fdXYXYWkX^ @refunds and paybacks
kbXaaVYcZ^ @religion and donations
kbXXaXYYd^ @rent and housing
hfYVeWaYW^ @repairs and services
ieaZWVXVg^ @savings and investments
iaZYaXYYd^ @school and books
UlWfWcZXa^ @selling and takings
hiaZaVYYU^ @shops and brands
kXWafXYXa^ @sports
jcXYZaeUX^ @subscriptions
lZaaWUYYe^ @transport
hYZXVacac^ @travel
YjZbZdXYY^ @wages and income
ceWbYaWXh^ @weather and sport results
WVXZYVchl^ @wishing and planning
XiccZZaWX^ @work done for others
eaVVgXVfd^ a
YZZZZZZlY^ abort
hXaaYabaX^ accountant
VXaZjXZjX^ actually
edUffUUVg^ add
hXaaZZaaY^ adobe
WhZZZZbaZ^ affiliate
bdYceZaaU^ after
bXYYfXZiW^ ah
cWhgXWdWX^ ai
bgaaYYaZY^ airport
WXaaXZaZn^ alarm
iWaaYZaaY^ aldi
XbZaZZaag^ alert
XZpbWdXYU^ all
hWZYZabbZ^ allotment
gfXYaWYXd^ alo
YYZhXZeYZ^ am
ZZaagaZZZ^ amount
XfZaZcaaZ^ amy
nXZZVXabY^ an
dgZYYZaaX^ ang
ZiXbVeXYb^ anh
YYhaYacaW^ any
ZZnWYaYaX^ anything
lUYZdUZYf^ ao
abcVWVkWg^ app
XXZhWXeYf^ are
XgZdZaaaY^ army
XhZZaabbX^ aunt
iVYYeYfYW^ auto
ZYYjZaZbX^ average
ZaYfaaZaZ^ avg
XXXZgXYee^ ay
agXYXYZZe^ b
WhaYbUXcf^ ba
cadcTXYdb^ baby
WjZaYabbX^ babysat
jWaaYZbaX^ babysitter
XfZeYaZaY^ babysitting
WfYWcefWY^ bac
jXZaYZaaZ^ bach
cYXYXXYig^ back
gXaaZaaaZ^ backpack
gXaaYaaaY^ bacon
gYaaYaaaX^ bagel
YgXhYZXYZ^ balance
YZYYcXkcW^ bam
VoWcVYbXc^ ban
fWZZYZZaf^ bang
kbYYdUaaX^ banh
eceXcaYZU^ bank
cgTmSVaYc^ bao
gXaaYZaaZ^ bap
YcVVdWgWi^ bat
hXaaYaaaY^ bath
hXaabZaaW^ batteries
gVYeaXXYg^ bay
fYZaZZaaZ^ bbq
XZWmZZaaY^ bc
agaaYZaaY^ bday
afWXTeYZi^ be
fYaaZaaaY^ beans
fYaaYaaaY^ beef
hXaaYZaaY^ beer
XgWWdcYXe^ ben
XYaaYaaZh^ bench
XiaaYaaZY^ benefits
hVZaeYaZY^ bep
gdXYXYaab^ bet
gbZYYaaaX^ bh
oSYZScXYi^ bi
mTaaaXaaX^ bia
faaaXaaaX^ bida
YZaZWYabk^ bien
oRXkWYYaW^ bieu
YaagaaZaX^ biggest
fZYYddZZW^ bike
iXaaXaabY^ bill
XZiYZYYZe^ bills
gVZZfXZZa^ bim
dgYaWgZXW^ bin
hcZZYZZZX^ bingo
ZUZeWeZaf^ binh
chYaWYbbX^ birthday
iWZZYZaac^ black
ZZaaaZZZh^ bless
WgXhXZZaZ^ bn
YdTWWlXhZ^ bo
iXaaYZaaY^ boba
jcZZWZaaW^ boc
lXZZXYZZb^ boi
iWaaWabbX^ boiler
jWZaZZabY^ bom
WhaaYaaaY^ bond
dUaagdaaW^ bong
UgYXeXZZg^ bonus
iXabZZaaX^ booked
XiYZXYabe^ booking
iVZdYZaaY^ booth
TmaaaZabW^ borrowed
fUVVeVjWh^ bot
ahZaYZaaX^ bottle
sRYbXYbbV^ bought
haZXdXaZX^ bread
cXXgYeZaW^ breakdown
WfYYdZaZa^ brewery
YXhWeYZZb^ bring
ZXaagaaaY^ brisket
hXaaZZaaY^ broadband
fYaaYaabX^ broke
hWaaZZaaY^ brunch
aXYWcYZZk^ btc
nUaZXZabY^ bu
gYaaYYaaZ^ bubble
YgaaaZaaY^ bucket
qTZadXaaT^ bun
WeYYZYZYj^ buon
fWaaeYaaX^ burger
YfaaZaaZZ^ bursary
jZXXbXZZd^ bus
XXaaYaabh^ bust
jUaZWfabX^ but
gWaabaaaX^ butter
iXZaYYaba^ buy
iYaaYZaaW^ buying
hXaaZYbaY^ by
XZYZYfYYi^ bye
kZacYVYXa^ ca
VgqXWXYaX^ cac
XYYYXYvXX^ cach
efZZgWZYU^ cafe
OXbWkibSg^ cai
hcZZWYbaX^ cake
VVXYiYYXo^ call
fYaaZaaaZ^ calpol
hccXTXYUl^ cam
fYaaYaaaZ^ campsite
VaYUdakTg^ can
VXWZWdYnd^ cancel
iVaaYZbaY^ candles
iVZZXZaZe^ canh
fYaaYaaaY^ canteen
gYaaZaaaY^ canva
fgYWVYeZb^ cao
aYYXlYZYa^ cap
defVdWYYY^ car
fgXgVXZZW^ cash
UlYZceZWX^ cashback
hhXYWZZZX^ cat
ZZgXYeZaY^ catering
deZYVYYYh^ cau
cdXXeVXYh^ cay
mVaaWYaaY^ cf
hVaaZaaaY^ chai
fYZaZZabZ^ chainsaw
WiaaYaZaY^ cham
feZaUWZYe^ chan
dUZajXVWh^ change
kXZZWYYgX^ changed
gWaaYaaaZ^ chanh
YYaZZaaZg^ chapter
aYaafZaaX^ charger
fXaaZZaaZ^ charity
eXZZYgZaX^ chatgpt
XhdXUZWai^ chau
ghXWeYXXY^ chay
heaZWZZaW^ che
XYZZZZZYl^ cheers
gXaaYZaaY^ cheese
fYaaZZaaZ^ chemist
bgZZXaaaX^ chess
WfbgYRgYa^ chi
nVYYVYcZd^ chia
ZfZaYeaaV^ chich
hWaZcZaaX^ chicken
dgYaXaaaW^ child
iXZaaabaX^ childcare
caYXjXXXd^ chinh
jUaaZZaaZ^ chipped
hWaaYZbbZ^ chips
gaZZYZabY^ choir
VkZZYYYZd^ chong
XcZZYZZZh^ chopper
YjZYXYZYd^ chot
ddefWYZZV^ christmas
ZiXbUYdYc^ chu
STUWhZbhl^ chua
eWYYXZZZk^ chuc
ccWXWYgad^ chung
kWZbYYaaX^ chuoc
iYaaYZaZY^ chuot
agYYVViZc^ chup
hYZaZaaaX^ church
gVUdiTXYg^ chuyen
jWZaXZbbY^ cinema
jYeYbWZZU^ ck
XeaaXZZZf^ class
UkaaYZabY^ cleaned
jVZaYZbbY^ cleaners
ZYWYZnaZY^ clear
cfXaWYZZf^ client
hYaaYZaaZ^ climbing
YXZYaZZic^ close
cfaZYZaZX^ closed
XidWUYlVZ^ co
fZaaYZaaY^ coach
YgZaYZabZ^ coached
hXZfXZZZY^ coal
iXZaYabaY^ coat
icXYZcZZV^ coc
idXYZVZZc^ coffee
YdnZWWVZa^ coi
WiaZZaaaX^ coin
gXaaYZbbY^ cold
fXaaZaabZ^ collection
oRYcbeaZS^ com
fXZaaabbY^ comedy
gXaZZaaaZ^ commissary
WjYgcYXZW^ commission
ZZWkaaZbZ^ compare
gbYZbaaaW^ concert
hYabYZaaY^ conference
ZcVhdWXXe^ cong
gYaaXZaaZ^ congestion
ZZZZZaYaj^ connect
XYaaXaZaj^ convert
gYZaYaaaY^ copay
WYaamYZZY^ correct
WWaalaaaY^ correction
hWYiWYabW^ cost
hYZaYabbW^ costa
gXaaZaaaY^ costco
gXaaZaaaY^ cough
hcYaXZaaX^ council
hXaaYZaaZ^ county
XgaaZZbbY^ covered
gXaaYZaaZ^ coworking
YXaahaaaX^ creatine
hYZZYZaaY^ credit
iWaaYaabX^ crew
gYaaYZaaZ^ cricket
gYaaYZaaZ^ croissant
YYZaZhaaZ^ cross
XjYZdXabW^ cty
adaaZYXfX^ cu
oUZZYZabW^ cung
ZcZYfeZZV^ cuoc
bcVfVVZai^ cuoi
ZgaaXYaab^ curtains
YdYYYbZZf^ customer
VgZYXeZZd^ cut
ZXYZYZjYd^ cuu
eajeRaXTc^ da
VhZacYZZZ^ dad
fadXYVXgZ^ dai
jUZeWVZZe^ dam
dhYYZXYZb^ dan
bWYWVWbhk^ dang
fglbSUaYT^ danh
gVffWXXZb^ dao
faXXVXXbm^ dat
hXaaXZbbZ^ date
jZcZSbVXg^ dau
XhZZXXZaf^ dave
ckUbTYgZX^ day
gXZZYabaa^ daycare
WjaaXZabY^ dc
hXZZaaZbX^ dca
gXUXcaZjW^ de
YYYYYZZZm^ deadline
XYYaXpZXY^ del
QWWaXuZXe^ delete
WbZaYabbf^ delivered
XhZaZaaaY^ deliveries
ZaXaWjaaa^ delte
UZgWebYYf^ dem
jUYcfcYYT^ den
aXWZZYaal^ dentist
fUXZUkZiV^ dep
dfZaVZbbY^ deposit
fXaaXaaaZ^ detergent
ihWeVVWWd^ di
ZWaZYZaah^ dia
eXZZfZaZY^ diapers
XjXYWYYbh^ dich
QklhTVVZa^ did
ZZYYZdaZf^ didnt
WfZZXaaae^ diem
fZXdUYZaf^ dien
gdYZaZaZW^ diesel
YUYYeZZZl^ dinh
gaYZaXaaa^ dinner
XfaaZaaaZ^ disability
ZZiXZaZaZ^ display
ZaZaZYZiZ^ disregard
VlZaYabaX^ dividend
UeieXZaaW^ dividends
XgaaYaabY^ dj
jXYZXSgcZ^ do
VeXjXYbbY^ doanh
XXkYVXXai^ doc
XYWcYYoYY^ does
efWccXZZV^ dog
bbUXiTZbh^ doi
gXZaXZaac^ dollar
dXaafZZaX^ domain
ZeaVZhVUg^ don
WkWedXZZV^ donate
iXZZYZaaY^ donated
oVdYcWZYU^ dong
YVVUVdZmj^ dont
gWaaYabbY^ dorm
YdYZgdYZX^ double
XgaZYZaac^ drew
jVZbXZabZ^ driver
WdXZXhZgX^ drop
iZaaYZaaW^ dropped
XfZaZabbY^ drove
iaZaYYaaX^ dry
YWnYZYabY^ ds
WfXeZYYiW^ dt
cbYXVWfZi^ du
oThWZYXeS^ dua
YfaaZaaaY^ dude
YZSSUbaoj^ dung
ZmZWWXYYf^ duoc
abaYWYZYj^ duong
bbTaZXadh^ e
gXaaYZaaZ^ ear
RXabuYZYW^ edit
iWeZYZaaX^ editor
ZZZacYZhY^ eh
iWYYaYaae^ electricity
iXZaYZaaY^ emergency
YZZdYYYjY^ end
iYZbWYbbY^ ended
ZgaaXZbaY^ energy
jXaaZZbbW^ english
hXabZYaaY^ enter
YZkaYYZZZ^ entries
lYabWXaYZ^ entry
WYYaXpZYY^ erase
XYlXaZZbY^ every
ZXrWYZZZW^ everything
VfZZZZZaf^ ex
ZcYZXZZaj^ exam
lWXfWYZZY^ expense
VgffXYYZX^ expenses
ZaXXaalYY^ explain
YZYaZZaYj^ export
VkZdXYaaY^ extra
hYaaZZZaY^ eye
fYaaYZaaZ^ eyebrows
gWdZYaaaY^ farrier
YfZaaaaaY^ fd
fXaaZZaaZ^ felt
fWaadZaaX^ filled
aXiZYaaaZ^ filter
hXYZYZZZe^ finally
YXmYXZYab^ find
iXZaYZaaY^ firewood
egXYcXaYY^ first
haZZYYabX^ fish
WeZakXZYX^ fix
cgaaWZaZW^ fixed
WgaaaaaaY^ flatmate
XgaaZaaaY^ flatmates
cXYZXZZZj^ flight
bXYZYaZbg^ flights
gWZaXfbbX^ flowers
YhaaZaaaX^ focus
abfeXVYZb^ food
hWaaYZbaZ^ football
YaYZXcYlX^ forget
cXaafZaaY^ formula
VjZYWbZZd^ found
afZaYaabX^ four
WcYZYYabh^ free
ViZfXZZaY^ freelance
YgXceYaaV^ friday
gXaaYaaaY^ frozen
fVeecXZYV^ fuel
bhaZXZZaX^ full
bgZZVYaae^ funeral
jXZZVYbab^ ga
eXZZXkaYX^ gach
iXZaXabaY^ game
cWhYdYZZX^ games
iWaaYZaaY^ gang
jVZaVXbae^ gao
YgeYdYZZW^ garage
ZXaaYaaai^ gate
pUYZVWaac^ gave
hXaaYZaaX^ gel
cZZZfZZaY^ german
UaWYXnXga^ get
lYZZWdaZU^ ghe
fdUVbagTc^ ghi
ZhWWXXXZn^ gia
ThYXVYZao^ giai
gTXXgYYZh^ giam
bbpVVWZYa^ giao
fjZaUZaaV^ giat
hQYZgaZZc^ giay
bjZaWYaaX^ gift
fbZZYZabY^ gig
ZZjZYYaaZ^ gimme
nSWbWXfYc^ gio
WWaaYZZZo^ gioi
eXZaYZYaf^ giong
XkZZZaaaX^ giu
bZYWYYsXW^ giup
XVfhVdgZU^ give
fXaaZZaaY^ glasses
cZaSaiicP^ go
ZZaaaZZZg^ god
jWVWaVdXj^ goi
haaaWZbbX^ golf
YZaaZZbag^ gonna
ZeXYYYYXl^ good
nOXWfeWZc^ gop
hgWYTWcYf^ got
dgXgWVZZY^ grab
iXaaZZaaX^ grabbed
fXaaZaaaY^ graduation
WgZZYZaad^ gran
YfZYXZaZf^ grandma
XgaZYaaaa^ grandpa
gWaaZaaaY^ grandsons
ZZYgaaZaY^ graph
jVYeVZaZb^ groceries
YXYfeZZaa^ gross
VaZZdYZZg^ group
tLXaZYfaX^ gui
aYZZZZkZY^ guide
jWZaYZabY^ guitar
XXaaZaaag^ guy
fZYXaYaae^ gym
gXZZZYZfX^ h
kdYaVXYaZ^ had
XXaZZYZYn^ haha
WgaWeeYXY^ hai
mWZZYYaaY^ hair
gVYZcXaZd^ haircut
gdYZVXZad^ half
gWaaZbabX^ hall
cfZXUYXYk^ han
SkXYeVYgZ^ hang
dXYZZZZai^ happy
hXaaYZaaY^ hard
YYYeYZZZi^ has
VXigXXYac^ have
daXWgYXYf^ hay
WYXbXdYYn^ he
gaZaYZaaY^ headshots
hXaaYZaaZ^ hearing
gXfYYZaaY^ heating
WgaaYabaY^ hedge
YZXXZZqYX^ help
ZfaaYZaaX^ helped
cWZYXYZak^ hen
gVWdYWYXl^ het
hbabXWaXc^ hey
YfmXWYYaW^ hien
aXaaYZbaf^ high
fXaaYaaaY^ highland
YYZZZZaYj^ hihi
ZZjYZaYZZ^ history
aaZaYZZZg^ hit
YZZZZaaah^ hive
ZZZZYZZfd^ hmm
cdfeXWXXZ^ hnay
bedeeZXVU^ hoa
ckXZVhZVW^ hoan
ieXYbWZZY^ hoc
WeaagbZbT^ hoi
YYZZZYZnX^ hold
cgYZYZaaX^ holiday
fZdbVaVYd^ hom
agYaZdZaW^ homestay
XgaZYabbZ^ honey
fVVWeeXlT^ hong
fbYYVVYZl^ hop
agZaYZaaY^ hospital
iXaaYZaaY^ hostel
diZZXZaaU^ hot
VVTkUXlae^ how
VeZYXZZai^ hpg
YZmYZZYaY^ hqua
fUWfbcgYU^ hu
iXWdWYYZe^ hui
aefZYZYZY^ hull
TmZZWYZZh^ hung
bXYYXanZY^ huong
dXZaXYZag^ hut
UZUWTmWsX^ huy
XYZZYaaai^ huyet
ffPQefWbg^ i
lVaZXcaaW^ ice
fYaaZYZaZ^ icloud
ZWYbXdYdg^ id
XWXXXagak^ if
ZZZZZYZiY^ ignore
VVXXVZmVp^ im
oVdcSWbYa^ in
hfceSXXaW^ income
fYaaZaaaY^ ink
gYaaYaaaY^ inner
YZZZZZlZY^ instructions
fXaaZZaaZ^ insulin
ZhYYXaZZc^ insurance
bgZZZZaaV^ interest
lWZaYYabX^ internet
aWZaYZaah^ interview
TgXYdYZZh^ invoice
fVaaXaaae^ iphone
ZfaaZZaaY^ ironing
UWhdTUmYe^ is
cVXZkVXWi^ it
TUXWmgWZh^ its
gWYafZbaU^ ive
hXaaYaaaY^ jars
gaZabZaaW^ jeans
agZZXbaaX^ jo
VVWfefXZe^ job
XhaaYaaaY^ jury
fYbWgYWXc^ just
VYXXbfchY^ k
faZZZdZZW^ karaoke
UchVWVXje^ ke
gXaaZZaaZ^ kebab
ZXYZXYYgh^ keep
kUZadYbaW^ kem
jcYZWXaaX^ keo
bVYWXZfZl^ ket
gXaaZZaaZ^ kettle
WeZYYZZah^ kevin
jXZaYZaaY^ key
YhbXYZZVf^ khach
mUYYWZaad^ kham
iZYZbWXXf^ khan
jXZaYaabW^ khau
eYYZYZZZg^ kho
mSYbWfWYb^ khoa
eZZcgXYdS^ khoan
XYZYYXYsX^ khoi
QWTTigWoe^ khong
iWXXdXZeY^ kids
ViicWYZZU^ kiem
XdYZYkZZY^ kill
fXaaZaaaZ^ kiln
YXaYfaZfX^ kindly
hWYafZaaW^ kinh
gYaaYZaaY^ knee
RTUUkffnW^ ko
hXaaYZaaZ^ kota
aXZamYZZX^ la
iXZaYZbaZ^ ladder
YgZaZZbbY^ lady
bmVfSXWYg^ lai
egTYXYkWX^ lam
bjhXTUcYY^ lan
VlYXWXZfc^ lanh
XiZZWXaZe^ lap
mSaaacaaU^ laptop
iXZaYZaaY^ laser
gXaaYaaaZ^ lashes
aXfZcaVVg^ last
VXeYVWXkh^ lat
jbYYVXYYf^ lau
iXaaXaaaY^ lawyer
jabYdbXYS^ lay
jdaZWXZbV^ le
YZZZYYZoX^ leave
XgaaZZaaZ^ lee
fYZaZabaZ^ lego
egaZWZaaV^ len
gWaaZaaaY^ lens
nYYZXZabV^ lent
YeYZXaZZg^ leo
XgZZXZaae^ lesson
eWiWWVXkW^ let
XYYYdYXge^ lets
fZYYdfaaU^ li
ZhZaYZaaY^ library
ZYmXZaYbX^ lich
hXaaYaaaZ^ lidl
XYmbZYZaX^ liet
WXZZXZYZp^ limit
RiXXVfZYj^ linh
XWuUXYcaW^ list
ZgZaXabbY^ livery
dTUeUgbcd^ lo
XfYahYZZX^ loa
UXZbXqaYX^ loai
iXaaZZaaY^ loaned
eXiZYYZaY^ loc
hXaaYZaaX^ locksmith
WiZZZaabZ^ lodger
eYdYYWYXh^ log
XgaaZaaaZ^ logo
UgggWWXYc^ loi
XXYYYdZZl^ lol
ZTYYmfYdU^ lon
deXYWYZag^ long
XYkZZZaaY^ look
fcXXVXZYk^ lop
YYZZYkbaY^ lose
iWXXXWabi^ lost
iWaaYZabY^ lot
ehXYYZaaY^ lottery
YdZZZZYYh^ love
aVgYicYZV^ luc
hdXYbXZZZ^ lunch
iWaaYaaaX^ luoi
YiZZZZZaY^ luom
amXadWbZT^ luong
jWXYWYXdf^ luu
YgaaYaaaY^ lyft
gYZZZYhYW^ m
ahbXSWXdg^ ma
iXaaZaaZY^ macbook
WmYYYacbV^ made
gYaaZZaaY^ magazine
UaVWWYZer^ mai
iWabYYabZ^ maids
UZXXpWXYg^ make
gdZZXYaaZ^ makeup
dWZZgZeaV^ mang
iXaaZaaaX^ map
dcfYXYaZX^ march
YfZYYZZae^ maria
ZZZaiZYaZ^ mark
WheXZaaaX^ market
WZYZaaZai^ married
hWaaYabbX^ massage
fcWWbYaYg^ mat
gXecXZZZY^ materials
XgZaZabaY^ maternity
bZZZZZZZh^ maths
ZbZZYYZah^ max
fejVYXdXS^ may
blWXRccZb^ me
fXaZXYaae^ meal
WYbahaaZZ^ meant
hWZZWZaad^ medicine
aXYZYYZZk^ meeting
eUaZfaaaX^ men
gXYYYfaaY^ mess
ZYZZYZZYm^ met
hXaaZZaaY^ metro
lRZYeYZYc^ mi
WdZZZZaZg^ mia
gcZZdYYZW^ mic
aYZaZYaZg^ might
WiaaZaaaY^ mileage
aUWgXadYg^ minh
WhaaYabbY^ miss
bUlVZUcWf^ mo
jaYcQWgWe^ moi
aeYZXYZZg^ mom
gXaaZZbaY^ moms
XiXcWWYXj^ money
dYYfaaZaX^ month
deWjXZXZV^ monthly
XeYZZZZZh^ morning
iWeYcZZZW^ mortgage
beXeUXXZh^ mot
WdXZoYYZX^ move
hYZZXZaac^ moved
fYZaZZabY^ movie
XgaaYaaaY^ mowed
hXaaZZaaZ^ mpesa
WhZZYYaad^ mr
TidYYXYZh^ mrs
iWZabWZZc^ mu
pTZcVXYaa^ mua
YhYYXYZag^ mum
gZaaYYbbY^ mums
XgYZZYgZY^ mun
iYXXcWZac^ mung
XkVXYXgYd^ muon
iXaaYYaaY^ museum
cfeVZVWXh^ my
XYaZdXZlW^ nah
hXaaZabaX^ nail
abVfUWXXn^ nam
XgaaYaaaY^ nana
aVZZYdYYk^ nang
iXabXYabX^ nanny
qYZaWYaaT^ nap
hYaZYZaaZ^ nasi
XgYdcZZaW^ nau
ZZZZcYZgY^ naw
cchTYaTZg^ nay
WYXXdXhXi^ need
ieaaWZaZV^ needed
WfaaZZaac^ neighbour
kUdZfXZZV^ nem
cYXlWYaaY^ net
iWZZXYZad^ netflix
VWYbYYebk^ neu
XYYZYbZhc^ never
oWXYaWYZc^ new
XYgYXZZag^ next
WhWXXZfZe^ ngan
fUbfdWWZb^ ngay
ZcXXcWXjc^ nghi
WiZaZZdZX^ ngoai
gVZaXZaZe^ ngoi
dWZZYZZYk^ ngu
YZYYYYYoY^ ngung
SnabWYaba^ nguoi
YgXWYWZYl^ nha
SUYYYZact^ nhac
RVZZqVYfb^ nham
fiWcYXZeR^ nhan
gYaaYZabY^ nhang
ecUVZbiVb^ nhap
VnZYYaabW^ nhat
mUZgXXZZX^ nhau
VhbWYbXYi^ nho
VgYdZZabY^ nhom
UiZceWaaW^ nhuan
ZWlcZYXaX^ nhung
hVZaZZaaZ^ nhuom
ZZZaZYZZi^ nice
fXYdYaaaY^ nieng
YgeWWXZZe^ night
ZVVSfbZje^ no
bdXXfVdWd^ noi
iWaaZZaaY^ non
WWaYaZZam^ nong
iWaaYZbaY^ noodles
rSZZXabbW^ nop
XXZZddXjW^ nope
aWWXdadlS^ not
kWYZeYZZY^ note
YZZaaZajY^ nothing
jZZWaVYda^ nuoc
gVZhZaYbU^ nuoi
ZZZaYXZkZ^ nvm
fZWWeUXgd^ o
fYaaYZabZ^ oat
iWaZWZZZe^ oc
iXaaYaaaX^ offering
gdZZYYaaX^ office
bZWWeZWic^ oh
WgZZZcZYc^ oi
hXaaZabbW^ oil
feVYYZacZ^ ok
cYZZZZZYg^ okay
YZZZZZaYi^ oke
TmaZWdZZY^ old
hdWYVXZeb^ on
acWWebXXi^ one
YgWedUbXc^ ong
WiaaZaaaY^ online
TaeXcXZZj^ only
TWZYngYeU^ oops
iWaaZZaaY^ op
dbhXXYYZb^ open
hXZaZaaaY^ opera
XaYYYYaal^ order
iWaaZaabX^ ordered
dcYYWYZaf^ our
gWaaZaaaZ^ overdraft
VjYeYZaaX^ overtime
kUaaZZaaY^ owed
WgaaWaaae^ p
fXZacZaaY^ pad
tVXZVWccU^ paid
hXaaYYaaZ^ paint
XgaaZaabY^ painted
edXXfZaZW^ parking
TpaaWXbbX^ pass
ZXaaYaaah^ passed
biWWaXaad^ pay
WlZaYZaaY^ paycheck
UiYYYZZah^ payday
iXaZYZbbX^ paying
YYlYZYZaZ^ payments
WlaYXaaaX^ per
YZZZZZZZi^ perfect
aafZZZZZZ^ pet
fVYYbWaah^ petrol
hVYZZXgYc^ phai
gaWgfWYZU^ phan
fXfZYZZZZ^ pharmacy
jcZZUcaaV^ phat
pXXXZYYaY^ phi
YWZagZbZc^ phim
mUYbcWZaZ^ pho
kTZZaXZad^ phone
cebVcUXYh^ phong
jZaaWZZaX^ photo
aicYdXYaV^ phu
fdZZXZaaY^ phung
ZgaaZZaaY^ phuong
fXZaXYbbd^ physio
jUZZdbaaX^ piano
ZXYhfYZZX^ pie
gWaabaaaX^ pilates
jWZaXYZZd^ pin
YZZaZZZah^ ping
jWaZYZaaZ^ pitch
XjaaYZaaY^ plasma
gXaaZaaaY^ plasters
bYZZYZZZi^ play
XgaaZaaaY^ played
aabZbgXXZ^ pls
dhYYXZbbW^ poker
WhaaZaabX^ pony
hXabYaaaY^ postage
YgZaYcaaX^ pram
jWaaYaaaX^ printing
XhaaYaabY^ private
XhZZWYaag^ priya
YXXlZaZaY^ profit
icZZXYZYa^ propane
gXaaZaaaZ^ property
fYaaXaaaY^ protein
aYZZZZZah^ ps
YhZZXZaZd^ pub
hXaaZaaaY^ public
ZYlXYZaaY^ pull
fYaaZaaaY^ purchase
gYaaZZaaY^ purchased
fYaaZaaaY^ pure
kZTVlUVWg^ put
ZYZfaaZaZ^ q
rTeZVYaaU^ qua
egdcaWYZS^ quan
bfZZYaaaY^ quarterly
gVZaafZZW^ quat
cfYYXXZiX^ quay
lVaaXZbbX^ que
hWWZaaWce^ quen
mWZbXWbbY^ quet
XXYYZdYge^ quit
kYZaYZZZY^ quolo
faVgaXdZU^ quy
iWaZZZaaY^ quyen
hXaZYZbaZ^ r
ccYZXYYZh^ ra
dfaaWYaaY^ raffle
eWZZYYaZh^ rain
XgZZYYaac^ rained
WfZYZZZaf^ ram
bbYZXYZZh^ ran
cXccVWfZd^ rang
YYZYYZaaj^ rank
gbYecYZZU^ rau
WdgXWYYZg^ read
hXaaYZbbX^ reading
idXZXZaaX^ received
ZZjZZZYZZ^ recent
YgZaZaaaX^ recieved
jXYbZYbZY^ record
agZaYZaaY^ recycling
hdaYXYaaY^ red
XgeYYZaaY^ referral
ZlZbXXbaW^ refund
jZaaXZaYY^ refunded
iYZZYabaY^ rego
jVZaZZaZZ^ reimbursed
jVabZZaaW^ rem
WXZaZZYam^ remind
UXXaXuaXY^ remove
YaZaiZZZY^ rename
gXabZaabX^ renewed
icVabYYYb^ rent
WhZaYaabZ^ rental
YgZaZZbbY^ rented
jVZaZaabX^ repaid
iWZaXaabY^ repaired
fWfYYbaaY^ repairs
WYabhZaZY^ replace
ZYYlYaYaY^ report
YgZaZaaaY^ retreat
cXZaZZagZ^ return
iaZaWcaYX^ returned
fWZZYZaad^ rice
fWZabcaZX^ ring
fXaaZaaaY^ rings
fXaaZaaaY^ road
eaXXcXZZf^ room
gWYdcYaaY^ roses
hXZZYYZZd^ rot
WiZfYZaZY^ royalties
gYZZeZYZY^ rrsp
ifZYWYaaV^ rua
lUaaXZaaY^ ruou
ajXYUeYfW^ rut
hdYaaYaaV^ sac
nTgbXXZaU^ sach
fcaaYYaZX^ safety
YZZZpYYYX^ sai
kXaaYZZaY^ salad
UnXXcWZZc^ salary
YgZZZaaaZ^ salery
XjYZZabbY^ sales
XiaZYZaZY^ sallary
XoZZYZZZX^ salry
cdWYXYZZi^ sam
gUaZdcabW^ san
gfeZRWXac^ sang
VVedXXlXc^ sao
STYdVXZgq^ sap
agYZcZabW^ saturday
cWXhYYYYg^ sau
jXZaZabaW^ save
hWXeYaZZb^ saved
aWaZZaZah^ saving
WXZZYYaZn^ saw
XjaaYaaZY^ scholarship
beXdTcZaa^ school
jWaaYZaaY^ scooter
XeYZXjZcW^ scrap
gYaaYaaaZ^ screws
eYZZZZgZY^ sd
YZkYZZZaY^ search
gXXYXZaaf^ season
deXWgdZYU^ second
WXlXcXWXg^ see
fYaZZZaaZ^ seeds
gXabYZabY^ self
dUeXXYXZk^ send
oSYZVXaae^ sent
XkVWWbZZh^ sep
gWaaXaaaZ^ service
ZTXXjXXZm^ set
jUaaZaaaZ^ settled
WgaaZaaZY^ settlement
hXaaYabbY^ shampoo
fWZZZZZae^ share
WZYZYdZZk^ she
cYXXgYZad^ shift
idXYTXZae^ ship
nVZaWYbaX^ shoes
XlZZXYabX^ shop
XXYfYaabf^ shopping
VZWYhXcYh^ should
QdldcWcZT^ show
gXaaYYbbZ^ shower
WgZZYZZZd^ sick
XeZgZZaZY^ side
iWZaWZaac^ sieu
lZZaXYaaW^ sim
ebYXWXZYk^ sinh
kXZaYZaaY^ sip
fZZacYaZX^ sis
gXZaYabbY^ sitter
gWZaXZaYf^ size
jXZaYZaaZ^ skin
hXYZXXYkY^ skip
gXZZaaabY^ sky
iWaaZZaaZ^ slime
hWaaZZbbY^ slipped
gXaaZaaaX^ smoke
gXaZYZaab^ snacks
hXaaYabaX^ snow
aXalVWaWf^ so
XiaZYZaaZ^ social
hXaaWZaac^ socks
jYaaWaZaY^ software
bgZZYZaZY^ solar
VqaZXYbbT^ sold
gZaaYZaaZ^ soldering
XgZZYZZgX^ some
UbZaYYcai^ someone
gbZZeYZZU^ son
YYYYYZgZg^ song
UVYYhcYcf^ sorry
jXZaXZbaX^ spa
XZekZYYZX^ spending
kVUhYYaaX^ spent
hVaaZZbaY^ sponsored
bgZZdYYZX^ spotify
hYaaZZaaY^ squeegee
jWZaYZaaY^ staff
XeZZYYZZg^ stage
gafXXZaaX^ stall
hWaaYZbbY^ stamps
YZYZZYYgf^ start
agaZYaaZY^ state
dYYjZaYYX^ stats
gWaaYZbbY^ steak
YYZZZaaah^ still
YiZZZZaaZ^ stipend
hbZaYZaZY^ stokvel
WXXWXXXqg^ stop
XcYaYhaZZ^ strike
iXaaYZaaY^ strings
iVZaYZaaa^ studio
cZiZXZZaY^ stuff
eYWZpVcYU^ sua
hXZaZZZaZ^ subscription
fXaaZaaaY^ subway
fWaabaaaY^ suit
ZZWlYaZaY^ sum
ZaXkZaYZY^ summary
faZZZabbY^ summer
YiYZdYaaW^ sunday
hYaaYaaaY^ swimming
XYYZeZYZi^ switch
XgaaZaaaY^ syndicate
eZciYaaXT^ t
dcWXdXXXh^ ta
bTaaXaaai^ table
WYaagYfZY^ tach
ecYYWXYZg^ tai
VUXYesZYW^ take
hXaZaZaaX^ takeaway
cgXZYXYhW^ tam
gZYXiWZZY^ tang
hYaaYaaaY^ tank
lWZYXXaad^ tap
eafWWWVWl^ tat
eVaZWYaag^ tau
VkaaYZZbY^ taught
ZlYZWZaaZ^ tax
oTXfaXaaU^ taxi
ZVYYXdYgh^ tay
gXaZcZaaX^ tea
XdYgZaZaZ^ teaching
WgaaZZaba^ team
YYWXaZeZj^ tell
gYaaZZaaY^ temple
ZfXZXZaae^ tenant
fXaaZZaaY^ tent
iXaaXaaaY^ tesco
ZaWeXYYYk^ tet
gWZadZZaY^ textbook
hXaaZZZaY^ tha
hbZaXZaaX^ thai
iYbZZZbZX^ than
VgdhUZWZc^ thang
hiZZWWabU^ thanh
eXZYYZZYi^ thank
bYZYYYZXl^ thanks
TaVXojXTd^ that
dUXXgYXdf^ thats
bYXYjUYXi^ thay
cYWVjdWVf^ the
hXZaYabbY^ theatre
phSVcWZUZ^ them
fXZaZdaaX^ therapist
hYZabZaaW^ therapy
YYZbYZZbi^ there
WeWXZZYZm^ they
XfYfYZZaY^ thg
feXXVYWYj^ thi
eWaZgYabW^ thieu
bgYaYZaaY^ thim
WXaaYYZZl^ thinking
hUbgZadYT^ this
gTaZWYbah^ thit
eaYaZWXYi^ tho
YYYZYZYoY^ thoat
TYWWYaWse^ thoi
YcWngZVYU^ thong
hWaZYaaaZ^ thread
YZZZZjaZZ^ throw
YiciVYbYT^ thu
fbZYeVZZb^ thua
kTZZeZZZY^ thuc
qQYWbcZaX^ thue
ZYZZXYZpW^ thui
hWaaYbaaY^ thung
mQaXcYaba^ thuoc
XlXVfXaZa^ thuong
XYXfYYZah^ ti
YhaaYZaaY^ tia
YeYZWbaZg^ ticket
dVYdfaaaX^ tiec
diXeXYaaT^ tiem
hdahcXVYQ^ tien
bUZdXaaag^ tiet
fYWjYZYbW^ tieu
XjZaYZabY^ tiktok
WhZZcaabW^ till
TdrWUaWYe^ tim
eWZafZZaY^ tims
bZVoZVVYd^ tinh
ehaeYUXYZ^ tip
bgfdbZWXS^ tips
YZZYZZZZk^ tks
heYZVYfaV^ to
WVZbZZabj^ toan
eeUYYdZaZ^ today
hXhYXZZaW^ todays
gXaaaZaaY^ toilet
hYaaYZaZY^ toll
hXaaZZbaY^ tolls
XeacXXWXi^ tom
fXaaYaaaZ^ tomato
ZZZZZaZfa^ tomorrow
lWXhXZYaT^ ton
haTsUaWaT^ tong
chXYVZZZe^ took
hdZZYXaaX^ tooth
dXdhXYYZX^ top
iWZaYabbY^ topped
eXZZYZZZg^ torque
hVToaZXaV^ total
hWaaZZaaX^ towels
jXZaXabaY^ toys
vNcWZaYaV^ tra
iYaaYZaaY^ track
fYZZYZZZe^ traffic
hdaaXYbbV^ trai
gWZZYXaZg^ train
gXaadZaZX^ trainers
lVZYWZaad^ tram
ZajZZZZZY^ transactions
lUZaXaabX^ transferred
XYYYZZYam^ translate
gYcZXaaZY^ trich
hXaaYaabX^ triet
ffWVUXhhT^ tro
UaYWfYYZn^ troi
WcaeWXYZj^ trong
fWYfeYYaX^ tru
oXYZXZbbW^ trua
bZYYcZYZf^ truc
iXaaZZaaY^ trun
akccZVYXW^ trung
gWabZYbbZ^ truyen
dTdecVTiZ^ tu
ScajVXWZk^ tuan
gXXeXYZad^ tuition
XgaaZaaaY^ tuned
WYYXhXWYn^ turn
YbZZYZaag^ turned
WgaaZaabZ^ tutored
WjZZYaaaY^ tutoring
hXaaXcaaY^ tv
ieXZTaYZb^ two
XXXjYZYZg^ ty
XXbblZaYX^ typo
VVVbjVadi^ ua
hbdYYZaaU^ uber
cXZYYZZgd^ ugh
cbWbacWWg^ um
gYaaZZaaY^ umbrella
WhaaZaaaX^ uncle
YYXZXpXcX^ undo
YgaaYaaaZ^ unemployment
ggYbVXaaV^ ung
hbZaYZaZZ^ union
XgZZXZaae^ unit
XgaaZaaaY^ universal
XXYaXZYZm^ uoc
fVXYXYbbh^ uong
TWZalYZYf^ update
iXaaYZaaY^ usb
hWZZYXaad^ used
jfZYXWaaW^ va
ZhaaXaaaX^ vai
ZfYdXZaaY^ valentines
eYXYVXabj^ van
eUZZWYZZn^ vang
gYaaYZaaZ^ vape
amcWYZVXb^ vay
kXWcfUYWc^ ve
gYaaZaaaY^ vegetables
gYZeXZZZX^ venue
ZZaZZZZZh^ version
bgYYWWkYX^ vi
dVgdeXYZW^ vien
fVZaYdaaY^ vieng
VfYYWXhZg^ viet
kWZbYZaaW^ visa
kXZaXZbbX^ vitamin
gXaaYabbY^ vitamins
ejWdXVXXd^ vo
iYaZZZZaY^ voi
jWZZYgZZW^ vong
ZWaahZabY^ vot
dhWYZeYZV^ vua
XhZZYZbaZ^ wage
ZhbXfVXYb^ wages
WYZZaXcnW^ wait
XYaZZZbbg^ waited
XVZaZZaZm^ waiting
XYZZYZaaj^ wake
WgaaYaaaa^ walked
YZZYYabai^ want
XYZZZZaai^ warn
dXfebXXZV^ was
VlZaYZaaX^ washed
iWaaZZaaX^ washing
iXaaYZaaY^ watch
kWaZWabaY^ water
fYVWXdZZj^ we
ZgcbXWZZb^ wedding
deXiXYYZV^ weekly
hUaZYZabd^ went
gWaaZaaaZ^ western
WSihTVjWe^ what
TVehVWgXh^ whats
ZbjWaYYZb^ when
YYbfYXkYU^ where
hWaacZaaX^ whey
XWhcWXeZc^ which
WVhdYYWZi^ who
hZYYYeZaW^ why
fZZaZaabY^ wifes
jWYYXeZaa^ wifi
hXaaZYbaY^ window
fWaZWYaag^ wine
fWXZfZaaY^ winmart
bgYYYabbX^ winter
aZXZZjaZZ^ wipe
YXZZYaaaj^ wish
ZnaZXYbaU^ won
gXaaYaaaZ^ wood
dfZaXYabW^ work
adZZYYZYg^ wow
gWeZYYaaY^ wreath
iXZaWZYYe^ write
YYZZlfXWX^ wrong
iWZZYfaZX^ x
eYWiXXhYV^ xai
ZhaZcYZaW^ xam
iQXiaVaZf^ xang
kWXaVWYYj^ xe
bYnaYVbYX^ xem
hWaaZZabZ^ xet
gZZZdZZaW^ xi
cfYYYZYZd^ xo
aRSXUygbW^ xoa
jVaaYaaaY^ xoai
mYZaVZaaW^ xoi
cgaaXZaaX^ xong
WgWZYYeZe^ xuat
XgeYadYYV^ xuong
VWZahYcXh^ y
dYYiYaZaX^ year
bYYiaZYaX^ yearly
YZaaZZZYi^ yep
YZZaYZZZj^ yes
eahYSdWYb^ yesterday
YZabYZYZj^ yeu
iXaaYZbaY^ yoga
XWVWhcbWk^ you
YZZYZZYYm^ youre
hXaaYZaaY^ zoo
jYZaYZaZY^ zorblax
cdUWcYbZfa
hbXXXaXZea #
dfaWgUWVfa $
UYXchZdbZa .
YdZZiWYXba @alcohol and going out
YacccafYSa @asking
YZbZgZdZXa @bills phone and internet
cZXbYZYZha @car fuel and parts
YceWeYdcUa @correcting
faWXVcgVea @deleting
gZZZbXZZba @drinks
fdYXZXfYXa @electronics
ZbYYZYYhca @family
ZiYdVXaZba @friends and flatmates
fbWWacZZba @games music and films
beXXUXedda @health and units
YfZZXdcaXa @hobbies and garden
dbcWbcVXda @household things
bXaaZZZafa @medicine and doctors
WgaaYZZaca @people one pays
dbZZYXZZga @pets
UhYYcYdfUa @refunds and paybacks
fbXYabYZca @religion and donations
faZYXYZafa @rent and housing
YgZaYaabXa @repairs and services
hZYaYZdaXa @selling and takings
cZSecVYdga @times and dates
gWWXbaaYea @travel
ddWXVdgYaa @wages and income
XXYYYcgaga @wishing and planning
YhYZbZZaZa @work done for others
gXaaYaabZa beggar
hTYbZbZZca bike
iXZaWZYada bit
bgaaZZZbVa bonus
ZZZYZafaba budget
gYaaYZaaZa cab
VZaaZYabja car
gaYZbXaaYa card
aZfWdaaZYa category
hVaacZaaYa charger
gWaaXYabda coffee
gUZZccaaYa concert
bUZabeZZca course
gYZaZZdaXa customer
cgWZbXcYYa day
ZYaaZZaZga dog
gWYYdcZZZa donation
fTaZdZaaba dress
ZaaaYiZYYa duplicate
jWbbYabZVa fine
ThZYcdcZXa gift
XdYZZaZaga good
fWYbbZZaba haircut
ZiYZcZZaWa head
eTYcbcZZba hotel
XdaZYZaZfa kid
hWdXacZZWa lamp
XXaZXZeaha limit
ZYdXZZgbXa list
XfaZZacaYa loan
XYaaYZZaia lot
ZZaZXZZjYa ma
fVZaWcZaca magazine
gVXdUZXaia month
iWaZbZaaYa museum
YZaafYbbYa necessity
deZZWXXZfa new
VXbbmZaYYa nham
ZeZYfZaaWa night
ZaZfaaYbYa normal
cZeXceYYUa pan
UhXZZceaYa payment
WgZZYYhaYa photo
aaZZaZfaZa pic
ZdZZfYYZaa pound
fZZZcYZZZa present
WiYZaafZWa refund
ZYYaZaZbga reminder
ZaaZZZYaga robot
fXaZYeZaYa roll
gaaaXaaaXa side
UgZZYZZafa table
gWYZZcZZba taxi
ZabaYXZiZa thoi
iTZZWYebca tip
VhZaZaabZa translation
fUZZccZZaa watch
YhZaYaabYa wedding
YZbbYhZaYa xoa
WWZdXaZaja year
XYaaiaZZYa zero
YZZZZZZlYabor*
YZZZZZZlYabort
ZZZZZZZjZabort .
XdVWVbafjabou*
XdWVVcbeiabout
dcYYYYZZfabout $
YYaaYbZgbabout it
aWZaXeZYgabout the
WejZWZZZYabov*
WejZXYaZYabove
YXkaYZaaYabove $
XhZZZbaaXacc
XgaaZZaaYacc @games music and films
ibYZYaZaWacca
fcZaYZaaXacce*
bdZZWYaZhacco*
bgbVUZZZhaccount
fdWXWVcafaccount .
fYaaZaaaYaccountant $
fYYaeYbZWacti*
gWZcYaabYacting
aYZZfZcaYactive
SXXdlcXiUactu*
SYXdjcXiUactually
YYbakZaXYactually $
YYaagZaZZactually .
aaaaXZZhYactually no
ZgYYcYfYWad
daUZYWfhXadd
jiWWgVZZSadd $
YaaZYZdgXadd .
gYaaZaZaYadd @alcohol and going out
iWYYYYgaXadd @giving money
WhYYWYfacadd @receiving money
aYXkYYcaXadd @repairs and services
aZgWZaXfXadd @times and dates
YiYYWYgaXadd @wages and income
fWYYbYgYbadd a
gWaZYacbYadd an
gYaaYZaaZadd expense
XhYYWafaYadd income
YZZZZYciXadd it
XaZYZYdXjadd my
ZZYZaafaZadd something
ZaaaZYZhYadd that
bZdXaeadVadd the
YZXkYYdaXadd up
XcgXciWXWadde*
XdgXbiWXWadded
ZYeXdgXXZadded .
aZZaZgaZZadded it
YeZZXYZagaddr*
ZXaaYaaagaddress
gXaaZaaaYadob*
hXaaZZZaYadobe
fYaaZZZaYadobe $
lVWgdeWXSads
jXaZYZaaZads $
YYZfdZZaYads @asking
iWabYaabXadul*
hXabYaabXadults
gXaaZaabXadults #
XgaaZaaaZadvance from
dbZYWYZZiae
afZaXcaZYaff
YZXfYZWbjaffo*
YZXeYZWbjafford
ZaZZZaYbfafford a
ceReacXabafte*
adSeacXcbafter
iWaZYZbaYafter $
XcZXYfZeXafter all
YYZYZeaafafter midnight
XiaZXabbXafter tax
ffXXXcZZYafternoon
agZZZZabYafternoon $
ffYZYZaaVafternoon .
eZVebXVZhagai*
faZTdYVaiagain
jbZYfXaZSagain $
ecYUZYWbhagain .
XYaZZZabhagain @feelings and greetings
YZWkZZabXagainst
YZXhZaabYagainst @times and dates
gZZaYaaaYagent $
ecUYYbcYbago
bcVZZbcYdago .
dWYcdZYiUah
YTldVbZVfai
cXbgYYXYdai .
ZaWiaZXZaai no
ZaiWaZZbWai tra
kWZaXZaaYaid
iaYZYcZZXair
dbfYcZYZVairb*
cfZabYZZWairp*
dfZabYZaWairport
fXZaZaabYairport .
WgaacZZaXairport run
fbZZYZaaYairt*
XWZZWZZZpalar*
XWZZWZZZoalarm
bXaaYZaZgalarm $
YYZaYaabgalarm for
WXaaYaaalalarm set
dVaagaZbWalbum #
jWaZZaaaYaldi
XbZaZZaagaler*
XaZaZZaagalert
faaaYaZZZalimony $
VYmfXdSYZall
fYYYYZaadall #
adgZYYaaXall $
cZhZWdWeUall .
ZZgWZdZZZall @asking
XXgZYfaYZall @deleting
aZfXYeZaYall @giving money
ZYgZaaaaZall @rent and housing
ZgVgWXYYgall @times and dates
YZfdZZZaYall @transport
YXbgYeYZYall @wages and income
XfYYYYaagall day
WhaaZYabZall gone
hVZhcYXZVall in
aYfYaaabZall money
VahfbWWXcall my
YbgZdfYXUall of
ZZgYZabbZall repairs
ZZhbVeWbYall the
aYWfbaZbaall together
bcZZYYZZfalle*
cedaUXWbcallo*
gXcbYZZaXallotment
gXZZZabbZallotment rent
ZYZYZaYdgallowed
ZYZYZZYegallowed to
VYYaYZaalalmo*
UYZaYZaalalmost
VYZaYZabkalmost bought
ffWXbWYXfalo
YXZYZbZajalo co
ZcdYUgabYalre*
YcdYUgacYalready
WgdcYXYZbalready .
gaVYZdbXbalso
gXbaYZaaYalso @household things
XgaaZZabZalso @receiving money
YfeZXZaaYaltered
eeWeXeXZUalto*
eeWeXeXZUaltogether
egXdYYZbWaltogether .
dWZXYaYaiam #
hbZZXabbVam $
caSZYebZeam .
ZaafaaZZYam @pets
YZYaaaZbham bao
YaZhaaZaYam hay
WXXibZcYbam i
acdbcdYYVamaz*
acdbcdYYVamazon
faZZYdZZYamma
VVgXkXdaYamou*
WXdXjYeaVamount
jVYZYgYZXampl*
XgaaZaaaZamy @giving money
ejYYcWZaUan $
ccbWVXYajan .
YZYgZadbXan @asking
jcYaUZZaaan @meals and snacks
YhZZbZZbXan @receiving money
eZYXfXfZXan @refunds and paybacks
gXaaaaZaYan @subscriptions
aeWWadYZfan @times and dates
ZfaZZaabYan @tools and materials
ZgZZZZabYan @weather and sport results
gXabaaZaYan app
jYaYXaabYan ban
WibaYZbbXan banh
kWbZXYbbXan bun
iWaZZabbXan ca
lUaaWaabXan cho
eYWVYYZZlan com
kUaZYYabban cuoi
hXaaYZbbYan dam
WeaZYaZafan dc
XgZZZZeaXan duoc
YZZXaZiaZan example
eXYXfYfZXan expense
YWbagabbYan hai
ZYYhaaZbZan het
dbYYbXYZgan hour
gWZdYcZaXan kem
jXabWZbaXan lau
cXYXZZabgan may
gWYYWYbagan mi
WehdYYYZXan ngoai
lWZaWYbbXan pho
afaZZZZbYan tet
ZgWgYZabXan thang
kTYZfhZYSan toi
gXbaXbbbXan tom
WjZZYYabZan ui
eVYYceZaban umbrella
XTfggXXYcan uong
lUZYdaZaWan voi
iccYXYYaXana
gdaZVbaXaand
dZiYVWYYgand #
dbWXYgZZcand $
hWaaYZbbYand @alcohol and going out
gaaaXZaaXand @baby things
iWaaZZabYand @bills phone and internet
jWaaXYbbXand @drinks
cUZaddZaband @household things
ebZZadaaVand @meals and snacks
diXYXeaaUand @receiving money
gXXeWaZYcand @refunds and paybacks
gWaaZZabYand @sports
addfYbXZVand @times and dates
dfZZXYaaYand @tools and materials
WXZZYZfahand @weather and sport results
ffYYYadaSand a
kVaaYZaaXand back
fYaaZZaaYand bread
fXaaZZbbYand cake
gYaaYYbbXand coffee
VdaadcaaYand dinner
WiZZYeZaWand gave
ciXYXdaaUand got
fZXbbbWYcand i
aaaaYZZZgand im
hVZYaZebXand me
fZcZYZZaYand new
gbYaXXaaband one
XfaaZZaaZand salary
XgZZZaaaaand she
hXaZaaabWand spent
XYaaaaaagand sunny
dfZZObcacanh
afaaZaZbWanh #
jiZYRYXZcanh $
WUbcWccfdanh .
VhaZZabaZanh dua
XdZYaZjZVanh duoc
fdZYXWYYhanh em
YfZaYdZaYanh hai
lVZbZZbbUanh mua
YfXcYXZafanh nam
gUYZYhXYcanh the
XgaaZaabXanh trai
YiZbYZaaWanh tu
nRaaZZbaXanh vua
eccaZUXXeanna
faYZWYZZganna $
ZiZZZZabXanna @giving money
gXZaaaaaYanna borrowed
gXaaYZbbYanni*
gXaaZZbbYanniversary
caWVeZcgWanother
ZZZZYZbhYanother time
XdYYXZdZgansw*
XcYYYZdZhanswer
YYZZYZeZhanswer .
iVZZYYaacanti*
WWhYWbbdcany
XeXXWfWgcanym*
WeXXWeXgdanymore
XaXXWfXheanymore .
WWjcVYYhYanyt*
WWjcVaYhYanything
ZZWcZYXgdanything .
aYhZaaZaYanything from
ZZhXabaaYanything over
ZfaaZYabYanyway
afaaYYabYanyway .
ZeZZVXaagao #
hYVXbdXXfao $
ejZYWdZaTao .
XZfbaaabWao bao
fWZaYdabYao blouse
YfZaaaaaYao cho
fdYZcbZZUao dai
fXXZZdYZeao khoac
fWaacYabXao len
gcdYWXaaXao mua
gWaaYdaaXao phao
jVabYZbbWao sale
gXZgXYYbWao so
fUYYeYZZfap
XYaZZaaagap #
aXZaYaaagap $
fXaabaaaWap suat
YfYYZZfaXapar*
bfZaYYaaYapiece
WYWUVXkdjapp
lXaaZZYaWapp $
ZZXYcVchaapp .
YYYZaZhYeapp co
YZZZYalaVapp nay
gWaaYabbYapples
hWaaZabbYapples $
XWZaZabbhappo*
WWZaZabbiappointment
gdYZWXZZeappr*
WYYaYabbjappt
VYYaYabbjappt @times and dates
YZYaZaabgappt tues
UXfgccVWcapri*
UXfgcbWXcapril
WagebdXXYapril .
aZXgYaabZapril to
gbYYXeZZXapro*
fYaaZZabZapron $
gXaaYdaZYaprons
fbaaYZaaYaqua*
gbaaYZaaYaquarium
YVYZabcXlare
WYYZcZZbjare $
YZXWYYbZnare you
XZaaYaaafarou*
XZaaYaabfaround
acWXWdZaiarri*
XiZZZabbYarrived $
WhaaaZabYarrived .
XXZaZZbbharrives
afXdYYaaYart
WfXdaaaaYart @school and books
hXZZXZZZdarti*
UcXRiXfddas
aZZZhYbaYas @giving money
ZXcXeYgZZas @wages and income
WcdYXYcYgas a
aaaaXaZhYas it
XbYaeZfZWas well
hXZZXZZacasid*
gYZZXaaabaside
dVXXXXggcask
YZZXZZgZeask for
ZaaZaZYhYask my
abYZaafZXask you
UUYYdYYflaske*
UUYYdYYfmasked
XWZZYaaalasked me
WVZcXZYekaski*
WVZbXZZdkasking
XWaZZaaalasking $
hXZZYZZacasse*
hXZZYZZacassessment
iWYZYZeaXassi*
gWYZYaeaYassistant
iXZZYaaaZasso*
jXZZYZaaZassociation
cgZZVXYWiat
YgUVWbXZnat #
dYYfaaZaXat .
XgbaZaaaYat @correcting
YYgWYZYahat @places
YccbWWfYcat @times and dates
cVYcZZYahat @work done for others
VjaaXZaabat a
dXZZYZZZgat half
XgbaYaaaXat no
WcZYZZaaiat number
aaYZaahaXat once
XfdYZaaaXat school
YXaaXZbbiat that
fiYaYWXaYat the
dVZZZZZahat work
hZYdXaaZXate
faaZYYbaZate my
gbZZYZaaYatla*
gbZZYZaaYatlas
hbZaXZaZYatm
jWaaYZaaZatm $
gXaaZZaaaatm fee
aZZZaZfaZattach
fZaaYZaaXauct*
gZaaYZaaXauction
ZZdYXbYYhaud
iVcYYYZZcaudi*
ZYhfZXXYbaugu*
aXhfYXXYbaugust
WVifZXYZdaugust .
iVYZeYfYWauto
kYaaXZZZYauto $
fXXYeYgZWauto*
YYXoZaXbWaver*
YZWnaaXbWaverage
ZaYfZaZaZavg
YYZZYZZZjawak*
YYZZYZZZjawake
YYZZYZZZjawake .
gTZdUkWYbaway
cVdXXfYYfaway .
YZZZYiabYaway the
hYZZYeZZXaws
WWgXgbUgZay
ZZgZYYZeYay .
YajaZZZaXay nhi
aabUYcXbgb
iUeZXcaaVb $
YXdafZaaXb .
heZZUXaabba $
dUYbfaYYeba .
hWaaZZZbYba ba
gZYZccZYXba ban
VjaaYabbXba cho
gaYZVbZacba chu
ZbaacfZWXba cu
VZaahabbZba dua
XgabZaZaXba duoc
gXaaYZbbZba gac
VhaaZZaaZba li
dgaaWZaaWba ma
ahYdWYYabba me
bVZagadaWba muon
XYeZXYYbiba nghe
gdYYVYdfUba noi
VgdZbYaaYba tam
WhaaYdaaWba thin
YgeZXcZaWba tra
XXZYZaZZlba tram
bacbZVWddbaby
biWcaYYYYbaby*
WjZaYaabXbabysat
XgaaZaaaYbabysat for
hYYYbZZZcbabysitter
fWaaXZaZebabysitter $
gXZaZabbXbabysitter on
ViYecZZaWbabysitting
XeZaZebVabac
ZXaagYZYdbac ghi
WbeYXZZbhbac si
cVZafdYaYbac xe
jWdaXZZZYbach
iWdaYZZaYbach hoa
ceXWVbZdcback
ggZZVWaZaback $
cdYVYcYccback .
UjYZcXaacback from
VhZaYYaZeback on
YZZZZdZfYback out
ZYaaZgaaYback take
cgXaVYaacback the
XcecacWcVback to
cfXXbbeZUback*
hXaaZZaaZbackground @asking
hXaaZZaaZbackground check
gYaaZaaaZbackpack
iXaZYbaaXbaco*
gXaaYbaaYbacon
YZVffXXdcbad
ZaYhZaYaYbad @asking
ZaYgZaZaZbad was
fYaaZaaaYbadg*
gYaaZaaaYbadge
fZYbbXYYcbag
hUaaXZabcbag $
hYaaYaaaYbage*
gYaaYaaaXbagel
hYaaYaaaXbagel $
haYYbaYYYbags
mTaaaYaaWbags $
bYZZgYgYVbaht
dhUaYdVXdbai
ggYXZeYYUbai $
bgZaYZZaYbai @times and dates
YgaZaaabXbai duoc
dZZZYYXagbai tap
gVaacZaaXbai xe
afaaYZaaYbake*
bgWiYXWYZbala*
ZiWjZXWYZbalance
ZYYkaaYZYbalance .
faZZeZZZWbale*
kZYZWeZZWball*
gWaaYcaaYballoons
gXaaZZabYballoons $
lVZZXdZaXballs
jVaaYZaaYballs $
WTUUdcklXbam
ZZZZeagZWbam @asking
aZZZZahYYbam cho
ZaZZaZhYZbam dau
YjZZYYaYbban
VjXXgXYeWban #
befVUVXYlban $
dUVYaccahban .
VfcZWWfeYban @asking
VjZaWeaaXban @car fuel and parts
VjZdYZZaWban @clothes and shoes
UiaZXYcacban @family
WlceVcZZUban @groceries
YicXXYZZcban @times and dates
WiaZZZabYban acc
VhaaaaaaZban ao
SkceXYZbWban banh
XcYZgZYZcban bao
WfYfYXZeYban bo
ajYdVYabVban ca
VpaaYXabVban cai
WiZaYabbXban cap
YfcWUebYbban cho
WdYXWYcYmban co
TiaZXYdadban con
UfaaXYdadban cung
VkgYXZaaVban dc
WgaaaZaaYban dien
XjbaZYaaWban do
WhaZZaabXban dong
RkejYZYbQban duoc
WgZaXfaaXban ga
hWaZXaabbban gia
VkZaZaZbXban ha
WgaZZaabZban hai
TeZZcXidVban hang
VjaaYaabXban heo
VmaYZaabWban het
ZgZaZZabXban hoa
jXaaZYabWban hoc
iUbaYaaaXban iphone
ZeZZYYhZXban khong
gWYXXZXakban la
dhZYYZaaWban lai
YcXZZZjZXban lam
YbXXhXaaeban le
WiZYbZdZWban lua
UkcXZYXYfban may
fWbaZZababan minh
WhaaaaabXban mo
mTaaZaaaVban muon
cgaaXYbaWban nha
hXaaZaZbXban nhac
YiaaXaZbXban o
fTcbbbVcZban oi
XgaZZaabZban phan
hZZYZXXYeban phim
kVaaYZbbYban pho
dhYZWZabWban rau
UjaaZZabXban sach
aYXZZZXZlban ten
fWadYdYZXban than
WkZZbeZYTban tra
UiaaZcaaXban trai
jUcWfYZaXban tru
VhZaXeaZXban trung
ViaaZaabWban vang
UiZZXZaaeban vo
SjZZYYaafban xe
XhcZYZaaXban xoi
hWaaXZaabbana*
gYaaZaabXbananas $
hXaaZZbbZband $
iXZZeZZZXband*
gUYWdUhZdbang
XbYYjZeaVbang $
kbZYWaYaYbang .
VYXcXaXambang @asking
XZYXYZgZfbang @times and dates
YaZXYbYakbang bao
YaZaZaiZWbang giong
fXaaZaaaZbang keo
hVaZXaYZfbang lai
WYYXZaZblbang may
iZXYdZaaWbang the
aaZbZagZXbang tieng
aafacZXZYbang yen
iUaZdYaaXbanh $
XfZZYYaaebanh .
gXaZeYaZXbanh bao
kWbbXYaaXbanh can
jWbaXZabXbanh canh
gXaaYZaaabanh cuon
gXaaYZaaZbanh da
dbZZThaaZbanh kem
jWaaYZbbXbanh tet
jYaZXXbbZbanh trung
bVaahZbaYbanh xeo
XhZUbZYagbank
XkZaXZabXbank $
ZgXYWXfZdbank .
jTZadYaaYbank fee
WgZaZaabYbank gave
YhaaYZaaYbank*
ZaZhXYZYdbao
fcZXZXaaabao $
fWaXeXYZebao .
UbSnXYfYbbao cao
iWZYfYbZXbao duong
XWiWZZYahbao gio
iWaaZZbbXbao ho
WWaYZaabkbao khi
TVbkYZaafbao nhieu
acYXfXYacbao tang
YfaaaYbbXbao tho
WYZYdZZaibao thuc
UbeiYYZbWbao tien
hVZYZeaaYbao tri
bhbZVZbbWbao ve
idYZXXZaZbap
ffZZYYaaWbap $
dgYYZXaZbbar
fYaaYZbaZbarber $
bfaaYYaZYbarr*
hXaaYZaaYbask*
gXabZZaaZbasket
fcZaXYaaYbass
hWYTYagWfbat
iXaaXZabYbat $
YXaaZaYZjbat @benefits and allowances
cWZZZZYZibat che
ZZYYZajZYbat dau
gYabXYabZbat pho
kWaaYZaaXbath
gXaaZaaaYbath @household things
fYaaZaaaYbath towels
gZXXcbXXebatt*
hTZaeYZZabatteries
hZaaYZZbXbatteries .
ddXXbZXXgbattery
hdabXYaZWbattery $
XWaZYaaakbattery left
kZYZaZZaWbau
cdZXWYaagbay #
bWYYhXZZfbay .
ZZYiZZZaYbay @asking
YYWbXXfgbbay gio
hWZZXfbaXbay mau
ZaaaagZZYbay xoa
dWVlcXZZWbc
YZXiZZaaYbc thang
dgZaXYaaXbday
cbWXhbVYdbe
bVWYjVbYjbe $
bYZZXfaZbbe @feelings and greetings
ZZZafZaaYbe dated
WXaaZZZalbe nang
iVaaYaabYbe phu
XXYaXgZagbe there
gXaYXYaYgbe tong
ZaYafZZaZbe under
gWaZWYaafbean*
gWaZXYaafbeans
gYaaYZaaYbeans $
jYYYdZYZZbeca*
kZYYbZYZYbecause
fZZaZaaaYbecause @asking
fZZaYaaaYbecause i
XgaaZaaaZbech*
YgZaZaaaZbechstein
caZZYYZZgbed
cgaaXZaaXbedr*
gXZZfZZZXbeds*
gYaZZZabYbee
iWaaYaabYbeef
bWdWhaWWfbeen
YZYajZZZabeen $
YXZZZaaagbeen @selling and takings
XcfYZaaaZbeen @wages and income
YXZZZaabhbeen sold
iZXbZaXYbbeer
mVaaXYaZYbeer $
iVZYWdZZcbeer*
iVZYWdZZcbeers
hXaaYZabXbeers $
fYYfYZZaXbees
ZYcaaaWafbefo*
ZYabbaWagbefore
gXaaYaabZbegg*
gXaaYaabZbeggar
YfYXYYeYebegi*
YYZYZZfZfbegin
aYYaaYZahbeli*
cYZaZYZagbelieve
WWabaZabibelieve it
eYYYWZYdgbell
ZXXYkZYZdbelo*
YZYZlaZZXbelongs
ZaZZgaaZYbelongs to
YaZafZaaZbelongs under
hYaaZZaaYbelt
hXaaZZaaYbelt $
jYZYYXYacben $
UhZZXZbbeben @buying
VeYYXbZfcben @car fuel and parts
gZXeYZabWben @places
fXZZYfaZYben @times and dates
ZYYgZZeaXben nao
VffaYZabXben noi
aXaaYaaZibenc*
aXaaYaaZgbench
XYaaYaaZhbench #
YmZZXZaZXbene*
VjaaYaaaYbenefit
WjaaYaaaYbenefit $
aiZZYZZZYbenefits
WjaaYaaaYbenefits $
edfWaZWYYbenh
iUYafYaaXbenh $
YfhYXdYYWbens
dbXXbYXZhbeo
eeWecfWWTbep
gWaaYdaZYbep tu
fYaaZaabXberl*
gYaaZaabWberlin
ZeUgVWaYibest
XYYcYYdZibest .
aYXiaaZbYbest @times and dates
egaVUbdYYbet
iWZaZabbYbet on
ZbdgaVVWfbett*
aWaiWXXYgbetter
YYedXYYZfbetter .
fVgWVXhYbbetw*
fUgWVXhZbbetween
WYhZYZZaebetween #
iWYXcaaaYbhnt
fUbTdhYTgbi
bhaaWYbbWbi $
bYabYgbZYbi @insurance taxes and fees
fXfaZYZaXbi cuoi
fZVabdXWebi da
YYZaZeZYgbi huy
XZeZYXdYfbi mat
lVabXXbbXbi phat
kTaZhVZZWbi tru
YaZaZiaZYbi trung
fbdVafXWYbia
hZdYXeZZUbia $
YhYYWhZYabia .
gWabYZbaYbia hoi
hXaaZabaXbib
kVaaYabbWbich $
iaZZXdaZWbida
caXeTeXXgbien
bcXYTbkSibiet
XYZcYZWakbiet @asking
ZZaZZaYahbiet @wishing and planning
bfXlZYYXVbieu
RogYYYabWbieu $
VYVqYYaYcbieu do
fddYXWZYabig
hWeZYZaaXbig @buying
gYabYZaaYbig one
hWZaZaabYbig shop
WXdfVXbYibigg*
ZZYXWZeZjbigger
ZZZYXZcZibigger .
YYdfZZXZcbiggest
ZafZbaYaZbiggest expenses
gcYYWbZZcbike $
gVXbbZeZYbill
jYYYZcYZZbill $
aWYXWdfdcbill .
lUaaWZabXbill came
gXZfWZbbXbill for
gXZaYZababill is
YaaagZabYbill should
hWZZdZabWbill was
XYhbVWeXebill*
XXhdVWeYdbills
hXZaZaabXbills $
kXXdcbXVYbim
jaXYTeYXdbim $
dgWZUgYWcbin
hXabZXbZZbin $
XXZaYkaZZbin the
feXaabYbTbing*
feXaZcYbUbingo
iXaaYaaZYbingo $
hcahXYWVYbinh
gWYcYYababinh #
jfYWVXYWebinh $
gXaZYabbZbinh ac
fVaadaaaXbinh ga
mWbbXYbaVbinh gas
ZZZhZaabWbinh moi
bYZiZZZbWbinh mot
YYZgaaabXbinh quan
fYaaYZbaZbinh sua
gVaadZaaXbird
dfbYZZWXcbirt*
dfZWaaXXdbirthday
hWaaZZbbYbirthday $
cbbYWXZZgbirthday .
hWabYZabZbirthday card
XhYaZZbbXbirthday from
VkbYbYaaXbirthday money
XdcXaYZZfbiscuit
gXZaZabaZbiscuit $
haZaYYaaXbiscuits
ZgZYYbabYbisi
efYYVWYYibit
hYaaXabbXbit expensive
cYZaYZZZgbitc*
dZZaYZZZfbitcoin
cbYYWZgVebiết
cecbZZZZUbiếu
XZXlZaaZYbiểu
hYcaVXYYeblac*
hVcaWYZZeblack
iXaaZaaaXblack @clothes and shoes
kVaaZZaaXblad*
fYaaZaaaYblade
jWaaYZaaYblades
gXaaYaaaZblades $
iWZaYaaaZblan*
hXaaYaaaZblanks
gXaaZZaaZblea*
gXaaZZaaZbleach
XdYZYcYYibles*
XeYYYcYYhbless
ZYZaZYZYjbless you
YfYYcXZZfblock
WfZZYaaacblock #
aeYYWXZZjbloo*
afXYWYZZhblood
hXaaZZbaXblood @school and books
hXaaZZbbXblood test
gVZZXdaabblou*
gVZZWeaacblouse
cZZZZZZZfblow*
iXaaYZaaXblue*
ZbbbYgaYXbmt
abUqWYXZZbn
YYXmZaZbXbn .
YZXlZZZbXbn tien
ZYXiZaabXbnhi*
ZWVYVlXlYbo
cTYZUhaXkbo #
iVXXcjZWWbo $
abXXVaWpZbo .
YbaYWeZYgbo ban
bcYaXiZYXbo bot
WVZaXnZfXbo cai
SWZYYscZXbo chi
UlZaYabZYbo cho
WibaZXbaXbo chuyen
ZWXaWhYlWbo di
fbZYYXYfYbo do
YYZZZjbYYbo dong
WiaaZYbZZbo dua
YaZZaZaagbo duoc
TqbaYVbZXbo gui
jWbaZZbZWbo heo
YYZZZhbaabo het
hVaaYbbaXbo hoa
hXbaYYbaYbo kho
WXcbVnbWabo khoan
bgeYYXaZWbo me
bcaZYYaYfbo moi
iWbaZYbZYbo ong
YaZZbUYpWbo qua
kVYaWhbXWbo ra
ZVaZadaaebo rau
iWaaYZbaYbo thang
VYfXfeaZXbo thu
hYaaaYbZYbo thung
bWXWZccXkbo thuoc
eUYbXggYXbo tien
UgaaZXaZfbo tra
WgaeYYZaZbo tu
hXaadYaYZbo vao
WhcceXZaUboa
WiZabZabWboa $
fdYbWYZaaboard
iVZaZaabYboard game
cdbcUZXZcboat
bfZaYYbaYboat $
ZcfZYYaaXboats
hWYZXZZafbob
gXaaYaaaYbob .
fabYWaYZcboba
keZZVXZaWboc
gbaaWZaaXboc xep
gfaWbbVWZboi
YgaaXabbYboi #
oTYbWeaZVboi $
gZZaYaabXboi cho
UlZcYZaaXboi duong
fYcXbbXXcboiler
hYabWabaXboiler $
iZaXWjYYUbom
iXZZYZbbZbom $
eYcZYgYYXbom hang
eaYXgYYYbbon
VkaaYaaaYbond
YfZZcZZaYbond*
YgZZdZZaYbonds
ceTZZeXXfbong
iWbaYZbbXbong #
fiaZWXbaUbong $
gVXXYZbahbong .
ZgaZXcbaWbong da
fRYZdfZZabong den
WgaaZaaaYbong ki
VlXXcYYYebonu*
VlXXcYYYebonus
bmZaVYaaUbonus $
WgaaXaZZcbonus .
VgZZYZZbdbonus of
hdaaXXaaVbook $
fYaaZZabXbook and
WgaaaaabYbook royalties
gXaaZaaaXbooked a
bcYaWfZZZbooks .
fUYaXcZZgboom
gabcbZXXYboot*
gTadcXYZbbooth
gbdWbbXXYboots
icYaYYbbWboots $
aYgZZdZZYboots .
rXaaYTYZXbop
qXaaYTYZXbop $
aXZbYaZZgborn
hbXXWfYYaborr*
kdZZYXaaUborrowed
kcZZZYaaUborrowed $
bbUZagWYfboss
YhZaYZbbXboss give
YWYYYfZdgboss is
XhYaaZbbYboss paid
XgaaaZbbXboss sent
ZTTYedfYhbot
XgZaahYYVbot #
XVXZkgYYabot $
UbVfUcfUkbot .
XXaakZbaXbot cho
YaZZZZcafbot co
WYaciZaaXbot con
jTaZdYYaZbot giat
YaaaXajaWbot hieu
gXbaYaabYbot mi
XYZYXgYahbot mot
WYXXWWhghbot oi
dcUYbgdWYboth
YfZZXZfaXboth .
fWaaaaaaZboth @family
fWaaaaaaZboth kids
YZZZZZYhaboth*
ZZaZZZZiYbother
ZZaZZZZhYbother .
chWXcaYYcbott*
egZZXbZZWbottle
iWabYZabYbottle $
WgaaZZaaZbottle deposit
gWaaaaaaZbottle of
XfaaZZaaZbottle returns
YgXYdYZYdbottles
XgaaZZaaYbottles back
edfZZYXYXboug*
fcgZaYXYXbought
faZbXabbXbought #
YeXagYaaYbought $
gZYaWYaadbought a
YZhYZaabZbought for
aYgXaaabYbought in
ZiZbYYabVbought my
fdYZVcZZabought the
gXZaYabbYbought yoga
ccYZWkZYWboun*
cXZaYjZZYbounced
hWaaYZaaZbow
haaaYZaaYbowl
fbaaYZaaYbowl $
ghWXbbYZUbox
gcYYWYZZdboxe*
gcYZWYZZdboxes
icZZXZaaXboxes $
iZZZWaaaZboy
fZZaYZbbYboy $
faZeXYaaXboys
fXaaZaaaZboys $
gWXYdbYZcbrac*
adaZfYZZWbrai*
gWaadYaaZbras*
fWUdaeWZdbrea*
cYXgYeZaXbreakdown
YbXgaZabYbreakdown of
dWXXbfYYfbreakfast
fTZZceZZabreakfast $
fXaaZabbYbreast
afcYVZZZcbrid*
gXaaZZaaYbridge
VYefbaWXebrin*
WUefcbXYebring
aZkXYZabXbring @repairs and services
aaVhaaZbYbring in
aakXYZabXbring up
bXaafZaaXbris*
cXaafZaaYbrisket
XXYYXeZefbro .
gbZaYZaaYbroa*
iaWdXbWXcbrok*
hZXfaWXYbbroke
jVaaaZaaXbrother $
XgZaZaaaZbrother in
XgZaaYabZbrother returned
SiZaZfYYbbrou*
SiZaafYYabrought
YgaaYZaaZbrought $
gWaaZZaaZbrunch $
hXaaYbaaYbrus*
fXaaYaaaZbrushes
gXaaZZaaZbrushes $
bbWVeeXXgbtc
eUZZeZaZdbtc $
ebVacZXXfbtw
XhaaYabbXbtw @receiving money
fbVdSebXcbu
fYaaZaaaZbu @giving money
hYaaYZabXbu cho
WhaZaaabXbu dat
gXbZaYbaYbu them
YZjZYcTbZbua
VhfXdZYaWbua #
bbeYXXZgWbua $
YZfXZZabcbua @buying
cXZZXhbaYbua com
YZgZaYbZYbua di
degWXYabVbua hom
XXjXXYXaibua nao
ceUeXbYYdbua nay
YYYYZYaZlbua ni
bWXZgeaaXbua trua
hXaZXcaaYbubb*
fXaaXdaaYbubble
fYaaYcaaZbubble @drinks
gYaaYYaaZbubble tea
heYZYaZZWbuck*
efZaYYZaXbucket
gXZZZcaaYbucks
XXXfWZgZfbudg*
XXXfWZeZgbudget
XYaZYaabgbudget for
eVYaYdaZdbuff*
fVYaXdaZcbuffet
ViZaWYXZibug
iXbbXYaZYbugi
ZZZYZaZZjbugs
ZZZYZaZZibugs .
baXXdXYZhbui
gYaaYZaaYbui $
ecXdWWYZfbuil*
fXaaZZaaZbulb $
gaaaXZaaXbulb*
haaaXZaaXbulbs
XdaZhZaaWbump
gbXXfYYXcbun
dfaaVZabXbun $
dTWZjXZYgbun bo
gWaZXfaaYbun ca
kVbaWZbbYbun cha
gYaaXabbYbun hen
hXaaYZaaZbun mam
gXaaYZbaYbun nuoc
aeZZfYZZWbun rieu
iYZZXZaaZbun thang
ddXYVbZYgbung
gXZZYeZZYbung*
dVZYYYfZfbuoc
cgbWcZXXabuoi
ejYaUaacTbuoi $
VeZZYZaafbuoi chieu
WgYZXYaagbuoi sang
bZWdVbXXkbuon
XXZZZZaZkbuon ngu
YZZYabaZgbuon qua
gWaacaZaXbup
hWaacaZaXbup be
gaYYdZZZYburg*
fbYYcZZZYburger
jVabXZbbYburger $
afZZXcabWburger .
gWZaaZaaYburgers
gXaaZaabZburgers $
eYXgZZZaXburn
fYZZXgaZXburr*
fYZZXgaZXburrito
YgaaZaaZZburs*
YgaaZaaaZbursary
YgaaZaaZZbursary $
iXXWabXYgbus
cXZZWZbahbus #
jUbZaVaadbus $
ccXXVcZafbus .
fXaaaZbbYbus day
XYZaXYbajbus leaves
fXZZeZabXbus pass
gXaacZaaVbus to
cXYYlYbZWbusi*
cXXYkYcZXbusiness
gYZZYcaaYbusker
ZfYdYZZaXbusking
XXaaYaaagbust
XXaaYaaahbust #
gcXXfdVVbbut
ggZYYVZXcbut $
gYaaYYbbZbut @drinks
fYaaYYbbZbut @receiving money
gXaaYYbbZbut got
dbYZgWXYdbut i
WYabhZaaYbut it
gXaaXYbbZbut the
hXaaYbaaXbutc*
gXaaYbaaYbutcher
hWaaXabaYbutter $
fXaaaZaaYbuu
ZRhaWdXYjbuy
YXZaWeZahbuy a
hWeaZZZaXbuy in
XZabWabahbuy it
abhUaaZaYbuy last
aZhZaZZZXbuy on
gZZaYYbbXbuy one
eWYcWYZZhbuyi*
eWYcXYYZhbuying
eSXXddZZgbuyt
dVZYeeZaXbuyt $
ZXZZXZbajbuyt so
eVYYccaadbuýt
cVZZYcZYjbuồn
fXaaYfZZYbvs
XZcdVaaYgby
XYYYYZZamby #
ZZYjYaYaZby @asking
XYWhXeZbbby @correcting
jVZaYXaeXby @gifts and occasions
YbgeVXWYfby @times and dates
XfaZaZaaaby @work done for others
iWZaYYaeXby card
ZZYjYaYaZby category
aXhbaZZaXby day
ZZYZYZfZdby default
WXZaZaabiby friday
aXXhaaZbZby month
XhZYZZababy noon
ZZhYZZabZby one
cYYYYeYXhbye
dfXbWaXYcbài
hZYYYYccZbàn
fYaaZaaaZbách
UgccYYaZbbán
TbUhVZbcibáo
gaYZWYcabbát
fXZZcZaaYbãi
ZgbaXaaaWbì
fcafWXXYYbình
jWaaYYbaZbó
fXaZbaaaZbón
kYbbZVZaYbóp
faYdWebZVbù
gYYYeYZYbbún
ddZZdcZYUbút
jWaaYZZaXbăng
gXbbZZbaYbơ
gXaZZaYZcbơi
gbZeXYZaWbạc
gYYZVdbYbbản
gZXeXZaZZbảng
YXXXdYfhZbấm
gaaZYZaaYbầu
YXYZZZdahbật
iYaaYZabWbắn
fbZaZZaaXbắp
bVaTfWfbebằng
hWZZYYaacbến
iYZZXYaabbể
gRZXdebWebị
gXaaYaaaZbọc
cSUZVkZjabỏ
bibcWUaXcbố
fYbaZYaaYbồ
ZhZaYZaaYbồi
ViZYXZZaebổng
jXaZYYZaabột
VZYajhYYVbớt
YZgaZbVbbbữa
fWZaYZaacc #
gXaaYaaaYc $
afYZWdZabca #
dfXiVZXYYca $
XhWdWbXdaca .
dbXgYXXZbca @asking
afeVUdYZbca @giving money
fXZcZZbaXca @rent and housing
abUfVeeYZca @times and dates
iXaaZZabXca ban
aZYfaZabYca bao
bXZZYZaagca buoi
WgaaYaaaYca cho
fdZZYYbaXca chua
YgaZZaZbYca duoc
WheZXaYaYca gui
XWaZYdbbfca hoi
eWZafabZXca linh
XgZafZZZWca loc
hWXhZZZaWca nam
WcYYXeZZica ngay
gVYeXZbaZca nha
hYaZYabbYca phong
bZZgZaaaXca thay
nUaYXZbbXca thu
VdZZiabaWca toi
ZhYeXXfaUca tuan
iZZaXcaZXcab
iXaaYYaaYcab $
ccYZgYaaWcabi*
cdXZgYaaWcabin
jXaaYZaaYcabl*
hYaaYZaaYcable
gXaaZZaaYcables
TZofUaZZYcac
XXlYXbbaYcac @deleting
ZfcXXZZaccac @family
ZZhYZZZbZcac @giving money
ZXfcYYabacac @receiving money
XWicXcbZYcac @tools and materials
ZZfZaZabZcac giao
XXmXXbbaYcac khoan
YXnYZZZaYcac lan
YYXWXXzWVcach
ZaXWaakaYcach @asking
ZaZaXagZZcach @correcting
aaZaYafZZcach @repairs and services
ZZZZYamXYcach dung
ZZYZZYmYYcach ghi
ZaZZZagaYcach nao
ZaZZYZkZYcach sua
aaXWaahaZcach xem
ZaZZaWjYZcach xoa
fdXahVYXZcafe
hYZacYaZXcafe $
hcZZYYaZXcafe .
VgZaYZaaecafe on
YZaWbjYbXcai
gWaaYfaZYcai #
hacYZlXVRcai $
aTeZaiXYbcai .
ZWYbcfWdZcai @asking
ZXgaeYZaYcai @bills phone and internet
cdYZWfaaWcai @car fuel and parts
XYfaehYVWcai @deleting
XYZadgaZYcai @drinks
bdXZcWYZfcai @electronics
XYcXfgZYYcai @games music and films
XXYYdjZXbcai @gifts and occasions
ZeVYXXfXhcai @household things
XXZafdaZZcai @insurance taxes and fees
YZZZgdaaXcai @medicine and doctors
TiYZadeZVcai @receiving money
UZXWgdcbbcai @times and dates
XYZaehZYYcai @transport
YYaaYjaZZcai @wages and income
WgZaXfaaYcai @weather and sport results
ZZWXdgXWgcai ao
XhaaYYaaccai ban
hYZdXXabYcai banh
iVaaXdZaYcai but
gXXZdcZZXcai com
YYZaekZXXcai cuoi
VgYYabaZdcai dam
aaaaZVZiYcai dang
XXXYgfWeacai do
VhYaXhaZXcai dong
aiZaWWZYdcai ghe
YZmdXYYaVcai gi
ZZhaaYaaYcai hoa
ZabXZYiaYcai hu
hWYbXeaaXcai khac
YZfadfYVXcai khoan
ZcZaYYZafcai kinh
XfZadYaaXcai laptop
dXZXZbYZhcai lo
bWWZWiZaecai luong
YcWYWWgYkcai may
fXhZYYaaXcai moi
YZZYafaaacai nap
XWWWddjhUcai nay
UfZZadZZccai noi
XXZafdaZZcai phat
iWbaXaaaXcai quan
ahZaXWZadcai quat
ZZZaZhaYZcai taxi
WfXaaeaZYcai thu
YYYYejZYYcai tien
UkXZXXZahcai tu
YcZaWYaagcai tui
ZaYZfeZZYcai vu
VWfXfgWdWcai vua
WiaaXZabZcai win
hbXXaYZZccake
cXZaXYaagcake .
YfaaZabbXcake stall
gYaZZZaaYcake was
gXZZZaaaYcalculator
ZcbYYZYagcale*
WdbYYaYahcalendar
YdcUfUYZicall
aYaajZZZXcall it
aYVZcdWbfcall*
ZVYYceYZgcalled
YYaaZZaahcalled me
ZXZaZZbbfcalls
fYaaZZaaZcalp*
gYaaZZaaZcalpol
edbVdVYZdcam
egZaaZaaTcam $
VlZbXYbbXcam cai
VheZZZaaXcam hoa
TgWXVXYeocam on
fWaeZaZaXcam trai
aicXbaVXacame
giYZUYbbVcame $
UcZZbeZYdcame back
SlfaXYYabcame in
hVddcXZZVcame out
WiZZZbbbXcame through
XhZaZZabYcame thru
gbVXdXZabcame to
ZfZaZaaaXcamera $
gfZYXZaaXcamp
haZZYZaaYcamp $
hVgXgXYYWcamp*
fXYYeZaaYcampsite
aZWTZaigbcan
fgZZTXYZdcan #
feYYSXYYkcan $
dXYYXbWmYcan .
jUabXbbbXcan cam
abZZZZXiYcan dau
YZYZYkcZXcan go
VYcTWWpYgcan i
ZaZZZZiZXcan it
XYaahZabYcan lai
WjdZYaYaXcan mu
XZZaXYaakcan mua
ZZXYbYgZecan my
YXZZZYXlccan nua
YZXYYbacjcan only
ZZZaaZgbYcan two
YVZcdbbWfcan u
dSYYfefVbcan you
YdZZfYdZXcanadian
jYZaYZaaYcanal
bZUXTeVoccanc*
ZXWYWcXndcancel
ZaZaZWYlXcancel .
aaaaZXZfZcancel cancel
ZaZaYaagYcancel that
YYYbYiaVecancel the
eZYZXgZWdcancelled
fXaaZbaaZcandle
iXZaZabbWcandles .
fWaaZZaaZcandles for
iZdaWYZaWcang
eeWWZUXegcanh
gdaaWZbaVcanh $
VdZZYaZaicanh @giving money
gaaaXZaaXcanh @groceries
fZZZZZZabcanh @religion and donations
YYaZZaabfcanh @school and books
WWaZYbabkcanh bao
fZZZZZZaccanh chua
fWaaZaaaZcani*
fWaaZaaaZcanin
fWaaZaaaYcanin #
bYaaYaZafcann*
bYaaYaZagcannot
VhYeeYYZXcans
YhZaXZaaYcans $
idcXWYaWacant
YaYZaaYZhcant log
gYaaYcaaYcant*
fXaZYcaaYcanteen
iWaaZZaaYcanv*
gYaaZaaaYcanva
fXZadYZaYcanxi
cYTjWVdXicao
bUZgXZaaecao #
cRYXcXYZqcao $
YbWeYZbYfcao .
bfYcYYZaYcao @receiving money
hWaZaaabYcao dan
jWbaXZabXcao lau
YYahaaZaZcao quy
ffaaWaZaWcao su
XXXlZbZcWcao thang
YZXfZZYaecao thu
gXXgaaYaWcao tuan
gXaYZadaYcao voi
afaXhWWXccap
dUZZYZZajcap #
XcgYcZZaXcap betta
XhZZYabbacap binh
cUaamZaZVcap nhat
fXaabZaaXcap treo
bgYZWXaadcar $
WVbbZZabhcar can
XgZZWZaaecar is
hcZZYZabWcar park
jVYZYabbacar payment
bYfYYaabYcar stuff
gWXaeaZYbcar wash
gcbYYZaZXcara*
hbbYYZaaXcaravan
bgaZYZaaXcarb*
kcWXYdXaYcard
kZYZbcZYUcard $
hdYYbYaaVcard .
gWaaZZaaZcard bill
iXYZcXfaVcard*
hXYZcXfaVcards
iWaaYZaaZcards $
agcZXcZZXcare*
gWZadZaaYcarl*
gVZadZaaYcarlos
ibZZYZaaXcarr*
gXaaYaaaYcarrier
fYaaZaaaYcarrots
fYaaZaaaZcarrots $
WiaaZZaaYcars
XfaaZaaaZcars $
hYaaYZaaYcarton
iWdZYZZbYcarv*
hcZZcXZaWcase
ibaaWYaaXcase $
gXZaaaaaYcase*
cidcaTaWWcash
YjZZYZaaYcash $
ahbWbWbYacash .
XfbYYZYaecash @wages and income
WfaaZaaaacash back
gaXZbYaaXcash for
lVZaYZbaYcash out
WkcebeWVTcash*
TlYZbfZXWcashback
WnaaWYaYYcashback $
dgZaWZbbVcat #
edZYWfZaWcat co
dUXYdcaZdcat food
iVaaYaabXcat kinh
iVbZZZaaYcat lo
iWaZYbaaXcat mi
gXaaZZbaZcat sitter
fVaZadaaYcat ve
WdcfdafUScate*
ZZWdZZiaXcategories
ZZXdZZgaYcategories .
XYchfXdWVcategory
WggXXeYaYcatering
ZZXfZWcXfcats
YXZZZYdYicats .
ebXTcaadccau
lbaaVZZZXcau $
gYaaZZaaXcau @groceries
eVbaYgaZXcau duong
ZZZaYXbiacau vua
WgZZXYZeccaug*
WgZZXYZeccaught
XhaaYabaXcaught @repairs and services
YhaaYabaXcaught up
fdYUceWXccay
kVZaXYbbXcay #
hWXZdeZZWcay $
hVYZWeaaccay .
XUZZXacblcay so
VjZaXZbbYcay thue
afXaZXYYfcent*
iYaaYZaZYcert
jaXcTgZYVcf
kXZaXYbaYcf $
hZXXabYXfcha
iXaaWZbaYcha $
hWbaYZbbYcha ca
gXaaYabbYcha con
bVYXWXZdnchac
ggYYbYZZVchai
efaaVYbbWchai $
feZZWZZaZchai .
XgaaZaaaYchai ban
hWbaXaabYchai nuoc
idXaWbYZZchai*
jbaaWYaaWchain
jXbbXZaaYchain $
fYZaZaaaZchainsaw
fXZZYZaadchal*
gXaaYaaaZchalk
gYaaYaaaZchalk $
ffWWVXbYhcham
hWaaZZbbXchan #
gbYYdXaZZchan .
hWabYZbbZchan ga
YXZZZZbbhchan qua
cYXUgZbbcchan*
bYZZXgXYgchang
bYYWjUfXdchange
WYZZkXcdVchange it
YaaZXacZgchange language
XZbbfaaaYchange lunch
WXaZbYcXkchange my
kZbbVZaZXchange oil
YZaaiZZaYchange that
gXYZeWeXbchange the
XYaabZaZhchange to
gcYYVcZhTchanged
YaaaZYZiYchanged my
kXbbXYaYXchanged the
fXeXZaZaYchannel
daaWYcXWhchao
XXZaYZbajchao buoi
ZcYcXYZZhchap*
XXaZYaaaichapter
YYaZZaaZgchapter #
dYZecdYVYchar*
hcYYVYZZecharge $
gWdXfcaZTcharged
dWZahYaaWcharged $
iWZaYbabWcharged me
fVZZecZZZcharger
fbZaXaaaYcharges
YfYZXdZZbcharging
iZdZXXZbXcharity
XZWlXYaYechart
YaYiYZcZYchart .
ZZYhZaYbZchart of
ZWYYVWYkkchat
YYZZXYahechat .
VYaaYZbYkchat qua
fXZZZgZaXchat*
eXZZYhZaXchatgpt
hXaaZYZaYchatgpt $
XaaaZaZafchau #
jbZZZYaaVchau $
VVbeWcgZbchau .
ZdYgYYaaXchau bieu
WhadZZabXchau cho
ZYeaZYYZgchau ghi
jVbaZaabXchau noi
ceWcXXUgbchay
WgXXeZYYechay #
afaaYZbaXchay $
ZWXYYeYffchay .
YXbaZZbYhchay bo
WmZYXabbXchay grab
WYaZaaaZkchay luc
jWaYYbaaYchay quang
WhaaYZaaZchay ship
VjZdXYZfVchay xe
fdWcZXWXgche
gbaZbZZZWche $
VfYZYZYZkche do
dZWbcXYYgchea*
aebVZbZfXchec*
afaZXdTfZcheck
dhYYXfZXWcheck $
abXYfcaaXcheck .
YXYYYYZhhcheck in
eaXXabXWhchee*
bYZZYYZYlcheers
hVaaXdaaYcheese $
gXaaYZaaYchem
fYaaZZaaZchem @school and books
dWYdfbYZXchem*
eWZZgbZZXchemist
cXZZfYaaYchemist $
iXaaYZaaXchen $
YcYgZaZaYchen*
YcZgZaZaYchenh
bgYZXXeYZchep
ahYZWdbaWcheq*
agYZWdbaWcheque
afaZZYaaYcheque $
YgZaZYabacheque from
cgYZXZZaaches*
agYZXZaabchess
eZWXafXYechet
fXZaeZaZXchet $
YdcfWZYaachi #
kXWbWZWbfchi $
SUcfgXfVfchi .
ZaYaZagZZchi @family
VdZZeYaaechi @giving money
YXYXeaZbgchi @receiving money
ZaXhaaabWchi bao
TdbkZbVYZchi cho
WgZZadZZYchi chu
oUXeQdcWcchi co
SUYfaZXapchi con
ZZYWYaYcmchi duoc
eXYZYagZZchi em
aamXZaXZWchi gi
agbYXZZadchi hai
VhZZdZabYchi hang
iXZZYaabXchi hanh
afcZXXabYchi hoa
YYbhYfXaWchi hom
ZZZWaagbachi khac
aYZafZaaYchi khach
bfUgUWYagchi lan
XZiXYaacachi lon
XYXYhZYafchi ma
hWYbYaabZchi may
ZZYZZakZYchi minh
YagYXdZaYchi muc
aZhYaaXbYchi nhung
hSYkeWYaUchi phi
fWZeYaZbXchi quy
ZYYfYeZaZchi t
XYajYZabYchi thang
hUWXefZbWchi thu
dXiWdYXaWchi tiet
aOjiRkbWWchi tieu
WiZXXYaafchi tinh
XjaYXZabYchi tra
YYXdXYgfXchi tu
aYZgaZaaYchi tuan
dZaWYbgZXchi tui
hYZaZZbbYchi vay
hYZbXYabachi ve
mUZaXZbcWchi vua
eeXXZYgXYchia
fcZXWaYbechia #
fYaaaaabWchia @feelings and greetings
gYZaZaabXchia @giving money
WgeYZaYbXchia @receiving money
gZaaZaabXchia cho
aZZccYgYXchia doi
iVabXZaaZchia khoa
ZhaZXaabYchia lai
WhZZZaabYchia moi
kZaaWZZbXchia ra
jVYYXYiZXchia tien
haXYccZZXchic*
jVaZbZaaWchicken
gXaaYaaaYchicken $
edWfWXXZfchie*
afabYZaaWchiec
XYXkYaabachiem
YZYhZaabYchiem @asking
XYYjZaabXchiem may
icaZXZZaWchien
gYaZYZaaZchien $
fbXbYXXYgchieu
WXZaZabbhchieu #
haaZZaabUchieu $
iWYZaYXZfchieu nay
cfdZXZZZWchild
VhaaZaaaYchild benefit
jUbYXZZZdchildcare
hWZaYZaabchildcare $
YWdcfZaaWchildminder
iWZaZaaaXchim $
ZgYZXXabdchin
bXWfiVeVachin*
aXWfjVcVachinh
XWaZnaaZWchinh lai
YYZZgaabZchinh ngay
fWcZgaYaUchinh sua
WXbahaaaXchinh tien
eiXYVgaaTchip*
fYaaYZabachipotle
aiZZYYbbVchipped
biYZYYbbWchipped in
jUZZXdaaYchips
hWaaYYbaZchips $
iYZaXdZZYchir*
iXZaXdZZYchiropodist
cYWXcgXWfchiu
aWZaXdYYjchiu .
YZYfZaabachiếm
hXWaWZaaechiều
faXYYXdaccho #
apXYbWbZUcho $
YYbYfbgYWcho @asking
XdZaZZZZfcho @family
jUZcWYYbdcho an
ecedXXcYUcho anh
YZZZYYdZicho app
adabgXWZYcho ba
kXZcXcYaTcho ban
ffcYUYaaXcho be
kZZZYXaaYcho bo
gbZZXZabXcho chau
cafUbZYYdcho chi
ecZZYfXZYcho cho
kWZaaZabWcho chong
faaXUccYccho chu
bcdXgVYeUcho co
WXmaYZZbXcho coi
fYZeYZbbWcho com
iZdeWXaZVcho con
jWaaZYaaZcho cu
hWaaYaaaYcho cun
iWZaZaabXcho dai
XdYZeYXYgcho de
ccdbcaYXUcho di
aWXYihYYYcho do
YZYZWZghYcho dung
XhaaYaabYcho hang
hYZaaabbWcho hoa
hVXeeYaaVcho hoc
YXaahaaaXcho hong
iVZaYZZabcho hung
gYadYZabWcho kem
hhZcUXZaVcho khach
XZYZlVdZZcho khoan
aWZZffaZYcho lai
bUZaWZaakcho lan
kVZaXabaXcho linh
XhaZZZabYcho lo
XfaZYdabXcho luon
fZedTcXZXcho ma
gZZXYXeZbcho may
lUcdUbXYbcho me
gUYfWYaadcho meo
PoeaVdZaXcho minh
VgaaZaaaZcho moi
fVdaYZabXcho mua
TmXYWefbVcho muon
XeYfZZZaYcho my
gXbaYZbaYcho na
iWZZZaabXcho nam
YZZXZZoZXcho nao
hVZZaaabYcho ngoai
hWXZabbbYcho ngoi
VgZbXZaadcho nha
iZZZZZZbXcho nho
hWaaZacaVcho no
dZZYZZYZfcho noi
dcXXYXZagcho ong
jWZZYZabYcho phien
fZZYYZYbdcho phong
bdZYfZaaVcho qua
XXZadfbZZcho roi
lWZaYYbbXcho sep
WhbfYZZaWcho t
kZcXaXZbVcho thang
fYaaYZabYcho thay
QkZZdYZZdcho them
eXZaXfZaYcho thieu
iWaaXabbYcho tho
kUZaYZbbYcho thu
RpcdVXaaWcho thue
SrdZXXabUcho tien
iXabYZbbWcho tra
XgaaZYabYcho truong
eVhbYaabVcho tuan
aWgXbYWYicho tui
WYXZnZZaZcho vao
TgbfdXXYbcho vay
gVcXfXXZdcho vo
XXmcXYaZYcho xem
WZedXYYZgcho xin
hVYaaYaacchoc*
iWaaYZbaXchocolate $
gaYZbeZYXchoi $
gbYZYZabYchoi*
gcYZYZabYchoir
hXZaZaaaZchoir subs
bdXaSacZgchon*
bdXbSacZgchong
hSaYYZaZhchong $
VjaaaaabWchong cho
hXaaZYaaYchong di
fWaaZcZaYchong dia
VjaaZaaaXchong dua
WhaaaaaaWchong gui
fcaaZZaaVchong nang
VhaaZeaaWchong tra
XaZZYZaZichop*
XaZZYZaZjchopper
YnWXUaYcbchot
VjabXZbaYchot $
WdaaaZZYfchot duoc
VkaZZaaaWchot loi
XgYZXYaZgchot so
YgaaaZaaXchristening
dcffUWWXcchristmas
UcdaYYZZhchristmas .
XgZZZabaYchristmas bonus
YdYVjaaXZchu
gWYaeaYaXchu #
ZgYZeZYZXchu $
RTcXkahYbchu .
afZYWddaWchu @health and units
WXZZjcaZZchu @travel
WkZYcZYaXchu cho
UgaaWdZadchu hang
YXaZidZZXchu hong
WXZajcaZZchu k
ZaYbgXaZachu khoan
XYablYaZWchu khong
WYaajZaaXchu ko
WYZbiaZZZchu lai
ZkYZThaZVchu nha
idcVYaaZWchu nhat
ZZYZZYdafchu nho
hUZZXZZaechu tro
cfXYUYZahchu tu
UOigVeYdfchua
fXaaYZbbZchua #
idZZWZbaWchua $
TWmpWUVWcchua .
XdaYXfcXbchua co
TWeWZfZZichua dong
YVVXcfYfechua dua
dafXYYWiWchua ghi
XZcZajYYXchua lay
ZaZZZZaafchua ngu
ZVYYZeZZjchua nhan
YakXaYZaXchua nhi
ZZnXZYZaXchua ta
SRaVWhZeqchua tra
ZahYaZYaYchua vay
YdeXYYYZfchua*
XedXYYYZfchuan
cfVZaVbYfchuc
hUaaYaabYchuc $
YZaZZZZbhchuc bot
YYZZZaaaichuc mung
iVbbYZbbWchuc trung
aeXYXgcZXchuc*
eXYYYgdZXchuck
WXZYXeZZlchui
caVZcbgWYchun*
caWZccgWZchung
hVaZXahbVchung #
cdZYcXgYUchung $
ZYYfZdcaVchung @asking
iWZZXcYbbchung @giving money
mWaZWZXbachung chi
WmZaXYZbYchung khoan
gdWXZfVdWchuo*
jZYZXfYZVchuoc
cfaaYZZaXchuoi
cfaaYZZaXchuoi $
ahaZXYYYcchuong
WibaYbbbWchuong #
gXaaYabaYchuot logitech
bfXXTdgZZchup
efZZYXcbVchup anh
XcaaYgZbYchup ky
bhYZeYVXbchuy*
bhZYeYVXbchuyen
bhXbQaaZechuyen $
XhbaYaaZXchuyen @wishing and planning
UnaZXaaaXchuyen can
leZYTZccRchuyen cho
XYcafZbaXchuyen da
igUZfUaaUchuyen khoan
XgaaXaaaZchuyen lai
XgaaYaabXchuyen luong
XhZeXaYbXchuyen nay
XbYYkZYbXchuyen qua
VdYZgYZZechuyen sang
YheWbYZaVchuyen tien
XhbaYaaZXchuyên
WeefTcXYbchuyến
aaYZZaZZgchuyện
hWZaYcaZYchuộc
dbXYabXXfchào
cXZZXZaZhchán
fWZZcZZaZchâu
gXZZZZZZdchùa
YYYZZaZakchúc
RQigXdYdfchưa
afZbUXYfbchạy
bYZZZaXZhchậm
jYZaYYaaXchậu
bXZZYZaahchắc
VfZZYZZagchế
fWWUZYjWhchỉ
bYYYhYbYbchỉnh
hWaaZaaaXchống
ZiZYXXZcbchốt
YcYbVZbagchồng
fXaaZaaaZchổi
gWXZVYedbchỗ
XWaahdaZYchớ
gWbaeWaXZchợ
UUYZobcZYchứ
ZfaZYaabYchức
gcXYaYbaXchứng
YYZZZbaZhchửi
adbXWYcXfchữ
iVYacYYZdciga*
iVYbcYYZdcigarettes
iXZZXZYaecigarettes $
fXWbcbZZYcine*
gWWbdaZZZcinema
iXZaYZbbYcinema $
gcZaXZZZZcirc*
hbZZXZZZacircle
ckaZWaZZVck
XnaaXZbaUck $
nTZaYZbbYck cho
UeeXdcZZYck dua
ckYYWZaZXck lai
ZhZZZYbbYck tien
bgYYVbbYcclai*
bfYYWacYcclaim
idZZWZbaWclass $
eeXdYhUVYclea*
aeXXUfYZfclean
XgaaYZbbYclean #
chZZXYabXcleaned
eTcXceZZZcleaner
gUYaXbbbdcleaner $
ZXeYfdZaVcleaner .
kVZaYZbbYcleaners
hWZaYZabZcleaners wages
fcddWXZZWcleaning
gXaaZZaaZcleaning $
deUgWjXWVclear
ZZXZZiZZaclear the
VlaZYZbbXcleared
XhaZZaaaYcleared $
fYaaZaaaYclient $
WlYbYZbbVclient paid
XXabZZbbgclient still
gYaaYZaaZclim*
gYaaYZaaZclimbing
gXZaYZabaclin*
adXgWYYaeclip
hXZaZbaZYclip*
iXZaYbaZYclippers
fcaaXYaZZcloa*
gcaaXYaZZcloakroom
hXaaYaaaYclock $
bhVbUVWhfclos*
ccWcWXXhcclose
agaZYaaZYclose $
YjZYYYZZcclosed
fZZaYZaaZclothes $
gebaXYXYYclub
haZZYZabWclub $
XgYcZZaaZclub*
bbYYdYYYgcm
ecaadZZaUcm $
eZafdXZZWcn
YRUWmdZXjco #
gbUVjVWVjco $
VVWYnfXWgco .
UahgUYcVcco @asking
VaeYYdeWdco @buying
aabZYfZYZco @deleting
VfXdfYccUco @family
cbiWVceYVco @giving money
TlYbWYZiWco @people and firms that pay
YfgWYYdZXco @receiving money
bdWdXXgZYco @times and dates
XgYXWddYbco @wages and income
dZYYZZYagco @weather and sport results
cceWXXjYVco @wishing and planning
YZdXZZXajco ai
cacWVWcdeco ban
ZaYZaaiZXco cach
abYZaZkXXco can
dcYYWhbYWco cho
cggZVXbZVco chu
YWYaWYealco dat
aYYYZZlcVco doc
XXcZeeeYVco dung
XXmWVaafaco ghi
YZhVXfWfXco gi
XfXZUfaZfco giao
ZhXZUXYajco hanh
eWZaXakZVco hieu
WfZaXYZiYco khach
baoVXeTaWco khoan
WgZadZaaWco lien
ZYYjZaZaXco lo
XgXXWddYbco luong
ZaYZZZgdWco luu
YZYZZZiaaco mat
ZYXcaYfbbco may
XacXYgXZdco mua
aaWkaaYbWco nao
XaZbXYXalco nen
TmXXbcXZcco nguoi
YYhXYYiaWco nhap
ZaYfaaabYco nhieu
aZeWZZgaYco nhung
WhZaXfZaWco ong
iadcVaYaVco phieu
cgYZWeZaWco quan
aZXYZaaZico sao
ZZZaZZciWco song
aXYXYYjadco the
aYaafZaaYco them
ZgZeWYZaYco thue
YYdZZZYafco tien
fbcYXYiYUco tu
SoYadcYaUco tuc
iWZZZaZbYco voi
ZYbXaahaYco xem
baZYaahaUco xuat
egYZXbaZWcoac*
gaZZYbaZXcoach
YgZaYaabYcoached
gWYfbYZZXcoal
ibXYaaZaWcoat
iWZZdYabWcoat $
egdWWcZcScoc
diXaVcZYZcoc $
VhaaaZbbZcoc banh
kSabZYaaacoc cho
hUaaZcaaXcoc nha
TkYaYabbYcoc truoc
VgZabXaeXcoc vuon
ahYZeYZZXcock*
gXaaYaaaYcoco*
aeYYWXaaicod
VbYYaZYYocode
YXZZZaaajcode #
aWaZYZaaicode $
dZcbbcVWbcoff*
haYYdcZZVcoffee $
adWbTeYXicoffee .
gWaaZZbbYcoffee and
YZaaYZaaicoffee is
XZaagZZaYcoffee to
bYZZgYbbXcoffee was
eUgfcaXYScoffees
iWZZdYaaWcoffees $
cYagXcYZXcoffees .
YVpZYZWaZcoi
XYncYWVZdcoi .
abiXaZZaXcoi bua
YaiXaZZbZcoi chi
ZahaaYYbXcoi gium
ZYhWaZbbZcoi het
aahXaaYaYcoi hom
WXkZXZdeWcoi lai
ZaiZZZYaYcoi may
aYhaZZYbYcoi thu
XYlXYaabXcoi tien
chYYWgZYWcoin
gXaaYZaaYcoke $
gWZZcYaZZcold
hXaZZZaaYcole*
hXaZYZaaYcoles
hXaZZZaaYcoles $
idWbVaYZacoll*
chZZYYaaWcollected
iZZZYZabXcollection
gXaaZaaaZcollection for
ceXXWXdYgcolo*
ccYZXYZZhcolour
hZWWfdXXbcom
gfWZceYYScom $
hWaZXebZXcom chay
hWaaYabbYcom cho
YbWVaZYZncom chua
eVdYcdaZWcom ga
cWaagYabXcom hen
aXZfXgaaXcom hop
cYYZfZaaYcom khach
hYaaXZaaZcom nieu
hYaaXZbaXcom suon
nVaaWYbbVcom thuong
adZZiVaaWcom trua
iYaZXaabYcom tu
mWZbXZaaXcomb*
fYaaYaaaZcombs
bbdcVdVWfcome
YYYZZeYagcome .
dVXYWYcalcome*
gXZaZabbYcomedy
XXXZXZcancomes
XXZZZaabicomes at
cVWXccYdfcomi*
WWYYcdYdgcoming
cdYeWXiUYcomm*
ZZYZZZkZZcommands
gXaZZaaaZcommissary
gXaZZaaaZcommissary @rent and housing
gXaZZaaaZcommissary kitchen
bjXgbXXYVcommission
SpZXdZYaXcommission $
fdYiTYZcUcomp*
agaXXbXdacompany
YhYaZYbbZcompany paid
YZWlaaYaYcompare
ZaXgZaZbZcompare this
ZaXiZaXbYcompared
ZaYiZaYbYcompared to
WhaaZZabYcompensation
XfaaZZbbZcompensation for
fXZYZafZYcomputer
WZXVdYgYjcon #
bYXVmVYZfcon $
VVdbcabZecon .
YZXhYaeZZcon @asking
gYbZYabaYcon @car fuel and parts
WfacYaabXcon @giving money
gYbaYZbaXcon @groceries
beaYYfaZWcon ban
YYYhYZfZZcon bao
aaYhZaZaXcon bn
gbaZZcaZVcon bo
hVZZcZdZWcon ca
aXafZaabYcon chau
YVgYUZZamcon co
ZjZYXfZaWcon dau
jYeYXYbaWcon di
ZZeYWZYbhcon doc
ahZZYaZaYcon dream
YeYkYZZaUcon du
YYaaXZZdfcon dung
ahYZVYaaccon ga
ajbaVXZZacon gai
YZcafZZaYcon ghi
gWaaYZbaccon hoc
YZaaXZagbcon khoc
aeehZZXYTcon lai
bfYaXYbaZcon lan
aaZgZZZaYcon loi
WdXeUeXYhcon meo
cXaZZZZZgcon minh
kVhZXYabTcon mua
ZZXnYaYaXcon nhieu
ccZgYZZaWcon nho
RRfceZYYncon no
XbadfZZaWcon nuoc
ZXZcXaabgcon phai
XXYdhZfZWcon so
cXaZZaZZgcon sot
gXZZdYZaXcon sua
UVfdWYZakcon thieu
iXYiXZYZXcon tien
dfYXVZYZgcon trai
cWYdfaaYXcon tu
haaaXabbXcon xe
aaaZYgaZYcon xoa
jWaaYXbbXconcert ticket
hVXXVbhYcconf*
jXabYZaaXconference
bcXgdWWYbcong
ikZVXYaaScong $
bTYdcYYZhcong .
ZaZgYZabYcong @giving money
XhbYYabbYcong @times and dates
VdZYhYZYccong @wishing and planning
UnaZXabbWcong @work done for others
ZaZgYZabYcong cho
gbZZcZZaWcong chung
gcaYWZabXcong doan
lXaZXZbZXcong duc
jUaZYabbYcong hai
cVXlYbZbXcong lai
TpZZWbabVcong lam
XhabYZbaYcong may
YZYhaaaaYcong nhieu
bZfXdYYZbcong no
hWbaYabbXcong so
XYaajZZZZcong them
cfaZWabbWcong tho
ZXYjYaabYcong tien
fdZZXZaaXcong truong
VceUZeYZgcong ty
YYYZZZdZhconn*
YYYZYZdZhconnect
gcYZWYZZecons*
ZgZZZaaaYconservatory
iaWYZbXYecont*
fYaaZaaaYcontact lenses
kZZZXYaaXcontribution
lVaZYZaaYcontribution $
hXaaZZaaYcontroller
daYYVYcYgconv*
iVaaYaaaZconvention
XYZZXadZiconvert
gZYYXaYZgcook*
hXaaYZaaYcool*
kWeZXYZaXcopa*
kWdZXYZaXcopay
iXZaYZaaYcopay $
kZYZYZaaXcopi*
geZaXYaZXcopp*
hbZZYZZaYcopy
fXaaZZabZcorner @buying
fXaaZZabZcorner @shops and brands
fXaaZZabZcorner shop
XgYZdZZdWcorp*
SZZZqXfYVcorr*
UXaaoXfYWcorrect
WYaagZeZYcorrect a
YZaafZaaZcorrect it
YaZagZZaZcorrect the
WbaakZZZXcorrection
YYaagaaZZcorrection $
iWfaYYZZXcos
iNXkfVWZccost
fRYXiWaZhcost $
pTYjXZWbScost me
eZXhXYabXcost of
hVXhYZabWcost us
WVdjUVbXkcost*
hXZaYabbXcosta
jWeYYZaaXcostco
gYaaZaaaYcostco $
QTdkXWcYmcosts
SVZYbZabqcosts $
bgaZYZaaXcoug*
gXaaZaaaYcough
XhZaYZbbYcoughed
XhZaYZbbYcoughed @repairs and services
XhZaZZbaYcoughed up
cfZZYZabXcouldnt
ZcYSeddaZcoun*
iXbZWZZabcouncil @insurance taxes and fees
iXbYXZZabcouncil tax
YXWWefdXccount
YYZafgZZYcount the
VdYZjeZYVcounted
chXYbXZYbcoup*
agZZWZaaccouple
bfZabYaZWcoupon
WhaaYaaaYcoupon $
gWZaZaabYcoupons
icXXZbXYacour*
fXabYabbYcourier
iaXYbcXYZcourse
YfaaZaaaXcourse #
kYaZWdaaVcourse $
chVcTgWXbcove*
dcYeWfYYWcover
YjWbVdYZbcovered
ZhbaZYbbVcovered $
YYaaZgaaZcovered it
WgaaaZaaXcovered my
XfZeZYabXcovered the
fXaaYaabYcow
iYZZYZabYcowo*
faZZYZaaYcoworking
faZaaaaaWcp
gWZYYdZdXcpa
gXZZYeaZXcpd
ccfYaYZZXcraf*
bdgYaYZZXcraft
gbZZZZaaXcrat*
WWaZXaabmcraz*
WWaZXaabmcrazy
VWaZXabbmcrazy .
baWYgbbYbcrea*
fUYZcbcZZcream
cVaaccZZbcream $
fYabYZabYcream .
gZaaYZaaXcreams
gXaaYZaaYcreams $
ZWaajZaaWcreatine
hfYYWYZaZcred*
hdZYXYZZacredit
cfZaYZZaXcredit $
mTaZZZabYcredit card
WjZZYZabYcredited
hWaaYaaaYcredits
hZZaXZaaXcrew
gYaaYZaaZcric*
gYaaYZaaYcricket
fcaaXZaaXcrisps
gXaaYZaaZcrisps $
fcaaYYaaXcroi*
gXaaZZbaYcroissant
gYaaZZbaYcroissant $
cbWcbfXXYcros*
gWYcXgYZXcross
hXZdYYZaZcross $
cbgZYZZZYcrui*
cbgZYZZZYcruise
hVYZYYZZhcrus*
hVYZYYYZhcrush
gZaZZaaZYcrypto $
aZYXZZjZbcsv
gXZZdZZaYctv
WkWXefZaScty
WfaaZZaaZcty ho
WfaaZYbaacty hoan
biYZWZbbXcty tra
dhUaZbcXXcu
gZaZXYZbccu #
ghYYYeXaTcu $
XXZZfZgZYcu @asking
gWaaacaaXcu @deleting
ZgZZbeZaUcu @giving money
YfabZaaaXcu ban
UiaaZaabYcu cho
XgaZaZdaXcu duoc
kVaaXaabWcu hanh
XgYZZZeZZcu voi
afbYacZWZcua
ceWWWZYaicua #
iXdYVXZZecua $
dbcbccXZScua @family
cXZYiXfZWcua @times and dates
cagXbcYZVcua ba
iVaaWdZaYcua chu
aVeYegXZWcua co
ZfbfVeYZVcua con
iYaaZYaaWcua di
ZaWakWaZacua hom
ebbZWXfZYcua khach
ffWXVgXYbcua minh
VidYWdabXcua phong
bVYahXfaWcua thang
TmcZVYdYacua toi
XWahZaYadcua tui
iXaaYaaaYcub
ebXXXXZZkcuc
gXaaZabaXcuc $
kXZcXYZZXcui
hXaaYaaaYcun
hXaaYaabYcun $
eeVaYbbVdcung
hcaaWZaaWcung $
ZZZZafZaZcung .
iXZZaabaXcung chua
hYaaZZaaYcung dinh
hXaZZZaaYcung duong
XYYYiZZaccung qua
hXaaZaaaYcung ram
VgdVfcXYYcuoc
bXfXZaZaccuoc .
bbbbadYUccuoi
faUcbdXYacuoi $
SbfVdfWWhcuoi .
nTZaYZbbVcuoi ban
kUeaXYaaXcuoi con
VgYYYgZYbcuoi cung
dXXYdYZXhcuoi di
WYeaiXYaYcuoi la
TgXfXZZbccuoi nam
WYYYaYbbkcuoi nhau
cWUeWXfZhcuoi thang
YYZaiYbbXcuoi thanh
kXeYVdYaUcuon
jYaaXZaaXcuon $
WgYYeYaaacup
SjXdeaZaWcupc*
ViZaeXaaYcupcake
VgYebbZaXcupcakes
XfZZcZaaZcupcakes $
XgaZZabbXcups
gYaaYaabXcuro*
gYaaYaabXcuroa
cYWXbXiXdcurr*
ZZYZaaiaXcurrencies
XZYYdYgXecurrency
YaZZdZgZXcurrency .
YZaaYaZahcurrency to
gZaaXZabYcurry
kTZaXZaabcurtains $
fYaVTZecdcust*
gWaaZaaaZcustomer $
ViZbaaabXcustomer paid
ZeUccfWVccut
iXZZWXZZfcut $
XgYZYZdbYcuts
hWaaZZaaYcutt*
fWaaZaaaZcutting
fYdVVVhWfcuu
XdeabdZVZcuối
gYdZYbZaXcuốn
gXaaZaaaZcuộn
gZWZaZXZecá
VYkdWYaaacác
ZZYYYYqXXcách
bZViYZdYZcáo
faYcYbZaWcát
bfabcXaXXcân
iWaaYaabXcò
YTYgeWYXjcòn
VXdacYeZccó
jaYabbYYVcúng
fXcZXYYZecăn
dgYXVaeZZcũ
dZXZhaYYZcơ
fXaaZaaaYcương
aZYZaaZZgcười
ZZagZYZYccả
YhXZbYXZecấp
debabXZZVcầm
XbXXYWcidcần
hWaaZaaaXcận
aWaaiZaZXcập
gbeYYZZaVcặp
gXabYaabYcọ
gbZZXdZaXcỏ
fXZZZaYadcố
dfaYYbWXccổ
gVZZXZaagcổng
cVVifYXcXcộng
YYXhZaYbccỡ
fXaaYeZYbcụ
hWZfYaaaWcủ
hXabYZaaYcủi
YeZZYZZZfcứng
dYYYYYgYecứu
gbYZYaYYbcửa
jZYYdYZZXd
jVZaYabaXd $
cYgXYaUdbda
lVaaXZaaYda #
lZVYZdYXada $
cVUWVeWlida .
YflXXYYZVda @buying
iXciVYZYWda @giving money
cbWfbbaYVda @groceries
XehWYeZaWda @receiving money
jVabWZbbYda banh
YfYcZZbbYda bao
cXWdYYaZhda bong
gXYaXgaZXda cay
jVeaZZaaUda chi
gXaaYZbaZda cua
iWYaZabbWda day
lWWfZYbaUda dong
UZoVcdaXVda ghi
ZXZbYZabhda hoi
gXZaZaacXda mai
WfiYZZZaXda mua
WfgXZZaaYda nhan
aZiXaZZaZda nhap
egYYZZaaXda tay
XZZbgcaaXda thanh
cbgfYXYYVda tra
WiZaYZbbZda ve
gVZaeaaaWda vien
gYaaZZaaYda voi
bbZZXYYahdac
caYZWbZZfdad .
XgZaZbaaXdad put
XhaaZZbbXdad sent
XfaaZaaaYdad transferred
YgdbdZYYTdads
WiZaZaabXdads car
faZSbZZbedai
bcZaVZaafdai #
mZZaWYZaXdai $
ZWZYXYabndai .
VdaafZaaYdai co
WYZZhaeaXdai han
hYZYXZaacdai hoc
ViabYZabZdai loan
hWeYZabYYdai ly
gXYcYYZYddail*
hXYbYYZYedaily
hdZZYZaZXdam $
eaeeYaYZTdam gio
hWaaZZbaYdam ma
gcaZYXbbXdam tang
cbchYYYZWdama*
cbchXXYZWdamage
fgUYXYhVadan
geZZcYYaVdan $
dXZZfYeXXdan .
jaaaXWaaYdan @family
ZgaaYaabXdan @health and units
VjaaXaabXdan @travel
hWabYYabYdan ba
XfZaYcZaZdan cuong
WhZaYaabYdan tour
YWTeVVZkjdang
bXaaYZbZfdang $
ZaZZZYXdgdang @buying
gYaaaaaaWdang @health and units
UZaaZaaaidang @savings and investments
VZbaYZaaidang @wishing and planning
RYaadZaYkdang de
iWZYZZaZbdang kiem
lWbaZaaaUdang ky
YZZYXZgeZdang lai
aZZYZXWghdang nhap
iYaYZabaXdang phi
VYaaXZaakdang tinh
eWgabaaSbdanh
gUaaVaZYjdanh $
ZfaaXZbbXdanh @clothes and shoes
XXYgXaabedanh cho
ZfZaYZbbXdanh giay
VXfciXgXUdanh muc
dUbXdcYZcdanh rang
qVYZWZaaYdanh roi
WWoVWgdYWdanh sach
edgYZaTXadao
YgZaZabbXdao #
dfabWYbbWdao $
gXaaZaabXdao cao
WhaZYbabYdao han
ZYWeZaWaidao nay
bfYYUeYYfdap
bhZZYYaaZdap $
bXYYXYfYidark
YZZZZZYZjdark mode
ddaVTXdVldat
WkZaWZaaadat #
nXYYXcYYZdat $
hXYZXaaZfdat .
XgabZZbbXdat banh
dffZYcZaRdat coc
iWZaYZbbXdat com
WYZYXahafdat han
WZZaXYYbmdat khong
VWaZXaacldat muc
WZabXXbZldat qua
hWaaZaabXdat sach
VYaaXXbZmdat that
fXZYYYZYhdata
eZcdhVfVSdate
VfcdeZdXUdate .
YZZZgaabYdate of
ZaZYaafZYdate on
YZYZhaabXdate to
ZZZafZaaYdated
aYeYYZfaYdates
aYZbZafbWdau
gfZZVeYZVdau #
deagbUVXadau $
XXYWVZkiZdau .
aXhXdWeYZdau @asking
eWZYXYcafdau @buying
iWaaYaaaYdau @health and units
ZcZZZYhZYdau @receiving money
gXYbYaZaddau an
YaYaZgZdXdau bo
cXWYbdfeVdau co
ZcZYZZhZYdau duoc
hWYZefYYVdau ghe
afZZZeZaWdau gio
cSXZbiXYgdau goi
YXXlZYXZfdau het
ZdYZgYZbXdau lay
ZbZZYZZZgdau long
aWZaZaZaidau lung
hWeYYZZaYdau may
gVZYXZZagdau mua
XcgiYZWZVdau nam
gYaaXaaaZdau nanh
WYZZleZZWdau phai
fXaaZZaaZdau phu
cbgdYZXaVdau thang
YhYYYfYaYdau tien
ZaXcYafaXdau tru
aVYegYgXVdau tu
aagWbaZbXdau tuan
gbWYWdYdbdaug*
hXZaZZaaZdaughters
XhabYZaaYdave @giving money
igbWVZYXaday $
YXgWXYdVjday .
WhZZYaZabday at
gaZZYaZbXday binh
gYaaYaabXday curoa
gXaaZZaaYday dien
aXZbaZhaXday duoc
YiZeWYZaXday kem
hWZaZdaaXday khang
YYgYeZZbXday nhat
hWZZXdaaYday pass
WjaZYaaaXday rate
gWaaaaaaYday sac
YZZagZabYday so
XfYkWZZbWday them
ZaZgZaabXday tro
ZZYZhabaYday was
hWZZZZaabdayc*
hWZZZZaaadaycare
gXaaZabaYdaycare $
iYYYfaaaTdays $
fbZdSXYYhdays .
gdWZZbYZZdays ago
aYgXZdaaXdays in
XYZZhabbYdays so
ZXYXZabbidays till
XXYaZabbidays until
OoWeXTkWcdc
TvYXVYZbZdc $
WdXgYYfZZdc @asking
ZZYgababXdc bao
aYaXZZhaadc hong
XWXZYZkZfdc k
ZYZYbZgZadc ko
YWefZZYabdc may
aYYgabYbYdc nhieu
WhaaZaabXdc tra
iXZZaaZbXdca
YZRWdZdkcde
caYYgXZfVde $
bXfZeYZZXde .
dYXWXYifZde @asking
cWaaXZZaide @buying
WeYZacfbWde @correcting
XeZZZiYYXde @games music and films
YgZbYYeZWde @giving money
eWZYbaXkVde @times and dates
aZZZaaYZhde @travel
aaYZZZcfYde @wishing and planning
ZhaZZaYaYde cho
gSZcZZZXide danh
aaaZXZgZZde doi
VhZadfYXWde lai
aaYZaagZZde lam
YZaaZZZjYde lat
YZaaYYYlXde mai
aZYZYZXgede minh
cWaZYZaZide mua
bZagaaYaWde ra
fZaYXYYlUde sau
XbaZYZZYkde thuong
YYZdYXdhXde toi
XeaZZiYYYde trong
aZZZZaYZide tui
YZaZjaZZYde vao
ZZYWZahZcde xem
XeYYWdZafdead
YYYYZZZZmdead*
YYYYYYZZndeadline
ZYZYYaZbhdeadline #
iZZZXcaaXdeal
hXaaYZaaZdeal $
ThXeVbYZgdeal*
WgaaXZZaedealer
YYbYcXXefdear
aYfYYZZacdec
ZaehZWXXcdece*
UbehbWXYcdecember
WXgdbXYZddecember .
gaZZXZaaYdeck*
bbZZYYZZfdeep
ZZYZYZfZedefa*
ZZYZYZfZddefault
ZZZZYZfZddefault .
bbZYVYZZkdegr*
bbZYVZZZidegrees
XXZaZaabgdegrees in
YYaaXaaaidegrees outside
XYXaXqZXYdel
ZZZaZhaYZdel cai
ZZZaZgaZZdel the
VfYZXeZZedela*
VgZZXeZZbdelay
PTWZVwhZadele*
PTWaVwgZbdelete
YYabZgaaYdelete #
XXZbZkaZXdelete $
ZZXYWhjaWdelete .
VZabZiaaYdelete a
aaYZagZZZdelete all
XZabYgaaZdelete coffee
YYZaXjZeVdelete it
ZVZZZdYYjdelete my
ZZabYkZWYdelete that
WXYbXocZXdelete the
aaZZagZZZdelete this
bZZZXZabgdelivered
XgcbYZZaXdeliveries
YiZZYabbXdeliveries $
ZfZZYaabZdelivering
XfZZZaabZdelivering food
gaXZbZaZadelivery
jWaaXZbbXdelivery $
ZaXZWjaaadelt*
ZaXaWjaaadelte
ZaYZWjaaadelte the
SiYZdZZZcdem #
ihZaUZaaUdem $
fbZZVYZZgdem .
YhZZYaabXdem duoc
XWbbiZaaXdem nen
afYZWZaaedem qua
iWZYYZabbdemo
gcceabUWVden
dbhdXYWaVden #
gdXXZfXYYden $
XVdhWXabfden @times and dates
VjaZaaabXden bu
iWaaXZbbYden cho
jVaZYZaaYden do
YXchaYabWden gio
iWaaYYbaZden khach
YXgaWXabgden ngay
fXYZYYaafden pin
cedZVeYaUdentist $
YZZaZaabfdentist appt
WXYaZabbhdentist on
iWZaXZaabdeo
fZZaZZaaZdeod*
fYZaZZaaZdeodorant
bbUUWiUiedep
fWaaYdaaXdep #
YZZaYkaXadep @deleting
ZZYaYkaXadep khoan
hWbbXbaZXdep to
dhcWbYYYXdepo*
dhWXdZZYYdeposit
eiZaWYaaUdeposit $
ZgaaXZaaXdeposit back
WgaaYabbZdeposit from
gWaaZabbYdeposit on
iUaaYabbZdeposit to
XgaaZaaaYdeposited
XfaaZaaaZdeposited $
YdgXZZaaYdeposits
gWaaYaaaZdepot
XgZaZaaaZdesign
XhZZcZaZYdetention
gVdZcZZaZdetergent
aXYYZgWfadi
icZZcXbaTdi #
iWaaeXaaWdi $
LSWadjZkgdi .
hWaeYYdYXdi @asking
ZVYeVebXhdi @buying
VbeYdhXWZdi @family
ZVcaWcceZdi @feelings and greetings
kVaaYYbaXdi @gifts and occasions
ZeaYXhaYXdi @giving money
eWZZXcaYfdi @health and units
bcfaVWZXgdi @places
VaYZYeaZgdi @refunds and paybacks
ZhaaYZaaXdi @repairs and services
gXaZZabaYdi @school and books
jVdaWcaYXdi @transport
ZbYgYYXZedi @work done for others
YZZeZgZYYdi a
iWaZXdaaYdi an
eXZYfWYgXdi ban
gWaaXdbaXdi bao
fXadZYaaXdi bien
XaZYYaaWmdi bo
WXZeXdYZhdi bot
YaaaZgaYZdi chi
iTdagVaWZdi cho
adbZgWeWWdi choi
fYbYZfZZXdi chua
ZZZaZfbZZdi con
cVZYXeZXidi da
hTdYZXaZedi dam
XcYlYYYZYdi dau
XfZZZZeaYdi day
dXYfaZZbYdi dien
YhaaZZZaYdi duoc
XXeZebXfWdi em
ZaZaZfZYadi ghi
WfZcZZaaYdi hat
lUeZXZbaWdi hoc
YdZeXUUfgdi lam
XaYaYZaahdi lay
gWZdZZaaZdi le
ZZZaagZZZdi me
fXgXaYZaYdi nhau
YZYbbgaYZdi nhe
hWaaZZaaZdi phuot
clYXVYaYbdi sau
oWabWYaaVdi sieu
WfaadYaaYdi sua
fXdaYYbaZdi taxi
XYZfYZaYgdi thai
eXZYZZYZgdi truc
ZaZaZgZZadi vo
faZYUeYZedia
hWbaZZabZdia #
agaaYZaaXdia $
gXaaYZaaYdia com
hWYZeYZZbdiap*
gWXZeZZZbdiapers
hYaaXaaaYdiapers $
ZflbVcWUXdich
WhkWXaaZVdich #
XcfaZYabYdich $
ZaiZaYZYZdich .
XXiZXebaYdich cuoi
YabhZYZaYdich gan
YZgZYcaZYdich hom
cgXZXZabYdich thuat
gWXcYbaaYdich vu
YZWXgfaYadich vua
iWZZbZaaXdict*
fYZZcZZaYdictionary
WglkXZRZSdid
XlXXWYaafdid $
WjeYZZZaXdid a
WVnkaYUcRdid i
fXebZcXZWdid my
hYaaXcaZYdid not
WgdkXWWaWdid the
YYefZZZbXdid we
XaWYbiYXfdidn*
XbWXbiYWgdidnt
VZZaWgZZhdidnt buy
beXbWXXZidiem
XiaZYaaaXdiem $
WWaZabZakdiem .
hWbaZabbWdiem cho
VaaZaZZaidiem toan
hVaaZabbZdiem truong
hVabbZaaWdien #
fXWYeaYYddien $
kSgWaaXZadien .
aXZYZaabgdien ca
YhZZWabcYdien cua
YhaZYabbXdien nha
gYWhXZbcUdien nuoc
iVZZYabbZdien t
jTVXYfabbdien thang
YYaafaaaYdien thanh
aYgZabZaYdien tu
dfZaXZabXdiep
gadbcXYYUdies*
gacbbYYYVdiesel
lVZZYabaYdiesel $
chYZfXZZUdieu
kTaaYZaaZdieu $
YYaZfZabadieu chinh
cgaaWZaaXdieu hoa
XeXYbZfeWdiff*
YdXYZafbYdifference
aaXYaafbYdifference between
eXaZfZaaXdigi*
gYaaZaaaYdine*
gYaaZaaaXdiner
ZVYaZUddidinh
gZaaXabaXdinh #
kXaaYaZaXdinh $
SXbbXZbbmdinh chi
dZYZaagZXdinh ky
SXZbYZbbmdinh mua
gYbXfaXYadinn*
gXXZfcaaTdinner $
XeWZfYZYedinner .
iVabYabbWdinner at
hWaaYaaaXdinner for
XYabgZabYdinner to
gWaaZabbYdinners $
YgYYXdZYcdirect
XgaaZZaaYdirect @rent and housing
XgaaZZaaZdirect deposit
XhaaYaaaZdisability
daYZkXZYXdisc*
XWabkYabXdiscount
XXaaiYabYdiscount .
ZYiXYeZZYdisp*
ZZiYZaaaZdisplay
ZYgXaZaaadisplay all
ZaYZZXYkZdisr*
ZaYaZXYkYdisregard
ZaZaZYZhZdisregard .
ZaaaYXahYdisregard that
aiYbXXYXddist*
WkaaYaaaXdistribution
XjaaYaaaYdistribution $
YgadYYaaXdistrict
XgaaZZaaYdistrict direct
SigaaXXYbdivi*
aZYYabZagdivided
aZYYaaZagdivided by
UnZZYabaWdividend
UmaaYaaaWdividend $
TfidXZZaWdividends
VkYaZabaXdividends $
ZaaZXaZZhdiện
XhZaYaabYdj
iaWWdVXYhdo $
ecTYVdZbfdo .
ZZeYWfZYbdo @asking
fWaaaaaaYdo @school and books
gZZYbYYacdo an
ZaYYaZYhYdo anything
YYdjZXYaXdo chi
ZdbdfXXZVdo cho
UhaaYYZafdo cu
YZZaiaaZYdo cua
dZcYgYYaWdo cung
iVaZaaabXdo dai
hWhXVgWaXdo dau
faaZYaabXdo day
aYZZWkZcXdo di
XXgZXYZagdo dien
dVdaXZYZfdo dung
YXWhXWoYWdo i
eZWgYaZaYdo in
ZaaaZZYhYdo it
aaYZZegYXdo ko
XXdWkWeWbdo la
XYZZdZZahdo len
WWaZaZaajdo luon
gYaaYaabWdo mat
XYXbdYcYgdo my
gXZaZZabZdo nghe
aYZZXYXifdo not
aZYbYgZZado ra
XfaaZaaaYdo si
cWdXWXYffdo so
abZYYafaZdo tai
ZaaZZXchYdo that
gYXdYZfZVdo the
eXYZYZefWdo thi
ZaaaYcZfXdo thoi
ZhZZcYZZXdo tien
XWYaXZZZodo toi
ZbYYaahaYdo u
fdhcTUXYcdo xang
VZcWXYkYfdo you
UcaafYaacdoan #
gZZaYYbaZdoan $
WgdaZZZaYdoan @religion and donations
WhaZZaabZdoan cho
mVaZXZaaYdoan phi
YdVjbbYaUdoan*
YdVibcYaUdoanh
XiaZXZbbYdoanh so
YcVjZdYaWdoanh thu
WVhZbadVddoc
WXVYXggagdoc duoc
ZakYXYdZXdoc lai
ZXaaXaZajdock
eVbYacYacdoct*
eUcXadZacdoctor
fWZaXcZbcdoctor $
XYRhWYnXedoes
aaXhbZYaYdoes all
bYWcYYiXddoes it
YZXdbZgZZdoes my
ZZZYZagaYdoes this
dYcabeZYVdog food
WjYcYZaaYdog walking
aWSUiabbgdoi
fbYYYXZYhdoi #
abXYfVYYidoi $
kWabYZabVdoi .
gbZZXYaaadoi @clothes and shoes
ZZYZhabZZdoi @deleting
dZYdbeYZUdoi @giving money
efXaWZXacdoi @receiving money
YZXYgZgaXdoi @savings and investments
dcXchXZZUdoi @times and dates
WXbbiabaXdoi an
nVaaUYaZbdoi binh
WeaahYaaWdoi ca
bYYgccYZVdoi cho
XZYYgZhZWdoi danh
gfaaWZYZXdoi dau
dXaabafYVdoi dien
XiYYXaXagdoi duoc
faaZVYZYgdoi giay
aaYZhXdZYdoi khoan
bYaafeZXWdoi lai
YZZZgZYaddoi len
feaZXZaaXdoi may
eaYXXaaagdoi minh
XZaZhaabXdoi muc
XXZZlZbbWdoi ngay
ZZaZYaZZhdoi ngon
iXbbXaaZYdoi nhot
dWYYgZXXgdoi qua
WXZZhZdXcdoi sang
VkYZWYaafdoi soat
hWabXaabYdoi tat
XYYabXaZldoi ten
XYbajYaZXdoi thanh
YVYYhXgYddoi tien
eUaafdZZXdoi tra
ZZZYfZgZWdoi tu
gWaZXacaZdoi voi
WcZYVgYlUdoi y
XcWfXbWdedoin*
caVYfWcVgdoll*
bXWZfWdWidollars
YZYaiXYYedollars .
ZZZYZbYbhdollars ?
faaabZZZXdollars @correcting
aYZZZZaZhdolp*
ZYZZZZZZidolphins
fWaafZZaXdoma*
eXaafZZaXdomain
aZeWbeaVbdon
ZgZaXdZaXdon #
ZdfYTaXWjdon $
XedXYjXYXdon @asking
XfZdZaZaXdon @receiving money
XeYcZZfaWdon duoc
WZYZYgZYhdon hang
aYhXbZZbYdon nao
ciZaWYabVdon nha
hXZbZZabYdon nuoc
iYZbYYaaXdon phong
dcfaXYZaXdon tu
cYYZgXaXddon vi
cgdbccWWTdona*
VjbdecWWTdonate
jWZaYZbaYdonated
jWZaYZbaYdonated $
hbWXccYYZdonation
iVZZdYaaXdonation $
XXgdaZZaYdonations
cdYYYZYYgdone .
ehWdXYbbUdong #
bcVWVcaZldong $
cWUkgZXXadong .
gaYbYYZaZdong bao
ZfXdYWZZddong chi
gXZcaabbWdong dien
ZfabYZbbXdong goi
gXYZYYfaXdong gop
jTeeXZXZZdong hui
XhbaXbabXdong huong
YcWfZZaacdong khach
ZaWdaYWahdong nao
YgbaYaaaXdong nat
lWZaXZabWdong phi
gZcYeYYaWdong phuc
fcZYZYbaXdong quy
echYXbZaTdong roi
ZfYZZcbZYdong thang
nRXZWeabZdong thue
dWhUScZZjdong tien
WZZXaabbidong viet
ieaaVYbaUdong xong
XhZdYcYZXdono*
aWWWQacqedont
YZZZZZYjZdont .
gbWYWeVhWdont @asking
cXYZXVYggdont @deleting
ZaaaZZafYdont @feelings and greetings
ZaZaaXahYdont @games music and films
WYZXZcbYkdont @giving money
YZZZYYZmXdont @savings and investments
XcdXYgYfUdont @wishing and planning
YZaaZYYmXdont add
jXaaaZZZXdont ask
ZZaZZZZiYdont bother
aabbaWYhYdont delete
ZaZZZYYkYdont do
eYabYXaUjdont forget
iXaaZZaZYdont judge
YYYYaZcYjdont let
ZaZaZbafXdont log
YdZaZgYaXdont need
ZZZaXYZkYdont put
ZaZbaXahYdont record
YZZZYYZmXdont save
XZZXaZbYkdont spend
hdZcYYYYWdont tell
ZZYZaeXhWdont want
aaZbYZZgYdont write
cgYYYWZYfdoor
bgZaYZaaXdoor*
XhZaZaZaYdoors
iVaaYabbYdorm
gegZXWWYYdot
egWZZYZaZdot #
hXaZZaaaZdot lo
aeWXeiaXTdoub*
bdWXeiaXUdouble
ZYZaXlZaYdouble .
ZaaaZfZZadouble @correcting
ZaaaYfZZadouble @deleting
lWZaYZabYdown $
ZfabXaaaYdown a
iXhXWaYaXdown for
gbYaXaaaXdown from
aYgZdYZaXdown the
XWWZhYaZidown to
bgZZYZaaYdown*
dgYXdaXXZdrea*
dgYYdbYYVdream
hXaaYaaaYdren*
iXaaYaaaYdrench
fXZaaabbYdress for
XdgYYZaaYdresses
XgaZYZaacdrew
cXYZYZaagdrill $
gaWcaZYXcdrin*
iWXcZXZabdrinks
iVYZaXaacdrinks $
edaVdXcXadriv*
ddXXcbfYUdrive
gcZZYZZaYdrive $
hZZaXZabYdriver
fXZaZZbbZdriver $
iWabXZabZdriver salary
WjZaYZaaYdriveway
ZYYZZaZbhdriving me
YfVYUhXgadrop
ZZZaYbZhYdrop it
ZZabYfaaYdrop one
XXZbYlbYYdrop the
dfWYcYdXXdrop*
gZaaYabaWdropped $
hXaaYZabYdropped a
efYZXXeYXdrops
hXZZXXZaedry
gXaaZZaaZdry cleaning
eWZaYYaafdryer
gXaaZaaaXdryer $
YWoXYYZbYds
ZZiYaYZaYds chi
YVjZZaabads thu
hcWdUbWhTdt
kXaaYZbaXdt $
hWaZYeZZZdt .
WfXhbbcSYdu
ebXXbfZaVdu #
WoaZWYaaXdu $
VbZfcXfWadu .
WhZYYZfaXdu an
aaYiaaYaVdu bao
acYgYaYaXdu duoc
beYdfXYaUdu lich
YYXXZgfYcdu lieu
XXZZbegZXdu mot
djcWZXXaXdua
gYfYUXZZddua #
cnYYcXaZRdua $
dXXYXfZZfdua .
iZbZXbaaWdua @giving money
fZaaYZbaYdua ba
gXaaYXbaZdua bo
mUZaYZbbXdua cho
ZhaaYZaaYdua em
aiZZaZaaWdua lai
fXaZZabaYdua leo
TofaYZaaSdua minh
hYZaYZabYdua nho
ViZZXabbZdua t
eWaagZaaWdua them
RfdWcYXfcdua tien
hXaaWaabZdua to
fbZZYZbbXdua truoc
jTYZedZYYdua vo
cbabiUcWWduc
jWaaYZaaZduc $
ZVdbjXWYbduc .
XfaZYdaZXdude
dTWYVYealdue
WYZaYabbhdue friday
ZWYaWabbjdue on
jWZaZZbbVdue today
mVdYXdZYWdues
nXZZYZaZXdues $
ZjYZfYZZVdui
ZjZaXZaaXdui $
aiaaXZaaWdui @giving money
bhaaXZaaXdui cho
VSachiUdZdum
UVXXifXfddum .
ZZaaYgaZZdum cai
SWVTfXhnbdung
hYXXiWcWYdung $
RUbXlWljRdung .
fZdXVXjbVdung @asking
XZYZeZYgadung @buying
eUabUXXekdung @correcting
VXYWfddVidung @giving money
YXbYXZaZldung @groceries
ZaaaaahYXdung @subscriptions
YXbafaZaZdung a
ZaaaZaiYXdung app
eZZZYYiYWdung cai
YYaZYZgYddung chung
ZaZbXZYiYdung co
ZYYYdjbYWdung de
aaZaXZYkYdung dung
ZaXbaUXpVdung ghi
ZZZZXYYoXdung lai
aaYbYWYlYdung luu
ZbaaZZXjXdung nhap
eVacXYZVldung quen
YZZbhaZZYdung ra
ZaYZaaiZXdung sao
aaYYaaiYYdung the
YXbYXZaZldung tieu
ZZabYkZVZdung tinh
fgabXZZYWdung tra
YYYXaaaZkdung xai
PjXdUYjYdduoc
YgWXWYZajduoc #
PtYZXZZbZduoc $
XVhVXdfXfduoc .
ZTbkbZZaZduoc bao
WhaZaaabXduoc boi
hXYdZYZaYduoc cai
WhaaZaZbXduoc chia
VjaaXeZaWduoc cho
aXYYaZdYhduoc do
aXYYbajaXduoc gi
ZcXZZZhbXduoc hoa
SqabZYaYYduoc hoan
aWXWZZkacduoc hong
XXYYfZiZXduoc k
WXXTYYmZkduoc khong
ZXXWYYnYeduoc ko
WhaaZZabXduoc li
WSdnZZXbZduoc may
WjaZZZaaXduoc mung
aWUkbbWbbduoc nhieu
aYcXaZgaYduoc nhung
ZWYYZeYYjduoc roi
XmaZYZabVduoc tang
YfaZXZXYhduoc thoi
VeaYYaYaiduoc thuong
YdZZZZgbXduoc tien
WWXVaabdmduoc tieu
ZcZYaZgbWduoc tip
TjZZXfcaWduoc tra
XfYaYgYbXduoc vi
ZdfYbeVXXduoi
adhZXcXYXduoi $
ebVfVaXcaduong
gaabXZaaWduong #
diaYXYbaVduong $
ebYiYXaZVduong .
XWaaZZbajduong huyet
WeZaYgZZZdup
aWcgWjYXWdupl*
YXdgYZaaYduplex
ZaZaYjZYYduplicate
ZaZaYiZYYduplicate .
gXaaZZaaZdust
gYaaZZaaZdust @household things
kZZaXYaaXdut
XgZadZaaXdutc*
YfaaZZbaYdutch
cgYYfYYZXduty
iXaaXZaaYdyna*
iYaaXZaaYdynamic
XYaahaabXdysl*
XYaahaabXdyslexic
eVZgWZZYfdành
WhaaYaabYdân
cecYcaYZVdâu
nUaaYcYZXdây
YYcZZZaagdò
XZYZfjZXXdòng
VWaafdXcbdùm
daaYWZmWWdùng
YiaaYZaaXdúi
gYaaYZaaYdĩa
YdZiadUXYdư
gZaaXZbaYdưa
cYYiZaZZWdương
cfZYdYaZWdưỡng
eYYZZYaYhdạ
ReagVbdZbdạy
fZbZceWXXdầu
fcZYWXiZVdẫn
XYaaaaabfdậy
YZYaXgYhXdẹp
XbZZcZYYgdễ
aegbXaXWZdịch
ZYZYZZjaYdụ
YYbcfYcZYdục
dYYZXYWpXdừng
ebdYfXXYWe $
bWWWedWcie .
YXfaedXZXe @asking
feZZYZaaWe @car fuel and parts
YeYYYZZYhe qua
ZXgZYaabae xem
eicXaVZXYeach
emaXUYYZYeach .
hWYZWaZafeach way
gaZaYZaaYear
ZZZaXdaXgearlier
aaaaXZaYgearlier .
ceXYVZYdeearly .
XXUlYaXagearn
XYaaYZaaiearn $
aZYfaaZbZearn more
VfbhUXWZhearn*
ZlbfVYXaUearned
YpWWYaabXearned $
XZegZZaaXearnings
VTZYZabboearns
VTZYZabbpearns $
hXaaZaaaYearp*
hXaabYZaXeasy*
fcdbXYYaWeat
WfaaZaaaZebay sale
gYaaXZaaZech
fZaaXaaaZech $
gXZaYdaaXed
SVZavXeYVedit
ZaZYfZeYYedit .
TXbbkZbaYedit a
WYbahYbaZedit coffee
ZaZbhYZZZedit the
mTdXWZYZcedit*
iWaaXaaaZediting
hWaaXaaaZediting $
gXZaYaaaYedition
jVeZYZaaXeditor
hXZZZaaaYeditor #
WYcbnWcYVeduc*
WXcbmWcYVeducation
WXdXlXdZXeducation .
hXaaYZaaYegg $
ceXWaYYYheggs
ieZYcYZZSeggs $
XYaaZaaageggs .
aXaZWbabfeggs are
ZXaaXZaaheggs for
ZYZZcYZhYeh
hZcYbWXYdelec*
YZfYYZYZgelectric bill
hXaaYaaaXelectrician
fYaaYaaaYelectrician $
hXWZcXZZdelectricity
iWZadZaaVelectricity $
gYaaXabaYelectricity token
hcZaXZaZWelev*
gdaaYZaZWeleven
iVaaYaaaXeleven $
hWaaaaaaYelix*
hWaaaaaaYelixir
aXgXYecYXelse
fWaZYZabdem #
jdZZWZZbWem $
XYdaYafbYem .
YYaZZZYchem a
XcYfXYYZgem be
ZbXeVbXZhem gai
fXXcaZfZWem lam
XfaZXZZZeem moi
mVdZXYabUem mua
hWaaZaaaXem muon
dfZYYcaaVem tra
cgYcVWYZdem trai
XXYXYZbZnemai*
YYYYYZaZmemail
YYZZYaYajemails
YYZaZaYaiemails to
YgZZXhZZXemba*
XgZaYdaZYembassy
jXZaYZaaYemer*
jXZaYZaaYemergency
gYaaYaaaZemergency fund
hWZaZcaZZemma
VjaaYZaaYempt*
WiaaZYabYemptied
WhaaZZabYemptied the
ZYTbggUfXend
ZZWaeeXfVend .
ZYaaZgaZZend @deleting
cVcYfcaaWende*
cVcYfdaZWended
cVZZfdaaXended @repairs and services
cWYZgdaaXended up
XXZZYabbiends
agZZXdaaXenergy
gYaaYZbbYenergy drinks
gVYYXYaYjengl*
kVYYXYZYhenglish
hXaaZabbXenglish @school and books
XXYfYYYibenou*
XYYfYYYicenough
YYZYYZYidenough .
dZdWVcefTente*
fabXWWffVenter
YZeYYgYZYentered
jUkZWgdSSentr*
VYnWXcgXWentries
YZkZZcXYYentries .
YaiZZZaaZentries for
YZiZYaZaZentries from
nWVeYhbUUentry
nXYaVXaaZentry $
baXYdhbWWentry .
gXabYaaZaentry fee
gaZZZZaZZentry was
efYZXYaaZenve*
fcZZXYaaZenvelope
bfaaZZaaXenvelope $
hVZaZaabZenvelope for
YgaZZaabYenvelopes
XhaaYYabZep
XXdagaabXepo
VdXaXqZXXeras*
VXYbXqaYYerase
YZZbYhaZZerase the
hXabXYbbYespr*
hXaaYYaaZespresso
ZbZaXZZZhessa*
ZbZaXZZZhessay
iWaaXabbYetf $
ZkXYWYbZcetsy
VlZaZaaaXetsy .
VgaaZaaaZetsy deposit
VcZaeWcXfeuro
XXYgeYZZdeuro .
aVbXiWeXbeuro*
WWcXiXeYbeuros
XYXXjYgYbeuros .
hVVaZbdXdeven
gYZZcZaaYeven .
cfcXWWXbfeven*
fbYYWYYbhevening
XdaYZZYbfevening .
fcZaYZaaWevening class
ZfeYYZaaXevenings
ZYhXXaXYgever
bVmYSecVaever*
eZhUVWfXcevery
YYgZaaabZevery gig
YfVWYZgbcevery month
facZZYbZWevery time
aUocVhVXVeverything
XZjXYdYbYeverything @asking
eXfZZYaaYeverything for
XXgfYeYZWeverything from
YZhXZeYbYeverything i
YYhZZZabYeverything over
YahaZYZZZeverything with
WgaaaZaaZex paid
cdXYVXZZjexam
jWaaYZaaXexam $
gWaaZaaaYexam fee
YeZWWWmXcexam*
YZYYZZlZYexample
eVXVWfeXhexce*
aYVVXgeYhexcel
YZZZaZWZkexcel .
gXYXYZXahexch*
fXXXYZXaiexchange
ZaYXaaXahexchange rate
bYYZYZYkYexit
bSifZYcTaexpe*
kTabdcdWSexpense
gWWbcddXWexpense .
jYYZYZaaZexpense list
gXaYYdabXexpense of
SZmiUWfWYexpenses
WXjdXXfYXexpenses .
dWXhVYYahexpensive
YYYfXYZaiexpensive .
hXaaXabbXexpensive but
fYXXYZlYXexpl*
ZaXYZZmYYexplain
YYXYYYgYiexpo*
YYXZYYfYiexport
YaZYaZZagexport to
gXaaYbaaYexte*
ZlWaYeYZWextr*
ZmXaYeYZUextra
XhZYYeaaWextra $
YgaZYZaaZextra @receiving money
XjZZZZabWextra @times and dates
YgaZYZaaZextra @wages and income
XgZaZaaaYextra hours
YgaZYZaaaextra income
jXaaYZZaYeye
gZZaZZaZZeye @deleting
gZZaZZZaYeye drops
gYZaXaaeYeyeb*
fYaaYZaaZeyebrows $
hWaacZaaXeyes
jXZaYaabXface*
jWZaYaabWfacebook
hYaaZZaaWfair $
efYZYbZZWfairy
gWaaaYaaZfairy $
dgXeWaZaVfami*
gZaZYZaaYfamily $
geZZYZaZXfan
VZfjWWaZbfar
YXegXYXZefar .
baYYbafZYfar @refunds and paybacks
fYaabZaaYfare
hbdYXZaaWfarm
hWZZZaabYfarm $
gWfXYaaaXfarr*
hWfYYaaaXfarrier
fZXZXXYYjfast
dYZZZZZZgfavo*
jbZYXYaaXfb
YfaaZaaaYfd
eWbfWXYYffeb
gYZYYaabbfeb $
YZgdZZYaXfebr*
YZfeZZYaXfebruary
YZgdZZZaXfebruary .
heZXebYXTfee
ieXZZbZZTfee $
ZbYZfcZZXfee .
gWaaYabbZfee at
iVZZZZbbZfee for
WhZaZaabZfee from
aXZagYbbZfee was
hWaaYaaaYfeed $
fXaZZadZXfeed*
hXdgeWWYTfees
hbZZWZaaYfees $
gXcfWZYaXfees .
gWaaYaaaZfees for
YYZZaaZahfeet
cWZZXcZYifell
dXaZYXaZhfell off
jXaaYZaaYfelt
hYZbXZbaYferry $
WZYafdaaYferry was
ZXZZYaaaifeve*
ZXZZYaaaifever
XYaaZaaahfever .
YXWXfWgZhfile
YXXYZYfahfile excel
iUYZedZZVfill*
hVZaceZZWfilled
fWcYbYZZcfilm
gaZaYZbbXfilm $
iehXVYYYVfilt*
jZiYWZYZWfilter
hViYXZZZWfilter $
dhTYZUdbcfina*
ejWXWWYYffinally
fbXYZYZZffinally .
ajZZYYabWfinally @giving money
cgZYZZabXfinally @wages and income
dfYYZZabXfinally paid
YYYZfZgZXfinancial
YYYYgagZXfinancial freedom
WVkVWXgcbfind
XXgZYbZadfind $
YXhXYYgcYfind the
faWXZdXdafine
kWabXYbaXfine $
jWbbYaaZWfine of
eXfcYYZaXfine*
fXaaZaabXfined
YYfcZZZbZfines
eWXYbYZZifing*
cWYZcYZZhfingers
WgXYXYZfefinished
kXZaXcaZXfire*
iXZaXcZZYfirewood
WaeYXYYgdfirst .
bgZaXZbaXfirst @wages and income
jXZaYZaaYfirst aid
hWYeYaaaYfirst half
hYZaZZbbXfirst one
hYXYZdZZafish
fXaaZaabYfitted .
faYZfYZaWfive
fYaaZZabYfive of
WbcYjZdXVfix
YZZafZaaZfix it
ZZZahYbaZfix the
biZZVYZZcfixe*
bjZZVYZZbfixed
XfbbYaaaZfixed a
hVZZYZaZdfixed the
cfWdWYZZcflas*
WhXfXZaZaflash
VeXWbdZafflat #
YZZZYaaahflat is
gXZZcZaaWflat white
agYYWXcccflat*
XfaaaaaaXflatmate gave
eabWcYWYgflig*
dabXcYXYgflight
cfXZXaZbaflight .
XYZaYZaZjflight lands
cdZYVXZahfloo*
beZYVYZahfloor
WfaZWYaagfloor .
fXaaYabbYfloor @rent and housing
gYYYYcbbYflor*
fZYYZbbbYflorist
eVXedYZZcflou*
eVXedYZZbflour
gYaaYaaaYflour $
WeXheYZZWflow
gXWXfcYYbflow*
gWWXgdYYbflowers
dUYZddZacflowers $
iWaaYZabYflowers for
gYZZeZZaXflye*
gXZZfZZaXflyers
gaaaXZaaYflyers $
hXZZeYaaYfoam
fYaaYZaaZfoam $
YiZZYaaaZfocu*
XiZZYaaaZfocus
YhaaZaaaXfocus group
fYZZXZYZgfont
gRbYbfZZbfood $
gXaaYbbbXfood came
hXYaZZbbZfood for
fYaZaabbXfood lol
bYgbZZZaXfood this
gWZZYZZacfoot
idZZYaaaVfoot*
gcZZaYaaXfootball
geaaXWYYcfor
hddXUVYYffor #
YYfVZZlZWfor .
faYaXZaZcfor @alcohol and going out
fcZdTbWZcfor @car fuel and parts
gdXcVbZaZfor @drinks
gXaaaaaaYfor @electronics
fZfXfaXYTfor @family
gXcYWYZaefor @household things
fadbUdVXdfor @meals and snacks
fYaXbbYZbfor @medicine and doctors
fbdXbWYZbfor @school and books
gZdXWXZZdfor @sports
gYcdYZZZXfor @travel
ZYXfZaeaYfor @wages and income
edbbaYYZVfor @work done for others
fcZYQXcbffor a
hWYZaYaYdfor all
WgaaZaaaZfor babysitting
gYaaYZaaZfor being
fXeaZaZaYfor biscuit
hdZZYYZbYfor breakfast
fXaaYabbYfor candles
hXaaYZbbYfor cat
gWZaZabaYfor curtains
gVdZYaabXfor dad
ZYcYbZZZffor dinner
ZXZZYfZZffor free
fWbaYYaacfor games
WgZaZaaaZfor gardening
fXaZZaaaZfor gen
gXZdZZabYfor going
gYaaYaaaYfor headphones
YjZZbaaaWfor her
fXYaYZbbbfor insurance
WhYZYaZZffor it
eXXfYaaaYfor july
bccfXZZZWfor june
VfWcfXfZWfor last
aWaaZaaaffor leo
fWdcVgYYWfor lunch
hXaaYZbbXfor makeup
ViZefXYYWfor march
ffUdXVcXdfor me
fWZZcZaaZfor milk
ahaaXZaaWfor mrs
dWZahYaaYfor mum
dabbVYZdafor my
WfYYZYcaefor new
XYXYZeZiafor now
hcacWaaaVfor october
hWZZYZfaXfor one
gWZaYZaabfor paint
faXeXcZaWfor petrol
YZXiZaabYfor q
iXZaZZaaYfor rice
hWcYYZZacfor saturday
agcYWbZaYfor shoes
gXZbXcaaXfor snacks
hWaaZaabYfor tom
geYZVYZacfor two
aYZZfabaYfor unit
gYaaYaZbYfor vitamins
gaYcXZaaXfor water
caUWZYXkeforg*
bWWYVZXlhforget
ZZZaZYZbgforget .
YYabZbZgXforget about
YaaaaWZjXforget it
lZbbYXbWWforget taxi
ZaZaYZZkXforget that
VYbbZabXiforget to
fXZaWbbYcforgot to
dWYgYabaXform
dWXXfXhYaform*
dXZahZaZXformula
hYaaYZaaYformula $
feYZYZaaXfort*
XgVVeeWfYfoun*
UhWWdeWfZfound
WoYZdYZZUfound $
WcZZXdZYgfound a
haaaXYaaXfoundation
ffXXaWZZcfour
ggYZWZabVfpt
hXaaYZabYfram*
aZZcfZZaYfrancs
cdWVWheVbfree
ecWXTfdWdfree .
iXaaXXbbYfree but
YYYXgagZXfreedom
YYZYgafZXfreedom .
VkYfXZYaYfreelance
XhaaZaZaZfreelance $
dXYYcZYZgfren*
cXYYbZYZhfrench
WgZaaaabZfri $
YcbafaUWdfrid*
accYfbUWdfriday
YeWYVZabifriday $
eWdUcdWXffriday .
ddXbUbbdYfrie*
adXbVdbcZfriend
gXaaYZaaZfries
WiebYaYWafrom
eZdaaUcWbfrom #
WaZaYZaahfrom $
UjdWebXZWfrom @family
WdZaXZaaffrom @insurance taxes and fees
bhYYWaZabfrom @places
WiZaZaabXfrom @receiving money
YbYgZaZbZfrom @school and books
WfdcWYZZdfrom @shops and brands
XReZchbWefrom @times and dates
YggYYYZaZfrom @wishing and planning
ViYgXbYbVfrom @work done for others
UkaaYaabXfrom a
YfebXYZZYfrom amazon
XiZaZZbaXfrom anna
YYfYYYabffrom april
WgaaZaaaZfrom aunt
WdXZgaabXfrom dad
fWdXecZaVfrom friday
ZWaZWYbcjfrom june
YhZaZZabXfrom kevin
aYYgaaYbZfrom lessons
WiZaZaabXfrom linh
kXXYbWdZZfrom me
WidYZZaaWfrom mom
YXcZcfZaXfrom monday
VjXacYZaafrom mum
SnYXXacZcfrom my
YaZZXZabhfrom next
dXYXdYYZhfrom now
XiZaZaabXfrom priya
XiZaYaaaXfrom sam
WjZaaZbbWfrom selling
WiZaZaabYfrom side
YXXZhdaaYfrom sunday
ZfZYZabbYfrom teaching
XgecYZbXVfrom the
YgYaYabbYfrom them
XXYfdeaaWfrom today
VjaaZabbWfrom tom
VjZaZcZaXfrom work
biYYXZcaXfron*
bgZZYZdaXfront
hdYYVZaaafrui*
icYYWbaaZfruit
kVaaZZaaXfruit $
fYaZYabbZfruit was
eVZZXZaahft
dcafcXXWYfuel
kVZZXYaacfuel $
hWaZZaaaYfuel for
UhZZaaabZfuel payment
YagYaaZaZfuel stops
akXbZVcXZfull
XgZaZZabZfull $
XiaaZaaaXfull set
aXZhhXZXXfun
XYXghYaYYfun .
lbYYZXZZXfund
lWaaYZaaYfund $
kXaZXZaaXfund .
ZZZZcZZYgfunn*
ZZZZcZZYffunny
ZZZZcZZYgfunny .
iWZZVZaacg
fXZaZaabYg #
lYaaWZaaVg $
dcbXdeYXVga
dbdYdXaaUga #
eecYdXZZTga $
WYXaafZZfga .
XXZZgZaaega doi
fWaaYcaaZga giuong
bXZafaabXga la
fXaaZZabYga nuong
YfZaYabbYga r
gVZaeYabWga ran
fZaaXaabXga ta
gYZaYZbbZga xoi
geYYVYZabgac
afYYWmZXVgach
bhabUZXYdgai
dfaZYZabVgai $
WiaaZZabXgai cho
jVaaZaaaVgai muon
ZYaZaZaaggai toi
TkZYYdZaYgai tra
gXaZZaaaYgal
fYaZZaaaYgal $
gaXeYbVXcgame
jbXXXXZadgame $
fZdZYeYYXgames
cdXZXfaaXgames $
dYgYZZaaYgames .
cVfcZZbWbgan
nXZZXYaaWgan $
VVhbdXXZggan day
WYfgcdWYWgan nhat
kVaaXZaaYgang
iVaaYZaaYgang tay
hbZaXYabXganh
gbXXYdXXegao
iWbaXZbbXgao #
iaYZacYXYgao $
UaYZWdZZmgao .
dcXXdVXXigap
ahfXbXZaUgara*
bgfXbXZaUgarage
ahZddXYZVgard*
gYaaYabaYgardener
gYaaYZbaYgardener $
WjZZYaabYgardening
XgZaZaaaZgardening .
faXXWdZZcgas $
gecYYaZaVgas .
fXZaaaaaZgas and
cZZZYZaZfgat
ZgZYWYZZhgate
ZXaaZZaaggate $
ZhaYXfZZWgau
gWaYYfaaXgau bong
dhcVdZYZTgave
hdXZhWZZUgave $
bhZbXXbbXgave back
iXZaXYbbYgave her
jVZaXbaaYgave him
hXZaYabbYgave linh
QncXcbaZXgave me
iWZaYaaaYgave mom
lUaaZbabVgave my
TlaaYYbbXgave us
ehZZVaaaVgay
hdaaWaaaUgb
gdaaWaaaVgb $
YYoXZZZZWgd
lWZZWYZZcgel
lWaZXZaaYgel $
gcYZXdaZXgene*
ZTcURidbiget
eZYYaZZZgget #
XaaaXYZbiget $
ZbabZZfZXget it
XVbXZZabkget paid
XWYZYlfZXget rid
YYZaZhaaZget shot
cYYZXgYZeget the
hWYdYYaaagets
XZZbYcaafgett*
XZZaYcaafgetting
fbXTZbVZkghe
jVaaYaabXghe #
edYYdUYXdghe $
cabWTbXWoghe .
ZgaaYZbbWghe @giving money
WiaaYZbbWghe cho
gXabYYbaZghe nhua
YgaaXaaaYghep
YTdSbehjTghi
XWWZWlhYaghi #
fWVYedVnSghi $
YUVWZbdpXghi .
ccdXTYeXcghi @asking
aahYaZYaZghi @bills phone and internet
cZWZXVidaghi @deleting
hZbbXYbYYghi @drinks
YYZdgXZcXghi @family
YWXZXddcgghi @feelings and greetings
bZhZaYaaXghi @gifts and occasions
nUaXTXfcYghi @giving money
cZkYYXaZYghi @meals and snacks
hdXXVVgXdghi @receiving money
YajXZYeZYghi @rent and housing
aaYaYZiZZghi @tools and materials
UlaYVcfYZghi @wages and income
bYhYbYXYeghi @wishing and planning
YaZaZajZWghi bang
WgYZZWYedghi bo
ZZgYcWWhXghi cai
mWXYVZgYaghi chi
lTcZWXfeUghi cho
XWfZpXWYXghi chu
ZafYaYZdYghi chua
XYZaeZYagghi co
eaYaYYYhZghi dau
aYaaYiZZYghi doi
XXgXehXYWghi du
ZXaYaYgYfghi duoc
ZZiYZYWhWghi gi
fgUcWbRXighi giup
YZcYWWhfXghi khoan
ZaYZZZjZYghi kieu
XZebiXXYYghi la
lWZbcbYWWghi lai
VWZajfXbXghi lon
XYeYbdfYWghi luc
aZjZZYYaXghi may
WYabjYaaXghi nguoc
VWZZihfWWghi nham
mWacXYZaXghi nhan
ZafZaZZaZghi nhung
bZXYaaiaWghi no
YaZaYZXmXghi nua
XYeXXiebVghi roi
WYZbkXdYYghi sai
ZaYZYZnXWghi sao
gZYacYZZYghi them
XYdaiYZaYghi thieu
UoXZWWfaZghi thu
ZWlTXfkWTghi tien
kWabYYZZYghi tra
YZYaZjZZYghi trung
dWZYfYfYXghi vao
YXXYhXfdYghi vo
ZaYZZZdgXghi voi
cgZZXaaaYghtk
baYYXXZZlghê
ORpWWamcbgi
QSlWbYnXbgi .
XZhWaafaXgi cho
ZahXaZYYbgi chua
XYYbYaYakgi co
ZZWaXegaYgi het
ZZkXZaZbXgi ma
YZgYaaabZgi nhi
XZiaaaZbXgi o
ZZkYaZXaXgi roi
ZaifWXXaZgi the
XYhdXYdaXgi vay
bcXVfXaXhgia
eddZhYWXVgia .
XXYccYaaggia @car fuel and parts
dWZZYZZaigia @feelings and greetings
gXYZdbZaXgia cai
WgYfdZYZWgia dinh
nUaaXZYbYgia han
YYYYeYhXbgia roi
ZkZaXabcUgia su
YYZZXZbbhgia xang
TgYfdUWXigiai
ZjbZXabaVgiai #
XhaaZaaaXgiai khuyen
XmZZYaZaVgiai nhi
fbaZYZaaXgiai phau
VSaYWZbbrgiai thuong
WXbgiXaYWgiai tri
fTbcfWWYfgiam
mVZYTbbbZgiam #
VXYggZYacgiam .
XXaZabZahgiam @receiving money
UeZYeZZYfgiam can
hVbZTabbfgiam con
WWZYYbZbmgiam duoc
WZZbiYaaZgiam khoan
gYZZZbabYgiam tu
kYYYWbZYcgian
YbiabcXSagiao
dWXYXcZZjgiao .
dSoeZeYVSgiao dich
YZZYXZZakgiao dien
UWbdmXeYVgiao duc
VlZaYZabYgiao hang
ZYZaYfaaagiao thieu
gfabYYWYYgiat
XhabXZbbXgiat #
lTZZcYZaZgiat $
ZgZaVYZaegiat do
gXeZXZZbYgiat la
bfaaXaaaXgiat say
chXYYZaZZgiau
faVXZdZYegiay
iTaagZabUgiay #
fcYYSdYYfgiay $
fdZaXYZaXgiay .
gXacZZbbWgiay bao
gXabXZabYgiay nham
gUZaXdZZdgiay ve
iWaaYZaaYgie
feYaaYZYXgieng #
eeWXebdYTgift
hZZZXXZacgift $
gWZZadZaYgift .
bgaaXYaaYgift card
jUaaaZaaXgift for
UkaacYaaXgift from
fZZZYZabagift money
XhabYZaaXgift of
eggYVXZaVgig
fcYZYZabYgig $
WiZaZaaaYgig .
ZYiYaaZaZgigs
YZjZYZaaZgimm*
YZjZXaaaZgimme
bYbdTWbaigio
ZfXYUWZZngio $
UWafUbdddgio .
ZZZYaZZaigio cap
WVYdaabahgio da
aZaXaaYafgio doi
hWZdYZabXgio gui
XYXbZYhXfgio lam
bgXYYaYacgio moi
jWaaZZaaXgio ong
YYeZXZaafgio sang
agYWTWfXjgioi
WiaaZabbWgioi $
VVZZXZhZlgioi han
cfaZWaacWgioi thieu
iSbWUehYagion*
iSbXUehXZgiong
iXabYZaaWgiong #
iXZaZZZbXgiong $
ZZaaaagaXgiong duoc
XZZbZgZbZgiong nhau
ZaZaaaiZWgiong noi
YgZZbXZacgirl*
YfYZbXZacgirls
efWVVWcfcgiu
gXaaZaaaYgiu @family
gXaaZaaaZgiu chau
TTeedgSZggium
cUaXbYbZigium #
VcYYXfZZhgium $
RWacfhTafgium .
YZZbXZaahgium @times and dates
ZYfZWZYdcgium cai
YZdZfXaaYgium khoan
aabXZZZafgium may
YYbfYdaaWgium tien
bYSZcecbbgiup
STUdgffZcgiup .
XYXfZcYhXgiup anh
XdaagYZaXgiup bac
YZXfgcYZXgiup chi
efTVZcYbdgiup minh
YWaaZZZahgiup sap
hXeYYZZaYgiup tien
XXZZYdZfdgiup toi
kWYZeXZaXgiup viec
XZZefZeUYgive
dfaZXYaaYgive $
WYYYlYeaXgive .
UaehUaeXbgive me
aYYYYgZZegive the
XcZZgYZZbgivi*
WcZZgYZZcgiving
haYaVcYYdgiày
bXWWcYbajgiá
fYZaYaaaagiò
WUcdadVZggiùm
caVYbccaagiúp
gaYdXaZaXgiả
VdZebWYYhgiải
gXXccXYZcgiảm
gZXYcZaYagiấy
hWbYXcYaagiống
hZcZZaZaWgiỗ
XabbUXbcggiờ
icWcVbYYaglas*
hWaaYZbaYglass
gcWcWbYYbglasses
fVYZXcZaeglasses $
gWZbbaZZYglaz*
gYZcZYaaZglaze
fUZZeeaZWglov*
fUZZeeaZWgloves
kXaaXYaaYgloves $
hWYdcYZZXglue
gYaaYZaaZglue $
XRWYZjheago
ZYaaXZkaXgo #
cVYYdhYeWgo $
bTXcUebfego .
ZaYbZYkYXgo @asking
XYgYYXbhYgo @refunds and paybacks
YYfYYXbiYgo back
YYYZXkfXZgo cai
aaZYZYiZYgo dau
ZabYZYkXXgo gi
ZYfWdYfYXgo in
YZXbXmYZago khoan
XZZZhXZfYgo lon
XXbbjZZaZgo nguoc
ZaaaeXXgYgo nham
ZZXfaZZadgo over
YZZZYnYYZgo ra
aaZYaZhZYgo sao
eZhYbVXXcgoc
hXabYaZaXgoc #
XXZZYZXdkgod
YYaaZaZbggod .
ZZZaZZZZggod bless
STTehfbWjgoes
ZYZYYgZZcgoes .
XYYXXbbckgoes @repairs and services
YZZZiZaaYgoes in
ZZYiaaZbXgoes on
XYXcbZZaggoes to
YZYYhZeaYgoes under
XYYYXabbjgoes up
fYabYYbbZgogg*
fXaaYZbbZgoggles
fcYUZcYYegoi
chXYUXXYjgoi #
dbWYdgeYSgoi $
aWaZYYabigoi .
lVaaXZaeWgoi @family
TfXbcXWZjgoi @giving money
TgYcXYXZkgoi cho
iWaaZaaaWgoi con
iXXYcbYZbgoi dau
iWaaYabbWgoi tho
gZZdWYaZbgoi ve
eVVgVdXYigoin*
eVVfVcXYigoing
XZZZYcaZhgoing to
XddbhVgYSgom
YYYfdZZaZgom lai
ZabZYZhaXgom nhung
VgZZdaabYgom tien
VgaaZaabZgon lay
bfUebfWWZgone
XjaaYYaaYgone $
iZXWaeYXagone .
ZhaUVaXYkgood
YYZaaaaYhgood evening
bXYZaZaZggood morning
YXZZaaaZigood night
dWXcbXfXbgoog*
cXXdaXgYagoogle
XbZZYZZZjgooo
YXZZZZaZjgooo .
fgXWZWdaZgop $
gWaaaaabXgop dien
UgXhYYaaZgop lai
hVaaZabbYgop mua
gXaYZZaaZgop quy
YkaZXZbaXgop tien
hUZaZcabYgop xe
gfbUXaZYagot
jVYZXWabggot #
RoXYfYZZZgot $
ZZbZZZgaYgot .
gYaaYaabYgot drinks
hXZaaZaaZgot gas
ecXYVgXXfgot it
kWaaYYabYgot lunch
geZZXbZaUgot my
iXaaZZaaXgot myself
gWZaZZabagot one
TkeYZYdaVgot paid
gWaaaZabYgot robbed
hWZaaZabYgot stung
fZeXbXXYagot the
ZgabfcWWVgrab
iXabYZbbWgrab #
aaXXfeYYagrab $
hWhYWcZaVgrab .
XgaZYabbXgrab food
egZZXYabWgrab*
gcZZYYaaXgrabbed
gXYXYeYZcgram*
dhWcYZXXcgran*
XhaZZZaaYgrandad
gYZbYZabYgrandchildren
ccZYWYaYhgrandma
WiaaYaaaagrandpa
hWaaZZaaYgrandson
fWaaZaaaYgrandsons
UlZfXZZZXgrant
XgaaZaaaYgrant $
XgaaZaaaZgrant first
YeYfXZeZWgrap*
ZZZgaaZaZgraph
ZZYhaaZaYgraph of
XcgYdYYZYgrat*
XcgYeYYZYgratuities
hXaaYZaaZgrave
hXaaYZaaZgrave $
hVYYXYZYjgrea*
fYaaZaaaZgrease $
fWZZYYZYigreat
XZZZZZaZjgreat .
fcZZYZaaYgrin*
gZaaZZaZYgrip*
fXXffbWXXgroc*
eXXggaXXXgroceries
eTdWecZYagroceries $
deXhUZZYYgroceries .
bgeYXYaZWgroo*
XgdZYZaaYgroom
WcXfeYZZagros*
ceYaYVZbegrou*
aecXaWZXggroup
YYZYYadZhgroup .
hXZaYZaaZguard
XgXZYfaZZguest paid
acYZVbZZgguests
dgaVZZcYZgui
VcYWYhYafgui #
aqYYVWZYagui $
iXYXcWdYbgui @family
ViZaWYfaagui @hobbies and garden
fVZZeXYaegui ba
iWaaZZaaYgui ban
dhZZYaabTgui cho
iWaaXaaaYgui do
gWaaZZaaYgui em
XgaaYaaaZgui gop
hWZaXZZfYgui hang
diYZUZdZVgui lai
UjaaWYgZYgui len
hQaYjXcYZgui me
TeYZYYaakgui minh
VmjWXWZaXgui tien
pRaZWcbbVgui tiet
fbYibYYZTgui ve
jaZeWZYZXgui vo
dTYXhcYZdgui xe
fcYYXYjYWguid*
ecXYXYkYWguide
YZZZaaiZYguide .
YdaaYfZZYguitar .
gXZeYZZZYgulp
gXZeYZZZYgulp .
gWaZYeaZYgum
gXZaYaaaZgun
hXZaYZaaZgun $
fXaaZaabYgung
bUZYhYaaeguon*
bUZYhXaaeguong
fcZZYYaaXguy $
fYaaZZabYguy .
WibbYYabXguy @giving money
XgabYZabYguy gave
YfaaZaaaZguy in
efYZWXZZdguys
jXaaYZaaYguys $
jWYYYbccXgym #
hXYZVeaabgym $
YZaagZZaZgym to
fZaYdbZYXgà
TUjXZYhcbgì
gcZZWXeaZgói
ZWWVdXigbgõ
gXaaYaaaZgăng
adZZYhZYXgạch
gVecXZXZbgần
dYZZXZZZigặp
aWZZYZYZngọi
ZXcYfZeaWgồm
gZXZaeYZZgội
cfbYbaXaVgởi
beYaWkYWYgỡ
abWYYaYaih
abXXUcYZnh #
gcaZdXZaTh $
YUcfWXYYnh .
VhZZYZabch @receiving money
gXXYTddZeh @times and dates
XgaaZaabXh duoc
hZYZTcYadh sang
abXZYeYZfh toi
dbUbdZeWaha
aVXdYXfXjha .
VgZaYZaacha @loans and debts
fWZaZcaaZha giang
iZZdWYZaXha noi
VldYXaYbXha tra
idXUcbWaZhad
WhXYbWYZihad $
gaYaccZaThad a
gZZaYaabYhad lunch
afaaZZaaXhad my
gYaadYZZYhad no
oaZaWYZbShad to
beVXXbcVhhaha
ceVYXccWfhaha .
hXYgXYaaXhai .
aaeZWgYZZhai @deleting
ddYdWYebVhai @family
bZXXccYZfhai @times and dates
XgZbYaabYhai bao
gdZZWZabXhai ca
ZfdZYZYaYhai dau
aYfYaaabZhai dua
VecYeZZaYhai gui
YZYbXjZaZhai lan
gfaaVYaaWhai nguoi
gVabZZaaZhai ong
VjZaZbbbWhai phong
ZZZZgZaaXhai san
hYaaWZabYhai to
lWddbYXYThair
haYZYaaaYhair $
gYaaZZaaZhair @cosmetics and hair
jWaZZYaaZhair @rent and housing
jWaZZXaaYhair removal
fYaaZaaaZhair trial
hUcZcbYXahaircut
iWYafYaaVhaircut $
YYZaYaZbhhairdresser
ggZXbUbWahalf
cgaaXZaaXhalf $
agWbZbYYchalf @times and dates
hZZZbZZaXhalf a
XhZZcdZZWhalf day
eiccUVabUhalf of
hVZacZZZahalf price
hZXeXYZZahall
fdhYXXZZVhall*
eXgYYZabXhalloween
fYZaZaaaZhalls
fcZaXZaaXhalves
kaZaXYZbWham
fXaaYaaaZham cau
gXaaZZaaZhammer
adXaZTfVjhan
dhYYWYXZehan $
abXXiYWYehan .
hWeZZZaaWhan bao
bgaaYZaaWhan cai
UVYgUYhYjhan muc
hgYZYXaaVhand
ibZZXZaaWhand $
ahZZYZaaXhand .
efWXVWfYdhand*
XhZaZZabYhands $
ddZXUcdbWhang
iYYZYWYZghang #
hgdWWXWZahang $
gUecVbWdahang .
gWZaaZaaahang @shops and brands
faZaXZZbZhang cho
TlZbZYdZXhang duoc
fWZeZYaaXhang het
UiaaZZaaahang hoan
VfaaYdaaZhang khach
XWaZgZZhWhang on
ZaZaZhZYYhang roi
kUZaaZaaZhang shopee
cYYYXYgZehang thang
WhaaXZbbYhang thanh
YYYXaYiadhang thi
ajZaYZZaWhang tra
ZdYZZXaZghang ve
aiZZXdZaUhang xom
edZXXYWYghanh
oTZZWZaaahanh $
UkZaXZZbahanh @giving money
XXZZZbabhhanh @receiving money
WiaaYaabXhanh cho
XhabZaabWhanh vua
gWaaeYZZXhann*
gXaaZaabXhao
gXaaZaabXhao hao
gWaaZaaaYhap
cbVVWefVhhapp*
XfZZYfdXXhappened
bbYaZZgaYhappens
fXYYYYYZihappy
XZYZaaZaihappy new
gVZYYdYZdhard
YcYeUcUZkhas
XXYXYYZelhas #
YXZZZaaajhas been
ZXVgaZYbehas the
XWXZYeaZkhasn*
XWXYYfaYlhasnt
YWYaZYbbihasnt @giving money
YWYaZYbbjhasnt @wages and income
XWYaZYbbjhasnt paid
ahUdadVYZhat
gUaYeZbbYhat $
ViYYYgaaWhat dam
cZYYYZYaihate
ZaZZZZZahhate mondays
hafZWYZaWhau
XXYWYbZaphave #
WfYXYaZahhave $
fYbYYaYachave a
YYcZhZZZZhave been
VXijZYVbZhave i
YjYYZbZaYhave received
jZZXaabbVhave spent
VXXXZbfdghave to
YXcYYXZehhave*
YXdXYXZehhavent
ZYYaaYbahhavent paid
WSYgWZjbehay
YZZhaaZaXhay duong
XYYgYaZbdhay giam
YYYiaaZaXhay lo
YZZYZaZZkhay qua
XYaagaabXhay was
hYZaYYabYhe $
UXgcYcfXZhe .
ahXaWgZaVhe @giving money
VhZZYYZbdhe @loans and debts
XgZaZbaaYhe @refunds and paybacks
eYXcYfZZWhe @wages and income
WfZZYeaaYhe gave
gWdZZZabXhe moved
YYYXZZaalhe nam
XgZaZZabZhe owed
biYZbZZaVhead
VkaaXaaaXhead .
WgdYZYZZbheads
iWZaYZaaYheadshots $
hYZZYZaaZhealth @insurance taxes and fees
fbaaYYaaYhearing
iXZaYZaaYheat
jWaaYaaaXheater
XeYYYYYeghehe
gXZaXZZZeheif*
fWYZYZaaehell
ceVbaZZWehell*
ddVbabZWdhello
YYaZZZaZihello .
geYZXZabWhello i
ebUVWXrVbhelp
YZXXZZnXbhelp .
YYXXZZjZfhelp me
hgXYVZYYchelp*
ggZZXYaaVhelped
hVZaZZabYhelped my
agZaYZabXhelping
ahYYXYZachem
WgZafZZaXhems
ZcVUgbWXkhen
UXZZgYZaihen #
iXbaWZbbYhen $
XgYYXdYYghen .
XfcXgWXXdhend*
aZeYfXXXchenderson
YgZaYZabZhendricks
fbaedZXVWheo
geZYVXaYdheo $
hWZdeYZZVheo dat
chVVccXZbher
haXXbcZZYher $
faaaYbaZXher @family
gXZaZZaZcher @gifts and occasions
VkabXYabZher half
ZabVRYhdfhere
YcZZXZabghere $
bXdYTUhdfhere .
cYXXYZfdbhere @asking
hXaaYZaaYherr*
gXaaZZaaZherring
TaZkQeaadhet
XeZYXZZaghet #
bcdXWefYUhet .
XYZnZZYaXhet @asking
XWagXdXeZhet @times and dates
XZWjacaaWhet @wishing and planning
YZVnbZabShet bao
YZXiaaaaYhet bn
YXaZZaaaihet han
ZYaZZhaZZhet khoan
VXZlcgXaUhet may
YZWlaaabVhet nhieu
aeZYYXYZihet no
XfbcZZZaYhet sach
XYgVZYZahhet thang
ZdZgYYZaXhet thay
eXddXVXYghet tien
ZaZZaiYZYhet xoa
hcabYWaWbhey
XZZZZaZZjhey .
XfZZZaabahey my
fYaaYabbYhey the
YWXYhbYXihi .
fcYYZZabXhi i
jWabYZabYhic
jWabYZaaYhic .
XgaaZYbbYhiem #
iTYXdaaZdhiem $
fVYaXfYZchiem .
WgaZaaaaYhiem boi
YkbYXZaaWhiem chi
iVaZaabbWhiem nhan
jVaYZabcXhiem thang
RoaYXeabVhiem tra
cVbYZZabghiem xe
VajYZSacfhien
bbhZYYXbZhien ra
YXjXYaYachien thi
gYWWXapUYhieu
aaZZZYkYYhieu .
YYYYXegXdhieu @asking
ZaaaYajYVhieu khong
XZZacafbYhieu la
baXedfXYVhigh*
aXZZegZZXhighland
gXaaYaaaYhighlands
YdZYYaZYihihi
XeZZYZZYghihi .
hcWYdbXYXhim
jZZZXZabWhim $
UiYZfcYZXhim .
gXZaYabaZhing*
bbZfVXcWdhinh
lVaaYZabWhinh $
XXaaYaabhhip
hYgXadYXUhire
hWZaZabaYhire #
jWZaYcaZYhire $
dfVWafcXXhis
gWabYabbYhis #
fdYZVfZZVhis $
WgaaZZaaZhis part
ZZmWZZcYXhist*
ZZmWZZcYXhistory
YiWWZaWbhhit
WgZaYZZZdhit #
WgaZXZaZehit $
ddYYWZZZghive
YZaZZaaZhhive #
YZYYZckXZhiểu
YYZZXZZffhmm
kXZaYaabWhn
ebheXWWXYhnay
dfZZVZabZho #
icYZXdZZUho $
WbebahWXZho .
XdYcZfZZYho anh
fYaaZZbaYho bo
WXbbjXbbZho bot
ZXZZYZaajho ca
XZZZfaZYeho cai
fVaZZZZafho chieu
YZYYicZZYho e
VfZZXZaadho hang
nWbbVYZaWho minh
fWaaaaaaaho quy
gVXZdYYZfho so
YXbbgYabYho sua
WhbaZZabXho thanh
bgZaXYabXho tra
VlZZXYgaVho tro
XYbbYiZaYho xoa
hZYYYZaachoa #
gUbXafYZahoa $
eTeYWYZaihoa .
gVaaZaabZhoa cho
gWaaZZaaYhoa cuc
YRjWgVgdVhoa don
WlXhbbYYRhoa hong
hXaaYabbXhoa qua
iWdaYZZaYhoa xanh
gXZZZeaZWhoach nho
WWYYXXgZnhoai
ZXZZZZZZkhoai .
YmaYTgYWZhoan
blabWWaYXhoan $
gYYZccZYYhoan lai
WgaaZZaaZhoan phi
TmZaXdaYZhoan thue
VlYZUdZYdhoan tien
UlabYYbZYhoan ve
dgXfWXXZbhoan*
efXeVXXZbhoang
faZbbaWXbhoc
hWZdXaaaXhoc #
eaWWUeZZghoc $
WfgeVWYZchoc .
gXbaZZbZZhoc @giving money
eVaZXZaaghoc @school and books
jVadYaZbVhoc @times and dates
gVdZeYYZYhoc boi
UmYYWYYahhoc bong
jWbaYYbZXhoc cho
hUaacZaaYhoc dan
YZbdhYZZXhoc hanh
YWZjZaabYhoc ky
ZWYYdeZYfhoc lai
ahZcXZZaYhoc sinh
jVZYZabbYhoc thang
lTZYgYaaWhoc them
haaaYaZbVhoc tieng
hUZZeZabXhoc ve
fXZZZabbZhoc viec
RkgYWcYYbhoc vien
WVbYYZbeihoi
iXgaWYaaVhoi #
iXYYcXYZdhoi $
dYZZYYaZfhoi .
XZYfXYZZihoi @buying
gXaaZZaaXhoi @drinks
XhaaYbZbXhoi @friends and flatmates
hbZYYaabWhoi cho
mWaaZZaaUhoi dat
WiaZYaabXhoi dong
ZZXYZZfhYhoi lai
SUbbZaaZphoi muon
UVbXkjYdVhoi nay
gXaaZZaaXhoi nuoc
YZeZffYZUhoi sang
XfgbYYaZWhoi tet
dXgXYZbbYhoi thang
hdYaWZaaXhoi thao
YeXaTXYbnhoi truoc
TUYZYZZfphoi vay
adXXXXYnZhold
dYZZZYafYhold @repairs and services
ZaaaYYahZhold off
YYZZaZZkYhold on
dYZZZYafYhold up
XhZaZabbXholiday pay
bZgXecYZUhom #
UbgYgeXZUhom $
XXiZbcZaYhom @receiving money
WdiYZcZZWhom bua
ibgZaYXZShom kia
WXifXXVZghom nao
ddZUccUWghom nay
edcYccbWRhom qua
gZgXadYYUhom thu
cchYYZZbVhom truoc
gXaaZaabYhome to
gcXYWcaZbhome*
fYaaZZabYhomeless
gXaaZZbbYhomeless guy
edYZXccZVhomestay
gWZaYdaaYhomestay $
eUXldVUYfhon
jWdfWYZaUhon $
ZVWieXXYfhon .
aaYgaaYaYhon @asking
aZYgbaZbXhon @pets
bYWiZaYaahon @times and dates
aZYgbaZbWhon hay
YYYfZaYaehon thang
bgZedXXYUhone*
XgaaZZaaYhonesty
XgaaaaaaYhonesty box
VcWXcZagchong
ZdZZgYZbWhong #
YlYWgVYXbhong $
XUdZWXkWjhong .
VjaZYaaaZhong ban
YgYYYZYjXhong can
hWYYYeaaZhong cho
ZaYbYYZiZhong ghi
XWZZkgYYWhong phai
hXZZYdaZYhoodie
gXaaZaaaYhoodie $
iXZaYaaaYhoof
fYVcaZWYhhop
fUaZXZbbhhop #
hZZYZgaaThop $
YXYdZZaahhop .
YYYbZaabghop @asking
abXbXaZZhhop @times and dates
gXbbZZbbXhop giay
VYZYZZZanhop luc
fXYYaYZafhop sua
kWaZYZaaXhose
gdYZXZaaXhosp*
WfZZdZaaZhost @family
jUYZecZZVhost*
iWYZddZZVhostel
hXaaYaaaYhostel $
gWaadZZaXhosting
ghYXVXZZchot
gXaaaabaYhot dog
VmZZZaaaWhot hui
gXabZabbXhot vit
hVZaYbbbXhotel #
haYadZaZUhotel $
gXaaYabbYhotel for
iWZbYabaXhotel on
bfXXZXYZhhour
dXYZXZaahhour .
bhWWaXZZfhour*
bhWXaWZZghours
dgZZWZabXhours $
acYYWYZZjhours .
cWZZZaaaghours of
aaYcVbaXghouse
YXZZZaabghouse #
aYZZXYabjhouse $
UgcYfZaaWhouses
UWUlVWnZehow
aaYXaaiaXhow .
ZaYbaaVZihow are
ZbYiZaYaYhow bad
abWXZZkaYhow can
aaYfabXbYhow did
ZZVSXXrachow do
aZaXabhaXhow does
aaZXaZiZXhow i
YYafXZWZihow many
WWWqYaVcbhow much
aZZYZaiZYhow this
YdXWYZqZVhow to
ZZcZZaXZfhow was
XYXfZYdXghows
aaYgaaYZZhows my
ZgZYYYZZdhoà
YYZYYYeZhhoài
ZjbZUeZWahoàn
bTfXbWebchoá
ddXXVeXXhhpg
gfZZXZZaXhpg $
hWaaXaabXhpg gia
aXlVddWZVhqua
dhXXXZZZbhrs
XgaZYaaaahrs .
WeZZfYaaZhs
XgaadZZZXhsg
eYTecciVThu
iaaZXYZaYhu $
aiYhWYXaWhu .
aaYgYaYbZhu giao
ZaXYYakaXhu la
YfZYXdYZdhu mam
eWeWhbYZWhu tieu
fZaaWfYaYhu tiu
abZXYafaZhu tu
YWYYZeaZihua
kYaaYYaZYhuc
cfaZabbUYhui
clZZXYZaWhui $
lUcXZaabWhui thang
YhfZYYYaYhull
djXYVZYXehung
hcZaYZaaXhung $
ZfaaZaaaXhung @loans and debts
dXZZXZZahhung con
WkaaZZbbWhung tra
eYZZYZYZhhung*
dbUahViWWhuon*
dbUahVjWWhuong
hbbZWaYZYhuong #
YZZYYanZYhuong dan
gWbaYaZbZhuong duong
VXWdmYeZXhuong thu
XfaaaZaaXhusband gave
hcWWabXYehut
fXZaeZZaXhut bui
fXaaYaaaZhut ham
cfWbcXdZVhuu
XjaZWaaaYhuu $
WhaZXaabZhuu cua
WiZYYbbbZhuu thang
XXSXVlUqahuy
fYYXXhZWehuy $
WcXXWVXpfhuy .
ZXYeXaXfchuy @asking
VWWaVnacchuy @deleting
UhYcXcZXdhuy @giving money
WhbbaYbZYhuy @refunds and paybacks
WXYbWmacYhuy @tools and materials
XYZaYaajYhuy bo
YYYZXjZfXhuy cai
XfaaXdbZYhuy chuyen
ZaZaZVZlYhuy di
ZYXaZjbXZhuy giao
UWYcVpbbYhuy khoan
YZZZZXYmYhuy lenh
ZZaaafbYZhuy roi
ZZXYWcaZkhuye*
gWaaZaabYhuyen $
ZVYYYZbamhuyet
cXYZYaaaihuyet ap
YXZZZaaaihuyết
ZYWZVhYgdhuỷ
gXaaZZabYhygi*
VhXcXeYZahát
WgZaXcaZchãng
YVbXcYdcehông
hWZZabZaYhút
ZcVfbYhYVhũ
jWZZXYaabhơi
dWZiaYWZbhơn
gYZZXbZabhư
gcaZWZYZahương
bYaZYaiZZhướng
WZXcgYdZYhưởng
aYYcZXeXfhạn
acYZXZZaghạnh
jVaZbZabWhạt
WYYdcYfaZhả
cYZZXbZZghẹn
XZZgUcabdhết
ZVZYZaaajhọp
UXWZWYefkhỏi
hXabXcaZXhỏng
WjaaZaZbXhốt
YgXdaaYYbhồng
ViaaYZeaXhỗ
ggaZXZaaUhội
bYXZacYkVhủy
YYgVZajZWi add
ZZeYcgXYXi added
YZYXZaXbli afford
VYZaYZabki almost
ZZfXaZcaZi already
bYWWeZcZgi am
ZbZXaaiaXi ask
aZZfaaYaYi average
haibeVYaPi bought
YYjbUWaafi buy
VcebWXgYdi can
hZWZZbcXai cant
abdYXahYWi change
ZaXhbYXaai clear
aZZYaZZbgi could
YXZafeaaYi counted
WYZaWgZZgi didnt
YZbdZZgXYi do
XdbWVdfdXi dont
aZUkabWbXi earn
ZkcdVYXZWi earned
aaXWaagaZi find
hdYaaYbYVi forgot
WjYZWeYcWi found
mSgWdaYaUi gave
WXdXXWcali get
gYYeYZZaYi give
YZWfZYYZhi go
egcWdZXYUi got
iUcWcXZZei had
dYYYYZYaii hate
cdZaTaYZgi have
lVaaYZaaXi helped
ZZZacfZZYi hit
hXaWVfbfVi just
bYZYaXaagi left
bidXcZXZUi lent
cYZZZZYZhi live
aZgWaYfZXi log
XYXdaaZafi lost
UiZecbZaWi made
YdXgZZfaUi make
gaXaXcZdXi mean
VXZZlYYgWi meant
WZZaZZaaji might
WYYZaZfafi must
cXabVWgcbi need
ZaZaagaYYi never
kXZaYZabXi ordered
abYfbbZZXi over
bTWjXXXZli owe
mWXYaZZbXi owed
nUcaaaZZTi paid
fSgeXYbbUi pay
abZYaafZYi press
jYYaYZbbVi purchased
WSfbhegWSi put
XYaaaaaafi ran
XYaagaabYi read
WgdbbYYaWi received
YaiXZZabZi record
WgZaYfZZYi returned
WWZZiYZdbi said
aaXhabXaYi save
UXYaXZbcmi saw
abZZYZkZWi say
ZZhVZYgaXi see
YegWZZbZXi sell
eVYdeYfZTi send
cVccecYZWi sent
aaZYaafaXi set
YYeZWYZaii should
YfeWcYYaYi sold
WYdfYaUafi spend
ZbYfabYbYi spending
lWdfYZYbPi spent
abZYaafZXi start
XYaZaaaaii still
YeWfYWedXi take
bZZYZagaXi tell
eZgaWbZZWi took
ZbYYZaiZXi type
WXeYgfYaVi typed
abZZaXhYYi undo
aaXfabZaYi up
ZZbbYZgZWi use
YWZaZaZaii walked
WXddWeXXhi want
YbaaXXaahi wanted
VgaYYdUeci was
iWaaZYabYi went
YZZaZZYgci will
YZZaZZYbgi win
UVXYfeYahi wish
ZlWZedXZSi won
XYdWeakYVi write
WWYZkddZXi wrote
jXaZYZaaYice $
cVYacbdaaice cream
fZaaYZaaYice creams
fYaaYZaaZiced
dXZaZiZXYiclo*
cXaaYiZXYicloud
cTXaccXdeid
XYaZYZaaiid @feelings and greetings
XYaaYZaahid love
YTcdTWhYlif
XWbbWWhYiif @asking
YVbcWWgZiif i
ZZYZXXZoYigno*
ZZZZYXZoXignore
aaZaYZZhZignore .
ZZaZZZZjYignore me
aaaaXXaiYignore that
iWaaZZaaYikea
gXaaZaaaYikea .
VYXXXcYkgill
aaZZZZZgYill do
TaTTYZidoim
WhYYXZYYiim #
WdZZXYbZiim $
acZZZYXXkim @feelings and greetings
WWaaZabbiim @savings and investments
XYabYZaaiim @wishing and planning
ZZZZaZiZXim new
YYZaYaZaiim on
WZabZZaagim planning
WWaaZabbhim saving
ZaZZZZZagim so
ZZaZYZZgcim still
cccZUWbXiin #
ZlbfVUVYcin $
eaaeaWdYUin @asking
ZZYZgZYacin @buying
YYYZZeZagin @deleting
ahdYYYaaXin @games music and films
gXZbXZabYin @gifts and occasions
XYXcgYYaein @giving money
afaaYZaaXin @hobbies and garden
YSjfXcZXcin @times and dates
XkYdXZZbXin @wages and income
cWZVgXcYfin @weather and sport results
XhVebWaYbin a
dcVfZYdZXin all
hWaaaaaaXin anh
YXgXYcZadin april
YWdYaaZagin at
ZYgdaZYaXin august
iWaaYcaaXin de
YYYbbaXagin dollars
YYcXfZYZein euros
hWZaYaabZin fees
bffWcaZZVin for
WhcbZZabWin from
XXeVYddYfin here
ZggZWXZYbin it
XhZaZaaaZin law
XWgcYXZaein march
aZYYaafaZin money
ZiWaUYYdfin my
ZaZagZZaYin necessities
YZfbaZaaYin november
YXhcYZYabin october
dYdYYbfYWin one
ZZjYXhXZVin there
XkYcXaZbXin tips
jZXaaaYbXin total
XYZZababgin traffic
ZaYaZgZaZin twice
XZYjaZZaZin vs
eVZZdYYYfinch
iXaaWaaZainch $
WcdegadVQinco*
WdbfgYeXRincome
TmYXeZZbYincome $
SdaciafWUincome .
aXXhaaZbaincome by
YXcfZaZbZincome for
XjfVXZXbYincome list
ZXZYhYcaZincome not
WiaaXZZbZincome salary
lUZZXaabaincome tax
WiYYYaabZincome today
ZYiXYfYZYincomes
gXZcZaaaXindi*
gYZaZZaaYinha*
gYZaZZaaYinhaler
YhaaZZaaYinhe*
hXadYZZaXink
gXaaZZaaYink $
ZiZZXcZZXinsi*
WiaaXcaZYinsisted
gXZaYabbYinspection
iWUVgciVVinst*
kUZaWfZaWinstalment
fXaaZaaaYinstalment #
jWaaYZabYinstalment $
dZWYhacXYinstead
XZXYhdaYbinstead .
YZYZYZlZYinstructions
feXbWcXXainsu*
fbZZYYaaYinsulin
lSYYWfaaainsurance $
TlZaZXbbZinsurance paid
dhZWVcaYainte*
ZlZaYZabUinterest
WlaaYZaaWinterest $
WhZaZZabZinterest .
XfZaaZabZinterest from
jWbWXeaYYinternet
iSYbXfZaZinternet $
cfZbZYZaXinternet .
ZbYaXYZaiinterview
jXUecVeWainto
iaaZWaaaXinto my
iXYeXZZaYinto the
hWZbeYZZWinve*
bYZYYZcYhinvi*
YZZYZZcZhinvite
SfdWYZZbhinvo*
TgVXYaacjinvoice
TfXZeYZZfinvoice #
WbYaXcaZhinvoice $
WjYaZZaaYinvoice paid
ZYhZaZZbYinvoices
bgaaXaaaWip
aWZaZaaahipad
daYXcYXZgipho*
daYXcYXYgiphone
gaZaVZYadiphone #
iXZaYaaaXiron
WfZaZcaaYironing for
UWTVgaealis
YaWUjXWZmis #
adWVhVWZjis $
YZZZfZXgXis .
eVWWbZeYfis a
XWacYaZZjis asking
XWZZYZabkis at
ZZaZZaaafis boring
VYZZYaZblis due
YZXYhafZZis for
YYVdXbfWhis it
VaZZYaabiis late
fZZaYZZYcis now
XZZZZaaahis number
XYaZXZbbiis on
ZZaZZYaafis out
XZcbWbkZWis there
ZaXdZZhZWis this
ZZaZZaZbgis too
XZaahcZYXis wrong
ibZZXZaaXisa
fbaZZZaaYisa $
WWXXdjXcdisnt
YUWVehaiZit
faeXkVYYUit $
YWaWYgWhcit .
caXWhYbdWit @asking
YXZadWbfcit @correcting
aaZaZYafZit @health and units
aaaZaafaYit @places
XYXfdeYYait @receiving money
cbVaagZdUit @times and dates
cYZZYYbafit @weather and sport results
XXWYacdgbit @wishing and planning
ZZZYZdhZXit @work done for others
YZaadXafXit again
aZZZdZXhYit as
eZZZadZbVit back
YZYdYZcfXit be
XZeZgaZaWit from
YZZacYZhYit go
XYZZgaYhWit is
WeZZWkaZXit off
YZZagZaaYit on
YbZYWkZeVit out
abZZYagaXit possible
fXZeaZZaYit this
WbWaiZbWbit to
ZZZaZhZZYit twice
abZYZagZYit understand
eaWYhaZYYit was
aZaZaafZYit work
fWgYYZZaYitem*
fWgYYZZaYitems
XXSXmcYbeits
ZWZZkXYYfits #
WaYZnXZXbits $
YYZYXeZfdits @feelings and greetings
dYZfWXZgXits @insurance taxes and fees
ZZZZYZZZjits @weather and sport results
ZZZZYZaZhits only
ZZZZYZaagits raining
cUgWeWXdcive
gVeZXZZabive @giving money
gWeZYaabXive @wages and income
hWdZYaabWive paid
XWmXYYhYXj
XYiYZYeZYj .
gXaaYaaaYjab
gfZaXYbbTjacket $
XYbbZZaagjacket for
ZgZZcYZaWjam
cXeiWYYZYjan
YZdfYaaaYjan to
VagecaaWYjanu*
VZgebabWYjanuary
XWideXWYZjanuary .
gfXXXXhZUjar
bgZZYZaaYjar $
hZYZWZfaXjar .
ceWWcXiYYjars
bfZaXZaaYjars $
ZaZZZZhZZjars .
WgaaZaabYjars at
bfaaWZaaYjean $
gbaaXZaaXjeans $
hZZaYZaaYjen $
hXZZYcaZYjio
cbVXdcXXfjo
YfZZeXaaXjo @giving money
XgaaZZaaZjo sent
TecadcUYejob
ajXYVYZaejob $
aaWXfXXbhjob .
XfZaZZbbZjob paid
ZYlaYYcZWjobs
ZYiXaZaaZjobs this
fXaaZcaaYjoll*
gVaaaZabYjord*
iXaaZZaZYjudg*
iYaaZZZZYjudge
fYaaaaaZZjudge .
gXZaXYaZfjuic*
hXaaXYaabjuice
iXaaXZaaXjuice $
fYehaWWXXjuly
dVdgbXXYajuly .
XZfiYWWYejune
aVhfZWYYcjune .
fdZaYZZaYjuni*
XhaaYaaaYjury
YgZaZaaaZjury duty
gZYTdcbcXjust
gdXYXdaaWjust $
aaYaZhZYajust added
iYYbXZbbYjust bought
kXaaXZabXjust got
YfXYXZabfjust i
jWaaYZbbXjust paid
ViaaaabaWjust sent
iZZYZaabWjust spent
ZWWXadfgXk
agaaWabbXk $
gWZbWWiYZk .
YgZZZYeZXk biet
ZaaaZYYiYk can
YZZYZgbdXk co
ZaZbZXZiYk ghi
jVbbVbbbWk khuyen
iWbbYZbbVk ly
fWaacZaaZk moi
VXYZjfYcXk phai
hWaaYaaZak run
gYabZYaZYk thoi
gYabZaaaXk tv
hbYYWgYYYkara*
gcXYXgYYYkaraoke
dYYZWgZZdkaraoke $
fcZaYYaaYkate
ZYleRXXiWke
adWlWZZaXke $
ZZfYaaZaZke cac
ZafaZZZaZke chi
ZZYZZZbYjke chuyen
aahYbZYaYke coi
ZaYZZZZkXke di
YZjXaZZbZke het
ZYeYZZYkXke no
ZZjVaYaaZke ra
WXdjZaYbXke thang
ZZYeYafZYke theo
YYjVZbabZke tien
gXaaZZaaZkebab $
YdUUZegeZkeep
XhaaXZYgWkeep it
YYYZYbYZlkeep*
YYZZYYZZlkeeps
WhbaXZbbYkem #
jUZaXXabdkem .
WgaaYaabZkem be
gYaZXabbZkem cho
cUbXecYZckem danh
WaYcXXYfhkenh
ifcaTdZYSkeo
ifYZXXaaWkeo $
WfaaaYbaakeo @giving money
adZZfYZaWkep $
aYXhaUZafket
edZgWYZZWket $
WYZYaaYamket xe
bXcUZYVfkkeu
YYYaYaaaikeu @travel
YYYaYaaaikeu tui
fUecXXXYfkev
hXZaYZbbYkev $
beXbWXYZgkevi*
ceXbWXYZgkevin
YfaaZZaaYkevin .
WhZaYZaaakevin @giving money
YXaZZaaahkevin @receiving money
gbfXXaXXakey
fXZabZaaYkeyb*
feZZXZaaXkeys
hXaZZZaaYkeys $
gWZYXaZafkg #
jYaaeaaaPkg $
WibbXbbbVkg ban
YUabWabbkkg gao
XYaaZabZgkg roi
dfeZXXaZVkh
afaZcZeXTkhac
ffYaXYaaWkhac $
ZZYcYahbYkhac @alcohol and going out
ZZYcYZgbYkhac nhau
hfZbVXbaVkhach $
XegYYZaaYkhach .
XiZbZXbaYkhach bo
YYaaZgaaZkhach bom
hWaacYaaXkhach che
WhZbXZbbZkhach chuyen
WiZbZZaaXkhach ck
WhZbZZaaYkhach coc
ahZbYXaaYkhach den
UhZbeYbZXkhach di
VgabYdaaXkhach doan
VhabZaabXkhach du
VjabYZbaYkhach dua
ZcYYZZhaYkhach duoc
WUabZabbjkhach hen
cTZaegZbWkhach huy
UgZZYaZZgkhach lam
UlZbYZabYkhach lay
XZZbgaabXkhach o
bkYXWXhZUkhach quen
lUaZeWXXckhach san
UieeYYZaVkhach tay
agZbXZbaXkhach thue
VfYbfZaaXkhach tip
ViaZdcbZSkhach tra
ZaaaYZZhYkhach vo
gaXebZVYakham
hWaaZZbbYkham $
gdbWaXXZckham benh
gXaaZZaaYkham mat
fXaaaabbXkham nhi
fVZZfYZaZkham rang
hVYeYeZaWkham thai
fbXYaYWXikhan
ecdYVcYYbkhan*
iWZaZcZaWkhang luc
VVZagZbbgkhat
cZXXbWfXhkhau
gWZZYaaadkhau #
jXZaYaabWkhau trang
ZWcbZVXbjkhi
WXZbZaZbjkhi @giving money
WYaYaabbhkhi @groceries
XZgWYZWefkhi nao
WYaYZabbhkhi tieu
XhaaZaaaYkhic*
XiaaYaaaXkhich
hZUYVZeWhkho
ZhaaWabbXkho #
qSaZbXZaWkho $
fWZZYYZagkho .
hZYXVddXZkhoa
iVaaYaabXkhoa #
lVZaYZabYkhoa $
YgZZacZaXkhoa .
iWZaZZdaWkhoa @school and books
WZaZaYeZgkhoa @subscriptions
WZaZZYeYfkhoa app
kVabWaabYkhoa cua
WgaaaZabZkhoa duoi
iWbbZZZbWkhoa tieng
XYgWfeaaVkhoa*
hXaaYYabXkhoac .
hWabYYbbakhoac cho
ibZaWZaaYkhoai
gXaaYZaaZkhoai lang
VZhVfebaUkhoan
bWWYdXeZfkhoan #
SfgZcjXVWkhoan $
gaVWUWechkhoan .
ZZfYcZaaYkhoan ca
ZZabYfbZakhoan cat
oRgURegaUkhoan chi
YZjaWXdZYkhoan co
XVZbYYaamkhoan con
ZZYZXdhZZkhoan cu
XXeZieWXXkhoan cuoi
YacaXZYhakhoan da
ZYZZahZZZkhoan dau
aaZaXYZgakhoan de
YZgZYcaaZkhoan di
XXZYnfWaVkhoan do
aaYbYWYiakhoan dung
YZhbZYYaakhoan duoi
XZiWcdXZYkhoan gan
aaYaYbYfZkhoan ghi
WZncVYZaakhoan gi
XYZbXiaZakhoan hoa
XYbZhbaZYkhoan hoc
YabfafYWXkhoan hoi
XXfYZdfZYkhoan hom
ZadfXXaYakhoan lon
ZZhaYcYZZkhoan moi
ZZohWYSaVkhoan nao
YZXZjcYYZkhoan nay
ZZgYabaZYkhoan no
WZZbgbaZakhoan sieu
YZhaYdZYZkhoan sua
QljTYeeYUkhoan thu
aagZZdYZXkhoan tien
UafZdbeWYkhoan tra
YYgaZZaaZkhoan tren
XfgYXcZZYkhoan tu
YhZaYfZZWkhoan vay
XYdYgbZYZkhoan ve
XYZaleZUZkhoan vua
kUWhVWZZdkhoang
lVZZWXaadkhoang $
YaYgaaabXkhoang may
YWYZVXajikhoc
gbXWXYXXjkhoe
ZZTTVhYrYkhoi
lXbbXYZYYkhoi $
XYZZZZYqXkhoi .
XYXYYgbcdkhoi @asking
WjabXYbYZkhoi @refunds and paybacks
aaYaagaYZkhoi danh
YYZZYXZhekhoi di
YZZaXcYhZkhoi ghi
ZaZaZYZgZkhoi luu
YXaaYkZZZkhoi so
WjabXZbXZkhoi thoi
XYaZffZYYkhoi tinh
ZZaZZfbZZkhoi ton
ZgaaXaaaXkhom
USXYbdghdkhon*
TSXZbdghdkhong
fXaZlYXXWkhong $
SUcgSVjcjkhong .
baYXZaiaWkhong ?
ZYaZZZjZYkhong a
bYZYYZcZfkhong ban
dYZYXbfXdkhong biet
bbZZZZWlWkhong can
aaaaZZhZWkhong chau
YZZZcZYZhkhong cho
aaXZWhYXgkhong co
lZaaYZYZXkhong day
aaZZZaXZhkhong de
ZYXgZYjYVkhong em
ZaYaXXXmYkhong ghi
ZaZZYdjXXkhong hieu
aaZZZZYlXkhong luu
RYYaYlXUmkhong mua
ZZgXZZYackhong nhi
VYaancWhRkhong phai
ZaZYXYcfckhong thay
jXZZaZabXkhong tra
ZaZZZefZXkhong vay
gWYfceXXVkhop
gYXZWdcYbkhoá
YagXdebTXkhoản
gWYcXYaackhoảng
fYZYaZYZekhoẻ
fVZYbYaZfkhu
fVYZcYaZdkhu hoi
WfdaZaaaYkhuong
feaXdXdZTkhuy*
hfaZVaaaVkhuyen
gXaZZaaaZkhuyen hoc
XhaaZaaaXkhuyen khich
fdabUaaaWkhuyen mai
fXZZZadaYkhóa
XYZZYZagfkhóc
gaZbWYZabkhô
VUZZbcdedkhông
faaabZaZWkhăn
dYYZXZdYfkhẩu
aZXXVfXmXkhỏi
cfaZXZbbWki #
ZXXedXYYgki nay
YWdVfhVcZkia
cVdWdfYYbkia .
YZeZXfaaXkia di
gXZaZcaaYkia la
YZZaYdafYkia roi
eWZYYZaZgkick*
gaaaXWZadkids
WgVdbYWXikids .
cXgYZZaaYkids in
gXaaZaaaYkids shoes
addfbWVWbkiem
gcXWSZaZkkiem $
YXZYiaZZdkiem .
XYaZgbabYkiem dai
ZbYfaaYaYkiem dc
VjVkYaYbSkiem duoc
XjaZYaaaYkiem them
gVgVXcYZdkiem tra
fbYXVYZagkien
iWZeXZaaXkien*
iWZeXZaaXkieng
XcVXXboXZkieu
aZXaZahaYkieu @asking
YfZZZXhYXkieu @giving money
ZYWaYZnZWkieu gi
YaXXalXXckill
YXZZZlZaYkill the
aZYYYZZajkilo*
aZYYZZZZjkilos
WXZZZaaajkilos .
hbZXgbYYTkim
ieYZWYZaYkim $
ZacYgXZaZkim .
hWaaYaabYkim chi
WhdXYYZZbkin
fXYYYYdZekind
YYZYebZgYkindly
ZaYZYaagZkindly @deleting
dfYXcVcYbkinh
iWaaZaaaXkinh can
lWaaXZaaXkit
hYaaYaaaYkit $
afXddYYZXkitc*
bfXddYYZWkitchen
UcdgXZXadkiếm
WfZaacYabkiều
gWdWYZZadkiểm
ZZYZZYiabkiểu
eeYbeZZYUkiệm
XZZZYeZYhkkk
XZZZYeZYhkkk .
gTYcXZaYikm
fXaaZaaaYkm #
gXbaZabaXkm $
fXaZYYaYgkm .
VXYaYabbjkm on
fXZZYZaaeknee
eXYZYZZZgknee*
dXZZYZaafknife
adYYhWZdWknoc*
YXZahZbbYknock
WcZYbZZZgknot*
PPXcdbijdko
XYaZiYYXfko $
RSejUVnVgko .
WXZaWgYeeko @buying
XfZZXcYiVko @wishing and planning
eaZZYYkWYko biet
ZaZZYYYkYko can
ZZXXWfbecko co
ZZaaXYZjZko ghi
XgabXeZZYko lay
ZZZZYZXmYko luu
YYZaXgYYfko mua
UXZYodXeTko phai
XgaaYZbbZkoi
jYaaYZaaYkopi
gXZZYeZZYkota
ZiZaXZaaYkowa*
WcYYgYZZdkpi
WeZZWaaafks
lWZYYZbbXktx
hXaaYZaaYktx $
hWbZYabbXkwh
chYeWZZbTky #
heZhVYZZRky $
VaYZXZYaoky .
YfaaaaabXky duoc
UXfYYYZakky roi
bWYeYZZagky truoc
iWYafYZaXky tuc
YbZdZfYaXky yeu
ZVjfYZcZVkê
bZbXZYXdhkêu
aXZYZaZZikẹt
bhYYXcaZYkế
ZcYhXYcYYkết
YZZZZZZkYkệ
bZbeVZbZbkỳ
kZYZUYcZbl
fWaaZaaaYl #
mVaaXaaaWl $
YTdXnYeWala
VbdYmZZaUla #
gYUTpYfZTla $
bWeZVfXZdla .
UWebWXgZila @asking
XZdagXabYla @buying
YYmcWYYaYla @deleting
ZXYZgZaacla @gifts and occasions
dXYZgYYYela @giving money
XYaYifZZXla @groceries
XYZZheZZZla @receiving money
YWbehaYXala @times and dates
cYXZkXYZZla @wages and income
VXZbdZaagla ban
YZWbXaXbmla bao
ZagXYYcbYla cai
ZZaagYaZYla chi
XXfYdeZZWla co
VXbXjeZaXla cua
bbaagZYYXla do
VYifSWkZVla gi
YYZgjXYZVla hom
WZnZVZZbala khoan
XZUjWZYbhla may
XZdafXZbYla mua
XZYadZZafla mung
ZYgYfXaaXla ngay
XgabaYaaXla qua
ZaXXYalbXla sao
ZYXZnXYZala thu
YYYZjbaaXla tien
dWYagZZdWlabe*
XgaaZaaaYlabor
XgaZYaaaYlabor $
faYeYZZZYlabour
fbYXeWYYclac
jWaaXaaaXlac $
VbZYfYZaflac .
gWaaZZaaYlad $
gbYZXcaZXladder
gYZaZZaaYladder $
WhZZdZaaWladi*
WgZZeZaaXladies
jWaaYZabXlads
ciXYadZaVlady
ZdbbdXZdUlai
ZkWViVXbZlai $
ZQegdaYkRlai .
gcZZXZbaXlai @buying
iWZZYZdaYlai @car fuel and parts
aXeagXYZYlai @deleting
gYgaXZYZYlai @groceries
gaYdYZZaWlai @places
ahXgXaXZWlai @receiving money
fVaagYaYZlai an
YZWjabZaXlai bao
gZZhYYZYYlai bo
jYaaVYaaZlai bong
VYaahaaaalai bun
kVZaYZaaZlai chi
iYcYdXYZXlai cho
aahYaaXaYlai coi
YcZYgYZZalai con
ZaYaZYZiZlai da
ZZYfbYYfYlai di
gVYZgZZaYlai dong
WgWgYYgYVlai duoc
iXZaXYbbYlai gas
WYeZiYbZXlai giup
ViaZYaaaZlai gui
ZYgXacZaZlai hoi
YZiXdZYZYlai hom
WXeZheYXYlai khoan
XYZakZYZYlai la
YYXhaZdZYlai lo
mXbbTaaYWlai mai
bfggUXWYXlai may
WlbZYZbaWlai minh
bhYeYZYaVlai ngan
XYbagaaaXlai nha
gXaaWcZaZlai quat
YWYZfkZYXlai roi
ViYXfYYaclai so
WXYWabYbmlai suat
WhbZYZabZlai t
kTYZXZhZXlai thang
hYZYYZfYXlai the
fYYZYfaZXlai tiem
QneWeaZZVlai tien
SpaYWacbWlai tiet
TfYYbdZZelai tra
ZhaabYaZYlai trai
baYYaYgYalai tu
fYgXZaXZZlai tuan
iYWdZbXXclai vay
VkZYeZZZXlai ve
iVXWcaeeVlai xe
YfcaZYaaYlaid
beXZTVicblam
YmYWZZWaclam #
eeZZWYYjVlam $
dUYcYXYYmlam .
UdWWXXpcalam @asking
cYVeaZhZVlam @receiving money
WhaaZaYaZlam @work done for others
ZYYfaaeaWlam dc
YfbaYaZbYlam do
YZWeaaiZVlam duoc
XXWXZYmfYlam gi
ahaaYZZaXlam ho
jYXWWXghWlam lai
cfaaYYYaYlam mat
VmYcZZZaWlam ngoai
ZZaZaZYiYlam nua
WWZZgfYZclam on
hXaaZaaaYlam qua
gWZaYZdaZlam rang
gWZYYYZYilam roi
XXXXYZoZclam sao
ZaYYYakZYlam the
PkieWZXaXlam them
iVZaZdaaXlam toc
mUbaYZZbXlam vo
WZlSdgYValan
hdTXhUXZelan $
aRfWjdWXdlan .
YafcXaXZclan @asking
YYYaYhabZlan @bills phone and internet
fXgaXYaaYlan @buying
RkfXVeYZalan @giving money
ZZfYZZdaXlan @receiving money
YYZbXiaaalan bo
XhfYZZZbXlan cho
ZajYZZYbXlan cuoi
eYXZYYhZalan dau
WXhYYYaaglan di
YYhYYXZaflan do
XZZbXhaaalan kia
bYgZYZaaYlan mua
aZgYaZYaZlan nao
YYgYZcaaZlan r
XWkYZeYbXlan roi
YYYaYiabalan tien
UmcZXYabXlan tra
ZZabXhZZZlan xoa
ahXWYYYYiland*
WkaZYaabXlanded
XhaYZaabXlanded $
fXaaYaabYlandlord $
WYZaZaaaklands
XYZaZaaailands #
gZXYccXZblang
gXbbYabbXlang #
gbaaXZaaWlang $
gXXYWYdXhlang*
cXZYWZdYjlanguage
XabbXaXZjlanguage to
ZgZXXYWcelanh
iaZZXYaZalanh #
haWWYdZZclanh $
VgbaYabaYlanh cho
fYaaYaaaYlanh cu
TlXfVYaadlanh luong
gXZaYabbXlanh moi
WiaZZaaaYlanh tien
fbZWYdXYdlao
fXZagYaZXlao $
YbaagYaaXlap #
UgaaXZaadlap may
gYbaWabbXlaptop #
gdZZXXZZclaptop $
WZaaaZaaflaptop .
kUaaWabbXlaptop cho
hXZabZaaYlase*
hXZabZaaYlaser
gYZabZZaZlaser tag
gXaaYZaaZlashes $
WVgdeeZXXlast
SYggUZXYjlast #
WUncTeYYclast $
abbbajWVYlast .
YbYZgfYXZlast entry
ZaZYjYaaXlast friday
aZcfeUgZRlast month
fdYaVaWZelast night
YWdWkjXVVlast one
abgXaZabYlast pay
YYgYXYaaflast time
dVeedbbWTlast week
ZYiXZZaaYlast weekend
XfWeacYaXlast weeks
XccdWbfaVlast year
aYbXaUVmdlat
jVZaXbbaXlat #
WYdYXYYiflat .
ZZZaYYZkXlat nua
bcTZdYXaflate
cbXXeYYYflate .
WYZaYabbilate again
aWgVVYchblate*
dXWXXadjalater
dXWXYachalater .
jWZabYaaXlatt*
iWZZbZaaYlatte
gYaaYZaaZlatte $
lfWXWbbXYlau
bgabXYabWlau #
naZZWYZZYlau $
iXaaZYabYlau .
fYaaYaaaYlau ga
gbWXdXZYdlaun*
gVZaYZaadlaundry $
diYZXYaaXlaw
XgaaZaaaZlawns
gYdZXZaaYlawy*
hXdZXZaaYlawyer
bjdVXeZTZlay
coXZZWYbTlay $
WfaaXgaZYlay .
WhabYaaaYlay cong
ZZYZYgYYelay dau
RhdXbWgWelay lai
aXfYfYZbXlay rau
aYYYXgZaelay tien
agZbYYZbXlay ve
fYfXYZZaYlaya*
gYeYZZZaYlayaway
gXdaXZabXlayo*
cYWebeZVale
bffbXZYaVle #
fXYYfXfaWle $
ZZZgZabbXle @savings and investments
ZZZgZabbXle tiet
gYaaZaaaYlead $
cfZaYZaaXleag*
cfZZYZaaWleague
bbUYXUWqeleav*
ZbVaZWXqXleave
XYZZYXZqWleave it
ZZaZYXajYleave that
VgYYWYaXlleaves
WcZaXYbZjleaves #
VfZZXZaYhleaves $
lVaZYaaaYleaving
jWaZZaZaYleaving do
fcaaYYaaXled
gXabYYabZled #
ahZZYZaaYlee
aeSkYXUWhleft
cfaZXZbaXleft $
VUXjXZYZnleft .
fYYfZZYbXleft @times and dates
abaYgZaaWleft a
YXZaZaaahleft in
WmaZYYabVleft me
jWZZZabbVleft my
aZZfaaZaYleft of
XhaaZZaaZleft*
XhaZZZabZleftover
gaZZYZaaYlega*
hXaaYZabZlegg*
fYaaZZabZleggings
gXaaZZabYlegi*
gXaaZZabYlegion
aXfZYdbaYlego $
gYaaZZaaZlema*
hYZaZZaaZlemak
gYZaZZaaZlemak .
ZfYYbYZZdlemo*
WhaadZaaXlemonade
dXZZYZZaglemons
VaUYgYcXklen
aVZYXeZailen #
TUYWlWZanlen $
XdYYXdgYalen .
aaYZZZYaglen @asking
WgbaZaabXlen ban
aaaYZaWaglen duoc
XgZeXdZZWlen lai
kYXVWTZfglength 0
hcYYYWXZflength 1
XeZbcfbXUlength 4
gXaaZaabYlengths
XYXWXaimVlenh
ZZaZZZYjZlenh .
ZaZXZXfhXlenh @asking
fWYZecZaXlens
gXaaZaabXlens #
fYaaZZaaYlens*
gYaaZaaaYlenses
ifcZaaXZRlent
kWZZZaabWlent $
VjaaYYabZlent .
WgZaZZabalent him
hWaaaaaaXlent my
fXaaaaabYlent the
fYaaaaaaYlent tom
dccXYYXYgleo
hXaaYZaaYleo $
WfZaZZZZeleo @giving money
XXeefYaZWless than
chWXbaYZblesson
iZZaXZbbXlesson $
YcfceVaYXlessons
YcfTXZVhdlet
YZZZcYZjYlet it
UahVXcXdflet me
WaWXcXWhjlets
aaZaXaYiYlets @correcting
XcZZYZZZjlets gooo
aaZaXaYiXlets not
bcXXWbcZflett*
cYYYYcZZgletter
hWaZXZZZdleve*
hWaZYaZZdlevel
gWaZXaaZclevel #
ZgaWbcZZYli
ZgaWabZZZli xi
dhZZXZaaWlibr*
dgZZXYaaWlibrary
hWaZZZbbZlibrary $
hWabZZaaYlibrary fine
mVZdYYZaWlice*
kWZcaYZaWlicence
lXaaXZaaXlicence $
gXaaZaaaYlicense
XbhSbebWblich
ZgZbZaZbXlich #
gZYaXgZZXlich $
WWkVYafZclich su
fUcffYYYVlidl
kXZZXZaaYlidl $
hXaaYaabZlids $
YYoZZYZaWliet
YYnaZXZaWliet ke
dgZaYZZbWlieu $
bbZZXYZZilife
icYYXYYZblife*
jXWXbaYadligh*
iWXXadYbalight
hZaaXZaaYlight @household things
hZaaXZaaYlight bulbs
iXaaZaaaXlightroom
dWYcaaZWglike
XYZXgYaZglike $
UVZcVYgYolimi*
UVZcVYfYplimit
WXZZYZYZolimit $
XYbZYaZailimit of
ecYZXYYZgline*
fXZZYZZadlinen
cbbVZaVcflinh
jTXXeYZZflinh $
WlaaYZabWlinh cho
YXaZZabaglinh earns
dYfWYYYfZlinh tinh
agZZXXaablinh tra
iXZaYZaaYlini*
iXZaYZaaYlining
eXYYYZgZclink
iYaaYZaaYlip
gdZZYZaaYlisa
faZaYZaaYlisa $
aXgYYZZadlisb*
ZYgXYZZadlisbon
ZZrOTfeXYlist
ijUXXYYaYlist $
XXiVYifXVlist .
ZZhYaZZaZlist all
ZafZZZZbZlist everything
ZZhWYZcbXlist for
aYkXaZYbYlist my
ZZfWaZfaYlist of
ZYjYZZYbZlist the
ZafXaaYaZlist what
gcVdaVdXZlit
haZZgZYaUlit $
bdYgWYYYdlit .
geWcVXbZalitt*
hXaaZZaaYlitter $
hXZbYZZbZlittle ones
hWaaYaabYlittmann
WjWcWXXZjlive
XYZZZaaajlive at
XgZYYZaadlive toi
fcYYeYZZXlive*
ZgYYeZZZXlivery
YYiaaZZbYliệt
dbRjQdcaalo
dbYfYZabVlo #
jcZfWXYYWlo $
bXXlYaXYalo @asking
ZaaZWfeXZlo @correcting
WhYeZZYaYlo @times and dates
aaXlbYYYXlo @wishing and planning
ZbXjaZZYYlo chua
ZaZZWgeYXlo ghi
jbaZZXabVlo mua
dWaYZjZZXlo tay
bcWYedfXUloa
iWaaZZaaYloa $
dfWWbbXWgload
haZaYZaaYload*
VaXYVpjXUloai
ZaYaYgaaaloai @deleting
TXacXobZYloai bo
aaYaYgaZaloai khoan
kWaaYZaaXloan $
gXaYaZabZloan .
XgaZZaabYloan came
WhZZZcabYloan from
XgacZaZaXloan in
iVabZZabYloan payment
gXaaZaaaYloan repayment
hWeYbYdZWloan*
jWaaZZaaXloaned
dYZZYZYaglobs*
gdhWXaXXXloc
ZfaaXeaZXloc #
YZgaZYaaaloc cac
eVZaYZbbeloc nuoc
aZhaYYZaZloc ra
fZZYYZeaYloca*
bfYZWbXZelock
mdYZXaYZUlock*
lWZaYZZaYlocker
iYZZYZaaZlocker $
iYZaYZaZZlocks
fZaaXaaZZlocks $
hXZaYcaaXlocksmith
YiYfXYaaWlodg*
ZgYfXXaaXlodger
XgZcYaaaYlodgers
hWeUVWeaelog
maYbZYYYWlog $
YZdYZZYZhlog in
YaZaaYaXklog me
YYfWdcYZblogged
gXaaYabaYlogitech
ZgYZXZZadlogo
chZeXXZYXlogs
WgZnSVZXdloi
ehXXVXYZhloi $
ZgYfYYZaWloi .
ecahXYYaUloi @asking
YdXhaZabWloi @receiving money
YbYgaaabWloi duoc
YYYjaZZaYloi hay
YYXhZYgbVloi lo
WWejYZbbWloi may
aZXiaaZbWloi nhieu
WieZYYabWloi ra
YYdXhbUeWlon
gbaacYaZVlon #
ccZZlXZXUlon $
XZdYhXYYdlon .
eYZZYZagYlon cho
XZhdXZaZalon nhat
WfdXYZaaclon nhom
YZaafXYgXlon roi
WYaahfZZWlon so
fYaYeYZZYlon tien
gZYZZabWclong
lWaZXZabXlong $
ZfcZXYaaYlong xuyen
ZgZZbYaaXlong*
bVjZVYdaalook
YYiZZZaaZlook @repairs and services
cYfaYZdaWlook at
YYiYZZaaZlook up
aaVfdbWcZlook*
aaYhZaXdXlooking
aaYfaaYdXlooking .
fXaaZcaaYlooks .
ZfYWaZZZglop #
kbaZWYaaWlop $
cdYYXXYhblop .
YZZgZaZbZlop @asking
jVaaXabaXlop cap
jXaaYabZWlop sau
iWaaYabaXlop xe
WXYcXnabWlose
XZZZYlabYlose the
fbTYUadYhlost
YXXXZZabllost #
hRYaXbbbflost $
edZYXYgZVlost .
jWaaZZabWlost a
bfZZXcabUlost the
gaXXUfYYelot
hXaaZZaaYlot #
fdaWVeYYZlott*
fhXYXYZaZlottery
dfZZZZaaXlottery $
YfaaaZaaYlottery .
WgZaaabbYlottery win
aZdZYfaZXlotto
hXaaZZaaZloun*
gYaaZZaaZlounge
WZXXYYXenlove
XYaaYaaailove to
cdXYYYYYhlove*
beXYYZYYhlovely
YYZZfZZZflower
WbZXXkgYWloại
gaaaYYbbXlu
YjUeYcZWblua
WgaaZaabYlua #
egZdWXZaVlua $
YgZaZaabXlua @giving money
gXZdYZabXluan
gXadZZabWluan van
kVZZZeZZXluat
bYZXdaeVdluc
haVWTeXYjluc #
lVZaYYabXluc $
ZaYYaagbYluc duoc
VXYZlZZbcluc nay
fYaaZZaaZlugg*
fYaaZaaaZluggage
ZYXZjYabYlui
XeZYXYYeflum
YiZYXfZYXlun
eaaVccZYZlunch
kWXZbbYYZlunch $
dYaUYfYbelunch .
XgaZYZbbYlunch and
hXZaYZabYlunch for
faaZYZbbYlunch i
gWZaXebbXlunch on
WYabiZaaYlunch to
gWZZadaaXlunch was
kWaaXZabXlunch with
edcXVWXeclung
hWZZXeZaYluoc
kaYZbbZYUluoi
fXaaYeZZYluoi lam
YiaZZZZaYluom
YhaZZaaaYluom duoc
adVUXeZefluon
gbaaYZabWluon #
gYabeXaaUluon $
cgWWUcWcgluon .
XfXacZaXcluon*
XfYacZaXcluong
UjaYeVXYfluong $
TcXiYXXYkluong .
VibaWabbZluong bao
hVYZeYabYluong be
gVcYXXaafluong cho
haabXZabWluong co
XgaZXeaaYluong cty
XqZYTZacWluong cua
WhacYZabXluong cung
kYaaVYabYluong giup
TgYedYdaWluong huu
qTaZWYZbXluong kho
fWaZfZZZXluong lai
XVaYWacblluong len
iVZcYYabYluong nhan
XgaaYZaaYluong part
VeYYgZabXluong t
cgdSdaXZXluong thang
VdaZeaZbZluong thu
XfZZdZaaYluong thuc
VkZZYaabYluong tuan
afcdcWZZUluong ve
ZXagZbZbYluong voi
kVYYXdeaWluot
hXaaZZaaXluot $
kWaZYZaaXlut
hXaaYZaaYlut $
eXdVSTcqYluu
YaXZYYXpYluu .
ZaZaZZZgZluu @feelings and greetings
ZaeYZYYgYluu cai
ZaZaZZZhYluu nha
iXZaZZaaXluye*
hWaaZaaaYluyen
fYaaZaaaYluyện
gXaaYbaaYluật
abZZXYaagly #
jdYaVZaaWly $
fXXXbaZZfly @drinks
XhaaYZbbXly ban
iSZZScbaily ca
ZWZZdYaafly qua
bdcYbcZYVly tra
YgaaYaaaYlyft
aVbYjWdXblà
aeZZVXfbblàm
YXYZXYZkelát
cfVfXXYYdlãi
TiZbWZaadlãnh
cWZZZaabflê
ZaVYdYcXhlên
XeaZXYZaglô
ZZYafZabZlùi
XfYaYabZclúa
aecZUZaZdlý
dYbWVVakblưu
ZgXYbZaYclương
gaZaYYaaZlưới
gXaaYcaZYlưỡi
ZfZZZaaaZlượm
XXbaYaabglượng
gXZZYccaXlượt
aacZdYbdUlại
ahaXZbbWZlấy
dXlUUgcXXlần
ZgaZbZabWlầu
iaZZYYaaZlẩu
UWYajdZZclận
cWYXZYdYilắm
fcYaYaZaYlặn
ZXbYagaaalẹ
fadabXYZXlễ
cbYgXYYaZlệ
ZZYYZafgYlệnh
YbeVbbbYblịch
hWfYWYZbalọc
ZdYiZZYZWlố
hVbaeYaaWlốp
gXaaZZabYlồng
fZWgWXdYalỗ
aacXXZYZilỗi
XYXXheWdblộn
daebUWYeclớn
beaZVYYcdlớp
XeWkYYcaWlời
fabaXaaaXlợn
fXaaZabaYlợp
haWWWVdahm
gYZYWYYZim #
pSaaWZZeVm $
UhZYWZYefm .
hWaaWaaacma #
fdYYhaYbQma $
XZeXkgXWUma .
XYbZXaZZjma @wishing and planning
ZZfcaaYbXma bay
WhZZWYaafma cho
XXbXXdYZlma chua
XXYZhcYZdma co
dYZYXYZZhma con
VWaaeXabhma doi
YYZZhhYYWma ghi
VXaaeZaaema giam
UkaaXaaaama gui
YXcgYYYadma het
XaZZYcfaama mat
cWaZYZZZima minh
hWeaZaYaWma muon
XhYYZZiZWma no
ZZYcjaXaWma sao
XYZZVYZkema thoi
ZZfZZYZeYma toi
ZhaaXaaaWma tra
caWZaVdXhmac
gcZaXYaaYmac #
XYZaXZaZkmac qua
haaaYZaZXmacb*
haaaYZaZXmacbook
gbaaZZaZYmacbook $
ZUZahZZZdmach
dfWcUeYWcmach*
eeWbUeYWdmachine
gdZZZdZZVmachine $
hWaZZaaaZmachine @repairs and services
XgaaZZbbYmachine at
fXaaZaaaZmachine service
aZZaaaYagmad
RlYddYXZamade
SmWWfZZbamade $
hYZZWcZacmaga*
hXZZWcZacmagazine
YWaaaZaagmagi*
jWZZdYZZXmagn*
ZaTUTZWjrmai
iUYYYZaZfmai #
gfZZXZaaVmai $
XZYYYZYiemai .
acaaeaaZUmai con
RUZZZZbcqmai dong
ZaaaZZYjXmai ghi
UXaaZZbbjmai minh
mXbbUaaYWmai nha
UWabXZablmai phai
YYYYaZYZkmai thi
TdZaYZbagmai tra
fWZZcaaaYmaid
iVabYZabZmaids salary
XhaaZZaaYmailed
fXZaWYZZhmain
PYXgoUdXcmake
ZYYXYafaemake a
aZWgabZbZmake from
VVebkXbYZmake it
YYZZmYZaXmake that
UZXZjWcYfmake the
VUXfgYYahmakes
WVZXhZbahmakes $
gdbXVdZZXmakeup
hXaaZZbaXmakeup .
gWaaYabaZmakeup for
iWXgXZYaamaki*
YZYhYZYadmaking
gXaZaaabXmall .
gdcaVdXYWmam
gdZZYZZbWmam $
fYZaZaabYmama $
gXZaYaabYmama*
fbXYfZUWfman
hVZZWYaagman $
WcaafXbaZman @giving money
gXZdZZaaWman @receiving money
fXaaaZbaYman came
eaYXVcXZiman hinh
cWZZcZZZgmana*
ZXZZZaaahmanager
hWaZZabbXmang #
cZXXgXZadmang $
eXZZYZZafmani*
gYaaYaabYmanicure
fYYYXchYXmanu*
cZYZYZhZYmanual
VWZfhXXYgmany
abXgaaZaXmany coffees
hcaZYZaaWmap
iXaaYZaaYmap of
gYabYYaaZmarathon entry
hWZZYabbZmarch #
VjXXWYabgmarch $
TZiddbWXcmarch .
hWYbXZZZdmarg*
gXYbZaabZmargin
dhXaVYYYemari*
chXaVYYYemaria
ZhYZXZZZcmaria .
VhZdZZZaXmaria @giving money
dbXYiXcZWmark
YZZahZZaZmark the
cffaUWXYcmark*
bhdcVXZZYmarket
fZZZZZbbYmarket $
bfdXYZaaVmarket .
gVZZYYaaemarketplace
hWZaZabbXmarketplace $
XgaaZaaaXmarking
bXYYYaZajmarr*
WZYYaaZajmarried
WZYYaaZajmarried for
gXaaYaaaZmars*
hYaaYZaaZmask*
fZYZacYYbmass*
gXYZadYZbmassage
iZaaWZabXmast*
faaaXZabXmasterclass
hZZZYVdWdmat
nWYZcaYaUmat $
ZcfWaWWYhmat .
XZYgaaabYmat bao
agZZZYZbYmat chuoc
XYaZYaabgmat dien
WXZZXYfXkmat khau
VfaZhZZaWmat ong
hWZbWZhZWmat phi
beYYYZgaXmat tien
lVaZYZaaWmat toi
oWabVZYbVmat vi
bgWcZWYZdmatc*
gXceXZZZXmaterials
XgZaZabaYmaternity
XgZaZabaYmaternity pay
edYYXYYYfmath*
edYYXYYYfmaths
hXaaYaaaYmati*
gXaaYaaaYmatinee
gXaaYaaaYmats
ddYYfbcXVmatt*
hWaaYZaaZmattress $
YfZaZaaaZmatu*
YfZaZaaaZmatured
gdWZSfbXcmau
iWadXZabXmau #
nUaaZYabWmau $
cXcZYYZafmau .
bcYYXYZZimax
aWZZYZabhmax $
aZhhUZZWZmay
YkYZXZbbXmay #
jXUjVXgZUmay $
WSajbbYWfmay .
ZlYZZZabVmay anh
cfXZYcaaXmay ao
gaXWfbYYZmay bay
gWfeYYZZVmay bua
dZgZWfaYUmay cai
bfZZYZabZmay cay
WhXbYZZbdmay chi
VhYZYeZabmay cho
VjbYYZYacmay con
jWcfXXXZXmay cu
ZYhYZbZbYmay cuoc
VXciYXYaemay dong
YYhaaZZaYmay dot
YfXdZaeaUmay duoc
hXdYVdYZcmay giat
YZWWaZZYomay gio
lVZaYZbbXmay in
YYpUZeZYUmay khoan
XWsUaZZcWmay lan
ccZZWYaafmay lanh
XaiXababXmay mon
XcXXZYiaamay nay
YZfXZaXaemay ngay
cYbYZZgbWmay nguoi
gdYXYZbbWmay ong
YYXjZaabXmay phan
YYVlaZbbYmay roi
hXaaYZaaYmay say
WVahYYWajmay tien
gbYWYXbZfmay tinh
XZWlaZbcWmay tram
YXXjZZZbbmay trieu
ZgXYXYZafmbb
XhYZhYaYWmc
eYYYXZZaime #
elVVXWYZfme $
bYWfYZdYcme .
YZXXZZfZhme ?
hWYZceZYXme @correcting
YYZbZcaXfme @deleting
adWfVfYYame @family
YeWbXcfYZme @feelings and greetings
WjWWbbXYgme @giving money
gYacXcZZXme @groceries
XgYYWcZZfme @repairs and services
bcfdYVVXfme @times and dates
TdXiZXVZjme a
ZYjbYZYbXme all
XZYcYZjaYme an
iYYdXYcaXme and
WYYfdYYaeme at
bdbaVabbYme back
gZbaXaZbWme ban
YZZYaZbagme before
RsZbYYabUme cho
WgaaaaabWme chong
VmZbWZbbWme chuyen
WgYZXZcaeme co
kVYfWZabWme con
faYZXYaZfme di
ZZgYaZZbZme everything
TjeXWXabdme for
TlfYXYZZame gui
aZVbaZjaXme how
YZZYZaabgme if
WXZaheZaZme la
fYZaZeZZXme lo
YZZZZaaafme luck
hWabYYbbYme mua
WehXYdYaXme my
YYZahZaaZme not
ZZaaZgaZYme off
cacZXUWffme out
ZahaaZZZYme see
aZVgbaZbZme since
dVccafYZXme so
YYXXaabZime spend
gWaaaaabZme split
UZbeabZcbme the
ZWhdaaYbVme this
baXcXXaZgme to
TgXZfbYZbme tra
XgYYWcZZfme up
YgaaYZaaYme w
XcgaaZbaVme what
eTXdecYYZmeal
fXaaYdaaYmeal deal
fXaaZabaYmeal*
eZVVWdgbbmean
ZZYYYZhZemean .
TWXYnYegVmean*
UXZZnYYgWmeant
VXaaoaZYXmeant $
XZabfaZZZmeant to
hZWbXcYZameat
gVZZXdZabmeat $
iXaaXZbbYmech*
gXaaYZbbYmechanic
gbVcbYXYcmedi*
hUYYdYZadmedicine
iXZZXZaabmedicine $
gYaaYaaaYmedicine for
gYaaZaaaXmeds $
cWYYXYZZlmeet*
fWYYXYZZjmeeting
XXZZZZaalmeeting at
bZYdYXZagmei
fYaabaaaWmeiji
mXaZVZaaXmem
kYaaUZaZZmem $
hWZZXcaaamembership
fcXfdXZZUmen
fYaaZaaaZmen vi
bbYYYYgYcmenu
cbYcaaVWgmeo
gXaaYabbXmeo #
bUeXWYYZmmeo .
YgaZZaZbXmeo con
ceYXXYYYhmerc*
XgaZZabbYmerch
eXYZYZZZfmerr*
fWXXXfYZemess
cbXYXcgcXmess*
ZZXYZcfcYmessage
fZVWVZWapmet
jWabYZbaWmet $
XZZZZZaZjmet qua
ZabXdYYZfmete*
hXZaYaabYmeter $
kVZZZZZZbmetr*
iWZZaaaaXmetro
gYaaYZaaZmetro pass
ecYYchYYSmi $
hXbbXYbbYmi cay
fVZYXZbbgmi goi
iXbaXZaaZmi khong
gWZZeZaaWmi ly
VcaahYabXmi sang
iXaaYZaaXmia $
YZaZZaaagmia @asking
ZZaZZaaafmia has
gWceWaaaWmich*
iXZZYYZYfmicr*
gZZaYZabYmid
dYYYYYaagmidnight .
jVYYXZZbfmien
hXaaZaabXmien $
gXaaZaabWmieng dan
VfaaZZZacmieng dat
WYYaXXZfkmigh*
VYYaXXZgkmight
WZZaZZaajmight buy
aZZaZYaZfmight get
aXZgYZZacmile
XhXXWYhYdmile*
ViZYYZhZXmileage
XfaaZaaaYmileage claim
WhaaZaaaYmilestone
WhZaZaaaYmilestone #
fZYcbYXXcmilk
lUZZcZaaVmilk $
hYaZXZaaYmilk tea
bWZZZYZcgmilk*
gXaabZaaYmilker
gXaaYaaaXminc*
gXaaYaaaYmince
gXaaYaaaYmince $
WWcYXbWnbmind
XYdYYcYlWmind .
jYWXXhXdWmine
kWaaYYabXmine $
gYZaYdZZYmine @asking
ZbZdWZYXgminh
bVZYYYYanminh #
ZiWTbWZYkminh $
ZYcjaWcbUminh @asking
jUjWaXdaRminh @buying
UVWjfVWffminh @correcting
aZYaYhaaYminh @deleting
WdZZWZZajminh @family
fYdedWYZTminh @groceries
hXbbXYabYminh @household things
WYchdWWYeminh @loans and debts
lWbYXYbcXminh @meals and snacks
WffZYZabWminh @people and firms that pay
TYbWfcYZhminh @receiving money
ZZXWcZZajminh @weather and sport results
XYZWYbfZhminh @wishing and planning
kWaYXYacaminh an
SkaZYZabcminh ban
gXZlZZYZSminh bao
ZZYZZZjZYminh cach
ZWdWeUbZhminh chi
ffaYZYaaVminh cho
XZYXabZajminh chua
VbdfbadXVminh co
VcXWWZabominh con
WfYhZZaaXminh da
ZdXhaaYbWminh du
egYYYZaaXminh dua
hXfYeWWYYminh ghi
aaZYdYhYXminh khong
hhYYYWXaZminh la
XWaZWaZbmminh minh
kVjXXYabTminh mua
WceYgZZaVminh nhan
WYgYcYdeWminh nhap
TUYoXZYXkminh no
hXaaXYeaWminh noi
VfaYgZZbYminh phat
UXaaZZbbjminh se
XXZZYZabkminh so
UcXYdZaaiminh thang
VgZbXdYYcminh thu
bgZYXZabYminh tien
iWbfYXZaUminh tieu
XXeYZZZbgminh tuan
nVaYZXbbWminh va
gXeeYZXaVminh vay
WgaZXZXZgminh vo
ZXdXfYgXXminh voi
mZZYYbabUminh vua
WZYaYnZaYminh xoa
ffZZWZaaWmini
ZZTjdVXXiminu*
aYVkfVXYdminus
YbZYYYZaiminus #
aZXfaaabYminus @giving money
bcYXWZZZkminutes
bcYXXZZZiminutes .
XYaZZZbbhminutes for
bgYYWYYYfmiss
bWYZhYZZcmissed
VcXYefdbVmist*
gXaaYaaaYmix
fVaZWZZagml
kWbZXbaaXml $
fbXYVYfZemm
haaaWaabWmm $
ebjWVUcVemo
biZaYZZaXmo $
fWXcYYeYcmo .
bYlXYYXZbmo @asking
dfYZXYZabmo @groceries
ZZgZaZabXmo @school and books
eXgYaaYbWmo coi
YahaYYaaZmo lai
fWZYYaZbemo quan
YZkYZZabWmo so
dfZZYZaaXmobile
jbZZWYaaZmoc
hWaaYabaZmoc $
gVZZZaaacmoc chau
YZZZZZYZjmode
YZZZZZYYimode .
gXZadZZaYmodu*
fXZaeZZaYmodule
gUXXbYZahmoi #
rZZZVYZZWmoi $
jYacXZaaUmoi @family
ZgWXeXdaYmoi @giving money
XZaahYbbXmoi @groceries
XbgXfcXZVmoi @receiving money
abYcXYXahmoi @times and dates
aiaaWZabWmoi @wages and income
UlbaXabbVmoi chuyen
WiZaZZZaamoi co
hbaaWeaYVmoi di
deZbcZYaUmoi dua
TVbcrZZYWmoi dung
WhaaZabbXmoi lanh
faYaXYZfZmoi mua
aVWjWXcZgmoi ngay
eeaYUYdbZmoi nguoi
WlaaWaabWmoi nhan
XYkZXcZbYmoi nhat
gcaYYZabWmoi ong
XYZakYaaYmoi phai
cUWaVYbaomoi thang
WiaYWZYagmoi vo
eecXUZYYemom
fbYZXZaabmom $
bhXZXYZZcmom .
WhZaZaabXmom gave
WiaaZaaaWmom sent
TjYYVfZYgmomo
jWacYYaaXmoms
badTdVeWemon
ccYZXZZafmon .
hVaaZZaaZmon bai
aaZYaagaXmon mot
YagYaaabXmon mua
YYZZZaaagmonday #
XaYaYabagmonday $
XYYYbdZYimondays
YZZZZZZZimondays .
YedeaaVYYmone*
afZZYaabYmoney #
dpXWVYbaVmoney $
XTciXbVeemoney .
ZVcciZXWcmoney @asking
WiYYXfdYXmoney @refunds and paybacks
YbXhZZaaZmoney @times and dates
XhYYXfdYXmoney back
kWYZXZabYmoney for
VkhXWYaaXmoney from
aZffZZWaYmoney go
YcWXgcXYemoney is
ZYXhaZaaZmoney this
gWZZZadaYmoney to
ZYXYjZabZmoney was
hcZZXYZZamong
WgabZaaaYmong #
hXaaZaaaXmonitor $
hXZZYeZaYmons*
fYZZYdZaYmonster
cbagVYbWamont*
cbafWYbXbmonth
eiVWXYebWmonth $
dXceUXcXcmonth .
aaYgbaYZYmonth looking
dgUiVacYVmonthly
gWZZZdaaYmonthly .
XiZYYaabZmonthly income
WgaYaabbYmonthly pay
YZYjaaYZYmonthly summary
YPZidYYZhmore
cVgbcVVccmore .
YXYZYaablmore @times and dates
aYZYZaabfmore @work done for others
ZXYXZaabjmore days
ZaXfaaabYmore on
aYZYZaabfmore shifts
VYUibYdZemore than
cgbVUbWWjmorn*
dgXWVaXYimorning
YiZZaZabVmorning $
cbaYWYYYjmorning .
hYZZYabbXmorning i
hTbedXXYbmort*
hTcddWXXbmortgage
kYZZXZaaXmortgage $
dXZZYZaZgmosq*
gYZaYaaaZmosque
YZUmaZYabmost
aaYhaaXbYmost .
XYSZdadbhmot
iWaZdYaaWmot $
iWYYXhaaWmot .
ZYaZXYZdhmot @health and units
aWaaWgYaemot cai
YXZYaaZajmot co
WYZYYZaalmot ky
fcXZeXfYTmot lan
WYbZXaabjmot lit
XXbaYaabgmot luong
YcYgWYXbfmot ngay
dSYgXZXbhmot thang
ZhaYWZZZemot to
bfaaYZaZXmoul*
hWZcYZabYmoun*
gXZcZZaaYmountain
iXaaZYaaYmous*
gXaaZaaaYmouse
XeVYpVaXYmove
YZZZiYaZZmove it
ZZZahZZZZmove that
cXYYkYYaXmove the
cWZZbaXYimove*
cXYabbXYgmoved
hYaZYaaaXmoved $
VXccaYZZimoved to
faZXYcYZcmovi*
eTZaYfaacmovie $
XgaaZaaaYmowed
gWaZYcaaYmower
gXaaYaaaYmower $
ZjXXXdYYcmr
WjbWcZXXfmrs
faZZeYYYXms
gXZXcbaZamu bao
fXfXaXWXgmua
bYWZgVYZhmua #
UZbYdXZZlmua .
cVZZWbZZimua an
ehdYWWYaXmua ao
kWabYWbaXmua banh
iWaZZabbXmua bao
YXZbYZbbhmua bi
jWZaZZabXmua bia
eXbYXXaZgmua bim
jWZaYZbbYmua bo
cWZaZZZbhmua boi
gWaZYXaafmua ca
bXiYVWYZhmua cai
eYgXZaabWmua cam
jVabZabbWmua cap
gXaaZaaaYmua cay
iTbXcbZZbmua cho
aWaaiaZbXmua chung
gVeZYaZbYmua co
iWZaZZbaYmua coc
faXZVYaagmua con
ZYXfbbabYmua cuoi
bYZYZZaagmua da
kWZaaaaaVmua dat
bXYaXgZZemua dau
YgabYZaaXmua dep
bZZbXYZYhmua di
hYiXVYYaZmua do
hYaaZZabXmua doi
cXchYZZbWmua dong
fYZaZaaaYmua ga
WZpXZZYbVmua gi
abYaYXaagmua giay
ZheaYXZbWmua gium
aXZaYZabgmua grab
bfXaXbabXmua ho
gTWZXfbbcmua hoa
WYdafYaaZmua hom
jWabZaabVmua iphone
YYaaaYaafmua karaoke
fXZaZabbYmua keo
hXZaYaabXmua kham
XXaaaaaagmua khoa
abYYaaYagmua khong
fiYaWZabUmua lai
efYaXZabXmua lan
gXYZZaabYmua lau
XfZZYZaacmua ma
fXdYXYZabmua my
WhZgYaZbUmua nay
YZiYZaYbXmua nhung
cWYaYZaafmua noi
fYaaYiZWXmua nua
bWaaXcZZhmua nuoc
fVdagYWZZmua o
WYbbYYabimua phi
gXfZYYabVmua quat
gVYaXdaZcmua rau
kXabXZbbVmua sale
VXiXbZaZdmua sam
gYZaXXaacmua ship
hWabZZabXmua sim
feYaUZYWhmua sua
kVZaYabbWmua tang
YWZaZaabhmua the
jWZaZYbbXmua tien
XYYZZaaajmua to
eVZaYZbbemua trai
iXYbaYbbXmua trung
hWabYYaabmua tui
fUeacdZZUmua vang
cWXZXdZahmua ve
fXaaZaaaYmua vit
fXZaYaaacmua vo
gXYaYZbbamua xang
YdYbXaZYgmua xe
ZYZaYaaafmua xoi
VWZakXcWemuc
jWaaWZabYmuc #
ZZYXdYXZkmuc $
aWVgeXeVcmuc .
YZZZjYZZZmuc @giving money
YZZYgeYaXmuc @meals and snacks
YaaZhaYaZmuc @savings and investments
YZZZhZabZmuc an
XYaZYYacimuc ca
WYeYfYgZYmuc cho
XZfZgYZZYmuc choi
YYgYgYYZXmuc giao
YZZZgaabZmuc huong
YgbbWbabXmuc kho
jWZaYZbbYmuc may
aZXgXafaXmuc nao
aaZagZZZZmuc thiet
VYZZYaabkmuc tieu
aUVpaZUafmuch
cZWeYZXZgmuch .
aXXhaaZbZmuch came
YYTobbYcWmuch did
ZaZlaaWbUmuch do
ZZagaaWbamuch does
YaYYXbYbimuch for
aZYhaaYbYmuch has
YZVfbbYbdmuch have
ZZVkaaabWmuch i
YZYaWaZajmuch is
aaYgaaYaYmuch money
baXhZaYaZmuch on
ZaYgaaZbYmuch went
fXXWfXWYimui
hWZaXZaabmui #
adZXbbbVemum
hbYYVYZadmum $
biWYZXXYgmum .
VieaZZabWmum gave
WhaaZaaaXmum sent
gaZZXdaaXmums
deXYcVfXXmun
WhaaYZabZmun cua
VcdbeWYZcmung #
WdcaecZZUmung $
hZXedXZaTmung cuoi
iVaaZYbbZmung dam
YYZZZaaahmung nam
hVaaZcaaYmung nha
XiaZYZbbYmung qua
ZkaaXZabWmung tuoi
dVaagZaaXmuoi $
afabYZabXmuon #
mUXWaXXedmuon $
WfaZcdYZYmuon .
UjaaaaZaXmuon ban
XZaZaaXbhmuon de
ZaYbaZiZXmuon ghi
cgaaZaYaVmuon me
RVabZZabomuon mua
XfgYZZYaXmuon tien
fbaZZZabWmuon xe
YabXZaiaWmuon xem
YYZaZaZagmuon xiu
gaZZXeaZXmuon*
gaZZXdaZXmuong
haXYXcYZcmuse*
gaXZYdYZbmuseum
gWaadZaaXmuseum $
gYaaVeaaXmuseum was
gXXYdXXYimusi*
gWXYdXYYhmusic
YZZZYZZZimusic .
WYYYbXfZhmust
jWaZYZaaYmut
SVcZXYfcjmuốn
bdbaVYZYemy
ZiXbWbYYcmy $
hYZZdZZaXmy .
UbagXdcXamy @asking
fXXbXYcZemy @bills phone and internet
cfXcWXZacmy @car fuel and parts
WhYYXYZahmy @clothes and shoes
YZZZgbZYbmy @correcting
cbXbVdZZemy @cosmetics and hair
YagYZahXWmy @deleting
bchWWYYacmy @drinks
cZVXVdbedmy @friends and flatmates
ViZaYbaaXmy @games music and films
UhZWadYYgmy @gifts and occasions
ZdehXcaXSmy @giving money
ZXZZYaaajmy @health and units
YbZZYYZZjmy @household things
XUZecWdYhmy @insurance taxes and fees
iXYfaZYaXmy @loans and debts
YedbVaYXemy @people and firms that pay
bWXXaZfZhmy @people one pays
bhceXYWaWmy @receiving money
bXhbWaaVdmy @refunds and paybacks
fccbZXXYZmy @savings and investments
YZgdUcYaZmy @times and dates
WgaaZaabZmy @tools and materials
WhdYVXZaemy @transport
UieaZdaWVmy @wages and income
ZfWcXYYafmy @work done for others
WgaaaaaaXmy a
eedXXWXXfmy account
XaYYaZcbfmy accountant
gXZZYaeaXmy assistant
ZaYfaaZbZmy average
cbYZYYZYhmy back
XXYZiZafXmy bad
aZXgbaYaYmy balance
YXXhaaYadmy best
UfaZZZaadmy bike
ThcXbXZZemy birthday
XZYZZbZbhmy calendar
VgZaZZaacmy camera
jVYZXZZbcmy car
fXaaZZabZmy credit
XiaaXZabXmy cut
caXaYaZZgmy dad
fbXZYWYddmy daughter
ViaaZaaaXmy deposit
ZaYYYacafmy email
ZaaaYZZZgmy english
ZabZZYhaYmy entries
aWaaZaaagmy essay
XXaaaaaagmy exam
XXhdZacZWmy expenses
YYZZaaaahmy feet
YZZZZaaagmy flat
fWdXccZZXmy hair
iaYZYYabXmy half
WgaaZaaaXmy hand
XgYZZYbZdmy hands
WjdeXZWaXmy income
afYZYYaabmy job
YfZYZYaadmy laptop
aViVWfYdamy last
gYXdZZaaYmy little
hXZYaZabZmy loan
YaaaYYZiYmy mind
XfXdaZdZXmy month
XhaaaZaaXmy my
YZZZWZcYimy name
VkadZZaZWmy old
kZYbZXZaXmy own
cccdZZaaUmy parents
kVZZbYaaXmy part
ZaZaYZZYimy password
bhVeYYabWmy pay
WkZaWaabYmy paycheck
eVYZcecZXmy phone
YYaaYaZZhmy pin
jVZZZaabXmy room
fZZZbZaaYmy round
PgVbcgbZamy salary
ZhXeUZZZcmy savings
haaYYaabWmy share
UhYYZaaadmy shift
YXZiZdbZWmy spending
ZXdgYYYZcmy tax
ViZaYabbYmy tenant
agZaYZbbWmy ticket
XfZaXYaaemy train
ZahaaZZZYmy transactions
dhZZYZZaWmy turn
XkZZaaaaVmy wage
aVZZZZZaimy wallet
YYXgaZZadmy week
eYZZZfaZYmyki
gVXbVcZebmyse*
gXXbVbZebmyself
ZUaXdcbbdmà
gWaaaabaXmài
ffaZUZaYamái
feVWYabXemáy
bVYaeXZZhmã
gaYYcZZYamì
fYaaYZaaYmía
XYaaaaZbgmù
cbWhXYYabmùa
gWaZdZZaYmăng
bdWYZZZZgmưa
fbYcWaYaamướn
XgZcXZccWmạ
mSccYYcZYmất
TUghWaZZgmấy
WcYYcYdXhmật
YYYcaZYagmắc
fVYYcXYZhmắt
dgaZWYZbZmặt
fXZdZdZYXmẻ
iYaZWaaaYmềm
WXYZZZZdkmệt
XWZaeZaafmốt
daWdTYaahmỗi
gWaaYaaaamộc
ZZVZaabcfmột
aXiYWXcZdmở
hXZaYZbaYmỡ
SVcbjZcWemục
fYZbdXZZamụn
VhbcaaZaXmủ
XWZfWZeZgmức
jdaXbWYYYn
iZZaXaaaXn #
gYaaYZaaYn @drinks
fXaaYaaaan @groceries
gWaaYZbbZn @meals and snacks
jWaaXZaaYn a
jXZZeYaZVna $
fYaaZZaaZnachos $
XYYdcXYlWnah
ZaYeXZYhYnah .
ZaaaZZafZnah dont
gaYgWaZaWnail
gaXYfYaaWnail*
gbXXfYaaWnails
hYaaXZabYnails $
aadhUVXWinam
cbUeVWXWpnam #
liXVXYaaVnam $
ZddcUcYYanam @giving money
dhYdYZZZUnam @loans and debts
hWdWYZaabnam @wishing and planning
fbZYZZbbXnam cho
aYXgaaabZnam hoc
YXaYZZZaknam moi
WXZcaaZbgnam mua
gWaZaaaaYnam muon
VWgmYXXaanam nay
WZgfaZZaVnam ngoai
XaYbaaZagnam ni
WXZYaYbbknam roi
WbaZWabbhnam tang
WideXXZZXnam tra
iWZZaaabXnam vay
iVZcYaabWnam vien
dWXXZbaXjname
XYXYecYZhname .
XgaaZaabYnan gave
XfaaZaaaYnan slipped
XgeZYZYaXnana
ebWYUacXjnang
YVZZYYfZjnang #
heaZYYaaTnang $
gYaaXaaaZnanh
gYaaXaaaZnanh $
jXabXYabXnann*
jXabXYabXnanny
lUabYYabYnanny salary
SPliTWjYenao
TUddXUnXfnao .
ZZhYaZZaYnao ay
aaiXaaYaXnao chua
YYgYXYWfenao co
ZYXfYYeZcnao cung
ZZZYYalZYnao de
YbhYbZZaYnao di
ZZjWaZabXnao dong
aahZYfXYYnao ghi
YZdgYZWYdnao minh
bbhZZZXaXnao ten
aZgYaaYaXnao thang
aYfXYZhaWnao the
YXZdYZYZhnao tra
YZkYZaYaZnao tren
YZhWYZiaWnao vay
aaXgaaYaYnao xai
nVddSbYWYnap
mVaaYaaaVnap #
kWaaXZaaYnap $
dUYgXdYYdnap game
gWaaaabaYnap lien
iYZaZYabYnap the
gYaaYaaaXnap them
gZaaYZaaZnappies $
jXZZYZaaYnasi
hYZaYZaaZnasi lemak
agbaYaaaXnat
akaaWWVYenau
WhdZXZaaZnau @meals and snacks
WgYeYZaaYnau co
ZZZZbYZgYnaw
UjVXcYYZinay #
kkSQYXaaenay $
YYigWcUYZnay .
bYYaYVdddnay @asking
fccYWXZZbnay @buying
ZXZagfaXXnay @correcting
VdbZYYaZhnay @family
dafeWXdZTnay @giving money
YXhVYfcZYnay @groceries
fXZgXZaaWnay @meals and snacks
bbVaXXdagnay @times and dates
WiYdYZaaXnay @wages and income
XcZYZZZagnay @weather and sport results
WYXaYYfajnay @wishing and planning
ZgYaaaZbYnay @work done for others
ZaUbaaaafnay am
kcWeUYZZZnay an
SgedXYWZdnay ban
aZWbZaYahnay bao
ahYfXYbbVnay ca
XYXfYZaahnay can
XYZZZZZZjnay chac
UeVgWZaafnay chay
TVcdfYWainay chi
WhZaZaabYnay chia
VYgVfXYafnay chua
WWhibXdWXnay co
WgWiZZXaZnay con
YYYiZbZbZnay cong
YeZgZaZaWnay dc
dXZcXWZganay di
XZZcYaZZgnay do
ZYXaaZabgnay dong
dVhWbdeXUnay ghi
ZZdYYeWgXnay gio
XYbeZYZfXnay giup
YZXiaZbbXnay het
UXaYabbaknay hop
cZWWcYcYhnay khong
WiXgZaZbTnay kiem
fdcdeVXZSnay la
WbWfYebYanay lam
YYXlaaabWnay loi
YfWhYabbWnay luong
YYWdZYgbbnay may
haedWXZaWnay minh
bdWahYabUnay moi
fUcXXbabenay mua
fYZaZXafXnay nha
WfYfXfYbVnay nhan
YeXfYhXXYnay nhap
fYWbZZZadnay nhieu
aXZZgZfZWnay noi
ZYaZZaaafnay nong
WWYcaZbbhnay ong
aYYbZXcZfnay ra
YYYYeZYbhnay sang
ZaViaaYbZnay so
cVZahYbbWnay sua
XXZffabbWnay tang
cXZZgYbbXnay thay
aagbabVbXnay the
TfVceYYafnay thu
ZgXeYZabWnay tien
kUggWXabPnay tieu
cZWjYYZcXnay ton
aeYfXaZbWnay tong
pRWYbYbbZnay tra
eXXhYZZbXnay tru
XhZZZcbaXnay trung
iWaaZZbbVnay ve
XYcmZYaaTnay xai
XXZaZjbbYnay xoa
XYZZgbaaYnd .
iWabYZbbXnd hand
WgaaZaabXnd place
ccWWbbaWfne
cbWWaabXhne .
WYbagaaaZne @correcting
gYaZZYaabne @giving money
bXZaYZaZgnear*
bXZaYYaZgnearly
VXZdnXfYTnece*
VYadlWeYUnecessities
XZcXjYeZWnecessities .
YaZZhZbaXnecessity
hXaaYZaaZneck
gWaaZZaaYneck*
gXaaZaaaZnecklace
YUYXZageeneed
VYaZXZaamneed #
VYZZZaaZkneed $
abYZaajXWneed help
jYWZXcWccneed*
kdYYaWYeUneeded
fYabZZabYneeded the
fVacYYZZdneedles
gXaaZZaaYneedles $
WYZZYfZYjneeds
agYaWaYZdneig*
ZhZZYaZaaneighbours
hYaYhcYYTnem
iXaaYZaaZnem $
aSWWiiZXgnen
ZWaakYabWnen $
XXZbbYabhnen @asking
YYabYgbaZnen @deleting
XXaaYgbbZnen bo
WaabXYabinen khong
YaZbXYWbknen mua
XXabgZbbXnen thanh
XgaaXbaaYnen tra
YYZbYhbaYnen xoa
hXaaXZbbXnep
gYaaZaaaXneph*
fWaaaaaaYnephews
ddZhbdWXRnet
YZYhZaaaZnet for
hXaaZZaaYnetflix $
gXZaYaZXenetflix .
UVYbXYdbmneu
WZZZZaWclneu chi
YaaWaaZbhneu mua
baUVVjVlbneve*
caVWVkWhbnever
hXaaaZbaXnever again
cYaaZfaYYnever came
YfZZYfaYYnever happened
YZZaZXZmXnever mind
kZZXWYbXdnew
gXaaZaaaYnew $
kVaaYZabXnew @clothes and shoes
lWZaXYZaanew @household things
fYaaZZaaZnew @insurance taxes and fees
VgZaYZaadnew @people and firms that pay
XhaaXZZbZnew @receiving money
hVZZXZZbenew @rent and housing
XaecYYXZgnew @times and dates
WfZadZZaYnew @wages and income
fYaaZZaaYnew expense
hWaaZabbYnew flat
XhaaXZZbanew income
iVaaXcaaXnew one
hXaaYZabYnew ones
jXZbYYZaZnew phone
gaaaYZaaYnews*
gaaaYZaaYnewspaper
YXYTXXdemnext
ZiZaYZaaWnext door
VYYXcaZbknext month
aUXYXdablnext week
YYZYZabahnext year
feZaWXeZUnga
jWYZWYZafngam
ZeZbWWfWfngan
hXZZeYZaXngan $
fXeaYZYaZngan .
ViZaZaabXngan @giving money
cfcYUWfYangan hang
ZZZXaaabgngan mot
UVVfXZgZjngan sach
gWZYYYZYingan*
gWZYZYZYingang
WYdZhbaVcngay
WXfYffUYcngay #
cgdTYdaZVngay $
YcUdidXUcngay .
ZYYYfYfbYngay ban
ZaWWZaabjngay bao
WhZZXZbbcngay cong
gVYcbZbbXngay cua
ZfZZXZfZXngay duoc
XXfWhdYaXngay hom
gYdcVZZbXngay le
YZXbYaaZjngay mai
XYZaiabbXngay mua
VecYddaaVngay mung
XXhcXXbYengay nao
YUZYWaaaongay nua
VUjkTYYYengay qua
ZaYhaaXbZngay thuong
cVdUebYZenghe
hWaaYaabYnghe littmann
aYWZeddVcnghe*
SaZWgffWbnghen
TbaWhefWZnghen .
gXXeWXZZhngheo
dZUXWgUggnghi
gYaaYaaaXnghi $
agVWbbjYVnghi*
ccXXXZiaXnghia
agaZXdZaXnghiem
gWaaZZaaZnghiem mau
cgZXcXYZanghiep
kYaYYZZaXnghiep $
gZXcVXYZgngo
fcZYWYaacngo $
bdebUbVYdngoa*
bdfcVbWZYngoai
hVYZZZaaengoai #
ciYZYYbbWngoai $
XaicZZZaXngoai .
ahZZZZabWngoai cho
hVZaZfaXXngoai con
XgZZZZaaYngoai dui
XgYdaaZaXngoai duoc
YZXfaabbYngoai het
bVYaYcbaengoai mua
WjYfZZaaUngoai tra
WbYYYZYZmngoan
jYYYWYZaengoi
bZUkVWWXlngon
cWZYYZZZjngon .
YaYhaaaaWngon @asking
YZaZYaZZingon ngu
eWYXafYZdngot
cWZZbfZZYngot $
bYaaXYabgngot .
ebZaVWVVongu
YgbaYabbWngu #
WXdaYZZZjngu .
XWaZabYbkngu duoc
XYZZZZaZkngu ngon
hXaaZabaXngu nha
hWaaZaabXngua dai
YYYYYYYoYngun*
YZYYYYYoYngung
bcXVeacYbnguo*
TbXZlWZZfnguoc
VWablYZaYnguoc .
cdZVbbcYanguoi
gabaXaabVnguoi #
fcabdYZbQnguoi $
haYZYWXecnguoi .
gXabXabbXnguoi lon
fXaZYZebXnguoi mot
VlZbbZZaWnguoi mua
hXaaYZabYnguoi ngheo
adWYTgcYdnguoi ta
XiZbYYbbWnguoi thue
XaaagaZbWnguoi x
bdYYXYYahnguoi yeu
gdZZYaZaXnguyen $
fXdZZYaaZnguyen lieu
VaYahYZadngược
aaYgaaZbXngốn
hWYYYaabbngồi
gWZYYZYZhngủ
XfZbWYaadnha #
ibWWYYZYenha $
bYVYedWhYnha .
XgaaYdaZYnha bac
VeYXfYaadnha chi
XiaaYaabWnha cho
YaggZYZZXnha chua
SfcYeXXXgnha co
VfaagZaaWnha con
XfaaYaaaZnha dua
fcVcWcVeZnha em
WhaaXcbaYnha gai
cXabfZaYZnha ghi
VgaaYabaanha khach
ZfaaXZaaZnha khoa
daZahYZYWnha khong
YZaafZaaZnha la
bZYcXYaafnha minh
fXZaYebZXnha mua
eeabYZbaVnha nghi
eXZbYZZfYnha noi
WgZZYYaadnha nuoc
ZYaaZZaZfnha qua
cWZaYZaafnha si
VZZZUYaaqnha so
hXXVcbaaanha thang
XYaagaaaYnha thanh
ViZbYaabYnha thu
bZYgYdaYXnha toi
UiYdWeaaXnha tra
hXdYZYbaXnha tre
hbaYXaaaXnha tro
aXVXVYfWsnhac
XZaaZYaahnhac #
gXaaZaZbYnhac $
XXYZaaabinhac anh
XZZZaaabgnhac dong
VVZaYZabonhac minh
ZaZYZaaahnhac ngay
YaYZZZZZjnhac nho
WYZaZaabhnhac nop
YaaaYaaagnhac t
YaaZZaYagnhac toi
YYYYaaaahnhac tui
SUWXnebiUnham
YZablXZXWnham $
caZZlbWUXnham .
abaZiZZYYnham ngay
ZZaZkYaXXnham roi
XYaafhXXYnham so
bbaaXYgYanham thi
aabbYhYWanham xoa
ShXWeXZYknhan $
VhXZWcaaenhan .
UiZaZaabZnhan coc
iUbaXbbbYnhan cong
TlaaXZbaYnhan cua
kSaZeYaaXnhan cuoi
XYaaZiZbYnhan doi
TgfcWXXZenhan duoc
oTYaYYaZanhan hang
VhaZYcaZanhan lai
RpXfcXaaTnhan luong
nSaZYZaaXnhan phong
WjaZYZbbXnhan roi
gUZYfaabWnhan tho
UkiWXZYaXnhan tien
mRYYWceaWnhan vien
gZWZZafXanhan*
hXZZYcaaYnhang
XacZZcfcUnhap
hSdgUhYaUnhap #
dlfWRfUYVnhap $
VVZZdccjXnhap .
aXZafbaaYnhap ao
bZXXZZeYfnhap duoc
dfXZWVVaknhap giup
gSefbXbYVnhap hang
gXZaYaabYnhap hoc
VlXYXdZbYnhap hom
bZXZaZhaYnhap khoan
YZaaZjWbYnhap nham
aaXZaagbYnhap nhieu
ZYcZZZhZZnhap o
YYYZddhYXnhap sai
YdhbcVXaXnhap thang
VmZZVZabanhap them
VmXYgYXZYnhap thu
YZeYZZhZWnhap tien
WcdVdcdZYnhap tu
aZbidZWWYnhat
YTckZbaYZnhat .
WoaXYaZbWnhat duoc
eZbiWaUaXnhat la
cZYZXYabgnhat minh
VgeaYZbaXnhat nha
lYaaUZaZZnhat phan
ZWbiWYZZfnhat thang
XWaaiaabYnhat tien
iWZaYZbbXnhat tieu
ZbXhZaYaZnhat vao
dVYbYgcVcnhau
VaYYaYabknhau #
lYZYXWZYdnhau $
dVYYfddZWnhau .
YdZXZZgbZnhau cho
hWgYaYZaYnhau voi
eXZYXYaainhay
aXWTgcYibnhe
YXXTfbZicnhe .
VXaahdaaXnhen
ZbkcXYaXXnhi
egYZYZaaWnhi $
TVlgXWcZcnhi .
aZhZaZZaYnhi xem
XTamXYbaenhie*
YYYYZeZZgnhien
jWaYXYaacnhiet
iXbZYZaaXnhiet $
UUamXZbaenhieu
TVWnYaZbgnhieu .
aZXfaaZbYnhieu ?
ZZZgaaabXnhieu a
aZXfaaZbYnhieu chi
aaXhaaYbXnhieu hon
bbcWZXiaVnhieu khoan
abYYaafaXnhieu mon
ZaZYZaZafnhieu mot
aaUmZbWbXnhieu nhat
ZZUjbZabZnhieu roi
WWcjXZWaenhieu tien
ZZXgaaabXnhieu trong
ZZYfabZbYnhieu tu
ZYfeZZXaZnhieu vay
WVXdggWXfnhin
aXaZXcZZhnhin .
WWWpYYZZdnhiu
XWXmYYZZenhiu .
VVajYaZbenhiêu
bXWhYYeYbnhiều
gYbZZZabXnhiệt
bdcVZbXYenho
jUabXabbXnho #
hZYafYaZUnho $
YXgXfcXYbnho .
iXZaYabbWnho mat
YYZZZZaZhnho nha
iWZaYcaaXnho rang
gaZaZZbaWnho trong
YebcaVcWdnhom
XXXgYYeYfnhom .
fWaZXfaaXnhon
gYaaXbXeVnhot
lUZZWhbZUnhot $
iXbbXaaZYnhot moi
ZaUVabfWlnhu
gYaZaaZbXnhu moi
aaYZaahaXnhu the
lUaaeWaaWnhua
fVabgXbaXnhua #
hXabXZaaYnhua $
SgWbccZZcnhua*
TgWbccZZcnhuan
UhZbddZZUnhuan but
ZYYYYgYYinhuc
aVlWYZeYZnhun*
aVlWZZfYYnhung
lVXaWYZadnhung $
YYfbbZaaXnhung @asking
YZhaYcXZZnhung @deleting
XdgZYZZaZnhung @giving money
YZgZZZZbZnhung chi
WYjWYdfaVnhung gi
ZZgZaaZaYnhung hom
ZZjYYdXaYnhung khoan
YYkYaZYbYnhung lan
YZhZZaYbYnhung mon
dheZWYYaVnhuo*
VhaaZZbbXnhuong
gWXXbdZZcnhân
cZYYeaWfYnhé
XjZZYcaaWnhì
YYXYZbdZinhư
gbaaYZabWnhạc
YccmYZUZVnhất
WVYYlebeUnhầm
kZZaWZaaWnhẫn
TVXYZbeYpnhắc
XjaZZaabXnhặt
XWicYYbabnhỉ
ZWdXcXYYjnhớ
hYZYXbZdZnhớt
cgYaYZabWnhờ
eXiWYYdaVnhững
hWaacYaaXnhựa
ZbddYaaVbni
ahXdXZabXni $
aZWfaaabZni @giving money
XeZZXYYYlnice
YZZZZZZZinice .
YZaaZYZZinice one
fXaaaaaaXniem
gXYdYaaaYnien*
fXYdYaaaYnieng
gXZaYaabZnieng rang
eYgZXYaaZnieu
eebYcYVXcnigh*
feZZZaVXdnight
ffVYVXbbcnight $
ceXbSaYYinight .
fYZaZabbYnight bus
gXbXXcZaanight i
WgaaZabbXnight shift
edXZeZaaUnights $
YXaZZaaahnil
YXaZZaaahnil .
hXaaYZbbYnit
jXaaXaaZYnitr*
YYZdUZafeno
bhfVWaYWdno #
YmYVgXXTcno $
WfUUXcZjfno .
fXYhaaYaVno ba
nVZZXYZXdno binh
hgZZXaZZUno cho
gWYZZafaYno co
XjaZYZfYWno cu
XXZYZfaYhno di
YaaaXYZlWno dont
XjaZcZZZWno dua
YgaYYaeaVno duoc
WYaaWgZiYno ghi
iVZaaaaaYno hung
XaaagaaYZno it
gZYaYYfZYno k
ZaaaYYZiXno leave
gYZbcYaZYno lop
WTaZXZcbono luong
TRXoWXbXnno minh
lUZZaaaaXno nam
abZaYYZiXno need
iYZZZaaaXno ngan
XYZYaXXkeno no
gYaaZZaaYno quan
XhZaXfaYYno show
ZaaaYZZiXno stop
YaaaXZZgcno thanks
aTcXfZXdeno the
iVYeYZZaZno vo
adYZXaYYgnobo*
adYZXZYYhnobody
ZZXYcUddenoi
beZZhZYYWnoi #
eZYWaXdXhnoi $
VVXWWbegjnoi .
YYZZiZdYXnoi @correcting
YYZZYadZgnoi @times and dates
fXaabaaaWnoi ap
ZaaaZagaXnoi bang
gZbaZaZaXnoi chien
SmaZbZcaVnoi cho
aaabXZZhYnoi choi
VjaaXZbbYnoi dien
WWaaZaaainoi hoi
WdZagZaaXnoi mi
jWabWYaZanoi that
eWZgYZZaYnoi tien
ddXXVXYehnon
hXbaYZaaXnon $
cgWeUXWYhnong
WWaZaZaalnong #
YhaaYabaXnong $
WhYYZZaadnoon
XgYYZZaadnoon .
iXcWaWXZenop
cdYZVYaafnop $
hWZZYabbZnop lai
hWaadZaaWnop phat
iTZZXZabenop tien
XXZYedXjXnope
baYfaaXbYnorm*
baYfaaYbYnormal
iYZaZZZZYnose
VXXSkZajanot
TYZZnZaZanot #
QcaaoYaXZnot $
cWeWXWgfanot .
ZaaagZaZXnot dollars
YZaagaZZYnot euros
ZaZaXZYjXnot now
ZaaafaZZYnot play
ZaaZZZZgYnot save
YaZagZaaYnot shopping
aaabXYagZnot that
ZaZYcZYgYnot this
YZYakYbZWnot today
baYZbZZfYnot what
aaZZYZahYnot yet
iYYWhYZXYnote
lXZaXZbaWnote $
lVYZdYZaXnote lai
faZZYZdaXnote*
bZdWVZXidnoth*
bYeWUZWjdnothing
aYbYWbXgdnothing .
bYYZXYZYmnoti*
YZaZYZZYknotifications
ZZaZZZZYinotifications .
fagadXXXVnove*
behbXYYYWnovember
XZfeZZaaYnovember .
dYYYgZaaYnovembers
bXYWcXYienow
ZZZaZaaZfnow #
XZbVWachenow .
XaaaXaaahnow crazy
YYaagaZcXnow i
gYYXYZYZhnow on
hYZYgYaZWnow so
gXaaWbbbYnow was
ZfZaZZbbYnowaks
fXZaXZgZWntn
gbYYWZZZenu
agZZZZaaYnu $
bXSVbeWjenua
rWbZWYbYVnua $
XTVZVfZlgnua .
fWXYeYdfVnua @asking
ZaabYiZZXnua @deleting
YZabXXZhbnua @feelings and greetings
XYXYYZbalnua @gifts and occasions
cUYYceXbenua @giving money
fWaadZaZWnua @health and units
ZkYdXXZaWnua @times and dates
YVZYXfZdgnua @wages and income
ZZZaXfZeXnua bo
aaaaaaZfWnua cam
kWbaXZaaXnua can
XYXdZZZajnua cuoi
YdYeYYWjXnua dau
jXbaYZbZXnua ky
YZZZXabainua la
aVaYYaaainua lanh
XZabXXacgnua nha
YWZYYbbajnua tet
YkYaYYbaXnua thang
XYbagZbaZnua thanh
VkaaYYbbXnua tien
YZbaZkZWXnua xoa
ZZYZZZZahnudg*
ZYZZZaabgnudge
YZYZZbabgnudge me
bVTdbaWchnumb*
eWXWVcXejnumber
gYYXXdYXhnumber #
ZaZYZZYfdnumber .
WaWhgXZZZnumbers
YYYfeZaaYnumbers .
ffaZWaabUnuoc #
haVZaZZYcnuoc $
VgZaXZaaenuoc cho
aebZeaZYVnuoc da
XhaaYZZaanuoc ho
iXaaYZaaYnuoc hoa
gXaaYZaabnuoc leo
XZYYYYagfnuoc lon
iXaaYZbaXnuoc mam
jWaaXZbaYnuoc mia
dYZYafYZbnuoc ngot
XbZgZZabXnuoc phong
hWaaYZaaYnuoc suoi
lVZYYZcbXnuoc thang
bdbjVVWYcnuoi
UgYfYZYacnuoi con
iZZYWXZZenuon*
haZZWWZZdnuong
iXaaYZaaYnuong $
XfZaZabbYnurse
gbcYWXZZbnursery
gXZaZaaaYnursery $
hWYYWXYffnut
dXZZXZaZhnuts
fYaaYaaaYnuts $
baYgYYYZcnuôi
ZaZaZXYkZnvm
ZaZaZYZhZnvm .
YhZZXYZZcny
WTgeVZeZdnào
gXaaZaaaXnâng
UWfXjfXcVnãy
baVXYceeanó
ZXdfVYYYhnăm
iXbdWaZYYnạp
XgZaZaabYnậu
gWZZcZaaZnằm
VXaaYZeahnặng
hWaaaaaaXnệm
ehZZVYZZanốt
ZYbhZVaWfnợ
hWaaYaaaYnụ
cfZbeXZZUnửa
bWVYZcXhfnữa
dcbSZXgaao
fVWYhfXWao $
gVZaXYYYjo .
fWZYbYYeao @asking
YYaagYYeYo @correcting
cfgaVYZaWo @meals and snacks
ahfYcYXZTo @places
XYiYUYXalo @shops and brands
efaaVYaaXo banh
iWbZWZeZXo cho
ZdYYYZZago cong
XYbWWarWZo dau
fXabZaaaYo khoa
gWaZYZZado lai
VjaaYZaaXo my
gaZaXZZYco nha
iYZaZZabVo sieu
WVZbWZaboo tiem
jVabWaabYo to
iXabXZaaYo tram
ZZdWdXYYhoak
gdZYaYYZaoc
gdaZYZaaWoc $
bagedWVXXocto*
bbfedWVXYoctober
hXVZbaWXjof #
ZgXcUZWZjof $
kWaaZYaaXof @alcohol and going out
gXaaYZaaZof @clothes and shoes
lVcYZXcaUof @family
XXYcZaaagof @health and units
fZaaXaabYof @hobbies and garden
gXaaXacaYof @household things
gYZYaZdbYof @school and books
YVdbdfUcYof @times and dates
cccWbgXWZof @wishing and planning
dfYYVWfZcof a
ZZYhaZZaYof all
eVfbabXVbof it
iWbjXWVZZof my
YXZaZaaahof sleep
fXaaZZaaZof tea
fXaaXdaaYof that
abYZaZfaXof things
lWYZbYdaVof us
daSYbjWbaoff
kbZYXYabWoff $
WWWcakWacoff .
hWaaZZbbXoff @selling and takings
ZZaZYhaZYoff it
feXdcXZaUoff me
dYaZYYahYoff on
ZeUZedcXYoff the
YYaaZgaaZoff there
ZbXYbXZYmoffe*
XWYZfZabgoffer
YWaaXZZZloffered
YWbaYZZajoffered me
fXaaZaaaYoffering $
bgaXZbYZaoffi*
bgaXYbYYaoffice
iUaaZZaaYoffice chair
eYYYZagaXoffl*
eYYZZZfaXoffline
bZWWeaWicoh
XXZagYZgYoh @correcting
ZZaaZYafZoh never
bUWZbZVhioi .
XgbbaYabYoi ban
XZaaahbZYoi bo
jUabZabbWoi chuyen
hZabYYaaXoi con
jYbbXYaZXoi ghi
hZZZcYbbVoi hom
VXbbkYbbXoi sua
iaZZXZabXoi tien
cYaZYYZZhoi tui
UXbbYlbaYoi xoa
mVZaUbZZcoil
mXaaVYaaWoil $
ecVYXaabcok
dZacUbWVjok .
XYaaYaXbiok for
iWZYZceaUok so
cZZZYZZZgokay
YZZZZZaYioke
YlVZYaYYcold
YYZYYaZbjold .
WiaaZaabXold @clothes and shoes
VhaaYdZaXold @electronics
ZfaaZZaZYold @friends and flatmates
WkaaYZabXold @household things
YgaaZZbbXold fridge
gVZadbZaXold one
hXZaYZabZold ones
ViaaZdZaXold phone
YYgYYbfYYolde*
YZeZZZfZYolder
iXZaXZabZoliv*
gdaYYeXXYom
dgaZYXbaXom $
fWZeYZabXom tu
abcZVWVgfon .
ZZZiaZbZVon @asking
dTXbfYZZeon @buying
aZaZZZagYon @correcting
fWXdcYZaaon @drinks
aeXgYYYaZon @games music and films
YZZZZaZahon @health and units
gWYdYZZabon @household things
cWViYYYZfon @meals and snacks
XfYcZZaaYon @people and firms that pay
XXXiZZYaeon @rent and housing
WfXdZZaaZon @savings and investments
hXXdYZZaaon @school and books
ZbZbbWZYgon @selling and takings
ddcbYZZaVon @shops and brands
YZYdZaZagon @transport
ehWdUWYacon a
bhZZYaaaWon call
gYZaZabbWon candles
ZYaZZZbZhon con
ZZaZYZZhYon dont
YYZZZaabgon em
dZWgaaZbWon food
ZfZZZaaaYon gumtree
bYaXZZbafon lunch
gWZaYabbYon march
geaZUXZabon monday
XabaadYWfon my
YXaaZZaYjon nha
YZZZZaZahon page
ZZYhaaZbXon rent
cTZZdYbafon sale
bedVabYYcon saturday
WYaZaaabhon snacks
gYYZZabbYon tea
cYZZcXahXon that
aagXacXbWon there
WgYZcYaZaon thursday
bgZZYZabXon top
XXhXfYYadon tuesday
ZcYYZZfbZonce
XeWXbbgYaonce .
aWXUgiabYone
ZgaaYZaaZone #
gcXYbdXYYone $
ZZbWbiVbaone .
YWcWifbaUone @asking
XfaaYgZXYone @deleting
XYZZXbZZkone @drinks
aXeZgYZaXone @family
gXYZXZebZone @receiving money
cadcVZYYeone @times and dates
gWZaZZabaone at
ZZgXZZeaYone by
XYZZXaaZmone coffee
bbZZYYaahone day
aaaaYgZYZone delete
XXYaheaaXone from
YYYafdZZZone in
aXZagYabYone kid
bWXZbiYZaone of
WYXZjcZdXone was
ZZZZgZabYone zero
dWlVagZWSones
fWZZfZaaXones $
ackXXaYZXones .
dYgXYcYaYones @asking
fYZZhXaaVong $
jXYYYZaacong ban
YgaaYabaXong cho
XgabYZbbXong chu
gWdZZZaaXong dong
iZbaXYaZYong heo
jWaaYZaaXong hut
acZeXYYYgong noi
icfZTYZZWong nuoc
YbYfXZZaeong thau
fgbcVWbYWonli*
fgadVWcYVonline
mZZZYYZbUonline $
XYgYgZZTeonly
ZVXYfZZbionly #
dZibcXXYVonly .
YgXcVdYabonly @asking
XUaWhacYfonly @giving money
YXZZgZebYonly @receiving money
YXYagZYZeonly @refunds and paybacks
YYiYXYaZdonly @times and dates
ZgZZXdabXonly had
XaZafZcaYonly one
YYXYYbacjonly spend
XVZYlgXdToops
YZaahZaYYoops $
hYaaYZaZYoops .
XZbbfaaaZoops a
gcYZXYYZcop
gWaaZaaaYop lung
defWWXWXgopen
gaZZZZaaaoper*
gXZabZaaYopera
UVdhZWkVbor
aaZcZZfZWor @asking
YYedXYhXXor @correcting
aaXfaaZaYor down
ZZgYYZiYXor not
fcZZYYaaYorch*
ebdZUaWXforde*
cYcbVbYXgorder
YYZZZZaajorder #
gYZaYZbbXorder $
heYaYYabVordered
fXaaZaaaZorgan shoes
hWZaYabbYorganist
edVcccYZVot
bZTZebbeYothe*
bYTYebbeZother
jXZaYZaaXouch
jXZaYZaaYouch .
gbZcUWXZfour
iWaaWaabYour half
ZYZZXlUdZout
ehVXcbZYZout $
ZWSgbhVdcout .
fVeYcbbYWout @asking
ZYZZZhaaZout @feelings and greetings
lTaaZYbbYout @games music and films
gWdcWXZZcout @times and dates
bcZaXfZZXout again
iXaaYZabYout and
jUaaZYbaYout concert
cYaWTYagfout of
WXfZdYZacout on
gWZaZZabZout show
UcWYVoZeWout the
daYXfYaZZout to
iUZZYYbbdout today
YdeZWhaZWout with
aeYXWYYZjouts*
bfYYWYZYhoutside
YYZaYaaZjoutside .
WZhfTZVceover
aXccYZZYgover #
ZTifXXYXfover $
bbYgbaXZXover @wishing and planning
bbYgbbYZXover budget
biahUVZXZover*
WhaaZZbaYovercharged
gWaaaaaaZoverdraft
UjXfYZZZaovertime
WjaZYaaaYovertime $
YZdhZZbZXoverview
YZefZZYaYoverview of
YVVlWaVYmowe
gXZYZaabaowe her
hXZZaaabXowe him
YZaZaZaZhowe huy
XXZiZdXZbowe me
VWZfaZZahowe my
jfWXcWcZUowed
gZYYeZZaXowed $
haYZXXdbXowed .
TmaaZXbaXowed me
fWaaaZaaZowed my
SVXgXYeYnowes
STXhXYeYnowes me
hXWaXcdXbown
baaYXYXgfox
gWaaXaaaboz
ecXYZXYYhp
bgYZWZZadp #
gVZZXZaafp $
gWZZYZZYgpa
jVfYdXZaVpack
jWZaXZbaYpack $
heXYbaZZWpack*
kVZaYaaaZpackage
jVZaYaaaapackage $
faZaYZaaapacks
fYaaZaaaZpacks $
jVZZcYaaXpad
gXZadYaaYpad thai
fYaaYZaaZpads $
XWiYXYdYfpage
ZYZZZaZahpage #
adXZWZZahpage*
bdXZWZZahpages
geUYbWbaapaid $
bfbYUgcbTpaid .
gXaZZaabZpaid a
ZicUUbaabpaid for
WhZadYaaYpaid her
ViaaaZaaYpaid his
SigYcaaYVpaid me
fYZaZaabZpaid mum
lXZaYYbbVpaid my
hWZbZYabZpaid off
TjeZXdaZYpaid out
fXZaZZabZpaid sam
XgaZXabaZpaid their
hWaaZZaaZpaid tom
WiaaXabaYpaid up
aYZaYZbZgpaid yet
fXZZYZYZfpain
haYacdYYVpain*
kSYZceaZXpaint
hVaaXdaaXpaint $
fWYaccaZYpaint .
XgaaZaabYpainted
hdaYZcYZVpair
fXaaZaaaYpair $
fXaaZaabYpair of
fZaaYaaaYpair*
fXaaZaaaYpairs $
eYeXceYYVpan
iXaaYZbaYpanc*
heZZXZaaXpane*
bgZZYZaaYpanel
gaZZZZaaYpanels
iXaaYZabYpant*
hXaaYZabYpants
hdaXdZYYVpape*
gdXZdZZYWpaper
kZZaWZaaXpaper $
fYaaXabbZpaper @times and dates
WiaaXaaaZpaper @weather and sport results
WhaaXaaaZpaper round
gaZaYZaaYpapers
gYaaZaaaYpara*
gYaaZaaaYparacetamol
gYaaZaaaYparacetamol $
bZXYadYYgparc*
bWZaYZabgparcels
fhYYWYaaYpark
faZbcfXWUpark*
fbZbceWWVparking
hWaaZZbbYparking #
fYXYdfZYWparking $
fZYYXeZZZparking .
iVaaYabbXparking at
gWZaZZbbZparking on
WhaaYZbbZparking space
aXZZgYbbYparking was
fgXYbaYZUpart
idaZWYaaXpart $
VkYaYaabYpart time
fYaaZaaaYparts $
gbYZcYaaWparty $
VWZeYaZbjparty .
XYaaXdZagparty is
hfVXeeYZRpass
oTYYcYaaWpass $
VjaaYZaaZpass lai
babVZXdVjpass*
cbZZWYZahpassed
iXaaYaabWpassed $
YXZaZaaagpassed my
aZXYeahZYpassive
dUfZcbXYcpassport
gXabZaabXpassport $
YZZaYZZZkpassword
ZaZaYZYYipassword .
XYaaYaaahpassword @asking
XYaaYaaahpassword is
ZWhYXYZagpast
haaZWYdaXpast*
jWaZYabbXpate
agXdXcYZWpatr*
VhYeYcYaXpatreon
ViaZaZaaZpatreon $
cgZZYZaaXpatt*
XhhVYWZYdpay $
WjYZZabbXpay came
WhXYYZabepay day
YfdYZYaaZpay from
dXfZZXYYdpay me
WYZZaaYajpay my
ZXbcXbZZgpay the
WiaWZfaaXpay this
UpZZZZaZWpayc*
UoZaZZaaWpaycheck
VkZaYZaaYpaycheck $
YfZaZaaaYpaycheck came
XjZaWaabYpaycheck was
XgacWXXZgpayd*
XgZcWXXZhpayday
UnaaZabaUpayday $
lWabWXbbXpaying $
YYaaYfZdZpaying .
falTWbaXWpaym*
hcaWXdcYVpayment
laYaXYabWpayment $
gWeZZYZbZpayment for
XgYZaZcaZpayment in
VhaaaZZbYpayment of
WVqWYXbabpayments
ZZiZZZZZZpayments .
YYjZaYZaZpayments from
YZhZZaZaZpayments to
XegWgZXYXpayo*
dbZZgYYZXpayoneer
ZjZaVZbaYpayout $
XbiYYZZaZpayouts
ZhYYYYeZXpayp*
XccVadYWhpays
XaaaZYbagpays $
dYZXZZYZhpdf
gXaaYaaaYpeas
jYZZYZaZYpell*
jYZZYZaZYpellets
jYZZYZaZYpellets $
hXYZZZdbXpenn*
iWaaYZaaYpens
iWaaYZaaYpens $
cgXccXYYXpens*
dgYdaXYYXpension
XjaZYaaaXpension $
ViaZYabbYpension came
gWaaZZaaZpension contribution
aecZUVcYgpeop*
addXVVcYgpeople
gdZaYaabTpeople $
XfZaZaabYpeople @giving money
WWZaYabbjpeople @receiving money
VWZaYabbkpeople came
biUmXXYYTper
YjYgaYYZUper @health and units
daXiYaZaWper @times and dates
VkaYbaaaXper diem
aYYfaaaaZper year
dWXgXZYZeperc*
XYZaZaZahpercent .
fXYZYYZYjperf*
YZZZaZZYjperfect
gYaaYaaaXperfume
gVbYXZZaeperm*
gVbZXZaadpermit
iWZaZaaaYpermit $
bZYXdbWYhpers*
YdYXcYXZiperson
cZfYbXYdXpet
gbZaYZZbXpete
iTYYceaZYpetrol $
fXZbZaabYpetrol for
abZZfZZaYpg
YYaaYaaahph
YYaaYaaahph #
gdYYWXZZcpha
WLWXobaegphai
VXZZheYYdphai #
SVbbuZaXVphai $
XYZakYaaYphai .
dUYaWYdaiphai @asking
bTZaVXfZmphai @giving money
jWabVcaZWphai @refunds and paybacks
VYYYkYaZdphai @times and dates
ZaZZhXXZcphai chi
ZZabWiZZZphai cua
YYZaeYZYgphai do
TXaafXZYlphai dong
abYaZZiZXphai go
ZaYZiZaaXphai hom
XZZajZZZYphai la
YZZZgZbbZphai thang
eTZZUXgZjphai tra
eUYYeeZZZpham $
cccgdXWXWphan
ZYYcYaZZgphan .
ZZfXZaabZphan @medicine and doctors
hVZZdZaaXphan bon
XVaaiZbbYphan ga
hXZaYZabZphan lan
lXaZVaaZYphan mem
faZYhZZaUphan minh
WiaaXZaaZphan no
nUZYYZacXphan t
YZhZZZabYphan thuoc
eYYgZYYaZphan tich
WZYkYbabXphan tram
jWZaXcaaXphan*
jWaaXcaaXphanh
iWaaXcbaXphao
hXaaYZbbXphao $
iXZaZZaaYpharmacy $
fdZWcfWWXphat
gdYYdbZYUphat $
WgaaZaabYphat @gifts and occasions
hWaaYZbbZphat luong
gXbaYabbYphat nguoi
YiZadXaaVphat qua
XZaaZgbZZphat roi
UiaaYaabYphat to
faaZYZaaYphau
cWYWfgZZZphe $
YbgWSbYXmphe .
gXaaYZbbYphe goi
XgbaYZbbXphe nhan
XWYZifbbWphe sang
fYdZXZbbYphe thang
ZZaagZaaYphe thanh
hXaZZZabXphe voi
gWabccZWXphi
mWaZXZbbWphi #
fcWWbcYYbphi $
hVaaWYbbcphi cho
cQZYdfWagphi chung
lUZbVYabaphi chuyen
dWZZfZabYphi cong
oUZYXaabXphi gui
ZfaaYabbYphi lop
YhZaZaabXphi moi
kTfZZZYaXphi ngan
bXYfaZabYphi quan
jVZaZZaaZphi rut
dWaahXaaYphi ship
fXaaZZaaZphi sms
iVZZZbbbXphi thang
jcaaXZZbVphi thi
deaZdWdYTphie*
gdYZXZabYphien
ceaadXeYTphieu
heYZXZZaXphieu $
XgaaYaaaZphieu lai
hbUXcZXZephim
hWZaYaabYphim #
faVYeXZabphim $
ZbXYcXZagphim .
jWbbWaabWphim co
iXaaXabbVphin
hXcYbdYYWpho $
beYZbeZZVpho .
fYaaYZbaZpho bo
gYabXZbbYpho ga
dYYagdXZWphone bill
hYaaWZaaYphone case
gYaaZaaaYphone plan
gXabZaaaYphone screen
YdeYXZgZXphones
hbWWUaZZiphong $
WhZaaaabYphong @giving money
XgZdZZaaWphong ben
ajcZVcaaUphong bi
abXhYZabWphong kham
cWaZXZabgphong minh
gYaaZaabYphong moi
iWaZZaaaYphong sanh
ZfYYZabbYphong thang
dXZZYfabXphong thu
VjZaZZbbWphong tra
ZfagWYaaVphong tro
fbWcZYgYUphoto
hWaaXbabYphoto #
hXaaXaaaZphoto editing
YaZaZZfaZphoto of
WgaaaaabZphoto shoot
gWaaaaaaZphoto tai
gbaZXYaaaphotos $
jdbXbZZaRphu
fWYZdabaYphu #
jWZZYZaaZphu $
QlYbgYaaWphu cap
hXZaYabbZphu ho
faaaYZaaYphu nu
gWaaZaabXphu yen
eceWfWcYTphuc
gWabYZabZphuc #
fcZZXaaaYphuc $
fWYYfXbbYphuc vu
fcfZWXaaWphun*
fdfZWXaaVphung
ffZZUfYXYphuo*
ehZZVZYaZphuong
ffZaZZZaVphuong $
WhaaZZaaZphuong @giving money
WhaaZZaaZphuong cho
hWaaZZaaZphuot
ccYXWZZZjphut
fdaaYZaaVphut $
YXYXZaZalphut .
XYaZXaaZkphut roi
gVYYdcZZbphys*
hXaaYZbaYphà
afYXZdYYbphát
eTeacXYZdphân
gZaaYZYZdphím
bbZYYZZZfphút
kTcZdbZZVphạt
ZQYYkZacephải
dcaecZYZSphần
bgaYccYYVpian*
bgXYccZZVpiano
aaZZaZfaZpic
egYYTYZZfpick*
agYZVYZaepicked
eWZYWcaafpickleball
hXaaZZaaYpicks
hXaaYaaaYpicks $
fYaaZZaaYpickup
abXYWdfXdpict*
bUYhecYZWpie
hXaaYZaaZpie $
hWaaYaabYpie and
YaZiYZZaZpie chart
agYZcYZZZpiec*
agZaXYaZapiece
jXZaYZaaYpier*
fYZaZaabZpierogi
gWaabaaaXpila*
gWaabaaaXpilates
ibbZWYaaYpill*
gXabZZaaYpillows
fXaaZZaaYpillows $
eXaWXZUeipin
iVfZWeaYVpin $
UbZaYZYZlpin .
fYaaZabaXpin den
YZZaYZZbjping
YYZaYZZbiping me
fWabcZaaXpints $
dbYeVaZYdpitc*
dWaZYYaZgpitch $
hWaaZabbXpitch at
edZZgVaaVpizza $
hVaaYabbYpizza for
gXaZYaabZpizzas
hYaaYZaaYpk
gYaaZZaaYpk $
dhXcVXZZbplac*
dhXcVXZabplace
gWZcZaabYplace .
gcaZYaZZXplan
dcXbUbYYgplan*
ZZZZYZZaiplanning
WZaaZZaahplanning to
gXbaYZaaYplant
hXaaZZaaYplantain
hXaZZZbbXplants $
dgYYbcZZUplas*
WjaaYZaaYplasma
iXaaYZaaYplasters
gYaaZZaaZplasters $
fVZZWYaaiplat*
kWZaXZbaZplate
hXaaZZaaYplate $
fZaaZZaaYplates
YWaaYabajplatform
XXaaZaaagplatform #
cXaXkXdVaplay
iXaaYZabYplay $
aXcXmXdYVplay .
eYXYYagaZplay and
YZZZYaZZiplay some
ceedWYZaUplay*
WggYYZabWplayed
XbfZZaabYplayed at
kWabYZbaXplease add
ZaZaZgaYZplease delete
aaaaZYZfZplease disregard
ZZgYaaZbZplease list
iYZaXZbaXplease note
egVadTaWdplease record
YaZaZfaZZplease remove
ZagYaaZaZplease show
fXZZZabbZplot
YXhZZecZUpls
aYibWZeaUpls .
YZZaZfaaZpls remove
fXZaZaaaZplug
jWaaYZaaYplugs
hXaaYZaaZplugs $
fXfXaVXcbplumber
jWZbXabaXplumber $
aZhaYZZaYplumber .
bZZZYaZagplumber for
iYXXbWYZgplus
gXaaYabbXplus @insurance taxes and fees
hYaaXZbbXplus @repairs and services
hXaaXZbbXplus delivery
XYaaYaaahplus the
bZXXWbZZlpm
cXYYYaabgpm .
ffZYWZaaWpocket money
aaaaZfaaYpodc*
aaZaYgaaXpodcast
cgWbbdYZUpoke*
bgWbbeZZUpoker
afZYYabbYpoker night
iXaaYZaaYpole
dbcXZWYXfpoli*
gVaZbXZYfpolish
VhaZYeaaXpony
fYaaZZaaZpoo
fYaaZaaaZpoo @clothes and shoes
fYaaZZaaZpoo bags
XgZZccZZXpood*
XgZZdcZZXpoodle
WjaaYZaaYpoodle $
ZgYYcXZZcpool
hXZaZaaaYpop
hYZaXZabZpopcorn $
bgeWXWXXeport*
dXgYdZZZXporto
abZZZagaXposs*
abZZYagaXpossible
aaZZYagaXpossible to
gZYYXYaaepost
hYaZZZaaYpost $
iVcXdaXXbpost*
cYZZfZZaYposter
fcYYbaZaWpot
iWaaYaaaXpota*
hXaaYaaaXpotatoes
cdVUfXeVepoun*
abZZYbfZYpound sign
bdWVeWdXfpounds
XhZYeZcZVpounds .
XYZYaaabhpounds @times and dates
fWaacZaaXpounds of
XYaYaaabgpounds this
YWaafaaadppl $
XedXVZZZgpram
YYZYZZZfgpray
YYaYabZbhpray for
heZZXYZaXprem*
hdZZXZaaXpremium
fXaaZaaaYprep
gVcWZYcdZpres*
iWZaeYaZWprescription
kXZaYZaaXprescription $
hWYZccYYbpresent
gWaaXZaadpresent $
hVaacaaaXpresent for
aaYYXZgfYpress
WZZZaaaaipressure #
fXZaYdaaYpret
jWaacaZZVprice $
jXaaWabbXprice of
icXYVbcZYprin*
jWaZZZZaYprinted
iXaaZZaaYprinter
lVaaYZaaXprinting
fYaaZZaaZprinting $
YfaaYdaaXprints
UiafYXYZapriv*
VhafZXYZbprivate
XfcZYaaaYprivate @school and books
YfZdYaZaYprivates
YfXccWYZepriya
YgZaZaabYpriya .
VhZZeYabXpriya @giving money
ZfXWbWeXfprize
bjaaWZZaWprize $
XWaaVaablprize is
fXYXeZYZepro
efYaWYZaZproc*
bcWmXZYaWprof*
WeWmYZYaWprofit
XhaYZaaaZprofit $
ZYYgaaaaYprofit for
YZYjZZZaXprofit on
XfZaZaabZproject .
XcZZbXaZfprom*
YfYZdaZZYproo*
YgYZdbZZYproofreading
jYXcUcZZbprop*
hcYYXcZYapropane
hYaaZZaZYpropane $
gYZZZacaYproperty
gYaaZaaaZproperty @insurance taxes and fees
gYaaZaaaYproperty tax
gcaZYZaZXpros*
gXaaZZaaZprosecco
jWaaXaaaYprot*
gYaaXaaaYprotein
YhfZYYZZXprs
adXgXZZdXpt
ZhXeYWZZapub
agaZYZaaYpub $
fYaaaaaaXpub .
hXZZYZZZcpublic
gXaaZaaaZpublic liability
XfZacZaaZpublisher
YXjdXYZZbpull
ZYlXYZaaXpull @repairs and services
ZYkXZZaaYpull up
fXaaZabbXpump #
jWaaXaaaXpump $
XiaaYYbaYpump*
aYZZYZabfpupp*
lVdYXYaaXpurc*
hWZaYZaacpurchase
lYYaYZbbVpurchased
YagXaaabZpurchases
gWaZXZZadpure
bXZUiYdcXput
jbWYkWXYWput $
XhYYUYeZfput a
eZgZYYYbXput down
YagYdYYaZput for
dbdaTegXSput in
aaXhZaYbaput into
aYXZhcXYcput it
ZZYZYegZYput my
XYYXfYdiWput that
TVaWlWfdcput the
abgXYaYaZput under
ZdfkSWWZaq
ZcfkSWWYbq #
cYaZcXVbhqua
fZYYgYaaWqua #
afTgbVYWgqua $
YaaYbZWZjqua .
caYYXdYYgqua @family
jVeaZZbaUqua @giving money
gXZZVYaZiqua @groceries
VYVXncZZcqua @times and dates
fbXfaYaaVqua an
VlaaXYbbXqua ban
YaaaZaZYgqua bot
jUeZfYYaUqua cho
ZaZZgZaaYqua chu
iVfYbXZZWqua cuoi
bdcYXWZgYqua di
WYYZjYaZcqua hom
cWkZaYXbYqua la
fbiYXZXaVqua mua
YZZYlZZZYqua muc
WZabXYaajqua nen
XZYZjYabZqua ngay
gbYaWXaZequa quen
hSXYahZZbqua sinh
YYaafabaYqua tang
VhaaZabbYqua tet
bYYZiYbbXqua thang
gYbdYZabVqua tieu
cWaZWYaZlqua troi
fbYaVXZagqua trung
cgVdYYYYcquan
YfYfYaabVquan #
ccYXZXYahquan $
gbYYXYaacquan .
VfZadcaaXquan @giving money
iWaZYZbbZquan @selling and takings
WgYeZaaaYquan @times and dates
kUaaXZbbYquan ban
XgaZYabbYquan hom
VfYfZaabXquan thang
hYZZgYZaVquan*
hYYagYZaVquang
YXabgZbaZquang #
YgaZYaZbZquang @giving money
jWZbYaaaXquang cao
ZgaZYaZbZquang cho
fZaaXZaaZquang ech
bcedaXbYUquarter
bbhYYZZaYquarter .
hdYYYaaaXquarterly
iXaZYaaaYquarterly $
hWdYYaaaXquarters .
hcbXSgYYZquat
hXaaYZbaYquat #
bgYZVgZZZquat $
aWaaZZbbgquat .
dbZdZXUgYquay
gZaaWZbaYquay $
YcYZYaZjZquay lai
gbbYUdXXcque
aXZZYZbahque #
gcZZYZbaWque $
fXZaaaabYque cho
fbYaZabaWque han
gXZZYfaaXque thu
hXZYYdZZbquee*
gXZYYcZZdqueen
dcdUZZWbfquen
WhYZZbYYequen .
ZaZaYYZlXquen di
qYacUWbYWquen ghi
YZhYbYWYfquen mat
nZbcWaZXTquen mua
ScZcWZZXoquen tra
fXZZYYeeXques*
geXcUceZTquet
lcZaWVabWquet the
fXWdXXcXfquic*
cXYeYYYYgquick
YZaZZZZZhquick .
cgYYXZZabquid
WXXXYdYghquit
YYZZaZaahquit smoking
YgaaYabbXquiz $
eeddeZWVTquoc
gaaZYZaaYquoc $
kVeYXZabXquoc te
kYZaYZZZYquol*
lXZaYZZZYquolo
lYZaYZZZYquolo $
WXZZXZaamquot*
XYZaZaaahquote
XYaaYZaakquoted
YYaaYZbahquoted #
ebYkWZbXUquy
bfahaXYYUquy #
ZacmUaYZVquy $
iWaZaaaaZquy @benefits and allowances
fYYXdYgaWquy doi
gXZZZaaaZquy khuyen
faYaXbZYaquy lop
XfXhZaYaWquy nay
WgacYZabZquy ra
fXaaYaabYquy vi
geYYXeZaUquye*
jZaZXdZaVquyen
iWaZZaabYquyen $
jVaaZZaaYquyen gop
hWabYabbXquyen sach
YiYaZZbaWquyet
WiYaaZbaXquyet toan
dfZZYZaaXquyn*
gXaaZZaaZquyên
XgZaaZbaYquyết
aWUdSbaanquá
ZcZiZdYZUquý
hYaaZZaZZquơlơ
fbbZVdZYaquạt
fWaacaaaXquảng
ibXaUbdZZquỹ
YaccZgScZr
ehYYbYbZVr #
gdWXfVZWcr $
UXfhTfVbdr .
XYabahaZar @deleting
XgZZYYaZer @feelings and greetings
WYZaZlaZZr xoa
XYcYchXZbra
YgZZXYYaera #
fhWYjUYWYra $
TVgWaqWeVra .
VWhbWebdWra @asking
dVcXWcYedra @giving money
YYZahdbZXra @groceries
XcXhZZXacra @receiving money
XXXYZeaaira @school and books
fXaaaaabXra @shops and brands
fXXgWYdaZra @times and dates
gXaaZZaaYra @travel
XeZfXdZZXra @wishing and planning
fUaYWdYfbra cho
ZZZZdgaYXra co
YZhWZeYcXra coi
WYZdgZabYra con
YdYfZZWZcra duoc
ZYZaZYcafra file
YaZZZgaaZra gium
YYXYYiZYfra khoi
YZbbhZZYYra la
YYhfYYYZYra may
lTafWZZbXra moi
XYabYjaZYra nhe
ZYaYZaZbhra quan
cXYYfXZYhra roi
YYcdZYgaWra sao
XgXdbXdZXra tien
ZZYZXYhYera vnd
ZZfdYYWfXra xem
iWaaYZbbYrac $
ibZaXaZZXrach
gXaaaZaaZrach $
icXYdcYZUraff*
hbXYecYZUraffle
iYZZZZaaXraffle $
gYaaYZaaYrailcard
YcXXdcYYfrain
deXXVdZYerain*
YfYZWbZZerained
YdZZYYaZgraining
YZaaZZaZgraining again
WbYYdYZZhrais*
XXZZfYZZgraise
ccfdUVWYeram
lVaaZZaaWram $
YYhYZYZbbram .
iaYYXbZdWrame*
iaYYYbZdWramen
iXaaYZaaYramen $
ebWXaaXYgran
WZZaYaaairan #
gVaaXYabdran $
jUbWbXfZYrang
hZWXgcYaWrang $
bWZaWYgZdrang .
hXaaXbaaYrang dot
YYXZYZhZgranh
YbZYYZZairank
ZbZXZZaagrank cao
ZaZfZZZcYrank*
hXZZWZZZerao $
iWZaXZbbZrap
kYaaYZZZYrat
ZeVddWVXhrate
YgYYcYZZdrate $
ZaYYaaYbgrate for
iXaaYaaaYrate*
iXaaXaaaYrates
YZYbYaaZhrati*
hcaaWcXXarau
gbXZaWaabrau $
fZZZXfaZYrau muong
WgaaaaaaXraw
deXfVeZYUray
fZaaZZaaYray $
VhaaZaabZray @giving money
YZYagabbYrd @correcting
efZWVcWYfre
hWYZYYaZfre .
XZaZZaZaireac*
XYaaZaZahreach
XYaaZaZbhreach $
TceVhVhWcread
WVXZcaabkread #
XeZZhZZZXread $
ZahYaaYZZread me
aaYaZafaYread receipts
bYYYcbZYfread*
fXaaZabaZreader
eeVVUdWcgreal
dWYdgXYYbreal*
aXYehXZZbreally
gYYeXZaaYreally .
XfaaYaaaZreba*
XgaaZaaaZrebate
XYaZiZaZZreca*
aihWaVcbRrece*
XXiXXahdVreceipts
YYeZYZhZYreceipts .
YgZaZaabYreceive
aleYYYYZTreceived
TrWZYbabWreceived $
VjZaZaabYreceived .
jVZaYaaaareceived package
ZYjZZZYZZrecent
jXZaYZaaYrecert
kXZaYZaaZrecert $
iYZZYcZZYrech*
iYZZYcZZYrecharge
cbYYYZXahreci*
YgZaZaaaXrecieved
YgaaZaaaXrecieved $
XZaZaaZagrecipe
XZaZaaZagrecipe for
edeUbXWeYreco*
gdXbXdZZWrecord $
gXZbYYbaYrecord lunch
ZhYZXdaaXrecy*
ZgYZXeaaXrecycling
geXfWWXYbred
fXaaZZbbYred bull
hYaZZZaaZred cross
fXaaYcaaYredb*
ZZZZYfaZcredo
hcbZXYaZWredu*
jYYaYabaWreduced
jXYaYabaXreduced from
aXYXYXZekref
ZgdYbYZZWrefe*
WfdYcZZaYreferral
hWaaYZbaZrefi*
jXZaYZaaYrefr*
jXZaYZaaYrefresher
iXZaYZaZYrefresher $
VicZYeZUarefu*
TidWaeaUcrefund
VqZaWXbaWrefund $
UkYbYYbbZrefund for
XhZbXZbaZrefund from
XiaaZZZaYrefund of
YYaaZjaaXrefund roi
bhYZaeZYUrefunded
UjaZeYaZXrefunded $
jUaaZZaaZrefunded a
VeZaXhaaXrefunded me
WgaaZZabZrefunded my
WhZadZaZYregister
hVZadYabXregistration
jWabXYabYregistration $
lWZZYZaaXrego
fdZZWYdZXregu*
gWaaYcaaXrehe*
gWaaYcaaXrehearsal
difXVbYXVreim*
dhdYVbZYVreimbursed
XfZaZaaaZreimbursed $
WfZaaaaaZreimbursed my
WjZbXYbbYreimbursed the
hWZaaZaZZreimbursed tom
XgaaYZaaZreimbursement
gaaaZZaaXreli*
fbaaZZaaXrelief
hXaaaZaaYrelief milker
WdgXXXfYbreme*
XYgYYYfYbremember
ZaYZaafaXremember my
WYbWWYgXlremi*
WWYZYYgajremind
VWYZYZgajremind me
YYYaZaZaireminder
ZZYYZZeXhreminders
WbWZUxbWUremo*
ehZZYWaaXremoval
RWXbWycWWremove
YYZbYibZYremove $
ZZZaYkaXYremove .
WYaaZibaYremove a
YYabYlaWYremove it
YZabXibXYremove that
XXYaYoaZXremove the
fYZaYbaZZremoved
YaZaiZZZYrena*
YaZajZZZYrename
gbXYaXXZfrene*
gbZZWYYZerenewal
hcaaYZZZWrenewal $
leXWbXaaWrent $
ccceaZVXarent .
faXYdZbbVrent for
QkXddbYaZrent from
YZYYXbbbhrent goes
hWaaXaaaYrent half
WggeXYYaWrent in
UkZaYabbYrent received
aWaaiaaaWrent to
fcVbaXYZbrental
iUYZXZaaerental $
XfZaYaabarental income
XiZZYYbbYrented
WhaZYYbbZrented out
bcfXWcZYZrents
ZeZZXYZZfrep
ibdZaVXXarepa*
gfZZYZabVrepaid
jZXZYYZZarepair
kWaaXaaaXrepair $
fXaaZaaaYrepair .
fYZaZaaaZrepair man
iWZaYaabYrepaired
hWZaYaabYrepaired the
dYfabWXYcrepairs
gYZaZaaaYrepairs .
gXaaZaaaZrepayment
fXaaZaaaZrepayment $
YfZZXcgYXrepe*
gVYZfZYZcrepl*
dXaafYZZYreplace
XYabgaaaYreplace $
iWZaXbaaYreplaced
iXZaXZbbYreplaced $
fZaaZaaaYreplacement
XdTlWXfXarepo*
XdUmWXfXZreport
YeXiZZeYVreport .
ZZYgZaZbZreport for
dcYZXYZfYrequ*
cdYZYYZgYrequest
bbYZXbYYhrese*
geZZXZaZWresi*
cgZZWZabXreso*
hXaaYaaaYresoled
gXaaYaaaZresoled $
ahhYbWYYVrest*
ViaaXZbaZrestaurant
hWeYYZZaYrestock
iXZaYZaaZrestock $
YZXXZaYbkret
XgZZcZaaYreta*
ajaZWbXaYretu*
gYZaYabaYreturn $
fVdadWYfWreturn .
bmYaUdaYUreturned
egaaXZaYWreturned $
WhaaYZbaYreturned my
aiYaVeaZWreturned the
XfaaZZaaZreturns
ZcYfYfYZWreve*
XfZfYZZaYrevenue
XiaaZaZaYrevenue $
afWeWXXYhrevi*
aeXfXXYYdreview
XkaaYaaZXrewa*
ZeZYXZYfari
WfaYYaaadri #
iWZZcdZZXribb*
iWZYcdZZXribbon
gYaaYZaaZribbon $
kZXYXdZYZrice
jVZaXdbaWrice $
fdZaYcYZXrice .
gWaZZaabZrice for
WaYZXkeZXrid
ZZZaafZZZrid .
XaYZYjeZXrid of
YWgYZYabfrides .
YbccXYfXarien*
XbccYZfXZrieng
dhaZXZZaWrieng $
adZZfYZZWrieu
WeaafZaZXrieu $
eXXYbXXdfrigh*
dXXYcXXdgright
ZbZZZaYZhright @times and dates
cfXYXZXYhring
bXZZYaaairing*
dWZaYZaafrive*
aYaaZZaZfriver
fYaaYZaaZrl
haZZXYZZbro
fXaaZaaaYroad tax
iVZYYYZafrobb*
fVZZZYZagrobbed
hXaZZaaaYrobbery
hXaaZaaaYrobbery .
ZZZZZZYairobo*
ZZZYZZXajrobot
aaZZZZYagrobot .
ZYaZZaYahrobot @asking
cgYYXgYaWrobu*
hWYYZgYaYrobux
fXaaZZaaZrobux $
XWbcbeVadroi
ZhaaWaabXroi #
jhVZjVYXRroi $
XYcdXdTbhroi .
VcgZWbWddroi @asking
YXZdYZaZhroi @buying
ZZaahaZaXroi @correcting
XXYaYkZdYroi @deleting
TYZdabbbfroi @family
WbZbZheYWroi @giving money
gVfZcXYYbroi @times and dates
XXZcYiaaZroi @wages and income
YZZZZZaahroi @wishing and planning
XYZiYZaZdroi bay
XWZaXkadZroi bo
XZZeYZZZgroi bot
ZZbcYYgYXroi chi
aZhWZaabYroi cho
ZaYYZZbahroi chua
VYaaXXbZmroi dat
fXbZXeaZYroi di
YbZYZZaZiroi do
XXZaYkaZZroi go
ZYgaaZabYroi he
YZYaiXbaZroi la
ZZgXaZZbYroi liet
XgaZZYbaaroi mung
XXbbYibaXroi nen
YaagaZYaYroi nhi
XYbZkZZaXroi sua
cXZagZZaXroi tien
XfYfZZaaXroi tong
XXaeXZbafroi troi
lWbaWZbbUroi vua
XWYaYmYXfroi xoa
hZYYbdZYXroll
lWaaXZaaXroll $
gYZZZZbaYrollers
gYZZZZaaYrollers $
fZaaZZaaYrom
gYaZYdZaXron
cVfgUXYXgrong
YYfdYZZaZrong .
hWZZXaaacroof .
gXaaYaaabroof fund
eaWabVYZhroom
eWZZWZaairoom $
hWYYYabbcroom in
iYZaZZaZYroot
iYZaYZZZYroot canal
gYaaYZbaZrope $
fZYdabZZXroses
gXbaYaaaYroses $
kWZYWYYZgrot
iXaaZaZaXrot $
hXaaZaaaYrot mat
dhXXjWZZUroun*
dgXXiXZYUround
dgZZWZaaXround $
XXaahabbYrounded @repairs and services
XWaahZbbYrounded up
hWZZXZZZerout*
gWYZXZaaeroute
fWYZYYZagrow
XlYfXYZZWroya*
gWaaZaaaYroyal canin
UlYfXYZZXroyalties
WlaZYZaZYroyalties $
gXZZeZYZYrrsp
gbdcTbXXarua
XYheZZZaXrua .
kTXaXdaZarua xe
fWYYXeYZerubb*
XfaaZZaaYrug
VaYYYjYYgrui
egYXYXYYdrun
mWaaWZaaWrun $
bhYYVXZZgrung
cgXfXbYZWrunn*
ahZZYZaaYrunner
fXYfZbZaWrunning
XaYZYbaahruns
YYYaZZbbhruns out
gbZZYcZaWruoc
haWWkYWYaruoi
XdZYYZaahruon*
XdZZYZaahruong
chZYWXZYeruot
gcZZdYZZWruou
hWZZZaabYruou ngo
XfZeYZaaZrush
dhaWTcXeXrut
gaZaZYaaYrut @insurance taxes and fees
WiaaZaaaYrut @savings and investments
iVeYYYaaZrut tien
VjZaZZaaYrut ve
gZaaYZaaXrán
ZZYYZaZbhrét
XbZZZfYYdrùi
hVbYbZdYZrăng
icYZVYZaarơi
XYZaiaZZarưỡi
gYZZYZZZdrớt
afZaYaaaWrừng
gcXZWbZZbrửa
adeVVebWes
kYZYaXYZasa
gXaaaZaaYsa @groceries
fXaacYaaYsa ot
hbdZXXYYbsac
iVaaYaaaXsac #
kXZZZZbaWsac $
eUfZZYZZesac dien
cZiYXdaVYsach
YaiYYZYbZsach chi
fXdaZZZaYsach giao
fYZaZaaaYsach luyen
WWeXZaYbjsach thang
ZcfXYZabYsach thu
gXabaaZbXsach tieng
hYYZXYYZfsafe
hcaaXZaZXsafe*
gcaaYZaZWsafety
XZaWnbhTUsai
XgfZXZZaXsai gon
YZaZhZaZYsai muc
WXZameYWXsai roi
ZZaZkYXaZsai so
abZZXagaYsai thi
UgWWfXWehsaid
XXZajYZZdsaid $
afaaYYZaasaid @correcting
YibbXZZaXsaid keep
bgaWcbaXXsala*
lWaaXZaaXsalad
jXaaYZaaYsalad $
dXgZZYaaYsalaries
ZhXWddaXXsalary
dgXYchYZSsalary $
XdXadXhYXsalary .
YhYZZZbbYsalary came
YfZaZaabZsalary credited
XlYYbZYZYsalary is
YgZZYZbbYsalary march
YhZZZZZbYsalary of
YfaaYaaaZsalary received
XXbbjaaaVsalary to
WlXYcZaaXsalary was
aWXaWZbcjsalary will
gXXXadZXdsale
kTaaWZbbbsale #
gVaadZaaXsale con
UjhcXYYZVsale*
YgZZZaaaZsalery
YgZZZaaaZsalery came
UiicXYYaWsales
XiZaZaZaYsales $
aZgXZaaaZsales since
XiYZZabbYsales today
gXZaYdaaYsali*
gXZaYdaaYsalik
WjaaYZaaYsall*
XjaZYZaaYsallary
XjaaYZaZYsallary $
XnZZYZZZXsalr*
WnZZYZZZXsalry
WnZZYZZZXsalry $
eXYfYZaaYsalt
gXaaZZaaZsalt $
XfeaaUVZgsam
bWYZYabaisam $
fXZabZaaYsam @asking
VjccYYZbXsam @giving money
YgZaZZbbYsam gave
XdVXaffXbsame
adfZWfYYWsams
YfaaYcaZXsams*
YgaaYdaZXsamsung
hbYYgWZWYsan
gXZafZaaVsan #
mbabUYaZVsan $
iaaaXZaaXsan .
ahabWZaaWsan bay
hWaZXabbYsan bong
XgaaYabbZsan luong
iXabWZbaYsan mua
XhaaYaaaZsan ve
iUYYddYZasand*
fXYYadZZbsandwich
cWZaVfaadsandwich $
hcaaYYabVsandwich .
hXaaYZbbYsandwiches
gXaaZZaaYsandwiches $
ZbZUjZYXdsang
eVYZbXbbdsang #
aaWXldYZWsang $
WiZaYabbXsang ban
XgaZZabbYsang ca
XZZZhYbbZsang chi
bXZaYZaagsang cho
cYYfYaaaZsang day
YZaZXZcZgsang do
WgaaYaYbbsang duoc
VkgZYZZaUsang gio
aXXYjcaaXsang hom
YYaZhZZbZsang huong
aXaaZZZbfsang mat
XZZZlZZaYsang muc
XXZYWbablsang nam
XXYahZbbXsang ngay
YaZZZZaagsang roi
YcYYhYYZcsang thu
XYZZXZYansang tieng
XXaZgbaaZsang tiet
gbWhdWZZUsanh
iXaaYaabXsanh $
VTabaWpUfsao
UXdcUbjVgsao .
aaZaXZkYXsao cho
ZZYYYZjaYsao con
ZZYXhZiYWsao de
ZZYafZgXXsao ghi
aacXZYZYfsao hong
YXggZaXaXsao ke
aZYXZZfYfsao no
ZYYgZYYadsao roi
aaYZZagZZsao t
ZaXXZanaXsao vay
WUXcUXZfqsap
YTaYZaZansap duoc
VUaaXaaaosap nhan
UYaaXZbbksap phai
agbXbXVbcsat
VgdYYaaaZsat for
ZgaaZbZbXsat vun
cecWdbUWbsatu*
cfbXcbVWbsaturday
ahXZXYaacsaturday $
gXaaWabbZsaturday was
YYTbXaVgmsau
agZWXdZZbsau #
oXaXVYaYasau $
UnaZWfaZUsau @giving money
WjaaaZbaWsau @loans and debts
XibaZZbZWsau cho
YfaaZZabYsau chuyen
XYaYZYaiesau di
UVZYaYccmsau dong
acYheXYZUsau khi
XVaYWacblsau luong
SVXZZZccosau mua
XXaYWbbbisau tien
UfZZZZbaesau tra
WibaZZbaWsau vua
gXaaZZaaZsauc*
gXaaZZaaZsauce
fYaaZaaaZsauce $
gYaaYZaaYsaun*
fYaaYZaaYsauna
gYaaYZaaYsauna $
hXaaYZaaYsaus*
gXaaZaaaYsausage
dVXgVWalXsave
hXZZZabZasave $
XYdcYYYiXsave .
ZaaaZZZhYsave it
ZaaaYYahYsave that
jTVfWYbdasave*
hUWeXYadasaved
kVaZYabbWsaved $
hXZZZZaaasaver
bbUeYWbZgsavi*
XUYeXZYdksaving
VVaaZabbjsaving up
dgaYYaaaVsavings $
hWZddZYYYsavings .
VWYZXYaarsaw
YYaaZYaagsaw a
bUUThafecsay
gWZaXaZacsay #
bVYZlXfZVsay $
ZaYYYZfacsay .
aaZZZafZYsay it
VbWWhZXWmsays
YYYYfYaZhsays #
WbZahXZYcsays $
YYZZcZZbgsays the
lWaaYYaZYscal*
iXaaYZaaYscale
gaZZYZaaYsche*
hXaZYZaaZscheme $
WkaaXaaaYscholarship
WkaaYaaaYscholarship $
gVaaZabbYschool club
hVZZdZaaYschool fees
jWaaYZaaYscooter $
XbZZXZaajscor*
WdZZXZaahscore
YYZZaaaahscored
YYZZZaaaiscored #
hZZZYZaaYscou*
ajVaXhXbTscra*
WgYYXiZcWscrap
ZYZZZfZdYscrap that
ZWZaZibZZscrap the
cfaaXXaYZscratch card
XYbbXhaYascratch the
WiZZZabaYscratchcard
gXYdZZZZYscratchcards
cbZdcVcWcscre*
afXYVXeZescreen
cVZdfaZaWscreens
hbaZYZaaXscri*
hWYZYgaZXscru*
eXZZYgbZYscrub
gWaaZZbbYscrubs
dYZZZZfaYsd
SbYdWYYaose
UXaaZZbbjse mua
aYZZZZZafsea
XZjXYZfZYsear*
XYjXZYeZYsearch
eUfdcWWYcseason
WYhdXZZaaseason .
fYYZeZZbYseason pass
gUYZafZYcseat
hYaaYZaaYseat #
bXaaXaaafseat $
gVaaYbbbZseats for
ZcaZYaZfZsec
eaUaebWbaseco*
dbUZedWbZsecond
XYaZXZbbhsecond floor
jVaaXZaaasecond hand
iWaaYabaXsecondhand
XcZYYZaagseconds
fbZZYZbbYsecu*
faZZYZbbYsecurity
ZWmUVbgUcsee
YZeaZafZVsee @asking
YYYZZZeZgsee @feelings and greetings
cYfVXcdXbsee @times and dates
ZZkZZZZZXsee all
YZcXZZhbYsee last
ZZhXZZdZXsee my
aaXZZafbYsee only
aagYaZaaXsee what
ZZYaZZZZisee you
gWaZZdZZYseed*
YYaaZgaZYsees
fXZaYZaacself
XggYYZbaWsell
aYZZYgaZcseller
ViZZYYaaeselling
YgZaZZbbXselling the
kYZZdYZZXsen
aWZZZaabgsend
YaYZaagaYsend a
XccYYZXZisend me
aZZYaZYagsend my
gaYZYZYYesend*
iWaabZaaXsens*
bmYYXcWXZsent
bmXZbXaaUsent $
jWZZZaabYsent .
gXaaZZbbXsent anna
WfaaYZbbZsent her
VkabZYaaYsent his
SqZaZZabUsent me
hWaaZaabYsent mum
hWaaaZbaXsent my
ZiYaWYaabsent the
aWeZYYYagsent to
pZaaZTYYZseo
pYaaZTYYYseo $
dfWaTcYYgsep
lTZXXXaZhsep $
ToZZZZbbVsep cho
WhZZZabbYsep chuyen
WjZaZabaXsep dua
VnaZZZbbTsep thuong
ThYZZYbbesep tra
kVaaaZabVsep vay
YcZYZZhaYsepa*
aZYYZZhaYseparate
aWfbdcYZWsept .
fdfVcVXYZserv*
gdXYdWZYbservice
fdYZbYaaVservice $
gXaaYZaaZservo
YhZZccZZWsess*
cYTahVbXiset
cfYYVYYYhset $
WiaaYabbXset @times and dates
WWaZXZeakset a
XZaaiZaaXset it
mTYfXZaaXset me
gYaaYaabXset of
XYYYjZZbbset the
gZZZYaaaYsets $
alXYbYdYVsett*
amZZWZaaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
dgZZXZaZZsh
hWZaYZaabsh $
fXZZYZZZfshak*
gZZZaaYYbsham*
ffUacWcXZshar*
dfaZXaaaWshare $
fbZfVZZbWshare of
gWaZZbabYshare phong
cbYYgZYYbshares
fXaaYaaaZshares of
gYaaZZaaZshaw*
fYaaZZaaZshawarma
VeYVdfVcdshe
UjeYacZZUshe @giving money
XhZZZZbbYshe @loans and debts
WfeYZdaaXshe @wages and income
WgYaZeaaYshe paid
XgaaZZbaYshe sent
WbYYbbaZgshed
gXaaYaaaXsheet
fYaaZaaaYsheet music
hXaaYaaaYsheets $
fWZZdZZaYshelter
bcYYXYYfbshes
YfYbbWXZeshif*
ZgUadXYZeshift
ZjaaXZbbWshift $
aYZYZaabfshifts till
haYXcfYXWship
gXYYefYZUship $
haYYXYZZdship*
gXZZYZZadshipping
eeYYcbZZVshir*
fWaaZaaaYshirt for
hXaaZZbZYshoe
gaYXbeXXashoe*
faYXceXXZshoes
gYYZYeZZashoes $
WhYbYdaaZshoes i
gXaaZZbbYshoes were
bcXbfcYZVshoo*
gYaZXabbZshooter for
gfZYZWabXshop $
XYbfUacYfshop .
hVZaZaabZshop for
UiZaXcaaZshop hoan
XfaaZabbYshop on
gWaaZZabZshop rent
cbgcYZVWashop*
eegXWdYYVshopee
gbXZYdaZYshopee $
UkYaYaaaZshopee hoan
WcfYgYZZWshopping .
eXZZXhZZXshot
YYZaahaaYshot of
TWXVoebXcshou*
STYWqadYeshould
VWZarYabUshould be
eWZaXYZbgshould get
ZaZahZZZWshould have
XaWYUYgZnshould i
YYZaiZZaYshould read
XYaalYZaXshould say
ZZZbXhabYshouldnt
ZZZbXhabYshouldnt be
ZgZZYcZaXshov*
YcmaYacYQshow
hceYUYacWshow $
ZahXbZYbYshow .
ZYfbZaZbZshow all
gWZaZZabZshow but
VkWYZbacZshow dam
YZfYaaabZshow everything
WWheYYfbVshow me
ZZkXZYZaZshow the
YafYaaZbZshow us
ZYhWbaZbZshow what
XgaaZaaaYsick pay
ZhXhVXYYbside
XXYeZaaafside .
VkYgYZZaWside @work done for others
WjZZZaaaYside gig
YgaZZabaXside job
iUaXgcXZYsieu
iWYYccaZXsieu am
gUcXgcWYZsieu thi
ZgZYXZfaXsign in
aZZYaagaZsignal .
WgXYeaZZcsigning
jXaZYZaaYsili*
kcYZXbZZVsim
gZZaYaabXsim #
iVZaZZabZsim du
VZkjWXWYZsinc*
UYkjXXWYZsince
ZZZiaaYaXsince i
YZiaYZabYsince monday
ZaWfZaaaZsince october
YZgZZaaaYsince spring
YbgcYZZaXsince the
gcaZXaZaXsing*
jUZaYWaadsinh $
eaaaYfZZVsinh .
hXaaZaZbXsinh cho
fbaaZaabUsinh gioi
WXYYZZaZnsinh nam
caWWaeYYgsinh nhat
jWaacYaZWsinh to
iXZaZaaaYsink
jXZZYZaaYsip
iYZZZaaaYsip $
gaZabZaaXsis
bdaaVaWcdsister
gbZZaZaaWsister $
WfaaaabaXsister sent
bhbbZcYYUsitt*
iVYZbdaaXsitter
hWaaYZbbZsitter $
UjcbaYZZWsitting
XgZaZaaaZsitting $
agZZXdaaXsiu
fbYdYZZZXsix
kbYZXZZXasize
jZYYZZZZasize #
gbaaXZaaYsize $
gWaaZaaaYsize l
gcaaYZaZWsize m
fWaYddYZYsiêu
iaYYXdaaXski
cbZZYYZZfskim*
fZXXfeYYVskin
hYZaYZaaYskin $
fXZZYZaZfskin*
fdXYWWXlXskip
ZaZaYXZiaskip it
gXZZaabbZsky
gXZZaaabYsky sports
cfXXZXXXislee*
WdZZYZYZjsleep
XYZaZaZaisleep .
WhZZcZaaYsleeve
hYZZYaaaYsleeves
YcYYYYaZjslep*
YbYYXZaZjslept
WbZZZaaahslept #
hXaaYaaaYslid*
geYaXdYXWslim*
fbZcZYZZYslimming
faZZdYaZXslip
gfZaXZaaWslip*
chZaXZaaWslipped
VjaaZaaaWslipped me
fWaaaaaaZslippers
YgYZWYYZgslow
YZZZYZcZhslow*
gXaaZcZZYslus*
bfYYXeZYasmall
gZYYYYZZfsmas*
YYZZaZZZjsmel*
YYZZaZZZjsmell
XZXhZXYYjsml
bdYXWbYYhsmok*
gXaaZdaaXsmoke
YYZZaZaahsmoking
YYZZaZaaismoking #
hYaaXZaaYsmoothie $
dXZaZZfZZsms
fZXaVbZZfsnac*
fUYaWcZagsnacks
dgZZXZaaWsnow
YVadfdZUcso
dbaafUWXfso #
daUUmbXYaso $
VWZYheYXhso .
gZbZWXaXgso @asking
XZaZWmaZYso @deleting
fVcYXecaXso @giving money
gYbZXaabYso @meals and snacks
TdXcgbcaWso @receiving money
iXbaWabbWso a
XYbbiZaaYso change
WeYYeYgaWso cuoi
ZZZZZgaaZso delete
aXZYXZZbjso dien
XedjWXWYbso du
VagkXXWaaso far
XYkZYZZbaso hom
ibcWTUbZgso i
aYaafZZbXso its
WXaZjZabZso make
hWaaXZbbYso mi
WXaZXZcZlso nha
YYaagZZbZso put
XXZZYfZahso ra
YZaaYgaaZso remove
XYeahYaZXso roi
YZXjaZZbYso sanh
gXeYYXZfVso sinh
YXaaYhbbZso take
YZXdaaYbfso thang
cWekXYXaWso thu
UWVckeiXUso tien
XjZXVbbcYso tiet
VjaZXYbbYso trung
ZZciZaVcWso voi
dYXXcgYYbsoap
eVZaefaaVsoap $
UjfYVXZZfsoat
WjabXaaaXsoat ve
XfaaZZbbYsoc
ciZZXZaaXsoci*
YiaaYZaaYsocial
gWYYecXZbsocks
gVZZdYZacsocks $
gYaaYZbaYsoda $
bgaaXYbaXsofa $
dXZZYZabfsofa .
cfZZbZZaWsoft
gVZadaZaXsoft play
kbaaWZZZXsoft*
jYaaWaaaYsoftware
jYaaWaZaYsoftware update
bWZZeWZYisoi
agZZcZZZXsola*
bfZZcZZZXsolar
QqbYYWZacsold
UkaaYaabXsold #
RrZaWZaaXsold $
VkaaYZabXsold a
XgaaZZaaZsold eggs
ToaaYZbbVsold my
XfaaZaabXsold old
XgaaZZaaZsold one
iZZZYXbbXsold out
XgaaZZaaZsold some
ThZZXWabisold the
dgaZXZaaWsom $
XiUaUZbddsome
XgaaaZabYsome @buying
XgaaaZabYsome @school and books
XgaaaZabYsome books
YZZZYZZZjsome music
YeWUYZiacsome*
UdYYYYeZhsomeone
UjabaaabVsomeone bought
ecXVWWjdZsomething
aaYZaZgZYsomething .
cgXZbbXYason
YhYYdXZZbson $
YYaZZaabfson is
iWaaYaaaYson lai
YXZaZZbbhson turned
aaVbUVggdsong
aaZZaagZXsong thi
YYZaYYabjsoon
YYaaYZabhsoon .
UcXXgcWddsorr*
UaXXgcXedsorry
XZbbfabaXsorry a
YfaaWYaXgsorry for
XZbbgabZXsorry it
bVYYgYYZisot
bXZYXaaajsot #
ZXaaYZaahsot $
hXaaZabbWsot mua
ZcXXdXcXhsoun*
XgZZYZaadsoát
ieXZeWYYVspa
gXaaeXZZZspa $
WhaaZZbaZspace @rent and housing
XgaaYZbaZspace rented
XZfeZaZaYspai*
ebYYXZiZVspan*
dbYZYZiZWspanish
cgXdWdYYWspar*
ZhXdXcZZXspare
hXZaZZaaZspark
bXXXXXhcfspea*
YZYYYZiYfspeak
XYZZiYZYfspel*
XZZZhYZZdspelling
fPckYXXYfspen*
TVcjXYWZmspend
XXVZYbXcpspend $
WYXhZZaZfspend more
YaahaaYaWspend on
XYXYaabYkspend over
VXamcbcYTspending
YZXhaYeZYspending .
YaXhZaaaZspending this
kRcfXYYaZspent
mSWXYZbbdspent $
jZZYaaaaVspent about
hZXYaZbbXspent my
aYeiYZYaVspent on
XaahaaYaYspent today
gWaaYZaaYspf
eXVeZZfXaspli*
WgYZYZZafsplit #
hbZaYZaaXspon*
hXaaZYaaYsponges
gXaaZZaaZsponges $
VgaaZbaaZsponsor
iVaaZZbbYsponsored
affYYYZaXspoo*
YffXYZZaYspoons
bdZfYZZbWspot
egYYeYYZWspot*
kVaaYZZaYspotify $
XgaaYaaaZspotify royalties
gYZabZaaYspra*
fXaacZaaYspray
gWaaZaaaZsquad
dfZaYZZaXsquared
gXZZYYZZesque*
gYaaZZaaYsqueegee
eVcbWXaagst .
mUZaXZaaYstaf*
nVZaXZaaYstaff
kVZaYZaaZstaff @wages and income
hWZaZZaaZstaff wages
dfXYVcYYfstag*
deXYWYZZgstage
afYZYYZZestai*
agZZYabbYstall .
eTcbccYYastam*
hXaaYZaaYstamp
dUcbccYZastamps
dUZZedaZZstamps $
fZabYaZbYstamps .
gfYYWaZYYstan*
cgZZYaaZXstand
iXaaZZaaYstanding
YZYZZZZZkstar
WWZbTadekstar*
VVaVVddgistart
YYYYYXddhstart .
YYZZZcaafstart @times and dates
dbbgYYYaWstarted
ZYagZaZaYstarted .
XWXYYYealstarts
WXZaaaabhstarts #
YYZZZaYbistarts @times and dates
afUjUVWdestat*
ZhaZYZaaYstate
WhaZZaaaZstate @savings and investments
WhaZZaaaYstate @wages and income
WhaZZaaaZstate pension
ZbYdXYZagstation
fcXiYZYYVstats
ZgWiXZZaWstay
YbXbfXYYestay*
YdZZgYaaXstayed
YYZZZaaahstaying
YYZZZaaahstaying in
gcdZWdYYVstea*
hWZZYdaaYsteak
fWZaaZaaZsteam sale
gXaaYZbaYstee*
gXaaYZaaYsteel
aXZYZaabhstep*
cXYYZaaafsteps
jXaaYZaaXster*
iXaaYZaaYstet*
iXaaZZaaYstethoscope
dgYYdYZaVstev*
lUZZeYaaWstic*
gXaaZZaaZsticker
hXaaYZaaYstickers
fYaaYZaaZstickers $
hXaaYZaaYsticks
VWXbUVcgnstil*
VWYbUVbgnstill
WYZYZaaalstill @loans and debts
WYZZZZaegstill @wishing and planning
ZaaaYZaZgstill awake
YYZZZaaZhstill has
XXaaZYaahstill hasnt
WYaaaaaafstill need
XXaYZaaajstill owe
XaZZZaaahstill owes
fXaaYZaaasting $
XlZZYZaaYstip*
XlZZYZaaYstipend
XkZaYZaaYstipend $
XfaaZaaaYstock photos
fZZZYaZabstocks
hXaaZaaaYstocks $
gbZaYZaZYstok*
haZaYZaZYstokvel
ZbWVWWWsdstop
ZXYZbYYoWstop .
ZbZaYaZZgstop @buying
aaaZZZZgYstop @correcting
ZYZZaZZjXstop @feelings and greetings
ZbZaYaZZgstop buying
ZZZZZZZiYstop stop
ZZZYYZZdhstop the
aZaaZZZfYstop wrong
dWeXXXXgdstop*
fWaaYZaadstopped
YafYaaaaZstops
gdcVWbcWastor*
gcZZYZaaXstorage
gdYZaaZZWstore
gXaaZaaaZstore $
iWZaZZabYstore .
WefYYeZZWstorm
ifYYabYYUstra*
hXaaYZaaZstrap
ZgaaYabbXstrawberries
efceUWXXbstre*
diYYXZaaXstream
hZWXahXWcstri*
ZbYaXjaYYstrike
YZZaYgaZastrike the
hXaaZZaaYstring
jVZZeYaaVstrings
gYaaZZaaYstrings $
iYaaYZaaYstrips
hYaaYZaaYstrips $
hXZZYbaaYstro*
bcXXZYgYcstuc*
dbXXaYgYbstuck
ZZaacZgZXstuck .
WcZZZaaafstuck in
ZeYZhbZaTstudent
XfabYaabZstudent $
VhaaZaabXstudent finance
WgbYXYYafstudents
iXZaWcaaYstudio
gVaaaaaaYstudio #
bTiYcacVastuf*
bTiZcZcWbstuff
lWXZWfZaXstuff $
XZgdYZZaXstuff @asking
YYaYbXgadstuff from
YafZZaaaZstuff i
YaZZhaZaYstuff to
gXZaaZabYstun*
gXZaaZabYstung
gXZaaZabYstung $
bdhTaZdWZsu
ehZZXZabWsu $
dWgZYYXZesu .
WeYcXYZbgsu @health and units
WgYZXZZbfsu kien
WgdYZaaaXsu thang
cWXanXdWWsua
dVZfgYYZXsua #
jZXYjbXXTsua $
UacYdWfXhsua .
dbWWgXfYXsua @times and dates
RVbbpYbbXsua an
pXcaSaYaWsua anh
ZfaZZYaaZsua ao
UfZeeYZaXsua bo
lVbaVXZacsua bot
TWbaoXbbXsua ca
gWZacYeZXsua cai
daZZfZZbVsua cho
dWZhWZabYsua chua
UWablZbbXsua con
iXaaWZaaZsua dau
VWaZlfZYWsua di
cgaaWaZaXsua dien
YYZagaaaasua ghi
jWbbWaabYsua giay
ZZYaiYbaYsua gium
UXbbjZbbZsua grab
XYZaiYbZZsua ho
TYWbpUgZYsua khoan
gTaaiYZYYsua lai
USaarZabWsua luong
cfaaWZaaYsua mai
nbXXUYXZdsua may
XYWYjZhaXsua ngay
hcfZVYZaWsua ong
XYZYgYgaYsua so
XZaagZabYsua ten
VVZamZbbXsua thanh
RVbasXbcXsua tien
UXaajZbbZsua tra
fbcbTYXYesua xe
acVaeWXYjsuat
fdaaVabbWsuat $
fYfXVWXXisub
hcZaXZaaWsub $
jcZZXZaaXsubs
hdZZXZaaXsubs $
gYiYWWXYdsubs*
mWYZYZaaXsubscription
kXZaZZaaYsubscription $
ZZjYbZYaXsubscriptions
fYaaZaaaYsubw*
jXaZZaabWsuc
iXaZZaaaWsuc khoe
hYaZYZaaZsui
gcZaaYaaWsuit
iWaaYZaaYsuit $
XeVkaZYZXsum
aaXgaZaaZsum of
aadlVWbVZsumm*
XYWoZZXXcsummary
YZYlaaYZXsummary .
fZgXXZZaXsun
hXZZYeZZYsunb*
WfcWgbVaasund*
XfcWebUaasunday
agYZeXaaWsunday $
bTcWfbXcdsunday .
acYeVXZZfsung
hXaaZaaaYsung*
gXaaZaaaYsunglasses
aWZZXfZaesunn*
dYZaXfZaYsunnies
XYaaaaaagsunny
XYaaZaaagsunny .
dZYZbYaZfsuns*
iXZaXZbbXsunscreen $
jVaZXZbaYsuoi
gYaaYaaaYsuoi $
gYaaYZaaYsuon $
beYYWXZYhsuon*
ceYYXXZYhsuong
gXaZZZbbYsuong $
XYZaZaabgsuong mu
iafYXZaaVsupe*
hVfZYZaaXsupermarket
fXZaZabbYsupermarket on
afYYeYZaXsupper
dVebabYZasupplies
eVZZddbaXsupplies $
XYYYYZfbhsure
agXdXXZZdsurv*
XgaZZaaaZsurveys
fYaaZZaZZsurvival
hXaZXcaaYsushi $
ZbWacYYZhsuất
kaZaXZZZXsv
jZZaYZaaXsv $
acZZYYZZfswar*
ZZaaaaYZfswea*
feYcXaZZWswee*
gXaaYbbZYsweets
agZZYZaaYswep*
bgZZYZaaYswept
gXbeXZZaXswig*
gXbeXZZaXswiggy
iUcXZaZZcswim*
iVcXZaZZbswimming
iXaaYZbaXswimming $
gYaZXabbYswimming was
ZeXXbXbXgswit*
ZdXXbXcXgswitch
YaYagaaaYswitch the
YZaaYaZZhswitch to
XgaaZaaaYsyndicate @receiving money
XdafYZaaXsyru*
XdagYZaaXsyrup
aWafZabbYsyrup $
cYfZYabXasách
ZZZfaaZaZsánh
gXabYZaaYsên
gXaZaaabYsăn
gVbYaXYdbsơ
cfZZYaabWsư
lTYacXYYcsạn
YVZZXZZeksắp
hYaaYZabXsắt
lZabZUZYasẹo
WZaaZaaafsẽ
bfcZZZaaWsỉ
XYXbebZWisố
bWaaYZaagsốt
XegUTgdWbsổ
gXaZYaabZsở
XXfWZZeadsử
hZbcXaXXasữa
XcggZYbUWt
afZjdUVZWt #
YehcXWXZYt $
dWWfZZZbct .
dVgedXYaVt @giving money
YZgdYYZbYt @groceries
aXYfaabbYt @health and units
aZhYaZZaZt da
YZgcZYZbYt tieu
gWYZbdZaYt tra
VbgcaYYWdta
jZYfVYaaVta $
TTjfTaYahta .
ViabZZbbXta @buying
VdZabdYZcta @giving money
WfaaZdaaXta cho
XgZaZaabYta duoc
afWZaWZYgtabl*
XgYYbXYZgtable
XUabYaabitable for
gVaaXZaadtablets
jXaaYZaaWtablets $
gXabYaaaYtabs
ZgZaXYbaZtac $
VWXdiYjZWtach
WYYghYYaYtach ra
ZZZYaagaZtach tien
efTgRWdVhtai
ieaYXYaaWtai $
XYYhZgYYatai .
gVXYWVfXntai @deleting
VgaaaZaaYtai @rent and housing
ZZZjXacZWtai chinh
cgVXTUeWotai khoan
gbaZZZZbWtai lieu
mSZZWdZaatai nghe
TjaYZYaZetai nha
YdaZYYaaftai xe
gYabYZbaYtail
gXaaYaaaYtail*
RXVcXsaYatake
XZYeXkZaXtake away
YVdYUkYbftake it
YXaaYiaaYtake off
ZaZaYhaaYtake one
WWZaXqaZXtake out
ZZaaYkZYYtake that
ZWYcWpZZWtake the
iXcZcYZZYtakeaway
hWcZXZaabtakeaway $
dXZZYZabftakes #
UfcdbdYXWtaki*
VecebdYXWtakings
XhZZZabbZtakings $
YcXYXXjXftalk
ZZZZaafZatalk to
bXXYaWdiatalk*
ZaYYZZegYtalking to
XaYgYZZaetall*
ecbZXcUbZtam
iVabZabaWtam #
jcYYfVZYWtam $
YkYZXZbaXtam ung
hYaaYaaaYtampons
aabWdaXWhtan
WgYZcaYactan #
caXZTWabltan $
gccZVeZYUtan gia
XcZYeaWXftang
aeYYUYaaitang #
XqaZVXaaXtang $
SnZYeZbbUtang ca
iVaaYZbbXtang co
VdaZeZZZdtang gia
XYXgYaZbdtang hay
aTaXdXbbitang len
hbYZaYZZatank
eYWZVceVgtao
gcZZYZaaWtao $
iXZZYeZZYtaob*
hWZaYeZZYtaobao
gdYVbcUXetap
jVaaYZbbXtap #
ghZZUYbbWtap $
dUXYcgYYetap gym
lWZZXZaaYtape
iXZZYZaaZtape $
gYfXZaZaXtarg*
fYfYZaZaXtarget
cbYZXXaaftash*
faZaYaaaZtast*
gaZaYaaZZtasting
dbcbRaeUetat
gdZZXZabWtat $
XahdXfXZUtat ca
agaaYZaaZtat nien
fUWVbeYddtau
cbXYehZYUtau $
gYaaZaabXtau cao
ZiZaXZabXtaug*
ZhZaYZZbYtaught
ccWXaeWYftavi
XYZZZZaZktavi .
facdcUUXdtax
hWaaYabbXtax #
qUZZWZabXtax $
VkeaXYZZXtax refund
hXZaYabaYtaxes $
gZdYedWXWtaxi
ieWZeaZZStaxi $
YfeVZeWWctaxi .
gXaaYZbbYtaxi home
ZYaaYfaaZtaxi ra
bXZafZabYtaxi to
gXaaZaabYtaxi ve
iXZaYZbbYtaxi was
cdWZUdZeatay
ejYYZYaZVtay $
cfYaYZaaYtay cho
aeZaZXXYgtay di
XgZaZZaaYtay tip
hXZaZZaaYtay trang
iWaYZZaaYtay voi
daZSZcacdte
jTbaZaaaYte #
debZdWcaTte .
eWZYXYdZhte @times and dates
lXYadWZZXtea
lVaZcYaaWtea $
afWfWWgYYteac*
YdZYZZhZYteach
gWaaZaabZteacher $
XfXgYZZaYteaching
hWaaZZbbYteam $
YZaaZgaZYtek
daYcWWfVftell
XYacYYcYhtell me
gYacaZZZYtell my
bZZYZagaXtell you
WeZZXaaaftemp
ZcYZXZZZitemp*
hXaaZZaaYtemple
gXcUeaTUlten
iXaZYaZaYten $
YZaagZabYten .
aZbZaaXagten @asking
YZYahcaaWten @deleting
aZXZZZXZlten gi
YZYahcaaWten khoan
gYaaZaaaWten mien
agZXbXZabtenant
XfZaZabbYtenant in
TlZbWZbbYtenant paid
iVZZXYabeteo $
ZYedeVcXZterm
dUgedXaYVterm .
agZZXcaaXterr*
fYYYeYYYctesc*
hYaaXaaaYtesco $
eZUbUjXWitest
nVaaXXbbWtest $
UaXZZeZZjtest .
ahafXVUXetet
ejZXWYbbUtet $
WgdWbXYYftet .
ZWYbZabagtet nam
WcYZYZZYltet nay
ZZZfaZZZbtet toi
fYaaYZbbZteta*
fYaaXZbbZtetanus
WgaZYZZactexa*
WgaZYZZadtexas
aaYYXZZZktext
jZZZcYZZWtext*
kVZZbZZaXtextbook
gYaaYZaaYtextbook $
aZffdVUXbth
dXaiWZXZbth #
ccYZUZbbeth $
bTeYiYXYdth .
aZhXZbYbYth ?
bXiZYaaaYth nay
fWdXWffYVtha
gVZZeaaaXthac
gVYZeaaaXthac si
ebbhXYYZVthag
XfbgZYZZWthag nay
geVcYcXWathai
faZXWXaZgthai $
UjZYdYaaYthai san
ffbZVXYactham
fWdaZZaaYtham khach
hVaaZaaaYtham quan
hWXhZZaVathan
XZdgXYaYdthan $
afXbcZZbVthan @asking
iVViYaabWthan @times and dates
ZaWgaaabYthan last
baegVZYYathang
bSkjbcXaOthang $
fQbfSWeaithang .
WjZYZZbbXthang bai
kWZXYYZeathang chau
ZeXXZZaZgthang chua
hbbWXYZbbthang co
WhZcZabbWthang con
afXXYZhaXthang cu
XZYhYabbYthang cuoi
WWXieaabYthang dau
XlYXcaabVthang do
WeYYhZabXthang hai
WiZYaabbYthang keo
gXZZYabbYthang lon
YhZYZabbYthang luong
cjWUWZbadthang minh
aaWiaaXaXthang nao
gdchVaUZVthang nay
YYYZaaabhthang nhac
eaceYYZaUthang ni
iUXYcabbYthang phu
YZegYYXZcthang roi
TTYXVZddtthang sau
gVeYYcaaXthang tam
fcYXYeaaWthang teo
heaYYaaaVthang ti
XYXhZaaacthang toi
XXdZaaYbfthang tra
SdfcecbYSthang truoc
WhYYXeaeXthang ut
UZXVrZYZcthanh
TWZZmYabcthanh #
NQabzZccUthanh $
YYZbgYabYthanh @gifts and occasions
YYZahZZbZthanh @giving money
YZaahZaaXthanh @meals and snacks
ZaZagZaZXthanh @times and dates
YZZagZZbZthanh chi
jXZaWZbbYthanh hoa
YfZYWZabethanh long
XmaZVZbbWthanh ly
YYaahZaZYthanh tien
jibXQfZaSthanh toan
cdXWWWXclthank
eeYXWXXcfthank you
ecVXWaXffthanks
ebVXYbXfbthanks .
ibXYbWYhTthao
gbZaXZaaXthao $
jWZdXZZaXthap
gXaaZaabYthap huong
SSZVhkVkcthat
WZeWiiXYSthat $
TTVVciXjithat .
fVcTbZVfethat @asking
WXZZbeZYgthat @buying
YZZaaYbZhthat @clothes and shoes
ZaZaaiZXXthat @deleting
aXYZggZZXthat @meals and snacks
XXZZbYaZithat @shops and brands
YZZZfdaZYthat coffee
YYfYZXbhXthat i
XYYefYYhXthat in
WhaaZaaaYthat nghiep
XYYYedYkVthat one
YYabhYbZYthat ra
XYaaXZbbithat shop
ZZaahYaZXthat should
ZZaagZZZYthat to
fUWWdcWdfthat was
dZUUadadfthat*
cZUUadaeethats
jcaaXYbaUthats $
YYYZYfdeWthats not
XgYgVXZZdthau
XfaZZaaaZthau @giving money
XVZgYZaaethau con
baXZgaWYethay
cVaZcZaadthay #
UkYZlXZaRthay $
cXYgXgZZWthay .
hXaZYabbXthay binh
gXaaYabaYthay bo
iWbbXZbbWthay bong
iXabXZabWthay cai
hXaZYaabZthay day
SUbbmXaYethay doi
iWabXaabXthay khoa
iXaaXabaXthay lop
iXcXVfZYZthay nhot
bfXcaXZYathay pin
hXabYaabYthay toc
iXabYabbWthay tu
fXeaYZZaXthay xich
aZcWgeWWcthe #
XafVdlUXathe $
WbfbTSecgthe .
YccbVbfUcthe @asking
UaddZZWbfthe @baby things
bbXcddYcTthe @buying
bcddcaVXYthe @car fuel and parts
bZbZgfVWYthe @clothes and shoes
VfWYcdcYbthe @correcting
YfXXfeXdUthe @cosmetics and hair
ZdacefXYTthe @drinks
XgVWdYceZthe @electronics
gbXYacYZbthe @feelings and greetings
icYZXcZZXthe @friends and flatmates
ZceXZceYVthe @giving money
ZaWagdWdYthe @groceries
bZdaTdeXathe @health and units
VgbcXbVbdthe @insurance taxes and fees
hVZccYZaXthe @loans and debts
WfZWgfWaYthe @meals and snacks
gUWdZbcYbthe @refunds and paybacks
bZZdfZWYZthe @selling and takings
ecYebaZYUthe @shops and brands
UfYdgfYXUthe @sports
VfYXaZdXhthe @subscriptions
aZZaffVVcthe @transport
abaZgYaWZthe @travel
ZReWedZXgthe @wages and income
gcVVXeXZethe @weather and sport results
gcaaUYaaathe a
YZZZhZacYthe amount
XdXYbXeXhthe app
ZbbcVXYdethe baby
ThZZWaYdgthe bank
YfZZYZabathe bbq
ZYYcZZXZithe best
bgZZXaeaUthe bet
kYYYVZcdXthe bill
YYZZaaaZhthe cake
XgZaZZbbZthe candles
haYXbXYadthe cao
eacccUYZathe car
aaYXaahaYthe categories
gZbbXZaaYthe chain
WgZcZZaaYthe chair
bfbbWZaaXthe change
fXZaZZabathe charity
bXZZgcZaXthe chemist
gXaaZbaaXthe cinema
eUbYabZacthe cleaner
XhYaYZYZethe co
ZXYYehZZXthe coffee
XgYZYdaaZthe company
XffYXYYabthe council
ZbZZYbiZXthe currency
XeXhZYabYthe damage
YZXXiZfZXthe date
ZebZbccZSthe dentist
bbYYbXZZfthe deposit
jXaaXaabWthe dien
YdXYZagbYthe difference
fWXZadZabthe doctor
ZXdgYZaaYthe duplex
WYXciiZXUthe end
XZZadgaZYthe entry
ZaYXaaXaithe exchange
fXaaZaabYthe farm
WdZahYaaXthe flowers
hVecWbZZXthe food
agaZYYaZYthe gate
hVaaYaaaYthe gig
gWabZZbbYthe girl
gXaaYZaaZthe girls
fWaaYZaabthe grandson
WYbZiabbYthe groceries
iZZaXZabXthe guy
fXYdZZaaXthe hall
gWaaYbaaZthe hospital
dRYdaaYZithe house
YYYYfYiZYthe jars
eXXcXYZagthe job
eccdXVXZbthe kids
agZaXZbbXthe lady
XaaaXacZgthe language
XUhbegTaXthe last
ZYgXYhcZWthe list
agYaXZdaWthe little
hVZcZZaaZthe loan
fZaaXaaZZthe locks
XfaaZaabZthe logo
gaaZYYabYthe machine
WXaagZbbZthe meal
aUfXafYZcthe money
dfeXZbYaTthe month
aZVjaaabXthe most
XXZfXXqYTthe nao
XgZZYaaacthe neighbours
gVfaXaaaXthe nho
XZaZibZZYthe note
ZZZaYZZYhthe notifications
YYXfdZYabthe numbers
eeYacaYaTthe old
WZecfcXYYthe one
XgaaYabbYthe open
YbYYfdYYbthe other
agZaYZaaYthe pair
aVXeXZaajthe party
hXabYYabZthe phi
hXZaXZaabthe plate
cVfYcWXdcthe plumber
fYZZXagZXthe pound
YbdYXXaahthe pram
gXZaZZadWthe price
XWaaVaacmthe prize
eeXfZYaaVthe pub
ZYZafaabZthe pump
gZXeYaYbXthe quarter
fXaaYdaaXthe quilt
WgZZXdbbXthe rain
ZaYhaaYbXthe red
YcfVfcXZXthe rent
ZYgYdYZbYthe salary
WdXYWffZbthe same
WfaaaaaaYthe savings
YgYdeXZaVthe school
fXZZXZbZdthe screen
VdXbadZZcthe second
ebXfXabaVthe shop
gYYaZZbbYthe shopping
XfdYZZZbYthe show
iZZZYbaaXthe store
dfZZZabaUthe street
iWYaYabbXthe supermarket
gXaZYabbZthe tap
YagZdZZaXthe tax
ZebWfeYYUthe taxi
fWadZZaaYthe team
gYZaeXabXthe tenant
ZWZaYaaaithe test
ZdYZgXaaWthe till
bXYZibZaYthe tip
YZbZfYabYthe tips
jWYfUZcbXthe total
WgZZcZaaYthe twins
iZdaVYaaYthe tyres
iYaaYZaaXthe viettel
WfYcZaabZthe village
baaaXYaZfthe washing
aaXXbaYaithe weather
hZbZVXZadthe weekend
YZdYYfZaZthe wreath
hYUjYYZaWthe year
abcYfZYZXthe zoo
cfYYgXZaVthem
bfXYcdYZXthem #
djWUhVXcXthem $
cYeTafUcdthem .
fXaaXabbYthem @car fuel and parts
iWYaXcZbZthem @deleting
gYabWZbbZthem @drinks
aZbaYZYZhthem @family
iaYYWWfaXthem @giving money
VjYaWYgbYthem @receiving money
WhYZXZeaathem @wages and income
XbZaZYaafthem a
XXZaZgaYethem back
hXabXZbaZthem bia
nXYYYWeaWthem chi
afZaXZabYthem cho
YWYggZaaXthem co
WjXdXadaVthem duoc
oXXaVXbaYthem giao
hkUYSciYTthem khoan
fVZZcaabYthem ly
WfaaZaaaZthem quan
gWZacaaaXthem sua
UmXZVYhZYthem thu
UhaZdZaaZthem tien
fWZZeZaaXthem toan
bXbZbYYYgthem vo
fYZZZZeaYtheme
dTXYcXZiethen
cWaZXZbafthen $
WXYYfYYibthen .
ZbUhaXhWYtheo
iXZZXYdaYtheo $
caYgYYeaWtheo @times and dates
ZYYfaZdaXtheo tuan
ZYXkZZcaXtheo tung
dYZZYYaaftheo*
gWYZXaabethep
cUeUafeUdther*
gYYZbYYadtherapy
hZZaZZaaXtherapy $
aTfUYgfVethere
hcZbYYZaXthere $
YbdVXeZXgthere .
cVcYcaaZcthere @asking
cYbZWhZaXthere @times and dates
YaXZZYlaZthere a
fXabZYabYthere and
hXZbYZabYthere are
XZZZYZabithere too
aaXaYhZbYthere twice
fXYZeYabYthermometer
aWYYYZfZhthes*
gYZaYaabYtheu
UeYZedWWfthey
aagZYZZbYthey .
WhaaZZbbYthey @buying
agWYdaYZZthey @giving money
jVabYYbbXthey @insurance taxes and fees
deaYbbZZUthey @receiving money
XfZZceaZVthey @refunds and paybacks
XUaaYZbbkthey @selling and takings
VjZZXeaaWthey @wages and income
dWaZYZaagthey @weather and sport results
VbYYXfaYithey @wishing and planning
jVabYYbbXthey charged
TgZaebabWthey gave
gYabYZbaYthey got
dWaZYZaagthey lost
bYaZgYabYthey only
ViZaYcabXthey paid
XfaaYYbbathey returned
aXZaYZbbgthey said
XUaaYZbbkthey sold
XYaaYYbaithey want
UcWadcXecthey*
YhciWXYZVthg
XgeZYZZbXthg #
WgZfYZZaXthg nay
aaYUWWnYgthi
YhXYYaYaethi #
YZaaZafbXthi app
aaZZYZhZZthi bam
jWabZaZbWthi bang
hXaaaZZbXthi chung
ZaZZYaiaWthi co
XaZWaaZbithi con
hXaaZaaaXthi dau
YbZZaaYagthi duoc
ZYXZZYnaXthi ghi
ZaYZZZjaYthi go
gYaZXaabYthi la
hXaaZaZaXthi lai
YZaZaaiaXthi lam
VXhVXZdahthi sao
XeZZYaYbfthi thi
XXZbXZbbithic*
YZVbiYbWethie*
kXZYXaaaYthien $
aXaagZabYthiep
bXaafZabXthiep #
UgVejWdYUthiet
XkZYXaZbZthiet ke
YXXckXeZXthiet yeu
XWXZgccWgthieu
UbXYheYZcthieu #
YWZXfXYakthieu $
XZbajZaaXthieu so
eYfXXZZabthieu tien
WiZZXdaaXthin
XZeVabgXbthin*
iceYWXYZXthing $
WedcgXVdWthing @asking
YYYZiaaaZthing was
ZWiVaWlXWthings
YYgXYYgZbthings .
XZhYZYgaXthings @asking
ZZZaaZgaYthings from
YYhYZYeaYthings i
cYYZcaWZgthink
YZaaZaYagthink $
cZZZXZZbfthink .
VXZaXYYelthinking
WYabYYaZkthinking about
fbYYXYZZethir*
fbYYYYZZfthird
YZdeUYceYthis
VWUUXcjmcthis .
icYYYbZZYthis afternoon
YZYYaZhYdthis app
aZXYbbhaYthis for
gdefQcTYZthis month
edZXVcYZfthis morning
aYbhaZYaYthis summer
XYfgZZYaXthis term
aaYYaZhaYthis thing
bWXbgcYYcthis time
ZaYYZaaagthis to
ZaYZaZaagthis too
bddbabUWbthis week
XYdhZaZaXthis winter
YZZZZZaahthis with
ZZZYaagaZthis work
aaZYZaiZYthis works
XZhjYYWZZthis year
fUacXcYZethit
jTdYXeaaWthit $
hYZYZabbXthit .
fYaaZZbaYthit ba
hYbaYYbaXthit bo
bUaZYabbgthit heo
XeXagYbZXthiết
aUYbeaZXgthiếu
gaWZcYWXgtho
cZaaVZaaftho #
kbZZVZabWtho $
hVZYXeZYctho .
gYdZbYZZXtho phu
fVZZYZabetho sua
cbYVWYchcthoa*
gReaWYZahthoai $
hWaafZZaVthoai .
UXaaZaaajthoai con
VjabaZZbXthoai cu
YYYZZZYoYthoat
XSUWkaUrbthoi
gYbbXYbaZthoi #
UWaarYbYVthoi $
aZUYfXVjcthoi .
YYaahZacXthoi @correcting
YZZaYeZhXthoi @deleting
WZZZcXYjbthoi @family
WbaZaYZgathoi @feelings and greetings
ZZaaZaafYthoi @household things
baZZcZZgWthoi @times and dates
XXZaXcakYthoi bo
ZaaZYZZiZthoi chi
XYZZeYZhYthoi co
WXZZeXZjZthoi con
WXaafYZkWthoi de
feaaXYaYYthoi du
ZZabWgZcYthoi dung
YYaadYZhXthoi em
YYaZXWZjethoi khoi
ZaZaXYXhcthoi khong
fYZZZYZeXthoi ko
VXZZdXZicthoi nha
YXZZXZaicthoi nhe
kZabWZbYWthoi noi
WYbaiYbZYthoi sua
ZYaaXYajXthoi thoi
ZZaaYhZbXthoi xoa
bYThbZbVfthon*
aZThcZaVfthong
gXaZXdabYthong gia
XYWnXafZXthong ke
cWeXagWdWthos*
cVfXbfWdWthose
cXYZaXZfdthou*
ZZZZZZZjYthoát
didWeWXZUthre*
lVZaXZaaYthread
fXaaYaaaZthread $
dicYdWYZUthree
ZfYZdaaaXthree @times and dates
ZagaYZZaathree things
WgZZeZabYthrew
gcZaXYaaYthri*
fXaaYZabathrift
fWaaZaaaYthrifted
bdZeYhWVXthro*
gYaaYZaaZthroat
bgZZZZabXthrough $
ZZYgeYZaXthrough on
YhZZZZabZthrough the
cXZZYjaZYthrow
YZZZZgaaathrow out
fcaZWZaaYthru $
XgZaZZaaZthru .
XddfcaYWUthu
cVfVacWcdthu #
fiXVbdWZXthu $
bVdbiZZXYthu .
hXYYcYaaZthu am
aZXfaaadXthu bao
XVgnWYaaVthu chi
XgZZeYZZZthu chu
UfefXaZbVthu duoc
hZccYWYaZthu hai
WhZZcZabYthu hom
VjZYZaabZthu lao
XkZYXZabWthu luong
ZXZbZZZZhthu may
YZYfZaaabthu nam
bZhWaaXbZthu nao
VheeeVcWSthu nhap
WkaZYaaaXthu no
fXhXXZabYthu phi
WfaZZeaZYthu quy
WWcgYdZbYthu thang
UoZYWYZbcthu tien
bUggcXXaXthu tu
aYYYhabaXthu vay
XgYfWaabWthu ve
XZYgZZdbYthu voi
jWaaYZbaYthu y
ecUafeWWZthua
XfYYWZabhthua #
bbXXgeaYUthua $
XbZZegYYYthua .
hWaZYeZaXthua bai
lWbaXbaZWthua do
fecYWYZaXthua*
egXYXZabYthuat
cfYZYZaaZthuat $
XfZaZaabathuat .
XfZZZaaaZthuat duoc
cYZZhUWdcthuc
XgZZcZaaYthuc @tools and materials
hXdXdYYZYthuc an
XZaaiYbYZthuc ra
YfZZdZaaYthuc tap
efbYbdXZSthue
XjXZcYbbVthue #
gXeYZaaaYthue cau
UYbZjabbXthue con
WiZbYZbbYthue dong
hVaaZabbYthue ghe
gVaaZaabYthue mau
edfXWYZbXthue may
hVabYZaaZthue mon
iUabXabbZthue nguoi
dhXbaXaZWthue nha
beXfWeZaVthue phong
mTYaYYabathue thu
TmabYZbbXthue tra
gXaYZaabXthue tro
XgYaYeZaZthue vay
egXeWXaaWthue xe
UaVWgVXndthui
XeZZgYYfWthui .
gZYXaXcWethun*
hYYYbYcWdthung
fTaacZaabthung #
iWaaYZbaYthung $
iYbZYYbZYthung cong
aYXXaXcYlthuoc #
ZfaaZZbaXthuoc bo
hXZaYabbXthuoc cam
YVgafXabYthuoc cua
iWZaZabaXthuoc da
gXZaZaaaXthuoc dau
XXdagaabXthuoc epo
hXZaXYbbcthuoc ho
gYZZZabbXthuoc huyet
gUYYVgZZfthuoc la
ZaXfbabbXthuoc men
iXaZaZbaWthuoc nam
iXZaYabbWthuoc nho
gWeZZZZaXthuoc nhuom
iWaaYZaaYthuoc tay
hXbZXabbXthuoc tru
YhXcaYXYfthuong
ZgZaYdaZWthuong #
ZfYcXWYYithuong $
VidZYaaaXthuong .
XhaaYaaaYthuong chuyen
WlZYYabbWthuong cuoi
XiacXZabYthuong doanh
WibaYaabWthuong du
XXaZZZaZkthuong ghe
WiaaYabbYthuong le
WjYZZabbXthuong nong
TiZXgZbbWthuong quy
XhaaXaaaXthuong them
XcaUjaXXfthur*
aeWXfYYZcthurs
XabVhaXYethursday
YYaZhZbaZthursday .
fWZaZfYZYthuy*
fgdbWaYaSthuê
hYbXaZXXethuốc
RTZblaaafthành
aZefVXZZctháng
acXbfVaaathêm
VVaZXajYgthì
XgaaZbabXthìn
YUVXibVoXthôi
ccZWdXXZgthông
XfZYZaabathù
gaZZaXcYZthùng
jWZZXcaaXthú
bdZYWZZYgthương
WgXbbYYZdthưởng
gbYaZZaaXthảo
SZYYUebbnthấy
XXZddXZZhthật
agXVaZZZethắng
dfVUacYbbthằng
hbWZXbbYbthẻ
XXddWWjXcthế
eTacYbZZcthịt
aYXiYaeZXthống
XcZZZZZZhthời
YZaaYZaZithở
WXYdiYdZYthụ
cYdUbbWbdthứ
VfaZgcaYWthừa
fXeeVdXXYthử
XbYdgXZdVthực
daUbVaVhfti
ZaYgZZabXti le
YhaaYZaaYtia
gaYgXYZaXtich
gZaWbbXYctick*
iXYWbdYYcticket
lUYZZcaaYticket $
hXabZabbVtickets #
gcYZcWaaYtickets $
iWaaXabbYtickets for
jVaaZZaaYtie
gXaaZZaaZtie $
acceTZVYhtiem
hVaaZabbYtiem #
hWaaZZabYtiem $
SVaaWaabotiem do
VhYfYZZbXtien #
dlXcZaYZRtien $
UUfcZadbdtien .
hXbYVeZZatien @alcohol and going out
XaYaafgYWtien @asking
dWYXaXZfetien @baby things
gbYZVbZabtien @bills phone and internet
gbabTebaTtien @buying
gYbaVbbZYtien @clothes and shoes
dWdaeVYZctien @cosmetics and hair
bdfUYaZZbtien @drinks
XdaiYXZZZtien @games music and films
iZWXacZZatien @gifts and occasions
bdZdcaaXUtien @giving money
eUYYXeaagtien @insurance taxes and fees
cdXXVdZZftien @meals and snacks
gYecWZZaWtien @medicine and doctors
cXXgbYcaYtien @places
dVZXeegYVtien @savings and investments
dcbcbbWYVtien @school and books
YeWaeedYTtien @times and dates
WfZgYYbbYtien @wages and income
XlYYbZZbXtien @work done for others
beYhXTZYctien an
hVYZXZabftien ba
VgeVfWhYUtien ban
fcZZWcaaXtien bot
hdWWVdZYdtien ca
gVheZbbXRtien cho
SjZZbddXXtien coc
afYYeVZZbtien com
VfXbeeZYYtien da
YfZcgWZZWtien dau
VgYjXXZbXtien day
VhXfcXeYWtien di
WgZaZaabatien dich
VZcUdZddbtien do
VeYYfYZfXtien dung
WbfYYgZaYtien ga
eWdfVVYZetien gas
XgZaZaabZtien giao
gbYZZZbbXtien giu
fXZaYZaadtien goi
VcVdidXZXtien gui
cgXcYYZaXtien hang
jWZZZaaaXtien hoi
ZYgZZcZaZtien hom
XXaXfggXXtien hui
WgaZYaaaatien huu
hcZaXXaaXtien karaoke
jWZbYZaaYtien khach
gWaZaZabZtien ky
TlYhSfZYWtien lai
VndYWZZaXtien lam
gYZbZYabYtien loi
cjcZUcZbTtien mat
VfbaZYgaXtien may
UffbXXbYbtien minh
bndYTXabUtien mua
VlXcVeZaWtien mung
fZeVddYZVtien net
hTbcdXaWbtien nha
ZZWibYaaYtien nhat
aaZYadXXgtien nuoc
ZZhWZabbYtien phan
agZaYYbbXtien pho
hbXXgWZaWtien phong
VhZdYZaaYtien phu
hcYYXYaaZtien qua
gWaZYZdbYtien quan
YZXgZdaaYtien r
faZZYZaaZtien rac
TcYfbeYXbtien roi
fVYZfYYabtien sach
YdaXhZZaXtien san
dgXfYXYZWtien sua
YfWYcZZZdtien taxi
YZaZXZeYgtien te
WiaZYaaaZtien thai
TibXeaabVtien thang
faZYaXeaWtien the
WiZdXaZaYtien thiet
aZXgcZZbXtien thit
aYXbfeYZXtien thu
VhZfXZbaYtien thuc
XegbacXZVtien thue
WfXgdbZYUtien thuong
UhYZYZaaetien tien
UfYZgfYZXtien tip
WgZaYcaaZtien tour
XfgXYVXZftien tra
gYZZZXZZftien tro
aZgZaaZaWtien tuan
hWYfYcZZXtien tui
fXYZYffYWtien vang
WYccYZZZgtien vat
dWWgZcYabtien vay
dgbZUWZadtien ve
fWdcdXYaXtien vien
ddfeVYYZVtien vo
YZaZYiaaYtien xoa
dcVVaVgXhtien*
ccVVaWgXhtieng
fgZabaYbQtieng $
XXXYcabZjtieng .
dYYYWXiYftieng anh
VbaagbaaXtieng ruoi
ZZaaZaXagtieng viet
fadXUWdXftiep
gWeZYYaaYtiep @people and firms that pay
gWeZYYaaYtiep khach
cdeZfVWVbtiet
efVdhXYXVtiet kiem
bUfiVeXXatieu
jPTbVjZagtieu $
jVfcVVbXbtieu .
YbUkbaabVtieu bao
YaWhaaabXtieu cho
gZZeXaZZXtieu co
YXaZZZaahtieu de
XanVaaZbWtieu gi
hZaZXYZaatieu go
YajXZXabXtieu hom
XZYhaaabXtieu khoang
XZajaZbbVtieu may
ZbWiZaYbZtieu nhieu
YZfYaaZbZtieu nhung
XXWjWZaYhtieu qua
VbdgZXabYtieu thang
ZYgcaZZaXtieu tu
cgXYYZbbXtieu vat
fWYYaYZZgtigh*
bYYYYZZahtight
gXaacZaaXtights
WgaaZZaaZtiki
ZgYZdYZaXtikt*
ZgYZeYZaXtiktok
YgUfVbXcctil
XYYcZZZaitil #
bgZZZZaaYtile*
cgZZZZaaYtiles
WhYZXYbbdtill $
YXXZZfaagtill friday
ZXgcZZaaXtill now
ZYXdYaZbftill payday
ZYpVWZaWbtim
aZhaZZZbYtim ho
YYobXWZZYtim khoan
ZZgZZYabZtim may
fWYdcYZaYtimb*
ZbeUZXYfetime
geZZYYaaXtime $
XXVcbWaietime .
fZcYZYWXgtime @asking
dafYZZZaXtime @times and dates
gadaaZXZWtime i
dYcZVeWYftime*
cYeaVeXYdtimes
gYaaZZabYtimes $
aaXfbaZbYtimes did
ccYZgYZZYtims
bacZUbhUctin
iWZZXiYZWtin $
bdfYWYXYdtin .
YXXYaZjbbtin nhan
XfYZXZYYjting
YfYZYYYYiting ting
WZUhddZaatinh
dfZYXfZYUtinh $
YZYYYhYeZtinh .
fYZYhZXXctinh bang
gYaZbaZaXtinh dau
WXZhWZbaftinh gium
ZZYlZZYZWtinh hinh
XZafZaaaatinh ho
bbZaYhYXZtinh khoan
YYZgYXbgXtinh lai
UWbZXZbantinh mua
ZZZZdagaWtinh ngay
ZaaZZhaYZtinh nua
eXYfeXZZWtinh ra
XXaahZbbZtinh them
WfYgXbdYXtinh tien
YaZhZaZZYtinh tong
YaZZlaYYYtinh vao
gaaaYZabXtins
feZYfZaWUtip
gTXYfcYZbtip .
hWZZZZbbZtip for
XhdZYYabYtip from
ajZZWZZaYtip jar
iUbaZZabYtip of
bfdXbXYZatipp*
ZfdXaXZZatipped
YiaaYaaaWtipped $
XfeYZaabXtipped me
gXaaYZbbZtipped the
UicfdWaUYtips
UrYZWYbbWtips $
UleZVaZYbtips .
YiZZYabbXtips tonight
heZZXZaaWtire
gWXXWYYditire*
aXYYXZZejtired
XYZZZZbahtired today
iYaaYZaaXtires
gYZeYZZaXtith*
gYaaZaaaYtithe
gYaaZaaaYtithe $
eYfZWeYZXtiu
cWefUdZXbtiêu
fXbZWYcYdtiếp
bYaZfZaaYtiếu
YcZdVZYZhtiệm
UhXiXeZYWtk
YZZYZZZZjtks
YZYYZaZajtmrw
dXYYfVcYeto
VXdciVWWhto #
bYWXqWYZato $
YfVgUWafbto .
caYbUWefYto @asking
YWYZeXZZjto @buying
jbXYXXgWato @deleting
kTadbYYZato @family
dfYYeYZYXto @feelings and greetings
bWWbbXWdkto @giving money
YfZZXYZZfto @health and units
hWZZceZaVto @meals and snacks
fYabYaabYto @people one pays
jVfXVXZadto @places
hSbXYZcaeto @receiving money
gXYZXaZZeto @savings and investments
WXfikUYVXto @times and dates
YZZZfZXZeto @tools and materials
bUWcZZWdjto @wages and income
fYZdYZZbYto @work done for others
diYZUYhaTto a
gXXWWYjdYto add
gWeZYZaaYto anna
YYZZYaYajto answer
ZZaZaaYgZto ask
YVZZcYaajto be
gZaaXZaaYto bun
ZXZaXYaakto buy
YaZZcZfYbto change
gXaaYaaaYto dad
YZXjYaaaZto date
ZaZZaZgZYto delete
fYdXXZeYYto do
YZaaXaZahto dollars
XYaaYZaaito earn
ZaZZaZWaito excel
hXYbYZZaato get
ZXVYbgbXhto go
fZaadYZZXto her
XYcZkYZaWto last
YZaZXZdagto len
iXZaYaaaYto linh
jaYaYYaYYto log
XhaZZaabXto loi
gYdZYaZaYto mama
SmXbaXYeato me
gYaaWZaYeto mi
fWZaXZaadto mum
iZbaQWXdfto my
YaZahaZaYto necessities
aZhWZZZbZto nhat
hXbbXbaZXto ong
bVXcWaXdjto pay
eWZadfZaVto pho
YZaaiaZaYto play
YZXYaZgYeto put
hYaaXaZaYto replace
dgZaWaaaWto roi
YaZYabaZgto save
gYabYaaaXto savings
YYYXecfdVto say
cadZVafYXto see
WZZYaabahto spend
YZaZgZaYbto that
hdYYaXWabto the
XYXdYZeYito this
ZaaaZZgYYto type
gcaZWZabWto ve
YZXYcaiYbto write
YaYYYZggYto you
abYZXYaahtoa
dfbXQeXWftoan
VZZaYYZbmtoan #
deYZXfaaUtoan $
gTXdZZYZftoan .
ZZgYaZaaZtoan bo
ViabXZbbYtoan lai
efaaUZbaXtoan not
VhZZYebZYtoan tien
aWZZZZaahtoan*
bWZZZZaagtoang
gXaadZZaXtoast
iecWWaXXatoc
fWYZYZaaetoc #
mQfZabaYUtoc $
SkaaZaaaZtoc cho
kWaaXZabXtoc do
jXbbXZaZXtoc moi
dfaYZaUWetoda*
dfYYaaUXftoday
dmWXUXccWtoday $
fdaaaXUXetoday .
YXaaZfbbYtoday delete
fcWXXdabatoday i
WgZZZcaZatoday my
jWZZZZbbVtoday paid
iWhXWcZZVtodays
gVZZXZYagtoei*
hUZZXZYagtoeic
iXaaYaaaYtofu
dbUgXYdcWtoge*
daVgXXddWtogether
faXdYYeZXtogether .
UieVVXfYdtoi #
gdeVbVWXdtoi $
YZYUdeUdgtoi .
kUdYXYfaWtoi @buying
UgZdXaaactoi @family
ZWZYeXcYgtoi @groceries
eVccYbaYatoi @loans and debts
XcafVZYaetoi @times and dates
YXcXYWeaitoi @wishing and planning
WjaaYaabXtoi ban
XXYeZaZagtoi cuoi
dUbbXdZYdtoi da
fYcZYZaaZtoi danh
aXgYcaWbatoi ghi
XYfkaaXZTtoi gio
XXZZaZaaktoi luc
kVdaYZZbVtoi mua
SicdWXXYgtoi nay
jdfXbbWYQtoi qua
WkWeVaacXtoi thang
YgccWYZaYtoi thu
iWYcYeZZWtoi tra
iXaYZaabYtoi vs
hXZaZZabYtoi vua
iZYZcbZYWtoil*
iZYZcbZZWtoilet
gaYZdbZZWtoilet paper
WcYbXYZZjtold
haZZZdZZWtoll
gbaaYZaaXtoll $
fXZZYeaaXtoll*
fXZZYeaaXtolls
gXaaZZaaYtolls $
fcWdVYYXgtom
lYZXWXaZdtom $
YgZaZZZabtom .
cXZYXYdZhtom @asking
YgYbYaZabtom @giving money
gWaaZZaaZtom back
gYaaZaaaYtomato
VWXXZZYhmtomo*
VWXXZZYhmtomorrow
WYaaZaaahtomorrow $
WZYYaZZZmtomorrow .
bZZZagZZXtoms
lVXoWcXaPton
pUbZXZbbTton $
XYYiaaabXton bao
YZZgaZaaZton het
WaYiaabbXton may
ZZYhZaXaZton nhat
YaagZabaXton nhieu
gXaabZaaYtoner
faQqdWZXVtong
cgZVhYZaUtong $
XZYiYZWXhtong .
aZXgaaabXtong bao
XZWoYaYaXtong chi
lTYebZZaUtong cong
jYaYZaZaYtong do
YZZgaaZbYtong hop
XYYnYaZZXtong ket
WZaZjaaZZtong la
ZXYjaaYbYtong may
WdVnXaXbXtong thu
lWWkTZYcWtong tien
WiWXZXZZitoni*
WjWXZXZZitonight
YjYZYabbWtonight $
WfXYaYZZitonight .
ZWYWcZcbgtoo
YgZaYZabZtoo $
aWfXXZgXdtoo .
bXWaiXXZftoo @asking
WZaZYZabitoo expensive
YZZZjZaaXtoo many
cXWbdYXZhtoo much
cjcWbaXWYtook
WfZZXZaZftook #
clWYcYaaTtook $
XfZaZabbYtook all
fXaaYaaaZtook it
fZaaZYaaYtook my
jVZaZZbaYtook out
gZXYcaYYctool*
gaXYbaYYctools
gYZaYZbbYtools $
geXXWcYYctoot*
ibbgTYXXZtop
WfXhXZYZbtop #
nUZZYabaWtop @repairs and services
oUZZXabaWtop up
hYcZXaabXtopped
hYcZXaabXtopped up
cXZZfcZZYtorc*
cYZZfcZYYtorch
fXYYeYZYdtorq*
eYZZYZZZftorque
acWeXYXZitot
dZPncabXWtota*
eaPnbaaXVtotal
hZZgVZZaWtotal $
eWWlaZXaWtotal for
YcYhYaZbYtotal from
ZZYfZbaaZtotal since
ZYYhaaZaZtotal this
WXWgcZcZdtotals
ZZYgZaabYtotals for
XhZeYhXXTtour
VhZaYeaaXtour #
cgZZbYZZWtour*
bhZZYYaaYtournament
bgZZYZaaYtournament $
efZdXYZaVtowa*
XfdZZZabYtoward
gdXeXYZaWtowards
hcZaXYaaWtowe*
jWaaYZaaXtowels
hXaaYZaaYtowels $
fZbXdcYXYtoys
ddYXVeYZetoán
hYXZbYcYZtr
gYabYaabWtr @buying
gYabYaabWtr @selling and takings
iYbaVabbWtr giam
gXabYbabWtr sale
dgbUadXWatra
ZddZdZZaVtra #
anWVaXYYdtra $
aacTajWWdtra .
hXZZZZZZctra anh
iYXZcYdaWtra bang
jXZaYZZbXtra bot
iUeWXYZadtra chi
hcYZXZacWtra cho
fVZaXYaaftra chu
YWYZiYZZftra co
gaabYXZaZtra coc
YjZZWYaZbtra con
dfdXbYZaVtra cong
fXcaZZaaZtra dai
bWYagcaaXtra dau
fUcbbXdYZtra gop
YgZaWgZYYtra hang
eUXbXdYagtra het
WgZaZdaYZtra khach
feYbcdYYStra lai
XiZaYabbXtra luon
mYcYSXabbtra luong
ZXiZaZaaYtra may
TfXXdXaahtra minh
gWYeZZZbXtra ngan
fjfXaXaXQtra no
biYZWYYYetra not
gXYZYZeaYtra phi
WcZaXlaYXtra roi
cZebecYZRtra sua
iXYYZdZbXtra thang
UbaahZbbXtra them
iWccXZZZYtra tho
aheZSZabZtra tien
cfYaXZZbYtra trc
gbYZfYYaVtra truoc
YXZaYkaaYtra xoa
iVZZWYfYdtrac*
jWZZXYfaXtrack
hdZZbXZYXtrad*
fWYYYZZZitraf*
eWYYZZZZitraffic
XYZZabaagtraffic for
gbYXaXYYdtrai $
hXaaZabbXtrai @groceries
ViaYaabbYtrai bieu
UjaaZaabXtrai cho
WbZZZaaaftrai gui
WhaaYZbbYtrai li
VhaaYcaaYtrai moi
ZgaZYaaaYtrai phieu
XkaaZZabVtrai tra
VhaaZaaaYtrai ut
dcUZdcXXctrai*
gXaaZZabYtrailer
hWaZZabbXtrain cost
YXaaZaabgtrain is
XXaaZabagtrain leaves
gaZZXZZaatrain to
fXaadZaZXtrainers
cfZaXZabWtraining
adXfZZabXtrains
ebbhZYVVatram
diZYXYaaWtram $
bVXjXYZYhtram .
YZZhYbaaYtram tien
hXaaZYaaYtram xa
hVZZXZabbtran $
dehWcWXUctran*
eUZadZaabtrang #
hcYaWaabVtrang $
bVcYYZXaktrang .
YZpYZXYYXtransactions
ZZmZZYYYYtransactions .
gXaaYaabXtransfer to
ejXcWZabStransferred
djYaWaabTtransferred $
ViZaaaabWtransferred me
XYYYZZZamtranslate
YhZaXaabXtranslation
iWYZfYZaXtransport
gXYZfZZZYtrap
eZZaYfZYZtras*
eZZaYfZYZtrash
bXYYhYYiWtrat
aYYYhYYiWtrat .
ahXdaXcYYtrav*
ZgXeaXcYYtravel
VhZacZZaZtravel .
gWaaZaaaZtravel insurance
cfZaWeaZWtray
cdcdWWhXVtrc
bhYaYZZaYtrc $
fhbXUVZZetre
egZaWYabWtre #
ffZZYZaaWtre $
ZdXZXYZaitre .
ZfZZaaabXtre duoc
ecdYWeYZUtrea*
hXZaYcaaWtreat
gXZaZaaaZtreats
fXaaZaaaZtreats $
XdjdSXdXatren
WTmfXYWZftren $
jUXZZWXYjtreo
gYYdebZYTtri
iYaZXZabYtri $
cgYZXbYYatria*
dfYZXcYYatrial
iXcZWYdZXtric*
hXcZXaaZYtrich
cVViaWYYhtrie*
hVYYXZaZgtriet
iXaZYabaWtriet san
WYVhcYZaetrieu
YYXhZaYbbtrieu .
aheZYYZZXtrim*
eafbTXaYctrip
gVZZYZaadtrip $
dWdYYZYaftrip .
ZffYXYaaXtrip*
ZffYXYaaXtrips
bbZgXaabWtro #
egYXWYZactro $
UlaZXaYZdtro cap
ZcWYfZVXktroi
WWaZZaaaltroi #
acXcfWWXgtroi .
cYZZZZYagtroi dat
edYXVYaZftroi mua
XXaZZaaahtroi nong
fbaaYYaaYtrol*
daXffYXWZtron
YaZcgYZWctron .
gWaaZaaaYtron @health and units
hWaaZYbaZtron bo
iWabYaabXtron goi
XcdcTbZaetrong
fcZZXZaaatrong doi
WcYaXYZZltrong tai
XZgcaZZbXtrong thang
cfYZZaZbXtrong tre
YYefaZYbWtrong tuan
WkZaXZbbYtrong tui
VYYgWXZaltrong vi
bgZaXZaaXtrousers $
hXaaYaaaYtrow*
hXaaYaaaYtrowel
gXVgkabYOtru
XZaafZabZtru #
oWaZWYaaYtru $
aZZgZaZbXtru chi
ZaZhZZZaXtru het
mUaZUfaaWtru luong
gXZZZabbZtru thang
UaZdjYZbXtru thue
WXYchdYaYtru tien
ZgXcZZbbXtru xang
agXYTfYYgtrua .
gWaaXabbZtrua com
kZgaUXZaUtrua nay
WWbaiZbbXtrua sang
XYaagaaaYtrua thanh
kVZaXZbbYtrua thu
bcaWbXXYhtruc
eXcYWZZagtruc dem
cddbaVYYbtruck
jVZaZZbaYtruck payment
WhZZYZaactrue
jYaaYZZaYtrun
iYaaYZZaYtrun chi
bfYbYeWVbtrung
iYZZWYaabtrung #
ibWYbaYZYtrung $
WVWXhgYXitrung .
XaXlZaacVtrung binh
XgfZYZZYYtrung de
WkaYZYbaYtrung lo
ZZZaZhaZZtrung roi
WfaZWYabetrung so
dgZZVWbcYtrung thu
VlaZYZcbVtrung thuong
VjbaXYbbYtrung ve
gaaaYZbbXtrung vit
fgWXbWYabtruoc $
aYbdgdbXRtruoc .
iVZZZaabZtruoc @giving money
YWhYTXYbntruoc co
jWgZWdXZUtruoc do
fbYZYZZabtruoc gio
YZhYaaabWtruoc mua
aafXaaabXtruoc thi
bgVWXeWebtruong
fdaZWYabXtruong $
agZZXZZabtruong .
WjaaYabbVtruong thuong
WiZaYZabYtruong tra
gWZZXYabctruot
gYaaYaaaXtrám
babWbXXXitrâm
XbgcVYcYatrên
fWaZZcaaZtrì
WZZbYjaZYtrùng
hXZYdZaZYtrú
SlbXbWZadtrúng
WdWicZZaWtrăm
fXaaZZbbYtrượt
faeYXcZYXtrạm
cWZaXZabgtrần
YfZZYYZeZtrận
gXabYabbYtrắng
eebZZZaaUtrẻ
ZdZZXYaagtrễ
gZaZYZabZtrị
fbXeVZaZbtrọ
fYaaZZaaYtrọn
adYXeXXYhtrời
YZbZZaYgatrở
WkYZWZgYYtrợ
fRcXaeZZdtrứng
cXWeiZbZStrừ
dfZZbYZYYts
dXkaWYaYYtu #
WbXXdYXhctu .
ZaYZYdgZYtu @asking
hWaaZabbXtu @buying
UkddXZaaVtu @family
fcaaYaZaXtu @friends and flatmates
adXZicXZVtu @giving money
abhYYZZbYtu @people and firms that pay
SaghYbYZatu @times and dates
hWXacbZZYtu @wages and income
YjYYYaZbZtu @work done for others
VfZaeYaZZtu bep
ZgYdWcZbXtu cho
XZfbYZYfYtu cong
XdeXZZYhXtu da
VVjgXYiYUtu dau
XbYYYZYZktu day
abZXYafaZtu do
aaZZZahZXtu doi
bdXYYcfZXtu dong
WiZaYaabYtu dua
YZciZaZaVtu hoi
fZeYaWYYdtu lanh
ZZciZZYaXtu luc
gXZaZabbYtu mua
XhaXZZdaXtu nam
baWhaaYaXtu ngay
iWZZZaaaZtu nguyen
ZZZYZeYZftu nhien
YZbgZaYaXtu tet
VbefXZabZtu thang
WgaeZYZaYtu tho
XYXhZfaaYtu thu
UeYZYdYaftu tra
YZWXYYgmVtu tu
fZZZZaabYtu van
fbeXXZaaXtua
YbhhTVYXetuan
lgWWXaacTtuan $
ebbhWWXYatuan .
VkZZZabbVtuan @giving money
XhZZYaaZZtuan @refunds and paybacks
WiZYaabbXtuan cho
XkZYYabaXtuan ck
YZkhXWVYatuan nay
XYXYZZaaltuan nua
UahfYVYXftuan roi
URYYYZbcttuan sau
ZhXYYZabctuan tra
bcbeWdcYStuan truoc
gXaaYZaaZtube $
aiWYeZWYctuc
ZoZaVYZaWtuc $
WccXXcZZhtues
YYYZZZbaitues #
YYeVgbWXftues*
YZeVfcWXetuesday
WddWhcXYZtuesday .
WeYYWZaaitui $
UfXbeYXZftui .
ZZhYZaZaYtui coi
YafZZcXXdtui ghi
XYdZXgYZctui nhap
aUYZfYafbtui nho
YgZaaabbWtui quan
hTXZcdYYctui xach
hWaaZZaaZtuition fee
afaaYZaaYtuned
XhaaZaaaYtuned the
ZYgeaYbdRtung
dXgbYZYaXtung @times and dates
ccWUXYgYituoi
gaabWYabXtuoi #
amaaWZZaUtuoi $
TbZYYZXaqtuoi .
XXZXZZgZhtuoi roi
gcZaXYaaXtuon*
gdZaXYaaXtuong
gWaaYaaaZtuong #
hXaaYZaaZtuong $
eaVVcUeZhturn
YYZYXYeZjturn off
ZdVcYYWbiturn*
VfXXZZYdhturned
XVYZYZbamturned #
WgaZabacWturned @repairs and services
agaaZaZaWturned into
WgaaabacWturned up
ZiWcVWjXZtuto*
gWaaYZZactutor
fXaaZaaaYtutor for
XgaaZaaaZtutored
YZZZZZkZYtutorial
WjYeYZZaXtutoring
XgaaZaaaZtutoring $
YgaZZaabYtutoring .
bgYXXYWXjtuye*
cgaZXZaaYtuyen
YZZZZaXYltuyet
iYaaYZaaYtuyp
iXaaYZaaYtuyp $
dhXWXYZZdtuấn
YXgeXWZYftuần
ZcYWXYfZgtuổi
iUZaWdZZctv
iWaaWZaadtv $
XcaWVnXXctwic*
XcbWVmXYbtwice
YddYXjYYWtwice .
YXZaZYabhtwice today
dfZZaYaaXtwin*
bgZZaYaaXtwins
jWaaYZaaYtwo $
iVZZWaZaetwo .
XfaaYaabYtwo @clothes and shoes
eWaZfYaaYtwo @drinks
XgaaZZbbZtwo @work done for others
aYaZfZabZtwo coffees
gdWaYbYaZtwo days
ZZYaaafaYtwo people
dWXYebYYfty .
YYYYZZfagty gia
ZZXkaaYbXty le
WTaZWacboty no
WmZZYabbSty thuong
VnZaXabcTty tra
YaYYYXkfWtype
ZaZYaZiZYtype .
WWeYhgYcVtype*
WXdXhgYcUtyped
YYabgZbbYtyped $
WXaamdZYWtypo
WYabjZaYYtypo $
hZYYcdZZWtyre
gXaaYZaaZtyre $
hYcYUcYYctyre*
gZcYUdYYctyres
jVabVfaaVtyres $
aeVeUWbXitài
fXaaYaaaYtét
eUcXbbWWitên
WdjXXaaZatìm
dbYgYYYZatình
YYUebebZctính
dfXbZaYYZtúi
ZaXbdWZZhtăng
gXZaYdabYtơ
hXabXaZaZtưới
faZZYZeaXtải
ccebXbZaUtất
hWYZXeZZbtầm
XdZZWaZagtầng
cUZaXYbbjtận
gYZXabXYdtập
hXabYZaZZtắm
XXXcYYfYitắt
bfbWbaXYbtặng
gadYYZaaXtế
YibZYZabWtỉnh
gYbbXZaaYtố
iZaZYZaaXtốc
iVVkYaYbUtốn
ZcYYZaZaftốt
cfYdWZabWtổ
dbTkcYaZVtổng
YWefTWXdhtới
fdZYXZZaZtờ
ZgYZbaYZbtức
WaeeaWdcVtừ
fWXVWcecetự
XXXgYYcZftỷ
bZZXcYcXgu
cfZaZZabWu #
YYZZYZYZmu .
ZZZYZZcZgu do
VVVajVabjua
YZaakZZZWua $
deccXeYYTuber
ZbZaZfaYYuber .
dcYfXZaaWuber*
cXYgZZaaYubers
YgZZZYdYZuc
iYaaYZaaYudem*
iXaaYZabYudemy
eeWZXWYfbugh
dYaaZXagZuh
ceXecXZZVui
aVYeeaabYui #
fcZZXZaaYui $
ZcYYZZZZjuk
ccWcZbXWfum
gXaaZZbbXum @buying
XfaaZZaaZuncle ray
WWeaiZfTYunde*
UYgbjbWVaunder
XdcXXXYaiunder #
VVhhVYYaeunder $
ZaeZgYWZYunder @buying
ZaZZgYZaZunder @giving money
YZcZhYYZYunder education
ZaeZhYWZYunder necessities
YZcYfdXaYunder play
YaZZYZnYXunderstand
WYWYWohaWundo
YZYYZjgVYundo .
ZbZaYkZVYundo that
YZYaYjaZZundo the
YgaaYaaaZunem*
YgaaYaaaZunemployment
hhcZaWYZSung
fdYYeYZZVung $
iZYcXYaaXung ho
ZleZVYZaWung luong
gaZcXZZaXuni
gcaZXZaaXunif*
gfYZXYZZYunio*
gfYZXYZZYunion
gYaaZZaZZunion @wishing and planning
gYaaZZaZZunion dues
jVaaYaaaYunit $
gYaaYaaaZunit*
fYaaYaaaYunits .
cfaaYZaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
gUcbZYZZdunti*
gUcaZXZZduntil
XXYaZabbhuntil my
WYYbXZZanuoc
XXYbYZZaluoc gi
ahYYYXYZfuon
WbcfdUWXguong
cWaXWabchuong $
UVeahYYYfuong .
ZfXZXYZbfuong thuoc
WdcfZWVaeup
XbcWaZZZhup #
bhXWZXZYfup $
gaaaZaaaVup a
YgaaZZbaYup and
bWYaZaaagup at
VgZZXYaaeup for
gXZaVdbbYup paying
aaghUWYZaup the
aZVeaYYZhup to
iXZaYaaaYup with
XZYZlWYXfupda*
YVZalXZYdupdate
jYaaWaaaXupdate $
YYabhZaaXupdate the
cgZaXZaaYupgr*
UhYZeZZabupst*
UiYYeZZaaupstairs
XfaaZaaaYupstairs $
YZZZZZZZlur
gVaacaaaXure
beZdSaZYeus
ehZZXYbaUus $
hXaaYZaaYusb
XcbXkXVYdusd
ZfaZZaaaYusdt .
XbZZVajXcuse
ZZYXaZiZbuse @times and dates
ZZYXaZhZbuse this
ecXXReYYhused
mWaZZZaaWused $
VhaaYdaaWused my
YXabUZbbkused to
fYaaZaaaYusual
XhcXdcZcSut
WhaaYaaaZut cho
iYaaYZaaYute
XgZZaZZaduốn
eZYdUZdWdv
XYbfZZXYfv .
fYZZZdZaZv bucks
dcbcTlYZRva
UkZZZYbbZva #
gbaZYZaaWva $
gXaaaXbbZva @bills phone and internet
geaYYXabWva @family
VYabZgbbava @gifts and occasions
cWaaYgaaYva @household things
YYbbXfbbava @meals and snacks
WXbbYgbbava @rent and housing
jWZaYYaaZva @tools and materials
fcaZZXaZZva bo
VYabZgbbava hoa
gXaaZZaaZva lop
kVZaYYaaZva luoi
VXaaagabava quat
gXaaZZaaYva sam
gaeZYXaZXva xe
dgdYYcWXXvai
fZbaYaabXvai #
gcZaXZabVvai $
ZfYdXZaaYvalentines
gaZaZZZaYvalo*
gaZaYZZaYvalorant
hUZZXZabevan $
WXcaaYabhvan @wishing and planning
VWdaYXabkvan chua
hXZaYabbXvan hire
ZgaZYabbWvan nghe
YZYZaYfYfvan tay
cZXXbdaUgvang
gYZZXZaadvang #
fcZaUZZabvang $
XYZXZbaajvang gio
fXaadYaaXvang ma
gZZaYaaaYvang*
gaZaXaaaYvanguard
aTXYkXecZvao
VWXYgYWjgvao .
ZaWhYZfYYvao @asking
WZZajYaZZvao @deleting
YYZXhZXafvao @friends and flatmates
hVfXeYYYWvao @savings and investments
XYYZjZYZevao @tools and materials
YZXffZYaZvao cai
XZYccZjXXvao dau
XZYahZaaavao giao
YaaZiZYZZvao huong
WZYdjYZZYvao khoan
XYXYjYiYXvao muc
XYZYgZXafvao nhom
jXZYXabbYvao quy
XiYbXaabZvao tai
ZZZagZZaZvao thiet
XXYZgZaaevao thu
gXaaYdZZYvape
dZgWTeYZbvat $
iVaaYabbYvat cho
haYZYZZbYvat so
XeXfaaZaYvat thang
mVWWUcYZjvay $
XVgfYXiVbvay .
TjXdXddZVvay ban
fVYcZabaZvay co
fVYhYaabXvay cong
hVZZZcYfXvay di
XfYZZZgaWvay em
UnaZZaZbVvay me
VkXYYZWagvay ngan
aaYaYgZaZvay xoa
gXZaZcaaYvbuc*
gXZaZcaaYvbucks
gWYXXZYajvcb
caXYfXZZdve #
elYXeWaaQve $
gabYVbYZcve .
eZcgWbYZVve @asking
YZaZYZbagve @drinks
ZiZdXXaZXve @feelings and greetings
kWaaXaaaXve @games music and films
gZYbcYZaXve @giving money
fZZbYZaaYve @people and firms that pay
iVacYcaaWve @places
iUaaZabbYve @selling and takings
iWbbWZbbYve @sports
bWZZgeZZWve @transport
bUaagdaaWve @travel
caaaYYZfYve @wishing and planning
jVaaZabbXve ban
aVaagZbbXve bao
YYZjYaabZve bieu
agbaYaaaWve ca
TlZZXZZaeve chai
adZYVeZacve concert
iWZZYabbYve cua
iWabYaaaYve dai
gaXXebYYave may
gUaiXZaaVve nha
YZaZYabagve nuoc
gXdZYZabYve phep
bbdaWXYZfve que
VmZZUcbbXve roi
hfWZReZZave so
fRXYcfaZcve tau
hWaaYaabXve tet
gVaaZaaaYve tham
ZhaZYaaaXve thang
iWbaWaabYve vao
gWZdYaabXve vn
fVdYdgZZTve xe
gaWXbXZZeve xem
hZdcYXYYXvege*
gXZaZabbYvegetable
fZdcZXYYYvegetables
egYZcYZZWvenm*
aiZZYZaaXvenmoed
WjZaZaaaYvenmoed me
iWYgWdYZWvenu*
iXXhXcYZWvenue
YYYdYYdZfvers*
YZZYYYeZgversion
ZZaZZZZZhversion #
ZdYYaYYYivery
ZZZYZaZZhvery @asking
ZZZYZaZZhvery much
feYZXfZYWvest
gXaaZabbYvet for
gXaaZabbXvet out
YZgZaaaaZvet visits
aaWXbdhUbvi
gWaaXaabYvi #
XWZgWYYakvi .
VfZZXfZacvi @family
VeaagXaaYvi @people one pays
fXaaYcaaYvi @religion and donations
hWZahZXbUvi co
WgZZXZZbfvi con
YYZXYZpaYvi du
hcbZXYZaYvi lam
YgbaZYaaXvi tai
baYafYZbYvi tra
jYZZYYabXvia
haZaYYabYvia he
kWfYcWYZVviec
lXZaVYabYviec $
qUYaWYbbWvien $
XgZaYYZZfvien .
XeecfWYYWvien phi
kTYZaeaZWvien*
jTYZaeaaXvieng
iVaaZYbbZvieng dam
YfVVeVgXgviet
ZcXYcZWZjviet .
UlaaYaabXviet bai
WhaaZaYbYviet kieu
gXYYXXfYfviet*
XZYZYZfYhvietnamese
iXaaYZaaXviettel
iYaaXYaaXviettel $
XXhYXYYZjview
hXcaXZZaYvinc*
ddYbUYZecvinh
ZeZYfZZaXvint*
ZeYYgYZaXvinted
fXaaZabbXviol*
gXaaZabbXviolin
YfaaYZabYvios
VibaWZbYcvip
gafYWWYZcvisa
bgiWbYYYUvisi*
UfiXeYYYWvisits
hZdXcWXYavit
ZaaafabaXvit #
iaaaWZbaWvit $
gXaaYZbbYvit lon
fXaaYabaYvit quay
iSaYbfXZavita*
hTbYaeYZZvitamin
hWZaXgabWvitamin $
gWYYddYZZvitamins
fYZZZZaabvitamins $
fWZaadaaZviếng
acYYaYfZbviết
iWdYcXZaXviệc
YcXXbZaZhviệt
VgXYYZYZlvl
WhYYYZaZfvl .
iTZdXZabavn
YYYYeXgWfvnd
YhZaYZabYvnm
jVaaXaabYvo #
jcWbaYXWZvo $
fYZWYWXeivo .
XdViXdWYdvo @asking
YYXafYddYvo @deleting
dXZafZZZZvo @savings and investments
VibaZZaaXvo ban
gXXgZZXaZvo cai
VkZYdcYaWvo cho
eXZfXXiZTvo chong
WhaaZaabXvo chuyen
XWZZeZZZivo co
XfZaZbZeXvo da
ZZXhYZgYYvo dau
gWaZbcaZXvo di
UmaaXZaaXvo dua
YZYagYdaZvo khoan
VjaZYaabYvo lon
WXhYYZabfvo mua
XZYYlYaaYvo muc
VjZZZZbbYvo phat
iUYfWaaaZvo tien
XiZZZabbXvo tra
YYZYcfXZgvo vao
gWYfVXgaXvoi
hagXXYYaWvoi #
UkXVZbdYcvoi $
TUWTbVrgfvoi .
mSYYacXZdvoi @family
dWZgdWcZWvoi @giving money
jVYcYdZZWvoi @groceries
gXdZYaZaXvoi @health and units
gXabXaaaYvoi @meals and snacks
kUZaZYabYvoi @people and firms that pay
eWWgYZadXvoi @receiving money
dWaiVXYcavoi @times and dates
fVZfXYfZWvoi @wages and income
gXaaaaaaXvoi anh
lUXdYYdZWvoi ban
gYaaZYaaZvoi bo
hXaaYaaaYvoi but
fWVgcXbaWvoi chi
hXaaaZaaXvoi co
iWacYaaaWvoi con
gXbZZaabXvoi em
hVaaZaaaZvoi khach
eZYgYZZaXvoi ky
fYeYYZYbavoi ly
gXZZZabbYvoi may
hXaaZZaaXvoi nuoc
gXdYZZaaYvoi sep
ZcdhXZVeUvoi thang
fYaaZYaaYvoi trung
jYaZZZZaYvoi voi
eaYZYZhYYvoic*
fYYZYYiYXvoice
ZZaaXfaZavoid*
ZZaaXgaZavoided
dbXecdXYUvon
eaZYUeYZevong
eXZaZfZZXvong co
gXaaaYabXvong hoa
eXZZhaZaVvot
hXaaYaaaYvot $
iWaaZZZaYvps $
gYSracWZRvs
iXaYZaabYvs ban
gYaZYZabZvs con
YaWhZZabZvs last
hXYbaaZbYvs may
bXbdcgTXavu
jUYYWdZZdvu $
ZZbiZZYaWvu nay
gcaXedXcPvua
iZaYcYeYSvua @giving money
kWaaWXbbYvua an
hWZaYYgZVvua chi
UjaaZabbXvua chuyen
mWbaVZbbUvua dong
WYdaeiYUZvua ghi
UnZaYdaZUvua gui
lWZaYYbbWvua mua
YZZahYaZavua nay
WlaaXZaaXvua nhan
YXaZcmXVZvua nhap
UVcdkbWgUvua roi
lXaXZXbbXvua tieu
nQaYecZaUvua tra
fUXYaYaakvui
dWZZZYaahvui .
YYZZaZaahvui ghe
dXYZYaaagvui ve
aiaaYZZbWvun
YaaYeXaZfvung
bcViWYcYZvuot
gYYZWiaXYvut
cdecUbYXYvy
bbZdWhZaUvà
bWXYgXdbavào
gdcYYXaaXvá
faaYYdYYZváy
gaWWecZYZvé
aZYYgeXYbvì
ZcabSZgYcví
ZdUdgUcdXvô
gYaZZZZaZvôi
fYaaYZaaYvõng
bbXgZaYZavượt
bddZacYaUvải
YbZZYYabgvẫn
UUddbXfadvậy
gWaaYaabYvỉ
fdaZXaaaXvỏ
daYZZZXhXvội
gWZadaZaXvỡ
hbYZdbacOvừa
iaaWeVcWZw
gXaaZaabXw #
gXaaZaaaZw @friends and flatmates
ccYZgYZaWw the
UoYYcZZaVwage
XjZZYZaaYwage $
XjZZbaZaVwage is
fjYaUYaaWwages $
bfZZXZeaXwages .
gYZaZaabZwages for
XheZYZYaYwages in
XbaaYaaafwaist
dWXXaabnTwait
gYaabaaYYwait $
ZZZaZZagZwait dont
aaaaYZYhYwait no
cUXaXXZemwait*
XYaZZabbhwaited
XYaZZZbbhwaited #
fYaaZZbaYwaiter
ZTYcXXZemwaiting
XVZaZZaZmwaiting $
YZaaZgaZZwaiv*
YZaaZgaZZwaived
YXZZYZaakwake
XXaaZaaahwake me
WgaZYZZaewalk
YhcZdVXXdwalk*
ZfZZWXZZhwalked
WdZZYaZagwalked #
XgaaZaaaXwalked the
iXaaXabbYwalker $
YjXcYZaaXwalking
YfZZZaaaZwalking .
cYYYWdYZiwall*
cYYYXdYZgwallet
iXaaZYaaWwallet $
WbZZYZaaiwallet .
UUdcUfVfjwant
XYaaZZbZiwant #
XYaaZabagwant $
XZZaaZZagwant a
ZZZZYgZZcwant the
XXecWXWfgwant to
eXZVXZXcjwant*
idYYYWZYcwanted
fYZaaYbaZwanted #
hWZZcZaZZwanted $
YabbXWbbgwanted was
YSZXaaYelwants
YWZZcZbZiwants #
VWabaabahwants $
WYaaZdaagwants a
YYZaZcaZgwants his
iXaZYaaaYwarm
XYZZZZaaiwarn
XYZZZZaaiwarn me
dYZWnbUaXwas
aUXXmYaacwas #
iXXVnWaZVwas $
UeXYafXcdwas a
YYaagZaaZwas actually
YZZahZaZZwas cash
YaaahZZaYwas euros
eVVWkYZhVwas for
dcYYZfZZWwas free
XgZaYabbYwas good
YaZaiZZaXwas in
WZadjdXZVwas last
ZaYZhZbaYwas monday
YWWZjfbaVwas on
fWYaiYaaVwas only
UkXZbcZbXwas paid
caYahXaZYwas sunday
aaZaZZYfZwas talking
ZZgdYZZZYwas that
VXkfdZVdTwas the
XXaafaaaawas three
YZaafZaaZwas two
XaXYjYfZXwas yesterday
hXXZeaYYbwash
iVZZcYaZawash $
WaaafaaaYwash to
egXYXXZZdwash*
ehZZYZaaWwashed
XgZaZaaaYwashed @family
XgZaZaaaYwashed dads
YXXYfhXgUwasn*
ZXXYfhXgVwasnt
bYaaiXaZYwasnt $
YZabYgaZYwasnt me
gbYYadYYXwatc*
hZYYbbZZYwatch
gVaabeZZWwatch $
gaXacWYYdwate*
gZXabXYZewater
gVZZWYaahwater $
gWZYeYaZawater .
ibaZYZaaXwave
iXbZYaaaYwave $
gXaaYZaaZwax $
dWVXdXhYdway
dYaaWYZagway .
fYaaZaabXway @places
fYaaZaabYway @rent and housing
gXaaZaabXway home
cZXYYZhaaway to
bXcdUcYXhwe
iUdZXYZadwe @asking
gVbdYcZaWwe @giving money
VabbYdWYhwe @receiving money
XhZZZabbXwe @selling and takings
YXZZZeZafwe @weather and sport results
iVZZaZbcXwe had
gXdaZYabWwe paid
XhZZZabbWwe sold
hYZdaZaaUwe spent
WYaaaaaafwe still
XcYYXZaajwe won
YfXXZZYZiweat*
YfXXYZYZiweather
UeXYYffZaweb
gYZZZaabZwebsite
WcYYeYZafwed
gbZZXZbbXwedding $
gVaaaaaaZwedding envelope
gXYYdZZaZwedding gift
XfZZaabaZwedding money
YWfeZZYbYweddings
bgYeWXaaXwee
baddaaVWdweek
kgVWWXbbXweek $
dXcgXZaaXweek in
ZYZZhZaaYweek not
bdedWXUYeweek*
ecgXbUWYbweekend
dgXZXabbWweekend $
hYfXVXXZeweekend .
YeXgaZZaXweekends
cfVhVaXYcweekly
hWZdZZabYweekly shop
XcdbUYZagweeks
VbgXYbZZeweeks .
XXYYZcdZgweeks ago
XZYYZZZalweeks to
VcYZcYZYiweig*
YYaaZaaagweigh
XXaaZaaahweighs
XXaaZaaahweighs #
ecWWaVeWgwell
WaYYcZfYewell .
fYaaZZabYwell @giving money
hWaaYcaaXwellies
TlYYdXZZcwent $
eUYWgZbbbwent @repairs and services
lWZaUabcWwent from
efYcWcaaVwent on
hTdccWZaZwent out
bfXeXaYZZwent to
dTYXhZbbbwent up
XVdZodUXYwere
bUYZkYabZwere #
bXYZnYaaVwere $
aagZYZZbYwere they
chZZWdZZWwest*
YgZaXcZZZwestie
VVhgSYiZawhat
dcVVYYYYnwhat a
aZYgaaYbYwhat am
ZadaYZgZWwhat are
YXibaZZbXwhat came
abXXbakZVwhat can
XXhjaaUbVwhat did
YZUkZYhYWwhat do
bbYaZYgaYwhat happens
bZWgaaZbYwhat has
YYghZZVaWwhat have
YgZZaaabYwhat he
aZhZXcWfUwhat i
WaXXbabbhwhat if
YaUcXZkYdwhat is
aaYYZafZbwhat should
ZaYYaaYYjwhat time
ZaaZaZiXYwhat to
XZodXYXaWwhat was
ZZfdZZYaXwhat were
YSdhWZfWfwhat*
iYZZZaZaYwhataburger
TVehVVgXiwhats
YZXXZbYbkwhats #
XZXjaZXabwhats left
ZZVlbaWaawhats my
WXcdWWhYfwhats the
aaYYaaYZhwhats your
hXaaZaaaXwheels
YXhXYWcXhwhen
ZbiXaZaaWwhen did
ZaXbZZbZgwhen i
ZZZZaZZbgwhen the
cWdeWViWbwher*
cXbdWViWcwhere
ZZgeaZXZYwhere did
abVVaZlaZwhere do
dZVfZYaYewhere does
gXdZbYZZYwhey
hXaaWaabYwhey #
WaheVWfYZwhic*
WahdVXfYZwhich
aZViabXbZwhich month
hXaaYaaaYwhip
hXaaYaaaYwhip @weather and sport results
gXaaYaaaYwhip round
faaaaZaaXwhip*
kWZdXYaaXwhis*
gXaaYabaYwhisky
hUcdZWXYdwhit*
jVYYaYYZfwhite
XXiWfZZaYwho paid
YWYYaaabjwho won
ddbdUeXYYwhol*
ZfbdUdXXawhole
WfZeZYabYwhole @times and dates
gYaaZZbbXwholesale
kYYYYeYaXwhy
fZZZYeYaXwhy is
dWZafYaaXwi
WgabaZabXwife gave
bZbUZbeXdwifi
dYYaXYZaiwifi $
XZaaYaabgwifi password
dSVcTVdgmwill
YXXYVZbcnwill be
abaaZZYfYwill do
bXZYaZaafwill give
bXXZaZaZhwill pay
ajXaWaYZcwin
XjYYYYZadwin $
bXZZYZaahwind
fXbXYcYYewind*
gZXXabYXewine
hVZaXcaZbwine $
dWdYfYZaXwinm*
iXaaXaaaZwinmart $
XeXfWWdZcwinn*
XhaaYZaaZwinnings $
aebgVZXYYwint*
afbhWXXYZwinter
cXdgZZZZXwinter .
WiZYZabbYwinter fuel
YYXZYnaYZwipe
ZZabZgaYZwipe it
ZZYaYiaZZwipe the
jXYadXaZXwipe*
gYZaZaabYwiper
fYZaeXaZYwipes
gZZaYYaaZwipes $
iWaaYaaaYwire
UVXXeeYZlwish
VXZZWaabnwish @asking
WWZYWaabnwish i
ZZZZZaaafwish me
eaaVbcZZbwith
bbZYWZaafwith #
cZZZfYaaXwith @drinks
gWeaYZaaYwith @family
hZYZWYaZewith a
fbZaXZZaZwith ana
XgZZZZZZcwith me
jaeXVXfYWwith my
aZbVedVeZwith the
YfbecWcXUwith*
WebfcWdYVwithout
YZYgeYZaYwithout the
chYbXZaaWwk
ZfaaYaaaYwk #
faZZYcaZYwoma*
WkTVZbbYgwon
WZYZYZaalwon #
WnXYeXYaXwon $
bfaaYYabXwon a
afXXWbZafwon the
dXYYXcYYjwont
gYaaYZaaZwood
fWaaeYaZYwool*
aYZaZZgZaword
VhZZYZdZaword*
WhZZYZdZawords
ZfaaZaaaWwords at
ZbWWadhWawork
cgZaYZabXwork $
gWaaZZabZwork lunch
fbVXXbgWcwork*
fXaadYZaYworkbook
eZXZYchXWworks
ZZZaZZiZYworks .
bgaaXZabWworkshop
jWaaYaaaXworm*
aaaaZZafYworr*
aaaaZZafYworry
gaaaXaaaXworth .
agZZZabbWworth @times and dates
gXZdXYZZdworth it
XhZZZabbXworth today
VbbZSdfWjwoul*
RcbZTeeWjwould
XZaaXeZYgwould be
UYaZXZabmwould cost
aeYZYYZYgwow
hXaaYZaaYwrap
afeXWfZZWwrea*
dbeXWgYZWwreath
cYYZfaabXwris*
ZTbTfVjfZwrit*
aVZUdWjfawrite
YZZaZZaZhwrite a
hYgYWZbZXwrite down
ZaYZZahcWwrite in
ZabYYZfeXwrite the
bXeYfZYZYwritten
SZVWiebfawron*
RaVWieafbwrong
baZZhZYYZwrong category
aaaagZYYYwrong currency
ZZaagZaZYwrong its
YYbbgZaaYwrong way
UZXYkcbdVwrot*
UZXYkdbdVwrote
WWaalZabYwrote $
gfWWZbXYcx
ifYXZWYYax #
diZYTYZZdx $
XYYYddZZhx .
hXaaYZbbXx @drinks
hXaaYZbbXx coffee
ZWabgZaaZx quang
hXaaZZaaYx ray
egYbYdYYTxa
kYaZWZaaYxa $
VfaZZdaaZxa @giving money
iTYZcdYYcxach
eWZaWfZZaxach $
ZUakWYkUaxai
iXXcXZYZdxai $
ZZiVZZWZgxai gi
aaXgaZZbYxai het
aaXhaaYZYxai lo
YZdfaZZaXxai may
abXhaaYaXxai nhieu
XXWgZaZYixai qua
YaWcaZjaWxai sao
ZaYjaZYZXxai toi
mjZYZQWXcxam
aWaaYaaagxam #
sWbbZRXYYxam $
gUZecaaaWxang #
fYUWdgYXcxang $
hicZVWZaTxang .
ZaiXYcYZYxang chua
jVYZYdaaYxang cua
hZZYYYfaXxang di
aWaZWZbbixang len
gXeYYZabWxang may
XYaZaZaafxang tang
bdYjXYaaVxang xe
gZaXfVbXaxanh
lWZaXZabYxanh $
fbZZXaXZdxe
edaXUYYZhxe #
jbXXaZYZZxe $
hWaaZZabYxe @family
VYaZaZaZkxe @health and units
gZZZZaZZbxe @wishing and planning
hXaaYZbbYxe ba
gYaaXcaZZxe bi
eTYXYdaagxe buyt
YZZiZZbbXxe ca
WYaZaZaZlxe chay
VgYYdYZZfxe cho
XjaaZYaaXxe cu
jWYZZabaXxe day
YfabaYaaYxe den
iYaaYZaaXxe do
aYZZZZaagxe het
XdYYYZaagxe hoi
hZcaXaaaWxe khach
egWbYYaaWxe may
dgZaVeZaVxe om
gaZYYaabXxe tai
jXaaYZbaXxe tap
gZfWYZabWxe thang
XXabgZbbYxe thanh
aYYfaaabYxe thu
YZaZdZZfYxe vo
fYaaYaaaYxe wave
aUnYWXgZXxem
eXfZYZabXxem $
YYkbXYWacxem .
ZZVebbiZVxem bao
YaXhaacZYxem bieu
YYkZaZZaZxem cac
ZZkWZZZbYxem chi
baXYaagbYxem duoc
aagYZYabaxem giao
aagaaZXaZxem giup
aYgZaYZbaxem het
ZaiXZaYbYxem hom
aZkWYZXbZxem khoan
hWZaYaaaYxem kich
WVjZbYgZXxem lai
aagXaaXbZxem lich
ZYkVZfWbYxem may
ZaiaZZXZaxem nhung
gaUXcYZaexem phim
XZhVZagbXxem thang
aZhWaaZbYxem thu
ZYgXabZbaxem tien
ZaVgZaeZXxem tong
XfYZZYbadxen
cVaahYaaXxeo
hXaaXZaaZxeo $
lXZYeXZZWxep
fbaaYZaaXxep $
cbYgYYaaXxet
cfYabbYZXxi
RmZZXeaaWxi $
fXZfXYaaXxi .
kSdZXZaaZxi cho
WiZZaabbXxi duoc
iWZZdZZaWxi mang
hVZaZZbbaxi may
XgaZYabbYxi tet
jWfaXYaaWxich
jXZbWYVWjxin
lVZZXZbaZxin $
kWZaYZaaXxit
eYXXVWcXoxiu
ZaYYXYXYoxiu .
hXaaYZbbXxl
gXaaYaaaXxl $
XZcaYZaagxmas .
fcYXXYYagxo
hUaaZaaaYxo dua
XXZYaaabjxo so
WQUYSzhZWxoa
WYWaXnabYxoa #
TUZaWtgYWxoa $
VWZYWlhdVxoa .
WYZZYlZbYxoa @bills phone and internet
fXaaZeYaXxoa @clothes and shoes
VXWaWraaYxoa @deleting
ZYaaYkaYYxoa @feelings and greetings
WYZaXlYeYxoa @groceries
YYYYYjfZXxoa @times and dates
WYXaWoZZZxoa @tools and materials
UXaaXmabYxoa an
UXbbXkaaZxoa banh
qXaaZTYZXxoa bop
YaZbXjYaYxoa bot
YZZaZjaZYxoa bua
SXaaWqbbXxoa ca
VXYaXvZYWxoa cai
XZXaXpfUWxoa di
XZZZagabZxoa dong
YZaaYjZYZxoa dum
YZWaXkbbZxoa giao
YZZZZmaYXxoa gium
XZZaYqYYUxoa giup
ZZVXajgXYxoa het
XZYbYkZYZxoa ho
WWVaWsaZZxoa khoan
ZZYaafaaZxoa khoi
YZZaYiXeXxoa luon
ZYZZZgaaZxoa luong
YZYaahZZaxoa may
YYabYcZfYxoa mot
YaaZYjYZZxoa muc
YZaaXlaYXxoa nha
bZaaZXgYaxoa nham
ZYaaYhaYZxoa nhe
gYaZadYYXxoa no
pYaaZTXYZxoa seo
YaZabXWYlxoa tai
ZZWZZjabZxoa tat
aaZaaYfaYxoa thi
VXYZXqZaYxoa tien
WYaaYlbZXxoa ve
tXbbZRXYYxoa xam
hdaZXZaZXxoai
lWaaYYaaXxoay
lWaaYYaZXxoay $
jeZYZWYXaxoi
geXYcXYYaxoi $
gXaaYZaaZxoi ga
gXZaYZabZxoi mo
gYaaYZaaZxoi xeo
jWZaZZbaXxom $
gWZZZZaaexom .
dkVYTbcVexong
VhaaYabbYxong #
lWZaVcbbUxong .
XcaaZZZYgxong @people and firms that pay
XjbaWaZaXxong @receiving money
jWabYZaaXxop
faaZYZaaYxoài
bVWZUofYXxoá
bgZaYaZaWxr
XgWbVXgXgxuat
aYZgaaZbXxuat @asking
WhbaYbbbXxuat @pets
WhbaYbbbXxuat chuong
YYXXZZfagxuat file
kXZaXZaaXxuc
bacWfbXXcxuon*
cacWfbXXbxuong
WeYaXZaafxuong #
ZZYakXaaXxuong $
ZfdZXYaaYxuye*
ZfdaXYaaYxuyen
XeXaXYdYgxuất
ffYZZXZZYxx
ffYZZXaZZxx .
bWZgYZhXXxài
fXaaZZaaZxá
gWYZabZZbxách
ZgabYbaZWxã
gXdaYZaaYxích
TXWaXqeYXxóa
gYZaYZaaZxúc
jgZZZRXXcxăm
hWeZbYZaWxương
fYZZdZZZYxếp
bYZYYYYZjxỉu
gYaaZaaaYxịt
bWVUdfYiby
gYaaYZbaYy $
ZZaZXXamXy roi
gbaZYZaaWy te
YZYZZZfYfya
hWZdcZZaXyarn
YWfkTXZYdyear
fWYYYabbdyear $
ZZgiWXWZcyear .
YZXhYaZabyear to
fUZeVXdXfyear*
gWXhYZcZWyearly
cYZZWYdZhyears
XZZYYbZbjyears old
gXaaYZbaXyellow
cbaUfUhWbyen
abaafZaYYyen @correcting
YYYZYZaakyen @times and dates
agaaYaaaXyen xe
YZaaZZZYiyep
dXXYcZYXjyes
YYZZZZZYkyes .
bYdZfcYVZyest*
bZccdZYUayesterday .
fYabYZbbYyesterday a
fXXZWZbbfyesterday i
hXZZZZbbYyesterday paid
VXiWghXYWyesterdays
WZZahdZaYyesterdays lunch
XZdbUbVjbyet
VcbdVVXifyet .
UcTbgadVfyeu
ZYZZjYYZZyeu .
ZfaaXabbYyoga #
eUYZeeZZayoga $
aTWVdcgZhyou
afVVVWaemyou .
VYecVWibayou @asking
YaYZiYWadyou @correcting
hZXZWhWdVyou @deleting
iZfYXWbaWyou @games music and films
YZdZYYXahyou @giving money
YYZaZaYbgyou @school and books
aaYYZaYZhyou @times and dates
YaXZYYiZcyou @wishing and planning
YZZZZZgabyou @work done for others
YZZZZZcagyou a
kYXfVXdaUyou add
ZZZZYZYZkyou are
YZYaZZZahyou at
YYabYYZbgyou believe
acXYZZkZWyou do
ZZYYgYZadyou make
aaZaaZfaYyou need
daXZgXcaXyou put
YaYaYZiaXyou read
iZZcYXYbYyou record
ZbfYYYcaYyou show
abZaYiYaXyou take
ZbWgaabbXyou tell
ZaYZZZYahyou there
YaaaZaWbhyou think
YbZZYZjaXyou understand
gWZaYZaabyoun*
fXaaYZaabyoung
YZYXYZXelyour
cWXXWWebkyour*
XYYYYZXcmyoure
ZZaaZZZYiyoure a
XicdaYYZWyout*
fXeYYaaaYyouth
VjYecYYZWyoutube
XgZaZaabYyoutube tra
XgYgYZZZXyt
YYZjZZaaYytd
YYYkZZZaYytd .
ZdZZYYYZgyêu
XaXbgbcZXyếu
bUhbVVicYz
WWhcYXgYbz .
aVZZkXZZczero
YYbbfZaZZzero its
ZZZZgZabYzero too
ZgZZXYaaezip
gXZZdZaaYzips
eYcXgbXYWzoo
jYaaYZaZYzorb*
jYZaYZaZYzorblax
jYZaYZaZYzorblax $
ZaWVkabfWà
cWdfaYWYbâm
gbYZZcYYbô
gXaaZaaaYôn
WbZZbcXgaý
fWZadZaaXđ
RUXeZWahmđang
SiZdWYiYađc
eZYaYYYZgđiểm
gXaZZZdaXđo
fXaaZaaaYđong
dcZYZYZfXđt
gYdYXYaabđào
fcaXYcZZYđám
fcXZcaWXbđánh
UaZaabffWđâu
VWeaXbcXhđây
YahcYYWgUđã
kVabXZbbWđãi
hVZZacZZađèn
daYcVbYYgđòi
XUXWhgWcgđó
eadXUXaagđóng
VZcYkZdUbđúng
hYYXZdXWeđăng
fYaYZZZZcđơ
XZeUdabXeđơn
bfcXcYZbTđưa
ShYcWYgYdđược
faXaaaXXcđất
fbYYYZYZcđẩy
faZZWYZadđậu
bWcZWYXajđắt
ZeaXVYeZeđặt
VccXcYZdcđếm
fZcbWcXWeđề
XaTYdachZđể
WVZYYZeamđịnh
VVgYdacXeđọc
fYZdZZaaXđốt
dZbgbYWaXđồ
gdgYVWXYcđổ
bZXXdYbafđổi
bbYYUYZZmđộ
WfZZYdfYXđỡ
cfeZXZZaVđợt
VgfWcYZaZđủ
cdYbUYYagđứa
aVXYWdVkhđừng
UdXXbbXchơn
XYYaYaYakước
gfYXTecXZảnh
gXdZYaZaZắc
daZZYZZYfế
hacZcXZZVống
cfZaWYZabổ
cbcVZVgZcở
gZZabZaaXủng
chcYZYZaVứng`
