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
export const SENTENCE_WEIGHTS = `ecZYcXWVf#
gbcYPVaYl# #
kfXUYXZZb# $
WUedhbTUi# .
WXWiYaZag# ?
hZYYbXYZc# @alcohol and going out
ebcbaaRVf# @asking
cdYYdcZaT# @bills phone and internet
dabXbUWcf# @buying
YVXYlcZXc# @correcting
ZfbWdXYYd# @cosmetics and hair
XchbXccUX# @deleting
gbXXcaZYZ# @drinks
ceXYWZgZa# @electronics
lZVYWhZZW# @games music and films
YiZYZYaaZ# @gifts and occasions
ddWbbWYYg# @groceries
fbXWbXaYf# @health and units
agYZdXZaZ# @hobbies and garden
XccWfYYZd# @loans and debts
gfbdaVYYV# @meals and snacks
XjXYdXZZc# @people and firms that pay
SiXYdYZag# @rent and housing
faXYeYYZa# @repairs and services
fdXVeZXZb# @savings and investments
dbacZVYXf# @times and dates
ebZZgaWWZ# @travel
dbdabUYYb# @wages and income
YZYWcYabh# @wishing and planning
acWYcYXZi# a
gXaaZaabX# adults
XZZaZaaah# again
cebbUbXZc# am
cVbebXYZd# an
bXfYTeXYf# and
fcZZXZZba# ao
kVZaYaaaY# balls
gaXfdYZaT# ban
gaYYfYZZY# bao
ZgYZWYabe# be
hYbaYZabY# beers
eYZaYXZYi# bi
jWaaYabbW# bich
hcZZWWbaZ# bo
aWaaXZbbh# bong
ZXZaaaaag# bonus
YYZZYZbbh# bring
ZZZYZZZZj# bugs
ehXYbYabU# buoi
YXZZiXYYg# but
dZYXbZYZh# by
ZiZZeYYaU# ca
eecWccZWV# cai
jdYYYdYZS# can
fbaaXabaX# cap
hcXYbWYZc# cay
edZYdbZaT# chai
bXfYZaZZb# chay
icgTZYXZX# chi
hXaaYaZbY# chia
ZgaZYabbW# chiec
hXaZZbabW# chieu
VgYYfYaaa# chu
deaZXZfaU# chuc
YiZZVfabU# chuyen
caYYdYYYg# cm
gUdVcaVYg# co
agYaaYaaW# coc
gYaaZZbaX# coffee
jWZaYabbW# coffees
YZgYXZabd# coi
XZZaZaabg# comes
egfXXYYZV# con
dbZXVZaag# cong
gaaaZaaaW# cp
hYbXfaWXZ# cu
YcbWXZXaj# cua
VkYafYabU# cuoc
jXaaYaabW# cuon
hUZZgZaaV# d
WdcYWZbag# da
UiZaZZaac# dat
TjYZdZZab# dau
eYUafVWcg# days
ccYYWYYZi# degrees
dcYZjZZaS# dem
WXkdYeXbV# den
dXZYYZYZk# diem
gWabYabbX# dinner
aYYYaaZbg# divided
dgYTVWWZn# do
WgZZZaaac# dogs
ebYagXZZX# doi
bgYYYZYaa# dollar
giYaXYZbU# don
YdZZYZZZf# done
bfVYVecac# dong
dbWdaWXYf# dua
eXYZXZaaf# due
WkZXYaYac# duoc
bWXicabaW# duong
ZeXXgYYZd# each
gTZZdZZZc# eggs
fdZaYaaZX# eleven
TeYdfYYYd# em
ZagYZaZZY# entries
fYYWcYYae# euro
YZahaZZaY# expenses
gXZbYZaZa# feb
YZaZZaaaf# fever
iWZbYZbbX# film
cZXfcZVWe# for
YbXXWYZao# from
eVZZXZZah# ft
hXZZVZaad# g
fYaZZaabY# gal
hdaaWZaaU# gb
bWaaYZbag# ghe
ZZcYcZhZW# ghi
hZbaVbbbW# giam
ZXfiXWabX# giao
VgZadYbbY# girls
XYXhZfZbX# giup
hcaaXZabV# goi
dgYaXaaaV# got
ZYYZaaZbg# gui
gXaaYaaaY# guys
abXVYbaYk# h
XYYYZeaag# hang
YcZZZZZZg# has
VfZZbaaZc# heads
XXaaYaabh# hip
VfWZdXZZg# ho
XgZaYXaad# hom
dfXXVYZZg# hours
cgXXYZZZc# hrs
bfYYVefZW# hu
cYZZhYZaY# i
ZZZaZYabg# if
ZeWYcbXYf# is
XYabhaaaX# its
VVddcZZZf# june
eaZZhaWWa# k
hWbaYabbY# ket
SkZafZbaV# khach
YXlUbedYV# khoan
hWZZeXXXg# khoi
ZZeegYYYV# khong
aeXWVZdZg# kids
baYYYZZZh# kilos
gUYYYaaZi# km
hWaZXabbY# kwh
deXWZXXah# ky
mUaaWadaW# l
bZZWZlbWa# lan
eZfbZZYaV# last
fcYYbYZZZ# lb
eWYZYZabg# le
XZZZZaaag# lemons
gXaaYaabY# lengths
ieXXdXeZR# lit
hbaaYZZaW# lo
hXZaXabbY# loc
mTaaSZbbc# lon
hTYXVXhZf# luc
iWZZXdaaX# luot
bfXYXVaah# ly
iZYXXXYYi# m
hZZaXaabW# mam
ZWfXXZabg# march
jUbbYaabW# mat
VhaZbZeYX# may
gVZfXabbX# me
jaZZXZaZZ# met
dcYYWZZZf# min
dchfWYXaT# minh
ZdYXXZZZi# minutes
gVaZWZZae# ml
fbYZVZYae# mm
hXXXWXYgf# moi
faXZXZfZa# mon
ddbfVXYZZ# months
ZXXXdZZal# more
dXaYXZZag# mot
gWaaZabbY# movie
dVgZeZZbV# mua
jWaaYabaX# n
gVdbWXXZg# nam
YbWgYZYad# nay
ZZZYZbabh# next
afaaXZabY# ng
WdYdWYcYf# ngan
caYYgWaYb# nguoi
TgWdebYYa# nha
YcZWfYYad# nhan
YZYYgYaZf# nhe
cbXYgYZaZ# nights
WXZZYfaZi# no
ccYXVZabg# nop
ZZaaiZaYX# not
dXYYYZaZi# now
YXZaZaabh# oak
YYbYfaabY# october
kcXVUcXZe# of
eUZZgWaae# off
eVZdaXYXh# on
bXZahZaaX# one
aWZafabbY# ong
XYYYYaZZm# out
aYYYZaaZi# over
gbZYXZZZd# p
kWZaXaaaX# pack
fZZaYaaaa# packs
WiYaeZbaV# paid
adXYYYZah# people
gbaYYaaaX# per
eXYXYaZah# percent
ZdZXXZaag# phong
hVaaZaabY# piece
hXaaYaaaY# pk
YYheYYZaY# pls
YXZaYaaai# plus
cZXXWaZZl# pm
ecXZWZYZg# pounds
ebZZhXbZT# qua
hVabZaaaY# quyen
ZXfZYXZZh# refund
ZVXXhdYYg# roi
YYZZYabbg# room
YgeXWfXYa# s
WfYcXZaZf# sau
YYZZZaaah# seconds
YYaZfaZab# should
mTYaWZccX# show
WfaaZaaaZ# sold
gZdZXZZaX# something
ZYZYZbabg# steps
YYaaZaZZh# still
WXYalZbbY# sua
XgZZfZaaV# suat
VadbXZZag# t
XjaaWabbW# ta
XZaaYaabg# tables
ZZaaZZhaX# tai
gUZZeYYZe# tam
UbYdVcZah# tang
YZgadXbZX# tay
VieZYZaaX# tet
dZafYWYab# thang
VYaakaabY# thanh
YeZZXYaaf# the
YZZaaZZag# there
YXYXYahbd# thi
ZZgYYZeaX# things
hWaZXabbZ# tho
XZZagfaXY# thoi
VbaafZabX# thue
XZaafZabY# tien
beXXeYUae# tieng
cWXYXeZZi# times
YXYYXfgWf# tin
hXXXXZbae# today
ZghdVZXaT# toi
fXabXabbY# tong
hWaaZaaaY# took
dVYbgYbYa# tr
bgZaWZbaZ# tra
gaZZbZaZW# trai
hWaZYabbX# train
aagYaZZaZ# transactions
UbdZdXcYd# trieu
acWZZfaZa# trong
hUZZWZbbe# trung
dYffUXWZd# tuan
cVYYWYiYh# tuoi
iXZaYZaaY# tuyp
iVXZWYZah# ty
fYaaZaaaZ# units
fcZZXZZab# up
fbZZXaabX# v
cWfXeZYaY# vay
efWXYYaab# ve
jUZZXedaW# vi
hVXZdYaac# vien
cfZaVYhZV# vo
eTciVYYab# voi
hXaaYaaaY# w
WgZZYaaab# words
fcYXVbXZg# x
gWZZYZaad# yr
liVUeYVVb$
idWXaXZZc$ #
mjVVcWVVZ$ .
lZaaWXZbY$ @alcohol and going out
fdXQgeaUc$ @asking
ibaaWZaaX$ @baby things
bhYYYaabX$ @benefits and allowances
hZWYVaYZh$ @bills phone and internet
gfVYZdYXZ$ @buying
WWZYpZZYa$ @correcting
jbZZVdaZV$ @cosmetics and hair
hZXZbcYWb$ @deleting
faYZZcZZY$ @drinks
hTZadXZYe$ @electronics
bcWXfaWXe$ @family
ebbWkZXWW$ @feelings and greetings
bdZZgZYaV$ @friends and flatmates
ahdVaWYZc$ @games music and films
ddYZUcaac$ @gifts and occasions
icXUcbXWc$ @giving money
jaXXYZYZc$ @groceries
cbYXabYYf$ @health and units
gdZZWbaaW$ @hobbies and garden
cfdYdWZYX$ @household things
iYYZVeZYZ$ @insurance taxes and fees
ZgbXadYaV$ @loans and debts
heaYXZaXY$ @meals and snacks
lTZZZYZab$ @medicine and doctors
beXYUfYZd$ @people one pays
hUaZWZaag$ @places
eiZVUcYYc$ @receiving money
bfWWkZYUb$ @refunds and paybacks
fVYYYgZZd$ @religion and donations
jdWWWbZYa$ @rent and housing
bdXXfYZZc$ @repairs and services
kbZYaZaZV$ @savings and investments
gcYYYcXYb$ @school and books
dhYYVaZZb$ @selling and takings
ekYZXYZZW$ @shops and brands
cWaaXaaah$ @sports
kXaaYZZaX$ @subscriptions
hhUUcbWYb$ @times and dates
gbWXbaZYd$ @tools and materials
hbXYUfZZb$ @transport
gbYZZYYac$ @travel
dhWWbaXYc$ @wages and income
eeXXVeZZc$ @weather and sport results
dcUcYcXVf$ @wishing and planning
ieZZbXYZW$ @work done for others
ghXXgVWXa$ a
XXaaiZaZZ$ actually
YhYXeWaZb$ after
daWXfXZZe$ all
dgZYYYZaY$ altogether
efXXTfXYd$ an
iaaaYZabV$ ao
fZaaZZaaY$ apiece
WhaaZZabY$ arrived
baYafYZaY$ as
jcXWUXZag$ at
gXZadcaYW$ ba
eiXaXYZYZ$ back
VkZaeYZaW$ ban
fZaaZaaaX$ bananas
YZXXjZXZg$ bang
geaYXbaaU$ bao
gWZaaaabY$ bap
iXaaXZbaX$ bay
fYaZbZabX$ bc
jdaaWYaZW$ because
gYaaYcaZY$ bo
gWZZXZaae$ bob
hWaaZaaaY$ bong
gWaaZZaaY$ breakfast
iWaaYYaaZ$ bun
aiZaXZabY$ buoi
hVaabZaaY$ but
XgYYXYaae$ by
faZYceZZU$ ca
kXZaXYaaY$ cafe
gcZaYYbbX$ cai
bgaaXaaaW$ cam
ciYZYYabW$ came
heZZXYaaW$ canh
hWaabZaaX$ cap
gYZaZZbaY$ car
fjXYWZaaW$ cash
hVaaZcaaX$ cat
hXabZZaaY$ cay
adYZhXaaV$ chan
keXXVZYZb$ chi
cbZXWZYah$ chia
jcWYXYaba$ chieu
cXUXiZYXh$ cho
RWYasdYaU$ chu
gVaaaaaaa$ chup
XcVXmZVXg$ co
dhYYcYZaU$ con
dXYaYfbZY$ cty
hYYZeZZaX$ da
bYZZXYaZi$ dang
cWZaWbaYi$ dat
hVZZedZZV$ dau
gYaZXZbZc$ de
jWaaYYbaY$ den
gbXXaiYVZ$ di
mTbbYabbU$ dien
fYaaYabaY$ diesel
dfVVciTVf$ do
dZXXdXYaf$ doi
iYYZaaZaY$ done
hcZaWZbbU$ dong
jdZZYZZYX$ dont
kWZaXabbW$ down
haYZTbaZd$ dua
hkWZWXZaW$ each
gZabXYaaZ$ entry
VlZaYaaaX$ etsy
gYZZcZZaY$ even
jeXZZZZaW$ every
kZaZVZZaY$ expense
egZaXXaaX$ extra
hWaaYaabY$ fitted
hiWUZaWYc$ for
XYbbhZZaY$ forgot
XleUbdVXY$ from
gXaaZaaaZ$ fuel
gYaaZZaaY$ gao
faaaZZaaX$ gas
VXYbifaZX$ ghi
hXaaWbabX$ giam
ZgZaYaZaY$ giu
WWaZgfYXd$ giup
YVYZheYYd$ go
gdZaWaZbW$ goc
eYYZfYZaY$ gom
gaZZdYZZW$ gone
gVXYXeaad$ got
iXaZXabaY$ groceries
gYZZcXYZd$ gui
WcZZdYgaX$ ha
XjaaXZabX$ haha
mUabcYZaW$ hai
hYZaZZaaY$ haircut
gXZZZcaaX$ hang
gWaaZZbaZ$ hanh
YgaaYYabY$ hat
feXYhaXYV$ he
XgZZYZaac$ hen
YhaaZYaZZ$ hes
ZXaahZbaX$ hi
iWZaYZaaY$ hic
bWZaXZabg$ hoa
WaZZYdZZg$ hoan
eYZaViZaX$ hoi
bdjYTdXaV$ hom
gXaaZaabX$ home
XhZZYaabY$ houses
cYaXkaVXb$ i
fjTTcVbYf$ in
fXaaZcaZX$ insurance
XgZaZZabY$ interest
jWZYdZZaX$ into
XjZaZZaaX$ invoice
UeYYcdXYg$ is
hcYYXcZZX$ its
WfaaZaabZ$ jars
gXaaYZaaZ$ keo
fVaaXZaae$ kg
UkYbYeaaW$ khach
YiaaWdaXY$ khoi
abXZZXeYf$ khong
YYaaYabZg$ khu
WVZbhgaZW$ kia
XScddeVXg$ ko
WVfYhbeXY$ la
jZYYWZZad$ lai
aUWajXYZg$ lan
aWaZYZabh$ le
afaZYZbbX$ lo
ahZaWYaaa$ lol
ZfYZddZaT$ luc
gdXaVUfZc$ lunch
VjZZVZZae$ luong
XXaaZZbbh$ ly
aYXYiVXai$ ma
WYaaXZaak$ mac
XdZZfaabW$ mat
XgZaXYZbd$ may
ffaaXYZZW$ me
jXZYbYaaY$ minh
ccYZXZYZg$ mo
cVYYoXXYb$ moi
hWZZZabbX$ month
fXaZZabbZ$ monthly
baYWfVYZj$ mot
gWbaYabbY$ mu
fhXaUdaZX$ mua
kWaaWaabW$ muc
aiYYeYZaV$ my
hYaaYZaaY$ n
jdYXYZabU$ nam
gYaaZZaaZ$ nasi
gXaaYZaaZ$ nem
XYZZZaaah$ next
WhYZWeaaY$ ngay
cXYZgZabX$ nghe
YYaahZaaY$ nghen
iXbZZZabW$ ngoi
geZZYYaaX$ ngon
fdaaWZbbV$ nguoi
WZXZnfaXT$ nha
bXZZidZWY$ nhe
XiZaZaabW$ nho
chYYYfXXY$ no
ZgaaXabaY$ noi
RSaapabZd$ not
gUYZgXZYc$ now
bbYYWXaYj$ nua
icZaXaZZX$ o
mXZVaYXWi$ of 1 digits
edYYVXXYj$ of 10 digits
kXZZXZYZc$ of 11 digits
lhWUeXVVa$ of 2 digits
jkUUfXWWa$ of 3 digits
gjWbcXVWY$ of 4 digits
nbWVfbXVX$ of 5 digits
ljWVaZWWZ$ of 6 digits
ijWUdXWWa$ of 7 digits
dlVVcWWXe$ of 8 digits
XdXdWXYZk$ of 9 digits
mfXUeXVVc$ of cents
cgXXedYZT$ off
gfcWSXZXh$ on
bXYaXdZZi$ one
gXaaYZaaZ$ ong
kWZaYaaaX$ ouch
hbZaXYabX$ paid
fXaaYbaaY$ parking
fXaaXebaX$ petrol
hXaaYZaaZ$ phan
aeYYchYYW$ phi
gXaaZZbaZ$ pho
hYZZXZbbZ$ q
YXYYfXabg$ qua
iVaaaaabX$ quan
fVaaZZYad$ quay
WXabhZbaZ$ quen
fVaZaZbad$ quy
dXYaXjZZY$ ra
fXaaYZaaZ$ raffle
jVaaYZbaX$ rau
fbbaYZaaX$ re
WjYaYaabY$ received
hXZaZabbX$ reduced
WaZaYgZZc$ refund
icZZXZaaW$ rent
YkVVeZXWe$ roi
gYaaZYaaY$ sandwich
YhZZeYaaU$ sau
fVYYcZZad$ sent
WgaaYaaaZ$ service
fbYZhXZaV$ she
iWaaXaaaX$ ship
YhbaYZaaY$ sinh
fYaaZZaaY$ size
faYYfcYZU$ so
XgaaZaaaX$ sold
bXZXYbabf$ song
XYabhabZY$ sorry
acZZiYZaV$ sua
iWZYcZZbY$ t
fgVUUdaad$ thang
kcVWfWYZa$ the
fZZZiXaZV$ they
cWYXXdXak$ thi
fhWWeWYYa$ this
gXaaZaaaZ$ thit
ZWZXsWbTc$ thoi
hVaaYaabZ$ thue
XdaahYZZX$ thui
iWaaZabbW$ thuoc
kgTUaWYYf$ tien
YiXYZabbX$ tieu
kZaaVYabX$ tip
WmZaXZaaX$ tips
oWeWeUXWa$ to
hiVXaWaaW$ today
XgZZXZaac$ tonight
ZcZZXZZag$ too
gXaaZaaaY$ top
dfZVfYYbV$ total
XgZbYZbbY$ toward
ffZZXZaaW$ towards
haabYZaaV$ troi
UieXXYYZf$ trong
YiaYWabbY$ tru
jUZbXabbX$ trua
aXaaXYbbg$ trung
kWYZWZabd$ truoc
YiYYWdXYe$ tu
eaZWXYZYh$ tuan
bgYYdZZaW$ two
hYabWZbaY$ ty
afaaWabbX$ uong
agaaYYabX$ up
ZgaZZaaaY$ usdt
hYbaXaabX$ used
hWaaZZaaZ$ va
ibXYZYYZc$ vao
dgYYVXZac$ ve
bfYYjdWYS$ vi
ZhaZdYZZX$ vo
bfXWWfebU$ voi
eVZaiYaaX$ w
XhaaYaaaY$ wages
lWYZbYbbV$ was
hWZaVebcX$ were
hYaaZaZaY$ why
dYXZiVYYd$ with
hiZZTYaaW$ x
iaYZWdZaW$ xang
kVaaYZaaX$ xe
iWaaYZaaZ$ xoi
USfhWWiWf?
RTfiWWjWg? .
efYZcXYYY@alcohol and going out #
jcXXbcYXW@alcohol and going out $
caWbheYTY@alcohol and going out .
gUaadZaaY@alcohol and going out @clothes and shoes
gXaaZZZZb@alcohol and going out @family
bWZYgYZZe@alcohol and going out @games music and films
cdeWVcfZV@alcohol and going out @giving money
XgZcYaZaY@alcohol and going out @receiving money
gXcacYZZX@alcohol and going out @wishing and planning
WhaaYabaY@alcohol and going out @work done for others
hVaaZZaaY@alcohol and going out and
jVaaZabbY@alcohol and going out for
fWaaZaaaZ@alcohol and going out n
hWaZZaabY@alcohol and going out ngo
eXZZYhaZX@alcohol and going out of
iXfZYYYaX@alcohol and going out voi
ZZVciYUXi@asking #
dfWYlUVVd@asking $
TUdhVXhad@asking .
YaUjYYgZW@asking ?
WVfhTWhba@asking @asking
dbeYUWbdZ@asking @bills phone and internet
cXfdZVbXa@asking @car fuel and parts
WWiYZdfYX@asking @deleting
ZXbbZZfaZ@asking @family
XZagXZdXc@asking @feelings and greetings
jUZXYcbZb@asking @friends and flatmates
gUZjWWaYc@asking @games music and films
TifeVadYT@asking @gifts and occasions
eVhfZZZYV@asking @giving money
XZfcadTXd@asking @health and units
fdYYXeZcU@asking @household things
bdbcUaZWf@asking @insurance taxes and fees
aZfbVZdVb@asking @loans and debts
gYffbWWYX@asking @meals and snacks
cagXXcWYb@asking @medicine and doctors
eWgaaXeZT@asking @people and firms that pay
addaVVbda@asking @people one pays
YXceYdgYU@asking @pets
dVZfdYdZX@asking @places
XchgaWVYY@asking @rent and housing
fVbhWZdYW@asking @repairs and services
acZhaYYXY@asking @savings and investments
bbccUZaYd@asking @school and books
YchXaYaYa@asking @selling and takings
bWecWZZYf@asking @subscriptions
WVdgeYdXX@asking @times and dates
ZdfcZVfbS@asking @tools and materials
cZiYZYYZY@asking @transport
XbgcZaabU@asking @travel
eVhebbZXS@asking @wages and income
ZUcbVcdda@asking @wishing and planning
dZgaVXaZa@asking @work done for others
adUWbccXf@asking a
YafVYaiZX@asking add
ZZeYcfXYX@asking added
YXkcYbWcV@asking all
aaYYYajaY@asking as
XZWdWbaZi@asking at
abYhZaYaY@asking bad
gXXZbYYZd@asking bang
XXdZhYYZd@asking been
ZZWhZaZba@asking better
bYYWXbiXe@asking biet
ZYidZZYaW@asking bua
gVZaaZaba@asking but
ZZahYaZaZ@asking by
gXYfZYZbX@asking ca
YYmYZYYaZ@asking cac
ZZZahYaZZ@asking cash
ZVdVZhXce@asking co
aYZhabZaX@asking cu
XYZYZZabj@asking dai
eUdWdeYeU@asking dau
gZZaYZdZY@asking day
XdWYfWjWb@asking de
aYacUfeYX@asking di
YZXdfYfZW@asking dollars
hYfbXYYZX@asking don
XWafYaXag@asking dong
XdZWVefdY@asking dont
YeZaXgYaY@asking double
gWcZbbYZY@asking e
ZahYZZZbZ@asking everything
YYXXZZfag@asking excel
fXXfZaYbY@asking expensive
TXbgiUdcV@asking for
faWXXgbYZ@asking free
VddefcWZU@asking from
WZcWbcalT@asking ghi
YZidYZZaX@asking gium
WXVcWieXf@asking go
ZaYfYaeaX@asking goes
ZZfZaaZbY@asking goi
bbYaZZfaY@asking happens
accfYXbaV@asking he
XcaafZaaY@asking her
cgXXXZhYX@asking here
aZbgZZYaX@asking hien
YaZYYejWX@asking hieu
XfZZafZZX@asking hit
aafZZZYbZ@asking ho
ZaYgZaabZ@asking hoc
aZiYYaYbY@asking hom
aZehZZWaW@asking hon
XeYgZZYaY@asking hop
VYacdcacZ@asking in
cXYaVYgbd@asking it
YYYYfdeYX@asking keep
XZhZgYXZX@asking la
aaXfeWZaY@asking lai
YbZZWgYae@asking lay
fWWkZXWab@asking left
WhZabYaaY@asking let
ZaYYZZXlY@asking luu
WWecZVhXd@asking me
VcbdcWZYd@asking minh
ZWehfYYZV@asking money
YXdhWZcbX@asking my
cXchWYcYY@asking nam
fZYaZdZZY@asking nhu
ZakZZYXZZ@asking nhung
cZXXXbaiZ@asking nua
VaejaVaYa@asking of
YUcdieWXZ@asking on
ZZcaXdfYW@asking one
ZagXaaZbY@asking ones
ZUdWhcaYa@asking only
cYYgXXZYg@asking out
ZafcaaYZW@asking over
aaYfaaZaY@asking per
XXZZhdYeV@asking phai
YZebXZfZX@asking play
ZTebfegXR@asking put
YdZhZaZZY@asking quy
XXdeYbYYf@asking r
YYgWXdVYh@asking ra
XZaafaabZ@asking read
WXejVeXYb@asking roi
ZXYYiYYda@asking said
eZZZYZkYW@asking say
XZgUYcgZa@asking see
cVaZdZbXf@asking so
XdecWYfYW@asking t
XXciWYbYd@asking ta
ZaZfYadaW@asking tai
ZaYYZZdfY@asking talking
ZgZaXacaX@asking tay
bbiZZZWaY@asking ten
fdZYXZZZZ@asking than
WaefVcWfX@asking that
UWhfXXeaZ@asking the
YZXfYaiZW@asking theo
adaaVajXV@asking there
ZZaYYYfZd@asking things
cWZafZaaY@asking three
aZfabZZZY@asking thu
VWfiZZWad@asking tien
ZaZYaaYZi@asking time
fXSaSanYd@asking to
VYedWWXeg@asking toi
YZZZZaZah@asking too
ZZXgaaabX@asking tram
YYjXYZdZX@asking tren
ZYWgaaZbc@asking trieu
aXfgZZWaZ@asking tu
XXXYdYhZd@asking two
ZbYYZaiZY@asking type
XYeYfeYZW@asking typed
YegYaZZaY@asking under
ZZbcYZhZW@asking use
YYecWYhYY@asking vay
YgZXXZZae@asking ve
ZdZWeXjWW@asking voi
hXZZZaaaY@asking washed
YXfgYdZaU@asking we
YZegZZYaX@asking went
YXYYfdZac@asking wish
YZcWeZjYV@asking write
WXYZjddZW@asking wrote
XTZXfegUe@asking you
aaXXaaXZj@asking your
YafbZWgZX@asking z
gabacXVaa@baby things
hWXeaYZZZ@baby things #
jeXXdWZYW@baby things $
cbefUbXWb@baby things .
VVZdgYYec@baby things @asking
jWZaYaaaY@baby things @baby things
gYZZXdbZX@baby things @family
iWaaZaaaY@baby things @games music and films
hWdYWXZdc@baby things @times and dates
YYZahaaaY@baby things to
WfZadZaaY@baby things went
XnaYXWaYc@benefits and allowances
XoZZaZZZV@benefits and allowances $
WjaaYaaaY@benefits and allowances @benefits and allowances
XjZZYaabY@benefits and allowances @giving money
WhbaZaaaX@benefits and allowances @health and units
bfZZXaabX@benefits and allowances @receiving money
UhWcXZfZa@benefits and allowances @times and dates
VhZaZaaaZ@benefits and allowances @wages and income
XfaaZaaaZ@benefits and allowances first
WgaaZabaX@benefits and allowances ki
haZUbaXYd@bills phone and internet $
ZUecfaYYZ@bills phone and internet @asking
hTdaXcXYd@bills phone and internet @bills phone and internet
YffYdYYYW@bills phone and internet @buying
gWaaaaaaY@bills phone and internet @car fuel and parts
aVZaaaYcf@bills phone and internet @correcting
YaYZYfeZZ@bills phone and internet @deleting
ZgeZVafZU@bills phone and internet @giving money
hWYdWZgaV@bills phone and internet @health and units
UkZaYYbbZ@bills phone and internet @people and firms that pay
haYXYcfaU@bills phone and internet @receiving money
WjaZYZabY@bills phone and internet @refunds and paybacks
cVZhYaabY@bills phone and internet @rent and housing
fXdZYZYab@bills phone and internet @shops and brands
cXUdYedYb@bills phone and internet @times and dates
jVXYcabbX@bills phone and internet @tools and materials
UdYZXZfZg@bills phone and internet @travel
WicZYcYZX@bills phone and internet @wages and income
iXYYcZbbW@bills phone and internet @weather and sport results
XWiVfcXYb@bills phone and internet @wishing and planning
hWaZZaabY@bills phone and internet and
aXaZYaabg@bills phone and internet ca
dVbgXYYZd@bills phone and internet for
XYZahbabX@bills phone and internet la
XgZaZaaaY@bills phone and internet money
XYaaYaZbg@bills phone and internet password
kVZYXabbY@bills phone and internet t
XYaagaabY@bills phone and internet thanh
fXZYXZZag@bills phone and internet thoai
gYaaYaaaY@bills phone and internet token
caWWgcXYd@buying #
heYXdXXZZ@buying $
fZZaXYaac@buying @alcohol and going out
aZhWZYeYY@buying @asking
jUfYYZaaX@buying @bills phone and internet
dScdVdYYf@buying @car fuel and parts
bVaYibeYV@buying @correcting
hXfYYaYbW@buying @cosmetics and hair
ZZXYcfgYW@buying @deleting
bWcZWdYZg@buying @electronics
fXYXfaaYa@buying @family
hWabZaaaX@buying @friends and flatmates
ddcaWeZaT@buying @gifts and occasions
iZeWabYaU@buying @groceries
iTZYddXZZ@buying @hobbies and garden
ZgZadXaZV@buying @insurance taxes and fees
hdcZWYaaV@buying @meals and snacks
dadXbcbZT@buying @medicine and doctors
hWaaZaabY@buying @people one pays
acXeVcbVe@buying @receiving money
UlZZXdcZW@buying @refunds and paybacks
eYfWWfYaZ@buying @rent and housing
gYcXYcaYa@buying @savings and investments
cdcXeZaZU@buying @school and books
hWZaZaabY@buying @shops and brands
dXZcZZXZf@buying @sports
gXabZZaaX@buying @subscriptions
YbhaVcYYb@buying @times and dates
fbbcaXaZU@buying @tools and materials
gXZaZZYYe@buying @travel
UebYYUece@buying @weather and sport results
ZYYVabced@buying @wishing and planning
eSYZdXZZi@buying a
iWYYYYfdW@buying and
dcWZVVXfi@buying cai
fXaaZaaaX@buying cap
aWZZhZebW@buying chung
cXZZYZcaf@buying co
hVaZcaaaX@buying con
bZgWcXYZb@buying for
YdiWXYdaW@buying from
dYXaXfgYX@buying ghi
YZaaYajaW@buying hieu
gYZaYaaaZ@buying hoc
YZbagZaaX@buying hom
eZfcWXZZb@buying in
ZZiZZaYaZ@buying j
YaYcZZfaY@buying la
gUabZeZYY@buying mau
ZgYZcXZaa@buying my
hYYaZaaaY@buying myself
ZZiZZaYbX@buying nhung
acYZYhYcW@buying nua
eWfadZXZX@buying o
cchYbXZZV@buying on
YXabgZaZb@buying says
fdXZUYeWe@buying sua
YZaabXZYh@buying thanh
dcabVcWXd@buying the
bWXYeZgaZ@buying tien
gWYZdZaaY@buying ung
hXaaZZabY@buying ve
YZYbYZegX@buying voi
ZcZYYbZZg@buying xe
ldWXYZYYa@car fuel and parts $
TcdafYVXh@car fuel and parts @asking
haYeWdZZV@car fuel and parts @car fuel and parts
XcYbVeZYh@car fuel and parts @family
cbVfaZXdZ@car fuel and parts @giving money
cWaZWZbbg@car fuel and parts @hobbies and garden
bfZaWeaaV@car fuel and parts @household things
hYYZcZcaW@car fuel and parts @loans and debts
fcYZXcaaV@car fuel and parts @places
dbXfVXZac@car fuel and parts @receiving money
WhZZcbZZX@car fuel and parts @refunds and paybacks
gTfYaYZZc@car fuel and parts @repairs and services
fWYZgYaaX@car fuel and parts @transport
aUgUfcbZZ@car fuel and parts @wishing and planning
fYZbZaabX@car fuel and parts a
gXaaYabbY@car fuel and parts again
gebZXYZaW@car fuel and parts and
hVZZYabbb@car fuel and parts at
gZaaYZaaX@car fuel and parts cu
hWaaYaabY@car fuel and parts dap
fYYZWgaYZ@car fuel and parts di
haYfWZZaV@car fuel and parts for
fYaaZZaaY@car fuel and parts hut
YZhYfaXZW@car fuel and parts la
gXaaYabbY@car fuel and parts man
XgaaZZabY@car fuel and parts moi
WgZZcZaaZ@car fuel and parts n
ZZXgZcaaY@car fuel and parts of
ZZZacfaYZ@car fuel and parts one
fYYZXdZfW@car fuel and parts roi
gbaZXZaYZ@car fuel and parts sau
WhaaYZbaZ@car fuel and parts space
ZZfYaaZaZ@car fuel and parts stops
XYZagZbbZ@car fuel and parts thanh
gXaaYabbY@car fuel and parts ve
iWZaYcaZY@car fuel and parts wash
kVZaYZaaa@car fuel and parts xe
geXYaaYWc@clothes and shoes
fbWdYYYYb@clothes and shoes #
mdXYVXZYb@clothes and shoes $
bdbZZaVWg@clothes and shoes .
bacZcYVWh@clothes and shoes @asking
haYbaZYZX@clothes and shoes @clothes and shoes
ccaZZcZdV@clothes and shoes @correcting
gXabZZbaY@clothes and shoes @cosmetics and hair
deZZbZaaV@clothes and shoes @feelings and greetings
ZgaZZZaaY@clothes and shoes @games music and films
ceXaUbYad@clothes and shoes @giving money
YgZZfYZaW@clothes and shoes @groceries
fUZXbbYaf@clothes and shoes @health and units
ZcXYYZaah@clothes and shoes @meals and snacks
ZfZcXdaaW@clothes and shoes @selling and takings
gZccXZZaW@clothes and shoes @wages and income
gadYXZZYZ@clothes and shoes @wishing and planning
cfaaYYZbX@clothes and shoes at
iUbaXbbbY@clothes and shoes cong
cbZZYgaYW@clothes and shoes di
XZaaaZZah@clothes and shoes do
acZYXYiaY@clothes and shoes du
gYYZWYaaf@clothes and shoes for
WhabYZabY@clothes and shoes lay
iUaaZaaaY@clothes and shoes phong
gXaaZaaaY@clothes and shoes resoled
WgZZYdabY@clothes and shoes roi
XcdYdcaaV@clothes and shoes so
ZbYXfaZab@clothes and shoes to
hYabZYaZZ@clothes and shoes two
WWWWjbaga@correcting
WdXYnZYVZ@correcting #
YaYbrUXSc@correcting $
UWbZgYdea@correcting .
YWZahYZZd@correcting @bills phone and internet
jVYZcdabT@correcting @buying
fWaaeeYYV@correcting @car fuel and parts
VVbWeaamX@correcting @correcting
WXZXagYha@correcting @deleting
WcaahYaaW@correcting @drinks
WaZaidZYX@correcting @family
cgZacWaYX@correcting @gifts and occasions
YVWccfYcc@correcting @groceries
eVZZZdXgZ@correcting @health and units
gcZaWbZXa@correcting @household things
ZVYYkdbVc@correcting @meals and snacks
bXZbhZZaX@correcting @medicine and doctors
ZVdYhWXbd@correcting @people and firms that pay
VeXaabZWi@correcting @receiving money
fXZZfadXU@correcting @rent and housing
WYYYgYdgW@correcting @savings and investments
WaYZecXXi@correcting @school and books
cXaafZaZX@correcting @shops and brands
ZabbXYYjX@correcting @subscriptions
WWWZjXfhX@correcting @times and dates
fXdYeXcXW@correcting @travel
ZWbbedUbb@correcting @wages and income
acccgWbWU@correcting @weather and sport results
YWbVedYhX@correcting @wishing and planning
UbYXgagdV@correcting a
YYZafaeZY@correcting amount
ZaZZgZcZY@correcting an
VZYZgZaZf@correcting ca
aZZZeYhYW@correcting co
XYaafaabY@correcting con
XXYZgZZjX@correcting di
ZaaagZaZX@correcting dollars
YZZaWbZmW@correcting dont
XZablZYYX@correcting gia
YZabgZaaZ@correcting ho
ZaaaYYagZ@correcting hold
YcZZgYbaW@correcting hom
UVZZnZdaZ@correcting it
XXaaiYZeW@correcting its
XYaakZcYW@correcting la
WWZajYaYd@correcting lai
ZZaaXYakX@correcting leave
iZaaWaZaY@correcting may
YYYZcbcWg@correcting minh
YZaZkYaYX@correcting muc
bXXXYYbfg@correcting my
dYZZfYcaW@correcting of
XYaajcZaX@correcting phai
ZaaafZZZY@correcting play
ZZZagZaaX@correcting qua
ZZfaiYWXX@correcting roi
ZVZYnebXU@correcting so
ZaaaXZZkX@correcting stop
ZaZagaZZY@correcting stuff
fWZbaXZYg@correcting ten
ZYaagYaaZ@correcting thanh
aXYZgaYfY@correcting that
ZZZaagZaX@correcting thats
ZRXXldccY@correcting the
aaaaWZagZ@correcting thoi
YbZWgbcWa@correcting tien
ZcXYcZbWg@correcting to
XXabcYZZg@correcting way
ZZaaWdagW@correcting y
hcZXdbVWY@cosmetics and hair
gfYZVYZaa@cosmetics and hair #
obYZcXZZS@cosmetics and hair $
abdYZYVag@cosmetics and hair .
cWcZgWXZe@cosmetics and hair @asking
XhaaZZaaY@cosmetics and hair @correcting
hYaaXaaaY@cosmetics and hair @cosmetics and hair
YfXYfXXYe@cosmetics and hair @giving money
jVaaXabbY@cosmetics and hair @household things
aWfZXZaae@cosmetics and hair @medicine and doctors
eXgZXYaaY@cosmetics and hair @school and books
gXdaYZabW@cosmetics and hair @shops and brands
gZdZXZaaY@cosmetics and hair and
ZfZZXbbbY@cosmetics and hair from
hXZZcZaaY@cosmetics and hair thai
VUcVakbhW@deleting
bYfaYfbUZ@deleting #
bXgYYlXTa@deleting $
RScYWgcla@deleting .
ZYaZXjYbY@deleting @alcohol and going out
YZZdbbahT@deleting @asking
ZYYZcfaaZ@deleting @baby things
bXbZciYYX@deleting @bills phone and internet
aWaYgcYYd@deleting @buying
ZXeXgfYXX@deleting @car fuel and parts
UZUbUqZgY@deleting @deleting
WYdZejYXX@deleting @drinks
XYcZVjYcb@deleting @family
WXbYUgciY@deleting @feelings and greetings
aWbcbiXXX@deleting @games music and films
dZdXgeXWV@deleting @gifts and occasions
babaYgZXX@deleting @household things
dWZabcfXX@deleting @loans and debts
XVYZfjYWd@deleting @meals and snacks
bZYZgcYYY@deleting @medicine and doctors
ZZbZgcYZY@deleting @people one pays
ZccXacccV@deleting @receiving money
cYXZggZXW@deleting @school and books
XYeagYZaZ@deleting @shops and brands
YZeZYfZYa@deleting @sports
XXbYcicaV@deleting @times and dates
abaWVibcX@deleting @tools and materials
dWaagbYZW@deleting @transport
aYXYgZYdc@deleting @travel
hYdWYdbbU@deleting @wishing and planning
YYaaZdZfY@deleting about
aaYZZiaZY@deleting all
aaZbXgZYZ@deleting bot
YZZaZhZZZ@deleting both
UbYaWkYgW@deleting cai
ZZhaWaeYY@deleting co
dZYZXcgYY@deleting cu
ZYgZceXXX@deleting cuoi
XdbZXbYhY@deleting da
abYaYhZZZ@deleting dau
YfbZXXYgZ@deleting de
YYYZcgYfX@deleting di
ZZXahcYcW@deleting do
ZZXZakaZZ@deleting everything
YWgWcccdV@deleting for
YZiZYcZaY@deleting from
YZYaXhYeZ@deleting ghi
gYZbbZaYZ@deleting gieng
aYXZWlXiU@deleting it
ZaaaZXZga@deleting lenh
XYYYXbYfj@deleting me
YYZaahaaa@deleting mine
aaZaZgZYZ@deleting minh
dYhZXaYZY@deleting moi
YbdYbfYXY@deleting muc
XZWYZbYbl@deleting my
YZWZibYYd@deleting nay
WaeXXieYW@deleting of
WeYaWjcZW@deleting one
ZZZaZfaZZ@deleting out
ZYaaYlaXY@deleting ra
dbgWXedXV@deleting roi
aYXZdfZaY@deleting so
bbYYaZhZX@deleting something
ZWaZYkWjT@deleting that
WUZZUvbaX@deleting the
ZYeaZgZYY@deleting tien
YYhZYcZZZ@deleting tren
YdfYZaZZY@deleting tu
ZZWZifZWZ@deleting vua
YaYaZfZaa@deleting with
kYabaUZYZ@deleting xam
fbYYdcWXa@drinks
lZYYXZZZZ@drinks $
aaZcbdUUg@drinks .
faYZYYYad@drinks @bills phone and internet
egZcVZbaV@drinks @drinks
XfZYdYZYc@drinks @health and units
fWaaZaaaZ@drinks @meals and snacks
ZdWZWaZbh@drinks @medicine and doctors
ZYfZccXYa@drinks @times and dates
VgaabZaaZ@drinks @wages and income
XYaaYhaZZ@drinks di
iVaaYZbbY@drinks for
fXaaYZaab@drinks leo
gYabXabaY@drinks n
WfZZXZZae@drinks on
YZZZYZbag@drinks roi
WXaakZabY@drinks thanh
YZaagaaaX@drinks to
lUaaYaaaX@drinks voi
gYaaYZaaZ@drinks w
gbXWYcaYc@electronics
jdZaTbXaY@electronics #
mYXYaWYYe@electronics $
VYaZbaccd@electronics .
aadXgWYWe@electronics @asking
bXaaYfaaY@electronics @people one pays
bcZZWYgeV@electronics @receiving money
WfZaYdaaa@electronics @refunds and paybacks
ffbXUfVYZ@electronics @times and dates
hZbbWZaaX@electronics case
UiaaZZZZc@electronics cu
gXaaaaaaX@electronics ki
YZaafZaaY@electronics la
ccYWZWdYf@family #
hfWWfWYZY@family $
VXcbbabbd@family .
fadYWeZZV@family @baby things
dafWZcZYY@family @buying
cbYYXcYZf@family @clothes and shoes
TebXfdebS@family @correcting
baXXagadU@family @deleting
XfZcgYZaU@family @drinks
UfcXYdXea@family @electronics
aUZUcdYff@family @feelings and greetings
VkbbWbaXX@family @giving money
eaXdVaYbc@family @health and units
faYZWXaZg@family @meals and snacks
fWbWcaYZb@family @places
XcWXaXffb@family @refunds and paybacks
eYaWVeXZg@family @religion and donations
fbfZXYaaV@family @school and books
faaaYaaaX@family @sports
gYcYXcaaX@family @tools and materials
cUZYdbZZf@family @transport
ZYXcWYcdf@family @travel
ddXZVheZT@family @wages and income
cabVZaada@family @weather and sport results
gYaaZZZbY@family @work done for others
acYbaWXbg@family a
gXZZYZabb@family at
XgdaXXYZc@family bay
fWZYZdaaZ@family biet
ZYeZZYZaf@family by
ZgZZXZeaY@family ca
ZZZZaagZZ@family cach
eWZZZgaZY@family cai
WhYZgbZZV@family dua
WjaaYZaaY@family dui
fXaYYYaae@family giu
UkaaYZbaY@family goi
aleZWYZZU@family gui
eVaaZZabc@family hoc
gegZWYYZT@family in
gVYddZZaX@family lai
hUYcdYeYW@family lam
dcZYXZYYf@family lay
agZaYZbbX@family ly
fWZcXZYYh@family minh
dZgYYZZaY@family mo
YgZeaYZZY@family moi
bhcXXYYZa@family nam
XdYZYZYZj@family ngoan
XhaZXdZcW@family no
ZicaXZZaX@family o
gWYZdcaaW@family on
fXabZZbaZ@family out
dXZcXYaag@family phai
XjYZXZebW@family put
VjaaZaaaX@family slipped
XZWahbdYa@family so
XgdZaXaaa@family tam
XVfdVZYai@family thieu
WhaaYdaaW@family thin
bbXhZXYYa@family tien
gVYYdcWXg@family to
cZYXXZYYl@family tram
bbbddbWcT@family tu
ZaZZaZgaX@family use
aXZYWgXXi@family vao
YWWeeXfYc@family voi
WhaaZaabY@family x
iVZZZYbac@family xin
YaYYaZYch@feelings and greetings
eaafaWWXd@feelings and greetings #
fgZWdbXWX@feelings and greetings $
VWbZcZYbj@feelings and greetings .
ZZgZXZaZe@feelings and greetings ?
bZXXaVWfj@feelings and greetings @buying
YfZaXbZeW@feelings and greetings @car fuel and parts
VUYZlWciY@feelings and greetings @correcting
cXVYVjXjY@feelings and greetings @deleting
ZcYUbbYbh@feelings and greetings @family
bYWVXdeUm@feelings and greetings @feelings and greetings
dXaZZZZZg@feelings and greetings @friends and flatmates
YffXXWdYb@feelings and greetings @games music and films
YYZaYgZad@feelings and greetings @hobbies and garden
gXaaYZbbY@feelings and greetings @insurance taxes and fees
faaaYYaaX@feelings and greetings @meals and snacks
feaaYZZaW@feelings and greetings @places
dbXeaWZgV@feelings and greetings @tools and materials
ebXYVchXZ@feelings and greetings @travel
ibZZWZaaZ@feelings and greetings @wages and income
ZcYYcZYZf@feelings and greetings @wishing and planning
fXZZZZZYg@feelings and greetings a
gZaaYZaaX@feelings and greetings add
XYdYZaaag@feelings and greetings and
ccYYWcYWj@feelings and greetings for
ZaYYXYaZm@feelings and greetings ghe
gWZadYYcY@feelings and greetings ghi
cZYaZYaaf@feelings and greetings giao
WWZZYZfZj@feelings and greetings han
XYZZfddZW@feelings and greetings la
YZZZZZabg@feelings and greetings lam
YYZZdZZag@feelings and greetings nam
aWhYcZZZa@feelings and greetings nay
cYYZZZZag@feelings and greetings new
ZaaYZaaYg@feelings and greetings nhieu
ZZZaZYZZi@feelings and greetings one
XgaaZZaaZ@feelings and greetings part
aaXYWaYWq@feelings and greetings qua
aaZZYhaaY@feelings and greetings take
YZYZZZZZi@feelings and greetings tavi
XaYYWcZci@feelings and greetings that
aYaaYYZYj@feelings and greetings thats
ZaYaaZYZh@feelings and greetings there
ZaaaYaagX@feelings and greetings thoi
dfVXXbZZe@friends and flatmates
leZYUYZbW@friends and flatmates $
WbUcWbcbi@friends and flatmates .
cVcZabaca@friends and flatmates @asking
XgZaYZZac@friends and flatmates @buying
ZfaZYYeaX@friends and flatmates @car fuel and parts
ShaZdebYX@friends and flatmates @giving money
gXYbcbbZV@friends and flatmates @loans and debts
fadYcYZaW@friends and flatmates @meals and snacks
bZYcXYaZf@friends and flatmates @receiving money
UmaaYYbbY@friends and flatmates @refunds and paybacks
ViaaZaabX@friends and flatmates @rent and housing
hTXdXfXXe@friends and flatmates @wishing and planning
ZaaZYZaZg@friends and flatmates co
gaaaYZaaX@friends and flatmates for
XfabaaaaX@friends and flatmates ha
ZYZZZaXbh@friends and flatmates la
hXaaYZaaZ@friends and flatmates my
aZYaaaYag@friends and flatmates ten
gWaabaaaX@friends and flatmates to
gcaXZXYZb@games music and films #
mgXWWaZXW@games music and films $
gWaaZaaaY@games music and films @alcohol and going out
VZdZdfXYc@games music and films @asking
afYYcgZXW@games music and films @deleting
daeXYgYZW@games music and films @family
iaZaXZabW@games music and films @games music and films
ZiXYZaabY@games music and films @gifts and occasions
YbgXYYZae@games music and films @health and units
ZWXXeZZbh@games music and films @places
XgccYbYZZ@games music and films @receiving money
faYZYdaaX@games music and films @selling and takings
fXZaaaaaY@games music and films @subscriptions
ZagdUbbXZ@games music and films @times and dates
cYfcZYZbX@games music and films @tools and materials
fYcZXZaZa@games music and films @transport
UheaacXZW@games music and films @wages and income
bdebXaZaV@games music and films @weather and sport results
ZYfdZZYaY@games music and films all
gWZaaZaba@games music and films but
ZZaZZhZZZ@games music and films di
fbZaXYaaZ@games music and films doi
iVaaaZaaY@games music and films elixir
YafYaaabZ@games music and films everything
fVXhYZaaY@games music and films for
XVgdXdeaU@games music and films me
gXaaYbbaX@games music and films set
WdiVeYXdV@games music and films the
XeYZcYYZf@games music and films to
XZXjaZaaY@games music and films tu
eYXXgYYad@gifts and occasions #
jgWXTaaZa@gifts and occasions $
aadaaaWVg@gifts and occasions .
gYaaXabaY@gifts and occasions @baby things
acgbXYaZW@gifts and occasions @buying
cZYZgZZXb@gifts and occasions @correcting
hbdXcbZZS@gifts and occasions @family
geXXYecZT@gifts and occasions @gifts and occasions
fabfaWYaV@gifts and occasions @giving money
VjdbaYaaW@gifts and occasions @health and units
cVdZddaaX@gifts and occasions @insurance taxes and fees
hXZaZZaaY@gifts and occasions @loans and debts
iZZaZYbbX@gifts and occasions @meals and snacks
YhXcWXaad@gifts and occasions @receiving money
afZZYZbbZ@gifts and occasions @rent and housing
UcccgZaaW@gifts and occasions @selling and takings
cUZYfYabd@gifts and occasions @tools and materials
VgYcYdZaZ@gifts and occasions @work done for others
VhaaYZbbZ@gifts and occasions at
jXYZZXaac@gifts and occasions for
XhZacYaaY@gifts and occasions from
YZZahZaaZ@gifts and occasions la
dXYYcYZZf@gifts and occasions me
agdXaYaaW@gifts and occasions money
YYXfYaZZg@gifts and occasions nay
XXeZgZabX@gifts and occasions so
XYZbhYbbY@gifts and occasions thanh
ejVVaZYYc@giving money $
cVbbbcccV@giving money .
YZXhYYeZa@giving money ?
XbgfaZYaV@giving money @asking
bYbaXZYYh@giving money @bills phone and internet
hcXaXYZaZ@giving money @correcting
aeYgYYaaX@giving money @cosmetics and hair
VWYVjhXeZ@giving money @deleting
ZfcXceZZT@giving money @drinks
cUXdXccZe@giving money @electronics
hZbbaYWYa@giving money @family
adbWRbacf@giving money @feelings and greetings
faXgXbXaX@giving money @friends and flatmates
ZhXZXaZYd@giving money @gifts and occasions
cUbZgXbZb@giving money @insurance taxes and fees
WdXfXYaad@giving money @medicine and doctors
hdabaXZaU@giving money @people and firms that pay
gZXZaXaac@giving money @people one pays
dWXgZbZZZ@giving money @places
aVbffccXU@giving money @religion and donations
cZcbaWXZf@giving money @rent and housing
beafVcZaV@giving money @repairs and services
bfVeaYZYb@giving money @school and books
ZhZZXcZaX@giving money @shops and brands
dbfZXcYaV@giving money @sports
aXYZXccYg@giving money @subscriptions
YaefccUaV@giving money @times and dates
eZZbdfXYT@giving money @tools and materials
XbeVaZaXg@giving money @travel
gaYcTdaZZ@giving money @wages and income
gYaaWcYdY@giving money @weather and sport results
dYZcUaaYf@giving money @work done for others
fXdabacWW@giving money a
hWZaYZaab@giving money anna
gWaZYeZaX@giving money bai
gYZYYZebY@giving money bang
eXXfZZabX@giving money ben
gWaaZaaaZ@giving money both
YZVWfjbeU@giving money cai
YdbYUecXd@giving money chu
gaaaYYaaZ@giving money cu
VfabXZaad@giving money cua
XaYXcWbdg@giving money de
VhXdfYeWV@giving money di
ZfaaYabaX@giving money dot
XgccYYbaW@giving money du
UekWXadZW@giving money from
YZoWZaXaX@giving money gi
fhZYXYZZY@giving money gui
efYZcWaaV@giving money her
gcXYccYZW@giving money him
gXcaYYaaZ@giving money ho
WaXcdYZZf@giving money hoc
XWfYefYaY@giving money hom
jVZaXZaZc@giving money hung
VdgbUccXb@giving money in
haXZbgZWV@giving money it
dYZXZagbZ@giving money khac
WgaaZaZba@giving money kho
XYXhYaabc@giving money khoang
bfWabddXU@giving money lai
gTXZUXfaj@giving money lan
XgabYZdaW@giving money len
WhZeZZZaY@giving money lo
fZfZXZaaW@giving money lop
aZaaWXbbg@giving money ly
YhecZZZWW@giving money me
TheaVcdVa@giving money minh
WYVgcYZZg@giving money more
WdgZWgYZW@giving money muc
iYcWXZXZf@giving money my
gXbaYZbaY@giving money na
XXXbYXlYe@giving money nao
abWhZaYaZ@giving money nhat
ZZXkZaZbX@giving money nhiu
gXaaaZaaY@giving money nho
aZjXaaXbY@giving money nhung
iVZaZZcbW@giving money no
XYZZaabah@giving money nothing
hcZbXYZbV@giving money nua
WfYhYZaaX@giving money nuoi
aXWiXaZZf@giving money of
fbZaYXabY@giving money off
acbiaaWYV@giving money on
XYZabgabY@giving money one
ZaZZaZgaZ@giving money or
TgeXfbZYW@giving money out
YabWZZaYk@giving money over
YZYiZaZaY@giving money per
gaYYYYZbd@giving money phong
TeVgjXXYc@giving money qua
iWYdZYaaX@giving money quy
ZbYYegZYW@giving money r
XadabjXYV@giving money ra
ZcfTYfXbZ@giving money roi
bVcafbfYU@giving money so
UicfWdYZV@giving money t
cccYWWYZg@giving money tam
jXYZbZaaW@giving money thang
WhaaYabaZ@giving money their
beZadZaaV@giving money them
XdZaagabV@giving money thieu
XdcfWaXZc@giving money tien
VYbddXaYf@giving money toi
jVaaZZaaY@giving money tom
YcaZgZaXZ@giving money tron
aZeWkYXZW@giving money vao
bYZZZZjZX@giving money voi
WYedXYYag@giving money xin
gbWabWYZc@groceries #
jdXWcWYYa@groceries $
ZZaZdbVYg@groceries .
abYfaaYbX@groceries ?
bdZcUWcZe@groceries @buying
hWaaYabaY@groceries @cosmetics and hair
iVZZeZaaX@groceries @drinks
gXaaYZbaY@groceries @electronics
cYddaeVWZ@groceries @family
WicaWabbX@groceries @gifts and occasions
YgbXUdbZc@groceries @health and units
afZdYZZaX@groceries @hobbies and garden
gXdbWXZZd@groceries @household things
iUYYWbbYf@groceries @meals and snacks
cZYcYXZaf@groceries @places
YgZZcZaaX@groceries @school and books
XfeYcYZZY@groceries @selling and takings
ZZccgYZZV@groceries @tools and materials
aUYfXZeae@groceries @travel
UcacadbYb@groceries @wages and income
ZiaaXZabW@groceries at
ZeeYeYZaV@groceries ban
fYaaZZaaZ@groceries bap
agZeXYZbX@groceries ca
beZYXfXZb@groceries doi
fYaaZaaaZ@groceries feed
iXaZXabbX@groceries for
iVaaZabbZ@groceries from
YZXiaaabX@groceries khoang
XbcXgYYZc@groceries la
hWaaYaabZ@groceries littmann
VbaZXaabi@groceries noi
gYaaZZaaY@groceries nua
YVWfaYdXi@groceries qua
WdYXgXcYc@groceries ra
bfZYZYbaZ@groceries roi
fYaaZaaaY@groceries roll
gYaZXdZdX@groceries thoi
ViZZeZaaW@groceries to
YgZaYabbX@groceries ve
YYaaZhbaY@groceries xoa
eeVaVWaYi@health and units #
gdXYdXYYa@health and units $
baaaXaUaj@health and units .
hXbaYZabY@health and units @alcohol and going out
aYXXhZbZc@health and units @buying
bfZYXZdYZ@health and units @clothes and shoes
dVccbcZcU@health and units @deleting
bVYXeccXf@health and units @feelings and greetings
abcXXZZag@health and units @friends and flatmates
cdadYaZbU@health and units @giving money
ecaaUdaXZ@health and units @health and units
hZZYcZZaX@health and units @medicine and doctors
bebaWeaaV@health and units @people and firms that pay
aYWdWXeZg@health and units @pets
YgafYZYaV@health and units @places
UfceYWdYZ@health and units @receiving money
UeYfcZZZa@health and units @rent and housing
UhZZdYZZc@health and units @selling and takings
gXaaZaZab@health and units @subscriptions
ZXZcaWcag@health and units @times and dates
VieaXYdaV@health and units @wages and income
ZZYfZZWad@health and units @wishing and planning
bZYZZZZaf@health and units and
WgZZYZZad@health and units at
YXZaaaaaf@health and units by
hWYYeXZYc@health and units cai
VXaagZaac@health and units gia
UeeXWYYZk@health and units in
XYaagZdaW@health and units la
abaZWdZYf@health and units moi
XfcaZaZaX@health and units mu
bXaafaaaW@health and units nem
hXbaYZaaY@health and units off
WYXdfXYhZ@health and units on
XdYZYYbbf@health and units out
XXaZffZYZ@health and units r
YUXVVfgff@health and units roi
fVcbdcXYX@health and units so
adXZTecYe@health and units ta
XYabfabaY@health and units thoi
ZXehZZZbW@health and units tien
XbaZaZZaf@health and units toan
gXabZZbaY@health and units xop
iXYXYbYZd@hobbies and garden #
hbWVeYXXf@hobbies and garden $
VaWfgcXYb@hobbies and garden @asking
eaZcccYZV@hobbies and garden @buying
hYXeXYYab@hobbies and garden @giving money
VjbaXaabX@hobbies and garden @household things
YcZgYZaaY@hobbies and garden @insurance taxes and fees
gXaZZaaaY@hobbies and garden @religion and donations
hXaaYZaaZ@hobbies and garden @repairs and services
UlZZYaaaY@hobbies and garden @selling and takings
ViYZcYZab@hobbies and garden @times and dates
hWZYYZZad@hobbies and garden @wishing and planning
gaXdXcZZX@hobbies and garden and
ZhZZYaaaW@hobbies and garden at
fdYYXZfaW@hobbies and garden for
VgdYYbZZc@hobbies and garden in
WhaaYZaaY@hobbies and garden on
fcYXZaYYd@household things
mdXYWYYZY@household things $
acZaZZWYg@household things .
abYaeYcVb@household things @asking
cZZZXYbaf@household things @bills phone and internet
gUZbfbZZW@household things @buying
YaaZfZaaY@household things @car fuel and parts
bjaaWaZZV@household things @correcting
iVZZZabbX@household things @drinks
hWaaaaaaX@household things @electronics
YdYeaXYXg@household things @family
XfZahYaaV@household things @people and firms that pay
eVaadZbbX@household things @people one pays
abYffYcZT@household things @receiving money
gXZadbaZW@household things @rent and housing
WhaaYcaaY@household things @selling and takings
faaaZZaaX@household things @tools and materials
XfaaXYZad@household things @travel
cWXdfeXYY@household things @wishing and planning
YffXXXYZd@household things @work done for others
aXaaZaaZg@household things again
afZaYcaaW@household things and
bbZZXYaZf@household things at
fYaaYaaaY@household things cu
dXZaZaZgX@household things di
gYYZXZaad@household things from
fYaaZZaaY@household things hoc
gXdaYZaaX@household things hoi
iVaaZZaaZ@household things lady
iWabYZbaY@household things nhua
YZZaZcZgY@household things no
dfZaYaZZX@household things one
XZZdgYabY@household things so
bXZaXkaZX@household things the
hXbaZYaaY@household things voi
fdZXcbXXZ@insurance taxes and fees
ldWXbYZYX@insurance taxes and fees $
VcacdcZXZ@insurance taxes and fees @asking
ViaZZabbY@insurance taxes and fees @benefits and allowances
hWaaZZaaY@insurance taxes and fees @car fuel and parts
aaYaXgZcY@insurance taxes and fees @deleting
ZaZZgcZaV@insurance taxes and fees @family
YjZaWdZaV@insurance taxes and fees @giving money
gYfYfWYZW@insurance taxes and fees @insurance taxes and fees
hXabZZabY@insurance taxes and fees @people one pays
fdcXVbeZT@insurance taxes and fees @receiving money
TlebbYXYX@insurance taxes and fees @refunds and paybacks
XhaaYaaaY@insurance taxes and fees @savings and investments
fWaaZbaaY@insurance taxes and fees @school and books
YbecUaZXf@insurance taxes and fees @times and dates
gXeYXZZbY@insurance taxes and fees at
WZbZgabbY@insurance taxes and fees con
fXaaZaaaZ@insurance taxes and fees first
YgdZXZabY@insurance taxes and fees from
iWZaYbaaY@insurance taxes and fees me
gXaZaaabX@insurance taxes and fees nhan
gYZYYZYad@insurance taxes and fees on
VYaZiZabZ@insurance taxes and fees ve
gbbZZZaaW@insurance taxes and fees y
igWWZWWZe@loans and debts $
XaedcYeUY@loans and debts .
bSXbfbYae@loans and debts @buying
VgadZWcYc@loans and debts @family
WhZaZcZaX@loans and debts @friends and flatmates
iQccbYXZc@loans and debts @insurance taxes and fees
gXZZfYcaW@loans and debts @loans and debts
XhbdZYbYW@loans and debts @receiving money
gZXZXcZab@loans and debts @wages and income
XcWfdXaYb@loans and debts @wishing and planning
cXXbZZYag@loans and debts ben
iWaaaaaaW@loans and debts binh
fYaaZZZaZ@loans and debts for
dfZaYYZbX@loans and debts him
ZgXaXYZaf@loans and debts lan
WeWXVbeYi@loans and debts me
bZZaXYZZj@loans and debts minh
iaYaYYbbW@loans and debts the
XhfWZaYbX@loans and debts tu
gcYaccWWY@meals and snacks
kbXXbcYZV@meals and snacks $
ccaWbfUVf@meals and snacks .
dVXiedWXY@meals and snacks @asking
XcYahdZYW@meals and snacks @correcting
bYZaZgaZZ@meals and snacks @deleting
agaaXZbaY@meals and snacks @drinks
aZYYadYYg@meals and snacks @family
VbYbfeYXb@meals and snacks @feelings and greetings
gZYfbXaaV@meals and snacks @giving money
gYaaYZaaY@meals and snacks @household things
gXZaXdabY@meals and snacks @insurance taxes and fees
hbWXYYZYe@meals and snacks @meals and snacks
YfZaYabbY@meals and snacks @medicine and doctors
gXaaYaabY@meals and snacks @pets
dfYcWYabX@meals and snacks @receiving money
dYgYYZZaZ@meals and snacks @religion and donations
fXYXWaabe@meals and snacks @school and books
gWaaYdaaY@meals and snacks a
fdZYaYcaV@meals and snacks and
jUZZWYabd@meals and snacks at
gWaaYZbbZ@meals and snacks cay
iWaaXZbbZ@meals and snacks cong
fXaaYaaaZ@meals and snacks da
nXYaXYbbV@meals and snacks for
iZaZbXYZY@meals and snacks go
fWaaaaaaZ@meals and snacks hang
hYaaZZaaZ@meals and snacks lemak
gXaaZZaaZ@meals and snacks long
jWbbXZabW@meals and snacks o
kUYdbZaaW@meals and snacks on
fYaaYZabY@meals and snacks sa
hYZaYaabY@meals and snacks stuff
gXaaYaaaZ@meals and snacks tai
XWaahYaZe@meals and snacks thanh
gWaaYZbaZ@meals and snacks thuong
WcaaiYaaW@meals and snacks to
jVdZZYZaX@meals and snacks voi
iWeaXYaaY@meals and snacks w
iUZZWcZac@meals and snacks with
gXaaZZaaZ@meals and snacks xoi
dbYdTbYZe@medicine and doctors #
ndZYUXZZY@medicine and doctors $
bbbZaUcWg@medicine and doctors .
fUabadWYe@medicine and doctors @asking
hWaaYZbaY@medicine and doctors @drinks
iXZZZZdaW@medicine and doctors @feelings and greetings
dWdacbZaV@medicine and doctors @groceries
gXZaXYabc@medicine and doctors @medicine and doctors
XdccVdcZZ@medicine and doctors @receiving money
VjZaYabaY@medicine and doctors @refunds and paybacks
fYaaZaaaY@medicine and doctors @repairs and services
ZcciZWXYa@medicine and doctors @times and dates
fYaaZZaaY@medicine and doctors again
fWeaZYaaX@medicine and doctors in
ZYhYXYcZc@medicine and doctors lai
fXaaaaaaY@medicine and doctors nhi
gXYbZaabY@medicine and doctors o
YXYZeZabf@medicine and doctors on
gWXafZaaX@medicine and doctors tim
YZfaZZabY@medicine and doctors tu
dYaYZaXaf@medicine and doctors voi
jgWZbYZZU@people and firms that pay $
XYeXXbXai@people and firms that pay .
UlaaYZabW@people and firms that pay @benefits and allowances
XcgYYdaaX@people and firms that pay @bills phone and internet
UdaYccbXd@people and firms that pay @buying
WfZaZcaaY@people and firms that pay @car fuel and parts
XfdZWbZZb@people and firms that pay @family
XfYZdcZZX@people and firms that pay @gifts and occasions
SjeYbdXXY@people and firms that pay @giving money
aaWXZbbYg@people and firms that pay @loans and debts
faYaYYafW@people and firms that pay @meals and snacks
YiedVXZaW@people and firms that pay @places
WdaeZdeYT@people and firms that pay @receiving money
ZgXZbeZcU@people and firms that pay @refunds and paybacks
bgZaYZaaY@people and firms that pay @rent and housing
eWYZZZYag@people and firms that pay @school and books
gaYaZZaaY@people and firms that pay @shops and brands
VcdafYabX@people and firms that pay @travel
QjhadaYXW@people and firms that pay @wages and income
ZTcWcZWej@people and firms that pay @wishing and planning
gYaaYYaaY@people and firms that pay an
YYaaZgaaZ@people and firms that pay bom
iWaacYaaW@people and firms that pay che
XhaaXZabY@people and firms that pay cu
VgdYYbZeX@people and firms that pay da
VgabYdbbW@people and firms that pay doan
VjeZYYaaX@people and firms that pay from
XfZZYaaad@people and firms that pay goi
YhddXYZaW@people and firms that pay in
VkabYZabX@people and firms that pay lay
XgYZYcaaY@people and firms that pay money
XZZbgaabX@people and firms that pay o
fVZZYYZag@people and firms that pay say
ZWZaZZabi@people and firms that pay says
YWZaZYbbi@people and firms that pay still
hWYYbYeaX@people and firms that pay to
ZaZZdYZhX@people and firms that pay vo
faaXbcXXb@people one pays
jeXZdXZZU@people one pays $
cWebceYVX@people one pays .
kYgZVYYZV@people one pays @car fuel and parts
eXZafXZZb@people one pays @correcting
gWaaXabbY@people one pays @electronics
SjbaTfYYe@people one pays @giving money
hZaaWZbaW@people one pays @household things
iWaaXZbbY@people one pays @insurance taxes and fees
TkabWfaZW@people one pays @refunds and paybacks
fWaaXaaac@people one pays @repairs and services
hUdbWXXad@people one pays @times and dates
gVdaaZZaX@people one pays @tools and materials
kZeZVYaaW@people one pays @wages and income
bUWdbbYYg@people one pays @wishing and planning
VXZaYabbj@people one pays appt
YhaaYZabX@people one pays ca
iXabXZbbX@people one pays cai
jVYZXZZae@people one pays for
gXaaZabbX@people one pays out
YZZaYZabf@people one pays says
YYZagabbY@people one pays to
gVZacZbbX@people one pays took
ZZgYaaaaZ@people one pays visits
jdcXUZYZa@pets $
bdcTWfVae@pets .
abbdcZbZU@pets @bills phone and internet
YYZZacYYi@pets @correcting
gXWhWYYac@pets @giving money
ZaYfYdYaa@pets @groceries
hZYZWagaV@pets @health and units
cSXcgdYZb@pets @meals and snacks
WjYcYZeaW@pets @receiving money
fYgXcXXYc@pets @wishing and planning
ZaagaaZZY@pets duong
YYYiaaZaX@pets lo
gWaaZabbX@pets out
aaaZYafaX@pets phai
YZYYZaZZk@pets qua
XgeYZZZaY@pets sitting
YYjYZZaaZ@pets visits
ieXXYXZaa@places $
bVcbbVbXg@places .
bccccWUYd@places @asking
cfaZXZdaV@places @buying
gUaZcZYac@places @clothes and shoes
TgccbdWZY@places @giving money
gVeYYYYae@places @groceries
jUaaaaaaX@places @household things
iXZZdZaaW@places @insurance taxes and fees
gZXYXZZae@places @meals and snacks
UhXcYdYZc@places @receiving money
YfcZYYadX@places @refunds and paybacks
gYaZZZabY@places @selling and takings
hVdbVcYZb@places @travel
SgcbcdZaV@places @wages and income
eWYZXZaah@places @wishing and planning
hWZdYZabY@places and
gWZZYZdab@places for
abWfYcXZb@places in
jXaaXaabW@places khu
VhaaZaabZ@places lay
afZZXZaaa@places on
iVaaZabbW@places phong
iXaaYZbbX@places to
gXcbXaZaY@places tu
YbYdgZaaW@places ve
XmYWeXXZb@receiving money $
XaabeccTb@receiving money .
YbYYXhZeX@receiving money @alcohol and going out
UZciUVhYd@receiving money @asking
ViZYZZYad@receiving money @benefits and allowances
cdVXXbfZb@receiving money @bills phone and internet
WZZacjcWW@receiving money @deleting
cbTYccZbb@receiving money @family
afbZaVWXf@receiving money @feelings and greetings
XgaZZbaaY@receiving money @friends and flatmates
XccgZXXZb@receiving money @giving money
YcabfWXZc@receiving money @groceries
hTcVaaeZa@receiving money @insurance taxes and fees
gUZabYZZd@receiving money @meals and snacks
UgaaYeZeX@receiving money @people and firms that pay
bgbbXdYZV@receiving money @receiving money
YgWcVgXWe@receiving money @refunds and paybacks
SmYZcZZab@receiving money @rent and housing
WfYcbZdZW@receiving money @savings and investments
VjZZYafaW@receiving money @school and books
WgbZXfbYX@receiving money @tools and materials
gXXYdXiZW@receiving money @travel
QgcbUcfYd@receiving money @wages and income
ZbbfTYWde@receiving money @wishing and planning
XfYeYZabY@receiving money @work done for others
YhXdXXZba@receiving money an
WgaZaaaaZ@receiving money boi
YbWgZZcbZ@receiving money by
hUZdZYZaa@receiving money cai
WhaaZaZbW@receiving money chia
ZdZZZYgaV@receiving money chu
hZYcYZZbW@receiving money co
VhdaYZaaZ@receiving money cua
XgYfYaZbX@receiving money dc
fcfZWZZZW@receiving money de
dXYZfXYYf@receiving money di
adZZXfZaY@receiving money doi
WhdYYZabX@receiving money du
VfffXcWZW@receiving money for
ZdbiXbWbV@receiving money from
XiaZYZabX@receiving money giai
iUZZZZaab@receiving money hang
WfZYccZaZ@receiving money ho
ZYXgZZYbd@receiving money hon
VhgeVXWZb@receiving money in
ZYXWYYmYd@receiving money ko
VfaZYeZZa@receiving money lai
WjaZZYbaY@receiving money lo
XeVaWfXfb@receiving money me
aZWhaaYbY@receiving money more
aZZaaZgaY@receiving money nhung
XaZjZYXac@receiving money on
hWZaZZabZ@receiving money one
hVcdcVYZZ@receiving money out
gcZYXdZaV@receiving money phong
fWYYcabbY@receiving money phu
VgaYWeXXg@receiving money roi
gXZaaZabY@receiving money stung
XWXZkdYYc@receiving money that
WjZZZbbbX@receiving money through
WhaaZZabZ@receiving money thru
ddgbdXWZS@receiving money to
iWaaZZaZY@receiving money tom
XefeXYXaX@receiving money tu
YdXfdZYaX@receiving money vo
aYYYZabag@receiving money you
ddfWYZWXc@refunds and paybacks #
ZmXYfWYWZ@refunds and paybacks $
XiZZYYeaX@refunds and paybacks @bills phone and internet
RlZafXaZX@refunds and paybacks @buying
XgaZZYbbY@refunds and paybacks @car fuel and parts
WgabaYaaZ@refunds and paybacks @clothes and shoes
XYaagaZeX@refunds and paybacks @correcting
ZXZaXeZjX@refunds and paybacks @deleting
bWXXdaXhb@refunds and paybacks @family
XZdXcbWgY@refunds and paybacks @feelings and greetings
eWZYYcfZX@refunds and paybacks @friends and flatmates
gVXWcdcfU@refunds and paybacks @giving money
eUYYdaYcd@refunds and paybacks @health and units
WfaaZbaaY@refunds and paybacks @hobbies and garden
afZaXZaaY@refunds and paybacks @meals and snacks
YgZZYYZfX@refunds and paybacks @medicine and doctors
fWZaYeaZY@refunds and paybacks @people and firms that pay
TjbbWYfXb@refunds and paybacks @receiving money
acXYgXYgX@refunds and paybacks @refunds and paybacks
XiaaZXaaZ@refunds and paybacks @shops and brands
bgZaXYaaZ@refunds and paybacks @transport
lTZYYcdZY@refunds and paybacks @work done for others
iTZZeXfYX@refunds and paybacks a
XhYdZdZZX@refunds and paybacks by
WhaZbXaaZ@refunds and paybacks cai
chaaXYaYY@refunds and paybacks du
XfaaZZaaZ@refunds and paybacks finally
WgdcbaYYW@refunds and paybacks for
VgYabWdZc@refunds and paybacks from
bgYZXgZZU@refunds and paybacks me
XjZaYaaaX@refunds and paybacks my
UhZZXbaZe@refunds and paybacks on
YZZZZdafY@refunds and paybacks out
WWZacnaYW@refunds and paybacks roi
dYZaXfaZY@refunds and paybacks so
ZYaaZiaZY@refunds and paybacks take
cjWYXbYYc@refunds and paybacks the
ZiYZVdaZY@refunds and paybacks tien
dYdbbbWdU@refunds and paybacks to
iWaaZZaaY@refunds and paybacks tom
WgaaYaaaZ@refunds and paybacks ve
iVaZYZcaZ@refunds and paybacks voi
jVaZXYaab@religion and donations #
nZXXZXZYb@religion and donations $
aVgiaWcTa@religion and donations .
YWeZYhUYg@religion and donations @asking
aXfYXdZYc@religion and donations @family
jVaaXZbaZ@religion and donations @gifts and occasions
UcdWVcced@religion and donations @giving money
gXaaZaaaY@religion and donations @household things
jbdZVaYZW@religion and donations @religion and donations
hWaaYZabY@religion and donations @school and books
XhZaTcbZc@religion and donations @times and dates
aXYYafaad@religion and donations @weather and sport results
fZXbXXZdc@religion and donations @wishing and planning
ZZYZahZZZ@religion and donations di
gXaaaZbbX@religion and donations guy
YYYgZaZac@religion and donations in
gVaZaaaaa@religion and donations quy
YgYZdZZbY@religion and donations to
gXaZYaaaY@religion and donations xay
jfWZTZZZb@rent and housing $
gXdcZYWVd@rent and housing .
gXaaZZabY@rent and housing @car fuel and parts
XXYZfeZYd@rent and housing @correcting
adebUZYaa@rent and housing @giving money
UiZaXZaad@rent and housing @people and firms that pay
ZfZaZaabX@rent and housing @people one pays
bffbaYYaT@rent and housing @receiving money
afYZcYaaZ@rent and housing @refunds and paybacks
hVaaZaaaY@rent and housing @savings and investments
bXaZiYaZX@rent and housing @selling and takings
fVZaaYcYc@rent and housing @times and dates
fZZXfZabV@rent and housing @tools and materials
WbfcbWWXf@rent and housing @wishing and planning
hVaZZaabY@rent and housing chia
iVZbZaabX@rent and housing dot
SlWccbYaY@rent and housing from
gXaaYaaaa@rent and housing fund
YYYXeZZag@rent and housing goes
hWaaXaabY@rent and housing half
ZffeUWXZa@rent and housing in
YYaafZaaZ@rent and housing la
WhZZeZaaX@rent and housing money
gbZZWZaaa@rent and housing on
VhZfYYbaX@rent and housing out
hVZaZdaZW@rent and housing phong
YZYdVZcag@rent and housing so
gWZZcaabY@rent and housing t
XYaagaaaZ@rent and housing thanh
hTZZiZaaV@rent and housing to
gXaZcaaaX@rent and housing white
ldWWbXYYZ@repairs and services $
UbdbcacXb@repairs and services @asking
afZaZZaaX@repairs and services @car fuel and parts
YgaZbZaaX@repairs and services @feelings and greetings
bbYYfcaaW@repairs and services @giving money
gaccWZZZW@repairs and services @health and units
hbZaVZZaa@repairs and services @household things
fVaaeZaaX@repairs and services @meals and snacks
cbYfYZaaW@repairs and services @rent and housing
SfeaZbaaZ@repairs and services @times and dates
XXZZbZZef@repairs and services @wishing and planning
bfaaYZaaX@repairs and services and
cXaafZaYY@repairs and services di
XfdYWaZZd@repairs and services for
fVZadYaaY@repairs and services gium
haaaWaZaY@repairs and services may
dWdfcWYXZ@repairs and services the
VcVfcYYZh@repairs and services to
hYaaZaaaY@repairs and services with
gbYZVZYZf@savings and investments #
jiWXYWYXa@savings and investments $
dXcaeZVdX@savings and investments .
UbYecXdWg@savings and investments @asking
agYedYZYU@savings and investments @buying
WcZcgZXaY@savings and investments @feelings and greetings
fWcYaadXZ@savings and investments @giving money
hWbaZYbZZ@savings and investments @groceries
UiZadZZZY@savings and investments @loans and debts
ViXedYbYX@savings and investments @receiving money
YXZZZbbah@savings and investments @repairs and services
kcaZXaaaU@savings and investments @savings and investments
eVVbcZace@savings and investments @times and dates
XkYZdYZaX@savings and investments @wages and income
XYaZhaabY@savings and investments dai
XiaaZaaaY@savings and investments distribution
XgYcZaaaY@savings and investments from
XgYYYbdaY@savings and investments in
ZaaaYZZhY@savings and investments it
faYeWZZbY@savings and investments of
hWaZZabaY@savings and investments phong
ZaYbagZYZ@savings and investments ra
ZaaaYYZhY@savings and investments that
dWYYfYZad@savings and investments tien
dbVgcWYZb@school and books #
kfXXYXYZZ@school and books $
XdeUeXeXa@school and books @asking
cbiXdXZZU@school and books @buying
hXaZZaZbW@school and books @clothes and shoes
bYYaagZZY@school and books @deleting
gXZdZYabY@school and books @games music and films
iVcaYZabX@school and books @gifts and occasions
abfZcXZaW@school and books @groceries
afaaYZbbW@school and books @meals and snacks
ZaWbVZfZg@school and books @receiving money
UjZaXfaZX@school and books @refunds and paybacks
kZbZaYYaV@school and books @school and books
gWcZZaZbY@school and books @sports
iXaYXadbW@school and books @tools and materials
fUZZYdbac@school and books @travel
WidfVbYaU@school and books @wages and income
gXZXcYZZd@school and books @weather and sport results
YhZaYaabX@school and books @work done for others
gbZaXYeaW@school and books and
gXaaYaZbZ@school and books chung
bgaaYZZbX@school and books cu
hbYZZdZaU@school and books for
YYZacYaZf@school and books it
XXaZaaabg@school and books khi
hVaaZabbX@school and books ki
iWaaYabbX@school and books ky
cgZZWabbW@school and books lop
fYZaZaaaY@school and books luyen
gXZaZZaab@school and books my
iVaaZaabX@school and books online
fXbYYYada@school and books roi
XXaafbbaY@school and books so
XcXXbbbZf@school and books to
gWaYYZZae@school and books voi
YhbcYbXXa@selling and takings
ZiWaWaZYe@selling and takings #
dkaVbWYZY@selling and takings $
YZcgcaWXZ@selling and takings @asking
WgaaZaaaZ@selling and takings @baby things
WgaaZabbY@selling and takings @drinks
ZfaaZaaaY@selling and takings @electronics
ZgZZaZZZa@selling and takings @family
aeZYfXaZW@selling and takings @games music and films
YidaVeZZU@selling and takings @groceries
XfaaZaabY@selling and takings @hobbies and garden
aiZaXaaaX@selling and takings @household things
fUdYfZaaX@selling and takings @insurance taxes and fees
ZgYcbaZaV@selling and takings @receiving money
iVXccYZaa@selling and takings @rent and housing
ViaaZZaaY@selling and takings @savings and investments
cfcYXZaaW@selling and takings @selling and takings
VcgdYacXY@selling and takings @times and dates
XfcZZZZaZ@selling and takings @travel
WiaaZZaaY@selling and takings a
VeZZeYaac@selling and takings at
WhaaZaaaZ@selling and takings ban
UlaaYYabY@selling and takings cai
WiaaZaaaY@selling and takings cu
XcYZgeYYY@selling and takings it
TjZZYZaae@selling and takings my
XfZZdZZaZ@selling and takings one
haZYaYbbW@selling and takings out
WgaaZZaaZ@selling and takings some
aYZZZfZcY@selling and takings that
XhWXVgZZe@selling and takings the
WiaZYaaaZ@selling and takings ve
YaZZaZgaZ@selling and takings vo
kXYabZaaW@shops and brands #
meWXZZZZU@shops and brands $
cbdaZYYVf@shops and brands .
UfdafXXZb@shops and brands @asking
bdaYeaZaU@shops and brands @buying
XeXgXcZaX@shops and brands @giving money
gWaaZaabY@shops and brands @groceries
gYZaYZabY@shops and brands @meals and snacks
ZeWgXaXaa@shops and brands @receiving money
SmYZXeaZX@shops and brands @refunds and paybacks
XibYXdZaW@shops and brands @selling and takings
dbhWbXYZY@shops and brands @times and dates
gZaXYYbab@shops and brands and
YYaZhZbbY@shops and brands la
YZZZhbZZY@shops and brands one
ecZacaUYc@sports
hYYYdYZZa@sports #
igXXXWYXd@sports $
iTefYWXXc@sports .
UgaYaeYYc@sports @asking
iWaZcZaaX@sports @clothes and shoes
gXaaYabaY@sports @cosmetics and hair
hXaaYaaZY@sports @deleting
hWaZXdaaY@sports @insurance taxes and fees
hXdYYcZaX@sports @rent and housing
fXaaaZaaZ@sports @selling and takings
hVaaYabbX@sports @sports
eXZadXZfW@sports @times and dates
hXaaYabaY@sports @tools and materials
WgZaYcaZY@sports @travel
YWaagcaaY@sports @wages and income
iVadYZabW@sports at
YYfYZZZae@sports in
ZZaagZaaY@sports to
iVZeYZYaZ@subscriptions #
neYYXcVXW@subscriptions $
fXYaXZYfa@subscriptions @feelings and greetings
YhaaXaZbY@subscriptions @giving money
hVbaZaabY@subscriptions @insurance taxes and fees
VeYYdfcYX@subscriptions @refunds and paybacks
kWabYaZbW@subscriptions @subscriptions
VfdddYXaW@subscriptions @wages and income
cZZZZZhYZ@subscriptions co
YZZZZalaV@subscriptions nay
hjWTYYYZb@times and dates $
YVeeaaYZd@times and dates .
YVffbYbYZ@times and dates ?
ehXcXXaaV@times and dates @alcohol and going out
ZVbgZZZZc@times and dates @asking
aYgZZdaVZ@times and dates @buying
XbTVkgbVd@times and dates @correcting
bVdedYYZZ@times and dates @cosmetics and hair
XcbcahXUa@times and dates @deleting
dUYfVeZZd@times and dates @drinks
ZcdaZVbcZ@times and dates @family
UbedaaWYe@times and dates @gifts and occasions
caehZUXYb@times and dates @groceries
abfYWYYZg@times and dates @hobbies and garden
YgWWadaYd@times and dates @household things
gWVdWacZd@times and dates @loans and debts
fXZdcYYZa@times and dates @meals and snacks
hTaaXdZZb@times and dates @medicine and doctors
dWefXYXYb@times and dates @pets
VeYcbXeZa@times and dates @receiving money
UccdcdaVa@times and dates @refunds and paybacks
dVXaecYXe@times and dates @rent and housing
YeYfdaZZU@times and dates @savings and investments
dbdaaaVXc@times and dates @school and books
bdWgcZYaU@times and dates @shops and brands
WiYaXdaaW@times and dates @sports
cZYXZZiYa@times and dates @subscriptions
caddVaWba@times and dates @travel
bebbdaXdQ@times and dates @wages and income
UYcZbZZdf@times and dates @wishing and planning
accbaVfWY@times and dates @work done for others
aUeXdbXYg@times and dates a
aaYZZhYYa@times and dates added
ZZXjZZabX@times and dates against
ZYZeXfXcY@times and dates all
haddVWdZU@times and dates an
XgZaYaeaW@times and dates as
ahXYbYZac@times and dates at
UgYddYYZc@times and dates ban
gYZfXaZbW@times and dates be
YXWWegdYc@times and dates bi
hWaaZaabX@times and dates binh
YZZYZabbh@times and dates bring
aYYZhZaaZ@times and dates btw
YXfddYaaX@times and dates bua
aecaadaXU@times and dates cai
XhaZZaabX@times and dates chia
fXZZZadbX@times and dates chung
aXhebVbXY@times and dates co
VhYfWZaaa@times and dates cong
XZZZZaabg@times and dates crazy
cdYYYZfaX@times and dates cu
YWebYYZZh@times and dates da
fTeXcdXZb@times and dates di
YdYYXZYbg@times and dates doi
ZiaaYZbbW@times and dates door
XgYfZZYbX@times and dates du
XYYgYaZZf@times and dates e
XgZaWYaad@times and dates ghe
aXcUbdheS@times and dates ghi
bgbXWYYXh@times and dates gio
ZZXYYcaaf@times and dates gium
XYVgXYffY@times and dates go
WgdbZaYbY@times and dates gom
XdbaXaXZf@times and dates half
jVaaXZaaa@times and dates hand
WgebXXZaa@times and dates he
XYXjZZZab@times and dates het
dXWfZaabZ@times and dates hoc
XZZcYZaag@times and dates hoi
YYaZhaZbZ@times and dates huong
YZaZZaZah@times and dates im
bbdeUcaWa@times and dates in
YZZaYZaZi@times and dates keu
ZZWhZZXaf@times and dates ko
TbaejWXaa@times and dates la
fcVfdYYZV@times and dates lai
ZbVdYcgXY@times and dates lam
gdYZYYbcW@times and dates lay
cXZYZZaag@times and dates left
eVdfXXbZa@times and dates me
eaegWXXaX@times and dates minh
YaWWfddXb@times and dates moi
YZYZjZZaY@times and dates muc
WXXYWZebm@times and dates nam
VdeaXXfZb@times and dates nay
bWYZfcXac@times and dates nen
XZZfZZZac@times and dates ngon
WVWYWaebm@times and dates nua
eXYaYZYaf@times and dates o
bbZYXZZah@times and dates old
adTdZVfab@times and dates on
WbbZjhbUS@times and dates one
XXeYefZYY@times and dates ones
bagWdXYZb@times and dates out
ZWZZXZaaj@times and dates phai
VWfYYZaai@times and dates phong
gWZYdabbY@times and dates phu
YYgYdcYZY@times and dates put
UZikTXYYe@times and dates qua
dWbWYYXfh@times and dates ra
WjZfYaZaW@times and dates rate
bZZbcYVaf@times and dates roi
ZfZYYaZab@times and dates sau
ZWbdkcXXT@times and dates so
XXYYaadag@times and dates starts
cXhedYWYW@times and dates t
XYZYbabag@times and dates tang
fXXeYZYZc@times and dates than
XXYZiZaac@times and dates thanh
YXiXXcZYe@times and dates that
ZeXWYcZZg@times and dates thu
ZZXgbZdaW@times and dates tien
fUfYcbaWa@times and dates time
aUehdVVaa@times and dates to
YXXjZZZbc@times and dates trieu
ZZZYZZaag@times and dates viet
bYajXYbZW@times and dates voi
gXaaYaabZ@times and dates w
fadVbfXWX@tools and materials $
cXYdZWcZg@tools and materials .
WgdZXcYaY@tools and materials @alcohol and going out
VdfYedWZY@tools and materials @asking
fWcZfYYZX@tools and materials @correcting
dbWaWbXiZ@tools and materials @deleting
cWfYWXcdb@tools and materials @feelings and greetings
VYdbgdXXa@tools and materials @gifts and occasions
adaZUcbYb@tools and materials @health and units
cUaZcdZXd@tools and materials @household things
ZWXYfcbYf@tools and materials @insurance taxes and fees
bacZbXfYX@tools and materials @loans and debts
YfcZXdZZX@tools and materials @repairs and services
ZcZcfZYYY@tools and materials @savings and investments
bVZcefYYX@tools and materials @school and books
ZeaaYdbVZ@tools and materials @times and dates
fdaXVbcbW@tools and materials @tools and materials
UfaaYXaag@tools and materials a
bfaaWabbY@tools and materials be
bcaZWZYhY@tools and materials da
dZZZXYZga@tools and materials de
dXYYXhZYd@tools and materials di
aaXaYcYfa@tools and materials ghi
fYZbbYaYZ@tools and materials gieng
gWZZbZdZY@tools and materials lai
fYaaYaaaZ@tools and materials n
hVYZcZbbY@tools and materials phu
ZZgaZZaaa@tools and materials tren
fbaZbdWVa@transport
gQXYfXaah@transport #
keXYYaZXY@transport $
abcgXfTUb@transport .
hWZdYZaaW@transport @car fuel and parts
gXabYZaaZ@transport @feelings and greetings
eacbVdYaY@transport @giving money
YhZZYZbbX@transport @meals and snacks
iYZZWfaaV@transport @places
jVaaYZbbX@transport @rent and housing
cVZaYZbbf@transport @tools and materials
iXgXZYaaV@transport @transport
iWabYaabX@transport @travel
hZaZXdaYX@transport di
fVYZeXaZc@transport for
XXaaZabah@transport leaves
hXaaWcabX@transport so
gWabZYaaY@transport there
hVYYeYYZd@transport to
dWbgYZZaY@transport tu
hWaaYabbY@transport ve
jZcXRbYZc@travel #
kfWXZYYYY@travel $
aYebbWgUb@travel .
YUcfdZWeZ@travel @asking
ZceVbfZWa@travel @buying
aWYdgYXYe@travel @correcting
hXabXeaaW@travel @electronics
bVYZfeYXd@travel @family
ZafXcXdXa@travel @feelings and greetings
ZfaaZZbbX@travel @gifts and occasions
XcZfbYdXZ@travel @giving money
YbfcbYZZW@travel @groceries
fWaacaaZY@travel @household things
gXaaYZabZ@travel @meals and snacks
gaaYcYZaX@travel @places
YgfbWabZU@travel @receiving money
ajZbWcZYW@travel @refunds and paybacks
dXYaZZZaf@travel @subscriptions
YdaUbeZXe@travel @times and dates
cXeeVdWXc@travel @travel
UhfaXZaaX@travel @wages and income
ZZYccdZdV@travel @wishing and planning
YgaZZZfZX@travel biet
YZYcYgadW@travel co
daZWagZWb@travel di
jUZZYZaad@travel for
XZfYXZWgd@travel ghi
hYZaZZaaY@travel in
iXbbXabbV@travel ly
jWZaYabaX@travel on
YZaafZaaZ@travel one
WXZZhfYdW@travel phai
eXZZYaYZg@travel qua
VYbalZbaW@travel thanh
hZZZXZabZ@travel ve
cZYfaYWZd@travel voi
XfbbacYYX@wages and income
bfeXYfWYW@wages and income #
cmWWZaXYa@wages and income $
eYYcZZfaX@wages and income ?
SYbfhVcbY@wages and income @asking
hVZZdZaaZ@wages and income @baby things
YgYZZZbbZ@wages and income @buying
VcYbbcZZc@wages and income @car fuel and parts
ZaXYhdeYW@wages and income @correcting
XXcaWmZYZ@wages and income @deleting
kTdbVdYYZ@wages and income @family
UiZaXcaeW@wages and income @feelings and greetings
cfdYXcZZV@wages and income @giving money
gaYdWcYYZ@wages and income @health and units
WbYfeYbaW@wages and income @hobbies and garden
ViaaYZbaZ@wages and income @household things
iZYXWZZaf@wages and income @insurance taxes and fees
UkaZXZbba@wages and income @meals and snacks
VgZZcdZaW@wages and income @people and firms that pay
jaZZZYZaX@wages and income @people one pays
VjaaYabbY@wages and income @repairs and services
YgZZZZaaZ@wages and income @savings and investments
eYYgWcZaW@wages and income @school and books
WeaZYafbY@wages and income @selling and takings
WgZaZZaaZ@wages and income @shops and brands
RgdaacaXc@wages and income @times and dates
TdZcXjcYX@wages and income @tools and materials
UddXdddYW@wages and income @wages and income
UbZbaccdZ@wages and income @weather and sport results
XabgYYdaY@wages and income and
WhZZYabaa@wages and income binh
YYZaZfaaa@wages and income bounced
XWZZWlZfY@wages and income cai
faZZXZZac@wages and income co
WbaZfZabY@wages and income cong
YfaZXaaba@wages and income cua
baXgWeYZY@wages and income di
cefaTaYZZ@wages and income for
TgfaXdcXW@wages and income from
XiaZXabbY@wages and income giai
XgZacYaaY@wages and income her
TgfaUbcYa@wages and income in
gbYabZaZW@wages and income it
aiZZWZZaY@wages and income jar
pTaZWZZbY@wages and income kho
YVaajZabY@wages and income la
VfhXbaaXY@wages and income me
ZZXgZaaba@wages and income minus
hYYZYYYad@wages and income my
UfcXhYabW@wages and income nay
iVaaYZabZ@wages and income nhan
gXZcYYabZ@wages and income off
YWhdXZdZY@wages and income only
YhdYWdaZX@wages and income out
YcagXaabX@wages and income q
XgfYYZZaY@wages and income r
aXYZXjbZZ@wages and income ra
UfdXfZabW@wages and income t
caZbZZXXf@wages and income the
XhaaYabaZ@wages and income their
cbfddWXZV@wages and income to
gWaaZZaaZ@wages and income tom
YegabXXYX@wages and income tu
YXZYgZbZd@wages and income vao
WiaaYZaaY@wages and income ve
YgaaXZabZ@wages and income vien
aXZeZagaX@wages and income voi
ZYZcgZZaZ@wages and income went
VhYeZZZaZ@wages and income xe
gbZVYaYYe@weather and sport results $
eVZYfYYXg@weather and sport results @feelings and greetings
haXZWXdad@weather and sport results @groceries
hWZZYbZaa@weather and sport results @household things
hXYbYZdbX@weather and sport results @medicine and doctors
fVaZZZaad@weather and sport results @pets
ZdYXYZZag@weather and sport results @places
bceYZbdYU@weather and sport results @receiving money
gbZZYYbaX@weather and sport results @school and books
dcZeTZYXf@weather and sport results @times and dates
dfYbXXZZa@weather and sport results @weather and sport results
ZZaaZZaZf@weather and sport results again
gWaZYdZaX@weather and sport results bai
gcXXYYeaW@weather and sport results co
XhaaZaabW@weather and sport results do
hWZZXZZad@weather and sport results for
YZaaZZaaf@weather and sport results hoai
ZZdWWdYah@weather and sport results la
XYaYaZZak@weather and sport results nhu
YXZaYgaac@weather and sport results one
gWYYdabbY@weather and sport results phu
cWdZYZZZf@weather and sport results qua
ccgWXaZXa@weather and sport results roi
YeVXbiXZc@weather and sport results the
VUabZabeg@wishing and planning
afXZbYWWh@wishing and planning #
idVXdUVXi@wishing and planning $
UUehVaXgc@wishing and planning .
ZZgZYZbZa@wishing and planning ?
XRdaWbeee@wishing and planning @asking
ObZVZdbbo@wishing and planning @buying
ZfcXXcYZc@wishing and planning @clothes and shoes
VVYfcaacd@wishing and planning @deleting
aWbaXZabg@wishing and planning @drinks
ZehVUYWcf@wishing and planning @family
dXVeUafca@wishing and planning @feelings and greetings
WWfaYYZai@wishing and planning @gifts and occasions
UWbbVdbcj@wishing and planning @giving money
fYVfcWaXc@wishing and planning @health and units
ZeYYVgYZd@wishing and planning @insurance taxes and fees
bcYYWZabg@wishing and planning @meals and snacks
abaWYYgZb@wishing and planning @people and firms that pay
ZZdbVcdUf@wishing and planning @receiving money
dWYYYcZaf@wishing and planning @rent and housing
WXZYYaZej@wishing and planning @savings and investments
YZZYYaaah@wishing and planning @school and books
XSbeWaebh@wishing and planning @times and dates
ZeWhXXaaZ@wishing and planning @transport
YYadZZZah@wishing and planning @travel
bWTaYadak@wishing and planning @wages and income
UZYfbbbXc@wishing and planning @weather and sport results
ZbVfdUYgY@wishing and planning @wishing and planning
TbYYWbeYl@wishing and planning a
YYabZZaZg@wishing and planning about
gXaaaZbaX@wishing and planning again
aaabYYZhY@wishing and planning anymore
VTXYobZYf@wishing and planning be
fadaWgbWU@wishing and planning cai
ZZYWTeadh@wishing and planning co
WXYXXcYhh@wishing and planning di
fXaZZZZdY@wishing and planning do
YdYYfYceU@wishing and planning dung
WXaZXZaal@wishing and planning for
bbaWbWehU@wishing and planning ghi
WXYhWZaaf@wishing and planning gium
YfZaYfZYX@wishing and planning happened
cWcYYhXXc@wishing and planning lay
YdXYZXfZf@wishing and planning me
ZZZZZXZmX@wishing and planning mind
WdZYXdXgc@wishing and planning nua
cXeZXZYag@wishing and planning on
XXbaYaaai@wishing and planning phai
eWYfeWYZZ@wishing and planning ra
aXZaiZaaX@wishing and planning read
WYaakZZaX@wishing and planning say
YaZbYZaaf@wishing and planning t
ZZlYZYZaX@wishing and planning ta
YZZZaZabg@wishing and planning thay
cXaVceaYc@wishing and planning the
XUaaaZage@wishing and planning to
YXXiZaZbc@wishing and planning trieu
YaaYkZYYY@wishing and planning vao
YYZaZaZag@wishing and planning xiu
ZfabZZaWZ@work done for others
ajXXaYYbZ@work done for others #
ekVWbbXYY@work done for others $
WXeeccUXd@work done for others @asking
bYZaafZaY@work done for others @correcting
ZgZcZZaaX@work done for others @games music and films
TgbeXadZW@work done for others @receiving money
XfibUXXZd@work done for others @times and dates
XfdeVdYaV@work done for others @wages and income
bZdYfXYZa@work done for others @wishing and planning
XhgWbfXZU@work done for others @work done for others
WhaaZaabY@work done for others a
XjdXWXbZb@work done for others for
aZgZZZZaY@work done for others from
XdfaYYcaW@work done for others in
YXYYYZiZf@work done for others me
YdagcYYZW@work done for others money
XgbXWZZbe@work done for others on
gXaaZaabX@work done for others size
YWZgdaabY@work done for others so
gXaaZaaaZ@work done for others subs
bebXfYZaV@work done for others the
WgaaZaaaZ@work done for others two
gebUcTYVj^ #
vfWTYWVUc^ $
YYYYYYYYp^ .
hdYacWVbX^ @alcohol and going out
VUhhVWgZa^ @asking
gbYXcZWXc^ @baby things
XoYbaZZZT^ @benefits and allowances
jYcaYYWXc^ @bills phone and internet
jaXaVWeYd^ @buying
jYbbaWWXc^ @car fuel and parts
jaaZcVZZZ^ @clothes and shoes
WUUWmZYid^ @correcting
laYXdaYYX^ @cosmetics and hair
WWYValZkU^ @deleting
laaWcWYZZ^ @drinks
kZaXcZWXZ^ @electronics
aiXXZXaac^ @family
YWYYaZXZp^ @feelings and greetings
YiXXVXdXi^ @friends and flatmates
gagcaTYVa^ @games music and films
icaYaaXXY^ @gifts and occasions
jTZcacYYZ^ @giving money
hcYcaWXXa^ @groceries
caWYdVXci^ @health and units
jdXebXWWY^ @hobbies and garden
jaXXXcXYc^ @household things
kfZUYYYZY^ @insurance taxes and fees
ggZaTXZWd^ @loans and debts
kYYbdYYYX^ @meals and snacks
jZbdYYWXZ^ @medicine and doctors
YidXYXYWf^ @people and firms that pay
hYZWeXZXd^ @people one pays
gbbaaZVVd^ @pets
dfWaXWaXg^ @places
ZhadYZWZa^ @receiving money
fdXYXYVkX^ @refunds and paybacks
kcXaaVYcX^ @religion and donations
jaXYaYYXd^ @rent and housing
hgZVdWaXX^ @repairs and services
hdaaVVXVi^ @savings and investments
haZYaYYYd^ @school and books
UkXfWcYXb^ @selling and takings
hhbZaWYYV^ @shops and brands
kXWZeYYXb^ @sports
icXYZafUX^ @subscriptions
acffYVVWe^ @times and dates
kZabWVYYe^ @transport
hYZYVacab^ @travel
YjZbadWYW^ @wages and income
beWbXaVXi^ @weather and sport results
UTXZaVdhl^ @wishing and planning
XibcYaZXX^ @work done for others
abVVjUTjd^ a
YZZZZZZlY^ abort
hWaaZabaY^ accountant
XXZZiXZiW^ actually
dUWhiVUVi^ add
hXaaZZZaY^ adobe
WgZaZZaaZ^ affiliate
dcYceZaaU^ after
aXYZfYYiW^ ah
dXhWXXeYb^ ai
bgbbZYaaX^ airport
iWaaYZaaY^ aldi
YbZaZZZag^ alert
XZqaWdXYU^ all
hWZZZabbY^ allotment
aaYYZZYZi^ alo
ZYZhWZeYa^ am
ZZaafaZZZ^ amount
XfaaZcaaZ^ amy
lWbZYXacX^ an
dgZZXYaaY^ ang
ajXYVfXYa^ anh
YYhZYZdaW^ any
aamVYaYaY^ anything
lUYZbVZYe^ ao
bbbVWVkWe^ app
XYYhWXeYf^ are
WhaaZabbX^ aunt
iVYZdYfYW^ auto
ZZYjZaZbY^ average
ZaYfaaZaY^ avg
XYXYfXYee^ ay
agYYYXZZf^ b
WhbYaTWdf^ ba
ViZaYaabY^ babysat
jWaaYZaaX^ babysitter
XgZdYaZaY^ babysitting
VgYVbegWZ^ bac
jXZaYaaaY^ bach
bYXYXXXig^ back
fXaaZaaaY^ backpack
fXaaZaaaY^ bacon
gYaaZaaaZ^ bagel
YgXiYZXYa^ balance
YZYYcXkcX^ bam
TqUdVYbYd^ ban
fWZZYaZaf^ bang
ibYYeWaaV^ banh
dcdYcaYZT^ bank
cfTlTWZYc^ bao
fXaaZZaaZ^ bap
YbWWdWgWi^ bat
gXaaYaaaY^ bath
eVYddXXXg^ bay
fYaaZaaaZ^ bbq
XYXmZZaaY^ bc
afaaYZaaY^ bday
afXXSfZYh^ be
XdYYYZaag^ been
gXaaYaaaZ^ beer
XgXXcdXXe^ ben
XYaaZaaZh^ bench
YfaaZaaaZ^ benefits
iVZadYaZZ^ bep
icXXYZaaa^ bet
gbZYYaaaX^ bh
mSYZSdXYj^ bi
lUaaaYaaY^ bia
ZZaYWYabj^ bien
nSXkXYXZW^ bieu
ZaagaZYaX^ biggest
faYZccZZV^ bike
gYaaXaabY^ bill
XZhYZZYZe^ bills
dfYaWgZXW^ bin
hcZaYYaaX^ bingo
ZVZeWeZZf^ binh
cgYaWZbbY^ birthday
YYYYcZbaf^ biscuit
iWZaYZaZc^ black
ZZZaaZZZh^ bless
XgXhXZZaZ^ bn
YeUXWnYjS^ bo
hYaaYaaaY^ boba
hbaZWZabX^ boc
iXYZXZZZd^ boi
iWaaXabbX^ boiler
jWZaZZabY^ bom
WhaaYaaaY^ bond
dUZZeeaaX^ bong
VeXXeYZZh^ bonus
hWaaZaaaW^ booked
XhYYXZZae^ booking
iVZbYZbbY^ booth
UlZaZZabW^ borrowed
fWVVdUjWh^ bot
agaaYZaaX^ bottle
sQYbXYbcW^ bought
fbYXcYZZa^ bread
cXXgYeZaX^ breakdown
XfYYdZaZa^ brewery
YWhXeYZZb^ bring
aYZagaaaY^ brisket
hXaaZaaaY^ broadband
fYaaYaaaX^ broke
gWaaZaaaY^ brunch
aXYWcYZZj^ btc
nUaZXZabX^ bu
hYaaYZaaZ^ bubble
XgaaaZaaY^ bucket
oSZaeXZaV^ bun
gVaadZaaX^ buoi
XeYZYYZYi^ buon
gVaadYaaY^ burger
XgaaZaaaZ^ bursary
hYXYaXZZf^ bus
afaZYaaaY^ busking
XXaaYaaah^ bust
jVaZWeZbX^ but
gWaaZaaaX^ butter
YZYZYfZYh^ bye
jaZdaXYYY^ ca
VgqXWXYaW^ cac
YZXXXYvXX^ cach
dfZZgXZYU^ cafe
PYbXjiaSg^ cai
fbZaXZbaY^ cake
WWWYiYXXo^ call
hdbWTWXVl^ cam
fYaaYaaaY^ campsite
VaYUdckTf^ can
WXWZWdYmd^ cancel
hVaaZZaaZ^ candles
iVZZXZaZd^ canh
fYaaZaaaY^ canteen
gYaaZaZaY^ canva
aZXYiYZZc^ cap
fbZZZaaaY^ caravan
bhXfWYZZX^ cash
UjYZbeZXX^ cashback
ggYYXZZZY^ cat
YZgXYeZaY^ catering
ddZYWYYYh^ cau
dcXXeWXYh^ cay
lVaaWZaaY^ cf
gWaaZZaaY^ chai
WjaaYaZaX^ cham
aVZajYVWi^ change
gYZZXYYhX^ changed
fXaaYaaaY^ chanh
eUXYcdYXi^ chao
bYaafZaaX^ charger
fXaaZZaaZ^ charity
eXaZYgZaX^ chatgpt
bdcXUaWZi^ chau
fhWWeYXXa^ chay
heaZWZaaW^ che
YZZZZZZYk^ cheers
bgZZYaaaX^ chess
SeagZUgYb^ chi
nVYXVYcZe^ chia
ZfZZYeaaW^ chich
hWaZbZaaX^ chicken
YccXWZZah^ chieu
dfYaXaaaX^ child
ccYXiXXXd^ chinh
iVaZZaaaZ^ chipped
gXaaYZbbZ^ chips
gaZZYZaaY^ choir
YkaaYZaaW^ chong
XcZZYZZZh^ chopper
YjZYYYYYd^ chot
YgXbUYeXe^ chu
UUVVhZbhi^ chua
eWYYXYZZk^ chuc
cbWXWYfae^ chung
jVZbYYaaZ^ chuoc
hXaaZZaZY^ chuot
ZhYYUWiZc^ chup
hYZaZaaaX^ church
gXUehSWYg^ chuyen
hWaaYZabY^ cinema
jZeYaXZaU^ ck
XeaaXZZZf^ class
UkaaYZabY^ cleaned
iVZaYZabZ^ cleaners
ZZXYZnaZY^ clear
cgXaVXZae^ client
gYaaYZaaZ^ climbing
YYZYZZZic^ close
cfaZYaaZX^ closed
ZheWUXlUY^ co
fZaaYZaaY^ coach
XgZaZaabY^ coached
hXZeXZaZY^ coal
iXZaYabbX^ coat
gbYZaeZZV^ coc
XgZZdZZaY^ cockapoo
hdYYYWZZc^ coffee
ZenZWWVZa^ coi
WiaaZaaaX^ coin
gYaaYZaaY^ cold
gXaaZaZaY^ collection
mRYcceZZT^ com
fXZaaaabY^ comedy
gXaZZaaaZ^ commissary
WiYgbZYZW^ commission
ZZWjZaZbY^ compare
WbXgZZYbe^ con
gaZabZZaW^ concert
gYabYZaaY^ conference
bZUieWXXc^ cong
gYaaYZaaZ^ congestion
ZZZZZaYZj^ connect
XYZaYaZaj^ convert
gYZaYaaaZ^ copay
ZaZahYZZZ^ correct
WWaalaaZX^ correction
hWXhYYabW^ cost
gXaaYabbX^ costa
fYaaZaaaZ^ costco
gWaaZaaaY^ cough
XXbbffYZY^ could
fdZaXZaaX^ council
hWaaZZaaY^ county
YfaaZZbbX^ covered
gXaaYZaaZ^ coworking
YXaahaaaX^ creatine
hZZZYZaaY^ credit
hVaaYaaaY^ crew
gYaaYZaaZ^ cricket
fYaaYZaaY^ croissant
YYaaZhaZZ^ cross
XiYaeXabV^ cty
ZeaaZZXfX^ cu
nUaZYZaaW^ cung
acYYfeZZV^ cuoc
cbVfVWZah^ cuoi
fXaaZaabZ^ curry
ZfaaYaaaY^ curtains
YcYZXbZZg^ customer
VgZYXdZZd^ cut
aXYZYZiYd^ cuu
fafeSbWTe^ da
VhZacYZZa^ dad
WdfXaXXgb^ dai
kUaeWVZZe^ dam
aiYYaaXYa^ dan
gWYWVXbgg^ dang
ZhlbUVbZT^ danh
gUffWYXZa^ dao
dZXYVXXbo^ dat
gXaaYZbbZ^ date
iZbbRbWXh^ dau
XhZZXXZaf^ dave
ckVbUZfZX^ day
gWZZXaaac^ daycare
XjaaXZZbY^ dc
hXaZaaZbX^ dca
bYUYbbZjZ^ de
YYYYYZaZm^ deadline
YYYaXpZXY^ del
WWWaXsYWe^ delete
WbZaYabbf^ delivered
XgaaZabaY^ deliveries
ZZXZWjaaa^ delte
TZgVebYYf^ dem
jVYcfdYYU^ den
cXYZaZaag^ dentist
gVXYVjYiV^ dep
cfZZVZbbY^ deposit
igWgTWWWe^ di
aXaYYZaah^ dia
YjXYVYYbh^ dich
SljgTUUYb^ did
YZYZYeZZg^ didnt
VcaaXaaah^ diem
ibYcUYZba^ dien
hbYZZZaaX^ diesel
cVYYfZYYh^ dinh
hYYZaYaaa^ dinner
XfaaZaaaZ^ disability
aZiXYZZaZ^ display
ZaZaZYZiZ^ disregard
WjaaYaaaY^ dividend
UeheXZaZW^ dividends
XgaaYaaaZ^ dj
jYYZWTgca^ do
abYYWeZZf^ doan
WeXkXYbbX^ doanh
ZakZVWYac^ doc
XYWcYYoYY^ does
dfWceYYZV^ dog
abTWjSabh^ doi
gXZaYZaZc^ dollar
dXaafZYaY^ domain
ZdaWZhVVg^ don
XkXedXZZV^ donate
gXZaYaaaZ^ donated
nWdXdXZYV^ dong
YVVVVdami^ dont
gWaaYaaaY^ dorm
adYZgcYYX^ double
XfaZYZaac^ drew
jVaaXaabZ^ driver
fXdYdZZaW^ driving
WeXZXhZfW^ drop
haaaYZaaW^ dropped
hZaaYZaaX^ dry
ZYmXYYaaY^ ds
WeXdZYYiW^ dt
baYYVXfZi^ du
nUhWZYWeS^ dua
XfbaZaaaY^ dude
XZSTVbapj^ dung
ajYWVXZYi^ duoc
acaXXYZYj^ duong
bbTaXYZdi^ e
gXaaYaaaZ^ ear
WgYdZaaaX^ earned
XYZapYYXX^ edit
iWeZYZaaX^ editor
ZeYXaZZZf^ eggs
ZZZacYZhY^ eh
jXYZWZaad^ electricity
ZbaYVbebb^ em
iXaaYaaaY^ emergency
YZZdYYYkY^ end
iWaaZabbW^ english
YZkZYYZZY^ entries
mXacVXaYZ^ entry
YYYaYoZXY^ erase
cfaZYaaaX^ etf
cgZZXZaaY^ etsy
XYkXaZZbY^ every
ZXrWYZZZW^ everything
UfZaYZZbf^ ex
YcYZXZZai^ exam
hXXfXZZZZ^ expense
VhefXYYZX^ expenses
ZaXXZalYY^ explain
YZYaZZaYi^ export
VjZeXYaaY^ extra
hYaaZYaaY^ eye
fYaaYaaaZ^ eyebrows
gWdZYaaaY^ farrier
fXaaZaaaZ^ felt
dYfYaYaaY^ festival
fWaadZaaX^ filled
aXiZYaaaY^ filter
hXYZYZZZe^ finally
YYmYXZYab^ find
jYaaYZaaY^ firewood
dfXYdXZYa^ first
iZZZYYabX^ fish
XdZakXZYW^ fix
cgaaWaaaW^ fixed
fXaaZZaaY^ flask
WgaaaaaaY^ flatmate
XfaaZaaaY^ flatmates
cVZaWZaai^ flight
cWYZZaZbf^ flights
fVaaXeaaY^ flowers
XgaaZaaaX^ focus
YdfdYVYZc^ food
iXZaYabaY^ football
ZZYZXcYlW^ forget
VjZZWcZZc^ found
XbZZZYabh^ free
VjZeXZZaY^ freelance
agXcdXaaV^ friday
fXaaZaaaY^ frozen
fUedbZZZX^ fuel
bhaZXZZaX^ full
afYZWYaae^ funeral
jXZYUYbad^ ga
eXZZYkZYX^ gach
hXaaYZbaY^ game
YYhYaaaaZ^ games
hWaaZaaaY^ gang
eVaaXZaae^ gao
YgeYbYZaW^ garage
gbdbXXYYY^ gas
ZXaaYaaah^ gate
oVYZVWaac^ gave
gXaaYaaaY^ gel
UZXYXmXfb^ get
mYZaWcaZU^ ghe
bVZUjenUR^ ghi
aiWWYWWYl^ gia
ToYXWYZZg^ giai
fTXXgYZZf^ giam
dcoVVVYXa^ giao
fiYaUZaaV^ giat
iQYZfaZac^ giay
WgZbbZZaX^ gieng
cgZaWZaaX^ gift
fbYZYZabY^ gig
ZZiZXYaaZ^ gimme
mTWaXXfYc^ gio
XWaaYaZZn^ gioi
dXZaYZZag^ giong
YjZZYaaaW^ giu
caYWXYrXV^ giup
XUfhUegYU^ give
bZaTaiicP^ go
ZZaaaZZZf^ god
jWVWZWdXk^ goi
hZZZWZbaY^ golf
YYaaZZbag^ gonna
beXYXYYXj^ good
mPXWgdWZd^ gop
ifVXUVcYh^ got
dfXgXXaaV^ grab
fXaaaaaaY^ grabbed
XgZZYYZad^ gran
ZfZZXaaZc^ grandma
fWaaZaaaY^ grandsons
ZaYgaaZaZ^ graph
fXZZZZaYe^ great
iWZfWaaaX^ groceries
WaZZdYZag^ group
tLXbaZfaS^ gui
aYZZZZkZY^ guide
hVaaZZaaY^ guitar
XXaaZZaag^ guy
gXYYbYaZd^ gym
gXaZZYZfX^ h
kbYZWYYaa^ had
ZYZZYZYYm^ haha
YgaWdeYXY^ hai
kWaZYZaaX^ hair
fUYadYZZd^ haircut
gdYZVYZad^ half
gVaaZbbbX^ hall
afZYUYXZk^ han
SkXYeVYga^ hang
dXYZZZZag^ happy
gXaaZZaaZ^ hard
ZYYdYYZZi^ has
WXifYXYac^ have
dbXXgYXYe^ hay
WYXaXcYYn^ he
faaaYZaaY^ headshots
hXaaYaaaY^ hearing
fXeYYaaaX^ heating
XgaaYabaX^ hedge
YYYZYYcYk^ hello
ZaXXZZpYX^ help
dVZYXYZak^ hen
YcfaaZZZY^ henderson
hVWbXWYYl^ het
YXdcXYcXg^ hey
eZYZXXcXg^ hi
YemXXYYaX^ hien
ZYZZZZZYj^ hihi
ZajYZaYZZ^ history
aaZaYZaZg^ hit
YZZZZaaah^ hive
ZZZZZZZfd^ hmm
cjXZWhZVV^ hoan
hdWYcYYZZ^ hoc
WdaZfaabW^ hoi
YZZZZYZnW^ hold
fXfdWXTYg^ hom
ZgZaZcZaW^ homestay
XgaZYaaaZ^ honey
fWVVeeXlT^ hong
fbYXVWYZj^ hop
agZaYZaaY^ hospital
iWaaYaaaY^ hostel
gXaacZZaY^ hosting
diZZXZaaV^ hot
bdXdVXYZf^ house
WWUkUWlZe^ how
WdZYXZZaj^ hpg
YZmYZaYaX^ hqua
fUWfbcgYU^ hu
hYWdWYYZf^ hui
SmZZXYZYg^ hung
bXYXXZnZX^ huong
dXZZXYZah^ hut
WYVYUnWsU^ huy
XZZaYaaai^ huyet
cYRQhgXch^ i
kVaaYdaaW^ ice
gYaaZYaaZ^ icloud
XWXYXagaj^ if
aaZaZXZjZ^ ignore
VWXXWYnVn^ im
oVbbSWbZa^ in
ffceUYWaX^ income
hYaaYaaaY^ inner
ZaYZZZkZY^ instructions
fXaaZZaaZ^ insulin
YhYYXcZZd^ insurance
iWZaZZabY^ internet
aWZaYZaah^ interview
TfYZcYZZh^ invoice
gVaaYZaad^ iphone
VWheTUlXc^ is
bWXYkVXWj^ it
UUWWmgWag^ its
gXaaYaaaY^ jars
gaZabZaaV^ jeans
afZaXcaaX^ jo
VVWfeeYZe^ job
XhaaYaaaY^ jury
gUeXgbXWZ^ just
WXXXafchZ^ k
VchWWVWie^ ke
gXaaYaaaY^ kebab
YYYZXYZgh^ keep
iUZaeZaZX^ kem
hdYZXYaaX^ keo
bVYXXZfZk^ ket
fXaaZaaaY^ kettle
iXZaYZaaY^ key
XhbYYaZUg^ khach
jUYYYYabe^ kham
iZYYbXXYe^ khan
hXZaYaabX^ khau
fYYZYZZZg^ kho
lRYdXgWYc^ khoa
YSbdiaZfT^ khoan
YYYZYXYsX^ khoi
TXUTifVpa^ khong
iWXYbXYda^ kids
YbjdXYZaW^ kiem
XdZZXkZZY^ kill
YXZZgaZfY^ kindly
hVYbfZaaW^ kinh
gYaaZZaaY^ knee
TVUUjeemV^ ko
gXaaZaaaZ^ kota
bXZalYZZW^ la
iXZaYZaaZ^ ladder
YfZaZZbbY^ lady
blVeSXWXg^ lai
dgUYXYkWX^ lam
ajhXSUcYb^ lan
VkYXVXZgc^ lanh
WjZZXYaZe^ lap
lSaabcaaU^ laptop
hXaaYaaaY^ laser
gXaaYaaaZ^ lashes
XYeZdbVWh^ last
WXfXWXXjg^ lat
jbZYVYYYf^ lau
hXabXZaaY^ lawyer
lYdYcbXYT^ lay
jcaZXYZbV^ le
YZZZYYZoX^ leave
WgaaZZaaZ^ lee
efaZXZaaV^ len
gWaaZaaaY^ lens
mZYZXYabV^ lent
YdYZXaZZh^ leo
XgZZXZaad^ lesson
eWiWWWXkX^ let
XYYYeYXge^ lets
cXaZYaZZf^ level
fZXYddaaV^ li
ZhZaYZaaY^ library
ZYmXaZYbX^ lich
hXaaYaaaZ^ lidl
XYlcZYYZW^ liet
WXZZXZYZp^ limit
ViaaXfaZY^ linh
XWtUXYcaW^ list
YhZaYabbY^ livery
dTVeVgbcd^ lo
WfZagYaZX^ loa
XYZaYmZYY^ loai
fcZaYZabX^ loan
fXhZYYZaX^ loc
hXaaYZbbY^ locksmith
WiZZZaaaY^ lodger
eYdYYWYWh^ log
XgaaZaaaY^ logo
UffhWWXYc^ loi
YXYYYdZZk^ lol
aUXYmfYcU^ lon
ceXZXYZaf^ long
XZkYZaaaY^ look
hcXYVXZYi^ lop
XYZaYjbaX^ lose
iXXXYWZah^ lost
iWaaYZabY^ lot
dhYZYZaaX^ lottery
YdZZYZYYg^ love
aWgXhdYZV^ luc
idYZbXaZV^ lunch
iWaaYaaaX^ luoi
XiaZYaZaY^ luom
ZkXZeVbZW^ luong
XgaaZaaaY^ lyft
fYZaZZhXW^ m
ZgcXTWXeh^ ma
iWaaZaaaY^ macbook
XkZYYabbX^ made
gXaaZaaaY^ magazine
XfUVWXYdo^ mai
iVaaXaaaZ^ maids
TZXXpXYZg^ make
dWYZgZdaV^ mang
fXaaZaaaY^ mango
iWaaYaaaX^ map
ccfYXZaaY^ march
ZYZaiZYaZ^ mark
WieYYZaaW^ market
hWaaZabaY^ massage
bcWWdXbXh^ mat
gXecXZaaY^ materials
XfaaZaaaY^ maternity
bZZZZZZZh^ maths
aaYZYYZah^ max
ffjVYXdXS^ may
dlWXTcdYY^ me
WYbbiaaZY^ meant
fYaZZaaaZ^ medicine
ZXZaYZaaj^ meeting
dUaafaaaX^ men
gXYYYfaaY^ mess
bYZZYZYYm^ met
hXaaaZaaX^ metro
kQZYfaZYc^ mi
WeZZZZaZg^ mia
fcZZdYYZW^ mic
ZZZbZYaag^ might
ViaaZaaaY^ mileage
UUYfbbead^ minh
WhaaYaabY^ miss
cUlVZVdXf^ mo
eYXeSYgVg^ moi
gXaaZZaaZ^ moms
ZdXcYXYYj^ money
ecWjYZXZV^ monthly
XdYZZYZZi^ morning
hWeYbYaZW^ mortgage
aeXeUYXZh^ mot
WdXYoYYZX^ move
hXZZXZaac^ moved
fXZaZaabY^ movie
XgaaYaaaY^ mowed
gXaaZaaaZ^ mpesa
WhZZYZaac^ mr
TidYZXYYh^ mrs
pTZcUYYac^ mua
XjYZXZZba^ mum
gZaaYZabY^ mums
XgYZYYgZY^ mun
iYYYZXZad^ mung
ZjVXYWgXc^ muon
hWaaZZaaY^ museum
cdfWdVTWh^ my
YYZZdXZlW^ nah
hWaaZabaX^ nail
acWeUWXXn^ nam
fdZaWZaaW^ nan
XhaaYaaaX^ nana
aVZZYdYYk^ nang
hXabXZaaY^ nanny
pXZbWYaaT^ nap
gYaaYaaaZ^ nasi
XgYdcZZaX^ nau
ZZZacZagY^ naw
dcjVSbTZh^ nay
ZXWXeYhWh^ need
jUdZfXZZV^ nem
dYXlXYZaY^ net
iWZZXYZad^ netflix
XWYcYYdah^ neu
XYYZYbZhd^ never
oUXYaXYZd^ new
fXaaZaaaY^ newspaper
WYfYXZZai^ next
WiWXWZfZd^ ngan
eUbfcXVZd^ ngay
ZdXXcVXib^ nghi
WiZaZZdZX^ ngoai
fVZaXaaZe^ ngoi
eYZZXZZYi^ ngu
YZYYZZYnY^ ngung
TmZbWXZac^ nguoi
ZgXXZWZYi^ nha
TVYZYZabs^ nhac
UXZZnVYfc^ nham
eiWcYXZeT^ nhan
hXaaZZaaY^ nhang
gYWWdekWS^ nhap
VnZYXaabX^ nhat
mUZfXXZZX^ nhau
VicWVbXYi^ nho
VgYdZZabY^ nhom
UiZbeXaaV^ nhuan
aXlcZYXaW^ nhung
hVaaZaaaY^ nhuom
ZZZaZZZZh^ nice
gXYdYaaaY^ nieng
ZgdWWXZZe^ night
ZVVVebYie^ no
bcXXgWcVd^ noi
iWaaZZaaY^ non
XXaYaZZak^ nong
gXaaZZaaZ^ noodles
rSaZXZbbV^ nop
XXZZecXjW^ nope
bWXXeadlS^ not
YZZZZZaiY^ nothing
YhZcYaZaY^ nua
iaZWaVYdc^ nuoc
gVZhZaYaV^ nuoi
ZZZaYYZkZ^ nvm
dZWXeUXge^ o
fXaaZaaaZ^ oat
iWaZWZZZd^ oc
iWaaZaaaX^ offering
WWXYgZYjb^ oh
WfZZYcZYc^ oi
iWaaYaabW^ oil
XWWWbXefh^ ok
ZZZZZZZYi^ oke
UmZZWeZZX^ old
acWWfaXXi^ one
ZfWddUbYa^ ong
XiaaZaaaX^ online
UcdWcXZZh^ only
WWYZkgXdV^ oops
iWaaZZaaY^ op
dahXXYYZc^ open
gXZaZaaaY^ opera
XZYZYYaal^ order
gXaaZaaaY^ ordered
bcYZXYZaf^ our
gWaaaaaaZ^ overdraft
VjYeYZaaX^ overtime
iVaaZZaaY^ owed
VgaaXaZae^ p
fXZacZaaY^ pad
vSXZVVcdV^ paid
XgaaZaaaZ^ painted
fXaaZaaaY^ pair
WcYZbZaaf^ parcel
edXYfaaZU^ parking
TpaaXYabX^ pass
ZXaaYaaag^ passed
WgZZZcabY^ patreon
YiXYYYaad^ pay
XiaaYZaaZ^ paycheck
VgYXYZZai^ payday
YYlYZYZaZ^ payments
VlaYYaaaX^ per
ZaZZZZZZi^ perfect
abfZZZZZZ^ pet
eWYYZYaah^ petrol
WYYZbYgYg^ phai
haWheWYZT^ phan
fXfYYZZaY^ pharmacy
jbZZVdaaV^ phat
pXYYbZYaU^ phi
XWZagZbad^ phim
jTZZbXZad^ pho
kTZZaYZZc^ phone
bdbWbUYYh^ phong
haaaWaZbX^ photo
YibYdYYaV^ phu
ZfZaZZaaY^ phuong
iTZZdcaaX^ piano
ZXZhfYZZX^ pie
gVaacaaaX^ pilates
hVZZXZZZf^ pin
YZZaZaYah^ ping
jVaZYZaaa^ pitch
XjaaYZaaY^ plasma
hXaaZaaaY^ plasters
bYZZYZZZj^ play
XgaaYaaaY^ played
dVbYaeVdb^ please
YYdYeiYZW^ pls
chYYXZbbX^ poker
WhaZZaabY^ pony
hWaaYaaaY^ postage
ZfZZYcaZX^ pram
gXZZdYaaY^ prescription
iXaaYaaaX^ printing
XhaaYaaaY^ private
WfZaXYaaf^ priya
ZXXlZZaaY^ profit
hcZZYYZZa^ propane
gXaaZaaaZ^ property
bXZYZaZah^ ps
XhZZXZaZe^ pub
hXaaZaaaY^ public
ZYlXYZaaY^ pull
fXaaZaaaY^ pure
jZTWmVVWh^ put
ZYZfZaZaZ^ q
qSeZVZaaV^ qua
chdcZXYaT^ quan
fWZaZgZZW^ quat
cfYYXXZhX^ quay
lVaaXYbbX^ que
kYZaYZZZY^ quolo
faVgbXeYU^ quy
fXaZaZaaZ^ quyen
hXaZYabaZ^ r
eaYYXYZZg^ ra
fWZYYYZZh^ rain
XgZZYYaac^ rained
WfZYZZZaf^ ram
fWaZZdaZZ^ ramen
cXcbWVfZd^ rang
YZZXYZaaj^ rank
gcYfXYZaV^ rau
XdhXXZYZd^ read
gXaaYaaaY^ reading
fXZZYZaZe^ real
ibYZXaaaX^ received
ZZjZZaYZZ^ recent
YgaaYaaaY^ recieved
fYZaZYbaZ^ record
ZgZaYZaaY^ recycling
icaZXYaaX^ red
XgeYYZaaY^ referral
akZbXYbZW^ refund
kUbbYZaaY^ refunded
jXZZYaaaY^ rego
jVZaZZaZY^ reimbursed
jVabZZaaW^ rem
XYZaZZXal^ remind
WXXaXtaXY^ remove
YaZajZZZY^ rename
ibVbaWYZb^ rent
WiZaXaabZ^ rental
ZfZaZZbbY^ rented
XYbbhZaZX^ replace
ZZYmYaYZX^ report
YgZaZaaaY^ retreat
cXZaZZafZ^ return
haZaWcaYX^ returned
gXaaZaaaY^ rings
gWYdbZZaY^ roses
iWZZYZZZd^ rot
WhZfYZaZY^ royalties
ieZZXYaaV^ rua
kVbaXaaaY^ ruou
ajXYVdYeW^ rut
feZZXZaaX^ sac
nShZXYZbU^ sach
ZZZZoYYYX^ sai
jXaZYZZaZ^ salad
VlWXcXYZe^ salary
XgZZYaaaZ^ salery
YgaaZabbY^ sales
XiaaYZaZZ^ sallary
XnZZYZZZX^ salry
ecXZXYZYf^ sam
hUZYdcabV^ san
fffZTWXZb^ sang
WWddXXlWc^ sao
WcYbWXYfi^ sap
bfYZcZaaW^ saturday
bWXhYYYYi^ sau
ZWaZZaZai^ saving
ZeZfYaZZW^ savings
WXZZYZaZo^ saw
YgaaYaaaZ^ scholarship
cfXcVcZaZ^ school
jVaaYZaaY^ scooter
XeYZXiZcW^ scrap
fYaaZaaaZ^ screws
eYZZZafZY^ sd
YZkZZZZaY^ search
gWXYXZbbf^ season
deXWgcZYV^ second
WXmXbYWYg^ see
gXaaYZaaY^ self
cVdXXYYZk^ send
mTYZVXaag^ sent
YhWXWcaZg^ sep
hWaaYaaaZ^ service
ZTYWjYXZm^ set
WgaaZaaZY^ settlement
gVZZZZZae^ share
WYZZYcZZk^ she
cYWXgZZad^ shift
feYYUZZae^ ship
nVZaWabaW^ shoes
YkZZXYabX^ shop
XXYfYaabf^ shopping
XYXYiYcYe^ should
ReldcWcZS^ show
gWaaYYbbZ^ shower
WgaZYZZZd^ sick
XeZgZZaZY^ side
iXZaYZabY^ sieu
lZZaXZaaW^ sim
gcXWVXYYk^ sinh
kYZZYZaaY^ sip
faZabZaZX^ sis
gXaaYabbY^ sitter
gVZaXZaYf^ size
jWZaYZaaZ^ skin
hXYZXXYjY^ skip
gXZZZaabY^ sky
iWaaYZaaY^ slime
hWaaZZbbY^ slipped
hXaaZaaaX^ smoke
hXaaYabbX^ snow
WUamXYbWh^ so
XiaaYZaaY^ social
bgZZYZaaY^ solar
VqZZXYbbT^ sold
fYaaYZaaZ^ soldering
XeaZZZZgX^ some
VeZZYdYZd^ somebody
VbZaZYcZi^ someone
YYYYYZgZf^ song
XWYYfcYce^ sorry
jWaaXaaaY^ spa
XZejZYZZX^ spending
kWUhXYZZZ^ spent
fYXYbYcYd^ split
hVaaZabaY^ sponsored
bfZZdYYaX^ spotify
gYaaZZaaY^ squeegee
jWaaYZaaY^ staff
XeYZYYZZg^ stage
gafXWYaaX^ stall
YZYZZYYgf^ start
afaaYaaaY^ state
dYYjZZYYX^ stats
gXaaZabbX^ steak
XYZZZaaah^ still
XiZZYZaaZ^ stipend
hbZaYZaZY^ stokvel
WXXXXXXqg^ stop
YdYaYhZZZ^ strike
gYaaaZaaY^ strings
hWZaYaaaa^ studio
dYhZXZZaX^ stuff
gbVZnWcYR^ sua
gWaabaaaY^ suit
ZZWlYZZaY^ sum
ZaXkZaYZY^ summary
XiYZcYbbV^ sunday
ZfbbYZaaY^ swapped
hXaaXaaaX^ swimming
YYYaeZYZi^ switch
XgaaYaaaY^ syndicate
fZchZaZXS^ t
ddXYcXXXg^ ta
cUaaYaaah^ table
XYaagYfZY^ tach
cdZYXYYZg^ tai
VUXZesZYW^ take
cfYaYXYhW^ tam
hZYXiXZZX^ tang
hXaaYaaaY^ tank
jVZYXaZZe^ tap
ebeWWWWXm^ tat
eVaZWZaag^ tau
VkaaYZZbY^ taught
ZkYZWZaaZ^ tax
nUYfZYaaU^ taxi
ZVYYXdYgg^ tay
XdYgZaZaY^ teaching
WgaaZZaba^ team
YYXXZZeYj^ tell
gXaaZaaaY^ temple
fXZacZaaY^ ten
YgXZXZaae^ tenant
hXaaYaaaY^ tesco
aaWeWYYYk^ tet
gWZadZZaY^ textbook
hYaaZZaaY^ tha
haaaXZaaX^ thai
iYbZZZbZX^ than
VfdhVaVZb^ thang
eiZZYYaaT^ thanh
fXZYYZZYi^ thank
eYZYYZZXj^ thanks
UaVXnjXTd^ that
XXXXhYWdh^ thats
ebXXiVZXc^ thay
aYXVleWVf^ the
hXZaYabbX^ theatre
lTVVfbbUf^ them
hYZabZaaX^ therapy
YYZbYZZbh^ there
XgXYaZYYj^ they
WgZfYZZaX^ thg
hdXXWYWYj^ thi
eXaZgYabW^ thieu
bfYaYZaZa^ thim
YYaaYaZah^ thinking
ZWcgeacYU^ this
hTaZWZbaf^ thit
eZYbaVYYi^ tho
YYZZZZYnY^ thoat
WZVWYaWrd^ thoi
acVmfZVYU^ thong
hWaZYaaaZ^ thread
YZZZZjaZZ^ throw
ZhciVYbYS^ thu
faZYeVZZb^ thua
kTZZfZaZW^ thuc
qQYXbcZaY^ thue
aYZZYXZpX^ thui
hXaaYbaaY^ thung
nQbYbZabX^ thuoc
WjXVeXZZd^ thuong
YYXfYZZag^ ti
YhaaYZaaY^ tia
ZdYYXbaZg^ ticket
dWZaWaaaf^ tickets
chXeWYaaU^ tiem
gcbhdXUXS^ tien
bUZdXaaag^ tiet
eZWiZaYaX^ tieu
XiZaYZabY^ tiktok
WhZZbaabX^ till
TcqWUaWYf^ tim
bYWoZVVYf^ tinh
fgaeYUWXa^ tip
bgfdaYXYS^ tips
ZZZYZZZZj^ tks
geZZVYfaV^ to
UVabZaabk^ toan
ajXYXZbbY^ today
hXaaYaaaY^ toll
gXaaZZaaY^ tolls
YfbdWYWXh^ tom
ZXZZZaZfc^ tomorrow
jWYhXZYaW^ ton
hbTqWaWZT^ tong
dfXYVYZZf^ took
geZZYXaaX^ tooth
eWchYYYZX^ top
fXZaZaabZ^ topped
dXZaXZaaf^ torque
fWTpaZXaW^ total
hWaaZaaaX^ towels
vOdWYbYaV^ tra
fYZZYZZZf^ traffic
gWZZaXaZf^ train
gXaacaZaX^ trainers
jUZZXZaad^ tram
ZaiZZZZZZ^ transactions
kVZaYaabX^ transferred
XYYZYaYam^ translate
gYcZXZaZY^ trich
hXaZYbabX^ triet
feWVVXhgT^ tro
UaYWfXYZn^ troi
eWYfeYXaY^ tru
nTZaYabbW^ trua
baYYcZYZg^ truc
iXaaYZZaY^ trun
ajcdXWYXX^ trung
gWaaZZbbY^ truyen
eUcdaWTiZ^ tu
UdbkVXWYg^ tuan
gXXdXYZad^ tuition
WhaaZaaaY^ tuned
WYYXhXXYn^ turn
YbYZYZaai^ turned
WgaaZaaaZ^ tutored
WjaZYaZaY^ tutoring
iXaaWcaaX^ tv
hdXYUbYZc^ two
YYXiYYYaf^ ty
XYbblZaYW^ typo
ZcYYfYYYe^ u
VVVakVaci^ ua
gbdZYZaaU^ uber
fYaaZaaaY^ udemy
cYYZYYZgc^ ugh
gXaaZaaaY^ umbrella
WgaaZaaaY^ uncle
YZXZXoWcX^ undo
XgaaZaaaZ^ unemployment
geYbWYaaW^ ung
hbZaYZaZY^ union
XfZZXZZae^ unit
XgaaZaaaY^ universal
YXZaXaYZm^ uoc
eVYZYYabh^ uong
XXaahYZYg^ update
hXaaYaaaY^ usb
eXZZYYZaf^ used
ifYYXYaaX^ va
YhaaYaaaX^ vai
bXaaZfaaY^ vali
eUZZWYZZm^ vang
gXaaYZaaZ^ vape
XlcWbaVXc^ vay
jWWcfVXVd^ ve
gYaeXZZaX^ venue
ZZaZZZZah^ version
bgYYWXkYX^ vi
cWgdeXYZW^ vien
fVaaYdaaY^ vieng
VgYYWXhZf^ viet
kWZaYZaaX^ visa
gYaaYaaaZ^ vitamin
ekYdaXYYT^ vo
iXaZZZZaY^ voi
jWZZYfZZX^ vong
YXaahaabY^ vot
WXdfZeYYa^ vu
dgWYZfYZV^ vua
XhaaYZbaZ^ wage
ZfbXfWXYc^ wages
XYZZaXcnW^ wait
XYZZYZaak^ wake
WgaaYaaab^ walked
XZZYYabaj^ want
XYZZZZaai^ warn
VkZaYaaaX^ washed
gXaaZaaaW^ washing
iWaaZZaaZ^ watch
jXaaXabbW^ water
cZWXWeYYk^ we
YgdbXWZZc^ wedding
deWiXYYZV^ weekly
hUZZXZabd^ went
gXaaZaaaZ^ western
YThgTViWe^ what
UUdhVVgXi^ whats
ZaiWaYYZb^ when
YZbfYXkYU^ where
hXaabZaaX^ whey
XWhcWXfZc^ which
XWiVYYXal^ who
iZYYYdZaX^ why
jVYZWdZaa^ wifi
iXaaYYbaY^ window
gXaaYZaaZ^ wine
fXYZgZaaY^ winmart
cfYYYabbX^ winter
ZaXZYjaZZ^ wipe
YYZZYaZak^ wish
YnaZXYabU^ won
dfZaXZabW^ work
XXcbXdZZg^ would
ccYZYYZYg^ wow
gWeZZZaaY^ wreath
YYZakgXWW^ wrong
iWZZYfaZX^ x
eYWiXXhYV^ xai
ahaabZZaV^ xam
hPXhZWaZg^ xang
kWXbVWYYi^ xe
aZnaYUaXY^ xem
gWaaZZaaZ^ xet
gZZZdZZaW^ xi
aRRWUyhbX^ xoa
iVaaXaaaY^ xoai
jaZaWZaaY^ xoi
XgWYYYfZd^ xuat
XgdYadZYV^ xuong
VXZZhYdXf^ y
dYXiYaZaX^ year
YaZiaaZaY^ yearly
ZZZaZZZYi^ yep
ZaZaYZZZi^ yes
gYjaXYXZX^ yesterday
ZZZbYZYZj^ yeu
hWaaYaaaY^ yoga
XWVWhcbWk^ you
YZZZZZYYl^ youre
gXaaZaaaZ^ zoo
jYaaYZaZY^ zorblax
cdTWbXcaga
gbXXXbXYfa #
dfbWeUWVga $
NWZdjbecaa .
bdZZhYXXba @alcohol and going out
aadccXeZSa @asking
fUcYbbdXZa @buying
ZeZZXYZZia @car fuel and parts
bcZZXYZZga @clothes and shoes
aceWdYcbUa @correcting
caaXYZZaga @cosmetics and hair
eaWXWdfVda @deleting
hZaZWYZaba @drinks
aeYYXZfYba @electronics
bbYXZYYgba @family
ahZZXYdZYa @friends and flatmates
dgYYWXZada @games music and films
cdYZWXXZia @household things
gcZZVXZada @meals and snacks
WgaaYZZaca @people one pays
dbZZYYZYga @pets
WdZZdXefVa @refunds and paybacks
fZZYXZYaga @rent and housing
cdXaabfXUa @school and books
hYZaYZdZXa @selling and takings
ebRdbVYdea @times and dates
gbZaYYaaZa @transport
YdYXZZbaha @travel
baXXWehXca @wages and income
YXYYXcfafa @wishing and planning
gYaaYZZZba beer
aXaaZZaaga bike
fXaaZaaaZa cab
WcaaZaZaga car
gWaaYYabca coffee
gWaaZZcZYa customer
dfWZcYbYYa day
aYaaZZaZfa dog
ZaaaYiZYYa duplicate
UfZYcdcZZa gift
YeYZZZYaga good
aiZZbZZaWa head
XXaYYZeaha limit
ZYdWaZgbXa list
XfaaZacaXa loan
YZaaZZaZha lot
ZZaaXaZjXa ma
gWXdUZXaia month
ceZYWYYZga new
XXablaYYXa nham
ZdZYgZaaWa night
aaZgaaYbYa normal
XeZZYZhaYa photo
aaZZZZfaZa pic
YdZYgXXZca pound
ZYYaZaZbga reminder
aaaZZZYaga robot
gXaaYdZZYa roll
hWbaYaabXa side
jVabYZabWa taxi
ZZaaYXZhYa thoi
ZaYZYYfaca way
YgZaZaabYa wedding
bYVedYWYha week
aYZaZafZba word
XXbaiaZZYa zero
ZZZZZZZkYabor*
YZZZZZZlYabort
YZZZZZZkYabort .
XdWWVbaehabou*
XdVWVcbeiabout
adZYYZaZfabout $
XYZaYcYhaabout it
YYZZZZdZfabout my
cWZZXfZYfabout the
WdjZXYZZYabov*
WdjZXZZZYabove
XhZZZbaaYacc
XgaaaaaaYacc @games music and films
ibYZZaZaXacca
ceZYWYaZgacco*
bfbWUZaYhaccount
edXXWWbbgaccount .
fZYadYbZWacti*
gWZcYaabYacting
UYXdkbXhTactu*
TYXdkbXhTactually
ZZaZkZaXXactually #
XYaagZaZZactually .
aaaaWZZhZactually no
YgYXdYfYWad
bRWbcWhiYadd
jYYYhXYZVadd $
ZaZZYZdgXadd .
YZWkYYdaXadd @repairs and services
ZahWZaXfXadd @times and dates
aaYYZagaZadd @wages and income
YZYYdYgZcadd a
YZZZZYciXadd it
XYZYZZeXjadd my
ZaaaZYZiYadd that
YZXkYYdaXadd up
XdgXbiWXWadde*
XdgXbiWXWadded
aXfXcgXYZadded .
aaZaZfaZZadded it
XeZZYZaagaddr*
ZXaaYaaahaddress
hXaaZZZaYadob*
hYaaZZZaYadobe
gYaaZZZaYadobe $
lUWfedWXTads
jXaZXZaaYads $
YZZfdZZaYads @asking
iWabYaabXadul*
gWabYaabYadults
gXaaZaabXadults #
XgaaZZaaZadvance from
dbZYWYZZiae
afZaXcaYYaff
WfYeZZaaYaffi*
WfYeZZaaYaffiliate
beSeZcWccafte*
acSeZcXbcafter
iXaaYZbaYafter $
YcYXYgZeXafter all
XhbZXabaXafter tax
WiZZZZaaaafternoon
dWWfbYUahagai*
fWYTcaWakagain
gcZZgWaZTagain $
dYbUYZWcjagain .
YYaZZYaagagain @feelings and greetings
ZZWlZYabXagainst
YaYhZaabYagainst @times and dates
adYdVbXbcagency
dVYceZYiVah
ZUkTVcaXjai
dXcYYZXZgai .
aZhYaZZbWai tra
kWaaXaaZYaid
haZZYcZZXair
dbgYcZYYVairb*
dbfYcaYYVairbnb
XeZZYZZZfairline
WgaabZZaXairport run
gbZZYZaaYairt*
gbZZYZaaYairtime
YXZZXZZZlalar*
YXZZXZZZlalarm
ZXaaYZaZialarm $
XYZZYaabhalarm for
dUaagaZbWalbum #
jWaZYaaaYaldi
XbZaZZaahaler*
XaZaZZaahalert
faaaYaZZZalimony $
WZlfXdSZZall
gYYXYZaadall #
acgZYYaaXall $
cZhZWcWeUall .
ZZgXZdZZZall @asking
XXgZYfaYZall @deleting
ZZfZaaaaZall @rent and housing
ZgVgWXYYfall @times and dates
YZfeZZZaYall @transport
YYbgYeZZYall @wages and income
XfYYYZaagall day
WhaaZZabZall gone
iVbhbYXZWall in
aYfXaaabZall money
WbhfaYWXball my
abgZceYWUall of
ZZfYZaaaZall repairs
YZicUeWbZall the
cfdZVXWcdallo*
fYcbYZZaXallotment
fXaZZabbZallotment rent
ZYZYZaYdgallowed
ZYZYZaYdgallowed to
WYaaZZaahalmo*
XZaaZZaagalmost
ZZYYZZYZlalo
ZceYTgacXalre*
abdZUfabXalready
WfecYXYZbalready .
gXYYWeeaXalso
dfYdYYYaXaltogether .
bYXfcZXXdam
haZZYabbVam $
daSYYebZeam .
ZaafaaZZYam @pets
ZZYZaZZbgam bao
ZaZiaZZZXam hay
XYYiaZbYcam i
bcdacdXXVamaz*
bbdbcbXXVamazon
fXaaZaaaZamma .
VVgXkXdZYamou*
WXcYkYdaVamount
ZaaafaZZZamount is
XWfZfYZZcamounts
iWYZYhYZYampl*
XgaaZaaaZamy @giving money
ckYYdWZaTan $
ebZWWWYakan .
ZZYgZadbWan @asking
ZbZZfXdYYan @deleting
ibYZVbZZban @meals and snacks
YhZZbZZbYan @receiving money
YbYXgYeZZan @refunds and paybacks
gYaaaaZaYan @subscriptions
bdXWZcYZfan @times and dates
ZfZZZaabYan @tools and materials
ZfZZZaabYan @weather and sport results
gXabaaZaYan app
iYaYXaabYan ban
WibaYZbbXan banh
hWbZYabbXan bun
iXaZZaabXan ca
lUaaYaabXan cho
dYWVaYZZman com
kTaaYYaaaan cuoi
hXaaXaabYan dam
WeZZYaZagan dc
WgaZZZeaXan duoc
YZYXaZjbZan example
YZYYgYeZZan expense
ZWaZgabbZan hai
YYYhaaZbYan het
daYYbXYZgan hour
hWYdYdZaXan kem
jWabWZbaXan lau
dWZXZaabgan may
hWYXXZbafan mi
WehdYYYaXan ngoai
kWZaXZbbXan pho
gfYbUfYaTan sang
afaZZZZbYan tet
ZfWgZZabWan thang
jSYYfiaYTan toi
gXbaYbbbXan tom
WjZZYZbbYan ui
XTfghXXYban uong
fXYfYaaaYan vat
hWZZdZZaYan voi
hccYXYZaWana
gdaaUZaWband
cYiYVXYYhand #
gWaaZaaaZand @alcohol and going out
iWaaZaabXand @bills phone and internet
hXaaZZbaYand @clothes and shoes
jWaaYYbbXand @drinks
eVaaYZaaeand @household things
fbZZXdaaWand @meals and snacks
gXeYZZaaXand @medicine and doctors
gXXeXZZYdand @refunds and paybacks
XeefYbXZVand @times and dates
WYZZYZfagand @weather and sport results
ghZYWYebSand a
kVaaYaaaXand back
fYaaZaaaXand bread
gXaaZZbbXand coffee
XgZZZeZaXand gave
fWZZYZeaaand my
WfZaZaaZband she
ceeYaZcXVand the
cfYYTccZcanh
ZgaaYaZbXanh #
XUabVccfeanh .
VhaZaZbaZanh dua
efZaYZZZXanh dung
ZZaYaaiaWanh duoc
fdZYXXYYganh em
YfZaXdZaYanh hai
ZiZaaaaaWanh nam
hTYZYhXYdanh the
YfaaZaabXanh trai
YhabYZZaXanh tu
nSabYZaaWanh vua
facXaWXXganna
fYYZWZZZganna $
gWaaYabbZanni*
gXaaYZaaZanniversary
daXWdYbfYanot*
caWWdZbfYanother
ZZZZZZchYanother time
iVZZYYaadanti*
WWgYWbbdcany
WeXXWeXgdanym*
WfXXWeWgcanymore
XbXXWeXgfanymore .
XXibVYZhZanyt*
WXibVZYgZanything
YZXcZYYgcanything .
aZhYaaZaYanything from
aagXaaZaXanything over
afaaZYabYanyw*
afaaYYabYanyway
YeZZTeaXfao #
ibWXTcXYiao $
ciYYXdZaVao .
fWZaYdaaXao blouse
YfZaaaaaYao cho
fcYZcbZZUao dai
fXaacZabXao len
gbeYWYZaXao mua
gVaaZcaaXao phao
kUabYZbbWao sale
gXZgYZYbWao so
fUYYeYZZfap
XYaZZaaahap #
YfZXZZgaYapar*
afaaYZaaYapie*
bfaaYZaaYapiece
XYWUVYkdjapp
lWabYZYaWapp $
ZZXYdVcgcapp .
XYYZZZgYfapp co
YZZZYalaVapp nay
gWaaZabbYapples
gWaaYabbYapples $
WWZaZabbiappo*
WWZaZabbhappointment
fdYZWXZZeappr*
VXZaYabbjappt
VXZaYabbiappt @times and dates
UXefdcWWdapri*
UXefdbWXcapril
VagebcXXYapril .
aZXgYaabYapril to
gbZYXeZZXapro*
fXaaYdaZYaprons
fbaaYZaaYaqua*
gbZaYZaaYaquarium
ZVYaaabYkare
bWYYdYZagare #
ZXZZaZZahare $
YZZagZYacare a
aaYfaaZaXare we
ZZXWYYaZoare you
eXfZYYaaYarm
XZaaYaaagarou*
XZaaYaaafaround
bcWXVbZaharri*
XiZZZaabYarrived $
WhaaZZabXarrived .
XXZaYZbbharrives
afXdYYabYart
WfYdaaabXart @school and books
gXZZXZZZdarti*
UcYRiVfddas
aZZZhYbaYas @giving money
YYcXdYfZZas @receiving money
ZYdXdYfZYas @wages and income
WddYWYcYfas a
aaaaYZYiYas it
XbYaeZgZWas well
gXZZXaaabasid*
gXaZXaaabaside
eWWXXXggcask
YZYXZZfZfask for
ZaaZaZYhXask my
abYZaagZXask you
WWZZdYZehaske*
WWZZcYZeiasked
XWZcYYYdhaski*
XWacYZZdhasking
YWaZZaaaiasking $
hWZZYZaacasse*
hXZZYZZacassessment
iWYZYZeaXassi*
gXZZZaeaYassistant
iXaZYaaaYasso*
iXZZYaaaYassociation
dhZYVXYWhat
ZhUVWbXZnat #
eYYfaaYbXat .
WhaaZabaXat @correcting
fXZaZdabXat @meals and snacks
ZafXYYYafat @places
YfcYZaaaXat @school and books
cVYdYYYaiat @work done for others
ViaaYZaabat a
dWYZYZZahat half
XgaaYabaXat no
aaXZZahaXat once
YfcYZaabXat school
WdYZYZaafat st
fiaaYWWZXat the
dVYZZZZahat work
gZYdXbaZXate
fbaZYYaaYate my
gaZZYZaaYatla*
gZZZYZaaYatlas
haaaXZaZYatm
jVaaYZaaZatm $
gWaaZZaaZatm fee
gYaaYZbbXauct*
faaaYZbbXauction
XdaWXbYZiaud
iWcYYYZZcaudi*
ZYhfXXXYbaugu*
ZXhfYXXZbaugust
XWifYXYZdaugust .
ZgYeWYZZbaunt
iVYZdYfYWauto
kYaaXZZZYauto $
YYXoZaXbWaver*
YYXnZZXbWaverage
ZaXfaaZaYavg
YYZZZaZaiawak*
YYZaZaZahawake
gTZdUkWYbaway
ZabZZfZaZaway @asking
ZZZZYiaaYaway the
gXZZYeZaXaws
XWfWfaUgZay
ZZgZYYZeYay .
ZaiaZYZaXay nhi
aZbUYcWchb
iVeZYZaaWb $
daZaXZYZfba #
gfZZYYabUba $
cTacgXXYeba .
hWaaZaZbYba ba
UjaaYaabYba cho
hYYYVbZadba chu
YbZacfZXYba cu
abaaXXaZfba di
XhabZaZbXba duoc
gXaaYabbZba gac
VhaaZaaaZba li
dgaaWZaaWba ma
bhYcVYYabba me
bVZafacaYba muon
XYdZXYYbhba nghe
gaYYYeaaVba ngoai
gcYZVYdeVba noi
VgdZbYaaXba tam
WhaaYdaaXba thin
ZfdYXcZaXba tra
XYZYZZZZlba tram
cbecTWWdebaby
ZjXeaYYYZbaby*
VjZaYaabYbabysat
XfaaZaaaZbabysat for
hVZZZaZZcbabysitter
WhYecZZaWbabysitting
YYaagYZYdbac ghi
WbdYXYZbhbac si
jWdZYZZaYbach
hWcZYZZaZbach hoa
fgZaUWaZbback $
cdYVYcYccback .
VhZaXYaZeback on
YZZZZdafYback out
ZYaaZgaaYback take
XcecabWcVback to
YdaaZYafXback with
bfXXabeZUback*
hXaaZZaaZbackground @asking
hXaaZZaaZbackground check
gXaaZaaaYbackpack
iWaZYcaaXbaco*
gWaaYcaaXbacon
YZVffXXcdbad
bYYYaaaZfbad .
abYiZaYaYbad @asking
abYgYaZaYbad was
gYaaZaZaYbadg*
gYaaZaZaYbadge
gaYZYYZZdbag
gYaaYaaaYbage*
gYaaYaaaYbagel
gXaaYaaaYbagel $
hbYYdaYYYbags
lUaabZaaVbags $
bZYYgYgYVbaht
egUaYdUWebai
fgYXaeYYUbai $
bgZZYZZaXbai @times and dates
XfaZaaaaYbai duoc
dYZZYZYagbai tap
gVaadZaaXbai xe
agZaYZaaYbake*
agWiZXWYabala*
ZiWjYXWYabalance
ZYYkaaYZYbalance .
faZZeZZaVbale*
iaYZWeZZWball*
gWZaYdaaZballoons
fWaaZaaaZballoons $
kUZaXdaaYballs
jVaaYaaaYballs $
eWZafZaZXbalo
XSUUcbklYbam
aZZZZaiZYbam cho
ZaZaZZiXZbam dau
YjZZYZaYaban
UhXXgXYeaban #
ggfWXWYYYban $
bSVZaadbiban .
ViaaXeaaYban @car fuel and parts
VjZdYZZaXban @clothes and shoes
faaZXZYZdban @electronics
VhaZXYcZcban @family
VhWabcacYban @giving money
WkceVcYZVban @groceries
YidXXYYZcban @times and dates
WhaZZaaaYban acc
VhaaaaaaZban ao
TidfYZYaWban banh
aiZdWZabVban ca
ZhaaZZaaXban cai
XiZZYabbXban cap
VgcWVebYbban cho
WdYXWYcYmban co
UiaZWZdZcban con
VjgYXZaaVban dc
WiaaZaaaYban do
WhaaZaabXban dong
TidjYZYbRban duoc
iVaaYabbXban gia
VjZbZaZbWban ha
WgaZZaabZban hai
TeaZbXidVban hang
WiaaYaabXban heo
UmaYZaaaXban het
YhZaZaaaXban hoa
jWaaYZabWban hoc
iUaaZaaaXban iphone
ZeaaYYgYXban khong
hWYYXZXZjban la
ajaZXZaaWban lai
YcYZZZiZXban lam
YbXXhXaadban le
WiZZcZdZWban lua
WfdXZYXYhban may
WhaaaaabYban mo
nRaaZaabWban muon
hXaaZaZbXban nhac
YhbZXaZbYban o
YYaafYZfXban oi
XgaZZaaaZban phan
hZZZZXXYfban phim
jVaZYaaaZban pho
egZZWZabWban rau
VhaaZaabZban sach
aYXZZZXalban ten
SlZacfZYTban tra
VhaaZcaaYban trai
jUbXeYZaYban tru
WhZaXfaYXban trung
ViaaZaabXban vang
fdaZWZbbWban ve
VjZaYZaaYban vo
UiZZZYZZfban xe
YgcZYZaaYban xoi
gVaZXZaacbana*
hWaaZZbbZband $
hXZaeZZZXband*
hUYXdUgZdbang
WbZZkZZaWbang $
kcYYXaYaWbang .
XYXdXaXalbang @asking
YZYXYZgZfbang @times and dates
XZZXYbYajbang bao
YaZaZaiaWbang giong
fXaaZaaaZbang keo
iVZZXaYZfbang lai
YZYXYaZblbang may
jZYZbYaaWbang the
aaZbZagZYbang tieng
aagacZXZYbang yen
geYaaYYZXbanh
hTaZdbaaXbanh $
fWaZeZaZXbanh bao
jWaaXZabYbanh can
iWbaXaabXbanh canh
fXaaYZaaabanh cuon
fXaaYaaaZbanh da
gYaaXZbbXbanh kem
ceZdXbZZVbanh mi
gZaaXZbaYbanh sinh
iWaaYZaaYbanh tet
jXaZXYbbZbanh trung
bVaagZaaYbanh xeo
WgaTbaYagbank
YjZaXZaaWbank $
fWZadYaaZbank fee
YhaaYaaaYbank*
YaZhXYZYebao
fbZYaYZaZbao $
fVaYeYYZdbao .
WcRmYZfYZbao cao
iWZYfYbZXbao duong
XWiWYYYajbao gio
jWaaZZbbWbao ho
WWaYZaabkbao khi
UWciXYZagbao nhieu
XYZYdZZaibao thuc
VadiYYZbWbao tien
hVZYYebaYbao tri
bgaZWZbbXbao ve
hcYZXYZabbap
geZZYYaaWbap $
dgYYYXaabbar
fXZacZaaYbarb*
bgaaYYaZYbarr*
hXaaYaaaYbask*
gVYTZbhWgbat
iWaaXZabXbat $
YXaaZZYZjbat @benefits and allowances
cXZZYZYZibat che
ZaYYZajZXbat dau
fYaaYZabZbat pho
kVaaYaZaXbath
fXaaZaaaYbath @household things
iWaaZaaaYbatteries
fYaaZaaaYbatteries $
kZZZZYZaWbau
cdYXVYaagbay #
egeYWYYZXbay $
XXXZhYZZhbay .
aaXiZaZaXbay @asking
XYXbWXgfcbay gio
hWZZWfaaXbay mau
aaaaZgZZXbay xoa
eXVkcYZZWbc
YZXiZZaaYbc thang
dbWXhcVYcbe
aeXXbWbYhbe #
dXXYjWZYebe $
aeYdXYZfWbe .
ZZZafZabYbe dated
cfZZcZaaWbe na
hVaaYaabZbe phu
WXYaXfZahbe there
gXaYXYaYgbe tong
YaZagZZbZbe under
gVaZXZaafbean*
gWZZXZaafbeans
fYaaZaaaYbeans $
iYYYeYYZZbeca*
kYYZaYZZZbecause
fZZaZaaaYbecause i
YfaaZaaaZbech*
dZZZYZaZfbed
bfaaWZaaXbedr*
hXZaeZZYWbeds*
hWaaZaabXbeef
aYeWgZXWebeen
YYYaiZaaabeen $
iYYcWbYYbbeer
gZaaZaZaXbeer #
kVaaYZaaYbeer $
iVZYWdZZcbeer*
iVZYWdZZcbeers
gXbaYZabYbeers $
fZXfYZZaYbees
aZbaZaWafbefo*
aZbZaZWafbefore
bdZdbVZZcbefore .
YZZYZZeZgbegin
YYZYZZeYgbegin .
fcZZZYZZbbelieve
dYYYWZYdgbell
WdYYfbZZbbell*
ZXXYkaYZcbelo*
YYYZlbZaYbelongs
YaYZgbaZYbelongs to
YZZagZaaZbelongs under
hXaaZaaaYbelt
hXaaZaaaYbelt $
ZdWaacWafben
hZZYYYZadben $
UiYZXZbbeben @buying
acZZgcZXWben @giving money
gZXeYZabWben @places
ZYYgZaeaXben nao
WgfZYZaaXben noi
ZXaaYaaZhbenc*
ZXaaYaaZgbench
XZaaZaaZgbench #
XkaaYaaaXbene*
VjaaYaaaYbenefit
WjaaYaaaYbenefit $
iWZaZaaaYbenh $
YdeXccZZVbenh vien
YghYXdXYXbens
cbYWcYYZgbeo
feXdbeWWTbep
WeZZcfYZXbep .
gWaaZdaZYbep tu
gXaaZaabXberl*
gXaaZaaaXberlin
YfUgUWaYibest
XXYcYYdZibest .
aYXiaaZbYbest @times and dates
egZVVcdYYbet
ZgaaZZabYbet $
iWaaZabbXbet on
aadgaVVWfbett*
bWbiWXXYfbetter
eUgWWXgZcbetw*
fUgVVXhZcbetween
WYhZYZZadbetween #
hWZYcaaaYbhnt
fVbSdhZTfbi
bhaZXYbbWbi $
aYabYgaZYbi @insurance taxes and fees
YYZaZdZYhbi huy
YaZaZfaZZbi lap
hXabYYabXbi phat
kTaahWZZXbi tru
YaZaZiZYYbi trung
dbcWafXWbbia
agaaWaabXbia #
iTZaZfaaWbia $
VgYYXgYYdbia .
gWaaYaaaZbia hoi
gXaaZabaXbib
jVaaXabbWbich $
haZZXeaZVbida
caXeTdXXgbien
bbXXTbkSibiet
XYYdYZXakbiet @asking
YaaZZZYahbiet @wishing and planning
beWmZYYXWbieu
SmaZZZbbXbieu $
VZVpYZaYbbieu do
hVeZZZaaYbig @buying
dVZaYZabfbig @shops and brands
gYabYZaaYbig one
hWZaZaabYbig shop
XXcfVXbYibigg*
ZZYXWZdZjbigger
ZZZYXZdZibigger .
YYdfZZXabbiggest
VeeYYYZaebike .
mZZZVYZaabill $
iWaaXaabYbill came
YaZafZabYbill should
aYZagZaaYbill was
YYhcVWeXebill*
XXicVWdYdbills
hWaaZaabXbills $
gVaeeYZZWbim
hXaaWaabZbim $
dfWYUgYWdbin
hXabZYbZZbin $
XXZaZkaZZbin the
feXaZcYcUbing*
eeXaZbYbVbingo
hXabZZaZZbingo $
gcahYXWVZbinh
gWZcXYababinh #
jeYXVXZXebinh $
hVaadaaaWbinh ga
ZZZhZaabWbinh moi
bYZhZZabXbinh mot
YYagaaabXbinh quan
fYaaXZbbZbinh sua
gWaadYaaXbird
fdaWaaWXcbirthday
hVaaZabbYbirthday $
hXabYZZbZbirthday card
XgcYcZaaXbirthday money
gXZaZabaZbiscuit $
gZaaYZaaXbiscuits
YfZZZcabYbisi
cfYYWXXYjbit
dZZZXZZZgbitc*
dZZZXZZZgbitcoin
fXaaZaabYbiên
caZYWagVebiết
YaWkZaaZYbiểu
hYcaVYYYeblac*
hVcaXYZZeblack
hXaaZaaaXblack @clothes and shoes
kWaaYZaaXblad*
jWaaYZaaYblades
hXaaYaaaYblades $
iXaaYaaaYblan*
hWaaYaaaYblanks
fXaaZZaaYblea*
fYaaZZaaYbleach
XdYYYdYYhbles*
XdYZYcYXhbless
ZZZZaYZYjbless you
YfYYcXZZeblock
WfZZYZaacblock #
bcXYXYZZjbloo*
beXYXYZZgblood
dYYZZaaZfblood @health and units
hXaaZaaaXblood @school and books
dXYZZaaZfblood pressure
hXaaZaaaXblood test
gVYZXdaabblou*
gVYZXdaacblouse
cZZZZaZZfblow*
jWaaYZaaXblue*
YcabYgZYYbmt
ZcTqWYXZabn
YYXlZaZbYbn .
ZZXkZaZbWbn tien
YYXiYabbYbnhi*
bXVZUlXmWbo
dWXZUkZYebo #
iWYXWjZVbbo $
bcXXWaXoWbo .
afZaZZbbXbo ao
ccYaYhZYXbo bot
WWZaWmZeYbo cai
UkZaYbaZYbo cho
WibbYXbaYbo chuyen
aXXaWhXkWbo di
YYYZZjbYZbo dong
TpaaZWbZZbo gui
kWbaZYbZWbo heo
ZZYZZhbaabo het
hWaaYbbaXbo hoa
gXaaZZaaYbo kho
WWcbVmbWabo khoan
afeZYXaZXbo me
iWbaZYbZYbo ong
ZaZZbUYoWbo qua
ZXZaXmbYYbo ra
iVaaYabaYbo thang
VZfXfeaZXbo thu
hYaaaXbZZbo thung
eUYbXggXXbo tien
YhZeYYZZYbo tu
gXaacYaYabo vao
WfcbfXZaUboa
VkabYZabWboa $
iVaaZaabYboard game
ZcfZYZaaXboat*
gWZZXZZagbob
gXaaYaaaYbob .
jeZaVYZbWboc
gbaaXZZaYboc xep
fibXacWWUboi
lVZaYZaaYboi $
fYZaYaabYboi cho
UlZcXZaaYboi duong
hZbXVjYZVbom
hXZaYZbbZbom $
eYdYYgYYYbom hang
ebYXfYZYabon
VkaaYaaaYbond
YgZZcZaaYbond*
YfZZcZaaYbonds
ceTbadWXebong
iVbaYZbbXbong #
hdaZWYbaVbong $
ZgaZYcbaXbong da
bUZagdaaWbong den
WgaaZabaXbong ki
WkWWcYYYfbonu*
WkXWbYYYgbonus
alaaWZaaVbonus $
ecWXadWXgbook
fcaaYYaaWbook $
fXaaZaabYbook and
WgaaaaabYbook royalties
gaaaaYaaWbooked
gXaaZaaaWbooked a
gUYaXcZZfboom
fabccZXXYboot*
gTadbXYZcbooth
fbdWbbYYZboots
idYaXYbbVboots $
aYgYYdZZYboots .
kXbaYYZaXbop
aXZbYaaZfborn
hfZaYXaaVborrowed
heZaYYaaVborrowed $
abVXahWZgboss
XiZaYZbbXboss give
ZXYYYeYdgboss is
XUTYfdfXhbot
SeXZjjYYTbot #
ebZagXYZXbot $
UbVfUcfVkbot .
ZXaajYaaXbot cho
ZZZYZZcafbot co
WYbciYaaYbot con
gXbaYaZaYbot giat
YZaaYaiaWbot hieu
fXbaZaabYbot mi
XYZZWhYZgbot mot
WYYXWXhfgbot oi
ebUZbgdWWboth
gXaaZaaaZboth @family
gXaaZaaaZboth kids
ZZZZZZYhbboth*
ZZZZZZZiYbother
ZZaZZZZiYbother .
bgWYcZYYcbott*
dfZaWcZZWbottle
hWabYZabYbottle $
WfaaZaaaZbottle deposit
gWaaZaaaYbottle of
XfaaZaaaZbottle returns
XgXZcYZYebottles
XfabYaaaYbottles back
ecgaZZWXWboug*
ecgaZZWXWbought
hVZaXZaadbought a
YYhYZaabZbought for
bYgXaaabYbought in
XiZbZYbbXbought my
XeYZfYZZZbought two
ccYZWjZYWboun*
cWZaYkZYYbounced
hWaaZaaaYbow
gaaaYZaZYbowl
fbaaYZaZYbowl $
fgXYabZZUbox
fcYZWYZZdboxe*
hbZZXZaaWboxes $
hZZZXbaaaboy
fZaZYZbbYboy $
faZdYYaaXboys
hWYYeaYZbbrac*
adaZfYZZWbrai*
fWaadZaaYbras*
gVUeZdXYebrea*
eaYWcXZZfbread
cXXgYeZaXbreakdown
YbXhZZabZbreakdown of
gVYYWeZZebreakfast
iWaaYZaaYbreakfast $
aZZZYZZagbreakfast .
afbXWaZZcbrid*
fXbbZZaaYbridge
VYdfbaWXfbrin*
VTeeccXYfbring
aajXYZabXbring @repairs and services
aaViaaZbYbring in
aakXYZabWbring up
bXaagaaaXbris*
bXaagaaaXbrisket
XYYYYeZefbro .
fbaaYZaaXbroa*
iaWdXaWXcbrok*
iZXgZXXYabroke
cdbYZdabTbrot*
hWaaaZaaZbrother $
WgZaZaaaZbrother in
SiYaafYYbbrou*
SiZaafYYbbrought
XfZabZaaYbrought $
gVaaZaaaabrunch $
gWaaYbaaYbrus*
fXaaYbaaYbrushes
fXaaZaaaZbrushes $
cZWVceYXhbtc
eVZZcZaadbtc $
eXYZgZaaYbtw
eXYZgZZaYbtw .
fbVeSebXabu
fXaaZaaaZbu @giving money
hYaZYZabYbu cho
ViaZaaabXbu dat
gXbZaZbaYbu them
ZZjZZdTZabua
VigYcZXZVbua #
cXZZYhbaYbua com
YZgZaYaaYbua di
ddgXXYabVbua hom
XWjYXXYaibua nao
eeVcWbYYcbua nay
YYYYZYZalbua ni
aWYZfeaaXbua trua
fXaaXdaaYbubb*
fXZZYdaaYbubble
gYaaYZaaZbubble tea
heZZYcYZWbuck*
gXZZZcaaYbucks
XXXfWZgYfbudg*
XXXfWZeZgbudget
YYaZYaabgbudget for
fVZaXdaZdbuff*
eUZaXdaZdbuffet
WhZaXXXYibug
iXbbYZaZXbugi
ZZZYZZZZjbugs
ZZZYZZZZjbugs .
bbXXdXYZhbui
hXaaYZaaYbui $
dcXdWWZZgbuil*
fXaaZaaaYbulb $
fXaaaaaaYbulbs for
XcaZhZaaWbump
icXWdZXYabun
dfaZVZabXbun $
fVXZiWZZdbun bo
gWaZXeaaYbun ca
kVbaWZabYbun cha
fYaaYabbYbun hen
hXaaYZZaZbun mam
gXaaYaaaZbun nuoc
hYaaYZaaZbun thang
dcXYWcZYgbung
gXZZYdZZYbung*
bVZYYXgZhbuoc
cfbWdaXXZbuoi
ejYaUabcTbuoi $
WgYZYYaafbuoi sang
baWdVbXXkbuon
XXZZZZaZkbuon ngu
YZZZabaZfbuon qua
gWaacaaaXbup
gWaacaaaWbup be
fcZZcXaaWburg*
fcZZcXaaWburger
bfaaYZaaXburger .
dYXhZaZaXburn
fYZZYgaZYburr*
fYZZXfaZXburrito
YfaaZaaaZburs*
YgaaZaaZZbursary
YfaaZaaaZbursary $
hYXXabXYfbus
cWaaWabafbus #
iUZaWXaagbus $
ccXYWcZZfbus .
gXaaaabbXbus day
fXYZfZZaXbus pass
jXaaXaabWbus to
dXXYlYbZWbusi*
cXXYlYcZWbusiness
fXaaZcaaYbusker
ZfZdYZZaYbusking
XXaaYaaahbust
XXaaYaaahbust #
fcXXedVVcbut
dhZYZWZXcbut $
gYaaYZbbZbut @drinks
gYaaYZbbZbut @receiving money
fYaaZYbbZbut got
YZaagZaaYbut it
hXabXYbbYbut the
hXaaYbaaXbutc*
fXaaZbaaYbutcher
hXaaYabbXbutter $
eRiaYcXXfbuy
YZZaYZZaibuy a
gWebZZYaXbuy in
aagVaaZaZbuy last
aZgYaaZZYbuy on
gYZaYZbbYbuy one
XYZdXZYZjbuyi*
YYZcYZYZjbuying
gUZZgZabXbuyt
bXaZgZaaYbuyt $
fYaaYabbYbuyt so
cWZZYcZYibuồn
XabcUZaZgby
XcYYYYZZmby #
hXZZZZbbYby $
ZaYjYaYaYby @asking
YYWiXeYbaby @correcting
YcgdVXWYfby @times and dates
XfZaaZaaZby @work done for others
ZZYjYaYaZby category
aXhbZZZaYby day
aYXhaaZbZby month
WiZYZZababy noon
ZZgYZZabZby one
XfZaaZaaaby work
dYYYXeYXgbye
hZYYXYccYbàn
VhccaYaZXbán
UaUhVabbibáo
fZYZXYcabbát
ZgbaXaaaWbì
ecZgYZXYYbình
dbZdeVXaYbò
hWaaYZaZbbó
eaXccbZaVbóng
fbYdWdbYVbù
haYYdZYZZbún
cdZZddZYUbút
jWaaYaZbXbăng
gWbbZZbaYbơ
fZcZbZZZXbơi
fbZeYYZaWbạc
daVVbabYgbạn
hYXaVcbYcbản
gaWdXZbZabảng
ZWXXcZfhYbấm
gZaZYZabYbầu
XYZZZZdahbật
faZaZZaaYbắp
cVaUfXfaebằng
gWZZYZaadbến
iXZZXYaacbể
fRZXdebWebị
gXaaYZabZbọc
bTVaVkZkYbỏ
YjdZXWaYabố
YhZaYYaaZbồi
WhYYYaZaebổng
bcccYVbZabộ
hZbaXZaaXbột
XaZZigYYUbớt
ZYZZZaaafbụng
ZZfaZbWbbbữa
fWaaZZaacc #
gXaaZaaaYc $
ZfXYWdZabca #
ejZYTXZabca $
ThXeVcXebca .
eaXgXYYZcca @asking
abUfVedYZca @times and dates
iWaaZZabXca ban
aZYfaZabXca bao
bXaZYZaagca buoi
WgaaYaaaYca cho
WhfYYaYaYca gui
YWaZYdbafca hoi
eVZafabZXca linh
dVYlYZabVca nam
WcYYXeZaica ngay
iVYfXZbaYca nha
gZZZZZbbXca phong
aZZfZaabXca thay
nUaZXZbbXca thu
VeZahabaWca toi
YhYeXXfaUca tuan
hZZZXdZZXcab
hXaaYZaaYcab $
cdYZgYaaWcabi*
cdYZgYaaWcabin
iXaaYZaaXcabl*
gYaaYZaaYcable
gYaaZaaaYcables
TaofUZYZYcac
YXmXXabZYcac @deleting
aZhYZZZbZcac @giving money
ZYfcYYabacac @receiving money
XXjcXbbZYcac @tools and materials
ZZfZZZabZcac giao
XXmXXbbZYcac khoan
YXmYZYZaYcac lan
YZWWXXzWWcach
ZaWXabjaZcach @asking
ZaZaXZgaZcach @correcting
ZaZaYZgaZcach @repairs and services
ZZZZYZmXYcach dung
ZZYZYZmXYcach ghi
aaZZYagaYcach nao
ZZZZYZjZZcach sua
aaXXaahaZcach xem
aaZaaWjYZcach xoa
gcXZfVYXacafe
kaZaVZaaYcafe $
hcZZZXaaXcafe .
VgZZYZaaecafe on
YYaWbjYaYcai
fVZabeZZXcai #
gacYYlWVUcai $
bTeZaiWYbcai .
ZWZccfWdZcai @asking
ZXgafYZZXcai @bills phone and internet
beZaXgZaWcai @car fuel and parts
YYfadiYVXcai @deleting
XYZaegaZYcai @drinks
XXcYfgZYYcai @games music and films
XWYZcjZXccai @gifts and occasions
acVYXZfXhcai @household things
XXaafdaZZcai @insurance taxes and fees
YaYZgdaaYcai @medicine and doctors
UjYZZdeaVcai @receiving money
UaYWfdbbbcai @times and dates
XYZadhZYZcai @transport
ZZZaYjZZZcai @wages and income
WgZaXfaaYcai @weather and sport results
ZYWXdgXWhcai ao
ZhaaYYaaYcai ban
hYZcXYabYcai banh
fXYZebZZYcai com
YYYaekZXXcai cuoi
VgYYabaZccai dam
aaaaZVZiYcai dang
WXXXgfWeacai do
VgYaXhaZXcai dong
ZZldXYYbVcai gi
YZhaaZZaYcai hoa
ZabYZYiaYcai hu
gXYbXeaaXcai khac
ZZfZdeYVXcai khoan
XfaaeYaaXcai laptop
dXZXZcYZhcai lo
dWWZWiYaecai luong
YeVYWWgYjcai may
fXhZXYaaXcai moi
YWWWdcjgVcai nay
UfZZZcZZccai noi
XXaafdaZZcai phat
jWbaXaaaXcai quan
aaaaYiZYZcai sau
YZZaYiaYacai taxi
WfYaadaZYcai thu
YYYYeiZZYcai tien
VhXaYYZafcai tu
abZaWYaagcai tui
WXfXefWdWcai vua
WhabXZabZcai win
YZaaZfaaZcai xang
gXaaZbaaYcalculator
ZbbYXZYahcale*
XcaYYaYahcalendar
YdbUfUYZicall
ZYaaiZaZXcall it
aVYYddYYgcalled
ZYaaZYaZgcalled me
ZXaaZZabfcalls
gYaaZZaaZcalp*
fYaaZZaaZcalpol
cgZabZaaUcam $
VkYbYYabXcam cai
VheZZZZaYcam hoa
UgXWVXYdncam on
gWZeZaZaXcam trai
YhdYcbVWacame
eiYZVYabWcame $
VdZZZeZYecame back
TjfaWYYadcame in
iUddcWZZVcame out
WiZYYcbbXcame through
XhZaZZabYcame thru
ddXYfZabVcame to
hUZaYYaZecame*
hVZZZYZZecamera
heYYXZaaXcamp
hbZZYZaaYcamp $
gVhXfXYYWcamp*
gYYYeZaaYcampsite
bZWTZbhgacan
egYZUXYYfcan #
heZYSYYYfcan $
dXYXXcWlZcan .
abZZZZXiYcan dau
YZYZYkdZXcan go
XZdUXWqXccan i
ZaZZZZiZXcan it
YYZZhaabYcan lai
WjdZYaYaWcan mu
YYXZaYfZecan my
YYZZZXXldcan nua
ZZZaaZgbYcan two
YVZcdbaWgcan u
aTZYfegVbcan you
XdYZfYdYXcanadian
iYZaYZaZYcanal
aZUXUeWoccanc*
ZXWYWdXnccancel
ZaZaYWZlYcancel .
ZaZaYZahYcancel that
XYZbYhZWecancel the
daYaWgZWdcancelled
fYYaaaabYcandles .
iZdaWZZaWcang
edWWZVXehcanh
gdaaWZaaVcanh $
VdZYYaZaicanh @giving money
gaaaYZaaXcanh @groceries
YYaZZaabfcanh @school and books
WWaZYaabkcanh bao
ZfaaZaaaXcanh cho
fZZYZZZaccanh chua
gVaaZaaaYcani*
gWaaZaaaYcanin
gWaaZaaaYcanin #
aYaaXaZagcann*
ZYaaYaZagcannot
WhYeeYYZWcans
ZgZaYZaaYcans $
hdcXWXaWbcant
ZaYZaZYZhcant log
gYaaYcaaYcant*
gXaZYcaaYcanteen
iXaaZZaaXcanv*
gYaaZaaaYcanva
ebSjTWdXfcao
aVZgYZZZecao #
dVaYXZZZkcao $
VcWfZZbYfcao .
gWaZaaZaZcao dan
jWaZYZabYcao lau
ZYagaaZaYcao quy
YZWkabZbVcao thang
fWaYYZaaecao toc
fXXgaaYaWcao tuan
fXaZaacaYcao voi
dVZZYZZaicap #
XcfXcZZaXcap betta
WgZZYabaacap binh
fXaaZaaaYcap cho
dVZakZaZVcap nhat
YfaaYaaaZcap that
fXaacZaaXcap treo
aeYZWYaafcar $
XgZZWZaadcar is
haZZYaaaWcar park
iWZaYcaZYcar wash
gcaYYZaaXcara*
hbaYYZaaXcaravan
afaZZZaaXcarb*
jcWXYdWbZcard
kbZaXYaaWcard $
heYZbZZZTcard .
gWaaZaaaZcard bill
hXZZcXeaVcard*
hXYZcXeaWcards
iVaaYZaaZcards $
afcZXcZaXcare*
ZfZaYaabYcarer
gVaaeZZaYcarl*
gVZaeZZaYcarlos
jcZZXZaaWcarr*
hXZaZaaaYcarrier
WiaaZaaaYcars
WgaaZaaaYcars $
hXaaYaaaYcarton
hWdYZZZbYcarv*
gcZZcXZaVcase
ibaaWYZaXcase $
ZjcccTZWYcash
YjZZYaaaYcash $
ZgcXbXaYbcash .
WfaaZaaaZcash @refunds and paybacks
XicfaeWVTcash*
VkYZbeZXXcashback
WkaaXZaYZcashback $
geWaYcWaYcat
egaaWZbaVcat #
iWaaZaaaXcat kinh
iVbZaaaaYcat lo
iWaZYcaaXcat mi
gWaaZZbaZcat sitter
ahaaXZaaYcat toc
fVaZZdaaYcat ve
WccfcbgUScate*
ZZWdZZiaXcategories
XYdhfWdVWcategory
ZZefdYYWXcategory .
WfgXXeYZYcatering
YbXfYYbZdcats
dbXTcaZdccau
jcaaVZZZWcau $
gXaaZaaaXcau @groceries
eVbaZfaZXcau duong
ZZZaYXaiZcau vua
WgZZXYZeccaug*
WgZZXYZeccaught
XhaaYabaXcaught @repairs and services
XhaaZabaXcaught up
efZUbcVXccay
jVZaYZbbXcay #
lZZacYZaTcay $
VjZaYabbYcay thue
afXcWYYYgcent*
iXaaYZaaYcert
fbcZYZZaXcert*
jaXcUgZYVcf
jWZaYZaaYcf $
gYXXacXXecha
hXaaXZaaZcha $
gWaaYabaYcha ca
fXaaYaaaZcha con
aUXYWXZeochac
ggYYbaZaSchai
hfZZXZZaVchai .
WgaaZaaaZchai ban
hdYbWbZZWchai*
fbaaYZaaXchain
gWaaZaaaZchain $
fYZaZaaaZchainsaw
hbZZZYaaXchair $
fXZZYZaZdchal*
fYaaYaaaZchalk
gXaaYaaaYchalk $
eeXXVXbYhcham
iWaaZZbbWchan #
hVaaZZaaYchan ga
YYZZZZbbgchan qua
bYXUgYcbdchan*
eXYYXeXYgchang
ZZXViVfXechange
ZaZYdafZXchange date
XYaakWddUchange it
YaaaYacYfchange language
YaZZWZdXkchange my
jYbbWZaZWchange oil
YZaaiZaaXchange that
VYYZhXfYcchange the
YYaabZaZgchange to
cdYYXdZhUchanged
ZaZaYZZiYchanged my
fXeYZaZaXchannel
dYbWZdWWjchao
YYZaYZbaichao buoi
ZcYcXZZZgchap*
XXaaZaaahchapter
dZZdbdYUachar*
ZbYXagYYdcharge
gcZYWXZZecharge $
fWcXfbbZUcharged
eVaahYabWcharged $
hXZaYbaaYcharged me
gYaaZaaaXcharger $
fbaaXaaaYcharges
YfYZXdZZccharging
haeZXYZbWcharity
YZXlXXaYdchart
YaYhYZcZYchart .
ZaXgZaZbZchart of
ZWYYVXYkkchat
XXaaXZagdchat .
VYaaYZaZjchat qua
fXaZYgZaXchat*
fXaZYgZaWchatgpt
iXaaZYZaYchatgpt $
gYYbZZbZachau
hbZZaYZaWchau $
VWbeWchaachau .
ZeYfYZaaXchau bieu
YYfaYXXZgchau ghi
iVbaZaabXchau noi
ceWcXXUgachay
XhYYWZaZfchay #
ZeYahZYZWchay $
ZWXXYeYffchay .
XfaaaaabXchay ban
YWbbYZbYichay bo
WjZYZZbaYchay grab
jVaYZaaaYchay quang
WiaZYaaaZchay ship
WkZdXYYfVchay xe
fcWcZWWXgche
fbaZcYZYXche $
WfYZYZYZkche do
cZXbbXYYhchea*
fdYYWYZZecheap
XXZcbZZagcheaper
ZeaWZbYfYchec*
aeaYWeUfacheck
fhZZWZaZXcheck $
ZWYYZYZhhcheck in
haYYWXYXichee*
bYZZYYZYkcheers
hXaaZabaXcheese
gXaaZaaaYcheese $
gXaaZaaaZchem
gXaaZaaaYchem @school and books
gWXdfZZZXchem*
gWZZfbZZXchemist
gXaaZZaaZchemist $
iXaaYaaaXchen $
YdYgZZYaXchen*
YdYfZZYaYchenh
bgYZXXeYachep
ahYZWebaWcheq*
ahYYWeaaWcheque
YgZaZZaaacheque from
cgZZXZZaaches*
bgZZXZZaachess
fXZaeZaZXchet $
VaeebWeXachi
YcbgVZYabchi #
ibWWYdXacchi $
UUbffXfVfchi .
aaYaZagZZchi @family
aaWhaaabWchi bao
UdakZcUYZchi cho
WfZZadZZZchi chu
WXYeWebXgchi co
caaXXaXbhchi duoc
fYYaXZgZZchi em
aalXZaXZWchi gi
VhZYdZabYchi hang
iXYZYaabYchi hanh
YfcaXZaaYchi hoa
ZYahXfXaXchi hom
ZZZWaagbachi khac
aahWYaZbZchi lon
XXYYhZYafchi ma
iVZcYaabYchi may
aZYZZakYYchi minh
ZZgZXdYaYchi muc
aZhXaaXbZchi nhung
gSZkeXXZVchi phi
iWZdYaYbXchi quy
aYYfYeZaYchi t
YYZjYaZbYchi thang
iUWWefZbWchi thu
fWhWdYYaXchi tiet
fTjiSVcXZchi tieu
WgZYXZaafchi tinh
UjaZZabbYchi tra
ZZXdWYhfWchi tu
aZYgaZaaZchi tuan
ZZaXZchaXchi tui
eeXWZYgWZchia
hZaaYZabXchia @giving money
XgeYZaYbXchia @receiving money
XfZYYZeaYchia @wages and income
gZaaYZabXchia cho
baZbdXfYWchia doi
iVabXaZaZchia khoa
ZgaZXaabYchia lai
WhZZZaabYchia moi
hbaZXZZbXchia ra
jWZYWYiZXchia tien
iaYXbcYZXchic*
kUaZcZaaWchicken
gXaaYaaaYchicken $
edWfXWWYfchie*
afabYaabWchiec
WYXkYaabachiem
YZYgaaabYchiem @asking
XYYjZaabXchiem may
hbaZXZaaXchien
gXaZYZaaZchien $
fbXaZWXYhchieu
XXZZZZbbhchieu #
iZbaZaabUchieu $
hVYWdXYZfchieu nay
bfbcdXYYUchil*
dfdZXZZZWchild
VhaaZaaaZchild benefit
ZWdbfZaaXchildminder
jWZaYaaaXchim $
bZVfiVdUachin*
aYVfiVcVbchinh
dWaZiaZZXchinh lai
YZYZgaabYchinh ngay
WXbaiaabXchinh tien
feXYWgZZVchip*
fXaaYZaaachipotle
iUZZXeaaYchips
gWaaZZaaZchips $
iYYaYcZZYchir*
iXZaXcZZYchiropodist
cYWYcgWWgchiu
bWYZXdYZjchiu .
fYaaZaaaYchiên
YYYfZaabbchiếm
hXXYYZaafchiều
cpYYWXZaWcho $
YYaYeagZWcho @asking
dcedWXdYVcho anh
ZYZZYYdZhcho app
ZdacfYWYZcho ba
jXZdXcYbVcho ban
efbXVYaaZcho be
gbZZYYaaZcho bo
gZYZdbZYXcho cai
fbZZXZabYcho chau
abeUabXZecho chi
gXaaaZaaYcho chong
ddcXeVYdVcho co
XYmYYZZbXcho coi
iYdeQXbZYcho con
jWaaZYaZZcho cu
hWaaZaaaYcho cun
iVZaaaabYcho dai
XcZZeYXYgcho de
aVXYihYZYcho do
ZZYZXYggYcho dung
afeZXZaaXcho e
WiaaYaabYcho hang
gXaaZaaaXcho hoa
gVXfdZZaWcho hoc
YYaahaaaXcho hong
iVZaXZZZccho hung
hgZdUXZaVcho khach
YZYZlVdZZcho khoan
bWZZffaYYcho lai
cVZbVYabjcho lan
YgaZZZabXcho lo
XgaZXdabXcho luon
eaedUbXZYcho ma
gaZXXXeZbcho may
mUcdUbWYZcho me
hTYfXYaaccho meo
TiebVdXYbcho minh
WgaaZaaaZcho moi
gWcaYZabYcho mua
TlYYWefbVcho muon
gXbaYZbaYcho na
jVZaZaabXcho nam
ZZZWZZoZWcho nao
hWZZaabbYcho ngoai
iWYZZbbbYcho ngoi
VhZbXZaaccho nha
jYZaZZZaXcho nho
hWaaZacaWcho no
daZYZZYZfcho noi
bdXYYXZagcho ong
jWZZYaabZcho phien
fZZYYZYbdcho phong
WdZZgZaaXcho qua
fXaZZaabZcho quy
XXZadfbZZcho roi
WhbfYYYaWcho t
YZeXfZZbYcho tang
iZdYZXZbVcho thang
RkZYdXZZdcho them
dXZaYgZaXcho thieu
hWaaYabaYcho tho
SpddWXaaWcho thue
VmcaYYaaVcho tien
WWabdXbZhcho toi
YfaaZZabYcho truong
bXgaYaabXcho tuan
bVgXbYWYicho tui
XYXZnZZaYcho vao
VfbedXXYbcho vay
gTcXgXYZccho vo
ZXmbXYZaXcho xem
WYeeXYYafcho xin
jVaaYaaaYchoc*
hWaaZaaaYchocolate
gXaaZaaaZchocolate $
ibZaWZaaXchoi $
gbZZYZZaYchoi*
haZZYZZbYchoir
gXaaZaaaZchoir subs
ceXbSabafchon*
cdXaSabaechong
kUaaZaaaXchong $
WgaaaaaaYchong cho
fWaaacZaYchong dia
VjaaZaaaXchong dua
WgaaZdaaXchong tra
XbZZYZZZjchop*
YbZZYZaZichopper
YmXXVaYcdchot
VjabXZbaXchot $
XcaaaZYYfchot duoc
VkaZZaaaWchot loi
XfYZYYaZgchot so
cefeVVXXcchri*
dbffUWWXdchristmas
VccbYYZZhchristmas .
WgaaZaaaZchristmas bonus
WcZVjbaXachu
fVYagaZaXchu #
bgZaZYZaXchu $
STcYkbgYbchu .
afYYWddaWchu @health and units
XXZZicaZYchu @travel
WlZZcZYaXchu cho
VgaaXdZabchu hang
YYaZhdZZXchu hong
XXZZicaZYchu k
abYbgYZYZchu khoan
XaaamXZYWchu khong
XZaaiZZaYchu ko
YYZbiZZZachu lai
ajYZUhaZVchu nha
YhdVaaaYZchu nhat
XfZZcbZaYchu tra
hVZaXZZaechu tro
WOhfVeXcfchua
hcZZXZaaWchua $
VXkoWUVWechua .
VXdXZgZYgchua dong
YeYYgZXeVchua dung
eaeXYXViWchua ghi
XZcZajYYXchua lay
ZWYYYfYZkchua nhan
YakWaYabXchua nhi
YZnYZYZaXchua ta
XSaXVgXelchua tra
ZaiYaZYaYchua vay
XbeYYYZZgchua*
XbeYYYZZhchuan
bfabZVaXdchuc
iUaaZaabXchuc $
YZaZZZZbhchuc bot
YYZZZZaahchuc mung
iVbaYZbbXchuc trung
ZeXYXgcZXchuc*
eXYYXgdZYchuck
XXZYXeZZlchui
dbWZbahWXchun*
dbXZbagWXchung
gWaZXZiZXchung #
iVZZWcYbcchung @giving money
mVZZWZXbcchung chi
WlZaXZZaZchung khoan
gcWXZfVdXchuo*
jZYZWfYZWchuoc
cgaaYZZaWchuoi $
ahZZXYYYdchuong
XibaYaabWchuong #
eVYZceYeWchuot
gXaaYaaaZchuot logitech
beXXTdgZachup
XZaaZaaagchurch $
agZZfZVWcchuy*
ahZZeZVWcchuyen
aiYYSXaahchuyen $
WhbaZaaaYchuyen @wishing and planning
VmaZXaaaXchuyen can
jdYYVabbUchuyen cho
XYdZfZbaXchuyen da
hhVYfUZaUchuyen khoan
XfaaXaaaZchuyen lai
XgaaYaabXchuyen luong
YgZeXaZbXchuyen nay
XcYYjZYbWchuyen qua
WcYZgYZZdchuyen sang
WhbaYaaaXchuyên
XfeeTcXYachuyến
aaYZZZaZgchuyện
hWZbYcZZZchuộc
cZYZYYYYkchào
eXZZXYZZgchán
fWZZcZaaachâu
hWZaYYZZdchùa
YYYZZaZajchúc
UQhgXcXdfchưa
beZbUXYfbchạy
cZZZZaYZgchậm
hZaaYYaaXchậu
bXZZYZaaichắc
VfZZYZZagchế
dUWUeZjWechỉ
cYYYgYbYcchỉnh
gWaaZaaaYchống
ZiZZXXZcbchốt
fXXaWXecbchỗ
XXaagdbZYchớ
hXcabXbZXchợ
UVYZnabZachứ
YfaZYaabYchức
gcXYZYbaYchứng
YYZZYbaZhchửi
iYYZabaaWcine*
iZZaZaaaWcinema
iWZaYZaaYcinema $
gbZZXZZaccirc*
gbZZXZYabcircle
cjZaVaZZXck
XmZaXZbbUck $
mUZaYaabYck cho
UfeYcbZaXck dua
ckYZWZaZXck lai
ZgZZZZbbYck tien
bfYYWbbXdclai*
hcaZXZbaVclass $
feXdXiUVXclea*
bdXXUgYZfclean
YgaaYZbbYclean #
bgaZXYabYcleaned
eVdYeeZZUcleaner
iWaaYYbbYcleaner $
jVZaYZbbYcleaners
hWaaZZaaZcleaners wages
fXaaZZaaZcleaning $
deVgWkWWVclear
ZaYZZhZaZclear the
VlaZYZabYcleared
XgaZZaaaYcleared $
fYaaZaaaYclient $
YjYaYYbbWclient paid
XXabZYbbgclient still
gYaaYZaaZclim*
gYaaYZaaYclimbing
hXZaZZaaaclin*
bdWfVYYZeclip
iXaaYbaaYclip*
gXaaYcaZYclippers
fbaaYYaZZcloa*
gXaaYaaaYclock $
agVbUVWhgclos*
ccWcWXXhcclose
agaZYaaZYclose $
YjYYYYZZdclosed
fXZfZZaaXcloud
fdbbXZWZZclub
hZZZXaabXclub $
XgYcZZaaZclub*
bbYYdYYYgcm
ecaacZZaTcm $
eYZgdYZYWcn
XSVWmdZXico #
fdVVlVWWeco $
VVWYmfXWgco .
UahgUZcWdco @asking
aaZZaZYafco @bills phone and internet
aabZYfYZZco @deleting
VeXdfYccVco @family
dbhVVceYVco @giving money
ecfaXZZaVco @insurance taxes and fees
VhZbWZZiXco @people and firms that pay
ZffWXYdZYco @receiving money
dcWdWXhZYco @times and dates
XfXXWdeYdco @wages and income
dZYXZZYZgco @weather and sport results
bceWXXjYWco @wishing and planning
YZdYYZXajco ai
aaYYaaiZXco cach
aaYZZZkYXco can
ceXYXgbYWco cho
cghZVXbZVco chu
ZZYZZZkcWco doc
XYmVUZZebco ghi
YZhWYfVfXco gi
XfXZUfaZeco giao
eXZZXakZVco hieu
gXaaZabbXco hon
WfZbXYZiYco khach
bboUXeTaWco khoan
XgZaeZaaWco lien
ZZYjZaZaXco lo
XfXXWddYdco luong
ZaYaZZgdXco luu
YZYZZZiaaco mat
YYXcZYfbcco may
XZcXYgXYfco mua
aZXkZaYbXco nao
YZZbYZYajco nen
WhXXbcYZcco nguoi
YZhYYYhaWco nhap
ZaYfaaabXco nhieu
aZdXZZgaXco nhung
WgaaYfZaXco ong
iabcVaYaVco phieu
chYZVdaaWco quan
aaXYZZaZico sao
ZaZaZYchWco song
ZXYYYYjZfco the
ZXaafZabYco them
ZfYeXYaaYco thue
YYdZZZYafco tien
ebcZWYiZUco tu
SmYZdcYaVco tuc
iXZaZaZaYco voi
aZaYaahaXco xem
baaYaahaUco xuat
dfZZXcZaWcoac*
haZZXcZZXcoach
XgZaZaabZcoached
hWYfaZZZXcoal
icXYaaZaWcoat
iWYZdZabXcoat $
egdXWcZcScoc
dhXaVdYXacoc $
UhaaaZbbYcoc banh
kSabZYaZacoc cho
iUaaZbaaWcoc nha
UlYaXabbYcoc truoc
WgZabXaeYcoc vuon
cgYZdYYZXcock*
gXaaYaaaYcoco*
ZcZZXYZahcod
WcXXaZXYncode
YYZYYZZalcode #
dZccacVWbcoff*
haZZccaZScoffee $
dVXbUgYYicoffee .
gWaaZZbbYcoffee and
XZaaYZaaicoffee is
YZaagZaaXcoffee to
bYZZfYbbXcoffee was
fWaacZaaXcoffee with
eUhedbXYScoffees
jWZaYabbWcoffees $
cYahXcZZXcoffees .
ZWpZXYWaacoi
YYnbYWVZccoi .
baiXZZZaXcoi bua
YaiWaaZbYcoi chi
YahbaYYbXcoi gium
ZZhXaZbbYcoi het
aahXaaYaXcoi hom
XXjZXYdeWcoi lai
ZaiZZZYaYcoi may
ZYiaZZYbYcoi thu
YYlXYZabYcoi tien
cgYYXgZYWcoin
gXaaYaaaYcoke $
gWZZcYaZbcold
hWaZZZabYcole*
hXaZZZabYcoles
hXaaZZabZcoles $
idXcUbXYacoll*
ciZZYYZaXcollected
iZZaYZabWcollection
bfXXWXcYgcolo*
cdYYXYYZgcolour
haWWceXXbcom
dfWYceZZUcom $
gWaZYfaZYcom chay
hVaaZZabYcom cho
YaXWaZZZocom chua
dUeXdcaaXcom ga
cXaafZabWcom hen
aXZfXfaZYcom hop
dYYZfYaaYcom khach
gXaaYZaaZcom nieu
fYaaYZaaYcom suon
hVZZbbaaYcom tam
lVaaWYbbYcom thuong
iYaZXaabYcom tu
lVabXZaaXcomb*
fXaaYaaaZcombs
abdcUcVXfcome
YYZZYeZagcome .
cWWXWYbalcome*
fXZaaaabYcomedy
YXXYXZcalcomes
dVWXccXeecomi*
WWXYcdYefcoming
cdYeWWiUZcomm*
ZZYZZZkZYcommands
gWaZZaaaZcommissary
gXaZZaaaZcommissary @rent and housing
gXaZZaaaZcommissary kitchen
bhYgZYXYVcommission
TmaXdZZaXcommission $
fdYhUYZbVcomp*
ZZVlaaYaYcompare
aaXfZaZbZcompare this
ZaXjZaXbYcompared
ZaXiZaYbYcompared to
WgaaZZaaZcompensation
fXZYZafZYcomputer
YaWUcXgYjcon #
dZYVlVZZbcon $
UVdbaabZfcon .
YZXiYaeZXcon @asking
XfacZaabXcon @giving money
aZYiYZgZScon bao
aaYhZaZaXcon bn
fbaZZcaZVcon bo
aXafZabbYcon chau
WdZcZXZZfcon cho
ZiZYXeYZWcon dau
hYeZXZaaWcon di
ZZeYWZYagcon doc
bgZZYaZaYcon dream
YeYiYZZaVcon du
ZXZaXZYdhcon dung
bgcbVYYZacon gai
ZabaXZagacon khoc
cdehYYWZTcon lai
ZaZgZZZaYcon loi
cYhZZYabXcon mua
aZXmYZXaYcon nhieu
bcZfZZZaWcon nho
SRffdaWXkcon no
XbadgZZaWcon nuoc
ZXZcWZaagcon phai
XYYchZfZWcon so
cYaYZaZZgcon sot
TUeeWZZalcon thieu
hWYiXZYZXcon tien
gZaaXaaaXcon xe
aaZZYgaZZcon xoa
cdZZXfaaWconcert $
iWaaZYbbXconcert ticket
iVXYVZhZcconf*
jXabYZaaXconference
bbXgeWWYbcong
fkZXYYaaScong $
bTYdcYXZicong .
ZbZgYZabYcong @giving money
WhcZYabbYcong @times and dates
VeZYgYZYdcong @wishing and planning
aaZgaaYaXcong bao
ZbZgYZabYcong cho
fbYZcZZaXcong chung
gdZYXaabXcong doan
kXaZXZbZYcong duc
iUaaYabbYcong hai
fZZZYabbYcong hom
fWWjXaZbXcong lai
XhZbYZbaYcong may
ZZZhaaZaYcong nhieu
bZfYcYYZacong no
hVbaYabbXcong so
XZaajZZZZcong them
cgaZWabbWcong tho
ZXXjYaabZcong tien
WeeUZeYZdcong ty
YYYZYZdZhconn*
ZYYYYZdZhconnect
ZgZZZaaaYconservatory
iaWYaaXYdcont*
jYaaXZaaXcontribution
kVaaYaaaYcontribution $
hWaaZaaaYcontroller
dbYYVYcYgconv*
iVaZYaaaaconvention
XYZZXadaiconvert
gaYYXaYZfcook*
faZZZcZaXcookies
fbZaZZaaYcookies .
hXaaYaaaYcool*
kWeZXZaaWcopa*
kWeZXZZaWcopay
hXZaZZaaYcopay $
jZZZYZaaWcopi*
fdaaXYaZYcopp*
hZZaYZaaXcopy
fXaaZaabZcorner @shops and brands
XgYZcZZdWcorp*
UaZZnXeYVcorr*
XYZakXeYXcorrect
YZaafZaaYcorrect it
ZZZagZZZZcorrect the
WcaajZZZWcorrection
YYabgaaZYcorrection $
iWeZZYZZXcos
jRXlbWVZacost
kUZYZZaabcost $
lUYjYZWaUcost me
bYXiZZabXcost of
ZZXhaaZbYcost us
aWdiWVaXecost*
gXaaYabbWcosta
iWeYYZaaXcostco
gXaaZaaaZcostco $
UVciYWcYgcosts
XaZYYZZajcosts #
WYZZdaaagcosts $
ZgaaYabaXcoug*
gWaaZaaaYcough
gWaaZaaaYcough syrup
XhaaZabaYcoughed
XhaaYZbbYcoughed @repairs and services
XhaaYZbbYcoughed up
bgaaYZabWcouldnt
ZdYTeecaYcoun*
cfgYVXYZbcouncil
hYdZXZaaXcouncil @insurance taxes and fees
hYcZXZZaYcouncil tax
YXXXdgdXccount
YYZaegZZXcount the
VdYZifZZVcounted
cgYYaYZYacoup*
agZZWZaZccouple
cfZZbYZZXcoupon
WiaaYaaaYcoupon $
gXZaaaabYcoupons
kdXXZXYZYcour*
fXaaYaaaYcourier
kcYZbYYZUcourse
kZaaXZaaWcourse $
dfVdThWXbcove*
dcYdWfYZVcover
agWbVeXYbcovered
YYaaZgaaZcovered it
WgaaaZaaXcovered my
XfZeZYabXcovered the
gXaaYaabYcow
jXZZYZabXcowo*
faZZYZaaYcoworking
gaaaZaaaWcp
gWZYXdZeXcpa
fXZZYeaZYcpd
bdgYaYZZXcraf*
aegYaYZZXcraft
gaaZZZaaYcrat*
bbWZgYcYacrea*
iWZbYZdaWcream
hXaaYaaaYcream $
ZWaaiaaaXcreatine
gfYYWYZZacred*
gdZZWYZZbcredit
lTaaZZaaYcredit card
WkZZYaabYcredited
hWaaYaaaYcredits
hZaaYZaaXcrew
gYaaYZaaZcric*
gYaaZZaaZcricket
fXaaYaaaZcrisps $
hXaaYZbaYcroissant
gYaaYZbaYcroissant $
dcXcafXXXcros*
gWYdXgZYXcross
gXZdZZZaYcross $
cbgZYZZZYcrui*
cbgZYZZZYcruise
hVYZYYZZhcrus*
hVYYYYZZhcrush
fZaZZaaaYcrypto $
ZZYXZZjZccsv
gXZZdZZaYctv
XiWYffZaTcty
XcZaYfbZZcty cho
XfaaZYaaacty hoan
biYZWZbbXcty tra
ehVaZadXVcu
gYZZXZZbecu #
iiZZVYYaUcu $
ccafXXeYUcu .
YXZZfYgZYcu @asking
gWaaabaaYcu @deleting
ZfZaYaaaYcu ban
ViaaZZabZcu cho
kWaaXaaaXcu hanh
XgZZZZdZZcu voi
cfWXXZXahcua #
iYZYWZZaecua $
ccccbcXZTcua @family
dXYYgYeZXcua @times and dates
bbgWbcYZWcua ba
iVaaWdZaYcua chu
XXfZbgYZYcua co
aeafVeZZVcua con
hXaZYZabYcua hang
abWaiWaZZcua hom
ebcZWXfYXcua khach
WcYYahYYfcua minh
VicYWcabXcua phong
dVXZgXfaXcua thang
XWZhYaZaecua tui
iXaZXaaaYcub
eaYYXXZZjcuc
gXZaZaaaYcuc $
kYZcXZZZXcui
hXaaYaaaYcun
hXaaYaaaYcun $
eeWaYbaVdcung
hcaaXYaaWcung $
ZZZaagaZZcung .
iXZZZabaXcung chua
gXaaZabbXcung co
gYaaZZaaYcung dinh
hXaZZZaaYcung duong
YYYYiYZaccung qua
hWaaZaaaYcung ram
VgeVebXXbcuoc
dXgXZaZaacuoc .
bbbabdXUccuoi
gbWWbdYYbcuoi $
UdeVefWWccuoi .
nSZaYZbbXcuoi ban
lTfaYXaaWcuoi con
WgYZYfZYbcuoi cung
dXXYeYZXgcuoi di
YYeahXYaYcuoi la
WYXhYaZbfcuoi nam
cVVdVXgZicuoi thang
XYZbiYbbXcuoi thanh
jYeYWdYaUcuon
iYaaXZaaXcuon $
WgYZeYaaacup
TkYddZZaWcupc*
VhZadYaaYcupcake
VgYdbbZaXcupcakes
WfaZbZaaYcupcakes $
XgaZZabbYcups
fYaaYaabYcuro*
fYaaYaabYcuroa
dXWXbXiXdcurr*
ZaYZaahaYcurrencies
XZYZdYgXecurrency
ZaZZcZgYWcurrency .
YZaaYaZagcurrency to
gZaaYZaaYcurry
YfYZdYYZbcurtains
hWaaZaaaYcurtains $
eYaWUaecdcust*
fXabZaaaZcustomer $
ZeVdbfWWbcut
iWZZWYZafcut $
WfZcdZaaWcut @asking
XhYZYZdbXcuts
hWaaYaaaZcutt*
eZdWVVhWfcuu
YcdZadaUbcuối
hWaaZaaaYcuộn
eYWZbaWafcá
WYkdWYZaacác
ZZYYXYqYXcách
dZUhYZdYZcáo
fZZcXcZaWcát
iWaaYaabXcò
XUYhfVZXicòn
SXebcZeZdcó
jZYZcbYZUcúng
ffYXWbfZVcũ
caYZhaYYZcơ
fXaaZaaaZcương
ZZYZaZaZgcười
aeYYWYZcfcảm
XhXZbYXZecấp
YcXWZWciccần
hWaaZaaaXcận
bWaagaaaXcập
hbeYXZZZVcặp
hYabXaabYcọ
fbYZXdZaXcỏ
fXYYZaYaecố
fWZYXZaagcổng
YWVifYXdZcộng
YYXhZaYbccỡ
hXabYZaaYcủi
YfZZYZYZgcứng
dZYXYYfYecứu
gbYZYbZZZcửa
hYYYfYaZYd
kVZaXabaWd $
dZeYXYUebda
kVabXZaaYda #
jYWYabZYcda $
WWUWWcXmlda .
ZflXYYYZVda @buying
gYdiWXYXXda @giving money
cbWfbbaYVda @groceries
XfhWXdZaWda @receiving money
jVaaXabbYda banh
hWZaYgaZWda cay
fXaaYabaZda cua
iWZaZabaXda day
hXXfYZbaWda dong
dcXYeeaYVda ga
YZiWdeYXXda ghi
cYbZdYYXfda lat
gXZaZZacXda mai
WehYZZZaXda mua
XfgXYZaaYda nhan
ZZiXaZZaZda nhap
eagfYXYXUda tra
WiZaYabbZda ve
gWZZeaaaWda vien
bbYZXYYahdac
ahZXdbYYYdad
XgaaZbabXdad put
XgaaZYbaYdad sent
XfaaZaaaZdad transferred
YgdZdaYYUdads
WhZaZaaaYdads car
daZTcZYbedai
bcZaVZaafdai #
kYZaWZZaXdai $
aWZYXZabldai .
VdaaeZaaYdai co
XYZZhZdaXdai han
hXZZXZaacdai hoc
ViabYZabZdai loan
hVeYaZbXYdai ly
gXYbYYZYedail*
gXYcYYZYedaily
hdZZYYaZWdam $
eZeeYZYZUdam gio
hWaaZZbaYdam ma
gdaZYXbaWdam tang
cachYYYZWdama*
dbchYXYZWdamage
dgUZXYiVadan
fdZZcYYZWdan $
YgaaYaabXdan @health and units
VjaaXaabXdan @travel
WhaaZaabXdan tour
bVUaVWZkkdang
bXaaYZbZfdang $
ZaaZYYXchdang @buying
fYaaaaaaXdang @health and units
hWYYZaaZddang kiem
jWbaZaaaUdang ky
YZZYXZfeadang lai
aaYYYWWgidang nhap
gYaaZaaaXdang phi
dYhabZaSbdanh
eWaaXaaZfdanh $
YXYgXaabedanh cho
WXeciXfXTdanh muc
XXnVWgcYWdanh sach
ddgYaZTXcdao
YgZaZabbXdao #
gWaaZaaaYdao cao
WhaYYbbbXdao han
ZYWeZaXahdao nay
cdYXUeYYgdap
aYYYYYeYidark
ZZZZZZYZjdark mode
ceaVTYdVkdat
XjZaWZaacdat #
jZXYXdYYbdat $
hXYYWaaafdat .
WgabZabbXdat banh
bgfZYcYZSdat coc
WXZYXahafdat han
WWaZXaabldat muc
XYabYYbZidat qua
iWabZaabWdat sach
fXYYYaZYgdata
eYcdhVfVRdate
VfcceYdWUdate .
YZZZgaabYdate of
ZaYZhaaaXdate to
ZXeYfYfZWdate*
aZZaZZfcWdau
ghYYcXYZUdau $
WXYXWakiZdau .
aXhXcWeYYdau @asking
eWYZXZcZgdau @buying
iWaaZaaaXdau @health and units
ZcZZZZgZYdau @receiving money
fWYbYaZaddau an
YaYaZfZcYdau bo
cXXYcceeUdau co
ZcZYYZhaYdau duoc
gXaaZZaaYdau duong
hWZZefXYVdau ghe
ZgYZZeZaXdau gio
bUZaXeZZgdau goi
YXXlYYYZfdau het
ZdZZgYZaXdau lay
ZbZZZZZZgdau long
aWZaZaZaidau lung
hXeZYYZZYdau may
gVZYXZZahdau mua
YcfiYZWaUdau nam
gXaaXaaaadau nanh
XYYZkdZaWdau phai
YZefZeYYWdau roi
cbfeYZXZVdau thang
YfYYYfZaYdau tien
aVXegYgXWdau tu
aagXbaYbYdau tuan
gYWYWdYccdaug*
gXZZYZaacdaughters
XgXYbbYYddave
YgabYYaaYdave @giving money
hfbXWXYZaday $
ZZfVXYcVjday .
XhZZYaZabday at
gbaZYaabXday binh
fYaaYaabYday curoa
gXaaZZaaYday dien
aXYbaZhaXday duoc
YiZdWZZaYday kem
hWZaZcaaXday khang
ZYfYeZZbXday nhat
hWZZYdaaYday pass
XjaZYaabWday rate
gWaaaaaaXday sac
YZZagZbbYday so
YdYjXZZbWday them
baZfYaabWday tro
ZZYZhabaYday was
hWZZZZaabdayc*
hWZZYZaacdaycare
hXaaYaaaYdaycare $
hYZZfaaaTdays $
gbXdSXYYidays .
aXhXZdaaXdays in
YYZZgabbYdays so
OnWdVUkWcdc
XgXbXYYafdc #
TvZYXZabUdc $
VdWhYYfZZdc @asking
aZYfaaabXdc bao
aXaYZZhabdc hong
YXXZXYkZedc k
ZYZYcZfZadc ko
aYZfabYbYdc nhieu
WiaaZaabXdc tra
hYaZZaZbYdca
YZRVdZejcde
eaYZhZZXWde $
dYXVXYifZde @asking
XeZZYiYYYde @games music and films
YgZaYZeZXde @giving money
eWYYbaXkVde @times and dates
aZZZZaYZhde @travel
ZaYYZZcfYde @wishing and planning
ZgaaZaYaYde cho
eUYbZZZZhde danh
aaaZYZgZZde doi
VjZacfYXXde lai
aaYZaagZZde lam
YZaaZZZiXde lat
YZaaYZYlXde mai
aZYZZZXgede minh
bZZgaaYaWde ra
fYaYXYYlVde sau
XaaZYZZYlde thuong
ZYYcYXdhXde toi
XfZZYiYXYde trong
aZZZZaYZhde tui
YZaZiaZZZde vao
ZZYWZahZcde xem
XeYYXcZafdead
YYYYZZaZmdead*
YYYXZZaZmdeadline
ZYZYYaabhdeadline #
hZZZXdaaWdeal
hXaaYZaaZdeal $
ThXeVaYZgdeal*
WgZaXZZaedealer
XYcXcXXegdear
aYfYYZZacdec
aaehZVXXcdece*
VcehZWXYcdecember
XWfdbXYZddecember .
gZaaYZaaYdeck*
ZZZZYZfZddefa*
ZZYZYZfZddefault .
bcYYWYYZjdegr*
bcYYWZZZidegrees
XXZaZaabgdegrees in
YZXaXpZWYdel
ZZZaZhaYZdel cai
YZZaZgaZZdel the
VgYZXeZZedela*
WgZZYdZZbdelay
UVVYUtgZbdele*
UVVYUsgYcdelete
YYZbZhaZYdelete $
YZXYXiiaWdelete .
aaZZagZZZdelete all
ZZaZZgZZZdelete both
ZaYaafZaZdelete everything
YYZaXjZdXdelete it
aZYZbXYYjdelete my
ZZYaZfcaYdelete one
ZZabYkZWYdelete that
XXYbXncYXdelete the
abZZafZYZdelete this
aZZZXZabgdelivered
XhcbYZZaXdeliveries
XhZZYabbXdeliveries $
ZZYZWjaaadelt*
ZZXZWjaaadelte
ZZYZWjaaadelte the
SiYZdZZacdem #
ihZaUZaaUdem $
fbYZVYZZgdem .
XiaZYaabWdem duoc
WXbbiZaaXdem nen
ZfYZWZaaedem qua
iVZYYZabcdemo
gdcdbbUWUden
dahdXYWaWden #
heYYYeYZUden $
ViaZaaabXden bu
hWaaYabbZden cho
iWaZYZaaYden do
YYbhaZabXden gio
iWaaYZbaZden khach
YXfZWYabgden ngay
eXZZYZaafden pin
eXWfZZaaYden thang
iWZaXZZacdeo
hYZaZaaaYdeod*
gYZaZaaaYdeodorant
baUUXhUiedep
gWaaZdaaXdep #
ZZYaXjZXadep @deleting
ZZYaYjaXadep khoan
hWbbXbaZXdep to
chcWcYYYYdepo*
dhWXcZZZYdeposit
eiZaWZaaVdeposit $
afabXZbaXdeposit back
WhaaYabbYdeposit from
hVaaZabbYdeposit on
hVaaYabaZdeposit to
WgaaZaaaZdeposited
XfaaZaaaZdeposited $
XegYZZaaYdeposits
gWaaYaaaYdepot
ZgZZdYaZXdete*
XhZZeZaZYdetention
ZWYZZhWfbdi
hbZZdXbaTdi #
iVaaeXaaXdi $
MSWZdjakfdi .
hWadYYdZXdi @asking
aVYeWeaXgdi @buying
VbeYdhXWZdi @family
aVbaXcbdZdi @feelings and greetings
kVaaYZbaXdi @gifts and occasions
ZeaZXhaYXdi @giving money
ccfZVWZXgdi @places
WfZZYaZZddi @receiving money
WaYaYfZZfdi @refunds and paybacks
XhaaYaaaYdi @repairs and services
gXaaZabaYdi @school and books
iWdZXdaYXdi @transport
aYYhZYXZedi @work done for others
ZZZeZgZYXdi a
gXaZWdaZZdi an
eXZZfXYgWdi ban
fWaaYebaXdi bao
gXacZZaaWdi bien
YaZYYbZYkdi bo
WXZeXdYZhdi bot
ZaaaYgZZZdi chi
mWgaWZcYSdi cho
acaZgXeWWdi choi
YZaaZgbYYdi con
dVZXYfaXidi da
fSdYZXbZfdi dam
XdYlZYYZYdi dau
XfZYZZeaZdi day
XhaaZZZbYdi duoc
XfZcZZaaYdi hat
mUeZXZbaWdi hoc
YeadYVUdgdi lam
XbYaYZabgdi lay
gWZdZZaaYdi le
ZZZaagZZZdi me
gXfXaZZaYdi nhau
ZZYbcgaXYdi nhe
hWaaZZaaYdi phuot
iYaaZZZaXdi sieu
VgaZeZaaYdi sua
fXdaYYbaZdi taxi
XYafYYaYfdi thai
fXZYZaYZfdi truc
ZZaaZgZZadi vo
gaZYVeYZddia
hWaaZZabYdia #
agaaYZbbXdia $
gXaaZZaaYdia com
gXZZeZZZYdiap*
WflbXdVUYdich
WhkXXaaZVdich #
aaiaZXZYZdich .
ZXiYXeaaXdich cuoi
aabhZYZaYdich gan
aZfZXcaaYdich hom
hWXbYbabYdich vu
aaWYffaYZdich vua
iWZabZZaXdict*
fXaacZaaYdictionary
YgjiXZQYUdid
bdWWfYZacdid #
WkXYWZaafdid $
WjeYYZZZXdid a
aXljZYTcSdid i
gXeZZdXZXdid my
gXaaXcaZYdid not
WgdkXXWaWdid the
YbWXdhYWedidn*
YbWXdhYWedidnt
ceXbWXXZidiem
XiaZYaaaYdiem $
XWaYabYakdiem .
iWbaZabbWdiem cho
XbaZaZZagdiem toan
gVaZZabbZdiem truong
iVacYZabXdien #
kSfWbaWYbdien .
aXZZYaabgdien ca
hYXhWZbcUdien nuoc
jWZYYabbYdien t
jTVXXeabddien thang
ZYgZaaYaYdien tu
cgZaXZZbYdiep
gadbbYYZUdies*
gadbbYYZUdiesel
kWZZYabaYdiesel $
cgXZgYZZUdieu
kUaaYaaaYdieu $
YYaafZabZdieu chinh
cgaaXZaaXdieu hoa
WeXYbYfeWdiff*
YdXXaagbYdifference
aaXYaagbYdifference between
gXaaZaaaXdine*
gXaaZaaaYdiner
eVXaaVddddinh
fZaaYaaaXdinh #
iXaaYaZaYdinh $
cZYYaZgZYdinh ky
VYaaZabaidinh mua
hZYaeXaaVdinner $
iVabYabbWdinner at
hWaaYaaaYdinner for
fWaaZaaaZdinners $
eVcdYZYZcdip
ZgYYXdZZcdirect
XgaaZaaaZdirect @rent and housing
WgaaZaaaZdirect deposit
XgaaZaaaYdisability
daZZjXZYVdisc*
XWabkYbbXdiscount
WWabiYbbYdiscount .
ZYiXYeZZZdisp*
aZiXZZZaZdisplay
aYgYaZabZdisplay all
ZaYZZXYkZdisr*
ZaYZZXZkYdisregard
ZaZaZYZhZdisregard .
ZaaaZYagZdisregard that
ajYcXXYYcdist*
WjaaYaaaYdistribution
WjaaYaaaXdistribution $
YfadYZaaXdistrict
XgaaZZaaYdistrict direct
RhhbZXXYcdivi*
aZYXaaZahdivided
aYYYaaYahdivided by
UmZaYaaaXdividend
VkaaYaaaXdividend $
TeidWZaaWdividends
VkZaZabaXdividends $
ZaaaXZYYhdiện
XhaaYZabYdj
ncWXdVXYado $
bcUZWcZbgdo .
YYeXWfZYedo @asking
gYaYaZYacdo an
aaZYaaYhYdo anything
ZXdiYYYaXdo chi
acacfYXZXdo cho
iWZaXdaaYdo choi
WhaaZaaaZdo cu
ZZYaiZaZYdo cua
cYdYhYYaXdo cung
iVaZZaabXdo dai
hWhXWgWZWdo dau
aXZaXkZcWdo di
XXhZYYZafdo dien
cVdbXZYZgdo dung
ZYWfWWoYYdo i
fYXgZaYaYdo in
ZaaaaZYhYdo it
ZbYZWhYYedo khong
aaZZZdgYXdo ko
XXeWjWdWbdo la
YXZZdYZahdo len
hXabYaabWdo mat
YYWbeYcYgdo my
gWaaZZabZdo nghe
bYZZXYXiedo not
bZYbYhZYado ra
XfaaZaaaZdo si
cXdYWXYffdo so
ZaZZYXchYdo that
eYZYYZegVdo thi
aaaaXbZfYdo thoi
ZgZZcYZZYdo tien
XXYaXZZZodo toi
ZaYZaahaYdo u
fcgbUVXYbdo xang
WYcWWYkYedo you
VbaafXaaddoan #
gaZaYYbaZdoan $
WgdaZZZaYdoan @religion and donations
WhaZZaabZdoan cho
mUaZXaaaYdoan phi
YeVibcYZVdoan*
YeVicbYaUdoanh
WiaaXZbbYdoanh so
XdVjZdZaWdoanh thu
XXhYbadVbdoc
YaWZXfeabdoc duoc
ZajZXYcZXdoc lai
YXZZXaaajdock
XZSfWXnWfdoes
aaWhbZYaYdoes all
bYXdXXhXddoes it
ZaXYbZgZbdoes my
ZZYYZbgbYdoes this
cYSVgZbcgdoi
faZZaYZZcdoi #
ceXYfVYYddoi $
kVabYZabVdoi .
aXaaXZaafdoi @buying
gbZZWYaabdoi @clothes and shoes
ZZYZgZcZYdoi @deleting
dgXbWYXacdoi @receiving money
YZXYhZgaXdoi @savings and investments
edXchXYZTdoi @times and dates
kVaZVaaZbdoi binh
YZXZhZhZWdoi danh
feaaYZXZXdoi dau
WiYZXaWagdoi duoc
eZaaWYZYgdoi giay
aZYZhXdZYdoi khoan
aYaageZXWdoi lai
YZZZgYYaddoi len
XZZZiaabXdoi muc
YYZZkZbbWdoi ngay
ZZaZZaZZhdoi ngon
dWYYgYYXgdoi qua
XYZahYeXbdoi sang
UiZZWYaafdoi soat
YYYacXZZkdoi ten
XYbbkYaZWdoi thanh
YVYYiYgYddoi tien
hVaaXeaaXdoi tra
ZZZYfZgZWdoi tu
hWaZYZcaZdoi voi
WdZZVfZlUdoi y
dcZXeWbUfdoll*
ieXYWaYZadollar
XaaYfUcVhdollars
YXdahXXXddollars .
YZZYZbYbhdollars ?
aYZZYZZZhdolp*
aYZaYZaZhdolphins
aadWafaVbdon
ZgYZWaZYgdon #
YdfYTcXXgdon $
XfdYXiXZWdon @asking
XfZdZaZaXdon @receiving money
XeYcYZfaWdon duoc
WYYZYgZYhdon hang
aYiXbYYbYdon nao
chZaXYabVdon nha
gXZbbZaaYdon nuoc
iXZbZYaaXdon phong
bdfaXYZZXdon tu
cYYYgXaXddon vi
ZiecdcVVRdona*
WjbcdcWWUdonate
gXZaYaaaZdonated
fcXYcdZZWdonation
kWZZYZaaYdonation $
YYgcaZZaXdonations
fdYWWXXeedone
dcYYYZYYgdone .
dgXdXYaaXdong #
daWXUeZYidong $
bVUjgaXWcdong .
fWeZZZbbXdong cho
gWZbaabbXdong dien
gXYZZYfaXdong gop
bcYYYXaafdong hoc
kSdeXZXZZdong hui
XgbaXaabXdong huong
ZfaaYaaaYdong lai
aaWdaZWahdong nao
YfbaYaaaYdong nat
jXZaXaaaYdong phi
gYbZdYYaXdong phuc
gbZZYYbaXdong quy
dbgYXcaaTdong roi
mSYZWeabYdong thue
eYiTSdYYgdong tien
XZZXaaabgdong viet
XhZcYcZZXdono*
bWWWQacqddont
YZZZYYYjadont .
gbWaWeVhWdont @asking
gXYZXXYhbdont @deleting
ZaaaaXagYdont @games music and films
WYZXZcaYkdont @giving money
YZZZYYZmXdont @savings and investments
YcdXXgYeUdont @wishing and planning
ZaZZYYYmXdont add
jXaaZaZZXdont ask
ZaaaZZZhYdont bother
aabbaWZgYdont delete
ZaZZaYYkYdont do
hYabYYaVedont forget
iXaaZZZZYdont judge
YYYYaZbZjdont let
ZaZaYbZfYdont log
YeZaYgYZYdont need
ZZZaXYZkYdont put
ZaZaaXagYdont record
YaZZYYZmXdont save
WYaYaZbYkdont spend
fdZdZYYYWdont tell
ZaYZadXhWdont want
ZaZaYZZgYdont write
cgXYYWZYfdoor
bgZaZZaaXdoor*
XiZaZaZaYdoors
iVaaYabbYdorm
gfgaWWXZWdot
fgXYXYZaadot #
gXaZZaaaZdot lo
beXXdiaXUdoub*
bdWXdiaXUdouble
ZYZaXkZaYdouble .
ZaaaYfZZadouble @correcting
ZaaaYfZZadouble @deleting
aYfadVWbddown
mWZaXZZbXdown $
fWVdabWdcdown .
ZagXaaYbYdown for
hbYZXaabXdown from
ZZfZcYZaYdown the
WVXZhYaZidown to
agZZYZaaYdown*
hXaaZaaaYdren*
hXaaYaaaYdrench
XdgYZZZaYdresses
XfaZYZaacdrew
dXZaXZaafdrill $
iYYcbYaaVdrinks
hXaaYZbbZdrinks $
ddaVdYcXbdriv*
ddXXdafYVdrive
gZZbWZabYdriver
gWaaZZabZdriver $
iVabXaabZdriver salary
WjaaYZaaYdriveway
ZYYZZZZbhdriving me
YfVYUhXgadrop
ZZZaYbZhYdrop it
YXZaYkaYYdrop the
gaZaYabaWdropped $
gXaaYZabYdropped a
ffYZXYeYXdrops
hXZZXYZZfdry
gXaaZZaaZdry cleaning
dWZaYZaafdryer
fXaaaaaaXdryer $
YXnYYZZbYds
YZiYZaZaYds chi
ZYiYYZabZds thu
hcWcVbWhUdt
jWaaYZaaXdt $
iWaZYeZZZdt .
WfXgabcTZdu
dcXYbgZaWdu #
YnaZWZaZWdu $
VbZedYgWadu .
WhZYYZfaXdu an
aaZhaaYaVdu bao
cdYcfYZaUdu lich
YYXXZgfYbdu lieu
eicWZXWaYdua
fcfXTXZabdua #
clYZcYZZSdua $
eXYYXeZYfdua .
gXaaZYbaZdua bo
aVXeeYYZfdua con
ZhaaYZZaYdua em
YjYZaYaaXdua lai
fXaaZabaYdua leo
XfaaZaaaZdua luong
UlgbXZZZUdua minh
gYZaYZabXdua nho
WhZZYabbYdua t
eWaagZaaVdua them
TcdWcZXfedua tien
hVaaXaaaadua to
jTYZecZYYdua vo
cbabjUbWXduc
jWaaXZaaYduc $
ZWebiXWYbduc .
bVWYWYfaldue
XYaaYabbgdue friday
cYYaWZaahdue on
mWcYXcZZWdues
mXZZYZaaXdues $
ZjYZeYYZVdui
ZjaaXZZaXdui $
ahaaYYaaXdui @giving money
bhaZYYaaYdui cho
WSZchiVcZdum
VUXXjfWeedum .
YZaaYgaaZdum cai
VXUTeYhmbdung
hYXYiXWWcdung $
TUbXjWliSdung .
fadXVXiaUdung @asking
YZYYdYXgcdung @buying
kXabWYYeWdung @correcting
XWYXdddWhdung @giving money
XXbZXbaZkdung @groceries
ZaaaZaiYXdung @subscriptions
YceYcXXWfdung @wishing and planning
YXbahaZaZdung a
ZaaaZahYXdung app
eZaaYYhYWdung cai
YYaZXZfZfdung chung
aaZbXZYhYdung co
ZYYYdibZWdung de
ZaZaYZXkYdung dung
ZbXbaUXoWdung ghi
ZZZZXYZoXdung lai
aaYbYWYlYdung luu
ZbaaYZXjXdung nhap
kYabaZZWXdung quen
YZZbhaZZYdung ra
ZaYZaahZXdung sao
aaXYaaiYYdung the
XXbZXaaZkdung tieu
ZZabZkZWZdung tinh
dgabXZZYWdung tra
YYYYZaaZldung xai
QjXdUYkXdduoc
ZiWYWYaagduoc #
PsZZXZYbbduoc $
XWgUXeeXfduoc .
ZUbjbZZaZduoc bao
WhaZaaabYduoc boi
hWZdZYYabduoc cai
ViaaZaZbXduoc chia
aYYYZZdYhduoc do
aYYYbajaXduoc gi
ZdXZZZgbXduoc hoa
UnbbYYaYYduoc hoan
aXXWYZkacduoc hong
XYYZeZjaXduoc k
ZYWTXYkYjduoc khong
ZYXWYYmYdduoc ko
ViaaaZabXduoc li
XSdmZZXbZduoc may
WiaaZaaaXduoc mung
aWVlabWbbduoc nhieu
aYcXaZhaXduoc nhung
aXYYZdYYiduoc roi
YiaaZZabWduoc tang
XfaZXZXYhduoc thoi
XhbaZbabWduoc thuong
ZdZYaZgbWduoc tip
UfZZYfdaWduoc tra
YfZaYfYbXduoc vi
ZegXaeWXXduoi
ZcfZXdYZYduoi $
ebVeVbXccduon*
dgaZYYaaWduong $
fbYiYXaZVduong .
WWbaZZbaiduong huyet
gXaaZaaaYduong sinh
XdZaYgZZZdup
ZWbgXjYXWdupl*
ZXdgYZaaYduplex
ZaZaYjZYYduplicate
ZaaaYiZYYduplicate .
fXaaZaaaZdust
fYaaZaaaZdust @household things
kZZaYYaaXdut
YhZabZaaXdutc*
YfZaYZbbYdutch
bfYYfYZZXduty
hXaaXZaaYdyna*
iXaaXZaaYdynamic
XYaahaabYdysl*
XYaahaabXdyslexic
XgaaYaabYdân
ddcYbbYZVdâu
mUaaXcYZYdây
YYdZZZaagdò
XYYZejZXYdòng
WVaafdXcbdùm
caZYXZmWXdùng
XhaaZZaaYdúi
ZdZiadUXYdư
gYaaYZbaYdưa
cZYiZZZZWdương
eYYZZYaYgdạ
SfafVadZbdạy
ddYYXYhZWdẫn
YYZaaaabfdậy
ZZYZXgYhXdẹp
YaZZcZYYhdễ
YegbYbXWYdịch
aYZZZZjaYdụ
YXcbfYdZXdục
bYYZXYWpWdừng
bZYYZZYdfe
cWVWecVcie .
XfZZYZZYge qua
aZgYYZabZe xem
eicXaVZXYeach
emaXTYYZZeach .
YaXefZZaXeach @times and dates
iWYZWaZaeeach way
gaZaYZaaYear
ZZZaXdaXgearlier
aaaaXZaYhearlier .
bfYYVaZddearly .
YZUkZaWbcearn
aaWfaaZaYearn in
aZYgaaZbZearn more
YddiVXWZbearn*
agcgVYXZYearned
ZhZYZabaXearned $
XgZZZaabZearned .
XadgYYaaXearnings
hYaaYZaaYearp*
hXaabZZaXeasy*
cYYfYZZaceating
YfYfZZZaXeats
XfaaZaaaZebay sale
hXZaYdaaXed
aWYZpXeXWedit
YZZZhZeYXedit .
ZaYaiYZZZedit the
kUcYXYYZdedit*
gXZaYaaaYedition
kVeZYZZaXeditor
hXZaYaaaYeditor #
VYcbnWcYVeduc*
VYdbmWcYVeducation
WXdXlXdYXeducation .
gXaaYaaaYegg $
cdWWaZYYheggs
geZZcZZZSeggs $
XYaaZaaageggs .
bXaaWaaafeggs are
ZZZabYZhYeh
fadYYZaaYeid
bdYYgXYZaeigh*
faaaYZaaYelde*
hYdZbWXYdelec*
ZZfYXZYZgelectric bill
hYaaYaaaXelectrician
gYaaYaaaYelectrician $
iVXbbYZZdelectricity
gYaaYaaaYelectricity token
gcaaXaaaWelev*
gdaaXaaZWeleven
iVaaZaabXeleven $
hWaaaaaaYelix*
hWaaaaabYelixir
aXgXZdcZYelse
fWaZYZabdem #
kcZZWZZbVem $
RWdabcgcYem .
YYaZYZZchem a
ZbZeYYYZgem be
fWXcZZfZWem lam
XfaZYZaadem moi
hWdZYZabXem mua
iVaaZaaaYem muon
VXYXeZdahem oi
aiZbYYZaWem trai
ZYYXYZaYmemai*
ZYYYYZZYmemail
ZgYZXhZYXemba*
YgYaYdaZYembassy
jXaaYaaaYemer*
jXaaYaaaYemergency
gYaaYaaaZemergency fund
gWZaZcaaZemma
WjaaYZabXempt*
WiaaZZabYemptied
WhaaZZabYemptied the
ZYUbggUeYend
aaWbdeXfVend .
YfYdYZYZdend @asking
ZYaaZgaZZend @deleting
aWcYgdaZXende*
aWdYgcaZXended
bWZZgdaaXended @repairs and services
aWZZgdaaXended up
YXZZZaabhends
fXaaZaabYenergy drinks
gUYZYYaYjengl*
jVYYXYZYhenglish
hXaaZaabXenglish @school and books
XXYfYYYiaenou*
XYYfYYYicenough
YZZYYZYidenough .
WcdVWdefVente*
YdbXYXfgWenter
ZZeYZfZZYentered
jTjaXgdSRentr*
WYnWXcfXWentries
YZjYZdYYXentries .
YaiZZYaaZentries for
YZhZYaZaZentries from
nVVeYhbUUentry
mXZbVYaaZentry $
aZXYehbWXentry .
gYabYZaZaentry fee
gaZZZZaZZentry was
efYZXYaaZenve*
fbYZXYaaaenvelope
hVaaZaabZenvelope for
XgaZZaabYenvelopes
XhaaYZabYep
XXdafaabYepo
WdXZXoZXYeras*
YYYaYoZXYerase
ZZZaZhaZZerase the
hWaaYZbbYespr*
gXaaYZaaYespresso
ZbZZXZZZhessa*
ZbZaXZZahessay
iWaaXabbYetf $
ZkYYWYbZcetsy
VlaaYaaaXetsy .
VgaaZaaaZetsy deposit
WXXgeYZZdeuro .
cUbXiXeXaeuro*
ZWcXiXeXbeuros
XYXXjYfYbeuros .
iVVaYcdXdeven
fYZZcZaaXeven .
cfbXWXXafeven*
fbYXXYYbhevening
XdZYYZZbgevening .
gaZaYaaaWevening class
ZZhXXbXYfever
cWmYSecVaever*
eZgUVVgYcevery
YYgYaaZbZevery gig
ZeVWYYgbdevery month
cVncUhVXWeverything
XZXgafYZZeverything .
YZjWZdYbYeverything @asking
dYgZZYaaZeverything for
XYgeYfYZWeverything from
YZhXZdYbYeverything i
ZahYaZaaYeverything over
YZhaaYZZYeverything with
YfcYWXbZdex
WgaaaZaaZex paid
ccXYVYYZkexam
jWaaZZaaXexam $
hWabZaaaXexam fee
YdZWWXmXcexam*
ZZZXZZlZYexample
fVYUWfeXhexce*
bXVVXgeYhexcel
ZZZZaZWZlexcel .
fXYXYZXahexch*
gXYXYZXahexchange
ZaYXaaXaiexchange rate
cZYYYZYkYexit
aUjgZZdSYexpe*
gVabecdWTexpense
iXWabdcXWexpense .
jYYZYaaaZexpense list
UbkgUWfWZexpenses
WYkcYXfYWexpenses .
WfaZaZaaaexpenses paid
eXWhXYXZeexpensive
bYYfYZYZeexpensive .
fYXXYZlYWexpl*
ZaXYZZmYXexplain
YZXZZYfYiexpo*
YZXZZYfYhexport
YaZYaZZagexport to
fXaaYcaaZexte*
ZkXaYeYYXextr*
alXaYeYZTextra
WhZZYeaaXextra $
cfYZWeZZXextra .
XjZZaZabWextra @times and dates
iXaaYaaaYeye
gZaaZaZaYeye @deleting
gZZaZaZaYeye drops
fXZaXbZdYeyeb*
gWaacZaaXeyes
gcYZXZYZdf
jWaaYaabXface*
jWaaYaabXfacebook
hXaaZaaaXfair $
dgXeWaZaVfami*
gaaZYaaaYfamily $
ffZZYZaaVfan
VafiVWaYcfar
XYffXYXZefar .
ZZdfZZYbWfar @times and dates
aaYYbafZYfar back
hbcXYZZbWfarm
hWZZZabbXfarm $
hWfYYaaaYfarr*
hWfYYaaaYfarrier
fYYZXYZYjfast
cXZZZZZZgfavo*
jaZZYZaaXfb
XfaaaaaaZfd
dVbfXYYYgfeb
fXZaYaaaafeb $
ZZfeZZYaXfebr*
YZgdZZYaXfebruary
YZgeZZYaXfebruary .
gfZXebYXTfee
gXZaZabbXfee #
heXZabZZTfee $
hVaaYabbZfee at
gWaaYZbbZfee for
WgZaZaabZfee from
afeeWYYZWfeed
iWaaYaaaYfeed $
fXZZZaeZYfeed*
hWefeWXYTfees
gbZZWZaaXfees $
gXcfWYYaXfees .
fWaaYaaaZfees for
YYZZaaaahfeet
dWZZXcZYifell
eXZZYXaZhfell off
iWaaYZaaYfelt
cVbYcdYZdferr*
bVbYddYZeferry
gYaaYZbaYferry $
XZZafcaaYferry was
ZXZZZaaaifeve*
ZXZZYaaZifever
XYaZZaaagfever .
fXZaZcaaYfield trip
YXVWfWgZhfile
ZYXXZYfahfile excel
iUZZedZZVfill*
hVZabeZZWfilled
gXaaYZaaYfilled the
fWcZaYZZcfilm
hZZaXZbbXfilm $
hdhYWYZZVfilt*
hYhYWZZZWfilter
gWhZXaaaXfilter $
ciUZZTdbafina*
dkXXVWYYffinally
aiZZYYbbXfinally @giving money
YYYZfZgZXfinancial
YZYXfZhZXfinancial freedom
XWkWWXhabfind
XXfZYbZadfind $
ZYgXYXgdXfind the
kVabYYbaXfine $
eXfcYYZaXfine*
gXaaZaabYfined
YYfdZZZaYfines
eWXZcYZYhfing*
dWYYbYZZgfingers
WgXYXYZfffinished
fYZZYZaeYfire
jWZZYdZZXfire*
iXZZYdZZYfirewood
WZeYXZYgdfirst .
agZaXZbaYfirst @wages and income
jXaaXaaZYfirst aid
hWYdYaaaYfirst half
gXZZZbbaYfirst one
hZXXadZZafish
gaZZbZaaXfitt*
gXaaZaabYfitted .
fZeYeXZZVfive
fXZaZaaaZfive of
WcdYkZdXUfix
YYaagZaaZfix it
aYZZhYaaYfix the
ciZZVYZZbfixe*
ciZZVYZZbfixed
XfbbYaaaYfixed a
hWZZYZaZcfixed the
dfXdWYZZcflas*
WiXeXZaZZflash
VeaYZbZZfflat #
fWaacaaaXflat white
aiZZXYcdVflat*
ZhZaYYZdWflatmate
fXaaZaaaYflatmate $
caWYdZXYhflig*
abXYcZYYhflight
fZaaZaaaXflight $
ceYYWYZZffloor
WgaaYZaabfloor .
fXaaZabbYfloor @rent and housing
gYYYZcbbYflor*
fVXedYZZbflour
WdXheZZZWflow
eXXYgeYYYflow*
fYYYgeYYVflowers
iWaaYZaaYflowers for
gXZZeZZaXflye*
fYZZeZZaXflyers
hXZZdYZaXfoam
XhZZYZaaafocu*
XhZZZZaaafocus
XhaaZaaaXfocus group
fXZZXZYZhfont
dUZYbdaacfood $
VebaZabYdfood .
hXYZZZbbZfood for
ZZfbZZabXfood this
gXZZYZZadfoot
icYYZaaaVfoot*
gcZZZZaaXfootball
feZaXWZYcfor
hecXSVYYffor #
YYeUZalZWfor .
beXfYaZaWfor @bills phone and internet
cbacUdWZdfor @car fuel and parts
VfcXXcYaffor @clothes and shoes
gZfXeaXZUfor @family
eZeaTeVXefor @meals and snacks
cYZZdXZYffor @places
gYbdYZZZXfor @travel
ZYXgZaeaYfor @wages and income
hZcbaXYZVfor @work done for others
ffWXSWedefor a
hWZZaYaYdfor all
gXaaYaaaZfor being
gVdZYaabXfor dad
aZYaYaaagfor dinner
VeccaWXZefor food
gWZdZZaaXfor going
YjZabaaaUfor her
aZfXaaabYfor in
VhZZYZZZffor it
eYXfYaZaYfor july
bbcgYZZZXfor june
WeVcgXgZWfor last
ZXaaZaaaffor leo
fXdYVfZYZfor lunch
XeZdfYYZWfor march
ffUdXUcXdfor me
ZhZaXZabXfor mrs
dXZahYaZYfor mum
XYXYZeZhbfor now
gbbcWZZaVfor october
hWZZYZfaYfor one
YaXiZZZbYfor q
hWbXYZZbcfor saturday
VhcYXcZabfor shoes
aYYdcXYYgfor that
gWaaZaabYfor tom
ZXaagabaYfor unit
gWbabZaZYfor work
dZUVaXZldforg*
cWWYWaWleforget
YZZaZYZcgforget .
YZabZbZfYforget about
YaaaaWZkXforget it
jZabZYbWXforget taxi
ZaZaYYZkXforget that
YYbbgaZZYforgot a
eXYgYaaaXform
dVXYfXhYaform*
dWZagZaaXformula
hYaaXaaaYformula $
feYZYZaaXfort*
UeWXdfXfZfound
XlaaZZbaVfound $
ZZaaYaafZfound it
haaaXZaaXfoundation
gfXYZWZZcfour
fgZZXZabVfpt
gWaaYZabYfram*
aZZcfZZaYfrancs
ddVVWieVcfree
fcXXUfcWcfree .
iXaaWYbbYfree but
YYZXfagZXfreedom
YYZYgafZYfreedom .
VkZeXZYaXfreelance
WiaaYaZaYfreelance $
dXYZbZYZgfren*
cXYZbZYZhfrench
WgaaZaaaZfri $
UccagbUVffrid*
VcdZgcUWefriday
ZUeUddWXifriday .
ZZbZXYaaffridge
fXaaZaaaZfries
WhfbYbYVafrom
bZdacUbWefrom #
UjdWebXYXfrom @family
WeZaXZaaffrom @insurance taxes and fees
bgYYWcZaafrom @places
YdYgZZZbZfrom @school and books
WTeacgbVcfrom @times and dates
YggXYYZaZfrom @wishing and planning
WfYhYcYaWfrom @work done for others
XYgXYYabgfrom april
XgZaZaaaZfrom aunt
WfXZfaaaXfrom dad
aYYgaaZbZfrom lessons
hWYYbWdabfrom me
XgdZZZaaXfrom mom
YYcZbfZaXfrom monday
WjXaaYZacfrom mum
WmZYYcdZTfrom my
fXYXdYYYgfrom now
WjZaZaaaYfrom side
YXXZhdaaYfrom sunday
WfdZYaaaYfrom tenant
XgecYZbXXfrom the
ZgYaZZbbYfrom them
WhZZZcZaYfrom work
biYYXZcaWfron*
bgZZXadaXfront
fZZZZaaaYfront $
afaZYbaaXfrui*
eVZZXZZahft
cdbgeWXXVfuel
kWaZXaaaYfuel $
gWaaZabaYfuel for
VhZZaaabZfuel payment
ajWbYWbXafull
XgZaZZabYfull $
XhaaZaZaYfull set
bXZhhXZXXfun
YYXghYbYYfun .
mbYZZXZZXfund
lWaaYZaaXfund $
lWaZXZaaXfund .
ZZZZcZZYgfunn*
ZZZZcZZYgfunny
ZZZZbZZYgfunny .
hXZZWZaadg
kaaaWZaaUg $
dbbXeeYXUga
dbfXdXaaUga #
edYYeaaZVga $
XWYZgZaafga doi
gWZaYcaaZga giuong
gWaaZZabYga nuong
YfZaYabbYga r
gVaadYabWga ran
fXaaZZaaZga xoi
geYYWYZZbgac
ZfYYWlZXWgach
ehbaTbXYYgai
WhZZYfZaYgai tra
gXaZZaabYgal
fYaZZaaaYgal $
faWfYbWXcgame
iaYXXYZadgame $
bdgbXYZZXgame*
bdgbXYZZXgames
YWgcbZaWcgan
WXhacXWafgan day
YZffbdWYWgan nhat
jVaaYaaaXgang
hWaaZaaaYgang tay
haZaYYabXganh
iWbaXabbXgao #
VaYZWeZZlgao .
dbXXdWXYigap
bheYZYZaVgara*
cffYYYZaVgarage
ddZddXYZVgard*
fYaaYaaaYgardener
fYaaYaaaZgardener $
ebbfYZWYYgas
fWZaaaaaZgas and
YfZYWYZZjgate
bWaaYZaaggate #
aXaaYaaaggate $
YhZYXfZZXgau
gWZYYgaaXgau bong
dgdUdZYYVgave
beZZhXaZVgave $
iYZaXZbbYgave her
iVaaXbaaYgave him
RldXcbZZYgave me
hWZaYaaaZgave mom
iVaaZbabXgave my
facYcaZaVgave the
TmaaXYbbXgave us
ehZZWaaaVgay
hdaaXZaaUgb
gdaaXZaaVgb $
ZYpXZZZZWgd
kWZZWYZadgel
kWaaYZaaYgel $
hcYZXcaZWgene*
YWcUSicbgget
dYYYaZZZgget #
ZaabZZgYXget it
ZXbXZZabhget paid
YWYZYkfZXget rid
YYZZZhaaYget shot
aYYZXfZZgget the
hWXcYYaabgets
YZYaYdZZfgett*
YZZaYcZafgetting
faXTabVZkghe
kVaaXaabXghe #
caaWTaXWpghe .
gXabYZaaYghe nhua
YhaaXaabYghep
TOfRghjlRghi
XXWZdlfYVghi #
ZVWXYadpYghi .
fYiWUUibYghi @asking
aahYZZYaZghi @bills phone and internet
abWaXWieYghi @deleting
WXaegYacWghi @family
YXXYXcdbhghi @feelings and greetings
fVbXUagcaghi @giving money
bYYYZYgYfghi @receiving money
ZbiXYYcZYghi @rent and housing
aaYZYZiZZghi @tools and materials
fYhYbXYYXghi @wishing and planning
ZaZaYaiZXghi bang
ZafYcVWhXghi cai
YZXYYefYcghi chi
gWcaWWeeXghi cho
XXeaoXWYYghi chu
ZbgYaYZcYghi chua
YXhXdhXYWghi du
bYZYZYgYeghi duoc
aZjYYYXhWghi gi
gYXaYbeYYghi hom
aabZWWhdYghi khoan
ZaYZZZjZYghi kieu
YaebiXXYXghi la
WYZakcZYYghi lai
WXYaifXcXghi lon
YZeYadgYVghi luc
aZjZYYZaYghi may
XYabjYaaXghi nguoc
WWZahhdVXghi nham
aafZaZYaZghi nhung
dYXZaZiaXghi no
YaZaYZWnXghi nua
YYeXWhebVghi roi
XZYajYdYZghi sai
abXZYZmXXghi sao
ZaZaYZZiYghi sau
hYYacYZaZghi them
YYcahZZaYghi thieu
aaYZZZfaaghi thu
WYlUYekWUghi tien
ZZYaZjZZZghi trung
fWYYfYfYXghi vao
YXXYgXfdYghi vo
ZaYZZZdgYghi voi
baYYXYZYlghê
QRoVWZlccgi
STkWaYnWbgi .
XYhXaaeaXgi cho
ZahXaZYYbgi chua
ZZZaYaYZigi co
YYWaXegbYgi het
ZZkXZaZbXgi ma
ZZhYZaabYgi nhi
XYiaZaZbXgi o
ZakYZZXaXgi roi
ZahfWYWaYgi the
YYhdXYcaXgi vay
bbXVgXbWhgia
cddZiYWXUgia .
YWYadYaaggia @car fuel and parts
dWYZYZZaigia @feelings and greetings
gWYZdaZaYgia cai
WgYfcZYaWgia dinh
nUaaXZYbYgia han
YYYYdYhXdgia roi
YjYZXabcVgia su
VlYfdUXXZgiai
ZgbaYabaWgiai #
XgaaZaaaYgiai khuyen
XkZZZaZaXgiai nhi
XWbfiXaZXgiai tri
fVbbeWWYfgiam
kVZYTbbbdgiam #
YXaagabaYgiam $
UeYYfZYYggiam can
gVaZSabbggiam con
WZZbiYaaYgiam khoan
gYZaXbabYgiam tu
jYYZWbZZcgian
ddfYaZYZWgian*
WZiacdYSbgiao
cWXZXcZZjgiao .
VUoebgYVTgiao dich
ZaZZXZYakgiao dien
UWcelWfYVgiao duc
WhabXZbbYgiat #
kVaaYZabYgiat $
fbZZYXZabgiat @clothes and shoes
YgZaWYZafgiat do
bfZaXaaaXgiat say
dhYZYZaZYgiau
gbVWbcZYcgiay
iTZZgZabUgiay #
faZZUcZYegiay $
gXaaZZbbXgiay bao
gYabXaabYgiay nham
iWaaYYaaYgie
fdWfZWXXbgien*
geXfYWXXagieng
ggYaXYZYXgieng #
gYZaXYZadgift $
fWZZadZaYgift .
agaaYYaaYgift card
jUaaaZaaXgift for
VhZacYaaYgift from
dgfYWYYaWgig
WjZaZaabYgig .
ZYiXaaZaYgigs
YZjZXaaaYgimm*
ZZiZYZaaZgimme
cZadUWaahgio
afXYVYZZkgio $
XXaeVbdeZgio .
XeYfYZYaZgio @receiving money
YZZYbZZaigio cap
aZaWaaYbggio doi
hWZdZZbbXgio gui
XYYaZZiXfgio lam
agXYXaZaegio moi
iWaaZZaaYgio ong
YYdZXZaahgio sang
ZgZWTWfXjgioi
WhaaYabbWgioi $
VVZZXZhZkgioi han
cfaaWaacVgioi thieu
iSbWVdhYbgion*
hSbWUehYbgiong
jWabYaaaWgiong #
jXaaZZabXgiong $
ZaaaZafaXgiong duoc
XZZbZgZbZgiong nhau
ZaaaZahZWgiong noi
YgYZcYZaagirl*
YgZZcXZaagirls
dfWVVWceegiu
gXaaZaaaZgiu @family
gWaaZaaaZgiu chau
UTeddgSZhgium
bVaXcZaZigium #
VbZZXfZZggium $
RXZcghTafgium .
fWcdWdZZWgium @family
YZZbYZaahgium @times and dates
aabWZYZaggium may
YYbfYdaaXgium tien
bQUbdegcZgiup
TVUdffeZcgiup .
XYXeZcYhYgiup anh
XZYbgcYaZgiup chi
aVUZdacdegiup minh
XYZZYcZfdgiup toi
kXXZdXZaXgiup viec
YaZdfYfUXgive
dfaZXZaaXgive $
XXYYlYeaXgive .
VddfUYfYZgive me
aYZYYgYZegive the
XcZYgYZZcgivi*
XcZYgYZZbgiving
hZYZUcZYdgiày
cYVVcZbaigiá
XVcdbdVZggiùm
cUVaccebZgiúp
gaZdXaZaXgiả
XhYebXYYbgiải
gXWccYYZdgiảm
fZYYcZbZZgiấy
dfcZUZYaZgiặt
fZZabZaaXgiỏ
hWbYXdYaagiống
gZcZZaZaWgiỗ
YaZbUXcbggiờ
icZZYbaZVglas*
hWaaYZaaYglass
iXaaZZaaYglasses $
gWZcaaZaXglaz*
gUZZedaaWglov*
fUZaddaaWgloves
iWaaYZaaYgloves $
hWYdcYZZXglue
fYaaYaaaZglue $
YSXXZiheYgo
aYZZXZjaYgo #
eWYZdiYYYgo $
dUWcVeafbgo .
ZaYbaZkYWgo @asking
ZZfYYXahYgo @refunds and paybacks
YZfYYXahYgo back
XZYZXkgXYgo cai
aaZZZYiZXgo dau
ZabYZYkYXgo gi
YZXbXmZZago khoan
YYZZhXZfYgo lon
YXbbhZZaZgo nguoc
ZaaafXXfYgo nham
YZXfaZZadgo over
YZZaXnYYXgo ra
aaZYaZhZYgo sao
cceZWZVYfgo to
fbYZXZYZegoat
gagXaVYXbgoc
iXZacZZZXgoc #
XXZZYZXdlgod
YYaaZaZbggod .
ZZZaZZZZggod bless
TSTehfbWjgoes
YZZYYgZZdgoes .
ZYYYXabbigoes @repairs and services
ZZZZiZZaYgoes in
YaYhaaZbXgoes on
YYXcbYZaggoes to
YZYYhZeaYgoes under
ZYYYXabbjgoes up
gXabYZbbYgogg*
fXabYZbaYgoggles
fdZVYZYYfgoi
chXYVXXYkgoi #
fcXZdXfaRgoi $
XXaZZZaaigoi .
kVaaXZaeWgoi @family
UgXbcYWZigoi @giving money
UhYbYYWZigoi cho
hXaaZaaaXgoi con
fXaaYZadXgoi ma
iWaaYabbWgoi tho
bbfYZZZbWgoi tien
hZYdWYaZagoi ve
fVVfWdWXigoin*
eVVfWdWXigoing
ZaZYZbaZggoing to
YdcagVgYSgom
ZXXfdZZbZgom lai
ZacZYZhaWgom nhung
VgZYcaabYgom tien
XffZXcZaXgon
WgaaZaaaZgon lay
agVdbeWVagone
YiaaYZaaYgone $
XYZdZYaafgonn*
YYZcYZaaggonna
bhaUVaXYigood
YYZaaaZZhgood evening
YYZZaZaahgood night
cXXccXfYagoogle
XbZZYZaZigooo
YXZaZaaZjgooo .
fXWddZZWagop
jTYXcYZadgop $
fXaaaaabXgop dien
VhYgYYZaYgop lai
gWaaZaabYgop mua
gYaZZZaaZgop quy
YkaZXZaaYgop tien
hVZaZcaaYgop xe
fdbUWbZYcgot
gWYYXXaahgot #
UlXZfYZYagot $
aZbZZZgaXgot .
hXZaaZaaYgot gas
edXYVgXWfgot it
kVaaYZabYgot lunch
gWZaaZabagot one
UjfYZXcaWgot paid
fWaaaZabYgot robbed
gXZaaZabYgot stung
YjcdadXWRgrab
gWabcZabWgrab #
YfaZYabbYgrab food
ahZZYZZbYgrab*
gXZYXdXYegram*
dhWdYZXXagran*
WibZZZaaYgrandad
gYZbYZabYgrandchildren
WhaaYZaabgrandpa
hVaaYaaaZgrandson
gWaaZaaaYgrandsons
UlZfXZZZWgrant
XgaaZaaaZgrant $
XgaaZaaaZgrant first
ZdXfXZdZWgrap*
ZZYgaaZaZgraph
ZaYgaaZaZgraph of
XbgZdYYZYgrat*
YdfZdYYZYgratuities
gXaaYZaaZgrave
hXaaYZaaZgrave $
jWYYXYZYhgrea*
gXYYXZZYigreat
YaZZYZaZigreat .
gZaaZYaZYgrip*
hXWhgaXXUgroc*
hXWghXXYVgroceries
gVaYeaaaYgroceries $
gdYhVYYZVgroceries .
aheZXYaZWgroo*
XgdZYZaaXgroom
fWaaZaaaZgroomer $
ZebWbWaXggroup
YYZYYadZhgroup .
hXaaYaaaZguard
XfYaYebZYguest paid
abYZXaZahguests
egaWYZcXXgui
VcZXZhYYfgui #
aqYYVWZYbgui $
gXXYcWcYdgui @family
VhZZWYeabgui @hobbies and garden
gWZaZaabZgui ban
gWaaYaaaZgui do
XgaaYabbYgui gop
iWYaYYZfYgui hang
gfYZUZdZXgui lai
ViZaWYfZagui len
hQaXiXdYZgui me
VkhWXXYaagui tien
nSaZXbbbWgui tiet
fcYibYYZTgui ve
jaZdWZZZWgui vo
gVZYfdZaVgui xe
fbYYWYjYVguid*
ebYYXYjYWguide
YZZZZajZYguide .
cbXYVeYYfguitar
gYZeYZaZYgulp
gXZeYZZZYgulp .
gWaZYeaaYgum
gXZaYaaaZgun
gXZaYaaaZgun $
bUZYhYaZeguon*
cUZYgYaZeguong
fYaaZZabYguy .
VibbYZbbXguy @giving money
XfaaZaabZguy in
iXaaYaaaYguys $
bbcZccVWdgym
iVaaYbbbWgym #
gZZZWZaadgym $
YYaagaaaYgym to
fYbYdcZZVgà
faaaZZabYgánh
UUjWYYhbcgì
ZWWVcXigbgõ
gXaaZaaaYgăng
ZdZZYhaYXgạch
eYYYXZZZigặp
aWYYXZZZngọi
beYaWkYWYgỡ
abVZYaZajh
bbXXUaZZnh #
fdaadXZaTh $
YVcfWWXYmh .
WgZZYZabdh @receiving money
gXXYUddZeh @times and dates
XgbaZaabXh duoc
gYYZUcYaeh sang
caVbdZdWbha
ZWXdXXfXjha .
VfaaYZaadha @loans and debts
iZZdVZZaYha noi
VlcZYaYbWha tra
geYTdcVaZhad
ZhXYcXZYdhad $
ecYacbYaUhad a
gYZaZaaaYhad lunch
XgaaZZbaXhad my
kaZaWYabVhad to
UgVZYbdUjhaha
UgVZYceVihaha .
bdbYgeXVWhai
ZaeZXgYZYhai @deleting
edYeWXeaVhai @family
gcXXabXYbhai @health and units
baXXbcXZghai @times and dates
WgZdYaabXhai bao
ZfeZYZYaYhai dau
aYfYaaZbZhai dua
VecYeZZaYhai gui
ZYZZgYabahai la
ZZYbXjZaZhai lan
heaaVZaaWhai nguoi
gVabZZaaYhai ong
ViYZYeabWhai phong
ZYZZgZabYhai san
hXaaXaabYhai to
kWcdabXYThair
hZZaYZaaYhair $
fXaaZaaaZhair @cosmetics and hair
fYaaZaaaYhair trial
gUdXdbYXchaircut
hWYafZaaWhaircut $
ZXZaYaZbhhairdresser
fgZXbUcWahalf
cgaaXZaaWhalf $
aYYZfXcabhalf .
afWbYbYYdhalf @times and dates
hYaabZZaWhalf a
YgZZbcZZWhalf day
dibcUWZbVhalf of
gWZabZZZahalf price
gYYeXYZaahall
fdgYWYZZWhall*
eXfYYZabYhalloween
fbZaXZaaXhalves
kaZaXZZaWham
fXaaYaaaZham cau
fXaaZZaaZhammer
adXaZUeVjhan
fbXXWaYaghan #
dgZZWYXZehan $
aaXXiYXYdhan .
hWeZZaZaWhan bao
agaaYZaaWhan cai
gdZZYZaaXhan lai
UVYhUZgYjhan muc
igYYYXaaVhand
hbZaXZaaWhand $
ZhaZYaaaXhand .
eeXXVWfYdhand*
ZfYZYYcYehands
XgaaZaabYhands $
edYXUdcbXhang
iWeZXWXZfhang #
igYXWYXZahang $
gTfaWaWebhang .
gWZaaZaaahang @shops and brands
faZaYZZbZhang cho
UjZcZYeZWhang duoc
fXYdaZaaYhang het
XXaagZZhWhang on
fcaZWeYYXhang rao
ZaZZZhZYZhang roi
kTZaaZaaZhang shopee
dZXYXXfZfhang thang
WhbaXZbbYhang thanh
XYYYaYhadhang thi
fVZabaZaahang thu
ZiZaYaZaWhang tra
YeYZZYaZfhang ve
ZiaaXcZaUhang xom
hbaXYaXYchanh
nVZaXZbbWhanh $
gXaadZaZXhann*
gXaaZaabXhao
gXaaZaabXhao hao
hVaaZaaaZhap
cbVVWeeVhhapp*
XfZZYfcXXhappened
abYZZZgaYhappens
gXYYYYZZhhappy
XZYZaaZahhappy new
gWZZXdZZdhard
YcXeUcUajhas
YYYXYZZejhas #
ZYWgaZYbehas the
XWXZYeaZlhasn*
XWXZYfaZkhasnt
YWYaZYbbjhasnt @giving money
YWYaZYbbihasnt @wages and income
YWYaZYbbjhasnt paid
ZgVeaeVYahat
gVaYeZbbXhat $
UjZZYgaaWhat dam
dZYYYYYZihate
ZaYZZZZZhhate mondays
hZfZXYZaWhau
YZggZVWXfhave
YYYXZaZakhave #
WgZYYaZaehave $
YYcZhZZZZhave been
WYhiYYVabhave i
dYfXaZZbZhave paid
XYXWYafdfhave to
ZYdXYXYeghave*
ZYcYYXYeghavent
ZYYaaYbaghavent paid
XSZgWZiaehay
gbYYVZdaahay #
WWfaZaYaghay $
ZaZiaaZZXhay duong
YYYgYaZbdhay giam
YYYiaaZaYhay lo
YZZYZaZZjhay qua
XYaahaabXhay was
hZZaZYaaYhe $
UXfcYbgWbhe .
ahXbWgYaVhe @giving money
WgZZYYZbehe @loans and debts
YgZaYbaaYhe @refunds and paybacks
XfZaYeaaXhe gave
gWeZZZabWhe moved
YZYXYZaalhe nam
YfZaZZabZhe owed
biZZaZZaVhead
VkaaXaaaXhead .
WgdYZZZZbheads
iWaaYZaaYheadshots $
gZaaYZaaZhealth @insurance taxes and fees
gbaaYZaaYhearing
hXZaZaaaYheat
fccbYXYYYheat*
hWaaYaaaYheater
gXZaYYZZdheif*
fWYZYZaaehell
YYYZYYdYlhell*
YYYZYYdYkhello
ZZZaZaZZghello .
ecUVWXrVchelp
YaXXYZnXchelp .
YYXXYZjZehelp me
bfZaZZabXhelping
agZZYYZachem
WfZZfZZaXhems
ZcVVgbWXkhen
VXZYgZZahhen #
iXaaXZbbXhen $
XfYZXdYYghen .
YgdXfVXXchend*
ZgZaYZaaZhendricks
hWZdeYZZVheo dat
cgUWccWacher
ibXZVdZaYher $
fXZaZZaZcher @gifts and occasions
UiaadXaaYher half
ZbbVRYhdfhere
XcZZXZaaghere $
bZdXUThcehere .
hXaaYaaaYherr*
gXaaYaaaYherring
UbYkRdaadhet
YeYbXZYZghet #
bddWVefYUhet .
XYZnZZYaXhet @asking
XWafXdXeahet @times and dates
YZWjZdaaXhet @wishing and planning
ZZWnbaabShet bao
YYXiaaaaYhet bn
ZWaYYaaaihet han
aZaYYgaZZhet khoan
VXZkdfYZVhet may
ZZWlaaabUhet nhieu
beZYYYYZhhet no
gbYeXcZXWhet roi
YYgVZYZaghet thang
acZgYYaaXhet thay
eVdeXVXYghet tien
ZaZZahYZZhet xoa
YXddXXbXhhey
ZaZZZZZZihey .
ZWYYgdXXghi .
jWZbYZaaYhic
jXZaXZaaYhic .
dYWZYYfachide
YfaaaZbbYhiem #
iSZYaYaaehiem $
WfaZaaaaZhiem boi
UjaZZabbYhiem chi
jUbZaabbWhiem nhan
VgaZZdaaYhiem tra
cVaYZZbaghiem xe
fbbZYZaaWhiem y
WbiYYSacehien
ZZeXYaXbfhien @asking
bbhYZXXbZhien ra
YYiXYaZadhien thi
gZWWWbpUYhieu
ZaZZZYkYYhieu .
YZYYWegXehieu @asking
abaZXajYWhieu khong
caWedfYYUhigh*
aWZZegZZXhighland
fXaaYaaaYhighlands
XeYYYaZYhhihi
icVYdaXYYhim
jZZaXYabXhim $
UiXbecYZXhim .
YYYaXfaZfhimself
gXZaZaaaZhing*
bbZfUYcWehinh
jUaaXZZachinh $
XXaaYaaahhip
hXhXadYXUhire
hWaaZabaXhire #
jWZaYZaZZhire $
gWabYabbYhis #
edYZWgZZVhis $
XgaaZZaaYhis part
ZZmXZZbYXhist*
ZZmWZZcYXhistory
YiWWZbWaghit
WhZZYZZZdhit #
WfZZXZaZfhit $
ccYYXZZZghive
YZZZZZaahhive #
YZYYZbkXahiểu
ZZZZXZZgfhmm
aaaaYaafYhmm no
jXaaYaZaXhn
eageYWWXZhnay
dfaZVZabZho #
idYZYdZZUho $
ZaeaagVWaho .
WXabiYbbYho bot
ZXZZYZaajho ca
XYYZgZZZeho cai
fUZZZZZafho chieu
YZYYjcZZYho e
VfZZYZabeho hang
gVaaaaaaaho quy
gWXZcXZZfho so
WgaabZabXho thanh
dUaZYdaZfho thu
bfaaXYabXho tra
VkaaXZgaVho tro
gZYYXaZadhoa #
hXYZVZaaehoa $
eTfYWYYZjhoa .
gWaaZaaaZhoa cho
fXaaZZaaYhoa cuc
ZRjVgVheVhoa don
YkXgbcYYRhoa hong
gXaaZaabYhoa qua
hWcZYZZaZhoa xanh
gYZZYeaZXhoach nho
XVYYXXgYnhoai
ZXZZZZZakhoai .
ZlaYRhXXZhoan
ckabWWaZXhoan $
VhaaZZaaZhoan phi
TlZaXeaYYhoan thue
YiXYVeYYehoan tien
UkabYYbZZhoan ve
gaacbXVXchoc
hXZdYaaaWhoc #
ccYYWYZaihoc $
YhgeWXYZUhoc .
fXaaZZbaZhoc @giving money
eVaZXaaaghoc @school and books
jVadYaZaWhoc @times and dates
gVdYeYYZYhoc boi
VkXXWZYaihoc bong
jWbaYZbaYhoc cho
hVZZcaaaXhoc dan
YZadhYZZXhoc hanh
ZWZiYaabYhoc ky
dVXZccYZfhoc phi
ZhZcWZZaZhoc sinh
fWZZeaaaXhoc thac
lSZZgZaaVhoc them
gaaaYaZbWhoc tieng
hUZZeZabXhoc ve
RkgYWbYYbhoc vien
hXgaWYaaXhoi #
hWZZbXZZehoi $
dYZaYYaZfhoi .
gXaaZaaaYhoi @drinks
XhbaYaabYhoi @friends and flatmates
gbZYXabbXhoi cho
WibZYaabYhoi dong
YZYYYYfgYhoi lai
VVbXiiYdVhoi nay
gXaaZaaaYhoi nuoc
YYdaffYZVhoi sang
XfgbYYZaWhoi tet
fXgXXZbbXhoi thang
gcZaWZaaXhoi thao
egZaVZZbYhoi truoc
aeXXXWYnZhold
ZaaaYYagZhold off
ZZZZaZZkXhold on
adbZaYWYfholiday
bWcbYZXagholiday .
WhZaZaabXholiday pay
acgXdcWVahom
aZhWhcXZThom #
YZgZbbYaXhom @receiving money
fWbedcXYVhom @times and dates
XciYYdZZWhom bua
gahWbbXYUhom kia
WXhgXXVZghom nao
ddbWcbTVhhom nay
ZadaeebVThom qua
YZhXddYYWhom thu
cdhXYZZbWhom truoc
fWaaaaaaYhome for
gXaaZaabXhome insurance
gXaaZaabXhome to
gcXYWbaZbhome*
gXaaZZbbXhomeless
gXaaaZbbXhomeless guy
gWZaYdaaXhomestay $
aWYldVUYfhon
aVVieXXYghon .
aaXhZaYaYhon @asking
aZYfaaZbXhon @pets
bXWhZaYachon @times and dates
aZYfaaabYhon hay
bgZecYXZUhone*
YgaaZaaaYhonesty
XgaaZZaaYhonesty box
WaWXcZagdhong
abYZhYabVhong #
afYXfXYXchong $
XVdYWXjWjhong .
VkaZXaaaYhong ban
YgZYYZXiXhong can
hVZZYdaaYhong cho
aaYbYYZiZhong ghi
XYaZjgZYVhong phai
gWZZYdaaYhoodie
gXaaaaaaYhoodie $
iXaaXaaaYhoof
gYVbbaWYghop
fUZZXZabhhop #
gXZYagaaUhop $
acXaXaYZghop @times and dates
gXaaZZbbXhop giay
WYZZaZaaihop luc
dXYYbYZaghop sua
fdZdXZZZWhorse
jWaaYZaaXhose
gbYZXbaaXhosp*
WfZZcZaaZhost @family
jVYZedYZVhost*
hWYZdeZZWhostel
gXaaYaaaYhostel $
hVaadZYaXhosting
gWaadZZaYhosting $
ghYYWXYZbhot
fXaaaaaaYhot dog
UmaZZaaaWhot hui
gXabYabbXhot vit
hVaaZabbYhotel #
iaZaXbaaVhotel $
hWZbZaaaXhotel on
ceXXZXYZhhour
dYZZWZaahhour .
bhWWaWZZghour*
ahWWbWZZghours
cgZZWZabXhours $
bbYYXZZZihours .
UgdYeZaaWhouses
VXTkUWmZehow
ZaYXaaiaXhow .
ZaXcaaVZihow are
abYhYaYaYhow bad
abXXZZkaYhow can
aaXgabXbYhow did
aaVTXYrabhow do
aaZXabhaXhow does
abYYZZiZXhow i
YYagXZWaihow many
XXWoYaUbdhow much
aaZYZaiZYhow this
YeXWXZqZUhow to
YZWfYYdXfhows
aaYgaaYZYhows my
ZfZYYZZZdhoà
YXZZYZeZhhoài
ZjaZUfYVahoàn
bTeXbWdbchoá
ddYYVeXXghpg
feaaXZZaWhpg $
hWabXaabWhpg gia
aXlWddWZWhqua
chYYXZZZchrs
WgZZZaaabhrs .
XhaadZZZXhsg
fYTecciVThu
iaaZYZZaXhu $
ZiYhWYXaXhu .
aaYgZaYbYhu giao
ZaYYYakaXhu la
YfZZWdYadhu mam
eWeWgcXZWhu tieu
abZXYafaZhu tu
YWYZYeZZihua
jXaaYZaZYhuc
gZYYXXYZihuhu
gUZZYYaZghuhu .
cfaaaabUXhui
blZZXZZaWhui $
kUcYZZabWhui thang
XgfZZYYZYhull
djXYWZXXehung
hbZaYZaaXhung $
ZfZaZaaaWhung @loans and debts
dWZZXaZahhung con
WjZZZZbbXhung tra
eYZZZZYZghung*
dbUaiViWWhuon*
dbUaiViWWhuong
hcbZWZYZYhuong #
YZZYYanZYhuong dan
gWbaYaZbZhuong duong
VWWdmYfZXhuong thu
gcWXabXYehut
fWZaeZZaXhut bui
gXaaYaaaYhut ham
bhWbbXcZVhuu
XiaZXaaaZhuu $
WiaYXaabZhuu cua
WhZYYabbZhuu thang
XYTVWmUrYhuy
WcXXWWXpehuy .
YXWZWlZcchuy @deleting
XXYbXlacZhuy @tools and materials
XYZaZaZjYhuy bo
YYYZXjZfYhuy cai
ZaZaYVZmYhuy di
ZYXaZjbXZhuy giao
XXXbWnabZhuy khoan
ZaZZYXYlZhuy lenh
ZZaaafbYZhuy roi
aZXXWbaZkhuye*
ZVZYYZbalhuyet
cXYYXaaaihuyet ap
YXZZZaaaihuyết
bYWZVgXgchuỷ
ecYZUbdaahàng
UhXcXeYZbhát
WfZZXdZZchãng
YUbWcXdcfhông
gXZZbbZZZhút
ZbVecZhYVhũ
gWZZXYZaehơi
ZXZiaYXabhơn
gXZaWcZabhư
fcaaWZYZahương
bYZYYaiZZhướng
WaXchYdZXhưởng
ZYYbaXdXfhạn
iWaZaZabXhạt
XYYccYgaZhả
cYYZWbZZhhẹn
YZYgUbabdhết
bWZZYZaahhọp
hYaaYcaZXhỏng
WjaaZaZbXhốt
UiaaZaeaWhỗ
ffaYXaaaWhội
aYXZbcYkVhủy
ZafVYaiZXi add
ZZeYcgXYXi added
ZZgXZZcaZi already
abYYZahaYi ask
aaZZaZfaYi attach
aZYgaaYbYi average
ccjbdVXZSi bought
cYjbVXYZbi buy
WefaYXfYWi can
gZXZYabYbi cant
abcYXahYXi change
ZaXhbYXaZi clear
ZZZYZZZbgi could
YZbdYZgXZi do
XdaWVcgdYi dont
bZUkabXbXi earn
aaXXaagaZi find
iTgWcbYaWi gave
XbdXXWbZii get
gYYeYZZaYi give
YYXfZYYahi go
dZZYYYYZii hate
babcUaaaei have
YZaXXfbfXi just
bXZYaXabhi left
UieZcZYZYi lent
ZZgXaYfZXi log
YcXgZZfaUi make
ZZYYkYXfVi meant
YYabWYhdZi need
ZaZaagaYYi never
abYfbaZZXi over
fVYZXYZbji owe
iYYZZZZbYi owed
jYdbaaYYTi paid
kVdcXYZbVi pay
ZTebfegXRi put
YgZaZaabYi receive
XfZaYfZZYi returned
YXYZjYYdai said
aaXgabXaai save
ZbZZZZkZWi say
ZahVZYfaYi see
YfgWZZbZXi sell
eWYdeYfZUi send
cYdfaZVaYi spend
abYfaaYbYi spending
eYegYZZaUi spent
YeWfYVedXi take
baaZZZgaXi tell
ZbYYZaiZYi type
XYeYfeZZWi typed
bbZZaYgYZi undo
aaWfaaZaYi up
ZZbcYZhZWi use
YcbYXdVddi was
ZbZaZZYgZi will
YZZaZZYbgi win
YXYYgdZaZi wish
YYdXeZjYUi write
WXYZjddaWi wrote
eeYZWdcZUice
iXaaZZaaYice $
dXZaYiZXYiclo*
cXZaYjZXYicloud
bXabYgZYZicloud $
fVYacdYdVid
aTddTVgXkif
aWbcWWgYgif @asking
ZWcbWWgYgif i
aZYZXXZoXigno*
ZZZZXXZoXignore
ZaZaYZZhYignore .
ZZaaYYajYignore me
aaZaYXaiZignore that
iWaaZaaaXikea
fXaaZaaaXikea .
VXXXWdYkfill
ZaZaZZZgYill do
UaTTYaicmim
WdZZXYcZhim $
bcZZYYXXkim @feelings and greetings
ZYYZZbcYfim @refunds and paybacks
ZaaZaaiZWim new
ZZZZZZZagim so
aaaaaZZfWim still
bacfTVaXhin #
alZfWUVYbin $
aaafeWdYUin @asking
YYYZZeZahin @deleting
ahdYXZabXin @games music and films
gXZcXZabYin @gifts and occasions
XYXcgYYaein @giving money
afaaYZabXin @hobbies and garden
YTjfXbZXbin @times and dates
WiYdYZZbXin @wages and income
dWZWfXcYein @weather and sport results
YhVdbXaXcin a
ccVfZYcZXin all
hXaaZaaaXin anh
ZYgXYbYacin april
ZXdYZZaafin at
ZYgdaZYaXin august
iVaaYcaZYin de
YYYcbaYagin dollars
YYdXgYYacin euros
hWZaYabbZin fees
bffWbaZYUin for
XXeVYedYein here
afgZWWZYbin it
WhZaZZaaZin law
XWhcYXZaein march
aaYYaafaZin money
ZiXaUYYcein my
ZaZagZZaYin necessities
YZgbaaZaYin november
XXhdYZYabin october
WbaaXZabfin room
YZjXXhXaVin there
WiZdYZZaXin tips
aaYaZgaaZin twice
XZYjZZZaZin vs
eVZZdYZZfinch
jWaaWaaaZinch $
fXaaYaabYincl
YXdfhbeVRinco*
ZXbfiYeWSincome
VgZYeZZbZincome $
WUadjZgXVincome .
aYXgaaZbZincome by
XYcfZZZbZincome for
XkfWWZXbYincome list
ZYZYgZcaZincome not
kWZYXaabaincome tax
aZfYZaYbZincome this
YYhXYgYZYincomes
gXZcZaZaYindi*
fYZaZaaaZinha*
fYZaZaaaYinhaler
YhZaZZaaZinhe*
hWadYZaaXink
YiaZXcaZXinsi*
WiaaXcaZYinsisted
fXfZYZZaYinsp*
gXZaYZbbYinspection
iWVWgchWVinst*
kVZaWfZaWinstalment
fXaaZaabYinstalment #
jVaaYZabYinstalment $
cYXYhbcXZinstead
WaXYgdZYcinstead .
ZaYYYZlZYinstructions
fbZZYZaaYinsulin
pVZZXZbbWinsurance $
UiaaZYbbZinsurance paid
cgaWTbaYcinte*
aiZbYZabVinterest
XjaaZZaaWinterest $
XhZaZZabZinterest .
jYcXWdcZUinternet
jVZbZZabXinternet $
ZaYaXYaaiinterview
hYUedVeWainto
jXYeXYZaXinto the
hWZbeZZZXinve*
cYYYYYbYhinvi*
YZYZZZdZhinvite
SfcWYaYbhinvo*
UhUXZaaciinvoice
TgWYdcZZeinvoice #
XZZaYZbZiinvoice $
XjZaaYaaYinvoice paid
aYgZaZZaZinvoices
agaaXaaaXip
aWZaZaaagipad
eaYYbYXYgipho*
daYYcYXYgiphone
gaZZWZYZdiphone #
hXaaYbaaXiron
WfZZZcaaZironing for
UUTWgafamis
acXUZXWZqis #
VWYXmWXZlis $
ZZZZfZYgXis .
fVWWcZeYeis a
YYZZYZabjis at
YZYZYaZbiis due
YXXXgafZais for
VgXXZedZZis in
YZWdXbfWhis it
aeXfZaXaZis my
ZZaZZYaagis out
XYcbWbkZWis there
aaXdZZiZWis this
ZZaZZaZbgis too
YZaagcZYYis wrong
hcZZXZaaXisa
fYZYZZaabish
WVXXejXccisnt
YUWVegaiZit
ecYYkVYYWit $
ZXZWYgVhcit .
aaXXiYbdWit @asking
YXZabVcfcit @correcting
ZZaZaafaYit @places
XYXfdfXYbit @receiving money
dcVZafZdUit @times and dates
cXZZYYbafit @weather and sport results
XYXYacbfbit @wishing and planning
YZZYZdhZXit @work done for others
ZZZZdZXhYit as
XYeZfbZaXit from
YZZacYZhZit go
YYbZeYYfYit i
YZZZfaXhWit is
WeZaXkaYWit off
YZZagaaaZit on
ZbZYWkZeVit out
abZZYahaXit possible
fXZeZZYaYit this
XXXajbbXbit to
aZZaZiZZYit twice
ZaaZZafaYit understand
ccWYiaZXYit was
ZaaYaafaYit work
fWgYYZaaYitem*
fWfYYZaaYitems
XXSYlcZbeits
XXaZfZYZgits #
WYZZoWZXcits $
YYZYXdZfdits @feelings and greetings
dYZfXXZgXits @insurance taxes and fees
ZZZZYZZZiits @weather and sport results
ZZZZYaaZhits only
ZZZZYZaagits raining
VXhWfWXedive
XXmXXYhZWj
YYiYZYeZYj .
gXaaZaaaYjab
dbcXWdXXfjacket
feZaYZbbUjacket $
YYabZZaafjacket for
ZgZZcZaaWjam
bXeiWYYZZjan
XZdfXaaaYjan to
VafdcaaWZjanu*
VafebaaWajanuary
YWideXXYajanuary .
hfXXXXhZUjar
bgZZYZaaYjar $
iYYYXZgZWjar .
aeWWdXiYXjars
aaYZZZhZZjars .
XfaaZaabYjars at
bfaaXZaaYjean $
gZaaYZaaYjen $
WfZacZbaYjen @giving money
hXZZYdZZYjio
dcVXcdXXfjo
YfZadYaaXjo @giving money
XgaaZZaaYjo sent
UecadcTYejob
bjYYVYZacjob $
aaWXfXXbhjob .
YfZaZZbbZjob paid
aYlZYYcZWjobs
ZYiXaZaaZjobs this
fYZaZbaZYjoe
fYaaZZaaYjoe $
gVaaaZaaYjord*
iYaaZZZZYjudg*
iXaaZZaZYjudge
gYaaaaaZYjudge .
gXZaYYaZejuic*
hXaaYZaaajuice
hXaaYaaaXjuice $
fXeiZWWYYjuly
dVdgaXXYajuly .
WafhYXWYdjune
bYhfbYYYUjune .
XhaaYaaaYjury
XhaaYaaaZjury duty
gVZUceccWjust
aaYZZgZYajust added
hWZaZZbbYjust paid
XYfYfbZYYjust the
eedaUYZaZk #
afZaeYbZVk $
fVZadZgVZk .
YfZZaZfZXk biet
ZaaaZYZiYk can
YZYYZhaeXk co
YXbbgZbbYk con
XZabjZYZYk dau
YZaachaXXk di
ZaZaYYZiYk ghi
jVbbUbbbXk khuyen
iWbbYabbVk ly
ZZZabYhYYk nhe
WXZZhfYdWk phai
hWaaWaaabk run
VYbakZbaWk thanh
gXabYZbaZk thoi
WYaafZabak tien
iXabXaaaWk tv
gbYYYfZZVkara*
fVaaXeaZYkaraoke $
XfZaZaaaZkate @giving money
bZjcRXXhVke
gYZaYZabYke $
aYgYaaaaZke cac
ZafaZaYaZke chi
ZZYZZZbYjke chuyen
aahXbZZaYke coi
ZaZZZYakXke di
ZajWaZZaZke het
fXYZYfaYake hoach
ZZeZYYYkWke no
ZakVaYaaYke ra
XYciaaYbXke thang
ZZiVZaZbZke tien
acUUZdfdYkeep
YgaaXYYgXkeep it
YYZZYaZZlkeep*
YYZZYYZZkkeeps
VibaYZbbYkem #
ddZYgXZaVkem $
WgaaZaaaZkem be
WaYcXXYfhkenh
hecbTeYYSkeo
ieZZXYaaXkeo $
WfaaaYaaZkeo @giving money
beZZfYZaVkep
bcZZfYZaWkep $
bYYgaUZbeket
geZZXYaaXket $
ZaZhaaZaYket nam
cXbVYXVfkkeu
ZYXZYaZaikeu @travel
YYXZYaaaikeu tui
gUecXXYYfkev
gbfXYZXYZkey
fWaaaZabYkey $
fdZZXbZZXkeys
hXaaZZaaYkeys $
fWZYXaaafkg #
jXbaeaabPkg $
dcZZXYZZfkg .
WhabYbbbWkg ban
TYaaXaaamkg gao
YYaZZZbZhkg roi
egcYXYaZVkh
afaacaeXTkhac
ffYaXYabWkhac $
ZZXcYZhbZkhac @alcohol and going out
ZZXbYZhbZkhac nhau
ifZaVYbaVkhach $
XegYZZaaXkhach .
YjZaZXaaYkhach bo
YYaaZgaaZkhach bom
hWaacYaaWkhach che
WVeYXbXfekhach chua
XiZbXZbbYkhach chuyen
ViZbZaaaYkhach ck
XhZbZZaaYkhach coc
ahZbYXaaXkhach den
UgZbfYbaXkhach di
VgabYdbbWkhach doan
VhabZaabXkhach du
VkaaYZbaXkhach dua
ZdYYZZhZYkhach duoc
WUabZabbjkhach hen
cTZaegZbVkhach huy
UhZZYaZZgkhach lam
UlabYZabXkhach lay
XYZbgaabXkhach o
bjYYWXgZWkhach quen
hXbYfWXXckhach san
VieeXZZaVkhach tay
ZgZbXZbbYkhach thue
VeYbgZaaXkhach tip
XfaZdcbZTkhach tra
ZaaaYYZhYkhach vo
hWaaZZbbYkham $
gXaaZZabYkham mat
fYaaaaaaXkham nhi
hVYeXfZZVkham thai
fcXYaYWXhkhan
iWZaZdaaWkhang luc
VVZafZaagkhat
cZWXbWeWikhau
gWZZYaaadkhau #
iXZaYaabXkhau trang
ZWcbZVXbjkhi
XXZaYaZbikhi @giving money
XYaXZbbbhkhi @groceries
XZgWYZVffkhi nao
XYaXZbbbhkhi tieu
XhaaYaaaYkhic*
XhaaZaaaYkhich
haVXVZeXhkho
ZhaaXabbWkho #
qTaZaXZaWkho $
fWZZYYZafkho .
jaZZSceXYkhoa
hVaaZaabYkhoa #
kVZaYZabYkhoa $
XgZZadZaXkhoa .
jWZZZZdaWkhoa @school and books
WZZZZYdZhkhoa @subscriptions
XZZZZYeZgkhoa app
VgaaaZaaZkhoa duoi
iWbbZaZbWkhoa tieng
UWhWffbaWkhoa*
hWabYYbbakhoac cho
ibZZWYaaYkhoai
gXaaYZaaZkhoai lang
TXhWgfbbVkhoan
TggZZjWVWkhoan $
VdXXWXecjkhoan .
YYaZfdaZYkhoan an
dWgUUhfZVkhoan chi
fWdZXdcXYkhoan cho
ZYjaWXeZYkhoan co
aaYZXdgYYkhoan cu
YYeZieWXXkhoan cuoi
YacaXZYhakhoan da
ZZZZaiZZZkhoan dau
aaZaXYZgakhoan de
XYhaYcaaZkhoan di
XYZYmfWZVkhoan do
abYbYWYiakhoan dung
YZibZYYaakhoan duoi
ZZhWddXZYkhoan gan
aaYaYcYfakhoan ghi
aagaYYYaakhoan gi
gYZbaZaZZkhoan gieng
YYZbYhaZakhoan hoa
XZaZfcZZZkhoan hoc
YZeXZcfZXkhoan hom
ZahZXcYZZkhoan moi
ZaohVYSaWkhoan nao
ZaWZjbYYZkhoan nay
aZfZZbaZYkhoan no
WZZbgaaaakhoan sieu
YZgaXdYYakhoan sua
XWkSbgeZVkhoan thu
cafYZbYZXkhoan tien
VbfZcaeXXkhoan tra
YYhaZZZaakhoan tren
YgfYXbYZYkhoan tu
YgZaYfZZXkhoan vay
YYdYgbZYakhoan ve
YZZakeYTYkhoan vua
gWWgXWYZfkhoang
dXZZYYbafkhoang $
ZaYhaaabXkhoang may
aXYYVYZjhkhoc
gbYXXYXXkkhoe
aZTUUhYqZkhoi
lXbbXYYYYkhoi $
XYZZZYYrXkhoi .
YYWYYgbddkhoi @asking
WkbbWZbYYkhoi @refunds and paybacks
WYZYefYfXkhoi @wishing and planning
aaXaahZYakhoi danh
YZZZYXZgekhoi di
YaZaXcYhZkhoi ghi
aaZaaXZgZkhoi luu
YXaaYjaZYkhoi so
WkbbWZbYZkhoi thoi
XZaZefZYYkhoi tinh
afaaYaaaXkhom
XSWYbcfgdkhon*
XTWYccfgckhong
dXaZlZYXWkhong $
VVbfSVichkhong .
baYYZaiaWkhong ?
aYbZaajZWkhong a
bYZYYZcafkhong ban
bYYYXbfXekhong biet
abZZZZWlXkhong can
aaaaZZhZWkhong chau
XZZZbaYZikhong cho
aaYZXgYXgkhong co
jYaaYaZaXkhong day
ZZZZZZXZikhong de
ZYXgYYjYVkhong em
abYaYXXlYkhong ghi
YaZYYdjXXkhong hieu
aaZZZYYkYkhong luu
VYYabiYWgkhong mua
WZZZmaVhRkhong phai
YYcfWYdYdkhong ta
iXaaZZabXkhong tra
ZZZZZefZXkhong vay
gVYfbeXYWkhop
hXXaWdcYakhoá
WXhYffcTXkhoản
fXZYZZYYfkhoẻ
eVZZbYaZgkhu
XfdaYaaaYkhuong
fdZXbXdZVkhuy*
geaZVaaaWkhuyen
gYaZZaaaZkhuyen hoc
XhaaYaaaYkhuyen khich
gcabUaaaWkhuyen mai
YYZZXZagekhóc
gaZbWYZabkhô
XVYZbbdfckhông
faaaaYaZXkhăn
cXZaXZdYfkhẩu
ZZXXVeYmYkhỏi
daZZYYZZfkhối
cfaZXabbWki #
aYXebXYYgki nay
XWdTfhVcbkia
YZeZXfaaYkia di
fWZZXZaafkick*
fWZZYZaaekicked
gYbaXWaadkids
YgWdaXXYfkids .
cYfYZZZaYkids in
fXaaaaaaXkids shoes
cddedXUVYkiem
heXXTZaZekiem $
aWYYiaZYdkiem .
XYaZgaabYkiem dai
ZaYfabYbYkiem dc
YdWjZaZbVkiem duoc
aZYfaaZbXkiem nhieu
gVfUXcYZekiem tra
fcXXVYZahkien
iWZeXZaaXkien*
iVZeXaaaWkieng
YdVXXbnXZkieu
aaYaZahaXkieu @asking
YfZZZYgZXkieu @giving money
ZaXaXYnZXkieu gi
YbWYalYYbkill
YXZaZkaaYkill the
fXaZZaabZkiln
cbYYXZZZhkilo*
bbYYYaaZhkilos
XYaaZaaagkilos .
hbZXgcXYTkim
heZZWYZaYkim $
aacYgYZaYkim .
gXaaYaabZkim chi
WhdYZYZZbkin
fXYYYYdZekind
YXZZfbZfXkindly
ZaZZYbagZkindly @deleting
ceZYcVbYckinh
iWaaYaaaXkinh can
YaaZfaaaYkinh doanh
eWZbfaaaXkinh lao
kWaaYZaaXkit
iXaaYaaaYkit $
XcdgYYXaYkiếm
gXcWYaZZdkiểm
YZYZYZiZbkiểu
dcYcfZZYVkiệm
YZZZXeZYhkkk
XZZZXeZYhkkk .
hTYbXZZZhkm
gWaaZabaWkm $
eXZZYZaYhkm .
eWZZYZaafknee
eYYZYZZZhknee*
dWZZYZaafknif*
eWZZYZaafknife
adYYhWZdVknoc*
XXaahYbbYknock
WbZZcZZZgknot*
QQXccahheko
WYaaiYYXfko $
RSeiVVmVhko .
WXYZXgYefko @buying
YeZZYbYhWko @wishing and planning
eaZZXYjWYko biet
ZaaZYYYkYko can
ZZXXXfbebko co
aaaaYYYiZko ghi
YgabWdZZYko lay
ZZZZYZXmYko luu
XYZaXgZYfko mua
VYYYmeWfTko phai
XgZZYabbZkoi
jXZaYZZaYkopi
gXZZYeZZYkota
ZiaaXaaaXkowa*
WcYYgZZZckpi
lVZZYZbbXktx
iXaZYZaaYktx $
iWaZYabbXkwh
ecYaVabXeky
bgYiVYZbTky #
ifaZWZaaSky $
XcYZYZYakky .
YfaaZaaaXky duoc
eYecVXXZdky nay
VWfYXYaalky roi
dVaaXaaafky thit
bVYeYZZahky truoc
hVYbfYZZYky tuc
cWieYZbZVkê
bZbXYYXdgkêu
aXZYZaZahkẹt
bfYZXcaaXkế
ZcYgXZdYYkết
YZZaZZZjYkệ
cZbcVaaZckỳ
kYZZUYcZbl
fXaaZaaaYl #
nVaaXaaaWl $
UTdYnYfVala
VbcWkYeZUla #
aXWXrWfZUla $
ZZfZYgYZYla .
WWfbWWfYhla @asking
YZdagXZbYla @buying
ZXYYgYaadla @gifts and occasions
XYZYhfZZYla @groceries
YWaegaYYZla @times and dates
cZXakWYZZla @wages and income
ZaVbXaWblla bao
aagXYYcbZla cai
aaaafZaZYla chi
XXbXifZaXla cua
bbaagZYYYla do
gYaaXaaaYla e
WZjfTWjZUla gi
YZZfiWYaWla hom
abhXXYZbala khoan
YYUjXZYbgla may
ZYgYfYaaWla ngay
YgabZXaaYla qua
ZaYYXalbWla sao
aZXamWYZZla thu
ZYZZjaaaXla tien
cVYahZZdXlabe*
WgaaZaaaYlabor
XgaaZaaaYlabor $
gaYeYZZZYlabour
iWaabZaaXlac $
WaZYfYYaflac .
gWaaZZaaYlad $
gXaaYZaaYladder $
WfaaeZaaXladi*
WfaadZaaXladies
jWaaYZabXlads
chYZZdZZUlady
YcabeXZeVlai
caZVedWWglai #
bkWWkVXXXlai $
aSefcZYkRlai .
YYdahYYZYlai @deleting
eZfaYZYZYlai @groceries
gaYdXZZaWlai @places
XiXgYbXZWlai @receiving money
ZaXjabZaWlai bao
gZahYYYYYlai bo
iWZaYaaaZlai chi
aahYZaXaXlai coi
XdZZfYZZclai con
ZaZaZZZhZlai da
hWZZeYZaYlai dong
WhWhXXgYVlai duoc
YZcZgYbZXlai giup
VjaZYaaaZlai gui
ZZiXcZYaXlai hom
XXdZheYXYlai khoan
YZaajZYZYlai la
YYYiaZdZYlai lo
mWbbUbaYWlai mai
VfhhWYWZYlai may
eeZeZZYaVlai ngan
gWdYeYZZXlai ngay
YZaafaaaXlai nha
XXYZfjZYXlai roi
fWZdXWafYlai sau
ViYYfYYZclai so
XXZXabZbllai suat
VhcZZZaaZlai t
fXYZXahaXlai thang
hYZYYZfYXlai the
eYZZYfaZYlai tiem
SleWfaYZVlai tien
UkaZXabbYlai tiet
VfYZXdaZelai tra
VhaaZaaaZlai trai
aaZYaYhYalai tu
iXWdZbXXclai vay
WkaZXaaaYlai ve
hWXXcaeeUlai xe
aaZYaafaYlai xem
cdXYTViaclam
bgYXaZWZelam #
ffZZXZZaXlam $
cTWbeXYXllam .
VeWWWXpcZlam @asking
cZWeZZhZVlam @receiving money
YZXeaaiaVlam duoc
XXWXZYmgYlam gi
ahaaZZZaWlam ho
kYYWWWgfWlam lai
cfaaYYZaYlam mat
fWddZZYaXlam nha
ZZaZZYYkXlam nua
XWZaffXZalam on
iWaaYaZaYlam qua
fWZaZZdaZlam rang
hWYZYYYYilam roi
ZZXWXYoZclam sao
ZZYYZakZYlam the
QljeVZXaWlam them
hVaaZdZZYlam toc
mUbaYZZbXlam vo
XfXdZdaaYlamb*
XfZZZdaaYlambs
XZlQdgZValan
edVYfUXYflan $
ZSfWjdWXdlan .
YZYaYhabalan @bills phone and internet
fXfaWZaaYlan @buying
TjfZWfZZWlan @giving money
aZfZZZdaYlan @receiving money
YZZbXhaaZlan bo
ZakYZZYbWlan cuoi
eYXZYYiZalan dau
WXhYYYaaflan di
YYhYYYYaelan do
YZZaXhaaZlan kia
YagaZZaaYlan mua
aagYaZYbYlan nao
ZYgYZbaaZlan r
YXkYYeYbXlan roi
YZYaYhZbalan tien
VlcaXYabYlan tra
aaZbYhZZZlan xoa
ahXWYZYZgland*
XjaZYaabWlanded
YgaZZaabYlanded $
fXaaYaabYlandlord $
XfabZZbbYlandlord gave
gYXZcbXZclang
gWaaYZbbYlang #
gaaaXZaaXlang $
hXXYVYdXhlang*
dXZYVZdYilanguage
YbabWaXZjlanguage to
YfaXYZWcflanh
haZYXZaZclanh #
eYWXaeZZflanh $
VhbaYabaYlanh cho
UkXgWYZablanh luong
WiaZZaaaYlanh tien
gaZWZdXYclao
dXZafYaZXlao $
UdYYbfbXdlap
VgaaXZaaclap may
hYbaWabbWlaptop #
fcZZWYZYelaptop $
kVaaWabbXlaptop cho
hXZaaZaaYlase*
hXaaaZaaYlaser
gYZaaZZaZlaser tag
fXaaYaaaZlashes $
WWgcefYXWlast
SXkfTbXXhlast #
acZbaiWVYlast .
YbYZffYYYlast entry
aaZYjYaaXlast friday
bZceeUfZRlast month
YXdWkiWWVlast one
aagXaYabYlast pay
ZYgYXYaaelast time
YYcdXfYaYlast two
dVeeebbWSlast week
aYiXZZabYlast weekend
XfWeZcZaYlast weeks
aYbXaUVlelat
kVaaXbbaWlat #
WXdYXYYidlat .
ZaZaZYZkXlat nua
bcTZdYXaflate
ZbYXeXZYhlate .
aWgVVYbiblate*
cXVWXZdjblater
dXWXXachalater .
iWZZcZaaXlatt*
hWZZdZaaXlatte
fYaaZaaaZlatte $
ifWWXbbWYlau
bgaaXZabXlau #
laaaXYZZWlau $
gYaaXaaaYlau ga
hcXYXYZZdlaun*
gXaaaaaaYlaundry $
dhYZXYaaXlaw
XgaaZaaaZlawns
hXdZXZaaYlawy*
hXdZXZaaYlawyer
cicVXeZTZlay
coXaaWZbSlay $
WfaaXgaZYlay .
ccgYXeXYWlay @asking
WhabXabaYlay cong
ZZYZZgXZflay dau
TgdXbXfVelay lai
aYfXfYZbXlay rau
ZYZYYgZadlay tien
agaaYYaaXlay ve
fYfXZaZaYlayaway
gXdaYZabYlayo*
hXaaXaaaYlb $
fXaaYaaaYlbs $
cZWebeZUble
afdbWYdaUle #
fYZZfYZaWle $
WacbXgXXele .
ZaYgZabbXle @savings and investments
ZaZgZabbXle tiet
fXaaZaaaZlead $
ZfYYXZZaelease
abUYWWWpdleav*
ZbWaYXXqWleave
YYZaXYZqWleave it
ZZaZYXajYleave that
VfZZWYaYkleaves
UfZZXZaYjleaves $
lWaaYaaZYleaving
jXZZZaZaYleaving do
gXabYYbbZled #
ahZZYZaaYlee
bfTlZYUWdleft
bgZaYZaaXleft $
XWXjYYYYileft .
acaYgZZaWleft a
WlaZYZaaWleft me
jWaZZabbWleft my
WhaaZZabZleft*
WhaaZZabZleftover
faaaYZaaYlega*
gXaaYZabZlegg*
gXaaZaabYlegi*
gXaaZaabYlegion
eVcecdZXVlego
gYaaZZaaZlema*
gYaaZZaaZlemak
gYaaZZaaZlemak .
ZfYYaYZZdlemo*
WhaacZaaWlemonade
dXZZYZZaglemons
UaUZgZcVklen
bVYXZdYaglen #
PXYXmWYZolen $
XeXYXdfYblen .
aaYYZZYaglen @asking
WgaaZaaaYlen ban
aaaYZaWZhlen duoc
WhZfXdZZVlen lai
kXXVXUZfglength 0
gcZYXWYZflength 1
gXaaYZabYlengths
XYXXXbimVlenh
ZZaaZYYiZlenh .
aaYXZXfgXlenh @asking
gWYZdbZZXlens
fXaaZaabYlens #
fXaaZaaaYlens*
idbaabWYSlent
WgZaYYabalent him
fXaaZaaaYlent tom
dbcXXaXYfleo
hXaaYZaaYleo $
WgZZZYZZfleo @giving money
cgWXbaYZalesson
iZZaXZbbXlesson $
YcfUWaVhdlet
YZYZbYZjYlet it
VahVXcXdflet me
WaXXcWWhjlets
ZaZaYaYiYlets @correcting
XbZZXZaZjlets gooo
ZaZaYaZiYlets not
bXYZYcaahletter
gWZZYaZZdleve*
hWZZYaZZelevel
gWZZYaZZelevel #
afaXabZZali
ZgZXacZZali xi
egZZXYaaXlibr*
dhZZXZaaWlibrary
hWaaYabbZlibrary $
hXabZZbaYlibrary fine
mVZdYZZaVlice*
kWZdYZZaWlicence
kXaaYZaaXlicence $
gWaaZaaaYlicense
YchTbdaWalich
ZgZaZaZbXlich #
fZYaXfZZXlich $
gWZaYaaZblich da
WVlVYbeZblich su
eUbfgYYYVlidl
jWaaYaaaZlidl $
hWaaYaaaYlids $
YYnaZYZaWliet
YYnZZYYZWliet ke
cdaVWdeXZlieu
cgZaYZZbXlieu $
bbZZXYZZilife
icZYXYZZclife*
jXWXbaXadligh*
hXXXbcYablight
fXaacZaaYlight @bills phone and internet
iXaaZaaaXlightroom
dWXbbaZXglike
XYaZaaaaglike $
UVZcVYfYolimi*
UUZcVYfYplimit
WXZZYZYZolimit $
XYbZYaZailimit of
edYZXYYZfline*
cWZafabZZlinh $
fYfZYYYaYlinh .
iXZaZZaaYlini*
iXZaZZaaYlining
eXYZYZfZblink
iXaaYZaaYlip
gdZZYZZaYlisa
gaZaYZaaZlisa $
aXhYYZZadlisb*
aYhYYZZadlisbon
ZarPSfeXXlist
ijVXWZYaYlist $
WXiWXifYVlist .
aahYaZZZZlist all
ZZhXYZcbYlist for
ZYjXZaYbYlist my
ZZeWaZgaYlist of
ZYiZZYYbZlist the
ZafXaaZaZlist what
gbVdaVcXblit
haYZgZYaTlit $
bdXgVYYYdlit .
gdXcUXbZalitt*
gXaaZZaaYlitter $
hWZaYaZbZlittle ones
hWaaYaabZlittmann
XjWdVXXZilive
WdZaYaZbflive #
YYZZaaaaglive at
XfZZYZaadlive toi
fcYYdYZZWlive*
ZgYYeZZZXlivery
YZiaaZZaXliệt
ecRjQccaalo
jcZfWXYZWlo $
VcWeYddYblo .
aXXlYaXYalo @asking
ZaaaWfeWZlo @correcting
WhYeZZYaYlo @times and dates
aaXlbYYYWlo @wishing and planning
ZaYdaYafXlo bao
ZbYjaZYYYlo chua
ZaZZXgeZYlo ghi
fXZZZiYYWlo tay
bcXYddeXUloa
dVaagZaaYloa $
dfWWaaXWhload
haZaYZaaYload*
YbXYVliXUloai
ZaYaYgaZaloai @deleting
aaYaYgaZaloai khoan
kVaaYaaaXloan $
XgaaZaaaZloan came
WgZZZdabXloan from
WgacZaZaXloan in
iUabZZabZloan payment
gXaaZaaaYloan repayment
dYZZYZYaflobs*
fdhWXaXXXloc
ZZgaZYaaaloc cac
fUZaYZbbeloc nuoc
aagZZYZaZloc ra
fZZZYZeaYloca*
ldYZWbYZVlock*
lWZaYZZaXlocker
hYZaYaaaYlocker $
hWZaYcaaYlocksmith
YiYgXYaaWlodg*
YhYgYYaaXlodger
XgZbYaaaYlodgers
eVfUVWfaglog
iZZbZXaaXlog $
ZadYZZXYhlog in
ZaZaaXZXjlog me
ZaaaaYafZlog that
XYgYYdeYYlog the
fXaaYaaaZlogitech
ZgYZXYZadlogo
bgZdYXZZXlogs
YgZmSUZXdloi
dgXWWXYZiloi $
ZgZfYYZaXloi .
dcZgYYZaVloi @asking
YfXgZZZbWloi @receiving money
ZcYfaZZbXloi duoc
YYYiaaZaYloi hay
YYXhZYfbWloi lo
YXciZZbbVloi may
aZXiaaabXloi nhieu
XieYYYabWloi ra
ZcXdadZUdlol
ZYcWibUfXlon
gaaacYaZWlon #
ccZalXZXTlon $
XZdYhWZYelon .
bWcZdYXYglon ban
eYZZYYZgYlon cho
XZaafYYgXlon roi
XYaagfZZWlon so
eXaZfYZZYlon tien
fZYZZbbWclong
lWaZXZabXlong $
afcZXYaaXlong xuyen
ZgZZbZaaXlong*
cViZVYeZalook
YZhYZZaaZlook @repairs and services
YZhYZZaaZlook up
bZVfdbWcYlook*
aaXhZaXdXlooking
aaYfZaYdXlooking .
fXaaZcaaYlooks .
afYYcYZZclop #
jbaZWZaaWlop $
bcYYXXXgclop .
ZaZgaaZaZlop @asking
iWaaYabaXlop cap
jWbaXabZXlop sau
gWaaZabaYlop xe
WXZbXmabWlose
YZZaZgbbYlose one
WYZZYlaaXlose the
fcUYUadYflost
aYXYZZabilost #
fRZZYdaaelost $
fcZYXYgZWlost .
bfZZYcabUlost the
ibXYVfYYblot
gWaaZZaaZlot #
ehXYXYZaalottery
XgaaZaabYlottery .
WgaaaaaaYlottery win
hWaaZaaaYloun*
gXaaZZaaZlounge
WbXYYXXellove
ddXYXYZYhlove*
cdXYYYYYhlovely
YYZZfZZZflower
YYZZfZZZflower the
ZcYXYhgYWloại
gbZZYYabXlu
YiVeXcZXblua
WgaaZaabYlua #
fgaZXYaaVlua $
XgaaZaabXlua @giving money
gWadYZabWluan
fXadZZabWluan van
jUZZZeZZXluat
bYaXdaeVcluc
haVWUfXZiluc #
lVaaYZabXluc $
ZbYYaZgbZluc duoc
XXYYkZZacluc nay
gXaaZaaaZlugg*
aYXZjYabYlui
XeZZWYXeglum
YiYYYfZZXlun
fbaUbdZYZlunch
jXYZccZZUlunch $
cXaVZeYaelunch .
XgaZZZbbYlunch and
iXZaYZabYlunch for
hWZaYabbYlunch on
XXabhaaaYlunch to
hVZZYeaaXlunch was
jXZaYZabXlunch with
fccXVWXfblung
hWZZXfZaYluoc
jbYZbbZYUluoi
XiaZYaZbYluom
YhaZZaZaYluom duoc
ZcUTYfZefluon
hZaacYaaUluon $
VfWWWfWehluon .
ZlYXZWXZeluong $
UdWiYWWXkluong .
ViaaXaabZluong bao
hVYYeYabZluong be
fWcYXYaafluong cho
hbaaXZaaWluong co
WfaaXeaaYluong cty
WhabZZabYluong cung
iZaaVZaaZluong giup
UhXddXdaWluong huu
pTaZWZZbYluong kho
eWZZgZZaXluong lai
iVZdYZabZluong nhan
WhaaYaaaYluong part
VfYYgaabXluong t
dddTdaXZZluong thang
UfaZeZZbZluong thu
WgZZdZZaYluong thuc
UkZZYaabYluong tuan
bdcdcXYZUluong ve
jVYYYddaWluot
hXaaYaabXluot $
jWaaYZaaXlut
hXaaZZaaYlut $
YYdUTTdqbluu
ZaXZYYXpYluu .
aaZaYYagZluu @feelings and greetings
ZaeYZXYgZluu cai
ZaaaZYahYluu nha
hXZaZaaaYluye*
iXZaZZaaYluyen
fYZaZaaaYluyện
YcXXYcYdgluôn
gXaaZcaaYluật
fYaaZZaaZluộc
hdYaUYaably $
bfXeWcZaWly @asking
eVXXcdZYfly @drinks
YhaaYabbWly ban
gSYZUdaaily ca
becYbcZYVly tra
YgaaZaaaYlyft
VUbakXdXclà
bdZaVXfablàm
gcYZVbZZblá
ZXZZYYZkclát
edVfXXYXdlãi
UiZaWZaadlãnh
dWZYZaabflê
YbVaeXcWhlên
XeaZYYZaflô
ZZYZgZabZlùi
XgZaYaaZclúa
accaVYaZelý
ZZcXVValblưu
afYZbaZYalương
gaZaZZaaYlưới
fXaaYbaZYlưỡi
YgaZZaZaZlượm
XXaaZaaaglượng
gWZZYbcaYlượt
ZacZeYbdUlại
ahaXZbbWalấy
cYlUUfbYXlần
ZgaabYabWlầu
haaaYYaaXlẩu
UWYajdZZclận
cWYXZZeYhlắm
gbZbYaaaXlặn
ZXbYZfaablẹ
daXgXZXaalệ
YaYYYafgXlệnh
ZbeVbcbYblịch
hVfYXZZbblọc
ZdYiaZYZWlố
hVbadYaZWlốp
gXaaZZaaYlồng
fZWgWXdYalỗ
bbbXWZXZilỗi
XYYYhdWdblộn
eZcbTWZdclớn
XfVjYYbaYlời
hZXXUVdaim
gYZZXYYZhm #
oSaaWZZeXm $
UfZZXYYehm .
XWZZecZafma
fXZahYXYZma #
geYYcaYcSma $
ZVfYkgXXUma .
XZbZXaaZima @wishing and planning
YgYZWYaafma cho
XXbXXeYZkma chua
XXYagdYZcma co
dZZYYZZagma con
XZZZghZZVma ghi
WkabXaaaWma gui
YXcgXYYaema het
cWZaYZaZima minh
WhYZYZiYWma no
ZYZciaXaXma sao
XXaaVYZkema thoi
ZZfZZYZeYma toi
cZWbZVdXimac
gcZaXZaaXmac #
XYZbXZaajmac qua
hZaaYaaaXmacb*
haaaYZaZXmacbook
fbaaYZaZXmacbook $
ZUZagZZZemach
eeWcUdYXcmach*
edWcUeXXdmachine
gdZZYYaaWmachine $
gXaZZaaaZmachine @repairs and services
WgaaZZabZmachine at
aZZaaZYagmad
TjYddYWYdmade
TkXXeYYacmade $
fbaaYZaaYmaga*
gbZaYZaaYmagazine
YWaabZaagmagi*
iWZZdZZZXmagn*
ccSTUZVinmai
hUYYYZaZgmai #
efaZXZaaWmai $
XYYYYYZjfmai .
ZaZaZZYjYmai ghi
lWbbUaaYYmai nha
ZYYYaZZZkmai thi
TdZaZZbahmai tra
iVaaXaaaZmaids salary
XhaaZZbaYmailed
fXZaXYZZhmain
PYXgpUcXcmake
ZYYYYafaemake a
aZWgaaZbYmake from
WVfcjXaYZmake it
YYZZlYaaXmake that
UaWakWbYemake the
XXXfgYYacmakes
iWWhXYYZamaki*
ZZYhYZYadmaking
gdcaVdXYWmam
hcZZXZZbXmam $
gYZZZaabZmama $
gYZZYaabYmama*
faYYfZUWfman
hUZaWYaagman $
gXZdZZabXman @receiving money
gXaaZZabYman came
eaYWVdXZhman hinh
bWZZcZZZgmana*
ZYZaZaZagmanager
hWaZZabbXmang #
eZXYgYaaZmang $
eXZZYZZafmani*
gYaaYaabYmanicure
fYYYXbhZWmanu*
cZYZYZiZYmanual
WWZehXXYgmany
abXfaaZaYmany coffees
gcaZYZaaWmap
iWaaYaaaXmap of
gYabYZaaZmarathon entry
XdfcacVVbmarc*
YbecadVVbmarch
hXYZYabbamarch #
XhYYWYabgmarch $
TahdcbWWcmarch .
bgZZcZYaXmare*
bgZZbZYaXmarek
hWYbYaZacmarg*
gXZbYaabYmargin
cbYZhXcZWmark
YYaahZZbZmark the
ddfbTWXYemark*
cgdcVXYZZmarket
hXdYZaabXmarket .
hVYZZZaaemarketplace
hWZaZabbYmarketplace $
XgaaZaaaYmarking
cXYZYaaagmarr*
gXaaYaaaZmars*
gYaaYaaaZmask*
haZaXdaZWmass*
jVZaYdaaWmassage
gYaaZZaaYmassage .
hZaaWZbbXmast*
gZZZZWcVemat
mVYZcbYaVmat $
WdfWaXWYimat .
YZYgbaabXmat bao
cfZZZYZbXmat chuoc
YYaZYaabgmat dien
XYZaXYgXjmat khau
VfaZhaZaVmat ong
iWZaVZhZWmat phi
beYYXZgbXmat tien
mWaaYZaaWmat toi
agWdYXZZcmatc*
bfWdXXZZcmatch
gXbeXZZZXmaterials
XgaaZabaYmaternity
WgaaZabaYmaternity pay
ddYYXYYYfmath*
ddYYXYYYgmaths
hXaaYaaaYmati*
gXaaYaaaZmatinee
fXaaZaaaYmats
ccYYebcYVmatt*
gXaaYaaaZmattress $
YfZaZaaaZmatu*
YfZaZaaaZmatured
gcWZSfaXdmau
iWadXZabXmau #
nUaaYZaaWmau $
dbYYXYZZimax
aWZYYZabimax $
bZhgUZYWamay
YkZYXZbbXmay #
kZXeVYZZYmay $
YTajacYXemay .
bgZZYZZbXmay anh
gVfeYYZaWmay bua
dZgYXgaXVmay cai
bfZZYZabYmay cay
WhXbXZZbdmay chi
UhYZYdaabmay cho
ZZWjaabbWmay chuc
VidXYZYZdmay con
iWcfXYYZXmay cu
aYgXabZbXmay cuoc
XXciYWYafmay dong
ZYhaaZaaXmay dot
XfXcZaebUmay duoc
gWcZWcYZdmay giat
ZZWWaaaYnmay gio
aZfYaaZbZmay hom
fVYZddYaZmay hut
kVZaYZbbXmay in
YZpUZdZYVmay khoan
XXsUaZZcWmay lan
YahXZbabXmay mon
YeXXZZiaZmay nay
YagVZaYaemay ngay
dYbYYZgbWmay nguoi
gcYYYaabXmay ong
XYXjZaabXmay phan
ZZVkaaabWmay roi
gXaaYaaaZmay say
WXZiYYWaimay tien
fbYXYYaZfmay tinh
YZXkaaacVmay tram
XXVkZaZbdmay trieu
ZgYYXYZafmbb
YhYZgYaYWmc
cZYYbYYagme #
flWWXVXaeme $
YYYYZZfZhme ?
gWYZdeZZWme @correcting
YYZbZcaYfme @deleting
adXeVgYZame @family
adXYXcgYZme @feelings and greetings
XiWWbbXYgme @giving money
fYacYcZZXme @groceries
XgYYWdZZfme @repairs and services
bdedXVVYeme @times and dates
UeXiYXVYime a
ZZjcYYYbYme all
YaYcYZiaYme an
gYYdYYcaYme and
gaaaXaZbWme ban
YZZYaZbagme before
QrZbZZabVme cho
VgaaaaabYme chong
VmZbWZbbWme chuyen
iVYeXZabXme con
ebYZXXZZfme di
aZgYaZYbYme everything
SjeYXXabdme for
TkfZXYYZcme gui
ZZVbaZjaXme how
YZZYZaZbgme if
WXZaheZaYme la
fYZbZdZYXme lo
YZZZZaaagme luck
WehXYdYaXme my
YYZahZaaZme not
ZZaaZgaaYme off
YYecYYZZfme on
bacZXUWfgme out
ZZhZaZZZYme see
aZWgaaZbZme since
cWccZfYaWme so
YYYYaabaime spend
TZbebbYcbme the
aXgdaaYbVme this
bbXcXYZYfme to
XeXagaYaZme tra
XgYYWcZZfme up
YfaaYZabYme w
ZZfaaZbaWme what
fTYddcYYZmeal
gXaaXdaaYmeal deal
fXaaZabaYmeal*
gXaaYabaYmeals
eZWWWcgbbmean
ZZXZYZiYdmean .
WYXXmXdfVmean*
WYYZmXXgVmeant
ZaZZlZZYXmeant #
XYabiaaYYmeant $
XZbbgaZZYmeant to
faYeXaaaWmeat
gWaaZaabYmeat $
iWaaXZbbYmech*
gXaaYZbbZmechanic
gcXeVZYYbmedi*
iWaZYaaaYmedicine
fYaaZaaaYmedicine for
fXaaZaabYmeds $
cWZZXYaakmeet*
eXZZXYaZimeeting
dYZZYZaZfmeeting $
YYZaZaaagmeeting at
aZYeXYZagmei
fWaacaaaWmeij*
iXaZYaabXmem
hXaZXdaaXmembership
fYaaZZabYmembership $
ebXfeXZZTmen
dbYYXYgYamenu
bcadWbWWfmeo
gXaaYabbXmeo #
YfaZaaZbYmeo con
ddYYXYYYimerc*
XfaZZaabYmerch
gWYXYfYZemess
ccWYXcfcXmess*
fZVXVXXapmet
kWabXZbZWmet $
XZZZZaaZjmet qua
hXZaYaabXmeter $
kVZYZZZZcmetr*
jWZZYaaaXmetro
gYaaYaaaYmetro pass
feWbcaXVami
gfZYacZYTmi $
gXaaYZbbZmi cay
gVYYYZabfmi goi
hWbaXaaaZmi khong
hXZZeZaaWmi ly
iWaaYaaaXmia $
YZaZZaaafmia @asking
YZaZZaaafmia has
cXfZcYZaYmias
hWbdWaaaWmich*
hWaaYYZYemicr*
fZZZYZaaYmid
dYZYYYaagmidnight .
iVYYXZZbfmien
gXaaZaabXmien $
fXaaZaaaXmieng dan
YYZaXXZfhmigh*
YYZaXXZfhmight
ZZZaZYaafmight get
aXYgYZZadmile
YgXXVYhYcmile*
VjYYYZgZXmileage
XgaaZaaaZmileage claim
WhaaYaaaXmilestone
XhaaYaabYmilestone #
jUaZeZaaVmilk $
hYaaYaaaXmilk tea
bWZZZYZcgmilk*
gXaaaZaaYmilker
edYYXZZZfmin
gXaaYaaaXminc*
gXaaZaaaXmince
gXaaYaaaXmince $
WXbYXbWncmind
XYdZYcYkWmind .
jZWXWhWeVmine
jWaaYZabXmine $
gXZZYeZaYmine @asking
WYacYaaZhminh
eXYYYYYZjminh #
chVVdWYXgminh $
TZcWXdaciminh .
bUcfbXbcXminh @asking
YZkXaZdaUminh @buying
aaZZfXYgXminh @correcting
cZYaXgaZZminh @deleting
fUbgebYYTminh @giving money
kXZXYYacYminh @meals and snacks
WZdYfcXZbminh @receiving money
gVZaYeaYZminh @refunds and paybacks
YZYXYbfYgminh @wishing and planning
jXZXYYZcbminh an
WbaaXZabfminh ban
aaYZYZjYYminh cach
VYeahYbaXminh chi
XXdgbZdXXminh co
XfYgZZaaXminh da
ZeXgaaXaXminh du
iWaaYZabZminh gui
aaZZdYhYXminh khong
YYaagZYZdminh la
ZZjXYaabWminh mua
XZfYbXceWminh nhap
VgaYfZYbYminh phat
XXZZYZabkminh so
ZabgZaZaXminh tieu
dVXYeeYXeminh tra
aYcXeYgYXminh voi
aZcfaZXaYminh xem
aaXaYjZZZminh xoa
efZaWZaaWmini
aaUjdUWWiminu*
ZZUkfVXYeminus
ZbZYYYZajminus #
ccYXWZZZiminutes
bcYYXZZZhminutes .
bgYYXYYYemiss
bWZZhYZZcmissed
YdfXYYZacmissing
VcYYffcbUmist*
WcYYdfcbVmistake
gXaaYaaaYmix
fVaZWZZagml
kWbaWbaaWml $
ebXYUYfZemm
hbabWaabUmm $
fcjWUUcVemo
chZaYZZaWmo $
fVXcYYeYcmo .
bXlYYYXabmo @asking
cfYZYYZacmo @groceries
ZZgZaZabXmo @school and books
eXgYZaYbXmo coi
ZagaYYZaZmo lai
YZkYZZabWmo so
jbZZWYaaZmoc
hWaaYabaZmoc $
fWZYaaaadmoc chau
ZZZZZZYZjmode
YZZZZZYZjmode .
gXZZeZZaYmodu*
fXZaeZZaYmodule
fTYXdYZahmoi #
oaYYUYZaZmoi $
XefZXYYZdmoi @buying
gYacXaaaXmoi @family
XdWYfXdabmoi @giving money
YaZagYbbXmoi @groceries
WbgXfcXaVmoi @receiving money
ZaYcYYXahmoi @times and dates
WiZaZZZZamoi co
fdZacZZaUmoi dua
VVacoaYZXmoi dung
WgaaZaabYmoi lanh
aaYaYYZfcmoi mua
bVWjWXcZfmoi ngay
ddaYUYdbamoi nguoi
YYjYYdYbYmoi nhat
XYaajZaaYmoi phai
dYWbVYbZjmoi thang
XhZYXZYagmoi vo
efdXVaYYbmom
gYZaYaaaYmom $
XhYZYZZZfmom .
WhZaZaaaYmom gave
WiaaZaaaYmom sent
TkYYVgZXfmomo
iWZcYZaaYmoms
cacUbWeXemon
ccYYXYYafmon .
hVaaYZaaZmon bai
YagXZaabXmon mua
aUdXfdWWgmond*
aUeYfcWXemonday
YZYZZaaagmonday #
XZYYbcZYhmondays
ZaYZZZZZimondays .
YedfaZVYZmoney
doXXVYbaUmoney $
XScgWbWegmoney .
aWcbiYXVdmoney @asking
YfYZYfdYXmoney @refunds and paybacks
ZbXgZZaaYmoney @times and dates
ZeZZYfcYXmoney back
kXZZXaabYmoney for
UlgXWYaaXmoney from
aZfeZZWaYmoney go
XcWXhbXYemoney is
ZYXhaZaaZmoney this
gXZZZacaYmoney to
ZZXXjZabZmoney was
icZZWZZZZmong
WfabZaaaYmong #
hYaaYaaaXmonitor $
gXZZYeZaYmons*
caagXYbWamont*
ciYYXZabXmonth $
aaXhaaYZXmonth looking
edUiVacYWmonthly
XgaYaabbZmonthly pay
YaYiaaYZYmonthly summary
ZQYhdYYZimore
YYYaYZaajmore @times and dates
aYZYZaabfmore @work done for others
ZaXgaaabXmore on
aYZYZaabfmore shifts
WXVgbYeZfmore than
ahbUVbWWkmorn*
bfYVVbXXjmorning
XhZaaaabWmorning $
cabWXYYYkmorning .
gUcdcXYYbmort*
gUcdcXXYbmortgage
kXaZXZaaXmortgage $
dXZZYZaZfmosq*
gXZaZaaaZmosque
ZZUlaZXabmost
aZXhaaXbYmost .
abXfaaYaZmost on
XXTZcbcchmot
hWaadZZZWmot $
iXYYXiZZWmot .
ZYZYWZZdimot @health and units
ZWaaXfZaemot cai
YXZZZaZajmot co
XXZYYZablmot ky
fbXZfXeYUmot lan
WXbZWabbkmot lit
YXbaYaabgmot luong
gXaaaaZbXmot nam
YcYfVYXbgmot ngay
cWZgYZXbcmot thang
YfaZWZZZfmot to
cfaaYZaaXmoul*
hWZcYaaaYmoun*
fXZcZaaaYmountain
hXaaYZaaYmous*
gYaaZaaaYmouse
XeUZpVaXYmove
ZZZZhYaZYmove it
YZZaiZZZYmove that
dXYZkYYaYmove the
dWYabaXYimove*
dWYZcbXYgmoved
iYaZYaaaXmoved $
WXccaYZaimoved to
XgaaYaaaZmowed
gWaaYcaaYmower
gXaaYaaaYmower $
fXaaZbaaZmpesa @insurance taxes and fees
ZjYYWdYYbmr
VjbXcaWWfmrs
ZgZdZWVYgmu
fXgXbYVWdmua
cXWZgVZahmua #
ZeXYgXZZamua $
UZbYdYYYlmua .
egdYWWYZZmua ao
gXaaZaabYmua bia
jWZbYZabYmua bo
gWaaZaaaXmua ca
cUiYWWYZjmua cai
eYgXZaabWmua cam
jVabZaabXmua cap
gXaaZaaaXmua cay
hSaWcbZZcmua cho
bWZZhaZbXmua chung
hVdZYaZaYmua co
jXZaZZaaYmua coc
iUYaXZabemua con
fWYaeYZaZmua cua
bYZYZZaZhmua da
lWZaaaaaUmua dat
YXZaZfZZdmua dau
YgabZZaaXmua dep
XXabaaZagmua dien
iWjYXZZaVmua do
hXaaZZabXmua doi
bXdhYZZbVmua dong
fXaaZaaaZmua ga
XYpXYZYcVmua gi
YhdaXYabXmua gium
jVYZYfbbVmua hoa
YZcafZaaXmua hom
jWabZaabUmua iphone
ZaXZZaZagmua khong
fhYaWZabUmua lai
dfYaXZabXmua lan
YXaaZaaafmua laptop
XgZZYZbabmua ma
fWabWZabdmua moi
VhZgYaZbVmua nay
dXYaYZaagmua nha
ZZiYZaYbXmua nhung
fYaaYiZVXmua nua
gWabZZaaZmua nuoc
eWdagZXZXmua o
gcYaYabaWmua qua
jWZaYZbbXmua rau
WXiYaZZZemua sam
gXaaZZabYmua sim
feYaWZYWfmua sua
fbabXZabXmua them
bcdYdZZaVmua thuoc
XYYaZaaajmua to
hVaaZaabYmua trai
XWfWcZZagmua tu
fWaaZaaabmua tui
fVeabdZZUmua vang
XbYdXaZYimua xe
VWZakYcWemuc
jVaaWaabYmuc #
ZZYYcYXZkmuc $
bWWgeXeVdmuc .
YZZajYaaYmuc @giving money
XZZYheZaXmuc @meals and snacks
YaaZhaYaYmuc @savings and investments
YZZYhZabZmuc an
WYaaZZabhmuc ca
XZdXfYfZXmuc cho
YZfafYZZYmuc choi
YYgYgYYaXmuc giao
YZZZgaabZmuc huong
YgbbWbabWmuc kho
iWaaYZbaYmuc may
aZXgYafaXmuc nao
aaZafZZZZmuc thiet
VXZYYbablmuc tieu
aVVnZZTZgmuch
cZWeYZYZgmuch .
aYWhaaZbYmuch came
ZaUlbbXbXmuch did
ZaYjaaWbWmuch do
aaYgaaYbYmuch has
ZZUgbaXbdmuch have
ZaVkaaabVmuch i
YZYbXaZaimuch is
aaYgaaYbYmuch money
cZWgZaYaamuch on
ZZXfaaZbamuch tax
abfdYZYaXmuch was
aaYgaaZaXmuch went
fXYXfXXYimui
hWZaXZaacmui #
aeZVbbcVdmum
hcaaWZaaWmum $
ZiXZaXXYhmum .
XgaaZaaaYmum sent
hZZZXdaZWmums
deXYcWgXXmun
WhaaYZabZmun cua
UbdaebXYbmung #
ZgaZYZbbWmung $
ibXccYZaUmung cuoi
hVaaZYbbZmung dam
YZZZZaaahmung nam
hUaaZcaaZmung nha
XiaaYYbaYmung qua
YkaaXZabWmung tuoi
eWYYhXYZemuoi
eVaafZaaWmuoi $
cgaWYXdYZmuon
bgZZXZacWmuon #
nVYYcYYaZmuon $
XgbZadYZXmuon .
VjabaaZaXmuon ban
XZaYaaXbimuon de
ZZYbZahZYmuon ghi
VWaaZaZbkmuon mua
XfgYZZYaYmuon tien
faaaYZabXmuon xe
ZZaWabhaXmuon xem
YYZaZaZahmuon xiu
ZaZaaXaZfmuon xoa
faZZXeaZXmuon*
fZZZXeaZXmuong
fbYZWbYZdmuseum
gXaaZaaaYmuseum $
fWXYcXYYimusi*
fWXYcXYYimusic
YZZZZZZZimusic .
YYYZbYfZemust
jVaaZaaaYmut
VVcZXYechmuốn
bccbVYZYemy
YhXYWcZYemy $
gYZZeZYaXmy .
UbagXdcXamy @asking
XhZZXYZaemy @clothes and shoes
YZZZgcZYbmy @correcting
YagYYahXWmy @deleting
YchWYXZadmy @drinks
ecVWVfcbbmy @family
ViZaYbaaYmy @games music and films
WgZWadXYfmy @gifts and occasions
cXeiWdaXSmy @giving money
ZXZZYaaajmy @health and units
ZcYZXZZZimy @household things
WWaecWdXhmy @insurance taxes and fees
fXYfaaYaXmy @loans and debts
XdebVcZWemy @people and firms that pay
dWXXZZdZhmy @people one pays
bYhbWaaVdmy @refunds and paybacks
fZccaXXYZmy @savings and investments
WbgdUdYbZmy @times and dates
WgZaZaabZmy @tools and materials
WidYWXZacmy @transport
ZahbcXcVWmy @wages and income
dYXcYXYZgmy @work done for others
dedYXWXXfmy account
YaYYaZdbfmy accountant
gWYZZaeaXmy assistant
ZZYfaaZbYmy average
bcXZYYZYhmy back
WXYZiaafXmy bad
aZYgbaYaYmy balance
YXXhaaYadmy best
gaaaYZabXmy bit
cdcZXeZYVmy brother
YZYZZbZbhmy calendar
gWZZZZZacmy car
YiaaXZabXmy cut
gXXaYXZddmy daughter
XgaaZaaaYmy deposit
aaYYYZbZgmy email
ZaaaYZZZgmy english
YabZaZhZYmy entries
aWaaZaaagmy essay
YXZaaaaagmy exam
XYhcZZcZWmy expenses
YYZZaaaaimy feet
fWdYbcZZWmy hair
hbYZXZabWmy half
WgaaaaaaYmy hand
XfZZZYdYcmy hands
WWiWXfXeamy last
fZXdZZaaYmy little
ZaaaZYZiYmy mind
VcefXbVXemy money
XfXdZZdYXmy month
YZZaXZcYimy name
VkZeZZaZVmy old
jZYcaXZZXmy own
lUaaZZaaXmy part
ZZZaZZZZimy password
WgaaaaaaZmy paycheck
ZZaaYaZZgmy pin
jWZZZabbXmy room
TdZddYcZbmy salary
YYZhZdbZWmy spending
aXcfYYYZcmy tax
agZaYZbbXmy ticket
XgZaYZaacmy train
ZagaaZZZYmy transactions
bhZYYZaaXmy turn
cWZaZZZagmy wallet
YYXhaZZadmy week
bXXXYeeXgmy wife
fXWbVcZecmyse*
fWWbVbZfbmyself
YUaXdcbaemà
gWaaaaaaYmài
eeaZUZZYcmái
eeVWZZbXfmáy
bVYZeXZZhmã
gcYZbYZYZmì
fYaaZaaaZmía
gWaaZaaaYmóc
baWhXYYacmùa
fXaadaZaXmăng
bdWYXZZZhmưa
fbYcXaYaZmướn
YgYcXZdbWmạ
lSbbYYbYYmất
VWfgWaZZfmấy
XaYZdYdWgmật
YYYcaZYagmắc
fVYYcYYahmắt
cgZZWYYbbmặt
fWZdZdZYXmẻ
fYaZZaaaZmềm
XYYZYZZdjmệt
WWZaeZaagmốt
ecXdTYZafmỗi
fWZZYaaabmộc
YaVZbbbbemột
bYiYWWcZdmở
hXZaYZbaZmỡ
SWbbjZcWemục
fXZbdYZZamụn
WhacbaZaWmủ
XWZeWZfZfmức
kbbXbXYYYn
haaaXaaaWn #
gXaaYZaaYn @drinks
gWaaYabbYn @meals and snacks
jWaaXaaaXn a
jXZYfYaZVna $
XYYdcXYlWnah
ZaZeXZYhYnah .
aaaaYZafZnah dont
gaYfWbZaWnail
fYaaYaaaYnails $
aYchUWYWinam
abUdUXXXrnam #
mhYXXYZaRnam $
aWdiYWcXanam .
ZgZaYaabXnam @asking
bacdUcYYcnam @giving money
dhYZYaaaUnam @loans and debts
gWdXYZZacnam @wishing and planning
YXYdYaZbfnam con
aYXgaaabZnam hoc
YYZZZZZaknam moi
fWaZZaaaanam muon
WXgkXXXaanam nay
VagfZYYaZnam ngoai
WaYcaaZagnam ni
YYZXbeZZfnam sau
XjcfYYZaTnam tra
jVZZZaabXnam vay
iVZcYaabXnam vien
eWXXZcaXiname
YZYYddYZgname .
XgaaZabbYnan gave
XgeZYZZbXnana
ecWYUacXhnang
aVaZYZfZhnang #
hdaZYYaaWnang $
fXaaXaaaananh
fYaaXaaaananh $
iWabXZaaYnann*
iXabXZabYnanny
kUabXZaaZnanny salary
SPlhSXjXenao
UUdcWVmXgnao .
ZahYZZZaYnao ay
aahXaaZaXnao chua
ZYgYXYWfdnao co
YYXgYYeZcnao cung
ZZZYZakZXnao de
ZbhYbZZaXnao di
ZajXaZabWnao dong
aahYXfXYXnao ghi
YZdgYZWYenao minh
bbiZZZWaXnao ten
bYgZaaYaYnao thang
aYgYYYhaWnao the
aZZfZaZaYnao ton
YYadYZYagnao tra
ZZkYYZXaZnao tren
YYgWYZhaXnao vay
aaXfaaZaYnao xai
mVdeTbYWYnap
mVaaYaaaVnap #
jWaaXZaaYnap $
dUYgXdYYdnap game
gXaaaaaaYnap lien
iXZaYYabYnap the
gXbaYaaaXnap them
fYaaYaaaYnappies $
jXZaYZaaYnasi
hYaaZZaaZnasi lemak
ajbaXWVYenau
VgdZYZaaZnau @meals and snacks
WgYeYaaaYnau co
ZZZacYagYnaw
VjVYbYYahnay #
iiTSZXaZenay $
YWigWdTYZnay .
bbZXYVdcenay @asking
cdfdVXcZTnay @giving money
ZYhWYfbZWnay @groceries
YZXeYZfZbnay @health and units
eYagXaZZXnay @meals and snacks
YYXbZYebgnay @times and dates
XgXeZaabXnay @wages and income
YXaYaaaainay @weather and sport results
WWYaYZfajnay @wishing and planning
ZgYbaZZbXnay @work done for others
aaVcaaaaenay am
kcXfTYZYXnay an
UdfeXYWZfnay ban
ZZWdZZYagnay bao
YgYfXZbbVnay ca
YYZZYZaZknay chac
WfWgZZaabnay chay
XZcffZXaVnay chi
WiZZZaabYnay chia
XYgWfXYZenay chua
WXggbXdWYnay co
ZZWiZZYabnay con
ZYYhZaabZnay cong
YeYgZaZaXnay dc
ZYXaaZabgnay dong
XXgWdfeXVnay ghi
ZZdYYdXgXnay gio
ZZcdYYYfYnay giup
ZaWiaZbbWnay het
eaXWXYdZhnay khong
XhXeZaabVnay kiem
WdZfjXXZUnay la
ZYXkaZaaWnay loi
YZWcZYgbbnay may
iXdcXYZaWnay minh
VfXahYabVnay moi
dVbXXcZafnay mua
baXfZhYWZnay nhap
fYXbZZZacnay nhieu
ZYZZgZfZWnay noi
bXZbZXdZgnay ra
gYdaYYZbWnay roi
ZYXXeZYbhnay sang
ZZViaaYbZnay so
bZgbaaWbWnay the
TfWcfYYadnay thu
WgYfZaabXnay tien
gYgeWZaaRnay tieu
fYYaZabbYnay toi
bYXjZZZbXnay ton
XfYgZaabWnay tong
gWYZcZZZdnay tra
fXXhYZabXnay tru
YYWeZYcZfnay voi
XYbmZYaaUnay xai
XYZZhbaaYnd .
iVabYZbbXnd hand
WgaaYaabXnd place
WdXXWedXine
WdYYXXeYjne .
bYZaYYaZhnear*
bXZaYZaZhnearly
VYZdmWfYTnece*
WYZdlXfXVnecessities
XZdWjYeYWnecessities .
YaZZhZaaXnecessity
gXaaYaaaYneck
gXaaZaaaYneck*
gXaaZaaaYnecklace
VWYXabhedneed
XZaZYaZajneed #
WYZaZaaahneed $
abYZaajXWneed help
fdYZaWYeXneeded
gVabYZZZdneedles
gXbaZZaaYneedles $
XYZZXfYYineeds
ahZZWcYZbneig*
YhZZYbZaaneighbours
gZaYgcYYTnem
hXaaYZaaZnem $
bTWWiiYWenen
ZWaakYabWnen $
YYabZgbZYnen @deleting
VfYZVdeYdnen @refunds and paybacks
XXaaZfbbanen bo
XXabgabbYnen thanh
XhaaXbaaYnen tra
ZYZbYhbaXnen xoa
hXaaXaabYnep
fZZaZaaaXneph*
fWaaZbaaYnephews
ceZhadWYRnet
YZYhZaaaZnet for
hXaaZZaaYnetflix $
fXZaYaZYenetflix .
WVYcYYeaineu
baUVUiVlbneve*
dbVVUjVgbnever
gYaaaZbZXnever again
cYaaZfaYYnever came
ZZZZZXZmWnever mind
kYaYWWcXenew
fXaaZaaaXnew $
gZZZXZaabnew @car fuel and parts
jVaaYaaaWnew @clothes and shoes
jVaaXYZbcnew @household things
VgZaYZaadnew @people and firms that pay
hUZZXZZaenew @rent and housing
WbfbYYXZgnew @times and dates
gWaaZabbYnew flat
jVaaXcaaXnew one
hXaaYZabYnew ones
gVaaYZZadnew phone
gbaaYZZaXnews*
gbaaYZaaYnewspaper
ZYYTXXdflnext
ZiaaXZabWnext door
XYYXdaZbinext month
bWXYXdZainext week
YYZYZabahnext year
fdZaWYfaVnga
iVYZWZZafngam
ZdYbXWfVfngan
gYaafYZZWngan $
ViZaZbabXngan @giving money
cfcYUWfYbngan hang
ZZZYZaabhngan mot
UVWgYYgZjngan sach
gWYXaYYYhngan*
gWYXaYZYhngang
XYcZgbaVcngay
fgXYSeabYngay $
YcTcidYTdngay .
ZaWWZaabingay bao
WhZYXabbangay cong
fWYdbYabXngay cua
YYeWgcYaWngay hom
gZdbWaZbXngay le
YZXbYaaZjngay mai
YZYZhaaaYngay mua
WfaYceaaVngay mung
XXhdXXbZengay nao
YXaYXaZalngay nua
VVjjUYZZengay qua
ZYZagaaaYngay thanh
ZZXhaaYbYngay thuong
aVdUebYafnghe
TWcXfbYdfnghe .
hWaaYaabZnghe littmann
aXWZeedVcnghe*
TbZVgfeWbnghen
UbaWgefWYnghen .
gYXdWXZZhngheo
eZUWUgUghnghi
fZaaYaaaXnghi $
agVXcbiYUnghi*
dcXXWZiaXnghia
bfZYXdZaXnghiem
gWaaZZaaZnghiem mau
bgZXcYYZbnghiep
jZaZYZZaXnghiep $
ZXZbfYfZWnghin
gYXcVXYZhngo
bcecUbVZdngoa*
gVZZZZaadngoai #
YbhcZZYaXngoai .
agZZZZabXngoai cho
iVZZZeaYYngoai con
YgZZZZaaZngoai dui
YfaYaaaaYngoai duong
gWZaZdbaYngoai mua
WbYYYZYYmngoan
jZXYXYZaengoi
dZUkUWWXlngon
fXZXYZZYingon .
ZaYhaaaaWngon @asking
abZgaZZaWngon bao
YZaZYaZZingon ngu
eYZYXYZagngot
iWaaYaaaYngot $
fcaaUWVVnngu
ZgbaYabbWngu #
XXdaYZYZjngu .
XZaZZZaYjngu ngon
hXaaZabaXngu nha
iWaaZZabXngua dai
YZYYYYYnYngun*
YZYYYYYoYngung
bcYUfacZanguo*
UcXZkWYZfnguoc
WWablZZaYnguoc .
ccYUcbcZanguoi
fbbaXaabVnguoi #
ddaagYZbRnguoi $
iaYZZWXeYnguoi .
XgaaYaabYnguoi duoc
gXabXaabXnguoi lon
fXaaYZeaXnguoi mot
hXaaYZabYnguoi ngheo
ZdXZTfcZdnguoi ta
XaabgaabWnguoi x
bdZYWYYagnguoi yeu
fdZZZaZaXnguyen $
fXeZZYaaZnguyen lieu
VaYahYZaengược
bbXgaaZbXngốn
gWZZZaaabngồi
gWZYYZYYhngủ
acXZdbVdbnha
YgZbWYaacnha #
ibXWYXaYhnha $
bXVZeeViYnha .
XgaaXeaZYnha bac
WgaaYcaaYnha ban
YhaaYaabWnha cho
YafgZYZZWnha chua
UhcYfXYYanha co
VfaafZZaWnha con
WgaaZabaZnha dua
eWZYXYYgdnha em
WhaaXcbaYnha gai
VhaaYabaZnha khach
ZfaaXZaaZnha khoa
caZaiYZYWnha khong
baYcWYaagnha minh
gWZaYdbZXnha mua
ddabYZbaVnha nghi
eYZbYZZgXnha noi
ZZaaZZaZfnha qua
eWZaYZaafnha si
VZaaVZbamnha so
iXYUbbaabnha thang
XYaagaaaZnha thanh
dYYgYcaZWnha toi
ThYeWeaaXnha tra
haaYXaaaXnha tro
fXaaYZdaYnha voi
aXVXVZeWrnhac
XZZaZYaainhac #
gXaaaaabYnhac $
YYYZaaZbhnhac anh
YZZZaZbbfnhac dong
WYYZZaZbknhac minh
ZZZYZaZagnhac ngay
ZZYaZZZZjnhac nho
WYaaZaabhnhac nop
YaaZYZaafnhac t
YaaZYaYahnhac toi
ZZYYaaaahnhac tui
WVWXlebgUnham
acZaiZXYXnham #
YcbbiYZXXnham $
cZZZlaWVYnham .
abZaiZYXYnham ngay
YYaalZaXXnham roi
YZaafgXXYnham so
baaZYYgYanham thi
abbbXhYWZnham xoa
VhYXeYYZenhan $
ViXZVcZaenhan .
TiaaZaabZnhan coc
iUbbXbbbXnhan cong
TmaaXZbaYnhan cua
jTaaeZaZWnhan cuoi
YZZZZhZbYnhan doi
WfaaZaabZnhan du
YVfdYXXZinhan duoc
nTYaXYZZbnhan hang
ViaZXcaZanhan lai
TjWfdYZZXnhan luong
oRaZYaaaWnhan phong
WiaZXZbbYnhan roi
iTaYfaabVnhan tho
VliXWZYaWnhan tien
mSYZXcebXnhan vien
gYWaZZeXanhan*
hXaaYcaaYnhang
eaWbaWfYbnhanh
YUdZbehdSnhap
iTceUiXaVnhap #
gZfXVdYZYnhap $
VWZZdbaiZnhap .
aYZafaaZYnhap ao
baXYZYeYfnhap duoc
hUdebXaZXnhap hang
gXZaYaaaZnhap hoc
baYZZYhaZnhap khoan
YaaaZjWbYnhap nham
abXZaZgbZnhap nhieu
YacZZZgYanhap o
YYYZcdgYYnhap sai
dVgccWYaXnhap thang
aaZZhXZZbnhap thu
ZaeXYahZWnhap tien
ZacjcYWWYnhat
bdZYWZYbfnhat #
feYXdYaaVnhat $
UVckbbaYZnhat .
WnaYXaZbXnhat duoc
aacjXaUbYnhat la
WheZYZbaWnhat nha
ZXbhWYYZfnhat thang
VXaajaabXnhat tien
abXhZaYaZnhat vao
eXYbYfcVZnhau
kZZZWXZYenhau $
eVYYfedZWnhau .
YeZXZYfbZnhau cho
hWgYaZZaYnhau voi
eXaYXZaahnhay
XUTUidZkdnhe
WTUUhcbkenhe .
VXaahdaaYnhen
ZajcXXaXYnhi
TVlfWWcZdnhi .
aZhYaZZaYnhi xem
YTZmWYbZenhie*
YYZZZeYZgnhien
jWaYYYZabnhiet
jYbZZZaaWnhiet $
VUZlXYbaenhieu
UVVmYaZbgnhieu .
aZZgZaabXnhieu a
aaXiaaYbWnhieu hon
bbcWZWiaWnhieu khoan
abZYaafaYnhieu mon
aaTlabXbXnhieu nhat
ZZVjaZaaZnhieu roi
XXciXaWaenhieu tien
ZZYgaaZbXnhieu trong
ZaYfaaZbXnhieu tu
ZXggZZWaYnhieu vay
XVXcffXXfnhin
aXaZXdZZgnhin .
XWVpXYZZdnhiu
XWWmYYZZenhiu .
VVaiYaZbenhiêu
cYVhYZdYbnhiều
gXbaZZaaXnhiệt
bdcVXbYZfnho
jUabXabbXnho #
hZYafYaZVnho $
gYZaYaabXnho mat
daYZXYZahnho mua
ZZZZZZaYhnho nha
hWZaZcaaYnho rang
faZaZZbaXnho trong
XXYgYYdYfnhom .
fWaZXfaaYnhon
cYcccZXeUnhot
kVZaVebaXnhot $
ZbUVZaeWlnhu
gYaZZaZbXnhu moi
aaYZaZgaYnhu the
lUZZdXaaWnhua
gWaaeXaZYnhua #
gXaaXZaaZnhua $
SfWcccZZdnhua*
TgWbbcZZcnhuan
UhYbddZaVnhuan but
ZYZYYfYXinhuc
VXlWZZfYanhun*
VXmWaZeYZnhung
ZYfabZbaWnhung @asking
ZZgaYdXZZnhung @deleting
ZZfZZaZbZnhung chi
XYjWYdeaVnhung gi
aZgZaZZbZnhung hom
ZajXYcWaZnhung khoan
ZYkYaZXbYnhung lan
ZZhZZaXbYnhung mon
chfZXYZaVnhuo*
gceZXYYZWnhuom
WhaaZabbXnhuong
hWYXadYZcnhân
cVWYgbXgYnhé
WiaZZcZaXnhì
ZXXYZbcYinhư
accmXZUZVnhất
ZVXYkdadTnhầm
jZZaXZaaXnhẫn
fZababXXanhậu
UVXYYbfYonhắc
WjaZZaZbYnhặt
XXhcYYbabnhỉ
ZWeXbXYYjnhớ
fWbZbYZdYnhớt
ZZjWZYebWnhững
gXaabZaaXnhựa
ZbcdXabVcni
ahYYYZabXni $
aZXgaaabYni @giving money
XdYZYYYYlnice
YZZZZZYZjnice .
ZZZaZYZZhnice one
gXaaaaaaXniem
gXYdYaaaYnien*
gXXdYaaaYnieng
gXZZYaabZnieng rang
dXgZXZaaZnieu
eebYcZUWcnigh*
eeaZaaVWdnight
gfXZXYbbVnight $
aeXaTbXYjnight .
XgZaZbabXnight shift
ddYZeZaaUnights $
gXaaYZabZnit
jXaaYZaZYnitr*
aaZVVZbgeno
bgeWYaXVcno #
YiYXhVWUgno $
WeUWXbZifno .
XgaabdZYXno @giving money
mVaaWYZXeno binh
jbZaXbZZWno cho
gXYZYZfaYno co
XhZZYZfYXno cu
YZaaYYYlXno dont
XjaabZZYWno dua
YgaZYadaVno duoc
YZZaWfYhYno ghi
iVZaaaaaYno hung
YZabgZaYYno it
gZYaYYfZYno k
ZaaaYYaiXno leave
hXZbbYbZXno lop
XXYaYYcYmno minh
lTZaaaaaXno nam
abaaYYZiXno need
hYZaYaaaXno ngan
WXZabXXjfno no
gZabZZaaXno quan
WhZbXeaYYno show
ZaaaYZZjXno stop
YZaaXYZgcno thanks
bTcXeZXdeno the
bbYaedZZVno tra
XdXYWcfYgno tu
acYaXaYYgnobo*
adYaXaYYgnobody
ZbWYcUdednoi
cfYYfZYZVnoi #
eZXYdXYYhnoi $
VVXWWcefjnoi .
YYaaiZdYXnoi @correcting
YbeZXYYZfnoi @family
ZaZYYZdYfnoi @receiving money
ZXZZYaeZfnoi @times and dates
ZaaaZagaXnoi bang
gZaaZaZaYnoi chien
UjaabZcZWnoi cho
aZZbYaZhYnoi choi
ViaaXZbbYnoi dien
XcZagZaaXnoi mi
iWaaWZaZcnoi that
ddXXVXXegnon
gXbaZZbaXnon $
cfXdVWWYhnong
XWaYaZaaknong #
XhaaZabaXnong $
hXaaYaaaZnood*
gXaaYaaaZnoodles
gYaaYaaaYnoodles $
WhZYYZaacnoon
XgYYZZaadnoon .
iXcWaWYZfnop
ccYZWYaahnop $
iWZZYabbZnop lai
hWZadZaaWnop phat
iTZZXZabdnop tien
XYZZedXjVnope
cZYgZaYaYnorm*
baYgaaYaYnormal
hYaaYZaZYnose
WYWTkZZjanot
SaaZpYbYYnot #
XiZZZYZYenot $
cWeWWWgfanot .
YaaafbZYYnot a
ZaaagZaZXnot dollars
YZaagaZaYnot euros
ZaZaXZYjYnot now
ZXeZXZaZfnot paid
ZaabfZZZYnot play
ZaaZYZZgZnot save
YaZagZaaYnot shopping
aaabXYagYnot that
ZaZYcZZfYnot this
YZYZkYbaXnot today
aaZaaZYgYnot what
aaZZZZahYnot yet
fZYXjXZXanote
iXZaXZbbYnote $
fZZZYZdaXnote*
cZdWUYWjdnoth*
bZdWUZWjdnothing
ZZaXWcXhdnothing .
dXYYXYZYmnoti*
YZZZYZZYknotifications
YZaaZZZYinotifications .
gagZdXXXVnove*
begbXYYZWnovember
dYYYgaaaYnovembers
bXYXaWZjenow
beYZYYYYfnow $
YZaVVacidnow .
YYaafaZcXnow i
fYYYYZYZhnow on
eYaZfYaZXnow so
iYaaWbbbWnow was
fXZaXagaXntn
gbYYWZZZfnu
ZfZaZZaaZnu $
ZXSXZfWldnua
jXbZYZbZXnua $
ZSVaVeZmenua .
ZaaaYhZZYnua @deleting
ZaaaYYZiYnua @feelings and greetings
dUYXceXcenua @giving money
fWbadZaZXnua @health and units
YjZeYYZaWnua @times and dates
YXZYXfZdenua @wages and income
YZZaYgZeXnua bo
aaaaaaZfWnua cam
kWbaXaaZXnua can
YeYeYXWiWnua dau
jWbaYZaZXnua ky
ZZZYXabainua la
abaaXXZfZnua nhe
YiZbYYbaXnua thang
WjaaYYbbYnua tien
YZabZkZWYnua xoa
ZYYZaaaagnudg*
ZYYZaaabgnudge
aVTeabXdhnumb*
dVXXVcXfknumber
gYYYXeZYenumber #
WXaaZZaajnumber $
YZZZZaaafnumber @asking
YZZZZaaafnumber is
WbWhgXZZanumbers
YYYfdZaaYnumbers .
eeZdWaaaUnuoc #
gcWWbcaaXnuoc $
ThZaXZaaenuoc cho
bdbZebZYVnuoc da
XhaaYaZabnuoc ho
iWaaYaaaYnuoc hoa
XZYYYYahfnuoc lon
iXaaYZbaXnuoc mam
jWaaXZaaXnuoc mia
YbZgZZabXnuoc phong
gWaaZaaaYnuoc suoi
hWYZaabbXnuoc thang
bcaiVWWYcnuoi
UhYeYZYacnuoi con
iaZYVXZZdnuon*
iaZYWXZZenuong
gXaaYZaaYnuong $
fadZWYZZbnursery
gXaaZaaaZnursery $
gWYZWXXffnut
dWZZXZaZhnuts
gYaaYaaaYnuts $
caYgYYYZcnuôi
ZZZaYXYlZnvm
ZaZaZZZgZnvm .
YiaZYYYZdny
XUgdUZeaenào
gXaaZaaaXnâng
WVfXifXbWnãy
XcZZZYdZgnè
bZVXXcedbnó
ZVdgXYZYhnăm
jYbdWaZYXnạp
XgZaZaabYnậu
gVZZcZaaZnằm
WXaaZadagnặng
gWaaaaaaXnệm
egZZWYZZanốt
gWaaZaaaYnụ
ceZceXZZUnửa
aUVXYeYifnữa
dcbSbWgbYo
ZVZZjYYYeo $
eWZZYZYYjo .
YYaafYZeYo @correcting
bffZWZZaXo @meals and snacks
ahfYbYXZUo @places
cciYXZXaXo @shops and brands
hWbZXZeZYo cho
acYYYZZaho cong
WYbWWZrWbo dau
fXaaZaZaZo khoa
fWaaXZZaeo lai
WjaaYZZaXo my
jVaaWaabYo to
iXabXZaaYo tram
aacWdXXYhoak
gdZYaYYZaoc
gdaZYZaaWoc $
bbfedWVXXocto*
bbgedWVXYoctober
hZUZbaVYiof #
VcZYWcYZkof $
jWaaYZaaYof @alcohol and going out
fXaaZaaaZof @clothes and shoes
kWcYaXcaVof @family
ZWdbdgUcXof @times and dates
ZeYYXVfZeof a
aaYhaZZaYof all
eWfcZbWVbof it
gXakXXVZZof my
abYZaZfaXof things
kXZZaXcaVof us
cZSYcjWaboff
icZZYYaaVoff $
WXWcakWacoff .
hWaaZZbaXoff @selling and takings
YZaaYhaZYoff it
dYaaYYagYoff on
ZfUYedcWZoff the
YYaaZfaaZoff there
ZaXYbXYYmoffe*
XWYZfZabgoffer
YWbaYaZZkoffered
YWaaZaZajoffered me
agaXXbYZboffi*
iVaaaaaaYoffice chair
eYZZZagaXoffl*
eXZZZafaXoffline
XWXYgYYkboh
YYZaeYZgYoh @correcting
aaaaZYafZoh never
bXZTZaceeoi
dVWZbaVhhoi .
lUZaVcZZboil
mXbbVZaZWoil $
ZZTbYWdegok
YYYgXYXXkok .
ZZZZZZZYioke
YlVaZbYXbold
YYZZYZabhold .
XhaZZZaaYold @clothes and shoes
WhaaYeZaXold @electronics
ZgaaZZaZXold @friends and flatmates
WiaaZZaaXold @household things
XfaaZaabYold @school and books
gVaacaZaXold one
hXZaYZabZold ones
WgaaYeZaXold phone
YZgYYafYYolde*
YZeZZYfZYolder
ZYfZZcaZZoldest
iYaaXZabYoliv*
fcZZYeXXZom
cgaZYYaaXom $
adbaVWVgfon .
ZZahZZbZWon @asking
aUXbgYZZfon @buying
fXXfZaaaXon @car fuel and parts
aZaaZaagYon @correcting
ceXfZYYZYon @games music and films
gYYdZaZaXon @household things
bXVkYYYZfon @meals and snacks
XYYhZaYacon @rent and housing
WfXdaaaaZon @savings and investments
hXZcYZZaZon @school and books
WbabbXYZhon @selling and takings
YXhYbZUafon @times and dates
YYYdZZZagon @transport
fbYaZZaaXon @weather and sport results
diXcUWYbcon a
fYYcZZaaaon books
bhZZYaaaWon call
fYZZaaabYon candles
ZZaaYabZgon con
ZZaZZZZiYon dont
ZYZZZZZbgon em
aaWhaaYbXon food
bYaYZYbagon lunch
fXZaYabbZon march
ZZaZbeXWfon my
YYaaZZaYion nha
ZaYhaaZbXon rent
WWZaeZbagon sale
VdgWeYYYbon saturday
dYZZbWaiXon that
ZahYacXbXon there
VgXZcYaZdon thursday
bgZZZZaaWon top
XXiWfXYacon tuesday
bcYXYZfaZonce
WeWXbbgYbonce .
ZWYUgiaaZone
ZfaaZZaaYone #
fbXYbdYYZone $
YXcWaiYaaone .
YWcXhgaaUone @asking
YfZaYgZXYone @deleting
XZZZXbZZlone @drinks
bXeZgYZaXone @family
gXYZXZebZone @receiving money
bbdcVYXYfone @times and dates
gWZaaZabaone at
ZYfYZZeaYone by
XZZZXaaZlone coffee
bbZZYYZagone day
aaaaYgZYZone delete
YXYaheaaWone from
YYZafcaaZone in
aXZbgYabYone kid
bWXZciYZZone of
ZZZaXfadZone off
ZZZZZgaaZone they
XYXZicZdYone was
ZZZZgZabYone zero
eWmVahYWSones
gVZZeZaaYones $
adkYXaYZXones .
dYfYYcYaXones @asking
fYZZgXaaWong $
jXYYXZaacong ban
YgaaYZaaYong cho
WgaaYabbYong chu
ZZaaYZZafong cu
gWdZZZabXong dong
iaaaXYaYYong heo
jWaaYaaaYong hut
gcfZTZZaYong nuoc
XbZfXZZZcong thau
faZZXZZZconio*
fbZZXZaaconions
bgbcVWcXZonli*
agbdVWcXaonline
gaZYYYYadonline $
WZgYiZYTdonly
YVXXgZabhonly #
YgWYgYZZbonly $
daibbXXYVonly .
YgXcVcYZdonly @asking
aWdXhacZXonly @giving money
YXYZfZdbYonly @receiving money
YXYagZYZeonly @refunds and paybacks
YYiXYZaadonly @times and dates
YgZZXdaaXonly had
bWYYjgXdUoops
YZaaiYaYYoops #
hYaaYZaZYoops .
gcYZWYYZdop
gXaaZaaaYop lung
defWWWWXgopen
faZZYZaaaoper*
gXZaaZaaYopera
UWdhYWkVcor
aaZbZZfZWor @asking
YZeeXZgXXor @correcting
aaXfaaZaYor down
YZgYXZiXXor not
baeZVbWXgorde*
cYbaWbXYhorder
eXYZZYaagorder #
hXZaZaabYorganist
fdVbbcYZVot
cZTYdbceYothe*
cYUYebbeZother
fXZaeZaaXother half
kWZaYZaaXouch
kWZaYaaaXouch .
ebbcVXXZfour
ZYZZXlUdaout
dfVXeaYYaout $
ZVShbhVecout .
fVeYcbaYWout @asking
ZYZaZgaaZout @feelings and greetings
kTZaaYbbZout @games music and films
gXecWXZZcout @times and dates
bdZaYfZZXout again
jTaaaYbaZout concert
WfZZZcaaZout my
dZaWTYafeout of
gVZaaZabaout show
VbXYVpaeWout the
hVZZYZbbcout today
YceYWgaZWout with
aeYYXYZZiouts*
afYYXYZZgoutside
YYZZZaaaioutside .
YafdTZUbeover
ZXhbXXYYfover #
dVWgYYZYgover $
abYgbbXZXover @wishing and planning
abYgbbXZXover budget
bjaiUVYXYover*
ViaaZZbaYovercharged
gWaaaaaaZoverdraft
ViXfXZZZaovertime
WjaZYaaaYovertime $
YYdhZZbZXoverview
bWXYXbYZnowe
gXZZZZabaowe her
gXZaaaabXowe him
XXaaZcZZhowe me
ieWYcWcZUowed
VjaaZYabXowed me
UYYZYYeZnowes
VWYZYYeZmowes me
gYWZYbdXbown
aaaYXYYfeox
gWaaYaaaboz
gcXYVYYZip
bfXZWZZaep #
hVZZXZaaep $
fWZZZZZYgpa
iVeZcYaaVpack
jWZaXabaXpack $
hfXYYZZZXpack*
jVZaYaaaYpackage
iVZaYaaaZpackage $
jVZZcYaaYpad
gWZZdZaaYpad thai
XXiZXYdYcpage
fgWYcWaaYpaid $
bfcXUgcbUpaid .
ZgdVUcaabpaid for
WhZadYaaYpaid her
ViaaaZaaYpaid his
ZXfZXcaabpaid in
ThgYcbbYVpaid me
hZZaZYabXpaid my
fXZcZYabZpaid off
UieZXdaYYpaid out
gXZaZaabapaid sam
XgaaYabaYpaid their
bfZaYYbbXpaid today
gWaaZZaaZpaid tom
WiaaYabaYpaid up
YYZaYZbZhpaid yet
fbYbcdYYUpain*
hUZZddZZXpaint
gXaaYaaaZpaint $
XgaaZaaaZpainted
gdZYabYZWpair
gXaaZaabYpair of
fYaaYaabYpairs
fXaaZaaaYpairs $
iWaaYZbaYpanc*
gdZZXZZaXpane*
afZZYaaaYpanel
gaZZZZaaZpanels
gWaaYZabYpant*
gXaaZZabZpants
hcdYaYYZVpape*
gdYZaYZZWpaper
iZZZYZaaYpaper $
ViaaYaaaZpaper @weather and sport results
WhaaYaaaZpaper round
gaZaYaaaYpapers
gYaaZaaaYpara*
gYaaZaaaYparacetamol
gYaaZaaaYparacetamol $
bZXYYeYYgparc*
bWZaXZbbgparcels
egZZWZaaYpark
gaabceWWUpark*
gaabceWWVparking
hXaaZZbbYparking #
gaZZdYaaWparking $
iXZZXeZaXparking .
hVaaZaabYparking at
WhaaYZbaZparking space
ggYZbaYZUpart
hdaZWYaZXpart $
VkZaYaabYpart time
gaZabYaaXparty $
YYaaWdZahparty is
gfVXdfYZSpass
oSYYcZaaWpass $
ViaaYZaaZpass lai
babVYXdWipass*
bbZZWYZZhpassed
hXaaZaaaXpassed $
YYZaZaaagpassed my
ZZXYeZhZXpassive
dTfYbbXZcpassport
gXaaZaabXpassport $
YZZaYZYYkpassword
ZaZaZZYYipassword .
XZaaYaZbgpassword @asking
XZaaYaZagpassword is
ZWhYXYZagpast
gaZZXZdaXpast*
jWaZYabbXpate
dgXdXbYZXpatr*
VhYeYcZaXpatreon
WhaaZZaaZpatreon $
cfZZYZaaXpatt*
VkXXbWZYhpay $
dVbbZcdcVpay .
WhYYYZbaepay day
XfdYZZaaYpay from
bWacWaZZgpay the
UmZZbZaaWpayc*
UlZZcZaaWpaycheck
WjaaYaaaYpaycheck $
adZdWXXZhpayd*
adZdXXXZhpayday
WiaZZaaaWpayday $
XYaaYfadYpaying .
eZlTWcbXXpaym*
gbaWYedYTpayment
lZYaXYabWpayment $
YgXZaZcaZpayment in
WWpWXXaZcpayments
ZZiZZZZaZpayments .
ZYjZZYZaZpayments from
YZhZZZZaZpayments to
XefXgZXYXpayo*
daZZgYZZXpayoneer
ZiaaVZbaZpayout $
XciZYZZaZpayouts
agYZYYeaXpayp*
XccWadXWhpays
XbZZcYaZfpays #
dZZXZZXahpdf
gWaaZaaaYpeas
kYZZYZZZYpell*
kYZZYZZZZpellets
hXYZZZdbXpenn*
gWaaZaaaYpens
fXaaZaaaZpens $
dfYdcXYYYpens*
dfYdaXYYYpension
XiaZYaaaXpension $
gWaaZaaaZpension contribution
XfaZaaaaZpension in
afdXVWcYepeople
bjVmXXXZSper
ZjYgZYYZUper @health and units
ebXiYZYZWper @times and dates
VkaYaaaaXper diem
fYYfZaZaXper month
dXWgXZYZfperc*
YYYZaaaagpercent .
fXYZYZZYiperf*
ZaZZZZZYjperfect
fXaaZaaaYperfume
gVcZXZaadperm*
gVcYXZaaepermit
hWaaYaaaYpermit $
bZYXdcWYhpers*
XdYXdZXZiperson
fYaaYcaaXpersons
cZgYbXYdWpet
hUZZeXaZcpetrol $
fWZbZaabYpetrol for
YYaaYaaagph
YYaaYaaahph #
fdYYVYZZdpha
WMVWncafgphai
SWaaqdYYYphai #
XXaajZaaYphai .
WXYZaZdajphai @asking
aUZaXWfYlphai @giving money
jWacVcaaWphai @refunds and paybacks
WXYYkYaZephai @times and dates
baZZfYYZbphai chi
aZabWiZYYphai cua
XXZafZZYgphai do
VXaagXZYiphai dong
abZaYZhZXphai go
aaXZiYbaXphai hom
YZabiZaZXphai la
ZZYYhZbbYphai thang
VXZZVYhZkphai tra
ebagVcYZVpham
hWZaYabaZpham $
bcbfcYWXXphan
fYaaYcaaXphan $
ZYYbYaaZhphan .
hWZZcaaaXphan bon
YVaaiZbbYphan ga
hWZaYaabZphan lan
fbZXgZZaUphan minh
XiaaYZaaYphan no
mUZZYZabYphan t
ZZhYZZabYphan thuoc
eYXgZZYaYphan tich
XZYkYbabXphan tram
iWZaXbaaYphan*
iWZaYbaaYphanh
hWaaYcaaXphao
gXaaYZabYphao $
hXZaZZaaZpharmacy $
feZWcfWWXphat
VgaaZaabZphat @gifts and occasions
hXaaXZbbZphat luong
gXbaXabbYphat nguoi
ZiZacXaaWphat qua
YZaaYgbZZphat roi
ViaaYaabYphat to
fZaZZZaaZphau
iYZXWaaadphe $
YagVTdXYkphe .
XfaaZabbYphe nhan
YYaaiZaaXphe thanh
gXaaZaabYphe voi
cgdZYYZZXphep
hXbbdYaWXphi
kWaaXZbbXphi #
bfZZWYaacphi .
ZYbaZfaZZphi cau
hVZaWYbbdphi cho
lUZbVYabaphi chuyen
pUZYXaZbYphi gui
ZhZaZaZbXphi moi
jVaaYZaaZphi rut
dVaagZZZYphi ship
hWZZZbbbXphi thang
jbaaXaYbVphi thi
deYZeXeYTphie*
cdaaeXdYUphieu
heZZXZZaXphieu $
XgaaYaaaZphieu lai
iaVXcaWYdphim
hWZaYaabZphim #
laXZYZabVphim $
jVbbXaabXphim co
iWaaYabbWphin
hVYXddXYdpho
jYZZdXZaVpho $
cXZabfZZXpho .
fXaaYZaaZpho bo
gXabXZbbYpho ga
aXYYYfafYphone .
baZZgdYYWphone bill
hZbbWZaaXphone case
fYaaZaaaYphone plan
hXabZaaaXphone screen
bbdYYZfZWphones
hbXWUXZakphong $
VhZaaaabYphong @giving money
XgaeZaaaWphong ben
aicZWbZaVphong bi
fVZaeXZZephong khach
bcXgYZabWphong kham
bXaaXZabfphong minh
fYaaZZaaYphong moi
iVaZZaaaYphong sanh
VjaaZZbbWphong tra
ZfZgXYaaUphong tro
faXdZZfYUphoto
hXaaXbabYphoto #
ZaZaZZfaZphoto of
gWaaZaaaZphoto tai
icbYbZZaSphu
fWZZcabaYphu #
iWZZYaaaZphu $
QkYbgYaaXphu cap
gXZaYaabZphu ho
faZaYZaaYphu nu
iUaaYaabZphu quan
gVaaZaabYphu yen
edeWeWcYTphuc
gWabYaabZphuc #
fbZZXaaaYphuc $
fXXYgXbbXphuc vu
gceaWYZZWphun*
gdeaWYZaWphung
ffYZUfYXYphuo*
egZZVZYabphuong
VhaaaaaaYphuong @giving money
VhaaaaaaYphuong cho
hWaaaZaaYphuot
YXZYZaabhphut .
fVYYdbZZcphys*
dVYZdcZZdphysio
fXaaZaabYphysio for
hYaaYZbaYphà
eSdacYYZephân
fZaaYYYZephím
jTbZebZYVphạt
YRXYiaacfphải
ddaedZYZSphần
bgaYdbYYVpian*
agXYdcZZVpiano
aaZZZZfZZpic
cgYYTZZZgpick*
agYZXYZaepicked
aWaZWcaagpickleball
gXaaZaaaYpicks
hXaaYaaaYpicks $
acXYXcfYcpict*
cVYgecYZWpie
gXaaYZaaZpie $
hWaaZaabZpie and
ZaZiYZZaZpie chart
agYZbYZZZpiec*
bgZaXYaaapiece
hYZaYZaaYpier*
gVaabaaaXpila*
gVaabaaaXpilates
iacZXYZaYpill*
faVYYUVfjpin
iWbbYaaZXpin $
YYZaZaYajpin .
YZZZYZYbiping
YZZaYaYaiping me
cWaaYZaZfpitch $
gXaaZabbXpitch at
dcZZgXaaVpizza $
fXYZXeZZbpizza .
gVaaZabbYpizza for
hXaaYaaaYpk
gYaaYaaaYpk $
dhXcVXZabplac*
dhYcVXZaaplace
gWacZaZbXplace .
gaaaYaaZWplan
fcXbUbYYeplan*
gWbaYaaaYplant
hXaaZZaaYplantain
dgYYbcZZUplas*
XjaaYZaaYplasma
hXaaZaaaYplasters
gWZZWYaahplat*
jWZaXZaaaplate
gXaaZaaaXplate $
ZWaZYZbaiplatform
XXaaYaaaiplatform #
cVaXkZcVaplay
iXaaYZabYplay $
aXcWmXdYVplay .
dZXZYafaZplay and
YZZZYZZZiplay some
cfddVYZaVplay*
WifYXZabWplayed
XdfYZaabYplayed at
WVecbdccXplea*
WRfcbddcYplease
TSffbaebZplease .
ZZabfZaaYplease change
aaZaZgZYYplease delete
abZaZYZfYplease disregard
aagYaZZbYplease list
ZaYaZgaZZplease remove
VTjadgeaPpls
UVkdaagaSpls .
YZZaZgaZZpls remove
gXaaZZaaZplug
jXaaYZaaYplugs
gXaaYaaaZplugs $
jWZbYabaXplumber $
bZhZYZaaYplumber .
bYZZYaZagplumber for
iYXXbWYZgplus
gYZaYZbbYplus #
fXaaYabbYplus @insurance taxes and fees
cZXWWbZZlpm
dXYYYZaagpm .
feZZWaaaXpocket money
cZZaYfZZYpodc*
cZZaYfZZYpodcast
cfWacdZZUpoke*
bfWbceYZUpoker
iXaaYaaaYpole
ebcXZXYXfpoli*
fVbZcXYYfpolish
WhaZYeZaXpony
fXaaZaaaZpoo @clothes and shoes
XgZZccZZXpood*
XgZZdcZZXpoodle
WjaaYZaaYpoodle $
YfYYbYZZcpool
gXZaZaaaYpop
hXZaYZabZpopcorn $
bgeWYXXXeport*
eXgYdZZZXporto
abZZYagaXposs*
abZZYagaXpossible
abZZYahaXpossible to
hYaaZZaaYpost $
hUcXeaXYbpost*
fWcZcbaaWpostage
dYZZfZZaYposter
fcZZbaaaWpot
iXaaYaaaWpota*
hXaaYaabXpotatoes
gYaaZaaaWpotatoes #
edUUgYeVdpoun*
hXZZYZZadpound .
abZYZbfZYpound sign
dbWWfWcWgpounds
XgYbeZbZWpounds .
WaZZfZaacppl
XWaafaaadppl $
YdeYWYZZgpram
fXaaZZaaZprax*
fXaaZZaaZpraxis
YYZYZZZfgpray
YYaYabZbgpray for
hdZZXZaaXprem*
hdZaXZaaWpremium
fYaaZaaaYprep
hUcXaXbdYpres*
jWZZdZZaWprescription
iWaaZaaaXprescription $
hTYZdcZYbpresent
gXaaZZaaZpresent $
gWaabaaaYpresent for
aaYYXZfeYpress
dXYZZaaZfpressure
WZZZaaaaipressure #
ZXaWeWdafprice
ibXYVccZYprin*
jWaaYaZaYprinted
hXaaZaaaXprinter
kVaaYaaaXprinting
fXaaZaaaZprinting $
YfaaXcaaXprints
ViagXYXZapriv*
VhaeXYYZcprivate
YfZdZaZaYprivates
WfZZeYabYpriya @giving money
agWddXdXUpriz*
ZhYXeZeYUprize
aiaaWZZaXprize $
acWmXZYaWprof*
XeWmYZYaWprofit
XgaYZaaaZprofit $
ZYYgaaaaYprofit for
YaYiZZZaYprofit on
YfZZcaaZYproo*
XgZZdaaZYproofreading
iYWcUcZabprop*
gcYYXcZYZpropane
gYaaZZaZYpropane $
gYZZYacaYproperty
gYaaZaaaZproperty @insurance taxes and fees
gYZaZaaaYproperty tax
fcaZYZaaXpros*
gWaaZZaaZprosecco
iWaaXaaaYprot*
XgfZYYZZYprs
adXfXYZdXpt
agWeXXZZcpub
ZgaZYZaaZpub $
fXaZaabbXpub .
hXZZYZZZcpublic
gXaaZaaaZpublic liability
YXjcXYZZbpull
ZYlXYZaaXpull @repairs and services
ZYlXYZaaYpull up
daeYfXYYWpump
XiaaYZbaYpump*
fWaZXZZadpure
bXZUiYdcXput
YXZakZabXput #
kdWYfWWZXput $
WhZYVYeZeput a
fZgYYYYbXput down
YagXdYYaZput for
dbdZTegXTput in
aaXgZaYbaput into
aXXZhcXZdput it
ZZXZYdgaZput my
XYYYgXdiWput that
TVaVlWfdcput the
abgXYaYaZput under
adejSWWZbq
adejSWWZbq #
aXaZdXVbiqua
eZWgfXZaUqua #
ZgVabWYWiqua $
VXbYcaWZkqua .
fXaaYZYYequa @buying
cbYYWcYYfqua @family
jWeaZYbZUqua @giving money
WZVXmcZZbqua @times and dates
gcWeZYaaVqua an
WjaaXZbbXqua ban
YZaaZaZYgqua bot
kUdZeXYaUqua cho
aaYZgZbaXqua chu
fXeZXaZbXqua co
iWfZaXZZWqua cuoi
bYbYYYaagqua da
eXbZXWagaqua di
fYaZbbYZYqua ghi
XYYZjYaacqua hom
YZiZaYYbYqua la
dbiXYZXaVqua mua
XYZYmZZZYqua muc
XaYZiYabYqua ngay
ccYZXYaZfqua quen
gWZZbeaZVqua sinh
YYaagZbZZqua tang
ViaaZabbYqua tet
bYYZiYbbXqua thang
dWZZWYaYjqua troi
cgWdXYYYcquan
hZYYXYaadquan .
VfZadcaaXquan @giving money
hWaZYZaaZquan @selling and takings
WgYeYaabXquan @times and dates
cZccfXYaVquan ao
jUaZYZabZquan ban
XhaZYabbXquan hom
WfYfZaabWquan thang
gXZahYZaVquan*
hYZagYZZVquang
ZXabfZbaZquang #
YgaZYaZbZquang @giving money
iVZbYaaaYquang cao
ZfaZYaZbZquang cho
ccddaXaYUquarter
cbgZYZZaXquarter .
gcZZXaaaXquarterly
iWaaYaaaYquarterly $
gWdZYaaaXquarters .
hbcXUeYYaquat
hXaaYZbaYquat #
daZdZWVgZquay
gZaaXZbaYquay $
YdYZYaYjYquay lai
gbbYUdXXdque
ZYZZZabagque #
gXZaaaabYque cho
fbYaZaaaXque han
gXZZYeaaXque thu
hXZYYcZZbquee*
fWZYYdZZdqueen
ccdTbYXcbquen
XgYZZbYXfquen .
ZaZaXYZkXquen di
YZhZaZVXgquen mat
kXbcXaaXXquen mua
WhZbYabbYquen tra
cdXcVeeYUquet
fWXeXXcXequic*
dYYeYYYYgquick
YaaZZZZZiquick .
fcWXbcXYbquid
XYYYYcYgequit
eddedYWVTquoc
gaaZYZaaYquoc $
kVeYXZabXquoc te
kYZaYZZZYquol*
lYZZYZZZYquolo
kYZaYZZZYquolo $
WXZZXZaamquot*
YYZaYZaahquote
XYaZYZaajquoted
XYaZYZbahquoted #
fcXjWaaXVquy
aebmYWXYUquy #
geZYWcaaWquy $
hWaZZaaaZquy @benefits and allowances
fXXYdYgaWquy doi
YfXhZaYaWquy nay
XgadXZabYquy ra
feYYXeZZUquye*
haZYXeZaWquyen
hWaZZaabZquyen $
gXaZZZabYquyen gop
YiZaZZbaWquyet
WjZaZZbaXquyet toan
XfZaaaaaYquyết
fcdXbcZZTquà
bYVcSbaZmquá
acZhZcXZVquý
hYaaYZaZZquơlơ
fWaZdaaaYquảng
gdcaZXZaTquần
haXZVbcZaquỹ
YaccZgScar
geWWgVYWbr $
VYfgSgVbcr .
XZaaZgaZar @deleting
XgZZYYaZdr @feelings and greetings
WYaaYlaZYr xoa
UYcYcjXYcra
ZgZZXYYbera #
WhXYiZXXara $
UVgWapWeVra .
VWgbWecdWra @asking
fVcXWcZccra @giving money
YYZahcbZWra @groceries
XcXiZYXacra @receiving money
XXXYYdbaira @school and books
hXWfWYdaYra @times and dates
gXaaZZaaYra @travel
gUaYWdYdbra cho
ZZZZefaYYra co
YZhWZeYbXra coi
XdYfZZWacra duoc
ZaZZZgaaZra gium
YYYZYiZZera khoi
ZZbbgZZYYra la
YYhfZYYZZra may
hWZfYZZbWra moi
YZaaXiaZZra nhe
YYaYZaZbhra quan
dXYXeXZYira roi
ZYbeZYfaVra sao
XhXebXdZXra tien
ZZZZWYhYera vnd
ZZfdYYWfYra xem
iWaaYZabYrac $
hcZaYaaZWrach
fXaaaZaaZrach $
faZabYaaWradio
fXaaZaaaXradio $
hcXYdcYZUraff*
hdXYdcYZUraffle
hYZaYZaaXraffle $
gYaaYZaaYrailcard
YcZZYZaZgraining
ZZaaZZaZfraining again
WcYYeYZZhrais*
XXZZfYZagraise
ccedVWWYeram
lVaaZZaaWram $
YYiYYYZacram .
iZYYYcZcWrame*
iZYYXbZdXramen
iXaaYZaaZramen $
fcWYZaXYfran
ZaZZYaZafran #
iXaaYZaaXran $
lWdXVVhZXrang
jbZZYYZbXrang $
gXaaYbaaYrang dot
ZYYZXYgZgranh
YaZYYZaairank
YbZXZZaagrank cao
ZaZfZZacYrank*
iVZaYaabYrap
kYaaYZZZYrat
ZfVcdXVXhrate
XgYXcYZZdrate $
ZaYYaaYbgrate for
iXaaYaaaYrate*
iXaaYaaaYrates
YZYbZaaZhrati*
hbaaVcXXbrau
ibYaXZabWrau $
WgaaaaaaXraw
ddXfVeZYUray
gZaaYZaaYray $
VgaaZaaaZray @giving money
YZZafZbbYrd @correcting
dgZWVbWYfre
hWYZYYaZfre .
XZZZZaZaireac*
YZZZZaZahreach
VdeVgWgWYread
XeZahZZaXread $
aahXaZYZZread me
aaYaZafaYread receipts
aZYYcaZZgread*
deWVVdWcgreal
aXYdgYZZbreally
fYYeYZaaYreally .
XgaaZaaaZreba*
XgaaZaaaZrebate
XfaaZaaaZrebate $
YZaaiZaZZreca*
bfiVZVdbTrece*
XXhXXZgeWreceipts
YYeZYZhZXreceipts .
XgZaZaZbZreceive
bifZXYYZVreceived
VlYaYaaaYreceived $
VkYaZaZbYreceived .
jVZaYaaaZreceived package
ZZjZZZYZZrecent
jXZaYaaaZrecert
jXZaYaaaYrecert $
hXZZYdaZYrech*
iXZZYdZZYrecharge
eaYYXYXZhreci*
YgaaYaaaXrecieved
YgaaYaaaXrecieved $
YZaZaaZagrecipe
YZaZaaZagrecipe for
dZcXbbXgVreco*
dXZZYcahXrecord
YgZZYeaaXrecy*
ZgZZYdaaXrecycling
geXfWXXYbred
iXaZZZaaZred cross
ZZZZYgaZcredo
icbZXYaZWredu*
kXYZYabbXreduced
jXYaYabbXreduced from
aYYYXXZekref
afeYaYZaWrefe*
WfeYbZZaYreferral
hWaaYaaaYrefi*
jWaaYZaZYrefr*
jXaaYZaaYrefresher
iXaaYZaaYrefresher $
WhbZYeZUbrefu*
UicVbeaUcrefund
UoabXYaaXrefund $
UjYbYZbbYrefund for
YZaaZiZZXrefund roi
bgYZaeYYVrefunded
iVaaZaaaYrefunded a
WbaaZgaaYrefunded me
WgaaZZabZrefunded my
WhZZeZZZYregister
hVZadYabXregistration
iVabYYabYregistration $
lWZZYaaaXrego
fdZZWZdaXregu*
gWaaZcaaXrehe*
hWaaYcaaXrehearsal
dhfYVcXXVreim*
dheYWbYYVreimbursed
WfaaaaaaZreimbursed my
WiZbYYbbYreimbursed the
hWaaZZaZZreimbursed tom
XgaaYaaZZreimbursement
gaaaaZaaXreli*
gaaaZZaaXrelief
gXaaaZaaYrelief milker
gaZaYeZZVrem
hWaaZeZZWrem cua
XefXXYfYZreme*
YZgYYYfZaremember
WYcXWXgXlremi*
WXYZYZgairemind
WWYZYZhairemind me
YYYaYaZajreminder
ZZYYZZeXgreminders
YcWZUwbVUremo*
dfZZXYabYremote
ZhaaYYabXremoval
UWXaWxcWWremove
XYabZgaZZremove $
YZZaYkZYYremove .
YYabYlZWYremove it
aaZaYfZaZremove one
YZabXibXYremove that
XXYaYnaZXremove the
YaZajZZZYrena*
YaZaiZZZYrename
gbYYaXXZfrene*
gaZaWYYZdrenewal
gbZZXYYZdrenewal $
lfYXXYabUrent $
cabfbaVXbrent .
RjXcdcYZZrent from
YZZYXabbgrent goes
hXaaYaaaYrent half
WfgeXYYaWrent in
WgZaZaabZrent received
aWaajaaaVrent to
bfdZYYXYarent*
hUZZXZaaerental $
XgaaXaabarental income
XiZaYZbbYrented
WhaaYZbaZrented out
ZeZYXYZafrep
gcfaXXXYYrepa*
agZaZZaaWrepaid
jYXZZZZZcrepair
kVZaYaaaXrepair $
fXaaZaaaYrepair .
fYZaYaaaZrepair man
aZhbYZZaXrepairs
gXaaZaaaYrepayment
gYaaZaaaZrepayment $
YfYYXdgZXrepe*
dVZZgaYZcrepl*
bXaahZaZXreplace
XdTmWYfXarepo*
XdUmWYfXYreport
YeXiZZeXVreport .
ZZYgZaZbZreport for
ebYZXYZgYrequ*
ccYZXYZfYrequest
abYZYbZYhrese*
geZZXZaZWresi*
cgZZWZabXreso*
gXaaYaaaYresoled
gXaaZaaaZresoled $
ahhYbXYYVrest*
ViaaXaaaZrestaurant
hWfZYZZaYrestock
iXZaYaaaYrestock $
ZYXXZaYakret
XgZZcZaaYreta*
fZaaZZaaYreti*
biZYWcWbYretu*
gZZaYabaYreturn $
gVdbcWXeVreturn .
clYaVeZYUreturned
WiabYZaaYreturned my
bhZaWdaYVreturned the
XfaaZaaaZreturns
XgaaZaaaZreturns $
WfZfYZZaYrevenue
XiaaYaZaYrevenue $
aeWeWXXYhrevi*
ZeYfXYYYdreview
XkaaYaaaXrewa*
XeZYXYYfdri
VfaZXZaafri #
hWZZcdYZXribb*
iWZZbdYZXribbon
gYaaYaaaYribbon $
jaZZZZZaVrice
fWaacaaaXrice $
WaXZYkeYXrid
WbYZYjeZXrid of
YWfYZYZbfrides .
efaZXaZaXrieng $
ZfaaXaaaYrieu $
dXXYbXXegrigh*
eXXYbXXdfright
ZaZZZaZZhright @times and dates
cfXYXaXYhring
cXZZXaZahring*
bXaaZZaZfriver
fYaaYaaaZrl
hZZZXYZZbro
iVZYYYZafrobb*
fWZZYYZagrobbed
hXaaZaaaYrobbery
gXaaZaaaYrobbery .
ZZZZZZXairobo*
ZZaZZaXairobot
aaZZZZYagrobot .
ZZaZZZYahrobot @asking
cfYXXgYaXrobu*
hXYYZgYaYrobux
gXaaZZaaZrobux $
VXcccfUadroi
bhZacYYYXroi #
gfXYlVZYRroi $
UYceYeSbhroi .
VcgaVbWdbroi @asking
cXZdXZZYfroi @buying
aaaagaZaXroi @correcting
XXYaYjZeYroi @deleting
VZadaaaaeroi @family
XbabYgdYWroi @giving money
YXZcYiaZZroi @wages and income
YXYhYZaZdroi bay
XXZaXkZdZroi bo
XZZeYZZZgroi bot
aaccXYhYXroi chi
aZgXZaabYroi cho
fXbZXdaaYroi di
YcZXZYZZiroi do
XYZaYjaaZroi go
ZYgZaZabYroi he
ZaYahXbaZroi la
ZagXaZZbYroi liet
XgaaYYbaaroi mung
YXabYibaXroi nen
gaZZcYaZXroi nha
YaagaZYaYroi nhi
ZYaZkZYaXroi sua
YYZbgZZbYroi tien
XWYaXlYXfroi xoa
iYYZbcYYXroll
kWaaXZaaXroll $
fYaaYZaaYrollers
fZaaZZaaXrom
gYaZYdZaYron
aWfhUXYXgrong
gWZZYaaacroof .
gWaaYZaabroof fund
daWabVYZhroom
eVZZWZaairoom $
hWYYXaabbroom in
iYZaYZaaYroot
iYZaYZaZYroot canal
fXaaZaaaZrope $
gZYdZbZYXroses
gXbaXaaaYroses $
jVZYWZYYirot
iXaaZaZaYrot $
gXaaZaaaYrot mat
cgYYjXZZTroun*
dgYYiXYYUround
dfZaWZaaXround $
fXaaYaaaZround for
YWaagabbYrounded @repairs and services
ZWaagabbYrounded up
hWZZXZZZerout*
gWYZYZaafroute
fWYZYYaahrow
WlZfWYZZWroya*
gWaaZaaaYroyal canin
UmZfXYZZXroyalties
WlaZYZaaYroyalties $
fYZZeZYZYrrsp
dcddScXXbrua
XXgeZZZaYrua .
iVYaYgaYXrua xe
XfaaZaaaYrug
XaYYXiYYhrui
fgYXXXYZdrun
mXaaWabbWrun $
bgXYVXZYhrung
ceYfXbYZWrunn*
ZhZZYZaaYrunner
fWYfZcZaWrunning
YaYZYcaagruns
YYYZZZbbhruns out
gaZZYcZaXruoc
gZWWjWcXZruoi
fbaaeYYZVruoi $
iZYXaYXZeruoi .
XdZYYZaahruon*
XdZZYZaahruong
chYZWXZYeruot
gbaZcYZZXruou
hWZZZaabYruou ngo
XgYeYZaaYrush
dhaXTcXdZrut
gZaaZZaaYrut @insurance taxes and fees
ViaaYaaaYrut @savings and investments
iVeYZYaaZrut tien
VjZaZZaaYrut ve
faaaYZaaXrán
ZZYYaaZahrét
XaZZZfYZerùi
kWcZWYeYWrăng
XXZZiacZZrưỡi
hXZZYZZZdrớt
fcXYWdZZbrửa
acfUUebWes
geZaYYaaWs $
kZZYZXZZasa
gYaabZaaYsa @groceries
fYZabZaaYsa ot
idZbXYZaUsac
hVaaZaaaXsac #
iXaZZZbaYsac $
cahXWeaVZsach
WfYZfcYaXsach .
ZaiYYZYbYsach chi
fXdaZZZaYsach giao
aZbZYdfZXsach la
gYZaZaaaYsach luyen
XXeXZaYbisach thang
gXabaaZbXsach tieng
gYYZYYYZgsafe
fcaaYZaZXsafe*
fcaaYZaZXsafety
XabWmbhTUsai
XffaYZZaXsai gon
YZaZhZaZYsai muc
XYZaleYWXsai roi
ZZZZjYYaZsai so
aaZZYafaYsai thi
UfWWfYWdhsaid
ZYZZhZaZasaid #
ZWZagYZZdsaid $
XibbXZaaXsaid keep
dfbXdXbWXsala*
kWaaYZaaXsalad
iXaZYZZaZsalad $
eXfYZZaaYsalaries
bgaYeXbWYsalary
fhXYeXYZUsalary $
XdXbeYgZWsalary .
YgZZYaabZsalary credited
ZgXYdZYZcsalary is
YhZaYZbbYsalary march
fYWXZdZXfsale
lSaaWZabasale #
gVaabZaaZsale con
VihbWYYZWsale*
YgZZYaaaZsalery
YgZZYaaaZsalery came
VhicXYYZXsales
WiZaZaZaYsales $
aZgXZZaaZsales since
gXZaYdaaYsali*
gXZaYdaaYsalik
XiaaYZaZZsall*
XiaaYZaZZsallary
XiaaYZaZZsallary $
gXcaZYaaZsalo*
XnZZXZZZXsalr*
WnZZYZZZXsalry
XnZZYZZZYsalry $
fXYfYZZaYsalt
gXaaZaaaYsalt $
YdeacUVYgsam
aWZaYZaaisam $
VhccYZZbXsam @giving money
XdVXZffYbsame
ZdgYXgYYWsams
YgaaYdaZXsamsung
gcYYfWaWZsan
iXZadZaaVsan #
kcaaVYaZWsan $
bgZaWZaaXsan bay
hXaZXabbYsan bong
WfaaYaabZsan luong
YhaaYZaaYsan ve
jTYYdbZZbsand*
gVZZYbaacsandwich
gYaaaZabXsandwich .
fXaaYabbYsandwiches
acaUiZYXesang
cVYZdYabesang #
ddXYgdZaRsang $
cfbaYbWYZsang .
VhZaZaabYsang ban
XfaZaabbYsang ca
XYZZhZbbZsang chi
cWZZYZaafsang cho
dXYfYaabYsang day
YZaZXZcZgsang do
XgaaYbabWsang duoc
VkgZXZZaVsang gio
YYXZicaaXsang hom
YYaZhZZbZsang huong
YZYZkZaaXsang muc
XXYYWaaclsang nam
bedUYeWXcsang nay
YYZahZbbXsang ngay
YcYYhYYZcsang thu
YYZZXZYamsang tieng
XYaZhbabZsang tiet
gaWgdXZZTsanh
hXaaYaaaYsanh $
YUabZVpTfsao
VXdcUbjVesao .
aaYaYakYXsao cho
aaYZYZiaYsao con
ZYZXgYiZWsao de
ZZXaeZgYXsao ghi
ZXgfZaXaXsao ke
ZZYYYZgYfsao no
ZZYgZYYaesao roi
ZaZaZagZZsao t
ZaXXZanaXsao vay
aZWaVWYelsap
VgdYZaZaasat for
YhaaZaZaXsat vun
bedXfbUWasatu*
afcYdbVWasaturday
biYaXZaaWsaturday $
aXSbYcTjjsau
YhYWXdZZdsau #
nXaaWZbZWsau $
aUVVceWkcsau .
YfaaXfZYZsau @giving money
XYZYZYZiesau di
adYhdXZZVsau khi
gXaaZZaaZsauc*
gXaaZZaaZsauce
gXZaZabaYsaun*
gYaaZaaaYsauna
hXaaZaaaYsaus*
gXaaZaaaYsausage
ZWXgWWZlasave
XYecYZYiXsave .
ZaaaZZZhYsave it
ZaaaYYZhXsave that
iUVfXYadbsave*
hWaaZaabXsaved $
hXZZZZabZsaver
dZUeZXaZfsavi*
YVYdYZYdhsaving
gcaZXaaaWsavings $
YXZZYYaZnsaw
XYaaZZaagsaw a
bUTThaffcsay
fWZaYaaacsay #
aVYZlYfZVsay $
ZZYZYZfZdsay .
aaZZZZgZYsay it
aYZaYaaZfsay song
VcVXgZXXnsays
XYYYeYaahsays #
WbZZhXZYdsays $
ZXZZcZZbfsays the
kXaaYYaZYscal*
iXaaZZaaYscale
hXaZZaaaZscheme $
XgaaYaaaZscholarship
XXfYcYZZfschool .
gWaaZabbYschool club
gVZZdZaaYschool fees
jWaaYaaaYscooter $
WcZYXZaajscor*
WcaaWaaagscore
YYZZZZaahscored
YYZZZZaahscored #
hZZaYZaaYscou*
ZjWbXhYbSscra*
VfYZXiZcWscrap
ZWZaZibZZscrap the
cfabXXaYYscratch card
YYbbXhbYZscratch the
WhZZZbaZYscratchcard
gXYeZZZaYscratchcards
bcZddVbWcscre*
gbaaYZaaXscri*
hWYZXgaZYscru*
eXYZYgaZZscrub
gWaaZZabZscrubs
eYZZZafZYsd
VcYcWYYZlse
bYZZZZZafsea
YZjXYYeZXsear*
YZjXYYeZXsearch
eYfcbWWXcseas*
dUfddWWYdseason
XYhdYZZaaseason .
fXYYeZZbYseason pass
fTYZbeZZcseat
hXabYZbaXseat #
hVaaYbbbYseats for
ZbaZYaZfYsec
ebUZdcWbaseco*
dbVaedWbXsecond
jVaaXZaaasecond hand
iWZaYabbXsecondhand
XbZZYZaahseconds
faZZYZbaYsecu*
gaZZYZbbYsecurity
ZWlTVbgUesee
ZZeaZafZVsee @asking
YZYZZZeZgsee @feelings and greetings
ZZkYZZZZXsee all
ZacXZZhbXsee last
ZZhXZYdZXsee my
aagXaZaaYsee what
ZZYaZZZaisee you
gWaZZdZaYseed*
YZaaagaZYsees
XhfYYZbZWsell
aYZZYfaZcseller
XdZZYZaagselling
fXaaaZabXsem #
kYZabYZYXsen
aWZZZabbgsend
YaZZaagaYsend a
XccYYYXahsend me
aZZZaZYagsend my
faYZYZZYdsend*
iWaaaZaaXsens*
bkYYXcWXbsent
blYZcXaaSsent $
iWZZZaabYsent .
fYaaZabbXsent anna
WfaaaaaaZsent back
WgaaYZbbZsent her
WkabZYaaXsent his
UoZaZYabWsent me
hWaaYaaaYsent mum
fYaaaZaaYsent my
ZiYaWYaaasent the
aXeZYYYagsent to
fcXZTdYYesep
hVZZXZaaesep $
WhaaZaabYsep thuong
ViZZZYbbZsep tra
ZdYYZZhaXsepa*
aaYYZZhbYseparate
gcXYcXZZbservice
fdYZaZaaVservice $
YhZZdcZZWsess*
XfaabaaaYsessions
caTZiVbXgset
ghZZWZZaWset $
fZZaXaabYset .
WiaaXaabXset @times and dates
WWaYXZeakset a
XZaaiZaaXset it
gXaaYaabXset of
XYYYjZZbbset the
gaZZYaaaYsets $
ZlYYbYcZVsett*
YmZZXZaaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
dfZZXZaaZsh
hWZaYaaabsh $
gWZZYZaZeshak*
iVYcYZZZdsham*
iWZdYZaaXshampoo
eeUbcWcXZshar*
hWaZZbabYshare phong
YcaZgaZZXshares $
WeZVcfUbdshe
VidXbcZZUshe @giving money
XhZZZZbbYshe @loans and debts
WgYaZdaaYshe paid
YgaaZYbaYshe sent
XbYYcbZZgshed
gXaaYaaaXsheet
fYaaYaaaXsheet music
gXaaYaaaYsheets $
gWZZeZZaYshelter
bcYYXYYgcshes
afUZeXYZeshift
ahaaWZaaXshift $
WgZaZbabYshift x
aYZYZaabgshifts till
fbaYfWaYYship
hbYZcZZZWship $
hZYZXYZZdship*
gXZZYZZadshipping
fWaaZaaaZshirt for
gYaaZZaZYshoe
gbYXabXYcshoe*
gaZXabXXcshoes
iaZZVYaacshoes $
WhYaYcaaYshoes i
fXaaaZbbYshoes were
gXaZXabbZshooter for
feZYaXaaXshop $
XfaaZabbYshop on
gWaaZZabZshop rent
bbgcYaVWbshop*
dehXWdYYVshopee
TkZaYbaaZshopee hoan
WdfYgYZZWshopping .
fXZZYhZZYshot
YYZZahaaZshot of
UXWVoebWcshou*
VTYWqacYdshould
WWZaqYaaWshould be
ZaZaiaaaWshould have
ZaWXVYfZkshould i
YYZahZZaYshould read
WYablZZaXshould say
ZZZbXhabXshouldnt
ZZZbXgabYshouldnt be
YgZaZcZaXshov*
acmaYabYPshow
ibcYVYacWshow $
aahXaYYbYshow .
ZYgaZZZbZshow all
gWZaaZabashow but
WjXYZbacYshow dam
YafXaaabZshow everything
WWheXYfbVshow me
aYlXYYZaZshow the
ZZgWaaZbYshow what
eaXXbgYYashow*
XgaaZaaaXsick pay
ZiWhVXYYcside
YXYeZZaagside .
VjYgYZZZWside @work done for others
WkZZZaaaYside gig
iXdXgZXZUsieu
iWYYdbZZXsieu am
gZdYgXXZVsieu thi
YfZZXZfaXsign in
YgbcZWdWYsign*
aZZZZagaZsignal .
WiXYeaYZZsigning
ZfaaZbZaYsigning @wages and income
ZfaaZbZaXsigning bonus
iXaZZZaaYsili*
kcYZXbZaUsim
hWZaZZabZsim du
VZkjXWWYasinc*
VZkjXWWYasince
YYfaaaaaZsince christmas
ZZYiaaYaXsince i
ZZfZZaaaYsince last
YahaYZaaYsince monday
YZgaZaabYsince spring
YbgbYZZaXsince the
deXVYZXbfsinh
jVaaZZabWsinh $
hWaaYaZbXsinh cho
fbaaZaabUsinh gioi
XYYXZZaaosinh nam
iVaadYaZWsinh to
iXaaZaaaYsink
kYZZYZaaYsip
iYZZYZaaYsip $
gaZabYaZXsis
ddaXVbWcesister
WfaaaaaaYsister sent
cWabgZaaXsisters
XfaaZZbbZsite @wages and income
ahcaZbYYUsitt*
iVZZadaaXsitter
hWaaYZbbZsitter $
VjdaZYZaWsitting
XgZaZaaaZsitting $
cgYZXdZZXsiu
gbYdYZZaWsix
kbYYXZZXcsize
jaYZXZZZasize #
fcaaXYZaYsize $
gWaaZaaaYsize l
gcabYYaZXsize m
gYbZcaZZXsiêu
haYYXdaZXski
gXaaZZaaZski pass
cbZZXYZZfskim*
gZXXgeYYVskin
hXaaYZaaYskin $
fcXZWVXlXskip
fYZbYbaYZskip hire
ZaZaYXZiZskip it
gXZZZaabYsky
gXZZZaabYsky sports
deXXZXXXislee*
WcZaZZYZisleep
XYZaZaZahsleep .
WhaZcZaaYsleeve
hXaaYaaaYsleeves
ZcYYYYaZislep*
ZbZZXYaZislept
XaaZZaaagslept #
hXaaZaaaYslid*
feYbXeYXWslim*
ceZZXfYYXslime
gbZdZYZZXslimming
fZZZdZaaXslip
ffZaXZaaWslip*
chaaXZaaWslipped
VjaaZaaaXslipped me
YfYZXZYagslow
ZZZZYYbZislow*
fYaaZcZZXslus*
faYZYYZZfsmas*
ZZZZaZZZjsmel*
ZZZZaZYZjsmell
afZaZYaaYsmit*
XZXhZXYYjsml
gXaZZdaaXsmoke
hYaaYaaaYsmoothie $
gXaaZaaaYsnacks $
dgaZYZaaXsnow
XVaefeZUdso
eaZagXWXbso #
dYVUlbXYcso $
WYZZgeYXdso .
gaZZXXbWgso @asking
XaZZWlaZZso @deleting
UcYchbcaWso @receiving money
XYbbhZaaXso change
XeYXfYfaVso cuoi
ZZZZZgaZZso delete
bXZYXZYbkso dien
YedkWWWXaso du
WafkWXWaaso far
ZZjZYZZbXso hom
hddWTUaZgso i
bYaafZZaYso its
WWaZjZabZso make
gVaaYZbbZso mi
XXaZXZbZkso nha
YZaafZZbZso put
XXZZZfYagso ra
YYaaYgaaZso remove
YYeahYaZXso roi
YaXiZaZbYso sanh
gXeZYXZfVso sinh
YYaaYhbbYso take
dWekXYXaVso thu
UXVckdhXUso tien
XiaYWbbbXso tiet
WjaZXYbbYso trung
ZZdiZaVcVso voi
TifYWXZZfsoat
WjaaXaaaXsoat ve
chZZXYaaXsoci*
XiaaYZaaYsocial
hWZZbdZaWsocks
iXZaZZaaYsocks $
cfZaXYaaXsofa $
cfZZbZZaWsoft
hWZacaaaXsoft play
bWZZfWZYisoi
bgZYcZZZXsolar
SrcZYXZaWsold
TkaZXaabasold #
TpZaXaaaWsold $
WhaaZZaaYsold a
XfaaZaaaZsold eggs
UlaZZabaWsold my
XgaaYZaaZsold one
iZZZYYbbYsold out
WgaaZZaaZsold some
VmZaYYbbXsold the
YhUbUabdcsome
YZZZZZZZisome music
ZcWVYZiadsome*
VaYZYZeZhsomeone
XfaaaaaaXsomeone bought
cdXWVWjdZsomething
aaZZaZgZYsomething .
dgYXccYYYson
ZhYZdYaZWson $
YZZZZabbfson is
iVaaYaaaZson lai
baVaUVggdsong
aaZZaagZXsong thi
XYYbZaaagsong toi
ZfaaXYaXgsorry for
aVYYfYYZjsot
cXZYXZZZisot #
ZXaaXZaaisot $
gXZaZabbXsot mua
YcXXeXcXhsoun*
fWYYeYZZdsoup
WfZaYZaadsoát
heYZfWZYVspa
fXaaeXZaZspa $
WhaaYZbaZspace @rent and housing
WgaaYZbaZspace rented
dcYZXZiZVspan*
ccYZYZiZWspanish
cfXdXdYYWspar*
YhXeYcZZWspare
gXZaZZaaZspark
aXXXXYgdfspea*
YaYYYZhYfspeak
XXZZiYZYfspel*
XYZZhYZZdspelling
cQelYXYXespen*
VVdjXXWYkspend
XZYdZZaZhspend more
ZaZhaaYaWspend on
XYYYaabZkspend over
VXaldbcYTspending
YZXhZZeZYspending .
ZaXhZaaaYspending this
jSdiXWZYZspent
lVYWYZaadspent $
XadhYaYaWspent on
YaZhaaZbXspent today
gWaaZaaaYspf
dYVeZZfXaspli*
daVcZZfXasplit
WgYYXZZagsplit #
hbZaYZaaWspon*
hXabZYaaYsponges
WfaaZbaaZsponsor
iVaaZZbbYsponsored
YffXYZZaYspoons
bdYfYZZaWspot
egYZdXYZWspot*
jVabYZaaYspotify $
XgaaYaaaZspotify royalties
fXaabZaaYspra*
fXaabZaaYspray
ZaXfaaZbZspring ?
gWaaaaaaYsquad
fXZZYZZZesque*
gYaaZZaaZsqueegee
eVbbWXaagst .
mUZaXZabYstaf*
nUZaXZaaYstaff
jVaaYZaaZstaff @wages and income
gWaaZaaaZstaff wages
cfXXVbYYgstag*
ddXYWYZZgstage
ZfZZYZZZdstai*
agYYYabbXstall .
hVYdWYaacstam*
hWaaZaaaYstamp
gXaaZaaaXstamps $
geYYXbZZZstan*
cgZZYbZZXstand
hWaaZaaaYstanding
YZYZZZZZkstar
WWZaTacejstar*
VWaWVcdgistart
YYYYYYddgstart .
YYZZYcaagstart @times and dates
dabfYZYaVstarted
ZYagZaZaYstarted .
YWXYYZeakstarts
XYZZZaabhstarts #
YYZZZaZbhstarts @times and dates
afUjUWWbestat*
ZhaZYZaaYstate
VhaZZaaaZstate @savings and investments
VhaZZaaaZstate @wages and income
WhaZZaaaZstate pension
YbYdXYYaistation
gcXiYZYYWstats
ZiWiXYZaWstay
YdZZgZaaXstayed
YYaaZaaahstaying
YXaaYaaahstaying in
fbdZWdZYVstea*
hWZZYdaaYsteak
gXaaZaaaYstee*
gXaaZaaaYsteel
aXYZYaabhstep*
cXYYZaaafsteps
iXaaYZaaYster*
hXaaYZaaYstet*
iXaaYZaaXstethoscope
dfYYeYZaVstev*
kVZZdYZaWstic*
gXaaZaaaZsticker
hXaaYZaaYstickers
fYaaZZaaZstickers $
gXaaZaaaYsticks
WWYbUVbhnstil*
WWYbUVbgnstill
VYZaZZZakstill @loans and debts
ZYZZZaaZhstill has
XXaaZYaahstill hasnt
XYaaZaaagstill owe
XZZaZaZahstill owes
WlZaYZaaYstip*
WlZaYZaaYstipend
WkaaYZaaYstipend $
XfaaZaaaYstock photos
gXaaZaaaYstocks $
haZaYZaZYstok*
gbZaYZaZYstokvel
abVVXVVsestop
aYYYaYYoWstop .
abZaYZZZgstop @buying
aaaaZZagYstop @correcting
aZZZZZZjXstop @feelings and greetings
ZbZaYZZZgstop buying
ZZZZZZZiYstop stop
ZZZYYZZdgstop the
cWfXXYXgdstop*
ZafYaaZaZstops
gcZaYZaZYstorage
gWaaZaaaYstore $
WefYYeZZWstorm
eZYZXZZZgstory
ifYYZaZYUstra*
hXaaZaaaYstrap
YgZaYabbXstrawberries
eeddUWXYastre*
chYZYZaaXstream
faeXXYYYdstreet
adXYYZZagstreet .
gaWXagXWbstri*
YbZaXjaYYstrike
ZZZaZfaaastrike out
YZaaYgaZastrike the
hXaaZaaaYstring
iWZaeYaaWstrings
iYaaYZaaYstrings $
iXaaYZaaYstrips
hXaaYZaaYstrips $
iXZZYcaaYstro*
fZZZZcaZYstroller
cdYZZYgZXstuc*
dcYZZYgZWstuck
ZZaaaZgZYstuck .
acZagaZaUstudent
VgaaZaaaYstudent finance
WhbYXYYafstudents
jWZaWbaaastudio
gWaaZaaaZstudio #
cSiZdZcVastuf*
cThYcacVastuff
jWXZWgZaXstuff $
XagdYaZaXstuff @asking
XYaYaXgaestuff from
YafZZaabZstuff i
ZaZahaZZYstuff to
gXZaaZabYstun*
gXZaaZabYstung
gXZaaZabYstung $
cdgTZZdWZsu
ehZZXZZaWsu $
dWgZZYXZesu .
WeYcXYZbgsu @health and units
XhXZWZZbfsu kien
WgeYZaaaXsu thang
cYYZmXeWUsua
cVYfgYZaXsua #
iaYZhaYXUsua $
RabZeWfXisua .
aaXegYZaWsua @giving money
VfZefYZaYsua bo
YWaahZbbYsua ca
cYZZgZabXsua cho
fWZgWaabYsua chua
VWaakaabXsua con
hXaaXaaaZsua dau
XXZZkeZYXsua di
bgaaWaZaYsua dien
ZYZagZZaasua ghi
YZYaiYbaYsua gium
XZZaiYaaZsua ho
YZWaiWfZZsua khoan
dTaakZZYZsua lai
VVaZlaabZsua luong
mbYYUYXZcsua may
XXXYkYhaXsua ngay
gbeZWYZZXsua ong
XYZYgYgaYsua so
WYaakZZaYsua ten
VVZamZabXsua thanh
VVaZkaabZsua tien
WXaahZabZsua tra
feecRbXZVsua xe
ZbVaeWXYjsuat
eYgYVXXYisub
gdZaXZaaXsub $
icZZXZZaXsubs
gdZZXZaaXsubs $
eXiZXXXYdsubs*
kWZaYZaaXsubscription
hXZaZaaaYsubscription $
YZjZbZXaXsubscriptions
fYaaZaaaYsubw*
fXaaZaaaYsubway
jWaZZaabWsuc
iXaYZaabWsuc khoe
gXaaZaaaXsugar $
hYaZYZaaZsui
gbaaZYaaWsuit
hWaaZaaaYsuit $
fXaaZaaaYsuit for
YeVkaZYZXsum
aZYhaZaaYsum of
abclVWbVZsumm*
YZWoYZXXcsummary
YZYlaaYZXsummary .
eafYYZZaXsun
gXZZYeZZXsunb*
ZfcWfbUZasund*
ZfbXeaUZbsunday
bUdVebXbcsunday .
acYeWXZZgsung
gXaaZaaaYsung*
gXaaZaaaYsunglasses
dXZaXfaaYsunnies
iWaZYabaYsuoi
fYaaZZaaYsuon $
ddYYXXaYgsuon*
cdYYXYZYhsuong
gXaZaZbbXsuong $
XYZaZaabgsuong mu
fbfYXZZZXsupe*
dWgcYZZaXsupplies
XYYZYYfZhsure
ahXcWYZZcsurv*
YgaaYaaaZsurveys
gYaaZZaZZsurvival
fbYbcYZZXsush*
fbYbcXZZXsushi
aaXZcYYZhsuất
jbZaXZZaWsv
haZaYZaaXsv $
ZZZZaaYZfswea*
gdYdXaZZWswee*
gXaaYbbZYsweets
agZaYZaaYswep*
agZaYZZaYswept
gXcdYZZaXswig*
gXbeXZZaXswiggy
fWYYbcZZcswimming
gYaaYaaaXswimming $
aeWYbXcXfswit*
adWYbXbXgswitch
YaYahZaaYswitch the
ZZaaYaZZhswitch to
XgaaYaaaYsyndicate @receiving money
YdafYaaaWsyrup
cYgZYabXasách
bYaZaZaYgsâu
gXabYaaaYsên
gWaaaaabYsăn
gVaYZYZdcsơ
bfZaYaabWsư
hVZaeYZYbsạn
fYaaaZaaYsả
ZXZZXZZdhsắp
hYZaYZaaYsắt
YZXbdbaVhsố
bWaaXaaahsốt
WegUTgdXcsổ
gXaZYaabYsở
fYaZaaaaXsức
XdffZZbVXt
YeejcTVYXt #
chbXUXabbt $
eWgecWYZVt @giving money
YZfdZZZbYt @groceries
bXYfaZbbYt @health and units
ZZhYaZZaZt da
YZfdYZZbYt tieu
gWZYcdZZYt tra
ZYgYaaZbat xem
WbgbaZYWeta
laaaWXabVta $
TTjfTZZaita .
ViabZabbYta @buying
VcZacdZZbta @giving money
WfaaZbaaYta @refunds and paybacks
WfaaYdZaYta cho
XfZaZaabYta duoc
beWYaXaYftabl*
ZgYYbXYYftable
XfaaZZbbXtable .
ZUabYaabhtable for
fYYYZZcaatablet
fVaaXZaadtablets
iWaaZaaaWtablets $
gXabYaaaYtabs
YgZaYZbaZtac $
VWXdhYjZWtach
WXYfhYYaZtach ra
ZZZYZahaZtach tien
eWfWdXeZWtag
ehThRWcUhtai
idaYXYaaXtai $
XYYgYgZYatai .
iWWXWWeXltai @deleting
VgaaaaaaYtai @rent and housing
ZZYjYacZWtai chinh
ggVWTVdVktai khoan
fbaZZZZbXtai lieu
iUZZXfZaZtai nghe
UjZYYYZZetai nha
XdaZYYaZgtai xe
fYaaZZaaYtail
gXaaYaaaYtail*
RWVdYtZZatake
XYYeXkZaXtake away
XVcYUkYbftake it
YYZbYiaaYtake off
YaZaYhZaYtake one
WWZaXpbZXtake out
ZZZaYkZYYtake that
ZWYdWoZZWtake the
fWZcdaaaWtakeaway
fXaaZaaaYtakeaway $
VfcdadYXXtaki*
UfbdadYYXtakings
XhZZZabbYtakings $
YcXXXXjXftalk
cXYYaXchatalk*
fYYYXYefXtalking
ZaYYZZefYtalking to
XaYfYZZaftall*
edaYXcUcatam
iVabZabaXtam #
haZZdXZZYtam $
YkZaYZbaXtam ung
gYaaYaaaZtampons
VgYYaaZbetan #
deaZXabbVtan $
XbYYgbVXgtang
cgZXVYabbtang #
WiZZVXaahtang $
SmZZeYabVtang ca
iVaaYZbbXtang co
VdaZeYZZdtang gia
YYYgYaZbctang hay
VWaYgYbahtang len
gbYZZZZZZtank
fXVaVceWgtao
hdZZYZaaWtao $
hXZZYfZZYtaob*
hXZZXeZZYtaobao
gdYWcWVYftap
iVaaYabbXtap #
fgZaVZbbVtap $
YXZZeaYaftap gym
kWZaXZaaYtape
iXaaYZaaZtape $
fYfXZaZaXtarg*
fYeYZaZaXtarget
gaZaYaaaZtast*
faZaYZaaZtasting
cbcaSaeUetat
XageXfXZUtat ca
bfZaYZaaYtat nien
gWXWacYcdtau
feXYeYaZVtau $
fYaaZaaaXtau cao
ZhZaYZZbYtaug*
ZhZaYZZbYtaught
dYYZYZYZitavi
YZZZZZZZitavi .
ebcdbUVXdtax
hVZaZbabYtax #
pUZZWZabXtax $
VfYYdYZZftax .
WifaYYZaXtax refund
iXZaZabaYtaxes $
fZeYfeWYRtaxi
ZYZbfYbaXtaxi #
ggXZacZWUtaxi $
aeeWafXXYtaxi .
hXaaXZbbYtaxi home
bXZafZabYtaxi to
gXaaZaaaYtaxi ve
fYabZYbaZtaxi was
ddXZUcYeatay
eiZZZYaZVtay $
ZfYZYeZZYtay @giving money
cfZaYYaaYtay cho
aeaZZXXYgtay di
XgabZZaaYtay tip
gXaaZaaaZtay trang
hXaZZZaaYtay voi
eaYSacbccte
kTbaZaaaYte #
fbZZdYZaWte $
ffaZcWbaTte .
cWZYWYdZgte @times and dates
kUZaeXaaVtea
lVaaXZaaXtea $
ZeWfXXgYZteac*
YdZYZZhZXteach
fWaaZaaaZteacher $
XdYgZaZaZteaching
hVaaYZbbYteam $
YZaaZgaZZtek
XYZbZYcZhtell me
gYZcaZZZXtell my
baaYZafaXtell you
abYZXZZZitemp*
iXZaZZaaYtemple
gWcUgZTUkten
hYaZYaaaXten $
XZaahYabYten .
aZaZaaXaften @asking
ZZYZhbaaWten @deleting
aYXZZZXZlten gi
ZZYZhbaaXten khoan
gYaaZaabWten mien
WgZaZabbYtenant in
UiZaZabbYtenant paid
eXZchYZYWtenn*
jUZZYYabdteo $
dUgedXaZVterm .
bgZZXcaZYterr*
fYYYdYYYdtesc*
fYYYdYYYctesco
gXaaYaaaZtesco $
eaUbUkWWgtest
lVaaYYaaXtest $
VdXZYfZZftest .
bgafXVUXftet
eiZXWZbbUtet $
WgdWcWYYetet .
ZXYaZZbbhtet nam
WcYZYZZYktet nay
ZZZgZZYZbtet toi
fZaaYZaaZteta*
fYaaYZaaZtetanus
WgaZYZZadtexa*
WfaaYaZactexas
aaYYXZYZltext
jZZZcZZZXtext*
kVZZcZZaXtextbook
gYaaYaaaYtextbook $
bafecXUXbth
dXbhWZXZbth #
dbYZUZbbeth $
bUeXhZXYdth .
aahXZbYbXth ?
cXiZYaaaXth nay
fXdXWgeYVtha
hWZZdaaaXthac
gVZZeaaaXthac si
fbbhXXYZVthag
YdcgZYZZWthag nay
geVcYcWWathai
faaXWYaZgthai $
VjZYdZZaXthai san
efbZVXYZctham
fWdaZZaaYtham khach
hVaaZZaaYtham quan
iVXgZZZVcthan
YadbXYZYfthan $
iVViYaabXthan @times and dates
aaWgaaZbYthan last
abXfZaabZthan this
badfVZYYZthang
cbgfWZXZVthang #
kZdWbZbbQthang $
fSafTWeafthang .
WjZYYabbXthang bai
iWZXYXZebthang chau
ZdXYYZaagthang chua
gacWWYZbbthang co
WgZcZabbWthang con
ZfXXXZhaXthang cu
XbXgZabbXthang cuoi
XXXheaZbYthang dau
WlYXbabbVthang do
WfYYhZabWthang hai
WiZYaZbbYthang keo
gXZaYabbZthang lon
YgZYZaabZthang luong
baWjaaXaXthang nao
bbdiYaTYXthang nay
ZYYYaaabhthang nhac
eaceYYZbUthang ni
YYZcZaZafthang nua
iUYYcabbYthang phu
YYegXXXZdthang roi
VWYYWacbothang sau
fVeZZcaaXthang tam
gdaYYaaaVthang ti
WYXhZaaadthang toi
XXdZaaYbfthang tra
SegcecaYTthang truoc
WhZZXeadXthang ut
UaXVqaXZdthanh
SVYaoXabcthanh #
ORZbxZccVthanh $
YYaagZaaYthanh @gifts and occasions
ZZZZhYZbZthanh @giving money
YZaahYaaXthanh @meals and snacks
aaZagZaZXthanh @times and dates
ZZZagYYbZthanh chi
jXaaWZbbXthanh hoa
YfZYWZZbfthanh long
YlaZVZbbWthanh ly
YYaaiZaZYthanh tien
fhcYRfZaSthanh toan
feXXVXXajthank
dbWWVWXihthanks
XYYYYYYihthanks .
ibXYaWYhUthao
iWZdYZZaXthap
gXaaZaabZthap huong
USZVhjUjathat
ZaZafYaaYthat #
XZfXiiYVTthat $
UUUVdiWjgthat .
fWbTbZWfethat @asking
YYZaaYbZhthat @clothes and shoes
ZaZaZhZYYthat @deleting
YZZZfdaZYthat @drinks
aYYZfgZZXthat @meals and snacks
YZfYYXbhXthat i
XYYeeYYhWthat in
XgaaYaaaZthat nghiep
WXXYdfYkVthat one
ZZabgYbZYthat ra
ZaZahYaZXthat should
ZZaahZaZYthat to
fVVWdcWdethat was
baUUadadfthat*
baUUadZefthats
YYZZZgdeVthats not
WfYgVYZZdthau
WgaZZaaaZthau @giving money
XVagYZaaethau con
ZUZZgZaaethay #
UkYZjXZaUthay $
cXYfYfaZWthay .
hWaaYabbXthay binh
gWaaYabaZthay bo
iWbbXZbbYthay bong
iWabXZabXthay cai
gWaZYaabathay day
ZWbbZZaXhthay doi
hWaaXabaYthay lop
ddaaXbaaVthay man
jUeZZYZZZthay nhot
VdYZXcaafthay tra
aYcWfeVYcthe #
XbfTamVVdthe $
VbfcUSdcgthe .
SdccZcgUcthe @asking
WadcZZVbfthe @baby things
abWdddYcTthe @buying
abdceaVXYthe @car fuel and parts
cZbZffVWYthe @clothes and shoes
YfWXfdYcVthe @cosmetics and hair
YcacgeXYSthe @drinks
WgVWdYdeYthe @electronics
fcbcYaVYZthe @family
gbXXacYYathe @feelings and greetings
icYaXcZZVthe @friends and flatmates
ZbeXZceYVthe @giving money
aaVagcWdYthe @groceries
cZdZUeeXZthe @health and units
VfcbXbVbdthe @insurance taxes and fees
hVZdbYZaXthe @loans and debts
XgbWggXbRthe @meals and snacks
fUXdabcYbthe @refunds and paybacks
eZXcdeYZUthe @repairs and services
bZZdfZWYZthe @selling and takings
dbYfbaZXVthe @shops and brands
UfXdggYYTthe @sports
WfYXaYdXgthe @subscriptions
badbddXYVthe @times and dates
aaYbffVVcthe @transport
bUeWheaXXthe @wages and income
hdVVWeXZethe @weather and sport results
YZYZhZacXthe amount
XdWXbXeYhthe app
TgYZWbYcgthe bank
ZYYbZZXZjthe best
bgZZYaeaUthe bet
cYYZgYaaathe boiler
WdZZWdZZfthe boss
gbYYecZZTthe bus
WgaaaZaaZthe candles
fYdbbVYZathe car
aaYXaahaYthe categories
WgYdZZaaYthe chair
gXZaZYabZthe charity
eYZZfaZZYthe chemist
fXZabbaaXthe cinema
XhZaYYYZethe co
aYYYehaZXthe coffee
YefYXYYacthe council
abZaXahZXthe currency
XeXhZYZbXthe damage
YZXYjZgZWthe date
YeaabbcYUthe dentist
ZcYZbXZZgthe deposit
iXbaYZabWthe dien
ZdXXaagbYthe difference
fZYYdYaZathe door
ZXcgYZaaYthe duplex
ZfeXYYYZcthe electric
XYXbiiZYUthe end
YZfZZdZZZthe entries
XZZadgaZYthe entry
ZaYXaaXahthe exchange
WdZahYaaYthe flowers
hUecWbZaXthe food
afaaYYaZathe gate
gWbaYabaYthe gig
gWabZabbYthe girl
gWaaYZaaZthe girls
gWaZYZaacthe grandson
WYbZhabbYthe groceries
iYZaYZabXthe guy
fXaaYbaaZthe hospital
eTYcabYZethe house
YZYYfYiZYthe jars
eXYcXYZagthe job
fYddZWXZathe kids
afZaXbbaXthe lady
YaaZWZdZgthe language
ZWgbefTZXthe last
ZYgXXhcZWthe list
agZaXZdaXthe little
gWZdZZZaYthe loan
bbZfYYaaYthe lodger
WgaaZZabZthe logo
gaaaYYabYthe machine
XXaagabbZthe meal
aUfXZfYZcthe money
cfeXZbYaUthe month
aZVjaaZbXthe most
YYafXYpYSthe nao
WgZZYbZZbthe neighbours
gVfaXaaaWthe nho
YZaZhcZZXthe note
ZaZaYZZZhthe notifications
YYXgdYYacthe numbers
deYbbbYaUthe old
WZdcfdWXYthe one
YgaaYabbXthe open
agaaYZaaYthe pair
gXZaXZbacthe plate
cVfYdWXccthe plumber
eYZZYafZXthe pound
YZeYXXaahthe pram
gYXfYaYbXthe quarter
WgaaYeaaXthe rain
aaYgaaZaYthe red
YcfVfcWZYthe rent
ZXgYdZZaZthe salary
VdXYWegZbthe same
fYYZdZaaYthe saturday
WgaaaaaaYthe savings
XgYddYZaWthe school
gYYaYabbYthe shopping
fXZaZaaaZthe staff
gWaaYabbYthe tap
YagYdZZaXthe tax
gWacZZaaYthe team
hVZafYZaXthe tenant
adZZfYaaWthe till
bXYahbZaYthe tip
WgZZcZaaYthe twins
iYaaXZaaXthe viettel
XfYcZaabZthe village
aaXXbaYaithe weather
gXeaXYYabthe weekend
YYdYZfZaZthe wreath
hYVjXYZaWthe year
adZYhZZZWthem
ZcYYicYaWthem #
fmWVdWWYYthem $
cWeTafUddthem .
aaaaXZYZgthem @family
ZdYZYafaYthem @receiving money
XcYaZYaafthem a
ZfZaYZZbZthem cho
ZXYhfZZbXthem co
gXVYWejYXthem khoan
aZZZYZhZZthem thu
VhZZdZZaZthem tien
gWaZdZaaXthem toan
cVWXcYYiethen
bWaaXZaagthen $
XYXYgYYiathen .
ZbVhaXhWYtheo
hWaZXZabatheo $
baYgXXdaWtheo @times and dates
ZYYgaZdaXtheo tuan
YYXkZZcaXtheo tung
gWYZXaaaethep
dUdUbgeUcther*
gXYZaYYZdtherapy
hYaaZaaaYtherapy $
bUfUYgfVdthere
gcZaZYZaXthere $
YadVXeaXfthere .
bUcYdaaZcthere @asking
dYaZYhZaXthere @times and dates
ZaXYZYlaZthere a
hYZbYZabYthere are
aaYaYhZbYthere twice
XYZafYabbthere were
fXYZdYabYthermometer
aWYYYZeahthes*
gXZaYaabYtheu
VgZaeeWVcthey
aZgZYZZbYthey .
VcYYbfYZfthey @asking
WhaaZZbbYthey @buying
ZhXbdbZaUthey @giving money
hXbbZYaaYthey @insurance taxes and fees
ViZZXfabXthey @wages and income
XbYYYeaYgthey @wishing and planning
gXbbYYaaZthey charged
TgZaeaabXthey gave
fZaaYZaaYthey got
aYaagYabYthey only
WhZaYcabYthey paid
XfabYYbbathey returned
bWZaYZbbgthey said
UcWadcXecthey*
YhciVXYZVthg
XgeZYZZbYthg #
WgZfYZZaXthg nay
baYVUUnYhthi
XhXXZZZaethi #
ddXZVZYZgthi $
ZaZZYZiZYthi bam
jWabYaZaWthi bang
hXaaaaZbXthi chung
abYZZaiaWthi co
hYaaZaaaXthi dau
XaZYaaXahthi duoc
ZYXZZYnaXthi ghi
ZZXZZZjaYthi go
hXaaZaaaXthi lai
YZaZaaiaWthi lam
ZahVZacaXthi sao
YXZbYZabhthic*
YXWbiYcWfthie*
kWaZXaaaYthien $
bXaafZabXthiep
bWaafZabXthiep #
VdWfkWdYUthiet
XhaaXaZaZthiet ke
XYXdkWeZWthiet yeu
WXYaeabWhthieu
VaXYgdZacthieu #
YVYXeYYalthieu $
XZaaiZaaXthieu so
WiaaXdaaWthin
ZadVZbgYZthin*
idfYWXYZXthing $
WecbgXWdVthing @asking
YZYZiZaaZthing was
XXiVbWlYXthings
YYfXYYgYbthings .
YZgYZYfaXthings @asking
aaZaaZgaXthings from
YZgZZZeaYthings i
bXYZcbXZgthink
cZaZXZYbfthink .
XYZaXZYdithinking
YYabZZaZgthinking about
faYZXYZZfthir*
WYeeVYcfZthis
VXUUXcjlcthis .
ZaYXaZhYdthis app
aZYYbbhaXthis for
cbfgTdTYathis month
YYfcaaZbYthis quarter
aYbhaZYbXthis summer
XYfgZZZaXthis term
aaYYZahaYthis thing
eWXbfcYYbthis time
ZaYYaaZagthis to
ZaYZaZZagthis too
bcfcbbUWZthis week
XYehZZZZXthis winter
YZZZZZaahthis with
ZZZYabgbYthis work
aaZYZaiZYthis works
XZgiYYWZZthis year
gWZdXXZaethit
gTaaYZabdthit $
gYaaZZaaYthit ba
gXaaZZaaXthit bo
cUaZXabbgthit heo
XcXbgYcZXthiết
aUXcdbZYgthiếu
gaWZdXWXgtho
iaZYVYZaetho $
hVZYXeZYctho .
dfaaVaabWtho ho
gXdZbZZZXtho phu
gVZZYZabdtho sua
ccVVWYdjathoa*
gTaaWaYbfthoai $
hWaafZYaVthoai .
YYZZYZYoYthoat
WSUWkaUqcthoi
gXabXZbaZthoi #
UWaarZbYVthoi $
XZUZfYVkdthoi .
YYaagYacXthoi @correcting
YYZaYeZhXthoi @deleting
XZZZcXYjbthoi @family
XbaaXZagathoi @feelings and greetings
ZZaaZaagYthoi @household things
YaZZdZZgYthoi @times and dates
XXZaYbakXthoi bo
ZZaZYZZiYthoi chi
XYZZdZZiYthoi co
WXZZdYZjathoi con
XYaagYYiWthoi de
aZabXgYcYthoi dung
YZaadZZgXthoi em
ZaaabZZfYthoi k
YYaZXXZiethoi khoi
ZaaaXYXhcthoi khong
hZaaZXZdXthoi ko
WXaZbYahcthoi nha
ZYaZXYZicthoi nhe
kZabWZbYXthoi noi
XYbaiYbZYthoi sua
ZZaaYYaiXthoi thoi
aaZaYhZbWthoi xoa
cZShcYZVfthon*
cZShcZaVfthong
gWaZXeabYthong gia
XZWmYaeYWthong ke
aVeXbgXeWthos*
bWfXbgWdWthose
ZZZZZZZjYthoát
dhcXdaXYTthre*
lVZZYZaaYthread
chdXcaXYUthree
afYZcZaaYthree @times and dates
aagaYYZaZthree things
VgZZeZabXthrew
fXaaYZabZthrift
cdadXhVVXthro*
gYaaZZaaYthroat
afZZYZabYthrough $
YZXgeYZaXthrough on
XgaaZZabZthrough the
eXYYYiaZYthrow
YZZZZgaaathrow out
gbaZXaaaYthru $
XgaaZZaaZthru .
cVfUadWcdthu #
geVUbcYaathu $
cWdbiYZXXthu .
gXZZcZabYthu am
gWXYdfYaXthu ba
aZXgaaadWthu bao
XfcXgWZZXthu bay
ZWfmWYaaVthu chi
XfaZeYZZZthu chu
XfYeZbZbXthu dc
VgZZcZabYthu hom
ViaYZZabZthu lao
ZXabZZZZithu may
YZYgZaZabthu nam
bagXZaXbZthu nao
aYdegXeUTthu nhap
aZYfaaaaXthu nhieu
VkaaYaaaXthu no
gWgXXZabZthu phi
VgaZZdaZZthu quy
YYcfXdZaYthu thang
UpZYVYZbbthu tien
cVffcXYaWthu tu
aZYYgZcbXthu vay
XgYgWaabWthu ve
YaYgYZdbYthu voi
jWaaYZbaYthu y
dbVZeeWWbthua
UdXXdYaaithua #
dbYYdeaYUthua $
YbZZefYYYthua .
hWaZYeZaXthua bai
kWaaXcaZWthua do
gbeYWZZaXthua*
fYdaYZZaYthuan
aXZahVWddthuc
XgZZcZaaYthuc @tools and materials
kTeYbZaaVthuc an
cbZfXZaaXthuc pham
YYaaiZaYYthuc ra
XgZZdZZaYthuc tap
efaYbdXYTthue
XjYacZbbVthue #
afXZfbZYVthue $
gXfYZZZZXthue cau
UZbZjabbXthue con
WiZbYZbbXthue dong
hWaaZaabYthue ghe
gVaaaaabZthue mau
fceYWYZbWthue may
hVaaYZaaZthue mon
iUabXaabZthue nguoi
dfYbaYaZWthue nha
jVZaXYabathue thu
ViabXabbYthue tra
gXaYZaabYthue tro
dgYeXXaaWthue xe
VaVWgUWnethui
XdZZfXYfWthui .
hZYXaYcWethun*
hZYXaXcWethung
hUaaWaaacthung #
fVaadZbaWthung $
YcZZYbZafthung bia
hYaaYYbZZthung cong
cfabaXVXbthuo*
gZdYbYXYbthuoc
hWZaYabaYthuoc cam
aWfaeXZaYthuoc cua
hWZaaabaXthuoc da
fXaaZaaaYthuoc dau
gWZZXZabethuoc ho
hYZZZabbXthuoc huyet
kWaaVaabYthuoc la
YaXgaabbXthuoc men
gWaaaZbaXthuoc nam
hXZaYaabXthuoc nho
hWaaYaaaZthuoc tay
gXaaXabbYthuoc tru
ZhWcaZWXdthuong
YhZaYdbaWthuong #
egYXaXZZathuong $
VidZXZaaYthuong .
XgaaYaaaYthuong chuyen
WhZcXZabYthuong doanh
WiaaYaabXthuong du
XYaZZZZYkthuong ghe
WhaaYabbYthuong le
VjZaZabbXthuong nong
SiZXgZbbWthuong quy
XhaaYaabYthuong them
XcaUiaWXfthur*
XYYYgZZafthurs .
XabWhaXYfthursday
VeYaWabafthursday $
YXaZgZbaathursday .
ffcbXaYaSthuê
gabYZZYZcthuốc
STZalaaagthành
XVZZXajYgthì
XfaaZbabXthìn
WTWXjbWoYthôi
cbZWcXXZgthông
WgaZZaabathù
gbZYZXcYbthùng
iWZZXdaaYthú
adZZWZZYhthương
YhYbcZZZYthưởng
gbYaaZaaXthảo
UeXXVdachthấy
ZfYWbZaadthắng
edVVadYbbthằng
hbWaWbcYZthẻ
XXcdVWjXdthế
eTYdZZaadthịt
cZWhYadZXthống
YbZZYZZZhthời
YYaaYZaZithở
XYXchYdZYthụ
bYdUbcWbethứ
eVaYaZaafthức
VfaZfcZYWthừa
YbYdgXZdWthực
daUbWaUheti
aaYgZaZbXti le
YhaaYZaaYtia
gaYgXZYaXtich
gZaVbaXYetick*
iXZWacYYcticket
nVZaXYbbWticket $
dcdWcVYZdtickets
iXabZabbVtickets #
heZbWZbbUtickets $
iWabYaabYtickets for
jVaaZaaaYtie
cdceUZVYctiem
hVaaZabbYtiem #
gWaaZZabYtiem $
VhZfXZZbXtien #
fiXXacYZUtien $
WUecaZcbctien .
YcYZaefYVtien @asking
WfgWbaZaWtien @drinks
WebiZYZZWtien @games music and films
gZWXcbZZbtien @gifts and occasions
bdYdcabYVtien @giving money
WgdYfaYZVtien @household things
ZWZYYdaZhtien @insurance taxes and fees
gVedYaZaVtien @medicine and doctors
ZbWbfceYUtien @receiving money
eUYYdegXVtien @savings and investments
caccdcWZUtien @school and books
afZaYZaaYtien @sports
YfWacfdZUtien @times and dates
YfYbYdZZYtien @travel
WgZfYYaaYtien @wages and income
deahVUZZYtien an
gWYZYZabftien ba
WdeWfWhYVtien ban
WgeYYaaaZtien bo
iRgeacbWRtien cho
bfXZfWabVtien com
cdVYZWcZgtien cong
VeYceeYYXtien da
VeZdeZZaXtien dau
XfYiWYabXtien day
WhXfcXdYWtien di
bYdUdaddUtien do
WceYZgYaXtien ga
fZefXXYaWtien gas
hbYYYZbbXtien giu
WdWegdXZUtien gui
cgYcYYZaXtien hang
iWZZZaaaZtien hoi
ZXgZZcZaZtien hom
XYZXeffXXtien hui
WhZZYaaaatien huu
iWZbZZaaZtien khach
gWaZZZabZtien ky
ZgYhTeYXXtien lai
XldYWZZaXtien lam
gYZbZYZbYtien loi
fXeZaYZZYtien lop
eaeadXYaUtien mang
ZjcZWbZbVtien mat
VhaaZYfaXtien may
XafWXYcZftien minh
SneZYYaaWtien mua
VlYbVeZaWtien mung
hTabcWaWetien nha
aaVibYaaYtien nhat
ZZgWZabbZtien phan
jZXXhWZZXtien phong
idYYXZaaYtien qua
YZXgZdbaYtien r
fZZZYZabZtien rac
UcYdbeYYctien roi
ZeXYfXcZXtien ship
ZgYeZXYZatien sua
YZaZWZeYgtien te
XiaZWaaaZtien thai
UjaXeZabVtien thang
aaXgeZYbWtien thit
ZZXbfeYZXtien thu
XffbZdXZVtien thue
dZedXcZaUtien thuoc
WfXgdbZZVtien thuong
fXYYeZZbYtien tieu
UeYageYZYtien tip
WhZaXcaaZtien tour
SghXbXXaftien tra
fWddYZXaYtien tu
aZgZaZZaXtien tuan
fXXZXefYXtien vang
YZfXdabaXtien vao
XYccXaZZgtien vat
aZXhadZbWtien vay
chcaWWZZZtien ve
WgfcXYYbWtien vo
ZdeafbZXStien xang
beZXedYaVtien xe
YYaaYiaaYtien xoa
dcVVaWgXhtien*
ccVVaWgXgtieng
ehZacZYbQtieng $
XZYYbZcZhtieng .
eYYYWXhYftieng anh
XfZZYbeaWtieng duoc
WbaagbZbXtieng ruoi
aZaaZaXaftieng viet
facXVWdXftiep
hWeaYZaaYtiep @people and firms that pay
gWeZYZaaYtiep khach
bceafVVVdtiet
deWehXXXWtiet kiem
ZXhjWWXXctieu
YZbgZaZbXtieu #
eVYXWZZaltieu $
kVfcUXaXatieu .
aaWgaabbWtieu bao
hZZeXaZZWtieu co
YXaZZaaahtieu de
YZlVabZbVtieu gi
hZaZXYZaatieu go
aaWfaabbYtieu het
ZZiYZaabXtieu hom
YZXiZbabWtieu khoang
YZaiaZbbVtieu may
ZbWhZaYaZtieu nhieu
XWYiWaaZhtieu qua
WdbfZZabWtieu thang
YYfdZaYaXtieu tu
gWYYaZZaftigh*
cYYYYZZagtight
fXZacZaaXtights
WhaaYZaaatiki
YhYZdYZaXtikt*
YhZadYZaXtiktok
agUfVbXactil
XYYcZZZaitil #
agZaZZaaXtile*
bgZaYZaaXtiles
XjZaYabbXtill $
ZYXZYeaagtill friday
YXgdZZZaXtill now
aXpUWZZWdtim
ZZhaZYZbYtim ho
YYobXWYZYtim khoan
ZZgZZYabZtim may
fWYdcZZaYtimb*
bcdVYXYeetime
XfZZYYaaftime #
ZXVbZWahftime .
fZcXaYWXgtime @asking
fadaaZXZXtime i
dYbZUeWYftime*
dYdbUeXYdtimes
fYaaZZabYtimes $
aaWgbaZbYtimes did
dacZUbhUbtin
lWZaYZZaXtin $
YXYYaYibbtin nhan
YgYZYYXYjting
YfYZYYXYjting ting
XZThddZaatinh
eeaYXfaYVtinh $
YZYYYiZeatinh .
eYZYhZXXctinh bang
gYaZcaYZXtinh dau
WXZiWZaaftinh gium
ZZYlZZYaWtinh hinh
XYafZaaaatinh ho
baZaYhZWZtinh khoan
ZZZgYXagXtinh lai
WXbZYZaaltinh mua
ZaaZZhaYZtinh nua
fXZfeXZZVtinh ra
XYaahZbbZtinh them
WfYgYadYWtinh tien
ZaZhZaYaYtinh tong
XaaZkaYYYtinh vao
gZZaYZaaYtins
deZZeZbWVtip
dfWXcZXYdtip $
iTYYedYZatip .
hWZaZabbZtip for
WhdZYYabYtip from
ajZaWZZaYtip jar
bfdYaXYZZtipp*
XiaaYaaaWtipped $
XfeYZaabWtipped me
gWaaYZabZtipped the
UicecYaUZtips
VnZZXZaaYtips $
UkeZVbYXctips .
YhZaYZabXtips tonight
hcZZXZaaWtire
eXYYWYYditire*
aXYYXZYdjtired
ZaZZZZYdftired .
XYZZZZbahtired today
hYaaYaaaXtires
hXZeYZaaXtith*
gXaaZaaaYtithe
hXaaZaaaYtithe $
bXfgVXYYdtiêu
ViXiWeZYWtk
ZZZYZZZZjtks
ZZYYZaZaitmrw
WbebbVWXito #
YXVboVXYeto $
YfVfVWbecto .
caZbUWffYto @asking
dadXWafVZto @correcting
ebXYXXhXcto @deleting
iTbdbXYYbto @family
cgYYeYZYWto @feelings and greetings
bWWbaYWdjto @giving money
gXZYdfYZVto @meals and snacks
fXaaYaabYto @people one pays
jWeXVYZZdto @places
gSbXZacadto @receiving money
hXZZYaZYeto @savings and investments
WYfikUYVXto @times and dates
ZZZZfZXZdto @tools and materials
ZVWbbZXeito @wages and income
dWfXWZYagto @weather and sport results
diYZVZhZSto a
YZYWYZjdZto add
ZZaaaaYgZto ask
cXZaXZaagto buy
gXaaYaaaYto dad
YZXiYaaaZto date
abZZaZgZYto delete
YZZaYaZahto dollars
ZYZafZaaZto education
ZaZZaaWajto excel
fXYbYYaacto get
cYYabgaXYto go
XYbakYZbXto last
ZYaZXZeafto len
WhaZZaabXto loi
fYdZYaZaYto mama
TjXcaXYdbto me
fXaaWZaYeto mi
hTccUVXdhto my
ZaZagaZaZto necessities
aahXYZYbato nhat
fXaaZaaaZto office
hXbbYbaZXto ong
aWWcWbWeito pay
cWZaefZaVto pho
YZZaiaZaYto play
YZXYaZhYeto put
dgZZWaabWto roi
YZZYabaZgto save
gYabYaaaXto savings
ZYXYecfcVto say
cadZWafYXto see
ZZaZfYaYcto that
hdYYbWVabto the
XZXdYYdYito this
abZZaZgYYto type
ZZWYcaiYato write
YaYYYZfgYto you
abZZXZaagtoa
bfcXReXWhtoan
YZZaXYZbjtoan #
ZcYZWeZZftoan $
hUYcZaYactoan .
aZgXZZaaZtoan bo
WiabXZbbYtoan lai
edaaVZbaYtoan not
VgZZZebZYtoan tien
bWZZZZaagtoan*
bWZaZZaagtoang
gXaabZZaXtoast
ifYXUZZZctoc
gWZZYZaaetoc #
oSaaXZaaXtoc $
SjaaZaaaatoc cho
jWaaYaabXtoc do
cgbYbaTVftoda*
cgYYbaTWgtoday
XmYZWYbbYtoday $
ibbaaXUXetoday .
YgYYYdabXtoday i
YYhYZdZZYtodays
gUaaYZYagtoei*
fVaZYZYahtoeic
jXZZYaaaYtofu
acVgYYdcWtoge*
abUgYXedWtogether
WZceXXZcftoi
VifUVXfYdtoi #
fYfWcVXWgtoi $
YZYUdeUdgtoi .
XXaYeXcZhtoi @groceries
XbbgWZYZdtoi @times and dates
YYbXZXfagtoi @wishing and planning
XXYeYaZagtoi cuoi
YYgYcaWbbtoi ghi
XYemaaXZTtoi gio
UjdeVXXYctoi nay
hceVdcWXTtoi qua
YhccVYZaZtoi thu
iXaYYZabZtoi vs
jWaaYaaaYtoil*
jXaaYZaaYtoilet
WcYbYYZZjtold
YcZZZZZZftold me
haZZZdZZVtoll
fbaaYZaaXtoll $
gaXdWZYXgtom
fWaZcaZaatom #
kXZYWYZZdtom $
fYaaZZaaYtom @refunds and paybacks
gWaaZZaaZtom back
fYaaZaaaYtomato
ZXXXYZYfktomo*
YXXXYZYgktomorrow
YaYYZZZYltomorrow .
bZZZbgZZXtoms
jVXoWcWaRton
kVaYYabbYton $
YZYjaaabWton bao
YZZhbZaaYton het
XZZhaabbXton may
aZYhZaXaYton nhat
YaZgZaabXton nhieu
gXaabZaaYtone*
gXaaaZaaYtoner
dbQqdWYXVtong
egZVfYZaTtong $
XZYiYZXYhtong .
aZXhbaabXtong bao
YZWoYaYaWtong chi
fVYfeZYaVtong cong
kXaYZaZaYtong do
ZZZhZaZbYtong hop
YZYmZaZZXtong ket
XZaZhbZZZtong la
ZYXjaaYbXtong may
ZaYgbaZbXtong nhieu
XeVnXaXbWtong thu
XYWlZaZbYtong tien
XjWXXXZZitoni*
WiWXZXZZitonight
ZiZaYZabWtonight $
WgXXaYZZitonight .
aWYWcacaftoo
XhZaYaaaZtoo $
bXeXXZfWetoo .
bXWaiXYZetoo @asking
YYaZjZaaXtoo many
bicWbaXWZtook
WgZZXZaZgtook #
eiXZcXaaTtook $
XfaaaZbbXtook all
fXaaYabaYtook it
jVZaYZbaYtook out
geXYWdYYbtoot*
fdXYWcYYbtooth
dfZZYbZZWtooth fairy
ibafUaWXZtop
VecgXYYZbtop #
nUZZXabaXtop @repairs and services
nUZZYabaXtop up
cXZZfdYZXtorc*
cYZZfdYYXtorch
dXZaXZaagtorque
ZcXeXXXZitot
aZPndabXXtota*
bbQnccaXVtotal
fYZhVZabWtotal $
cbVcgVcWbtotal .
YYWldaYbXtotal for
ZcYhYaZbYtotal from
ZZYgZbabYtotal since
ZZYhaaZaZtotal this
XXVfcZcZdtotals
ZZXgZaabZtotals for
YhZfXhXYTtour
WgZaYeaaXtour #
cgZacYZZWtour*
fYZaYaabYtourist
bgaaYYaaXtournament
agaaYYaaYtournament $
ffZdWYZaVtowa*
XfdZYZabYtoward
gdXeXYZaWtowards
gcZaXZaaXtowe*
jWaaZaaaXtowels
hXaaZaaaYtowels $
bdZXVeXYftoán
dVXbgZcYatr
hVYYfZZaZtr #
gXbaXaabXtr @selling and takings
ZZWhdYZZatr @wishing and planning
ZaWhdZZZatr chua
iYbaVbbbWtr giam
gXbaXaabXtr sale
dfbVadWWZtra
YnXVaYYXdtra $
ZbdVajWWdtra .
hWZZYZZZctra anh
iZXZbXdaWtra bang
jWZaYaZbWtra bot
hVeWXYZaetra chi
ZWYZhaYZdtra co
gaabYXZaZtra coc
WlaaXZbZXtra con
efdXaYYaUtra cong
dTYZebaZdtra da
fXcaYZabZtra dai
bWYZgcZaYtra dau
adZaWgZYYtra hang
fVYYXcYagtra het
WgZaZdaYZtra khach
ddYbcdYYTtra lai
XhaaYaabYtra luon
kWaXTWabftra luong
ZXiZZZaaZtra may
XhZZeYaaXtra minh
gWZeZYZbXtra ngan
eheZZXaXTtra no
bhYZYYYYdtra not
fXYZYZfaXtra phi
WcYZXlaZXtra roi
cadbacYZUtra sua
hXYYZdZbYtra thang
UcaagZbbXtra them
iWdcXZZZYtra tho
affZRZabatra tien
gbYZfYZaVtra truoc
YXZaYkaaYtra xoa
faYYZZZbbtra xong
fWYZXYfZdtrac*
gWZaYZeaXtrack
hcYZaYZZYtrad*
fYZZZZYZftraf*
fXZZZZZZftraffic
ehaZUYWYetrai
fdZabZZZWtrai $
hWaaYabbXtrai @groceries
WhaYaabbYtrai bieu
XfaaaaaaZtrai gui
ZgaZYaaaYtrai phieu
VhaZZaaaZtrai ut
edUabbXXctrai*
gXaaZaaaYtrailer
hWaZZabbXtrain cost
XXaaYabahtrain leaves
gZZZXZZaatrain to
gXaacaaaXtrainers
eabhYZYVZtram
chZZYZaaWtram $
bVXjYYZYgtram .
YZZhYbaaYtram tien
hWaaZZaaZtram xa
bcXXZWXfgtran
hWaZXZabatran $
edhWcWYUbtran*
cUZZeZaactrang #
hcYaXaabWtrang $
ZZpYYXYYXtransactions
ZZmZZYYYYtransactions .
gYaaYaabYtransfer to
ehYcWZZaUtransferred
cjYaWZZaVtransferred $
XYYZYaYamtranslate
afZaXaabYtranslation
iWYZfZZZXtransport
gXYZfYYZYtrap
eYZaYfZYZtras*
eYZaYfZXZtrash
cWYYgYYhWtrat
bXYZgYYhWtrat .
bgXdZXcYXtrav*
agXcZXdYYtravel
WgZabZabYtravel .
fWaZZaaaZtravel insurance
bgZZXeaYWtray
ddcbXWgXVtrc
agZaYZaaXtrc $
hidZUWZaTtre
dgZaWYabXtre #
dddYXfYZVtrea*
hXZaZdaaWtreat
bYZZZfZaYtreated
gXaaZaaaZtreats
fXaaZaaaZtreats $
cfYYcdZZVtree
YdjbSYdXZtren
YYjXYZXagtren #
ZVjhXYYaYtren $
kUYZZXXYitreo
hYYcebZYTtri
hXaaXZabZtri $
cgYZXbYYatrial
iWcZWZdZXtric*
hXcaXZaZYtrich
bXbgbVZXetrie*
iVYZXZZZftriet
iWaZYaabXtriet san
UacgcWbYbtrieu
WfWiYZYabtrieu .
ZaYiZaabWtrieu @wishing and planning
aheZXZYaXtrim*
fafbTXYYctrip
hVaaYaaaatrip $
dWdYYZYagtrip .
affZXXaaXtrip*
cbZgXaabWtro #
ehZYXZaaWtro $
TlZYXaZZdtro cap
YfaaYaaaZtro dau
acVYfZVXjtroi
abXcfWWXgtroi .
dZZZYZZZftroi dat
dcYYVYaZgtroi mua
YXaZZaaaitroi nong
fYYYXeZZctroi oi
YbZbgXZXctron .
gWaaZaaaYtron @health and units
hWaaZYbaZtron bo
hVabZaaaYtron goi
YcdbUbZZdtrong
aVbZZaaagtrong #
YagcaZZbWtrong thang
YYffbZYbWtrong tuan
WiZZXZaaatrong tui
WcXfXYZbgtrong vi
cgZZYZZaYtrousers $
gXaaYaaaYtrow*
gYaaYaaaYtrowel
fXWhjaaXPtru
oWaZVYaaZtru $
aZZgYaabYtru chi
YZZhZaaaYtru het
lUaZVfaaXtru luong
gWZZZabbYtru thang
UbZdiYZbXtru thue
WYYdgdYaYtru tien
ZfXdZZaaXtru xang
gbaZZdXWbtrua
ffXXVcZYctrua $
WdYYWgXXitrua .
gWaaYabbYtrua com
jaZZXaabWtrua nay
jVZaYZbbYtrua thu
bcbWbXXYitruc
eXcZWZZZftruc dem
jVZaZZaaYtruck payment
XhZZYZZactrue
jXaaYZZaYtrun
jXaaYZaaYtrun chi
agZbXeXVbtrun*
afZbYeWVbtrung
iXYZVZaadtrung #
eeYYdVaZZtrung $
YVWYigYXftrung .
YZXlZaZcVtrung binh
YgfZZYZZYtrung de
VkaZZYbaYtrung lo
ZZYaZhaYZtrung roi
WfZZWYabftrung so
dgZZWXbbYtrung thu
VjbaXYbbYtrung ve
faaaXZbbXtrung vit
efWXbXYactruoc $
ZXcefccXStruoc .
iVZaZaabZtruoc @giving money
iYgYVYYbXtruoc co
kXgZVdXZUtruoc do
XZiYaaabXtruoc mua
aafXaaZbYtruoc thi
bfVWXdXectruong
fdaZWZaaXtruong $
afZZXZZadtruong .
ViaaZabbXtruong thuong
WiZaYZabZtruong tra
gWZZYZabctruot
gYaaZaaaXtrám
cbbWbXXXitrâm
XcgbVYcYbtrên
gWaYZcaaYtrì
XaZbYjaYYtrùng
iWZYcZaaYtrú
SkcXbWYaftrúng
YcWhcZbaVtrăm
fXaaZZabYtrượt
cWZaXZabftrần
fXaaYaabYtrắng
fbYeVZaZZtrọ
fYaaZZaaYtrọn
acYYdXXYgtrời
YZbZZaYgatrở
VkYaXZgYYtrợ
eSdXbcZZdtrứng
cXXehabYUtrừ
cXjZaXaXZtu #
hddZWYYaWtu $
YeXXeYXgXtu .
ZaYZYdgZYtu @asking
hWaaZaabYtu @buying
VgddYZZZYtu @family
bcYZhcXYVtu @giving money
ZdhZXYYaYtu @people and firms that pay
cbcdXdZaVtu @receiving money
TafhYZYZbtu @times and dates
gWYacbZZZtu @wages and income
WfZadYaaZtu bep
fYZaZbaZZtu bo
WafaXZYgYtu cong
XeeXZZYgWtu da
WWifYYhYUtu dau
XYZZZaZZktu day
aaZaYZhZXtu doi
YZciZaYaVtu hoi
ZYbgZZZbYtu hom
ZZbhZaYaXtu luc
XgaYZZdaXtu nam
baWhaaZaXtu ngay
iVZZZaaaZtu nguyen
YYZZZeYZgtu nhien
ZaagaaYaXtu tet
XhZfZXZZYtu tho
YYXgZeZaYtu thu
WhZaZdYaYtu tra
YZWWXZgmVtu tu
faeXXZaaXtua
ZbhhTXYXbtuan
igXXXZabUtuan $
cbahWWXYctuan .
WiZZYaaZZtuan @refunds and paybacks
WjZYYabaYtuan ck
abjhYWVYXtuan nay
YbhgYXYaVtuan roi
WVYXYZbaotuan sau
adceWdbYTtuan truoc
fXaaYZaaZtube $
ahVYeZWYetuc
akZaWYZbXtuc $
XdcXXcZZgtues
ZYZZZZbZhtues #
ZXeVgbWXftues*
ZZeVebWXetuesday
ZccWfbXYbtuesday .
WacbYXZcftui
XeZYVZaahtui $
UfXcdYXZftui .
ZZiYYaZaYtui coi
YafZZcWYdtui ghi
YYdZYfYZctui nhap
aUYZfYafbtui nho
ZgZZaaabWtui quan
fZXdWYZZctuit*
faXdWYZZctuition
hWaaYaaaYtuition fee
WhaaZaaaZtuned the
aYgdaYbeRtung
dYgbYZYaYtung @times and dates
ccWTYZgXgtuoi
gaabXYabXtuoi #
ZlaaWZZbVtuoi $
UeYXYZXZntuoi .
YYYXZZhaftuoi roi
gcaaXYaaXtuon*
gcZaXZaaXtuong
gWaaZaaaZtuong #
hXZbZZaZZtuong $
ebVUaVeZhturn
YYZYYYeZjturn off
ZeVcXYWchturn*
WgXXYaYdfturned
WfZaabacXturned @repairs and services
bfaaZZZaXturned into
WgaaaaacXturned up
ZhWcVXjXZtuto*
gVaaYZZactutor
fXaaZaaaYtutor for
WfaaZaaaZtutored
ZZYYZZkYYtutorial
WhZeYZZaYtutoring
chYXXYWXjtuye*
bfaZXZaaZtuyen
YZZZZaXYltuyet
iXaaYZaaYtuyp
iXaaYaaaYtuyp $
fYaaYaaaYtuýp
chYZYaaaXtuấn
aZgdWZZYbtuần
ZdYXWYfZgtuổi
iUZaVdZZctv
iWaaVZaadtv $
XdeZfYYYXtwen*
YZeZhZYZYtwenty
YdbXUmXXctwic*
YdbWVmXXctwice
XdcYXkXYWtwice .
ZYZaZYabgtwice today
dfZZZYaaXtwin*
bgZZZYaaXtwins
hWfZYZZaXtwo $
eVWddbXYetwo .
XgaaZaaaYtwo @school and books
WgaaZZbbZtwo @work done for others
ZZYaaagaYtwo people
YYZZaaabgty #
eXXXeaYYfty .
YYYYYZgafty gia
YZYkZaYbYty le
WjZaYabbVty tra
YaYXZYkeWtype
aaZYaZiYYtype .
XWdYhfYcVtype*
XWdYgfYcVtyped
YYZahYabXtyped #
WXZaldZYWtypo
XYabjZaYYtypo $
iYYYbdZZWtyre
gXaaZZaaZtyre $
fWdYXZZaetyres
hXabZaaaXtyres $
ceVeUXaXgtài
YYYceZfaXtách
gXaaZaaaYtét
gVcXabVWitên
WdiWWZZZctìm
dbYgXYYZbtình
ddYYXYYfbtí
ZYUeaebZbtính
fZaYXYaYetông
cfYcXZYZatúi
XbXbeXYZhtăng
gXZaXdabXtơ
fYbceYaZVtư
hXabXbZaZtưới
gVaZYbZadtấm
ccecXcYaTtất
gZZXbYYZdtập
hXabYaaaYtắm
XWXdYYfYitắt
gadYYZaaXtế
YhbZYZabYtỉnh
gXbbYaaaYtố
iXaZYZaaXtốc
bfZXbaVbbtối
fWVkZaYbWtốn
ZcYYZaYagtốt
cgZbWZabXtổ
abTldYZZVtổng
YWefTXXcitới
fdZZXYZaatờ
YgYZaaYZdtức
YaddZWddVtừ
eXXWUbebftự
XXXfYZcZgtỷ
bZYYbYcXhu
bgaaYZabWu #
YZZZYZYYlu .
ZZZYZZcZgu do
ZaYZYafZbu read
VWVakVachua
decbYdYYTuber
ZcZZZfaZYuber .
cXYgZZaaYubers
ZgZZaYdZYuc
iXZaYZaaYudem*
iXZaYZaaYudemy
fXYYXYZgdugh
cYZaZXagZuh
bVYeeaabYui #
YcYYZZZZjuk
YiZZXcaaXuncl*
agZZYdaaWuncle
YYeYiZfTYunde*
VafZjbVVaunder
VagfUWXahunder #
YafZhYWZYunder @buying
ZZZZhYZaZunder @giving money
YZcZhZYaYunder education
ZaeYgYWZYunder necessities
YZcYfcXaYunder play
YaZZYYnYWunderstand
XYWYVohbVundo
ZZYZZjgVYundo .
ZaZaYkZWYundo that
YZZaYjaZZundo the
XgaaYaaaZunem*
XgaaYaaaZunemployment
hhcYaWZaTung
fdYZcYZZWung $
gaYcYYaaXung ho
gWeYZaYaYung tien
gaZcXZZaXuni
gcaZYZZaXunif*
gfZaXYaZYunio*
gfZZXYaZXunion
gYaaZZaZZunion @wishing and planning
gYaaZYaZZunion dues
kVZaYaaaYunit $
fYaaZaaaYunit*
gYaaZaaaYunits
fYaaZaaaYunits .
agaaYaaaXuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
hVcbZXZZcunti*
hVdcZXZZbuntil
fZYaXZbbbuntil the
YXYaXaYZmuoc
YXZaYaYZluoc gi
agXYYYYZguon
WacfdUWXguong
bWaXWabciuong $
WVeZhYYYfuong .
YeXZXZZbguong thuoc
VdcfaWVbeup
XbcWZZaZgup #
ciXWaYZYcup $
faaaZaaaWup a
YgaaZZbaYup and
cWYZZaaagup at
VfZZXZaafup for
cafgUWYZaup the
VaVgbYYZhup to
gYaaZaaaYup with
WaZZiXYYgupda*
XXaaiXZZeupdate
YZabhZaaXupdate the
cfabXZaaXupgr*
ThYZdZZacupst*
UhYZdZZabupstairs
WgaaZaabYupstairs $
YZZZYZZZlur
gVaacaaaXure
adYdVaYXfus
bhZaXYbaWus $
hYaaYaaaYusb
WcaXlXWXfusd
afaZZaaaYusdt .
YaZYWajXduse
YZYYaZhZbuse @times and dates
YZYYaZhZbuse this
hbXYVdZYcused
VhaaXeaaXused my
fYaaZaaaZusual $
YhbXccZcSut
VhaaYZaaZut cho
hYaaYaaaYute
YfZZZZZZcuốn
XZbeZZXYgv .
fYZZZdZaYv bucks
geceUbYYTva
UkZZZZbbZva #
jVZaYZaaZva @tools and materials
jVZaYZaaZva luoi
fXaaZaaaZva sam
iUeZZYaaYva xe
dfdYYbWXYvai
fYbaXaabXvai #
hcZaXZabWvai $
ZfYdYZaaYvalentines
fYZZZabbYvali*
gaZaYZZaYvalo*
gaZaZZZaYvalorant
gUZZYZabevan $
gXZaZabbYvan hire
ZfaZYabbXvan nghe
ceaaXcaaVvan phong
XZYZaYfYfvan tay
caYWbdaUgvang
fcZaUZaabvang $
XYZXZbaajvang gio
faZaXaaaYvang*
faZaXaaaYvanguard
bUWYjWecZvao
VXXYgXWifvao .
ZaWhYafYYvao @asking
YZZajYZZYvao @deleting
XYZYhZYafvao @friends and flatmates
iUfYdZYZWvao @savings and investments
XYZZjYYZdvao @tools and materials
YZXfeZYaZvao cai
XZYccZjXXvao dau
YZYahZaaZvao giao
YaaZiZYZZvao huong
YZYejYZZYvao khoan
XYWZjYhYXvao muc
XYZYhZYafvao nhom
kXZZXabbXvao quy
YiYaXZZbZvao tai
ZaZagZZaZvao thiet
XXYZfZaafvao thu
gXaaYdZZYvape
cbbZeVcWavat
iWaaYabbYvat cho
hbZZXZabYvat so
mZXXVXYZfvay $
VWfgYXhVcvay .
ZabYaZfZZvay ?
UjXdXddZVvay ban
fWYcZabaZvay co
fWYgYZabYvay cong
hVZaZbXfXvay di
XfXaZZfaXvay em
UnaaZaZbVvay me
WjYYYZXafvay ngan
aaZaZgZaZvay xoa
gXZaZcaaYvbuc*
gXZaZcaaYvbucks
gWYXXZYZjvcb
ffXZcZWXave
elYXdXaaQve $
eZchWcXYVve @asking
YYaZYabahve @drinks
ZhZdXYaZYve @feelings and greetings
jWZaYaaaXve @games music and films
jUadXbaaWve @places
iVaaYabbZve @selling and takings
iVbaWabbYve @sports
bWaZfeZZXve @transport
bUaagdaaWve @travel
caaaXYZfZve @wishing and planning
jVZaYaabYve ban
aVaagZbbWve bao
YYYiYaZbYve bieu
afbaYaaaXve ca
UlZZYZaaZve chai
iVaaYabbYve cua
iWabYaaaYve dai
gVahXZaaVve nha
YYaZYabahve nuoc
fXcZYZabYve phep
bbdZXXYYgve que
XhaZWcbaYve roi
hfWYReZZbve so
iVZadbaYWve tau
hWaZZaabXve tet
hVaaZaaaYve tham
ZgaZYabaYve thang
iWbaWaabYve vao
caaZWXaafve vinh
gWadYaabXve vn
fUcYcgZZUve xe
jaYZXZaaXve xem
gYZaZabbYvegetable
efYZbYZZWvenm*
ZhZaYZaaYvenmoed
WjaaYaaaYvenmoed me
iVYgWcYZXvenu*
iWYgWcYZWvenue
YYYdYYdZfvers*
YZZYZYeZgversion
ZZaZZZZahversion #
bdYYaXYYhvery
ZZZZZaZZgvery @asking
ZZZYZaZZhvery much
fXaaZaabXvet for
gXaaZabbXvet out
YZgYaaaaYvet visits
acWWcehTZvi
hWaaYaabYvi #
VeZZWeZadvi @family
ZZbaYfaZZvi @people and firms that pay
VeaagXaaYvi @people one pays
YXabhZabXvi co
VfZYXZZbhvi con
YYZYYZoZYvi du
gdaZXZYaYvi lam
fXaaZaaaZvi sinh
YfbaZYaaYvi tai
jYZZYZabXvia
gaZaYZaaYvia he
lYeXbXYZVviec
lXZaVYabZviec $
gcYZYZbbWvien #
pWYZWYabWvien $
WgYaYYZZfvien .
XdecfXYYWvien phi
kTYZZeaZXvien*
jTYZbeZZXvieng
iWaaZYbbYvieng dam
ZfVVdUgXgviet
bcXXbZWZiviet .
VjaaYaZbYviet bai
XhaaZaYbYviet kieu
hXYYWXfYfviet*
YZYZYZfYhvietnamese
jXaaXZbaXviettel
jXaaXZbaXviettel $
XYgYXYYZjview
iXcaXZZaYvinc*
fbXaTYYfcvinh
fXaaZabbXviol*
fXaaZaabXviolin
YfaaYZabYvios
WhaaWZaZdvip
gZfYWXYZcvisa
bfiWbYYYUvisi*
UfiXeYZZWvisits
hYeXcWXYavit
ZZaafabaWvit #
jYaaXabaWvit $
gXaaYZbbYvit lon
fWcZeYZZXvita*
gVZaadaaYviếng
acYYaYgYbviết
iXdYbYYaXviệc
VhXYYZYZkvl
WhYYYZaZevl .
jUZcXZabZvn
XYYYeXhWfvnd
XhZaYZZbZvnm
jVZeXZZaYvo #
jgXYTYZZavo $
XZbYYXXeivo .
XdWhXdVYdvo @asking
VhbaZZaaYvo ban
gXXgZZYbYvo cai
YhYYdbZZXvo cho
eYZfXYhYUvo chong
ZZXhXZgYYvo dau
gWaabcaYYvo di
VkaaXaaaYvo dua
YZXafYdaavo khoan
WiaaXaabYvo lon
YaYYlYZaYvo muc
VjZZYabbZvo phat
iUYfXZaaYvo tien
XiYZYabbYvo tra
YYZYbeYZgvo vao
hWXfVXgaXvoi
fafXXYeaVvoi #
VkYYYcYZcvoi $
TUXTbVrgfvoi .
kTYYacXZfvoi @family
fWYgcWbZVvoi @giving money
lUZcYdZZWvoi @groceries
gWeZYaZaXvoi @health and units
gXabYaZaZvoi @meals and snacks
kUZbZYaaZvoi @people and firms that pay
fXWgYYadXvoi @receiving money
dXahWXYcavoi @times and dates
hWaaaaaaYvoi anh
kUYdYYdZWvoi ban
fYaaZYaaZvoi bo
gWaaYaaaZvoi but
gWVgcXcaWvoi chi
ZZaXadXafvoi chong
hVaaYaaaZvoi khach
dYYgZZZaXvoi ky
gYZZZaabYvoi may
gWaaZZaaYvoi nuoc
YedgXZVeVvoi thang
jXaZZZZaXvoi voi
ebZZYYiXXvoic*
gYZZYYiYYvoice
aZaaXgaZZvoid*
aZaaXfaZZvoided
ecXeceXZUvon
daZYVeYZfvong
fXaaYfZZYvong co
gXaaaZabXvong hoa
eYZZgZZaWvot
hYaaYaaaYvot $
WdXYfbaZavoucher
iWaaZZZaXvps $
hWSracVZSvs
iXaYYZabZvs ban
fYaZZZabZvs con
ZaWiZZabZvs last
fYYbaaZbYvs may
bWbecgTYbvu
jUXYXeZZevu $
ZZbjZZYaWvu nay
cYbYeeXcUvua
XZdadjXUZvua ghi
ZZZahYaZZvua nay
YZaZclXVZvua nhap
VWcckbWfUvua roi
kSbZdbZaVvua tra
fUWXbYaajvui
eWYZYYaahvui .
YYYZaZbahvui ghe
dXYZYaaagvui ve
ZiaaXZZbXvun
YbZYdXZZgvung
bcUiWYcYavuot
gYYaXhaXYvut
afecUbYXZvy
YhaaXaabYvy $
haXXecZXYvé
bZYYfeWYbvì
YdaaUahYaví
ZdUdfUbdZvô
gYaZZaZaZvôi
bbXgZaYZavượt
becaabYaVvải
VUddbXfbcvậy
hWaaYZabYvỉ
caYZZZYhXvội
hVaZcbZaXvỡ
eZYZdcacSvừa
iZaWeVbXZw
gXZaZabbYw #
gXaaYaaaYw @friends and flatmates
ccZZgYZaWw the
eXZZYfZZYwaff*
UlYZeZaaWwage
WkaaYZaaYwage $
fhYaVYaaXwages $
bgYZXZdaXwages .
WgeZZaZaYwages in
eVYYaZbnTwait
ZZZaZZafawait dont
ZaaaYZYhYwait no
dXXbWYZdhwait*
fYaaYabbZwaiter
ZVXcXYZeiwaiting
aWYZYZadgwaiting for
YZaaZgaZZwaiv*
YZaaZgaYawaived
YXZZYZaakwake
XXaaZaabhwake me
WgaZYZZadwalk
YgdZdVYXbwalk*
ZgZZWYZZfwalked
XfaaZaaaYwalked the
hXaaXabbYwalker $
ZgYdYZaaXwalking
dYYYXeYYgwall*
iWaaZZaaXwallet $
XVcbUeUghwant
XYaaZZaZhwant #
XZZaaaZagwant a
ZZZZYhZZcwant the
eYYWZZXciwant*
gdYYaYYYbwanted
hVZZcYaZbwanted $
aTaXaaYdjwants
ZXZZXabaiwants #
WXaaYdaagwants a
YYaaZbaZgwants his
jXaZYZaaXwarm
YYZZZZaaiwarn
YYZZZZaaiwarn me
ZXZWocUbYwas
cUXWlZaYdwas #
eVYYpWaZVwas $
YZaagZaaZwas actually
YZZahYbZYwas cash
ZaZZhZZaYwas euros
XYVWlZZiWwas for
ecYZYgZZVwas free
XgZaYaaaYwas good
YZZajZZaXwas in
XYZdidXZWwas last
ZaYZgZbaXwas monday
ZWWZjfbZVwas on
ZWZajZbbWwas only
caYagXaZYwas sunday
abZaZZZfZwas talking
ZZhdYZZZXwas that
XXiedaVcUwas the
YXaafaaaawas three
XaXYiYeaYwas yesterday
kZYZXbaZXwash
iXZaYZaaYwash $
dfYYXYZZewash*
egZZYZaaVwashed
XgZaZaaaYwashed @family
XgZaZaaaYwashed dads
ZXXYfgYgUwasn*
ZWXYfhYgUwasnt
YZabZgaZZwasnt me
gWacXYZZdwast*
fWacYYZZdwaste
fdZZWeZZWwatc*
gbZZXbZZXwatch
jWaaYZaaYwatch $
gaYYbXYYewate*
fYYZcXYYfwater
eUZaWZaagwater $
haaZYZaaXwave
hXbZYaaaYwave $
eXVXcXgYeway
dXaaWYZaiway .
dYXYYYhaaway to
aXddVbYWiwe
WabbacXYfwe @receiving money
ZXZYZdZafwe @weather and sport results
XcZZYYaagwe won
YfXXZZYZiweat*
YfXXZZYZiweather
aaYYbaYafweather tomorrow
UeXYYefYbweb
WbYZeYZafwed
XbZZaZaafwedding #
fbZZYZbbXwedding $
YgZYZabbYwedding balance
hVaaZaaaZwedding envelope
fZYYdYZaYwedding gift
XfZZaabaZwedding money
ZXfeZZZbYweddings
adXXcYZZfwedn*
cfYeXYaaXwee
ieXXXYabYweek $
cYfcYbVWdweek .
YXYZacaafweek i
dXcgXZZaWweek in
aZZYhaaaYweek not
aeeeWXUYdweek*
dehXaVWXbweekend
dfYaXabbWweekend $
fXfYWYXZgweekend .
YeYgZYZaXweekends
deVfVaXYcweekly
fWZdZZaaYweekly shop
YcdbUZZaeweeks
VdYYbZZYiweig*
YYZaZaaagweigh
dWXXbWfWjwell
gWZZYbZabwell*
gWaaZcaaXwellies
afZcdZVVbwent
UlYYdYZZcwent $
bVZYgZbadwent @repairs and services
fVdbcXZZYwent out
bVZYgZbacwent up
YVdZndUXYwere
bUYZjYbbZwere #
bXYZnYaaVwere $
aZgZYZabYwere they
chZZWeZZWwest*
YgZaXcZZZwestie
fYaaYaaaYwets*
fXaaYaaaYwetsuit
VWhfSYhZawhat
dcWUYYZYnwhat a
aaYgaaYaYwhat am
ZadbXafZWwhat are
ZYiaZZZbXwhat came
abXXbakZVwhat can
XYhiaaUbVwhat did
YZUjZYhYYwhat do
YZVfZZfZbwhat does
abYaZZfaYwhat happens
aZWgaaZbZwhat has
YZfhaaVaWwhat have
abgZXcWeVwhat i
YZVbYZkYdwhat is
aaYZYZfZdwhat should
ZaYYaaXZjwhat time
ZbaZaZiXXwhat to
YZmdXYXaWwhat was
ZZgdYZYaYwhat were
ZSegVZeWfwhat*
iYZaZaZaYwhataburger
TVehVVgXhwhats
ZaYWZaYbkwhats #
ZZYjaaYaWwhats left
ZZVlbaWaawhats my
XXcdWWgYgwhats the
ZaYYaaYZiwhats your
YfaaZaaaYwheel
gXaaYaaaXwheels
ZXgWXWcXiwhen
abiWaZaaXwhen did
ZaXbYZaZgwhen i
aZZZaZZbfwhen the
cWcdWVhWcwher*
dXadWWiWbwhere
ZagdaZWZYwhere did
abWVaZlaYwhere do
dYVfZYaZewhere does
gXdZbZZZXwhey
hXaaXaaaYwhey #
XbhdUWfYZwhic*
XbhdVWeYZwhich
aZVjZbYbYwhich month
bffYXYZaXwhile @asking
gXaaYaaaYwhip
gXaaYaaaYwhip @weather and sport results
gXaaYaaaYwhip round
faaaaZZaXwhip*
iWZeYZZaXwhis*
gXaaZaaaYwhisky
jTcdZXXYdwhit*
jUYYbYYZfwhite
eYfVbWZXgwho
YYiXfZabWwho paid
ZYYZaZabiwho won
ddbdUdWYawhol*
aebdUeXXawhole
XfYeZYabYwhole @times and dates
fYaaZZbbYwholesale
kXYYYeYaYwhy
gZZZYdYaYwhy is
dVZafYbaYwi
cYbVYaeXewifi
cYYaXYZaiwifi $
XYaaYaZbgwifi password
cTVcUVcgjwill
YYYZWZbbkwill be
YiYbWaXZdwin
YiZZXYZZcwin $
bWaaYZaagwind
fXbXXcYYfwind*
gaYZdaZZXwine
iWaaYZaaYwine $
eVcZfZZaXwinm*
hXaaXaaaZwinmart $
WgaaZZaaZwinnings $
bebgWaXYYwint*
becgWXYYZwinter
dXdgZYZZXwinter .
aaWfaaYbYwinter ?
WiZYZabbYwinter fuel
YZXZYmaYYwipe
ZZYaZiaZZwipe the
hWZadZaZXwipe*
gYaaZaabXwiper
fXZadYaZYwipes
gYaaYZaaZwipes $
hWaaYaabYwire
WWXXedZZjwish
YYZZXaZakwish @asking
YYZYXaZbkwish i
YZZZZaaagwish me
cbZYXZZagwith #
ZfYZfWYYdwith $
gZYZWYZZewith a
WgZZZaZZdwith me
fbeXXXfYYwith my
aYbVddVebwith the
YfbebWdYVwith*
YZYheYZaYwithout the
cgYbXZaaWwk
ZgZaYaaaYwk #
XhUWbbbXgwon
WaZZZZaaiwon #
YiYYeWZZawon $
ZhaaYZabWwon a
agXXVaYagwon the
cXYYYcYYjwont
fYaaYaaaZwood
fWZaeZaZYwool*
aYYaZZgZbword
ViYZXZdZbword*
WgZZYZdZbwords
YfaaaaaaWwords at
ZaXWbehWawork
cgZZYZZbWwork $
bYWVfXfZework .
gWaaZZabZwork lunch
ecVXXcgWbwork*
daXZXdhXWworks
ZZYbZZjZXworks .
cgaaXZabWworkshop
jWaaYaaaXworm*
gbZZXaaaXworth .
YbbYTddWhwoul*
UbbZUeeXgwould
XZaaXeZYgwould be
afYZYYZYfwow
gXaaYZaaYwrap
aedXWgZZWwrea*
cbdXXgYZWwreath
XUbTeWjfawrit*
VVaVeWifcwrite
ZYZaZZaZgwrite a
ZaXZZahcWwrite in
ZabYYZfdXwrite the
bXfYfZYaXwritten
SaVWieaeawron*
SZWWiebeawrong
bbZZhZYYZwrong category
ZaabhZYYYwrong currency
ZZaagZaZYwrong its
YYbbfZaaYwrong way
UaXYjdbdVwrot*
VaXYjdbdVwrote
XXaakZabWwrote #
hfWWZaXYdx
ifXXYWYZbx #
diZYTYZadx $
WZYYcdZZhx .
gXaaZabbXx @drinks
gXaaZabbWx coffee
ZWabfZaaZx quang
iWaaZZaaYx ray
fgYbXcZZUxa
jYaZWZaaYxa $
ZVZlVYjUZxai
hXZYYZYZexai $
ZZiUZZVahxai gi
aaXhaZYbYxai het
ZaYgaaYZZxai lo
abYiaaYZXxai nhieu
XXXgYZZYixai qua
YaWcaaiaWxai sao
aaZiaZYZXxai toi
jiYYaSWXdxam
bWaaYaaafxam #
pXbbZUYYYxam $
hVZeXaabXxang #
gbWXbeYYaxang $
fidZVWZaUxang .
ZbiXYcYZYxang chua
iWYYYdbaYxang cua
gXaZaaabYxang day
gZZYYXfaXxang di
bWaZVZbbixang len
cdYiXYZaVxang xe
hZZXeWcXbxanh
kWZaXZaaYxanh $
gbaYWaXacxe
debYUYXZfxe #
kcYYVaYZcxe $
dbfXZcXYYxe .
hVaaZaaaYxe @family
WfZYZcaYdxe @giving money
fZZZZaZZcxe @wishing and planning
hWaaYZbbYxe ba
fXaaYcaZZxe bi
kVaZXabbXxe buyt
ZaYhZZaaXxe ca
TgYXeYZZfxe cho
ZgaZZZaaYxe cu
dcZZWWaZgxe dap
jWZZZabaXxe day
afaaYYbaYxe di
aYZZZZaagxe het
fYaaZaaaZxe hut
hYbaXbaaWxe khach
fXYadcZZXxe lan
dgXbYZaaXxe may
cgZZWfZaVxe om
faaYZaabXxe tai
jWaaYabaXxe tap
gYfWYZabWxe thang
YXaafZabZxe thanh
aYYfaaabYxe thu
YZaZdZZgYxe vo
bUnZVYgZVxem
aagYYYZbZxem #
YYkbXYVadxem .
ZZVebahZWxem bao
YZXiaacZXxem bieu
ZYjZaYZaZxem cac
ZZjWZaZbYxem chi
baXYaagbYxem duoc
aagYYYabaxem giao
aagaZZYaZxem giup
aZfYaYZaaxem het
ZajXZZYbYxem hom
aajXYZXbaxem khoan
gXZaYaaaYxem kich
XWiZaYgZYxem lai
aagXaaXbZxem lich
ZYjVZgVbYxem may
ZahaZYYZaxem nhung
jbWZYaabWxem phim
YZgVZafaXxem thang
aaiWZZZaYxem thu
aZgXaaZbaxem tien
ZZWgZaeZYxem tong
WfYZZYbaexen
dUaagZaaYxeo
gXaaYZaaaxeo $
lXYYeYZZWxep
gbaaXaaaXxep $
SkaaYeaaWxi $
eYYgYYaaXxi .
jTdZYZaaZxi cho
XhZZZabbXxi duoc
hWZadZZaXxi mang
hVZaZaaaZxi may
WgaZZaabYxi tet
jVeZXZZaXxich
cWYZYdZZfxiec
jXaaVZVWjxin
kUZYYYbabxin $
jXZaYZaaXxit
eXXXVWcXnxiu
ZZYYXYYYoxiu .
iXaaYZbbXxl
gXaaZaaaXxl $
XZcZYZZagxmas .
ebYXXYYagxo
gVaaZaaaYxo dua
XYYYaaZbixo so
YRTYSziZXxoa
WYWaXneaXxoa #
TVabXtaZWxoa $
VWZYWmgeVxoa .
YZZZZiZbZxoa @bills phone and internet
XYWbXqZZYxoa @deleting
YYaaYkZYYxoa @feelings and greetings
YYZaXjYeXxoa @groceries
YYXYYjeZYxoa @times and dates
YZXbXnZYZxoa @tools and materials
YYZZZiabYxoa an
ZaZaXiYaYxoa bot
XZZaZjaZYxoa bua
ZZZZZjaaXxoa ca
WXZaXvZXVxoa cai
XZYaXqfUVxoa di
YZYZZhbbZxoa dong
YZaaYiZYZxoa dum
XYXaXlabZxoa giao
YZZZYlaYXxoa gium
XZZaXnXYZxoa giup
ZZVXZjhWYxoa het
YZYbYlZYZxoa ho
XXVaWrZZZxoa khoan
YZYaYiYeXxoa luon
aYYZZgaaZxoa luong
YZYaahZZaxoa may
ZaaZYiYZZxoa muc
YZaaYlZXXxoa nha
baaaZXgYZxoa nham
aZaaXhaYZxoa nhe
gYaaaeYZXxoa no
YaZaaXXYlxoa tai
ZaWZZiZbZxoa tat
ZaZaaZfaYxoa thi
VWYaXrZaYxoa tien
WZaaZjaYYxoa ve
pXbbZUYYYxoa xam
hcaZXZaZWxoai
kWaaYYaZXxoay
lWaaYYaZXxoay $
igbZVYZZWxoi
egZZXZZZXxoi $
fXaaZZaaZxoi mo
gXaaYZaaZxoi xeo
jWZaZYbaXxom $
gVZYZYaaexom .
akVYTbcUhxong
VhaaZabbXxong #
gXZZYdZaYxong .
XjbaWaZaWxong @receiving money
iWaaYZaaXxop
gaaaYZaaYxoài
dVWZUmfXYxoá
bgZaYaaaWxr
afaaYZaaZxu
WgVbVXgXgxuat
aZZgaaZaWxuat @asking
WhbaYbabXxuat @pets
WgbaYbabXxuat chuong
ZYXXZZfagxuat file
kXaaXZaaXxuc
YYXZjXZZexuong $
YeXaXYdYgxuất
cWZgYZhXXxài
fXaaZZaaZxá
ZgabYcaaXxã
gWdaYZaaYxích
WYWaXoeYXxóa
gYaaYaaaZxúc
ggZZZUYXcxăm
gWeZbYaaWxương
cYZYYZYZjxỉu
gYaaYaaaYxịt
dWVVcdYiby
hYaaYZbaYy $
ZZaZXYalWy roi
gbaZZZaaWy te
ZZYZYZeYgya
hXYdaZZaXyarn
aXekUXZYayear
fXYYYaabdyear $
bafhWWWZayear .
ZaXgYaZabyear to
fWXhYZdZWyearly
cXaZXYdZgyears
YZZZYaabgyears old
eXZZYZZafyell*
gXaaZZbaYyellow
dbZUfVgVcyen
YZYYYZaajyen @times and dates
ZaaaZZZYhyep
eXXYbaYXiyes
ZYZZZYZYkyes .
ZUgbheaUWyest*
cUecgaaVWyesterday
bVddeaaUYyesterday .
WXiWggXYWyesterdays
XYZahdZaYyesterdays lunch
XYdbTaWjdyet
VbbcVVXjgyet .
VcTahadVeyeu
ZZYakYZaZyeu .
ZVXUcbgZhyou
ceVVWWZdlyou .
WXecWWibayou @asking
YZYaiYWadyou @correcting
abYZXiXdYyou @deleting
abgYYYcaYyou @games music and films
YZdZYYXahyou @giving money
YZZaZaYbgyou @school and books
aaYYZZYZiyou @times and dates
YZXZYYiZdyou @wishing and planning
ZYZZZZgabyou @work done for others
YaZYZZcagyou a
gZXfXXeaWyou add
ZZZZYZYZkyou are
ZZYaZZZahyou at
abXYZZkZWyou do
YZYYfYZadyou make
ZaYaYZiaXyou read
abgYYYcaYyou show
abZaYiYaWyou take
abWfaZbaXyou tell
abYZZZXahyou there
YZaaYaYbfyou think
ZaYZYZjaXyou understand
hWZaYZaacyoun*
fXaaYZZabyoung
YZXXYZXekyour
cWXXWWeckyour*
XYYYZYXcmyoure
ZZaZZaZZiyoure a
XiccbYYZWyout*
fXdYZZaaZyouth
WiYebYYaWyoutube
WgZaZaabYyoutube tra
XgYfYZZaXyt
ZYYkZZaaYytd
ZYYkZZaaYytd .
XaXafcdZXyếu
aUgcVVicXz
WWhbYXgYbz .
aVZZlXZZczero
YYbbgaaZZzero its
YZZZgZabYzero too
YfZZXYZaezip
fXZYdZaaYzips
iYaaYZaZYzorb*
jYaaYZZZYzorblax
iYaaYZaZYzorblax $
TaYWkZcgUà
gXaaZaaaYôn
XaZZbcWgbý
gXaacaaaWđ
TVXcZWahkđang
SiZdVXiYZđc
dYYbXYYZhđiểm
hXZZYadaXđo
fWaaaaaaYđong
dcZYZZZfXđt
hZcXXYaabđào
VaYbabffVđâu
VWfZXacXiđây
ZbebYYWhWđã
hWaaXaaaYđãi
gVZZdbZZZđèn
USXYjhVdhđó
ebeXUXZZfđóng
WYcYiYdUcđúng
gYZYXeXWgđăng
fXaYZZZZbđơ
YYeVcbbXeđơn
bfdXbYYbVđưa
TgYdVXhXdđược
cZZZXbZYfđạp
gaYaaaXYcđất
bXdZXYXahđắt
XebXVYeYfđặt
caYZYYaZgđẹp
VcbXcYZdcđếm
XbTYcachZđể
ZXZYXZdZiđịnh
VWgYcabXeđọc
gYZdYZZaXđốt
eabfbXWbVđồ
fcgYVXXYcđổ
baWXbXbbgđổi
baYYUZZZmđộ
dffaWZZaUđợt
UgfXdYZaZđủ
ddZbUYYZfđứa
cWWYXdUjeđừng
fVWXZZddcơi
VeXXcbXbgơn
YYZaYaYZjước
gadZdXZZVống
ebcVZVgYYở
gZZbaZaaXủng
dfbYaYZaWứng`
