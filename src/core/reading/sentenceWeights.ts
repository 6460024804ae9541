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
export const SENTENCE_WEIGHTS = `fcZXcXWWg#
fbaYQVbYm# #
mfXUXXZZZ# $
ZWbbdZUVn# .
WXXiYcWag# ?
haYYbXZZb# @alcohol and going out
fbcaaZSWf# @asking
cacXaVXbf# @buying
VUZYobaXc# @correcting
chWXeXZZb# @cosmetics and hair
ZehUbdaVX# @deleting
hbYYbZZYZ# @drinks
ceXYXZgZZ# @electronics
kZWXZfYZX# @games music and films
ZiZYZYaaZ# @gifts and occasions
fbXWbXaYg# @health and units
bgYZdWZaY# @hobbies and garden
bdXWcWaZg# @household things
hfcfSVZZV# @meals and snacks
WkXXeXZZb# @people and firms that pay
aeXXaYZYg# @pets
XbWdhcYXZ# @refunds and paybacks
SjXYcXaae# @rent and housing
hUYYacZab# @repairs and services
fdXWdZXZb# @savings and investments
gdXYYXZZc# @school and books
bfYZeYZZX# @sports
dbacaVYXf# @times and dates
gcYZdYXYZ# @travel
aYZXcZbXg# @wishing and planning
aeXZZYZag# @work done for others
adWadXXYg# a
fXaaZaaaX# adults
XYaaZaaah# again
bedbUcXYb# am
dUbeaXYYe# an
ZYfaYbWXg# and
XVeYaaabf# anh
gcZZWYZbZ# ao
XcWfcZZaa# april
XeXYcYYZh# at
jVaaYaaaY# balls
gbXfdYZZS# ban
gbYXeYZZY# bao
gdaaWZabW# bat
VeZYYZZZi# battery
ZhZZWYabc# be
iXaaYZabX# beers
jWaaYabbW# bich
jbaZWWbaX# bo
hWabYabbX# books
YXZZYabbh# bring
gWabYaaaY# btc
ZZZYZaZZj# bugs
ehWZbYabU# buoi
fVZaVeaac# bus
XXaahXYYg# but
ZZYYZaZai# by
gXaaYaaaY# c
aiZYfXZaU# ca
fdcWcdZWU# cai
jdYZadYYR# can
fcaaWaaaW# cap
XXZZZaaZj# cats
hbWXbVZZf# cay
fdZYdbZaS# chai
hdhTaYXZW# chi
iXaaXaabY# chia
ZhaZYabbX# chiec
cWZXYaaah# chieu
bcecfXYZT# cho
UfXZkZYZY# chu
deaZXZfaU# chuc
XjZaVfabU# chuyen
cbYYdYXYg# cm
hUbVeaVYg# co
egYaYYaaV# coc
gYaaYZaaX# coffee
kXZaWZbbX# coffees
YZgZXZabc# coi
fgeWYWXZa# con
dbZWVZaah# cong
faZabaaaV# cp
iZYWgXXYa# cu
YccWWZYaj# cua
WkZafXabT# cuoc
jXaaYaabV# cuon
kVZZeZaZV# d
WccYWZbag# da
UiYaZaaab# dat
TjYYdZYab# dau
eXWaeWWbg# days
bbZYVZZZj# degrees
ecXZjYZZS# dem
WWkfYdXaW# den
dXZXZZYZk# diem
iWabYabbW# dinner
aZYYabYah# divided
fdYTUXXZo# do
VgZZZaaac# dogs
gcZZfZZaS# doi
bgaZZaaaW# dollar
giYaWYZbU# don
bfWYUbcbb# dong
dbVeZXXYg# dua
fYYZXZabd# due
WkZXYaYac# duoc
aWYicabaV# duong
XfWXhYYZd# each
gSYZcYZZg# eggs
gdZaYZaZW# eleven
TeYdgZYYa# em
YYZaYaYaj# emails
ZagZZZaZY# entries
hXabYZaZZ# feb
YZaZZaaaf# fever
iVZbYabbX# film
dcWabWYXi# for
YaXXVYabo# from
fVZZXZZah# ft
kXZYWZaab# g
fYaZYaabY# gal
hcaaXZaaU# gb
cVaaYZaag# ghe
ZZdYZZhaX# ghi
hZbaVbbbW# giam
adbVYXYYk# gio
WgZadZabY# girls
XYXhadabX# giup
hXabXabbX# glasses
jbaaWZabU# goi
dfYZXaaaW# got
ZYYaaaZbf# gui
gXaaYaaaY# guys
bbXVZbZYj# h
YXYXZfaah# hang
eaYXYZaZf# has
VgZZbZaZc# heads
XXaaYaaah# hip
VeWYcdZZf# ho
XgZaYYaac# hom
dfXXUZZag# hours
dhXXYYZZb# hrs
bfYYVcfZW# hu
XZZahZaaY# i
ZZZaYYabg# if
eZXXZWaai# in
YdXXccWYi# is
YYabgaaZY# its
gbYYeZXYZ# k
hVbZYabbX# ket
RkaafYbbU# khach
WXjXcfbYW# khoan
hVZZdXYXg# khoi
beWVVZdZi# kids
aaYYYZZaj# kilos
eUYYXZbZj# km
hWaZYabbY# kwh
cfXVYXXaj# ky
nUZaWZdaW# l
babVajbVY# lan
XfZaaZabY# lay
gdZZVZZab# lb
fWYZXZZbf# le
VcXWeYYZk# left
XZZZZaaag# lemons
gXaaYaabY# lengths
ieXXdXdZR# lit
ibaaYYZaW# lo
iXaaXabbY# loc
mTaaSZbbb# lon
XfYYfZabW# lop
kTYXVYhZd# luc
iWZZXeaaX# luot
beYZXUaai# ly
iaYWWXYYj# m
YWYdfXcXd# ma
hZZaXaabW# mam
aWfXWZabg# march
jVbbYaabW# mat
VibaZZdYY# may
hVZeWabbX# me
jZZZYZaZY# met
ecaaXaabV# mieng
bbZZXZYZg# miles
dbheWYYaT# minh
XcYYXZaZk# minutes
hVaZWZZae# ml
fcYZVZYae# mm
eWWWdXYff# moi
faXZXZfZa# mon
ZVXWeZZal# more
dYZYYZZaf# mot
hWabYabbX# movie
fVhZYaZbW# mua
fbaaXZabW# mui
jWZaYabaX# n
fVdcWWXZh# nam
YdWgZYYab# nay
YZZYZaaag# next
WcYdWYdYf# ngan
SgWdebZYb# nha
YcaXfYZaa# nhan
XYYYhZaYg# nhe
dbWXgYZaZ# nights
XXaZZZaaj# nil
XXZYfZaZh# no
ccYXVZabg# nop
UWaZmZbYa# not
fVWXjYXWi# now
gdZZWYYbb# o
YXZaaaabg# oak
jbWVYaXZd# of
fVZZfXaad# off
YbWdYXZYj# on
ZWXZgcYYf# one
gXaaXabbZ# ong
abYXXbZYk# out
aYYYYaaZj# over
fWaaYaaab# oz
kWZbXZbbX# pack
faZaYZaaZ# packs
acXZWZZah# pages
UiZaeZbaV# paid
cbXYXYZaj# people
gbaYYaaaW# per
dXYXZaZag# percent
ZdZXXZaaf# phong
cbXXWZZYk# phut
hWaaYaabX# piece
XVYZeZYZk# pin
iWaZYaabY# pizzas
hYaaYZaaY# pk
YXZZYaaaj# plus
bZXXWbZZl# pm
beXXWZYai# pounds
faXZgVYZb# qua
bfZYXZZac# quid
iVabYaabX# quyen
eVZZbYaZf# r
aVYXgdYYf# roi
YYZaYabbf# room
YgfXVfWYa# s
gXaaYaaaY# sandwiches
fcXeVYXZd# sao
WfZcWaaZd# sau
YYZZZaaah# seconds
XfaabaaaX# sessions
mTYaWZccY# show
XfaaZaaaZ# sold
gZdZXZZaX# something
gXaaYabbX# stamps
ZYZZZbbbf# steps
ZZaZZaaYg# still
YYaafabbY# sua
XgZZfYaaV# suat
fXaaYabaX# sugars
WkaaWaabW# ta
ZZaaZagaX# tai
gUYZeYYZe# tam
cgXYeZZaV# tan
VbXdUcZZj# tang
VieZYaabX# tet
eZZgZXYaZ# thang
VZaaiaaaY# thanh
YfYaWYaag# the
cWZZfcaaY# they
YXXXZagbf# thi
ZZgYYZeaX# things
dWZXhZZZc# this
gXaaYabbY# tho
VYZakgaXX# thoi
WaaafaabY# thue
fdZacYaaU# tickets
aeXXfZUae# tieng
cWXXXfZZi# times
WXYYWggXf# tin
dXWXbZaZi# today
ZfieWYYZU# toi
ZbYXWbYbj# too
iWaaYaaaY# took
gZYXcZZZb# tr
agZaWZbaZ# tra
gaZacZaaV# trai
iWaaYabbX# train
bdVZbZWag# trang
aZgYZZaaZ# transactions
UYZaYZbbm# tre
VaaXdZZah# trieu
hVZaXYbbc# trung
dYefVUYXg# tuan
ZUZXXYhZk# tuoi
iXZaXZaaX# tuyp
jVYZWZZZf# ty
gXaaZaaaZ# units
gVZZXaaad# up
fdZZXaabX# v
eXfXZaZaY# vay
ffWXaYaaZ# ve
kTZaXZebX# vi
hVXZdYaac# vien
dTdjVYYac# voi
ZaXYhXZZf# was
bYacWaXXj# weeks
WhZaYaaaa# words
fbYXVbXZg# x
dWWYYZeZh# years
WWdYXZabj# yesterday
gWZZYabab# yr
khWVdYVVb$
idWabXZZZ$ #
dfgWiWYWS$ $
kiWWdYVWZ$ .
UbeYdWVZi$ ?
lXZZZZZaV$ @alcohol and going out
edXTgeZVb$ @asking
jZZZaZaaV$ @baby things
chYYYYbbY$ @benefits and allowances
hZWYZbYZe$ @bills phone and internet
geWZbVVYh$ @buying
hbYZXaZYa$ @clothes and shoes
VXZYrZZYX$ @correcting
fZcYaeZZT$ @cosmetics and hair
cWgdYZdUZ$ @deleting
haZZaaaZX$ @drinks
gbdWjYXWU$ @feelings and greetings
adZZgZZaV$ @friends and flatmates
bfbVVcYYg$ @games music and films
ibXXdaYWZ$ @giving money
iaXXYbaZc$ @groceries
gcYZdZZZV$ @hobbies and garden
efcYdVZZV$ @household things
kYZYUfaZY$ @insurance taxes and fees
cgaWbdWZX$ @loans and debts
gbYXbbaYY$ @meals and snacks
jZYZXaaaa$ @medicine and doctors
caUXbdbbc$ @people and firms that pay
ZeXYTeXZj$ @people one pays
gbbYVWeZb$ @pets
gTZZdXZad$ @places
eiaaSaXZc$ @receiving money
YfZZkYXTb$ @refunds and paybacks
ZVgfVdYXb$ @religion and donations
idWWYaZYb$ @rent and housing
deWWfWZZc$ @repairs and services
hbZYeYZZV$ @savings and investments
djYYWaYZZ$ @selling and takings
gjYZWXZZW$ @shops and brands
fUYZVdaaf$ @sports
kXZaYZZaX$ @subscriptions
hgZUZZWYc$ @times and dates
gbcaZXYaX$ @travel
ehaWZYYZZ$ @wages and income
deZdUcYYZ$ @weather and sport results
ZZgfYYWXc$ @wishing and planning
hbeXbWYZW$ @work done for others
geXVeWXYc$ a
XYaaiZaZZ$ actually
XhYXfWaZb$ after
gcZZWYZYd$ again
daVXgXZZf$ all
fYabYZbbY$ also
ggZXYXabW$ altogether
bdXXYhZYZ$ and
gcZZWcabV$ ao
gYaaZZaaY$ apiece
WiaZZZabY$ arrived
dZYafYZaY$ as
idVWVXaag$ at
akXZYWZZc$ back
VkZZfXZaV$ ban
fZaaZaaaY$ bananas
aYWViYWZj$ bang
eZZZafaaW$ banh
hfZYWaaaU$ bao
gXZaZZbbX$ bap
iXaaXZbaX$ bay
hYaZYZabY$ bc
ieZaWXaZX$ because
ZdfZYZaZY$ ben
bVYZfZaYf$ bi
hWabXZbbY$ bia
jXZZYYabY$ bim
fYaaYcaZY$ bo
hWYZXZaaf$ bob
WdaaXZaah$ bonus
jXabYYbaX$ breakfast
fVaaeXbaY$ bun
ZiZaXZabY$ buoi
ZiZZbYZaY$ by
eaYYdfZZU$ ca
gYaaYZaaZ$ cab
kXaaWZbaY$ cafe
gcZaYXbbX$ cai
afaaYaaaW$ cam
blXZYYbbV$ came
aYabZfZaY$ can
heZaXYaZW$ canh
iWZaaZaaY$ cap
hYZaYZbaX$ car
ejYZWZaaW$ cash
iWaaYabbX$ cat
iWabZZaaX$ cay
fYaaXYaaZ$ cf
ZdZahXbaV$ chan
gXaaYaaaZ$ che
gYaaYYbbY$ cheese
ldXXcXYZX$ chi
bdZXXZYag$ chia
ibdXWYZaY$ chieu
kZVXeXZXb$ cho
WUbZpcZaU$ chu
WViiXbZWZ$ chua
fVaaaaaaZ$ chup
bXaZhZabX$ chuyen
WacWlXTWi$ co
fYaaWdbaX$ coffee
fhZXcXabT$ con
dXZaYfbZZ$ cty
YhZYafZZV$ cua
gXaaYaaaY$ curtains
gYYZeYZaX$ da
cYYZXZaZi$ dang
ZXabWaaYk$ dat
bUZYihZZV$ dau
eXZaWZYZi$ de
jXaaYYbaY$ den
eZXcbiYVX$ di
fdaaYYaaX$ didnt
mUaaXabbV$ dien
fYaaYabaZ$ diesel
ehUVchTVc$ do
bZXXgXYZf$ doi
iYYYaaZaY$ done
hdYaWabbU$ dong
jeZZYYYXX$ dont
nWZaUZbbV$ down
gbYZTbZZd$ dua
bXYZYZbbg$ due
hlXZTYZaW$ each
hZaaWYaaZ$ entry
VlZaZaaaX$ etsy
hXZZcYZaX$ even
keWZZZYaW$ every
kYZZVZaaZ$ expense
dhZaXXaaX$ extra
fXaaYaaaZ$ fee
hWaaZaabY$ fitted
hXaaYZbbY$ food
ggaWZZWYa$ for
XYbbgZZaY$ forgot
YlbUZbWXc$ from
gXaaZZaaX$ fruit
hXaaYZbaY$ fuel
jWabXYbbX$ gao
UWYakgaYX$ ghi
hXaaYbabX$ giam
XWgjXWbbX$ giao
agZaYaZaY$ giu
VWZYggXXe$ giup
YVYXfdeYd$ go
gdaZYXabW$ goi
kXYYeXaaV$ gone
gVXYXeaZe$ got
kXaZXZbaX$ groceries
VfZZaYhaX$ ha
XjaaXZabW$ haha
lTZacYaZX$ hai
hYZaYZbaY$ haircut
gXZZacaaX$ hang
hVaaZZbbZ$ hanh
ZfaaXYbbY$ hat
deWXibYXW$ he
XhZZZZaab$ hen
XhaaZYaZZ$ hes
aXabgZbbX$ hi
jWZbXZaaY$ hic
dWZbXYabg$ hoa
XZYZYeaZg$ hoan
bfaaXZaaX$ hoc
fXYadiYZS$ hoi
fbieRcXZT$ hom
gWaaZaabY$ home
XgZZZbabY$ houses
fcZZXXaZc$ huhu
eZXWmYWXa$ i
gkXRaVaYe$ in
XiaYYaaba$ income
gXaaYcaaX$ insurance
XgZaZZabY$ interest
jXaZYYabX$ internet
mVZYcZZaW$ into
XjZbZYaaY$ invoice
XfaaYaYab$ is
hbYYcbZYW$ its
WgaaZaaaY$ jars
gWabZYbaY$ karaoke
ibaaWWbbX$ kem
hXaaXZabZ$ keo
gWaaXaaZd$ kg
WhXaYccdV$ khach
jWaaZYbbX$ kham
hXfZZYYaX$ khoa
UXkVeafZX$ khoan
YhaaWeaXY$ khoi
ZabZZVcYh$ khong
ZYaaYabZg$ khu
XVZajgaZV$ kia
XTddcdYWg$ ko
VVgYhZeXY$ la
jZXYVZYae$ lai
YTUZgjXYf$ lan
egeXXYabU$ last
bWabYfaaY$ lau
YXaZYYabi$ le
XbYXYZZak$ left
VhZbcYaaY$ len
bhYZaXaaY$ lol
YfXZfdZaU$ luc
hdXaUUfZc$ lunch
VkZZWZZad$ luong
fYaaYYabZ$ ly
cZXYiUWZh$ ma
XYaaXYaZj$ mac
fXaaYaaaZ$ mang
gYaaZZaaZ$ massage
YdZZgaabV$ mat
WgXXbYZag$ may
gfaaXXZaW$ me
gYaaZZaaY$ meat
hYaaYZbbX$ milk
iWdXcXaaW$ minh
VTYXqYYZh$ moi
jWZYZaabY$ month
fXZZZZbbZ$ monthly
dXYYfYZZd$ more
cZYVeVYak$ mot
gdXZYUVZj$ mua
lWaaWaabW$ muc
VgaZXZabd$ mung
bfYZYaabY$ muon
ajXYbdZZT$ my
hbZaXYaaY$ n
jcYYYZabV$ nam
gYaaZZaaZ$ nasi
aXehYYZaX$ nay
hXaaYZaaY$ nem
YXbbfYbaZ$ nen
bgZZXYbbX$ net
gXaaYZabY$ new
WVXZZaacm$ next
WjYZWeabX$ ngay
bXZagaabX$ nghe
XYZbiZabY$ nghen
hXaZZaabW$ ngoi
gfYZYYaaW$ ngon
fcaaWabbV$ nguoi
bZXZmeZXR$ nha
aYaafZaaY$ nhap
kXZafZZaS$ nhe
XiZaYaabW$ nho
eiYYVhYYU$ no
bfabWZbaX$ noi
PSbbqabYd$ not
XbYYdTaVn$ nua
fcZZdYaaV$ nuoc
hhZaWXZaW$ o
ajZXYWaba$ of
eVcfYbWYb$ of 1 digits
fdXYWXXXj$ of 10 digits
jWYZXZYYf$ of 11 digits
jgXVdZVVa$ of 2 digits
jjUUfYWWa$ of 3 digits
giXbcYWVY$ of 4 digits
ldWUeaWVa$ of 5 digits
kiWUbZWWa$ of 6 digits
ijWUeYWWZ$ of 7 digits
dlWXdVWXc$ of 8 digits
XeXdWXYZj$ of 9 digits
keWVdYWYb$ of cents
bhXWgcYXX$ off
geXZVWZYe$ on
ccYafYZaX$ only
kWZaYZaaY$ ouch
ZcYYYZaaf$ over
efYaXZabX$ paid
hXaaZaaaY$ parking
fWaaXfbaX$ petrol
hWaaYZabZ$ phan
adYYchYYV$ phi
iYabWYbbY$ pho
hXaaYZbbX$ pin
gYZaYaabY$ popcorn
fXZaYabbZ$ postage
hYZZXZbbY$ q
aUXYdeaae$ qua
jUaacYbbW$ quan
jWaaYZabX$ quat
gVaaYYYae$ quay
WXabhabaY$ quen
gVZZaZaac$ quy
bWYfXiZYX$ ra
fYaaZYaaa$ raffle
kWaaXYbaX$ rau
VjYZZaabZ$ received
hXZaYabbX$ reduced
WXfZXgYZe$ refund
fXaaYaaaZ$ repairs
bgVabYYWf$ roi
iXaaXYbbX$ rua
iXabZZabX$ sach
hYaaYYbaY$ sandwich
ZiZXdYaaU$ sau
dWZafYbaY$ second
XiaaaZabV$ selling
fVYYcZZae$ sent
WgaaYaaaZ$ service
fbXXhbZZV$ she
kWaZYZabX$ ship
fXaaZYaac$ shoes
hXabYZbbY$ sieu
ZhbaXYaaY$ sinh
gYZaZZaaY$ snacks
ZbYYhdYaW$ so
XgaaZaaaX$ sold
cXZXZbaaf$ song
XXabhabaY$ sorry
iYZXZabbX$ spent
ZaXZkcZaT$ sua
iVYYdYZbZ$ t
ZXaacfaaX$ tai
dVYagcaZX$ taxi
fVeZdYbYX$ tay
ceadTbZZY$ thang
UVaaoZbbX$ thanh
deZZbXaaV$ thay
iaUVeZaeX$ the
fcaaTXbbc$ them
gWYadWaZd$ then
ZWYZeWYaj$ there
eZYZjYZZV$ they
YWYWYdaal$ thi
hkXVYWYZa$ this
gYaaYXbbY$ thit
cWaafZbbX$ tho
aWZXtVbSb$ thoi
iVaaYaabY$ thue
XeaaiYZZW$ thui
ahbaVebbS$ thuong
ifUVZVYYh$ tien
ZjXXZZbbY$ tieu
oWZaUYbbW$ tip
VnZaXZaaX$ tips
nTaWjVXXZ$ to
ijVXZXbaU$ today
gbaYZYZaZ$ together
gYaaYYaaZ$ toilet
XXZZbabai$ tomorrow
XgZZXaaac$ tonight
cgZVgYYbW$ total
gfYZXZaaW$ towards
gYaaYZaaY$ toys
bfZZYZbbX$ tram
haabYZaaV$ troi
SfdWVdYZk$ trong
YjaYWabbX$ tru
iUfaVZabX$ trua
cXaaXWbbg$ trung
kWYZWZabb$ truoc
WndVVcXZa$ tu
fbdVXYYXf$ tuan
aiXWdYYZb$ two
hYabXZbaY$ ty
fYaaYaaaY$ ugh
YiaaYYabW$ up
ZgaZZaaaY$ usdt
kYbaWabbT$ used
VcaaUmbbV$ va
maWVbXZaZ$ vao
fYaaYaaaZ$ vat
bdcYgXYaW$ vay
ggYYUWaba$ ve
fYaaZaaaY$ vegetables
bfYXkeWYR$ vi
gZaaXZbbY$ vitamin
gYaaYZaaY$ vitamins
bfYdbVhXU$ vo
deYXVedaV$ voi
gWabZZbbZ$ vong
fVZahYaaY$ w
XhZaYaZaZ$ wages
kTWYceZZZ$ was
kUaYdYbaW$ went
hXZaUebbX$ were
bfZZZZZaZ$ what
XaZXaZZbh$ whats
iYaZYZZaX$ why
gYaaYZaaZ$ wine
eZXZlVYYY$ with
dhYYdYaZU$ worth
hjZaUZaaS$ x
eYYZgcZaU$ xang
lVaaYYaaX$ xe
fWaaXgaaX$ xoi
jYaaXXbbX$ xong
hgXYVYZba$ yesterday
RRhhXWiXg?
PShiVWjXh? .
cbWedcXaV? ?
dfXXUcZZf@alcohol and going out #
hbZXaeXXY@alcohol and going out $
caVafdYUd@alcohol and going out .
hVaacZaaY@alcohol and going out @clothes and shoes
cYYZWgZfX@alcohol and going out @deleting
gYaaaYZZb@alcohol and going out @family
bWZYhYZZd@alcohol and going out @games music and films
ccdWbceXT@alcohol and going out @giving money
cfZcWaaaW@alcohol and going out @receiving money
XfaaXZaeY@alcohol and going out @refunds and paybacks
XfZaXfaaX@alcohol and going out @wages and income
WhaaYabaY@alcohol and going out @work done for others
hWaaYZaaY@alcohol and going out and
kUaaYZbbX@alcohol and going out for
gXaadYZZY@alcohol and going out la
hWaZZaabY@alcohol and going out ngo
eXZZYhaZX@alcohol and going out of
gWaaaaaaY@alcohol and going out online
XfZZYZaad@alcohol and going out quiz
XZabgaaaX@alcohol and going out thanh
iXfZYYYaW@alcohol and going out voi
fXaaZZaaZ@alcohol and going out w
ZYXalWUXi@asking #
efWZiUVWd@asking $
STdiVXhbd@asking .
XbUiZYhZX@asking ?
VUfhTWhba@asking @asking
gXeYYYZaY@asking @baby things
faeYVWadZ@asking @bills phone and internet
ZYeZYcXXg@asking @buying
gYfcYUbXY@asking @car fuel and parts
XVjYYcgYX@asking @deleting
YWcbZZfaZ@asking @family
WZbhXZcXc@asking @feelings and greetings
kVZXYccZZ@asking @friends and flatmates
dUeiZVZXa@asking @games music and films
UhgeVZdYU@asking @gifts and occasions
fVheZYZYU@asking @giving money
WYfcadTXg@asking @health and units
hdXYadZZU@asking @household things
ZdccTaaWf@asking @insurance taxes and fees
XXejUXbWe@asking @loans and debts
iXfebVWYW@asking @meals and snacks
cbhXWbWYb@asking @medicine and doctors
eWfZaZeaS@asking @people and firms that pay
ZXbdXdgYV@asking @pets
agccYZZXX@asking @receiving money
XbhhaWVYY@asking @rent and housing
gVbgWZeZV@asking @repairs and services
abaiaZYYX@asking @savings and investments
UfhXbYaYY@asking @selling and takings
gWecYYYaY@asking @sports
aVecWZZYf@asking @subscriptions
WTegfYeXX@asking @times and dates
SZfdWVebg@asking @tools and materials
eYiYbXYYY@asking @transport
WbgcaaabV@asking @travel
eTieabYYU@asking @wages and income
ZUafbaZXe@asking @weather and sport results
VSbbVdeee@asking @wishing and planning
bdUWbccWf@asking a
YZgVZajYX@asking add
ZYfYbgXZX@asking added
YZWeYZVbk@asking afford
XXldYbVdW@asking all
aZYYYajZZ@asking as
XZXcWaaZk@asking at
ZbYhZaYaY@asking bad
hYWZcYYZd@asking bang
WWdXhZYZe@asking been
ZZWhZaZbb@asking better
dYYWXaiXd@asking biet
ZYhdaZZaW@asking bua
gWZaaZaba@asking but
ZZZgYaZaZ@asking by
gXYfZYacW@asking ca
YYmXZXYbZ@asking cac
YZZahZbZZ@asking cash
ZZbZaZZZf@asking chuyen
ZVcVZhYdd@asking co
XXaaffaZX@asking counted
aYZhabZaW@asking cu
XYYZZaabk@asking dai
aZYgabXYc@asking dang
eTdWdfYfU@asking dau
gZZaYZdZY@asking day
WcWZfWjWb@asking de
bZabUfeYX@asking di
YZYdfYfYW@asking dollars
gYebYYYaY@asking don
WXbfYaYag@asking dong
WcbWVdgdY@asking dont
YeZaXgYaY@asking double
gWcZbbZZY@asking e
YZiYZZZbZ@asking everything
YYYXZZfag@asking excel
fXYfaaYaX@asking expensive
aWZffUddW@asking for
ebXYWgbYa@asking free
VcdffcWZU@asking from
VZcWbcblT@asking ghi
XYidYaZaX@asking gium
WXVcXjeXe@asking go
ZaYfYaeaX@asking goes
ZZgYaaZbY@asking goi
abYZaYgaY@asking happens
ZcdeYYbaV@asking he
mVaaYZaaW@asking helped
XcaZfZaaZ@asking her
dfXYYZhYW@asking here
aZcgZZYaX@asking hien
ZaYYYdjXX@asking hieu
aZgZZZYbZ@asking ho
YZYgZaabZ@asking hoc
ZZiYZaYbY@asking hom
aZdhZZWaW@asking hon
WeZgZZZaY@asking hop
UWacecadZ@asking in
bXZZXYgcc@asking it
XbXdUadda@asking ko
WZhaiYXZX@asking la
ZZWffWabY@asking lai
abZZWfXZe@asking lay
cXWkZXWad@asking left
WhZacYaaY@asking let
bYZYZZYZi@asking live
aaYYYZYlX@asking luu
TUfdXWiXi@asking me
SgbbcWZXe@asking minh
YWfgfXYZV@asking money
YYchUaccX@asking my
dXYgYZZaZ@asking nam
gZXaZdZZY@asking nhu
YZkZZYXaZ@asking nhung
caXXWcaiY@asking nua
YZZZZaaah@asking number
VZekbUaYa@asking of
WTcdieWYb@asking on
YYcaXdfZX@asking one
ZagYaaZbY@asking ones
YUaWicZZf@asking only
bYYgXXZYg@asking out
ZZgcaaZZW@asking over
ZaYfaaZbY@asking per
WWYZjeYeW@asking phai
YZdbXafZX@asking play
XReahfhXR@asking put
XbahYaZZY@asking quy
XXdeXbYYf@asking r
YYhWXeVYi@asking ra
ZZYYYZfZg@asking ranh
XZaafaabZ@asking read
VXfjVfXYb@asking roi
YWZZiZZda@asking said
faYZXYkYV@asking say
XYhUYcfZZ@asking see
aaZXabfaX@asking set
eUaZdZbXd@asking so
gZZZWZeaY@asking sua
WdecWYfYW@asking t
XYciWYcYc@asking ta
ZaYYZZegY@asking talking
ZgZaXZcaY@asking tay
bbfZZaXaY@asking ten
geZXXZZZa@asking than
WaefVdWfW@asking that
UWieXYeaY@asking the
ZZXfYahZW@asking theo
adZbVakYV@asking there
bXZagZaaY@asking three
aZfabZZZX@asking thu
UVgjYYXad@asking tien
ZaYYaaXZi@asking time
jXSaSanXa@asking to
VZfcWWXfg@asking toi
YZZZZaZah@asking too
fZfaWaZaV@asking took
ZZXfaaabY@asking tram
YYjXYZeZX@asking tren
YYXhaaZbb@asking trieu
YXfiYZWaZ@asking tu
XWXYfZhZb@asking two
ZbYYZaiZY@asking type
WXeYgfYZX@asking typed
YefYaZZaY@asking under
aZbbYZgZW@asking use
XZfbWYhYY@asking vay
YgZXXZZae@asking ve
ZdZWeYiWW@asking voi
iXZZZaaaY@asking washed
WXfhYdaaV@asking we
gVdgYXYaX@asking went
TWXYfeYaj@asking wish
XYdWeZkYV@asking write
YZdYfaYaY@asking written
VXXZkcdZX@asking wrote
bRYWeegVe@asking you
aaYXaaXZk@asking your
XZgbZWhZX@asking z
gaaZaaWZa@baby things
iWYfaYZZX@baby things #
ibZXZdYXX@baby things $
cecdTaWXc@baby things .
aUYdeXXec@baby things @asking
kWZaYZbaX@baby things @baby things
gZZaXcbZX@baby things @family
iWaaZZaaX@baby things @games music and films
hUdYVYZdd@baby things @times and dates
WgdZZZaaY@baby things @wages and income
haZZXabbX@baby things for
WXaaZaaah@baby things nang
XYZajaaaY@baby things to
WgZZdZaaY@baby things went
XnaZXWaYb@benefits and allowances
WpZZaZZZV@benefits and allowances $
fZfdXYYZW@benefits and allowances .
VjaaYaaaY@benefits and allowances @benefits and allowances
bfZYYZabX@benefits and allowances @family
YjZZYZabX@benefits and allowances @giving money
WhaaZaaaX@benefits and allowances @health and units
cfZZXaabX@benefits and allowances @receiving money
UhWcXYfZa@benefits and allowances @times and dates
ViZaZZaaZ@benefits and allowances @wages and income
XgaaZZaaZ@benefits and allowances first
WgaaZaaaY@benefits and allowances ki
gZXWceXYc@bills phone and internet $
YZgbZZXba@bills phone and internet ?
fTfdcaXYX@bills phone and internet @asking
hSdbaaXYc@bills phone and internet @bills phone and internet
agfYcXYYW@bills phone and internet @buying
fWaabaaaX@bills phone and internet @car fuel and parts
ZWZabaYcg@bills phone and internet @correcting
fbXYXZZZf@bills phone and internet @feelings and greetings
afeZUagZT@bills phone and internet @giving money
iWYdXYgaV@bills phone and internet @health and units
YffZWcaZV@bills phone and internet @household things
UkZaZYbbY@bills phone and internet @people and firms that pay
iYZWXcdZY@bills phone and internet @receiving money
WjZZYZabY@bills phone and internet @refunds and paybacks
cVagYabbY@bills phone and internet @rent and housing
gXdZYZZaZ@bills phone and internet @shops and brands
jVYYbabbW@bills phone and internet @tools and materials
VdZZWZeZg@bills phone and internet @travel
WicZYdYZX@bills phone and internet @wages and income
jYXXcZbbX@bills phone and internet @weather and sport results
WWiWfdXYb@bills phone and internet @wishing and planning
iWaaZZabY@bills phone and internet and
ZXZZZZabh@bills phone and internet ca
YYZagZWYf@bills phone and internet co
gUbgUYYZc@bills phone and internet for
fWccXccZV@bills phone and internet in
cXYXhaZbY@bills phone and internet la
XgZaZZabY@bills phone and internet money
dWZZXYabh@bills phone and internet ngot
YYaaYaZbg@bills phone and internet password
YfZaXdaaY@bills phone and internet r
jWZYXabbY@bills phone and internet t
WYaahZabY@bills phone and internet thanh
gXaaYZbaZ@bills phone and internet token
gWaZZaabZ@bills phone and internet voi
hXZZYabbX@bills phone and internet went
gcWWgdXaU@buying $
fYXZVcYYg@buying @alcohol and going out
bZhVZXeYZ@buying @asking
eVZZXZZZi@buying @baby things
fTdZXWZai@buying @bills phone and internet
cXZZVbZah@buying @buying
fRbdUbZai@buying @car fuel and parts
aWaYibeYV@buying @correcting
eTdYbbWZg@buying @cosmetics and hair
cXXYbffYX@buying @deleting
fXXcUaZZh@buying @drinks
dUbZWcZah@buying @electronics
eWYXhabYZ@buying @family
gXabZaaaX@buying @friends and flatmates
dcaZUdZZc@buying @gifts and occasions
baebfZZYU@buying @giving money
gXeWYZXZe@buying @groceries
jTaYccXZa@buying @hobbies and garden
dXdXaXaXg@buying @household things
bgYZcXZZY@buying @insurance taxes and fees
ecYYTYZZi@buying @meals and snacks
hWZbZZbbY@buying @people one pays
adZdVcbVd@buying @receiving money
SmZZWdcaW@buying @refunds and paybacks
gXeWWeYZZ@buying @rent and housing
gZdWYcbYX@buying @savings and investments
ecZYVcaab@buying @selling and takings
fVYaXYZbg@buying @shops and brands
eWYcZYYZg@buying @sports
hXaaZZaaX@buying @subscriptions
WbhaYcXYb@buying @times and dates
gVZaWaZaf@buying @transport
eVYbYaYZi@buying @travel
VfbZYVdcd@buying @weather and sport results
ZZXVacced@buying @wishing and planning
cWWZbbYZh@buying a
iWYYZYedW@buying and
cXYaYZaaf@buying bi
daXZUVYfj@buying cai
gXaaZaaaX@buying cap
aWZZgZeaW@buying chung
gWaadaaaV@buying con
dXgWdXYaa@buying for
YdiWYYdaW@buying from
cYYaXfhYX@buying ghi
YZaaYaiaX@buying hieu
fXZaYaabZ@buying hoc
XZbagZbaX@buying hom
eZgcWWYZZ@buying in
ZZjZZaXaY@buying j
YaYcZZgaY@buying la
gUaaZfZYY@buying mau
bgYZbVZab@buying my
hXZaZZaaY@buying myself
YaiYZaYaX@buying nhung
bdZaYgYaV@buying nua
cVeYdeVXd@buying o
fcZZXYZZb@buying of
XcgXaXYZd@buying on
YXaagZaYb@buying says
hfXZTYeWa@buying sua
YZaaaXZYh@buying thanh
WYaaZdaZg@buying that
bWXYeZhZZ@buying tien
gXaaZZabY@buying ve
YZYaYZefY@buying voi
kcWXZdYYX@car fuel and parts $
fceYWbXWb@car fuel and parts .
VZdafXVXi@car fuel and parts @asking
aefYZeYYU@car fuel and parts @buying
kaYeVbZZU@car fuel and parts @car fuel and parts
YYcXYgeYZ@car fuel and parts @deleting
caUfZbXdZ@car fuel and parts @giving money
dWaZVZbbf@car fuel and parts @hobbies and garden
bfZaXdaaV@car fuel and parts @household things
gXYZdZcaW@car fuel and parts @loans and debts
fYaaZaaaY@car fuel and parts @medicine and doctors
fcYZWdaaW@car fuel and parts @places
daXfVXZbf@car fuel and parts @receiving money
XgZZbcZZX@car fuel and parts @refunds and paybacks
gTfYbYZZa@car fuel and parts @repairs and services
VbeZWZaag@car fuel and parts @selling and takings
dUZdYdYYe@car fuel and parts @times and dates
gWYaeZbaX@car fuel and parts @transport
WTeUfcbZg@car fuel and parts @wishing and planning
gYZbYaabX@car fuel and parts a
gXaaYabaY@car fuel and parts again
fecaXXZaW@car fuel and parts and
eVYcYZabe@car fuel and parts at
hYaaYZabX@car fuel and parts cu
fXZZZabbZ@car fuel and parts cua
eYYZWgaYa@car fuel and parts di
ibYfVYaaV@car fuel and parts for
gYaaYZaaY@car fuel and parts hut
fXgWeaXZV@car fuel and parts la
hXaaYabbX@car fuel and parts man
ffaaXZaZW@car fuel and parts moi
VgZZdZaaZ@car fuel and parts n
ZZXgZdaaY@car fuel and parts of
fXaaaaaaY@car fuel and parts online
fYYZXcZfW@car fuel and parts roi
iaaaXZbZX@car fuel and parts sau
fXXeZaaaY@car fuel and parts set
WhaaYZbaZ@car fuel and parts space
YafYaaZaZ@car fuel and parts stops
WYZagZbbZ@car fuel and parts thanh
bcYYfZYYa@car fuel and parts to
gXaaYabbX@car fuel and parts ve
fUYZcdZZd@car fuel and parts wash
mWaZXZaaX@car fuel and parts xe
gdYXaaYXc@clothes and shoes
jbXXYbYYc@clothes and shoes $
ddaYWZWYg@clothes and shoes .
cZcZdXVXh@clothes and shoes @asking
icYbaZYZW@clothes and shoes @clothes and shoes
cXZZZgZZa@clothes and shoes @deleting
cfZZcZaZU@clothes and shoes @feelings and greetings
ZfaaYZbaY@clothes and shoes @games music and films
YgZZeYZaW@clothes and shoes @groceries
gUZXbaYae@clothes and shoes @health and units
ZdXYYZabg@clothes and shoes @meals and snacks
XcXYZfaZd@clothes and shoes @receiving money
gZccXZZaX@clothes and shoes @wages and income
gZdXaaZYY@clothes and shoes @wishing and planning
fWaaZcaaY@clothes and shoes a
gWaaYZaZb@clothes and shoes again
gZZabYaaX@clothes and shoes and
aXacfZaZY@clothes and shoes co
hVaaYabbY@clothes and shoes cong
WiZaZYaba@clothes and shoes cu
cbZZXhaXX@clothes and shoes di
WZaaaZZag@clothes and shoes do
abZYXZjaY@clothes and shoes du
hYYZWYZaf@clothes and shoes for
fWZYgZZbX@clothes and shoes la
WhabYZabY@clothes and shoes lay
gXaaYZaaZ@clothes and shoes n
hXaaYdaYX@clothes and shoes nua
iUaaZaaaY@clothes and shoes phong
hXaaYaaaY@clothes and shoes resoled
WgZZYdabY@clothes and shoes roi
XcdYdcaaV@clothes and shoes so
XYaajZbbW@clothes and shoes thanh
XaYYiZZab@clothes and shoes to
hYabYYaZZ@clothes and shoes two
gWaaYaaaY@clothes and shoes with
WVWYjaafa@correcting
XfWXjaYVc@correcting #
YZZarVZUa@correcting $
RWbYhZefZ@correcting .
UXbakYadW@correcting @alcohol and going out
TaYedcbXc@correcting @asking
WXaaiYaeW@correcting @baby things
XWZakXZZc@correcting @bills phone and internet
jWXZfdacP@correcting @buying
dWbaidZXU@correcting @car fuel and parts
WWbVdbamW@correcting @correcting
YXaekXaYV@correcting @cosmetics and hair
VXZXafYia@correcting @deleting
QbbbpYbZV@correcting @drinks
ibZZYXcVb@correcting @electronics
dYYdZaXVh@correcting @family
YdYZeeYbV@correcting @games music and films
afZZhWaXW@correcting @gifts and occasions
XcZaYaWbg@correcting @giving money
RTYcleZac@correcting @groceries
dWZYYdYgZ@correcting @health and units
WYaaiZaaZ@correcting @hobbies and garden
gaaaeZZWW@correcting @household things
ZcYehYZYW@correcting @insurance taxes and fees
VTZZncbXb@correcting @meals and snacks
aYZblXZYW@correcting @medicine and doctors
ZVdYfXXbe@correcting @people and firms that pay
WdaZhXadX@correcting @pets
VeXaacZWi@correcting @receiving money
gYaaeZcXV@correcting @rent and housing
XYYYfYegW@correcting @savings and investments
VZYZhcXXh@correcting @school and books
YXaajZaaX@correcting @shops and brands
YYaaiZaZW@correcting @sports
lXaaTYYiW@correcting @subscriptions
UVXYiYfhX@correcting @times and dates
UWacmYZZa@correcting @transport
cWdYhXdYW@correcting @travel
YSbbecVcg@correcting @wages and income
XdcahWbWY@correcting @weather and sport results
XWbVeeahX@correcting @wishing and planning
OZZYoZhcT@correcting a
YaaZhZcZY@correcting an
lWbZTZYYd@correcting anh
WZabiZbZY@correcting bi
VaZZgZaYf@correcting ca
fXYZXWbde@correcting cai
aZZcdXhYW@correcting co
XYaafaabY@correcting con
WXYXfaYia@correcting di
ZaaagZaZY@correcting dollars
YZaZWcYnW@correcting dont
mWYbUcZeV@correcting ghi
XZaalZYYX@correcting gia
XYabfZaaZ@correcting ho
aaaaXYafZ@correcting hold
XdYZhYbaW@correcting hom
TWZZnZdbY@correcting it
XXaaiZZeW@correcting its
VYaalZcYW@correcting la
XXZZjZaZc@correcting lai
YaaZYacYf@correcting language
YZaaYYZkY@correcting leave
eaZYYZZYf@correcting light
ibaaVaZaY@correcting may
UTVmcaaVj@correcting minh
ZZaZkZaYX@correcting muc
YUXXcYbgh@correcting my
VXbahaaaY@correcting new
eYYZgYcaV@correcting of
VXaajdZZX@correcting phai
ZZZahZaaX@correcting qua
XZfZjYXYY@correcting roi
XWYYnecXV@correcting so
ZaaaXZYlX@correcting stop
YaZZgaZaY@correcting stuff
WZbahaaZY@correcting sua
fWZaaXZYg@correcting ten
ZZaagYZaZ@correcting thanh
aXYYgaXgY@correcting that
ZZZabgZaX@correcting thats
dRXXjdbaY@correcting the
ZaaaWZagZ@correcting thoi
WaYfgbcUY@correcting tien
ecXYaaZWg@correcting to
ZZaaWdahW@correcting y
gaZXdcVXb@cosmetics and hair
ggYZWYZaX@cosmetics and hair #
hWYXbeXYc@cosmetics and hair $
YZgXaaabY@cosmetics and hair ?
eVdZgWXZc@cosmetics and hair @asking
XhaaYZaaY@cosmetics and hair @correcting
gYaaVYaad@cosmetics and hair @cosmetics and hair
ZbZaagZZX@cosmetics and hair @deleting
ZhWaeWXZd@cosmetics and hair @giving money
jVaaXZbbX@cosmetics and hair @household things
YdYdXZXaf@cosmetics and hair @receiving money
dXfaYYaaY@cosmetics and hair @school and books
hYdaYZabW@cosmetics and hair @shops and brands
aYZgZZaaa@cosmetics and hair @wages and income
WXZZcYaai@cosmetics and hair @wishing and planning
hacZXYaaX@cosmetics and hair and
ZfYZYbbbY@cosmetics and hair from
gYbbXaaaY@cosmetics and hair moi
gXaaZaaaY@cosmetics and hair online
hXZZcYaaY@cosmetics and hair thai
XYabgaaaX@cosmetics and hair thanh
WZaahdZZX@cosmetics and hair to
XXZZZabbi@cosmetics and hair turned
gXaaYaaaY@cosmetics and hair voi
VUcVakbhW@deleting
cZfZYebVX@deleting #
dXeXZjWWb@deleting $
SSdZVgcmZ@deleting .
WXbZckYbX@deleting @alcohol and going out
XYbcbbbiR@deleting @asking
bXYabiZYY@deleting @baby things
dWbZcfYYX@deleting @bills phone and internet
YWbYgeYYc@deleting @buying
aXeYdhYWX@deleting @car fuel and parts
VXcZfjYXX@deleting @cosmetics and hair
SYUbWrZgX@deleting @deleting
SXdZemYXX@deleting @drinks
VUbZViXci@deleting @family
VWbYUgcjZ@deleting @feelings and greetings
YXadakYYX@deleting @games music and films
aYeXggXWV@deleting @gifts and occasions
TbaYciadV@deleting @giving money
XTbXaicac@deleting @groceries
XZcZagaZY@deleting @hobbies and garden
VacaYlZXX@deleting @household things
cWaZcdgXW@deleting @loans and debts
WUaZdmYWb@deleting @meals and snacks
ZYWXgdYVi@deleting @medicine and doctors
YZbZfcZaX@deleting @people one pays
YbcXcbdcU@deleting @receiving money
UXYZfhZdY@deleting @rent and housing
bXfZXhZYY@deleting @repairs and services
YcaZfeYWY@deleting @savings and investments
bYXZgiZWW@deleting @school and books
WYeahbZZY@deleting @shops and brands
YVbYdjbaV@deleting @times and dates
ZbaXViccW@deleting @tools and materials
fWaafdZaU@deleting @transport
ZYXYhaXcb@deleting @travel
hZcWZebaT@deleting @wishing and planning
SWdYZkecV@deleting a
YYaaZdZgX@deleting about
aaXZZiaZZ@deleting all
ZdYYYdfZY@deleting an
ZZZbXhZZZ@deleting bot
ZZZaZhZZZ@deleting both
VbXaWjYhX@deleting cai
ZYgaWaeYX@deleting co
YXYaYZabk@deleting con
cZXZXdhZY@deleting cu
XXiZdeYXY@deleting cuoi
XdbZWbYhX@deleting da
ZbXaYiZZZ@deleting dau
YfbZWXYhZ@deleting de
YYYZbgYfX@deleting di
YZXahdYcX@deleting do
ZaWZajZZZ@deleting everything
YWgWcccdV@deleting for
YZjZYbZZY@deleting from
YZYZYiXeZ@deleting ghi
XYgZdaZZX@deleting hom
aYWZWmXjS@deleting it
aaaaZXZgZ@deleting lenh
WYYYYaXfj@deleting me
YZZaZgaaZ@deleting mine
ZcZZZnYXU@deleting minh
bYhZYbZaY@deleting moi
XVWYXfYcl@deleting my
XZWZjbYYd@deleting nay
YfYZYbZeZ@deleting nua
ZaZaafZYa@deleting o
WZeXYidYX@deleting of
WfYaWicZW@deleting one
jYZbXfaWU@deleting ra
dZgWXedXV@deleting roi
mZabZSZYa@deleting seo
abYYaZgZY@deleting something
ZWZZYkXjT@deleting that
UUZaUvbaX@deleting the
YYeaZgZYX@deleting tien
XddYXXcVi@deleting to
YYhZZcZZZ@deleting tren
ZZWZigZWa@deleting vua
ZaYaZgZZa@deleting with
oYabZRYYa@deleting xam
ffZZTYaaa@drinks #
iWZXedYYX@drinks $
daYcacVVf@drinks .
UbYceYYda@drinks @correcting
ggZcUYbaU@drinks @drinks
YWZdhaabX@drinks @family
YgZYcYZZa@drinks @health and units
gXaaYaaaY@drinks @meals and snacks
aeWZXZZbg@drinks @medicine and doctors
VgZZcZaaZ@drinks @wages and income
cWeYWcZYg@drinks @wishing and planning
YZabYhbZZ@drinks di
jVaaYZbbX@drinks for
fXaaYZaab@drinks leo
fYaaYZbaY@drinks n
YZaZYZbag@drinks roi
XYaajZabY@drinks thanh
WZaahZZaX@drinks to
lUaaYZabX@drinks voi
gYaaYZaaY@drinks w
gcXWYcZYb@electronics
icZaZYYaX@electronics #
laZXXaXYb@electronics $
cZdWfWYXe@electronics @asking
acaZXYZag@electronics @family
cWaaYgbaX@electronics @people one pays
dbYYXYgdV@electronics @receiving money
efbXUfWYa@electronics @times and dates
iZaaVaaaY@electronics case
XYaaZaaah@electronics con
ThaaZYYaf@electronics cu
gXaaaZaaY@electronics ki
YYaahYaaY@electronics la
jVbbWZaaa@electronics moi
WZbbgaaaX@electronics to
gWaaYaaaY@electronics with
bcYWaWeYf@family #
hdXVeWYYd@family $
UZbbbabbc@family .
YXbfYbZbb@family @asking
hadZVdZZU@family @baby things
ZXgXYaZYf@family @buying
cfccVXYab@family @car fuel and parts
faYYWbYZe@family @clothes and shoes
RcbadcdaY@family @correcting
gZZZXXabd@family @cosmetics and hair
bZXXahadV@family @deleting
beZcfWZaU@family @drinks
YUaVcdZff@family @feelings and greetings
efZdYbZZT@family @gifts and occasions
TlbbXaaYZ@family @giving money
ebXcVaYbb@family @health and units
gYZaYYaab@family @insurance taxes and fees
iaYZVXaae@family @meals and snacks
hWbaaaXYb@family @medicine and doctors
gWcXcbYZa@family @places
aYZXcWbZi@family @receiving money
XfXXXWffb@family @refunds and paybacks
eZaWVfXZg@family @religion and donations
hbfaWYaaU@family @school and books
haaZXZbbW@family @sports
aZcfZZYXc@family @times and dates
gXdYXcaaX@family @tools and materials
dTZYebZad@family @transport
cbXYVfdZc@family @wages and income
cabUZabda@family @weather and sport results
gYZaZZZbY@family @work done for others
aaYaZWXch@family a
gcZZYYZaY@family and
gXZZYZaac@family at
ccXbbaXeV@family ban
XgdaXYYZb@family bay
YYeYZYZaf@family by
YgZaXZdaY@family ca
ZZZZaafZZ@family cach
dWYZagZZa@family cai
YWaYZaZZj@family cao
UiaaaZbbY@family chipped
ZReWbbcXj@family co
hZdXVbZYc@family di
aSZZcYeZh@family doi
VkYZgbZYU@family dua
WjaaZZaaX@family dui
XfaaZZbbY@family finally
UUeXeebea@family ghi
gXaZYYaad@family giu
WlaaXZaaX@family goi
ZjdYWYYYb@family gui
fWaaZZabb@family hoc
gehYWXZZT@family in
fVYdeZZaX@family lai
iUZdZZeYW@family lam
agZZZZbbX@family ly
fVaaXZYYi@family minh
eZgYYYZaY@family mo
ViZdaYZZX@family moi
ZfbWWZZZf@family nam
XbZZYZYZk@family ngoan
XhaYXdZcW@family no
aibZXYYaX@family o
iWZaZYbbX@family out
cXZcXYaag@family phai
YiYZXZebW@family put
YZZaafaaY@family sees
VjaaZaaaX@family slipped
WZXbgbcYb@family so
WgdZZXaaZ@family tam
fZdZXeYZW@family the
YVgbWZZai@family thieu
WhaaYdaaX@family thin
eZYiWYZZa@family tien
eTYYedXXf@family to
aUeXcaXbe@family toi
cZYXXZZYl@family tram
cacdeaWbS@family tu
WVYZcZbbj@family turned
ZaaZaZgaX@family use
aXaZWhXXi@family vao
YWVeeXgXc@family voi
hbZZZZZZX@family with
WgaaZaabX@family x
iWaZYZaaa@family xin
YZYYaZYbg@feelings and greetings
eaYfcWVXc@feelings and greetings #
fgaWdbXXX@feelings and greetings $
VWbZcZYbj@feelings and greetings .
ZZgZXZaZd@feelings and greetings ?
aYeaUbeXb@feelings and greetings @asking
aYYYZWWfk@feelings and greetings @buying
ZgZaWbZeW@feelings and greetings @car fuel and parts
UTVgkVchY@feelings and greetings @correcting
bZUYVjXiY@feelings and greetings @deleting
YcYUbbYch@feelings and greetings @family
ZYWVXefUn@feelings and greetings @feelings and greetings
jVaaWaZZd@feelings and greetings @friends and flatmates
YgfWWWeYb@feelings and greetings @games music and films
YfZZdYZZZ@feelings and greetings @health and units
YYZaYfZad@feelings and greetings @hobbies and garden
hYaeXaaZW@feelings and greetings @household things
hYabXZabX@feelings and greetings @insurance taxes and fees
hbbaZYaYW@feelings and greetings @meals and snacks
fdaZXZZaW@feelings and greetings @places
TcZdYZZZh@feelings and greetings @savings and investments
cbXebWZgU@feelings and greetings @tools and materials
dbXYVdhXY@feelings and greetings @travel
icYZXYaZY@feelings and greetings @wages and income
WcYZdYYZh@feelings and greetings @wishing and planning
dWZYeYYXf@feelings and greetings a
lZabWYbZW@feelings and greetings add
XYcYZaZag@feelings and greetings and
dZZZZbYgX@feelings and greetings dont
ZcYYWcXWl@feelings and greetings for
ZaYYXXZZm@feelings and greetings ghe
VVZZYZgaj@feelings and greetings han
XYZYgddZW@feelings and greetings la
YZZZaZZbg@feelings and greetings lam
iVZbXYaac@feelings and greetings minh
YYZYcaZag@feelings and greetings nam
YVhYdZZZb@feelings and greetings nay
dYYYZZZag@feelings and greetings new
ZaaYZaaYh@feelings and greetings nhieu
kZYaXYbaW@feelings and greetings note
jVXZbYZca@feelings and greetings of
ZZZaZYZYi@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
ZZXXWaYWr@feelings and greetings qua
hYXWXZeXf@feelings and greetings so
aaYZYhaaY@feelings and greetings take
YZZZZZYZj@feelings and greetings tavi
XZZYXbZdi@feelings and greetings that
ZYaaYYaYk@feelings and greetings thats
ZaYaaZYZh@feelings and greetings there
ZaaaYaagX@feelings and greetings thoi
ZWXXcbeYg@feelings and greetings to
leYYVXZaY@friends and flatmates $
ZdVbUabbg@friends and flatmates .
dVcYababb@friends and flatmates @asking
ViZaYYZab@friends and flatmates @buying
WfZZZZXdc@friends and flatmates @electronics
QhaZcebXZ@friends and flatmates @giving money
fXXbbbcYY@friends and flatmates @loans and debts
aXYaXYbZj@friends and flatmates @receiving money
XkaaXYabY@friends and flatmates @refunds and paybacks
VibaZZabX@friends and flatmates @rent and housing
hTXdXgXXe@friends and flatmates @wishing and planning
fZaaZaabW@friends and flatmates and
ZaaZYZbZg@friends and flatmates co
gaaaYZaaW@friends and flatmates for
WgaaaaaaX@friends and flatmates ha
ZZZZZaYai@friends and flatmates la
gXaaYZaaZ@friends and flatmates my
aZYZaaXag@friends and flatmates ten
fWaaaaaaY@friends and flatmates to
fcZZZXYZa@games music and films #
lgYWYcYXV@games music and films $
gWcZZZaaY@games music and films @alcohol and going out
XeYdXYZag@games music and films @clothes and shoes
afYYcgZXV@games music and films @deleting
daeXYgZZW@games music and films @family
ibZZXYabX@games music and films @games music and films
ZiXYZZabY@games music and films @gifts and occasions
WdYeVdZac@games music and films @groceries
ZbfXYYZac@games music and films @health and units
bffXYYZZY@games music and films @meals and snacks
aWXXfZZbh@games music and films @places
YgccYbYZW@games music and films @receiving money
afZcacYYX@games music and films @school and books
gXZaZaaaY@games music and films @subscriptions
aagdTbaXZ@games music and films @times and dates
TgdbacYZX@games music and films @wages and income
ZYgcZaYbY@games music and films all
gWZaaZabZ@games music and films but
YZaZahZZY@games music and films di
fcZZXZaaZ@games music and films doi
iVaZaaaaY@games music and films elixir
YZfYaaabZ@games music and films everything
gVXhXZaaX@games music and films for
YVgdXceaT@games music and films me
aacfUaZZb@games music and films on
hXaaYaaaY@games music and films set
YXYaYZZbk@games music and films tai
VciVfZXdW@games music and films the
XfYZbYYZg@games music and films to
XYXjbaZaY@games music and films tu
eYXYgYYab@gifts and occasions #
hfXYVdZYY@gifts and occasions $
bZdZZZXWg@gifts and occasions .
ZbcWYXZaj@gifts and occasions @alcohol and going out
hYaZYabaY@gifts and occasions @baby things
acgcXYZZW@gifts and occasions @buying
efdXWdZZV@gifts and occasions @clothes and shoes
cZYZgZZXb@gifts and occasions @correcting
ibcXcaZaQ@gifts and occasions @family
ebaZdYaaV@gifts and occasions @friends and flatmates
geYWYecZT@gifts and occasions @gifts and occasions
VjcbaYZaW@gifts and occasions @health and units
bVdYddaaY@gifts and occasions @insurance taxes and fees
hXZaZZabY@gifts and occasions @loans and debts
iZZaaXbbW@gifts and occasions @meals and snacks
ZfabYZbbW@gifts and occasions @places
agXdVXaac@gifts and occasions @receiving money
afZZYabbY@gifts and occasions @rent and housing
fZZaZZbbY@gifts and occasions @school and books
TaccfYZab@gifts and occasions @selling and takings
fXaaZabbX@gifts and occasions @shops and brands
dUZYfYabc@gifts and occasions @tools and materials
WfYcYdZaY@gifts and occasions @work done for others
VhaaYZbbY@gifts and occasions at
YgZZcYbaX@gifts and occasions ben
iXZZZXZac@gifts and occasions for
VlZabYabV@gifts and occasions from
aYZahZaZY@gifts and occasions la
fXYYdYZZe@gifts and occasions me
UdZYZZabi@gifts and occasions minh
aidWbXaaW@gifts and occasions money
XYYfYaZZg@gifts and occasions nay
WjaaYbaaW@gifts and occasions of
YXeZgYaaX@gifts and occasions so
YZZahYbbX@gifts and occasions thanh
ZYYYgddaV@gifts and occasions to
WfZdZZZaZ@gifts and occasions toi
eiWVaaYYc@giving money $
bVcbbcccV@giving money .
XYWhYZeZb@giving money ?
gcXdVdYYY@giving money @alcohol and going out
WahgaZYaV@giving money @asking
fcadVbZZW@giving money @baby things
aYbaWdYYg@giving money @bills phone and internet
ccVcdZeZT@giving money @clothes and shoes
gcWdWYYaa@giving money @correcting
VWYVkiXdY@giving money @deleting
egbYYeZaR@giving money @drinks
hZbcaYXYZ@giving money @family
adcWRabcf@giving money @feelings and greetings
WadfWcYeV@giving money @games music and films
biXYWaZZb@giving money @gifts and occasions
cacbYhXYV@giving money @giving money
eUaXgWcab@giving money @insurance taxes and fees
bfZZYaYZa@giving money @meals and snacks
ZcVfXWaag@giving money @medicine and doctors
gdabbWZaV@giving money @people and firms that pay
faXZaXaab@giving money @people one pays
cXXhaXaZa@giving money @places
YgabbaYWb@giving money @refunds and paybacks
ZVbffcbYU@giving money @religion and donations
deafUbZZV@giving money @repairs and services
aeUcaaZYd@giving money @school and books
YkYZXcZbX@giving money @shops and brands
fbfaWZZaV@giving money @sports
ZXYYYdbYh@giving money @subscriptions
XbfgdbUaU@giving money @times and dates
fZabdfXYS@giving money @tools and materials
YdeVZaaXf@giving money @travel
gdYcScbZY@giving money @wages and income
WeZfZacVZ@giving money @wishing and planning
cXacUabYg@giving money @work done for others
gWdaaacXW@giving money a
kYZYaaaaV@giving money about
jWZaYZaaZ@giving money anna
gWaZYeZaX@giving money bai
gcYaWaZZb@giving money ban
fYYZZZebY@giving money bang
febYXYaaY@giving money be
eXXfZZabY@giving money ben
gWaaaaaaZ@giving money both
XYVVfjbeU@giving money cai
XebXVdcXe@giving money chu
fcaaYXaaY@giving money cu
VfZcYZZad@giving money cua
XaXYdWadg@giving money de
afXdeXfWT@giving money di
YgaaYZbbY@giving money dot
WfdbYZbaW@giving money du
YgcdVabXX@giving money for
VejWXZeZW@giving money from
XYoWZZYaZ@giving money gi
fhZYXYZZX@giving money gui
dfYZcWaaW@giving money her
gXcaYYaaZ@giving money ho
YZWfZZaaf@giving money hon
jWZaXZZZc@giving money hung
gYZZYXaZd@giving money huy
XcgbVbcXa@giving money in
hcYYbfZXU@giving money it
iXZZZZabY@giving money kevin
eYZXYZgbZ@giving money khac
WgaaaZabZ@giving money kho
WYYiYaabb@giving money khoang
beWZcedXU@giving money lai
cdTbRVdal@giving money lan
XhabYZdaW@giving money len
WhZeZYYaY@giving money lo
eafaXYaaX@giving money lop
ZaZaWXbbh@giving money ly
ZidcaZZXU@giving money me
PifYVadXe@giving money minh
UYUjbZaae@giving money more
WegYWgYZX@giving money muc
kVaVYZYZf@giving money my
hWbaYZbaY@giving money na
XYXcYXkZd@giving money nao
ZbWhZaYaa@giving money nhat
ZZXkaaYbX@giving money nhiu
gXaaZaaaY@giving money nho
ZYkXaaXbY@giving money nhung
jVaaZZcbW@giving money no
XYZZabbZh@giving money nothing
gdZbXYZbW@giving money nua
VfYiYZaaY@giving money nuoi
cXhZYaabX@giving money o
cWWiXbZad@giving money of
haZaZXabY@giving money off
ZbbjaaWZT@giving money on
XYZacfabY@giving money one
ZaZZZZfaZ@giving money or
RifXebaYW@giving money out
YbbXZZaYj@giving money over
YZYjaaZaY@giving money per
hXZZYZaaa@giving money priya
TdUhkWXXc@giving money qua
hWZeYYabX@giving money quy
YbZYegZYW@giving money r
dYdbchXXT@giving money ra
acfTYgXdX@giving money roi
iXYZdZZaX@giving money sam
bVbaecfYU@giving money so
ThdgWdYZW@giving money t
bcdYXXYZg@giving money tam
kWYYaZaaY@giving money thang
XiaZXabaZ@giving money their
aeaadZaZU@giving money them
XdZaagabW@giving money thieu
XdbhVZYYb@giving money tien
cWaebWYXg@giving money toi
kVZZZZaaX@giving money tom
YcaZgZaWa@giving money tron
jXZZZaabW@giving money tuan
aZeWkYXZW@giving money vao
eWbcfXVYc@giving money vo
bYZZZZiZY@giving money voi
gVZZZYaae@giving money vy
VYeeXYYZg@giving money xin
jeZaWYbbU@giving money xong
gcXXdXZZb@groceries #
ibXVbbYYa@groceries $
baaZcZWXg@groceries .
ZaYfZaXba@groceries ?
YUceebXYc@groceries @asking
beZbUXdZd@groceries @buying
VfZYdaYdX@groceries @correcting
hWaaYabbY@groceries @cosmetics and hair
jWZZdYaaW@groceries @drinks
gXaaYZbbY@groceries @electronics
dYddaeUXX@groceries @family
WicZXZbbX@groceries @gifts and occasions
faXabXYYc@groceries @groceries
XhbWUcbZc@groceries @health and units
hUZZWbbYf@groceries @meals and snacks
bZXcYXZag@groceries @places
VbcacZbXd@groceries @receiving money
ZfZZbZabX@groceries @school and books
XgeYcYZZW@groceries @selling and takings
ZabcgZYZV@groceries @tools and materials
aVYgXZdZe@groceries @travel
fYbZcWYZd@groceries @weather and sport results
faYXZcYZc@groceries and
bhaaXZabV@groceries at
aeeYeXZZV@groceries ban
agZeXYZaX@groceries ca
hVaaXabbY@groceries cong
WYaZaaaaf@groceries crazy
fVacZYaad@groceries cua
bdZYWfYZb@groceries doi
gXZZWYaaf@groceries for
iVaZZZbbZ@groceries from
bWZaYZaag@groceries hoi
YZYiaaabX@groceries khoang
hWaaYaabZ@groceries littmann
YZgYaaZbZ@groceries nhung
WaaZXZabi@groceries noi
iYbaZZbZX@groceries nua
gXZeYZaaX@groceries on
XVVgaXdXi@groceries qua
cgYYaYaZY@groceries roi
gYaaYZaaZ@groceries roll
ZgaaXaabX@groceries rung
XXaahabaX@groceries thanh
gYaZXcZdW@groceries thoi
UiZZhYZaW@groceries to
ZgZaYabbW@groceries ve
cdWaYXZYj@health and units #
hdYYcXZZX@health and units $
aZbZXaVZl@health and units .
iXbaXZabX@health and units @alcohol and going out
ZXXXhbcZb@health and units @buying
chZZVadYX@health and units @clothes and shoes
cVbccdZcU@health and units @deleting
fXaaYZZZe@health and units @electronics
bVYXfcbXf@health and units @feelings and greetings
ZadYXYZag@health and units @friends and flatmates
ceadXaZbU@health and units @giving money
fcabUdZYZ@health and units @health and units
cUbYdXZag@health and units @hobbies and garden
hYZZdYZZY@health and units @medicine and doctors
aYWeWXeZg@health and units @pets
YgafYZYaW@health and units @places
UeYfdZZZY@health and units @rent and housing
UiZZeYZZb@health and units @selling and takings
gWaaZZZab@health and units @subscriptions
ZXYbbWcag@health and units @times and dates
YhdaWXeaV@health and units @wages and income
YZXgaZXad@health and units @wishing and planning
aZZZYZZah@health and units and
VgYZYaaae@health and units at
iVZZdXZZc@health and units cai
XfaZcZaaX@health and units chia
fXZZYYafZ@health and units ghe
VXbahZZab@health and units gia
UefXWYYZk@health and units in
XYaZiZeaW@health and units la
acaZWcZYf@health and units moi
XgcaYaZaX@health and units mu
aXaagaaaW@health and units nem
hXbaZZaaY@health and units off
SWWceXZhh@health and units on
XdYZYYaag@health and units out
YYaaXaaZj@health and units outside
eXZZXZaZf@health and units qua
YYZZffZYY@health and units r
XUXWWeffh@health and units roi
fVcbebXZX@health and units so
adWYTgcZe@health and units ta
YfaaZYbbX@health and units tho
YXdjZYZbW@health and units tien
WZaYaZZai@health and units toan
gXabYZbaY@health and units xop
iYYXYbYac@hobbies and garden #
fdXUdYXXf@hobbies and garden $
cabVabbbZ@hobbies and garden .
WZVfhbXYb@hobbies and garden @asking
hXXfWYYac@hobbies and garden @giving money
VjabXZabX@hobbies and garden @household things
XaaiXYabZ@hobbies and garden @insurance taxes and fees
fXaaZaaaY@hobbies and garden @religion and donations
hWaaYaaaY@hobbies and garden @repairs and services
VlZZYabaX@hobbies and garden @selling and takings
XiYaZbYZZ@hobbies and garden @times and dates
fXaYYYZaf@hobbies and garden @wishing and planning
YfZcYaaaY@hobbies and garden @work done for others
gaYdXcZZX@hobbies and garden and
ZgZZYabbX@hobbies and garden at
fcYYXYfaW@hobbies and garden for
VfdYYbZZc@hobbies and garden in
fcYXZbYYc@household things
fbdZZVYbZ@household things #
jbXYZeXYX@household things $
dcYZZYWYg@household things .
XYgWYbYbf@household things ?
cZYZXYbag@household things @bills phone and internet
gUZbgaZZV@household things @buying
WcaZgZaaY@household things @car fuel and parts
djaaWZaZW@household things @correcting
hVaaYabbY@household things @drinks
hXaaaZabW@household things @electronics
YdYeYXYYg@household things @family
dbYYYYaZf@household things @games music and films
WgZagXaaW@household things @people and firms that pay
fVaacYbbX@household things @people one pays
gXZYbYZZc@household things @repairs and services
WiZaYcaaX@household things @selling and takings
gaaZZZaaX@household things @tools and materials
YfaaXYZad@household things @travel
ZVXdgdXYb@household things @wishing and planning
YefXXYZZe@household things @work done for others
bXaaYZaZf@household things again
bgZZXcaaW@household things and
fZaaYaaaY@household things cu
cXZZZcZfY@household things di
gZZZXYaad@household things from
fYaaZZabY@household things hoc
cWeaWYZag@household things hoi
jWaaZZaaZ@household things lady
VeaYYYZZi@household things left
iaaaXaaaW@household things moi
fYaaZaaaY@household things music
iWabXYbaY@household things nhua
YZZZZdZgY@household things no
aXaZfcZYa@household things nua
cfZaYaZZY@household things one
bXZaXjaZY@household things the
UdaajZZZX@household things to
iXbaZZaaW@household things voi
fdZXcbYXY@insurance taxes and fees
fdXYbXZaa@insurance taxes and fees #
lcYWbaZYV@insurance taxes and fees $
SgacecZXZ@insurance taxes and fees @asking
ViaaYabbX@insurance taxes and fees @benefits and allowances
hXaaZZabY@insurance taxes and fees @car fuel and parts
baYZYgZcX@insurance taxes and fees @deleting
ZaZZgcZaV@insurance taxes and fees @family
WlZaWcZaW@insurance taxes and fees @giving money
aaYZXbZag@insurance taxes and fees @health and units
iYeYeWYYW@insurance taxes and fees @insurance taxes and fees
afZaYeYaX@insurance taxes and fees @loans and debts
hWaaZZabY@insurance taxes and fees @people one pays
gdbXVcfZT@insurance taxes and fees @receiving money
SkeadYXYX@insurance taxes and fees @refunds and paybacks
XiaaYaaaY@insurance taxes and fees @savings and investments
YbecTbZXf@insurance taxes and fees @times and dates
ZgYZXZaac@insurance taxes and fees @weather and sport results
VabZgabbY@insurance taxes and fees con
fXaaZaaaZ@insurance taxes and fees first
fcZYWebbW@insurance taxes and fees for
ZgcYYYabY@insurance taxes and fees from
lVZaXbbbV@insurance taxes and fees me
gXaZZabbX@insurance taxes and fees nhan
kVbaYaaZW@insurance taxes and fees of
hXZYYZYae@insurance taxes and fees on
VZaZiZabZ@insurance taxes and fees ve
habZYZaaX@insurance taxes and fees y
bdfZaXXYa@loans and debts #
jgWUYYXad@loans and debts $
ZbeecXcUX@loans and debts .
VSYbfbYak@loans and debts @buying
YcabXXcYf@loans and debts @family
XgZcYaYZa@loans and debts @friends and flatmates
iQbcbYXZc@loans and debts @insurance taxes and fees
gYYZfYcaV@loans and debts @loans and debts
gVYYVaZaj@loans and debts @wages and income
XdWfdXbYa@loans and debts @wishing and planning
cYYZZaZag@loans and debts ben
jXaYaaaaW@loans and debts binh
fYaaZaaaZ@loans and debts for
gYaYZabbZ@loans and debts her
bgXZWYZaf@loans and debts lan
UaUkVabYi@loans and debts me
WWWkXYYZk@loans and debts minh
YdXhaaYaW@loans and debts money
fdYZZaZaW@loans and debts nam
ibYZYYabX@loans and debts the
WgYgYcaaV@loans and debts tien
eWZYZZZag@loans and debts tom
XhfWZaYbX@loans and debts tu
fbYZccWXZ@meals and snacks
dfWacaZZV@meals and snacks #
iZXWcfYYX@meals and snacks $
YZhWYaYbe@meals and snacks ?
eTXgecWXY@meals and snacks @asking
gXaaYZbbY@meals and snacks @bills phone and internet
ebXfZcYYX@meals and snacks @buying
WcXZhdaYW@meals and snacks @correcting
aZZaahaZX@meals and snacks @deleting
agaaWYbbX@meals and snacks @drinks
XYYXhdYYf@meals and snacks @family
YfZbXYbaa@meals and snacks @gifts and occasions
gZXfdWZaW@meals and snacks @giving money
ZfYeVeZYX@meals and snacks @health and units
hZaaYYbaX@meals and snacks @household things
gYYZXcaab@meals and snacks @insurance taxes and fees
idXXXWaYe@meals and snacks @meals and snacks
ZfZaYZbbZ@meals and snacks @medicine and doctors
fXaaYcaaY@meals and snacks @people one pays
gXbaXZbbY@meals and snacks @pets
eeYcUYYaa@meals and snacks @receiving money
dYgZYZZaY@meals and snacks @religion and donations
fXZXWaabe@meals and snacks @school and books
VWebcWdXf@meals and snacks @wishing and planning
fXaaYdaaY@meals and snacks a
iXaaXZbaX@meals and snacks again
gdaZYWcbV@meals and snacks and
kUYZWcaac@meals and snacks at
fXabYZaaY@meals and snacks can
gXaaXYbbZ@meals and snacks cay
aXYgfYYXc@meals and snacks co
iWaaWZbbZ@meals and snacks cong
XYaZaabaf@meals and snacks crazy
gXaaYZbaZ@meals and snacks da
nXYaWYbbV@meals and snacks for
iZaZaXZaY@meals and snacks go
iWaZcZaaX@meals and snacks la
hYaaZZaaZ@meals and snacks lemak
gXaaYZaaY@meals and snacks long
fZXeYbYdW@meals and snacks my
cUabWYabi@meals and snacks o
jUXdbbaaW@meals and snacks on
YgaZZZaaZ@meals and snacks online
gZaaYZabY@meals and snacks sa
hYZaXZabZ@meals and snacks stuff
gXaaYZaaY@meals and snacks tai
YXabZaaaf@meals and snacks tan
VWaaiYaZe@meals and snacks thanh
hXaaYZbbY@meals and snacks thuong
UbaakYaaW@meals and snacks to
kWdYZYZbX@meals and snacks voi
iVeaXYaaY@meals and snacks w
hXaaWbbbY@meals and snacks went
iVZZWcZac@meals and snacks with
fXaaZaaaY@meals and snacks x
gYZaYYbbZ@meals and snacks xoi
gcVWYZaYh@medicine and doctors #
jaaYZbYYY@medicine and doctors $
gTbacdXYb@medicine and doctors @asking
fWaaYcaaY@medicine and doctors @car fuel and parts
hWaaYZbbY@medicine and doctors @drinks
iXZZYZeaW@medicine and doctors @feelings and greetings
dZZagaZZW@medicine and doctors @giving money
gYYaWYabd@medicine and doctors @medicine and doctors
WZcdUccZd@medicine and doctors @receiving money
UjZaYbaaX@medicine and doctors @refunds and paybacks
gXaaYaaaY@medicine and doctors @repairs and services
ZadiYWXYa@medicine and doctors @times and dates
gYaaYabaX@medicine and doctors again
WYZaYaabi@medicine and doctors appt
VcZaYZaah@medicine and doctors at
YXdZfZaaX@medicine and doctors epo
hbZZXZabY@medicine and doctors for
XfYZXYaae@medicine and doctors from
fWeaYZaaX@medicine and doctors in
ZYhYXYcab@medicine and doctors lai
hXYbZZabY@medicine and doctors o
gVYafZabX@medicine and doctors tim
VZaZhZbab@medicine and doctors to
YZfaZZabY@medicine and doctors tu
WZaaXZabh@medicine and doctors used
eeXeVYaaZ@people and firms that pay #
jfVabWYZX@people and firms that pay $
XYeYXbXZi@people and firms that pay .
UlaaXZbbX@people and firms that pay @benefits and allowances
XchYYdaaX@people and firms that pay @bills phone and internet
VebXcbbXb@people and firms that pay @buying
VhZaZcaaX@people and firms that pay @car fuel and parts
cTcWabYZj@people and firms that pay @correcting
YfYZdcZZX@people and firms that pay @gifts and occasions
QkeYbcYXZ@people and firms that pay @giving money
dWWbYabYi@people and firms that pay @loans and debts
gbYaXXafW@people and firms that pay @meals and snacks
YfabYabbX@people and firms that pay @medicine and doctors
YhedVXZaW@people and firms that pay @places
UcZcbceXa@people and firms that pay @receiving money
ZfWYceYdU@people and firms that pay @refunds and paybacks
agZaYYaaZ@people and firms that pay @rent and housing
cbYaXZZfX@people and firms that pay @repairs and services
dYYZZZYag@people and firms that pay @school and books
gaYaZYaaY@people and firms that pay @shops and brands
VfdYabbXb@people and firms that pay @times and dates
VdeZgYZaW@people and firms that pay @travel
PlhbcbZYT@people and firms that pay @wages and income
ZTcXbaWei@people and firms that pay @wishing and planning
fYaaYYabZ@people and firms that pay an
YYaaZgaaY@people and firms that pay bom
akYcXYZaV@people and firms that pay cai
hWaadYaaX@people and firms that pay che
XhaaXZabY@people and firms that pay cu
VgcYYaZeX@people and firms that pay da
VfabYdbbW@people and firms that pay doan
VjeZYYaaW@people and firms that pay from
XiddXYZaV@people and firms that pay in
VkabYYabY@people and firms that pay lay
XhYZZcaaY@people and firms that pay money
XYZbgaabX@people and firms that pay o
gVZZYYZZh@people and firms that pay say
ZXYZaZabh@people and firms that pay says
YXZaZZbbi@people and firms that pay still
iWYYaZeaW@people and firms that pay to
YZZZeYYhY@people and firms that pay vo
fZaXacXXc@people one pays
hcZYfbYYT@people one pays $
ZYXbcaWbh@people one pays @asking
gYgZUXZZd@people one pays @car fuel and parts
bVZZdYaae@people one pays @clothes and shoes
cXZagXZZb@people one pays @correcting
jWbbWabbV@people one pays @electronics
ZXZaXZbbh@people one pays @games music and films
TjcZTeYYe@people one pays @giving money
kaabVZbbU@people one pays @household things
iWaaXZbbY@people one pays @insurance taxes and fees
YXZaYabbg@people one pays @medicine and doctors
haYZWeeaU@people one pays @receiving money
SjabXfaZX@people one pays @refunds and paybacks
cWaaXaaaf@people one pays @repairs and services
hUebWXXae@people one pays @times and dates
iWdaZZZaW@people one pays @tools and materials
lYeaVWaaV@people one pays @wages and income
bVXdbbZYg@people one pays @wishing and planning
fYebXYZaW@people one pays and
VYYaYabbk@people one pays appt
YhaaXZabX@people one pays ca
iXabXZabX@people one pays cai
jVYZWZZad@people one pays for
gXaaZabbX@people one pays out
iXabWaabX@people one pays rang
WYaahZbbY@people one pays to
gWZadYabX@people one pays took
ZZgYaaaaZ@people one pays visits
jcbWYbXYY@pets $
cabTWfVbg@pets .
abbecZbZV@pets @bills phone and internet
YYYZbcYYg@pets @correcting
gXWiWXYac@pets @giving money
YZYgYeYaZ@pets @groceries
hYYYWagaY@pets @health and units
eTZagbYZa@pets @meals and snacks
WiYcXYeaW@pets @receiving money
fYgWcXXYc@pets @wishing and planning
ZZafaaZaY@pets duong
YYZiaaZaY@pets lo
gXaaZabbX@pets out
aaaZYafaX@pets phai
YZYYZaZZj@pets qua
XgeYYZaaY@pets sitting
YYjYZZaaZ@pets visits
VjYcYaaaY@pets walking
dfXdWWZab@places #
ieXXXYZaa@places $
aXcbcVbXg@places .
dccbdWVYb@places @asking
dfbZWYeaU@places @buying
hVZZbZYac@places @clothes and shoes
bXZZZdZZf@places @deleting
VcfXaXdYd@places @feelings and greetings
TgccbdXZY@places @giving money
hVeYYYYZd@places @groceries
kUaaZZbbX@places @household things
jXZZcYaaW@places @insurance taxes and fees
fZXYWaZae@places @meals and snacks
agYYXXZaf@places @places
ViYcXYZad@places @receiving money
gYaZZZabY@places @selling and takings
UbdeYabXc@places @times and dates
hWccWbXZa@places @travel
ShcabdZaV@places @wages and income
WbYcZcZYf@places @weather and sport results
fWZZWZaag@places @wishing and planning
hWZdYZaaY@places and
bVZZZabbg@places at
gWZZYZdac@places for
abWgYcXZc@places in
jXaaXabbV@places khu
VhaaZaabZ@places lay
iVaaZabbW@places phong
hXaaYZbbX@places to
fXdcXaZaY@places tu
YbYdgaaaV@places ve
bbZZZZfaX@places with
VmYYbXXYe@receiving money $
XYbbebdTa@receiving money .
ZbYYXhZfX@receiving money @alcohol and going out
SVdiVWiYe@receiving money @asking
VhZYZZYad@receiving money @benefits and allowances
ccWXXcgZa@receiving money @bills phone and internet
ZbYcXYaag@receiving money @buying
XZYackdWW@receiving money @deleting
fYZaaaabX@receiving money @drinks
ccUYdcZbY@receiving money @family
dcYfXYaaV@receiving money @gifts and occasions
UdbfYXYZf@receiving money @giving money
aZYXfWYah@receiving money @groceries
hTcWZaeZa@receiving money @insurance taxes and fees
jUZZbWaac@receiving money @meals and snacks
UfZaYeYeW@receiving money @people and firms that pay
YfWcWhXWe@receiving money @refunds and paybacks
SlYZcYZaa@receiving money @rent and housing
ahZYXZfaV@receiving money @school and books
ZXdfcXfXV@receiving money @times and dates
VfcaXfbYX@receiving money @tools and materials
eWXYdXhZZ@receiving money @travel
NfcbVcfZf@receiving money @wages and income
ZacgTYWed@receiving money @wishing and planning
fZZWXaaZf@receiving money a
bgXcXYZab@receiving money an
ZVbbYbYZi@receiving money at
XfaZaaaaY@receiving money boi
YaWgZZcbZ@receiving money by
iVZeZYZaZ@receiving money cai
ViaaZaabX@receiving money chia
ZcaaaYgaV@receiving money chu
haXdYaZbW@receiving money co
VhdZYZaaY@receiving money cua
WgYfYaZbX@receiving money dc
fdfYXYZZW@receiving money de
eXYZfXYYf@receiving money di
XaZaXgZad@receiving money doi
VhdYZZabY@receiving money du
VdgfYcWZX@receiving money for
XdbiXbXbW@receiving money from
XiaZYZbbX@receiving money giai
iUZaZZaab@receiving money hang
YXXgaZYae@receiving money hon
UigeWXWaZ@receiving money in
YXYXYYnYe@receiving money ko
VfaZZdaZa@receiving money lai
VkaZZYbaZ@receiving money lo
WgWaWfXfa@receiving money me
dgWcUXcYc@receiving money money
aZXhaaZbY@receiving money more
egXYWYcaZ@receiving money my
aZZZaZgaY@receiving money nhung
WZZjaYXab@receiving money on
hWZaYYabZ@receiving money one
hWccdVYYY@receiving money out
ibZXXdaaW@receiving money phong
gWYYcabbZ@receiving money phu
UfcYWfXYf@receiving money roi
hWZaaZabY@receiving money stung
XWXZkdYYc@receiving money that
WiZZZcbbX@receiving money through
XhZZZZaaZ@receiving money thru
gafaaWVYa@receiving money to
jXZaZZaaY@receiving money tom
XcgeXYXaY@receiving money tu
XeYfeZYaX@receiving money vo
ZYYYZacah@receiving money you
edgXVaWXc@refunds and paybacks #
alXZeXZXX@refunds and paybacks $
XgabZYbaZ@refunds and paybacks @alcohol and going out
WjZZXXfaX@refunds and paybacks @bills phone and internet
SlZZgXaZX@refunds and paybacks @buying
XiaZYXbbY@refunds and paybacks @car fuel and parts
WYZZgbZeX@refunds and paybacks @correcting
YXZaXeZjX@refunds and paybacks @deleting
gUWXcaWhb@refunds and paybacks @family
WadXcbWgY@refunds and paybacks @feelings and greetings
fWaYYcfYY@refunds and paybacks @friends and flatmates
iSWWddcfU@refunds and paybacks @giving money
XhaacXaZY@refunds and paybacks @groceries
dTYYcbYce@refunds and paybacks @health and units
YjaaXYaaY@refunds and paybacks @meals and snacks
XhZZYXaeX@refunds and paybacks @medicine and doctors
hWZaZdaZY@refunds and paybacks @people and firms that pay
bdbbUXfWb@refunds and paybacks @receiving money
WfXZgWYgX@refunds and paybacks @refunds and paybacks
YjYZXabZY@refunds and paybacks @rent and housing
YiaaZXaaY@refunds and paybacks @shops and brands
aXbcbaWfY@refunds and paybacks @times and dates
bhZaWYbZZ@refunds and paybacks @transport
kSZYYddYY@refunds and paybacks @work done for others
hUZZeXgYW@refunds and paybacks a
jVZZYZdZZ@refunds and paybacks an
WhYcYdZZY@refunds and paybacks by
WgaabXaaZ@refunds and paybacks cai
cgaaXZaYX@refunds and paybacks du
XfaaZZaaZ@refunds and paybacks finally
UgccYZXZd@refunds and paybacks for
SkZbaWdZa@refunds and paybacks from
ZiYYXgaaU@refunds and paybacks me
VnaZXYaeU@refunds and paybacks minh
XiZaYZaaX@refunds and paybacks my
aiXdXbYaV@refunds and paybacks of
VhZZXaaZd@refunds and paybacks on
YYZZZdafY@refunds and paybacks out
XWZacnaYW@refunds and paybacks roi
dYZaXfaZY@refunds and paybacks so
YYZaZiaZY@refunds and paybacks take
bkVYXbZYb@refunds and paybacks the
WlYaWcaaX@refunds and paybacks tien
eYdbabWdU@refunds and paybacks to
jWZaZZaZY@refunds and paybacks tom
WgaaYZaaa@refunds and paybacks ve
iVaZXZcaZ@refunds and paybacks voi
jVZZXYaad@religion and donations #
pZYXbXZZU@religion and donations $
YWhiaVcTZ@religion and donations .
XWdXXhUZj@religion and donations @asking
jVaaXZbaZ@religion and donations @gifts and occasions
TddVVccee@religion and donations @giving money
gYaaZZbaY@religion and donations @household things
kcdYVbYYW@religion and donations @religion and donations
hWaaYZabY@religion and donations @school and books
XfYbTcbZe@religion and donations @times and dates
YXXYafaaf@religion and donations @weather and sport results
hZXaXYZeb@religion and donations @wishing and planning
ZaZZagZZZ@religion and donations di
gXaaZZbbX@religion and donations guy
XXYgZaZae@religion and donations in
hVaZaZaaZ@religion and donations quy
XgYZeZZaY@religion and donations to
gXaZYabaY@religion and donations xay
eYUbcZbZd@rent and housing #
jdWZUaYYc@rent and housing $
gZccZXXVc@rent and housing .
XYbafdWXc@rent and housing @asking
hWaaYZbbY@rent and housing @car fuel and parts
YXYYgeYYe@rent and housing @correcting
ZfXYadaZY@rent and housing @gifts and occasions
adfbUZZaZ@rent and housing @giving money
VfZYfYZda@rent and housing @hobbies and garden
VhZaYZaac@rent and housing @people and firms that pay
YfZaZaaaX@rent and housing @people one pays
ZhfaZYZaU@rent and housing @receiving money
YgYZcYZZa@rent and housing @refunds and paybacks
hVaaZaaaY@rent and housing @savings and investments
aXZZhYZYd@rent and housing @selling and takings
eVZcZZcYc@rent and housing @times and dates
gYaWfZabV@rent and housing @tools and materials
hVaZZaabX@rent and housing chia
UdYfTZYak@rent and housing co
hWZaZaabY@rent and housing dot
SkWdbbYaZ@rent and housing from
fXaaYaaab@rent and housing fund
XYYYeZZag@rent and housing goes
hWaaYabbY@rent and housing half
afffTWXYa@rent and housing in
aYZagZaZZ@rent and housing la
WiZYeZaaX@rent and housing money
fbZZWZaaa@rent and housing on
ViZfXYbaX@rent and housing out
hVZaZdaZX@rent and housing phong
XZXcUYdak@rent and housing so
fVZZcaabY@rent and housing t
iTZZhZaaW@rent and housing to
gXaYZadbY@rent and housing voi
gXaabZaaX@rent and housing white
jdWWaZYYc@repairs and services $
UYYahadcY@repairs and services @deleting
UYaaiZaaZ@repairs and services @drinks
YgaZcZaaX@repairs and services @feelings and greetings
eVaadZaaY@repairs and services @games music and films
deaaZaaaV@repairs and services @groceries
faccVYZZa@repairs and services @health and units
jbZZTYZZb@repairs and services @household things
XUaakZbbX@repairs and services @meals and snacks
ccZgXZaaW@repairs and services @rent and housing
TgeaYaaaZ@repairs and services @times and dates
YXaagaaaZ@repairs and services @transport
cWZZicZZV@repairs and services @wages and income
WXYZcYZeg@repairs and services @wishing and planning
agaaXZabX@repairs and services and
fbaaXaaaY@repairs and services cua
XgcYVbZZb@repairs and services for
gWZacZaaY@repairs and services gium
fYZaZaaaZ@repairs and services man
hbaaVaZaY@repairs and services may
eVdZebZZY@repairs and services my
YfcXXZeaX@repairs and services on
WXZYfdeaX@repairs and services so
cVegcVZYZ@repairs and services the
jVabYaZaY@repairs and services thoai
UYbaiaabZ@repairs and services tien
bcVeaYXZf@repairs and services to
iYZaYZaaY@repairs and services with
haWacXXYd@savings and investments #
jiXXXXYXb@savings and investments $
eWdadbVdW@savings and investments .
UbZedYcWf@savings and investments @asking
bgYddYZYV@savings and investments @buying
fYaZZaaaY@savings and investments @family
WdYcgZYaX@savings and investments @feelings and greetings
hWbaZYbZY@savings and investments @groceries
UjZadZZZY@savings and investments @loans and debts
UkXdcYbYW@savings and investments @receiving money
VVaZYbbbl@savings and investments @repairs and services
kcZYXaZaV@savings and investments @savings and investments
cWUbcaZce@savings and investments @times and dates
XjYYdYZaX@savings and investments @wages and income
gWYYcYcdX@savings and investments @wishing and planning
XYaZgaabY@savings and investments dai
XiaaZaaaY@savings and investments distribution
XgZbZaaaY@savings and investments from
XgZZYcdaX@savings and investments in
ZaaaZZZhY@savings and investments it
haZfVZZbW@savings and investments of
hWaZZabbY@savings and investments phong
ZZYcagZYY@savings and investments ra
ZaaaZYZiX@savings and investments that
icXabbXYX@school and books $
XdeUfXeXb@school and books @asking
bfZZXZbbX@school and books @baby things
XfaaYaaaZ@school and books @benefits and allowances
caiXdXaaU@school and books @buying
hYaaYaabX@school and books @clothes and shoes
iVZYYdeZW@school and books @correcting
aZYabiYZX@school and books @deleting
gWZdZYabY@school and books @games music and films
iVcaYZabX@school and books @gifts and occasions
ZbgacXZaW@school and books @groceries
ZgaaYZbbX@school and books @meals and snacks
abXbVZeZe@school and books @receiving money
UiZaXfaZX@school and books @refunds and paybacks
lZbZaXYbU@school and books @school and books
hWcZZaZbX@school and books @sports
fUZWbccaa@school and books @tools and materials
eVZZXecab@school and books @travel
XidfVbYaT@school and books @wages and income
chaaWZZbX@school and books @work done for others
gXaaXabaY@school and books again
haZZXXeaW@school and books and
hYbaXZZbY@school and books chung
ZadYfYZYa@school and books co
ZfZZWXYah@school and books cu
hbYYacZaU@school and books for
YfdZYZabX@school and books from
XYaZaaabg@school and books khi
hWaaYabbY@school and books ki
iXaaYZbbY@school and books ky
bgaaWZbbW@school and books lop
gYZaZaaaY@school and books luyen
gXZaZZaaa@school and books my
hWaaZaaaY@school and books online
XXabgabbY@school and books so
YYaafaaaY@school and books thanh
hWaZYZYad@school and books voi
afaaYaaaX@school and books vun
XhbcYaYXb@selling and takings
YiWaXcZXd@selling and takings #
ciZVZWYZd@selling and takings $
aYcaXXYbi@selling and takings .
XadgdbWXY@selling and takings @asking
XgaaYZaaZ@selling and takings @baby things
WhaaZZbbX@selling and takings @drinks
ZiaaZZaaW@selling and takings @electronics
ZiZZaYZaY@selling and takings @family
aeaYfXaZW@selling and takings @games music and films
ZfdYXbdaU@selling and takings @giving money
ajdaUdZZT@selling and takings @groceries
XfaaZaabY@selling and takings @hobbies and garden
ZiaaXZaaW@selling and takings @household things
fUdYeZaaX@selling and takings @insurance taxes and fees
dcadVdaaV@selling and takings @meals and snacks
VjaaYZaaZ@selling and takings @people and firms that pay
bdXdcbYaU@selling and takings @receiving money
hWXccXZaa@selling and takings @rent and housing
WiaaZZaaX@selling and takings @savings and investments
dgcYXZaaW@selling and takings @selling and takings
VdhdWZcXX@selling and takings @times and dates
UlaaYZabW@selling and takings a
UfZZeZaaa@selling and takings at
WhaaZabaX@selling and takings ban
UlaaYYbbX@selling and takings cai
YfaaZaaaY@selling and takings cap
VjaaaZaaX@selling and takings cu
XhaZaaaaW@selling and takings dap
XdYYgfYYY@selling and takings it
TkZZYZabb@selling and takings my
XhaaZaabY@selling and takings old
haZYcXbbW@selling and takings out
WjZaZZabX@selling and takings some
VfWXVgZZh@selling and takings the
XiaZZaaaZ@selling and takings ve
ZaZZaZgaY@selling and takings vo
jZYZcZaaU@shops and brands #
ldWXbcYZT@shops and brands $
bcdaWXZWf@shops and brands .
QdcadWXYj@shops and brands @asking
cfaYeYaaV@shops and brands @buying
ZeXhWcZaW@shops and brands @giving money
hWaaZZbbY@shops and brands @groceries
fYaaZZabY@shops and brands @meals and snacks
gaaZYabbV@shops and brands @places
ZfXfWaXaa@shops and brands @receiving money
RnZZXeaaX@shops and brands @refunds and paybacks
XjaYXdZaW@shops and brands @selling and takings
fWZaeYaaX@shops and brands @shops and brands
dahXcXYZY@shops and brands @times and dates
caYYYfaZZ@shops and brands @wishing and planning
gYbXXYbab@shops and brands and
UXabYZabk@shops and brands do
jUaaZZbbY@shops and brands for
bXZagZabY@shops and brands la
fXaaZaabZ@shops and brands phien
fbYZcbVXc@sports
iZYXeYaZY@sports #
gdXXZdYXb@sports $
hXbdVZXXf@sports .
ZfaYadXXb@sports @asking
iWaZcYaaX@sports @clothes and shoes
gXaaYabaY@sports @cosmetics and hair
hYaaYaaZY@sports @deleting
gWaZXcaaY@sports @insurance taxes and fees
fXdZYcZaX@sports @rent and housing
fXaaaZaaZ@sports @selling and takings
hVaaYZbaY@sports @sports
fVYaeXZgY@sports @times and dates
hXZZYabbZ@sports @tools and materials
WgZaYcaZY@sports @travel
YWaagcaaY@sports @wages and income
iVadYZabW@sports at
YYfZZZZae@sports in
gXZaWebaX@sports on
WZaZhabbX@sports thanh
YZaagZZaZ@sports to
gcXWUbfXc@subscriptions
iUYeXZYaa@subscriptions #
peZYVdXXS@subscriptions $
jXZZUbafW@subscriptions @correcting
eXZZYZYfb@subscriptions @feelings and greetings
YhaaYaZbX@subscriptions @giving money
gWaZaaabY@subscriptions @insurance taxes and fees
gXabZZabX@subscriptions @sports
kWaaZaZaV@subscriptions @subscriptions
VfddeXXaW@subscriptions @wages and income
cYZZYZhYa@subscriptions co
YZZZZalaV@subscriptions nay
fgcZZXYXW@times and dates $
YVedZZYZe@times and dates .
YVegbYcYZ@times and dates ?
ghXcWXaaU@times and dates @alcohol and going out
bWbgaYaYb@times and dates @asking
WYhYadbWc@times and dates @buying
bZSVkfbVc@times and dates @correcting
bUdfdXYZa@times and dates @cosmetics and hair
UbadaiYVc@times and dates @deleting
hTYfTbZad@times and dates @drinks
fWYaYdZaa@times and dates @electronics
XXeaZWadf@times and dates @family
VZdfbZWbc@times and dates @feelings and greetings
XdfaVaXZd@times and dates @games music and films
ZbcfWXYac@times and dates @giving money
fZchYUYZY@times and dates @groceries
aaeYWYYZg@times and dates @hobbies and garden
iYVcVbcYa@times and dates @loans and debts
kWYcaXZaZ@times and dates @meals and snacks
mUZZWcaaZ@times and dates @medicine and doctors
hUeeWXYZa@times and dates @pets
VgYcbXdZZ@times and dates @receiving money
TccebebVa@times and dates @refunds and paybacks
fTXaebZYd@times and dates @rent and housing
ddVhcaYZT@times and dates @shops and brands
YgXXWdaad@times and dates @sports
bZYXZZiYb@times and dates @subscriptions
fYedUaWbZ@times and dates @travel
VZaZbZade@times and dates @wishing and planning
gTdXbaYYf@times and dates a
aaYaZhYYb@times and dates added
ZYdYXZZag@times and dates again
YZXjZZbbY@times and dates against
XYYeXfXda@times and dates all
hbccVWdYW@times and dates an
XgZaYaeaV@times and dates as
YgWYaYZag@times and dates at
UhYdcYYZb@times and dates ban
gYYfXaZbW@times and dates be
YVWXefeZc@times and dates bi
hXaZZaabY@times and dates binh
XZZYZabbh@times and dates bring
ZYZZhZaaZ@times and dates btw
XXgcdZZZX@times and dates bua
becZbdaXU@times and dates cai
WXbWdZabi@times and dates chi
YgaZZaabX@times and dates chia
gXZZZZdbX@times and dates chung
bXheaVcXX@times and dates co
VgYfXZaaa@times and dates cong
XZaaWaaai@times and dates crazy
ccYZZYfaX@times and dates cu
XWebYZZZh@times and dates da
cZfeZXXZX@times and dates dau
XgYcYYZad@times and dates dc
fTeXbdXZc@times and dates di
fXaZYZbYe@times and dates do
YeYYXZYbg@times and dates doi
aiZaYZaaW@times and dates door
YfYfZZYbX@times and dates du
YYYfYZZYg@times and dates e
XYaZWZbbi@times and dates floor
XfYbaVgWc@times and dates for
WgZaXYaae@times and dates ghe
XXdUddheS@times and dates ghi
ahbWXYYXg@times and dates gio
ZYXZYdaag@times and dates gium
XYWfXZffY@times and dates go
XfdaYaYbY@times and dates gom
WcbaXbYZf@times and dates half
jVaaXZaab@times and dates hand
WgebXXZab@times and dates he
XYXiZZZac@times and dates het
WXYcYZaaj@times and dates hoi
VdcXfcZaW@times and dates hom
XWZYabaal@times and dates hop
YYaZgZZba@times and dates huong
YYaZZaZai@times and dates im
abdeUdaWa@times and dates in
YZZaYYZZi@times and dates keu
YYYYZfZaf@times and dates kill
ZZWgZZXaf@times and dates ko
fXfcdUXZX@times and dates la
ddVgdZYZU@times and dates lai
aaWeYcgXY@times and dates lam
dXZYYZaaf@times and dates left
eTdfXXbZa@times and dates me
bdcdVXYac@times and dates minh
XbXWgddXb@times and dates moi
XYYZkaabX@times and dates muc
WXXZWZfal@times and dates nam
VbebXYfZa@times and dates nay
aWYZfdXac@times and dates nen
beefWXYaV@times and dates ni
YVZWfXdfd@times and dates noi
WUWYXadbp@times and dates nua
fXYZYZYae@times and dates o
acYWXZYak@times and dates old
acSeaVfaa@times and dates on
WbcZjhZUT@times and dates one
XXeYfgYYX@times and dates ones
ZZhWeXYZb@times and dates out
VUaaWabbn@times and dates phai
VWfYZZaai@times and dates phong
fWYYdabbY@times and dates phu
YYgYdcYZY@times and dates put
UZjjSXXYf@times and dates qua
bWaWYYXfh@times and dates ra
XiZeYaZaW@times and dates rate
ZZYcaZWah@times and dates roi
aXbekcXXS@times and dates so
YXYYaaeag@times and dates starts
dYZZcYgZY@times and dates sua
bWhefYVYW@times and dates t
XYYZiZaac@times and dates thanh
YXhXXcYYf@times and dates that
ZdaZfYaaX@times and dates the
YYcXcWfeX@times and dates thing
eYfZYYZaZ@times and dates three
YfXXXbZZg@times and dates thu
ZZXgaYeaX@times and dates tien
cUfYebZWb@times and dates time
ZVegcUWad@times and dates to
YYXjZZZab@times and dates trieu
bdWYTXeah@times and dates truoc
ZZZYZZbah@times and dates viet
cYZjXYbZW@times and dates voi
fXaaYZabZ@times and dates w
dXfebeWVV@tools and materials $
UfcYbcXZc@tools and materials @alcohol and going out
YYZZdbYYg@tools and materials @buying
gWdYfYYZX@tools and materials @correcting
bcWYabXiY@tools and materials @deleting
dbWYVdYaf@tools and materials @family
cXfYXWcda@tools and materials @feelings and greetings
TXcehdXXa@tools and materials @gifts and occasions
aeaZUdbYa@tools and materials @health and units
aVaZcfZXd@tools and materials @household things
YVXYfcbYf@tools and materials @insurance taxes and fees
bacXbYfYW@tools and materials @loans and debts
bcZbbbcZV@tools and materials @receiving money
YfcYXeZZX@tools and materials @repairs and services
YbZbgaYYZ@tools and materials @savings and investments
bVacdcYXb@tools and materials @school and books
ZebZacbVZ@tools and materials @times and dates
geZXVacbW@tools and materials @tools and materials
UfZaYXaah@tools and materials a
bgaaWZbbW@tools and materials be
bcbZXZYhY@tools and materials da
daZZWYZga@tools and materials de
dXYZXgZYd@tools and materials di
ZaXaZcYgZ@tools and materials ghi
gWZZbZdZY@tools and materials lai
iWgaWaZZX@tools and materials moi
fYaaZaaaZ@tools and materials n
XfYYYYaaf@tools and materials nua
hVYZcZbbZ@tools and materials phu
ZYfaZZaaZ@tools and materials tren
hRXYbYaah@transport #
iaXXdcYXW@transport $
cccfWdUVb@transport .
hWadYZabW@transport @car fuel and parts
fYZZYeZZX@transport @deleting
gYaaXZbaY@transport @feelings and greetings
ebcbUdYaY@transport @giving money
YiZZXZbbW@transport @meals and snacks
iZZZVfaaV@transport @places
kWaZXZbbX@transport @rent and housing
gZXXeYZaa@transport @selling and takings
baaafWaYZ@transport @times and dates
hWabYaabY@transport @travel
iZZZXeaXW@transport di
fVYZeYaZd@transport for
WXZaXYbam@transport leaves
eWabXfaaX@transport ra
gXabYZbaY@transport set
cXYZVaaai@transport so
hXabZYabY@transport there
gXXYeXYZc@transport to
cWegXYZaX@transport tu
hWaaYZbbY@transport ve
gYaaWabbX@transport went
hXabXZbaY@transport with
jZdXSbYZc@travel #
ieYXYbYYZ@travel $
cZdaYVhVc@travel .
aTZgeZWeY@travel @asking
XcfWbgaWY@travel @buying
YXYdhYXYe@travel @correcting
ZYgXeXdXZ@travel @feelings and greetings
ZgaaZYbbW@travel @gifts and occasions
ZcgcXZZaW@travel @groceries
fWaacaaaY@travel @household things
gXaaYZaaY@travel @meals and snacks
dWZYXYeaf@travel @pets
gaaYcYZaX@travel @places
ajYaYbZYX@travel @refunds and paybacks
bYeeVdWXd@travel @travel
VhfaXZaaX@travel @wages and income
gYaaZaaaW@travel a
YhZZZYeZX@travel biet
YYYcZgadW@travel co
jUYYYaabc@travel for
XZeYXaWgc@travel ghi
iYZaYZaaY@travel in
haYZXYYad@travel la
WYZaZaaZk@travel lands
iXbbYZbbV@travel ly
fWZabZZac@travel moi
jWZaYaaaX@travel on
YYaafYaaZ@travel one
WWZZifYcX@travel phai
eXZZYaYZg@travel qua
WYabiabaX@travel thanh
gYaaXZabY@travel ve
cZYgYYWZe@travel voi
XfbaacYYZ@wages and income
cedaYdXYT@wages and income #
akYWZaWXd@wages and income $
eXYcZZfaW@wages and income ?
RdbefUcaa@wages and income @asking
hVZZdZaaY@wages and income @baby things
YeYZXXbbf@wages and income @buying
VdYbbcZZc@wages and income @car fuel and parts
ZYXYgcdWa@wages and income @correcting
XXbaWmZYZ@wages and income @deleting
kTdbWeYXa@wages and income @family
WhYZXcaeW@wages and income @feelings and greetings
WedXWmaZT@wages and income @giving money
feXZTccaZ@wages and income @groceries
hbXeWbZYX@wages and income @health and units
VYYebXaag@wages and income @hobbies and garden
WiaaYZbbY@wages and income @household things
iYYXWZZbf@wages and income @insurance taxes and fees
UlaaVYbbZ@wages and income @meals and snacks
VfZYdeZaW@wages and income @people and firms that pay
lZZZZXaaW@wages and income @people one pays
ZedcZcYXV@wages and income @refunds and paybacks
ddfXXYaaY@wages and income @rent and housing
ViaaYabaY@wages and income @repairs and services
ZfZZaZaaZ@wages and income @savings and investments
cWXeVbZZg@wages and income @school and books
WdaZYZfbY@wages and income @selling and takings
WgZZZZbbZ@wages and income @shops and brands
QhdaacaXb@wages and income @times and dates
TaadXjdXX@wages and income @tools and materials
UbdWccdYa@wages and income @wages and income
VYbcacccZ@wages and income @weather and sport results
XZcbdYXXg@wages and income @wishing and planning
XacfYYdaY@wages and income and
XhZZXabba@wages and income binh
YYaaZgaaa@wages and income bounced
WVZZWlZgX@wages and income cai
eZZZXYZZf@wages and income co
WabZfZabY@wages and income cong
VmZZVaacY@wages and income cua
cZXhWfYZX@wages and income di
bfdcTZYaW@wages and income for
SggbXdbYW@wages and income from
XibZYabbX@wages and income giai
WgZadYaaY@wages and income her
fYZaZYaZd@wages and income huy
XefbUbcYZ@wages and income in
gbXbcYZYX@wages and income it
bjZZWZZaY@wages and income jar
fYZZZZaba@wages and income kevin
qTaZWYZbX@wages and income kho
YVaakZabY@wages and income la
YWaYXbabj@wages and income len
TihXbaaYX@wages and income me
YZYgZaabZ@wages and income minus
iVZZZXZYg@wages and income my
RmaWgYbbV@wages and income nay
jWaaYZabY@wages and income nhan
agXXaYYac@wages and income of
iWZbZXabZ@wages and income off
YXhdXadZX@wages and income only
VidZWdaYX@wages and income out
fdYaVaaaY@wages and income phe
fXZZZZaaa@wages and income priya
YcagXabbX@wages and income q
XffYYYaaY@wages and income r
hVYZXjbZV@wages and income ra
UmYYadZZX@wages and income roi
iWZZZaabY@wages and income sam
UdeYgZabW@wages and income t
caZaaaXXg@wages and income the
YhZZYabaZ@wages and income their
aZfdiWXYT@wages and income to
hWaaZZaaZ@wages and income tom
WfgcbXXZY@wages and income tu
YWZYgYbZe@wages and income vao
WiaaXZaaY@wages and income ve
YWZgZagaW@wages and income voi
ZXacfZZaZ@wages and income went
ViYeZZaaZ@wages and income xe
abddWWYYg@weather and sport results #
aZYaXZaZi@weather and sport results @deleting
cVYYfYYYi@weather and sport results @feelings and greetings
bWYfYfaaY@weather and sport results @gifts and occasions
gWZZXcZab@weather and sport results @household things
eXZZdbcaU@weather and sport results @medicine and doctors
fVaZZZaad@weather and sport results @pets
ZdYXYZZaf@weather and sport results @places
bcdYaccYU@weather and sport results @receiving money
gcaZYYbaW@weather and sport results @school and books
ddadUYZWe@weather and sport results @times and dates
dgYbXXZZZ@weather and sport results @weather and sport results
ZZaaZZaZf@weather and sport results again
gWaZYeZaX@weather and sport results bai
aZZYaZZaf@weather and sport results cap
gcXXZYeaW@weather and sport results co
XhaZZabaW@weather and sport results do
YZaaZZaag@weather and sport results hoai
XYdWYeYai@weather and sport results la
XYaYaZZak@weather and sport results nhu
XdaYYYaaf@weather and sport results on
YYZaYfbac@weather and sport results one
fWYYcabbY@weather and sport results phu
cbgWXbZXa@weather and sport results roi
XeWWbjXZb@weather and sport results the
VUabZabeg@wishing and planning
ZdYZbZWXi@wishing and planning #
gbUbdTVbh@wishing and planning $
STgiVZYgd@wishing and planning .
ZZfaZZaZZ@wishing and planning ?
UQdZXceeg@wishing and planning @asking
hXdWYYfaW@wishing and planning @bills phone and internet
KZYYXfbas@wishing and planning @buying
ZfdXWcYZb@wishing and planning @clothes and shoes
TVYfdabcd@wishing and planning @deleting
eXaZVXabh@wishing and planning @drinks
afgVVZWcd@wishing and planning @family
eZWbUafcZ@wishing and planning @feelings and greetings
YWfZXYZah@wishing and planning @gifts and occasions
VUbaUcbcl@wishing and planning @giving money
cWacaaVcc@wishing and planning @groceries
gXWedWaXb@wishing and planning @health and units
iXaaYZaaZ@wishing and planning @household things
aeYYWfYZc@wishing and planning @insurance taxes and fees
dafcXXcXY@wishing and planning @loans and debts
aaaXYYgZc@wishing and planning @people and firms that pay
XbcbTbdUh@wishing and planning @receiving money
fXYZYcZZe@wishing and planning @rent and housing
XYaagZfZX@wishing and planning @repairs and services
VYZYYZZfi@wishing and planning @savings and investments
caYYXYaag@wishing and planning @school and books
fXZZXcZeW@wishing and planning @sports
XRbfVadcg@wishing and planning @times and dates
YeXiXXaaY@wishing and planning @transport
cXadXZYZf@wishing and planning @travel
ZcSaYadah@wishing and planning @wages and income
SZZgccbYc@wishing and planning @weather and sport results
YaVfdVZgY@wishing and planning @wishing and planning
ScYXWbfYl@wishing and planning a
VXbbXYaZm@wishing and planning about
gYaaaZbZX@wishing and planning again
aaaaYYZhY@wishing and planning anymore
USWYqbZZf@wishing and planning be
eadaVgbWU@wishing and planning cai
ZYYXVeach@wishing and planning co
WXZXXbYhg@wishing and planning di
gYaZZZZeY@wishing and planning do
YeYXeYbeV@wishing and planning dung
VXaaYZabl@wishing and planning for
bcZVbVehV@wishing and planning ghi
XXZhWZbaf@wishing and planning gium
YfZZYfaYY@wishing and planning happened
fYaeZYaaW@wishing and planning ho
cZcYaZgZW@wishing and planning ky
ZYZbfYeZX@wishing and planning la
bWcYZhXXc@wishing and planning lay
YcXYZXgZf@wishing and planning me
YZZaZXZmX@wishing and planning mind
VcWYYdfZd@wishing and planning my
cXeYXZZag@wishing and planning on
XXbaYZaai@wishing and planning phai
bXZaiYZaX@wishing and planning read
XYablYZaX@wishing and planning say
XaZbYZaag@wishing and planning t
ZZmYZYZaX@wishing and planning ta
ZZYZaZabg@wishing and planning thay
cXaVceZZc@wishing and planning the
YUaZaZZgf@wishing and planning to
XYXjZZZab@wishing and planning trieu
YaZYlYYYY@wishing and planning vao
YYZaZaZag@wishing and planning xiu
ZgabZYaXZ@work done for others
bjXYZYZbZ@work done for others #
elVWaaXZY@work done for others $
XfaXbXdWd@work done for others .
WWffdbUXd@work done for others @asking
aZZabgZaX@work done for others @correcting
ZgZbYZZaY@work done for others @games music and films
ZgabZaaZX@work done for others @gifts and occasions
bgZZXZabX@work done for others @meals and snacks
bfaZYaabW@work done for others @places
TjbdXbcZV@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
XfhbUXXZd@work done for others @times and dates
WfdfVdYaV@work done for others @wages and income
bZdXgXYZb@work done for others @wishing and planning
WhgWaeXZU@work done for others @work done for others
WiaaZZabY@work done for others a
XjcXVXcZc@work done for others for
ZcgYZaZaX@work done for others from
YeYZaafaX@work done for others here
XdgbYZbaW@work done for others in
YXYYZZhZf@work done for others me
YdagcXXZW@work done for others money
XhaWXZZbe@work done for others on
fXaaZaaaX@work done for others size
YXZgdaaaY@work done for others so
gXZaZaaaZ@work done for others subs
beaYgXZaV@work done for others the
WhZZZaabY@work done for others two
gdZVbTYWi^ #
tfaSXVUUc^ $
YYYYYZYYp^ .
ibYaeUWaa^ @alcohol and going out
XWghVWfZa^ @asking
icYXZYXYd^ @baby things
XpZaYZZZU^ @benefits and allowances
jXcbZYWXb^ @bills phone and internet
kaXZVWdYb^ @buying
kYbbZVXYc^ @car fuel and parts
jbZZbUZZZ^ @clothes and shoes
XUWXmYYhc^ @correcting
mbWYcYYYX^ @cosmetics and hair
XVYWZmZkV^ @deleting
laaXaUYZc^ @drinks
kZaXbZWXb^ @electronics
ZiXXYXZae^ @family
bWYXaYXZp^ @feelings and greetings
YiXXWYcXg^ @friends and flatmates
gagcaSZVa^ @games music and films
icaYaYXXZ^ @gifts and occasions
kTZcacYYZ^ @giving money
icYcaVXYa^ @groceries
dbVYdVXch^ @health and units
ieXeaXWWX^ @hobbies and garden
jaXYZaYYc^ @household things
kgYVXYZZY^ @insurance taxes and fees
hgaZTXaWc^ @loans and debts
lYYcbXYYY^ @meals and snacks
kZbdXXXXa^ @medicine and doctors
YidXXXYWf^ @people and firms that pay
hYYWdWZXf^ @people one pays
hcbaZYVWc^ @pets
dgWaYVaWf^ @places
aiadYZWZY^ @receiving money
feXYYXWjX^ @refunds and paybacks
kbXbZVYcY^ @religion and donations
kaXXaXYYd^ @rent and housing
gfZVfWaYW^ @repairs and services
jeaZVVXWf^ @savings and investments
ibZYZXYYc^ @school and books
UlXfWbZYa^ @selling and takings
hhaZaVYYV^ @shops and brands
lYWZeYYYZ^ @sports
kcXYZZeVX^ @subscriptions
bcefXVWXf^ @times and dates
lYaaVUZYe^ @transport
hYZXVacac^ @travel
XjZbYcXYZ^ @wages and income
cfWbXZWYh^ @weather and sport results
WWXZYUcgl^ @wishing and planning
XibcZZaXX^ @work done for others
gZWWgUWfa^ a
YZZZZZZlY^ abort
dXZZfZaaZ^ ac
hWaaYabaY^ accountant
UWaZkXZjW^ actually
gbVefUVVg^ add
hXaaZZZaY^ adobe
WhZZZZaaZ^ affiliate
cdYcdZaaU^ after
bXYYfXZiW^ ah
bWgkXXbWW^ ai
cgbaYYaZX^ airport
WWaZXZZZo^ alarm
daZZfYZaX^ album
iXaaYZaaY^ aldi
XaqaWcXYU^ all
hWZYZabbY^ allotment
ZaZYZZZZi^ alo
mWaaWXaaX^ also
YYZhXZeYa^ am
ZZaafaZZZ^ amount
XgaaZcaaZ^ amy
mWaZVWaba^ an
kUefXaYZU^ and
efZZYZaaW^ ang
aiXXWeXYb^ anh
ZgYXXYZah^ anna
YYhaYadaX^ any
ZZnWZaYaX^ anything
lUYZbUZZf^ ao
bbbVWVkVf^ app
XXZhWXfXf^ are
XgZdZZaaY^ army
faYZdYaaX^ at
XhZZaabbX^ aunt
iVYYeYfYW^ auto
YYYjZaZbY^ average
ZaYfaaZaZ^ avg
YYXZgXYee^ ay
ahXYXYZZe^ b
WiaYaUXdf^ ba
daebVXYcZ^ baby
WiZaYaabY^ babysat
jWaaXZbaX^ babysitter
YfZdYZZaY^ babysitting
WfZWcdfWX^ bac
kXZaYZaaY^ bach
cYXYWXYig^ back
gXaaZaaaZ^ backpack
fYaaZZaaY^ bacon
gYaaZaaaX^ bagel
YgXiYZXYZ^ balance
YZYYcXkdW^ bam
VqUbVXbYc^ ban
jbZadUaaU^ banh
gceXbZYZU^ bank
dgUmRUaYb^ bao
gXaaZZaaZ^ bap
YcVVdWgWi^ bat
gXaaYaaaY^ bath
gXaZbYaaa^ batteries
fVYebXXXf^ bay
fYaaYZaaZ^ bbq
XZWmZZaaY^ bc
afaaYZaaY^ bday
aeXXTeYYi^ be
fYaaZaaaY^ beans
fYaaYaaaY^ beef
XeYYYZaaf^ been
jXaaaYaaX^ beer
WgWXddXXf^ ben
XYaaYaaZg^ bench
WkaaYaaZY^ benefits
hVZaeYaaY^ bep
gcXYYYaab^ bet
gbZYYaaaX^ bh
oRYZSbXYj^ bi
oSZaYWaab^ bia
faaaXaaaX^ bida
YYaZWYabk^ bien
pQXkXYYZV^ bieu
ZaagaZYaX^ biggest
gaYYccZZV^ bike
XZhYZZYZe^ bills
gVZZdYZZd^ bim
dfYaWgZXW^ bin
icZZXYZZX^ bingo
ZUYeWeZag^ binh
bjYZWYbbX^ birthday
YYYZcabaf^ biscuit
hXYZXZZZd^ black
ZZZaaZZZh^ bless
dcYYXYZZf^ blood
WgXhXZZaZ^ bn
XcTWVkXgd^ bo
hYaaYZaaY^ boba
icZZWZaaX^ boc
jWYZWXZag^ boi
hWaaXabbX^ boiler
jWZaYYabY^ bom
WhaaYaaaZ^ bond
gTaaedaaW^ bong
UiYYdXZYg^ bonus
hXabZaaaX^ booked
XiYZXYZae^ booking
iVYdYZabY^ booth
TmZaaZaaX^ borrowed
eVVYeTjVh^ bot
ahaaYZaaY^ bottle
sQZbXYbbV^ bought
haYXeYZZX^ bread
cXXgYeZaX^ breakdown
fYaabZaaX^ breakfast
XgYYcZaZa^ brewery
YXgXeZaZa^ bring
ZYaagaaaY^ brisket
hXaaZZaaY^ broadband
fZaaZaaaX^ broke
gWaaZZaaY^ brunch
bWYWdYZZk^ btc
oTbZXZabX^ bu
bYedacVWb^ bua
gYaaYYaaZ^ bubble
YgaaaZaaY^ bucket
nSYZcWZab^ bun
fVaaeZaaX^ buoi
WeYYZZZYj^ buon
gWaZeYaaX^ burger
YfaaZaaZZ^ bursary
jZXXbWZZe^ bus
ZfaaZZaaY^ busking
XXaaYaaah^ bust
jVaZWfabX^ but
gWaabaaaX^ butter
jXaaZYbaX^ by
YZYZYfYYh^ bye
laZcXWYXZ^ ca
fYaaZaaaZ^ cab
VfqXWXYaX^ cac
YZXXXYvXX^ cach
egZZeWZYV^ cafe
OXaWkjbSg^ cai
eaZZWXaag^ cake
WVXYiYYXn^ call
fYZaZZaaZ^ calpol
hcbXTWYUl^ cam
gYaaYaaaZ^ campsite
VZYUdbkTg^ can
VYWZWdYnd^ cancel
gUaaaYaab^ candles
iVZZXYaZe^ canh
fYaaYaaaY^ canteen
gYaaZaZaY^ canva
ggYWVXfZY^ cao
ZYYYmXaYa^ cap
dffWcVYYY^ car
hfWgVXZZW^ cash
TmYZcdZWX^ cashback
ihYaXVZaX^ cat
YagXYeZaY^ catering
deZYVXYYg^ cau
ccXXeVYYg^ cay
nVaaWYaaY^ cf
gVaaZaaaY^ chai
fYZaZaaaZ^ chainsaw
WjaaYaZaX^ cham
gdZZaUZYc^ chan
dUZajXWWg^ change
lXZZVYYgW^ changed
fUYYbcYXh^ chao
YYaZZaaah^ chapter
aXaafZaaX^ charger
fXaaZZaaZ^ charity
dXZZZgZaY^ chatgpt
YicXUaWZg^ chau
hhXWdYXYY^ chay
ieaZWZaaW^ che
XZZZZZZYl^ cheers
gYaaYZaaZ^ chemist
bhZZYZaaX^ chess
XgagZOgYb^ chi
nWYXVYcZd^ chia
hWaZcZaaX^ chicken
egYaXZaaX^ child
kWaZXZbaY^ childcare
baZYkXXYb^ chinh
jUZaZaaaY^ chipped
hWaaZZbbZ^ chips
fbZZYZaaY^ choir
XjZYXXYZe^ chong
XcZZYZZah^ chopper
YkaYXYYYd^ chot
ahWcTXdYf^ chu
SUVWgZbhk^ chua
dWYYXZaZk^ chuc
dcWXXYgac^ chung
kWZbYYaaX^ chuoc
iXaaZZaZY^ chuot
agXYWWiZb^ chup
gZZaZZaaX^ church
iTUehTXYf^ chuyen
eVYZeYaab^ cinema
jZeYbWZaV^ ck
UkaaYZabY^ cleaned
jVZaYZbbY^ cleaners
ZYWYZnaYY^ clear
cfXZWXZZf^ client
gYaaYZaaZ^ climbing
YXZZZZYjc^ close
cfaZYZaZX^ closed
fWaaYZaab^ clothes
YjdWUXkVZ^ co
faaaYZaaY^ coach
XgZaZaabZ^ coached
hXZfYZaZY^ coal
iXZaYabaY^ coat
kbYZZbZZV^ coc
XfZZeZZaY^ cockapoo
idYYZUZZc^ coffee
XenZWWWZa^ coi
WiaZZaaaX^ coin
gXaaYabaY^ cold
gYaaYZZbZ^ collection
oRYbbeaZS^ com
fXZaZabbY^ comedy
gXaZZaaaZ^ commissary
VjYgcYXYW^ commission
ZZWjZaZbZ^ compare
fbZZbaZaW^ concert
hYabYZaZZ^ conference
YeUhcWXYf^ cong
gYaaYZaaZ^ congestion
ZZZZZaYZi^ connect
XYaaXaZai^ convert
fYZaZaaaZ^ copay
UXaboZaZX^ correct
WXaalaaZY^ correction
hWXhYZabW^ cost
hYZaYabbX^ costa
fYaaZaaaZ^ costco
gXaZZaaaY^ cough
gcYaXZaaY^ council
hXaaYZaaZ^ county
XgaaZZbbY^ covered
gXaaYZaaZ^ coworking
ZXaahZaaX^ creatine
hZZZYZaaY^ credit
iWaaYZaaX^ crew
gYaaYZaaZ^ cricket
gYaaYZaaY^ croissant
YYaaYgaaa^ cross
XjYadXabV^ cty
ZeaaZYXfX^ cu
oVZYYZaaW^ cung
ZcZYfeZZV^ cuoc
bcVfVVZai^ cuoi
gXaaYaabZ^ curry
YgZZcZaaX^ curtains
ZdYZXaZZf^ customer
VgZYXeZZd^ cut
ZXYYZYjYd^ cuu
cameRaXTc^ da
WhZZdYZZa^ dad
WcfXYXWgc^ dai
jUaeXVZZd^ dam
ghYYZYYYZ^ dan
aWYWVWchk^ dang
ZhlaUVbYU^ danh
hVefWXXYa^ dao
gZXXUXXal^ dat
gXaaYZbbZ^ date
iZbbRbWXg^ dau
XhZZYYZaf^ dave
ckVaTYfZX^ day
gXZZYaaaa^ daycare
XjaaXYabY^ dc
iXaZaaZbX^ dca
iXUYcaYjV^ de
YYYYYZZZm^ deadline
YZXaXpZXY^ del
PUXbXwaXe^ delete
VbZaYabbg^ delivered
XhZaZaaaY^ deliveries
ZaYZWiaaa^ delte
UZgWebXYf^ dem
kUYbecYYU^ den
bYXZZYaai^ dentist
eUXZUkYjV^ dep
dfYaVZbbY^ deposit
hXaaXabbY^ detergent
ihXeTUWWf^ di
ZWaZYZabi^ dia
hWZZfZaZX^ diapers
ahXYVYYah^ dich
PklhUVVaZ^ did
ZZYYZeaZf^ didnt
fYXcXXZZg^ dien
hcYZZZaaX^ diesel
YUYYeZZYl^ dinh
hZYZbXaaZ^ dinner
ZZiXZaZaZ^ display
ZaZaZYZhZ^ disregard
UmZaYabaW^ dividend
UdieXZaaW^ dividends
XgaaYaabY^ dj
jXXYWThcZ^ do
abYYWdZZf^ doan
WeXjXYbbY^ doanh
XWjYVWXak^ doc
XZWcYZoYY^ does
ggXbbWZZV^ dog
caUWjTZah^ doi
gYZaYZaZb^ dollar
dXaafZYaY^ domain
aeaVZiVUg^ don
XlWeeXZZV^ donate
oUdYcWZYV^ dong
ZVVUVdZmj^ dont
gWaaYabaZ^ dorm
ZcYZgdYYX^ double
WgaaYZaab^ drew
jVabXZabZ^ driver
WeXZWgZfX^ drop
iZaaYZaaX^ dropped
iZZaYYaaX^ dry
YWnYZYabZ^ ds
WeYeZYYhX^ dt
cbYXUWfZj^ du
oSgXZZYeS^ dua
XYSSTbapl^ dung
amZWWXZYd^ duoc
bcZXXYaYi^ duong
bbSaYXZeh^ e
hXaaYZaaY^ ear
XgYdZaaaW^ earned
OWabxXaYW^ edit
iWeZYZaaX^ editor
ZfYXZZZZf^ eggs
ZYZacYZhY^ eh
lVYYWYabd^ electricity
YcZZVaebc^ em
jXaaYZaaY^ emergency
YZZdYYYiY^ end
jXaaVYbbY^ ended
YfaaYZbbY^ energy
iYaaYZbbX^ english
YakaYYZZZ^ entries
lYabWXaYZ^ entry
VXYbXraYY^ erase
cfaZYaaZX^ etf
dfZaXZaaY^ etsy
XYlXaZZaY^ every
ZXrWYaZZW^ everything
VfZaZZZaf^ ex
YbYZXZZaj^ exam
mWXeWYaZY^ expense
VgefXYYZY^ expenses
ZaXXaalYY^ explain
YZYZZYaYj^ export
VkZdXYaaY^ extra
hYaaZZZaY^ eye
gYaaYZaaZ^ eyebrows
hWdZYaaaY^ farrier
gXaaZZaaZ^ felt
gVaadZaaX^ filled
ZXiZYaaaZ^ filter
hXZYYZZZd^ finally
XXmZXZZaa^ find
fXabZaaaY^ fine
jYZaYZaaY^ firewood
ffXYdWaYZ^ first
hbZaYXaaY^ fish
WeZajYZYX^ fix
cgaaWZaaW^ fixed
fXaaZZaaY^ flask
XgaaaaaaY^ flatmate
XfaaZaabY^ flatmates
dWZZXZZZj^ flight
bXYZYaZbg^ flights
fWYeeZZZW^ flour
eVZZUeaaf^ flowers
fWZZeZaaY^ flyers
XhaaZaaaX^ focus
acgdXVYZa^ food
hXaaYZbaY^ football
YaYZYcYlX^ forget
cXaafZaaY^ formula
VkZYXbaZc^ found
XdYZYYabg^ free
WiYeYZZaY^ freelance
YgYceXaaV^ friday
fUeecXZYX^ fuel
ciaZXZZaX^ full
bgYZVYaad^ funeral
kXZZUYbab^ ga
dXZZYkZYX^ gach
hXaaYZbaY^ game
gVhZYZaaW^ games
iWaaYZaaY^ gang
mUZZVXaad^ gao
XgfYcYZZW^ garage
eZdbbVYYb^ gas
ZXaaYaaah^ gate
qUYZVWaab^ gave
hXaaYZaaX^ gel
UaXYXmXfa^ get
mYZZWdaZU^ ghe
lfWUcakSQ^ ghi
ZhWWVXYZo^ gia
SeYXVXaaq^ giai
fSXWfZYZi^ giam
dcoVVWYXb^ giao
gjZaTYaaV^ giat
hPXZeaaae^ giay
dgZaWYaaY^ gift
fbZZYZabY^ gig
ZZjZYYaaZ^ gimme
nTWaWXfYc^ gio
XWaaXaZZo^ gioi
eXZaYZZaf^ giong
XkZZZaaaX^ giu
ZZYXYYrXW^ giup
XUfhVdgYV^ give
cZaSZijcP^ go
ZZZaZZZZg^ god
jWWWZVdXk^ goi
hbZaWZbaY^ golf
YZZZZZbaf^ gonna
ZeYYYYYXk^ good
oNXWfdWZc^ gop
ggWYTVcYf^ got
dfXgWVZZa^ grab
gXaZaaaaY^ grabbed
WgZZYYaad^ gran
ZfZYXZaZe^ grandma
XgaZYaaaa^ grandpa
gWaaZabbY^ grandsons
YZZgaaZaY^ graph
lWZfVYaaX^ groceries
YXYfeZZaZ^ gross
VaZZeYZZf^ group
vLYbaZfaS^ gui
ZYZZZZkZY^ guide
iWZaZZaaY^ guitar
YXaaZaaag^ guy
fZXXaXaae^ gym
gXaZZYZfX^ h
keXaVXYaZ^ had
YXZZYZZYm^ haha
XgZWeeYXZ^ hai
oVZZYXaaX^ hair
jVXZcXaZc^ haircut
feYZWXZad^ half
gWaaZbbbY^ hall
bfZYUYXYk^ han
TkXYeVYgZ^ hang
dXYZZZZah^ happy
gWaaZZaaZ^ hard
YYYeYZYZh^ has
ZfWcaeXYZ^ hat
VXigXXYac^ have
dbXWfXXYf^ hay
VZXaXcYYn^ he
ibZaWZaaW^ headphones
hXaaYZaaY^ hearing
gXeYYZaaY^ heating
XgbaYabaX^ hedge
YYYZYYcYl^ hello
YZXXZZpYX^ help
ZgaaYZaZY^ helped
cWYYXYZal^ hen
hWWcYWYXk^ het
YXddXYbXg^ hey
hYYYXYcYf^ hi
YflXXYYZW^ hien
aXaaYZbaf^ high
fXaaYaaaY^ highland
ZYZZZZaYj^ hihi
ZZjYZZYZZ^ history
aaZaYYZZg^ hit
YZZZZaaah^ hive
ZZZZYZZfd^ hmm
YgdedZWVV^ hoa
ckYZVgZVW^ hoan
ifXYaVYZZ^ hoc
WeaZgbZbU^ hoi
YYZZZZanX^ hold
cgYaYaaaX^ holiday
gcecUVVZd^ hom
ZgZaZdZaW^ homestay
XgaaYaabZ^ honey
fVVWeeXkT^ hong
fbYXVVYZm^ hop
agZaYZaaY^ hospital
jXaaYZaaY^ hostel
diZZXZaaU^ hot
VVUkUWlae^ how
VdZYXZZaj^ hpg
YZmYZZYaY^ hqua
gUVfbcgYU^ hu
hYWcWYZZf^ hui
TmZZWYZYg^ hung
bXYYXanZY^ huong
dYZZXYZah^ hut
RbUWSmWra^ huy
XYZaYaaai^ huyet
ffQQedWah^ i
mVZZXcaaW^ ice
gYaaZYZaZ^ icloud
ZWYbWcYdg^ id
VWXWXagam^ if
ZaZaZYZiZ^ ignore
UUXXWZmVq^ im
pUbcSWcZa^ in
gfceTXXaW^ income
fYaaZaaaY^ ink
hYaaYaaaY^ inner
YaYZZZlZY^ instructions
fXaaZZaaZ^ insulin
bhYYVbaZd^ insurance
ZjaZZZaaV^ interest
iVYaWXaag^ internet
cWZaYZaag^ interview
TgXZcXZZh^ invoice
TXgdTUlYe^ is
fVXZjVXWi^ it
UUXWmfWah^ its
fXZZgZbaU^ ive
hXaaYaaaY^ jars
haZZbZaZW^ jeans
VdZYdYaae^ jen
agZZXbaaX^ jo
VVWfefXZe^ job
XhaaYaaaY^ jury
lQeXfaXYY^ just
WYXXbfbhY^ k
UchVWVWje^ ke
gXaaZZaaZ^ kebab
YXZZXYZfh^ keep
lTYbaVZZd^ kem
idYZXYaaW^ keo
aVXWXZfYn^ ket
gXaaYZaaZ^ kettle
YgYYXYZag^ kevin
jYZZYZaaY^ key
ZibXYZYVf^ khach
mUYbXWbbb^ kham
haYYcWXXf^ khan
afaaYYbbY^ khao
iXZaYaabW^ khau
fXYZYYZZg^ kho
lSYcWgWYc^ khoa
iQachWaeT^ khoan
XYZZYXYsW^ khoi
OWTUigVof^ khong
jXXXcXYeY^ kids
VhidXYYZU^ kiem
XcZZXkZZY^ kill
fXZZZZaaa^ kiln
YYZYfaZgX^ kindly
iVYbeZaaW^ kinh
hYZaYZaaY^ knee
RUUUjefnW^ ko
hXaaYZaaZ^ kota
aXZamYZZW^ la
iXZaYZbaZ^ ladder
XgZaZZabY^ lady
anVeSXWYf^ lai
egTYYXkWX^ lam
cjgXTUcYZ^ lan
WmZXVXZga^ lanh
XiZZWYaZe^ lap
lTaabbaaV^ laptop
iXaaYZaaY^ laser
gXaaYZaaZ^ lashes
ZYeZcbVVg^ last
VWeYVXYlh^ lat
lcZZUWYYf^ lau
fcaaWYaaY^ laundry
hXabXZaaY^ lawyer
jbcYcZXYT^ lay
kdaZWXZbV^ le
YYZZYYZoX^ leave
XhZaZZaaZ^ lee
fYZaZZbaZ^ lego
egaZWZabV^ len
gXaaYaaaY^ lens
oYYZXYabV^ lent
YeYZXaZZg^ leo
XgZZXZaad^ lesson
eWiWWVXjY^ let
XYYYeYXge^ lets
fZXYeeaaU^ li
ZhZaYZaaY^ library
YYmXaZYaX^ lich
hXaaYaaaZ^ lidl
XXmbZYZaX^ liet
WXZZXZYZp^ limit
TiXaUdYYj^ linh
XWuUXYcaW^ list
YhZaXabbY^ livery
eUUcUgbcc^ lo
WeZagYaZX^ loa
UXZbXqaYY^ loai
fdZaYYabX^ loan
fXhZYYZaX^ loc
hXaaYZaaY^ locksmith
WhZZZaabZ^ lodger
eYdYYWYWi^ log
XgaaZaaaY^ logo
UgggWWWYd^ loi
XXYYYdZZk^ lol
aUXYmfYdU^ lon
ceXYXYZag^ long
XYkZZZaaZ^ look
fcXXVXZYk^ lop
YYZZYkbaX^ lose
lWXWYXabg^ lost
iWaaYZabY^ lot
ehXYYZaaX^ lottery
YdZZZZYYg^ love
ZVgYjcYZV^ luc
jeYZbWZZV^ lunch
iWaaYZaaY^ luoi
YjZZYZZaY^ luom
anXadWbZS^ luong
YgaaYaaaZ^ lyft
gYZZZZhYW^ m
YhbWSWXdj^ ma
jWaaZZaaX^ macbook
XkYYZabbW^ made
fYaaZZaaY^ magazine
WZVWXYZds^ mai
iVabYZabZ^ maids
UaXXoWYYg^ make
fcZZVXaad^ makeup
dWYZgZdaW^ mang
fXaaYaaaY^ mango
iXaaYaaaX^ map
fZaaYZaaY^ marathon
dcgYXYaZX^ march
XeZXYZaai^ maria
ZYZaiZYaZ^ mark
WheXYZaaX^ market
VYYYaaZak^ married
hWaaYZbbY^ massage
fbWWbXbYf^ mat
gWecXZZZX^ materials
XgZaZabaY^ maternity
bZZZYYZZh^ maths
YbZYYYaah^ max
fekTZYdXS^ may
alWWSbcYc^ me
gXaZXYaae^ meal
XYaahaaZZ^ meant
iXZdXYaaY^ meat
fXZYXYaaf^ medicine
aWZZYYZZm^ meeting
eUaafaaaX^ men
gXYYYfaaY^ mess
ZYZZYZZYm^ met
hXaaaZaaY^ metro
lRYYfZZYd^ mi
WeZZYZaZg^ mia
gdZZdYYZW^ mic
aZaaZYaZf^ might
WiaaZaaaY^ mileage
fdZYaXZZa^ milk
bVWiXXcYg^ minh
WiaaYabbY^ miss
bTlWYVdWg^ mo
jYXdRXgWe^ moi
bfYYXYZZf^ mom
gYaaZZaaY^ moms
ZdXcXXYYj^ money
dYYfZaZaX^ month
dgVjWZXZV^ monthly
XeYZZYaZi^ morning
hWeYcYaZW^ mortgage
beXeUXXZh^ mot
WdXYoXYZX^ move
hYZZXZaac^ moved
gYZZZaabY^ movie
XgaaZaaaZ^ mowed
hXaaYZaaZ^ mpesa
WhZaYZaac^ mr
TicYZWYYg^ mrs
iWZXaXaZe^ mu
qUZcVXZaZ^ mua
dfYZbYYZZ^ muc
YhYZXYZad^ mum
gZaaYYabY^ mums
XgYZZYgZZ^ mun
iZYXbWZab^ mung
VjVXYXgYg^ muon
iXaaYZaaY^ museum
agdVYVXYi^ my
XYZZdXZlX^ nah
iWaaZZbaY^ nail
abWfVWXXn^ nam
fdZaXZaaX^ nan
XgaaZaaaY^ nana
aVZZYeYYj^ nang
jXabYYabX^ nanny
qYZbWXaaT^ nap
hYaZYZaaZ^ nasi
WhYdcZZaX^ nau
ZZZabZagY^ naw
dcjVSaTZg^ nay
VWXXeYhXj^ need
WgaaZYaab^ neighbour
kUdZfXZZU^ nem
dZXlWYaaY^ net
iWZZYYZad^ netflix
WWYZZYdbj^ neu
XYYZYcZhd^ never
qVXYYWZZb^ new
gXaaZZaaZ^ newspaper
XYgYXZZah^ next
VhWXXZfZe^ ngan
fUbfdWWZb^ ngay
adXXbVXjb^ nghi
WiZZZZeZX^ ngoai
gVZaYZaZe^ ngoi
cVZZYaYYm^ ngu
YYYYYYZoY^ ngung
RnabWYaba^ nguoi
ZgXWXWZYm^ nha
RTYZYZact^ nhac
QVZZrUYgb^ nham
fkWbXXZdR^ nhan
gYaaYZabY^ nhang
jWXWcdkWR^ nhap
UpZYYaZbW^ nhat
mUZgWXZZX^ nhau
VhcWXbXYh^ nho
WgYeZZaaZ^ nhom
aXaafZbaY^ nhot
UjZceWaaW^ nhuan
aXlcZYXaX^ nhung
iWZaZZaaZ^ nhuom
ZZZaZZZZi^ nice
gXYdYaaaY^ nieng
ZgeWWXZZf^ night
YWWRgcZje^ no
cbXbfUcVc^ noi
iXaaYZaaY^ non
VVaYaZZan^ nong
hXaZaZaaY^ noodles
rSZZWZbbW^ nop
XXZYddXjW^ nope
aWWXdadlT^ not
nVYZcXZZX^ note
YZYZaZZjY^ nothing
YhYdYZZaX^ nua
iZYWaUYce^ nuoc
gVZiZaYbU^ nuoi
ZZZaYYZkZ^ nvm
gYVWfTXgd^ o
iVaZWZZZe^ oc
iWaaYabaX^ offering
fdZaYYaaW^ office
WWYYgZYkb^ oh
XfZZZcZYb^ oi
hWZaZaaaX^ oil
lVXWVVdee^ ok
cZZZZZZYg^ okay
ZZZaZZZYi^ oke
TmaZWeZZX^ old
hdWYUXZec^ on
acWWfaXXi^ one
WgWddUaYe^ ong
WiZZZaaaY^ online
UbdXcXZZj^ only
SWZYnhYeU^ oops
hWaaZZaaY^ op
cbhXXYYZa^ open
gXZaZaaaY^ opera
WZYYYZaal^ order
jVaaZZabX^ ordered
gbYYUYaaf^ our
gWaaaaaaZ^ overdraft
VjYeYZaaX^ overtime
iVaaYZaaY^ owed
WfaaWaaae^ p
fXZacZaaY^ pad
sVYaVWccU^ paid
hWZZWYbad^ paint
XgaaZaabY^ painted
fYaaZZaaZ^ pair
VdYZbYaaf^ parcel
dcWXfYZZb^ parking
TpaaXXbbX^ pass
ZXZaYZaah^ passed
gWYZcbZZb^ passport
WfZZadaaY^ patreon
XkWXZYaac^ pay
VnaaXYaZY^ paycheck
TkYYXYZZg^ payday
YYlYZZZaZ^ payments
WkaYXaaaY^ per
YZZZZZZZi^ perfect
bagZYZZZZ^ pet
gWZYZWaag^ petrol
jTYZZWgZb^ phai
gbWhfWYZT^ phan
gXfYYZZZY^ pharmacy
jcZZVbaaV^ phat
rXYYZYYaU^ phi
YWZagZbZc^ phim
lUZZbWZab^ pho
jUZZaXZac^ phone
cebVbUXYi^ phong
kZaaWZZaX^ photo
aibXdXZaV^ phu
YgZaZZaaZ^ phuong
iUZZcbaaX^ piano
YXZhfYZZY^ pie
fWaabaaaX^ pilates
iUaZXYZaf^ pin
YZZaZZZbh^ ping
jVaZYZaaZ^ pitch
WjaaYZaaY^ plasma
gXaaZZaaY^ plasters
bYZZYZZZi^ play
XgaaZaaaY^ played
fUbYaeVca^ please
YXdXeiYYW^ pls
fcYaWZaZa^ plumber
chYWeYZZX^ pocket
fYZaZZaaZ^ pokemon
dhYYYZbbX^ poker
WiaZZaabX^ pony
hXabYaaaX^ postage
YfZaZcaZX^ pram
fYaaZZaaZ^ praxis
jWaaYaaaX^ printing
XhaaYaaaY^ private
VgZYVYaaj^ priya
YXXmZZZbY^ profit
icZZXYZYa^ propane
gXaaZaaaZ^ property
bXZYZZZah^ ps
XiZZWYaad^ pub
hXaaZaaaY^ public
YYlXYaaaY^ pull
gXaaZaaaY^ pure
kZTVlVVWg^ put
rTeZVXaaV^ qua
dgdcaUXZW^ quan
bfZZZaaaY^ quarterly
hUYdVfZZb^ quat
cfYYXXYhX^ quay
lWaaYYbbX^ que
iWWZZaWce^ quen
oUabXVbbX^ quet
XXXXYdYgf^ quit
faaaZZaaX^ quiz
kYZaYZZZY^ quolo
gaVgbXdYU^ quy
gXaZYZbaZ^ r
dbYZYYYZg^ ra
fWZZYYZZh^ rain
XgZZYYaac^ rained
WfZYZZZaf^ ram
fXZZZdaZY^ ramen
cbYZXYZZi^ ran
cYbbWVgZd^ rang
YYZYYZaaj^ rank
hbXeZXYZZ^ rau
VcgYWYXYi^ read
iXaaXZabX^ reading
ifWZXZbaW^ received
ZZjZZZZYZ^ recent
YgaaZaaaX^ recieved
kXXbZWcZZ^ record
agZZYZaaY^ recycling
icZZXYaaY^ red
fYaaYaaaY^ redbull
XgeYYZaaY^ referral
ZmZbXXbZW^ refund
lTbbYZaaY^ refunded
iYYZYaaaY^ rego
kWZaZZaZY^ reimbursed
jVaaZZaaW^ rem
VXZaZZYan^ remind
RWXaXwbYX^ remove
XaZaiZZZY^ rename
iWabZZabW^ renewed
icVbaWYYb^ rent
WhaaXaabZ^ rental
ZfZaZZbbY^ rented
jVZaZaabY^ repaid
iWZaYZabY^ repaired
WZaahaaZZ^ replace
ZYYmYaYZY^ report
XhZaZaaaY^ retreat
cXZaYZagZ^ return
hbaaWcaYX^ returned
jXaaXZbbX^ rice
fXZabcaZX^ ring
fXaaZaaaY^ rings
fYaaYaaaZ^ road
eaXXbXZZg^ room
gWYdcYaaY^ roses
iXZZYZZZd^ rot
WiYfYYaZX^ royalties
fXZZeZYZY^ rrsp
keYYVWaaY^ rua
lVbbXZaaY^ ruou
ajXYUdYeW^ rut
gdYZWXZab^ sac
lRgYbXZaZ^ sach
fcaaYZaZX^ safety
ZZZZpXYYX^ sai
kXaZXYaaY^ salad
VoYYcVZZb^ salary
XgZZZaaaZ^ salery
XjYZZabbY^ sales
XiaaYZaaY^ sallary
WnZZYZZZY^ salry
cfWYXXZYh^ sam
hUZZddabV^ san
ffeZRWYac^ sang
WWecXXlXc^ sao
SRZeVYZgr^ sap
edZZXabbV^ sat
ZgYZcZabW^ saturday
cWXhYYYZg^ sau
mXZZYabZV^ save
hUXeYaZZb^ saved
aWaZZaZah^ saving
ZeZfYaZZX^ savings
WXZZYYaZn^ saw
WlZZYaaZY^ scholarship
jWaaYZaaY^ scooter
XeYZXiZcW^ scrap
YZjZZZZaZ^ search
gXXYXZbbe^ season
ddXWgcZYV^ second
XXmWbXWYg^ see
gXabYZabY^ self
dVdXXYYak^ send
pRZZWYaad^ sent
ZkVYVbZZe^ sep
hWaaXaaaZ^ service
YTYXjYXZm^ set
jUaaZaaaY^ settled
XgaaaaaZX^ settlement
fWZZZZZae^ share
WYZYYdZZk^ she
gYaaYaaaX^ sheet
cXWXgYZad^ shift
idYZSYZad^ ship
fXZaYaZZd^ shipping
mUZZZYaaY^ shoes
WmZZXYabX^ shop
feXZXbaaX^ shopee
XXYfYaaaf^ shopping
VYWXgXcZj^ should
RdmddWcZS^ show
gXaaYYbbZ^ shower
WgZZYZZZd^ sick
XeZfZZaZY^ side
jVaaWXabc^ sieu
mZZaXYaaW^ sim
ebYXWXZYl^ sinh
jXZZYZaaY^ sip
gXaaYaabY^ sitter
gWZaXZaYf^ size
jWZaYZaaY^ skin
hXYZXWYkY^ skip
gXZZaaabY^ sky
iXaaZZaaY^ slime
hWaaZZbbY^ slipped
hXaaZZaaX^ smoke
hXZaYZbaZ^ snacks
hXaaYabaX^ snow
VUbmXYbWg^ so
XiaZYZaaY^ social
jXaaXaaaX^ socks
kYaaVaZaY^ software
bgZZYZaaZ^ solar
VqaZXYbbT^ sold
fZaaYZaaZ^ soldering
YfZZZYZgX^ some
TdZaYYcah^ someone
fcZZeYZZV^ son
YYYYYZgYg^ song
TWYYhcYce^ sorry
jXZaXZbaX^ spa
XZfjYYYZX^ spending
lWUgYYbaW^ spent
fXXXcYcYd^ split
hWaaZZbaY^ sponsored
bgZZdYYZY^ spotify
gYaaZZaaY^ squeegee
kWaaYZaaY^ staff
XeYZYYaZg^ stage
gbeXXYaaX^ stall
YZYYZZYfg^ start
ZgaZYaaaY^ state
cYYjZZYYY^ stats
hXaaZZbbY^ steak
YYZZZaaag^ still
XiZZZZaaY^ stipend
hbZZYZaZY^ stokvel
WXXWYXXrg^ stop
fXaaZaaaY^ stopped
YcYaYhZYa^ strike
hYaaZZaaY^ strings
iWZaYZaaa^ studio
cZiZXZZaY^ stuff
eWXZqVcZS^ sua
kWZaZZZaY^ subscription
fWaabZaaZ^ suit
ZZWlYaZaZ^ sum
ZaXkZaYZY^ summary
YiYZdYaaW^ sunday
fXaeXYaaY^ sushi
ZfbbYZaaY^ swapped
lXaZVabbX^ swimming
XYYZeZYZi^ switch
XgaaZaaaY^ syndicate
eaciYZaXT^ t
ddWXcXXXg^ ta
bTaaYaaai^ table
WYaafZfZY^ tach
cdZYWXZah^ tai
VVXYesZYW^ take
dfYaXXYhW^ tam
faYXiWZZX^ tang
hXaaYaaaY^ tank
lWZYVYaad^ tap
fafWWWWWl^ tat
eVaZWYaag^ tau
VkaaYZabY^ taught
ZlYZVZaaZ^ tax
nTYfXXaaX^ taxi
bUYYXdYgg^ tay
XdYgZaZaY^ teaching
WgaaZZaba^ team
YYWXZZeYj^ tell
gXaaZZaaY^ temple
fYZabYabX^ ten
YgXZXZaae^ tenant
gXaaZZaaY^ tent
hXaaYaaaY^ tesco
abWeXYXYk^ tet
gWZadZZaY^ textbook
hYaaZZZbY^ tha
hbZaXZaaX^ thai
hYbZZZaZY^ than
XfcgUYWZd^ thang
jhZZVVbbU^ thanh
eYZYYZZYi^ thank
dYYZYZZXj^ thanks
TaVXojXTc^ that
gUXWfXWde^ thats
bXXYkVYXi^ thay
eYWUicWWf^ the
hXZaYabbX^ theatre
pkSVaWYVY^ them
fXZZZdaaX^ therapist
iYZabZZaX^ therapy
YYZbYZZbh^ there
WcXXZYZZm^ they
XfYfYZZaY^ thg
gfXXVXWYj^ thi
YeYZXafaZ^ thiet
fWaZgYabW^ thieu
cgYaYYaZZ^ thim
VXabYYZZm^ thinking
jXbdYZdYS^ this
iTaZVYbaf^ thit
eZXbZVYYi^ tho
YYYZZYYoY^ thoat
UYWWYaWse^ thoi
ZbWnfZWYU^ thong
iWaaYZaaZ^ thread
fWaaZaaaZ^ thrifted
XZaZZjaZZ^ throw
YiciVYbYS^ thu
faZYeVZZb^ thua
lUaZeYaZV^ thuc
qPXXbcZaY^ thue
aYYYXYYpX^ thui
hWaaYbaaX^ thung
oRbYcYabV^ thuoc
WmXVgXZYZ^ thuong
XYXfYYZah^ ti
YiaaYZaaY^ tia
ZdYZXbaZg^ ticket
ehYeWYaaS^ tiem
idahbXVYR^ tien
aUZdXaaah^ tiet
cZXjZZYbX^ tieu
WjZaYZaaY^ tiktok
WhYZcaabW^ till
TdrWUZWYe^ tim
bYWoaVVZd^ tinh
ehaeYUXXZ^ tip
aigdaYWXS^ tips
YZZZZZZZj^ tks
heYZVXeaV^ to
VVabZaabk^ toan
diXYWYbcW^ today
jWhZWZaaV^ todays
jXaaYYaaY^ toilet
hYaaYZaZY^ toll
gXaaZZbaY^ tolls
YfacYXWXi^ tom
fXaaYaaaZ^ tomato
ZYZZZaZgb^ tomorrow
mXYhXZYaS^ ton
jaTrSaWaU^ tong
ciWYVYaae^ took
jXZaWZbaY^ tools
geZZYXaaX^ tooth
dWciXYZZY^ top
jWZaYabbY^ topped
eYZZXZZaf^ torque
bXTpcZXaW^ total
eYXdYfZaX^ tour
hWaaZZaaY^ towels
iWaaYZbbY^ toys
wOcXZaZaT^ tra
fcZZVVbbe^ trai
hWZZZXaZe^ train
kVZYWZaad^ tram
ZZjZZYZZZ^ transactions
mUZaXaabX^ transferred
XYYYYaYam^ translate
hYcZXZaZY^ trich
gXaZYaabY^ triet
ffWVUXhhU^ tro
TaYWfYYZn^ troi
VbbeVWYZl^ trong
dXYffYXaY^ tru
nZXZXZabV^ trua
bZYYbZYZg^ truc
iYaaYZZaY^ trun
ckdcYTZXW^ trung
hWaaZYbbY^ truyen
dUdddVThY^ tu
NdbiVYXZm^ tuan
gWXeXYZac^ tuition
XhaaZZaaY^ tuned
XXYYhXXYm^ turn
YbZZYZaag^ turned
XgaaZaaaZ^ tutored
WjaZZaZaY^ tutoring
iWaaWcaaX^ tv
ifXZUaYZa^ two
YXXkXYYZf^ ty
XYbbkZaYX^ typo
VVVbkVaci^ ua
hbdZXaZZU^ uber
cYYZYYZgb^ ugh
gYaaZZaaX^ umbrella
WhaaZaaaY^ uncle
XZXZXoWcX^ undo
YgaaZaaaZ^ unemployment
gjYbVXaaV^ ung
haZaYZaZY^ union
XgZZXZZae^ unit
XgaaZaaaY^ universal
XXYbXZZam^ uoc
fVYZYYabg^ uong
RWaaoXaYe^ update
hYaaYZaaY^ usb
lVZZYXaac^ used
jgZZXVaaW^ va
ZhaaYaaaW^ vai
ZfZdXZaaY^ valentines
cXXZVXbbm^ van
eUZYWYZZn^ vang
hYaaYZaaZ^ vape
ZncWaYVXa^ vay
kXWdgUYVb^ ve
gYaaYabaX^ vegetables
gZZeYZZZX^ venue
ZZaZZZZZh^ version
bfYYWWjYX^ vi
cWgdeXYZW^ vien
VgYYWXhZf^ viet
kXZaYZaaW^ visa
jYZaXXbbY^ vitamin
djXcXVXXd^ vo
jXZZZYZbY^ voi
iWZZXfZZX^ vong
YXaahZabY^ vot
hdWYaeZZV^ vua
YhZZYZbaY^ wage
XjcXfVXXb^ wages
XYYYaYcnW^ wait
XXZYZZbbi^ waited
XUZZZYaZp^ waiting
YYZZZaaaj^ wake
WgaaYZaaa^ walked
YZZYYZbai^ want
YZZYZZaah^ warn
VkaaYZaaX^ washed
hXaaZZaaX^ washing
jWaaZZaaY^ watch
hVaaVZbbe^ water
fZWVXcZZj^ we
YgebYWZZb^ wedding
deWiXYYZV^ weekly
fYaaZZaaZ^ wellies
gUaZXZbbe^ went
gXaaZaaaZ^ western
XSihTViWd^ what
TUehVWgXh^ whats
ZajWaYYZb^ when
YZcfYXkYU^ where
gXaacZZaY^ whey
XWicWYdZc^ which
WUhjYZVZe^ who
iZYYYeZaW^ why
fZZaZaabY^ wifes
iWXYXeZab^ wifi
hXaaYYbaZ^ window
gVaZVYaag^ wine
fWYZgZaaY^ winmart
bgYXYabbX^ winter
ZZXZYkaZZ^ wipe
YXZZYaaaj^ wish
ZmaZXYbaU^ won
fYaaYaaaZ^ wood
dfZaXYabW^ work
bdYZYYZYg^ wow
hWeZYYaaY^ wreath
kXZbVYYYd^ write
YZZZkfXWW^ wrong
hWZZYgZZX^ x
eYVhXXhYW^ xai
YhaZcZZaW^ xam
iPXhYVaZg^ xang
kVXaUVZZl^ xe
bZnaXUbYX^ xem
hWaaYZabZ^ xet
gYZYdZZaW^ xi
YRTXUzgaW^ xoa
jVaaXaaaY^ xoai
kXZZaWZYb^ xoi
cfaaYZaaX^ xong
WgWZYYfZe^ xuat
XgeYZdZYW^ xuong
WWZZiXdXg^ y
dYXiYaZaX^ year
dXZiZZZaX^ yearly
YZaaZZZYh^ yep
ZZZaYYZZj^ yes
hWjbWXYZW^ yesterday
ZZZaYZYZj^ yeu
iWaaZYaaa^ yoga
WWVWhcbWk^ you
YYZYZZYYm^ youre
hXZaYZbaY^ zoo
jYaaYZaZY^ zorblax
ccVWcYbaea
gcYYWaXZfa #
ceaWgUWVga $
NYZcibecaa .
ZdZZhXYYba @alcohol and going out
ZadddXeZTa @asking
YZaZfZeYXa @bills phone and internet
eUdZcbdXYa @buying
aXaabbXXga @car fuel and parts
fYYZbbYZca @clothes and shoes
YceWdYdcUa @correcting
eaWXVdgVea @deleting
haZaWXaaca @drinks
ZcYXYZYgca @family
agYcVWbYda @friends and flatmates
aeXXVXedda @health and units
XgZaXdcaWa @hobbies and garden
ecXYcbVXea @household things
aXaaZZaafa @medicine and doctors
WgaaYZZaca @people one pays
dbZZYXZZga @pets
TiYYcYdfUa @refunds and paybacks
faZYXYYaga @rent and housing
ZgZaXaabXa @repairs and services
gZYaYZdaXa @selling and takings
dZSdbVYcga @times and dates
fcXXUcgYYa @wages and income
YXYXYcgafa @wishing and planning
ahXYaZZaZa @work done for others
gYaaXZZaca beer
dTcbcdXYba bike
iWZaWZXaea bit
ZiaaZaZbUa bonus
ZZZYZafaba budget
fYaaYZaaZa cab
VYabYYabka car
fXYZabZZba card
fZZabYZZaa charger
gWaaYYabca coffee
gVZabbaaZa concert
dUZZddYZba course
gZYaZadaXa customer
dgWZcXcYYa day
ZYaaZZaZfa dog
hSZabcaaaa dress
ZaaaYiZYYa duplicate
jWbbYaaZWa fine
SjZZcccZWa gift
XeZZYZYaga good
aUadbdZZda haircut
YjZZbZZaWa head
hTdaWeaaWa hotel
gXZZcXZZaa lamp
XXaYXZeaha limit
aZcWZZgbXa list
XgaZZZdaYa loan
XZaZZZZaia lot
ZZaaXZZjXa ma
gVXdVZXaia month
WXbbmZaYYa nham
ZaYgabYbYa normal
fUZZecZZZa pan
ViYZXYhaXa photo
aaZZZafZZa pic
fSdYbcZZca pizza
YdZZgXYZba pound
fXdabYZZXa present
aXbbfZaZYa quen
VhYZbafYWa refund
ZZYaZaZbfa reminder
aaaZZZYaga robot
fXaaYeZZYa roll
ThZZYZZaea table
gTYadcZaZa taxi
ZabaYXZiYa thoi
kSZZWXebca tip
WhZaYaabYa translation
ZaYaYYfaba way
XgZaYabbYa wedding
WWZcYaaZla year
XYaajaZZYa zero
dXZafZZaYabattoir
YZZZZZZlYabor*
YZZZZZZlYabort
ZZZZZZZkZabort .
XdWVVbaeiabou*
XdWWVbaeiabout
XZaaZaaZgabout @meals and snacks
XYabZZaagabout a
YYZaYbYhaabout it
aWZaXeZYgabout the
WdjZXZZZYabov*
WejZXYZZYabove
YYkZYZaaYabove $
XgZZZcaaXacc
XgaaZZaaYacc @games music and films
iZZaYaaaWacca
fcZaYZaaYacce*
bdYZWYZYgacco*
agbVUZZZgaccount
deWXVWcagaccount .
gXaaYaaaYaccountant $
fZYaeZbZWacti*
gWZcYaabYacting
aYZZgZcaYactive
SXXdkbYiUactu*
SYXdkbYiUactually
XXbakZaXYactually $
XYaahZaZZactually .
aaaZXZZhZactually no
ZgYXdYfZWad
gXVZZWfhWadd
lcYXiWWZTadd $
YaaZYZdgXadd .
iYaaYZaaYadd @car fuel and parts
hXYYXZfaYadd @giving money
gYbaYaZaYadd @household things
WkZYVafaYadd @receiving money
hXYYXZfaZadd @refunds and paybacks
XZXkYYdaXadd @repairs and services
YagXZaXfYadd @times and dates
WkZYVZgZYadd @wages and income
fWYYbXgYbadd a
hWaZYZcaYadd an
iXaaXZaaZadd expense
WkYYVZfaYadd income
YZZZZYciXadd it
ZWZYZZeXjadd my
ZaYZaafaYadd something
ZaaaZYZhYadd that
aXdXbfacVadd the
YZWkYYdaXadd up
XdgXbiWWXadde*
XcgXbiXWXadded
ZXfYcfYXZadded .
aZZaZfaZZadded it
YeZZXYZagaddr*
ZXaaYaaagaddress
hXaaZZZaYadob*
hXaaZZZaYadobe
gYaaZZZaYadobe $
fYaaXaaaZadop*
lVWgceXXTads
jXaZYZaZZads $
YZZfdZZaYads @asking
iWabYaabXadul*
hWabYaabXadults
gWaaZaabXadults #
XfaaZaaaYadvance from
ebZXWYZZiae
afZZXdaZYaff
WeYfZZbbYaffi*
WeZfZZbbYaffiliate
YZWeYZVbkaffo*
YZWeYZVbkafford
ZZZZZaXbhafford a
ceRdabWbcafte*
adSeacWbbafter
iXaZYZbaYafter $
XcYXYgZfXafter all
XhaaXabbXafter tax
feWXVbZZeafternoon
cfZZYZabYafternoon $
eWWfbYUZhagai*
fXZTdZVajagain
jcZYfWaZSagain $
cYaUZZWckagain .
YXaZZZaahagain @feelings and greetings
YZWlZZabXagainst
YaXgaaabYagainst @times and dates
fXaaZaaaYage #
faZaYZaaYagent $
eaUZYadYeago
hWaaZabbXago $
bcVaZXdYeago .
fYaaYbabYago i
dWYbdZYiVah
YTkjWaYWcai
cXbmXYWXaai .
baddaaZaUai bao
baXlZaYYVai dang
aaUoaZWZZai no
ZZjVbaZbXai tra
kWaaXZaZYaid
iaYZYcZZWair
cbfYcaYYVairb*
dbfYcZYYVairbnb
XfZaZaaaZairbnb payout
XeZZYZZZfairl*
WeZZZZZZfairline
dfZabXZZWairp*
dfZabXZZWairport
WgaabZZaXairport run
fbZZYZaaYairt*
gaZZYZaaYairtime
XVZZWZZZpalar*
XVZZWZZZqalarm
YYZaYaabgalarm for
WWaaXZZZoalarm set
eVaafaZaXalbum #
jWaZYZaaYaldi
fXaaZaaaYaldi run
faaaYZaZZalimony $
VZlfXdTYZall
gYYYYZaaeall #
acgZYYaaXall $
cZhZXcWdUall .
ZZgXZeZZYall @asking
YXfZZeaZZall @deleting
ZYfZaaaaZall @rent and housing
YgWfVXYZgall @times and dates
YZfdYZZaYall @transport
XgYYYZaagall day
WhaaZYaaZall gone
iVahcYXYVall in
aYgXaaabZall money
WahfbYWXball my
ZagadfXWUall of
ZZgYZZbbZall repairs
YYicVeWbZall the
aZWfbaZaaall together
bdZZXYZZfalle*
cfcaUWWccallo*
hYcaYZZbXallotment
gXZZZabbZallotment rent
YYZYZZYegallowed
ZYZYYaYegallowed to
UYYaYYabnalmo*
UYZaYYaamalmost
UYYaYYabnalmost bought
ZZYYYZZYlalo
YceYUgZbYalre*
YceYUfbcXalready
WgdcYWYZbalready .
mWYYUceZWalso
gYaaYZaaZalso a
ZffZXZZZXaltered
ffVeXeXZValto*
eeWeXeXZUaltogether
fgXcYXZaValtogether .
dXYWYaYajam #
hbZZXabbVam $
daTYXebZfam .
YZYaaaZbham bao
YZZhaaZaYam hay
WXXibZcYdam i
abdbcdYYVamaz*
bbdbcdYXUamazon
faZZYcZZYamma
VVfXjXdZaamou*
WXdXjZeaVamount
XWgZfYYZcamounts
jVYZYgYZYampl*
XgaaZaaaZamy @giving money
ejYYcVZaTan $
ccaWWXYajan .
YYYgZacbXan @asking
gXXbeXeZWan @giving money
jcYZUaZZZan @meals and snacks
afZZcZZbXan @receiving money
fYabaaZaYan @subscriptions
YgaZZaabYan @tools and materials
YgaZZaabYan @weather and sport results
gYabaaZaYan app
iYaYXaabYan ban
XibaYYbbXan banh
iXbZYZbbXan bun
iWaZZZbbXan ca
lVaaXZabXan cho
fYXVYZZZman com
kUaZYXbbban cuoi
hWaaYZabYan dam
VeaYZaZagan dc
XgZZZZeaXan duoc
ZYZYaZiaZan example
fWYXfYfZXan expense
ZaYdaZYafan gi
YXbagabbYan hai
ZZYhaaZbYan het
ccYYbXYZgan hour
fWZdZdZaXan kem
jWbbWZbaXan lau
cXZXZZabgan may
fUYXbdaZdan meo
hWYXWZbagan mi
VehdYYYaXan ngoai
lWaaWYbbXan pho
afaaZZZbYan tet
YfWgYZabXan thang
hXYXdhZXWan toi
fXbaYabbXan tom
WjaYYZbbYan ui
WTfggWXYcan uong
eRYcYfYafan vat
iWZZcZZaYan voi
iccZXYYaWana
fcaaVcaXZand
dZgZVWYYfand #
gWaaZZbaYand @alcohol and going out
fZZcaaaXYand @asking
iWaaZZabYand @bills phone and internet
gVaabbaaWand @drinks
fVZaXcaadand @household things
hXeZYZaaXand @medicine and doctors
diXYXeaaUand @receiving money
hWYdXaZYcand @refunds and paybacks
XdefZbXZVand @times and dates
ebXdYZdaUand @wages and income
UWZYbceZhand @weather and sport results
feYYZdcaSand a
fXaaZZaaZand an
kVaaYZaaXand back
fYaaZZaaYand bread
fYaaZYbbZand cake
gYaaYYbbYand coffee
aaZZYafaXand euros
VjaZYeZaVand gave
cjXYXdaaVand got
gZXabbWYband i
ZZaaXZZZhand im
iVZZZZebXand me
gYaaXZaaZand milk
fZdYYZZaYand new
fbYaXXaacand one
gcZZZbabVand paid
ZgbbYYaaYand some
gXaaaaaaXand spent
WYaaZaZaiand sunny
bedYabbYUand the
egYZNccZdanh
afaaZaZbWanh #
mhZYPYXZcanh $
VVbcVbcfeanh .
VhaZZabaZanh dua
egaaXZZZXanh dung
XfZYaZiZVanh duoc
gdYYXXYYfanh em
YfYXZZZafanh nam
gUYZYiXYcanh the
YgaaZaabXanh trai
YiZcYZZaWanh tu
nRaaZZbaXanh vua
edaZYVWXhanna
gaYZWYZZdanna $
ZiZaYZaaWanna @giving money
WhaaZZbaXanna gave
WgaaZabbXanna sent
gXaaYZbbYanni*
gXaaYZbbYanniversary
caWXdZcfWanot*
caWWeZbgWanother
fbZZWYaZcanother $
YZZZYZchXanother time
XdYYXZdYhansw*
WcYYXZdZhanswer
YYYYYZdZianswer .
iVZZYZaacanti*
WWhYWbadcany
WeXWXfXgcanym*
WfXXWfWgcanymore
XbXXWfXgeanymore .
WWibVZZhYanyt*
WWjcWYZhYanything
ZZXcaZXgcanything .
aZhYaaZaYanything from
YZhXabaaYanything over
afaaZYabYanyw*
ZfZaUXaagao #
gaVXagXXdao $
ehYYVdZaWao .
fWZaYdbaYao blouse
XgZaaaaaYao cho
gdYZabZZVao dai
gWaacZabXao len
gceYWYZaWao mua
gXaaZdaYXao nua
gWaaYdaaXao phao
kVabYZbbWao sale
hXZgXYZbWao so
eUYXeYZZfap
XYaZZaaagap #
aXZaYaaagap $
fYaabaaaWap suat
YfYYZZfaYapar*
cfZaYZaaYapie*
cfZaYZaaXapiece
WXWUWYkdjapp
lWabZZYaXapp $
ZZXYdVchbapp .
YYYZZZhYeapp co
YaZZZalaVapp nay
fcZZYbaaWappl*
gWaaZabbYapples
hXaaZabbXapples $
YXZaZabbhappo*
XWZaZabbhappointment
fdZaXYaaYapprentice
VYYaYabbkappt
VXZaYabbkappt @times and dates
XZZZZaaagappt tues
UXfgccVXcapri*
TXfgdcWXcapril
WageacWXYapril .
aZXgYaabZapril to
haYYXfZZXapro*
gYaaZZabZapron $
fXaaYdZZYaprons
fcaaYZaaYaqua*
gbaaYZaaYaquarium
YVYZaabYkare
VYZZaZZbkare $
YZZafZYZdare a
eYcXXfbZXare the
ZaYfbaZaYare we
YaXWYYaYoare you
fXfZYYaaYarm
XYaaYaaafarou*
XZaaYaaafaround
acWXWcZaiarri*
XiZZZabbXarrived $
WhaaaZabXarrived .
XXZaYZbbiarrives
ZfXeZYabYart
WfYdaaabXart @school and books
hXZZXZZZdarti*
UcXRiVfddas
ZYZZhYbaYas @giving money
ZYdXdYfZYas @wages and income
WceYWYcYgas a
ZXcXdYfZZas income
aaaaYaYhYas it
XbYaeZfZWas well
hYZZXZZacasid*
gYZZXZZacaside
eWWWXXggcask
XZZYZafZeask for
ZaaZbaYhXask my
abYYaagZXask you
UUYYdYYenaske*
TTYYdYYfnasked
VVZaYaZanasked me
YWZcYZYdhaski*
XWZcYZYdhasking
hXZZYZZZcasse*
hXZaYZaabassessment
iWZZYZeaXassi*
gXYaYadaYassistant
iXZZYaaaZasso*
jXZZYZaaZassociation
chZYUXYXiat
YhVVWaYZnat #
bXYfZZZadat @asking
XgbaYabaWat @correcting
fXYaYeabXat @meals and snacks
YYgXYZYahat @places
XfdZZaabXat @school and books
cVYcZZYahat @work done for others
WiZaYZaabat a
cXZZZaZagat half
XgbaYabaXat no
XdZYZZZZiat number
ZaYYaaiaXat once
XdYZYZaafat st
XXaaXZbbjat that
fiYaXXXaYat the
cVZZZZZahat work
gZZcXaaZXate
fbaZYYbaYate my
hbZZYZaaYatla*
gbZZYZaaYatlas
hbZaXYaZYatm
jWaaYZaaZatm $
fXaaZZaaaatm fee
aZZZaZfaZatta*
faaaYZaaYauction
ZZdYXbYZhaud
gWdZXYZZdaudi*
YYhfYXXYbaugu*
ZXhgYXXZaaugust
WWieaXYZdaugust .
afXcWXZZgaunt
eeZaZZaaVaunt .
iVYYeYfYWauto
kYaaXZZZYauto $
eXXYeZfZXauto*
YYXnaaXbWaver*
YYXnZaYbWaverage
ZaYgaaZaYavg
YYZaYaZZjawak*
YYZaYZZZkawake
YYZaYZZZkawake .
gTZdTkWYcaway
dVdWXfYYeaway .
ZabZZfZaZaway @asking
YZZZYiaaYaway the
hYZZYeZZXaws
WXgWgaUgZay
ZZfZYYZeYay .
ZajZZZYaYay nhi
aabUZbWcgb
fTdZWbaadb $
ieZZUXaaaba $
hWaaZZZbYba ba
fZYZccZYYba ban
ZZaaZfbaZba cai
UkaaYZabYba cho
faYZVbZadba chu
YcaacgZWYba cu
VZaahabaYba dua
XhabZaZaXba duoc
gXaaYZbbZba gac
VgaaZaaaZba li
dgaaWZaaVba ma
YhYeWYYabba me
bVZagadaWba muon
XYeZXYYbhba nghe
eZWZWbaZgba ngoai
feYZVYdeUba noi
VhdaaYaaYba tam
WhaaYcaaXba thin
bWZgXabbZba tien
YieZWdZaUba tra
XYZYZaZZlba tram
iWaaZaaaWba vay
WYeZgZZaYba vua
aiVcaaXYababy*
WiZaYaabYbabysat
XfaaZaaaYbabysat for
hTYZcbZYebabysitter
hYZaYZaaZbabysitter .
UjXedYZaWbabysitting
WgaZdZaaYbabysitting $
WhYdYaZbYbabysitting .
XfZbZebUabac
ZXabgXYYdbac ghi
WaeYXZZbhbac si
aWZagcYZZbac xe
jWdZYZZZYbach
iWcZYZZaYbach hoa
ceXWVbZdcback
hfZaVWaaZback $
cdYVYdZcbback .
TkYZcXaabback from
WhZaYYaZeback on
YZZZZdafYback out
aYaaZgaaYback take
chXaVYaZcback the
XcdcZcXdVback to
YeaZZYafXback with
cfXXbbeZUback*
hXaaZZaZZbackground @asking
hXaaZZaZZbackground check
gYaaZaaaZbackpack
jWaaYbaaXbaco*
hXaaYaaaXbacon
YaVfeWWddbad
ZbYhZaYaYbad @asking
ZbXhYaZaYbad was
gYaaZaaaYbadge
hZYYZcXYbbag
eUZaadZZcbag $
hYaaZaaaXbage*
hXaaYaaaXbagel
hYaaZaaaXbagel $
hbYYcaYYYbags
mTaaaZaaWbags $
afZZYYabZbags of
bYZZhYgZVbaht
ehUaXdVXdbai
ggYXZeYYUbai $
XgaaZaZbYbai .
bgZZYZZaXbai @times and dates
XhaZZaZbXbai duoc
dbZZXYYafbai tap
hUaadYaaXbai xe
agaaYZaaXbake*
ahWiZXWYZbala*
ZhWjaXWXZbalance
ZYZkaaYZYbalance .
gbZYeZYZWbale*
fYaaZZaaZball
jaYYWeZZWball*
gVZaZdaaYballoons
gXaaZZabYballoons $
lUZZXeZaXballs
jVaaYZaaYballs $
cXaagaaZXbalo
WTUUdckkXbam
ZZZYeafZWbam @asking
aZYZZahZZbam cho
ZaZZZZhYZbam dau
YjYZXYaYcban
UhcWfWXdYban #
aecVUWYYoban $
jQVYYZdbhban .
WfbZWWfeYban @asking
VjaaWeaaXban @car fuel and parts
VjaeYYZbWban @clothes and shoes
dfZZYXZabban @electronics
UjaZWYcacban @family
VlceVdYYVban @groceries
ZgaaZaabXban @selling and takings
ZicYWYYZbban @times and dates
WhaZZZaaYban acc
VhaaZaaaYban ao
TkdeXYYaWban banh
bjZdWXabUban ca
YkaaZYaaVban cai
WiaaYabbXban cap
YecWVebYbban cho
XcZXWYdYmban co
TkaaXYdabban con
VeaaXZdadban cung
VkgYXZaaUban dc
WhaaaZabXban dien
VkaaZZaaXban do
WhaZaaabXban dong
SkeiYZYbQban duoc
iWaaYabbWban gia
WjaZZaZaXban ha
WgaZZaabZban hai
SgZZcXidVban hang
VjaaYaabXban heo
VmaYZaabWban het
ZhZaZZabXban hoa
jXaaYZabWban hoc
gaZdWYYVfban huy
jUbaZaaaXban iphone
ZfZZYYgYXban khong
fWYXXZXalban la
dgaYXZaaXban lai
YcYZZZjZXban lam
YaXXhXaadban le
WiZYcZdZWban lua
SlcXZXXZfban may
iXaaZZbbUban minh
WhaaaaaaYban mo
mSaaZaaaWban muon
hXaaZaZbXban nhac
YhbaXaZbXban o
YYaagYZfXban oi
YfaZZaabYban phan
haZYZXXYeban phim
kVaaXZbbYban pho
bbZZZgYZXban quyen
diZZWZabXban rau
VkaaZZabXban sach
aYXZZZXZlban ten
gWadYdYZWban than
VkZZcfZYTban tra
ViaaYcaaXban trai
jUbWfYZaXban tru
ViZaXfaYYban trung
ViaaZaabXban vang
eeaZXZbbVban ve
WjZaYZaaYban vo
TjaZZYaacban xe
XidZYYabXban xoi
iVZZXZaadbana*
gWZaXZaacbananas
iXaaYaabWbananas $
hXaaZYbbYband $
iXZadYZZXband*
gUYXdUhYdbang
XcYYjYfaVbang $
jcZZWZYaWbang .
WYYcXaYambang @asking
YYYYYZgZgbang @times and dates
YaZWYbZakbang bao
YZfZfZcXWbang do
YaZaZaiZXbang giong
fXaaZaaaZbang keo
hVaZXaYZfbang lai
XYYXZaZblbang may
iYXZdZaaWbang the
aaZbZagZXbang tieng
ZafadYXZYbang yen
iVaZdYaaXbanh $
WgZZXYaaebanh .
gWaZeYaZXbanh bao
jWbaWZaaXbanh can
jWbaXZabXbanh canh
gXaaYZaaZbanh cuon
gXaaYZaaZbanh da
eaZaUdZZcbanh kem
fbaaYYbbXbanh sinh
iWaaXZbbYbanh tet
jYaZXXbbZbanh trung
bVaagZbaYbanh xeo
YhYTcZYafbank
WkZaWdaaWbank $
ZfYYWXfZdbank .
lTYacYaaYbank fee
YhaaYZaaYbank*
YaYhYYZYdbao
fbZXZXaaabao $
fVaYdXYZebao .
UaSnXYgZbbao cao
fcaZaZZaWbao co
hWZYfYbZXbao duong
XWiWYZXaibao gio
iWaaYZbbXbao ho
WWaZZaablbao khi
TVbkYZaaebao nhieu
hWbaYabbXbao ong
YfaaZYbbXbao tho
WXZYdYZajbao thuc
VaejYYZbWbao tien
iVZXYeaaYbao tri
chaZVZbbXbao ve
idYZXXZaZbap
feZZYYaaWbap $
dgYYZXaZabar
fXZadYaaYbarb*
fYaaXZbaZbarber $
bgaaYYaZYbarr*
hXaaYZaaYbask*
fXabZZaaYbasket
fcaaXYaaYbass
iXYUYagWebat
iWaaXZabXbat $
YXaaZaZZjbat @benefits and allowances
gXabYaabYbat bun
cXZZZZYZibat che
YZYYZajZYbat dau
gYabXYabZbat pho
kWaaXZaaXbath
fYaaZZaaYbath @household things
fYaaZaaaYbath towels
gZXXZeXXebatt*
gXYZZfZZYbatteries
dWZaXfaaabatteries $
gaZZZbZZXbatteries .
edYXZYYXhbattery
jdabVYaaVbattery $
XWaZYaaalbattery left
kZYZaYZaWbau
cdZYWYaafbay #
cVXYgYYZhbay .
ZZYiZaZaYbay @asking
YYXbXXggbbay gio
hWZZWfaaXbay mau
ZaaaahZZXbay xoa
dWVldXZZWbc
YZXiZaaaZbc thang
dgZaXYaaXbday
caWXhbVYebe
ZVWYjVbYkbe $
VWaZZZZambe nang
iVaaYZabZbe phu
WXYaXgZagbe there
gXaYXYaYfbe tong
ZaZagZZbZbe under
gWaZWYaafbean*
gWaZXYaaebeans
hYaaYZaaXbeans $
iYXYeZYYZbeca*
kYYYbaYYZbecause
YgZaZZaaZbech*
XgZaZZaaZbechstein
dZZZYYaZgbed
cgaaWZaaXbedr*
hXZZfYZYYbeds*
gYaZZaabYbee
iWaaYaabXbeef
aXeWgaWXebeen
ZZZajZaZXbeen $
YXZZZaabhbeen @selling and takings
YXZZZaabhbeen sold
hWZaadXXbbeer
gZaaZaZaYbeer #
eTbYcdYYcbeer $
gYZaYcaaYbeer .
iVZYWdZZcbeer*
hVZYWdZZdbeers
jXaaYZabWbeers $
fZXfYZZaYbees
ZYbaZaXagbefo*
ZYbbbaWafbefore
ZYZYZZeZgbegin
YYZYZZfYgbegin .
fXZZaYZZdbein*
aXZaZYZaibeli*
cXZaZYZahbelieve
WWabZYabjbelieve it
eYYYWYYchbell
WfYYfbZZZbell*
YXXYkZYZebelo*
YYYZkcYZXbelongs
ZaYZfbaZYbelongs to
ZZZafZaaZbelongs under
hXaaZZaaYbelt
hXaaZZaaYbelt $
iYZYXXZadben $
UgZZXZbbeben @buying
gZXdYZabXben @places
fXZZYeaaYben @times and dates
ZYXfZafaXben nao
ZfZadYbaWben ngoai
VegaYZabYben noi
aXaaYaaZhbenc*
aXaaYaaZgbench
XYaaYaaZhbench #
XmZZXZZZXbene*
VjaaYaaaYbenefit
WjaaYaaaYbenefit $
ZjZZYZZZXbenefits
XkaaYaaZYbenefits $
XdfXccZZVbenh vien
ZfhYWdXYWbens
dbYXcYYYhbeo
eeWeceXWTbep
fYZZcdZZXbep truong
gWaaYdaZYbep tu
gYaaZaaaWberl*
gYaaZaaaWberlin
YfUgVWbYhbest
XXYcYZcZjbest .
aZXiaaYbXbest @times and dates
dgbVUccYYbet
iWZaZZbbYbet on
abdgaVVWfbett*
dZfWeXYXbbetta
aWbiWXXYgbetter
eUgWVXhZbbetw*
eVgWVXhZcbetween
VYhaYZZaebetween #
iWYYdZaaYbhnt
gVbTdgYUfbi
biaaWXbbXbi $
bZabYgbZYbi @insurance taxes and fees
fbVZddYXbbi da
YYZaZdZXhbi huy
ZWaafaabZbi khau
YaZaYfaZYbi lap
mVabWXbbXbi phat
lTaZhVZZVbi tru
YaZaZiaYXbi trung
ZeZaXfaaWbia #
haXZdZZYZbia $
WgYYWgYYdbia .
gXabZaaaYbia hoi
gXaaZabaXbib
kVaaXabbWbich $
haZZXdaZWbida
caXeTdXXgbien
bbXXTbkSibiet
XYYcZZWalbiet @asking
ZaaZYZYZhbiet @wishing and planning
cfXlZYYXVbieu
QofXYYbbWbieu $
VYVqYYbYcbieu do
hWaZZaabYbieu me
fedXXXZYabig
hWeZZZaaXbig @buying
gYabYZaaZbig one
hXZaZZabYbig shop
WXdfVXcXibigg*
ZZYXWZeZjbigger
ZZZYXZcZibigger .
XYdgZZXZcbiggest
XaZaZZabgbike on
fXaaaabaXbike was
gUYabZdaYbill
iYXYYaYZebill $
mVZaWZabWbill came
gXYfUZbbXbill for
iWZacYabWbill was
XYhcVWdXebill*
XXicVWdXdbills
hWaaYaabXbills $
geYXXbYYbbim .
iYZYZZZaYbim la
chXZUfYWcbin
iXabZXbZZbin $
WXZbZkaZZbin the
feXaabYbUbing*
geWZabYbVbingo
iWaaZZaZZbingo $
icahWYWVYbinh
hVYdXZababinh #
jeYWVXZWebinh $
fXaZYabbZbinh ac
gVaadabaWbinh ga
oVcaVZbaVbinh gas
ZYZhZaabWbinh moi
aYZhZZabXbinh mot
YXagaaabYbinh quan
fYaaXZbaabinh sua
gWZadYaaXbird
dgaYZZWXcbirt*
dfaWZaXYdbirthday
hWaaZZbbYbirthday $
bbaYWYZZgbirthday .
hWaaYZabZbirthday card
WiZbaZbbWbirthday from
VkbYbYaaXbirthday money
gXZaZabaZbiscuit $
haZaYYaaXbiscuits
gXaaZZaaYbiscuits $
ZgZYYbaaYbisi
eeYYUXXYjbit
iXaaXabbWbit expensive
afaaXZbbXbit of
cYZaXZZZgbitc*
dYZaYZZZfbitcoin
bbZYXafVebiết
cfcbZZaZUbiếu
XZXlZaaaYbiểu
hXcaVXYYeblac*
gUcaWYZZfblack
iXaaZaaaXblack @clothes and shoes
lWaaYZaaYblad*
gYaaZZaaYblade
jWaaYZaaYblades
hYaaYZaaZblades $
jXZaYZaaYblan*
hXaaYaaaYblanks
fXaaZZaaZblea*
fXaaZZaaZbleach
XeYZYcYYibles*
XdYYYcYYibless
ZYZaZZZYjbless you
WfZZYaaadblock #
bdXYWXZZjbloo*
aeXYXYZZhblood
hXaaYZbaXblood @school and books
dXYZZaaZfblood pressure
hXaaYZbbXblood test
gVZZWdaacblou*
hVYZXdaacblouse
cZZZZZYZfblow*
jXaaYZaaXblue*
ZcabYfaZXbmt
ZbUqWYXZZbn
YXXlZaZbYbn .
ZZXlZZZbWbn tien
YYXiYaabYbnhi*
ZWVYVlXkZbo
cTYZUhaXlbo #
hVXXbiZVbbo $
fbXYUaWoVbo .
bbZbXiZYXbo bot
YYZaZhbZZbo ca
VVaaWmZgXbo cai
QVZYZtcZXbo chi
UmaaXabaXbo cho
WjbbZWcaXbo chuyen
XXaZeYaYgbo co
fVaYZZaZebo con
aXXaVhYlWbo di
VVbbZYbajbo doi
YYZZZjbYZbo dong
XbZZaZaafbo duoc
TqbaYVbZXbo gui
jWbaZYbZWbo heo
ZZZZZgbaabo het
iVabYbbaWbo hoa
hYbaYYaaYbo kho
WXbbVobWZbo khoan
bgeZYXaZVbo me
iWbaZYbZYbo ong
YZZZaVYpWbo qua
mWYaWhbXTbo ra
aVaZZdaaebo rau
iVaaYabbXbo thang
VZfWfdaZYbo thu
hYaaaYbZYbo thung
eXXVbWcXlbo thuoc
cUYbXhgYXbo tien
aibaYXbZWbo tra
XgZeYYZaZbo tu
gXaadYaYYbo vao
WhbceXZaVboa
VjZabZaaWboa $
dfXbVXZZeboar*
fdYbWYZabboard
iVaaYaabYboard game
ceccUYYYcboat
bgZaYYbaYboat $
ZdfaYYaaXboats
hWYZXZZafbob
gXaaYaaaYbob .
gZcYWaYZcboba
keZZVYZaWboc
gbaaWZaaXboc xep
hfaXbZWWaboi
XgaaXabbYboi #
mTXacXZYdboi $
hXfZVYZZbboi .
gYZaYaabXboi cho
TmZdYZaaXboi duong
fYdXbbXXbboiler
iZabWaaZXboiler $
iZbXVjYYUbom
iXZZXZbbZbom $
eYcYYgYYXbom hang
dXZZXaZafbon #
VkaaYZaaYbond
ZfZZcZZaYbond*
YfZZdZZaYbonds
cfUZbdXXebong
hWbaYZbbXbong #
fkaZVXbaUbong $
gTXWXabbjbong .
fYaaZZbbXbong @giving money
agaZXcbaWbong da
eRZZgfaZYbong den
WgaaZaaaYbong ki
VlXXcXYYebonu*
VlXXcYYYebonus
anaaWYbaUbonus $
UiZZYZZbcbonus of
edWXbcXXfbook
gdaaXYaaWbook $
WgaaaaabYbook royalties
gbZaaYaaVbooked
fYaaZaaaXbooked a
VeaaeYaaZbooking fee
fZZabbaaWbooks $
gUYaWcZZgboom
gZbccZXXXboot*
hUaebXYZcbooth
gbdWbbYYYboots
icYaYYbbWboots $
aYfZZdZZYboots .
sXbaZRYZYbop
sYbaZRXZYbop $
aXZbYaaafborn
kaXXWfXYZborr*
mbZZZYabSborrowed
maZZZYabTborrowed $
cbTZYgXYgboss
XiYZZZbbWboss give
YXXYYfZdgboss is
XhYaaZbbWboss paid
YVTYeefWgbot
UgYacjYYVbot #
bUXZjfYZYbot $
UeVdTcfUjbot .
YXaajZbaXbot cho
ZZYYZZdafbot co
WXaciZaaYbot con
YZaaYaiaWbot hieu
hXbaYZabXbot mi
XYZYYgYahbot mot
WYYXWXhfhbot oi
ecUZagdWXboth
YfYZXZfaXboth .
fXaaaZaaZboth @family
gWaaaaaaZboth kids
cWXYdfYYcboth of
YZZZZZYiaboth*
ZZZZZZZiYbother
YZaZaZZiYbother .
chWXdZYXcbott*
egZZWbZZWbottle
iWabYZabYbottle $
WgaaZZaaZbottle deposit
gXaaZaaaZbottle of
XfaaZaaaZbottle returns
ZgXZcYZYdbottles
XgaaZaaaZbottles back
gaZaXZabXbought #
XeXagYaaYbought $
haXaWXaacbought a
YZhYZaabYbought for
aYhWaaabYbought in
ZiZbZYabVbought my
cdXZWkZYWboun*
cWZaYkZYYbounced
hWaaYZaaZbow
gbaaYYaZYbowl
gbaaYYaZYbowl $
ghXYbbYZUbox
gbYYWYZZeboxe*
gcYYWYZZeboxes
ibZZXZaaXboxes $
hZZZWaaaaboy
faZZZZbbYboy $
gaZdYYaaXboys
gXYYdbYZcbrac*
adbZfYYZWbrai*
fWaadYaaZbras*
gWUcccXYdbrea*
faXWdZYYcbread
gZZYbbZZYbread $
gcZZcYZaVbread .
cYXgYeZaWbreakdown
YaXgZZabZbreakdown of
fUYXbdYZfbreakfast
hWaaWXaadbreakfast $
YaZYcXZZgbreakfast .
agcXVaZZbbrid*
XfaaZZabYbride $
WfcYYcaaYbrides
hXabZZaaYbridge
VZdfbaWXdbrin*
VUeecbXYfbring
aakXYZZbXbring @repairs and services
aaVhaaZbYbring in
aakXYZZbXbring up
bWaagZaaYbris*
bWaagZaaYbrisket
gbaaYZaaXbroa*
iaWeYaWXbbrok*
iZXfaXXYZbroke
fYaaZZaaYbroke new
hVaaaZaabbrother $
agZcZXZdWbrother .
gWaabZabXbrother borrowed
XfaaaZaaXbrother for
XgaaaZaaYbrother gave
XgZaZZaaYbrother in
WfaaaZaaZbrother returned
SjYaZfYYbbrou*
SiYaafYYbbrought
XgaaYZaaYbrought $
fWaaZZaaabrunch $
hXaaYbaaYbrus*
fXaaZbaaZbrushes
gYaaZZaaZbrushes $
abWVeeXXfbtc
cUZZeZaZebtc $
dXYYhYaaYbtw
cXYZhZaaYbtw .
gbVdSdbXcbu
afZaXZabYbu $
fYaaZaaaYbu @giving money
hYaaYZabXbu cho
ViaZaaaaXbu dat
gXbZZZbaYbu them
ZajaXcTaZbua
VigXcYYaVbua #
bceYXXYgWbua $
cXZZXhbaXbua com
YZhZaZaZYbua di
degWXYabVbua hom
XWkYXYYahbua nao
ceVdXaYYdbua nay
YYYYaZZalbua ni
bXYZfeaZXbua trua
gXaZXcaaYbubb*
gYaZYcaaYbubble
fXaaYcaaYbubble @drinks
hYaaYZaaZbubble tea
heYZYaZZWbuck*
efZaYYZaXbucket
fXaaZZaaZbucket $
gXZZYcaaYbucks
XXXfWZgZebudg*
XXXfWZeZfbudget
XYaZYaabfbudget for
fWYaXdaZcbuff*
gVZaWdaZcbuffet
WiZaWYYYibug
jXbbXZaZYbugi
ZZZYZaZZibugs
ZZZYZaZZjbugs .
caYYdXYZgbui
hYaaYZbaYbui $
gXaaZZaaZbulb $
hZaaYZbaXbulb*
gaaaXZaaYbulbs
WcaZhZaaWbump
hbXWfYYXbbun
egaaUZabWbun $
dYXYkTZXfbun bo
hWaaWeaaYbun ca
lWbaVZabXbun cha
gYbaXabbXbun hen
iXaaYZaaZbun mam
gYaaYZaaYbun nuoc
aeZZfYZZWbun rieu
iZZZYZaaYbun thang
ddXYVcZYfbung
ZfZZXYZZfbung qua
gYZZYeZZYbung*
fYaaZZaaZbuns $
dVZYYYfZfbuoc
cgbWcaXXabuoi
fjYaUZacTbuoi $
VeZZZZaafbuoi chieu
WgYZYYaafbuoi sang
cZWdVbXXkbuon
XXZZZZaZkbuon ngu
YZZZZbaZfbuon qua
gWaacaZaXbup
gWaacaZaXbup be
fbXabbYYYburg*
cfZdaXaaVburger .
fWaabZaaZburgers
eYXgZZZaXburn
fYZZXfaZXburr*
fXZZXgaZXburrito
YfaaZaaaZburs*
YgaaZaaaZbursary
YfaaZaaaZbursary $
hXYWZcXYfbus
cXZZWabbibus #
iTYYbcaZcbus $
bdWYYbYZgbus .
gYZaZZbbYbus day
XXZaXYbalbus leaves
jXaaXabbWbus to
cXXYlYcZWbusi*
dYXYkYbZWbusiness
gXZZYcaaYbusker
XXaaYaaahbust
XXaaYaaahbust #
fcXXfdVVbbut
hgZYXVZXbbut $
daYZfXXYcbut @asking
gYaaYYbbZbut @drinks
gXaaZYabYbut @receiving money
gXaaZZabZbut got
WYabhZaaYbut it
gXabYYbbZbut the
iXZaYbaaXbutc*
gXaaYaaaYbutcher
iWaaYZbaXbutter $
fXaaaZaaYbuu
YRhaWeXYjbuy
UYZZXfZaibuy a
YaaaZYaafbuy glasses
hVeaZZZaXbuy in
abgVaaZaYbuy last
aZgZaZZZYbuy on
hZZaYYbbXbuy one
YaaaZYabfbuy vegetables
XYZcXZZZjbuyi*
XYZcXZZZjbuying
aTdYgeZZZbuyt $
aXZZWYabjbuyt so
cWZYYcZYibuồn
bfaaXZZbYbv
gXaaYeaZXbvs
YZccVZaYgby
XZYZYZZalby #
ZaYjYaYaZby @asking
YXWhXeYcbby @correcting
iWaaYYaeXby @gifts and occasions
YcheVXXYeby @times and dates
iXZaYXaeXby card
ZZYjYaYaZby category
aYgbaZaaXby day
ZZYZYZfZdby default
aYXhaaZbZby month
XhZYZZabZby noon
ZZgYZZabZby one
cYYYYfYYgbye
cgXaXbYYcbài
hZYYXZccZbàn
TgccYYaZcbán
UbUhVYccibáo
gZYaWYcaabát
fXZabZaaYbãi
ahbaXZaaWbì
gcafWYXYYbình
dbZdfTXZabò
jWaZYZbaZbó
lYaaZUZaZbóp
gaYdVdbZVbù
gZYYdYZYbbún
ddZZdcZYUbút
jXaaZZZbXbăng
gXbbZZbaYbơ
gYaZbXYZdbơi
gbZdXYZaWbạc
hZXZVdbYbbản
gZXdXYbZabảng
XWXXdZfhZbấm
gbaaXZabXbầu
XXYYZadaibật
iYaZYZabXbắn
faZaZYaaXbắp
bVZUeXfafbằng
gWZZYZaacbến
iYZZXYaabbể
fQaXdeaWfbị
fXaaYZaaZbọc
cTUZVkZjabỏ
YjbbWUaXebố
fYbaZYaaYbồ
ZhZbYYaaXbồi
VjYYXZZafbổng
VaYakgYYVbớt
YZfbZbVbbbữa
gXaaYaaaYc $
afYZVeZabca #
ceWiWeYXXca $
WhWdUbXddca .
faXgXYYZbca @asking
XfeWWeYZbca @giving money
cYddcdXZUca @receiving money
abUfVdeZZca @times and dates
hYaaZZabXca ban
bXaZYZaagca buoi
WgaaYaaaYca cho
fdZZYYbaXca chua
YhaZZaZbXca duoc
XhfYXZYaYca gui
YYbbfaaZZca la
dWZafabZWca linh
YgaZeZZZXca loc
hWXhYZabVca nam
WcYYWeZajca ngay
hVYfXYbaZca nha
gYaZYZbbYca phong
nUaZWYbbXca thu
VdZZiabaWca toi
ZhYdXXfaUca tuan
iZZaWcaZXcab
iXaaXYaaYcab $
ccXZgYaaWcabi*
cdXZgYaaWcabin
jYaaYZaaYcabl*
gYaaYZaaYcable
gXaaZZaaYcables
UZofUZYZYcac
XXmYXbbaYcac @deleting
ZfcXXZZbbcac @family
ZZhYZZZbZcac @giving money
ZXgcYYabacac @receiving money
YWjbXbbZYcac @tools and materials
ZZfZaZabZcac giao
XXmXXbbaYcac khoan
XWmYZZZaZcac lan
YYWXXXzWVcach
aaWWabjaYcach @asking
ZaZaXahZZcach @correcting
ZaaaYafaZcach @repairs and services
ZZZZYamWYcach dung
ZZYZYYmXZcach ghi
ZaZZYagaYcach nao
ZaZZYZjZZcach sua
aaXWaahaYcach xem
aaZZaWjYZcach xoa
ecXZiVYXacafe
gYZaeYZZXcafe $
hcZaYYaaXcafe .
VfZaYZaaecafe on
ZZaWbjZbXcai
gWZaYfaaYcai #
hbbYZlXVScai $
aTeZaiWYccai .
ZXgaeYZaYcai @bills phone and internet
ceYZWgZZWcai @car fuel and parts
ZfYYZdZXdcai @clothes and shoes
YYfaehYVWcai @deleting
XYZaegaZYcai @drinks
adYZbVYZgcai @electronics
XYcXfgZYYcai @games music and films
XXYYdkZXacai @gifts and occasions
acXYbfYYccai @giving money
aeWYYWeXhcai @household things
XXZafeaZYcai @insurance taxes and fees
XZYZgcaaYcai @medicine and doctors
TiYZZeeaVcai @receiving money
UZYWfdcbbcai @times and dates
XZZadhZXZcai @transport
YZaZYjZZZcai @wages and income
VhZaXgZaXcai @weather and sport results
bYWXefXWgcai ao
WiZaYYZaccai ban
hYZdXXabYcai banh
jWaaWdaaXcai but
gXXZecZZXcai com
YYYZekZXXcai cuoi
VgYYabaZdcai dam
aaaaZWYjYcai dang
XXXXhgWeZcai do
VhYaXhZZXcai dong
aiZaWWZZccai ghe
YZldXYYaVcai gi
YZhabYZZYcai hoa
ZabXYYiaYcai hu
iWZbXdaaWcai khac
YZfadfYVXcai khoan
ZdZaYYZafcai kinh
XfaaeYaaXcai laptop
dXZYZcYZgcai lo
bWWZWiZaecai luong
ZcWXWWgZjcai may
eXhZYYaaXcai moi
XXbfYddZWcai nao
YaZYafaaacai nap
XXVWddjhUcai nay
UfZZacZZccai noi
XXZagdaaZcai phat
iXbbXZbaWcai quan
ZfZZWXZafcai quat
YZZaYiaYZcai taxi
YYYYfiZYYcai tien
UiXaXYZahcai tu
YcZbWYaafcai tui
YZYZfeZZYcai vu
VWfXffWdWcai vua
WhaaYZabZcai win
YZaaYgaaZcai xang
fbbWWcYYdcake
eaYZWXaZgcake .
gYaZZZbbYcake was
faZZYZZdYcalc*
gXaZZaaaYcalculator
ZcbYXZYZhcale*
WdaYYaYahcalendar
XdcUfUYahcall
aYaaiZZZXcall it
aVYYdeYYgcalled
YYaZZYbahcalled me
ZXZaZZbbfcalls
gYZaZZaaZcalp*
fYZaZZaaZcalpol
eebUdWYZccam
egZaaYaaTcam $
VkZbYYabYcam cai
WheZZYaaYcam hoa
TgXXVXYdocam on
gWZfZZZaWcam trai
bhcXbaWXZcame
giYZVYabVcame $
UcYYafZYecame back
RleaXYYabcame in
hUeecXZZVcame out
WjZZYcabXcame through
XhZZZZaaZcame thru
hbWYbXZaccame to
faZZYXZZecame*
gfYYWYaaXcamp
hbZZYZaaYcamp $
hWhYfXYYWcamp*
fYYYeZaaYcampsite
ZYVTZaigbcan
ggYZUXYZdcan #
efYYRXXYlcan $
eXYXXcWlYcan .
iWabXaabXcan cam
abZZZZXiYcan dau
aaXZYZdfYcan ghi
YZYZYkcYXcan go
XYdTWWqXfcan i
ZaYZYZiZXcan it
XYaahZabYcan lai
WkdaYZYaXcan mu
WaZbXXZamcan mua
YZXZbYgZdcan my
YYZZYZXlccan nua
XYWYZbZckcan only
ZZZaaagbXcan two
YUZbebaWgcan u
dSYZfdfVacan you
geXYeWcXVcana*
XdZZfYdYXcanadian
jYZaYZZZYcanal
bZUXTeVoccanc*
ZXWYVdWndcancel
YaZaYXYmXcancel .
ZaZaYZahYcancel that
XYZaYiaWecancel the
daYaXgZWdcancelled
fXaaZbaaYcandle
fXYaZZaaacandles .
jZdaXZYaWcang
eeWWZUXegcanh
hdaaWZaaVcanh $
UdZZYaZaicanh @giving money
gaZaXZaaXcanh @groceries
gZYZZZZaccanh @religion and donations
YYaZZaaagcanh @school and books
fYZZYZZZecanh @wishing and planning
WWaZYaaalcanh bao
YfaaZZaaYcanh cho
fZZZZZZabcanh chua
fWaaZaaaYcani*
gWaaZaaaYcanin
fWaaZaaaYcanin #
aYaaYaZagcann*
ZYaaXaZagcannot
WgYeeYZZXcans
YhZaXZaaYcans $
idbYWXaWacant
ZaYaaaYZhcant log
gYaZYcaaYcant*
fYaZYcaaYcanteen
iWaaZZaaYcanv*
gYaaZaZaYcanva
fXZacYZaYcanx*
fXZadYZaYcanxi
dZSiUZcXfcao
WUZgYZZZlcao #
bbVeYXbYfcao .
hWaaaaZbZcao dan
kWbaXZabWcao lau
YYahaaZaYcao quy
gfZaXZYaWcao su
XWWlabZcXcao thang
YZXfZZYaecao thu
fWaYYYaafcao toc
gXXfaaYaXcao tuan
gXaZZZdaYcao voi
aebXiVWXccap
dUaZXZZajcap #
YcgYbaaaWcap betta
XhZZYabbacap binh
fXaaZaaaYcap cho
aTaanYbZWcap nhat
YfaaYaaaZcap that
cgYYWXaadcar $
XfaeYZabXcar boot
WVbbZYabjcar can
XgZZXZaaccar is
hbZZYZabWcar park
bZfYYaabYcar stuff
eTXZceZZdcar wash
hbbYYYaZXcara*
hbaYYZaaXcaravan
agaZZZaaXcarb*
jbWXYdWaZcard
lZZZVcZYXcard $
geYYaYZZYcard .
gXaaZZaaYcard and
gXaaZZaaZcard bill
hXYZdXeaVcard*
hXYZdXeaVcards
jVaaYZaaZcards $
afcYXcZZXcare*
ZfZaYabbYcarer
gVZaeZaaYcarl*
gVZaeZZaYcarlos
ibZaXYaaXcarr*
hXaaYZbaYcarrier
fYaaZZaaZcarrots $
WiaaZaaaYcars
XfaaZaaaZcars $
hXaaYZaaYcarton
fXaaZaaaYcartridges #
hWeYYZZaYcarv*
hcZZbYZZWcase
icaaVYaaXcase $
biccbTbWWcash
ZiZZYaaaYcash $
WibXaXcZbcash .
WfcYYZYaecash @wages and income
iZXZcYaaXcash for
mTZaYYbbYcash out
WkbecdWUTcash*
TmYZbeZWXcashback
VpaaWYaYZcashback $
dgZaWZbaVcat #
fcZYWfZaWcat co
iVaaYaabXcat kinh
iVaZZaaaYcat lo
iWaZYcaaYcat mi
gXaaZZbaZcat sitter
fVaZadaaYcat ve
VcdecagVTcate*
ZZWdZZiaXcategories
ZZXeZZfaYcategories .
YXdheXdVWcategory
WfgXXeYZXcatering
YZXfaXbYgcats
YXZZZZdZicats .
eaXTcYadccau
laaaVZZZWcau $
hXaaZZaaXcau @groceries
fVbaYgaZXcau duong
ZZZaYXbiZcau vua
WgZZXYZeccaug*
WgZZXYZeccaught
XhaaYabaXcaught @repairs and services
XhaaYabaXcaught up
edZUcdWXdcay
kVZaXYbbXcay #
hXbZceZYVcay $
gXaaZdaZXcay lau
XUZZXacbmcay so
WYabhabaYcay thanh
VjZaYZbbYcay thue
afXbYXYYgcent*
baYcXYZafcentre
bXZaZZaafcere*
iYaaYZaaYcert
fcZaYZaaYcertificate
jaXcThYYVcf
kXZbXYbaYcf $
hZXXcbXXecha
iXaaWZbaYcha $
hXbaXZbbYcha ca
gXaaXZbbYcha con
dVYXWXZemchac
fgYYbYZZYchai
efaaVYabWchai $
XgaaZaaaXchai ban
hWbaYZabYchai nuoc
hcXZYcYYYchai*
iaaaXYaaXchain
iXaaXZaaYchain $
cdaZccZZUchair .
fWaaZZaaachair rent
gXZZYZZZechal*
gXaaYaaaZchalk
gXaaYaaaZchalk $
feWWVXbYhcham
iWaaYabbWchan #
eSZabcaZcchan $
hWaaYZaaYchan ga
XYZZZZbahchan qua
cXXVgZbbcchan*
cXYZXgXYfchang
bXYWiVfYdchange
XZbbgaaaXchange #
VZaahZgZXchange a
YaaZfZcZYchange an
WYZZjXddWchange it
XaaZXacYgchange language
WZabgaaaYchange lunch
WWZZdYdXjchange my
kZbbVZaZXchange oil
YaaahZZZYchange that
hWYZdXeXZchange the
WZaabZaZhchange to
hcYYUcZhUchanged
YaaaZZZiYchanged my
lYbbWZaYXchanged the
dYaWYdXWjchao
gVaaYYaZechao ban
XYZaYZbaichao buoi
YdYcXZZZhchap*
XXaaYaaajchapter
YYaZZaaahchapter #
gcZYWXZZecharge $
gVdXfcaZScharged
dWZahYaaXcharged $
kWZZXbbbWcharged me
eVZZdcZZZcharger $
gaZZXaaaYcharges
YgYYYdZZbcharging
hZeZXYZaWcharity
XZWlXYaYechart
YaYhYZdZXchart .
ZaYgYaZbZchart of
ZWYYVWYkkchat
YYZZYZahdchat .
VYaaYZaZjchat qua
gXZZYgZaXchat*
eXZZYgZaXchatgpt
iYaaZYZaYchatgpt $
faYaXYbZbchau
hYZXYYZZgchau $
UYaeWcgZachau .
ZdYfYZaaXchau bieu
UjacZZaaXchau cho
VjaaYaaaYchau dua
YYfaYYYZgchau ghi
iVaaZaabXchau noi
VhaaaaaaXchau tra
cfWcXXVgbchay
WgWXfZYYfchay #
YXbbZZbZgchay bo
YcdfZaYaUchay duoc
VnZYXZbbXchay grab
VYaZaaaZkchay luc
jVaYZaaaZchay quang
WiaZYaaaYchay ship
WjZdXYZfVchay xe
fdWcZXWWfche
jaZZbYZZWche $
WfYYYYYZlche do
dYXccWYYgchea*
fcYZWXZZecheap
XYYcbaZafcheaper
aebVYbYfXchec*
afaZYdTfZcheck
dhYYXfZXWcheck $
bbXYfcZZXcheck .
ZWYYYYZhgcheck in
eZXXcdXWgchee*
bYZZYYZYkcheers
gWaaWgbaVcheese $
gbaZYYbbXcheese .
fYaaYZaaZchem
gYaaYZaaZchem @school and books
dWXdfaYZYchem*
eWZZfbZZYchemist
jYaaYZaaWchen $
ZdZgZaYaXchen*
YcZgZaYaXchenh
bfYZXXdYbchep
ahYYWebaWcheq*
bgYZWdbaXcheque
ZgaZZZaaZcheque $
XhZaZYabZcheque from
cgYZXYaaaches*
bgYZXZaaZchess
fZWXZfXYdchet
fXZadZaZXchet $
YdcfWZYaachi #
nYXbXZYaXchi $
SUcfgXfVfchi .
ZaYZZagZZchi @family
YXYWdaabgchi @receiving money
ZaXhaaabWchi bao
TfakabVYZchi cho
WfZaadZZYchi chu
XXYeXdcXgchi co
ZZXUZaYcmchi duoc
eXYaYZgZZchi em
aZmXYaYZXchi gi
agYXXZZadchi hai
VhZYdZabYchi hang
iXZZYaabYchi hanh
YgdZXZabYchi hoa
YYahXfXaXchi hom
ZZZWaagbachi khac
dgUdTWYbhchi lan
YZiXYZacZchi lon
YYYXgaYafchi ma
hWZcYaabYchi may
aZYZZZkYYchi minh
YagZXcYaYchi muc
aZhXaaXaYchi nhung
eSZleXXaWchi phi
gXZeXaYbYchi quy
ZYYgYeZaZchi t
YYZjZaZbXchi thang
iUXWefZbWchi thu
dXiWdZYaWchi tiet
cOihRlbXVchi tieu
WiZYXYaafchi tinh
VjaZYZbbYchi tra
ZYXdXYgfXchi tu
aYYgaaaaYchi tuan
ZaZWZchaYchi tui
feXXZYgXYchia
gXaaaaabWchia @feelings and greetings
gYaaZZabXchia @giving money
XfeYZaYbXchia @receiving money
XfZYYZfaYchia @wages and income
gYaaZZabXchia cho
aZZccXgYXchia doi
jWabWZaaZchia khoa
ZgaZXaabZchia lai
WhZZZaabYchia moi
lZaaWZZbWchia ra
jWYYXYiZXchia tien
hbXYcbYYYchic*
kVaZcYaaWchicken
gXaaYaaaYchicken $
agacXZaaWchiec
WYXjYaabachiem
YYXhaaabYchiem @asking
ZZYfaaabZchiem bao
XYYiZaabXchiem may
hcaZXZZaWchien
gXaaYZbaZchien $
fbZZYXXYgchieu
XXZaZabbhchieu #
iaaZZZabUchieu $
gaaWaXXYfchieu nay
dgcYXZZZWchild
WhaaZaaaYchild benefit
fXZaYcZZbchildcare
dVZZYcaaechildcare $
ZWdbfZaaXchildminder
jWaaYZaaXchim $
agYZWXabdchin
bYWejVeVZchin*
aXWejVcWachinh
abYXYafbachinh la
VVaapZaZXchinh lai
YZZZgaabYchinh ngay
gUcagZZaUchinh sua
WXbahaabXchinh tien
djXYVfaZTchip*
gXaaYZabachipotle
ZlZZYYbaVchipped
akZZYYbaVchipped in
jUZZXdaaYchips
hWaaYYbbZchips $
iYYaYcaZYchir*
hYYaYcaZYchiropodist
cYWXdgWWfchiu
aXZZXcYYkchiu .
fYaaZaaaYchiên
YYYgZaabZchiếm
hYZYWZZaechiều
faXZZYcabcho #
bpXYbVbaScho $
bbVWbebbbcho .
YYbXebgYWcho @asking
YcZaZZZZfcho @family
fVZcWYZafcho an
eceeXXcYTcho anh
gYaaZZabYcho ao
ZYZZYYdYicho app
adZbgXXZYcho ba
kYZcXbZaUcho ban
iVaaYZabYcho banh
ffcXVYaaXcho be
fYdaYYaaYcho bi
gcZZZXabYcho bo
fbaZaYaaWcho ca
fcZaXZabWcho chau
caeUZaXZfcho chi
haZZZZabWcho chong
ebbXUccYccho chu
dcdXeVXeUcho co
WYmaYYZbXcho coi
jZdfQYbaWcho con
jWaaZXaaYcho cu
hXaaYaaaYcho cun
iVZaaaabYcho dai
XdYZdYYYgcho de
eadacaYXUcho di
aWXYihYZYcho do
YZYZXZhhYcho dung
gXabcdWWacho em
hXaaYZabYcho gao
XhaaZaabYcho hang
iXZaYaabVcho hoa
YXabhaaaYcho hong
iWZaXZZZccho hung
hWZcZZabXcho kem
hgZcVXZaVcho khach
XZYZlVdZZcho khoan
aWZZffaZXcho lai
aVZbWZaakcho lan
kVZaXabbXcho linh
YgaZZZabYcho lo
XdfaZYaaXcho lop
WgaZYdabYcho luon
eaedTcXZYcho ma
gZZXYYeZacho may
kUccUbXYccho me
gUYfXXaadcho meo
PpeZVcYaYcho minh
VgaaZaaaZcho moi
hVdaYZabXcho mua
TmYYVefbWcho muon
hWbaYZbaYcho na
iWZaZaabXcho nam
YYZXZZoZXcho nao
hVZZZabbYcho ngoai
hXXYabbbZcho ngoi
VhZbXZaZccho nha
iYZaZZZaXcho nho
hWaaZacaVcho no
gZZYYZYZecho noi
jWacXZabWcho nuoc
ccXYYYZahcho ong
jWZZXZabYcho phien
fZZYYZYbdcho phong
jXaZYaabVcho pin
cdZYfYaaVcho qua
cXZaXfabZcho rau
YXZadfbYYcho roi
XYaahaZbYcho sang
kVZZYabbYcho sep
WgcfYZZaWcho t
XYfYgZZbYcho tang
fYZdYZabXcho taxi
kZcXaYZbUcho thang
gZZZYabbXcho thay
hYaZaZabXcho the
RkZYeXZZdcho them
eXZaXfZaYcho thieu
fYaaZZabYcho thit
hWaaYabbZcho tho
kUZaYZbbYcho thu
hYaaZZabXcho thuc
RpddWWaaWcho thue
UqdZWXbbUcho tien
dTYddXbXhcho toi
XgaaZYabYcho truong
gYfaXZZaVcho tuan
cVgXbYWYhcho tui
WXYZnZZaZcho vao
WfaecWWYbcho vay
hWaaZZabYcho ve
gYZaZZabZcho vitamin
iScXgXYZccho vo
gXZZZaabZcho xang
gYacYYbbWcho xe
XWncXYaZXcho xem
WYddXYYZgcho xin
iUZZbYaacchoc*
gVZZbYaZcchocolate
fZZZUhZYachoi $
aYZaYaabgchoi mat
aZabYaZfYchoi thoi
gbZZYZaaYchoi*
gbZZYZabYchoir
gXZaZaaaZchoir subs
cdXcTZbZfchon*
bdXbTabZfchong
lXaZYZaaVchong $
UjaaaaaaWchong cho
fWaaZcZaYchong dia
VkaaZZaaWchong dua
XWabZZbbhchong mua
ShZZYeZacchong tra
kVaaaaaaVchong vay
XaZZYZaZjchop*
YaZZYZaZjchopper
YnWXVaYccchot
WjabXZbaYchot $
XcaaaZYYgchot duoc
VkaZZaaaWchot loi
XgYZXYaZfchot so
YgaZbZaaYchristening
dcffUVXXcchristmas
VccbYYZZhchristmas .
XfaaZaaaZchristmas bonus
YcYVjbaXachu
hWYZeaYaXchu #
agYZfZYZWchu $
RTcXjbgYcchu .
afYYWddaXchu @health and units
WXZajcaZYchu @travel
WkZYcZYaXchu cho
UhaaXdZacchu hang
YXZZieZZXchu hong
XXZaicaZYchu k
ZaYbgXZZachu khoan
WYablYaZWchu khong
WYbakZZaYchu ko
XYZbjZZZachu lai
YkYZUhaYVchu nha
ifcYWYaZVchu nhat
ZZYYZYeafchu nho
WfYZdcZaYchu tra
hVZZYZaadchu tro
ceXaTXYZjchu tu
VOifWeYcfchua
fXaaYZabZchua #
idZZWYbaWchua $
TXmpWTVWdchua .
XebXXfbXbchua co
SWdWZfaZkchua dong
ZVVXceYffchua dua
daeYYYViWchua ghi
YZcZakYYXchua lay
YaZZZZaagchua ngu
YVYYZfZZjchua nhan
YakXaYZaYchua nhi
YZnXZYZaXchua ta
USaUWhZeochua tra
YaiYaZYaYchua vay
XceYYYZZgchua*
XceYYYZZgchuan
cgVaaVbXechuc
hVaaZaabYchuc $
XZaZZZZbhchuc bot
YYaZZaaahchuc mung
iWbbYYbbXchuc trung
ZeXYXgdZWchuc*
eXYZYgcZYchuck
WXYYXeZZmchui
daVZcbgWYchun*
daWZcbgWXchung
hVaZXagaVchung #
cdZYbXgYWchung $
jWZZWbYbcchung @giving money
nVaYWZXcachung chi
WlZaYYZbYchung khoan
hdWXafVeVchuo*
jaYZXfYZVchuoc
dfaaYZZaWchuoi
cfaaYZZaXchuoi $
ahaZXYYYdchuong
XhbaYabbWchuong #
gXaaYZbaZchuot logitech
bfXXTdgZZchup
YcaaYgZbYchup ky
bgZYeYWXbchuy*
bhZZeYWXbchuyen
bgXbUaZZdchuyen $
XhbaZbaZXchuyen @wishing and planning
VnaZXaaaXchuyen can
pZZYUaccSchuyen cho
YYcZfZaaXchuyen da
fiVYgUabUchuyen khoan
WgaaXaaaZchuyen lai
YgaaYaabXchuyen luong
YhZeXaYbXchuyen nay
XbYYkaZbXchuyen qua
VcXYgYZZechuyen sang
ZffWaZaaWchuyen tien
XhbaYbaZXchuyên
WfeeUcXYbchuyến
aaYZZZZZgchuyện
XfaaZaabYchuồng
hWZbYcZZYchuộc
fYYZYYYYichào
dXZZXZZZhchán
gVXYeZXeacháy
cfZZXYZZcchân
gWZabZaaZchâu
fbZbYZaZWchè
hXZaYZZZdchùa
YYYZZaZajchúc
SQigXdYdfchưa
bfYbUXYfbchạy
bZZZZZYZgchậm
iZZaYYaaXchậu
bXaZYZaahchắc
VgZZYZZagchế
cVWUeYjWgchỉ
aZZYiXbYbchỉnh
gWaaaaaaYchống
ZjYYXXZcbchốt
acYbVYbaechồng
fXWaWXedbchỗ
XWaagdbZYchớ
gXbbdWaZZchợ
UVYZoacZZchứ
hcYYaZaaXchứng
YYZZYcZZhchửi
gVZbcYYZcciga*
fVZbcYYZccigarettes
gYaaYZaaYcigarettes $
fXXYdbZZbcine*
jXZaXZbbYcinema $
gcZaXZZaZcirc*
hcZZXZZaYcircle
bbXXfdZZYcity
cjaZYZZZUck
XnZaXZbbUck $
nTZaYZbbYck cho
UdeYebZaXck dua
ckYZWZaZXck lai
ZhZYYZbbYck tien
bgXYVbcYcclai*
idZZXYbaWclass $
efYcXhVWXclea*
bdYXVfYYeclean
XgaaYZbbYclean #
cgZZXYaaXcleaned
gVaaXdbbYcleaner $
kVZaYYbbZcleaners
hWZaYZabZcleaners wages
XfZcZZZaZcleaning .
cfUgWjXWVclear
ZZYZZiZaZclear the
VlaZYZbbYcleared
XfaZZaaaZcleared $
gXaaZaaaZclient $
UlZbYZbaXclient paid
YXabZZbafclient still
hXaaYZaaZclim*
gYaaYZaaZclimbing
gYZaYZabaclin*
adXgVYYaeclip
iXaaYbaZYclip*
gXZaYcaaYclippers
fcaaXYaZYcloa*
fcaaXYaZYcloakroom
hXaaYZaaYclock $
bgVbUVWhfclos*
ccWbWXXgdclose
agaZYaaZYclose $
YjZYXYZZdclosed
fXZfZZZaXcloud
gebbXZXYXclub
haZZXZabXclub $
XgYcZZaaZclub*
bcYYdYYYgcm
ecaacZZaUcm $
eZZgbXZYWcn
ZRUWmdYXkco #
acUVlWXVlco $
UVWYmfXWhco .
UaigUZcWcco @asking
aaYZaZYafco @bills phone and internet
UadXXeeWeco @buying
aabZYfZZZco @deleting
VfYcfYccUco @family
dbiWVbeYUco @giving money
cgWXbdXYcco @health and units
ecfaXYZaVco @insurance taxes and fees
TnYcVYZiUco @people and firms that pay
ZegVXYdZYco @receiving money
bdWdWYgZXco @times and dates
XhXXWdeYbco @wages and income
eZYXZZYZfco @weather and sport results
ccdWXYkYUco @wishing and planning
YYdXYZXajco ai
dacWVWbdeco ban
ZaYZaaiZXco cach
aaYZaZjYXco can
ddXYWhbYWco cho
cghZVXcZVco chu
YWYaWYeamco dat
aZYYZZlbVco doc
YYdZedeYVco dung
XXmVUZaebco ghi
YZhWXfWfWco gi
XfXZUfZZeco giao
dfXcUWYafco hanh
fWZZXZkZVco hieu
gYaaZabbXco hon
WeZbXYZiYco khach
baoUXeUaVco khoan
XgZadZaaWco lien
aZXjZaZaXco lo
YgYXWedYaco luong
ZaYZZZgdWco luu
YZYZZZhaaco mat
ZYXdaYfbZco may
XabXZgXZdco mua
aZWkaaYbWco nao
XaZbWXXbmco nen
TnXYabXabco nguoi
YYgXYZhaWco nhap
ZaYfaaabXco nhieu
aZeXZZgaYco nhung
WhZaYfZaWco ong
iaccVaXaWco phieu
cgYZWdZaWco quan
aaXYZaaZhco sao
ZZZZZZdhWco song
aYYXYYjabco the
aXaafZaaYco them
ZgYeXYZaYco thue
facXXYjYUco tu
SpYacbYaUco tuc
iWZZZaZbYco voi
ZYbXZahaYco xem
baZYaaiaUco xuat
efYZXaaaXcoac*
gbZZXbZZXcoach
XgZaZaabZcoached
hWYfbYZZXcoal
icXZZYZaXcoat
hWZaeYabWcoat $
fgdWWcZbScoc
dhXaVcZYZcoc $
XgaaYYbbZcoc banh
gaaaXZaaXcoc che
kSabZXaaacoc cho
iUaaabaaXcoc nha
TkYaYaabZcoc truoc
VgZacXaeYcoc vuon
ZhYZeYZZXcock*
XfZZeZZaYcockapoo
gXaaYZaaYcoco*
aeXYWXZaicod
WcXYbZXYncode
YYZZYZZZkcode #
aXaaYZaahcode $
haYYddaZScoffee $
cUXbYfYXicoffee .
gXaaZZbbYcoffee and
fXaaZZabYcoffee for
XZaaXZaaicoffee is
YZaagZZaYcoffee to
cYZZgYbbXcoffee was
eVhfcaYYRcoffees
iWZZdYabWcoffees $
bYbgXcYZXcoffees .
YVpZYZWaZcoi
XYnbYWVZccoi .
aaiXaZZaXcoi bua
YajXaZZbZcoi chi
YahaaYYbYcoi gium
ZYhWaZbbZcoi het
aagXaaYaYcoi hom
XWkXXZeeWcoi lai
ZZiZZZYbYcoi may
aYhaZZYbYcoi thu
XYlXYaabYcoi tien
chYYWgYYWcoin
gXaaYZaaZcoke $
gWZZcYaZacold
hXaZZZabYcole*
hXaZZZabYcoles
hXaZZZabYcoles $
idXcVaXZZcoll*
chZZYYZaXcollected
iaZZYZabXcollection
fXaaZaaaZcollection for
bfXYWXdYgcolo*
cdYZXYYZhcolour
gZXWfdXXacom
hVaZXfaZXcom chay
hWaaZabbYcom cho
YbWVaZZZncom chua
eUeXdcaZXcom ga
cWaagYabXcom hen
bWafWgaaXcom hop
dYYZfZaaYcom khach
hYaaXYaaZcom nieu
hYaaXZbaYcom suon
eUbYcbZYccom tam
nVaZWYbbWcom thuong
ZeZZjVaaWcom trua
iXaZYaabYcom tu
mWZbXZaaXcomb*
fYaaYZaaZcombs
abdcVcWWfcome
YYZZYeYagcome .
dVXYWYbZmcome*
fXZaZabbYcomedy
XXYYXZcamcomes
XXZZaaaaicomes at
dVXXccXdfcomi*
WWYYcdYegcoming
bdYdXXiUZcomm*
ZZYZZZkZYcommands
gXaZZaaaZcommissary
hXaZZaaaZcommissary @rent and housing
gXaZZaaaZcommissary kitchen
ajYgbXWYVcommission
SpZXeZYZXcommission $
feYiTYZbUcomp*
bfaXWbYcacompany
XhYaYZbbZcompany paid
ZZWlaZYaYcompare
ZaXgZaZbZcompare this
YaXjZaXbYcompared
YaXjZaYbYcompared to
WhaaZZaaZcompensation
WfaaZZbbZcompensation for
fXZYZZfZYcomputer
VYXVeYfZkcon #
cYXVnVZZdcon $
VUebbbbZecon .
YZXhXadZZcon @asking
WfacZaZbXcon @giving money
bXYgWYfZacon bao
ZZYhZaZaXcon bn
gaaZZcaZVcon bo
fWZaaYdaYcon ca
ZXagZaabYcon chau
WdZdYYZZfcon cho
ZVgXTZZaocon co
biZYXeZZVcon dau
hYeYXYbaWcon di
YZeZWZYahcon doc
ahZZYaZaYcon dream
YeYjYaZaVcon du
ZYZbXZZegcon dung
agYZWYabbcon ga
ahbbVXZZdcon gai
YZcafZZaZcon ghi
fWaaYZbaccon hoc
YaaaXZagacon khoc
bdehZZXYTcon lai
aZZgZZZaYcon loi
VdWdUeYYjcon meo
cXaYZZZZgcon minh
cYhZZYZbXcon mua
ZZXnYaXaXcon nhieu
cbZgYZZaXcon nho
QRfbeZZZncon no
ZaadgZZaVcon nuoc
YYZcXaaagcon phai
WXZdhZeZWcon so
UUgdVZZakcon thieu
hXYiXZYZYcon tien
cgZWUYYahcon trai
cWYcfaaZWcon tu
gZaaXaabXcon xe
aaaaYgaZYcon xoa
fYWYZcZZeconc*
fYWYacZZdconcert
jXabYYbbXconcert ticket
iVXYWahYbconf*
kXabYZaaYconference
bcXgdVXYbcong
jjZUXYaaScong $
bTYdcYYZhcong .
aaZgYZabYcong @giving money
WhcYXabbYcong @times and dates
VdZYhYZYccong @wishing and planning
UobYWabbXcong @work done for others
ZbZgYZabYcong cho
gbZZcYZbVcong chung
gcaYWZabYcong doan
lXaZXZbZXcong duc
jUaaXabbYcong hai
fZYZZabbYcong hom
aVXmXaabXcong lai
SrZYWcacUcong lam
XhabYYbaYcong may
YZYiaaZaYcong nhieu
bafWcYYZbcong no
VhaaZaaaYcong phu
hUaZcZbbWcong ship
iVaaYabbXcong so
XYaajaZZZcong them
dfZZWabbWcong tho
ZXXjZaabYcong tien
fdaZXZaaXcong truong
VafUYdYZhcong ty
YYYYYZdZiconn*
YYYZYZdZiconnect
ZYZZYZfZfconnect my
fdYZWYZZecons*
ZgZZYaaaXconservatory
iaWYZbXYecont*
kZaZXYaaXcontribution
lVaaYZaaYcontribution $
hXaaZZaaYcontroller
dbYYVYcYgconv*
iVaZYaaaaconvention
XYZZXadZiconvert
faYYXaYZfcook*
gbZZYbZaXcookies
hXaaYZaaZcool*
kWeZYYZaWcopa*
kWeZYYZaWcopay
iYZaYZaaYcopay $
jZZZYZaaXcopi*
gdZaYYaZYcopp*
hbZZYZaaXcopy
fXaaZZabZcorner @buying
fXaaZZabZcorner @shops and brands
fXaaZZabZcorner shop
XgYZcYZdWcorp*
SZaZqXfYVcorr*
TXaapXfZWcorrect
WXaahZeZYcorrect a
XZaahZaaZcorrect the
WcaajZZZXcorrection
YYaagaaZZcorrection $
iXfaYYZZXcos
gNWkgVWZecost
dQYXiWaZjcost $
qSYjXZXbScost me
bZXiYZabXcost of
ZZWhaaZbYcost us
ZWdjVVaXgcost*
hYZaYabbWcosta
iWeYYZaaXcostco
gYZaZaaaYcostco $
SVdiXWbYicosts
XaZZYZaahcosts #
UYZXbZZbmcosts $
bgZZYZaaXcoug*
gXaaZaaaZcough
gXaaZaaaYcough syrup
XhZaYZbbYcoughed
XhZaZZbaYcoughed @repairs and services
XhZaYZbaYcoughed up
cgaaYZabXcouldnt
YdYTeddaZcoun*
cgfYUXYZZcouncil
hZdZXZZaXcouncil @insurance taxes and fees
hYdZXZZaXcouncil tax
YXWXegeXccount
YYYZfgYZXcount the
VdYZjeZYVcounted
chXYbXZYbcoup*
agYZWYaaccouple
agZZcZZZWcoupon
WiaaXaaaYcoupon $
gXZaaaaaYcoupons
jcXXabXZYcour*
fXaaYaaaYcourier
jaXYcbXZYcourse
YfaaZaaaXcourse #
jYZZUdZZacourse $
iXbaYZZbXcourse .
chVdThXXacove*
YjWbWeYZacovered
YiaaaXbbUcovered $
YYaaZgaZZcovered it
WgaaaZbbXcovered my
gXaaYaabYcow
jYZZYZabXcowo*
faZZYZaaYcoworking
gaaabaaaVcp
hWZYXdZdXcpa
gXZZYeaZYcpd
bdgXaYZZXcraf*
bdgXbYZZXcraft
fbZZZZaaYcrat*
VWaZWabbncraz*
VWaYWabbncrazy
UWaYWabbocrazy .
caYYfaaYYcrea*
eXbZcbcZVcream
dVdZccaZXcream $
fZaZXaabZcream was
gXaaYZaaZcreams $
ZWaaiZaaXcreatine
ifYYWYZaZcred*
hdZYXYZaacredit
kUaaZZaaYcredit card
WjZaYZabYcredited
XfaaZaaaYcredited $
hWaaYaaaZcredits
hZaaXZabXcrew
fYaaYZaaZcric*
gYaaYZaaZcricket
fcaaXYaaXcrisps
gXaaYZaaZcrisps $
gYaaZZbaYcroissant
gYaaYZbaYcroissant $
dbWbcfXXYcros*
gWYdXgYYYcross
hXZeYYZZZcross $
cbgZYZZZYcrui*
cbgZYZZZYcruise
hVYZYYZZhcrus*
hVZZYYZZgcrush
gZaaZaaZYcrypto $
ZZYXZaiZacsv
fXZeYZaaXctruong
gXZZdZZaYctv
XjVXffZZScty
XcZaYfbZZcty cho
chYaWZabYcty tra
dhUaYbcXYcu
gYaZXYZaccu #
hhYYYeYZScu $
ZcWfWUdZgcu .
YXZZgZhZYcu @asking
gWaaacaZYcu @deleting
YhZZbdZaUcu @giving money
ZgabZaaaXcu ban
TlaaZZabWcu cho
YfaaZZcaXcu duoc
kWaaXaaaWcu hanh
WgZZZZeZYcu voi
ceWXWZYahcua #
hYdYWXZZdcua $
fbcbbcXZScua @family
cXYYhYeZXcua @times and dates
dbfXbcYZUcua ba
jWZaWeZaXcua chu
bVeYdgYZWcua co
cdafVeYZVcua con
hWaZZZabYcua hang
ZbWajWaZacua hom
dbbZWXfZYcua khach
TkYYWgYYdcua minh
gXabYaaaYcua moi
VicYWcabYcua phong
cWXahXfaWcua thang
UkbYUYeYccua toi
XVahZaYaecua tui
iYaaYaaaXcub
faYXXWZZjcuc
gXaaZaaaYcuc $
kYZcXYZZXcui
hXaaYaaaYcun
hXaaYaaaYcun $
eeWaYbbUccung
hcaaXZaaWcung $
ZZZaagaaZcung .
iXYZaZbaXcung chua
gXaaZabbWcung co
gZaaZZaaYcung dinh
hXaZZZaaZcung duong
XZYYjYZaccung qua
hXaaZaaaYcung ram
VgdVfdXYYcuoc
cWgXYaZabcuoc .
bbbbacXUdcuoi
faUeacXYZcuoi $
SbeVdfXWhcuoi .
oSaaYZbbVcuoi ban
kTfbXXaaWcuoi con
WgYYYgZYbcuoi cung
dXYYdYZXhcuoi di
WZeaiXYaYcuoi la
WZYfZZZbdcuoi nam
VXZYaYbbmcuoi nhau
cWVeWXeZhcuoi thang
YYZbiXbbXcuoi thanh
kXeYWcYaUcuon
iZaaXZaaWcuon $
deZZbeYYVcuon*
WfYYeYaabcup
TkYdeaZZWcupc*
ViZaeXaaYcupcake
VgYdbbZaXcupcakes
XgZZbZaaYcupcakes $
XgaZZabbXcups
hYaaYaabWcuro*
gYaaYaabXcuroa
cYWXbXiXdcurr*
ZZYZaahaXcurrencies
XZYYcYgXfcurrency
YaZZdZgYXcurrency .
YZaaXaYahcurrency to
gaaaXZaaYcurry
gbbbaXYYZcurt*
kVaaYaaaXcurtains $
fWYcdZaZZcurtains .
fYaVTZecdcust*
hWabZaaaZcustomer $
ViZbaaaaYcustomer paid
ZfUccfWWccut
jXZZXXZZecut $
XhYZZZebXcuts
gXaaZZaaZcutt*
fYeWVVhWfcuu
XcebbdZUZcuối
fYdZYbZaXcuốn
gWaaZaaaYcuộn
WYkeWYZZacác
ZZYYXYqYXcách
bYUiYZdZacáo
faZcXbZaWcát
bfabcXZXXcân
iWaaYaabXcò
aTYfeWZYicòn
RYeadYeZdcó
jZYacbYYVcúng
gXdZXYZYdcăn
cfYXVaeZZcũ
eZYZhaYYYcơ
fXaaZaaaYcương
aaZZaZaZfcười
ZZbgaYZYbcả
aeYYXYYdfcảm
YhXZbYXZdcấp
XcXXYWbiecần
iWaaZaaaXcận
aWaajZaaXcập
gbeYXZZaVcặp
gYZbYaabYcọ
gbZZXcZaXcỏ
gXZZZaYaccố
dgbYXaXXccổ
gWZYWZaagcổng
cVVieYYcXcộng
YYXhZaYbbcỡ
hYaaYZaaZcủi
YfZZXZYZfcứng
hbYZYZZYbcửa
iZYZcYZZYd
kWZaXabaWd $
cYgXYZVdbda
lVabXZaaXda #
kXVYccZYada $
cYTWUcWlida .
aflXYYYZVda @buying
iWciVYYYYda @giving money
dcVgbaaYVda @groceries
XfhWYdZaWda @receiving money
jVabXZbbYda banh
YfYbZZbbYda bao
cWWdYYaaida bong
gWYaWhaZWda cay
jWeaYYaaWda chi
gXaaYZaaZda cua
iWYaZabaXda day
eXfZZaZZYda di
hXWfZYbaXda dong
ccXXffaYVda ga
UaqVcbaXVda ghi
gXZaZaadXda mai
XeiYZZZaXda mua
WffXZaaaYda nhan
ZZhXaZZaZda nhap
cgZYZZaaWda tay
eagfYXYXUda tra
XiYZXabbYda ve
gVZaeabaXda vien
bcYZXYYaidac
afZXdaXYcdad
XgZaZbaaXdad put
XhaaZZbaXdad sent
ZgdbdZYYTdads
WiZaZaaaXdads car
eaZTbZZbfdai
bdZaWYZafdai #
mYZaWYaaXdai $
ZWYYXYabmdai .
VdaafZaaYdai co
XYZYhaeaXdai han
iXaYXZaabdai hoc
ViabYZbbYdai loan
hVeYZacYYdai ly
ddYVbcaXbdai te
gXYbYYZYedail*
hXYcYYZYddaily
feXbVcWXddam
gdZZYZaZXdam $
eaedYZYZUdam gio
hWaaZZbaYdam ma
cabhYXYZWdama*
cbdhYXYZVdamage
fgUYWXiVadan
geZZcYYaVdan $
ibaaXXaaXdan @family
gWbbZZaaZdan @friends and flatmates
YgaaYaabXdan @health and units
VjaaXaabYdan @travel
gXbaZYaaZdan ban
XfaaYcZaZdan cuong
WhZaZaabYdan tour
YWUfUVZjjdang
bXaZYZbZgdang $
ZaaZZYXdgdang @buying
fYaaaaaaXdang @health and units
YYYhaaZaadang @loans and debts
TYaaZaaajdang @savings and investments
VZbaYYbajdang @wishing and planning
RXaadZaYldang de
jWZYZZbZbdang kiem
lWbaZaaaUdang ky
YZZYXZgfZdang lai
ZZZYZWWhidang nhap
XXXlYaYYedang no
iYZZZabaYdang phi
UYbaYYbaldang tinh
cWhabaaSbdanh
hTaaVaZXjdanh $
agZbXabbXdanh @clothes and shoes
XXYgXaabedanh cho
afZaXabbXdanh giay
VYechXgXUdanh muc
XXnVWgdYVdanh sach
edgXaaTXbdao
YgZaZaaaXdao #
dfZbVYbbWdao $
gWaaZZabYdao cao
WiaZYaabYdao han
ZYWeZaWaidao nay
cfYYUeYYedap
agZZYYaabdap $
bYYYYYfYhdark
YZZZZZYZjdark mode
edZVTXdWkdat
XkZaWZaaadat #
oXYZXcYYYdat $
hXYZXaaZedat .
WhabZZbbWdat banh
dfeYYbZaSdat coc
VYZZXZhagdat han
VZZaWZXaodat khong
VWaZXaZcldat muc
WZbbXXbYkdat qua
hWaaZaabXdat sach
VXbaXXcZodat that
fXYYYZaYhdata
dZcdhWfVRdate
VfbceZdWUdate .
YZZZgaabXdate of
YaYZhaabXdate to
ZYeYYZfaYdates
aYZbZafcWdau
feZZVeYZWdau #
bddhaZVWVdau $
ZWYVWZkhYdau .
aXhXdWfYYdau @asking
iWaaZaaZYdau @health and units
ZcZZZYgZYdau @receiving money
fXYcYaYaddau an
YaYaZgZdXdau bo
cXXYadefUdau co
YbZYZYgZddau duoc
gXbaZZaaYdau duong
hWZZefYYVdau ghe
afZZZeZaWdau gio
fSYcUgZZedau goi
YXXlZYXZfdau het
ZdZZgYZaXdau lay
abZZYZZZfdau long
aWZaZaZajdau lung
iXeYYZZZYdau may
gWZYXZZagdau mua
XceiYZWZWdau nam
gYaaXaaaZdau nanh
WXZZkdZaXdau phai
cbgdYZXZVdau thang
YgYYYfYaYdau tien
aaYcYafaYdau tru
bVYehYgXVdau tu
aagWbaZbXdau tuan
ZfZZZYbbZdau xe
abYaagZYYdau xoa
fbWZWcYccdaug*
aaXaYXYdfdaughter .
XfaaaaaaXdaughter gave
WgaaaZaaZdaughter returned
hXZaYaaaadaughters
XhabYYbaYdave @giving money
jgcVWYYYZday $
YYgVYZcUjday .
WhZZYaZabday at
hbaZYaZbXday binh
hYaaYaabXday curoa
gXaaZZaaYday dien
bXYbaYiaXday duoc
YiZeWYZaXday kem
iWZZZdZaXday khang
YYgYeZZbXday nhat
hWZZXdaaYday pass
XjaZYaaaXday rate
gWaaaaaaXday sac
YZZagZabYday so
WeYkWZZbXday them
aaZfZaabXday tro
YZYahabaYday was
hWZZZaaaadayc*
hWZZZaaabdaycare
gXaaZabaYdaycare $
eYbYbXXZfdays
hYYYfaaaUdays $
fbZdSXYYgdays .
aXgXZdZaXdays in
YYZZgabbXdays so
ZXXWZaabjdays till
WXYZZbbbjdays until
OoWeWTkWcdc
XfYcXYYagdc #
TvYXXYabUdc $
WdXgXYfZYdc @asking
ZZYgaaabXdc bao
aXaXZahabdc hong
XWYZYYkYfdc k
YYZYcZgZbdc ko
ZWffZZXabdc may
aYZfabYbYdc nhieu
WhaaZaabXdc tra
hXaZaaZbXdca
YZRWdZdjcde
caYYfXYfVde $
eYXWWYhfZde @asking
cWaaXZYZjde @buying
XfZZZiYYXde @games music and films
YgZbYZeZXde @giving money
cWYYbbXkVde @times and dates
aZZZZaYYhde @travel
ZZYZZZcfYde @wishing and planning
ZgaaZZZaYde cho
hSZcYZZXide danh
aaaZYZhZZde doi
aZZaaafZade ghi
WiYZdfYWWde lai
aaYZaagZZde lam
YZaaYZZjYde lat
YaZaYZZlXde mai
aYYZZZXgfde minh
cWZaXZYZjde mua
bZZgaaYaWde ra
eZaYXYYkVde sau
XbaZYZZYkde thuong
ZYYdYXdiWde toi
XfZZZiYYXde trong
aZZZZaYYide tui
YZaZjaZYYde vao
ZaZdZZfaVde xai
ZZYWZahZcde xem
WeYYXcZafdead
YYYYYZZZndead*
YYYYZZZZmdeadline
YYZYZbabideadline #
iYZZXdaaXdeal
hXaaXZaaZdeal $
ThXeVaYZgdeal*
WgaaXZZaedealer
YYbXcYXefdear
aYfYYZZaddec
XYfZZaaaddec .
ZaehaWWXcdece*
UadiaWXYddecember
VXgecXYZddecember .
gaZZYZaaZdeck*
YZZZYZfZedefa*
YZZZYZfZedefault
ZZZZYZfZddefault .
acZYVZZZkdegr*
bcZYVZZZjdegrees
bXaaYZZagdegrees and
XXZaZaabgdegrees in
YYaaXaaZidegrees outside
YZXaXqZWYdel
ZZZaZhaYadel cai
YZZaZgaZZdel the
VfYZXeZZfdela*
WgZZXeZZbdelay
PTWZVwhZadele*
PTWaVwgZbdelete
WXZbZlaZYdelete $
ZYXYXhjZWdelete .
VZabZiaZYdelete a
aaYZagZZZdelete all
XZabXgaaZdelete coffee
aaYaafZaZdelete everything
YYaaXkZdUdelete it
YaabZfaZZdelete lunch
YVZaYeYYjdelete my
ZZZaZfcaYdelete one
ZZabYkZWXdelete that
VXYbXncZXdelete the
abZZafZZZdelete this
aZZZXZabhdelivered
XgcbYZZaXdeliveries
YhZZYaaaYdeliveries $
XiYZZZbbZdelivering
ViZZZZbbZdelivering food
gaYZbZaZadelivery
jWaaYabaXdelivery $
ZaYZWjaaZdelt*
ZaXZWjaaadelte
ZaXZWjaaadelte the
SiYZeZZZcdem #
igZaUZaaUdem $
faYZWYZZgdem .
XfZaYaabadem @receiving money
XhaZZaabXdem duoc
WWbbjZaaYdem nen
agYYWZaaddem qua
hWZYYZabcdemo
fbcebbVWTden
dbhdWYWaWden #
geYXdeYYSden $
XWchWXabfden @times and dates
ViaZaaaaYden bu
hWaaXabbZden cho
jWaZYZaaZden do
YYbhaYabYden gio
iWaaYYbaZden khach
XWgaWXabgden ngay
fXZZYYaafden pin
bdcZUdYZddentist $
XZYZZaabhdentist appt
WYZaaabbgdentist this
WYaaaaabfdentist two
iXZaXZZabdeo
hYaaZaaaYdeod*
gYaaZaaaYdeodorant
cbUUViUiedep
YZYaYkZYadep @deleting
YZYaXkaYadep khoan
hXbbXbaZXdep to
dhcWbYYYWdepo*
ehWXcYZZYdeposit
ejZaWYaaVdeposit $
ZgabXZaaXdeposit back
VhaaYabbYdeposit from
gWaaZabbYdeposit on
iUaaYabbZdeposit to
WgaaZaaaZdeposited
WfaaZaaaZdeposited $
XefXZZaaYdeposits
gWaaYaaaYdepot
XgZaZaaaZdesign
XfZaaaaaZdesign project
XhZZdYaZYdetention
fYaaXabbZdetergent was
bXYZZgWfadi
icZZdXbaSdi #
iVaaeXaaWdi $
LTVZdjbkfdi .
gWaeXYdYXdi @asking
ZWYeWeaXhdi @buying
YXaaYfadYdi @correcting
hWbaZZaaXdi @cosmetics and hair
VbeZchXWZdi @family
aVcbWcceZdi @feelings and greetings
kVaaYYbaYdi @gifts and occasions
ZeaZWiaXXdi @giving money
hWbbZZbaYdi @meals and snacks
bcfZVWZXgdi @places
WaYaXeaZgdi @refunds and paybacks
WhaaYabbXdi @repairs and services
gXaaZabaYdi @school and books
iWdaWcaYXdi @transport
YeYgYYXZddi @work done for others
ZZZeZhZYXdi a
hXaZXcaZZdi an
dXYYgXYgXdi ban
hWbaXdbaXdi bao
WaZZZaaWmdi bo
YVZeXcYZhdi bot
ZaaaZgaYZdi chi
kTdZdWaYYdi cho
adbZgWeXWdi choi
fYaYZfZZXdi chua
ZZaaZfbZZdi con
cVZXXfZXidi da
hSdZZXaZedi dam
ZcYlYYYZXdi dau
WgZZZZeaYdi day
XgaaZZZbYdi duoc
XXfZdbXfWdi em
WfZcZaaaYdi hat
lUeYXYbaWdi hoc
ZfeYYWaaadi kham
YdZeXUVegdi lam
WaYaYZabhdi lay
gVZdZZbaZdi le
YZZaagZZZdi me
jcZbYXbbTdi mua
fXfYaYZaYdi nhau
YZXbchaXYdi nhe
hVaaZZaaZdi phuot
cgZaVYZWfdi sau
iYbaZYaaWdi sieu
XYafYZaYgdi thai
fXZYZaXZgdi truc
XgeZbYaZXdi ut
YZZaZgZZadi vo
faZYVdYYedia
hWaaZZabZdia #
bgaaXZbbWdia $
gXaaYZabYdia com
gaXXecYYZdiap*
faXXdcZYadiapers
gWZZXdaaadiapers $
UglbXdWUYdich
WhkXXaaZVdich #
YbgaZYabYdich $
aaiaaXZYZdich .
XXjZXebaXdich cuoi
ZZahZYZaYdich gan
ZZgZYcaZYdich hom
aiYZXZabYdich thuat
hWXcYcabYdich vu
ZZXYfeaYadich vua
iXZZbZaaXdict*
fYZacZaaYdictionary
WgkkXZSZSdid
WlXXXYaafdid $
WjdbYYYaWdid a
WVmjaZUcSdid i
fYfZZdWZXdid my
hYaaXbaYYdid not
WfekXWWaWdid the
WaWXciYXfdidn*
XaWXciYWfdidnt
UYZaXhZZgdidnt buy
beXcWXXZidiem
XiaZYaaaYdiem $
XWaZabZakdiem .
iVbaZbbbVdiem cho
WZaYaZYajdiem toan
fWaaZabbZdiem truong
hVaabZaaWdien #
fWWYfZYZedien $
kWgWaaXYZdien .
ZXZZZZabhdien ca
hYVhXZbcVdien nuoc
iWZYYabbYdien t
kTVYYfabadien thang
aYgZaaZaYdien tu
dgZaXYabYdiep
gZccbXYYWdies*
gadcbXYZVdiesel
lWZZXZbaYdiesel $
cgYafXZZUdieu
kUaaYZaaZdieu $
bgaaXZaaXdieu hoa
XeXYbYfeWdiff*
ZdXYZagbYdifference
aaXYaafbYdifference between
gXaaZaaaYdine*
gXaaZaaaYdiner
bWYaaVdcgdinh
jXaZXaZaXdinh $
cZYZaagaXdinh ky
RXabXZbandinh mua
fYbXeaXXbdinn*
fZbXeaXXadinner
iXXZdaZZWdinner $
VgXZfZZYedinner .
jVabYabbWdinner at
hWaaYaabXdinner for
gXZaYabbZdinner last
XYabfZaaZdinner to
gWaaZabbZdinners $
ZgYZWdZZcdirect
WgaaZZaaZdirect @rent and housing
WgaaZZaaZdirect deposit
XgaaYaaaZdisability
dbYZjXZYXdisc*
XWabkYabXdiscount
XWabjYabYdiscount .
ZYiXYdZZYdisp*
ZZiXZZZaZdisplay
ZYgYaaaaZdisplay all
ZaYaZXYkYdisr*
ZaYZZXZkYdisregard
ZaZaZYZhZdisregard .
ZaaaZYagYdisregard that
ajYcXXYXddist*
XkaaYZaaYdistribution
WkaaYaaaYdistribution $
ZgZdXZaaXdistrict
XhaaZZaaYdistrict direct
RihbbXXYbdivi*
aZYYabYagdivided
aZYYabYagdivided by
TnZaYaaaWdividend
UmZaYaaaWdividend $
TfidXZZaWdividends
VkYaZabaXdividends $
ZbaZXaZYhdiện
XhZaYZabYdj
iaWWcUXYido $
bbTZWdZbgdo .
ZZeXWgZYbdo @asking
fXaaaabbYdo @school and books
gaZYZYYacdo an
ZaYYaaYhYdo anything
YYejZXYaXdo chi
fTYbWiYYedo choi
fWZaXZZbedo co
VjaaZZaaYdo cu
ZZYZhZaZYdo cua
dZcYgZYaXdo cung
iVaZZabbXdo dai
hWhXVhWaWdo dau
fbaZYaabWdo day
WeZafaZaYdo den
aYZaWkZcXdo di
YXgZXYZafdo dien
ZYWiWWoYWdo i
eZXgZaYaYdo in
ZaaaaZYhXdo it
aZYZZegYXdo ko
XXdWkVeWbdo la
XYZZeYZZhdo len
WWaZaZaZkdo luon
hXabYaabVdo mat
YYXbdYcYfdo my
gWaaZZabZdo nghe
bZYYWYXifdo not
aaYbYgZYado ra
WgaaZaaaYdo si
cXdXWXYffdo so
abZXYafaZdo tai
ZaaZZXchXdo that
fYXdYZfZWdo the
eXYYYYdgXdo thi
aaaaYbZfYdo thoi
ZgZZdYZZYdo tien
XXYaXZZZodo toi
ZbYYaahaYdo u
fdhbSVXYcdo xang
WZcWXYkYfdo you
UcaZgYaacdoan #
gZZaYYbaZdoan $
WgdaZZZaYdoan @religion and donations
WhaZZaaaZdoan cho
mVaZXYbaYdoan phi
YeVibcYZVdoan*
YdVicbYZVdoanh
XhabXZbbYdoanh so
YdViYdZaWdoanh thu
VWhYbbdWddoc
VXUYXgfagdoc duoc
YZkZXYcZXdoc lai
YWaaXaZbjdock
XZRgWYnXedoes
aaWhbZYaYdoes all
bYXcYXiXcdoes it
ZZYYZagaZdoes this
fUaXgcZZZdog food
XfdYYZaaZdog sitting
VjYcYaaaYdog walking
aWTUjZcbgdoi
gbYYXYZYgdoi #
YaXYfVYYldoi $
kWabYZaaWdoi .
fbZZaYZaZdoi @clothes and shoes
ZZYZgabZYdoi @deleting
eaYdbeYZUdoi @giving money
egXaVZXabdoi @receiving money
YZXZhZgZXdoi @savings and investments
ecXchXZZUdoi @times and dates
VWbbkZbbXdoi an
VWbbiZbbYdoi banh
oVbaTZaZadoi binh
XeaZfZaaWdoi ca
XYabgabaYdoi com
YZXZgZiZWdoi danh
ffaaXZYZYdoi dau
YXabhaaaYdoi di
WjYZXaXafdoi duoc
dZaZZYZYgdoi giay
WZabgabaXdoi kem
aZYZhXcZYdoi khoan
ZXaagfaXXdoi lai
YZZZgZYaddoi len
eZWWWaaajdoi minh
YZaZhaabXdoi muc
XXYZkabbWdoi ngay
YZaaYaZZhdoi ngon
dXYYgYXXhdoi qua
XXZahYeXcdoi sang
VkYZWYaafdoi soat
iWabYaabXdoi tat
WXabiabaXdoi taxi
XYZabXZZldoi ten
XYbajYaZXdoi thanh
YVYYgYgYddoi tien
dUZZhdaZVdoi tra
fXYYdZhYVdoi tu
hWaZXZcaZdoi voi
WdZZVfYlVdoi y
edVYeVcUfdoll*
geZZXaZZYdollar
aWVYgWdWjdollars
YZYaiXYYedollars .
YZZYZbYbhdollars ?
ZYZZZZaZhdolp*
ZYZZZZaZhdolphins
eXZafZZaXdoma*
eXaagZYaXdomain
ZgZaWdaaXdon #
ZdgYTaXXidon $
YeeXXiXZXdon @asking
XfZeZaZaXdon @receiving money
WZYZYgZYgdon hang
aYiXbZZbYdon nao
diZaXYabVdon nha
hXYaaZaaZdon nuoc
iXZbZYaaXdon phong
cYYYfXaXedon vi
bhdbccVWUdona*
WjbcecWXTdonate
fYaaYaaaZdonated
haWXccZZZdonation
fVZZdYaaddonation $
hXaaXabbYdonation was
XXgdZaZaYdonations
feYWVXXfedone
faZZYZaZbdone $
ddYYYZYYfdone .
ehWdXXaaXdong #
ZbVVUdaZndong $
cVUkgaWXadong .
gYaaYYbbYdong an
fYaaZZbaYdong bia
bfXdXXZZddong chi
gZZZZZabZdong dau
gXZcZZabXdong dien
YfaaYZbbXdong goi
gXYZZYfaXdong gop
jSdeZYXZZdong hui
XhbaYbabXdong huong
YbWfZZaacdong khach
YgaaZZaaYdong lai
ZaWdaZWbhdong nao
XgbaYaaaYdong nat
kYZaXZaaYdong phi
gZbZdYYaWdong phuc
fbZYZYbaYdong quy
ecgYXbZaTdong roi
ZfYZZcaZXdong thang
nRXZWeabZdong thue
fYhTSdZZfdong tien
WZZXaabbhdong viet
jeaaVYbbSdong xong
XhZdYcYZXdono*
XfYcYcZZYdonos
aWWVQacqedont
YZZZZYYjadont .
gcVZVeVhWdont @asking
cXYZXWYghdont @deleting
ZaZaaXahYdont @games music and films
WYZXZdaYkdont @giving money
YZZZYYZmYdont @savings and investments
XccXYgYfUdont @wishing and planning
YaZZZYYmWdont add
iYaaaZZZYdont ask
ZZaZZZZiYdont bother
ZbbbaVYhYdont delete
ZaZZZYYkYdont do
dZabXXbTjdont forget
iXaaZZZZYdont judge
ZaZZadfYXdont know
YYYYaZbZkdont let
ZaZaYcZfYdont log
YdZaYgYaXdont need
ZZZaXYZlYdont put
ZaZaaXahYdont record
YZZZZYZmYdont save
XZaXaZbYkdont spend
gdZdYXYYWdont tell
ZZYZaeXhXdont want
aaZaYZZgZdont write
chXYYWZYfdoor
cgYaYZaaXdoor*
XhZaZZZaYdoors
iVaaYabbYdorm
gegZXVWYYdot
egXYaYZaZdot #
gXaZZaaaZdot lo
aeWXeibXTdoub*
bdWXeibXUdouble
ZYZaXkZaYdouble .
ZaaaZfZZadouble @correcting
ZaaaZfZZadouble entry
dYfadVVbadown
lWZaXZabYdown $
jXhXVaZaWdown for
gbZaYabbWdown from
ZZfZdXYbYdown the
XWXZiYaZhdown to
agZZYZaaYdown*
dgYXdbXXZdrea*
dgYYdaYYWdream
iXaaYaaaYdren*
iXaaYaaaYdrench
gYbaXabaXdress cost
fXZaaabbZdress for
XegZYZZaYdresses
XgaZYZaacdrew
dXZaYZaagdrill $
fZWbZcXYcdrinks
gVZZWeZaddrinks $
gXZaZabbYdrinks this
ddaVdXcXadriv*
ddXXdafYVdrive
gcZZYZZaYdrive $
hZZaXYabYdriver
gXZaZZbbZdriver $
iVabXZabZdriver salary
WjZaYZaaYdriveway
VgZaaaabZdriving $
ZYYZaaZbgdriving me
XfWYUhXgadrop
ZZZZXbZhZdrop it
YXZbYkaYZdrop the
dfWYcYcXZdrop*
gZaaZabaWdropped $
gXaaYZabYdropped a
iXYZXXZZfdry
gWaaZZaaZdry cleaning
fYaaZaaaYdryer $
YVoXYZZbYds
ZZiYaYZaYds chi
ZVjZYaabads thu
hbWdVbWhUdt
jXaaYZaaXdt $
iWaZYeZZZdt .
WfYhbacTYdu
ebYXcgYZVdu #
WnaZWZaZXdu $
VaaecYfVadu .
WiZZYZfaWdu an
aaYhaaYaWdu bao
ZdYgYaYaXdu duoc
beYcfXYaUdu lich
YYXYZgfYcdu lieu
XYZZbdgYYdu mot
djcWZXXaWdua
gXgYUXZZddua #
cnYYcXaZRdua $
eXYYXeZZgdua .
iZbZXaaZWdua @giving money
hXabYXbaZdua bo
mTYaYabaYdua cho
aVYfdZYZddua con
ZhaZYZZaYdua em
ZjYZaYaaXdua lai
gXaaZabaYdua leo
YfaaYaaaYdua luong
UpfaXZaZRdua minh
hXZaYZabYdua nho
dfaZYZbbWdua roi
ViZZXabbZdua t
eWaagZaaWdua them
PieWbYXecdua tien
hXaaWaabZdua to
fbZZYZaaXdua truoc
jTYZecZYYdua vo
caZbjUcWXduc
jWaaXYaaYduc $
ZVdbjXWYcduc .
XfaZZdaZYdude
dVWYVYfaldue
WYZaYabbhdue friday
cXYZXZaahdue on
mVdYXcZYVdues
nXZYYZaZXdues $
ZjYZfYYZVdui
ajaaXYZaXdui $
biaZYZaaWdui @giving money
aiaaYYaaWdui cho
VSabihVdZdum
UVXWjeWfddum .
YZaaZfaaZdum cai
SWVSfYinbdung
iZYYiXWWadung $
QUaXmWliSdung .
fadXVXjaUdung @asking
YYYZeZXhadung @buying
dTabUXXdmdung @correcting
VXYWfddWhdung @giving money
YYbYXZaYldung @groceries
ZaaaZaiYXdung @subscriptions
ZXaafaZaZdung a
ZaaaZZhYXdung app
eaZZYZiYWdung cai
YYaZXZgZfdung chung
aaZbXZYhYdung co
ZYYYdjbYWdung de
ZaZaYZYkYdung dung
ZbYbaUXpWdung ghi
YZZZXYZoXdung lai
aaYbYWYlYdung luu
ZbaaYZXjYdung nhap
eUacXYZUmdung quen
YZZbiaZZYdung ra
ZaYZaahZYdung sao
aaYZaaiYXdung the
YYbXXZaZldung tieu
ZZabYkZWYdung tinh
fgabYZYYWdung tra
XYYXZaaZkdung xai
PjXdUYjYdduoc
YgXWXZZbjduoc #
PtYZXZZbZduoc $
WWgVXefXeduoc .
ZTbkaZYaZduoc bao
WhaZaaabXduoc boi
iXZdZYZaYduoc cai
WjaaZaZbXduoc chia
YdaaYZgbVduoc chu
aXYYZZdYhduoc do
aYYYbajaYduoc gi
acXZZZgbXduoc hoa
RpabZYaYZduoc hoan
aWYWZZlacduoc hong
XXZZfZjaXduoc k
VXWUYYmZlduoc khong
YXXWYZnYdduoc ko
ViaaaZabXduoc li
XRemZaXbZduoc may
WiaZZZaaXduoc mung
aWUlbbWbbduoc nhieu
aYcXaZgaXduoc nhung
aWYYaeYYjduoc roi
XiaaZZabWduoc tang
YeaZXZXYhduoc thoi
UeaYXaZaiduoc thuong
XVXUaabdnduoc tieu
YdaYaZfbWduoc tip
UhYaYfcbVduoc tra
XfZaYfYbXduoc vi
aefYaeVXXduoi
achZXcYYXduoi $
ecVfWaWcaduong
gbacXZaaWduong #
dhaZXXbaWduong $
eaYiYXaZVduong .
YWaaZZbaiduong huyet
gXbaZZaaYduong sinh
WeZaYgZZZdup
aXcgWjYXWdupl*
ZXdgYZaaYduplex
ZaZaYjZYYduplicate
ZaZaYiZYYduplicate .
gXaaZZaaZdust
gXaaYZaaZdust @household things
jaZaXYaaXdut
XgZZdYaaXdutc*
cgYYeXZZXduty
iYaaXZaaZdyna*
iXaaXZaaYdynamic
XYaahaaaXdysl*
XYaahaabXdyslexic
eUZgVZZXgdành
XZZcZaZZfdám
WhaaYaabYdân
cedYbbYZUdâu
nUZZZbYZXdây
YYdZYYaagdò
XYYZfjZWYdòng
fZZaZcZZXdù
VWaafdXcbdùm
daZYWZmWWdùng
XiaaZaaaXdúi
YdZiadUXYdư
gZaaYZbaYdưa
caYiaZZZWdương
cfZYcYaZWdưỡng
eXYZZYaYhdạ
RebfWbdZadạy
gYaacdWYWdầu
gdZZWXhZVdẫn
XYaaZaabgdậy
YZYZXfZhYdẹp
YbZZcZZYgdễ
XehbYbXWZdịch
ZYZYZZjaZdụ
YYacgYdZYdục
gYYYZZaZcdừa
dYYZXYWpXdừng
aWVWecWdje .
XfYZYZZYge qua
ZYgZYZabae xem
eicXZVZXYeach
elaXUYYZZeach .
ZaXefZYaXeach @times and dates
iXZZWZZadeach way
gaZaYZaaYear
ZaZZWdaXgearlier
aaaaXZaYhearlier .
fZXYfYYcYearly
XXUmYaXagearn
XYaZYaaaiearn $
aZYfaaZbZearn more
VechUWXYiearn*
YmcfVYXaTearned
XqWWYaabXearned $
XYegZZaaWearnings
VTaYZZbZqearns
VTaZYZbZrearns $
hYaaZZaaYearp*
hXabbYZaXeasy*
fbdcXYZZWeat
ZfYfYZaaXeats
WgaaZaaaZebay sale
gYaaXZaaZech
hXZaYdaaYed
QVZawXeYVedit
ZZZZfZfYYedit .
VYbbiZaaZedit a
XZaagZaaZedit coffee
VZZblYaZYedit the
nTcYWYYZdedit*
iWaaXaaaZediting
iWaaXaaaZediting $
gYZaYaaaYedition
jVeZXZZaYeditor
gXZaYaaaYeditor #
WYcbnWcXVeduc*
WYcbmWcYVeducation
XXdXlXdYXeducation .
hXaaYZaaYegg $
cdXWZYYYieggs
ieZYcYZZSeggs $
XYaaZaaageggs .
aYaZWbabgeggs are
YWaaYZaaieggs for
ZZZacYZhYeh
hbcXaZWXbelec*
fdZaXZbaWelectric $
ZZfYYYYZgelectric bill
hYaaYZaaXelectrician
gYaaYaaaYelectrician $
gZZYaaYYcelectricity
bgZaYZZaYelectricity .
gYaaYZaaZelectricity token
gdaaXZaZWelev*
hdZaXZaZWeleven
jWaaYaaaWeleven $
iVaZaaZaYelix*
hWaaaaaaYelixir
baWfeYYYbelm
aXgYYdcZXelse
gWaaYZabcem #
jdZZXZZaWem $
QUebccgcZem .
ZZaZZZYbhem a
YbYfYYYZgem be
fWXcaZfZWem lam
WfaZYZaZdem moi
iXdZYZaaWem mua
hWaaZaaaYem muon
UWYXeZebhem oi
dfZZYdaaVem tra
XXZYXZaZpemai*
YYYYYZbZlemail
YYZaYaYajemails
YYZZYaYZjemails to
YfZZXhZYXemba*
XgZaZdaaYembassy
jXaaYZaaYemer*
jXZaYZaaYemergency
gYaaYaaaZemergency fund
gWZaYcaaZemma
WjaaYZaaXempt*
WiaaZYabYemptied
WhaaZZabYemptied the
ZYTbggUfXend
ZZXbeeXfVend .
XfYdYZYZdend @asking
ZYaaZgaZZend @deleting
cVcYgcaZWende*
dUcYfcaZWended
dVZZfdaaXended up
YXZZZaabhends
afZZXdaaXenergy
gXbaYZbbYenergy drinks
gVYZXYZZjengl*
jVYYXYZYhenglish
hXZaZZbbXenglish @school and books
fYaaZZabXenglish class
XYYfYYYibenou*
XXYfYYYicenough
YYZYYZZidenough .
XadWXdegVente*
YccXYXggWenter
YZeYYgYZYentered
kTkaWgdSRentr*
WYnWXcfXWentries
YZjYZdXYYentries .
YaiZZZZaZentries for
YZiZYbZaZentries from
nWVdYhbTUentry
nXZaVXaaZentry $
baXYdhcWXentry .
hYaaXZaZaentry fee
gaZZaYaZZentry was
efYZXYaaaenve*
gcZZXYaaZenvelope
bfaaYZaaXenvelope $
hVaaZaabYenvelope for
XgaZZaabZenvelopes
XhaaYYabZep
TcYaXrZXXeras*
VXYaYraYYerase
XYbbYgaaZerase a
YZabYhaZZerase the
YYaZbZZaferro*
YYaabZZaferror
iXabXYbbYespr*
iXaaXYaaYespresso
ZbZZXZZZhessa*
ZbZZXZZZhessay
hWaaXabaYetf $
akXZWYaZcetsy
VlZaZaaaXetsy .
VhaaZaaaZetsy deposit
UdYaeXdXeeuro
WXYgeYYZdeuro .
bVbXiWeXaeuro*
VXcXiXfXceuros
XYXXjXfYbeuros .
iVVaYbdWdeven
fYZZcZZaYeven .
cecXVXXafeven*
fbXXXXYbhevening
WdZYZZYcfevening .
hbZaYZaaWevening class
ZfeYYZaaWevenings
ZZhXXaXYgever
bVnYSecVaever*
fYhVWVgXbevery
YZgYaaZbZevery gig
YeVXYYgbcevery month
aVocVhVXVeverything
XYjWZdYbYeverything @asking
eYfYZYaaYeverything for
WXheYeYZWeverything from
YYhXZdYbZeverything i
YZhZZZaaZeverything over
YahaaYZZZeverything with
WgaaaZaaZex paid
cdYYVXZZkexam
jXaaYZaaYexam $
gWabYZabYexam fee
YeZWWWmYbexam*
ZZYXZZlZYexample
eVYVVfeXgexce*
bXWVXgeYhexcel
YZZZaZWZlexcel .
gXXXYZXahexch*
gXYXYZXahexchange
aaXXaaXaiexchange rate
bZYZYZYkYexit
aSjfZYcTcexpe*
jUabdcdWTexpense
gXZZfYaaXexpense $
gWWcbddXWexpense .
jYXZYZaaZexpense list
gXaZYdZbYexpense of
TZlhUWgWYexpenses
WXkeXXfYWexpenses .
cVWhVXYajexpensive
XYYfWYYakexpensive .
iXaaXabbWexpensive but
fZXXYZlYWexpl*
ZbXXZZmYYexplain
YYXZYYgYiexpo*
YYXYZYgYiexport
YaZZaZZagexport to
gXaaYaaaZexte*
ZkWaYeYYWextr*
ZlWaYfYZTextra
XiYYYdabXextra $
bfYZWeZZXextra .
XjZZaZabWextra @times and dates
kXZaYZaaYeye
gZZaZZZaZeye @deleting
gZaaZZaaYeye drops
gXZZXaZeYeyeb*
gYaaYZaaZeyebrows $
hWaacZaaXeyes
fcZZXYZZcf
iWZaYaabXface*
jWZaYaabWfacebook
hYaaZaaaWfair $
hWaaaYbaZfairy $
dgXeWaZaVfami*
gaaZYZaaXfamily $
ffZZYZaaWfan
UZfjVWaZcfar
XXegXYXZefar .
aaYYbafZYfar @refunds and paybacks
YYefZZZbWfar @times and dates
baYYbagZYfar back
fYaabZaaYfare
fYaaZZaaYfare $
hbcXXZZaWfarm
hWZZZaabYfarm $
hWfXYaaaYfarr*
hWfXYaaaYfarrier
fYYZXXYYifast
dXZZZZZZgfavo*
jaZZXZaaXfb
eVbfWYXZffeb
gXYZYaabbfeb $
YYgdZZZaXfebr*
YZfdZZYaXfebruary
YZgdZZZaXfebruary .
hfYXdcYXTfee
gYaaZabaYfee #
ieXZaaZZUfee $
ZbYZfcZZXfee .
gWaaYabbZfee at
jVZZYZbbYfee for
WgZaYZabZfee from
ZXZagYbbZfee was
hWaaYaaaYfeed $
fXZZZadZYfeed*
gXZZZaeZYfeeding
iWdfeVXYTfees
gbZZWZaaYfees $
gXdeWYYZXfees .
gXaaYaaaZfees for
YYZZaaZaifeet
dWZZXbZYhfell
dXaZYXaZhfell off
jXaaYZaaYfelt
fYaaZaaaZfelt $
hYabXZbbYferry $
XZYafdaaYferry was
aXZZYaaaifeve*
ZXZZYaaaifever
XYaZZaaahfever .
fXaaZcaaYfield trip
YXZYYZcdffigu*
ZXWXfWgZgfile
YXXYZZfahfile excel
iUZZedZZVfill*
hVZaceZZWfilled
gYaaYZaaYfilled the
gaZaXZbbWfilm $
hdhXWYYZVfilt*
jYhYWZYZWfilter
hWhZXZZZXfilter $
ciTZaUebafina*
dkXXVWYYefinally
aiZYYYbbXfinally @giving money
cfYYZZabXfinally @wages and income
YYYZfZgZXfinancial
YYYYgZgZXfinancial freedom
WVkWXXhbbfind
XXfZYaZaefind $
YXhXXYgcXfind the
haWXYdXdZfine
kVabXYbaXfine $
bYaaZfabYfine i
kWbbYaaZWfine of
gXaaZaabXfined
YYfcZZZaZfines
dWYZbYZYifing*
dWYZbYZZhfingers
WgXYXYZeffinished
kXZZXbZaYfire*
iXZZXdZZYfirewood
WZeYXZYgdfirst .
ahZaXZbaYfirst @wages and income
jXZaYZaZYfirst aid
gWYeYaaaYfirst half
hYZZZZbbYfirst one
hZXYacZZafish
fXaaZaaaYfitted .
gaYYfYZaWfive
fXZaZZaaYfive of
WbcXjZdXVfix
YZZagZaaZfix it
ZZYZhYbaYfix the
bjZZUYZZbfixe*
bjZZVYZZbfixed
WgbbYaaaZfixed a
gWZZXZaadfixed the
cgXdWXZZcflas*
WiXeXZaZaflash
WeXXadZZfflat #
dbdeWYaaVflat $
YYZZYaaaiflat is
gXaZbZaaXflat white
ZgYaWXbbdflat*
fXaaaaaZaflatmate $
VhadaZZZZflatmate .
XWaaaaaagflatmate earns
XfaaaaaaXflatmate sent
fcYZYcZZXflea
faWXcYXYhflig*
faXXbYXYgflight
hYaabZaaVflight $
WYZaZaZZkflight lands
cdZYUYZahfloo*
bdZYVYZaifloor
WfaZWZaahfloor .
gYYYZcbbXflor*
fZYYZcbbYflorist
gYaaYZaaYflour $
WeXgeZZZXflow
eVWXheYYcflow*
eVWXheYXcflowers
eTYYdfZZbflowers $
jWaaXZbbXflowers for
gXZZeZZaXflye*
gYZZeZZaXflyers
gZaaYZaaYflyers $
hXZZdYaaXfoam
gYaaYZaaZfoam $
YiZZYaaaYfocu*
YhZZYaaaZfocus
XhaaZaaaXfocus group
gYZZYZYZgfont
iXYZZZbbYfood for
gXaYaZbaZfood was
gXZaYZZacfoot
icZYaZaaVfoot*
gbZYaYaaXfootball
feaaXXYYcfor
hecXUVXYffor #
YYfUZZlZWfor .
fZeXWYYacfor @alcohol and going out
cfaeWZYaWfor @bills phone and internet
agbXVaZZdfor @clothes and shoes
fZdbXXZZafor @cosmetics and hair
haYXXaZadfor @drinks
gZeXeaYYTfor @family
feXdTYXZefor @groceries
fadZVdWXdfor @meals and snacks
gYbcYZZZXfor @travel
dfbaZYYaVfor @work done for others
gWYaaYaYdfor all
fXXdcaaaXfor august
WiZZZaabZfor babysitting
fbZaaYaaYfor batteries
gYaaYZaaZfor being
gXeaZaYaYfor biscuit
feZZXYabXfor both
gXaaXZaabfor chocolate
gVdZYaabXfor dad
cZXZXbbagfor dinner
XgZaaaabYfor driving
fZbYYYZacfor games
WfaaaaaaZfor gardening
gWZdZaaaYfor going
ZfXfXYZZafor groceries
YjYZaaaaWfor her
aZfXaaabYfor in
gZZaYaabXfor insurance
VhZZYaZZffor it
eXXfYaaaZfor july
bcdfXZZZWfor june
VfVdgXgZWfor last
aXaaZaaaffor leo
eXeZVgYYZfor lunch
gWaaZZaaZfor makeup
WeZefYYYWfor march
ffUcWVdXdfor me
ahZaXZabWfor mrs
dXZahYaZXfor mum
XYXYYeZhbfor now
gcZdWZZaWfor october
hWZZYZfaXfor one
YZYiaaZbYfor q
hWaZXaaabfor rice
gWcXYZZacfor saturday
agcYWbZaZfor shoes
hXZaYZaaZfor soap
YXaaaaaaffor some
gXZaYabbYfor stamps
gXaZZZbbZfor toilet
gWaaZaaaYfor tom
fYZaZZbbYfor toys
geYZUYZacfor two
ZYZagabaXfor unit
iXZZXYbabfor water
dZUWZXYkfforg*
bWWYWZWlhforget
YZZaZYZbgforget .
YZaaZcZfXforget about
YaaaaWZjXforget it
lZbbYYbVWforget taxi
ZaZaYZZkWforget that
UZbbaabWjforget to
YYbbfaaZZforgot a
hXYaVcbYcforgot to
dWYgYaaaXform
dVXXfXhYaform*
dXaahYaaXformula
gYaaYZaaZformula $
feYZYZaaXfort*
XfZaaaaaZfostering @benefits and allowances
XhVWdeWeYfoun*
TiVWcfWfZfound
VoZZeYaZTfound $
WcZZXdZYgfound a
haabXYaaXfoundation
fgXXZWZZbfour
fYaaZZaaYfour of
gfZZWZaaWfpt
cfaZYZaaXfpt $
hXaaYYbbYfram*
ZZZcfZYaYfrancs
cdWUWheVcfree
fcWXUfdWbfree .
jXaaWXbbYfree but
YZYXfagZYfreedom
YYZYgZfZYfreedom .
VkYeXZYaYfreelance
WhaaZaZaZfreelance $
YgZZZaZbYfreelance work
dXYZaZZZhfren*
cXYZbZYZhfrench
WgZaZaabZfri $
ZcbZfaUWdfrid*
acbYfbUWdfriday
agYZVZaadfriday $
cadTcdVXffriday .
fcYZYZbbXfriday i
YbcZXYaaffridge
dcXaTabdcfrie*
bbXaVbbccfriend
WfaaaaaaYfriend transferred
gXaaYZaaZfries
WifaXaYWafrom
dYdbaVcWdfrom #
XhZaZZabYfrom @bills phone and internet
XgaaZZbbYfrom @drinks
UjdWebXZXfrom @family
XeZaXZaaffrom @insurance taxes and fees
bgYYXcZZafrom @places
YcXgZaZbYfrom @school and books
YReZchbWefrom @times and dates
YggXYYZaYfrom @wishing and planning
UiZgYcYaVfrom @work done for others
UkaaYZZaafrom a
ViYZYZaaefrom anna
YYfXYYabffrom april
WgaaZZaaZfrom aunt
YgZZZaaaZfrom babysitting
XfZdZaZaYfrom cleaning
WeXZgbZaXfrom dad
XfZZZaabZfrom delivering
WhaaZaabXfrom grandma
WnZaZYbYWfrom huy
aWaZVYbbkfrom june
aYYgaaZbZfrom lessons
WhZZZZaabfrom maria
lXXXbWdaYfrom me
WgcYYZaabfrom mom
UkXabYZaZfrom mum
RoZYYacZafrom my
XZZZXabbifrom next
dXYXdYXYhfrom now
YfaaZaabXfrom priya
XhYaXZaacfrom sam
WjaaaZbbUfrom selling
ZYYbYaabffrom september
WiZaZaaaYfrom side
YXXZhdaaYfrom sunday
YhZZZaabYfrom teaching
WfdZYaaaYfrom tenant
YffcYZbXUfrom the
YgZaZabbXfrom them
XYYfdfaaWfrom today
WjaaZZabWfrom tom
WhZZZcaaYfrom work
aiYZXZcaXfron*
bgYZYZdaXfront
eVZZXZaahft
caZffaXXVfuel
gUZYcfaaXfuel $
hXaZYabaYfuel for
VhZZaZabZfuel payment
YagYaaaaZfuel stops
XZaafabbZfuel was
ajWcYWbXafull
XgZaZZabZfull $
YiaZZaZaXfull set
aXZhhXaXWfun
XYXfhYcXYfun .
mbYYZXZZXfund
mWaaYZaaXfund $
kXaZXZaaYfund .
ZZZZbZZZgfunn*
ZZZZbZZYgfunny
ZZZZbZZYgfunny .
kYYZWZaabg
kZaaXZaaWg $
ddaXdfYXUga
cbfYdXaaUga #
efYZdXaZUga $
XXZZgZaadga doi
gWaaYbaaZga giuong
bWaafaabWga la
fXaaZZabZga nuong
YgZaYabbYga r
hVZaeXabWga ran
faaaXaabWga ta
gYZaYYbbZga xoi
geYZWXZabgac
afYYWmYXWgach
cgZbUYYZdgai
gbYWXZZZegai $
UlaaYaabWgai cho
WjaaYabaWgai dua
XXaYabbbhgai kiem
XXaYaabbggai luong
ThZYYeZacgai tra
XhaZZaaaWgai vua
fYaZYaabYgal
fWaZXababgallon
gaWeZbWXcgame
jbYXWXZacgame $
YVgdaZbXcgan
WWhbdXXafgan day
WYfgcdVYXgan nhat
kVaaXZaaYgang
jVaaYZaaYgang tay
hbZaYYabXganh
faaWXfYWdgao
jWbbXZbbXgao #
aZYZVaYZmgao .
dcXXdWXXigap
aheYbXZZUgara*
bgeXaYZaVgarage
agZddXYZVgard*
gXaaYZbbZgardener
gXaaYZbbZgardener $
WhZZZaabZgardening
WgZaaaaaZgardening $
WfaaaaaaYgas company
hZZXXbabagas la
ZgZYXXZYhgate
aXaaYZaaggate $
agZYXeZZWgau
gWZYZfaaXgau bong
ehcVdZYYTgave
idXZhWZZTgave $
aiZbXWbaXgave back
jXZaYYbbYgave her
iVaaXbaaYgave him
gXaaZaaaYgave kevin
PncXcbZZXgave me
hXaaYaaaXgave mom
kUZaZbaaVgave my
TmaaYZbbXgave us
fhZZVZaaVgay
hdaaWZaaUgb
gcaaWZaaVgb $
YZoXZZZZWgd
lXZZWYZZdgel
lXZZXZaZYgel $
gcYZXdaZXgene*
fXaZYdaZYgenerator
faaaYZaaXgeor*
ZTcURidciget
eZYYaYZZfget #
XaZaXYabjget $
ZbaaZZgZXget it
XUbXaZaclget paid
YXYZYleZXget rid
YYZZZiaaYget shot
bYYZXfYZfget the
hWYdYYaabgets
YZZaYcaafgett*
XZZaYcaafgetting
cWZYYZfZegf
ebXTZbVZkghe
kVaaYaabXghe #
deYYcVZXdghe $
cZbWUbXWoghe .
XhaaYZbbXghe cho
gXabYYaaZghe nhua
XXZZffYXdghe nua
YgaaXaaaYghep
YSfRdfikOghi
XXXZXjhYYghi #
gUUYdhTnSghi $
ZUWWZadqYghi .
iXhWTUhbYghi @asking
cahYZZYaYghi @bills phone and internet
dahYYYZZZghi @car fuel and parts
ZaWaXWifYghi @deleting
VWaehZadWghi @family
YXXZXcdcgghi @feelings and greetings
kTaYUZfcZghi @giving money
gZabYYaZYghi @household things
fZhYWXaYYghi @meals and snacks
bbhYYYbZYghi @medicine and doctors
WhYYWXgYfghi @receiving money
dZhXYYdYYghi @rent and housing
bYgXXdcZWghi @school and books
aaYaZYiYZghi @tools and materials
cZfYYYdYYghi @transport
aZeYZfaXYghi @travel
TnZZUdeXYghi @wages and income
eZhXcXYYXghi @wishing and planning
hYZbbYZYYghi an
YZZaZaiZXghi bang
YZfZdWWgYghi cai
XZYYZbgYdghi chi
mUcaVXedUghi cho
VXfapWWYYghi chu
ZbfXaZZdYghi chua
XXgXehXYXghi du
aXZYaYgYfghi duoc
aZiYYYWhWghi gi
nZZbWWXaZghi giup
YadYWWhfYghi khoan
ZZYZZZiZZghi kieu
YZdbiXXYYghi la
nWZbbbXVYghi lai
VWZajfXcYghi lon
XZeYadfYWghi luc
aZjZZYZaYghi may
XYabjYaaXghi nguoc
WXZYhheVWghi nham
ZZgZaZYaZghi nhung
cZXYaaiaXghi no
YaZaYaXlXghi nua
XYeXViebWghi roi
WYYakXdYZghi sai
ZaXZYZnXXghi sao
XYcaiYZaYghi thieu
TqWaVWeZbghi thu
XWkTYfkWUghi tien
cYYaZiZZZghi trung
XXXYhXfdYghi vo
ZaYZZZdgYghi voi
cfZZXaaaXghtk
bZZYWYZYlghê
PQpWWZmcbgi
QSmWbZnXagi .
XYhWaaeaXgi cho
ZagXaZYYcgi chua
XZYbYaYajgi co
ZZWaXfhaXgi het
ZZkXZZZbXgi ma
YZhYaaaaZgi nhi
XZiaaaZbXgi o
ZZlYaZXaXgi roi
ZahfWXXaZgi the
YYicXYcaXgi vay
bcXVfWaWhgia
dddZiXWXVgia .
WXYccZaaggia @car fuel and parts
cWYZZZZaigia @feelings and greetings
ZXZYbcZZhgia @groceries
gXYZdbZaXgia cai
VgYfdZYZWgia dinh
XfZdZZdaVgia duoc
mUaaYZYbXgia han
YYYYeYhYbgia roi
ZkYZXabcUgia su
TfYfcUWXkgiai
ajbZXZbaUgiai #
XhaaZaaaXgiai khuyen
WmZZYaaaVgiai nhi
VRaYWZcbtgiai thuong
WXbfiXaZWgiai tri
eUacfWWYfgiam
lVZYTbbbagiam #
VXYfgZZacgiam .
YaZbfYaaZgiam @deleting
XXaZZbZahgiam @receiving money
VeYYfYZYfgiam can
gVaZTabbfgiam con
WVaYZbZbngiam duoc
XZYbiYbaZgiam khoan
gYZaYbabYgiam tu
kYYYWaZYdgian
edgYYZYZWgian*
WaiaccYSbgiao
dWXYXcZZjgiao .
UTpeagYVUgiao dich
YZZZXZZakgiao dien
UWbdlXeYVgiao duc
VlYZYZabZgiao hang
ZYZaYfaaZgiao thieu
WiabXZbbYgiat #
fXYYegYZVgiat $
gadaXYaaWgiat .
fbZZYXZacgiat @clothes and shoes
agZaVYZaegiat do
diXZXZaZYgiau
fZYWabZYdgiay
iUZagZabUgiay #
gXaaZZbbXgiay bao
hYabXZabZgiay nham
dSZbWfaZegiay ve
iWaaYZaaYgie
fdVfbWXXbgien*
ggZaWZZYYgieng #
feWXfbeYTgift
hZZZYYZabgift $
gWZZadZaYgift .
agaaYYaaYgift card
jUaabZaaXgift for
VhZacYaaYgift from
XjabYZbaWgift of
egfXWYYaWgig
gcZZXZaaXgig $
WiZaZaaaYgig .
ZYiYaaZaYgigs
YZjZXZaZZgimm*
YZjZYZaaZgimme
bYbcUWaaigio
cgYXYZZabgio #
ZfXYUWZZngio $
UWbeUacdfgio .
YeYfZZYaZgio @receiving money
YZZYaZZaigio cap
VUXdaabajgio da
bZaXZaYbfgio doi
hVZeYZbbXgio gui
fWZZYaaadgio heo
YYYbZYhXegio lam
bgXYYaYadgio moi
jWaaZZaaXgio ong
ahYXUWfWigioi
WiaaZabbWgioi $
VVZYXZhZlgioi han
cgaZWaacWgioi thieu
hSbWUehYagion*
hSbWVehYagiong
jXabYZaaXgiong #
jXZaZZZbXgiong $
YaaaaagaYgiong duoc
XZZbZgZbZgiong nhau
ZaZaaahZXgiong noi
YfYZbXZacgirl*
YgYZcXZabgirls
efVVVWcfcgiu
gXaaZaaaYgiu @family
gXaaZaaaYgiu chau
TTeedgSZggium
cVaXbYbZigium #
WdYYXfZZggium $
QYacghTZfgium .
XZZbYZaahgium @times and dates
YYfZWZZddgium cai
YZdZfXbaYgium khoan
aabWZYZaggium may
YYbfZcaaXgium tien
fXaaZaaaYgiuong nam
dQUYeffcYgiup
SVUdfffZdgiup .
XYXfZcYhYgiup anh
WeaafYZaYgiup bac
YaXcgbYaZgiup chi
kTUWafadagiup minh
kXXZdXZaXgiup viec
XaZefYeVYgive
dfaZYZaaXgive $
XXYYlYeaXgive .
TcehUYdYbgive me
aYZYYgYZegive the
WcZZgYZZbgivi*
WcZZgYZZcgiving
hYbYZaYXcgiày
bYWVbYbbjgiá
fYZZZaaaagiò
XUcdbdVZggiùm
eTWZcdecZgiúp
gaZdXZYaXgiả
VdZeaWYYigiải
gVXdcXYZcgiảm
fYXYbbaZbgiấy
hWbZXdYaagiống
hZcZZaZaXgiỗ
YabbVWbcggiờ
faXXccYYbglas*
hWaaYZbaYglass
fYaaYZbbXglasses #
eUYZcdZZcglasses $
gVZbbaZaXglaz*
gUZZeeZZWglov*
fUZZdeaaWgloves
kWaaXYaaYgloves $
iWYdcYZZXglue
hXaaYZaaZglue $
XSWXZjheago
aYaZXZjaYgo #
dWYZeiYYWgo $
bSVbVfbgfgo .
aaYaZYkYXgo @asking
YYfYYXahYgo @refunds and paybacks
YZgYYXahYgo back
YYYYXlfXZgo cai
abZYZYiZYgo dau
ZaaYZYkXYgo gi
ZYfWdYfZXgo in
YZXbWmYZago khoan
YZZYhXZfYgo lon
XXbbiZYaZgo nguoc
ZaaafWXfYgo nham
ZZWfaZZZcgo over
XZZaXnYYZgo ra
aaZXaaiZYgo sao
fZhXaVYXcgoc
iYZabZZaXgoc #
XXZZYZYclgod
XYaaYbZbhgod .
ZZaaZZZZggod bless
SSTehfbWjgoes
ZZZYYgZZcgoes .
XYYYXabbjgoes @repairs and services
ZaZYiZaaYgoes in
YZYiaaZbXgoes on
XYYcbYZaggoes to
YZYYhZeaXgoes under
XYZYXabbjgoes up
gXabYYbbZgogg*
gXabYYbbZgoggles
fdYVZbYYegoi
chXYVXXYjgoi #
ebWYcdeZTgoi $
aWaZYZaaigoi .
kVaaXZaeWgoi @family
UgXacXWZkgoi @giving money
VgYaXYXZkgoi cho
hXaaZaaaXgoi con
gaaaXZabXgoi mi
hXaaYabbWgoi tho
cbfYZZZbWgoi tien
gaZdWYZZagoi ve
ZfaaYabaXgoi xe
dVWgWdXYigoin*
dVVgVcXYigoing
XYYeZaZafgoing @repairs and services
XaZYYcaZhgoing to
dWZZYZaaggold*
YdcbhVfYSgom
YXYfdZZbZgom lai
ZabZYZgaXgom nhung
WgYZdaabYgom tien
VhaaZaabZgon lay
ceUebdWWZgone
XjaaYZaaYgone $
kXXXbdYYagone .
aiZUVaXXjgood
YYZaaaaYhgood evening
cXZZaZZZggood morning
YXZZaaaZigood night
eWXcbXfXagoog*
dXXdbXfYagoogle
XcZZYZZZjgooo
YXZZZZaZjgooo .
fiYWaWZaYgop $
gWaaaaabXgop dien
iXZZYZbbYgop gao
UfXgZYaaZgop lai
hVaaZabbYgop mua
gXaZZaaaZgop quy
ZjaZXYaaYgop tien
aXaaYfaaZgop xang
hVZZZcaaYgop xe
gfaUXaZZagot
jTXYcWZafgot #
RpXZeYZZXgot $
ZZbZZZgaYgot .
hWaaaaaaYgot gas
gXaaYaabYgot groceries
fYaaZZbaYgot his
dcXYVgXWfgot it
kVaaXYabYgot lunch
gXaaYabbYgot milk
geYZXbZaUgot my
gWZaaZabZgot one
SlfYZYdaUgot paid
gWaaaZabYgot robbed
gXZaaZabYgot stung
fZfXbWXZagot the
XhabeeWWVgrab
hWabYZbbXgrab #
aaXXegZYYgrab $
aegYWaYYagrab .
YgaZYabbXgrab food
XcZafaaaXgrab sang
bgaaYYabXgrab*
gXYXYeYZdgram*
diWcXZXXbgran*
XiaYaZZbYgrandad
gYZbYZabYgrandchildren
ddYZVYZZggrandma
XgaaaaaaXgrandma gave
XiaZYaaaZgrandpa
hWaaZZaaYgrandson
fWaaZaaaYgrandsons
UlZeXYZZXgrant
XgaaZaaaZgrant $
XgaaZaaaZgrant first
ZdYgXYeZWgrap*
ZZZgaaZaYgraph
ZZYgaaZaYgraph of
XcgYeYYZXgrat*
XcfZeYYZXgratuities
hXaaYZaaYgrave
hYaaYZaaYgrave $
iWYYXYZYigrea*
gXYYYZZYigreat
XaZZYaaZjgreat .
fcZZYZaaYgrin*
gaaZYYaZYgrip*
fXVgfcWXVgroc*
gYUggbXXVgroceries
fUZXcfaZYgroceries $
efXhVXZYYgroceries .
fZaZXabbZgroceries was
bhdYXYZZWgroo*
XgdZYZaaYgroom
ceYaYVZadgrou*
ZebXaWaXggroup
YYZYYadZhgroup .
ZfaaYZaaYgst
hXZaYZaaZguard
acYZWZaagguests
egZVZabYYgui
UcYWYiYaggui #
aqYXVWZZZgui $
jWYYbWdYbgui @family
ViaaWYeaZgui @hobbies and garden
hUYZeXYadgui ba
hVaaZaabZgui ban
bjYZZZabTgui cho
iWaaXaaaYgui do
hWaaZZabXgui em
XfaaYaaaZgui gop
hWZaYZZeYgui hang
ckYaUZdZVgui lai
VjaaWYfaYgui len
hRaXjXdYYgui me
SfYXXZaamgui minh
VkjWYWYaZgui tien
qQaZWbbbWgui tiet
gbYhaXYZTgui ve
jbZeWYZZWgui vo
fUYXgfZaYgui xe
fcYYWXkYWguid*
edXYXYjYWguide
YZZZaZjZYguide .
dcWXVeYZfguitar
afaaZYaaXguitar $
XZaaYfZZcguitar .
gXZeYZaZYgulp
gXZeYZaZYgulp .
gWaZXeaaYgum
hXZaYZaaZgun
gXZaYaaaZgun $
gXaaZZabYgung
bUZYgYaafguon*
bUZYgYaZfguong
fcZaYZaaXguy $
fXaaZZabZguy .
WibbXZbbXguy @giving money
XfabYZabYguy gave
XgaaZaaaYguy in
jWaaYZaaYguys $
iWZYYbbbXgym #
fVZYZfZZbgym $
YZZagZaaZgym to
fYbYdbZZXgà
faaaYZabYgánh
TVjXYZhcbgì
fcZYXYdZZgói
ZWVWdWjgbgõ
gXaaYZaaZgăng
ZdZZYhZYXgạch
eYYYXYZZigặp
aWZZYZYZngọi
faXZacYZZgội
bgbYabXaUgởi
beYaWkYWYgỡ
abWYYaZZih
acXXUbYZmh #
fcaZeXZaUh $
XUbeXXXYoh .
WgZZYZabch @receiving money
fXXYUcdZfh @times and dates
XgaaZaabXh duoc
hZYZTcYadh sang
dbUbeYeWaha
aVXdYXfXiha .
VgZZYZaadha @loans and debts
gWZaZcaaYha giang
haZeWYZaXha noi
VldZXaYbWha tra
jcXTbbWbahad
VgXXdXYZihad $
fbYbcbZaUhad a
hXZaZaabYhad lunch
bhaaXZaaXhad my
fYaadYaZYhad no
oaZaWYZbShad to
TgVXacdUjhaha
UgVZabdVhhaha .
deaZgcVWWhai
gXYfXYaaYhai .
ZaeZWhYZZhai @deleting
deYdWXebUhai @family
fdXXacXYbhai @health and units
fYaaXZaaZhai @household things
baWXbcYZghai @times and dates
XfZcYaabYhai bao
fZaZdZZaXhai chuc
ZfeZYZYaYhai dau
bYfXaaZbZhai dua
VfZZfZabYhai gui
XXeZfXaaahai la
XZZbXjZaZhai lan
gfaaVYaaWhai nguoi
WhYaXabbZhai nhan
gVabZZaaZhai ong
ViYaZcbbXhai phong
fZZbYZbaahai quen
aZaZgZaaXhai san
gYaaWZbbYhai to
mWdcaYXYUhair
gaYZYZaaYhair $
gYaaYZaaZhair @cosmetics and hair
kVaaZXaaZhair @rent and housing
kWaaZXaaZhair removal
fYaaZZaaYhair trial
gUbacdYXahaircut
iVZYcdZZYhaircut $
YXZaYaZbhhairdresser
ggZXbTcXZhalf
cgaaXZaaXhalf $
ahWaYbYYchalf @times and dates
hZZZbZYaXhalf a
XhZZccZZWhalf day
eibbUVabVhalf of
iUZacZZZbhalf price
YYfXfaYaYhalf term
hZYeWYZZahall
fdhYXXZZWhall*
eXgYYZabXhalloween
kaaaXYZbWham
fXaaYaaaZham cau
gXaaZZabZhammer
adXaZTeVihan
faYXXaYafhan #
dhYYWYXZehan $
abXXiYWYfhan .
hWeZZaZbWhan bao
bgaaYZaaWhan cai
gbaZYZaaXhan lai
UVYhUYhYkhan muc
ifYYZXaZWhand
hcaZXZaaXhand $
ahZZYaaaXhand .
efWXVXfYdhand*
XfaaaZabYhanded me
ZfYZYXcYehands
WhZaZabbYhands $
edZXUddbWhang
jXYZYWYafhang #
igcWWXWZZhang $
gVfbVaWdahang .
hWZaaZaaZhang @shops and brands
RnZbZYcZXhang duoc
gXZdaZaaXhang het
XXaZgYZhWhang on
aaZaZiZYYhang roi
kUZaZZaaZhang shopee
bYZYWYfZfhang thang
VhaaXZbbYhang thanh
XYYYaZiadhang thi
ZiaaYZZaWhang tra
YdYaZXaZghang ve
aiZZXcZaVhang xom
gdZaWYWYehanh
pUZZWZbbWhanh $
XbZgZaZabhanh @asking
UiZaZZabbhanh @giving money
ViaaZaaaXhanh @refunds and paybacks
ViaaZZabXhanh cho
UiZaYZabchanh tra
XhaaZaabXhanh vua
fXaaeZaZYhann*
gXaaZaabXhao
fYaaZaabXhao hao
iWaaZZabYhap
cbVVWefVghapp*
bbZaaYfaYhappens
gXYYYYYZhhappy
XZYYaaZahhappy new
gWZYXdYZehard
XcYdTbUalhas
XXYXYZZemhas #
YXZZYaaajhas been
ZXWgaZYbehas the
XWXYZeaYkhasn*
XWXZYeaZkhasnt
YWYaZYbbjhasnt @giving money
YWYaZYbbjhasnt @wages and income
YWYaZYbbjhasnt paid
ahUdbeVYZhat
hVaZaabbXhat $
ViYYXgaaWhat dam
cYYYYZYZjhate
ZaZZZaZaghate mondays
hZfaWYZaWhau
WYfgaWXXfhave
YXXWYbYaphave #
WgYXYaZahhave $
YZcZhZZZYhave been
WXhjYYVaahave i
aaZfaaYaXhave left
WXXWZafdfhave to
YXdYYXYeghave*
YXcYYXYehhavent
YYYaZYbahhavent paid
WSYhWZiaehay
aXeZYZYahhay $
YZZhaaZaYhay duong
XYYgYaZbdhay giam
YYYiaaZaYhay lo
aaaZZafaXhay phai
YZYYZaZZkhay qua
XZaagaabYhay was
hZZaYYabYhe $
UXgcZbfWahe .
ahXaXgZaVhe @giving money
WhZYYYabehe @loans and debts
XgZaZbaaYhe @refunds and paybacks
WfZZZdaaYhe gave
gWdZZYabXhe moved
YYYXZZaalhe nam
YfZaZZabZhe owed
cjYYbYZaWhead
VkaaWaaaXhead .
gaYZcYZZaheadphones
gWZaYZaacheadphones $
gYaaXaaaZheadphones was
WgdYYZZZcheads
iWZaYaaaYheadshots $
hZZZXZaaZhealth @insurance taxes and fees
faZZYZaaZhealth insurance
iYZaYZaaZheat
fccbZXYYYheat*
iWaaYabaXheater
XeYYYYYefhehe
gYZaYYZZeheif*
fWYZYZaafhell
YYYZYYcYlhell*
YYYYYYcYlhello
ZZZaZaZZghello .
fbUVWXrVbhelp
YZXXYYnXchelp .
YYXXYZjZehelp me
hfXXVbYYbhelp*
igZZWYZZVhelped
jVaaaZaaXhelped my
bfZaYZabXhelping
ahYZXYZachem
WfZafZaaXhems
ZbVVgbVXkhen
UWZZgZZaihen #
iXbaWZbbXhen $
WgYYXdYYfhen .
XedXgVXXchend*
aZeYfXXXdhenderson
ZgZaYZaaZhendricks
gdZYWXaYdheo $
hVZdfYZZVheo dat
fXaaYZbbaheo quay
chVVdcXaaher
iZXXbdZaWher $
VjabYYabZher half
ZZcURYhdghere
XcZZXaabghere $
cWdXUUhcfhere .
cYYXYZgcbhere @asking
hXaaYZaaYherr*
hXaaYZaaZherring
TaZkRdabchet
XeZYXZZaghet #
bddWWdgZUhet .
XYZoZYZaXhet @asking
YWbgXdXeZhet @times and dates
XZWiZdaaXhet @wishing and planning
YZWoaZbbShet bao
YZXiaaaaYhet bn
ZWaYZaaaihet han
ZYbYYhaaZhet khoan
UXZkcfYZUhet may
YZXlaaabVhet nhieu
aeZYYXZYihet no
YYgVZZZahhet thang
acZgYYZaXhet thay
eWeeYVWYghet tien
YaZZaiYZZhet xoa
YXddXYbXhhey
ZZZZZZZZihey .
dVWXeebWdhi
XWYZgcXXhhi .
hZZYaaabVhi i
jWZbYZaaYhic
jXZbXZaaYhic .
dZWZYYfachide
XgaaYYbbXhiem #
cTYVhfZZbhiem $
lUYZWZbbbhiem .
VgaZZaaaYhiem boi
UjaZXZbbYhiem chi
jVaZZabbWhiem nhan
QpaYWdbbVhiem tra
dWaYYYbbghiem xe
fcbZYZaaWhiem y
WbjYYSZdehien
ZZeXYZXbfhien @asking
bbhYZYXbZhien ra
YYjXYaZachien thi
gYWWXcpUXhieu
ZaZZZYjYYhieu .
YYYYXegXdhieu @asking
aaaaYajZVhieu khong
aWZZefZZXhighland
fXabYaaaYhighlands
XdYYYaZYihihi
YeZZYaZYfhihi .
ibWXebYYXhim
kZZYXZabWhim $
UhYZecYZXhim .
gXZaYaaaZhing*
cbYfUYdWdhinh
mVaaYZabVhinh $
XXaaYaaahhip
hYgXadYXUhire
iWaaZabaYhire #
jVZaYcaZYhire $
efVWZfbYXhis
gWabYZbbYhis #
fdYZWgZZVhis $
XfaaZZaaZhis part
ZZlWZZcYXhist*
YYmWZZcYXhistory
YiWWZbWaghit
WgZaYZZZehit #
WgZZXZaaehit $
cdYYWYZZghive
YZZZZaaZhhive #
YYYYZdjXZhiểu
WaYefYeYXhk
YZZZYZZgehmm
kXZaYaZbWhn
ebgeYVWXZhnay
dfZZVZZbZho #
jcYZYdZZUho $
XbeaahWXZho .
VXabjYbbZho bot
ZWZZYZaajho ca
XYZZgZZZfho cai
fUZaZZZafho chieu
XZYZjcZZYho e
VfZZYZabeho hang
fWaaaaaaaho quy
gVXZdXZZfho so
WhaaZZabYho thanh
dVZZYdaZfho thu
VkZZWYgaVho tro
hZYZXaaaahoa #
hWWYaZZaehoa $
fTeYWYYaihoa .
hVaaZZabZhoa cho
gWaaZZaaZhoa cuc
ZRjVgVheUhoa don
XlXgacYYRhoa hong
gYaaZaabXhoa qua
iWdZYZZaYhoa xanh
gXZaZeaZWhoach nho
XWYYXXhYmhoai
ZXZZZZZZkhoai .
YlaYTgYXZhoan
blabWWaZXhoan $
gYYZbcZYYhoan lai
VhabZZaaZhoan phi
UlZZXeaYYhoan thue
UmYZUdZYdhoan tien
UkabYYbZZhoan ve
dfXeVYYZbhoan*
dfXfWXXZbhoang
hWZdXaabWhoc #
aaXWbdYZhhoc $
aggeVVYZVhoc .
gXbaZZbZZhoc @giving money
fVaZXZaaghoc @school and books
jVadYaZaWhoc @times and dates
fWcZfYYZYhoc boi
TmYYVYYahhoc bong
iWbaYZbZYhoc cho
hVZZcaaaYhoc dan
XYbchYZZXhoc hanh
YVajZaabYhoc ky
cTWYegYZehoc phi
ahacWYZaYhoc sinh
lTZYfYaaWhoc them
gaaaYaZbWhoc tieng
iUZZeYabXhoc ve
gXZZZabbZhoc viec
RjhXWcYYchoc vien
XVbYYZadihoi
hWgaWYaaWhoi #
iXYZaXZZdhoi $
gcYeYZZaUhoi @buying
hXaaZZaaXhoi @drinks
XhbaXbZbXhoi @friends and flatmates
hbZYYaabWhoi cho
oWabYZaaThoi dat
VjbZYaabXhoi dong
ZZYYZYfhXhoi lai
UWbXjiYdVhoi nay
hXabZZaaXhoi nuoc
XZdaffYYVhoi sang
WfgbYYaaWhoi tet
cXgXYZbbYhoi thang
gdZaWZaZXhoi thao
YbXZSYYbphoi truoc
QSZYYaZfthoi vay
aeXXWWYnZhold
ZaaaYYahZhold off
ZYZZZZZkXhold on
ZWdbYaYafholiday .
XhZaZaabYholiday pay
ccgXccWWZhom
bYhWfcYZThom #
UafZheXZVhom $
YYhZbcYaXhom @receiving money
WeiYZcZZXhom bua
jcgYZZXYThom kia
WXhgXXVZghom nao
deaVbbTWhhom nay
dZdaedbWShom qua
ZXfdaZZbYhom ram
hZeZacYYThom thu
cdhXYZZbVhom truoc
fXaaZaabXhome insurance
fXaaZaabYhome to
hcXYWbZZbhome*
gXaaZZbbYhomeless
gXaaZZbbXhomeless guy
hWZaYdaaYhomestay $
aWYldVUYehon
aVWieXXYfhon .
baYgaaXaYhon @asking
aZXgbaZbXhon @pets
cYWhZaYaahon @times and dates
aZYgbaZbWhon hay
YYYfZaYadhon thang
bfZedXXYVhone*
YgaaZZaaYhonesty
XgaaZZaaYhonesty box
VcWYcaagchong
ZdYZgZZbWhong #
XmXVgWYXchong $
XUdZWWjWjhong .
VjaZYaaaZhong ban
YfYYYZXjYhong can
gWYYYeaaZhong cho
ZaYbYYZiahong ghi
XWZZkgYXWhong phai
hXZZYdaaYhoodie
hXaaZaabXhoodie $
iXaaXZaaYhoof
fYVbbZWYihop
fUaZXZbbghop #
hYZYZgaaUhop $
WWYeZaaaihop .
bcXaXaZZghop @times and dates
gXabZZbbXhop giay
VYZYZZZZohop luc
dYYYbYZafhop sua
ecXdVaYdZhors*
jWaaYZaaXhose
gdYZXZaaXhosp*
XfZZcZaaZhost @family
jVYZedYZVhost*
hWYZddZZWhostel
hXaaYaaaYhostel $
gWaadZZaYhosting
giYXVXYZchot
hXaaZabaYhot dog
VmZZYaaaXhot hui
hXabZabbWhot vit
hVZaYbbbYhotel #
iaYaXbaZWhotel $
iWZbZaaaXhotel on
cfWXZXYZhhour
eYYYWZZaghour .
bhWWaXZZghour*
bhWWaXZZghours
cgZZWZaaYhours $
bbYYXZZZjhours .
bWZaZaaaghours of
aaYdWaaXghouse
YXZZZaabhhouse #
aXZZXYabkhouse $
UgdYeZaaWhouses
UWTkVWnZdhow
ZaYXaaiaXhow .
ZaXcaaVZihow are
ZbYhZaYaYhow bad
abXXZYkaYhow can
aaXgabXbYhow did
ZZVSXYrachow do
aaZXZbhaXhow does
aaZXZZjZXhow i
XYafXZXaihow many
XWWqZbUcbhow much
aaZYZaiYYhow this
XdXVYZqZVhow to
XYWfYYdXghows
aaYgbaYZYhows my
agZYXZZZchoà
YXZYYZfZhhoài
YkaZUeZWbhoàn
bTfWaWecchoá
ddXYVeXXghpg
geZaXZZaXhpg $
hXaaXaabXhpg gia
aWmWcdWZWhqua
dhXXXZZZbhrs
XgaZZaaaZhrs .
XhaadZZZXhsg
eZTebciVThu
iaaZXYZaYhu $
ZiXhWYXaXhu .
aaYhYaYbYhu giao
ZaXYYakbXhu la
YfZZXdYZdhu mam
eXdWhaXZXhu tieu
ZWYZYeZZihua
kXaaYYaaYhuc
gZYYXXYZihuhu
hVZZYXaZghuhu .
cfaaabaUYhui
blYZXYZaWhui $
kUcXZaabWhui thang
YhfZYYYaYhull
ejXYVaXXdhung
hcZZYZaaXhung $
bfaaYZaaXhung @giving money
ZfaaZaaaXhung @loans and debts
dWZZWZZahhung con
WkZZZZbaXhung tra
dYZZZZYZghung*
dcUahVjWWhuon*
dbUZiVjWWhuong
ibbaWZYZYhuong #
YZZYYanZYhuong dan
gWbaYaabZhuong duong
VWWdmYeZXhuong thu
WgaaaZaaXhusband gave
hcWWabXYdhut
gXZaeZZaXhut bui
fXaaYaaaZhut ham
cfWccXcZVhuu
WjaZWaaaYhuu $
VhaZYaabZhuu cua
XhZYYabbZhuu thang
YZSXUkVpbhuy
hUZVXgZVhhuy $
XiVWUVXodhuy .
WWWaVoacbhuy @deleting
VlZZYcbYYhuy @giving money
hVacZYZYbhuy @loans and debts
ZYaaZYbYihuy @receiving money
ViaaZYbZZhuy @refunds and paybacks
WWYbWnbcYhuy @tools and materials
XZZaYbZjYhuy bo
ZYYZYjZfXhuy cai
XgaaaaaaWhuy cho
eYZaYUZlXhuy di
aYXaZjbXZhuy giao
WhaaaZaaXhuy gui
UVYcVqbbYhuy khoan
YZaZZXYmYhuy lenh
XhbaaZbaXhuy tra
aaXXWbaZjhuye*
gWaaZaabYhuyen $
ZVYYYZbamhuyet
aXYZYaaajhuyet ap
YXZZZaaaihuyết
ZYXZUiXgchuỷ
cfaaXZaZYhv
ddZYVacaahàng
VhXdXeYZahát
WgZZXbaZchãng
XVcWcYddehông
hWZZbbZZZhút
YcVecYhYVhũ
jWZaXYaabhơi
ZXYibZXabhơn
gXZZXbZachư
gcaZWZYZahương
bYZZYaiZZhướng
WaXbhZdaYhưởng
aYZbZXeXfhạn
iVaYbZabXhạt
WYYdcYfaahả
cYZZWbZZghẹn
XZZgVbbbchết
ZUZZZaaakhọp
VXWZWXffjhỏi
gXaaYcaZXhỏng
WjaaZZZaXhốt
YgXeZaYXbhồng
UjaaYZeaXhỗ
gfZYXaaaVhội
aYXZbcYkVhủy
YZfVZajZXi add
YYeYcgXYYi added
ZaXYZaVbmi afford
UYZaYYabmi almost
ZZgXaZbaZi already
bYWVdacZhi am
abYXaaiZXi ask
aZZZaZfaYi attach
iaiadVYaPi bought
YYjbTWZagi buy
VcdaWXfYei can
hZWZZacXbi cant
ZbcYXahYXi change
ZaXhbYXaai clear
ZYZZaZZbgi could
XYZZfeaaYi counted
WYYZXiZZgi didnt
YZbcYZgXYi do
XcaWVegdXi dont
aZUlbbXbWi earn
YldeWYXZVi earned
aaXWaagaZi find
hdZaaYbYVi forgot
WmYZVeYcWi found
oRgWcaYaTi gave
WYdXXWcali get
gZYeYZZaYi give
YZXgZYYZhi go
ggbVdaYZTi got
jTbWbXZafi had
dYYYYZZZii hate
ZYaaTbaaji have
mUaaYZaaXi helped
ZYZacfaZYi hit
hXaWWfbfUi just
ZYYYfdeYXi keep
bXZZaXabgi left
SldXcZYZXi lent
bXZYZZYZii live
ZZgWaXgZXi log
WYXdaaZahi lost
TkYdcaZaVi made
XcXgZZgZUi make
gaXaXdZcXi mean
UWZZnYYgWi meant
VZZaYYaaki might
fXabVWgcai need
ZZZaagaYYi never
lXYaYZabVi ordered
abXfbbZZXi over
aSVmYZTami owe
mXYZYYabYi owed
oUcaaaYaSi paid
eShfYZacUi pay
WSebhehXSi put
XYZaaaaagi ran
XYabfaabZi read
YfZaZaabYi receive
WicbbZYaWi received
YaiWaZZaZi record
XfZaYeZZYi returned
WXYZjZYdbi said
aaXgabXaZi save
TWYaYYbcoi saw
abZZYZkZWi say
ZZhUZYgaXi see
XfgWZabaXi sell
cVYefYfZUi send
dVbcdcYaWi sent
aaZYabfaXi set
YYeZWYZaji should
ZcYYZZZagi slept
YheXcYYaYi sold
YYdgYaWabi spend
ZbYgabYbXi spending
mWdfYaYbPi spent
XYaYaaaZji still
bZaZZafaXi tell
eZgZXbZaVi took
ZbYYZajZYi type
WXdYgfYaWi typed
abZZaXgZZi undo
ZZcbYZhZVi use
YVZZZaZaji walked
WXdeVeXXii want
VhaXYeUeci was
iWaaZYabYi went
YYYZZZYgdi will
YZZaZZYbgi win
TVYZeeZaji wish
XnWZdeXaSi won
XYdXeajYVi write
WWYYkddZXi wrote
ddaXdcbYTice
jXaZYZaaYice $
fYaaYZaaZiced @drinks
dXZaYiZXYiclo*
cXZaZjZXYicloud
cXabZfZYZicloud $
cTXaccXcfid
XYaZYaaaiid @feelings and greetings
XYaaYaaaiid love
YTcdTWhYlif
YWbcVWhYhif @asking
YVbcWWhZhif i
aZYZXXZnYigno*
ZZYZXXZoXignore
aaZaZYZhZignore .
ZZZZZZZiYignore me
aaZaYXZiZignore that
iWaaZZaaXikea
fXaaZaaaYikea .
WYXXXcYkfill
ZaZaZZZgYill do
TaTTYZicoim
WhYZWZYXkim #
WdZZXYcZhim $
ZZZZZbfcXim @correcting
bcYZZYXXjim @feelings and greetings
VVaaZabbjim @savings and investments
ZaZZaaiZXim new
YYZZZaZajim on
VWaaZabbjim saving
ZZZZZZZagim so
ZZZZXZYgdim still
cdcYUWbXiin #
ZmafWUWYbin $
gZaeaWdYUin @asking
ZZYZgYYadin @buying
YYYZZdZagin @deleting
ZheYXZaaWin @games music and films
gYZcXZabZin @gifts and occasions
XYXcgYYafin @giving money
afaaYZaaXin @hobbies and garden
XRjeYcZXcin @times and dates
WkXcYaZbXin @wages and income
bWZWfXdYein @weather and sport results
YgUebWcYcin a
ccVfZYdaXin all
hXaaaZaaXin anh
YXhXYcYacin april
YXdYZaZagin at
ZYhcaZYaXin august
jWaaYbaaXin de
YYYcbaYafin dollars
ZYcXfZYZdin euros
hWZaYaaaZin fees
aefWbZaZVin for
VidbZZaaVin from
ZhgZWWZYain it
XhYaZZbaZin law
XXhdXXZadin march
aZYYZagaZin money
ZhWbUXYcfin my
ZaZagZZaYin necessities
YZgbaZaaYin november
YXgdYZZaain october
fYdXXafYXin one
YZjXYiXaVin there
WkYcYaZbXin tips
jYXZbaYbXin total
WYZZababhin traffic
ZZYaZgaaZin twice
XZYiZaZaZin vs
iYaaWaaZainch $
fXaaZabbYincl
WbdegadVRinco*
XbbehYdWSincome
SoYXdZYbYincome $
VTadkagXVincome .
aYXgaaZbZincome by
WgXcXcZbaincome from
XjfWXZXbZincome list
ZXZZgZcaZincome not
lVZYXZabaincome tax
ZYiXYfYZYincomes
gXYcZaZaXindi*
hYZaZZaaYinha*
hYZaZZaaYinhaler
YhaaZZaaYinhe*
hWadYZaaXink
ZjaaXbaZXinsi*
XhaaYcaZXinsisted
fXeZYZZaYinsp*
gXZaYabbYinspection
iWUVgciVVinst*
kUZaWeZaXinstalment
fXaaZaabYinstalment #
jWaaYZabYinstalment $
dYWXhbbXYinstead
XZXYgdaYbinstead .
YaYZYZlZYinstructions
fbZZYYaaYinsulin
lTYYbcZaainsurance $
TlZaZWbbZinsurance paid
cgZVZbZXbinte*
ZkZaYZaaUinterest
WmaaYZaaVinterest $
WgZaZZabZinterest .
XgZaaZabZinterest from
gVbWcdZXbinternet
hWYZbeZZYinternet $
dfYZXWZadinternet .
WZabfaaaYinternet to
bbZaXYZaginterview
jXUdcVeWainto
kaaYVaaaXinto my
iXYeYZYaYinto the
hWZaeYZZXinve*
bYZYYZcZhinvi*
YZZYZZcZhinvite
SfcVYaZchinvo*
ThUXZaZciinvoice
SfXZdcZZfinvoice #
XbZaXYbaiinvoice $
XjZbZYaaYinvoice paid
ZYgZaZZaZinvoices
bgaaXaaaWip
aWZaZZaahipad
daYXdYXYgipho*
dZYYdYXYgiphone
gaZaVZYZdiphone #
iXZaYaaaYiron
UXTVgaealis
YaWTkXWZnis #
VfWVhWWZkis $
YZZYgYXhXis .
gVWWcZeYeis a
XWZZYZablis at
ZZaZZaaafis boring
YZZZYaZbjis due
XYYXhafZYis for
ZZaYZaabfis going
XYVdXbeWiis it
VaZZXaabjis late
YYZZZaaahis number
XYaZWZbbjis on
ZaaZZYaagis out
XZbcWakZWis there
ZaXdZZhZXis this
ZZaZZaZbfis too
YZaahcZYYis wrong
icZZXZZZXisa
WVXXdiXcdisnt
YTVVehbjYit
eaeYkVXYUit $
YWaWZhWhbit .
caXWgYbdWit @asking
XYXfdfYYait @receiving money
bbVZZgaeUit @times and dates
XYWYacdgbit @wishing and planning
YYZYZdiZYit @work done for others
aZZZcZWhZit as
YZYdYZdfYit be
XZeZgaZaXit from
YZZacYZgYit go
YZZYgZXhWit is
WeZZXkZYXit off
YZZahZaaZit on
YcZYVkZeUit out
abZZYahaXit possible
gXZeaZYaYit this
WdXahZaWbit to
aZZaZiaZZit twice
ZbZZZagZYit understand
faWYhZaYYit was
ZZaZaZgZYit work
dYYYfZXacital*
fWgYYZaaYitem*
fWfYYZaaYitems
XYSXlcYbeits
ZWZZjYYYgits #
WaZZnXZXbits $
YZZYXdZfcits @feelings and greetings
cXZfXYZgYits @insurance taxes and fees
ZZZZYZZZjits @weather and sport results
ZZZZYaaZgits only
ZZZZYZaagits raining
YWhWfWXdcive
eXfZYZZZaive @giving money
XWnXYXgYXj
YYiYZYeZYj .
gYZaYZaaYjab
gdZabYaaUjacket $
XYbbZZbafjacket for
bYaaWYabgjacket was
ZgZZdYZaXjam
cXeiWYYZZjan
VafdbabWYjanu*
VZfecabWYjanuary
XXjdeXWXZjanuary .
gfWXYXhZVjar
cgZZYZZaYjar $
iYYZXZgaXjar .
beWWdXjYXjars
ZZYZZahZZjars .
XfaaZaabYjars at
bfaaWZaaYjean $
gaaaXZaaXjeans $
hYaaZZaaYjen $
dWaZfaaaXjets*
cWaZfaaaXjetstar
iXZZYcaaYjio
ccVXdcXXgjo
WgaaZZbbZjo sent
TebbdcUYejob
ZjYYWYaaejob $
YbWXfXXbgjob .
YgZaZZbbZjob paid
aZlZYYbZWjobs
ZYiXaaaaZjobs this
gVaabZaaYjord*
iXaaZZZZYjudg*
iYaaZZZZYjudge
gXaaaZaZZjudge .
gWZaXYaZfjuic*
hXaaXYaabjuice
iXaaXZaaXjuice $
fYfhaVWXXjuly
dWdgcXXYYjuly .
XYfhXWWYfjune
bVhfYWYYdjune .
fcZZYZZaYjuni*
XhZaYaaaZjury
YhZaYZaaZjury duty
iXZUcdcdUjust
aaYaZgZYajust added
lWZaXZabYjust got
hXZaZZbbXjust paid
UlZZaZbbWjust sent
jZZYZaabWjust spent
XZfZgaZYYjust the
ZWWXbcfgXk
deeaUYaaXk #
agaaWabbWk $
gWZbXViYak .
YgaZZYeZYk biet
ZaaaZZZiYk can
YZYYZgbeXk co
ZaabZXZiZk ghi
jWbbVbbbXk khuyen
iWbbYZbbVk ly
fWaacZaaYk moi
WXZZifYcXk phai
hWaaXaaZbk run
gXabbZaYYk thoi
gXabYaaaXk tv
gaXXXgYYbkara*
fbXXXfYYbkaraoke
fTZaWgaZbkaraoke $
gaaZYYaaXkaraoke .
XfZaZaaaZkate @giving money
ZZkeRXXiVke
bcWlWZZaXke $
aYfYaaaaYke cac
ZZYZZZaYjke chuyen
aahXbZZaYke coi
ZZZZZYZkYke di
YgaZZaZaYke duoc
YaiXaYZaZke het
ZZeXZYYjXke no
ZajVaYaaZke ra
VXdjZaYbXke thang
YZjVZbabZke tien
fXaaZZaaZkebab $
YdUVZdgdZkeep
YgaaXZYgXkeep it
YYYYYbYZlkeep*
YYZZYYZZlkeeps
WjaaXZbbXkem #
WgaaZaabZkem be
iXaaWZabZkem la
jWYYWabcakem thang
WaYcXYYfgkenh
hfccTdYYSkeo
ifYZXXaaXkeo $
WfaaZYbaakeo @giving money
bcZZfYZaWkep $
aYYhaUZafket
edZgWXaZWket $
VYYYaaZanket xe
bXbVZZVfkkeu
YYYaYaaaikeu @travel
YYYaYaaaikeu tui
gUfcWXYYfkev
beXcWXYZhkevi*
ceXbWXYZhkevin
fYZYZZaadkevin $
UgZcYZZadkevin @giving money
YZaZZZaafkevin @receiving money
gbeXXaXXakey
fXaaaZabYkey $
fXZacZaaYkeyb*
fXZacZaaYkeyboard
feZZXaaZXkeys
hXaZZZaaZkeys $
fXZZXbaaekg #
jXaaeaaaQkg $
WiabXbbbWkg ban
XfaaZaabXkg duoc
WVabWaablkg gao
YZaaYaaZgkg roi
efeZWYaZWkh
agZacZfXTkhac
gfYaYYZaWkhac $
ZZYcYZgbYkhac @alcohol and going out
ZZYcYZgbYkhac nhau
ifZaVYbaVkhach $
XefZYZaaYkhach .
XiZbZXbaXkhach bo
YYaaZgaaZkhach bom
hWaacYaaXkhach che
XVeZYbYfekhach chua
WiZbXZbbYkhach chuyen
WhZbZaaaXkhach ck
WhZbZZaaYkhach coc
ahZbYYaaYkhach den
UhZbeYbZXkhach di
UgabYdbbWkhach doan
VhaaZaabXkhach du
VkaaYZbaXkhach dua
ZcYYZZhaYkhach duoc
WUabZabbjkhach hen
cTZafgZcWkhach huy
VgZZYZZZgkhach lam
UlZbXZabYkhach lay
WZabgaabXkhach o
bkYXXXgZVkhach quen
hVZYbbXWgkhach san
VieeXYYZWkhach tay
agZbXZbbXkhach thue
WfYbfZaaXkhach tip
WiaZdcaZSkhach tra
ZaaaYYZhYkhach vo
eaZdWdVYbkham
hWaaZZbbYkham $
gXaaZZabYkham mat
gVcZVgYYckham rang
hVYeYeZZWkham thai
gcXYZXWXikhan
iWZaZdaaWkhang luc
VVZafZbbfkhat
dZWXbWfWhkhau
gWZZYZaaekhau #
jXZaYaabWkhau trang
ZXccZVXbjkhi
WXZbZZZbjkhi @giving money
WYaYZZbbhkhi @groceries
XZgWYZVegkhi nao
XYaYZZbbhkhi tieu
XhaaZaaaXkhic*
XiaaZaaaXkhich
haUXWZeWgkho
ZhaaWZbbWkho #
qSaYcXZaWkho $
fXZZXYZagkho .
iZZXXcdXYkhoa
iWaaYaabXkhoa #
lVZaYYabXkhoa $
XgYZadaaXkhoa .
iWZZYZdaXkhoa @school and books
WZaaZYeYgkhoa @subscriptions
WZaZZYeZgkhoa app
kVabXaabXkhoa cua
WgaaaZaaZkhoa duoi
iWbbZaZbXkhoa tieng
WXhWfebZWkhoa*
eWabViaaWkhoac $
gXZZYXabekhoac .
hWZbYXbbakhoac cho
ibZZWYaaYkhoai
gXaaYZaaZkhoai lang
UZhWfebaUkhoan
TffZcjWVWkhoan $
UeWWXYfcikhoan .
XYgYccaZYkhoan ca
jRgVTgfaUkhoan chi
cgbZWcbYVkhoan cho
YYjaWXeZYkhoan co
WYZZgbbbZkhoan com
WVYbXYabnkhoan con
ZaXZXdhZZkhoan cu
WYeZifWXWkhoan cuoi
YabaXZYhakhoan da
ZZaZahZZZkhoan dau
aaZaXYZgakhoan de
YYgaYcaaZkhoan di
XYaYmgWZVkhoan do
abXbYWYjZkhoan dung
ZZhbZYYaakhoan duoi
YZiWcdXZZkhoan gan
ZaXaZcYgZkhoan ghi
UZncVYYbZkhoan gi
XXYbchaZakhoan hoa
XZeXadfZXkhoan hom
YYYagfaXYkhoan khach
ZadfXYaYakhoan lon
ZZhaYcYZZkhoan moi
WZdYfdZZXkhoan mua
YaohVYTaVkhoan nao
YaWZjcYYZkhoan nay
aZgYacZZYkhoan no
gYYbZdZZYkhoan o
WZYbhbaZZkhoan sieu
cZgZacYXYkhoan sua
QjkTZedYUkhoan thu
aafYacYZXkhoan tien
VafZdaeWYkhoan tra
ZYgaZZaaakhoan tren
YffXXcZZYkhoan tu
YiYaYfZZWkhoan vay
XZZZkeZVZkhoan vua
fYcZbXaZZkhoan xang
gWWhWWYZfkhoang
fXZZXYaafkhoang $
YaYgaaabXkhoang may
ZWYYVXajhkhoc
haXXXYXXjkhoe
ZYTTVhYrZkhoi
lXbbXYZZYkhoi $
XYYYaYYqXkhoi .
YYWYYgbcdkhoi @asking
WjabWYbYZkhoi @refunds and paybacks
aaYZahaYZkhoi danh
YZZZYXZhekhoi di
YaZaXcYiZkhoi ghi
ZaZaZYZgZkhoi luu
ZXaaYkZZZkhoi so
XjabWZbYZkhoi thoi
WYaZefZYYkhoi tinh
afaaYaaaXkhom
TSXZbcghekhon*
TSXZbdggekhong
gXaZkXYXWkhong $
RVcgSVjcjkhong .
baYYZahaXkhong ?
aYaZZajZWkhong a
cYYYXbfXdkhong biet
abZZZYWlWkhong can
aaaaZZhYWkhong chau
ZZZZcZYZhkhong cho
aaXZXhYXgkhong co
lYaaYZYZYkhong day
aaZZZaXZhkhong de
aXXgZYjYWkhong em
abZaYXXmYkhong ghi
ZaZYYdjWXkhong hieu
aaZZZZYkXkhong luu
QZYaXlXUokhong mua
ZZfXZaYackhong nhi
UYaZnaXhRkhong phai
ZaYZYYcfckhong thay
jXZaZZabXkhong tra
ZZZZZefZXkhong vay
gWYeceXYVkhop
hYXZZbbYakhoá
ZZgXddbTXkhoản
gXZYZZYYfkhoẻ
eVZYbYaZgkhu
fVaZbYaYekhu hoi
WfcaZaaaYkhuong
feaXcXdZTkhuy*
hfaZUZaaVkhuyen
gXaZZZaaZkhuyen hoc
XhaaZaaaXkhuyen khich
fdabUaaaWkhuyen mai
fXZZZadaYkhóa
XYZZXZagfkhóc
haZbWYZaZkhô
WUYZbcdedkhông
gaZabYaZWkhăn
cWZaXZdYgkhẩu
aaXYVeXmXkhỏi
bXXddXYYfki nay
ZXdUdhVbZkia
cUdWdfYYckia .
YYfZXfaaXkia di
hYYbYYbaZkia quen
dWZZYZaZgkick*
fZaaYVZaekids
ZgVdZYWXikids .
kTaaZZbbWkids for
VhabZZbbYkids gave
cXfZZZaaYkids in
fXaaZaaaXkids shoes
adcebWVWckiem
fcXVRYaZlkiem $
YXZXiaZZdkiem .
XXaZhbabYkiem dai
ZaZfabYaYkiem dc
UmVkYaYbSkiem duoc
gVgVWcYZdkiem tra
gbYYWYZafkien
iWZeXZaaXkien*
iVZdXZaaXkieng
XdVXYaoXakieu
aaXaZahaXkieu @asking
YfZZZXhZYkieu @giving money
ZYXaYYoZXkieu gi
XbXXalYYckill
YXZZYlaaYkill the
fWZZZaaaakiln
ZZYYYZZakkilo*
ZaYXYaZajkilos
WXZZaaaakkilos .
ibZXgbXYTkim
idYaWYZaXkim $
aZdYgYZaYkim .
gXaaYaabZkim chi
WhdYZYZZbkin
fXYYYXdZekind
YYaYfbZfXkindly
ZaZaZaZgZkindly @deleting
deYXcVbYbkinh
hWaaYaaaXkinh can
YbaZfaaaYkinh doanh
lXaaXZaaXkit
hYaaYZaaYkit $
agXddYYZXkitchen
TccgXZXaekiếm
YZXZZYjabkiểu
ddYceZZYUkiệm
XZZZXeZYhkkk
XZZZXeZYhkkk .
fTYcXZaYikm
gXaaZaaaYkm #
gWbaZabaWkm $
eWaZYYaYhkm .
VXYaYabbkkm on
gWZZXYaaeknee
eYYZYZZZgknee*
adYYhWZdWknoc*
YYZahYbbZknock
WcYYcZZZgknot*
OQXcdaijdko
XYaZiYYXfko $
RSeiVVnVhko .
WXZaWgYeeko @buying
XfaZXcYiWko @wishing and planning
eaZZXYkWXko biet
aaaZYYYjXko can
ZYXXWfbddko co
ZZaaXYYjZko ghi
XgabWeZZYko lay
ZZZZYZXmYko luu
XYZaYgZZeko mua
UXZYodXfTko phai
XgaaYZbbZkoi
jYaaYZZaYkopi
gXZZYeZZYkota
ZiZaXZaaYkowa*
WcYYgYZZckpi
lVZZYZbbYktx
iXaZYZaaYktx $
hWaZYabbYkwh
dhYfWZZbTky #
heZhVYaaQky $
TZYZYZYaqky .
afaaZZabWky gao
VYfXYZZakky roi
cVYeYZZagky truoc
hVYbfYZaXky tuc
ZVifYYcZVkê
aYbXXXXeikêu
aXZYZaZaikẹt
bgYZXcZaXkế
ZcYhXYdZXkết
YZZZZYZkYkệ
bZbdVabZckỳ
lYZZUYcZbl
gWaaZaabYl #
nVaaWZaaWl $
ZUdWmYdWZla
UcdXmZZaVla #
fYVSnaeYUla $
bXeZWfXZcla .
UVebXWfZila @asking
XYdagXZbZla @buying
WYnbXYYbYla @deleting
YXYZgZaacla @gifts and occasions
dXXZgXYYela @giving money
XYZYifZZYla @groceries
XYYZgeZZZla @receiving money
WWbfhbXXZla @times and dates
cZXakXYZala @wages and income
YZVbXaXcmla bao
ZagXYYcbZla cai
ZaaagYZZYla chi
WXbWjfZaXla cua
bbaahZYZXla do
fYbaYaaaXla e
WZifSXkZVla gi
YYYgjWZZWla hom
VZoZWZZbZla khoan
XYVjWZYbhla may
XYdafXZbZla mua
YZYadZZafla mung
YYfYgYaaXla ngay
XgabaYaaXla qua
ZaXXXalbXla sao
XZaahZaaXla thanh
ZYWZnXYZala thu
YYYZjbaaXla tien
cVYahZadXlabe*
XgaaZaaaYlabor
XgaaZaaaYlabor $
fbYeYZZZYlabour
fbYXfWYZclac
iWaacZaaXlac $
VbZYgYYaflac .
hWaaZZaaZlad $
gYZaYZaaYladder $
WfZaeZaaXladi*
WfZaeZaaXladies
jXaaYZabXlads
ciXZabZZVlady
adbbdXZdUlai
eZYVcdVXglai #
ZkWVjVXcWlai $
ZQefdaYkRlai .
XYeahYZaYlai @deleting
ceaaVYbbZlai @drinks
eZgaYZYYYlai @groceries
gYaaXZaaalai @meals and snacks
haZdYZZaWlai @places
WiXgYbXZYlai @receiving money
kWabYXZZZlai an
iWaaYZbZZlai ban
YZXjabZaWlai bao
hZahXXZXYlai bo
TYbbjZaaalai bun
YXaahYbaZlai ca
kVZaXZaaZlai chi
gZcYdXZZXlai cho
aahYaaXaXlai coi
VYaagaaaalai com
ZcZYgYZZalai con
ZaYaZZZhZlai da
iXaaXaaaZlai dien
gVYZfZZaYlai dong
WgWgYYgYWlai duoc
VYdZiYbZYlai giup
ViaZYaaaZlai gui
ZZjXdZYaXlai hom
WXeZgfYXYlai khoan
XZaajZYZZlai la
ZYYhaZdZYlai lo
lYbbUaaYWlai mai
ZgggVXWYXlai may
VnbZYZbaVlai minh
edYfZZYaVlai ngan
fVdYeYZZYlai ngay
YZbafaaaXlai nha
XWZYfkZYXlai roi
ViYXfYYZclai so
XXZWabZbllai suat
VhcYYZabZlai t
VdaafZaaZlai taxi
hVYZYahaXlai thang
hYZYYZfYXlai the
fXZZZfaZXlai tiem
PneWdaZZWlai tien
SqaYWacbVlai tiet
XfYZWdZZelai tra
VgaZeZaaYlai trai
hYZZWYhYZlai tu
iXWeZbXXblai vay
ZlZZXYaZYlai ve
jVXXZaeeVlai xe
bfXYTVicblam
YoYWYZXablam #
edYZWYYjVlam $
dVXcXXYYmlam .
VdXWXXpcZlam @asking
cYWeaZhZVlam @receiving money
WjaaZaXaYlam @work done for others
ZYYfaaeaXlam dc
YfbaZZZbYlam do
YZWeaaiZWlam duoc
XXWXZYnfYlam gi
ahaaZZZaXlam ho
jXYXWXggVlam lai
YfaaaaYaYlam lam
cfaaYYYaYlam mat
VlYbZaYaWlam ngoai
ZZaZZZZiYlam nua
WWZZgfXZclam on
hXaaYaaaYlam qua
gXZaZYdaZlam rang
hWZZXYYXjlam roi
YXXWYYoZdlam sao
ZaYYZakZYlam the
PkifWZWaXlam them
jVaaYcZZXlam toc
mUbaYYZbXlam vo
gaZZbWaZalamp $
XakRdgYValan
hcWWgUXYelan $
YVfVjdWXclan .
ZYfdWaXZdlan @asking
YYYaYhabalan @bills phone and internet
eYgaXYaaYlan @buying
bWdZYgZaYlan @car fuel and parts
WhhYYYYbWlan @gifts and occasions
RkeYVfYZalan @giving money
XWfYYZcaflan @receiving money
VgZaadaaXlan @refunds and paybacks
YYZbXiaaZlan bo
WifYYZZbWlan cho
ZajYZaYbWlan cuoi
fYXZYYiZZlan dau
aWgZWYZahlan di
YZhYYXYaflan do
ZheZYYZaWlan gui
XZZbXhaaalan kia
YZhaZZaaXlan mua
aZgYaZYbYlan nao
YYgXadaaZlan r
XWkXYeZaYlan roi
YYYbYhaaalan tien
TlcZWXabclan tra
iWdZZZZbWlan vay
ZZabXiZZZlan xoa
aiXWYYYYhland*
XjaYYaabXlanded
YgaZZaabYlanded $
gXaaYaabYlandlord $
WYZaYaZZklands
XYZaZaZZklands #
gXbbXZbbYlang #
haaaXZabWlang $
gXXYVYdXhlang*
cXZYWZdYjlanguage
XbaaXaXZjlanguage to
ahZYWZWcelanh
iaZYXZaZalanh #
iaWXXdZZclanh $
VgbaXabaZlanh cho
TlYeUYaZdlanh luong
WhaZZaaaYlanh tien
gaZWYdXYdlao
eXZagYaZYlao $
VcXXcfbXelap
UgaaXaaadlap may
geXWXeXYblapt*
gdXWYdXYclaptop
gYbaXabbXlaptop #
hdZZVXZYdlaptop $
jVaaXabbXlaptop cho
gXZacZZaYlase*
gXZacZZaYlaser
faZZaYaaYlashes
gXaaYZaaZlashes $
WVgcefZXWlast
TZhgUXXYilast #
WVlbTeYXdlast $
acabaiVVYlast .
YbYZfgYYYlast entry
ZZaYjYZaXlast friday
aZdfeVgZRlast month
geZZUaWZelast night
YXcWkjXVWlast one
aafXaZaaYlast pay
aafZYZZaZlast three
YYgYXYaaflast time
dVeeebbWSlast week
ZZiXZZaaYlast weekend
aYbXaUVmdlat
kVZaXbbaXlat #
WXdYXYYhflat .
ZaZaYYZkXlat nua
bcTbeYXaelate
bbXYeYYYflate .
VZZZYaabilate again
bWfVXXbhalate*
dXWWXacjZlater
dXWXXacialater .
jWZZaYaaYlatt*
iWZZbYaaXlatte
gYaaYZaaZlatte $
hdWWYfaValau
cgaaXYabWlau #
iYYYagYXYlau $
jWaaZYabXlau .
gXbaYaaaYlau ga
fZaaYdaZWlau nha
gaWZcaYYclaun*
faXZcbYZYlaundry
fVZafYaaYlaundry $
chYZXYaaXlaw
WgZaZaaaZlawns
XfaaZaaaZlawns $
gXdZYZaaYlawy*
hXdaXZaaYlawyer
bjdVXeZTZlay
cpXZZWZbSlay $
WfaaXgaYYlay .
dcfYXdXYWlay @asking
WiabXaaaYlay cong
ZZYZYgYYflay dau
QhcXcWfWelay lai
ZYYYYgZaelay tien
ahZbYYZbXlay ve
gYeXYZZaYlaya*
gYeYZZZaYlayaway
gXdZXZaaYlayo*
fYaaYaaaYlbs $
cYWeceZVale
affaWYcaUle #
gXYYfXdaWle $
ZZZgZabaXle @savings and investments
fYYdZZaaXle chua
WcaagZabXle tan
ZZZgZabaXle tiet
gXaaZZaaZlead $
cgZaYYaaXleag*
cfZaYZaaXleague
bcUXXUWqdleav*
acVZZWXqWleave
XYZZYXZpXleave it
ZZaZYYajYleave that
WhYYVXaXlleaves
VfZZWXaYjleaves #
VdZZYZaZgleaves $
lVaZYaaaYleaving
jWaZYaZaYleaving do
gXabZYabZled #
ahZZYZaaYlee
aeTkZXUXhleft
cgaZXZbaXleft $
VUXiXZXZpleft .
eZYfZZYbXleft @times and dates
acaYgZZaXleft a
YWZZZaabileft in
XlaZYZabVleft me
jXZZZabbWleft my
XhaZZZabZleft*
XhaaZZaaYleftover
gaZaYZaaYlega*
hXaaYZabZlegg*
gXZaZYabZleggings
gXaaZZabZlegi*
gXaaZZabZlegion
aXfZYcbaYlego $
hYZaZZaaZlema*
hYZaZZaaZlemak
gYaaZZaaZlemak .
ZfYYbXZZdlemo*
WhaadZaaWlemonade
dXZZYZZaglemons
VaTZgYdWklen
bVZYXeZbhlen #
UUYWlWZamlen $
WeYYXdgYblen .
aaYZZZYaglen @asking
WhbaZaabYlen ban
abaYZaWaglen duoc
XhZeXdZYVlen lai
kaWVWUZfflength 0
gcYYYWXZflength 1
XeZbcfbYTlength 4
gXaaYZabZlengths
XYXXXaimWlenh
YZaaZYYjYlenh .
aaYXZYfhXlenh @asking
gXaaZaabYlens #
fYaaZZaaYlens*
fYaaZZaaYlenses
fYaaZZaaYlenses $
igcYZbXYSlent
VlbZYXabZlent .
XfZaZZabalent him
hWaaaaabWlent my
gXaaaaaaYlent tom
dbcXYZXYfleo
iXaaYZaaXleo $
WfZaZYZZeleo @giving money
chWXbaYZblesson
iaZaWYbbXlesson $
YbgcdVaYYlessons
YcfTWZVidlet
YZYZdYZjYlet it
VbgUXcXeflet me
WaWXcWWhjlets
ZaZaYaYiYlets @correcting
XbZZYZaZjlets gooo
ZaZaYaYiYlets not
bbXXWbdZflett*
cYYYYcZZgletter
hWaZXaaZdleve*
hVaZXaaZdlevel
gVaZYaaZdlevel #
ZgaWZbZZZli
ZgaWacZZZli xi
egZZXYaaXlibr*
dgZZXYaaXlibrary
hWaZZZbbZlibrary $
hWabYZaaYlibrary fine
lVZdaYZaWlice*
kWZcZYZaWlicence
kXaaXZaaXlicence $
fYaaYaaaZlicence renewal
gXaaZaaaYlicense
XbhSbdbWblich
ZgZbZaZbXlich #
faYZXgZZXlich $
fXZaYaaZclich da
WWlVYbeZblich su
fVcffYYYVlidl
kWZZXZaaYlidl $
hXaaYaaaZlids $
ZfdZYYaaWlien quan
XXoZZYZaXliet
XXnaZYZaXliet ke
dgZaYZZbWlieu $
bbZZWYZZilife
jdYYXYYZblife*
jXXXbZYacligh*
hXXXbbYablight
fXaacZaaYlight @bills phone and internet
gYaaXaaaYlight @household things
gYaaXZaaYlight bulbs
iXaaZaaaXlightroom
dXXbabYWglike
XYZYfYaZglike $
UVYcVYfYplimi*
UUZcVYfYplimit
WXZZYZYZplimit $
XXbZYaZailimit of
ZfZZaYZYdlind*
edYYXYYZgline*
fXZZZZYadlinen
cbcXZaVbelinh
jTXXfYZYflinh $
WiaaYZbbXlinh cho
WjZaYZbaXlinh dua
XfaaaZbbYlinh gave
gXaaZaaaYlinh muon
YhaaZZaaXlinh vua
iYaaYZaaYlini*
iXZaYZaaYlining
eXYZYZgZblink
iYZaYZaaYlip
hdZZXYZZYlisa
faZaYZaaYlisa $
ZYhYYZZaelisb*
aYhYYYZadlisbon
YZrOTffXYlist
jjVXXYYaYlist $
WXiWYhfYVlist .
ZZhYaZZaZlist all
ZZiWYZdbXlist for
ZYkXZZYbZlist my
ZZfXZZfaYlist of
ZYiZaZYbZlist the
ZZgXaaZaZlist what
gcVdaVdXZlit
haZZgZYaUlit $
bcYgWYYYdlit .
geXbVXbZalitt*
hXaaZZbbYlitter $
egXcWXcZYlittle
hXZaZZZbZlittle ones
hWaaYaabZlittmann
WiWdVXXZjlive
WXZZaaaaklive at
XgZYYZaadlive toi
fcYYeYZZXlive*
ZgYYeZZZXlivery
YYiaaZZbYliệt
ebRjQdbbalo
daZfXZabVlo #
jcYfWXYYXlo $
UcXeYddYblo .
aXXlYbXZblo @asking
ZaaaXfeWZlo @correcting
WhYeZZYaYlo @times and dates
aaXlbYYYWlo @wishing and planning
YaaZZfXfYlo bam
ZaYdaYafXlo bao
ZbXjbZYYYlo chua
ZaZZXgeYYlo ghi
kbaZYWabVlo mua
dWZZZjZZXlo tay
bbXYecfYUloa
eWZagYaaXloa $
dfWWbaXWgload
hbZaYZaZXload*
UaYYWpjXUloai
aaXaYhaZaloai @deleting
TXbcXobYYloai bo
aaYaYhZZaloai khoan
feWYeZaZWloan
kVaaYZaaXloan $
hWaYaZabZloan .
XgaZZaabZloan came
WgZZZcabYloan from
XgacZaZaXloan in
iVabZZabYloan payment
gXaaZaaaZloan repayment
cZZZYZYaglobs*
geiWWZXYXloc
fdZZYZaaXloc $
YZhaZYaaZloc cac
eVZaYZbbdloc nuoc
aZhaYZZaZloc ra
gZZYYZeaYloca*
bfXYVcYZelock
mcYZXbZZVlock*
lWaaYZaaXlocker
iYaaYZaZYlocker $
iYZaYZaZZlocks
gYZaYZaaZlocks $
hWZaYcaaXlocksmith
YiYfXYaaWlodg*
ZfYfXYaaXlodger
YfYcYaaaYlodgers
iVeUVWebdlog
mbYbYYYZWlog $
YZeYZZYYhlog in
YaZZaYaXklog me
XYfYZedYXlog the
ZaZaZfaaYlogged the
fXZaYZZZdlogi*
hXaaYZbaZlogitech
ZgYZXYZadlogo
dhYdYYZZXlogs
WhZnSUZXdloi
egXWWXYZiloi $
agYgYYZaWloi .
ddagYYYaUloi @asking
XdYgaZabXloi @receiving money
YbYgaaZbWloi duoc
ZYZiaaZaYloi hay
YYXhZYgbWloi lo
XWdjZZbbWloi may
aZXiaaabWloi nhieu
XieZYYaaWloi ra
YdYdZdZUdlol
YXdXhcVfWlon
gaZacYZaVlon #
ccZZlXYWVlon $
XZdYhVZYdlon .
bYcZcYXYflon ban
eYaYYZagYlon cho
YZgeXYaZalon nhat
XZaafYYgXlon roi
WZaaheZZXlon so
fYaYfYZZYlon tien
gZYZYbbWclong
lWaZYYabWlong $
ZgZZbYaaYlong*
bVjZVXdaalook
YYiZZZaaZlook @repairs and services
cXfaYadaVlook at
YYiZZZaaZlook up
baVfebWcYlook*
aaXhaaXdXlooking
aaYfZaYdXlooking .
fXaaZcaaYlooks .
feZYZXWcblop
ZfYWaZZYglop #
jcaZWYaaWlop $
beYYXXXhalop .
YZZgZaZaZlop @asking
iVaaYabaXlop cap
jXaaYabZWlop sau
mVaaVZbaWlop xe
WXYcXnaaXlose
XYZZYlabXlose the
gcUXUZdYglost
bWXWZZabllost #
kRYaYbbbblost $
edZYXYgZWlost .
bgZZXcabVlost the
gaXYVfYYdlot
hWaaZZaaYlot #
fgXYYYZaZlottery
XgZaaaabYlottery win
iXZaZZaaYloun*
gXaaZZaaZlounge
WaYYXYYdnlove
XYaZYaaajlove to
beXYXYZYhlove*
beXXYZYYhlovely
YYZZfZZZflower
XbZXXkgYWloại
gaZZYZbbXlu
YjVeXbZXalua
XfaaZaabYlua #
egZdXXZaVlua $
XgaaZaabXlua @giving money
gXZeYZabWluan
jVZaYeZZXluat
bYZXdadVeluc
gZWWUeXZkluc #
lWZaYYabYluc $
ZaYYaZgbZluc duoc
VXYYmZZbcluc nay
fYaaZZaaZlugg*
gYaaZZaaYluggage
ZXYZjYabYlui
gYbYYZabZluis
XjZYYeaYXlun
faaUcdaYYlunch
lWXZccYZUlunch $
cZaUYfYZelunch .
YgaZYZbbYlunch and
gXZaYZabZlunch for
iWZaXabbZlunch on
WXabjZaaYlunch to
iWZaYaabYlunch with
edcXVWXfclung
hWZZYfZaXluoc
kbYZbcZYUluoi
YjZZYZZaYluom
YhaZZaZaXluom duoc
YbVTZgZefluon
gbaZYZabWluon #
gZaaeWaaVluon $
WfWVWeXciluon .
TiZYfXXYgluong $
UcXiYXXYkluong .
VibaXabbYluong bao
hVYYeYabYluong be
gVcYXXaafluong cho
hbaaXZaaWluong co
XgaZXeaaYluong cty
YpZYSZacXluong cua
WhacYZabXluong cung
jZaaVYaaZluong giup
UgXdeXdZWluong huu
qTaZWZZbXluong kho
WVaYVbbbmluong len
iVZdYZabYluong nhan
XhaaYaaaYluong part
UfYZgZabXluong t
decSdbXZYluong thang
UfaZeaaaZluong thu
WgaZdYaaYluong thuc
VkZZYaabXluong tuan
ahcdaWZZTluong ve
ZYZgZbaaYluong voi
jVYZXdeaWluot
hXaaYZbbXluot $
jXaZYZaaYlut
hXaaYZaaZlut $
ZZdUTTcraluu
YaXZYYXpXluu .
ZaZaZYagZluu @feelings and greetings
ZaeYZXYgYluu cai
aaaaZYagYluu nha
iXZaZZaaYluye*
hXZaZZaaYluyen
XbXXZcXdgluôn
gXaaXcaaZluật
fYaaZZaaZluộc
hdYZUYZably $
fWXYabZYfly @drinks
XhaaYZbbXly ban
iSYZRcbajly ca
YWZZdYaafly qua
cdcYacZZVly tra
YgaaYaaaYlyft
bWaXjWcXalà
aeZaVXfbalàm
dbaZVeYZblá
YXYZXYZkelát
cgVfXXYYdlãi
TjZbWZaadlãnh
cWZZZaabglê
abWZdXbXglên
fXaaZZaaYlót
XeaYYYaaflô
YZYagZbbZlùi
accZVZbZdlý
ZZcXWVblclưu
ZfXZaZaYclương
gZaaYYaaYlưới
fXaaYbaZZlưỡi
ZfZZZaZaZlượm
XYbZZaabglượng
gXZZZccaXlượt
bbcZdXacUlại
agbXZabWZlấy
cXlUUgbYWlần
agZZcYabWlầu
UWYajdZZclận
bXYXZYdYilắm
gbYbYaZaXlặn
ZXbYZfaablẹ
cbXhXYYaalệ
ZZYYZafgXlệnh
YbeVbbbXclịch
hWfZWYZbZlọc
ZeYiaYYYXlố
jVcaaYaaWlốp
hXaaZZabYlồng
gZWgXXdYZlỗ
bbbXYYYZjlỗi
XYYXheWdalộn
dadbUWadblớn
beaaVYXcdlớp
XfWjYYcaXlời
fXZYYdddUlỡ
iaXVUVdaim
fXZXXYYYlm #
pSaaWZZeVm $
UhZYWZYefm .
gWaaWaaacma #
fbXVgZXbZma $
YZeXkgXWUma .
XYbYYaaZjma @wishing and planning
XYaZaaaagma cao
WhZZWYaaema cho
XXbXXeYZkma chua
XYYZhcYZama co
cYZYYZZaima con
VXaaeXabgma doi
YYYZhiZYWma ghi
VlabXaaaVma gui
YXcgXYYaema het
aabafZZYYma la
cVaZYZZZima minh
XYYaYabajma mua
WeYXYZjYbma no
ZZYciaXaXma sao
XYZZUYZkfma thoi
ZZfZZYZeXma toi
YYYfZXZfcma tui
cfaZYaZaXma van
cbWZaVdXimac
fcZaXYaaXmac #
XYZbXZaZjmac qua
haaaYZaZXmacb*
haaaYZaaXmacbook
gaaaYZaZYmacbook $
ZUZahZZZdmach
dfWbUeYXcmach*
edWcUeYWdmachine
gdYYZdZZVmachine $
gXaZZaaaZmachine @repairs and services
XfaaZZbbZmachine at
fXaaZaaaZmachine service
aYZaaaYagmad
RlYcdZXZZmade
TnWWeZZcYmade $
hZZYZbYZamaga*
hZYZYbYZbmagazine
ZWaaaZaagmagi*
jWZZdYZZXmagn*
aZTUTZXjqmai
hUYZYZaZfmai #
ffZZXZaaWmai $
XZYYYZZjemai .
YUZZaaaajmai em
YaZaYZYjYmai ghi
YVaaZaaahmai me
UWZaZZbbkmai minh
fXZaZaaabmai mua
nXbbUaaYWmai nha
SVabXabbmmai phai
ZYYYaZYZlmai thi
TeZZZZaagmai tra
gWZZcaaaXmaid
jVabXZabZmaids salary
XhaaZZabYmailed
fWZaXYYZimain
PYXgpUdXcmake
ZYYXXagaemake a
bZWgabZbZmake from
WWebkXbYYmake it
YYZZlYZaXmake that
UZXZkWcYfmake the
cYVcdbXXfmake*
VUXfgYYZhmakes
WVZWgZbaimakes $
cUYZefaaXmakeup $
gYZZZZaaYmakeup .
fYaZXaabZmakeup was
hWXgXZYaamaki*
YZYiYZYacmaking
hdcaUdXYVmam
gdZZXZZbXmam $
gXZaZaabYmama $
hYZZYaabYmama*
gbYYeZUWfman
hVZZWYaagman $
fXZdaZaaWman @receiving money
fXaaaZaaYman came
gbYXUcXZhman hinh
cWZZcYZZgmana*
ZYZaZaZahmanager
hWaaZabbYmang #
eaXXhXaaZmang $
YfaZZZaaYmanh
dXZZXZZagmani*
gYaaYaabXmanicure
fYYYXchZXmanu*
caYZYZhZXmanual
VWYfhXYYgmany
abWgaaZaYmany coffees
gcaZYZaaWmap
iXaaYaaaXmap of
fZaaYYaaZmarathon entry
YcecacVVbmarc*
XbfdacVVbmarch
hXZZYabbZmarch #
WhYYXYabgmarch $
UZidcbWXbmarch .
hWYbYZZacmarg*
gXYcYaabZmargin
agXbUbXYgmari*
agXcVXYYgmaria
ZhYbXZZZdmaria .
WhaaaaaaXmaria @giving money
dbYYhXcZWmark
YYZahZZbZmark the
dffbTWXYdmark*
cgddVXYYYmarket
fZZZZZbbZmarket $
ahdXZZaaVmarket .
hVYZYYaaemarketplace
hWZaZabbXmarketplace $
WgaaaaabXmarking
bXYYYZZakmarr*
VYYYaaZakmarried
VYYYaaZakmarried for
gXaaYaaaYmars*
gYaaYaaaZmasc*
fYaaYaaaZmascara
gYaaYZaaYmask*
gWbYZeYZZmassage
gWZaXeaaYmassage $
gdZaXYaaXmassage .
iZaaXZabXmast*
fZaaXZabYmasterclass
hZZYZVcWemat
oWZZbZYaUmat $
VdgXaXWYimat .
fdYYXbabWmat bang
YYYhaaabYmat bao
bfZZZYabXmat chuoc
YYaZYaabhmat dien
WXZaXYgYkmat khau
VfaZhZZaWmat ong
iWZbWZhZWmat phi
beXYYZgbWmat tien
lWaaYZaaWmat toi
agWbYWYZematc*
bfWcZXZZdmatch
gXceXZZZXmaterials
XgZaZabaYmaternity
XgZaZabaYmaternity pay
hXaaXZaaYmati*
gXaaYZaaZmatinee
gXaaYaaaYmats
hWaaYZaaZmattress $
XgZaZaaaZmatu*
XgZaZaaaZmatured
hcWZSebXcmau
iVadWZabXmau #
nVaaYYabWmau $
dXdYYYZafmau .
bcYYXYZZhmax
bWZYYZabhmax $
aZhhUZZWZmay
XlYZYZbbXmay #
jXVkVXeZUmay $
WTZjbcYXfmay .
WlYYYYZabmay anh
fZaVfXYYdmay bay
cfZZXZabYmay bom
gVeeZYZaVmay bua
dYgYWgbXUmay cai
bgYZYZabYmay cay
WgXaXZZbdmay chi
VhYYZdZabmay cho
aaZfaaaaXmay chuc
VicYYaYZcmay con
jWcfXXYZXmay cu
ZYhXZbZbYmay cuoc
VXcjYXYaemay dong
ZYhaaZZaXmay dot
YfYcZaeaVmay duoc
iXdYUcYZcmay giat
ZZWXaaZYnmay gio
gWXZdcYaZmay hut
lWZaXZbbXmay in
YYpTZfZYUmay khoan
WWsUaZZcWmay lan
YahXZaabXmay mon
YcXXZZiZamay nay
YZgWZaYbemay ngay
cYbYYZgbWmay nguoi
feYXYZabWmay ong
XYXjZaabXmay phan
ZYVkaZabXmay roi
gXaaYaaaYmay say
WWahYYXaimay tien
gbXXXXbZfmay tinh
XZWkaabbWmay tram
XXWkZaZbcmay trieu
afYYXYZafmbb
XiYZhYZYWmc
dXYXYZZaime #
elWUXWYafme $
bXWhZZdYbme .
XYXYZZgZhme ?
WVZdaYgbcme @asking
fVYYceYYcme @correcting
YYabZcaYfme @deleting
bdWfVgYZYme @family
adXXXdgYZme @feelings and greetings
WjVWbcXYfme @giving money
gYacXcZZXme @groceries
XgYYWcZZfme @repairs and services
adedYVVXfme @times and dates
TdXiYXWZime a
ZYjbYYYbYme all
XZYdYYjaYme an
jXYcXYcaWme and
VXYfdYYZgme at
cdcaUaaaYme back
gZaaYaZbWme ban
YXagZaZadme bao
YZZYZZbagme before
RsZaYZabUme cho
VhaaaaabWme chong
VmZbWZbbWme chuyen
jUYeVYabame con
ebYZXYZZgme di
WiZaZaaaYme dua
aZgYaZYbYme everything
TjeXWXabdme for
TlfYXYYZbme gui
ZaVbaZjaXme how
ZZZXZaabhme if
WXZaheZaYme la
gXZbZeZYXme lo
ZZZZZaaagme luck
YadiYZZaVme money
iWZbZYbbXme mua
VfhXYdYZWme my
iVaXYZZZeme no
YYZahZaaZme not
ZZZaZgaZYme off
XXebYYZZgme on
bbbZXVWffme out
ZahaaZZZYme see
aZWgaaZbZme since
YYXYaabZime spend
iVaaZZabYme split
TZbebbYcame the
ZWgdaaYbVme this
aZYcXXaZhme to
SdXZfaYZgme tra
XgYYWcZZgme up
jWZaZZabXme vay
YgaaYZaaYme w
YZgbaZbaWme what
eTXdecYYameal
gXaZXcaaYmeal deal
gXaaZabaXmeal*
gXaaZabaYmeals
fYVWVchbbmean
ZZXXYZiZemean .
TWYYoYehUmean*
TWZZoYYgVmeant
UXaapaZYWmeant $
XZbbgaZZZmeant to
jZXcadZYTmeat
hUZZcdZZXmeat $
hZZcXZaaXmeat .
iXaaXZbbYmech*
gXaaYZbbZmechanic
faVccbXXbmedi*
hTYXdcZZdmedicine
iWYZXbaabmedicine $
fYaaYaaaYmedicine for
gXaaZaaaYmeds $
dVYYXYZZnmeet*
gWYYXYZZkmeeting
XXZZZZZZmmeeting at
bZYdYYZZgmei
gYaaaaaaWmeij*
gXaaaaaaXmeiji
nXaZUaaZYmem
lYaaTaaZZmem $
hXaaXcaaXmembership
gYaZZZabYmembership $
ebXfeXYZVmen
fXaaZaaaZmen vi
bbYYYYgYbmenu
cZYcYbWWhmeo
gXaaYabbXmeo #
eTeWWXZammeo .
afaZZaZbXmeo con
deYYXYYYhmerc*
XgaZZabbYmerch
gWXXXfYZemess
ccXYXcfbXmess*
fZVWVYWbpmet
jWabYabZWmet $
XZZZZaaZjmet qua
hXZaYaaaYmeter $
lVZZZZZZbmetr*
jWZZZaaaXmetro
hYaZYZaaZmetro pass
dcYYahYYWmi $
fdaZZWabWmi .
iXbbWYbbZmi cay
eVZYYZbbhmi goi
iXbaXZaaYmi khong
gXZZeZaaWmi ly
UdaZgYaaYmi sang
jXaaYZaaXmia $
YZaZZaaafmia @asking
YZaZZaaagmia has
gWceXaaaWmich*
iWZZXYZYfmicr*
gaZZYZaaYmid
dYYYYYaagmidnight .
jWXYXYZbfmien
gXaaZaabXmien $
gXaaZaabXmieng dan
VfaaaaZacmieng dat
VYYaXXZflmigh*
VYYaXXZflmight
VZZaYYaakmight buy
aZZaZYaZfmight get
bXZgYZZacmile
XgXXVYgYemile*
VjYYYZhZXmileage
XgaaZaaaYmileage claim
WdZZZaYagmiles .
WhaaZaaaYmilestone
WhZaZaaaYmilestone #
jTYYafZaYmilk $
hYaaXabaYmilk tea
bXZZZYZcgmilk*
hXaaaZaaYmilker
gXaaYaaaXminc*
gYaaZaaaYmince
fYaaZaaaYmince $
WWbYXbWncmind
XYdYYcXkWmind .
kYWXWhWeWmine
jWaaYYabXmine $
gYZZYdZaYmine @asking
XbaeXZZYgminh
bUZYZZYanminh #
YiWSaXZYmminh $
OhbfVhZZaminh .
bWcjaYcbRminh @asking
jTjVaXdaUminh @buying
SVXldVWeiminh @correcting
cZYaYgaZYminh @deleting
hdacdYXYRminh @giving money
fZcedWZaSminh @groceries
VYbjbYWZeminh @loans and debts
lWbYXYacXminh @meals and snacks
TYbWfcYZhminh @receiving money
gVZaZfaYZminh @refunds and paybacks
ViaYZaabaminh @selling and takings
aXWWdaZakminh @weather and sport results
aXZVYbgZgminh @wishing and planning
kWaXXXacbminh an
SkZYZZabbminh ban
eYalZZZZQminh bao
aZZYZZjYYminh cach
gTeXhYbaTminh chi
XjZZZZbbXminh cho
VbYWUaZbqminh con
XeXgZZaaXminh da
YcXhaaYbXminh du
hWZZYYZbdminh gui
aaZYeYgYXminh khong
UmaZbXYZaminh la
kUiXXYabWminh mua
WaeYgZZbWminh nhan
WYfYcXdeWminh nhap
RUYqWZYXkminh no
WfaYgZYbYminh phat
UWaaZZbbkminh se
XXZYYZablminh so
VbWYcaaaiminh thang
ZfZZYZbbYminh tien
jXceYWZaUminh tieu
YbXWddYXgminh tra
qUbYYWbbWminh va
aadjZbWaSminh vay
ZYdXfYgYXminh voi
iXZaZcabUminh vua
aZbgaZXaYminh xem
ZZXZYjZZZminh xoa
fgZZWZaaWmini
ZYUieVXXjminu*
aYUkgVXYdminus
ZbZYYYZajminus #
aZXfaaaaYminus @giving money
bbYXWZZZkminutes
bcYYXZZZhminutes .
XYZYZZbbhminutes for
XaaafZaaZmisr*
bgYYXYYYfmiss
caeWfYXXamiss*
dWYZhYZYcmissed
YdfXYYZabmissing
gXaaYaaaYmix
gVaZWZZafml
kXbaWbaaWml $
ebXYUYfZemm
hbaaWaabVmm $
fbjWUUbVemo
ciZZYYZaXmo $
fVXcYYdYdmo .
aXlXYYXZbmo @asking
ZZgZaZabYmo @school and books
eXgYaaYbWmo coi
afYZYZZbdmo cua
ZagaYYZaZmo lai
YZkYZZabXmo so
jcZZWYaaYmoc
gXaaYabaYmoc $
gVZZaaaabmoc chau
YZZZZZYZjmode
ZZZZZZYZjmode .
gXZaeZZaYmodu*
gXZaeZZaYmodule
fUXXdZZagmoi #
tZaZUZZZRmoi $
jZadWZZaUmoi @family
ViXYeXdaZmoi @giving money
YaaagYbbXmoi @groceries
VcgYfdXaUmoi @receiving money
aaYcXYXahmoi @times and dates
iVbaZabbWmoi ba
UoaaWabbUmoi chuyen
bhZaZYZZYmoi co
eeZacZYaUmoi dua
SVbcsaZYWmoi dung
WhaaZZbbXmoi lanh
gbYaWXZfZmoi mua
bVVkWXcZfmoi ngay
deaYUYcbamoi nguoi
XXkYXdYbYmoi nhat
XYZakYaaYmoi phai
aVWaVYbapmoi thang
cgZYWXXaemoi vo
decYUZXYfmom
dXZYYZaagmom $
XgYaYZZZfmom .
WhZaZaaaXmom gave
WiaaZaaaXmom sent
UjYYVfZYgmomo
jWacYZaaXmoms
cadTdVeXdmon
ccYZXZZafmon .
hVabYZaaZmon bai
aaZZZafaXmon mot
ZagXZaabXmon mua
YYZZZaaahmonday #
XZYYbdZYimondays
YaZZZZZZimondays .
YecgZaWYYmoney
cqXWVYbaVmoney $
XSckWbVddmoney .
ZWcbjYYWcmoney @asking
ZdZYXfcYYmoney @refunds and paybacks
YbXhZZaaZmoney @times and dates
lVYYXaabYmoney for
UkhXXYaaYmoney from
aZfeaZWaXmoney go
XcXXhbXYemoney is
ZYYhaaaaZmoney this
gXZZZadaYmoney to
ZZXYjZabZmoney was
icZZXYYZamong
WfabZaaaYmong #
hXaaYaaaXmonitor $
gXZZYeZaYmons*
fXZZYeZaYmonster
cbagWYbWamont*
cbafVYbXbmonth
ciXXXYfaWmonth $
cYceVXcXcmonth .
cYXfaaZbZmonth i
aaXhbaYZYmonth looking
dgUhVacYWmonthly
fXZZZdaaYmonthly .
WkZYXaabZmonthly income
XgZYaabbYmonthly pay
YZYjaaYZYmonthly summary
fXYZYdbaZmoor*
YQZidYYaimore
cVgacWWdbmore .
YXXYZaablmore @times and dates
aYZYZaabfmore @work done for others
ZXYWZaabjmore days
ZaXfaaabYmore on
VXUiaYeZemore than
dgaVUcWWimorn*
efXVUdXXhmorning
XiZaaZabVmorning $
faZWWcXXhmorning .
gYYZZabbXmorning i
hUcecXXXbmort*
hTcecXXYamortgage
kXaZYZbaXmortgage $
dXZZYZaZgmosq*
hYZaYaaaYmosque
YZTmaZYabmost
aaXhaaXbYmost .
aaXfaaYaYmost on
XYTZdaeahmot
iVaZdYZaWmot $
hWYYXhaaXmot .
ZYZYXZZdimot @health and units
dWXeVYcafmot @times and dates
ZWaaXgZaemot cai
YYZYZaZajmot co
XXaYYZabkmot ky
gbXZeWeYTmot lan
WXbZWaabjmot lit
XXbaYaabgmot luong
fYabZaZbXmot nam
YcYgWYXbemot ngay
cSYgXZYbimot thang
ZgaZWZZZemot to
bgaaYZaZXmoul*
hXZcYZaaXmoun*
gXZcZZaaYmountain
iYZaYZaaYmous*
gYaaZZaaYmouse
WfVYpVaXZmove
ZZZZiYaZZmove it
ZZaahZZZYmove that
dXYZkYYaXmove the
cXYaabXXimove*
dVZZbbXYhmoved
hYaZYaaaXmoved $
VXccaYZZhmoved to
faaYbXZYcmovi*
gWaacZaaXmovie $
XgaaZaaaYmowed
gWaZYcaaYmower
gXaaYaaaZmower $
ZjXYWdYYcmr
VjbWdZWWfmrs
acYbdaVXfmu
fXfXZXWXgmua
bXWZhVYZhmua #
UZbYcXZZlmua .
dVaZXYZbimua an
eheYWWXZZmua ao
hUaaXZaadmua banh
iWaZZYbbXmua bao
dXYaXYabfmua bi
dXbZYXZZimua bim
jWZbYYabXmua bo
gYaaYYZbbmua bot
bYbbXXaZgmua bun
gVZZYXabemua ca
ZdhYUVXZhmua cai
eXgXZaabWmua cam
iWabZaabXmua cap
gXabZaaaXmua cay
YYaaZaaagmua chan
gTbWdbZZcmua cho
bWaZhZZbXmua chung
gVeZYaZaYmua co
iXZaZZbaYmua coc
hTYaWZabgmua con
ZYYgbbabXmua cuoi
cYZYZZaZgmua da
kWZaaaaaVmua dat
bXYZYgZacmua dau
ZgabZaaaXmua dep
bYYaYaYagmua di
WaZaZZZahmua dien
iWjYWWYZZmua do
gYZaZZabYmua doi
cWdgYZZbWmua dong
gXaaZaabXmua ga
fWZaYYaZemua gao
WZpXYZYbWmua gi
ZheaYYZbWmua gium
bbYZXcYZfmua goi
bfYaXbabXmua ho
hUXZXgbbZmua hoa
XZdafZaaXmua hom
iWabZaabUmua iphone
aYYaYcYaimua kham
aaYZZaYagmua khong
fiYaWZabUmua lai
YYaaaZaafmua laptop
WXaaZeZZgmua lau
WgZZYaaabmua ma
ViZfYaZbVmua nay
ZaiYZaYaXmua nhung
cWZbWYaZimua noi
fYaaYhZVXmua nua
dVcYfeVYZmua o
aXabYYabgmua phi
aYabYYaagmua pho
fcYZXXaZdmua qua
hVYaYZbbbmua rau
bWZaYYabhmua rua
mWaaWZbbUmua sale
VXiYbZaZemua sam
aXZbXZabhmua sieu
hWaaZZabXmua sim
feYaVYYXgmua sua
lVZaYZbbVmua tang
aXZaZYYahmua the
jXZaZXbaXmua tien
XYYZZaaaimua to
aXZbXXbajmua tra
gVZaYYaafmua trai
YWfXcZZadmua tu
fWabYaaaamua tui
fVeZcdZZVmua vang
dWWYWdZahmua ve
iXYZYbaaZmua xang
YfYcWYZZfmua xe
bVZaYYabimua xoi
VWZakXcXemuc
jWaaWZabYmuc #
ZYYXdYXZlmuc $
bWWfeXfVcmuc .
YZZajYaZYmuc @giving money
YZZYgeZaWmuc @meals and snacks
YaaZhaYaZmuc @savings and investments
XaZZhaabZmuc an
WYaZYYacjmuc ca
XYeYfYfYXmuc cho
XZfZgYZYYmuc choi
YYgYgZZaYmuc giao
YZZZhaZbZmuc huong
XgbaXbabXmuc kho
jWaaXZbbYmuc may
aYXfXagaXmuc nao
aaZagZZZZmuc thiet
VYZZYaZbkmuc tieu
ZUVoZaTafmuch
cZWdYZXZgmuch .
aXWhaaZbZmuch came
YYSocbXcXmuch did
abZlbaVbTmuch do
ZZafaaWbbmuch does
YbYYWbXbkmuch for
aZYhaaYbYmuch has
XZUfbbXbemuch have
ZZWkaaZbVmuch i
YZYbWaZajmuch is
baYfaaYbYmuch money
baXgZaYaamuch on
ZaYgaaZaYmuch went
fWXWfXXYjmui
iWZaXZaabmui #
bdZXabbVemum
ZiWYZXXYgmum .
cYZaZfaZYmum paid
WgaaZaaaXmum sent
gaZZXdaZXmums
dfXYcVgXXmun
WhaaYZabZmun cua
WdcbebZZUmung $
haXdeXZaSmung cuoi
hVaaZYbbZmung dam
YYaZZaaahmung nam
hVaaYcaaYmung nha
XjaaXYbaYmung qua
ebZaXfaYWmung tan
YkaaXZabVmung tuoi
fXYYeWYZfmuoi
dVaagZaaXmuoi $
dfZWYYdZamuon
bfZbYZabWmuon #
rUXXcYYeUmuon $
XgZYbdYZYmuon .
ViaaaaZaXmuon ban
XZaYaaXbimuon de
ZZXbaZiZXmuon ghi
bgaZZaYaVmuon me
QVabYZabqmuon mua
XfgYZZYbYmuon tien
faaZYaabXmuon xe
YabXaaibXmuon xem
YYZaZaZahmuon xiu
gZZZXeZZXmuon*
faZZXeZZXmuong
faXaZdYYamuse*
gXXYdXYYimusi*
gWXYdXYYimusic
YZaZYZZZimusic .
YYYYcXfaemust
jWaaZaaaYmut
SVcZXYgckmuốn
ahXcWbYYbmy $
hYZZdZYaXmy .
UbagXdcXbmy @asking
XgYZXYZahmy @clothes and shoes
YYZZhcZYbmy @correcting
XZgXZZiYXmy @deleting
XdhXYYYadmy @drinks
caWZUcbedmy @friends and flatmates
UiZZYbaabmy @games music and films
UhZXacYZfmy @gifts and occasions
aedhWcbXSmy @giving money
ZXZZYaaajmy @health and units
ZcZZXYZZimy @household things
VVaedWcXhmy @insurance taxes and fees
iWYeaZYaXmy @loans and debts
ZcdbVbXXfmy @people and firms that pay
cXXXaYeZgmy @people one pays
bXhcVbaVdmy @refunds and paybacks
fcccZXYYZmy @savings and investments
ZafdUcYbZmy @times and dates
WgaaZaabZmy @tools and materials
XidYVXZadmy @transport
UhdaaeaXWmy @wages and income
XhXcXYYaemy @work done for others
eedXXWXXfmy account
XaYYaacbgmy accountant
gWZaYaeaYmy assistant
ZaYfaaZbYmy average
ccYZYYZYhmy back
XXYZiZafXmy bad
aZYgbaYaYmy balance
YYXhaaYadmy best
ThbXcXaZdmy birthday
bcVcWcYYfmy boss
XZYZYbZbhmy calendar
gXZZYZZadmy car
YiaaXZabXmy cut
cbXYYbZZfmy dad
UjaaZaaaYmy deposit
ZaYYYacafmy email
ZaaaYaYZgmy english
ZZbYaYhZYmy entries
aWaaZZaahmy essay
XXZaaaaahmy exam
XYhdZacZWmy expenses
YYZZaaaahmy feet
YZZZZaaahmy flat
iaZaXYacWmy half
WgaaaaaaXmy hand
XfYZZYdYcmy hands
ZgaZaZabXmy laptop
bWiUWeYeamy last
fZXdZZaaYmy little
hXaYaZabZmy loan
YaZaZZZjYmy mind
WcdeXcVXemy money
XfXdaZdZXmy month
aaYYXYfZfmy mum
YZZaWZcYimy name
ViZdYYZZamy old
kYYcZXZaXmy own
kVZZbYaaXmy part
ZaZaYZZYimy password
chUdYYabWmy pay
fYZcdcXXWmy pham
YZaaYaZZgmy pin
jWZZZaabWmy room
OiVachbZamy salary
ZhXeUZZZbmy savings
haaZYaabWmy share
RkZZZaaadmy shift
beaYVbWcemy sister
WfaaZZaaZmy spare
YXZiZdbZXmy spending
ZWdfYYYZdmy tax
afZaYZbbXmy ticket
ZWfXYbcZcmy tips
WgYaXYaagmy train
ZagaaZZZYmy transactions
dhZYYZaaWmy turn
YmZZZaZaUmy wage
cVZZYZZaimy wallet
YYXgaZZadmy week
adWXXceXfmy wife
dYaZZfaZYmyki
gXXaVbZebmyse*
gXXaVcZebmyself
fYaaZZaaZmyself to
aUaXecabdmà
hWaaZabaXmài
ffaZTZZYbmái
bVZZeYZZgmã
fbYZbcZYYmì
fYaaYaaaYmía
fWaaZZaaZmóc
YZZaaZZbfmù
baWhXYYabmùa
gXaZcZZaXmăng
aeWYZaZYgmưa
fbYcWbYaZmướn
gdYXcbZYVmượn
YgZbWZdcWmạ
lScbYXcZYmất
TUghWaZZgmấy
WcYYcYcWhmật
ZYYbZZZagmắc
fVYYcXYahmắt
cgaYVYYbbmặt
jYaZVaaaZmềm
WYYZZZZdjmệt
XWZaeZaafmốt
caWdUXaahmỗi
gWaaYaabamộc
ZZUZbacafmột
aXiZWXbZdmở
hYZaYZbaYmỡ
SWcbkZcWemục
fYZbdXZZamụn
VhbbaaZaWmủ
XWZfWZeZgmức
kdaXbWYYYn
iaZaXaaaXn #
gYabYZaaYn @drinks
fXaaYZaaan @groceries
hWaaYZbbYn @meals and snacks
jWaaXZaaYn a
jXZYeZaZVna $
fXZaZcaaZnach*
XYYdcXYlWnah
ZaYeXZYhYnah .
aaaaYZagZnah dont
gaYfWZZaWnail
gbXYfYaaWnail*
gbXXfYZaWnails
hXaaXZbbYnails $
aachUWYWinam
cbUeVWXWonam #
lhYWXYZZUnam $
hVaaaabbWnam @buying
ZcbcUcYYcnam @giving money
egYYYZZaXnam @loans and debts
hVdXYZaabnam @wishing and planning
cgZYZZbbWnam cho
ZXaYaaabhnam co
aYYfZaaaZnam cong
aYXgaZabZnam hoc
WdZYYZZZinam moi
hVaaZaaaZnam muon
VWglYXXaanam nay
VZfgaZZaYnam ngoai
WaXdaaZagnam ni
WXYXaYbbmnam roi
XYebYaYZfnam toi
VjbeXXZaZnam tra
iWZaZaabXnam vay
iVZcYaabWnam vien
dWXXZbaXkname
XZXYfcYYgname .
XfaaYabbYnan gave
XfaaZaaaYnan slipped
XgeZZZYaXnana
ecWYUacXinang
YUZZYYfZjnang #
ieaZYYaaTnang $
gYaaXaaaZnanh
gYaaXaaaZnanh $
jXabXYabXnann*
jXabYYabXnanny
kUabYYabYnanny salary
SOmhTXkYenao
UUddXVmXgnao .
aZhYaZZaYnao ay
ZahXbaZaXnao chua
YYgYXYWfdnao co
ZYXgYYeZcnao cung
ZZZYYalZXnao de
YbhYaZZaYnao di
ZZiXaZabXnao dong
aahYYeXYYnao ghi
ZZdgYZWYdnao minh
bbfZaaXaYnao ten
bZgYaaYaYnao thang
ZYgXYYhaWnao the
XYaeZZYagnao tra
YYkYZZYaYnao tren
YZgWYZhaXnao vay
aaXgaaZaYnao xai
nVdeTbYWXnap
nVaaYaaaVnap #
kWaaYZaaYnap $
dUYfXdYYenap game
fXaaaZaaYnap lien
iXZaZYabYnap the
gXbaYaaaYnap them
gYaaYZaaYnappies $
jXZZXZaaYnasi
hYZaYZaaZnasi lemak
afaaXaaaXnat
akabXWVYenau
VheZXYaaZnau @meals and snacks
WhYeXZaaYnau co
ZZZZbYZgYnaw
UkUXbYYZknay #
jlSQZYbabnay $
YWihXeTYZnay .
ZZYcYVdcenay @asking
YaaYZZbZgnay @family
acfdWXcZUnay @giving money
ZYhWYfcZWnay @groceries
eYZfXaZaXnay @meals and snacks
XYWaYYeainay @times and dates
XgXeZZaaXnay @wages and income
YXaYaaZahnay @weather and sport results
XXXaYYfajnay @wishing and planning
ZgYaaZZbYnay @work done for others
ZaUcaaaaenay am
kdXfTXZZYnay an
TgeeXYWYdnay ban
ZZWbZZYahnay bao
ZhYfXYbbVnay ca
YZZZZaZZjnay chac
TcWgXZbagnay chay
UTbdeXXaknay chi
WhZaZaabYnay chia
WYhVfXYaenay chua
WWhibXcWXnay co
ZZWiZaYabnay con
XYZiZaabZnay cong
XeZgZaZaWnay dc
cWbdYWZgZnay di
YZYaaZabgnay dong
WXhWefeXVnay ghi
ZZdYYeXgXnay gio
YZbdZYZfYnay giup
YZXjaZbaXnay het
gXZZaabbYnay hoa
TXZYabbalnay hop
eaXWYYcYhnay khong
WjXfZbZbTnay kiem
hcdccVXZSnay la
WaWfZecYbnay lam
YXXkaaabWnay loi
YYWdZYgbbnay may
jZddXYZaSnay minh
VeXbhZabVnay moi
XfYeYeYbVnay nhan
baXgZhXWYnay nhap
gYWbZZZadnay nhieu
ZYZYhZfZWnay noi
ZYaZZaaagnay nong
fYZZaZbbYnay nuoc
hXYYdYbbXnay qua
ZYZcZXcZgnay ra
YYXYeZYahnay sang
ZZVhaaYbZnay so
hXZYaZbbYnay sua
XXZffabbWnay tang
aZgcabVbXnay the
TfWceYYaenay thu
hWYZeZaaYnay thuoc
VgYeZaabXnay tien
fXgfWZabQnay tieu
bYXjZZYbXnay ton
XeYgZaabWnay tong
iVYYbZZacnay tra
fXXhYZZbXnay tru
YfacYZabYnay vo
YZWcZZdZfnay voi
XYbmZZaaUnay xai
XYZZhaabYnd .
iWabYZbbXnd hand
WhaaZaabWnd place
XdXXVdcXine
WdYYYXeYjne .
aXZaZYaZhnear*
bXZaZYaZgnearly
VXZdnXfYTnece*
VXaelXfXVnecessities
XZbXjYeZWnecessities .
YaZZhZbaXnecessity
hYaaYZaaYneck
gXaaZZaaYneck*
fXaaZaaaYnecklace
YUYYZageeneed
VYaZYZZamneed #
VZYYZaaamneed $
ZbYZaajYWneed help
gZWZZcWcdneed*
gdYYbXYdWneeded
gVacYZZZdneedles
gXaaZZaaYneedles $
WYZZYfYYineeds
ahYaWbXZcneig*
WfaaaZaaZneighbour paid
XfaaaZaaYneighbour returned
ZiZZYZZaaneighbours
gZaYhdYYSnem
fZZadZaaVnem #
iXaaXZaaZnem $
aSWXiiYXgnen
aWaakXabVnen $
XYaaaYaahnen @asking
XYabYgbZZnen @deleting
XXabZgbbZnen bo
WaabXYabhnen khong
YaZbXXWbknen mua
XXabgZbbYnen thanh
XgaaXcaaYnen tra
YYabYhbaXnen xoa
iXaaXZbbYnep
gYZaZaaaXneph*
gWaaZbaaYnephews
ddZhbdWXRnet
YZYhZaaaZnet for
hXabZZaaXnetflix $
gXZaYZZYenetflix .
VWYZYYebkneu
XaaWZaZbineu mua
baUVViVmaneve*
daVWVkWhanever
hYaaaZbZXnever again
dYaaZfaYYnever came
YZZaZXZmXnever mind
jYZWaXbXdnew
gXaaZaaaYnew $
kWabXZabXnew @clothes and shoes
kVZaXYZabnew @household things
gYaaYZabYnew @medicine and doctors
VgZaYZaadnew @people and firms that pay
gVZZXZabenew @rent and housing
XbecYYXZgnew @times and dates
hWaaZabbYnew flat
fZaaYZabYnew glasses
iVaaXcaaXnew one
hXaaYZabYnew ones
gaZZbaXYZnew phone
XfaaZaabXnew screen
gaaaYZaaYnews*
gbaaYZaaYnewspaper
YXZTXZcfmnext
aiZaYZaaWnext door
WWYYcZabknext month
aUWYYdablnext week
YYZZZZbagnext year
geZaWXeZUnga
kWYZWYZafngam
hXZZeYZaXngan $
ViZaZbabXngan @giving money
dedYTWeYbngan hang
ZZZXaaabgngan mot
UVWfXYgYjngan sach
gWZYZYZYingan*
gWYXZYZYingang
VYdZhbaVcngay
VWfYggUYcngay #
dicURddaWngay $
YdUdidYTbngay .
ZaXWZaabjngay bao
WhZYXabbbngay cong
gVYcbZbbXngay cua
ZfZYXZfZYngay duoc
XYfWhcZaXngay hom
gXdcWZZbXngay le
YZXcYaaZingay mai
XYYaiabbXngay mua
XXhcXXbZdngay nao
YUaYWaaaongay nua
VVjkTYYZdngay qua
ZZYhaaYbYngay thuong
ZaYfaaabXngay tieu
bVcUecYaenghe
hWaaYaabZnghe littmann
ZYXZedeUcnghe*
TbZVgfeVanghen
TcZWhefWYnghen .
gXXdVXYZhngheo
eZUXUgUggnghi
fWZaYZaadnghi #
gYbaXabaXnghi $
afVWcajYUnghi*
dcXXWZiaXnghia
agZYXdZaYnghiem
gWaaZZaaZnghiem mau
bgYXdYYZbnghiep
kYaYYZaaXnghiep $
ZXZcfYfZWnghin
fbaZYaabWnghề
gaXbVXYZgngo
fcZYWYaabngo $
bcecUaVYengoa*
bcfcUbWZangoai
hVZaZZaabngoai #
efWWWXaafngoai $
WcicZZYaWngoai .
ZjZZZYabWngoai cho
hVZaZfaYXngoai con
XhZZZZaaYngoai dui
XgYdaaYaWngoai duoc
hWYaZcbaWngoai mua
WbZZYZYZmngoan
iZXYWYZafngoi
dZUkVWWWkngon
fXZXYZZYingon .
ZaYhaaabWngon @asking
aaZgaZZaWngon bao
YYaZXaZaingon ngu
fWXWbdZZengot
eUZYdfZZangot $
eXZYYXabfngot .
ZgbaWaXbZngoài
ebZZVXWWongu
ZgaaYabbWngu #
WXcbXZZZkngu .
XVaZZbYbkngu duoc
XZaZZZaYjngu ngon
hXaaZabaWngu nha
hWaaZZabXngua dai
YYYYYYZoYngun*
YYYYZYYoYngung
UaXZlWZZfnguoc
WWabmYZaYnguoc .
gbbaXaabVnguoi #
fcabeYZbQnguoi $
hZYZXWXcdnguoi .
XfaaZaabYnguoi duoc
gXabXaabXnguoi lon
VnYcbYZaUnguoi mua
hXaaXZabYnguoi ngheo
adXYUfcYdnguoi ta
WiZbYYbbXnguoi thue
YaabgaabVnguoi x
aeZYXYYahnguoi yeu
fdZZYaZaXnguyen $
fXdZZYaaZnguyen lieu
VZYahYZaengược
eVZXbcaadngọt
abXgaaYbXngốn
gWYYYaabdngồi
fWZYYZYZingủ
acXYdbVdbnha
WgZbWYaacnha #
ibWWWcZXfnha $
aXVZeeViYnha .
XgaaYeaZYnha bac
jdaaTbbaTnha ban
YhaaYaabWnha cho
XafgZYZZXnha chua
SfcYdXYYhnha co
VfaafZZaWnha con
XfaaYabaZnha dua
fWZZXYYgenha em
WhaZYcbaYnha gai
dXZbfZZYZnha ghi
VgaaYabaZnha khach
afaaXZaaYnha khoa
eaaZiXZXWnha khong
aZYcXYaafnha minh
gWZaZdbZWnha mua
deabYZbaVnha nghi
fYYbYZZfXnha noi
WgZZXYbbenha nuoc
ZZaaZZaZfnha qua
dWZaYZaafnha si
VbZYUYaapnha so
hYZUbbaaanha thang
XYaafaaaYnha thanh
WiZbYaabYnha thu
cZZgYcaYXnha toi
UiXeWeaaXnha tra
gXdZZYbaXnha tre
hbZYXaaaXnha tro
gWaaYadaXnha voi
ZWVXVZfXsnhac
XZaaZYaainhac #
hXaaZaabYnhac $
XXYZaaabinhac anh
XZZZaaaagnhac dong
UUZaYZabonhac minh
ZaZYYaaagnhac ngay
YaYZZZZZinhac nho
WYZaZaabhnhac nop
XaaaYZaagnhac t
YaaZZaYahnhac toi
ZYYYaaaahnhac tui
SUWXnfciUnham
YaablYZXXnham $
cZZZkbWUYnham .
WYbahYbaYnham mu
abaZiZYYYnham ngay
ZZaZkYaXYnham roi
XYaaghXXYnham so
bbaZYYgYZnham thi
aabaXhYXanham xoa
ShXWdXZZlnhan $
VhXZWdaadnhan .
UiZaZabbZnhan coc
iUbaXbabYnhan cong
TlaaXabbXnhan cua
kTaZeYaaWnhan cuoi
YYaaZiZbYnhan doi
WfaZZaabZnhan du
UffcWXXZfnhan duoc
oTYaYYZZanhan hang
VgaZYdaaanhan lai
RpWfcXaaTnhan luong
oRaaYZabWnhan phong
WjaZYabbXnhan roi
hUaYfaabVnhan tho
VkiXWYYaXnhan tien
mRYZWceaWnhan vien
gYWZaZfXanhan*
gXZZYcaaYnhang
fYaaaZaaYnhang tram
dbWaaWgXbnhanh
YbcZZcgcQnhap
hScgUhXaUnhap #
cmeWSfUYXnhap $
VUZYecciZnhap .
ZXZafaaaYnhap ao
mYZaXWXZenhap giup
gTeebWaYXnhap hang
fXaaYaabZnhap hoc
bZYYaYhbYnhap khoan
ZZaZZjWbYnhap nham
aaXZaZgbZnhap nhieu
YYcZZZgZZnhap o
XYYZcdhYYnhap sai
XfgabWXaXnhap thang
aZYZhXZZbnhap thu
ZZdXYahZWnhap tien
WceUcccZZnhap tu
aacidZWWXnhat
cSbkXaaYanhat .
WYZZgeaZYnhat di
VoaYXaZbXnhat duoc
WYaZgZaacnhat goi
ZacjYaUbYnhat la
ZZYYYZabinhat minh
fXaaZaabZnhat n
VgeaXZbaXnhat nha
XhaaXabbYnhat nhan
mXaaTaaZZnhat phan
ZWbiWYYZfnhat thang
WXaaiaabYnhat tien
iXYdYZbbWnhat tieu
ZaXhZaYaZnhat vao
aZZZfZabXnhat ve
dVXaYgcVdnhau
VaYXZXbamnhau #
lYZZWWZZdnhau $
dVYYffdZWnhau .
YeZXZYgbZnhau cho
hWgYZZZaYnhau voi
eXZYWYZahnhay
cTTThdYjbnhe
dSUTfcajcnhe .
VXaaidbaXnhen
YbkcYYaXWnhi
dhZZXZaaWnhi $
TUlfWWdZdnhi .
aZhZaZYaZnhi xem
XTZmXYaaenhie*
ZYZZZeZZfnhien
jWaYXYZabnhiet
iYbZZZaaXnhiet $
UUamXZbadnhieu
UVWmYaZbenhieu .
aZXfaaZbYnhieu ?
aZZgaaabXnhieu a
aZXiaaYbXnhieu hon
bbcWZXjbVnhieu khoan
aaUmZaXbXnhieu nhat
YYVjaZaaanhieu roi
WXcjXZWaenhieu tien
ZZXgaaabYnhieu trong
YZYgaaZbYnhieu tu
ZYgeZZWaZnhieu vay
WVWcggXWgnhin
aWZZYcZZhnhin .
XWWpYZYZcnhiu
XWWmYZZZenhiu .
VVbjYaZbdnhiêu
bXVhYYeYbnhiều
gYbZZZaaXnhiệt
becVYbXYenho
jUabXabbXnho #
hZYagYaZUnho $
XWfYfcXYbnho .
gXZaYZabXnho mat
YZZZZZaZinho nha
hWZaYcaaXnho rang
fZZaZZbaXnho trong
YeacbVcWcnhom
WXYgXYeZfnhom .
gXZZXfaaYnhon
iYbbWYYdYnhot
lZZZUbaZZnhot $
YaUVabfWlnhu
hZaYZaZbXnhu moi
ZaYZaagaYnhu the
mVZZeXaaVnhua
gWaafXaZXnhua #
iXabXZaaYnhua $
SgWcccZZcnhua*
SgWcccZZcnhuan
ThYbddaZVnhuan but
ZYZYXfYYinhuc
UWmWZafYZnhun*
VWlWZafYZnhung
ZYfbbZbaXnhung @asking
ZZhaYcXZZnhung @deleting
YdgZYZZaZnhung @giving money
aZfXaaaaZnhung ai
YZgZZZZbZnhung chi
XXkWYceaVnhung gi
ZZgZaZZbYnhung hom
ZajXYcWaYnhung khoan
ZYkYaYYaYnhung lan
ZZiZZaYbYnhung mon
dheZWXZaWnhuo*
fdeZXXYZWnhuom
ViabYZbbXnhuong
UeYcbbaZcnhuận
hWYXbdYZbnhân
gVWYecXfXnhé
XjZZYcZaWnhì
ZZYdZZYZfnhìu
ZXXYZbcYinhư
fcaaYZabWnhạc
YdcmXZVZUnhất
VVYYmebeUnhầm
kZZaWZaaXnhẫn
ZcaaabdbVnhập
fYbcbbWXZnhậu
TUXYZbfZpnhắc
XkaYYaZbXnhặt
XXhbYYbabnhỉ
XWeXcYYYjnhớ
iWbZWXZdanhớt
cfYaYaabVnhờ
YYjWZZebWnhững
gWaacYaaXnhựa
ZbddYabVcni
bgXcXZaaXni $
aZWgaaabYni @giving money
XeYZYYYYknice
YZZZZZYZinice .
ZZZaZZZZinice one
gXaaaaaaXniem
gXYdYaaaYnien*
fXYdYaaaYnieng
gXZaYaabZnieng rang
eYgZXYaaZnieu
febYcYVXcnigh*
feZZZZVXdnight
ggXYWYbbWnight $
cfWaSbYZinight .
fYZaZabbYnight bus
WgaaZbbbXnight shift
deXZeZaaUnights $
XXaZZaaajnil
XXaZZaaainil .
hXaaYZbbYnit
jYaaXZaZYnitr*
XYYfVYafeno
bgfVVaYWeno #
ZnYVgXXUcno $
WfUUYbajfno .
WgZZbdZYXno @giving money
VYbbiabZYno a
abXpaaYYRno ai
fTXgZZZacno ba
bWaeZYaYfno ban
mVaYXYZXdno binh
eVaWYaaahno chau
jcZZXaYZWno cho
gXXfYZeZVno co
XhaZZafYWno cu
YYcYZcfaYno cua
aWZXZeaYfno di
YaaaXYZlXno dont
WiaZdZZZWno dua
YgaZYaeaVno duoc
cUZeYaZZeno em
WYZaWgYhYno ghi
iVZaaaaaYno hung
YZaagZaYYno it
gZYZYYfZYno k
ZaaaYYZiXno leave
gYZacYaZYno lop
WSaZWacbpno luong
ZWadYZaZhno ma
SQWqWZaXono minh
lUZZaaabXno nam
abZZYYYjXno need
iZZZXaaaXno ngan
YXZYaXXkeno no
gYaaZZabYno quan
XhZaXfaYYno show
ZaaaYZZjXno stop
WdcWbZZZfno thang
ZaaZXZZgbno thanks
ZUdWfYXdeno the
baXlZaYYVno tien
dWaXZaaagno vo
adYaXaYYgnobo*
adYZXaYYgnobody
ZbXXcVdddnoi
beZZhZYYVnoi #
UXXWWbefjnoi .
YYZZiZdYXnoi @correcting
gXaaaaaaWnoi ap
ZaaaZagaXnoi bang
gZaaZaZaXnoi chien
SmaabZcaVnoi cho
aaZbYZZhYnoi choi
YWaZYagZenoi co
ViaaYZaaZnoi dien
XgaaYaaaYnoi dua
WdZagZaaXnoi mi
iWaaXYaZbnoi that
eWZgZZZaYnoi tien
WgaaYaaaYnoi tra
ddYXVWYdgnon
hXbaYZaaYnon $
cfWdVXXYhnong
WWaZaZaalnong #
XhaaZabbWnong $
hVYcXbaabnood*
gVYcYbZZbnoodles
hXaaXcaaYnoodles $
WhYYYZaadnoon
WgYYYZaaenoon .
jXcWZWXZenop
hWZZYabbZnop lai
hWZadZaaWnop phat
fbaZYaabXnop quy
iTYZXZabfnop tien
YZZZZaaafnop to
WXZZddXjXnope
baYfZaYbYnorm*
bZYgZaYbYnormal
iYaaYZaZYnose
VYXSkaajZnot
TYZaoZaYZnot #
PdaaoYaXZnot $
cWdWWWgfanot .
ZaaagZZYXnot dollars
ZaaafaZZYnot euros
ZbZaXZYjYnot now
ZaabfaZZYnot play
ZYbbfXaaYnot salary
ZaaZYZZgYnot save
YaZafZaaYnot shopping
ZaaaXYahZnot that
ZaZYcZYgYnot this
XZYakYbaXnot today
baYZbZYgZnot what
aaZZYZZhYnot yet
kYZXhXYXXnote
mYYaWYbaXnote $
nVYZdXZZXnote lai
faZZYYdZYnote*
cYdWVaWidnoth*
bZdWVZWidnothing
aXaYWbXhenothing .
cYYZXYZYmnoti*
YZZZYZZYlnotifications
ZZaaZZZYinotifications .
fagadXXXVnove*
aehbWZYYWnovember
dYYYgZaaYnovembers
bYXWcXYienow
ZaaaYaaZfnow #
YZbVWabhenow .
XZaaWaaainow crazy
XXaagaZcYnow i
fYYYYZYZinow on
hYZYgYaYWnow so
hXaaWabbYnow was
gXZaXahZWntn
hbYYXZZadnu
ZgZaYZabYnu $
cWSVafWkenua
uUbZVXbYTnua $
XSVZUeZlinua .
eWXYeYdfVnua @asking
ZaaaZiZYXnua @deleting
ZaaaZYZiXnua @feelings and greetings
WYXYZabalnua @gifts and occasions
bUYYddXcenua @giving money
YkYdYYZaWnua @times and dates
YUZXWfZeinua @wages and income
ZZZZYgZeXnua bo
aaaaaaZfWnua cam
kWbaXZaZXnua can
WYXcZZaaknua cuoi
YdYeYYWiXnua dau
jWbaYZbaXnua ky
YYZZXabainua la
aVaYYaaaknua lanh
YVZYXbbalnua tet
YjYbYYbaWnua thang
WYbahZbaYnua thanh
WjZaYYbbXnua tien
YZaaZkZWXnua xoa
ZYZZZZabgnudg*
ZZZZZaabgnudge
YYYZZbabgnudge me
bWTdaaWdhnumb*
eXXVVcXejnumber
gYYWWcYXinumber #
WaWhgXZZanumbers
gbbZbcZYTnuoc $
UhZaXZaaenuoc cho
aebZeaZYVnuoc da
XhaZXaZabnuoc ho
iWaaYZaaXnuoc hoa
fXaaYZaabnuoc leo
XZYYYYahfnuoc lon
iXaaYZbaXnuoc mam
kXaaWZaaYnuoc mia
hXabXaaaYnuoc moi
YaagZZabXnuoc phong
hWaaYaaaYnuoc suoi
gXYYaabbYnuoc thang
bdbjVWWYbnuoi
UgYfYZYacnuoi con
iaZYVXZZdnuon*
iaZYWXZZenuong
hXaaYZaaYnuong $
XfZZZabbYnurse
fbdYWXZZcnursery
gXZaZabaZnursery $
hVYYXYXffnut
dXZZXZaZgnuts
gYaaYZaaYnuts $
cbXgYYYZcnuôi
ZZZaZYYkZnvm
ZaZaZYZhZnvm .
YhaaXYZacny
XTgeVZeZdnào
gXaaZaaaXnâng
UWfYjfYbVnãy
XbZYZYdZgnè
baVVZdfdZnó
ZWdfXYYYhnăm
jXcdWZZYXnạp
XgZaZaabYnậu
baYcYYZYfnắng
gWZZcZaaZnằm
VXaaZaeahnặng
hWaaZaaaXnệm
egZZUYZYbnốt
YYbiYWZXfnợ
gWaaZaaaYnụ
cfYceXZZUnửa
cUVZXcYignữa
ccaRZYgabo
hUZZiWYYbo $
fcXYVeWXio .
YYaafYYfYo @correcting
fdYZWYfYYo @health and units
bgfaVYZaWo @meals and snacks
chfYcXXZTo @places
VXiZUZXamo @shops and brands
edbaVZaaYo ban
dfaaWYaaYo banh
iWbZXYeaWo cho
adYYYZZago cong
XYbXXarWZo dau
gXabZaZaYo khoa
fWaZYZZado lai
WkaaYZZaXo my
gaaaWZZZbo nha
UUZbWZabqo tiem
kWabWZabYo to
iXabXZaaYo tram
aacXdXYYgoak
gcZYaYZZZoc
gdZZXZaaWoc $
bbgedWVXYocto*
cbfedWUXXoctober
gWVZcZWYiof #
ZhYbUXXZiof $
lVaaXZabXof @alcohol and going out
hXaaXaaaYof @clothes and shoes
gYaaXYaZcof @drinks
lWcYZXcaVof @family
fdYeVXYZbof @groceries
YXYdZaaagof @health and units
YWdbdgUbYof @times and dates
bccWafXWaof @wishing and planning
deYYUVfZdof a
ZZZhaZZaYof all
gYaaYZaaYof beer
fVgbbaXVaof it
hXajXWVZZof my
fWaaZaabYof rice
YXaaZaaagof sleep
fXZZYeZaYof that
lVZZaYdaVof us
caSYbkXaaoff
kbZYYXabWoff $
XWWcbjWacoff .
hXaaZZbbXoff @selling and takings
YZaaYhaZYoff it
edYdcWZaVoff me
dYaZYXagYoff on
YeUZeecXZoff the
ZYaaZfaaZoff there
ZbXYbWYYmoffe*
XWYZfZaafoffer
YWbaYZZZkoffered
XWaaYZZajoffered me
fXaaZaaaYoffering $
bgbXYbYYaoffi*
agbXYaYZboffice
hVaaZZaaYoffice chair
dYZZYZgaYoffl*
fYYZYZfaYoffline
WWXYfZYkboh
YYZaeYZfYoh @correcting
aaaaZYafZoh @wishing and planning
aXYUYbdfeoi
cVWZbaVggoi .
nVZaUbZZcoil
nYabUZaZXoil $
iXUaUWcdfok
WYYgYYXWmok .
XaZaZaXbiok for
jXZZYceZTok so
cZZZZZZYgokay
YZZaZZZYjoke
XlVZZbXYdold
YYZXYbZbkold .
WiZZYZaabold @clothes and shoes
UfZaYdZZdold @electronics
YgaaZZaaXold @friends and flatmates
WiaaYYaaaold @household things
gVZadbZaXold one
hXZaYZabZold ones
VeaaYdZZdold phone
YYhYYafYYolde*
ZZeYZZfZYolder
ZYfZZcaZZoldest
hXaaXZabYoliv*
gdaZXeXXYom
dgaZYXaaXom $
fXZdYZabXom tu
adcZVWVgeon .
fYZcZZaaXon @alcohol and going out
ZZaiZZbZWon @asking
fXYcZZaaZon @baby things
dSYcfXaZeon @buying
aZaZYaagYon @correcting
YYZZZaZZion @health and units
hXXcYZZaaon @household things
cWVjXYZZgon @meals and snacks
XgZcZaaaYon @people and firms that pay
aWXhZZZadon @rent and housing
WfXeZZaaZon @savings and investments
hWYbYZaabon @school and books
ZbaabWYYgon @selling and takings
XZYdZZZagon @transport
egWeUXZacon a
ahZZYaaaWon call
gYYaZaabZon candles
ZYZaYabZhon con
ZZaaYZZhYon dont
YYaZYaZbgon em
dZWhaaYaXon food
fbbWaaYYbon friday
ZfZaZZaaYon gumtree
bYaXZZbagon lunch
fXZaYabbZon march
gfZYUYZaaon monday
XbcYadXWgon my
XYaaZaaYion nha
YYZZZaZaion page
eYXhZZZbWon rent
eTZZcYaafon sale
cYcXXcYXgon sunday
dXZZcWahXon that
ZahXadXaWon there
VgYZcYaZbon thursday
bgZZYZabXon top
XXhXgYYaaon tuesday
acYYZZfbZonce
WeWXbcgYbonce .
aWXTgiabYone
YgaaZZaaZone #
fcXYbdXYZone $
ZYcWbjVcZone .
YWcXjfaaUone @asking
XfaaYgYXZone @deleting
XZZZWbZZlone @drinks
aXeZgXZaYone @family
gXYZXYebZone @receiving money
cbdcUYYYfone @times and dates
gWZaaZabZone at
ZZgYZZeaYone by
XYZZXaaZlone coffee
bbYZYYaagone day
aaaaZfZYZone delete
XYYaheaaXone from
XYZagdZZYone in
aYZagYabYone kid
bWYZchYZaone of
ZZZaXfadZone off
XYYZkZZdXone was
ZZZZgZabXone zero
dXlVZhaWSones
fWZZfYaaYones $
ackYXaYZXones .
dYgXYcYaYones @asking
cfZYbbYXZong
fYZZgXaaWong $
jXYYXZaabong ban
YhaaYabaWong cho
WgabYZbbYong chu
hWdZZaabXong dong
cWeYaYYZfong gia
iaaaXYaZXong heo
kWaaXZaaXong hut
cfZYXYYZdong noi
idfZTYZZWong nuoc
YcYgXZZZcong thau
fgadVWdYVonli*
fgbcVWcYVonline
nZZZYZZbUonline $
VZgXiYZUeonly
ZVXYfZZaionly #
WfWYgXdZbonly $
dZjbcWWYVonly .
YgXdVdXabonly @asking
YVaWgZaZgonly @giving money
YXZagadbXonly @receiving money
YXYagZYZfonly @refunds and paybacks
YYiXXZaZdonly @times and dates
YgZZXdabXonly had
YYWYYbZckonly spend
WUZYmgYeToops
YYaahZaYYoops $
hYaaXZaZZoops .
XZbagabaYoops a
hcYZXYYZdop
fdZaYZZaYop $
hWaaZZaaYop lung
dffWWWXXgopen
gaYZZYaZboper*
hXZabZaaYopera
UVehZWjVcor
aaZcZZfZXor @asking
YYfdXYhXXor @correcting
abZZZafaXor do
YZfYXZiYYor not
fcZZYZaaYorch*
fcdZUaXXeorde*
cYcaVbXXgorder
eXYYYZaahorder #
jeYaYYabUordered
hXYaZabbYorganist
bZUZdbbeZothe*
aYUZdbcdZother
kXZaYZaaYouch
jXZaYZaaXouch .
gbbbTWXZfour
kVaaVabbXour half
aYZYXlVcZout
XfXYdYZYgout #
fhWYdaZYUout $
YVShchVdcout .
ZYZaZgaaZout @feelings and greetings
lTZaZYbbYout @games music and films
jVaaYZabYout and
jUaaZYbaYout concert
XfZZZdaaYout my
cZaXTYaggout of
gWZaaZabZout show
UcXYVoaeWout the
eaYYfYaZZout to
hVZZYZbbcout today
YdeYWgaZWout with
afXYWYYYkouts*
beYYWYZZioutside
YYaaXaaZjoutside .
YZgeTYUdeover
XUhfXXYXhover $
abYgabYZYover @wishing and planning
abYfbbXZYover budget
biaiUVYXZover*
ViaaZZbaYovercharged
XfaaaZaaZovercharged me
fWaaaaaaZoverdraft
UjXfYZZaaovertime
WjaZZaaaYovertime $
YfZZZaaaZovertime pay
XYdhZZbZXoverview
ZYefZZYaYoverview of
YUVmXbSYoowe
ZbXmbbUaVowe .
gXZYZabbYowe her
hXaYaaabXowe him
XYaYZbabgowe linh
XXZiZdWZcowe me
aaXhbbZaWowe money
VVagaZYahowe my
ZYZYaZabgowe tom
jeWXcWcZUowed
jZXZXXebYowed .
WkaZZYabXowed me
QUVmXYcZnowes
RSWlXYdZmowes me
hYXaXbcXbown
ZaaYXYYffox
gWaaXaaaboz
dbXXbXYZhp
bgYZVZZadp #
hVZZXZaaep $
fXZZZYZYgpa
jVeYcXZaVpack
jWZaXZbaYpack $
heXYbZZZWpack*
kVZaYaaaYpackage
jVZaYaaaZpackage $
faZaXZaaZpacks
fXaaYaaaYpacks $
jVZZcYaaYpad
gXZZcYaaYpad thai
gYaaYYaaYpads $
WXiYXZcYepage
YYZZZaZZjpage #
adXZWZZahpage*
aeXZWZZahpages
YYYaYabagpages on
YYaaZaaafpages two
ffcVYbZYXpaid
gfUYYXabbpaid $
afbYUgcbTpaid .
gWaaZaaaZpaid a
fXaaZZaaZpaid anna
ZicUUbbaapaid for
WgZadYaaYpaid her
VhabaZaaXpaid his
gYZaZYaaZpaid huy
fYZZZZabZpaid kevin
SjhXcabZUpaid me
fXZaZZaaZpaid mum
lWZaZYbbVpaid my
iWZbZYabZpaid off
SjdZXdaZYpaid out
gYZZZZaaZpaid priya
cbfZYYaaYpaid rent
iXYZZaabZpaid sam
XhZZXabaZpaid their
bfZZYYbbYpaid today
hWaaZZaaZpaid tom
WiaaYabaXpaid up
aYZaYZbZgpaid yet
fXZZYZZZfpain
gYZZccXXZpain*
iUZXcdYYbpaint
gVcZaaaZYpaint $
XgaaZaabYpainted
geZYZbYZVpair
fXaaYaaaYpair $
gXaaZZaaYpair of
gXaaZaaaYpairs $
hTYZddZZYpan
iWaaYZbaYpanc*
gfYZXYaaXpane*
bfZZYZaaYpanel
gaZZZZaaYpanels
hXZaYZabYpant*
gYaaYYabZpants
fcbYacXXXpape*
fcWZbcYYXpaper
fYYYceYZYpaper $
WiaaYZaaZpaper @weather and sport results
WiaaYZaaZpaper round
gaZaYZaaYpapers
gYaaZaaaYpara*
gYaaZaaaYparacetamol
gYaaZZaaYparacetamol $
bZXYZeYZgparc*
aWZaXabbgparcels
ggYZWYZaXpark
gaaacdWWWpark*
hXaaYabaXparking #
gYYYceaYVparking $
hZXcXeZaWparking .
hWaaZabbXparking at
fXaaYabbYparking cost
gWZaYabbYparking on
WhaaYZbaZparking space
bXZafZbbXparking was
fhXYcaYYVpart
ieZZWYaZXpart $
VjZaYaabYpart time
gYaZZZaaYparts $
hbYabYaaWparty $
UWZeYaZbkparty .
YYaaXcZagparty is
hfVXefXZSpass
pSYYcYaaWpass $
VjaaYZaaZpass lai
bacVYXeWjpass*
baZZWYZahpassed
hXaaYaabWpassed $
YXaaZaaagpassed my
aYXXfahZXpassive
dUfYccXZbpassport
gXZbZZabYpassport $
YZZaYZYYkpassword
ZaZaYZZYipassword .
XYaaYaabgpassword @asking
XYaaYaabgpassword is
aVgYXYZagpast
gbZZWYdaXpast*
jWaaYZbbXpate
bgYeXbYZWpatr*
VhYeYcYaYpatreon
WhaZaZaaZpatreon $
dfZZYZaaXpatt*
dfYZYZaaXpay #
XghUZWZYdpay $
WlYYZabbXpay came
WgYYYZbbepay day
WdagYbYaXpay for
YfdYZYaaZpay from
eWfZYXYZdpay me
XZaaaaZYjpay my
ZWccXbZZfpay the
UlZWYeaaXpay this
UnZZbYaZWpayc*
UnZabYaZWpaycheck
VnZaXZaZXpaycheck $
XgacVYXZhpayd*
YgZcVXXZhpayday
UnaaZabaUpayday $
jXaaVYbbYpaying $
YYaaYfZdYpaying .
eZlTXcbXVpaym*
gcbWXddYTpayment
laYaXXabWpayment $
XgXZZZdaZpayment in
WWqXXXbZbpayments
ZZiZZZZZZpayments .
ZYiZaYZaZpayments from
ZZhZZZZaYpayments to
XegWhZXXXpayo*
dbZZfYYZXpayoneer
ZiZaVYbaYpayout $
XciYYZZaYpayouts
ahYZYYeZXpayp*
XccWZdXWipays
dZZXZYXZipdf
gWaaYaabYpeas
jYZZYZaZYpell*
iYZaYZaZYpellets
iYZZYZaZYpellets $
iXYZYZdbWpenn*
iXaaYZaaXpens
hXaaYZaaYpens $
dfYcbXYYXpens*
cgYcbXYYYpension
YiaZYaaaXpension $
VjaZYaabYpension came
gWaaZZaaZpension contribution
aebZVVcYgpeop*
bedXVVcYgpeople
hdZaYaabSpeople $
VWZaYaabkpeople @receiving money
VWaaYaabkpeople came
biUmXXYYTper
ZjYgYYYZVper @health and units
eaWiYZZaWper @times and dates
WkaYZaaaXper diem
fZYfZaZaXper month
cWXgYZYZfperc*
XYYaaaZahpercent .
fYYZYYYYiperf*
YZZZZZZYjperfect
hXaaYZaaXperfume
gVbZXZZaeperm*
gVbYXZaaepermit
hXZaYaaaYpermit $
bZXXebWXhpers*
YdYXcYXZiperson
dYfYcXYdWpet
fbZaYaZaXpete
jTYYfeaZVpetrol $
faXeWeZZVpetrol .
fWZaZaabZpetrol for
bbZZfYZaYpg
aYaZYaZagph
ZYaZZaZagph #
heYYWXZZbpha
XLWXocaegphai
WXZZheYYcphai #
SVbbuZaXVphai $
XYZakYaaYphai .
dTYZWYeajphai @asking
dSZaWXfZkphai @giving money
jWabWcaZXphai @refunds and paybacks
WYXYlXaZephai @times and dates
aaZZgXYZcphai chi
ZZabWiaYZphai cua
YYZaeZZYgphai do
VYaagXZYhphai dong
abZaYZiZXphai go
ZaXZiZbaXphai hom
XZaaiZaZYphai la
YYZZhZbbYphai thang
eSZZRYhalphai tra
hUYZceaaXpham $
dcbgcXWYVphan
ZYYcZaZZgphan .
hWaZbaaaXphan bon
YVaahZbbZphan ga
hXZaXZabZphan lan
mXaZTaaZZphan mem
faZXhZZaUphan minh
XiaZYZaaYphan no
mUZYYZacXphan t
YZhZZZabYphan thuoc
fYYgZYYaZphan tich
WZYkYbabXphan tram
jWZaYbaaXphan*
jWZaXcaaXphanh
iXaZYcaaXphao
gXaaYZbbYphao $
iXYaZZaaZpharmacy $
gdaXbeWWWphat
gdYYcbZYVphat $
WgaaZaaaYphat @gifts and occasions
hWaaXZbbYphat luong
gXbaYaabYphat nguoi
ZiZacXaaWphat qua
YZZaYgbZYphat roi
ViaaYaabYphat to
faaZZZaaXphau
ZcfWSbYXkphe .
gXaaYZbbYphe goi
XgaaYZbbXphe nhan
YZaagZaaYphe thanh
hXaaYZbbXphe voi
dfcZXYZZXphep
gWaadcZXXphi
lWZZXZbbXphi #
ZeYYWdZZfphi .
hVZZWZbbcphi cho
lUZbVYabaphi chuyen
dWZZgZabYphi cong
pUZYXZZbYphi gui
YhZaYaabYphi moi
kSfZZZYaYphi ngan
jVaaZZaaZphi rut
dWaahYaZYphi ship
iXZZXbbbXphi thang
kcZaXZYbVphi thi
deaZdWdYTphie*
fdZZXZabYphien
ceaadXdXUphieu
geYZXZZaXphieu $
XgaaYaaaZphieu lai
gYTYddXYfphim
hXZaXaabYphim #
jZVZbfaaSphim $
VYabWZbbjphim ban
hVabeZaZVphim co
iXaaXabbWphin
gUYXeeXYcpho
hWZZfeZZSpho $
gYbaXZbaYpho bo
XYaZfeZaYpho con
gYabXZbbXpho ga
iZaaWZaaYphone case
fYaaZaaaYphone plan
gXabZaaaXphone screen
YdeYXZfZXphones
aeWVccYYfphong #
hbWWUbZZiphong $
WhZaZaabYphong @giving money
XgZdZaaaWphong ben
ajcZVbaaUphong bi
YdZZXZabfphong gym
eUZaeXZZephong khach
bbXhYZabWphong kham
dWaZXZabgphong minh
gYZZYaabZphong moi
jWaZZaaaXphong sanh
dXZZYfbbXphong thu
VjaaZZbbWphong tra
ZfahWYabWphong tro
fcXcYXgZUphoto
hWabXbabYphoto #
iWaaXaaaZphoto editing
YaZaZZfaZphoto of
UiaaZaZbZphoto shoot
hVaaaaaaYphoto tai
gbZZWYaaaphotos $
idbXbZZaRphu
fWYZcaaaZphu #
iXZZYZabZphu $
RkYbgYbaWphu cap
hWZaYaabZphu ho
gZZaYZabXphu nu
hWaaZaabXphu yen
eceWfWcYSphuc
gWabYZbbYphuc #
gbZZXaaaYphuc $
gXYYgXbbXphuc vu
hddaWYZZWphun*
gddZWYZaWphung
ffZZVfYXXphuo*
ehZZWZYaYphuong
feZaYZZaWphuong $
VhaaZZaaZphuong @giving money
VhaaZZaaZphuong cho
hWaaaZaaZphuot
cbXXWZZYlphut
fdaaYZaaVphut $
YXYXZaZamphut .
WYZZXabZlphut roi
gVYYecYZbphys*
gYaaYZbaYphà
afYXadYZaphát
eSeadXYZephân
gZaZYYYZdphím
bbYYYZaZgphút
kTcZdbZZVphạt
ZQYYjZacephải
edbebZYZSphần
fXaaXaaacphố
cgZXccYYVpian*
bgXYccZZWpiano
ZaZZaafaZpic
ehXYTYZZdpick*
cgYZVYaadpicked
gXaaZZaaYpicks
hXaaZZaaYpicks $
fYaaZZaaZpickup
cUYhecYZWpie
hXaaYZaaZpie $
hWaaYZabZpie and
YaZhYZZaZpie chart
agYZcYZZYpiec*
agZaXYaZbpiece
iXaaYZaaYpier*
fYZaZZabZpierogi
gWaabZaaXpila*
gVaabaaaXpilates
jabYXYaaXpill*
gXaaZaaaYpillows
fXaaZaaaYpillows $
gZWYZVUejpin
hcZZbXYXbpin $
bVZZXaYampin .
fYaaYabaXpin den
YYZZYZZbiping
YZZaYZZbiping me
gWabbYaaXpints $
dWaZYYaZfpitch $
hWaaZZbbXpitch at
fWYYceZZapizza .
hWaaYZbbYpizza for
jWaZYaabYpizzas
iWaaYZabYpizzas $
hYaaYZaaYpk
gYaaZZaaZpk $
dhXcVXZZbplac*
dhXcVXZZbplace
dfZZYZaaYplace $
fWZcZaabYplace .
gcaZYaZZYplan
fdXcUaYYdplan*
gXaaYZaaZplant
hXaaZZaaYplantain
hWaaYabaYplants $
dgYYccZYVplas*
XjaaYZaaYplasma
iXaaYZaaYplasters
fYaaZZaaZplasters $
gWZZWYaZhplat*
kWZaXZaaZplate
hXaaZZaaYplate $
YWaaYabaiplatform
WXaaZaaahplatform #
cWaXkXdVaplay
iXaaYZabYplay $
aXcXlXdYVplay .
dZXZYagbZplay and
YZaZYZZZiplay some
cdfeWXZaVplay*
WggYYZabXplayed
XbfZZaaaYplayed at
YTecacccXplea*
ZQecbdccXplease
WQfeaZdbaplease .
lZaaWXaZWplease add
ZbZaZgaYZplease delete
ZbZaZYZgYplease disregard
ZagYaZZbZplease list
kZYaXYbaWplease note
YaYaZgaZZplease remove
aafYaZZaZplease show
fXZZZabbYplot
VTjbdgebPpls
UVkdZbgaSpls .
ZaZaZfaZZpls delete
YZZaZfaZZpls remove
fYZaZZaaZplug
iXaaYZaaYplugs
hYaaYZaaZplugs $
jXZaYZbaYplumber $
aZhZYZaZZplumber .
bZYZYaZagplumber for
iZXXbWYZfplus
fXaaYabbZplus #
fXaaZZaaYplus @alcohol and going out
gXaaYZbbYplus @insurance taxes and fees
iXaaYabaXplus @repairs and services
hXaaYaaaXplus delivery
cZXXWbZZlpm
cXYYYZaahpm .
feXYcXYZapock*
faZcYZZbXpocket .
fhZYWZaaWpocket money
cbZZYfZZYpodcast
cgWbbeZZUpoke*
cfWbbeZZUpoker
afZYYabbYpoker night
iYaaYZaaYpole
gVcYbXYYepolish
WhaZYeZaXpony
gYaaZZaaZpoo
gYaaZZaaZpoo @clothes and shoes
fYaaZZaaZpoo bags
XgZZcbZZXpood*
XgZZdcZZXpoodle
WjaaYZaaYpoodle $
ZgYYcXZZcpool
hXZaZaaaYpop
hYZaXZabZpopcorn $
cgeWYWXXfport*
eXgYdZZZXporto
abZZYahaXposs*
abZZYagaXpossible
abZZYahaXpossible to
gZYYXYZaepost
hXaZZZaaYpost $
iUcXeaXXcpost*
fWcYdbaZWpostage
dYZZfZaaYposter
fdYZbaZaWpot
iWaaYZaaXpota*
hXaaYaaaXpotatoes
bdUUfXfWepoun*
abZZYbfZYpound sign
adWVeXcXgpounds
YgZYeZcYWpounds .
VYZYaaabkpounds @times and dates
fWaacZaaXpounds of
UYaYaaabjpounds this
XWaafaaadppl $
YeeXWZZZgpram
YYZYZZZfgpray
XYaYabZbgpray for
heZZXZaaXprem*
hdZZXZaaXpremium
gXaaZaaaYprep
hUdXZYbdYpres*
hWZadYaZXprescription
jXZaYZaaXprescription $
hVbZccYXZpresent
gWZacZaaYpresent $
gVcZcaaaXpresent for
aaYYXYffYpress
VZZZaaaaipressure #
fXZaYdaaYpret
kVaacaZZWprice $
kXabVZabWprice of
jcXYVadZYprin*
jXaZYZZaYprinted
hWaaZZaaYprinter
kVaaYZaaXprinting
fYaaYZaaZprinting $
XgaaXdaaXprints
ViafXXYZbpriv*
VhafYXYZbprivate
dcWZbWYZgpriy*
aeXZbWYZgpriya
hYZZYZaaZpriya $
TiZZdXaabpriya @giving money
bYZZXZaagpriya @receiving money
XXaZZaaafpriya earns
YdVcZXdXfpriz*
XeXWbXeXhprize
bkaZWZZaWprize $
YVaaTZZcnprize is
gWYXeZYZdpro
dXZYZZZagpro #
efYaWYZaZproc*
acWmXZYaWprof*
XdWmYZZaXprofit
XgaYZaaaZprofit $
YZZiZZZaYprofit on
cgZZYZaaXproj*
XfZaaaabZproject .
ZgYZcbZZXproo*
XgZZdbaZYproofreading
iYWcUbYabprop*
hcYYXcZYapropane
hYaaZZaZYpropane $
gYZZZacaYproperty
gYaaZaaaZproperty @insurance taxes and fees
gYZaZaaaZproperty tax
gXaaZZaaZprosecco
iXaaXZaaYprot*
fYaaYaaaYprotein
XhfZYYZZYprs
adXfXYZeXpt
ZhXeYWZZapub
agaZYYaaYpub $
hXZaYZZacpublic
gXaaZaaaZpublic liability
WfZacZaaZpublisher
YYjbXZYZbpull
ZZlXYZaaYpull @repairs and services
YYlXYaaaYpull up
gXaaZabbXpump #
hXaaXZaaYpump $
XiZaYZbaYpump*
aYZZZZabfpupp*
gWaZXZZadpure
aXaUiYdcXput
jbWYkWXYWput $
WhYYVYeZfput a
YagYdYYaZput for
dbcZUfgXTput in
ZaXhZaYbZput into
aXXZhcYYcput it
ZZXZZegZYput my
XYYYgXehWput that
TUaWlWfdcput the
abgXYaYaZput under
ZdfkSWWYbq
ZcfkSWWYbq #
cXZZcXVbhqua
eZZYgYaaVqua #
cfTfZVYXfqua $
WXbYcaXakqua .
fXaaYZYYfqua @buying
cbYYXcYYgqua @family
jVeZaZbZUqua @giving money
iWYZVXZahqua @groceries
VYVWmdZZcqua @times and dates
fYaaZabaYqua @transport
fcXeaYaaVqua an
WkaaXZbbXqua ban
YZaaZaZYgqua bot
jTeZeYYaUqua cho
ZaYZgZaaYqua chu
fYeZYaZbXqua co
iWfYcXZZWqua cuoi
ZYbYZZaagqua da
eYcZXWZgZqua di
WZYZjYaacqua hom
XhXgYbZbUqua kiem
cWiZZYYbYqua la
dciYYZXaVqua mua
YZZZlZZZXqua muc
VaabXYbZjqua nen
XaYZiYbbZqua ngay
hRYYYibZbqua sinh
XcaZfZaaYqua tang
UiaaZabbYqua tet
bYYYiXabYqua thang
iYZfYYabUqua tieu
cWaZWYaZkqua troi
iZYaVWZafqua trung
bgVcXaYYcquan
YgYgYaabUquan #
dcZXYXZagquan $
fdYYXYZabquan .
VeZaecaaXquan @giving money
iWaZYZbbZquan @selling and takings
WgXeZaabYquan @times and dates
kVaaXYbbYquan ban
XhaZYabbYquan hom
VfXgZZabXquan thang
hYZagXZZVquan*
hXZagYZZVquang
YXabgZbaYquang #
YgaZYaZbZquang @giving money
jVZaYaaaZquang cao
YgaZYaZbZquang cho
bcedbXZYUquarter
cbhYXZZaXquarter .
hdZZYaaaWquarterly
hXaZYaaaYquarterly $
cfcYXZaaWquarters
gXcZYaaaXquarters .
hZaZYdXXaquat
hXaaYZbaYquat #
fZYZXYZZgquat .
dbZdYXVhYquay
hZaaWZbaYquay $
XdYZYaZjZquay lai
hbbXUdXXcque
aXZZYZbahque #
gcZaXYbbWque $
gXZaaaabYque cho
gbYaZabaWque han
gXZZYfaaYque thu
iXZYYdZZaquee*
fXZYYcZZdqueen
dacUZYXbgquen
WhYZZbYYequen .
ZaZaYYalXquen di
rYZcUWbXWquen ghi
XZhYbYWYfquen mat
oZbcXaZXSquen mua
SbZbXYaWqquen tra
hdXcUbeYUquet
mbZaWVabWquet the
fWWeXXcXfquic*
dXYfYYYYgquick
YaaZZZZZhquick .
agZYXZZacquid
WXXXYdYghquit
YYZYaZaaiquit smoking
YgaaYabbXquiz $
eeddeYWVTquoc
gaaZYZaaYquoc $
jVeYXZabYquoc te
kXZaYZZZYquol*
lYZaYZZZYquolo
kYZaYZZZYquolo $
WXaZXZaamquot*
XYaaYaaahquote
XYaZXZbajquoted
YZaaXZbahquoted #
ecYkXZbXUquy
bfajaWXYUquy #
ZadmUaYZVquy $
iVaZZZaaaquy @benefits and allowances
fYYYdYfaWquy doi
bfaYZaaaXquy hoi
gYZZZZaaZquy khuyen
XfXgaaYaXquy nay
XgadXZabZquy ra
fXaaYaabZquy vi
geYYXeZaUquye*
iaZYXeZaVquyen
hWaZZZabYquyen $
gWaaZZaaZquyen gop
hWabZZbbXquyen sach
YjYaZZbaXquyet
VjZaZZbaXquyet toan
dfZZYYaaXquyn*
efZZYYaaXquynh
XgZaaZbaYquyết
facXZcZYXquà
aXUdSaaamquá
dXcYaWWcfquên
ZbahZcYZUquý
hYaaZZaZZquơlơ
iaXaUacZaquỹ
YZccZgSdZr
egYYbXaYWr #
gdWWfVZWdr $
UZfgSfVccr .
XZZaZhZZar @deleting
XgZZYYaZer @feelings and greetings
WXZaZlaZZr xoa
YYbYchXYara
ZgZZXYYaera #
hhXYiTYVXra $
TVhWapVeVra .
VWhbWfbdXra @asking
dUdWWcZddra @giving money
XYZagdbZXra @groceries
XcXgZZXacra @receiving money
YXXXYebaira @school and books
fXXgWXeaZra @times and dates
gYaaZYaaYra @travel
WfYfYcZZXra @wishing and planning
gUaYWcYecra cho
YZZZdgaYYra co
YYiWZeYcWra coi
XYZdfZabZra con
YdYfZZWZcra duoc
ZYZZZYbagra file
YaZZZgaaZra gium
YZXYYjZYfra khoi
YZbbhZZYYra la
YYhfYYYZYra may
lSafWZZbWra moi
XZabYjaZYra nhe
YXaZZaZbhra quan
cXXYfXZYira roi
ZYceZXfaWra sao
XhXdbXdZXra tien
ZZYZXYhYfra vnd
iWaZYZbbYrac $
ibZaXaaZXrach
gXaaZZaaZrach $
icXYecYYUraff*
ibXYebYZVraffle
jXZaYZaaXraffle $
gYaaYZaaYrailcard
YfYYWdZZdrained
YcZYYZaagraining
YZaaZZaZfraining again
WcYYeYZZhrais*
XXZZfYZZgraise
cceeVWWYeram
lVaaYZbbWram $
YYiYYYZacram .
iaYYYbZdWrame*
haYYYcZcXramen
iXaaYYaaZramen $
ebWYaaXYhran
WZZaYaaairan #
gVaaXYaadran $
fXaaYcaaXran .
iVcXXaeYZrang
fZaWZeXYbrang $
eWYZYdhZWrang .
hXaaXaaaYrang dot
YXXZXZhZgranh
YaZYYZaajrank
YbZXZZaagrank cao
YaZfZZZcYrank*
hXZZWZZZerao $
iWZaXabbYrap
kYaaZZZZXrat
ZfUedXVXhrate
XgYXcYZZdrate $
aaYYaaYbgrate for
iXaaYaaaZrate*
iXaaXaaaYrates
YZYbYaaZhrati*
ibaZXbXXarau
jaYYaXaaZrau $
WgaaaaaaXraw
deXfVeZYVray
gZaaZZaaYray $
VhaaZaabZray @giving money
YYYagabbYrd @correcting
efZWUbXYfre
gWYZYYZZgre .
WZZZZaZajreac*
YZZaZaZahreach
TceVhVgWdread
WVYZdaaajread #
XdZahZZaXread $
aaYaZafaYread @buying
YaiYaaYaZread me
aaYaZafaYread receipts
bYYYcaZYfread*
efWVUdWbgreal
eVXdgXYYareal*
aXYegYZZbreally
gYYeXZaaYreally .
XgaaYaaaZreba*
XgaaZaaaZrebate
XfaaZaaaZrebate $
XYaZiZaaZreca*
aihWZVccSrece*
XXiXXYhdWreceipts
YYfZYagZXreceipts .
YfZaZaabYreceive
aleZXZYZUreceived
SrWZYabbVreceived $
VjZaZaabYreceived .
jVZZYaaaZreceived package
ZZjZZZZZZrecent
kXZaYZaaYrecert
jXZaYZaaYrecert $
hXZZYcZZYrech*
iXZZYbaZYrecharge
caYYYZYahreci*
ZgZaZaaaXrecieved
YgZaZaaaXrecieved $
XZaZaaZagrecipe
XZaZaaZagrecipe for
eYhVaZXgUreco*
dWhWXaZhWrecord
ZgYZXeaaXrecy*
ZgYZXeaaXrecycling
gdXgVWYYbred
fXaaZZbbYred @weather and sport results
hYaZZZaaZred cross
fXaaXdaaYredb*
gWZaXdaaYredbull
ZZZZYgaZbredo
idcZXYaZWredu*
jXYaYabbXreduced
jXYaYabbXreduced from
aXYXYXZfjref
ZgdYbXZZXrefe*
hWaaZZbbYrefi*
jWaaYZaZYrefr*
kWaaYZaZYrefresher
jXZaZZaZYrefresher $
VibZYeaVarefu*
TjcWZeaVcrefund
UqZbWXbaWrefund $
UkYbYYbbYrefund for
WkaaZYZbXrefund of
YYaaZiaaXrefund roi
cgZZZeZZUrefunded
ViaacXaaYrefunded $
iUaaZaaaYrefunded a
VfaaYgabWrefunded me
WgaaZZabZrefunded my
WhZZfZZZYregister
iVZadYabXregistration
jXabXYabYregistration $
lXYZYaaaXrego
fdZZXYeZXregu*
gWaaYcaaXrehe*
gWaaYcaaXrehearsal
dhfYVbYXVreim*
dhdXVcYYVreimbursed
XfZaZaaaZreimbursed $
WfaaaaaaZreimbursed my
WjZbXYbbYreimbursed the
hWZaZZaZZreimbursed tom
WgaaYZaaZreimbursement
fcZZZZaaXreli*
gaaZZZaaXrelief
gYaaaZaaYrelief milker
fWaaYeaaXrem cua
WegXXYeYareme*
XZgYXYfYbremember
ZaYZbafbXremember my
WWcXWYgXlremi*
UWYYYZhakremind
UVYZYZhakremind me
YZYZYaZaireminder
ZZYYZZeXhreminders
XbWZUxbWUremo*
dfYZXYabYremote
fhZZYWaaXremoval
gdZZYWaaYremoval $
RWXbWzcXWremove
YYZbZhbZYremove $
ZZZaYkZXYremove .
WZaaZgaaZremove a
ZYaaYlZWZremove it
ZZabYjaXYremove that
WXYaYoaZYremove the
XaZajZZZYrena*
YaZaiZZZYrename
gbYYZXXZfrene*
gbZZWYYZerenewal
icaaYYZZWrenewal $
gWZbYZZacrenewed
jdWWcdZZSrent $
RjXdcbYZarent from
YZYYXabbhrent goes
hWaaYaabYrent half
WfffXYYaWrent in
UmZaXabbYrent received
bWaaiZaaXrent to
cfeZZXXYZrent*
kVZaYZbbXrental $
XfaaYaabarental income
XiZaYZbbYrented
WhaaYZbbZrented out
bbfYXbZZZrents
ZeZZXYZZfrep
iaeZaaXXWrepa*
geYZYYabVrepaid
jaXYZYZZbrepair
kVZaXZaaXrepair $
fYZaYZaaZrepair man
jWZaXZabZrepaired
iWZaYZbbZrepaired the
cWfaccXXZrepairs
fUbXedYYarepairs $
hXZaYZbaZrepairs .
gXaaZaaaZrepayment
fXaaZaaaZrepayment $
XfZZXdfYXrepe*
XfZZXdfYWrepeat
hVYZeYYZcrepl*
eXaagZZZXreplace
XYaagaaZZreplace $
iWaaXaaaYreplaced
iWabXZbaYreplaced $
fYaaYaaaYreplacement
XdTlWXfXbrepo*
XdUmWYfXZreport
XeXjZZeXVreport .
aZYgZaZbYreport for
ebYZXYZgYrequ*
bcYZYYZgYrequest
abYZYbZYhrese*
geZaXZaZWresi*
bhZaWZabXreso*
gXaaYaaaYresoled
gXaaYaaaYresoled $
ahhXbWYYWrest*
ViaaXZbbYrestaurant
iXeZYZZaYrestock
iXZaYZaaZrestock $
ZZXXZaYakret
XgZZcZaaYreta*
hYaaZZaaYreti*
gYZaZZaaYretirement
bkZYXbXaXretu*
gYZaYabaYreturn $
fVdbcWYeWreturn .
bmXZUdaYVreturned
ehaaXYaYWreturned $
XhaaYZaaYreturned my
aiXaWdaZWreturned the
XfaaZaaaZreturns
XfaaZaaaZreturns $
YdYfXfYZXreve*
XfZfYZZaYrevenue
XhaaZaZaYrevenue $
beWeWXYYgrevi*
ZfXfXXYYcreview
WkaaYZaZYrewa*
ZeZYXZYgari
WfaYYaaacri #
iWYZcdYZXribb*
iWZZcdYZXribbon
hXaaXZaaYribbon $
jYYXZbZZZrice
eTYZccaabrice $
gfZZXZaaWrice .
WaYZYkeZXrid
YaaaafZZYrid .
WaYZXjeZXrid of
YXfYZYaberides .
afZaZaaaYriding
XbccXYgXarien*
YbccYYgXZrieng
egZZXZZaXrieng $
ZZZYaafbZrieng tien
adZZfYZZWrieu
dXXYcXXefrigh*
dXXYbXYdgright
ZaZZZaZZhright @times and dates
cgXYXaXYhring
bWZZYaaahring*
dXZaZZaZfrive*
aXaaZZaZgriver
haZZXYZZbro
fYaaYaaaZroad tax
iUZYYYZagrobb*
gVZZYYZahrobbed
hYaZZaaaYrobbery
hYaaYZaaYrobbery .
ZZaZZZYajrobo*
ZZaZZaYairobot
ZaaZZZYafrobot .
ZZaZZaYahrobot @asking
bgYYXfYaWrobu*
hWYYZgYaYrobux
gXaaZZaaZrobux $
VXbcbfVbdroi
bhZZXZaaXroi #
fiXYkVZYRroi $
TYdeYdTbiroi .
VcgZWbWcbroi @asking
YXZdYYaZiroi @buying
hVYZeXaaZroi @car fuel and parts
ZZaahaZaXroi @correcting
WXYaYjZdYroi @deleting
UZZdababeroi @family
WbZbYheYXroi @giving money
bYgXeXXYbroi @pets
hWfYcXYYaroi @times and dates
XXZdYiaaZroi @wages and income
YZYZZZaahroi @wishing and planning
XYYhYZaZdroi bay
XXZZXkadZroi bo
YZaeYZZZfroi bot
aZbcYYgZXroi chi
aZgWaaabYroi cho
YaYYZZaairoi chua
VXbaXWcZnroi dat
fXaZXdaaYroi di
YcZYZZZZiroi do
YZZfZZZZeroi em
XYYaYkaZZroi go
ZXgaaZaaYroi he
ZaZahWbaZroi la
ZagXbaZbZroi liet
XgaaZYbaZroi mung
XYbbYibaXroi nen
gbZZdXaZXroi nha
ZaagaZYaYroi nhi
XYbZlZZZXroi sua
YZZbhZZbZroi tien
WXafXZbagroi troi
mWbaVZbbUroi vua
XWYaYmYXfroi xoa
iZYYbcYYXroll
kXaaXZaaXroll $
gYZZZZbaZrollers
gYZZZZaaZrollers $
gZaaZZaaYrom
gXaaYdYaXron
cVfhUXYXgrong
ZYfeYZZaYrong .
ffXYWYZZeroof
gWZZYaaabroof .
gXaaYaaaaroof fund
eaWZcVYYgroom
cbYXaXZZfroom #
eVZaWYaairoom $
hWYYYabbbroom in
jYZaYZaZYroot
iYZaYZaZYroot canal
fZZaYZaaZrope
gYaaYZbaZrope $
hXbaXaaaYroses $
kXZYWYYYgrot
iXaaZaZaYrot $
gXaaZaaaYrot mat
dgYYjWZZTroun*
egYYiWYYUround
dgZZWZaaYround $
fXaaYaaaZround for
YWaahabbYrounded @repairs and services
YXaagabbYrounded up
hWYZXZZZerout*
gWZZXZaaeroute
eWZZYYaagrow
YkYfXXZZWroya*
fWaaZaaaYroyal canin
UmYfXYZZXroyalties
WlaZYZaaYroyalties $
fXZZeZYZYrrsp
XYgeZZZbXrua .
dRXYffZYerua xe
gWYZXeYYerubb*
XfaaZZaaYrug
WbYYYjYYgrui
egYXZXYYdrun
lXaaWZaaWrun $
bhYYWXZYgrung
cfXgWaZZVrunn*
ahZZYZaaYrunner
fXYgZbZaWrunning
YZYZYbaahruns
YYYaZZabhruns out
gaZZXcZZXruoc
gZWWkXWYaruoi
gbZaeYZYWruoi $
XcZZYZaahruon*
XdZZYZaahruong
chYYWXZYeruot
gbaZcYZZWruou
gXaZZaabYruou ngo
XgZeYZaaZrush
dhaWTbXeYrut
gaZaYYaZZrut @insurance taxes and fees
WiaaYaaaYrut @savings and investments
iUeYYYaaYrut tien
WjZaYZaaYrut ve
haaaYYaaXrán
ZZYYZaZahrét
XaZZZfYZerùi
hWcYYadYarăng
XXaZiaZaarưỡi
hWZZYZZZdrớt
ZcfVUdbWes
kYZYaXZZasa
gYaaaZaaYsa @groceries
fXZacYaaYsa ot
gdcaVZYZYsac
iVaaZaaaXsac #
iXZZYZbaXsac $
bahXXdZWasach
fXaaYaabYsach #
YgWZebYZYsach .
ZaiYYZYbZsach chi
VfZaXXZbisach cu
fYdaZZZaXsach giao
aZaZZdfZXsach la
gYZaZaaaYsach luyen
WWeXZaYajsach thang
hXabaaZbXsach tieng
hYYZXYYZgsafe
gcaaYZaZXsafe*
gcaaYZaZXsafety
XZaWmbhTUsai
XffZXZZaXsai gon
YaaZhZaZYsai muc
WYZaleZWXsai roi
ZaZZjXYaZsai so
abZZXagaYsai thi
UfWWfXWehsaid
XXZaiYZZdsaid $
ZfaaYZZbasaid @correcting
YibbXZaaXsaid keep
bhaWccaXWsala*
lWaaYYaaXsalad
kXaaXZaaYsalad $
dXgZYYaaZsalaries
ZhXWddbXYsalary
cgXYbgYZSsalary $
XcXbeXgYXsalary .
YhYZZabbXsalary came
YfZaZaaaYsalary credited
XnYYbYYZXsalary is
YhZZYZbbYsalary march
YhZZZZZbYsalary of
XWbbkZaaVsalary to
VnWXbZabXsalary was
aWXaWYbcksalary will
hYXXadZYbsale
kSaaXZabasale #
gVabcZaaXsale con
UjhcWYYaWsale*
XgZZZaaaZsalery
XgZZZaaaZsalery came
UihcXYYZWsales
XiZaZaZbYsales $
YYfcaYaaZsales .
aZgXZaaaasales since
WjYZZabbYsales today
gXZaYcaaYsali*
gXZaYdaaYsalik
XiaaYZaZYsall*
XiaaYZaaYsallary
XiaaZZaZYsallary $
fXcaZZabZsalo*
WnZZYZZZYsalr*
WnZZYZZZYsalry
WnZZYZZZYsalry $
eXYfZYaaYsalt
gXaaZZaaZsalt $
ZfdZbUVYgsam
dWYYXZaajsam $
UiccXYZaasam @giving money
ZYYYaZacgsam @wishing and planning
XgZaZaabYsam gave
XgZaZZaaZsam returned
XcWXZgeXbsame
adgYWfYYWsams
ZgaaYcaZXsams*
YgaaYcaZXsamsung
gbXXeYZWbsan
gXZafZabUsan #
iaYZUbZYdsan $
ahabXZaaWsan bay
hXaZXabbYsan bong
gXaZYaabXsan con
gXabaZZbXsan la
XfaaYabbYsan luong
XgaaYaaaZsan ve
jWXYcaZZasand*
gXYYZaZacsandwich
gbaaYZabWsandwich .
iWaaYZbbXsandwiches
gXaaYaaaYsandwiches $
abZVjZYXdsang
cVYacYbbesang #
baXXlcZZWsang $
WiZaYZbbXsang ban
XgaYZabbYsang ca
YZZZhZbbZsang chi
cXaaXZaafsang cho
WYbagaabYsang con
dXYfYaaaYsang day
YZaZXacZgsang do
XgaaYaabWsang duoc
WkgZXZZaVsang gio
WZWYkdaaXsang hom
YYaZhZZbZsang huong
YYYZlZZaYsang muc
XWZYWbaclsang nam
XXYaiabbXsang ngay
afZZZZabYsang ni
YaYZZZaagsang roi
YcYYhYYYcsang thu
XYZZYZXansang tieng
XYaZhaabYsang tiet
gaWhdXZZUsanh
hXaaYaaaYsanh $
XUabaVpTesao
UXedUbjVesao .
ZZZaYakYXsao cho
aaXZYZibYsao con
ZYYWhZiZWsao de
ZZYaeZgXXsao ghi
aacYZZZYgsao hong
YXggZaXaWsao ke
ZZYXZZgZesao no
ZZYgZYYaesao roi
aaYZZagZZsao t
ZaWXZanaXsao vay
XSXcWXYfrsap
XSaYZaZaosap duoc
UTaaWZbarsap nhan
bfbWbYWbcsat
VgdYYaaaZsat for
YhaaZaZaXsat vun
cecWdbUXbsatu*
cjXZWZbaWsaturday $
eWdYfZYaXsaturdays
YXTcYZVgmsau
bfYWXdZYbsau #
pYaXVYbYZsau $
UkaZWeZYYsau @giving money
VjbaYabaWsau cho
bVZYYYZidsau di
SVXXaYddpsau dong
acYheXYZUsau khi
WUaYVbcbmsau luong
SVXZXZccqsau mua
gXaaZZaaZsauc*
gXaaZZaaZsauce
fYaaZaaaZsauce $
gYaaYZaaYsaun*
gYaaYZaaYsauna
gYaaZZaaYsauna $
hXaaYZaaYsaus*
hXaaZZaaYsausage
eVYfVWalXsave
jYYZYaaZZsave $
XYecYYXiYsave .
ZaaaZZZhYsave it
ZaaZYYZhYsave that
kTWeXYadZsave*
hUWeXYadbsaved
lVZZZabbVsaved $
gXZZZZaaasaver
baVeXXaZhsavi*
WUYdYZYeksaving
UVaaZabbksaving up
gdVeYXbWasavings
dhaYYaaaVsavings $
iVZdcZYXYsavings .
UWYZXYaassaw
WYZaZYbbisaw a
XYZaZZbahsaw the
bUTUhaffbsay
gWZaXaZacsay #
bVYZmXfZVsay $
ZaZZZagZYsay it
aYZaZZaZfsay song
VcVWhaXWmsays
XYYYhYZZfsays #
WcZZgXZYdsays $
YXZZcZZbgsays the
lXaaYYaZXscal*
iXaaYZaaYscale
fbZZYYaaYsche*
hXaaZaaaZscheme $
WkaaYaaZYscholarship
WkaaYaaZYscholarship $
gVaaZabbXschool club
fWaaZabbYschool dinners
gVZZdZaaYschool fees
eUXYcdaadschool supplies
fcZZbZZZXscoo*
iWaaYZaaYscooter $
WcZYXZaajscor*
WdZZXZaagscore
YYZZZaaahscored
YYZZZaaaiscored #
hZZZYZaaYscou*
ajVbXhYcSscra*
WgYZXiZcWscrap
aYZZZgZcYscrap that
ZWZaZibZZscrap the
efaaYWbYZscratch card
XYabXiaYZscratch the
WhZZZbbZYscratchcard
gXYdZZaZYscratchcards
ecZdZUcWcscre*
haaZYZaaYscri*
iVZZXfaZXscru*
fXZZYfaZYscrub
hWaaZZbbYscrubs
dYZZZZfaYsd
SbYcWYYapse
UWaaZZbbkse mua
bYZZZZZagsea
XZjYYYfZYsear*
XZjYYZeZXsearch
dUfddWWYcseason
XYhdXZZaaseason .
fYYYeZZbYseason pass
fUYZbfZYbseat
hYaaYZaaYseat #
bXaaXZaafseat $
gVaaYbbbZseats for
ZcaZYaZfZsec
eaUadcWbbseco*
dbUZecWcZsecond
XYaZXZbbhsecond floor
jVaaXZaaasecond hand
iWaaYabaXsecondhand
XcZZYZaagseconds
gZZYYZbbYsecu*
gaZYYZbbYsecurity
aWmTWahUcsee
ZZeZZagZWsee @asking
YYYZZZdZgsee @feelings and greetings
bXfWWddXcsee @times and dates
ZZkZZZZZYsee all
YZcXZZhaYsee last
aZhXZYeZXsee my
ZZgYaZbaXsee what
ZZYaZZZZisee you
gWaZZdZaYseed*
YZaaagaZYsees
WggYYZaaWsell
aYZZYgaacseller
VhZZXYaaeselling
YfaaZaaaXselling a
XhaaaZbbWselling the
kYZacYZZWsen
aWZYaabbfsend
YaYZaagaYsend a
XdcYYYXZisend me
aZZYaZYagsend my
gaYZYZZYesend*
iWaabZaaXsens*
bmXYYbXYYsent
bmYZbWZZVsent $
jWZZZaabZsent .
fXaaZabaYsent anna
XfaaYZbbZsent her
WjabZYaaYsent his
SrZaZZabUsent me
gWaaZaabXsent mum
iWaaaZbaVsent my
aiYaWXaabsent the
aWeZYYYagsent to
rYaaZRXYYseo
rYaaZRXYYseo $
efWaTcYYesep
kUYYXYaaesep $
WiZaaaabWsep cho
XaZZZaaagsep gui
UoaZZZbbTsep thuong
VkZZZZbbWsep tra
YcYYZaiaXsepa*
aaYYZahaXseparate
VZefebXYWsept
aWfcdaYZXsept .
XWefbYXZdseptember .
fdfWcWXYZserv*
fdXYcXZZbservice
feYZaZaaWservice $
fXaaYZaaZservo
YhYYdcZZWsess*
dYTahUbWiset
cfYYUYYYjset $
WiaaYbbbXset @times and dates
VWaZXZeakset a
XYbaiZaaXset it
nTZfWZaZWset me
gYaaYaabXset of
XYYYjZZbbset the
gaZZYaaaYsets $
akXYbYdYVsett*
amZZWZZaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
gdZZXZaaWsg
efZZXZZZash
hWZaYZaacsh $
eXZZYZaZgshak*
gWbaacYYcsham*
fXaaZaaaYshampoo for
ffUacWcXYshar*
cfaZXaaaWshare $
gaYfVZZbXshare of
gWaZZbabYshare phong
fYaaZZaaZshaw*
WeYUdfVcdshe
UieYbdZZUshe @giving money
YhZZZZbbZshe @loans and debts
WfZacZaaYshe gave
VgYaZdaaZshe paid
XgaaYZbaYshe sent
WaYXdaaZgshed
hXaaYaaaXsheet
gYaaYaaaYsheet music
hXaaYZaaZsheets $
fWZZdZZaYshelter
ccYYXYYgbshes
YfYbbWYZeshif*
YhUZdXYZeshift
XkaaXZbbWshift $
fbaaYaabWshift .
aYZYZaabfshifts till
hZYXdYYYcship
iZYYcbYYZship $
gaYWdYZaaship .
haYYWYZZdship*
gXZZYZZadshipping
fcZZXcaZXshirt
gWaaZaaaZshirt for
hYaaZZaZYshoe
fZYXccYYbshoe*
gZYXccYYbshoes
hZYZWcZZcshoes $
fYaaZaabYshoes for
XgYbYdbaYshoes i
XfaaZaZbZshoot .
gXaZXabbZshooter for
gfYXaWaaXshop $
XYbfUZcYgshop .
iUZaZZbbYshop for
UiZaYcaaZshop hoan
XfaaZabbYshop on
gWaZZZabashop rent
cbgdYZVWbshop*
eegWWcYYVshopee
gbXZYcaZXshopee $
TlYaYaaaZshopee hoan
XbfYgZaZWshopping .
UeZZeYaacshort
eYZZYhZZXshot
YYZaZhaaYshot of
TVXVpdbXdshou*
STYWqacZeshould
UWZasYabUshould be
eXZaWXZbhshould get
ZaZahZaZXshould have
VaWXSYhaoshould i
YYZaiZZaYshould read
XYaalYZaXshould say
ZZZbXhabXshouldnt
YZZbXhabYshouldnt be
ZhZZYcZaYshov*
YcnaZabYPshow
hceXUYacWshow $
ZahXaZYbZshow .
ZYgbZaZbYshow all
gVZaaZabashow but
WjWZZaacZshow dam
YZfYaaabZshow everything
WWieYYfbUshow me
ZYkXZYZaashow the
YZgYaaZbZshow us
ZZhWbaZbZshow what
eZXXbfYYashow*
WhZaZabaXsick pay
ZiWgWYYYbside
XXYeZaaafside .
VkYgYZZaWside @work done for others
WkZaZaaaYside gig
WiZaZaabXside job
gUbXfdWYbsieu
iWYYdbaZXsieu am
eUbYfdWYcsieu thi
ZfZZXZfaXsign in
aZZZZagaZsignal .
WiXYdbYZbsigning
jXZZYZaaYsili*
kcYZWbZaVsim
faZaYaabXsim #
fXaaZZaaZsim card
iVZaZZabZsim du
UZkkXWWYZsinc*
UZljXXWZZsince
ZZZiaaYaYsince i
YZiaYZaaYsince monday
ZZgaZaaaYsince spring
YbgcYZZaWsince the
gbbZXaZaXsing*
hUZZYfaaYsinh $
iWaaYaZbXsinh cho
fcaaZaabUsinh gioi
WXYXZZaZosinh nam
dZWVaeZYfsinh nhat
jWabcYaZWsinh to
iXZaYaaaYsink
jXZZYZaaYsip
iYZZZaaaYsip $
gaZaaYaaXsis
XgYZYbXeasister .
WhaaaaaaXsister sent
gXabXabaYsister was
fWaaaaaaYsister with
dWaafZaaXsisters
bhbbZbYYUsitt*
jUYZadZaXsitter
iWaaYZbbZsitter $
VjdbZYZaWsitting
XgZaZaaaZsitting $
ahYZXdaZXsiu
gbYeZYZZWsix
kbYYYZYXasize
jYYZZaZZasize #
gcaaYYZZYsize $
gWaaZaabYsize l
hbYYXdaaWski
gXaaaZaaZski pass
fZXXgeYYVskin
hXZaYZaaYskin $
fXZZYZaZfskin*
fdXYWWXlXskip
YaZaYXZiaskip it
gXZaaaabZsky
gXZZaabbZsky sports
deXXZWYXislee*
WdZZYZYZjsleep
XXZaZaZajsleep .
WhaZcZZaYsleeve
hYZZYaaaYsleeves
YcYYYZZaislep*
YcYYYYaajslept
WaZZZaZaislept #
hXaaYaaaYslid*
geYbXeYYWslim*
gaZcZYZZYslimming
faZZdYaZXslip
gfZaXYaaVslip*
chZaXZaaWslipped
VkaaZaaaWslipped me
fXaaZaabZslippers
XgYZXZYZgslow
YZZZYZcZhslow*
gXaZZcZZYslus*
faYYYYZZgsmas*
YYZZaZZZjsmel*
YYZZaZZZismell
XZXgZXYYjsml
bcYXWcYYhsmok*
gXaaZcaaXsmoke
YYZYaaaaismoking
YYYYaaaaismoking #
hYaaYZaaYsmoothie $
dXZaYZfaZsms
gYcXWZZZesnac*
gTcYXbZZesnacks
dgZZYYaaXsnow
YVZdfeZUdso
daaZfVWXgso #
eaVVnbYZVso $
UVYYgeYYjso .
gZaZXYbXfso @asking
XaZZWlaZYso @deleting
TcXdgadaVso @receiving money
XXbaiZaaYso change
XeYYeYfaWso cuoi
ZZZZZhaZZso delete
cXZYXZZbjso dien
XecjWWWYbso du
VZgkWXWaaso far
ZZjYYZZbXso hom
ibdWUUbZeso i
WWaZjZabZso make
hWaaXZbbYso mi
fZZYYZZadso much
XXaZXZcZlso nha
YZaafZZbZso put
XWYZZfZahso ra
ZYaaYgaaZso remove
XZeahXaZXso roi
ZZXjZZZbYso sanh
hXeYYXZfVso sinh
YYZaYhbbYso take
YZWeaaYbfso thang
aeZYccaaVso the
dWekWXXaWso thu
UXVbkdjXUso tien
YjZXWbbbYso tiet
WjaZYYbbYso trung
ZZdiZaVcWso voi
gaYYaaYYbsoap
hVZaXYaadsoap $
gXZZYdZZasoap .
UjgYWXYZesoat
WjaaXaaaXsoat ve
XfZaZZbbYsoc
chZZXZaaXsoci*
XiaZYZaaYsocial
hVYYecZZYsocks
fWZaeYaaZsocks $
fYaaZZbaYsoda $
cgaaXYaaXsofa $
baZZYYZafsofa .
bfZZbYZaWsoft
gVZaeZZaXsoft play
kcaaVZZZXsoft*
lYaaVaZaYsoftware
kYaaVaZaYsoftware update
aXZYeXYYisoi
bgZZbZZZYsola*
afZZcZZZYsolar
QqbYXXZadsold
UkaaYZabXsold #
SpZZXaabXsold $
WbZdYZYagsold .
UkaaYZabXsold a
XgaaZZaaYsold eggs
UnaaYZbbVsold my
XgaaZaabYsold old
XgaaYZaaZsold one
iZZZYYbbXsold out
VjZaZaaaYsold some
ShZZXXabjsold the
fYZZdaZZYsold*
fYZZdZZZYsoldering
cfaZXZaaXsom $
XiUaUabdesome
WgZZZZaacsome @baby things
WfZaZZaacsome @buying
WfZaZZaabsome @school and books
WfZaZZaacsome books
YZZZYZZZjsome music
WgZZZZaadsome toys
YeWUXZjbdsome*
TdYZYYeahsomeone
VjabaaabUsomeone bought
dcYWVWjdYsomething
aaZZaZgZYsomething .
dfXZbbYYZson
aiYZdXaZWson $
YgadYZaaXson .
iWaaYaaaYson lai
XXZZZabbison turned
aaVbUVfhcsong
bbZZaagZXsong thi
XXZcZbaafsong toi
YYZaXYabjsoon
ZYZaXZabisoon .
VbXXgbWddsorr*
WbXXgcXdcsorry
YfaaWYaXhsorry for
XZbbgaaZXsorry it
bVYYgXYZisot
cXZYXaZZisot #
aXaaYZZahsot $
hXZaZabbVsot mua
abXXdXcXhsoun*
WgYaYZaadsoát
jeYZeWYYVspa
gXaadXZaYspa $
WhaaYZbaZspace @rent and housing
WgaaZZbaZspace rented
dcYYXZiZWspan*
dcYYYZiZWspanish
cfXdXeYYWspar*
ZgXdXcZZWspare
gXZaZZaaZspark
bXXXWYhcfspea*
YaYYYZiYespeak
XYYZiYZYgspel*
YZZZhYZZcspelling
fQcjXXYYespen*
TVciXZXZlspend
YXVaXaZbnspend $
VYVhZZbafspend more
YaZiaaYaWspend on
XYXYaabYkspend over
VXbmdbbXUspending
YZXhZZeZYspending .
YaWhZaaaZspending this
kRafXYXabspent
lSWXYZbbespent $
kYZYaaaaVspent about
jZWXbZcbWspent my
bYdhXZYaVspent on
XaahaaYbXspent today
gWaaZZaaYspf
fXaaZaaaYspf #
eXVeaZfXaspli*
WgYZXZYagsplit #
hcZaYZaaXspon*
hXaaZZaaYsponges
fXaaZZaaZsponges $
WgaaZbaaZsponsor
iVaaZZbbYsponsored
bffXXZZaXspoo*
XgfXYZZaYspoons
egYZeXYZWspot*
jVaaYZaaYspotify $
XgaaYaaaZspotify royalties
gXZabZaaYspra*
dfZaYZaaXsquared
fYZZYYZZfsque*
hYaaZZaaYsqueegee
eUbcWXaagst .
nUZaXZaaYstaf*
mUZaXZaaYstaff
kVaaYZaaZstaff @wages and income
hWaaZZaaZstaff wages
cfXXVbYYfstag*
ceYYWXZZhstage
afZZYYZZdstai*
fbZZXabbXstall $
hRYcabZacstam*
gXaaYZaaZstamp
fSYcbaZadstamps
fYaaZaaaYstamps .
heYYWZZZZstan*
cgYYZbZZXstand
iWaaZZaaYstanding
YZYZZZZZkstar
VWZbTZcekstar*
VWaVVddfistart
YYYYZYddgstart .
YYZZZbaagstart @times and dates
dbbfYYYaVstarted
ZXagZaZaYstarted .
YWXYYZeakstarts
WXZaaaabhstarts #
YYZZZaZbhstarts @times and dates
agUkUVWcestat*
ZhaZYZaaYstate
VhaZZaaaZstate @savings and investments
VhaZZaaaZstate @wages and income
WhaZZaaaZstate pension
ZbYdXYYagstation
fcXiYZYYWstats
ZgWiXYZaWstay
YZXbgXYYestay*
YdZZgZaaXstayed
YYZZZaaahstaying
YYZZZaaaistaying in
fcdZWdZYVstea*
hWZaYdaaXsteak
hXaaYZaaYstee*
gXaaYZaaZsteel
aXZYZabbhstep*
jXaaYZaaYster*
hXaaZZaaYstet*
hXaaYZaaYstethoscope
dgYYeYZZWstev*
lVZZeYZZXstic*
gXaaZZaaZsticker
hXaaYZaaYstickers
gXaaYZaaZstickers $
iXaaYZaaZsticks
VWZaVVbgnstil*
UWZaVVchnstill
VYZYZaaamstill @loans and debts
VXZaZZaegstill @wishing and planning
ZaaaYZZZhstill awake
ZYZZZaaZhstill has
XXabaYaahstill hasnt
VYabaabagstill need
WXaYZaaZkstill owe
WZZYZaabjstill owes
fXaaYZaaasting $
XlZZYZaaYstip*
XlZaYZaaYstipend
XlZaYZaaYstipend $
gXaaZaaaYstocks $
haZaYZaZYstok*
hbZaYZaZYstokvel
ZcVVWVWtdstop
ZYYYbYYoWstop .
ZbZaYaZZgstop @buying
aaaZZZZgXstop @correcting
aYZZZZZjXstop @feelings and greetings
abZaYaZZgstop buying
ZZaZZZZiXstop stop
ZZZYZZZdhstop the
dWfXXXXfdstop*
fVaaYZaadstopped
ZafYaaZaZstops
hcZZXZaZYstorage
fdZaYZaaYstorage unit
gXaaZaaaYstore $
WegYYdZaWstorm
ifYXbbYYVstra*
hXaaYZaaYstrap
ZfZaYabbXstrawberries
egcdUWYYastre*
diYYXZaaWstream
haWXZhXWbstri*
acYaXjZYYstrike
YYZaZhaZastrike the
hXaaZZaaYstring
jWZadYaZWstrings
hYaaYZaZYstrings $
iXaaYZaaYstrips
hXaaYZaaZstrips $
hXZaYcaaYstro*
cbYXYYfYcstuc*
cbXXYYfYcstuck
ZZaabZgZYstuck .
WbZZZaaagstuck in
ZdZZgaZaUstudent
XfaaYZabZstudent $
VhaaZaaaYstudent finance
WhaYXYZZfstudents
iXZaWcaaYstudio
gWaaZaaaYstudio #
bSiZcZdWastuf*
cTiZcYcVastuff
lXWZWfZaXstuff $
WZgdYaZaYstuff @asking
YXaYaYfadstuff from
YagZZaaaZstuff i
YaZZhaZaYstuff to
gXZaaZabYstun*
gXZaaZabYstung
gXZaaZabYstung $
bdhTaZdWYsu
ehYZXYZbWsu $
dWfZYYXZesu .
WeXcXYZbgsu @health and units
WgXZXZZbfsu kien
WgdYZaaaXsu thang
cWYanYcXVsua
eVZgfYZaWsua #
gXXYjdXXXsua $
aXbWaaeWhsua .
acYefYZaWsua @giving money
feZZVXZZdsua @household things
RVbboYbbYsua an
rWcaQbZaVsua anh
ZfaZZYaaZsua ao
VXbahZabZsua banh
VfZeeYZaXsua bo
icYXXbXZbsua bot
SVaapXbbXsua ca
VXaaiaaaYsua cafe
caZZfZabWsua cho
eXZhWaabYsua chua
UXbbjZbbZsua com
WWabkZabXsua con
jYaaWYaaZsua dau
XXaZjeZYWsua di
chZaWaZaXsua dien
YYZagaaaasua ghi
YZYbiYbaYsua gium
VXabiZabZsua grab
ZaXgdZaaXsua het
XYZajYaaZsua ho
SYXbqTgZZsua khoan
hXZbYZZaZsua la
hTabgYZXYsua lai
gaaaWZaaZsua laptop
TRaatZabWsua luong
gfaZVZaZXsua mai
ocXXTYXZdsua may
XYXXkZhaXsua ngay
gceZVYZZYsua ong
UYbajZaaYsua pho
VXbbiabaYsua sang
XZZYgYfaYsua so
VXaaiZabZsua taxi
VWZamZbbXsua thanh
PUaauYabXsua tien
TXabkYbbZsua tra
SWbamZabYsua xang
ebbcScWXfsua xe
ZcVbeWWYjsuat
feaaVabbWsuat $
fYgYVWXXisub
gcZaYZaaWsub $
jcZZWYaaXsubs
hdZZXYaaYsubs $
gXiYXWXYdsubs*
mWZZZZZaXsubscription
kXZaZZZaYsubscription $
YZjaaZYaXsubscriptions
fYaaZZaaYsubw*
iXaZZaabWsuc
iXaZZaabWsuc khoe
hYaaYZaaYsui
gcZaZYaaWsuit
iWaaYZaaYsuit $
fXaaZaaaYsuit for
XeVkaZYZXsum
aZXhaZZaZsum of
ZadlWWbVasumm*
XYWoZZXXcsummary
YZYmaaYZXsummary .
XXfeZZYabsummer .
fZfXYZZaXsun
hXZZYeZZXsunb*
XfcVfbUabsund*
YfbWfcUZbsunday
bUdVfcXbcsunday .
acZeVXZZfsung
hXaaYaaaYsung*
hXaaYZaaYsunglasses
bWZZXfZZfsunn*
eXZaXfaaYsunnies
XYaaZaZaisunny
WYaaZaaahsunny .
jWaZYZbaYsuoi
gYaaYZaaYsuon $
cdYYXYZYhsuon*
ceZYWXZXhsuong
fYaZaZbbXsuong $
XZZaZaabgsuong mu
gbfYXYZZWsupe*
dSdaccYZbsupplies
dUXYddZacsupplies $
XYYYYZfZhsure
agYdWXZYdsurv*
XgaaZaaaZsurveys
gYaaZZaZZsurvival
fWaZbdaZXsushi $
aaXacYYZhsuất
kaaaWYZZXsv
jZaaXYaaXsv $
ZZaaaaYZfswea*
geYcYaZYWswee*
fXbaYbbZYsweets
agZZZYaaYswep*
agZaYYaaYswept
fXbeYZZaYswig*
gXbeYZZaXswiggy
iWYXcaZZbswim*
hWYXcaZZcswimming
fWaaeZaaWswimming $
fYaZZaaaYswimming was
fZaZYbbbYswimming went
ZeXYbWcXfswit*
ZeXYbXbXgswitch
YaYahZaaYswitch the
YZaaYaZZhswitch to
fdYYZaaaXsyndicate
XgaaZaaaYsyndicate @receiving money
YdafYZaaXsyru*
YdafXZaaWsyrup
aXagYabbYsyrup $
cYfZYabXbsách
gXabYaaaYsên
gWaaaZabYsăn
gVaYbXZdcsơ
bfZYcXZZZsơn
bfYZYabbWsư
hVYZbbYXesạn
ZUZZXZZdlsắp
hZaaYZaaYsắt
mZabZTYYasẹo
WYaaZZbafsẽ
YYYadaaWhsố
bXaaYZaafsốt
XegUTgcXbsổ
gXaZYabbYsở
fYaZZaaaXsức
haacXbXXasữa
XcggaZaUWt
ZfbidUVYVt #
ZehdXWXZZt $
eWWfZZZbct .
eVgedWYZUt @giving money
YZgcZYZbYt @groceries
aYYfaabbXt @health and units
aYhXaZZaZt da
YZgcZZZbYt tieu
gWYYcdZaYt tra
ZZfYaaZbat xem
WbgcbYZWdta
kZZfWXaaVta $
TTkfTaYbgta .
UiabZZbbXta @buying
VdYZccZZbta @giving money
XgZaZaabXta duoc
ZfXYaWbYgtabl*
XgYYbXZZftable
XgaaZZaaZtable .
XTbbYaabjtable for
gWZaXZaadtablets
jXaaYZaaWtablets $
hXabYaaaYtabs
ZgZaXYbaZtac $
VXXdhYjZVtach
WYYfhYYaYtach ra
ZZZYZagaZtach tien
dfSgUWcVhtai
ieaYXYaaWtai $
YYYhYgYYatai .
fVXYWWfXmtai @deleting
VhaaaZaaYtai @rent and housing
ZZZjXacZWtai chinh
cfUXSVeXotai khoan
gaaZZZabWtai lieu
hSYYcgZZZtai nghe
TjZZYYZaetai nha
XdaZYYaagtai xe
fYaaYZbaYtail
hYaaYZaaYtail*
SXVdXtaYatake
XYYeXkZaXtake away
YVcYUkYbftake it
YYZbYiaaYtake off
ZaZaYhZaYtake one
WWZaXqbZXtake out
ZZaaYkZYYtake that
ZWYdWpZZWtake the
gXXZcaYZctakeaway
hWZaXZZadtakeaway $
fbYbYZaaXtakeaway .
afYdYYaaXtaken
VfcdbeXXWtaki*
VfddadYXWtakings
XhZZZaaaYtakings $
XcXYXXjXftalk
ZZZZaafZatalk to
bXXYbXdiZtalk*
WYaafYaactalked
eYYYYZefXtalking
ZaYYZZefYtalking to
XaYfYZZaftall*
edbYYcUbZtam
iVabZabaXtam #
eVYaXeaZftam .
YjYaXZbaXtam ung
gYaaZZaaYtampons
YabWcZXXktan
VgYZcaYbctan #
VaYZUXbbotan $
gddZVeZYUtan gia
ZcYYeaWYgtang
aeYXUYZaitang #
ZlZZVXaaatang $
dWYZfeZZWtang .
bWaaXabagtang ban
SnZYeYabUtang ca
iVaaXZbbXtang co
VdaZeZZZdtang gia
XXYgYaabdtang hay
dSaYcWbahtang len
gcYZZYYZatank
fYVZVceWhtao
gcZZZZaaWtao $
hWZaYdZZYtaob*
hWZaYeZaYtaobao
gbYVbdVXdtap
jVaaYZbbYtap #
ghZZUYbbVtap $
fSXXegYZctap gym
kXZZXZaaYtape
jXZZYYaaZtape $
gYfXZaZaXtarg*
gbZaYZaaYtast*
gaZaYaaaYtasting
dbcbRbeUdtat
heZaXYZaWtat $
XagdYfXZUtat ca
agZaYZaaYtat nien
faaaYZbaXtattoo $
hVXWacYdctau
hcXYdcaYUtau $
fYaaZZabXtau cao
ZiZaYZZbXtaug*
ZiZaYZabYtaught
bYYZZZYYjtavi
YZZZZZZZjtavi .
ebddcUUXdtax
iVaaYaabXtax #
pUYZWZabYtax $
VeYYdYZZftax .
VkfaXYZZXtax refund
hXZaYabaYtaxes $
fYcXhdWXUtaxi
fYabXabbXtaxi #
ecWYfaYYYtaxi $
fcfWZfXXVtaxi .
gYaaYZbbYtaxi home
aYabYfaaYtaxi ra
WXabiabaXtaxi sang
aXZaiZaaXtaxi to
fXaaYaabYtaxi ve
fYabZYbaYtaxi was
ddWZUdYeatay
fjYYYYaZVtay $
ZfZZYeZZYtay @giving money
cgZaXZaaYtay cho
beZaZXXYgtay di
YgZaZZaaYtay tip
hXabZZbaYtay trang
hXaZZZaaYtay voi
eZYSZcbcdte
kTbaYZbaYte #
faZZeYZaWte $
dfaZdWbaSte .
eWZYXYdZhte @times and dates
jXYYcWZZctea
lVaaWXaabtea $
aeVeYWgYYteac*
YdZYZZhZXteach
fWaaYaabZteacher $
afaaYZaaXteachers
WgXgYZZaYteaching
YhZZZaabYteaching .
hWaaZZbbYteam $
YZaaZgaZZtek
eaXcWWfWftell
XXZcZYdZgtell me
fYZcaZZZYtell my
bZaZZagaXtell you
WdZZXaaaftemp
ZcYZXZZZitemp*
hXaaZZaaYtemple
gXcUeZTUlten
hYaaZaZaXten $
YZaagZabYten .
ZZbZaaXagten @asking
YZYahbbaWten @deleting
aZXZZZXZlten gi
ZZYZhcaaWten khoan
gYaaZaabWten mien
afZXcWZactenant
gZaaWZbbYtenant $
WgZaZabbXtenant in
SmZbWZbbYtenant paid
cXZdgYZZXtenn*
jWZZYZabXteo $
aXeddVcXZterm
eUhedXaZVterm .
agZZXcaZYterr*
gYYYeYYYctesc*
gYYYeYYYdtesco
hYaaYaaaYtesco $
dZUbTjXWitest
nWaaXXbbWtest $
TbXZZdZZitest .
ahaeXVUXetet
ejZYWYbbUtet $
VfcWcXYYftet .
ZWYaZabbgtet nam
XcZYYZYYktet nay
ZZZgZZYZctet toi
fYaaXZbbZtetanus
WgaZYZZactexa*
WfaZYZZadtexas
aaYYXZYZktext
jaYZbYZaWtext*
kWZZbZZaWtextbook
gYaaYZaaZtextbook $
bZgecWUXbth
dXahVZXZcth #
cbYZUZbbfth $
bUeYhYXYdth .
aahWZaZbYth ?
aXiZYaaaYth nay
fWdWWgeYVtha
hWZZdaaaXthac
gVZZdaaaXthac si
ebbhXXYZWthag
YecgZYZZWthag nay
hdVcYbXWathai
fbZXWXaYgthai $
UkZYdYaaXthai san
ffbZVWYactham
fWdaYZaaYtham khach
hVaaZZaaYtham quan
hWWhZaaVathan
WZdgXYZYdthan $
iVUiYaabWthan @times and dates
ZaWgaaabYthan last
baegUZYYathang
cSmjZcYaMthang $
eQafTXeaithang .
WjZYZZbbXthang bai
jWZXZXZeathang chau
ZeXXYZaZgthang chua
hbbWWYZbbthang co
WgZdZabbWthang con
ZfXXYZhaXthang cu
WZYhYbbbYthang cuoi
XWXieaabYthang dau
WlYXcaaaVthang do
WfYYhYabWthang hai
WhZYaaabYthang keo
gWaaYabbYthang lon
YhZYZabbXthang luong
biVUWYbagthang minh
baWjaaXaXthang nao
fecgVaUZVthang nay
ZYYYaaaahthang nhac
cfZZXZbbVthang nho
eaceYYZaUthang ni
YYZcZaZafthang nua
iUXYcabbYthang phu
YZdhYYXZcthang roi
SSYXWadduthang sau
fWeYYcaaXthang tam
geZYYaaZVthang ti
WYXhZaaadthang toi
XXdYbaYbgthang tra
SefcecbYRthang truoc
WhYYXeadWthang ut
UZXVrZYZcthanh
SXZZlZabdthanh #
MRabzZccVthanh $
YYZbgYabZthanh @gifts and occasions
YYaahYZbZthanh @giving money
XZabhZaaXthanh @meals and snacks
aaZafaaZXthanh @times and dates
ZZZafYZbZthanh chi
jXaaWabbXthanh hoa
YfZYWZabethanh long
XmaZVZbbWthanh ly
ZYaahZaZYthanh tien
jicXQeZaSthanh toan
deWXVWXbkthank
ccWXVVXiithanks
XYYYYYZigthanks .
icXYaWYiTthao
fcZaXZaaXthao $
iWZcYZZaXthap
gXaaZaabYthap huong
SSZVhjVkcthat
XZeXiiYVTthat $
TSVVciXjjthat .
eVbTbZWfethat @asking
VXZZaeZYhthat @buying
YYZabYbZgthat @clothes and shoes
ZaaaZhZXYthat @deleting
aYYZfgZYXthat @meals and snacks
WYaabYaajthat @shops and brands
ZYfYYYcgXthat i
XYXdfYYgXthat in
XhaaYaaaYthat nghiep
WXYYeeYkVthat one
YYabhZbZYthat ra
WYaaWZbbjthat shop
ZaaahYaZXthat should
ZZaahZZZYthat to
fVVWdcWdethat was
dZUUadadethat*
cZUUadadfthats
jcaaZXaZUthats $
XXYYafcdathats @correcting
YYYZZgceWthats not
XfYgVXZZethau
XfaaZaaaZthau @giving money
XVZgYZaafthau con
bZXYgZWZfthay
dVaZcZaacthay #
UlYZlWZZSthay $
dWYfXfaYXthay .
YWaaYabbhthay @car fuel and parts
XXabYZbbgthay @clothes and shoes
XYabYabbgthay @games music and films
hXaZYabbXthay binh
gXaaYabaXthay bo
jWbbWZbbXthay bong
iXabXZabXthay cai
hXaZYaabYthay day
gXabYaaaWthay dien
QUbboXaYdthay doi
hWabXaabXthay khoa
kWaaXabaWthay lop
feaaWbaaUthay man
jXcYXXZZbthay nhot
iYabWaabWthay rang
VYabWZbbjthay ve
baaaWZaZgthay vo
gXfaYZZaXthay xich
aYcYgdVWcthe #
YafSdlVXZthe $
WbgbTTebgthe .
adbbVbfUbthe @asking
UaddaYWbfthe @baby things
bbWdedYcSthe @buying
caaZffVWXthe @clothes and shoes
UfWYcdcYcthe @correcting
YgXXfdXcVthe @cosmetics and hair
XdZdgeYYTthe @drinks
XgVXcZdeYthe @electronics
eccbZaVYbthe @family
gaXXZcYZbthe @feelings and greetings
hcYaXcZZWthe @friends and flatmates
aceXZceYVthe @giving money
XaWahdWdZthe @groceries
cZcaTdeXathe @health and units
YaZcfdbWWthe @hobbies and garden
UgacYbVbdthe @insurance taxes and fees
hVYdbZZaXthe @loans and debts
XfZWffWaXthe @meals and snacks
gUWcabcYathe @refunds and paybacks
eZXceeYZUthe @repairs and services
bZacgZWYZthe @selling and takings
bdYfbaZYVthe @shops and brands
TfZdgfYXTthe @sports
VfYXZZdXhthe @subscriptions
aZZaefVVdthe @transport
bcaZfXaXYthe @travel
ZReVedZXithe @wages and income
hcVVXeXZfthe @weather and sport results
fcaaVZabXthe a
YZZZhZacYthe amount
XdWYbXeYhthe app
eVYYccZZethe babysitter
ShZZWbYdgthe bank
hYbbWZaaXthe battery
YfZZYZabathe bbq
ZYZcZZXZithe best
bgYZXaeaVthe bet
ZZdWbaZZfthe bike
mXYZVYcdWthe bill
eYXZgYaZathe boiler
bYYZYZaZhthe cake
XgaaaZbbZthe candles
ebcccVYZYthe car
aaXXaahaYthe categories
fZaaWZaaZthe chain
WgZcZZaaYthe chair
bgbbWZaaYthe change
gXZaZZabathe charity
bYZZgcZZYthe chemist
iWaaYbbaWthe cinema
XhYaYYYZethe co
ZYZYdhZZXthe coffee
WgYaYcbaZthe company
ZefYWYYabthe council
ZbZZXbhZXthe currency
XeXiZYZbXthe damage
YZXXjZfZXthe date
abYZdXZZfthe deposit
jXaaYZabWthe dien
ZdXYZafbYthe difference
fYYZdYaYbthe door
gXZaZZabZthe driver
ZXdgYYaaYthe duplex
WZXciiZXUthe end
XYZadgaZZthe entry
aaXXaaXaithe exchange
gbYZcaZaVthe flight
WdZahYaaXthe flowers
iVecWbZZXthe food
ZZaafYbaZthe fuel
bgaaYYaZYthe gate
hVaaYaabYthe gig
gWaaZabbYthe girl
hWaaYZaaZthe girls
VcbccdZYXthe golf
gWaaYZaaathe grandson
WYbYiabbYthe groceries
iZZaXZabXthe guy
fYYdZZaaXthe hall
fXaaYbaaZthe hospital
cQYcbaYZithe house
YYYYfYiZYthe jars
dWYbXYZahthe job
eaddXVYZdthe kids
bfZaXZbbXthe lady
XaaZXacZgthe language
XUhbefUaXthe last
XfaZaaaaZthe leftover
YYhWXgcZWthe list
agYZYZdaXthe little
hVZdZZZaYthe loan
XgaaZZabYthe logo
gaaZZYabXthe machine
ZfcdWXYZYthe market
ccYXYYZafthe match
WXaahZbbZthe meal
aUfXZfYZdthe money
cfdXabYZUthe month
aZVjaaabXthe most
XXZfXXpYTthe nao
XgZZYbZZbthe neighbours
gWeaXaaaXthe nho
XZZZhcZZYthe note
ZaZaYZZZhthe notifications
YYXfdZYacthe numbers
gZbbWZaaYthe oil
VZdcgdXXYthe one
XgaaYabbXthe open
YZYYfdYYbthe other
agaaYYaaYthe pair
ZVXdXZabkthe party
VeWYdaeeWthe phone
YfXZdeZZWthe pizza
gXZaXZbaathe plate
bVfYdXXccthe plumber
eYZZXafaYthe pound
ZaeYXXaahthe pram
hXaaYYaeWthe price
XVaaUZZbnthe prize
gZXeXaYbXthe quarter
WgZZYdbbXthe rain
YXYafaceXthe receipt
aZYhaaZaYthe red
YcfVfbWZYthe rent
gbZZXZaZbthe roof
ZXgYdYZbYthe salary
VeXYWegZbthe same
XhYedXZaVthe school
fZZZWZcZcthe screen
UdXbbeZZdthe second
eaYfXbbaUthe shop
gYYaZZbbYthe shopping
gXZZZabbZthe staff
dfaZYabaTthe street
fXaZYabbZthe tap
ZZgZdZZaXthe tax
gWadZZaaYthe team
ZWZaYaabithe test
hYaaWZbbYthe the
YdZZgYaaWthe till
aXYaibZaXthe tip
YabZfYabXthe tips
kXYeTZcbWthe total
WgZZcZaaYthe twins
fWZZdZabYthe tyre
jZeaVZaZXthe tyres
eYYfYZZaZthe venue
iYaaYYaaXthe viettel
WgZcZaabZthe village
aaXXbaXahthe weather
hYabVZYacthe weekend
adbdVaXZbthe whole
hYUjYYZaWthe year
dfYYgYZZVthem
bfYYbeYZWthem #
cjWVhVXcXthem $
bXdTbfUdcthem .
fXaaYaaaZthem @car fuel and parts
ZZbaYZYZhthem @family
kZYYWWfbYthem @giving money
fXZaZYbbZthem @meals and snacks
VlXaVYfbZthem @receiving money
UjYZWZfaathem @wages and income
gYZaaYbaYthem an
XXZaZgaYethem back
hYZcZZaZXthem bao
hWZadXaaYthem ca
qXYXXVebWthem chi
afZaYZZbZthem cho
YWYhgZZaXthem co
WgXdYadaWthem duoc
hmTYQchYTthem khoan
fVZZdabbXthem ly
jWZaaZaaXthem sua
ToYYVZhZXthem thu
fWaZdZaaXthem toan
eTXYbYZhethen
cWaZXZbafthen $
WYYYgYYibthen .
fXabYabaYthen a
ZaUiaWhWYtheo
iWaZWYdaZtheo $
caYgXXeaWtheo @times and dates
YYXkZZdaXtheo tung
dXZZYYaaftheo*
gWYZXaaaethep
cTeUafeVdther*
hXYZbYZZdtherapy
hYZaYZaaZtherapy $
ZUfUYggVethere
ibZbXXaaXthere $
YbdVXeaXfthere .
bVcYcaaZcthere @asking
cYbZWhZaYthere @times and dates
YaXYZYlaZthere a
gYabYZabYthere and
hYZbYZabXthere are
VZZZYZabkthere too
aZYaYhZbYthere twice
fYaaYZabZthermal
aWYYXZfahthes*
gXZaZaabYtheu
VeYZdeWWfthey
aZgZYZZbYthey .
WhaaZZbbYthey @buying
agWZcbYZZthey @giving money
lUaaYYbbWthey @insurance taxes and fees
cfaZbbZZTthey @receiving money
YfZZceaZVthey @refunds and paybacks
XUaZYZbblthey @selling and takings
UiZZYeaaWthey @wages and income
dWaYYZZaithey @weather and sport results
WaXYXfaZithey @wishing and planning
lUaaYYbbXthey charged
TgZZfbabWthey gave
fZaaYZaaYthey got
cWaZYZaaithey lost
aYaafYbbXthey only
ViZaYcabWthey paid
VfZadcaaWthey refunded
WgaaYYbbathey returned
aXaaYZbbgthey said
WTaaYZbblthey sold
XYZaYZbZjthey want
UcWadcXecthey*
YhdiVXYZVthg
bWegYZZaYthg $
WgZgYZZaXthg nay
ZaYUVXnYfthi
YgXYYaZadthi #
YZaaZafbXthi app
ZaZZYZhZYthi bam
iWabZaabWthi bang
hXaaZZZbXthi chung
ZaYZZaiaWthi co
XaZVaaYbkthi con
hYaaZaaaXthi dau
YcZYaaXagthi duoc
YYXZZYnaXthi ghi
YZYZZZjaYthi go
gYabYaabXthi la
hWaaZaaaYthi lai
YZaZaaiaWthi lam
ZagVaadaXthi sao
XXZbXYbbithic*
YZWaiYbWethie*
kXZZXaaaYthien $
UhWdjXcYUthiet
WlZYXbZbZthiet ke
XXXdkXeYXthiet yeu
XWYZfccWgthieu
VaXYhdYZcthieu #
YWYXfXYakthieu $
WYaaiZaaYthieu so
afcYYYZZbthim
WjZZXcaaWthin
XadVZbgYcthin*
icfYWXYZWthing $
VecbgWWdWthing @asking
YZYZiZaaZthing was
aWjVaWlXVthings
YYgYYYfYathings .
YZgYZYgaXthings @asking
ZZZaaZfaYthings from
YZhZZYeaXthings i
cYYZcbWZgthink
XZaaZaYagthink $
VXZaYYZemthinking
VXbbYYaYmthinking about
gaYZXYZZfthir*
ZZddUYceYthis
UWUVXbjlcthis .
ibWXWbZZethis afternoon
ZaYXaZhYcthis app
ZZYYabhaXthis for
efefPcTYYthis month
YeYfYZZbYthis one
YYfcaaZaZthis quarter
YZffYZZaXthis season
aXagaaYaXthis summer
XXggYZYaYthis term
ZZYZaahaYthis thing
bVWchcYYbthis time
ZaYYaaZagthis to
ZaYZaZZagthis too
bdebbbUWathis week
XYdgZZZZYthis winter
YZZYZZbahthis with
ZZZYaagaZthis work
aaZYZaiZYthis works
XZhiXYWZYthis year
hUZbZcYYcthit
eSZZbfZZcthit $
fXZZXZbbcthit .
fYaaZZaaYthit ba
hYbaZYbaXthit bo
gXaaYaabXthit cho
bVaaXabbgthit heo
XeXbgYaZXthiết
bUYbeaZXgthiếu
gZWZdYWXftho
cZaaVZaaftho #
kbZZVZabWtho $
hWZYXeZZbtho .
XfadZaZbWtho cam
gXdZbYaZXtho phu
gVZZYZaadtho sua
cbYWVYchbthoa*
gbdYVbXYbthoai $
iUZagYYZYthoai .
TXaaZaaakthoai con
UfaaaZZaethoai cu
gYabYaaaWthoai moi
YYYZZZYnYthoat
VSUWlaUrcthoi
hXabXZbaZthoi #
UWaarZbYWthoi $
YYVYhYVkcthoi .
YYaagZacXthoi @correcting
YZZaYdZhXthoi @deleting
XZZZcXXjbthoi @family
XdaZWYagathoi @feelings and greetings
ZZZaZaagYthoi @household things
XaZZeZZgXthoi @times and dates
XXZaYcakXthoi bo
ZaaZYZZiZthoi chi
YXZZdYZiYthoi co
WXZZeXZjathoi con
WXaafYZjWthoi de
feaaWYaYYthoi du
aZabWgZbYthoi dung
YYaadYYhXthoi em
YYaaXWZiethoi khoi
aaZaWYXicthoi khong
hYZZZYZeXthoi ko
WYZZbXZicthoi nha
YYaZXZaicthoi nhe
kYaaWZbYXthoi noi
XXbaiZbZYthoi sua
ZZaaXYajYthoi thoi
ZZaaYhZbXthoi xoa
bZTibYaVfthon*
bZTibYbVfthong
fXaZYeZbYthong gia
WXWnXafZWthong ke
bVeXbgWdWthos*
cVfXagWdWthose
YZZZZZZjYthoát
cbbZVacYdthoại
eicXeWYYUthre*
kVaaXZaaYthread
fXaaYaabZthread $
cidXdXYYUthree
agXZdZaaXthree @times and dates
aafaYZZaZthree things
WgZZdYabXthrew
gbZaYYaaYthri*
fXaaYZabZthrift
cdZeYhWVWthro*
gYaaYZaaZthroat
agZZYZabYthrough $
YZXgeYZaXthrough on
YhZZZZabZthrough the
dXYYYjaZYthrow
XYZZZhaaZthrow out
gbaZXZaaZthru $
XgZaZZaaZthru .
XddfcaYWUthu
dVgVacVccthu #
ghVVccWZYthu $
bVebiYYWZthu .
hXZYcZaaYthu am
YebYfXaZZthu bay
XVgnWXaaVthu chi
XgaZeYZZZthu chu
UgdfXaZbWthu duoc
iZccXVYaYthu hai
VhZZbZabZthu hom
ViaYZaabZthu lao
ZYZaZZYZithu may
YZYfZaaabthu nam
bahWaaXbZthu nao
WheeeVcVTthu nhap
WkaZYaaaXthu no
gWhXYYabYthu phi
WgaZZdaZYthu quy
XXegYdYaXthu thang
UpZXVYZbcthu tien
bVgfcXXaYthu tu
aYYYhabbYthu vay
XgYfWaabWthu ve
YZYfZZdaYthu voi
jWaaYYbaYthu y
ecUafeWWZthua
WeZYWZabhthua #
ccXXfeaYUthua $
YbZZegYYYthua .
gWaZYeZaYthua bai
lWbaWbaZVthua do
egcYWYZaWthua*
fXdaYZaaYthuan
diXYXZabYthuat
YkYYYZabYthuat $
XfZaZaZaathuat .
bWYZgZWdcthuc
YhZZbYaaZthuc @tools and materials
gRdXbcZZbthuc an
XZaaiYbYZthuc ra
egbYbcYZSthue
YjXZcYbbVthue #
afXZfbZYWthue $
XXZafZaZfthue .
gXeYZZaZYthue cau
UYbZjabbWthue con
WiZbYZbbXthue dong
gWaaZabbYthue ghe
gVaaaaabZthue mau
iVaaYZaaZthue mon
jVabWabbZthue nguoi
chXaaXaaWthue nha
mTYaYYabbthue thu
SmZbYZbbYthue tra
hYZYZaabXthue tro
XgYaYeZaYthue vay
egXeXXaaWthue xe
WbVWgWWnbthui
XdZZgXYfWthui .
fXaZYZaZethumb
gYYXbYbWdthun*
hZXXbZbWdthung
fTaacZaZbthung #
hWbbXabaYthung $
hYaaYYaZYthung cong
gZdXZbXYcthuoc
aYXWbWcYmthuoc #
idXZVXaabthuoc $
iWZaYabbXthuoc cam
ZWgZfXZbXthuoc cua
iWYaaabaXthuoc da
gXZaZaaaXthuoc dau
XXdafZaaYthuoc epo
fXYZXYbbethuoc ho
gYZZaabbXthuoc huyet
eWbZUhYZcthuoc la
ZaXfbabbXthuoc men
iXaZaZbaWthuoc nam
iXZaZabbWthuoc nho
fWeZZZZaYthuoc nhuom
hWaaYZaaYthuoc tay
gYbaXabbYthuoc tru
YhWcaXXYgthuong
YhZaYdbaVthuong #
YfYaXWZYjthuong $
VidZYZaaXthuong .
XgaaYabaYthuong chuyen
XiabXZabYthuong doanh
WibaYaabXthuong du
XYaZZZaYkthuong ghe
WiaaYabbYthuong le
WjZZZabbWthuong nong
SiZXhZbbWthuong quy
XhaaYaaaYthuong them
YcbUibWXfthur*
bfZaXaabXthurs $
XZYZgZaaethurs .
XbbWhaXYethursday
YYaZgZbaZthursday .
fWZaZeZZZthuy*
fWaaZfYZZthuyen
fgdbWaZaSthuê
hZbYYZYXethuốc
RTZamaaafthành
bcYaeVaaathêm
WVaYXajYhthì
XgaaZabbXthìn
WTWXkcWoXthôi
dcZVcXXYgthông
WgaZZaabathù
fbZZZYcYZthùng
jWaZXdaaXthú
bdZYWZZYgthương
WgYbaYZZethưởng
gcYaZYaaXthảo
RXYYUebdnthấy
YXYddXZZhthật
ZgXVaZZZethắng
dfVUbdYbcthằng
hbWZWcbYathẻ
XXceWWjXdthế
dYYYXYfeathể
gTXbacaZcthịt
gaaaaYbYYthối
ZYXjYadZXthống
YcZZYZZZhthời
YZaaYZaZithở
WXXdiYdZYthụ
cXcUcbXbdthứ
eUaXabaZethức
VfaZgcZYVthừa
XbYdgXZdWthực
dbVcVZVheti
ZaZhZZabXti le
YhaaYZaaYtia
gaYgXYYaXtich
fZaWcaXYdtick*
iYZWacYYbticket
mUbZZWaaZticket $
fYabYaaaYticket to
iXabYabbVtickets #
hcYaTcZaZtickets $
hWaaYabbYtickets for
XaaafabbXtickets should
iVaaYaaaYtie
YbdeUYWYjtiem
iVZaYabbXtiem #
hWZaZZabYtiem $
RVZbWabbqtiem do
WhZfYZZbXtien #
fhXbZbYZTtien $
VTfcYadbdtien .
YZYbaefYWtien @asking
hbbbQdbZWtien @buying
dceZVWZZdtien @cosmetics and hair
bffXaYZZXtien @drinks
YdaiXXYZZtien @games music and films
fYWWccZZctien @gifts and occasions
bdYdcbaXUtien @giving money
aUXXdcZZhtien @insurance taxes and fees
hbXXSdZYgtien @meals and snacks
gVddYYYaYtien @medicine and doctors
abVbeedYVtien @receiving money
ZgeXYZZaXtien @repairs and services
dUZXeegYWtien @savings and investments
WeZgYYbbYtien @wages and income
WlZYbZYaXtien @work done for others
dfZhTTaZbtien an
gWYZXZabftien ba
WefVfWhYUtien ban
ZdYYWZaahtien banh
fhZaXYaZWtien bi
biYXWYaabtien bim
WfeYXbaaYtien bo
fWaaYYaadtien bong
geZZVbabWtien bot
gbWWccYXctien ca
dVYZYcaaftien cat
hXabXZaZbtien chan
ViZeXZaaYtien chay
fVheZbbWStien cho
QjZZbddXYtien coc
aeXYgVZabtien com
VfXcedYYYtien da
VgYjWYZbYtien day
WhZaZaaaatien dich
ZYdVdaeeUtien do
VdYYfYZfXtien dung
WbeZXgZaYtien ga
hYddVVYZctien gas
WhZaZaabZtien giao
haXYZZbbXtien giu
egaZXYZaYtien goi
VcUdicXZbtien gui
cgYcYYZaXtien hang
aVfceYXYbtien hoc
jWZZZZaaYtien hoi
ZXgZZcZaZtien hom
WXaXfffXYtien hui
WgaZYaaaatien huu
kaZZVYabZtien karaoke
ejYZWXbbWtien kem
iWYaXYaadtien khach
ZhYZYXabbtien kham
gWaZaZabZtien ky
VlYhReZYWtien lai
VndXWZZaXtien lam
gYZbZYZbZtien loi
eaeccWYZUtien mang
YjcZWcZbVtien mat
VfbbZYfaWtien may
dmdZSXabUtien mua
VlXdVeZaVtien mung
fYfVcdYZVtien net
hRbbcaaWctien nha
ZZWibZaaYtien nhat
afaaXYaaYtien noi
ZZgXaabbYtien phan
hWZZXZbbatien pho
hbXXgXZZWtien phong
UiZcYaaaZtien phu
gcZXXYaabtien qua
ddZXVYdadtien quan
XZXgZebaXtien r
gaXeXZYYctien rau
TcXhbeYXbtien roi
WfYZfYYaatien sach
XdbYhYZaWtien san
WiaZXZabZtien tang
bfXZcaZZXtien taxi
YZaZXZfYgtien te
WiaZXaaaZtien thai
TjbXeZabVtien thang
XfZeXaZaYtien thiet
ZZXagfZZXtien thu
WefbZbYZVtien thue
WfXgdbZYUtien thuong
beYXfXZbYtien tieu
TfYafeYYYtien tip
WgZaYcaaZtien tour
XfhWZWXZetien tra
ahYZWXbbatien trai
aZhZbaZaWtien tuan
hVYbWdYZctien tui
gWXZXffYXtien vang
WYcdYZZZgtien vat
fZVfXbXaatien vay
ddbaUVZZgtien ve
YeWWfXbYftien viet
YefdXZYaWtien vo
YdfadcaXStien xang
beZYfcYaUtien xe
XZaZYiaaYtien xoa
iVZZXXaaetien xoi
dcVVaWgXhtien*
ccVVaWgXhtieng
fhZaaaYbQtieng $
YXXYbabZktieng .
eYYYWXhYftieng anh
VaaahbabXtieng ruoi
ZZaaZaXagtieng viet
fadXUWeXftiep
hWeZZYaaXtiep @people and firms that pay
hVfaYYaaYtiep khach
cddZfVWVctiet
egWdgXYXTtiet kiem
aUfiUfXXatieu
iPUZUkYaitieu $
kVfcVUaXctieu .
fZUlZYabUtieu bao
YaWhbaabWtieu cho
iZZeWZZZWtieu co
YXaZZZaahtieu de
XZmVaaZbWtieu gi
hZaZXYZaatieu go
YajYZXabXtieu hom
YZXiaaabXtieu khoang
YYbiaZabVtieu may
ZbWiZaYaZtieu nhieu
YZgYaaZbZtieu nhung
XXXjWZaYhtieu qua
VbdgZXabXtieu thang
ZYgdaZZaXtieu tu
YZcfbYZbXtieu tuan
chYYYYbbXtieu vat
YYaaZgaaZtieu ve
fWYZbYYaftigh*
bYZZZZZahtight
hXZabZaaXtights
WhaaZZaaZtiki
ZgYZeYaaXtikt*
ZgZZeXZaXtiktok
ZgVfVaXcctil
XXYcZZaahtil #
bgZZZYaaYtile*
bgYZZZaaXtiles
XhYaWYbbdtill $
XXYZYeaahtill friday
ZYgdZZaaXtill now
ZYpVWZZXctim
ZYhaZYZbYtim ho
YYobXWZaZtim khoan
aagZZYabZtim may
gWYdbYZaYtimb*
ZcdUYWYfetime
XfZZXYaZftime #
geZZXYaaXtime $
XWVccWahftime .
fZcYZYWXgtime @asking
eZfYZZZaXtime @times and dates
fadaaZYZXtime i
dYcZUfWYgtime*
cYdaUeWYdtimes
gYaaZZabYtimes $
aaXgbaZbYtimes did
cbZZgYZaXtims
cbcYUchUbtin
iVZZXiYZWtin $
YXXYaYjbbtin nhan
XgYZYYYYiting
XgYZYYXYjting ting
VZThddZaatinh
dfaYXfaYUtinh $
YZYYXiYeatinh .
fYZYhYWXctinh bang
gYaZbaYZXtinh dau
WWZhWZbaftinh gium
ZZYmZZYZWtinh hinh
XYagZaaaatinh ho
baZaYhZWZtinh khoan
YZYgYXbfXtinh lai
TWbZYYbaotinh mua
ZaaZZhaYZtinh nua
fWYfeXZZWtinh ra
WXaZhZbaZtinh them
XfYgXadYWtinh tien
YaZhZaYZYtinh tong
YaZZkaZYXtinh vao
gaZaYYaaYtins
fdZZeZbWUtip
heaWaXXZatip $
gVYYfcYZatip .
iWZZYZbbZtip for
XhdZYYabYtip from
ajZZWZZaZtip jar
jUbbZYabYtip of
ZgdXaXYZatipped
XiabYaaaWtipped $
hXaaYYbbZtipped the
UibfdXaUXtips
TrZZWYbaXtips $
TleYVbZYbtips .
YhZZYabbYtips tonight
hdZZXZaaXtire
gWYYXXYdhtire*
aXYYXYZejtired
YYZZZaaahtired today
iYZaYZaaXtires
gXZeYZaaYtith*
gYaaZaaaZtithe
gYaaZaaaZtithe $
eYfZWeYZXtiu
bWefUeYXbtiêu
fXbYXYcYdtiếp
XdZdWYYZhtiệm
VhXiXeZYWtk
ZZZZZZZZjtks
YZYYZaZajtmrw
dWYYgVcYeto
VZdchVWXgto #
aXWXqWZZato $
YgVgUWaeato .
caYcVWffXto @asking
ZWXZfXZajto @buying
kcXYXXgWYto @deleting
jTbcbXYYato @family
dfYYeYZYWto @feelings and greetings
bVXbbXXckto @giving money
YgZZXYZZfto @health and units
hXZYbfYZVto @meals and snacks
gXaaYaabYto @people one pays
jWeXUYYaeto @places
eScYYZcZgto @receiving money
fXZaYaZYeto @savings and investments
VXfikUYVYto @times and dates
bUXcZaXcito @wages and income
eWeXWaYagto @weather and sport results
fYZdYZZbYto @work done for others
eiYZVYhZSto a
hXXWWYjdYto add
gXeZXZaaYto anna
YYZZYaYZjto answer
ZZaZaaYgZto ask
WVZZaYaamto be
ZXYaXYaakto buy
gXaaYaaaZto dad
YZXjYaaaZto date
ZbZYaZgZZto delete
gYdYXYfYYto do
YZaaXaZahto dollars
XYaZYaaaito earn
YaZZaZWajto excel
bZfaXaZaZto fix
gXYbYYaabto get
aXWXagaXito go
gYaaYaaZZto huy
XZcakYYbXto last
YYaZXZeagto len
gXZaYaaaZto linh
laZaYYZYXto log
XhaZZaabXto loi
gXZaYaabZto maria
TlYcZXYdbto me
gXaaWZaYeto mi
kRccUWXegto my
YaZagZZaZto necessities
aahXZZYbato nhat
hWbbXbaZYto ong
cUXcWaXcjto pay
eWZadfZaVto pho
YZZaiaYaYto play
YZXYZZhYeto put
iZaaXaZaYto replace
dgZZWZaaXto roi
YZZYabaZgto save
gYabYaaaXto savings
cbdaVafYVto see
VZaYaaaaito spend
YZaagZaYato that
hdYYaWWadto the
XYXdYZeYhto this
ZaaaaZgYYto type
gdZZXZabWto ve
XZXYcaiYato write
YaYZYYggYto you
abYZXYaahtoa
dfcXRdXWgtoan
VZZaXYZbmtoan #
cfYZXgaaTtoan $
fRXdaaYagtoan .
aZgXZZaaZtoan bo
iVaaYZbbZtoan di
WiabXZbbYtoan lai
dfaaUZbaXtoan not
VhZZZebZYtoan tien
bWZZZZaagtoan*
bWZZZZaagtoang
gXaacZZaXtoast
gcaXWeXXatoc
gVZZYZaaetoc #
hQdYbfZYatoc $
cUYZYdaaftoc .
SkaaZZaaZtoc cho
jWaaYZabXtoc do
jXaaXZaaXtoc moi
dfaYaaUWftoda*
dfYYaZUWgtoday
dmWYUXbbYtoday $
gcaZbXUWetoday .
XYZaaZbbftoday at
iWiXWdZZVtodays
gYaaYabbXtodays a
hUZZYZYagtoei*
hVZZXZYagtoeic
jXaaYaaaYtofu
eaUgXXdcWtoge*
eaVgXXdcWtogether
gZXeYXdZXtogether .
VifVVXfYdtoi #
gYeVabWWetoi $
ZZYUdeUdgtoi .
iVdYXXdaYtoi @buying
WXaZeXdZhtoi @groceries
WdafVZYadtoi @times and dates
XYcXYYeahtoi @wishing and planning
XXYeZaZaftoi cuoi
YYfYdaWbbtoi ghi
XYelaaXZTtoi gio
XWZYZZZamtoi luc
SicdWXYYhtoi nay
XYZZXaeagtoi nghe
ldeZabWYPtoi qua
UlWeVaacXtoi thang
YhccWYZaYtoi thu
fXYcYeZZXtoi tra
jXaYZZabXtoi vs
jXZbYZaaWtoi vua
hYXZYeYYZtoil*
hYXZZdZZZtoilet
fZXZZdZZatoilet paper
WcYbXYZZjtold
haZZZcZZWtoll
gbaaYYaaXtoll $
fXZaYdaaXtoll*
fYaaZZaaYtolls $
fcXdVXYXgtom
lXZXWYZZetom $
XiZZYYaaatom .
eXZYXYdYftom @asking
WgYaXaZaetom @giving money
XcYZYbaaftom @wages and income
gWaaZZaaZtom back
XXbYaaabhtom owes
WhaaaabbXtom sent
gYaaYaaaYtomato
VWXXZaZfmtomo*
WWWXZaZgmtomorrow
VYXXaaaZotomorrow .
bZZZagZZXtoms
mUXoVcXaPton
qUbYXZbbTton $
XZYjaaabWton bao
XZZgbZaaYton het
WaYhaabbXton may
ZZZhZaYaZton nhat
YaZgZabaWton nhieu
gXaabZaaYtone*
gXaabZaaYtoner
gaRpcWYXVtong
bgZVhYZaUtong $
XYYiYZXYhtong .
aYXhaaZbXtong bao
XYXpYaYaXtong chi
nSYdbZZaUtong cong
kYZXZaZaYtong do
YZZhaaZbYtong hop
XYYnZaZZXtong ket
VZaZjaaZYtong la
ZYXjaaYbXtong may
YZYfbbabYtong nhieu
WeVnXaXbXtong thu
mVViTaYcXtong tien
XiWXZXZZitoni*
WjWXZXZZitonight
ZjYZYZbbWtonight $
WfXYZYZZitonight .
YWYVcadbhtoo
YgZaYZabYtoo $
aXeYXYgXdtoo .
cYWahXXZgtoo @asking
VZZZYZacltoo expensive
YYaZiZaaXtoo many
cXWacYXahtoo much
cjcVaaXXYtook
WfZZXZaZftook #
clWYdXaaTtook $
fXaaaZabYtook @family
XfZaaZbbYtook all
iWZaYZaaYtook out
gdXYVdYXctoot*
jcafTZWXZtop
WeXhXZYabtop #
nUZZYabaWtop @repairs and services
nUZZYabaWtop up
hYcZXZabXtopped
hYcZXZaaXtopped up
cYZZgdZZXtorc*
cXZZgdZZXtorch
eYZZXZaaftorque
acXdWYXZhtot
daPobaaXWtota*
daQnbbaYVtotal
eZZhWZaaWtotal $
eWXlYZYbWtotal for
ZbXgYaZbYtotal from
ZZYfZbabYtotal since
YZYgaaZaZtotal this
WYVfcZcZdtotals
YZYgZaabZtotals for
WiZeYhXXTtour
VhZaYeaaXtour #
cgZZcXZZWtour*
gYZaYaabYtourist
bgZaYYaaYtournament
bgZaZYaZYtournament $
efZeWYZaVtowa*
XfdZZZabYtoward
gdYeXYZaWtowards
hdZaXYaaXtowe*
jWaaYZaaXtowels
iXaaYZaaYtowels $
fXaaZZaaZtoy
gZXYZbZZbtoys
ddYXVeYZetoán
fYabYaabXtr @buying
fYabYaabXtr @selling and takings
hYbaWabbWtr giam
fYabYaabXtr sale
egbUacXWatra
addZcZZaUtra #
anWWYXYZdtra $
aacTZjXXetra .
fWZaZZYZgtra anh
ZdZbXZZZftra ba
iYWZcYdaWtra bang
WYZaYcbYitra bo
jXaaYZZbXtra bot
gVfWYYZaetra chi
kbXYYZacVtra cho
aWXZhZZadtra co
gaabYXaaZtra coc
UjZaXYaYftra con
fTXaeYaZdtra da
fXcaYZabZtra dai
cWYagcZaYtra dau
fTbbbXdYatra gop
YhZaWgZXYtra hang
fVXbXbYagtra het
WgZaZdaYZtra khach
edYbcdZXStra lai
XiZaYabbWtra luon
lZcXTXabatra luong
ZYiZaZZaYtra may
WdaZZaaZgtra me
TgXXcYaahtra minh
fXYeaYabXtra ngan
gjfVaYaXPtra no
bhYZWYYYftra not
fXYZZZeaYtra phi
WcYZXmaYXtra roi
hWYXZcZactra thang
UbaahZbbWtra them
jVdcWZZZYtra tho
agfaSaabWtra tien
cfZaXaabXtra trc
fbXZfZZaVtra truoc
XXZaYkaaYtra xoa
hWYYXYfZctrac*
gWZaYZeaXtrack
hdZZbXZZXtrad*
XfaaZaaaYtraded
eWYYYZZZjtraf*
eWYYYZZZitraffic
XYZZababhtraffic for
gcYWZYZZctrai $
XgZZaaaaXtrai .
hWaaYabaYtrai @groceries
gXbaYZbbXtrai an
WgaZaabbYtrai bieu
TlaaaZabXtrai cho
YfZaZaabYtrai chuyen
VfZaZaaadtrai gui
kVaaZaaaWtrai muon
ZhaZXaaaYtrai phieu
XgZZYZaadtrai tra
VgaaZaaaYtrai ut
gXaaZaabYtrailer
ffaaVXbaWtrain $
hWaZZabbXtrain cost
YWZaZaabjtrain is
faaaYZbbXtrain tickets
gaZZWZZabtrain to
fXaadZaZYtrainers
cfZaXZabXtraining
eabiaZVVatram
fhYYXYaaWtram $
bVXjXYZYftram .
YZZhYbaaZtram tien
iWaaZYaaYtram xa
hVZZYZabctran $
dehWcVXUctran*
eUZadZaabtrang #
hcYaWaabVtrang $
bUcZYZXamtrang .
fZZbYZabYtrang diem
ZZpYYXYYYtransactions
ZZmZZYYYYtransactions .
gXaaYaabXtransfer to
dkYcWZabStransferred
fhYaWZabUtransferred $
VlZaZaabVtransferred me
XYYYZaYamtranslate
ZhZaXaabXtranslation
jWYZfZZZXtransport
gXYZgZYZYtrap
eZZaYfZYZtras*
dZZaYfZXZtrash
dXXYhXYhWtrat
bYYYgYYiXtrat .
bgWdaWcYXtrav*
ZgXdaXcYXtravel
VhZabZZaZtravel .
gWaaZaaaZtravel insurance
cfYZWeaZWtray
cddcXWhXVtrc
bgYaYZZaYtrc $
ehaXUVZZftre
egZaWYabWtre #
geaZYZaaVtre $
YdXYWXZaltre .
XgZZaaabXtre duoc
ecdYXfYZVtrea*
gXZaZcaaXtreat
gXaaZZaaZtreats
bfYYcdYZVtree
XdjcSXeXZtren
XTlfXXWZftren $
jUYZaXXYjtreo
gXZdebYYTtri
hYaZXZabYtri $
cgYZXcZYatria*
cfYZYcYYZtrial
iXcYXYdZXtric*
hXdZXZaZYtrich
dWVhbXYYgtrie*
iWZZXZZZftriet
hXaZYabaXtriet san
VYVheYZadtrieu
XYXhZaZbctrieu .
ahdZYYYaXtrim*
eafbTXYYctrip
iVaaYZaaZtrip $
dWdYYZYagtrip .
ZffZXXaaYtrip*
ZffZXXaaYtrips
cZZgXaabXtro #
eiaYXZZaWtro $
UlZZXaYZdtro cap
acVXfZVWjtroi
WVaYZaaantroi #
bdXbeWWXgtroi .
dZZZYZYZgtroi dat
ecYYVZaZftroi mua
XXaZaaaahtroi nong
faaaYYaaYtrol*
daXfeaXWYtron
YaZcgYZWctron .
gWaaZZaaYtron @health and units
hWaaZYbaYtron bo
hVabYZaaYtron goi
XbdcTaZaetrong
fcZZXZaaZtrong doi
VbXaXYaamtrong tai
XagcaZZbWtrong thang
YYefaZYbWtrong tuan
WkZaXZbaXtrong tui
UYYgVYYamtrong vi
bgZaXZaaYtrousers $
hXaaYaaaYtrow*
hXaaYaaaYtrowel
gXVgjbaXOtru
oWaZWYaaYtru $
ZZZhZZaaYtru het
nTaZUfabWtru luong
gXZZZaabYtru thang
UbYdjYZaXtru thue
WXYchdYaXtru tien
YfXcZZbbXtru xang
ccYYTeYYjtrua .
fXaaYaaaYtrua cho
gXabYZbbYtrua com
maeZTYabVtrua nay
VXbajZabYtrua sang
XYaagaaaYtrua thanh
jWZaXZbbXtrua thu
bcaWaXXYitruc
eXcYWZZaftruc dem
jUZaZZbaYtruck payment
WhZZYZaactrue
jXaaYZaaYtrun
iYaaYZZaYtrun chi
cfYaXeXWbtrun*
cgYaYeXWbtrung
hYZaWYbaatrung #
haXZdZZYYtrung $
WUWXihXXjtrung .
XZXlZaZcWtrung binh
XgfZZZZZYtrung de
VkaYZYbaYtrung lo
YZYaZiaYatrung roi
WfaZXYabftrung so
cgaZWWbbYtrung thu
VnaZYZbbUtrung thuong
VjbaXYbbYtrung ve
fgWXbXYaatruoc $
aYcdgcbWStruoc .
iVZZZaabZtruoc @giving money
YUgZSYXbptruoc co
kXgZWdXZUtruoc do
gcYZYZZaatruoc gio
YZiYaaabVtruoc mua
aafXaaZbXtruoc thi
bfVWXdXfatruong
gdaZVZaaXtruong $
VkaaYabbVtruong thuong
WiZaYZabZtruong tra
hWZZXYabctruot
hYaaYZabXtrám
cabWcXXXitrâm
XcfcVXcYbtrên
fWaYZcaaZtrì
WaZbYkaYYtrùng
hXZYdZaaYtrú
SkcXbXYadtrúng
VcWheZZaXtrăm
fXaaZZbbYtrượt
cXZZYZabftrần
ZfaYZYZeYtrận
fdbZZZaaVtrẻ
YdYZXXaahtrễ
fbXfVZaZZtrọ
gYaaZZaaYtrọn
adYYeXXYgtrời
ZZbZZaZfatrở
VkYZXYgYYtrợ
fRcWaeaZdtrứng
cYXehYcZTtrừ
dXkZYXaXatu #
WdXXdYXgctu .
ZaYZYdgZYtu @asking
hXaaZabbXtu @buying
UlcdXZZZUtu @family
fcZaYaZaXtu @friends and flatmates
ZdXZhdXZVtu @giving money
achYXYZbYtu @people and firms that pay
VgcdXdZaUtu @receiving money
SafhYbZZatu @times and dates
gWYacbaZYtu @wages and income
XjYZYaZbatu @work done for others
VfZaeYaaZtu bep
WgaaZaaaYtu bieu
YdYYhZZaYtu chi
YhYcXcZaXtu cho
WZfbYZYgYtu cong
XdeXZZYgXtu da
UUkiXYiYUtu dau
XbYYZaZZktu day
abZYYafaatu do
YYZZYahZctu doi
bdXYXdfZXtu dong
YhZaZaabXtu dua
XgZZaaaaXtu em
XXciYaYabtu hoi
haeYYWYXctu lanh
ZZbhZZYaXtu luc
XfaaYaabXtu moi
aWZaYabbgtu mua
XhaXaadaWtu nam
baWiaaYaXtu ngay
hWZZZaaaZtu nguyen
YYYZZeZZftu nhien
ZZbgaaYaYtu tet
VbefXZabZtu thang
WhZeZYZZYtu tho
XYXgZeZaYtu thu
UkZaZdZaWtu tra
YZWXYZgmWtu tu
fZZZYaabYtu van
fbeXXZaaXtua
XbhgTVYXftuan
lgWWXaacTtuan $
ecahWXXZZtuan .
ViYYYZaactuan @giving money
ZhZXZaaabtuan @loans and debts
XhZaYaaZZtuan @refunds and paybacks
XjZYYbbaYtuan ck
gXZdZZaaXtuan di
YaZZZaaaftuan gui
YZkhXXVYZtuan nay
WXXYZabaltuan nua
UahgZUZXgtuan roi
TQXXYaccvtuan sau
YiWXYZabdtuan tra
bcceWebYStuan truoc
YdgYYZYaZtuan vua
gXaaYZaaZtube $
aiVYeZWYdtuc
ZoZaVYZbWtuc $
WcbXXcZZhtues
XYYZZZbajtues #
ZYeVhbWWftues*
ZZeVfbWXetuesday
WcdWhcXYZtuesday .
bYYZZZaagtui #
XfYYXZaahtui $
UfXceYXZftui .
ZZiYZaZZYtui coi
YZfZZcXXetui ghi
XXcaXgYZdtui nhap
aUYZfYafbtui nho
YgZaaaabWtui quan
gSYYdbZYftui xach
gaXdWYZZctuit*
gWaaZZaaZtuition fee
afaaYZaaYtuned
XhaaZZaaYtuned the
aXfdaZbdRtung
dXgbYZYaYtung @times and dates
bcXVXXgYjtuoi
hbabXYaaXtuoi #
amaaWZZaUtuoi $
SaZXYZXastuoi .
YXZXZZgZgtuoi roi
gdZaXYaaXtuon*
gdZaXYaaXtuong
hWaaYaaaZtuong #
hXZaZZaZYtuong $
dbVUbUeagturn
YYZYYYfYiturn off
ZcUcXYWckturn*
VfWWXZZdjturned
WVYYYZbboturned #
WgaaaaacXturned @repairs and services
agaaZaZaWturned into
WhaaZaacWturned up
agWcVWjXZtuto*
gWZZYZZadtutor
fYaaZaaaYtutor for
XgaaZaaaZtutored
ZZYYZZkZYtutorial
WiZdYZZaXtutoring
XgaaZaaaZtutoring $
dgYXXYWWjtuye*
dgZYXZaaZtuyen
ZZZYZaXYltuyet
iXaaYZaaXtuyp
iXaaYZaaYtuyp $
fYaaYZaaYtuýp
ciXVXYZZftuấn
YXgeXWZYftuần
YcYXXYfZhtuổi
iVZaVcZZctv
hWaaWYaadtv $
XdbWVnXXctwic*
YcbWVnXXbtwice
YccYXkYYWtwice .
ZXZaZYabgtwice today
dfZZaYaaXtwin*
bgZZZYaaXtwins
jWaaYaaaYtwo $
jUZZVZaaetwo .
XfZaZaabYtwo @clothes and shoes
dWaZgYabYtwo @drinks
WgZaZZbbZtwo @work done for others
aYaZfZaaZtwo coffees
fcWaYYYactwo days
fXaaaYdZYtwo of
ZZYaaafaYtwo people
bZaeVaZWfty
YYYYYZfagty gia
YZXkaaYbYty le
WSaZWacbpty no
UpZaXabcRty tra
YZYYZXleWtype
aaZYaZiYYtype .
VWdYhgYcVtype*
VWeYhgYcVtyped
XYabhZbbXtyped $
WWZamdZYXtypo
XYabkZaYYtypo $
hYYYbdZZWtyre
hXaaYZaaZtyre $
gYcXZbYYctyre*
gYcXZaYYctyres
kWabXYaaZtyres $
beVeTWbXitài
YYYceZfaXtách
dbcZcbZZVtân
fUdXbaVWitên
WdjXXZaaZtìm
dbYgXYYYatình
YYUeaebactính
faaZZZbaYtôn
dfXaYZZYZtúi
ZbXbdWYZgtăng
hXZaXdabXtơ
hXabXaZaZtưới
cbecXcYaUtất
YdZZWaZagtầng
WVZaYZbbmtận
hYYXbbXYctập
hXabYZaaYtắm
XXXcYYfYitắt
gZdYXZaaXtế
YibZYaabWtỉnh
gYbbXaaaXtố
jZaZYYaaWtốc
cfZXaaVabtối
jVVkXbYbUtốn
ZcYYZaZagtốt
cgYdVZaaXtổ
dbTkcZZZVtổng
ZXefUWXdhtới
geZZXYZaZtờ
YgXZbZYZctức
XbeeZWddUtừ
XXXgZZcZftỷ
cZZWcZcWgu
cgZaYZabWu #
ZYYZYZYYmu .
ZZZYZZcZgu do
VWVajVaciua
YZaakZZZXua $
debcYeYYTuber
ZcZZZfaZYuber .
dbYfYZaaWuber*
cYYgZZaaYubers
YhZZbYcYZuc
iXaaYZaaYudem*
iXaaYZaaYudemy
eXYYXYZgdugh
dYaZZXagZuh
aVYefZabYui #
gcZZXZaaYui $
YbYYZZZZjuk
fXaaZaaaXumbrella for
cgYbXbYZZuncl*
WXeaiZfTYunde*
TYgbjbVWbunder
XceXXXYahunder #
VWgiVYYaeunder $
ZaeZgZWZYunder @buying
ZaZZgYZaZunder @giving money
YZcZhYYZYunder education
YaeZgZXaYunder necessities
YZYZYYnYXunderstand
XYWYWogaWundo
ZZXYZjfVYundo .
ZaZaYkZWZundo that
YZYaYjaZZundo the
XgaaZaaaZunem*
YgaaZaaaZunemployment
gicYaWZaSung
fcYZdYZZWung $
jYYdXXaaXung ho
XneZVYZaVung luong
fWeYZaYaZung tien
gbZdXZZaXuni
fXaZbZaaYunicef
gcZaXZaaXunif*
hfZZXYZZXunio*
gfZZXYZZYunion
gYaaZZaZZunion @wishing and planning
gZaaZZaZZunion dues
kVZaYaaaYunit $
fYaaZaaaZunit*
fYaaZaaaYunits
fYaaZaaaYunits .
bgaaYZaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
gUcaZYZZdunti*
fUcbZYZZeuntil
XWYaZbbbiuntil my
fZXaXZbbbuntil the
XXYbXaYamuoc
XXYbYZZamuoc gi
ahXYZYYZfuon
WbcfdUWXhuong
dXaXWabbguong $
VVeahXYYguong .
YeXZXYZbhuong thuoc
WccXaZZZgup #
ahXWYXZYgup $
VcbdfbWWbup .
haaaYaaaVup a
YfaaZZbaYup and
VgZZXZaaeup for
iWaaVcbaYup paying
aaghUWZZZup the
cYVfaYYZgup to
hYZaYZaaYup with
XYYZlWYXeupda*
ZUZamXZYdupdate
kYaaVaZaYupdate $
WXbbjabaWupdate a
XYaafabaYupdate rent
XZabiZbaXupdate the
cgZbXZaaXupgr*
UhYZeZZabupst*
UhYZeZZabupstairs
XfaaZaabYupstairs $
YYZZZZZZmur
gVaacaaaXure
beZdTaYYeus
chZaXZbaVus $
hXaaYZaaYusb
XcaYkXVYeusd
ZgaZZaaaYusdt .
XbZZVajXcuse
YYYXaaiZbuse @times and dates
YYYYaaiZbuse this
ecXYRcYYkused
nVZZZZbaVused $
ViaaXfaaWused my
XXabTYabnused to
XhcXdcZcTut
WgaaYaaaZut cho
iYaaYZaaYute
XgZZaZZZcuốn
XabccXYYfuống
faYcUZdWcv
dbbbUlZaRva
UkZZZYbbZva #
iaaZYXbbYva $
ZXabYfbbYva @bills phone and internet
XXaaYhaaZva @car fuel and parts
hXaaZWbaava @cosmetics and hair
iXabYWbbZva @drinks
ifaYYVabVva @family
ZVabYhbbZva @groceries
ZWabXgbbZva @meals and snacks
kVZaYYaaZva @tools and materials
WgaaaXabZva cai
faaZZYabYva chu
gXaaZYbaZva lop
kVZaYYaaZva luoi
iXaaZYabYva me
gXaaZZaaYva sam
fbaaYXaaYva vo
fZfZYXaaXva xe
dfdXYcWXYvai
fYbaYaabWvai #
hcZaXZabVvai $
ZfZeXZaaYvalentines
fYZZZaabYvali*
gaZaYZZaYvalo*
gaZaYZZaYvalorant
hUZZXZabevan $
WWdaaYaaivan @wishing and planning
TWeaYXabmvan chua
gXZaYabbYvan hire
ZhaaYabbWvan nghe
XZYZZYgYfvan tay
cZXXbeaVgvang
fcZaUZZabvang $
XYaXZaaajvang gio
gXZadYaaWvang ma
faZaYaaaYvang*
gaZaXaaaYvanguard
bUXXkXfcYvao
VWXYgXWigvao .
ZaWgYZeYYvao @asking
ZZZakXaZYvao @deleting
XYZYhZYagvao @friends and flatmates
iVfYeYZYWvao @savings and investments
WYZZkZYZdvao @tools and materials
YZXffZYaZvao cai
XZYccZjXYvao dau
XZYZhZaaavao giao
YaaZiZYZZvao huong
VZYejYZZZvao khoan
XYXYjYiYXvao muc
XYZYhZYafvao nhom
jXZZXabaYvao quy
YiYaXaZbZvao tai
ZZZagZZaZvao thiet
XXYZgZZaevao thu
gXZaYdaZYvape
dYXXZfcYavat $
iVaaYabbZvat cho
iaZZXZZbYvat so
WgaZZaaaavat vo
kTWWUeXYkvay $
XVffXXhUbvay .
UkYcXedZUvay ban
ZZfbZadaVvay con
fVYhYaabXvay cong
hVZZYcXfXvay di
WgXaZZgbWvay em
UoaZZaZbVvay me
VkXYYYXagvay ngan
aaZaYgZZZvay xoa
fXZaZcaaYvbuc*
gWZaZcaaYvbucks
gXYWXYYZkvcb
elYXcWaaQve $
gbbYVaYZcve .
eachVbYZVve @asking
YZaZYZbahve @drinks
ZiZdXYaZXve @feelings and greetings
kWaaXaabXve @games music and films
gZYabYZaYve @giving money
fZZaZaaaYve @people and firms that pay
iVadXcaaWve @places
iVaaZabbYve @selling and takings
iWbbWabbXve @sports
cWZZfeZZWve @transport
cVZafdaaWve @travel
baabYYZfYve @wishing and planning
jVaaZabbXve ban
aVaahZbbXve bao
XXYjYaabave bieu
agbZXaaaWve ca
SkZZXYaagve chai
fYXbeYZZZve cho
bdYYVfZZcve concert
hWZZYabbZve cua
iVabYaaaYve dai
eZaWfXYYcve may
gVahXYaaVve nha
YZaZYZbagve nuoc
gXcZYZabYve phep
bbdZWXYYgve que
VnaZUbbbXve roi
cdYZVeYZcve sinh
hfXZReZZave so
iSYYccaYbve tau
hWaaZaabXve tet
hVaaZaaaYve tham
agZZYabaYve thang
iWbaWaabYve vao
gXZdYaabXve vn
fVeYcfZZTve xe
eUVadcYYfve xem
gXXdcXYZcvege*
gYZaYZbbXvegetable
gbaZYZbaWvegetables .
egYZcYZZWvenm*
ahZZYZaaYvenmoed
WiaaZaaaYvenmoed me
iWYgWdYZWvenu*
iWYhWcYZWvenue
YZZYYYeZfversion
ZZaZZZZZhversion #
adYYZYYYivery
ZaZYZaZZgvery @asking
ZZZYZaZZhvery much
fWbZXfYaavet .
fXaaZaabYvet for
fXaaZabbXvet out
ZZgYaaaaYvet visits
ZaWXcdhUcvi
gXabXaabYvi #
XWYgWYYamvi .
VfZZXfZacvi @family
ZYaaZgaZZvi @people and firms that pay
VeaagXaaYvi @people one pays
fXaaXcaaXvi @religion and donations
XXabiZabXvi co
WgZZXZZbfvi con
ffYaYYZbVvi cu
YYZXYYoZYvi du
hcaZWZYaXvi lam
YfbaZYaaYvi tai
kYZZYYabXvia
gaZaYZabYvia he
YdZZYYZafvica*
kWfYcXYZVviec
lYaaVYabYviec $
gcYaXZbbWvien #
qUZaWYbbVvien $
WgYZYYZYfvien .
kUZZZeaZWvien*
iTYZafaaXvieng
iVaaZYabZvieng dam
YfVVdVgXgviet
ZcXXcZWZkviet .
VkbaYaZbXviet bai
XhaaZaYbYviet kieu
gXYYXXfYfviet*
XZYYYZfYhvietnamese
iYaaYYaaXviettel
iYaaYYaaXviettel $
YXhYXYYZjview
iXcaXZZaYvinc*
dcYbTYZecvinh
ZeYYfZaaXvint*
XfaaYaaaYvinted $
fXaaZabbXviolin
XgaaYZabYvios
ViaaWZbZbvip
hZeYWWYZcvisa
bgiXbZXYTvisi*
UfiXeXYYWvisits
hZdXcWXYZvit
jZaaXabaWvit $
gXaaYZbbZvit lon
fXaaYabaYvit quay
fWbYecYXZvita*
eUdXeeZYYvitamin
fZWadXZZcvitamins
acYYaYfZbviết
hWeZcYZaXviệc
XdXXbZZZhviệt
VhXYYZYYlvl
WhYYYZaZevl .
iTZdXZabavn
YYXYeXhWgvnd
YhaaYZabYvnm
kVZZXaZabvo #
kdWcSbYXdvo $
cYZWXdVdhvo .
WfWiXeVYcvo @asking
XZXagXcdYvo @deleting
dXZagYZZZvo @savings and investments
UeaaYZaagvo ban
fYXgZZXaYvo cai
WjYYdaZaXvo cho
dYZfXXiZUvo chong
WhaaYabbXvo chuyen
YYYZhYZYfvo co
ZYXhYZgYYvo dau
hVaacbZZXvo di
VmZaXZaaXvo dua
YdYfZZaaWvo duoc
VfZZYaabcvo gui
XZXagYdaZvo khoan
XXZYYeaagvo kiem
WjaZYaabYvo lon
YaYYlYZaYvo muc
gbfZXZZZVvo muon
WjZZYZbbYvo phat
jUYfWZabYvo tien
WWaZhZZZgvo toi
WmZZXabbWvo tra
YYZYafYZhvo vao
bhaaYZaaWvo vua
hWYfUWgbWvoi
gbgXXZYaXvoi #
VkYWZadYbvoi $
TUWSbVrggvoi .
gXaZYZdaYvoi @alcohol and going out
iWaaXZabZvoi @bills phone and internet
fXaaaZaaZvoi @cosmetics and hair
gYaaXYabZvoi @drinks
mTZYZbYZdvoi @family
ecYbYZdaVvoi @friends and flatmates
eWYgcWdZWvoi @giving money
kUZcYdZZWvoi @groceries
gWdZZaZaYvoi @health and units
hXacXZaaYvoi @meals and snacks
fYdZZZZaYvoi @medicine and doctors
kVZaZYabYvoi @people and firms that pay
fWWhYZZeWvoi @receiving money
bXaiWXYdbvoi @times and dates
fVZeYYfaWvoi @wages and income
hWaaaaaaXvoi anh
lUYdYZdZVvoi ban
fYaaZYaaZvoi bo
hXaZYaaaYvoi but
gWVgcXcaWvoi chi
gXacXaZaXvoi con
fXaZZaabYvoi em
hVaaZaaaZvoi khach
eYYfZZZaXvoi ky
fYeYYZYbavoi ly
gXZZZabbXvoi may
iXaaXZaaYvoi nuoc
fXdYZZaaYvoi sep
XcdhXZVeVvoi thang
jXaZZYZbYvoi voi
eaYYYZiYXvoic*
fYYZYZiYXvoice
ZZaaXfaZZvoid*
dbXeceXYTvon
daZYUeYYfvong
dXaaZgZZYvong co
hXaaaZabXvong hoa
eYYZhZZaWvot
iXaaYZaaYvot $
iWaaZZaaYvps $
gXSracWZRvs
iXaYZZabXvs ban
fYaZYZabZvs con
YaWiZZabZvs last
hXYbaaZbXvs may
bXbecgTXavu
kVXYWdYZevu $
ZZciZYYaWvu nay
edaYfdXcOvua
gaaYcZeYSvua @giving money
nVaaWXbbYvua an
iXaaXYgZUvua chi
UkaaYZbbWvua chuyen
mWbaVZccTvua dong
XZdaeiYUZvua ghi
UpZZYdaaSvua gui
lWZaYYabWvua mua
YZZahYaaavua nay
YYaZbmXVZvua nhap
VUbdkbXfUvua roi
kRbZecZZVvua tra
gUXXaYaajvui
eXYYYYaahvui .
YXZZaZbahvui ghe
dXYZYaaagvui ve
aiaaYZZbWvun
XaZYeXaZgvung
cdUiWYdYZvuot
gYYaWhaXYvut
ceebUcXXYvy
caacWgZaUvà
aWYYgXdbavào
fecYYXZaXvá
hZXWebZXavé
bZYYgeXYavì
YdbaUXhYdví
ZdUdgUceXvô
gYaZZZZaZvôi
abXhZaYZavượt
YaYaYYbahvẫn
UUdebXeacvậy
acafZYaaWvẽ
hWaaYaabYvỉ
daYZZZXhYvội
hVZZcbZaXvỡ
bdZYXaaYfvợ
gcYZdcacOvừa
iaaWeVbWZw
fXZaZaabYw #
gXaaZaaaYw @friends and flatmates
ccYZgXZaWw the
eXZZYfZZYwaff*
UpYZcZaaUwage
WjZZYZaaYwage $
YlZZZaaaUwage is
cfcVcZbVYwage*
cfbVcabVYwages
flYaUXZaWwages $
bfZZXZdaYwages .
fYZaZaabZwages for
XheZZZYaYwages in
YXaafaaaZwages were
WcaaYaaafwaist
dWXXaZcnTwait
hYaaaZaYYwait $
ZaaaYYZhYwait no
ZaaaYZZfZwait stop
XZaagaaYawait the
cTWZWXZeowait*
XYZYZZbbhwaited
XYZZYZbbiwaited #
gYaZZZbaYwaiter
ZSXbXXZenwaiting
WUZZZZaZpwaiting $
YZaaZfaZZwaiv*
YZaaZgaYZwaived
ZXZZYZaajwake
YYaZZaaagwake me
VhaZYZZadwalk
XhcZcVXXdwalk*
afZYXXYZhwalked
WdZZZaYahwalked #
XfaaZaaaXwalked the
iWaaXabbYwalker $
YjXcYZaaXwalking
XgYZZaabawalking .
dXYYWdYZhwall*
cYYYXdZZgwallet
iXaaZYaaWwallet $
WbZZYZaaiwallet .
SVdcUeVgjwant
XYZaYZbZjwant #
XYZaZZbafwant $
YZaaZZZagwant a
YZZZYhZZbwant the
WYecWWXghwant to
eWYVZZXciwant*
idXYaYYXbwanted
hVZZcYaZZwanted $
ZRZXabYelwants
YVZZdZaZiwants #
WVabaZbaiwants $
WYaaZdaZfwants a
YYZaZcaZgwants his
iWaZYaaaYwarm
YZZYZZaahwarn
YZZYZZaahwarn me
dYZVnbVaXwas
aTXXnZaZcwas #
jXXVnXaZTwas $
UfXYafWcdwas a
YZZZgZaaZwas actually
YZZahZbZZwas cash
YZaahZZaYwas euros
fWVWkXZhVwas for
ddYZYgZZWwas free
XgZaYabbYwas good
YaZZjYZaYwas in
WYZdjdYZVwas last
ZaYZhZbaYwas monday
XWWajfbZWwas on
ZWZajZabWwas only
UlXYccZbWwas paid
baYahXaZZwas sunday
aaZaYZZfZwas talking
YZhdYZZZYwas that
VWmfdZUdTwas the
YXaafaaaawas three
YaXZiXeZYwas yesterday
hWXYbdYYcwash
fUYZdeZZZwash $
gXaaZabbXwash for
ffYYWXZZdwash*
ehYZYZaaWwashed
XgZaZaaaYwashed @family
XgaaZaaaYwashed dads
YXXYghXgUwasn*
ZXXYghXgUwasnt
cYaahXaZYwasnt $
YZabZhbYYwasnt me
gbYZVdZZawatc*
gbYZWcZZbwatch
gUaaYYaadwatch $
gZXYbaYYfwate*
gXXYcaYYewater
hTZaZXaafwater $
fZbZWaabZwater was
iaaZYZaaXwave
hXbZYaaaYwave $
gXaaYZaaZwax $
eYWXdYgYcway
dXaZWZZagway .
gXaaZabbYway @places
gXaaZabbXway @rent and housing
gXaaZabbXway home
bZXYYYhabway to
bfaZWZabYways so
cXcdUbYXhwe
jUcYXYZacwe @asking
iUbdYcZaWwe @giving money
VabaZdXYiwe @receiving money
WjZZZabbWwe @selling and takings
gWcdZYabVwe @wages and income
YXZZZdZagwe @weather and sport results
jVZZaZbbXwe had
hWeaZYabVwe paid
WjZZZabbWwe sold
jYZcaZbbUwe spent
VYaaaabagwe still
WcXYXZaalwe won
YfXXZZYZhweat*
YfXXZZYaiweather
UeYYYffYaweb
gXZaYaabZwebsite
gbZZXZbbXwedding $
hVaaZaaaZwedding envelope
hXYZdZZaYwedding gift
XfZZZabaZwedding money
YWgeZZYbYweddings
bgXeXYaaXwee
lhUWWYbcXweek $
aVfcYbWXfweek .
eXcgXZZaXweek in
ZaYZhZaaYweek not
egYZXabbWweekend $
XeXgZZZaYweekends
cfVhVaXYcweekly
gWZdZZabYweekly shop
XcdbUZYZgweeks
VbfXYbZZeweeks .
XXYYZcdZhweeks ago
WZYYZZZZnweeks to
UcZZcZZZiweig*
YYZaZbaagweigh
XXaaZaaahweighs
XXaaZaaahweighs #
cXXXbWfXjwell
hXaaZcaaXwellies
egYbcXWWZwent
TlYYdXZZdwent $
fTYWhZbbawent @repairs and services
nVZbTabcWwent from
feYbWcaZVwent on
gTdcdWZaZwent out
cgXeXZZZXwent to
fTYWgabbawent up
XVdZodUXYwere
cUYZkYabYwere #
bXYZnYaaVwere $
aZgZYZZbZwere they
ciZZWdZZWwest*
YgZaXcZZZwestie
UWhgSYiZawhat
cbVVYYYZnwhat a
aaYgaaYbYwhat am
ZadbYZgZWwhat are
YXiaaaYbYwhat came
abXXbakZVwhat can
YXhiaaUbVwhat did
YaTmaYgYVwhat do
YZVeZZgYcwhat does
bbYZaYgaYwhat happens
aZWgaaZbZwhat has
XZghaZVaXwhat have
YbgZYcWeUwhat i
YZUcXZkYcwhat is
aaYZYZfZbwhat should
ZafVaZdaYwhat the
ZaYYaaYZiwhat time
ZbaZaZiXYwhat to
WYpdXYWbVwhat was
ZZfdZZYaYwhat were
XRehVZfWfwhat*
iYZZZaZaYwhataburger
TUehVWgYiwhats
YZXXZbYbkwhats #
WYXjaZXbcwhats left
ZZVlbaWaawhats my
WXccWWhYgwhats the
aaYYaaYZhwhats your
YfaaZaaaYwheel
hXaaYaaaYwheels
YXhWXWdYiwhen
aahXbYZaXwhen did
YaXcZZbZgwhen i
aZYZaZZbfwhen the
dWcdWViWcwher*
dWbdWViXbwhere
ZafdaZXZYwhere did
abWVaalaZwhere do
dZVfYYaZewhere does
ZaXWZafadwhere is
gXdZbYZZYwhey
gXaaXaabYwhey #
WZheUWgYZwhic*
WaieUWfYZwhich
aZWiabYbZwhich month
hXaaYaaaYwhip
gXaaYaaaZwhip @weather and sport results
hXaaYaaaYwhip round
fbaaZZZaXwhip*
kWZdXYZZYwhis*
gXaaYZbaYwhisky
iUbdZXXYdwhit*
jVZYaYYZfwhite
dWffbWWWcwho
ZaXiabYaWwho do
ZZWpbbYaSwho owes
XXiVfZaaYwho paid
YWYYaaabjwho won
ddadUdXYawhol*
ZfbdUeXYZwhole
WfZeZYabYwhole @times and dates
gYaaZZbbYwholesale
kYYYXeYaXwhy
gZZZYeYaXwhy is
dWZagZaaXwi
ddYYYdeZUwife .
XfaaaaaaXwife gave
faZaZZabXwife*
cYbUZbeXewifi
dYYZXYZaiwifi $
YYaaYaZagwifi password
cSVcTWcgmwill
YWXZUZbcowill be
bXZZaZaZgwill give
bXXZaaaahwill pay
YjXaWaYZewin
aiYYYZZabwin $
cXZZYZaahwind
gYbXYcYXewind*
gZZaXaaaYwindscreen
gZaaXaaaZwindscreen wipers
gYcWcaXXcwine
jVZaWdaaWwine $
gYaZZZaaYwine was
eVdZfYZZXwinmart
hXaaXZaaZwinmart $
XhaaZZaaYwinnings $
aebgVZXYZwint*
afagWXYYZwinter
bXegZZZZXwinter .
WiZYZabbYwinter fuel
ZZXZYmaYYwipe
YZabZgaYZwipe it
ZYXaZiaZZwipe the
jXZacYaZXwipe*
gYZaZaaaYwiper
gYaaXaaaZwipers
gZaaXZaaYwipers $
fYZaeYaZYwipes
gZZaYYaaZwipes $
iXaaYZabYwire
TUXXfeZZmwish
UWZZWaabowish @asking
UWZZWaabowish i
ZZZZZaaafwish me
eaaVbcaYawith
ZdZYXZaagwith #
cZZZfYaaXwith @drinks
gXeaXZaaXwith @family
gZYZXYaZewith a
fbZaYZZaZwith ana
XhZZZZZZcwith me
iaeXVWfXXwith my
ZZcVfcVeZwith the
YfafbWdXVwith*
YZYheYZaXwithout the
chYcXZaaWwk
ZfZZYaaaYwk #
WlTVabaYgwon
WZYZXZaamwon #
VoWXeYYaXwon $
agaaYZabXwon a
bfWXWbZahwon the
cXYZYbYYkwont
gYaaYaaaZwood
fZaaYZaaYwool $
ZYZaZZgZaword
ViZZXZdZaword*
WhZZYZdZawords
ZbXVadhWbwork
cgZaYZZaXwork $
gWaaZZabZwork lunch
XfaaYaabYwork on
VeZaZdaaZwork paid
fbWXXcgVbwork*
gXaZdYZaYworkbook
dXZZYaZafworking
eZYZXdiXWworks
ZZZaZZiZXworks .
cgaaWZabXworkshop
kWaaYZaaXworm*
fYaaYaaaYwormer
ZaaaZZafYworr*
gbaaXaaaXworth .
YhZZZabbVworth @times and dates
fXZeXYZZdworth it
WjZZZabbWworth today
UbbYTdfWkwoul*
QbbaTefXkwould
TYaaWZbbowould cost
aeYZYYZYfwow
gXaaYZbaYwrap
aedXXgYZWwrea*
cbeYWfYZWwreath
bTaUdVjfawrit*
bUZUdVjeawrite
XYZafaeZXwrite $
YYabaZaZgwrite a
jXfZVZbYXwrite down
ZaXYaagcXwrite in
YaaYYZgeXwrite the
aYeYgaYaYwritten
SZWWiebebwron*
SaWWiebfawrong
bbZZhZYYZwrong category
ZaaahZYZYwrong currency
YabbfYaZZwrong it
ZZaagaaZYwrong its
YYbbgZaaZwrong way
UYXYkdcdWwrot*
UZXYkdcdWwrote
WXaalYabYwrote $
gfWWaaXYdx
heYYZWYZbx #
fjZYTXZabx $
WYYYcdZZhx .
hYaaYZbbXx @drinks
hXaaYZbbXx coffee
ZWabgZaaZx quang
hXaaZZaaZx ray
fgYbYcYYUxa
kYaZWZaaYxa $
hTYYcbZYexach
ZUZlWYkUZxai
hXXdXYYZdxai $
ZZiVZZVZhxai gi
aaXhaaYbYxai het
aaXgaaYaYxai lo
aaYhaaYaXxai nhieu
XXWgZaZYixai qua
YaWcaaiaXxai sao
ZaYjaZYZXxai toi
njZYZPWXcxam
aWaaYaaafxam #
uXbaZQXYYxam $
iVaeWaabXxang #
faWXhaYYaxang $
hicZUXaaUxang .
ZaiYZbYZYxang chua
WXZegaabXxang con
iWYYYdbaYxang cua
gYZZaaabYxang day
hZZYYYeaXxang di
cWaYWZbbhxang len
gXfYYaabWxang may
adYkWYaaVxang xe
hZZXeWcXaxanh
lWZaXZaaXxanh $
gbaYWbXZdxe
eeaXUYYZhxe #
iaXaWdYYaxe $
hWaaZZaaYxe @family
WfZYYcZZdxe @giving money
VYaZaaaZkxe @health and units
hZZZZZZZaxe @wishing and planning
iWaaYZbbYxe ba
gXaaYcaZZxe bi
XZZiZZbbYxe ca
UYaZaaaZlxe chay
WgYYcYZaexe cho
XiaZZZaaXxe cu
gXaaYaabYxe cua
jWYZZabaXxe day
aYZZZZaZgxe het
gYaaYZaaYxe hut
hZbaXaaaWxe khach
fgXbYZaaVxe may
cgZbVeZaVxe om
fbZYYaabXxe tai
jXaaXZbaXxe tap
iZeVWZbbWxe thang
WXaahZbbYxe thanh
aYYgaaabXxe thu
YYaZdYZgYxe vo
gZaaXaaaYxe wave
aSnYXZgYXxem
eXgZYYabXxem $
YYlbXYWacxem .
ZZVebaiZVxem bao
YaXiaadYXxem bieu
YZjZaYZaZxem cac
YajWZZZbZxem chi
baXYaagbXxem duoc
aagYYYabaxem giao
ZagZZZYaaxem giup
ZZgYaYZaaxem het
ZaiYZaYbYxem hom
aZjXYZXbZxem khoan
hXaaYaaaYxem kich
WWjYbYgZXxem lai
aagYaaXbZxem lich
ZZkVZfVbYxem may
ZaiaZZXZZxem nhung
fUTaedZZfxem phim
XYhVYagbXxem thang
aZiWaaZbYxem thu
YYhXabZbaxem tien
ZZVgZaeZYxem tong
XfYZZYbaexen
cVaahYbaXxeo
hYaaXZaaYxeo $
lWZYfXZZWxep
ccYfYXZaXxet
bgZaaaYZXxi
QmaaYeaaWxi $
fYYgXYaaXxi .
gZaaXZbbYxi chau
kTdYXZabZxi cho
XiZZZaabXxi duoc
hXZZdZZaXxi mang
hVZaZZbaaxi may
XgaZZaabYxi tet
kVeZWYaaXxich
cWYYYdZagxiec
jXabWZVVjxin
kVZZYZbaaxin $
kWZaYZaaWxit
fYXXVWcXnxiu
ZZYYXYYYoxiu .
iXaaYZabXxl
gXaaYaaaXxl $
XZdZYZaafxmas .
ecYXXYYagxo
hVaaZaaaZxo dua
XXYYaaabjxo so
XRUYSzhZVxoa
WYWaXmeaXxoa #
SVabVvaZXxoa $
VWYYWlgeWxoa .
WZZZZjZbYxoa @bills phone and internet
VXWbWraaZxoa @deleting
YYaaYlaYYxoa @feelings and greetings
XYZaYkYdXxoa @groceries
YYXYYjfYYxoa @times and dates
WYXbWoZZZxoa @tools and materials
UYaaXmabYxoa an
VXbbYiaaZxoa banh
sXaaZRYZYxoa bop
WZZbXlZaYxoa bot
XZZaZjaZYxoa bua
TXaaWqbbXxoa ca
WXYaXuZYVxoa cai
WZaaZiaaZxoa cat
XZYaXqfTVxoa di
WYbbZiaaZxoa do
XZYZagbbZxoa dong
ZZaaYiZYZxoa dum
ZZXaXkabYxoa giao
YZZZZlaYYxoa gium
XaYaYqYYVxoa giup
VXbbXibbaxoa grab
ZZVXZjhXYxoa het
YYYaYlZYZxoa ho
VYabYiaaZxoa kem
VWVbVtaaZxoa khoan
YZZaXiXeYxoa luon
aYZZZgaaZxoa luong
ZaYZahZZZxoa may
YYabYcZfZxoa mot
ZaaZYiYZZxoa muc
YZaaXmaXYxoa nha
baaZZXgYZxoa nham
ZZbaXhaYZxoa nhe
gYZZaeYZXxoa no
VXbbZibbZxoa quan
rYaaZRXYZxoa seo
ZZZaaXWYlxoa tai
VZaaZjaaYxoa tap
ZaWZZjZbZxoa tat
WYaaZiaaYxoa the
aaZZaYgZYxoa thi
UZaaYkaaYxoa thuoc
VXYaXraaYxoa tien
XZaaYiZaZxoa tra
XYabZhaaYxoa trung
WZaaZjaZYxoa ve
uXbaZQXYYxoa xam
hcaZXZaZXxoai
kWaaYYbaXxoay
kWaaYYbaXxoay $
gbXXZfXWcxoi
gbXXYhYXZxoi $
gYaaYZabZxoi ga
gYZaYYbbZxoi mo
hYaaXZaaYxoi xeo
efXXVcYZcxom
jWZaZZbaXxom $
gVZZZZaaexom .
ekVZSacVdxong
VhaaYabbYxong #
mWZaVcbbUxong .
gXaaZZabYxong @household things
YcaZaZZYgxong @people and firms that pay
XkbaWaaaXxong @receiving money
jWaaYYaaXxop
faaaYZaaYxoài
cWWZUnfXXxoá
bhZaYaZaWxr
XhWaVWgWgxuat
aZZgaaZaXxuat @asking
WhbaYbabXxuat @pets
WhbaYbbbXxuat chuong
ZYXXZZfafxuat file
kXZaXZaaYxuc
aYYakYaaWxuong $
bWYgYZhXXxài
fXaaZZaaZxá
YgZbYbaZXxã
hXdZYZaaYxích
SXXaXreZXxóa
gYaaYZaaZxúc
jhZZZRXXbxăm
gXeZbYZaWxương
fYZZdZZaYxếp
cYZYYYYZjxỉu
gYZaZZaaYxịt
cWVUceYiay
hXaaYZbaYy $
ZaaZYXamWy roi
gbaZYZaaXy te
YZYZYZeYgya
hWZdbZZaWyarn
ZWfkTXZYdyear
gXYXYaabdyear $
ZYfiVWWZdyear .
YZXhYaZabyear to
fVYdVXcYhyear*
gVXhYZdZWyearly
gXaZZZbbYyearly fee
bYZZWYdZhyears
YZZXYbYbjyears old
gYaaYZbaYyellow
cbZUfUgVbyen
YYYYYZaakyen @times and dates
afaaYZaaXyen xe
YZaaZZZYiyep
dXXYcaYXiyes
YYZZZZZYkyes .
bZeZfcZUXyest*
dZcbeZZVYyesterday
haYaXZbbYyesterday $
aaccdZZUayesterday .
hZYZXabbZyesterday i
WXiWghXYXyesterdays
XYZahdZaYyesterdays lunch
YYdbUaVjcyet
VbcdVVXifyet .
TdUahbdVfyeu
YYZakYZZayeu .
dUaadfaaWyoga $
aSWUdcgZhyou
aeVVWWaemyou .
WYecWVibayou @asking
YaYZiYWadyou @correcting
abYZXjXcYyou @deleting
abfXYYcaYyou @games music and films
ZZcZZYXahyou @giving money
YYaaZaYbgyou @school and books
aaYYZZYZhyou @times and dates
YaXYYYiZdyou @wishing and planning
YZZZZZhabyou @work done for others
ZZZZZZcZgyou a
nYXfUWcaUyou add
ZZZZYZYZkyou are
ZZYaZZZagyou at
YXbbYYZbhyou believe
acXXZZlZWyou do
YZZZgYaacyou make
aaYaaZfaYyou need
ZaZaYZiaXyou read
abZaYiZaXyou take
abWfaZbaXyou tell
abYZZZYahyou there
YaZaZaXbgyou think
YbZZYZjaXyou understand
hVZaYZaacyoun*
fXaaYZaabyoung
YZXXYZXekyour
bWXXWWeclyour*
XYYYYYXcmyoure
ZZZZZZZZiyoure a
XiccbXXZWyout*
ViXedYYZXyoutube
XgZaZaabZyoutube tra
XgYfYZZZXyt
YYYkZZaaYytd
YYYkZZZaYytd .
ZeZaYZYZfyêu
XZXbgccZWyếu
aTgcWUicYz
VWhcYXgXbz .
bVZZkXZZczero
YYbbfaaZZzero its
ZZZZgZabXzero too
YgZZXYaafzip
fXZZdZaaYzips
eZcXfbYYWzoo
jYZaYZaZYzorb*
jYZaYZaZYzorblax
jYaaYZaZYzorblax $
SaYXmZbgUà
iaYYbdXXZô
gXaaZaaaYôn
XaYYbcXgaý
gWZacZaaXđ
XfaaZaaaYđai
QUXfZWZhmđang
cbXYXeYYfđau
ThadWXiYađc
dZYcXYYZfđiểm
gXaZYZdaXđo
dcZYYYYfXđt
hYcXXYZacđào
UaZbbbffVđâu
VVeZXbdXiđây
XaibXYXhVđã
hWaaXaaaYđãi
gUZZdcZZZđèn
cZYcVbYZhđòi
SRXXjhVdiđó
fadXTXZafđóng
faYeWYZaZđông
UZcZkZdUbđúng
hZZXYdXWeđăng
bgdYcYZbTđưa
SgYdWYgYcđược
faYabZXXbđất
aWYYeZWfeđấy
fbYYYZZZcđẩy
bXbZWYXakđắt
VccXcYZdcđếm
fYcbVdXWdđề
XaTYcbchađể
WWZZXZdZmđịnh
WUgXdbbXfđọc
gVZZYZdZcđỏ
fYZdZZZaYđốt
eabgaYVZWđồ
gcgYUXXYcđổ
bZXWdYbbfđổi
bbYYVYZYmđộ
WfZZYdfXXđỡ
UfeWdYZaZđủ
ddZbVYYZfđứa
ZVXYWdVkhđừng
fVWWaZddcơi
UdXXcbXcgơn
YYYbYaYajước
hfYXSdcXaảnh
gXdZYaZaZắc
hadZbXZYVống
bgZaWYZaaổ
bacVYVhZcở
hXYabZaaXủng
bicYaYZaVứng`
