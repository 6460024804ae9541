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
fbZZQVbYm# #
lfYUXXZZZ# $
ZVbbcZUVn# .
XXWiYbXag# ?
gZZYbYZZb# @alcohol and going out
fbbZbZSWf# @asking
dacXaVXbf# @buying
UUZYpbaXc# @correcting
ahXXdYZZb# @cosmetics and hair
YdgUbdbVY# @deleting
gcXYbaZYZ# @drinks
ceXYWYgYb# @electronics
jaWYafZZU# @games music and films
YiZYZYaaa# @gifts and occasions
ebXWbXaYg# @health and units
bgYYeXZZY# @hobbies and garden
bcXWdWaZf# @household things
fXZZedZYV# @insurance taxes and fees
fgbeTXZZV# @meals and snacks
WkXXdXZZc# @people and firms that pay
bfXWbXZYg# @pets
YbWdhbXWb# @refunds and paybacks
TjXYcYZae# @rent and housing
hUYYbcZZc# @repairs and services
fdXVdZXZb# @savings and investments
edddXYZZU# @selling and takings
dbacaVXXg# @times and dates
gcXadYXYZ# @travel
aZZXdZbWf# @wishing and planning
aeXZZYZaf# @work done for others
acWaeXXYg# a
gXaaZaaaX# adults
XYaaZaaah# again
bdccVcXYa# am
cVbeaXYZf# an
YYfZXdWXh# and
gcZZWYZbZ# ao
YeXYbXZag# at
jVaaZaaaY# balls
gbXfdYYZS# ban
gbYXfYYZY# bao
hcaaWZabV# bat
fYaaZaaaY# bath
VdaYXZaai# battery
ZgZZVYabc# be
iXaaYaabY# beers
jWaaYabbW# bich
ibZZXWbaY# bo
gWabZaabX# books
YXZZYabbh# bring
fXaaYaaaY# btc
ZZZYZaZZi# bugs
ehWYbYabU# buoi
XWZaiYZYe# but
ZZZYZZZbi# by
hXaaYaaaX# c
ZiZYfYZaU# ca
fddVbdZWU# cai
kdYZZeYZR# can
gcZaXaaaW# cap
YXZZZZaZk# cats
gbWXcWYZf# cay
edZYdbZaT# chai
bXfYZaaaa# chay
gdgUaZXZW# chi
iWaaYaabY# chia
ZgaZYabbX# chiec
dXZXYaaah# chieu
bccdeXZZU# cho
UfXZmYYZX# chu
deaZWZfZU# chuc
XkZZVfabU# chuyen
cbYYcYYYg# cm
gTcVdaVYg# co
efYaZZaaV# coc
gYaaZZaaX# coffee
jXZaXabbX# coffees
YZgZXZabc# coi
fgeWYWXYa# con
dbZXVYaah# cong
gZZabaaaW# cp
jaYWgXXYa# cu
XccXWZYaj# cua
VjZafYabT# cuoc
iYaaYaabW# cuon
kVZZeYaZV# d
WdcYWZbag# da
UiZaYaaab# dat
TjYYdZYab# dau
cXYcXZZaf# day
eXWaeVWcf# days
bbZZVZZZj# degrees
ecXZjYZZT# dem
WVkfYeXaW# den
dWZYZYYZk# diem
hWabYabbW# dinner
aZZYabZag# divided
fdYUUXXZn# do
WgZZZaaac# dogs
fcZZfYZZS# doi
cgaZYZaaW# dollar
giYaXYZbU# don
bgWYVbcbb# dong
fYYZXZabd# due
WkZXYaYac# duoc
bVYicabaW# duong
ZbfYaaYaY# e
XfWXhYYZd# each
hSZZcYZZf# eggs
gdZaYaaZX# eleven
TeYdgZZYb# em
YYZaYaYak# emails
ZagZZZaZY# entries
hXacYZaZZ# feb
hVabYabbX# film
ccVacWXXh# for
YaWXVYabp# from
eVZZXZaah# ft
iWZZWZaac# g
fXaZYaabY# gal
hdaaWaaaU# gb
bVaaYZbag# ghe
ZZdYZZhaW# ghi
gZbaWbbbW# giam
ZdaVZYYYk# gio
VhZadYabX# girls
XYXhZdabY# giup
fXaaZaabY# glasses
hbaaWZabV# goi
dfYZXaaaW# got
ZZYaaaZbg# gui
hXaaYaaaX# guys
bbXVZbZYk# h
YXXXZfaag# hang
eZYXYZaZg# has
VgZZbaaZb# heads
XXaaYaaah# hip
VdWYccZZf# ho
XgZaYYaac# hom
deXXUZZah# hours
chXYYYZZc# hrs
bfYYVdeZW# hu
XZZZhZaaY# i
ZaZaYYabg# if
eYXXaWaai# in
eVZZdYZZe# inch
XdWYcdWYi# is
YYabgaaZY# its
gbYYdZXYa# k
gWbZZabbX# ket
SkaafYbaU# khach
WWjWdfbYW# khoan
hVZZeXXWg# khoi
YYeegYYZV# khong
bfWVUZcZi# kids
ZZYYYZaaj# kilos
eUYYYZbZj# km
hWbZYabbY# kwh
deXVXYXaj# ky
mUaaWZdaW# l
bZaVakbVY# lan
XfaaZZabY# lay
fWYZXZZbg# le
VcXWeYZZk# left
XZZZZaaah# lemons
hXaaYZabY# lengths
ifXXcXdZR# lit
hbabYZZaW# lo
hXaaXabbY# loc
mUaaSZbbb# lon
YfYYfaaaV# lop
jTYXVYhZe# luc
iWZaYdZaX# luot
aeYYZUZai# ly
iaXWXXYYj# m
ZWYdhYdXb# ma
iZZZXaabW# mam
ZWgWXZabg# march
kUbbYaabW# mat
ViaZbZeYX# may
gVZfXabbW# me
iaZZXYaZZ# met
dbYYXZYZg# miles
dbheWYXaT# minh
XdYXXZaZk# minutes
fVaaWZaae# ml
fbYZVZYaf# mm
gXWWcWYfe# moi
fbXZXZfZZ# mon
decfVYYZY# months
dVXVdZZaj# more
eXZYYZZaf# mot
gWabZabbX# movie
fWhZYaZbW# mua
gbZaXZabX# mui
jWZaYabaX# n
gVdcWWXZh# nam
YdWgZZYab# nay
YZZYZaaah# next
afaaXZabY# ng
WdYdWYdYg# ngan
SgWdecYYa# nha
XYZaZaaag# nhac
YcbWgYZaa# nhan
XYYYgZaYg# nhe
ccXXgYZaZ# nights
XXaZZZaaj# nil
WWZZeZbZg# no
ccYYWZZbg# nop
VWaZmZbYa# not
fVWXjYXWh# now
cfYaWZYbb# o
ZXZaZaabg# oak
jbXVYcXZc# of
fVZZfWaad# off
YcWdYXZYj# on
ZWXZgbYYf# one
aWZafabbY# ong
abXXWbYYk# out
aYYYZaaZj# over
caZYWZaag# p
kWZbXZaaX# pack
faZaYZaaZ# packs
bdXYWZZZi# pages
ViZaeZbaV# paid
cbWYXYYaj# people
gbaYYaaaX# per
dXYXYaZah# percent
ZcZXXZaaf# phong
cbYXWZZZk# phut
gVaaYaabY# piece
XVYZdZYZk# pin
iWaZYaabY# pizzas
gYaaZZaaY# pk
YXZZYaaaj# plus
baXXWcZZk# pm
adXXWZYai# pounds
WZZZfZaad# ppl
ebXYhVYYc# qua
chYYXZZZc# quid
iVabZaabX# quyen
fVZZaYaZf# r
ZVXXgdYYg# roi
ZYZaYabbg# room
YgfWWeWYa# s
fXaaYaaaY# sandwiches
fcXeVXXad# sao
YYaZZaaag# seconds
XfaaaaaaY# sessions
lTYbWZccY# show
fXVcebXYb# so
WfaaZaaaZ# sold
gZdZXZZaX# something
fWaaZaaaY# stamps
ZXZZZbabf# steps
YZaZaaZZh# still
XYaagaabY# sua
WgZZfZaaV# suat
XkaaWabbW# ta
gUZZeYYZd# tam
cgYYeZYaW# tan
VcYdUcZZj# tang
VjeZYZabX# tet
dZagZXYaY# thang
XYaahaaaX# thanh
XfYZWYaag# the
bWaZfbaaY# they
XXYYYafbf# thi
ZZgYYZeaX# things
dVZWiYZYe# this
gXaZYabbY# tho
VbZZjfZWW# thoi
VbaafZabY# thue
edYZdZaaV# tickets
bfXXeZUae# tieng
cVXXXfZZh# times
WWYYXggXg# tin
fbfZdWWWa# to
fXWXbYaZg# today
ZfheWZYZT# toi
YbYWXbYbj# too
hWaaZaaaY# took
gZYYbZZZb# tr
bgZaWZbaZ# tra
gaZZcZaZW# trai
iWaZYabbW# train
bdVZbZWag# trang
aagZZZaZY# transactions
UYZZYYaam# tre
UaZYdYZai# trieu
gVZaWYbaf# trung
dYeeWVYXg# tuan
ZTZXXZhZk# tuoi
jXaaXZaaX# tuyp
kWYaWYZZf# ty
fYaaZaaaZ# units
gVZZXaaad# up
eXgXZaYaY# vay
iTZaXedbW# vi
gVWZdYaad# vien
dTdiVYYac# voi
YaXYgYaYf# was
bYbcVZXXj# weeks
WhZaYaaaa# words
fcYXWbXZg# x
eWWYXZdZi# years
XWeYYZabi# yesterday
gWZZYZaab# yr
kiWVdYVVb$
jeWXbXZZY$ #
cffWiWYXS$ $
liWWcXVWa$ .
UcfZdXUYi$ ?
mZaZWXZbW$ @alcohol and going out
ecYRgeZVb$ @asking
jZZZaZaaV$ @baby things
bhYYYabbW$ @benefits and allowances
iaWYZZYZe$ @bills phone and internet
geWYbWVYh$ @buying
fZWWebYZc$ @car fuel and parts
haYZZZZYb$ @clothes and shoes
VWaYqaZYX$ @correcting
jYdZWcaZT$ @cosmetics and hair
cXhdYacUW$ @deleting
gaZZacaZW$ @drinks
gYYZcXZYc$ @electronics
bcVafZfWZ$ @family
fbcWkZXVU$ @feelings and greetings
adZZgZZZV$ @friends and flatmates
aebVUdYYh$ @games music and films
ibWWdbYXZ$ @giving money
jbXXZZYZc$ @groceries
gbYZdaZZV$ @hobbies and garden
jXZZVeaZY$ @insurance taxes and fees
afaWceXZX$ @loans and debts
hcZXaZaYY$ @meals and snacks
kaZZVYaaa$ @medicine and doctors
dbUYceYWc$ @people and firms that pay
ZdXYUfXZi$ @people one pays
fcaXWXdZa$ @pets
hUZYbYZae$ @places
ehabSbXZa$ @receiving money
YfZakYXTb$ @refunds and paybacks
ZVffXdYXb$ @religion and donations
jdWWWbZYa$ @rent and housing
beWXgWZZc$ @repairs and services
gcYYeYZYX$ @savings and investments
gdYYYcYYZ$ @school and books
djXYWaYaa$ @selling and takings
giYZXYZZW$ @shops and brands
gVZaWZaaf$ @sports
lXaaYZZaX$ @subscriptions
ggZUZaXYc$ @times and dates
gaWYafZYZ$ @transport
chaWaaYZa$ @wages and income
cdZdUdYYZ$ @weather and sport results
ZZgeYaWWc$ @wishing and planning
hcdYbXYZV$ @work done for others
gfXWeWXYc$ a
YYaahaaZZ$ actually
XhYXfXaZa$ after
daWXfXZZf$ all
fgZYZYabW$ altogether
ffZYUfZZY$ an
dgYYVbZZb$ and
hbaaXYabV$ ao
gZaaZZaaY$ apiece
XhaZZZabY$ arrived
cZYagYZaY$ as
jeVWVXaaf$ at
gXZZdcZZV$ ba
akXZYXZZc$ back
UkZZgYZaU$ ban
fYaaZaaaY$ bananas
aYWViZWZj$ bang
faZacXaaW$ banh
geZXWZaaZ$ bao
gXZaaaabX$ bap
iXaaYZbbX$ bay
hXaZYZabY$ bc
jcaaWYaZX$ because
ZdfZYZaaY$ ben
ZWYafaZYf$ bi
hWZZXZZae$ bob
bVaaYZabg$ bong
WcaaXZaag$ bonus
hXaaZZaaX$ breakfast
WWeYZZZbh$ bua
iWaaYYaaZ$ bun
aiZaXZaaY$ buoi
ZhYYbYZZb$ by
faYYcfZZU$ ca
fYaaZZaaZ$ cab
jXZaXZaaY$ cafe
gbZaXYbbX$ cai
agaaYaZaW$ cam
bkXZXYbbV$ came
hdZZZYaZW$ canh
hXZZbZaaY$ cap
hXZaZZbaY$ car
dkYZWZZaW$ cash
hVaaZbaaX$ cat
iXabZZaaX$ cay
acZZhYbaU$ chan
jdWWcZYZX$ chi
bcZXXZYag$ chia
hccXWYZaY$ chieu
jZYXeYYXb$ cho
XVZYpdZaV$ chu
XVihZbYWZ$ chua
gVaaaaaaZ$ chup
cXaZgZaaX$ chuyen
WadWkZTVi$ co
fgZYcYZaS$ con
dXYaYgbZY$ cty
XhZYZfZZV$ cua
gXaaYaaaY$ curtains
gZYZfZZaW$ da
cYYZXYaZi$ dang
ZWabWbaXk$ dat
eUZZjeZZV$ dau
dXZaXZZZi$ de
jXaaYYbaY$ den
eZXcciYVW$ di
gcaaYYaaX$ didnt
lTabYabbV$ dien
dhUUciSVd$ do
baXXgXYZg$ doi
iYYYaaZaY$ done
hdYaWabbU$ dong
kdZYZZYXX$ dont
nWYbVabbV$ down
gaYZUcZZd$ dua
aXYZYabbg$ due
YXaafdaaX$ dum
ikXZTYZaW$ each
gYaaZZaaY$ electricity
hZabWYaaZ$ entry
WlZaZZaaX$ etsy
hYZZbZaaX$ even
jdWZZZYaW$ every
kZaZVZZaZ$ expense
chZZXYaaX$ extra
fXaaYabbZ$ fee
aYaZZZZZf$ finally
hXaaYaaaY$ fitted
gXaaZZbaY$ food
ggaVZaWYa$ for
XZbbgZZaZ$ forgot
XlbUZcWXc$ from
gXaaZaaaY$ fruit
hWaaYZbaY$ fuel
iWaaZZaaY$ gao
jYZaZZbbV$ gas
VWYajhaYX$ ghi
hXaaXbabX$ giam
XWhiXWbbX$ giao
agZaZaZaY$ giu
WWZYhgXXe$ giup
gdZZYZaaW$ goi
dWXefYZaX$ gom
kXYYeYaaV$ gone
gVXYXeaae$ got
jXaZXabaX$ groceries
VfZZZYhaX$ ha
XjaaXaabW$ haha
lUZadYaZW$ hai
gYZaZZaaY$ haircut
gWaaZZbbY$ hanh
YgaaYZbbY$ hat
ddWXibYXX$ he
WgZYZZabc$ hen
YhaaZYaZZ$ hes
ZXabgZbbX$ hi
jWZbXZaaY$ hic
dWZaXYabg$ hoa
WZZZYeaZg$ hoan
eXXafhYZS$ hoi
dbjeRdXZT$ hom
gXaaZaabY$ home
XhZZYbabY$ houses
fbZZXXaZc$ huhu
fZWWmZWYZ$ i
gjXRaVaYe$ in
XiaYXaaba$ income
gWaaZcaZX$ insurance
XgaaZZabZ$ interest
gXaaZZaaY$ internet
mVaYdZZaW$ into
WkZaZZaaX$ invoice
XgaaYbYaa$ is
gbYYbcZYW$ its
XgaaZaabY$ jars
gYaYaaabY$ karaoke
fcaaYYbaX$ kem
gXaaXaabZ$ keo
XhYaZdaaW$ khach
gYZZZaabX$ kham
UXkVfZfZX$ khoan
YhaaWeaXY$ khoi
ZabZZVbXi$ khong
ZYaaYabZg$ khu
WVZajgaZW$ kia
XTeccdYWg$ ko
WVhYhZdXY$ la
jZYZVZYae$ lai
YTUYhiXZf$ lan
jWaZZZabY$ lau
YWaZYZabi$ le
XbZXYZZal$ left
UhZbeYaaZ$ len
bhYaXYbaZ$ lol
YfYZedZaT$ luc
hdXaUVfZb$ lunch
UkZZWZZad$ luong
aZXYjUWZh$ ma
XYaaXZaZj$ mac
YdZZgaZbV$ mat
WgXYZYZbg$ may
gfaaXYZaW$ me
gYaaZaaaY$ meat
gXaaYabaX$ milk
iWZYdYbaX$ minh
UTYXpYYZi$ moi
jWZYaaabX$ month
fXZZaabbZ$ monthly
bZYVfVYZk$ mot
hWbaYabbX$ mu
fdXZZVVYj$ mua
lWaaWaabW$ muc
UfZZXZabh$ mung
bfYZYaabY$ muon
ajYZdYZaU$ my
haZaYZaaY$ n
idYYYZabV$ nam
gYZaZZaaZ$ nasi
hWaaYZaaY$ nem
YXbbfZbaZ$ nen
bfZaYZbaX$ net
gXaaZZabY$ new
WVXZZaacm$ next
WiYZWeabY$ ngay
aXYahaabX$ nghe
YYZahZaaY$ nghen
iYaZZaabW$ ngoi
geZZXYaaX$ ngon
gcaaWZbbV$ nguoi
aZXZnfZXR$ nha
jWYZgbYaS$ nhe
XhZaYaabX$ nho
eiYYWhYYU$ no
cfabWabaW$ noi
QRabqabZd$ not
eVZZcYaae$ now
XbYZdVZVn$ nua
ccZZdaaaV$ nuoc
kcYZXZYaW$ o
ajZYYXabZ$ of
gdXYVXXXj$ of 10 digits
jWYZXZYYf$ of 11 digits
jgYVeXVVa$ of 2 digits
jjUUfWWWa$ of 3 digits
ghXbbWWVZ$ of 4 digits
ldWUdZWWb$ of 5 digits
kiWUaZWWa$ of 6 digits
jjWUeXWWZ$ of 7 digits
dkWXdWWXc$ of 8 digits
WeWdWYYaj$ of 9 digits
lfWVdWWXb$ of cents
bhXWecYYX$ off
geXZVXZYf$ on
fXaaZZaaZ$ ong
ccYafYZaX$ only
kWZaYaaaY$ ouch
fWaaYebaX$ out
fdYaXZabX$ paid
gXaaYaaaY$ parking
iXaaYZaaZ$ phan
adYYchYYV$ phi
hXabXZbbY$ pho
fYZZZaabY$ popcorn
iYZZXZbbY$ q
bWYYeXabg$ qua
iTaadZabW$ quan
gXaaZZabY$ quat
gVaaZZYad$ quay
WXabhZbaY$ quen
fWZZaYaad$ quy
bWYfXjZYX$ ra
gYaaYZaaa$ raffle
kVaaXZbbX$ rau
gbaaYZZaW$ re
VjYZZaabZ$ received
hXZaZabbX$ reduced
WZeYXgZZc$ refund
gfYYWYbaY$ rent
gXZabZbaY$ return
fYaaZaaaX$ rice
agVacYYWf$ roi
jWZaYZbbX$ rua
gXaZZaabX$ sac
jWZbZZabX$ sach
gYaaYYbaY$ sandwich
ZiZYdYaaV$ sau
fYaaZaZbY$ school
dWZafZbaY$ second
XhaaaaabW$ selling
WgaaYaabZ$ service
fbXYgaZZV$ she
iWabXabbW$ ship
gXaaZZabY$ sieu
XhbaYZaaY$ sinh
gYaaZZaaX$ snacks
ZbYYhdYaW$ so
YgaaZaaaX$ sold
XYabgaaaY$ sorry
jXZYZabbW$ spent
YaYalYaaV$ sua
fYaaZaaaY$ sushi
iVYZdZZbZ$ t
fXYbYebaX$ taxi
fWeZdYaYX$ tay
ceadUbYZY$ thang
UVaapZbbW$ thanh
deZacYaaV$ thay
kbVWfXbZX$ the
faZZWYaad$ them
aWYZeXYaj$ there
eZYYiZZZV$ they
XVYVYecal$ thi
hkWVYYZaZ$ this
iXaZZabbX$ thit
cVaafZbbW$ tho
ZVZXtWbTb$ thoi
iUaaYaabY$ thue
XdaaiYZZW$ thui
agaaXebbR$ thuong
ifUVaVYZh$ tien
YiYXZabbY$ tieu
lZZaVZabX$ tip
VnZaXZaaX$ tips
pUbWeVXXa$ to
hiVWaXaaW$ today
haaYZZZaY$ together
fYaaZZaaZ$ toilet
YYZYaaaah$ tomorrow
XgZZWaaac$ tonight
bfZWgYYbW$ total
YgZbYZbbX$ toward
ffYZXYaaW$ towards
hWaaaabbX$ trai
bfZZZZbbX$ tram
haabXZaaV$ troi
SedWVeYZk$ trong
YjaYWaabX$ tru
jTeZXZabX$ trua
kVYZWZaac$ truoc
WndWWcYZZ$ tu
fcdVXYZYe$ tuan
ZiXXeXYZb$ two
iYabWZbbX$ ty
fYaaYaaaY$ ugh
bfaaXabbW$ uong
ZjaaYYaaW$ up
kZaaWabbT$ used
fZaaYZaaY$ vang
mbWWbYZaY$ vao
bcdYgYYZV$ vay
fgYYVXaaa$ ve
cfYXkdVXS$ vi
aeYccXgYT$ vo
beYXYdeaU$ voi
gWaaZaaaZ$ vong
fUZZhYaaX$ w
XhZaYaZaZ$ wages
jTWYcfZZY$ was
mUaZbZaaW$ went
gXZaVebbX$ were
XaYXaaZbh$ whats
iYaaYaZbX$ why
eaXZkWYZY$ with
dgYYcYaZU$ worth
iiZaVZbaR$ x
kaYZWdZaV$ xang
lWaaZYaaX$ xe
jWaaYYaaX$ xoi
iXaaYZabX$ xong
fhWXUYZbc$ yesterday
QRhhXXiXg?
PShiWWjXh? .
cbWedcYaV? ?
efXWUcZZe@alcohol and going out #
kcXYbZYXZ@alcohol and going out $
caVafdYTd@alcohol and going out .
hVaacZaaX@alcohol and going out @clothes and shoes
bYYaWhZfX@alcohol and going out @deleting
eVaacaaaZ@alcohol and going out @electronics
hXaaYZZZa@alcohol and going out @family
WcZageYYX@alcohol and going out @feelings and greetings
cWZYgYZZd@alcohol and going out @games music and films
aXbagZaZY@alcohol and going out @meals and snacks
cfZcWZZaX@alcohol and going out @receiving money
XfaaXZZeY@alcohol and going out @refunds and paybacks
XfYaXfZaX@alcohol and going out @wages and income
WhaaYabaY@alcohol and going out @work done for others
hVaaZZaaY@alcohol and going out and
kVaaZabaX@alcohol and going out for
hWaZZaabY@alcohol and going out ngo
dXZZZhaZX@alcohol and going out of
iYfZYYZZW@alcohol and going out voi
fWaaZaaaZ@alcohol and going out w
YYXakWUYi@asking #
dfVZjVVWd@asking $
TTeiVXhad@asking .
YbTjYYhZX@asking ?
VUfhTXhba@asking @asking
eafYVWadZ@asking @bills phone and internet
YYeZYdXXf@asking @buying
eXfdbVbXY@asking @car fuel and parts
VVjYZegZW@asking @deleting
hXYcZZYZa@asking @electronics
YWcbZZfaZ@asking @family
WYahYZcXd@asking @feelings and greetings
jUYYYcbZZ@asking @friends and flatmates
eUeiWVaXb@asking @games music and films
XhfeUacYU@asking @gifts and occasions
fVheYYZYU@asking @giving money
WYecadTXg@asking @health and units
hcXXbdZaU@asking @household things
bccbTZaWf@asking @insurance taxes and fees
XXfjUXbWd@asking @loans and debts
jWfecWWYV@asking @meals and snacks
cbgXXcXYb@asking @medicine and doctors
eVgabYdaT@asking @people and firms that pay
ZabdXcgYU@asking @pets
agccYZZXX@asking @receiving money
XcigaWVYY@asking @rent and housing
gWbgWYeZV@asking @repairs and services
abbiaYYYX@asking @savings and investments
VfiXbYbYY@asking @selling and takings
gWfbYYYZY@asking @sports
WTegfYeXX@asking @times and dates
SZfdWVfag@asking @tools and materials
gYjYYXYZX@asking @transport
abfcZaabU@asking @travel
fUiebbYYT@asking @wages and income
aTbfbZYXf@asking @weather and sport results
VSbcVeeee@asking @wishing and planning
cafbVXaZb@asking @work done for others
adUWaccXf@asking a
YYfVZajZX@asking add
ZYeYcgXZY@asking added
XZXdZaVak@asking afford
YWlcZbWcV@asking all
aaYYYajaY@asking as
XZXdXbZZj@asking at
ZbYhZaYaY@asking bad
hXWZcYYad@asking bang
WWdXhYZZf@asking been
ZZWhZaZbb@asking better
dYYWWbhXd@asking biet
ZXhdZZZaW@asking bua
gWZaZZaba@asking but
aZZhYaZaZ@asking by
gXYfZYZcW@asking ca
YYmXZYZbZ@asking cac
YZZahZbZZ@asking cash
ZYcZZZZZf@asking chuyen
ZVdVZgYcd@asking co
XXZZffZZY@asking counted
aYYhabZaW@asking cu
XXZZZZabk@asking dai
aZYgabXXb@asking dang
eUeWdfXeT@asking dau
gYZaYZeZY@asking day
WcWZfWjWb@asking de
bZacUgeYY@asking di
YZYcfYeYW@asking dollars
gYdcXYYaY@asking don
WXbfYZYag@asking dong
XcbWVdgdY@asking dont
gWcZbbZZX@asking e
YZiYZZZbZ@asking everything
YYXXZZfag@asking excel
aWafeUddW@asking for
ebWXWgcYa@asking free
VbeeecWZU@asking from
WZcWbcblT@asking ghi
YZhdYbZZX@asking gium
WXVdWjdXe@asking go
ZZgYaaZbZ@asking goi
bbYZZYgZY@asking happens
acdfYXbaV@asking he
nUaaYZaaX@asking helped
XcaZfZaaY@asking her
dfXYXZhYW@asking here
aZbgZZZaY@asking hien
aaYZYdjXX@asking hieu
YeZZafZYX@asking hit
aafZZZYbZ@asking ho
XZYhZaabZ@asking hoc
ZZiYYaYbY@asking hom
aZdhZaWaW@asking hon
XeYgZZZaY@asking hop
VWbcecadZ@asking in
bXYZWYgcc@asking it
XcYdUaceb@asking ko
VZiZiYXZX@asking la
ZZXgfWabY@asking lai
ZbZZWgYZe@asking lay
cWWkZXXad@asking left
WhZacZaaY@asking let
bYZYZZYZi@asking live
aaYYZZXlX@asking luu
UUfdXWhWi@asking me
ShcbcVaXe@asking minh
YWehfXYZV@asking money
ZXdiVZbcX@asking my
cYZgYZZaZ@asking nam
gZXaZdZZX@asking nhu
ZakZZYXaZ@asking nhung
dYXXWcZiY@asking nua
YYZZZaaah@asking number
VZekaVaYa@asking of
WTcdidWYb@asking on
ZagYaaZbY@asking ones
YUaVhcZZf@asking only
bYYhXXZYg@asking out
ZZgcaaYZX@asking over
ZaYfaaZbY@asking per
WXYZjeXeW@asking phai
YZdbXafZX@asking play
XSeahfhWS@asking put
YbahYaZZY@asking quy
YYhVXeVYi@asking ra
ZZYZYZfYg@asking ranh
WZaagaabZ@asking read
WWfjVeWYb@asking roi
YWZZhYZdb@asking said
eZYZYZkYV@asking say
XYhUYbgZa@asking see
eVaYdZbXd@asking so
XdecWYfYW@asking t
YXdiWXcYc@asking ta
ZaZYZZegY@asking talking
ZgYaYacaY@asking tay
bbhZZaWaX@asking ten
WaeeVcXfX@asking that
UWifXYfZY@asking the
ZZXfYZhZW@asking theo
bdZaVakXV@asking there
aaaaYYZfZ@asking thoi
cXZafZaaY@asking three
aZfabZYZX@asking thu
UVgjZYWad@asking tien
ZaYYaaXZj@asking time
jXSaSZnYa@asking to
WZfcWXWff@asking toi
ZaXgbaZaY@asking tom
YZaZYaZah@asking too
fYfaXcZZV@asking took
ZZXfaabbY@asking tram
YYjXYadaX@asking tren
ZZXgaaZbb@asking trieu
ZXfiYZWaZ@asking tu
WWXYfYhZd@asking two
ZbYXZajZY@asking type
WXeYgfYZW@asking typed
YegYaZZaY@asking under
ZZbbYZhZW@asking use
XYfcXYhYY@asking vay
XhZWXZaaf@asking ve
ZdaWeXjWX@asking voi
iXZZZaaaY@asking washed
WXfgZdZaV@asking we
fWefYYYaW@asking went
TVYYeeZaj@asking wish
XYdWeZjYU@asking write
YZdYfaZaZ@asking written
WWYYjcdZX@asking wrote
aSYWeegVe@asking you
aaYXaaXZj@asking your
YZgaYWgZX@asking z
gaaZbXWab@baby things
gVYfbYaZY@baby things #
idaZaWYXZ@baby things $
dcceTaWXd@baby things .
XUZdgXYec@baby things @asking
jXZaYabaX@baby things @baby things
gZZZXdbZX@baby things @family
iWaaZaaaX@baby things @games music and films
fUXZcZaad@baby things @meals and snacks
gVdYVYZdd@baby things @times and dates
WfdZZZaaY@baby things @wages and income
gbYZYabaX@baby things for
WYaaZaaag@baby things nang
XYZahaaaY@baby things to
WfZZdZaaY@baby things went
WnZZYXZYb@benefits and allowances
WpZZaZZZU@benefits and allowances $
fZfdXYYZW@benefits and allowances .
WjaaYaaaY@benefits and allowances @benefits and allowances
YjZZYaabY@benefits and allowances @giving money
WhbaZaaaX@benefits and allowances @health and units
bfZZXaabX@benefits and allowances @receiving money
TiXcXZgZZ@benefits and allowances @times and dates
ViZaZaaaZ@benefits and allowances @wages and income
YfaaYaaaY@benefits and allowances dau
XgaaZaaaZ@benefits and allowances first
WgaaZaaaY@benefits and allowances ki
haYWbaXYd@bills phone and internet $
fTedcZYYY@bills phone and internet @asking
hSdaZcXYc@bills phone and internet @bills phone and internet
affYcXZZV@bills phone and internet @buying
ZWZabaYcg@bills phone and internet @correcting
YaYZYfeYZ@bills phone and internet @deleting
gaXYXYZZf@bills phone and internet @feelings and greetings
ZgdZUbgZT@bills phone and internet @giving money
iWXdWYgaV@bills phone and internet @health and units
UkZaZYbbY@bills phone and internet @people and firms that pay
iZZXWcfaT@bills phone and internet @receiving money
WjaZYZbbY@bills phone and internet @refunds and paybacks
bUagYabbY@bills phone and internet @rent and housing
fYdZYYZaa@bills phone and internet @shops and brands
jVYYcabbX@bills phone and internet @tools and materials
VeZZWZeZg@bills phone and internet @travel
VidZYdYZX@bills phone and internet @wages and income
jXYYcZbbW@bills phone and internet @weather and sport results
WWiWgdXYa@bills phone and internet @wishing and planning
iVaZZZabY@bills phone and internet and
aXZZZaabg@bills phone and internet ca
gUcgUYYZc@bills phone and internet for
ZXZajaZaX@bills phone and internet la
XgZaZZaaZ@bills phone and internet money
YYaaYaZag@bills phone and internet password
YfZaXdaaY@bills phone and internet r
jVZYYabbY@bills phone and internet t
WYaahaabY@bills phone and internet thanh
fXaYXZZae@bills phone and internet thoai
fYaaYaaaY@bills phone and internet token
gXZZYbbbX@bills phone and internet went
gdWWgbXaU@buying $
bahWZXeYZ@buying @asking
hVZaVZaag@buying @baby things
fTdYXYZZi@buying @bills phone and internet
dXZaWZZah@buying @buying
dQbcWbYaj@buying @car fuel and parts
aWbYiaeYV@buying @correcting
fUeYXYXah@buying @cosmetics and hair
bXWYbffYY@buying @deleting
dWWcWYaai@buying @drinks
dVcZVdYZh@buying @electronics
fXYXgabYZ@buying @family
gXabZaaaX@buying @friends and flatmates
dZcXWcXZf@buying @games music and films
bdaZVdZZb@buying @gifts and occasions
aaebeZZYV@buying @giving money
eWeWYaXZg@buying @groceries
hSaYdcXZb@buying @hobbies and garden
agZZdXZZY@buying @insurance taxes and fees
caYYUcZZi@buying @meals and snacks
gWaaZaabY@buying @people one pays
adYdUcbVd@buying @receiving money
SmZZWcbaX@buying @refunds and paybacks
gZdXYbaYY@buying @savings and investments
gcZYVdaaX@buying @selling and takings
kWZaYaabX@buying @shops and brands
dVWcYdXZi@buying @sports
hXaaZZaaX@buying @subscriptions
XcibVbYYb@buying @times and dates
gUYaYeYYe@buying @travel
TdbZXYdbe@buying @weather and sport results
YYZVaccec@buying @wishing and planning
cYWZcaYZh@buying a
hYYYZYedW@buying and
daXZUVYej@buying cai
gXaaZaaaY@buying cap
aWZZhZeaW@buying chung
gWaacaaaW@buying con
YWaaZaaag@buying cu
dXgWdXYaZ@buying for
YdiWYYdaW@buying from
cYXZXfhYX@buying ghi
YZaaYajaX@buying hieu
gXZaYaaaZ@buying hoc
XZcafZaaY@buying hom
eZgcWWZZa@buying in
YZjZZaYaZ@buying j
YaYcaZgaY@buying la
gVabZeZYY@buying mau
bYaZZZYaf@buying mot
ahXabXZaY@buying my
hYZaZaaaY@buying myself
ZZjYZaYbY@buying nhung
ecZZXfYaV@buying nua
cVfadYWZc@buying o
gbZZYYZZb@buying of
YbgXbXZZd@buying on
YXaagZaYc@buying says
hdXYUcdVZ@buying sua
ZZaaaXZZh@buying thanh
WYZaZdaZf@buying that
cWXYeZgaY@buying tien
gWYZdZaaY@buying ung
hWaaZZabY@buying ve
ZZYaYZegY@buying voi
bYfZZaaaY@buying with
ldXXXaYYZ@car fuel and parts $
VZdafXVYi@car fuel and parts @asking
YefXaeYYV@car fuel and parts @buying
iaYeVcZZU@car fuel and parts @car fuel and parts
ZYcXXfeYb@car fuel and parts @deleting
ZcYbVeZYf@car fuel and parts @family
baUebcXcY@car fuel and parts @giving money
dWaZWZbbg@car fuel and parts @hobbies and garden
bfZaXeaaV@car fuel and parts @household things
hYYYdZcaW@car fuel and parts @loans and debts
fXaaZaaaY@car fuel and parts @medicine and doctors
daXfVXXbg@car fuel and parts @receiving money
XgZabcZZX@car fuel and parts @refunds and paybacks
gUgYaYZZb@car fuel and parts @repairs and services
aUZeadZYe@car fuel and parts @times and dates
fWYaeYbaX@car fuel and parts @transport
XTeUgcbae@car fuel and parts @wishing and planning
fYZbYaabX@car fuel and parts a
gXaaYZbbY@car fuel and parts again
gdbaXXZbV@car fuel and parts and
dVZaYZbbf@car fuel and parts at
WXaZhaaYe@car fuel and parts co
hYaaYZaaX@car fuel and parts cu
hWaaYaabY@car fuel and parts dap
eYYZXhaYa@car fuel and parts di
iaYfWYaaV@car fuel and parts for
gYaaYabaY@car fuel and parts hut
gXhWcaXZW@car fuel and parts la
gXaaYabbY@car fuel and parts man
XfaaZZabZ@car fuel and parts moi
WgZZdZaaZ@car fuel and parts n
ZZXgZcaaY@car fuel and parts of
gYYZYdZeW@car fuel and parts roi
iaaaXZaZW@car fuel and parts sau
fXYeYaaaY@car fuel and parts set
WhaaYZbaZ@car fuel and parts space
YagYaaZaZ@car fuel and parts stops
WYaahZbbZ@car fuel and parts thanh
gXaaYZbbX@car fuel and parts ve
hXaYXdYZb@car fuel and parts wash
kWZZYZaaY@car fuel and parts xe
gdYYaaYXc@clothes and shoes
kcXYUYYYe@clothes and shoes $
bZcZdXVXh@clothes and shoes @asking
dcdYadYYV@clothes and shoes @buying
ibYbbZYaV@clothes and shoes @clothes and shoes
hXaaZZbaY@clothes and shoes @cosmetics and hair
afaaZZaaX@clothes and shoes @games music and films
YgZZfYZaW@clothes and shoes @groceries
fUZXbaYag@clothes and shoes @health and units
ZcXYYZaag@clothes and shoes @meals and snacks
ZfYdXdaaW@clothes and shoes @selling and takings
gYbcXaZaW@clothes and shoes @wages and income
hZdXWaZYa@clothes and shoes @wishing and planning
gXaaYZaZb@clothes and shoes again
gZZacYZaW@clothes and shoes and
aXadgZaZX@clothes and shoes co
iVbaXbbbY@clothes and shoes cong
WYaaaaaaf@clothes and shoes crazy
WgYaZZZbc@clothes and shoes cu
cbZZYgaYX@clothes and shoes di
WZaaaZZag@clothes and shoes do
acZYXYjaY@clothes and shoes du
hYYZWYaaf@clothes and shoes for
dWZZgZaaX@clothes and shoes la
WhabYZabY@clothes and shoes lay
iUaaZaaaY@clothes and shoes phong
gXaaZaaaZ@clothes and shoes resoled
WgZZYdabY@clothes and shoes roi
XcdYddZaV@clothes and shoes so
YbYYgZZab@clothes and shoes to
gYabZYaZZ@clothes and shoes two
hXaaYaaaY@clothes and shoes with
fWaaZaaaY@clothes and shoes x
VVWYjbaga@correcting
XfWXkbYVb@correcting #
WZZasVZUa@correcting $
SWbYhYefa@correcting .
ZXaagYZdX@correcting @alcohol and going out
TaYedbbXc@correcting @asking
XYaagZadX@correcting @baby things
ZXZaiYZYc@correcting @bills phone and internet
lWXYccadQ@correcting @buying
fWaageYXV@correcting @car fuel and parts
XWbVdbamW@correcting @correcting
XYafiZaXW@correcting @cosmetics and hair
ZXYXZfYha@correcting @deleting
YcaahYaZW@correcting @drinks
SZXegcYWh@correcting @family
aeXZdeYbV@correcting @games music and films
cgZZeWaXX@correcting @gifts and occasions
YcZbYaVag@correcting @giving money
YVWafeZac@correcting @groceries
eWYYYdXgY@correcting @health and units
XZaahZZaa@correcting @hobbies and garden
ZUYZldbVa@correcting @meals and snacks
ZXZbkZaYX@correcting @medicine and doctors
ZVdYhWXcd@correcting @people and firms that pay
YdXaZaYWj@correcting @receiving money
fXZZfadYU@correcting @rent and housing
XYYYfYegW@correcting @savings and investments
YbYZccXWh@correcting @school and books
YYaaiZaZX@correcting @sports
ZabbXYYiX@correcting @subscriptions
UWXYjXfhX@correcting @times and dates
YXZchYZYb@correcting @transport
aSbbebUcg@correcting @wages and income
YcccgWaWY@correcting @weather and sport results
XWbVeeahX@correcting @wishing and planning
RaZYkahcS@correcting a
YYZafaeYY@correcting amount
ZaZZgZcYY@correcting an
VaZZfZaZf@correcting ca
aZZbdXhYW@correcting co
XYabgaabY@correcting con
WXZXfZYib@correcting di
aaaagZaYY@correcting dollars
YZZZWcYnW@correcting dont
nWXbUcZcV@correcting ghi
XZablZYYX@correcting gia
XZabfZaaZ@correcting ho
aaaaXYagZ@correcting hold
YdZZhYbaW@correcting hom
TVZZoZdbY@correcting it
YYaaiYZeW@correcting its
WYaalZdYW@correcting la
WXZZjZaZc@correcting lai
ZZaaXYakY@correcting leave
jaaaWaZaY@correcting may
VTVmcaZVj@correcting minh
fXZYYZdeY@correcting money
ZZZZkYaYX@correcting muc
cWXWYYbfg@correcting my
XYbagaaaX@correcting new
eYYZfYcaW@correcting of
ZZZaXeZYf@correcting one
WXaajdZZW@correcting phai
ZaaafaZZX@correcting play
ZZZahZaaX@correcting qua
YZfZjYXYY@correcting roi
YVZYnecXV@correcting so
ZaaaXYZlX@correcting stop
YaZahaZZY@correcting stuff
fWZaaXZZg@correcting ten
ZZZagYaaZ@correcting thanh
aWYYhZYfY@correcting that
ZZZabgZbX@correcting thats
XRYXlecbZ@correcting the
ZaaaWZagZ@correcting thoi
ZZZffbbUX@correcting tien
dcXYbZaVf@correcting to
ZZaaXdZhW@correcting y
hbZXdbWXc@cosmetics and hair
fgYZXZZaX@cosmetics and hair #
kYYYaVYYe@cosmetics and hair $
dVdYhXYZb@cosmetics and hair @asking
XhaaYZaaY@cosmetics and hair @correcting
fYZaWZaac@cosmetics and hair @cosmetics and hair
YgXZgWXYd@cosmetics and hair @giving money
iVaaYabbX@cosmetics and hair @household things
bXfZXZaac@cosmetics and hair @medicine and doctors
eXgZXZaaY@cosmetics and hair @school and books
hXdaYZabW@cosmetics and hair @shops and brands
ZZYgZZaab@cosmetics and hair @wages and income
XYZaZZaah@cosmetics and hair @wishing and planning
gacYYZaaX@cosmetics and hair and
cWfafYYYX@cosmetics and hair la
fYZaZaaaX@cosmetics and hair online
hXZZcZaaX@cosmetics and hair thai
XXZZZZbbi@cosmetics and hair turned
fYaaYaaaY@cosmetics and hair voi
WUcVakbhW@deleting
bZeaYfcVW@deleting #
cWeXZkWUb@deleting $
RSdZWgcmZ@deleting .
dXZZWiYbX@deleting @alcohol and going out
XYbcbbaiR@deleting @asking
aWdZcjYYW@deleting @bills phone and internet
ZWbYgdYXb@deleting @buying
aXfXffYWX@deleting @car fuel and parts
cYZadfYXY@deleting @cosmetics and hair
TZUbUrZgX@deleting @deleting
cWcZcjYWW@deleting @drinks
VUaZVjYci@deleting @family
XWaYUfciY@deleting @feelings and greetings
aWbdaiXXX@deleting @games music and films
bXfXgfXVV@deleting @gifts and occasions
WcaYcebeU@deleting @giving money
bUcXYebad@deleting @groceries
YZbZagZZZ@deleting @hobbies and garden
eabaWgZWX@deleting @household things
dWZZccgXW@deleting @loans and debts
aVaYejYVc@deleting @meals and snacks
XZZXgZZWj@deleting @medicine and doctors
XYZZcfYeY@deleting @pets
YcZZZfaaY@deleting @places
WXYZefZdZ@deleting @rent and housing
cXdZXgZYY@deleting @repairs and services
bYXZgiYXW@deleting @school and books
WYeahaYZY@deleting @shops and brands
XZfYYgYYZ@deleting @sports
WXcYdjcaV@deleting @times and dates
YbaXVicdX@deleting @tools and materials
dWZaicYaU@deleting @transport
YYWYhbXdc@deleting @travel
hYcWXebaU@deleting @wishing and planning
VXdYahddV@deleting a
YZaaZcZfX@deleting about
ZaYZZiaZY@deleting all
ZaZbYgZZZ@deleting bot
ZZZaZhZZZ@deleting both
UbYaWkYhW@deleting cai
ZYhaWadYY@deleting co
XXYaYaZbj@deleting con
bYYZXehZY@deleting cu
YXhZdeXXX@deleting cuoi
XdaZWbYhX@deleting da
ZbYaYiZZZ@deleting dau
YfbZXXYhY@deleting de
YYYZbgYgX@deleting di
YZXahdYcW@deleting do
ZaWZajZZZ@deleting everything
YWgWcccdV@deleting for
YZjZYcZaY@deleting from
YZYaYiYeZ@deleting ghi
XZgacaZaY@deleting hom
aYXZWmXjS@deleting it
ZaaaZXZhZ@deleting lenh
WYYYXbYfj@deleting me
YZZaZhaaZ@deleting mine
ZcZZZnYXU@deleting minh
bYhZXbYaY@deleting moi
XddYbfYYX@deleting muc
XZWYYbYbm@deleting my
YZWZibYYc@deleting nay
WaeXYidYW@deleting of
XfdZZaaaY@deleting on
WeYaWicZW@deleting one
ZZZaZgaZZ@deleting out
iYabXgaWU@deleting ra
dafWXecXW@deleting roi
bbZYaYhZY@deleting something
aXaYYkWjT@deleting that
UUaaUvbZX@deleting the
YYebafZYY@deleting tien
XddYXXcVi@deleting to
YYgZZdZZZ@deleting tren
YcfYZaaZY@deleting tu
ZZWZigZWa@deleting vua
YaYbZfZaa@deleting with
lYabZUZYZ@deleting xam
fbYYdbWXb@drinks
lZaXXZZZZ@drinks $
cZZbbdVVf@drinks .
YZZcgcXWb@drinks @asking
VcYcdZZcb@drinks @correcting
gfZcVZbaU@drinks @drinks
gXaaZaaaY@drinks @meals and snacks
ZdWZXaYbh@drinks @medicine and doctors
VgZabZaaZ@drinks @wages and income
XYbbiabYW@drinks co
YYabZgaZZ@drinks di
jVaaYZbbX@drinks for
fYZZcZZaY@drinks la
fYaaYabaY@drinks n
YZZZYZbag@drinks roi
WXaalYabY@drinks thanh
XZaahaaaX@drinks to
mUaaYaaaW@drinks voi
gYaaYZaaY@drinks w
gcXWZcaYb@electronics
icYZdXXZX@electronics #
mZXYVYYZe@electronics $
cZdXgWYWe@electronics @asking
acaZXZZag@electronics @family
cXaaYfaaX@electronics @people one pays
dcYZXYgdV@electronics @receiving money
WfZaYdaaZ@electronics @refunds and paybacks
febaUeWYZ@electronics @times and dates
iZaaWZaaX@electronics case
XYaaYaaah@electronics con
TkaaZZZaa@electronics cu
fXaaaaaaY@electronics ki
hWaaYaaaY@electronics with
bbXWbWeYf@family #
heXUeWYYd@family $
UZbbbabbc@family .
gZZacYaZW@family @alcohol and going out
gadYWeZZV@family @baby things
aWgWZbZYf@family @buying
RcbbdcdaX@family @correcting
bZXXbhadU@family @deleting
beZcfXZZU@family @drinks
ZUZUcdZff@family @feelings and greetings
dfZdZbZZS@family @gifts and occasions
TlbbWaaYZ@family @giving money
faYcVbYbb@family @health and units
fYaaYYZbb@family @insurance taxes and fees
haYZVYaZd@family @meals and snacks
fXbaaaXZa@family @medicine and doctors
gWcWcaYZa@family @places
aYZXcWbZj@family @receiving money
XgWXZWffZ@family @refunds and paybacks
eZaWVeXZg@family @religion and donations
gafZXYaaV@family @school and books
haZZXZbbX@family @sports
bZcfZYYXc@family @times and dates
hYcXXcaaW@family @tools and materials
eUZXfbZZd@family @transport
ZWYcXXcdf@family @travel
cbXXUgdYc@family @wages and income
cbbUYbada@family @weather and sport results
gYZaZZZbY@family @work done for others
aaYaaWXch@family a
gbZZZZZaY@family and
gXZZYZaab@family at
cbXcbbXeU@family ban
XgdaXYYZb@family bay
YYeZZYZag@family by
ZZaZaagZZ@family cach
dVZZagaZa@family cai
YXaYaaZZj@family cao
UjaaaabbW@family chipped
YSeWbadXj@family co
hYdXWcYYc@family di
bTZZcYeZg@family doi
VkYYgbZYU@family dua
WjaZZZbaX@family dui
YfaaZZbbY@family finally
UUeXddbea@family ghi
fXaZXYaad@family giu
TlaaYZbaX@family goi
ZkdYWYZZZ@family gui
gehYWXYZU@family in
fVYdeZZaX@family lai
iUZdZZfYW@family lam
ZgZaYZbbX@family ly
fVaaXZYYi@family minh
eZgYYYZaY@family mo
XiZeaYZZX@family moi
bfbWWYYZf@family nam
XcYZYZZZj@family ngoan
XgaYYdZcW@family no
aibZXYYaX@family o
iWaaZZbbX@family out
cXZcXYaag@family phai
XjYYXZebW@family put
XfaaZaaaZ@family ray
YZZaafaaY@family sees
VjaaZaaaW@family slipped
WZWbgccXb@family so
WhdZaXaaY@family tam
fadZWdYZW@family the
YVebWZZaj@family thieu
WhZaYdaaX@family thin
dZYhXYYZa@family tien
eUYYedXXf@family to
bUeXcZYaf@family toi
dZYXXZZYk@family tram
bbcddaWcS@family tu
WVYZdZbbk@family turned
ZaZZaZfaY@family use
ZXaYWhXXi@family vao
hbZaZZaZW@family with
WhaaZaabX@family x
iVaZYZaab@family xin
YZYYaZYbg@feelings and greetings
faXfcWWXc@feelings and greetings #
fgaWdbXXW@feelings and greetings $
VWbZcZXbj@feelings and greetings .
ZZgYXZaZe@feelings and greetings ?
gYaaXZZeX@feelings and greetings @alcohol and going out
aZebVbeWb@feelings and greetings @asking
ZXYYZWWgk@feelings and greetings @buying
afZZYaZeV@feelings and greetings @car fuel and parts
UTWgkWbiX@feelings and greetings @correcting
aZVXWjXiY@feelings and greetings @deleting
acYTbaYbg@feelings and greetings @family
ZXWVXeeUn@feelings and greetings @feelings and greetings
iVaaXaZZd@feelings and greetings @friends and flatmates
ZXZaYfZae@feelings and greetings @hobbies and garden
gYaaYZabX@feelings and greetings @insurance taxes and fees
gbbaXYaaW@feelings and greetings @meals and snacks
fdaaYZaaW@feelings and greetings @places
UcZdYZZZh@feelings and greetings @savings and investments
dbXeZWZgV@feelings and greetings @tools and materials
dbXYVchXZ@feelings and greetings @travel
jbYZXYaaY@feelings and greetings @wages and income
WcYZdZYZh@feelings and greetings @wishing and planning
cXYYgYYXf@feelings and greetings a
kZZaXZaZW@feelings and greetings add
YYdZZaaag@feelings and greetings and
dZZZYbYgW@feelings and greetings dont
acYZVbXWl@feelings and greetings for
ZaYYXXaYm@feelings and greetings ghe
VVZZYZfZj@feelings and greetings han
YZZYaZZbh@feelings and greetings lam
hUZbXYaac@feelings and greetings minh
ZWhYdYZZa@feelings and greetings nay
ZZaYZaaYg@feelings and greetings nhieu
kZYaXYbaW@feelings and greetings note
jVXZbYZca@feelings and greetings of
ZZZaZYZZi@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
ZZXXWZYXr@feelings and greetings qua
gZXWXadXe@feelings and greetings so
aaZZYhaaY@feelings and greetings take
YZZZZZYZj@feelings and greetings tavi
XZYYXcZci@feelings and greetings that
YYaaYYZYk@feelings and greetings thats
YaYaaZYZh@feelings and greetings there
ZaaaYaagY@feelings and greetings thoi
ZVXXcbeYg@feelings and greetings to
leYXVYZaY@friends and flatmates $
YbUcVbcah@friends and flatmates .
dUcYabbbb@friends and flatmates @asking
VjZaZZZab@friends and flatmates @buying
QhZZdebXa@friends and flatmates @giving money
gXXbbbbYY@friends and flatmates @loans and debts
aYYbXYbZi@friends and flatmates @receiving money
XkZaXYabX@friends and flatmates @refunds and paybacks
ViaaZaabX@friends and flatmates @rent and housing
hTXeXfXXe@friends and flatmates @wishing and planning
gXaaZaabX@friends and flatmates and
faaaZZaaW@friends and flatmates for
fXaaaaabY@friends and flatmates gia
XfaaaaaaX@friends and flatmates ha
ZYZZZaYbh@friends and flatmates la
hXaaYZaaZ@friends and flatmates my
aZXZaaXag@friends and flatmates ten
gWaaaaaaX@friends and flatmates to
fcaZZYYZa@games music and films #
mgYWWaZYV@games music and films $
gWaaZabbY@games music and films @alcohol and going out
YegXZZaaX@games music and films @car fuel and parts
XeXeXYYag@games music and films @clothes and shoes
afYXcgYXW@games music and films @deleting
dZeXYgYZW@games music and films @family
jaZaXZaaX@games music and films @games music and films
YiXYZaabZ@games music and films @gifts and occasions
eabaVaXZe@games music and films @giving money
ZbfXYYZad@games music and films @health and units
ZffYYYaZY@games music and films @meals and snacks
aWXXfZZah@games music and films @places
XgccYbXZZ@games music and films @receiving money
ZfZcabYYX@games music and films @school and books
fZZZYcaaX@games music and films @selling and takings
gXaaaaaaY@games music and films @subscriptions
aagcUaaXZ@games music and films @times and dates
TgdbbcYZW@games music and films @wages and income
beeaXbZaU@games music and films @weather and sport results
ZYgcZZYaY@games music and films all
gWZaZZaaa@games music and films but
ZZaZZiZYY@games music and films di
hWaaaZaaY@games music and films elixir
YZfYaaabZ@games music and films everything
gVXhYZaaX@games music and films for
XVgdXeeaU@games music and films me
ZYZfbaabY@games music and films nam
aabfUbZZb@games music and films on
gXaaYabaY@games music and films set
XXYaYaZbk@games music and films tai
WciVfYXdV@games music and films the
XfYYbYYZg@games music and films to
XZXjbZaaY@games music and films tu
fYXXgXYac@gifts and occasions #
hgYZUcYZY@gifts and occasions $
aZdYbZXWg@gifts and occasions .
YccWXWZaj@gifts and occasions @alcohol and going out
hYaaYabaX@gifts and occasions @baby things
cbgcWYZZX@gifts and occasions @buying
dYYZgZZXc@gifts and occasions @correcting
ibcXdbZZQ@gifts and occasions @family
ebaZeYaaU@gifts and occasions @friends and flatmates
geYWYddZT@gifts and occasions @gifts and occasions
gabebWXaW@gifts and occasions @giving money
VicaZYZZa@gifts and occasions @health and units
bVcZddZaY@gifts and occasions @insurance taxes and fees
hWZaZZaaY@gifts and occasions @loans and debts
hZZaaYbbW@gifts and occasions @meals and snacks
afaaYZabW@gifts and occasions @places
bgXcVXaac@gifts and occasions @receiving money
agYZYabbY@gifts and occasions @rent and housing
TaccfYZab@gifts and occasions @selling and takings
gXaaZabbX@gifts and occasions @shops and brands
dUZXfZbbc@gifts and occasions @tools and materials
fZZXYYbZc@gifts and occasions @weather and sport results
WgYcXdZaZ@gifts and occasions @work done for others
VhaaYZbbZ@gifts and occasions at
YfZZcZbaX@gifts and occasions ben
gWaaZaabX@gifts and occasions chia
iXXZZXaad@gifts and occasions for
VkZacYaaV@gifts and occasions from
bXZYhZabY@gifts and occasions la
UcZYZZabj@gifts and occasions minh
aidXbXaZW@gifts and occasions money
YYXfYaZZg@gifts and occasions nay
WjaaYbaaV@gifts and occasions of
YXeZgYaaX@gifts and occasions so
gWaZZabbY@gifts and occasions thang
XYZaiYbbX@gifts and occasions thanh
XfaacZaaX@gifts and occasions they
WfZeZZZaZ@gifts and occasions toi
eiWVaZYYc@giving money $
aVcbbcccV@giving money .
YYWhYZeZa@giving money ?
gcXdUeYYX@giving money @alcohol and going out
WZhgaZYaW@giving money @asking
bXcaWZYYh@giving money @bills phone and internet
caVcdaeZU@giving money @clothes and shoes
hcXcWYabY@giving money @correcting
dfYfXYZaV@giving money @cosmetics and hair
XVYVkiXdY@giving money @deleting
cfbZacZZT@giving money @drinks
cUXdXdcZe@giving money @electronics
hZbbaYXYZ@giving money @family
acbWSabcf@giving money @feelings and greetings
faXfYbXZX@giving money @friends and flatmates
aiXYWbZZc@giving money @gifts and occasions
cVaZhXcZa@giving money @insurance taxes and fees
ZcVfWXaag@giving money @medicine and doctors
gdabaXZaU@giving money @people and firms that pay
faXYbXaab@giving money @people one pays
cXYhZXbZa@giving money @places
YgaaabYXa@giving money @refunds and paybacks
ZVaffdbXU@giving money @religion and donations
cdafUcZZU@giving money @repairs and services
beVcaYZZd@giving money @school and books
bjXZXcYaW@giving money @shops and brands
ccfZWbZaV@giving money @sports
ZXYYXdcYh@giving money @subscriptions
XbfgccUZU@giving money @times and dates
eYabdgXYS@giving money @tools and materials
YceVZaaXg@giving money @travel
gbXbUdaZa@giving money @wages and income
WeZfaacVZ@giving money @wishing and planning
dXadUaaYf@giving money @work done for others
gWdabZcWY@giving money a
jXZYaaaaV@giving money about
iWYaYZaZc@giving money anna
gWaZYeZaY@giving money bai
gbYaWaYZb@giving money ban
fYYZYZebY@giving money bang
gWaaaaaaZ@giving money both
XYVVfjbeU@giving money cai
XeaXVecXe@giving money chu
fcaZYYaaY@giving money cu
VfZcYZZad@giving money cua
XaYYdWbdg@giving money de
ZfWefYeWU@giving money di
ZgZZYabbX@giving money dot
XgccYYbaW@giving money du
YgceVabXX@giving money for
WejWXaeZW@giving money from
XYoWZaYaY@giving money gi
egZXWXZZd@giving money gui
efYZbWaaX@giving money her
gXcaYYaaZ@giving money ho
WZXcdYaag@giving money hoc
fYZZaaaaY@giving money hoi
WXfXdfYaY@giving money hom
jVZaXZZZc@giving money hung
hXZZYXaZe@giving money huy
YbfbVbcXa@giving money in
hcXYbgZXU@giving money it
iXZZZZaaY@giving money kevin
dYZXZZgbZ@giving money khac
WgaaaaabZ@giving money kho
XYYhZaaac@giving money khoang
afWZcedXU@giving money lai
bbUcTWeZm@giving money lan
XgabYZdaW@giving money len
WhZeZZYaY@giving money lo
fafZXYaZW@giving money lop
ZaZaWYbbh@giving money ly
ZidbZZZWV@giving money me
PieXXbdYe@giving money minh
cbfYZZYaX@giving money money
UYUjcZaaf@giving money more
WegYWgYZX@giving money muc
kVbWYZYZe@giving money my
gXaaYZbaY@giving money na
bcXYXZZag@giving money nam
XXXcXXlYe@giving money nao
ZbWhZaYaa@giving money nhat
YZXkZaYaX@giving money nhiu
hWaaZaaaY@giving money nho
ZZjXaaXbY@giving money nhung
iVZaZZcbX@giving money no
XYZZaabZh@giving money nothing
gdZbYYZbW@giving money nua
WfYiYZaaX@giving money nuoi
ZfgYYZZaW@giving money o
cWWiWaZae@giving money of
haZaYXabY@giving money off
accjaaWZT@giving money on
XYZacfaaY@giving money one
RhfXfbaYW@giving money out
ZabXZZaYj@giving money over
YZYjZaZaY@giving money per
iWaaYaaaX@giving money priya
TdVhkXXXc@giving money qua
hWZeYYaaX@giving money quy
ZbZYehZYW@giving money r
dYdbbhXYT@giving money ra
ZdfTYgXcX@giving money roi
jXXZdZaaX@giving money sam
aVbaecfXV@giving money so
UhcgWdYZV@giving money t
bddYXXXZg@giving money tam
kXYXbaaaW@giving money thang
WiaZYabaZ@giving money their
XeZaagZbW@giving money thieu
WdbhWaYYb@giving money tien
bWZecVaXh@giving money toi
kWZZYaaaY@giving money tom
XbaZgZaXa@giving money tron
gXZaaaaaY@giving money tuan
bZeXkYXYV@giving money vao
aYZYZajZY@giving money voi
gUZZZZaae@giving money vy
WZedXYYZg@giving money xin
jdaaVYbbU@giving money xong
gcXXcXZZb@groceries #
jcXWbXYYb@groceries $
baZacaWXg@groceries .
YVdeebXYc@groceries @asking
aeabVWdZc@groceries @buying
WfZZeaYdW@groceries @correcting
ZVZaYabbh@groceries @cosmetics and hair
iVZZdZaaX@groceries @drinks
gXaaYZbbY@groceries @electronics
dXcdbeVXY@groceries @family
WicZXabbX@groceries @gifts and occasions
YhbXTcbZc@groceries @health and units
afZeYZZaX@groceries @hobbies and garden
hUYYWcbZf@groceries @meals and snacks
bZXcYYZag@groceries @places
bZbcgZYZU@groceries @tools and materials
aUYgWZdae@groceries @travel
UcbcZebXa@groceries @wages and income
gYaZbWYac@groceries @weather and sport results
aiaaXaabU@groceries at
fYaaZaaaZ@groceries bap
agZdXYZaX@groceries ca
hWaaXabbY@groceries cong
bdYYXfYZa@groceries doi
fYaaYaaaZ@groceries feed
hYZYWYaae@groceries for
iVZZYabbZ@groceries from
XZYiaaabX@groceries khoang
hWaaYaabY@groceries littmann
YZfYaaZbZ@groceries nhung
WbZZXaaai@groceries noi
iXbZYZbZY@groceries nua
aVZZXfZag@groceries o
XUWhaYdXi@groceries qua
cgYYZYaZY@groceries roi
gYaaZaaaY@groceries roll
ZfbaXbabX@groceries rung
WYZaaabbg@groceries tan
gYZZXcZdX@groceries thoi
UiZZhZZaW@groceries to
ZgZaYabbW@groceries ve
XgYeYeYZX@groceries vo
XYaaZhbaY@groceries xoa
cdWaYXZYi@health and units #
hdYYcYZZX@health and units $
aZaYXaVZl@health and units .
iXbaXZaaY@health and units @alcohol and going out
ZYXXhadZb@health and units @buying
cgZYXZdYX@health and units @clothes and shoes
cVcccdacU@health and units @deleting
cUXXfccXe@health and units @feelings and greetings
abcXXYZZg@health and units @friends and flatmates
ceadXaZaU@health and units @giving money
ecabUdZXZ@health and units @health and units
cUcYdXZag@health and units @hobbies and garden
gYZYdZZZZ@health and units @medicine and doctors
aYWeWXeZg@health and units @pets
YhafYZYaV@health and units @places
UfYfdZZZZ@health and units @rent and housing
VhYZdYZZc@health and units @selling and takings
gXaaZZZab@health and units @subscriptions
ZXacaWbag@health and units @times and dates
YgdbXXdZV@health and units @wages and income
ZaXgaYXbc@health and units @wishing and planning
aaZZYZZah@health and units and
VgYZYZaaf@health and units at
YYZaaaaaf@health and units by
hWZZeXZZc@health and units cai
aeZXYZZaf@health and units cao
fWZZYYafa@health and units ghe
VXbahZZac@health and units gia
UeeXWYYZk@health and units in
WYaahZeaW@health and units la
XfcaZaZaY@health and units mu
aYaafaaaW@health and units nem
hXaaYZaaY@health and units off
SWWceYZhg@health and units on
XdYZYYaag@health and units out
YYaaXaaai@health and units outside
eXZZXZaaf@health and units qua
XYaZffZYZ@health and units r
XUXWVeffg@health and units roi
fUcbebXYX@health and units so
acXYTfcYd@health and units ta
XXeiaZZbW@health and units tien
WZaYaZZai@health and units toan
YbZZfZZaZ@health and units x
gXabZZaaY@health and units xop
jXYXWcZac@hobbies and garden #
feXUdYXXf@hobbies and garden $
bbbUZcaba@hobbies and garden .
WZVghcXYa@hobbies and garden @asking
hXXeWYYac@hobbies and garden @giving money
fZaaZaaaX@hobbies and garden @groceries
VjaaXaabX@hobbies and garden @household things
XZaiYZbbZ@hobbies and garden @insurance taxes and fees
gXaZZaaaY@hobbies and garden @religion and donations
hWaaYZaaY@hobbies and garden @repairs and services
UlaZYabaX@hobbies and garden @selling and takings
XjYZdXZZZ@hobbies and garden @times and dates
hXaXYYZad@hobbies and garden @wishing and planning
faYdXcYZW@hobbies and garden and
ZhZZZabbX@hobbies and garden at
gcYYXZfaW@hobbies and garden for
VfdXYbZZc@hobbies and garden in
gcYXaaYYc@household things
fccaXVYbZ@household things #
lcYYYZYYY@household things $
ccYaaZWXg@household things .
XXgWYdYbe@household things ?
daYZdZcVb@household things @asking
bZZZXYbaf@household things @bills phone and internet
eVZbgcYZV@household things @buying
WbZZgZaaZ@household things @car fuel and parts
djaaWZaZV@household things @correcting
ZaZaZiZYW@household things @deleting
hVZaZabbX@household things @drinks
hXaaZZaaW@household things @electronics
YdYeaWYYg@household things @family
ccYYYYaZf@household things @games music and films
WfZagXaaW@household things @people and firms that pay
fYZZbYZab@household things @repairs and services
VgZZXcaab@household things @selling and takings
aWXegdXYZ@household things @wishing and planning
bfZaYcaaW@household things and
aWZZhZaYd@household things co
gYZaYaaaY@household things cu
gYaaZZaaX@household things hoc
aZaaYfaZZ@household things it
fWYYccfZW@household things la
iVaaZZaaZ@household things lady
VfaYXZZZj@household things left
fYaaZaaaY@household things music
ZWaaYZabg@household things nam
iXabXYaaY@household things nhua
YZZZZcZgY@household things no
XYaafcZYb@household things nua
cgZaYZZZY@household things one
iWaaaaaaX@household things online
aXZaXkaZY@household things the
hXaaZZaaY@household things voi
gdZXcbXXY@insurance taxes and fees
mcYXaYYYW@insurance taxes and fees $
SgabddYXZ@insurance taxes and fees @asking
UjaZZabbX@insurance taxes and fees @benefits and allowances
fXZZdaaaX@insurance taxes and fees @bills phone and internet
gXaaYZabY@insurance taxes and fees @car fuel and parts
aaYaXgZcY@insurance taxes and fees @deleting
ZaZZgcZaV@insurance taxes and fees @family
WkZbWcZaV@insurance taxes and fees @giving money
acXYXbZag@insurance taxes and fees @health and units
iYeYeWYZV@insurance taxes and fees @insurance taxes and fees
afZaYeYaX@insurance taxes and fees @loans and debts
hWabZZabY@insurance taxes and fees @people one pays
gdcXVbeZT@insurance taxes and fees @receiving money
SlebcYXYX@insurance taxes and fees @refunds and paybacks
WiaaYaaaY@insurance taxes and fees @savings and investments
ZbebUbZXf@insurance taxes and fees @times and dates
agYZXZaaa@insurance taxes and fees @weather and sport results
caXWbaaYf@insurance taxes and fees @wishing and planning
WaaZgabbX@insurance taxes and fees con
fXaaZaaaZ@insurance taxes and fees first
fbYZWebbV@insurance taxes and fees for
ZfdZXYabY@insurance taxes and fees from
kWZZXcabW@insurance taxes and fees me
gWaZaabbX@insurance taxes and fees nhan
kVbaYabZW@insurance taxes and fees of
gZZYZZYae@insurance taxes and fees on
VYaZiZabZ@insurance taxes and fees ve
fbaZZZaaX@insurance taxes and fees y
adgZZXXYa@loans and debts #
jgWUYXXac@loans and debts $
ZbeecXcUX@loans and debts .
VSYbfbYak@loans and debts @buying
YhZZZcZaW@loans and debts @friends and flatmates
iQcdcYXZc@loans and debts @insurance taxes and fees
fYYYfXcZW@loans and debts @loans and debts
gUYYWbZai@loans and debts @wages and income
XdWfcXbYa@loans and debts @wishing and planning
aXaZZaaaf@loans and debts anna
cXYZZaZag@loans and debts ben
jXaZZaaaX@loans and debts binh
fXaaZaZaZ@loans and debts for
gXZYZabbZ@loans and debts her
ahXZWYZad@loans and debts lan
TbUkWbbXi@loans and debts me
VVWkXYYak@loans and debts minh
YdXiaaYaW@loans and debts money
YaYeZYYZf@loans and debts my
gaYZXXabc@loans and debts the
XfYgYdaaV@loans and debts tien
XhfWZaZaX@loans and debts tu
gbYaccWXZ@meals and snacks
dfWbcaZZV@meals and snacks #
kaYXabYYY@meals and snacks $
XYhWYaZbe@meals and snacks ?
eVYgfdWXW@meals and snacks @asking
gXaaYZabY@meals and snacks @bills phone and internet
XcYZheZYW@meals and snacks @correcting
cWYaYZbag@meals and snacks @cosmetics and hair
bZaaZiaYW@meals and snacks @deleting
agaaXZbaX@meals and snacks @drinks
ZZYYbdYYg@meals and snacks @family
fYXeeWZaW@meals and snacks @giving money
ZfYdVeZYX@meals and snacks @health and units
gZaaYZaaX@meals and snacks @household things
hcXXYYZYd@meals and snacks @meals and snacks
YfZaYabbY@meals and snacks @medicine and doctors
gXaaYaaaY@meals and snacks @pets
feYcUYYaa@meals and snacks @receiving money
dYgZYZZaY@meals and snacks @religion and donations
VWdbdWdXg@meals and snacks @wishing and planning
hXbaXZbaX@meals and snacks again
fdZYaYcaU@meals and snacks and
kTZZXYabc@meals and snacks at
fXabZaaaY@meals and snacks can
gXaaYZbbZ@meals and snacks cay
bXYffYZXb@meals and snacks co
iWaaWZbbZ@meals and snacks cong
gXaaYaaaY@meals and snacks da
nXYZXYZbY@meals and snacks for
jZaZcXYaY@meals and snacks go
fXaZdZaZX@meals and snacks la
hYZaZZaaZ@meals and snacks lemak
gXaaZaaaY@meals and snacks long
fXaaYaabY@meals and snacks nam
iYbaYZbZX@meals and snacks nua
gVaaXZabd@meals and snacks o
jTXebZabW@meals and snacks on
fYaaYZabY@meals and snacks sa
hYZaXZabZ@meals and snacks stuff
UVaajYaae@meals and snacks thanh
hXaaYabbX@meals and snacks thuong
WcZakYZaW@meals and snacks to
fXaZYbabY@meals and snacks two
fXaaZaaaZ@meals and snacks va
kVeYZYZaW@meals and snacks voi
iVeaXYaaY@meals and snacks w
gYaaXabbX@meals and snacks went
iVZaWdaab@meals and snacks with
gWaaZaaaX@meals and snacks x
gXZaZYbbZ@meals and snacks xoi
gdVWVbaYh@medicine and doctors #
lbZZYXYYY@medicine and doctors $
fUbabeWYc@medicine and doctors @asking
gXaaZabaX@medicine and doctors @drinks
iXZZYZeaW@medicine and doctors @feelings and greetings
cYZbfbZZW@medicine and doctors @giving money
cWebcbZaU@medicine and doctors @groceries
ZfZaYaabZ@medicine and doctors @loans and debts
gZYZWZaad@medicine and doctors @medicine and doctors
WaccUcdYc@medicine and doctors @receiving money
VkZaXbabY@medicine and doctors @refunds and paybacks
ZbeiYWXYZ@medicine and doctors @times and dates
gYaaYZaaY@medicine and doctors again
WYZZYaabi@medicine and doctors appt
VcYcYZaaf@medicine and doctors at
hbZaYZaaW@medicine and doctors for
ZfYZXZaac@medicine and doctors from
fWeaYZaaX@medicine and doctors in
ZYiYXYbZb@medicine and doctors lai
fXaaaaaaX@medicine and doctors nhi
hXYbZaabX@medicine and doctors o
ZWXZdYabg@medicine and doctors on
gVYaeZaaX@medicine and doctors tim
WZZZgZcZa@medicine and doctors to
YZfaZaabY@medicine and doctors tu
fYaXZaXaf@medicine and doctors voi
eeXeVYaaZ@people and firms that pay #
jfVbcXYZV@people and firms that pay $
YZeWXcWbi@people and firms that pay .
VkaaYZabW@people and firms that pay @benefits and allowances
XcgYXdaaX@people and firms that pay @bills phone and internet
UebXdbbXc@people and firms that pay @buying
WhZaZcaaX@people and firms that pay @car fuel and parts
bTbXbcYZj@people and firms that pay @correcting
YfYZdcZZX@people and firms that pay @gifts and occasions
RleYbdXXY@people and firms that pay @giving money
cWXXZbcYj@people and firms that pay @loans and debts
gbYaXXaeW@people and firms that pay @meals and snacks
YhedVXZaW@people and firms that pay @places
UcZdadeXZ@people and firms that pay @receiving money
ZgWYceYcU@people and firms that pay @refunds and paybacks
bgZaYZaaY@people and firms that pay @rent and housing
bbZaYZZfX@people and firms that pay @repairs and services
dYYZZZYaf@people and firms that pay @school and books
XhZaWZZbc@people and firms that pay @selling and takings
faYaZZaaY@people and firms that pay @shops and brands
VfdYbabXb@people and firms that pay @times and dates
UceagXZbX@people and firms that pay @travel
PkhbdaZYT@people and firms that pay @wages and income
aTcWcaWei@people and firms that pay @wishing and planning
fZaaYYabY@people and firms that pay an
YYaaZgaaY@people and firms that pay bom
ahZbYZaaX@people and firms that pay cai
iWaabYaaX@people and firms that pay che
XhaaXZabY@people and firms that pay cu
VgcYYbZeX@people and firms that pay da
VfabYdabW@people and firms that pay doan
VjeZYYaaX@people and firms that pay from
WfZZYaaad@people and firms that pay goi
WiddXYZaV@people and firms that pay in
VkabXZabX@people and firms that pay lay
afaZYaaaX@people and firms that pay left
XgYZZcaaY@people and firms that pay money
XYZbgaabX@people and firms that pay o
fVZaYYZah@people and firms that pay say
ZXYZZZabh@people and firms that pay says
XWZaZYbbi@people and firms that pay still
iWYZaZeaX@people and firms that pay to
YaZZdYZhX@people and firms that pay vo
gfZbTYaaY@people one pays #
jcaYfXYYT@people one pays $
YYgXZadbY@people one pays ?
ZXXbcaWcg@people one pays @asking
lZgZWYZZT@people one pays @car fuel and parts
eXZZfXZZb@people one pays @correcting
gXbbXabbX@people one pays @electronics
fXZZYaabb@people one pays @games music and films
TjbZTgYYe@people one pays @giving money
iWaaXZbbY@people one pays @insurance taxes and fees
ZWZaZabbg@people one pays @medicine and doctors
gZYZWeeaV@people one pays @receiving money
TjabWfaZW@people one pays @refunds and paybacks
gTccWYYaf@people one pays @times and dates
iWdaZZZaV@people one pays @tools and materials
mXeZVYaaV@people one pays @wages and income
aVXdcbZYf@people one pays @wishing and planning
fYecYYZaV@people one pays and
VYYaYabbk@people one pays appt
XgaZXZaad@people one pays ca
iXabXZabW@people one pays cai
jVYZXZZbd@people one pays for
gXaaZaabY@people one pays half
gXaaZabbX@people one pays out
YYZafaaaY@people one pays to
hVZadZabX@people one pays took
ZZgYZaaaZ@people one pays visits
kdbXUYYZa@pets $
ccbTWfWag@pets .
ZfZZXeaaW@pets @alcohol and going out
VcXdeccWZ@pets @asking
abbdcaaZU@pets @bills phone and internet
ZZZZbcYYg@pets @correcting
hYWiWXYaa@pets @giving money
YZYgYeZaZ@pets @groceries
iYYYXagaV@pets @health and units
fVWafcXZb@pets @meals and snacks
WiYcYZeaW@pets @receiving money
eYfWdXXYb@pets @wishing and planning
YYZiaaZaY@pets lo
gXaaZabbX@pets out
aaaZYafaX@pets phai
YZZYZaZZj@pets qua
XgeYZZaaY@pets sitting
YYkYZZZaZ@pets visits
VjYcYaaaY@pets walking
ieXXYYYaa@places $
aXcbcVbXg@places .
dccbdWUYb@places @asking
dfaZWYdaU@places @buying
hUZZcZYac@places @clothes and shoes
VcfXbXdYd@places @feelings and greetings
TgccadXYY@places @giving money
gVeYYYYae@places @groceries
kUaaZaaaX@places @household things
iYZZbZaaX@places @insurance taxes and fees
bgYYWYZae@places @places
UiYcYYZad@places @receiving money
fYaZZZabY@places @selling and takings
VbdeYZbXc@places @times and dates
hWdbVbXZa@places @travel
ShcacdZaU@places @wages and income
fWZYXZaag@places @wishing and planning
hVZdYaaaY@places and
aVZZZabbg@places at
gWZZYZcab@places for
bbWfYcXZb@places in
jXaaXabaW@places khu
VgaaZaabZ@places lay
ZfZZXZaac@places on
iWaaZabbW@places phong
iXaaZZbbW@places to
gYccXZZaY@places tu
YaYefaaaV@places ve
VlYYbXXYe@receiving money $
XZbbebdTb@receiving money .
aaYYWiZeW@receiving money @alcohol and going out
TWciVWiYe@receiving money @asking
UhaYZaYad@receiving money @benefits and allowances
ccWXXcgZa@receiving money @bills phone and internet
XZYackcWV@receiving money @deleting
ccUYccabZ@receiving money @family
XgaZabaaY@receiving money @friends and flatmates
cdYgYYaaV@receiving money @gifts and occasions
TdbfYXYZf@receiving money @giving money
YZaXeXYZh@receiving money @groceries
hTcVZbeZa@receiving money @insurance taxes and fees
iUZZbYaac@receiving money @meals and snacks
UfZaaeYeW@receiving money @people and firms that pay
YfWdVgWWd@receiving money @refunds and paybacks
SlYZcYZaa@receiving money @rent and housing
ZhYZYZfaV@receiving money @school and books
XYdfcXeXV@receiving money @times and dates
VfdZXfbYX@receiving money @tools and materials
gWYXdXiZY@receiving money @travel
OfcaVceZf@receiving money @wages and income
aYcgUYWed@receiving money @wishing and planning
afXdXYZaa@receiving money an
ZUbcXcXZh@receiving money at
XfaZaaaaY@receiving money boi
YbWgZZcbY@receiving money by
iVZdZYZaY@receiving money cai
WiaaZaZbX@receiving money chia
acaaZYgaV@receiving money chu
haXdXZZbW@receiving money co
bfZZXaaaX@receiving money cong
VheaYZaaZ@receiving money cua
XgZeYaZbX@receiving money dc
edfYXYZZX@receiving money de
dXYYfXYYg@receiving money di
abZaXgZaX@receiving money doi
YYfXeaZaY@receiving money down
VheYYZabY@receiving money du
VfgfYbWZW@receiving money for
YcbiWbWbW@receiving money from
XjaZYZbbW@receiving money giai
iVZaZZaab@receiving money hang
ZXXfaZYbe@receiving money hon
UjgeWYVaZ@receiving money in
ZXXXYYnYe@receiving money ko
bVZdcYaZd@receiving money la
VkaZZYbaY@receiving money lo
VfWbWfXfZ@receiving money me
efWdUXbZc@receiving money money
aZXhaaZbY@receiving money more
aYZZaZgaY@receiving money nhung
XYZjaYYab@receiving money on
hWZaYYabZ@receiving money one
hVccdVYYZ@receiving money out
hbZXXeZaW@receiving money phong
gWYZcabbY@receiving money phu
VfbYWeYXg@receiving money roi
gXZaaZabY@receiving money stung
XWXakdZYb@receiving money that
WiZZYcaaX@receiving money through
WhZaZaabZ@receiving money thru
gZeabWVYa@receiving money to
iWZaZZaZY@receiving money tom
XdgeXYYaX@receiving money tu
XdXfeYYaX@receiving money vo
ZYYYZabah@receiving money you
ecgWWZXXc@refunds and paybacks #
alXYeWZXX@refunds and paybacks $
UlZZYYeaW@refunds and paybacks @bills phone and internet
SmZZfXaZX@refunds and paybacks @buying
VjaaZYbbY@refunds and paybacks @car fuel and parts
YgabZYaaX@refunds and paybacks @clothes and shoes
XYaZgbYeX@refunds and paybacks @correcting
XZZaXeZjX@refunds and paybacks @deleting
XgaaZYacY@refunds and paybacks @drinks
hUXXcaXhZ@refunds and paybacks @family
XbdXbbWgY@refunds and paybacks @feelings and greetings
gVZZYcfYX@refunds and paybacks @friends and flatmates
WgaaZZaaZ@refunds and paybacks @gifts and occasions
iSWWdecfU@refunds and paybacks @giving money
dUYYdbYce@refunds and paybacks @health and units
ZgZaXZaaY@refunds and paybacks @meals and snacks
XiZZYYaeX@refunds and paybacks @medicine and doctors
gWZaYeaZY@refunds and paybacks @people and firms that pay
ZebbVWfWb@refunds and paybacks @receiving money
XgXZfXYfX@refunds and paybacks @refunds and paybacks
YjYZXbaZY@refunds and paybacks @rent and housing
WjaaZYaaY@refunds and paybacks @shops and brands
aXccaZWfY@refunds and paybacks @times and dates
ZiZaXYbaY@refunds and paybacks @transport
lSZYXcdZY@refunds and paybacks @work done for others
gUZZfXfYX@refunds and paybacks a
jVaaYZdYZ@refunds and paybacks an
WhYcZdZZY@refunds and paybacks by
WgaabXaaZ@refunds and paybacks cai
bgaaXZaYY@refunds and paybacks du
UgccZZXZc@refunds and paybacks for
SkYabWdZa@refunds and paybacks from
ZiYYXgaaU@refunds and paybacks me
VmaZYYaeU@refunds and paybacks minh
YiZaYZaaX@refunds and paybacks my
bhYdXbYaV@refunds and paybacks of
VhZZXaaZd@refunds and paybacks on
YYZZZdafY@refunds and paybacks out
XWZabnZZW@refunds and paybacks roi
dYZaYgaZY@refunds and paybacks so
ZYaaZhaZY@refunds and paybacks take
bkVXXcZYb@refunds and paybacks the
WlYZVdaaX@refunds and paybacks tien
dYdcbbWdU@refunds and paybacks to
jVZaZZaZZ@refunds and paybacks tom
WgaaYaaaa@refunds and paybacks ve
iWaZYZcaZ@refunds and paybacks voi
aeaaXYafX@refunds and paybacks with
iWZZXYaae@religion and donations #
qZXXZYZZU@religion and donations $
YXhiaWcTZ@religion and donations .
XWdXXgVai@religion and donations @asking
cWfYXeYYb@religion and donations @family
jWaaYZbaY@religion and donations @gifts and occasions
TcdWUccee@religion and donations @giving money
gXaaZZaaY@religion and donations @household things
jccYWaZYV@religion and donations @religion and donations
hWaaYZabY@religion and donations @school and books
XfYbTbbZe@religion and donations @times and dates
YXYYafaZf@religion and donations @weather and sport results
hYXaXYZeb@religion and donations @wishing and planning
ZZZaagZZZ@religion and donations di
gXaaZZbbY@religion and donations guy
XXYgZaZae@religion and donations in
gVaZaaaaZ@religion and donations quy
YgYZdZZaY@religion and donations to
gXaZYabaZ@religion and donations xay
eYUbcZbYd@rent and housing #
jdWZUaYZc@rent and housing $
faccZYWVd@rent and housing .
hWaaYZabX@rent and housing @car fuel and parts
XYYYgeZYd@rent and housing @correcting
bcfbTaYaa@rent and housing @giving money
VfZYfYZdZ@rent and housing @hobbies and garden
ViZaYZaac@rent and housing @people and firms that pay
YfZaZabbW@rent and housing @people one pays
ZhfaZYZaU@rent and housing @receiving money
YfZZcYaZa@rent and housing @refunds and paybacks
cfYYaYZZb@rent and housing @rent and housing
iVaaYaaaY@rent and housing @savings and investments
aWZZhYZZf@rent and housing @selling and takings
fUZcaYcYc@rent and housing @times and dates
gYYXfZabV@rent and housing @tools and materials
VbfcdVXXf@rent and housing @wishing and planning
iUaZZaabY@rent and housing chia
UeYfTYYZk@rent and housing co
hWaaZaabY@rent and housing dot
TkWccbYaZ@rent and housing from
gXaaYZaab@rent and housing fund
XYYYeZZag@rent and housing goes
hWaaYaaaY@rent and housing half
afffUWXZY@rent and housing in
YZaagZaaZ@rent and housing la
WhZYdZaaX@rent and housing money
gbZZWZaaZ@rent and housing on
VhZfXYbaX@rent and housing out
hUaaZdaZY@rent and housing phong
XaYdUXcak@rent and housing so
fWZZcaabZ@rent and housing t
WXaahaaaZ@rent and housing thanh
iTZZhZaaW@rent and housing to
ZaZfZaaaX@rent and housing toi
fWaZZacbZ@rent and housing voi
hXaZbaaaX@rent and housing white
jcWWaaYYb@repairs and services $
UadbcacXb@repairs and services @asking
YgaZcZaaW@repairs and services @feelings and greetings
ceaaZaaaV@repairs and services @groceries
hacdWYZZW@repairs and services @health and units
hbZZXYZaZ@repairs and services @household things
dVaagZaaX@repairs and services @meals and snacks
abZgZZaaW@repairs and services @rent and housing
RgeaZabZa@repairs and services @times and dates
deaZXaeZV@repairs and services a
agZaYZaaX@repairs and services and
ZZYZZabbf@repairs and services by
cXaafZaZY@repairs and services di
XgcYWbZZb@repairs and services for
fWZadZaaY@repairs and services gium
iaaaWaZaY@repairs and services may
dUdZfcZZX@repairs and services my
YfcXXZeaX@repairs and services on
aaXfaaZaZ@repairs and services or
cVefdVZXZ@repairs and services the
abVebYYZf@repairs and services to
iXZaYaaaY@repairs and services with
gaXabYXYd@savings and investments #
jhXXXXYXb@savings and investments $
eXcZebVdW@savings and investments .
TaZecXdWg@savings and investments @asking
agYedYZYU@savings and investments @buying
fYaaZaaaY@savings and investments @family
WdYbgaXaY@savings and investments @feelings and greetings
hWbaZZbZY@savings and investments @groceries
UjZadZZZY@savings and investments @loans and debts
UkXecYbYW@savings and investments @receiving money
VVaZXbbbl@savings and investments @repairs and services
kbZYXaZaV@savings and investments @savings and investments
dVVacaacd@savings and investments @times and dates
XjYYdZZaW@savings and investments @wages and income
gWYYcYcdW@savings and investments @wishing and planning
XYaZgaabY@savings and investments dai
XhaaZaaaY@savings and investments distribution
XfYcZaaaY@savings and investments from
YhZYYcdaX@savings and investments in
ZaaZZZZhZ@savings and investments it
haZfUZZbW@savings and investments of
hWaZZabbY@savings and investments phong
ZZYcZfZYZ@savings and investments ra
ZaaaZYZhX@savings and investments that
bXYYgZZad@savings and investments tien
keWaYYYYZ@school and books $
XdeUeXeXa@school and books @asking
afZZXabbX@school and books @baby things
bbhXeXaaU@school and books @buying
hYaZZaZbX@school and books @clothes and shoes
aZYabgZZY@school and books @deleting
fXZeZYabX@school and books @games music and films
iVcaYZabX@school and books @gifts and occasions
abgZcXZaV@school and books @groceries
daaZVcZab@school and books @health and units
gbaZYZabW@school and books @household things
YgaaYZbbX@school and books @meals and snacks
ZbXbVaeZe@school and books @receiving money
UiZaXfaZX@school and books @refunds and paybacks
kabZaYYaU@school and books @school and books
gWcZZaZbZ@school and books @sports
fYaaZaabY@school and books @subscriptions
hXaXZbcaX@school and books @tools and materials
fUZZYdcab@school and books @travel
WjdfVbYaT@school and books @wages and income
YiZaYaabX@school and books @work done for others
gXaaYabaX@school and books again
fbZZYYeaW@school and books and
gXaaYaZbY@school and books chung
ZfZZXYYaf@school and books cu
hbYYacZaU@school and books for
YfcZYaabX@school and books from
XXaZaaabg@school and books khi
hWaaYabbY@school and books ki
hWaaYabbY@school and books ky
cgZZXZbbW@school and books lop
fYZaZaaaY@school and books luyen
gWZaZZaaa@school and books my
hVaaZaaaY@school and books online
YZaZZaaaf@school and books thuc
hWaYYZYad@school and books voi
XhbcYaYXa@selling and takings
YiWbXbZXc@selling and takings #
ciYVZWYZe@selling and takings $
bYabWZZbg@selling and takings .
XacgcaWYZ@selling and takings @asking
YgaaYaaaY@selling and takings @baby things
ahZZYZbbV@selling and takings @drinks
afaaZaaaW@selling and takings @electronics
YiZZaZZZY@selling and takings @family
afZYfXaZW@selling and takings @games music and films
ZfdYXbcaU@selling and takings @giving money
ZieaVeYZT@selling and takings @groceries
aiaaWaaaW@selling and takings @household things
gUdYfZaaX@selling and takings @insurance taxes and fees
dcZdXdaaU@selling and takings @meals and snacks
UjaaYZaaZ@selling and takings @people and firms that pay
bdXddbYaU@selling and takings @receiving money
hVXccYZaa@selling and takings @rent and housing
WjaaZZaaX@selling and takings @savings and investments
dgbXXZaaX@selling and takings @selling and takings
VchdXacXY@selling and takings @times and dates
YfcZZZZaZ@selling and takings @travel
UlaaZaabW@selling and takings a
UfZZeYaaa@selling and takings at
WhaaZaaaY@selling and takings ban
UmaaYYbbW@selling and takings cai
XfaaZaaaY@selling and takings cap
WjaaaaaaW@selling and takings cu
XgaaaaaaW@selling and takings dap
XdYZfeZXY@selling and takings it
SkYZYZabc@selling and takings my
WhaaaaaaX@selling and takings old
XfZZeZZaZ@selling and takings one
hZZZcXaaW@selling and takings out
WjZaZZaaX@selling and takings some
aYZZZfZdY@selling and takings that
VfWXVfaZi@selling and takings the
WiaZZaaaZ@selling and takings ve
ZaZZaZgaZ@selling and takings vo
jZYZcZaaU@shops and brands #
meZXaYZZT@shops and brands $
QddadXXZj@shops and brands @asking
cfaYfYaaU@shops and brands @buying
XdXhWcZaZ@shops and brands @giving money
hWZaaaabY@shops and brands @groceries
fWaaaaaaY@shops and brands @household things
gXaaYZabY@shops and brands @meals and snacks
ZfXfWaXaa@shops and brands @receiving money
RoZZXeaaX@shops and brands @refunds and paybacks
XiaYXeZaW@shops and brands @selling and takings
dagWbXYZZ@shops and brands @times and dates
caYZYgaYZ@shops and brands @wishing and planning
fZaXYYbab@shops and brands and
UXabYaabk@shops and brands do
jTaaaZabZ@shops and brands for
cYZZgZabY@shops and brands la
WffXZaabY@shops and brands on
fXaaZaabY@shops and brands phien
hZXXfYaZY@sports #
hdbXXXYXc@sports $
gXccVYXXf@sports .
iWZZbZaaX@sports @clothes and shoes
gXaaYdaZY@sports @deleting
hWaZXcaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
gXaaaZaaZ@sports @selling and takings
iVaaYabaY@sports @sports
eWYadXYfY@sports @times and dates
hXZaYabbY@sports @tools and materials
XgZaYcaZY@sports @travel
YWaagcaaY@sports @wages and income
iVZdYZabX@sports at
YYfZZZZae@sports in
hXZaXcbaX@sports on
XYZZfbbbZ@sports thanh
YZaagaaaZ@sports to
fcXWWbfXb@subscriptions
iVYeYYYab@subscriptions #
oeYYYdWXR@subscriptions $
eXZZXZYfb@subscriptions @feelings and greetings
YhaaYaZaY@subscriptions @giving money
hXaZZaabX@subscriptions @insurance taxes and fees
VeYYdgcXX@subscriptions @refunds and paybacks
fXaaZaabX@subscriptions @sports
lWaaYaZaV@subscriptions @subscriptions
UfdddYXaW@subscriptions @wages and income
cYYZYZhYa@subscriptions co
YZYZZalaV@subscriptions nay
fhcZWYYYX@times and dates $
YVedaaYYe@times and dates .
XUegbZcYa@times and dates ?
fiYdWXaaT@times and dates @alcohol and going out
aWbgaZZZb@times and dates @asking
XYhYadaWc@times and dates @buying
baSUkfbVb@times and dates @correcting
dTeedYZZY@times and dates @cosmetics and hair
VabdaiXUc@times and dates @deleting
fSYgVdZac@times and dates @drinks
dXWXcbYZh@times and dates @friends and flatmates
gZchYVYZX@times and dates @groceries
bafXWYYZg@times and dates @hobbies and garden
iXVcWbbZb@times and dates @loans and debts
hWYdbYZZZ@times and dates @meals and snacks
kTbaXcZaY@times and dates @medicine and doctors
TccdceaVZ@times and dates @refunds and paybacks
eUXaebZYd@times and dates @rent and housing
YdYfeaZZV@times and dates @savings and investments
beVhcZYZU@times and dates @shops and brands
XgXXWdaad@times and dates @sports
aZYYZZiYa@times and dates @subscriptions
dZeeVaWbZ@times and dates @travel
UZbZcZZcf@times and dates @wishing and planning
acdaaVfXY@times and dates @work done for others
fTdXbaYYf@times and dates a
aaYaZhYYa@times and dates added
YZdYXZaag@times and dates again
YZXiZZabY@times and dates against
gaddWXcZV@times and dates an
WgaaYaeaW@times and dates as
YgWYaXZag@times and dates at
UeYddYYZd@times and dates ban
gYZeXaZbW@times and dates be
aVVXefdZc@times and dates bi
hWaZZaabX@times and dates binh
YZZYZabbh@times and dates bring
ZYYZhZaaZ@times and dates btw
XXfddYZaX@times and dates bua
aecabdaWV@times and dates cai
WWaWdbaai@times and dates chi
XgaZZaabX@times and dates chia
gXZZZZdbW@times and dates chung
bXhebVcXW@times and dates co
WfYfXZaab@times and dates cong
WZaaWbaai@times and dates crazy
ccZYYZgaX@times and dates cu
YXdbYYZZh@times and dates da
XgYbYYZad@times and dates dc
gRdYbdXac@times and dates di
fXaZZYaYe@times and dates do
XeYYXZYbh@times and dates doi
ZjaaYZaaW@times and dates door
XgYfZZZbX@times and dates du
YYYfYZZYf@times and dates e
XYaZWZbbi@times and dates floor
YfYbZVfWc@times and dates for
XgZZXYaae@times and dates ghe
XWdVcdheT@times and dates ghi
ahbXXYYXg@times and dates gio
ZZXYYcaag@times and dates gium
XYVgYZgfX@times and dates go
WgdaYaYbY@times and dates gom
jVaZXZaab@times and dates hand
WfebXXZZb@times and dates he
XYXjZZZac@times and dates het
dXWfZaabZ@times and dates hoc
XZZcYZaag@times and dates hoi
XVZYZbaal@times and dates hop
YYaZhaYbZ@times and dates huong
YZaZZaYZh@times and dates im
abedVdaWZ@times and dates in
YZZaYZZZj@times and dates keu
aZWgZZXaf@times and dates ko
dcVgdZYZV@times and dates lai
abWeYcfXY@times and dates lam
aWZaZaaaf@times and dates lets
eUdfXXcZa@times and dates me
YaWWfddXb@times and dates moi
XYYZkZabY@times and dates muc
WWXZVZfbm@times and dates nam
YZZfZZZac@times and dates ngon
aedfXXYaV@times and dates ni
WUWYWbdap@times and dates nua
acYXWZYaj@times and dates old
acTeaVfba@times and dates on
WbcZkhZUS@times and dates one
XXfYefZYY@times and dates ones
ZahWeXYZb@times and dates out
VVaZWabbn@times and dates phai
WWfXYZaai@times and dates phong
gWYZcabbY@times and dates phu
YYgYdcXZY@times and dates put
VZjjSXXYe@times and dates qua
bXbXYYXgh@times and dates ra
WjZfYaZaW@times and dates rate
aZZcbZWag@times and dates roi
ZfaZYaaaa@times and dates sau
aXbelbXXS@times and dates so
YYYYaadaf@times and dates starts
hWYXcYgZX@times and dates sua
bWheeXVYW@times and dates t
fXXdYZYZc@times and dates than
XXYZiZZac@times and dates thanh
YXhXXdYYf@times and dates that
ZcaagYZaX@times and dates the
YfXWXcZZg@times and dates thu
ZZXgbZdaX@times and dates tien
dUfXfaaWa@times and dates time
ZUegdUWbd@times and dates to
dYYZZYaZf@times and dates too
YYYiZZZab@times and dates trieu
adWYUYdah@times and dates truoc
ZZZYZZaag@times and dates viet
cYajXYaZW@times and dates voi
gXaaYaabZ@times and dates w
eXgebeWWT@tools and materials $
agdYXcYZY@tools and materials @alcohol and going out
VcfZedVaZ@tools and materials @asking
YYaadbXXf@tools and materials @buying
YYbYcaYYg@tools and materials @clothes and shoes
fWdYfYYZX@tools and materials @correcting
ddWZWbXiY@tools and materials @deleting
dbWYWdYaf@tools and materials @family
TWdegeWXa@tools and materials @gifts and occasions
aeaaUdbYa@tools and materials @health and units
cUaZbdYXf@tools and materials @household things
YWYYgbbYf@tools and materials @insurance taxes and fees
bacYcXfYX@tools and materials @loans and debts
YYZYebYXh@tools and materials @meals and snacks
bcacXccZV@tools and materials @receiving money
ZbZbgZYYZ@tools and materials @savings and investments
feaXVbcbV@tools and materials @tools and materials
UfaaYXaaf@tools and materials a
bgaaWabbW@tools and materials be
adbYXYYhX@tools and materials da
caZZXYZga@tools and materials de
dXYZXhZYd@tools and materials di
ZaXaYcYga@tools and materials ghi
gWZZbZdZY@tools and materials lai
fYaaYaaaZ@tools and materials n
XeZYYYaag@tools and materials nua
hVYZcZbbY@tools and materials phu
XfcZZaZaY@tools and materials to
ZYgaZZaaZ@tools and materials tren
hRYYbYaah@transport #
kcYXaaZXW@transport $
babfXfUVb@transport .
gWaeYZabW@transport @car fuel and parts
eXaZYfaZX@transport @deleting
gYaaYZbaY@transport @feelings and greetings
YiZZYZbbW@transport @meals and snacks
iYZZWfaaV@transport @places
jWaaYabbW@transport @rent and housing
dXYYYZbbf@transport @tools and materials
fYfYZZZZY@transport @transport
hWabYaabX@transport @travel
fXYZXfbbX@transport @weather and sport results
jYZZXeaYW@transport di
fVYZeYaZd@transport for
WXaaXYbZm@transport leaves
hYaaYZadX@transport nua
WYaaZaabg@transport o
XfZaXeaaY@transport om
dWaaYfaaX@transport ra
fXbaYZaaY@transport set
bXZZWbaai@transport so
gWabZZabY@transport there
gXXYeXYZc@transport to
eWcfYZZaX@transport tu
iWaaYabbX@transport ve
hXaaZZaaX@transport voi
fYaaXabbY@transport went
iXabXZbaY@transport with
jabXUbZZb@travel #
jeZYWbYYY@travel $
badaZUhVb@travel .
YUaffZWeY@travel @asking
YcfVcgaWX@travel @buying
YWYdhYXZe@travel @correcting
YYfXeXdXa@travel @feelings and greetings
ZgaaZZbbW@travel @gifts and occasions
ZcgdXZZaX@travel @groceries
fWaacaaaY@travel @household things
hXaaYZabY@travel @meals and snacks
gbaYbYZaY@travel @places
YfedWbaZU@travel @receiving money
ZjZaYcZXX@travel @refunds and paybacks
bcaVXfaXe@travel @times and dates
bYeeUdWXd@travel @travel
VhfaXZaaX@travel @wages and income
gYaaZaaaX@travel a
YfZZZZfZX@travel biet
YZYcZgadW@travel co
jVZaZaabX@travel for
XZfYXaWgc@travel ghi
hYZaZZaaY@travel in
WYZaZZaak@travel lands
iWbbYabbV@travel ly
jVZaYabaX@travel on
YYaagZaaZ@travel one
VWZZifYcX@travel phai
fXZZYaZZf@travel qua
hZaZYZabY@travel ve
bZYgYYXZe@travel voi
YgbaZcYYZ@wages and income
dfdZZdXYS@wages and income #
alYWYaXYd@wages and income $
QcbeeVcbb@wages and income @asking
gVZZdZaaZ@wages and income @baby things
ZgYZZZbbZ@wages and income @buying
VdYbbcZZc@wages and income @car fuel and parts
ZZXXhdeXW@wages and income @correcting
ZWbaXnZYZ@wages and income @deleting
jTcbVeYXb@wages and income @family
ViYaXcafW@wages and income @feelings and greetings
ageXYdZYU@wages and income @giving money
eeXaUbbaZ@wages and income @groceries
haYdXdYYX@wages and income @health and units
VYYfcXaag@wages and income @hobbies and garden
WiaaYZbbY@wages and income @household things
iYYXWZYaf@wages and income @insurance taxes and fees
UkaZXZbbZ@wages and income @meals and snacks
kZZZYYaaW@wages and income @people one pays
ZedcacYYV@wages and income @refunds and paybacks
ViaaYabaY@wages and income @repairs and services
ZgZZaZabZ@wages and income @savings and investments
bWXfWbZZg@wages and income @school and books
WdaZYZfbY@wages and income @selling and takings
WgZZaZaaZ@wages and income @shops and brands
QgdaacaXb@wages and income @times and dates
UbadXkcXX@wages and income @tools and materials
TacWdddYc@wages and income @wages and income
UYabadccZ@wages and income @weather and sport results
VaccdZXXg@wages and income @wishing and planning
WZcfYYdaY@wages and income and
WhZZYabaa@wages and income binh
YYZaZgaZa@wages and income bounced
VVZZWmZgX@wages and income cai
WabZfZabY@wages and income cong
WmZZUbacX@wages and income cua
cZYgWeYZX@wages and income di
bgedTZYaW@wages and income for
SggbYdcYW@wages and income from
XibYXabbX@wages and income giai
XhZadYZaY@wages and income her
fYZZZYaZe@wages and income huy
XefbVbcYY@wages and income in
gbYacZZYW@wages and income it
bjZZWZZaY@wages and income jar
pTaZWZZbX@wages and income kho
YVaajZZbZ@wages and income la
XXaYYbabj@wages and income len
ThhWcabYW@wages and income me
YaYgZaabZ@wages and income minus
iUYZZYZZg@wages and income my
QlbXhZabV@wages and income nay
jWaaYZabY@wages and income nhan
UiXXbbYbd@wages and income of
iWZbZYabZ@wages and income off
YWidXZdZY@wages and income only
VidZXcaYX@wages and income out
fYaaZaaaZ@wages and income priya
XcagXaabX@wages and income q
XffYYZZaY@wages and income r
hVYZXjbZV@wages and income ra
UlYYbcZZY@wages and income roi
iXZZZaabZ@wages and income sam
UeeYfZabW@wages and income t
bZZbaaXXg@wages and income the
XhaZYabaZ@wages and income their
gWaaZZaaZ@wages and income tom
WfgbbXXZY@wages and income tu
ZWZYhZaZe@wages and income vao
WiaaXaaaY@wages and income ve
YWZgZagaW@wages and income voi
ZXacgZYaY@wages and income went
ViYeYZaaZ@wages and income xe
abddWWYYf@weather and sport results #
aZYZXaaZi@weather and sport results @deleting
cVZYfYYYi@weather and sport results @feelings and greetings
XfXcccZZY@weather and sport results @games music and films
bWYgYeaaY@weather and sport results @gifts and occasions
fZVYaZbZc@weather and sport results @groceries
hWZZYaZac@weather and sport results @household things
fWXacbcaY@weather and sport results @medicine and doctors
fVaZZZaZd@weather and sport results @pets
adYXYZZaf@weather and sport results @places
ccdXabcYU@weather and sport results @receiving money
ddadTYaWf@weather and sport results @times and dates
dgYbXXZaZ@weather and sport results @weather and sport results
ZZaaZZaZf@weather and sport results again
gWaZYeZaY@weather and sport results bai
hbXXZYeaW@weather and sport results co
XhaZZabbW@weather and sport results do
fXYZYZZaf@weather and sport results for
YZaZZZaag@weather and sport results hoai
YYdVXdYai@weather and sport results la
XYaYaZZak@weather and sport results nhu
XdZYYZaaf@weather and sport results on
fWZYcabbY@weather and sport results phu
cbgVXbZYb@weather and sport results roi
abZbfYaaW@weather and sport results so
XeVWbjYZb@weather and sport results the
VUabaacdg@wishing and planning
adYaaYWXi@wishing and planning #
hbUccUVZh@wishing and planning $
STgiVZXgd@wishing and planning .
URdYXbffg@wishing and planning @asking
gWdWXZfaX@wishing and planning @bills phone and internet
KYYYYfaas@wishing and planning @buying
TVYfdabdd@wishing and planning @deleting
bXZZXZabh@wishing and planning @drinks
afgVVZWbd@wishing and planning @family
eYWbUagca@wishing and planning @feelings and greetings
ZWeZXYZah@wishing and planning @gifts and occasions
UUaaVdbcl@wishing and planning @giving money
gYWecWaXb@wishing and planning @health and units
jXZaXZaaZ@wishing and planning @household things
ZfYYVgYZc@wishing and planning @insurance taxes and fees
aabXYYgZb@wishing and planning @people and firms that pay
XbcbUbdUg@wishing and planning @receiving money
XYaafYfZY@wishing and planning @repairs and services
WYZZYZZei@wishing and planning @savings and investments
aaZYYZaag@wishing and planning @school and books
YRbfVadbg@wishing and planning @times and dates
ceWiWXaaX@wishing and planning @transport
bXZdYZZZg@wishing and planning @travel
ZcTZXadah@wishing and planning @wages and income
SZZgcbbYc@wishing and planning @weather and sport results
YaVgeUXgZ@wishing and planning @wishing and planning
SbZYWZfYm@wishing and planning a
VXabYZaYm@wishing and planning about
hXaaaYbZX@wishing and planning again
aaaaZYZgY@wishing and planning anymore
VSWXqbZZf@wishing and planning be
faeaVgbWU@wishing and planning cai
ZZYXUeach@wishing and planning co
XXYXXcYhg@wishing and planning di
fYaZZZZdY@wishing and planning do
ZWYYbfaYf@wishing and planning dua
YeXYfYbeV@wishing and planning dung
VXaaXYbbm@wishing and planning for
bbZWbVfhU@wishing and planning ghi
WXZiWZbaf@wishing and planning gium
fXZeZYabX@wishing and planning ho
cZcXaZfZX@wishing and planning ky
YYZbfYeZX@wishing and planning la
bWcYZiXXd@wishing and planning lay
YcXXZXgZf@wishing and planning me
ZZZZZXZmX@wishing and planning mind
VdWYXdgYd@wishing and planning my
cXeZWZYag@wishing and planning on
XXaaYaaai@wishing and planning phai
aXZaiZZaX@wishing and planning read
XYaakYZaX@wishing and planning say
YaZbYZaaf@wishing and planning t
ZZlXZYZaX@wishing and planning ta
YZYZaZabg@wishing and planning thay
cYaUceaYc@wishing and planning the
YTaZbZZgf@wishing and planning to
XYXjZZZbb@wishing and planning trieu
YaaZlYZYY@wishing and planning vao
YYZaZaZah@wishing and planning xiu
ZgaaZZaXZ@work done for others
bjXYaYYbZ@work done for others #
elVWbaXZY@work done for others $
XgaXaXeXd@work done for others .
WWffdcUXc@work done for others @asking
bYZaagZaY@work done for others @correcting
ZfZcZZaaY@work done for others @games music and films
YfabZaaZX@work done for others @gifts and occasions
bgZaYZabW@work done for others @meals and snacks
bfaZYaabW@work done for others @places
TjbdXacaU@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
VfibUXXZd@work done for others @times and dates
WfdfVdYaV@work done for others @wages and income
aZeXgXYZa@work done for others @wishing and planning
WigWaeXaU@work done for others @work done for others
WiaaYaabY@work done for others a
XjdXVXbZb@work done for others for
ZcgYZaZaX@work done for others from
XdfbYZbaX@work done for others in
YXYXZZhZg@work done for others me
YcagdYYZW@work done for others money
XhaXWZZbe@work done for others on
gXaaZaaaX@work done for others size
YXZgdaabY@work done for others so
gXZaZaaaZ@work done for others subs
bdbYgYZaV@work done for others the
WhaaZaabY@work done for others two
gdYVcUYWi^ #
tfaSYWUUc^ $
YYYYYYYYq^ .
gbYafWWbZ^ @alcohol and going out
WVggWWfZa^ @asking
gaZYcZXYc^ @baby things
WpYbZZZZU^ @benefits and allowances
iXcbYZXXb^ @bills phone and internet
kaXZWWdYb^ @buying
jYbbaWWXc^ @car fuel and parts
jaZZcVZYZ^ @clothes and shoes
WUVWmZYid^ @correcting
laXXdZYYW^ @cosmetics and hair
ZVYValYjU^ @deleting
kZaWcWYZb^ @drinks
kZZXcaWXa^ @electronics
YiXXYXZae^ @family
aWXYaYXZp^ @feelings and greetings
XiXYWYcXh^ @friends and flatmates
gafcaTZVb^ @games music and films
ibaYaZXXZ^ @gifts and occasions
jTZcabYYY^ @giving money
hcYcaWXXa^ @groceries
dbVYdVXbh^ @health and units
ieXfaXWWX^ @hobbies and garden
jaXXYbYYc^ @household things
kfYUXYZZZ^ @insurance taxes and fees
ggaZTXaWc^ @loans and debts
kXYbdZYYX^ @meals and snacks
kZbdXYXXZ^ @medicine and doctors
YidXYXYXf^ @people and firms that pay
gXYWeWZXg^ @people one pays
gcbZaYVWd^ @pets
dfWaYWaWf^ @places
aiadYZWZY^ @receiving money
feXYWYWjX^ @refunds and paybacks
kbXaaVYcY^ @religion and donations
jaXXaXYYd^ @rent and housing
igZVdWaYW^ @repairs and services
jeZZVWXWf^ @savings and investments
haZYbYYYc^ @school and books
UlXfWcZYa^ @selling and takings
hiaabVYYT^ @shops and brands
kXWYeYYYZ^ @sports
jbYXbZeUX^ @subscriptions
kYaaWVYYf^ @transport
hYZYWabac^ @travel
YjZbZcXYZ^ @wages and income
cfWaXaWXh^ @weather and sport results
VWXZYVcgl^ @wishing and planning
XibcYZaXX^ @work done for others
eYWWhWWfb^ a
YZZZZZZlY^ abort
iWaaYabbX^ accountant
UWZZkXZjX^ actually
faVegUUVg^ add
hXaaZZZaY^ adobe
WhZZZZbaZ^ affiliate
cdYcdZaaU^ after
aXYYfXYiW^ ah
cXgkWXbWW^ ai
bgaaYYZZX^ airport
WXZZXaZZo^ alarm
daYZfZZaX^ album
iWaaYZaaY^ aldi
XaqaWcXYU^ all
hWZZZabbY^ allotment
ZaYYZZZZi^ alo
lWaaYZaaX^ also
ZXahXZeYa^ am
WgZaZcaaZ^ amy
lWaYYXabZ^ an
jUfeXcYYU^ and
dgZYYZaaX^ ang
ZhXXVfXYf^ anh
YhYXWYZah^ anna
YYhaYZdaW^ any
ZZnVZaZaX^ anything
lUYZbVZZf^ ao
bbbVWVkVf^ app
XXahWXeXf^ are
XgZdZaaaY^ army
XhZaaabbX^ aunt
iVYZdYeYX^ auto
ZZYjZaZbY^ average
ZaYgaaZaY^ avg
YYYYfXYef^ ay
ahXYXYaZe^ b
VhaaaVXce^ ba
dadbUYYca^ baby
VjZaYaabY^ babysat
jWaaYaaaX^ babysitter
WhYeYaZaY^ babysitting
WfYVbegWY^ bac
jXYaYaaaY^ bach
cYXYXXXjg^ back
gXaaZaaaZ^ backpack
gYaaZaaaY^ bacon
hXaaZaaaY^ bagel
YgXiYZXYZ^ balance
YYYYcXkdX^ bam
UpUbVYcYc^ ban
fWZZYaZaf^ bang
iaYYeWZZY^ banh
fcdXcaYZU^ bank
cgTmTVaYb^ bao
fXaaZZaaZ^ bap
YcWWdVgWi^ bat
gYaaYaaaY^ bath
hXaaZaaaY^ batteries
fVYdcXXXg^ bay
fYaaZaaaZ^ bbq
XZWmZZaaY^ bc
afaaYZaaY^ bday
aeXXTfYYi^ be
fYaaZaaaY^ beans
jXaaXZaaY^ beer
WhWXddYXe^ ben
XYaaYaaZh^ bench
WkaaYaaZY^ benefits
hVZaeYaZY^ bep
gcXXYZaab^ bet
gbZZYaaaY^ bh
oRYZTdXYi^ bi
jTaaZYZZd^ bia
faaaYaaaW^ bida
ZYaZWYabk^ bien
pRXkXZYaV^ bieu
YaagaZYaX^ biggest
gaYYbcZZW^ bike
XYhYZZYZe^ bills
jVZZfZaZW^ bim
cgYaVgaXW^ bin
hcZZYYZaX^ bingo
ZVYeWeZaf^ binh
bjYZWZbbX^ birthday
YYYZcZbaf^ biscuit
iWYZYZZZd^ black
ZZZaaZZYi^ bless
WgXhXZZaZ^ bn
YfSVWkXhZ^ bo
gYaaZaaaY^ boba
jbZZWZabW^ boc
mWYaXYZZa^ boi
iWaaWabbX^ boiler
jWZaZZabY^ bom
WhaaYaaaZ^ bond
fSaZdeaaW^ bong
UiXXdXZYg^ bonus
hWabZaaaW^ booked
WiYYXZaae^ booking
iVZcYZabY^ booth
SmZaaZaaX^ borrowed
fVVVeUjWh^ bot
ahZaYZaaX^ bottle
sQYbXYbbV^ bought
gbYXdYZaY^ bread
cYXgYeZaX^ breakdown
gYaaZZaaY^ breakfast
WgYYcZaZb^ brewery
YXgXfYZZa^ bring
aXaagaaaY^ brisket
hXaaZaaaY^ broadband
hWaaZaaaY^ brunch
bXYWdZZZj^ btc
nUaZXZabX^ bu
bYecacVVc^ bua
gYaaYZaaZ^ bubble
YfaaaZaaY^ bucket
oSZafXaaT^ bun
fVaaeZaaX^ buoi
XdYZZYZZi^ buon
YfaaZaaaZ^ bursary
iZXXbXZZd^ bus
XXaaYaaah^ bust
jUaZWfZbX^ but
hWaaaaaaX^ butter
iWaaaZbaX^ by
YZYZYfYYh^ bye
iYZcZXYYb^ ca
VfqWWXXaW^ cac
XYXXXYvXX^ cach
efYZfXZYV^ cafe
OXbWkjbSg^ cai
gbZZYYaZa^ cake
WWXYiYXXn^ call
hccXTWYVl^ cam
gYaaYaaaY^ campsite
VZYVdbkTg^ can
VYWZXdXnd^ cancel
jVaaXabbY^ candles
iVZZXZaZe^ canh
gYaaYaaaY^ canteen
gYaaZaaaY^ canva
fgYXWYeZX^ cao
bZXXjYZYb^ cap
fcYZZaaaY^ caravan
hfXgVXZZW^ cash
SmYZceZWY^ cashback
ggYYYYZZX^ cat
YZgXYeZaY^ catering
deZYWYYYh^ cau
ccXWfWXZf^ cay
lVaaXZaaY^ cf
gWaaZaaaY^ chai
gYZaZZabY^ chainsaw
XjaaYaZaX^ cham
edZaUXYZe^ chan
YVZalYVWi^ change
gXZZYZYgY^ changed
fXaaYaaaY^ chanh
fUXYbcYXh^ chao
YYaZZaaZh^ chapter
bYaafZaaY^ charger
eXZZYgZZX^ chatgpt
WhbaTaWZj^ chau
ghXXeYXXY^ chay
ieaZWZaaV^ che
XZZZZZZYl^ cheers
fYaaZaaaZ^ chemist
bhZZYaaaX^ chess
UfagYTfYa^ chi
nWYXVYdZd^ chia
ZgZaXeaaV^ chich
gWaZcZaaX^ chicken
ZgbbWYXZc^ chieu
dgYaYaaaX^ child
jVZZYabaZ^ childcare
bcYXiXXXe^ chinh
kVaZZaaaY^ chipped
hWaaYZbbZ^ chips
gaZZYZaaY^ choir
VlabXYYZb^ chong
XcZZYZZZh^ chopper
ZjZYYYYYd^ chot
YhXcUXcYe^ chu
RTVWgabhk^ chua
dWYYXZaaj^ chuc
ccWXXZgad^ chung
kWZbYYaaX^ chuoc
iXaaZZaZY^ chuot
ZgXYVWiZc^ chup
gYZaZaaaX^ church
iTUdhUXYf^ chuyen
jWZaXabbX^ cinema
iZeYbXZZV^ ck
XeZaXZZZf^ class
UkaaYZabY^ cleaned
jVZaYZabZ^ cleaners
ZZXYZnaZY^ clear
cfXZWYZZe^ client
hXaaYZaaZ^ climbing
YXZZZZZjc^ close
cfaZYZaZX^ closed
gXaaYaaaY^ clothes
YidVUYlVZ^ co
YgZaYaabZ^ coached
hXZeYZZZY^ coal
iXZaYabaY^ coat
jcXYZcZZV^ coc
XfZZeZZaZ^ cockapoo
gdXYZWZZd^ coffee
YenZVXVZa^ coi
WiaZZaaaY^ coin
gXaaYabaY^ cold
fXaaZaaaZ^ collection
mRYbceZYU^ com
fXZaaabbY^ comedy
gXaZZaaaZ^ commissary
VlYgcYXZV^ commission
ZZWkZaYbZ^ compare
gZZZbaZZW^ concert
hYabYZaaY^ conference
YdUgdWXXe^ cong
fYaaYaaaZ^ congestion
ZZZZZaXZj^ connect
XYaaYaZaj^ convert
ZaZahYZZZ^ correct
WWaalaaZY^ correction
hWXiWZabW^ cost
hYZaYabbW^ costa
fXaaZaaaZ^ costco
fXaaZaaaY^ cough
gcZaXZaaY^ council
hXaaYZaaZ^ county
XfaaZZbbY^ covered
gXaaYZaaZ^ coworking
ZXaahaaaX^ creatine
hZZZYZaaY^ credit
iWaaZaaaX^ crew
gYaaZaaaZ^ cricket
gYaaYZaaY^ croissant
YYaaZhaaZ^ cross
WjYadXabW^ cty
oUZZYZaaW^ cung
ZcYYfeZZU^ cuoc
acVfVVZaj^ cuoi
YgaZdZaZX^ curtains
ZcYYYbZZg^ customer
VgZYXdZZd^ cut
ZXYYYZjYd^ cuu
cbleRbXTb^ da
WhZZdYZZZ^ dad
XdfXYXXgb^ dai
jVZeXVZZd^ dam
fgYYbYXYZ^ dan
aWYWVXbhk^ dang
ZhlbUVbYU^ danh
gUffWYXYb^ dao
gYXXVYXbl^ dat
hXaaXaabZ^ date
hZcaRbWXh^ dau
WhZZYYZaf^ dave
bkUbUZfZX^ day
gXZZYaaab^ daycare
XjaaXZabY^ dc
hXZZabZbX^ dca
iXUXcbYjV^ de
YYYYZZZZm^ deadline
XZXaXqZXY^ del
UXWaXtZVe^ delete
WbZaXabbg^ delivered
XgZaYabaY^ deliveries
ZZYZWjaaZ^ delte
UZgWdbYYf^ dem
jVYbfdYYT^ den
cXXZYZaaj^ dentist
gUXYVkYiV^ dep
dfZaVZbbX^ deposit
hhXdUVWWe^ di
ZWaZYaabh^ dia
gWYZeaZZZ^ diapers
YiXYVYYbh^ dich
PjliTWVaZ^ did
gZYdTYZag^ dien
hbYZZZaZX^ diesel
ZVYYfZYYl^ dinh
hZYYbYaaZ^ dinner
ZZiYZZZaZ^ display
ZaZaZYZiZ^ disregard
UmZaYabaX^ dividend
UdieXZaaW^ dividends
XgaaYaaaY^ dj
jXYYWTgcZ^ do
ZbYZWeZZf^ doan
WeXjXYabY^ doanh
XVjZWXWbk^ doc
XYXcYYoYY^ does
gfXccXZZU^ dog
acTViTabi^ doi
hXZaYZaZc^ dollar
dXaafZZaY^ domain
ZeZVaiVUf^ don
WkXeeXZZV^ donate
fYaaZaaaY^ donated
nVdXcYZYV^ dong
YVVVVdZlj^ dont
gWaaYabbY^ dorm
YdYZgdYZX^ double
XfaZYZaac^ drew
gWZaZabbY^ drinks
jUabXaabY^ driver
VdXZXgZgX^ drop
iZaaYaaaW^ dropped
haZaYYaaX^ dry
XWmYYaabZ^ ds
WeXeZYYiX^ dt
caYXVWfZi^ du
pSgXZZXdS^ dua
XfbaZaaaY^ dude
XYSSUcapl^ dung
ZmZWWXZYd^ duoc
bcZXXYZYi^ duong
bbTZZYZeh^ e
gXaaYaaaZ^ ear
YgYdZaaaX^ earned
XYZapYYYX^ edit
iWeZXZZaX^ editor
ZZZZcYZhY^ eh
hWYYWZaaf^ electricity
iXaaYaaaY^ emergency
YZZdYYYiY^ end
jXaaWYbbY^ ended
iXZaZaabX^ english
YZkaYYZZY^ entries
lYabVXaYZ^ entry
YYYaYoZXY^ erase
cfaZYaaZX^ etf
XYlYaZZbY^ every
ZWrWYZZZW^ everything
VfZZZZZae^ ex
ZcYZXZZZj^ exam
lWXeXZZZY^ expense
VgffXYYZY^ expenses
ZaYXZZlYY^ explain
YZXZZZcYj^ export
VjZdXYaaY^ extra
hYZaZZZaZ^ eye
fYaaYaaZZ^ eyebrows
hWdZYaaaY^ farrier
gXaaZaaaZ^ felt
ZYhZYaaaZ^ filter
hXYYYZZZd^ finally
XXlYYZYab^ find
jXZaYZaaY^ firewood
efXXdXaYZ^ first
haZZYYabY^ fish
XdZakYZYX^ fix
cgaaWaaZW^ fixed
XfaaaaaaY^ flatmate
XfaaZaabY^ flatmates
dXYZXZZZj^ flight
bXYZYaZbg^ flights
fWYfeYZZV^ flour
hVaZZeaaW^ flowers
XhaaZaaaX^ focus
acgdYVYYa^ food
hXaaYZbaY^ football
YaYaXcYlX^ forget
cXaafZaaY^ formula
UiZYWcaZd^ found
afZZZaabY^ four
WdYZYYabg^ free
WiYeYZZaY^ freelance
XgXceYaaV^ friday
fYaaZaaaY^ frozen
fVeebYZZW^ fuel
chaZYZZaX^ full
bgZZVYaad^ funeral
kWZZVZbac^ ga
eWZZYjZYY^ gach
hXaaYZbaY^ game
dUgYXZaad^ games
hWaaZaaaY^ gang
hTaaWZaae^ gao
YgfYcYZZW^ garage
ZXaaYaaZi^ gate
qVYZVWaab^ gave
hXaaYaaaX^ gel
VaWYXmXfa^ get
mYZZWcaZV^ ghe
kfWUebjTQ^ ghi
YhWVVXXZo^ gia
SfYXVYaaq^ giai
fSXWfZYZi^ giam
dcoVVVYXa^ giao
fjZaUZabV^ giat
hQYZfaZab^ giay
cgZaXZaaX^ gift
fbYZYaabY^ gig
ZZjZYYaaZ^ gimme
mTWaXXfYc^ gio
WWaaYaZZo^ gioi
dXZaYYYag^ giong
XjZZYaaaX^ giu
aaYWXYrXW^ giup
XUfhVdgYV^ give
hWaaYabaY^ glasses
caaSaiicQ^ go
ZZaaZZZZg^ god
jWVVZWdXj^ goi
haZZWZbaX^ golf
YYZZZZbah^ gonna
ZeXYYYYXk^ good
oNXWfdWZc^ gop
ggWYUVcYf^ got
afXfZWZZZ^ grab
fXaaaaaaY^ grabbed
WfaZYYaad^ gran
ZeZYXZaZg^ grandma
XgaaYaaaa^ grandpa
fXaaZaaaY^ grandsons
YZYhaaZaY^ graph
fXZZYZaYe^ great
iVYeaZZZZ^ groceries
YXYgeZZaZ^ gross
VaZZdYZZf^ group
tKXbaZfaW^ gui
aYZZZZkZY^ guide
iWaaZZaaY^ guitar
YXaaZaaag^ guy
gYaZZYafX^ h
kdYaVYYaZ^ had
YYZZYZYYm^ haha
XgaWdeZXY^ hai
kWZZYZaaY^ hair
iVYZdYZZb^ haircut
geYZWYYac^ half
gWaaZbbbX^ hall
bfZXUYXZk^ han
SkXYeVYgZ^ hang
dXYZZZZZg^ happy
gXaaZZaaY^ hard
ZZYeYZZZi^ has
ZfWbbeXYa^ hat
VXihXXYab^ have
WYXaXdYYn^ he
fbZaWZaab^ headphones
faZaYZaaY^ headshots
hXaaZaaaZ^ hearing
fXfYYaaaY^ heating
XgbaYabaX^ hedge
YZYZYYbYk^ hello
YZXXZZpYX^ help
ZgaaYZaaY^ helped
cWZYYYZal^ hen
hWWcXVYXk^ het
YXcdXYcXg^ hey
iZYYWYbYf^ hi
XflXWYYZX^ hien
gXaaYabaY^ highland
ZYZZZZZYj^ hihi
ZZjYZZYZY^ history
baZaYZaZf^ hit
XZaZZaaah^ hive
cdfeWXXXZ^ hnay
YfdedZWVX^ hoa
bkYZWhZVV^ hoan
geXZcXYZY^ hoc
WdaagaZbU^ hoi
YYZYZZZnW^ hold
cgYaYaaaW^ holiday
gcecVXUYc^ hom
agYaZcZaW^ homestay
XgaaYbbbZ^ honey
fVVVefWlT^ hong
fbYXVWYZm^ hop
agZaYZaaY^ hospital
iWaaYaaaY^ hostel
fWaadZZaZ^ hosting
ciZZXZaaU^ hot
ddXdVXYZe^ house
VVUkVXlad^ how
VeZYXZZaj^ hpg
YZmYZZYaX^ hqua
fUWfbcgXU^ hu
iYWcWYZZe^ hui
TmZZWYZYh^ hung
bYZYWZnZY^ huong
dXZZXYZah^ hut
TbTWTlVrb^ huy
XYZaYaaai^ huyet
feQReeWah^ i
kVaYWcaaZ^ ice
gXaaZYZaZ^ icloud
YWYaWdYdh^ id
WWXXXagal^ if
ZaZZZXZiZ^ ignore
UUXXWZmVq^ im
oUccSWcYa^ in
gfceTXXaW^ income
hYaaYaaaY^ inner
YZZZYZlZY^ instructions
fXaaZZaaZ^ insulin
ZgXYWaZZf^ insurance
YjZZZZaaV^ interest
kVYdYZaaW^ internet
cWZaYZaag^ interview
TgXZdYZZh^ invoice
gVaaXZaad^ iphone
UWhdTUmYe^ is
gUXZiWXWi^ it
TUWWmfVai^ its
fXZZfabaU^ ive
hXaaYaaaZ^ jars
haZZbZaZW^ jeans
ZgZZXbaaX^ jo
VVWfeeXZf^ job
XhZaYaaaY^ jury
kQeXfbXXY^ just
WYXXafchY^ k
VchVXVXie^ ke
gXaaZaaaZ^ kebab
ZXYZXYZgi^ keep
jSYZbYaZc^ kem
icYZXYaaX^ keo
aVXWXZfZn^ ket
gXaaYaaaY^ kettle
YfYYXYZag^ kevin
jYZaYZaaX^ key
YibXZZZVf^ khach
lTXbXYaab^ kham
haYZcWXXe^ khan
iXZaYaabW^ khau
fXYZYZZZg^ kho
lRYcYfVYb^ khoa
fQadiYZeT^ khoan
YYYZYXYsX^ khoi
NVUUjhVof^ khong
jXYXcYYeY^ kids
VhjdXYYZU^ kiem
XdZZXkZZY^ kill
fXaZZaaaa^ kiln
YXZYfaZgX^ kindly
hVYafZaaW^ kinh
gYZaYZaaY^ knee
RTUUjfenW^ ko
hXaaZZaaZ^ kota
dVdZZYYad^ ky
aXZamYZZW^ la
iXZaYZbaY^ ladder
XfZaZZbbZ^ lady
bmVeSXWYf^ lai
egTYYXkWY^ lam
bjhXTVcYY^ lan
WmYXVXZfa^ lanh
WjZZXXZZe^ lap
lSaabcaaU^ laptop
hYaaYZaaY^ laser
gXaaYaaaY^ lashes
ZXeZdbVVg^ last
UXeYVXYlg^ lat
fZZZYZbbZ^ latte
kbZbVXYXd^ lau
hYaaXaaaY^ lawyer
iacYdbXYT^ lay
kdZZWYZaV^ le
YYZZYYZoX^ leave
XgaaaaaaY^ lee
faYfYZZaX^ left
gXZaZabaZ^ lego
dgaaXZaaV^ len
gXaaZaaaY^ lens
oXYZXZabV^ lent
YeYZXbZZg^ leo
XgZZWZaad^ lesson
eWiXWVXkX^ let
XYYYdYXge^ lets
cXaZYaZZg^ level
eZXYdeaaU^ li
agZaYZaaY^ library
YYmXZZYaY^ lich
hXZaYaaaZ^ lidl
XYmbZYZZX^ liet
WXZZXZYZp^ limit
XjXWVdZYh^ linh
XWuUXYdaW^ list
YhZaYabbY^ livery
eTVdUgacc^ lo
XfYahYZZX^ loa
XYZaYnZYY^ loai
fcZaYZabX^ loan
eXhZYYZaX^ loc
gXaaZZaaY^ locksmith
WiZZZaabZ^ lodger
dYdZYWYWh^ log
XgaaZaaaZ^ logo
UfggWWXYc^ loi
YXYYYeZZk^ lol
aUYYmfYcU^ lon
cdXZXYZag^ long
XYkZZZaaY^ look
fcXXVYZYk^ lop
ZZZZYjbaX^ lose
lXWWYWaaf^ lost
iWaaYZabY^ lot
ehXYYZaaX^ lottery
YdZZZZZZg^ love
ZWgYicYZV^ luc
hdXYbYZZZ^ lunch
iVaaYaaaY^ luoi
YiZZZZZaY^ luom
amXadWbZS^ luong
bdYYfaZZW^ ly
XgaaZaaaY^ lyft
gYZZZYhXW^ m
XibXTXWcj^ ma
iWaaZaaaY^ macbook
XkYYYabbW^ made
fYaaZaaaY^ magazine
VZVWXZZds^ mai
iVaaYaaaZ^ maids
TaXXpXXYg^ make
cWZZgZdaV^ mang
hXaaYaaaX^ map
fYaaYZaaZ^ marathon
dbfYYZaZX^ march
WdZYYYZai^ maria
ZYZaiZYaZ^ mark
WieYYaaaW^ market
VZYYaaZak^ married
hWaaZabaY^ massage
eaWWcYaXf^ mat
gXfbXZZZY^ materials
XfZaZabaY^ maternity
aZZZZZZZh^ maths
YbYZYYaah^ max
fejUYXdXS^ may
ZlWYSbcYd^ me
fXaZXZaad^ meal
XYabhaaZY^ meant
hXZdXZaaY^ meat
gWYYcZaZc^ medicine
aXZZYYZZl^ meeting
eUaZfaaaX^ men
fXYYZfaaY^ mess
ZXZZYZZYm^ met
hXaaaZaaY^ metro
kRYYfaZYc^ mi
WeZZYZaZg^ mia
gcYZdYYZX^ mic
ZYZaZYaag^ might
WiaaZaaaY^ mileage
bVWiXYcXg^ minh
WhaaYabaY^ miss
bUlVZVdXg^ mo
jXYdRXgWd^ moi
bcYYXYZah^ mom
fYaaZaaaY^ moms
ZdXdXXXYj^ money
cZYfaaZaX^ month
dhViWZXZV^ monthly
XeYZZYZYi^ morning
hWeYcZZZW^ mortgage
beWeVXYZh^ mot
WcXYpYYZX^ move
hYZZXZaac^ moved
gYZZZaabZ^ movie
XgaaZaaaY^ mowed
gXaaYaaaZ^ mpesa
WgZaYZaac^ mr
TidYZXYYg^ mrs
hVZWbYaZe^ mu
pUZbVYZaZ^ mua
XiXYWYZag^ mum
hZaZYZabY^ mums
XfZZYYgZZ^ mun
iYXXcXZac^ mung
VjVXYWgYg^ muon
hYaaZZaaY^ museum
ZfdVaWWXi^ my
XYZZdXZkX^ nah
iWaaZabaX^ nail
abXfVWXXn^ nam
XgaaZaaaX^ nana
aVZZYeYYj^ nang
iWabYZaaX^ nanny
pYabWYaaT^ nap
gYaaYaaaZ^ nasi
WgYdcZZaX^ nau
ZZZZbZZgY^ naw
dcjUTbTZg^ nay
WXXYdXiWj^ need
kUdZfXZZU^ nem
dYXlXYZaX^ net
hWZZYZZac^ netflix
WWYaZZdbi^ neu
XYYYYbZhd^ never
pUXYbXYZc^ new
fXaaZaaaZ^ newspaper
XYgYXZZZg^ next
ViWYWafZd^ ngan
fUbfdXWZb^ ngay
ZdXXbVXjc^ nghi
ViZaZZeZW^ ngoai
fVZaYaaZf^ ngoi
dVZYYaYYl^ ngu
YYYYZYYoY^ ngung
SnZbWYaba^ nguoi
ZhXWXWZYl^ nha
STYZYZact^ nhac
OVZZsWYgb^ nham
fkWbXYZeR^ nhan
gYaaYZabY^ nhang
jWWWddkWR^ nhap
VoZYYaZbW^ nhat
mUZgWYZZX^ nhau
UhbWYbXYi^ nho
VgYeZZabY^ nhom
UiZbeWaaV^ nhuan
aWlcZYXaX^ nhung
hWZaZaaaY^ nhuom
ZZaaZZZZh^ nice
fXYdYaaaY^ nieng
YgeWWXZZf^ night
ZVWSgbZjd^ no
ccXYgVcVc^ noi
iWaaZZaaY^ non
VWaYaZaan^ nong
cXZZaYaaf^ noodles
qSaZXZbbW^ nop
XYYYddXjX^ nope
bWXXdZelS^ not
mVYZdYZZY^ note
YZYaaZZjY^ nothing
YhZdYZZaX^ nua
iZYXYWYdd^ nuoc
gVZhZaZbV^ nuoi
ZZZaZXZjZ^ nvm
gYUZfUWgd^ o
iWaZWZZZe^ oc
iXaaZaaaX^ offering
WWYYfZYjb^ oh
WgZZYdZYb^ oi
iXaaZaaaX^ oil
lVXXVWded^ ok
dZZZZZZYg^ okay
ZZaaZZZYi^ oke
TmZZWeZZX^ old
hbWYVYZeb^ on
ZbWWfaXXj^ one
WgWddVaYc^ ong
WiaaZaaaY^ online
TbdXcXZZj^ only
SVZYogYeT^ oops
hWaaZZaaZ^ op
dahXXYYZa^ open
hXZaZaaaY^ opera
WaYYYYaal^ order
jVZaZaabX^ ordered
gaYYUZaaf^ our
gWaaaaaaY^ overdraft
VjYeYZaaX^ overtime
jVaaYZaaY^ owed
WgaaXZZad^ p
gXZacZaaY^ pad
sVYZVWccU^ paid
jWaZXZbbX^ paint
XgaaZaaaY^ painted
fYaaZZaaY^ pair
VcYZcYaag^ parcel
fdXYeZaZV^ parking
TpaaXYabX^ pass
ZXaaYaaah^ passed
YkWWZYaad^ pay
VmZaXZaZY^ paycheck
TkYXYZZZh^ payday
YXlZZYZaZ^ payments
VlaYYaaaX^ per
ZZZZZZZZi^ perfect
aafZZZZZZ^ pet
fVYYaYaag^ petrol
jTYZaXfYb^ phai
haWheXYZU^ phan
fXfZYZZZY^ pharmacy
jcYZVcaaW^ phat
oWXYaZYaZ^ phi
XWZagZbad^ phim
lTZZdYZaY^ pho
kUZZZYZac^ phone
cebWbUXYi^ phong
iZaaWaZbX^ photo
ZibYdYYaV^ phu
YgZaZZaaY^ phuong
jUYZdbaaX^ piano
ZXZifYZZX^ pie
gVaabaaaX^ pilates
iUYZYZZZf^ pin
YYZaZaZah^ ping
iVaaYZaaZ^ pitch
WjaaYZaaY^ plasma
gXaaZaaaY^ plasters
bYZZYZZZj^ play
XgaaZaaaY^ played
fUaYaeVcb^ please
YYdYeiZYW^ pls
fdYZWZaZa^ plumber
chYWeYZZX^ pocket
dgYYXZbbX^ poker
WhaaZaabX^ pony
gXaaYaaaY^ postage
YgZaYdaZX^ pram
jWaaYaaaW^ printing
XhaaYaabY^ private
VgZYWYaaj^ priya
YXXlZZaaY^ profit
hdZZYYZYa^ propane
gYaaZaaaZ^ property
bYZYZZZah^ ps
YhZZXZaZc^ pub
hXaaZaaaY^ public
ZYlXYZaaY^ pull
gXaaZaaaY^ pure
jaTVlVUWg^ put
qSdZVZaaX^ qua
dhddYXYaS^ quan
hTYdXfYZZ^ quat
cfYYXXZhY^ quay
kWZaYZbbX^ que
iWXZaaWbd^ quen
mVZbYWabX^ quet
XXXYZdYgf^ quit
gaaaYZaaX^ quiz
kYZaYZZZY^ quolo
gaVfbXeYU^ quy
fXaZaZaaZ^ quyen
hXaZYabaZ^ r
dcYZXYYZg^ ra
dfZaWZaaY^ raffle
fWZZYYZZi^ rain
WeZYZZZag^ ram
fXZZadaYY^ ramen
bbYZXYZZh^ ran
cXcbWWfZd^ rang
YYZYYZaaj^ rank
ibYeWYZaV^ rau
VcgXWYYZi^ read
gYaaYaabY^ reading
hfWZXZaaW^ received
ZZjaZZZYZ^ recent
YgZaZaaaX^ recieved
kYXbZXbZY^ record
agZZYZaaY^ recycling
hcaYXYZaY^ red
XgeYXZaaY^ referral
YmZbXXbZW^ refund
kTbbYZaaY^ refunded
jXZZYaaaY^ rego
jWZaZZaZY^ reimbursed
jVabZZaaW^ rem
WWZaZZYan^ remind
UXXaYtaXX^ remove
YaZaiZZZY^ rename
jWabZaabW^ renewed
hcVabXYYc^ rent
WhaaXaabZ^ rental
YgZaZZbbY^ rented
jVZaZaabX^ repaid
WYbbiZaaY^ replace
ZYYmYaYZX^ report
YgZaZaaaY^ retreat
dXZaZZafZ^ return
gbZaWcaYX^ returned
hWZZXaaab^ rice
fXZabcZZX^ ring
gXaaZaaaY^ rings
fXaaZaaaY^ road
eaXXcXZZf^ room
gWZdcYaaY^ roses
hXZZYZZZd^ rot
WiZfYZaZY^ royalties
gfXYYXZab^ rua
kVbaXaaaY^ ruou
bjXYVdYeW^ rut
gdZZcYYZY^ sac
pRgZXYabU^ sach
fcaaYZaZX^ safety
ZZZZoYYYX^ sai
jXaZYZaaY^ salad
TnXYcYZZb^ salary
YgZZZaaaZ^ salery
XjYYZabbY^ sales
XiaaZZaZY^ sallary
XnZZYZZZX^ salry
cdWYXYaYh^ sam
hUZYddaaV^ san
gdeZSWXZc^ sang
VWddXXlWb^ sao
SSZdVYZfr^ sap
edZaXabbV^ sat
ZgYZcZaaW^ saturday
dWXhXYYYg^ sau
lYYZYabZW^ save
hUXeYaZZc^ saved
aWaZZaZah^ saving
adZfYaZZW^ savings
WXZZZZaZn^ saw
WlZZYaaZY^ scholarship
deXdUcZaY^ school
jVaaYZaaZ^ scooter
WeYZXjZcW^ scrap
fYaaZaaaZ^ screws
dYZZZZfZY^ sd
YZkYZZZaY^ search
hWXYYZbaf^ season
ddYWgcZYU^ second
WXmXcXWYf^ see
fXaZZaaaZ^ seeds
gXabYZabY^ self
dVeXXYYZk^ send
pRZZWXaad^ sent
YlVWVbaaf^ sep
gWaaYaaaZ^ service
YTXXjYXZm^ set
jUaaZaaaY^ settled
WhaaZaaaY^ settlement
iXaaYabaX^ shampoo
WZZZYcZZk^ she
fYaaZaaaY^ sheet
cXXXhYZad^ shift
heYYTYZac^ ship
nVZaYZbaV^ shoes
WmZZXYabX^ shop
XXYfYaaaf^ shopping
UYWXhYbZj^ should
RdmdcWcZS^ show
fXaaYZbbZ^ shower
WhZZYaZZd^ sick
XeZfZZaZY^ side
kVYdXZabX^ sieu
lZZaXYaaW^ sim
eaYXWYZYl^ sinh
jYZZYZaaY^ sip
gXZaYabbY^ sitter
gWZZYZaYf^ size
jXZaYZaaZ^ skin
gXYZYWYkY^ skip
gXZZaabbY^ sky
jWaaYZZaZ^ slime
hWaaZZbbY^ slipped
gXaaZaaaY^ smoke
hXaaYabaY^ snacks
hXaaYabaX^ snow
VTanXYbWh^ so
gXaaZaaaY^ soap
XiaZYZaaY^ social
hXaZXaaab^ socks
bgZZYZaZY^ solar
VqZZXYbbS^ sold
fYZaYZaaZ^ soldering
YfaZZYZgX^ some
SdZaYZcah^ someone
gbZZeYZZU^ son
YYYYYZgZg^ song
TWYYhcYcf^ sorry
jXZbXabaX^ spa
XZejYYYZX^ spending
kVUgZYbaW^ spent
fXXYcXdYc^ split
hVaaZaaaY^ sponsored
bfZZdYYZX^ spotify
gYaaZZaaY^ squeegee
jWZaYZaaY^ staff
XdYZZYZZg^ stage
gbeXXZaaX^ stall
YZYZZYYgf^ start
ZgaZYaaaY^ state
dYYjZaYYY^ stats
hXaaZabbX^ steak
YYZZZaaah^ still
YiZZYZaaY^ stipend
hbZaYZaZY^ stokvel
XXXWXXXrh^ stop
YcYaYhZYZ^ strike
gXaaZZaaY^ strings
cfaaXZabV^ student
hWZaYZaaa^ studio
bZiZYZZaY^ stuff
haVZnWcYR^ sua
kWZaYZZaY^ subscription
fXaaZaaaY^ subway
ZZWlYZZaY^ sum
ZaXkZaYYY^ summary
faYYZbbbY^ summer
XiYZcYaaW^ sunday
kWZZYabbW^ swimming
XYYaeZYYi^ switch
XgaaZaaaX^ syndicate
eaciZYaXT^ t
ddWXcXYXh^ ta
bTaaYaaai^ table
WYaagZfZX^ tach
dcZYXYYZg^ tai
VUXYetZYW^ take
cfYaXXYhV^ tam
faYXiWZZX^ tang
hYaaYaaaY^ tank
hWYYYZZZf^ tap
fbeWVXWWk^ tat
eVbZXZaag^ tau
VkaaYZabY^ taught
ZlYZWZaaY^ tax
nTYeaYaaU^ taxi
aVYYXdYfg^ tay
gWZadaaaX^ tea
XcYgZaZaZ^ teaching
XgaaZZaba^ team
ZYWWZafZj^ tell
gXaaZZaaZ^ temple
gYZacZaaX^ ten
YgXZXZaae^ tenant
fYaaZaaaY^ tent
iXaaXaaaY^ tesco
abWeXYYYj^ tet
gWZadZZaX^ textbook
hYaaZZZaY^ tha
hbZZXZaaX^ thai
iXbZZZbZX^ than
XfcgUZWZc^ thang
jhZZVXbbT^ thanh
fXZYYZZXi^ thank
dYYYYYZXk^ thanks
SaVXojXTc^ that
gUXWgYWcf^ thats
bXWXiVYXk^ thay
dYWVjcWVf^ the
iXZaYaaaX^ theatre
pjTVaYYVX^ them
iYZabZZaX^ therapy
YYZbYZZbi^ there
XcWXaZYZm^ they
XfYgYZZaY^ thg
feXXWXWYj^ thi
eWaZgYabX^ thieu
cfYaYYaaZ^ thim
VXaaZZZZm^ thinking
jXaeYZdYR^ this
iTaZaYaZe^ thit
eZXbZVXYi^ tho
YYZZYYYoY^ thoat
UYVWYaWse^ thoi
YaWnfZWZU^ thong
hWaZYaaaZ^ thread
YYZZZjaZZ^ throw
YiciWYbYT^ thu
gbZYeVZZa^ thua
kUaZeYaZW^ thuc
qQYXbcaaX^ thue
aYYZXYZpW^ thui
gXaaYbaaY^ thung
nQaZaZZaZ^ thuoc
XmXVfXZYZ^ thuong
XYXgYYZah^ ti
YhaaYZaaY^ tia
ZeYZXaaZf^ ticket
dVZaWaabg^ tickets
dVYdeaaaW^ tiec
ehXeWYaaT^ tiem
hdahcYVYQ^ tien
bUZdXaaag^ tiet
cZWjZaYaX^ tieu
WjZaYZabY^ tiktok
WhZZcaabW^ till
TdrWUZWYe^ tim
bZWoaVVYd^ tinh
fgaeXUXXZ^ tip
aifeaYXXS^ tips
YZZYZZZZj^ tks
heZZVYeaV^ to
VWZaaZabk^ toan
ciXYXZbbW^ today
jXhZWZZaV^ todays
gWYZZYaae^ toilet
hYaaYaaZY^ toll
gXaaZZaaY^ tolls
YfZcWXWXi^ tom
fXaaZaaaZ^ tomato
ZZZZZaZga^ tomorrow
mWXhXZYaS^ ton
kaTqSaWaT^ tong
ciXYVXZad^ took
hWZZdZaaX^ tools
hdZZYXaaX^ tooth
dWdhXYZZY^ top
iWZaYabbY^ topped
eXZZYZZaf^ torque
bWTqcZXaW^ total
dYXdYfZaW^ tour
hWaaZaaaY^ towels
iWZaYabaY^ toys
vObXZaZaW^ tra
fYZZYZZZe^ traffic
iWZZZXaZd^ train
gWaacaaaY^ trainers
lVZYWZaad^ tram
ZajZZYZZZ^ transactions
lUaaYaabW^ transferred
XYYYYaZam^ translate
hXcZYZaZY^ trich
hXaaYaabX^ triet
ffWVUXhgU^ tro
TZYWfYYZo^ troi
VbaeVXYZk^ trong
dWYffYXaY^ tru
mZWbXZaaU^ trua
bZYYcZYZg^ truc
iXaaYaZaY^ trun
bjccYVYXW^ trung
gXaaZYbaZ^ truyen
dUddcWUiY^ tu
RaaiWYWZl^ tuan
ZVbabadcY^ tui
gXXdXYZad^ tuition
XhaaZaaaY^ tuned
XXYYgXXYn^ turn
YbZZYaaaf^ turned
XgaaZaaaZ^ tutored
XiZZZaZaZ^ tutoring
iXaaWcaaY^ tv
ieXYUbYZa^ two
YYXjXYYZf^ ty
XXbblZaYX^ typo
VVVbjVbci^ ua
hbdYYZaaU^ uber
bYYZYZZgc^ ugh
fYaaZZaaX^ umbrella
WhaaZaaaX^ uncle
XaXZXoWcX^ undo
YgaaZaaaZ^ unemployment
fiYbWYaaV^ ung
gbZaYZaZY^ union
XgZaXZaae^ unit
XgaaZaaaY^ universal
XWYbYaZam^ uoc
fWXZYZabg^ uong
XXZahYZYf^ update
hXaaYZaaY^ usb
lUZZXYaac^ used
hfZZWYaaW^ va
ahaaXaaaX^ vai
ZgYeYZaaY^ valentines
cXXZVYabm^ van
eVZYWYZZn^ vang
hYaaYZaZZ^ vape
XncWbZVXb^ vay
jWWcfVYWd^ ve
gZZeXZZaX^ venue
ZZaZZZZah^ version
bgYYWWjYW^ vi
cVgdeXYZW^ vien
VfZYWXhYf^ viet
kVZbYaaaX^ visa
kWZZWabbX^ vitamin
fYZZZaaaY^ vitamins
ejXdXWWWc^ vo
jYZZZZZaY^ voi
iVaZXfZZW^ vong
YWaahaabY^ vot
gdXZZfYZV^ vua
XhZaYabaY^ wage
YjbXfWXYa^ wages
WYZZbXcnW^ wait
WYaZYZbbh^ waited
XUZaZYaYo^ waiting
YYZZZZaai^ wake
WgaaYaaaa^ walked
YYZYYabai^ want
YZZZZZaai^ warn
VlZaYZaaX^ washed
hWaaZZaaX^ washing
iWaaZaaaY^ watch
jVZZZZaaZ^ water
eYWWXdZZj^ we
ZgdbXWYZb^ wedding
deXjXYZZV^ weekly
gUaZYZabd^ went
fXaaZaaaZ^ western
WSihTVjWd^ what
TVehVWgXh^ whats
ZbjWaYYZb^ when
YYbeZXkYU^ where
hXZabZZaY^ whey
XWhcWXeZc^ which
WUiiYYVZe^ who
iZYYYeZaX^ why
iWXYXeZaa^ wifi
iXaaYYbaY^ window
hVaZYZaad^ wine
fWXZgZaaY^ winmart
cgYYYabbX^ winter
aZXZYkaZZ^ wipe
ZXZZYaaai^ wish
ZmaZXYbaT^ won
dfZaXZabW^ work
beYZYYZYg^ wow
hWeZYYaaY^ wreath
kXYaWZYYd^ write
YYZZlgXWX^ wrong
hWZZXfaZX^ x
eYWiXXhYV^ xai
ahaZbZZaW^ xam
hPXhbWZZf^ xang
jWXZWWYYk^ xe
aZnaYUbYY^ xem
hWaaZZaaZ^ xet
gZZYdZZaW^ xi
dfXXWcYZc^ xin
WQSXUzhbX^ xoa
iVaaYaaaY^ xoai
nZaaWXaZX^ xoi
bfaaXZaaX^ xong
WgXZXYfZd^ xuat
XgeYZdZYV^ xuong
WWZZhXcXg^ y
cYYiYaZaX^ year
cXZiZaZaX^ yearly
ZaaaZZZYh^ yep
YZaaYZZYi^ yes
haiaWXXZV^ yesterday
YZaaYZXZk^ yeu
gVZaXaaac^ yoga
WWWWhcbWl^ you
YYZYZZYYm^ youre
XdaZYZaaf^ zip
gXaaZaaaY^ zoo
jYZaYZZZY^ zorblax
gcXXXbXZea #
deXWhVXVha $
NXYcibecaa .
acZZhYYXaa @alcohol and going out
YbccdXfaTa @asking
eUdYbbdXYa @buying
bYbacWYYha @car fuel and parts
gZaYYZYZca @clothes and shoes
YceVeXdcUa @correcting
fZaXaYYZfa @cosmetics and hair
daXXVdgVea @deleting
abYYYYYhca @family
agYcWXbYea @friends and flatmates
fdWZXZZZca @games music and films
WfZZWdcZaa @hobbies and garden
gZXYbaZZba @meals and snacks
aXaaZZZafa @medicine and doctors
WgaaYZZaca @people one pays
dbZZYXZZga @pets
TiYZdXefUa @refunds and paybacks
ZgZaXaabYa @repairs and services
gZYaYZdaXa @selling and takings
caRccWYcga @times and dates
gYaWYaZYea @travel
edXXVdgYXa @wages and income
XXYXYcgafa @wishing and planning
YgXYcZZaca @work done for others
fbZZaZZZZa bag
fYaaXZZZda beer
gUcbbXYYba bike
iWZaXZYada bit
aiaaZZZbVa bonus
ZZZYZagaba budget
edZZVZaaaa burger
UZabYYabja car
hYZaYYZZca card
aZfXdaaYYa category
hVZaXZabca coffee
gZZZZZZaaa concert
fXaaYaZaba course
gYYaZZdaXa customer
dgWZcYbYYa day
XgZaZaaaZa design
ZYabZZaZga dog
fXcZWZZada donation
jTcZWaaaba dress
ZaZaYiZYYa duplicate
kVbbYaaZWa fine
caYcXXcYfa friend
TiZYddcZWa gift
XeYYYZYaha good
ZjZZcYZZWa head
gacZWZZaaa hotel
fXYXYdXbda joke
gXdYbYZZYa lamp
XXaZYaeaha limit
ZYcXZZgbXa list
XfaaZadaXa loan
XYaZZaZaia lot
ZaaaWZZjXa ma
gYZYWbZaca magazine
gUXeVZXaia month
hVZabcZZYa museum
bccZZXWYga new
VWbamaZYYa nham
ZdZZfZaaXa night
ZaZfaaYbYa normal
fZYZXcZZba pan
ViYZXYhaXa photo
ZaZZaZfaZa pic
hTZZabZaca pizza
ZdZZfYYZaa pound
fUaZdeZZYa present
ViYaaafZWa refund
ZZZaZaZbfa reminder
ZaaZZZZafa robot
gWaaYeZZYa roll
UgZZYaZafa table
iXXaabZZZa taxi
ZabaYXZiYa thoi
iUZZWYeaca tip
WhZaZaabZa translation
gYZaYZaaaa watch
YgZZYaabYa wedding
bZVfdYWYfa week
aYZaZafZaa word
WWZcYaZaka year
XXaaiaaZYa zero
dXZafZZaYabat*
dXZafZZaYabattoir
YZZZZZZlYabor*
YZZZZZZlYabort
ZZZZZZZjZabort .
XdWWVcaeiabou*
XdWVVcaeiabout
YZZaaZaafabout #
fcYXXZaZdabout $
WYabZaaZhabout a
YYZaYcYhaabout it
cWZaXeZYfabout the
WdjZXZZZYabov*
WejZXZZaYabove
YXkaYZZaZabove $
XhZZZbaaXacc
XhaaaZaaYacc @games music and films
ibYZYaZaWacca
fcZaYZaaXacce*
bdYZWZaYgacco*
agbVVZZZgaccount
dVWcbZbZeaccountant
fXaaYaaaYaccountant $
gWZcYaabYacting
aYZYfZcaZactive
RYXdkbYiUactu*
SYYdlbYiTactually
XXaakaaXZactually $
YYaagaaZZactually .
aaaZXZZhZactually no
XZaafaaZZactually repairs
YhYYcYfYWad
gXVZaWfhWadd
lbYXiXWaSadd $
YaZZXZdgYadd .
iXaaYaaaYadd @car fuel and parts
hXYYYZfaYadd @giving money
gYaaYaZaYadd @household things
WkZYVafaYadd @receiving money
hXYYYZfaYadd @refunds and paybacks
YZXkYYdaXadd @repairs and services
ZagWZaXfYadd @times and dates
WkYYVagaYadd @wages and income
eWYYbYgYbadd a
gWaZYacaYadd an
hXaaYaZaZadd expense
WkZYVafaYadd income
YZZZZXciYadd it
YWZYZZeXkadd my
ZaYZaafaZadd something
ZaaaZYZhYadd that
YZXkYYdaXadd up
XcgXciWWWadde*
XdfXbiWXWadded
ZXfYdgYXZadded .
aaZaZfaZZadded it
XdZZXZZagaddr*
ZXaaXaaagaddress
hXaaZZaaYadob*
hXaaZZaaYadobe
gYaaZZZaYadobe $
kVWgddXXSads
jXaZYaaaYads $
YZZgdZZaZads @asking
hWabYaabXadul*
hWabYaabXadults
gXaaZaabXadults #
XgaaZaaaYadvance from
ebZXWYZZiae
bgZaXcaYYaff
WeYfZZbbYaffiliate
XZXdZaVakaffo*
XZXeZaVakafford
ZaYYabXbgafford @meals and snacks
YZZZaaYbgafford a
deRdZcWbbafte*
ZdSebbWcbafter
iWaZYZbaYafter $
XbYXZgaeXafter all
WiaZXabbYafter tax
geWYWbZYcafternoon
cfZZZZabYafternoon $
eWVfbZUYhagai*
fXZTdaVbjagain
jcYYfXaZRagain $
cYaVZYWckagain .
YYaZZZaahagain @feelings and greetings
YZWlZYabYagainst
YaYgaaabYagainst @times and dates
aeZdUbXbbagency
gZZaYaaaYagent $
daUYYcdYdago
gZZaZZabXago $
acVZZdcXeago .
eWYbeZYiVah
YTkjWZYWcai
cXbmYYVXZai .
bbecaaZaUai bao
baYlZaYYVai dang
abToaZWZZai no
ZZjVaaZbXai tra
kWZaXaaZYaid
iaYZYbZZWair
dbfYcZYYVairb*
cbfYcaYYVairbnb
XfZaZaaaZairbnb payout
YeZZYZZZfairl*
WeZZZZZZfairline
dfZaaXZaWairp*
dfZabYZaWairport
WgaabZZaXairport run
gbZZYZaaYairt*
gbZaYZaaYairtime
YWZZWZZZoalar*
YWZZXZZZpalarm
YZZaYaabgalarm for
WXZZXaZamalarm set
dVaafaZaXalbum #
kWaYYaaaXaldi
fXaaaaaaYaldi run
VYlfXdSZZall
fYYYYZaaeall #
adfZYYaaXall $
cZhZXcWeUall .
ZZgWZdZZZall @asking
XYfZYfaYZall @deleting
ZYdZafaZYall @refunds and paybacks
ZYfZaaaaZall @rent and housing
YafYeYaaXall @repairs and services
YgVgVXYYgall @times and dates
YZgdYZZaYall @transport
YYcfYdYZYall @wages and income
XfYYYZaagall day
WhaaZYaaZall gone
iUahcXXZWall in
aYfYaaaaZall money
WahfaXVXcall my
abfZdeXWUall of
ZZgYZaaaYall repairs
YYibVeWbZall the
aYXfbaZaaall together
cecaVWWccallo*
gXbbYZZbYallotment
gXZZZabbZallotment rent
ZYZYZaYdgallowed
ZZZYZaYdgallowed to
UXZaZZaamalmo*
UXZaZZaamalmost
UXZaZZaamalmost bought
ZZYYYZYYlalo
ZceYUfZbXalre*
YceYUgabXalready
WgdcYXYZbalready .
lVYYVdeZWalso
gXaaZZaaYalso a
YffYXZaaYaltered
eeWeWfXZUalto*
efVeXeXZValtogether
ffXcZXZbValtogether .
dXYXYaYajam #
haZZXabbVam $
caSZYecZfam .
YaafaaZaYam @pets
YZXaaZZbham bao
YZZhaaZaYam hay
WXXicYbYdam i
aadccdXYVamaz*
aadbddYYVamazon
VVfXkYdZZamou*
WXdXjYeaVamount
iWYZZhYZXampl*
XgaaZaaaZamy @giving money
dbZfXZabVan #
ejYYdWZaSan $
cbbWWXYajan .
YYYgZadbXan @asking
fXXbfWeZWan @giving money
ibYaVbZZZan @meals and snacks
ZhZZcYZaXan @receiving money
eYYXfXeZXan @refunds and paybacks
gYabaaZaYan @subscriptions
ZgZZZaabXan @tools and materials
ZgZZZaabYan @weather and sport results
gYaaaaZaYan app
iYaYXaabXan ban
XhbaYZbbXan banh
iXaZYZbbXan bun
iXaZZabbWan ca
kUaaYaabXan cho
fYXVYYZZlan com
lUaZYXbaaan cuoi
hXaaYaabXan dam
WeaZYaZafan dc
XgZZZZeaXan duoc
ZZYXaZjaZan example
eWYXfYfZXan expense
ZaYdaZYafan gi
fXaaZZaaZan giay
YXaZgabbYan hai
ZYYhaaZbYan het
caYYbXZZgan hour
gWYdYdZaXan kem
jWaaXZbaWan lau
bXZXZaabhan may
jXZYXfaaUan meo
hWYYXZbafan mi
WehdYYYaXan ngoai
jWaaXabbXan pho
gcXZVfZZYan sang
agaZZZZbYan tet
YgXgYZabWan thang
iUYXdfZXaan toi
gXaaYabbXan tom
VjZYYZbbYan ui
XUffgWXYdan uong
dVXdcYXZfan vat
hWZZdZZaYan voi
iccYXYZaXana
hdaaUZaXaand
dXgZVXYYgand #
gWaaZaaaYand @alcohol and going out
fZacaZaXYand @asking
gaaaXZaaYand @baby things
iWZaZaabXand @bills phone and internet
fYcZYZabYand @car fuel and parts
hXaaaZbaXand @clothes and shoes
iWaaYZbbXand @drinks
ZfZaZaabXand @family
WfYcYZZadand @feelings and greetings
fVaaYZaadand @household things
haZZWcaaWand @meals and snacks
gXdYZZaaYand @medicine and doctors
dhXYXfZZUand @receiving money
gXYeXaZYcand @refunds and paybacks
gYaaYaaaZand @repairs and services
hWaaXabbYand @sports
WdefYcXZVand @times and dates
eaXdYadaUand @wages and income
VXZZYZfaiand @weather and sport results
ggZZVYdbTand a
fWaaZZaaZand an
kVaaYaaaXand back
VjaZZeZaWand gave
ciWYXdaaVand got
fZWbcbWYaand i
ZZaaXZZZhand im
iVZYZZeaXand me
fYaaXaaaZand milk
fbZZZbabVand paid
XfaaZaaZaand she
fXaZaaaaXand spent
XYaaZaZaiand sunny
ceYYTccZcanh
agaaYaZbXanh #
VhaZZabaZanh dua
dgZaZYZZXanh dung
WeZZaZiZVanh duoc
geZYWXYYfanh em
YfZaXeZaYanh hai
aeYXYYYZganh nam
gUYZXiXYdanh the
YfaaZaabXanh trai
YhZcYZZaXanh tu
nRabZZbaXanh vua
ddbWZWXYhanna
faXZWYZZhanna $
ZiZZYZaaZanna @giving money
YgZaZZabZanna returned
XgaaZaaaXanna sent
fXaaZaaaZanni*
gXaaZaaaYanniversary
cbWWdYcgXanother
gbZZWZaZcanother $
YZZZYZchYanother time
WdYYXZdYiansw*
XdYYXZdYhanswer
XYYZYZeZianswer .
iVZZYZaacanti*
WWhYWbcdcany
WeXXWfXgdanym*
WfXXWfXgcanymore
XaXXXfXheanymore .
WWibVZZgYanyt*
WWjcVYZhYanything
ZZWcaYXgcanything .
aZgYaZZaYanything from
ZZhXabaaYanything over
bfaaYZaaYanyway .
fcXZbdWWbao
YfZaVXaagao #
kZWYTeYYeao $
ejYYWcZaUao .
XYgcaaabWao bao
fWZaYdaaYao blouse
XfZaaaaaYao cho
fcYZbcZZUao dai
fZWYXbYZgao khoac
fWaacZabXao len
fdeYWYZaWao mua
gWaaYcaaXao phao
kVabYZbbWao sale
hXZgXYYbWao so
fTYYfYZZfap
XYaZZaaagap #
bXZaYaaagap $
YeYYZZgaXapar*
cfZaYZaaYapie*
bfZaYZaaYapiece
XXWUWYkdjapp
lXabYZYaWapp $
ZYXYcVdgbapp .
YZYZYZhYeapp co
YaYZZalZWapp nay
gWaaZabbYapples
gWaaZaaaYapples $
XWZaZabbhappo*
YWZaZabbhappointment
fdYZWXZZeappr*
VXZaYabbkappt
VXYZYabbkappt @times and dates
XZYZZaabhappt tues
UXfgdcVWcapri*
UYfgcbWXdapril
WageacXXYapril .
aZXgYaabYapril to
haYYXfZZXapro*
fXaaYdaZYaprons
gbaaXZaaYaqua*
gbaaYZaaYaquarium
YVXZaabZkare
VXZaaZZbkare $
aaYgbaZaXare we
YaXWYYbYoare you
XZaaYaaafaround
bcWXWcZaharri*
XiZZZaabXarrived $
WhaaaZabYarrived .
XXZaZZbbharrives
ZfYeYYabYart
WfYeaaabXart @school and books
gYZZXZZacarti*
UcXRiXfddas
ZZZZhYcaYas @giving money
ZXcXdYfZZas @receiving money
ZXcXdYgZYas @wages and income
WddYXYcYgas a
aaaaXZYhZas it
XbZaeZfZWas well
gYZZXaZacasid*
gYZZXaZacaside
eWXWXXggcask
YZYXZZfZfask for
ZaaZbaYhXask my
abYYaagZXask you
TTYYeYYenaske*
TUYYdYZenasked
WVZZZaZZmasked me
XWZcYZYdhaski*
XWZcYZYdhasking
XWaZZaaahasking $
hXZaYZaabasse*
hXZZYZaZcassessment
iWYZYZeaXassi*
gWZZYadaYassistant
iXZZYaaaZasso*
iXZZYaaaYassociation
cgZYUYYXiat
YhVVWbYYmat #
XgbaYabaXat @correcting
YZgWYZYahat @places
XfdYZaabXat @school and books
ZccdWWfXbat @times and dates
dVYcZZYahat @work done for others
VjZaXZaabat a
cWZZZaZahat half
XfbaYabaXat no
XcZYZZZZiat number
ZaYZZahaXat once
XdYZYZaafat st
YYaaWZabiat that
fiZZYZXaXat the
dVZZZZZahat work
hYZdXZaaXate
faaZYYbaYate my
gaZZYZaaYatla*
gbZZYZaaYatlas
gaZaYZaZYatm
jVaaYZaZZatm $
gWaaZZaaaatm fee
aZZZaZfaZattach
fZaaZZabYauct*
gZZaZZabYauction
ZZdYXaYZhaud
gVdZYYZZeaudi*
ZYfbZZZaYaug
ZYhfYXXYbaugu*
ZXhfYXXZbaugust
WWifZXYZdaugust .
beWdWYYZfaunt
jVYYdYeYWauto
kYaaXZZZYauto $
eXXXeZfZXauto*
YYXoZZYbWaver*
YYXnZZYbWaverage
ZaYgaaZaYavg
YYZaYaZZjawak*
YYZaYaZZkawake
YZZZYaZZkawake .
gTZcVkWXcaway
dVcXYfYYfaway .
ZZZZYiZbYaway the
gYZZYeZZYaws
XXgWfaUgZay
ZZgZYZZdYay .
ZajZZZZaXay nhi
aabUYdWcgb
jVdaYabaWb $
YWeafZaaXb .
heYWUYabbba $
dUWcgaXYeba .
hWaaZaZbYba ba
fZYZcdZYXba ban
TmaaYaabWba cho
hZYZUaZbdba chu
ZbZacgZWXba cu
VaaahaaaYba dua
XgabZaZaZba duoc
gWaaYaabZba gac
VhaaZZaaZba li
dgaaWZaaWba ma
ZhYdWYYacba me
gXdaWaabXba mua
YWZagadaYba muon
XYeZYYYbhba nghe
dZWbWbZZfba ngoai
gdYZVYdfTba noi
VgdZbYaaYba tam
XhZaYdaaXba thin
WieZWcZaWba tra
XYZYZZZZlba tram
XXeZgZaaZba vua
bbcbYVWcdbaby
cjWdZYYYYbaby*
ViZaYaabYbabysat
XfaaZaaaZbabysat for
iaYZYZZZcbabysitter
eWaaXZaZfbabysitter $
UjYecZZaWbabysitting
XgZdYaZaYbabysitting .
ZXabfYYYdbac ghi
WbeYXYZbhbac si
jWdZYZZZYbach
iWdZYZZaYbach hoa
ceXWVbZdcback
hfZaVXaZZback $
TkYZcXaZcback from
WhZaXZaZeback on
YZZZZdafYback out
aYaaZgaaYback take
bhXaWXaacback the
WcedacWcVback to
cfXXaceZUback*
gXaaZZaaZbackground @asking
hXaaZZaaZbackground check
gXaaZaaaYbackpack
iWaZYcaaXbaco*
hXaaYcaaXbacon
YZVgeVWcdbad
ZaYhZaYaYbad @asking
ZaYgYaYaZbad was
fYaaZaaaYbadg*
gYaaZaaaYbadge
hZYZYYZZdbag
gUZbXZaaebag $
hYaaZaaaXbage*
hYaaZaaaXbagel
hYaaZaaaXbagel $
hbYYdZYYYbags
mTZabZaaVbags $
bZZZgXgYVbaht
dhUaXcVXdbai
ggYXYdYYUbai $
YfaaZaaaYbai .
bfZaYZZaXbai @times and dates
XiaZZaZbXbai duoc
caZZYZYagbai tap
hVaacZaaXbai xe
agZaYZaaYbake*
ahWjZXWXZbala*
ZhWiYXWYabalance
ZYYkaaYZYbalance .
fbZZeZZZWbale*
jZYYWfaZWball*
fWZaZdaZYballoons
fWaaZaaaYballoons $
lVZZXeZaXballs
jVaaYZaaYballs $
cXZagZaZXbalo
WSUUdbklYbam
ZaZZeafYWbam @asking
aZZZZahZYbam cho
ZaZaZZhXZbam dau
XjZZYYaYcban
UhcWgXXdWban #
adcVVWXYoban $
iRVYYZdbhban .
VjaaXeaaXban @car fuel and parts
VjaeYZZaWban @clothes and shoes
UiaaWYcacban @family
VlceVcYZUban @groceries
YidXXYYZbban @times and dates
WhaZaaaaYban acc
VhaaaaaaYban ao
SkcfYZYaWban banh
biZdWZabUban ca
UoaaZYabTban cai
WiaaYabbXban cap
ZebWVebYbban cho
XbZXWYdYlban co
TkaZXZdaaban con
UeaaXZdadban cung
VkgYXZZaVban dc
WhaaaaaaXban dien
WjaZZaaaWban do
WhaaZaabXban dong
WfYZeaZaYban dua
TjdiYZYbQban duoc
WgaaXfaaXban ga
iWaaYabbXban gia
WjZZZbZbWban ha
WgaZZaabZban hai
TfZZbXidUban hang
WiaZYaaaYban heo
VmaYZaabWban het
ZhZaZZabXban hoa
jXaaYZabWban hoc
dbZbWZZWgban huy
iUbaZaaaXban iphone
adZZYYgYYban khong
hWYXWZWalban la
chaZYZaaWban lai
XcYZZZiZXban lam
ZbXXhXaacban le
WiZYcZdZWban lua
VicXZYXYfban may
jXaaZabbUban minh
WhaaaaabXban mo
mTaaZaaaWban muon
hXaaZaZbXban nhac
YhbZXaZbYban o
YXaagZZeXban oi
XgaZZaabYban phan
hZZYZXXZeban phim
jVaZYaabYban pho
bbZaZfYZXban quyen
dhZZWYabWban rau
UkaaZZabWban sach
aYXZZZXZmban ten
fWadYdYZWban than
WjZZcfZYTban tra
VhaaZdaaXban trai
jUcWfYZaXban tru
ViZaXfaZXban trung
ViaaZaabXban vang
gdaZXZbbVban ve
WjZaYabaYban vo
TjaZZZaadban xe
XhdZZYaaXban xoi
jVZZXZaacbana*
gWZaYaaadbananas
iWaaYaabWbananas $
hWaaZZbbZband $
iXZZeYZZXband*
gUYXdUhZdbang
XcYYjYfZUbang $
kcZYXaYaWbang .
VYYdXaXambang @asking
YYYXYZgZgbang @times and dates
YZZXYbZakbang bao
ZZfZeZcXXbang do
YaZaZaiZXbang giong
fXaaZaaaYbang keo
hVZZXaYZgbang lai
WZYXYbZbmbang may
jYXZcYaaWbang the
aaYbZagZXbang tieng
ZagadZXZYbang yen
gdXZaZYYZbanh
hUaZebaaWbanh $
XfZaXYaadbanh .
gWaZeZaZXbanh bao
kWbbWZabXbanh can
jWbaXaabXbanh canh
fYaaYaaaZbanh cuon
gXaaYabaZbanh da
iWaaYabbYbanh tet
bcbccbYZVbanh trang
jYaZXYbbYbanh trung
bWaagZaaXbanh xeo
XhZTcZYZfbank
XkZaWdaaWbank $
ZfXYWXfZdbank .
kSZacYaaYbank fee
YgaaYZaaYbank*
ZaZhXZZYdbao
fbZYaYaaabao $
fWaYeXYZebao .
hWbZaabbWbao ba
UaSnYZgYbbao cao
hWZYfYbaYbao duong
XXiWYZYaibao gio
iWaaZZbbXbao ho
WWaYZaabkbao khi
TVbkYZaaebao nhieu
acYYfXYZbbao tang
YfaaZYbbYbao tho
WXZYdYZaibao thuc
VaejYYZbWbao tien
iVZXZeaaXbao tri
chbZWZbbWbao ve
hdZZXYZaZbap
ffZZYYaaWbap $
cgYYaXaZabar
fXZZdZaaYbarb*
fXaaYaaaZbarber $
bgaaYYaZYbarr*
hXaaYaaaYbask*
fXaaZaaaZbasket
fcZaXZaaYbass
hWXTYbhWfbat
iXaaXZabXbat $
YXaaZZYajbat @benefits and allowances
iVabYaabXbat bun
cWZZYZYZibat che
ZZYYZajZYbat dau
kWaaYaaaXbath
gXaaZaaaYbath @household things
fYaaZaaaYbath towels
gZWZbbXXebatt*
jZYcXZaaXbatteries
iXaaYaaaXbatteries $
beXWcaXXgbattery
fdaaYZaaWbattery $
XVaZYaaambattery left
jaZZbYZaWbau
dfcXUeYZYbay $
ZXYYiXZZfbay .
ZZYiZZZaYbay @asking
YYXaWXggbbay gio
hWZZXeaaXbay mau
ZaaaZhZZXbay xoa
dXVlcXZZWbc
YZXiZZaaYbc thang
dfZZXZaaYbday
baWXhbVYebe
cdXWfWZYebe #
aUWYjWaYjbe $
VWaZZZZambe nang
iVaaYaabYbe phu
WXYaXgZagbe there
gXaYWZaYgbe tong
ZaZafZZbZbe under
gWaZXZaaebean*
gWZZXZaafbeans
gYaaYaaaYbeans $
dWaaafZZYbeat
iYYYeZYZYbeca*
kYYYbZYYZbecause
fZZaZaaaYbecause @asking
fZZaZaaaYbecause i
YfaaZaaaYbech*
XgaaZaaaYbechstein
cZZZYYZZgbed
bgaaXYaaXbedr*
hXZZfZZZXbeds*
fYaZZZabYbee
hWaaYaabXbeef
aXeWgaWXebeen
ZZZajZZZWbeen $
YXZYZaabhbeen @selling and takings
YXZZZaabhbeen sold
iXWbZcXXbbeer
gZaaZaZaYbeer #
jVaZXZaacbeer $
iVZYWdZZcbeer*
iVZYXdZZcbeers
iXaaYZaaXbeers $
ZZbaaaVagbefo*
XgYYYYeYebegi*
YYZYZZfZfbegin
YZZYZZeZfbegin .
fYZZXZZaebehi*
fXZZbYZZdbein*
ZXZaZXZajbeli*
cXZaZXZahbelieve
WWabZYabjbelieve it
eYYYWZYdgbell
ZXXYlaYZcbelo*
YZYZlbYZXbelongs
ZaZZgaaZYbelongs to
YZZagZaaZbelongs under
gXaaZaaaYbelt
hXaaZaaaYbelt $
iXYYYYZaeben $
UgZZXZbbeben @buying
ZcZZfcZXXben @giving money
gaYdYZabXben @places
fXZZYfaZXben @times and dates
ZYXgZaeaXben nao
VefaYZabXben noi
aXaaYaaZibenc*
aXaaYaaZgbench
XYaaYaaZhbench #
XmZZXZZZXbene*
VkaaYaaaYbenefit
WjaaYaaaYbenefit $
ZkZZYZZZYbenefits
WkaaYaaZYbenefits $
faXYdYaZbbenh $
YghYXdYYXbens
dbXXcYYZgbeo
eeWeceXWTbep
gWaaYdaZYbep tu
gYaaZaaaXberl*
gYaaZaabXberlin
ZeUgVWaYibest
XXYbYYdZjbest .
aYXiaaZbXbest @times and dates
dgaWUbdYYbet
iWZZZabbXbet on
abdfbVVWebett*
dYfWeXYXbbetta
aWciWXXYgbetter
XYddXYYZgbetter .
eUhVWXhZcbetw*
eUhWVXhZcbetween
WYhaYZZaebetween #
hWZYcaaaYbhnt
dWZafZaZYbhyt
gUbSdhZTebi
bhaaWXbbWbi $
aYabYgbZYbi @insurance taxes and fees
kaWYdaZWZbi da
YYZbYeaYgbi huy
ZXaafZabZbi khau
XZeZYYdYfbi mat
mUabXXbbXbi phat
kUaZiVZZVbi tru
YaZaZhaYYbi trung
fbaWadXWcbia
jaYaXZZZbbia $
ZfYYWfYXebia .
gXabYaaaYbia hoi
gXaaZaaaXbib
kVaaXabbVbich $
iaZZXeaZWbida
caXeTeXXgbien
cbXXTbkSibiet
XYYcYZXakbiet @asking
ZaaZYZYZhbiet @wishing and planning
ceXlZXYXUbieu
QnfYYYbbWbieu $
VYVpYZbYcbieu do
gaZXZabbXbieu thang
gddYXXZYabig
gWdZZZaaYbig @buying
gYaaYZaaYbig one
gXZaZaabYbig shop
WXdfVXcYibigg*
ZZYXWZeZjbigger
ZZZYXZdZibigger .
XYdfZZXZcbiggest
fdYYWYaacbike $
XZZbYZbbgbike on
gWYbbYeZYbill
lZYZVYZaabill $
nUZaWZabXbill came
gXYfUabbYbill for
YZZagZabXbill should
iWZacYabWbill was
XYhcVWeXebill*
XWidWWeYdbills
hWZaZaabXbills $
kUZddZXWbbim
kZYZUYZYebim $
gXYZXZZafbim .
dgXZUgYVcbin
hXabZXbaZbin $
XXZaYjaZZbin the
fdXaabYcUbing*
feWaabYbUbingo
hXaaYaaaZbingo $
hcbhYYWVYbinh
hWYcXYababinh #
kfYWVXZWebinh $
gXZZYabbYbinh ac
gVaaeaaaWbinh ga
ZYZhZaabWbinh moi
bYZhZZabXbinh mot
YYagaaabXbinh quan
fYaaYZaaZbinh sua
gWaadZaaXbird
dgbYZaWXbbirt*
dgZWZaXYdbirthday
hVaaZZbbYbirthday $
cbbZWYZZgbirthday .
hVabYaabZbirthday card
WiZbZabaWbirthday from
VkbYcYaaWbirthday money
gXZaZabaZbiscuit $
gaaaYZaaWbiscuits
ZgYYYbaaYbisi
dfYYVXXYjbit
hXaaXaabXbit expensive
cYZaYZZZgbitc*
dYZaYZZZgbitcoin
cbZYWZgVebiết
cecbZZaZUbiếu
XZXlZaaaYbiểu
gYcZWYYYeblac*
hUdaWYZZfblack
hXaaZaaaXblack @clothes and shoes
lWaaYZaaXblad*
fYaaZaaaYblade
jWaaYZaaYblades
hXaaYaaaYblades $
jXZZYaaaYblan*
hXaaYaaaYblanks
fXaaZZaaYblea*
fXaaZZaaYbleach
XdYYYcYXibles*
XdYZYdYXhbless
ZYaaZYZYjbless you
YgYYcXZZeblock
WfZZYaaadblock #
bdXYWYZZjbloo*
afYYXYZZgblood
hXaaZabaXblood @school and books
hXaaZabaXblood test
gVYZXdaacblou*
gVYZXdaacblouse
cZZZZaZZgblow*
iXaaZZaaXblue*
ZcabYfZYXbmt
ZbUqWYXZZbn
YYWmZaZbYbn .
YZXkaaZbXbn tien
ZZYiYaabXbnhi*
aXVYUkXlYbo
bTYZVhaXkbo #
jWYYUkZWabo $
adWXVZWoabo .
bbZaYhZYWbo bot
VVaaWnZgXbo cai
UkaaYcaZXbo cho
WibbZXbaXbo chuyen
aXYaVhYlWbo di
YYZZZjbYZbo dong
RoaZYWbYebo gui
jWbaZYbZWbo heo
ZYZZZhbZabo het
gWaaYbbaXbo hoa
gXbaZYaaYbo kho
WXcbVobVZbo khoan
ageZYYaZWbo me
hXaZYYaeXbo nua
iWbaZYbZYbo ong
YaZZaUYpWbo qua
lVYaXibXTbo ra
YVaZadaafbo rau
hWaaZabbXbo thang
hYaaaYbZYbo thung
dXXVaWcXmbo thuoc
eUYbXggYXbo tien
TiZZYWbZgbo tra
XgaeYYZaZbo tu
gXaacYaYZbo vao
WgcceXZaVboa
WiZacZaaWboa $
jUaaZaabXboard game
YdfaYZaaXboat*
hWYZXZZafbob
gXaaYaaaYbob .
fcZaXbZZYbobb*
keZZVYZaWboc
gbaaWZaaXboc xep
gfaYcaWXXboi
YfaaXaabYboi #
lXXZXZaZcboi $
gWfYYZabXboi .
gZZaYaabXboi cho
UlZcXZaaXboi duong
hZbXVjYYVbom
iXZZYZbbYbom $
eXcZYgYYXbom hang
eaYXgYYYbbon
dXZZXbZafbon #
UkaaXaaaYbond
YgYZdZZaYbond*
XgZZdZZaYbonds
cfUZZcXYebong
iVbaYZbbXbong #
ekZZWYbaUbong $
gTXXXabbjbong .
fYaaZabbXbong @giving money
ZgaZYcbaWbong da
fVZYfdaaUbong den
WgaaZaaaYbong ki
VlXXcYYYebonu*
VlXXcYYYfbonus
ZnaaWZaaTbonus $
WiZZYZZbbbonus of
gdaaXYaaVbook $
WhaaaaabYbook royalties
gXaaZaaaXbooked a
fYbYYdZZZbooks
hYZaYZaaYbooks $
gUYaXcZZfboom
fZbccZWXXboot*
hUadbWYZcbooth
fbdWbbXXYboots
ibYaYYbbWboots $
ZYgZYdZZYboots .
kYaaZXZaYbop
ZZaZZaaafbori*
ZZaZYaaafboring .
aXZbZaaagborn
kaXXWfYZYborr*
mbZZZYabTborrowed
maZZZYabTborrowed $
bcUXYgXZfboss
XiYcYZabXboss give
YWYYYfYdgboss is
YhYaaZbbXboss paid
YUTYfdfXhbot
UgYaciZYVbot #
WUXZlfYYbbot $
aaVdTbfUjbot .
ZXaajYbaXbot cho
ZZYYZZdafbot co
VYaciYaaYbot con
hXYZaaYYdbot giat
YZaaYajaWbot hieu
gXbaZaabXbot mi
XYZZXgYZhbot mot
WYYXWWhghbot oi
dbUZagdWXboth
XfZZXZfaXboth .
gWaaaaaaZboth @family
fWaaaaaaZboth kids
cWXYdfYYcboth of
YZZZZZYhbboth*
ZZZZZZZiYbother
ZZaZZZZiYbother .
chWXcZYXbbott*
egZZWbZZWbottle
iWabYZabYbottle $
XfaaZaaaZbottle deposit
gXaaZaaaZbottle of
XfaaZaaaZbottle returns
YgXZdYZYdbottles
XgaaYaaaZbottles back
ecfYZZXYXbought
gaZbXZabXbought #
XfXagYaaYbought $
gcXaWYaaabought a
YZhYZaabYbought for
aYhXaaabYbought in
ZiZbZZabVbought my
cdYZWjZYWboun*
bWZaYkZZYbounced
hWZaYZaaZbow
haaaYZaZXbowl
gbaaYZaZYbowl $
fhXYbbYZUbox
XfaacZaZYbox @asking
fcYYWYZZdboxe*
gcYYWYZZcboxes
hbZZXZaaXboxes $
iYZZXaaaaboy
gXXYdbYZbbrac*
aebZfYZZWbrai*
fXZacZaaYbras*
gVXdZcWZdbrea*
fZZVbaYYdbread
gabYbYZZYbread $
iXZZdZZaXbread .
bYXgYeZaWbreakdown
YbXgaZabZbreakdown of
gTbZWeYZebreakfast
jWaaYZbaXbreakfast $
aYZZYZaahbreakfast .
agcYVaZZcbrid*
XfaaZabbYbride $
XfcYYcaaYbrides
hXaaZZaaYbridge
VYdfbbWXebrin*
VUefcbXYfbring
aakXYZZbXbring @repairs and services
aaVhaaZbYbring in
aakXYZabXbring up
cWaafaaaYbris*
cWaafaaaXbrisket
YXYZXdZefbro .
fbZaYZaaYbroa*
iaWdXbWXbbrok*
iZXfZXXYbbroke
gXZZaZaaabrother $
YgZdZXZdVbrother .
gWaaaZabYbrother borrowed
WgZaZaaaYbrother in
WgaaaZaaZbrother returned
SiYaafYYbbrou*
SjYaafYYabrought
YgaaYZaaYbrought $
fWaaZaaaZbrunch $
hXaaYbaaYbrus*
fXaaYbaaZbrushes
fYaaZaaaZbrushes $
bbWWedXXgbtc
dUZZeZaadbtc $
dXYZhYaaYbtw
dXYZhYaaYbtw .
gaVdTdbWbbu
fXaaZaaaYbu @giving money
iYaaYZZbXbu cho
WhaZaaaaYbu dat
gXbZZZbaYbu them
YajaYdTbZbua
VhfXdYYaWbua #
bbeYXXYgWbua $
cYZZYhbaYbua com
YZhZaYbaYbua di
degWYYaaVbua hom
YYfYYZabcbua mua
XWjYXYYahbua nao
YYYYaYaZmbua ni
ZagZZZZaZbua thu
aWYZgeaZXbua trua
gXaZXdaaYbubb*
gXaaYcaaYbubble
gYaaYZaaZbubble tea
geYZXbZZWbuck*
gXZZZdZaYbucks
XXXfWZgZebudg*
XXXfWaeZfbudget
YYaZYaabfbudget for
fWZaXdaZcbuff*
ViZaXXYYibug
iXabXZaZYbugi
ZZZYZaZZibugs
ZZZYZaZZjbugs .
bbXYdXYZhbui
hXaaYabaYbui $
fXaaZZaaZbulb $
fZZaZZaaXbulb*
XbaZhZaaWbump
idXXdYYXabun
efaaWZaaWbun $
fcWYgWYXcbun bo
gWaZXeaaYbun ca
lVaaWZabYbun cha
gXaaYabbXbun hen
hXaaYZaaZbun mam
fXaaYaaaYbun nuoc
iYZaXZaaZbun thang
ddXYVcZYfbung
ZfZZXYZYfbung qua
gYZZYeZZYbung*
dWZYYYfZebuoc
cgbWcaXXZbuoi
fjYaUaacTbuoi $
VeZZZZaafbuoi chieu
WgYaYYaagbuoi sang
baWcVcXXkbuon
XYZZZZaZkbuon ngu
ZYZYabaZgbuon qua
gWaacaZaXbup
gWaacaZbXbup be
hbYZbYZaYburg*
gcYZbYZaYburger
fWaabZaaYburgers
eYXgZZZaYburn
fXZZXgaZYburr*
fYZZXfaZYburrito
YfaaZaaaZburs*
YfaaZaaZZbursary
YfaaZaaZZbursary $
iWXWZbYYgbus
cXZZWabahbus #
kUYZbWaacbus $
ccWXabYZgbus .
gXZaaabbXbus day
WYaaXYbalbus leaves
fXZZeZZaXbus pass
jXaaXaabWbus to
cYYYlYbZWbusi*
cXXYlYbZWbusiness
gXZZZcaaYbusker
XXaaYaaahbust
XXaaYaaahbust #
fcXXfdVVbbut
hfZYYVZXcbut $
fYaaYZabZbut @drinks
gYaaZYabZbut @receiving money
gXZaZZabZbut got
WYabhZaaZbut it
hXabXYbbZbut the
hXZaYaaaXbutc*
hXaaYbaaXbutcher
hWaaYabaXbutter $
gWaaaaaaYbuu
XRhZXfXYjbuy
VYZaWdZajbuy a
iVebZZZaWbuy in
abgVaaZaYbuy last
aZgZaZaZYbuy on
gZZaYZbbYbuy one
XYZcYZZZjbuyi*
YYZdXZZZjbuying
eSXXceZagbuyt
dUZYffZaXbuyt $
ZYZZXYaajbuyt so
eVYYcbZadbuýt
bWZZYcYYibuồn
bfZaXZabYbv
fXaaYeZZYbvs
YZccUaaYgby
XZYZYZZZmby #
ZaYjYaYZZby @asking
XYWiWeYbbby @correcting
hWaaZYaeWby @gifts and occasions
YcgeWXWYeby @times and dates
iWaaZYaeWby card
ZaYjYaZaZby category
ZYhbaZaaXby day
aYXhaaZbZby month
WhZYZZababy noon
ZZgYZZabZby one
cYYYYfYXhbye
cfXbWbXYcbài
hZYYYYccYbàn
fYbaZaaaZbách
SgccZYaZcbán
TbUhVZbcibáo
gZYaXYcaabát
fXZabZaaYbãi
YhcaXaaaWbì
ecafXYXYYbình
iWaZYZbaZbó
fbYdWdbYVbù
hbYYcYYYabún
ddZZdcZYUbút
jWaaYZZbXbăng
gXbaYabaYbơ
fYbZbYYZbbơi
gbZeYYZaWbạc
hYXaVdbYabản
gZWeXZbZZbảng
YWXXdZfhZbấm
faaZYaaaXbầu
XXYZZZdaibật
jYaaYZabWbắn
bUaUeXfbfbằng
hWZZYZaabbến
iYZaWYaabbể
fQaXdeaWfbị
gXaaYaabYbọc
dTUZVjZjabỏ
YicYXWaXebố
fYbaaYaaYbồ
YhZaYZaaYbồi
ViZYXZZafbổng
hYZZYZYZdbột
WZYajhYYUbớt
ZZfaYbVbbbữa
gXaaYaaaYc $
dfXiRcYYYca $
bgXdUZXdaca .
dbXgXXYZbca @asking
cYddccYZUca @receiving money
abUfVedYZca @times and dates
aXaaYZaagca buoi
WgaaYaaaYca cho
YhaZZaabXca duoc
XheZXaZaYca gui
XWZZYdbagca hoi
eVZafabZWca linh
YgZaeYZZXca loc
hWYhZZZaVca nam
WdYYXdZZica ngay
iVZeXZaaYca nha
gYaZZZbbYca phong
bZZfZaaaXca thay
nUaZXZbbWca thu
VdZZhabaWca toi
ZhYdYXfaTca tuan
hYZaYcaZXcab
iXaaYZaaYcab $
ccXZgYaaWcabi*
cdYZgYaaWcabin
iXaaYZaaYcabl*
hYaaYZaaYcable
gXaaZaaaYcables
UaofUZZZXcac
XXmYXbbaYcac @deleting
ZfcXXZZabcac @family
ZZhYZZZbZcac @giving money
ZXfdYYabacac @receiving money
XWicXcbZYcac @tools and materials
ZZfZaZabZcac giao
XXmXXbbaYcac khoan
XXnYZYZaZcac lan
YYXWXXzWWcach
aaXWabjaYcach @asking
aaZaXZgaZcach @correcting
ZaaaYafaZcach @repairs and services
ZZZZXZmXYcach dung
ZZYZYYnXZcach ghi
ZaZZZagaYcach nao
ZZZZYZjZYcach sua
aaXXaagaZcach xem
ZaZaaWjYZcach xoa
gcXZgVYXZcafe
kYZaWZaaYcafe $
hcZZZYaaXcafe .
VgZaYZaaecafe on
YZaWbjZbXcai
gVaaXgaZYcai #
habYalXVRcai $
aTeZaiXYccai .
ZXgafXZaXcai @bills phone and internet
cdZaWgaaVcai @car fuel and parts
XYfadiYVWcai @deleting
XYZaegaZYcai @drinks
adXZbWYZgcai @electronics
XYcXegZYYcai @games music and films
XXYZcjZXbcai @gifts and occasions
ZfVYXYeXhcai @household things
YZZZgdaaXcai @medicine and doctors
TiYZbdeZVcai @receiving money
UZXWgdcbbcai @times and dates
XYZadhZYYcai @transport
ZYaZYjZZZcai @wages and income
WgZaXfZaYcai @weather and sport results
bXWXehXWfcai ao
YiaaZYaaWcai ban
hXZcXYabZcai banh
jUaaXcaaYcai but
gXYZdbZZYcai com
YYYZekZXXcai cuoi
VgYZabaZccai dam
aaaaZWZjYcai dang
XXXXhgWeYcai do
VhZaXgZZXcai dong
ZiZaWWZYfcai ghe
YZmdXYYaVcai gi
ZZhaaYZaYcai hoa
ZabXZZiaYcai hu
hXZbXdaaWcai khac
YZfaeeYVXcai khoan
ZdYaYYZafcai kinh
XfaaeYaaXcai laptop
dWZYZcYZhcai lo
bWWZXiZaecai luong
ZdWXWWgYjcai may
gXhZXYaaWcai moi
XXbgZecZWcai nao
XXVWcdjhUcai nay
UfZZadZZccai noi
WXZafeaaZcai phat
jXbaXaaaXcai quan
YiZZXXZadcai quat
ZZaaYhZYZcai sau
YZZaZiaYZcai taxi
YYYYeiZZYcai tien
VjXZXXZahcai tu
ZcZbVYaagcai tui
YaYZfeZZYcai vu
WXfXfgXcWcai vua
WhaaYYabZcai win
YZaaZfaaZcai xang
fbXXcZZYdcake
fYYZWYaagcake .
YfaaZabbXcake stall
fYaaYaaaYcake with
gXaZZaaaYcalculator
ZbbYXZYahcale*
WdbYYaZahcalendar
XebUeUZZhcall
bXaaiZZZXcall it
aZVZccWcfcall*
YZaZZZbagcalled me
aXZaYZbbfcalls
fYaaZZaaZcalp*
fYaaZZaaZcalpol
edbUdWYYccam
cgZZbZaaUcam $
VkYbYYabYcam cai
WheaZZaaYcam hoa
UhXXUXYdocam on
bhcXbaVXZcame
giYZVZabVcame $
UdZZafZYecame back
RleaXYYabcame in
hVddcXZZVcame out
WiYZZbabYcame through
WhZaZaabZcame thru
haVYcXZaccame to
heYZXZaaXcamp
hbYZYZaaYcamp $
hVgXgXYYWcamp*
fYYZeZaaYcampsite
ZZWTZbigbcan
ghYZTXYZccan #
deYYRXXYlcan $
eXXXXbWmYcan .
hVabYbabYcan cam
abZZZZXiYcan dau
aaXZYZdfXcan ghi
YZYZYkcZXcan go
WYdTWWqYfcan i
aaZZYZiZYcan it
YYZahaZbYcan lai
VjdZYaYaXcan mu
XaYaWYZalcan mua
YYXYaYgZdcan my
YXZZZXXlccan nua
YZWYYbZckcan only
ZZZaaZgbYcan two
YVZbebbWfcan u
dRYYfefVbcan you
geXYeWcXWcana*
YdYZgYdYXcanadian
iYZaZZaZYcanal
bZUXTeVodcanc*
ZXWYWdWndcancel
YaZaYWYlYcancel .
ZaZaYaZhYcancel that
XYYbYiZWfcancel the
dZYZXgZWdcancelled
fWaaZbaaZcandle
iYdaWZYaWcang
eeWWaUXdfcanh
hdaaWZaaVcanh $
VdZZYaZaicanh @giving money
gaaaXaaaXcanh @groceries
gYYZZZZaccanh @religion and donations
YYaZZaaagcanh @school and books
WWaZYaablcanh bao
fYZZZZZabcanh chua
fWaaZaaaZcani*
gWaaZaaaYcanin
gWaaZaaaYcanin #
aYaaXaZagcann*
aYaaYaZagcannot
VhYeeYYZXcans
YiZaXaaaYcans $
idcXWXaWbcant
ZaZZaZYZicant log
gYaZYcaaXcant*
fYaZYcaaYcanteen
iWaaZZaaYcanv*
gYaaZaZaYcanva
eaTjTWdYfcao
WUZgYZYZlcao #
lUZZYZabZcao $
abVdYYbYfcao .
gWaZaaZbYcao dan
jWbaYaabXcao lau
YYahaaZaYcao quy
feZaXaZaWcao su
aWWlZbZcXcao thang
YZXfZZYafcao thu
gXXgaaYaXcao tuan
fXaZZadaYcao voi
afaYfWWXccap
dVZZXZZajcap #
XcgYbaZaXcap betta
XhZZYabaacap binh
fXaaZaaaYcap cho
cVaZkZaZWcap nhat
afYZWYaaecar $
WWbbZZabicar can
XgZZXZaaccar is
hbZZYZabWcar park
bZfYYaabYcar stuff
gXbYXcZZbcar wash
hbbYYZZaXcara*
hbbYYZZaXcaravan
bfaZYZaaXcarb*
jbWXXdWaacard
kZYZWcZYZcard $
gdYZZZZZYcard .
gWaaZaaaYcard and
fXaaZaaaZcard bill
hXYYcXfaWcard*
fYaaYaaaYcardigan
gWYZdYfaWcards
iWaaYYaaZcards $
afcZXcZaXcare*
gVZaeYZaXcarl*
gWZaeZaaXcarlos
iaZZXZaaXcarr*
gXaaYaaaYcarrier
WhaaZaaaYcars
XfaaZaaaZcars $
hXaaYaaaYcarton
fXaaZaaaZcartridges
fXaaZaaaZcartridges #
iVdZZZabYcarv*
hcZZcYZaVcase
ibaaWYaaXcase $
fXZabaaaYcase*
cicbaTbWWcash
YjZZXaaaYcash $
XhbXbXcZacash .
WfbXYaYaecash @wages and income
WfaaZZaaZcash back
haXZcYaaXcash for
nTZaZYbbXcash out
WkbdceWUTcash*
TmYZceZWXcashback
WoaaWYaYYcashback $
gdWaYcXaZcat
dgZaWabaVcat #
fcZYWfZaVcat co
dTZYbdaaccat food
iWaaYaaaXcat kinh
iVbZaZaaYcat lo
iWaZYcaaYcat mi
fXaaZaaaZcat sitter
fVaaadaaXcat ve
VcdedagUTcate*
ZZWdZZiaXcategories
ZZXeZZfaYcategories .
YYdgfXdWVcategory
WfgXXeYZYcatering
YZXfZXbYhcats
XXZZZZcZjcats .
ebWTcZadccau
kaabVZaZWcau $
hWbaZaaaXcau @groceries
fWbaYfaZXcau duong
YZaaYXbiacau vua
WgZZXYZeccaug*
WgZZXYZeccaught
XhaaYabaXcaught @repairs and services
XhaaYabaXcaught up
eeYUbcWYdcay
kVZaYZbbXcay #
jaYZbXZZWcay $
gWYYXeZZdcay .
fXaaZeaZXcay lau
WUaZXacbmcay so
VjZaYZbbYcay thue
bZYcXYZafcentre
iXaaYZaZYcert
jaXcUhYYVcf
kWZaYZaZYcf $
gZXXbbYXecha
iXaaXZaaYcha $
gWbaYabaYcha ca
fXaaYaabYcha con
bVYYWXZdnchac
hgZYbaZaRchai
cgaaWZaaWchai $
ggZZXZZaWchai .
WgaaZaaaYchai ban
iVbaYaaaYchai nuoc
gdXaVbZZZchai*
gZaaYZaaXchain
gXaaZaaaYchain $
fYZaZaabYchainsaw
fdXaVbZZZchair
gcZZYYaaXchair $
WgabaaabWchair from
fWZcaaaaYchair this
gXZZYZZZechal*
gYaaYaaaZchalk
gYaaYaaaZchalk $
ffWWVXbYhcham
hWaaZabbXchan #
gTZagYbZXchan $
gWabZaaaYchan ga
YYZZZZbbgchan qua
ZYXUgacbcchan*
bXZZXgXYfchang
ZZXVjVfXechange
XYbbfaaaXchange #
ddZaVZYZdchange $
WZaZfafYXchange a
ZaZYdafZXchange date
WYZajWcdWchange it
YZaZWZeXjchange my
lYbbVZaZWchange oil
YaaahZZaXchange that
VYYZhXfYdchange the
XZaaaZZZhchange to
ccYYXdZhUchanged
ZaaaYYZjYchanged my
gXeYZaZaYchannel
dYbWYdXWjchao
gVZaYYaZechao ban
XYZaYZbaichao buoi
acYcXZYYgchap*
YYaZZaaahchapter
YYaZYaaaichapter #
gcZYWYZZecharge $
gWdXfcaZScharged
dWZahYaaXcharged $
kWZaYaabWcharged me
gVaaXdaaacharger $
fYaaXaabYcharger was
gbZZXaaaYcharges
YgYZXdZZbcharging
hZeZXYZaXcharity
XZXlXXaYechart
YaYiYZdZYchart .
ZZXgZaZbZchart of
YWYYVWYkkchat
YYaZYZahdchat .
VZaaYZaZjchat qua
eXZZYhZaXchat*
fXZZYgZaXchatgpt
hXaaZYZaYchatgpt $
ibZZVYZZcchau $
VVbeWcgaachau .
acYfYZaaXchau bieu
UiacZaaaXchau cho
YYZZZafadchau co
ZYfaZYYZgchau ghi
WhaaaaaaXchau gui
iWaaZaabWchau noi
VgZaYZaacchau tra
cfWcXXUgbchay
WgWWfZYYfchay #
afaaYZbaXchay $
ZWYXYeYfechay .
XfaaaaaaXchay ban
YXbbYZbYhchay bo
YceeZaYaVchay duoc
WmYYYZbaXchay grab
WYZZaaaZkchay luc
iWZYZbaaZchay quang
WhaaYaaaZchay ship
WkZeXYYfVchay xe
gdWcZWWXfche
iZZZbYaZWche $
VfYZYZYZkche do
dXXcbXYYgchea*
fbZZWYZZecheap
ZeaWYbZfXchec*
beaYZdTeZcheck
ehXYXfZXWcheck $
YXYYYYZhgcheck in
gZXbYXYXhchee*
bYZZZYZYkcheers
iVYbaZZZacheese
jXZZYaaaYcheese $
fYaaZaaaYchem
fYaaZaaaZchem @school and books
dWZZgcZaXchemist
iZaaYaaaWchen $
YcZfZaYaYchen*
ZcYhZZYaXchenh
bfYZYXdYachep
ahYYWebaWcheq*
agYYWebaWcheque
ZgaZZYaaYcheque $
YgZaZZabZcheque from
cgZZXZaaaches*
bgZZXZaaachess
gXZaeZaZXchet $
YccfWZYaachi #
nYYbWZXbXchi $
SUcfgXfVfchi .
aaZZZafZZchi @family
YXYWdbabhchi @receiving money
aaXhaaabWchi bao
TeajZdVYZchi cho
WfaaZdZZZchi chu
XXYdXdcWhchi co
ZYXUZcYcmchi duoc
eYYaYagZYchi em
aZmWZaYZXchi gi
bfbWdZXZZchi ha
bfYYXZZadchi hai
VgZYeZabYchi hang
iXZZZaabYchi hanh
YgcZYZabYchi hoa
YYahXgXaXchi hom
ZZZWaagbachi khac
cfUfTYXZhchi lan
YZiXYaabZchi lon
YYYYgaYafchi ma
hWYcZaabYchi may
aZYZZakYYchi minh
YagYYcZaZchi muc
aaiXaaXbYchi nhung
eSZkeYXZWchi phi
ZXZfYeZaZchi t
YYZkYZZbYchi thang
hUXWefZbWchi thu
eWiWdZYaWchi tiet
iQkjTWbXWchi tieu
VhZXXZaafchi tinh
UjaZZabbYchi tra
ZYXdWYhfWchi tu
aZZfaaaaYchi tuan
ZaZWZchaYchi tui
eeXXaYgXYchia
fcZXWZYbdchia #
hYaaZZabXchia @giving money
XgeYZaZbXchia @receiving money
hYZaYZabXchia cho
aZZcdXfYWchia doi
jVabXaaaZchia khoa
ZhaZXaabZchia lai
XhZZZaabYchia moi
kZaaWZZbWchia ra
jWYYXYhZXchia tien
hbXYcbYYXchic*
kVaZaZaaWchicken
gXaaZaaaXchicken $
ddXfWXWYechie*
afacYZaaVchiec
WYXjYaabbchiem
YYYhaaabYchiem @asking
YYYiZaabXchiem may
hcaZXZZaWchien
gXaZYaaaYchien $
ebZaXXXYgchieu
WXZaaZbbhchieu #
iZaZZaZbUchieu $
cgcZXZZZWchild
WhaaZaaaYchild benefit
jXbYWZaabchildcare
gXZZZaaaYchildcare $
fYaZYabaYchildcare cost
YXdbfZaaWchildminder
YfaZZaabYchildren
jWZaZaaaXchim $
ZgYZWYabdchin
bZVfhUeVachin*
aZWfiVdVachinh
dWZZiZZZXchinh lai
YZZZgaabZchinh ngay
WXbaiaabXchinh tien
djXYVgaZUchip*
gXaaYZabZchipotle
akZZYYbaVchipped
ZkZZYYbbVchipped in
jTZZXeaaYchips
gWaaZZaaZchips $
iYZZYdZZYchir*
hYZZYdZZYchiropodist
cZWXbhWWfchiu
aWZZXdYYkchiu .
fYaaZaaaYchiên
XYZgZaabachiếm
gYZZWZZaechiều
gZXZYYdabcho #
bpXXZXbZTcho $
cbVWbdaaccho .
YYbXfagZWcho @asking
XcZaZZZZgcho @family
iTZcWZZbecho an
dcedWXdYUcho anh
ZYZZYYdZicho app
ZeacgYWZYcho ba
jXZdXcYaUcho ban
ffcXUYaaYcho be
fYaaYaaaXcho bim
jYZZYYaaYcho bo
fbZYbZaaWcho ca
fZYZdcZYWcho cai
fdZZXZabVcho chau
baeUabXZecho chi
jVZZaaabWcho chong
gaaXUccYccho chu
dddWeVXeUcho co
WYmaYYZbYcho coi
iZdfRYbZWcho con
jWaaZYaaYcho cu
hXaaYaaaYcho cun
iVZaaaabYcho dai
XdYZeYXYgcho de
ebcbcbYXTcho di
fYZcZaabWcho dien
aWXXhhYZYcho do
YZYZWZhhYcho dung
iWaaYaabWcho giay
gWYcYZabZcho grab
WiaaYaabYcho hang
hXZaZabbXcho hoa
XXaahaaaYcho hong
iVZaXaZZccho hung
gYaaZaabWcho karaoke
hgZcUXZaWcho khach
XYYYlVdZZcho khoan
aWZZffaZYcho lai
ZWZbWYaakcho lan
kWZbXZbbWcho linh
XhaZZZabYcho lo
WgaZYdabXcho luon
gZedTcYZXcho ma
gZZXYXeZbcho may
mUccUaXYbcho me
gUYfXXZadcho meo
PoeZVdYaXcho minh
VgaaZaaaZcho moi
gWcaZaaaXcho mua
TmYYVdfaWcho muon
YdYfZaZaXcho my
gXbaYZbaYcho na
iWZZZaabXcho nam
ZYZWZZoZXcho nao
iVZZZaabYcho ngoai
hXXYZbbbZcho ngoi
VhZbXZaZccho nha
iYZaZZZaXcho nho
hWaaZadaVcho no
fZZYYZYZgcho noi
jWZZYZabYcho phien
fZZYXZYbdcho phong
ZcZYfZaaXcho qua
XXZadfbYYcho roi
kWZaYabbYcho sep
WgcfYZYaWcho t
kZbXaYZbVcho thang
RkZYdXaZccho them
eXZaXfaaXcho thieu
hWaaYaaaYcho tho
kTaaYZbbYcho thu
RpcdWXaaWcho thue
hXaaYaabWcho thuoc
TrdYXYbbTcho tien
dTYccXaYhcho toi
YgaaZZabYcho truong
eYfbXZZaXcho tuan
bUgYbYXYicho tui
XYXZnZZaZcho vao
WgbecXWXacho vay
jWZaYZabXcho ve
hTcXgYYZccho vo
XXnbXYaZXcho xem
VYeeXYYZgcho xin
gXcYYYYaechoc*
kdYaVYZZXchoi $
gcYZYZaaYchoi*
gbZZYZabYchoir
gXZaZaaaZchoir subs
bdXbSabafchon*
beXbTZcYfchong
kSaXYZZZgchong $
TlaaaZabWchong cho
gYaaaZabYchong di
fWaaacZaYchong dia
ViaaZaaaXchong dua
WgaZaaaaYchong gui
UgZZZeZZcchong tra
XbZZYZZZjchop*
YbZZYZZZichopper
XnWXVaYcbchot
WiabXZbaXchot $
WkaYZaaaWchot loi
WfYZYYaZgchot so
YhaZbZaaXchristening
dbfeUWWXcchristmas
UcdaYYZZhchristmas .
XfZaZaaaZchristmas bonus
YcYWjbaXZchu
gWYZhaYZXchu #
biZZZYZaYchu $
RTdXkagYcchu .
agYYWddaWchu @health and units
WXZaidZZYchu @travel
VlZYcaYaXchu cho
UhaZXcZacchu hang
YYaZidZZXchu hong
WWZZidaZYchu k
YaYbhXZZachu khoan
WYablXaZXchu khong
WYaakZaaXchu ko
XXZbjZZZachu lai
ZkYYUhbZVchu nha
idbYWZaYWchu nhat
WfYZccZaYchu tra
hVaZXZabechu tro
ceXaTZYZichu tu
UOifVdYdfchua
fXaaYZabZchua #
idZZXYaaXchua $
TXmpWUVVcchua .
SWdWZeaZkchua dong
daeXYYWiWchua ghi
XZdYajYYXchua lay
YaYZZZaagchua ngu
ZVYYZfZZjchua nhan
YakWaYaaYchua nhi
ZZmXaYZaXchua ta
USbUWhZdochua tra
YaiYaZYaYchua vay
XceYYYZZgchua*
XbeYYYZZgchuan
cgVaZWcYdchuc
iVaaZaabYchuc $
YYaZZZZbhchuc bot
YYaZZaaagchuc mung
iWabYZbbXchuc trung
aeXYXgcZXchuc*
eXXYYgdZXchuck
WXYYXdZZmchui
dbWZbZgWYchun*
dbWZbZgWYchung
hVZYXahaWchung #
bdZYcXgZVchung $
iWZZXcYbbchung @giving money
nVZYWaXbbchung chi
WlZaXZZbYchung khoan
gdWXZfVdWchuo*
kZYZXgYZVchuoc
dfaaYZZaXchuoi
cfaaYZZaXchuoi $
ahaZXZYZcchuong
XhbZYabbWchuong #
eVYZdeYeVchuot
gXaaYabaZchuot logitech
bfXXTdgZZchup
YbaZXgZbYchup ky
agZYeYVXbchuy*
bgZYeZWXbchuyen
bhXbQaaadchuyen $
XhbaZaaZXchuyen @wishing and planning
VnaZWbaaXchuyen can
oYZZUaccSchuyen cho
YZcafZaaXchuyen da
eiUYgVabUchuyen khoan
WgaaXaaaZchuyen lai
YgaaYaabXchuyen luong
YhZeXaYbXchuyen nay
XbYYkZZbXchuyen qua
WcYZgYZZechuyen sang
XhbaYbaZXchuyên
WedeTcXYbchuyến
eeYVfXYaachuyển
aaYZZaaZgchuyện
hXZaZcZZYchuộc
fZYZYXYYichào
dXZZXZZZhchán
gWZZcZZaZchâu
hWZaYZZZcchùa
YYYZZaZakchúc
fbYacXZYachăn
SQifWcYdfchưa
beZbUXYfbchạy
bZZaZZYZgchậm
jZZaYZaaXchậu
bXZZYYaaichắc
VfZZYZZagchế
bVWTeZjWgchỉ
bYYYgXcYbchỉnh
gWaaZaaaXchống
ZiYZXXZbbchốt
gXXZWYedbchỗ
XWaagdbZYchớ
hXbaaXaYachợ
UUXZobcZZchứ
YgaZYaabYchức
hcYXaZaaXchứng
YYZZYcaZhchửi
gYYZaaYYbciga*
fZYabaYZbcigarettes
gYXabYZZbcine*
gXXbbYaZccinema
iXZaYZabYcinema $
gcZaYZZaYcirc*
gcYaXZYZZcircle
ckaaXaZZUck
XnZaXZbbUck $
nSYaXabbYck cho
VdeXecZZXck dua
cjYZWZaZXck lai
ZhZYYZbbYck tien
bgXYWbcXbclai*
cfXYWacYdclaim
idZZXZbaWclass $
deXcYiUVYclea*
bdXXVgZZfclean
XgaaYZbbYclean #
bgZZXYabXcleaned
dUcZcdYZacleaner
iVcaYYbbYcleaner $
kVZaYZbbYcleaners
iVZaZZabZcleaners wages
bgddWWZZVcleaning
XfZcZZaaZcleaning .
cfVgVjXWVclear
ZZYZahZaZclear the
VlaZYZabYcleared
YgaZZaaaYcleared $
gXaaZaaaYclient $
VlZbYZbaWclient paid
YXabZZbagclient still
gXaaYZaaZclim*
gXaaYZaaZclimbing
fYZaYZaaaclin*
adXfVXYaeclip
hXZaYcZZYclip*
hYZaYcZZYclippers
fcaaXYaZYcloa*
gbaaYYaZYcloakroom
hXaaYaaaYclock $
ahVaUVWhfclos*
ccWbWXXhdclose
afaZYaaZYclose $
YjZYYYZZcclosed
XZZZbabbfclothes this
fXZeZZaaXclou*
gecaWZXYXclub
haZZXaabWclub $
XgYcZZaaZclub*
cbYYdYYYfcm
ecaacZZaUcm $
eYZgcYZZWcn
YRVWmdZXkco #
abUVlWXVlco $
VVWYmfXWhco .
VZigUZcWcco @asking
aaYZaZZafco @bills phone and internet
UbeXXeeWdco @buying
aabaYfYYZco @deleting
VfXdfYccUco @family
dbhWVceYUco @giving money
cfWXbcWYcco @health and units
ebfaXYZaWco @insurance taxes and fees
TnYbVYZiUco @people and firms that pay
ZffWXYdZYco @receiving money
ccWdWXgZYco @times and dates
YhXXWddYbco @wages and income
bcdWXYkYVco @wishing and planning
YZcWYZXbjco ai
YYYfZceZXco an
dZcWVWcdeco ban
ZfZZXZaacco bay
aaYZZaiZXco cach
aaYZZZkXXco can
ddXYWhbYWco cho
bghYVWcYVco chu
YXXZWYealco dat
aYYZZZlbWco doc
XXdZeddYVco dung
YXmWUZaeaco ghi
YZgWXfWfXco gi
YfXZVfZZeco giao
ddWcVYXahco hanh
fXZZXZkZVco hieu
gYaaZabbWco hon
XdZbXYZiYco khach
bZpUWeUaWco khoan
WgZadZaaWco lien
aZYjZaZaXco lo
YgXXWdeYbco luong
ZaZZZagdWco luu
ZYYZZZiabco mat
ZYXdZZgbaco may
YacXZgXZdco mua
aZXjaaYbWco nao
WaZbXYWalco nen
TmXYbcXZaco nguoi
ZYhXYYhaXco nhap
ZaYgaaabXco nhieu
aZeXZZfaXco nhung
WhZaXfaaWco ong
iacdWaXaVco phieu
cgYZWdZaXco quan
aZXZZaaZhco sao
YaZaZZdiWco song
bYXYYYjacco the
aXaagZabYco them
ZgYeXYaaYco thue
YYdZZZYafco tien
facYXYiYVco tu
SpYacbYaUco tuc
hWZaZaZbYco voi
ZXbYaahaYco xem
baZYaZiaUco xuat
egYZXbZaXcoac*
haZZXbZZXcoach
YgZaZaabZcoached
gWZfaZZZXcoal
icXYaaZaXcoat
hWZZdZaaXcoat $
fhdWXbZbScoc
dhXaVdZYYcoc $
UhaaZZbbZcoc banh
kSabZYaaacoc cho
iVaaZcaaXcoc nha
hXZbYZabZcoc sua
gWabYZaaZcoc tra
UkYaZabbYcoc truoc
UgZacXaeXcoc vuon
ZhZZeYZZXcock*
XfZZeZZaZcockapoo
gXaaYaaaYcoco*
aeXYXXaahcod
VcYYaZXYncode
YXZZYZZZlcode #
iaYZcbaaScoffee $
cXXaUfYYicoffee .
fXaaZabbYcoffee and
gXaaZaabYcoffee for
XZaaYZaaicoffee is
fYZaZabbXcoffee on
YZaagaZaXcoffee to
eTggdbXYScoffees
hVYZeZaaXcoffees $
cYagXdZZWcoffees .
YVpZYZWZZcoi
YYnbYWVZccoi .
bbiXaZZaXcoi bua
YaiXZaYaZcoi chi
ZaiaZYYbXcoi gium
YYhXaZbbZcoi het
aahXaaYaXcoi hom
XXjYXYdeWcoi lai
ZaiZZYYaYcoi may
aYhbZZYbYcoi thu
YYlXYZabYcoi tien
bhYZWfZYWcoin
gXaaYaaaZcoke $
gWZZdYaZbcold
hXaZZZabZcole*
hXaZZZabYcoles
hXaZZZabZcoles $
idXcVbYYZcoll*
ciZZYZZaWcollected
haZZYZabXcollection
cfXXWXdYgcolo*
beYZXYYZgcolour
iZWWddXXbcom
gVaZYeaZXcom chay
iWZaZabbYcom cho
YaXWaZZZncom chua
dUeXddaaWcom ga
cWaagZabXcom hen
aXZfXgaZXcom hop
dYYZfZaaYcom khach
hYaaYZaaZcom nieu
gYaaYZaaXcom suon
gTYYcYaZecom tam
haYYXabbYcom thang
nVaZXZbbVcom thuong
dgaaYXabWcom trua
iYaZXaabYcom tu
lWZcXZZaXcomb*
YYZZZeYagcome .
dVXYWYbalcome*
fXZaaabbZcomedy
YWXYXZcaocomes
YXZZZZaajcomes at
bVXXbcYdfcomi*
WWYYcdYdgcoming
ceXdWXjUZcomm*
YZYYZZlZYcommands
hXaZZaaaZcommissary
hXaZZaaaZcommissary @rent and housing
hXaZZaaaZcommissary kitchen
bjXgaYWYVcommission
SpZXdZYZXcommission $
edYhUYZaVcomp*
agbXWbYdZcompany
XiZaYYbbZcompany paid
ZZWlZZYaYcompare
ZaXgZaZbZcompare this
YaXjZaXbYcompared
YaYjZaXbYcompared to
WhaaZZabYcompensation
WfaaZZbbZcompensation for
fXZYZafZXcomputer
VYXVeYfYkcon #
cYXVmVZZdcon $
UVebcabZecon .
ZZXhYadZZcon @asking
fZbaYabZYcon @drinks
fYbaYabaYcon @groceries
gYbaYabZXcon @meals and snacks
eVYfXYfYZcon bao
ZZYhaaZaXcon bn
gaaZZcaZVcon bo
gVYZbZdaYcon ca
bXagZaabXcon chau
WdZdXYZZgcon cho
XUgXTZYaocon co
YjZYYeYaWcon dau
hYdZYZbaWcon di
ZZeZWZYagcon doc
ahZZYaZaYcon dream
YeYjYZZaVcon du
ZYZaXZZefcon dung
agZZWZabbcon ga
cgbaVYZZacon gai
fWaaYZbbbcon hoc
YabaXZagbcon khoc
aeegZYWYTcon lai
bfYaXYbaZcon lan
aaZfZZZaYcon loi
XZafZZYadcon may
WdWdUcYYjcon meo
dYaYZZZZgcon minh
cYhZZZZaXcon mua
ZZXnYaXaXcon nhieu
cbZfZZZaWcon nho
QReaeZZZocon no
cZadgYZZVcon nuoc
YYZcXaaagcon phai
XWYehZeZWcon so
cXaZZaZZfcon sot
UVfdWZZakcon thieu
iWYiYZYYXcon tien
bfYZVZYZgcon trai
cWYcfaaZXcon tu
haaaXaaaXcon xe
aaaaYfaZYcon xoa
gZWXZcYZeconc*
fZXYYcZZdconcert
iWaaZYbbXconcert ticket
fcZaZZaaXcone*
iWXYWaiXbconf*
kXabYZaaXconference
bcXgdWWYbcong
jjZVXYabScong $
bUYddYYZhcong .
ZaZhXZabYcong @giving money
fcZYbZaaWcong @repairs and services
XhbYYabbYcong @times and dates
VdZZhYZYccong @wishing and planning
UoaYWabaWcong @work done for others
ZaZgYZabYcong cho
gbYZdZZaVcong chung
hcaYXaabXcong doan
kXaZXZaZYcong duc
jUaaYabbYcong hai
cUXmXbZbXcong lai
SrZYWcacUcong lam
XhabYYbaYcong may
YZYhaaaaYcong nhieu
bZfXcYYZacong no
iVaZcZaaXcong ship
hVaaYabbYcong so
XYaajZZZZcong them
XiaYXaaaYcong thiet
ZXXjYaaaYcong tien
VaeVZcYZhcong ty
YYYYYZdZhconn*
YYYZYZeZhconnect
fcYYWYZZecons*
ZgZZZaaaYconservatory
iaVYZaXYecont*
jYZZXZaaXcontribution
lVaaYZaaXcontribution $
hXaaZZaaYcontroller
dbYYVYcYgconv*
iVaZYaaaaconvention
XYZZXadZiconvert
faYYXaYZfcook*
faZZZbaaXcookies
hXaaYaaaYcool*
kWdZYZZaWcopa*
kWeZYZZaWcopay
iXZaYaaaYcopay $
jZYaYZaaXcopi*
feZaXYaZYcopp*
haZZYZaaYcopy
gXaaZZabZcorner @buying
fXaaZaabZcorner @shops and brands
fXaaZZabZcorner shop
XhYZdYZdWcorp*
UaZZnXeYWcorr*
XYZZlXfYXcorrect
YZaafZaaZcorrect it
YZZagZZZZcorrect the
WbaajZZZXcorrection
hXeaYYZZXcos
gNWkgWWZecost
dPYXkXaZjcost $
qSYjWZXbScost me
aZXiYZabXcost of
ZZWhaaZbYcost us
ZWciVVaXgcost*
hYZaYabbWcosta
iWeYYaaaXcostco
gYZZZaaaZcostco $
SVcjYWcYicosts
VYZYaYZbmcosts $
bgZZYaaaXcoug*
fXaaZaaaYcough
gXaZZaaaYcough syrup
XhZaZabaYcoughed
XhZaYabaYcoughed @repairs and services
XhZaYZbaYcoughed up
bgaaYYabXcouldnt
YdYTfddaYcoun*
cgfYVYYZacouncil
hZcYXZaaYcouncil @insurance taxes and fees
hYdZXZZaYcouncil tax
YYZZfgZZYcount the
VdYZieZZVcounted
cgXYbXZYbcoup*
agZZWZaabcouple
bgZabZaZWcoupon
WhaaYaaaZcoupon $
gXaaZaaaYcoupons
jdXYaXYZZcour*
gXabYaaaYcourier
kbYYbYYZYcourse
YfaaZaaaXcourse #
jYZZWZZabcourse $
iXaaZaZaXcourse .
hWZaaZbbXcousin $
bhWdThWXacove*
ebYeWfYYWcover
YkWbVeYZZcovered
YibaaYbbUcovered $
ZYaaZfaaZcovered it
WgaaaZaaXcovered my
gXaaYabbXcow
jXZZYZaaYcowo*
faZZYZaaYcoworking
gaZaZaaaWcp
gWYYYdZdYcpa
gXZZYeaZYcpd
bdgXZYZZXcraf*
adgYaYZZXcraft
ddYZXXYZfcras*
gbZZZZaaXcrat*
UVaZXabbocraz*
UVaZXabbocrazy
UVaZXabbocrazy .
baWagZaYacrea*
gUYabacZZcream
hWaaXZaabcream $
fXaaZaaaYcreams $
ZWaaiaaaWcreatine
hfYYWYZZZcred*
hdYYXYZZacredit
cfZaYaZaXcredit $
kTaZZZaaZcredit card
WjZZYZabYcredited
hWaaZaaaYcredits
hZZaYaaaXcrew
gYaaZZaaZcric*
gYaaZaaaZcricket
fcaaXZaaXcrisps
fXaaYaaaZcrisps $
gXaaYZaaYcroissant
gYaaYZaaZcroissant $
ccWcbfXXYcros*
gWYdXhZYXcross
hXZdZZYZZcross $
cbgZYZZZYcrui*
cbgZYZZZYcruise
hVYZYYZZhcrus*
hVYZYYZZgcrush
gZaZZaaZYcrypto $
aZYXZZiZbcsv
fYZfYaaaWctru*
fXZeYZaaXctruong
gXZZdZZaYctv
WjVXffZaScty
chYaWZbbXcty tra
dhUbYacXZcu
gZaZXYZaccu #
hiZZVaXZXcu $
ZaVfWXdZhcu .
YXZZgYhZYcu @asking
gXaaacaZXcu @deleting
ZgZZbeZZUcu @giving money
ZgabZaaaXcu ban
VkaaYaabWcu cho
kVaaXaaaWcu hanh
gYaaYaZbZcu la
XgZZZZdZYcu voi
cfXYWYYahcua #
hYeXWYZZdcua $
eacbccXZScua @family
cXYYhYeZXcua @times and dates
bcfXbcYZWcua ba
XgaaYaaaYcua ban
jWaaWdaaXcua chu
WbeYcgXZXcua co
hWaZZaabYcua hang
ZbWajWaZZcua hom
ebbZWXfYYcua khach
TkYYWhYZccua minh
hXaaYaabYcua ong
VidYWdabXcua phong
eUYZhXfaWcua thang
UkbZUYeZccua toi
gaYXYZfaWcua tuan
XWahZaZaecua tui
XgaZYeZZYcua vo
iXaaXaaaYcub
eaYXXXZZjcuc
gXaaZaaaXcuc $
kZZbXZZZXcui
hXaaYaaaYcun
iXaaYaaaYcun $
eeVbYbaUccung
hcZaXZaaVcung $
ZZZZagZZZcung .
hXYZaabaXcung chua
gYaaZabbWcung co
hYaaZZaaYcung dinh
hXaZZZaaYcung duong
YZYYiYZaccung qua
gXaaZaaaYcung ram
VgeVfdYYYcuoc
bXgXZaZabcuoc .
abbbadXUccuoi
faUeacXYYcuoi $
SbeVdfWWhcuoi .
oTaaYZbbVcuoi ban
kUfbYXaaWcuoi con
WgYYYgZYbcuoi cung
dXXZeYZYhcuoi di
XYeaiXYaYcuoi la
WZYfZaZbecuoi nam
WXYXaYbbmcuoi nhau
bWVfWXfZhcuoi thang
YYZaiYbbXcuoi thanh
bfccXXVZccuoi tuan
kYdYWdYaUcuon
iYaaYZaaWcuon $
VfYYeYaabcup
TkYdeaZaWcupc*
ViZaeXaaXcupcake
VgYdcbZZXcupcakes
WfZZcZaaYcupcakes $
XgaZZabbYcups
gYaaYaabXcuro*
gYaaYaabXcuroa
cYWXcXiXccurr*
ZaYZaahaXcurrencies
XZYYdYfXfcurrency
ZaZZdZgYXcurrency .
ZZaaXaZahcurrency to
gZaaYZaaYcurry
fcYYcYYZacurt*
kVaaYaaaXcurtains $
eYaWTZeddcust*
gWaaZaaaZcustomer $
UjZbZaaaYcustomer paid
faabYcZYXcustoms
ZfUcdfVVccut
iWZZWYZafcut $
XhYZZZdbYcuts
gWaaZaaaZcutt*
gWaaZaaaZcutting
fXdVVVhWfcuu
XbeabdaUacuối
fYdZYbZaXcuốn
gWaaZaaaYcuộn
VYkeWYaaacác
ZYYXYZqXXcách
bYViYZdZacáo
afabdXaXXcân
hWaaYaabXcò
ZTYgeWZXicòn
RYeadYeZecó
jYYaccYZUcúng
fXcaXYZYdcăn
cfXXVbeZacũ
dZYYhbYYYcơ
fXaaZaaaYcương
aaZZaZZZgcười
YZagaYaYbcả
aeYYWYYdfcảm
XdaZYZZafcảnh
YhYabYXZdcấp
debZcXZZVcầm
XbYXYWcjecần
iWaaZaaaWcận
aWaahaaaXcập
gbdYYZZZVcặp
hYZbYaabYcọ
gbZZXcZaXcỏ
gXZZZaZabcố
dgYYYbWXbcổ
fWZYXZaahcổng
dVVifYYcXcộng
YYXhZaZbccỡ
hXZbYZaaZcủi
YfZZYZYZfcứng
bZYXYYfYfcứu
haYaYbZYbcửa
jYYYdXZZYd
kVZaYabaXd $
dYgYYZVdbda
lVabXZaaWda #
mWZYZaZYZda $
cTUWVcXlkda .
ZglXXYYZVda @buying
hXchWXYXYda @giving money
dbWfcbaYUda @groceries
XfhVXdZaWda @receiving money
jVabXabbYda banh
cWVcYZaZida bong
hWYaXhaZWda cay
jWeaYZZaWda chi
YZdahZaYXda co
gXaaYaaaZda cua
jWYaZabaWda day
hXXfYYbaWda dong
ddXYeeaYVda ga
UZqUdcaXVda ghi
gXZaZaadWda mai
XeiYZZZaXda mua
XfgWYZaaYda nhan
aZiXaZZaZda nhap
dfZYZZZaXda tay
eZgfYXYXVda tra
VjZaXabbYda ve
gVYaeaaaWda vien
hYaaZZaaXda voi
bcYZXYYahdac
ZfZYdZXYddad
efYcXbZaVdad .
XgaaZbabXdad put
WiaaZZbbWdad sent
XfaaZaaaYdad transferred
YgdadbYYTdads
WhZaZaaaYdads car
eaZTbaZbfdai
bcZaWYZafdai #
lYZaXZaaXdai $
ZWZYXZabmdai .
XYZZhZeaXdai han
hXaYYZaabdai hoc
ViabYZabYdai loan
iVeYZZbYYdai ly
gXYcYYZYedail*
hXYcYYZYedaily
feYbVbWXddam
hdZZYYaZXdam $
fZeeYaYZTdam gio
hWaaZZbaYdam ma
fdaZYXbbWdam tang
cachXXYZWdama*
cbchYXYZVdamage
egUZXYhVZdan
geZYcYZZVdan $
haaaZXaaWdan @family
YgaaYaabXdan @health and units
VjZaXaabYdan @travel
XfaaYcZaZdan cuong
gXaZZZgZXdan di
WhZaZaabYdan tour
YWUfVVZjjdang
bYaaYZbZfdang $
ZaaZZYXdgdang @buying
fXaaaaaaXdang @health and units
YYYgaaZabdang @loans and debts
TYaaZaaajdang @savings and investments
VYaaZZbajdang @wishing and planning
RXaadZaYldang de
jWZYZabZadang kiem
lXbaZaaaTdang ky
YZZYXZgfZdang lai
ZZZYYWWhhdang nhap
YXYlXaYYddang no
iYaZZbbaXdang phi
UXbaYZbakdang tinh
dWhabaaSbdanh
hTaaVaZXjdanh $
ZfZaYZabXdanh @clothes and shoes
XXYgXaabedanh cho
VXfdhXgXUdanh muc
dUbYcdYZbdanh rang
XWnVWgdYWdanh sach
edgYaZUXbdao
XgaaZabaXdao #
fXaaZaaaYdao cao
WhaZYbabYdao han
ZYWeZaXaidao nay
ceYYUeYYfdap
bfZaYYaaadap $
bXYYXYfYidark
YZZZZZYYjdark mode
ddZVTYdWkdat
WkZaWZaaZdat #
nXYYXcYZYdat $
hXYZWaaaedat .
WhabZZbbWdat banh
defZYcZaSdat coc
iWZaZZbbXdat com
WYZYYahagdat han
VZZaXZXandat khong
VXaZXaZbldat muc
VZbbXYbYldat qua
hWaaYaabXdat sach
VXabXXbZndat that
fXYZYZZYhdata
dZcegVeVRdate
VfcdeYdWUdate .
YZZZfaabYdate of
aaZYaafZZdate on
YaYZhaabXdate to
ZYeYYZfaYdates
feZZWfXZVdau #
deZgbVWYXdau $
WYYWWZkiZdau .
aXhXcWfYZdau @asking
iWaaYaaZYdau @health and units
ZbZZZYhZZdau @receiving money
fXYbYaZaddau an
YaYaYfZdXdau bo
cXWZbceeVdau co
ZbZYZYhZYdau duoc
gXaaZaaaXdau duong
gWZZffYXVdau ghe
afZZZeZaVdau gio
eSdYYbYZhdau goi
XXXlZYXYgdau het
ZdZZgYZaXdau lay
abZZYZZZgdau long
aWYaZaZaidau lung
hWeZYZZaYdau may
gVZYYZZafdau mua
XcgiYZWZVdau nam
fYaaXaaaZdau nanh
XXYZleZZXdau phai
YYZaaeYZfdau ra
cbfdYYYZVdau thang
ZgYYZfZaYdau tien
aaXcYagaYdau tru
bVYegXgXVdau tu
aagWbaZbYdau tuan
afZZYZbbYdau xe
WgaaaaaaXdaughter gave
iXZaYaaaZdaughters
YgabYZbaYdave @giving money
jfbWWYYYZday $
ZXgWXYdVjday .
WhZZYaZabday at
haZZYaabWday binh
gYaaYaabXday curoa
hWaaZZaaYday dien
aXZbaZhaXday duoc
YiZeWZZaXday kem
iWZaZcaaWday khang
YYgYeZZbXday nhat
hWZZYeaaYday pass
XjaZYaaaXday rate
gWaaZaaaXday sac
YZZZgZabYday so
VgYjWZZbWday them
aaZfZaabXday tro
YZYZhabaYday was
hWZZZaaabdayc*
hWZZZaaabdaycare
gXaaYaaaYdaycare $
hZYYfZaaUdays $
fcZdSXYXhdays .
bYgXZdaaXdays in
XYaagabbYdays so
ZXXXZabckdays till
WXXaZbbbjdays until
OoWeWUjWcdc
WfYcZYXafdc #
UvYXWZabVdc $
WdXgXYfZZdc @asking
ZYYfaaabXdc bao
ZYaXZZhabdc hong
YXXZYYkYfdc k
YYZYbagZbdc ko
aYZgabYbYdc nhieu
WhaaZaabXdc tra
hXZYabZbXdca
YZRWdZdjcde
eaYZhYZXWde $
aWfZfZZZXde .
eYXVXYifYde @asking
bWZaXZYZjde @buying
XfaZZiXYXde @games music and films
ZfZbYZdZWde @giving money
eXYXcaWkVde @times and dates
aZZZZaZZgde @travel
ZaYZZZcgYde @wishing and planning
ZgaZZaYaYde cho
gSZcYZZXide danh
aaaZYZhZYde doi
ViZacfYXWde lai
aaYZaafZZde lam
YZaaYZZjYde lat
YaZaYZYlXde mai
aYYZYZXgfde minh
bWZaXZZZjde mua
bZagaaYaWde ra
fZaYXYYlVde sau
WbaZYZZYjde thuong
ZYZcYXdiXde toi
XfaZZiYYXde trong
aZZZZaZYhde tui
YZbZjaZYZde vao
ZaZdZZfaVde xai
YZZWZaiZcde xem
WeYYXdZZfdead
YYYZYZZZmdead*
YYYYZZaZndeadline
YYZYYbZbideadline #
iZZZXdaZXdeal
hXaaYZaaZdeal $
TiXeWaYZgdeal*
WgaaXZZaedealer
XYbXcXXefdear
aYfYYZZacdec
YYfZZaaaddec .
ZaehZWWXcdece*
UaehbWXYddecember
WWgeaXYZddecember .
gaZZYZaaZdeck*
acZZYZZZfdeep
ZZZZYZfZedefault
ZZYZYZfZddefault .
bbZZVZZZjdegr*
bcZYVZZZjdegrees
bXaZZZZafdegrees and
XXZaZaabgdegrees in
YYaaXZaZjdegrees outside
YZXaXqZWYdel
ZZZaZhaYadel cai
ZZZaZgaZZdel the
VfYZXeZZfdela*
VgZZXeZZbdelay
SUVZUuhZadele*
SVWZUugYadelete
XYZbZiaZZdelete $
YZXYXhjYXdelete .
YaabZgZZYdelete a
aaYZagZZZdelete all
ZaaZZfZZZdelete both
ZaYaafZZZdelete everything
YZZbXkZdUdelete it
ZZYZbXYYkdelete my
aZabYjZXYdelete that
VXYbXocZXdelete the
ZbZZagZYZdelete this
aYZZXZabgdelivered
XgcbYaZaXdeliveries
XhZaYabaYdeliveries $
XhYZYZbbYdelivering
ViZZZZbbYdelivering food
gZYZaaZZadelivery
jWaaYabaXdelivery $
ZaXZWjaaadelt*
ZaYZWjaaadelte
ZZYZWjaaadelte the
SiYZdZZZddem #
igZaUZaaUdem $
fbYZVYZZgdem .
XgZaXaabadem @receiving money
XhZZYaabWdem duoc
WWbbiZaaYdem nen
afYZWZaaddem qua
iWZYYZabbdemo
gcdebaVXTden
daidXYWaVden #
ifYYXeYZTden $
XWdgWYabfden @times and dates
WiaZaaabYden bu
hWaaYabbZden cho
jVaZYZaaYden do
YYbhaZabXden gio
iWaaYZbaZden khach
XWfbWYabgden ngay
fXZZYYaafden pin
XZYZZaabhdentist appt
ZXYaZabbfdentist on
iXZaXZZabdeo
fYaaZaaaZdeod*
caUUXhUhddep
fXaaYdaaXdep #
YZYaYkaXadep @deleting
YZYaYkaXadep khoan
hWbbXcaZXdep to
dhcVcYYYXdepo*
dhWXcZZYYdeposit
eiZaWYaaUdeposit $
YhabXaaaXdeposit back
WgaaYabbZdeposit from
hVaaZabbYdeposit on
iUaaYabbZdeposit to
WfaaZaaaYdeposited
XfaaZaaaZdeposited $
XegXZZaaYdeposits
gWaaYaaaZdepot
WhZaZaaaZdesign
XfZaZaaaZdesign project
XhZZeYaZYdetention
fXYYccYZbdetergent
aXYZZgWfadi
ibZZcXbaTdi #
iVaaeXaaWdi $
KSVaejakfdi .
hWafYXdYXdi @asking
ZVZeWeaXhdi @buying
YYaaYfadYdi @correcting
VbeYchXWZdi @family
aVbbXccdZdi @feelings and greetings
kVaaZYbaYdi @gifts and occasions
ZeaZXhaYXdi @giving money
ccfZVWZXgdi @places
XgZZYaZZcdi @receiving money
WaYZYeZZgdi @refunds and paybacks
XiaaYabbXdi @repairs and services
gXaaZZbaYdi @school and books
iWdaXcaYXdi @transport
ZdYgYYXZddi @work done for others
ZZZeZgZYXdi a
gYZZXeaZYdi an
eXZYgXYgXdi ban
gWaaXebZXdi bao
gXadZZaaWdi bien
WaZYYZaWmdi bo
VXZeXdYZhdi bot
gWdYZcZaWdi ca
ZaaaZgaYZdi chi
lTdZVYbXddi cho
ZcbZgXeWWdi choi
ZZaaZfbZZdi con
dVZYXeaXidi da
gTdYZXaaedi dam
XcYlYYZZYdi dau
XgaaZZZaYdi duoc
XXeZebXfWdi em
gXaaZdaYYdi grab
XfZcZZaaYdi hat
lUeZXZbaWdi hoc
ddYYXXfdWdi hoi
YdZdYUUegdi lam
XbZaYZaagdi lay
gWZdZYaaYdi le
ZZZaafZZZdi me
ibZaZYbaTdi mua
gXfXaYZaYdi nhau
ZZYbcgaXYdi nhe
hVaaaZaaZdi phuot
dhZWVYaXgdi sau
iYaaZZaaWdi sieu
fYdaYYbaYdi taxi
XYafYZaYgdi thai
fXZYZZYZgdi truc
ZZZaZfaZadi vo
faYYVdYZedia
hWaaZZaaYdia #
ahaaYZabWdia $
gXaaZZaaYdia com
gZbXeYYXYdiap*
gabXeYYYZdiapers
gXZaXaaacdiapers $
XZaagbbZYdiapers was
UglbXeWUYdich
WhkWWaaZVdich #
XcfaZYabYdich $
aaiaZXZYZdich .
XXiZXebaXdich cuoi
ZZahZYaaYdich gan
ZZgZYbaaYdich hom
bhYZXZabYdich thuat
hVXdYbabYdich vu
ZZWXffaYadich vua
jWZabZaaYdict*
WgkjXZSZSdid
WlWXWZaafdid $
WjdYZZZaXdid a
WVnkaYUcSdid i
fXeaZdVZWdid my
hYaaYbaZYdid not
WgckXWWaWdid the
YYefZZYaXdid we
VaWXdiYWgdidn*
WbWXdiXWgdidnt
UYZaXiZZgdidnt buy
ceXbWXXZidiem
fbZZYaabYdiem #
XjaZYaaaXdiem $
XWaZZaZakdiem .
iVbaZabbWdiem cho
WZaYaZZajdiem toan
fWaaZabbZdiem truong
gWaabZaaXdien #
gXWXebZZddien $
lSfWabXZYdien .
ZYZYYZabhdien ca
hYVhXabcUdien nuoc
iWZYYabbYdien t
jUVYYfabadien thang
aZgYaaYaYdien tu
efYaXYZbXdiep
gaccbYYZVdies*
gZccbYYZVdiesel
lVZZXabaYdiesel $
chXZfYZZUdieu
jUaaYaaaZdieu $
YYaZgZabZdieu chinh
cgZaXZaaWdieu hoa
XeXYbYfeWdiff*
ZdXXZagbYdifference
aaXYaafbYdifference between
gXaaZaaaYdine*
hXaaZaaaYdiner
bVZaaVcdgdinh
gZaaYaaaXdinh #
jXaZYaaaXdinh $
caYZaZgZYdinh ky
RXabYabandinh mua
gZbXdaXXadinn*
faaWeaXXadinner
hYYafXaaUdinner $
VgXYfZZYedinner .
iVabYabbWdinner at
hWaaYaaaXdinner for
hXZaXabbYdinner last
gWaaZaabYdinners $
ZgYYXdZZcdirect
XgaaZaaaZdirect @rent and housing
WgaaZaaaZdirect deposit
XhZaYaaaYdisability
daYZkXZYXdisc*
XWaakYabYdiscount
XXaajYabYdiscount .
ZYiXYeZZYdisp*
aZiXZZZaZdisplay
ZYgYaZabadisplay all
ZaZaZXYlYdisr*
ZaZaZXYkYdisregard
ZaZaZZZhZdisregard .
ZaaaZYZhYdisregard that
aiYcXXYXcdist*
WjaaYaaaYdistribution
XjaaYaaaYdistribution $
ZgadYZaaXdistrict
XgaaZZaaYdistrict direct
QigbaYXYbdivi*
aZYYaaZagdivided
aZZXabZagdivided by
TnZaYaaaWdividend
UmaaYaaaWdividend $
TficXZaaXdividends
VkYaZabaXdividends $
ZaaZXZZYhdiện
XhZaZZabYdj
haWWdVXYido $
cbTYWdZcgdo .
aafZWgZYXdo @asking
fZZZaYYabdo an
abYYaZYhYdo anything
YYdjZYYaXdo chi
acbdfYXZWdo cho
iZYZVbYYfdo choi
fWaaXZZbddo co
ThaZYaZafdo cu
ZZYahaaZYdo cua
dYcYgYYaWdo cung
jVZYZaabXdo dai
hWgXVhWaWdo dau
faaZYaabXdo day
aXaZWkZcXdo di
XXgZYZZafdo dien
dVdaXaXZfdo dung
YYViXWoYVdo i
eYWgZaZaYdo in
ZaaaZYYhXdo it
aZYZZdgYXdo ko
WXeXkVeWcdo la
XYZZdZZZgdo len
WWaZaZaZkdo luon
hXabYaabXdo mat
XYXbeYcYfdo my
gWZaZaabYdo nghe
bZYYXYXifdo not
baYbYhZYado ra
XfaaZaaaYdo si
cXeXWXXfedo so
abZXZafaZdo tai
ZaaZZXbhXdo that
gYXdYZfZWdo the
eXYZYZefXdo thi
aaaaXbZfYdo thoi
ZgZZcYZaYdo tien
XWYZXZZZodo toi
ZaYYaahaYdo u
fchbUVXYcdo xang
WZcWXYkYfdo you
UcaagYZacdoan #
gaZaYYbaZdoan $
WgdaZZZaYdoan @religion and donations
WhaYZaaaZdoan cho
mUaZXabaXdoan phi
ZdViccYZVdoan*
YeVicbYZUdoanh
WiabXZabYdoanh so
YdVjYcZaWdoanh thu
WWgZcaeWddoc
VYUYXggahdoc duoc
ZZkYWYdZYdoc lai
YXaaXaaajdock
fXYaYZabbdoctor $
XYRgWZnXedoes
aaWhbZYaYdoes all
bZXbXXiXddoes it
YZXcbZfZadoes my
ZZYYZagbZdoes this
gZXXddYYadog food
VjYcYaaaYdog walking
bXSUgabchdoi
gaYYYXZYgdoi #
YaXYgVYYkdoi $
kVabYZabWdoi .
gaZaXYaaadoi @clothes and shoes
ZZYZhbbZYdoi @deleting
dZYdceYZUdoi @giving money
XYYZhZgZXdoi @savings and investments
ecXbhYYZUdoi @times and dates
lVaaVaaZadoi binh
bZYfcdYZWdoi cho
XZXZhZhZWdoi danh
feaaXZYZYdoi dau
XjYYXaXafdoi duoc
fZaaWYaYfdoi giay
aZYZhYcZYdoi khoan
aXaageaYWdoi lai
XZZZgZYaddoi len
eZXWWaaaidoi minh
XZZZiZabXdoi muc
XXZZlZbbXdoi ngay
YZaZYaZZhdoi ngon
dWZYgYYXgdoi qua
XXZZiYdXbdoi sang
VjYZXYaafdoi soat
iWabYaabXdoi tat
YZYacXZYkdoi ten
XZbajYaZWdoi thanh
YVYXjXgXcdoi tien
hVaaYeaaXdoi tra
ZZYYfZgZWdoi tu
hWaZYZcaZdoi voi
XdZYVfYlVdoi y
WcWfXbWdddoin*
ddVYfVcVfdoll*
geZZXbZZYdollar
aWWZgWdWidollars
YYZbiXYYedollars .
YZZYZbYbhdollars ?
aZZZZZZZhdolp*
aYZZZZZZhdolphins
eXaafZZaXdoma*
eXaafZZaXdomain
aZeWbeaVadon
ZgYaXdaaXdon #
ZdfYTaXXidon $
YeeXXiXZWdon @asking
XfZeZaZaXdon @receiving money
XeYcYZfaWdon duoc
XZYZXgZYhdon hang
aYhYbYZbYdon nao
ciZaXYabVdon nha
gXYabZaaYdon nuoc
jXZbYYaaXdon phong
cdfaXYZZXdon tu
dYYYfXbXedon vi
ahdcbbVVWdona*
VjbcecWWUdonate
gXaaYaabYdonated
gaaXYbYYbdonation
iWZZYZaacdonation $
gbXaYaabXdonation .
gXZaaabbXdonation was
YYgcaZZaYdonations
gbZZYZaaZdone $
ddYYXZYZfdone .
dhWeXYbaVdong #
ZbVWVdaZmdong $
cVUkhZXXadong .
ZfXdYYZZcdong chi
gXZbaZbbWdong dien
gYaaYZbbXdong gao
gXYaYZfaXdong gop
iSdeYYXZadong hui
WhbaYaabXdong huong
ZfaaYaaaYdong lai
ZaWdaZXahdong nao
YgbaYaaaYdong nat
kXZaXaaaXdong phi
gZbYeYYaXdong phuc
gbZYZYbaYdong quy
echYWbaaUdong roi
ZfYZZcbZYdong thang
nRYZWeabZdong thue
fYhTTdZYedong tien
XZZXaabbhdong viet
ieaaVYbaTdong xong
XhZcYcZZXdono*
aWWVRacqedont
YZZZYYYjadont .
gbVYVeVhXdont @asking
dYXZXVYhhdont @deleting
aaaaZZafYdont @feelings and greetings
ZaZbaXahYdont @games music and films
XZZXZdaXkdont @giving money
YZZZYYZmYdont @savings and investments
XcdXXgYfUdont @wishing and planning
YaZZZYYmXdont add
jYaaaaZZXdont ask
ZZZZZZZiYdont bother
ZbbbaWYhYdont delete
abZZZYYkXdont do
dYabYXaTkdont forget
iXaaZZaZYdont judge
YYYYaYbZjdont let
ZdZaYgYaXdont need
ZZZaXYZkYdont put
ZaZaaXahYdont record
XZZZYYZmYdont save
XZaXaZbYkdont spend
hdZdYXYYWdont tell
ZZYZaeXiWdont want
abZbYZZhYdont write
cgXYYXZZfdoor
bgZaYZZaYdoor*
XhZaZaZaYdoors
iVaaYabbXdorm
gegZXWWYXdot
egWYaYZaZdot #
gXaZZaaaZdot lo
aeWXejaXTdoub*
acWXeibXUdouble
ZYZaXkZZYdouble .
ZaaaYfZZadouble @correcting
ZaaaYfZZadouble @deleting
ZaaaYfZZadouble entry
dYfZdVVbadown
lWZaYZabYdown $
eXVdabWdcdown .
jXhXVaZaWdown for
gbZaYaaaWdown from
ZZfZdYYaYdown the
XWXZiYaZhdown to
agZZYZaaYdown*
dfXXdcXYYdrea*
dgYYdbXYWdream
hXaaYaaaYdren*
hXaaYaaaYdrench
fdZYYbZZYdress
fbcZYZaaWdress $
gYaaYabaXdress cost
fWZaaaabZdress for
XefYZZZaYdresses
XgaZYZaacdrew
dXYZXZaagdrill $
gbWbaaYXadrin*
iZXcaYZaZdrinks
jVaZYZabZdrinks $
fXZaZabbZdrinks this
edZVdXcXadriv*
gcZZYZZaZdrive $
hYZaXZabYdriver
fXZaZZabZdriver $
iVabYaaaZdriver salary
WiaaYaaaYdriveway
ZYYZZaZbhdriving me
XfVYUhXgadrop
ZZZZYbZhZdrop it
ZZabYfaaYdrop one
XXZbZlbYYdrop the
dfWZcXdXZdrop*
gaaZYabaWdropped $
gXaaYaabYdropped a
ffYZXYeYXdrops
hYYZXXZafdry
hVaaZaaaZdry cleaning
fXaaaaaaXdryer $
YWoXYZZbYds
YZiXaZZaZds chi
ZVjZYaabads thu
hbXdVbWgTdt
jWaaYZaaXdt $
iWaZYeZZZdt .
WfYhbbcSYdu
ebYXbgZZVdu #
XnaYWZaZXdu $
VaZecYfVadu .
WiZYYZfaWdu an
aaYhaaYaWdu bao
acYgYaYbXdu duoc
ceYdeXYaUdu lich
YYYXZffYbdu lieu
XYZZbfgYXdu mot
djcWaXXbVdua
gXgYUYZZddua #
cnXZcYaZRdua $
dWYYXfZZgdua .
iZaZXbaaWdua @giving money
gXaaZYbaZdua bo
nTYaYabaXdua cho
YhaZZZaaYdua em
ZiYZbZaaXdua lai
fXaZZabaYdua leo
TpfaYZaZRdua minh
hYZaYaabYdua nho
WiZZYbbbZdua t
eWaagZaaWdua them
QidWbZXfcdua tien
gWaaXaaaZdua to
gbZaYZabXdua truoc
jTYZecZYYdua vo
caZajUcWXduc
jWaaXaaaYduc $
ZWeajXWYbduc .
XfaZZeaZXdude
cVWYVYfaldue
WYZaYabbhdue friday
cXYaXZaahdue on
mVcYXcZZWdues
mXZYYaaZXdues $
ZkYZfYYZVdui
ajaaXZaaXdui $
aiZZYZaaWdui @giving money
biaZYZaaWdui cho
WSabiiVdYdum
UVWXjfWfddum .
YZaaYgaaZdum cai
SWUSgYhnbdung
iZYYiXWXadung $
RUbXmWliSdung .
gZdXVWibUdung @asking
YYYZfZXgbdung @buying
dUZbUXYeldung @correcting
VYYWeddVhdung @giving money
YXbYXaaYldung @groceries
aaaaZahYXdung @subscriptions
YXbafaZaZdung a
ZaaaZaiYXdung app
eZZaYYiYWdung cai
YYaZXZgYedung chung
aaZbXaYiYdung co
YYYZdjcYWdung de
ZZZaYZXkYdung dung
YbYbaUXpWdung ghi
YZZZYYYnXdung lai
aaYbYWYlZdung luu
aaaaYZXjYdung nhap
dUacYYZUmdung quen
YZZbhaZZYdung ra
ZaYZaahZXdung sao
abYYaaiYYdung the
YXbYXaaYkdung tieu
ZZabYkZWYdung tinh
egabYZZYWdung tra
YYYXZaaZkdung xai
PjXdVYjXdduoc
YgXWWZYbjduoc #
PtYZYZZbYduoc $
XWgVXefXeduoc .
ZSbkaZYbZduoc bao
VhaZaaabYduoc boi
iWZdZYYaYduoc cai
ViaaZaZbXduoc chia
XgYfZaZbWduoc co
aXYYZZdYhduoc do
aXXYbakaYduoc gi
acXZZZgaXduoc hoa
RpaaZXaYZduoc hoan
aWXWZZlacduoc hong
XYZYfZiZXduoc k
VXXUYYlZlduoc khong
YXYWYYnYeduoc ko
WhaaaZabXduoc li
XSemZZYbZduoc may
VjaaZaaaXduoc mung
aWUlbbWbaduoc nhieu
bXcXaZgaYduoc nhung
aXYYZdYYjduoc roi
XiaaZZabWduoc tang
YfaZXZXYhduoc thoi
UeaXXaZaiduoc thuong
WVWVacbcnduoc tieu
ZcZYZZgbXduoc tip
UhZaYfcaWduoc tra
YfZZYgYbXduoc vi
adgYaeWXWduoi
ZcgZXcYZXduoi $
gaacXaaaWduong #
diaYXYaaWduong $
eaYiYYaaUduong .
XXaaZZbaiduong huyet
gXaaZaaaXduong sinh
XeZaYgZZZdup
aWcgWjYXVdupl*
ZXdgYZaaYduplex
ZaZaYkZYYduplicate
ZaZaYiZYYduplicate .
fXaaZaaaZdust
fXaaZaaaZdust @household things
kaZaXYaaXdut
YgZacYaaXdutc*
ZfaaYZbaYdutch
cgZZdYZZWduty
iXaaXZaaYdyna*
iXaaXZaaZdynamic
XYaahaabXdysl*
XYaahaabXdyslexic
eUZfWZZXgdành
WiaaYaabYdân
cdcYcaYZVdâu
nUaZYcYZXdây
YYdYZZaagdò
XYYaejZWYdòng
WVaafdYcadùm
daZYWZmWXdùng
XiaaZZaaXdúi
ZdZiacUXXdư
gZaaYZbaYdưa
cZYiZaZaWdương
cfYZcYaZWdưỡng
eYYZZYaYgdạ
ReafVbeZbdạy
aaYYZZfZbdấu
gYcZccWXZdầu
fcZYXYhZVdẫn
XYaaaaabgdậy
XZZZXfYhYdẹp
XaZacZYYhdễ
XehbZcXVZdịch
ZYaZZZiaYdụ
YYbcgYcZXdục
dYYZWYXpWdừng
bWWWecWcie .
XfZZYZZYge qua
ZYgZZaabae xem
eicXaVaXYeach
dlaXUYYZZeach .
iWZZWZZbeeach way
gaZaYZaaYear
aaZZWdaXgearlier
aaaaXZaYgearlier .
fZXYfYYcXearly
XXUlYaWagearn
XYaaYaaaiearn $
aaWfaaZaYearn in
aZYfaaZbZearn more
UebhUXWZhearn*
ZlbfVYXaUearned
XpXWYaabWearned $
XZdgZZaaXearnings
USaYZaaaqearns
USaYYaabqearns $
iYaaZZaaYearp*
gXaabZZaYeasy*
fcdbXYYZWeat
ZfYfZZZaXeats
WgaaZaaaZebay sale
fYaaXaaaZech
hXZaYdaaXed
aWYZpWeXXedit
YaZZgZfYXedit .
ZaZaiXZZZedit the
lUdXWYYZdedit*
gYZaYaaaYedition
jVeZXZZaYeditor
hXZZYaaaYeditor #
WYcbnWcXVeduc*
WYcbnWcYWeducation
XXdXlXdYXeducation .
gXaaYaaaYegg $
ccXWZZYYieggs
idZYdZZZReggs $
XYaaZaaageggs .
bYZZWbabfeggs are
ZXaaXZaaieggs for
ZZZacYZgYeh
gYbZaZWXeelec*
YZfYYZYZgelectric bill
hYaaYaaaXelectrician
hYaaYaaaYelectrician $
hWWbbbYYdelectricity
fXZZeYZaZelectricity $
gYaaYZaaYelectricity token
gdZZXZaZXelev*
hdZZXZaZWeleven
iVaaZaaaXeleven $
hWaaaaaaYelix*
hWaaaaaaYelixir
baWfeYYYbelm
ZXgXZddYYelse
fWaaYZabcem #
jdZZXYZaWem $
RVebbbgcZem .
YYaZZZZcgem a
ZaZfYYYZfem be
cdXYXbXZgem gai
gWXdZZfZWem lam
WfaZXZaZeem moi
iXeYYZabWem mua
hWaaZaaaXem muon
UWYXeZdchem oi
aiYYXYYadem trai
XXYYYZaYpemai*
YYYYYZaYlemail
YYZaYaYajemails
YYZZYaYZjemails to
YgYZXhZZXemba*
XgYaZdaaYembassy
jXZaYaaaYemer*
jXaaYaaaYemergency
gYaaYaaaZemergency fund
gWZaZcaaZemma
VjaaYZaaXempt*
WiaaZZabYemptied
WhaaZZabYemptied the
ZYUcggUfYend
ZZXbeeXfVend .
ZZaaZgaZZend @deleting
dVcYfdZZWende*
dVcYedZZWended
dVZZgdaZXended @repairs and services
dVZZgdaZWended up
XXZZZaabiends
afZZXdaaXenergy
fXaaYabbYenergy drinks
gUYZYYZYjengl*
kVYYXYZYhenglish
YaZaXZdYfenglish .
hXaaZabbXenglish @school and books
XYYfYYYicenou*
XYYfYYYibenough
YYZYYZZidenough .
XadVWdffVente*
YccXXXfgVenter
YZeYZfZaYentered
kTkZWgdSRentr*
WYmWWcgXWentries
YZkZZdXYYentries .
YaiYZZaaZentries for
YZiZYaZaZentries from
nWVdZhbTUentry
nXZaVYaaZentry $
baXZehbWXentry .
gYaaXaaZaentry fee
gaZZaZaZZentry was
fcZZXZaaZenvelope
afaaZZaaXenvelope $
hVaaZaabYenvelope for
XgaZZaabZenvelopes
XhaaYYabYep
WdXZXoZWYeras*
XYYaYoZXYerase
YYZaZhaZZerase the
hWaaYZabYespr*
hWaaYZaaYespresso
ZaZaXZZZiessa*
ZbZaXZZZhessay
iWaaXabbYetf $
ZkXZWYbZcetsy
VlZaZaaaXetsy .
VgaaZaaaZetsy deposit
UdZaeWdXeeuro
XXXgfZYZceuro .
bVcXiWeXaeuro*
VXcXjXfYbeuros
XXXYjXgYceuros .
hVVaYbdXdeven
gYZZcZZaYeven .
cecXWXXbfeven*
fbXXXYXbhevening
XdZYZZYbfevening .
gbZZYZaaWevening class
ZfeYYZaaWevenings
aZgXXaXYfever
bWnXSfcVaever*
fZgVVVgXbevery
YZgYaaZbZevery gig
XfVXYYgbcevery month
facaZZbZWevery time
aUocVhWXVeverything
YYjXZdYbYeverything @asking
eYfYZYaaZeverything for
XXgfXeYZWeverything from
YZhXZdYbYeverything i
YYhZaZaaYeverything over
YZhaaYZZZeverything with
WgaaaZaaZex paid
cdXYWYZZkexam
jXaaZZaaWexam $
gWaaZaaaYexam fee
YeZWWWmYcexam*
ZZZYZZlZYexample
WfdYYZYZeexams
fVYVWfdXgexce*
aXWWXgeYhexcel
YZZZaZVZlexcel .
gXXXYZXahexch*
fXYXYaXahexchange
aaYXaaXaiexchange rate
bZYZYZYjYexit
aSifYZdTcexpe*
jUaadcdWTexpense
fXZZfZZaXexpense $
gXWbbddXWexpense .
jYYZYZaaaexpense list
gXaZYdZbYexpense of
TamhUWfWYexpenses
WXkdXXfYXexpenses .
cVWhVYYaiexpensive
XYYfXYYakexpensive .
hXaaXaabXexpensive but
fZXXYYlYWexpl*
ZbXXZZmYXexplain
YZXYYYgYjexpo*
YZXYZYgYiexport
YaZYaZZahexport to
gXaaYbaaYexte*
ZkWaYeYZXextr*
ZmWaYfYZTextra
XhZZYeaaXextra $
XkZZZZaaXextra @times and dates
XgaaZaaaYextra hours
jXaaXaZaYeye
gZZaZZZaYeye @deleting
gZZaZZZaZeye drops
gXZZXbZeYeyeb*
hWaacZZaXeyes
fcYZXYZZdf
jXZaYaabXface*
jXaaXaabXfacebook
hYaaZZaaXfair $
gWaaaZaaZfairy $
dgXeWaZaVfami*
gaaZYaaaXfamily $
VZfjWWaYcfar
XXffXYXZffar .
baYYaafZYfar @refunds and paybacks
ZYdfaZYbXfar @times and dates
baYYaafZYfar back
fYaaZZaaYfare $
hbdYXZZaWfarm
hWZZZabbYfarm $
hWfXYaaaYfarr*
hWfYYaaaYfarrier
eZXZYXYYjfast
cXZZaZYZgfavo*
jaZZXZaaXfb
gYZZZaaaafeb $
YZgdZZYaXfebr*
ZZgdZZZaXfebruary
YZgdZZYaXfebruary .
hfZXebYXTfee
fYaaZaaaYfee #
ieXZaaZZUfee $
abYZfdZZXfee .
gVaaYabbZfee at
iVZZZZbbZfee for
XgZaZaabZfee from
aXZafZbbZfee was
hWaaYaaaYfeed $
hWeffWWYTfees
hbZZWZaaYfees $
hXceWZYaXfees .
gXaaYaaaZfees for
YYZZZaZaifeet
dWZZXcZYifell
dXaZXXaZhfell off
iXaaYZaaYfelt
cVbXdcYZdferr*
hYZaXZbaYferry $
XZYafdaaYferry was
ZXZZYaaaifeve*
ZXZZYaaajfever
YYaZZaaagfever .
gXZaZcaaXfield trip
YXWXfWgZgfile
YYYXZYfahfile excel
iUZZddZZWfill*
hVZZceZZWfilled
gYaaYZabYfilled the
fWcYaYZZcfilm
gaZaYZbbXfilm $
hdhXWYYZVfilt*
hYhYWZZZWfilter
gWhYWZZaXfilter $
ciTYaUebafina*
dkXXVWYYefinally
biYZYYbbWfinally @giving money
cfYYZZabXfinally @wages and income
YZYYfZhZXfinancial
YZYXfagZYfinancial freedom
WVkWWXhcbfind
YXfZYaZadfind $
XYhYXYgcXfind the
gZWXZeXdZfine
kWabYYbaXfine $
jVbbYaaZWfine of
gXaaZaabYfined
YYfdZZZaYfines
dVXYcYZYifing*
cWYYcYZZgfingers
WfXYXYYfffinished
jWZZYcZZXfire*
iXZZYcaZYfirewood
WaeYXYYgdfirst .
agZaXabaXfirst @wages and income
jXZaXaaZYfirst aid
hWYdYaaaYfirst half
gXZZZbbaXfirst one
gZXYadZZafish
gXaaZaabYfitted .
gaYYgXZZXfive
fYZaZZaaYfive of
WbdXjZdWUfix
YZZafZaaZfix it
ZZYZhYaaYfix the
cjZZVYZZbfixe*
cjZZVYZZbfixed
XfbbYaaaZfixed a
hWZZXZaZcfixed the
cgXdWXZZcflas*
VhXfXZaZaflash
WeXXZcZZfflat #
YYZZYaaahflat is
gXaZcaaaXflat white
ZhYaWXbbaflat*
afYaXXYccflatmate
fVaZaaaacflatmate $
XfaaaaaaYflatmate gave
WgaaaaaaXflatmate sent
faWXcYXYgflig*
ebXXbZXYgflight
jXabXZabWflight $
dfZaXZZbXflight .
WYZaZZaZkflight lands
cdZYVYZahfloo*
bdZYVYZaifloor
WfaZVYaahfloor .
fXaaZabbXfloor @rent and housing
gYYYYcabXflor*
fZYYYcabXflorist
gYaaYaaaYflour $
WeXheZZZWflow
gWVZfcYYcflow*
fVVZfdYXcflowers
gUYYWdZagflowers $
iXaaYZbbXflowers for
gXZZeZZaXflye*
gXZZeZZaXflyers
faaaYZaaYflyers $
hXZZdZZaXfoam
XhZZYaaaZfocu*
YhZZYaaaZfocus
XhaaZaaaXfocus group
fYZZYZXZgfont
fVaYWcZaffood $
fYYeXaabXfood cost
iWYaZZbbYfood for
YZgcZZaaXfood this
fXaYaabaZfood was
gWZZYZZadfoot
ibYZZaZaVfoot*
gbZYbZaaXfootball
feaaXXYYcfor
hdbXVVXYffor #
YYfVZZlZWfor .
becXVbYZdfor @clothes and shoes
gZZZXZaabfor @cosmetics and hair
gcXZUbZacfor @drinks
fXZabbZZZfor @electronics
gZfXeaYZUfor @family
ebadTYXYefor @groceries
fZeZTcWYdfor @meals and snacks
acZZdXYYffor @places
gYbdYZZZXfor @travel
efaaaYYaVfor @work done for others
ecbYUXaaefor a
hWYaZYaYdfor all
gYaaYaaaYfor being
gXaaYZabYfor bread
fbZZXZaaafor cake
gXZaXYbbbfor cat
VgZaaaaaafor cleaning
gWdZYaabXfor dad
XfZaZaabZfor delivering
cYXZXaaagfor dinner
gYZaZZaaZfor flowers
VgaaaaaaZfor gardening
fXZdZZabXfor going
YjYZbaaZWfor her
aZgXaaabYfor in
gXdZZaZbXfor insurance
VhYZYaZZefor it
fXXfYaaaYfor july
bccfYZZZWfor june
VeVdgXgZWfor last
eYdZWgZYWfor lunch
gXaaZaaaZfor makeup
WeaefYYYWfor march
ffUcXVdWdfor me
ZhZaYZabWfor mrs
dXZahYaZXfor mum
cbcbUXZdafor my
XYXYYeZibfor now
hbZcWZZaWfor october
hWZZYZfaXfor one
YaXiaaZbYfor q
hXaaXaaaYfor rice
hWcXYZZacfor saturday
ZgcYWaZaZfor shoes
gZdZYZaZYfor soap
XXaaaaaaffor some
fXZaZZbaafor takeaway
WhZZZaabZfor teaching
gWaaZaabZfor tom
fXZaZaabZfor toys
gdYZUYZadfor two
aYZZfabaYfor unit
gbYcXYaaYfor water
cZUWaYYkeforg*
aWWYVaWlhforget
YZZZZYZcgforget .
YZabZcZfXforget about
YaaaaWZjXforget it
kZabYYbWWforget taxi
YaZaYZZkXforget that
UYbbaZbWkforget to
YYbbgaZZZforgot a
gXZaVcbYcforgot to
dWZgYaaaYform
eVXXfYhYaform*
cXZahZaZXformula
hYaaYaaaYformula $
geYZYZZaXfort*
YfZaaaaaYfostering
WhVWdeWfYfoun*
TiWWdfWfYfound
WoZZdYZZUfound $
XcZZXcZZgfound a
haaaXZaaXfoundation
fgXXZXZZbfour
gfYYXaabWfpt
bfZZYaaaXfpt $
hXaaYZaaYfram*
aZZcfZZaYfrancs
ccWVWieVcfree
dcWXUgdWcfree .
iYaaXYabYfree but
YZYXfZhZYfreedom
YYZYfZfZYfreedom .
VkYeXZYaXfreelance
XhaaYaZaZfreelance $
XgZaZaZbYfreelance work
cXYYcZYZgfren*
cXYYbZZZhfrench
WgZaaaabYfri $
ZcbafaUWdfrid*
accYfbUWdfriday
afYZWZaadfriday $
badUbdVXgfriday .
hXYaZabbXfriday i
ZbbZXYaaffridge
dbXZUbbebfrie*
bbXZVcbcdfriend
XXbZabaagfriend earns
XgaaZZaaZfriend returned
gXaaYaaaZfries
WiebYaYWafrom
dYdabUbWdfrom #
XhZaZZaaYfrom @bills phone and internet
UkdWebXZXfrom @family
WeZZXZaaffrom @insurance taxes and fees
bhYYXcZZafrom @places
XiYaZZabYfrom @receiving money
ZbXgZaZbZfrom @school and books
afXcYXaabfrom @selling and takings
YQeZchbVefrom @times and dates
YggXYYZaYfrom @wishing and planning
UjZgXbYaVfrom @work done for others
UjaaXZZacfrom a
WiZbZaaaXfrom anna
YYgXYYabefrom april
XgaaZaaaZfrom aunt
YgZZZaaaZfrom babysitting
WeXZgaaaXfrom dad
WjZaZZbbXfrom grandma
aWaZWabbjfrom june
WgZZZZaadfrom kevin
aYYgaaZbafrom lessons
XiYaZZabXfrom linh
XgaaaaabXfrom maria
lXXXbXdaYfrom me
VhcYYZaabfrom mom
XYdZcfZaXfrom monday
VjXacYZaafrom mum
SoZYYbbZZfrom my
XaZYXaabjfrom next
dXYXdZYYhfrom now
WiZZYZaabfrom priya
XhZaZaaaXfrom sam
WkZaaZbbUfrom selling
WiZaZaaaYfrom side
YXXZheaaXfrom sunday
YgaZZaabZfrom teaching
WgdZYaaaYfrom tenant
XgfcYZbXUfrom the
YgYaZZbbYfrom them
XYXfdeZaWfrom today
WiZaZaabXfrom tom
XhZZZdZaXfrom work
biYYXZdaWfron*
bgZZYZcZXfront
gWaaYZaabfruit $
eVZZXZaagft
daafdYXXYfuel
iUYZWZaaffuel $
hWaZYabaYfuel for
VhZZaabbZfuel payment
YagYaaZaZfuel stops
WZaahabaYfuel was
akXcYWbXafull
XgZaZaabZfull $
YiaZZaaaXfull set
aXZihXaXWfun
XYXghYbXYfun .
laYYaXZZXfund
lWaaYZaaXfund $
kWaaXZaaXfund .
ZZZZcZZYgfunn*
ZZZZbZZYgfunny
ZZZZcZZYgfunny .
jXYYWZaacg
fXZZZaabYg #
kZaaWZaaVg $
ccbXefYYUga
dceYdXaaUga #
eeXYeaaZUga $
WXZZgYabega doi
gWaaYcaaYga giuong
fXaaZaabYga nuong
ZgZaYabbYga r
hVZaeYbbWga ran
gYZaZYbbZga xoi
geYZWYZabgac
afYYVlZXWgach
egZZVaYZbgai
hdYYYZabXgai $
VhaZaaaaYgai bieu
UlaaaaabVgai cho
gWaaaaaaZgai di
WiaaYaaaYgai dua
VhaaaaaaXgai gui
WXaaaaZaigai hoi
VdYZYeZaegai tra
fXaZYaabYgal
gaWeZcVXcgame
jbXXXYaacgame $
XVgcbZbWcgan
VWhbeXWafgan day
WYgfcdWYWgan nhat
kVaaYaaaXgang
iVaaZaaaYgang tay
gbZaYYabXganh
gcXWYdXXegao
iWbaXabbXgao #
laXYcXaYXgao $
XeXYVfXYkgao .
ecWXdWYYigap
bheXaYZaVgara*
cgeXaYZaVgarage
agZddXYZVgard*
gXaaYabaZgardener
gXaaYabaZgardener $
WjZZZaabYgardening
fXZZaaaaZgas and
ZfZZWYZZigate
cXaaYZaafgate #
aXaaYaaaggate $
ZhZYXfZZWgau
gWaYYfaaXgau bong
ehcVdaYZTgave
hdXZhXZZTgave $
aiZbXXbaWgave back
iXZaYYbbYgave her
iVaaXbaaYgave him
gXaaZaaaYgave kevin
PncXcbaZWgave me
hWaaZaaaYgave mom
lUZaZaaaWgave my
TmaaXYbbXgave us
ehZZWaaaVgay
hdaaWaaaUgb
gdaaXaaaVgb $
YZoXZZZZWgd
lWYZWZZZdgel
lXZZXZaaYgel $
hcYZXdaZWgene*
fXaZYdaZYgenerator
ZTcUSidbiget
dZYYaZZZfget #
XZZaXYabiget $
ZbabZZgZXget it
XUaXZZacmget paid
YWYZYlfZXget rid
YZZZZhaaYget shot
bYYZXfYZfget the
hWXdYYaaagets
YZZaYdaafgett*
YZZaYcaZfgetting
ebXTZbVZkghe
kVaaYaabXghe #
cZaWTbYWpghe .
ZgaaYZbbWghe @giving money
WjaaZZbbWghe cho
gXabYYaaZghe nhua
XXZZfeYXdghe nua
ZgaaXaaaXghep
XSeRdgikPghi
XXXaWkhYYghi #
hVVXefUlSghi $
ZUVWZadpYghi .
jWhVUUibYghi @asking
eZjYXYYZXghi @bills phone and internet
gYhYXWYeXghi @car fuel and parts
ZaWaXWieYghi @deleting
ZaiXZYbZYghi @drinks
VXaehYadWghi @family
YXXYXddcgghi @feelings and greetings
kTZXUbfcXghi @giving money
cZhYYYbZYghi @household things
eZiYXYaYXghi @meals and snacks
WhYXWXgYeghi @receiving money
cZgXYYdZYghi @rent and housing
aaYZZYiZZghi @tools and materials
cZfZYYdYYghi @transport
TnZYUdeXZghi @wages and income
dYhYcXYZXghi @wishing and planning
fZZadYZYYghi an
YaZaZaiZXghi bang
ZafYdVWgYghi cai
XZXYYefYdghi chi
mUbZVWeeUghi cho
VXfaoXWYYghi chu
ZagYaYZdYghi chua
YaeYYYYhZghi dau
XXgXehXYXghi du
aXaYZYgXfghi duoc
aZiYYYXhWghi gi
mYZbXXXaZghi giup
ZacYWXhfXghi khoan
ZZXZaZjZYghi kieu
YZeaiYXYYghi la
nVabcbXVYghi lai
VXYajfXcXghi lon
XYeYadgYWghi luc
ZYdZagYaYghi luong
aZjZZXYaYghi may
XYZbjZaaXghi nguoc
WWZZhheVXghi nham
ZZgZaZYaZghi nhung
bZXYaaiaXghi no
YaZaYZXmXghi nua
YYfYZdeZWghi o
XYeXWhebWghi roi
WYYakXdYZghi sai
YaXaYZmXYghi sao
YYcahYZaYghi thieu
TrWaVWeZbghi thu
YWkTYfkVUghi tien
XYeZYjZYZghi trung
XXXYgXfdZghi vo
ZaYZZZdgXghi voi
XefYXeZZXghos*
cZZYXYZZlghê
PRoVWZmcbgi
QTmWbYnXbgi .
YYgWaaeaYgi cho
ZahXaZYYbgi chua
XZYbYaZajgi co
ZZWZYegbYgi het
ZZkWZaZbWgi ma
YZhYaaaaYgi nhi
YZiaZaZbXgi o
ZakYaZYaXgi roi
ZZhfWYXaZgi the
YYhdXYcaXgi vay
bcXVfWaWhgia
ddcZiYWXVgia .
XWZbcYaahgia @car fuel and parts
cXYZZZZaigia @feelings and greetings
ZYYXbcZZggia @groceries
gXYZdbZaXgia cai
VhYfdZYZWgia dinh
nUaaXZYbYgia han
ZYYYdXhXdgia roi
ZjYZXabcVgia su
SfXfcVWXkgiai
ZjbZYabaUgiai #
XhaaZaaaXgiai khuyen
XnZZYaZaVgiai nhi
gaaZZZaaXgiai phau
VRaYWZbbtgiai thuong
WXbgiXaZWgiai tri
eTbcfVWYfgiam
mVZZUbbbZgiam #
YXaafbbaYgiam $
VWYgfZZbcgiam .
YZZbfYaaZgiam @deleting
XWaZZbZahgiam @receiving money
UeYZeZYZfgiam can
fVbZTabbfgiam con
WVaYYbZbngiam duoc
WZZbiYbaZgiam khoan
gYZaYbabYgiam tu
kYYYWbZZbgian
ecfYZZYZWgian*
WajbcdXSagiao
faZaZaabWgiao #
dWXYXbZZjgiao .
TTpfcgYVTgiao dich
YaZZXZYakgiao dien
VWbelWfYWgiao duc
VlYZYZabZgiao hang
WiabYZbbXgiat #
kUYaXYZaegiat $
fbZZYYZabgiat @clothes and shoes
agZaVYZadgiat do
diYZXZZZYgiau
gaWWZdZYdgiay
hUZagZabUgiay #
faYZUfYXegiay $
icaaXYaaUgiay .
gXaaZZbbXgiay bao
hXabXaabZgiay nham
hSaZZZZaegiay ve
iWaaYZaaYgie
edWfbWXXagieng
feYaaYZYXgieng #
feWXfbdYSgift
gaZZYYaabgift $
gWZZadZaYgift .
agaaYYaaYgift card
jUaabZaaXgift for
VgZacYaaYgift from
fZZZYZaaZgift money
XibbZYaaWgift of
egfYWYYaWgig
fcZZYZabXgig $
WiZaZaaaYgig .
ZZiXaaZaZgigs
YZiZYZaaZgimm*
YZjZXaaaZgimme
bYbdUWaZigio
cgYXYZZabgio #
ZfXYUWZZngio $
UVbfUbddfgio .
ZZZYaZZahgio cap
VUXdabbakgio da
aZaXaaYafgio doi
gVZdZZbbXgio gui
YYXbZYhXegio lam
bgXXYaZacgio moi
jWaaZZaaXgio ong
YYeZYZaafgio sang
ZhYXUWfWjgioi
WiaaYabbWgioi $
VVZZXZhZlgioi han
dfaZWaacWgioi thieu
hSbWUfhXbgion*
hSbWUehYbgiong
jXabYZaaWgiong #
jXZaZZZbXgiong $
YaaaZagaXgiong duoc
XZZbZgaaZgiong nhau
ZaZaaahZXgiong noi
YgYZcXZabgirl*
YgYZbXZacgirls
gXaaZaZaYgiu @family
gXaaZaZaZgiu chau
TTeddgSaggium
cUaXbZaZigium #
VcYYXfZZhgium $
QXacghTZggium .
XZdZfZaaYgium @deleting
YYZbXZabigium @times and dates
YYgZWZZecgium cai
YZdZgXaaYgium khoan
aabWZZZaggium may
YYbfYdaaXgium tien
dQTZegfcYgiup
SVUcgfeadgiup .
XYXfZcYhYgiup anh
WeaafYYaYgiup bac
YZYbgbYaZgiup chi
jTUUbgadagiup minh
kXYZeXZaXgiup viec
YaZefYdVZgive
dfaZXYaaYgive $
XYYYlXeaXgive .
TbehUYeYbgive me
aYYYYhYZegive the
WcZZgYZZcgivi*
WcZZgYZZbgiving
iXYZWdZYcgiày
bXWVcYbajgiá
fYZaZaaaagiò
WUcdaeWZfgiùm
dTWZcdebZgiúp
gaZdXaZaWgiả
VcYdbXYYigiải
gWXddYYZcgiảm
fZXYcZbZagiấy
hWbZWdYaZgiống
iYcZZaZaWgiỗ
YaabVXbchgiờ
iaXaYbXYbglas*
hWaaYZbaYglass
faWaacXZbglasses
hWYZXZZaeglasses $
gWZcbaZaXglaz*
fUZZefZZWglov*
fUZZdfaaVgloves
kWaaXZaaYgloves $
iWYdcYZZWglue
hYaaYZaaZglue $
XSWXZiheago
ZYaaXZjaYgo #
cVZZeiYYXgo $
bTWcUdbffgo .
ZaYaZZkYXgo @asking
YZfYXXahYgo @refunds and paybacks
YZfYYXahYgo back
YZYYXkfXYgo cai
abZYZYiZXgo dau
ZabYZYkYXgo gi
ZYfWdYfYXgo in
YYXbXlYZago khoan
XZZYhXZgXgo lon
XXbbiZZaZgo nguoc
ZaaaeWXfZgo nham
YYXfaZZadgo over
XZZaYnYYZgo ra
aaZXaZhZYgo sao
eZhYaWXYbgoc
iXabYaZaXgoc #
XXZZYZYdlgod
XYaaZbZbhgod .
ZZaaZZZZggod bless
TTTehfaWjgoes
ZZZYYgZZdgoes .
YYYYXabbjgoes @repairs and services
YZZZiZaaYgoes in
YYYiaaZbXgoes on
YZXcbYZaggoes to
YYYYhYfaXgoes under
XYZYXabbjgoes up
fXaaYZbbZgogg*
gXabYZbbZgoggles
gdZVYYYYfgoi
chXYVXXYjgoi #
fbcXcXeZRgoi $
dVZZYYaaigoi .
kVaaXZaeWgoi @family
UgXacYWZjgoi @giving money
UgYaYYWZkgoi cho
hXaaZaaaXgoi con
fcXYYcXZegoi dau
fXaaYZaeXgoi ma
iXaaYabbWgoi tho
gZYdWYaZagoi ve
ZfaaYabaXgoi xe
dVVgWdXXigoin*
dVVgWdXYigoing
XZZZZcaZhgoing to
cWZZYaaaggold*
eaaccdYXVgolf
YccbhVgYSgom
ZacZYZgaWgom nhung
VgYZdaabYgom tien
WgaaZaabZgon lay
deUeceWWYgone
XjaaYZaaYgone $
jXXXbdYYagone .
YYZdYZaafgonn*
ahaUVZYXjgood
YZZaaaaZhgood evening
cXYZaZaZggood morning
YXZZaZaahgood night
eWXcaXfXbgoog*
dWXcbYfYagoogle
XcZZYZZZigooo
YXZZZZaZjgooo .
diXWaWcZXgop $
cVbadaZbZgop chung
gWaaaaabXgop dien
VgYgYZaaZgop lai
hWaaZabbYgop mua
gYaZZaaaZgop quy
fXZbZZbaYgop sua
YiaZXZaaYgop tien
hVZZZcaaYgop xe
gfbUXaZYagot
jTXYcWZafgot #
RoXZeYaZXgot $
ZZbZZagaXgot .
iWZaaZaaYgot gas
gXaaYaabYgot groceries
dcXYVgXWfgot it
lVaaYZabXgot lunch
gXaaYaabYgot milk
feYZXcZaVgot my
gVZaZZabagot one
SlfYZYdaUgot paid
gWaaaZabYgot robbed
gXZaaZabYgot stung
gZfXbWXZagot the
fXaaaaabYgot water
agabZcWWagrab
iWabZZbbWgrab #
dVgYWgYYbgrab .
YgaZYabbXgrab food
agaaXZabYgrab*
gXZXYeYZcgram*
ehWcXZXYbgran*
XhaZaaZaYgrandad
gYZbYZabYgrandchildren
cdYbWYYZggrandma
agYdYZZaWgrandma .
YXaaYbaaggrandma is
XiaaYaaaZgrandpa
hWaaZaaaZgrandson
fXaaZaaaYgrandsons
UlZfXZZZXgrant
XgaaZaaaZgrant $
XgaaZaaaZgrant first
ZeXfXZeZWgrap*
YZYgaaZaYgraph
ZZYgaaZaYgraph of
XcfYeZYZYgrat*
YcgYdYYZYgratuities
hXaaYZaaYgrave
hXaaYZaaYgrave $
iWYYXYZYhgrea*
gYZaZaaaZgrease
fYZaZaaaZgrease $
fXZZXZZYhgreat
XaZZYaaZjgreat .
cgZYXYadXgreen
fbaaYZaZYgrip*
gWYggaWXVgroc*
gWZgfWXXXgroceries
iVZYdaaaXgroceries $
eeXhVYZZYgroceries .
gYaZXabbZgroceries was
bgeYXYZZWgroo*
XgdZYZaaYgroom
ZfcWaXaXfgroup
YYZZYadZhgroup .
hXZaYaaaZguard
ZdYZWZZZgguests
egaWYZbXZgui
VcXWZhYaggui #
aqYYVXZYagui $
iWYYcWdYbgui @family
VhaaWYeaagui @hobbies and garden
gWZYZZhZVgui anh
gWaaZaabZgui ban
ciZaZZabTgui cho
iXaaZZaZXgui di
iWaaYaaaXgui do
jWabZaaaXgui em
XgaZYabbZgui gop
hWZaYZZfYgui hang
ckYZUZdZVgui lai
UjZaVYfaZgui len
iXabYaaaXgui linh
hQaYjXdYYgui me
TfYXYYaalgui minh
VkjWXXYaYgui tien
qQaZWbbbVgui tiet
fbYiaYYZSgui ve
iaZeWZYZWgui vo
gbXYXYjYWguid*
ecYYXYjYWguide
YZZZaajZZguide .
afZaZZaaXguitar $
YcaaYfZZYguitar .
gYZeYZZZYgulp
gXZeYZZZYgulp .
gWaZYeaZYgum
gXZaYZaaZgun
hXZaYZaaZgun $
bUZYgYaafguon*
bUZYhYaafguong
fdZaYYaaXguy $
gXaaZZbbZguy .
WiabYYabXguy @giving money
XfabZZbbYguy gave
XfaaZaaaZguy in
iWZaYaaaZguys $
jWYYYbbbXgym #
iWdYVaaZagym $
YZaagZaaZgym to
TUjWZYhcbgì
fcZYXYdaYgói
ZWWVdWigagõ
gXaaYaaaYgăng
adZZYhZYXgạch
eYZYXYZZhgặp
aWZYZZYZmgọi
aXcYfZdZXgồm
fbaXYaYZcgội
cfcZbbXZVgởi
ZfYaWkYWYgỡ
abWYZbYZih
ZbYXUbZZmh #
gcaZdYZaTh $
YUcfWWYYph .
WgZZYZabch @receiving money
gXXYUccZfh @times and dates
XgaaZaabWh duoc
hZYZUcZZdh sang
dbUbdYdWaha
bVWcYXgXiha .
VfZaYZaadha @loans and debts
fWZaZcaaZha giang
iaZdVYZaYha noi
VmdYYaYbWha tra
jcWTcbWbahad
VhXXdWYZihad $
fbYadcYaUhad a
gYZaZaabYhad lunch
bhZaXZaaXhad my
oaZaWZZbRhad to
TgVZZbeUjhaha
UgVZZbdVhhaha .
deaYgcVWWhai
aaeZWgYZZhai @deleting
edZcXXeaVhai @family
fdXXacXXbhai @health and units
bZXXbcYZghai @times and dates
XfZcYaabXhai bao
YfeZYZYaYhai dau
aXgXaaZbZhai dua
VfZZeZabYhai gui
eVdZcXabahai la
YZZbXjZaZhai lan
hfaaVYaaVhai nguoi
gVacZZaaZhai ong
ViZaZbbbXhai phong
aZZZgZaaXhai san
gYZZZbbbYhai tieu
gXaaWaabYhai to
kWcdaaXYUhair
hZYZYaaaYhair $
gYaaZaaaZhair @cosmetics and hair
fYaaZaaaYhair trial
hXbYcbXXahaircut
jUXZeZaZYhaircut $
YXZaYaZbhhairdresser
gfYXaVdWahalf
cgZZXZaaXhalf $
aXYZfXcabhalf .
YYfXfaYbYhalf @school and books
ZhWaYbYYchalf @times and dates
iZZZbZYaXhalf a
XgZZcdZZWhalf day
fibbUXabUhalf of
iUZZcZZZbhalf price
hZYeXYZZbhall
fdgXXYZZWhall*
eXgYYZabXhalloween
kaZaXZZbWham
fXaaYaaaYham cau
fYaaZZaaZhammer
adXaZUfVjhan
ehYZWYXZdhan $
bbXXiYWYehan .
hWeZZZZbWhan bao
bhaaYZaaWhan cai
fcZZYaaaXhan lai
UVYgUZhYkhan muc
igYYYXaZWhand
hcaaXZaaWhand $
ahZZYZaaXhand .
XhZaZZabYhands $
jXYZXXYZfhang #
igcXWXWZZhang $
fXeaVaWdZhang .
gWZaaZaaZhang @shops and brands
gaZaXZabZhang cho
RnZbZYcZXhang duoc
gXZdaZaaXhang het
VgZZYdaaZhang khach
XXaZgYZhWhang on
aZZZZiZYZhang roi
kUYaZZaaZhang shopee
cYaYWYgZfhang thang
VhaaXZbbZhang thanh
YXYYaZiachang thi
fWZbbaZaahang thu
aiZaYZZaWhang tra
YdYaZXaZghang ve
aiZaXcZaUhang xom
fcZZWZWYfhanh
XXZaaaZbhhanh #
oXYYXZaaXhanh $
TlZaYaabahanh @giving money
gVaZZaZadhanh @loans and debts
WhaaZaabYhanh cho
gWaaeZZZXhann*
gXaaZaabXhao
gYaaZaabXhao hao
hVZaZaaaYhap
cbWWVeeVghapp*
bbYZZYgaYhappens
gXYYYYYZihappy
YZYYaaaahhappy new
gVZYXeYZdhard
XfZZYaaacharding
XcYdTbVakhas
XXYXYZZelhas #
XXZZYaaakhas been
ZXWgaZYbehas the
XXXYYeaZlhasn*
XWXZYeaZkhasnt
YWYaZYbbjhasnt @giving money
XWYaZYbbjhasnt @wages and income
YWYaZYbbjhasnt paid
ahUdbeVYYhat
iWaZaabbXhat $
ViYYYgaaWhat dam
cYYYYZYZihate
ZaZZZaZaghate mondays
gafZWYZaWhau
WZffZWWYghave
YXXVYbYaqhave #
WfYXYaZahhave $
YZcZiZZZYhave been
VXhjZYVaahave i
WYXWZafdghave to
ZXdYYXZehhave*
YXdYYXYehhavent
ZYYaaYbahhavent paid
WSYhWZibehay
fcZZVZeaXhay #
YWeZZZYahhay $
YaZhaaZaXhay duong
XYYgYaZbdhay giam
YYZjaaZaXhay lo
aaaZYagaXhay phai
YZYYZaZZjhay qua
XZaagaabXhay was
hZZaZYabYhe $
UXfcZbfXZhe .
bhXaWgZaVhe @giving money
WhZYYYZbdhe @loans and debts
YgZZZbabYhe @refunds and paybacks
eYZYYfaaYhe did
WfZZYeaaYhe gave
gWdZZZabXhe moved
YYYXZZaakhe nam
YgZaZZabYhe owed
aYZZbZZafhe was
bjYYaYZaVhead
WkaaXaaaXhead .
fdbWabXXahead*
iZYZVdZZbheadphones
gXZaZZaaaheadphones $
gYaaXaaaZheadphones was
WheYaYZZaheads
iWaaYZaaYheadshots $
gZZZYZaaZhealth @insurance taxes and fees
faZZYZaaZhealth insurance
hXZaYaaaYheat
iWaaYabaYheater
XeYYYYYfghehe
gYYaXZZZeheif*
fXYZYZaaehell
YYYZYYcYlhell*
YYYZYYcYlhello
ZZZaZaZZghello .
ecUVWXrVbhelp
YZXXZZnXbhelp .
YYXXZZjZehelp me
hgXYVaYYahelp*
igZZWYZZVhelped
iVaaaaaaXhelped my
bfZaZZabXhelping
ahZZXYZachem
WfZaeZZaYhems
ZcVUgbVXkhen
UWZZgYZaihen #
hXbaXZbbXhen $
XgXYXdYYghen .
YfdXfWXXchend*
ZfZaYZaaZhendricks
fbaedaXVVheo
fdZYWXaYcheo $
hWZceYZZVheo dat
cgVVcdWabher
jaYYWdaaWher $
fZaaYcaZXher @family
fYaaZZaZbher @gifts and occasions
UiZadYaaYher half
aZcVRXhdghere
XcZZXZaaghere $
cWdWUUhdfhere .
cYXXYZfcbhere @asking
hXaaYaaaZherr*
hXaaYaaaYherring
dfYYWbYeWhes
TaZkRdabchet
YeZYXZZaghet #
bceWWdfZUhet .
XYZoZZZaXhet @asking
XWbgXdXeZhet @times and dates
XZWjZcaaXhet @wishing and planning
ZZWobZabRhet bao
YZXiaaaaYhet bn
YWaZZaaaihet han
ZYaYYhaZahet khoan
VXZlcgXaUhet may
YZWlaaabVhet nhieu
aeZYYYYYhhet no
WfbcZZZaYhet sach
XYhVZYZaghet thang
ZdZgYYZaWhet thay
eWedYVWYghet tien
ZaZaaiYYZhet xoa
YXcdXYcXghey
ZZZZZZZZihey .
YWXYgcXXhhi .
hZZYZaabVhi i
jWZbXZaaYhic
jWZbYZaaYhic .
XgaaZYabYhiem #
hTZXYeaaehiem $
hTYcXcaabhiem .
WfaZaaaaYhiem boi
UjaZYabbYhiem chi
jVaZaabbWhiem nhan
QpaYXdbbVhiem tra
cVaYZZbaghiem xe
fcaZYZaaXhiem y
WbiYYSadehien
ZZeXYZXbfhien @asking
bbhYZYXbZhien ra
YYiXYaYachien thi
gYWWWbpUXhieu
aaZZZYkYYhieu .
ZYYZXegXdhieu @asking
aaaaYajYVhieu khong
XZZabafbYhieu la
bZXeefXYVhigh*
ZWZZfgZZXhighland
fXaaYaabYhighlands
YeYYYaZYihihi
YeZZYaZYghihi .
ibWXecXYXhim
kaZYXYabWhim $
ViXZfcYZXhim .
YYYZYfZYfhims*
YYYaYfZZehimself
gXZaYaaaZhing*
lVaaYZabWhinh $
XXaaYaaahhip
gYgWadYYUhire
hWaaZabaYhire #
iVZaYdaZYhire $
efVWZfbYXhis
gWabYZbbYhis #
fcYZWgZZVhis $
XgaaZZaaZhis part
YZmXZZcYXhist*
YZmWZYbYXhistory
YiWWZbWaghit
WgZaYZZZehit #
WgZZXZaZehit $
cdYYXYZZghive
YZaZZaaahhive #
YZYYZckXZhiểu
WaYffYeYXhk
YZZZXZZffhmm
kWZaYaaaXhn
fagdXWWXZhnay
ccZWdfYWZho
dfZZVZabZho #
ibYZXdZZUho $
XbfaagVWZho .
VXabjYbbZho bot
aXZZYZaaiho ca
XYZZfaZZeho cai
fUZaZZZafho chieu
YYYYjcZaYho e
VfZZXaabeho hang
gVaaaaaaaho quy
hVXYcYYZfho so
WhbaaZabXho thanh
eVZZYdaZeho thu
bfZaXYabXho tra
VlZZXZgaVho tro
hZYYYZZachoa #
jWXZVeaaahoa $
dTfYWXZakhoa .
gWaaZaabXhoa chia
hVaaaaabYhoa cho
gWaaZZaaYhoa cuc
YRjWhVheVhoa don
WlXgbdYXRhoa hong
gYaaZaabXhoa qua
hWdZYZZaYhoa xanh
hXYZZfaZWhoach nho
XWYYXXgYmhoai
ZXZZaZZZjhoai .
YlaYTgYWZhoan
alabWWaZXhoan $
VgaaZaaaZhoan phi
TlZaXdaYZhoan thue
UmYZVdYYdhoan tien
UlabYYbZYhoan ve
dfXeWXXZbhoan*
dfXfWXXZbhoang
faacbZVXbhoc
hWZdYaabWhoc #
dcYYWXZahhoc $
YefeUdWYYhoc .
gXbaZZbaZhoc @giving money
fVaZXaaaghoc @school and books
iVadYaZaWhoc @times and dates
fVdYeYYaYhoc boi
TmYYVYZahhoc bong
iWbaYZbaYhoc cho
hUZZcaaaYhoc dan
YZacgYaZYhoc hanh
YWZjZaabYhoc ky
ZhbbWZZaYhoc sinh
lSZYgYaaWhoc them
hZaaYaZbVhoc tieng
hUZZeZabXhoc ve
fYZZZabbZhoc viec
RjhYWcYYchoc vien
WVbYYZadihoi
iXhaWYaaWhoi #
iXZZbXZYdhoi $
fcYeYYZaVhoi @buying
gXaaZaaaXhoi @drinks
XhbaXaabXhoi @friends and flatmates
hbZYYaabWhoi cho
mWabYaaaUhoi dat
WibZYaabXhoi dong
YZYYZYfhXhoi lai
UVbXjiYdVhoi nay
gXaaZaaaXhoi nuoc
XZdagfYZUhoi sang
XghbYYZaWhoi tet
dXgYYYbbYhoi thang
hdZaWZaZWhoi thao
XbXaSZYbphoi truoc
QSYZZaZfthoi vay
aeXXWWYnZhold
ZaaaYYagYhold off
ZYZZZZZkYhold on
dYZZZYafYhold up
aWdaZZYafholiday .
XhZaZaabYholiday pay
bcfXccWWZhom
aYhWfdYZThom #
VceZgcXZWhom $
YYgZccZaXhom @receiving money
WdiYYdYZWhom bua
icfaZYXZShom kia
WXifWYVYghom nao
deaVcbTWhhom nay
aadZfebWShom qua
iZeXZcYZUhom thu
cdhXYZZbVhom truoc
fXaaZaabXhome to
gdXYXbZZahome*
gXaaZZbbYhomeless
gXaaZZbbYhomeless guy
hWZaYdaaYhomestay $
aWXmdWUYfhon
aVWieXXYfhon .
baYgZaYaYhon @asking
aZXgbaZbXhon @pets
cYWiZaYaahon @times and dates
aZXgbaZbWhon hay
bgZecXYYUhone*
YgaaZaaaYhonesty
YfaaZaaaYhonesty box
VcWXcaagdhong
ZdZZgZZbWhong #
XmYVgWYXbhong $
XVeZWXjVjhong .
VjaZYaaaYhong ban
YgYYYZXjYhong can
gWZYYeaaZhong cho
fYZZYdYdXhong co
aaYaYYZiZhong ghi
XWZZkgZYWhong phai
hWZZYeaaXhoodie
gXaaZaaaXhoodie $
iXZaXZaaYhoof
fYVabaWYhhop
fUaZXZabghop #
gYZYZgaaThop $
WWYdZabajhop .
acXaXbZZhhop @times and dates
gXbbZZbbXhop giay
VYZYZZZaohop luc
fWYYbYZafhop sua
ecWcVbYdahors*
jWaaYaaaXhose
gcYZXaaaXhosp*
jUYZedZZVhost*
iWYZcdZZWhostel
hXaaYaaaXhostel $
gWaadZZaYhosting
fWaadZZaYhosting $
ghYXVXYZbhot
gWaaaabaYhot dog
UmZZZaaaXhot hui
hWabZabbWhot vit
hVZaYabbXhotel #
iaYaXbaaWhotel $
iWZbZaaaXhotel on
bfXXZXZZhhour
eYYYXZZaghour .
bhWWZXZZfhour*
ahWWaXZZfhours
cgZZWaabXhours $
bcXYXZZZjhours .
bWZaZaaafhours of
aaYdVbaXghouse
YXZZZaabhhouse #
aXZZXYaajhouse $
VgcYeZaaWhouses
UWTkVWnZehow
ZaYXaaiaXhow .
ZaXbaaVZihow are
ZaYhZaZaYhow bad
aaXXZZkaYhow can
aaYfabXbYhow did
aZVSXYradhow do
aaZXabhaXhow does
aaZXZZjZXhow i
ZZZfaacaWhow long
YYagXZWaihow many
XWWpYbUcbhow much
aaZYZaiZYhow this
YdXWYZqZVhow to
ZZcZZZXZfhow was
bZZZbZfaXhow would
YYXfYYdXfhows
aaYgbaYZZhows my
agZYYZZachoà
YYZZZZeZhhoài
YjaZUfZWahoàn
bTfXbXdbchoá
cdYYVeXXghpg
geZaXZZaXhpg $
iWaaXaabXhpg gia
aXlWcdXYVhqua
chXYYYZZchrs
XgaaZaaaahrs .
XhaadZZZXhsg
eYTecdiVThu
iZaZXZZaYhu $
ZiYhWYXaXhu .
abYgZZYbYhu giao
ZaYYYZkaYhu la
YfZZXdYZchu mam
dWdWgdXZWhu tieu
eYaaWfYaYhu tiu
abZXYagaZhu tu
YWYZZeZZihua
jXaaYZaaXhuc
fZYXXXYZjhuhu
hVZZYXaZghuhu .
cfababaUYhui
clYYXZZaWhui $
kUcYZZabWhui thang
XheZYZYZYhull
djXXVaYXehung
hcZaYZaaXhung $
ZfZaZaaaXhung @loans and debts
dXZZWaZahhung con
WkZZYabbWhung tra
dYZZZZYZhhung*
dbUZiVjWWhuon*
dbUahViWWhuong
ibbZWZYZYhuong #
YZYYYanZYhuong dan
gWbaYaZbZhuong duong
VXWdmXfZXhuong thu
icWXZbXYdhut
fXZaeZZaXhut bui
fXaaYaaaYhut ham
WjaZXaaaYhuu $
WhaZYaabZhuu cua
WiZYZabbZhuu thang
XYSWVkUpchuy
eXYYYiZWbhuy $
YdWXVVXofhuy .
ZZYYWbYfghuy @asking
YXWZWmacbhuy @deleting
SjZbYdZXchuy @giving money
hXacYXZXchuy @loans and debts
ZWaZaZaZhhuy @receiving money
WjbaZZbaWhuy @refunds and paybacks
XfaZaYaZchuy @times and dates
YXXbXlacYhuy @tools and materials
XgaaaYbZZhuy @wages and income
XYZaZaajYhuy bo
YYYZXjZfXhuy cai
XiaaaZaaWhuy cho
ZaZaZVZmYhuy di
XVbbaaaahhuy doi
XgaaaZaaXhuy dua
aZXaZjbXZhuy giao
YZaaYZbYhhuy is
XWWbWnacYhuy khoan
ZZZZZXYmYhuy lenh
lUbaaaaZWhuy muon
XgaaaYbZZhuy paid
aaXXWbaZjhuye*
fXaaZaaaYhuyen $
ZVZYYZbamhuyet
bXYYYaaaihuyet ap
YXZZZaaahhuyết
bYXZVgXgbhuỷ
bfabWZaZYhv
ecZYVbcaahàng
UhYdXeYZbhát
WfZaXcaZchãng
YVcWcXddfhông
hWZZabZZZhút
YcVedZgYVhũ
jVZaXYaabhơi
ZXZibYXachơn
gXZaWbZabhư
gcaaWZYaZhương
bYZZYaiZZhướng
WaYchYdaXhưởng
iVaZcZaaWhạt
XYYdcYfaahả
cYZZXaZahhẹn
XaYfVbbbchết
ZVZYZaaakhọp
VXXYWYefjhỏi
hXaaYcaZXhỏng
WjZaZaZaXhốt
YgXeYbYXbhồng
UiaaYZeaWhỗ
gfaZXaaaUhội
ZXXZbdYkWhủy
ZZfUZaiZXi add
ZYeYcgXYXi added
YZXXZbVbmi afford
UYZaZZabli almost
ZagXZYbaZi already
bYWVeZcZgi am
abYXZaiaYi ask
aZZZaZfaZi attach
aZZfaaYaZi average
iaibdVYaPi bought
XYkbTXZagi buy
VcdaWXfYei can
hZWZZacXbi cant
abcYXahYXi change
ZaXhbYYaai clear
ZZZZaZZbgi could
VYYaXiZZgi didnt
YZbbZZgYZi do
XcaWVdgdYi dont
aYUlbbWbXi earn
YkeeWYXZWi earned
aaXXaagaZi find
hdZaaYbYVi forgot
WlYZVfYcWi found
oRgWcbYaTi gave
WXdXXWdali get
fZYeYZZaYi give
YYXfZYYahi go
fgbWdbYZTi got
jUbWbXZaei had
cYZYYZZahi hate
aYaaTZaaji have
mVaaYaaaWi helped
hXZVWfbfVi just
bXZYaYabhi left
TleYbYYaXi lent
bYZYZZYZii live
ZZgWaYfZXi log
WZXdaaZahi lost
UlXdcbYaUi made
XcXgZZfZUi make
faXaXdZcXi mean
UXZZnYYgVi meant
VZYaZZaaki might
XaaafZZaYi misread
ZZZYaZfabi must
fXZaWWgcZi need
ZZZaagaYYi never
lXYaZZabVi ordered
abYfbaZZXi over
aSVlYZTami owe
mXYZYYZbYi owed
oTcabaZZTi paid
eSheYZacUi pay
abZYaafZYi press
XSebhegWSi put
XZaafaaaZi read
XfZaaaabYi receive
WhdbbZYZXi received
XajXaZZaYi record
WXZZjYZdbi said
aaWgabXaZi save
TWYaYaacoi saw
ZbZZYZkZWi say
ZZhVZYgaXi see
YegWZZbaXi sell
dVXdeYfZUi send
ZXeZWYYaii should
ZcYYZZZafi slept
YgdWdZYaXi sold
YYdhYaWaai spend
ZbYgaaYbXi spending
mWdeYaYbPi spent
WXaZZaaaii still
YdVfYWedYi take
baaYZagaXi tell
eZfZXbZZVi took
ZbYYZajZXi type
WXeYgfYZWi typed
bbZZaXhYZi undo
aaXfaaZaZi up
ZZbbYZgZWi use
YVZaZaZaji walked
VXdeVeWXii want
VhaYYdUdbi was
hWZaaZabYi went
YYYaZZZgdi will
ZYZaZZYbgi win
TVYYfdZaji wish
XnWYeeXZSi won
XYcXeakYUi write
WWYYjddaXi wrote
jXaZYZaaYice $
fYaaYaaaYiced
dXZaYjZXYiclo*
dXZaYiZXYicloud
cYaaZgZYZicloud $
dTXabcXcfid
XYaaYaaaiid @feelings and greetings
XYaaYaaaiid love
YTdcTWhXkif
YVbcVWgYhif @asking
YWbcWWhYhif i
aZYZYWYoYigno*
ZZYZYXZoYignore
aaZaYYZhZignore .
ZZZZZYZiYignore me
aaZaYXZiZignore that
iWaaZaaaXikea
gXaaZaaaYikea .
WYXXXdYkfill
ZaaaZZZgYill do
TaTTZZhcoim
WgYZWZXYkim #
WdZZXYcZhim $
bdYZZYXXjim @feelings and greetings
ZYZZZbcYfim @refunds and paybacks
VWaaZabbjim @savings and investments
ZaZZaaiZWim new
YYZZZaYajim on
VWaaZabbjim saving
ZZZZZZZagim so
ZZZZXYZfdim still
cccYUWbXhin #
ZlagWUWYbin $
gZaeaWdYUin @asking
ZaYZgYYacin @buying
YYYZZeZagin @deleting
aheYXZaaXin @games music and films
gXZbXZabZin @gifts and occasions
XYXcgYYaein @giving money
YSjfXcYXcin @times and dates
WkXdYaZbXin @wages and income
XhVdbWcYbin a
iXaaZaaaXin anh
YYhYYbZacin april
YXdYZZaafin at
ZYgdZZYaXin august
iWaaYcaaWin de
YYYbbaYagin dollars
hWZaYaaaZin fees
aefVcaaZVin for
VhbbZaabWin from
XWfVYddYein here
ZhgZWXZYZin it
WhZaZZbaZin law
XXhcXXZadin march
aZYYZafbZin money
ZhWaUYYdfin my
ZaZagZZaYin necessities
YZgbaZaaYin november
XYhdYZZabin october
eYdXXbfYXin one
ZZjXYhWZVin there
WkYcYaZbXin tips
jXYabaYbXin total
WYZZababhin traffic
ZaYaYgZaZin twice
XZYjZZZaZin vs
eVZZdYZZfinch
iYaaWaaZZinch $
gXaaZaabYincl
XadehadVRinco*
XcbehYeWRincome
SoYWeaYbYincome $
WUadjbgXVincome .
aYXgaaZbZincome by
YjfWXZXbYincome list
ZYZYgYcaZincome not
kVZZXaabaincome tax
aZfYZaYbZincome this
ZYhXXgYZYincomes
gXYcZaZaYindi*
gYZaZaaaYinha*
gYZaZaaaYinhaler
YhaaZZaaYinhe*
hXadYaaaXink
gXZZcZaaYinner
YiZZXcaZXinsi*
XiaaYcaZXinsisted
gYZaZZbbYinspection
iXUVfchVVinst*
kUZaXfZaWinstalment
fXaaZaaaYinstalment #
iVaaYZabYinstalment $
cYWYhccXYinstead
XZXYgdaYcinstead .
YaZZYZlZYinstructions
gbZZYZaaYinsulin
oUZZYZbbWinsurance $
SlZbaXbbZinsurance paid
dhaXVbZYbinte*
ZkZaYZabUinterest
WlZaZZaaWinterest $
XhZaZZabZinterest .
XfZaaZaaZinterest from
hXbYXcZYbinternet
mUdZXYZaXinternet $
acYZXYZaginterview
jXUdcVdWainto
jaaYVbaaXinto my
jXYeXZZbXinto the
hWZaeZZZXinve*
bYYYYZcZhinvi*
YZZZZZcZhinvite
SfcVZaYchinvo*
TgUXYbaciinvoice
TfXZeYZZfinvoice #
WaYaXdaZhinvoice $
XjYbZYaaYinvoice paid
aZgZaZZaZinvoices
bgaaXaaaXip
aXZaYZZahipad
eaYYcYXZfipho*
dZYYdYXYgiphone
gaZaVZYZeiphone #
iXZaYaaaYiron
UXUVgaealis
YZWUkXWYmis #
VfWWhXWZkis $
YZZZgYXgXis .
fVWWcZeYeis a
XWZZYZablis at
YZZZYaZbiis due
YYXXhbeZZis for
ZZVdWafWiis it
UaZZXaaajis late
ZdXfZaWaais my
XYZZZaaaiis number
XYaZXYbbjis on
ZZaZZZaagis out
WYcbXbkYWis there
ZaXdZZiZWis this
ZZaZZZZbgis too
YZaahdZYYis wrong
hcZZXZaaXisa
faaaZZaaYisa $
XWXXdiXccisnt
YUWVehbiYit
eaeYkVYXUit $
YWaWYhWicit .
daXXgYcdWit @asking
aaaZaagaYit @places
XXXfdfYYait @receiving money
cbVZZfaeVit @times and dates
XYWXacdfbit @wishing and planning
YZZYZdhZXit @work done for others
aZZZdZWhYit as
XYeZgbZaWit from
YZZacYZgYit go
YYZYgZXhXit is
WeZZXkaZXit off
YZZagaaaYit on
YbZYWkZeVit out
bbZZYagaXit possible
fXZeaZYaYit this
WcXaiaaWait to
ZZZaZiZZZit twice
aaZYZagZYit understand
fbWYhaZXYit was
aZaZaafaYit work
gWfYYZZaYitem*
fWfYYZZaYitems
XXSXmcYbeits
YWZZjYYYgits #
WaZZnXZXbits $
YZZYXeZfdits @feelings and greetings
dXZfXXYgYits @insurance taxes and fees
ZZZZYZZZiits @weather and sport results
aZZZYaaZhits only
ZZZZYZaagits raining
ZWhWfWXdcive
XXnXYXhZXj
XYiYZYeZYj .
fXaaZaaaZjab
gfYaYZabTjacket $
YYabZZbagjacket for
cYaaWZaafjacket was
agZZcZZaWjam
cXeiWYYYZjan
VZgecZaWZjanu*
VafecabWYjanuary
YWjdeXWYZjanuary .
ggXXWXhZUjar
ahZZYZZaYjar $
iYYYXZgaWjar .
beWWdXiYXjars
bfZZYaaaYjars $
aZYYZagZZjars .
XgaaZaaaYjars at
bfaaWZaaYjean $
gaaaYZaaXjeans $
hYZaYZaaYjen $
cWaZfaaaXjets*
hXZZYdaZYjio
dbVXcdXXgjo
ZfZZdYaaXjo @giving money
WgaaZZaaZjo sent
TecbdbUYejob
biYYVYZadjob $
ZaWXfXXchjob .
XgZaZZbbZjob paid
aYlZYYcZWjobs
ZYiXaaaaZjobs this
fZaaZaaaYjoe
fXaaZdaaYjoll*
gVaaaZbbYjord*
iXaaZZZYYjudg*
iYaaZZZYYjudge
fYaaaaaZZjudge .
gXZaYYaYfjuic*
hWaaXZaabjuice
hXaaYaaaYjuice $
fYehZWWXWjuly
dVefbXXYZjuly .
XYfhXWWYfjune
aVgfYXXYdjune .
XhZaYaaaYjury
YgZaYaaaZjury duty
hXZUddccTjust
aaYaZhYYajust added
lVZaYaabXjust got
hXZZZZbbXjust paid
VlZZaZbaWjust sent
jZZYZaabWjust spent
XYfYfbZZYjust the
ZWWYbcfgXk
ZffaWZabVk $
fWYaYWiYak .
YgZZZZeZXk biet
YaaaZYZiYk can
YZYYZgbdXk co
ZaZaZXZiZk ghi
iWbbVbbbXk khuyen
iWbbYabbVk ly
gWaabaZaZk moi
VWZZifYdXk phai
hVaaXaaZbk run
fXabaZaZYk thoi
hXabYaaaXk tv
hZYXWeYYckara*
faZYWcYYdkaraoke
kUabXfaZWkaraoke $
gXZYYZZbckaraoke .
ZZkeRXYiVke
aeWkVZZZWke $
YagZZaYaZke chi
ZZYZZZbYjke chuyen
aahXbZZaYke coi
ZaZZZYZkYke di
YfaZZaZaYke duoc
YZjXaZZaZke het
fWYZYfaYake hoach
ZYeYZYYjXke no
ZajVaYaaYke ra
VXdjZaYbXke thang
YYjVZaabZke tien
YdTVadgeYkeep
YgaaXYYgXkeep it
YYZZYbYZlkeep*
YYZZYYZZlkeeps
WjaaXZbbWkem #
fbdXaWYYdkem $
gaZaXYaaakem .
WgaaZaabZkem be
gXaZYabbYkem cho
cYZaWZaafkem con
eVcYbdYZbkem danh
WZYcXYYfhkenh
hfcbTeZYSkeo
ieYYXXaaWkeo $
WgaaZYbaakeo @giving money
aXYiZUZafket
fdZfWYZZWket $
VYYYaaZanket xe
cXcVYYVfkkeu
deZaaZaaVkeu @buying
YYYaYaaaikeu @travel
YYXaYaaajkeu tui
fUedWXXYgkev
bgXaWXYZhkevi*
bfXZWXYZhkevin
gbZZZaaaXkevin $
UiZcZZZabkevin @giving money
YXaZZaaagkevin @receiving money
YXaZZaaafkevin earns
XgaaZZbaXkevin gave
fbfXXaWXbkey
fXaaaZabYkey $
gdZZXaaaXkeys
hXaZZZaaZkeys $
gWZYXaaafkg #
jWaaeaaaQkg $
WibbXbbbVkg ban
XfaaZaaaXkg duoc
XVabWaablkg gao
XZaaZaaZgkg roi
dgeYXYaZVkh
afZacaeXSkhac
gfYaXYZaWkhac $
ZZXcYZgbYkhac @alcohol and going out
ZZYcZZgbYkhac nhau
hfZaUYbaVkhach $
XegYYZaaYkhach .
YhZbZXaaYkhach bo
YYaaZgaaYkhach bom
hWaacYaZYkhach che
XVeZXbYgekhach chua
XiZbXZbbZkhach chuyen
ViZbZaaaYkhach ck
WhZbZZaaYkhach coc
ahZbYYaaXkhach den
UhabeYbZXkhach di
VfabYdabXkhach doan
VhbbZaabXkhach du
VjaaYZbaYkhach dua
ZcYYZZhaYkhach duoc
WUabYabbjkhach hen
bTZafgZbWkhach huy
VhZZYaYZgkhach lam
UlZbYZabXkhach lay
XZZbgaabXkhach o
bkYXWYhZUkhach quen
iVaYdWXXfkhach san
VieeXYYaVkhach tay
ZgZbXZbaXkhach thue
VeYbgZaaXkhach tip
WiaZccbZSkhach tra
fXaaZaaaYkhach ve
aaaaYYZhXkhach vo
hWaaZZbbXkham $
gXaaZZaaYkham mat
hUZZYZZbekham rang
hVYeXeZaWkham thai
fbXYaZWXhkhan
hWZaZcZaWkhang luc
WVZafZbbgkhat
cZWXbWeWhkhau
gWZYYZaadkhau #
iXZaYaabWkhau trang
YWccZVYbjkhi
XXZbZaZaikhi @giving money
WXaYZbbbhkhi @groceries
XZgWYZVegkhi nao
WYaYZbbbhkhi tieu
YdZfYZaaYkhi tru
XiaaZaaaXkhic*
WiaaZaaaXkhich
haVXWYeXgkho
ZhaaWaabXkho #
qSZZcXZaWkho $
fXZZYXZagkho .
iZYXVceXZkhoa
iWaaYaabXkhoa #
lVZaYZabXkhoa $
XgYZadZaXkhoa .
iWZZZZdbWkhoa @school and books
WZaaZYeZgkhoa @subscriptions
WZaaZXfZgkhoa app
WgaaaZaaZkhoa duoi
iWbbZaYbWkhoa tieng
WYhWeebaVkhoa*
faXZYZYZgkhoac
hWabZYbbZkhoac cho
jbZZWYaaYkhoai
gXaaYZaaZkhoai lang
UYhWfebaUkhoan
TffZdjWVWkhoan $
VeWWWYfcikhoan .
YYaZfeaYXkhoan an
YZfZdYZaYkhoan ca
kRgUSggaVkhoan chi
bhcZWcbYVkhoan cho
ZYjaXXeZXkhoan co
WVZbXZabnkhoan con
YZdZfYaaZkhoan cong
ZaYZXehZZkhoan cu
XYeZjfWXWkhoan cuoi
YabaXZYiakhoan da
ZZZZahZZZkhoan dau
aaZaXZZgakhoan de
XYgZYeaYZkhoan di
bYZYlfVZVkhoan do
abYbYWYiakhoan dung
ZZhbZYYaakhoan duoi
YZiWcdXZYkhoan gan
ZaYaYcXfakhoan ghi
VZncVYYbakhoan gi
YYZbXiaZakhoan hoa
XZbZgcaZYkhoan hoc
ZaceZfYWXkhoan hoi
ZacgXYaYakhoan lon
ZZiZXcYZZkhoan moi
XZcYfdZZXkhoan mua
ZaohVYSaVkhoan nao
YaWZjbZYakhoan nay
aZgYabZZYkhoan no
jYXbbWaYakhoan nuoc
jYYbXaZZYkhoan o
WZZbhaaaZkhoan sieu
YZhaYeYYZkhoan sua
VYZZfaZeakhoan taxi
QikTZeeYUkhoan thu
bagYacYZXkhoan tien
UagZcaeXYkhoan tra
ZYhaZYZaakhoan tren
YffYXcYZYkhoan tu
XhZaYfZZWkhoan vay
YYeZgcYXZkhoan ve
YYZakeYUZkhoan vua
fWWgXXZZfkhoang
YaYhaaabXkhoang may
ZWZZVXZjhkhoc
haXXXYXXjkhoe
ZZTTVhYrZkhoi
lWbbXYYYYkhoi $
XYZZZYYqXkhoi .
YYWYYgaddkhoi @asking
WjabWZbYZkhoi @refunds and paybacks
ZZXaahaYZkhoi danh
YZZZYXZhfkhoi di
XZZaXcYiZkhoi ghi
aaZaZYZgZkhoi luu
YXaaYkaZZkhoi so
WjabWZbYZkhoi thoi
XYaZfgaXYkhoi tinh
ZfaaXaaaYkhom
TSXZcdggekhon*
SSXYcdghekhong
gXaZkYYXWkhong $
RVbgSVjcjkhong .
baYYZZiaWkhong ?
aYaZZZjZWkhong a
dYYYXafXekhong biet
bbZZZYWlWkhong can
aaaaZZhZWkhong chau
YaZZbZYZhkhong cho
ZaYZXhYXgkhong co
lYaaYZYZYkhong day
aaZZZZXZikhong de
aYXgZYkYVkhong em
abYaXXXmYkhong ghi
ZaYYYdjXXkhong hieu
aaZYZYXkXkhong luu
PYYaZmXUmkhong mua
ZZgYZaYackhong nhi
UYaanbXhRkhong phai
jXZaZZaaXkhong tra
ZZZZZefZXkhong vay
hWYfbeXYWkhop
gYXYYdcYakhoá
YZgYeebTXkhoản
gXZYZaYYfkhoẻ
fVZYbYaZfkhu
fWZZcYaYdkhu hoi
WfdaZaaaYkhuong
feaXdXdZTkhuy*
hfaZVZaaVkhuyen
gYaZZZaaZkhuyen hoc
WiaaZaaaXkhuyen khich
fdbbVaaaWkhuyen mai
gXZZZadaYkhóa
YYZZXZagekhóc
gaZbWYZaakhô
VUYZbcdfdkhông
faaabZaZXkhăn
cXZZXZeYfkhẩu
aZXYVeYmXkhỏi
efXbYWYYcki
cfaZXaabWki #
dYWdcXYYfki nay
aXbXehVcYkia
eTdVeeYYbkia .
YfXeZaabXkia kiem
gWcaYbaaXkia la
hZXaZabbXkia minh
YZZaZdZfYkia roi
cZWgZabbXkia tieu
fWZZYZaZfkick*
fZaZZWZaekids
YiUcZYWXikids .
jUaaZabbWkids for
WgaaaabbXkids gave
cYfYZZaaYkids in
YZaaYaabfkids is
WfaaaZaaZkids paid
gXaaaaaaXkids shoes
adcebWVWckiem
fcXVSZaZkkiem $
YXZYiaZZdkiem .
XYaZgaabYkiem dai
abYfZaYaYkiem dc
UmVkYaYbSkiem duoc
eVgVYcYZdkiem tra
ecYYVYZagkien
iWaeXZaaXkien*
hWZeXaaaXkieng
WdVXYboXZkieu
aZXaZahaYkieu @asking
YfZZZYhZXkieu @giving money
ZYXaYYnZYkieu gi
XaXYalYXckill
YXZZYlaZZkill the
fXaZZaaaakiln
aZYYYZZajkilo*
aZYYYZZajkilos
WXZZaaaakkilos .
haZXgcXYTkim
idZaXYZaYkim $
ZacZgXZaYkim .
gWaaYaabZkim chi
WhdYYYZZbkin
fXYYYYdZekind
XXZZfbZfXkindly
ZaYaZaafZkindly @deleting
dfYXcVcXakinh
iWaaZaaaXkinh can
XaaZfaabYkinh doanh
kWaaYZaaXkit
hXaaYaaaYkit $
agXddYYZXkitc*
bgXddYYZWkitchen
TdcgXZXadkiếm
fWdWZbZZckiểm
ZYXZYZiZbkiểu
edXceZZYTkiệm
XZZZXeZYikkk
XZZZXfaZhkkk .
gTYcXZaYikm
gXaaZaaaYkm #
fXaaZabaXkm $
eWaZYYaXhkm .
VYYaYabbjkm on
XYZaaaaafkm today
fXYZYZZZgknee*
dWZZYZaafknife
aeYYhXZdWknoc*
YYaagZbbZknock
XcYYcZZZgknot*
PQXcdaijdko
XYaZiYYXfko $
RTejUVnVgko .
WYZaWgYfdko @buying
XeZZXcYiWko @wishing and planning
eaYZXYkWYko biet
ZaZZYYXkYko can
ZYXXWfcecko co
YZaaYYYjZko ghi
XgabWeZZYko lay
ZZZZYZXmYko luu
YYZaXgZYfko mua
UWZZoeXeTko phai
XgaaYZbbZkoi
jXZaYaZaYkopi
fXZZYeZZYkota
YiZaXaaaXkowa*
WcZYgZZZckpi
lWZYYZbbXktx
iXaaYZaaYktx $
iWaZYbbbXkwh
chYeWZZbTky #
heZhVYZZRky $
TZZZXZYaqky .
XfaaaaaaXky duoc
VXfYYZZakky roi
dVaaXaabeky thit
cVYeYZZagky truoc
hVYafYZaXky tuc
XbZeYfZaXky yeu
VfZceZZaWkèm
ZVifYZbYWkê
bZbXXXXehkêu
ZXZYZaZajkẹt
bhYYXdaZXkế
ZcYhXZdYYkết
ZZZZZZZkXkệ
bZbeVabZckỳ
kZZZUYbZbl
fWaaZaaaYl #
nVaaXaaaWl $
ZUdWmXdWZla
UbdXmZZaVla #
gZVSoXeZUla $
aXeZWfYZcla .
UWebWWfYila @asking
XZdagXZbZla @buying
WYncWYYbYla @deleting
YYYZgZaacla @gifts and occasions
XYZYhfZZYla @groceries
XZZZfeZZZla @receiving money
WWbeiaYYala @times and dates
bZXakXYZala @wages and income
YZVaXaXbmla bao
ZahWYYcbZla cai
ZaaafYaZYla chi
WXbXjfZaXla cua
bbaagZYZXla do
gYaaXaaaYla e
WYifTWkZVla gi
aXZfiXYZVla hom
VZoZVZZbZla khoan
XYVjWZYbgla may
WYeafXZbZla mua
YZYadZZagla mung
YYfYgYaaXla ngay
YgabaYaaXla qua
ZaXYXalbXla sao
ZZXZmXYZala thu
YYZZjaaaXla tien
dWYagYadWlabe*
XgaaYaaaYlabor
XgaaYaaaYlabor $
faYeYZZZYlabour
ebXXfXYZclac
jWaaYaaaXlac $
VbZYgYZaflac .
hWaaZZaaYlad $
gYZaYZaaYladder $
WfZaeZaaXladi*
VfZaeZaaXladies
jWaaYZabXlads
dhXZZcZZVlady
ZdbbdXZdUlai
eaZVddWWflai #
ZlWVkTXcXlai $
ZQegcZYkRlai .
hVZZYadaZlai @car fuel and parts
ZYeahXYZYlai @deleting
gYgaXZZYYlai @groceries
gaZdYZZaWlai @places
ZhYgXbXZWlai @receiving money
jVaaXZaZZlai an
YZWjabZaWlai bao
faahXYZYYlai bo
lVZaXZaZZlai chi
fZcYdYZZXlai cho
aahYaaXaXlai coi
XdZYgYZaalai con
ZaYZZZZhZlai da
gVYZfZZaYlai dong
WhWgXYgYVlai duoc
gYabXZaZZlai giay
WYdZiYbZYlai giup
ZiaaYZaZYlai gui
ZZfYacZaZlai hoi
ZZjXcZYaXlai hom
WXeZhfYXYlai khoan
XZaajZYZYlai la
ZYYhZZdZYlai lo
mWbbUaaYWlai mai
VfhgWYWZYlai may
VmbZYZbaVlai minh
eeYfZZYaVlai ngan
eVdYfYZZYlai ngay
afbbXaaZYlai noi
XXZYgkZYYlai roi
WhYXfYYZclai so
XXYWabZbllai suat
VhcZZZaaZlai t
jUZZXZhZXlai thang
hYZYYZfYXlai the
fXZZYfaZXlai tiem
PneWfaZZVlai tien
SqaYWbcbVlai tiet
VgYZWdaZflai tra
VhaaZaaaZlai trai
hYaaXYaaZlai trung
baYYaYgYalai tu
hXWeabXXalai vay
WkaZXaaaYlai ve
iWXXcaeeUlai xe
beXYTWicblam
YoXWYZXablam #
deYYWYYjVlam $
dUXcYXZYmlam .
VdWWWXpcalam @asking
bYWeaZhZVlam @receiving money
fZabXYZYclam @times and dates
WiaaZaYaZlam @work done for others
ZYYfaaeaXlam dc
YfbaZaZbYlam do
YZWeaZiZWlam duoc
XXWXZYmfYlam gi
ahaaZZYaXlam ho
jXYXVXghWlam lai
WlXcZaYaXlam ngoai
ZaaZaZYiYlam nua
WWZZgfYZclam on
hXaaYaaaYlam qua
gWZaYZcaZlam rang
hWZYYYYXilam roi
YYXXXYoZclam sao
ZZYYZakZYlam the
QkjfVZXaXlam them
jUaZZdZZWlam toc
mUbaYZZbXlam vo
gaYaXZaaZlamp $
XalRcgYValan
hcTXfUXYglan $
ZSfWkdWXclan .
YYYbYhabalan @bills phone and internet
cWgZWZZadlan @buying
SkgYWfZaVlan @giving money
faaXXZZaclan @loans and debts
aZfZZZdaYlan @receiving money
YXZbYiaaZlan bo
WhfYYZZbYlan cho
ZakYZZYbXlan cuoi
fYXZYYiZYlan dau
bVhYXYaaglan di
YYhYXXZaflan do
WXYZabZbjlan hoi
XYabYhaaalan kia
XYgZYZaadlan mua
iWZaZbabXlan muon
aagYaZYbYlan nao
ZYgXabaaZlan r
YXjYYeYbXlan roi
aXYaYhaaalan tien
UkdZXYabYlan tra
ZZabYhZZZlan xoa
bhXWYYXYhland*
WjaZYaabXlanded
XgaZZaabYlanded $
fXaaYaabYlandlord $
WYZaZZaaklands
WYZaZZaZklands #
fYXZbcXZblang
gXbbYZbbXlang #
gabaXZabWlang $
hXXZWYdXhlang*
cXZYVZdYilanguage
YaaaWaXZjlanguage to
ZgZXZZWbdlanh
iaZZXYaZalanh #
gaVWadZZblanh $
VgbaYabaZlanh cho
TlXfVYaZdlanh luong
VhaZZaaaZlanh tien
gaZWYdXYclao
eXZagYaZXlao $
VdXYcfbXdlap
VhaaYZaZdlap may
hYbaWabbXlaptop #
kUaaWabbXlaptop cho
hXZabZaaYlase*
gXZaaZaaYlaser
fYZabZaaZlaser tag
faZZbZaaYlash*
fXaaYaaaZlashes $
WVgdeeYXXlast
TYhgUXXYjlast #
XVmVVfZZelast $
acabbiVVYlast .
XbYZfgYYYlast entry
ZZaYjYZaXlast friday
aZdfeVgZRlast month
gcYZUbWZelast night
YXdWlhXWVlast one
aafYaZaaYlast pay
ZafaYZZaZlast three
YYhYXYaaflast time
YYcdYgYaXlast two
dVedebbWSlast week
ZYiXZZaaYlast weekend
XfWeacYaXlast weeks
ZYbXaVVmdlat
jWZaXbbaXlat #
WYdXXYYiflat .
YaaaYYZkXlat nua
bcUadYXaelate
baXXeXZYglate .
VZZZYaabjlate again
aWgVVYchblate*
dXWWXacjZlater
cXWWXbciblater .
jWZabYaaXlatt*
jWZZbZaaXlatte
fYaaZaaaZlatte $
idWXYbbWblau
cgaaXYabXlau #
lcZZVYZYZlau $
kWZZZZabXlau .
gXbaXaaaXlau ga
ibXYWYZZelaun*
hbYYWZZablaundry
gVZaYaZaclaundry $
diYZYZaaXlaw
XgZaZaaaZlawns
XfaaZaaaZlawns $
hXdZXZaaYlawy*
hYdZXZaaYlawyer
bjdVXeZTYlay
coXZZXYbTlay $
VfaaXgaZYlay .
XhaaYaaaYlay cong
aYYZZgXYelay dau
QhdXbWgWelay lai
aXeYfZZbXlay rau
ZYYZYgZaelay tien
agZaYYZbYlay ve
gYeYZaZaYlaya*
gYeYZaZaYlayaway
gXdaYZaaYlayo*
cYXfbeaVale
bffbWZXaVle #
fXXXfXfaWle $
WacbWfXYele .
ZZYgZabbXle @savings and investments
VcZagaabXle tan
ZZYgZabbXle tiet
gXaaZaaaYlead $
cfZaYZaaXleag*
cfZZYZaaXleague
ZfZYXZaaelease
bcUYWVWpdleav*
ZbVZZXXqWleave
XZZZXXZqWleave it
ZZaZYXajYleave that
XhYYWXaXlleaves
UfZZWXaZjleaves #
VeZZYZaZgleaves $
lVaaXaaaYleaving
jWaZYaZaYleaving do
gXabYYabZled #
ahZZYZaaYlee
aeTjZXUXileft
cgaZXZaaXleft $
VUWiXZXZoleft .
abaYgZZaWleft a
YWZZZaaaileft in
XlaZYZaaVleft me
jXaZZabbWleft my
aZZfaaZbYleft of
WhaaZZabZleft*
XhaZZZabZleftover
fZZaYZaaYlega*
gXaaYZabZlegg*
gWaaZZaaZlegi*
gXaaZZabYlegion
ZXfZYdaaYlego $
hYZaZZaaZlema*
hYZaZZaaZlemak
gYZaZZaaZlemak .
ZgYYcYZZdlemo*
WhaadZaaXlemonade
cXZZYZaaglemons
VZUYgYdXklen
bVZYXeZahlen #
UUYWlWYanlen $
XdXYXegYalen .
aaYYZZYahlen @asking
VhbaZaabYlen ban
abaYZaWZglen duoc
XhZfXeYZVlen lai
kZWVWVZfflength 0
hcYYYWXZflength 1
XeZbcfbXTlength 4
hXaaZaabYlengths
XXXWXZimWlenh
ZZaaZYYiZlenh .
ZaYXZXfhXlenh @asking
gWYZebZZXlens
fXaaZaaaYlens #
fYaaZaaaYlens*
gYaaZaaaYlenses
ifbYaaXZSlent
VkbZXXabZlent .
XfZaZYabalent him
hVaaaaaaWlent my
gXaZZaaaYlent tom
dcbXXaXYfleo
iXaaYZaaXleo $
YXeefYZZWless than
cgWXbaYZblesson
iZZaXZbbXlesson $
YbfceVaYYlessons
ZbfTYZVhdlet
YZYZcYZjYlet it
VagVXcXdflet me
WZWXcWWhjlets
ZaZaYZYiYlets @correcting
XcZZYZZZilets gooo
ZaZaYZYiYlets not
bcXXWccZflett*
cYYYYcZagletter
hVaZYaaZdleve*
hVaZYaaZclevel
gVaZYaaZdlevel #
ZfaWacZZZli
agaWabZZYli xi
dgaZXZaaWlibr*
dgZZXZaaWlibrary
gWaZZabbZlibrary $
hXabYZaaYlibrary fine
lVZcZZZaWlice*
kWZcZZZaWlicence
kXaaXZaaXlicence $
gWaaZaaaZlicense
XbhScdbWblich
afZbZaZbXlich #
gZYZXgZZXlich $
gWZaYaaaclich da
WVkVYbfZblich su
fUbffYYYVlidl
kWZZYaaaYlidl $
hXaaYaaaYlids $
XYoZZYZaXliet
XXnaZYZaXliet ke
chZaYZZbWlieu $
abZZXYZZhlife
jcYYXYYZblife*
jWWWcbXbcligh*
hXXXcbYablight
iXaZZaaaXlightroom
dWYbZbZWflike
UVYcVYfYplimi*
UVYcVYfYplimit
WXZZYZYZolimit $
XXbZYaZajlimit of
edYYXYYZfline*
ecbTaaVbflinh
lRXWeYZYhlinh $
cgdZXYYaWlinh .
ViaaZaabYlinh cho
WiZaZabaXlinh dua
XgaaaZbaXlinh gave
dYfXYYYfZlinh tinh
ahYZXYaablinh tra
iXZaYZaaYlini*
iYaaYZaaYlining
eXYZYZfZclink
iYaaYZaaYlip
gdZZXZZZYlisa
gaZaYZaaZlisa $
aXgYYZZadlisb*
aXgYYZZadlisbon
ZZsOTfeXYlist
ijVXWZYaYlist $
WXhVYifYVlist .
ZZhYaZZZZlist all
ZagZZZZbZlist everything
ZZiXYZdbXlist for
aYjXaZYbZlist my
ZZfXaZfaXlist of
ZYiZaYYbZlist the
ZagXaaYaZlist what
gcVdbVdXYlit
haYZgZYaUlit $
bdYgVYYYclit .
ffWcVXcZZlitt*
gXaaaZaaYlitter $
egXcWXcZZlittle
iWZbZZZbYlittle ones
hWaaYaabZlittmann
XiWcWXXZjlive
XXZZaaZaklive at
XgZYYZaadlive toi
fcYYeYZZWlive*
ZgYYeZZZXlivery
YYiaaZZaYliệt
dbRjQdcaZlo
icZfWXYZWlo $
VcXeXddYblo .
aXXkYbXYalo @asking
ZaaaWfeXZlo @correcting
WiYeZZYaYlo @times and dates
baXlaYYYXlo @wishing and planning
ZbYjaZYYYlo chua
ZaZaXgeYXlo ghi
jaaZaXaaVlo mua
dXaZZiYZXlo tay
bcXYecfXUloa
hWaaYZaaYloa $
dfWWbbXWgload
haZaYZaZYload*
ZbWYVliXUloai
ZaYaYgaZaloai @deleting
ZaXaYgaZaloai khoan
feWadZZZWloan
kWaaYaaaXloan $
hXaYaZabZloan .
WgaZZaaaYloan came
WgZZZdabYloan from
XhabZaZaXloan in
iVabZZabYloan payment
fXaaZaaaZloan repayment
dYZZYZZaflobs*
geiXWZXYWloc
ZfaZYdZZXloc #
YZhaZYaaZloc cac
fVZaYaabdloc nuoc
aZhaYYZbZloc ra
fZZZYZeaYloca*
lcYZWbZZVlock*
lWZZYZZaXlocker
iXZZZZaaYlocker $
hWZaYcaaYlocksmith
YiYgXYaaWlodg*
ZgYfXYaaXlodger
XgZcZaaaYlodgers
iWeUVWeadlog
naZbYYYZVlog $
YZeYZYXYhlog in
YaYaaYaXklog me
ZaaaaYZfYlog that
YYfYYeeYXlog the
fXaaYZZZelogi*
gXaaYabaYlogitech
ZgYZXZZaelogo
chZdYXZZXlogs
XgZnSVYXdloi
dgXWWXYZiloi $
ZgYfYYZaWloi .
edZgXYZaUloi @asking
YeYgZZabWloi @receiving money
YbYgaaabWloi duoc
YYYiaaZaYloi hay
XYXhZYgbWloi lo
XWejZZbbWloi may
aZXiZaaaXloi nhieu
XifZYYabWloi ra
YcYeZdZUdlol
YYdWhcUfWlon
gaZabYaaVlon #
bcZalXZXVlon $
YZcYhWYYdlon .
bXcYdXXYflon ban
eYaYYYagYlon cho
YZgeXYaZalon nhat
XZaagYYgXlon roi
XYaaheZZWlon so
fXaYfYZZZlon tien
fZZaYabWblong
lWZZXZabXlong $
ZfcZXZaaYlong xuyen
ZgZZbZaaXlong*
bUjZWYdZblook
YYiZZZaaZlook @repairs and services
cYfaYZeaVlook at
XYiZZZaaZlook up
aaXhaaXdWlooking
aaYfaaYdXlooking .
fXaaYbaaYlooks .
YfXWbZZZglop #
jcaZWZaaWlop $
beYYXXXhalop .
YZZfZaZaZlop @asking
iWaaYabaXlop cap
jXaaYabZWlop sau
iVaaYabaXlop xe
VXYcXoaaXlose
XYZZYmaaXlose the
gcTYUadYglost
bWXXZZabklost #
jRXZYcbbclost $
edZYXYgZWlost .
cgZZXcZbVlost the
haXXVfYXdlot
hWaaZZaaYlot #
fVZaZaaaclotte
fgXYYYZaZlottery
cfZaZZaaXlottery $
XfaaZaaaYlottery .
XgZaaabbYlottery win
aZdZYfaZXlotto
iWZaZZaaYloun*
hXaaZZaaYlounge
VaYYXYXeolove
XXaaYaaajlove to
cdXXYYYYhlove*
beXXYZYYhlovely
YYZZfYZZelower
YYZZfZZZelower the
ZbYXXigYWloại
gbZZYYbbXlu
YjVeXcYXalua
XgaaZaZbYlua #
dhZdXYZaVlua $
YgZaZaabXlua @giving money
gXZdYZabXluan
fXZdZaabWluan van
jVZaZdZaXluat
aXZXdadVeluc
gZWWVeXYkluc #
lVaaYYabYluc $
ZaYYaagbYluc duoc
VXYZmZZbcluc nay
gYaaZaaaZlugg*
fYaaZaaaZluggage
ZYXZjZaaYlui
fYbZYaabZluis
XfZYXYYdflum
XjYYYfaZXlun
faaUcdZYZlunch
jXXZccYYYlunch $
cZaVZeXaelunch .
YfaZZZbbYlunch and
hXZaZZabYlunch for
fZaZYZbbYlunch i
hWZaXabbYlunch on
XXabiZaaYlunch to
gVZZaeaaXlunch was
iXZaYaabXlunch with
fdcXVXXfblung
hXZZYfZaYluoc
jaYZbcZYUluoi
YiaZYZZaYluom
YhaZZaZaXluom duoc
YcVTZgYegluon
gbaaXZbbWluon #
fZaaeXaaUluon $
WfXVWfWdhluon .
VjaYYYYZgluong $
UcXiYXXYkluong .
VhaaXabbZluong bao
hVYYeYabZluong be
fWcXXYaafluong cho
hbaaXZaaWluong co
XfaZXeaaYluong cty
ZoZYSaZcXluong cua
WhacZZaaXluong cung
jaaaVZaaYluong giup
TgYdeYdZWluong huu
qTaZWZZbXluong kho
eWZZgZZZYluong lai
XVaXWbcbmluong len
jUZdYZabYluong nhan
XgaaYaaaYluong part
VfYZgZabWluong t
decSebXZYluong thang
VeaZeaZbZluong thu
WgZZdZaaYluong thuc
VkZZYaabXluong tuan
bgcdbVZZTluong ve
ZXagZbZaZluong voi
jVYYYdeZWluot
hYaaZaaaXluot $
kWaZYaaaXlut
gWaaZZaaZlut $
ZZdUSTdraluu
ZaXZXYXpXluu .
ZaZaZZagYluu @feelings and greetings
ZaeYZXYgYluu cai
ZaaaZYagYluu nha
iXZaZZaaYluye*
hXZaZaaaYluyen
XbXXacXefluôn
gXaaYbaaYluật
gYaaZaaaYluộc
hcYZUYZably $
XhaaYabbXly ban
hSYZTeaaily ca
ZXZZdYaafly qua
XgaaZaaaYlyft
bWaXjXdXblà
aeZaVWfaalàm
YXYZXYZkdlát
cfVgXXYYdlãi
TkZaWZaadlãnh
cVZZZaabglê
ZbVZeXcXglên
ZfZZYZZbblòi
YZYagZabZlùi
XfZZYabZblúa
adcZUZaZdlý
YacXWWalblưu
ZgXZaZaYclương
gZaaZZaaYlưới
gXaaYcaZYlưỡi
XXaaZaaaglượng
gXZZZbcaXlượt
bbcZdYbcTlại
ahaXZabWZlấy
dYlUVgbYVlần
ZgZZbYabXlầu
UWYakdZZblận
cXXXaZdYilắm
caXgXZXaalệ
ZaYYYZggXlệnh
YaeVbbbXclịch
hWfZXZZbZlọc
aeYiZZYZWlố
hVbaeYaaWlốp
gXaaZZaaYlồng
fZWhWXdYZlỗ
cbbXXZYZilỗi
XYYXhdWdblộn
dadaTWZdclớn
beaaVYXcdlớp
XeWkYYbaWlời
dYZYYedcUlỡ
fXaaZabaYlợp
haWVWVdaim
fXZWWYYZlm #
pSaaWZZeVm $
UhYYWYYefm .
hWZaWZZaema #
fcXVhZXaZma $
ZWfXjgXWUma .
YZaYXaaZjma @wishing and planning
WhZZWYaaema cho
XXbWXeYZkma chua
XXZZgdYZcma co
bYZYYZZaima con
bZYZdgZYXma dau
cfZaXZaaWma dua
YYYZhhZZWma ghi
WkabYaaaVma gui
YXcgXYYaema het
aaaafZZYYma la
YaZZYbfabma mat
dVaaXZZZima minh
XXYaXabbjma mua
XhYYYZiYWma no
fWYaecaaWma quen
ZZYciaXaXma sao
XYaaVYZkema thoi
ZZgZYZZeXma toi
agaaXaaaWma tra
XiaaZaaaVma vua
dbWZbVdXhmac
fdZaXYaaXmac #
YZZaXZaZjmac qua
hZaaYZaaXmacb*
haaaYZaZXmacbook
gbaaYZaZXmacbook $
ZUZahZZZdmach
dfVbUeYWcmach*
edWcUeYXcmachine
gWaZZaaaZmachine @repairs and services
XgaaZZabZmachine at
fXaaZaaaZmachine service
aYZaaaYagmad
RlYcdZXZZmade
TnWWeZZcYmade $
hZZYWbYacmaga*
hZZYWbYacmagazine
YWaaaZaagmagi*
jXZZdZZZXmagn*
ZZUUUZXjqmai
hUZYYZaZfmai #
ffZZXZbaVmai $
XZYYYZZiemai .
ZaZbYZYjYmai ghi
TXZaZabbkmai minh
mXcbUaaYXmai nha
TWabXabbmmai phai
YYYYaZZZlmai thi
UeZaZZaagmai tra
fWZZcaabYmaid
iVaaYaaaZmaids salary
XgaaZZbaYmailed
fXZaXYZZhmain
PYXgoUdXcmake
ZYYYYagadmake a
bZWgabZbZmake from
WVebkXbYYmake it
YYZZmYZaXmake that
UZWZkWcZemake the
dZVcdXXYfmake*
VUXfgYYZhmakes
WVZXgZbaimakes $
geYYXZZaZmakeup
gWYZYaZbcmakeup $
gbZZZZaaWmakeup .
iXWgXYYZbmaki*
ZZYhYZYacmaking
gecaUeXYVmam
hcZaXZZbWmam $
gXZZZaabYmama $
gYZZYaabYmama*
faYYfZUWfman
hVZZWYaafman $
gXZdZZabWman @receiving money
fXaaaabbXman came
faYXVcXZhman hinh
bWYZcZZZgmana*
ZYZaZaaagmanager
hWaZZabbXmang #
daXXhXZaZmang $
ZfaZZaaaYmanh
dXZZYaZafmani*
gYaaYaabXmanicure
eYYYXchYXmanu*
cZYZYZhZYmanual
VWZehXXYgmany
abXgaaZaYmany coffees
hbaaYZaaWmap
hXaaYaaaXmap of
XdecadVVbmarc*
XbfcbdVVcmarch
iXYZYabbZmarch #
WhXYXYabgmarch $
TZiccaWXcmarch .
hWYbYZZacmarg*
fXZbZaaaZmargin
afXcVZXYgmari*
YgXcWYYZhmaria
ZhYdXZZZamaria .
VhZbZZZacmaria @giving money
cbYYhXcZWmark
ZYZahZZaZmark the
dffbTWXYdmark*
chdcVXYZYmarket
fZZZZabbYmarket $
bhdXZZaaVmarket .
hVYZZZaaemarketplace
hWZaZabbYmarketplace $
XgaaZaaaXmarking
bXYYYZZakmarr*
VYYYaaZalmarried
VZYYaaZakmarried for
gXaaYaaaZmars*
fYaaYaaaZmascara
fYaaZaaaZmask*
hZaYZbZZYmass*
iXaYZbZZamassage
gXcaXZaaZmassage $
gcZaYZaaXmassage .
hZZaXZabXmast*
hZZYZWcWemat
oWYZbaYaUmat $
VdgWbXWYjmat .
YZYfaaabYmat bao
bgZZZYZbYmat chuoc
XYaZYaabhmat dien
WXZZYYgYjmat khau
VfaZgZZaWmat ong
hVZbVZhZWmat phi
aeXYYZgbXmat tien
lWaaYZaaWmat toi
agWcYWYZdmatc*
gXceXYZZYmaterials
XgZaZabaZmaternity
XgZaZabaYmaternity pay
edYYXYYYfmath*
hWaaYaaaYmati*
gXaaZaaaYmatinee
gXaaYaaaYmats
dcYYfbbXVmatt*
hWaaYaaaZmattress $
YgZaZaaaZmatu*
XgZaZaaaZmatured
gcXZSfbXbmau
iWacWaabXmau #
nUZaZZaaWmau $
bcYYXYZZhmax
bWZYYZabhmax $
aZhgVaYWZmay
YlYZYZbaXmay #
jXVjVXeZVmay $
WSajacZXfmay .
aiZZZZZbWmay anh
dfZZYZabXmay bom
gWfeYYZZVmay bua
dZgZWfbXVmay cai
agZZYZabYmay cay
WhXbXZZbdmay chi
VhYYYdZaamay cho
VjcYYZYabmay con
iXbfXYYZXmay cu
ZYgXZbabYmay cuoc
WXcjYXYaemay dong
ZYhaaZaaXmay dot
YfXdZaeaUmay duoc
fWcYWcYZcmay giat
ZZWWaZZYnmay gio
ZYfYaaZbZmay hom
kWZaYZabXmay in
YYpUZeZZUmay khoan
XWsTaZZcVmay lan
ZbZZYYaafmay lanh
YahXZaabXmay mon
YdXXZZiaamay nay
YafWZaYaemay ngay
cYbYYZgbWmay nguoi
geYXYZabWmay ong
YYXjZaabXmay phan
ZYVkaZaaYmay roi
gXaaYaaaZmay say
WWZhYYXajmay tien
haXXXXbZfmay tinh
WZWkaabbXmay tram
XYXkZZZbbmay trieu
ZgYYXYZafmbb
XiYZhYZYXmc
dXZXYZZajme #
elWVXWYZfme $
cXXhXYdYbme .
YZXXZZfZhme ?
WVZdbZgacme @asking
YYZbZdaYfme @deleting
adXfVgYZZme @family
bdXYXcgZZme @feelings and greetings
WjWWbcYYfme @giving money
fYacYcZZYme @groceries
XhYYWcZZfme @repairs and services
bcedXVVYfme @times and dates
fWdWYZdYdme @wishing and planning
TeYiYXVZime a
YZjbYYYbYme all
XZYdYZjaYme an
jWYdXYcaWme and
WXYfdYYZgme at
cebaVZbaYme back
hZbaYaZbWme ban
YZZYZZbagme before
QsZaZZabUme cho
WgaaaaabXme chong
VnZbVZbbWme chuyen
WgZZXZcaeme co
jUZfXZabWme con
aZgYaZYbZme everything
UjeXXXabdme for
SlfYXYYaame gui
ZZVaaajaXme how
YZZYaaZahme if
VXZahfZaYme la
fYZaZeZYXme lo
YZZZZaaagme luck
YadjYYZaUme money
aUZbYYabime mua
WfhXYdYZXme my
hVacXZYZdme no
YYYahZaaame not
ZZZaZgaZYme off
YXfbYYZZgme on
bbcYWUWggme out
ZZhaaZZZYme see
aZWgaaZbZme since
dVbcafYZXme so
YYYXaabZime spend
iVaaaaaaYme split
UZbebbZbbme the
ZXgdaaYbVme this
aaYcXXaZhme to
TeXZfbYZeme tra
WhYYWcZZfme up
XiaaZaabWme vua
XfaaYZaaZme w
YZgaaZbaWme what
fTXeecYYameal
gXaZYcaaYmeal deal
fXaaZabaYmeal*
fXaaZabaYmeals
eZVVVdgbbmean
ZZXXYZiZemean .
TWYYoYegUmean*
UWZZoYXhWmeant
VXaapZZYXmeant $
XZbbgaZZZmeant to
jYXcaZZYZmeat
iWZZYaaaameat $
hbZcXZaZWmeat .
iWaaXZbbYmech*
gXabXZbbYmechanic
gbYcbYXYZmedi*
bfZeXYZaXmedical
iYaXcYZZZmedicine
iWcZXaZaamedicine $
fXaaZaaaZmedicine for
gXaaZaaaXmeds $
dVYYXYZZmmeet*
fWYYXYZZkmeeting
XXZZZZZZnmeeting at
bZZcXYZZgmei
fXaabaaaXmeiji
iXaZZaaaXmem
hXaaXdaaXmembership
gYaaYZabYmembership $
ebXfeXYZUmen
fXaaZaaaZmen vi
bbYYYYgYbmenu
caZbWcWXhmeo
fXaaZaaaYmeo #
dTdWWdYZlmeo .
YgaZZaZbXmeo con
fYZbXaabZmeo thang
ceYYXYYYhmerc*
XgaZZabbYmerch
eXYZYZaZfmerr*
fXXXYfYZfmess
ccXYXbgbWmess*
ZaXZZcfcXmessage
fZVWVZXapmet
kXabXZbZWmet $
XZaZYZaZjmet qua
hXZaYaabYmeter $
kVYYZaZZbmetr*
jXZZaaaaXmetro
hYaaYaaaYmetro pass
gdYYaaZYXmi $
hXaaXYbbYmi cay
eVZYYaabfmi goi
hXbaXaaaYmi khong
gWZZeZaaWmi ly
iXaaYaaaXmia $
YZaZZaaafmia has
dXfYcYYZYmias
fWceXaaaWmich*
iWZZXYZYemicr*
gaZaZZaaYmid
dYYYYYaahmidnight .
jVYYXZZbfmien
hXaaZaabWmien $
fXaaZaabWmieng dan
VeaaaZZadmieng dat
VYYaYXZflmigh*
VYYZYXZfkmight
VYYaZZaakmight buy
aYaaZYaafmight get
bXZgYZZacmile
YhXXWYhYdmile*
VjYYYZhZXmileage
XgaaZaaaZmileage claim
bbYYXYdZfmiles
WeZZZaZafmiles .
WhaaZaaaYmilestone
XgaaZaaaYmilestone #
faXcbZXXbmilk
lTZZcZaaWmilk $
hYaZYaaaXmilk tea
bWZZZYZcgmilk*
gXaaaZaaYmilker
gXaaYaaaXminc*
gXaaZaaaXmince
gXaaZaaaXmince $
WWcYXbWnbmind
XYdYXcYlWmind .
jYWXXhXeWmine
kWaaYZabXmine $
gXZaYeZaYmine @asking
XbZeXZZYgminh
aUZYZZYaominh #
YiWSaXZYlminh $
OgbfWgYaaminh .
bWcjaXcbSminh @asking
jTiVaYcaUminh @buying
TUXldWWegminh @correcting
cZYaYfaZZminh @deleting
hbacdZYYSminh @giving money
fZcddYYZSminh @groceries
XZbhbXWZeminh @loans and debts
kWaYYZbcXminh @meals and snacks
TXbWfcYZhminh @receiving money
daZZYfbYXminh @refunds and paybacks
WhaYZaabZminh @selling and takings
eWWWcaZajminh @weather and sport results
aXZVYbfZgminh @wishing and planning
iWaYXZabbminh an
RlaYZZabaminh ban
eYalZaZZRminh bao
aZZYZajZYminh cach
hTeXgYbbTminh chi
YhZZZabbXminh cho
XXefcadXWminh co
UaYWVaacrminh con
XeXgZZaaXminh da
ZdXhaaXbXminh du
dZfXfXXYZminh ghi
XhaZaabbWminh gop
gZZbZYZaZminh grab
gUZYYYaagminh gui
aaZYeYhYXminh khong
UmaZbYYZZminh la
lUhWXZabWminh mua
WaeYgZZbXminh nhan
XYgXcXdeWminh nhap
RTYqWaYYkminh no
VfaYgZYbYminh phat
TXZaZabbkminh se
XXZZXZablminh so
VbWYcaaaiminh thang
ZfZZZZbbYminh tien
jVbfYZZaUminh tieu
WeXWedYXfminh tra
pTaYZZabVminh va
iWdhZaVaRminh vay
ZYdXfYgXXminh voi
hbZZYcaaUminh vua
aZcfaZXaYminh xem
aaYZXjZZZminh xoa
efaZXZaaWmini
afYZXYZZfmini*
ZYTidVXXjminu*
aYUkfVXYeminus
YaZZYYZajminus #
aZXfaaabYminus @giving money
bcYXWZZZjminutes
bcYXXZZZhminutes .
WYaZYZbbiminutes for
YaaafZaaYmisr*
agZYXYYYfmiss
cZeWgXXXbmiss*
cWYZhYZZbmissed
WbXYgfcbVmist*
faabWaabXmit
gXaaYaaaYmix
fVaZWZaagml
kWbaWbaaWml $
ebXYUYfZemm
hbaaXaabVmm $
fcjWVUcVdmo
ciYZYZZbWmo $
bWlXYYXabmo @asking
YZgZaZabXmo @school and books
eXgYaaYbWmo coi
ZgYZYZZbdmo cua
ZagaYYZaZmo lai
YZkYZZabXmo so
jcZZWYaaXmoc
gXaaYabaZmoc $
gVZZZaaabmoc chau
ZZZZZZYYjmode
ZZZZZZYZjmode .
gXZadZZaYmodu*
gXZadZZaYmodule
fUXXcZZahmoi #
paZZXYZaTmoi $
XefZYYYZdmoi @buying
kYadXZZaVmoi @family
UiXYeYdaYmoi @giving money
YaaagYbbWmoi @groceries
VbgYfeXZVmoi @receiving money
aaXdXYXahmoi @times and dates
ZgZcXYbbYmoi cai
UnbaWabbUmoi chuyen
XiaaYYZaZmoi co
eeZacZZaUmoi dua
SVbcraZYVmoi dung
fZaaZZaaWmoi em
XgaaZabbYmoi lanh
gaYaWYZfZmoi mua
bVVjWXdZgmoi ngay
eeaYTYcbZmoi nguoi
XYjZXdZbYmoi nhat
XYZakYaaYmoi phai
bUWbUZbaomoi thang
WiZYWZYafmoi vo
ddbYUZXYgmom
caYYXZaZgmom $
WiXcYYZZemom .
WhaaaaabXmom gave
WiaaZaaaXmom sent
TjXYVgYYgmomo
iWacYZaaXmoms
cadTcVeXdmon
dbYZXZYafmon .
iVabYZaaZmon bai
aaZYaZgaYmon mot
ZahXZaabXmon mua
YZZZZaaahmonday #
XZYYbdYYhmondays
ZaZYZZZZimondays .
YedfbaVYYmone*
YecfaaWXYmoney
dqXWVYbaVmoney $
XSbkVbVeemoney .
aWcbhaWWdmoney @asking
YdZZXfcYYmoney @refunds and paybacks
ZbXhZZaaZmoney @times and dates
lWYZXZabYmoney for
VkgYXYaaXmoney from
aZgeZZWaYmoney go
XcXXhbXYemoney is
ZYXhaZaaZmoney this
gXZYZadaYmoney to
ZZXYjZabZmoney was
icZZXZYZZmong
WgabZaaaYmong #
gXaaYaaaYmonitor $
hXZZYeZaYmons*
fXZZYdZaYmonster
ccagVXbWamont*
cbafWYbXamonth
biWXYYfaWmonth $
dYceUXcYcmonth .
cYXfZaZbZmonth i
aaYgaaYZYmonth looking
dgUhVacYWmonthly
XkZXXaabZmonthly income
XgZYaabbYmonthly pay
YZYjaaYZYmonthly summary
YQZidYYZhmore
dWfbbWWcbmore .
YWYYYaablmore @times and dates
YXYXZaabjmore days
ZaXgaaabXmore on
aXZYZaabfmore shifts
VYUibYdZemore than
dgaUUbXXimorn*
egXVVbXXhmorning
XiZZaZbbWmorning $
edYWVbYYhmorning .
hTdedXXXamort*
gTcedXXXamortgage
kYZZXaaaXmortgage $
eXYZYZZZgmosq*
gYZaYaaaZmosque
YYUmaZYabmost
aaXiaaXbYmost .
aaXfaaYaZmost on
XXSZdadchmot
iVaZeZZZWmot $
iWZYXhaaWmot .
aYaYWZZdhmot @health and units
dVYfWYcZfmot @times and dates
ZWaaWgZafmot cai
YYZYZaZajmot co
XXaYYZaalmot ky
gcXZeXeYTmot lan
WYbZWaabkmot lit
XXbaYaaagmot luong
fYacZaZbXmot nam
YcYgVYXbfmot ngay
cRZgYYYbimot thang
ZhaZWZZYemot to
fZZZZaabXmother in
bgaaYZaZXmoul*
hWZcYaabXmoun*
gXZcZaaaYmountain
iXaaZYaaYmous*
WfVZpVaXZmove
ZZZZiYaZYmove it
ZZZahZZZZmove that
cYYYlYYaXmove the
dWZabaXXimove*
cWYacbXYgmoved
hYaZYaaaXmoved $
WXcbbYZZimoved to
fbZZYaYYbmovi*
fbXbWaZZcmovie
hWaaZaaaYmovie $
fdZZZZbaVmovie .
XgaaZaaaYmowed
hWaZYcaaYmower
gXaaYaaaYmower $
ZjXXWdZYcmr
WjbWbaWWemrs
faYZfZYYXms
bdYabcVYdmu
fXfXaYWXgmua
bYWZgVYahmua #
UZaYdXZZkmua .
cVZaXYZbjmua an
dhdXWWYZamua ao
YUZaYcbaimua banh
fUZZYZZbfmua bao
fWZaYZabdmua bia
cXcZYZZZfmua bim
jWaaYYabXmua bo
fWYZYaZagmua boi
gYaaZZaaYmua bong
gVZZYYbaemua ca
bYhYVWYZimua cai
eYgWZaabWmua cam
jVaaZaabWmua cap
gWaaZaaaXmua cay
fXaaaaaaXmua chai
gTbWdbZZcmua cho
bWaZhaZbXmua chung
hVdZYaZaYmua co
iWZaZZbaXmua coc
ZYXfbbabYmua cuoi
cYZZZZaZgmua da
kWZaaaaaVmua dat
aXYaYeYZfmua dau
YgabYaaaXmua dep
YVZbZaaaimua di
hXiXWYXZbmua do
gYaaaZabYmua doi
bWdgYZZbWmua dong
gXZaZaabXmua ga
XZaaZZaZhmua gas
XZpXYZYbVmua gi
YhdaYYZbWmua gium
acYaXaZZfmua goi
hUXZXfabamua hoa
XZdafZaaXmua hom
jWabZabbUmua iphone
fXaaZaabYmua keo
aXZaZZZaimua kham
bXZaYZaagmua khoa
abXYZaYahmua khong
fiYZWZabUmua lai
efXaYZabXmua lan
ZYaaZZaagmua laptop
WgZaYZaabmua ma
fYabWYZacmua moi
gYdYZZZaYmua my
VhZgYaZbUmua nay
YaiYZaYbXmua nhung
dVZbXZaagmua noi
fYaaYhZWWmua nua
aWZaYZaajmua nuoc
eWdagZWZYmua o
dWabXYZagmua phi
hcYaXaaaVmua qua
hVYaYZaacmua rau
WYabZaaahmua sac
lWaaXabbTmua sale
VXiXbaZZemua sam
eXZaXZYagmua ship
gYZaXaabZmua sieu
hWZaZaabXmua sim
hdYZUcXWemua sua
jVaaYabbVmua tang
YXZbZabbgmua taxi
eVYZYYaahmua tien
XYYZZaaajmua to
aYZaYaZbfmua tra
cUZZZaaagmua trai
fWZaZYZbemua trung
hWaaZaaaXmua tui
fVeZcdZZVmua vang
fdYYYaZZamua vay
fXaaZaaaXmua vit
cWZaYaZagmua vo
gXZaZabbZmua xang
ZdYcXYZZfmua xe
YXZaZaaagmua xoi
VWZakYcWemuc
jWaaWZabYmuc #
ZYYXeYXZlmuc $
aWVfeXfVcmuc .
YZZZjZaZYmuc @giving money
YZZZheZaXmuc @meals and snacks
XaaZhaYaZmuc @savings and investments
XaZZhZabYmuc an
WYaZZZabhmuc ca
XXeXfYfZXmuc cho
XZeZgYZYZmuc choi
XYgYgZYaYmuc giao
ZZYZhaZbZmuc huong
XhbbWbabXmuc kho
jXaaXZbbYmuc may
aYXfYagaXmuc nao
aaZagZZZZmuc thiet
VYZZYbZbkmuc tieu
ZUVoaZTafmuch
cZWeYZXZgmuch .
aXWhbaZbZmuch came
YYSobbXcXmuch did
aaZlbaVbTmuch do
ZZafaaVabmuch does
ZaYYWbYbjmuch for
aZYhaaYbXmuch has
YZUfbbYbdmuch have
ZZVjaaabWmuch i
ZZYaWaZajmuch is
aaXgaaYaYmuch money
baXhZaYaZmuch on
ZaYgaaZbYmuch went
fXXWfXXYimui
iWZZXZaacmui #
adZWabbVfmum
hbYZWZaabmum $
aiWYaXXYgmum .
YXaZaaaafmum earns
VfeaZZabYmum gave
WhaaZaaaXmum sent
gYaaXaaaZmum was
gaZZXdaZXmums
eeXYcVfXXmun
WgaaYZabZmun cua
UcebdWYZcmung #
WdcbfdZZUmung $
haXeeXZaSmung cuoi
iVaaZYbbZmung dam
XXZaYaaajmung nam
hVaaYcaaYmung nha
YiaZYYbaYmung qua
ZkaaXZabVmung tuoi
dVaagZaaWmuoi $
afZbYZabXmuon #
rVXWbYXfUmuon $
WgZYbdYZYmuon .
VjaaaaZaWmuon ban
XZaYaaXbhmuon de
ZaYbZZiZXmuon ghi
cgaZZaYbVmuon me
QTabZaZbqmuon mua
XfhYZZYbXmuon tien
YacXZaiaWmuon xem
YYZaZaZahmuon xiu
ZZaabYaZfmuon xoa
gZZZXeZZXmuon*
gZZZXeZZXmuong
haYZYcYZbmuse*
haXZYcYZbmuseum
fXaaZZaaamuseum $
gWXYdXYYimusi*
gWXYdXYYhmusic
YZaZYZZZimusic .
jVaZZaaaYmut
SVbZXZfckmuốn
bdbbVYZYemy
ZhXcWbYYbmy $
gYZZdZYaXmy .
UbagXecXamy @asking
XfXcXXZafmy @car fuel and parts
XgYYXYZahmy @clothes and shoes
YZZZhcZYamy @correcting
YZgXZaiXWmy @deleting
XchXYYYadmy @drinks
caWYVdbedmy @friends and flatmates
VjZaYcaaWmy @games music and films
UiZWacYYfmy @gifts and occasions
addhWcaXSmy @giving money
ZWZZYaaajmy @health and units
ZbYZYYZZimy @household things
VVbecWcXhmy @insurance taxes and fees
iXYeaZYaXmy @loans and debts
aceaUbZWemy @people and firms that pay
bWXXaZeahmy @people one pays
bYhbVaaVdmy @refunds and paybacks
gcbbZXYYYmy @savings and investments
YagcUdZbYmy @times and dates
WgZaZaaaZmy @tools and materials
YidYWXZadmy @transport
VjfaZXbXXmy @wages and income
YfXcXYYaemy @work done for others
decXXWXXfmy account
XaYYaZcbgmy accountant
gXZZYaeaXmy assistant
ccXZYYZYhmy back
XXYZiaaeXmy bad
aZYgbaYaYmy balance
YXXhaaYadmy best
VfZZZZaafmy bike
TibYcXZZdmy birthday
XZYZYbabhmy calendar
gXYZYZZbdmy car
XiaaXZabXmy cut
acXbXaYZgmy dad
TjaaZaaaXmy deposit
aaYYYZcZgmy email
ZaaaYaYZgmy english
ZabZaYhZYmy entries
aWaaZZaagmy essay
XXZaaaaagmy exam
XYhdZZcYXmy expenses
YYZZZaZaimy feet
YYZZYZaaimy flat
XgZaaZaaXmy guitar
fWdXcbZZXmy hair
haYZYZabXmy half
WgaaaaaaXmy hand
ZfaZaaabXmy laptop
aViUWfYdamy last
gZYdZZaaXmy little
hXaYaZabZmy loan
ZaaaYZZjXmy mind
aaYYXYfZfmy mum
ZZZaXZcYimy name
VkZdZZaZWmy old
jZYcaXZZXmy own
kVZaaZaaYmy part
ZZZaZZZYimy password
chUeYYabWmy pay
ZZaaYaZZgmy pin
jWZZZaabXmy room
fZZZbZaaYmy round
QkWbZZcbdmy salary
ahXdUaYZcmy savings
haaZXaabWmy share
SjYZZaaadmy shift
XYZhZdbYXmy spending
ZWdgYYYZdmy tax
bgZZYZabWmy ticket
XfYZXYaagmy train
ZagaaZZZYmy transactions
dgZZYZaaXmy turn
XmZZZaZaVmy wage
bVZZZZZajmy wallet
YYXhaZZacmy week
gWXbVbZfbmyse*
fXXaVcZebmyself
ZUaXecbbdmà
hXZaZabaXmài
ffaZUZZYamái
cVYZeXZZgmã
gbYYaZZYamì
fWaaZaaaZmóc
faZaYZZZbmóng
XYaaaZaagmù
baXhXYYabmùa
gWaZdaZaXmăng
bdWYZZZZgmưa
fbYdWaYaZmướn
hdYXcaaYVmượn
XgYcXZdcWmạ
lScbYXbZYmất
UVfgWaZZfmấy
WcYYcYdWgmật
YYYbaZZahmắc
gVYYcXYZhmắt
chaYWYYbbmặt
WYYZYZZdjmệt
WWZaeZaafmốt
daXdTYaahmỗi
gWaaZaabamộc
ZYUZbbccfmột
ZcbXgXaZYmới
bXiYWXcZcmở
iYZaYZbaYmỡ
SVcbkacWdmục
fYZbdXZZamụn
VhbbbaZaWmủ
WWZfWZeZgmức
jcaXbXYYYn
haZaXaaaXn #
gXaaYZaaYn @drinks
gWaaYabbYn @meals and snacks
jWaaXZaaXn a
jXZYfYaZVna $
XYYecWYlWnah
ZaYeXZYhYnah .
aaaaYZafYnah dont
gZYfWbZaWnail
gaXXfZaaWnail*
gaXXfZZaWnails
gYaaXabbYnails $
aZchUWYWinam
cbUeVWWWonam #
mgYXXZZZTnam $
acdbUdYYbnam @giving money
chYXYZZaZnam @loans and debts
gWdXZZaabnam @wishing and planning
XYZXababhnam cao
aYYfZaaaanam cong
ZgZaZZbbXnam di
aYXgaaabZnam hoc
XWaZYZaalnam moi
UWglYXXabnam nay
VZfgZZYaYnam ngoai
WaYcaaZagnam ni
WXYYaYbblnam roi
iWZZYZbcYnam tien
WkdfXYZaRnam tra
kVZZZaabWnam vay
iVZcYaabXnam vien
eWXYYcaXiname
XYYYdcYZhname .
XfaaZaabYnan gave
XfaaZaaaZnan slipped
XgeZYZYbXnana
ebWXUacXjnang
YUZZYYfZknang #
heaZYYaaTnang $
fYaaYaaaZnanh
iWabYZabXnann*
jWabYZabXnanny
lTabYaaaXnanny salary
SPliTWkYenao
TUddXVmXgnao .
aahYZZZaYnao ay
aaiXaaYaXnao chua
YXhYXYWeenao co
ZYXgYYeZcnao cung
ZZZYZalZYnao de
ZbiYaZZaYnao di
ZZjXaZabWnao dong
aZhYYeYYYnao ghi
YZdgYZWYcnao minh
bbhZaaWaXnao ten
bZgYaaYaYnao thang
aYgXYZhaWnao the
YXaeYZYagnao tra
YZkXZaYaZnao tren
XZhWYZhaXnao vay
aaXfaaZaYnao xai
nVdeSbYWYnap
mVaaYaaaVnap #
jWaaXZaaYnap $
dUYfYdYYdnap game
fXaaaaaaYnap lien
hXZaZZabYnap the
gXbaXaaaYnap them
gYaaYZaaYnappies $
jXZZYZaaYnasi
hYZaZZaaZnasi lemak
afaaYaaaXnat
ZkbaXWVYenau
WhdZXZabZnau @meals and snacks
WgYeYZaaYnau co
ZfZZYZaabnau com
ZZZZbZahYnaw
UjUXcYYZjnay #
kkSQZYbaanay $
YWihXeTZZnay .
aZZaYUecenay @asking
ZaaYZZbZfnay @family
acfeXXcZUnay @giving money
ZYhWYfbZXnay @groceries
eYZgYaZZWnay @meals and snacks
XYXaYYebhnay @times and dates
XgYeZaaaXnay @wages and income
YXaYaaaainay @weather and sport results
XWXbYYeainay @wishing and planning
ZgYaaZZbXnay @work done for others
ZaVcaaaafnay am
jcWfTYZZYnay an
TgedXYWZcnay ban
dXVcZZYagnay bao
aXYYXgabenay bi
YgYeYZbbWnay ca
YYZZZaZZjnay chac
TdWgXZaagnay chay
TTbdeZXaknay chi
WhZaZaabYnay chia
WYgVfYYaenay chua
WWhibXdWXnay co
ZZXiZZYabnay con
YXYiZbZbYnay cong
XeYgZaZaWnay dc
dVbcYXZgZnay di
ZZYaaZabgnay dong
WXgWefeXVnay ghi
ZZdYYdXhWnay gio
YZceYYYgYnay giup
YZXjaZbbWnay het
UWZYabbalnay hop
eaXWXZdYhnay khong
VkXgZaZbSnay kiem
gdbceWXZSnay la
WYWfZebYcnay lam
YXYlaaabXnay loi
YYWdZYgbbnay may
haecXYZaTnay minh
VfXahZabVnay moi
UhYeXfZbUnay nhan
baXfZhXXZnay nhap
gYXbYZZadnay nhieu
eWYYgZfYVnay noi
ZYaZZaaafnay nong
cXZbfYbaXnay quen
aYYcYXcZfnay ra
fYdaYYZbXnay roi
YYXXeZYbhnay sang
ZZViaaYbZnay so
iXYZaaabYnay sua
XYZffaabWnay tang
fXgbZaVbVnay the
TfVcgYYaenay thu
WgYeZaabXnay tien
gWggWZaaRnay tieu
aZWjaZZbXnay ton
XeYgZZabXnay tong
hVYYcZZacnay tra
fXXhYZZbXnay tru
gZYZZbbaXnay trung
YZWcZZdZfnay voi
YYbmZYbaUnay xai
YYZZgaabYnd .
hWabYZbbXnd hand
WgaaZaabXnd place
WeXXVecXine
WcYXYXeYkne .
bXZaYZaZgnear*
bXZaYZaZgnearly
VXZdnXfYUnece*
VXaelWfXVnecessities
XZcXjYeYWnecessities .
YaZZiZcaXnecessity
hXaaZZaaZneck
gXaaZaaaZneck*
gXaaZaaaYnecklace
YVYXZagedneed
VYaZXZZamneed #
VZYYZaaalneed $
abZZaakXWneed help
gZWZZbWccneed*
gdYZbWYdVneeded
fVacYZZZdneedles
gXaaZZaaYneedles $
WYZZYfYYjneeds
bgYYWcYZdneig*
WgaaaaaaXneighbour gave
XfabaZaaYneighbour returned
ZhZZYaZaZneighbours
hZaYgcYYSnem
iXaaYZZaZnem $
aSWWiiYXgnen
ZWaakYabWnen $
XYaabYZahnen @asking
YZabYgaaYnen @deleting
XYaaZgbbZnen bo
VaaaYZabhnen khong
YaZbXYWaknen mua
XXabgZbbXnen thanh
XgaaXbaaYnen tra
YZabYhbaYnen xoa
hXaaYZabXnep
gYZaZbaaXneph*
gWaaabaaYnephews
cdZhbdWXQnet
YZYhZaaaZnet for
gXabZZaaYnetflix $
gXZaYaZYenetflix .
UVZaZZebkneu
XaaVaaZbineu mua
baVVUiVlbneve*
daVWVkWhanever
hXaaaYbZXnever again
cYaaZfaYZnever came
YfZZYeaYYnever happened
ZZZZZXZmXnever mind
jXaXZYcXcnew
gXaaZaaaYnew $
gXaYbcYYanew @car fuel and parts
kVaaYaaaXnew @clothes and shoes
kVZaXYZbbnew @household things
gYaaZaaaYnew @medicine and doctors
VhZZYZaadnew @people and firms that pay
hVZYXZZbenew @rent and housing
WbecYYXZfnew @times and dates
gWaaZaabYnew flat
iVaaXdaaYnew one
hXaaYZabYnew ones
gSddbYXZanew phone
gaaaYZaaXnews*
gaaaYZaaXnewspaper
YWYTXYdfmnext
ZiaaYZaaWnext door
WYXXcaabknext month
aUWYYdZblnext week
YYZYZabahnext year
geZaWYeZVnga
jVYZXZZaengam
ZeZbVXfWfngan
hXZZeYZZXngan $
ViaaZbabXngan @giving money
decXUWeYbngan hang
ZZZXZaabgngan mot
UVWfYYgYjngan sach
gXYXZYZYingan*
gWYXZYZYhngang
WYdagbaVcngay
WXfYffUYdngay #
chdUSdcaWngay $
YcUcidZUbngay .
ZXYYfZebYngay ban
ZaWWZaabjngay bao
WhZZXZbbbngay cong
gVYcbYabXngay cua
ZfZYXZfZYngay duoc
XXfWhcYaXngay hom
gYdbWZZbXngay le
ZZXcYZZZingay mai
YZYZiZaaYngay mua
VecYdeaaVngay mung
YXhcXXaYdngay nao
YUaYXaaaongay nua
UUjkTYYZengay qua
ZYZagaaaYngay thanh
ZZXhaaYbYngay thuong
cXcUdaXZenghe
aXZYfZabbnghe con
hWaaYaabZnghe littmann
aYWZeedVcnghe*
SbZWgfeWbnghen
TbaWhefWZnghen .
gYXdWXYYgngheo
dZUXVgUhgnghi
gXbaYabaXnghi $
agVWbaiYUnghi*
dcWXWZiaYnghia
agZYYdZaXnghiem
gWaaZaaaZnghiem mau
bfYXdYYZbnghiep
kYaZYZaaXnghiep $
gaXbVYYZgngo
fcZZWYaabngo $
acecVaVYengoa*
bcecVbWZbngoai
gVZaZZaacngoai #
agXWXYaZhngoai $
WcicZZYaWngoai .
ahZZZZabVngoai cho
hVZZZfaXXngoai con
WhaaZabaXngoai dua
YhZZZZaaYngoai dui
YfYdaaZaWngoai duoc
aaafaaaaVngoai no
ZhXfaZaaUngoai tra
XbYYYZYZmngoan
jZXYWYZaengoi
baUkVWWXlngon
cWZYYZZZjngon .
YaZhaaaaWngon @asking
abZfaZZaXngon bao
YZaZYaZZingon ngu
hXcXaXZYfngot
iadZVXaYangot $
eVZaXZZafngot .
ebZaUXWWongu
ZgaaZaabVngu #
WYcaYYZZjngu .
XVaZZbYbkngu duoc
XYaZYZaYkngu ngon
hXaaZabaWngu nha
hXaaZZabXngua dai
YYYYZYYoYngun*
YYYYZZYoYngung
UbWZlXYZfnguoc
VWablZZaYnguoc .
gabaXaabVnguoi #
fbaafZZbQnguoi $
hZYZYWXddnguoi .
XfbaYaabYnguoi duoc
gXabYaaaXnguoi lon
UmZcaZZaVnguoi mua
hXaaYZabYnguoi ngheo
adWYTfcYdnguoi ta
XiZbYYbbXnguoi thue
XaaagaaaWnguoi x
aeYYXYYagnguoi yeu
fdZZZaZaXnguyen $
fXdZZYaaZnguyen lieu
VaYahYZaengược
fXbYaYZYdngọt
bbXgaaZbXngốn
gVZZYaabcngồi
gWZYYZYZhngủ
acXYdbVdbnha
WgZbWYaadnha #
ibXWYXaYgnha $
aZVYeeViXnha .
WgaaYeZZYnha bac
fbaaSaaZdnha ban
ZgaaXaabWnha cho
YaggZYZZWnha chua
TfbZdXYYhnha co
VfaafZZaWnha con
WgaaZaaaYnha dua
eWZZXXYhdnha em
WhaaXcbaZnha gai
VhaaYabaZnha khach
ZfabXZaaYnha khoa
daaahYZXWnha khong
baYcWYaafnha minh
gWZaYebZWnha mua
eeabYZbaUnha nghi
fYZbYZZfXnha noi
VfZZYZaaenha nuoc
cWZaYZaafnha si
UbZYUYaapnha so
iXZUbbbaanha thang
XXaagaaaZnha thanh
VjZaYaabYnha thu
bZZgYcaYXnha toi
TiXeWeaaWnha tra
gYdYZZbaXnha tre
hbaYYaaaXnha tro
gWaaYZdaXnha voi
ZXVWWZeWsnhac
XZZaZYaahnhac #
gXaaZaabXnhac $
YYYZaaabgnhac anh
YZZZaZabgnhac dong
UUZaZaabonhac minh
ZaZZYaabgnhac ngay
YaZZZZYZjnhac nho
WYZaZaabinhac nop
YaaaYZaagnhac t
YaaZZaZahnhac toi
YYYYaaaainhac tui
RVXWofbiUnham
YaablYZXWnham $
cZZakbWVXnham .
abZYiYZYYnham ngay
YZaakYaXYnham roi
YYaafgYXYnham so
baaZXYhYanham thi
XZabhZaaYnham thuoc
aabbXhYXanham xoa
ShXWeYZYknhan $
ViXZWcaadnhan .
UiaaZaabZnhan coc
iUbaXbbbYnhan cong
TlaaXZbaYnhan cua
kTaZeZaaXnhan cuoi
YZaaZhZbYnhan doi
UffcXXXZfnhan duoc
oTYaXYaZanhan hang
WhZZXdaZZnhan lai
QpWfdYaaSnhan luong
oSaaYZabWnhan phong
WiaZYZbbXnhan roi
gUZYfaabWnhan tho
VkiWXZYaWnhan tien
mRYYWceaXnhan vien
fZWaaZfXanhan*
hXZZYcaaYnhang
eaVabWgXbnhanh
XbdZadgcPnhap
gSdgUhYaVnhap #
cmeWSfUYXnhap $
VUZYecciYnhap .
aXZafaaaZnhap ao
lXZZXXWZenhap giup
gTeebWbYXnhap hang
gXZaYaabZnhap hoc
bZXZaYhbYnhap khoan
ZYdXZcfZYnhap luong
ZZaZZjXbYnhap nham
aaXZaZgbZnhap nhieu
YYdZZZgZZnhap o
XYYZddgYYnhap sai
XggbaWXaXnhap thang
aZZZhXZZbnhap thu
ZadXZZhZXnhap tien
WdeVcbcYYnhap tu
bbcibXWWYnhat
gdeWbXaaTnhat $
cUbjYaaXZnhat .
ZaZaZfaZZnhat di
VoaXYaZbVnhat duoc
hYbiVaUaXnhat la
cYYYZZaagnhat minh
VgeaYZbbXnhat nha
gYZbYaaaZnhat quen
bWahWYYZfnhat thang
VXaajaaaXnhat tien
ZaXhZaXaZnhat vao
dVYaYhcVcnhau
VbYXZXbalnhau #
lYZYXWZYdnhau $
eUYYfedZWnhau .
YeZXZZfbZnhau cho
hWfYZZZaXnhau voi
eXaYWZaahnhay
cUTUhdZianhe
cSUUgcajbnhe .
VWaaheaaXnhen
ZbkcYYaXWnhi
dgZZYaaaWnhi $
TUlfWWdZdnhi .
aYhZaZYaZnhi xem
XTamXYbadnhie*
YYZZZeYZgnhien
jWaZXYZaanhiet
iYbZYZaaXnhiet $
UUamXZbaenhieu
UVWmZaZbfnhieu .
aZXfaaZbYnhieu ?
ZZZgaaabXnhieu a
aZXiaaYbWnhieu hon
bbcWZXiaWnhieu khoan
aaTmabWbXnhieu nhat
aaYfZaabXnhieu phan
YZVjaZabanhieu roi
WWcjXZXaenhieu tien
ZYXhababYnhieu trong
YZYgabZbYnhieu tu
ZYgeZaXaYnhieu vay
XUXcgfWXfnhin
aXZZXdZZhnhin .
WWWpYYYZcnhiu
XWWmYZZZenhiu .
VVbiYaZbdnhiêu
bYWhYYeYanhiều
gXbZZZaaYnhiệt
jUabYabbXnho #
hZYafYaZUnho $
YXgXecXYcnho .
hXZaZaabXnho mat
dcXZXXZbfnho mua
ZZZaZZaYhnho nha
hWZaYdaaXnho rang
WXXfYZeZfnhom .
gWaYXfaaXnhon
fYbabXYdXnhot
jZYZZbaYXnhot $
fWZaYYaaenhot .
ZaUVaaeWlnhu
gZaZZaZbXnhu moi
ZaYZaagaYnhu the
lUZaeXaaWnhua
fWabfXaaXnhua #
hXabXZaaYnhua $
TgWcccZZcnhua*
SgWcccZZcnhuan
ThZbddZZVnhuan but
ZYZYYfYYinhuc
VWlWaafYZnhun*
VWlWYafYZnhung
ZYfabZbaWnhung @asking
ZZgaYdXZYnhung @deleting
YdfZYZZZZnhung @giving money
aZfYaZaaZnhung ai
ZZgZZaZbZnhung chi
XXjWYdeaVnhung gi
ZZgZaZZbYnhung hom
ZZiXYdXaYnhung khoan
ZYkYaZYbYnhung lan
ZaiZYaXbYnhung mon
cheZXYZaVnhuo*
fdeZXYYaWnhuom
WhaaZabbXnhuong
VeYbbbaZbnhuận
hWYXadYZcnhân
fVXYfbXfXnhé
XjZZYcZaWnhì
ZZZdZZZZfnhìu
aXXXZbcYinhư
fcaaYZabWnhạc
YccmYaUZVnhất
UUYYndceUnhầm
kYaaXZaaXnhẫn
ZcZZacdbVnhập
fYbbbbXXZnhậu
TUXYZcfZonhắc
WjaYZaZbXnhặt
WXhcYYbabnhỉ
XWeXbYYYknhớ
gYaZaXZcZnhớt
YYjWZYebWnhững
hWaacYaaXnhựa
ZbddXabVbni
agXeXZZaXni $
aZWgaaabYni @giving money
XeYZXYYYlnice
YZZZZZZZinice .
ZZZaZYZZinice one
gXaaaaaZXniem
fXYdYaaaYnien*
fXYdZaaaYnieng
gXZaYaabZnieng rang
eYgZXZaaZnieu
eebYbZUXcnigh*
feZYaZVXdnight
ggWZWZbbVnight $
ceWbSbXZinight .
fXcYXcZaanight i
WgaaZaabXnight shift
gXYZbabbXnight was
eeXZeZaaUnights $
XXaZZZaajnil
XXaZZZaainil .
hXaaYZbbYnit
jXaaYZaZYnitr*
XYYfVYafeno
bgfVVbYWdno #
YmZVgYXUbno $
WfUUXbZjfno .
XfZZcdZYXno @giving money
abXpaaYZRno ai
aWXgYZZafno ba
fWZZaYaacno ban
nWaZXYZXcno binh
hVZaaXafXno bo
dXbfaaZaWno chi
jcZZXaZZWno cho
dUYcdbYYdno chu
gWXdYYeZYno co
XiaZZZgYWno cu
ZYbYZcfaZno cua
WXaXZfaYino di
YaaaYXZlXno dont
XiaZcZaZXno dua
YhaZYadaVno duoc
gVZZaaaabno em
XZZZXfYhYno ghi
iVZaaaaaYno hung
YZaagaaYZno it
gZYZXYfZYno k
ZaaaYYZiYno leave
dWZXZaaahno linh
hYZbbYaZXno lop
WRaYXacbpno luong
YYaXYabajno ma
SPWqXZbYnno minh
lUZZaaaaXno nam
aaaZZYZjXno need
hYZZYaaaXno ngan
XYZYaXXkfno no
XXfbYaZZeno ong
fYaaZZaaYno quan
XgZaXeaZYno show
ZaaaYZZjXno stop
ZaaaXZZgbno thanks
ZUcXgYXdeno the
baXlZaYYVno tien
XeXWWcfYeno tu
aaafaaZZWno vo
adYZXZYYhnobo*
adYZXaYYgnobody
abXXdUdddnoi
bdZZhZYYWnoi #
eZYVZYdXhnoi $
UbWVWbefjnoi .
YZZZhZeYXnoi @correcting
YXZZYadafnoi @times and dates
fXaacaaaVnoi ap
ZaaaZahaXnoi bang
gaaaZaZaXnoi chien
SlaabacaVnoi cho
aaabXaZhXnoi choi
ZYaaZafZbnoi co
faYZcXZYdnoi com
WiaaXaabYnoi dien
ZZZYYZeYgnoi duoc
WfaaaaaaZnoi li
WcZagZaaWnoi mi
XabdXZZZgnoi no
iWabWZaZbnoi that
dWZhZZZaYnoi tien
VhaaZaabYnoi tra
ddXXVXYegnon
hWbaYaaaXnon $
dgWdVWWYhnong
WVaZaZaamnong #
XgaaZabaXnong $
eVYaZbZZfnood*
fVYaYbZZfnoodles
hXZaYZaaanoodles $
fYZbZdaZWnoodles .
WhYYYZaadnoon
WgZZYZaadnoon .
iXcWaWXZenop
cdYZVYaafnop $
hWZZYabbZnop lai
hVaadYaaXnop phat
fbaYYaabXnop quy
hTZZXZabenop tien
XXZZdcXjXnope
aaYgaaYbYnorm*
aZZgZaYbYnormal
hYaaZZaZYnose
VYXSlZajZnot
TZZaoYaYZnot #
QdaanZaXZnot $
cWeWWWgfZnot .
aaaagZaYXnot dollars
YaaagaZaYnot euros
ZaZaXZYjXnot now
ZYbbfYabYnot salary
ZaaZYZagYnot save
YaZafZaaYnot shopping
aaabXYahYnot that
ZaZZcZYfZnot this
YZYZkYbaXnot today
baYZbZZfZnot what
aaZZYZahYnot yet
jXZXiWYXXnote
lYYaXYbaWnote $
lVYZeYZZYnote lai
faZZYZdaXnote*
cYdVVZXidnoth*
bZdWVZWidnothing
bYaXWcXgdnothing .
cYYZXYYYmnoti*
YZZZYZZYlnotifications
ZZaZZZZYinotifications .
fagZdXXYUnove*
aehbXYYYWnovember
dYYYgZaaXnovembers
bXYWcXYienow
ZZZaZaaZfnow #
XZaUWabhenow .
WZaaWbaajnow crazy
YYaagaZcXnow i
gYZYYZYZhnow on
hYZYfYaZXnow so
gXaaWbbaYnow was
fXZaXagZWntn
hbYYWZZZenu
agZaZZZaYnu $
cWTVafWkenua
uUbYWYbYUnua $
XTVZUeZmhnua .
fWXYdYdfUnua @asking
ZaaaZhZaXnua @deleting
ZaaaZYZhXnua @feelings and greetings
WYXYYabalnua @gifts and occasions
cUYYddXcdnua @giving money
XkXeYYZaXnua @times and dates
YVZXWfZdhnua @wages and income
YZZaYgZeXnua bo
aaaaZaZgWnua cam
lWbaXaaZWnua can
WYXdZZaajnua cuoi
YeZeYXWiXnua dau
iXbaYZaZXnua ky
YZZZYaaahnua la
aUaXYaaaknua lanh
YWZYXbaalnua tet
ZjYbYYbaWnua thang
XXbbhZbaYnua thanh
VkZbYYbbXnua tien
ZZaaZkZWYnua xoa
ZYYZaaabgnudg*
ZZYZZZabgnudge
YZYZaaabfnudge me
bVTdbaWdhnumb*
eXXWVcXejnumber
gXYXWcZXinumber #
ZaZYZZYfdnumber .
YZaaYaaafnumber is
VZWhgXaZanumbers
YZYfeZaaYnumbers .
ffaZWaabUnuoc #
gcZaaZZYXnuoc $
UhZaYZaaenuoc cho
ZebZebYYVnuoc da
XhaZYaZabnuoc ho
iXaaYaaaXnuoc hoa
fXaaYaaaanuoc leo
YZYYYYagfnuoc lon
iWaaZZbaXnuoc mam
jWaaYaaaXnuoc mia
gYbYaXZXenuoc ngot
YaZgZZabXnuoc phong
hXaaZaaaZnuoc suoi
iXYYYabcXnuoc thang
bdcjVWWYbnuoi
UhYfYZYabnuoi con
iZZYWYZZdnuon*
haZZWXZZdnuong
hXaaYZaaYnuong $
gZdZWYZZbnursery
gXZaZaaaZnursery $
hVYYWXYffnut
dXZZYZaZhnuts
gYaaYaaaYnuts $
caYgYYYZcnuôi
ZZZaZXYkZnvm
ZaZaZYZhZnvm .
YhaZYXYZcny
XTgeVZeZdnào
gXaaZaaaXnâng
UWfXjfXcVnãy
WcZYZYdZgnè
baVVYdedanó
fbYZXYZYenóng
ZWdgUZXYinăm
jXbdWaZXYnạp
WgZaaaabYnậu
gVZZcZaaanằm
VXaaZaeahnặng
hWaaZaaaXnệm
ehZZUZZYbnốt
XYZeYYYfenổi
YYaiZWaXfnợ
hVaaZaaaYnụ
cfYceXZZUnửa
bUWXZcYignữa
dbaSZWhbbo
iZcYfWWVbo $
hVXZXZYYko .
YYaafYYfYo @correcting
bffaWZYaVo @meals and snacks
bifYbYXZUo @places
UYiYUZXamo @shops and brands
iWcYXZeZWo cho
bcYYYZZafo cong
WYbWWZrWZo dau
fXaaZaZaZo khoa
fWaZYZZado lai
WjaaYZZaXo my
gaaaXZZYbo nha
UVZbWZabpo tiem
jWabXaaaYo to
jXabXZaaXo tram
ZadWcXYYgoak
hcYYbYYYaoc
gdZZYZaaVoc $
bbgedWVXYocto*
bbgedWVXXoctober
gWVZbaWYiof #
YhXbUZXZhof $
kVaaYaabXof @alcohol and going out
iXaaXaaaYof @clothes and shoes
gYaaXZaZcof @drinks
lVcYZXdaUof @family
YXYdZaaagof @health and units
YVdbdgUbYof @times and dates
bccWafXWZof @wishing and planning
dfYYUWfZbof a
aZYhaZZaYof all
fYaaYaaaZof beer
eVgbabXVbof it
hWbjXWVZZof my
fWaaaaabYof rice
YXaaZaaagof sleep
lVZZaYdaVof us
dbSYbjWaaoff
kbZYYYabWoff $
WWWbbkWbcoff .
iWaaZZbaXoff @selling and takings
ZZaaYgaZZoff it
fdYdcXZaVoff me
dYaZYYagYoff on
ZeUZeecXZoff the
YYaaZgaaZoff there
ZbXYbXYYloffe*
XWYZfZaagoffer
YWaaYZZZloffered
YWbaYZZajoffered me
gXaaZaaaYoffering $
bgaXZbYZboffi*
agaXYbYYboffice
hVaaaaaaYoffice chair
eYYZZZgaYoffl*
eYYZZZfaYoffline
VWYYgZYjcoh
YZZaeYZfYoh @correcting
aXZTZadfeoi
dUWZaaVghoi .
nUZZVcZZboil
nXabVZaZWoil $
iYTaUWcdfok
WYYgYYXXmok .
YaZaZaWbhok for
jXZZYdeZTok so
cZZZZZZZfokay
ZZZaZZZYioke
YlVYabXYdold
XYZYYaZbkold .
ViZaZZaaaold @clothes and shoes
VhaaYeaaXold @electronics
ZgaaZZaZXold @friends and flatmates
VhZaYYaacold @household things
gVZadbZaXold one
gXaaYZabZold ones
VgaaZdaaXold phone
YYgYZZfYYolde*
YZeYZYfZYolder
hXaaXZabZoliv*
fcaZYeXXYom
dfZZYXaaXom $
gXZdYZaaYom tu
bdcZVWVgeon .
ZZaiZZbZVon @asking
dSYbfYaZdon @buying
gXXeYZaabon @car fuel and parts
aZaZYZagYon @correcting
YYZZZaYaion @health and units
iWXeYaZaYon @household things
dWWiXYZZfon @meals and snacks
fZXcaaZaXon @medicine and doctors
XfZcZaaaYon @people and firms that pay
aWXhZZZadon @rent and housing
hWYbZZaabon @school and books
ZbabbXYYfon @selling and takings
YYYdZZZagon @transport
dgWcUXZadon a
bhZZYaaaWon call
gYYbZaabWon candles
ZYZZYZbZhon con
ZZaaYZZhYon dont
YYaaYZZbhon em
cZWgaaYbYon food
gZbXZbXYcon friday
bYaXZYbagon lunch
gXZaYabbYon march
gdaaUXZabon monday
XbaYbeXWfon my
YYaaZZaYion nha
YYZZZaZaion page
eYXhZZZaWon rent
eSYZdZaafon sale
dYcWXcYXgon sunday
cYZZbWahXon that
ZagYacXbWon there
WgXZdYaZbon thursday
agZZZZaaXon top
XYgXgYYaaon tuesday
bcZXZYfaZonce
WeWXbbgYaonce .
aWXTgjaaZone
ZfaaZZaaYone #
gcXYbdXYZone $
YZcWajWbaone .
XWcXjgabUone @asking
YfaaYgYXYone @deleting
XYZZXbZZlone @drinks
bXeZgYZaYone @family
gXYaXZebZone @receiving money
bbdcVZXYeone @times and dates
gWZaZZabaone at
ZZgXZYeaYone by
XYZZXaaZlone coffee
bbYZYYaahone day
aZaaZfZYZone delete
XYYaheaZXone from
YYYagdZZYone in
bXZagYabYone kid
cWYZciYZZone of
ZaZafYbaYone to
XYXZkYadYone was
YZZZgZbbYone zero
eWmUahZWSones
fWZafZaaXones $
ZdkXXaYYXones .
dYfYYcYaYones @asking
gYZZgXaaVong $
jXYYYZaabong ban
YhaaYabaXong cho
WgaaYZbbYong chu
gWeZZZabXong dong
cWeYaYYZfong gia
iYbaYYaZYong heo
jWaaYZaaYong hut
gVZZfZZaXong nghe
gcfZUYZaWong nuoc
YbYgXZZZcong thau
faZZXZaZconio*
ffbcVWcYVonli*
fgbcVXbYVonline
nZZZZZZbTonline $
VZfXiZZUeonly
aVXYfZZaionly #
WgWYgXZZdonly $
dajbcWXYVonly .
ZgYdVcYabonly @asking
YVZVhabYgonly @giving money
YXZZgZebYonly @receiving money
ZXYagZYZfonly @refunds and paybacks
YYjYYYaZconly @times and dates
YgZaXdabXonly had
YYWYYbZckonly spend
cXfYZZcZYonly the
WVZYmhXeSoops
YYaahZaYYoops $
hYaaYZaZYoops .
WYbbgZbaXoops a
hcYZWYYZcop
fXaaZaaaYop lung
dffWWWXXgopen
WebZYZZZfopen*
faYZZZaZaoper*
gXZabZaaYopera
UVdhYXjVcor
YYfdXYhXXor @correcting
aaXfaaZaZor down
ZZgYXZiXXor not
ebdZVZWXforde*
dYbaWaYXhorder
eWYYZYaaiorder #
jdYaYZabUordered
hXZaYabbYorganist
fdWcccYZVot
cZTZdbceYothe*
bZUZdbbeZother
fWZaeZaaYother half
kWZaYaaaYouch
jWZaYaaaYouch .
gbabTXYZfour
kVaaVbbbXour half
ZYZYYlVcZout
WfXYdYZYgout #
fhWYcaZZUout $
YWRgchVdcout .
fVeYcbaYWout @asking
ZZZaYgaaZout @feelings and greetings
kTZaZYbbYout @games music and films
iWZaZZabYout and
jUaaaZbaYout concert
XfZZZdaaZout my
cZaXUYZggout of
hVZaZZabaout show
UbXYVpaeWout the
daYYgYaaZout to
hVZZYZbbdout today
YceYWgaZWout with
afYXWYYZjouts*
aeZYWYZZhoutside
YYZaXZaZjoutside .
YafeTZUdeover
XUhfXYYXgover $
bbYgbbYZXover @wishing and planning
abYgbaYZXover budget
biaiUVZXZover*
ViaaZZbaYovercharged
gWaaaaaaYoverdraft
UiXfXZZZcovertime
WjaZZaaaYovertime $
YYdiZZaZXoverview
YYefZZYaYoverview of
XUVmXbSYoowe
abWmbbUaVowe .
gXZYZabbaowe her
hXaYaaabXowe him
YXZhZdWZcowe me
XYabaaZafowe mom
aaXibaYaWowe money
VVagaaYahowe my
aYZZaZZafowe tom
jeWXbWcZUowed
jZXZXXdbXowed .
WkaZZYbbXowed me
RUVlXYdYnowes
RRWmYYdZmowes me
iYWaWbdXbown
aaaYXYYffox
fXaaZaaaYoyster
gWaaYaaaboz
fcXYVYYZjp
cfYZWZZacp #
gVZZXZaaep $
fWZZZZZZgpa
jUeZdXZaVpack
jWZaXZbaXpack $
heXXbZZZXpack*
kVZaYaaaZpackage
jVZaYaaaZpackage $
faZaYZaaapacks
fXaaYaaaZpacks $
jVZZcZaaXpad
hXZZcZaaYpad thai
fYaaZZaaZpads $
WXhYYZcYepage
YYZZZaZZkpage #
adXYWZZaipage*
adXZWZZahpages
YXZaYabagpages on
XXaZaaaagpages this
ffcVYcZYXpaid
gfUYZXaabpaid $
bedXUgcaTpaid .
gXaaZaaaZpaid a
fXaaZZaaZpaid anna
ZicUUbaaapaid for
XhZZdYZaYpaid her
WiaaaZaaXpaid his
hYZaZYaaZpaid huy
fYZaZZabZpaid kevin
SjgXcbbYUpaid me
lWZaaYbbVpaid my
iVZaZYabZpaid off
SjdZXdaYYpaid out
gXaaZaaaZpaid priya
iWZZZaabZpaid sam
XgZZYabaZpaid their
afYZYZbbYpaid today
gWZaZZaaZpaid tom
WiaaYabaYpaid up
aYZaYZbZhpaid yet
fXZZYZZZfpain
gbXZccWXapain*
iXXXebYYapaint
hVaZXZZadpaint $
XfaaZaaaYpainted
XfaaZaabYpainting $
geZYacYZVpair
gXaaZZaaYpair of
fXaaZaaaYpairs $
hYYZWcZZcpan
iXaaYZaaYpanc*
geYZXZaaXpane*
bfYZYZaaYpanel
gaZZZaaaYpanels
iXZaYZabYpant*
gYZaYZabYpants
fbbXbaXXZpape*
kZYaXZaaXpaper $
WiaaYaaaZpaper @weather and sport results
WhaaYaaaZpaper round
gaZZYZaaYpapers
gYaaZaaaYpara*
gYaaZaaaYparacetamol
gYaaZaaaYparacetamol $
bZXYaeYYgparc*
bWZaYaabgparcels
fgYYWZZaYpark
faZbceWWXpark*
faZbceXWWparking
hXaaYZbbYparking #
gYXYceZZWparking .
hWaaZabbXparking at
gXaaYabbYparking cost
gWZaYabbYparking on
WhaaYZbaZparking space
bXZZfZbbYparking was
fgXYcaYZUpart
ieZZWYaZXpart $
VkZaYaabYpart time
gYZZZaaaYparts $
gbYZbZaaVparty $
VWZeXaZbkparty .
YYaaXdZafparty is
hfVXeeYYRpass
pTYYcZaaVpass $
VjaaYZaaZpass lai
bacVYWeVjpass*
baZZXYZahpassed
hXaaZaaaXpassed $
YXZaZaaahpassed my
aZXYeZhZXpassive
eUfYcbXZcpassport
gXZaZaaaYpassport $
fYZaZdZaXpassport photos
YZZaYaYZkpassword
ZZZaZZZYhpassword .
YYaaYaZagpassword @asking
YZZaYaZagpassword is
ZWhYXYZagpast
gaZZXZdaWpast*
jWaaYabbXpate
bfXdXcYZXpatr*
VhYeYcYaYpatreon
WhaZZZaaZpatreon $
dfZZYZaaYpatt*
dfYZYZaaYpay #
XgiTZXZYdpay $
eWabYcdcVpay .
WlXYZabcXpay came
WhXYYZbbepay day
XebfZaYbXpay for
YfdYZZaaZpay from
XZaaaaZYipay my
aXbcXaZZfpay the
VkZWZeaaWpay this
UnZZcYaZWpayc*
UnZZcYaZWpaycheck
VmZaYZaZYpaycheck $
YgZbVXXZhpayd*
XgZcVXXZhpayday
TnaaZabaUpayday $
jXaaVYbbYpaying $
XYaaYfadZpaying .
fZlTWcbXWpaym*
gcbWYedYTpayment
laXaXYabWpayment $
XhXZaZdaZpayment in
XWqWXXbZbpayments
ZYiaZZZaZpayments .
ZYjZZYZaZpayments from
YZhZZZZaZpayments to
YdgWhZXXXpayo*
dbZZgYZZXpayoneer
ZjZaVZbaYpayout $
XciYYZZaYpayouts
agYZYYeZXpayp*
XccWadXWhpays
dZYXZZXZipdf
gXaaZaaaYpeas
jYZZYZaZYpell*
jYZZYZaZYpellets
iYZZYZaZYpellets $
iXYZZZdbWpenn*
iWaaYaaaYpens
hWaaYaaaYpens $
cgYccXYYYpens*
cgYdbXYYXpension
YiaZYaaaXpension $
UjaZYaabYpension came
gWaaZaaaZpension contribution
WfaZaaaaZpension in
aecZUWcYgpeop*
bedWUVdYgpeople
hdZaYaabSpeople $
VWZaYabblpeople @receiving money
VWZaYabblpeople came
ciUmXXXYTper
YjYgZYYZVper @health and units
daXiYZYaWper @times and dates
VlaYaaaaXper diem
aYYfaaaaZper year
cWXgXZYZfperc*
dWXeYZYafpercent
XYYaaaZahpercent .
fXYZYZYYiperf*
YZZZZZZYjperfect
gYaaZaaaXperfume
fVcZXZZaeperm*
gVcZXZaadpermit
hXZaYaaaYpermit $
aZXXdcWYhpers*
YdYXcYXZiperson
gaZaYaZbXpete
lUcYdXaZUpetrol $
eaXeXfZaVpetrol .
fWZaZaaaZpetrol for
abZZfZZaXpg
aYZZYaZafph
aYaZYaZagph #
gdYYXXZZcpha
WLWXocaefphai
WYZZgeYYcphai #
RVbcuZaXVphai $
YXZakYaaZphai .
dTYaXYdajphai @asking
eSZaVXfZkphai @giving money
jWabVcaZYphai @refunds and paybacks
WYYYkYaZephai @times and dates
aaZZfYYZcphai chi
ZZabWiZZZphai cua
YXZaeZZYhphai do
VYaagXZZhphai dong
abYaYZiZYphai go
ZaXZiZbaXphai hom
XZaajZaZYphai la
YYZZgZbbYphai thang
eSZZRYgakphai tra
jZYYbZZZYpham $
hWZaaabbXpham .
cccgeYWXVphan
gXaaYcaaXphan $
ZYYcYaaZgphan .
ZZfXaaabZphan @medicine and doctors
hWZZcZaaXphan bon
YVaahZbbZphan ga
hXZaXaabZphan lan
faZXhZaaUphan minh
XiaaXZaaYphan no
mVZYYaacXphan t
ZZhYZZabZphan thuoc
fXYgZZYaZphan tich
XYYjYbabYphan tram
jWZaYbaaXphan*
jWZaYbaaWphanh
hWaZYcaaXphao
hXaaYZbbYphao $
iXYaZZaaYpharmacy $
gdZWcfWWWphat
gdYYbbZYVphat $
WfaaZaabYphat @gifts and occasions
hWaaXZbbZphat luong
gXbaYabbYphat nguoi
ZiZacXaaWphat qua
YZZbYgbZZphat roi
ViaaYaabYphat to
faaZZZaaXphau
iaYXXYZacphe $
YagWSdYYkphe .
fXaaYabbXphe goi
XfaaZabbXphe nhan
YYaaiZaaYphe thanh
hXaZZaabXphe voi
efdZXYZZXphep
hXabcZaWYphi
lWZZXZbbWphi #
gcXWdXYYcphi $
ceYXWfZZaphi .
ZYbaZgaZZphi cau
hVZaXZbbcphi cho
fXZZZYXagphi chung
lUZbVZabaphi chuyen
dVZZgZabYphi cong
pUZXXaZbXphi gui
hWZaXabbZphi hom
YhZaZaabXphi moi
kTeZZZYaXphi ngan
jVZaZZaaZphi rut
dVaahYaaYphi ship
gWZZZbbbXphi thang
jbZaYaZbUphi thi
deZZdXeYTphie*
gcYZXZabYphien
cdaaeXdYTphieu
geZZXZZaXphieu $
XgaaYbaaZphieu lai
jZUXbaXZephim
gXZaZaaaYphim #
laWaYZbbUphim $
gZYadZaaWphim .
jVbbXaabWphim co
iXaaYabbWphin
jWXXdcYZZpho
lYZaeYZaRpho $
fYaaYZaaYpho bo
gYabXabbYpho ga
bXYYXfagZphone .
dabYfbXZWphone bill
hYaaWZaaYphone case
fYaaZaaaYphone plan
hWabYaaaYphone screen
YddYXZgZWphones
aeWVcbYYfphong #
hbWWUbZZiphong $
WhZaZaabYphong @giving money
XfZdZbZaWphong ben
ajbZVcaaUphong bi
dVZaeXZZephong khach
bbXhYZabWphong kham
cXaZXZabgphong minh
gYaaZaabYphong moi
jWaZZaaaXphong sanh
ZfYYZabbZphong thang
dXZZYfabXphong thu
VjaaZZbbWphong tra
ZfagXYaaVphong tro
ecWbZYfYUphoto
gWaaXbabYphoto #
ZaZaZZfaZphoto of
ViaaZaabZphoto shoot
gVaaaaaaYphoto tai
fbaZXZaaaphotos $
iebYcZYaRphu
fWZZcaaaZphu #
jWZZYaaaZphu $
QjYbhYaaXphu cap
gWaaYaabZphu ho
gaZaYZaaYphu nu
hWaaZaabXphu yen
eceWfWcYTphuc
gWabYZbbYphuc #
gbZZXaaaYphuc $
fXYYfYbbXphuc vu
gddZVYZaWphun*
gddaWYZaWphung
gfYZUgYXYphuo*
ehZZWZYaYphuong
WhaaZaaaZphuong @giving money
VhaaZaaaZphuong cho
hVaaaZaaZphuot
cbXWWZZZlphut
edaaYZaaVphut $
XXYXZaaamphut .
XYZYXabZmphut roi
gVYYdcZZbphys*
gYaaYZbaYphà
agYYZeYZaphát
eTdacXYZdphân
gZaaXYYZdphím
bbYYYZaZgphút
kTcZdbZZVphạt
ZQYZkaacephải
dcaedZYZSphần
gXZZdaZZZphở
cgaXcbYYVpian*
agXYdcZZVpiano
ZaZZaZgZZpic
fgXYTZZZepick*
bgYZWZZadpicked
gXaaZaaaYpicks
gXaaZaaaYpicks $
abXYXcfYcpict*
bUYhedYZWpie
hXaaYZaaYpie $
hWaaYaabZpie and
YaZiYZZaZpie chart
agYZcYZZZpiec*
agZaXYaZbpiece
iXZaZZaaYpier*
fYZaZaabZpierogi
gVaacaaaXpila*
gWaabaaaXpilates
jabYWYZaXpill*
gXaaZaaaYpillows
fXaaZaaaYpillows $
eXaWZYUdipin
iTfZWZaYbpin $
YZZaXaXalpin .
fYaaZaaaWpin den
YZZZYZZbjping
XZZZYZZbiping me
dVaaedZZXpint*
dWaZYZaZgpitch $
gWaaZabbXpitch at
edZZfXaaUpizza $
hVaaYabbYpizza for
fYaZXaabZpizza was
iWaZYaabYpizzas
hWaaZaabYpizzas $
hXaaYaaaYpk
gYaaZaaaYpk $
dhXcVYZaaplac*
dhXcVXZabplace
fWZcZaZbYplace .
gcaZYaZZXplan
edXcUaYYeplan*
gXaaYZaaYplant
hXaaZZaaYplantain
hWaaYaaaXplants $
dgYYbbZZVplas*
XiaaYZaaYplasma
hXaaZaaaYplasters
gWZZWYaahplat*
kWZaXZaaZplate
hXaaZZaaXplate $
YWaZYabaiplatform
WXaaZaaahplatform #
cWaWkYdVaplay
hXaaYZabZplay $
aXcXlXdYVplay .
dZXZYafaZplay and
YZZZYZZZjplay some
WfgYYZabXplayed
XbfZZaabYplayed at
YTebbdccXplea*
ZQecbdccYplease
XRfeaadbZplease .
kZZaXZaZWplease add
YaaafZaZZplease correct
ZbZaZgZYZplease delete
abZaZYZfYplease disregard
ZZgYaZZbZplease list
jZYaXYbaWplease note
YaYaZgaZZplease remove
aafYaZZZaplease show
UTjbdgfaPpls
UUkdZagbSpls .
YZZaZfaZZpls remove
gXZaZZaaZplug
jXaaYZaaYplugs
hXaaYaaaZplugs $
jWZbYabaXplumber $
aZhZYaaaYplumber .
bYZZYaZagplumber for
iZXXaWYZgplus
fXaaZaaaYplus @alcohol and going out
gXaaYabbYplus @insurance taxes and fees
hXaaYaaaXplus @repairs and services
hXaaYaaaXplus delivery
bZXXWaZZlpm
cXYYYZabhpm .
fhZYWZaaWpocket money
bbZZYfZZYpodc*
cgWbbdYZUpoke*
bgWbceYZUpoker
hYaaYaaaYpole
dbcWaWYXfpoli*
afaaYZaaYpolicy
gVbZbXYZepolish
WhaZYeZaXpony
fYaaZaaaZpoo
fYaaZaaaZpoo bags
XgZZdcZZWpood*
XfZZdcZZWpoodle
WjZaZZaaYpoodle $
ZgYYcYZZcpool
hXZaZaaaYpop
gZZaYZabZpopcorn $
bfeWYWXXfport*
eXgYdZZZXporto
abZZYagaXposs*
abZZZagaXpossible
abZZZagaXpossible to
fYZZYYaaepost
hYaZZZaaYpost $
hUcWeaXYcpost*
dYZZfZZaXposter
iWaaYaaaXpota*
gXaaYaaaXpotatoes
bcVVfYfVepoun*
abZZYafZYpound sign
adXVfXcXgpounds
YgZYeYcZWpounds .
VYZYaabbjpounds @times and dates
VYZYaabbjpounds this
YWaZfaaadppl $
XddXWYZZgpram
XYZYZZZegpray
YYaYabZbgpray for
hdZZXZaaXprem*
idZZXZaaXpremium
gXaaZaaaYprep
gScXbabdYpres*
iWZZeYZZXprescription
iXZaYaaaYprescription $
hSaYdeYXapresent
gWcaXYaZcpresent $
gWaacZaaXpresent for
abYYYZffYpress
WZZZaaaaipressure #
dXZWbWcafpric*
eWZXbWcafprice
kVaacaZZVprice $
kXabVZbbWprice of
icXYVccZYprin*
jWaZYaZaXprinted
hXaaZaaaXprinter
lVaaYaaaWprinting
gYaaZZaaZprinting $
YfZaYdaaXprints
UiafXYYZbpriv*
VhaeYXYZbprivate
XfcZYaaaYprivate @school and books
beWacWXYgpriy*
afWabWXZgpriya
gYZYXZaadpriya $
WhYdYZZaapriya .
UgYceXYacpriya @giving money
bXZYYaabfpriya @receiving money
YfZaZZabZpriya returned
YdVdZXdXgpriz*
YeXWaYeXhprize
bkaaXZZaVprize $
XVaaTZabnprize is
gWYXdZYZepro
dYZYYaZZgpro #
efYaWYaaaproc*
acWmXZYaWprof*
WdWmYZYaXprofit
XgaYZaaaZprofit $
ZYYgaaaaZprofit for
YaZiZZZaYprofit on
XgZaZaabYproject .
YgYZdaaZYproo*
XgYZdaZZYproofreading
iYWcUcZZcprop*
hcYYXcYYapropane
hYaaZZaZYpropane $
fYZZZadaYproperty
gYaaZaaaZproperty @insurance taxes and fees
gXaaZaaaZproperty tax
fcaZYZaaXpros*
gXaaZaaaZprosecco
jWaaXaaaYprot*
fYaaYaaaYprotein
XheZYYZZYprs
acXgXZZdYpt
aiWeYXZZapub
ZgaZYZaaYpub $
hXZZYZZacpublic
gXaaZaaaZpublic liability
WfZabZaaZpublisher
YXidXYYZbpull
ZYlXYZaaXpull @repairs and services
ZYkXYZaaYpull up
daeYgWYYXpump
fYaaZabbXpump #
XiaaYZbaYpump*
ZafXaaabZpurchases
fXaZXZaadpure
aXZUiYddXput
jbWYkXXYWput $
VhYYVZeZfput a
eZgZYYYbXput down
ZagYdYYaZput for
dbdZUffXTput in
aaXhZZYbZput into
ZYYZhcXYcput it
ZYYZYegZZput my
XYYYfYdiWput that
TVZVlYeccput the
abgXZaYaZput under
ZcfkTWWYaq
ZcfkTWXZaq #
bXaZdXVbhqua
fZZZgZaaUqua #
bfTgbWYWfqua $
WYbZcaWZkqua .
dbYYWdYYfqua @family
jVeaZYbZVqua @giving money
fXYZVYZajqua @groceries
WYVWmcZZbqua @times and dates
gbXdaZaaVqua an
WkaaXZabXqua ban
ZaaaZaZYgqua bot
jTdZfYYaVqua cho
ZaYZhZbaXqua chu
gXeZYaZaYqua co
iWfYcXZZWqua cuoi
ZYbYZZaagqua da
eXcZXWZhaqua di
XZYZiYaacqua hom
YXkabYYbYqua la
ebiYYZYaVqua mua
YZZYmZZZXqua muc
VZabXYaZjqua nen
XaYZiXabZqua ngay
XiZaYabbWqua nhan
iZYWXeaZaqua sinh
YZaagZbaYqua tang
VhaaZabbYqua tet
bYYYiYabXqua thang
gXbcYaaaWqua tieu
dWaZWYaZkqua troi
gaXaVXZahqua trung
cgWdXYYYcquan
YfYgYaabUquan #
dbYXZYYZhquan $
gcYYXYZacquan .
VfZadbaaYquan @giving money
hVaZZaaaZquan @selling and takings
WfYeZaabYquan @times and dates
gZabcVYZZquan ao
jUaZYaabYquan ban
YfaaaaabXquan cu
WgaYZaYadquan duoc
XgaZYabbYquan hom
VfYgZaabXquan thang
hYZZgYZZVquan*
hYZagYZZVquang
YXabgZbaZquang #
YgaZYaZbZquang @giving money
jVZaYaaaYquang cao
ZfaZYaZbZquang cho
bceebXaYUquarter
bbhYXZZaXquarter .
gcZZYaaaXquarterly
hXZZZaaaYquarterly $
gWdZZaaaXquarters .
hXZaYZbaYquat #
hUZaYYaaequat .
dbZdZXVgYquay
gaaaXZbaYquay $
YcYZXaYjZquay lai
hbaYUdXYcque
ZXZZYZbahque #
gXZaaaabYque cho
fbYaZaaaWque han
gXZZYfaaXque thu
hXZYYcZZbquee*
fXZYYdZZdqueen
dacUaZWbfquen
XhYZbbYXdquen .
ZaZaXYalXquen di
qXZcUYbXWquen ghi
YZhYbYWXfquen mat
nZbcXZZXTquen mua
SbZbWYaWpquen tra
fXZZYYedXques*
geWbVdeZTquet
kcZaXVabWquet the
fXWdXXcXfquic*
dXXfYYYYgquick
YaaZaZZZiquick .
chYYXZYacquid
XXXXYdYghquit
YYZYaZaaiquit smoking
YgaaYabbXquiz $
ededeYWVTquoc
gaaZYZaaYquoc $
jVeYXZabYquoc te
kXZaYZZZYquol*
kXZaYZZZYquolo
lXZaYZZZYquolo $
WXaZXabalquot*
YXZaYaaahquote
WYaaYZbajquoted
YZaaYZbagquoted #
ebYkXabWUquy
cfZjZWYYTquy #
ZadlUaYZVquy $
iVaZZaaaZquy @benefits and allowances
fXYXdYgaWquy doi
gXaZZaaaZquy khuyen
XgXhZaYaXquy nay
WgZcXZabZquy ra
fXaaYaabYquy vi
feYYXeZaUquye*
iZZYYeZaVquyen
hWaZZaabYquyen $
gXaZZZaaZquyen gop
gWaaZaabXquyen sach
XjYaZZbaXquyet
WiZaZZbaXquyet toan
XgZaaabaYquyết
fbcXabaZWquà
aYUdSbaamquá
YbZiZdYZUquý
hYaaZZaZZquơlơ
gdbaYXZaWquần
iaXaUacZZquỹ
YZccZgSdZr
egZYbYaYVr #
gdXXfVZWcr $
UYfgSfVbcr .
YYZaagZZar @deleting
XgZZYYaZer @feelings and greetings
WYZaYlaYYr xoa
XYcYchXYbra
ZgZZXYYaera #
hgWYjUYWWra $
SVhWaqWeVra .
VWgbWfbdXra @asking
dVcWWcZedra @giving money
XYZahdbZXra @groceries
XdXhZZXacra @receiving money
YYXXYdaaira @school and books
fXXgXYeaZra @times and dates
gYaaZZaaYra @travel
XeYfYdZZXra @wishing and planning
fUaYWdYfcra cho
YYZZdgaYYra co
ZZhVZeYcXra coi
XYZdfZabYra con
YdYfZZWacra duoc
ZYZZZYbagra file
YaZZZgaaZra gium
YYXYYiZZera khoi
YZbbhZaYYra la
YYheZYYZYra may
lTafWZZbWra moi
XZabYiaZZra nhe
YYaZZaZbhra quan
dXXYeXZYira roi
ZYbeZYfaWra sao
WgXdbXdZXra tien
ZZYYXYhYfra vnd
iVaZYZbbYrac $
hbZaXbZZWrach
gWaaZZaaZrach $
faZbbZZaWradio
fXaaZaaaXradio $
ibXYecYZUraff*
hbXYecYYUraffle
jYZZZZaaXraffle $
gYaaYZaaYrailcard
YfYYWcZZdrained
YcZYYZaZgraining
WbYYdYZZhrais*
XXZZfYZZgraise
ccedUVWYeram
lVaaZZaaWram $
YYiYYYZadram .
haYYYcZcWrame*
haYYZbZcWramen
iXaaYZaaZramen $
ebWYYaYZgran
WYYaYaaajran #
fWaaXZaadran $
fXZaYcaaXran .
jVbWXYfZarang
iaXYcXZaZrang $
dVYZWchZbrang .
hXaaXbaaYrang dot
YXXZXZhZhranh
YbZYYZaajrank
YbZYZaaagrank cao
hXZZXZZZerao $
iWZaYZbbYrap
kYaaYZZZYrat
ZeVddXVXhrate
XgYXdYZZdrate $
aaYYaaYbgrate for
iXaaYaaaYrate*
iXaaYaaaYrates
YZYbYaaZhrati*
ibaaVeXXZrau
fbXZWeZZZrau $
gXZaaabbXrau cho
WgaabaaaXraw
deYfVeZYUray
gZaaZZaaZray $
VgaaZaabZray @giving money
YZYagZbbYrd @correcting
efYWVcXYere
gWYZYYaZfre .
XZZZZaZajreac*
XZZaZaZahreach
UcdUgVhWdread
WVXZcaaalread #
WeZZhZZaXread $
aaYaZafaYread @buying
ZaiYaZYaZread me
aaZaZafaYread receipts
eeVVVeWcfreal
dVYegXZYareal*
bXXegYZZareally
fYYeYZaaYreally .
XfaaZaaaZreba*
XgaaZaaaZrebate
XfaaZaaaZrebate $
XYaZiZaZZreca*
bhiWZVcbSrece*
XXhXXZgeVreceipts
YYfZYZhZXreceipts .
akeZXZYZUreceived
SrXZYaabWreceived $
VjZZZaabYreceived .
jVZaYaaaZreceived package
YZjaZZZYZrecent
jXZaYaaaYrecert
jXZaYaaaYrecert $
iXZZYcZZYrech*
hXZZYcaZYrecharge
caYYYZYahreci*
ZfaaZaaaYrecieved
ZgZaZaaaXrecieved $
XZaZaaZagrecipe
XZZZaaZagrecipe for
dYhVbaXgUreco*
eVhWXaYhVrecord
ZgYZXeZaXrecy*
ZgZZXdaaXrecycling
geXfWWYYbred
hYaZZZaaZred cross
ZZZZYgaZcredo
hccZXZaZWredu*
jXYaYabaXreduced
jXYZYabaXreduced from
aXXXYXZfkref
ZgdYbYZaXrefe*
WfdYcZaaYreferral
hWaaYZbbYrefi*
jXaaYZaaYrefr*
jXZaYZaaYrefresher
jXaaYZaZYrefresher $
VicZZeZVarefu*
TjcWaeaVbrefund
UqZbWYbaWrefund $
UjYbYZbbYrefund for
WjaaZZZbXrefund of
YYaaZjaZYrefund roi
bgYZaeZZUrefunded
ViaacYaaYrefunded $
jUaaZaaaYrefunded a
UfaaYgabWrefunded me
XfaaZZaaZrefunded my
VhZZeZaZYregister
iVZacZabXregistration
iWZbYZabYregistration $
lWZZYaaaXrego
gWaaYcaaXrehe*
gWaaYcaaXrehearsal
ehfYVcYYVreim*
dheYWcYYVreimbursed
XfZaZaaaZreimbursed $
WgaaaaaaZreimbursed my
VjabXYbbYreimbursed the
hWaaZZaZZreimbursed tom
XgaaYaaaZreimbursement
gaaZZZaaXreli*
gbaaZZaaXrelief
gXaaaZaaYrelief milker
faZaYeZaVrem
WegYXXfYareme*
YYfYXYfYcremember
ZaYaaafbXremember my
XXcXWXhXlremi*
VWYYYYgakremind
VWYYYYgakremind me
YZYZYaZaireminder
ZaYYZZfXhreminders
XcWZUwbVUremo*
dfZZXYabYremote
aiZaYXaaXremoval
TWXaWycWWremove
XYZbZiaZYremove $
ZZZaYkZXYremove .
XZZaahaaYremove a
ZYabYlaWYremove it
ZZabXibXYremove that
XXYaYnaZYremove the
YaZaiZZZYrena*
YaZaiZZZYrename
gbYYZXXZerene*
gbZZWYYZerenewal
ibaaXZZZXrenewal $
fWZaZZZadrenewed
mfXXYYabSrent $
fbYYdZbbVrent for
QiXcecYZarent from
YYYYXabbhrent goes
hWaaYaaaYrent half
WffeXYZaXrent in
TmZaXaabYrent received
bVaaiaaaWrent to
fWZZeZaaYrent went
kVZaYZbbXrental $
XgZaYaabarental income
XjZZYZbbYrented
WhaZYZbaZrented out
bbfXXcZZZrents
ZeZZXYZafrep
ibeZYWXYZrepa*
geYZYZbbVrepaid
jYXYaYZZarepair
kWZaYaaaXrepair $
fYZaZaaaZrepair man
fWfaZXYYcrepairs
hVYZYZaafrepairs $
gXZaZabaYrepairs .
gXaaZaaaZrepayment
YfZYXdfYXrepe*
gVYZgZXZbrepl*
dXaahZZZXreplace
fXaaYbaaYreplaced
fZaaYaaaYreplacement
YdTlWXfXarepo*
XdTmWYfXZreport
XeXiZYeXVreport .
ZZXgZaZbZreport for
ebYZXYZgYrequ*
ccYZYYZgYrequest
abYZYcYYgrese*
gfZZXZaZWresi*
chZaXZaaXreso*
gXaaZaaaZresoled
gXaaZaaaYresoled $
bhhYaXYYVrest*
ViaaXabbYrestaurant
hWeZYZZaYrestock
iWZaYaaaZrestock $
ZYXXZaYakret
XgZZcZaaYreta*
fZZaZZaaYreti*
ajZYXcXaXretu*
gYZaYabaYreturn $
fUdbdWYfVreturn .
bmXaVdZYVreturned
ehaaXZaYVreturned $
WhaaYZaaYreturned my
bjXZWdaZWreturned the
XgaaZaaaZreturns
XgaaZaaaZreturns $
WfZgYZZaYrevenue
XiaaZaaaYrevenue $
beWeWXXYgrevi*
afXfXXYZcreview
XkaaYaZZYrewa*
aeZYWYYfari
WfaYYaaacri #
iWZZcdZZXribb*
iWZZbdZZXribbon
gYaaYZaaYribbon $
lXYaYYZZZrice
jVZaXaaaZrice $
gcZcWZaaWrice .
WaXZYkeZXrid
YaZaagZZZrid .
WaYZYjeZXrid of
YXfYZYaberides .
egZZXaYaXrieng $
YgaaXaaaYrieu $
cYXYbXXegrigh*
dXYYbXXdgright
ZaZZZaZZhright @times and dates
cfXXXaXYhring
bWZZXaaairing*
dWZaYZaafrive*
aYaaZZaZfriver
hZZZXYZZcro
fXaaYaaaYroad tax
iVZYXYZZgrobb*
gVZZYYZagrobbed
hXaZZaaaYrobbery
gXaaZaaaYrobbery .
ZZaZYZYajrobo*
ZZaZZaYairobot
ZaZZZZYafrobot .
ZZaZZZYahrobot @asking
cfYYXgYaXrobu*
hXYYZfYaYrobux
gXaaZZaaZrobux $
UXbdcfVbdroi
ahZaWaabXroi #
fiXZkVYYRroi $
TYdeYdTbiroi .
WchZVbWcbroi @asking
YXZdYZZZiroi @buying
ZZaZgaZaYroi @correcting
hWaaYZbbXroi @cosmetics and hair
XXYaYjZdYroi @deleting
VYZdacaaeroi @family
XbZbZhdXWroi @giving money
iWfYbXYYbroi @times and dates
XXZcYiaaZroi @wages and income
YZYZZZbahroi @wishing and planning
YXYhYZaZeroi bay
XWZZXjadZroi bo
aabcXYgYXroi chi
aZhWZaabYroi cho
YaYYZYbahroi chua
VXabXXbZoroi dat
YbZXZZaZiroi do
YZZfZYZZeroi em
YYYaYkaZZroi go
ZYgaaZaaZroi he
ZZYahXbaZroi la
ZagXaZZbZroi liet
YgaZYYbaaroi mung
XYabYibaXroi nen
gaZZdYaZXroi nha
YaZhaZYaYroi nhi
XYbZkZYaXroi sua
cXZagZZbXroi tien
XXaeXZbagroi troi
mWbbVZbcTroi vua
XWXaYmXXfroi xoa
iZYYbdZYWroll
kXaaXZaaXroll $
gYZaZZaaYrollers
gYZaZaaaZrollers $
fZaaZZaaYrom
gXaaYdYaXron
cVfgUXYXgrong
hWZZXaaacroof .
gXaaYaaabroof fund
eaWacWYZgroom
eWZZWZaairoom $
hWYYYaabcroom in
iYZaZZaZYroot
iYZaZZaZYroot canal
gYZaYZaaZrope $
gXbaYaaaYroses $
kWZYWYYYgrot
iXaaZaZaXrot $
gXaaZaaaYrot mat
dgXYkWZZTroun*
dgXYiXZZUround
dgZZVZaaYround $
gXaaYaaaZround for
YXaagabbYrounded @repairs and services
YWaahabbYrounded up
hWYZXZaZfrout*
gWZZYZaaeroute
fWYZYYaagrow
XlYfXYZZWroya*
fWaaZaaaYroyal canin
UmYfXZZZXroyalties
WlaZYZaaYroyalties $
XYgfZZZaXrua .
fSXZeeaYbrua xe
gWXYXeZYerubb*
XgaaZaaaYrug
WaYYYjYYgrui
egYXZXYYdrun
lXaaWZaaWrun $
biXYVXZYgrung
cfXfXaYZWrunn*
ahZZYZaaYrunner
fXYgZcZaWrunning
XZXZYcaahruns
YYYaZZbbhruns out
gbZaWcZaXruoc
gZXWlXWYaruoi
faZaeYZYVruoi $
XdZZYZaahruon*
XdZYYZaairuong
chZYWXZYdruot
gbaZcYYZWruou
hWaZZaabYruou ngo
XfZeYZaaZrush
dhaWUcXeYrut
gZZaZYaZZrut @insurance taxes and fees
ViaaYaaaYrut @savings and investments
iVeYZYaaYrut tien
WjZaZZaaYrut ve
gaaaYZaaXrán
ZZYYaaZahrét
XaZZZgYYerùi
iUbYZYdYbrăng
XYaaiaaaZrưỡi
hXaZYZYZdrớt
bfZaYZaaXrừng
fbXYbcZYarửa
acfUUdbWes
kZYYaXYZasa
gXaabZaaYsa @groceries
gXZacYaaYsa ot
fbXabXXYcsac
iVbaYaaaXsac #
jXZZYZbaXsac $
cZhXWdaWasach
gbXZZXYadsach $
YaiYYaYbZsach chi
UfZaYZZagsach cu
aZaZZdfZXsach la
fYZaZaaaYsach luyen
ZVeXYaYbjsach thang
ZcfXYZabYsach thu
gXabaaZbXsach tieng
hYYZXYYYgsafe
gcaaYZaZXsafe*
gdZZYZaZXsafety
WZbWnchTUsai
XgfZXZZaXsai gon
YZaYhaaZYsai muc
XYZaleYWXsai roi
ZaZZkXXaZsai so
aaZaXafaZsai thi
UgWWfXVehsaid
XWZZiYZZcsaid $
afaaXYZbasaid @correcting
YibbXZaaXsaid keep
chaXcXaXYsala*
lWaaXZaaXsalad
jXaZYZaaYsalad $
dXgZYZaaYsalaries
aiYXdZbXYsalary
diXZdYZZTsalary $
XcXaeYgYXsalary .
YgYaZbabXsalary came
YgZZZaabYsalary credited
XmYYcaYaWsalary is
XhZZYZbbYsalary march
XhZaaaZbYsalary of
WnWWcaaaWsalary was
aWXZWabbjsalary will
hYXXacZYcsale
kTaaWZbbbsale #
fVaadZaaXsale con
UjhcXYYaVsale*
YfZZZaaaZsalery
YgZZZaaaZsalery came
UiicXYYaVsales
XiZaZaZaYsales $
YYfbaZaaZsales .
aZgWZZaaasales since
XjYZZabbYsales today
gXZaYdaaYsali*
gXZaYdaaYsalik
XiaaZZaaYsall*
XiaaZZaaYsallary
XiaaZZaZYsallary $
gWcaZZaaYsalo*
WnZZYZZZYsalr*
XnZZYZZZXsalry
XnZZYZZZXsalry $
eXYfZZaaYsalt
gXaaZZaaYsalt $
ZddabVVYgsam
caXYXZZZjsam $
UhbcYYYabsam @giving money
ZYYZaZadfsam @wishing and planning
YfZaZZaaYsam gave
XcWXaffXbsame
ZdgYWfYYXsams
YgaaXdaZXsams*
YgaaYdaZXsamsung
gbXXfXZWbsan
fWZafZabUsan #
kZZZbXZYXsan $
fbaaXaZbXsan .
ahabXYaaWsan bay
iWaZXabbYsan bong
XgaaYabbYsan luong
XhaaYaaaZsan ve
hWXYdbZZasand*
gbZaXbaaVsandwich .
hXaaYabbYsandwiches
gXaaYaaaYsandwiches $
acZUiaYXcsang
WiZaZabbXsang ban
XfaYaabbYsang ca
XYZZhZbbZsang chi
dXYfYZaaZsang day
YZaZYZcZgsang do
YgaaZaabWsang duoc
VkgZXZZaVsang gio
WYXZkcaaXsang hom
YYaZhZZbZsang huong
XYYZlZaaYsang muc
XWZZWbaclsang nam
XYYahZbbYsang ngay
YaYZZZaagsang roi
YcYYhYYZdsang thu
XXZZXZYansang tieng
XXaZhaaaZsang tiet
gaWhdXYZUsanh
hXaaYaaaYsanh $
XUbbaWpUesao
VWdcUcjVesao .
ZaYaXakYYsao cho
aaXZYZiaZsao con
ZYYWhYiYWsao de
ZZYaeZgXYsao ghi
aacYZZZYfsao hong
YXggZaXaXsao ke
aZYXZZfYesao no
ZYYgZYYaesao roi
aaYZZahZZsao t
ZaWXZanZXsao vay
XSXcVXYfrsap
XSaYZaZapsap duoc
USaaXaaaqsap nhan
VgdYZaaaasat for
YhaaZaZaXsat vun
decWdbUXasatu*
cjXZYZbbWsaturday $
YXTbYaVgmsau
bgZWXdZYbsau #
nZaXVYaXbsau $
dUXWceXgcsau .
SlaZXeZYZsau @giving money
fdZZZZaZWsau @loans and debts
WhbaZabaXsau @refunds and paybacks
UkbaZZbaWsau cho
YYZYaaaagsau co
cVZYYXZidsau di
SUYXaZdcpsau dong
bcYhdYYZUsau khi
XUaXWbcbmsau luong
TUXZZaccqsau mua
gbZaZZaZWsau muon
YWZbaaabfsau thang
gWaaZZbbYsau tien
UgZZYZbaesau tra
gXaaZZaaZsauc*
gXaaZZaaZsauce
fYaaZaaaZsauce $
gYaaZaaaYsaun*
fYaaZaaaYsauna
fYaaZaaaYsauna $
hXaaYaaaYsaus*
fXaaZaaaYsausage
eVXgWWZlXsave
jXYYYaaYbsave $
XYecYYYiYsave .
ZaaaZZZhYsave it
ZaaZZYZiXsave that
jSWeXYadasave*
iTWfXYaeZsaved
mVZZZabbVsaved $
gXZZZZaaZsaver
bbVeYXaZhsavi*
WTYdYZYdksaving
VVaaZabbksaving up
dgaZYaaaVsavings $
iVZddZYYYsavings .
UWXZXZaassaw
XYaaZYbagsaw a
XYZaZaabgsaw takeaway
bUTUhaffcsay
fWZZXaaadsay #
aVYZmYfZVsay $
ZaYYYZfZdsay .
ZaZZZagZZsay it
bYZaYaaZfsay song
VbVWhaXWmsays
YYYYhYZZfsays #
WbZagXZYdsays $
YXZZbZZbgsays the
lXaZYZaZYscal*
iXaaYaaaXscale
fbZZYZaaYsche*
hWaZZaaaYscheme $
WlZZYaaZYscholarship
WkZZYaaZYscholarship $
gVbaZabbXschool club
gVZZdZaaYschool fees
fYYYabaaaschool supplies
fbZZbaZZXscoo*
iWaaYZaaYscooter $
WcYYXZaakscor*
WdZZXZaagscore
YXZZaaaaiscored
YYZZaaaahscored #
haZZYZaaYscou*
ajVaXhXcSscra*
VfXZXiZcXscrap
aYZaYfZdYscrap that
YWZaZibZZscrap the
YYabXhaYascratch the
XhZZaabZYscratchcard
hXYdZZZZYscratchcards
bcYdcUcWcscre*
ZfXYWYeZfscreen
fXaaZaaaZscreenwash
haaaYZaaYscri*
hWYZYgaZXscru*
eXZZYhaZYscrub
gWaaZZbbYscrubs
dYZZZZfaYsd
SbYcWZYaose
TXaaZabbkse mua
bYZZZZZafsea
XZjYYZfZXsear*
XZjYYYfZYsearch
dUfdcWWYcseason
WYhdYZZaaseason .
fYYZeZZbXseason pass
fUYZbfZYcseat
gYabYZbaYseat #
bXaaXaaafseat $
hVaaYbbbYseats for
ZcaZYaZgYsec
daUZdcWabseco*
dbUaecWcZsecond
XYaZWZbbisecond floor
jVaZXZaabsecond hand
iWaaYabaXsecondhand
XcZYYZaagseconds
gaZZYZbbYsecu*
gaZYYZbbYsecurity
aWmUVbgUcsee
YZeaZafZVsee @asking
YYYZZZdZgsee @feelings and greetings
YZkZZZZZYsee all
YZcXZZhbYsee last
ZZhXaYdZYsee my
ZahYZZaaXsee what
ZZYaZZZaisee you
gWaZZdaaYseed*
ZZZaagaZYsees
XgfYYZbaWsell
aZZZXfaZbseller
ViZZXYaadselling
WgaaaaabWselling a
XhaaZZbbWselling the
kYYacYZZWsen
aVZYZaacgsend
YaYZaagaYsend a
YccYYYXahsend me
aZZYaaYagsend my
ZYdYYZZafsend the
gaYZYZYYesend*
hWaabZaaXsens*
blYYYcWXYsent
bmXZcXZZUsent $
jWZZZaabYsent .
gXaaZabbXsent anna
XfaaZZabZsent her
WkaaZYaaXsent his
SrZaZZaaTsent me
gXaaZaaaYsent mum
jWaaaZbbVsent my
ajYaWXaabsent the
aWeZYYYagsent to
ffWXUcZZesep
kTYZYYaadsep $
VhaZaaabYsep cho
UpaZZabbSsep thuong
ViZaZZbbYsep tra
XhaaaaaaWsep vua
YcaXZZiaXsepa*
bZYYZahaYseparate
ZXfcdbYZWsept .
XWefcYXZdseptember .
fdfVcWXYZserv*
gdWYdXZZbservice
gXaaZaaaZservo
YhZZccZZWsess*
dXTahVbXiset
dfYYVYYYgset $
WiaaYabbXset @times and dates
WWaZXZeakset a
XeYYZaZagset for
WZaaiZaaXset it
mTYfWaaZXset me
gXaaYaabXset of
XYYYkZZbaset the
faZaYaaaYsets $
ZlXYbYdYVsett*
amZZWZZaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
fXeZZaZaXsewe*
fdZZXZaaXsg
dgZZXZZZZsh
hWZaYZaabsh $
fXZZYZZZfshak*
hXXadYZYbsham*
hYYbcYZZYshampoo
hXZaYZabZshampoo $
feUacWcXZshar*
cgaZXaaaWshare $
gaYfVaZbWshare of
hWaZZbabYshare phong
ccYYfZYYashares
fYaaZZaaYshaw*
WeZVcfVccshe
UidXbdZZUshe @giving money
YhZZZYbbYshe @loans and debts
cXYZXcZfbshe @wishing and planning
WgYaZdaaYshe paid
XgabYZbaYshe sent
WbYYcaaZgshed
hXaaYaaaXsheet
fYaaYaaaYsheet music
hXaaYaaaYsheets $
fbZaYYbbXshell
gWZZeZZaYshelter
ccYYXZYfashes
XgYbcWXZeshif*
YgUadXYZfshift
XkaaXabbWshift $
aXZYZaabfshifts till
fZYXebYXbship
hZYXcfYZVship $
haYYXYZZdship*
gXYZYZZadshipping
fcZZXcaaWshirt
fWaaZaabYshirt for
hYaaZZbZYshoe
haYXabYYbshoe*
hZYYacYYbshoes
jaYZUYaadshoes $
fYaaZaabYshoes for
WhXbYcbaYshoes i
fYaaZZbbYshoes were
gXaZXabbZshooter for
geYXbXaaXshop $
YYbfUZcYfshop .
jTaaZZabZshop for
UjZaYcaaZshop hoan
WgaaZabbYshop on
gWaaZZabZshop rent
bbgcZaWWashop*
fdgWWdYYVshopee
gbXZYdaZYshopee $
TlYaYaaaZshopee hoan
WcfYfYZZXshopping .
baYZfYZZashor*
VeZZeYaacshort
eXZZYhZZXshot
YYZZZhaaZshot of
TWXVpdcXcshou*
STYWqacZfshould
VXZarYabUshould be
dWYaXYabhshould get
ZZZaiaZZWshould have
WZWXTYgaoshould i
YYZZiZaaYshould read
XYaalZZaXshould say
ZZZbXhabXshouldnt
ZZZbXhabXshouldnt be
ZgZZYcZaYshov*
ZdmaYZcYQshow
hbeYUYacWshow $
aahWaZYbZshow .
ZYgbZZZbZshow all
gWZaZZabashow but
VkWYZaacZshow dam
YZgYaaabZshow everything
WWieYYfbVshow me
ZYlXYYZbZshow the
ZafYaaZbashow us
ZYhWaaZbZshow what
eZXXbfYYZshow*
XhZaZaaaXsick pay
ZiWgWYYYbside
XXYeZaaagside .
UkYfYZaaWside @work done for others
WjZaZaaaYside gig
WiZZZaaaXside job
hXcYecVYYsieu
iWYYdcaZXsieu am
gYcZdbVYZsieu thi
acYYcXfYasign
ZgZZXZfaXsign in
ZYZYYZfadsignal
aZZYZagaYsignal .
WiXYeaYZbsigning
jXZZZZaaYsili*
kcYZXbZaVsim
gZZaYaabXsim #
iWZaZZabZsim du
UZljXWWYZsinc*
UZkkXWWYasince
ZZZiaaYaYsince i
ZZfZZaabYsince last
YahZYZabYsince monday
YZgaZaaaZsince spring
YcgcYZZaXsince the
fbbZXbZaXsing*
iTaZYZaadsinh $
iWaaYaZbXsinh cho
fbaaZaabTsinh gioi
WXYXZZaZnsinh nam
dbWVacZZfsinh nhat
iVaadYaZWsinh to
iXZaZaaaYsink
jXZZYaaaYsip
iYZZZaaaYsip $
faZabZaZXsis
ceaZVaWccsister
WgaaaaaaYsister paid
WgaaaZaaZsister returned
WgaaaZbaXsister sent
gXaaYabaYsister was
fWaaaaaaZsister with
dWaafZaaXsisters
agcaabYYVsitt*
iVYZccZZXsitter
hXZaYZbbYsitter $
UjdbaYZZWsitting
XgZaZaaaZsitting $
bhYZYcaZXsiu
fbYeZZZZXsix
kcYYXZZXasize
jZYZYZZZbsize #
gcaaYYZZYsize $
gWaaZaaaYsize l
fdaaYZaZWsize m
haYYYdZZXski
gWaabZaaYski pass
gZXXgeXYVskin
hXaaZZaaYskin $
edXYWXXmXskip
ZaZaYXZiZskip it
gXZZaabbYsky
gXZZaabbYsky sports
deXXZWXXislee*
WdZZYYYZjsleep
XXaaZaZajsleep .
WhZZcZaaXsleeve
iYaZYaaaYsleeves
YbYYYZZajslep*
YbYYYYZajslept
WaZYZaZaislept #
hXaaYaaaYslid*
geYaXeYYWslim*
gaZcZYaZYslimming
gYZZdZaZXslip
gfZaXZaaVslip*
chaaXZaaWslipped
VjaaYaaaXslipped me
YgYZXYYZgslow
YZZZYZcZhslow*
gXaZZdZZXslus*
gZYYYYZZgsmas*
YYZZaZZZjsmel*
ZYZZaZZZjsmell
afZaZYaaYsmit*
XZXgZXYYjsml
bdXXWcYYhsmok*
gXaaZdaaXsmoke
YYZZaZaahsmoking
YYYYaZaaismoking #
hYaaYaaaYsmoothie $
dXZaZZfaZsms
gbXYbXYZdsnac*
gYXYcYYZesnacks
jWYZXaZacsnacks $
dgZZYZaaXsnow
YVadfeZUcso
ebWVoWYaWso $
TVZYgeYYkso .
gYZYXYbXfso @asking
WbaZWlaZZso @deleting
UcYdgacaVso @receiving money
YYbbhZaaXso change
WfYXeYfaWso cuoi
ZZaZYgaaZso delete
cXZYXZZbjso dien
XecjWWWYbso du
VafkWXWaaso far
YZjZYZZbXso hom
ibcWUVbZeso i
aYaagZZbXso its
WXaZjZabZso make
hWaaXZbbYso mi
XXbZXZcZlso nha
XWZZYfZahso ra
YYaaYgaZZso remove
XYeahYaaXso roi
YZXiZaZbYso sanh
hXeYYXZfVso sinh
YXZaYgbbZso take
YZWeaaYbfso thang
dWfkWYXaWso thu
UWVckeiXUso tien
YiZXWbbbYso tiet
WjaaXYbbYso trung
ZZdiZaVcWso voi
iacYWYZZZsoap
gVZaYZaacsoap $
fbZZYZaaZsoap .
TjfYWXZZesoat
VjaaXaaaYsoat ve
YfaaZZbbYsoc
biZZXYaaXsoci*
XiaZYZaaYsocial
fYXYbbYZesock*
gVXYccYZdsocks
gWZaXZaadsocks $
cgaaXYbaWsofa $
bbYYYYZbfsofa .
bfZZcZZaWsoft
gWZadaZaXsoft play
bWZYfXZYisoi
agZZbZZZYsola*
QpbYYXZadsold
UkaaYaabXsold #
SqZZXaabWsold $
XbZdYZYagsold .
VlZaYaabWsold a
XfaaeYaaWsold at
XgaaZaaaYsold eggs
UnaaZabbVsold my
WgaaaaaaYsold old
XgaaYZaaZsold one
iaZZYYbbXsold out
WjZaZaaaXsold some
ShYZXXabjsold the
fYZZdaZZYsold*
fYZZdaZZYsoldering
cfaZXZaaWsom $
WiUbTacdesome
WgZZZaaadsome @baby things
YZZZYZZZjsome music
WgZZZaZadsome toys
YeWUYYjbdsome*
TdYZYYeZhsomeone
UkabaaabUsomeone bought
ecXWVWjcZsomething
aaZZaZgZYsomething .
ZhYZdYaZVson $
XfZdYYZaason .
iWaaYaaaYson lai
XXYZZabbison turned
baVaUVghdsong
bbZZaahZXsong thi
YXZaYZabjsoon
ZXZaXZabisoon .
VbXYgbXdcsorr*
VbXXhcXdcsorry
XZbbgabaXsorry a
ZfaaWYaXhsorry for
bUYYgYYZisot
bXZYXaaaisot #
aXaaYZaagsot $
gXZaZabbWsot mua
ZbXXdXdXhsoun*
dXZYYYdZfsound
WgZaYZaadsoát
jeYZeWYYVspa
gXaaeXZZYspa $
WhaaYZbaZspace @rent and housing
XgaaZZbaZspace rented
dbYZXZiZWspan*
cbYZXZiYWspanish
cgXdXdYYWspar*
ZgYdXcZZWspare
gXZaZaaaZspark
bYXXWXhcfspea*
YaYYYYiYfspeak
XXZZiYZYfspel*
XZZZhYZZdspelling
fQcjXXXYespen*
TVciXYXZlspend
XXWaXbZbnspend $
VZVhZZbagspend more
YaYiaaYaWspend on
XYYYaabYkspend over
VXamdcbXTspending
YZXhZZeZYspending .
YaXhZaaaYspending this
kRafXYXabspent
lSWYYabbespent $
jYZYaaaaVspent about
jZWXbZcbWspent my
bXehYZYaVspent on
YaahaaYbXspent today
gXaaZaaaYspf
fXaaZaaaYspf #
eYVdZZfXaspli*
WgYZXZZagsplit #
hcZZYZaaXspon*
hXaaZZaaYsponges
gXaaZZaaYsponges $
WfaaZbaaZsponsor
iWaaZZbaYsponsored
YffXYZZaYspoons
bdYfYZZaWspot
dgYYeXYZWspot*
kVabYZZaYspotify $
XgaaYaaaZspotify royalties
gXZabZaaYspra*
fYZabZaaYspray
ZaXfaaZbZspring ?
fWaaaaaaZsquad
dfZaYZaaXsquared
fXZZYZZZfsque*
gYaaZZaaYsqueegee
dVbcXXaagst .
nUZaXZaaYstaf*
nUZaXZaaYstaff
jVZaYZaaZstaff @wages and income
hWaaZaaaZstaff wages
dfXXVcYZfstag*
deYYWYZZfstage
fbZZXabbXstall $
agYYYabbXstall .
hVYcVaZZestam*
hWaaZaaaYstamp
hWYdVaZZdstamps
hVaaYZabastamps $
geYYXbZZYstan*
cgZYYbaZXstand
hWaaZaaaYstanding
YZYZZZZZkstar
VXZbTacekstar*
VVbVVcdfistart
YYYYYYddgstart .
YYZZZcaagstart @times and dates
dabfYZYaWstarted
ZYbgZaZaYstarted .
YWXYYZeakstarts
WXZaaaabhstarts #
YZZZZaYbhstarts @times and dates
afUkUWVcestat*
ZhaZYZaaYstate
WgaZZaaaYstate @savings and investments
VhaZZaaaYstate @wages and income
WhaZZaaaYstate pension
ZbXdXYYagstation
fdXjYZYYVstats
YhWiXZZaXstay
YaXbfYYYestay*
YdZZgZaaXstayed
YYZZZaaaistaying
YYZZZaaaistaying in
gadZWeZYVstea*
hWZaYdaaXsteak
gXaaZaaaYstee*
gXZaZaaaYsteel
ZXZYZaabhstep*
iXaaYZaaYster*
hXaaZZaaYstet*
hXaaZZaaYstethoscope
dgYYdYZZWstev*
lVYZeYZZXstic*
gXaZZZaaYsticker
hXaaYZaaYstickers
fXaaZZaaZstickers $
hXaaZaaaYsticks
VWYbVVbgnstil*
VWXbVVcgnstill
UXZYZaaamstill @loans and debts
VXZaZZaehstill @wishing and planning
ZZaaYZZZhstill awake
YYZZZZaZistill has
XXabZYaahstill hasnt
VXaaaaaahstill need
WWaYZaaakstill owe
WZZYZaabistill owes
XlZaYZaaYstip*
WlZZYZaaYstipend
XkZaYZaaYstipend $
gXaaZaaaYstocks $
hbZaYZaZYstok*
haZaYZaZYstokvel
ZcVVWVWtdstop
aYYYaYYoWstop .
ZbZaYaZZgstop @buying
aaaZZZZgYstop @correcting
aYZZZZZjXstop @feelings and greetings
ZbZaYaZZgstop buying
ZZZZZZZiYstop stop
ZZZYYZZdgstop the
aaaaZZafYstop wrong
dWfXXYXgcstop*
fVZaZZZadstopped
ZafYaaZaZstops
gcYZYZaaYstorage
gcZaYZaaYstorage unit
fXaaZaaaZstore $
ifYYaaYYVstra*
hWaaZaaaYstrap
ZfZaYabbXstrawberries
efbeUWYYastre*
diYYYZaaWstream
afXYXZZZestreet .
hZWXbhXWbstri*
ZcYaXjZYYstrike
ZZZaZfaZZstrike out
YZaaYhaZastrike the
hXaaYZaaYstring
iXZadYZaWstrings
gYaaYZaaYstrings $
iXaaYZaaYstrips
hYaaYZaaYstrips $
hWZaYcaaXstro*
cbXYYYfYcstuc*
ccXXYYgYbstuck
ZZaabagZYstuck .
WcYYZaZahstuck in
ZeZZgaZaUstudent
WfaaZaaaZstudent $
WhaaZaaaYstudent finance
WhaYXYYafstudents
iXZaVcaaZstudio
hVaaaaaaYstudio #
bTiYcacVastuf*
bSiZdadVastuff
kWXZWgZaXstuff $
XZgeYZZaXstuff @asking
YXbYaXgadstuff from
YafZZaaaZstuff i
YaZahaZaYstuff to
gXZaaZabYstun*
gXZaaZabYstung
gXZaaZabYstung $
bdhTaZdWYsu
ehYZXZZbWsu $
dWfZYXXZesu .
VeYcXXZbhsu @health and units
XgXZXZZbfsu kien
WgeYZaaaXsu thang
dXYZlZcWVsua
fVZfdYZaXsua #
iYXXhfXWVsua $
YZbYcVeXhsua .
eYXZbYgYYsua @asking
XZXZhadZYsua @deleting
abXegYZaWsua @giving money
YYaagaaaZsua @rent and housing
faWWfXfZVsua @times and dates
YfaabYaaYsua ao
UfZeeYZaXsua bo
iVaZZYYZdsua bot
XWaaiZbbXsua ca
caZZfZaaWsua cho
dWZhWZabYsua chua
XWaakaabXsua con
iXaaXZaaZsua dau
XWaZkdZZXsua di
cgaaVaZaXsua dien
YXZagaaaasua ghi
YZYbiYbaYsua gium
XYZaiYaZZsua ho
YZWZiWgZZsua khoan
dUaakZZYYsua lai
WVaZkaaaZsua luong
bfaaXaaaYsua mai
nbXXVYXZdsua may
WXXYkZhaXsua ngay
gbeZXYZZXsua ong
YYZYhYgaYsua so
eVhaXYbbXsua thang
WVZamZabXsua thanh
VWaZkaabZsua tien
WXaaiZabZsua tra
edcbSZXYesua xe
ZcVafXXYisuat
eeaaVabbWsuat $
fZfXVWXYjsub
hdZaXZaaWsub $
jcZZXZaaXsubs
hdZZXZZZXsubs $
gYiYWXXYdsubs*
lWZaYZZaXsubscription
lWZaYZZaXsubscription $
ZZjZaZYaXsubscriptions
jXaZZaabWsuc
iXaZZaabWsuc khoe
fXaaZaabXsugar for
fYaaYaaaXsugars
fYaaYaaaXsugars $
hYaZYZaaZsui
fcZZbYaaWsuit
iWaaZaaaXsuit $
XeVkZZYZXsum
aZXgaZaaZsum of
ZadlVWbVasumm*
XYWoZZXYcsummary
YYYlaaYZXsummary .
XXfeZYZacsummer .
eagXYZZaXsun
gXZZYeZZYsunb*
XfcWgbUZbsund*
XfbWebUabsunday
afYZeXaaWsunday $
aUdWfbXccsunday .
acYeVXZZgsung
gXaaZaaaZsung*
gXaaZaaaYsunglasses
aWZZXfZagsunn*
XYaaaaZahsunny
WYaaaaZahsunny .
jWaZYZbaXsuoi
fYaaZaaaYsuoi $
gYaaZaaaXsuon $
ceYYXYZYhsuon*
ceYYXYZYhsuong
fYaZaZbbXsuong $
XZZaZaabgsuong mu
fbgXXZZZXsupe*
jUZaYZbbYsupplies $
XYYYYZfahsure
agXcXYZZcsurv*
XgaaYaaaZsurveys
gYaaZZaZZsurvival
hXaZXaaacsushi $
ZaWadYYZgsuất
kaZaXZZZXsv
jZZaYZZaXsv $
adZZXYZZfswar*
geXdYaZZVswee*
gXaaYbbZYsweets
agZaYZaaYswep*
agZaYZaaYswept
fXceXZZaYswig*
fXbeYZZaXswiggy
gaZYXbYYcswimming
gVdZXZZZcswimming $
fXaZYaabYswimming was
fYaZYbbbYswimming went
ZeXYbXbXfswit*
aeXXcXbXgswitch
YaYahZabYswitch the
YZaaYaZZhswitch to
XgaaZaaaYsyndicate @receiving money
YdafYaaaXsyru*
YdafXaaaWsyrup
aXafYabbYsyrup $
cYfZYabXbsách
ZZZfaaZaZsánh
gXabYaaaYsên
gXaZaaabYsăn
hVaYaXZdcsơ
bgYZYabbWsư
iUXZcYZYesạn
fYaaaZaaYsả
ZUZZXaZdksắp
hYaaYZabYsắt
WZaaZaaafsẽ
gaXYXbZacsếp
bfcZYZaaWsỉ
YYWaeaaWhsố
bWaaYaaagsốt
XegTTgdXasổ
gXaZYaabZsở
fYaZaaaaXsức
iZabWcYXZsữa
XcggZZbUVt
ZfcieUVYVt #
ZegdXWYZZt $
eVgecXYZVt @giving money
YZgcYZZbYt @groceries
aXYgaabbYt @health and units
aZhYaZZaZt da
YZfcYZZbYt tieu
gWYYcdZaYt tra
ZZfYaZZbat xem
WbgbbZYWdta
kZZeWYaaVta $
TUkfTaZbhta .
UiabZZbbXta @buying
YfZaZaabYta duoc
bfWYaXaZgtabl*
XgYYcYYZftable
XfaaYZaaZtable .
XUbbYaabitable for
fYYZZZcaatablet
gVaaXZaactablets
jWaaYaaaWtablets $
gXabYaaaYtabs
ZgZaYZbaZtac $
VWXeiYjZVtach
WYYghZYaYtach ra
ZZZYZahaZtach tien
aaXZaafaYtag things
efTgSWcVhtai
ieaYXYaaXtai $
YYYgYgYYatai .
gVWYWWfXmtai @deleting
VhaaaZabYtai @rent and housing
ZZZjYacaWtai chinh
ceVXTVfXotai khoan
gaaZZZZaXtai lieu
kZYZVcYZatai nghe
TjZZYYZZetai nha
YdaZYYaaftai xe
gXaaYZbaYtail
hXaaYaaaYtail*
RXUdYtaZatake
YYYeXkZaXtake away
YVbYTkYcftake it
YYZbYiaaYtake off
ZaZaYgaaYtake one
WWZaXqaZXtake out
ZZZaYkaYYtake that
ZXYcWpZZWtake the
fUXZcbZZdtakeaway
eWZZXZaagtakeaway $
gYYcZZaaYtakeaway .
dYZYXZaaftakes #
UfcdbdYXXtaki*
VfcebdYXWtakings
XhZZZabbYtakings $
XcXXXXjXgtalk
ZZZZaafZbtalk to
bXXYbXdhatalk*
fYYYXZefXtalking
ZaYYZZegYtalking to
edaYYcUbZtam
iVabZabaWtam #
hbYYdXZZXtam $
YkYZXZbaXtam ung
gXaaZaaaYtampons
XabWdaXXjtan
VhYZcaYbbtan #
VaXZVZbbntan $
gcdZVeZYUtan gia
YbYYeaWYgtang
ZfYYUYaaitang #
ZlZZWXaabtang $
RnZXeZabVtang ca
iVaaYZbbXtang co
VdaZeYZZdtang gia
XYYgYaabdtang hay
cSaYdWbbhtang len
gbYZbYYYatank
fYVYVceVhtao
gdZZZZaaWtao $
hWZaYeZaYtaob*
hWZZYeZZYtaobao
gcaWbYVYetap
jVZaYabbYtap #
ggYZVYbbVtap $
kWZaXZaaYtape
iXZZYZaaZtape $
fYfYZaZaXtarg*
gYfYZaZaXtarget
daYZXYaaftash*
faZaXaaaZtast*
faZaYaaaZtasting
dbcbSbeUdtat
gdZaYZZaVtat $
YagdXgXZUtat ca
bfZaYYaaYtat nien
fUWYZcYdetau
gdYYcXZZZtau $
fYaaZaaaXtau cao
ZiZaYZZbXtaug*
ZhZaYZZbYtaught
bYYZZZYZktavi
YZZZaZZZitavi .
ebcdcUUXdtax
iVaaYabbXtax #
pUYZWZabYtax $
VeYYdYZZgtax .
VkeaXZZZXtax refund
hXZaYabaZtaxes $
gYdXfdWXVtaxi
gdbYeZZZRtaxi $
gXaaYZbbYtaxi home
YaabfZaYZtaxi la
aYaaYfaaZtaxi ra
bXZafZaaYtaxi to
gXaaZaaaYtaxi ve
gXabYZbaYtaxi was
cdWZUeYfZtay
ejYYZXaZVtay $
aeZZZXXYftay di
XgZaZZaaYtay tip
hXaaZaaaXtay trang
iWaZZaaaYtay voi
eaZSZbaccte
kTbaZaaaYte #
faYZeYZaWte $
efaZdWbaTte .
eWZYYYdZgte @times and dates
kTZZfXaZatea
lVZZXYaabtea $
YhWeXWgZXteac*
YcZYZZhaYteach
gWaaZaaaZteacher $
ViXfYZZaYteaching
XiZZZaabYteaching .
hWaaYZbbYteam $
YZaaZgaZZtek
daYcWWfVftell
WXacYZdYgtell me
gYacaZZZYtell my
baaYZagaXtell you
WfZZXaaadtemp
ZdYYXZZZhtemp*
hXZaZZaaYtemple
gWcUeZUUkten
iYaZZaZaXten $
YZaagZabYten .
ZZaZaaXaften @asking
YZYahbaaWten @deleting
aZXZZZXZlten gi
YZYZibaaWten khoan
hYaaZaaaWten mien
afZYbXZabtenant
gZaaXabbYtenant $
XgZaZabbYtenant in
SlZbXZbbYtenant paid
cWdcfYZZWtenn*
jWZZYZabYteo $
ZYeedVcXaterm
dUhedXZZVterm .
afZZXdaZYterr*
fYYYfYYYctesc*
fYYYeYYYdtesco
hXaaYaaaYtesco $
daUaUjWWitest
mVaaYYaaWtest $
TbXZZeZZjtest .
bhafYVUXetet
ejZXWZbbUtet $
WfdWbXYYftet .
YXYaZabbgtet nam
WcYZYZZYltet nay
ZZZfZZYZctet toi
fYaaYZbbZteta*
fYaaYZaaZtetanus
WgaZYZZadtexa*
WgaZYZZadtexas
aaYYXZZZltext
jZZYdZZZWtext*
kWZZcZZaWtextbook
gYaaYaaaYtextbook $
bZfecWUXbth
dXaiVaXZbth #
cbYZUZbbeth $
bTeYhXYYdth .
aahWZbZbYth ?
bWiZYaaaYth nay
fWdXVffYWtha
gVZZdaaaXthac
gVYZeaaaXthac si
ebbhYXYYWthag
XfbgZYZZWthag nay
gdVcYcXWathai
gaZXWYaYgthai $
UkZYdYaaYthai san
efbZVXYactham
iVaaZaaaYtham quan
hWWhZaZVathan
WZcgXYaYdthan $
bfYbcZZbVthan @asking
iVViYaabWthan @times and dates
ZaWgaaabYthan last
abYfYaabZthan this
YYcefYXYathan*
bZdgVZYYathang
cSljacYaMthang $
eQbfTXdaithang .
WjaYZabbXthang bai
jXYXYYZeZthang chau
ZeXYZZaZgthang chua
hbcWWYZbbthang co
WgZcZaabWthang con
agXXXZhaXthang cu
WbXhYabbYthang cuoi
WVXieaabZthang dau
WlYXcaabVthang do
WeYYhZabWthang hai
WhZYaaabYthang keo
gXZaYabbZthang lon
YhZYZaabYthang luong
ehVVVZaaethang minh
baWjaaXaXthang nao
fdcgWaUYVthang nay
ZYYYZaabhthang nhac
facfYYZaUthang ni
YYZcZaZagthang nua
jUXYcabbYthang phu
YZegYYXZbthang roi
STYXWaddtthang sau
geZYYZaaVthang ti
XYXhZaaadthang toi
XXdYbaYbgthang tra
TefcebbYRthang truoc
VhYYYeaeXthang ut
UZXVsaYZbthanh
SWZZmZabdthanh #
MQabzZccVthanh $
YYZbhZaaYthanh @gifts and occasions
YYZahZZbZthanh @giving money
YZaahZaaXthanh @meals and snacks
aaZagZaZXthanh @times and dates
ZZZagYZbathanh chi
kWaaWZbbXthanh hoa
YfZYWZabethanh long
XmaZVZbbWthanh ly
YYaaiZaZYthanh tien
jibXReZaRthanh toan
cdXXWWWckthank
dcWWVVXiithanks
XYYZYYYigthanks .
ibXYcVYhUthao
gbZaXZaaXthao $
jWZdYZZaXthap
gXaaZaabYthap huong
SRZVhjVkcthat
XaeXjhYWTthat $
STVVciYjithat .
eVcTbZVffthat @asking
WYZZaeZYhthat @buying
YYZaaYbZgthat @clothes and shoes
abaaZfZZZthat @correcting
aaaaahZYXthat @deleting
XZZZfeaZXthat @drinks
aYYZfgZYWthat @meals and snacks
WYZaaYaZjthat @shops and brands
XcYYfbYdYthat @wishing and planning
XZZZfdaZYthat coffee
YYfYYXchXthat i
YYYdfYXhXthat in
XgaaYaaaXthat nghiep
XXYYdeYkVthat one
YYabhYbZYthat ra
XYaaWZbbjthat shop
ZaZahYaZXthat should
ZZaahaZZYthat to
eVVWdcWefthat was
dZTUadadethat*
dZUUbcaeethats
jcaaXYaZUthats $
YYZZZgdeWthats not
WgYhVXZZethau
XfaaZaaaZthau @giving money
XVZgYZaaethau con
bZXZdZWYgthay
fVaZXaabdthay #
UlYZmXZaRthay $
cWZfYfaZXthay .
iWaZYabbXthay binh
gXaaZabaXthay bo
iWbbXZbbWthay bong
iXabXZabWthay cai
gXaZYaabZthay day
bWbbZZaXfthay doi
iWaaXabaXthay lop
eeaaWbaaUthay man
kXbYaXZYathay nhot
bgYcaXZZZthay pin
gYeaYYaaXthay xich
YafScmVXYthe $
VbfcTTdbgthe .
YdbbWbfUbthe @asking
UaedZaVbfthe @baby things
faaZWbYaathe @bills phone and internet
cbWdddYcSthe @buying
ZbdcfbVXYthe @car fuel and parts
bZaZgfVWYthe @clothes and shoes
VfWXbdcZbthe @correcting
YfWXfdYdVthe @cosmetics and hair
XcbcgfXYSthe @drinks
VhUXeYdeYthe @electronics
gbXYabYZbthe @feelings and greetings
hcYaXcZZWthe @friends and flatmates
abeXZceYUthe @giving money
XaWahdWdYthe @groceries
cYdaUeeWathe @health and units
UgbbYcVbdthe @insurance taxes and fees
iVZccYZaXthe @loans and debts
VfaWgfWaXthe @meals and snacks
gUWcabcYbthe @refunds and paybacks
eZXceeYZUthe @repairs and services
fdXYdaXZYthe @savings and investments
cdYfbaaYVthe @shops and brands
TfYdgfYYTthe @sports
VfZXaXdXhthe @subscriptions
bcZagXaWZthe @travel
YRfVeeZXithe @wages and income
hdVVVeXZethe @weather and sport results
YZYZhZacYthe amount
XdXYbWdYhthe app
abbcVXYedthe baby
ThYZWaYdgthe bank
YfZZYZabathe bbq
ZYZcZZXZithe best
bgYZXaeaVthe bet
mXYZUZdeWthe bill
dYXZgYaaathe boiler
gWWXbcZYfthe bus
YXZZabZZhthe cake
WgZaZaabYthe candles
jbZaXYZbXthe cao
facccUYZYthe car
aaXXaahaYthe categories
WgZcZZaaYthe chair
cfbbXYaaYthe change
gXZaZZabathe charity
bXZZgcZaXthe chemist
hXaZZbbaWthe cinema
fUcbZYZadthe cleaner
XhYaYYYZfthe co
aYYYdhZZWthe coffee
WhYaYcaaZthe company
YffYXYYabthe council
ZbZZYahZXthe currency
XeXhZYZbXthe damage
YZXXjZfZXthe date
acYZcXZZfthe deposit
jXaaXaabWthe dien
YdXYZafbYthe difference
fXaZWbaabthe doctor
fYYYdYaZbthe door
ZXdgYZaaYthe duplex
XYXbiiZYUthe end
XZZadgaZYthe entry
ZaYXaaXaithe exchange
fcYZcaZaVthe flight
WdZahYaaXthe flowers
gVddXcZZXthe food
ahaaYYaZYthe gate
gWaaYaabZthe gig
gWaaZZbbYthe girl
gWaaYaaaZthe girls
gWaaYZaabthe grandson
WYbYiabbYthe groceries
iZZZYZbbXthe guy
XfZZeZaZXthe half
gXYeZYaaXthe hall
fXaaYbaaZthe hospital
cRYcbaYZjthe house
YZXYfYiZYthe jars
eWYcXYYahthe job
fWZZZdaaYthe kitty
afZaXabbXthe lady
YaaZWZcZgthe language
XUibegUaXthe last
XfaZaaaaZthe leftover
YYgWXhdZWthe list
agYaYZdaXthe little
hVZcZZaaZthe loan
WgaaZaabZthe logo
faaZZYabYthe machine
afcdWXYZZthe market
dcYYXYZafthe match
XXaagaabZthe meal
aUfXZfYZdthe money
cgdXabYaUthe month
aZVjaaZbXthe most
YYZfXXpYTthe nao
XgZZYaZabthe neighbours
hVfaWaaaXthe nho
YZZZhcZZXthe note
ZaZaYZZZhthe notifications
YYXgdYZabthe numbers
VZddgcXXYthe one
XhaaXabbYthe open
agaaXZaaYthe pair
ZVXdXZaakthe party
XfYZdeZZWthe pizza
gYZaXZbaathe plate
cVfYcWXccthe plumber
eYZZYafZYthe pound
YadYXXaahthe pram
iXaaYZadWthe price
XVaaTaZcothe prize
edWfaYZaVthe pub
gZXeXaYbXthe quarter
WgZZYebbXthe rain
aaYgaaZbXthe red
YcfVgcWZXthe rent
ZXgXdZZbYthe salary
VfXYWefZbthe same
XgYddXZaVthe school
VdXbadZYethe second
eaXfYbcaUthe shop
gYYaZZbbYthe shopping
efZZYabbUthe street
gXaaXabbZthe tap
ZZgZdZZZXthe tax
ZebWgeYYUthe taxi
gWadZZaaYthe team
YWZaZaabjthe test
ZdZZgYaaWthe till
bXYZibZaXthe tip
YabZgYabXthe tips
kWYeTZcbWthe total
WgZZcZaaXthe twins
hYaaYZaaXthe viettel
WgYbZaabZthe village
ZbaaYYaafthe washing
fWaacbaaWthe way
aaXXbaYbithe weather
hYaaVcYaZthe weekend
YZdYYfZaZthe wreath
hYViYYZbWthe year
abcYgaYZXthe zoo
cfYYgYZZVthem
djXViWXXYthem $
bYdTafUddthem .
aabZYZYZhthem @family
jZXYWYeaYthem @giving money
hWaaYZbbYthem @meals and snacks
VlYaVYfbZthem @receiving money
UiYZWZfaathem @wages and income
WcZaZYaagthem a
kWZZaZaaXthem an
nVYXYaeaVthem chi
ZfZaYZZbZthem cho
ZXYgfYZaXthem co
XgXeYaeaWthem duoc
ilTYQbhYUthem khoan
fVZZdaabYthem ly
ToYYVYhZXthem thu
VhaZdZZaZthem tien
fWZZeZaaXthem toan
eWaZbYXYgthem vo
dUXYcYZhethen
dWaZXZbafthen $
WYXYfYZiathen .
fXaaZaaaYthen a
ZbViaWhWYtheo
iWaaXaabZtheo $
cZYgXYeaWtheo @times and dates
YYXkZZcaXtheo tung
dYZZYYaagtheo*
gXYZXaabethep
cUdTaffVdther*
gXYZaYZZdtherapy
hYZaZaaaYtherapy $
ZUeUYgfVethere
hbZbYYZaXthere $
YbdVXeaXfthere .
cUdYcbaZcthere @asking
dYbZXgZaYthere @times and dates
YaXZZYlaZthere a
hYZbYZabXthere are
VZZZYZabkthere too
aZYaYhZbYthere twice
aXYYYZfZhthes*
gXZaZaabYtheu
VeYZedWWfthey
aagZYZabYthey .
WcYYcfYZdthey @asking
WhabZZbbYthey @buying
agWYccYZZthey @giving money
lUabYYbbWthey @insurance taxes and fees
cfaZbbZZUthey @receiving money
YfZacdaYVthey @refunds and paybacks
XUaZYZbblthey @selling and takings
ViZZYfabWthey @wages and income
cWaZYZaaithey @weather and sport results
WbXYXfaYjthey @wishing and planning
kUaaYYbbWthey charged
TgZZfaabWthey gave
gZabYZbaYthey got
cWaZYZaaithey lost
bYaagYabXthey only
ViZaYdabXthey paid
VfZadcaaWthey refunded
XfaaXYbbathey returned
aXZaYZabgthey said
WUaaYZbblthey sold
WXZaZZbZkthey want
VcWadcXecthey*
YgdiWXYZVthg
XfeZZaZaXthg #
WgZfYaZaXthg nay
bbZUUVnYgthi
XhXYZaZadthi #
YZaZZagbXthi app
abZZYZhZYthi bam
jWabZaZbWthi bang
hXaaaaYbXthi chung
aaYZZaiaWthi co
WaaVbbYbjthi con
hXaaZaaaXthi dau
YbZYaaYagthi duoc
ZYXZZYnaXthi ghi
YZYZZZjaYthi go
gYZbXaabYthi la
hXaaZaaaYthi lai
ZZaZaaiaWthi lam
gXZZYZYbcthi mua
ZagWZadaXthi sao
XXZbYYbbithic*
XYWaiYcWethie*
kXZZXaaaYthien $
bXaafYabYthiep
bXaafZabYthiep #
UiVdjWdYUthiet
XlZXWbaaYthiet ke
XXXdkXeZXthiet yeu
XWZYfbcWgthieu
VaYYgdYacthieu #
YWZYgXYakthieu $
XZaaiZZaXthieu so
afdYYYZZbthim
WjZZXdaaXthin
XaeUabgXbthin*
icfYWXYZXthing $
WdccgWWdVthing @asking
YYYZiZaaZthing was
aWjWaWlXVthings
YYgYYYgYbthings .
XZgYZYgaXthings @asking
ZZZaaZgaXthings from
XZhZZYeaYthings i
cYYZcaWZhthink
ZaZaaaXbfthink #
UWZaYZYemthinking
VXabYZaYmthinking about
gbYZXYZZethir*
ZZddUYcdYthis
UWUUXcjmcthis .
icWYWcZYcthis afternoon
ZaYYaZhYcthis app
aZXYbahaXthis for
eeefQcTYYthis month
fdYWVcYZdthis morning
ZYfcaaYaYthis quarter
YZfeYZZaYthis season
aYbgaZZaXthis summer
XXhgYZYaYthis term
ZaYYaahaYthis thing
bWWbhcYYcthis time
ZaYYaaaafthis to
ZaYZaZaafthis too
bcdbabUWbthis week
XYehZZZZXthis winter
YZYZZZaahthis with
ZZZYaagbYthis work
aZZYZaiZYthis works
XYhjXYWZYthis year
hUZcXbYYdthit
hTZZdZaaathit $
gYbaYabaYthit ba
gXbaZZbaYthit bo
bUaaXabbgthit heo
WfXagYcZWthiết
bUXcdaaXfthiếu
gaWZdXWXgtho
cYaaWZaaftho #
kbaZWZabVtho $
hWZYXeZZbtho .
XfadZaZbWtho cam
dfaZWZbbWtho ho
gYdZbZZZXtho phu
gVZZYaabetho sua
bcVWYXchcthoa*
hUZZeZYaZthoai .
TXbaYaaalthoai con
ViaaZaaaXthoai cu
YYZZYYYoYthoat
VSUWlaUrbthoi
gXabXaaaZthoi #
UWaarZbYWthoi $
XZUYhYVkcthoi .
YYaahYacXthoi @correcting
YZZaXeZhXthoi @deleting
XZZZbYYjbthoi @family
YcaaXYagathoi @feelings and greetings
ZZaaZaagYthoi @household things
XaZadZZgXthoi @times and dates
XYZZXcakXthoi bo
ZaaZYZZjYthoi chi
YXZZdYZiYthoi co
WYZZeYZjathoi con
WYZZgYZiXthoi de
ZZabWgZcYthoi dung
YYaacZZhXthoi em
XYaaYWZiethoi khoi
ZaaZYYXibthoi khong
gYZZZXZeXthoi ko
XXaZbYZicthoi nha
ZYaYWZaidthoi nhe
kYabWZbYXthoi noi
XXbaiYbZYthoi sua
ZZaaYYaiXthoi thoi
aaaaYhZbXthoi xoa
bZTibZaVfthon*
bYThbZbVfthong
fWaZXeZbYthong gia
XYWnXafZWthong ke
cWeXagWdWthos*
bVfXbgWdWthose
ZZZZZZZjYthoát
dhcXeWYYUthre*
lVaZXZaaYthread
fXaaYaabYthread $
cidXcXYYVthree
aafaYZZaZthree things
WgZZeZabXthrew
gbZaYZaaYthri*
fXaaYZabathrift
bdZeYhWVXthro*
gYaaYZaaZthroat
XfZeaeWWYthrough
agZZYZabYthrough $
YZXgeYZaXthrough on
XhZZZZabZthrough the
dXYYYjaZYthrow
YYZZZhaaathrow out
gcaZWaaaYthru $
XddfcbYWUthu
dVgVbcVcbthu #
giTVbeWZYthu $
aVdbiZZXYthu .
gXZYcZabYthu am
fWXYefZaWthu ba
aZWgaaadXthu bao
YedXgXZZYthu bay
XVgnWYbaVthu chi
WgZZeYZZZthu chu
YXfdZZZbZthu cua
XfYeZaYbXthu dc
UgefXZZbWthu duoc
iYccWXYaYthu hai
WhZYdZabYthu hom
ViZYZaabZthu lao
ZXabZZZZhthu may
YZYfZaaaathu nam
bagWaaXbZthu nao
WheeeVcWTthu nhap
aZYfaaaaXthu nhieu
WkaZYaaaXthu no
gWhWXYabYthu phi
WgaZZdaZYthu quy
XXdgYdYaYthu thang
ToZYWYZbcthu tien
bUggcXXaXthu tu
aYYYgacaYthu vay
WgYgWaabXthu ve
YaYgYZdaYthu voi
iWaaYZbaYthu y
ecUZffXWZthua
WeYYWZbbithua #
cbXXgeaZVthua $
YaZZegYYYthua .
gWaZYeZaYthua bai
lWbaXcaZWthua do
egcYWYZaXthua*
fXdaYZaaYthuan
ciYZXZabXthuat
ZiZZYZaaYthuat $
YfZaaaaaYthuat duoc
bWYZgaWdbthuc
XgZZcZaaYthuc @tools and materials
jTdXZeaaTthuc an
bcZfXYbaXthuc pham
YZaaiYbYZthuc ra
egaYcdXZSthue
XjYZcYbbVthue #
gXeYZZaaYthue cau
UZbZjabbXthue con
WhabYZbbYthue dong
gWaaaZabYthue ghe
hVaaZaZbYthue mau
iVabYZaaZthue mon
iUabXabbZthue nguoi
chXaaYaZWthue nha
mSYaYYabbthue thu
TlZbXZbbYthue tra
hYaYZbabXthue tro
WhYaYeZaYthue vay
egXeXXaaWthue xe
XbWWgUXncthui
WeZZgXYfWthui .
gYYXbYbWethun*
hZYYaYcWdthung
fTaadZaabthung #
iWbaYZbaYthung $
iYaaYYaZZthung cong
gZdYbXYXcthuoc
ZXXWbXcYnthuoc #
ecXZVZaZethuoc $
hWZaYaaaXthuoc cam
YWgZeYabYthuoc cua
hWYaaabaXthuoc da
gXZaZaaaXthuoc dau
YXdafaaaXthuoc epo
fWZZXZabethuoc ho
hYZYZbbbXthuoc huyet
hUYaYdZZethuoc la
ZaXgaabbXthuoc men
hXaZaabaWthuoc nam
hXZaZaabWthuoc nho
gWeZZaZaYthuoc nhuom
hWaaYaaaYthuoc tay
gXaZXabbYthuoc tru
YgWcaYXYgthuong
YhZaYdaaVthuong #
XfYaYXZYjthuong $
WidZXaaaXthuong .
XgaaZaaaYthuong chuyen
XiZbXZabYthuong doanh
WibaYaabWthuong du
XYaZZZaZkthuong ghe
WhaaYabbYthuong le
WiZZZabbWthuong nong
TiaXgZabWthuong quy
WhaaXaabYthuong them
YcbUiZWXfthur*
bfZaXbabXthurs $
XYYZfZaafthurs .
XaaWiaXYethursday
YXbZgZaaZthursday .
fcbbWcXYYthuy
fWaaZeZZZthuyen
ffccWZZaSthuê
dZXXfbZZbthuế
hZaYaXYXdthuốc
RTZamaaafthành
WVaZXakYgthì
XgaaZbabYthìn
WUWXjcWoWthôi
dcZWcXXZgthông
XgaYZaabathù
faZZZYbZZthùng
iWZZYcaaYthú
aeZYXZZYgthương
WfYbbYZZethưởng
gcYaZZaZXthảo
fbaaXYZYdthất
RXZYUeadothấy
XWZedXZZhthật
ZgXVaZZZethắng
dfVVacYbbthằng
ibWZXbbYZthẻ
XXddWWjXdthế
eXYYYYfeZthể
fTXdYbaZethịt
ZYXiYadZXthống
YcZZYZZZhthời
YYaaYZaZithở
XYXbhYeZYthụ
dYcUbcXbdthứ
eUaXZcaadthức
UfaZgdZYWthừa
fXeeVeWXYthử
XbYdgXZeVthực
dbUbVZVhfti
ZaYgZaZbXti le
YhaaYZaaYtia
gaYgXYZaXtich
fZbWbaXYctick*
iXZXbdYYbticket
nVbaWYbbVticket $
dbcXcVYZdtickets
iWabZabbVtickets #
gcYaUYabbtickets $
iWaaYaabYtickets for
iVaaZaaaYtie
YbceUZWYjtiem
hWaaYaabXtiem #
iWaaZZabYtiem $
RVabWabbqtiem do
WhYgYZZbXtien #
fhXcZbYZTtien $
VUfcZZdbdtien .
YaYaafgYWtien @asking
dWYYbWYfgtien @baby things
gabbRebZXtien @buying
dcaZVbbZatien @clothes and shoes
ZdaiYYZaVtien @games music and films
gYWWcbZZctien @gifts and occasions
bcYddcaXTtien @giving money
cUYYXeaahtien @insurance taxes and fees
ebXYUcZZgtien @meals and snacks
hTecWZYZatien @medicine and doctors
hYZYYabbYtien @pets
cXXfbYcaXtien @places
aaVbeddYXtien @receiving money
agdXXZZaYtien @repairs and services
dUYXeefYWtien @savings and investments
ZdWadfcZTtien @times and dates
cSdXedYZdtien @transport
WfZgZYaaYtien @wages and income
WmYYbZYbXtien @work done for others
beYhVUaZctien an
bgZYWYZadtien ao
hWYYXYabftien ba
WeeVfWhYUtien ban
gYYWWdZaetien bao
gZYaXYaabtien bi
ecYYWZYZgtien bim
WfeYYbaaYtien bo
agZZYZabYtien boi
YgZZXcaYbtien bun
haZaXZaaYtien chan
fWhdZbbWRtien cho
YfaaaZYaZtien chup
RkZZbddXYtien coc
bfXZgWabVtien com
VfXbdeZYYtien da
VgYjWYabXtien day
afWfaUcWdtien di
XhZaZZaaatien dich
YZcVcaddZtien do
VeYZfYZfXtien dung
WbeYYgZaYtien ga
ahaZYZabVtien gao
eYcfWWYZbtien gas
VjZaZZabZtien giao
gUZZXdabctien giay
haYYZZbbXtien giu
YfZZYZZabtien goi
UeVdgdXZatien gui
cgYcYYZaXtien hang
jWZZZaaaYtien hoi
ZYgZZcZaZtien hom
XXaXeffXXtien hui
WhaZYaabZtien huu
faYZXYabdtien kem
kYZZXZabXtien khach
afYYYZaactien kham
hWaZZZabZtien ky
WlYhSfZYWtien lai
WmcYWZYaXtien lam
ViaaaZaaYtien lau
gZZbZYaaYtien loi
dadbeXYZUtien mang
YjcYWcYbWtien mat
VfbbZYfaWtien may
dldYSYZbUtien mua
VlXdVeZaWtien mung
fZeVceYZVtien net
hTbbdWaWdtien nha
ZZVibZaaYtien nhat
ZdYZXgXXftien nuoc
YZgWZabbZtien phan
hbXXgXZZXtien phong
TkZdYaZaZtien phu
geYXWYaactien qua
hbZaYZabWtien quat
YZXgZdbaXtien r
faZZYZabZtien rac
UcWgbeYXbtien roi
ZdaXgZZaXtien san
ZdXXfWdZbtien ship
dgWcXXXZetien sua
WlaYXZbbYtien tang
YZaZXZeYgtien te
WiaZXaabZtien thai
TjaXeaabWtien thang
XfZdXaZaZtien thiet
YXXfaZZbdtien thit
ZYXbgeYZXtien thu
WffbZbYZVtien thue
XfXgebZYTtien thuong
ahaZWabaWtien tien
UeYafeYZYtien tip
WgZaYcaaZtien tour
XfgXaVXZftien tra
XgaaZZaaYtien trai
aZgZaaZaXtien tuan
fbXeXcZZWtien tui
WYccXaZZgtien vat
YcWfXbYadtien vay
febZVWZZctien ve
fWdbdXYaXtien vien
YeWXfWbYftien viet
befdWYYaVtien vo
ZdfZecaXStien xang
YZaZYiaaYtien xoa
ccVVaWgXhtien*
ccVVaWgXgtieng
fhZabaYbQtieng $
XXYYaabZktieng .
eYYYWXhYftieng anh
XfZZYbeaWtieng duoc
VbaagbabXtieng ruoi
aZaaZaXaftieng viet
fadXVWeXetiep
gWeZYYaaYtiep @people and firms that pay
hVeZYYaaYtiep khach
cdeZfVWVctiet
efWdgXXXUtiet kiem
cWfjVXXYctieu
kRUaVaZbjtieu $
iVebUXbXctieu .
YaUkbabbVtieu bao
XaWiababXtieu cho
hZZeWaZZWtieu co
YXaZZaaahtieu de
eYZYYYgZYtieu di
XZnVabYbWtieu gi
hZaZXYZaatieu go
XZjYZZabYtieu hom
YZYhZbabXtieu khoang
YYbiZZabVtieu may
ZbWhZbXaZtieu nhieu
ZZfYZaZbZtieu nhung
XXXjWaaYgtieu qua
UccfZaaaXtieu thang
YXgdZaYaYtieu tu
chXXYbbbXtieu vat
fWYYaYZagtigh*
bYYZZZZahtight
gXZacZaaXtights
WhaaZZaaZtiki
ZgYZeXZaXtikt*
ZgYZeYZaXtiktok
ZfVfVbXbctil
YYYcZZZahtil #
bgZZZYaaYtile*
bgZZZZaaXtiles
XhYZXYbbctill $
YYYZYeaagtill friday
ZYgdZZaaXtill now
ZYpUXaZWctim
ZZgaaYZbYtim ho
YYobXWYZYtim khoan
ZZhZZYabYtim may
fWYecZZaXtimb*
ZcdUZXYedtime
XgZZXYaaftime #
geZZYZaaWtime $
XXWcbWZiftime .
fZcYZYWXgtime @asking
dafYZZZaXtime @times and dates
fadaaZYZXtime i
dYdZUeWYftime*
cYdbUeWYdtimes
gXaaYZabYtimes $
aaWgbaZbXtimes did
bcYZgZZZXtims
cacYUdhVbtin
hVZZXiZZWtin $
YXXYaYjbbtin nhan
YfYZYYXXjting
YgYZYYXYiting ting
VZUhddZaatinh
dfaYXfaYUtinh $
YZYYXiZdatinh .
eYZYhYWXctinh bang
hYaZbaYaXtinh dau
WXZiWZbaftinh gium
ZZYlZZZZWtinh hinh
YYafZaaaatinh ho
baaaYhZWZtinh khoan
YYYgYXagXtinh lai
TWbZYZbantinh mua
ZZZZdZfaWtinh ngay
ZaaZZhaXZtinh nua
eXYffYZZVtinh ra
WXaahZbbZtinh them
XfZfXbdYWtinh tien
YaZhZaZaYtinh tong
YbZZkaYYYtinh vao
gaZaYZaaYtins
eeZZfZbVUtip
gUYYfdYZZtip .
iWZZYZbbZtip for
XgdZYYabYtip from
bjZZWZZaYtip jar
bfdXaXYYatipp*
XiabYaaaWtipped $
hXaaYZabZtipped the
UicfcYZUXtips
TrZZWZbaWtips $
UleYVbYYbtips .
YiZZYabbXtips tonight
gdZZXZaaWtire
fWXYWZYehtire*
aXYYXZYdjtired
YZZZZZaahtired today
iXaaYaaaXtires
gXZeYZZaYtith*
gXaaZaaaYtithe
gXaaZaaaYtithe $
eYfZWfYZXtiu
aZaZfZZaYtiếu
YcZdVZYZhtiệm
VhXiWeZYWtk
ZZZYZZZZjtks
YZYYZaZajtmrw
XYedeUWXhto #
cYVWpWYZbto $
XgVfVWbebto .
caZbVWefXto @asking
ZWXZfYZZito @buying
fbdXWafWYto @correcting
kbXYXWgWZto @deleting
jTbdcXYYato @family
dfYYeYZYWto @feelings and greetings
bVXbbXXbkto @giving money
YfZZXZZZeto @health and units
gXZYdfYaVto @meals and snacks
gXaaYaabYto @people one pays
jVeXVZYadto @places
fScXYZdaeto @receiving money
gXZZYaZZeto @savings and investments
VXeikUYVYto @times and dates
ZZZZfZXZdto @tools and materials
bUWcaZWcjto @wages and income
fYZcYZZaYto @work done for others
eiYZVYgZSto a
hXXWVYjdYto add
fXZaZaabYto airport
fXeaYZaaYto anna
YYZZYaYZkto answer
ZZaZaaYgZto ask
WUZZcZaamto be
faaaYaZaYto bun
aXYaXZaajto buy
YaZZcZfYato change
gXaaYaaaZto dad
YZXjYaaaZto date
ZbZZaYgZZto delete
fXdYXZeYYto do
YZaaYaZahto dollars
XYaaYaaaito earn
YYaafZZaZto education
YaZZaaWaito excel
fXYbZYaabto get
ZXVXbgaXito go
gYaaYaaZZto huy
fZaZXYdZato khong
XYcakYZbWto last
YYaZXZeafto len
gXZaYaaaZto linh
laYbYYZYYto log
XhaZZaabXto loi
fXaaZaabYto maria
TkXbaXYdbto me
gYaaWZaYdto mi
kRcbVWXdfto my
YaZagaZaYto necessities
aZhWZaZbZto nhat
fXaaZaaaZto office
gWbbYcaZXto ong
cVXcWaXdito pay
dWZaefZaVto pho
YYaaiaZaYto play
YZXYaZhYeto put
jZaaWaYaYto replace
dgZaWaaaWto roi
XaZYabaZgto save
gXabYaaaXto savings
dbdaVagYVto see
WZaYaaaaito spend
YZaZgZaYbto that
gcYZbXVacto the
XYXcYYeYito this
ZaaZaZgYYto type
gdZZXZabWto ve
XZWYcaiYato write
YaYYYZggXto you
abYZXZaagtoa
decXReYWgtoan
VZYaYYZbmtoan #
dfYZXfZZUtoan $
gRXdZaYagtoan .
aZgXaZaaZtoan bo
WiabXZbbYtoan lai
dfaaVZbaXtoan not
WgZZYebZYtoan tien
cWZZZZaagtoan*
cXZZZZaagtoang
gWaadZZaXtoast
heYXTcYYdtoc
gWYZYZaaetoc #
mRaaXYaZdtoc $
SkaaZaaaZtoc cho
jWaaYZabXtoc do
dfaYaaUWftoda*
dgYYaaUWftoday
dlWYVYbbXtoday $
gcaZbYUXdtoday .
iWhXWdZZVtodays
gYZaZabbWtodays a
gVZZXZYagtoei*
gVZZYZYagtoeic
iXaaYaaaYtofu
eaUgXXddWtoge*
fZUgXYddWtogether
hZXdXYeZXtogether .
UjeVVXfYdtoi #
gZfWbVWXetoi $
ZaYUceUdftoi .
hVdYXYeaYtoi @buying
WXZYeXdZhtoi @groceries
WebfUZYZdtoi @times and dates
XYcXYXeagtoi @wishing and planning
XXYeZaZagtoi cuoi
fUcZXcZYetoi da
YYgZcbWbatoi ghi
XYflaaXZUtoi gio
WWZZaYaZntoi luc
SicdWXYYgtoi nay
XYZZYadaftoi nghe
kdeXbbWYQtoi qua
UlXeUbacXtoi thang
YhcdWZZaYtoi thu
fXYcYeaZXtoi tra
iXaYZabbXtoi vs
jWZbYZaaWtoi vua
gYbZZbXYatoil*
hYcZZbYYatoilet
WdYaYYZZjtold
haZZZdZZWtoll
gbaaYZaaXtoll $
fXZZZeaaXtoll*
gWZZZeaaXtolls
fYaaZZaaZtolls $
fbXcWYXYgtom
kYYXWYaZetom $
YgYcYZZZbtom .
dXYYXZdZhtom @asking
XgYYYaaactom @giving money
gWaaZZaaZtom back
gXaaYabaYtomato
VXWXZaZgmtomo*
WWWXZZZgmtomorrow
VXXXaaaZptomorrow .
bZZZagZZXtoms
lUXoWdXaPton
qTbZXabbTton $
YYXjaaabXton bao
YZZgbZaaYton het
XaYhaabbXton may
YaZhZaYaYton nhat
YaagZabbXton nhieu
fXaabZaaZtone*
gXaaaZaaYtoner
gaQpdXYXVtong
cgZVhYZaTtong $
XZXjYZXXhtong .
aZXhaaabXtong bao
XYXpYaYaXtong chi
nSYdbZZaVtong cong
jYaYZaZaYtong do
YZZgZaZbYtong hop
XZYnZaZZXtong ket
VZaZjaaZYtong la
YYYjaaZbXtong may
VeVnXaXbWtong thu
mVWiTaYcYtong tien
WjWXYXZZitoni*
WjWXaXZZitonight
ZiYZYZbbWtonight $
WfXYaYZZitonight .
ZWYVcZdbhtoo
YhZZYaabZtoo $
bXeXXZgXdtoo .
cXVaiYWZftoo @asking
VZZYYZabltoo expensive
YZZZjZaaXtoo many
cYWacZWZhtoo much
cibWbaXWYtook
WfZZXZaZftook #
clXYcXaaTtook $
fXaaaZabYtook @family
XfZaaZbbYtook all
jVZaYZaaYtook out
gbXYdYYYctool*
gbXYdYYYctools
gXYZXZaaetools $
gdXXWdYYctoot*
dfZZYcaaWtooth fairy
ibagTZWXZtop
WfXhXZYZbtop #
nUZZYabaWtop @repairs and services
nUZZYabaWtop up
hYbZXaaaXtopped
hYbZXaaaXtopped up
bXZZgdZYXtorc*
bXZZgdZZXtorch
eXZZXZZZgtorque
acWeXYXZhtot
daPnbbbXWtota*
daQnbbaXVtotal
daZhWZaaWtotal $
ebVbeWcWbtotal .
fWWlYZYbWtotal for
YbXhYaZbYtotal from
ZZYgZbaaZtotal since
YZZhaaZaZtotal this
WXWgdZcZctotals
ZZYgYaabYtotals for
XiYeXhYXUtour
VhZaYeaaXtour #
cgYZcYZZXtour*
fZaaYaabXtourist
bgZaYYaaYtournament
ZgZZYYaaZtournament $
efadWYZaVtowa*
XfdZYZabXtoward
gdXeXYZaWtowards
gdZaXZaaXtowe*
kVaaYaaaXtowels
hXaaYaaaYtowels $
fXaaZaaaZtoy
idYYWZaZatoys
gdZaYaaaWtoys $
ddZXUeXZdtoán
gYXYbYcYbtr
gaYZdZaZXtr #
fYbbXbabXtr @buying
gYbbXaabXtr @selling and takings
iXbaVbbbWtr giam
gYbbXbabWtr sale
dgbUZdXWatra
bddZcZZaUtra #
anWWZYYZdtra $
aacTbjWWetra .
fWZaYZZZftra anh
jYWYcYdaVtra bang
XYZaYcaZgtra bo
jXaaYaZbXtra bot
eUfXXYYZitra chi
ibXZYZbcVtra cho
ZWYZhZZaetra co
gaabYXaaZtra coc
WlaaXYbaXtra con
dedXbYZaVtra cong
dRaZeaZZftra da
gWcaYZaaZtra dai
bWYagdZZYtra dau
gTcbbXcYatra gop
YhZaWgZYXtra hang
fUYbXcYagtra het
XfZaZdaYZtra khach
eeYaceZYRtra lai
XiZZYabbXtra luon
lZbXUXabatra luong
ZYhZZZaaYtra may
VcaZYaaYitra me
SgYXdXaZitra minh
gWYeaYZbYtra ngan
gjfWaYaXQtra no
biYZWYYYetra not
gXYZZaeaYtra phi
WcYZYmaYXtra roi
iXYYZdZbXtra thang
UbaahZbbXtra them
iVdbXZZZYtra tho
agfaSaabXtra tien
cgZaYZZbXtra trc
fbYZfYYaVtra truoc
YXZaYkZaYtra xoa
fVZZXYfZdtrac*
gWZZYZeaXtrack
hdYYbYZYYtrad*
eXYYYZZZitraf*
eWYYYZZZitraffic
WXZZababhtraffic for
dhZYUXYZftrai
ibZZbZZZUtrai $
hWaaZabbXtrai @groceries
VhaZaabbYtrai bieu
UkaaaaabVtrai cho
UjbaZaabWtrai gop
VfZaZaZactrai gui
XWaZZbbbhtrai kiem
WfaaZcaaYtrai moi
XWadZaaaftrai no
agaaYaaaXtrai phieu
ZhZaYYZaatrai tra
VgaaaaaaYtrai ut
XgaaZaaaYtrai vua
gXaaZaabYtrailer
efaaWYbaWtrain $
gXaZYabbYtrain cost
YWZaZZabitrain is
XYaaZabagtrain leaves
gaZZXZZaatrain to
fXaadZaZXtrainers
cfZaYZaaXtraining
dabhbZVVatram
ehZYXZaaWtram $
bVXjXYZYgtram .
YZYhYbbaYtram tien
hWaaZZaaZtram xa
hVZZYaabbtran $
dehWcVYUctran*
dUZaeZaabtrang #
hcYaXaabVtrang $
aUcYYZXamtrang .
fZZbYZabYtrang diem
ZZpYYXYYYtransactions
ZZmZZYYYYtransactions .
gXaaYaabXtransfer to
djYcXZaaStransferred
ehYaXaabUtransferred $
VlZaaZbaVtransferred me
XYYYZaZamtranslate
YhZaXaabXtranslation
iWYZfZZaXtransport
gYYZgYZZYtrap
dZZaYfZYZtras*
eYZaYgZYZtrash
cXXYhXYhWtrat
aYYYhYXiXtrat .
bgXdZXcYYtrav*
ZgXdZXcYYtravel
WhZabZZaZtravel .
gWaaZaaaZtravel insurance
cfYZXfZZWtray
cdcdWWgYVtrc
cgYZZZZaXtrc $
ehaXUWZZftre
egZaWXabVtre #
ffZYYZaaVtre $
YdYYXXZaltre .
ecdYXfYZVtrea*
gXZZYdaaXtreat
cYZZZfZaYtreated
gXaaZaaaZtreats
WcieSYeXZtren
WUmfXYWZftren $
jUYYaXXYjtreo
gXYdecZYTtri
hYaZXZabZtri $
cfYZXcYYatria*
cfYZXcYYatrial
iXcZXZdZXtric*
iXcZXZaaYtrich
cVVhaWYZhtrie*
iVYZYZZZftriet
iXaZYaaaXtriet san
VZVhcYZaftrieu
XYXiXaYbetrieu .
aheZYZYaXtrim*
eeceXYYZUtrinh
fbfbTYYYctrip
fVZZYZaaetrip $
dVdYYZYagtrip .
ZgfYXYaaYtrip*
YffZYYaaXtrips
caZgWaabWtro #
ehaYWZZaWtro $
UlaYXaYZdtro cap
YgaaYaaaYtro dau
adVXfZUXjtroi
WWZYZaZantroi #
bdWcdWWXgtroi .
dZZZYZYZftroi dat
ecYYVYaZgtroi mua
XYaZZaaagtroi nong
daXfeZXWYtron
YbZbgYZWctron .
gWaaZaaaZtron @health and units
hWaaZYbaZtron bo
iVabYaabYtron goi
XcdcUaZZetrong
fcZZXZaaZtrong doi
VbYaXYZZmtrong tai
XagcaZZbWtrong thang
cfYZZaZbWtrong tre
YYefbZYbWtrong tuan
XkZaXZbbXtrong tui
UYXgWXZamtrong vi
bgZZXZaaXtrousers $
hXaaYaaaYtrow*
gXaaYaaaYtrowel
gXWgkaaXOtru
oWaZVYaaYtru $
aZZfYaabYtru chi
ZaZgZZZaXtru het
mUaYVfabWtru luong
gXZZYabbYtru thang
UaZdjYZbXtru thue
XXZchdZaYtru tien
ZfWcaZbbXtru xang
faZZbcXXatrua
gWbbYaaaXtrua #
ffXWYbZZatrua $
ZdYYVfXYitrua .
bYZfYaabXtrua bao
fWaaZabbYtrua com
kbcaVYZaTtrua nay
jWZaXZbbXtrua thu
bcaWaXXYitruc
jVZaZZbaYtruck payment
WhZZYZZadtrue
iYZaYaZaYtrun
iYaaYaaaYtrun chi
cfZaYeWVbtrun*
cfZaYeWVbtrung
hYZaWYabbtrung #
jbcXcUZYYtrung $
XVWXhgXXitrung .
XaXlZaZcVtrung binh
XggZZYZZYtrung de
VkaZZYbaYtrung lo
ZZYaZiZYatrung roi
WfZZXYabetrung so
dgaZWXbbYtrung thu
UnaZYZcbTtrung thuong
VjbaXYbbYtrung ve
fgWXbXYaatruoc $
ZYcdgccXRtruoc .
hWZZZaabYtruoc @giving money
XVgYSZYbotruoc co
kWgZWdXZUtruoc do
fbYZYZZaatruoc gio
YZiXaaabWtruoc mua
aafXaaabXtruoc thi
bgWWYeWeZtruong
fdaZWZabWtruong $
WkaaYabbVtruong thuong
WiZaYZbbYtruong tra
gWZZXZabctruot
gYaaYaaaXtrám
cabWbXXXjtrâm
XcfcVXdYatrên
gWaYZcaaZtrì
WaZbZjaYYtrùng
iWZYcZaaYtrú
SlcXaXZactrúng
WcXhdYZaXtrăm
fYaaZZabYtrượt
bWZZYZabftrần
ZfZZZYZdYtrận
feaZZZZaUtrẻ
YdZZXXaahtrễ
gZaZYZabZtrị
fYaaZZaaYtrọn
bcYYdXXYgtrời
YZbZZaZgatrở
VlYZXYgYYtrợ
gTdXZbZYdtrứng
cXWehacZTtrừ
cWkZZXaXatu #
hacVbXXYctu $
XdXXdYXhbtu .
ZZYZYdgZYtu @asking
gXaaZaabXtu @buying
UkddYZZZUtu @family
acYZhcXYWtu @giving money
aciYYYYaYtu @people and firms that pay
ZedcXdYaUtu @receiving money
SbghYaYZatu @times and dates
gWYbccZZYtu @wages and income
YjYZYaZbZtu @work done for others
XiYcXdZaWtu cho
WZgbYZYgYtu cong
XdeXZZYgXtu da
VUjgXYhYVtu dau
YZZZZaYaktu day
abZXYafaZtu do
aaZZZahaXtu doi
bdXYYcfZXtu dong
XiaaYaaaXtu dua
YZciZaZaVtu hoi
cfYYZaZaYtu lam
fZeYaWYXctu lanh
ZZbiZaYaXtu luc
aVZaYabbhtu mua
XfaYaZdaXtu nam
baWhaaYaXtu ngay
iWZYZaaaZtu nguyen
YYZZZeYZgtu nhien
ZYbgZaYaYtu tet
VbefWZabZtu thang
WhaeYYZZZtu tho
XYXhZeaaYtu thu
UkZZYeZaWtu tra
ZZWXXYhlWtu tu
fZZZYaabYtu van
fbeXXZaaWtua
XahhUVYXetuan
kgWXXZabUtuan $
edbgWXXYYtuan .
WjZZaaabWtuan @giving money
gbZZZaaaWtuan @loans and debts
XhZZYbaZZtuan @refunds and paybacks
VlZYaaabWtuan cho
WkZYYbbaYtuan ck
ZZjhYXVYatuan nay
WYXYZZbaltuan nua
UahfYVZXgtuan roi
TQXXZaccutuan sau
ZgXXYZabctuan tra
ccbeWdcYStuan truoc
YfgYYZZaXtuan vua
fYaaYaaaZtube $
ahVYeaWYdtuc
ZoZaWYZbVtuc $
WccXXcZZhtues
XYYZZZbajtues #
YYeVgbWXetues*
YafVfbWXetuesday
XcdWgcXXZtuesday .
dXYYZZaaftui #
XfYYWZaaitui $
VgXcdYXZftui .
ZZiYYaZZYtui coi
YafYZcXXetui ghi
XYdaXgYZdtui nhap
bVYZeXafbtui nho
YgZaaaabWtui quan
iYYZdZZZWtui xach
hWaaZaaaZtuition fee
WhaaZaaaYtuned the
ZYfdaZcdQtung
dYgcYZYaXtung @times and dates
bbXUYYfYituoi
haabXYaaXtuoi #
ZmaaWZZaUtuoi $
RbZXYZXartuoi .
XXZXZZgZhtuoi roi
gdZaXZaaXtuon*
gcZaYYaaXtuong
gWaaZaaaZtuong #
hXaaZZaaYtuong $
dbVUdUeagturn
YYZZXYfZiturn off
ZcVbXWWckturn*
VfXXZYZcjturned
WVYZZZbZoturned #
WgaaaaacWturned @repairs and services
bgaaZaZaWturned into
XgZZaaadWturned up
ZhWcVWjXYtuto*
gWaaYZZactutor
WgaaZaaaZtutored
ZZYZZZkZYtutorial
WjYeYZZaXtutoring
XgaaZaaaZtutoring $
YgZZZaaaYtutoring .
bgYXYYWXjtuye*
cfZYYZaaZtuyen
ZZZZZaXYltuyet
jXaaXZaaXtuyp
iXZaYZaaYtuyp $
diXXXZZZbtuấn
YYgdXWZYftuần
YcYWXYeZhtuổi
iVZaVdZZctv
hWaaWZaadtv $
XcbWVnXXctwic*
XdaWVmXXctwice
XcdYXkXYWtwice .
ZYZaZYabgtwice today
cfZZaYaaXtwin*
bgZZaYaaXtwins
iWaaYZaaYtwo $
jUXdUbZZetwo .
XgZaYaabYtwo @clothes and shoes
dWaZfZabYtwo @drinks
XgZaYZbbZtwo @work done for others
aYaYgZaaZtwo coffees
fXaaaYcZYtwo of
ZZZaaafaYtwo people
bZaeWaZXfty
YYYYZZgagty gia
ZZXjaaYaYty le
VRaZXacbpty no
UoZaZabcRty tra
ZZXXZYleWtype
aaZYaZiYYtype .
VWeYhgYcVtype*
VWeYhgYcVtyped
XYabhYbbYtyped $
WXaaldZYXtypo
XYabjZaYYtypo $
hZYYbdZZWtyre
gXaaZZaaZtyre $
fTcXccYZctyre*
eTcXccYZdtyres
gWcaXZaabtyres $
beVeUXbXitài
eadZcaZZVtân
fUcXbbWWitên
WejXXaZaZtìm
eaYgXYYYatình
XXVebebZctính
dgXcaYZZXtúi
ZbXbdWYZgtăng
hXZaXdabXtơ
hXabXbZaZtưới
fZZZYZeaXtải
gUZZcYZaetấm
dbecXcYaTtất
XdZZWaZagtầng
WVYaYabbltận
gYbXaaXYctập
gXabYaaaYtắm
XXXcZYfYitắt
fadYYZaaXtế
YhbZYaabWtỉnh
gYbbYZaZXtố
iZaaYZaaWtốc
bfZWbaVbctối
iUWkYbYbUtốn
acYYZaYagtốt
cfZdWZabWtổ
dbTkbZaZUtổng
XWegTXXdhtới
fdZZYYZaZtờ
ZhYZbaXZctức
XbeeaWcdUtừ
XXXgYZcZftỷ
bZZXbZcXgu
dgZaYZabVu #
YZYZYZYYmu .
ZZZYZZbZhu do
WVVajVbbiua
YZaakZZZXua $
decbXdYYTuber
ZbZZafaZYuber .
YfZaZabaYuber eats
dcYgXZaaVuber*
dXYgZZaaYubers
YgZZaYcZYuc
hXaaYaaaYudem*
hXZaYZaaYudemy
eXYYXYZgdugh
dYZZZXagYuh
ceXedXZZVui
bUYeeaabYui #
ZcYYZZZZjuk
fXaaZaaaYumbrella for
afYZXbYZcuncl*
WXeaiZfTZunde*
UZgbjaVVbunder
XdeXXXYagunder #
WVghVYYaeunder $
ZaeZgYWaYunder @buying
ZZZZhYZbZunder @giving money
YZdZhZYZYunder education
ZaeZgZWZYunder necessities
YaZZYZnYXunderstand
WYWYWohaWundo
YZYYYjgWYundo .
ZaZaYkZWZundo that
XZYaYiaZZundo the
YgaaZaaaZunem*
YgaaZaaaZunemployment
hibYaWZaSung
fdYYeYZZWung $
jYYcXXaaXung ho
XmeZXYZaVung luong
gaZbYZZaXuni
gcaZYZZaXunif*
gfZZXYZZXunio*
gfZZXYZZYunion
gZaaZZaZZunion @wishing and planning
gZaaZZaZZunion dues
dfWXdXYYcunit
ZfYZdYZZaunit #
jWZaYaaaYunit $
fYaaZaaaZunit*
fYaaZaaaZunits .
bgaaYaaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
gUcbZYZZdunti*
gVdaZXZYduntil
WWYaZbbbjuntil my
fZXaXZbbbuntil the
XXYbYaZamuoc
XWYbYaZamuoc gi
agYYYXYZfuon
WbcfdVWXguong
cXaXXaabguong $
UVeahXYYguong .
YfXZYZZbguong thuoc
WbdXaZZZgup #
ahXWaXZYgup $
UcbdfcWVbup .
gaaaYaaaWup a
XfaaZZaaYup and
WgZZXZaaeup for
aaXgaaZaZup or
hXZaVdbaYup paying
aaghUWYZaup the
aXWfaYYZhup to
iYZaYaaaYup with
WaZZiXYYfupda*
WWaajXZZeupdate
YYabhZaaXupdate the
bgZaXZaaYupgr*
UhYZeZZabupst*
UhYZdZZabupstairs
XfaaYaabYupstairs $
YZZZYZZZlur
gWaacaaaXure
beZdTaYYeus
dhZaYZaaVus $
WfZcXZZZcus a
hXaaYaaaXusb
WcaYkXWYeusd
XcZYVajXduse
YZYYaZiZbuse @times and dates
YZYYaZiZbuse this
ebXYSdZYkused
oWZZZZaaUused $
VhaaXfaaXused my
XWabTZbbnused to
fYaaZaaaZusual $
XhcXccZcSut
WgaaZZaaZut cho
hYaaYaaaYute
XgZZZZZZduốn
XbbcaXYZfuống
fZZcUZcWdv
fYZZZdZaYv bucks
iebbXZZaSva
UjaZZZaaZva #
faaZYbaaXva $
gWaaZaaaZva @car fuel and parts
kVZZYZabYva @tools and materials
jVZaYZaaZva luoi
fXaaZaaaYva sam
hUeZZZaaYva xe
efcYZcWXYvai
fZbaYaabXvai #
hcZaXZaaVvai $
ZfYdYZaaYvalentines
fYZZZaabYvali*
gbZaYZZaYvalo*
gbZaYZZaYvalorant
iUZZXZabdvan $
WWdaaYaaivan @wishing and planning
TVeaYYabmvan chua
hXZaYabbXvan hire
ZgaaZabbVvan nghe
YZZZZYfYfvan tay
cZYXadaVgvang
fYZZXZaadvang #
fcZaUZZabvang $
XYZXZaaajvang gio
gXaadYaaWvang ma
gaZaXaaaYvang*
bUWXkXfdYvao
VWXYgXWigvao .
ZaWgYaeYYvao @asking
WZZbkYaZYvao @deleting
XYZYgZYZgvao @friends and flatmates
YZYZdafZZvao @receiving money
hUfXeZYZWvao @savings and investments
WYZZkYYZevao @tools and materials
XYXffZYaZvao cai
aYYbbZiXXvao dau
YZYahZaaavao giao
YaaZiZYZZvao huong
WYZekYZZYvao khoan
XYXYjYiYYvao muc
XYZYgZYZgvao nhom
kXZYXabbYvao quy
XiYbYZZbYvao tai
ZZZagYZaavao thiet
XXYZgZZaevao thu
hXaZYdZZYvape
haZYdZaZWvat $
iVaaYabbYvat cho
haZaXZZbYvat so
YaYfabaaYvat thang
mUbWVWYZkvay $
YVffXViVbvay .
ZabYZZfZYvay ?
UkXdYddZUvay ban
ZZfaZadaVvay con
eVYhZaabYvay cong
iVYZYbYfXvay di
WgXaZZgaXvay em
UoaZYaZbVvay me
UkYYYZWagvay ngan
aaZaZhYZYvay xoa
gXZaZcaaYvbuc*
fXZaZcaaYvbucks
gXYWXZYZkvcb
cbXYgXZZdve #
elYXeXaaQve $
hbaYWaYZcve .
dacgWcYYVve @asking
YZaZYabagve @drinks
ZiZeXYaZXve @feelings and greetings
jXaaYaaaXve @games music and films
hZYabYZZYve @giving money
iVZdXcaaVve @places
iVaaYabbYve @selling and takings
iVabXabbYve @sports
ceXbbYcZUve @times and dates
bWaZgeaZWve @transport
aUZagdbaWve @travel
caabYYZfYve @wishing and planning
jVaaYabbXve ban
aVaahZbbXve bao
XXYjYaabZve bieu
ZgbZYaaaWve ca
UmaZYZaaXve chai
iWaZYabbYve cua
iWabYaaaYve dai
gUahXZbaVve nha
YZaZYabagve nuoc
fXdZYZabZve phep
abdaXXYZgve que
UnaYUbbbXve roi
hgXZReZZave so
fSYbZbZYgve tau
hWaZYaabYve tet
hWaaZaaaYve tham
ZhaZYaaaXve thang
iWbaWaabXve vao
gWZeYZabXve vn
fVdYcgZZTve xe
jXXYXaZadve xem
hbXdXYYZavege*
gXZaZabbYvegetable
gbYdXYYZavegetables
gWZZZaZacvegetables $
egYZcYZZWvenm*
bhZZYZZaXvenmoed
VjaaZaaaYvenmoed me
iWYgWcYZXvenu*
iWYgWcYZWvenue
YYYdYYdZfvers*
YYZYZYeZgversion
ZZaZZZaahversion #
aeYXZXYYivery
ZZZYZaZZhvery @asking
ZaZYZaZZgvery much
fXaaZabbYvet for
gXaaZabbXvet out
ZZgYZaaaZvet visits
ZaWXddgTcvi
hWabYaabYvi #
XVYgWYYamvi .
VfZZXfZacvi @family
ZYbaZfaZZvi @people and firms that pay
VeaagXaaXvi @people one pays
fXaaYcaaYvi @religion and donations
XXabiYabXvi co
VgZZXZZbfvi con
ffYaYYZbVvi cu
YXZYYYoZYvi du
hdaZXYYaYvi lam
fYaaZaaaZvi sinh
ZfbaZYaaYvi tai
baYafYZbYvi tra
jYZZYYabXvia
gaZaYZabYvia he
ZcZZXZZafvica*
YaaaYZZafvicarage
kWfYcXYZVviec
kYaaVYabYviec $
eafZbZZXWvien
gcYZYZbbWvien #
qUYaWZbbVvien $
WgYaYYZYgvien .
XeecfXYYWvien phi
jUYZaeaZWvien*
iUYZceZaXvieng
iWaaZYbbYvieng dam
YgVVdVfYgviet
abXXcZWZjviet .
UmaaXaZbXviet bai
XhaaZaYbYviet kieu
gXXYXXeYfviet*
YZYYYZfYgvietnamese
iXaaYZbaXviettel
hXaaYZaaXviettel $
XXhYXYYZjview
iXcaXZZbXvinc*
ecYbTZYecvinh
fXaaZabbXviolin
YgaaYZabYvios
WiaaWZbZbvip
gaeYWXYZbvisa
bghXcYYYTvisi*
UgiXeYYZXvisits
hZdXcWXYavit
ZZaafabaXvit #
iZaaXaaaVvit $
gXabYZbbYvit lon
hWaZdYZZbvita*
fUbYfYZZbvitamin
hZYaXZZacvitamins
ZdYYaYfZbviết
iWeYcXYaXviệc
YdXXbZaZgviệt
VhXYYZYZkvl
WhYYYZaZfvl .
jUZdXZabavn
YYXYfXhWfvnd
XhZaYZabYvnm
jVZZXaZacvo #
meXdTYYYXvo $
daZVXXWeivo .
XcWiXdVYdvo @asking
XZXafXddYvo @deleting
cXZafZZZZvo @savings and investments
VibaZabaXvo ban
gXXgZZXaZvo cai
XiYYdbZZWvo cho
eXZfXYiZUvo chong
YXZZfYZZhvo co
aZXgYZgYXvo dau
hVaabbZYYvo di
UnaZXaaaXvo dua
WfaaXaabcvo gui
YYYagYdaZvo khoan
WiaZYaabYvo lon
aYgYZabbXvo mua
YZYYlZZaYvo muc
WjZZYaabYvo phat
iUYfXaaaYvo tien
VgYYYaaaevo tra
YYZYafYYgvo vao
gWYfVWhbWvoi
hbgXXYYaWvoi #
UkYWYbdYbvoi $
TVWSbVqgfvoi .
fXaaZaaaYvoi @cosmetics and hair
lSYXabXZdvoi @family
eWZgcXcZVvoi @giving money
kUZcYdZZWvoi @groceries
gWdZYaZaXvoi @health and units
gXabYaaaYvoi @meals and snacks
kVZaZZaaZvoi @people and firms that pay
cXWgYZadXvoi @receiving money
bWbjWXYcavoi @times and dates
YYaaafaaYvoi @transport
eVZfYZfZWvoi @wages and income
hXaaaaaaXvoi anh
lUYdXYdZWvoi ban
fYaaZYaaZvoi bo
gXaaYaaaYvoi but
gWVgcYcaWvoi chi
YZaYadXafvoi chong
gXaaYaabYvoi chu
gXacYaaaXvoi con
gXaaZaaaXvoi em
hWaaYaaaZvoi khach
dZYfZZZaXvoi ky
fYeYYZYbavoi ly
hXaZZabbXvoi may
hWaaZaaaXvoi nuoc
XddhXZVeVvoi thang
fYaaZZaaYvoi trung
iXaZZZZaYvoi voi
eaYYYYiYYvoic*
fYZZYYiYXvoice
ecWebdXYUvon
daZYVeYZevong
eWaaYgZZYvong co
gXaaaYabYvong hoa
eYYZhaZZVvot
hXaaYZaaYvot $
iWaaZZZaYvps $
hXSsabWZRvs
iXaYZabbXvs ban
fYaZZZabZvs con
YaXiZZabZvs last
gXYcaaZbYvs may
bXadbgTYZvu
jUXYXeZZdvu $
ZZbjZYYaXvu nay
fdaYfdXcOvua
gZaYdZeZSvua @giving money
mUaaXYbbXvua an
iXaaXYhZVvua chi
VkaaYZbbWvua chuyen
mWbaVZbcUvua dong
XYdadiYVZvua ghi
UpZZYdaZTvua gui
lVZaZZabWvua mua
YZZahYaZavua nay
YYZZclYVavua nhap
VVccjbWfVvua roi
kRbYecZZVvua tra
gUWXaXaajvui
eXYZYYaagvui .
YYZZaZaahvui ghe
dXYZYaaagvui ve
aiaZYZZaXvun
YaZXeXaZfvung
bdUiWYcYZvuot
gYYaWhaXYvut
cefbUcYXYvy
ecacYaZaVvà
aXYYgYdbavào
hZWXecZXavé
bZYYgeXYZvì
YcabUZhYdví
YdUcgUbdYvô
gYaZZZZaZvôi
fXaaYaaaYvõng
baXhZaYZavượt
YbZaYYbagvẫn
UVcebWfacvậy
gWaaYaabYvỉ
fYaaZZaaZvỉa
caYZZZXhYvội
hYeXWZZZbvở
gWZZcbZaYvỡ
gcYZdbacPvừa
jaaWeUcWYw
eYZZYZZZfw #
gXaaYaaaZw @friends and flatmates
cbZZgYZaWw the
VpYYdZZZUwage
WjZZYaaaYwage $
XlZZaaZaUwage is
cfcVbabVYwage*
bfcVcZbVYwages
fkXaUYZaWwages $
gXYZZaabZwages for
WgeZZaYaYwages in
YXZafaabZwages were
XbaaYaaafwaist
dWXXZZcnTwait
hYaabaaZYwait $
aaZaZZZfawait dont
ZaaaYZYhYwait no
YZabgZaYZwait the
cTXZWXZdowait*
WYaZZZbbhwaited
WYaZYZbbiwaited #
fYZZZabaYwaiter
ZSYbXYZdnwaiting
XUZaZYaZowaiting $
YZaaZfaZZwaiv*
YZaaZgaZZwaived
ZXZZZZaajwake
YYZZZaaagwake me
WgaZYZZaewalk
XhcZcVXXdwalk*
ZfZYXXYZhwalked
XdZZYaYahwalked #
XfaaZaaaXwalked the
hWaaXabbYwalker $
XjXcYZaaXwalking
cYYYXdZZhwall*
cXYYXdYZgwallet
iXaaZZaaWwallet $
WbZZYZaaiwallet .
UUccTeVgjwant
XYZaYZbZjwant #
XYaaZZbagwant $
YZZaaaZagwant a
ZZZZYgZZcwant the
XYebWWWfhwant to
eXYVZZXciwant*
ieYYZXZXawanted
hWZZcYaZZwanted $
ZRaXaaYdlwants
XVZZdZaZjwants #
WWaaaabahwants $
XYaaYdaZgwants a
YYZaZbZZgwants his
iWaZYaaaYwarm
YZZZZZaahwarn
YZZYZZaahwarn me
dYZVnbVaXwas
ZTXXnYaZdwas #
jWXVnYaZSwas $
UeXYbfXbdwas a
YZaagZaaZwas actually
YZZahZbZZwas cash
YZaahZaaYwas euros
gVVWkXYhVwas for
ddYYYgZZVwas free
XgZaYabbYwas good
YaZaiZZaYwas in
XYZdjdYZVwas last
ZaYZgZbaYwas monday
YWWZjfbaVwas on
ZWZakZbbWwas only
TlXZccZbWwas paid
caYagXaZZwas sunday
aaZaYZZgZwas talking
ZZgdYZZZYwas that
VWlfeZUdTwas the
YXaafZaaawas three
YaXYiXeaXwas yesterday
iYaXXdYYawash
kWZaYYaabwash $
egXXXYZZdwash*
ehYZYZaaWwashed
XgZaZaaaYwashed @family
XgZaZaaaYwashed dads
YXXYfhXgVwasn*
YWXYghXgVwasnt
cYaahXaZYwasnt $
YZabYhaYYwasnt me
fWacYYZZdwaste
hbYZWcZZYwatc*
hbZZXbaaZwatch
jVaaYZaaawatch $
gaXZcXYZewate*
gYXZcXYZfwater
gUZaWZaahwater $
iaaZYZaaXwave
hXbZYaaaYwave $
fWaaYaaaYwax #
gXaaYaaaYwax $
dYVWdXgYcway
dXaaXYZagway .
gXaaZaabYway @places
gXaaZaabYway @rent and housing
gXaaZaabXway home
cZYYYYhaaway to
bfaZWaabYways so
cYccUbYXhwe
iUcYXYZadwe @asking
iUbdYcZaWwe @giving money
VabbYdXYiwe @receiving money
WiaaZabbVwe @selling and takings
hWcdZYabUwe @wages and income
YXZZZdZafwe @weather and sport results
jVZZaZbcWwe had
hWdaaYabVwe paid
WjZZZabbWwe sold
jYZcaZbbTwe spent
VYaaaabahwe still
XcYYXYaakwe won
YfXXZZYaiweat*
YfXXZZYaiweather
VeXYYffYaweb
gYZaYaabZwebsite
gbZZYZbbYwedding $
gWaaaaaaYwedding envelope
hYYYdZZaZwedding gift
XfZZZabaZwedding money
YWfeZZZbYweddings
bgYeXYaaXwee
khUVWYbbXweek $
aVfcYbWXfweek .
dXcgYZZaWweek in
ZZYZiZaaXweek not
YeXgZYZaXweekends
deVgVbWYbweekly
gWZdZZaaYweekly shop
XcdaUYZZhweeks
WbfXZbZZeweeks .
XXXYZcdZgweeks ago
WZYYZZZanweeks to
VbYZcZZZiweig*
YYZaZaaagweigh
XXaaZaaahweighs
XXaaZaaahweighs #
cXXXcXfWiwell
XbXYbYfYfwell .
hXaaZcaaXwellies
efYbdZVWZwent
TlYYdXZZdwent $
fUYWhZbbawent @repairs and services
mVZaUabcWwent from
feZcWcZZUwent on
hUdbcXYaZwent out
cgXeXZYZYwent to
fUYWhZbbawent up
XVdZodUXXwere
cUYZkYaaZwere #
bXXZnYaaVwere $
aZgZYZZbYwere they
chZZWeZZWwest*
YgZaXcZZZwestie
UWhgSYhZawhat
ccVVYYYZnwhat a
aZYgaaYbYwhat am
ZadaYZgZWwhat are
YYjaZZYbXwhat came
abXXbakZVwhat can
YXhiaaUbVwhat did
ZZTmZZfZVwhat do
YaVeZZfYbwhat does
bbYZZYgaYwhat happens
aYWgaaZbZwhat has
XZghZZWaWwhat have
YbhZWcXfVwhat i
YZUbXZkYewhat is
aaXZYafZcwhat should
ZaYYaaXYjwhat time
ZaaZaZiXXwhat to
WYpeXYWbVwhat was
ZZfdZYYaYwhat were
YSehWYfWfwhat*
iYZaYaZaYwhataburger
TUehVWgYiwhats
YZYXZaYbkwhats #
WZXjaaYbcwhats left
ZZVlbaWaZwhats my
WXcdWWhYfwhats the
aaYYaaYZhwhats your
gYaaYaaaYwheels
YXhXYWcXiwhen
abiXaYZaWwhen did
ZaXbYZaZhwhen i
aZYZaZZbgwhen the
cWcdWViWbwher*
dWbdWWiWbwhere
ZagcaZWZZwhere did
abWVaalaYwhere do
dZVfZYaYewhere does
ZaYWZafadwhere is
fXdZbYZZYwhey
hXaaWaabYwhey #
WaheUWfYZwhic*
WaieUWfYZwhich
aZVjabXbZwhich month
gXaaYaaaZwhip
hXaaYaaaZwhip @weather and sport results
hXaaYaaaYwhip round
kWZdXZZaXwhis*
gXaaYabaYwhisky
jUccZXXYdwhit*
kVYZZYYZfwhite
cVfgbWXWcwho
aaXibaYaVwho do
ZZWobbXaSwho owes
XXjVfZabXwho paid
YXYYaZabjwho won
ddacUeXXZwhol*
afbdVeXYZwhole
WgZeYYabYwhole @times and dates
gZZZZZabYwholesale
kYYXYeYaXwhy
gZZZYdYaXwhy is
dWZafZbaYwi
fWaZYaabcwife $
fZYYZeeZVwife .
faZZZZabYwifes
cZaVaceXdwifi
cYYZXYZaiwifi $
YZaaYaZagwifi password
cSVbUWcgmwill
XWXYUabcowill be
abaaaZYfXwill do
bXZYaZaZgwill give
bXXZaZbahwill pay
ZkXaVbYZbwin
XjYYXYZadwin $
bXZZYZaahwind
hbXXbZYYbwine
iVaaYYaabwine $
gYaaYaaaYwine cost
eVdZfZZZXwinm*
eWcZgZZaXwinmart
hYZaXaaaZwinmart $
XeXfXWdZdwinn*
ZfYeYXdaXwinnings
XhaaZaaaYwinnings $
afbgWaXYYwint*
bfagWXXYZwinter
bXegZYZZXwinter .
WjZYZabbYwinter fuel
YYXZYmaYZwipe
ZZabZgaYZwipe it
ZYXaYjaZZwipe the
iXYaeYaZXwipe*
gYZaYabbYwiper
fZZaYZaaZwipes $
iWaaYaaaYwire
TUXXedZamwish
VWZZWaabowish @asking
VWZZWaabowish i
ZZZZZaaagwish me
bcZYWZaafwith #
dYZZfYaaXwith @drinks
gXeaXZaaYwith @family
fZYZWYZZfwith a
XgZZZZZZcwith me
iadXWXfXWwith my
aZbVedVeZwith the
XfaecWdXVwith*
YZYheYZaYwithout the
cgYbXZaaWwk
ZfZaYaaaYwk #
fZZaYaaaYwks $
fZZZZcZZYwoma*
fZZZZcZZYwoman
WmTUadZYfwon
WYYZYZabmwon #
VpXXeXYaXwon $
ZgaaYZabXwon a
bfXXWaZagwon the
cXYZXbYYkwont
gYaaYaaaZwood
fZaaYaaaYwool $
fXZaeZaZYwool*
ZYYZaZgZbword
VhZaXZdZaword*
WgZZYZdaawords
abWVadhWbwork
gWaaZZabZwork lunch
aZZZZafaYwork with
fcUXXbgWcwork*
fXaadZZaYworkbook
dYZZYZZZfworking
eZXZYciXWworks
ZZZbZZiYXworks .
bhaaXZabWworkshop
kWaaYZaaXworm*
fXaaYaaaYwormer
aaaaZZafYworry
gbaaXaaaXworth .
ZhZZZabbVworth @times and dates
gXZeXYZZcworth it
WiZaZabbVworth today
TbbaSdeWkwoul*
QbbaTefXkwould
YZZaXeZZfwould be
TXaZVZabowould cost
bZZZbZfaXwould i
aeYZYYZYfwow
gXaaZZaaYwrap
afeYWgYZWwrea*
cbeYXfYZWwreath
cYYZfaabXwris*
aTbTfVjfZwrit*
bUZVcWjeawrite
YXZafaeZXwrite $
YYZaaZaZgwrite a
jXfYWZbYXwrite down
ZaYYZahcXwrite in
YabYYZfdYwrite the
RZWWiebfawron*
RaWWiebfawrong
bbZZhZYYZwrong category
ZaaagZYZYwrong currency
ZZaagZZZYwrong its
YYbbfZaaZwrong way
UZWYkdbdVwrot*
UZXYldcdVwrote
WWaalZabYwrote $
gfWWZbXYcx
heYXZWYZcx #
eiZYTYZaax $
XYYYcdZZix .
gXaaZZbbXx @drinks
gXaaZZbbXx coffee
ZWabgZaaZx quang
hXaaZZaaYx ray
fgZbZcYYTxa
kYaZWZaaYxa $
hZYZdZZYXxach
gUZacaaaZxach $
ZVakWYkUZxai
hXXdXZYZdxai $
aaYfaaaaXxai bao
ZYiVZZWZhxai gi
aaXhaZYaYxai het
aaXhaaYZZxai lo
ZZdfZZYaYxai may
abYhaaYaXxai nhieu
XYWgZZZYixai qua
YaWdZZiaXxai sao
aaYjaZYZXxai toi
kiYYaSWXcxam
aWaaYaaafxam #
qXbbZTXYYxam $
hVaeWaabXxang #
hbWXaeYYZxang $
ficZUWZaXxang .
ZahXZdYZYxang chua
hWYYYebaYxang cua
gXZZaaabYxang day
hZZYYYeaXxang di
cWaZVZbbhxang len
gXeYYaabWxang may
bcZjXYaaVxang xe
hZaXeWcXaxanh
lVZaXaabYxanh $
fbZYXaXZdxe
eeaXUYYZhxe #
kbYYYaZZZxe $
iWaaZaabXxe @family
WfZZZcaYdxe @giving money
VYZZaaaZkxe @health and units
gZZYZaZZaxe @wishing and planning
hWaaYZbbYxe ba
gXaaYbaZZxe bi
gTZYVdaagxe buyt
YZZiZZbbXxe ca
VYZZaaaZlxe chay
TgYYeYZZfxe cho
jVYZaabaXxe day
YfaaaZaaYxe den
aYZaZZaZgxe het
XeYYXZaahxe hoi
gYaaYaaaYxe hut
hYbaXbaaWxe khach
hYgXWZZbYxe la
egWcYYaaWxe may
dfZaVeZaVxe om
iXaaYabaXxe tap
gZeWYZabWxe thang
WWaahZbbYxe thanh
aYYgaaabYxe thu
YZaZeYZfYxe vo
fYaaYaaaYxe wave
bTnYUYgZWxem
dXfZYZabYxem $
YYlbXYWZcxem .
ZZVfbaiZVxem bao
YaXiaacYXxem bieu
YYkYaYZaZxem cac
ZajVZaZbYxem chi
baXYbagbYxem duoc
aagYZYZbaxem giao
ZagaZZXaZxem giup
ZYhZZYZbbxem het
YaiYZZYbYxem hom
aZjXYZXbZxem khoan
gXaaZaaaYxem kich
WWjZaYgZYxem lai
aagXaaXbZxem lich
ZYkVZfVaYxem may
ZaiaZYXZZxem nhung
kXVYYbZbdxem phim
XZhVZagaXxem thang
aZiWZaZbYxem thu
ZYgXaaZbaxem tien
ZaVfZafZXxem tong
XfYZZYbadxen
cVaahZaaXxeo
hXaaYZaaZxeo $
lXYYfYZZVxep
gbZaYaaaXxep $
ccXfYYZaYxet
QlaaYfaaWxi $
fYYgXYaaXxi .
fZaaYZaaYxi chau
jTeXYZaaZxi cho
WjZZaaabXxi duoc
iWZZcZZaXxi mang
gVZaZZbaaxi may
WhaZYabbYxi tet
jWeZXZaaXxich
jYZbVZVWixin
kUZZYYbaaxin $
kXZaYZaaXxit
fYYXVWcXnxiu
ZaYYXYYYpxiu .
iXaaYZabXxl
gXaaZaaaYxl $
XZdaYZaagxmas .
fcYXXYYagxo
hVaaYaaaYxo dua
XXYYaaabjxo so
URUYSziZWxoa
WYWaXlfaXxoa #
TVabWuaZXxoa $
VWZYWmgdWxoa .
YZZZZjZaYxoa @bills phone and internet
XYWaXqZZYxoa @deleting
YYaaXkaYXxoa @feelings and greetings
XYYZYlYeXxoa @groceries
XXXYZlfZXxoa @times and dates
ZYXaXnZYZxoa @tools and materials
WYaaZjaaYxoa an
YaZbXjYaYxoa bot
YZZaZiaZYxoa bua
XYZZZlaaYxoa ca
WXYaXuZYWxoa cai
YZYaXpfTVxoa di
XZYZahbbZxoa dong
ZZaaYiZYYxoa dum
YYWaXkabZxoa giao
YZZZZlaYXxoa gium
XaZaXqYYVxoa giup
ZZVXZjhWYxoa het
YZYbYlZYZxoa ho
XXWaWrZZZxoa khoan
ZZZaXiXeXxoa luon
aYZZZgaaZxoa luong
YZZZahZaZxoa may
ZaaZYiYZZxoa muc
YYaaXlaXYxoa nha
baaZZXgYaxoa nham
aZaaXgaYZxoa nhe
hYaZadYYXxoa no
ZZZaaXWYlxoa tai
ZaWZZjZbZxoa tat
aaZaaYfaYxoa thi
VXYZYqZaYxoa tien
WXaaZlaZYxoa ve
qXaaZTXYYxoa xam
WYaaakZZYxoa xoi
hdaZXZaZWxoai
lWaaYYaZXxoay
kWaaYYaZXxoay $
idZXTgXXZxoi
gdYYVgYXaxoi $
gXZaZYbbZxoi mo
gXaaYZaaZxoi xeo
feXXVbZZdxom
jWZaZYbaXxom $
gWZZZZaadxom .
ekVYTabUexong
VhaaYabbYxong #
bfZZZZbbXxong $
nWaaVbbbTxong .
XcaZZZZZfxong @people and firms that pay
YjbaWaaaXxong @receiving money
jWaaYZaaXxop
gaaaYZaaXxoài
ZVWZUpfYYxoá
cgZaYaZaXxr
XgWbVWgXgxuat
aZZfaaZaXxuat @asking
WhbaYbbbXxuat @pets
WhbaYbabYxuat chuong
ZYXXZZfafxuat file
jXZaXaaaYxuc
cabWfbXXbxuon*
cZcWfbXXbxuong
WeYZYaaafxuong #
aZYakXaaXxuong $
afcZXYaaYxuyen
YdXZXYeYfxuất
cWYgXZhXXxài
fYaaZZaaZxá
fZZZbaaZYxách
ZgaaYbaZXxã
gXdaYZaaYxích
WYWaXoeYXxóa
gYZaYaaaZxúc
ggZZZTYYcxăm
gWfZbYZaXxương
fYZZdZaaYxếp
cYZYYZZZjxỉu
gYaaYaaaYxịt
fXaaZZaaYxốp
cWVUdeYhay
hXaaYZbaYy $
aZaZXXamWy roi
gbaZYZaaWy te
YZYZZZeYfya
hWYdbZZaXyarn
ZWfkUXaYdyear
gWYYZaabdyear $
ZYfiVXWZdyear .
YaXhYaZabyear to
fWYdVXcYgyear*
hVXhYZcZWyearly
gXaZZabbYyearly fee
bYaZVYdZiyears
cXcbYZXZfyears .
YZZYYbZbjyears old
gYaaZZbaYyellow
cbZUgVgVbyen
YYYYYZaajyen @times and dates
afaaYaaaXyen xe
ZZaaZZZYiyep
dXXYcaYXiyes
YYaaYYZYkyes .
aZeZfdYUXyest*
dabbeZZVZyesterday
gaYaYZabYyesterday $
abcddZZUayesterday .
gdXZXaabYyesterday i
WXiWggXYWyesterdays
WYZaidZaXyesterdays lunch
YYdbTbVjbyet
VbbdVVXifyet .
TdUahadVfyeu
YYZakYZaZyeu .
gVZadZaZZyoga $
aTXUccgZhyou
aeVVVWZemyou .
WYecVVibayou @asking
YaYaiXWadyou @correcting
abYZXjXdXyou @deleting
abfXYYcaYyou @games music and films
YZdZYYXahyou @giving money
YZZaZaYbgyou @school and books
aaYYZZYZhyou @times and dates
YaXZZYiZdyou @wishing and planning
ZZYZZZgabyou @work done for others
ZZZZZZcagyou a
nYXfVXcaUyou add
ZZZZYZXZkyou are
YZYaZZZagyou at
YXbbYYZbhyou believe
abZaZfYaYyou delete
acXXZZlZWyou do
YZZYgYZadyou make
aaYaaZgaYyou need
ZaYaZZiaXyou read
ZaZZYZfZcyou speak
ZbaaXiYaXyou take
abWfaZbaXyou tell
abYZZZXahyou there
YbZZZaWbhyou think
YbZZYZjaXyou understand
hWaaYZaacyoun*
fXaaYZaacyoung
YZYXZZWfkyour
bWXXXXeckyour*
XYZYYYXcmyoure
ZZaZZZZYiyoure a
YZZZZYfadyourself .
XiccaYYZWyout*
fXdYYaaaYyouth
WjYebYYaXyoutube
XgZaZaabYyoutube tra
XefaZaZaYyr .
XgYgYZZZXyt
ZYYkZZaaYytd
YYYkZZaaYytd .
ZdZZYZYZgyêu
XbXbfbcZXyếu
bUhbVVicYz
VWhcXXgYbz .
aVZZlXZZczero
YYbafaaZZzero its
YZZZgZabXzero too
aXZZfZdZYzero*
ZfZZXYZaezip
gXZZdZaaYzips
eYcXgbYYVzoo
jYZaYZZZYzorb*
jYZaYZZZYzorblax
jYZaYZZZYzorblax $
TbYWmacgTà
kbaaXYXYaô
gXaaZaaaYôn
XbYYbcXgaý
fXZacZaaXđ
QUXgaWZhmđang
SiZcWXiYađc
dZYaYZYZgđiểm
gXZZZZdaXđo
gZcXXYZabđào
fcaYYcZZYđám
TaZabcffVđâu
VVeaXbdXiđây
YZicXYXhVđã
hWabXaaaYđãi
iWZYbbZaYđèn
fYaaYZaaYđò
cZYcVbYYgđòi
TRXXjhVehđó
eacYUXaZgđóng
faYfWYZaZđông
UYdZkZdUbđúng
iYYXYcXWeđăng
YZeVdbbXeđơn
bgdYbYZbSđưa
fXZXWdYdcđường
ShYcWYgYcđược
gbYYYZYZcđẩy
bXbZXZXakđắt
bXegWYXabđến
fZcbWcXWdđề
YaTZdabgađể
WWZZXZdalđịnh
WVgXbbcXfđọc
gWZZZZdZbđỏ
gYZdZZZaYđốt
ebbgaWVZYđồ
gcgYVXXYcđổ
cZWWbYcbgđổi
bbYYVYYYmđộ
XfZZYdeYXđỡ
UgeWdYZaZđủ
ddZaUYYZfđứa
ZVXYWdWjhđừng
eVWXaaddcơi
UdXXcbXcgơn
YYYaYaZajước
gadZdYZZVống
bfZaXZZaaổ
fYaabZaaYớt
WYZZfZYebờ
bbcVZWgZcở
hYZaZZaaXủng
chcYaYZaVứng`
