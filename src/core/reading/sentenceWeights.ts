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
export const SENTENCE_WEIGHTS = `ecZXcXWVh#
facYRVbYl# #
mgXUXXZZY# $
ZWcadaUVm# .
WXaiYaXaf# ?
jZZYaWZZb# @alcohol and going out
fabZcbRVf# @asking
cZcYbUXbf# @buying
UUZYpbaXc# @correcting
bgXXeYYZb# @cosmetics and hair
XdiTZddVZ# @deleting
gcXXbbZYa# @drinks
bdWXXXgYe# @electronics
bfWbcWbXb# @family
jZVXZgZZW# @games music and films
YiaYaYaaZ# @gifts and occasions
fbWWbXaYf# @health and units
bgYYeWZZZ# @hobbies and garden
eYZZedZZV# @insurance taxes and fees
XccWgYYZd# @loans and debts
efadSYYYc# @meals and snacks
WjXXdXZac# @people and firms that pay
ZbZYbYZZg# @places
cbcccWVZa# @receiving money
YbVghbXWa# @refunds and paybacks
UiXXcXZZg# @rent and housing
gYXXabZZd# @repairs and services
gcXWfZYZZ# @savings and investments
gdXXZWXYf# @school and books
dbacaVYXf# @times and dates
gcXadYWYa# @travel
ecdabVZZX# @wages and income
ZZZXeZbWh# @wishing and planning
afXYZYZae# @work done for others
aeWadXXYg# a
fXaaZaabX# adults
YWYgcZZac# after
XaYYcZaZg# again
eXYYgYZZa# all
bedcTbXZb# am
cUbeaWYZh# an
YXfaZcWXf# and
YVdZaaabf# anh
XbWfcZZaa# april
XYdYgYXZd# as
YdXYcXYZh# at
jVaaYaaaY# balls
fbWfcVVWe# ban
gbZXfYZZW# bao
gdaaWZabV# bat
fYaaZaaaY# bath
ZhZZWYabc# be
hYaaYZabY# beers
fYZbZZZaa# ben
eXZaXXZYh# bi
iWaaYabbX# bich
jcZZWWbaY# bo
gXabYabbX# books
YXZZYabbh# bring
YYaaZaaZf# btw
ZZZYZaZZi# bugs
ehWYbYabU# buoi
XWZaiXZZg# but
ZYZYaaZai# by
gWadYaaaX# c
ZiZZeYZaU# ca
jdYYZfXZR# can
gbZaXaaaX# cap
YYZZaaZah# cats
gbWYcWYZd# cay
fdZYdbZaT# chai
cXfYZaZab# chay
fdgTaYXZZ# chi
hXaaXaaaY# chia
ZgaZYabbW# chiec
eXZYYaaag# chieu
UfYZmYYZX# chu
deaZXZfZU# chuc
YjZaUfabU# chuyen
fTeVgZVYd# co
cgYaZYabW# coc
fYaaYdaZX# coffee
iWZZWYbbd# coffees
YZgZXZZbc# coi
fheWYWYZX# con
dbZXVZaah# cong
bXZYZZaZh# cookies
gaaaaaaaV# cp
iZXVfaXYa# cu
XcbXWZYaj# cua
UjYZfXZZZ# cuoc
iYaaYaabW# cuon
jVYZeYZZZ# d
WdbYWZbag# da
VcaaWZabh# dai
UiYaZaaab# dat
TjYZdZYaa# dau
eWWbeVWbh# days
bcYYVYZZj# degrees
ecYZiZZZS# dem
WWkfYeXaV# den
cXZYYZYZj# diem
hWabYebZV# dinner
aZYXaaZah# divided
gdYTWXWZn# do
WgZZZaaac# dogs
fcYZfXZZV# doi
cfaZWZZab# dollar
YaaYXaZbh# dollars
fhYaXYabU# don
XdZZYZZYj# done
afWYVadad# dong
dbVdYWXYj# dua
eYYYXZaag# due
WjXWYaXaf# duoc
bWXibabaW# duong
afWXgYYZb# each
hTZZcYZae# eggs
gdZaXaaZX# eleven
TeYdfZYYc# em
YYZaZaZah# emails
ZagZZaaZY# entries
YYZZZZaZi# episodes
gXabYZaZa# feb
YZaZZaaaf# fever
iVZbYZbbX# film
cZYdabWWg# for
YZWXVYaaq# from
dVZZXZaah# ft
jXZZWZaab# g
fXaZYaabY# gal
icaaWZaaU# gb
cWaaYYaag# ghe
ZZdYYZhaW# ghi
iZbaWbbbU# giam
YdZVYXXYn# gio
VgZadYabY# girls
WXXhZfZbZ# giup
YYaZaZaah# goals
icaaWZabU# goi
ffYaWaaaW# got
ZYYaaaYbg# gui
gXaaYaaaY# guys
bcXVZbZYj# h
XXYYZfZag# hang
daYXZYaZg# has
XfZZYZaad# he
VgZZbaaaa# heads
XXaaYaabh# hip
VdWYddZZf# ho
YgaaYYaac# hom
cfXWUZZah# hours
chXXYZZZc# hrs
cfYYVdfZV# hu
YYZZYaZZk# humidity
YYYZkYaaZ# i
ZaZaYYabg# if
eZaWbWXZi# in
YeVXdcWXi# is
bXabhZaZW# its
gbYXdYXYc# k
hWbZXabbX# ket
SkaafYaaV# khach
XXlUbfeXV# khoan
hWZZdXXWg# khoi
YYffeXXYX# khong
ddXWUZdYh# kids
caYXZZZZh# kilos
gTYYYZbZi# km
hWbZYabbY# kwh
cfXVYXXaj# ky
nUZaWacaW# l
bZZVZmbWZ# lan
XfZaZZbbY# lay
fWYZXZZbg# le
WbYWfYZZi# left
XZZZZaaag# lemons
gXaaYZabY# lengths
bVZXZZYam# like
XXZaaaZah# likes
jeXXdXeZQ# lit
hcaaYYZaW# lo
iXaaXabbX# loc
nTabSZbba# lon
kTYXVYhab# luc
iWZZXdaaX# luot
beYYXTaai# ly
jaYXVYYYh# m
ZWXdhXcYa# ma
haZZXaabX# mam
aWfXXZabf# march
jUbbYaabW# mat
UiaZbZdYX# may
gVZfWZbbW# me
jaZZXZaZX# met
dchfWYXaT# minh
XdYXXZZZk# minutes
fVaZVZZaf# ml
fbYZUZZae# mm
fbXZXZfZZ# mon
cdcfVYYZZ# months
cVXWdZZak# more
XZZaZaaZi# mosquito
bXZYdZYag# mot
gWaaZabbX# movie
ZVgZdYZad# mua
iWaaYabaW# n
gUdbWXVZj# nam
YdVhZZYac# nay
XXaaZaaah# ne
dbYZXYYZh# new
XYYXZaabk# next
afaaXZabY# ng
aYZZYZaai# nghin
cZYYfWaYf# nguoi
SgWddcYXd# nha
YYZaZaaag# nhac
YcZXgYZab# nhan
XYYYgYaYh# nhe
ccXYfYZaZ# nights
YXaZZZaag# nil
WWZZfZbZg# no
ccYXVZZbg# nop
UVaZmZbYc# not
hVXXjYXWf# now
dfYaWYYbb# o
YXZaaaabg# oak
ibWVYZXZi# of
cUYYeWZZi# off
aWWfYXaZk# on
YWWZfcYZg# one
aWZafabbX# ong
aWYYXdZYl# out
ZZaaXaaah# outside
aYYYZaaai# over
fWaaYaaab# oz
caYYWZZah# p
kWabXZbbW# pack
faYaXZaaZ# packs
bdXZWZZag# pages
ViYaeZbaV# paid
cXZZYZaaf# parcels
YXaaaaaaf# park
ZYZaWabbg# paying
bcXYXYZak# people
hcZYYaaaW# per
cXZXYZaai# percent
YYaZXaZai# pesos
ZcZXYZaag# phong
XWaaZZZak# photos
dcYXWZZZi# phut
hVaaYabbX# piece
ZWYZeZYah# pin
gXaZZabbY# pizzas
hXaaYaaaY# pk
WYaaaZaah# platform
YXZZYaaak# plus
cZXXWbZZl# pm
ceYYWZYah# pounds
VZZafZaad# ppl
ZXYYYaaaj# push
gZYZgVYYb# qua
bfYXXZZZe# quid
jVabYabbW# quyen
eVZZbYaZf# r
aVYXhdYYf# roi
XYZZYaaai# room
YgfXVeXYa# s
gcXeVYXac# sao
YYZZZaaah# seconds
nUYaVZccY# show
gXVcdaXYb# so
WgaaZaaaZ# sold
fZdZXZZaY# something
YYYZZaaah# squats
XYYZZabbi# steps
YZaZZaZZh# still
YYZagaabY# sua
XgaZfYaaV# suat
XjaaWabbW# ta
XYZaZaZaj# tabs
ZZaaZZhaX# tai
gUYYfXWYj# tam
agYYdZZaX# tan
WcYdUdZZh# tang
cWXZWZZal# tap
ZZfabXbZY# tay
YZZZZZZah# tests
VjeZYaabX# tet
dZZgZXYaa# thang
VYaajaaaX# thanh
YZZbYZZah# there
cVZZhcZaX# they
YYXXYahbe# thi
ZZgYYZfaX# things
VgYWfZZZd# this
hXaZXabbY# tho
VbYZkfaXV# thoi
WbaafaabY# thue
aeXXeZUaf# tieng
cWXXXfZZj# times
WWXYYgfXh# tin
fbfZeVWWY# to
gbWXWZaae# today
ZfheWYYaT# toi
fXabXabbY# tong
XiYYXaaac# tonight
ZbZYYaZbg# too
hWaaYaaaY# took
iZYYaZYZa# tr
bhZaWZbaY# tra
fbZZcZaaV# trai
jVaZYabbX# train
bdWZaZXYh# trang
aagYZZaaZ# transactions
VXZZYZabn# tre
YZZaZaaag# tren
VaZXeZZah# trieu
dVZaWYbbg# trung
cYefVWXYg# tuan
aUYXWYiYi# tuoi
iXaaXZaaX# tuyp
hVZaZZaba# two
kVXYXZZaf# ty
fYaaZaaaY# units
YYZaZaZZi# unread
fcZZXZZaa# up
fcZZXaabX# v
efXXZYaaZ# ve
jTYZWdeaX# vi
gVXZdYaac# vien
cSdjVXYab# voi
WYWXhdZYg# was
bYZcWbYXh# weeks
WhZaYaaaa# words
fcYXVbXZg# x
dWWYXZdZi# years
WXeYYZaah# yesterday
fXZZYZaad# yr
kiWVdYVVb$
jdWXbXZZY$ #
egXYiWZYT$ $
liWVdXVVa$ .
UbdXdXXZj$ ?
jYaZVeZaX$ @alcohol and going out
fdXTfcZUb$ @asking
gaYYacaZY$ @baby things
chYYYZabX$ @benefits and allowances
haWYYcYZc$ @bills phone and internet
gfWYaXVYf$ @buying
gcYZXaZYb$ @clothes and shoes
WXZYqaZZV$ @correcting
iZdYUcaZX$ @cosmetics and hair
dXffaaXVX$ @deleting
gbZYbaaZV$ @drinks
gZYZcXZXc$ @electronics
bdVXdYfXb$ @family
fcaWhZXWY$ @feelings and greetings
cfbUXbYYd$ @games music and films
ibXUdaXXd$ @giving money
kaXXbXYZb$ @groceries
gcYZdaZZU$ @hobbies and garden
dfYYeWaZW$ @household things
kZZZWdaZV$ @insurance taxes and fees
ciaWadXaT$ @loans and debts
gcZWbcaYW$ @meals and snacks
nUZaWYabZ$ @medicine and doctors
aeXYUeYZg$ @people one pays
hUZZXZaag$ @places
dhabSaWZd$ @receiving money
afbWjYXTa$ @refunds and paybacks
jeWWXdZYY$ @rent and housing
bfXYgXZaX$ @repairs and services
kaZYaZZZV$ @savings and investments
gcXYXcYYc$ @school and books
eiYYVaZZZ$ @selling and takings
gjYZXYZZV$ @shops and brands
dUYZdYaZf$ @sports
kXaaYZZaY$ @subscriptions
hgYTbZWYb$ @times and dates
gaWYceZZX$ @transport
fbdYZXZaY$ @travel
dgaWaZXYa$ @wages and income
dcadTdYYZ$ @weather and sport results
hceYcXYZS$ @work done for others
ffWVebWXb$ a
YYaaiaaYZ$ actually
YiZYfXbaV$ after
fcYYWdZYb$ again
efZXZYabX$ altogether
ggYYTeYZa$ an
cfXXYgZYY$ and
XWaaaZbbh$ any
hcaaXZabU$ ao
WhaZZZabY$ arrived
jfVWVXaad$ at
gZYaddZYV$ ba
cjWaZWZYa$ back
VlZZfYZaV$ ban
fYaaZaaaY$ bananas
aYWViYXZj$ bang
bZZZbgaaV$ banh
ifZZXZaaS$ bao
gWZaaaabX$ bap
iXaaYabbW$ bay
gYaZYZabY$ bc
jdaaWXaaX$ because
gYaaZYaaY$ beer
cXZYgcaaV$ bi
hWYZYZaae$ bob
VfaaXZaae$ bonus
gXaaZZaaY$ breakfast
dVaafYaaY$ bun
ZiZaXZabY$ buoi
gWaacZaaY$ but
ZhZZaYaaY$ by
gbZYbdZZU$ ca
fYaaZZaaZ$ cab
fWZaeYaaX$ cafe
gcZaXYbbW$ cai
bgaaXaZaW$ cam
bkXZYXbbV$ came
heZZYYaZV$ canh
hWaabaaaY$ cap
iXZaYZbaX$ car
gjXZVYaaW$ cash
hWaaYbaaW$ cat
iXabZZaaX$ cay
ZcZZiXbaV$ chan
fXaaYaabZ$ che
leXXWYZaX$ chi
bcZXWZYbg$ chia
iacXWYZbY$ chieu
hZUXfYXXg$ cho
WVYZpdZaU$ chu
YWfiZcYWY$ chua
gVaaaaaaZ$ chup
hWZafYabV$ chuyen
XbYYlYVWi$ co
eiYYdYZaS$ con
dXYaYfbZY$ cty
ZdZZafZZW$ cua
gYYZfZZaW$ da
cYZZYYaZi$ dang
YWabVabXm$ dat
fUZZjeZYU$ dau
eYaZVYaZi$ de
jWaaYYbaY$ den
gaXYbjYVW$ di
gdaaYYaaX$ didnt
mTbbYZbbV$ dien
gYaaYabaY$ diesel
ehVUdhTVc$ do
cYXWgYYaf$ doi
iYYYaaZaY$ done
hdYaWabbU$ dong
jdZZYYYXX$ dont
mXZaWabbV$ down
kbZZUcZZY$ dua
ZYYZZZbbh$ due
WZYYZfXZi$ duoc
hlXaTXZaW$ each
fYaaZaaaY$ electricity
gZaaXYaaa$ entry
VkZaZaaaX$ etsy
hYaaYZaaY$ even
jeXZZZYaW$ every
kYaaWaZaZ$ expense
dhZZXXaaX$ extra
gXaaXabbZ$ fee
hWaaYaabY$ fitted
iWZaYZbbY$ food
hgZUZZWYc$ for
XZbbgZZaY$ forgot
YlbUccWXZ$ from
gXaaYaaaZ$ fuel
gXaaZZaaY$ gao
aZaaYgabX$ gas
UWZajgaZW$ ghi
iXaaXbabV$ giam
VWhiXXbbY$ giao
ZgZaZaZaY$ giu
jaXXedWXX$ giup
XVYXedeYd$ go
eYYZgYZaY$ gom
jYZYeYaZV$ gone
fVXYXeaad$ got
iXaZXabaX$ groceries
WfZZaYhaX$ ha
biYYcWYaZ$ haha
lUaacYaZW$ hai
hYZaYZaaY$ haircut
gXZZZdaaX$ hang
hWaaZZbbY$ hanh
YgaaYYbbY$ hat
ddXYjbYYT$ he
XgZZYZaac$ hen
YhaaZYaZZ$ hes
ZXabhZbbX$ hi
iXabYZabX$ hic
bVZbXYabh$ hoa
WZYZYeaZg$ hoan
cXYafiZaR$ hoi
cegWZaXZX$ hom
gXaaZaabY$ home
XhZZZbabY$ houses
eZZWlaWXY$ i
hZZaZYabY$ if
fjVSbUaYe$ in
gXaaYcaZX$ insurance
WgaaZZabY$ interest
hWaaZaaaX$ internet
lVZYeZZaW$ into
XjZaZYaaY$ invoice
gcYZXcZZX$ its
WgaaZaaaY$ jars
feaZXYbaW$ kem
gXaaYaabY$ keo
gXaaWZaZd$ kg
WiYaadaaV$ khach
iXaaaYabW$ kham
WZYaiaaaZ$ khoan
YhaaWdbXY$ khoi
YbWXaWcYm$ khong
ZZaaXabZg$ khu
XVZaigaZW$ kia
WSeccdZWe$ ko
TUfXfZeXg$ la
kZXZVZYad$ lai
aUWajWZZh$ lan
eeeYXZabV$ last
YXaaafaaY$ lau
YWaZZZabi$ le
YcZZYZaag$ left
VhZbcZaaY$ len
fXaaYaaaZ$ limes
fYaaZZaaY$ litter
egXYbWaZX$ lol
ZfYZedZaT$ luc
WYabZZbbg$ lucky
heXaUUfZb$ lunch
VjZZWZaae$ luong
gZaaYYbbX$ ly
aXWZiUXZj$ ma
XYaaXZaaj$ mac
YdZZfaabV$ mat
WgYZYYabe$ may
ggaaXXZaW$ me
gXaaYabbX$ milk
jWZYcYbaX$ minh
XUYXpYYZf$ moi
iWZYZaabX$ month
gXZZZabbY$ monthly
fYaaZaaaY$ mortgage
aaYVeVYal$ mot
gXbaYabbY$ mu
fgXZVXVZi$ mua
kWaaWaabW$ muc
VgaZXZabd$ mung
bgYZYZabY$ muon
ZjYYeYZaV$ my
fbZaYZaaY$ n
jcYXYZabU$ nam
gYaaZZaaZ$ nasi
adYYcXYaf$ ne
hXaaYZaaY$ nem
YXbbgYbaZ$ nen
bfZZXYbbY$ net
XWYZaaabi$ next
WiYZWfabX$ ngay
aYYZgaabX$ nghe
XYabiZabY$ nghen
iYaZYaabV$ ngoi
geZZYYaaX$ ngon
gcaaWZbbV$ nguoi
cbWYicYVb$ nha
ZYaafZaaY$ nhap
gaYZfbYUa$ nhe
XiaaYaabX$ nho
ejYYVhYYU$ no
bfaaXZbaX$ noi
QSbbrabaa$ not
hXaacZaaW$ now
ZYYYeVaXk$ nua
edZZcYbaT$ nuoc
kcYaXaZaU$ o
diZZYXbbU$ of
gWaeZbWWb$ of 1 digits
fdYYWXXYi$ of 10 digits
kXZZYZZYb$ of 11 digits
jgYVeYVVa$ of 2 digits
jkUUfXWWZ$ of 3 digits
giXbbXVWZ$ of 4 digits
kcVUebWVc$ of 5 digits
liWUaYWWa$ of 6 digits
ijVUeXWWZ$ of 7 digits
dkWXdWWXb$ of 8 digits
XeXeVXYZj$ of 9 digits
lfWVdXWWa$ of cents
dhXWhcYYS$ off
hgYXVXXYe$ on
fXaaZZaaZ$ ong
jXZaYZaaY$ ouch
hcYaXYbbW$ paid
hXaaXaaaY$ parking
gWZaXebaX$ petrol
hWaaYZaaZ$ phan
bdYYdhYXV$ phi
geWXcdYYX$ please
fYZaZaabY$ popcorn
fXaaYaaaZ$ postage
hYZZXYbbY$ q
jUaaaZabX$ quan
gWaaZaabY$ quat
hVaaYYYad$ quay
WXabhZbaY$ quen
fWZZaZaad$ quy
cWZfXiYYW$ ra
gXaaYYaaa$ raffle
lVabWZbaW$ rau
gbbaYZZaW$ re
WjYZZaabY$ received
hXZaZabbW$ reduced
WYeZXfZZc$ refund
gdYYVeaaX$ rent
fjUZdWYWb$ roi
gYaaZZbaW$ rua
gYaaZaaaX$ sac
jXZaZYacX$ sach
hYaaYYaaY$ sandwich
fXZacYbaX$ sang
WiZYdZaaV$ sau
dWZafYbaY$ second
WYaaaZbbg$ seems
YhaaZZabV$ selling
eVYYcZaae$ sent
WhaaYaabZ$ service
fbYYhXZaW$ she
iWabXaabX$ ship
gXabZZabY$ sieu
YibaYZbaV$ sinh
gYZaZZaaY$ snacks
ZZYYfcYZc$ so
XgaaZaaaY$ sold
YZZZZZaah$ soon
XXabhaaaY$ sorry
hYZYZabbX$ spent
cbYYlYZbU$ sua
hWYZdYZbZ$ t
fYaaZZbbX$ takeaway
fXZbXdaaY$ taxi
gWaaeYZaY$ tay
debbRbZZc$ thang
UVaaoZbbX$ thanh
hcZZVdaYX$ thanks
jbUWgaYZX$ the
bWYZfXZaf$ there
YaaYZaYbh$ these
eaZZhXaZW$ they
YWZYXfXal$ thi
giWUaWYZc$ this
gXaaYZaaY$ thit
cWaafabaX$ tho
cVZYsWaTb$ thoi
iVaaYaabY$ thue
XdaaiYZZW$ thui
cWaaYfbbW$ thuoc
bfaaVeabT$ thuong
jfTUbVYZe$ tien
YiYYZZbbX$ tieu
mYZaVYabX$ tip
WmYaXZaaX$ tips
oZWWgVXXa$ to
giVWZWaaZ$ today
ceYUcaYYe$ toi
YYZZaaaah$ tomorrow
ZbZZXZaah$ too
bfZWgYYbV$ total
XgabZabbY$ toward
feZZYZaaW$ towards
iVabYabbW$ trai
WWeZXaZaj$ tro
habbYZaaV$ troi
TgdWVdYYi$ trong
agaYXaabY$ tru
mUZaXZcbW$ trua
hYZZXWbbc$ trung
kWYZWYabd$ truoc
YmeWVcXYY$ tu
facWXYZYg$ tuan
ahYYeXZZZ$ two
hYabXZbaX$ ty
fdYZbYaYY$ ugh
gYYYYaabb$ until
ZgaaYYabX$ up
ZfaZZaaaY$ usdt
jYbaWabbV$ used
XdaaUlabU$ va
fZaaYZabX$ vang
jbWXaYZaa$ vao
fYaaYaaaZ$ vat
fgYYVXaab$ ve
cfYXkdVYS$ vi
WfYYccgXU$ vo
cfYXWfebU$ voi
fWaaZZaaY$ vong
fUZZhYaaY$ w
XhaaYaaaZ$ wages
kVYZXXaae$ was
kWZZYZbaW$ went
hWZbUebcW$ were
YaZYaaZbf$ whats
iYaZYZZbX$ why
gYaaYYbbY$ wine
eZXZkWZZX$ with
cgYYeYaZV$ worth
ijZaUYbaS$ x
kaZZVdZaU$ xang
lWaaYYaaX$ xe
iXaaYZaaY$ xoi
kYZaXYabW$ xong
fYZZdZaZY$ xx
hfWXYWZbb$ yesterday
QRhhWXjXg?
QShiWWjXg? .
cbWedcYaU? ?
ZXdYbYYZg? @correcting
aafWZaYab? @games music and films
ZXdYaYYZh? no
dgXXUcZZc@alcohol and going out #
hbWXcgXWY@alcohol and going out $
caWagdYTb@alcohol and going out .
fVaafYbaX@alcohol and going out @clothes and shoes
cYZaWfZfY@alcohol and going out @deleting
hXaaaYZZa@alcohol and going out @family
bWZZgYZZe@alcohol and going out @games music and films
cceWYbeYU@alcohol and going out @giving money
afZcXZZaY@alcohol and going out @receiving money
WgZaXfZaY@alcohol and going out @wages and income
gWcbcYZZX@alcohol and going out @wishing and planning
WhaaYabaY@alcohol and going out @work done for others
iWaaZZaaY@alcohol and going out and
jVaaZZbbX@alcohol and going out for
hWZZZaabY@alcohol and going out ngo
dXZZYhaZX@alcohol and going out of
iYfZYYYZW@alcohol and going out voi
fWaaZZaaa@alcohol and going out w
ZaWZkXUXi@asking #
egWajTVVd@asking $
UTdhVXhad@asking .
XaUjWYhZb@asking ?
UVfhTWhbb@asking @asking
cZfaVXbdY@asking @bills phone and internet
YYeZYcXYg@asking @buying
cXfdZVaXc@asking @car fuel and parts
UVjYZdgYX@asking @deleting
YdceVXWZh@asking @drinks
fWYcZaZZd@asking @electronics
XXbbZZfaZ@asking @family
WYbhYZdYb@asking @feelings and greetings
jUZXYdcZa@asking @friends and flatmates
gVdiXWZXa@asking @games music and films
ZgfdUZcYT@asking @gifts and occasions
fVheZZZYW@asking @giving money
aZYeZaZWg@asking @groceries
XYfdadTXf@asking @health and units
icXXWdYbY@asking @household things
bdbcUZaWe@asking @insurance taxes and fees
aXeiUXcVd@asking @loans and debts
fVfdZVVYf@asking @meals and snacks
dbgWWcWYb@asking @medicine and doctors
dXgZbZeZS@asking @people and firms that pay
aedZVVcdZ@asking @people one pays
eYacXcfYT@asking @pets
bbhfaWVXX@asking @rent and housing
fVagZYeXV@asking @repairs and services
ZbbiaYYXX@asking @savings and investments
VdhXbYbYb@asking @selling and takings
VTegeYeXY@asking @times and dates
UafdXVfab@asking @tools and materials
eYiZYYZaY@asking @transport
XbfcaZabU@asking @travel
dWieaaYXV@asking @wages and income
aUafbaYXe@asking @weather and sport results
WTbcVdedd@asking @wishing and planning
adUWaccXg@asking a
YYfVZajZX@asking add
ZZeYcgXYY@asking added
YZXeZaWag@asking afford
XWlcYbVdW@asking all
bZZZZZYag@asking an
aZYYYajaZ@asking as
XaWcWaaZj@asking at
ZbYhYaYaY@asking bad
hXWZcZYZd@asking bang
XWdYhYZZe@asking been
ZZWhZaabb@asking better
dYYWWbhXd@asking biet
ZXicZZYaW@asking bua
gWZaZZaba@asking but
ZZZgYaZaZ@asking by
gXYeZYZbX@asking ca
YYmXZYYbY@asking cac
YZZahZaZZ@asking cash
ZZbZZZZZf@asking chuyen
XdZZYZZZg@asking closed
YVdUZgXdf@asking co
XXZZffZaY@asking counted
aYYhabZaX@asking cu
XYYZZaabj@asking dai
ZZYgZcXYd@asking dang
eUdWdfXeU@asking dau
gZZaYZeZX@asking day
WdWZfWjWa@asking de
bZZbVfeYY@asking di
YZYcgYfZW@asking dollars
gXebXYZaX@asking don
WXbfYZYag@asking dong
XcaWVdfdY@asking dont
YeZaXgZaY@asking double
WYZcYaabh@asking down
gWcZbaZZX@asking e
ZZhYZZZbZ@asking everything
YYXYZZfag@asking excel
YZZaZZZag@asking failed
YXbfhUddT@asking for
fbWXXgbYa@asking free
VceeecWZV@asking from
YYbWbcalS@asking ghi
YZhdYaZaX@asking gium
WXVdWieXe@asking go
ZaYfYadaX@asking goes
YYgZYZZac@asking goi
bbYZZYgaY@asking happens
ZccfYXcaV@asking he
jWZaYaaaX@asking helped
XdaZfZZaY@asking her
dgXYXZhYW@asking here
aZbgaZYaY@asking hien
ZaYYYejWX@asking hieu
aagZaZZbY@asking ho
YaYgaaabZ@asking hoc
ZZiYZaYbZ@asking hom
aZdhZaXaW@asking hon
XeZgZZZaY@asking hop
WYeWYaaah@asking if
VWbcecacZ@asking in
cXYaWYgcc@asking it
XcXdVbdda@asking ko
WYhYhYXZX@asking la
aaXffWaaX@asking lai
ZbZZWgXZe@asking lay
eWWkaXWac@asking left
WhZabYaaY@asking let
cYZZZZZZf@asking live
ZZYfZaeZW@asking long
ZbZYZZXlX@asking luu
VVecYViXf@asking me
TfcccWZXf@asking minh
YWehfYYZV@asking money
ZXdhVabcW@asking my
fWZcZaZaa@asking ngan
gZYaZdZZY@asking nhu
ZakZZYXZZ@asking nhung
dZYXXcZiY@asking nua
XZZZZaaag@asking number
UZfkaVaYZ@asking of
XXZaZaaai@asking offered
XScdheWYb@asking on
YZdaXdfYX@asking one
YagYaaZbY@asking ones
cTbVgcZZd@asking only
bXXgXXZYj@asking out
ZZgcaaYZX@asking over
ZaYfaaZbY@asking per
WXZZieYeW@asking phai
ZZdaYafZX@asking play
XTeahfhXR@asking put
XcZhZaZZY@asking quy
YYhWXeVYh@asking ra
ZZXYYZfZg@asking ranh
XZaafaabY@asking read
XZaaXaaai@asking reduced
VXejVfXYa@asking roi
YWZZiYYea@asking said
eZYZYZkYV@asking say
YYhUYcgZa@asking see
eVbYeZbXc@asking so
aaZYbagYY@asking start
XdecWYfYW@asking t
YYchWYcYb@asking ta
XYYfYYdac@asking tai
XWaaaZbbh@asking takers
ZaYYZZefY@asking talking
ZgZaYacaX@asking tay
bbiZZaWaX@asking ten
WZefVcXfX@asking that
TWifXXebY@asking the
ZZXfYahZW@asking theo
bdZbWZkYV@asking there
aaaaYYZfZ@asking thoi
cWZafZaaY@asking three
aZgabZZZX@asking thu
UWgjYYWad@asking tien
ZaYYaZYYi@asking time
iXSaSZnYb@asking to
VYaZWZaam@asking too
cafbWcZZV@asking took
ZZXfaaabY@asking tram
YYjXZadaX@asking tren
YYXgaaZbb@asking trieu
ZXfhYZWaY@asking tu
XXXYfYhZc@asking two
abYYZaiZY@asking type
WXdYgfYaW@asking typed
YegYbZYaX@asking under
ZZbcYZhZW@asking use
XYfbWYhYY@asking vay
ZgZXXZZae@asking ve
YdaWeYjWW@asking voi
iXZZZaaaY@asking washed
WXggYeZaU@asking we
gVdgYXYaX@asking went
VVYZeeZag@asking wish
XZcWeajYU@asking write
XZdYgaZaZ@asking written
WWYZkcdaX@asking wrote
bSYXfegUe@asking you
ZaYXaaXZj@asking your
YagaZWgZX@asking z
gaaZaZUab@baby things
hVYfaYaZY@baby things #
icaWZfWXY@baby things $
fbdfSaWWb@baby things .
ZUZcfXXec@baby things @asking
jWZaYabaX@baby things @baby things
gZZZXdbZX@baby things @family
iWaaZZbaX@baby things @games music and films
hWcXXYZdc@baby things @times and dates
XfeYZZaaY@baby things @wages and income
gZZaZabaX@baby things for
WXaaZaaag@baby things nang
fXaaZaaaY@baby things size
XYZaiaaaY@baby things to
WgZZdZaaX@baby things went
XnaZYWZYa@benefits and allowances
XpZYbZZZU@benefits and allowances $
fZfdWYYZW@benefits and allowances .
ViaaYaaaY@benefits and allowances @benefits and allowances
XjZZYaabY@benefits and allowances @giving money
WhaaZaabX@benefits and allowances @health and units
cfZZXaabX@benefits and allowances @receiving money
UhXdXYfZa@benefits and allowances @times and dates
ViZaZaaaZ@benefits and allowances @wages and income
XgaaZaaaZ@benefits and allowances first
WgaaZaaaY@benefits and allowances ki
gZXWbdXYc@bills phone and internet $
dRecdZYYb@bills phone and internet @asking
iTdaZbXZb@bills phone and internet @bills phone and internet
fWaabaaaY@bills phone and internet @car fuel and parts
XXZcVcZbh@bills phone and internet @clothes and shoes
YVZabbYcg@bills phone and internet @correcting
YaYZYgdZY@bills phone and internet @deleting
XfdYTafZb@bills phone and internet @giving money
gVYdWZfaY@bills phone and internet @health and units
UjZaZZbbY@bills phone and internet @people and firms that pay
haZXYbfZU@bills phone and internet @receiving money
ViZZXYabd@bills phone and internet @refunds and paybacks
cUagYabbX@bills phone and internet @rent and housing
fXdZZZYaa@bills phone and internet @shops and brands
eVVdYedYb@bills phone and internet @times and dates
jVYYcabbW@bills phone and internet @tools and materials
VdZZXZeZf@bills phone and internet @travel
WjdZYcYZX@bills phone and internet @wages and income
jXYYcZbbW@bills phone and internet @weather and sport results
ZVhVgcXYb@bills phone and internet @wishing and planning
hWaaZZabY@bills phone and internet and
aXZZZaabg@bills phone and internet ca
fUcgVYYZc@bills phone and internet for
XZZZXabbg@bills phone and internet goes
fWccXccZV@bills phone and internet in
WXaaiaabY@bills phone and internet la
XgZaZZaaZ@bills phone and internet money
XZZaYZaah@bills phone and internet of
XYaaYaabg@bills phone and internet password
YfZaXcabX@bills phone and internet r
gVaaYXbYg@bills phone and internet roi
iVZZYabbZ@bills phone and internet t
WYaahaabX@bills phone and internet thanh
gYaaYZaaY@bills phone and internet token
hWaaZZabX@bills phone and internet voi
hXaaYabbW@bills phone and internet went
fcXWhbWaW@buying $
WcYZZYdaf@buying ?
XZhWaXeZb@buying @asking
dWaaXZaaf@buying @baby things
jTeYXdZZZ@buying @bills phone and internet
gXZaVZZaf@buying @buying
eRcdWcYZf@buying @car fuel and parts
bWaXibeYV@buying @correcting
gUeZVZZbe@buying @cosmetics and hair
aXWYcfgYZ@buying @deleting
dWYdVWaaj@buying @drinks
dVcZWdYag@buying @electronics
fXZXgaaYX@buying @family
cVZccaaab@buying @feelings and greetings
gXabZaaaY@buying @friends and flatmates
cbaaVdYac@buying @gifts and occasions
baeafZZYU@buying @giving money
hXeWYaWZd@buying @groceries
iTZYecXZa@buying @hobbies and garden
agYZdXYZa@buying @insurance taxes and fees
hbZYTYYZh@buying @meals and snacks
hWabZaabY@buying @people one pays
daZaYXZZf@buying @pets
adYdUccVd@buying @receiving money
TlZaXccaV@buying @refunds and paybacks
cbYXaYYZg@buying @repairs and services
gYdXYcbYY@buying @savings and investments
gWYaZZabc@buying @shops and brands
fVXdZYXag@buying @sports
gXaaaZaaY@buying @subscriptions
XbhbVbXZb@buying @times and dates
fWZZXYbae@buying @transport
gWYaZZYZf@buying @travel
VhYcYacXb@buying @wages and income
UebYZVebd@buying @weather and sport results
ZZYVaccec@buying @wishing and planning
eSXacaZah@buying a
iXYYYYedW@buying and
bYZbZZZZf@buying bi
ecWZVVYfh@buying cai
gXaaZaaaY@buying cap
ZWZZhZebW@buying chung
hWaadaaaU@buying con
fdYZZZZaX@buying dat
fYaaZaaaY@buying fair
cZgWdXYZa@buying for
XdiXXYeaW@buying from
dXXaXfgYX@buying ghi
YZaaYaiaX@buying hieu
gXZaYaabY@buying hoc
XYaaZabbg@buying hon
dZgcWWZZa@buying in
ZZjZZaYaZ@buying j
YaYcaZfaY@buying la
gVabZeaYX@buying mau
ahXZcXZaZ@buying my
hYZaZaaaY@buying myself
gYZaZaabX@buying new
YZiZZaZbX@buying nhung
VfYaWXcYj@buying noi
bdZZYgYZW@buying nua
dVeZdZXZb@buying o
ZcgXaXYZb@buying on
cgZaYYabX@buying one
ZaYaWZaah@buying qua
YXabgZaYb@buying says
edYZTYeWg@buying sua
YZaaaYZYh@buying thanh
cWXYeZhaY@buying tien
fXYZeZaaY@buying ung
hWaaZZabY@buying ve
aYYaYZegX@buying voi
WZZZXaZZk@buying xe
jbWXXcYYd@car fuel and parts $
TZdagYVXh@car fuel and parts @asking
cVcecYZaa@car fuel and parts @bills phone and internet
jaYeWcZZU@car fuel and parts @car fuel and parts
ZYcXXfeYa@car fuel and parts @deleting
ZdXaVeZYe@car fuel and parts @family
caVfYbXda@car fuel and parts @giving money
dWaZWZbbf@car fuel and parts @hobbies and garden
bgZaXdaaV@car fuel and parts @household things
hYYZdZcaV@car fuel and parts @loans and debts
daXfVXYbd@car fuel and parts @receiving money
WgZZZbZZc@car fuel and parts @refunds and paybacks
fUfYbYZZa@car fuel and parts @repairs and services
eWYZfYabY@car fuel and parts @transport
YUfUfcbab@car fuel and parts @wishing and planning
gYZbYaabY@car fuel and parts a
febaWXZaW@car fuel and parts and
dUZaYabbe@car fuel and parts at
gaaaYZaaW@car fuel and parts cu
hWaaYabbX@car fuel and parts dap
eYZZWgaYZ@car fuel and parts di
iaYgWYaaV@car fuel and parts for
fYaaZaaaX@car fuel and parts hut
eXhYdaXZV@car fuel and parts la
gXaaYabbY@car fuel and parts man
dfZaXYaZX@car fuel and parts moi
WgZZdZaaZ@car fuel and parts n
eWaagZaZW@car fuel and parts nua
ZZXgZcZaY@car fuel and parts of
fZYZXdZfV@car fuel and parts roi
hbaaXZaYY@car fuel and parts sau
WhaaZZbaa@car fuel and parts space
ZafYaaZaZ@car fuel and parts stops
WYaahZbbY@car fuel and parts thanh
hXaaYZbbX@car fuel and parts ve
fUXYcdZZd@car fuel and parts wash
kWaZXZaaZ@car fuel and parts xe
gdYYaaXWc@clothes and shoes
gdXdZWZZY@clothes and shoes #
kbXXXaYYc@clothes and shoes $
cdbZZZWWf@clothes and shoes .
bacZcYVWg@clothes and shoes @asking
hbYcaZYZW@clothes and shoes @clothes and shoes
hXaaYZbaX@clothes and shoes @cosmetics and hair
cYZZZhZZZ@clothes and shoes @deleting
YfZZYZaac@clothes and shoes @games music and films
YgZZeYZaW@clothes and shoes @groceries
eTZYbbYaf@clothes and shoes @health and units
ZcXYYZaag@clothes and shoes @meals and snacks
gYccXaZaW@clothes and shoes @wages and income
fZdXbZYYa@clothes and shoes @wishing and planning
gXaaYZaZb@clothes and shoes again
cfaaYZZaX@clothes and shoes at
iUbaXbbbX@clothes and shoes cong
XhYaYYZbb@clothes and shoes cu
ccZZYgaYX@clothes and shoes di
XZaaaZZag@clothes and shoes do
ZcZYYYjaX@clothes and shoes du
gXcYVYZZf@clothes and shoes for
cXZYgZabY@clothes and shoes la
WhabYZbbY@clothes and shoes lay
gYaaYZaaZ@clothes and shoes n
iUaaZaaaY@clothes and shoes phong
hXaaYaaaY@clothes and shoes resoled
XgZZYdabX@clothes and shoes roi
bYZZXZaaj@clothes and shoes size
YYaaiYbbW@clothes and shoes thanh
XaYYhZZac@clothes and shoes to
gXabYbaZZ@clothes and shoes two
WVWYjbaga@correcting
WfWXkbYVa@correcting #
YZZarVZTa@correcting $
TWbYgYeeZ@correcting .
UXaajYaeX@correcting @alcohol and going out
VYZecbcXc@correcting @asking
YYaagZZeW@correcting @baby things
ZXZaiYZZc@correcting @bills phone and internet
iWXZfdacP@correcting @buying
cWaaieYYU@correcting @car fuel and parts
WVbVdbamX@correcting @correcting
WYZejZaaW@correcting @cosmetics and hair
VYZXagYha@correcting @deleting
RbbboXbZW@correcting @drinks
cfZZgWaXW@correcting @gifts and occasions
XaZaXaWbj@correcting @giving money
RUXcifabc@correcting @groceries
dWZYZdYgY@correcting @health and units
YYaaiYaaZ@correcting @hobbies and garden
fbaZcbYWX@correcting @household things
YbXedYXXg@correcting @insurance taxes and fees
TTZZpdbXa@correcting @meals and snacks
YYabkYaZW@correcting @medicine and doctors
ZWeYgWXbd@correcting @people and firms that pay
VfXaabZWi@correcting @receiving money
fXZZgZdYU@correcting @rent and housing
XYYYfZdgW@correcting @savings and investments
YZYYfcXWg@correcting @school and books
fZaabZaZX@correcting @sports
iYaaUYYiW@correcting @subscriptions
VWXYjXfhX@correcting @times and dates
VWZdjYYZc@correcting @transport
YTbbfcVbf@correcting @wages and income
addbgXbWU@correcting @weather and sport results
XWaVdeahW@correcting @wishing and planning
RbZYlahcS@correcting a
ZZZYgZcYY@correcting an
iXbaVZYYd@correcting anh
VaZZgYaZe@correcting ca
fVYZYXbde@correcting cai
aZZZdYhYW@correcting co
XXYZgZZjW@correcting di
ZaaagZaZX@correcting dollars
XZaaWbYnW@correcting dont
lXYaWdZdU@correcting ghi
YZabkZYYX@correcting gia
XYabgZaaZ@correcting ho
aaaaYYagZ@correcting hold
XdZZhYbaW@correcting hom
TVZZoYebX@correcting it
YYaaiYZdW@correcting its
VYaalYdYW@correcting la
WXZZjZaZc@correcting lai
YaaZXacYf@correcting language
YZaaXYZkX@correcting leave
ZaaaYabYf@correcting mat
iaaaVaZaX@correcting may
XWVkcbZVf@correcting minh
fXZZYZddY@correcting money
ZZaYkZaYX@correcting muc
aUWXbZbfh@correcting my
eYZZfXcaW@correcting of
WXaajdZZX@correcting phai
ZaaafaZZY@correcting play
ZZZagZaaX@correcting qua
YZgajYXYX@correcting roi
YWYYnecXU@correcting so
ZaaaXZZkX@correcting stop
YaZagaZaY@correcting stuff
fWZaZXZZg@correcting ten
YYaagYaaZ@correcting thanh
aXYYgZYfZ@correcting that
ZZaabgZaX@correcting thats
bRYXkdbbY@correcting the
ZaaaWZagZ@correcting thoi
WbZegcbVY@correcting tien
baXYcaaWh@correcting to
WYYadYZZj@correcting way
ZZaaWeagX@correcting y
gbZXebVWb@cosmetics and hair
ggYZWZZaX@cosmetics and hair #
kYZXcXXYc@cosmetics and hair $
bVdZgWXZf@cosmetics and hair @asking
XiaaYZaaY@cosmetics and hair @correcting
iYaaWaabX@cosmetics and hair @cosmetics and hair
ZhXaeXXZa@cosmetics and hair @giving money
jVaaYabbX@cosmetics and hair @household things
cWfZXYaab@cosmetics and hair @medicine and doctors
eXgZXYaaY@cosmetics and hair @school and books
hXdZYZabW@cosmetics and hair @shops and brands
aaZgYZaaY@cosmetics and hair @wages and income
hZcYXZaaX@cosmetics and hair and
cYZaYgaYZ@cosmetics and hair di
fVfYcZYaX@cosmetics and hair la
gXZZdZaaY@cosmetics and hair thai
XZaafdaZX@cosmetics and hair to
XXZaZZbbg@cosmetics and hair turned
gXaaZaabX@cosmetics and hair voi
VUcWakbhW@deleting
cZeaZecVX@deleting #
cXfXYkWTc@deleting $
SSdZXgcmY@deleting .
VWaZdlYbX@deleting @alcohol and going out
YZadabahR@deleting @asking
cYYZahaaY@deleting @baby things
ZWbYbiXXc@deleting @bills phone and internet
YVcYgeYYb@deleting @buying
WXeXfhYWa@deleting @car fuel and parts
ZaZYdgYXb@deleting @clothes and shoes
dXZadgYXX@deleting @cosmetics and hair
TYUcUrZhX@deleting @deleting
WWeabmZXV@deleting @drinks
TYbZUhXdi@deleting @family
ZVbYUgcjX@deleting @feelings and greetings
aWbdajYYW@deleting @games music and films
aYeWefWVc@deleting @gifts and occasions
VabXdhbeT@deleting @giving money
YTcYZgcba@deleting @groceries
WYbZaiaZZ@deleting @hobbies and garden
ZZaZZhYWc@deleting @household things
eWZZcbgXW@deleting @loans and debts
SVaZelYUh@deleting @meals and snacks
aXWYgcYXf@deleting @medicine and doctors
WZYZciYfW@deleting @pets
YbcXadccU@deleting @receiving money
WXYZdgZeY@deleting @rent and housing
dXeZXfZXY@deleting @repairs and services
dYXZeiZWV@deleting @school and books
aWcagbZZX@deleting @shops and brands
eXeZWgZYY@deleting @sports
WXcYdjcZV@deleting @times and dates
abaXVibcX@deleting @tools and materials
cWZahdZZU@deleting @transport
bYXYhZYdb@deleting @travel
iYcWYebaU@deleting @wishing and planning
YZaaZdZgX@deleting about
aaYZZiaZY@deleting all
ZZZbYgZZZ@deleting bot
YZZaZhZZZ@deleting both
VbYaWkYhW@deleting cai
XWgZVZdYh@deleting co
XXaaYZZbj@deleting con
bZYZXdhYY@deleting cu
XXhZefXXX@deleting cuoi
XeaZWcYhX@deleting da
ZbYaYhZZa@deleting dau
YfbZWXYhY@deleting de
YYYZbgYfX@deleting di
YZYahdYcW@deleting do
ZaZaYfaZZ@deleting dum
ZaWZZjZZZ@deleting everything
ZWgWcbcdV@deleting for
YZjZYcZaY@deleting from
YZYaYhYeY@deleting ghi
XZgZcbZaX@deleting hom
aXXZWlXjT@deleting it
aaaaZXZgZ@deleting lenh
WYYXXbYgj@deleting me
YYZaZhaaZ@deleting mine
YbZaalYYV@deleting minh
bYhZZbYaY@deleting moi
WaWYXeYak@deleting my
XZWZjbYYd@deleting nay
WZeXYjdYW@deleting of
XfdZZaaaX@deleting on
WfYaWicZW@deleting one
gYZbYhaWV@deleting ra
dafXXedXV@deleting roi
jZaaZVZZZ@deleting seo
bbYYaZgZY@deleting something
ZXaYYkWjT@deleting that
TUaaTvbZZ@deleting the
ZYebZgZYY@deleting tien
ZedYXXbWf@deleting to
ZYgZZcZaZ@deleting tren
YZWZigZWZ@deleting vua
YaYbZfZaa@deleting with
mYabZTZYZ@deleting xam
iWXXcdYYa@drinks $
dbZcacVUe@drinks .
XaZdgbWXb@drinks @asking
gZYZaYZaa@drinks @bills phone and internet
VcYdeYZdZ@drinks @correcting
ceYbgXaZT@drinks @drinks
ZWZdgaabW@drinks @family
gXaaZaaaY@drinks @meals and snacks
aeWZWYZbh@drinks @medicine and doctors
ZYfbeaXYY@drinks @times and dates
VgaabZbaZ@drinks @wages and income
cWfYWcZYf@drinks @wishing and planning
YYabYhaZZ@drinks di
jVaaYZbbX@drinks for
gXaaYZaab@drinks leo
gXaaYZaaY@drinks n
WXaakZabX@drinks thanh
WYaagZZad@drinks to
lUaaXZaaX@drinks voi
gYaaYZaaY@drinks w
gbYWYcaYb@electronics
icYZcaWZW@electronics #
mZaYUYYYd@electronics $
dacWfWYXd@electronics @asking
cXaaYgbaX@electronics @people one pays
ccZZXXgeV@electronics @receiving money
WgZaYdaaZ@electronics @refunds and paybacks
feaXVfWYa@electronics @times and dates
gWaaZabbY@electronics at
hZaaWZaaY@electronics case
XZaaZaaaf@electronics con
TjaaYYYae@electronics cu
fXaaaaaaY@electronics ki
XZabhZaaX@electronics la
XYZaZaZaj@electronics open
fWaaaaaaY@electronics with
heWVdWYZc@family $
gadYWeZZV@family @baby things
fWfXYbZYb@family @buying
ZdccUXYZg@family @car fuel and parts
QcbZeddaX@family @correcting
bbXXbgbdU@family @deleting
ZfZcfXZZU@family @drinks
UfcXXdXea@family @electronics
UmbbWbaYY@family @giving money
daXcVbYad@family @health and units
fYaaZZabZ@family @insurance taxes and fees
gbZZVXaZe@family @meals and snacks
gXbZaaXZb@family @medicine and doctors
gWcXcaYZZ@family @places
aYZXdWbYh@family @receiving money
XfWXZWega@family @refunds and paybacks
eZaWVeXZf@family @religion and donations
gbfZXYaaU@family @school and books
gaaZXabbW@family @sports
cYcfYYYXc@family @times and dates
gYcYXcaaX@family @tools and materials
eUZYdaZad@family @transport
dcWYUgdYa@family @wages and income
YUZadcbWh@family @wishing and planning
gYaaZZZbX@family @work done for others
ZbYbaWWcg@family a
gbZZYYZZa@family and
YYaaZaaag@family arrives
cWZZXZabi@family at
ccXcbaXeU@family ban
VaaaYZaah@family bao
XgdaXYYZb@family bay
fWZYZdaaZ@family biet
ZgZZXZdaY@family ca
ZZaaaafZZ@family cach
dXZYZhaZY@family cai
YZaaZZbag@family called
XWaZZZaak@family cao
aTeWdbcXe@family co
gYdYWbZYc@family di
XRZZbYeZl@family doi
VcZZeYaae@family don
WkYZgbZZT@family dua
WjaaZZbaX@family dui
XgaaZZbbY@family finally
fcYZYYabZ@family for
UTeWedbec@family ghi
fXaZYYaae@family giu
UlaaYZbbX@family goi
ZkdYWYZZY@family gui
XXYaaYbbi@family hasnt
hegaWXYZT@family in
fVYdeZZaX@family lai
iUZdZZfZW@family lam
agaZYZbbX@family ly
fVZbXaYZh@family minh
eYgYYZaaX@family mo
YgZeaYZZY@family moi
bgbWWYZZe@family nam
XcYZYZYZj@family ngoan
YgaYXeZcW@family no
bibaYZYaW@family o
iWaaZZbbX@family out
cXZbXZaag@family phai
YjYZXZebW@family put
cXZYYYZeg@family ra
XfaaZZaaZ@family ray
YZZaafaaY@family sees
VjaaZaaaX@family slipped
VXXagbdYe@family so
XgdZaXZaZ@family tam
fadYXeYZX@family the
XUfcWZZaj@family thieu
WhaaYdaaX@family thin
dZYiYYYYa@family tien
fUYYedXXf@family to
cVeYcaYbc@family toi
dZYXXZYYl@family tram
bfYaYZZbY@family truoc
cbcddaWcS@family tu
WVZZdZbai@family turned
ZaZZaZgaX@family use
aXaZWhXXi@family vao
hcZZYZaZX@family with
XgaaZaabY@family x
iVaZYYaab@family xin
ZaYYaZYbg@feelings and greetings
faafbWVXb@feelings and greetings #
fgaWcaXXY@feelings and greetings $
YYaZbYXbh@feelings and greetings .
ZZgZXZaZd@feelings and greetings ?
ZYebUbeWd@feelings and greetings @asking
fdYZYZabX@feelings and greetings @bills phone and internet
bXYYaWXgj@feelings and greetings @buying
bfZdVbZdU@feelings and greetings @car fuel and parts
dbaceXaaU@feelings and greetings @clothes and shoes
RTXfnWbiX@feelings and greetings @correcting
YZTaXjXha@feelings and greetings @deleting
gdaaXYbaW@feelings and greetings @drinks
adXXZaYbf@feelings and greetings @family
ZXWVXeeUo@feelings and greetings @feelings and greetings
YfcZaUdWc@feelings and greetings @games music and films
eYWZadYYf@feelings and greetings @giving money
YXZaYfZad@feelings and greetings @hobbies and garden
gYaaYZabX@feelings and greetings @insurance taxes and fees
jZaaZXaZX@feelings and greetings @meals and snacks
fdaaYZaaW@feelings and greetings @places
baXdZWZga@feelings and greetings @tools and materials
jZabXXaaW@feelings and greetings @transport
dbXYWdhXY@feelings and greetings @travel
eiYYUdZZY@feelings and greetings @wages and income
XbYebXZYg@feelings and greetings @weather and sport results
YaXYdZYZi@feelings and greetings @wishing and planning
hXYYcYYYd@feelings and greetings a
XYdYZaaag@feelings and greetings and
YZYZZaabg@feelings and greetings at
ZXZaXZbbh@feelings and greetings but
dZZZYbYfX@feelings and greetings dont
bdYYWbYWk@feelings and greetings for
YaYYXYaZm@feelings and greetings ghe
WVZaYZfZk@feelings and greetings han
dYaagbZYV@feelings and greetings it
WYZagdeZW@feelings and greetings la
XaZYaZZch@feelings and greetings lam
jVZcXYbaa@feelings and greetings minh
YYZZdZZag@feelings and greetings nam
ZWhYcZZZb@feelings and greetings nay
ZZaYaaaYg@feelings and greetings nhieu
iYZaYZbaX@feelings and greetings note
iWXZbZZcZ@feelings and greetings of
YZaaZYZZi@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
ZbXXWZYWr@feelings and greetings qua
dYYZYZafb@feelings and greetings r
ebYdWYZfV@feelings and greetings roi
gZXXYZdYd@feelings and greetings so
ZZZZYhaaY@feelings and greetings take
bhYYXYYZf@feelings and greetings tavi
XZZYWbZdi@feelings and greetings that
YYaaYYaYk@feelings and greetings thats
gcYZZXYZd@feelings and greetings the
XZZbaZYZi@feelings and greetings there
ZaabYaagX@feelings and greetings thoi
leZYUYZaY@friends and flatmates $
ZbUbWacbf@friends and flatmates .
bUcZaabbc@friends and flatmates @asking
WiZaYZZaa@friends and flatmates @buying
ZfaZZYeaW@friends and flatmates @car fuel and parts
WfZZZZXdc@friends and flatmates @electronics
RiZacebYY@friends and flatmates @giving money
VfYYdXbda@friends and flatmates @health and units
gXYbbbbYY@friends and flatmates @loans and debts
gadYbXZaW@friends and flatmates @meals and snacks
bYZaXYaZh@friends and flatmates @receiving money
VlaaYYbbX@friends and flatmates @refunds and paybacks
ViaaZaabX@friends and flatmates @rent and housing
gSXdXfXXf@friends and flatmates @wishing and planning
WfaaaaaaY@friends and flatmates chipped
ZZaZYZbZf@friends and flatmates co
gbaaYZaaW@friends and flatmates for
fXaaZaabX@friends and flatmates gia
WgaaaaabX@friends and flatmates ha
ZZZZZaYbh@friends and flatmates la
gXabYZaaZ@friends and flatmates my
aZYaaaYag@friends and flatmates ten
fWaabaaaX@friends and flatmates to
gcaYYYYaa@games music and films #
mgYWXZZYV@games music and films $
gWaaZabbY@games music and films @alcohol and going out
XeXdXYZaf@games music and films @clothes and shoes
aeYYbhZXW@games music and films @deleting
fWdYZaabX@games music and films @drinks
dbeXYgYZV@games music and films @family
jaZaXZabW@games music and films @games music and films
ZiXYZZabY@games music and films @gifts and occasions
dbcaVbXZc@games music and films @giving money
YbfXYYZae@games music and films @health and units
bVZdWYabg@games music and films @household things
XgcZZZZaY@games music and films @insurance taxes and fees
bffYYYaaX@games music and films @meals and snacks
bWXXeZZag@games music and films @places
YgccXbYZX@games music and films @receiving money
gXZaaaaaY@games music and films @subscriptions
ZahdUbbXY@games music and films @times and dates
UheaabYZW@games music and films @wages and income
cedaYbZaU@games music and films @weather and sport results
YYgdZaYbY@games music and films all
gWZaZZaba@games music and films but
WZZaXaabk@games music and films co
YZaZZhaZZ@games music and films di
hWaaaaaaY@games music and films elixir
YZgYaaabZ@games music and films everything
fWXhYZaaX@games music and films for
gXeYZZaaX@games music and films in
YUgdXdebU@games music and films me
WfebZYYZb@games music and films my
ZbcfUbZZb@games music and films on
gXaaYabaX@games music and films set
XYZaZaaah@games music and films starts
YXXaZZZbj@games music and films tai
VdjVfYYdV@games music and films the
XfYYcYYYg@games music and films to
XZXjbaaaY@games music and films tu
eYWXgZXad@gifts and occasions #
igXZVcZYX@gifts and occasions $
aZeZbaWVg@gifts and occasions .
ZccWXXZai@gifts and occasions @alcohol and going out
hYaZYabbX@gifts and occasions @baby things
acgbYYaaW@gifts and occasions @buying
cYYZgZZXb@gifts and occasions @correcting
ibcXdaZaQ@gifts and occasions @family
geYWYecZT@gifts and occasions @gifts and occasions
gaaebWXaX@gifts and occasions @giving money
VjcbaZZaW@gifts and occasions @health and units
bVdZddaaX@gifts and occasions @insurance taxes and fees
hXZaZZabY@gifts and occasions @loans and debts
iZZaaYbbW@gifts and occasions @meals and snacks
YhXdWWaad@gifts and occasions @receiving money
UbccfZaaX@gifts and occasions @selling and takings
fXaaZabbY@gifts and occasions @shops and brands
cbcbVdXXc@gifts and occasions @times and dates
cUZYfYabd@gifts and occasions @tools and materials
WfYcYdZaZ@gifts and occasions @work done for others
WhZaYZbbY@gifts and occasions at
YfZZcYbaX@gifts and occasions ben
cXYZdYZYf@gifts and occasions di
iXaYYXZZc@gifts and occasions for
WkZacYabW@gifts and occasions from
dXZYgZaaY@gifts and occasions la
fXYYdYZZd@gifts and occasions me
VdZYYZabi@gifts and occasions minh
aidWaXaaW@gifts and occasions money
XYXfYaZag@gifts and occasions nay
XgaaZbaaW@gifts and occasions of
YXeZgYabX@gifts and occasions so
XYZaiYbbY@gifts and occasions thanh
ZYYYgecZV@gifts and occasions to
XfZdZZaaY@gifts and occasions toi
WWedXZYah@gifts and occasions tu
eiVVaZXYd@giving money $
bVcbbbccV@giving money .
YYXhYYeZa@giving money ?
VZhgbZYaV@giving money @asking
dcZcUaYYe@giving money @baby things
bXcaXYZYh@giving money @bills phone and internet
ebVcbZeZU@giving money @clothes and shoes
gcXcVXZbb@giving money @correcting
WYYUjhXdX@giving money @deleting
dTWdXccZe@giving money @electronics
hZbbaYXYa@giving money @family
adcWRabcf@giving money @feelings and greetings
fbXfXaXZY@giving money @friends and flatmates
agXYWaZZf@giving money @gifts and occasions
cbdaYfXYV@giving money @giving money
cUZYgdbZZ@giving money @insurance taxes and fees
cfYabWYab@giving money @meals and snacks
ZeWgVVZae@giving money @medicine and doctors
gdabbXZaU@giving money @people and firms that pay
gaXZbXaab@giving money @people one pays
cXYhbXaZa@giving money @places
ZUaeebbXZ@giving money @religion and donations
cZcbZXWZf@giving money @rent and housing
ceZfVbZZV@giving money @repairs and services
beUbabYYc@giving money @school and books
aiYZXdZbW@giving money @shops and brands
YXYZXcdYh@giving money @subscriptions
XafgcbUaV@giving money @times and dates
eYacegYYR@giving money @tools and materials
ZaeVZZaXg@giving money @travel
ibYcTdaZW@giving money @wages and income
WfZfZZbVa@giving money @wishing and planning
cXadUZbYg@giving money @work done for others
fXeaaZbXX@giving money a
hYaYaaaaX@giving money about
hWZaZZaaZ@giving money anna
hWaZYeZaX@giving money bai
gcYaVaYZb@giving money ban
gYYYZZebX@giving money bang
gXaaZaaaZ@giving money both
XYVVfjbdW@giving money cai
XeaXVecXe@giving money chu
fYbaaYaYZ@giving money co
fcaaYYaaY@giving money cu
VfZcYZaac@giving money cua
XaYYcWbdg@giving money de
YgXeeXfWU@giving money di
ZgZZYZbaY@giving money dot
WgccYYbaV@giving money du
VekWXZeZW@giving money from
XZoWZZYaY@giving money gi
ejaYYXaZX@giving money gui
dfYZcWaaW@giving money her
gXcaYYaaZ@giving money ho
XZXeZZaaf@giving money hon
jWZaYZZaa@giving money hung
XcfbUbcXb@giving money in
hbXYbfZXU@giving money it
fYZZaaaaY@giving money kevin
dYZWZagbZ@giving money khac
XfaaZaabZ@giving money kho
WYXiZaabc@giving money khoang
afWZcedXU@giving money lai
dcVYSWeak@giving money lan
XgaaYZdaW@giving money len
WhYfZYZaY@giving money lo
aaaaWXbbg@giving money ly
YhecZZZWX@giving money me
PjfYWbdXc@giving money minh
bcdXWYYag@giving money moi
VYVibZaZf@giving money more
XegXWgYZX@giving money muc
jWbWXaYZe@giving money my
hXbaYZbaX@giving money na
fcYZYZabY@giving money nam
XYWbYXlZd@giving money nao
abWhaaXaa@giving money nhat
ZZXkZaYbX@giving money nhiu
gXaaZaaaY@giving money nho
ZZjXaaXbY@giving money nhung
iVZaZacbW@giving money no
XYZZabbZh@giving money nothing
gdZbYZZbV@giving money nua
WfYiYZaaX@giving money nuoi
bbVhWZYZe@giving money of
gaZaZXabY@giving money off
ZbcjaaWZU@giving money on
XYYacgaaY@giving money one
aaZZZZfaZ@giving money or
ShfXfbZYV@giving money out
YZbXZZaYj@giving money over
YZYiaaZaY@giving money per
UdUhkWXXc@giving money qua
hWZeYYabX@giving money quy
ZbZYegZYV@giving money r
cZdabhXYU@giving money ra
ZdfTYgXcY@giving money roi
fYYZcYZZc@giving money sam
ZUbZebfXb@giving money so
ThcgXdYZU@giving money t
cccZXWYZf@giving money tam
lXZYbZbbV@giving money thang
WhaZYabaZ@giving money their
bdZadZaaU@giving money them
WdZabgaaV@giving money thieu
WdchWZYZa@giving money tien
ZcaebUYWf@giving money toi
jWaZZZaaY@giving money tom
XcaZgZaXa@giving money tron
YcdgWXWeZ@giving money tu
jWZZZaabX@giving money tuan
aZfWkXXZW@giving money vao
gbcZWZZaY@giving money ve
bXZZZZjZY@giving money voi
fVZZZZaae@giving money vy
WYeeXYYZg@giving money xin
heZZVYaaX@giving money xong
gcWWdWZZd@groceries #
jbWWdaYYa@groceries $
aaaZdaVXg@groceries .
bUddbbWYd@groceries @asking
fWeaXeYaW@groceries @bills phone and internet
beZcUWcZd@groceries @buying
bXZZYYabi@groceries @clothes and shoes
UfZYeaYdZ@groceries @correcting
hWaaYabbY@groceries @cosmetics and hair
jWZZdYaaW@groceries @drinks
gXaaYZbbY@groceries @electronics
aXcdbeVWd@groceries @family
XibZWZbbX@groceries @gifts and occasions
YhbXUcbZa@groceries @health and units
afYeYZaaX@groceries @hobbies and garden
hUYZWbbYg@groceries @meals and snacks
bcbYWcfYX@groceries @people and firms that pay
bZYbYXZag@groceries @places
XfYYbYZad@groceries @school and books
XfeYcYZZX@groceries @selling and takings
aZbdgYZZV@groceries @tools and materials
bVXfWZeZe@groceries @travel
VcbbZdbYa@groceries @wages and income
gXbabVYac@groceries @weather and sport results
chYcXZabV@groceries at
ZeeYeYZaV@groceries ban
fYaaZZaaZ@groceries bap
agZdXYabX@groceries ca
fYYYYZaad@groceries dong
hXZYWZaae@groceries for
iVZaYabbZ@groceries from
bXYjZaabW@groceries khoang
WacYgXYac@groceries la
hWaaYaabY@groceries littmann
YZfYaaZbZ@groceries nhung
WcZZXaaah@groceries noi
fXaaZZaZb@groceries nua
XVWgaYeXh@groceries qua
VeYXfXdYd@groceries ra
bgZZZYbaZ@groceries roi
gYaaYZaaZ@groceries roll
ZfbaXaabX@groceries rung
gXZZXcZdX@groceries thoi
ViZZeZaaW@groceries to
ZgZaYabbW@groceries ve
cebeXbYZV@groceries voi
YYaaagbaY@groceries xoa
cdWZYWZXk@health and units #
ieYYcXZZV@health and units $
bZaYXbVak@health and units .
hXbaYZabY@health and units @alcohol and going out
YaXXdafbY@health and units @bills phone and internet
baWXgacYZ@health and units @buying
chZZVZeYY@health and units @clothes and shoes
bUccbeacU@health and units @deleting
cVXXebbWg@health and units @feelings and greetings
accXXYZZf@health and units @friends and flatmates
YeaZfYbbU@health and units @gifts and occasions
fcbbUdaYY@health and units @health and units
beaaXdaaV@health and units @insurance taxes and fees
fcZZWWaad@health and units @meals and snacks
hYZZdYaaX@health and units @medicine and doctors
aYWdWXeZg@health and units @pets
YhafYZYaV@health and units @places
fYZYXXZce@health and units @religion and donations
TeYfcYaZb@health and units @rent and housing
VjYYeYZZa@health and units @selling and takings
gXaaZZZab@health and units @subscriptions
YXZcaWdah@health and units @times and dates
VidaWccZU@health and units @wages and income
ZaYgaZXac@health and units @wishing and planning
aaZaYYZah@health and units and
WgYZYaZae@health and units at
YXZaaaaaf@health and units by
iWZZdWZYc@health and units cai
aeZWYZZaf@health and units cao
XfaZdaaaX@health and units chia
fXZZYYafZ@health and units ghe
VXbahZaab@health and units gia
UeeXWYYZk@health and units in
XYaahZeaW@health and units la
YYaZZaaag@health and units left
XXbaZZaZg@health and units luon
abaZWdZYf@health and units moi
WgcaZaZaY@health and units mu
aYaafaaaW@health and units nem
hXaZXYZXg@health and units nua
eYYbVXdYf@health and units of
TXWdfXYhe@health and units on
YdYZYYaag@health and units out
YYaaYaaag@health and units outside
XXaZfgZZY@health and units r
XTXWWefgg@health and units roi
fUcbebXYX@health and units so
adXYUfcZd@health and units ta
YfbaZYbbX@health and units tho
XYabfabaY@health and units thoi
XXeiaYZbW@health and units tien
XaaZaZZai@health and units toan
YYZaXZZZl@health and units toi
gXabZZaaY@health and units xop
iYYXXbYZc@hobbies and garden #
fcWVeaXXf@hobbies and garden $
UaVfhcXXc@hobbies and garden @asking
gXWfdYXaZ@hobbies and garden @giving money
WkbbXaabW@hobbies and garden @household things
XcZhYYaaY@hobbies and garden @insurance taxes and fees
gXaZZaaaZ@hobbies and garden @religion and donations
hWaaYZaaZ@hobbies and garden @repairs and services
VlaZYaabX@hobbies and garden @selling and takings
ViYacYZab@hobbies and garden @times and dates
gWZYYYZad@hobbies and garden @wishing and planning
YfZcYaaaY@hobbies and garden @work done for others
gbXdXcZZW@hobbies and garden and
ahZZYabbW@hobbies and garden at
gcYYWYfaX@hobbies and garden for
VfeXYbZZc@hobbies and garden in
ZfaaYZabY@hobbies and garden on
fcYXZaYYd@household things
cacaZVYbd@household things #
kbXYZcYYY@household things $
bcZZacWXf@household things .
cbZZeYcVa@household things @asking
bZZZWYcag@household things @bills phone and internet
eUZbfbZZa@household things @buying
XbZZgZabY@household things @car fuel and parts
ckaaWZaZV@household things @correcting
iWZaZZbbY@household things @drinks
hXaaaZaaW@household things @electronics
YcYeaWYXh@household things @family
bbYYYYbZf@household things @games music and films
ZccaYYXYg@household things @giving money
VZXccbYZh@household things @health and units
XgZagYaaU@household things @people and firms that pay
cbXeeXcZU@household things @receiving money
gYZZbYZab@household things @repairs and services
WjZaYcaaW@household things @selling and takings
gaaZZZaaW@household things @tools and materials
XfaaXYZae@household things @travel
cWXdfeXYX@household things @wishing and planning
XffXXXZZd@household things @work done for others
bfZaXcaaW@household things and
WXaYcaaah@household things con
fZaaYaaaX@household things cu
dYZZZaZgX@household things di
fZZZXZaac@household things from
gYaaZZabX@household things hoc
YZaaZgaaZ@household things it
eXYabbgZV@household things la
iWaaZZaaY@household things lady
WeZYYZaag@household things left
iaaaXaaZW@household things moi
fYaaZaaaY@household things music
jWabXYbaX@household things nhua
ZYZZZcZgY@household things no
dgZaYZZZY@household things one
VYYYWccch@household things roi
VZYceXZag@household things so
WXaaYZbah@household things tang
aXYaXkZaX@household things the
WdaagZaaX@household things to
hYaaZYaaY@household things voi
fdZWcbXXZ@insurance taxes and fees
fdXXbXYZb@insurance taxes and fees #
jbYVaaYYc@insurance taxes and fees $
UjaaZabbX@insurance taxes and fees @benefits and allowances
gYaaZZabX@insurance taxes and fees @car fuel and parts
aZYZYgZdY@insurance taxes and fees @deleting
ZaZZhcZbU@insurance taxes and fees @family
WjZaWcZaY@insurance taxes and fees @giving money
ZYYZXcaai@insurance taxes and fees @health and units
hYfYfWYYV@insurance taxes and fees @insurance taxes and fees
afZaYdYaW@insurance taxes and fees @loans and debts
iWaaZZabY@insurance taxes and fees @people one pays
fdbXVbeZV@insurance taxes and fees @receiving money
TlfacYXYW@insurance taxes and fees @refunds and paybacks
XiaaYaaaY@insurance taxes and fees @savings and investments
fWaaZcaaY@insurance taxes and fees @school and books
aZecUbaXe@insurance taxes and fees @times and dates
ZgYZXZabb@insurance taxes and fees @weather and sport results
gXeZYZZbY@insurance taxes and fees at
WaaZgabbY@insurance taxes and fees con
fcYZWeabV@insurance taxes and fees for
YgcZXZabY@insurance taxes and fees from
jWZaYbabW@insurance taxes and fees me
gXaZaabbW@insurance taxes and fees nhan
iWaaYaaaX@insurance taxes and fees of
gXZYZZYae@insurance taxes and fees on
aXaafaaaX@insurance taxes and fees thanh
WZaZhZabZ@insurance taxes and fees ve
fcbZYZbaW@insurance taxes and fees y
igVVaWWad@loans and debts $
YceecYcUX@loans and debts .
XSYbfaYai@loans and debts @buying
XiaaZcZaW@loans and debts @friends and flatmates
fcbVdaaYU@loans and debts @giving money
gPcccYWZg@loans and debts @insurance taxes and fees
gXYZfYcaV@loans and debts @loans and debts
gWYYWbZag@loans and debts @wages and income
YdWfcYbYY@loans and debts @wishing and planning
YYZcZaZaf@loans and debts anna
cYYaZaZag@loans and debts ben
jWaZaaaaX@loans and debts binh
gZZYZZbbZ@loans and debts her
agXZWYZaf@loans and debts lan
VdUjVacXh@loans and debts me
ZYVjXYYZi@loans and debts minh
gcYZZaZaX@loans and debts nam
YeYfYdZaV@loans and debts tien
fWcZYaaab@loans and debts toi
XgfWZZYaa@loans and debts tu
fbaZYZabW@loans and debts xe
gbYaccWWa@meals and snacks
jaXWceXYX@meals and snacks $
eVXhfcWXX@meals and snacks @asking
XcYZheZYW@meals and snacks @correcting
cYZaZfaZY@meals and snacks @deleting
ahaaWYbbX@meals and snacks @drinks
WXYXgeYYf@meals and snacks @family
ZfZcXYbaY@meals and snacks @gifts and occasions
agYeVeaYV@meals and snacks @health and units
hYaaYZbbX@meals and snacks @household things
icXXXYaYd@meals and snacks @meals and snacks
gYaaYZbbY@meals and snacks @pets
faaZXZbbY@meals and snacks @places
ffZcVZabV@meals and snacks @receiving money
dYgZYZZbY@meals and snacks @religion and donations
gYZXWaabe@meals and snacks @school and books
fXaaYdaaX@meals and snacks a
gcZZZXdaV@meals and snacks and
lVZZXYaba@meals and snacks at
fXabZZaaY@meals and snacks can
gXbbYYbbY@meals and snacks cay
cWYgcYZYc@meals and snacks co
iWaaXZbbY@meals and snacks cong
gXaaYZbaY@meals and snacks da
nXYaWYbbV@meals and snacks for
iZaZcXYZY@meals and snacks go
YYabWbbYi@meals and snacks it
YZZZZabbg@meals and snacks kieng
hYZaYZaaZ@meals and snacks lemak
gXaaYaaaY@meals and snacks long
fZXeXcYdV@meals and snacks my
fXaaYabbY@meals and snacks nam
fVabXZabe@meals and snacks o
jUYebYaaW@meals and snacks on
XgaZZaaaY@meals and snacks online
ZWZeXYbYi@meals and snacks roi
gYaaYZabY@meals and snacks sa
gWaaXZbac@meals and snacks so
hYZaYZabZ@meals and snacks stuff
fXaaYaaaY@meals and snacks tai
WWaaiYaad@meals and snacks thanh
gYaaYabbY@meals and snacks thu
hXaaYZbbX@meals and snacks thuong
UbZakYZZa@meals and snacks to
YYZdXYabg@meals and snacks tren
gUcYYYZaf@meals and snacks voi
iVeaWYaaY@meals and snacks w
gUZaWcaaf@meals and snacks with
gWaaZaaaY@meals and snacks x
gXZaZZbbZ@meals and snacks xoi
fdYVUaZZg@medicine and doctors #
jbYZZbXYY@medicine and doctors $
dbaZaVaWf@medicine and doctors .
eUaabdWYd@medicine and doctors @asking
gXaaZZbaX@medicine and doctors @drinks
jXYaYYeZX@medicine and doctors @feelings and greetings
bXYZYfZae@medicine and doctors @insurance taxes and fees
hYYaWYbbc@medicine and doctors @medicine and doctors
VbddVcdZa@medicine and doctors @receiving money
UjZaYbaaY@medicine and doctors @refunds and paybacks
fYaaZaaaY@medicine and doctors @repairs and services
aadiZXXYY@medicine and doctors @times and dates
gYaaZZaaY@medicine and doctors again
XYZaZZbbi@medicine and doctors appt
VdYZYZaai@medicine and doctors at
haaaXaaZX@medicine and doctors chi
YYdafZaaX@medicine and doctors epo
fcdZXZaaW@medicine and doctors for
YgYZXZaac@medicine and doctors from
fXeaZYaaX@medicine and doctors in
aZhYXYcZb@medicine and doctors lai
fYaaaZbbX@medicine and doctors nhi
gXYbZaabY@medicine and doctors o
ZWXZcZabg@medicine and doctors on
gXZaaabbX@medicine and doctors online
gVYaeZaaX@medicine and doctors tim
YZfbZZabY@medicine and doctors tu
eYaYZZXaf@medicine and doctors voi
eeXfUYZaa@people and firms that pay #
jgWYcXZZT@people and firms that pay $
XZeXYbXah@people and firms that pay .
ZfabYZaaY@people and firms that pay @alcohol and going out
UlaaYabbW@people and firms that pay @benefits and allowances
XcgYYdaaX@people and firms that pay @bills phone and internet
UdaYcbbXe@people and firms that pay @buying
WfZaZcaaY@people and firms that pay @car fuel and parts
cVcXbbYYh@people and firms that pay @correcting
YfYZccZZX@people and firms that pay @gifts and occasions
RleYbcYXY@people and firms that pay @giving money
aZWWabbYi@people and firms that pay @loans and debts
fbYaXYafW@people and firms that pay @meals and snacks
YheeWYZaV@people and firms that pay @places
WdadadeXU@people and firms that pay @receiving money
YfWZceZdU@people and firms that pay @refunds and paybacks
bgZaYYaaY@people and firms that pay @rent and housing
acZaYZZfX@people and firms that pay @repairs and services
cYYZZZZag@people and firms that pay @school and books
YgZaXaZac@people and firms that pay @selling and takings
VfdYbbbXa@people and firms that pay @times and dates
VceagYZbW@people and firms that pay @travel
PjhbdaZYV@people and firms that pay @wages and income
ZTcWcZWej@people and firms that pay @wishing and planning
YYaaZgaaZ@people and firms that pay bom
ahZbYXaaX@people and firms that pay cai
hWaabYaaX@people and firms that pay che
XhaaYZabY@people and firms that pay cu
VgcYYbZeX@people and firms that pay da
VgabYdabW@people and firms that pay doan
VjeZYYaaX@people and firms that pay from
WfZZYaZad@people and firms that pay goi
UcabYaZah@people and firms that pay hang
YhddXYZaW@people and firms that pay in
VkabYZabX@people and firms that pay lay
YgYZZcaaY@people and firms that pay money
XZabgaabX@people and firms that pay o
fVYaYYZZh@people and firms that pay say
ZXYZZZabi@people and firms that pay says
YXZaZZbbi@people and firms that pay still
dXYagYabX@people and firms that pay the
iWYYaZeaX@people and firms that pay to
YZZZdYZhX@people and firms that pay vo
fZaXbcXXc@people one pays
geZbTYaaZ@people one pays #
hbYXfbYYV@people one pays $
cZebafYVW@people one pays .
iYgZVYYZZ@people one pays @car fuel and parts
eXZZgXZZb@people one pays @correcting
jWbbXabbW@people one pays @electronics
UibaTfYYd@people one pays @giving money
gZaaWZaab@people one pays @household things
iWaaXZbbY@people one pays @insurance taxes and fees
YXZbYabbg@people one pays @medicine and doctors
gZYZVeeaV@people one pays @receiving money
SjZaVfaYb@people one pays @refunds and paybacks
iUdaWZXad@people one pays @times and dates
iVdaaYZaW@people one pays @tools and materials
kYeaVXaaV@people one pays @wages and income
bUXdcbZYg@people one pays @wishing and planning
WYZaYabbj@people one pays appt
ZhaaXZabX@people one pays ca
iWabXZabX@people one pays cai
iVbYWZZad@people one pays for
gXZaZabbX@people one pays half
gXaaZabbX@people one pays out
XZaagaabY@people one pays to
gWZacYabX@people one pays took
ZZgYaaaaZ@people one pays visits
icbXTbYYc@pets $
dccTWfWad@pets .
abbdcYbZU@pets @bills phone and internet
YZZZbdYYg@pets @correcting
eXWiWXZae@pets @giving money
YZYgYdYaZ@pets @groceries
iZYYWafaV@pets @health and units
eRWbheYZc@pets @meals and snacks
VjZbYZeaV@pets @receiving money
XYXaaXdcf@pets @times and dates
fZgWcWXYa@pets @wishing and planning
YYZjaaZaY@pets lo
fXeYXZdaW@pets on
gXaaZabbX@pets out
aaaZYafaX@pets phai
YZYYZaZZk@pets qua
XgeYZZZaY@pets sitting
YYjYZaaaZ@pets visits
WhYdYaZaY@pets walking
ifXXXYZaZ@places $
aWcbcVbXg@places .
cccbdWUYc@places @asking
dfbZXYdaU@places @buying
gUZZcZYad@places @clothes and shoes
ZcYYfYaZa@places @family
UbfXbYdYd@places @feelings and greetings
TgccbdXZY@places @giving money
gVeYYYYae@places @groceries
kUaaZaabW@places @household things
iXZZcZaaX@places @insurance taxes and fees
gZXYWbZae@places @meals and snacks
afYYWXZah@places @places
UiYcXYZae@places @receiving money
gYaZZZabY@places @selling and takings
VcceXZbXc@places @times and dates
hVcbVbYZc@places @travel
ShcbcdZaU@places @wages and income
WbYcZcZYf@places @weather and sport results
fWZZXZaag@places @wishing and planning
hWZdYZaaY@places and
aVZZYZbbi@places at
gWZZYZcab@places for
bbWfYcXZc@places in
jXaaYaabV@places khu
VhaaZaabZ@places lay
iVaaZabbW@places phong
ZYafZZZac@places roi
iXZaYZbbX@places to
gXdcXZZaX@places tu
YbYcgaaaV@places ve
WmXYbXXZd@receiving money $
YabbebdTZ@receiving money .
YbXXWhYeb@receiving money @alcohol and going out
UVciUWiYe@receiving money @asking
hXabYZabY@receiving money @baby things
ViZYZaYad@receiving money @benefits and allowances
ccWXXcfZb@receiving money @bills phone and internet
WaYackdWV@receiving money @deleting
gWaaWZabc@receiving money @drinks
bcUYcdaba@receiving money @family
XgaZZcaaY@receiving money @friends and flatmates
VccgZXXac@receiving money @giving money
XbaYgXYZf@receiving money @groceries
iSdVZaeZa@receiving money @insurance taxes and fees
iUZZZXZae@receiving money @meals and snacks
UfaaYeZeW@receiving money @people and firms that pay
ZfbaYdXZY@receiving money @receiving money
bfVcVgXWc@receiving money @refunds and paybacks
SmYZcYZaa@receiving money @rent and housing
XiZZYZfaU@receiving money @school and books
aYdebXeXU@receiving money @times and dates
VfbaWebYa@receiving money @tools and materials
fWXYdXiZX@receiving money @travel
OhcbUceZd@receiving money @wages and income
ZfacbaXZW@receiving money @weather and sport results
XZbgUXWeg@receiving money @wishing and planning
dZYXXZbZg@receiving money a
ZfXdXXZac@receiving money an
aVbbYcYag@receiving money at
XgaZaaabY@receiving money boi
YaXgZZcbY@receiving money by
iVZeZYZaZ@receiving money cai
WhaaZaZbX@receiving money chia
ZcaaZYgaV@receiving money chu
hYXdXZXbb@receiving money co
cfaZXaaaX@receiving money cong
VhdZYZaaY@receiving money cua
XgYfYaZbX@receiving money dc
dWYZfXYYg@receiving money di
acZZXgZaX@receiving money doi
YYfXeaZbY@receiving money down
VhdYZaabX@receiving money du
VeffYcWZV@receiving money for
YbbiXbXbW@receiving money from
XjaZZZbbW@receiving money giai
iUZZZZaab@receiving money hang
ZYXfaZYae@receiving money hon
UjgeWXVZZ@receiving money in
YXYXYYnYe@receiving money ko
VkZaXdZaY@receiving money lai
VlaYZYbaY@receiving money lo
WgWbWfXfY@receiving money me
dfXdVXaZc@receiving money money
aZXhaaZbY@receiving money more
dfWYWadZa@receiving money my
gXaaZZaaX@receiving money myself
aZZZaZgaY@receiving money nhung
WZZkZYYab@receiving money on
hWZaYZabZ@receiving money one
hVdccWYZZ@receiving money out
hbZXXeaaW@receiving money phong
fWYZcabbY@receiving money phu
UgbYXeXYg@receiving money roi
gXZaaZabY@receiving money stung
XWXZkdYYc@receiving money that
WiZZYcabX@receiving money through
WhZaZaabZ@receiving money thru
iWZaaZaZY@receiving money tom
XdheXYYaX@receiving money tu
XdXgdZYaX@receiving money vo
aYYYZabag@receiving money you
edgXWZWXc@refunds and paybacks #
amXYfWYWZ@refunds and paybacks $
WjZZYYfaW@refunds and paybacks @bills phone and internet
SmZZfXaZX@refunds and paybacks @buying
ZgaZZYbbX@refunds and paybacks @car fuel and parts
WhabaYaaY@refunds and paybacks @clothes and shoes
XYZZgbZeX@refunds and paybacks @correcting
YXZaXeZjX@refunds and paybacks @deleting
eVWXdbWha@refunds and paybacks @family
YZdXdbWhX@refunds and paybacks @feelings and greetings
eWZYYcfZY@refunds and paybacks @friends and flatmates
XWfYZdaXg@refunds and paybacks @games music and films
UgaaXYbZf@refunds and paybacks @gifts and occasions
iTWXdecfT@refunds and paybacks @giving money
fUYXdbYcd@refunds and paybacks @health and units
ZhZaVWaYg@refunds and paybacks @meals and snacks
YfZZYYaeX@refunds and paybacks @medicine and doctors
gWZaYdaZY@refunds and paybacks @people and firms that pay
YgbcUXfWb@refunds and paybacks @receiving money
YdXYfXZfW@refunds and paybacks @refunds and paybacks
ZhZaXabZY@refunds and paybacks @rent and housing
fZaaYZabY@refunds and paybacks @school and books
XjaaZXaaY@refunds and paybacks @shops and brands
ZhaaXYbaY@refunds and paybacks @transport
YgZabYZeW@refunds and paybacks @travel
lSZYYddZX@refunds and paybacks @work done for others
gVZZdXgYW@refunds and paybacks a
jWaaXZdZY@refunds and paybacks an
WhYdZdZYY@refunds and paybacks by
WhaZcXaaZ@refunds and paybacks cai
cgaaXZaYX@refunds and paybacks du
XgaaZZaaZ@refunds and paybacks finally
VgcdZaXYa@refunds and paybacks for
YhXabVcZZ@refunds and paybacks from
ZiYZXgZZU@refunds and paybacks me
VlZZYYaeV@refunds and paybacks minh
ahZaYaaaW@refunds and paybacks my
bgYeXcYaV@refunds and paybacks of
VhZZYaaZd@refunds and paybacks on
YZZZZdZfY@refunds and paybacks out
XVZacmaYW@refunds and paybacks roi
dYZaYgaZY@refunds and paybacks so
ZYaaZiaZY@refunds and paybacks take
ajVYXaZXg@refunds and paybacks the
YjYZVdaaX@refunds and paybacks tien
eYdbbbWdU@refunds and paybacks to
jWZaZZaZY@refunds and paybacks tom
WgaaYaaaZ@refunds and paybacks ve
hWaZXZcaZ@refunds and paybacks voi
iWaZWYaad@religion and donations #
paYYZXZZV@religion and donations $
aWgiaWcTZ@religion and donations .
WWdXYhUai@religion and donations @asking
bWfYYfYYb@religion and donations @family
jVaaXZbaZ@religion and donations @gifts and occasions
RcdVZccdd@religion and donations @giving money
hXaaZZaaX@religion and donations @household things
jcdYVbZYV@religion and donations @religion and donations
hXaaYZbbY@religion and donations @school and books
XfabTcbYb@religion and donations @times and dates
haXaXXZea@religion and donations @wishing and planning
ZZZZagZZZ@religion and donations di
WWYYceaYi@religion and donations dua
gXaaZZbbY@religion and donations guy
XYYgZaZae@religion and donations in
gVaZaZaaZ@religion and donations quy
XgYYcZZab@religion and donations to
hXaZYaaaY@religion and donations xay
fYTbcZaYe@rent and housing #
jdWZUcYYb@rent and housing $
fYcdaYWVc@rent and housing .
hXaaYZabX@rent and housing @car fuel and parts
XXYYgeZYd@rent and housing @correcting
YfYZacaZY@rent and housing @gifts and occasions
befbUaZaX@rent and housing @giving money
VdZYeYZdb@rent and housing @hobbies and garden
UhZaYZaae@rent and housing @people and firms that pay
YfZaZabbX@rent and housing @people one pays
affbZYZaT@rent and housing @receiving money
ZgZZdYZZY@rent and housing @refunds and paybacks
hVaaZaabY@rent and housing @savings and investments
bZaZhYZZY@rent and housing @selling and takings
gVZbZYcZb@rent and housing @times and dates
fZYXfZabV@rent and housing @tools and materials
VcebbWXYh@rent and housing @wishing and planning
iVbZZaabX@rent and housing chia
UdXfcYYYg@rent and housing co
WfbbZaaaY@rent and housing cua
iVZaZaabY@rent and housing dot
SlWccbYaX@rent and housing from
fWaaYaaab@rent and housing fund
XYYYeZaaf@rent and housing goes
iWaaYaaaY@rent and housing half
agfeUWXZY@rent and housing in
WhYYeZaaX@rent and housing money
gbZZWZaab@rent and housing on
ViZfXYbaX@rent and housing out
hVZaZeaZX@rent and housing phong
YZYcVYdah@rent and housing so
gWZZaaabY@rent and housing t
XYaagaabZ@rent and housing thanh
iTZZiZaaV@rent and housing to
bVZYeZaae@rent and housing went
gXaabaaaX@rent and housing white
kcZWbXYYa@repairs and services $
XZZZdfYdY@repairs and services @correcting
UXbbjZbbY@repairs and services @drinks
ahZZbZaaW@repairs and services @feelings and greetings
cbYZfcZaV@repairs and services @giving money
hadcWZZZV@repairs and services @health and units
gWbbYabbY@repairs and services @hobbies and garden
icZZUYaab@repairs and services @household things
ZVaajZbaX@repairs and services @meals and snacks
abZfZZaaW@repairs and services @rent and housing
RhebZbaaY@repairs and services @times and dates
dVZZfdZZX@repairs and services @wages and income
WXYZcZZef@repairs and services @wishing and planning
agaaYYabX@repairs and services and
WXaaWabbj@repairs and services by
fbaaXZZaY@repairs and services cua
XfdYVcZZc@repairs and services for
gWZadYaaX@repairs and services gium
iaaaVaZaY@repairs and services may
cUdZfbZZX@repairs and services my
WYZZfddaX@repairs and services so
bVefdWYXb@repairs and services the
VXbahaabZ@repairs and services tien
bdUebXXZe@repairs and services to
hYZaZZaaY@repairs and services with
gaWZbYXYf@savings and investments #
jiWXWXYXc@savings and investments $
dWdYdaVdY@savings and investments .
TaYedYcWg@savings and investments @asking
ZgYddYZYV@savings and investments @buying
fYaaZaaaY@savings and investments @family
ZcZbgZXaX@savings and investments @feelings and greetings
fVcZaadYX@savings and investments @giving money
iWbaZYbZY@savings and investments @groceries
UjZaeZZZX@savings and investments @loans and debts
UjXecYcYW@savings and investments @receiving money
WWZZYbbaj@savings and investments @repairs and services
kcZYXaZaV@savings and investments @savings and investments
dWVbbaZbd@savings and investments @times and dates
XjYZdYZaX@savings and investments @wages and income
gWYYcYcdX@savings and investments @wishing and planning
XYaZgaabZ@savings and investments dai
XhaaZaaaY@savings and investments distribution
XgYbZaaaY@savings and investments from
XgYYYcdaX@savings and investments in
ZaaaZZZhY@savings and investments it
gaYfVZZbW@savings and investments of
hWaZZZbbY@savings and investments phong
aZYbafZYZ@savings and investments ra
ZaaaZYZhX@savings and investments that
cXYXfZZad@savings and investments tien
edVcaWYZd@school and books #
icVZZcXYZ@school and books $
bZcZXaYXf@school and books .
VdeUfWfXc@school and books @asking
agZZXZbbW@school and books @baby things
XfaaZaaaY@school and books @benefits and allowances
aaiXdXZZW@school and books @buying
hXaaZaabX@school and books @clothes and shoes
gXYZYdeZW@school and books @correcting
bYYaagZZY@school and books @deleting
jUcaYZabX@school and books @gifts and occasions
acgZcXZbV@school and books @groceries
fbaaYZabW@school and books @household things
ZgaaYZbbW@school and books @meals and snacks
UjZaXfaZX@school and books @refunds and paybacks
kabZaYYbU@school and books @school and books
hVcZZaZbX@school and books @sports
fXcXWZdaa@school and books @tools and materials
eUZZXdcac@school and books @travel
WidfVcZaT@school and books @wages and income
aiaaXZZaW@school and books @work done for others
fbZaXYeaW@school and books and
gXbaYaZbY@school and books chung
bgZZYYZaa@school and books cu
fZZaXZdbX@school and books cua
hbYYZcZaV@school and books for
YfcZYZabX@school and books from
YZZabYaaf@school and books it
YYaZaaabg@school and books khi
hWaaZabbY@school and books ki
hWaaYabbX@school and books ky
cgZZWabbW@school and books lop
fYZaZaaaY@school and books luyen
gXZaZZaaZ@school and books my
hWaaZaabY@school and books online
XYaaYabbg@school and books tang
iWaYYYYad@school and books voi
XhacYaYXa@selling and takings
YhbaXaYXb@selling and takings #
cjWVaWYZd@selling and takings $
aYbaXYYbg@selling and takings .
XacgcbWXY@selling and takings @asking
XgaaYabbY@selling and takings @baby things
YfaaZZbbX@selling and takings @car fuel and parts
WhaaZZbbX@selling and takings @drinks
YhZZZZZaa@selling and takings @electronics
ZgZZaYZZa@selling and takings @family
afdYXbdaU@selling and takings @giving money
ZieaVeZZT@selling and takings @groceries
ZiaaXaaaX@selling and takings @household things
fVeYeYaaX@selling and takings @insurance taxes and fees
WiaaYZaaY@selling and takings @people and firms that pay
bdXddaYaU@selling and takings @receiving money
hVYcdYZaZ@selling and takings @rent and housing
WiaaZZaaX@selling and takings @savings and investments
chcXWZaaW@selling and takings @selling and takings
WcgdWacXY@selling and takings @times and dates
XfcaZZZaZ@selling and takings @travel
UjZaYYaac@selling and takings a
UfYZeYaac@selling and takings at
WhaaZaaaY@selling and takings ban
TlaZXXaac@selling and takings cai
WiaaaaaaX@selling and takings cu
XdYZgeYYY@selling and takings it
SkZZYZaac@selling and takings my
XfZZeYZaY@selling and takings one
hZZZcXbaW@selling and takings out
WhZaZZbaY@selling and takings some
aYZZZgZcY@selling and takings that
WfWXVfZZh@selling and takings the
XhZZYaaaZ@selling and takings ve
baZZZZgaY@selling and takings vo
jYYacZaaV@shops and brands #
mdZXZbZZT@shops and brands $
SfdbeXWYf@shops and brands @asking
beaYeZZaU@shops and brands @buying
XeXgXdZaW@shops and brands @giving money
fYaaZaabY@shops and brands @meals and snacks
faZZZabbW@shops and brands @places
YfWgXbXaa@shops and brands @receiving money
RoZZXdaaY@shops and brands @refunds and paybacks
XibYXeZaW@shops and brands @selling and takings
cagXcXYZZ@shops and brands @times and dates
daYYYfZYZ@shops and brands @wishing and planning
gYbXYYaab@shops and brands and
cXYaYZbaf@shops and brands at
VYabYabbi@shops and brands do
gWZaZaabZ@shops and brands for
XYaahZabZ@shops and brands la
gXaaYaabY@shops and brands phien
fcYZcaVXb@sports
hZYXdXaZZ@sports #
ieWXZbYXc@sports $
hTdeZVXXf@sports .
iWaZbZaaW@sports @clothes and shoes
fYaaYabaY@sports @cosmetics and hair
hYabYaaZY@sports @deleting
iWaZXcaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
fXaabZaaY@sports @selling and takings
iVaaYabbX@sports @sports
fXZZYZabb@sports @subscriptions
fWZZeXZfV@sports @times and dates
iXZaYabbY@sports @tools and materials
XgZaYcaZY@sports @travel
XWZagcaaY@sports @wages and income
iVZdYZabW@sports at
XXZZiaaZb@sports co
YZaagaaaY@sports to
fcXWVbfXb@subscriptions
iVYeYZYaa@subscriptions #
peYYXcWXS@subscriptions $
hXZZUcafW@subscriptions @correcting
eXZaXZYfb@subscriptions @feelings and greetings
YhaaYaZaY@subscriptions @giving money
hWaZZaabX@subscriptions @insurance taxes and fees
VeYYdfcYW@subscriptions @refunds and paybacks
kWaaYaZbV@subscriptions @subscriptions
VfdddYXaW@subscriptions @wages and income
dZZZYZhYY@subscriptions co
YaZZYalaV@subscriptions nay
fhbZYYYYX@times and dates $
XUfgbZcYZ@times and dates ?
egXccWaaT@times and dates @alcohol and going out
aVbgaZZZb@times and dates @asking
gXYZZdbaX@times and dates @baby things
ZYhZZdaWb@times and dates @buying
YZTWlfbVc@times and dates @correcting
dVdedYZZY@times and dates @cosmetics and hair
VaadajYVc@times and dates @deleting
fUYgTcZad@times and dates @drinks
fWYbYdZaa@times and dates @electronics
VbeeaaVYc@times and dates @gifts and occasions
hXdhZTYZY@times and dates @groceries
aafYXYYZf@times and dates @hobbies and garden
hZVcVacZb@times and dates @loans and debts
iWZdcXYZY@times and dates @meals and snacks
iTaZXcZab@times and dates @medicine and doctors
cVefWXYZd@times and dates @pets
XbccbdaVZ@times and dates @refunds and paybacks
gWXaeaYYb@times and dates @rent and housing
XdYfeaZZV@times and dates @savings and investments
dbdbaaVXb@times and dates @school and books
beWhdZYaU@times and dates @shops and brands
VhYYWdaad@times and dates @sports
cYYYZZiYb@times and dates @subscriptions
cYaZdVdZb@times and dates @tools and materials
dZeeVZWbZ@times and dates @travel
afabcZXcU@times and dates @wages and income
acdbaVfWY@times and dates @work done for others
dVdXcaYYf@times and dates a
aaYaahYYa@times and dates added
aYdYXZZaf@times and dates again
ZaXiZZabY@times and dates against
XZYeXfXda@times and dates all
gaedVXdZV@times and dates an
XgZaYaeaW@times and dates as
YgVXaYYai@times and dates at
UhYddYZZa@times and dates ban
gXZeXaZbY@times and dates be
ZVWXffdZc@times and dates bi
hXaZZaabX@times and dates binh
YYZYZabbh@times and dates bring
eYXYgZZaY@times and dates btw
YXfddYaZX@times and dates bua
aecZbdaXU@times and dates cai
VXaVdaabj@times and dates chi
XgaZZaabX@times and dates chia
gXZaZadbW@times and dates chung
bYiecVbXV@times and dates co
WgYfXZaaZ@times and dates cong
XZaZXaaah@times and dates crazy
bcYYZZfaX@times and dates cu
XXdcYYZZh@times and dates da
XgYcYYZad@times and dates dc
eSdYbcXYf@times and dates di
YdYYWZZbi@times and dates doi
ZiZaYZaaW@times and dates door
XgYgZZYbW@times and dates du
XYYfYZZZg@times and dates e
YZZZZaabf@times and dates finally
YYaaXZbbg@times and dates floor
YfZbZVgWb@times and dates for
XgZaXYabd@times and dates ghe
XVdUcdheV@times and dates ghi
bhbXWXYXg@times and dates gio
ZZXYYcaaf@times and dates gium
XYVfXZgfX@times and dates go
XfdaZaYbY@times and dates gom
WcbaWbYZf@times and dates half
jVaaXZaab@times and dates hand
WfecXXZab@times and dates he
XYXjZZZab@times and dates het
WYZcZaaaf@times and dates hoi
ZWZZZaaaj@times and dates hop
YZaZgZZbZ@times and dates huong
ZZZYZaYah@times and dates im
YZZaYZZZi@times and dates keu
ZZWhZZXaf@times and dates ko
dcVgdYYZV@times and dates lai
YYVdXcfXd@times and dates lam
fdXZYYbcW@times and dates lay
dXZXXZaai@times and dates left
VXYZYaabl@times and dates lien
cZdeUWYae@times and dates minh
YbXWgddXa@times and dates moi
XYZZkaaaY@times and dates muc
WXXYWZebl@times and dates nam
bdefXXYaV@times and dates ni
YVZWeXefb@times and dates noi
WUWZWaeap@times and dates nua
bbZXXZZaj@times and dates old
ZcTdaVfbb@times and dates on
WbcZkhZUS@times and dates one
XXfYdfZYY@times and dates ones
ZZhWdXYZb@times and dates out
XVZZWabbn@times and dates phai
VWfYYZaaj@times and dates phong
gWYYcabbY@times and dates phu
dXfXccYYX@times and dates put
TZikTXYYe@times and dates qua
cWbXYYYfh@times and dates ra
WiZfYaZaW@times and dates rate
ZYZcbZWag@times and dates roi
bfZYYaZaa@times and dates sau
fVZdeYaaX@times and dates shooter
ZWadjcWXY@times and dates so
YXYYaadag@times and dates starts
fXYYbYgZX@times and dates sua
bWheeXWYW@times and dates t
fXXeYZZZc@times and dates than
WXYZjZZac@times and dates thanh
YXiXXdZYf@times and dates that
ccbYeYZaV@times and dates the
XdYZXbaaf@times and dates they
YZdXbWfeY@times and dates thing
dYfaYZZaZ@times and dates three
ZfWWXbZai@times and dates thu
ccXfaYdaU@times and dates tien
eVfYeaZWa@times and dates time
ZUehcUWbd@times and dates to
dYXYaYaZf@times and dates too
YYXiZZZab@times and dates trieu
bcXXVYdag@times and dates truoc
ZZZYYZaag@times and dates viet
cXZjXZbaW@times and dates voi
gXaaXZabZ@times and dates w
fZfeaeWWR@tools and materials $
UfcYccXYc@tools and materials @alcohol and going out
XabYbbYZf@tools and materials @clothes and shoes
dcWYXbXiY@tools and materials @deleting
ecYYVeYae@tools and materials @family
UXcegdXXa@tools and materials @gifts and occasions
aeaZVcbYb@tools and materials @health and units
bVaZbeZYd@tools and materials @household things
YWXYgbbYf@tools and materials @insurance taxes and fees
cacYbXfYX@tools and materials @loans and debts
XaaZgdZZX@tools and materials @meals and snacks
YfdYXdZZX@tools and materials @repairs and services
ZcZcgZYXY@tools and materials @savings and investments
bUacddYXb@tools and materials @school and books
ZdcaZecVY@tools and materials @times and dates
geZXVacbV@tools and materials @tools and materials
TfZaYXaai@tools and materials a
agaaXZbbX@tools and materials be
acbZXZYhX@tools and materials da
daZZWYZga@tools and materials de
dXYZXgZYc@tools and materials di
aaYaYcYgZ@tools and materials ghi
gWZZbZdZY@tools and materials lai
hVYYcZbbY@tools and materials phu
aYYaZZbaf@tools and materials the
ZYgaZZaaZ@tools and materials tren
faaZcdWVa@transport
hRYYaYaai@transport #
jcWXccZWW@transport $
abcfWfUVc@transport .
gWadYZabX@transport @car fuel and parts
facbUdZaW@transport @giving money
YiZZXZbbX@transport @meals and snacks
iYZZWfaaV@transport @places
jWaaYabbX@transport @rent and housing
dXYYZaaaf@transport @tools and materials
fZgZWYZZZ@transport @transport
hWabYabbX@transport @travel
iZZZXeaXW@transport di
fUYZfYaZb@transport for
XZbbYYbZg@transport it
WXaaXZbak@transport leaves
eWZaXfaaX@transport ra
hWabZYabY@transport there
hXXZcXYac@transport to
dWcgXZZbY@transport tu
iWaaYabbX@transport ve
hWaaZaaaY@transport voi
jZcXWbYZa@travel #
jeaXXbYYY@travel $
ZZdbYUhVd@travel .
YTaffaXeY@travel @asking
YceVbgZWY@travel @buying
ZWYehYXYd@travel @correcting
fXabXeaaW@travel @electronics
aUZZffZXd@travel @family
YYfXeYdXa@travel @feelings and greetings
ZgaaZZabX@travel @gifts and occasions
abgdXZZaW@travel @groceries
gYaaYZabY@travel @meals and snacks
dYZZXZaaf@travel @people one pays
bWYYYYeZh@travel @pets
haaYcYZaW@travel @places
ZeecVZaYZ@travel @receiving money
ajZaXcZYX@travel @refunds and paybacks
YZYaZabbf@travel @savings and investments
bYeeVeWWc@travel @travel
VhfaXZaaX@travel @wages and income
fYaaZaaaX@travel a
YgZZZZfZX@travel biet
XYYcZgaeW@travel co
iUYYYaaac@travel for
XYfYXbWgc@travel ghi
hYZaZZaaY@travel in
XYaaZZaai@travel lands
YYaaZaaag@travel leaves
jXbbYZbbU@travel ly
fVZabZZac@travel moi
jVZaYabaX@travel on
YZaafYaaZ@travel one
WWZZifYdW@travel phai
eXZZZaYZg@travel qua
gZaaYZabY@travel ve
bYYgcXWZd@travel voi
XfbbacYYY@wages and income
bfcaXfXZT@wages and income #
blYVZaXYb@wages and income $
eXXcYZgaX@wages and income ?
RcbffUcbZ@wages and income @asking
hVZZdZabY@wages and income @baby things
afYZYZbbY@wages and income @buying
VdYbccaZb@wages and income @car fuel and parts
YZXXgcdXc@wages and income @correcting
XXbaXmaYY@wages and income @deleting
lTdbWdYYX@wages and income @family
WgYZWcaeX@wages and income @feelings and greetings
YeeXXkZYT@wages and income @giving money
eeXZUcbZZ@wages and income @groceries
gbYdWcYYX@wages and income @health and units
ViaaYZbaZ@wages and income @household things
dfYYWYZad@wages and income @insurance taxes and fees
UkaaWZbbZ@wages and income @meals and snacks
kZZZYYabW@wages and income @people one pays
ZXZfeZaaX@wages and income @pets
ViaaYabaY@wages and income @repairs and services
ZgZZaZabZ@wages and income @savings and investments
cXXfVbZZe@wages and income @school and books
WdaZYZfbY@wages and income @selling and takings
WgZZaZaaZ@wages and income @shops and brands
QhdaacaXb@wages and income @times and dates
UbadXjdYX@wages and income @tools and materials
TdcXddeZW@wages and income @wages and income
UYacbccdZ@wages and income @weather and sport results
VbcaeXXWh@wages and income @wishing and planning
XabgYYdaY@wages and income and
XhZZXabba@wages and income binh
YYabZgaaZ@wages and income bounced
YadfXdYZW@wages and income by
WWZZXlZgX@wages and income cai
VmZaWaacX@wages and income cua
caYgWfZYY@wages and income di
dffbTaXaV@wages and income for
SffaYdbYX@wages and income from
XibYXabbX@wages and income giai
XgZadYaaY@wages and income her
YfZZdZaZX@wages and income hit
VffbUbcYZ@wages and income in
gcYacYaXW@wages and income it
ajZZWZZaY@wages and income jar
qTaZWZZbX@wages and income kho
YWaajZabY@wages and income la
ZXaZZaZbh@wages and income len
TfhWbZaYa@wages and income me
XWZfYYZZj@wages and income minh
ZZXgZaabZ@wages and income minus
hWYZYYZZh@wages and income my
TjZXhYbaW@wages and income nay
jVaaYZabY@wages and income nhan
ZhXXcZYac@wages and income of
hWZbZYabZ@wages and income off
YWhdXadYY@wages and income only
WhdZWdaZX@wages and income out
XffYYYaaY@wages and income r
gWYZXjbZW@wages and income ra
VjYYbeZZY@wages and income roi
UdeYfZabW@wages and income t
cZZbZZXXg@wages and income the
XhaZYabaY@wages and income their
bfZZYcZaY@wages and income tien
baedgWXYU@wages and income to
hWaaZZaaZ@wages and income tom
WehcbXXZY@wages and income tu
aXZYgYbZe@wages and income vao
WiaaXaaaY@wages and income ve
ZWYfZagaX@wages and income voi
ZXacfZZaZ@wages and income went
UiYeYZaaY@wages and income xe
ZadcWYXYf@weather and sport results #
XXaZgdaeV@weather and sport results @correcting
dZXaXYZZh@weather and sport results @deleting
cVYYeXZYi@weather and sport results @feelings and greetings
bVXfYeaaZ@weather and sport results @gifts and occasions
hbWYWXdad@weather and sport results @groceries
caXbWYaZg@weather and sport results @health and units
hWZZYbZab@weather and sport results @household things
gXYbXYdaa@weather and sport results @medicine and doctors
fVaZZZaac@weather and sport results @pets
ZeYXYZZaf@weather and sport results @places
gbaaYYbaW@weather and sport results @school and books
ceadTYaWe@weather and sport results @times and dates
dgYaXYZZa@weather and sport results @weather and sport results
hWaZYdZaX@weather and sport results bai
gbXXZYeaZ@weather and sport results co
XhaZZaaaX@weather and sport results do
dWYZYZZZi@weather and sport results for
YZaaZaaag@weather and sport results hoai
XYdWXeYai@weather and sport results la
XYaYaZZal@weather and sport results nhu
faaaYYabY@weather and sport results of
YYYaYfbac@weather and sport results one
gWYYcabbZ@weather and sport results phu
dbgWXaZYb@weather and sport results roi
ccZbfXZaV@weather and sport results so
XeVWcjYZb@weather and sport results the
VTbbZaceg@wishing and planning
aeYabYWWi@wishing and planning #
gbUccTVah@wishing and planning $
TUfiVaXgc@wishing and planning .
ZZfZZZbZZ@wishing and planning ?
VQdZXbeef@wishing and planning @asking
LaZXWfbbq@wishing and planning @buying
XVYXeXZfh@wishing and planning @car fuel and parts
agbXXcYZa@wishing and planning @clothes and shoes
aUYfbZbcb@wishing and planning @deleting
eXbZWYabg@wishing and planning @drinks
ZegVVZVbf@wishing and planning @family
dYWcUZfcb@wishing and planning @feelings and greetings
VWfaYYZai@wishing and planning @gifts and occasions
UUbbVdbcl@wishing and planning @giving money
ZXbdbZVce@wishing and planning @groceries
ZeYYWgYZc@wishing and planning @insurance taxes and fees
eaYYWYZag@wishing and planning @meals and snacks
babWYYgZb@wishing and planning @people and firms that pay
YacaUbdUh@wishing and planning @receiving money
fYbYWcYbc@wishing and planning @refunds and paybacks
XYaagZfZY@wishing and planning @repairs and services
VXaZYaZej@wishing and planning @savings and investments
ZbZYYZaag@wishing and planning @school and books
VVdXXYddj@wishing and planning @selling and takings
YRbfWZdbg@wishing and planning @times and dates
aeXiWXaaY@wishing and planning @transport
ZVbdXZZZi@wishing and planning @travel
ZZTaXadai@wishing and planning @wages and income
UaZfcbcYb@wishing and planning @weather and sport results
YaUfdUYgb@wishing and planning @wishing and planning
VaZXVaeXl@wishing and planning a
WYabYZaZk@wishing and planning about
XZZZYZaai@wishing and planning afford
gYaaaZbZY@wishing and planning again
aaaaYYZgY@wishing and planning anymore
WYaaYZaYl@wishing and planning at
VTXXpbZZf@wishing and planning be
fbdaVgbVV@wishing and planning cai
YZXXUeadh@wishing and planning co
WYYXYdYhh@wishing and planning di
gXaZZZZeX@wishing and planning do
aaYZaZYag@wishing and planning doc
XVYYceaYi@wishing and planning dua
YdYYeYbeV@wishing and planning dung
WXaZYYbbl@wishing and planning for
bbZWbVfhU@wishing and planning ghi
WXZiWZbaf@wishing and planning gium
YfZZZfaYX@wishing and planning happened
cZcYaYfZX@wishing and planning ky
ZYZbfYeZX@wishing and planning la
cWcYYhYYd@wishing and planning lay
XYaZXabbh@wishing and planning len
XaXYZXgZh@wishing and planning me
YZZZZXZmX@wishing and planning mind
aUYYfXcZh@wishing and planning of
ZXeZWZZai@wishing and planning on
WXaaYaaai@wishing and planning phai
bXZajYZaX@wishing and planning read
XZaalYZaX@wishing and planning say
XZZcYZaaf@wishing and planning t
ZYmYZYZaX@wishing and planning ta
YZZZaaZbg@wishing and planning thay
cYaUceaZb@wishing and planning the
XTbZaZZgf@wishing and planning to
YZXiZZZab@wishing and planning trieu
YaaZkYZYY@wishing and planning vao
YYZaaaZag@wishing and planning xiu
VZaccfaYZ@wishing and planning you
agbbZZaXY@work done for others
ajXXZYYab@work done for others #
elVWacXZW@work done for others $
WXffdbUXc@work done for others @asking
aZZaagZaX@work done for others @correcting
YgZcZZaaX@work done for others @games music and films
YfabZaaZY@work done for others @gifts and occasions
TiceYbdZU@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
WficUXXZd@work done for others @times and dates
WfdfWcYaV@work done for others @wages and income
aaeXgXXZb@work done for others @wishing and planning
XhgWaeXZU@work done for others @work done for others
WiaaZZabX@work done for others a
ZfYZXZabd@work done for others at
aWYYababg@work done for others dead
XjcXWXbZb@work done for others for
aZgYZaZaY@work done for others from
XcfaYZcaX@work done for others in
YXYYZZhZg@work done for others me
YcagdYXZW@work done for others money
XhbXWZZae@work done for others on
gXaaZabaX@work done for others size
YXZgcaabY@work done for others so
gXZaZaaaZ@work done for others subs
afZaWabbY@work done for others t
bdbXgYZaV@work done for others the
WhZZaaabY@work done for others two
geZUbTYVj^ #
ueZSZVVUc^ $
YYYYYZYYp^ .
jdYabWWaW^ @alcohol and going out
VVhhVWgZa^ @asking
hbZXcYXXc^ @baby things
XoYbaZZZT^ @benefits and allowances
jXbbYYXXc^ @bills phone and internet
kaXZWWdYc^ @buying
jYbbZWWXc^ @car fuel and parts
jaZZcUZYb^ @clothes and shoes
XUVWlYYic^ @correcting
laXXcZXYa^ @cosmetics and hair
WVZValZjW^ @deleting
mbaWaVYZZ^ @drinks
kaaXcZWXZ^ @electronics
ZhYXYXZae^ @family
aYXYaaWYm^ @feelings and greetings
YiXXWYcYh^ @friends and flatmates
fagcZTYVb^ @games music and films
icaYbZXXY^ @gifts and occasions
jSZcacYYZ^ @giving money
hcYbaWXXb^ @groceries
dbVYdVYbh^ @health and units
jeXfbXWXW^ @hobbies and garden
jZXXXbYYe^ @household things
keYUYYYZa^ @insurance taxes and fees
hgaZUXaWc^ @loans and debts
kXYbbXXYb^ @meals and snacks
kZbdXXXXZ^ @medicine and doctors
YidXYXYWf^ @people and firms that pay
hYZWeWZXd^ @people one pays
hbbaaYVWc^ @pets
dgWaYVaWe^ @places
ahZdYZWYa^ @receiving money
fdXYVXVjb^ @refunds and paybacks
jbXaaVXdY^ @religion and donations
kbXXaXYYd^ @rent and housing
hgYVeWaYX^ @repairs and services
ieaZVVXVh^ @savings and investments
haZYZXYYd^ @school and books
UlXfWcZXZ^ @selling and takings
hhaZaVYYX^ @shops and brands
jXWZfYYXb^ @sports
jcXXaaeUX^ @subscriptions
kYaaWVYYe^ @transport
hYZYVacZc^ @travel
XjZcZdWYY^ @wages and income
cfWbXaWXh^ @weather and sport results
VVXZYVchl^ @wishing and planning
XiccZZaXW^ @work done for others
daUVhWVhd^ a
YZZZZZZlY^ abort
iWaaYabaX^ accountant
VWaZiXZjX^ actually
edVffUUVf^ add
hXaaZZaaY^ adobe
XgZaZZaaZ^ affiliate
cdYcdYaaU^ after
bXYYfXYiW^ ah
aWhjWWbWZ^ ai
bgaaYYaZY^ airport
XXaaYaaak^ alarm
caYZfZZaX^ album
iWaaYZaaY^ aldi
XaqaWdXYU^ all
hWZZZabbY^ allotment
fhWXcWXXd^ alo
eeXaVWYZh^ also
aYYhWZeYa^ am
ZZaafaZZZ^ amount
XfZaZcaaZ^ amy
kVaaVWabd^ an
dfZYYZaaX^ ang
biXYVfXYc^ anh
adYXXYZZi^ anna
ZYiZYZdaW^ any
aZnVZaYaX^ anything
kUYZdVZYe^ ao
bbbVVVkWf^ app
XXZhWXeXf^ are
XgZdZZaaX^ army
gWYadZbaX^ at
YXZYZZaaj^ ate
WhZaaabbX^ aunt
jVYYdYfYW^ auto
ZYYjZaZaY^ average
ZaYgaaZaZ^ avg
ahXYXYZZf^ b
XiaZaUXcd^ ba
VjZaYaabY^ babysat
jWaaYZaaX^ babysitter
XfZeYZZaY^ babysitting
VgYWcefWY^ bac
jWZaYaaaY^ bach
bZXYXXYjf^ back
fYaaZaaaY^ backpack
gXaaYZaaY^ bacon
gYaaZaaaY^ bagel
YgXiYZXYY^ balance
ZZXYcXkcX^ bam
VpUbVYbYd^ ban
gWZZYaZae^ bang
hbYYdUZZb^ banh
edeXcaYZT^ bank
ceTmTVaYe^ bao
gXaaZZaaY^ bap
YdVVdWgWi^ bat
hXaaYaaaY^ bath
iWaaYaaaX^ batteries
WYXXabaal^ bau
fVYdbXXYg^ bay
fYaaZZaaZ^ bbq
XZXmZZaaY^ bc
afaaYZaaY^ bday
ZfXXTfYYj^ be
fYaaZaaaX^ beans
fYaaYaaaY^ beef
iXaaXZaaa^ beer
XgXWcdXXe^ ben
XYaaZaaZg^ bench
XiaaYaaZY^ benefits
iVZaeYaZY^ bep
gcXXXYaac^ bet
gcZYYaaaX^ bh
mSYZSdXYj^ bi
lTaaaYaaX^ bia
gbaaXaaaW^ bida
ZYaZWYabk^ bien
nRXkXYYaW^ bieu
ZaagaZZaX^ biggest
gZYYccZZW^ bike
XZhYZYYZe^ bills
eXZafYaZX^ bim
dfYaWgaXV^ bin
hcZZYYaaX^ bingo
ZVZeWeZaf^ binh
chYaWZbbW^ birthday
iXZZYZZZc^ black
ZZZaaZZZh^ bless
dcYYXYZZg^ blood
XhYhXZZaX^ bn
XdSVVlXic^ bo
gYaaYZaaY^ boba
icZZWZabW^ boc
kXYYXZaac^ boi
iWaaXabbX^ boiler
jWZaZZabX^ bom
WhaaYaaaY^ bond
cTZZddZZe^ bong
VfYYdXZZh^ bonus
hXaaZaaaW^ booked
XhYYXZZad^ booking
iVZdYZabY^ booth
YYYZZaaaj^ born
TlZaZZaaX^ borrowed
hVWVcUjWg^ bot
agaaYZaaX^ bottle
sQYbXYbcV^ bought
gaZXdZaaX^ bread
bYXgYeZaX^ breakdown
fYaaZZaaY^ breakfast
XgYXdZaab^ brewery
YXhXeYZZb^ bring
ZXZagaaaY^ brisket
hXaaZZaaY^ broadband
fYaaYaabX^ broke
gWaaZaaaY^ brunch
bXYWdZZZj^ btc
fcXYUXZZh^ btw
nUbZXYabX^ bu
gYaaYYaaZ^ bubble
XgaaaZaaY^ bucket
pSZaeXaaT^ bun
fVaaeZaaW^ buoi
XdYYZZZYj^ buon
gWaaeYaaW^ burger
YfaaZaaZZ^ bursary
iZXXaXZZe^ bus
ZfaZZZaaY^ busking
XXaaYaaah^ bust
kVaZWeZbW^ but
hWaaaaaaX^ butter
hXZaYYabb^ buy
gYaaZZbaY^ by
XZZZYfZYh^ bye
kaacYVYXZ^ ca
VgqXWXXaX^ cac
XYXYXYuXX^ cach
efZZfWZYU^ cafe
PWcWkjbSf^ cai
gaZZVYaad^ cake
WVWYiYYXo^ call
hdbWTWXVl^ cam
gYaaYaaaY^ campsite
WaYTdbkTf^ can
WYXZWdYmc^ cancel
WYbcWYbYl^ cancelled
iVZZXZaZd^ canh
fYaaYaaaY^ canteen
gYaaZaZaY^ canva
egYWVXeZa^ cao
cYYXjYZYa^ cap
egXgVYZZW^ cash
UkYZdfZXW^ cashback
ggYXWYYZc^ cat
YZgXYeZaY^ catering
deZYWYYYg^ cau
ccXWeWXYg^ cay
mVaaWYbaY^ cf
gWaaZaaaY^ chai
fYZaYaabZ^ chainsaw
XjaaZaZaX^ cham
feZaVXYZc^ chan
eUZaiXVWh^ change
jXZZWZYgX^ changed
fXaaYaaaY^ chanh
YXaZZaaah^ chapter
cZZafZaaX^ charger
fYaaZaaaZ^ charity
dXZZYhZaY^ chatgpt
ZecWUaWaj^ chau
ghXWeYXXY^ chay
ieaZWZaaV^ che
XYZZZZZYl^ cheers
bgZZYZaaY^ chess
XfafYRgZZ^ chi
mVYXVYcZd^ chia
ZgZaYdaaV^ chich
hWaZcZaaX^ chicken
dgYaXaaaW^ child
jWZaXabaZ^ childcare
daZXiXXXc^ chinh
jVaaZZaaY^ chipped
hWaaYZbbY^ chips
gaZZYZaaY^ choir
WgaYWXYZj^ chong
XcZZYZaah^ chopper
ZjaYXYZYc^ chot
dddeXXZZV^ christmas
ZhXbTYdYf^ chu
RUVWgZbhl^ chua
dVZYXYZZk^ chuc
bcXXXYfad^ chung
kWZbYYaaX^ chuoc
iXaaZZaZY^ chuot
ZgXXVVhYg^ chup
gYZaZaaaX^ church
hVUdiTWYg^ chuyen
fVYacYaab^ cinema
jZeYcWZaU^ ck
XfZYYYZZh^ class
VkaaYZbbY^ cleaned
jWZaYZabY^ cleaners
ZZWYZmZYY^ clear
cfXZWXZZe^ client
gYaaYZaaZ^ climbing
YXZYaZZjb^ close
cfaZYaaZX^ closed
YfaaYabaY^ clutch
WheVUXlUc^ co
fZaaYZaaY^ coach
XgZaYZabZ^ coached
hXZfXZZZY^ coal
iXZaYabaY^ coat
icYYZcZZV^ coc
XgZZdYZaY^ cockapoo
idYYYVZZc^ coffee
YeoZWWWZa^ coi
WiaZZaaaX^ coin
gXaaZZaaY^ cold
fXaaYaabZ^ collection
lQXbbdYYa^ com
fXZaaabbY^ comedy
hXaZZaaaZ^ commissary
WjYgcYXZW^ commission
ZZWkZaZbY^ compare
YcXfYZYac^ con
fbYZcZaaW^ concert
hYabYZaaY^ conference
acVhdWXXd^ cong
gYaaYZaaZ^ congestion
ZZZZZaYZj^ connect
XYaaXaZaj^ convert
gYZaYaaaZ^ copay
VXaamZZZY^ correct
WWbalaaZY^ correction
iWYhXYaaV^ cost
hYaaYabbW^ costa
fXaaZaaaZ^ costco
gWaaZaaaY^ cough
VWacfeZYb^ could
fdYaXZaaY^ council
hWaaYZaaZ^ county
XfaaZZbbY^ covered
gXaaYZaaZ^ coworking
ZXaahaaaX^ creatine
hZZaYZaaX^ credit
iWaaYaabX^ crew
gYaaYZaaZ^ cricket
gYaaYZaaY^ croissant
YYaaYhaaa^ cross
WkYadXabW^ cty
nVaZYaaaW^ cung
adYYfeZZV^ cuoc
bcVfVVZah^ cuoi
fXaaYaabZ^ curry
YdYZXbZZg^ customer
VgZYXdZZd^ cut
aXYYYZjYd^ cuu
dajdRbXTc^ da
WiZadYaZX^ dad
eaeXYWWgZ^ dai
jUZeWVaZd^ dam
ciYYaYYZY^ dan
bUYWUXcik^ dang
fglaSVbYS^ danh
gUffWYXZa^ dao
eaXXUXXam^ dat
gXaaXZbbZ^ date
jZbaRbWXf^ dau
XhZZXYZaf^ dave
ckVaTYfZY^ day
gXZZYaaab^ daycare
WjaaXZZbY^ dc
hYaZaaZbX^ dca
fXUYcbYiW^ de
YYYYYZZZn^ deadline
YZXaXpZXY^ del
TWWaXtZWe^ delete
YhZZYaaaX^ deliveries
ZaXZWjaaa^ delte
UZgWebXXg^ dem
kVYcfcYYT^ den
eXXZaYaah^ dentist
hUXYVjYiU^ dep
dfZaVZbbX^ deposit
hhWfWUWWe^ di
ZWaZZZaah^ dia
fXZZfZaZX^ diapers
XkXYWYYbh^ dich
RlkhTVUZb^ did
XZYZXeaYh^ didnt
VfZZYaaae^ diem
gZYdUXZad^ dien
hcYZZZaZX^ diesel
bVYXfZYYj^ dinh
gZXYbXaac^ dinner
XfaaZaaaZ^ disability
ZZhXZZZbZ^ display
ZaZaZYZiZ^ disregard
UkZaYaaaY^ dividend
UeieXZaaW^ dividends
XgaaYaaaY^ dj
jYYXVTgcc^ do
ZcYZWeZZf^ doan
WeXjXYbbX^ doanh
YXjZWXXbh^ doc
XXdZXZbbg^ doctor
XYWcYYoYY^ does
efXcdXZZU^ dog
bbTWiTZbh^ doi
gXZaYZaZc^ dollar
dXaafZYaY^ domain
ZeaVZiVUf^ don
XkWedXZZV^ donate
iXaaYabaY^ donated
oWeXcWZYT^ dong
YVVUVdZmi^ dont
gWaaYabbZ^ dorm
ZdZZgbYYX^ double
aZZZZZaaf^ drank
XfaZYZaac^ drew
hXaaXabbY^ drinks
jVabXZabZ^ driver
WeXZXgZgX^ drop
iaaaYZaaW^ dropped
haZaYYaaX^ dry
YWnYYYabZ^ ds
VeXfZYYiX^ dt
caYXVWfZi^ du
oThWaZXeS^ dua
YZSSVbaok^ dung
ZkYVVXZYj^ duoc
cdZXWYZYi^ duong
bbSaYYZeh^ e
gYaaYZaaZ^ ear
YfYdZaaaX^ earned
TXaauYZYW^ edit
iWfZXZaaX^ editor
YfYXZZZZf^ eggs
ZYZacYZgY^ eh
hWYZWZaaf^ electricity
YdbaTaebc^ em
iXaaZZaaY^ emergency
YZZdYYYjY^ end
hYabXYbbY^ ended
ZfaaYZbbY^ energy
iWaaZabbW^ english
hXabYZaaY^ enter
YZkZYYZZZ^ entries
mYabVXaYZ^ entry
XYYaYpZXY^ erase
XYlXaZZbY^ every
YXrWYYZZX^ everything
VgZaYZZbe^ ex
adYYXYZZi^ exam
YYZZYbaah^ expecting
kXXfXYZZY^ expense
UhffXYYZX^ expenses
ZaXYZalYY^ explain
ZZXZZZbYj^ export
VkZdXYaaY^ extra
hYaaZZaaY^ eye
fYaaYaaaZ^ eyebrows
gWdZYaaaY^ farrier
gXaaZZaaZ^ felt
bXYafXaad^ ferry
XYZZYaaaj^ fever
fWaadZaaX^ filled
aXiZYaaaZ^ filter
hXZZYZaZc^ finally
YYlYYZYaa^ find
fXabZaaaY^ fine
jXZaYZaaY^ firewood
haZZYYabX^ fish
XeZajXZYW^ fix
cgaaXZaZW^ fixed
fXaaZZaaY^ flask
WgabaaaaX^ flatmate
XgaaZaaaY^ flatmates
dXZZXYZZj^ flight
cXYZYaZbf^ flights
hVaaXebbX^ flowers
XhaaZaaaX^ focus
ZdgdXVYZb^ food
iWaaYabbY^ football
YaYZXcYlX^ forget
VjZYWcZZd^ found
WcYZZYabg^ free
WiYfYZZaY^ freelance
ZgYceXaZV^ friday
fXaaZaaaY^ frozen
fVeebYZYX^ fuel
bhaZYZZaX^ full
agYZVYaae^ funeral
jYZZVYbab^ ga
eWZZXkZYY^ gach
iXaaYabaX^ game
ZXhXZZZZd^ games
iWaaYaaaY^ gang
gUaaXYaae^ gao
VYZahYZZe^ gap
YgeYcYZZW^ garage
fadcZWYYY^ gas
ZWZaYZaZj^ gate
pVYZVWaab^ gave
gXaaYZaaX^ gel
caZZfZZaY^ german
UaXYXnXfZ^ get
kYXYTaZYh^ ghe
fdUTbbhSc^ ghi
aiWVYXXYl^ gia
TjYXVYaal^ giai
gTXXfYYZg^ giam
ccpVVWYYZ^ giao
gjZaTYabV^ giat
iQYZfbaaZ^ giay
bhZaWYabX^ gift
ZZiZYYaaZ^ gimme
nSXbXXfYc^ gio
WWaaYZZZo^ gioi
dXZaYZZaf^ giong
XkZZZaaaW^ giu
aZYWYYsXW^ giup
XUfhVegYV^ give
fYaaZaaaY^ glasses
cYaSaijcP^ go
ZZZaZZZZg^ god
iVVYZWdXj^ goi
haZZWZbaY^ golf
YYZZZZbag^ gonna
ZeXYYYYXl^ good
mOWXgeWZc^ gop
hgVYTVcYg^ got
egYgXWabT^ grab
iVaaZZabX^ grabbed
WfZZYZaad^ gran
YdZYYZaZg^ grandma
XgaZYaaaa^ grandpa
fXaaZaaaY^ grandsons
ZZZgaaZaY^ graph
eXZZYZZYf^ great
hWZfWZZZb^ groceries
YXYfeZaaZ^ gross
WaZZeYZZg^ group
uMXbbYgaR^ gui
aYZZZZkZY^ guide
iVaaZZabY^ guitar
YXaaZaaag^ guy
gYYXaYaad^ gym
gXZZZYafX^ h
kdYaVYYaY^ had
XYaZYZZYn^ haha
WgaWefYXY^ hai
mWaZXYaaX^ hair
iVYZdYaZa^ haircut
gdYZWXZad^ half
gVaaZbbbY^ hall
afZXUYXZk^ han
SkXYfVYgX^ hang
dXYYZZZah^ happy
gXaaZZaaZ^ hard
YYYeYZZZi^ has
YfWbaeXYa^ hat
VXigYXYac^ have
daYXfYXYf^ hay
WYXaYcYYn^ he
gXaaYaaaZ^ hearing
YYZZYaaai^ heart
gXfYYaaaX^ heating
XgbaYabaX^ hedge
feWXWXcXf^ hello
YZXXZZpYX^ help
bgaaYZaZX^ helped
bWYYYYZam^ hen
gVWcYWYXl^ het
fcWXXbaWe^ hi
XfmXWYYZX^ hien
fXaaYabaY^ highland
ZYZZZZaah^ highway
ZYZZZZaZj^ hihi
ZZjYZZYZY^ history
ZZZaXYZZl^ hit
YZZZZZaah^ hive
YZZZZZZfd^ hmm
bdfeWXXXZ^ hnay
daZZXYZaf^ ho
ZecdeYWVY^ hoa
eiXZWhZVV^ hoan
geXYcXYZa^ hoc
VcZZfZaba^ hoi
YYZZaYZnW^ hold
cgYZYaabW^ holiday
eZdcWYVYf^ hom
ZgZZZcZaX^ homestay
WgaZZaabZ^ honey
fVVVffXkT^ hong
fbYXVWYZl^ hop
agZaYZaaY^ hospital
iXZaYZaaY^ hostel
diZZXZaaU^ hot
VVUkVWlae^ how
WeZYXZZai^ hpg
YZmYZZYaY^ hqua
gUWfacgYT^ hu
iYWdWYYZd^ hui
TmZZWYZZf^ hung
bXYXXanZY^ huong
dXZZXYZah^ hut
RaTWSlWre^ huy
WYZaYaaaj^ huyet
ffQPefVbg^ i
lVaZYcaaX^ ice
gYaaZYZaZ^ icloud
WWXXXahal^ if
ZaZaZXZjZ^ ignore
XYaZZYagc^ ill
UUXXWYmWq^ im
oUbcSVbYb^ in
gfdeTXXaX^ income
fYaaZaaaY^ ink
hYaaYaaaY^ inner
YaZZYZlYY^ instructions
XiXYVcZZf^ insurance
agaaZaaaW^ interest
jWYZYZaaa^ internet
dWZaYZaaf^ interview
ThXZcXZZh^ invoice
hVaaXZaad^ iphone
UWieUUmXb^ is
eVXYkVXWh^ it
TUXWmgWZh^ its
gXaaYaaaZ^ jars
gaZZbZaZW^ jeans
agZZXbabX^ jo
VVVfefXZe^ job
XhaaYaaaY^ jury
fVbXddWXe^ just
WXXXafchY^ k
haZZWeZYW^ karaoke
VdhVWVXie^ ke
gXaaYZaaZ^ kebab
YXYZXYZgh^ keep
jTYZeYaZZ^ kem
icYZXYaaW^ keo
bVYWXZeZm^ ket
gXaaZaaaY^ kettle
jXZaYZaaY^ key
YhbXYZZVf^ khach
mUZZWWbbc^ kham
iaYZcWYXe^ khan
iXZaYaabW^ khau
fYYZYZZZf^ kho
mSYcWfWYc^ khoa
dYachYYeR^ khoan
XYYYYYYsX^ khoi
QWUTihVod^ khong
iWXYdXYeY^ kids
XeidXYYaV^ kiem
XdZZXkZZY^ kill
fXaZZaaaZ^ kiln
YXaYfaZgX^ kindly
hUYafZaaX^ kinh
gYZaYZaaY^ knee
SVUUkefmV^ ko
hXaaZZaaZ^ kota
aXZamYZZW^ la
iWZaYZbaZ^ ladder
XgZaYZabZ^ lady
cmVfSXWXf^ lai
dgUXXYjWa^ lam
bjhXTUcYZ^ lan
VmYXVXZga^ lanh
XiZZXXaZe^ lap
mTaabbaaU^ laptop
iXaaYaaaY^ laser
gXaaYaaaZ^ lashes
WXfZecVVh^ last
TWdYVWYkj^ lat
YZYZZZYhc^ later
gZZZYYbbZ^ latte
iaZYUWYYj^ lau
iXaaXZaaY^ lawyer
kZcYdbXYS^ lay
jdZZWYZbV^ le
YYZZYYZnX^ leave
WgaaZZaaZ^ lee
fXZaZabaZ^ lego
egaaWYaaW^ len
hXaaZaabX^ lens
mZYZXZabW^ lent
ZeYZXaZZg^ leo
XgZZWZaae^ lesson
eViWWVXkX^ let
VWYYcXXhj^ lets
dXZZYZZZf^ level
eZXYeeaaU^ li
ZhZaXZaaZ^ library
ZZmXZZYaY^ lich
iXZaYaaaZ^ lidl
XXmcZYZZW^ liet
WXZZXZYZq^ limit
RgXXWfZYl^ linh
XWtUXYcaX^ list
YgZaYabbY^ livery
dTVdVhbcc^ lo
XfYagYZZX^ loa
XYYaXnZZY^ loai
fdZaYZabW^ loan
fYaaYaaaX^ loaned
fWiZYYZaX^ loc
hXaaYZaaY^ locksmith
WhZZZaabY^ lodger
eYdYYWYWi^ log
XgaaZaaaZ^ logo
TfggWWWYc^ loi
XXYYYdZZl^ lol
ZTXYmfYdV^ lon
cdXYXYZag^ long
XYkYZZaaY^ look
WYbaYZbai^ looking
fdXXVXZYj^ lop
XYZZYkbaX^ lose
iXXXYXaai^ lost
iWaaYZabX^ lot
egXYYZaaY^ lottery
YdZZYZYYh^ love
bWgZiaXZV^ luc
hcXYaXZZb^ lunch
iWaaYaaaX^ luoi
YiaZYZZaX^ luom
amXadVbZT^ luong
jVXYXYXdg^ luu
cdYYfYZZX^ ly
YfaaYaaaY^ lyft
gYZZZYhXW^ m
YicXTWXdh^ ma
hXaaZaaaY^ macbook
XlYYYabbW^ made
gYaaYaaaY^ magazine
WcUVWXZer^ mai
iVabYZabZ^ maids
TZXYpWYZf^ make
cVYYfYcad^ mang
fXaaYaaaY^ mango
iWaaYaaaX^ map
fZabYYaaY^ marathon
dcfYXYaaY^ march
WcZZXZaai^ maria
ZYZaiZYaZ^ mark
WieXYZaaX^ market
WZYZabaah^ married
hWaaZabbX^ massage
dbWWcYbXg^ mat
gXebXZZZY^ materials
XfZaZabaY^ maternity
bZZZYZZZh^ maths
ZbYYYZZah^ max
eejUYXdXT^ may
akWXSbdYc^ me
gXaZXZaac^ meal
XYbbhaaZY^ meant
gWYdXZaab^ meat
jXaZXabbX^ medicine
aXZZYYaZk^ meeting
dUbagaaaX^ men
gXYYYfaaY^ mess
ZXZZYZZYm^ met
hXaaaZaaX^ metro
kSYXfZZYc^ mi
WeZZYZaZf^ mia
gcZZdYYZW^ mic
aZZaZYaZg^ might
ViaaZaaaY^ mileage
YUXhXZdYg^ minh
WhaaYabbZ^ miss
cTlVZVdXf^ mo
jaXdQWgWd^ moi
ZcYYXYZZi^ mom
gXaaZZaaY^ moms
YgXcXWXYj^ money
eeWjXZXZV^ monthly
XeYYZZZZi^ morning
hWeYcZZZW^ mortgage
beXeUXXZg^ mot
WdXYoYYZW^ move
hYZZWZaac^ moved
gYZaZaabY^ movie
XgaaYaaaY^ mowed
hXaaYZaaZ^ mpesa
WhZaYZaad^ mr
TidYZXYYg^ mrs
gXYYaYZZe^ mu
pTZcVXYaa^ mua
beYXaXYYi^ muc
ahYZXYZad^ mum
gZaaYYabY^ mums
XgZZYZgZY^ mun
gXXXZWaai^ mung
YkVXYXgXc^ muon
iXaaZZaaY^ museum
cfeVZVWXi^ my
YYZZdXYlW^ nah
hWaaZabaY^ nail
bcWfVWXXm^ nam
fdZaXZaaX^ nan
XgaaZaaaY^ nana
bVZZYdYYj^ nang
iXabXYabY^ nanny
qYZbWYaaT^ nap
hYaaYZaaZ^ nasi
VhYddZZaW^ nau
ZZZabZagY^ naw
ebiUXXUYh^ nay
WXXXeXiWi^ need
hdaaXYaZW^ needed
WgaZZZaab^ neighbour
kVdZfXZZV^ nem
eZXkXYZaX^ net
hWZZYYZad^ netflix
WXYaYYdbj^ neu
XZYZYaZhd^ never
oVXYaWYZc^ new
fXaaZaaaZ^ newspaper
XYfYXZaZg^ next
VgWXWZfZg^ ngan
bTbfcWWZh^ ngay
ZdXXbVXic^ nghi
VhZZZZdZa^ ngoai
gVZaXZaae^ ngoi
dVZYYZYYk^ ngu
YYYYZYYnY^ ngung
SnabWYaba^ nguoi
ZgXWYWZZl^ nha
SUYZYZact^ nhac
TWZZoVXgb^ nham
fiWcYXZeR^ nhan
hXaaYZabY^ nhang
ebXUbbiVZ^ nhap
VoaYYaabW^ nhat
mUZgXXZZX^ nhau
XZaZYaZah^ nhiet
YZZaZaaai^ nhip
VhcWXcXYh^ nho
VgZdZaaaY^ nhom
VjZbeWaaV^ nhuan
ZWlcZYXbX^ nhung
hWaaZaaaY^ nhuom
ZZaaZZZZh^ nice
fXYdYaaaY^ nieng
ZgdWWXZZf^ night
aVWSfbZje^ no
ZXaZZZaZj^ nobody
cdXYgUdWb^ noi
iWaaZZaaX^ non
WWaYaZZam^ nong
gYaaYZaaY^ noodles
rSZZWZbbW^ nop
XXZYdcXjW^ nope
XUWXdZckb^ not
kWYZeYZZX^ note
YZYaaZZjY^ nothing
egYdYVXXc^ nua
iaYWaVYdc^ nuoc
gVZhZZYbV^ nuoi
ZZZaZXZkZ^ nvm
fZVVeUWhe^ o
iWaZWZZZd^ oc
iXaaZabaX^ offering
cXVXeXXie^ oh
XgZZYdZYb^ oi
hXaaZaabX^ oil
bYVZacadb^ ok
dYZZZZZYg^ okay
YZZZZZZYj^ oke
UnZZWdZZY^ old
fbWYVXZef^ on
abWWfaXXj^ one
XgWddUbYd^ ong
WjZaZaaaY^ online
UccWcXZZj^ only
UWZYlhYeU^ oops
hXaaZZaaY^ op
dbhXXYYZa^ open
gXZaZaaaY^ opera
WZYYZZaal^ order
gWaaZaabY^ ordered
dbYYWYZah^ our
gXaaZaaaY^ overdraft
VjYeYZaaX^ overtime
jUabYZaaY^ owed
WgaaXaaac^ p
fXZZcZaaY^ pad
YYZZZaaZi^ page
tVXZVWccU^ paid
gYaaXZbaY^ paint
XgaaZaabY^ painted
gYaaZaaaY^ pair
WdYZbYaag^ parcel
fdXYfZaZV^ parking
TpaaXYabX^ pass
ZXaaYaaag^ passed
WfZZacaaZ^ patreon
biWWZXaad^ pay
XjZZYZbaY^ paycheck
UiYXYZZai^ payday
jXaZaZbbV^ paying
cbXZZYaaf^ payment
YYkYZYZaZ^ payments
VkaZXaaaX^ per
YZZZZZZZj^ perfect
abfZYZZZZ^ pet
hWYYZYaaf^ petrol
fVXZaXgYd^ phai
gaWhfWYZU^ phan
gXfZYZZaY^ pharmacy
jcZZUcaaV^ phat
qXYYaZZaT^ phi
XWYZgZZZh^ phim
kUZZdXZab^ pho
kTZZZYZad^ phone
debWbUXXh^ phong
jZaaXZZbW^ photo
ZicYdYYaV^ phu
ZgZaZYaaY^ phuong
jUYZcbaaX^ piano
XcYYYaaag^ pick
ZXYhfYZZX^ pie
gWaacaaaX^ pilates
jVZaWYZZe^ pin
YZZaZZZah^ ping
iVaaYZbaY^ pitch
WjaaYZaaY^ plasma
hXaaZaaaY^ plasters
bYZZYZZZi^ play
XgaaZaaaY^ played
daZZbcUbb^ please
ZZdXcgXXa^ pls
dhYYXZbbX^ poker
VhaaZaabY^ pony
hXabXaaaY^ postage
YfZaYbaaY^ pram
fXaaZZaaZ^ praxis
fXZadYaaY^ prescription
jWaaYaaaX^ printing
XhaaYaabY^ private
VfZZWYaai^ priya
YXXlZZaaY^ profit
icZZXYZYa^ propane
gXaaZaaaY^ property
fYaaYaaaY^ protein
aXaZZZZah^ ps
XhZZXYaZe^ pub
iXaaYaaaY^ public
ZYlXYZaaY^ pull
fYaaZZaaY^ purchased
gXaaZaaaY^ pure
jZTWlVVWh^ put
ZYZfZaZaZ^ q
pRdYbYaaU^ qua
cfccZWXZX^ quan
eTZaXfZYg^ quat
dfYYWXZiY^ quay
lWZaXYbbX^ que
lWaaXXbcX^ quet
XYYYYdYhe^ quit
gZaaZZaaY^ quiz
lYZaYZZZY^ quolo
gZVfbXdYV^ quy
gXaaZZaaY^ quyen
gXaZYabaZ^ r
dbYYXYZZg^ ra
eWZZYYaZi^ rain
XgZZYYaac^ rained
XfZYZZZaf^ ram
fXaZadaZY^ ramen
cbZZXYZZf^ ran
cXdbVVfZd^ rang
YYZYYZabj^ rank
gcZeWYaaV^ rau
VcgYWYYZh^ read
hXaaXZabY^ reading
idYZXZZaW^ received
ZZjZZZZZZ^ recent
ZfaaZaaaX^ recieved
iXYbZYbaX^ record
agZaYZaaY^ recycling
hdZZXYaaY^ red
XgeYYZaaY^ referral
ZlYbXXbaW^ refund
kVbaYZaZX^ refunded
jXZZYabaY^ rego
jWZaZZaZY^ reimbursed
jVaaZZabW^ rem
XXZaZYYam^ remind
UXXaXuaXX^ remove
YZZajZZZY^ rename
fXabZaabX^ renewed
hcVcaWYYc^ rent
WiaaYaabZ^ rental
jVZaZaabX^ repaid
gXZaYaabZ^ repaired
cXfYYbabY^ repairs
XYbbhZbaY^ replace
ZYYlZaYZX^ report
YYZZZaaah^ resting
YgZaZaaaY^ retreat
cXZaZZagY^ return
hbaaWcaYW^ returned
fWaZXZabd^ rice
gXZabcaZX^ ring
gXaaZaaaY^ rings
fXaaZaaaY^ road
gWYdcZaaY^ roses
hXZZYYZZe^ rot
WiZfYYaZY^ royalties
fXZZfZYZY^ rrsp
geYYWXZac^ rua
kUbaXZaaY^ ruou
bjXYUdYeW^ rut
gdXZVYaac^ sac
kRgYVXZad^ sach
ZZZZoXYYX^ sai
jXaaXYaaY^ salad
UnXXdWZZd^ salary
WZaZZZabh^ sale
XgZZZaaaZ^ salery
XhZZZabbY^ sales
XiaaYZaZY^ sallary
WnZZYZZZX^ salry
ceXYWYZZi^ sam
gTZZedabV^ san
hffZRVXZb^ sang
SUddUWlWk^ sao
SUZdVXZfr^ sap
agYZcZZbW^ saturday
dWWhYZYZf^ sau
hXaaZaaaX^ save
gWXeYaZZc^ saved
aWaZZaZah^ saving
ZeZfYaZZW^ savings
WWZZZYaZn^ saw
XjaZYZaaZ^ scholarship
cfXdUdZaY^ school
jVaaYZaaY^ scooter
XXZZXabak^ score
XeYZXiZbX^ scrap
fXaaYaaaZ^ screws
dYZZZZfZY^ sd
YZkYZZZaY^ search
gXXXYYbah^ season
ddXWgcZYV^ second
WXlXbXWYh^ see
gXabYZabY^ self
dVeYXYYZk^ send
oSZZWXaae^ sent
ViWXUcaai^ sep
gXaaXaaaZ^ service
ZTXXjXXZl^ set
jUaaZaaaY^ settled
WhaaZaaaX^ settlement
hXaaYZbbY^ shampoo
XYZZYcaZk^ she
fYaaZaaaX^ sheet
cYXXfYZae^ shift
heYZTZZac^ ship
YYZZYZaaj^ shoe
mVZaaZbaV^ shoes
XlZZXYabX^ shop
WXYfYaabg^ shopping
WYXYiYcZf^ should
QdldcWdZS^ show
gXaaYZbbZ^ shower
WhZZYZZZd^ sick
XeZfZZaZY^ side
hVZaWZabf^ sieu
laZaXYaaW^ sim
faXWWYZYl^ sinh
jYZZYZaaZ^ sip
gXaaYabbY^ sitter
hVZaYZaYe^ size
jWZaYZaaY^ skin
hXYZXXYkY^ skip
gXZZaabbY^ sky
iWaaZZaaZ^ slime
gWaaZZbbY^ slipped
gXaaZZaaX^ smoke
fYaaZZbaY^ snacks
hXaaYZbbX^ snow
XWZlXYbWf^ so
gYaZZabbX^ soap
YiaZYZaaY^ social
gXZZWZaad^ socks
iYaaWaZaY^ software
bgZZYZaaY^ solar
VqZZXYbbT^ sold
gYaaYZaaZ^ soldering
YeZZZZZgX^ some
UcZaZYcah^ someone
fbZZdYZZV^ son
YYZYYZgZg^ song
VWYYgbYcf^ sorry
XZZZYaaai^ sot
jWaaXabaX^ spa
fXaaZaaaZ^ speeding
XZejYYYZX^ spending
kVUhYYaaY^ spent
fYXYbXcYc^ split
hVaaZabaY^ sponsored
bfZZdYYZX^ spotify
hYaaZZaaY^ squeegee
jWaaYZaaY^ staff
XdZZZZZZg^ stage
fbeXXZaaX^ stall
gXaaZZaaZ^ stamp
gYbaYZbbY^ stamps
YZYZZZYff^ start
agaZYaaZY^ state
dZYjZaYYX^ stats
gXaaZZbbY^ steak
XXaZZaaai^ still
XiZZYZaaZ^ stipend
gbZaYZaZY^ stokvel
WXXWYXXqg^ stop
fdZaYZaaY^ storage
YcYaXhZZZ^ strike
hYaaZZaaY^ strings
hWZaYZaaa^ studio
bYiZXZZaY^ stuff
fYWZpVcYS^ sua
hXZaZZaaZ^ subscription
ZZWlYaZaY^ sum
ZaXkZaYZY^ summary
fZZYZabbX^ summer
XiYZdYbaW^ sunday
hWaZZZaaa^ swimming
XYYZeZYYi^ switch
XgaaYaaaY^ syndicate
eabiZZZXT^ t
ddWXdXYXg^ ta
bTaaYaaah^ table
WYaagYfZX^ tach
acYdWXXZk^ tai
VVXYesZYW^ take
cfYaXYYhV^ tam
gZYYiWZZX^ tang
hXaaYaaaY^ tank
eWZYWZaah^ tap
faeWVWWWl^ tat
fVaZWYaaf^ tau
VkaaYZabY^ taught
ZlYZWZaaZ^ tax
kSXeaXZZb^ taxi
bVYYWdYgg^ tay
bWZacYZZg^ tea
YcYgZaZaZ^ teaching
WgaaZZaba^ team
YYXXZaeYk^ tell
XYaaYaaah^ temperature
gXaaZZaaY^ temple
fYZacYabX^ ten
YgXZXZaae^ tenant
gXaaZZaaY^ tent
hXaaYaaaY^ tesco
ZbWeXYYYj^ tet
hWZadZZaY^ textbook
hYaaZYZaY^ tha
hbZaXZaaX^ thai
iYbZZZbZX^ than
VfdhUZWZd^ thang
fiZZYXaaU^ thanh
eXZYYZZYi^ thank
cXZYZYZXk^ thanks
TaWXojXTb^ that
dVXXhYWcf^ thats
daXXiVZXf^ thay
cYXVkdWVf^ the
iXZaYabbX^ theatre
ohTUcYZUZ^ them
fXZaZdaaY^ therapist
hYZaaZaaX^ therapy
WYYaXYYbm^ there
WcWXbaYYm^ they
YYaZYZaah^ theyre
XfYfYZZaY^ thg
geXXWYWYi^ thi
bVWVhXaak^ thieu
bgZaYZaaY^ thim
WXaaYZZZl^ thinking
gWcfaadXS^ this
gTaYVYbai^ thit
eZYbaWXYh^ tho
YYYZYZYoY^ thoat
VYWWYbWsd^ thoi
YbWnfZWYU^ thong
hWaZYaaaZ^ thread
YZZZZkaZZ^ throw
XgciUXaYX^ thu
lUXXfYZYb^ thuc
qQYXacaaX^ thue
aYYZXYYpX^ thui
hWaaYbaaY^ thung
mQbYbWaba^ thuoc
WkXVfXaZc^ thuong
XYYgXZZag^ ti
YhaaYZaaY^ tia
ZeYZXaaZg^ ticket
eWZaWZaaf^ tickets
dhXeXYaaT^ tiem
gcahbXVXW^ tien
fVYcXZZaf^ tiet
eYWjZZYbW^ tieu
XjZaYZabY^ tiktok
WiZZbaabX^ till
TcrWUZWYe^ tim
aWWoaVVYg^ tinh
ehaeYUXYZ^ tip
agfdaYXXT^ tips
YZZYZZZZk^ tks
hfYYVXeaV^ to
VVaaaZabk^ toan
fYhZYZZZX^ todays
iXaaYaaaX^ toilet
hYaaYZaZY^ toll
gXaaZZaaY^ tolls
YeacWZWXi^ tom
gXaaYaaaY^ tomato
ZYZZZaZfa^ tomorrow
jXYhXZYaV^ ton
haTrUaWaT^ tong
YXZZZaabg^ tonight
chXYVXZZi^ took
geZZYXaaX^ tooth
eWciXYYZY^ top
gXaaZaabY^ topped
eXZZYZZag^ torque
gVTpaZXaV^ total
iWaaZaaaY^ towels
wOcXabYaS^ tra
hXaaYZaaY^ track
gdZZaZaaU^ trai
hWYZYYaZf^ train
gXZadZZZX^ trainers
kVZYWZaad^ tram
ZZjZYYZZZ^ transactions
lUZaYaabX^ transferred
XYYYYaYam^ translate
gYcZYZaaY^ trich
hXaZYaabX^ triet
ffWVVXhhT^ tro
UaYWgYYZn^ troi
UbaeVXYZm^ trong
dWYgfYXaX^ tru
nYYYXZabW^ trua
aZYYcZYZg^ truc
iYaaYZaaX^ trun
cjdcXUYXZ^ trung
gXaaZYbbY^ truyen
XYaaZaaag^ trying
dUddcWUiY^ tu
TbbkVXWYk^ tuan
gWXeXYZac^ tuition
WhaaZaaaY^ tuned
WYYXgXXYn^ turn
YbZZYZaag^ turned
WgaaZaaaZ^ tutored
XjaZYaZaZ^ tutoring
iXZaWcaaX^ tv
ifYYUZYaa^ two
XYXjYZYZg^ ty
XXbblZaYX^ typo
VWVakVZch^ ua
gadZYZaaV^ uber
aYYZYZZgd^ ugh
ecWXaXYYi^ um
gYaaZZaaY^ umbrella
WhaaZaaaY^ uncle
YZXZXpWcX^ undo
YgaaYaaaZ^ unemployment
ggYbWYaaW^ ung
gbZaYZaZY^ union
XgZaXZZae^ unit
XgaaZaaaY^ universal
XYYaXZYZn^ uoc
eVXZXYbbi^ uong
YXXYYbaak^ up
TWaakYaYg^ update
hXaaYZaaY^ usb
jVZZYXZad^ used
jfZZXWaaV^ va
ZhaaXZaaX^ vai
eZYYVYaai^ van
dUZYVZZZo^ vang
hXaaYZaaZ^ vape
YlbVaaUXf^ vay
kXVbgVYWc^ ve
hXaZXZaab^ vegetables
gYZeXZZaX^ venue
ZZaZZZZag^ version
bgYYWXkYW^ vi
dVgdeXYZW^ vien
fVZaYeaaY^ vieng
UfYYWXhZf^ viet
kWZaZZaaX^ visa
kXZaWZbaX^ vitamin
akXcXVXXf^ vo
iYaZZZZaY^ voi
iVZZYgZZX^ vong
ZWaahaabY^ vot
dgWYaeYZV^ vua
XhZaYZbaZ^ wage
ZgcXfVXYb^ wages
WYZYbXcnW^ wait
XYaZZZbbg^ waited
XVYaYYaZo^ waiting
XYZZZaaaj^ wake
WgaaYaaab^ walked
YYZZYZbai^ want
YZZYZZaah^ warn
eXfebXXZV^ was
VlZaYZaaX^ washed
hWaaZZaaX^ washing
iXaaYZaaX^ watch
acZZYYZZg^ watched
jWaaXabbX^ water
fZVVYdZYi^ we
ZgdaYWZZb^ wedding
XdWeaXZZf^ week
ceWiXYZZW^ weekly
bdWXadXYf^ well
iUZZYZabd^ went
gXaaZaaaY^ western
XTihTViWd^ what
UVehVWgXh^ whats
YZjWaYYZd^ when
YZbfYYkYU^ where
hXaabZZaX^ whey
XWhcXXeZc^ which
VUigXYVZi^ who
cXYYXeZah^ why
iWYYXeZaa^ wifi
hXaaYYbaY^ window
kWaaWZbaY^ wine
fWYZgZaaX^ winmart
bgYYYabbX^ winter
ZZXZYkaZZ^ wipe
YXZZYaaaj^ wish
YnaZXYbaU^ won
fYaaYaaaZ^ wood
efZaXYabW^ work
WaZZYaabh^ worked
bdYZYYZYg^ wow
gWeZYYaaY^ wreath
hXZaXZYYd^ write
YYZZkgXWX^ wrong
iWYZXfZZY^ x
dXWiYXhYV^ xai
ZhaZbYZaW^ xam
hPXhaVZZg^ xang
iVXZVWYZm^ xe
bZnaXVaXX^ xem
VYabYaZaj^ xep
gWaaZZabZ^ xet
gZZZdZZaW^ xi
YRSXUyhbW^ xoa
iVaaXaaaY^ xoai
iXZZWYaad^ xoi
bfaaYZaaX^ xong
WgWZYYeZe^ xuat
XfeYZdZYW^ xuong
VWZZiXcWg^ y
dYXiYaZaX^ year
bYYiZaZaX^ yearly
YZaaZZaYi^ yep
YZZaYZZZi^ yes
bbgZYbWYb^ yesterday
ZZZbYZYZj^ yeu
hWaaYZbaY^ yoga
XWVWgcbWl^ you
YYZYZZYYm^ youre
XdaZYZaaf^ zip
gXZaZZaaY^ zoo
jYZaYZaZY^ zorblax
cdUWbYbafa
hcYXXbXZda #
dfaWfVWVfa $
VWYbfbdaZa .
ZdZZiXYYYa @alcohol and going out
YacddXfZUa @asking
eUdZcbdYXa @buying
aaYZXaZZja @car fuel and parts
XceWfYdcUa @correcting
dWYXccYZfa @cosmetics and hair
eaXYVdgVda @deleting
hZaZWXaaca @drinks
ebcXTdfYXa @electronics
acYYYYYhca @family
YiYdVXbYda @friends and flatmates
gdXXVXZaea @games music and films
UfXZXdeYca @giving money
aeXXVXedda @health and units
ecYYZaVYga @household things
ibZZUYZaea @meals and snacks
bXaaZZZafa @medicine and doctors
WgaaYZZaca @people one pays
dbZZYXZZfa @pets
UhYZcXefUa @refunds and paybacks
hYZaYadaWa @selling and takings
daSdcVYdfa @times and dates
VdZZYcaafa @tools and materials
ecdbTWZZca @transport
cdXXUdgXba @wages and income
WWYYXcfaha @wishing and planning
gYaaXZZaba beer
fYaaYaaaZa beggar
fVZZZcZZda bike
hXaaXZXada bit
bfaaZZZaWa bonus
ZZZYZafaaa budget
fYaaZaaaYa cab
VZaaZZZbia car
iVeZVeZaXa charger
gWaaYYabda coffee
hWZZXZaada concert
faaaYZaaYa course
hXZaZadaXa customer
egWZcXbYXa day
ZYaaZZaZfa dog
jVaaXZaaZa dress
ZaZaYiZYYa duplicate
hXbbYaaaXa fine
UhZZddcZWa gift
XfYZZZYaga good
ZjZZbZZaXa head
gXaZXZZada lamp
XXaYYadaha limit
ZZdWaZgbXa list
XgaZZadaXa loan
WYZZZZaaja lot
ZZaaXaZjWa ma
cUYbfbYZba magazine
cWZabZZZfa minh
gVXdVZXaia month
gWZaYZaada movie
adZYbXXZha new
VWbbnZZYXa nham
ZdZYfZaaXa night
aaYgaaYaYa normal
fUZYcdZZba pan
WgYZZbfaWa payment
WgZaXZhaXa photo
aaZZaafaYa pic
gVaaYZaada pizza
ZdZZgXYZaa pound
gUZaaZZZea present
WVaaZadaha price
aYbbfZaZXa quen
XXaaaaabfa quote
XXaaZZaaha raise
WhYZbbeYVa refund
ZZYaZaZbfa reminder
ZXaaXYabha rip
ZaaZZZZaga robot
gXaaYdZaYa roll
gZaaXaaaXa side
UiZZYZZaea table
hZYZVYaada taxi
ZZbaYXZiYa thoi
jUZZXYebba tip
XfZaZaabYa translation
YgZaYaabYa wedding
aZZZaafZaa word
YZbbYhZaYa xoa
YXYcYaZaha year
XYaaiaZZYa zero
YZZZZZZlYabor*
YZZZZZZlYabort
YZZZZZZkYabort .
XdWWVcZeiabou*
XdWWVcaehabout
YYZaYbZhbabout it
cWZZXeZYfabout the
WdjZXZZaYabov*
WdjZXYZZYabove
YXjaYZaaZabove $
XhZZZcaaXacc
XhaaaaaaXacc @games music and films
haZaYaZaWacca
adZYWYaYiacco*
aebVUZaZhaccount
edXXWVbbgaccount .
XWaaYaaajaccount says
fYabYaaaYaccountant $
gYYaeYbZWacti*
gWZcYaabYacting
aXZZgZcaYactive
SYXdkbXiTactu*
TYXdkcXiTactually
XYbajaaXYactually $
YYaagaaZZactually .
aaaZWZZhZactually no
XfaaWebYYactually paid
ZgYYdYfYWad
dZWYZWfhXadd
iiWWgWWZVadd $
ZaZZYZdgXadd .
gYaaYZbaYadd @drinks
hYYYYZfaXadd @giving money
XhZYXZfaYadd @receiving money
fZYYYZfaYadd @refunds and paybacks
YZXkYYcaXadd @repairs and services
ZagWZaXfYadd @times and dates
cfYYWZgZYadd @wages and income
bbYYbYfYaadd a
gXaZZacaXadd an
fYaaZaaaZadd expense
YhYYXafaZadd income
YZZZZXciYadd it
XbZXZZdXiadd my
ZZaaYYZiYadd that
bXcXbeadVadd the
YZXkYYdaYadd up
YcgXbiWXWadde*
XcgXchWXWadded
ZXfYcfXXYadded .
aZZaZgaZZadded it
XeZZXYZagaddr*
ZYaaYaaagaddress
hXaaZZaaYadob*
hXaaZZZaYadobe
gYaaZZZaYadobe $
lVWgddWXTads
jXaZXZaaZads $
YYZgdZZaZads @asking
hWabXaabXadul*
hXabYaabXadults
gXaaZaabXadults #
XfaaZaaaZadvance from
dbZYWYZZiae
afZaXdaZYaff
WgYeZZaaYaffi*
WgYeZZaaXaffiliate
WZYeXZXakaffo*
XZYfXZXajafford
YZZaZbYagafford a
ceRdabWbbafte*
adSeacWbbafter
iWaZZZbaYafter $
XcYXYgZeXafter all
YYZYZdaafafter midnight
WhaZXabbYafter tax
ggXZWaaZZafternoon
agZYZZaaYafternoon $
eWWebYUZhagai*
fXZTdaVaiagain
icYYfWaZTagain $
eZZUZaWbiagain .
XYaZZZabhagain @feelings and greetings
ZZWlZYaaYagainst
ZaYgZaabYagainst @times and dates
bdYdUcXbbagency
dcUYYddYcago
YZaaZZbZfagre*
YZaaZZbZfagreed
YYaaZZbZgagreed $
dWYcdZXiUah
VSkiUaYVhai
cYbkYYWXaai .
baYkZaZYVai dang
UYVZZZYcqai mua
aaUnaZWZZai no
aaiWaaZbWai tra
kWZaXaaZYaid
haZZYcZZXair
cbfYcaYYVairb*
dfZaaXZZXairp*
WgaabZaaYairport run
fcZZZZaaYairt*
gbZZYZaaYairtime
YWZZXZZZoalar*
YWZZXZZZnalarm
XZZaYaabgalarm for
XXaaYaaajalarm set
dVaafaabXalbum #
jWaZYaaaYaldi
VZlfXdSZYall
gYYXYZaaeall #
acgZYYaaXall $
cZhZWcWeVall .
ZZgWZdaZZall @asking
YXfZZeaZYall @deleting
ZZfYaZabZall @gifts and occasions
aZfYYdZaYall @giving money
ZYgZaaaaZall @rent and housing
ZfVgVXYZgall @times and dates
YZfdZZZaYall @transport
XgYYYZaagall day
WiaaZYabZall gone
hVahcYWZVall in
aYfXaZabZall money
VahfbXWXball my
ZcfadeXWUall of
YZgYZabbZall repairs
YZhcVdVbaall the
aZWfbaYaaall together
cfdZVXWcdallo*
gYcaYZZbYallotment
fWaaZabbZallotment rent
ZYZYZaYegallowed
ZYZYZaYdgallowed to
VYZaZYaakalmo*
VYZaZZaakalmost
VYZbZZaajalmost bought
dgWXbWXXfalo
YcdYUgZaYalre*
YceYUfabZalready
WfdcYWYZdalready .
fcWYUacYfalso
WhaaZaabYalso @receiving money
YfeYXZZaYaltered
efXcYYYaXaltogether .
cXYXXaXZmam #
hbZZXabbVam $
dZSZYebZfam .
YaafaaZaYam @pets
YZYaaZZbham bao
YZZiaaZaXam hay
XXWibZbYcam i
acdbccYYUamaz*
acdbcdYXUamazon
VVfXjXdZZamou*
WXdYjYeaVamount
XXfZeYYZcamounts
iVYZYhYYXampl*
XfaaZaaaZamy @giving money
dcZeXZabVan #
ejYYcWZaTan $
dbaXVWYajan .
YZYgZacbXan @asking
dVZYbfZZban @household things
jcYaVaZZYan @meals and snacks
YhZZbZZaXan @receiving money
dZYXfXeZWan @refunds and paybacks
gXabaaZaXan @subscriptions
beWVadYZfan @times and dates
ZgZZZaabYan @tools and materials
ZgZZZaabYan @weather and sport results
gXaaaaZaYan app
iYaYXaabXan ban
WibaYZbbXan banh
jWbZYZbbXan bun
iWaZZabbWan ca
lVaaYZabVan cho
fYWVYYZZman com
kTaZYYabaan cuoi
hXaaXZabXan dam
WgaZZZeaXan duoc
ZbaZfXdYZan entry
ZZZXaZjbZan example
fXYXgXfZXan expense
YaYcaZYafan gi
YWaZgabbYan hai
YYYhaaZbZan het
YfbaZZabXan hoa
caYYbXZZhan hour
gWYdYdZaXan kem
XZYYYaabjan kieng
kWabWZbaXan lau
dWYXZZbbgan may
gVZXWfZZean meo
hWYXWYbagan mi
WdhdZYZaVan ngoai
lWaaXZbbWan pho
ZgaZZZZbYan tet
YgWgYZabWan thang
hQXXehZYban toi
gXbaYabbXan tom
WjZYYZabZan ui
cVaacgaaWan umbrella
XUfggWXYban uong
kVaZdZYaVan voi
iccYXYYaWana
gdaaVbaWaand
cWgZUaYYhand #
dcbWYfYZYand $
iWaaZZabXand @bills phone and internet
iXaaZYbaYand @clothes and shoes
fWaabcabVand @drinks
gbZYcXZaYand @groceries
fWaaYZaadand @household things
ebZZcbaaVand @meals and snacks
gXeZYYaaYand @medicine and doctors
chXYXfZZVand @receiving money
gXYeXZZYcand @refunds and paybacks
fXaaZaaaZand @repairs and services
ZcefYbXZVand @times and dates
WXZZYafahand @weather and sport results
gfZYUddaSand a
kVaaYaaaXand back
gYaaYYbbYand coffee
WiaZZeZaWand gave
ciXYXdaaVand got
fbXabbWYaand i
hWZYZZebXand me
gXaZaaabXand spent
XYaaZaaagand sunny
cfZZWXaacand they
egYYPcdZbanh
afaaZaZbWanh #
jgYYSYXZeanh $
XTbcWbcfdanh .
ViaZZabaYanh dua
YdZYaZiZVanh duoc
edYYXXYYhanh em
kVabZZabVanh mua
agXXYXZafanh nam
gTYZYhXZcanh the
YfaaZaaaXanh trai
YhZcYZZaXanh tu
mSaaZZaaXanh vua
eZcZYWXXianna
gZYYXZZafanna $
YYaaZaaafanna @wishing and planning
gXaaZZaaZanni*
gXaaYabaZanniversary
caWWdYbfYanot*
caWWdYcfXanother
ZZZZYZchXanother time
XdYYYZdYgansw*
XdYYXZdYganswer
YYZZZZdZganswer .
hWZaYYaacanti*
WUgYVabdfany
XWaaaZbbhany takers
WeXXXfXgcanym*
WfXXWfXgcanymore
XaXXWfXheanymore .
XXjcVYZhXanyt*
WXjbVaZgXanything
ZaWcZYYgcanything .
aYhYaaYaYanything from
ZZhXaaaaYanything over
afaaZYaaYanyw*
afaaZYabYanyway .
fbYZbcWWbao
ZfZaVXaafao #
jaWYTfYXeao $
eiYYWdZaTao .
YgZaaaaaYao cho
XfaZYYaacao cu
fcYZcbZZUao dai
hVXZZZZafao khoac
gWaacZbbXao len
gceYXXZaWao mua
fXaaYcaaXao phao
kUabYZbbWao sale
hXZgXYZbWao so
gUYXeYZZfap
WYZZYaaakap #
fXaabaaaWap suat
YfYYZZgaXapar*
WYWUWYkdjapp
lWabZZYaXapp $
YYXYcVchcapp .
XYYZZZgYfapp co
YZZZYalaVapp nay
fcZZXbaaWappl*
gWaaYabbYapples
gWaaZaabYapples $
YXYZZabbiappo*
YXYZZabbhappointment
XZYZZabbgappointment at
gdYZWXZZeappr*
WYZaYabbjappt
WYZaYZbbjappt @times and dates
YZYaZZaafappt tues
UXffccWXdapri*
UYffdcVWcapril
WagfbcWXXapril .
aZXgYaabZapril to
haYYXeZZXapro*
gYaaZZabYapron $
fXaaYdaZYaprons
fbaZYZaaYaqua*
fbaaYZaaYaquarium
ZVXZaabZkare
bWXYeYYaiare #
eYcXXfbZWare the
ZaXVYYbZoare you
acWXWcZZjarri*
WiZZZaabXarrived $
WhaaaZabXarrived .
XXZaYZbbjarrives
XXaaaaaagarrives at
ZfXdYYabYart
WfXdaaabXart @school and books
hXZZXZZZcarti*
UcXRiWfddas
aZZZhYbaYas @giving money
ZXcYeYgZZas @wages and income
WcdYXYcYgas a
aaaaYaYhYas it
XbYaeZfZWas well
gYZZXaaabasid*
hYZZWaZacaside
dWWXXXggcask
YZYXYZgaeask for
ZaaZaZYhXask my
UUZYdYZemaske*
UUYYeYYemasked
VVaZeabagasked $
XWaaZaaZjasked me
WWZbXZYdkaski*
WWZbXYYdkasking
YZaZZZaagasking #
XWaZYaaajasking $
hXZZYZaacasse*
hXZaYZaabassessment
iWZZYaeaXassi*
gWZaZaeaXassistant
iXZZYaaaZasso*
iXZZYaaaZassociation
cgZYVXYXjat
ZgVVVaYZoat #
XfbaYabaXat @correcting
YZfXYZYahat @places
YfdYZaabXat @school and books
cUYcZZYaiat @work done for others
UiZaXZaZdat a
cXZZYZZagat half
XgbaYabaXat no
XdZYZZaagat number
ZaYZaahaXat once
YfdYZaaaXat school
ZZaaWZbagat that
fiYaYWXaaat the
XXYeaaYagat this
cVZZZZZaiat work
bXYcXaZZiate
WYZZZZaajate #
fbaZYYbaYate my
haZZYZaaYatla*
gaZZYZaaYatlas
ibZaXYaZXatm
iWaaYZaaYatm $
fXaaZZaaaatm fee
fZaaYZaaXauct*
fZaaYZaaYauction
YZdYXaYZiaud
iVcZYYZZcaudi*
ZYhfZXXYbaugu*
aXhfZXXYbaugust
WWifZXYZdaugust .
agXcXXZZdaunt
jVYYeYeYWauto
kYaaXZZZYauto $
fXXXeYfZWauto*
YYXnZaYbWaver*
YYXnaaXbWaverage
ZaYgaaZaYavg
YYZZYaZZjawak*
YYZZYaZZiawake
YZZZZZZZiawake .
gTacUkWXbaway
cVcXXfYYfaway .
ZaaZZfZaZaway @asking
ZaZZYiZaYaway the
hXZZZdZaXaws
XXfXgaUfZay
ZZgZYYZeYay .
ZajZYZZaXay nhi
babUZbWcgb
iUeaXZbaWb $
YXeagaaaWb .
hgZYVYbbVba $
dUWdfZXYeba .
iVaaZaZbYba ba
gZZZbcZYWba ban
YZaaZfbZZba cai
UkaaXZbbWba cho
gZYZVaZacba chu
ZbZacgZWXba cu
XhabZaZbXba duoc
gXaaYZbbYba gac
VgaaZaaaZba li
dfaaWZaaWba ma
ahYcWYYacba me
eUZagacZWba muon
XYeZXYYbhba nghe
fdYZVYdeUba noi
WgdZbYZaYba tam
WhZaXdaaWba thin
WhdYWbYabba tra
XYZYZaZZlba tram
VbeZfZZaXba vua
cbdbWVWddbaby
bhVcYbXYababy*
VjZaYaabYbabysat
XgaaZaaaZbabysat for
gTYYaeZZdbabysitter
ViYecZYaXbabysitting
WfaZdZaaYbabysitting $
YYaafYZYdbac ghi
WadYXZZaibac si
jWcZYZZaYbach
hWcaYZZaYbach hoa
fhYZTWaZdback $
afXZcWZabback from
ViZZXYaZeback on
ZYaaZgaaYback take
beXaWXaZhback the
XcecZcWcVback to
cfXXabeaUback*
hXZaZZaZZbackground @asking
hXaaZZaZZbackground check
fYaaZaaaYbackpack
jWaZYbaaXbaco*
hXaaYbaaYbacon
YYWgfWXccbad
cYZZbaaZfbad .
ZaYhZaYaYbad @asking
ZaYgZaZaYbad was
fYaaZaaaYbadg*
fYaaZaaaYbadge
haYZXYYZfbag
hUabXYabcbag $
gYaaYaaaYbage*
hXaaYaaaYbagel
gYaaYaaaYbagel $
ibYYcZYYYbags
mTaaaYbaWbags $
ZfZZYYababags of
bZYZgYfYVbaht
ehUaYdVWdbai
hgZYVeZZUbai $
agaaYZZaYbai @times and dates
YfaZaaaaYbai duoc
dZZZYYYafbai tap
gVaacYaaXbai xe
dbYfYYaaXbait
agaaYZaaYbake*
agWiaXWXZbala*
ZhWjaXWXabalance
ZYYkaaYZYbalance .
fbZZeZYZWbale*
jZYZWeZZWball*
gWZaYcaaYballoons
gWaaZZabYballoons $
lUZZXdaaXballs
jVaaYZaaYballs $
WSUUdbklXbam
aaZZZahZYbam cho
ZaZZZZhYYbam dau
YjZZYYaYcban
TieWfXXeWban #
cfXVWWYYmban $
cTVXaacZmban .
ViaaWeaaXban @car fuel and parts
VjaeYZZbWban @clothes and shoes
gbZZXYYZcban @electronics
UiaZWYcaeban @family
VkceVcZZUban @groceries
ZgaaYZaaYban @selling and takings
ZicXXYYZbban @times and dates
WiaZaaabYban acc
WhaaaaaaYban ao
SkcfYYZaWban banh
XdZafZYZbban bao
WfYfYYZeXban bo
ajZdWYabVban ca
WlZYXWZZeban cai
WiaaYabbXban cap
ZfcWVebYbban cho
WcZXWYdYmban co
TiaZXZdaeban con
UfaaYYdadban cung
VkgYXZaaVban dc
WiZaaZaaZban dien
WhaZaaabXban dong
SkdiYZYbPban duoc
WfabXfaaXban ga
cfaaXZbaVban ghe
hWaaXZababan gia
VkZZZbZbWban ha
WgaZZaabZban hai
TfaZcXidUban hang
VjaaYaabXban heo
UmaYZaabWban het
YhZaZZaaYban hoa
jXaaZZabWban hoc
WgYeZZaaWban hom
bcZYWaYWjban huy
iUbaZaabWban iphone
ZeZaZZgYXban khong
gWYXXZXakban la
chaZXZaaWban lai
YcYZaZiZXban lam
YaXXhXaadban le
WiZYcZdZWban lua
WgbYZYXZhban may
hXbaZZabWban minh
WhaaaaabXban mo
nSaaZaaaVban muon
YeaZWXaahban nha
hWaaZaZbXban nhac
YfZaaZabXban nuoc
YhbaXaZbXban o
gTYXdYXedban oi
XgaZZaabYban phan
iZZYZYXYdban phim
kVaZYZbbYban pho
ceaZYcaaVban quan
bbZZZfYZYban quyen
ehZZVZabXban rau
VjaaZZabYban sach
ZZXZZZXZlban ten
fWadYeYZWban than
VkZZbfZYTban tra
ViaaZdaaWban trai
jVcXfXZaWban tru
WhZaXeaZXban trung
WiaaZaabWban vang
feaZXZbbVban ve
WkZaYZbbXban vo
SjZZYYaafban xe
XhcZYZaaXban xoi
hVZZXZaacbana*
fXaaYaabYbananas $
hWaaZZbbZband $
jWZZeYZZXband*
gUYXdUhZdbang
YcZZjZZaWbang $
jcZZXaYaXbang .
VYXcXaXambang @asking
XZYYYZgZgbang @times and dates
YaZWYbZakbang bao
YaZaaaiZWbang giong
gXaaZaaaZbang keo
hVaZXaYZfbang lai
XZYXYaZbmbang may
iZXZdZaaWbang the
aaZbZagZXbang tieng
ZafadYXZYbang yen
acaaddaZVbanh #
iUaadYaaWbanh $
WgZZYYabebanh .
gXaZeYaZXbanh bao
kWbaWZbbWbanh can
kVbbXZabXbanh canh
gXaaYZaaZbanh cuon
gXaaYabaYbanh da
eaYZUbZZfbanh kem
faaaXZbbXbanh sinh
jWaaYZbbXbanh tet
bbbccbYaVbanh trang
kXaZXXbbYbanh trung
bVbahYbbXbanh xeo
WgZTcZYahbank
XiYYWYZagbank $
ZgXZWXfZdbank .
iUZadYaaYbank fee
XgaaZaabXbank gave
YhaaYZaaYbank*
YZZhXYZYfbao
gcZXaYaaYbao $
gVZYeXYZdbao .
UaSnXYgZabao cao
iWZYfYbaXbao duong
UWaYYZabobao gia
VUiXYZXambao gio
jWaaZZbbWbao ho
WWaZZaabkbao khi
TWbjYZaaebao nhieu
bVbaYabbfbao nuoc
bcYYfXZabbao tang
YfaaZYbbYbao tho
XYZYdYaahbao thuc
VadjYYZbWbao tien
iVZYYeaaYbao tri
agaYVYaadbao ve
idZZXXZaZbap
ffZZYYaaWbap $
cgYYaXaZabar
fYaaXZbbZbarber $
bgaaYYaZYbarr*
iXaaYZaaXbask*
fXabZZaaYbasket
fcaaXYaaYbass
hWYTZahWebat
iWaaXZabXbat $
YXaaZaYZjbat @benefits and allowances
cWZZZZYZibat che
ZZYYZakZYbat dau
kWaaYaaaXbath
gXaaZaaaYbath @household things
gXaaZaaaYbath towels
hZXXbbXXdbatt*
kVZaXZaaabatteries
gWZaZZaacbatteries $
fYaaZaaaXbatteries .
feaaYYaZWbattery $
XXaZYaaajbattery left
iZWWaYYZhbau
cWXWYaaalbau #
cdYXWYaagbay #
dfgXUXZZabay $
ZWYZiXZZgbay .
ZZXiZaZaYbay @asking
WYYaaaZaibay cat
XYXaXXggbbay gio
hWZZXfaaXbay mau
aaaaZgZZXbay xoa
cWVldYZZWbc
YZXiZZaaYbc thang
dgZaXYaaXbday
dbWXgbVYcbe
aeWXeWZYhbe #
eWXYjVbXcbe $
XYZZZaabgbe @places
XYZZZaabgbe @rent and housing
XYZZZaabhbe home
VVaZZZaambe nang
hVaaYaabZbe phu
XYYaXgZafbe there
gYaZWZaYfbe tong
ZaYafZZbZbe under
gWaZXZaaebean*
gWZaWZaafbeans
gYaaYaaaXbeans $
faaaXaabXbear*
iYYYeZYYYbeca*
kYYYbaYYZbecause
fYZaYaaaYbecause @asking
fZZaYaaaYbecause i
YfaaZaaaZbech*
YfaaZZaaZbechstein
caZZYYZZhbed
XXaaZaaagbed .
bgaaXYaaXbedr*
hXZZfZZZXbeds*
gYaZZZabYbee
hWaaYaabYbeef
aXeVhaWWfbeen
YYYajZZZZbeen $
YXZZZaabfbeen @selling and takings
YaYZZaZahbeen here
YXZZZaabgbeen sold
hXXaZcYXcbeer
gZaaZaZaXbeer #
gUZZXcaZebeer $
fXaZZcaaYbeer .
XZaaXaZahbeer is
iVZZWeZZbbeer*
iVZZWdZZbbeers
hXaaYZabXbeers $
ZYYYZZfZgbegin .
aYZaYYZaibeli*
cYZaZYZagbelieve
XWabZZabhbelieve it
eYYYWaYdgbell
ZXYYkaYZcbelo*
YYYZlbYZXbelongs
ZaZZfaaZYbelongs to
YZZagZaaZbelongs under
hXaaZaaaYbelt
hXaaYaaaYbelt $
iYZYXXZadben $
UiYZXZbbdben @buying
ZcZZfcZYXben @giving money
gZYdYZabXben @places
fXZZYfaaXben @times and dates
ZYYgZaeaWben nao
VffaYZabXben noi
ZXaaYaaZibenc*
ZXaaYaaZgbench
XYaaZaaZgbench #
XmZZXZaZXbene*
WjaaYaaaYbenefit
WjaaYaaaYbenefit $
biZZYZaZYbenefits
XiaaYaaZZbenefits $
gTYZXfaacbenh $
hXaaaZbbWbenh .
YghXXdYYXbens
dbYXcYXYgbeo
feWebeXWTbep
gWaaYdaZYbep tu
gYaaZaaaWberl*
gYaaZaaaWberlin
ZgTgVWaYhbest
YXXcYYdZibest .
aYXhaaZbYbest @times and dates
egaVUbdYYbet
iWZZZabbXbet on
XYcZYfYadbets
abdfaVVWebett*
dYfWfXXYabetta
bWbiWXXYgbetter
XZddXYYZfbetter .
eUhWVXhZbbetw*
eUhWVXhZcbetween
WYhaXZZaebetween #
iWZYcaaaYbhnt
fUbSdhZTfbi
bhaaXXbbVbi $
aYabYgbZYbi @insurance taxes and fees
ddXYWWaZhbi da
YYZaZeZYgbi huy
YaaaZfaZZbi lap
XZeZYYdYfbi mat
lWabXXbbXbi phat
lTaahVaZWbi tru
YaZaZhaYYbi trung
ebbVagWWbbia
YgZaXeaaWbia #
iSaaafaaVbia $
UhZYXgZYdbia .
gWabZZaaYbia hoi
gXaaZabaXbib
jVaaXabbXbich $
haZZWdaZVbida
cZXeTdYYgbien
bcXXTbjShbiet
YYYcZZWajbiet @asking
ZaaZZaYahbiet @wishing and planning
ceYlZXYXTbieu
SmfYYYbbWbieu $
VYVqYYbYbbieu do
gddYXXZYabig
hWeZYZaaYbig @buying
dVZaZZabebig @shops and brands
gYabYYaaYbig one
hWZaZaabYbig shop
WXdfVYcYibigg*
ZZYXWZeZjbigger
ZZZYXZcZibigger .
XYdfZZXZcbiggest
gdZZXXaabbike $
WceYYYaZgbike .
XgaaZaaaYbike sold
gVXbbZdZZbill
kZZYUcZaYbill $
aXXXWcgdcbill .
lVaaXZabYbill came
gXYfWZbbWbill for
XaZZYZaahbill of
YaZafZabXbill should
gWZZdZabWbill was
XXhcVWeXebill*
YWidVWeYdbills
hXaaZaabXbills $
hSZeceXYYbim
iVZZVhaaWbim $
egXZUfYWcbin
hXabZYbZYbin $
WYZaYkaZZbin the
ffXaacXaUbing*
feXZacXbUbingo
iXaaZZaZZbingo $
hcahXYWVYbinh
hWYdXYababinh #
jeYXVXYXebinh $
gXaZYabbZbinh ac
gVaadaaaWbinh ga
lWbaXZbaWbinh gas
ZZYhZaabXbinh moi
cYZhZZZbXbinh mot
YXZgaaabXbinh quan
fYaaXZbaZbinh sua
hWZadZaaXbird
hVaaZZbbYbirthday $
hWabYZabZbirthday card
YgZaaabbXbirthday from
XYZaYYbbjbirthday is
WjcYbYaaWbirthday money
fXZaZabaZbiscuit $
gaaaYZbaXbiscuits
ZgZYYcaaYbisi
dfXYVXYYjbit
hYaaYaabWbit expensive
cYZaYZZZfbitc*
dZZZXZZZgbitcoin
faaaZaaaXbitcoin $
ZYZZZaZZhbite*
ZYZZZaZZhbites
YZZaZaaagbites @feelings and greetings
YZZaZaaagbites ugh
cbZYXZgVebiết
ceccZZaZUbiếu
XaXlZaaaXbiểu
hZcZVXYYeblac*
hUcaWYZZeblack
iXaaZaaaWblack @clothes and shoes
lWaaYZaaXblad*
fYaaZaaaYblade
kWaaZZaaYblades
hXaaYaaaZblades $
iWZaYZaaYblan*
hXaaYaaaYblanks
fXaaZZaaYblea*
XdYYYcYYhbles*
WdYZYcYYibless
YYZaZZZZjbless you
YfXYcXZZfblock
ceXYWYZZibloo*
afXYWYZZiblood
WXaZZaaaiblood @groceries
dXYZZaaZgblood @health and units
hXaaYZbbXblood @school and books
dXYZZaaZfblood pressure
WXaZZaaaiblood sugar
hXaaZZbbXblood test
gVZZWdaacblou*
gVYZXdaabblouse
cZZZZZZZgblow*
iXaaZZaaXblue*
ZbabYgZZXbmt
bcUqWXXZYbn
YYWlZaZbYbn .
YZXkaZZbXbn tien
YYYiYaabXbnhi*
ZVVYVlXlZbo
dTYZUiaYibo #
hVYXYjZVbbo $
dbYYUaXoVbo .
bcYbYiYYWbo bot
VVZaWmZfXbo cai
TXZZZqcZXbo chi
UlaaYabZWbo cho
WjbbZWcaXbo chuyen
cWYZVgYlVbo di
YZZZZjbYYbo dong
TqbaZVbZXbo gui
kWbaZYbZWbo heo
ZZZZZgbZabo het
gWaaYbbaXbo hoa
hYbaZYbaYbo kho
WXcbVmbWZbo khoan
ageZYXaZVbo me
iWbaZYbZYbo ong
fYYYaTYoVbo qua
iWYaXjbXUbo ra
jVaaYZbaYbo thang
VYfXfeaZYbo thu
hYaaaYbZYbo thung
eXYWaXbYjbo thuoc
dUYcXggXXbo tien
WdZaZXbZhbo tra
XhZeYXZaZbo tu
gYaadYaYYbo vao
WgcbeYZaUboa
WjZabZaaWboa $
dfXbVXZZdboar*
jUaaYaabXboard game
cdccVYYYcboat
ZcfZYYaaXboats
gWYZYZZafbob
gYaaZaaaYbob .
hZcYWaYZbboba
fcZaXbZaYbobb*
keZZVYZaWboc
gbaaWZaaYboc xep
ggbYZbWWYboi
YfaaXabbYboi #
pVZaXZaZXboi $
gZZaYaabXboi cho
TmZbXYabXboi duong
iZbXVjYZUbom
iXZZYZbbZbom $
eXcZYgYYXbom hang
eaYXfYYYbbon
eXZZXaZafbon #
VkaaXaaaYbond
YgZZcZZaYbond*
YfZZdZZaYbonds
ceUaZcXYfbong
hVbaYZbbXbong #
ghaZVYbaUbong $
hVYXYabbebong .
ZgaZYdbaVbong da
dRYZdcZZgbong den
WgaaZaaaYbong ki
WlXWcYYYcbonu*
VlXXcYYYdbonus
amZaWZaaVbonus $
WgaaYaaZcbonus .
WhZaYZZbabonus of
gdaaXYaaVbook $
WgaaZaabYbook royalties
gaZabYaaWbooked
fYaaZaaaXbooked a
ZfWYadYZbbooking
gUYaWcZZfboom
gZbccZXXXboot*
gTadbXYZcbooth
gbdWabYYYboots
icZaYYbbVboots $
aYgZZdZZYboots .
qXbaZTYZXbop
qYaaZTYZYbop $
aXYbYZZZjborn
YYYYZaZakborn in
hcXYWfYYaborr*
jdYZYXabVborrowed
jcZZYYabUborrowed $
acUXagXZfboss
XfZaaabbXboss gave
XiZaYZbbXboss give
YWXYYfZdgboss is
YTTZfdfXhbot
UhYabjYYVbot #
aUYZjfYZYbot $
XbVeTbfUkbot .
ZXZZkYbaXbot cho
YZZZZZdafbot co
WYachZbaXbot con
bTZeeZXYfbot giat
YZaaYajaXbot hieu
gXbaYaabXbot mi
XXZYXgYagbot mot
WXXXWXhfibot oi
ecUZahdWWboth
YfYZXZfaYboth .
gWaaZaaaZboth @family
gXaaZaaaZboth kids
ZZZZZZYhbboth*
ZZZZZZZiYbother
ZZZZZZZiYbother .
bgWXcZYXcbott*
egZZWcZaWbottle
iWabYYabYbottle $
XfaaZZaaZbottle deposit
gWaaZaaaYbottle of
XfaaZaaaZbottle returns
ZgXZcYZYdbottles
XgabZZaaYbottles back
fdgZZYXYWboug*
edgYZZXYWbought
faZbXZabXbought #
YeXagYaaXbought $
jUYaXZaabbought a
YZhYZaZbYbought for
aYhXaaabYbought in
YiZbZYabWbought my
ccYZWjZYWboun*
cWZaYjZZYbounced
hWZaYZaaZbow
haaaYZaZXbowl
fbaaYZaZXbowl $
fgXYbcYZUbox
gcYZWYZZdboxe*
gcYYWYZZdboxes
hcZZXZaaWboxes $
iZZZWaaaZboy
gXXYdaYZcbrac*
bebYfYYZWbrai*
fXaaZaaaYbrake
fWaacZaaZbras*
gWUeacXYdbrea*
fZZYcYZaabread $
cYXgYeZaXbreakdown
YbXgaZabZbreakdown of
gVYYWcZYhbreakfast
kWaaYZbaXbreakfast $
bZZZYZZbgbreakfast .
fXaaZaabYbreast
agcYWaZZbbrid*
gXaaZZaaYbridge
VYdgbaWYebrin*
WUefcbXYebring
aZkXYZabXbring @repairs and services
aaUhaaZbYbring in
aZkXYZaaXbring up
cWZagaaaYbris*
bWaafaaaYbrisket
XXYZYeZegbro .
fcZaYZaaXbroa*
iaWdXbWXcbrok*
haXfaWXYbbroke
hYabaZaaWbrother $
WhZaZZaaYbrother in
XgaaaZabYbrother returned
SjYaafYYabrou*
SjZaafYYbbrought
XgaaYZaaZbrought $
XfaaYcaaYbrought the
gWaaZZaaZbrunch $
hXaaYbaaYbrus*
fXaaZbaaYbrushes
fYaaYZaaZbrushes $
cbWVdeYXfbtc
eUZZdZaadbtc $
ebaVdWYXgbtw
fXaaZabbYbtw @giving money
fbVdTebXabu
fXaaZaaaYbu @giving money
iYaaYZZbXbu cho
ViaZaaabXbu dat
gXbZaYbaYbu them
ZZjZZcTaZbua
VigXcYYaWbua #
bcbYXXagXbua $
cYZZYgbaXbua com
YZgZaYaZYbua di
cegWXYabWbua hom
XXjXXYYahbua nao
ceVeXbYYcbua nay
YYYYaYZZlbua ni
ZZfZZZaaZbua thu
ZWYZgeaaXbua trua
gXaZYdaaYbubb*
gXaaXcaaYbubble
fYaZXdaaYbubble @drinks
hYaaYYaaZbubble tea
ieYZXbYZWbuck*
efZaYYZaXbucket
fXZZZdaaYbucks
ZXXfWZfYfbudg*
XYZeYaYagbudget is
fVZaXcaZcbuff*
gVYaYdaZcbuffet
ViZaXYXYibug
jXbbXZaZXbugi
ZZZYZaZZibugs
ZZZYZaZZibugs .
baXYdXYZgbui
hXaaYZbaWbui $
fbaaXaaaXbulb
gXaaZZaaYbulb $
fZZaYZaaXbulbs
fWaaaaabYbulbs for
XcaYiZaaWbump
hbXWfZYYabun
dgaaVZabWbun $
eUXZjUaYfbun bo
gWaaWeaaYbun ca
lWbaVZbbXbun cha
fYbaYabbXbun hen
hXaaYZaaZbun mam
gXaaYZbaYbun nuoc
aeZZfYZZWbun rieu
iYaZYZaaZbun thang
ecXYVcZYgbung
gXZZYdZZYbung*
cWYYXYfZibuoc
WYZZZZbakbuoc .
cgbWcaXXabuoi
ekYaUZacTbuoi $
WfYZYYaagbuoi sang
baWcVbXXkbuon
WXZZZZaZlbuon ngu
ZZZYaaaZgbuon qua
gWaacaZbXbup
gWaacaZbXbup be
gbYYbYZZaburg*
gbZYbXZZaburger
hWaaYZaaYburger $
eYXhZZZaXburn
fXZZXfaZYburr*
fXZZYgaZYburrito
YfaaZaaaZburs*
YgaaZaaaZbursary
XgaaZaaaZbursary $
iYWWZbYYgbus
dXZYVZabibus #
lTZaaWababus $
gXaaaZbbXbus day
XYaaYZbaibus leaves
iXaaYaabXbus to
cXXYlYcZWbusi*
cXYYkYcZWbusiness
fXZZYcaaYbusker
XXabYaabhbust
XXaaYaaahbust #
fcXXfdVVbbut
cfZYYVZXhbut $
gYaaYZbbZbut @drinks
gYaaYZabYbut @receiving money
gYaaZYabYbut got
XZabhZaaYbut it
gXaaYYbbZbut the
gXaaZbaaXbutc*
gYaaYaaaYbutcher
hWaaYabaYbutter $
fXaabZaaYbuu
aRhaXeXXibuy
WYZaWdZaibuy a
hWeaZZYaXbuy in
YYZbXaaagbuy it
aagUaaZaYbuy last
aZhYaZZZYbuy on
hZZaYYbbXbuy one
dXYcXZYZhbuyi*
dXZcXZZZhbuying
fTYYdZaZfbuyt
gVaafXbbVbuyt $
aYZZXZabhbuyt so
bWZZYcZYibuồn
fXaaYeZZYbvs
WacdVZaYhby
WdYYYYZYlby #
aWYYdYaahby $
aZYjYaYaZby @asking
XXWiWfYcbby @correcting
hWZaYYaeXby @gifts and occasions
XbheWXWYeby @times and dates
hWZaYYaeWby card
ZZZjYaYaYby category
ZXhbZZaaYby day
ZZYZYZfZdby default
XYZZaaabgby friday
aYXhaaZbZby month
WhZYZZabbby noon
ZZgYZZabZby one
cYYYYeYXhbye
cgXbXbXYcbài
hZXXXXbccbàn
TgcdYYaZbbán
TaUhVabcibáo
gaZaWYcaabát
fXZacZaaXbãi
ZgbaXaaaWbì
fcZfXYXYXbình
eaadeTXZZbò
iWaaYZbaZbó
fXaZbaaaZbón
jYbaZVZaYbóp
faYdWdbZVbù
gaYYdZYYabún
ddZZdcZYUbút
jXaaZZZaXbăng
gWbbZZbaXbơ
gYbaaYZYbbơi
XYZZZZdZfbước
gcZeXYZaWbạc
hYYZVdcYabản
gaWdWYbZabảng
YWXXdZfhYbấm
dZYYYZaagbầu
XXZZZZdahbật
jYaaYZabWbắn
gaaaZZaaXbắp
bWaUeWfaebằng
gWZZYZaacbến
iYZZWYaabbể
fRaWdfbWdbị
gXaaYaabYbọc
bTVZVkZkXbỏ
ZibYVVaXhbố
fYbaZYbaXbồ
ZgZbYZaaYbồi
WiZYXZZaebổng
bdcbYVaaabộ
fWZcaXYZebột
VaZZjhYYVbớt
ZZgaZbWbabữa
fWZaYZaacc #
fXaaZaaaYc $
ehXWbbYYZca $
ThXeWbXdbca .
dbXgXXYZbca @asking
acUfVeeYZca @times and dates
iWaaZZabWca ban
aZXgaZabXca bao
bWaaYZaagca buoi
XgbaXaabYca cho
YfaaZaZaXca duoc
WheYXaYaYca gui
ZYfYYeZaZca khoan
dWZafabZXca linh
XgaaeYZZXca loc
dVXmYZaaVca nam
WcYXXeZahca ngay
hVYfXYbaYca nha
gYZZYabbYca phong
bZZfZaaaXca thay
nUaYXZbbXca thu
VdZaiZbaWca toi
ZhYdXYfaTca tuan
hYZaXdaZXcab
iWaaYZabYcab $
ccXZgYaaWcabi*
ccXZgYaaWcabin
iXaaYZaaXcabl*
hXaaYZaaYcable
fXaaZaaaYcables
TaofUaZZXcac
XXmYXbbZXcac @deleting
YgcYXZZabcac @family
ZZhYZZZbZcac @giving money
ZYfdYYaaZcac @receiving money
XWidXcbYYcac @tools and materials
ZZfZaZabZcac giao
XXmXXbbaXcac khoan
YWmZZZZaZcac lan
YYWXXXzWVcach
ZaWWaajaZcach @asking
aaZaYZgaZcach @correcting
aaaaYZfaZcach @repairs and services
ZZZZYalXYcach dung
ZZYZYYmXYcach ghi
aaZZYagaYcach nao
ZaZZYajZYcach sua
aaYWaagaZcach xem
ZaZZaWjYZcach xoa
ecXaiVYYYcafe
gYZafXaZWcafe $
icZZYYaaWcafe .
VgZaYZaaecafe on
YZaWbkYbXcai
fWZaZfaZYcai #
hbcYZlXVQcai $
YSeYahWYhcai .
YXYbcfWdYcai @asking
ZXgaeXZZXcai @bills phone and internet
cdYaWgaaVcai @car fuel and parts
YfYYZeZXccai @clothes and shoes
XYfadiYVWcai @deleting
XYZaegaZZcai @drinks
XYcXfgZYYcai @games music and films
XXYZdkZXbcai @gifts and occasions
aeVYYYeXgcai @household things
XXZafdaaZcai @insurance taxes and fees
YZYZgdaaYcai @medicine and doctors
TiYZadeaVcai @receiving money
UZXXgdcbbcai @times and dates
XYZadhZYYcai @transport
YYaaYiaZZcai @wages and income
WgZaXfZaXcai @weather and sport results
aYWXdhYWgcai ao
XhZaXYaaccai ban
hZZdXYabXcai banh
gWaaYdaaYcai but
gXYZebZZXcai com
XYZaekZXXcai cuoi
VgYYbbaZccai dam
aaaaZVZjYcai dang
XYXXggWeZcai do
VgZaXhZZXcai dong
ciaaXWZYbcai ghe
YZleXYYaVcai gi
ZZgaaYaaYcai hoa
ZZcXZYjaXcai hu
hWYbXeaaXcai khac
YZgaeeXVXcai khoan
ZdYaYYZafcai kinh
eWZXZcYZhcai lo
bVWZWiZaecai luong
YdVYWWgZkcai may
fXhZXYaaXcai moi
XWVVcdjhVcai nay
VgZZbcZZbcai noi
XXZagdaZZcai phat
jXbaXZaaXcai quan
bhZaXXZabcai quat
ZZaaYhZZYcai sau
YZZaYiaYZcai taxi
YYZYeiZZYcai tien
XYZadfaaZcai tra
ViYZXXZZicai tu
ZdZaWYZagcai tui
WWfXffWcXcai vua
WhabYZabZcai win
YZaaZfaaZcai xang
fbZZYZZdXcalc*
gXZZZaaaYcalculator
ZcbXXZYahcale*
XcbYYaYahcalendar
YdbUfUXaicall
aYaaiZaZWcall it
YXZZYaaajcall me
aYVYccWcgcall*
ZVYYceYYhcalled
YZZZZYaahcalled #
YYaZZYbagcalled me
ZXZaYZbbfcalls
fYaaZZaaZcalp*
fYaaZZaaZcalpol
edbUdXYZccam
dgZabYaaUcam $
VkYbYYbbYcam cai
VheZZZZaXcam hoa
UgXWVXYdocam on
gWZeZaZaXcam trai
aicXcbVWZcame
giYZVZabWcame $
VfZZaeZYccame back
SlfZWYYabcame in
hUdecXZZUcame out
WiZZZcabXcame through
XhZaZZabZcame thru
gbVYdXZabcame to
YXaaaZaafcamera .
heYYWYaaXcamp
hbZZYZaaYcamp $
gVgXgXYYWcamp*
fYYZeZaaYcampsite
aZWTZaigacan
fgYZUXZZdcan #
gfZYRXYYican $
eXYXWbWmYcan .
abZZZZXiYcan dau
baXZYZdfXcan ghi
YZYZYkdZXcan go
WYdSWWpYfcan i
aaZZZaiZYcan it
YYZahZZbZcan lai
VjdZYaYaXcan mu
WaZbXYZalcan mua
YZXYbYgaecan my
YXZZZYXlccan nua
YZYYZbabhcan only
ZZZZaZgbXcan two
YVZcdbbWfcan u
dSYYfdfVacan you
geXYeWcXWcana*
XdZZfYdYYcanadian
jYZaYZZaYcanal
YYVXSdWohcanc*
ZWWYVdWnccancel
ZaZaZXYlXcancel .
ZaZaYZahYcancel that
XYZbZiZWdcancel the
ZZYaUeaVlcancelled
fXaaZbaaYcandle
fcZaZZbaWcandles .
iZeaWZYaWcang
eeWWZVXegcanh
hdaaWYaaVcanh $
VdZZYaZahcanh @giving money
gaaaYZaaWcanh @groceries
fZZZZZZabcanh @religion and donations
YYaZZaaafcanh @school and books
WXaZYaaakcanh bao
fZZZZZZabcanh chua
WYZaaaZaicanh luc
gWaaZaaaYcani*
gWaaZaaaYcanin
fWaaZaaaZcanin #
aYaaYaZafcann*
aZaaYaZagcannot
WhYedYZZWcans
YiZaYZaaYcans $
fccWVYaWfcant
XZaZXaaaicant afford
ZaYZaZYZhcant log
XaZaZZaagcant sleep
gYaZYcaaXcant*
gXaZYcaaXcanteen
iXaaZZaaYcanv*
gYaaZaaaYcanva
fXZacYZaYcanx*
fXZacYZaYcanxi
cYTkTZdXgcao
aVZgZZaaecao #
bSZXVgYZncao $
hWaZaaZbYcao dan
jWbaXZabXcao lau
YYahaaZaYcao quy
geaaXZZaWcao su
XWXlabZcWcao thang
fWaYYZabecao toc
gXXfaaYaWcao tuan
gXaZZZcaXcao voi
afaXhWWYbcap
dUZZXZZajcap #
fdZZYYZZacap $
XbgYcZZaXcap betta
XgZZXabbacap binh
fXaaZaabYcap cho
dVaZmYaZUcap nhat
bfYYWYaaecar $
XVbbZZabhcar can
XgZaXZaaccar is
ibZZYZabVcar park
bYfYYaabYcar stuff
fUXYceZZdcar wash
gcbZYZZZXcara*
gbaZYZaaXcaravan
agaZYZaaXcarb*
jbXWXdWbacard
jbYZWcZYYcard $
idYZcYZZTcard .
gXaaZaabXcard and
hYYYcXeaUcard*
hWYZdYeaVcards
iVaaYZaaZcards $
fbZaZYbaXcards .
gWaaeZaaYcarl*
gWaaeZaaYcarlos
ibZaXYaaXcarr*
gYaaYaaaYcarrier
WiaaZZaaYcars
XfaaZaaaYcars $
hXaaYZaaYcarton
hWeYYZabYcarv*
hcZZbXZaWcase
ibaaWZaaXcase $
bjdcbTaWVcash
YkZZXZaaXcash $
ahbXaWbYZcash .
WgaaZaaaZcash @refunds and paybacks
WfaaZZaaZcash back
jVaaZZbbXcash out
WjceceWVTcash*
UlYZddZXWcashback
WnaaWYaYYcashback $
egZZVZaaVcat #
bWYZYYYgfcat canh
aUZYfdaZccat food
iWaaZaaaXcat kinh
iVbZaaaaXcat lo
iWaZYbbaXcat mi
gWaaZZbaZcat sitter
aeYYbXXYfcat toc
fVaaZdaaYcat ve
VccfdagVTcate*
ZZWcZZiaXcategories
ZZXeZZgaYcategories .
YYchfXeVWcategory
WfgXXeZZXcatering
YZXfbXbYecats
YXZZZZcZhcats .
ebXTcZZdccau
kbaaVYaZWcau $
gXbaZZaaXcau @groceries
eWbaYgaZWcau duong
YZZaYXbiZcau vua
WfZZXYZedcaug*
WgZZXYZeccaught
XhaaYabaXcaught @repairs and services
XhaaYabaXcaught up
feZUbcWXccay
kVZaXYbbXcay #
jZYZbXZZacay $
XUaZXabbjcay so
VjZaYZbbYcay thue
bfaaWXYYfcent*
iXaaYZaaYcert
fbZaYZaaYcertificate
jbXcThYYVcf
kXZaXYbaYcf $
hZXXbbXXdcha
iXaaWZbaYcha $
iWbaXZbbYcha ca
gXaaYabbXcha con
cUYYWXZdnchac
ggYYaZYaVchai
efaaVZbbVchai $
feZZXZZaZchai .
XgaaZaaaYchai ban
gXbaYaaaYchai nuoc
hcXZZaYYachai*
gbaaXZaaXchain
hXaaYZaaYchain $
fYZaYaabZchainsaw
gaZZXYaacchair $
gXZZYZaZdchal*
gXaaYaaaZchalk
gYaaYaaaZchalk $
efWWVXbYhcham
fcaXdYWWdchan
hWaaZabbWchan #
mVZaWYabZchan $
gWaaZZaaYchan ga
YYZZZZbahchan qua
cYXUgZcbcchan*
cXZZWgXYhchang
bYXViVfXdchange
XYbbgaaaXchange #
YaZYdafZYchange date
WYZZkXddVchange it
XaaaYacYfchange language
WYbbhaaaXchange lunch
WXZZbZdXkchange my
kZbbVZaZXchange oil
WZaagaaaYchange rent
YaaahZZaXchange that
fWYZeXfXachange the
XZaZcZZZhchange to
fdYYWcYhUchanged
YZZaZZZjYchanged my
iYbbXZaZYchanged the
bfaZXZbbYchanh $
daaZXdXWhchao
ccYcUcZZdchao ban
XXZZYZbajchao buoi
fWaZYfaaWchao long
ZcYcXYZZgchap*
YWZZYaaajchapter
YWZZZaaaichapter #
fZadbeYVVchar*
icZZWYaaXcharge $
fWdXgbbZScharged
eWZahYabWcharged $
iXZaYabbXcharged me
hTcYceYZXcharger
fXZaZbZabcharger .
gbZaXaaaXcharges
YgZZYdZZZcharging
haeYXYZaXcharity
XZXlXXaYechart
YaYiYZcZYchart .
aZXgZaYbZchart of
ZVYYWXYjkchat
YXaZXZahechat .
VYaaZabYjchat qua
fXZZYgZaXchat*
fXZZYgZaXchatgpt
hYaaZYZaYchatgpt $
iaZXVYZadchau $
UaadWcgaachau .
ZdYfYZaaXchau bieu
WhadZZaaXchau cho
YYfaZYXZgchau ghi
iVaaZaabXchau noi
ceVcYYUhachay
WgXXfZYYfchay #
afaaYZbaXchay $
XfaaaaaaXchay ban
XXbaZZbYhchay bo
WlZYXZbbYchay grab
XYaZaaaZichay luc
jVaYZaaaYchay quang
WiaZYaaaZchay ship
VjZdXYZgUchay xe
fdWbaXWXfche
hbZZcYZZWche $
WfYZXZYYkche do
bYXbbXYYichea*
WXYdZZZaicheaper
XXaZYaabjcheaper online
aebWZbZfWchec*
bfaYYeTeXcheck
fhZZWZaZXcheck $
abYYfcZZXcheck .
YXYYYYZhhcheck in
gbXXbXYXhchee*
aXZZZZZYlcheers
gWZZeZbaXcheese
gXaaZZaaYchem
fXaaZZaaZchem @school and books
iYaaYZaaWchen $
YcZfZaYaYchen*
YdZgZZYaYchenh
bgYZXXeYbchep
ahYZWecaWcheq*
agYYWeaaXcheque
ZfaZZZabZcheque $
YgZaZYabZcheque from
cgZZXZaaZches*
bfZZXZaaachess
gXZadZaZXchet $
jYWcWZVagchi $
RTcfgXfVhchi .
ZZZaZafZZchi @family
VdZYeYaadchi @giving money
YXYYdaZbgchi @receiving money
eZXiZZZbVchi bao
TeajacUYachi cho
WgaaadZZYchi chu
lVYdQdbVdchi co
SUWabaYbrchi con
aaXWYaYckchi duoc
eXZaYafZYchi em
aamXYaXZXchi gi
afbXWZZadchi hai
VgZZeZabYchi hang
hXZaYaabXchi hanh
ZgcZYYabYchi hoa
YYahYfXaXchi hom
ZZZWaagbachi khac
dgVZUXYbhchi lan
YZiXYaZbZchi lon
XYXYhaYafchi ma
hWZcZaabYchi may
ZZYZZZkYYchi minh
YagYXdYaYchi muc
aZiXaaXbYchi nhung
gSYkfXXaUchi phi
fXZeYaYbXchi quy
ZXYfYeZaZchi t
XYbiZZZbYchi thang
hUWWffZbWchi thu
eXiWdYXaXchi tiet
cPjiRjbWUchi tieu
VhaXXZaafchi tinh
WkaZYZabWchi tra
YZXdXYhfWchi tu
aZZgaaaaYchi tuan
eZZWXahZXchi tui
geXXdZYaYchi vang
lVYYXabcXchi vua
eeXXZYgXXchia
beYZcdYaVchia $
gYaaZaabXchia @giving money
XgeZZaYbXchia @receiving money
gYaaZaabXchia cho
bYZcdXgYXchia doi
iVabXZaaZchia khoa
ZhaZXaabZchia lai
WhZaZaabYchia moi
ibaaWZZbWchia ra
jWYYXYiZXchia tien
iaXYccZZXchic*
kVaZcZaaVchicken
gYaaYaaaYchicken $
edYgWWWYechie*
afacYZabVchiec
WYXjZaabZchiem
ZZYgaaabYchiem @asking
XZYiZaabXchiem may
icaZXZaaWchien
hXaZYZbaYchien $
ebZaXXXYgchieu
XXZaZabbgchieu #
iZaaZaabUchieu $
gZbXaXXYfchieu nay
dgcZXZZZWchild
WhaaZaaaYchild benefit
iUaXaYYZechildcare
fXYZXZZafchildcare $
YXdcfZaaWchildminder
jWZaZaaaXchim $
agXdWXZbbchin
bYWejVeVZchin*
aYWfjVcWZchinh
YWaZmaZZXchinh lai
XZZZgaabZchinh ngay
WYaahaaaYchinh tien
fgXYVfaZUchip*
gYaaYZabZchipotle
biZZYYbaWchipped
biZZYYbaWchipped in
jUZZXeaaYchips
gWaaYZbbZchips $
iYZZXdZZYchir*
iYZZYdZZXchiropodist
cZWYcgWWechiu
bXZZWdYZjchiu .
fZaaZZaaYchiên
YYYgZaabachiếm
gYZYWZZaechiều
faWZZXfZacho #
aoXYcWYZWcho $
YYbXeagZXcho @asking
fUZdXZZaecho an
ecddWXdYVcho anh
ZYZYYXdZicho app
ZeZcgYWYYcho ba
kZZdXbYaUcho ban
iWaZZZbbWcho banh
ffbYVYbaXcho be
kZZaYYaaXcho bo
gbZaaYaaVcho ca
fZYZdcZYXcho cai
gcZaYZabVcho chau
aaeUaaYZfcho chi
ecZZYfXZXcho cho
faaXUccYccho chu
eecWfVXdTcho co
WXmaYZZbYcho coi
jZdfRYbZWcho con
jWaaZYaZYcho cu
hXaaZaaaYcho cun
iWZaZaabYcho dai
XdYZeYYYgcho de
eaccdaYXUcho di
XVXXhgYZfcho do
YZYZXYhhYcho dung
WhaaYaabYcho hang
gVXfdZZaWcho hoc
YXabhaaaYcho hong
iWZaYaZZbcho hung
hhZbUXZaVcho khach
gYaaaZabXcho kham
XZXZlVdZZcho khoan
bWZZffZYXcho lai
bVZbWYaajcho lan
XhaZZZabYcho lo
YefYZYaaXcho lop
WgaZYdabXcho luon
faecTcXZWcho ma
gaZXXYeZacho may
lUdcUbXYacho me
gUYgYXaaccho meo
PoeaUdZZYcho minh
VeYYXZYalcho moi
gWdaYZaaYcho mua
TmXYWefbVcho muon
XdYfZaaaYcho my
hXbaYZbaYcho na
jVZZZaabYcho nam
YZZWZZnZXcho nao
dVYZZZbbgcho ngoai
hWYZZbbbYcho ngoi
VgZbYaaZccho nha
iYZaZZZaYcho nho
hWaaZadaVcho no
iZZYYYYZdcho noi
ccXYZXZafcho ong
jWZZXZbbYcho phien
gZZYXZXbdcho phong
VbZXgZaaccho qua
YXZadgbZZcho roi
XYaahaabYcho sang
jYZZYZbbWcho sep
gWZaeaaaWcho sua
WgcfYZYaWcho t
YYfYfZZbZcho tang
kZcXaYabUcho thang
bXZZXZbbgcho thay
RkZYdXaZbcho them
eXZaXgaaXcho thieu
gXaaZabbYcho thit
iWaaXabbYcho tho
kUaZYZbbYcho thu
RpcdVXaaWcho thue
TqdZXXabUcho tien
XgaaZZabYcho truong
gWfbXZaaWcho tuan
bVgXbYWYicho tui
WYXZnZZbYcho vao
XfbebXWYbcho vay
bWaaYYbahcho ve
hTcWgYYZbcho vo
YXmbXYaaXcho xem
WYeeXYYZgcho xin
hUYddYaaZchoc*
fUXddYaaachocolate
gWZZdZaaXchocolate $
fZYZViZYZchoi $
gbZZYZabYchoi*
gcZZYZabXchoir
gXZaZaaaZchoir subs
bcXaSacahchon*
bcXaSabahchong
nUaZZZaaXchong $
VibaaZabWchong cho
fXaaZcZaYchong dia
VlaaZaaaVchong dua
XhaaaaaaWchong gui
iWaaaaaaWchong muon
UeaaYeZacchong tra
XaZZYZaZjchop*
XaZZYZaZjchopper
YnWYUZYccchot
WjabXZbaXchot $
VlaYZaaaWchot loi
XgYZXYaZfchot so
beffUVXXcchri*
YgaaaZaaXchristening
cbfeVWXXdchristmas
VccbYYZZhchristmas .
WfZaZaaaZchristmas bonus
XdYVjbaXachu
hWYZfaYaXchu #
agZZeYYaXchu $
RTdYkagYbchu .
afZZWcdaWchu @health and units
WXZajcaZYchu @travel
WlZZbZYaWchu cho
VgaaXdZabchu hang
YYaZgeZZXchu hong
WXZajcaZYchu k
ZaYbhXZZZchu khoan
XZablXZYWchu khong
WYaajZaaYchu ko
XYZbiaZZZchu lai
ZkZYUhaZUchu nha
fgcWZaZYVchu nhat
XfYZccZaYchu tra
hUaZXZZbechu tro
cbYYTYZalchu tu
VOifVdYcfchua
fYaaYZbbZchua #
idZZXYaaWchua $
TXmpWVVWbchua .
ZZXZbYabgchua ai
YXYZZXaeichua ban
ZaYZaZYaichua doc
TXeWafaZhchua dong
WTVXceYfjchua dua
daeYXYWiWchua ghi
XZcZajYYXchua lay
ZaZZZZaafchua ngu
ZVYYZfYZjchua nhan
YakXaYZbXchua nhi
YZnXZYZaXchua ta
TSbVVhZeochua tra
YaiYaZYaYchua vay
XedXYYYZfchua*
XedXYYYZfchuan
cfVaaVbYfchuc
hVaaZaabYchuc $
YYaZZZZbhchuc bot
YYZZZZaaichuc mung
iWbbYZbbWchuc trung
ZeYYXfdZXchuc*
eXYYYgdZYchuck
XXZYXeZZlchui
dbWYbahWYchun*
daWZbbgWXchung
hVaYXahbVchung #
cdZYcXgYVchung $
iWZZXcYbbchung @giving money
nVaZXZXbZchung chi
WmZaXZZaYchung khoan
gdWXZfVdWchuo*
kZYZWfYZVchuoc
dfaaYZZaXchuoi
ahaZXYYZcchuong
XibaYaabWchuong #
eVYZceZeWchuot
gXaaXabaYchuot logitech
bfWWTdgYcchup
ZVZZZZYZmchup #
efZaYXcbVchup anh
YcaaYgZaYchup ky
bhZYeYVXbchuy*
bhYYeYVXbchuyen
biYYRbaaechuyen $
XhbaZaaZXchuyen @wishing and planning
UnaZXbaaWchuyen can
ldYYUZccRchuyen cho
YYcZfZbaXchuyen da
hhVYfUZaUchuyen khoan
XfaaYaaaZchuyen lai
YfaaYaabYchuyen luong
YgZeXaZbXchuyen nay
fcbbWYaaYchuyen nham
YbYXkZZbXchuyen qua
VcYZgZZZdchuyen sang
ZgfXZYabVchuyen tien
WhbaYbaaXchuyên
XeeeUbXYachuyến
aZYZZaaZhchuyện
hWZaYdaZXchuộc
cbXcWbYXhchào
dXZZXZZZhchán
gWZZcZZaZchâu
hWZaYZZZdchùa
XYYYZaZakchúc
gcYaZYZaYchăn
TQhfWcYdfchưa
beZbUXYgbchạy
cYZaZaXZgchậm
iaZaYYaaXchậu
cXZZYZaahchắc
VfZZYZZagchế
fWWTaYiWichỉ
bZZYhYbXbchỉnh
ZdZVeXZdcchị
gWaaZaaaXchống
ZjXZXXZccchốt
ZcYbVYbbgchồng
fWaaZaaaYchổi
fWXZVXecechỗ
XWaahdaZYchớ
cVbZbZYdfchờ
gWbacYZYZchợ
UVYaoacZYchứ
YgaZYaabYchức
gcYYaZaaWchứng
YYZZYcZZhchửi
dUXbecYYdciga*
cUXbedYYdcigarettes
gWXYbbZZccine*
gVXYbbaZccinema
jXZaYZbbXcinema $
gcZaXZYaZcirc*
hbZaXZZZZcircle
djaaWaZZUck
XnaaXZaaUck $
mTZaYZabYck cho
UeeYdbZZXck dua
blYZWZaZXck lai
ahZYYYbbYck tien
bgXYWbbYcclai*
bfYYWabYcclaim
idZZWYbaVclass $
eeXcXiUVaclea*
beXXVgYZdclean
XgaaYZbbYclean #
bgaZXYabXcleaned
dTcXbeZZdcleaner
eVZaXbaadcleaner $
aXeYfcZaWcleaner .
kVZaYYbbYcleaners
hWZaYZabZcleaners wages
fbdeWWZZWcleaning
gXaaZZaaZcleaning $
dfUgWjXWWclear
ZaYZZhZaZclear the
UlaZYZbbYcleared
XgaaZaaaYcleared $
gXZaZaaaZclient $
WjYbYZbbWclient paid
YXabaZbafclient still
gXaaYaaaZclim*
gYaaYZaaZclimbing
gXZaYZaaaclin*
adXfVYYadclip
iXaaYaaaYclip*
gYZaYcaZYclippers
fcaaXYaZYcloa*
hXaaYaaaYclock $
bgUbTVVhhclos*
cbWcWXXhcclose
afaZYaaZYclose $
YjYYXYZYgclosed
ZYaZZZaahclosed .
YXaZZaaahcloses
YXaZaaaahcloses at
fXZfZZaaXcloud
gecbWYXZYclub
iaaZXZabXclub $
XgYcZZaaYclub*
cbYYdYYYfcm
ebaacZZaUcm $
fYagcXZYVcn
XRUWndZXkco #
hdUVjVVVhco $
VVWYngXXfco .
SYigUZcWeco @asking
aabZYgYYZco @deleting
VfXdfYccUco @family
cchWUbeYWco @giving money
cfWYbcWYcco @health and units
ecfaXYZaVco @insurance taxes and fees
UlZbWXZiVco @people and firms that pay
ZegVYYdZYco @receiving money
ccWdXXhZXco @times and dates
XgYXWedYbco @wages and income
dZYXaaYZgco @weather and sport results
cceWXXkYUco @wishing and planning
VXeXXZXbmco ai
ZaYZaaiZXco cach
abYZZZkXXco can
ddXZWhbYVco cho
cghZVXcZUco chu
ZWYZXYfaico dat
ZZYZZZlbVco doc
XXXhYZWajco du
XXmVVaaeZco ghi
YZhVYfWfWco gi
XfXZUeaZeco giao
WXZahXYYhco hai
ceXZUXXakco hanh
eXaaXakZUco hieu
gYaaZabbWco hon
WeZbXYZiYco khach
baoVXfTaVco khoan
WgZadZaaWco lien
ZZYjZaZaXco lo
XgXXWddYbco luong
YaYZZZgdWco luu
YYYZZZiaaco mat
ZYXdaYgbZco may
YacXYgXYeco mua
aZXkaZXbXco nao
VZabVYYbnco nen
UmXYabXabco nguoi
YYhYYYhaWco nhap
ZaYfaaZbXco nhieu
ZZeXYZgaYco nhung
WgaaXfaaWco ong
jacdVaYaVco phieu
chXZVeaaWco quan
aaXYZaaZhco sao
ZZZZZZchWco song
aXYYYYjadco the
ZYaafZaaYco them
agYeWZaaXco thue
YYeZZZYagco tien
eadZWYiZTco tu
SoYZdcYaUco tuc
hXZZZaZbYco voi
aYaYaagaXco xem
baZYaahaUco xuat
dgYZXcZZXcoac*
haZZYbaZXcoach
XgZaZaabZcoached
gWYfbYZZXcoal
icYYaZZaWcoat
hWYZeYabXcoat $
ehdWXcZcRcoc
eiXaVdZYXcoc $
VhaaZZbbYcoc banh
kSabaXaaacoc cho
iUaaZcaaWcoc nha
UkYaYabbZcoc truoc
VgZabXafYcoc vuon
chYZdYYZXcock*
XgZZdZZZZcockapoo
fYaaYaaaYcoco*
aeYYXXaahcod
VcXXcZXYmcode
YXZZYZZamcode #
gaYYedZZTcoffee $
eVXaTgZYjcoffee .
gWaaZZbbYcoffee and
XZaaYZaaicoffee is
gYYdYaabXcoffee this
XZaagZaaXcoffee to
aZZagYbbYcoffee was
dTgfcaXYXcoffees
jVZZdZabVcoffees $
cYahXcYZWcoffees .
XaZaZZaafcoffees cant
ZWpZXaWaZcoi
YYnbYWVZccoi .
aaiXaZZaXcoi bua
YajWaZZbZcoi chi
ZahbaYYbXcoi gium
ZZgXaZbbYcoi het
aahXaaYaXcoi hom
XXjZXYdeVcoi lai
ZZiZZZYaYcoi may
ZYiaZZYbYcoi thu
XZlXZZabYcoi tien
bhZYXfZYWcoin
gXaaYZaaYcoke $
hWZZcYaaacold
hXaZZZabYcole*
hXaZZYabYcoles
hXaZZZabYcoles $
idXcUaYZacoll*
chZZYZaaXcollected
iZZZYZabXcollection
cfXXWXcYgcolo*
cdYYXYYZgcolour
hZWWeeXXacom
hWaZYdbZXcom chay
hWZaYZbbYcom cho
YbWVaZZZncom chua
eVdYddaaVcom ga
cWaafYabWcom hen
aXafWfaaXcom hop
dYYZfYaaYcom khach
hYaaXZaaYcom nieu
gYaaYZaaXcom suon
mVbaWYbbVcom thuong
afZZhVaaVcom trua
iYaZXaabYcom tu
lWZbXZaaXcomb*
fXaaYaaaZcombs
YYZZYeZafcome .
eVWYWYbalcome*
fXZaaabbYcomedy
YXXYXZcbmcomes
XYZZZaabgcomes at
cVWXccXdgcomi*
VWXXccYeicoming
bdYdXXiUZcomm*
YZYYZZlZZcommands
gXaZZaaaZcommissary
gXaZZaaaZcommissary @rent and housing
hXaZZaaaZcommissary kitchen
biXgbXXYVcommission
TnZXeZYaXcommission $
feZiTYZbUcomp*
YfZaZZbbZcompany paid
ZZVlaaYaZcompare
ZaXgZaZbZcompare this
YbXiZaYbYcompared
YaXiZaYbYcompared to
WhaaZZaaZcompensation
WfaaZZbaZcompensation for
fXZYZafZYcomputer
WaXUeYfXjcon #
bYXTlVYZicon $
VVeccabZdcon .
ZZXhYaeZYcon @asking
gYbaYabZXcon @car fuel and parts
WfacZaZbXcon @giving money
YYYgYZfZYcon bao
aZYhaaZaXcon bn
faaZZcaZVcon bo
hWZZbYeaWcon ca
aXZgZabbYcon chau
aVfXUZZajcon co
ZiZYXeZaVcon dau
hYeZXYbaWcon di
YZeZWZYagcon doc
bhZZYaZaXcon dream
YeXjYaZaUcon du
ZXZaXZZdgcon dung
bgcbUWYYccon gai
XYbagZaaZcon ghi
ZZaaXZagbcon khoc
bddhYZXZTcon lai
aaZfZZZaYcon loi
YZZZZZaahcon luc
YYbfZZYaccon may
WeWdVdXYhcon meo
kWhZWYaaUcon mua
ZZXnYaXaWcon nhieu
cbZfYZZaWcon nho
RRfbeaXYncon no
XbadgZZaWcon nuoc
aYZcXaaafcon phai
WXYegZeZVcon so
cXZYYZZZicon sot
UUfeUZZalcon thieu
iWYiYZYZXcon tien
acYbUYYZjcon trai
hZaaXabbWcon xe
baZZYgaZYcon xoa
fZWXYdYZfconc*
jWaaZYbaXconcert ticket
iVXXWaiXcconf*
kXabYZaZXconference
bcXgeVWYacong
hjZWYYbbScong $
bUYddYXZhcong .
abZgXZaaYcong @giving money
WibYYabbYcong @times and dates
VdZYhZZZccong @wishing and planning
WkaZWaaaYcong @work done for others
ZaZgaaZaXcong bao
YbZgYZabYcong cho
fcYZcZZaVcong chung
gcaYWaabYcong doan
kYaZXYbZXcong duc
jUaaXabbYcong hai
dVXlXbZbWcong lai
TpZYWbbbVcong lam
XhZaYZbaYcong may
YZYhaaaaYcong nhieu
bZfXdYYZacong no
hWbaYabbYcong so
XYaajaZZZcong them
cgZZWabbWcong tho
ZXXjZaabZcong tien
VbfUZdYZgcong ty
YYYZYZdZhconn*
YYYZYZeZhconnect
gdYYWYZZdcons*
ZgZZZaaaYconservatory
ibWYZaXYdcont*
kZZZXYaaXcontribution
lVaaXZaaYcontribution $
gXaaZZaaYcontroller
eaYYVYdYgconv*
iVaZYaaaaconvention
XXaZXadZiconvert
eaYXXZYZicook*
caYYYaZZgcookies
hXaaYZaaYcool*
kXeZXYZaXcopa*
kWeZXZZaWcopay
iYZaZZaaYcopay $
jZZZYZZaXcopi*
geZaXYaZXcopp*
haaaYZabXcopy
fXaaZZabZcorner @buying
gXaaZZabZcorner @shops and brands
fXaaZZabZcorner shop
XgYZdYZdWcorp*
TZZZpXfYVcorr*
VYZZnXfYWcorrect
YZaafZaZZcorrect it
ZaZagZZZZcorrect the
WcaajZZZWcorrection
YYaafaaZZcorrection $
hWeZYZZZYcos
gOWkeWWZecost
dRYXhXaZjcost $
mTXjWZWaZcost me
eYYiXZabWcost of
fXXhYaZaWcost us
XVdjVVbYicost*
hXaaYabbWcosta
iWeZYZaaXcostco
gXZaZaaaZcostco $
RTdjYWcYkcosts
XaZYYZabicosts #
TVZYbYabocosts $
agZZYZbaXcoug*
fXaaZaaaZcough syrup
XhZaZabaYcoughed
XhZaZZbaYcoughed @repairs and services
XhZaYZbbXcoughed up
VcadecXXacoul*
VWbdfdXXccould
XYZZZYZbkcould get
cfZaXYabXcouldnt
acYSeddaXcoun*
effXVXYZZcouncil
jYbZWZaaZcouncil @insurance taxes and fees
jXbYXZZaacouncil tax
YXWWegdXdcount
YZZZfgZZYcount the
UdYZieZZVcounted
bgYYbXZZbcoup*
bfZZWZaaccouple
WhaaYaaaYcoupon $
gWZaZaaaYcoupons
jdXXZXYZdcour*
fXabYabbYcourier
jbXXaXYZccourse
lZaaWZaaVcourse $
YaZYYYabhcourse .
gWZaZZabacousin $
cgVdThWXacove*
ebYeWfYYWcover
ZiWbWeYZacovered
YYaaZgaaZcovered it
WgaaaZaaXcovered my
XfYeZYabXcovered the
gXaaYaabYcow
iZZZYZabXcowo*
gaaaaaaaVcp
gWZYYdadXcpa
gXZZYfaZXcpd
bcgXaYZZXcraf*
bdgYaXZZXcraft
ddYZXXZZfcras*
gaZZZZaaXcrat*
YXaZXaaakcraz*
YWaYXaabkcrazy
XXZZXaabjcrazy .
hVZbYYdaacream
iXaaYZaaXcream $
gXaaZaaaYcreams $
ZWaaiaaaXcreatine
geYYWYZZbcred*
gcYYXYZZccredit
kSZZYYaaccredit card
WjaaYZabYcredited
XfaaZaaaZcredited $
hWaaZaaaYcredits
hZZaXZaaXcrew
gYaaYZaaZcric*
gYaaYZaaYcricket
gXaaYZaaZcrisps $
hXaaYZbaYcroissant
gXaaZZbaYcroissant $
gWYdWgZYXcross
hXZdYYZaYcross $
cbfZYZZZYcrui*
cbgZYZZZYcruise
hVZZYYYZgcrus*
hVZZYYYZhcrush
gZaaZaaZYcrypto $
aZYXZajZacsv
fXZeYaaaXctru*
gYZZeZZaYctv
WjWXgfZaScty
YbZaYfbZZcty cho
XfabZYaaacty hoan
biYaWZbbXcty tra
ehUaXbcXXcu
fZaZXYZaccu #
ghYXUaXZccu $
bbWfWWdZdcu .
YXZZgZhZYcu @asking
gWaaacaaYcu @deleting
ZgZZbdZaVcu @giving money
ZfabZaaaXcu ban
fXaaZaabZcu chia
UjaaZZabYcu cho
kWaaXaabWcu hanh
afZZZZeZXcu voi
ceXXWZYahcua #
iYeXUXYZdcua $
dccbcdXZScua @family
cWZYhYeZXcua @times and dates
cafXbcYZVcua ba
agbaXYbbYcua bo
iVaaWdZaYcua chu
XXfYdgXZYcua co
cdafVeZZTcua con
fbaZYYabYcua hang
ZaWajWaZZcua hom
dbbZXXgYYcua khach
deWWVgWYhcua minh
hZaaXZabXcua ong
VicYWcabYcua phong
dVXZhXfaXcua thang
UkcZVYdYccua toi
XWahYaZaecua tui
iXaaYaaaYcub
faYXXXZZjcuc
hWaaZaaaYcuc $
kYZcXZZZXcui
iXaaYaaaYcun
hXaaYaaaYcun $
eeVaZbbVccung
hcZaXZaaWcung $
ZZZZafZaZcung .
iWYaaabbXcung chua
gYaaZabbWcung co
gYaaZZaaXcung dinh
hXaZZZaaYcung duong
YZYYiYZaccung qua
gXaaZaaaYcung ram
VgeVebXXacuoc
cXgXZaZabcuoc .
YYaaWZaaicuoc khong
bbbbadXUccuoi
gaVeacXYYcuoi $
ScfVefWWfcuoi .
nTaaYZbbVcuoi ban
kUfbXYaaWcuoi con
VgYZYfZYccuoi cung
cXXZeYZXhcuoi di
XYeahYYaXcuoi la
UeXfYZZbecuoi nam
XXYYaYbbkcuoi nhau
bVVeVXfajcuoi thang
XYZaiYbbYcuoi thanh
cfbcXXVaccuoi tuan
jYeYVcYaUcuon
jYaaXZaaWcuon $
edZZbeYYVcuong
WhYYeYaaacup
TjYdeZZaVcupc*
ViZaeXabXcupcake
VgYdbbZaXcupcakes
XfaZcZaaYcupcakes $
XgaZZabbYcups
gYaaYaabXcuro*
gYaaYaabXcuroa
cYWXcXiXdcurr*
ZaYZaaiaXcurrencies
XZYYdYgXfcurrency
ZaZZdZfZWcurrency .
YZaZYaZahcurrency to
fZaaYZaaYcurry
iVaaYZaabcurtains $
WfaaZaabYcurtains for
fYaVTZecdcust*
eYaXVYdcdcustomer
gWabZaaaYcustomer $
WhZbZaaaYcustomer paid
faabXdZYXcustoms
ZfUccfWWacut
jWZZWYZadcut $
YhYYZZebYcuts
gWaaZZaaZcutt*
gWaaZZaaZcutting
fYcVVVhWfcuu
WdeabdZVacuối
gYcZYbZaXcuốn
gWaaZaaaYcuộn
cdaYacZaVcào
WXkfXYZaZcác
YZYYYZqYXcách
aZViYZeZZcáo
iWaaYaabXcò
YUYgeWZXjcòn
UXeabYeZdcó
jZZacbYZUcúng
fYdZXYZZccăn
dfYXVaeZZcũ
daYZhaYYYcơ
aZYZaaaZfcười
aaafaXZYbcả
XhXabYXZdcấp
XbXXYWcidcần
iWaaZaaaXcận
bWaaiZaaWcập
gbdYYaZaVcặp
hYZbYaabXcọ
bedYYaabVcọc
efaZXbWXbcổ
gWZYWZaagcổng
bWVifYYcXcộng
XYXhZaYbccỡ
hXZbYZaaYcủi
cZYYYYfYecứu
gcYaYaYZZcửa
iYYYdYZZZd
kVaaYabaWd $
WYZagYaaed .
dYgYYYUebda
lWabXZaaXda #
jXWZZYZYfda $
fVTVUbXlida .
XfkWXWYZbda @buying
jYciVYYYVda @giving money
ccVgbaaYVda @groceries
WfhWYeZaWda @receiving money
jVabWZbbYda banh
gWYaXhaZXda cay
jWfaXZZaVda chi
XZXbZXbaida chot
gXaaYZbaYda cua
jWYaZabaXda day
kWWfZYbaVda dong
cdXXefaYVda ga
VZnVceZYVda ghi
gXZaZZacWda mai
VfiYZZZaWda mua
XfgXZZabYda nhan
ZZiXaZZaZda nhap
dbgfYXYXVda tra
WiZaYabbZda ve
gVZaeaaaWda vien
cbYZXYYaidac
ZgYXebYYbdad
WgaaaZaaYdad covered
XhaaZbabXdad put
XhaaZZbaXdad sent
YgdbdaYYUdads
WiZaZaaaXdads car
eaZTbZZbedai
bcZaVZZafdai #
lYZaWYaaXdai $
aXYYXZabmdai .
UdaaeZaaZdai co
XYZZhadaXdai han
hXaYXZaacdai hoc
UiabYZabZdai loan
hVeYZZbYYdai ly
gXYbYYZYedail*
gXYbYYZYedaily
feXbWcWXcdam
hdZZYZaZWdam $
daeeZZYZUdam gio
iVaaZZbbYdam ma
gcaZYXbbWdam tang
cbchYXYZVdama*
cbchXYYZWdamage
fgUZYYiVYdan
gdZYcYYZVdan $
cXZZfYfXXdan .
gcaaYYaaXdan @family
YgaaXaabXdan @health and units
VjaaXabbXdan @travel
YfaaYcZaZdan cuong
WhZaYaabYdan tour
WTUfVWZkmdang
bYZZYZbZfdang $
WZZaYaaZidang @asking
aaaZZYXdgdang @buying
fYaaaaaaWdang @health and units
YYYgZaZacdang @loans and debts
VZaaZaaZgdang @savings and investments
WWbaYabajdang @selling and takings
WXaaZaaajdang @wishing and planning
UWbaXaaZndang ban
WVaaZabajdang cho
UYaZdZaYidang de
iXZYZabZZdang kiem
lXbaZaaaTdang ky
YZZYXZgfZdang lai
aaZYZWWhhdang nhap
YYYkXaYYedang no
iYaZZabaWdang phi
WZaaYZaahdang tinh
UYZaXZaZmdang xem
eXgaaZaSbdanh
gUbaWZZYgdanh $
ZfaaYZbbXdanh @clothes and shoes
YXYgXaabddanh cho
WXfdhXfXTdanh muc
pVYZXZabWdanh roi
WXoVWhcYVdanh sach
edfYaZUXadao
YgaaZabaXdao #
dfaaVYbbWdao $
hWaaZaabXdao cao
WiaZXbabYdao han
ZYWeZaWaidao nay
ceXXUeYYfdap
bYYYXYfYidark
ZZZZZZZZjdark mode
cdZVTXdWmdat
WjYaWXZZgdat #
mYYYXdYYYdat $
bXYZVZabkdat .
WgabZabbXdat banh
dffYXcZZSdat coc
WYZYYahaedat han
WaYaYZZbjdat khong
VXaZXaackdat muc
SXacXYbZqdat qua
iWabYaabWdat sach
WXbbYYbajdat that
eXYYZZaYgdata
eYcdgVfVRdate
VfcceYdWVdate .
YZZagaabYdate of
ZaZYbafZYdate on
YaYZgaabYdate to
aYeYYZfaXdates
aZZbZZfcVdau
eebgcVWXWdau $
UZZWVZkiZdau .
aXhXdWeYXdau @asking
hXaaZaaZYdau @health and units
ZbZZZZgaYdau @receiving money
gWYbYZZacdau an
YaYaZfZdYdau bo
abZZZZhZYdau duoc
gXaaZaaaYdau duong
hWYZefYYVdau ghe
afYZZdZaWdau gio
dTYYcdYZedau goi
XXXlZYYZfdau het
ZdZZfXZaYdau lay
aaZZZZZZgdau long
bWYaZaYahdau lung
iXeYXZZaYdau may
gWZZYZZafdau mua
YcgiYZWZUdau nam
gYaaXaaaZdau nanh
WXYZkeZaXdau phai
YZefYeXYXdau roi
eagdXZXZUdau thang
YgYYYfZaYdau tien
aaXcYafaYdau tru
bVYehYgXVdau tu
aagXbaZbXdau tuan
hZWYWcYcbdaug*
XaYbZYZdfdaughter .
WgaaaZbaYdaughter gave
hXZaZaaaZdaughters
YgabYYbaYdave @giving money
ccVaXZWZkday #
igaWWaZYYday $
ZYgWXYdViday .
WhZZZaZaaday at
gbZYYaZbXday binh
gYaaYaabYday curoa
hXaaZYaaYday dien
aXZbaYiaXday duoc
YiZeWZZaWday kem
iWZaZdZaWday khang
XYfYeaZbYday nhat
hWZZXeaaYday pass
XiaZYaaaXday rate
gWaaaaaaXday sac
YZZZgZabYday so
WeYjWZZbXday them
aaZfZaabWday tro
ZZYZhabaYday was
hWZZZZaaadayc*
iWZZYZaaadaycare
gXZaZabaYdaycare $
dYbXbaWZfdays
iYYYfZaaUdays $
fcZcSXYYidays .
aXgXZdZaXdays in
YZZZYabagdays left
XYaagabbYdays so
ZXYXZabbidays till
WaZYXaZehdays to
XXYaZabbhdays until
OoWeWUkWcdc
TwZXWZabUdc $
WeWgXYfZZdc @asking
ZZYgaaabXdc bao
ZYaXZZhabdc hong
XWYaYYkZedc k
ZYZYbZfZbdc ko
aYYgabYbYdc nhieu
XhaaZaabWdc tra
hXaZaaZbXdca
YZQWdZdjcde
ebYZhYZXWde $
eZXVXXifZde @asking
bWaaWYaZjde @buying
XfZZZiYYXde @games music and films
YgYbYZeZXde @giving money
eWZYbaXkVde @times and dates
aZZZZaYYide @travel
ZgaaZaYaYde cho
gTYcZZZXhde danh
aaaZYZhZZde doi
VhYacfYXXde lai
aaYZaagZZde lam
YZaaZZZjXde lat
YaaaYZZlXde mai
aZYZZZXgede minh
bWaaWZZZjde mua
bZagaaYaWde ra
fZaYXYYlUde sau
XbaZYZZYkde thuong
ZYZcYXdiWde toi
XfZZZiYYXde trong
aaYZZaYYide tui
YZaZjaZZYde vao
ZaZeZZfaVde xai
ZaYWZahZbde xem
WdYYXcZahdead
YYYYYZZZndead*
YZYXZZZZndeadline
ZYZYYaZbhdeadline #
eYYYWbZZgdeal
iXaaYZaaYdeal $
WYZaZZabhdeal ?
ThYeVaYZfdeal*
WgaaXZZaedealer
aXgYYZZacdec
XYfZZaaaddec .
ZaegaWXXcdece*
UbehaWXYcdecember
VXfebXYZddecember .
gaZZXZaaYdeck*
ZZYZYZfZddefa*
ZaYZYZfZedefault
bcYYVYZZjdegr*
ccYYVYZZidegrees
XXZaZaabhdegrees in
YYaaYaaahdegrees outside
YYXaWqZXYdel
ZZZaZhaYZdel cai
YYZaZhaZZdel the
VfYZXeZZedela*
WgZZXeZZbdelay
QUWZVvgZadele*
QTWZVvgZadelete
XXZbZkaZXdelete $
YZXYXhjZWdelete .
aaYZagZZZdelete all
ZZaZZfZZZdelete both
XZbbYgaaZdelete coffee
YYaaXjZdVdelete it
ZWZZZdYYjdelete my
ZZZaZfcaYdelete one
ZZabYlZWYdelete that
XXYbXncZWdelete the
ZaZZagZZZdelete this
XbZZYaabfdelivered #
XhcbYaZaXdeliveries
XhZZZabbXdeliveries $
ZfYZZabbYdelivering
XgZZZabbYdelivering food
hWaaYaaaYdelivery $
ZaXZWjaaadelt*
ZaYZWjaaadelte
ZaXZWjaaadelte the
SiYZeZZZbdem #
igZaUZaaUdem $
fbYZVYZZgdem .
XfZZYaabadem @receiving money
XhaZYaabXdem duoc
XXbbiZaaXdem nen
afYZWZaacdem qua
iWZYYZabbdemo
fbdeaaUWXden
cahdbXWZUden #
jfYXUeYZYden $
WWdgWXabfden @times and dates
ViaZaaabXden bu
hXaaYZabYden cho
iWaaYZaaYden do
ZYahaZabXden gio
iWaaYYbaZden khach
XXgbWXabfden ngay
fXZZXZaaeden pin
eXWfaabbXden thang
YZYaZZbbgdentist appt
XXZaZabbgdentist at
iXZaXZaabdeo
hYZaYaaaYdeod*
gYZaYaaaYdeodorant
YZUVViUijdep
fXaaZdaaXdep #
ZZYaYkaYZdep @deleting
ZZYaYkZYZdep khoan
TVbbVYbapdep ma
iWbbXbaZWdep to
dhbWbYYYYdepo*
dhWXcZZYYdeposit
eiZaWYaaUdeposit $
agabXaaaWdeposit back
VhaaYabbYdeposit from
ZYZaWZbbideposit is
gWaaZabbYdeposit on
iUaaYabbZdeposit to
WgaaZaaaYdeposited
XfaaZaaaZdeposited $
XegXZZaaYdeposits
gWaaZaaaYdepot
XfZaZaaaZdesign
XhZZdZaZXdetention
caZYbYZYfdetergent
aXYZagWfadi
ibXYcXaZXdi #
iVaadXaaWdi $
LSVadjbkfdi .
gWaaYYaeXdi @alcohol and going out
hWaeYYdYWdi @asking
ZWYdVeaXhdi @buying
VbeYdgXWZdi @family
bUcbWdceZdi @feelings and greetings
kVaaYYbaXdi @gifts and occasions
YeaZXhaYXdi @giving money
cdfYVWZXfdi @places
XfZZYbZZddi @receiving money
VbYaXeaZgdi @refunds and paybacks
XhaaXabbXdi @repairs and services
fYaaZabaYdi @school and books
jWdZWcaYXdi @transport
bYYhYYXZfdi @work done for others
YZZdZhZYXdi a
gYaZWdaZYdi an
ZXZZdfaYYdi ba
eYZZfWYgVdi ban
gWaaXdbaYdi bao
gYadZZaaWdi bien
YbZYYaaWkdi bo
WXZeXdYZidi bot
ZaaZZgaYZdi chi
iSdZeZZWZdi cho
adaZgWeXWdi choi
fYbYZfZZWdi chua
ZZaaZgbZYdi con
dVZYXfZXhdi da
gSdYYXbafdi dam
XdYlZYYZYdi dau
XgZYZZeaYdi day
YgaaZZaaYdi duoc
ZaZaZfZZadi ghi
XfZcZZaaYdi hat
lUdZXZbaWdi hoc
YdZeYVUffdi lam
XaYaXZabhdi lay
gWZdZYbaZdi le
YZYYdYaYhdi luc
ZaZZafZZZdi me
fdZbYYbaVdi mua
gXgXaYZaXdi nhau
YZYbchaYYdi nhe
hWaaZZaaZdi phuot
aiZYVaaYddi sau
mWaaYYaaWdi sieu
VgaadYaaYdi sua
gYdaXXbaYdi taxi
XYafYZaYgdi thai
fXZYZZYZgdi truc
ZZZaZgaZZdi vo
hWbaZZabYdia #
agaaXZbbWdia $
hXaaYZaaYdia com
gVXYecZZadiap*
XfmbWdWUXdich
WikWXZaaUdich #
XcfaZYabYdich $
aaiZaYZYZdich .
XXjZXebaXdich cuoi
YZbhZYaaYdich gan
ZZfZYcaaYdich hom
gWYcYcaaYdich vu
ZaWXgfaYadich vua
iWZabZZaYdict*
fYZacZaaYdictionary
XhkjXZRYUdid
ceTUeYYZidid #
YkYZXZbbXdid $
WiecZZYZWdid a
YVmkaYUcQdid i
gYeZYdXZXdid my
hYaaYbaZYdid not
XfdkXWWaWdid the
YYefZZZbXdid we
XbWXbiYXfdidn*
WbWXaiYXgdidnt
VZZaVgaZhdidnt buy
cfWbXXXZhdiem
WjaZYZaaYdiem $
WVaZaaZakdiem .
iWbaZbbbVdiem cho
WaaZaZZahdiem toan
fVaaZabbadiem truong
hVZcbZaaWdien #
kSfWbeWYZdien .
ZXZZZZabgdien ca
hYWhXZbbTdien nuoc
jVZZYabbYdien t
mTVWYfacadien thang
aYgZaaZaYdien tu
egYaXYZbXdiep
hacbcXYYVdies*
gadbcXYYUdiesel
lVZZXabaYdiesel $
cVZYYaaaidiet
XXZYaaabhdiet .
cgXagYYZUdieu
jUaaYZaaZdieu $
YYaZfZabZdieu chinh
cgZaXZaaWdieu hoa
XeXYbYfeWdiff*
YdXYaafbYdifference
aaXYaafbYdifference between
fXZZfZZZXdigi*
gXaaZaaaYdine*
gXaaZaaaYdiner
bWXaZVddgdinh
jXaaYaZaYdinh $
UXaaYaabjdinh chi
caYYaZgZXdinh ky
TYaaYZbakdinh mua
fYbWeaXXbdinn*
fYbXeaXXbdinner
hZYZdWaZadinner $
WfXZgYZYddinner .
gYaaYZbaYdinner again
iWabYabbWdinner at
fYaaXabbYdinner came
hWaaYaabXdinner for
XYabgZabYdinner to
gVaaZabbZdinners $
YgYYXdZZbdirect
XgaaZZaaZdirect @rent and housing
XgaaZZaaZdirect deposit
XhaaYaaaYdisability
eaYZkXZYWdisc*
XWaakYabYdiscount
WXaajYabYdiscount .
ZYiXYeZZYdisp*
ZZiYZZZaZdisplay
ZZgYaZaaadisplay all
ZaYZZXYlYdisr*
ZaYZZXYkYdisregard
ZaZaZYZhZdisregard .
ZaaaZYagYdisregard that
ajYcXXYXcdist*
WjaaYaaaYdistribution
WjaaYaaaXdistribution $
ZfZdYZaaXdistrict
XgaaZZaaYdistrict direct
SigbbXXYbdivi*
aZYYaaYagdivided
aZYYZaYahdivided by
UmZaXaaaXdividend
VlaaYaaaXdividend $
UeidXZZZXdividends
VkYaZabaXdividends $
ZaaZXZZZhdiện
XhZaYZabYdj
bZVadWcXgdo #
kbWWeVXYfdo $
bbTZYcZagdo .
YZeXXgZYddo @asking
XYaZZaaaido @weather and sport results
XaYXYaYZmdo am
gZZYaYYacdo an
abZYaaYhYdo anything
YYdjZYYaXdo chi
ZdbdfYXZWdo cho
hTYZVjZZcdo choi
VdaZYZZahdo cu
ZZYZhaaZYdo cua
cZcYgZYaWdo cung
iWZZZabbXdo dai
hWgXVgWaWdo dau
gbaZYaabWdo day
aYZZWkZcXdo di
XXgZXYZagdo dien
dVcbWaYafdo dung
WXWiWWoYado i
eYWgYaYaYdo in
ZbaZZZYhYdo it
aZYZZegYXdo ko
XYeWjVdWbdo la
XXZZeYZagdo len
XXaZaZbahdo luon
hXabYaabWdo mat
XYXbdYcYgdo my
gXZaZZabYdo nghe
bYZYXYXifdo not
bZYbYgZYZdo ra
XgaaZaaaXdo si
cWdXWXYgfdo so
abZXYafaZdo tai
ZaaZZXbhYdo that
fYWdYZfZWdo the
eYYYYZegVdo thi
aaaaYcZfXdo thoi
ahZZcYZZXdo tien
WXYaXZZZodo toi
ZbYYaahaYdo u
gdhcUVXYZdo xang
WZcWXYlYedo you
VcaafYZacdoan #
gZZaYYbaYdoan $
WgdaZZZaYdoan @religion and donations
WhaZYaabZdoan cho
mVaZXZbaXdoan phi
YeVibbYaUdoan*
YdWibbYZVdoanh
XhabXZbbYdoanh so
YcWjYcZaWdoanh thu
XWgZcZdWcdoc
ZaYZaZYaidoc .
XZVYXgfafdoc duoc
ZZkZWYcZXdoc lai
YXaaXaZbjdock
bZbXZaZZfdoct*
XYZbYabbfdoctor on
XYSfXYnXedoes
aaWhbaYaZdoes all
cYWcXXiXcdoes it
YZYebZfZYdoes my
ZZYYabgbZdoes this
gUYXaeZacdog food
ViYcYaaaZdog walking
aXSUiZbcgdoi
hcYYXXZYddoi #
ZbYXfVYYjdoi $
kVabYZabVdoi .
faZZbYZaZdoi @clothes and shoes
ZZYZhabZYdoi @deleting
efXaVYXacdoi @receiving money
XYYZhZgZXdoi @savings and investments
dcXchXZZUdoi @times and dates
WXbbiZbbXdoi an
nVaaUZaaZdoi binh
XdZagYaaXdoi ca
XZYYhZhZWdoi danh
geaaXZYZYdoi dau
fWaaWdZYcdoi dep
WiYYXaXagdoi duoc
dZaZaXZYfdoi giay
aZYZhXcZZdoi khoan
aXaageaXXdoi lai
YZZYgZYaddoi len
ieaZXZZZWdoi may
eaXXWaaagdoi minh
XZZZhaabXdoi muc
YXZZlZbbXdoi ngay
YZaZYaZZgdoi ngon
dXYYfYXXgdoi qua
XXZahYeYbdoi sang
VjYZWYaagdoi soat
XXbaWabbhdoi tang
XZYabXZYkdoi ten
XYbajYaZXdoi thanh
ZVYYhYgYddoi tien
fVaacdaZWdoi tra
ZZZYfZgZWdoi tu
hWaaYZcaYdoi voi
WdZYWfYkVdoi y
dcVYeWcVhdoll*
geZZVaYYbdollar
YYaaXaaahdollar is
ZWVZhWdWjdollars
YYYaiYYYfdollars .
YZZYZbYbhdollars ?
aZZZZZZZhdolp*
ZYZZZZZZidolphins
fWaafZYaXdoma*
ZgYaWaZYfdon #
YdgYTdXXgdon $
XZXafYYdcdon .
XedYXiXYXdon @asking
YYZZZZZaidon @family
XfZdZaZaXdon @receiving money
YYZZZZZaidon con
WZZZYgZZgdon hang
aZiXbZYbXdon nao
ciZaXYabVdon nha
hXZaaZabYdon nuoc
iXZbYYaaYdon phong
dYYYgWbXedon vi
bgdbdbVVWdona*
VkacecWXTdonate
iXaaYabaYdonated
iWaaYabbXdonated $
gaWWccYYbdonation
hWZZXZaaddonation $
XYgdaZZaYdonations
edYWVXXegdone
fbZZYZaaZdone $
bcYYYZYYjdone .
ehWeXXaaVdong #
ZaVWVdaZndong $
bWUjhYXXbdong .
ZaYcYXaagdong bao
gXZcaZbbWdong dien
gXYaZZfaXdong gop
jSdfXYXaZdong hui
XhbaYaabXdong huong
ZfaaZaaaXdong lai
ZaWdaYWbhdong nao
YgbaYaaaXdong nat
eWZZXZZagdong phi
gYbZeYYaWdong phuc
gcZYZYbaXdong quy
dchYXbaaTdong roi
nRXZWeabYdong thue
eXhTScZZgdong tien
YZZXaabbhdong viet
ggaaVYbaVdong xong
WhYdYcZZYdono*
aWWWRacqddont
YZaZZZYjadont .
gbWZVeVhXdont @asking
eXYZXWYhedont @deleting
ZaZaaXahYdont @games music and films
XYZXZdbYkdont @giving money
YZZZZYZmXdont @savings and investments
XddXYgYfUdont @wishing and planning
YZZZZYYmXdont add
jYaaZaZZXdont ask
ZaaZZZZhYdont bother
aaaaaWZgZdont delete
ZbZZZYYkXdont do
fYabXXaVhdont forget
iXaaZZZZYdont judge
ZaZZadfXYdont know
YYYYaZbYjdont let
ZeZaYgYZXdont need
ZZaaWYZkYdont put
ZaZaaXahYdont record
YZZZYYZmYdont save
XYaXaZbYkdont spend
hdZcZYYYXdont tell
aZYZadXhWdont want
ZaZaYZYgYdont write
cgXYYWZYfdoor
bgZaYZaaXdoor*
XiZaZaZaYdoors
iVaaYabbYdorm
gegaXVWYYdot
egXYaYZaZdot #
hXaZZaaaZdot lo
aeWXeibXTdoub*
bcWXeibXUdouble
ZYZaXkZaZdouble .
ZaZaYfZZadouble @correcting
ZaZaZfZZadouble @deleting
YaaaYfZZadouble entry
lWZaYZabXdown $
fXgWWZYacdown for
haZaXaabXdown from
ZZgZdYZbYdown the
XWXZiYaZgdown to
bgZZYZaaYdown*
aYZYYdZafdran*
aYZYYdZafdrank
dgYXdbXXYdrea*
egYYccXYVdream
hXaaYaaaYdren*
hXaaYaaaYdrench
gWZaaabbYdress for
XegYZZZaYdresses
XgaZYZaacdrew
gYXcabZZZdrinks
gVZZaeaaWdrinks $
ddaVcYcXadriv*
ddXXdafYVdrive
gcZZYZZaYdrive $
gaZaXYabYdriver
gWZaYZbbZdriver $
iVabXZabZdriver salary
WjZaYZaaYdriveway
ZYZZaaZbgdriving me
fWZaYZaaddrone
YfWYUhXgZdrop
ZZZZYbZhZdrop it
ZZabYfaaYdrop one
XXZbYlaYYdrop the
dgWZcYcXYdrop*
hZaaYabaWdropped $
gXaaYZabYdropped a
efYZXYfYWdrops
hXZZXXZaedry
gWaaZZaaZdry cleaning
fXaaZaaaYdryer $
YWoXYZabYds
ZZiYaYZaZds chi
ZWjZYaabads thu
hcWcUbWgTdt
jWaaYZaaXdt $
iWaZYeZZZdt .
WfYhabcSadu
fbYXbgZaUdu #
WnYXVXXZidu $
UZZebYgVedu .
WiZZYZfaWdu an
aaYiaaYaWdu bao
adYgYaYaXdu duoc
cfYdfXYaTdu lich
YYXXaffZadu lieu
XYZZcegYXdu mot
eibWZXWaYdua
gbfYUYZZbdua #
blXYcVZYadua $
cVYYVfZYjdua .
gbbZYZaaWdua @giving money
fYaaYZbaYdua ba
gXabZYbaYdua bo
kVZaYZbaYdua cho
aVYfeYYaddua con
YhaaZZaaYdua em
ajZZZYaaWdua lai
gXaZZabaYdua leo
XfaaZaaaYdua luong
UnfbXZZZTdua minh
hZZaYZabXdua nho
ViZZYbbbYdua t
eWaafZaaVdua them
RgeWcaXfbdua tien
hWbbWZbbYdua to
jUYZedZYYdua vo
caabjUcWXduc
jWaaYZaaYduc $
aVdbiXWYbduc .
cUWXWZeamdue
XYZaYabbgdue friday
aXXaXZbbjdue on
hXaaZZbbWdue today
mVcXXcZZXdues
mWZZYZaZXdues $
ZjYZeYZZUdui
aiZaXZZaXdui $
aiZZYZaaXdui @giving money
biZZXYaaXdui cho
WSaciiVdYdum
UVWXjfWfddum .
YZaaZgaZZdum cai
UXVSgXhmadung
iYYYiXXXadung $
SUbXjWliSdung .
fZdXVXibUdung @asking
YZYZeZXgadung @buying
gVZbUXYdhdung @correcting
WXYWeddWhdung @giving money
YXbYXZaZldung @groceries
ZaaaZahYXdung @subscriptions
YXbagaZaZdung a
ZaaaZahYXdung app
eZaZYYiYWdung cai
YYaZYZgZddung chung
aaZbXZYiYdung co
YYYYdjbYWdung de
ZZZaYZXkYdung dung
ZaYbbUXpVdung ghi
YZZZXYZoXdung lai
ZaYbYWYkZdung luu
ZbaaZZXjYdung nhap
gWabYYZVhdung quen
YZZbiaZZYdung ra
ZaZZaaiZXdung sao
aaYYaaiYYdung the
YXbYXaaZldung tieu
ZZabYkZWYdung tinh
fgabYZZYVdung tra
YXYYZaaZldung xai
PjXdUYjXdduoc
ZgXWWYYakduoc #
PtZZXZYbZduoc $
XWgVXeeXfduoc .
WSbkaZabdduoc bao
XgaZaaabXduoc boi
iXZdZXZaXduoc cai
ViaaZaZbXduoc chia
WiaZYeZaVduoc cho
aXYYZZcYhduoc do
aXYYbajaXduoc gi
fWaaeaaaVduoc giam
ZcYZZZgaXduoc hoa
SpabZYaZXduoc hoan
aWYVZZlacduoc hong
XYZYfZiZWduoc k
WXWTYYmZlduoc khong
ZXXWYYmYeduoc ko
WiaaaZabXduoc li
VUemZZXbZduoc may
WiaaaZaaXduoc mung
aWVkbbWbbduoc nhieu
aYbXaZhaYduoc nhung
ZWYYZeYYjduoc roi
WmaaYZabUduoc tang
YfaZXZYYhduoc thoi
VdaYXaZahduoc thuong
YeYZZZfaWduoc tien
WXYWZbbclduoc tieu
YcaYZafbWduoc tip
UkYaWfcaVduoc tra
XfYaYgYbXduoc vi
ZegYaeVXXduoi
acgZXdXZWduoi $
fbVfXaXbZduon*
gaacXZaaWduong #
dhaZXYaaWduong $
faYiYXaaVduong .
YWaYZZaZkduong huyet
fXaaZaaaYduong sinh
WeZZYgZaZdup
aWcgWjYXWdupl*
ZXdgYZaaYduplex
ZaZaYkZYYduplicate
ZaZaYiZYYduplicate .
gXaaZaaaZdust
fYaaZaaaZdust @household things
kZZaYYaaXdut
YhZZcYaaXdutc*
cgYZeXYZXduty
iXaaXZaaYdyna*
iXaaXZaaYdynamic
XYaahaabXdysl*
XYaahaabXdyslexic
WiaaYaabXdân
nUaaXbYZYdây
YYdZZZaagdò
XZYZejZWYdòng
fZZaYcZZYdù
VWaafdXcbdùm
daZYXZmWWdùng
XiaaZaaaXdúi
ZdZiadUXXdư
gZaaYZbaYdưa
baYhZZZZWdương
cfZYcYaaWdưỡng
dXYZZYaYhdạ
SfbfVbdZZdạy
aaZYYZfZcdấu
fZbZddWYWdầu
fdZYWXiZVdẫn
XYaaZaabgdậy
YZYZYgZgXdẹp
YbZZcYZYhdễ
ZehcXbXWYdịch
ZYZZZZjaYdụ
YYbbfYdZXdục
cYYZXYWpWdừng
eWZYgZXZce #
bWWWecWcie .
XfYYYZaYge qua
ZYgZZaabae xem
ficWZVZXYeach
embXUXYZYeach .
iXYZWZZbdeach way
gaZaYZaaYear
ZZZZXdaXgearlier
aaaaXZaYhearlier .
XYUmYaXafearn
YYaaYaaahearn $
aaXfaaZaYearn in
aZYfaaZbZearn more
WgbhUWWZeearn*
ZlcfVYXZUearned
ZoWWXZabYearned $
XfaZZaabZearned .
XZdgYZaaXearnings
VUaYZaabnearns
VUaYZaabnearns $
hXaaZZaaYearp*
gXaabYZaYeasy*
fbdbYYZaVeat
WgaaZaaaZebay sale
gXaaXZaaZech
fZaaXaaaZech $
hXZaYcaaXed
UVZZtWeYVedit
ZZZZgZeYXedit .
XZbbgaaaYedit a
XZbbhYbaYedit coffee
XaYajYaZYedit the
mTdYWYYZdedit*
gXaaYaaaZediting
gXaaYaaaZediting $
gXZaYaaaYedition
jVeZXZZaYeditor
hXZZYaaaYeditor #
WYcbnWcXVeduc*
VYcbmWcYVeducation
XXdYlXdYWeducation .
hXaaYZaaYegg $
cdXWZYYYheggs
idZYcYaaSeggs $
YYaaZaaageggs .
aXaaXbabfeggs are
ZXaaYZaageggs for
YYZacYZhYeh
abYZgXYZceigh*
hYcYaWXYeelec*
YZfYYZYZgelectric bill
hYaaXabaXelectrician
gYaaYaaaYelectrician $
iUWbaXZZfelectricity
fYZaYaabZelectricity bill
gYaaYaaaYelectricity token
hcZaXZaZWelev*
hcaaYZaZWeleven
jVaaYaabXeleven $
hVaaaaabYelix*
hWaaaaabYelixir
ZXgXYdcZYelse
fWaaYZabdem #
kcZZXZZbVem $
YTdaZbfcYem .
YYaZZZYdgem a
YaYeYYZZgem be
aeXcVbXZgem gai
gWXcaZfZWem lam
XgaZXZaZdem moi
lVdZYZabUem mua
hWaaZaaaYem muon
dgZZYcaaVem tra
ZgYeWXXYeem trai
YXYYYZbYnemai*
YYYYYZaZlemail
YYZaZaZahemails
YYZaZaZahemails to
YfZZYhZYXemba*
XgZaYdZZYembassy
jXaaYZaaYemer*
jXaaYZaaYemergency
gYaaYaaaZemergency fund
gWZaZcaaZemma
VjaaZZaaXempt*
WiaaZZabYemptied
WhaaZZabYemptied the
ZYUbggUfXend
YZXbeeXfVend .
ZZaaZgaZZend @deleting
cVcYgcaaVende*
cVbYfdaZWended
cVZagdaaVended @repairs and services
cVYZgdaaWended up
XXZZZabbiends
afZZXdaaXenergy
fXaaYZbbYenergy drinks
hVYZXYaYiengl*
jVYYXYYYhenglish
XaZaYadYfenglish .
hWaaZabbXenglish @school and books
XYXfYYYibenou*
XYYfYYYibenough
YYZYYZYidenough .
dZdWVcefTente*
ebbWWWfgUenter
YZeYYfZZYentered
kTkZWgdSRentr*
XYnWWcfXWentries
YZkYZdXYXentries .
YaiZZZaaYentries for
YZhZYbZaaentries from
nVVdZhbTUentry
nXYaVYaaZentry $
baXYdhbWWentry .
gYaaXaaZZentry fee
faZZaaaZZentry was
efZZXYabYenve*
fcYZXYaaZenvelope
hVaaZaaaZenvelope for
YgaZZaabYenvelopes
XhaaYYabYep
YYZZYZaZkepis*
YYZZZZaaiepisodes
YYZZZZZZjepisodes .
YYdZfZabXepo
VcXZXqZXXeras*
WXYaYraYXerase
YZZbYhaZZerase the
hWabYZbbYespr*
hXaaYYabYespresso
ZbZZXZZZhessa*
ZbZZYZZZhessay
iWaaXabbYetf $
ZkXZWYbZcetsy
VlZaZaaaXetsy .
VgaaZaaaZetsy deposit
UdZaeVeXeeuro
WXXgeZYZdeuro .
bVbXiXeXaeuro*
WXbXjXfXbeuros
XYXXkYgYaeuros .
iVVaZbdXdeven
hYZZbYZaYeven .
cebXWXXbgeven*
fbYYWYYahevening
XdZYZZZbgevening .
gcZZYZaaWevening class
ZgeYYZaaWevenings
ZZhXXbXYfever
bVmYSfcVZever*
fahUVVgXbevery
YYgZaaZbZevery gig
XfVWYYgbdevery month
facaZZbZVevery time
aVocVhWXVeverything
YaXfafYZZeverything .
YZjWZdYbYeverything @asking
dXgYZYaaZeverything for
WXgeYfYZWeverything from
YZhXZdYbYeverything i
YYhZZZaaYeverything over
YZhaaYZZZeverything with
ZfcYWXaZcex
WgaaaZaaZex paid
edXYWXZZiexam
jWaaYZaaXexam $
gWaaZaaaYexam fee
XeZWWXmXcexam*
ZZYYZZlZYexample
XfdYYZYZdexams
eVYVWfeYgexce*
aYWWXfeYhexcel
ZZYZaZVZlexcel .
gXYXYZXahexch*
gXYXYZXahexchange
ZaYXaaXaiexchange rate
cYYZYZZkYexit
aTjfZYcTbexpe*
YYZZYbaaiexpecting
XYZaYbbahexpecting $
kTabecdWRexpense
hWWabedXXexpense .
jYXZYaaaaexpense list
fYZZZdabXexpense of
TalhUXfWXexpenses
WYkcXXgYXexpenses .
cWWhVYYaiexpensive
YXYfWYZajexpensive .
gYaaYaabWexpensive but
fYXXYZlYWexpl*
ZbXYZZmYXexplain
YYXZYYgYiexpo*
YZXZYYfYiexport
YaZYaZZagexport to
gXaaYbaaYexte*
ZlWbYeYZUextr*
alXaYeYZTextra
XhZYYdabXextra $
XjZZaZabWextra @times and dates
jXaaXZaaYeye
gZZaZaaaYeye @deleting
fZaaZZaaZeye drops
gXZaXbZeYeyeb*
fYaaYaaaZeyebrows $
hWaacZaaXeyes
fcYZXYZZdf
jXZaYaabXface*
jWZaYaabXfacebook
bXYZYcZZgfail*
bXYZYcZZgfailed
YZZaZZaahfailed #
aaWbaXWcjfair
hYaaZaaaWfair $
WcYdXZZZgfair .
defYXaZYWfair*
gWaaaZaaZfairy $
dgXeWaZaWfami*
gaaZYZaaYfamily $
feZZYZaaVfan
VZfjWWaYcfar
XXegXYXZefar .
aaYYaafZYfar @refunds and paybacks
YYdfaZZbWfar @times and dates
aaYYbagZYfar back
fYaaZZaaYfare $
hbcYXYaaWfarm
hWZaZabbXfarm $
hWfYYaaaXfarr*
gWfXYaaaYfarrier
eZYZXYZYjfast
dYZZZZZZgfavo*
jbZZXYaaXfb
bfaZYZaaYfb $
XfaaaaaaYfd
eVbfWYYYffeb
gXZZYaabafeb $
YZgdZZYaXfebr*
YZgdZZYaXfebruary
YZgdZZYaXfebruary .
hfZXebYXSfee
gXaaZabbXfee #
ieXZabZZSfee $
ZaYZfdZZXfee .
gVaaYabbZfee at
iWaZYZbbZfee for
WgZaYaaaZfee from
aXZafYbbYfee was
afdeWYYZXfeed
iWaaYaaaYfeed $
iXegdVWYTfees
hbZZWZaaXfees $
gWdeXZYaXfees .
gWaaYaaaZfees for
YYZZaaZahfeet
dWZZXcZYhfell
dYaZYXaZgfell off
iWaaYZaaYfelt
fYaaZaaaYfelt $
bVbXddYZdferr*
gYabXZbbYferry $
WZZafcaaYferry was
ZXZZXZZZlfeve*
ZXZZYZZZlfever
XYZZZaaajfever #
XYaaZaaahfever .
XZaZZaaahfever of
YXWXfWgZhfile
ZYXXZYfagfile excel
iUYZeeZZWfill*
gVZaceZZWfilled
fXaaZZabYfilled the
gWcYaYZZbfilm
gaZaYZbbXfilm $
idhXWYYYVfilt*
jYhYWYZZWfilter
hViYXZZZXfilter $
ciTZYUdbcfina*
ekWXUWYYgfinally
edYYVYYZifinally .
ajZZYYbbXfinally @giving money
cgYYZZabXfinally @wages and income
YYYZfagZXfinancial
YYYXgZhZXfinancial freedom
UVkWWYgbdfind
WXgZXbYZgfind $
XXhXYYgdXfind the
gbWXYdXdZfine
kVabXZbaWfine $
hXbbYaaaWfine of
fXaaZaabYfined
eVXYdYZYhfing*
dWYZcYZZgfingers
XgXYXXYeffinished
kXZZYcZZYfire*
iXZZXdZZYfirewood
WZeYXYZgdfirst .
ahZZXZbaYfirst @wages and income
jXZaXaaZYfirst aid
hWYdYaaaYfirst half
gXZZZbbaYfirst one
gZXXadZZafish
fZaaYaabYfitted
gXaaZaabYfitted .
gZYYgXZaWfive
fYZaZaaaYfive of
WcdYkZdXUfix
YZZafZaaZfix it
aZYZhYbaYfix the
biZZVYZZbfixe*
bjZZVYZZbfixed
WfbbYaaaZfixed a
gWZaYZaacfixed the
cgWdWXZZcflas*
WhXeXZaZbflash
WeXWadZafflat #
dbceWYaaVflat $
YZZZZaaagflat is
gWaacZaaXflat white
afYYWXbcdflat*
hWaaaaaaXflatmate $
eZVXcdXXgflig*
daWYadYYgflight
gXZbWfaaWflight $
XYZaZZaaiflight lands
deYYVYZagfloo*
ceYYVYZagfloor
WgaZXZaadfloor .
gYZYZcbbYflor*
fZYYZcbbXflorist
eVXedYZZbflou*
eVXedYZZbflour
fYaaYaaaYflour $
WdXheZZZWflow
dVaaXhbbXflowers $
iWaaYZbbXflowers for
dXZZYZaagflu
XYZZZaabhflu .
gXZZdZZaXflye*
fYZZfZZaXflyers
faaaYZaaZflyers $
hXZZdYaaXfoam
fYaaYZaaZfoam $
XiZZYZaaZfocu*
XiZZYaaaZfocus
XgaaZaaaXfocus group
fYZZXZYZgfont
fRcYcdZZbfood $
iWYaZZbbYfood for
ZafbZZaaXfood this
gWZZYZZadfoot
hcZZZbaaUfoot*
gbZZaZaaXfootball
fdaaXWYYcfor
gedXVVXYffor #
YYeVZZmZWfor .
gZYZXZZadfor @alcohol and going out
dcadUcWYdfor @car fuel and parts
gZcXYYZaafor @cosmetics and hair
fZeXfaYYTfor @family
fdcYZYaaVfor @gifts and occasions
ecacVZXXefor @groceries
fXZaXYaZffor @household things
fZdZTdWXefor @meals and snacks
gYbdYZZZXfor @travel
ZYXfZaeaYfor @wages and income
fcbbaYYaUfor @work done for others
fcaXSVcbffor a
hWZaaYaZcfor all
WgaaaaaaZfor babysitting
gYaaZZaaZfor being
fXeaZaYaYfor biscuit
gYaZXabaZfor childcare
fXYcZZabYfor chocolate
gVdZYaabXfor dad
bZXZXaaagfor dinner
YXZaZgZYffor free
fZZZZaYbbfor games
XgZaZaabYfor gardening
fXaZZaaaZfor gen
gWZdZZabXfor going
XjZZbaaaWfor her
aZfXaaabYfor in
WhYZYaZYffor it
fXXfYaaaYfor july
WfVdfXgYVfor last
fWdYVgZYafor lunch
VgZdfYYYWfor march
ffTcXVdWdfor me
fXYaYZbabfor meat
ZiZaXZaaXfor mrs
dXYahYaZYfor mum
caacVXZebfor my
XYXYZeZhbfor now
gcacWaZaWfor october
iWZZYYfaXfor one
YaXiZaZbYfor q
aYdXXZZaffor rent
hVbXYZZbdfor saturday
ZfdYWbZaafor shoes
gYZYZaabYfor sunscreen
hWZaZaabYfor tom
geYZVYZacfor two
aXaafabaXfor unit
cYUWaXYkfforg*
cWWYVZWlfforget
YaZaZYZbfforget .
YZabZcZgXforget about
ZaZaaXZkXforget it
kZbbYYbWWforget taxi
YaZZYZZkXforget that
WYbbaabXgforget to
YYbbfaZZYforgot a
dWYaVccYhforgot to
dWZgYaaaXform
dVXXfXhYaform*
dXZahZaZXformula
hYaaYZaaYformula $
feYZYZaaXfort*
XgVWeeWfYfoun*
ThWWefXfYfound
WmZZdYaZUfound $
WdZZXdZZffound a
haaaYZaZXfoundation
fgXYZXZZcfour
fXaaaaaaYfour of
gfZYXZaaVfpt
bfaZYZaaXfpt $
hXaaYZabZfram*
aZZdgZZaYfrancs
ddXUVheVcfree
ecWYUgdWcfree .
iYaaWYbbYfree but
YZYXfagZXfreedom
YYZYgaeZYfreedom .
VkZeXZZaXfreelance
XhaaYaZaZfreelance $
XfZZaaabYfreelance work
ZYaZXaZahfreezing
ZZaZXaZahfreezing .
cYYZbZYZgfren*
dXYZbYYZgfrench
WgZaaaabZfri $
XdbafaUWefrid*
ZccYgbUWdfriday
YfYYVYabhfriday $
cXdUcdWXgfriday .
WfdcYaabWfriday night
ddWaUbadbfrie*
acXaVcbdbfriend
gYaaYZaaZfries
WhfbYaYWYfrom
eYdbbUcWbfrom #
UjdWdbXYYfrom @family
VfZaXZaaefrom @insurance taxes and fees
ahYYWbZZbfrom @places
XfadXZabXfrom @rent and housing
YbXgZaZbZfrom @school and books
YSeachbVcfrom @times and dates
YggXYYZZZfrom @wishing and planning
VhZgXbYaWfrom @work done for others
VjabYaabXfrom a
XfdcXYZZYfrom amazon
YYgXYYabffrom april
WgZaZaaaZfrom aunt
WeXZgbabXfrom dad
WfZaZZaacfrom grandma
aXaYXZabhfrom june
aYYgaaZbZfrom lessons
iXXYbWdabfrom me
WidYZZaaWfrom mom
XXdZcfZaXfrom monday
VjXabYZabfrom mum
SoZYXbcZZfrom my
eXYXdYYYhfrom now
XgaaYaabZfrom priya
XiaaZZbbWfrom selling
WjZaZaaaYfrom side
YXXZhdaaYfrom sunday
YfecYZcXWfrom the
YgZaYabbYfrom them
WiZZZcZaXfrom work
biYZXZcaXfron*
bgZZYZcaXfront
gVZaZZbbbfruit $
eVZZXaaahft
ecbgeWXXTfuel
lWaZXZbaXfuel $
hWaZYabbYfuel for
VhZZaabbZfuel payment
ZZfYaaZaZfuel stops
akXcYWcXZfull
XgZaZZabZfull $
YhaZZaaaXfull set
aXZhhXaXWfun
XYYghYbYYfun .
lbYZZXZZYfund
lWaaYZaaXfund $
kWaaXZaaXfund .
ZZZZcZZYgfunn*
ZZZZcZZYgfunny
ZZZZbZZYgfunny .
kXZYWZaabg
fXaaZabaYg #
kaaaWZaaVg $
dbfYcXaaUga #
XXZZgZaadga doi
gWZaYbaaZga giuong
cVaagaabWga la
fXaaZabbYga nuong
YfZaYabbYga r
hVZadYabWga ran
gXZaZZbbYga xoi
geYZWYZabgac
afYYWlYXWgach
chabTaWYdgai
YfdYaaaaWgai .
XhaaaYabXgai cho
WjaaYabaXgai dua
ZWaYaaabggai duoc
ViaaZaaaXgai gui
XXaaZaZaigai hoi
UfYYYeYafgai tra
gXaZYaabYgal
WZaaYaaaggallon .
fbWfYbVXdgame
jaYXXYZacgame $
ZYZaZZaafgame starts
fafaWXXYbgames
eYgZZZZZXgames .
bUfdaZbWcgan
mWZaXZabXgan $
VWhcdXXaegan day
WYffbdVYXgan nhat
kVaaXZaaXgang
jVaaYZaaYgang tay
hbZaYYabWganh
gdYXWdXXdgao
iWbaXZbbXgao #
fgZZWWZabgao $
ZaYYWgXYjgao .
dbXXdWXXjgap
XZaaXaaZigap luc
ahfXaXZaUgara*
cgeXbYZaVgarage
cfZdcXYYVgard*
gXaaYZbaZgardener
gYaaYZaaZgardener $
XhZZZaabYgardening
dcXYUfZZcgas $
fddYYZZZVgas .
fXZaZaaaZgas and
WZaaYabbggas is
ZgYYWXYYigate
aYaaYZaaggate $
YXZaaaaaggate closes
ahZYXeZZWgau
gXZZZfaZXgau bong
dhcUdZYYVgave
fdYZhWZZUgave $
biZbXXbaWgave back
iXZaXYbbYgave her
iVaaXcaaYgave him
QmcWcbZZagave me
iWaaYabaXgave mom
kUaaZbaaVgave my
TmaaXYbbXgave us
eiZZWaZaVgay
hdaaWZaaUgb
gdaaWZaaVgb $
YYpXZZZZWgd
lXYZWZZZdgel
kWaaXaaaYgel $
gcYZXdaZXgene*
fXaZZdaZYgenerator
ZUcURidciget
WZYZYZablget $
ZYZXaabafget a
ZbabZZgZXget it
YWbXZZabjget paid
YXYZZkfZXget rid
ZYZaZhaaYget shot
bYYYXgZZeget the
hWYcXYaabgets
YZZbYcZZfgetting
fcXTZaVZjghe
lVaaXaabWghe #
cabWUbXWnghe .
afbbYYbaWghe @giving money
YhbaYYbbWghe cho
gXabYYbaZghe nhua
WYZZXYaanghe so
YgaaXaabXghep
XTdRdfhiUghi
VVVXakfVjghi #
kYYZgdWXUghi $
ZUVWZadpXghi .
bceVUYfZbghi @asking
abhYZZYaZghi @bills phone and internet
fYhYYWXeXghi @car fuel and parts
XZWaWYiedghi @deleting
WZZdfXZcaghi @family
bWXYWcdbgghi @feelings and greetings
nTaXUYgdXghi @giving money
baXZTfdYeghi @health and units
fZgYYYaZXghi @meals and snacks
geYXVVgXcghi @receiving money
eZhXYXdZXghi @rent and housing
aaZZZYiZZghi @tools and materials
UjaYVefYXghi @wages and income
dYhYbXXZbghi @wishing and planning
YaZaZajZXghi bang
ZZfYdVWhXghi cai
kWXYWafYaghi chi
lTbZVWfeVghi cho
VXfapXWYXghi chu
ZbgXaYZdYghi chua
YXgXehXYVghi du
aXZYaYgYeghi duoc
ZZjYYYXhWghi gi
egVaZcSXfghi giup
ebWYRfbYhghi ho
fZXaZbeYYghi hom
aacZXWhdXghi khoan
ZaYZZZjZYghi kieu
YZebiXXYYghi la
iXZbeaYWWghi lai
VWZajfXcXghi lon
XZeYacfYVghi luc
ZYeZZfXaYghi luong
aZkZZYYaXghi may
WYabjYaaXghi nguoc
ZZZaXdYfZghi nha
VXZZhheWWghi nham
kWabXYZaXghi nhan
ZZgaaZZaZghi nhung
bZXXaaiaXghi no
YaZaYZXnXghi nua
WXeXWiebVghi roi
WZYakXeYYghi sai
ZaXaYZnXWghi sao
ZaZaYZZjXghi sau
gYYadYZaYghi them
YZcaiYZaXghi thieu
VnXaWXfZZghi thu
VXlTYflWTghi tien
YZYaZjZZZghi trung
dWYZfZfYXghi vao
XXXYgXfdYghi vo
ZaYZZZdgYghi voi
cgZZXaaaXghtk
baZYWYZYkghê
PRpVWZmcbgi
RSlXbZnXagi .
XYgWaaeaXgi cho
ZagXaZYZbgi chua
YZYbYaYZjgi co
ZZWaXegaZgi het
ZYkWZaZbXgi ma
ZZgYZaabYgi nhi
XYiaZaZbXgi o
ZalYaZYaXgi roi
ZahfWXXaZgi the
YYicXYcaXgi vay
ZaYVfXaXkgia
bdYZXYYZhgia #
eddZiXWXTgia .
cWZZZZZaigia @feelings and greetings
gXYZdbZZYgia cai
VhYfdZYZVgia dinh
XfZeZZdaVgia duoc
nUaaXZYbXgia han
XXabXaaaigia ma
YZYYeYhYcgia roi
ZkYZXabcVgia su
YXZZZZabigia xang
UUabZZbblgia xe
ThYfcUWXhgiai
ZibZXabaVgiai #
XgaaZaaaYgiai khuyen
XlZZYaaaWgiai nhi
faaZYZaaXgiai phau
VTaZWZbbpgiai thuong
XXbfhYaZWgiai tri
cUaceVWYigiam
nVaZUbbbXgiam #
VWYffZZbbgiam .
YYaZaaZafgiam @receiving money
VeYYeZZYegiam can
bVaZRabblgiam con
XXZYZaZbkgiam duoc
cWYZbYYZigiam gia
WZYbiYbaZgiam khoan
hYZaYbabWgiam tu
kYYYWbZYbgian
YajabcYSagiao
fZZaZaabXgiao #
dXXZYbZZigiao .
bSofZfYVSgiao dich
YZZZWZZakgiao dien
VWbdlXeYVgiao duc
WhabXZbbXgiat #
dTYYgcZZbgiat $
agZaUYZaegiat do
bfZaXaaaXgiat say
chXYYZaZZgiau
gaVWacZYcgiay
iUZagZbbSgiay #
gXaaZZbbXgiay bao
fYaaYaaaYgiay da
gXabXaabYgiay nham
WZaZWZbbigiay so
iWaaYZaaYgie
ggYaWYZYYgieng #
fdWXebdYTgift
gZZaXXaabgift $
gWZZacZaYgift .
agaaYYaaYgift card
jUaabZaaXgift for
ViZadYaaXgift from
fZZZYZaaagift money
YgabZZaaWgift of
dgfYWYYaWgig
WiZaZaaaYgig .
ZYhYaZZaZgigs
YYjZXaaaZgimm*
YZjZXZaaZgimme
bXbcUWaajgio
cgYXYZZaagio #
afYYVWZZkgio $
UWaeTacdhgio .
YeYfYZYaZgio @receiving money
YZZYaZZahgio cap
WWXeaabaggio da
aZaWaaZaggio doi
hWYeYZbbWgio gui
WaZZaaaahgio kham
XYYbZZiXegio lam
bhXYYaZabgio moi
XZaaXaaZigio nhe
jWaaZZaaXgio ong
XYaZZaaahgio phong
WYZZZabZjgio ve
ZgYXUWgWigioi
WiaaYabbWgioi $
VVZZXZhZlgioi han
cgaaXaabVgioi thieu
hSbWUehYagion*
hSbWUehYagiong
jXabYaaaWgiong #
jYZaZZZbXgiong $
YZaaaafaYgiong duoc
XZZbZgZbZgiong nhau
ZaZaaahZWgiong noi
YgYZbXZabgirl*
YgYZbXZabgirls
gXaaZaaaYgiu @family
gWaaZaZaYgiu chau
UUeddfSZfgium
cUaXcYaZggium #
VcYYXfZZggium $
RYacfhTafgium .
YZZbYZabhgium @times and dates
YYfYWaZdcgium cai
YZdZfXaaYgium khoan
aabWaYZaggium may
YYbfYdaaXgium tien
bWTYcedbagiup
SVUdffeZcgiup .
XYXfZcYhXgiup anh
WeaafYZaXgiup bac
YZYcgbZaYgiup chi
dcWVaaZcdgiup minh
XXZZYdZfcgiup toi
iXabZYZbXgiup tra
kXYZdXZaXgiup viec
YaZefZeUXgive
dfZZXYaaXgive $
WYYYkYeaYgive .
VbegUYfYagive me
aYYYYhYZegive the
XcZZgZZZbgivi*
XcZZgZZZagiving
hYYYYcYXcgiày
ZXWVdYbalgiá
fYZaYZaaagiò
XVbdadVZggiùm
fXaaYbaaYgiường
haYdXaZaXgiả
VeZdaWYYggiải
faXYcYbaagiấy
fZZabZaaWgiỏ
hXcZXdYaYgiống
gacZZaZaWgiỗ
XYabVXbcigiờ
hZXXbbYYbglas*
hWaaYZbbYglass
fYaaYZbbYglasses #
hWYccaZZXglaz*
fYZcYYaaZglaze
fUZZefaaVglov*
eUZZeeaaWgloves
kWaaXYaaYgloves $
hWYddYZZXglue
hXaaYZaaZglue $
XSXXZiheago
aYaZXZkaYgo #
cWZZdiYYWgo $
bSWcUeagfgo .
ZaYbZYkYXgo @asking
YYfYYXahYgo @refunds and paybacks
YYfYYXZhYgo back
YZYZXkeXYgo cai
aaZYZYiZYgo dau
ZaaYZYkYXgo gi
YYgWdYfZXgo in
YYXbXmYZago khoan
XYZYhYZgXgo lon
XXbbiZZaYgo nguoc
ZaaaeWXgYgo nham
YYXfaZZadgo over
YZZaYnYYYgo ra
aaZYaZhZYgo sao
YYZZYaeZggoal
ZZZZYaaaggoal is
YYaZaaaahgoal*
YYaZaaaaggoals
YYaZaaaaggoals .
fZhXaWXXbgoc
iXabYaZbWgoc #
XYZZYZXdjgod
YZaaYbYbggod .
ZZZaZZZZggod bless
TTTehfaWjgoes
ZYZYYgZZdgoes .
XYZYWbbbjgoes @repairs and services
YZZZiZaaYgoes in
ZZYiaaZbXgoes on
XYYcbZZaggoes to
YZYYhZeaYgoes under
XYYYXbbbjgoes up
fXabYZbbZgogg*
fXabYZbbZgoggles
gdYWZYYYegoi
chXXUXYYkgoi #
fcXYfWfZSgoi $
aXZZYZabhgoi .
kVaaXZaeVgoi @family
UgXabYXZigoi @giving money
UhYaXZXajgoi cho
hXaZZaaaWgoi con
gZXbZbWYcgoi dau
fXaaYZaeXgoi ma
iXaZYabbWgoi tho
bbfYZZZbWgoi tien
hZZdWZaZYgoi ve
ZfaaYabaWgoi xe
eVVgVdXYigoin*
eUVgWdXYigoing
XaZYZbaZggoing to
dWZaYZaafgold*
YccahVgZSgom
ZYYfdZZaZgom lai
ZabZYZhbXgom nhung
VgZYdaabYgom tien
VhaaZaabZgon lay
bfUebeWWYgone
XjaaYYaaYgone $
iZXWcdYXbgone .
YYZdYZaafgonna
ZhaUVZXYkgood
XYZaZZabhgood deal
YYZaaaaZhgood evening
cXYZaZZZggood morning
YYZZaaaaigood night
eWXdbXfYagoog*
cXXcbXgYbgoogle
XcZZYZaZigooo
YYZZZZaZigooo .
faWcdaZXYgop
geYXbWZaagop $
gWaaaaabXgop dien
VgXgYYaaZgop lai
gWaaZabbYgop mua
gYaYZaaaZgop quy
YkaZXYbbWgop tien
hVZZZcabYgop xe
gebUXaaYagot
iYXYXWabggot #
RoXZfYZZXgot $
ZZbZZZgbYgot .
dbXYXaXcfgot a
hYZZYZabYgot back
hXZaaZZaZgot gas
ecXYUgYWggot it
kVaaYZabXgot lunch
WfZZaZdaZgot money
feYZXcZaVgot my
gXaaZaaaXgot myself
gWZaZZabagot one
SkfYZXdaVgot paid
gWaaaZabYgot robbed
gXZaaZabYgot stung
XhbcdeXWVgrab
hXabYZbbWgrab #
ZWYYegZYcgrab $
XcgYXcYZbgrab .
YgaZYabbXgrab food
dgaaXYabXgrab*
gXZXYeYZdgram*
ehWcYZXXbgran*
XhaZaaabYgrandad
XfaaZaaaYgrandads
gYZbYZabYgrandchildren
edYYXYaZfgrandma
gWaaaabaYgrandma back
WiZaYZaZZgrandpa
gWaaYZaaagrandson
fWaaZaaaYgrandsons
UlZfXZZZXgrant
XgaaZaaaYgrant $
XgaaZaaaZgrant first
ZdYfXZeZWgrap*
YZZgaaZaYgraph
YZZgaaZaYgraph of
XcfZdZYZXgrat*
YcfZdYYZYgratuities
hXaaYZaaZgrave
hXaaYZaaZgrave $
iWZZXYZYigrea*
fXZZYYZYigreat
XZZZZZaZigreat .
cfZZXYadXgreen
gaaZZZaZYgrip*
hVVgfaWXYgroc*
hXVghWXXYgroceries
iVZYeZaaWgroceries $
deXgVYYYbgroceries .
ageYXYZaXgroo*
XgdZYZaaYgroom
fXaaZaaaZgroomer $
ZfbWaWaXggroup
YYZZYadZhgroup .
ZfaaZZaaYgst
hXZaYZaaZguard
XgYaYebZZguest paid
acYZWaZagguests
egaVZacYXgui
VcYWYhYaggui #
aqYYVWZZagui $
hWXYdXdYcgui @family
VhaaWYeaagui @hobbies and garden
gUYZeXYaegui ba
iWaaZZaaYgui ban
cgZaYZabWgui cho
hWaaYaaaYgui do
hWaaZZabXgui em
XgaaYabbZgui gop
hWZaYZZfYgui hang
ehYZUZeZVgui lai
VjZaWYgaYgui len
gQZYjXcYagui me
UfYYXZaahgui minh
WljWXWYaYgui tien
pRaZXbbbWgui tiet
jWZZZaaaYgui tuan
gbXiaXYZTgui ve
jaZeWYYZWgui vo
fUYXedZZagui xe
fcXYXYkYWguid*
edXYXYjYWguide
YZZZaaiZZguide .
YbaaYfZZaguitar .
gXZeYZaZYgulp
gXZeYZaZYgulp .
gWaZYeaaXgum
hWZaYaaaZgun
gXZaYaaaZgun $
fXaaZaaaYgung
cUZYhYaaeguon*
bUZYhYaaeguong
fXaaZZabZguy .
WibbYZbbXguy @giving money
dfYYXXZZdguys
iWaaYZaaYguys $
dZbZbbVWegym
iVZYYbbbXgym #
iXXZZcZYcgym $
YZaagZZaYgym to
fYbYdbZYXgà
TUjWZYhcbgì
fcZYXYdaXgói
aWWVdWifbgõ
gXaaYaaaYgăng
adZZYhZYYgạch
eYYYXYZZigặp
aWZYYZYZngọi
faYZbbXZYgội
cfbZabXaVgởi
aeYaXkYWXgỡ
bbWZYaYaih
abXXUbZZmh #
gcaZdYZaTh $
ZVcfWWYYmh .
WgZZYZabch @receiving money
fXXYTcdZeh @times and dates
WhaaZaabXh duoc
hYYZTcYaeh sang
dbUbdZdWaha
bVWdXXgXiha .
VgZaYZaadha @loans and debts
iZZeWYZaXha noi
VmdYYaYbWha tra
jeXUcbWbYhad
WgXYdXYZhhad $
gcYabbYaThad a
hZZaZaabXhad lunch
XhaaZZbaXhad my
gYZZdYZZYhad no
oZaaWZZbShad to
beVYaZcVhhaha
ceVYZZcWghaha .
ceaYfdXWVhai
hXYfXZaaXhai .
aaeZWgYZZhai @deleting
ddYeWXfaUhai @family
fdXXabXYbhai @health and units
cZXXbcYZfhai @times and dates
XgZdYaabXhai bao
YgeZYZZaYhai dau
aYfYaaZbZhai dua
VecYeZZaYhai gui
YXZZhYabbhai la
YZZbXiZaZhai lan
gfaaVYaaWhai nguoi
gVabZZaaZhai ong
ViZaZbbbWhai phong
ZaaZgZaaXhai san
hYaaWaabYhai to
lWcdbaXYThair
haZaYZaaYhair $
gYaaYaaaZhair @cosmetics and hair
iWaaZYabYhair @rent and housing
iWaaZYabYhair removal
fYaaZZaaYhair trial
iWcXdbYXZhaircut
hVXZeYaZahaircut $
gZdYWbZZYhaircut .
ZXZaYaabhhairdresser
ggZXbUcWYhalf
dgaaXZaaXhalf $
bgWZZbYYchalf @times and dates
hZZZaZZaXhalf a
XhZZcdZZWhalf day
eibbVWZbUhalf of
hWZacZZZahalf price
hZYeXYZZahall
edgYXYZZWhall*
eXgYZZabXhalloween
fYZaZaaaZhalls
kaZaXZZbWham
gXaaYaaaZham cau
fYaaYZaaZhammer
adWZZUfVihan
eaYXWaYafhan #
dhYYWYXZehan $
baXXjYXYehan .
hWeZZZZaWhan bao
bgaaYZaaWhan cai
fcaZXaaaYhan lai
UVYhUYhYjhan muc
jgZYYXZaVhand
hcaaXZaaXhand $
ahaZYZaaXhand .
feWYVWfYdhand*
XgZaZaabYhands $
ddYXVcdbYhang
hXYZXWYZjhang #
gfcWVXVYfhang $
gXfaVaVdZhang .
hWZaaZaaZhang @shops and brands
gaZaXZZbZhang cho
SmZbZZeZVhang duoc
fXZdaYaaYhang het
WiaaZYabYhang hoan
XWaZgZZhWhang on
aaZaZhZYZhang roi
kUZaaZaaZhang shopee
cYZYXXfZehang thang
VhbaXZbbYhang thanh
YYYXaYhachang thi
ZjZbYZZaVhang tra
ajZZXdZaUhang xom
fcaYXYVYhhanh
qTZZXabbUhanh $
VlZaZaacVhanh @giving money
agZaYZZaZhanh tra
gWaaeZZZXhann*
gXaaZaabXhao
gXaaYaabXhao hao
hVaaYaabYhap
cbVVXeeVhhapp*
XfZZYfdXXhappened
bbYaaYgaXhappens
fWYYYYZZihappy
YZYYaaZaihappy new
gVZYXdYZehard
YdXdTbVajhas
XWYXXZZfmhas #
ZYaaZaaZfhas a
YYZZYaaaihas been
XWWhZZZbhhas the
XWXYYfaZlhasn*
WWXYYeaZlhasnt
XWYaZYbbkhasnt @giving money
XWYaZYbbkhasnt @wages and income
XWYaZYbbkhasnt paid
agUeZeVYZhat
gVaZeZbbXhat $
ViYZYgaaWhat dam
dYZYYYYZihate
ZaYYZZZahhate mondays
hZfaWYZaWhau
WaffZWWXghave
XYXWYbYaphave #
UfYXXbYbkhave $
YYcZhZZZZhave been
VXhjYYVaahave i
YjYZZbZaXhave received
iYZYababVhave spent
WXXWZagdhhave to
ZXdYYWYeghave*
YYdYYXYeghavent
YYYaZYbaghavent paid
WSYhWZibehay
gcZZVZeaXhay #
YWfZZZYahhay $
YZaiaaZaXhay duong
YYYfZaZbchay giam
YYZjaaZaXhay lo
aaaZYafaXhay phai
YZYZZaZZkhay qua
XZaagaabXhay was
hZZaZYaaYhe $
UXfcYcgXahe .
ahXbWgZaVhe @giving money
WgZYYZabdhe @loans and debts
XgZaZbabYhe @refunds and paybacks
gWdZZZabXhe moved
YYYXZZaalhe nam
XgZaZZabYhe owed
dYYcZfZZXhe paid
bjZZZYZaVhead
VkaaXaaaXhead .
gecXaZYXZhead*
haZaXYaZbheadphones
VgeYaZZZaheads
iWaaYaaaYheadshots $
gZZaYZaaYhealth @insurance taxes and fees
gZZaYZaaYhealth insurance
daYXcXYYghear*
fbaaYYaaYhearing
YYZZYaaZkheart
YYZZYaaZkheart rate
iXZaYZaaYheat
fcdbYXYYYheat*
iWaaYaaaXheater
XeYYYYYefhehe
gYZaYYZZeheif*
fWYZYZaaehell
feWYWXbXhhell*
feWXWXcXghello
XYaaaaZZhhello .
geYZZZZaVhello i
gcTVWXqVahelp
YaXXYZnXchelp .
YYXXZZjZdhelp me
ggYYVYYYbhelp*
ggZZXZZZWhelped
gWaaaaaaYhelped my
bfZaZZabXhelping
ahZYXYZabhem
WfZZfZaaXhems
ZcVUgbVXkhen
UWZZgZZaihen #
iXbaXZbbWhen $
XgYZXdYYghen .
XZZZZZZahhen luc
YgcXfWXXchend*
aZeYfXXXchenderson
ZgZaYZaaZhendricks
gdZYVXaYdheo $
hWZdeYZZUheo dat
dgVVdcXaaher
haXXbcZZYher $
VjabXYabZher half
ZabVRYhdghere
XaYZZaZahhere #
XcZZYZaaghere $
bZeWUUhcehere .
gXaaYaaaYherr*
gXaaYZaaYherring
TaZkQeabchet
YdZZXZZaghet #
bddWWdfYVhet .
XYYoZZYaWhet @asking
XWbgXdXeYhet @times and dates
YZWjacaaXhet @wishing and planning
YZWobZabRhet bao
YYXiaaaaYhet bn
ZWaZZaaaihet han
ZZaZZgaZahet khoan
VWZlcfYZVhet may
YZWlaaabUhet nhieu
aeZYYXYZihet no
XfbcZZZaYhet sach
YYhVZYZafhet thang
ZcZgZYZaXhet thay
eWdeXVWYghet tien
ZaZZaiYZZhet xoa
YZZZZZZZjhey .
bhYYXYaabhey tavi
XWYYgcYXihi .
iWabYZabYhic
jWabYZabYhic .
WgaaaZbbXhiem #
hQZXXhaZdhiem $
hTZbXZaadhiem .
WgaZaaaaYhiem boi
UkaZZabbXhiem chi
jVaZaabbVhiem nhan
SnaYXebbUhiem tra
fcbZYZbaWhiem y
VaiZZSadehien
bbhYZXXbZhien ra
YYiXYaYadhien thi
gYWWWboUXhieu
ZaZZZYkYYhieu .
YYYYXegXdhieu @asking
abaaYajYVhieu khong
aWZZffZZXhighland
fXaaYaabYhighlands
ZYaZZZaahhighway
ZYaZZZaahhighway #
XeYYZaZYihihi
XeZZZaZYghihi .
icWXdbYYXhim
kaZZWYabWhim $
UiYZfcYZXhim .
YYYaYfZZfhims*
gXZaYaaaZhing*
baZfVXcWfhinh
kVaaYZbbWhinh $
WXZZaZYamhinh .
XXaaYaaahhip
hYgWaeYXUhire
hWaaZabaYhire #
iVZaYdaZYhire $
dfVWZfcYXhis
gWabYabbYhis #
fdYZWfZZVhis $
XfaaZZaaZhis part
WfaaaaaaYhis share
ZZlWZZcZXhist*
ZZmXZZbZXhistory
YiWWYbWbihit
WgZaYZZZdhit #
WgZZXZaZdhit $
XWabZZaakhit dat
cdYYXYZZghive
YZZZZZaahhive #
YZYZZbkXZhiểu
WaXfgYeYXhk
YZZZXZZffhmm
aaaaYaafYhmm no
kXZaYaabWhn
ebgeYWWWYhnay
dfZZVZabYho #
jcYZYdZZTho $
YbeabgWWZho .
WZdaYgZaYho @deleting
fYZaZZabZho @times and dates
VXabjYbaZho bot
ZXZZYZaajho ca
XYZZfZZZfho cai
gUZaZZZaeho chieu
YYYZicZZYho e
VgZZYZabdho hang
fadaYXaaXho khach
kacbYYYaVho minh
gVaaaaaaaho quy
gVXZcXZZfho so
WbaaYZabfho thang
WgaaaZabXho thanh
VlaZXZgaUho tro
WXbbYhabZho xoa
hZXXYaYaehoa #
jWWYVeaadhoa $
dUfYWXYajhoa .
gVaaaaaaZhoa cho
fWaaZZbaYhoa cuc
aRjVgVheUhoa don
YlXgbcYYQhoa hong
hXaaYaabXhoa qua
iWdZYZZaYhoa xanh
gXYaZeaZWhoach nho
XWYXXXhYmhoai
ZXZZZZZZkhoai .
ZlaYThYXXhoan
blabWWaZWhoan $
hWYZdbZYYhoan lai
VhaaZZabYhoan phi
SmZZYdaYYhoan thue
VkXZVeYZdhoan tien
UlabYYbZYhoan ve
dfXfWXXZbhoan*
dfXfWXXZbhoang
gXZdYaaaXhoc #
ebWWVeZafhoc $
YhhfWXYZUhoc .
gYbaZZbZZhoc @giving money
eVaZXZaafhoc @school and books
iVadYaZaWhoc @times and dates
gVcYfYYaXhoc boi
UlYXWYZahhoc bong
jWbaYZbZYhoc cho
hVaZcaaaYhoc dan
YZbdgYZZXhoc hanh
YWaiZaabYhoc ky
dVWZacYZihoc phi
ZhbcWZZaXhoc sinh
lSZYgYbaVhoc them
haaaYaZbVhoc tieng
hUZZeZabXhoc ve
fXZZZabbZhoc viec
RkgYWcYYbhoc vien
XWbZYZadhhoi
hXhaWYaaWhoi #
iXYZbXZZdhoi $
YaYfXYZZghoi @buying
hXaaZZaaWhoi @drinks
XhbaYaabXhoi @friends and flatmates
hcZYYabbVhoi cho
ZYZeYZWYihoi co
lXZaYZabVhoi dat
WiaZYaabYhoi dong
UWaaXXaflhoi gia
ZZYYZYfgYhoi lai
TVaaYbaanhoi muon
UVbXjiYdUhoi nay
hXaaZZaaWhoi nuoc
XYeaffYZUhoi sang
XfgbYYaaWhoi tet
dXgYYZbbXhoi thang
hdZaWaaaWhoi thao
baYZTZYbnhoi truoc
TUaaYZaenhoi vay
adXXWWYnZhold
dYZZZYafYhold @repairs and services
ZaaaYYagZhold off
ZYZZaZZkXhold on
dYZZZYafYhold up
XgZaZaabXholiday pay
bYiWgdXYShom #
VccafcYaWhom $
YZgZcbYaXhom @receiving money
dWbeedXYVhom @times and dates
WdiYZdZZWhom bua
jZhaaZXYQhom kia
WXigXYVZfhom nao
deZVcbUWghom nay
gagWbcYYThom thu
cdhXXZZbVhom truoc
YYfaabZbYhome this
gXaaZaabXhome to
gcXYXbZZbhome*
gXaaZZbbYhomeless
gXaaZZbbYhomeless guy
hWZaYdaaXhomestay $
dUXlcVUYghon
eUefVXYZfhon $
ZWWieXXZfhon .
aaYgZaXaYhon @asking
aZXgbaZbXhon @pets
cXWiZZYaahon @times and dates
aZYgbaZbXhon hay
YYYgZaYadhon thang
bgZedXXYUhone*
XhaaZZaaYhonesty
YgaaZZaaYhonesty box
WbWXcaagchong
ZcZagYabWhong #
ZkYXgVYXbhong $
XVcZWXjWjhong .
VjaaYaaaYhong ban
YgYYYZXjYhong can
gVZYYeaaZhong cho
ZaYaYYZiahong ghi
XXaZkgZXXhong phai
gXZZZdaaXhoodie
hXaaZaabXhoodie $
iYaaXZaaYhoof
fZVbbZWYghop
eUZZXZaaihop #
hYZYZgaaUhop $
YXYeZZaaghop .
bcXaXZZZghop @times and dates
gWbbZZbbXhop giay
WYZZZZZakhop luc
jWaaYZaaXhose
gcYZXbaaXhosp*
XfZZcZaaZhost @family
jUYZedZZVhost*
hWYZddZZWhostel
hXaaYaaaYhostel $
gWaadZZaYhosting
gWaadYZaZhosting $
ghYXVXYabhot
gXaaaaaaYhot dog
VmZZYaaaXhot hui
gXabZabbWhot vit
iVZbYbbbXhotel #
haYaadZZUhotel $
WbdYYZYafhotel .
hWabZaaaXhotel on
cfXXZXYZhhour
fYYYWZZahhour .
ahWWaXZZhhour*
bhWWaXZZhhours
cgZZWaabWhours $
bdYYXYZZhhours .
YXZaaabaghours already
cUYYZaabhhours of
WVZaaabbihours today
aaZdVaZXfhouse
ZXZZZaabghouse #
aZZZXYabhhouse $
UgdYeZaaWhouses
UWUlVWnZehow
ZaYXaaiaXhow .
ZaYcaaVZhhow are
ZaYhYaYaYhow bad
abWXZZkaYhow can
aaYfabXbYhow did
aZWTXXrachow do
aaZXabhaXhow does
abZXaZiZXhow i
YaaYZaYbghow is
XYagXZWaihow many
XWWpYaUcbhow much
aaZZZahZYhow this
YdXWYZqZUhow to
XYWfYYdYghows
aaYgbaYZYhows my
afZZYZZachoà
YXZZZZfZhhoài
ZjbZVeYVahoàn
bTeXbWebchoá
feXXVeXXehpg
feZaXZZaXhpg $
iWabXabbWhpg gia
aXlWddWZVhqua
chXYYZZZchrs
XgZZYaaabhrs .
XhaadZZZXhsg
cXTebciVYhu
ibaZXYZaXhu $
aiXhWYYaWhu .
VWaYXabcmhu con
abYhYZYbYhu giao
ZaXYYakaXhu la
YgZZXeYabhu mam
eWdWgcXZWhu tieu
VRZaWeZarhua
YTabXYaamhua cho
VVabYZZbmhua tra
jYaaYYaZXhuc
faXWfWXYhhuhu
cgbaabbUWhui
clYZXYZaWhui $
kUcYZZabWhui thang
XhfZYYYZYhull
YYaZZaZZjhumi*
YYZZYaZZkhumidity
YYZZYaZZihumidity .
ekXYVZYXchung
hcZaYZaaXhung $
bfaaYZaaXhung @giving money
ZfZaZaaaXhung @loans and debts
eWZaXaZaghung con
WkZZYabbXhung tra
dYZZZZYZghung*
dcUZhViWWhuon*
dbUaiViWWhuong
ibbZWZYZYhuong #
YZZYYZnZZhuong dan
fXbaYaZbZhuong duong
VWWdmXeZXhuong thu
XXaaaaaafhusband got
hbWXZbXYdhut
gXZaeZZaWhut bui
fXaaYaaaZhut ham
cfWbcXdZVhuu
WjaZWaabZhuu $
WhaZXaabZhuu cua
WiZYYabbZhuu thang
TXSVVlUqhhuy
XWbagZZZdhuy #
cbZYXhZXahuy $
XdXXWWXpchuy .
XXYYYcYgfhuy @asking
XWXaWnacahuy @deleting
UkZZXdaXbhuy @giving money
XXYbWmacXhuy @tools and materials
YXaaaYbZhhuy @wishing and planning
XYZaYaZjYhuy bo
YYYaXjZfWhuy cai
YhaaaZaaVhuy cho
ZaZaZVZmXhuy di
ZYXaZkbXYhuy giao
WWXcWpbbXhuy khoan
ZZZZZXYmYhuy lenh
caXXXaZZjhuye*
gWaaZaabYhuyen $
bVYYYZaZmhuyet
VXbZZaaZkhuyet #
dXYYXaaZjhuyet ap
ZXZZZaaZihuyết
YWXZUgXfihuỷ
fYaaZabbXhygi*
dcZYUbcabhàng
UhYcXeYZbhát
WgZaYcaZbhãng
XXaaZYaajhít
XVcXcXdcfhông
hWZZbbZZZhút
XbUebZhXahũ
jWZZXYaabhơi
dVZiZYXZchơn
gYZaWbZaahư
gcaaWZZaZhương
bYZZYahZZhướng
WZXchYdZXhưởng
dbYZWZYaghạnh
iVaZaZbbXhạt
ZXZZfcaaYhải
cYZZXaZZhhẹn
XZYgUcbbchết
ZVZZZaaajhọp
UZXYXYefkhỏi
hXaaYcaZXhỏng
WjaaZaZbXhốt
YgXdZbYXbhồng
ViaaYZeaWhỗ
ffaYWaaaVhội
fYZZcbaaXhộp
bYXZbcYkVhủy
YVaaYcZZihứa
ZaaaWaYbgi ?
YZfVZZjZXi add
ZYeYcgXYYi added
ZZYZZaXbii afford
VYZaZZabji almost
ZZgXaZbaZi already
abYYaaiaXi ask
aZZfaaYaYi average
faibeVXZQi bought
ZYjbUXZadi buy
WcdaXXfYci can
eYXYXacYfi cant
abcYXahYXi change
aaXhbYXaZi clear
YXZZfeaZYi counted
XZZZXgZZfi didnt
YZbcZZgYYi do
WcbWVegdYi dont
aZUkabXbXi earn
ZjdeWYXZWi earned
YZZaZZZahi failed
aaXXaagaZi find
gdZaaYbYVi forgot
XhZZWeZdXi found
lSgWcaYaTi gave
VZdXXWdali get
gYYeYZZaYi give
YYXfZYYahi go
efcWdaXYUi got
iVbWcWZZdi had
dZYYYZYZii hate
ZcaaTaaahi have
jWaaYaZaYi helped
ZZZabfaZYi hit
hYaWWfbeUi just
bXZYaXbbgi left
aidXcZXZVi lent
cYZZZZYZfi live
ZZgWaYfZXi log
VhYebbZZXi made
XdWgZZfaUi make
gaXaXdZcWi mean
VXZZlYYgWi meant
XZZaZZaahi might
cXZbWWgcai need
ZaZaagaYYi never
iXZaZaabWi ordered
bSWlXXVali owe
lWYZZZZbYi owed
mUcbabYZSi paid
hTfdYZZbUi pay
abZYaafZYi press
hYYaZZbbXi purchased
WSebhehXSi put
XYZaaaaafi ran
XZaafaabYi read
YgZaZaabYi receive
WgdbbZYZWi received
ZahYaZabYi record
XfZaYfZZYi returned
WWZZjYZebi said
aaWgabXaZi save
VYYaYZbcki saw
ZbYZYZkZWi say
ZZhUZZgaXi see
YegWZZbaXi sell
eVYdeYfZUi send
YZeZXYZZii should
YYdfZZUadi spend
ZbYgaaYbXi spending
kWdfXZZaQi spent
bbaYbafYXi start
XXaZaaaagi still
baaYZZgaXi tell
dZfbXcZZVi took
ZbYYZaiZYi type
WXeYffYaWi typed
bbZZaYgYZi undo
ZZccYZhZWi use
YWZZaaZahi walked
YXddWfXWfi want
ZbaaYXaahi wanted
VgaXYdUeei was
iWaaZZabYi went
YaZZZZYgci will
YZZaZZZbgi win
VVYZfeZagi wish
aiWYeeYZTi won
XYdXeakYUi write
WXYYkddaXi wrote
fcYZVccZYice
jXaZZZaaYice $
fYaaYZaaZiced
gYaaYZaaZiced @drinks
dXZaYiZXYiclo*
cXaaZjZXYicloud
cTXabdXdfid
XZaaZaZbgid @buying
YZaaYaaahid @feelings and greetings
XZaaZaZbgid buy
YZaaYaaahid love
YTccUWhXlif
XVbcVWhYhif @asking
XVbbWWhZiif i
ZZYZYXYoXigno*
ZZYZYXZoYignore
ZaZaYYZhZignore .
ZZZZYZaiYignore me
aaZaYWaiZignore that
iVaaZaaaYikea
gXaaZaaaYikea .
UXXXXcYkgill
ZaZaZZZgYill do
WYaZaabagill spend
SaTTZZidnim
WgZZXaYYhim #
XeZZXYbZgim $
XXZZaaabhim @clothes and shoes
bdYZYYXXkim @feelings and greetings
ZZYZZadYfim @refunds and paybacks
XYaaZaaafim @savings and investments
XZaaYZaahim @wishing and planning
ZaaZaaiZXim new
XYaZZaZaiim on
WZaaZZaagim planning
XYaaZaaafim saving
WXaZaaabiim short
ZZZZZZZagim so
ZaaaYYZfbim still
ccaaUVbXkin #
ZlcgWUWYZin $
dZaecWdYUin @asking
ZZYZfYYadin @buying
YYYYZeZagin @deleting
ZgdYXZaaXin @games music and films
fXZcYZabZin @gifts and occasions
XYXcgYYaein @giving money
bfaaYZaaXin @hobbies and garden
bYYbcZYYgin @savings and investments
XSjfXbZXdin @times and dates
WjYdXZZbXin @wages and income
bWaWfXcZein @weather and sport results
YgVebXbYain a
ccVfZYcaYin all
hXaaZaaaXin anh
ZXhYYbZacin april
YXdYaaaafin at
ZZgdZZYaXin august
iWaaYbaaXin de
YYYbbaYafin dollars
gWZaYaaaZin fees
bffWbaaYVin for
WgccZZZaXin from
XXfVYecYdin here
agfZWWZYbin it
VYebXZYaiin june
WhZaZaaaZin law
XXhcXXZaein march
aZXYaafbZin money
ZiWaUYYdfin my
ZaZagZZaZin necessities
YZgaaZaaYin november
YXhdYZYaain october
eYdYXafYXin one
XYZYfaZZgin savings
YYjYYiXZVin there
WbWfYZbadin this
XjYcYaZbXin tips
gYXacaYbYin total
XYZZababgin traffic
aaYaZgZaZin twice
XZZkZZZZYin vs
eVZZdYZYfinch
iYaaVaaZainch $
fXaaZaabYincl
WcdegadVQinco*
XcbfhYeWRincome
TlYXeZZbYincome $
TbZciafWVincome .
aYXgZaZbaincome by
XjfWXZXbYincome list
ZXZZhZcaZincome not
XhaaXZZbZincome salary
lUZZXaabaincome tax
XhZYZabbaincome today
YYhXYgYZYincomes
fXZcZaaaYindi*
gYZaZaaaYinha*
gYZaZaaaYinhaler
YhaaZZaaYinhe*
hXZdYZZaXink
ZiaaXcaZXinsi*
WhaaYcaZYinsisted
fXeZYZZaYinsp*
gYZaYZbbYinspection
jWVVfdiVVinst*
kUZaWfZaWinstalment
gXaaZaabYinstalment #
jVaaYZabYinstalment $
dYWYhbbXYinstead
XZXYhcbYbinstead .
YaZZZZkZYinstructions
kSbXaXZZeinsurance $
dVZZceZaZinsurance is
TkabZXbbZinsurance paid
egZWWYaXdinte*
ZkZaYZabUinterest
WkaaYZaaWinterest $
WhaaZZabZinterest .
XfaaaZabXinterest from
iXbWXZcXeinternet
mYZaYYbbUinternet $
ZcZaYYZZginternet .
fXaaYabbYinternet went
acYZXZZaginterview
jXUddVeWainto
hbaZWaaaWinto my
iWYeXZZaXinto the
hWZbeZYZXinve*
bXZYYYcYhinvi*
YZZYZZcZhinvite
SfdWZZZbhinvo*
TgUWaaachinvoice
TfXZccZYfinvoice #
XaZaXZbbhinvoice $
XjZaZYaaYinvoice paid
ZZgZaZZbZinvoices
bfaaXaaaXip
aWZaZaaahipad
gbZaVZYZeiphone #
hWaaYbaaYiron
VXTVgaealis
ZcWTkWWZlis #
ceWVfXWZgis $
YZZZgZXhXis .
bUXXcYeZiis a
XXadYaZZiis asking
WXZZYZabkis at
ZYZZZZaahis closed
WYZaYaabhis down
WYYZYaZblis due
XYXYhbfZYis for
YaaYYabbfis going
VeXXafcZbis in
YYVcXceWhis it
WaaZYaaahis late
XYaaYaabhis listed
XZZZZaaagis number
XXZZXYbblis on
XZZYYZbajis out
WYaaXaaaiis reduced
XZbbXbkYWis there
ZaXdZZhZWis this
XZaZYaZbiis too
YZaahcZYYis wrong
hcZZXZZZXisa
fYZYYZaacish
WVXXeiXccisnt
YUWVdgbiZit
eaeYkVYYUit $
ZXaWYgWhbit .
aZXXgWbcbit @asking
aZaYaagaYit @places
YXXfdfYYait @receiving money
eYZZaebcUit @refunds and paybacks
bcVZagadVit @times and dates
bXZZYZbahit @weather and sport results
XYXYaccgait @wishing and planning
YZZYZdhZXit @work done for others
aZZZdYXhYit as
eYZaaeZcVit back
YZYdYZdfXit be
XZeZgaZaXit from
YZZacYZhYit go
YYZZgaXhWit is
WdZZXlaZWit off
YZZagaaaYit on
YbZZWjZeVit out
abZZZagaXit possible
bYZZYYaagit rained
fXZeZZYaYit this
WaXbiabXbit to
ZZZaZhaZYit twice
aaZYZagaYit understand
caXYhYZXeit was
aaaYaafaYit work
fWfYYZZaYitem*
fXgYYZZaYitems
XXSXmcYbeits
bWZYjXYYfits #
UaYYnWYXfits $
YYZYXdZgdits @feelings and greetings
dYZfXYYgYits @insurance taxes and fees
ZZZZYZZZiits @weather and sport results
ZZaZYZbZhits only
ZZZZZaaafits raining
aWgWeWXceive
fWeZZaabWive @wages and income
XZdYZaZahive been
bYZbfZbbXive just
fWdZZaabWive paid
XXnXYYgYXj
XYiYZYeZYj .
gYaaZaaaYjab
feYaWYabYjacket $
bZaaXYaagjacket was
ZgZZcZaaWjam
cXeiWYYZZjan
VagecZaWYjanu*
VafecaaWZjanuary
XWideXXYZjanuary .
gfWWWWgZZjar
bgZZYZaaYjar $
hXXYVYfZdjar .
beWWcXiYYjars
aaYZZZhZZjars .
WgaaZaabYjars at
bfaaWZaaYjean $
gaaaXZaaXjeans $
gZZaZZaaYjen $
iXZZYcaZYjio
dbVXdcXXfjo
YfZZdYaaXjo @giving money
WgaaZZaaZjo sent
TdcbdcTYejob
bjXYVYZadjob $
ZZWXfXXcijob .
XhZaZZbbYjob paid
ZYlZYYcZWjobs
ZYiXaaaaZjobs this
gXaaYcaaXjoll*
gWaabZaaYjord*
iYaaZZZYYjudg*
iYaaZZZZYjudge
fYaaaaaZZjudge .
hXZaXYaZejuic*
hWaaXZaaajuice
iXaaYZaaXjuice $
fYfhaWWYVjuly
eVdgbXXYXjuly .
XZfhYWWYfjune
aXgeZXXYbjune .
XYYZaaabhjune i
XhaaYaaaYjury
XgZaYaaaZjury duty
gWYUbebcYjust
aaYaahYYajust added
gZZbYZbbYjust bought
XZaaYhaaYjust delete
lWZZYYabWjust got
jWZaYZbbXjust paid
WhaaaabaXjust sent
hZZZZaabWjust spent
bXgYfZZYXjust the
aXWYacffXk
afaaWabbWk $
fWYaXVhYdk .
YgZZZZfZXk biet
ZaaaZZYiYk can
YZZYZgaeXk co
ZaabZXZhYk ghi
jWbbVbbbWk khuyen
iXbbYabbUk ly
gVabbZZaYk moi
VXZZifXdXk phai
hVaaXaaZak run
gXbbaYaZYk thoi
gXabZaaaXk tv
hbZYZgYYTkara*
gcZZafYYUkaraoke
cTaaegaZXkaraoke $
gdZaYZZaXkate
XfZaZaaaZkate @giving money
aZldRXXiVke
acWlWZZaXke $
aYfYaaZaZke cac
ZZYZZZbYjke chuyen
aZhXaZZaYke coi
ZaZYaYZkXke di
YajWaZZaZke het
gWYZYeaYake hoach
ZYdYZYYjXke no
ZajWaYaaYke ra
WWfjZaYbXke thang
YYjVZbabZke tien
fXaaZaaaZkebab $
ZdUVadfdYkeep
YgaaXZYgXkeep it
YYYYYbYZkkeep*
YYZaYZZZkkeeps
YhbbWXbbXkem #
fdYYdVZYckem $
iWaaZZbbXkem .
WgaaZaabZkem be
WaYcYXYfhkenh
hfcbTeZYSkeo
ifYZXXaaWkeo $
WfaaaYbaZkeo @giving money
beZZeYZaVkep
bXYhaUZaeket
fcZgWYaZVket $
WYZYZaZZlket xe
bXcVYXVfkkeu
YYXaYbZaikeu @travel
YZYaYaZaikeu tui
gUfcWXYYfkev
cbYbXYYZhkevi*
cbYaXYYZgkevin
gcfXXYXYakey
fXaaaZabYkey $
feZZXaaaXkeys
hXaZZZaaZkeys $
eWZZXaaagkg #
jXaafaabPkg $
WibbXbbbWkg ban
TWaaXaabmkg gao
XZaaZaaZgkg roi
afZacZfXTkhac
ffYaXYZbWkhac $
ZZXcYZhbZkhac @alcohol and going out
ZZXcYZgbZkhac nhau
ifZbUXbaVkhach $
XegYZZaaYkhach .
XjabZXbaYkhach bo
YYaaZgaaZkhach bom
iVaacYaZYkhach che
XWeZYbYfdkhach chua
WiZbXZbbYkhach chuyen
WiZbZZaaYkhach ck
WgZbZZaaZkhach coc
ahZbYXbaXkhach den
UhZbeYbZXkhach di
VgabYdabWkhach doan
VhbbZaabXkhach du
VkabYZbaXkhach dua
ZdYYZZhaXkhach duoc
WTabYabbjkhach hen
dUZaefZcVkhach huy
UhZZYZZZgkhach lam
UlabXZabXkhach lay
XYZbgaabXkhach o
blYYWXhZUkhach quen
jXaYeWXXckhach san
UieeXYZZXkhach tay
ZgabXZbaXkhach thue
VfYbgZaaXkhach tip
VhaZdccZSkhach tra
ZaaaYZZhYkhach vo
fZXeVeWYekham
hWaaZYbbYkham $
facXVdXZdkham benh
fXaaZZabYkham mat
gUYYWgZaekham rang
gWYeYdZaWkham thai
fbXYaYWXikhan
ddbYVdYZbkhan*
iWZaZcZaWkhang luc
UVZafZbbgkhat
dZXXbWeWhkhau
gWZZYaaadkhau #
iXZaYaabXkhau trang
bWcbaVXchkhi
XXZbZaZbikhi @giving money
WYaYZabbhkhi @groceries
XZgWYZWegkhi nao
WYaYZabbhkhi tieu
XhaaZaaaXkhic*
WhaaYaaaYkhich
iaVXVZdWgkho
ZhaaWabbWkho #
qSZZbXZaWkho $
fWZaYYZagkho .
iZZYWedXXkhoa
iVaaYaabXkhoa #
lVZaYZabXkhoa $
YgYZadaaXkhoa .
iWZZYZdaWkhoa @school and books
WZaZZYeYhkhoa @subscriptions
WZaaZYeZhkhoa app
kVabWaaaYkhoa cua
VgaaaZaaZkhoa duoi
abYYfdYYYkhoa hoc
iWbbZaZbWkhoa tieng
XXgWeebaWkhoa*
hVWZZZZafkhoac
gVZaXeabXkhoac $
fXZbYXaackhoac .
hWabZYbbZkhoac cho
ibZaWYaaYkhoai
gYaaYZaaZkhoai lang
VYhVfebaUkhoan
TfgZbjXVVkhoan $
ecUWUXechkhoan .
XYbZgdaYYkhoan an
YZgZgYZaXkhoan ca
oSgURffaUkhoan chi
XWiZVWdYhkhoan co
WWZbXYZankhoan con
ZaYZXdhZYkhoan cu
XXeZjfWXWkhoan cuoi
YZbaXaYhakhoan da
ZYZZahZZZkhoan dau
aaZaXZZgbkhoan de
XYgZYeZaZkhoan di
XYZYnfVaVkhoan do
aaYbYWYjakhoan dung
YZibZXYaakhoan duoi
YahWddWZYkhoan gan
aaYaYcYfZkhoan ghi
XZlbWYYbZkhoan gi
YYZbXhaZakhoan hoa
WZbZfeZZYkhoan hoc
ZabfafYXWkhoan hoi
cYeXXdfZWkhoan hom
ZadfXXaYakhoan lon
ZahaXbYZYkhoan moi
ZZohVYTaVkhoan nao
YaWZjcYYZkhoan nay
ZZgYZbaZZkhoan no
bXXbhZaaYkhoan sieu
YZgaYdZYZkhoan sua
WYaafZZeZkhoan taxi
RjjSZfeYUkhoan thu
abgYZcYZXkhoan tien
UbfZcaeXXkhoan tra
ZYgaZZZaZkhoan tren
XfgYXcZZXkhoan tu
XgYZdfYZWkhoan vay
XYdYhbZYZkhoan ve
YZZZkeZUZkhoan vua
jUWhVWYYgkhoang
WZaaXZZZkkhoang #
kVYZXYbbckhoang $
YaYgaaabXkhoang may
aWZYVYajgkhoc
gbXXXYXXjkhoe
aZUUVhXqZkhoi
mXbbWYZZYkhoi $
XYZZZYYqXkhoi .
XYXYYgbcdkhoi @asking
WjabWZcYZkhoi @refunds and paybacks
WYZYefYfXkhoi @wishing and planning
aZXaahaYZkhoi danh
ZZZZYXZgekhoi di
ZZZaXdYhYkhoi ghi
ZaZaZYZgZkhoi luu
YXaaYkaZZkhoi so
WjabWYbYZkhoi thoi
WZaZfgaYYkhoi tinh
USWZbcfgdkhon*
USXYbcggdkhong
fXaZlYYXWkhong $
SUagTVkcikhong .
baYYZZiaWkhong ?
ZYaZaaiZWkhong a
dYYXXbfXdkhong biet
bbZZZZWkWkhong can
aaaaZZhYWkhong chau
YaZZbZYZhkhong cho
aaYZXhYWfkhong co
kYaaYaYZXkhong day
aaZZZaXZikhong de
ZYYgZYjYVkhong em
abZZZXWlYkhong ghi
ZaYYYejXXkhong hieu
abZYZZYkXkhong luu
SYYaYlYVlkhong mua
ZYaaWZaaikhong nghe
XXgXYYWakkhong nhi
VZaZmbWhRkhong phai
ZZYZYYcfdkhong thay
jXaZZZabXkhong tra
ZZZZZefZXkhong vay
gWYfcdXYVkhop
hXXYZdcXZkhoá
fXYaXYaaekhoác
YZgYdebTXkhoản
gWYcXYZZekhoảng
gXZYZZYYekhoẻ
fVZYbYaZfkhu
fWZZcYaYdkhu hoi
WfcaZaaaYkhuong
feaXcXdZTkhuy*
hfaZUaaaVkhuyen
fYZZZaaaZkhuyen hoc
WhaaYaaaYkhuyen khich
gcabUaaaWkhuyen mai
YYZZXZafekhóc
gaZbWYZaakhô
WUYZbcdedkhông
gaaabYaZWkhăn
cXZaXZdYgkhẩu
aZXXVeXmXkhỏi
efYcYWYYbki
cfaZXabbWki #
bfaZZZaaXki $
VTdXehVcekia
XZYZWXcankia $
YYeZXfaaYkia di
YZZaYdafYkia roi
eWZZYZaagkick*
fWZZYZaaekicked
gYbaYVaadkids
WdWeaYXXikids .
gWaaaZbbXkids for
cYfYZZaaYkids in
fXaaZaaaXkids shoes
gXaaZaabXkids to
bddfbWUWbkiem
fdXWRZaZkkiem $
ZXYYiaZZckiem .
XYaZgaabYkiem dai
ZbYfabYaYkiem dc
WjWlYaXbSkiem duoc
XhaYZaabYkiem them
hVfVXcYZckiem tra
gbYYWYZafkien
hVXcWYaagkien*
hVYbWZaagkieng
XZYYZaabikieng .
XdVXXaoXakieu
aaYaZahaYkieu @asking
YfZZZYgZXkieu @giving money
ZYXaYYnZXkieu gi
YbWXblXXbkill
YXZZYkaZZkill the
fXaaZaaaZkiln
caYXYZZZhkilo*
caYYYZZZhkilos
WYZZZaaajkilos .
haZXgcYYTkim
heZaWYZaXkim $
ZadYgYZaYkim .
hXaaYaabYkim chi
WhdYYYZZbkin
gXYYYYdZekind
XXZYgcZfXkindly
ZaZaZaagZkindly @deleting
deZYcVcXakinh
iWaaYaaaXkinh can
lXaaXZaaXkit
hXaaYaaaYkit $
bfXddYYZWkitc*
YZZZZabbgkiêng
TdegWYXadkiếm
hXdWYaZZbkiểm
YZYZZZiZbkiểu
edYcfYZYUkiệm
XZZZYeZYikkk
XZZZYeZYhkkk .
hTYcXZaYhkm
gXaaZabaWkm $
gWaZYZaYfkm .
VYYaYabbhkm on
eXYZYZZZgknee*
adYYhWZdWknoc*
YYaahYbbZknock
PQXceahicko
XYZZiYYYfko $
STeiVVmVgko .
WXZaWgYedko @buying
XeZZXcYhWko @wishing and planning
eaZZXYkWXko biet
ZaaZYYYkYko can
ZZXXWgbecko co
aaaaYYYiZko ghi
XgabWdaZYko lay
ZZZZYaXmYko luu
YYZaYgZYeko mua
UXZYodYfTko phai
XgaaYZbbYkoi
jXaaYZZaYkopi
fXZaYeZZYkota
ZiZaXZaaXkowa*
WdYYgZaZbkpi
lVZZYZbbXktx
hXaZYZaaYktx $
iWbZXabbYkwh
bhXdVYZaaky #
heYhVXZZUky $
UaYZYZYaoky .
UWfYYYZakky roi
eVabWaabeky thit
cVZeXZZagky truoc
iVYafYZZXky tuc
XcZdZfYaWky yeu
ZfaZYdaZXkèo
ZVigYZbZVkê
bYbXYXXehkêu
ZYZYZaaZikẹt
bgYZXcaaXkế
ZcYhXZcZXkết
YZZZZZZjYkệ
cZbeVabZbkỳ
lYZZUYcaal
gWaaZaaaYl #
nVaaWaaaWl $
XUdWnYeWZla
UcdYmYZaVla #
eYUSpbfZSla $
YYeZWfXZdla .
VWebWWgZhla @asking
UYdZeWZagla @buying
ZYlbYYYbXla @deleting
dXYZfXYYfla @giving money
XYZYifZZXla @groceries
XYaYgdYZala @receiving money
XWbfiaYXZla @times and dates
cYXakXZZZla @wages and income
YZVaXaXbmla bao
aagXXYcbZla cai
ZaaagYaZYla chi
WXbXkeZaXla cua
UZYaXZbclla dat
bbaagZYYXla do
fXbaYabaXla e
WZjgSWkZUla gi
XZZfjXYZWla hom
XZmZWZYbZla khoan
YYVjWZYbgla may
YZYadZZafla mung
ZYgYfYaaXla ngay
YgabbYaaXla qua
ZaYYXalbXla sao
ZYYZnWYZZla thu
ZYYZjbZaXla tien
eWYZgZZcWlabe*
XgaaZaaaYlabor
XgaaZaabYlabor $
faYeYZZZYlabour
fbYXfWYZblac
jWaaXaaaXlac $
VcZYgYZadlac .
fZYYaXYealad
gWaaZZaaYlad $
gYZaZZaaZladder $
WgZZeZaaXladi*
WgZZeZaaXladies
jWaaYZabXlads
chXZacZZUlady
ZcbbeXZeTlai
eaYVddVWglai #
akWWkTXcWlai $
aQefdaYkRlai .
XYeahYZaYlai @deleting
eZgaXZYYYlai @groceries
gZZdYZZaWlai @places
XiXgYbXZXlai @receiving money
dVaahYaZZlai an
YZXjabZaWlai bao
eaagYYZYXlai bo
VYaahaaaalai bun
YYaagYbaZlai ca
jVZaYZaaZlai chi
iZcYcXZZWlai cho
aahYaaXaXlai coi
YdZYfYZZblai con
ZaYZZZZhZlai da
ZZYfbYYfYlai di
gWYZfZaaYlai dong
XgWgYYgYVlai duoc
XYedZXZfXlai gium
WYcZhYbZYlai giup
VjaZYaaaYlai gui
ZYfYacZaZlai hoi
ZZjXdZYaXlai hom
XXeZheYXYlai khoan
XYaakZYZYlai la
ZYXhaZdZYlai lo
mXbbUaaYWlai mai
VghgWYWZXlai may
WlaaYZaaWlai minh
dhYfYZYaSlai ngan
YYbafaaaXlai nha
XWZZfkZYXlai roi
ViYXfYYaclai so
XXYWabYbllai suat
VhcZZZabZlai t
iVYZXZhaWlai thang
hYZYZZfYXlai the
RmeWebYZVlai tien
ToaZWacbWlai tiet
WhYYWdaZdlai tra
VhaaZaaaZlai trai
bbYYaYgYalai tu
iXWdZcXXclai vay
WkZZXaaaYlai ve
gYaaVZdZZlai voi
hWXXcZeeUlai xe
beXZSVibclam
YkXWaZVaflam #
gfZZXZZaWlam $
cVXcYYYYmlam .
VdXXWXpcYlam @asking
cZVeaZhZVlam @receiving money
XhaaZaYbXlam @work done for others
YfbaZZZbXlam do
YaWeaaiZVlam duoc
XXWXaYmfYlam gi
ahaaZZZaWlam ho
jXXXVXggVlam lai
cfaaYYZaXlam mat
WmYcZaZaVlam ngoai
ZZaZZYYkXlam nua
WXYYbbYaklam o
WWZZgfXZclam on
hXaaYaaaXlam qua
gWZaYZdaZlam rang
hWZZYYYXilam roi
YXYXXYoZclam sao
ZZYYYakZYlam the
PlifVZXaWlam them
iVaaZdaaWlam toc
mUbaZYZbXlam vo
XfZZZdaaYlambs
ZZaaZZaaflamp .
hXbbXaabXlamp was
XalQdgZVZlan
gcUYhUXYelan $
aSfWjdWXblan .
aafYXaXaelan @asking
YZYaYgabalan @bills phone and internet
gXfaXYaaXlan @buying
RjeZVeYZalan @giving money
XXfYYZdZdlan @receiving money
YYZbYiaaZlan bo
WifYYZZbWlan cho
ZajYZZYbXlan cuoi
eYXZYYiZZlan dau
WXgZYYaaglan di
YYhYXXZaflan do
WffaYZaaXlan dua
YZZbXhaaZlan kia
cYgaYZaaXlan mua
aZgYaZYaYlan nao
ZYgXZcaaZlan r
XWkYYeZbXlan roi
YZYaZgabZlan tien
UjbZWXZaelan tra
XgcaZZZbXlan vua
ZZabYhZZZlan xoa
biXWYaXYgland*
WkaZYaabXlanded
YhaZZaabXlanded $
gXaaYabbYlandlord $
XYZaZZaailands
XZaaZZaahlands #
fXbbYabbXlang #
gabaWZabWlang $
gXXYWYeXhlang*
bXZYWZdYjlanguage
XbabXaXZjlanguage to
ZgaXYZWbelanh
iaZZXZaZalanh #
gaVWZdZZclanh $
WgbaYabaZlanh cho
fYaaYaaaYlanh cu
TlXfVYZaclanh luong
ViaZZaaaYlanh tien
fbaWZdXYclao
fXZbfYaZXlao $
VdXYcfbXdlap
YbaagYaaXlap #
VgaaYZaZelap may
iYbaWabbVlaptop #
jVaaWabbXlaptop cho
gXZabZaaYlase*
hXZabZZaYlaser
fYZabZZaZlaser tag
fXaaYaaaZlashes $
WVgdefZXWlast
TZhgUYXYhlast #
WVnWUfZYdlast $
ZdZcaiWVYlast .
YbYZffYYYlast entry
ZaaYjYZaXlast friday
ZZceeVgYRlast month
gcZaTaXYdlast night
YXdWliXVWlast one
aafXaZabYlast pay
ZafaYZZaZlast three
ZYgYXYZaflast time
YZcdYfYaXlast two
dVeedbbWSlast week
ZYiXZZabYlast weekend
XfWeacZaXlast weeks
XWaXaUVmilat
kVaaXbbaWlat #
WYdYXYYidlat .
TWYZXXZkllat nua
bcUZdYXaglate
ZaXYdXZYhlate .
WZaaZaabglate again
aWfVVYbiclate*
dXWWXZdiclater
dXWWXZdhclater .
ZZZaaaZYflater at
jWZZbYaaYlatt*
iXZZbYaaYlatte
gYaaYZaaZlatte $
hdVWWebWblau
cgaaXYabWlau #
kXYYVfYYblau $
kWaaZZabWlau .
gXbbXaaaXlau ga
hcWYbXZZblaun*
fcYZbYaaXlaundry
kWZaYZaaXlaundry $
dhZZXYaaXlaw
XgaaZaaaZlawns
hXdZXZaaYlawy*
hXeZXZaaYlawyer
bjcVYeZTYlay
boXZZWYbTlay $
WfaaXgaYYlay .
dcfYXdYYWlay @asking
XiabYaaaXlay cong
ZZYZYgYYelay dau
ShdXcWfVdlay lai
aYYZYgZadlay tien
agZaYYabYlay ve
fYeYZaZaYlaya*
fYeYZaZaYlayaway
gXdaYZabXlayo*
fXaaYaaaYlbs $
cYXeceaUale
afebWYdaUle #
gYZZgXabWle $
ZZYgZabbXle @savings and investments
fYYdaZaaXle chua
VbZafZabYle tan
ZZYgZabbXle tiet
gXaaZZaaYlead $
cfZaYZaaXleag*
cgZZYZaaXleague
ZfZYXZaaelease
ccUXXUWqcleav*
ZcVZaWXqWleave
XYZZYYZqWleave it
ZZaZYXajYleave that
XhYYWXZXkleaves
VgZZXYaZhleaves #
XXaaZaaahleaves at
lVaaYaaaYleaving
jWaZYaaaYleaving do
fcaaYYaaXled
gXabYZabYled #
aiZZYZaaYlee
bfSkZXUWgleft
VVXjWZYZmleft .
ZaZZZaaagleft @feelings and greetings
acaYgZZZWleft a
YXaZZaaagleft in
WlaZZYabWleft me
iWaZZabbWleft my
aZZfaaZaYleft of
ZaZZZaaafleft please
XhaZZZabYleft*
XhaaZZabYleftover
gaZaYZaaYlega*
gXaaYZabZlegg*
fXaaZZabZleggings
gXaaZZabYlegi*
gXaaZZaaYlegion
bXfZZZbbYlego $
gYZaZZaaZlema*
hYZaZZaaZlemak
fYaaZZaaZlemak .
ZgYYbYZZclemo*
WhaacZaaXlemonade
eXZZYZaaflemons
UZUZfZdWklen
bWZYWdZbhlen #
TVYXlVZanlen $
UbXXWdhXhlen .
aaYYZaYahlen @asking
WgbaZaabXlen ban
aaaYaaWZglen duoc
XhZfWeYYWlen lai
kYWVWUZfglength 0
gcYYYWXZflength 1
XeZbcfbYTlength 4
gXaZYZabYlengths
XYXWXaimVlenh
ZZaaZZYjYlenh .
aaYXZXghWlenh @asking
gWYZebZZXlens
gXaaZaaaXlens #
fYaaZaaaYlens*
fYaaZaaaYlenses
iecZabWZSlent
iWZaZbabXlent $
WibZZYabZlent .
WgZaYZabalent him
gWaaaaaaXlent my
fXaaZaaaYlent tom
hXaaYZaaXleo $
WfZaZYZZfleo @giving money
XYeefYZYXless than
chWXabYZblesson
iZZaXZbbXlesson $
YbfceVaYXlessons
ZcfTXaVhclet
YZZZbYZjYlet it
UbgVXcXdflet me
VZWXcWWhllets
ZaZaYaYiYlets @correcting
XcZZYZZZilets gooo
ZaZaYaYiXlets not
VXaadYaZjlets say
acXXWccZglett*
bXYYYcZZhletter
gVaZXaZZfleve*
gVZZYZZZflevel
gWZZYZZZflevel #
ZgZWbcZZYli
ZgaWacZZYli xi
dgZZXYaaXlibr*
dgZZXZaaWlibrary
gWaZYabbZlibrary $
gXabYZbaYlibrary fine
lVZdZYZaWlice*
kVZdZYZaWlicence
jWaaYZaaXlicence $
gWaaZaaaYlicense
XbhSbdbWblich
ZgZbYaZbXlich #
faYZXgZZXlich $
fWZaYaaaclich da
WVlVYbeZalich su
eUbfgYYYUlidl
kXZZXZaaYlidl $
hXaaYaaaZlids $
ZWYYXdZajlien .
YXnaZYZaWliet
YYnZZYZaWliet ke
dgZaYYZbXlieu $
bbZZXYZZilife
jcYYWYYZclife*
jXXXbaXabligh*
hYXXdbYaalight
fYaaZaaaYlight @household things
fYaaZaaaYlight bulbs
iXaaZaaaXlightroom
eTYbbbYWjlike
XYaZfZaZdlike $
YVXfZZXZllike .
aXZZZZZahlike*
aXZZZaZaglikes
XYaaaaZahlikes on
UUYdVYfYplimi*
UVYbVYfYplimit
WXaZYZYZolimit $
ZXZZXaeaflimit @asking
YYaaYaaaglimit is
XYbZYaZbilimit of
ZfZZaYZXdlind*
ecYYXYXZgline*
fWZZZZZadlinen
dZcTabUcelinh
lUXYfYZZalinh $
iXZaYZaaYlini*
iXZaZZaaYlining
eWYYYagZblink
iXaaYZaaYlip
geYZXZZZYlisa
gbZaYZaaYlisa $
aYgYYZZadlisb*
ZYhYYYZadlisbon
ZarOTfeXXlist
jjVXWZYaYlist $
XXiVYifYVlist .
ZZhYaZZZZlist all
ZZiXYadbXlist for
aYkXaZYbYlist my
ZZfXaZfaYlist of
aYiZZZYaalist the
ZagXaaYaZlist what
ZZYYdYZZhlist*
XXZaYaabilisted
YYaaYaabflisted at
ebVdaVcXdlit
iaYZfZYaTlit $
WdYgVXYZjlit .
geWcVXbZblitt*
hXaaZZbbXlitter $
egWcVXcZZlittle
hWZbYZabYlittle ones
hWaaYaabZlittmann
XiWcWXXZilive
XYZZaaaailive at
XgZYYZaadlive toi
ZhYYeZZZXlivery
XXaaaaaaglives
YYiaaZZaYliệt
dbRjQecbZlo
jcZfWXYZWlo $
VdWeYddYclo .
cXXkZaXYalo @asking
ZaaZXfeWZlo @correcting
WhYdZZZaYlo @times and dates
cbWlaYYYWlo @wishing and planning
ZaYdaYafXlo bao
ZbXjaZYZYlo chua
ZaZZXgeYXlo ghi
hcaZYYabVlo mua
dWaZZiZZXlo tay
bcWYedeXUloa
iWaaYaaaYloa $
dfWWabXWgload
haZaYZaaYload*
VaYYWojYTloai
aaYaYgaZaloai @deleting
UYbbYmaZWloai bo
aaYaYgaZaloai khoan
feWZdZaYWloan
kWaaXaaaXloan $
fXaZaZabZloan .
XgaZZaabZloan came
WgZZZdabXloan from
WgacZaZaXloan in
iVabZZabYloan payment
fXaaZaaaZloan repayment
gXaaZaaaXloaned
fYaaZaaaXloaned my
cZZZYZYaglobs*
gdiXWZXXXloc
YYhaZYaaZloc cac
eVZaYZbbeloc nuoc
aZhZYYYaZloc ra
gaZZYZdaXloca*
ldYZXaZZVlock*
lXZZYZaaXlocker
iXZZZZaaYlocker $
iXZaYZaaZlocks
hWZaYcaaXlocksmith
XjXgXYZaXlodg*
YgYfYYaaYlodger
XgYcYaaaYlodgers
hWeUVWfaelog
laYbZXZaWlog $
YadYaZYYhlog in
YaZaaYaXklog me
XYgYYeeZXlog the
YYfWddYZblogged
gXaaYabaZlogitech
agYZXYZadlogo
cgYdXXZZXlogs
XgZnSVYXdloi
ehXWWXYZhloi $
ZhYgYYZaWloi .
ecZgXYZaVloi @asking
XfXgZZabXloi @receiving money
YcYgaZZbWloi duoc
YYZiaaZaYloi hay
YYXhaYgbWloi lo
XWejYZbbVloi may
aZXiaaaaXloi nhieu
WhfZYZabVloi ra
ZXeXibUfVlon
gaZadXZZVlon #
bcZalXZXUlon $
XZdYiWZYclon .
bXcZdYXYflon ban
eYaYYZagXlon cho
YZgeXYaZalon nhat
YZaafXYgXlon roi
WYaZheZZXlon so
fXaYfYZZYlon tien
gZZZYabWblong
gVbZeZabVlong #
lWaZYZbbWlong $
ZgZZbZaaYlong*
bUjaVZeZalook
YYiYZZaaZlook @repairs and services
bYfbYZdaVlook at
YYiYZZaaYlook up
XZVfdaWbflook*
WYXiYYXeelooking
aaYfaaYdXlooking .
WYbaYZbailooking at
ZVZZbbaZhlooks
gXaaZcaaYlooks .
WYaaYZbailooks @feelings and greetings
WYaaYZbailooks nice
jcaZWYaaWlop $
beYYWXXhblop .
YZZgaaZaZlop @asking
jWaaXabaXlop cap
kWbaXabZWlop sau
hWaaZabaXlop xe
WXYbXoabXlose
XYZZYmabXlose the
fcUYUacYhlost
YXYXZZabmlost #
fQXaYdbbglost $
fcZYXYgZWlost .
iWaaZaabWlost a
cfZZXdabVlost the
faXXVfYXglot
gWaaZZaaZlot #
XXZaZaabilot for
fVZaZabablotte
fhXYYYZaZlottery
XgaaaaaaYlottery .
WgZaaabbYlottery win
aYdZYfaZXlotto
hXaaZZaaYloun*
gYaaZZaaZlounge
WaXXYXXenlove
YYaZYZaahlove to
ceXYXYYYhlove*
aeXYYZYYhlovely
YYZZfYZZflower the
XbZXXjgYWloại
gaaaYZbbXlu
ZjVeXcYXalua
VhaaZaabYlua #
ehaZXYaaWlua $
YgZaZaabXlua @giving money
gXZdZZabWluan
gXZeZZabWluan van
kVZZZdZZXluat
aYZXdaeVeluc
gZWWUdXYlluc #
lVZaYYabXluc $
ZaYYaagbYluc duoc
VWYYmaZbbluc nay
bfZZYaaaYluca*
acZZXYaafluck*
acZZXYaaflucky
WWabZZbbhlucky .
fYaaZaaaZlugg*
aXYZjYabYlui
fYbZYZabZluis
XfZYXYXeflum
YjZYXfZZWlun
eaaUccZYalunch
kYYacbZZTlunch $
dYZUYfYaelunch .
XgaZYZbbZlunch and
hXZaYZabYlunch for
iWZaXabbXlunch on
WYbbjZaaXlunch to
gVZZbeaaWlunch was
eVZaXYaahlunch with
fdcXVWWfalung
gWZZYeZaYluoc
kaYZbbZYUluoi
YiZZZZZbXluom
YhaZZaaaXluom duoc
YcUUZeZefluon
hcaZXZabVluon #
gZaaeXaaUluon $
YeVXYdWchluon .
VjbZdVWYfluong $
UcXiZXXYjluong .
VibaXabbYluong bao
hVYYdYabZluong be
gVcYXYaafluong cho
hbabXZabWluong co
XgaZXfaaYluong cty
ZoZYUYacVluong cua
WhacYZabYluong cung
jZaaVYabYluong giup
TgXddXdaXluong huu
pUaZWZabXluong kho
fWZZfZZZXluong lai
YWaZXabbjluong len
XWZZYaabkluong minh
iUZcYZabYluong nhan
XgaaYaaaZluong part
VfYZgZbbXluong t
cgdSeaXZWluong thang
UeaZeaZbZluong thu
WgZZdZaaYluong thuc
VkZZYaabXluong tuan
afcdcWZZUluong ve
kVYYXdeaVluot
iXaaYaabXluot $
jWaZYaaaYlut
hWaaZZaaYlut $
fXcUSScqZluu
YaXZXYXqYluu .
ZaZaZZagZluu @feelings and greetings
ZadYZXZgYluu cai
ZaaaZZagYluu nha
hXZaZaaaYluye*
hXZaZaaaXluyen
fYaaZaaaYluyện
gXaaYbaaZluật
gYaaZZaaZluộc
hdYaUYaably $
fVXYbbZZfly @drinks
XiaaYZbbWly ban
iSZZRcbaily ca
ZWZZdYaafly qua
XgaaZaaaYlyft
ZWbYjWdXblà
aeYaVXfablàm
ebXZUeZZclá
VWZZXYZkhlát
dfUfXXZYclãi
TiZbWZaaelãnh
cVZZZaabglê
ZaVZdYcXhlên
fXaaZaaaYlót
XeaZYYZaflô
ZYYagZabZlùi
XfYZYabZclúa
accZUZaZelý
dYaXVVblalưu
ZfYZaZZYclương
faaaYZaaYlưới
gXaaYcaZYlưỡi
ZfaZZaZaYlượm
XXaaZaaaglượng
gXZZYccaXlượt
abcZeYadTlại
ahaXZabWYlấy
cYlUUgbYWlần
ZgaZbYabWlầu
UWYakcZZclận
bXYXZZdYilắm
gbYaYaaaYlặn
dbXhXYYaZlệ
ZaYYYZfgXlệnh
ZbeVcbaYblịch
hVfYWZZbZlọc
ZdXjaZYZXlố
hVbadYaaWlốp
hXaaZZabYlồng
fZWgXXeYalỗ
bacXXYXZilỗi
XYXXhdWdblộn
eadaUWZdclớn
WeWkYYbaYlời
eYZYYdddVlỡ
facaXZbaXlợn
fXaaZabaYlợp
hbXWTWdbgm
gXYYXYYZhm #
pSaaWZZdWm $
UhZYXYYefm .
WXZYdcaZfma
hWaaWZZaema #
ZaXXgYXahma $
aWeYkgXWTma .
cXaZWZbagma @feelings and greetings
XYZZYaaZkma @wishing and planning
XiZaWYaacma cho
WXbXYdYZlma chua
WXYafdYZdma co
cZZZXYZZhma con
YZYZhhZYVma ghi
WkabXaaaVma gui
YXbgXYYaema het
cVaaYZZZima minh
XhYZYZjYWma no
ZZYciaXaXma sao
YXaZTYZkfma thoi
WXabVYbbkma tiec
ZYgZYZZdYma toi
dhYZWZaaYma tra
daWZaVdXhmac
ZZZZXadZfmac @wishing and planning
ZYZZXaeZfmac dinh
XZZbXZaZkmac qua
hZaaYZaZXmacb*
haaaYZaZXmacbook
gaaaYZaaXmacbook $
aUZagZZZcmach
dfWcUeYXcmach*
eeWbUeYXdmachine
fdYYYdZZVmachine $
gWaZZaaaYmachine @repairs and services
XgaaZZbbYmachine at
fWaaZaaaZmachine service
ZYZaaZYagmad
RkYddYYYamade
TlWXfZYbamade $
YXaabZaagmagi*
iWZZdZZZXmagn*
aaTUTaWjpmai
gUYYYZaZhmai #
fgZZXZaaVmai $
XYYYYZZiemai .
adaaeaaZUmai con
SUZaZZcbomai dong
ZaZaZZYjXmai ghi
VXaaaZabhmai minh
mXbbTaaYXmai nha
UWabYabbkmai phai
ZYYYaZZZkmai thi
TdZaZZaahmai tra
jVabYZaaZmaids salary
XhaaZZaaYmailed
fXYaXYZZhmain
PYXgpUdXcmake
ZYYYYagadmake a
aZWgabZbZmake from
WVfbjXbYZmake it
YXZZlYaaXmake that
UZXakWbZemake the
bZWcgWXYfmake*
VVXfgYYZhmakes
XYaYZaaaimakes #
WVZYgZaafmakes $
deYYfYaaUmakeup
hWXgXYYaamaki*
ZZYhYZYadmaking
fXaZaabbXmall .
hdcbVdWYVmam
hdZaXZYbXmam $
gXZaZaabYmama $
hYZaYaabYmama*
faYYfZTWfman
gVZaWYaagman $
fXZdaZaaWman @receiving money
gWaaaZbbYman came
ebYXVdWZhman hinh
bWYZcYZZgmana*
ZYYaZaZahmanager
aWaYbacYgmang
eYWXhXZabmang $
WZaZWZbbjmang giay
UYaZYabbkmang re
YfaaZZaaYmanh
dXZZXZZafmani*
gYaaYaabXmanicure
fYYYXchYXmanu*
cZYZYZhZYmanual
WXZfhXWYfmany
abXgZaaaXmany coffees
hbaZYZaaWmap
iXaaYaaaYmap of
fYabYYaaZmarathon entry
XdecbdVVamarc*
XcfcacVVbmarch
hXYZYabbZmarch #
WiXYWYabgmarch $
UZhdcbWXbmarch .
hWYaYZZadmarg*
gXZbZaabYmargin
bfYYVaYZhmari*
agYYVYZZimaria
gXZaaaabZmaria $
WiabZabbWmaria @giving money
YYaaZaaagmaria @wishing and planning
dbXYhXbZWmark
YYZahZZaZmark the
cfgaUWXYcmark*
bgecVXYZYmarket
hVZZYZaadmarketplace
hWZaZabbYmarketplace $
XgaaZaaaYmarking
cXYYYZZaimarr*
WZYYaaaaimarried
WYYYaaaaimarried for
fYaaYaaaZmars*
fYaaYaaaZmasc*
fXaaYaaaZmascara
gYaaYaaaZmask*
fXYZZdZZbmass*
gUYZadZZcmassage
gXZaYZaZcmassage .
iZaaWZabXmast*
hZaYYWdWdmat
nXYZbbYaTmat $
ZcfWaWXYhmat .
YZYgaaabXmat bao
bgZZZYZbXmat chuoc
YZaZYaabhmat dien
XYYZXYgYkmat khau
VZZaYacahmat mang
VZaaYZabhmat ngu
WfaZgZZaVmat ong
hWZbWZhZVmat phi
cdXYXZgbXmat tien
mVaaYYbaVmat toi
mWabWZZbVmat vi
agWcZXYZdmatc*
gXceXZZZYmaterials
XgZaZabaYmaternity
XgZaZabaYmaternity pay
edYYXYYYfmaths
hWaaYaaaYmati*
gXaaYaaaZmatinee
fXaaYaabYmats
hWaaYZaaZmattress $
XfZaZaaaZmatu*
XgZaZaaaZmatured
gcWZSfbXbmau
iVadXZabXmau #
nUaaYYabXmau $
cbYYXYZZimax
bWZYYZaagmax $
aZhhUZZWZmay
XlYZYZbaXmay #
jYVkWYZaWmay $
XTajabYXfmay .
ZiYYZYZbamay anh
cZdWeXXXgmay bay
fVffYYZZVmay bua
dZgYXgbXUmay cai
bfZZYZabYmay cay
WhXbYZZbcmay chi
VhYZYdZaamay cho
ZaZfaaaaXmay chuc
WibXYaYacmay con
iWcfXYYZXmay cu
ZYgYZbabYmay cuoc
WXciYXYadmay dong
ZZhaaZZaYmay dot
YfXcZaeaVmay duoc
hWcYVcYZbmay giat
YZWXaaZYnmay gio
kWYaYZbbXmay in
YZpUadZYUmay khoan
XWsUaZZcWmay lan
YahWababXmay mon
YeXXZYiZamay nay
YZfXZaYaemay ngay
dYbYYZgbWmay nguoi
gdYYYZabXmay ong
YYXjZaacXmay phan
ZYVkaaabXmay roi
hXabYaabYmay say
WWaiYYWaimay tien
gbXXXYbZemay tinh
WZWkaabbWmay tram
XYWkZZZbcmay trieu
XZZZZZZffmayb*
XZZZZZZfemaybe
agXYXYZafmbb
XiYZgYZYWmc
eXZXYZZajme #
elWVXVYZdme $
bZWgYYdYbme .
YYXXZZfZhme ?
gVYcdeYYWme @correcting
YYZbZcaYfme @deleting
bcWeVfYZYme @family
ZdWXXdgYame @feelings and greetings
XiWWbcYYfme @giving money
XhYXWcZZeme @repairs and services
ccedYVVYeme @times and dates
TaYiZYVZkme a
ZYjbYYYbYme all
XaYcYYiaYme an
iYYdXYcaWme and
WWYfdYYZhme at
becaVaabWme back
gZbaYaZbWme ban
YZZYaZbagme before
QsZbYYabUme cho
WhaaaaabWme chong
VmZbWZbbWme chuyen
jVZfWZabWme con
ZZgYaZYbZme everything
TjeXWXabdme for
SkfZXYYabme gui
ZZWbaZjaXme how
YZaYZaaagme if
VXZaheYaYme la
fYZbZeZYXme lo
ZZZZZaaafme luck
WhbbYaaaWme moi
YaehYYZaWme money
bWZbYYabgme mua
WehXYdYZXme my
jWaeYaZZWme no
YYYahZaaYme not
ZZZaZgaZYme off
YXecYYZZfme on
babZXUWggme out
ZZiaaZZaYme see
aZWgbaZbZme since
bVbcYeXZdme so
YYXXaabZime spend
hWZaZZabYme split
TabebbYcame the
aXhdaaYbUme this
aaYcXYaZgme to
UjXZfbZaXme tra
XgYYXcZaeme up
YgaaYZaaZme w
XcgaZZbaWme what
YZYYZZeafme when
fTYeebZYYmeal
hXaZXdaaXmeal deal
gXaaZabaXmeal*
gXaaZabbYmeals
gZVWWdgbZmean
aaXYYZhYcmean .
UWYYmYegVmean*
VXZZnYYgVmeant
VXaaoaZYXmeant $
YZbbfaZZZmeant to
hXWbaYZZdmeat
hYaaWabbYmeat was
iWaaXZbbYmech*
hXaaXZbbYmechanic
hbVdYYYYcmedi*
hXXbaYZZcmedicine
fXaaYaaabmedicine $
fYaaZaaaYmedicine for
fXaaZaabYmeds $
eWYYXYZZkmeet*
fWYYXYZZimeeting
XYaaZaaagmeeting #
XXZaZZaakmeeting at
aZYdXYZagmei
gXaabaaaWmeij*
gXaabaaaWmeiji
lXaZWaaaYmem
jYaaVaaZZmem $
hWZZWdaabmembership
gYaaZZbbYmembership $
ebXfeXYZUmen
fYaaZaaaZmen vi
bbYYYZgZamenu
dbZbWcVWhmeo
fXaaZabbXmeo #
fVdWXXZZimeo .
YgaZaaZbXmeo con
deYYXYYYhmerc*
YfaZZabbYmerch
eXYZYZZZfmerr*
gWXXYfYZemess
YaVWVbfbimess*
aXYYXYdYlmessages
XXYZYZdZkmessages .
fZVXUYWcomet
jXabXZbZWmet $
XXZZZaZZlmet qua
hXZaYaabYmeter $
kVZYZZZZcmetr*
iWZZaaaaYmetro
gXaZYaaaZmetro pass
fcYXYhZYVmi $
hXbbXYbbYmi cay
fVZYYZbbfmi goi
iXbaXZaaYmi khong
hXZZfZaaVmi ly
fcZZWYaZcmia
iXaaYZbaXmia $
YZaZZaaafmia @asking
YZaZZaaafmia has
gVceXaaaWmich*
iWZZXYZYfmicr*
gZZaZZaaYmid
dYYYYYaagmidnight .
jVYYXZZbemien
gXabZaabXmien $
fXaaZaabXmieng dan
VfaaaZaacmieng dat
XYYaYXZfjmigh*
WYYaXXZgjmight
XZZaZaaahmight buy
aZZaZYaafmight get
aXYgYZZacmile
YgXXWYhYcmile*
VjYYYZhaWmileage
XgaaZaaaYmileage claim
WhaaYaaaYmilestone
WhaaYaaaYmilestone #
jUZZbYZaamilk $
iYaaXZbaXmilk tea
bWZZZYZcgmilk*
hXaaZZaaYmilker
gXaaYaaaYminc*
gXaaYaaaYmince
fYaaYaaaYmince $
VWcYXbWnbmind
WYdZXcYlWmind .
jYWXWhXeWmine
jWaaYZabYmine $
gXaaYdZaYmine @asking
YaaeXZZYgminh
cVZYYYYamminh #
YiZUaWYYjminh $
bdadUdYZaminh .
ZVcgbXcbXminh @asking
kUjWaXdaSminh @buying
VUWkeVVfgminh @correcting
ZZZaYiaZXminh @deleting
gYabaZaaWminh @electronics
VdZZXZaaiminh @family
eZdedXYZTminh @groceries
TZcicXWZfminh @loans and debts
jXaYXZacXminh @meals and snacks
XefYZaabXminh @people and firms that pay
gYZZYfbYXminh @refunds and paybacks
XhZZYZabaminh @selling and takings
ZXXXdZZakminh @weather and sport results
ZXaVYbfYiminh @wishing and planning
lVbYXYacZminh an
TjaZYYbbbminh ban
iXbbYZaaWminh banh
aXaiYZZaZminh bao
ZZZZZajYYminh cach
bTdZeXaZeminh chi
agZZYZabWminh cho
ZYYWaeZZhminh chua
VdXWWaabmminh con
WfXhZZaaYminh da
gaYbYYaaZminh di
YdXhaaXaWminh du
hUZYYZabfminh gui
WXYYYZdffminh hoi
aaZYeYhYWminh khong
hhYYaWXZYminh la
cXYdZgXaXminh lo
lViXWYabTminh mua
XYZYaaZaiminh nang
XaeYgZZaXminh nhan
XYgYcXceWminh nhap
STXpXaYYkminh no
VfaYgZZbYminh phat
VXaaZZbbiminh se
XYZYYZabjminh so
WcWacZaZgminh thang
XXbcYdZYfminh thu
gfXYWYbcXminh tien
gXbgZYZaUminh tieu
ZYWWefYXgminh tra
mWaYaXbbWminh va
aadhZaXaUminh vay
WeaYYYXZkminh vo
ZYdXfYgXXminh voi
mWZYYcabVminh vua
aZcfaZXaYminh xem
aZYZXjaZZminh xoa
efaaWZaaWmini
ZZTjeUWXiminu*
aZUkfVXYdminus
YcZYYXZZjminus #
aZXfaaabYminus @giving money
bbYXXZZZkminutes
bcYYXZZZhminutes .
XYaZZZbbgminutes for
cWYZhYZZcmissed
VcYYffdbUmist*
fXaaYaaaYmix
fVaaVZZafml
kWbaWbaaWml $
ebXYVYfZemm
hbaaWaabVmm $
fcjXUUcVdmo
chYaYZZbWmo $
fWXcYYeYdmo .
aXlXYZXabmo @asking
ZZgZaZabYmo @school and books
dXhYaaZbWmo coi
ZagaYYZaZmo lai
YZkYZZabWmo so
dfZZXZaaYmobile
jcZZWYaaYmoc
hWaaYabaZmoc $
gVZZaaaacmoc chau
ZZZZZaYZjmode
ZZZZZaYZjmode .
gWZadZZaYmodu*
gXZaeZZaYmodule
fUYXcYZahmoi #
rZZZXYaZSmoi $
gXaaZZaaYmoi @car fuel and parts
hZacXaaaVmoi @family
bgWYfWdaWmoi @giving money
XaZagYbbYmoi @groceries
XbgYfdYaUmoi @receiving money
abXdXYXbhmoi @times and dates
chZZXYabWmoi @wages and income
edbaYZaaUmoi ban
bXaaXgbaYmoi bo
VkabXabbVmoi chuyen
bgZaZYZZYmoi co
fbaZYeaYVmoi di
WVYXgZYalmoi du
eeZacZZaTmoi dua
UVbcraZYVmoi dung
WgaaYabbXmoi lanh
faYaWXZfZmoi mua
bVVjWXdafmoi ngay
deaYUYdbYmoi nguoi
WjaaXaabXmoi nhan
XYjYXdZbYmoi nhat
XXZajYaaYmoi phai
aWWbVYbanmoi thang
WiZYWZYafmoi vo
ddcYUZXYgmom
ZhYZYYZZdmom .
VeZaZaabcmom gave
WiaaZaaaWmom sent
TjYYVfZYfmomo
jWZcYYaaYmoms
cbdTdWeXcmon
hVabZZaaZmon bai
aaZYaZgaXmon mot
YagXaaabXmon mua
YYZZZaaahmonday #
XZXYcdYYimondays
YaYZZZZZimondays .
dpXWVYbaVmoney $
XSbjWcVefmoney .
ZVcbiZWWcmoney @asking
WiYYYfdYWmoney @refunds and paybacks
YbXhZZaaZmoney @times and dates
XhYYXfdYWmoney back
kXYYYZabYmoney for
UkhXWYaaXmoney from
aYffZZWaXmoney go
XcWXhbXYemoney is
ZYXhaZabZmoney this
gXZZZadaYmoney to
YYXYjZabZmoney was
icZZXYYZamong
WgabZaaaYmong #
hXaaYaaaXmonitor $
hXZZYdZaYmons*
fXZZYdZaYmonster
cbagWYbWamont*
caafWYbWamonth
ehWWXYfbWmonth $
dXceVXcXcmonth .
aaYgaaYZXmonth looking
dfUiUbcYWmonthly
fWZZZdaaYmonthly .
XiZZYaabZmonthly income
XgZYaabbYmonthly pay
YZYjaaYaYmonthly summary
YXaZZaabgmonths old
fXZZYdaaZmooring
ZPZidYXZimore
dWfacWWcamore .
YXXZYaabkmore @times and dates
aXZYZaabfmore @work done for others
ZYYYZaabimore days
ZaXgaaabXmore on
aXZYZaabfmore shifts
VXVibYeZemore than
egaUUbWWimorn*
fgYVUaXXimorning
agZZZabaWmorning $
fbaWWYYYimorning .
hTbedXXYamort*
iUcedXXYZmortgage
jXaZXZaaXmortgage $
gYZYYZXaemortgage .
fXYZXZZZhmosq*
gYZaYaaaYmosque
YZZZZaaZimosquito
XZZZZaaZimosquito bites
YZUmaZYaamost
aZXiaaXbYmost .
WXTZdZebimot
iVaadZZZWmot $
jWYYXhZZWmot .
XYaYXYZejmot @health and units
aVaaXfZadmot cai
UXaaXaZblmot chi
YXZZZaZajmot co
XXZYZZaakmot ky
gbXZeXfYTmot lan
SXbZWaabomot lit
YXbaYaabgmot luong
fXacaaZbXmot nam
YcYhWYXbemot ngay
dTYgXZXbgmot thang
ZgaZWZZZdmot to
hWZcYZaaYmoun*
fXZcZZaaYmountain
iXaaZYaaYmous*
fXaaZaaaYmouse
XfVZpVaXZmove
YZZZiYaZZmove it
YZaahZaZYmove that
dXYYkYYaXmove the
dWYaaaXYimove*
dWYabbXYgmoved
iYaaYaaaWmoved $
VXccaYZaimoved to
gaaYXXZZdmovi*
gaYZXYZaemovie
jVZaaZbaWmovie $
XgaaYaaaYmowed
gWaZYcaaYmower
gXaaYabaYmower $
ZjYYWcZYcmr
VjbWcaWWemrs
dfYdYVWXemu
iaZbXWaYbmu bao
fXfXaYVXfmua
cXWZhVYZhmua #
ceXZgWaZXmua $
UZbYcXZZmmua .
gUYbWXabfmua an
fheYWWZZWmua ao
cVaaXYaahmua banh
jWaYZZYabmua bao
hXaaZZabXmua bia
jWaaYZabXmua bo
fUZaXXabhmua ca
bchYVVYZgmua cai
eYgXZaabWmua cam
iVabZabbWmua cap
fXZaXabbbmua cat
fXabZaaaYmua cay
fXaaZaaaXmua chai
iTbWdaZZbmua cho
bWaahaZbXmua chung
hVdZYaZaYmua co
jWZaZZaaXmua coc
hUYaWZabemua con
bYZYZZaZhmua da
lWZaaaaaVmua dat
YYYaYgZZemua dau
ZgabZabaWmua dep
aZZaZZYagmua di
XWabaaaagmua dien
hTjYWYZaamua do
hXaaZZabXmua doi
cXdgYZZbWmua dong
gXaaZaabXmua ga
YXaaaaaafmua gao
XZpXYaYbVmua gi
faZaXXaabmua giay
YhdaYYZbWmua gium
fTXZXfbbcmua hoa
ZYZaXYaakmua hoc
jWabZabbUmua iphone
fWaaZaabYmua keo
afaaXZaaZmua khach
ZXYaYeZagmua kham
aaXYZaYagmua khong
fiYaWZabUmua lai
dgXaYZabXmua lan
YYaaZZaafmua laptop
XgZaYZaabmua ma
gYabWYaacmua moi
WhZgYZZbVmua nay
YaiYZaZbXmua nhung
cVZbWXaZlmua noi
fYZaYiZWXmua nua
fVYZYZabfmua nuoc
dVdagYWZamua o
XZaaZaZafmua pho
hbYaWZaaZmua qua
hVXZYZabemua rau
iYaaYaabVmua sale
VXiYbaaZdmua sam
dWYaXZabfmua ship
hXaaZZabXmua sim
ddYaVZXWimua sua
hYaaaaabWmua tai
iWabZZbbWmua tang
fbabXZaaXmua them
fZdZYZabXmua thit
YXfZZYaZfmua thuc
fWZaYYaafmua tien
XYYZZaaajmua to
ZYZbWabagmua tra
iVaZYYaZcmua trai
iWZaZabbXmua tui
fVeacdZZUmua vang
cYXYWeYahmua ve
ZZZZaaZagmua vo
fXZZdZaaXmua vot
hWZaZaaaXmua xoi
VVZalXcWfmuc
jWaaWaabXmuc #
ZZYXcYXZkmuc $
aWWgeXeVcmuc .
YZZZjZaZXmuc @giving money
YZZYgfZaWmuc @meals and snacks
YaaZgZZaZmuc @savings and investments
XaZZgaabZmuc an
XfZZeaZbWmuc ban
WYaZYYabimuc ca
XYeYfYfZXmuc cho
YZfZgYZZYmuc choi
YYgYgYYaYmuc giao
YZZZhaZbYmuc huong
YhbbWbabWmuc kho
jWZaYZbbXmuc may
aZXgXagaXmuc nao
ZaZagZZZZmuc thiet
TXZYXZabqmuc tieu
YUWpZZUagmuch
YYXfWZYakmuch .
aXXhaaZbZmuch came
YYUnbbXcWmuch did
abZlaaVbUmuch do
YbZZYaZbgmuch for
aaYgaaYbXmuch has
YZVfbbYbemuch have
ZZWjaaabWmuch i
YYYbWaaaimuch is
baXfaaYbYmuch money
caWhZaYaZmuch on
ZaYgaaZaXmuch went
fXXWfWXZimui
hWZaXZaabmui #
aeZWbabVdmum
hcZaVZaaYmum $
ZiWYaXXYgmum .
VgeaZZabWmum gave
ZXYaZZbbgmum hasnt
WhaaZaaaXmum sent
XfaaZaabYmum transferred
haZZXdaZWmums
deXYdVgXWmun
WhaaYZabZmun cua
RbebfWYZgmung #
XddbdcZZUmung $
iaXedXZaSmung cuoi
hVaaZYbbYmung dam
fWaadYaaXmung mot
YYaZZaaahmung nam
hVaaZcaaXmung nha
XiaZYYbaYmung qua
ecZaXfaYVmung tan
dcZaXeaaVmung tho
YkaaXZabVmung tuoi
fXYXfXYZemuoi
dVaagZbaWmuoi $
cfZWYYdZamuon
mUXWaXYebmuon $
WgaZbcZaYmuon .
ViaaaaZaXmuon ban
WZaYaaXbimuon de
ZaXbaZiZXmuon ghi
cfaZZaYaWmuon me
SVZbYZabnmuon mua
XfgYZZYbXmuon tien
gbaZYZabWmuon xe
ZZaXZbibWmuon xem
XYZaaaZagmuon xiu
faZZXeaZXmuon*
gZZZXeaZXmuong
fWaadZZaXmuseum $
fXXXdXYYhmusi*
gWXYdXYYhmusic
YZaZYZZZimusic .
XYYYbYfagmust
jVaaYaaaYmut
UVcZXZfchmuốn
bdcbVYZYemy
ZiXYXcZYcmy $
gXZZdZYaXmy .
UbahXdcXamy @asking
XeXdXXZagmy @car fuel and parts
XhYZXYZagmy @clothes and shoes
YYZZhcZYbmy @correcting
XZgXZaiXXmy @deleting
ZbhXYYZacmy @drinks
aaVZUdbeemy @friends and flatmates
UjZZYcaaZmy @games music and films
VhYWbdXYfmy @gifts and occasions
acdhWdbXSmy @giving money
ZXZZXaaakmy @health and units
ZcZZYYZZimy @household things
aUbebWdXfmy @insurance taxes and fees
gXYfaZYaWmy @loans and debts
XeebVaYXemy @people and firms that pay
cWXXaYeZgmy @people one pays
afcdXYWZZmy @receiving money
aYhbVabVdmy @refunds and paybacks
gabbZXYYamy @savings and investments
XagdUcXcZmy @times and dates
WgaaZaabZmy @tools and materials
XidYWXZabmy @transport
UifaadaWUmy @wages and income
ZXYdXaZZimy @wishing and planning
afWcXXYaemy @work done for others
cddXWWXXimy account
XaYYaZcbfmy accountant
gXZaZadaYmy assistant
bfYZYYaZcmy aunt
ZaYfaaabYmy average
cbYZYYZYhmy back
XXYZiaafXmy bad
aZYgbaYaYmy balance
YYXgaaYadmy best
UdZZZZaagmy bike
UgcYcXZZdmy birthday
ZeWZWcZZfmy boss
YYZdXaZahmy budget
XZYZYbZbhmy calendar
VeaaZZaaemy camera
XjZZXZbbXmy cut
baYZXbZZfmy dad
gaXZYXYcdmy daughter
ViaaZaaaXmy deposit
WXZYbaabjmy diet
aaYYYacZgmy email
ZaaaYaZZgmy english
YabZaYhZYmy entries
aWaaZaaagmy essay
XXaaaaaagmy exam
XXidZZbYXmy expenses
fXYeaaZaYmy family
YYZZaaZaimy feet
YZZaZaaafmy flat
ZZZZYaaagmy goal
XfaaaZaaZmy guitar
hbZaYZabWmy half
WgaaaaaaXmy hand
XfYZZZcYcmy hands
ViddYYWaXmy income
hWaaXabbZmy insurance
ZgaZaZabXmy laptop
ZViUWfYebmy last
YYaaYaaagmy limit
gYXdZZaaYmy little
gXaZaZabZmy loan
YaZaZZZjYmy mind
XfXdaZdZWmy month
XgaaaaabWmy my
YZZZXZcYimy name
WdYdZXZZfmy neighbour
YZaaYaaagmy number
VjZdYYZZamy old
kZYcZXZaWmy own
kUaaaZaaYmy part
ZaZaYZZYimy password
cgWeYYabWmy pay
WiaaXaabYmy paycheck
fUccbcXXamy pham
YYZaZaZahmy photo
ZZaaYaZZgmy pin
jWZZZaabXmy room
fZZZbZaaYmy round
QgWbdgbZZmy salary
YZaaYaaafmy seat
gbZYZaabWmy share
TjYYZaabdmy shift
WfaaaZaaZmy spare
YYZhZdbZWmy spending
ZWdgYYXZdmy tax
WhZaZabbYmy tenant
YfaaZabaXmy the
bgZaYZbbWmy ticket
WgZaXYaaemy train
aagaaZZZYmy transactions
chZZYZaaXmy turn
YjYZaaaaXmy wage
bWZZZZZahmy wallet
ZYXgaZZacmy week
ZZaaYaaafmy weight
gXXaVbaebmyse*
gXXbVbZebmyself
XUaXebbbfmà
hXaaZabaXmài
ffaZTZZYbmái
cVYaeXZZgmã
gaYZabZYZmì
gYaaYaaaYmía
faaaYZZZbmóng
XZaaaaabfmù
caXhXYYabmùa
VUdceaZZfmùng
gXaZcaZaXmăng
gYZdYYZZamũ
adWYYaZZhmưa
fbYcXbYaZmướn
YhYcWZdcXmạ
kScbYYcYZmất
UVghWaZZfmấy
WcYYdXdWhmật
ZYZbaZYagmắc
gUYYdXZahmắt
dgaZWYYbamặt
gWZdZdZYXmẻ
hYaZXaaaZmềm
WXYZZZZekmệt
VVZZeZaajmốt
dbXdTYbafmỗi
gWaZYaaabmộc
YaVZbabcfmột
aYiYWXcZcmở
hYZaYZbaXmỡ
RVcbjZcWfmục
fXZbdXZZZmụn
VhabbaZaXmủ
XWZfWZeZgmức
jcaXbXYXYn
haaaXaaaVn #
gXabYZabYn @drinks
gXaaYaaaan @groceries
hWaaYZbbYn @meals and snacks
kWaaXZaaXn a
jXZYeZaZVna $
XXYecWYlWnah
ZZYeYZYhYnah .
ZaaaYZafZnah dont
gaXfWbZaVnail
gbXYeZZaXnail*
gbXXeYZaXnails
hXaaXabbYnails $
bachUWYWhnam
bbUeVWXXpnam #
liXVWYaaUnam $
aVdgWWbYenam .
YgZaYaabYnam @asking
adccUdYYanam @giving money
ehZZYaaaTnam @loans and debts
eUdXYYaafnam @wishing and planning
WWeZaZaahnam chua
aXYfZaaaanam cong
agZaZZbbWnam di
bYXgaaaaZnam hoc
WbZYZZZajnam moi
fVaZZaaaanam muon
VVglXXXaanam nay
WaggaZYaVnam ngoai
XZYcaaZagnam ni
WXYYZYbannam roi
WjdfXXZaVnam tra
kVZaZaabXnam vay
iVZcYaabXnam vien
dWXYZbaXiname
XYYYddYYhname .
XfaaZabbYnan gave
WgaaZaaaYnan slipped
XgeZZZYaXnana
dbWYTZdXjnang
YUZYYZfZknang #
ieaZYZaaTnang $
hYaaWaaaZnanh
gYaaXaaaZnanh $
jXabXYabXnann*
iXabXYabXnanny
kUabYZabYnanny salary
SPlhTXkYdnao
TUddXVmXfnao .
ZahYZZZaYnao ay
aahXaaZaXnao chua
YXgZXYWfenao co
YYXgYYeZcnao cung
ZZYXZalZYnao de
YbiYbZZaXnao di
ZajXaZabWnao dong
aahYYeYYXnao ghi
ZZdfYZWYcnao minh
bbiZZaWaXnao ten
aZfYaaZaYnao thang
aYgXYYhaWnao the
aZZfZaZbYnao ton
YXZeYZYagnao tra
YYlXZaYaZnao tren
YZgWYZiaWnao vay
aaXgaaZaYnao xai
nUdeTbYXXnap
nVaaYaaaVnap #
jWaaXZaaYnap $
dUYfXdYYdnap game
gXaaaabaYnap lien
iXZaZZabYnap the
gYbbXaaaYnap them
fYaZZZaaZnap tien
gYaaYZbaYnappies $
jXZZYZaaYnasi
hYZaZZaaZnasi lemak
afaaYaaaXnat
akcaWWVYdnau
VheYYZabYnau @meals and snacks
WgYeYaaaYnau co
ZZZabYagYnaw
UkVXcXYZjnay #
kkSQZYbaanay $
XVhgYdUYbnay .
XZaafeaXYnay @correcting
bbaXXYbZgnay @family
cbfeWVdZUnay @giving money
bXhVYecZWnay @groceries
eYagXaZZXnay @meals and snacks
XYaaZabafnay @people and firms that pay
VbWbYYeainay @times and dates
XhYdYZaaXnay @wages and income
YXaYZZaainay @weather and sport results
VWXbYYfaknay @wishing and planning
ZgYaaaabYnay @work done for others
ZaVcaaaaenay am
kdWfUYZZWnay an
TffeXYWZdnay ban
WiWcYYYaenay bao
ZYZYXgZaenay bi
agYfWXbbVnay ca
XYZaZaZajnay chac
UdWgXZaaenay chay
VTccfWXaknay chi
ViZaZaabYnay chia
XYhWfXYacnay chua
WWhhbXdWWnay co
gYWiXYYaanay con
XXXgYaZafnay cong
XdZgZaZaWnay dc
aVadXWZgfnay di
cXYbYZaZgnay do
fXXZZYaaenay dong
VfXcXZdadnay duoc
bWgWdeeXTnay ghi
gXaZZabbXnay giay
ZZdYYeWhWnay gio
YZbeYYZgXnay giup
YZWjaZbbXnay het
VXaZaaaajnay hop
dZWWbYcYhnay khong
WiXgZaZbUnay kiem
fdcdeVWZSnay la
UYWgYfaZgnay lam
YXXkaaabXnay loi
XgWgYabbWnay luong
YYWdZYgbanay may
hVedWYZaZnay minh
VfXbhZabVnay moi
fUbXXcZbenay mua
gXZZWYaganay nha
WhYeXeZbVnay nhan
baXfZhXXYnay nhap
ZYZZgafZWnay noi
YYaZZaaagnay nong
XXZcYabbgnay ong
aXZbZXcZfnay ra
ZYYXdZYbhnay sang
ZZViaaYbZnay so
XXZefabbWnay tang
fXgbYaVbWnay the
ThVcfYYadnay thu
jVhgWYabPnay tieu
cYXjYZZbXnay ton
XeYgZaabWnay tong
mUXYcZaaZnay tra
fXXhYZZbXnay tru
gZYYZbbaXnay trung
YZWdZYcZfnay voi
XYbmZYaaUnay xai
cYZaZgaaXnay xoa
XYZZhaabYnd .
iWabYZbbXnd hand
WhaaYaabXnd place
cdWWYaaXine
ZcXWbWcYkne .
bXZaYYaZhnear*
bXZaZYaZgnearly
VXadnWfXTnece*
VYZelWfXUnecessities
XZcXjYdZWnecessities .
YaZZhZaaXnecessity
hYaaYZaaYneck
gWaaZaaaZneck*
gWaaZaaaYnecklace
YVYXaagedneed
WYZZYZZalneed #
XYZZZaaaineed $
ZbYZaajXXneed help
iZWaXcWbbneed*
idYYbWYeUneeded
fVZcYZZZdneedles
gXaaZZaaYneedles $
WYZZYfZYjneeds
YhYcWbXYdneig*
ZhZZXaZaZneighbours
hZaYgdYYTnem
iXaaYZaaZnem $
aSWWiiYXfnen
ZWaakYabWnen $
YYabYgbaYnen @deleting
XXabZgbbYnen bo
XaaaYZabfnen khong
WZZbWYZbmnen mua
XXabgZbbYnen thanh
XfaaXcaZZnen tra
YYZbYhbaXnen xoa
hXaaXZabXnep
gZZaZaaaXneph*
fWaaaaaaZnephew $
fWaaabaaYnephews
ceZgcdWXQnet
YZYhZaaaZnet for
hXaaZZZaYnetflix $
gYZaYZZXenetflix .
VWYaYZeblneu
WZZZZaWcjneu chi
XaaXaaZbgneu mua
bYVVUiVldneve*
bYWWVjWhcnever
hXaaaZbZXnever again
YfZZZfaYYnever happened
YZZZZXZmWnever mind
XWaaZcbZgnever paid
jYZWZYbXenew
hXaaYaaaXnew $
fYXXecYZanew @car fuel and parts
kVabYZabWnew @clothes and shoes
kVZaWYaaanew @household things
fYaaZaabYnew @medicine and doctors
VgZaYZaadnew @people and firms that pay
XgaaYZZbZnew @receiving money
iUZZXZZbdnew @rent and housing
XbecXYXZgnew @times and dates
fYaaZaaaYnew expense
gWaaYabbYnew flat
XhaaXZZbZnew income
XYZaZaYaknew messages
jVaaXcaaXnew one
hXaaYZabXnew ones
VdebYYYZenew year
gbaaYZaaXnews*
gaaaYZaaXnewspaper
YXYSXYcemnext
ZiZaYZaaXnext door
VXXXdaZbknext month
aVWXXdablnext week
YZZYZabahnext year
geZaWXfaVnga
jVYZWYZafngam
ZdZbVWfWgngan
hXZZeYZaXngan $
ViZaZbabXngan @giving money
bfcXTWfYengan hang
ZaZXZaabgngan mot
UUWgXYgZlngan sach
gWYXZYZYingan*
gWYYaYZYingang
WYdZgbaVcngay
WWeXffYYangay #
ehdUTdZbWngay $
YcUdicZTbngay .
ZYYZfYfbYngay ban
ZaWWZaabingay bao
WhZZXabbangay cong
gVZcbZabXngay cua
ZfZYXZfaYngay duoc
XYfWgdZaWngay hom
gYdcVZYbXngay le
WYYZYabbkngay lien
YZXbZaaZingay mai
VWZZWabcmngay mot
XaYahaaaYngay mua
WecYddaaUngay mung
YXhdXXbYdngay nao
XVZYWaZZpngay nua
VUjkUYZZdngay qua
ZYZagaaaYngay thanh
XcYXYZabjngay thu
ZZYiaaYbYngay thuong
feZYXXZaanghe $
WWbXebYchnghe .
gWaaYaabZnghe littmann
aYWaeddUcnghe*
TaZVhfeWanghen
TbZWhefWYnghen .
gYXeWXYZhngheo
eaUWVgUgfnghi
gYbaYaabXnghi $
agVXaaiXYnghi*
ccXYWZiaXnghia
bfZYYdZaXnghiem
gWaaZZabZnghiem mau
bgZXdYYZZnghiep
jYaZYZZaXnghiep $
YWXbdXfYenghin
XZYZYZbajnghin @health and units
WZZaZZbainghin buoc
gYXcVYYZgngo
ZcecUaVYgngoa*
ZcfcUbVZdngoai
hVYZZZbadngoai #
ciXYXXaacngoai $
YahcaZZaWngoai .
VXaaZZbajngoai @car fuel and parts
bhZZZZabUngoai cho
gUZZXfaXcngoai con
XhZZZZaaYngoai dui
YgYeaaZaWngoai duoc
TWZaZZcbnngoai kia
hWZaZdbaVngoai mua
WcYYYZYZmngoan
jZYYXYZadngoi
caUkUWWXkngon
fXZYYZZYingon .
ZaZhaaaaWngon @asking
aaZfaZZaWngon bao
YYaZYaZZingon ngu
faYYVbZZgngot
hUaaWbaadngot $
WdbaWaXcfngoài
fcZaUXVVnngu
YgbaYabbWngu #
WYcbYZZZjngu .
YWZZZbYbjngu duoc
WZaZZZaYkngu ngon
hXaaZabaWngu nha
hWaaZZabYngua dai
YYYZYYYoYngun*
YYYYYYZoYngung
bcYVeacYbnguo*
TbXZlWZZenguoc
VWablZZaYnguoc .
ccYVbbcZbnguoi
gabaXaabUnguoi #
fcabgYZbOnguoi $
gZYZXWXefnguoi .
WgbaYaabYnguoi duoc
gXabYaabXnguoi lon
VkZccYZaWnguoi mua
hXaaYZabXnguoi ngheo
adWYUfcZdnguoi ta
YhZbYYbbXnguoi thue
XXaaXZZZlnguoi toi
YaabgaabWnguoi x
beZYXYYahnguoi yeu
gdZZZaZaWnguyen $
fXdZZYaaZnguyen lieu
VbYahXZadngược
bbXgaaZbXngốn
hVZYZaabbngồi
fWZYZZYZingủ
XgZbWYaacnha #
hbWVYcZXfnha $
cYVZdbWhanha .
WgaaYdaZYnha bac
YhaaYabbVnha cho
YaggYYYZXnha chua
SfbXfXYXgnha co
VfaafZaaWnha con
XgaaYabaZnha dua
iWXbScWfcnha em
WgaZYcbaYnha gai
WgaaYabbZnha khach
ZgaaXZbaZnha khoa
daZahYaXWnha khong
YZabgZaaZnha la
XXaacYaagnha me
gXZaYdbZWnha mua
deabYZbaVnha nghi
eYZbYYZgYnha noi
WfZZYYaacnha nuoc
ZYaaZZaZgnha qua
VdZYVYaamnha so
hXYVbbaaanha thang
XXaagaabYnha thanh
XhZbYaabYnha thu
cYYgYcaYXnha toi
UiYdWeaaXnha tra
gXdZZYbaXnha tre
hbaZXaaaWnha tro
bXVWVZeWrnhac
WYaaZYaainhac #
gXaaZaabYnhac $
XYYZaaabhnhac anh
YZZZaZaafnhac dong
VWYaZZabmnhac minh
ZaZYZaZahnhac ngay
ZaZZYZYZinhac nho
WYZaZaabhnhac nop
YaaaYaaafnhac t
YaaZYaYahnhac toi
YYYYaaaainhac tui
UVWXmebhUnham
ZbbblXZXWnham $
bZZalbWUYnham .
ZbZZiYZYYnham ngay
YZaakYaXXnham roi
XYaafgYXYnham so
bbaaXXgYanham thi
aabbXhYWanham xoa
TgXWeXZZknhan $
VgXZWdaadnhan .
aaYaaZYagnhan @wishing and planning
YaYZaZYainhan chua
UiaaZaabZnhan coc
iUbaXbbbYnhan cong
UlaaXZbaXnhan cua
kSaZeZaaXnhan cuoi
YZZaZhZbZnhan doi
UdfcXXXZgnhan duoc
oTYaYZaZZnhan hang
VhZZYdaZZnhan lai
SoWfdYZaUnhan luong
oRaZYaabXnhan phong
WiaZXZbbYnhan roi
hUZYfaabVnhan tho
VliXXYYaWnhan tien
nRYYWcebWnhan vien
fYWZZZfXanhan*
hXZZYcaaXnhang
eaWbaXfXanhanh
XZcZZcgcSnhap
hScgTjXaUnhap #
elgXRcVYWnhap $
VUZYecbiYnhap .
aXZagaaaYnhap ao
eWYgYdZYZnhap di
becYbVUYhnhap giup
hSefbXaYWnhap hang
gWeYZZabYnhap hoa
gXZaYaabZnhap hoc
WkXYWdabYnhap hom
bZYZaYgaYnhap khoan
YZaaYjXcYnhap nham
aaXZZZgbYnhap nhieu
YYcaZZhZZnhap o
XYZZddgYYnhap sai
YchbbWXaXnhap thang
WlZZWZabanhap them
VlWYhYXaZnhap thu
ZaeXYZhZXnhap tien
XceVdccYXnhap tu
ZacjdYWWXnhat
aeZYVZYbgnhat #
ZTcjYbbXanhat .
WoaYYaZbVnhat duoc
ZfZcYaYbXnhat kiem
ZabiYaUbYnhat la
bZXZYZabhnhat minh
VgeaYZbbXnhat nha
jYaaVaaZZnhat phan
ZWbiWYYZfnhat thang
VYaaiaaaYnhat tien
ZbXhZaYaanhat vao
eWYbYgdVbnhau
VbYXZYbbjnhau #
kZZYWWZYenhau $
dVXYfddZWnhau .
YeZWZZgbZnhau cho
hVgYaYZaXnhau voi
gXZYXYZagnhay
aUTThcZjdnhe
ZUUUgbZjenhe .
UXaahdaaYnhen
YajcXXZXanhi
egYZXZaaXnhi $
SUlfWWcZgnhi .
aYhZaZZaYnhi xem
XTamXYbaenhie*
YYZZZeZZfnhien
iWZYXYYZhnhiet
jYbZZZaaWnhiet $
XZaYYaZaknhiet do
VUamXZbadnhieu
UVWmYbZbenhieu .
ZZZgaaabXnhieu a
aZXfaaabYnhieu chi
aZXiaaYbXnhieu hon
bbcWZXibWnhieu khoan
abZYaafaXnhieu mon
aaUmabWbYnhieu nhat
YZVjaZabanhieu roi
WXcjXaWadnhieu tien
ZZYgaaabXnhieu trong
YZYgabZbYnhieu tu
YYgdZZWaanhieu vay
XVXcggWWfnhin
aXZZXcZZhnhin .
XXZaYaaalnhip
XXZaYaaaknhip tim
XWWpYYZZcnhiu
XWWmYYZZenhiu .
VVbiYZZbdnhiêu
bXVhYZeYbnhiều
jUabYabbXnho #
hZYafXaZUnho $
YXfXecYYbnho .
hXZaZabbWnho mat
dbXZXYZbfnho mua
YYZaZZaYinho nha
hWZaYdaaWnho rang
faZaZZbaXnho trong
YebcaVcWdnhom
WXYgXYeZgnhom .
fXaYXfaaXnhon
gWbbaaWdWnhot
iUZZedZZUnhot $
cWZaXZbbgnhot .
ZbUUZafXlnhu
gYaYZaZbXnhu moi
aaYZaahaXnhu the
lUZZeXaaWnhua
fXaafXaaWnhua #
hXabXZaaYnhua $
TgWcccZZcnhua*
TgWbccZZdnhuan
TiZadeZaVnhuan but
ZYYYYfYYinhuc
YWlWZZfYYnhun*
ZWlVZZeYYnhung
iWXbWYZaenhung $
YYfabZbaXnhung @asking
ZZhbYdWZYnhung @deleting
XefZYZZaZnhung @giving money
YZgZZZZbZnhung chi
WYkWYdeaVnhung gi
ZZgZaZZbZnhung hom
ZZjYYcXaYnhung khoan
YYkZaYYbYnhung lan
ZZiZZaYbYnhung mon
cheZWYZaVnhuo*
fdeZXYZZWnhuom
VhabZabbWnhuong
VeYbbbaZbnhuận
fbYZWVZcgnhá
hXYXbcYZbnhân
eXWYfbXgYnhé
XjZZYcaaWnhì
ZZYdZZYZfnhìu
YYYXZbcZinhư
YccmXaUZWnhất
XVYYlebeTnhầm
kZZaXZaaWnhẫn
becacYVXbnhận
UVXYZbeYonhắc
XjaZZaZbXnhặt
WXhcYYZadnhỉ
YYZaZaaahnhịp
YWeXcXYYjnhớ
hUaYYaYdanhớt
cfYaYaabVnhờ
dYiWYYeaVnhững
hWaacYaaXnhựa
ZbddXabVbni
bhYYYZabYni $
aZWgaaabYni @giving money
WdZZXYZYmnice
YZZZZZZZinice .
WYaaYZbbhnice but
ZZZaZYZZinice one
fXaaaaaaXniem
gXYeYaaaYnien*
gXYdYaaaYnieng
fXZaYaabZnieng rang
eXgZXYaaYnieu
eecZcXVXbnigh*
feZZaaVXcnight
hgWYXYbbWnight $
beXaTbYYinight .
WgaaZbbbYnight shift
deXZeZaaUnights $
YYaZZaaagnil
YYaZZaaafnil .
hWaaYZbbYnit
jYaaYZaZYnitr*
YZYdUZafdno
bgfVXaYWdno #
YlYVhYXTdno $
WfTUXcZifno .
XgZZbdZYXno @giving money
aaXnaaYZUno ai
eXXgaaYaYno ba
ZaahZfZZUno bao
mVaYWYZXdno binh
hWcaZZZbXno chi
hgYZXaZZUno cho
gXYZZZeaYno co
XhZYZZgYWno cu
YaaaXYZlXno dont
XiaZcZaYWno dua
XgaZYadaWno duoc
fXZgaaZaUno em
XZZaXgYgYno ghi
iVZaaaaaYno hung
XZaagaaYYno it
gYYaYYfZYno k
ZaaaYYZiYno leave
gYZacYaZYno lop
WTZZXacbnno luong
TTVoXYaXmno minh
lUZZaaaaXno nam
abaaYYZiXno need
aXaWXaZakno ngan
XXZYaXXkfno no
XgZaXfaZYno show
ZaaaYZZjXno stop
YaaaXZZgbno thanks
bUcXeZXddno the
baXkaaZYWno tien
XeXXWcfYeno tu
YYZcZaaZgno tuan
XZZaYaZZjno way
YbYaXZYYjnobo*
XcYaXaYYjnobody
XYaaZaaahnobody @wishing and planning
XYaaZaaahnobody wants
bfYZhZYZWnoi #
UVXWWcegjnoi .
YZZZiZdYXnoi @correcting
YXZZYaeZgnoi @times and dates
ZZaaZahaXnoi bang
gZaaZaZaXnoi chien
UkaacZcZUnoi cho
ZZabXZYhYnoi choi
faXZXeYYdnoi com
WiaaYZbbYnoi dien
WgbbaZabYnoi li
YYaZaZaZgnoi luc
WcZagZaaWnoi mi
jWabWZaZZnoi that
bWZhXYZZenoi tien
ddXXVXYegnon
hWbaZZbaXnon $
dgWdUWWYhnong
XWaZZZaalnong #
YgaaZabaXnong $
fVZYcbZZcnood*
fVYYbbZZcnoodles
WhYYYZaaenoon
WgYYYZaaenoon .
jYcWZWYZenop
ccXZWYaagnop $
hWZZYabbZnop lai
hVaadYaaWnop phat
hTZZXZbbenop tien
YaZZZaaafnop to
XXZZddXjWnope
bZYgZZYaXnorm*
caYgZaYaXnormal
iYZaZZZZYnose
VXXSkZajanot
TZZZoZaYZnot #
RdaanYaXZnot $
dWeWWWgfYnot .
ZaaagZaZXnot dollars
YaaagaZZYnot euros
ZaZaXZYkXnot now
ZYfZXZbYgnot paid
VXbbXZbYknot paying
ZaabfaZZXnot play
ZYbbfXabYnot salary
ZaaaZZZgYnot save
ZaZagZaaYnot shopping
aaaaYZfaYnot sure
aaaaXYagYnot that
ZaZYcZYgZnot this
XZYakYbaXnot today
baYZbZYfZnot what
aaZZZZZhYnot yet
iYZXiXYXXnote
kXZaXZbaXnote $
kWYZdYZZYnote lai
gZZZYZdaYnote*
aZdWVZXidnoth*
cZdVVZWidnothing
aYbXWcXhdnothing .
cXYYXYZYmnoti*
YZaZYZZYknotifications
YZaaZZZYinotifications .
fagadYXXVnove*
behbXYYYXnovember
dYYZgZaaYnovembers
cYYWbWYidnow
YZaVWacidnow .
XZaaXaaahnow crazy
YYaagaZcXnow i
YYaafaaaWnow not
fYYYYZYZhnow on
gYZYgYaZWnow so
iYaaVabbXnow was
gXZaXahZVntn
hbYYWZZZenu
afZaYZaaYnu $
ZXSVZfWlfnua
pWbZWXbYYnua $
ZSVYUfZngnua .
fVXYeZdfVnua @asking
XYZZZhZZdnua @deleting
XaaaYXZibnua @feelings and greetings
YYYYZabajnua @gifts and occasions
YTYXcdXcinua @giving money
gWaadYaaXnua @health and units
WiXdWXYYgnua @times and dates
ZWZYXfZefnua @wages and income
ZZZZXgZeXnua bo
aaaaaaZfWnua cam
kVbaYaaZXnua can
YYXdZZZagnua cuoi
YdYeYYWiWnua dau
jWbaYZbZXnua ky
YYZYXabahnua la
aVaYYaaahnua lanh
geZZZWZXdnua ne
abaaYXZfZnua nhe
ZXaYYbaainua tet
ZiZaYYbaWnua thang
XYbagZbaZnua thanh
YYZZZaZainua thi
WkZaYYbbXnua tien
YZaaZkaWXnua xoa
YZZZZaabgnudg*
YZZZZaabgnudge
YYZZZbZbfnudge me
cWTdbZWdhnumb*
eWXWVcXejnumber
fYYXXcZYhnumber #
YZZYZZYfenumber .
YZZZYaaahnumber @asking
YZZZYaaainumber is
WaWhgXaZZnumbers
YZYfeZaaXnumbers .
feaZWaabUnuoc #
ThZaXZaaenuoc cho
adcZebYYUnuoc da
XgaaYaaaanuoc ho
iWaaYabaXnuoc hoa
gXaaYZaaanuoc leo
XZYYYYagfnuoc lon
iXaaZZbaXnuoc mam
jWaaXZbaXnuoc mia
eaYYUbZZgnuoc ngot
XbZgZZabXnuoc phong
hXaaYaaaYnuoc suoi
gXZZaabbXnuoc thang
bdcjVWWYanuoi
UhYeYZYacnuoi con
iaZYWXZZdnuon*
iaaYWXZacnuong
hXaaYZaaYnuong $
gadYWYaZbnursery
gXZaZabaZnursery $
gVYYXXXfgnut
dXZZXZaZhnuts
gYaaYaaaYnuts $
caYgYYYZcnuôi
ZZZaZXYkZnvm
ZaZaZYZhZnvm .
YiaZYYYZcny
XTgeVZeadnào
gXaaZaaaXnâng
VWfYifYbVnãy
bbVVYceeZnó
ZXdgUYZYhnăm
jYbdWZZYYnạp
XgZaaaabYnậu
gVZZdZaaYnằm
VWaaZaeahnặng
hWaaZaaaXnệm
ehZZVYZZanốt
WYZeXXXfhnổi
ZZbhZWaWenợ
gWaaZaaaYnụ
cfZbeXZZUnửa
aWVYXcXhgnữa
dcaRaWhbbo
eUYajYYXco $
gWZaXZYYio .
XYaagZYfXo @correcting
cffaWYZaWo @meals and snacks
ahfYbYXZUo @places
ZYiYUYXaio @shops and brands
dfbaWYaaXo banh
jWbZXZeaWo cho
ccYZWZZZgo cong
XYaXWZrWZo dau
WXXXaadZlo day
fXabZaZaYo khoa
gWaZXZZaeo lai
WjaaYZZaXo my
gaZaXZZZbo nha
iXYaaaabWo sieu
WVZbWZabmo tiem
kVabXaabXo to
iXabXZaaXo tram
abcXcXYYfoak
fXaaZaaaYoatm*
gdZYaYZZZoc
gdZZXZaaXoc $
bafedWVXYocto*
bbgedWVXYoctober
gYVbaaVXiof #
YfXYUZYamof $
kVaaYZaaXof @alcohol and going out
gXabYZaaYof @clothes and shoes
gYaaXYaZcof @drinks
kVbYZXcaaof @family
XXYdZaaagof @health and units
fYaaXacaYof @household things
YWdbdfUcXof @times and dates
ZZYYaaabfof @work done for others
bfYZVWfZcof a
ZZYhaZZaYof all
fWgaabXVaof it
gVbjWWVZdof my
aWZYababgof overtime
YWaaaaaafof selling
XXaaZaaagof sleep
kVYYZXcabof us
baSYbjWacoff
jbZZYYabWoff $
VWWbbkWagoff .
hXaaZZbaWoff @selling and takings
VXaaZZabjoff at
ZaaaYhaZYoff it
eeXdcXZZVoff me
dYaaYXagYoff on
fWabaZbbXoff so
ZeUZeebXYoff the
YYaaZgaaZoff there
XZXYbXZYooffe*
XWYZfZabgoffer
VUabXZaZooffered
ZXaaZaaZgoffered #
XWZaYZaajoffered $
XVbaYZaakoffered me
gXaaZaaaYoffering $
afbXabYZaoffi*
afaXYbYZboffice
iVaaZaaaXoffice chair
eYYZZagaXoffl*
eYYZZagaXoffline
bYVYeXXheoh
XZZagYZgXoh @correcting
hWaaZaaaYoh @giving money
ZaaaZYafZoh @wishing and planning
ZaaaZZafZoh never
dVeZYZYacoi $
cTVYbbVhioi .
gbaaYZaZXoi con
XhaaaaaaWoi nhan
mUZaUbaZcoil
mXabVZaaWoil $
caTaZbbcdok
WfaaYZaadok $
ceWdaWWViok .
YaaaYaXbhok for
hXZYXceaVok so
cZZZYZZZgokay
YZaZZZZYjoke
XlVZYaXYeold
YXZYYaZbjold .
WhaZYZaabold @clothes and shoes
VfaZYdZZdold @electronics
ZgaaZZaZXold @friends and flatmates
ViaaYYaabold @household things
XfaaaaaaXold @school and books
XfaaZZaaYold @tools and materials
gVZadbZaXold one
hXZaYZabZold ones
YYhYYafYXolde*
YZeZZZgZYolder
ZYfZabaZaoldest
hYaaXZabYoliv*
gdaZXeYXWom
dgaZYXbaXom $
gXZdZZabXom tu
ZccaVWVgfon .
ZZaiZZbZVon @asking
cTYbfYaZdon @buying
hXXfZZaaVon @car fuel and parts
fWYZZZZaeon @clothes and shoes
aZaZYZagYon @correcting
beWfYYYZaon @games music and films
fXWdYZZacon @groceries
ZZZaZaZafon @health and units
iXYdYZZaYon @household things
aXWkYYZZfon @meals and snacks
XXYiZZZadon @rent and housing
iWZdYZaaXon @school and books
XbabcWYYgon @selling and takings
ebeXaYVZcon @times and dates
XYYcZZZagon @transport
ehWcUWYbbon a
gZYcZZaaXon books
bhZZYabaWon call
gYZZZabbXon candles
ZYaaYabYhon con
ZZaaZZZhYon dont
YYaZYaabhon em
YZWhaaYabon food
bYaXZZbagon lunch
gXZaYabbYon march
ifbWWXZaYon monday
XacZadXWgon my
XYaaZaaYion nha
ZZZaZaZafon page
ZZYhaaZbXon rent
aUZacZbafon sale
fWbYYaabcon sat
eYcXXbYXgon sunday
dYZZbWahXon that
ZagXadXaXon there
WgYZcZaZbon thursday
bgZZYZaaXon top
XYhXfYYaZon tuesday
bcYYZYfaZonce
WfWYbbgYaonce .
ZWXVgiabYone
YgaaYZaaYone #
fcXYbdXYYone $
YYbXZjXaaone .
YWcWifaaUone @asking
YfaaYgZXYone @deleting
XZZZXbZZlone @drinks
bXeZgXZZXone @family
gXYaXYebZone @receiving money
gWZaZZabaone at
ZZgXZYeaYone by
XZZZXZaZlone coffee
bbYZYYaagone day
aaaaYgZYZone delete
WXYahfaaWone from
YZYafdaaYone in
bXZagYabYone kid
bWYZciYZZone of
ZYZaYfadYone off
ZZZZZgaaZone they
ZaZafYbaZone to
WYXZjcacXone was
ZZZZgZaaXone zero
eXmVahYWSones
fWZZfZaaXones $
ZdkYXaYZXones .
eYfXYcYaYones @asking
gYZZhXaaVong $
jYZYXZaabong ban
YhaaYabaWong cho
WhaaYabbXong chu
hWdZZZabXong dong
iZbaXYaZYong heo
jWaaYZaaYong hut
gVZZfZZaXong nghe
ZcZZYXZZjong noi
hcfZTYZaWong nuoc
YcYgXZZZcong thau
fbZZXZaaconio*
fbZZXZaaconions
efbcUVcYZonli*
egbcUVbYaonline
naYZYYZbUonline $
WXfYXZfZgonline .
XZgXiZYUeonly
ZUXXfZaajonly #
bfVXeWdZZonly $
daibcXWYVonly .
XgXcVcXaeonly @asking
YVbXhZcZdonly @giving money
YXZZgZdbYonly @receiving money
YXYagZYafonly @refunds and paybacks
YYiXYZaZdonly @times and dates
YgZaXdaaXonly had
YZYZYaabgonly have
YZYYZbabhonly spend
cXfYZZdaYonly the
ZUYYkgXdUoops
YYaaiZaYYoops $
hYaaYZaaYoops .
WYbbiZbaXoops a
hcYZXYYZcop
gWaaZaaaYop lung
cegWVWWXiopen
dXYZZZZZiopen .
YfaZYaaabopening
gaZZZZaZaoper*
fXZabZaaYopera
UWdhZVkVbor
YYfdXYhXXor @correcting
YZfYXZiXXor not
dbdaUaWXforde*
dYcaVbYXgorder
eWXZZZaahorder #
gdZaYZabVordered
hXZaZabbYorganist
feVaccYZVot
bZUZdbbeYothe*
bYUZebbeZother
fXZZeYaaYother half
jWZaYZaaXouch
jWZaYaaaXouch .
fbabUXXZgour
ZXaZZaaagour @friends and flatmates
iXaZXabbXour half
YYaZZaaahour team
ZYZYYlVdZout
WeXYdYZZgout #
fhWYdbZZTout $
YVRgchVddout .
fVeZcaaYWout @asking
ZYZZZhaaZout @feelings and greetings
kTZaZYbbYout @games music and films
gWddWXZZcout @times and dates
hXaaYZabZout and
jUaaaYbaYout concert
cZbXTZZgfout of
gWZaZZabaout show
VcXYVoaeWout the
dZYYfXZZaout to
jUYZYZbbbout today
YdeYWhaZWout with
aeYXVYYZkouts*
aeZYVYZZioutside
YYaaYaaaioutside .
ZZaaXaaahoutside @weather and sport results
ZZaaXaaagoutside freezing
YagdUZUcdover
XVgeYXYXhover $
bbYgbbXZXover @wishing and planning
bbYgbbYZXover budget
aiahUVYXaover*
WiaaZZbbYovercharged
gWaaaaaaYoverdraft
UhWeXZZaeovertime
WjaZYaaaYovertime $
aWZYababgovertime dead
XYdhZZbZXoverview
YYdgZZYaYoverview of
ZVVlWZUYnowe
abYkbbVaWowe .
XYZdZaZagowe anna
gXZYZabbZowe her
hXaZaaabXowe him
XXZgZdXZfowe me
WWZdZZabhowe the
jeWXdVcZUowed
gYYYeaZaXowed $
gbXZXXebYowed .
UmaaZXaaXowed me
SWVjXXdYlowes
TUWkYYdZkowes me
hYWZXcdXaown
aaaYXYXgeox
gWaaXaaaboz
fdXYUYYZjp
afYZWZZagp #
jWZaYZbbXp $
fXZZYZYYgpa
jVeYdXZaVpack
jXZaXZbaXpack $
ieWYaZZZXpack*
kVZaYaaaZpackage
jVZaYaaaZpackage $
faZaYZaaZpacks
fYaaYaaaZpacks $
jVZZbZaaXpad
gXZZcZaaYpad thai
gYaaYZaaYpads $
WWiYXYdYgpage
XYZZYaZZlpage #
bdXYWZZZgpage*
bcYZWZZahpages
YYaZZaaagpages left
ffcVYcZXXpaid
gfUYaWbbZpaid $
afcXUgcaUpaid .
bbYeYWaZfpaid back
ZidUVcbaZpaid for
fWaaaabaYpaid grandma
WhZadYaaYpaid her
ViaaaZaaXpaid his
bZfYXcaZapaid in
geYZXbaZXpaid it
SigXcbbZUpaid me
kYZaYYbbVpaid my
hXZbZYabZpaid off
TieZXdaZXpaid out
gXZaZZabZpaid sam
fXaaZZaaapaid staff
XhaaYabaYpaid their
agYZYZbbYpaid today
hWaaaZaaZpaid tom
WhaaYabaYpaid up
ZYZaYYbZipaid yet
eXaZYZZZgpain
gYaZccWXapain*
jSbXedXZZpaint
gWaaeYaaWpaint $
XgaaZaabYpainted
hdZYabYZVpair
fXaaZaaaYpair $
gXaaZZabYpair of
fZaaYaaaXpairs
gXaaZaaaYpairs $
hTZYadZZbpan
hYaZYZaaXpan .
iWaaYZbaYpanc*
geYZXZZaXpane*
agZZYZaaYpanel
gaZZZZaaYpanels
iWaaYZabYpant*
hXaaYZabYpants
gdcYYXYYbpape*
jYYZXZZaapaper $
WhaaYaaaYpaper @weather and sport results
WhaaYaaaYpaper round
gaZZYZaaYpapers
gYaaZaaaZpara*
gYaaZaaaZparacetamol
gYaaZaaaYparacetamol $
cWZZYZaagparcels
fgYYWYZabpark
bfaaZZaaXpark $
YXaaaaaafpark road
gZabceWWUpark*
gaabcfWWVparking
hXaaYZbbYparking #
fYYYbdZZZparking $
iXYZXeZaXparking .
hVaaZabbYparking at
WhaaZZbaaparking space
aXZagZbbYparking was
fgXYcZZZUpart
ieZZWYaaXpart $
WkZaYaabYpart time
gYaZZaaaXparts $
gbYZcYaaWparty $
XXZeYZZbhparty .
ZaZZXcZafparty is
hfWXeeYZRpass
pTZYbYaaWpass $
VjaaYZaaZpass lai
bacVZXeVipass*
cbZZWYZZhpassed
hXaaZaaaXpassed $
YXZaZaZbhpassed my
ZZXYeahZXpassive
dUfYcbXZbpassport
gXZbZaabYpassport $
YZZaYZYZkpassword
ZaZaZZZYipassword .
YZaaZaaagpassword @asking
YZZaYaZahpassword is
ZWhYXYZagpast
fbZZWZdaXpast*
jVaaYZbbXpate
YYZZZZaefpatient
agYdXcYZXpatr*
VhYeYcYaYpatreon
ViaaZZaaYpatreon $
cgZZYZaaXpatt*
VigVZWZYdpay $
eVbbZccbVpay .
XiYYZabbYpay came
WhYYYYbbepay day
XgdYZYaaZpay from
cVfaYXYZgpay me
XYZZaaZZjpay my
aWbcXbZZhpay the
WgaWZfabXpay this
UoZZZZaaWpayc*
UoZZZZaaWpaycheck
WlaaYZaaXpaycheck $
XiZaXbbbYpaycheck was
ZfZbWXXZhpayd*
YeabWXXZhpayday
VlaaZabaVpayday $
fVabWXbZhpaying $
XYaaYgZdYpaying .
eZlTWbbXYpaym*
fbaVXdcYYpayment
laXaXXabWpayment $
gWeZZYZbXpayment for
XgXZaZdaZpayment in
VgZZZZZaepayment of
XVqWXXbabpayments
ZYiZZZZaZpayments .
ZYjZaYZaZpayments from
YZhZZZZaZpayments to
XegWhaXXWpayo*
dbZZgYYZXpayoneer
XfXYfbZZapayout
ZiZaVZbaYpayout $
XciYYZZaZpayouts
ahYZYYeZXpayp*
VccVZdXWkpays
VaYZZZabjpays $
fWaaYdaaYpays the
dZZXZZXahpdf
gXaaZaaaYpeas
kYZZYZZZZpell*
kYZZYZZZZpellets
iXZZYZdbWpenn*
hXaaZZaaYpens
fXaaZZaaZpens $
dfYccXYYXpens*
dfYcbXYYYpension
YiaZYaaaXpension $
WgaaZaabYpension came
gWaaZZaaZpension contribution
XfaZaaaaZpension in
aecZUVcYfpeop*
afdXUVcYfpeople
fdZaYaabTpeople $
XfaaZaabYpeople @giving money
WWaaYaabipeople @receiving money
WWZaYaabjpeople came
YXZaYZabipeople in
ciVmXXXYTper
ZjYgYYYZVper @health and units
dbXiYZYZWper @times and dates
VkaYaaaaXper diem
aYYfaaaaZper year
bWXhXYYafperc*
cWXdYYZagpercent
XYYaaaaagpercent .
WYaZaZbbhpercent off
fXYYYYYYjperf*
YZZZZZZYjperfect
gXaaZaaaXperfume
gVbZXZaaeperm*
gVcZXZZadpermit
iXaaYaaaYpermit $
bZXXdcWXhpers*
XcYXcYXZiperson
YYZYcdYZgpeso*
YYYYcdYZgpesos
cYfYcWYdXpet
gaZaYaZbXpete
kUZZfXbaVpetrol $
fWZaZaaaZpetrol for
aaZZfYZaYpg
ZYZaYaaagph
aYZZYaZagph #
gdYYWXZZdpha
XLWXocaffphai
WXZZheYYcphai #
SVccuZaXUphai $
XYZakYaaYphai .
cUYaXYdZjphai @asking
cTZaVXfYkphai @giving money
VXZZdYaahphai @receiving money
jWabVcaaXphai @refunds and paybacks
XYYYjYaZdphai @times and dates
aaZZgXYZbphai chi
ZZabWiZYYphai cua
UYaafXZYkphai dong
abYaYZhZYphai go
ZbXZiYaaXphai hom
WYabXZbaiphai kiem
XZabjZZZYphai la
ZYZZgZbbYphai thang
eTZZSYhZjphai tra
iVfXWYaZcpham $
ccbgdYWXVphan
fYaaYcbaWphan $
ZYYbYaZZhphan .
hWZZcZaaXphan bon
YVaaiZbbYphan ga
hWZaYZabZphan lan
kXaZWaaZYphan mem
faZYhZZaUphan minh
XiaaXZaaYphan no
mUZZYZbcXphan t
YZiYZZbbYphan thuoc
eYXgZYYaZphan tich
WZYkYbabXphan tram
jWZaXbaaXphan*
jWZaXbaaXphanh
iWaaYbaaXphao
gXabYZbbYphao $
hXYaZZaaYpharmacy $
gdaWcfWXWphat
gdYYdbZYUphat $
VgaaZaabZphat @gifts and occasions
hWaaXZbbYphat luong
gXbaYabbYphat nguoi
ZiZacXaaWphat qua
XZZbZhbZYphat roi
VibbXaabYphat to
gaaZYZaaYphau
dWYWfhZZXphe $
ZagWSbYYkphe .
VYYfYZabgphe mat
XgaaYZbbXphe nhan
ZWYYgfaaXphe sang
YZaagZaaYphe thanh
hXaZZZabXphe voi
cgdZXYZZXphep
hWabcZZWaphi
lWaZXabbVphi #
aYbaZfaZZphi cau
jVaaXZbbaphi cho
fSZZacYbfphi chung
lUZbWYabZphi chuyen
dWZafZabYphi cong
oTZYYaZbXphi gui
XhZaZaabYphi moi
jUfZZZYaWphi ngan
kVZaYZaaZphi rut
dVZahZZZYphi ship
fXaaZZaaZphi sms
hXZZZbbbXphi thang
kbZaXZZbUphi thi
eeZZdXdYTphie*
fdZZXZabXphien
beaadXdYTphieu
geZZXaZaWphieu $
XhaaYaaaZphieu lai
iaTXbZXXiphim
hWZaZbabYphim #
ldVZYZbbSphim $
aYXZdZYZhphim .
hWYZUZZahphim co
iWaaXabbWphin
iWXWdbYXdpho
lZZaeXZbQpho $
fYbaYZaaYpho bo
gXabXabbYpho ga
XZYYXfafcphone .
hZaaWZaaYphone case
fYaaZaaaYphone plan
hXabZaaaYphone screen
YdeYXZfZWphones
adVVcbYYjphong #
icXWVbZacphong $
WhZaaaabXphong @giving money
WgZeZZZaWphong ben
ajcZVbaaUphong bi
dVZaeXZZfphong khach
abYhZZabVphong kham
fYaaZaabYphong moi
iWaZZabaXphong sanh
cXZZYgbbXphong thu
VjaaZZbbWphong tra
ZfagXZabUphong tro
hWbbXbabXphoto #
gXaaYaaaYphoto editing
WhaaZaabZphoto shoot
gVaaaaabYphoto tai
fbaZXYaaaphotos $
XWZaZZaajphotos .
jdbXbZZaSphu
fWYZcaaaZphu #
iXZZYZaaZphu $
QlYbgYaaWphu cap
gXZaYaabZphu ho
gZaaYZabXphu nu
gZZZYaabYphu quan
fWeaXdYZYphu quoc
hWaaZaabXphu yen
eceWfWcYTphuc
hVabYZbbZphuc #
fXXYfXbbYphuc vu
gddaWYZZWphun*
gddaWYZaWphung
ffYZUfYXYphuo*
egZZWZYaaphuong
VhaaZaaaYphuong @giving money
VhaaZaaaYphuong cho
hWaaZZaaYphuot
ccYXWZZZjphut
ddaaYaabVphut $
YYZYZaaajphut .
XYaZYabZjphut roi
gUYYdbZZbphys*
fYaaZaaaYphysio for
hYaaYZbaYphà
eTebcXYZdphân
gZaaYZYZdphím
kTcZecZYUphạt
ZQYYjaacdphải
ddaecZYZSphần
gXaYdYYYcphở
bgaYccYYVpian*
bhXYccZZVpiano
WcXcYaZagpick
XYZZZbbbhpick up
ehYYTYZZdpick*
bgYZWYZadpicked
gXaaYaaaYpicks
hXaaYaaaYpicks $
fYaaZZaaYpickup
abXYXcfYcpict*
cUYhecYZWpie
gXaaYZaaYpie $
hWaaYZabYpie and
YaZiYZaaZpie chart
agYZcYZZYpiec*
agZaXYaZapiece
iXZaYZaaYpier*
gVaacaaaXpila*
gWaabaaaXpilates
jabZXYaaYpill*
fZVYbUVfipin
hVabdYaaXpin $
VYZaYaYalpin .
fYaaYaaaXpin den
YZZZYZZbiping
YZZaYZYbiping me
eVaaecaaXpint*
dVaaecaaWpints
daYeVaZYepitc*
daYeVaZYdpitch
cWbaYZaZfpitch $
gWaaZabbXpitch at
fdXWbbYYapizz*
hXYYYeZZZpizza .
gVaaZabbYpizza for
hXZZZabbYpizzas
gYaaYZaaYpk
gYaaYaaaYpk $
dhYcVXZaaplac*
chXcUXZabplace
fWZcZaabXplace .
gcaZYaZZXplan
edXcUZYYfplan*
bXZaXZaahplane
YYaaZaaagplane leaves
ZbYZZZZagplanning
WZaaYZaagplanning to
gXbaYZaaYplant
hXaaZZaaYplantain
hWaaYabbYplants $
dgYYbcZZUplas*
WjaaYZaaYplasma
iXaaYZaaYplasters
gYaaZZaaZplasters $
gVZZWYaahplat*
kWZaXZaaYplate
hXaaZZaaYplate $
YWZZYZaajplatform
VWaaZaaakplatform #
cWaXkYdVaplay
hXaaYZabYplay $
aXbXmXcYVplay .
dZXYYagbZplay and
YZZZYZZZjplay some
WhfYXYabXplayed
XbfZZaabYplayed at
jXaaXZbaXplease add
aaZaZgaZZplease delete
aaaaZYZfYplease disregard
ZZgYaZZbZplease list
hYZaYZbaXplease note
ZaZaZgaZZplease remove
aagYZZZaZplease show
XYhZaecYVpls
WYibXYfZWpls .
YZZaZfaaZpls remove
fXaaZZaaYplug
iXaaYZaaZplugs
gXaaYZaaZplugs $
jVZbYabaXplumber $
aZhZYZaZYplumber .
bYZZYaZagplumber for
iZXXbWYZgplus
gXaaYabbYplus @insurance taxes and fees
fYaaYaaaXplus delivery
XYZaYZabhplus the
cZXXWbZZlpm
dXYYYZaagpm .
fcXZcXZZZpock*
fbZbYZZaXpocket .
caZZYgZZYpodc*
caZZYfZZYpodcast
dgWbadZZUpoke*
cgWacdYZUpoker
iXaaYZaaYpole
gVbYbXYZfpolish
VhaZYeZaYpony
fYaaZZaaZpoo
gYaaZZaaZpoo @clothes and shoes
fYaaZZaaZpoo bags
XgYZdcZZWpood*
XgZZdcZZWpoodle
WjaaYZaaYpoodle $
ZfYYbYZZcpool
hXZaZaaaYpop
hYaaYZabYpopcorn $
bgfWXWXXfport*
eXfYdZYZXporto
abZZYagaXposs*
abZZYagaXpossible
abZZYahaXpossible to
fZZYYYaadpost
hYaZZZaaYpost $
hUcXeaXYbpost*
fVcZdbZZWpostage
dXZZfZZaYposter
fdYYbaZaWpot
hXaaYaaaXpota*
gXaaYaabXpotatoes
gXaaYaabXpotatoes #
ccVUfYeVdpoun*
abZYYbgZXpound sign
bcWWeWcWgpounds
XhZYeYcZWpounds .
WaZZfZZZcppl
XVaafaaadppl $
XddXWZZZgpram
fYaaZZaaZprax*
fXaaZZaaZpraxis
fYaaZZaaZpraxis @school and books
YYZYZZZfgpray
YXaYabZbgpray for
aYZZZaaagpreg*
XYZZaaaahpregnant
YYZZaaaagpregnant .
hdZZXZaaWprem*
idZZXZaaWpremium
fYaaZaaaYprep
gTcXaYbdapres*
jWZadYZZXprescription
iXaaYaaaYprescription $
hSYZccYXepresent
gWaaXZaZdpresent $
bYaaYYaagpresent .
gVaacaaaXpresent for
abYYXZgfXpress
cXYZZaaZgpressure
VZZZaaaajpressure #
gXZaYdaaYpret
bWZWcWdagpric*
cUaXcWcagprice
iXaacaaZVprice $
eUaaXZaagprice of
jcXXVbdZYprin*
jWaZYZZaYprinted
hXaaZaaaXprinter
kVaaYZaaXprinting
fYaaZZaaZprinting $
YfaaYcaaXprints
ViafXXYZbpriv*
VhafYYXZbprivate
XfcZYaaaZprivate @school and books
bdXXcWYZgpriy*
YeXYdWYZgpriya
gaaaYZaaXpriya $
VeYZeYaacpriya @giving money
ZfXWcXdYdprize
bjaaWZaaXprize $
YXaaVaabjprize is
fWYXeZYZdpro
dXZYZZZafpro #
efYaWYZaZproc*
acWmXYYaWprof*
WdWmYZYaXprofit
XgaYZaaaZprofit $
ZYYfaaaaZprofit for
YaZiZZZaYprofit on
WbZZcYZZiprom*
WZZacYZZhpromised
WWaadZZZipromised me
ZfZZdZaZYproo*
XgZZdaaZYproofreading
iYWbUcZabprop*
gcYZXcZYapropane
hYaaZZaZYpropane $
fXZZYdZaYproper
gXZaZacaYproperty
gXaaZaaaZproperty @insurance taxes and fees
fYaaZaaaZproperty tax
fcaZYYaaXpros*
gXaaZZaaYprosecco
iWaaXaaaYprot*
gYaaXaaaYprotein
XheZYYZZYprs
ZdXfXZZdXpt
ahXeYWZZapub
ZgaZYYaaYpub $
fYaZaaaaXpub .
hXZaYZZabpublic
gXaaYaaaYpublic liability
YXjcXYYZcpull
ZYlXYZaaYpull @repairs and services
ZYkXYZaaYpull up
YYZZZaaahpuls*
YYZZZaaahpulse
YYZZZaaahpulse #
fXaaZabbYpump #
hXaaYaaaXpump $
XiaaYZbaYpump*
bYZZZZabfpupp*
kWeXXYaaXpurc*
hXZaYZaaapurchase
jXYaZZbbWpurchased
YafXaaabZpurchases
gXaZXZaadpure
ZXXYYcaajpush
ZYYYYaaajpush @repairs and services
ZXYYYaaajpush ups
aXZUiYddYput
jbWXkXWYWput $
XhYYVYeZeput a
fZfZZYYbWput down
ZagXdYYaZput for
dbdZTffXTput in
aaXgZZYbZput into
ZXXZicXYcput it
ZZXZZegZYput my
XYYYgYdiVput that
TUaWlWedcput the
abgXYaYaZput under
ZdekSWWZaq
adfkSWWYaq #
bXaZdXVbiqua
fZZZgYaZWqua #
agUgaVYWfqua $
WYbYdZWakqua .
cbYYWdYYgqua @family
XWZZZZaakqua @feelings and greetings
jVeaZZbZUqua @giving money
iWYaVYZZhqua @groceries
VZVXncZZbqua @times and dates
fYaaZabaYqua @transport
fcXeaYaaUqua an
VmaaXZbbWqua ban
ZZaaZaZYgqua bot
jTdZfYZaUqua cho
aaYZgZaaXqua chu
befZXYZZYqua con
hWgYaXZZXqua cuoi
ZYcYYZaafqua da
hXZaYabbXqua dat
eYcZWWagZqua di
XZYZiYaabqua hom
eXhZYYYbXqua la
ebiYXZXaVqua mua
YZZYlYZZXqua muc
XZabYZbahqua nen
XaYZiYbbZqua ngay
YYaagZbaYqua tang
ViaaZabbYqua tet
bYYaiYabXqua thang
YYYYhYZaequa thu
hXbcYZabVqua tieu
aXZZXabbhqua toi
cWaZWYaZkqua troi
gaYaVXYagqua trung
cgWdWZYXcquan
YgYgYaabUquan #
ecZXXXZagquan $
haYYXYZabquan .
VfZadcaaWquan @giving money
hWaaZZbbYquan @selling and takings
WgYeZaaaXquan @times and dates
kUaZYZbbXquan ban
XgaZYabbYquan hom
VfYgZaabXquan thang
hYZZhYZaVquan*
hYZZgYZaVquang
YXbbgZbaYquang #
YgaZYaZbZquang @giving money
jVZaZaaaYquang cao
YgaZYaZbZquang cho
ccedaWbYUquarter
bagZYZYaYquarter .
hcZZXZaaXquarterly
iXZZYaaaYquarterly $
gWdYYaaaYquarters .
gbcXTgXYcquat
hXaaYZbaYquat #
ebZdYWVgYquay
gaaaWZbaYquay $
XdYYYaYjYquay lai
hbbYUdYYbque
ZXZZZabagque #
fcZaYZbbWque $
gXZaaaabYque cho
fbYaZabaWque han
gXZZYeaaYque thu
hXZYYcZZcquee*
fXZYYdZZdqueen
cZdTbYXbgquen
WhYZacYXdquen .
YaaaXYakXquen di
oXZcWYbYVquen ghi
YZhYbZWYfquen mat
nZbcXaaWSquen mua
TYZbWXbYrquen tra
fXZZYYedWques*
fdWcUdeZTquet
kcZaXWabWquet the
YaZaYZaahqueu*
ZbYaYZZahqueue
ZZZaYZabgqueue .
fWWeXXcXfquic*
cXYeYYYYgquick
YZaZZZZZiquick .
XXXYYdYggquit
ZZZZaZaahquit smoking
YgaaYabbXquiz $
eeddeYWVSquoc
gaaZYZaaYquoc $
jVeYXZabYquoc te
kYZaYZZZYquol*
lYZaYZZZYquolo
kYZaYZZZYquolo $
VWZZXZbanquot*
WXaaZaaaiquote
WXaaaaabgquote of
WYZZXZbakquoted
XYZZYZbajquoted #
ebYkWZaXTquy
bfajaWYYUquy #
bbckUaXZUquy $
iVaZZaaaZquy @benefits and allowances
fYYYdYgaWquy doi
fYaZZaaaZquy khuyen
XfYhZaXaXquy nay
XgacYZabYquy ra
fYaaYaabYquy vi
geYYXdZaUquye*
iZZYXeZaVquyen
hWbZZZabYquyen $
iWaaZZaaYquyen gop
gWabYabbYquyen sach
YiYaZZbaXquyet
WiYaZZbaYquyet toan
dfZZYYaaXquyn*
efZZYYaaXquynh
fXaaZZaaZquyên
ZXVdScaamquá
dVdYcXWcfquên
ZcahZdYZTquý
iYaaYZaZYquơlơ
gcaaWZYZaquần
ebZcXbdZVquẹt
iaXbUbdZYquỹ
YaccZgScZr
egZZbXaZVr #
gdWXgVZXcr $
VYfgSfVccr .
YYZaagZZZr @deleting
WgZYYYaZfr @feelings and greetings
XXZaZmZZYr xoa
VYbZciXYcra
ZgZZXYYaera #
chWYiVYWbra $
UVhWapWeUra .
VWgbWfcdWra @asking
fVcXWcZdcra @giving money
YYZagcbZXra @groceries
XdXhZZXacra @receiving money
YYXYYdbahra @school and books
fXXgWYeaYra @times and dates
gYaaZZbaYra @travel
hUaYXcYdbra cho
YZZZefaYXra co
ZZhVZeYcXra coi
XYZdfZabYra con
YdYfZZWZcra duoc
ZYZZZYcagra file
WWZaZZbbjra gia
ZaZZZgaaZra gium
XYYYYiaZfra khoi
YZbbhZZYYra la
ZYhfZXYZYra may
iUafXZZbXra moi
XZabYiaZYra nhe
YXaZZaZbhra quan
cXXYeXZYira roi
fXaaZZaaYra san
ZZceZXfaVra sao
XgXdaXdZXra tien
ZZYYXYiYera vnd
ZZfdYXWfXra xem
iWaZYZbbYrac $
icZaXaZZWrach
gXaaZZaaYrach $
faZbcYaaWradio
hcXYecYYUraff*
hcXYdcYZUraffle
iYZZZZaaXraffle $
gYaaYZaaYrailcard
ceXXVdZYfrain*
YgYYWdZZfrained
WZaaZabahrained for
YdZZYZaZgraining
UYYZdYZamrais*
WWZZfYZahraise
XXaaZaaagraise of
WbZaWZabiraised
ccedVWXYdram
lVaaYZbbWram $
YYhYZZZbbram .
hZYYZbZdWrame*
hZYYZcZdWramen
iXaaYYaaZramen $
ecWXZaXYgran
WZZaYaaairan #
hVaaXYabbran $
gXaaYcaaXran .
iVaWXZeZcrang
cXYZYYhZdrang .
hXaaXbaaYrang dot
YYXYXZhZgranh
YbZXYZZajrank
YbZXZZaagrank cao
YbZfZZZcYrank*
hYZZWZZZdrao $
YYYaaZabhrao ban
iWZaYabbYrap
kYaaXYZZYrat
ZgUddWUWhrate
WfYbXZZZgrate #
ZgZYdZaaWrate $
aaYYaaXbgrate for
iXaaYaaaYrate*
iXaaYaaaYrates
XZYbYaaZhrati*
hcaaVdXXarau
gbXZVdaaZrau $
ZfZZXYaacrau .
fZZZXeaZXrau muong
VgaaaaaaYraw
deXfVeZYUray
fZaaZZaaYray $
VhaaZaabYray @giving money
YZYagZbbYrd @correcting
bfZXVbXYire
hWYZYYaZfre .
UXZZYabbkre hon
XYZZZaZajreac*
XYZaZaZahreach
UdeVhVgWbread
XWYZcaaairead #
WeZZhZZaYread $
aaYaZafaYread @buying
YahYaaYZZread me
deVVUeWcgreal
dVYegXYYareal*
aXYegYZZbreally
fYYeYZaaYreally .
XgaaZaaaZreba*
XgaaZaaaZrebate
XYaZiZaaZreca*
ahhVaVccSrece*
XXiXXZgdWreceipts
YYfZYZhZXreceipts .
YfZaZaabYreceive
bleZXYXZTreceived
UrXZYaZbWreceived $
VjZZZaabYreceived .
jVZaYaaaZreceived package
ZZjZZZZZZrecent
jXZaYZaaZrecert
jXZaYZaaYrecert $
hYZaYcaZYrech*
iXZZYcZZYrecharge
cbYYYZXahreci*
ZfZaZaaaYrecieved
ZgaaZaaaXrecieved $
YaZZaaZagrecipe
XZaZaaZagrecipe for
gWYbXcZZcrecord $
ZgYZXeaaXrecy*
ZhYZXdaaXrecycling
gdXfVWXYbred
fXaaZabbYred @weather and sport results
hYaZZZaaZred cross
ZYZZYfaZcredo
fcbYVYZZeredu*
gWYZWZaafreduced
kXYaYabbWreduced from
YYaaXaaaireduced to
aXYYYXZejref
ZgdYbYZaWrefe*
hWaaYZbbYrefi*
jXaaYZaZYrefr*
jXaaYZaZYrefresher
iYaaYZaZYrefresher $
VicZYfaUZrefu*
UjcWaeaVbrefund
VoZbXYaaWrefund $
VkYbYZbbYrefund for
XhZaYZaaZrefund from
XiaaZZZbXrefund of
YYaaZjZZXrefund roi
bgYZaeZYUrefunded
UjaacYaaXrefunded $
iUaaZaaaYrefunded a
VdaaZhaaWrefunded me
XgaaZYabZrefunded my
WgZZfZaZXregister
hVZadYabXregistration
iWabXZabYregistration $
lXZYYaaaYrego
hWaaYcaaXrehe*
gWaaYcaaXrehearsal
difXVbYYVreim*
dheYWcYYUreimbursed
WjabYYbbYreimbursed the
hXZaZZaZZreimbursed tom
XgaaYaaaZreimbursement
gaaZZZaaYreli*
gaaZZZaaYrelief
gXaaZZaaYrelief milker
gaZaYeZZVrem
hWaaZdZZXrem cua
WegXXXeYareme*
YYgXYYfZbremember
YYbWWXhXkremi*
WXYYYYgajremind
VXYYYYgajremind me
XYYaZaaaireminder
ZZYYZZeYhreminders
ZZYYZZeYfreminders .
XbWZVxbWTremo*
diZZYWaaXremoval
SWXbWycWVremove
XYabZhaZZremove $
YZZaYlZYYremove .
YZaaZfaaYremove a
YYabYlZWZremove it
ZZabYiaXYremove that
WXYaYoaaXremove the
YZZaiZZZYrena*
YaZaiZZZYrename
hbXYZXXZerene*
hbYZXYYZdrenewal
ibZaYYZZXrenewal $
keXWacZaRrent $
gaYYdZbaVrent for
QkXcdcYaYrent from
YZZYXbbbgrent goes
hXaaXabaYrent half
WffeYYYaWrent in
VjZaYabbYrent received
aVaajaaaWrent to
XYZZVabbkrent will
cfeZYYXYZrent*
lVaaYZbbXrental $
XgZZYaabarental income
XiZaYZbbYrented
WhaaYZbbZrented out
bcfXXbZYarents
ZeZZXYZZfrep
jbfaVWXYZrepa*
feYZYZabVrepaid
kZXYZZZZarepair
kWZaYaaaXrepair $
gXZaZbaaYrepair .
fYZaZaaaZrepair man
gXZaYaabZrepaired
gXZaYaabZrepaired the
eXgbVYYYdrepairs
gXaaZaaaZrepayment
fXaaZaaaZrepayment $
XfZZXdfYXrepe*
fVYZgaYZbrepl*
cXaahYZZXreplace
hXZaXbaaYreplaced
gYZaYaaaZreplaced $
fYaaZaaaYreplacement
XdTlWXfXarepo*
XdTmWYeXZreport
XfXiZZdXVreport .
ZZYgZaZbZreport for
ebYZXYZfYrequ*
ccYZXYZfYrequest
abYZXbZYhrese*
geZZXZaaWresi*
cgZZXZaaXreso*
gXaaYaaaZresoled
gXaaZaaaZresoled $
aggXaWXXbrest*
ViaaXabbYrestaurant
YYZZZaaahresting
YYZZZaaahresting @health and units
YYZZZaaahresting pulse
hWeZXZZaYrestock
iXZaYZaaYrestock $
ZYXYZaYakret
WgZZcZaaYreta*
fZZaZZaaYreti*
fZZaZZaaYretirement
bjYYXbXbYretu*
fZaaYabaYreturn $
gUdadXYeVreturn .
cmYaVeZYTreturned
dgaaXYaZWreturned $
WhabZZaaYreturned my
aiYaWdaZVreturned the
XfaaZaaaZreturns
XgaaZaaaZreturns $
XfafYZZaYrevenue
XhaaZaZaYrevenue $
beWeWXXYhrevi*
ZfYgXXYYcreview
XkaaXZZaXrewa*
XfaYYaaacri #
iWYZcdYZXribb*
iWZZbdZZXribbon
gXaaYZaaZribbon $
jZYXWdZZcrice
hUaaXfaaWrice $
jXaZWabbXrice was
WbXZYkeZWrid
WaYZYjeZWrid of
YXfYZYaberides .
YbcbYYgXZrien*
YbccYYfXarieng
dgaZXaZaXrieng $
adZZfYZZWrieu
WfaafYaZXrieu $
dXXYbYXegrigh*
eXXYbXXdgright
ZaZZZaZZhright @times and dates
dfXYXaXYhring
bWaZYaaahring*
ZXaaXYabhrip
ZXaaXYZbhrip off
dWZaZZaZfrive*
aXaaZZaZfriver
iZZZXYaaaro
YXaZZdaafroad .
fYaaZaaaYroad tax
iUZZYYZafrobb*
fVZZYYZagrobbed
hXaaZaaaYrobbery
gXaaZaaaYrobbery .
ZZZZZaYajrobo*
ZZaZYaYairobot
ZaaZZZYafrobot .
ZZaZZaYahrobot @asking
cfYYXgYaWrobu*
hXYYZfYaYrobux
fXaaZZaaZrobux $
WXbcbeVaeroi
ahaaWaaaXroi #
ffVXjTXUgroi $
XYcdYdSbgroi .
VcgZWbWdcroi @asking
ZXZdYZZZhroi @buying
ZZaagaZaYroi @correcting
XXYaYjZeYroi @deleting
UYZdabaaeroi @family
VbZbZheYWroi @giving money
fWfXbXYYdroi @times and dates
YWZdYiaaZroi @wages and income
YZZZZabagroi @wishing and planning
YYYhYZaZdroi bay
XXZaXjZdZroi bo
XZZeYZZZgroi bot
aabcYYgYXroi chi
aZgWZaabZroi cho
ZaYYZZbagroi chua
WXabYYbZjroi dat
gXbZXdaZYroi di
YbZYZYaZiroi do
XYZaYkaZZroi go
ZYfaaZabYroi he
ZZYaiXbaZroi la
ZagXbZZbYroi liet
XgaZZYbaaroi mung
XgZaZZaaaroi ne
XXbbYibaXroi nen
ZaahaZYaXroi nhi
bXaZkZYZWroi sua
aYZbgYZbYroi tien
XfYfYZaaXroi tong
WXaeYZbafroi troi
jXbaWZbbVroi vua
XWYaYmYWfroi xoa
iYYYbcYYXroll
kWaaXZaaYroll $
gYZZYZbaYrollers
fYZaZaaaYrollers $
gZaaZZaaXrom
gXaaYdZaXron
bWfgUYYXfrong
ffXXXYZZcroof
gXZZYaaabroof .
fXaaYaaabroof fund
ebWacVYYgroom
cbYXaYZZgroom #
gWZZWYZagroom $
iWYYYabbaroom in
jYZaYZZZYroot
iYZaZZZZYroot canal
gYaaYZaaZrope $
fZYdabZZXroses
gXbaYaaaYroses $
kWZYWZYYgrot
hXaaZaZaXrot $
gYaaZaaaYrot mat
dgXXjWZZTroun*
dgYYiWZZUround
dgZZWZaaXround $
fXaaZaaaYround for
YWaagabbZrounded @repairs and services
YWaahabbYrounded up
hWYZXZaZerout*
gWYZXZaaeroute
fWZZYYaafrow
XlYfXYZZWroya*
fWaaZaaaYroyal canin
UmYfXYZZXroyalties
WlaZYZaZYroyalties $
fXZZfZYZYrrsp
daccSbXYerua
XYgeZZZaXrua .
dWXZWdaYirua xe
gWYZXeYYerubb*
YYYZYfZZerubbish
XgaaZZaaYrug
WaYYYiYYgrui
efYXYXYZdrun
lWaaXZbaWrun $
WeaYXZaagrun .
bhXYWYZZgrung
cfYgWaYZWrunn*
agZZXZaaYrunner
fWYfYbZaWrunning
XaYZZbaagruns
YYYaZZbbhruns out
gbZZYcZaWruoc
gZXWlXWYbruoi
gcZadYZZVruoi $
XcZZYZaairuon*
WcZZYZaairuong
chYYWXZYfruot
gcaZcYZZWruou
hWaZZaabYruou ngo
XgZeYZaaZrush
dhaWTcXeZrut
gaaaZYaaYrut @insurance taxes and fees
ViaaYaaaYrut @savings and investments
iVeYYYaaZrut tien
WjaaYZaaYrut ve
gaaaYZaaXrán
dYZZZZaZfrã
ZZXYZaZahrét
XaZZZgYZerùi
gWaYZZeXcrăng
idXZWZZaarơi
XXaZiaZaarưỡi
hXZZYZZZcrớt
bfZaYZaaWrừng
adeVVdbXds
kZZYaXYZZsa
gYaaaZaaXsa @groceries
gXaacYaaYsa ot
jVaaYaaaXsac #
jXaaYZbaWsac $
bTeZeXYYfsac dien
cZhXXdaVasach
fcVXccYYbsach $
ZaiYYZYbYsach chi
XfZaZYZbcsach cu
XWaaZZabjsach cua
fXdaZZZaYsach giao
aZaZYdgZXsach la
gYZaZaaaYsach luyen
WXeXYaYbisach thang
gXabaaZbXsach tieng
hYYZYYZYfsafe
gcaaXZaZXsafe*
gcaaYZaZXsafety
XZbWnbhTTsai
XffZYZZaXsai gon
YZaYhaaZXsai muc
WYZaleYWWsai roi
ZZaZjYYaZsai so
abZaXagZYsai thi
UgWWfYWdgsaid
XWZajYZZdsaid $
afaaXYZbZsaid @correcting
YibbXZaaXsaid keep
cgaWccaWVsala*
lXaaYZaaXsalad
kXaZYZaaXsalad $
dXgZZYaaZsalaries
ahYWdcbWWsalary
dgWYcfXZUsalary $
YdXbdXhYXsalary .
YfZaZaabYsalary came
YgZaYZabZsalary credited
YkYYbZYZZsalary is
YhZZYZbbYsalary march
YgZaZaZbYsalary of
XXabiaaaXsalary to
XjXXcZaaYsalary was
bXYZYZabhsalary will
gYXXacZXdsale
jXZZVYabdsale #
fVaadZbaWsale con
UjhcXYYZWsale*
XgZZZaaaZsalery
YfZZZaaaZsalery came
UhicXYYaWsales
XhZaZaZaYsales $
YYfbaZaaZsales .
aZgXZaaaZsales since
YgYZZabaYsales today
gXZaYdaaYsali*
gXZaYdaaYsalik
XiaaYZaaYsall*
XiaaYZaZYsallary
XiaaYZaaYsallary $
WnZZYZZZXsalr*
WnZZYZZZXsalry
WnZZYZZZXsalry $
fXYfYZaaYsalt
gXaaZZaaZsalt $
ZdeZaVVZhsam
dWYZXZaajsam $
UjccYZZbWsam @giving money
aaZZYZaafsam @receiving money
YYYZZZadgsam @wishing and planning
XfZaZabbYsam gave
XdVWagfXbsame
ZdfYWeXYbsams
XgaaYdaZXsams*
YgaaYdaZXsamsung
hcYXgXZWZsan
gXZaeZaaVsan #
kbZZUYaZasan $
bhZbXZaaWsan bay
hXaZXabbXsan bong
XgaaYabbZsan luong
XhaaYaaaYsan ve
jWXYdaYZasand*
hYYYYbZacsandwich
gXaZXdaaXsandwich $
gbZbYYaaXsandwich .
hWaaYZbbYsandwiches
acZViZXXdsang
bbWWkdYYWsang $
cfcaXbXYZsang .
VjZaZabbXsang ban
XfaZaabbYsang ca
bYYZhZabXsang chi
cXZaYZaagsang cho
cYYfYaaaYsang day
YZaZXZcZgsang do
YgaaYaabWsang duoc
VkgZYZZaUsang gio
XYXZjdaaXsang hom
YYaZhZZbZsang huong
XYYZlZZaYsang muc
XXZYWbacksang nam
YYYahZbbXsang ngay
YcYYhYYZcsang thu
YXZZXZYansang tieng
XYaZhaabZsang tiet
gbWhdXZZTsanh
hXaaYaaaYsanh $
UTbbZWqUgsao
UWdcUbjVfsao .
ZaZaYZkYXsao cho
aZYZYZibYsao con
ZYZWhZiZWsao de
ZZYaeZhYXsao ghi
YWhgZaXaXsao ke
aZYXYZgYesao no
ZYYgZYYaesao roi
aaYZZagZZsao t
ZZXWZanaWsao vay
WVXbWWYfqsap
UWaaZZbamsap dong
YUaZZZZZmsap duoc
WUaaXaaalsap nhan
VZaaXZaajsap phai
bfbXaYVbbsat
VgdYZaaaZsat for
YgaaZbZbXsat vun
decXebUWasatu*
cecYcbVWasaturday
ajYZXZbaWsaturday $
YXTbXaVilsau
ZgYWYeZYcsau #
oZaZVZbZUsau $
bXWWadXjcsau .
VkaZXeZYYsau @giving money
ZhZZZZbaXsau @loans and debts
XhbbZZaaXsau cho
cVaZYaaagsau con
bWZXYXZifsau di
UVZYaYccmsau dong
ccYhdXYZUsau khi
YWaYXabbjsau luong
TWXaYZccosau mua
XVZYZbbbjsau nhan
XYZZYabbhsau phai
XXaZYbbbgsau tien
VaZZaZbahsau tra
gXaaZZaaZsauc*
gXaaZZaaZsauce
gXaaYabaYsaun*
gYaaYabaYsauna
fYaaYaaaYsauna $
hXaaYZaaYsaus*
gXaaZZaaYsausage
bTYgVVZlbsave
dWZZYaaYgsave $
XYdcZYYiXsave .
ZaaaYZZhYsave it
ZaaaZYZhXsave that
iUWeXYaeasave*
gVWfXYadasaved
jWZZYabbWsaved $
gXZZZZaaasaver
caUdYXaZgsavi*
YVYdYZYdisaving
WWaaZaabhsaving up
fdVdZXaWcsavings
efaZYaaaVsavings $
YXaZaaaagsavings are
VWYZXYaarsaw
WXZaZZbbjsaw a
aTTThbfeesay
gWZZbZZacsay #
YUYYkWfYesay $
aaaaZZgZYsay it
aYZaZaaZfsay song
VbVWhaXXnsays
YYYYhYaZfsays #
VYYZgYZYisays $
YYZZbZZbgsays the
lWaaYZaZYscal*
iXaaYZaaYscale
fbaZYZaaYsche*
hXaZYZaaZscheme $
XjaZYaaZZscholarship
XjaZYaaZZscholarship $
gVaaZabbYschool club
fWaaZaaaZschool dinners
gVZZdZaaYschool fees
jWaaYaaaYscooter $
VbYYXZaamscor*
WdYYXZaajscore
YYZZYaaahscore #
XXZZZaaajscored
XXZZZZaajscored #
haZZYZaaYscou*
ajVaXhYcSscra*
VgYZXiZcWscrap
ZWZaZibZZscrap the
YYabXhbYascratch the
XhZZaabZYscratchcard
gXZeZZaZYscratchcards
ecZdbVbWascre*
dfXYVXeYdscreen
gaaZYZaaYscri*
hWYZXgaZXscru*
eYYZYgbZYscrub
gWaaZZbbZscrubs
eYZZZZfZYsd
SZYcUYZarse
VWaZWabcmse len
VXaaZZbbise mua
bYaZZZaafsea
XZjXYYfZYsear*
XZjYYZeZXsearch
dUgddWWYdseason
dYYXXZbahseason #
XYhdYZZaZseason .
fYYZfZZbXseason pass
fUYYafZYdseat
hYabYZbaXseat #
YZaaYaaagseat is
hVaaYbbbZseats for
ZcaZYaZfYsec
eaUZecWbaseco*
dbUZecWcZsecond
YYaaXZbbgsecond floor
XfaZYZaacsecond half
jVaaXZaabsecond hand
iWaaYabaXsecondhand
XcZYYZaagseconds
faZZYZbbYsecu*
gZZZYZbbYsecurity
aWlUWagUdsee
YaeaZZgZWsee @asking
YYYZZZeZgsee @feelings and greetings
YZkZZZZZYsee all
YacWZZhbYsee last
aZhXZYdZYsee my
aaXZZafaZsee only
ZahYaZaaXsee what
YYXaZZZaksee you
fWaZadZaYseed*
UWZaZZbamseem*
UXZaYZbanseems
WYaaZZabhseems a
VXZaZabakseems fair
YZaaagaZYsees
fWaaYZaacself
XggYYZbZWsell
VdXdVeYZfsell*
aZZZYfaZcseller
UfZZYYaahselling
gXaacZaaWsem #
kYZadYZZVsen
ZaZZaagaYsend a
YccYYZXZhsend me
aZZZaZYagsend my
ZYeZYYZafsend the
gaYZYZZYdsend*
iWaabZaaXsens*
bmYYYbWXYsent
bmYZcXaaQsent $
iWYZZaabZsent .
fYaaZabbXsent anna
WgaaYZbbZsent her
WjabZYaaYsent his
TqZaZZabUsent me
hWaaZaabYsent mum
fYaaaZaaYsent my
aiYaWXaabsent the
aWdZYZYagsent to
nYaaZVYZYseo
nYaaZVYZYseo $
bgXZScYZhsep
kWYZXYaacsep $
UnaaZZabVsep cho
YXYZZdbZhsep chua
WWabXabbhsep doi
WlZaZZbbUsep thuong
UjYZZZbbasep tra
ZcYXZZiaXsepa*
bZYYZahaYseparate
ZXgcdbYZWsept .
XWefcYXZcseptember .
fefWcVXYZserv*
gcWYdXZZaservice
fdYZaZaaWservice $
YgZZdcZZWsess*
cZTaiVbXgset
dfYYVYYZfset $
faZaXaabYset .
WiaaYbbbXset @times and dates
WWaZXZeajset a
XYaaiZaaYset it
jUYfXaaaXset me
gXaaYaabXset of
XYXYjYZbcset the
gZZaYaaaYsets $
alXYbYcYVsett*
amZaWZaaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
fXeZZZZaXsewe*
fdZZXZaaWsg
dfZZXZZZZsh
hWZaYZaabsh $
gWZaYZaacshades
eZbcUdYXbsham*
eZccVdYYYshampoo
cXYaXfaabshampoo $
ffUadWcXYshar*
faYfVZZbWshare of
hWaZZbbbYshare phong
cbYYfZYYbshares
fYaaZZaaZshaw*
fYaaZZaaZshawarma
WfZVcfUbcshe
VidXbdZZUshe @giving money
XhZZZZbbYshe @loans and debts
WfeYYdZaWshe @wages and income
VgYaZdaaYshe paid
YfaaYZbaXshe sent
XcYYcbaZgshed
gXaaYaaaXsheet
fYaaYaaaXsheet music
hXaaYaaaYsheets $
gWZZdZZaYshelter
bcYYXYYgbshes
YgYbcWXZeshif*
YgUacXYaeshift
YjaaXZabXshift $
WfaaZaabYshift x
gacYfWZWZship
hYeXdXYYaship $
haYZWYZZdship*
gXZZYaaacshipping
gWaaZaabYshirt for
cYZZXYaZjshoe
WYZZZZaajshoe size
haZWbdXXashoe*
gaZXbcXXashoes
iaYZYXaZashoes $
bZZZXbaZgshoes .
WhYbYdbaYshoes i
fYYbYZbbZshoes on
fXaaZZbbYshoes were
gXaZXabbZshooter for
ffYYaWabXshop $
hVZaZaabZshop for
VhZaYcaaZshop hoan
gWaaZZabZshop rent
dagcYZVWashop*
eegXWdYYVshopee
TkYaYaaaZshopee hoan
WcfYfYZZWshopping .
hWedYYYZXshops
hWZaZZabZshops $
ZZYYfYZZfshor*
UcYYeYZahshort
WXaZaaabishort $
eXZZYhZZXshot
ZYZaahaaYshot of
TWXVoecXdshou*
TTYWqacYeshould
VWZarYabVshould be
ZaZahaZaWshould have
XaWXTYganshould i
YYZaiZaaYshould read
XZablYZaWshould say
ZZZbXhabYshouldnt
ZZZbXhabYshouldnt be
ZhZZYcZaXshov*
YcmaZZcYPshow
hceXUYacWshow $
ZahXaZYbZshow .
YYgbZaZbZshow all
gWZaZZabashow but
VjXYZaacYshow dam
YZfYaaabZshow everything
WVheYYfbVshow me
ZYlXZYZaZshow the
YZgYaaZbZshow us
ZYhWbaZbYshow what
faXXagYYZshow*
XhaaZaaaXsick pay
ZiXgVYYYbside
XXYeZaaafside .
VjYgYZZaWside @work done for others
WjZaZaaaYside gig
XgaaZaaaYside job
gYbWdcWYZsieu
iXYYdaaaWsieu am
gYcXdbWYasieu thi
acYYcXfYasign
YfZZXafaXsign in
aZZZZafaZsignal .
WiXYeaYZasigning
iXaZYZaaYsili*
kcYaWaZaUsim
fXaaZZaaZsim card
iVZaZZabZsim du
UZkjWWWYbsinc*
UZkjXWWYbsince
XYdbWaaZgsince #
ZZYjaaYaXsince i
ZYbfYaYabsince january
ZafZZaaaYsince last
YZiZYZabYsince monday
ZaXfZaaaZsince october
YZhaZaaaYsince spring
YbgcYZZaWsince the
fcaZXbZaXsing*
iTZZfYbbVsinh $
afaaXZaaYsinh .
hWaaYaZbYsinh cho
fbaaZaabUsinh gioi
VXYXZZaZqsinh nam
cbWWccZYfsinh nhat
jWaabYaZVsinh to
iWZaZaaaYsink
kXZZYZaaYsip
iYZZYZaaYsip $
gaZabYaZXsis
gaZaZZaaWsister $
XfYZYcXeasister .
XfaaaaaaYsister sent
fWaafZaaWsisters
ahcbYcYYUsitt*
iVYZbdaZYsitter
iWZaYZbbYsitter $
UjdbaYZaXsitting
XgZaZaaaZsitting $
agZZXcaaXsiu
gcYdYYZZXsix
jbYYXZYXdsize
iZXYZZYYesize #
fcaaXYZZYsize $
gWaaZaaaYsize l
gdaaYYaZWsize m
haYYYdaZXski
gXaaaZaaYski pass
faXXgeYYUskin
hXZaZZaaYskin $
fXZZYZZZfskin*
edYYWWXlXskip
ZaaaYXZiZskip it
gXZZaabbYsky
gXZZaabbYsky sports
ceXYZWXXjslee*
VdZZYZYZksleep
VYaaZaZaksleep .
WhaZcZaaYsleeve
hYaaYaaaYsleeves
YbYZYYaZjslep*
ZbYYYZaZislept
XaZZZaaahslept #
hXaaYaaaYslid*
feYbXeXYWslim*
fbZcZYZZYslimming
gfZaXZaaVslip*
chZaXZaaWslipped
VkaaYaaaXslipped me
XgYZXZYahslow
YZZZYZbZhslow*
gXaZZcZZYslus*
ZYZZaZZZismel*
ZYZZaZZZjsmell
agZaZYaaYsmit*
XZXfZXYYjsml
bdYXWcYYgsmok*
gXaaZcaaXsmoke
ZZZZaZaahsmoking
ZZYZaZaahsmoking #
hYaaXZaaYsmoothie $
dXZaZZfaYsms
eUcYbYZZdsnacks
hXaaYZbbXsnacks $
aXZbYZaafsnacks .
dgZZXZaaXsnow
YVZdfdZUdso
cZYYhZVWgso #
eaVVnVYaZso $
VXZYgeYXgso .
fZaZXYaXfso @asking
dVYYfdbYaso @correcting
XZZZWmaZYso @deleting
UcXehabaVso @receiving money
XXbbiZaaYso change
WeYYfYfaWso cuoi
ZYaZZhaaYso delete
cXZYXZZbjso dien
XfdkWWVYaso du
VZgkXXWaZso far
YZkZYZZbXso hom
hcdVTXaYfso i
aYaafZaaYso its
WWaajZabZso make
iWaaXZbbYso mi
fZaYYZZacso much
XWaZXZcZlso nha
XXZZYeZahso ra
ZYaaYgaZZso remove
XZdahYaaXso roi
ZZXiaZZbXso sanh
gXeZYXZfVso sinh
YYaZYhbbZso take
cWfkWYXaVso thu
UWVckeiXUso tien
YiaXWbbbYso tiet
WjaZXYbbYso trung
ZZdiZaVcVso voi
jaYZcYaaUsoap
iWZaYabaXsoap $
TjgYVXZZfsoat
WjaaXaaaXsoat ve
biZZXYaaYsoci*
YiaaYZaaYsocial
fTXYceYZcsocks
fYaaZZbaYsoda $
bgZaWYaaasofa $
gVZadaZaYsoft play
icaaWZZaXsoft*
iYaaWaZaYsoftware
iYaaWaaaYsoftware update
bWZYeXYYhsoi
bfZZcZZZXsola*
bfZZcZZZYsolar
RqbZXXZaasold
UlaaYaabXsold #
SqaaXaabWsold $
WkaaYZabWsold a
XfZaeZaaWsold at
XgaaZaaaZsold eggs
UnaaZabbUsold my
XgaaYZaaZsold one
haZZYYbbYsold out
XgaaZZaaYsold some
ThZZXXbbhsold the
fYZZdaZZYsold*
dfaZXZaaWsom $
XiUaVabddsome
YZZZYZZZjsome music
ZeWUYZibcsome*
UcYYYZeZhsomeone
WiabaaabWsomeone bought
ecYWVWicYsomething
aaZZaZgZYsomething .
dgXXbcYYYson
ZiZZeYaaUson $
WhaaZZabYson .
YYaZZabbfson is
iVaaYaaaZson lai
XXZaZZbbgson turned
baVbUVggcsong
aaZZaagZXsong thi
XYZZYZaaksoon
YZZZYZaajsoon .
WbXXgbWdcsorr*
WbXXgcWcdsorry
ZfZaWYaXgsorry for
YZbbgabZXsorry it
cVYXfYYZjsot
bXZYWZZZmsot #
gXZaZabbWsot mua
ZcXXeXbXhsoun*
XgZZXZaadsoát
ieYZeWYYUspa
fXaaeXZaYspa $
WhaaZZbaaspace @rent and housing
WgaaZZbaaspace rented
ebYZXZiZWspan*
ccYZXZiZWspanish
cfXdXeYYWspar*
ZhXdXcZZWspare
gXaaZZaaZspark
bXXXXXgcfspea*
YaYYXZiYfspeak
WYZZiYZYgspel*
XYZZhYZZdspelling
fPdkYXXYespen*
UVciXYWZlspend
YXVaXaXbospend $
WYXgZZaZfspend more
YaZiaaYaVspend on
YYYYaabYkspend over
VXalcccXTspending
YZXhaZeZYspending .
ZaXhZaaaYspending this
kRbgXYYZZspent
nTWZYZbbbspent $
iYZYaaabXspent about
hZXYaZbbXspent my
aZdiYZYaVspent on
XaahaaYbXspent today
hWaaZaaaYspf
eYUeZafXZspli*
eZVcZaeXasplit
WgZZXZYafsplit #
hcZaXYaZXspon*
hXaaZYaaYsponges
fXaaZZaaZsponges $
WfaaZbaaZsponsor
iVaaZZbaYsponsored
YffXYZZaYspoons
egYYeXYZWspot*
jVaaYZZaZspotify $
XgaaYaaaZspotify royalties
gXZabZaaYspra*
fYaabZaaYspray
edXYVYZZisqua*
YYZZZaaahsquats
YYZZZaaahsquats .
gXZZYYZZesque*
gYaaZZaaZsqueegee
eUbbXXaagst .
mUZaXZaaYstaf*
mUZaYZaaYstaff
kVZaYZaaZstaff @wages and income
hWaaZZaaZstaff wages
dfXYVbYZfstag*
deYYWYZZgstage
fSXdbeZZbstam*
hXaaYZaaYstamp
eTXdbdZZbstamps
cVaacgaaVstamps $
geYYXaZZYstan*
cgZZYaaZXstand
iWaaZZbaYstanding
YZYZZZZZkstar
VVYbSadelstar*
VVaVVcdghstart
YYYZYYedgstart .
YYZZZcaagstart @times and dates
dabfYYYaWstarted
ZYagZaZaYstarted .
XVYYXYeanstarts
WXZaaabbhstarts #
YYZZZaYbhstarts @times and dates
XYZaYZaaistarts at
bgUjUWWcdstat*
ZhaZYZaaYstate
WhaZZaaaYstate @savings and investments
VhaZZaaaYstate @wages and income
WgaZZaaaZstate pension
acXdXYYagstation
fdXiXZYYWstats
ZhWhXZZaWstay
YaXbgXYYestay*
YdZZgZaaXstayed
YXZZZaaajstaying
YYZZZaaaistaying in
gbdaWdZYUstea*
hWZZYdaaYsteak
gXaaYZaaYstee*
gXaaYaaaYsteel
ZWYZYaabjstep*
aWYZYaaaisteps
XYZZZabbhsteps today
jXaaYZaaYster*
iYaaZZaaXstet*
iXaaZZaaXstethoscope
dfYYdYZaVstev*
lVZZdYZaXstic*
gXbaZZaaYsticker
hXaaYZaaYstickers
gXaaYZaaYstickers $
hXaaZZaaYsticks
WWYbUVbgmstil*
WWYaUVbgnstill
VYZYZaaamstill @loans and debts
ZaaaYZaZfstill awake
YYZZZZaZistill has
XXaaZZaahstill hasnt
XXaYZaaajstill owe
XZZYZaabistill owes
fXaaYZaaZsting $
WlZZYZaaYstip*
WlZaYZaaYstipend
XkZaYZaaYstipend $
gXaaZaaaYstocks $
haZZYYaZYstok*
hbZZYZaZYstokvel
ZbVWWVWtdstop
ZXYYbYYoWstop .
ZbZaYaZZgstop @buying
aaaZZZZgYstop @correcting
ZYZZaZZjXstop @feelings and greetings
ZbZaYZZZgstop buying
ZZZZZZZiYstop stop
YZZZYZZdhstop the
aaaaZZafYstop wrong
dVeXXXXfdstop*
ZafYaaZaZstops
ecbVWacWdstor*
gdZZYZaaXstorage
gXaaZaaaYstore $
dVZZYZabhstore .
WefYYeZZWstorm
ifYYZaYYWstra*
hXaaYZaaYstrap
ZgZZYabbXstrawberries
dfcdTWYYbstre*
ciYYYZaaXstream
haWXZhXWbstri*
ZcYaXiZYYstrike
YZZaYhaZZstrike the
hXaaZZaaYstring
jVZaeYaZWstrings
iYaaYZaZYstrings $
iXaaYZaaYstrips
gYaaZZaaYstrips $
iWZZYcaZYstro*
cbYYZYgYbstuc*
cbXYZYgYbstuck
ZZaabZgZXstuck .
adZagZZaUstudent
WgaaZaaaYstudent finance
WhaYXYYafstudents
iWZaWcaaYstudio
hVaaZaaaYstudio #
bSiZcacVastuf*
cSiZcadVastuff
kWXZWgZaYstuff $
XZgdYZZaXstuff @asking
YXbYZYfadstuff from
YZgZZaabZstuff i
YaZagaZaYstuff to
gXZaaZabYstun*
gXZaaZabYstung
gXZaaZabZstung $
begTZZdWYsu
ehYZXYabWsu $
eWfZYXXZesu .
WeXcXYZbgsu @health and units
XgYZXZZbfsu kien
WgdYZaaaXsu thang
cXYZmXdWWsua
dVZegYYaYsua #
jYXYhYYXYsua $
WbcWdVfXgsua .
cbXefYZaVsua @giving money
geZZVXZadsua @household things
ZYaafaaaZsua @rent and housing
gaWWfXfZVsua @times and dates
UYaaiZabZsua an
nWcaTaZaXsua anh
ZfaaaYaaYsua ao
WXbaiabbYsua banh
UfZeeYZaXsua bo
jUZaaWYaesua bot
SVbbpWbcXsua ca
fWZacYeZWsua cai
caZZgZabVsua cho
eXZgVaabYsua chua
WWabkZbbXsua con
VWaaleZYWsua di
cgaaVaZbXsua dien
YXZagaZaasua ghi
YZYaiYbaYsua gium
XYZajYbZZsua ho
VXXbmVgZYsua khoan
fTabiYZYYsua lai
USaaqaabXsua luong
bfaZXZaaYsua mai
obYXTYXZdsua may
XXXYjZgaXsua ngay
hceZVZZaXsua ong
YZZYgYfaYsua so
YZaahZZaYsua ten
gVgZWZabXsua thang
WWaamZbbXsua thanh
QUaaqabbXsua tien
UXaakZabYsua tra
acVaeWWYisuat
eeaaVZbbWsuat $
fZfXVWXYisub
gdZaXZaaWsub $
jcZZXZZaXsubs
hdZZXZaaYsubs $
fYiYXXXYdsubs*
lWZZYZaaXsubscription
iXZZZZaaYsubscription $
ZZjZbZYaXsubscriptions
iXaZZaabWsuc
iXaZZaaaWsuc khoe
bWaZYaaagsugar #
hYaZYZaaZsui
gcZaaYaaWsuit
iWaaYZaaYsuit $
fXaaZaaaYsuit for
YeVlYZYaXsum
aZXgaZZaZsum of
aadlVWbVZsumm*
XZWoZZXXcsummary
YZYlaaYZXsummary .
XXgeZZZabsummer .
fagXYZZaXsun
iXYYXeZZYsunb*
XfcWfbUZasund*
YfbWebVaasunday
cUdVebXccsunday .
gXaaYaaaYsung*
hXaaYaaaYsunglasses
XYaaaaaagsunny
YYaaaaaagsunny .
faYYXYaaesuns*
fZaZZaabYsunscreen .
kWaZYZbaYsuoi
gYaaYaaaYsuoi $
gYaaYZaaYsuon $
beYYXXZYhsuon*
cdYYXYZYgsuong
gXaZZZbbXsuong $
XYZaZaabgsuong mu
iYfYYZZaWsupe*
hWfYYZaaXsupermarket
hWZaZZaaZsupermarket $
hXZaZaaaYsupplies $
XYYYYYfahsure
agXdXXZZcsurv*
XgZaZaaaYsurveys
aaXacYXZgsuất
kbZaXYZZXsv
jZZaYYaaXsv $
adZZYYZZfswar*
ZZaaaaYafswea*
geXdYaZYWswee*
gXaaYcbZXsweets
bgZZYYZaZswep*
bgZaYZaaZswept
gXbeXZZaYswig*
gXbeXZZaXswiggy
ZeXYcYbXfswit*
adXYbXbXgswitch
YaYahZaaXswitch the
YYaaYaZZhswitch to
XfaaZaaaYsyndicate @receiving money
YdafXZaaXsyru*
YdafXZaaXsyrup
ZWagYabbYsyrup $
dYfZZabWasách
YcYZZYaZhsáu
bYaZZZaYfsâu
gXabZaaaYsên
gXaZaaabYsăn
gVbYaXZdbsơ
cfZZYabbVsư
hWYZdYYYcsạn
fYaaaZaaYsả
YVZZYZZeksắp
hYZaYZabYsắt
jZabZVZZZsẹo
WYaZXabbisẽ
bcXZVaZZgsếp
XYWaebaWhsố
dXaZYZZZgsốt
XegUTgdXasổ
gXaZYaabYsở
fYaZaaaaXsức
cbZaeXeXVsửa
hZacWZXXcsữa
XcggaZbUVt
afbidUVZVt #
afhcTWYZZt $
cWWfZZZbdt .
eVgecWXZVt @giving money
YZgdYYZbYt @groceries
aYYfaabbYt @health and units
aYhYaZZaZt da
YZgdYYZbYt tieu
gWYYcdZaYt tra
ZZfYaaZbat xem
WbgcaYYWdta
kaZaWXabWta $
UTkfTaZagta .
UiaaZZbbXta @buying
XgZaZaabYta duoc
agXZaWaYetabl*
YhYYbXYZetable
XhaaZZbbYtable .
YUbbYaabhtable for
hVaaXZabctablets
iXaaZZaaWtablets $
dWZaXZZahtabs
XYZaZaZajtabs open
ZgZaXYbaZtac $
VWXehXkZVtach
WYYgiYYaYtach ra
ZZZYZahbZtach tien
dWfWeYeZWtag
efShRVdVitai
heaYXYaaWtai $
YYYgYgYYZtai .
eUXYVWfXotai @deleting
VgaaaaaaYtai @rent and housing
ZZYiXacZWtai chinh
ceUXTUeXptai khoan
gbaZZaZbWtai lieu
iTYcWdYZctai nghe
TjaYZYZaetai nha
YdaZYYaZftai xe
gXaaYZbaYtail
hYaaYaaaYtail*
RXVdXtZZZtake
XZYeXkZaXtake away
YUdYUkYcetake it
YYZbYiaaYtake off
ZaZaYgZaYtake one
WXZaXqbZWtake out
ZZaaYjaYYtake that
ZWYdWpZZWtake the
caZeXZXXftake*
fTXaadZZdtakeaway
XWaaaZbbhtakers
XWaaaZbahtakers .
UecebdYXXtaki*
VfcdadYXXtakings
XhZZYabaYtakings $
YcXXXXjXftalk
bXXYbXdhatalk*
eYYYXYefXtalking
YYaaYaaahtall
XbYfYZZaetall*
edaYXcUbctam
iVabZabaWtam #
haXXadYYatam $
WXZZaZYamtam hinh
YjYaXZbaXtam ung
gYaaZaaaYtampons
WgYZbaYbbtan #
bcYZUXabjtan $
fddZVeZYUtan gia
XcZYfaWXgtang
beZYUYaaftang #
TmZYUWaajtang $
TmZZeZabVtang ca
iVaaYZbbXtang co
UdaZeZZZctang gia
YYYgZaZbbtang hay
bTZXeXbahtang len
hcYZZYZZatank
eYVZVceVgtao
hcZZYZaaWtao $
hXYZYeZZYtaob*
iWYZXeZZYtaobao
gcXWbYVXitap
jVaaYZbbWtap #
ghZZVYbbUtap $
eUXYccYYhtap gym
WZYaYbZajtap phim
kXZZYZaaYtape
iXZZYZaaZtape $
gXfXZaZaYtarg*
gaZaYaaaYtast*
faZaYaaaYtasting
cbcbSbeUdtat
XaheYfXZUtat ca
bfZaYZaaYtat nien
eUXXadYedtau
edXYdeZZTtau $
WXZZYeaahtau .
gYbaZaaaWtau cao
ZhZaYZZbYtaug*
ZiZaYZZbYtaught
WXZZZZaZktavi .
cYYZZaYagtavi @asking
fabdcVUXctax
hVaaYaabYtax #
pUZZWZabXtax $
WjfaXYZaXtax refund
iXZaYabaYtaxes $
fYdXfdVXXtaxi
geWYeaYVZtaxi $
hXaaYZbbXtaxi home
aYabYfaaYtaxi ra
bXZagZabXtaxi to
fXaaYaabYtaxi ve
cdWZVdZeZtay
fjYZZXaZVtay $
ZfZZYeZZXtay @giving money
cfZaYZaaYtay cho
afZZZXXYgtay di
XgZbZZaaZtay tip
gXabZaaaXtay trang
hXbZZZabYtay voi
faYSZcaccte
jTbaZZbaXte #
faYZeYZaWte $
dfaZcWcaTte .
dWaYXYdZhte @times and dates
hVXYbdZYdtea
jUZZVeaaatea $
aeWfYWgYYteac*
XdZYZZhZYteach
fWaaZaabZteacher $
XeXgZaZaYteaching
hWaaZZbbYteam $
ZZaaZgaZYtek
XXZcYYdZhtell me
gYZbaZZZYtell my
baaYZZgaXtell you
acYYXZZZjtemp*
XXZZYaaajtemperature
YYaaYabagtemperature was
hXaaZZaaYtemple
hVcUfaTUkten
iYaaYaaaXten $
XZaagZabYten .
ZZbZZaXagten @asking
YZYZicaaWten @deleting
ZZXZZZXZlten gi
ZZYZhcaaWten khoan
gYaaZaabWten mien
afaXcWZabtenant
XfZaZabbYtenant in
UkZbXZbbYtenant paid
eXZcgYZYXtenn*
kWZYYZbbYteo $
ZYeddVcXZterm
eUgedXaYUterm .
bgZZXcaZXterr*
fXYYeYYYctesc*
fYYYeYYYctesco
gXaaYaaaYtesco $
daUbUkXWgtest
mVaaYXbbXtest $
VcXZZeZZhtest .
YZZZZcZZhtest*
YZZZZcZZgtests
YZZZZcZZgtests .
bhafYVUXetet
ejZXWZbbUtet $
WgcWcWYYdtet .
ZXYaZabbgtet nam
WcYZYZYYltet nay
ZZZgZZYZatet toi
WgaZYZZactexa*
WgaZYZZactexas
aZZZXZYZltext
jZZZcYZZWtext*
kVZZcZZaWtextbook
gYaaYZaaYtextbook $
aZfedXUXbth
dXaiWZYZbth #
bcXaUZbbfth $
bTeYhYXZeth .
aahWZaYbYth ?
bXiZYaaaYth nay
gWdWWgeYVtha
hWZZdaaaXthac
gVYZeaaaXthac si
ebbhXXYZVthag
XecgZYZZXthag nay
geVcYbXWathai
gaZXWXaZgthai $
UjZYdYaaXthai san
efcZVWYZbtham
fWdaZZaaYtham khach
hVaaaaaaYtham quan
iWXhZaZVathan
XZdfXYaYethan $
iVViYaabWthan @times and dates
ZaWgaaabYthan last
abXfYaabZthan this
aadgVZZYathang
ccgeXaXZUthang #
fUhlZXZaNthang $
eRafSXeahthang .
WjZYZZbbXthang bai
jXZXYXZeathang chau
ZeXYYYaZgthang chua
gbcWXYZbathang co
WhZcZabbWthang con
afXXYZhaWthang cu
WaYhZbbbYthang cuoi
WVXieaabZthang dau
WmYXcaaaUthang do
WfYYhZabWthang hai
WiZYaabbYthang keo
gXZaYabbZthang lon
XhZYZabbXthang luong
abXXWXablthang minh
baVjaaXaXthang nao
eccgUaUYathang nay
YYYZaaabgthang nhac
eacfYYZaUthang ni
iUXYcabbYthang phu
XYehYYXZcthang roi
TSYXWadctthang sau
fWeYZcaaXthang tam
heZYXaaaVthang ti
XYWhZaaadthang toi
XXdYbaYbfthang tra
SefdecbYRthang truoc
YVaYaaabithang tuoi
WhZYXeadXthang ut
UZXVrZYZbthanh
SWZamZabcthanh #
NQabzZccTthanh $
YYZagZabYthanh @gifts and occasions
ZYaahZZbZthanh @giving money
YaaahZaaXthanh @meals and snacks
aaZagZaZXthanh @times and dates
ZZZagZYbZthanh chi
kWaaWZbbXthanh hoa
YfZYWZabethanh long
YmaaVZbbWthanh ly
ZYaahZaZYthanh tien
iibXRfZaRthanh toan
edXWWWXbkthank
geWVSYXggthanks
fdWWTaXgdthanks .
icXYbWYhTthao
gcZaXZaaXthao $
jVZdYZZbXthap
gXaaZaabYthap huong
TSZVhjUjathat
YZfXjgYVTthat $
UUVVciYjgthat .
fVcUbZVfethat @asking
ZaZabYaZfthat @clothes and shoes
ZaZaZhZXYthat @deleting
cZfZabZZXthat @giving money
aYYZfgZZXthat @meals and snacks
XZZabYaZhthat @shops and brands
ZYfYYXbhXthat i
XYXdfYYhXthat in
WhaaZaaaYthat nghiep
XXYYdfYkVthat one
ZYabgYbZYthat ra
YZaaXZbbgthat shop
ZZaahYaZXthat should
ZZaahaZZYthat to
fVVWdcWefthat was
cZUUbcadethat*
cZUUbdadethats
idaaYYaaVthats $
YYZZZfdeWthats not
XgXhVYZZdthau
WgaaZaaaZthau @giving money
XVZgYZaaethau con
bbYZgZWYdthay
fVaZWaabfthay #
UkXZmXZaSthay $
cXYfYfaZXthay .
hWaaYabbXthay binh
gXaaZabaYthay bo
hWbbXabbWthay bong
iXabXZabXthay cai
gXaZYaabathay day
UUbblYaYethay doi
hVabXaabYthay khoa
jWaaXabaXthay lop
edaaWbaaVthay man
jSdYacYYbthay nhot
gWaaXZaacthay ong
gXfaYZZaXthay xich
ZYcXggVVcthe #
ZagSZlVXbthe $
WbfcUSebgthe .
XcbbWbfUcthe @asking
VbddZXWcethe @baby things
bbWdddZcSthe @buying
bbdcdaVWYthe @car fuel and parts
caaZffVWYthe @clothes and shoes
VfWXcdcYcthe @correcting
YfXXfdXdVthe @cosmetics and hair
YdadfeXYTthe @drinks
XhVXdYdeXthe @electronics
gcXXZcYYathe @feelings and greetings
icYZXcZZXthe @friends and flatmates
ZceXYceYVthe @giving money
badaTdeWbthe @health and units
TfbbZbVbfthe @insurance taxes and fees
hVZdbZZaXthe @loans and debts
VfaWggWaVthe @meals and snacks
fUXdaacYbthe @refunds and paybacks
dZXcdeYZUthe @repairs and services
cYZdfZWYZthe @selling and takings
TfYdggYYTthe @sports
VfZXaYdXgthe @subscriptions
bZZaefVVcthe @transport
bbZZfZaWathe @travel
aSeVfeYXethe @wages and income
hdVVXeXZethe @weather and sport results
YZYZhZacXthe amount
WdXYcXeYhthe app
ZbacVXYdethe baby
eVYYZeaZdthe babysitter
SfYZVbYdjthe bank
YfZZYZabathe bbq
ZYYcZZXZjthe best
cgZZXZeaVthe bet
jYYZWZddVthe bill
gYYZdYaaathe boiler
gYWXbbZYethe bus
aZZZaaZZfthe cake
WgZaYYabbthe candles
gaZYaeZaTthe cao
eacccUYZbthe car
YfZaYabaYthe card
aaXXaahaZthe categories
WgZdZZbaYthe chair
bgbbWYaaXthe change
gXZaZZabathe charity
bXZagcZaXthe chemist
hXZaZbaaXthe cinema
cUcZYaaagthe cleaner
XhZaYYYZethe co
ZYYYehZaXthe coffee
XfYaYdaaZthe company
YffYXYYabthe council
cWYZYYabithe course
ZbZZYahZWthe currency
YdXhZZZbXthe damage
YZXXjZgZWthe date
ZdcZcccYUthe dentist
acXYaXZZgthe deposit
kXaaXZabWthe dien
YdXYaagbYthe difference
ZXdgYZaaYthe duplex
YffXYYYZbthe electric
XYXbiiZXUthe end
XZZacgaZYthe entry
ZaYXaaXbithe exchange
WdYaiYaaXthe flowers
XYZZaaabhthe flu
gVdcWbZZXthe food
adXXcXZafthe game
bgaaYYaZYthe gate
gVaaYaaaZthe gig
gWabZabbXthe girl
gXaaYaaaZthe girls
fWaaYZaabthe grandson
WYaXiabbYthe groceries
iYZaYZabXthe guy
gWaaYaabZthe hospital
dSYcbbYZhthe house
cZXZaaZZfthe internet
YYYYfYiZYthe jars
eXYbXYZagthe job
fbZaZZbbXthe kid
fXZZZdaaYthe kitty
afZaXabbXthe lady
XaaaWZdZgthe language
XVhbegTaXthe last
YXgXYhcZWthe list
agZaXZdaWthe little
hVZdZZaaYthe loan
cbYfYYaaYthe lodger
WgaaZaabZthe logo
faaaZYabYthe machine
dcYXXYZafthe match
XXaagabbYthe meal
aUfXafYZdthe money
cfeXabYaUthe month
aZVjaaabXthe most
YYZfXYpYSthe nao
fZaaZZabXthe neighbour
XgZZYbZZbthe neighbours
gVeaXaaaXthe nho
XZZZicZZXthe note
ZZaaYZZYhthe notifications
XYXgdZZabthe numbers
XgaaYabbXthe open
agaaYYaaYthe pair
aVXeXZaajthe party
VeWYeZdeVthe phone
hXZaXZbaathe plate
bUfYdWXccthe plumber
eYZYYafZYthe pound
XbeYXXaahthe pram
fYaaaZadVthe price
YXaaVaabjthe prize
gYYeYaYbYthe quarter
WgaZYdbbXthe rain
ZaYgaaYaYthe red
XbfVebWZdthe rent
aXgYdYabZthe salary
WeWYWefZbthe same
WfaaaaaaYthe savings
YgYddXZaWthe school
VeXbaeZYcthe second
ccXfYbbaUthe shop
gYYaZabbYthe shopping
hWYfZZZaYthe shops
XfeYaZZbYthe show
ZcYfcXYZbthe stall
dZYYXbZZgthe store
deZZYabbVthe street
jWYaZZbbYthe supermarket
fXaZYabbYthe tap
YagZdZYZXthe tax
ZebWgeYYVthe taxi
fWacZZaaYthe team
gYYaeXabXthe tenant
aWZZYbaagthe test
ZdZZgYaaWthe till
aXYZibZaXthe tip
YZbZfYabYthe tips
iXXfVZcbXthe total
WhZZcZaaXthe twins
iZeaVZaaWthe tyres
eYZfYZZaYthe venue
YZaaYaaafthe vicarage
hYaaYZaaYthe viettel
WgYcZaabYthe village
aaXXbaXaithe weather
hZbaVXZadthe weekend
YYdYYgZaZthe wreath
hZVjXYZbVthe year
cfYYhYZZUthem
bfXYbdYZXthem #
ekXViWXYXthem $
cXeUafUdcthem .
hXYaXcabZthem @deleting
aZaZYaYZhthem @family
hbYZWXfaWthem @giving money
WiYZWYfbYthem @receiving money
WhYZXZeaathem @wages and income
XcZaZYaafthem a
XXZaZgaZethem back
kXZYYXebWthem chi
ZfZaYZZbZthem cho
ZWYgfZZaXthem co
WiXdXadaVthem duoc
mXYbWXbbYthem giao
hiUXSciYUthem khoan
fVZZdaabXthem ly
UmYYVYhZYthem thu
UiaZdZaaZthem tien
gWZZdZaaYthem toan
cUXXcYYhethen
dWaaXZaafthen $
WYXYgYYjathen .
abUhaXhWZtheo
iWaZXZabZtheo $
bZZgYXeaXtheo @times and dates
ZYYfaZdaXtheo tuan
YYXjZZdaYtheo tung
cXZZYYaaftheo*
gXYZXaaafthep
cUdUafeVdther*
gYYZaYYZdtherapy
hYZaZZaaYtherapy $
aUfTYgfVethere
iaZbYYZaXthere $
YaeVXfZXfthere .
aVcYcaZZgthere @asking
dYbZXhZaXthere @times and dates
ZaXYZYlaYthere a
YZZbYZYbithere is
XZZZYZabgthere too
aZYaYhZbYthere twice
XYYaeYZbfthere were
fYaaYYabYthermal
gYaaYYabYthermal @clothes and shoes
ZXYXYZeaithes*
bYYXZZeZgthese
YaZYZaYbhthese @times and dates
XaZYZaYbhthese days
gXZaYaabYtheu
VeYZeeWWfthey
aZgZYZZbYthey .
WhaaZZbbYthey @buying
ZhWZccYZXthey @giving money
iWabZYbbXthey @insurance taxes and fees
XVaaZZbbithey @selling and takings
ViZZXeaaWthey @wages and income
XcXYXeaYgthey @wishing and planning
jWaaYYbbXthey charged
ThZZebabVthey gave
gZaaYZbaYthey got
dWaZYZaafthey lost
YXaaZZabhthey offered
aYaZgYbbXthey only
ViZaYcbbWthey paid
XXaaWabbjthey raised
XfaaYYbbathey returned
bWZaYZbbgthey said
XVaaZZbbjthey sold
YYaZaaaafthey still
YZaaZZaZgthey want
UcWadcXeethey*
YZZZZZaagtheyre @asking
YZZZZZaagtheyre asking
YidhVXYZVthg
WgeZYZZbYthg #
WgZgYZZaXthg nay
aaZUUVnYgthi
YgXYZZZaethi #
gbbXTeXYcthi $
aaZZYZhZYthi bam
iWabZaZbWthi bang
hXaaaaZbXthi chung
eYYZYZiaVthi co
XaZWaaYbithi con
hXaaZaaaXthi dau
YcZYaaYagthi duoc
ZXXZZZnaXthi ghi
ZZYZZajaYthi go
iXaaZaZaXthi lai
YZaZaaiaWthi lam
bYZaYZZbgthi mua
WYhVYZcafthi sao
XXZbYYbbithic*
YYWZiYbWfthie*
kXZZXaaaXthien $
cXaafYabXthiep
bXaafYabXthiep #
UgWekWdYUthiet
XkZZXaZaYthiet ke
YXXdkWeYWthiet yeu
WWYXfbcXhthieu
VaWXhdZZdthieu #
WVXWfXZapthieu $
YZaaiZZaVthieu so
WiZZXdaaWthin
YZeUabgYbthin*
ideYWXYZWthing $
WeccgXWcVthing @asking
YYYZiaaaZthing was
aWjVaXlYWthings
YYgYYZgYathings .
YZgYZYfaXthings @asking
ZZZaaZgaYthings from
XZgZZYeaYthings i
dYYYcaWZgthink
YaaaZaXafthink #
bZaZXZYbfthink .
VWZaXYZelthinking
WYabYZaZjthinking about
YWaaZaaagthinking of
XXbaaZbagthinks
fbYYXYZZethir*
YZdeUYceYthis
VXUUXbjlcthis .
idWZWaaaYthis afternoon
ZZYYaZhYdthis app
aaXYabhaXthis for
YXZZabZbgthis job
ecegQdTYZthis month
fdZWVcYZdthis morning
YYfbaaYbZthis quarter
XZfeZaZaXthis season
aYbgaZYaYthis summer
XXggYZZaXthis term
aaYYZZhaYthis thing
cVXbgcYYbthis time
ZaYYaaaafthis to
ZaYZaZaafthis too
adebbbUWbthis week
XYehZZZZYthis winter
YZYYZZbahthis with
dfYaXaaaXthis wk
ZZZYabgbYthis work
aaZYZahZYthis works
XZhiXXWZZthis year
gUYcbbYYcthit
fTYZgeaZWthit $
gYaaZaaaXthit ba
hYbaYYbaXthit bo
bUaaXabbgthit heo
XeXbgYcZWthiết
aVWaebaYhthiếu
haWZdXWXetho
dZaaVZaaftho #
kbZYVZabWtho $
hWZYXeZYbtho .
XfaeZaZbWtho cam
gYdZbYaZXtho phu
fVZZYaabetho sua
bbYVXWchdthoa*
jSeZVYZadthoai $
fVZaeZZaZthoai .
fXaaZaaaYthoai cho
WYaaYaZaithoai con
UhZaZZYadthoai cu
iWZYZabbXthoai thang
YYYZYYYnYthoat
WSUWlaUrathoi
gYbbWYbaZthoi #
UWaarZbZWthoi $
ZZUYfYVkcthoi .
YZaagZacXthoi @correcting
YZZaXdZhXthoi @deleting
XZZZcXYjathoi @family
cbZZYYZfYthoi @feelings and greetings
ZZaaZaagYthoi @household things
YaZZeZZgXthoi @times and dates
XXaaXcakXthoi bo
ZZaZYZZjYthoi chi
YYZZeYZiYthoi co
XXZYeXZjZthoi con
XXaahYYiWthoi de
feaaXZaXXthoi du
ZZabWgZcYthoi dung
YYaadZYhXthoi em
YYaaXXZiethoi khoi
ZaaaYYXhbthoi khong
gZZZaYZdXthoi ko
WXZZbYZicthoi nha
ZXZZXZaidthoi nhe
kYbbWZbYWthoi noi
XYbaiZbZZthoi sua
ZZaaYYaiXthoi thoi
ZZaaYiZaXthoi xoa
bYTibZaVfthon*
bZTibZaVethong
gXaZXeabXthong gia
XXWnXafYWthong ke
cVeXbgWdWthos*
cWfXbgXdWthose
dXYZZXYfdthou*
YZZZZZZjYthoát
didXeWYYUthre*
kVZaYZaaYthread
fXaaYaabZthread $
cicXdXYZVthree
ZfYZdZaaXthree @times and dates
ZafaYZZaZthree things
WgZZeYabXthrew
fcZaXYaaYthri*
fXaaYZabZthrift
bdZdYhWVXthro*
gYaaYZabZthroat
agZZYZabYthrough $
YZXgeYZaXthrough on
YhZZZZabYthrough the
dWZYYjaZYthrow
YZZZZhaaZthrow out
gbaZWaaaYthru $
WddfcaYWWthu
cVgUcdWcbthu #
hiTVYdXZZthu $
bVdaiZZXYthu .
gXZYcZaaYthu am
gWXXefYaXthu ba
aZWfaaadXthu bao
XfdXfXZZXthu bay
XVgnWXaaVthu chi
XgZZeXZZYthu chu
XgYeYaYbXthu dc
VeefXaZbVthu duoc
gXccbXYaXthu hai
VhZYcZabYthu hom
ViZYZaabZthu lao
XkZZYZabWthu luong
ZYabZZZZhthu may
YZYfaaaaathu nam
bahWaaXbZthu nao
WgefeVcVSthu nhap
WkaZYaaaXthu no
fXhXXZabYthu phi
WgaZZdaZYthu quy
TUXXbeaZothu sau
YXdgYdYbXthu thang
UpZYVYZbbthu tien
bUggbYYaWthu tu
aYYfaaaaZthu tuan
aYYYhacbXthu vay
XgYfWaabWthu ve
XZYgZZdbYthu voi
iXaaYYbaYthu y
ecUZfeWWathua
XeXXWYabkthua #
bbYYgeaYUthua $
YaZYegZYYthua .
hWaZYdZaYthua bai
lVbaXbaaVthua do
gddYXYZaXthua*
efZZXZZbYthuat
cWXYfZUdfthuc
XgZZbZaaYthuc @tools and materials
hSdWYdZZdthuc an
acZfXYbaXthuc pham
XZaaiZbYYthuc ra
XZXYZaYZnthuc tu
egaYcdXYRthue
YjYZbYbbVthue #
gXeYZZaaXthue cau
UYbajabbXthue con
XiabYZbbXthue dong
hVaaZaabYthue ghe
gVaaZaabYthue mau
fcfXWYZbWthue may
hWabZZaaZthue mon
iUabXabbZthue nguoi
chXbaXaZWthue nha
mTYaYYabathue thu
TlabXZbbYthue tra
hXaYZbabXthue tro
XgYaXeZaYthue vay
egXeXXaaVthue xe
VbVWgWWndthui
WdZZgXYfWthui .
gZYXaYcWdthun*
gZYYbXcWdthung
fTaadaaaathung #
iWbaYZbaYthung $
YcZZXaZafthung bia
iYbaYYbZZthung cong
aXXXbXcZkthuoc #
hWZbYabbXthuoc cam
YWgafXZbYthuoc cua
iWYaZabaXthuoc da
fYaaZaaaYthuoc dau
hXZZXXabdthuoc ho
gYZZaabbWthuoc huyet
fUYaRiaaethuoc la
ZaXfbabbXthuoc men
iXaZaZbaWthuoc nam
iXZaYZbbWthuoc nho
gWeZZZZaXthuoc nhuom
hXaaYZaaYthuoc tay
gYaaXabbYthuoc tru
ZhWcaYXYethuong
ZgZaYdaaWthuong #
agYWZWZZhthuong $
VidZXZaaXthuong .
XgaaZabaYthuong chuyen
WjZYZabbWthuong cuoi
XiZcXZabXthuong doanh
XibaYaabWthuong du
XYaZYZZYlthuong ghe
ViaaXZbbYthuong le
WiZZZabbXthuong nong
TjaXfZbbWthuong quy
XhaaYaaaYthuong them
YdbTiaWXethur*
XYYYfYaafthurs .
XbbVhaXYdthursday
YXbZgZaaZthursday .
fgdbWaZaRthuê
gZaXZaYYdthuốc
STZamaaafthành
bZefVYZZbtháng
VVZZXakZgthì
XgaaYbabXthìn
XUWXjcVnXthôi
dcZVdXXZgthông
XgZZZaabZthù
gaZZaXcYZthùng
jWZZXcaaXthú
bdZYWZZYgthương
XgXabXZZcthưởng
gbYaZZaaXthảo
SbYYUdaclthấy
YXYddXZYgthật
agXVaZaZdthắng
deVVbcYadthằng
hbWZXccYZthẻ
XXcdWWjXcthế
eXYYYYfeZthể
eTYbcbZZdthịt
YYXiYaeZXthống
YbZZYZZZhthời
YYaaYZaZithở
XYYchYeZYthụ
aXdUbbXbfthứ
fUYXZdZZgthức
VfaZfcZYWthừa
XbYdgXZdVthực
dbVbVaVheti
ZaZgZZabXti le
YhaaYYaaYtia
gaYgXYYaWtich
fZcWbaXYctick*
iYbXZcYXbticket
oVZaWYbbWticket $
gXZaYcaaYticket was
hWabZabbWtickets #
ieZbVYbbUtickets $
hWaaYabbYtickets for
iWaaYaaaXtie
fXaaZaaaZtie $
WXabVZbbktiec tien
ZdcdUZVYgtiem
hWaaZabbXtiem #
hWaaZZabYtiem $
UWZaXabbmtiem do
VhZfYZZbXtien #
dlXcZaYZRtien $
TUfdXadbftien .
XbYZbefYVtien @asking
gYYYZXZfctien @baby things
ebbbSecZTtien @buying
daYWfXZactien @car fuel and parts
ZfgWcaaZTtien @drinks
YdbhYYZZWtien @games music and films
gZWWdbaZatien @gifts and occasions
beXddbaYTtien @giving money
ZecXgYYZYtien @household things
bWZYXeaZgtien @insurance taxes and fees
gXYYVeZZetien @meals and snacks
hVfdZZZaUtien @medicine and doctors
dXXfbYcaXtien @places
ZcWbfddYUtien @receiving money
dUZYdffYWtien @savings and investments
dYccebXZTtien @school and books
XeWafedYTtien @times and dates
eUeWbdYZatien @transport
WgZfYYbaYtien @wages and income
XkYZcYZbWtien @work done for others
ceZhUTaZbtien an
iYYaXZbbYtien ao
gWYYYZabetien ba
VgfVfWhYTtien ban
WfeYYcaaYtien bo
gWaZWZbbctien bong
gVheZbbWQtien cho
ShZZbddXYtien coc
agYZfWabUtien com
VfXcdeYYXtien da
VfYjXYabXtien day
afWfXWcXbtien di
aYdVdbedTtien do
VdYZfYZfXtien dung
WceYYgYaXtien ga
dgZaZYZaVtien gao
gXdfWVYactien gas
hbYYZZbbXtien giu
VdWdhcXZZtien gui
cgYdYYZaWtien hang
feYXaYabXtien hoa
bVecbYXYftien hoc
jWZZZaaaYtien hoi
ZXgZZcZaZtien hom
XXZXfggXXtien hui
VhaZYaabZtien huu
ZfaaZZabWtien kem
gZZbZYaaYtien khach
gWaZaZabZtien ky
VlYhTfZYVtien lai
WmdYXZZaWtien lam
gYZcZZZbYtien loi
cicZVbZbTtien mat
VgbaZYfaWtien may
ZneZUWabUtien mua
VlXdVeZaVtien mung
eaeWcdYZVtien net
gRbbcbaWctien nha
ZZVibYaaYtien nhat
YcZaWeYYgtien nuoc
YZhXZabbYtien phan
iaXXgWZZXtien phong
VgYcZaabYtien phu
gfYYXYaaYtien qua
YZXgZdbaYtien r
gaaZYZabYtien rac
TdYfbeYXatien roi
YdbYgYZaWtien san
YdWXfXcZctien ship
cgWdbWXYatien sua
WjaZWZbbZtien tang
YZaZXZeYhtien te
WiaZXabaZtien thai
TjZXeZabWtien thang
XfadXaZaYtien thiet
hXYfZYZaXtien thit
aYYageYZXtien thu
WfgcZbYZVtien thue
WfWgdbZYVtien thuong
TeYaffYYYtien tip
XgZaYcaaZtien tour
WghWbWXZdtien tra
aZgZaaZbWtien tuan
iWYdWcaaYtien tui
fWYZYffYXtien vang
ZZfXdabaXtien vao
XYcdXZZZgtien vat
bfXfXcYaUtien vay
cfcaVWZabtien ve
fWdcdXYaXtien vien
ZdXWfXbYftien viet
hadcVYZbVtien vo
aeaXfcZaUtien xe
YZaZYiaaYtien xoa
dcVUaWgXhtien*
ccVVaWgXhtieng
fhZacaYbPtieng $
WXYXaZbaltieng .
eYYZVXhYftieng anh
XWaaZbYaktieng met
VZZaYaabitieng roi
VaaahbZbXtieng ruoi
ZZaaZaXagtieng viet
facXUWeXftiep
gWeaYYaaYtiep @people and firms that pay
hVfZYYaaYtiep khach
ddeafVVUbtiet
eeWdgXXXVtiet kiem
bUfiVeXWZtieu
jRTYTjZajtieu $
jVecVVcYbtieu .
XZUjafbaVtieu bao
YaWiaaabWtieu cho
gZZeXZZZXtieu co
XXaZZZaahtieu de
XamVaaYbWtieu gi
hZaZXXZaZtieu go
YajYZXabXtieu hom
XZYhaaabXtieu khoang
YZaiaZabVtieu may
ZbWhZaYbZtieu nhieu
YZfYaaZbZtieu nhung
WWXjWZaZhtieu qua
WcbgZXabXtieu thang
ZYgeaZYaXtieu tu
YZcfbYabXtieu tuan
dgYYYZbbWtieu vat
fWYYbYZZftigh*
bYZYYZZahtight
gXZacZaaYtights
WhaaZZaaZtiki
ZhZZdYZaXtikt*
ZgYZeYZaXtiktok
ZgVfVbXbdtil
XYYdZZZahtil #
bgZZZZaaXtile*
bgZZZZaaXtiles
VeaaabWbctill
XjZaXZbbXtill $
YYYZXfaagtill friday
ZYgdZZZaYtill now
ZYpUXYaXdtim
XYZaZaaZjtim #
ZZhaZYZbYtim ho
YYobXXYaXtim khoan
ZagZZYabYtim may
fWYdbYZaYtimb*
abdUZXYfetime
geZZXZaaXtime $
YXVcaWaiftime .
fZcXZYWYgtime @asking
dZfYZZZaXtime @times and dates
gadaaZXZWtime i
dYdYUeWYhtime*
cYdbUeXYetimes
gYaaZZabXtimes $
YYYZYfZZgtimes .
aaWgbaZbYtimes did
bcZZfYZaXtims
cbbYUbgUctin
hVZZXiZaWtin $
cdgYVYYYctin .
WYWYZYjbftin nhan
XgYZYYYYiting
YgYZYYXXiting ting
WYThddZaatinh
dgZXXfZZVtinh $
YZZYXhYeZtinh .
XUZYXYgZltinh ban
eYZYhZXXbtinh bang
gZaZbaYaXtinh dau
WXZiWZbaftinh gium
ZaYmZZYaWtinh hinh
YZagZaaaZtinh ho
baZaYhZWZtinh khoan
YZZgZXbgWtinh lai
UXbZYZbamtinh mua
ZZZZdafaWtinh ngay
ZaaZZhaXZtinh nua
eXZffXZZWtinh ra
XXaZhZbaYtinh them
WfYgXadYWtinh tien
YaZhZaZZYtinh tong
XaaZkaYYXtinh vao
gZaaYZabYtins
feaZeZaWUtip
febWbYWYbtip $
hTYYgcYZZtip .
iVZZYZbbZtip for
XhdZYYabYtip from
akZZWZZaYtip jar
hVabZYabYtip of
ZfdXbXZZatipped
XiabYaaaVtipped $
XfeYZaabXtipped me
gXaaYZbbZtipped the
VicfdXaUXtips
UpZZWYbbXtips $
UkeaVbYXbtips .
YiZZYaabXtips tonight
hdZZXZaaWtire
gXXXWZYdhtire*
bXYYXZYditired
XYZZZZbaitired today
hYaaYaaaXtires
gXZeYZaaYtith*
gXaaZaaaYtithe
gXaaZaaaYtithe $
dWefUdYXatiêu
XaaaXZbagtiếc
cbXXaXeYftiếng
fXaYXYcZdtiếp
bYaZfZZaXtiếu
YdZdVZYZgtiệm
fXZZZZaactiện
UgXiXeZZWtk
YZZYZZZZjtks
YYZYZaZajtmrw
dXYYfVcYdto
WZdciUWWgto #
bXVXpWYZbto $
ZgVgUWbeato .
caZbUXefato @asking
ZWYZfXZZito @buying
ibYYXXgXZto @deleting
jTbdcXYYZto @family
YVWbaYXdmto @giving money
YfZZYYZZeto @health and units
gXZZceYaUto @meals and snacks
fXabYabbYto @people one pays
iWeXUXZZeto @places
fScXYZcafto @receiving money
cWZaXZZZjto @savings and investments
WXfikUYVYto @times and dates
ZZZZfZXZdto @tools and materials
bUWbaZXdjto @wages and income
eWeXWZYafto @weather and sport results
fYZdYZZbYto @work done for others
eiYZUYgZTto a
fYXWXYjdXto add
gWeZXaZaXto anna
YYZaZaZaito answer
ZZaZaaYgato ask
faaaXZaaYto bun
aXZaXYaajto buy
YaZZcZgYbto change
UYbaXabajto cost
gXaaYaaaYto dad
YZXjYaaaZto date
ZbZZaYgZZto delete
fYdYXZfYYto do
YZaaYaZahto dollars
YZaaYaaahto earn
ZaZZaaWaito excel
WYaaYbZchto find
hXYbYYaaato get
bZZYfXYYfto give
ZXWYagaWjto go
XZcakYYbXto last
YYaZXaeafto len
gXZaZaaaZto linh
jaYbYYaZYto log
XhaZZaabWto loi
SmYcaWYdato me
fYaaWZaYdto mi
iZbbRVWefto my
YaZagaZaZto necessities
aZhWZZZbZto nhat
fXaaZaaaZto office
iWbbXbaZXto ong
bUXcWaXdjto pay
eWZadfZaUto pho
YYZaiaZaYto play
YZXYaZgYdto put
hZaaXaZaYto replace
dgZaWaabVto roi
hWaaYabaXto sam
WYaZZaaZkto save
hYabYaaaWto savings
YYYYecfcVto say
caeaVbfXWto see
hcYYbWWZcto the
XYXdYZdYito this
aaaaaZgYYto type
feZZXZabVto ve
YZXYcaiYbto write
YaYYYZfgYto you
bbYZWYaagtoa
cfcXRfYWftoan
VZZaXYZbmtoan #
deYZXfaaUtoan $
gTXdZaYaetoan .
aZhXZZaaYtoan bo
WiabXZbbYtoan lai
efaaVZbaXtoan not
VhZZYeaaYtoan tien
bWZZZZaahtoan*
bWZZZZaagtoang
gXaacZZaXtoast
heXXXZXYetoc
fWZZYZaaetoc #
nRZaVYZaetoc $
SjaaZaaaZtoc cho
kWaZYZabXtoc do
dfaYZaUWetoda*
cfYYaaUXftoday
bnWXVXbbYtoday $
gdaaZWUXftoday .
iWZaZZbbWtoday paid
gXaaXZbbatoday the
gXiXXdYYWtodays
hVZZXZYagtoei*
gVZZXZYagtoeic
jXZZYaaaYtofu
daUhYYdcVtoge*
daVgYYddWtogether
YabdXXYcftoi
VifVWWfYctoi #
ebdUabUXitoi $
aZXUceUehtoi .
jVdYVYfaXtoi @buying
VXaZicZdYtoi @correcting
XXaZeXcZgtoi @groceries
XgcdYZYZYtoi @receiving money
ZbafUZYaetoi @times and dates
WhYaWZaaetoi @wages and income
WXcXYYfaitoi @wishing and planning
ZecXZZfaWtoi co
WWYcXbZbjtoi cuoi
eVdbWdZYdtoi da
YYgYcbXbatoi ghi
XYelaaXZTtoi gio
XXaZaYaZjtoi luc
VVZaYabbltoi mai
ZfZaZaaaYtoi minh
jWdaWZabXtoi mua
TjceWXXYetoi nay
eXYZYZbZgtoi nha
YYYYeZZZhtoi noi
leeXZbWYQtoi qua
XiXeWaabXtoi thang
ZhdbWYZaYtoi thu
fXYcYfZZXtoi tra
TaaZaaaajtoi voi
jXaYZaabXtoi vs
iXabXZbaXtoi vua
gZZZWYZZetoil*
gZZZWYZZetoilet
bdYYecZZVtoke*
WdYbXYZZitold
haZZacZZWtoll
gbaaYYaaYtoll $
fXZaYdaaYtolls
faXcWYYYgtom
lYZXWYaZctom $
dXYYXZdZftom @asking
YgYbYaZZctom @giving money
WdaYYaaaftom @receiving money
hWaaZZaaZtom back
gXaaYaaaYtomato
WXXXZZYgltomo*
WXXWZZZgmtomorrow
WYaaaaaagtomorrow $
XZYXZaZYmtomorrow .
baZZagZZXtoms
kVXpVdXaPton
oUbYXZbbVton $
XYYjaaabWton bao
YZZgbZaaYton het
XZYhaabbXton may
ZZZhZaXaZton nhat
YaagZabaXton nhieu
fXaabZaaYtone*
faQqeWYXUtong
dgZVgYZaTtong $
XZYhYZXYhtong .
aYXhbaabXtong bao
XZXpYaYaWtong chi
kTXedZZaVtong cong
jXaXZaZaYtong do
YZZhZaZbYtong hop
XYYnZaZZXtong ket
WYaaiaZZZtong la
YYYjaaZbYtong may
WdVnXaYbWtong thu
kWWjVZYbXtong tien
WjWXYXZajtoni*
WjWWYXZZjtonight
ZjYZYZbbXtonight $
WgXXaYZZhtonight .
YXZZZaabgtonight i
XWYWcadbhtoo
XhZZYZabYtoo $
aWeXXZgXdtoo .
ZXWbhXYZitoo @asking
VYaZYZabktoo expensive
YZZZjZaaXtoo many
aXXbbYYZjtoo much
bicWbaWWatook
VeZZXZZZktook #
clXYcYaaTtook $
XgZaaabbXtook all
fYaaYbbaYtook it
jVZaYZbaYtook out
hXXbaXYYftool*
hWXbaYYYetools
fXZZXZaactools $
hXabWabbXtools was
gdXYWcYYctoot*
icafTaWXYtop
VechXYYZbtop #
fbZZYZaaZtop $
nUZZXabaXtop @repairs and services
oUZZYabaWtop up
gYcZYZabXtopped
gYcZYZabXtopped up
cXZZgcZZXtorc*
bXZZgdZYYtorch
fXYYdYZYetorq*
acWeWXYZhtot
caPncabXWtota*
daQnbbaXUtotal
haZgVZZaVtotal $
ccVbfVcXbtotal .
cWWlbZXaWtotal for
ZcXhYaZbYtotal from
ZZXgZbabYtotal since
YZYgaaZaZtotal this
WXVfdZdactotals
ZZXgZaabYtotals for
XiaeXhYXTtour
VhZaXeaaXtour #
cgZZcXZZWtour*
bgZZYYaaYtournament
agZZYYaaYtournament $
XgdZYZabYtoward
gcYeXYZaVtowards
hdZaXZaaWtowe*
jWaaYZaaXtowels
hXaaYaaaYtowels $
fXaaZZaaYtoy
fbYYWYZYgtoys
cdaXUeXZdtoán
iZXZaYcYatr
hWYZdZZaZtr #
gYaaYaabWtr @buying
fYabYaabWtr @selling and takings
jYbaWbbbUtr giam
gYabYaabWtr sale
dgbUZdXWbtra
addZcZZaUtra #
ZlWVZYYYhtra $
abbTajWWetra .
hXZaZZYZctra anh
iYWZdZdZVtra bang
gWbcZYZbXtra bao
WYZbYbbYjtra bo
jXaaYaZbXtra bot
hVeVYYZadtra chi
gcYZYZbcVtra cho
ZWYZiYZZetra co
gaabYYZaZtra coc
ZkaaXYaaYtra con
dfdXbYYaVtra cong
fUWZeZZZftra da
fXcaYZabZtra dai
cWYagcaZYtra dau
YUabXZabktra gia
ZfZaWgZYXtra hang
fVXaXcYagtra het
WfZaZdaYYtra khach
feYaceZYQtra lai
gYYZZeaaXtra linh
XiaZYabbWtra luon
lXcYTXabbtra luong
ZYhZZZaaZtra may
UeXYcYZahtra minh
gWYeZYZbXtra ngan
fifWaXaXQtra no
biYYWYYYdtra not
gXYZYZfaYtra phi
WcZaYmaYXtra roi
iYYYZdZbXtra thang
UbaahZbbXtra them
iVdcWZZZYtra tho
ahfZRaabXtra tien
fbYZfYZaVtra truoc
gUZaZZaadtra xe
YXZaYkabXtra xoa
hVYZWYfZetrac*
iWZaXYfaXtrack
hdZZbYZZXtrad*
eWZYYZZZitraf*
eXYYZZZZhtraffic
XYZZabaagtraffic for
dfZbUWXYhtrai
iaYYaYZZatrai $
hWaaZabbXtrai @groceries
aaZgaaaaUtrai bao
ViaYaabbXtrai bieu
VjaaZaabWtrai cho
ViaaZabbWtrai chuyen
VVbaYaaaktrai doi
UfZZaaaadtrai gui
ZgaZYaaaYtrai phieu
XeZZYYZagtrai tra
VhaZZaaaYtrai ut
gXaaZaabYtrailer
feaaWYbaWtrain $
XYZaYeaYgtrain at
hWaZZabbXtrain cost
YXZaZaabgtrain is
XYaaZaaaftrain leaves
faZZXaZaatrain to
fWaadZaZYtrainers
bfaaYZabWtraining
eachaYVVZtram
ehZYXYaaXtram $
aVXkXYZYgtram .
YZZhYbaaZtram tien
hWaaZYaaZtram xa
gWZZYZabbtran $
dehWcVYTctran*
dUZaeZaabtrang #
hcYaXaabVtrang $
bVdYYZXajtrang .
WXbaYaaYktrang nua
ZZqXYYYYXtransactions
ZZmZZYYYYtransactions .
gXaaYaabXtransfer to
dkYdWZaZStransferred
ekYaXZaaTtransferred $
WhaaaaabWtransferred me
XYYYYaYamtranslate
ZgZaXaabXtranslation
iVYZfYZaXtransport
gXYZfYZaYtrap
fbZacYZZXtrap*
eZZaYfZXZtras*
eZZaYfZYZtrash
dXYYgYYiWtrat
aYXYhYYiXtrat .
bgXdaXcYXtrav*
ZgXdaXcYYtravel
WhZZcZZaYtravel .
hWaaZaabYtravel insurance
bgZaXeZZWtray
cdcdWXgYVtrc
ahZZYZZaXtrc $
fhbWTVYZftre
ehZaWXabWtre #
ZdYYWYZaktre .
eceYWfYZUtrea*
hXZaYcaaXtreat
gXZaaZaaZtreats
fXaaZZaaZtreats $
bgYYbdZZVtree
WcjdRWeXdtren
XYfXZaYZftren #
ZVmgXYXZXtren $
UXZZYabbktren @bills phone and internet
UXZZYabbktren mang
jVYZZWXYjtreo
hYZddbZYTtri
hYaZXZabZtri $
dfYZXcYYatria*
cgYZXcYYatrial
iWcZWZeZXtric*
iXcZXZaaYtrich
cWUhbWYZgtrie*
iVZZYZZZftriet
hXaZYaaaWtriet san
VZVicYZaetrieu
XYXhZaYbctrieu .
aheZYYYZXtrim*
ebgbTYYYctrip
hVZaYZaabtrip $
dWcYYZYaftrip .
ZffZXYaaYtrip*
ZffZXYaaYtrips
cdZbUVdcatro
baZgWaabWtro #
fhZXWZZaatro $
TlZYXaZZdtro cap
VWdZXZZamtro len
acWXfZVXjtroi
WXaZZaaaktroi #
bcXcfVWXftroi .
dYZZZZYaftroi dat
ecYYVYaZgtroi mua
XXaZZaaahtroi nong
ZaZbgYZXctron .
gWaaZaaaYtron @health and units
hWaaZYbaYtron bo
iVabYaaaYtron goi
XbdcUbZaetrong
VVZfWZabktrong hu
WdXaXYZaktrong tai
YZfcaZZbWtrong thang
YYefaZYbWtrong tuan
XjZaXZbbYtrong tui
VZYgWYZaktrong vi
bgZaXZaaYtrousers $
hXaaYaaaYtrow*
hXaaYaaaYtrowel
gXWgkaaXOtru
oWaZWYaaXtru $
aZZgYaabXtru chi
ZaZhZZZaYtru het
nUaYVfaaWtru luong
gXZZZabbZtru thang
UbZdiYZbXtru thue
XXYbhdYaYtru tien
YfXdZabbXtru xang
YcYYTgXYjtrua .
fWaaYabbZtrua com
nbYYVZbbUtrua nay
WYaagaabYtrua thanh
kWZaXZbbWtrua thu
ccaWbXXYhtruc
jVZaZZbbYtruck payment
WgZZYZZadtrue
jXaaYZaaXtrun
iYaaYZaaXtrun chi
cfZaYeWVatrun*
cgZaYeWVatrung
gXYZbaZaatrung #
fdXXacZZXtrung $
bUWXhfXXhtrung .
YaXlZZZcWtrung binh
XhfZYYZZYtrung de
WkaYZYbaYtrung lo
YZZaZiaYZtrung roi
VfaZXYabetrung so
dgaZWWbbYtrung thu
VkaaYZbbWtrung thuong
VjbaXYbbYtrung ve
gaaaXZbbWtrung vit
egWXcXYaatruoc $
ZYcdgccXStruoc .
iVZZZaabZtruoc @giving money
XVZdYZaajtruoc @wages and income
bXgZTYXbjtruoc co
kXgZWdXZUtruoc do
fbYZYZZabtruoc gio
YWZZYaabktruoc luong
YZiYaaabWtruoc mua
aafXaaZbXtruoc thi
bgVWYdWebtruong
feaZWYabWtruong $
afZZXYZactruong .
VjaaYabbVtruong thuong
WiZaYZabYtruong tra
gWZZXZabctruot
VXaZYeaYitryi*
WXaZYfaYitrying
WXaaZaaZjtrying to
hYaaYaabXtrám
babWcXXXitrâm
gWaYZcaaYtrì
XZZbYkaYYtrùng
iXZYdZaZXtrú
SkbXbWZadtrúng
WcXidYZaXtrăm
fXaaZZabYtrượt
cWZaXZabgtrần
febZYZaaUtrẻ
ZeZZXXaahtrễ
fZaZYaabZtrị
gbXeVZaZYtrọ
acYYeXXYgtrời
WXbYXZYgitrở
VkZZXZgYXtrợ
fUdWadZZctrứng
cXXehZcZTtrừ
bWjZYWaWftu #
dccVbVWYhtu $
YeXXdZYgXtu .
ZaXZYdgZYtu @asking
hXaaZabbXtu @buying
VkddYYZZVtu @family
bbYahdXYVtu @giving money
afZaZaZaYtu @loans and debts
ZchYXZZaYtu @people and firms that pay
VeceXdZaVtu @receiving money
SZfhZaZZZtu @times and dates
gWYacbZZYtu @wages and income
XjYZYaZbZtu @work done for others
VfZadYaaZtu bep
WafbYZYfYtu cong
XdeXZZYhWtu da
VUjhYYhYUtu dau
XbZYYaYaktu day
abZYYafaZtu do
ZZZZXZhZbtu doi
XXbjYaYZctu hoi
ZYcfZZZbXtu hom
XYbhYZYactu luc
aWZaYaabftu mua
XgaXaZdaXtu nam
bbWhaaYaXtu ngay
iVZZZaaaZtu nguyen
YYYZZeYZftu nhien
YYbgaaYaYtu tet
WadgXZabZtu thang
XhZeZXZZYtu tho
XYXgZeaaYtu thu
VgYZXcZaftu tra
YZWWYYhlWtu tu
faZZZaabYtu van
gbfXXZZaWtua
YahhTVYXetuan
jfWVWZZabtuan $
cbagVWXYetuan .
WhZYZabbatuan @giving money
XiZZYaaZZtuan @refunds and paybacks
XhZZaabbYtuan cho
WkZYYbbaYtuan ck
ZakhXXVYYtuan nay
YXYYaZbaktuan nua
VagfYVYYdtuan roi
USYXYabbstuan sau
YhXXYabbbtuan tra
adbdWdcYStuan truoc
gXaaYZaaZtube $
aiVYeYWYdtuc
ZnZaWYZbWtuc $
XdbXXcZZftues
YYYZZZbajtues #
ZXfVgbWXetues*
ZaeVfbWXdtuesday
XcdWgcXYatuesday .
XfYYWZaahtui $
UfXceYWZftui .
aZiYYaZZZtui coi
YZgYZcXYetui ghi
XYdZXgYZdtui nhap
bUYZfXafbtui nho
YgZaaabbWtui quan
dTXYffYZctui xach
YZbbYefXWtui xai
faXeWYZactuit*
gWaaZaaaYtuition fee
WhaaZaaaYtuned the
ZYfdbZbdQtung
dYgbYZYaXtung @times and dates
ccWUXYgXhtuoi
haabXYaaXtuoi #
amaZWZZbUtuoi $
ScZXYZYaqtuoi .
XXZXZZgagtuoi roi
hcZaXYaaXtuon*
gdZaYYaaXtuong
gWaaZaaaZtuong #
hXZbYZaaYtuong $
eaVVcUeahturn
YYZYXYfZiturn off
adVcXYWchturn*
VfXXYZYdhturned
XVYZZZbbmturned #
WgaaaaacXturned @repairs and services
agaaZaZaWturned into
WgaaaaadXturned up
YYZZZaaZiturning
YYZZZaaZiturning #
ZgWdVWiXZtuto*
gWaaYZaactutor
XfaaZaaaZtutored
ZZYYZZlZYtutorial
XiZeYZZaYtutoring
cgYXYYWXjtuye*
cfZYXZaaZtuyen
YZZZZaXYmtuyet
iXaaXZaaYtuyp
iXaaYZaaYtuyp $
cfXaVXYZhtuấn
ZYgdXXZYdtuần
ZcYWWYfZgtuổi
iUZaWdZZbtv
hWZaWZaadtv $
XdbWVmWXctwic*
YdbWUmXXctwice
YdcYXjYZWtwice .
ZXZaaYabgtwice today
dgZZZYaaWtwin*
bgZZaZaaWtwins
iWaaYaaaYtwo $
iVXdWbZZdtwo .
XfaaZaabZtwo @clothes and shoes
XgaaZZbbZtwo @work done for others
ZZZaaafaYtwo people
YYYYZZfafty gia
ZZXjaaYbXty le
WTaZXacbnty no
YZaZaZZbfty thi
WlaaXabbUty thuong
WmZaXabcTty tra
ZZXXZYkfWtype
aaZYaZiYYtype .
WWeXggYcVtype*
WWeYhgYcVtyped
YYabgZbbYtyped $
WWaaldZYXtypo
XYabkZaYYtypo $
hZZYbdZZVtyre
gXaaZZaaYtyre $
hVcXZcYZctyre*
hVcXZbYZctyres
jXabVeaaWtyres $
bfVeTWbXitài
gXaaYaaaYtét
fVdXbaWWitên
XdjXXZaZatìm
dbYgXYYYbtình
YWVeaebZdtính
cgWbbaYYYtúi
XZXccWYaktăng
gXZaYdabXtơ
hXabYaaaZtưới
gZZYYZeaXtải
dXZZYaYZhtấm
cbecXcYaVtất
gWZZYeZZbtầm
cUZaYYabitận
gZYYaZXYftập
hXabYZaaYtắm
XXXdYYfYitắt
bgcWbaXYZtặng
gadZYZaaWtế
YhbZYZabXtỉnh
gYbbYZaaXtố
jYaaYZaaWtốc
dfYWabWbctối
iWVkXaYbUtốn
acYYZaYaftốt
cgYdVZabWtổ
cbTkcYZZVtổng
XWffTXWcjtới
fdZZXYZaZtờ
YgYZbaYZctức
eWXVVcecetự
XXXgZZcZftỷ
cZZWbYcWgu
cgZaXZabWu #
YZZZYZYYlu .
YZZYYZcagu do
VWVakWaciua
YZaakZZZWua $
deccXdYYTuber
ZcZZafaYYuber .
YfZaZZbaYuber eats
ecYfYYaaWuber*
dXYgZZaaYubers
YhYZaYdZZuc
iXaaYZabXudem*
iXZaYZabXudemy
gdXYaYZYdugh .
dYZZZXagZuh
deXedXZZUui
aVYefaabYui #
fdZYXZabXui $
YcYYZYZZjuk
edWXaXYYium
gZZZZabbWum $
dbZZcfZZUumbr*
ebZZbfZZUumbrella
dWbaXgaaXumbrella $
ZgYYXcZZduncl*
agYYXbZZcuncle
WWeYiafTYunde*
UYgZjbWWbunder
XcbfWXYagunder #
WWidWYYaeunder $
ZaeZhYXaYunder @buying
ZZZZhYZaZunder @giving money
YZcZhZYZYunder education
ZaeZhYWZYunder necessities
ZZcYfcXaYunder play
YaYZYYnYXunderstand
WXWYWohaWundo
YZYYZjgWXundo .
ZaZaYjZVZundo that
YZYbYiaZZundo the
YgaaZaaaZunem*
XgaaYaaaZunemployment
hicYaWZaSung
gdYZdYZZVung $
iaYdXYaaWung ho
YkeZWZZaWung luong
gXeYZaYaZung tien
afaZYZabYung truoc
haZcXZZaXuni
fcaaYZaaXunif*
gfZZXYaZYunio*
hfYZXYZZYunion
gYaaZZaZZunion @wishing and planning
gYaaZZaZZunion dues
jVZaYaaaYunit $
fYaaZaaaYunit*
fYaaZaaaYunits
fYaaZaaaYunits .
bgaaYaaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
YYZaZaZZiunre*
YYZaZaZZiunread
YYZaZaZZiunread messages
gVbaZXZZdunti*
gVcaZXZZduntil
XXYaZabbguntil my
XYYaXZYZmuoc
YYYaYZYZluoc gi
agYYZYYYfuon
VacffUWXguong
VZaaXZbbjuong #
cWaXWabchuong $
WVdahXYYguong .
WaaZiZaaXuong nuoc
YfXZXYZbguong thuoc
XbdXZZZZgup #
bhWWaYZZeup $
hZaaYaaaWup a
YfaaZYbaZup and
WXZaWabbkup by
VgZZXZaaeup for
hXZaWdbbXup paying
ZXWbXaaajup since
XZghVWYZdup the
caVebYXZfup to
iXZaYZaaYup with
YZZZkXYXeupda*
YVaZlXZYcupdate
iYaaWaZaYupdate $
XYaagaaaYupdate rent
YYabhZaaXupdate the
cgZaXZaaYupgr*
XWXXgaZZjups
ZXYYYaaajups .
UhYZdYZabupst*
UhYZdZZabupstairs
YZZZZZZZlur
gWaZcaaaXure
bfYdUZYYeus
ehaZXZbaTus $
WfacXZZacus a
hXaaYZaaYusb
XbbYkXVYeusd
ZfaZZaaaYusdt .
XbZZVajXduse
ZZYXaaiZbuse @times and dates
ZZYXaZiZbuse this
ecXYSdZYhused
lXaZZZaaWused $
VgaaXeaaWused my
YWacUZbalused to
fYaaZaaaYusual $
YhbWdcZcSut
WhaaYaaaZut cho
hXaaYaaaYute
XgZZZZZacuốn
XZbbdXXYfuống
fZZcUacWcv
YZceZZXYfv .
edbcUkYZPva
VjaZZYbbZva #
gbaZYaaaVva $
efaZZXaaVva @family
WXbbZgbbava @medicine and doctors
jVZaYZaaZva @tools and materials
fXaaZZaaZva lop
jVZaYZaaZva luoi
fXaaaaaaYva sam
hYeZYYaaXva xe
fWYZYZabevacc*
fXaaZZaaYvacuum
dgdYZcWXXvai
gYbaYaabXvai #
hcZaYZabVvai $
ZfYdYZaaYvalentines
fYZZZaabYvali*
gbZaYZZaYvalo*
gbZaZZZaYvalorant
hTaaYZbbcvan $
XYdaZZaafvan @wishing and planning
VYeZXYabivan chua
gXZaZabbYvan hire
YgaZYabbXvan nghe
XZYZZYfYgvan tay
cZYXbdaUgvang
ebZaUZZaevang $
XYZXZbabjvang gio
hXZadYaaVvang ma
faZaXaaaYvang*
gaZaXaaaYvanguard
aUXYjXfcYvao
VWXYgXWigvao .
ZaXgYaeYYvao @asking
ZYaagZabXvao @bills phone and internet
XZZakYaZYvao @deleting
XYZYgZXagvao @friends and flatmates
YYYZcafaavao @receiving money
hVfXeZYYWvao @savings and investments
XYYZkZYZdvao @tools and materials
aZXbcYjXXvao dau
XZYahZaaavao giao
YaaZiZYZZvao huong
XZXejYZZYvao khoan
YYXYjYiYXvao muc
XYZYgZXZgvao nhom
kWZZXbbbXvao quy
YiYaXaabYvao tai
YaZagZYaZvao thiet
YXYZfZaaevao thu
gXaaYdZZZvape
iVaaYabbYvat cho
hbYZXZZbYvat so
XhZYZabbYvat tuan
dWZYYaabgvay #
lXWXeVXYgvay $
XYfeXXhUavay .
aaaYZZfZYvay ?
UjYdYddZUvay ban
ZYfaZZeaVvay con
fVYhYaabXvay cong
iVYaYcYfWvay di
XfYZZZfaXvay em
UoaZYaZbVvay me
WlYYYZXbdvay ngan
aaYaZgZZZvay xoa
gXZaZdaaYvbuc*
gWZaZcaaYvbucks
gWYXXZYZjvcb
caXYfXZZdve #
flYXeWaaQve $
gbaXVaYZcve .
fabgWcXZVve @asking
YZaZYabagve @drinks
ZiZdXYaZXve @feelings and greetings
jWaaYaaaXve @games music and films
gbYbbYZZXve @giving money
iVZdWcaaVve @places
iVaaYabbYve @selling and takings
iWbbWabbXve @sports
ceXbaZdZUve @times and dates
bVaZgeZZWve @transport
bVZagdaaWve @travel
caaaXYZfYve @wishing and planning
jVaaYabbYve ban
aWabhZbbWve bao
YYZjYaZbYve bieu
afbaYaaaWve ca
TlZZXZZadve chai
gaXaeYZaXve cho
iWZZYabbYve cua
iWabYaaaYve dai
gVZhXZaaVve nha
YZaZYabagve nuoc
gXdZYZabZve phep
bbdaWXYZgve que
VlaZVdbbWve roi
hfWZReZZave so
hWaaYaabXve tet
gVaaZaaaYve tham
ZhZZYaaaXve thang
XYZZZabZive toi
iWbaXaabYve vao
aaaZWYbagve vinh
gWZdYaabXve vn
fUdYdfZZTve xe
iZXZXXZZeve xem
faXdUdXZcvege*
gXZaZZbbXvegetable
eaWeUeXZcvegetables
dgYZcYZZWvenm*
ahZZYZaaXvenmoed
WjZaZaaaYvenmoed me
iWYgWcYZWvenu*
iWYgWcYZXvenue
ZZaZZZaZgversion #
adYYZYYYivery
ZaZYZaZZgvery @asking
ZZZZZaZZgvery much
feYZXeZYWvest
dYcZXfYaXvet .
gXZaZaabYvet for
gXeYYZabXvet on
gWaaZabbXvet out
ZZgYaaaaZvet visits
abWXcdgTavi
hWaaXaabYvi #
YYYgXXYaivi .
VfZZXeZacvi @family
ZYbaZfaZZvi @people and firms that pay
VeaagXaaXvi @people one pays
fXaaYcaaXvi @religion and donations
gVaaiYYbVvi co
WhZZXZZafvi con
YYZXYZpaXvi du
hdaZXZYaYvi lam
fXaaZaaaZvi sinh
YfbaZYaaYvi tai
jYaaYZabXvia
gaZaYYabYvia he
YYaaYaaafvicarage
lXeXcXZZVviec
afZYYabbYviec #
lXaaVYabYviec $
gcYaYZbbWvien #
pVZaWYbbWvien $
WgZaYYZYgvien .
XeecfWYYVvien phi
kTYZZfaZWvien*
iTYZbeaaXvieng
iVaaZYbbYvieng dam
ZeVVeVgXgviet
acXXbZWZjviet .
VjbaYaZbXviet bai
XhaaZaZbYviet kieu
gXYYXXfXfviet*
XZYZYZfYgvietnamese
iYaaXZaaXviettel
iYaaYZaaXviettel $
XYhYXYYZiview
hXcaXZZaYvinc*
dcYbTZZebvinh
YeZYgZZaXvint*
fXaaZaabYviolin
WibaVZbYcvip
hafYWXYZbvisa
bhiXbYYYUvisi*
VfiXeYZZXvisits
iZdXcWXYZvit
YaaafabaWvit #
iaaaWabaWvit $
hXabYZbbYvit lon
fXaaZabaYvit quay
fabWcdXXavita*
fYdYXYZZdvitamins
fbZaZZaaXvitamins .
gWZaZcaaYviếng
abYYZYgYcviết
iWdYcYZaWviệc
YcYYaZZZgviệt
WgXYYZYZkvl
XhYZYZaZdvl .
jUZcWZabavn
XYYYfXhWfvnd
XhaaYaabYvnm
jWaaYaabXvo #
jdWcSgXXZvo $
WZZYZXXejvo .
WeViWdWYdvo @asking
XYXafYddYvo @deleting
dfaaXZaaXvo @health and units
dXZafYZZZvo @savings and investments
VibaZZbaXvo ban
fXXgZZYaZvo cai
XiYYdbZZWvo cho
eYZfXXhYTvo chong
XgaaYabbXvo chuyen
XfZZZcZdYvo da
aYXhYYgYXvo dau
gWaacaaZXvo di
VmaaXaaaXvo dua
WXbaYaZZjvo hoi
XZXagYdaZvo khoan
ViaaYaabYvo lon
XaYYlZZaYvo muc
ddfZXZZaVvo muon
WjZZZZbbXvo phat
iUYfWZaaYvo tien
VhYZXZaaevo tra
YYZYafXZgvo vao
iWabYaZbXvo vay
gXYfUXgbXvoi
hagXXYYaWvoi #
VjYWZbdYbvoi $
TUWSbWrgevoi .
fYaZYZeaYvoi @alcohol and going out
fXaaZaaaZvoi @cosmetics and hair
iSZXacYZgvoi @family
ecZbYYcaVvoi @friends and flatmates
dWZfcWbZZvoi @giving money
jUZcYdZZWvoi @groceries
hWdZYaZaXvoi @health and units
hXacXZabYvoi @meals and snacks
kVZaZYabYvoi @people and firms that pay
dXXgZYaeXvoi @receiving money
ZZZYaafbZvoi @rent and housing
bWbiVXZcbvoi @times and dates
dWYcYYfZbvoi @wages and income
lUYdXYdZWvoi ban
hXaaYaaaYvoi but
gWVgcYbaVvoi chi
hXacZaaaVvoi con
gWbZZaabXvoi em
hWaaYaaaYvoi khach
dYYfZZZaXvoi ky
gYeYYZYbavoi ly
gXZZZabbYvoi may
kWbaVaaaXvoi nuoc
gXdYZZaaXvoi sep
XcehXZVeVvoi thang
fbaZYaZaXvoi tui
iXaZZZZaYvoi voi
dbYYYYiYXvoic*
fZYZYZiYXvoice
aZaaXfaZZvoid*
dcXdcdXYUvon
eaZYVeYYevong
eWaaZgZZXvong co
gWaaaZabYvong hoa
eYZZgbZaVvot
iXaaXZaaYvot $
deZZXfYYXvps
iWaaZZaaYvps $
hXSrabWZRvs
jXbYZaabWvs ban
gYaZYZabZvs con
ZZWiZZabZvs last
gYYbaaZbYvs may
bXbebgTXavu
jUXYXdZZdvu $
aabiZZYaWvu nay
fcbYfdWcPvua
hZbYcZfYSvua @giving money
jWaaYYbaYvua an
gXaaYYhZWvua chi
WjaaZYbbWvua chuyen
kXaaWZbbVvua dong
WZcaeiYUZvua ghi
WkZaXdaaVvua gui
lWZaXYbbXvua mua
YZZahYaZavua nay
WlaaXZabXvua nhan
YYaZclYVZvua nhap
VVcckbXfUvua roi
jXaYZYbbXvua tieu
mRZYecaaUvua tra
fUXXaYaajvui
dWZYZZaahvui .
XYZZaZaahvui ghe
dXYZYaaagvui ve
aiaaYZZbWvun
YZaYdXZZgvung
bcVjWYcYZvuot
gYYaWhaXYvut
ceecUbXYXvy
bcZdWgZaTvà
aWYYgXdcavào
gdcZYXaaXvá
gZYXebYWavé
aZYYgeWYavì
adaaTZhYbví
hYbaWaaaXvòi
adUcgTbdYvô
fYaZaZZaZvôi
fXaaYZabYvõng
aaXhZaYZavượt
bdcaacZaVvải
UVdebWeacvậy
hWaaYaabYvỉ
fcaZXZaaXvỏ
daYZZZXhXvội
gWaZdaZaXvỡ
ZdYaXaaYfvợ
haYZdbbcPvừa
jaaWeVbXYw
fXaaYaaaZw @friends and flatmates
ccZZgYZaWw the
UoYYdZZZWwage
WjZZYZaaYwage $
XhZZcaZaWwage is
cfbWcZbWYwage*
fjXaUYaaWwages $
bfZZXZdaXwages .
fYYZZaabZwages for
XheZYZYaYwages in
YXZafaaaZwages were
dVYYaZcnTwait
gYaabaaYXwait $
ZZaaZZafawait dont
aaaaYZYhYwait no
cVWZWXZenwait*
XYaZZabbgwaited
XYaZZZbbgwaited #
fYaaZZbaYwaiter
ZTXbXYZenwaiting
XVZaZZaZnwaiting $
bWYZYZadgwaiting for
YZaaZgaZZwaiv*
YZaaZgaZZwaived
ZXZZYZaaiwake
YYZZZaaagwake me
WhaZYZZacwalk
YgdZdVXXbwalk*
agZZWXZZgwalked
WdZZYaZafwalked #
XgaaZaaaXwalked the
hXaaXabbYwalker $
YiXcYZaaXwalking
dYYYXeYZgwall*
dXYYXeYZfwallet
iXaaZZaaXwallet $
XbZZZZaagwallet .
VVcdUfVghwant
XYZaZZbZiwant #
XZZaaZZahwant a
YZZZYgaZcwant the
ZXdcWWWffwant to
eXZWZYXciwant*
idXXZXZYcwanted
iWaZXaaaawanted $
ZSaXaaYelwants
YWZZdZaZiwants #
XYZaZabagwants $
VWaaYdaZhwants a
YYZaZcaZgwants his
iXaZYabaXwarm
YZZYZZaahwarn
YZZYZZaahwarn me
cYZWnbUaYwas
cSXXnZaZawas #
hXXVnUaXZwas $
VeYYbfXbcwas a
YZZZgZaaZwas actually
YYZahZbZZwas cash
ZaZZhZZaYwas euros
dXVWkYZhVwas for
fdYYXfZZVwas free
XgZaYabbYwas good
YaZaiZZaYwas in
XYadjcXZVwas last
ZYYYcYaagwas late
ZaYZhZbaYwas monday
ZXceXfYYZwas my
XXZaYaabiwas offered
YWWajfbaVwas on
eWYZiYabVwas only
VjYZacabWwas paid
caYahXaZYwas sunday
aaZaZZZfZwas talking
YZhcYZZaYwas that
WXjfeZVcTwas the
YXaagaaaZwas three
XYbaWaaaiwas too
XaYYjYeaXwas yesterday
hWXXcdYYcwash
eVYYcdZZcwash $
gYaaZZbaYwash .
efYYXYZZcwash*
egYZYZaaVwashed
XgaaZaaaYwashed @family
XgaaZaaaYwashed dads
YXXYghXgUwasn*
YWXYfhYgUwasnt
cYaahXaZXwasnt $
YZabZgbYYwasnt me
fWadYYZZcwaste
fUaaXdaabwatch $
ZbYYXdYYhwatched
YYZZZZaajwatched #
gbXaaWYYewate*
gZXacWYYewater
gVZZWYaahwater $
iaaZYZaaXwave
iXbZYaaaYwave $
dYVXcXgYfway
cXZaVZZaiway .
gXaaZaabXway @rent and housing
gXaaZabbXway home
cZXYYZhaaway to
bYcdUbYXgwe
hVdYXYZadwe @asking
WabaZdXXhwe @receiving money
XgaZZabbXwe @selling and takings
XXYYZeZaiwe @weather and sport results
YZaaYZbZgwe agreed
hVZZaZabYwe had
XYZZaZabhwe lost
XgaZZabbXwe sold
gYYcaZbbVwe spent
XcYYXZaajwe won
YfXXYZYZiweat*
YfXXYZYZiweather
VeXYYefYbweb
fYZaZaaaZwebsite
ZfcdXYZYZwedding
gbZZXZbbXwedding $
XfZZaabbZwedding balance
gVaaZaaaZwedding envelope
gYYZcYZaYwedding gift
YWfeZZZbYweddings
agYeXYaaXwee
ZeXXaXaagweek #
jfWXWXbbXweek $
aZfcYaVXeweek .
YXYZacaafweek i
dXcgXZZaWweek in
ZYYZhaaaYweek not
bdedWXUYeweek*
eegWbUWYcweekend
egXZXZbbWweekend $
fYfZVXXZfweekend .
YeXgZZZaYweekends
deUgVbXYcweekly
gWZdZZaaZweekly shop
XcdbUaYZgweeks
XYXYZceZgweeks ago
XYZZaabagweeks pregnant
XZZYZZaajweeks to
VdYZcYZYiweig*
XYZaZaaahweigh
YZaaZaaagweigh #
XXaaZaaahweighs
XXaaZaaahweighs #
ZZaaYaaagweight is
baVWbbdWhwell
WbYZbYfYfwell .
gXaaYZabYwell @giving money
gWZZYcZabwell*
gWaaYcaaXwellies
dgYbdYVWawent
TlYYdXZZcwent $
cUXWgZbafwent @repairs and services
jXZaWabbXwent from
efYbXcZZVwent on
hTdbcXZaYwent out
cfXeXZYZYwent to
dUXWgZbaewent up
YVcZodUXZwere
bZWYkXZaZwere #
bUYZmYbbWwere $
aagZYZZbZwere they
chZZWdZZXwest*
YgZaXdZaZwestie
VWhgSYiZawhat
dbWVYYYYmwhat a
aaXgaaYbYwhat am
ZadaYZgZWwhat are
YYibZaYbXwhat came
abXXaakZVwhat can
YXhjaaUbVwhat did
YZUmZZgYVwhat do
bbYaaYgZYwhat happens
bZWgaaZbZwhat has
YZghaaVaWwhat have
YfZZaaabYwhat he
bagZXcXfUwhat i
XaYWaabbgwhat if
ZZUcXZkYcwhat is
aaYZYafZbwhat should
ZaYYaaXYjwhat time
ZaaZaZiXXwhat to
XYndXZXbWwhat was
ZZfcZZYaYwhat were
YSegVZeWfwhat*
iYZaZaZaXwhataburger
TVehVVgXhwhats
ZZYXZbYbjwhats #
ZZXjaZXabwhats left
YZVlbaWaawhats my
WXcdWXhYfwhats the
aaYYaaYZhwhats your
XfaaZabaYwheel
gYaaYaaaYwheels
XWgXYWdXjwhen
abiXaZZaWwhen did
YaXbZZaZhwhen i
ZaYZZZZbgwhen the
YYYZaZaahwhen will
dXddWVhWbwher*
cXbdXWiWbwhere
ZZfdaZXZZwhere did
abVVaZlaYwhere do
dZUfZYaYewhere does
ZaXWZafadwhere is
gWdZbZZaXwhey
hXaaXaabYwhey #
XaheUXfYYwhic*
XahdVWfYZwhich
aaWiabXbZwhich month
gXaaYaaaZwhip
hXaaYaaaZwhip @weather and sport results
hXaaYaaaYwhip round
gaaaZZaaXwhip*
jWZdYZZaYwhis*
gXaaYZaaYwhisky
jTcdZXXYcwhit*
jVYYaYYZfwhite
bWfeaVXXfwho
ZZXnbaXaTwho owes
YXiVgZaaXwho paid
VXYZZZbblwho pays
ZXYYaaabjwho won
ddbdUeXXZwhol*
afbdVeWYZwhole
WgZeZYabYwhole @times and dates
gYaZZZbbYwholesale
fXXXXdYafwhy
aXYZXeYahwhy is
eWZafYaaYwi
dXZdYddZVwife .
faZaZZabXwifes
cZbUZbdXdwifi
cYYZXYZahwifi $
YZaaYaZagwifi password
bSWcSWdgmwill
XXYZVZbbnwill be
VZZZZabbiwill cost
ZiYaVbYZdwin
aiYYXYZabwin $
dXZZYZaZfwind
fYcXYcXXdwind*
fZcYVcZZbwindow
hZXXdbYYZwine
hTZZceZZawine $
dVdZfZZZXwinm*
eWcZgYZaXwinmart
hYZaXaaaZwinmart $
XeXfXWdYdwinn*
WhaaYZaaZwinnings $
bfagWaXYXwint*
bfbgWXYYXwinter
cXdhZZZZXwinter .
WiZYZabbYwinter fuel
ZYXZYnaYYwipe
YZabZgaYZwipe it
ZYXaYjaZZwipe the
jXYacYaZXwipe*
gYZaZaabYwiper
gYYZeYaZYwipes
gZZaYYaaZwipes $
iXaaYZabYwire
UUXXfeZZkwish
WWZZXaabmwish @asking
WWZZXaabmwish i
ZZZZZaaafwish me
eaaVbcZYbwith
dfXYfWXYcwith $
cZaZfYaaXwith @drinks
gXeaXZaaXwith @family
fZYZXYZaewith a
fbZaXZZaYwith ana
gXYZdZZaawith anna
XgZZZZZZcwith me
eadWWWgXcwith my
aZcVfdVeZwith the
YZYheZZaYwithout the
dhYbWZaaWwk
ZfaaYaaaYwk #
faZZYcaZXwoma*
fZZZYcaZYwoman
XjTVbcbYgwon
WaYZXZabkwon #
WmXYeXZZZwon $
agaaYZabXwon a
bfXWWbYagwon the
cXYZYbYYjwont
gYaaYaaaZwood
fWZafYaZYwool*
ZZYZaZgZaword
ViZZXZdZaword*
WgZZYZdZawords
YfaaaaaaWwords at
ZbWWadhWbwork
cfZaXZabXwork $
ZbWVfXfZfwork .
gWaaZZabZwork lunch
ZZZZZafaZwork with
eaVXWbgWework*
fXaadZZaYworkbook
aaYYXdYahworked
XZYZYaabhworked #
eZXZXdiXWworks
ZZZaZZiZXworks .
bhaaXZabWworkshop
jWZaYZaaXworm*
ZaaaZZafYworry
gbaZXaaaXworth .
afZZZabbWworth @times and dates
XgaZZabbXworth today
VbaZTdeWjwoul*
SbcaUefWiwould
XZaaXeZZgwould be
WYaZYZaajwould cost
bZZZbZfaXwould i
aeYZYYZYgwow
gXaaYZaaYwrap
aedXWgYZWwrea*
cbeXXgYZWwreath
aTbTfWjfZwrit*
ZUZUdWjfawrite
YXaafafZXwrite $
YYaaaZaZhwrite a
gYgYXZbZWwrite down
ZaYZZahcXwrite in
aXfYfZYaXwritten
SZVWiebfawron*
SZWWieafawrong
bbZZhZYYZwrong category
aaaaYZafYwrong chat
ZaaagZYYYwrong currency
YabbfZaaYwrong it
ZZaagZaZYwrong its
YYbbfZaaZwrong way
UZXYkdbdVwrot*
UZXYkdcdVwrote
YXabhZaaXwrote #
WXaajZabYwrote $
hgWWaaXYbx
heYXZWYYcx #
diZYTYZaax $
WZYYccZZhx .
gXaaYZbbXx @drinks
hXaaYZbbXx coffee
ZWabfZaaZx quang
hXaaZZaaYx ray
egZbYdYYTxa
kYaZWZaaYxa $
dTWYgfYZbxach
cVYZhfZZVxach $
ZValWYkTYxai
hXXcXZYZdxai $
aaYfaaaaXxai bao
ZZhVZZWahxai gi
aaXhZZYbYxai het
ZaXhaaYZZxai lo
abYhaaYaXxai nhieu
XXWgYZZYixai qua
ZaWcZZiaXxai sao
ZaZiaZYZXxai toi
mjZYZQWXaxam
sXbbYSYYYxam $
fVZecaabVxang #
faVWbcYYfxang $
ehcZTVZZbxang .
ZbhYZcYZYxang chua
jVZZYdaaXxang cua
gXaZaaabXxang day
hZZYYYeaXxang di
cWaZVZbbhxang len
fXeYYaabWxang may
cdXiXYaaUxang xe
hZYXeWcXaxanh
lWYaYZaaYxanh $
fbZYWaXaexe
edaWUYXZixe #
iaXXXcYYdxe $
hWaaZZabXxe @family
WYaZaaaZjxe @health and units
gZZZZZZZaxe @wishing and planning
hWaaYZbbYxe ba
gXaaYbaZYxe bi
hVZZVaaagxe buyt
ZaYhZZaaXxe ca
WZaZaaaZixe chay
UgYYeYZafxe cho
YhaaaZaaWxe cu
jWZZZabaXxe day
bfaaYYbaYxe di
aZZZZZaZgxe het
gYaaZabaWxe hut
hYcaXbaaWxe khach
egWbYZaaVxe may
dgZbVeaaVxe om
XbZYXZaajxe so
gaaYYaabWxe tai
jXaaYZbaWxe tap
fZeWZZabWxe thang
WXabhZbbZxe thanh
aYYgaaabYxe thu
YZaZdZZgYxe vo
fZaaXaaaYxe wave
ZUnYUXhYaxem
WZfZXYYaixem #
YZlbXYVabxem .
ZZVebaiZVxem bao
YZXiaacZYxem bieu
ZYjYaYZaZxem cac
ZZkWZaZbYxem chi
baXYbagbXxem duoc
aagYZYZbZxem giao
aagaZZYaZxem giup
aYhYZYZbaxem het
ZaiYZaYbYxem hom
aZjXZZXbZxem khoan
gWaaYaabYxem kich
WVjZbYgZWxem lai
aagXaaYbZxem lich
ZYkVafVbXxem may
ZahaaYXZZxem nhung
iaVZYXaZexem phim
ZZhWZafaWxem thang
aZiWZaZbYxem thu
ZZgXabZbaxem tien
ZZWgZaeZXxem tong
XgYZZYbaexen
cVaahYbaXxeo
hXaaYZaaYxeo $
jVYYeWXYfxep
fcaaYZaaXxep $
UYabYaZakxep hang
ccYfYYZaXxet
RmZZYfabVxi $
fYYgXYaaXxi .
fZaaXYbaYxi chau
jTeYXZaaZxi cho
WiZZZabbXxi duoc
iWZZdZZaWxi mang
gVZaZZbaaxi may
WgaZYaabZxi tet
jVfZWZZaXxich
cWYYYdZafxiec
jYaaWYVWixin
lVZZYYbaZxin $
kWZaYZaaXxit
fYXXVWcXnxiu
ZaYYXYYYoxiu .
hXaaYZbbXxl
gXaaYabaXxl $
XZcZYZZafxmas .
fbYXXYYagxo
hVaaYaaaYxo dua
XYYYaaabixo so
WRUYSziZVxoa
XYVZYmeaXxoa #
TVabWtaZWxoa $
VWZYWlheVxoa .
XYZZZlZbYxoa @bills phone and internet
WYWaXqaaYxoa @deleting
YYaaYlZYXxoa @feelings and greetings
WYZaYlYdXxoa @groceries
XYYYYkfZXxoa @times and dates
XYXaXnZZZxoa @tools and materials
WXaaYkabYxoa an
qYaaZTYZYxoa bop
ZaZbXjYaYxoa bot
XZZaZjaZYxoa bua
TYaZWpbbXxoa ca
VXYaXvZYWxoa cai
YZYaXpfTVxoa di
XZYZZhbbYxoa dong
YZaaYjZYZxoa dum
YZWaYkabYxoa giao
YZZZZlaYYxoa gium
XZZaYpYYWxoa giup
ZZVXZjhWYxoa het
ZZYaYkZYZxoa ho
WXWaWrZZYxoa khoan
YZZaYiXeYxoa luon
aYZZZgaaZxoa luong
ZZYaahZZZxoa may
YYZbYdZfYxoa mot
YaaZYjYZZxoa muc
YZaaXmaXYxoa nha
baaZZXgZaxoa nham
aZbaXhaYZxoa nhe
gYaaadYYXxoa no
nYaaZVYZYxoa seo
ZaZaaXWYlxoa tai
ZaWZZiabZxoa tat
VWYZXsZaXxoa tien
WYaaYmaZXxoa ve
sXbbZSXYYxoa xam
hdaZXZaZWxoai
lWaaYYaZWxoay
kXaaYYaZXxoay $
jfaYUWYZbxoi
ifZZWYZaVxoi $
gXaaYZaaYxoi ga
gYZaZZbbYxoi mo
hYaaYZaaYxoi xeo
ffXXVaZacxom
jWZaZZbaXxom $
gWZZZZaadxom .
ekUYSbcVexong
WhaaZabbXxong #
bfZZZZbbXxong $
nWZaWcabUxong .
YcaaZZZYgxong @people and firms that pay
XjbaWaZaXxong @receiving money
iWabYZaaXxop
faaaYZaaYxoài
bVWZVofYXxoá
cgZaYaZaWxr
XgWbVWgXgxuat
aZZfaaZaXxuat @asking
WhbaYbabXxuat @pets
WhbaYbabXxuat chuong
ZYXXZZfagxuat file
kXZaXZaaYxuc
cZcWfbXXbxuon*
bacWfbXXbxuong
WeYZXaaafxuong #
aaYakXaZXxuong $
ZfdZXYaaXxuye*
YeYZXYdYfxuất
cWYgYZhXXxài
fXaaZZaaZxá
ZgabYcaaWxã
gXdZYZaaYxích
UYXaXrdYWxóa
hYaaYZaaZxúc
jgZaZSXXaxăm
gWfZbYaaWxương
cZZYYZYZjxỉu
gYaaZaaaYxịt
cWVUceXiby
hYaaZZbaYy $
ZZaZXYalXy roi
gbbZYZbaWy te
YZYZZZfYfya
iWZdbYZaWyarn
ZXekUXZYcyear
gWYYYaabeyear $
ZZgiVXWZcyear .
YZXhYaZabyear to
fVZeVXdXfyear*
gWXhYZdZWyearly
fXaZZaabYyearly fee
cYZZWYdZhyears
YXZZabZbgyears at
YZZYYbZbhyears old
gXaaYZbaYyellow
dbZUgVgVbyen
aaaafZaYYyen @correcting
YYYZYZaajyen @times and dates
afaaYZaaXyen xe
YZaaZZaYiyep
dWXYbbYXiyes
YYZZZZZYjyes .
bYeZfcYUZyest*
cZbafaYVayesterday
cZcbcZZUbyesterday .
faXZWZabdyesterday i
VXiVggXYWyesterdays
WYZahdZaYyesterdays lunch
WZdbUbVjcyet
VbbdVVXifyet .
UcTagbdVfyeu
ZYZakYYZZyeu .
gUZZdeaZVyoga $
fXZaZZaaayoga .
aTXVccgZhyou
bfVVWWadlyou .
WYfcVVibayou @asking
ZaXZiYWadyou @correcting
gaXZXiWcVyou @deleting
gafXXXbaXyou @games music and films
YYdZYYXbjyou @giving money
YYaaZZYbhyou @school and books
aaYYZZYZhyou @times and dates
XXabZZZbiyou @wages and income
YaXYYYiZdyou @wishing and planning
YZYZZZhabyou @work done for others
YaZZZZcZgyou a
kXXfVXdaVyou add
ZZZZZZYZlyou are
YZXaZZZajyou at
ZZaaYYZbgyou believe
abZaYfYaZyou delete
acXXZZlZWyou do
ZZYYgYYadyou make
XYabZZZbhyou pay
daYZgYbaWyou put
ZaYaYZiaXyou read
haZbZXZbYyou record
ZbfYYZcaYyou show
ZaZZYZfZcyou speak
ZbaaXiYaXyou take
ZbWfaZbaXyou tell
ZbYZZZXaiyou there
ZaaaZaWbgyou think
YbZZYZjaXyou understand
hVaaYZabbyoun*
YZXXYZXelyour
cWXXWXeckyour*
XYZYZYYdmyoure
YZaaZaZYiyoure a
WiccbYYZWyout*
WiYecYYaXyoutube
WgZaZaabYyoutube tra
XgYfYZZaXyt
YYYkZZaaYytd
ZYYkZZaaYytd .
adZaYZYZgyêu
XbXbfbcZWyếu
aUhcVVicXz
WWgcYXgYbz .
aWZZlXZZbzero
YYbbgaaZYzero its
ZZZZhZabXzero too
aXZZfZdaXzero*
ZfZZXYaaezip
fXZZcZaaYzips
eYdYgbXYWzoo
jYaaYZaZYzorb*
jYaaYZaZYzorblax
jYZaYZaZYzorblax $
VbWVkabgXà
fbaYaaYYaáo
faYZZZYYdô
gXaaZaaaYôn
XaZYccWgaý
XfaaZaaaYđai
QSXgZWahnđang
ShZdVYiYZđc
gXaZYZdaXđo
fWaaaaaaYđong
gZdXXYaabđào
fcbXYcZZYđám
UaZabcffVđâu
UVeaXbdXjđây
YagcXYWhWđã
jVaaXabaXđãi
gVZYaaZZdđèn
fYaaYZaaYđò
dZYcVbYZgđòi
UTXXjgVcgđó
eadXUYaagđóng
VYcYjYdUbđúng
iZYXYdXXdđăng
YaeVcbbXdđơn
fYZYWcYccđường
ThYcWYhYcđược
gZYaaZXYeđất
ZWcZWZYalđắt
YaZZWYaakđẹp
VccXdYZdcđếm
bYefWXXabđến
ecZacaaZVđền
YaTYdachađể
YWZZXZdZkđịnh
VVgXcbcXfđọc
gYZdZZZaXđốt
dZbfZaWaXđồ
gdgYVWXYađổ
bYXWdYbbfđổi
bbYYUYZZmđộ
XfZZYdfXXđỡ
cfeaYZZaVđợt
TeeWcYXZhđủ
ddYbUYYZgđứa
bWXYWdVkfđừng
UdXXbbXchơn
YYYaYaYZkước
feXXUedXZảnh
XZaZZaZahẩm
fYdZYaZaZắc
dbZZYZZYfế
gadZdXZZVống
cacUZVgZcở
YZZcfYbXaủa
gZZaaZaaXủng
chcYaYZaVứng
YfaZZcaaY️`
