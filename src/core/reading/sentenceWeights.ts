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
export const SENTENCE_WEIGHTS = `fcYXcXWWg#
fadYSUaXl# #
lfYUXXZZZ# $
aWcbdYTUn# .
XXXiXaaaf# ?
fYZYbYZZc# @alcohol and going out
fbcabZSVf# @asking
dZcYaUXbe# @buying
UTZZobaYc# @correcting
ahXXdYZZb# @cosmetics and hair
YegTbdbVa# @deleting
gbYYbaZYZ# @drinks
bfYYXYgZZ# @electronics
kZVXafYaV# @games music and films
YhZYaYaab# @gifts and occasions
cdVbbWYZf# @groceries
bgYYeXZaY# @hobbies and garden
XcXYfYZZe# @loans and debts
ffceTWZZV# @meals and snacks
WkXXdXZZd# @people and firms that pay
afXXbYYZe# @pets
YbWegcYWZ# @refunds and paybacks
SiXXcYZag# @rent and housing
deddXYZZT# @selling and takings
dbbcaVYXf# @times and dates
fcXZdZXYa# @travel
aYZYcabWg# @wishing and planning
afXYZYZaf# @work done for others
ZcWadXXYh# a
gXaaZaaaY# adults
XZZaZaaah# again
bdcbUcXYb# am
cUbeaXXZf# an
aZfZUdXYg# and
gcZZWZabZ# ao
XbWfcZZaa# april
XeXYbYYag# at
iVaaZaaaY# balls
gbXfdYYZT# ban
gaYYfYZZY# bao
hcaaWZaaV# bat
ZgZZVYabc# be
hXaaYaabX# beers
dXZaYXaYi# bi
iWaaYabbW# bich
ibZZXWbaY# bo
hWaaZaabX# books
YYZZYabbh# bring
ZZZYZaZZj# bugs
ehXYbYabU# buoi
XWaaiXYYf# but
ZZYYZZZai# by
hXaaYaaaY# c
ZjZYfYZaT# ca
fdcVcdZXV# cai
jdYZbdYYR# can
gcZaXaaaW# cap
hcWYcWYZb# cay
fdZZcbZaS# chai
bXfYZaaZb# chay
gdhUaYXZX# chi
iWaaYaabY# chia
YhbZYabbW# chiec
hXaZZbabW# chieu
beXdfYZaU# cho
UeXZlZYaY# chu
deaZXZfaT# chuc
XjZZVeabU# chuyen
cbYYdYXYf# cm
gUcVdbVYg# co
dfZaYZaaV# coc
gZaaZZaaX# coffee
jWZaXabbX# coffees
YZfZXZZbc# coi
XZZaZaabg# comes
fgfXYYYZV# con
cbZXVZaah# cong
gbaaZaaaW# cp
jYYWgXXYb# cu
YdaXXZYaj# cua
VjZafXabT# cuoc
iXaaYaabW# cuon
kVZZeZaZV# d
XdbYWZbag# da
WbaaWZabh# dai
VhZaYaaab# dat
TjYYdZYac# dau
eXVaeVWcg# days
ccYYWYYZi# degrees
ebYZkZZZR# dem
WXkeYeXaW# den
cXZYYZYZk# diem
iWabYabbV# dinner
aYYYZbYag# divided
eeYUVXWZn# do
WgZZZaaad# dogs
ecYZgXZZX# doi
giYaXYZaU# don
ZdZZYZZZf# done
bfWYVacbc# dong
ebWeaWXYf# dua
WkZXYaYbb# duoc
bWYibabaV# duong
ZbfYaaYaY# e
XeWXhYYZd# each
iSZZcZZZd# eggs
fdaaYaaZW# eleven
TeYdgZYYd# em
hXabYZaYa# feb
ZZaZZaaaf# fever
hWZbYabbX# film
daWbcWXXj# for
YaWYWYZao# from
eVZZXZZah# ft
jXYYWZaad# g
hdaaWZaaU# gb
cWaaYZaag# ghe
aadYZZgaW# ghi
hZbaWbbbW# giam
VhZZdYabY# girls
XYXhZdaaX# giup
gXaaZaabY# glasses
jbaaWZabT# goi
feZZWaaaW# got
ZYYZaaZbf# gui
hXaaYaaaY# guys
abXVZbZXk# h
XXYYZfaah# hang
VgZZbaaaa# heads
XXaaYaabh# hip
VeWYccZZf# ho
WgZaYXaad# hom
dgXXVYZZg# hours
chXXXYZZd# hrs
bfYYVdfZV# hu
VaYZiZaab# i
ZaZaYYabg# if
fbXXWYaag# in
ZcWYcdVXi# is
YYabhZaZX# its
gbYXeZXYb# k
hWbZYabbX# ket
RlaafZbaV# khach
WWkWdfcYV# khoan
hVZYdXYXg# khoi
afXWVZeZf# kids
aaYYYaaZi# kilos
gUYYXZaZi# km
hWaZYabbY# kwh
dfXVYXXah# ky
nUZaWZdaW# l
aZaVYlaWa# lan
eYfbZZYaV# last
fXYZXZZbf# le
VbYXeYZZi# left
XZZZZaaag# lemons
gXaaZaabY# lengths
heXXdXeZR# lit
hbaaYZZaW# lo
hWaaXabbY# loc
mTaaSZbbc# lon
iTYXVXhZg# luc
iWZaXdZaX# luot
aeXYZVZah# ly
jZYYVXYYh# m
YWYdfXcXd# ma
haZaXaabW# mam
ZWgXXZabg# march
jUbbYaabW# mat
ViaZYZeYY# may
gVZeXabbW# me
jaZZXZaZZ# met
ebaaYaabV# mieng
ebhfWYXaT# minh
YcYYXaZZi# minutes
gVaZWZZae# ml
fXWWbXYff# moi
ZXXWdZZal# more
dXaYYZZah# mot
gWaaZabbX# movie
fWhZYaZbV# mua
fbaaXZabX# mui
iWZaYabaX# n
hVdcWXXZf# nam
XcWgYZYad# nay
fcZaYZaaX# new
YZZYZaaah# next
afaZXZabY# ng
WcYdWYdYg# ngan
dZYYfXbZb# nguoi
ThWeebYYa# nha
YYZaZaabf# nhac
YbbXgYZab# nhan
XYYYhYaYg# nhe
cbXXfYZaa# nights
XWZZeZbZh# no
ccYXWZabg# nop
UVaanZbYa# not
dVYXjYZXf# now
YXZaZaaag# oak
jbWVYbXZc# of
fUYYeWZaf# off
ZXXdYYZZl# on
ZWWZgcYYf# one
aWZafabbY# ong
aYYYXbZZl# out
aXYZZaaZi# over
jWZbXZbaX# pack
gZZaYaaaZ# packs
ViZaeZbZV# paid
hcZYYaaaW# per
dWYXZaaah# percent
acZXXZZag# phong
hVaaYabbX# piece
iWaZYabbX# pizzas
hYaaYZaaY# pk
fXaaZaaaY# plants
YXZZYaaaj# plus
bZXXWbZZl# pm
WZZZfZaad# ppl
ebZZiYbZS# qua
cgYYXZYac# quid
hWabZaabX# quyen
fYaaYaaaZ# rl
aVYXgdYYg# roi
ZYZaYabbf# room
XgfWWeWYb# s
gXaaZaaaY# sandwiches
YYZZZaaah# seconds
XfaabaaaY# sessions
mTYbWZccX# show
gZdZXZZaY# something
ZaaafaaZX# sorry
gXaaZaabW# stamps
YXZZZbabg# steps
YZaaZaaYh# still
WgZZfZaaV# suat
WadcXYZag# t
XjaaWabbW# ta
gUZYfYYZd# tam
cgXYeZYaW# tan
UbYdVdZah# tang
VidZYabbW# tet
eZZfZXYaa# thang
WYaahaaaX# thanh
YeYZXYaah# the
bVZZicZaX# they
XXXXYahbe# thi
ZZgYZZeaX# things
gXaZXabbY# tho
VcZZifZWW# thoi
edYadZaaU# tickets
bfXXeZUae# tieng
bWXXXfZZh# times
WWYYXggXf# tin
bYYYcZaaf# today
YfieWZYZT# toi
fXabXaabY# tong
YXZaZaabg# tonight
YbZXXbYbi# too
hWaaYaaaY# took
gaYXaYYZd# tr
bgZaWZbaY# tra
gaZZcZaaV# trai
iWaaYabbW# train
ceYacaZbV# trang
aafZaZZaZ# transactions
VaaYfYZZg# trieu
dWZaXYbag# trung
eZfeUXWZb# tuan
bVYXWYjZh# tuoi
iXaaYZaaY# tuyp
gWaaYaabY# two
iVXZWZZag# ty
fYaaZaaaZ# units
jUZaXZebX# vi
hVXZdYaac# vien
dfaaWaaaV# vo
dTdjVYYac# voi
YZXYgXZZg# was
WgZZYaaab# words
fcXXWbXZg# x
fXZZYZaad# yr
khWVdYVVb$
jcWXaXZZa$ #
dhXYjXZXT$ $
liWWcXVWa$ .
UbeYdXUZj$ ?
lYaaXXZbX$ @alcohol and going out
edYSgeYVa$ @asking
hZZZbZaZW$ @baby things
chYYYZabX$ @benefits and allowances
hZXYYZYZe$ @bills phone and internet
gdXZaVVYi$ @buying
gbYZYZZYb$ @clothes and shoes
VWZZqaZYX$ @correcting
jZdZWbaZU$ @cosmetics and hair
bVheZZdUX$ @deleting
gaYYacaZW$ @drinks
iWYZcXZYd$ @electronics
bcVZfaeWZ$ @family
fbcWkZXVV$ @feelings and greetings
bebVUdYZg$ @games music and films
feZYacaaT$ @gifts and occasions
ibXXdbYWY$ @giving money
kaYWZZYZc$ @groceries
dbYXcWYYh$ @health and units
fcYZdaZZU$ @hobbies and garden
eecYeXaZT$ @household things
jWZZVfaYY$ @insurance taxes and fees
bgbVbdWZX$ @loans and debts
hcZXZZaYZ$ @meals and snacks
nUZZWYaab$ @medicine and doctors
cbVXbeYbc$ @people and firms that pay
ZdXYUfXZj$ @people one pays
fbbYWWdYb$ @pets
gTZYaYZag$ @places
dgbaSaXYc$ @receiving money
YfZZjYXTb$ @refunds and paybacks
aVffXdYXa$ @religion and donations
kdXXXbaZX$ @rent and housing
cdWXfWZZc$ @repairs and services
ibZYaYZZX$ @savings and investments
gdYYYcYZa$ @school and books
dkXYWaXZa$ @selling and takings
fjYZXYZZV$ @shops and brands
gUZaWabaf$ @sports
kXZaYZZaX$ @subscriptions
ggYVaaWYc$ @times and dates
faWXafZYa$ @transport
gbdYZYYaY$ @travel
bhbVZZYZb$ @wages and income
ccZdUeXZb$ @weather and sport results
ZZffZZWWc$ @wishing and planning
hbeXcWYYW$ @work done for others
hfXWeWXYa$ a
YXaaiaaYZ$ actually
WhYXfXaZb$ after
gbZYWYZYe$ again
caVXgXZZf$ all
fgZXZYZbW$ altogether
efYYUfYZZ$ an
hcZaXYabV$ ao
gYaaYZaaY$ apiece
WhaZZZabY$ arrived
bZYagYZaY$ as
ieVVUXaag$ at
fYYaddaYV$ ba
bkWZYXZYb$ back
VkZZfYZaV$ ban
fZaaZaaaX$ bananas
aYWViZXZi$ bang
gaZacXaaW$ banh
gfaYXaaaU$ bao
gWZaaaabY$ bap
iXaaYZbaX$ bay
gYaZXaabY$ bc
jeZaWXaZW$ because
fXaaZZaaZ$ beer
ZdfZYZaaX$ ben
bXZafdaZW$ bi
gXaaYaabY$ bim
hWYZXZaae$ bob
dVaaYZaae$ bong
WdZaXZaag$ bonus
hbZZYZZbW$ bot
iWaaZZbaX$ breakfast
kWaaYXbaY$ bun
aiZaXYaaY$ buoi
ZhYZbYZaY$ by
faYYceZZT$ ca
gYaaZZaaY$ cab
kXaaXYaaY$ cafe
gbZaXXbbX$ cai
agaaXaZaW$ cam
bkXZYYbbV$ came
geZZYYaaV$ canh
hWaaaaaaY$ cap
hXaaYZbaX$ car
fYaaZaaaZ$ carrots
dkXZWZaaW$ cash
iVZaZbaaX$ cat
iXabYZaaX$ cay
YdZZhYbaV$ chan
fYaaYaaaY$ cheese
jeXWcZYZW$ chi
ccZXWZYah$ chia
icVXYZaba$ chieu
jZZXeXYWa$ cho
SUdZpdZaV$ chu
XWihZbYWY$ chua
gVaaaaaaZ$ chup
cXaZgYabX$ chuyen
WadWlXTWj$ co
egZYdYZaT$ con
dXYaYgbZY$ cty
XgbYafZZV$ cua
gXaaYaaaY$ curtains
gYYZfYZaW$ da
dYZZXZaYh$ dang
ZWabWaaXl$ dat
eUZZjdZZU$ dau
dXZZXZYYi$ de
iWaaYYbaY$ den
eZXbbjXUY$ di
lTbaYabbV$ dien
fYaaYabaZ$ diesel
ehUUciTVd$ do
cZXXgXYae$ doi
iYYZaaZaX$ done
gdZZXabbU$ dong
jeZZYZYXX$ dont
nWYaVabbV$ down
hZYZUcZZe$ dua
XZaZZfaZa$ duoc
ilXZTYZaW$ each
fYaaYaaaY$ electricity
hZabWYaaZ$ entry
VkZaZaaaX$ etsy
hYZZcZZaY$ even
keWZZZYaW$ every
jZZZVZZaZ$ expense
dgZZYXaaX$ extra
gXaaYabbY$ fee
hXaaYaabY$ fitted
fYaaYaaaZ$ foam
gXaaZabaY$ food
fgaVaZWYa$ for
XYbbgaaaY$ forgot
YlbUabWXc$ from
gXaaZZaaY$ fruit
iXaaYZbaY$ fuel
lWZZZZbbV$ gao
iYZaYZbaX$ gas
VWYajgaYX$ ghi
hYaaXbabX$ giam
XXghXWbbY$ giao
agZaYaZaY$ giu
XWYZgfbaY$ gium
WVZYggYXe$ giup
XUbdedbWb$ go
cYYefYZaX$ gom
kXYYeYaaV$ gone
fWXYYdaad$ got
jXaYXabaY$ groceries
WeZZaZhaX$ ha
WjaaXaabX$ haha
nVabXYaaX$ hai
hYZaZZaaY$ haircut
gWaaZZbaY$ hanh
ZgZaYZabY$ hat
edWXjbXYW$ he
XhZZYZaab$ hen
YiaaYYaZZ$ hes
ZYabgZbaX$ hi
jWZbYZaaY$ hic
iXZaYaabY$ hoa
WYZZZeaag$ hoan
aXYafhYZW$ hoi
ebidScXZS$ hom
gWaaZaabY$ home
XgZZZbabY$ houses
fcZZXXaZb$ huhu
faYWlZWXY$ i
gjXRaUaYf$ in
XhaYYaaba$ income
gXaaZbaaX$ insurance
XgZaZZabZ$ interest
gWaaaaaaX$ internet
mUaYcZZaW$ into
XjZbZYaaX$ invoice
WfZZccWab$ is
icYYXcZZW$ its
XfaaZaabY$ jars
gXZaYaabZ$ keo
gVaaXaaZd$ kg
XhYaYdZdV$ khach
hYaaZZabX$ kham
hWZZababX$ khoa
UXiWfafYX$ khoan
YiaaWdbXY$ khoi
ZacYaVbYh$ khong
ZYaaYabZg$ khu
WVZbigaZW$ kia
WTdccdYWg$ ko
WWgWiadWa$ la
jZYYVZZae$ lai
YTVZigXYg$ lan
ghXXYYabX$ last
ZWaZZZabi$ le
XaYWXaZan$ left
UhZaeYaaY$ len
chYZXYaaZ$ lol
YfXZeeZaT$ luc
hcXaUVfZb$ lunch
VjZZWZaae$ luong
bXXYkVWZh$ ma
XYaaYZaZj$ mac
XdZZgaabW$ mat
XgYZbYZbc$ may
gfaaXXZaW$ me
gYaaZaaaY$ meat
fYaaZZaaY$ metro
gXaaYaaaX$ milk
jWZYdYbaW$ minh
bcYZXZZZg$ mo
YVZZrYYYZ$ moi
jWZZZZabX$ month
fXZZZabbZ$ monthly
baYWfVXZj$ mot
gWaaYaabX$ mu
fdXZZUVZj$ mua
lWaaWaabV$ muc
bfYZYaabY$ muon
bjYYdYZaU$ my
iZaaYZaaX$ n
jcYXYZbbU$ nam
gYZaZaaaZ$ nasi
hXaaYZaaY$ nem
XXbbfZbaZ$ nen
cfZaYZbaX$ net
gWaaZZabY$ new
VVXZaaacm$ next
WjYZWeaaY$ ngay
aXYagaabY$ nghe
XYabhZaaY$ nghen
iYaZZaabW$ ngoi
geYZYYaaX$ ngon
gdaaWZbbV$ nguoi
bXXZmgZXR$ nha
XcZZZZaaf$ nhan
ZYaafZaaY$ nhap
jXYagbYZR$ nhe
XiZaYaabW$ nho
eiYYViYYT$ no
QSaapZbZe$ not
fWZZdYZZb$ now
XbYYdUaWn$ nua
ieZaXZZZV$ o
ajZXYXaaa$ of
eUbfYcXYb$ of 1 digits
fdYYVXXXj$ of 10 digits
jXYZYZYYe$ of 11 digits
jgYVeXVVb$ of 2 digits
jjUVfXWWa$ of 3 digits
giXbbXVWZ$ of 4 digits
ldWVdZWVb$ of 5 digits
ljWUaZWWa$ of 6 digits
ijVUeXWWZ$ of 7 digits
dkWXdWWXd$ of 8 digits
XeXdVYYZj$ of 9 digits
keWVdWWZb$ of cents
ciXXgcYYR$ off
gfXZVXZYe$ on
kXZaYaaaX$ ouch
ZcYZYZaaf$ over
gXaaYbaaY$ parking
gWZaXfbaW$ petrol
iWaaYaaaY$ phan
adYYdhYXW$ phi
gXaaYZaaY$ pho
fZZZZaabY$ popcorn
fXaaYabbZ$ postage
iXZZXZbbY$ q
cVYYfXaaf$ qua
hVZadZabW$ quan
hWabYZbbY$ quat
gVaaYZYae$ quay
WXabgabaY$ quen
fVZZaZaac$ quy
cWYfXjYYY$ ra
fYaaYZaaa$ raffle
lVaZXabbW$ rau
fbbaXZZaX$ re
WjYZZaabY$ received
gXZaZabbX$ reduced
WYfZXfYZe$ refund
gfYZVYbaY$ rent
fWZabZbaY$ return
gYaaZaaaY$ rice
bgVacYYXe$ roi
hXaaZZbbW$ rua
gXaaYaabY$ sac
iWabZZabX$ sach
hYaaYYaaY$ sandwich
fVgZbYZaW$ sang
YiZYeYaaU$ sau
dWZafYbaY$ second
YiaZaZabW$ selling
WgaaYaaaZ$ service
gbYYhXZZV$ she
kWaZYaabW$ ship
YhbaYZbaX$ sinh
gYaaZaaaX$ snacks
aaYYieYZV$ so
YfaaZaaaY$ sold
bYZXYbaaf$ song
XYabgaaaY$ sorry
jXZXZabbX$ spent
caYZlZZaU$ sua
fXaaZaaaY$ sushi
iVYYdZabY$ t
fVeZdYbYX$ tay
cdbcTbYZb$ thang
UVaapZbaW$ thanh
kbVWfWbZX$ the
daaaVYbac$ them
ZWYZdXYaj$ there
faZYhXaZW$ they
YVYWYfZZl$ thi
giWTcXYZc$ this
gWaaZZbaY$ thit
cWaafZbbW$ tho
ZVZYtWbSc$ thoi
iVaaYaabY$ thue
XeaaiYZZW$ thui
jWaaZabbW$ thuoc
afaZWdbbV$ thuong
ieUVaVYYh$ tien
ZiXXZabbX$ tieu
lZZZVZabX$ tip
VmYaXaaaX$ tips
pVaWeWXXZ$ to
fYaZaZaaZ$ toan
iiVWZXbaX$ today
haaYaZZaY$ together
XXZYaaaai$ tomorrow
YhZZXabbY$ tonight
bfZWgYYbV$ total
XfabZZbbY$ toward
gfYZYZaaW$ towards
ddYYbdaZV$ tra
hWaaZaabY$ trai
haabYZaaV$ troi
SedVVdYZk$ trong
XjaYWabbX$ tru
iUfaXZabW$ trua
gYZaXXaad$ trung
jWYZWZaad$ truoc
WmdVVcXZb$ tu
ZiXXeXZZb$ two
gYZaWYbac$ ty
fYaaZaaaY$ ugh
bfaaXabbX$ uong
ZhaaYYabX$ up
ZfaZZaaaY$ usdt
iYbaWabbV$ used
agaaYZaaW$ va
laWWbYZaZ$ vao
gYaaYaaaZ$ vat
bdfWgYYZU$ vay
ggYYVYabZ$ ve
bfYXjfVYS$ vi
YgYdcXhXT$ vo
beYWYedaU$ voi
fWaaZaaaZ$ vong
bcZfXYabX$ vs
eVZagYaaY$ w
XiZaYaZaY$ wages
lUWYdeaaU$ was
lUaYcZaaW$ went
hXYaVebbX$ were
afZaZZZaZ$ what
WaZXaaZbi$ whats
iYaaZaZaX$ why
gXaaZaaaY$ wine
eZXYkVYYb$ with
chYYeYaZU$ worth
hjZaVZbaR$ x
jZZZXdZaV$ xang
kWaaYZaZX$ xe
iXaaYZaaY$ xoi
jWaaYYbbW$ xong
edbXUXZaf$ yesterday
QRhhWXiWg?
PSiiVWjXh? .
cbWedcXaV? ?
dgYZUcZZa@alcohol and going out #
jcXXbbYXY@alcohol and going out $
dcVafeZUY@alcohol and going out .
gVZaWZaae@alcohol and going out @buying
gVaacZaaY@alcohol and going out @clothes and shoes
gXaaZZZZb@alcohol and going out @family
bWZYgYZYe@alcohol and going out @games music and films
cceWTbeYa@alcohol and going out @giving money
bXaafYaZZ@alcohol and going out @meals and snacks
XfZaXZaeY@alcohol and going out @refunds and paybacks
XfZaXfaaY@alcohol and going out @wages and income
WhaaYabaX@alcohol and going out @work done for others
hWaaZZaaY@alcohol and going out and
fXaaYaabZ@alcohol and going out chia
kVaaYabbX@alcohol and going out for
fWaZcaZbY@alcohol and going out la
fWaaZaaaY@alcohol and going out n
hWaZZaabY@alcohol and going out ngo
dXZZYhaaX@alcohol and going out of
iYfZYYZaW@alcohol and going out voi
fWaaZaaaZ@alcohol and going out w
YYXalXUYi@asking #
dfVZjVVWd@asking $
TTdiVXhae@asking .
YbTjYYhZX@asking ?
VUfhTWica@asking @asking
gXeZcZYZX@asking @baby things
dXfeaVaWZ@asking @car fuel and parts
WVjZZdgYW@asking @deleting
fcccVXXZc@asking @drinks
YXbcaZfaZ@asking @family
XZagYYdXd@asking @feelings and greetings
kVZXYdcZY@asking @friends and flatmates
dUejXWZXb@asking @games music and films
UhgeVZdYU@asking @gifts and occasions
fVhfYZZYU@asking @giving money
WZfcadTXe@asking @health and units
hdXWadYbU@asking @household things
cdbbTaaWf@asking @insurance taxes and fees
ZYfbUWeVh@asking @loans and debts
jWeebWWYW@asking @meals and snacks
bagXbbWXa@asking @medicine and doctors
dWgabZeaT@asking @people and firms that pay
ZedaVWcda@asking @people one pays
cXbdXcfYU@asking @pets
ZfccZZZXY@asking @receiving money
YcigaWVYX@asking @rent and housing
gWbgWYeZV@asking @repairs and services
abbiaYYYX@asking @savings and investments
VeiXaYaYZ@asking @selling and takings
hVecYYYaZ@asking @sports
bWecWZYYf@asking @subscriptions
WTehfYeXX@asking @times and dates
RZfdXVfag@asking @tools and materials
dZiZZYZZY@asking @transport
ZbgbaZZbU@asking @travel
fUieabYYT@asking @wages and income
aUbfabYXd@asking @weather and sport results
VSccWddee@asking @wishing and planning
cafbVXaZa@asking @work done for others
adTXaccXg@asking a
YZgVZZjZX@asking add
ZZeYcgXYY@asking added
XZWdZaVak@asking afford
YXkcYbWcW@asking all
aZYZYajZY@asking as
XZXdWaaZj@asking at
aZZZaZfaY@asking attach
ZbYhZaYaY@asking bad
hYXZbYYac@asking bang
XXdYhYYZc@asking been
ZZWhZaabb@asking better
eYYWXbhXc@asking biet
ZYidZZZaW@asking bua
gWZaZZaba@asking but
aZZgYaZaZ@asking by
fXYfYYZbX@asking ca
YYmYZXYbZ@asking cac
YZZahZbaZ@asking cash
aZbZaZZZf@asking chuyen
ZVcVZgXce@asking co
XXZZffaaY@asking counted
aYZhabZaW@asking cu
XYYZZZabk@asking dai
eUdWdeXeU@asking dau
gYZaYZeZY@asking day
WdWYgWjWa@asking de
ZZYcfYeZX@asking dollars
gXebYYZaX@asking don
WXbfYaXag@asking dong
WcbWVdgdY@asking dont
YeZaXfZaZ@asking double
XZZcYaaaf@asking down
gXcZbbZZX@asking e
ZZiYZZZbZ@asking everything
YYXXZZfag@asking excel
aWafeUccX@asking for
ebXXXgbYa@asking free
VceeecWZU@asking from
WZcWacamT@asking ghi
YZhcYaZaX@asking gium
WXVcWidXf@asking go
ZaYfYadaX@asking goes
ZZfZaaZbY@asking goi
bbYaaYgaY@asking happens
ZcdfYXbaV@asking he
mVaaYZaaW@asking helped
XcaafZaaY@asking her
cgXYXZhYW@asking here
aZbhZZYaY@asking hien
ZaZZYdjWW@asking hieu
aZgZaZYbZ@asking ho
YZYgZaabZ@asking hoc
ZZjYZaYbY@asking hom
aZdgZZXaW@asking hon
XdYgZZZaY@asking hop
VWbcecZdZ@asking in
bWZaWYgbc@asking it
XcYdVadda@asking ko
VZhahZXZX@asking la
ZZXfgXZaY@asking lai
ZbZZXgYZd@asking lay
cWWkZXWad@asking left
WhZacZaaY@asking let
ZaYfZaeZV@asking long
aaYYYZYlX@asking luu
UTfdXViXi@asking me
SgbecWaXd@asking minh
ZWehfXYZV@asking money
ZXdhVZbcX@asking my
dYYgYZZaZ@asking nam
gZYaZcZZX@asking nhu
ZakZZYXaZ@asking nhung
cZXXXbaiY@asking nua
UZekaVaYa@asking of
WTcejeWYZ@asking on
ZagYaaZbY@asking ones
YUaVhcaZf@asking only
ZdYaZZXZf@asking open
cYYgXXZYh@asking out
ZZgcaaYZW@asking over
ZZYfaaZaY@asking per
WXZZieYeX@asking phai
YZeaYafZX@asking play
XSebhfgWS@asking put
YcZhYaZZY@asking quy
XXdeYbXYf@asking r
YYhWXeVYh@asking ra
ZZYZYZeYf@asking ranh
XYaafaabZ@asking read
VWfjVfXYb@asking roi
ZWZZhZZdb@asking said
eZYZYZjZV@asking say
YYhVYbfYa@asking see
dUbZdYbXe@asking so
aaZYbagYY@asking start
XXchWYcYc@asking ta
ZaYYZZegY@asking talking
ZgZaYZbaY@asking tay
bbhZaaWaX@asking ten
VZefVdWfX@asking that
UWjfXXeaY@asking the
ZZXfYahZW@asking theo
adaaVZjYV@asking there
ZaaYYZfZc@asking things
cWZbgZaaY@asking three
UVgjYYXad@asking tien
ZaYYaaYZj@asking time
iYSaTZnXa@asking to
VYfbWXXfg@asking toi
YZZZYaZah@asking too
fYgaXbZZV@asking took
YYjXYZeaX@asking tren
YZXgZZZbb@asking trieu
ZXfhYZWaZ@asking tu
XXXYfYiZd@asking two
ZaYYZaiZX@asking type
WXeYgfYZW@asking typed
YdgYaZZaX@asking under
ZZcbYZhZW@asking use
XZfcWYhYY@asking vay
YgZXXZaae@asking ve
ZdaWeXjWX@asking voi
hYZZaaaaY@asking washed
WXfgYdaaV@asking we
fVegYYYaW@asking went
TVXYfeZai@asking wish
XZdXdZjYU@asking write
YZdYfaZaY@asking written
WWYZkddaX@asking wrote
bTZWeegUe@asking you
ZaYXaaXZj@asking your
YafaZWgZX@asking z
gaaZcYWZa@baby things
hWYebYZZZ@baby things #
idaYaYYYY@baby things $
ebdeTaXXb@baby things .
aUaceXXec@baby things @asking
jXZaYabaX@baby things @baby things
fZZZXeaZX@baby things @family
iWaaZaaaX@baby things @games music and films
becbUbYZa@baby things @giving money
VfaaZcaaa@baby things @groceries
hWcZWXZdc@baby things @times and dates
WgdZZZaaY@baby things @wages and income
haYZXabbX@baby things for
fYZaYaabZ@baby things la
YZZahaaaY@baby things to
WfZacZaaY@baby things went
XnZZXWZYb@benefits and allowances
WpZZaZZZV@benefits and allowances $
ViaaYaaaY@benefits and allowances @benefits and allowances
XjZZYaabY@benefits and allowances @giving money
WhaaZaaaX@benefits and allowances @health and units
bfZZXaabX@benefits and allowances @receiving money
UhWcYZgaZ@benefits and allowances @times and dates
ViZaZaaaZ@benefits and allowances @wages and income
XgaaZaaaZ@benefits and allowances first
WgaaZaaaY@benefits and allowances ki
haYXbZXYc@bills phone and internet $
bTecgaYYY@bills phone and internet @asking
gTcaXcXYd@bills phone and internet @bills phone and internet
ZffYcYYYX@bills phone and internet @buying
gWaabaaaX@bills phone and internet @car fuel and parts
ZWZabaYcg@bills phone and internet @correcting
XaYZYgeYZ@bills phone and internet @deleting
gaXYXYZZf@bills phone and internet @feelings and greetings
ZgdZTbfZV@bills phone and internet @giving money
hVXdWZfaY@bills phone and internet @health and units
UkYaZYbbZ@bills phone and internet @people and firms that pay
jZaXXceaT@bills phone and internet @receiving money
WjZZYZabY@bills phone and internet @refunds and paybacks
cUagYabbY@bills phone and internet @rent and housing
fXdYZYZaa@bills phone and internet @shops and brands
eVVdXedYa@bills phone and internet @times and dates
jVXXcabbX@bills phone and internet @tools and materials
VdZZWZeZg@bills phone and internet @travel
VidZYdYZX@bills phone and internet @wages and income
jWYYcZbbW@bills phone and internet @weather and sport results
XWiWgdXYa@bills phone and internet @wishing and planning
hWZaZaabY@bills phone and internet and
ZXZYZaabg@bills phone and internet ca
YYZafZWZg@bills phone and internet co
hUcgTYZZc@bills phone and internet for
WXaaiaabY@bills phone and internet la
XgaaZaaaY@bills phone and internet money
YYaaYaaag@bills phone and internet password
jVZYXabbY@bills phone and internet t
WXaaiaabY@bills phone and internet thanh
fXZYWYZbh@bills phone and internet thoai
fYaaYaaaZ@bills phone and internet token
gWaZZaaaZ@bills phone and internet voi
gXaZYbbbX@bills phone and internet went
gdYWgaXbU@buying $
fZYaWXZah@buying @alcohol and going out
bZhWZXdYa@buying @asking
hVYZXZZaf@buying @baby things
iSdYXcZad@buying @bills phone and internet
cWZZWcaag@buying @buying
bRbdVbZZk@buying @car fuel and parts
aWaYiadYV@buying @correcting
gVdYXYXZf@buying @cosmetics and hair
bXWYbggYY@buying @deleting
cWXbWbZZi@buying @drinks
bTcZVdXaj@buying @electronics
fXYXgaaYY@buying @family
hWabZaaaX@buying @friends and flatmates
ccaYVeZYc@buying @gifts and occasions
baebfZZYU@buying @giving money
hXeWZbXZc@buying @groceries
iTZYecXZa@buying @hobbies and garden
cXdXZYZYg@buying @household things
ZgYYdZYZa@buying @insurance taxes and fees
daYZUZZZk@buying @meals and snacks
hVZaZaabY@buying @people one pays
haZaYZYZa@buying @pets
ZdYeUccVd@buying @receiving money
TmZZWdbaW@buying @refunds and paybacks
gYdXZbaYY@buying @savings and investments
fWZZYaZae@buying @shops and brands
dVXcZbYYh@buying @sports
hXaaZZaaX@buying @subscriptions
XbhbWcXYb@buying @times and dates
eVZZXZbbf@buying @transport
eVZbXZZYi@buying @travel
UebYYYdbd@buying @weather and sport results
aZYUaccdc@buying @wishing and planning
cWWZbbYZh@buying a
fYYZZZbab@buying an
iWYYZYfdV@buying and
eaWZUVYej@buying cai
gXaaZaaaX@buying cap
aWZZgZeaX@buying chung
dXYYXZcag@buying co
gWaacaaaV@buying con
dXgWdXYaZ@buying for
XdiXYYeaV@buying from
bYYaXfhYX@buying ghi
YZaaYajaX@buying hieu
gXZaYaabZ@buying hoc
eZgcWWZZZ@buying in
YZjZZaYaZ@buying j
dYYdYYfaX@buying la
gVaaZeZYX@buying mau
agXYbXZac@buying my
hYZaZZaaY@buying myself
ZajYZaYbX@buying nhung
cdYZYgYaW@buying nua
eUeacZWYc@buying o
adhXcYYZW@buying on
dfZaXYabX@buying one
YXaagZZYb@buying says
gdXZUddVa@buying sua
YZaabYZZg@buying thanh
cWYYeZhZY@buying tien
WfaaZaaaZ@buying two
hWaaZaabY@buying ve
YZYbYZegX@buying voi
lcWXXaYYb@car fuel and parts $
WbdafYVXg@car fuel and parts @asking
XffXadYYV@car fuel and parts @buying
iaYeWcZZV@car fuel and parts @car fuel and parts
YYcXYfeYb@car fuel and parts @deleting
ZcXaVdZYg@car fuel and parts @family
aaUebaXdZ@car fuel and parts @giving money
dWaZWZbbf@car fuel and parts @hobbies and garden
bfZaXdaaV@car fuel and parts @household things
hXYZcZcaW@car fuel and parts @loans and debts
gcYYXeaaW@car fuel and parts @places
XgZZbcZZX@car fuel and parts @refunds and paybacks
gTgYbYZZa@car fuel and parts @repairs and services
cVadZeYYc@car fuel and parts @times and dates
YTeUebbZf@car fuel and parts @wishing and planning
fYZbZaabX@car fuel and parts a
gXaaYabaY@car fuel and parts again
febaXXZaW@car fuel and parts and
fbaaYZaaX@car fuel and parts cu
eYZZWgaYa@car fuel and parts di
hZafWYZaV@car fuel and parts for
fYaaZaaaX@car fuel and parts hut
WZhZhbXYW@car fuel and parts la
gXaaYaabY@car fuel and parts man
XgaaYZbbY@car fuel and parts moi
VhZZdZaaZ@car fuel and parts n
eWbYgZbZW@car fuel and parts nua
YZXgacaaY@car fuel and parts of
iWaaaaabW@car fuel and parts online
fYYZXcZfW@car fuel and parts roi
ibaZXZaZX@car fuel and parts sau
WhaaYZbaZ@car fuel and parts space
YZfYaaaaZ@car fuel and parts stops
XZaaYabbf@car fuel and parts tang
XYZagZbbZ@car fuel and parts thanh
hXaaYabbX@car fuel and parts ve
fZXZcbZYb@car fuel and parts wash
kWZZYZaaZ@car fuel and parts xe
gdYYaaXWc@clothes and shoes
ldYYUYYYb@clothes and shoes $
dcZZXZXXf@clothes and shoes .
bZcadXVWg@clothes and shoes @asking
ccdYaeYYV@clothes and shoes @buying
hcYbaZYZV@clothes and shoes @clothes and shoes
cYYZZgZZa@clothes and shoes @deleting
dfZZcZaZV@clothes and shoes @feelings and greetings
ZgZZZZbaY@clothes and shoes @games music and films
deXbUaYac@clothes and shoes @giving money
YgZZfYZaW@clothes and shoes @groceries
fUZXbbYaf@clothes and shoes @health and units
ZcXYYZaag@clothes and shoes @meals and snacks
XbXZZfaZd@clothes and shoes @receiving money
gYccXZZaW@clothes and shoes @wages and income
hadYWaZZZ@clothes and shoes @wishing and planning
gXaaYZaZb@clothes and shoes again
faZacZZaW@clothes and shoes and
ZWadhaaZX@clothes and shoes co
iVbaXabbY@clothes and shoes cong
VgZaZZabc@clothes and shoes cu
cbZZXgaYX@clothes and shoes di
WaaaaZZag@clothes and shoes do
acZYXZiaY@clothes and shoes du
hYYZWYaaf@clothes and shoes for
aXaZhaaaX@clothes and shoes la
WhabYZabY@clothes and shoes lay
fYaaZaaaZ@clothes and shoes n
hVaaZaaaY@clothes and shoes phong
gXaaZaaaZ@clothes and shoes resoled
WgZZYdabX@clothes and shoes roi
XcdYddaaV@clothes and shoes so
XZZZiZbbW@clothes and shoes thanh
XaYYiZZaa@clothes and shoes to
gZabZYaZZ@clothes and shoes two
hXaaYaaaY@clothes and shoes with
WVWWjbbgb@correcting
WfWXkbYVb@correcting #
XZYbsVZUa@correcting $
SWaagYdfa@correcting .
UbZWeccYf@correcting @asking
aVZbiYYXe@correcting @bills phone and internet
lWXZdcZcQ@correcting @buying
eWaaheYXU@correcting @car fuel and parts
XVbWdaamW@correcting @correcting
VYZXZhYha@correcting @deleting
acaahYaYV@correcting @drinks
SYYZhcYXi@correcting @family
ZeYZceYbV@correcting @games music and films
egZabWaXX@correcting @gifts and occasions
XcZbYaWbg@correcting @giving money
UUXchfZac@correcting @groceries
dWYYYdYgZ@correcting @health and units
XZZagZaaa@correcting @hobbies and garden
bUYZjdbVb@correcting @meals and snacks
YYabkYaZW@correcting @medicine and doctors
ZVdYgWXbe@correcting @people and firms that pay
VeWbbbZWi@correcting @receiving money
eWaagadXU@correcting @rent and housing
XXZYfYehW@correcting @savings and investments
XaYZdcXWh@correcting @school and books
dYaafZaZX@correcting @shops and brands
ZYaagaaZY@correcting @sports
ZabbXYYjX@correcting @subscriptions
TVXZjWfhY@correcting @times and dates
fXdZeXbXX@correcting @travel
aVbbebVbb@correcting @wages and income
ZdccfWaWX@correcting @weather and sport results
XWaVeeZiX@correcting @wishing and planning
RaZYkahdT@correcting a
XZaZiZdZW@correcting an
VbYZfYaZe@correcting ca
YZZZdXhYZ@correcting co
XYaagaabY@correcting con
WYYZgaZjW@correcting di
ZaaagZZZX@correcting dollars
YZZaWbYnW@correcting dont
mWYbUcZdV@correcting ghi
XYablZYYY@correcting gia
YZZafZaaZ@correcting gium
XYbbgZaaZ@correcting ho
aaaaXYagZ@correcting hold
XbZahYbaW@correcting hom
TVZZnZdbY@correcting it
YYaaiYZdW@correcting its
WYaalZdYW@correcting la
WXZZjZaZc@correcting lai
YaaaXacZf@correcting language
ZZaaXYakX@correcting leave
iaaaWaZaY@correcting may
VTYZdbcWm@correcting minh
fXZZXYceX@correcting money
YZZZlZaYX@correcting muc
bXXWYYbgg@correcting my
eYYZgYcaW@correcting of
WXaajdZaW@correcting phai
ZaaafaZZY@correcting play
ZZZahZaaX@correcting qua
YZfajYXYX@correcting roi
YWYYndcXV@correcting so
ZaaaXZZkX@correcting stop
YaZagaZaY@correcting stuff
eVZaaXZYg@correcting ten
ZYZagYaaZ@correcting thanh
aWYZgaYfY@correcting that
ZZZabgZaX@correcting thats
XRYXldcbZ@correcting the
ZaaaWZagZ@correcting thoi
ZbZWgccWZ@correcting tien
ebWYaZaVg@correcting to
XYabdYZZf@correcting way
ZZaaXdZhW@correcting y
gbZXcbVXb@cosmetics and hair
fgYZXYZaY@cosmetics and hair #
kYaXYXYYe@cosmetics and hair $
dWcZgXYZc@cosmetics and hair @asking
faeYXeYaV@cosmetics and hair @buying
XiaaXZaaY@cosmetics and hair @correcting
iZaaXZabX@cosmetics and hair @cosmetics and hair
YgWafXXZd@cosmetics and hair @giving money
jVaaXaaaX@cosmetics and hair @household things
aXfZXZaae@cosmetics and hair @medicine and doctors
dYgZXYaaY@cosmetics and hair @school and books
hXdaYZabV@cosmetics and hair @shops and brands
XZYZdZaZg@cosmetics and hair @wishing and planning
fbcZXYaaX@cosmetics and hair and
cYaaZfaYZ@cosmetics and hair di
gbaaXZabX@cosmetics and hair for
gXZZcZaaX@cosmetics and hair thai
gXaaZaabY@cosmetics and hair voi
WUcVakbhW@deleting
bZeaZebVX@deleting #
cWeWYkXWb@deleting $
SSdZWgcmY@deleting .
XYcZXkYcY@deleting @alcohol and going out
XZbcbbaiR@deleting @asking
YYaZchZYZ@deleting @baby things
bWcZciYYW@deleting @bills phone and internet
ZWbYgdYYc@deleting @buying
bYZadgYXY@deleting @cosmetics and hair
UYUbTrZgX@deleting @deleting
bWcZciYXW@deleting @drinks
ZYZadfcXY@deleting @electronics
VUcZViXci@deleting @family
YWbYTgciY@deleting @feelings and greetings
bXadZiXXX@deleting @games music and films
bYfXgfXWV@deleting @gifts and occasions
eUcYYdcZb@deleting @groceries
YYbZZfaZZ@deleting @hobbies and garden
dabaWhZWX@deleting @household things
dWZaccfXX@deleting @loans and debts
YVYZfkYWd@deleting @meals and snacks
YZYZfgYZY@deleting @medicine and doctors
ZbcWbbdcU@deleting @receiving money
dXeZXgZXY@deleting @repairs and services
bYYYghZXW@deleting @school and books
cXdagXYYY@deleting @shops and brands
YafZYgYYZ@deleting @sports
YWcXcicZV@deleting @times and dates
ZbaXVibcX@deleting @tools and materials
eWZahbZaU@deleting @transport
aZWYhZYdb@deleting @travel
hYdWYeaaT@deleting @wishing and planning
VXdYZgedV@deleting a
YZaaZcZfX@deleting about
aaXZZiaZZ@deleting all
ZaZbXhZYa@deleting bot
YZZaZhZZZ@deleting both
UbYaWjYhX@deleting cai
ZZhaWbdYX@deleting co
YYYaYaabj@deleting con
bZYZXdhYY@deleting cu
YXgZdfXXX@deleting cuoi
XdaZWbYhY@deleting da
ZcYaYhZZZ@deleting dau
XfbZXXYhZ@deleting de
YYYZbfYgY@deleting di
YZXahdXcX@deleting do
ZaXZajaZY@deleting everything
YWgWcccdV@deleting for
YZjZYcZZY@deleting from
YZYZYhYeY@deleting ghi
YZgZcaZaX@deleting hom
aYXZWmXjS@deleting it
ZaaaZXZga@deleting lenh
WYZYXaYfj@deleting me
YYZZZgaaa@deleting mine
ZbZaZmYXU@deleting minh
bYhZXbYaY@deleting moi
XYZYYaXbm@deleting my
XZWZicZYc@deleting nay
WaeXXieYW@deleting of
XfYaWjZaW@deleting one
jYZbYfaWV@deleting ra
dZgXWedXV@deleting roi
bbYZaZgZY@deleting something
YWaYYkWkT@deleting that
UUaaUvcZX@deleting the
YYebZfZYY@deleting tien
WddYWXcWi@deleting to
YYgaZcZaZ@deleting tren
YdgYZaaZY@deleting tu
ZZWZigZWZ@deleting vua
ZaYaZfZaa@deleting with
lYabaUZYZ@deleting xam
ffZZTYaaa@drinks #
laZXXZZZa@drinks $
daXcbdVVe@drinks .
YZZcfcWWb@drinks @asking
VbYdeZZda@drinks @correcting
ffZdVZaaU@drinks @drinks
bZYfeYaaU@drinks @giving money
YeZZfZaaV@drinks @groceries
ZfZXcYZYb@drinks @health and units
VeXddYZab@drinks @household things
fXaaYaaaY@drinks @meals and snacks
ZeWZXZYbh@drinks @medicine and doctors
aXfadbXXZ@drinks @times and dates
WgZZbZbaZ@drinks @wages and income
fXaaZaaaZ@drinks chia
XYaaZhaZZ@drinks di
iVaaYZbbY@drinks for
hXZYcZZaY@drinks la
gXaaYZaaa@drinks leo
gXaaYabaY@drinks n
ZfYZXZaad@drinks on
YZaZZZbag@drinks roi
WXaakZbbX@drinks thanh
XZaagaaaX@drinks to
lVaaYaaaX@drinks voi
fYaaYZaaZ@drinks w
gcXWZcZYb@electronics
icYZcXXZX@electronics #
lZWYXaYYc@electronics $
dZdVfWZWd@electronics @asking
cXaaYfbbY@electronics @people one pays
cbYYWYgdX@electronics @receiving money
WfZaYdaaZ@electronics @refunds and paybacks
eebYVfVYZ@electronics @times and dates
hZaaWaaaX@electronics case
ThaaYYYaf@electronics cu
gXaaaZaaY@electronics ki
cYaafZaZW@electronics la
gXaaZaaaY@electronics with
hdWWeWYYc@family $
UZbbbabbc@family .
gZaadXaZW@family @alcohol and going out
hZdZWeZZU@family @baby things
bWfWZbZYe@family @buying
cfbcVXYZa@family @car fuel and parts
faZXWbYZe@family @clothes and shoes
RcbWeddaa@family @correcting
cZXXbhadV@family @deleting
YfZcfYZaU@family @drinks
ZUaUcdYgf@family @feelings and greetings
dfZdYbZZS@family @gifts and occasions
SlbbWbaYZ@family @giving money
gYZaYYZab@family @insurance taxes and fees
gbYZVYaZe@family @meals and snacks
gXbZabXYb@family @medicine and doctors
gWcWcaYZa@family @places
XfWYZWffZ@family @refunds and paybacks
eaaWVfXZf@family @religion and donations
fbfZXYaaV@family @school and books
iaZZXabbW@family @sports
bYcfZYYWd@family @times and dates
fXcYXdaaX@family @tools and materials
dUYYebZae@family @transport
ddXaVheZS@family @wages and income
cabUYbada@family @weather and sport results
gYaaZZabX@family @work done for others
aaYaaWXcg@family a
fbZZZYZaa@family and
hWZZXZabc@family at
ccXcbaXeV@family ban
YgdaXYZZb@family bay
YYfYZYZaf@family by
ZgZaXZdaY@family ca
ZZZZaagZZ@family cach
dWZYZgaZa@family cai
UjaaaZbbW@family chipped
YSfWbbdXh@family co
hYcXVcYYd@family di
aSZZcYeZh@family doi
WjYYgbZYU@family dua
WjaaZZaaX@family dui
XfaaZZbbZ@family finally
UUeWecbeb@family ghi
VkaaYZaaY@family goi
ZkdYWYZYZ@family gui
gehYXYZZT@family in
fVYdeZZaX@family lai
iUYcYZfYW@family lam
gYWabYZZb@family lan
agZZYZbbX@family ly
fVacXZYYh@family minh
eZgYYZZaX@family mo
WjZeZZZZX@family moi
cgbXWYZZc@family nam
YcYZYZYZj@family ngoan
XgaZXeZcW@family no
aibZXYZaX@family o
fWYZdcaaW@family on
iXZaZZbbX@family out
cYZcWYaZg@family phai
XjYZXZebW@family put
VkaaZaaaW@family slipped
WZWagbcYb@family so
XgdZZXZaZ@family tam
fZdZXeYZX@family the
XVfdXZZai@family thieu
WhZaYdaaX@family thin
dZYiXYYZa@family tien
dUYYfcWXg@family to
cYYXXZZYl@family tram
bbcddaWcS@family tu
ZaaZaZfaX@family use
aWaZWhXXi@family vao
YWWeeXfYd@family voi
gaaaZZaaX@family with
WgaaZaabX@family x
iVaZYZaac@family xin
YaYYaZYbg@feelings and greetings
fgZWcaXWX@feelings and greetings $
VWcZcZXbj@feelings and greetings .
ZZfZXZaZd@feelings and greetings ?
aZecTbeWb@feelings and greetings @asking
aZYYZVWfk@feelings and greetings @buying
XfZZabZeV@feelings and greetings @car fuel and parts
VUXZlWcjX@feelings and greetings @correcting
ZZVYXjYjX@feelings and greetings @deleting
ZcYUbaZch@feelings and greetings @family
ZYWVXeeUn@feelings and greetings @feelings and greetings
iVaaXZZZe@feelings and greetings @friends and flatmates
YgfWWWdYb@feelings and greetings @games music and films
XfZZcYZZa@feelings and greetings @health and units
YXZZbfZZd@feelings and greetings @hobbies and garden
hYadXbaYX@feelings and greetings @household things
gXaaYZbbY@feelings and greetings @insurance taxes and fees
hbaaaYaZV@feelings and greetings @meals and snacks
UcZeYZaZh@feelings and greetings @savings and investments
bgaaXYaYa@feelings and greetings @school and books
dbXeZWZgW@feelings and greetings @tools and materials
gZZbYZbZY@feelings and greetings @transport
ecXYVchXZ@feelings and greetings @travel
jbZZWYaaY@feelings and greetings @wages and income
WcYZeYYZh@feelings and greetings @wishing and planning
cWYZfYZYf@feelings and greetings a
kZaaXZaZW@feelings and greetings add
XYcYZaZag@feelings and greetings and
dZZZYbYfX@feelings and greetings dont
ZcYZVcXXl@feelings and greetings for
ZaYYXYaYm@feelings and greetings ghe
VWaZYZfZj@feelings and greetings han
aXZZfddZV@feelings and greetings la
YZaZaZZag@feelings and greetings lam
iUZcXYaac@feelings and greetings minh
YYZZdZZag@feelings and greetings nam
ZWhYdYZZa@feelings and greetings nay
dXYZZZZag@feelings and greetings new
ZZaYZaaYg@feelings and greetings nhieu
kZYaXYbaW@feelings and greetings note
jVXZbZZca@feelings and greetings of
ZZZaZZZZi@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
ZZXXWaYWq@feelings and greetings qua
dYZZYZZfb@feelings and greetings r
gZXYXadYc@feelings and greetings so
aaZZYhaaY@feelings and greetings take
YZYZZZYZj@feelings and greetings tavi
XZYYWcZci@feelings and greetings that
YYaaYYZYk@feelings and greetings thats
ZaZaaZYZg@feelings and greetings there
ZaaaYaagX@feelings and greetings thoi
dfVXXaZZe@friends and flatmates
kdYYVXYaa@friends and flatmates $
YdUbVacbg@friends and flatmates .
cUcZabbab@friends and flatmates @asking
WiZaZZZab@friends and flatmates @buying
WfZZZZXdd@friends and flatmates @electronics
QhZbdebXY@friends and flatmates @giving money
gYYbccaYX@friends and flatmates @loans and debts
facYcYZZX@friends and flatmates @meals and snacks
WkaaYYbbX@friends and flatmates @refunds and paybacks
UjbaZaabX@friends and flatmates @rent and housing
hTXdXfXXe@friends and flatmates @wishing and planning
aaZZYZbZg@friends and flatmates co
XgabaaaaX@friends and flatmates ha
ZYaZZaXbh@friends and flatmates la
gWaaYZaaZ@friends and flatmates my
aZYZaaYag@friends and flatmates ten
gWaabaaaX@friends and flatmates to
fcaYZYYZb@games music and films #
mgZYWZZXV@games music and films $
fWcZZaaaX@games music and films @alcohol and going out
gXcYYaaaZ@games music and films @bills phone and internet
WeXeXYZag@games music and films @clothes and shoes
afYYchYXV@games music and films @deleting
dZeXYfYZW@games music and films @family
iacYXZaaW@games music and films @games music and films
ZiXYZaabY@games music and films @gifts and occasions
ebcZVaXZd@games music and films @giving money
YcfXYYZac@games music and films @health and units
XgbZZZaaZ@games music and films @insurance taxes and fees
ZWZXeZZah@games music and films @places
XgccXbYZY@games music and films @receiving money
gXZaaaaaY@games music and films @subscriptions
ZagdUcbWY@games music and films @times and dates
UheaacXZW@games music and films @wages and income
cddbXaZaV@games music and films @weather and sport results
ZYgcZZYbY@games music and films all
gWZaZZaaa@games music and films but
ZZZZZhZZZ@games music and films di
fdZZXZZaZ@games music and films doi
iWaZaZaaY@games music and films elixir
ZZfYaaabZ@games music and films everything
gVXhYZaaX@games music and films for
YVgdXdeaU@games music and films me
aacfVbZYb@games music and films on
hXaaYabaX@games music and films set
YYYaYaabj@games music and films tai
VdhVfYXdV@games music and films the
XfXYcYYZg@games music and films to
YZXjbaaaY@games music and films tu
dXXXhYYae@gifts and occasions #
hgXYTaZZa@gifts and occasions $
badZaaWWf@gifts and occasions .
gYaZXabaY@gifts and occasions @baby things
bcgbXYaZX@gifts and occasions @buying
eecXWdZaV@gifts and occasions @clothes and shoes
cZYZgYZXc@gifts and occasions @correcting
ibdXcaZaR@gifts and occasions @family
eaZZfXaaV@gifts and occasions @friends and flatmates
geYXYdcZT@gifts and occasions @gifts and occasions
gabfbWXaU@gifts and occasions @giving money
VjcbaYZaW@gifts and occasions @health and units
bVcZddaaY@gifts and occasions @insurance taxes and fees
hXZaZZaaY@gifts and occasions @loans and debts
iZZaZYbbW@gifts and occasions @meals and snacks
agXdVWaad@gifts and occasions @receiving money
agYZZZbbZ@gifts and occasions @rent and housing
UcccgZaaW@gifts and occasions @selling and takings
fYaaZabbY@gifts and occasions @shops and brands
cUZYfYabd@gifts and occasions @tools and materials
VccXcbYZf@gifts and occasions @wishing and planning
VgYcYdZaY@gifts and occasions @work done for others
VhaaYZbbY@gifts and occasions at
YfZZcZbaX@gifts and occasions ben
iXXZZXaad@gifts and occasions for
VkZacYaaW@gifts and occasions from
aYZagZaaY@gifts and occasions la
cXZYdYZZf@gifts and occasions me
WdYYZZbbf@gifts and occasions minh
ZjdXaXaaW@gifts and occasions money
XYYfYaZZg@gifts and occasions nay
WiaaYbaaW@gifts and occasions of
fXZaZabbZ@gifts and occasions reader
ZXeZgYabX@gifts and occasions so
YYZahZbbY@gifts and occasions thanh
aYYZfecaV@gifts and occasions to
WfYeZZZaa@gifts and occasions toi
eiWVaYYYc@giving money $
aVcbbcccV@giving money .
XZWhZYeZa@giving money ?
edXdUeYYa@giving money @alcohol and going out
WaggbZYaV@giving money @asking
cZbaXZYYh@giving money @bills phone and internet
bbVddZeZV@giving money @clothes and shoes
gcWdWXZbb@giving money @correcting
chXfYYZaU@giving money @cosmetics and hair
XVYVjiXdY@giving money @deleting
cgbXacZaT@giving money @drinks
hZbbaYXYZ@giving money @family
adbWSabcf@giving money @feelings and greetings
faXfXaXZZ@giving money @friends and flatmates
XbefWbYeV@giving money @games music and films
ZiXYWbZZe@giving money @gifts and occasions
cUaYhXcZb@giving money @insurance taxes and fees
beWgWXZab@giving money @medicine and doctors
gdabaXZaV@giving money @people and firms that pay
cXXgZcZZZ@giving money @places
YgaabcXWa@giving money @refunds and paybacks
ZVaffdbXU@giving money @religion and donations
ceafUbZZV@giving money @repairs and services
ceVdaZZZZ@giving money @school and books
YkYZXdYbW@giving money @shops and brands
ccfZWcZaV@giving money @sports
ZXYZXddYh@giving money @subscriptions
WafgccUZV@giving money @times and dates
dYabdhYYS@giving money @tools and materials
fcYcUeZZX@giving money @wages and income
XfZfaabVZ@giving money @wishing and planning
dYZcVabYf@giving money @work done for others
gWdaaabWX@giving money a
jYZYaaaaV@giving money about
jWYaYZaaZ@giving money anna
hWaZYeZaX@giving money bai
ibYaVaZYb@giving money ban
fYYYYZebX@giving money bang
eXWfZZabY@giving money ben
hYdYYZaaX@giving money bi
gWaaaaaaZ@giving money both
XYVWgjaeU@giving money cai
YeaYVecXe@giving money chu
gbaaYYaaY@giving money cu
VfZcYZabd@giving money cua
XaXYdVbdg@giving money de
ZfWdeYeWT@giving money di
ZgaZYabbX@giving money dot
VekWXZeZW@giving money from
XZnXZaXZZ@giving money gi
dgZXWXZYf@giving money gui
dfYZcWaaW@giving money her
fcXYcdZYW@giving money him
gXcaYZaaZ@giving money ho
WZXcdYZaf@giving money hoc
gYZZaaaaY@giving money hoi
kVZaXZZZb@giving money hung
hYZZZYaZb@giving money huy
XbfbUbcXa@giving money in
haXZcfYXV@giving money it
iXZaZZaaY@giving money kevin
dYZXYZgbZ@giving money khac
Wfaaaaaaa@giving money kho
XYXhZaabc@giving money khoang
afWZcddXV@giving money lai
dcVYSWeZk@giving money lan
XgabYZdaW@giving money len
WhZeZYZaY@giving money lo
eagZXZaaW@giving money lop
ZaZaWYbbh@giving money ly
YiddZZZXV@giving money me
OieaVadXe@giving money minh
UYUjcZaae@giving money more
XehYWgYZX@giving money muc
kVaVZaYZf@giving money my
hWbaYZbaY@giving money na
WXXbYXlYe@giving money nao
ZbWhaaYaa@giving money nhat
YZXkaaZaY@giving money nhiu
hXaaZZaaY@giving money nho
ZZkXaaXbY@giving money nhung
iVZaZacbW@giving money no
XYZZaabZh@giving money nothing
gdZaYYZcW@giving money nua
WfYiYZaaX@giving money nuoi
hXhYXZZaW@giving money o
dWWiWaZad@giving money of
gaZZZXabY@giving money off
ZcbjaZWZU@giving money on
XXZacgabY@giving money one
ZaZZaZgaY@giving money or
RieXfbZYW@giving money out
YabXZZaYj@giving money over
YZYjZaZaY@giving money per
iWZZYZaaa@giving money priya
TdUhkXXXc@giving money qua
hWYeYZabX@giving money quy
ZbYYegZYW@giving money r
dXdachXXT@giving money ra
ZceTYfXcZ@giving money roi
iWYYcZZZc@giving money sam
aVbafcfYU@giving money so
ThdgWdXZV@giving money t
bcdYXXYZg@giving money tam
jXYYaZaaY@giving money thang
WhaaYabbZ@giving money their
WdZaafabW@giving money thieu
WdbgWaYYc@giving money tien
cWYecWaXg@giving money toi
jVZZYZaZc@giving money tom
YcaYgZaWa@giving money tron
iWZZZaaaY@giving money tuan
aZfXkYXZV@giving money vao
bYZYZajZY@giving money voi
gVZZZZaae@giving money vy
VYeeXYYZg@giving money xin
jdZZWYabU@giving money xong
gbWWcXZZd@groceries #
jcXWbWYYb@groceries $
bZZadaWXf@groceries .
aeZbVWdZc@groceries @buying
VfZZeaYeX@groceries @correcting
hWaaYabbX@groceries @cosmetics and hair
bWVYfeWdc@groceries @deleting
iVZZdZaaW@groceries @drinks
gWaaYZbbY@groceries @electronics
dYcdbeUXX@groceries @family
XicZXZbbX@groceries @gifts and occasions
YhbXTcaZd@groceries @health and units
ZfZeYZZaX@groceries @hobbies and garden
hUYYWcbZf@groceries @meals and snacks
bYXcYYZag@groceries @places
YfZZcZaaX@groceries @school and books
ZZbchYZZV@groceries @tools and materials
aVYgXYdZf@groceries @travel
TcbbZdcXb@groceries @wages and income
gXbZcVYZd@groceries @weather and sport results
ZiaaXZabW@groceries at
agZeXYZaX@groceries ca
iVbaXabbY@groceries cong
WYaZaaaag@groceries crazy
bdYYYfYZa@groceries doi
iYaZYabbW@groceries for
iVZZZabbY@groceries from
XZXjaaabW@groceries khoang
bZcYgXYXc@groceries la
hWaaYaabY@groceries littmann
WcaZXaabh@groceries noi
iXbaZZbZX@groceries nua
gXYeYaaaX@groceries on
XVVgaZeXi@groceries qua
cfYYaYaZZ@groceries roi
gXaaYaaaY@groceries roll
ZgaaXaabX@groceries rung
fXaaZZbaZ@groceries sa
fdaaXYbbV@groceries so
gXaZXdZdX@groceries thoi
UiZZgZZZV@groceries to
ZgZaYabbW@groceries ve
cdbeXbYZV@groceries voi
XYaaahaaY@groceries xoa
cdVaZWZXi@health and units #
hdYYbXZYa@health and units $
aZbZXbUZj@health and units .
iXbaXZZbX@health and units @alcohol and going out
aYWXhbcYa@health and units @buying
bgZZXZdYX@health and units @clothes and shoes
cUbccdacU@health and units @deleting
aadXXYZZg@health and units @friends and flatmates
YfaZeYbbV@health and units @gifts and occasions
cdadWaabV@health and units @giving money
ecabUdaXZ@health and units @health and units
cUcYdXZZg@health and units @hobbies and garden
gYZYeYZZY@health and units @medicine and doctors
bebZWeaaV@health and units @people and firms that pay
bYWdWXeZg@health and units @pets
YhafYaYaV@health and units @places
UfYfdZZZX@health and units @rent and housing
ViYZeYZZb@health and units @selling and takings
gXaaZZZab@health and units @subscriptions
ZXZbaWcag@health and units @times and dates
WhdbXYdZV@health and units @wages and income
ZaXgaZWae@health and units @wishing and planning
baZaYZZaf@health and units and
WgZZYaZad@health and units at
YYZaaaaaf@health and units by
hWZZeXZYc@health and units cai
bdZXYZZaf@health and units cao
XfaZcaaaX@health and units chia
VXbagZZac@health and units gia
UceYWYYZl@health and units in
XYaahZeaW@health and units la
abaYWdZYg@health and units moi
XgcaZaZaX@health and units mu
aZaafaaaW@health and units nem
dYYbVYdYf@health and units of
hXbaYZaaY@health and units off
VYXcfYYha@health and units on
XdYZYYaag@health and units out
XXaZffZYY@health and units r
XUXWVffgh@health and units roi
fVcaebXYX@health and units so
adWZTfcYe@health and units ta
YfaaZYbbX@health and units tho
XWeiZZZbX@health and units tien
WaaZaZZag@health and units toan
gXabZZaaY@health and units xop
iYYXXcZac@hobbies and garden #
fdWUdZXXf@hobbies and garden $
XZVfgcYXa@hobbies and garden @asking
iYXfWZYba@hobbies and garden @giving money
VjbaXaabX@hobbies and garden @household things
XaahYZaaY@hobbies and garden @insurance taxes and fees
gXaZZaaaY@hobbies and garden @religion and donations
hWaaYaaaY@hobbies and garden @repairs and services
VlZZYabbX@hobbies and garden @selling and takings
WiYZcYZZb@hobbies and garden @times and dates
gWaYYZZaf@hobbies and garden @wishing and planning
YfZcYaaaY@hobbies and garden @work done for others
faYdXdYZW@hobbies and garden and
ZhZaZabbW@hobbies and garden at
gcYYXZfaW@hobbies and garden for
VfdYYcZZc@hobbies and garden in
agaaYZabX@hobbies and garden on
fcYXaaYYc@household things
facZXVYbb@household things #
lcXYYaYYY@household things $
dcYZZaWXf@household things .
gUZbfcZZU@household things @buying
XbZZgZaaZ@household things @car fuel and parts
cjaaVaaZV@household things @correcting
hWZaZabbY@household things @drinks
hWaaZZbbW@household things @electronics
YdXdbXYYg@household things @family
XfZagXaaV@household things @people and firms that pay
fVaadZbbX@household things @people one pays
fXZYbYZac@household things @repairs and services
VdZaXcaaf@household things @selling and takings
fbaZYZaaX@household things @tools and materials
ZVXdgdXXd@household things @wishing and planning
YefXXYZZd@household things @work done for others
acZZXYaZg@household things at
ZXZZhYaYd@household things co
cXZZZcZgX@household things di
gYZZXYaad@household things from
fZaaZZaaX@household things hoc
hXeaXZaaW@household things hoi
iVYXZdfaV@household things la
iWaaZZaaZ@household things lady
jWabXYbaY@household things nhua
ZZZZZcZgY@household things no
cfZaYaaZX@household things one
iWabaaaaW@household things online
ZYZcgYZbX@household things so
WXbaiaaaY@household things thanh
bXZaXjaZY@household things the
hXaaYZaaY@household things voi
gdZXcbXXZ@insurance taxes and fees
mcZXaXZYX@insurance taxes and fees $
UfZbdcZXZ@insurance taxes and fees @asking
ViaZZaaaY@insurance taxes and fees @benefits and allowances
hWaaZZaaY@insurance taxes and fees @car fuel and parts
aaYZXgZdY@insurance taxes and fees @deleting
ZaZZhdZbV@insurance taxes and fees @family
VkZbZcZaV@insurance taxes and fees @giving money
caXYXbZaf@insurance taxes and fees @health and units
iYeYeWZZV@insurance taxes and fees @insurance taxes and fees
hXaaZYabY@insurance taxes and fees @people one pays
fcaXVbeZW@insurance taxes and fees @receiving money
SkebcZXYX@insurance taxes and fees @refunds and paybacks
WiaaYaaaY@insurance taxes and fees @savings and investments
YaebTbZXf@insurance taxes and fees @times and dates
afYZXZaab@insurance taxes and fees @weather and sport results
fYfYXZZbY@insurance taxes and fees at
VabZgabbY@insurance taxes and fees con
fXaaZaaaZ@insurance taxes and fees first
fcYYWdbbV@insurance taxes and fees for
ZgcZXZabY@insurance taxes and fees from
kVZaXabbW@insurance taxes and fees me
gXaZaabbX@insurance taxes and fees nhan
kVbaYabZW@insurance taxes and fees of
gXZYYZZad@insurance taxes and fees on
VZaZiZabZ@insurance taxes and fees ve
gaaZZZaaX@insurance taxes and fees y
ifWWYYWac@loans and debts $
ZbedcXdUW@loans and debts .
VRYdfbYaj@loans and debts @buying
XiZaZcZaW@loans and debts @friends and flatmates
iRccbYXZc@loans and debts @insurance taxes and fees
gXYZfYcaW@loans and debts @loans and debts
fWaaZZaaZ@loans and debts @medicine and doctors
eZdfXWeYV@loans and debts @times and dates
hYYZXbZab@loans and debts @wages and income
XdWfcXbYa@loans and debts @wishing and planning
cXXaZaYag@loans and debts ben
jWaaZaaaW@loans and debts binh
fXaaYaaaZ@loans and debts for
gYZaZZabY@loans and debts her
ahXaWYYae@loans and debts lan
VcWXWbeYl@loans and debts me
WXZaXYaan@loans and debts minh
YaZZZZZai@loans and debts my
fdYaZaZaW@loans and debts nam
haXZYYaaa@loans and debts the
VhZZYeaaX@loans and debts tien
XhfWZaZbX@loans and debts tu
gbYZbcWXZ@meals and snacks
kaYXabYYY@meals and snacks $
WYjWYaYbe@meals and snacks ?
eUYhfdWXX@meals and snacks @asking
gXaaYZaaZ@meals and snacks @bills phone and internet
fZXfacYYX@meals and snacks @buying
XcYZheZYW@meals and snacks @correcting
ZWYaYZbbj@meals and snacks @cosmetics and hair
bZZaZhaYX@meals and snacks @deleting
bfaaXZbaX@meals and snacks @drinks
aYYXcdYYf@meals and snacks @family
hYWfbXZaX@meals and snacks @giving money
ZfYdVeZYX@meals and snacks @health and units
hZaZYZaaX@meals and snacks @household things
fWYZXcaac@meals and snacks @insurance taxes and fees
hdWXYYZYd@meals and snacks @meals and snacks
fXaaYcaaX@meals and snacks @people one pays
gXaaYabbY@meals and snacks @pets
feYcVZabW@meals and snacks @receiving money
dYgYYZZaY@meals and snacks @religion and donations
fXZXWaabe@meals and snacks @school and books
VWebdWdXf@meals and snacks @wishing and planning
iXaaXabaX@meals and snacks again
gcZYaXcaV@meals and snacks and
jUZZXYabc@meals and snacks at
fXabZaaaY@meals and snacks can
gXaaYZbbZ@meals and snacks cay
jWaaWZbbZ@meals and snacks cong
fWZdYbaaX@meals and snacks cua
gXaaYaaaZ@meals and snacks da
nXYaWZbbV@meals and snacks for
jZaZbXYZY@meals and snacks go
gXaYdaaaX@meals and snacks la
gYZaZZaaZ@meals and snacks lemak
gXaaZaaaY@meals and snacks long
fXaaYabbY@meals and snacks nam
cUaaWZabh@meals and snacks o
iUXcbbaaW@meals and snacks on
agaZZaaaW@meals and snacks online
gZaaYZZbY@meals and snacks sa
hYZaYaabZ@meals and snacks stuff
gXaaYaaaY@meals and snacks tai
WXabZabbg@meals and snacks tan
VWZajYaZe@meals and snacks thanh
hXaaYZbaY@meals and snacks thuong
WcaajZaZW@meals and snacks to
kVdYZZZbW@meals and snacks voi
iWeaWYaaZ@meals and snacks w
gYaaXabbX@meals and snacks went
hUZZWdaac@meals and snacks with
gXZaZYabZ@meals and snacks xoi
fcVWUeZae@medicine and doctors #
kbZZWaYYY@medicine and doctors $
fTaabdWYd@medicine and doctors @asking
gXaaZabaY@medicine and doctors @drinks
iXZZYZdaW@medicine and doctors @feelings and greetings
cYaZgaYYZ@medicine and doctors @giving money
cXebdbZaV@medicine and doctors @groceries
gYYZWYaad@medicine and doctors @medicine and doctors
WbdcVddZZ@medicine and doctors @receiving money
VjZaXbabY@medicine and doctors @refunds and paybacks
ZadhZYXYZ@medicine and doctors @times and dates
gYaaYZaaY@medicine and doctors again
ibZaXZabV@medicine and doctors for
YfZZXYaae@medicine and doctors from
ZYhYXYcZb@medicine and doctors lai
hWYbZaabX@medicine and doctors o
gWXaeZaaX@medicine and doctors tim
YZfaZZabY@medicine and doctors tu
eYaYZZXaf@medicine and doctors voi
eeXeUYZZb@people and firms that pay #
jfWacXYZU@people and firms that pay $
YYeWYbWai@people and firms that pay .
UlaaXZabX@people and firms that pay @benefits and allowances
WcgYYeaaX@people and firms that pay @bills phone and internet
VdbXccbXd@people and firms that pay @buying
WZaagaabX@people and firms that pay @cosmetics and hair
XfdYWcZZb@people and firms that pay @family
QkeYbcYYZ@people and firms that pay @giving money
dYWXZacYf@people and firms that pay @loans and debts
gaYaXYaeV@people and firms that pay @meals and snacks
YfaaZabbX@people and firms that pay @medicine and doctors
YhfeVXZaW@people and firms that pay @places
VdaeadeXT@people and firms that pay @receiving money
ZgWYceZcU@people and firms that pay @refunds and paybacks
bbZaYZZfX@people and firms that pay @repairs and services
dYYZYZYag@people and firms that pay @school and books
YfZaXZZad@people and firms that pay @selling and takings
gbYaZZaaY@people and firms that pay @shops and brands
VcfafYZbX@people and firms that pay @travel
OjhbdaZYV@people and firms that pay @wages and income
ZScVbaWej@people and firms that pay @wishing and planning
fYaaYYabY@people and firms that pay an
YYaaZgaaZ@people and firms that pay bom
ZiZbYYaaX@people and firms that pay cai
hWaacYaZX@people and firms that pay che
XhaaXZabY@people and firms that pay cu
VgdYYbZeW@people and firms that pay da
VjeZYYabW@people and firms that pay from
WfYZYaaae@people and firms that pay goi
XhddXYZaV@people and firms that pay in
VeZaYaZaf@people and firms that pay lam
VkabYZabY@people and firms that pay lay
YgYZZbaaY@people and firms that pay money
XZabgaabX@people and firms that pay o
fVZZYYZZh@people and firms that pay say
ZXYZZZabi@people and firms that pay says
YWZaZZbai@people and firms that pay still
iWYZZZeaY@people and firms that pay to
YZZZeYYhY@people and firms that pay vo
idZYeWYZV@people one pays $
YXXbbaVch@people one pays @asking
iZgZVYYYZ@people one pays @car fuel and parts
fXbbXabbY@people one pays @electronics
TibZVeYYe@people one pays @giving money
hXaaYZbbY@people one pays @insurance taxes and fees
gZYZVdeaW@people one pays @receiving money
SjabWgaZW@people one pays @refunds and paybacks
fWaaXaaac@people one pays @repairs and services
iUcbWYXac@people one pays @times and dates
hWdaaZZaW@people one pays @tools and materials
lXeZVYaaV@people one pays @wages and income
aUXdccZYf@people one pays @wishing and planning
fWfbYZZbV@people one pays and
VXZaYabbj@people one pays appt
ZhaZYaaaX@people one pays ca
iXabXZabX@people one pays cai
kVYZWZZbd@people one pays for
fXaaZaabY@people one pays half
gXaaZabbX@people one pays out
XYZagaaaZ@people one pays to
hVZacYabX@people one pays took
ZZgYaaaaZ@people one pays visits
jcbXXYYYZ@pets $
dccUWeWad@pets .
ZbbdcabZU@pets @bills phone and internet
YYZZbcYYg@pets @correcting
gXWhXYYab@pets @giving money
XYYgZdYaa@pets @groceries
hZYYWagaV@pets @health and units
fTYagcYZa@pets @meals and snacks
ViYbXYdab@pets @receiving money
fYgWcXXYc@pets @wishing and planning
ZaagaaZZY@pets duong
fdYZXZaaX@pets for
YYZjaaZaY@pets lo
gXaaZabbY@pets out
YZZYZaZaj@pets qua
XgdYZaaaY@pets sitting
YYkYZZaaY@pets visits
WjYcYaaaY@pets walking
heWaXYYZb@places $
aWbbbVbYg@places .
cccbcWVYb@places @asking
dfaZWZdaV@places @buying
gUZZcZYac@places @clothes and shoes
bWZZZcZZf@places @deleting
TgccbdWYY@places @giving money
hUeYYYYZd@places @groceries
ZfZYadYaX@places @health and units
jUaaZZaaX@places @household things
jXZZcZaaW@places @insurance taxes and fees
fbYeYZYaW@places @loans and debts
afYYWYZag@places @places
UhXbXdZZd@places @receiving money
gYaZZZabY@places @selling and takings
VcdeXZbYc@places @times and dates
fYZcZZZaZ@places @tools and materials
hWdbVcXZb@places @travel
ShcacdZaV@places @wages and income
fWYYXZaag@places @wishing and planning
hVZdYZaaY@places and
gWZZYZcab@places for
YZfZYYZdc@places ghi
abWfYcXZc@places in
jXaaXabbV@places khu
WgaaZaabZ@places lay
iWaaZabbW@places phong
hXaaZZbbX@places to
gXcbXaZaY@places tu
YaYdfaaaV@places ve
VmZZbXXYc@receiving money $
XYbbecdTb@receiving money .
ZaYYXiZeX@receiving money @alcohol and going out
SWdjVWiYe@receiving money @asking
VhaYZaYad@receiving money @benefits and allowances
ccVXXbgZa@receiving money @bills phone and internet
XaYackdWW@receiving money @deleting
fXaaaaabX@receiving money @drinks
ccUYcdZbZ@receiving money @family
ZfcZbVWYf@receiving money @feelings and greetings
WfaZacaaY@receiving money @friends and flatmates
ddYfYYaaV@receiving money @gifts and occasions
VcbfYXXZf@receiving money @giving money
ZZaXeXYZh@receiving money @groceries
hTcVZaeZb@receiving money @insurance taxes and fees
gWWZdXZZe@receiving money @loans and debts
hUZZcYZac@receiving money @meals and snacks
UfZZZeYeW@receiving money @people and firms that pay
afcbYdYZU@receiving money @receiving money
YfWdVgXWe@receiving money @refunds and paybacks
SlYZcZZaa@receiving money @rent and housing
WfYbbZdZW@receiving money @savings and investments
YiYYYafaV@receiving money @school and books
VfcaXfbYX@receiving money @tools and materials
gWXXdXhZY@receiving money @travel
NecbVdeZf@receiving money @wages and income
YabgTYWde@receiving money @wishing and planning
WgaZaaaaY@receiving money boi
YbWfZZcbZ@receiving money by
iVZeZYZbY@receiving money cai
WiaaZaZbW@receiving money chia
adaaZYgaV@receiving money chu
haXdYaZbW@receiving money co
agaZXaabX@receiving money cong
VgeaYYaaZ@receiving money cua
XgZfYaYbX@receiving money dc
edfZXYZYX@receiving money de
eYYYfWYYf@receiving money di
ZaZaXfZac@receiving money doi
YYfYeaZaY@receiving money down
WgdYYZabY@receiving money du
UfgfYcWZW@receiving money for
YdbiWbWbW@receiving money from
XhaZYZabY@receiving money giai
iUZZZZaab@receiving money hang
ZXYgaYYae@receiving money hon
TjgeWYVaa@receiving money in
ZXXXXYnYe@receiving money ko
VkaZZYbaY@receiving money lo
VfWbWfXfa@receiving money me
egWdVXaZb@receiving money money
aZXhaaZbY@receiving money more
aZZaaZgaY@receiving money nhung
WZZkaYYab@receiving money on
hWZaYYbbZ@receiving money one
gVdcdVYYZ@receiving money out
ibZXYeaZV@receiving money phong
fWYZcabbY@receiving money phu
VfbXWeXYg@receiving money roi
gXZaaZabY@receiving money stung
WWYZkdYYd@receiving money that
WjYYZbabX@receiving money through
WhZaZaabZ@receiving money thru
gafbdXWZR@receiving money to
jWZaZZaaY@receiving money tom
XdgeXYYaY@receiving money tu
XeXfdZYaX@receiving money vo
ZYYZZabag@receiving money you
ecfXWaWXc@refunds and paybacks #
alXYeWZWY@refunds and paybacks $
VkYZYYfaX@refunds and paybacks @bills phone and internet
SmZZfXaZW@refunds and paybacks @buying
XiaZZYbbY@refunds and paybacks @car fuel and parts
XhaaZYaaY@refunds and paybacks @clothes and shoes
XYaahaZeX@refunds and paybacks @correcting
YXZaXeZjX@refunds and paybacks @deleting
ViaaZXadX@refunds and paybacks @drinks
gUXXcaWhb@refunds and paybacks @family
XZdXcbWhY@refunds and paybacks @feelings and greetings
fWZYYcfYX@refunds and paybacks @friends and flatmates
WfaaZZaaZ@refunds and paybacks @gifts and occasions
iSWWdecfU@refunds and paybacks @giving money
dTYYdbYce@refunds and paybacks @health and units
ZhZaYYaaY@refunds and paybacks @meals and snacks
XhZaYYaeX@refunds and paybacks @medicine and doctors
gXZaYdaZY@refunds and paybacks @people and firms that pay
TgcbWWgXc@refunds and paybacks @receiving money
WfXZgXYgW@refunds and paybacks @refunds and paybacks
YjYZXaaZY@refunds and paybacks @rent and housing
WjaaaYaaY@refunds and paybacks @shops and brands
YjZaXYbaY@refunds and paybacks @transport
lSZYYcdYY@refunds and paybacks @work done for others
gUZYfXfYX@refunds and paybacks a
iVaZYZdZZ@refunds and paybacks an
WgYdZdZZY@refunds and paybacks by
WgaabXaaZ@refunds and paybacks cai
chaaXYaYY@refunds and paybacks du
UhcdZaXYc@refunds and paybacks for
SlXbbWdZa@refunds and paybacks from
aiYZXgZaU@refunds and paybacks me
VmaaYYadU@refunds and paybacks minh
ZiZaYaaaX@refunds and paybacks my
biXdXbYaV@refunds and paybacks of
VhZZYaaZd@refunds and paybacks on
YYZZZeZfY@refunds and paybacks out
XWZacmZYW@refunds and paybacks roi
dYZaYfaZY@refunds and paybacks so
ZYaaYiaZY@refunds and paybacks take
ckVYXbZYc@refunds and paybacks the
VmZZWdaaX@refunds and paybacks tien
eYdcabWdU@refunds and paybacks to
jWZaZZaZZ@refunds and paybacks tom
WgaaYaaaZ@refunds and paybacks ve
iVaZYacaZ@refunds and paybacks voi
aeaZYYafW@refunds and paybacks with
iWZYXYaae@religion and donations #
oZXXZXZZY@religion and donations $
YXhiaWbTZ@religion and donations .
XVdYZhUZi@religion and donations @asking
cWfYYeZYb@religion and donations @family
jVaaXZbaY@religion and donations @gifts and occasions
TddWUccde@religion and donations @giving money
hXaaZZaaX@religion and donations @household things
jccYVbYYW@religion and donations @religion and donations
hWaaYZabY@religion and donations @school and books
XgZbTcbZe@religion and donations @times and dates
YXYXafaaf@religion and donations @weather and sport results
fYWZcXYda@religion and donations @wishing and planning
ZZZZahZZZ@religion and donations di
gXaaZZbbX@religion and donations guy
XYYgZaZae@religion and donations in
gWaZaZaaZ@religion and donations quy
YgYZdZZaY@religion and donations to
gXaZYaaaY@religion and donations xay
eYTbcacYc@rent and housing #
jeWZWYYYc@rent and housing $
fZdcZXWVd@rent and housing .
hXaaYZaaX@rent and housing @car fuel and parts
XXYYgeZYd@rent and housing @correcting
YfYZadaZY@rent and housing @gifts and occasions
bdebTZZab@rent and housing @giving money
VeZYfYadZ@rent and housing @hobbies and garden
UiZaYZaac@rent and housing @people and firms that pay
ZfZaZabbW@rent and housing @people one pays
ZhgaZYZaT@rent and housing @receiving money
YfZZcYaZa@rent and housing @refunds and paybacks
hVaaZaaaY@rent and housing @savings and investments
bZaahZaZX@rent and housing @selling and takings
hVZZabbbY@rent and housing @shops and brands
fUZaZYdYc@rent and housing @times and dates
fYYXfZabW@rent and housing @tools and materials
hVaZZaabY@rent and housing chia
hVabZaabX@rent and housing dot
SkWdcbXZY@rent and housing from
gXaaYZaac@rent and housing fund
XYYYfZaag@rent and housing goes
hWaaYaaaY@rent and housing half
affeUWXYa@rent and housing in
YYaagZaZZ@rent and housing la
WhZZeZaaX@rent and housing money
gcZZWZaaZ@rent and housing on
ViZfXYbaX@rent and housing out
hVZaadaaX@rent and housing phong
XYZdVYdah@rent and housing so
gVaZcaabY@rent and housing t
XYaagaaaZ@rent and housing thanh
iTZZhZaaW@rent and housing to
gXaZcaaaX@rent and housing white
jcWWcYYYb@repairs and services $
XhaZbZaaW@repairs and services @feelings and greetings
cfaaZaaaU@repairs and services @groceries
fZdcVZZZZ@repairs and services @health and units
haZZYZZZY@repairs and services @household things
eVaagZaaX@repairs and services @meals and snacks
abZgZZaaW@repairs and services @rent and housing
TgeaZaaaZ@repairs and services @times and dates
deaZXaeZV@repairs and services a
agaaYZaaX@repairs and services and
XgdYWaZZb@repairs and services for
gVZadYaaY@repairs and services gium
gYZaYaaaZ@repairs and services man
haaaWaZaY@repairs and services may
dVcZfcZZX@repairs and services my
YfcXXZeaX@repairs and services on
aaXfaaZaY@repairs and services or
WXZYgddaX@repairs and services so
cVefdWYXZ@repairs and services the
abVebXYZf@repairs and services to
iXZaYaaaY@repairs and services with
hbXbVYYZe@savings and investments #
jhXXXXYXb@savings and investments $
eWcaeZVdW@savings and investments .
UZaedXcWf@savings and investments @asking
agYddYZYV@savings and investments @buying
fYaZZaaaY@savings and investments @family
WdZbgZYaX@savings and investments @feelings and greetings
hWbaZYbZY@savings and investments @groceries
UjZadZZZY@savings and investments @loans and debts
TkXecXbZX@savings and investments @receiving money
VVZZYbbbl@savings and investments @repairs and services
kcZYXaaaV@savings and investments @savings and investments
dVVacaZcd@savings and investments @times and dates
XjYYeZZaX@savings and investments @wages and income
gWYYcYcdW@savings and investments @wishing and planning
XYaZhaabY@savings and investments dai
XiaaYaaaY@savings and investments distribution
XgZbZaaaY@savings and investments from
YgZYYcdaX@savings and investments in
ZaaaZZZhZ@savings and investments it
hZZfVZZbW@savings and investments of
hWaZZabbY@savings and investments phong
aZYcZgZYZ@savings and investments ra
ZaaaYYZiY@savings and investments that
aXYXgZZae@savings and investments tien
kdWaZYYZZ@school and books $
XdeUfXeXa@school and books @asking
afZZXZbbX@school and books @baby things
cahXdXaaU@school and books @buying
hYaZZaaaX@school and books @clothes and shoes
bZYaahZZY@school and books @deleting
fXZeZYabY@school and books @games music and films
iVcaYZabX@school and books @gifts and occasions
ZcgZcXZaW@school and books @groceries
afaaYZbbX@school and books @meals and snacks
ZaYaVZeZf@school and books @receiving money
UiZaXfaZX@school and books @refunds and paybacks
kZbYbYYaV@school and books @school and books
gWcZZaabY@school and books @sports
iVbXaZcbW@school and books @tools and materials
fUZZXebab@school and books @travel
XhcfVbYaU@school and books @wages and income
YiZaYaabX@school and books @work done for others
gXaaXabaX@school and books again
fbZaXYeaW@school and books and
hXbaXaZbY@school and books chung
agZZXYZac@school and books cu
hbYZacZaU@school and books for
XgcZYaabX@school and books from
XXaYaaabg@school and books khi
hVaaYabbY@school and books ki
iWZaYabbX@school and books ky
bgZZWabbW@school and books lop
fYaaZaaaY@school and books luyen
hWZaZZaaa@school and books my
iWaaZaabX@school and books online
cXZafZaaY@school and books rate
hWaYYZZad@school and books voi
XhbcYaYXa@selling and takings
XiWaYbZXe@selling and takings #
ciYVaWYZe@selling and takings $
aYbbXYYbg@selling and takings .
XacgcaWXZ@selling and takings @asking
XfaaZaaaZ@selling and takings @baby things
ddZeYZabU@selling and takings @clothes and shoes
YhaaZabbW@selling and takings @drinks
ZgaaZaaaW@selling and takings @electronics
YiZZbZZZY@selling and takings @family
aeaYgXZZW@selling and takings @games music and films
ZfdYXbcaV@selling and takings @giving money
ZieaVdZZT@selling and takings @groceries
ZhaaXZaaX@selling and takings @household things
fVdYeZaaX@selling and takings @insurance taxes and fees
dbZdXdaaU@selling and takings @meals and snacks
UjaaYZaaY@selling and takings @people and firms that pay
beXddaYaU@selling and takings @receiving money
hWXccYZZZ@selling and takings @rent and housing
WiaaZZaaX@selling and takings @savings and investments
cgcXXZaaW@selling and takings @selling and takings
VdgcXacXY@selling and takings @times and dates
UlaaZZabW@selling and takings a
UeZadYaac@selling and takings at
WhaaZaaaX@selling and takings ban
UmaaYYbbW@selling and takings cai
XfaaZaaaY@selling and takings cap
VjaaZaaaW@selling and takings cu
WiaaaaaaV@selling and takings dap
XdYZfeYYY@selling and takings it
SlYZYZabb@selling and takings my
WgaaZaaaY@selling and takings old
XfZZeYZaZ@selling and takings one
hZYYcXaaX@selling and takings out
WjZZaZaaX@selling and takings some
aYZZYgZcY@selling and takings that
XiWYVgaZc@selling and takings the
WiaZYaaaY@selling and takings ve
ZaZZaZgaY@selling and takings vo
iZYZcZaaU@shops and brands #
meWXYYZZY@shops and brands $
QdcaeXWZj@shops and brands @asking
cebYeYaaU@shops and brands @buying
XeYgWcZaY@shops and brands @giving money
gWaaZaaaY@shops and brands @groceries
gXaaZaabY@shops and brands @meals and snacks
gaZZZabbV@shops and brands @places
YfXfWaXaa@shops and brands @receiving money
RoZZXdaaX@shops and brands @refunds and paybacks
XibYXdZaX@shops and brands @selling and takings
dagXcXYZY@shops and brands @times and dates
cbYYZgaYY@shops and brands @wishing and planning
fZbYYZbaa@shops and brands and
TXabYaabk@shops and brands do
iUaaZZbbZ@shops and brands for
XYZahZbbY@shops and brands la
fXaaZaabZ@shops and brands phien
hZXXeYaZa@sports #
hdbXYWYXb@sports $
iWddXXXXc@sports .
afaZZdXXb@sports @asking
iVaZbZaaX@sports @clothes and shoes
gXaaYabaY@sports @cosmetics and hair
gYZaYeaYX@sports @deleting
hWaZXdaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
gWaaaZaaY@sports @selling and takings
hWaaYabbX@sports @sports
fVYbdXZfW@sports @times and dates
hXZaYabbY@sports @tools and materials
WgZaYcaZY@sports @travel
YWZagcaaZ@sports @wages and income
iVZdYZabW@sports at
YXfZYZaaf@sports in
hXZaXdbaX@sports on
YZZagZZaZ@sports to
iVYeYZYaa@subscriptions #
oeYYYdWXR@subscriptions $
eXZaXZYfb@subscriptions @feelings and greetings
YhaaYaZbX@subscriptions @giving money
hXaZZaZbX@subscriptions @insurance taxes and fees
VdYYdfcYX@subscriptions @refunds and paybacks
gXaaZaabX@subscriptions @sports
lWaaYaZaW@subscriptions @subscriptions
VfdddYXaW@subscriptions @wages and income
cZZZYZiYZ@subscriptions co
YaYZYalaV@subscriptions nay
fgcaWYXXY@times and dates $
XVegbYcYZ@times and dates ?
ghXcWXaaU@times and dates @alcohol and going out
bWbgaZZYb@times and dates @asking
iVYZYebbW@times and dates @baby things
WYhZadaVc@times and dates @buying
eddZcXYaV@times and dates @clothes and shoes
baTUjgbVb@times and dates @correcting
dSceeXZaY@times and dates @cosmetics and hair
UbbdahYUc@times and dates @deleting
gSYfVdZZd@times and dates @drinks
eXWXdbYZg@times and dates @friends and flatmates
VbdeZbWYc@times and dates @gifts and occasions
fZchXVYZX@times and dates @groceries
baeXXYYZf@times and dates @hobbies and garden
iXVcVacZb@times and dates @loans and debts
hXYccYYZY@times and dates @meals and snacks
jTbaXbZaa@times and dates @medicine and doctors
dVefXYXZb@times and dates @pets
VfXdcWeaZ@times and dates @receiving money
TccdbdaVa@times and dates @refunds and paybacks
fUYbdbYYc@times and dates @rent and housing
YdXfeaZZV@times and dates @savings and investments
ebdaaZVXb@times and dates @school and books
XebfZcaWX@times and dates @selling and takings
ddVgcaYZT@times and dates @shops and brands
YiYZXebaV@times and dates @sports
aZYYZZiYb@times and dates @subscriptions
dZedVaWbZ@times and dates @travel
VYaZcZYdf@times and dates @wishing and planning
gTcXbbYYe@times and dates a
aaYaZhYYa@times and dates added
ZZXiZZabY@times and dates against
XYYeXfXdZ@times and dates all
gbccWXdYV@times and dates an
WgaaYaeaV@times and dates as
ahWYbXZad@times and dates at
TfXddYYZe@times and dates ban
gYZfXaZbW@times and dates be
WWXXefeZc@times and dates bi
hWaZZaabX@times and dates binh
YZZYZabbh@times and dates bring
ZYYZhZaaZ@times and dates btw
XXgddYZaX@times and dates bua
adcZcdbWU@times and dates cai
WXaVcbaai@times and dates chi
YgaYZaabX@times and dates chia
gXZZZadbX@times and dates chung
aWhebWcXX@times and dates co
VgYfXZaaa@times and dates cong
cdYYYYfaX@times and dates cu
XWdbXYaZi@times and dates da
XgYcYZZac@times and dates dc
fSeXbcXZc@times and dates di
fXaaZZaYe@times and dates do
XeYYXZYbh@times and dates doi
YZYfZZZcb@times and dates dont
YiaaYZabW@times and dates door
XfYgZZYbX@times and dates du
YYYfYZZZg@times and dates e
YfZcaVgWa@times and dates for
XgZZXYaae@times and dates ghe
XWdVcdheT@times and dates ghi
agbWXXYXh@times and dates gio
ZZXYYdaag@times and dates gium
XYWgXYgfX@times and dates go
XgdaYaYbY@times and dates gom
jVaaXZaac@times and dates hand
WfecXXZZb@times and dates he
WYXjZZZac@times and dates het
dXWfZaabZ@times and dates hoc
ZZYbYZaaf@times and dates hoi
YYaZhaYbZ@times and dates huong
YZaZZaYai@times and dates im
aaedVcZWb@times and dates in
YZZaYZZZi@times and dates keu
YYYZZfZae@times and dates kill
ZZWgZZWag@times and dates ko
fYfbdVXZX@times and dates la
ddVgdYYZU@times and dates lai
ZbWeXcgXY@times and dates lam
cXZYZZaaf@times and dates left
fUdfXXbZY@times and dates me
bdbdVYYZc@times and dates minh
YaWWgddXb@times and dates moi
XYYZkZaaY@times and dates muc
WXYaWaabm@times and dates nam
VbebYYfZa@times and dates nay
bWYZfcYaa@times and dates nen
bedfXXYaV@times and dates ni
XVZWfXefd@times and dates noi
WVXZWbebm@times and dates nua
hXYYYZYae@times and dates o
acZYXZZah@times and dates old
acTdbVfaa@times and dates on
WbbZjhaUS@times and dates one
ZahWeXYZb@times and dates out
WVaZWabbn@times and dates phai
VWfYYZaai@times and dates phong
gWYYcabbY@times and dates phu
YYgYdcYZY@times and dates put
UaijTWXYf@times and dates qua
bWbXYYYfh@times and dates ra
WjZfYaZaW@times and dates rate
afZZXaaaZ@times and dates sau
ZWcekcXXT@times and dates so
XYYYaadag@times and dates starts
bWheeYWYW@times and dates t
fXXeYZZZc@times and dates than
XYZcZaaaf@times and dates thang
YWYZjZaac@times and dates thanh
YXhXWdZYf@times and dates that
ZcaafXaaX@times and dates the
dYfaYZZaZ@times and dates three
YfXXXcZZg@times and dates thu
aZXfbZdaW@times and dates tien
dUfYebaWa@times and dates time
aVehdWWaa@times and dates to
YYXiZZZbb@times and dates trieu
dfYZWYdaW@times and dates truoc
YZZYYZbbg@times and dates viet
bYajXYaZW@times and dates voi
gXaaYaaaZ@times and dates w
dXgfaeWVV@tools and materials $
XgdYXdYaY@tools and materials @alcohol and going out
VcfZecWZZ@tools and materials @asking
YYaaebXYf@tools and materials @buying
bVdXdbXcc@tools and materials @car fuel and parts
gWcZfYYYY@tools and materials @correcting
dbWZWbXiY@tools and materials @deleting
UXdegeXXb@tools and materials @gifts and occasions
aeaaUcbYa@tools and materials @health and units
dUaZccZXe@tools and materials @household things
YVXXgbbYf@tools and materials @insurance taxes and fees
bacYcXfYX@tools and materials @loans and debts
YfdYXdZZX@tools and materials @repairs and services
ZbabgaYYY@tools and materials @savings and investments
YVaceeYXb@tools and materials @school and books
ZdbZZdbVZ@tools and materials @times and dates
feZWWbcaW@tools and materials @tools and materials
SfZaYXaaj@tools and materials a
bgaaWZbbX@tools and materials be
acbZXZYhY@tools and materials da
caZZXYZga@tools and materials de
dXYZXgZYd@tools and materials di
aaXaYbYgZ@tools and materials ghi
gWZZbZdZY@tools and materials lai
fYaaYaaaZ@tools and materials n
XeYYYZaaf@tools and materials nua
hVYYcabbY@tools and materials phu
fabZbcWVb@transport
hSYZVZbbj@transport #
jdYXZYZYY@transport $
cabgXeUVb@transport .
hWaeYZaaW@transport @car fuel and parts
gXaaYZbaY@transport @feelings and greetings
eabcUcYaZ@transport @giving money
YiZZYZbbW@transport @meals and snacks
hZZZWgaaU@transport @places
kVaaYabaW@transport @rent and housing
dXXXfXZag@transport @selling and takings
cXYYYZbbg@transport @tools and materials
gVfXYYZab@transport @transport
hWabYaabX@transport @travel
iaaZXcaYW@transport di
eUYZfYaac@transport for
fYdZYYdaY@transport in
hXZabZZZY@transport la
XXaaZabah@transport leaves
XfZaXeaaY@transport om
gXaaYaaaY@transport set
iYaaWcabW@transport so
gWabZZaaY@transport there
hXXYeXYZc@transport to
dWcgYZZaY@transport tu
hWaaYabbY@transport ve
gYaaXabbX@transport went
hXabXZbbY@transport with
iZbXUbZZc@travel #
jfZYVYYYa@travel $
aYdbZVhVc@travel .
YUafeaWfY@travel @asking
YcfVbgZWY@travel @buying
ZWYehXYYd@travel @correcting
aUZZfeZXc@travel @family
ZZfXeXdXa@travel @feelings and greetings
ZgaaZYbbW@travel @gifts and occasions
YbZfaZdWZ@travel @giving money
abgcXZZZW@travel @groceries
gXaaZaaaY@travel @meals and snacks
dWZYYYeZf@travel @pets
haaYbYZaX@travel @places
ZefdWabZV@travel @receiving money
ZjYaYcZYX@travel @refunds and paybacks
ZdZZXZaaf@travel @rent and housing
aXZaYaaaf@travel @transport
bYeeVdWWd@travel @travel
VhfaXZaaX@travel @wages and income
gXaaZaaaX@travel a
YgZZZYeYX@travel biet
YZYcYgadW@travel co
jUZZZaabY@travel for
WYeYXaWid@travel ghi
iYZaYZaaY@travel in
dcYYXZZaf@travel la
iXbbYabbV@travel ly
jWZaYabaX@travel on
YYaafZaaZ@travel one
WXYZigYcW@travel phai
eXZZZaYZg@travel qua
WYabhabaX@travel thanh
fZaZZaabY@travel ve
bZYgZYWZd@travel voi
YgbbacYYX@wages and income
bedaYeXYU@wages and income #
bmZWYaXYZ@wages and income $
dYYdYZfaW@wages and income ?
RdbegVcbV@wages and income @asking
hVZZcZaaZ@wages and income @baby things
UcYbccZZd@wages and income @car fuel and parts
YYXXgcdWc@wages and income @correcting
WXbaXmZYZ@wages and income @deleting
kScbWdYXa@wages and income @family
ViYZXcaeX@wages and income @feelings and greetings
bfeXYdZYV@wages and income @giving money
eeXZTcbaa@wages and income @groceries
gaYdWcYYY@wages and income @health and units
VXYecXaag@wages and income @hobbies and garden
ViaaYZbaY@wages and income @household things
iYYXWZZaf@wages and income @insurance taxes and fees
UkaaXZbbZ@wages and income @meals and snacks
kZaZYYaaW@wages and income @people one pays
VjaaYabaX@wages and income @repairs and services
YfZZaZabZ@wages and income @savings and investments
dYZhWdZaW@wages and income @school and books
WdaZYZgbY@wages and income @selling and takings
WgZZaZbbZ@wages and income @shops and brands
QgdaacaXc@wages and income @times and dates
TbacXkcYY@wages and income @tools and materials
UbdXdddZW@wages and income @wages and income
UYabadcda@wages and income @weather and sport results
XZcadZXXh@wages and income @wishing and planning
XabfYYdaY@wages and income and
XgZZYabaa@wages and income binh
YYaaZfaaa@wages and income bounced
VWZZXlZgY@wages and income cai
XaaZfZabY@wages and income cong
WmZZUbacY@wages and income cua
cZYgWfZZX@wages and income di
deecTaXaX@wages and income for
SgfaZdcYW@wages and income from
WibYXabbX@wages and income giai
WgZadYaaY@wages and income her
gYZaZZaab@wages and income huy
XefaUacYZ@wages and income in
gcYacYZYX@wages and income it
ajZZWZZaY@wages and income jar
qTaZWZZbX@wages and income kho
YWaajZabZ@wages and income la
YWaYYbZbj@wages and income len
ThhXbaaYX@wages and income me
ZZXgZZabZ@wages and income minus
iVYZZYZZg@wages and income my
RkbXhYaaW@wages and income nay
jVaaYZabY@wages and income nhan
UiYYbbYbc@wages and income of
iWZbZYabZ@wages and income off
YWhdXadYY@wages and income only
VidZWdaZX@wages and income out
fXZZZZaac@wages and income priya
YcafXaabX@wages and income q
hVYZXjbZW@wages and income ra
UlYXadZZZ@wages and income roi
hXYZYZaZd@wages and income sam
UdfYfZabW@wages and income t
baaaaZXXg@wages and income the
XgZZYabbZ@wages and income their
fWZZZZaZd@wages and income tom
VfgbaXXZZ@wages and income tu
ZWZYgYbZe@wages and income vao
WiaaXZaaY@wages and income ve
YWZgZagaX@wages and income voi
ZXadgZYaY@wages and income went
UhYeYZaaZ@wages and income xe
bcddVWYZe@weather and sport results #
baYaXYaZi@weather and sport results @deleting
cVZYfYYYh@weather and sport results @feelings and greetings
WfWcccZZZ@weather and sport results @games music and films
bWYfYeaaX@weather and sport results @gifts and occasions
gbWXWYcad@weather and sport results @groceries
dcYbWXaZg@weather and sport results @health and units
hWZZYcZab@weather and sport results @household things
gaYYXZcaa@weather and sport results @medicine and doctors
fVaZZZaZd@weather and sport results @pets
adYXYZZag@weather and sport results @places
dcdYZbcYU@weather and sport results @receiving money
hcZZYXbaX@weather and sport results @school and books
bfZZZabaW@weather and sport results @selling and takings
ddadTZYXf@weather and sport results @times and dates
chYbXXZaa@weather and sport results @weather and sport results
ZZaaYZaZf@weather and sport results again
gWaZYeZaY@weather and sport results bai
gcYXZYeaW@weather and sport results co
XhaZZaaaX@weather and sport results do
gXYZYZZaf@weather and sport results for
YZaaZZaaf@weather and sport results hoai
XYaYaZZak@weather and sport results nhu
YXZaYfbad@weather and sport results one
fWYZcabbY@weather and sport results phu
dbgWXaZYb@weather and sport results roi
XeVWciYZc@weather and sport results the
VUabaabdg@wishing and planning
aeYaaYWWh@wishing and planning #
faUacTYch@wishing and planning $
SUgiVaYfd@wishing and planning .
UQdaXbfef@wishing and planning @asking
gXeWYYeaX@wishing and planning @bills phone and internet
JZYYZfbas@wishing and planning @buying
afcXWcYZb@wishing and planning @clothes and shoes
TVZfdabdc@wishing and planning @deleting
eWZZXZaaf@wishing and planning @drinks
afgVVYWbd@wishing and planning @family
eYVcTagca@wishing and planning @feelings and greetings
YWeaXYZai@wishing and planning @gifts and occasions
VUaaVcbck@wishing and planning @giving money
fYVedWaXc@wishing and planning @health and units
iXaaYZaaZ@wishing and planning @household things
aeYYVfYZc@wishing and planning @insurance taxes and fees
fbYYWYZae@wishing and planning @meals and snacks
ZZbXYYgac@wishing and planning @people and firms that pay
YbcaUbdUh@wishing and planning @receiving money
fXaYWcYcb@wishing and planning @refunds and paybacks
XYaafZfZX@wishing and planning @repairs and services
VYZZYZZej@wishing and planning @savings and investments
baYYXZaag@wishing and planning @school and books
XSbfVaebg@wishing and planning @times and dates
deWiWXaaX@wishing and planning @transport
XYacZZZZh@wishing and planning @travel
ZaSZYadaj@wishing and planning @wages and income
SZafcbbYc@wishing and planning @weather and sport results
ZaWfdUZgY@wishing and planning @wishing and planning
TcZXWafYl@wishing and planning a
VXabYZaYm@wishing and planning about
hXaaaZbaX@wishing and planning again
aaabYYZhY@wishing and planning anymore
USWXqbZZg@wishing and planning be
fbdZWgbVU@wishing and planning cai
ZYXXUebdi@wishing and planning co
XXZXXcYhg@wishing and planning di
fYaZZZZeY@wishing and planning do
YdYYeYceU@wishing and planning dung
WWaaXZabl@wishing and planning for
bbaWbWehV@wishing and planning ghi
WXZhWZbaf@wishing and planning gium
YfZZZfaYX@wishing and planning happened
cZdXaZfZX@wishing and planning ky
YYYcfZeZX@wishing and planning la
bWcYYhXYd@wishing and planning lay
YbXYZXfZg@wishing and planning me
ZZZaZXZmX@wishing and planning mind
cXeYWZYag@wishing and planning on
XXaaYaaai@wishing and planning phai
bXZZiZZaX@wishing and planning read
XYaakZZaX@wishing and planning say
YaZbYZaag@wishing and planning t
aZlXZYZaX@wishing and planning ta
YZYZaZabg@wishing and planning thay
dYaUcdaYb@wishing and planning the
YTaaaZZgf@wishing and planning to
YYXiZZZbb@wishing and planning trieu
YaaZkYZYY@wishing and planning vao
YYZaZaZag@wishing and planning xiu
ZgabZZaXZ@work done for others
ajXXZYYba@work done for others #
flVWbbXYX@work done for others $
XgaXbXeWd@work done for others .
WWfedcUXd@work done for others @asking
bZZaagZZY@work done for others @correcting
ZgYcZZaaX@work done for others @games music and films
cfZZYZabW@work done for others @meals and snacks
bfaZYaabW@work done for others @places
TjbdXacZV@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
WfibUXXZd@work done for others @times and dates
fXaaaaabY@work done for others @travel
WgdfWcYaV@work done for others @wages and income
bZdXgXYZa@work done for others @wishing and planning
WigWZeXaU@work done for others @work done for others
WiaaZaabX@work done for others a
ZfYZXZabd@work done for others at
XjcXWXbZc@work done for others for
aZgZZaZbY@work done for others from
XdfbYZbaX@work done for others in
YYYYZZhZf@work done for others me
ZdagcYXZW@work done for others money
WhaXXZZbe@work done for others on
YXZgdaabY@work done for others so
gXZaZaaaZ@work done for others subs
bebXgXZaV@work done for others the
WhaZZaabZ@work done for others two
gdZVcTYVi^ #
tfaSXVUUc^ $
YYYYYYYYq^ .
hbYafWWaY^ @alcohol and going out
WVggWWfZa^ @asking
hbZXbZWYc^ @baby things
WpZaZZZZU^ @benefits and allowances
iXcbZYXXa^ @bills phone and internet
kaXaWWdYb^ @buying
jYbcZWWXb^ @car fuel and parts
jaZZbVZZZ^ @clothes and shoes
WUVWmZYid^ @correcting
laXXdZYYW^ @cosmetics and hair
ZVYValYjU^ @deleting
kaZXcWYZZ^ @drinks
kZaXcZWXZ^ @electronics
ZiXXYXZad^ @family
aWXYaYXZo^ @feelings and greetings
XiYXWYcXh^ @friends and flatmates
gagcaSYVb^ @games music and films
ibaYbZXXY^ @gifts and occasions
kSZcabYYY^ @giving money
icYcaWXXa^ @groceries
caVYdVYch^ @health and units
ieXfaXWWW^ @hobbies and garden
jZYYYbXYb^ @household things
kfZUYZZZY^ @insurance taxes and fees
ggaaTXaWc^ @loans and debts
kXYbdYYYX^ @meals and snacks
kZbcZXXXZ^ @medicine and doctors
YidXYXYWe^ @people and firms that pay
gXZWfXZXf^ @people one pays
gbbZaZVWd^ @pets
dgWaXWaXf^ @places
ahadYZWZZ^ @receiving money
feXYWZWkX^ @refunds and paybacks
kbXaZVXcY^ @religion and donations
jaXXaXYYd^ @rent and housing
hfZVdWaXY^ @repairs and services
jeYZWWXVf^ @savings and investments
haZYaYYYd^ @school and books
UlXeWcYXb^ @selling and takings
hhaZbWYYV^ @shops and brands
kXWZeYYYb^ @sports
jbXYaaeUX^ @subscriptions
lZaaWVZYc^ @transport
gYZYVabac^ @travel
YkZbZcXYW^ @wages and income
cfWbXaWYh^ @weather and sport results
WWXZYVcgm^ @wishing and planning
XibcZaZXX^ @work done for others
fZWWhWWfa^ a
YZZZZZZlY^ abort
iWaaYabaX^ accountant
UVaakXZjW^ actually
faVfgUUVg^ add
hYaaZZZaY^ adobe
XgZZZZaaZ^ affiliate
cdYcdZaaU^ after
aXYYfYYiX^ ah
dXiWXXeYa^ ai
bgaaYYZZY^ airport
daYZfZZaW^ album
iWaaYZaaY^ aldi
XbZaZZZag^ alert
XaqaWdXYU^ all
hWZZZabbY^ allotment
ZaZZZZZZi^ alo
kXZaYZaaY^ also
YXZhWZfYb^ am
XfaaZcaaZ^ amy
lVaZYXabZ^ an
jTfeXcYYU^ and
dgZYYZaaX^ ang
ajXYWfYYZ^ anh
YgYZXYZZh^ anna
YYhaYZdaW^ any
ZZnWYaYaX^ anything
lUXbcVZYd^ ao
bbcVWVkVf^ app
XXZhWXfXe^ are
XgZdZaaaY^ army
XhZZaabbX^ aunt
iVYZdYfYW^ auto
ZZYjZaZbX^ average
ZaYfaaZaY^ avg
XYXZgYYef^ ay
agXYXYZae^ b
WiaYbUXce^ ba
VjZaYaabX^ babysat
jWaaYabaX^ babysitter
XgZdYaZaY^ babysitting
WfYWbefVY^ bac
jXZaYaaaY^ bach
cYXYXXYig^ back
fXaaZaaaZ^ backpack
gXaaYaaaY^ bacon
gYaaYaaaX^ bagel
YgYiYZXYY^ balance
YaYYbWkdW^ bam
UpUcVYcYc^ ban
fWZZYaZae^ bang
hbXYeWZZZ^ banh
fceXcaYZT^ bank
cgTlTWaYb^ bao
fXaaZZaaZ^ bap
YbWVdWgWj^ bat
gXaaZaaaY^ bath
eUXeeXXXf^ bay
gYZaZZaaZ^ bbq
XZXlZZaaY^ bc
ZgaaYZaaY^ bday
agXXTfYZg^ be
XdYYYZaag^ been
iWaZXZaZc^ beer
WgWXcdXXf^ ben
XYaaYaaZh^ bench
WkaaYaaZY^ benefits
hUZaeYaZZ^ bep
hcXXXYaab^ bet
gbZZXaaaX^ bh
nRYZScXYj^ bi
oTaaYYaaW^ bia
gaaaYaaaX^ bida
YZaYXYabk^ bien
oRXjXYYaW^ bieu
ZaagaZZaY^ biggest
gYYYddZZW^ bike
XZhYZZYZe^ bills
kUaYfZaZV^ bim
dgYaWgaXW^ bin
icZZZYaZX^ bingo
ZUZeWdZaf^ binh
bjYZWZbaX^ birthday
YYYZcZbag^ biscuit
hXZZYZZZd^ black
ZZZaaZZZh^ bless
VgXhYZZaZ^ bn
YeTWWkXhX^ bo
hXaaYaaaY^ boba
jbZZWZaaX^ boc
kVXYaYZZe^ boi
iWaaWabbX^ boiler
jWZaZZabX^ bom
XhaaYaaaY^ bond
dTaZgeaZW^ bong
UiYYdXZYh^ bonus
hWaaZaaaW^ booked
WiYYXZaad^ booking
iVZcYZbbY^ booth
SmZaaZaaW^ borrowed
fVWVdUjWh^ bot
ahaaYZaaX^ bottle
sQZbXYbbU^ bought
fbYWdYZZa^ bread
cYXgYdZaX^ breakdown
gYaaYZaZb^ breakfast
WgYYdZaZa^ brewery
YXgWeYZZa^ bring
aXZafaaaY^ brisket
hXaaZaaaY^ broadband
hWaaZaaaY^ brunch
aXYXcZZZj^ btc
nUaZXYabY^ bu
bYedacVVb^ bua
hYaaYZaaY^ bubble
YgaaaZaaY^ bucket
mSZZfWZaa^ bun
fVaadZaaX^ buoi
WeYYZYZYi^ buon
fWaaeYaaX^ burger
YgaaZaaZZ^ bursary
iYXXbXZZd^ bus
ZfaZZaaaY^ busking
XXaaYaaah^ bust
kUaZWfZbX^ but
gWaabaaaX^ butter
iWaaZZaaX^ by
YZYZYfZXh^ bye
jZZbaYYYY^ ca
VfqXWXYaW^ cac
YYXXXYvXX^ cach
dfZZgXZYV^ cafe
OXbWkjbSg^ cai
gbaaXYbaY^ cake
VVXYiYXXo^ call
hcbXTXYVl^ cam
gYaaYaaaY^ campsite
UZZUdckTg^ can
WYWZWdYnc^ cancel
gVaabZaaX^ candles
iVZZWZaZe^ canh
fYaaYaaaY^ canteen
gYaaZaZaY^ canva
efYXVXeZb^ cao
aZXXjYZZc^ cap
eefVdWYYW^ car
fbZZZaaaY^ caravan
heXgVXZZV^ cash
TmYZceZWX^ cashback
ggXYYZZZW^ cat
ZZgWYeZaY^ catering
ddZYWYYYh^ cau
cdXWdWXYg^ cay
lVaaXZaaY^ cf
gWaaZaaaY^ chai
fYZaZaabY^ chainsaw
WjaaZaZaX^ cham
feZdUXYYc^ chan
ZVZalYVWi^ change
fXZZYZYgY^ changed
fXaaYaaaY^ chanh
fUXYbdYXh^ chao
bYaafZaaX^ charger
eXZZYgZaX^ chatgpt
XicXUaWZh^ chau
ggWWdYXXa^ chay
heaZWZZaV^ che
XZZZZZZYl^ cheers
hXaaYabaX^ cheese
gYaZZZaaZ^ chemist
bgZZYaaaX^ chess
VfagYTgYZ^ chi
nWYXVYcZd^ chia
gWaZcaaaX^ chicken
dgYaYaaaW^ child
hWZacabaW^ childcare
bbYXiXXXd^ chinh
jVaZZaaaY^ chipped
hWaaYZbbZ^ chips
gbYZYZaaY^ choir
ZjZZXYZZZ^ chong
XcZZYZZZh^ chopper
YjZYYYYYd^ chot
cdeeXYZZV^ christmas
ahXbTYcYe^ chu
RTVWgYcik^ chua
dWZZXYZZj^ chuc
bcWXXZfae^ chung
kWZbYYaaX^ chuoc
iXaaZZaaY^ chuot
agYYVWiZc^ chup
hYZaZaaaW^ church
hUUdhUXYf^ chuyen
hWZZcZabX^ cinema
iZeYbWZZW^ ck
XeaaXZZZf^ class
VkaaYZabY^ cleaned
jVZaYZabY^ cleaners
ZYWYZnZZY^ clear
cfXaWXZZf^ client
gYaaYZaaZ^ climbing
YXZYZZZid^ close
cfaZYZaZX^ closed
gXaaYaaaX^ clothes
YfaaYabbY^ clutch
YjdWUXlVX^ co
fZaaYZaaY^ coach
XgZaZaabZ^ coached
hXZeYZZZY^ coal
iXZaYabbX^ coat
kbXYZdZZV^ coc
XfZZeZZaY^ cockapoo
hdXYZWZZc^ coffee
YenZVWWZa^ coi
WiaZZaaaX^ coin
gXaaZaaaY^ cold
fYaaZaZaZ^ collection
nQYbdeaZS^ com
fXZaaabbY^ comedy
hXaZZaaaZ^ commissary
VkYgbYXZV^ commission
ZZWjZaZbZ^ compare
ZcXfYYYad^ con
faYZbaaaW^ concert
hYabYZaZY^ conference
aaUieWXYd^ cong
ZZZZZaYZj^ connect
XYaaXaZaj^ convert
gYZaZaaaZ^ copay
ZaZahYZZZ^ correct
WWbalaaZY^ correction
gXYhXYaaW^ cost
hXZaYabbX^ costa
gYaaZaaaY^ costco
gXaaZaaaY^ cough
fdZaXZaaY^ council
hXaaZaaaZ^ county
XgaaZZbbY^ covered
gYaaYZaaZ^ coworking
ZXaahaaaX^ creatine
hZZZYZaaY^ credit
iWaaYaaaX^ crew
gYaaZaaaY^ cricket
gYaaYZaaY^ croissant
YYaaZgaaZ^ cross
XjYZdXabW^ cty
ZdaaZZYgX^ cu
oUZZYZaaW^ cung
YdYYfeZZV^ cuoc
ddVeVWZag^ cuoi
gWaaYaabZ^ curry
YgZZaZaaX^ curtains
YdYYYbZZg^ customer
VgZYXdZZd^ cut
aYXYYYjYd^ cuu
caldRbXTc^ da
WhZZcYZZa^ dad
XcfXZXXgb^ dai
kUZeXVZZe^ dam
fhYYZYXYZ^ dan
aWYWVXchk^ dang
ZhlbUVbYT^ danh
gUffWYXZa^ dao
gZXXVYXal^ dat
gXaaYabbY^ date
iZcaSbWXg^ dau
XhZZXYZZf^ dave
bkVbUafZX^ day
gXZZYaaac^ daycare
XjaaXZaaY^ dc
iYZZZaZbX^ dca
gWUYbaZkV^ de
YZYYZZZZm^ deadline
XZXaXpZXY^ del
TWWaXtYVf^ delete
VcZZYabbf^ delivered
XhZaYabbY^ deliveries
ZaXZXjaaZ^ delte
TZgWebXXf^ dem
jUYcgcZYT^ den
cZYZYZaag^ dentist
eUYYVkYjV^ dep
gWaZXaaaa^ detergent
iiXdUVXXb^ di
ZWaZZZaah^ dia
YiXYVYYbi^ dich
PjliTVVaZ^ did
ZZYYZeaYf^ didnt
VeZaXaaag^ diem
jaYeTYabZ^ dien
hbYZaZaZW^ diesel
ZUYYfZYYk^ dinh
haYZaYaaZ^ dinner
XfZaZaaaZ^ disability
ZZiXZaZaZ^ display
ZaZaZYZiZ^ disregard
UmaaYabaX^ dividend
UdidXZaZX^ dividends
XgaaYaaaY^ dj
jYYZWTgdZ^ do
abYYWeYZf^ doan
XeWjXYbbX^ doanh
ZakZVWZbd^ doc
XYWcYYoYZ^ does
egXbdXZZU^ dog
acTWiTabg^ doi
gXZaYZaZd^ dollar
dXaafZZaY^ domain
ZdaWaiVUf^ don
XkWedXZZV^ donate
fYZaZaaaZ^ donated
oVdXcXZYV^ dong
YVVUVdZlk^ dont
gWaaYaaaY^ dorm
ZcYZgdYYX^ double
XfaZYZaac^ drew
hWZaYabbY^ drinks
jVZaYaabZ^ driver
VeYZXhZfX^ drop
iZaaYZaaW^ dropped
iaZaYYaaX^ dry
YWmYYZaaZ^ ds
VfYfZYYhX^ dt
caYXUWfZi^ du
oSgXZZYeR^ dua
YgbaYaaaX^ dude
XYSSUbapl^ dung
alZWWXYYe^ duoc
abaYWYZYj^ duong
bbTaYYadh^ e
gXaaZaaaY^ ear
XYZapYYXX^ edit
iWeZXZaaX^ editor
ZfYXYZZZg^ eggs
YZZacYZhY^ eh
iWYYcZZZc^ electricity
XdZZVbebc^ em
jXaaYaaaY^ emergency
YZZdYYYjY^ end
jXaaVZbbY^ ended
iXaaZaabW^ english
YZkZYYZaY^ entries
mYabVWaYZ^ entry
YYYaYoZXY^ erase
cgaZYaaZX^ etf
dfYZXZaaY^ etsy
XZkYaZZaY^ every
ZXrWYYZZW^ everything
VgZaZZZae^ ex
YcYZXZZaj^ exam
lWXfXYZZY^ expense
VhffXYYZX^ expenses
ZaXXZZlYY^ explain
ZZXaZYbYi^ export
VjZdXZaaY^ extra
hZZaZYZaY^ eye
gYaaYaaaY^ eyebrows
gWeZYaaaY^ farrier
gXaaZaaaZ^ felt
fWaadZaaX^ filled
ZXhZYaaaZ^ filter
hXYZYZZZd^ finally
XYmZXZYab^ find
gXabZaaaY^ fine
jXZaYZaaY^ firewood
efXYdXaYZ^ first
hbZZYYabY^ fish
XdZakYZYW^ fix
dgaaWaaZW^ fixed
fYaaZaaaY^ flask
XgaaaaaaY^ flatmate
XgaaZaabY^ flatmates
bWZaXZaZj^ flight
bXYZZaZbf^ flights
fWYeeZaZV^ flour
dTYZadaZe^ flowers
XhaaZaaaX^ focus
hXaaYZbaY^ football
aXZafZbaY^ for
YaYZXcYlX^ forget
cXaafaaZX^ formula
VjYYWcZZd^ found
afZZYaabX^ four
XcYZYYabg^ free
WiZeYZZaY^ freelance
ZgXceYaZV^ friday
eVfdcYZYW^ fuel
bhaZXZZaX^ full
agYZVYaad^ funeral
kWZZVYbac^ ga
eXZZYkZYX^ gach
iXZaYZbaY^ game
fUhXXYaac^ games
hXaaYaaaY^ gang
jTZZWZaad^ gao
YgfXcYZZW^ garage
faebaXYYX^ gas
ZXaaYaaZi^ gate
pVYZVWaab^ gave
hXaaZaaaX^ gel
UaWYXmXfb^ get
mZZZWcaZU^ ghe
kfWUdbjSQ^ ghi
ZhWWVXYZo^ gia
UoYXWYZZf^ giai
fUXWgYZZf^ giam
cdpVUVYXa^ giao
fjZaUZabU^ giat
iPXbfbZZb^ giay
cgZaWYabX^ gift
gbYZYaabY^ gig
ZZjZYYaaZ^ gimme
nTWaWXeYd^ gio
WWaaYaZYn^ gioi
dXZaYZZag^ giong
XkZZYaaaX^ giu
aaYWYYrXW^ giup
XVfhUegYU^ give
dVZaYZaaf^ glasses
bZbSaiicP^ go
ZZZaZZZZg^ god
iVVWaWdXk^ goi
iaZaWZbbX^ golf
YZZZZZbag^ gonna
ZeYYXYYXk^ good
oNXWfdWZc^ gop
gfWYUVcYg^ got
cgXgZXZaT^ grab
fXaaaaaaY^ grabbed
WhZZYYaac^ gran
ZgZZXZaZc^ grandma
XgaaYaaaa^ grandpa
fXaaZaaaY^ grandsons
ZZYgaaZaY^ graph
jVYeXZZZZ^ groceries
YXYffZZaZ^ gross
WaZZeYZZg^ group
uLYaaZfaT^ gui
aYZZZZkYY^ guide
iWaaZaaaX^ guitar
XXaaZaaag^ guy
faXXbYaZd^ gym
gXaZZYaeX^ h
kdXaVYYaZ^ had
ZYZZYZYYm^ haha
WgaWdfYXZ^ hai
kWZZYZaaY^ hair
hVYZcYaZd^ haircut
gdXYWYZZd^ half
gVaaabbbY^ hall
afZYUYXYk^ han
TkXYdVYga^ hang
dXYZZZZZh^ happy
hXaaYZaaY^ hard
YYYeYYZZi^ has
YfWbbeXYa^ hat
VWihXXYac^ have
ebXWfXXYf^ hay
WZXaXdYYn^ he
hXaaYaaaY^ hearing
gXfYYaaaX^ heating
WgaaYabaX^ hedge
YYYZZYcYk^ hello
YZXXZZqYX^ help
ZgaaYZaaX^ helped
cWZYXYZal^ hen
hWWcYWYXk^ het
YYcdXYbXh^ hey
iZYYWYbYe^ hi
YfmXXYZaW^ hien
fXaaYaaaY^ highland
ZYZZZZZYj^ hihi
ZZjYZZYZY^ history
baZaYZZZf^ hit
XZZZZaaah^ hive
cdffWXWXZ^ hnay
afdeeYXVU^ hoa
bkYZVhZVV^ hoan
heXYcYYZZ^ hoc
VeaafbacU^ hoi
YYZZZZZnX^ hold
bgYaYZbaW^ holiday
fbecVWVYe^ hom
ZgZaZcZaW^ homestay
XgaZYaabZ^ honey
fVVVeeXlT^ hong
fcYXVWYZk^ hop
agZaYZaaY^ hospital
iWaaYaaaY^ hostel
diZZXZaaV^ hot
VVUlVWlae^ how
YZXfYYdYf^ hows
VeZYXZZaj^ hpg
YZmYZaYaX^ hqua
gUVfadgXU^ hu
iYWdWXZZf^ hui
SmZZXYZYg^ hung
cXYYXZnZX^ huong
dXZZWYZah^ hut
UcUXTlWsU^ huy
XYZaYaaai^ huyet
feQReeWah^ i
kVZYYcaaY^ ice
gYaaZYaaZ^ icloud
VWXXXbgam^ if
aaZaZYZiY^ ignore
UUYXWZmWp^ im
oVccSWcYa^ in
ffceTXWaY^ income
fYaaZaaaY^ ink
gYaaYaaaZ^ inner
YaYZYZlZZ^ instructions
gWaaZZaaZ^ insulin
ahXYXaZZd^ insurance
YiaaZZaaW^ interest
lVZZYZbaY^ internet
aWZaYaaah^ interview
TgXZdYZZh^ invoice
UWgdUUlYe^ is
aWYZlWXWj^ it
TUWWngWah^ its
fXZZfabaT^ ive
hXaaYaaaY^ jars
haZZaZaaV^ jeans
agZaXcaaX^ jo
UVWfefXZe^ job
XhZaYaaaY^ jury
lQeWfaXXY^ just
VXXXafciZ^ k
VdhVWVWie^ ke
gXaaZaaaZ^ kebab
YYYZXYZgh^ keep
lTYcdYaaV^ kem
idYZWYaaX^ keo
bVYXXZfZk^ ket
gXaaZaaaY^ kettle
ZgZZYZaab^ kevin
jXZaYZaaY^ key
YiaYYaYVf^ khach
kUYYZXabd^ kham
haYYbWXXf^ khan
iXZaYaabX^ khau
fYYZYZZZg^ kho
lRYbZfVYa^ khoa
eQadiYZeT^ khoan
YYYZYXYsX^ khoi
NVUUihVpf^ khong
jXXYdXYeY^ kids
VgjcXYYZV^ kiem
XcYZYkZZY^ kill
YXaZfaZgX^ kindly
hVYafZaaW^ kinh
gYZaZZaaY^ knee
RTUUkfenW^ ko
hXaaZaaaY^ kota
ZXZamYZZW^ la
iWZaYZaaZ^ ladder
XgZaYZabZ^ lady
bmVeSXWYf^ lai
dhUYXXjWX^ lam
cjhXTVcYX^ lan
VlYXVXZfc^ lanh
WjZZXXZZe^ lap
mSaabbaaU^ laptop
hXaaYaaaY^ laser
gXaaYaaaZ^ lashes
YYfZcbVVg^ last
VWeYWXXkh^ lat
gZZZYZbbZ^ latte
kcZYUYYYd^ lau
hYaaYaaaY^ lawyer
ibcYdaXYT^ lay
jdaZWZZbU^ le
YYZZYYZoX^ leave
WgaaZZaaY^ lee
faYfXZZaX^ left
fYZaZabaZ^ lego
egaZWZaaV^ len
gXaaZaaaY^ lens
oXYZYZabW^ lent
YeYZXaZZh^ leo
XgZZWZaad^ lesson
eWiWWVXkX^ let
XYYYeYXge^ lets
dXaZYaaZf^ level
eZYYdeaaU^ li
ZhZaYZaaY^ library
YYmXZZYbY^ lich
iXZZYaaaZ^ lidl
XXlcZYZaX^ liet
fYaadZaaX^ light
WXZZXZYZp^ limit
WiXYVeZYg^ linh
XWuUXYcaW^ list
YhZaXabbY^ livery
dTUeUgbcc^ lo
XfYahYZZX^ loa
XYYaYnZYY^ loai
fdZaYZaaX^ loan
eXhZYYZaX^ loc
hXaaZZbaY^ locksmith
WiZZZaabZ^ lodger
eYdYYWZWh^ log
XgaaZaaaZ^ logo
TggfWWXYd^ loi
YXYYYdZZl^ lol
aUYYmgYcU^ lon
ceXYWYYag^ long
XYjZZZaaY^ look
gdXYVXZYi^ lop
YYZZYkbaX^ lose
kXWWXWabg^ lost
iWaaYZabY^ lot
ehXYYZaaX^ lottery
YdZZZZYZh^ love
YVgYjcYZU^ luc
idXYaYZZW^ lunch
iWaaYaaaX^ luoi
YiaZZZZaY^ luom
ZlXZdWbZU^ luong
YgaaZaaaY^ lyft
eXZaZZhZX^ m
VibXTWWdk^ ma
iWaaZaaaY^ macbook
XjYYYabbX^ made
fYaaZaaaY^ magazine
VYVWXZZds^ mai
fWZZdaaaY^ maid
iVaaYaaaZ^ maids
UaXXpWYYf^ make
gdZZWaabX^ makeup
dWZZgZeaV^ mang
gXaaZaaaY^ mango
iWaaYaaaX^ map
fZaaYYaaZ^ marathon
dbfYYZaZX^ march
YgZaZZaaY^ maria
ZZZaiZYaZ^ mark
WieYYaaaW^ market
hVaaZabbY^ massage
ebWWbXbXg^ mat
gXecXYZZY^ materials
XgZaZabaY^ maternity
bZZZZZZZh^ maths
ZbYYYZZah^ max
eejVZXdXS^ may
ZkWXSbcYe^ me
fYaZXZaad^ meal
XYabhaaZY^ meant
gWZYcZaZb^ medicine
ZXZaYYaaj^ meeting
eUaafaaaX^ men
gXYYYfaaY^ mess
ZYZZYZZYm^ met
hXZaaZaaX^ metro
kRZYfaZYb^ mi
WeZZYYaZg^ mia
gcYZdYYZX^ mic
aZaaZYaaf^ might
WiaaZaaaY^ mileage
fdYXbYZZa^ milk
aUXdXZeYi^ minh
WiaaZabaX^ miss
cVlUZUdXf^ mo
jXWdQXhWe^ moi
gYaaZZaaY^ moms
ZdXcXXYYj^ money
dhViWZXZV^ monthly
XdYYZYaZi^ morning
iWeYbZZZW^ mortgage
beWeUXYZh^ mot
WdXYoXYZX^ move
hXZZXZaac^ moved
fYZZZaabZ^ movie
WgaaZaaaY^ mowed
gXaaZZaaZ^ mpesa
WgZZYZaad^ mr
UidYZXYYg^ mrs
qUZbVYZaZ^ mua
XhYZXYZae^ mum
gZaaZZabX^ mums
WgZZZYgZY^ mun
iYXXbWZad^ mung
VjVXYWgYf^ muon
iXaaZZaaY^ museum
bgdVZWWXh^ my
XYZZdXYlX^ nah
iWaaZabaX^ nail
abVfVXXXn^ nam
XgaaZaaaY^ nana
bVZZYdZYl^ nang
iXabXZaaY^ nanny
qYZbWYaaT^ nap
hYaZYaaaZ^ nasi
WgYdcZZaW^ nau
ZZZZbYagY^ naw
dciVTaTZh^ nay
WXXXfYhWi^ need
WgaaZYaac^ neighbour
jUdZfXZZV^ nem
cZWlXYaaX^ net
iWZZXZZad^ netflix
WWYZZYdbj^ neu
XYYZZaZhd^ never
pUXYbWYZc^ new
XZfYXZaZh^ next
WiWXWafZd^ ngan
fUbfdWVYb^ ngay
ZdXXcVXjb^ nghi
WiZZZZeZX^ ngoai
gVZaYaaZd^ ngoi
dYYZXZZYj^ ngu
YYYYYYYoY^ ngung
RnZbWYaba^ nguoi
ZhXXYWZYj^ nha
STYZYZact^ nhac
OUZZtVYgb^ nham
ejWbXXZdT^ nhan
gXaaZZaaY^ nhang
jWWWddkWR^ nhap
VoZYYaZbW^ nhat
mUZgWXZZX^ nhau
VhcWXcXYi^ nho
WgYeZZaaY^ nhom
UiZbfWaaW^ nhuan
aWlcZYXbX^ nhung
hWZaZaaaY^ nhuom
ZZZaZZZZi^ nice
gXYdYaaaY^ nieng
YgeWWYZZe^ night
ZVVVgbYjd^ no
ccXYgVcWc^ noi
iWaaZZaaY^ non
XXaYaZZak^ nong
iWaaYZaaY^ noodles
rSZZXZbbW^ nop
XXZZecXjW^ nope
aWWXdadlS^ not
mUYZeYZZX^ note
YZYaaZZjX^ nothing
XgZdYZZaY^ nua
hZYYbWYcc^ nuoc
gVZhZaYbV^ nuoi
ZZZaZXZkZ^ nvm
gZVWeUXgd^ o
hWaZWZZZe^ oc
iXaaZaaaX^ offering
WWXYgYYjc^ oh
XgZZYdaYb^ oi
hXZaZaaaW^ oil
lVXWWWcee^ ok
cZZZZZZYg^ okay
ZZZZZZZYi^ oke
TmZZWeZZY^ old
gcWYVYZeb^ on
abWWfZXXj^ one
ZgWddVaYb^ ong
WiZaZaaaY^ online
UbdWcXZZj^ only
SVZZnhYeT^ oops
hWaaZZaaY^ op
dbhXXYYYb^ open
gXZaZaaaY^ opera
WZYZYYaal^ order
jVZaZaaaX^ ordered
fbYYUZaag^ our
fWaaaaaaZ^ overdraft
VjYeYZaaX^ overtime
iWaaYZaaY^ owed
WgaaXaZae^ p
gXZZcZaaY^ pad
wPYaVXccW^ paid
iWaZXZbab^ paint
XgaaZaaaY^ painted
gXaaZaaaY^ pair
VdYZcYaag^ parcel
fdXXgZaZU^ parking
TpaaWYbbX^ pass
ZXZaYaaah^ passed
XlVWZYaad^ pay
WmZaXZaZY^ paycheck
TjYYYZZah^ payday
YYlYZYZaZ^ payments
WlaYYaaaX^ per
YZZZZZZZh^ perfect
aagZZZZaZ^ pet
fVYYbYaaf^ petrol
jTYZZXfYc^ phai
gaWheXYZU^ phan
fXgZYZZZY^ pharmacy
jcYZVcaaV^ phat
pXXYaZYaX^ phi
YWZZgZbac^ phim
jTZZdYZab^ pho
kUZZbYZZc^ phone
cdbWcUXYh^ phong
iZaaWaZbX^ photo
ZibYeYYZV^ phu
ZgaaZZaaY^ phuong
jUYZcbaaX^ piano
ZXZhfYZZX^ pie
gVaacaaaX^ pilates
kVaZWYZZe^ pin
YZZaZaZbh^ ping
jWaZYZaaY^ pitch
dXYYaaaaf^ planning
XjaaYZaaY^ plasma
hYaaZZaaY^ plasters
bYZZYZZZi^ play
XgaaZaaaY^ played
fUaZaeVca^ please
XXdYeiZYW^ pls
chYWeZaZV^ pocket
fYZaZaaaZ^ pokemon
dhYYXZbbW^ poker
WiaZZaabY^ pony
hXaaYaaaX^ postage
YfZaZcaZX^ pram
jWaaYaaaX^ printing
XhaaYaabY^ private
VhZZWYaZi^ priya
YXXmZZZaY^ profit
hcZZXYZYa^ propane
gXaaZaaaZ^ property
fYaaYaaaY^ protein
bXZYZZZah^ ps
XhZZXYaZd^ pub
hXaaZaaaY^ public
ZYkXYaaaY^ pull
gXaaZaaaY^ pure
jaTWlVVWg^ put
ZZZfaaZaZ^ q
pSdYaYaaU^ qua
egcbYXYZW^ quan
iTZadgZYV^ quat
bgXXXYYiX^ quay
lVZaYZbaX^ que
hWXZZbWbe^ quen
mVabYWbbX^ quet
gaaaZZaaX^ quiz
lXZaYZZZY^ quolo
gaVgaXeYU^ quy
fXaZaZaaZ^ quyen
hXaZYabaZ^ r
ccYZXYYZf^ ra
fWZZYYZZh^ rain
XgZZYYaac^ rained
WfZYZZZaf^ ram
fXZZadaYY^ ramen
bWcbWWfZe^ rang
YZZYYZaaj^ rank
gcYeXYaaV^ rau
XdhXXYYZd^ read
hXaaYZaaY^ reading
fXZZYZaZe^ real
hfWZXZbaV^ received
YZjaZZZZZ^ recent
ZgZaZaaaX^ recieved
lXXbZWcZZ^ record
agZZYZaaY^ recycling
icaZXYaaX^ red
XgeYYZaaY^ referral
YmZbXXbZW^ refund
lTbaYZaaY^ refunded
jXZZYabaY^ rego
jWZaZZaZZ^ reimbursed
iWaaZZaaW^ rem
WWZbZZYam^ remind
UXXaYuaYX^ remove
YaZajYZZY^ rename
iWabZaabW^ renewed
hcVbbXYYb^ rent
WhZaYaabZ^ rental
YfZaZZbbY^ rented
jVZaZaabX^ repaid
dWfYZbaaY^ repairs
WYbbhZaZY^ replace
ZYYlZaYZY^ report
XgZaZaaaY^ retreat
cXZZZZagZ^ return
gbZaWdaYX^ returned
iWZZYaaaZ^ rice
gXaaZaaaX^ rings
hWYdcYaZY^ roses
hXZZYZZZd^ rot
WhYfYZaZY^ royalties
fXZZeZYZY^ rrsp
ieYYUYaaa^ rua
lUbaXaaaY^ ruou
ajXYUdYfW^ rut
hdZdWXaaV^ sac
mSgYbYZaT^ sach
ZZZZoYYYX^ sai
kXaZXZaaY^ salad
TnXYcYZZc^ salary
XgZZZaaaZ^ salery
XjXZZabbX^ sales
XiaZZZaZZ^ sallary
WnZZYZZZX^ salry
deXYXXZYg^ sam
gUZZddabV^ san
hfeZTXXZZ^ sang
VWeeWXlWb^ sao
WSYcWYYfp^ sap
ZgYZcZabW^ saturday
cWXhXYYZg^ sau
fYaaZaaaZ^ sausage
mXZZYabZV^ save
iVXdYZZZb^ saved
ZVaZZaZah^ saving
WXZZYYaZn^ saw
WlZaYaaZY^ scholarship
cfWdUcZaY^ school
kVaaYZaaY^ scooter
WeYZXiacX^ scrap
fXaaZZaaY^ scrubs
dYZZZZfZY^ sd
YZkYZZZaY^ search
gXXYXZbaf^ season
ceXWgcZYV^ second
XXlXcXWXg^ see
gXaaYZabY^ self
cUeYXYYZk^ send
pRZZWXaad^ sent
YlWWVbaac^ sep
gWaaYaaaZ^ service
YTXWjYXZm^ set
jVaaZaaaY^ settled
WhaaZaaaY^ settlement
hXaaYabbY^ shampoo
fWZZZZZae^ share
XZZZXdZZk^ she
fYaaZaaaY^ sheet
cYWXgYZad^ shift
hdXaUYZad^ ship
nVZaXZbaV^ shoes
WmZZXYabX^ shop
feWZXcaaX^ shopee
XXYfYaaaf^ shopping
VYWXhYcZj^ should
ReldbWcZS^ show
gXaaYZbbZ^ shower
WhZZYZZZd^ sick
XeZfYZaZY^ side
fVZaXZZae^ sieu
laYaXYaaW^ sim
fbXXWYYYk^ sinh
jXZaYZaZY^ sip
fZZacYaZY^ sis
gXZaYabbY^ sitter
gWZaYZaYe^ size
iWZaYZaaY^ skin
gXYZXWYkY^ skip
gXZZaabbY^ sky
jXaaZZZaY^ slime
hWaaZZbbY^ slipped
gXaaZaaaY^ smoke
hXaaYaaaY^ snacks
hWaaYabaX^ snow
VTbmXZbWh^ so
YiaZYZaaY^ social
fXZZZZaab^ socks
bgZZYZaaY^ solar
VqZZXYbbU^ sold
gYaaYZaaZ^ soldering
YeZZZYZgX^ some
TdYaYYcah^ someone
fbZZeYZZU^ son
YYYYYZhZg^ song
UWYYibZcf^ sorry
jXZaXZbaY^ spa
fXaaZaaaZ^ speeding
XZejZYZZX^ spending
kWUgYYbaW^ spent
hVaaZabaY^ sponsored
bfZZcZYZX^ spotify
gYaaZZaaY^ squeegee
jVaaYZaaY^ staff
XdZZYZZZg^ stage
gbeXWZaaX^ stall
hWaZXabaZ^ stamps
YZYZZZYgf^ start
ZgaZYaaZY^ state
cYYjZaYYX^ stats
gXaaZabbY^ steak
YYZZZaaag^ still
YiZZYZaaZ^ stipend
gbZZYZaZY^ stokvel
XXXXXXXqg^ stop
fdZZYZZZY^ storage
XcYaYhZYa^ strike
gXaaaZaaY^ strings
bfaaXZabW^ student
hWZaYZaaa^ studio
cZiYXZZaY^ stuff
gaVYnWbYU^ sua
jWZaZZZaY^ subscription
fXaaZaaaY^ subway
fWaabaaaY^ suit
ZZWlYaZaY^ sum
ZaXkZaYZY^ summary
XjYZdYaaW^ sunday
gYaaYabbY^ sunscreen
WZaZfZaab^ swap
lWaZWabaX^ swimming
XZYZeZYZi^ switch
XfaaZaaaY^ syndicate
daciZZaXT^ t
dcWYdXXXh^ ta
bUaaYaaai^ table
WYaagZgZX^ tach
dcYYZXYZg^ tai
VUXYetZYW^ take
fXZZXZaad^ takeaway
cgXZYXYhV^ tam
faYXiXZZY^ tang
hXaaYaaaY^ tank
kWYYWZZZe^ tap
fafWVWVWm^ tat
eVaZWZaag^ tau
VkaaYZabY^ taught
ZlYZWZaaZ^ tax
nUYeZYaaV^ taxi
aVYYXdXfh^ tay
WeXgZaZaZ^ teaching
WgaaZZaba^ team
YYXXZZeYj^ tell
gXaaZZaaY^ temple
YgXZXZaae^ tenant
gXaaZaaaY^ tent
hXaaYaaaY^ tesco
aZWeXYYYk^ tet
hWZZdZZaY^ textbook
hYaaZZZaY^ tha
haZZXZaaY^ thai
hYbZZZbZY^ than
WfchUZWZc^ thang
ihZZXXbbT^ thanh
fYZYYZZYh^ thank
eYYYYZZWj^ thanks
TaVXojXTc^ that
gUXXgWXde^ thats
bXWXiVYXk^ thay
cYWUkdWWe^ the
hYZaYabbX^ theatre
ojSWaXYVY^ them
iYZabZZaX^ therapy
YYZbYZZbh^ there
XfWXaZYYj^ they
XfYgYZZaX^ thg
geXYWXWYj^ thi
eXaZgYabW^ thieu
cfYaYZaaY^ thim
VXaaZZaZm^ thinking
kVbdZadYS^ this
hSaYbYaZf^ thit
faXbZVYYh^ tho
YYZZYYYoY^ thoat
UYWWYaWse^ thoi
YbWnfZWYU^ thong
hWaZYaaaZ^ thread
YYZZZjaZZ^ throw
YiciVYaYT^ thu
fbZYdVZZc^ thua
iTZZgZaZY^ thuc
qQYXacZaY^ thue
bYZYXXYpW^ thui
hXaaYbaaY^ thung
nRaYcZabX^ thuoc
WlXVfXZYc^ thuong
XYXfYZaah^ ti
YhaaYZaaY^ tia
YdYZXbaZg^ ticket
eVYaWaabf^ tickets
ehXeWYaaT^ tiem
hdahbYVYS^ tien
bUZdXaaag^ tiet
cZWiZaYaX^ tieu
XiZaYZabY^ tiktok
WiZZbabbW^ till
TdqWUZWYe^ tim
cYWoaVVXd^ tinh
egaeXVXXa^ tip
ZigdaZWXS^ tips
ZZZYZZZZj^ tks
geZZVYfaV^ to
WWZaaaabj^ toan
ciXYXZbcV^ today
jXgYWZZaV^ todays
hXaZbZaaX^ toilet
hYaaYaaZY^ toll
gXaaZZaaY^ tolls
ZfZdYXWXg^ tom
fXaaZaaaZ^ tomato
ZZZZZaZfb^ tomorrow
mXXhYaYaS^ ton
iaTrTaWaT^ tong
cjWYVZZZd^ took
jXaaXaaaY^ tools
heZZYXaaX^ tooth
cXeiXYYZX^ top
iWZZYabbY^ topped
eYZZYZZZf^ torque
bXTpcZXaW^ total
dZXdYfZZW^ tour
hWaaZaaaY^ towels
hXaaYabaY^ toys
vObXZaYaV^ tra
gVZZZYaZg^ train
gXZadZZZY^ trainers
kVZYWZaad^ tram
YZjZZYZZZ^ transactions
lTZaYaabX^ transferred
XYYZYaYam^ translate
hYcZYaaZY^ trich
hXaZYaabX^ triet
ffWUVXhhU^ tro
UZYWgYYZn^ troi
VbaeVXYZk^ trong
dXYffYXaY^ tru
nZXYYaabV^ trua
bZYYcZYZg^ truc
iYaaYaZaY^ trun
ajdcXVYXY^ trung
gXaaZZaaY^ truyen
dUdecWUiZ^ tu
OcajWYXZm^ tuan
cVbZabdcX^ tui
gWXeXYZad^ tuition
WhaaZaaaY^ tuned
XYYXhXXYm^ turn
XbZZYZaai^ turned
XfaaZaabY^ tutored
XjaZZaZaY^ tutoring
iXaaWcaaY^ tv
ieXYVaYZb^ two
XYXjYZYZg^ ty
XYbalZaYX^ typo
VWVbkVabi^ ua
gbdYZZaaV^ uber
bYZZYZZgc^ ugh
fYaaZaaaX^ umbrella
WhaaZaaaY^ uncle
YZXZXoWcY^ undo
XgaaZaaaZ^ unemployment
fiYbWYaaV^ ung
haZZYZaZY^ union
XgZZXZZae^ unit
XhaaZaaaY^ universal
XXYbXaZZn^ uoc
fVXZXYbbh^ uong
XWZaiYZYg^ update
hYaaYZaaY^ usb
jUYZYXaae^ used
ifYYXYaaW^ va
ZhaaXaaaX^ vai
ZfYeYZaaY^ valentines
bYXYVYabl^ van
dUZYWYZZn^ vang
hYaaYZaZZ^ vape
YncWZbUXa^ vay
jXWcgWYVc^ ve
gXaaZaaaY^ vegetables
fYaeYZZaX^ venue
ZZaZZZZZh^ version
bgYYWXkYW^ vi
cVgceXYZW^ vien
VgYXWXhYf^ viet
kWZaYZaaW^ visa
jWZZYZbbY^ vitamin
fYZZZaaaZ^ vitamins
fkXcZWXXX^ vo
jYZZZZZaY^ voi
jVZZXgZZW^ vong
ZWaahaabY^ vot
hdWYZeYZV^ vua
YhZZYZaaZ^ wage
YjcXfVXXa^ wages
WYZZbXcnW^ wait
XUZaYYaZp^ waiting
XYZZYZaak^ wake
WgaaYaaab^ walked
YZZYYZbai^ want
XYZZZZaaj^ warn
dYfebXXZV^ was
VlZaYZaaX^ washed
hWaaZZaaW^ washing
iXaaYZaaY^ watch
lWaaWabaW^ water
fYWWYcZZi^ we
ZgdaYWYZb^ wedding
dfWiXYZZV^ weekly
hUaZYZabc^ went
fXaaZaaaZ^ western
WSihTVjWd^ what
TVdhVVhXh^ whats
abiXaYXZa^ when
YYbfYXkYV^ where
hXZZcZZaY^ whey
XVhcXYeZc^ which
WWiVYZYak^ who
hZYYZeZaX^ why
iWXYXeZab^ wifi
hXaaYYbaY^ window
iVaZWZaad^ wine
fWYZgZaaX^ winmart
bhYXYabbX^ winter
ZYXZYjaZZ^ wipe
YXZZYaaaj^ wish
ZmaZXYbaU^ won
fYaaYaaaZ^ wood
dgZZYZabV^ work
bdYZYYZYf^ wow
hWeZYYaaY^ wreath
kXYaWZYYe^ write
YZZZkgXWW^ wrong
iWZZYfaZX^ x
eYViYXhYV^ xai
bhaZbZZaV^ xam
hOXhbWZZf^ xang
lWXaWXYYi^ xe
aYnaYUbYY^ xem
gWaaZZabZ^ xet
hYZYdZZaW^ xi
VRSXUzhbX^ xoa
iVaaYaaaY^ xoai
mXZaWYaaY^ xoi
WgXZYYfZe^ xuat
XfeYadYYW^ xuong
VWZaiYdXg^ y
dYYiYaZaX^ year
dXYiZaZaX^ yearly
ZZaaZZZYi^ yep
YZZaYZaZi^ yes
hWjbWYYZW^ yesterday
YZabYZXZj^ yeu
iWaaYabaY^ yoga
WWWWhcaWk^ you
YYZZZZYYl^ youre
hXZaZaaaY^ zoo
jYZaYZaZY^ zorblax
fbXXXbYZfa #
deaVgUWVga $
NXYcibfbaa .
YbZZiXYXba @alcohol and going out
ZaccdXfZSa @asking
YYaZgZdYXa @bills phone and internet
dUdYcbcXYa @buying
XceWdZdcUa @correcting
daXYVdgUea @deleting
gZZZXYZaba @drinks
ddYYVYfZca @electronics
ZbYYZYYgda @family
ahYbWXbYca @friends and flatmates
fbZYZaYZaa @games music and films
aeXXUXedea @health and units
XfZZWdcZba @hobbies and garden
ecXaabVXea @household things
hZbXWZZZda @meals and snacks
WgaaYZZaca @people one pays
dbZZYYZZga @pets
UiYZcYefUa @refunds and paybacks
eaZYXZYaga @rent and housing
afZaXaabXa @repairs and services
gaYaYZdaWa @selling and takings
caRedVYdea @times and dates
hYaYVbaYfa @travel
edXXUdgYYa @wages and income
YXYXYcfafa @wishing and planning
ZgYYbZZaca @work done for others
hZZZXdZaXa bag
gUYZacZYca bike
iWZZXZXaea bit
aiaaZZZbUa bonus
ZZZYZafaba budget
gYdYaXZZba card
fZZZWZZada charger
gWZaYYabca coffee
hUZZbbaaZa concert
gYYaZZdaXa customer
cfWZcYcYYa day
XgZaZaaaZa design
ZYabZZaZfa dog
fWYZcZaZca donation
jTaZaZaaba dress
ZaZaYiZYZa duplicate
jWbbYaaZVa fine
SiZZcdcZWa gift
XdYZYaYaha good
ZjZZbZZZWa head
iUccWcYZYa hotel
XdaZXZaZfa kid
gZYcXcZZXa lamp
XXaYXaeaha limit
aYcXaZgbXa list
XfaaZadaXa loan
XYaaYaZaia lot
ZZaaXaZjXa ma
fXdYbYYaaa magazine
gWXdVZYZia month
hUbbbcZZXa movie
hYZZXZZaba museum
cccYVbWYga new
VWbbmaZYYa nham
YeZYfZaaXa night
ZaYfabYbYa normal
iYZbXcaaVa pan
WhYZXZhaYa photo
ZaZaZZfaZa pic
XZaafZXZfa pin
hScYWZaaea pizza
ZdZZgYYZba pound
ViYZaaeZWa refund
ZYZaZaZbga reminder
ZaZZZZYaga robot
gXaaYeZZYa roll
XZabiaZYXa sua
UhZZYZZafa table
gYXcXaZaca taxi
ZabaYYZhZa thoi
jUZZWYdaca tip
XfZaZaabZa translation
ZaYZZZfaca way
XhZZYaabYa wedding
bYVfcYWYga week
aYZaZafZba word
XYaaiaZZYa zero
YZZZZZZlYabor*
YZZZZZZlYabort
YZZZZZZjYabort .
WdVVVcaeiabou*
XcWVVcaejabout
XYaaYbZhaabout it
cXZaXeZYfabout the
WdjZXZZZYabov*
WejZXZZZYabove
YXjaYaaaYabove $
XhZZZcaaYacc
WhaZaZaaYacc @games music and films
icYZYaZaWacca
fcZaYZaaXacce*
YdYZXfcYaacci*
bdZZVZaYhacco*
bgaVVZaYfaccount
edWXWVbbgaccount .
cUWcbacZeaccountant
gXaaZaaaYaccountant $
fYYaeYbZWacti*
gWZcYaabYacting
aYZYfZcaZactive
RYXdlbXiUactu*
RXXelbXiTactually
XYaakaaXYactually $
YYaahZaZZactually .
XYbafaaZZactually a
aaaaXZZhYactually no
XgaaWfbYYactually paid
ZhYYdYeYWad
gXVZaWehWadd
mbYXiWWZTadd $
YaZZYZdgXadd .
iXaaYaaaXadd @car fuel and parts
hXYYYZfaYadd @giving money
gYaaYaaaYadd @household things
WkZYVZfaZadd @receiving money
hXYYXZfaYadd @refunds and paybacks
YZXkYYdaXadd @repairs and services
YahXaaXfYadd @times and dates
WkYYVZgZZadd @wages and income
eWYYbYgYbadd a
gXaZZacbYadd an
iXaaXZaaZadd expense
WjZYVZfaZadd income
YZZZZXciYadd it
YXZYZZeYjadd my
ZZaaZYZhXadd that
ZXdXbfZdWadd the
YZXkYZdaXadd up
XcfXciWXWadde*
XcgXbiWXWadded
ZXfYcgYXZadded .
aZZaZgaZZadded it
XeZZXZZagaddr*
ZXaaYZaagaddress
hYaaZZZaYadob*
hXaaZZZaYadobe
gYaaZZZaZadobe $
kVWgdeWXSads
kYaZXZaZYads $
YYZfdZZaZads @asking
iWabYaabXadul*
hXabYaabXadults
gWaaZaabXadults #
WgaaZaaaZadvance from
eaYYWYZZjae
afZaXdaZYaff
XZWeZaVakaffo*
XZWeZaVakafford
ZaZZaZZbfafford the
deReZbWbbafte*
adSeacXbbafter
iXaZYZbaYafter $
XcYYZgZeXafter all
YYZZYdaagafter midnight
XhaZXabbXafter tax
hfWYWbZaZafternoon
bgZYZZabYafternoon $
hZZYYaabYafternoon i
eVWfbYUZhagai*
fXZTdZVbjagain
jdZYgWaZRagain $
dYbUZZWajagain .
YYaZZZaagagain @feelings and greetings
YZWlZZabXagainst
YaYhZaabYagainst @times and dates
aeYdUbXbbagency
fZZaYaaaYagent $
ecUZYdcYaago
fZZaZaabXago $
adVaZcdYbago .
dVYcdZYiVah
aTlTWcaXiai
cYcYZZXZgai .
ZZiYaZZbWai tra
kWZaXaaaYaid
iZYZYcZZWair
dbfYcaYYVairbnb
WeZZZZZZfairline
dfZabYZaWairport
WgaabZZaXairport run
fcZZZZaaYairt*
fbZZZZaaYairtime
ZXZZXZZZmalar*
ZXZZXZaZlalarm
aXZaYZZZialarm $
XYZaYaabhalarm for
dVaafaZaWalbum #
jWaZZaaaXaldi
YaZaZZaagaler*
YaZaZZZagalert
VYmfXdSYZall
gYYYYZaaeall #
acgZYYaaXall $
cZhZXcWeUall .
ZZgXZdZZYall @asking
XXgZYfaZZall @deleting
ZYgZaaaaZall @rent and housing
ZgVfWXYYgall @times and dates
YZfdYZZaYall @transport
YYbgYeYZYall @wages and income
XgYYYZaagall day
WhaaZYabZall gone
iVahcYWYVall in
aYfXaaabZall money
WagfbXWXcall my
ZbgadeXWUall of
ZZgYZabbZall repairs
YYicVdWaaall the
aZWfbaZaaall together
bdZZYZZZfalle*
cedaVXWbcallo*
gXbbYZZbXallotment
gWZZZabbZallotment rent
ZZZYZaYegallowed
ZYZYZaYegallowed to
TXZaYZaanalmo*
UYZaYZaamalmost
TXZbYZaamalmost bought
ZZYYYZYZlalo
YceYUfZcXalre*
YceYUfacXalready
WgdcYXXZaalready .
lWYYWeeZValso
YgeYYaZaXaltered
eeWeXfXZUalto*
efVfXeXZUaltogether
ffXcYYYaValtogether .
bYYfcaXXdam
hbZZXabbVam $
dZSYYeaZfam .
ZaagaaZaXam @pets
YYYaaZZbham bao
YZZiaaZaXam hay
WXXicYbYcam i
abdbcdYXVamaz*
aadbddYXVamazon
VVfXkXdZZamou*
WXdYjYeZVamount
ZaaafaZZZamount is
jVYZYhYYXampl*
XfaaZaaaZamy @giving money
ejYYdWZZTan $
ccaWWXYakan .
YYYgZacbXan @asking
fWXbeXeZWan @giving money
dUYYebZZfan @household things
icYaVbZZZan @meals and snacks
YhZZcZZbXan @receiving money
gYaaaaZaYan @subscriptions
beWWZcYZgan @times and dates
ZfZZZaabYan @tools and materials
ZfZZZaabYan @weather and sport results
gYabaaZaYan app
jYaYXaabXan ban
WibaYZbbXan banh
iXaZYZbbWan bun
iWaZZabbXan ca
mTaaXaabXan cho
eYXVYYZZman com
kUaZYYaaban cuoi
hXaaXaabYan dam
WeaZYaZagan dc
WhZZZZeaXan duoc
ZZZXaZjaZan example
fXYXfYeZXan expense
YaYdaYYafan gi
YWbZgabbYan hai
ZYYhaaZbYan het
cbYYbXYZgan hour
gWYdYdZaXan kem
kWbbXZaaWan lau
dXYXZZabgan may
hbZYaYYaaan meo
hWYYWZbafan mi
VehdYYYZWan ngoai
lWZaXabbWan pho
ZfaZZaZbYan tet
YgWgYZabXan thang
hXXXfhZXUan toi
gXbaYbbbXan tom
WjaZYZbbZan ui
dVYYdcZZdan umbrella
WUfggWXYcan uong
eScbbcYZban vat
hWZZdZZaYan voi
jcbYXYZaXana
hdaaUZaXaand
cWhYVXYZiand #
hWaaZZaaYand @alcohol and going out
iXZaZaabXand @bills phone and internet
fYcZXZabYand @car fuel and parts
iXaaZZbaXand @clothes and shoes
jWaaYZbbXand @drinks
fVaaYZaadand @household things
gbZZWcaaWand @meals and snacks
gXeZYZaaXand @medicine and doctors
dhXYXeaaVand @receiving money
gWXdXaZYcand @refunds and paybacks
fXaaYaaaZand @repairs and services
gWaaYabbYand @sports
XedfYcXZVand @times and dates
ebXdYZcaVand @wages and income
XYZZYZfagand @weather and sport results
ggZZVYdbSand a
fXaaZaaaZand an
kVaaYaaaYand back
gYaaZZbbYand coffee
WgZZZeZaXand gave
ciXYYdaaVand got
gZXbbdWYband i
iUZYZZebXand me
XfaaZaaZaand she
gXaaaaabWand spent
cfYYTccZbanh
cgYZXYXZdanh $
UWbcVcbffanh .
ViaZZZbaZanh dua
efZaaZZYWanh dung
WfZYaaiZVanh duoc
gcZYWXYYganh em
cfYYZYZacanh nam
gTYZYhXYdanh the
YhacYZZaWanh tu
nRabZZaaXanh vua
dcaZYWXXianna
gXXZWZZaganna $
ZgYbYZZZbanna @giving money
aVaaZaZaganna @loans and debts
XhZaaaaaXanna gave
XWaaaaaaganna owes
gXaaYabaYanni*
gXZaYabaYanniversary
caWWdZcfXanot*
dZWWeYcgXanother
gbZZXZZZbanother $
YZZZYZchXanother time
iVZZYZaacanti*
WWhZVabddany
WeXXWfWgcanym*
WfXXWeXgcanymore
XbXXWeXgeanymore .
WWicVaagYanyt*
WWicWZZgYanything
YZXcZZXgcanything .
aYhZaaZaZanything from
YZhXabaaYanything over
agaaZZabYanyw*
fbZZbcWWcao
YfZZVYaagao #
kYbWTeYXdao $
cjXXWdYaYao .
fWZaYdaaYao blouse
XgZaaaaaYao cho
fdYZbcZZUao dai
fWabYZYYeao khoac
fWaacZabXao len
gdeYXYaaWao mua
gWaaYdaaXao phao
kVaaYZbbWao sale
gXZgYZYbWao so
fUYYfYZZeap
XYaZZaaagap #
ZfYYZZgaXapar*
XXXUVYkdjapp
mXabZZXaXapp $
aZXYcVcgbapp .
YZYZZZhYeapp co
YaYZYalaVapp nay
fcZZYcaaWappl*
fXaaZabaYapples
gXaaZaaaYapples $
WWZaZabbiappo*
WXZaZabbiappointment
fdZaXYaaYapprentice
WXZaYabbjappt
WXZaYabbiappt @times and dates
UXfgcbWXcapri*
UXfgdbWXcapril
VafebdXXYapril .
aZXgYaabYapril to
gaYZXeZZXapro*
fYaaZZaaZapron $
fXaaYdaZZaprons
fbaZYZaaYaqua*
gbaZYZaaXaquarium
YVYZabbYkare
WYYZcZZajare $
YZZafZYZcare a
eYcXXfbZWare the
aaYgbaZbXare we
YaXVYYaZoare you
fXfZYYaaYarm
XZaaYaaafarou*
XZaaYaaagaround
bcWXWcZZiarri*
XiZZZabbXarrived $
VhaaZZabYarrived .
XXZaZZbbharrives
afXdYYaaYart
WfYdaaaaXart @school and books
gXZZXZZZcarti*
UcXRhWfedas
aZZZhYcZYas @giving money
ZYdXdYfZYas @wages and income
WcdYXYcYfas a
ZYcXdYfZZas income
aaaaYZYhZas it
YbYadZgZWas well
hXZZXaZacasid*
gXZZXZZadaside
dWWXXXggcask
YZZXZZfZfask for
ZaaZaaYhXask my
abYYaagZXask you
TTYYeYYfnaske*
TUYYdYZfnasked
VVZaYaZanasked me
XWZcYYYdhaski*
XWZdYYZdhasking
hXZZYZZZcasse*
hXZZYZaZcassessment
iWZZYZeaXassi*
gWZaZaeaYassistant
iXZZYaaaYasso*
jXZZYaaaYassociation
cgZYUXYXiat
YhUVXbXYmat #
XgabZaaaXat @correcting
fXYaZdaaYat @meals and snacks
YYfXYZYahat @places
dVYbZZYahat @work done for others
VjZaYZaZbat a
dWZZYZZZhat half
XgbbYabaXat no
ZaYZaaiaXat once
XdYZYZaafat st
YYaZWZbbjat that
fiZaYXXaWat the
dVZZZZZahat work
hZZdXaaaXate
gaaZZYbaYate my
gaZZYZaaYatla*
gaZZYZaaYatlas
gbZaXZaZYatm
jWaaYZaZZatm $
gWaaZZaaZatm fee
aZZZaZfaZattach
faaaYZaaXauct*
gZZaYaaaXauction
YZcYYbYZiaud
iVcYYYZZcaudi*
YYhfYXXYbaugu*
aWhfZXXYbaugust
WWieaXYZdaugust .
bgWeWYYZdaunt
iVYYdYfYWauto
kXaaXaZZYauto $
eXXYeZgZXauto*
YYXoZaXbWaver*
YYXnaaYbWaverage
ZaYfaaZaZavg
XYZaZaZaiawak*
XYZZZaZaiawake
gTZdUkWXbaway
cVcXYfYYfaway .
ZaaZZfZaZaway @asking
ZZZZYjabYaway the
gYZZYfZZXaws
WWgXgaUgZay
ZZgZYZZeYay .
YajaYYYaXay nhi
aabUZdWbhb
gTdZXYaadb $
YWeagZaaWb .
heZYUXaZcba $
hWaaZaZbYba ba
UlaaXaabXba cho
gZZZVbZbcba chu
ZbaacgZWXba cu
XhabZaZbXba duoc
fXaaYaabZba gac
VhaaZZaaZba li
dfaaWZaaWba ma
ZgZdWYYacba me
YWZbgadaYba muon
XYeZXYZbhba nghe
feYZVXdfUba noi
VgdZbYaaYba tam
WhZaYcaaXba thin
bXZgXabbZba tien
XYZYZZZZlba tram
chWdZZXYZbaby*
WjZaYabbXbabysat
XfaaZaaaYbabysat for
hXYbYZZZdbabysitter
VhYecZZaXbabysitting
ZXabgYYYdbac ghi
WaeZXYZbhbac si
bVZafdZaZbac xe
jWdZYZZZYbach
hWdZYZZaYbach hoa
ceYWVbZdcback
hfZaVXaZZback $
cdYVYdYbcback .
UkYZcXZZcback from
VhZaYYaZeback on
YZZZZcZfZback out
aYaaZfaZYback take
bhXZWYaZcback the
XdecZcWcVback to
YdaZZYafXback with
cfXXbbeZUback*
hXaaZZaZZbackground @asking
hXaaZZaZZbackground check
gYaaZaaaZbackpack
iWaZYbaaXbaco*
gXaaYcaaYbacon
ZZVfeWWcdbad
ZaYhZaYaYbad @asking
ZaXgZaZaZbad was
gYaaZaaaYbadg*
fYaaZaaaYbadge
iZYYXbYZbbag
hVZaYZaacbag $
hYaaYaaaXbage*
hYaaYaaaYbagel
gYaaYaaaXbagel $
hbYYdaYYYbags
mUaabZaaVbags $
bYZZgYgYVbaht
dhUaXcVXebai
ggYYZdYYUbai $
XgaaYaabYbai .
agZZZZZaXbai @times and dates
YgaZaaZbXbai duoc
iVaadZaaWbai xe
agZaYZaaYbake*
ahWiaXWXYbala*
YhXiaXWYZbalance
ZYYkaaYZYbalance .
gbZZeZZZVbale*
gXaZdaZaXbales $
jaYZWeaZWball*
gWZaZdaaYballoons
gWaaZaaaYballoons $
kVZZXdaaXballs
kWZaYZaaYballs $
cXaagaaZXbalo
WSUUdcklYbam
ZaZZdafYWbam @asking
aZZZZahZYbam cho
ZaZZZZiXZbam dau
XZaafYZdZbam lon
XjZZYYaYdban
UhcWfXXdZban #
aecVVWXYoban $
hQWYXadaiban .
UjaaXeaaXban @car fuel and parts
VjaeYZZaVban @clothes and shoes
TkaZWZcabban @family
WkcdVcYZUban @groceries
ZfaaYaaaYban @selling and takings
ZicXXYYZcban @times and dates
WhaZaZaaYban acc
WgaaaaaaYban ao
SkcfYZZaWban banh
XdYZfYYZcban bao
bjYdWZabUban ca
WnaaYYaaUban cai
XiaaYabbWban cap
ZecWVebYbban cho
WcZXVYdYmban co
SlaZWZdaaban con
VeaZXYdadban cung
VkgYXZZaVban dc
WhbaaaaaXban dien
VjaaZaaaXban do
WhaZaaZbXban dong
SkeiYZYbQban duoc
WfaaXfaaYban ga
iWaaYaabXban gia
WjZaZbZbWban ha
WgaZZaabZban hai
TgZZbXidVban hang
ViaaYaabYban heo
VmaYZaabWban het
YhZaZZaaYban hoa
jXaaZZabWban hoc
ebZYXZZViban huy
jUbaZaaaWban iphone
ZeaZYYgYXban khong
gWYYXZXakban la
dgZZXZaaWban lai
XdYZZZiZXban lam
ZaXWhXaaeban le
WiZYbZdZWban lua
VjcXZYXZfban may
iWaaZabbVban minh
WhaaaaabXban mo
mTaaZaaaWban muon
hXaaZaZbXban nhac
YhbaXaZbYban o
YYaafYZeWban oi
YfaZZaabYban phan
hZZZaXXYeban phim
jVaZYaabYban pho
bbZZZfYZXban quyen
dhZaWZabWban rau
UkaaaaabXban sach
aZXZZZXZlban ten
gWadYeYZWban than
WkZZcfZYTban tra
VhaaZcaaXban trai
kVcWfYZaWban tru
WhZaXfaYXban trung
WiaaZaabWban vang
WjZaYZaaYban vo
TjaZZZaadban xe
XicZYZaaXban xoi
iVZZXZaacbana*
gWZZXZaacbananas
iWaaYaabWbananas $
hWZaZZbbZband $
iXZZeZZZXband*
gUYXdUhZdbang
XcYYjZeZUbang $
jcZZXaZaXbang .
WYXcXaYambang @asking
YYXYYZgZgbang @times and dates
YaZWYbZajbang bao
YafZfZbWXbang do
YaZaZaiaXbang giong
hVaZXaYZgbang lai
WZYXYaZbmbang may
iYYYdZaaWbang the
aaZbZagZXbang tieng
ZagadYXZYbang yen
fdaZZYYYZbanh
gUZZecaaWbanh $
XgYZYYaadbanh .
fWaaeZaZXbanh bao
kWbbXZaaXbanh can
jWbaXaabXbanh canh
fXaaZaaaZbanh cuon
gXaaYabaZbanh da
gZfYVZaZabanh kem
jWaaYabbYbanh tet
jXaZXYbbYbanh trung
aVaahZbaXbanh xeo
XhZTbaYagbank
XkZaWZabXbank $
YgXYXXfZcbank .
kSYadYaaYbank fee
YhaaYaaaYbank*
ZZYhWZZYebao
fcZXaYaaZbao $
UaSnXYgYbbao cao
gaZZbaZaWbao co
iWZYfYbZXbao duong
XViWYZYaibao gio
dfYbWbYZZbao hiem
jWaaYZbbXbao ho
WWaYZaabkbao khi
TVbjYZZbgbao nhieu
hWaYaabbXbao sep
acYYfXYacbao tang
hWaYZbbbXbao thang
XXZYdZZaibao thuc
VaeiYYZbWbao tien
iVZXZebaYbao tri
bibYVZbbWbao ve
idZZXYZaZbap
gfZZYYaaXbap $
cgYYZXaZbbar
bfaaZYaZYbarr*
iWaaYaaaYbask*
fXabZaaaYbasket
hWZTXahWfbat
iXaaXaabXbat $
YXaaZZZZjbat @benefits and allowances
hWabYaabXbat bun
cWZaZZYZibat che
ZaYYZajZYbat dau
fYaaYZabZbat pho
kWaaYaaaXbath
fXaaZaaaYbath @household things
gaWYddXXabatt*
gWYaebYYZbatteries
gXZaXZaacbatteries $
fbZZYcZZYbatteries .
jZZZaYZaWbau
bcZYWYaagbay #
ggdYVYYZXbay $
bVXYhXZZibay .
ZZYjZaZaYbay @asking
YYXbXXggcbay gio
hWZZXfaaXbay mau
dXVlcXZZWbc
XZXjZZaaZbc thang
cfZaXZaaXbday
dbWXhbWXbbe
ZdWWeWbYgbe #
dVWYlWZYebe $
ZeYeXYZgXbe .
iVaaYaabZbe phu
XYYZXgZagbe there
fYaZXYZYgbe tong
ZaYagZZbZbe under
gWaZXZaaebean*
fXZZXZaafbeans
gYaaYaaaXbeans $
gaZaYZaaXbear*
jYYYeYYYZbeca*
kYYYbZYYZbecause
fYZaZaaaXbecause @asking
fZZaZaaaYbecause i
XfZaZaaaZbech*
YfZaZaaaZbechstein
cZZZZYZZgbed
cgaaWZaaXbedr*
gXZZfZZYYbeds*
fYaZZaaaYbee
iWaaYaabXbeef
aYfWgaWWcbeen
YZYajZZZabeen $
jYXaXbXYcbeer
lVaaYZaaXbeer $
iVZYXdZZdbeer*
iVZZWdZacbeers
iXaaYZaaXbeers $
fYYfYZZaYbees
ZZcbaaWafbefo*
ZZbaaaWagbefore
YZZYZZfYfbegin
YYZYZZfYgbegin .
fZZZXZZadbehind
dZYYXZYdgbell
WfYYfbZZZbell*
aXXYkZYZdbelo*
YZYZlbYZXbelongs
ZaYZgbaZYbelongs to
YZZagZaaYbelongs under
hXaaZaaaYbelt
gXaaZaaaYbelt $
iXZYXXZaeben $
UgZZWZbbeben @buying
ZcZZgbZYXben @giving money
gaYdYZabWben @places
VffaXZabYben noi
aXaaYaaZhbenc*
aXaaYaaZhbench
XYaaZaaZhbench #
XmZZYZZZXbene*
VkaaYaaaYbenefit
WjaaYaaaYbenefit $
ZjaaYZZZXbenefits
XjaaYaaZYbenefits $
YfhYXdYYXbens
bbfYZZZZYbens $
eaXXcYYZgbeo
eeWedeWWTbep
gWaaYdaZYbep tu
hYaaZaaaWberl*
hXaaZaaaXberlin
ZfUgVWaYibest
XXYcYZdZibest .
aYXiaaYbYbest @times and dates
dhaVUcdYYbet
iWZZZabbXbet on
aadgaVVWfbett*
dZfWfXXXbbetta
aXbhWXXYgbetter
XYedXYYZgbetter .
fUgWVXhZbbetw*
eVgWVXgZcbetween
WZhZYZZadbetween #
iWYYcZaaYbhnt
gUbSehZTfbi
biaaXXbbWbi $
aYaaYfbZYbi @insurance taxes and fees
gZWYaeYWdbi da
YYZaZeZYgbi huy
YaaaYfaZZbi lap
XZeZYYcYfbi mat
mVabXXbbXbi phat
lTZZhWZZXbi tru
XaZaZiaZYbi trung
faaVYgXWcbia
ZfZaWfaaWbia #
jRZYZgaZZbia $
YgYYWgZYcbia .
gXaaYaaaYbia hoi
gXaaZabaXbib
jWaaYabbWbich $
haZZXdaZWbida
baXeTeXXhbien
abXYTbkTibiet
XYYcYaXakbiet @asking
ZaaZYaYahbiet @wishing and planning
beWlZYYXVbieu
QnfYYZbbWbieu $
VYVpYZbYbbieu do
gWaZZaaaZbieu em
fddXXXYYbbig
hWeZZZaaXbig @buying
gYaaYZaaYbig one
gWZaZaabYbig shop
WXdeVXcXibigg*
ZZYXWZdZjbigger
ZZZYXZdZibigger .
XYdfZZXZbbiggest
fdYYXYaacbike $
fVYbcYeZZbill
lYbYWXZZbbill $
mVZaWZabXbill came
iXYfTZbbXbill for
XYaahZbbYbill was
XXicVWeXfbill*
XXicVWeYebills
hXaaZaabXbills $
hWXccdXXYbim
hXaaXaaaXbim #
hbXYUgYZbbim $
cgXZUgYWdbin
hXabZXbZZbin $
XYaaYjaZZbin the
feWaZbYcVbing*
feWZabYcVbingo
hXaaZZaZZbingo $
hcahXZWVYbinh
hWYcXYababinh #
kfYXVXYXebinh $
gXaZYabbYbinh ac
gUaadaaaWbinh ga
ZZYiZaabWbinh moi
bYZiZZabXbinh mot
YXagaaabXbinh quan
fYaaXZbaZbinh sua
gWZadZaaXbird
dgaZZaWXbbirt*
dfaWZaXYcbirthday
hVaaZabbYbirthday $
hWZbYZabZbirthday card
WiZbaZbaWbirthday from
UkbYcYaaXbirthday money
fXZaZabaZbiscuit $
gaZaYZaaXbiscuits
ZgYZYcaaYbisi
eeYYVXXYibit
hXaaXaabXbit expensive
cYZaYZZZgbitc*
cYZaYZZZfbitcoin
cbZYWagVdbiết
cebbaZaZUbiếu
XZWlZaaaYbiểu
hYcZWYYYfblac*
hVcaXYZZeblack
hYaaZaaaXblack @clothes and shoes
lWaaYZaaXblad*
gYaaZaaaYblade
jWaaYZaaYblades
hXaaYaaaZblades $
iXZZYaaaYblan*
hWaaYaaaYblanks
fXaaZZaaYblea*
fXaaZZaaYbleach
WeYYYcYYhbles*
WeYYYdYYhbless
YZZZZZZZjbless you
YgYYcXZZfblock
WfZZYaaacblock #
bcYYWYZZjbloo*
afYYXYZZhblood
hXaaZabaXblood @school and books
hXaaZabaXblood test
hVYZWdaacblou*
gVYZXdaacblouse
cZZZZaZZfblow*
iXaaYZaaXblue*
ZbabYfaYYbmt
abUqWYXZabn
YXXlZaZbXbn .
YZXkZZaaXbn tien
YZXiZaabXbnhi*
aXVYUkXlXbo
dUYZUiaYfbo #
hVYXUlZVdbo $
caWXVbWnbbo .
bcaZYfaZWbo ban
bcZbYhZXXbo bot
UVZaWnZfYbo cai
UkZaYcaZYbo cho
WibbYXbaYbo chuyen
eVaZZYaZgbo con
aWYaVhXlWbo di
ZYZZZjbZZbo dong
RmZZYWaYgbo gui
jWbaaZbZWbo heo
YZZZZgbaabo het
hVaaYcbaXbo hoa
gYaaZYbaYbo kho
VXcbVobVabo khoan
ageZZYaZWbo me
hVaaZZaaYbo muon
jWbaZYbZYbo ong
ZaZZbUZpWbo qua
lVYaXibXUbo ra
ZVaZadaaebo rau
jWZZYabaXbo thang
hYaaaYbZYbo thung
dVYbXggXXbo tien
VkaaZXbZXbo tra
XhZeYYZZZbo tu
gXZacYaYabo vao
WgcbeYZaVboa
VjZabZaaWboa $
iVZaZaabXboard game
cdbcVZYYcboat
YdfZYYaaXboats
hWYZXZZafbob
gXaaYaaaYbob .
gZcYXaYZcboba
jfZZVYZaWboc
gbaaXZaaXboc xep
hecWbaWWYboi
XgaaXabbYboi #
mTdYeYZYUboi $
gWeYXYZacboi .
gZZaXaabXboi cho
TmZcXZaaXboi duong
hZbXVjYYUbom
iXZZYZbbYbom $
eXcZYgYYYbom hang
eaZXfYYYabon
dXZZXaZafbon #
UkaaXaaaYbond
YgZZcZZaYbond*
YgYZdZZaYbonds
cfUZZcXXdbong
hVbaYabbXbong #
dkZZWYbaUbong $
ZgaZXdbaWbong da
gRZYfcaaabong den
WgaaZaaaYbong ki
VkXXbYYYfbonu*
VlXXcYYYfbonus
ZnZaWZaZUbonus $
VhZZYZZbcbonus of
ddVXbdWXfbook
gdaaXYaaWbook $
WgaaaaaaYbook royalties
fbZacYaaWbooked
gXaaZaaaXbooked a
ZfXYbcYYbbooking
iYZaXZaaYbooks $
gUYZXcZZfboom
gZbcbaWXXboot*
hUbdaWYZbbooth
fbdWbcYXYboots
icYZZYbbWboots $
ZYgZZdZZYboots .
kXaaYXZaZbop
aXZaZaaafborn
jaXYWfXYaborr*
mbZaYXabSborrowed
laZaZYabSborrowed $
bcUWZgXZfboss
XiZaYZbbXboss give
YWXYYfYdgboss is
XiYbaZbbXboss paid
ZUUXedfXhbot
UgZabiYYWbot #
XWXZkfXZabot $
XbVeTbfUjbot .
aXZZiZaaXbot cho
WYaciYaaXbot con
jSZZbZYacbot giat
YZaaYaiaWbot hieu
fXbaZaabYbot mi
XYZZYgYagbot mot
WXYXWXifgbot oi
dcUYZgdWXboth
XgYZXZeaYboth .
fXaaaaaaZboth @family
gWaaaZaaZboth kids
cXXYdfYYbboth of
ZZZZZZYiaboth*
ZZZZZZZiYbother
ZZaaZZZhYbother .
chWYcZYXcbott*
egZZWbZZWbottle
iWabYZabYbottle $
WfaaaaaaZbottle deposit
gWaaaaaaYbottle of
XfaaZaaaZbottle returns
YgXZcYZYdbottles
XgabZZaaYbottles back
faZbXZbbXbought #
XeXagYaaYbought $
haXaWYaadbought a
YZiYZaabZbought for
ZYgXaaabYbought in
ZiZbZZabUbought my
cdYZWkZYWboun*
bXZaYjZZYbounced
hWaaZaaaZbow
haaaYZaZXbowl
gbaaYZaZYbowl $
ggXYabYZUbox
gdYYWYZZdboxe*
gcYYWYZZeboxes
ibZZXZaaWboxes $
hZZZWaaaaboy
gZZZYZbbYboy $
gaZdYYaaXboys
gWXYdaYZcbrac*
aeZZgYZZXbrai*
fWaacZaaYbras*
fWXcabWZebrea*
faXWbaYYebread
fZZZZZZZcbread $
cXXhYeZaWbreakdown
YbXhaZabZbreakdown of
gWdXVcYZebreakfast
hWZZYZaacbreakfast $
ZdZZYYZagbreakfast .
fXaaZabaYbreast
agcXWaZZbbrid*
XfaaZabbYbride $
gXaaZZaaYbridge
UZdfbaWXebrin*
WUefcbXYfbring
aakXYZabXbring @repairs and services
aaVhaaZbYbring in
aakXYZaaXbring up
bXaafaaaXbris*
bWaagaaaYbrisket
YXYZXeZdfbro .
gcZaYZaaYbroa*
iaWdXbWXbbrok*
iZXgZWXYabroke
gXZaZYaZcbrother $
ZhZaZYadWbrother .
gWaaaZabXbrother borrowed
YfaaaZaaXbrother for
WfaaaaaaYbrother gave
XgZaZaaaZbrother in
WfaaaZaaZbrother returned
XfaaaZaaYbrother sent
SiYaafYYabrou*
SjYaZfYYbbrought
YgaaYZaaZbrought $
fWaaZaaaZbrunch $
hXaaZbaaYbrus*
fYaaZaaaZbrushes $
baWWdeXXgbtc
fUZZcZaZdbtc $
dYYZgZZaYbtw
cXYZgZaaYbtw .
fbVdSebWcbu
fXaaZaaaZbu @giving money
hYaZYZabYbu cho
VhaZaaaaXbu dat
gXbZaYbaYbu them
ZajZYdTbZbua
VifYdYZaUbua #
cbeYXYYgWbua $
cXZZYhbaXbua com
YZgZaYbZYbua di
degWXYaaVbua hom
YZfYZZabcbua mua
XXjYXYYahbua nao
ceVeWcYYcbua nay
YYYYaYaZlbua ni
aWYZgeaaXbua trua
gXaZYdaaYbubb*
gXZZYdaaYbubble
gYaaZZaaZbubble tea
heYZYbYZWbuck*
fYaaZZaaZbucket $
gXZZZcZaYbucks
XXXfWZgYfbudg*
XXXfWZeZgbudget
YYaZYaabfbudget for
gWZaXdaZbbuff*
eVZaXdaZdbuffet
WhZaWYYYhbug
jXbbYZaZYbugi
ZZZYZaZZjbugs
ZZZYYaZZjbugs .
cbXYcXYZgbui
hXaaYZaaXbui $
fXaaaaabYbulbs for
XdaYhZaaXbump
ibWWcaYXbbun
egaaWZaaVbun $
fTWYhbYXebun bo
hWaZXeaaXbun ca
kWbaWZabXbun cha
fYaaYabbXbun hen
hXaaYZaaYbun mam
gYaaYZaaYbun nuoc
iYZZYZaaYbun thang
edXYWbZYgbung
hXZZXeZZXbung*
aWZYYXgZhbuoc
cgbWcZXXabuoi
fjYaUaacTbuoi $
VeZZYZaafbuoi chieu
WhYZYYaafbuoi sang
bZXcVbXXkbuon
WYZZZZaZkbuon ngu
ZZZYZaaZgbuon qua
gWaacaZaXbup
gWaacaZaWbup be
gabYaaZZYburg*
fabYaaZZYburger
fWaabZaaYburgers
eYXgaZYaXburn
gXZZYgaZXburr*
fXZZYgaZYburrito
YgaaZaaZZburs*
YgaaZaaZZbursary
YgaaZaaZZbursary $
hXYWZcXYfbus
cWZZXabahbus #
lUYZVWabfbus $
fXaaaZbbYbus day
fXZZeZaaXbus pass
jXaaXabbWbus to
dYYYlYbZWbusi*
cYYYlYbZWbusiness
hXZZZbaaYbusker
ZfYdZaZaYbusking
XXaaYaabhbust
XXaaYaaahbust #
fcXXfdVVcbut
ggZYXWZYbbut $
daYZfXXYdbut @asking
gYaaYZbbZbut @drinks
gXaaYYbbZbut @receiving money
gXaaZYabZbut got
WZabhZaaYbut it
hXaaXYbbZbut the
hXZaYbaaXbutc*
hXZaYbaaYbutcher
fXaaYaaaZbutcher $
hXaaYabaXbutter $
gXaZaZaaYbuu
XRhaYfXYjbuy
VYZaWeZaibuy a
iVeaZZZaXbuy in
abgVaaZaYbuy last
aZgYaZZZZbuy on
hZZaYYbbXbuy one
XYZcYZZZjbuyi*
XYZcYZZZjbuying
gXXXcYaadbuyt
dbZZfZaZUbuyt $
gYaaYaabXbuyt so
cWZYYcZYibuồn
afaaXZZbYbv
fXaaYfZZXbvs
YZccVZaYgby
XYZYZZZalby #
ZZYjYaYaZby @asking
YXWiXfYcbby @correcting
iWZaYYaeXby @gifts and occasions
YcgeVXWYeby @times and dates
iWZaYYaeXby card
ZZYjYaYZZby category
aYgcZZZaXby day
ZZZZYZfZdby default
XYZaZbabfby friday
aYXhaaZbZby month
XiZYZZababy noon
ZZgXZZabZby one
cYYYYfYXgbye
gYYXYYccabàn
SgccZYaZcbán
TaUhVZcbibáo
gaZaXYcaZbát
fWZacZaaYbãi
ZhbaXaaaWbì
fcagXYXYYbình
iVaZYZbaabó
fXZZbaaaZbón
fZXbbaZZYbóng
faYdWdbYVbù
hZYYbaYYbbún
ddZZdcZYUbút
jWaaYZZbYbăng
gWbbZZbaXbơ
fXcXbYZYcbơi
gbZdYYZaWbạc
hZYZVcbYabản
gZXdWZbZabảng
YWXXdYfhZbấm
gbaaXZaaXbầu
XXZZZZdahbật
jYaZYZaaXbắn
cVaUeXfaebằng
gWZZXZaaebến
iYZZWYaabbể
gQZXceaWfbị
gXaaYaaaZbọc
eTVaVjajVbỏ
YjbZXVaXdbố
ZgZaYZaaYbồi
ViYYXZZaebổng
iYZZZZYabbột
WaYajgYYUbớt
ZYfaZbWbbbữa
fXaaZaaaYc $
ZfYYXeZabca #
cfdiSVYYYca $
XgWeVbXdcca .
gbXgWYYZaca @asking
acUfVeeYZca @times and dates
iXaaZZabXca ban
aZYfaZabXca bao
aXaZYZaagca buoi
WgaaYaaaYca cho
fdZZYZbaWca chua
YhbZZaZaXca duoc
XheYXaZaYca gui
XXaZYdbafca hoi
dWZafabZXca linh
XfZZfZZZXca loc
gWXhZZZaWca nam
WcYXWeZZica ngay
hVYeXZaaZca nha
gXaZZZbbXca phong
nUaZXZbbYca thu
VdZZiabaWca toi
ZhYeXXfaTca tuan
hZZaXcaZXcab
iXaaYZaaYcab $
cdXYfYaaWcabi*
cdXZgYaaWcabin
iYaaYZaaYcabl*
hYaaYZaaYcable
fXaaZaaaYcables
UZofUZZZXcac
XXlYXcbZYcac @deleting
ZfcXXZZabcac @family
ZYhYZZZbZcac @giving money
ZXfcYYabacac @receiving money
XXicXcaZYcac @tools and materials
XYmXXbbaYcac khoan
XXnZZYZaZcac lan
YYXWXXzWWcach
aaWWabjaZcach @asking
ZaaaXagaZcach @correcting
ZaaaYafZZcach @repairs and services
ZZZZYZmXYcach dung
ZZYZYYmXZcach ghi
ZaZZZagaYcach nao
ZaZZYajZYcach sua
aaXWaahaZcach xem
aaZZaWjYZcach xoa
fdXZgVYXZcafe
lYZaVZaaXcafe $
hbZZZYaaXcafe .
VgZZYZaaecafe on
YYaWbkYbXcai
fWZaYfaaXcai #
habYalXVRcai $
aUeZZjWYccai .
ZXYbcfWdZcai @asking
ZXgaeYZZXcai @bills phone and internet
cdZZWgZZWcai @car fuel and parts
XYfadiYVWcai @deleting
XYZaegaZYcai @drinks
bdXZbWYZgcai @electronics
XYcXfhZYYcai @games music and films
XXYZdjZXccai @gifts and occasions
ZfVYXYeXgcai @household things
YZYZgcaaYcai @medicine and doctors
TjYZZdeaWcai @receiving money
VYYWgdbcbcai @times and dates
cecYabWVbcai @tools and materials
XYZaeiZYYcai @transport
ZYaZYjZZZcai @wages and income
WgZaXfZaYcai @weather and sport results
cXWXdhXWfcai ao
WeZaXYaagcai ban
hYYdXYabYcai banh
hWaaXeaaXcai but
gXYZebZZYcai com
YYYZekZXXcai cuoi
VgYZabaZdcai dam
aaaaZWZiYcai dang
XXXYggVeZcai do
VhYaXhaZXcai dong
YiZaWWZZecai ghe
YZldXYYaVcai gi
ZZhaaYaaYcai hoa
YabXZZiaYcai hu
hWYbXeaaXcai khac
ZafZdeXVYcai khoan
ZdYaYXZafcai kinh
dWZXZcYZgcai lo
bWWZXiZaecai luong
ZdWXWWhYkcai may
gXhZXYaaWcai moi
XXbfZedZWcai nao
XXVWcejhUcai nay
UfZZacZZccai noi
XXZafdaaZcai phat
iXbaXaaaXcai quan
ajZaWYZaacai quat
ZZZaZhaYZcai taxi
WfYaadaZYcai thu
YYYYejZZXcai tien
UjYaWXZZhcai tu
ZcZaWYZagcai tui
WWfXfgWcXcai vua
WhaaXZabZcai win
hcXXcZZZYcake
hbZZYZaaYcake .
hXaZZaaaYcalculator
YbbYXZYahcale*
WdbYYaYahcalendar
YdcUfUZZicall
aYaaiZZZXcall it
XZZadZaafcall the
aYVZccWcfcall*
ZVYYdeYZgcalled
YYaaZZaagcalled me
ZXZaZZbbfcalls
gYaaZZaaZcalp*
gYaaZZaaZcalpol
dgZZbZaZUcam $
VkYbXZabXcam cai
WheZZYaaYcam hoa
UgXXVXYencam on
fWZeZaZaXcam trai
bhbYbaVXYcame
giYYUZabVcame $
VdZZaeZYecame back
RlfaXYYabcame in
hUdecXZZVcame out
WiYYZbabYcame through
WhZaZaaaZcame thru
icXZeZaaTcame to
fZZZYYZZecame*
fZZZYYZZfcamera
gfYZXZaaXcamp
hbZZYZaaXcamp $
hWgXgXYYWcamp*
fYYYeZaaYcampsite
aZVTYaigbcan
efYZUYYZecan #
ddYXRXWfkcan $
eXXXXbWmZcan .
iVabYbabXcan cam
abZZZZXiYcan dau
aaXZYYdfYcan ghi
YZYZYkcYXcan go
WYdTXWpXfcan i
aaZZZZiZXcan it
YYZahaabYcan lai
WkdZYaYaWcan mu
YZXZaYgZdcan my
YXZZYYXlccan nua
YZWYYbZckcan only
ZZYZeZfaWcan the
ZZYaaZgaYcan two
YVYcebbWfcan u
eTYZfefUZcan you
geXYeWcXVcana*
YdYZgYdYYcanadian
jYZaYZZaYcanal
aZUXTeVodcanc*
aXVYVdWndcancel
YaZaYXZlYcancel .
fZaaZYZbYcancel it
ZaZaYaagYcancel that
YYYbYiZWecancel the
daYZXgZWdcancelled
fXaaZbaaYcandle
jZdaWZZaWcang
eeWWaVXdgcanh
hdaaWZaaVcanh $
VeZYYaZaicanh @giving money
gbaaYaaaWcanh @groceries
gZZZZZZaccanh @religion and donations
XYaZZaabgcanh @school and books
fYZZYZZadcanh @wishing and planning
WXaZYaabkcanh bao
YfaaZaaaXcanh cho
fZZZZZZabcanh chua
gWaaZaaaZcani*
fWaaZaaaZcanin
gWaaZaaaZcanin #
aYaaYaZafcann*
bYZaYaZafcannot
WhYedYZZWcans
YiZaXaaaYcans $
idbXWYaWacant
ZaYZaZYZicant log
fYZZYdaaYcant*
fYaZYdaaYcanteen
iXaaZZaaYcanv*
gYaaZaZaYcanva
daSjWXcXecao
bWZgYZZZdcao #
eYZXcXYZhcao $
YaVeXdbXgcao .
hWaZaaZaYcao dan
jWbaXZabXcao lau
ZYahZaZaYcao quy
geaaXaZaWcao su
XXWlZbZcXcao thang
YZXfZZYafcao thu
gXXgZaYaWcao tuan
gXaZZacaYcao voi
afbXfWWXccap
eUZZYZZajcap #
XcgYcaZaXcap betta
XgZZYabaacap binh
dVaZkZaZVcap nhat
XgZZXZaadcar is
haZZYZaaWcar park
cZfYYaabYcar stuff
fZXZabYYccar wash
hcaYYZaZXcara*
hbaYYZaZXcaravan
afaZYZaaXcarb*
jaYXYdWaZcard
kZYZWbZYacard $
gdYZdYZZWcard .
gWaaZaaaYcard and
gXaaZaaaZcard bill
hYYYdXeaWcard*
fYaaYZaaYcardigan
hXYZcXfaVcards
iWaaYZaaZcards $
agcYXcZZXcare*
ZfZaYabbXcarer
gWZaeYaaYcarl*
gWZadYaaYcarlos
ibZaXZaaXcarr*
gXaaZaaaYcarrier
WiaaYaaaYcars
WfaaZaaaZcars $
hXaaYZaaYcarton
hWdYZZaaYcarv*
hdZZbYZZVcase
icaaWZaaXcase $
biccbTaWXcash
ZjZZYaaaXcash $
XibXaXcZbcash .
XfbXYaYaecash @wages and income
WfaaZaaaZcash back
hZXZcYaaXcash for
mSZaZZbbYcash out
WkbfbeWUTcash*
TmZZbeZWXcashback
VpaaWYaYYcashback $
ehaaWZbaUcat #
fcZYVfZaWcat co
dVYYedaaZcat food
iVaaYaaaXcat kinh
iVbZZaaaYcat lo
iWaZYdaaXcat mi
gWaaZabaZcat sitter
fUaZZeaaYcat ve
VccfdagUScate*
ZZVdZZjaXcategories
ZZXdZZfaYcategories .
XXcheXeVVcategory
WggWXeYZXcatering
ebXTcZadccau
kbaaVZaZWcau $
hXaaZZaaXcau @groceries
fVbaYgaZXcau duong
ZZZaYXbiacau vua
WgZZXYZedcaug*
WgZZXYZedcaught
XhaaZabaWcaught @repairs and services
XhaaZabaWcaught up
kVZaXZbbXcay #
jZYZbXZZYcay $
eUYYXfZZgcay .
VjZaYZbbYcay thue
afYbZXYYfcent*
bZYcXYZafcentre
bXZaZZaafcere*
iXaaYZaaYcert
jaXcUhZYVcf
kWZaYZaZYcf $
gYXXbcYXecha
iXaaXZaaYcha $
gWaaYabbYcha ca
gXaaYabbYcha con
cUYYWXZdnchac
ffZYbZZZWchai
dfaaWZabVchai $
fcZZXZZabchai .
XgaaZaaaXchai ban
hVbaYabaYchai nuoc
hcXYYcYZZchai*
haaaYZaaXchain
gXaaZaaaYchain $
fZZaZaabYchainsaw
hcaaYYaaWchair $
gXZZYZaZechal*
gYaaYaaaYchalk
gYaaYaaaZchalk $
ffWWVXbYhcham
hWaaZZbbXchan #
kXYZXYaZbchan $
gWaaZaaaZchan ga
YYZZZZbahchan qua
aXXUgZcadchan*
cXZZWfXYhchang
YZXVjWfXechange
XZbbfaaaXchange #
WZaafafZWchange a
XXZZjWdeVchange it
YaaaXZcYfchange language
YZZZVZeXjchange my
lYbbVZaZWchange oil
YaaahZZaXchange that
VYYZgXfYdchange the
XZaabZaZhchange to
cdYYXdYhUchanged
YZZaZZZjXchanged my
fXfYZaZaYchannel
dXbWYcXWjchao
gVaaYYaZechao ban
XYZaYZbaichao buoi
ZcYdXZZZgchap*
YXaaYaaahchapter
dYZdbdYVZchar*
gcZYWXZZdcharge $
gVcXfcbZTcharged
dWZahYaaWcharged $
kWZaXabbWcharged me
gWaaXdaaZcharger $
fYaaXaabYcharger was
fbZZYbaaYcharges
ZgYZXdZZacharging
haeZXYZaXcharity
YZWlXXbYechart
YaYiYZcZYchart .
ZaXgZaZbZchart of
ZVYYVXYkkchat
YYZaXZahechat .
WZaaYZbYkchat qua
fXZZYgZaXchat*
fXZZYgZaXchatgpt
hYaaZYZaYchatgpt $
iaZZXYZZdchau $
VXbeWcgaachau .
bbYfYZaaXchau bieu
VjZbZaabWchau cho
ZYeaZYYZgchau ghi
iVbaZaabXchau noi
TiZaYaaabchau tra
cfWcXXUgbchay
VhXXgZYYechay #
aWXXYeYffchay .
YXbbYZbYichay bo
VnYYYaabYchay grab
jVaYYbaaYchay quang
WiaZYaaaZchay ship
WkZdXYYfVchay xe
fdXbZXWXgche
iaZZbYZZVche $
WfYZYYYZkche do
bXXbcYYZhchea*
XYYcbZZagcheaper
aeaVYbYfXchec*
afZYXdUfYcheck
egYYXfZXWcheck $
ZXYYYYZggcheck in
gbXXbXYXhchee*
bYZZYZZYkcheers
hYYYcZaZZcheese
jWaaYabbWcheese $
fYaaZaaaZchem
fXaaZaaaZchem @school and books
eWYZgbZZYchemist
cXZZfZaaYchemist $
iYaaXaaaXchen $
YcYgaZYaYchen*
YcZgaaYaYchenh
bgYZXXdYachep
agYZWebaWcheq*
agYZWebaWcheque
XhZaZZabZcheque from
bgYYXZZabches*
bgZZXZaaachess
gXZadZaZXchet $
mYXbWaYaXchi $
SUbfgXfVfchi .
aZZaZafZZchi @family
YXYWdbabhchi @receiving money
aaXhaaabWchi bao
TebkZcVYZchi cho
WgZZZdZZZchi chu
WXYdXdcXhchi co
ZYWUYcYcmchi duoc
eYYaYagYZchi em
ZZmYZaXZXchi gi
VgZYeZabYchi hang
iXZZYaabYchi hanh
YgdZXZabYchi hoa
ZYagXfXaXchi hom
ZZZXaafbachi khac
hfVZTYZaechi lan
YZiXYaabZchi lon
XYYYhaYafchi ma
iVYbZaabYchi may
aZYZZZkYYchi minh
YagYXdYaYchi muc
aahXaaXbYchi nhung
YZaafZbdWchi noi
dSZlfYXaWchi phi
ZYZfYeZaZchi t
XYZkZaZbYchi thang
hUXWffZbWchi thu
eXiWdYYaWchi tiet
iQkiSWcXXchi tieu
WgZXXZaagchi tinh
UjaZZaabZchi tra
ZZXdXYgfWchi tu
aYZgaZaaYchi tuan
ZaZXZchaXchi tui
fdXXcZYaachi vang
fdXXZYgXZchia
gYaaaaabWchia @feelings and greetings
gYaaZZabXchia @giving money
XfeYZaYbXchia @receiving money
XfZYYZfaYchia @wages and income
gYZaZZabXchia cho
aZZbdXgYXchia doi
jWabXZZaZchia khoa
YhaZXaabZchia lai
WhZZZaabZchia moi
kaaaWZZbWchia ra
jVYYXYiZXchia tien
haXXcbZYYchic*
kUaabZaaWchicken
gXaaYaaaYchicken $
edWgWXXYechie*
ZgacYZaaVchiec
WYXjYaabbchiem
YZYhaaabYchiem @asking
XZYiZaabXchiem may
gdaZXZZaXchien
gXaZYZaaZchien $
fbWbXXXZhchieu
XXaaZabbhchieu #
haaZZaabUchieu $
jZXYbYXZdchieu nay
cgcZXZZZWchild
ViaaZaaaYchild benefit
iUcXbZaZachildcare
gYaaYabaYchildcare cost
YWccgaaaXchildminder
jWZaYaaaXchim $
ZfXdWYZabchin
cYVfhVdUachin*
bZVfiUcVbchinh
dWZZhZZZXchinh lai
XYaZgaabZchinh ngay
WXbaiabbXchinh tien
eiXYWgaZTchip*
gXaaYZabZchipotle
akZZYYbaVchipped
akZZYYbaVchipped in
jTZZYebaYchips
hWaaZZaaZchips $
iYZaYcaZXchir*
iYZZXdZZYchiropodist
cYWYcgWWfchiu
bXZaXdYYjchiu .
XYYgZaabbchiếm
hYWZWZaaechiều
faXZYYcabcho #
apYYaXbZScho $
cbVWccbbacho .
YYbXebgYXcho @asking
gUZdWZZaecho an
fcddWXcYVcho anh
fYZcYaabYcho ao
ZYYZYXdZicho app
adabgXXZYcho ba
mXZcXbZZUcho ban
iWaaYaabXcho banh
ffcYUYaaYcho be
gYeYYZaaXcho bi
iZZZZYaaYcho bo
hcZZXZbbVcho chau
baeUaaXZecho chi
jWZZaZabXcho chong
faaXUccXdcho chu
dcdXeVYeUcho co
WYmaYYZbYcho coi
iZefRYbZWcho con
jWaaZYaZZcho cu
hXaaYaaaYcho cun
iVZaaaabXcho dai
XdYZeYYYhcho de
facbccYXUcho di
aWXYhhYZYcho do
YZXZWZggYcho dung
fXZbddVVbcho em
jXabXZabVcho gao
WhaaYaabYcho hang
gXZaaaabXcho hoa
hVXedZZaXcho hoc
YXaahaaaYcho hong
iWZaYZZZccho hung
hXbaYZabXcho karaoke
fYZaZaaaYcho kem
hgZcUXZaVcho khach
iWabYZabXcho kham
XZZYlVdZZcho khoan
bWZZffZYYcho lai
ZVZbWYaalcho lan
hXZaYaaaYcho linh
XhaZZZabYcho lo
YefYZZaaXcho lop
XgZZYdabXcho luon
fZedTcYZYcho ma
gZZXYXeZbcho may
lVcdUaXYbcho me
gTYfXYZadcho meo
PpdbVcYaXcho minh
WgaaZaaaZcho moi
iVcaYaaaYcho mua
TmXYVefbWcho muon
hWbaYZbaYcho na
iWZaZaabXcho nam
YYZXZZoZWcho nao
hVZZaabbYcho ngoai
hXYZZbbbYcho ngoi
VgZbXZaZdcho nha
iYZZZZaaXcho nho
gWaaZacaVcho no
fZYYZYYZgcho noi
gXaZZabbYcho nuoc
ccXYZYZafcho ong
jVZZYaabYcho phien
fZZZYaXbdcho phong
XeZYhZaaWcho qua
YXZadfbYZcho roi
gWYeYaabXcho sach
kXYZYZbbXcho sep
hXZaYaabZcho ship
gXZaZaZbYcho sieu
gWZbcZZbXcho sua
WhcfYZZaWcho t
kZcXaYZbUcho thang
hYaaXaabXcho thay
RkZYeYZZccho them
eXZaXgaaXcho thieu
iWaaYabaYcho tho
kUZaYZbbYcho thu
RpddVXaaWcho thue
TrcYYYabTcho tien
dTZcdXZYhcho toi
hXaaXZabYcho tra
XfaaZZabYcho truong
fVgbXZaaXcho tuan
aVgXcYWYicho tui
XYXZmZZbYcho vao
UhbecXXYacho vay
iWaaYaabWcho ve
gTcWfXYZdcho vo
XXncXYaZXcho xem
WYeeXYYZgcho xin
gZYZYbZZbchoc*
gVaaYZaabchocolate $
idZZVYZYZchoi $
gbZZYZabYchoi*
gcZZYZabYchoir
gXZaZaaaZchoir subs
cdXbTacZechon*
cdXaTacZechong
mTaZZaaaXchong $
UjaaaaabXchong cho
fWaaZcZaYchong dia
UjaaZaaaYchong dua
gWaaZaaaXchong muon
ViaaZdaaWchong tra
XaZZYZaZichop*
YaZZYZaZichopper
YnWXVaYdcchot
WiabXZbaYchot $
XdbaaZYYfchot duoc
VlaZZaaaWchot loi
XgYZYYaZgchot so
YgaaaZaaXchristening
dbffUWXXdchristmas
VcdbYYZZhchristmas .
WgZZZaaaZchristmas bonus
XcYVjbbXachu
bgYZgYXZWchu $
RTcXkbgYcchu .
afZZWddaWchu @health and units
XXZZidaZYchu @travel
VlZZcZYaXchu cho
VhaZXdZacchu hang
YYZZheZZXchu hong
XXZZidZZYchu k
ZaYbhXZZachu khoan
WZabmXaZWchu khong
XYaajZZaXchu ko
XYZbiZZZachu lai
ZkYYUhaZVchu nha
gedXYZZYWchu nhat
hUZZXZabechu tro
ddXZUZYZichu tu
UNigWeXdfchua
fXaaYZbbZchua #
hdZZXZaaWchua $
SWmpWUVWcchua .
SWdXZfaZjchua dong
YVVWdfYfechua dua
daeXYYWiWchua ghi
XZcZajYYXchua lay
ZVYYZeZZjchua nhan
YbkWaYZbYchua nhi
ZZmXZYZaXchua ta
URaXWhZenchua tra
YaiYaZYaYchua vay
XceYYYYZgchua*
XbeYYYZZgchuan
cfVaaWbYechuc
hVaaZaabYchuc $
YZaZZZZbhchuc bot
YYZZZaaaichuc mung
jVabYZbbWchuc trung
ZfXYXgcZXchuc*
eXXZYgdZXchuck
WXYYXeZYmchui
dbWYcagWXchun*
daWZdagWXchung
hVaYXahaVchung #
ccZYbXhYWchung $
jWZZWcYbbchung @giving money
fXYeYZcaXchung @times and dates
nVZYWZXcachung chi
VlZaXZZbYchung khoan
hdWXZfVdWchuo*
kZYZXfYZVchuoc
cfaaYZZaXchuoi $
ahaZXYYYcchuong
XhbaYbbbVchuong #
hXaaYZbaYchuot logitech
bfXXTdfZZchup
efZZYXbaWchup anh
YcaaYgZaYchup ky
aaaXbcXYfchur*
ZaaXbdXYfchurch
XZaaZaaagchurch $
bgYZeYVXcchuy*
bgZYeZVXbchuyen
ciYbQXaaechuyen $
XhbaYbaZXchuyen @wishing and planning
VmaZXbaZWchuyen can
pYZYVacbTchuyen cho
YYcafZaaXchuyen da
eiVYgVabUchuyen khoan
WgaaXaaaZchuyen lai
YhZeWaZbXchuyen nay
XbYYkZZbXchuyen qua
VcYZgYZZechuyen sang
ZffWaZZaWchuyen tien
XhbaZbaZXchuyên
WfeeTcXYbchuyến
aaYZZZZZgchuyện
XfaaZaabYchuồng
iWZbYcZZYchuộc
eZYZYYYYjchào
dXZZXZaZhchán
gVZZcZaaZchâu
fZaaXcZaYchìa
gXZaZYZZdchùa
YYYZZaZakchúc
fcYaXXZZcchăn
SPigXdYdfchưa
bfZbTXYfcchạy
bZZaaZYZgchậm
jZZaYYaaXchậu
bXaZYZaaichắc
VfYZYZZagchế
bWWUeZjWhchỉ
bZYYgYbXbchỉnh
ZdaVdXYcdchị
gWbaZaaaXchống
ZiYYXXZbbchốt
adYbVZbbechồng
gXWaWXedbchỗ
XWaahdbZYchớ
hXbabXaYZchợ
TVYaoacZZchứ
YfaZYaabYchức
hcYYaZbaXchứng
YYZZYcZZhchửi
gYYabbYZbciga*
fZYabbXZbcigarettes
gXaaYYaaccigarettes $
fWXbdZZZacine*
gXXbdZZZacinema
jXZZYZaaYcinema $
hcYZXZYZZcirc*
gcYZXZYZZcircle
cjaZXaZZUck
WnZaXZbaUck $
mUZaYZabXck cho
UdeYebZaXck dua
bkYZWZaZXck lai
agZZZZbbYck tien
bgXYWbbYbclai*
icZZXZbaVclass $
eeWcXiUWYclea*
bdXXVgYZfclean
XgaaYabbYclean #
cgZZXYabXcleaned
eVbZdcYZZcleaner
hVZZYYabdcleaner $
kVZaYZbbYcleaners
iVZaZZabZcleaners wages
cgceWWZZVcleaning
gXaaZaaaZcleaning $
ViYdZZZbYcleaning .
deUgWjWWVclear
ZaXZZiZaaclear the
VlaZYZabYcleared
XgaZZaaaZcleared $
fYaaZaaaYclient $
VlYbYZbaWclient paid
XXabZZbagclient still
gYaaYaaaZclim*
gYaaYZaaZclimbing
gYZaYZaaaclin*
iWZaYbaZYclip*
hXZaYbaaYclippers
fcaaXYaZZcloa*
fcaaXYaZYcloakroom
hXaaYaaaYclock $
bgVbUWWhfclos*
bcWbWXXhcclose
afaZYaaZYclose $
YiZYYZZZcclosed
fXZfYZZaXclou*
fXZeZZaaXcloud
gdbbWaXYYclub
haZZXaabXclub $
XgYcZZaaZclub*
bbYYdXXYgcm
fcaacaZaTcm $
eXZgcXZZWcn
YSUXneZXhco #
ccUVmWWVico $
UVVYmfXXhco .
UZihTZcVcco @asking
VadXXdeXfco @buying
abbaYfZYZco @deleting
VeXdfYccVco @family
eahVVceYUco @giving money
cfWXacXYcco @health and units
TmYbWZZiUco @people and firms that pay
YfgVYYcZZco @receiving money
cdWdXXgZYco @times and dates
XfXWWddYdco @wages and income
dZYXZZYZgco @weather and sport results
ccdWXYjYVco @wishing and planning
YYcYZZXajco ai
ZfZZYZaabco bay
aaYZZaiZYco cach
abYZZZkXXco can
ddXYWhbYWco cho
cggZVWbZVco chu
WWYZWZeamco dat
aYXZZZlbWco doc
YXcZedeYVco dung
XXmWVaaeaco ghi
YZhVXfWgWco gi
XfXZUfZZeco giao
dhXZVYYafco hanh
fWZaXakYVco hieu
gYaaZabbWco hon
XeZaXYZiYco khach
bapUXeTaVco khoan
XgZadZaaWco lien
ZZXjaaZaXco lo
XfYWWdeYdco luong
ZaYaZZgdWco luu
YYYZZYiabco mat
ZYXdZYgbaco may
XacXZgYZcco mua
aZWkaaYbWco nao
WaZbXYWamco nen
SnXYacXacco nguoi
YYgXYZiaWco nhap
ZaYfaaabXco nhieu
aZeXZZgaXco nhung
WgZaXfZaXco ong
iaddVaXaWco phieu
cgYZWdaaWco quan
aZYYZaaZhco sao
ZZZaZZchWco song
aXXYYYjZdco the
aXaafZaaYco them
ZgYeXYaaYco thue
fZcZXYiYUco tu
RoYZdcYaVco tuc
hWZZaaZbYco voi
aXbYaagaYco xem
baZYaaiaUco xuat
egZZXbZZXcoac*
gbZZXcZZXcoach
XgZaZaabZcoached
gWYfbZZZXcoal
icXYaZZaXcoat
hWZZeZabXcoat $
fgdXWbZbScoc
dhXaVcZYZcoc $
UhZaaZbbYcoc banh
faaaYZaaXcoc che
kSabaYaZacoc cho
iVaaZcaaXcoc nha
hWZbYaabZcoc sua
UkYaZabbZcoc truoc
VgZacXaeXcoc vuon
ahYZeYZZXcock*
XfZZeZZaYcockapoo
gXaaZaaaYcoco*
ZeXYXYaahcod
VbYYbZXYncode
YXZZYaaajcode #
ZWaZYZaaicode $
eYccbcVWbcoff*
iabYcbaZScoffee $
bZXaUgYXicoffee .
gWaaZabbYcoffee and
XZaaXZaaicoffee is
fYZaZabbYcoffee on
YZaagaaaYcoffee to
cXZZgYbaXcoffee was
eUgfdaXYScoffees
hWYZeZaaWcoffees $
cYahXcYZXcoffees .
YVpZYZWaZcoi
YYnbXWVZdcoi .
fcXZeZZYWcoi boi
baiXaZZaXcoi bua
XajXZaZaYcoi chi
ZaibaYYbXcoi gium
ZZgXaZbbYcoi het
aahXaaYaYcoi hom
XXjYXZeeWcoi lai
ZaiZZYYbYcoi may
aYhaZZYbZcoi thu
YYlXYZabYcoi tien
bhYYXfZYWcoin
gXaaYaaaYcoke $
gWZZcYaZbcold
hXaZZZaaYcole*
hXaZZZabYcoles
hXaZZZaaZcoles $
idXcUbYZacoll*
dhZZYYZaXcollected
iaZZYZabXcollection
fXaaZaaaZcollection for
ceXXWXdYgcolo*
bdYYXZYZhcolour
hZVVdeXXccom
eeWYafYXYcom $
hVaaYeaZXcom chay
hWZaZabbYcom cho
ZaXVaZYZncom chua
eUeYddaZWcom ga
bXaagYaaXcom hen
aXZfXgaZXcom hop
cYYZfYaaYcom khach
hXaaXZaaZcom nieu
gYaaYZaaXcom suon
gTZZZaaafcom tam
nVaZXYbbWcom thuong
dgZZZWaaWcom trua
hYaZXaabYcom tu
lWZbXZaaXcomb*
gXaaZaaaZcombs
abdcVdVWfcome
YYZZYeZagcome .
cWWYWYcalcome*
fXZaaabbYcomedy
YYXYXZbbmcomes
dVWXccXdfcomi*
WWYYcdYegcoming
beXeXWjUYcomm*
YZYZZZkZZcommands
gXaZZaaaZcommissary
hXaZZaaaZcommissary @rent and housing
hXaZZaaaZcommissary kitchen
bjYgaYXYVcommission
SpZXdZYZXcommission $
feYiTYZbUcomp*
afaXWbYdbcompany
YhYaYYbbZcompany paid
ZZWlaaYaYcompare
ZaXfZaZbZcompare this
YaYjZaXbYcompared
YaYiZaXbYcompared to
WhaaZZabZcompensation
XZWUeXgYjcon #
cYXVmVZZecon $
VUebbabZfcon .
YZXhYadZYcon @asking
gYbZZabaXcon @car fuel and parts
gXYXYZbZecon an
XYYgYafaZcon bao
aaYhZaZaXcon bn
gaaZZcaZVcon bo
XcZcYYZZgcon cho
YUgYTZYapcon co
biZYYeZZVcon dau
hYdZYZbaWcon di
YZfZWZYahcon doc
ZhZZYaZaYcon dream
YeYkYaZaUcon du
ZXZaXZZdgcon dung
aiZaWaabVcon ga
bfbaVXYZecon gai
YZcafZZaYcon ghi
YZaZXZagbcon khoc
bdehXZXZTcon lai
aaZgZZZaYcon loi
VfYeWdZYccon meo
cYhZZYZbXcon mua
ZZXnYaXaXcon nhieu
cbZfZZZaWcon nho
PQeeeZYZmcon no
XbadgZZaWcon nuoc
YYZcXaaagcon phai
XXYdhZfZWcon so
cXaZZaZZfcon sot
gWZZeZaZXcon sua
UVefVZZakcon thieu
hXYiYZYZXcon tien
bhZXVZYadcon trai
cVZdfaaYXcon tu
hZaaXaabXcon xe
aaZZYgaZYcon xoa
gYWXZcYZeconc*
fZXXZdZZdconcert
jWaaZYbaXconcert ticket
iVXYWaiXbconf*
kXabYZaZXconference
cbXgeWWYacong
cfYWYYZZecong #
jjZTXZbbScong $
bUYdcZYZhcong .
ZbZgYZabYcong @giving money
gVaZcabaXcong @repairs and services
WibYXabbYcong @times and dates
VeZYhYZYdcong @wishing and planning
ZaZfaaZaXcong bao
YbZfYZabYcong cho
gdaYWaabXcong doan
kYaZWZbZYcong duc
jUaaYabbYcong hai
fZYZYabbYcong hom
bVXlXbZbXcong lai
XhZaXZbaYcong may
YZZhaaaaYcong nhieu
bZfXcYYZbcong no
gVaZcabaXcong ship
hWbaYabbYcong so
XYaajZZZZcong them
cgZZWabbWcong tho
ZXXjYaabZcong tien
VefUadYZccong ty
YYYZYZcZiconn*
YYYZYZeZhconnect
gdYYWYYYecons*
ZgZZZaaaYconservatory
iaWYaaXXecont*
fYaaZaaaYcontact lenses
jZZZXZaaXcontribution
lVaaYZaaYcontribution $
hXaaZZaaYcontroller
dbYYVYcYgconv*
jVaZYaaaaconvention
XYZZXadZiconvert
fZYYXaYZgcook*
faZZZbZaXcookies
hXaaYaaaYcool*
kWeZYYZZWcopa*
kXeZYYZaWcopay
iYZaYZaaYcopay $
jZZZYZZaWcopi*
geZaYYaZXcopp*
haZZYZaaXcopy
fXaaZZabZcorner @shops and brands
fXaaZZabZcorner shop
XgYZdZZdWcorp*
UaZZnXeYVcorr*
XYZZkXfYXcorrect
YZaafZaZYcorrect it
ZZZagZZZacorrect the
VbbajZZZXcorrection
YYaagaaZZcorrection $
hWeaZYZZYcos
gNWkhWWZecost
dQYWjXaZicost $
qSXjXaXbScost me
bZXiYZabXcost of
ZZXhaaZbYcost us
YXdhWVbXgcost*
hYZaYabbWcosta
iWeZYaZZXcostco
gXZaZaaaYcostco $
RVcjZWbYjcosts
UYZYbYZbncosts $
ZYbfZaaaYcosts for
bgZZYZaaXcoug*
fXaaZaaaYcough
fXaaZaaaYcough syrup
XhZaYZbaYcoughed
XhZaYZbaYcoughed @repairs and services
XhZaYZbaYcoughed up
WXadfeYXbcould
bgZZYZabXcouldnt
YdZTeddZYcoun*
cgfYVYYZZcouncil
hYcZXZaaYcouncil @insurance taxes and fees
hYcZXZZaYcouncil tax
YXWXegdXdcount
YYYZegZZXcount the
VdYZieZZVcounted
chYYaYZYacoup*
agYZWZaaccouple
cfZZbYZZXcoupon
WhaaYaaaZcoupon $
gXZaZaaaYcoupons
jdXYbXYZZcour*
fXabYaabYcourier
jcYZbYXZXcourse
YfaaZaaaXcourse #
jXZZVZZZccourse $
fcaaYaZaWcourse .
hWZaaZbbXcousin $
XXaaaaaafcousin asked
bhVdThWXacove*
YkWaWeYYbcovered
YiaaaYbaUcovered $
YYaaZgaaZcovered it
WfaaaaaaXcovered my
fXaaYaabXcow
iYZaYaaaXcowo*
faZaYZaaYcoworking
gaZaaaaaVcp
gWZYXdZdXcpa
fXZZYeaZYcpd
bdgYaYZZXcraf*
bdgYaYZZXcraft
ddYZYXYZgcras*
gaZZaZaaXcrat*
VVaYYabbncraz*
UVaZYabbncrazy
UVaYZabbncrazy .
gaYYXabZacream
hWabXYaabcream $
fXaaZaaaYcreams $
ZWaajZaaXcreatine
hfYYWYZZZcred*
gdYYXYZZbcredit
kTaaZZaaZcredit card
WjZZYZabYcredited
XfaaZaaaZcredited $
hWaaYaaaYcredits
hZZaXaaaXcrew
gYaaYaaaYcric*
gYaaZaaaZcricket
gcZaXZaaXcrisps
gXaaYZaaZcrisps $
gYaaYZaaYcroissant
gYaaYZaaYcroissant $
dbXbbfXXXcros*
fWYdXgZZXcross
hXZdYZZZZcross $
cbgZYZZZYcrui*
cbgZYZZZYcruise
hVYYYYZZhcrus*
hVYZYYZZhcrush
faaZZaaZYcrypto $
aZYXZZjZbcsv
fXZfYZaaWctruong
gXZZdZZaYctv
WjVXffZZTcty
XbZaYfaZZcty cho
biYaWZbbXcty tra
dhUaYbcYXcu
gYaZXYZadcu #
hhZYZaYaTcu $
aaWfVWdZhcu .
YXZZfYhYYcu @asking
fWaaabaaXcu @deleting
YhZZaeZaUcu @giving money
YgabZaaaWcu ban
TlaaZaabWcu cho
YfaaZcaZYcu di
kWaaXaaaWcu hanh
XgZZZZeZZcu voi
cfXXWYYaicua #
iYeYWYZZbcua $
ebccccXZScua @family
bXZXhYfZXcua @times and dates
dafXbdYZVcua ba
bcYYeeZaVcua chi
jVaaWdaaYcua chu
WXfYdgYZYcua co
aeafWeYZUcua con
hWaZZZabYcua hang
ZbWajWaZZcua hom
ebbZXXgYYcua khach
TjYYWgYYdcua minh
VhdZWcabYcua phong
eUXahXfaWcua thang
UkbZUYdZccua toi
XWagZaZaecua tui
iXaZYaaaYcub
daYXXXZZkcuc
hWaaZaaaYcuc $
kYZcXYZZXcui
hXaaYaaaYcun
hWaaZaaaZcun $
eeVaZbaUdcung
ibaaXZaaWcung $
ZZZZafaaZcung .
iXZZaabaXcung chua
gYaaZabbXcung co
hYaaZZaaXcung dinh
hXaZZZaaYcung duong
YZYYiYZaccung qua
hXaaZaaaYcung ram
UfeVfdXYZcuoc
cXgXYaZabcuoc .
bbbbbdXUccuoi
faUdacXYacuoi $
TcfVdfWWecuoi .
oTaaXZbbUcuoi ban
lUeaXXaaWcuoi con
VgYZYfZYbcuoi cung
dXXYeXZXhcuoi di
XYeaiXYaYcuoi la
WYYfZaZbfcuoi nam
bWVeWXgZicuoi thang
XYZaiYbbYcuoi thanh
bfbbXXVZccuoi tuan
kXeYVcZaUcuon
iZaaYZaaWcuon $
WgYYeYaaacup
TjYdeaZaVcupc*
VhZaeYaaXcupcake
VgYdbbZaXcupcakes
XgZZcZaaYcupcakes $
XgaZYabbYcups
gYaaYaabXcuro*
gYaaYaabXcuroa
cXWXcXiXdcurr*
ZaYZaahaXcurrencies
XZYYdYgXecurrency
YaZadZgYWcurrency .
YZaaXbZahcurrency to
gZaaYZaaYcurry
kVZaYZaaYcurtains $
hYYbdYaZWcurtains .
fYaVUZecdcust*
eZZYVZdbdcustomer
hWaaZaaaZcustomer $
ViZbZaaaYcustomer paid
ZeUdcfWWbcut
iWZZXYZZfcut $
XgYZZZebYcuts
gXaaZaaaZcutt*
eYdWVVhWfcuu
XbeabdZVbcuối
fZcZYbZaXcuốn
hWaaZaaaYcuộn
WZkeWYZZacác
ZYYYXYqYXcách
aYViYZdZacáo
hXaaYaabXcò
ZTYgeWZXicòn
RYeadYeZdcó
jYYaccYZUcúng
fXcZXYZZdcăn
cgXXVaeZacũ
daXYhaYYYcơ
fXaaZaaaYcương
aZZZaZZZgcười
YZagaYZYccả
YcZZYZZafcảnh
YgXacYXYdcấp
debabYZZVcầm
XcXXZWbidcần
iWaaZaaaWcận
bWaagaaaXcập
gaeYYaZaVcặp
gXZbYaabYcọ
gbZZYcZaXcỏ
gXZZZaYadcố
dfaYYaWXccổ
fWZYXZZahcổng
cVVieYXcYcộng
YYXhZaYbccỡ
hXZbYZaaYcủi
YfZYXZYZgcứng
cYYYYYgYecứu
haYZZaZZacửa
jYYZdXZZYd
kVZaYabaWd $
cXgYYZVdbda
lVaaXZaaXda #
kWWYYdZYbda $
fUTVUdXljda .
ZflXXYYZVda @buying
iXchWXYYYda @giving money
cbVfcbaYVda @groceries
XfhVXdZaWda @receiving money
WWZaXdbaida ban
jWabXabbXda banh
hWYaXhaZXda cay
jVebXYaaVda chi
fYaaYabaZda cua
iWYaZabaXda day
eXfZZbZYYda di
iXXfYZbaWda dong
dcXXeeaYVda ga
VZqTdcaXVda ghi
gXZaZZadXda mai
WfiYZZZaWda mua
WggXYZaaYda nhan
aZhXaYZaZda nhap
efYYZZaaXda tay
eaggYWYXVda tra
WjZZYabbYda ve
gVYZfabaWda vien
gYaaZZaaYda voi
cbYZXYYaidac
agZWdaXYbdad
XgZaZbaaXdad put
XhaaZZbaXdad sent
XfaaZaaaYdad transferred
ZgdadbYYTdads
WiZaZaaaYdads car
daZSbaYbfdai
bdZaVZZafdai #
lXZaXZaaXdai $
aWYYXZabmdai .
XYZZhZeaXdai han
iXaYYZaabdai hoc
ViabYZabYdai loan
iVeYZabYYdai ly
hXYcYYZYedail*
gXYcYYZYddaily
ffXaVcWXddam
heYZYYaZXdam $
eaeeYZYZUdam gio
hWaaZZbaYdam ma
cbchXYYZVdama*
cbchXYYZWdamage
fgUYXYiVZdan
fdZYcYZZVdan $
cXZYgZeYXdan .
ibZaYXaaWdan @family
gWbaZZaaYdan @friends and flatmates
YgaaXaabXdan @health and units
UkZaXaacXdan @travel
gXaaaZaaYdan ban
XfZaYcZaZdan cuong
ViZaZaabYdan tour
ZWVaVWZkldang
bXaaYabZfdang $
ZaZZZYXdgdang @buying
gXaaaaaaWdang @health and units
TZaaZaaajdang @savings and investments
VYaaZZaZjdang @wishing and planning
RYaadZaYldang de
iWZYZaaZbdang kiem
lWbaZaaaTdang ky
YaZYXZheYdang lai
ZZYZYWWhhdang nhap
iYaZZabaXdang phi
TYbaYZbZldang tinh
dWgaabaTbdanh
hTbaVaZXjdanh $
ZfaaYabbXdanh @clothes and shoes
XXYgYZabedanh cho
VXediXgXTdanh muc
XWnVWgcYWdanh sach
edgXaZTXbdao
YgZaYabbXdao #
cfZaWZbbWdao $
gXaaZaaaYdao cao
WiaZYbbbXdao han
ZYVeZaWaidao nay
ceYXUeYYfdap
bfZZYYaaadap $
bXYYXYfYidark
ZZZZZZYZjdark mode
edZVTYdWkdat
WjZaWZaabdat #
mXYYWdYYZdat $
gXYZWaZaedat .
XgabZabbXdat banh
dffZYbZaRdat coc
VYZYYahafdat han
VaZaXZXaodat khong
VXaZXaZbldat muc
VZabXXbYldat qua
hWaaZaabXdat sach
fXYYYZZYhdata
dZcehVeVRdate
VfbceYdWUdate .
YZZZgaabYdate of
ZaYZhaabXdate to
feaZVfYZVdau #
decgbVWXWdau $
XWYWWakhZdau .
bYgXcWeYYdau @asking
iWaaYaaaYdau @health and units
acZZZYhZYdau @receiving money
fXYcYZZaddau an
YaZaZgZdXdau bo
dXXYaceeVdau co
abZZZYhaYdau duoc
fXaaZaaaXdau duong
hWZZefYXVdau ghe
afZZZeZaWdau gio
iTYaVcZZhdau goi
YXXkZYXZfdau het
ZdZZgYZaXdau lay
abZZYZZZgdau long
aWYaZaYajdau lung
iWeZYZZaYdau may
gWZYYZZagdau mua
XcgjYZWZVdau nam
gYaaXaaaZdau nanh
WXYZleZZXdau phai
YZdfZeYYXdau roi
cbgeXZYaVdau thang
YgYYYfYaYdau tien
aVYegYgXVdau tu
aagXbaZbXdau tuan
WfaaaaaaXdaughter sent
hXZZYZaaadaughters
afXYZbYYedave
YgabYYbaYdave @giving money
ifbWWZYYZday $
ZYgWWYcUjday .
WhZZYaZabday at
gbZZYaZbXday binh
gYaaYaabXday curoa
hXaaZZaaXday dien
aXZbaYhaXday duoc
YjYeXYZaXday kem
iWZZZdZaXday khang
YYfYeZZbXday nhat
hWZZYdaaYday pass
XjaZYaaaWday rate
hWaaaaaaXday sac
YZZagZabYday so
WeYkWZZbWday them
aZZfZaabXday tro
YZYZhabaYday was
hWZZZZaabdayc*
hWZZZaaabdaycare
gXaaZaaaYdaycare $
iYYYfaaaTdays $
fcZdSXYXhdays .
fdWaYcYZZdays ago
bYgXZdaaXdays in
XYZZgabbXdays so
OoWeWUkWddc
WfYcZZXafdc #
UvYXWYabUdc $
WdXgXYfZYdc @asking
ZYZgababXdc bao
ZYaXZZgabdc hong
XXXZYYkZfdc k
YYZYcZgZbdc ko
aYZfabYbYdc nhieu
WiaaZaabWdc tra
iXZYZaabXdca
YYRWdZdkcde
baYYgXYjUde $
bWfZfZZZXde .
eYXVXZifYde @asking
cWaaXZYZjde @buying
WdYZacfbWde @correcting
YfZZZiYXXde @games music and films
YgZaYZeZXde @giving money
eWYYcaWkWde @times and dates
aZZZZaYZhde @travel
ZgaZZaZaYde cho
gSZcZZZWide danh
aaaZYZhZZde doi
WiZZcfYWXde lai
aaYZaagZZde lam
YZaaYZZjYde lat
YaaaYZZlXde mai
aZYZYZXgfde minh
cWaaXZYZjde mua
bZZhaaYaWde ra
eYaZYYZjVde sau
XbaZYZZYkde thuong
ZYYdYXdhWde toi
XfaZYiYXXde trong
aZZZZaYZhde tui
YZbZjaZYYde vao
ZaZdZZfaVde xai
ZZYWZahZcde xem
YZYYZZZZndead*
YZYYZZaZmdeadline
ZYZYYaabideadline #
iZZZXdaaXdeal
hYaaYZaaZdeal $
ThYeVbYZgdeal*
WgaaXZaaedealer
aXfYYZZacdec
ZadhaVXXcdece*
UaehaWYYddecember
WWfebXYZddecember .
gaZZYZaaYdeck*
ZZZZYZfZddefault .
acYYWYYZkdegr*
cbYYWYYZidegrees
YXZaZaabgdegrees in
XYYaXqZXYdel
ZZYaZhaYadel cai
ZZZaZfaZadel the
VfYZXeZZfdela*
WgZZYdZZbdelay
SUVYUuhZadele*
SUVZUugYadelete
XYZaZieYYdelete $
YYWYXijZWdelete .
YaZbagZZYdelete a
aaYZahZZZdelete all
aaXaafaaZdelete everything
YYabYlZdUdelete it
ZZYZbXYYjdelete my
ZZZaZfaaZdelete one
aZabYkZWYdelete that
VXYbXocZXdelete the
ZbZZagZYZdelete this
bZZZXZZbgdelivered
XhcbYZZaXdeliveries
XiZZYabbXdeliveries $
YhYZZZbbZdelivering
WhYZZZbbZdelivering food
gaYZbaZZadelivery
jWaaXabaXdelivery $
ZaXZWjaaZdelt*
ZZXZWjaaZdelte
ZaXZWjaaadelte the
ShYZeZZZcdem #
igZaUZaaUdem $
faYZVYZZfdem .
XfZZYaabbdem @receiving money
XiZZYaabXdem duoc
WXbbiZaaXdem nen
afYYWZaaedem qua
iWZYYZabbdemo
gcdebaVXUden
daheXYWZVden #
ieXXZcXYYden $
XVdhWYabeden @times and dates
ViaZaaaaYden bu
hWaaYabbZden cho
jWaZYZaaYden do
YYbhaZabXden gio
iWaaYZbaZden khach
XWfaWYabgden ngay
fXZZXYaafden pin
gWWfYabbYden thang
iWZaXZZacdeo
fZZaZZaaZdeod*
baUUWiUjedep
fWaaZdaaYdep #
ZZYaYjaXZdep @deleting
ZZYaYjaXZdep khoan
hWbbYbaZXdep to
dhcWbZYYXdepo*
dhWXcZZYZdeposit
eiZaWZaaUdeposit $
YhaaYZaaXdeposit back
WhaaYabbYdeposit from
gVaaZabbYdeposit on
iUaaYabaZdeposit to
XfaaZaaaZdeposited
XfaaZaaaZdeposited $
YegYZZaaXdeposits
gXaaYaaaYdepot
XhZaZaaaZdesign
XgZaZaaaZdesign project
XhZZeZaZYdetention
hXYcZZZZadetergent
aXYZZhWfadi
hbZYdXbaVdi #
gVZZddaZWdi $
KTVZdkakgdi .
hWaeYYdYXdi @asking
gWbaZZaaYdi @bills phone and internet
ZWYeWeaXhdi @buying
WbeYchXWZdi @family
aVcbWcceZdi @feelings and greetings
kVaaYYbaYdi @gifts and occasions
ZeaZXiaYXdi @giving money
bcfaVWZXgdi @places
XfZZYbZZddi @receiving money
VaYZXeaZgdi @refunds and paybacks
WiaaYaaaYdi @repairs and services
iWaaZabbXdi @school and books
iWdZXdaYWdi @transport
YeYhYYXZddi @work done for others
ZZZeZgZYXdi a
hYZZXcaZZdi an
dYZYfWYgWdi ban
XaZYYaaXkdi bo
XXZeXdXZhdi bot
ZaaaYgZYZdi chi
lUdZaYaXZdi cho
ZcbZgXeWWdi choi
fYaXZgZZXdi chua
ZZaaZgbZYdi con
dUZXXfZXidi da
hTdYZXaZedi dam
XcYlYYZZYdi dau
gWZfZZZaXdi dien
XgaaZaZaYdi duoc
lUeZYZbZWdi hoc
YeadYUUefdi lam
XbZaYaaagdi lay
gWacZZbaZdi le
ZZZaagZZZdi me
hcZaYYbaUdi mua
gXgXaYZaXdi nhau
ZZYbcgaYYdi nhe
hWaaaZaaZdi phuot
cjZXWZaXbdi sau
iYbZZZaaWdi sieu
XYafYYZXgdi thai
fXZYZZYZfdi truc
XfdZaYaZXdi ut
ZZaaZgZZZdi vo
faZYVeYZddia
hWaaZZabZdia #
agaaYZbbWdia $
gXaaZZabYdia com
gYWadaYYbdiap*
gXXacbZYbdiapers
iXaaYaaaXdiapers $
UflbXeWVYdich
WhkWWaaZUdich #
aaiaZXZYZdich .
XXiZXebaYdich cuoi
ZZbhZYaaYdich gan
ZZfZYbaaYdich hom
bhXZXZabYdich thuat
hWXbYcaaYdich vu
ZZWXffaYadich vua
jWZZbZaaXdict*
fYZZcZZaYdictionary
WgkkXZRZSdid
XlWWXZaaedid $
WjdbYZYaWdid a
WVmkaZUcSdid i
hYaaXbaZYdid not
WfdkXXWaWdid the
YYfgZZYbXdid we
VbWXdiXWgdidn*
WaWXdiXXfdidnt
UYZaXiZZgdidnt buy
beWbWXXYjdiem
WiaZYaaaYdiem $
WWaZaaZaldiem .
iVbaZabbVdiem cho
WaaZaZZagdiem toan
gWaaZaaaZdiem truong
hWZcbZaaWdien #
fXXXdbZZddien $
kTgWbZXYadien .
ZXaYZaabhdien ca
hYWhXZbbUdien nuoc
jVZYYabbYdien t
jUVXYeabcdien thang
aYgZaaZaYdien tu
dgZaXYabXdiep
gadcbYYYUdies*
hacbbYYYVdiesel
kWZZYabaYdiesel $
cgYZfYZZUdieu
jUaaYaaaZdieu $
YYaZgZabZdieu chinh
cgaaXZaaXdieu hoa
XdXYbZfeWdiff*
ZdXYZafbYdifference
aaXXaagbYdifference between
gYaaZaaaYdine*
gXaaZaaaXdiner
bWXaaVddfdinh
fZaaYaaaXdinh #
jXaZYaZaXdinh $
dZYZaZgZXdinh ky
RWabYabandinh mua
gYcXeaXXbdinn*
gXXZeXZaadinner $
WfXYfYZYedinner .
iVabYabbWdinner at
iXaaYaaaXdinner for
gXZaYabbYdinner last
gVaaZabbZdinners $
YgYYXdZZcdirect
WgaaZaaaZdirect @rent and housing
WgaaZaaaZdirect deposit
XgaaZaaaZdisability
caYZkYZYXdisc*
XWZakZabYdiscount
XXaaiYabYdiscount .
ZYiXYeZZYdisp*
ZZiYZZZaZdisplay
ZYgYaZaaadisplay all
ZaYZZXZkYdisr*
ZaYZZXYkYdisregard
ZaZaZZZhZdisregard .
ZaaaZXagZdisregard that
aiYcXXYXcdist*
WjaaYaaZYdistribution
XjaZYaaZYdistribution $
ZfZdYZaaXdistrict
XhaaZZaaYdistrict direct
RigabYXYcdivi*
aZYYabYagdivided
aZYYZbZagdivided by
TnZaYaaaXdividend
UmaaYaaaXdividend $
TejdXZZaXdividends
VjYaZabaYdividends $
ZbaZXZZZidiện
XhZaYZabZdj
baVaeWcXedo #
iaWWdVXYido $
bbTaWdZbgdo .
ZZeXWgYYddo @asking
fWaZaaaaYdo @school and books
gZZYbZYabdo an
abZYaZYhYdo anything
XYdjZZYaXdo chi
ZdbdfYXZWdo cho
ibYYVdYXddo choi
gWZaXZZbedo co
VjaaZaZaXdo cu
ZZYaiZaZYdo cua
dYcYgYYaWdo cung
iWaZaaabXdo dai
hWhXVhWZWdo dau
fbaZYaabXdo day
bYZaXkZbXdo di
XXgZXYZagdo dien
ZXXgWWpYYdo i
eZXhZaYaXdo in
ZaaaZZYhYdo it
aZYZZdgYYdo ko
XXeXkVeWbdo la
YYZZdZZZhdo len
hXabYaabWdo mat
YYXbdYcYgdo my
hXZaZZabYdo nghe
aYYZXXXifdo not
dYZYfYZYcdo qua
aZYbXhZYZdo ra
dWdXWXXfedo so
ZaaZYYbhXdo that
eXZYYYegWdo thi
aaaaYbZfXdo thoi
agZZcYZZXdo tien
WXYaXZZZodo toi
ZbYYaahaYdo u
fcgcUVXYcdo xang
WZbWXYkYfdo you
UbaafYaaddoan #
gaZaYYbaZdoan $
WgdaZZZaYdoan @religion and donations
WhaZZaaaZdoan cho
lUaZXaaaYdoan phi
YeViccYZUdoan*
YdVicbYaUdoanh
XhaaXZbbYdoanh so
XdVjZcZaVdoanh thu
WWhZcadVbdoc
YbWYXgfaadoc duoc
YZkZWYdZXdoc lai
YXaaXaaajdock
fVbYYbaacdoctor
hXZaYZbbYdoctor $
YYRfWXmWfdoes
aaWhbZYaYdoes all
bYWbYXhXddoes it
ZZXYbZfZcdoes my
ZZYYZagbYdoes this
hXbXbcYZZdog food
WiYdYaZaYdog walking
bXSVgabbhdoi
hbZZXYZaadoi #
YaXXgVYYkdoi $
kVabYZabWdoi .
gbZZWYaabdoi @clothes and shoes
ZZYZhabZYdoi @deleting
dZYdceYZVdoi @giving money
ffXaWYXacdoi @receiving money
YZYYhZgZXdoi @savings and investments
dcXciXZZUdoi @times and dates
lVbaVZaZadoi binh
aZYfddYYVdoi cho
XZYYhZhZWdoi danh
feaaXZYZYdoi dau
XiYYXaXafdoi duoc
fZaZVYZYgdoi giay
aZYZhXdZYdoi khoan
aWaageZXWdoi lai
YZZZgZYaddoi len
XZaZiaabXdoi muc
YXZZlZbbWdoi ngay
YZaZZaZZhdoi ngon
dWYYgZXWhdoi qua
XWZahXdYcdoi sang
VkYZWYaafdoi soat
gXabYaaaXdoi tat
YYYacXZZkdoi ten
XYbbiZaZXdoi thanh
YUYYjYgYcdoi tien
hVabXeaaXdoi tra
ZZZYfZhZWdoi tu
hWaZYacaZdoi voi
WdZZVfYlUdoi y
dbUYfWcVgdoll*
gdZZXaZZZdollar
aWWZgWdWidollars
YYYbiXYYedollars .
YZZYZbYbhdollars ?
aYZZZZZZidolp*
aYZZZZZZhdolphins
eXaafZYaXdoma*
YgXZWaZYhdon #
ZdfYTcXXfdon $
YeeYXiXYWdon @asking
WcWYccZZfdon @groceries
WZZZYgaYgdon hang
aYiXbZZbXdon nao
ciZaWZabVdon nha
gXZaaZaaYdon nuoc
iXZbZYaaXdon phong
cdfZXYZZXdon tu
dYYYgXbXddon vi
agdccbVVWdona*
WjadecXWTdonate
fYZaZaaaZdonated
gaWXbcYYcdonation
kWZZYZbaYdonation $
hbZZYaaaXdonation .
XYhdZZZaYdonations
fbZZYZaaZdone $
ddYYYZYYgdone .
dgWdWYaaWdong #
abVWUdaZmdong $
bVUjhZXXbdong .
ZfXdYXZZddong chi
hWZcaZbbXdong dien
YfaaYZbbYdong goi
gXYZYYfaXdong gop
iSdfYYXZZdong hui
XhaaYaZbYdong huong
ZfaaYaaaYdong lai
ZaWcaZXbhdong nao
YgbaYaaaXdong nat
kXZaXaaaXdong phi
gYcZeYYaXdong phuc
ecgYXbaaTdong roi
ZfYZZcbZXdong thang
nRYZWeabZdong thue
fXhTSdYYfdong tien
XZZXaaabhdong viet
jeaaVYbaTdong xong
WhZdYcZZXdono*
bVXVRZcqedont
YZaaYZYjadont .
gcWZVeVhWdont @asking
cXYaXWYghdont @deleting
ZaZbaXahYdont @games music and films
WYZWZdaYkdont @giving money
YZZZYYZmYdont @savings and investments
XcdXXgZfUdont @wishing and planning
YZZaYYYmXdont add
jYaaaaZZXdont ask
ZZZZZZZiYdont bother
ZbbbaWYgYdont delete
abZZZYYkXdont do
dYabYYaTjdont forget
iYaaZZaZYdont judge
YYYYaZcZjdont let
ZaZaYcZfYdont log
YdZaYgZZXdont need
ZZZaXZZlYdont put
ZaZaaXahYdont record
YZZZYYZmYdont save
XZZXaZbYkdont spend
gdZdZYYYWdont tell
ZZYZaeXhXdont want
aaZbYZZgYdont write
cgXYYWZYfdoor
bhZaYZaaXdoor*
YhZaZaZaYdoors
iVaaYabbXdorm
gfgaXVWYXdot
efWYaYZaZdot #
hXaZZaaaZdot lo
aeWXeibXTdoub*
bdWXeiaXUdouble
ZYZaXkZaZdouble .
YaaaZfZZadouble @correcting
YaaaZfZZadouble @deleting
YaaaZfZZadouble entry
dYfadUVbbdown
lWZaYZabYdown $
eWVeabWdcdown .
jXhXVaZaWdown for
gaYaXabbWdown from
ZZfZdYYaYdown the
XWWYiYaZhdown to
agZZYZaaZdown*
cfYXdbXXZdrea*
dgYYdcYYVdream
hXaaYaaaYdren*
iXaaYaaaYdrench
fdXYZcZZZdress
gbZaXZaaZdress $
gYbaYabaXdress cost
XegYZZZaYdresses
XfZZYZaacdrew
cXZZYaaagdrill $
gYabcWYZadrinks
hVZaXYaaddrinks $
gXZZZabbZdrinks this
ddbVdXcXadriv*
ddXXdbfYUdrive
gdZZYZZaYdrive $
hZZaXZabYdriver
gXZaZZbbZdriver $
iVabXaabZdriver salary
WjZaYZaaYdriveway
ZYYZaaZbgdriving me
XeWYVgXgadrop
ZZZaYbZhZdrop it
XXZbYlaYZdrop the
dfWYbYcXZdrop*
gZaaZabaWdropped $
hXaaYZabYdropped a
efYZXYeYXdrops
ZfYZceZZWdrummer
hYZZXXZZfdry
gWaaZZaaZdry cleaning
fXaaaaaaXdryer $
YWoXYZZaYds
ZYiYaaZaYds chi
ZWjZYZabads thu
gbWeVbWhTdt
kWaaYZaZXdt $
hWaZYeZZZdt .
WfXhbbdTYdu
ebYXcgZZUdu #
XnaZXZaaWdu $
VbaecXfVadu .
XhZYYZfaWdu an
aaYhaaYaVdu bao
adYgYaYaXdu duoc
ceYdfXYaTdu lich
ZYXXZffYcdu lieu
XXZZbffYYdu mot
ejcXZXXaWdua
fXgYVYZZddua #
cmYZcYaZRdua $
cXYYXeZZgdua .
iZbZXbaZWdua @giving money
fYaaZZaaYdua ba
gXabZXbaZdua bo
nUYaXabaXdua cho
YhaaYZaaYdua em
ZiYZbZaaWdua lai
fXaaZabaYdua leo
TpfbXZZZSdua minh
hYZaYZabYdua nho
WiZZYbbbZdua t
eWaagZaZWdua them
PheWbZXecdua tien
gWaaXaabYdua to
faZZYZabYdua truoc
jTXZecZYYdua vo
caaajUcWXduc
iWaaXZaaZduc $
ZWdajXWYcduc .
VbZZeZZaeduck
XfaZYeaaXdude
cVWXWZealdue
WYZaYabbhdue friday
cXYZWZaahdue on
mWdYXcZYWdues
nWZZYaaZXdues $
ajYZfXZZVdui
ZjZaXZZaWdui $
biaaYYaaXdui @giving money
aiaaXZaaXdui cho
VSZciiVdZdum
UUXXjfXfddum .
YZaaZgaaZdum cai
SWVSgYhmbdung
iYXYjXWXZdung $
QUaXmWliSdung .
fZdXVXibUdung @asking
XYYZeZXgbdung @buying
dUabUXXdldung @correcting
WXYWeddWhdung @giving money
YXbXXaaYldung @groceries
ZaaaZahYXdung @subscriptions
YXaagaZaadung a
ZaaaZahYXdung app
eZZZYYiYWdung cai
YYaZXZgZfdung chung
aaZbXaYiYdung co
ZYYZdibYWdung de
aaZaYZXkYdung dung
YaXbaUXpWdung ghi
ZZZZXYYoXdung lai
abZbYWYkYdung luu
abaaYZXjXdung nhap
dUacYYZUmdung quen
YZZbhaZZYdung ra
ZaZZaahZXdung sao
abYZaahYXdung the
YXbYXaaYldung tieu
ZZabYkZVZdung tinh
egabYZZYWdung tra
YYYXZaaZldung xai
OjXdVYjXdduoc
ZhXVWYbagduoc #
PtYZXZYbaduoc $
XWgVWeeXfduoc .
ZTckaZYaZduoc bao
WgaZaaabYduoc boi
iWZdZYZaYduoc cai
WiaaZaZbXduoc chia
aYYYaZdYhduoc do
aYYYbajaXduoc gi
acXZZZgaYduoc hoa
RqbbZYaYYduoc hoan
aWYVZZladduoc hong
XYYZfZiZXduoc k
WXXUXYlZlduoc khong
ZXXXYYnYeduoc ko
WiaZaZabXduoc li
XSdnZaXbYduoc may
WjaZZaaaXduoc mung
aWVlbbWbaduoc nhieu
aXcXaZgaYduoc nhung
aWYYZeYYjduoc roi
XjaaYZaaWduoc tang
YfaZXZYYhduoc thoi
UcaXXaYamduoc thuong
WVXUacbcnduoc tieu
YcZYZZgbXduoc tip
UhZaYfbbWduoc tra
YfZZYfYbXduoc vi
adfXbeVXXduoi
acgZXdXZXduoi $
ebVfWaWbbduong
gaacXZaaWduong #
dhaYXYaaVduong $
faYiYYaaUduong .
WWbaZZbajduong huyet
fXaaZaaaYduong sinh
WdZaYgZaZdup
aWcgWjYXWdupl*
ZXdgYZaaYduplex
ZaZaYjZYYduplicate
ZaZaYiZYYduplicate .
gXaaZaaaZdust
gXaaZaaaYdust @household things
kYaaXZaaXdut
XhZacZaaXdutc*
ZfaaZZaaYdutch
bgYZeYZZWduty
iYaaXZaaYdyna*
iYaaXZaaYdynamic
XYaahaabYdysl*
XYaahaabYdyslexic
fVZfWZZXfdành
WhaaYaabYdân
nUaaYcYZXdây
YYcYZZaafdò
XZYZejZXYdòng
gYaaYcZZXdù
VWaagdXcbdùm
daZYWYmWXdùng
YiZaZaaaXdúi
fZaaZZaaYdĩa
ZdZiadUXXdư
gYaaYZbaYdưa
bZYiaZZZWdương
cfZYdYaZWdưỡng
eYXZZYaYgdạ
ReafVadZbdạy
hZbZbbWXZdầu
fdYYXXiZVdẫn
YZZaXgYgXdẹp
XaZZbYZYhdễ
XehbYbXWZdịch
fdYZXfYZWdọn
aYZZZZjaYdụ
YYbcfYdZXdục
cYYZWYXpWdừng
aZZXaZYcfe
bWXWdcVcie .
YXfZfdXZXe @asking
XfZZYZZYge qua
ZYgZZaabae xem
eicXaVZXYeach
faaaYaabXeach $
dlaXUYYZZeach .
ZaXefZZaXeach @times and dates
iWYZWZZaeeach way
gaZaYZaaYear
ZZZaXdaXgearlier
aaaaXZaYgearlier .
ceYYVZZddearly .
YYUlaaWbbearn
aZWfaaZaYearn in
aZYfaaZbZearn more
XichVYXZYearn*
ZkaeVYXZXearned
XoWWYaabZearned $
XZegYZaaXearnings
hXaaZZaaYearp*
gXaabZZaYeasy*
YfXfZZZaXeats
WfaaZaaaZebay sale
fYaaXaaaZech
hXZaYcaaXed
bfaaYaaaYedge
aWYZoXeXWedit
YZZZgZeYXedit .
ZaYahXZZZedit the
lUdXWYZZdedit*
gXZaYaaaYedition
jVeZXZZaYeditor
gXZaYaaaYeditor #
VYcbnWcYVeduc*
VYcbnWcYVeducation
XXdXlXdYXeducation .
gXaaYaaaYegg $
cdXWZZYYheggs
idZYcZZZSeggs $
XYaaZaaageggs .
bXaaWaabfeggs are
ZZZacYZhYeh
hZbYbWXYdelec*
fdZaXaaaWelectric $
ZZfYYZYZfelectric bill
hYaaYaaaXelectrician
gYaaYaaaXelectrician $
iUWadYZZdelectricity
gXZadZaaWelectricity $
gYaaYaaaZelectricity token
icZZXZZZWelev*
icZZXZaZXeleven
iVaaYaaaXeleven $
iVaaaZaaYelix*
hWaaaaaaYelixir
aaWfdYYYbelm
aYgXZdcYXelse
fWaZYZabdem #
jdZZWZZaVem $
QVebbbgcZem .
YYaZZZYcgem a
YbYfYYYZgem be
gWXcaZfZWem lam
WfaZYaaadem moi
iXdYYZabWem mua
hWaaZaaaYem muon
UWYXeaebhem oi
dfYZYcaaVem tra
efYZXXYZcem trai
YYYYYZbYmemai*
YYYYYZaYmemail
ZfZZYgZZXemba*
XgZZZdaaYembassy
jXZaYaaaYemer*
jXZaYaaaYemergency
gZaaYaaaZemergency fund
gWZaZcaaZemma
WjaaZZaaXempt*
WiaaZZabYemptied
WhaaZZabYemptied the
ZYTbggVfXend
ZZXbeeXfVend .
YfYdYZZZdend @asking
ZYaaZgaZZend @deleting
cVcZfdaZWende*
dUbYfdaZWended
dVYZfdaaWended @repairs and services
dVZZfdaaWended up
XXZZZaabhends
afZZXdaaXenergy
fYaaYabbYenergy drinks
hVYYXYZZjengl*
kVYYXYZZhenglish
hXaaZaabWenglish @school and books
XYYfYYYicenou*
XYYfYYYibenough
YYZYYZZidenough .
XbcWWdfgVente*
YcbXYXfgWenter
YZeYYfZZYentered
jTkaWgdSRentr*
WYnWXcgXWentries
XZkYZcXZYentries .
YaiZZZaaYentries for
YZiZYbZaZentries from
nVVdYhbTUentry
oXZaVXaaZentry $
cZXYdhbWWentry .
gYabYZaZaentry fee
gaZaaZaZZentry was
gbYZXYaaaenvelope
hVaaZaabYenvelope for
XgaZZaabYenvelopes
XhaaYYabZep
WdXZXoZWYeras*
XYXaZpZXYerase
ZZaaZfaYaerase it
YZaaYhaZZerase the
iWaaYZbaYespr*
hWaaYZaaYespresso
ZaZZYZZZhessa*
ZbZZXZZZhessay
hWaaXabbYetf $
ZkXYWYbZcetsy
VlZaZaaaXetsy .
VgaaZaaaZetsy deposit
UdZcdWdXdeuro
WXYgeYYZdeuro .
bVbXiWeXbeuro*
WXbXiWeXbeuros
WYXXjXfYbeuros .
iVVaYcdXceven
gYZZcZZaYeven .
cecWVXXbgeven*
fbXXXYYbgevening
XdZYZZZcgevening .
gbZZYaaaWevening class
ZfeYYZaaWevenings
aYgXXbXYgever
bVmYSecVaever*
fZhUVWgXcevery
ZZgYaaabZevery gig
YeVXYYgbcevery month
aVocVhVXVeverything
XZXfafYZZeverything .
YZjXZdYbYeverything @asking
dYfYZYaaYeverything for
WXhdYeYZWeverything from
YZiXZdYbYeverything i
YYhZZZaaYeverything over
YahaaYZZZeverything with
YgcYWXaZdex
XfaaaZaaZex paid
cbYYWYZZkexam
jXaaYaaaXexam $
gWabYaaaYexam fee
YeaWWWmXcexam*
ZZZXZZlZYexample
eVYVVfeYhexce*
aXWVWgeYiexcel
ZZZZaZVZlexcel .
gXYXYZXahexch*
gXYXYZXaiexchange
aaYXaaXaiexchange rate
bZYZYZZjYexit
bSifZZcTbexpe*
jTZbdddWSexpense
fYZZfZaaXexpense $
gXVbcddXWexpense .
iZYZYZaaZexpense list
hWaZYdabXexpense of
TalhUWfWZexpenses
WXkeXXfXXexpenses .
dVWhVYXaiexpensive
XYYfXYYajexpensive .
hXaaXabbWexpensive but
fZXXYZlYXexpl*
ZaXXZZmYYexplain
YZWZYYfYiexpo*
YZXZYYfYjexport
YaZYaZaagexport to
gXaaYbaaYexte*
ZlXaXdYZWextr*
ZlXbYeYZTextra
XiYYYeaaXextra $
XjZZaZabWextra @times and dates
XgZaZaabYextra hours
jYZaYZZaYeye
gZZaZZZZZeye @deleting
gZZaZZZaZeye drops
gXZaYaZeYeyeb*
gYaaYaaaYeyebrows $
gWaacZaaXeyes
jWaaYZabWface*
jWaaYZabXfacebook
hYaaZaaaWfair $
hWaaaZaaZfairy $
dgXeWaZaVfami*
gaaZYaaaYfamily $
ffYZYZaaWfan
UZfjWWaYcfar
XYegYYWZefar .
baYYaafaYfar @refunds and paybacks
ZYdfaZYbXfar @times and dates
baYYbafZYfar back
fXaabZaaYfare
hbdXXZZaWfarm
hXZZaabbXfarm $
hWfYYZaaXfarr*
hWfYYaaaXfarrier
eZYZXXZYjfast
cYZZaZZZgfavo*
jaZZYZaaXfb
fWbfXXXYefeb
gXYYZaaabfeb $
YZgdZZYaXfebr*
YZgdZZYaXfebruary
YZgdZZYaXfebruary .
hfZXdbYXTfee
fXaaZabbYfee #
ieXZacZZTfee $
ZaYZgdZZXfee .
hWaaYabbZfee at
jVZZYZbbYfee for
WgZaZaabZfee from
aXZafYbbZfee was
iWaaYaaaYfeed $
fXZZZaeZYfeed*
fXZZZadZYfeeding
hXdgeWWYTfees
hbZZXZaaYfees $
gXdfXYYaXfees .
fXaaYaaaZfees for
YYZZaaaaifeet
cWZZYcZXifell
YYaaZaaZffell in
dXaaXYaZgfell off
iXaaYZaaYfelt
fYaaZaaaYfelt $
cVbYddYZdferry
hYZaXZbbYferry $
ZXZZYaaaifeve*
ZXZZYaaZifever
YYaZZaaahfever .
YYabgaaZYfift*
XXWWfWgZhfile
YYXXZYgahfile excel
iUZZeeZZVfill*
iVZabeZZWfilled
gXaaYaaaYfilled the
faZaYZbbXfilm $
hehXWYYZVfilt*
hZhYWZZZWfilter
hVhYXZaaXfilter $
ciTZZTebafina*
dkXXVWYYffinally
aiYZYYabWfinally @giving money
cfZZZZabXfinally @wages and income
YYYYfZgZXfinancial
YZYXfZhZXfinancial freedom
WWkWWXgcbfind
XXgZYbZaefind $
XYhXYYgdXfind the
gaWXYdXeZfine
kVabXZbaXfine $
kVbbYaaZVfine of
fXaaZaabYfined
ZZgcZZZbYfines
eVYZcYZYhfing*
dWYZbYZZgfingers
WfXYXYZfffinished
kWZZXcaZXfire*
jXZZXcaZYfirewood
WZeYXZYgdfirst .
bgZZYZbaYfirst @wages and income
jWZaXaaZYfirst aid
hWYdYaaaYfirst half
hXZaZZbbYfirst one
gZXYadZZZfish
faZZbZaaXfitt*
hXaaZaabYfitted .
gaYYfYZaWfive
fXaaZZaaYfive of
WbdYkYdXUfix
YZZafZaaYfix it
ZYZahYbaYfix the
ciZZVYZYbfixe*
ciZZVYZZbfixed
WfbbYaaaZfixed a
hWZaXZaacfixed the
dgXeVXZYcflas*
WhXfXZaZaflash
WeXXacZagflat #
gWZZcaaaXflat white
ahYaWXbbZflat*
afYbXYYcbflatmate
gVaaaaaZbflatmate $
XfaaaaaaXflatmate .
ebWZbaXYhflig*
dbWYbaXYgflight
jXaaXZaaZflight $
cgZbXZZbWflight .
XfaZZZaacfloor .
gWaaYabbYfloor @rent and housing
gYYYYcbbXflor*
fZYYZcbbYflorist
fYaaZaaaYflour $
WeXheZZZWflow
eXZXfdXXbflowers
iUYZWeaaaflowers $
jWaaYZbbXflowers for
gXZZeZZaXflye*
gYZZeZZaXflyers
fZaaYZaaYflyers $
hXZZeYaaXfoam
YiZZYaaaZfocu*
XhZZYaaaZfocus
YhaaZaaaXfocus group
fYZZYZYZgfont
hWaYWcaabfood $
iWYaZZbbZfood for
YafcZZZaXfood this
gYaXZabbYfood was
gWZZYZZadfoot
icYYYbZaVfoot*
hbZYbYaaXfootball
geaaXXYXcfor
hdcXUVYYefor #
YYfVZZlZWfor .
dcZcTcXZdfor @car fuel and parts
gZfXeaXZUfor @family
fWaYbeZZYfor @games music and films
fZeXXYZaafor @pets
fYbdYZZZYfor @travel
ZYXfZaeaYfor @wages and income
fdbbZYZaVfor @work done for others
gWZaaYaYdfor all
faZcZYaaYfor batteries
gYaaYaaaYfor being
WhZZZabbZfor cleaning
aaYZZaaaffor clothes
hVeZYaabXfor dad
YfZaZaabYfor driving
ZXZaZeZZffor free
hYbYZZaaYfor games
XfZaZaaaZfor gardening
fXaZZaaaZfor gen
fXZdZaabYfor going
XjZZaaaaWfor her
aZfXaaabYfor in
WhYZYZZZffor it
bccfXZZZWfor june
VfUdgXgZWfor last
eWdZVgZYafor lunch
WeaegYYYXfor march
ffUdXVdWcfor me
ahZaXZaaXfor mrs
eWZahYaaXfor mum
eYbcUYZdafor my
XYXYZeYibfor now
hcZcWZaaWfor october
hWZZYZfaYfor one
XaYiZaZbYfor q
gXcXYZZacfor saturday
ZgbaWaZZYfor shoes
hbZZYZaZYfor soap
bZYcdXYXffor that
hWaaZaabYfor tom
jXZZXZbbafor water
cZUWaXYkfforg*
bWWYVZWlhforget
YZZaZZZcfforget .
YZaaZbZfXforget about
ZaaaaXZjXforget it
kaabZYbWVforget taxi
ZaZaYYZkXforget that
UYbbaZbWkforget to
YYbbgaZZYforgot a
gXZaVcbYcforgot to
dWZgYaaaYform
dVWXfYgYbform*
dXZahZZZXformula
hYaaYaaZYformula $
geYZYZaaWfort*
YfZaaaaaZfostering allowance
XiVVdeWfYfoun*
TiWWdfWfZfound
WrZZXZaaUfound $
haaaXZaaXfoundation
gfXXZWZZcfour
fYaaaaaaYfour of
ggYYWaabWfpt
bfZZYaaaXfpt $
hXaaZZabYfram*
aZZcfZZaYfrancs
cdWUWieVcfree
ecWXVgdWcfree .
iYaaWXbbYfree but
YZYXfZhZYfreedom
YYZYgZfZYfreedom .
UkYfXZYaXfreelance
XhaaYaZaZfreelance $
XhZaZaZbYfreelance work
cXYYbZZZhfren*
dXYYbZYZgfrench
ZfcaXYYYbfri
WgZaaaabZfri $
ZcbafbUWdfrid*
acbYfbUWcfriday
agYYVZbacfriday $
bYcUdeWXffriday .
gYYaZabbXfriday i
XbbZXYaagfridge
cbWYUcbdbfrie*
WgaaaaaaYfriend gave
gXaaZZaaZfries
WiebYbYWafrom
dYcbbVbWefrom #
UkcWebXZYfrom @family
XiaaYabaXfrom @groceries
WdZaYZaaffrom @insurance taxes and fees
XdfaXYYZdfrom @people and firms that pay
bgYYXcZZafrom @places
XiZaYZabYfrom @receiving money
YbYgZaZbZfrom @school and books
YQeYcgbWefrom @times and dates
YggXYYZaYfrom @wishing and planning
VhZgXbYaWfrom @work done for others
UlaaZaabVfrom a
WgXZYZaaffrom anna
YYgXXYabffrom april
XfaaZaaaZfrom aunt
WdXZgbabXfrom dad
YfZZZaaaZfrom dog
eWdXecZaVfrom friday
WiaaZaaaXfrom grandma
YkZaaYbYXfrom huy
ZVaZWabbjfrom june
WgaaaaabXfrom kevin
aYYgaaYbZfrom lessons
XhZaYZabYfrom linh
XhZaZZaaYfrom maria
lXXYbWcaXfrom me
WidYZZaaWfrom mom
XXdZcfZaXfrom monday
VjXZbYZabfrom mum
RmYYYacZcfrom my
XaZZXaabifrom next
eXYXdYXYhfrom now
WiaaZaaaWfrom priya
XhZaZaabXfrom sam
WjaaaZbbVfrom selling
WjZaZaaaYfrom side
YXXahdaaYfrom sunday
YfaZZaaaZfrom teaching
XffcYYbXWfrom the
YgZaYZbbYfrom them
XYYfdfZaVfrom today
VhZZZZaacfrom tom
WgZZZcaaYfrom work
biYYXZdaXfron*
bgYZXZcZXfront
eVZZXZZahft
ebZgdWXXXfuel
kVZZXZaabfuel $
hXaZYabbYfuel for
VhZZaaaaZfuel payment
YZgYaaaaZfuel stops
akXbYWcXafull
XgZaZZabZfull $
XhaaZaZaYfull set
aWZhhXaXXfun
XYXghYcYYfun .
mbYYZXZZYfund
lWaaYZaaXfund $
kWaZXZaaXfund .
ZZZZcZZYgfunn*
ZZZZcZZYffunny
ZZZZcZZYffunny .
kXZYWZaacg
kZaaWaaaVg $
ddaXeeYYTga
cbfYcXaaUga #
dfYZdZaZUga $
XgaaZaabXga cho
WWZZgYaaega doi
fWaaYcaaYga giuong
cWaagaaaXga la
gXaaZaaaYga nuong
YfaaYabbYga r
gVaaeYabXga ran
gXaaZYabZga xoi
geYYWYYZcgac
afYYWmZXVgach
cgaZVaYYdgai
dcYYXZZZfgai $
VhaZaaaaYgai bieu
TlaaZaabWgai cho
XfaaZaaaYgai chuyen
VkaaYaaaXgai dua
VWaaaaaajgai hoi
ZVYaZabbhgai mua
kUaaZaaaVgai muon
XWaaZaaahgai no
VkZZYfZaUgai tra
fXaaZaaaYgal
gaWfYbVXcgame
jbXXXYZacgame $
fXYZaabbYgames this
YWgcbZbWcgan
VWgcdXXafgan day
WYfgcdWYWgan nhat
lVaaYaaaXgang
jVaaZaaaXgang tay
gcZZYYabXganh
fabVVcYYggao
jWbbXabbWgao #
hccXVXaZbgao $
caXYWcYYjgao .
dcWXdVXXigap
aheXbXZZVgara*
bgeYaYZaUgarage
bfZedXYZVgard*
gXaaYabaYgardener
gXaaYabaYgardener $
XiZZZaaaYgardening
XgZaZaaaZgardening .
fXaaYaabYgas #
YgYZWYZYigate
cWaaYaaafgate #
bXaaYZaaggate $
agZYXfZZWgau
gWaYYfaaXgau bong
ehcVdZYYUgave
hcXZhXZYUgave $
aiZbXWbaXgave back
jXZaXYbbYgave her
iVaaXcaaYgave him
fYZaZaaaZgave kevin
QncXcbZZXgave me
hWaaYaaaYgave mom
lUZaZbaaWgave my
TmaaXZbbXgave us
fhZZWZaaWgay
hdaaWaaaTgb
gdaaWaaaVgb $
ZYoXZZZZWgd
lWZZWYZZdgel
lWaaYZaZYgel $
gcYYXdaZXgene*
YUbUSidbiget
YXZaYZZajget $
ZbabZZgZXget it
XUbXZZacmget paid
XWYZYlfZXget rid
YYZaahaaYget shot
bYYZXfYZfget the
hWXcYZZabgets
YZZaYcZafgett*
YZZaYcaZfgetting
ebWTZbVZkghe
kVaaYaabXghe #
caaWUbXWoghe .
ZfaaYZbbWghe @giving money
XhaaYZbbWghe cho
gXabYYbaZghe nhua
YgaaXaaaXghep
YSeRdfikPghi
XXXZXkgZYghi #
gUVYdgUoRghi $
ZVWWZadpYghi .
iWhWUUibXghi @asking
eZhYYYYZYghi @bills phone and internet
fYhXYXYeXghi @car fuel and parts
bahYZZbZXghi @clothes and shoes
ZbWaXWieYghi @deleting
dZfYYZbaYghi @drinks
VXaehYadWghi @family
YXXYXcecgghi @feelings and greetings
kTaXUbgcYghi @giving money
hYbbXZbZYghi @household things
fYaaYZaaYghi @insurance taxes and fees
YajXZYbaYghi @meals and snacks
VhYYWXgYeghi @receiving money
cZhXYYdZYghi @rent and housing
aaYZYYiZZghi @tools and materials
bYhYYYeYYghi @transport
TmZYUcfXZghi @wages and income
dYiYcXYYXghi @wishing and planning
YaZaZajZXghi bang
fYaaYZaaYghi bao
YZgZcWWhYghi cai
XZXYZegYdghi chi
mUcaVWedUghi cho
VXfaoWWYYghi chu
ZbgXaYZdYghi chua
XXgXehXYXghi du
ZXaYZYhYfghi duoc
aZiYYYWhWghi gi
mYZbXYXaYghi giup
ZabZWWheXghi khoan
ZZYZaZjZYghi kieu
YZdaiYXYZghi la
nVZbbaXVYghi lai
VWZbjfXbXghi lon
YZeZacfYVghi luc
ZYdZZfXaZghi luong
aajZZYYaYghi may
XYabjYaaXghi nguoc
WWYahheVWghi nham
ZZgZaZYaZghi nhung
bZXZaaiaXghi no
YaZaYaXkXghi nua
XYeXWhebWghi roi
WYYbkXdYZghi sai
YaXZYZmXYghi sao
gZabXaaZYghi sua
eZXZYZgZYghi the
fYYadYZZZghi them
XZcahYZaYghi thieu
TqWaVWeZbghi thu
WWkTZgkWUghi tien
gZabYZZaZghi tra
XZYaZjZZaghi trung
XXXYhXfdZghi vo
ZaYZZZdgXghi voi
cfaZXaaaYghtk
bZYYWYZZmghê
OQpWWZmdcgi
QSmXaZnXbgi .
XYhXaaeaXgi cho
ZbgXaZYYbgi chua
XZYbYaYZkgi co
ZZWaXfgaXgi het
ZZjXZaZbXgi ma
YZhYaaabYgi nhi
YZjaZaZbWgi o
ZZkYaZYaXgi roi
ZahfWXXaYgi the
XYhdXYcaXgi vay
bbXVfXaXhgia
cddZiYWXUgia .
WWZbaYaaigia @car fuel and parts
cWZZZZZZigia @feelings and greetings
ZXZYbcZZhgia @groceries
gXYZdbZZXgia cai
VhYfdZYZVgia dinh
nUaaXZYbYgia han
YYYYeYhXcgia roi
YkYZXabcUgia su
VmYgdVWWZgiai
ZhaZYabaWgiai #
XgaaZaaaYgiai khuyen
XkZZYaaaXgiai nhi
fZaZZZaaZgiai phau
WXbgiXaZXgiai tri
fUbcfVWYegiam
kVZYTbbbcgiam #
YYaagbbZYgiam $
VXYffZZadgiam .
YZZbfYaaZgiam @deleting
VeYYfZYYfgiam can
gUbZTabbfgiam con
XZYbiYaaZgiam khoan
gYZaYbabYgiam tu
kYYYWbZYcgian
ddfYYZYZWgian*
WajbccXSbgiao
faZaZaabXgiao #
dWXYXcZZjgiao .
UTpebgYVTgiao dich
ZZZZXZZakgiao dien
VWbelWeYVgiao duc
WjYZZaabYgiao hang
feabYYWYZgiat
XibbXZbbXgiat #
nUZZXZabYgiat $
fXabYaabXgiat cho
agZaVYZaegiat do
gXeXYaZbZgiat la
ciXZXZaZZgiau
faVXccZXcgiay
iUZagZbbTgiay #
fcYZTeYYcgiay $
fbZaXXaaagiay .
gXaaZZbbXgiay bao
gXabWaabZgiay nham
eVZccaZYcgiay ve
hWaaYZbaYgie
ggYaWYaYYgieng #
fdWXebeYTgift
hZZaYYaabgift $
fWZZacZaZgift .
agaaYYaaYgift card
iUaabZaaXgift for
VhZadYaaYgift from
gYZZYaabZgift money
XjabYZaaWgift of
egfYWYZaWgig
fcYZYZaaXgig $
WjZaZaaaYgig .
ZYiYaaZaYgigs
ZZiZYZaaZgimm*
ZZjZXaaaZgimme
bZacUWaahgio
cgYXYZZacgio #
afXXVXZZkgio $
WXbfUcdeZgio .
ZZYYaZZahgio cap
aYaWaaYbggio doi
ZdZfZZXaZgio duoc
gWZdYZbbXgio gui
XYYbZYhWfgio lam
bgXYYaYadgio moi
jVaaZZaaYgio ong
YYdZXZaahgio sang
agYWUWgWigioi
WiaaZabbWgioi $
VVZYXZhZkgioi han
cgaaWaabVgioi thieu
hSbWUehYagion*
hSbWVehYbgiong
jWabYaaaWgiong #
jXZaZZZbXgiong $
YaaaZagaXgiong duoc
XZZbZgZaZgiong nhau
ZaZZaaiZWgiong noi
YgYZcXZabgirl*
ZgYZbXZaagirls
gXaaZaaaYgiu @family
gXaaZaaaYgiu chau
TTeddgSZhgium
cUaXbYaZigium #
VcYZXfZZhgium $
RXacghTafgium .
YZZbXZabhgium @times and dates
YYfZWZZdcgium cai
YZdZfXaaZgium khoan
aabWZZZaggium may
fXaaZaaaYgiuong nam
dQTbeffcXgiup
SVUdfeeZegiup .
XYXfZcYhXgiup anh
WeaagYZaXgiup bac
XaYbgbYaZgiup chi
jTUXbfacYgiup minh
XYYZYcZfegiup toi
jXXZeXZaXgiup viec
XZafeZeVYgive
dfaZXYaaXgive $
WYYYlYeaXgive .
TadhUadYbgive me
aYYYYgYZegive the
WcZZgZZZcgivi*
WcZZgYZZcgiving
haYYZcYXbgiày
bYWWcYbajgiá
WUcdbdWYggiùm
dTWacdebYgiúp
gaYdXZZaXgiả
WhZebXYYagiải
hXWbcYYZdgiảm
dfbZXZYZZgiặt
hWbZXdYabgiống
gZbZZaZaWgiỗ
YaabVXcbhgiờ
haaXZbYYbglas*
hWaaYabaYglass
faZXbbYYbglasses
fYaaYZbbXglasses #
iWYaXYabbglasses $
gWZbbaZZXglaz*
fYZcZYaaZglaze
fUZZefZZVglov*
eUZZefaaWgloves
jXaaYZaaYgloves $
iWYdcYZZWglue
hYaaYZaaYglue $
XSWYZiheZgo
ZYaaXZkaXgo #
dWYZeiYYWgo $
cTXcVebfcgo .
ZaYaZZkYXgo @asking
YZfYYYahYgo @refunds and paybacks
YZeYYYahYgo back
XZYZXkfXYgo cai
aaZYZYiZYgo dau
ZabYZYkXYgo gi
YYgWcYfYXgo in
YZXaXlYZago khoan
XZZZhYYfXgo lon
XXbaiZZaZgo nguoc
ZaaaeXXgYgo nham
ZZXfaZZZdgo over
XZZaXnYYZgo ra
aaZYaZiZYgo sao
bceZWaWYfgo to
fahXaWXXbgoc
iXabYaZbXgoc #
XXZZYZYdkgod
YYaaYbZbhgod .
ZZaaZZZZggod bless
SSTehfaWkgoes
YYZYYhZZdgoes .
YYYYXabbjgoes @repairs and services
ZZZZiZaaYgoes in
YYYiaaZbXgoes on
XYYdbYZaggoes to
YZYYhZfaYgoes under
XYYYXabbjgoes up
gXabYZbbYgogg*
gXaaYZbbZgoggles
gdZVXZYYegoi
chXXVXYYkgoi #
gcWZcWeYYgoi $
cWZZYZaahgoi .
kVaaXZaeWgoi @family
TgXbbYWZjgoi @giving money
TgYbXYXZkgoi cho
hXaaZaaaXgoi con
hZcYVeXXbgoi dau
iWaaYabbWgoi tho
gZYdWYaZbgoi ve
ZfaaYabaXgoi xe
dVVfWdXYigoin*
dVVgVcXYigoing
XaZYYbaahgoing to
dWZZYZaaggold*
YdcbgVgYRgom
ZacZYZhaWgom nhung
WgZYcaabYgom tien
WgaaZaabZgon lay
ceTebeWWZgone
XjaaYZaaYgone $
jXXWbeYXagone .
ahaVWZWYjgood
YZZaaaaZggood evening
cXZZZZaZggood morning
YXZZaabahgood night
eWXdbXfXagoog*
dXXcaYfYbgoogle
XcZZYZZZigooo
YYZZZaaZigooo .
diXWbWdZWgop $
gWaaaaabXgop dien
UgYgYYaaagop lai
hWaaZabbXgop mua
gXaZZaaaZgop quy
fXZaZZbbZgop sua
ZiaZXZaaYgop tien
hVZZZcaaYgop xe
gfbUXbZZagot
kVYZXYabegot #
QmXZfYZZagot $
ZZbZZZgaYgot .
iWZaaZabYgot gas
gXaaZaabXgot groceries
dcXYVgXWggot it
kVaaYZabXgot lunch
hXaaYaabXgot milk
feYZYcZaVgot my
gWZaZZabagot one
SmfYZXdaUgot paid
hWaaaZabYgot robbed
gXZaaZabYgot stung
fZeYbXXYbgot the
fXaaaaabXgot water
ZhcbZaXWZgrab
hXabZZbbVgrab #
gafYWbYYYgrab .
YgaZYabbXgrab food
bgZZYZabXgrab*
gXZXYdYZdgram*
diWcZZXXbgran*
XhaZaaabYgrandad
gXZcYZabYgrandchildren
deYYWYZZfgrandma
XiaaYaaaZgrandpa
hWaaZaaaZgrandson
fWaaZaaaYgrandsons
VkZfXZZaWgrant
XgaaZaaaYgrant $
XfaaZaaaZgrant first
ZdXfYZeZWgrap*
ZZYgaaZaYgraph
ZZYgaaZaYgraph of
YcfZcYYZYgrat*
YcfZdYYZYgratuities
hXaaYZaaYgrave
hXaaYZaaYgrave $
iWYYXYZYhgrea*
fYZaZaaaZgrease
fYZaZaaaZgrease $
fXYYYZZYhgreat
XaZZZaaZjgreat .
gZaaZZaZYgrip*
gXYgfZWXWgroc*
fYYgfWXXYgroceries
jVZYdaaaWgroceries $
deWhaYZYUgroceries .
bgdZXZaZWgroo*
XgdZZZaaYgroom
beYbYVZbegrou*
ZecWaWaWggroup
YYZZYadZhgroup .
hXZaYZaaZguard
XfYaZeaYZguest paid
acXZWaZZgguests
efZWZZbYZgui
VdYVYiYZggui #
aqYXVXZYagui $
iWYYbXdYbgui @family
VhaaWZeaZgui @hobbies and garden
gVYZeXYadgui ba
iWaaZZaaYgui ban
bjZZZaabTgui cho
hWaaYaaaYgui do
iVaaZaaaYgui em
YfaZYaabZgui gop
hWZaXZZfYgui hang
ffYYVaeZXgui lai
UjaaWZfaYgui len
hRaXjXdYXgui me
SfYYXYaalgui minh
VkiWXXYaZgui tien
qPaYWbbbXgui tiet
iWZZZaaaYgui tuan
fbYhbYYZTgui ve
ibZeWZYZWgui vo
gUYXebZZcgui xe
fcXYXYkYVguid*
ecYYXYjYWguide
YZZZaaiZYguide .
dcXXVeYZfguit*
dcWXWeYZgguitar
gXZdYZZZYgulp
gXZeYZZZYgulp .
gWaZYeaZYgum
gXZaYaaaZgun
hXZaYaaaZgun $
fXaaZaaaYgung
bUZYhYaaeguon*
bUZYhYaZeguong
gYZaZZabZguy .
WiabYZabXguy @giving money
iWaaYaaaYguys $
jXYYYbccXgym #
hXdYWYaabgym $
YZaagaZaZgym to
faaYdbZZVgà
TUjXZYhccgì
fbZYYYdZZgói
ZWWWcWifbgõ
hXaaYaaaYgăng
adZZYhZYXgạch
eYZZXYZZigặp
aWZZYZYZngọi
habZWbYYagội
cfbYbaXbVgởi
aeYaWkXWYgỡ
ZbWZYbYajh
aaXXUbYYnh #
gcaZdXZaTh $
YVcfWWXYnh .
WgZZYZabch @receiving money
fXXYUddZeh @times and dates
XgaaZaabXh duoc
hZYZUcYadh sang
dbUcdYdWaha
bVXcYXfXiha .
XfcZYaaaYha @giving money
VfZaZZaacha @loans and debts
fWZaZcaaYha giang
haZeVYZaYha noi
VldYYaYbWha tra
jcWTcbWbahad
WhXXbWYZjhad $
faYadbZaUhad a
hXZaZaabYhad lunch
ahaaYZaZXhad my
fYaadZZZYhad no
oaZaWZZbRhad to
TgVYaadUjhaha
UgVZZcdVhhaha .
cdaYfeVWWhai
hXYgXYaaYhai .
ZaeZXgYZYhai @deleting
eeYcWXdaVhai @family
fcXXacXYchai @health and units
caWXbcYZghai @times and dates
XgZcYaabXhai bao
aYfYaaZbZhai dua
VfbYeZaaYhai gui
YZZbXjZaZhai lan
gfaaWYaaWhai nguoi
WiYZYabbZhai nhan
gWacZZaaYhai ong
ViYZYebbWhai phong
aZaZgZabXhai san
gYaaXaabYhai to
kXccbaYYThair
gaYZYZaaYhair $
gYaaZZaaYhair @cosmetics and hair
fYaaZZaaYhair trial
gVcXdcYXbhaircut
kVaZeYaaUhaircut $
ZXZaYaZbhhairdresser
ggZXaUcXZhalf
cgaaXZaaXhalf $
XYeXfaZbYhalf @school and books
ZgWaZbYZdhalf @times and dates
haZZbZZaXhalf a
XhZZccZZWhalf day
fhbcUXabUhalf of
iUZZcZZZahalf price
gZYeXYZZahall
fdgXYYZZWhall*
dXgYYZabYhalloween
fcZaXZaaXhalves
kaZaXZZbWham
fXaaYaaaYham cau
gYaaZZaaZhammer
adWZZUfVjhan
faYXWaZafhan #
dgYYWYXZehan $
bbXXiXXYehan .
gXeZZZZbWhan bao
bgaaYZaaXhan cai
gcaZXaaaXhan lai
TVYgUZhYjhan muc
igYYYXaZVhand
gcaaXZaaWhand $
ZgZZYaaaXhand .
eeWXVXfYchand*
XfaaaaabXhanded me
ZfYZYYcYehands
XhZaZZabYhands $
ddYXVddbXhang
jXYZYWYZghang #
ifcXWXWZZhang $
fXeaVaVeahang .
hWZaaZaaahang @shops and brands
fbZaXZabZhang cho
RnZbZZdZWhang duoc
fXZdaZaaXhang het
VgZZYdaaZhang khach
XXaZgZZhWhang on
aaZZZiZYYhang roi
kUZaaZaaZhang shopee
cYZYWXfZfhang thang
VhbaYZbbYhang thanh
XYYYaZiadhang thi
fWZbaaZaahang thu
aiZaYZZaWhang tra
ZdYZZXaZfhang ve
aiZaWcaaVhang xom
feaXXZWYdhanh
lWYZWZZadhanh $
beZZWZZYghanh .
TiZaYaZbdhanh @giving money
gbZaYaZaWhanh @loans and debts
VjaaZaabWhanh cho
VfZaYaZbdhanh tra
XfaaZaabYhanh vua
gWaaeZZZXhann*
gYaaYaabWhao
gXaaYaabWhao hao
hWaaZaaaYhap
cbVVWefVghapp*
bbYaZZgaXhappens
gXYYYYYZihappy
YZYYaaZahhappy new
fWZYXeYZehard
YdXeUcUajhas
YYYYYZZdjhas #
ZXWgaZYbehas the
XWXZYfaZkhasn*
XWXZYfaZkhasnt
YWYaZYbbjhasnt @giving money
YWYaZYbbjhasnt @wages and income
YWYZZZbbjhasnt paid
agUeaeVYZhat
iVaYaabbYhat $
VjYYYgaaWhat dam
cYZYYZYZjhate
ZaYYZaZahhate mondays
hafZWYZaWhau
WYggaWWXfhave
YYYXYaZamhave #
WfYWXaYZkhave $
YYcZhZZZYhave been
VXhjYYVaahave i
aaZfaaYaXhave left
WYXXZafdghave to
XXdYYXYehhave*
YXcYYXYehhavent
ZYYaaYbahhavent paid
WSYhWZiaehay
bXeZYZYZghay $
YaZiaaZaXhay duong
XYYgYaZbdhay giam
YYZiaaZaYhay lo
aaaaYafaXhay phai
YZYYZaZZkhay qua
XZaagaabXhay was
gZZaZZabYhe $
UYfbYcgWbhe .
ahXaWgZaVhe @giving money
VhZZYYZadhe @loans and debts
YfZaZaabYhe @refunds and paybacks
eZXcYfZZWhe @wages and income
WgZZYdaaYhe gave
gWeZZZabWhe moved
YYYXZZaakhe nam
YfZaZZabZhe owed
eYXcZfZZWhe paid
bjYYbZZaVhead
VjaaXaaaXhead .
hZXZXYZZeheadphones
WhdYaZZZZheads
iWaaYaaaYheadshots $
hYZZYZaaZhealth @insurance taxes and fees
faZZYaaaYhealth insurance
fbaaXZaaYhearing
iXZaYZaaYheat
iWaaYaaaXheater
XeYYYYYeghehe
gYZaXYZZeheif*
gWYZYZaaehell
YYYZYYcYlhell*
YYYZYYcYlhello
ZZZaZaZZghello .
fcUVWXrVbhelp
YaXXYZnXbhelp .
YZXXZZjZehelp me
hgXYVbYYbhelp*
hfZaXZZZVhelped
iVaaaaaaXhelped my
afZaYZabXhelping
agYZXYZachem
WgZZfZZaXhems
ZcVVgbWXkhen
UXZYgYZaihen #
iXaaXZbbXhen $
WfXYXdYYghen .
YfcXgWXXdhend*
ZfZaYZaaZhendricks
fdZYWXaYdheo $
hVZdeYZZVheo dat
fXaaYZaaaheo quay
cgVVccWabher
iaXYacZZXher $
gWZaZZaZcher @gifts and occasions
VjabYYabYher half
ZZcVSXidghere
XdZZXZaaghere $
bWdXUUhcfhere .
cYXXYZfcbhere @asking
gXaaYaaaYherr*
hXaaYaaaYherring
TaakReaachet
XeaZXZZaghet #
bceWVdgZUhet .
XYZoZYZaXhet @asking
XWbgWdXeahet @times and dates
YZWiZcaaXhet @wishing and planning
YZWoaZbbRhet bao
YZXjaaZaYhet bn
YWaZZaaajhet han
ZZaYZgaZahet khoan
VXZkdgXZUhet may
YZWlaaabUhet nhieu
adZYYXYYhhet no
WgbcZZZaYhet sach
XYhVZYZahhet thang
ZdZgYYZaWhet thay
eWddXVWYghet tien
ZaZZaiYYYhet xoa
XXddXYbXhhey
ZaZZZZZZihey .
ZXYYgcYXghi .
iZZYaaabVhi i
jWZbYZaaYhic
jWZbYZaaYhic .
dYXZYYfachide
XgaaaZabYhiem #
gPaYZfaadhiem $
jSZbYYaZehiem .
UkaZYabbYhiem chi
jUaZaabbWhiem nhan
hXZXXbbbZhiem thang
QpaYYdabVhiem tra
cVaYZZaaghiem xe
fbaZZZaaXhiem y
VbiYZTacehien
ZZeYYaYbfhien @asking
baiYYXXbZhien ra
XYjXYaYachien thi
gZWWWbpUXhieu
aaZZZYkXXhieu .
ZYYYXegXdhieu @asking
aaaaYajYVhieu khong
caWedfXYUhigh*
aWZZegZZXhighland
fXaaYaaaYhighlands
YeYYYbYXhhihi
YeYZYbYYghihi .
ibWYebYYWhim
kZZaXYabWhim $
UhXafcZZXhim .
YYZaYfZYfhims*
gXZaYaaaZhing*
cbYfVXcWdhinh
lVaaYZaaWhinh $
XXaaYaaahhip
hZgXZdYXUhire
hWaaZabaXhire #
iVZaYdaZYhire $
egVWZfcXXhis
gWabYabbYhis #
fdYZWfZZVhis $
XfaaZZaaZhis part
ZZmXZZbYXhist*
ZZlWZZcYXhistory
YiWWZaWbhhit
WgZaYZZZehit #
WhZZXZaZehit $
dcYYXZZZghive
XZaZZaaZhhive #
ZZYYZbkXZhiểu
YYZZXZZffhmm
jXaaYaabXhn
ebgeYWWXYhnay
dgZZVZabZho #
icYZYdZZVho $
XbebagWWZho .
VXaajYbbZho bot
ZXZZYZaajho ca
XYYZfZZYeho cai
fUaZZZZaeho chieu
XYZYjcZZYho e
VfZZXZabeho hang
fVaaaaaaaho quy
gVXZcXZZgho so
WhbaZZabXho thanh
dVZZYdaZfho thu
cgZaXYabXho tra
VkZZXZgaVho tro
gaYYYZZachoa #
jWXZVYaafhoa $
fUeYWYYaihoa .
hVaaaaabZhoa cho
fWaaaZaaYhoa cuc
YQjVgWheVhoa don
WlXgadYYQhoa hong
gXaaYaabXhoa qua
iWcZYZZaYhoa xanh
gXZZZeaZXhoach nho
XWYXXXgYnhoai
ZXZZZZZZkhoai .
XmaYThYWZhoan
alabWWaZXhoan $
gYZZbbZYYhoan lai
VgaaZaaaZhoan phi
TlZaXdaYYhoan thue
UmYZVdZYdhoan tien
UlaaYYaZYhoan ve
dfXfWXXZbhoang
hWZdYaaaXhoc #
ecYYWYZaghoc $
ahgeWWYZThoc .
fXbaZZbaZhoc @giving money
eVaZXaaaghoc @school and books
jVadYaZaWhoc @times and dates
aVaaXaabihoc ban
gVcYfYZZXhoc boi
TmYXWZZahhoc bong
jWbaYZbZYhoc cho
gVZZcaaaYhoc dan
YZbcgYaZXhoc hanh
YWZjZaabYhoc ky
ZhabWZZaYhoc sinh
fWYZeaaaXhoc thac
lSZYgZaaVhoc them
hZaaZbZbVhoc tieng
hUZZeZaaXhoc ve
fXZZZabbahoc viec
RjhYWcYYbhoc vien
XVbYZZbeghoi
iWgaWXaaWhoi #
hXYYcXYYdhoi $
gXaaZaaaXhoi @drinks
XhaaYaZbYhoi @friends and flatmates
hcZYXabbWhoi cho
nWaaYZaaUhoi dat
WibZYaabYhoi dong
YZYYYYfhYhoi lai
UVbXjiYdVhoi nay
gXaaZaaaXhoi nuoc
XYdZgfYZVhoi sang
XggbYYZaWhoi tet
dYgYYZbbXhoi thang
gdZaWZaZWhoi thao
egZbUZZbXhoi truoc
QSZZYZZethoi vay
ZeYXWWYnZhold
ZZaaYYahZhold off
ZZZZZZZkXhold on
cYaaZYafZhold up
aXcbYZYafholiday .
XhZaZaabXholiday pay
bbfXccWWZhom
bYhWecYZUhom #
UagYgeXZVhom $
YXhZccYaXhom @receiving money
WdiYZdYZWhom bua
jbgYaZXZRhom kia
WXhgXXVYghom nao
deaVbbTWghom nay
bZdZfebWShom qua
hYfZYcYZUhom thu
bchXYZZbWhom truoc
fXaaZaabYhome insurance
gXaaZaabYhome to
hdXYWbZYbhome*
gXaaZZbbXhomeless
gXaaZZbbXhomeless guy
hVZaYdaZYhomestay $
aWYldVUYfhon
ZVWieXXYghon .
aaYgaaYaZhon @asking
bZXgbaZbXhon @pets
cYWiZZYaahon @times and dates
bZXgbaZbXhon hay
YYYfZaYaehon thang
bgaedXXYUhone*
XgaaZZaaYhonesty
XgaaZZaZYhonesty box
UcWXcZagdhong
adZZfZabWhong #
WmYVgWYXchong $
XVdZWXjWkhong .
WiaZYaaaYhong ban
XfYYYZXjYhong can
hVZYZeaaZhong cho
ZaYbYXZiZhong ghi
WWaZkgYXXhong phai
hWZZYdaZXhoodie
gXaaZaaaYhoodie $
iXaaYZaaYhoof
fYVcbaWYfhop
eTZZXZbbhhop #
gYZYagaaThop $
acXbWaYZhhop @times and dates
hWbbZZbbXhop giay
XYZZZZZajhop luc
eWYYbZYafhop sua
kWaaYZaaXhose
fcYZYaaaXhosp*
jUYYeeYZVhost*
iWYZdeZZVhostel
hXaaYaaaYhostel $
hWZadZZaXhosting
fWaacZZaYhosting $
ghYXVXYZbhot
gXaaaaaaYhot dog
VmZZZaaaXhot hui
gXabZabbXhot vit
iVZaYbbbXhotel #
iaYaYaaZYhotel $
hWZaZaaaXhotel on
bfWXZXYZhhour
eYYYXZaaghour .
bhWWaXZZghour*
bhWWbXYZghours
cfZZWaabYhours $
bcYYXZZZihours .
VgcXeZaaXhouses
UWUkVWnZehow
aaYXaaiaXhow .
ZaXcaaVZihow are
ZbYiZaYaYhow bad
aaWXZZkaYhow can
aaYfabXbYhow did
aZWSXYrabhow do
aaZXabhaXhow does
aaZYZZiZXhow i
XYagXYWaihow many
WWWpYbVcchow much
aaZYZaiZYhow this
YdXWYZqZVhow to
XYWfYYdXghows
aaYgaaYZZhows my
agZYYZZZdhoà
YXZYYYeZhhoài
YkaZUeZWbhoàn
bTfXbXdbchoá
cdXYWeXXghpg
geZZXZZaXhpg $
iWabXaabXhpg gia
ZXlWedWZVhqua
chXXYYZZdhrs
XgZZYaaaahrs .
WeZZfYaZZhs
XhaacZZZXhsg
eYTecciVThu
jZaZXZZaXhu $
ZiYhWYXaXhu .
aaYgYaYbYhu giao
YaYYYakaXhu la
YgZYXdYadhu mam
dWeWhcXZWhu tieu
abZYYafaZhu tu
ZWYYZeZZihua
jXaaYZaaXhuc
fZYYXXYZjhuhu
gVZZYXaZghuhu .
bgbaabaUYhui
clYYXYZaWhui $
kUcYZZabWhui thang
YhfZYZYZYhull
djXYVaYXehung
hbZaYZaaXhung $
bfaaYZaaXhung @giving money
ZgZaZaaaXhung @loans and debts
dWZZXZZahhung con
WkaaZZbaWhung tra
dYZZZZYZhhung*
dbUahViWXhuon*
cbUaiVjVXhuong
hcbZWaYZXhuong #
YZZYYanZYhuong dan
gWbaYaZbZhuong duong
VWWdmXeZXhuong thu
XfaaaZaaXhusband gave
hcWXZcXYdhut
gXZaeZZaXhut bui
fXaaYaaaYhut ham
cfWccXcZVhuu
WjaZXaaaZhuu $
WhaZYaabZhuu cua
XhZYYbbbZhuu thang
YZSVVkUpbhuy
iVZYXhZWahuy $
YgWWVWWodhuy .
ZaYYXbYgdhuy @asking
XWWZWmadchuy @deleting
SjZcYcZXbhuy @giving money
XXXbWladYhuy @tools and materials
XgaaaYaZZhuy @wages and income
XYZaYbZjZhuy bo
YYZZXjZeXhuy cai
WjbaaZbaVhuy cho
eYZaYUZmXhuy di
XfabaYbZZhuy gave
ZYXaZkbXZhuy giao
XWXbWnaaZhuy khoan
YZZZZYYmYhuy lenh
XgaaaYaZZhuy paid
ZZaaagbYZhuy roi
VhaaZYaZahuy tra
aZXYWbaZkhuye*
gWaaZZaaYhuyen $
YVZZYZbamhuyet
bWYYYaaaihuyet ap
XXZZZaaaihuyết
bXWZVhYgchuỷ
ddZYVbcaZhàng
VhXcXdYZbhát
WfZZXcaZdhãng
YVbWcYddfhông
bfYZWYZZdhùng
hWZZabZZZhút
XcVfcYhYWhũ
jVZZXYaachơi
ZXZibYWabhơn
hXZaWcZaahư
gcaZWZYZahương
bYZZYaiZYhướng
WaXchYdZXhưởng
aYZbaXeXfhạn
iVaYbZabXhạt
XYYdbYfaahả
dXZaWaaZghẹn
XZZgUbabdhết
bWZZYZaahhọp
VYWaWYefihỏi
hXaaYcaZXhỏng
WjZaZaZbXhốt
XgXdZbYXchồng
UiaaYZeaXhỗ
ggZYXaaaVhội
ZYXZadZkWhủy
YZgVZZjZXi add
ZYeZbgXZYi added
YaXYZbWbmi afford
UXYaYZabmi almost
ZZgXaZaaZi already
ZaYXaaiaYi ask
aZZfaaXaZi average
iahadVYaPi bought
YYkbTXZafi buy
VddZWXfYei can
hZWZZacYbi cant
abcYXaiZWi change
ZaXibYXaZi clear
ZZZZaZZbgi could
XXZafeaZYi counted
VYYZXiZZhi didnt
ZZbcZZgYYi do
XcaWVegdYi dont
aZVlbbWbXi earn
XkddVXXZYi earned
aaXXaagaZi find
idYaaYaYVi forgot
WlYYWeYdWi found
oSgWcaYZTi gave
XYeXXVcali get
gYYeYZZaYi give
YZWfZYYZhi go
ggaWdaXZUi got
jUbWbXZaei had
dYZYYZZZii hate
ZYbbTaaZii have
mUaaYaaaXi helped
ZYaabfaZYi hit
hXZVWfbeUi just
bXZYaXabhi left
SmdZcYYZXi lent
ZZgWaXfZXi log
TkYecaYaVi made
YcXgZZfaVi make
gaXbWdZcWi mean
UXZZnZYgVi meant
VYZaZZaaki might
fXZbVWgcZi need
ZaZaagaYYi never
lWZaZZabVi ordered
cTYZYZYbni owe
mXYZYYZbYi owed
oUcaaaYZTi paid
fTgeYZabUi pay
abYYZafZZi press
XSebhfgXSi put
XYZaaaabgi ran
XZaafaabZi read
XhbbbZYaVi received
XajWaZZaYi record
WfZaZfZZYi returned
WXYZiZZdbi said
aaXgabXaZi save
TWZaYZacoi saw
abYZYZkZWi say
ZZhVZYgaXi see
YegWZabaXi sell
dVXdeYgZTi send
YXeZXYZaii should
ZgeWbYYaZi sold
YYehYaWaai spend
ZbYgaaYbXi spending
nWdeYaYbPi spent
abaYbafZXi start
XYaaZaaZii still
baaYZagaXi tell
eZgaXbZZVi took
ZaYYZaiZXi type
WWeYgfYZWi typed
abZZaYgYZi undo
aaXfaaZaYi up
ZZbcYZgZWi use
VXeeWdXXhi want
UiaYXdUeci was
iWZaZZabYi went
XYYaZZZgdi will
YYZaZZYbgi win
TVYYeeZaii wish
XmWZdeXaSi won
XZcWeajYVi write
VWYZkddZXi wrote
kXaYZZaaXice $
fYaaYaaaZiced
fYaaYaaaZiced @drinks
cXZaYjZYYiclo*
cXZaYjZXYicloud
cXabZgaYZicloud $
gUXbcdYdWid
YTcdTWhXkif
YWccVWhYhif @asking
YVbdWWgYhif i
aaZZYWZnXigno*
YZYZYWZoYignore
aaZaYYZhZignore .
ZZaaZZZiYignore me
aaZaYXaiYignore that
hWaaZaaaYikea
fXaaZaaaYikea .
VXYXWdYkgill
aaZaZZZgYill do
TaUTZZidnim
XfZZYaZaeim #
WcZZXYdaiim $
ccYZYYWXjim @feelings and greetings
ZZYaZacYfim @refunds and paybacks
VVaaZabbjim @savings and investments
ZaZZaaiZXim new
VWaaZabbjim saving
ZaaZZZZagim so
aaaaZZZfXim still
dccYUWbXiin #
YlbfWUVXcin $
fZaeaWeYTin @asking
ZZYZgYYacin @buying
YYYZZdZahin @deleting
ZgeYXZaaXin @games music and films
gYZbXZabYin @gifts and occasions
XYXdgYYaein @giving money
bfaaYZaaXin @hobbies and garden
XRkfXcZXcin @times and dates
WlXdXaZbXin @wages and income
XgVebWbYcin a
ccVfZYcaXin all
iWaaZaaaXin anh
YXhYYbZacin april
YXdYZZZafin at
ZYgdZZZaXin august
iWaaYcaZXin de
YYYbbaYagin dollars
ZYdXfZXZdin euros
hWZaYaaaZin fees
aefWcZaZVin for
VhccZZabWin from
YhfZXXZYain it
WhZaZaaaZin law
XXhcXXZaein march
ZgWaUYYdgin my
ZaZagZZaYin necessities
YZfbaZaaYin november
YXhcYZYabin october
ZZjXXiWaVin there
WkYcYaZbXin tips
jYYabaYbWin total
ZaYaZgaaYin twice
XZYjaZZaZin vs
eVZZdYZZginch
iYaaWaaaZinch $
gWaaZaaaYincl
WadehadVSinco*
XbbfhYeWSincome
TnYWdaYbYincome $
WUadkbfXVincome .
aYXgZaZbaincome by
YYcfZZZbZincome for
WfXdXcZbaincome from
XkfWXZXbZincome list
ZYZZgZcaZincome not
kVZYXaabaincome tax
ZYiXYgYZYincomes
gXYdZaZaYindi*
gYZaZZaaZinha*
gYZaZaaaYinhaler
YgaaZZaaYinhe*
hXadYZaaYink
fXaaZaaaZink $
YiZaXcaZXinsi*
XiaaYbaZYinsisted
fXeZYZZaYinsp*
fXZaZabbYinspection
iWUVgdiWUinst*
kUaaWfZaWinstalment
gXaaZaaaYinstalment #
jVaaYZabXinstalment $
dYXYhbbYZinstead
XZXYhcaYcinstead .
ZaYZZZkZYinstructions
fbZZYZaaYinsulin
nUbYWYaabinsurance $
SlZaZXbbZinsurance paid
ehZXUaZYcinte*
YkZaZZaaVinterest
WlaaZZaaWinterest $
WgaaZZabZinterest .
XfaaaZaaZinterest from
lYbXVbaZZinternet
mYZbWYZaXinternet $
ZbYaXYZaiinterview
jWUdbVeWbinto
jaaYVbaaWinto my
jXYeXZZaXinto the
hWZceYZZXinve*
bYYYYZcYhinvi*
YYZYZZcZhinvite
SgdVYaYbhinvo*
TgUXZbaciinvoice
TfXZeYZZfinvoice #
WZYaYdaZhinvoice $
XjYaZYaaYinvoice paid
ZYhZaZZaYinvoices
agaaXaaaWip
aXZaZZZahipad
dZYYcYXYgipho*
eaYXcYXYgiphone
gaZaVZYZdiphone #
hXZaYbaaXiron
UXTVgaeakis
ZaWTjWVZmis #
UfWWjXXZjis $
ZZZZfZYhXis .
eVWWcZeYgis a
XXZZYZabjis at
YZYZYaZbjis due
XYXYhafZZis for
YaaYYaabfis going
YZVdXbfWiis it
ZZaZZZaagis out
XYccWckYVis there
ZaXdZZhZWis this
ZZaZYaZbgis too
YZaagdYYYis wrong
hcZZXZZZXisa
WVXXeiXcdisnt
XUWVehajYit
fadYkVYYUit $
ZXaWZgWhbit .
baXXhYbdXit @asking
YXZacVbfcit @correcting
ZZaZaagaYit @places
XYXgcfXYait @receiving money
dXZZZebcVit @refunds and paybacks
ccVZZgaeUit @times and dates
XYXYaccgbit @wishing and planning
YZZYadhZXit @work done for others
aaZZdZWhYit as
XZdZgbZaXit from
YZZacYZhYit go
YYZZfaXhXit is
WeaaXkaYXit off
YZZZhZaaYit on
ZbZYWjZeVit out
abZZYZhaXit possible
XZaafYZZdit says
gXZeaZYaYit this
XYXbjabXcit to
aZZaZiaZYit twice
abZYZagaYit understand
dbXXiZaXYit was
ZZaZaafaYit work
fXfYZZZaYitem*
gWgYYZZaYitems
XXSXmdYbdits
ZWZZkYYYdits #
WaZZnXZXbits $
YZZYXdZfcits @feelings and greetings
dYZfXXZgYits @insurance taxes and fees
ZZZZYZZZjits @weather and sport results
ZZZZYZaZhits only
ZZZZYZbagits raining
aVhWfWXdcive
XWmXYYhYXj
YYiYZYeZYj .
gXaaZaaaYjab
ffZaXZabVjacket $
YYbbZYaagjacket for
XfaaaaaaWjacket from
ZgZZdZZaXjam
dXeiWXYYZjan
VagdcaaWYjanuary
XWiceXWYbjanuary .
ggWXXYhZUjar
bgZZYZaaYjar $
iYYYXZgaXjar .
beXWcXiYXjars
bfZZYaaaYjars $
ZZZZZZgZZjars .
WgaaZaabYjars at
bgaaXZaaYjean $
faaaYZaaXjeans $
hYZaZZaaYjen $
cWaZfaaaWjetstar
hXZZYcaZYjio
cbVXecXXgjo
YfZadXaaXjo @giving money
XgaaZZbbZjo sent
TecadcUXejob
biXYVYZadjob $
ZbWXfXXbhjob .
WhZaZZbbYjob paid
ZYlZYYcZWjobs
YYiXaZaaZjobs this
fWaaZdaaYjoll*
gVaabZabYjord*
iYaaZZZZYjudg*
iYaaZZZYYjudge
fYaaaaaZYjudge .
gWZaXYaZejuic*
hWaaXZaabjuice
hXaaYaaaXjuice $
fYeiaWWXXjuly
eWdfbXXYZjuly .
WYfiYWWYfjune
aVgfZXXYdjune .
XhZaYaaaZjury
YgZaYaaaZjury duty
hXZUddbcUjust
aaYZZhZYbjust added
kWZaXaabXjust got
hXZZZabbXjust paid
VlZZaZbbWjust sent
kYZXZaabWjust spent
XZfYfaZYYjust the
ZVWXbdfhYk
ZgfaWZaaVk $
fWZaYWhXbk .
YgZZZZfZXk biet
ZaaaZZYiYk can
ZZYYZgbdWk co
YZabYYZjZk ghi
fXZaZaZdYk hang
jVbbVbbbWk khuyen
iWbbYabbVk ly
WWZZifYdWk phai
iWaaXaaZak run
fXabcZaYYk thoi
hXbbYaaaXk tv
gcYYaeZXXkara*
gdYYadZYXkaraoke
gZZaWeaZXkaraoke $
gWaaYaabYkaraoke chia
XfZaZaaaZkate @giving money
ZYkeRXYiWke
cZWlXZZaXke $
dbceXYXeVke .
aYgYaaZaZke cac
YafaZaYaZke chi
ZZYZZZaYjke chuyen
aahXaZZaYke coi
ZaZZZYZkXke di
YfZZZaZbZke duoc
YZjXaZZaZke het
fWYZYeaYbke hoach
ZYeYZYYjXke no
ZajVaYaaYke ra
VXdjZaYbXke thang
ZYjVZaabZke tien
gXaaZaaaZkebab $
ZdUUZdfeZkeep
XhaaXYYgXkeep it
YXZZXbZYmkeep*
YYZaYZZZlkeeps
WhaaYZbbYkem #
iUZZXZbbckem .
WgaaZaaaZkem be
eVbZXfZaakem danh
WZYcXYYfhkenh
gfcbTeZYRkeo
ifYYXXaaWkeo $
WfaaZZaaakeo @giving money
aYYhZUZaeket
edZgWYZZVket $
cXbVYXVfkkeu
YYYaYaZaikeu @travel
ZYYaZaZahkeu tui
gUfcWWYYfkev
cfXYWYZZfkevi*
ViaaaZbbXkevin @giving money
gceXXbXXZkey
fXaaaZabYkey $
feZZXbZZXkeys
hXaZZZaaZkeys $
eWZYXaaagkg #
jXaaeaaaPkg $
WibaXbbbVkg ban
SXaaXaaankg gao
YYbZYZbZgkg roi
afZacZfXTkhac
gfYaXYZaWkhac $
ZZXbZZgbYkhac @alcohol and going out
YZXbZahbYkhac nhau
ifZaUYbaVkhach $
XfgYYZaaXkhach .
XiZbZXbaYkhach bo
YYaaZgaaZkhach bom
hWaacYaaXkhach che
WiZbXZbbYkhach chuyen
ViZbZaaaXkhach ck
XhZbZZaaYkhach coc
ahZaYYaaYkhach den
UhZaeYbZXkhach di
VfabYdaaXkhach doan
VhbaZaabXkhach du
VjaaYZbaXkhach dua
ZcYYZZhaYkhach duoc
WUabZabbjkhach hen
cTZaegZcWkhach huy
VgZZXZYZgkhach lam
UlaaYZabYkhach lay
XZabgaaaXkhach o
bkYXXXhZUkhach quen
iVaZeWYXekhach san
VieeXYZaWkhach tay
agZaXZbaXkhach thue
VeYbgZaaXkhach tip
WiaZdcbZRkhach tra
ZaaaYZZhYkhach vo
daXdYeUXdkham
hXaaZZbbYkham $
gXaaZZabYkham mat
hWYeXeZaWkham thai
gcXYaYWXhkhan
hWZZZdZaXkhang luc
WUZafZbbgkhat
cZWXbWfWikhau
gWZYYaaadkhau #
iXZaYaabXkhau trang
ZXccZVXbjkhi
XXZbZaZaikhi @giving money
WYaXZbbahkhi @groceries
XZfWYZVefkhi nao
WYaYZbbbhkhi tieu
WhaaZaaaYkhic*
XgaaZaaaYkhich
haVYVadWhkho
ahaaWabbWkho #
qSZYcXZaWkho $
fXZZYXZagkho .
iaZYSbeXbkhoa
iVaaYaabXkhoa #
lVZaYZabXkhoa $
YgYZacZaXkhoa .
jVZZZZdaVkhoa @school and books
WZaaZYeZgkhoa @subscriptions
WZaaZYeZgkhoa app
WgaaaZaaZkhoa duoi
ccYYYXZahkhoa hoc
jVbbZaYbWkhoa tieng
WXhWeeaaWkhoa*
fWabYZYYekhoac
gYcYVbZYdkhoac $
fXZaYYaaekhoac .
hWZaZYbbakhoac cho
jbZZWYaaYkhoai
gXaaYZaaZkhoai lang
UYhVfebaVkhoan
TffZbkWVWkhoan $
VdWXWXfcikhoan .
XYaZfeaYYkhoan an
jRhUShfaVkhoan chi
cgcZWcbYVkhoan cho
ZYjaWXeZYkhoan co
WVYaYZabnkhoan con
ZZYZXdhZZkhoan cu
WXeZifWXXkhoan cuoi
YabaXZYhakhoan da
eYYZagZYYkhoan dau
aaYaXZZgakhoan de
XYgZYeaZZkhoan di
XYZYmfWZVkhoan do
abXbYWYjakhoan dung
YZibZYYaakhoan duoi
YZiWcdXZYkhoan gan
ZaYaYcYgZkhoan ghi
VZncVXYbakhoan gi
YYZbXhaZakhoan hoa
WZbZgcaZYkhoan hoc
YaafafYWYkhoan hoi
XZfXZcfZXkhoan hom
hZYbXZaZakhoan kem
aadfXXaYakhoan lon
ZZhaYbYZZkhoan moi
WZcYgdZZXkhoan mua
YZohVYSaVkhoan nao
YaWZjbZYakhoan nay
ZZgZabZZYkhoan no
cYXbgaZYZkhoan sieu
YZgaYeZYZkhoan sua
VYZagaZeakhoan taxi
RikSZeeYUkhoan thu
eagYYaYYXkhoan tien
YYgaZZZaakhoan tren
XffYXcZZYkhoan tu
YgYaYfZZXkhoan vay
YZYZkeZUZkhoan vua
fWWgXXYZfkhoang
eXZZYXaafkhoang $
YaYgaaabXkhoang may
YWZZVYajhkhoc
hbXXXYXXikhoe
ZZTTVhYrYkhoi
lWbbXZZYYkhoi $
XYZZZYYqXkhoi .
YYWYYgacdkhoi @asking
WkabWZcXZkhoi @refunds and paybacks
WXZYefYfXkhoi @wishing and planning
aaYaagaYakhoi danh
YZZZYXZgfkhoi di
YaZaXcYiZkhoi ghi
aaZaZYZgZkhoi luu
YXaaYkaZZkhoi so
WjabWZcXZkhoi thoi
WYaZfgaYYkhoi tinh
aZaZZfbZYkhoi ton
afaaYaaaXkhom
TSXZccghekhon*
SSXZbdghekhong
gXaZlYXXWkhong $
RVbgSVjcjkhong .
baYYZaibWkhong ?
aYaZaajZVkhong a
dZYYXbfXdkhong biet
aaZZYZXmWkhong can
aaaaZZhZWkhong chau
YZZZbZYZikhong cho
aZXZXhYXgkhong co
lYZaYZYZXkhong day
aaZZZZXZikhong de
aYXgZYkYVkhong em
abZaYXXmXkhong ghi
ZaZZYdkWWkhong hieu
aaZYZZYlXkhong luu
PYYaamXUmkhong mua
ZZgXZaYbdkhong nhi
UYaanbXhRkhong phai
XZdfWYbYdkhong ta
jXZZaZabXkhong tra
ZZZZZefZXkhong vay
gWYfbeXYWkhop
hZXZVbdYbkhoá
XZgYeebTXkhoản
gXZYZZYYfkhoẻ
eVZYbYaZgkhu
gVZZbYaYekhu hoi
WfdaZaaaYkhuong
fdaXcXdZUkhuy*
gfaZVaaaWkhuyen
gXZZaaaaZkhuyen hoc
WhaaZaaaYkhuyen khich
fdabUaaaWkhuyen mai
YYZZXZaffkhóc
gaZcWYZaZkhô
VUYabcdedkhông
gaZabYaaWkhăn
cXZZXZdYgkhẩu
aaXXWeXmXkhỏi
ZWXedYZYgki nay
aWcVfhVbZkia
gbYaXZbbYkia $
aVdWdfYYdkia .
bYZbXgaaZkia bot
YZeZXfaaYkia di
gcWaZabbXkia minh
YZZaYcafYkia roi
eWZYYZaagkick*
gYbbYVZadkids
hYZaZabbWkids for
WgabZabbYkids gave
cYfYZZaaYkids in
WfaaaaaaZkids paid
cfdfcXVXVkiem
hgYXTZaZckiem $
YXZYiaZYekiem .
XYaZgaabYkiem dai
ZaZgabYbYkiem dc
UkVkYaYbTkiem duoc
fVfVXcYZekiem tra
fbYYVYZagkien
iVZeXaaaXkien*
iWaeXZaaXkieng
XcVXYaoXakieu
aZXaZahaYkieu @asking
YfaZZXhZXkieu @giving money
ZYXaYYnaXkieu gi
XaWXalYYckill
YXZZYkaaYkill the
aaYYYZaaikilo*
aaYYYZaZhkilos
XYaaZaaafkilos .
iaZYgbXYTkim
ieZZWYZaXkim $
ZadYgYZaYkim .
gWaaYaabZkim chi
WheXZYZZakin
YYYYfbZfXkindly
ZaZaYaafZkindly @deleting
cfYYcVcXbkinh
iWaaZaaaXkinh can
XbaZfaaaYkinh doanh
lWaaYZaaXkit
hYaaYaaaYkit $
afXddYYZWkitc*
agXddYYZXkitchen
WgdgXZYaWkiếm
fXdWYaZZdkiểm
YZYZYZiZbkiểu
edYbeZZYUkiệm
YZZZXeZYhkkk
YZZZXeZYhkkk .
gTXcXZaZhkm
gXaaZabaXkm $
fWZZXZaYgkm .
eYYZYZZYhknee*
eWZZYZaafknife
adYYhWZdWknoc*
YYaahZbbZknock
WcYYbZZZgknot*
PPXcebhidko
XYZZiYYXfko $
RSeiUVmVhko .
WXZaWgYfeko @buying
XfZZXcXiWko @wishing and planning
eaZZXYkWYko biet
ZaZZYYYkYko can
ZZXXWfcebko co
ZZaaXYZjZko ghi
XgabWeZZYko lay
ZZZZYZXmYko luu
YYZaXgZYfko mua
UXZZoeXeTko phai
XgaaYZbbZkoi
jYaaYaZaYkopi
fXZaYeZZYkota
ZiZaXZaaYkowa*
WbYYgZZZdkpi
mVZYYabbXktx
hXaZYZaaYktx $
hWaZYabbYkwh
chYeWZZbTky #
heYiVYZaRky $
XcYZYZYakky .
VWgYXZZakky roi
dUabXaabfky thit
cVYeXZZagky truoc
hVYafYZZYky tuc
YbZdZfZaWky yeu
aWifXYcZVkê
bYbXYYXdhkêu
aXZYZaZZhkẹt
bgYZXdaaYkế
YdYhXZcZYkết
ZZZZZYZjYkệ
bYbeVabZckỳ
kZZZUYcZZl
gWaaZaaaYl #
nVaaXaaaWl $
ZUdWmXdWZla
VbdXlZZaVla #
gZVSoXeZUla $
eXeZXgYZXla .
UWecWWfYila @asking
XZdagWabZla @buying
XYncWXYbYla @deleting
ZXZZfZaadla @gifts and occasions
cXYZfXYYfla @giving money
XYZXifZZYla @groceries
YYZZgdZZZla @receiving money
XWcehaXXZla @times and dates
cZXakXYZZla @wages and income
YZVbWaXbmla bao
ZagWYZcbZla cai
ZaaagZaZYla chi
VXbXjeZaXla cua
bbaagZYYXla do
gXaaXaaaXla e
WZigTWkZVla gi
XYZgjWYaWla hom
VZoZVYZbZla khoan
YYVjXZYbgla may
YZYadYZafla mung
ZZgYfYaaXla ngay
YgabaYaaYla qua
YaYYXalbXla sao
ZYXZnXYZala thu
YYYZjcZaWla tien
dVYahYacXlabe*
XgaZZaaaYlabor
XgaaZaaaYlabor $
fbYeYZZZXlabour
hWaabZaaXlac $
VbZYgYZaflac .
hWaaZZabYlad $
gYZaZZaaYladder $
WgZZdZaaYladi*
WgZZdZaaXladies
jWaaYZabYlads
chXYadZZUlady
ZdabdXZdUlai
eaZWdcVWglai #
ZkWVkTXcXlai $
ZQfgdZYkRlai .
XYeahYZaYlai @deleting
fYgaYZYZYlai @groceries
gXaaXaaaZlai @household things
hZZdYZZaWlai @places
XhYgYbXZWlai @receiving money
jWaaYYaZalai an
hVcZYcaYYlai ba
YaWjabZaWlai bao
fZahYXZXYlai bo
mUZbXZaZZlai chi
gZbYeXZZXlai cho
aahYaaXaXlai coi
XdZZgYZZalai con
ZaYZZZZhYlai da
ZZYfcXYfYlai di
gVYZfYZaYlai dong
XgWhYXgYVlai duoc
WZdZiYbZYlai giup
ViaZYaaaZlai gui
ZYfYacZaZlai hoi
ZZiXcZYaYlai hom
ZfaaYaaZYlai khach
WWeZheZXYlai khoan
XYaajaZZYlai la
ZYXiaacZYlai lo
mXbbUbaYWlai mai
VfhgWYWZYlai may
kVZaYZaaYlai me
VmaaYZaaVlai minh
XYbafaaaXlai nha
gWbbYaaZZlai ong
XXYZgkZYXlai roi
ViYXfYYZblai so
XXZWabZbllai suat
VhcYZZabZlai t
iVYZXZhaXlai thang
hYZZYZfYXlai the
PmeWfbZZVlai tien
RpaYWabbYlai tiet
WfZYXdZZflai tra
VhaaZaaaZlai trai
baYYaYgYalai tu
fXgXZaXaZlai tuan
hYWdabXXalai vay
WlaZYaaaXlai ve
iVXXbaeeUlai xe
YfcaZZaaYlaid
bdWYUWicclam
bfYXbYWYelam #
eeYZWYYjVlam $
dUXcYYZYmlam .
VeWVWXpcZlam @asking
bfaaYZZaXlam @household things
cYWeaZhZVlam @receiving money
WiaaZaXaYlam @work done for others
ZYYfaaeaXlam dc
XfbaZaZbYlam do
YZWeaaiZVlam duoc
XWWYYYnhYlam gi
ahaaZaZaWlam ho
iYYWWWggWlam lai
bgaaYZZaYlam mat
VmYcZaZaWlam ngoai
ZaaaZYYiYlam nua
XXZZffYZblam on
hXaaZaaaYlam qua
gWZaZYdaYlam rang
gWZZXYYYjlam roi
YXXXYYoZdlam sao
ZaYYYakZYlam the
QkjeVZWaXlam them
iVaaZdZZXlam toc
mUbaYYZbXlam vo
XfZaZdaaYlambs
gbZZYYaaalamp $
XalQdgZValan
hcTYgUXYflan $
ZUfVjcWXclan .
ZdgYWZXaclan @asking
YZYaYhaaalan @bills phone and internet
gWgaXZaaYlan @buying
RjeYVeYZblan @giving money
aYfZZZdaXlan @receiving money
YXZbYhaaZlan bo
VifYYZZbXlan cho
ZakYZZYbXlan cuoi
fYXZYYiZYlan dau
XWhZXYaaglan di
YYhYXXZaflan do
XYabXhaaalan kia
YagaZZaaYlan mua
aagYaZYaYlan nao
YYgYZcaaZlan r
XXkXYeZaYlan roi
cXYaYhaaYlan tien
UjcZWYZadlan tra
YfcZZZZaXlan vua
ZZabXhZZZlan xoa
ahXXYZYYgland*
WjaZYaabXlanded
YgaZZaabYlanded $
gXaaYaabYlandlord $
fYXZccXZblang
gXbbYabbYlang #
habaXZaaWlang $
hXXYWYeXhlang*
dXZYWZdYilanguage
YaabXaXZjlanguage to
ZgZXYZWcdlanh
iZZYXZaZclanh #
faVWaeZZclanh $
WgbaXabaZlanh cho
fYaaYaaaYlanh cu
TmXfVYaaalanh luong
WhaZZaaaYlanh tien
faaWZdXYclao
eXZafYaZXlao $
VdYYbfbWelap
VgaaYZaZdlap may
hYbaWabbWlaptop #
feZZXXZZclaptop $
jUaaWabbXlaptop cho
hXZabZZaYlase*
hXZabZZaYlaser
fYZabaZaZlaser tag
fZZZbZaaYlashes
gXaaYaaaZlashes $
WVgdefYXWlast
TZhfUYXZjlast #
VVncUeYYclast $
bbabbiVVYlast .
YbYZgfYYYlast entry
ZaZYjYaaXlast friday
aZcedVgZSlast month
geYZUbWZdlast night
XXcXkiXWWlast one
aagXaZabXlast pay
ZafaYZZaZlast three
ZYgYYYaZelast time
dVeeebcWSlast week
ZZiXZZaaYlast weekend
ZYbXaUVmdlat
jVZaXbbaXlat #
WYdXXYYhelat .
YaZaYYZkXlat nua
bcTadYXaelate
baXXeYYYglate .
aVgVWYbhclate*
dXWWXacjZlater
dXWXXbciZlater .
jWZZbYaaXlatt*
iWZZbYaaYlatte
fYaaZaaaZlatte $
hdWWYabWclau
cgaaXZabWlau #
kYZZdXYXblau $
fWZaYYZaflau .
gXbbXaaaXlau ga
faaaYdZZXlau nha
hcZXVaYYdlaun*
fcbXWbYZblaundry
hVYaZZZZelaundry $
dhYZXYaaXlaw
XgaaZaaaZlawns
XfaaZaaaZlawns $
hXdZXZaaYlawy*
hXdZYZaaYlawyer
bjcUXeZTZlay
coXZaWYbTlay $
WfabXhaYXlay .
dcfYYdXYWlay @asking
XhabYaaaYlay cong
aZYZZgXYflay dau
QidXbWgWelay lai
aYYYYgZaelay tien
agZaYZZbYlay ve
fYeYZaZaYlaya*
gYeYZaZaXlayaway
gXdaXZabXlayo*
gXaaXaaaYlb $
fXaaYaaaYlbs $
cYWeceZVale
affaWYcaUle #
WZccXfXXfle .
ZZZgZabbXle @savings and investments
VcaagaabXle tan
ZZYgZabbXle tiet
gXaaZaaaYlead $
cfZZYZaaXleag*
cgZaYZaaXleague
ZbUYYWWqdleav*
ZaVZZXXqYleave
YYZZYXZqWleave it
ZZaaYXajYleave that
VgZZWZaXkleaves
UfZZXZaYjleaves $
lWZZYaaaXleaving
jXaZYaaaYleaving do
hXabYZabZled #
ahZZYZaaXlee
afSkZWUXileft
bgaZXZaaXleft $
VVWiXZYZnleft .
eZYgZZYbWleft @times and dates
bcaYgZaaWleft a
YWZZZaaaileft in
WmaZYZaaVleft me
jXZZZabbWleft my
XhaaZZaaZleft*
XhaZZZaaZleftover
gaZZYZaaYlega*
gXaaYZabZlegg*
hWaaZZabYlegi*
hWaaZZabZlegion
aXfZZabaZlego $
gYZaZZaaZlema*
hYZaZZaaZlemak
gYZaZZaaZlemak .
ZfYYbYZZdlemo*
WhaacZaaXlemonade
dXZZYZaaglemons
VaUZgYdWklen
aVZYWeZbilen #
UUYWlWZanlen $
YdYYXdgYalen .
aaZYZZYaglen @asking
WgbaZaabXlen ban
abaYZaVZglen duoc
WhZfYdYZVlen lai
kZWVWUZfflength 0
hcYYYWXZflength 1
XeZbcfbXUlength 4
hXaaYaabYlengths
YYWXWaimVlenh
YZaaZYYjZlenh .
aaYXYYfhXlenh @asking
gWYZebZaXlens
fXaaZaaaYlens #
gYaaZaaaYlenses
fYaaZaaaYlenses $
igbaZaXYSlent
VlaaYXabZlent .
XfZaYZabalent him
hWaaaaaaWlent my
gXaaaaaaYlent tom
dbcXYZXYfleo
iXaaYZaaXleo $
WfZaZYZZeleo @giving money
chWXcaYZalesson
jYZaXZbbXlesson $
YbfceVaYYlessons
ZbfUXZVhdlet
YZYZcYZjYlet it
UbhVXcXeflet me
XZWXcWWhjlets
ZaZaYZYiYlets @correcting
YcZZYZZZilets gooo
ZaaaYaYiXlets not
cYYZXcZagletter
gWaZYaaZdleve*
gWaZYaZZdlevel
gVaZYaZZelevel #
agaXacZZYli
ZgaXZcZZYli xi
dgZZXZaaXlibr*
dgZZXZaaXlibrary
gWaZYabbYlibrary $
hXabYZbaYlibrary fine
mVZcYZZaWlice*
lWZcYZZaWlicence
kXaaXZaaXlicence $
gWaaZaaaYlicense
XbhTbebWblich
ZgZbZaZbXlich #
faYZXgZZXlich $
fXZaYaaZclich da
WWkVYbeZblich su
fVcffYYYVlidl
jXZZYaaaYlidl $
hXaaYaaaYlids $
YXnZZYZaXliet
YXnaZYZaXliet ke
dgYaYYZbWlieu $
baZZXYZZilife
jdYYXYYYblife*
iXWWccXZcligh*
hXWXccXbblight
gXaacZaaXlight @bills phone and internet
iXaaZaaaXlightroom
dWYcabZXglike
XYZYfYaZglike $
UVZcVYgYolimi*
UVYcVYfYplimit
WXaZYZYZolimit $
XXbZYaZbilimit of
ecYYXYYZgline*
dccUabVbclinh
gUXYeYZYflinh $
YhZZaaabVlinh cho
WjZaYZaaXlinh dua
gYaaZaaaXlinh vay
iXZaYZaaYlini*
iXZaYZaaYlining
eWYZYZgZblink
iYaaYZaaYlip
geYZXZZZYlisa
ZXgYYZZadlisb*
aXgYYZZadlisbon
ZZrOTffXXlist
jiVWWYYaZlist $
WXiVYifXVlist .
ZZhZaZZZZlist all
ZZhXZZcbXlist for
ZYjXaaYbZlist my
ZZfWaZfaYlist of
ZYiYaZYbZlist the
ZagXbaZaZlist what
gcVdaVcXalit
haYYgZYaUlit $
acYgWYXYelit .
geWcUXbZblitt*
gXaaZaaaYlitter $
egWcWYbZZlittle
iWZaZZabYlittle ones
hWaaYaabYlittmann
XjWcWXYZilive
XdZaYZYaflive #
YYZZaaaaglive at
XgZZYZaadlive toi
ZgYYfZZZXlivery
YYiZaZZaXliệt
dbRjQecbZlo
dbYfXZabVlo #
jcZfXXYZVlo $
VcXeYdcYblo .
aXXlYaXZalo @asking
ZaaZWfeWZlo @correcting
WhYeZZYaYlo @times and dates
baXlaYYYXlo @wishing and planning
ZbXjaZYYYlo chua
ZaZZXgeYXlo ghi
kaaZaYaaUlo mua
cWaZajZZWlo tay
bcWYddfXUloa
iWaaYZaaZloa $
dfWWbbXWgload
gaZaYZaaYload*
YbXYWljXUloai
ZZYaYhaaaloai @deleting
ZaYaYgaZaloai khoan
kWaaXaaaXloan $
hXaYaZabZloan .
XgaaZaaaZloan came
WhZZZdabXloan from
WgacZaZaYloan in
iVZaZZabZloan payment
gXaaZaaaYloan repayment
dZZYYZYaflobs*
gdiXXaXXVloc
YZhaZYaaZloc cac
fVZaYZabdloc nuoc
aagZZYZaZloc ra
gZZZYZeaYloca*
bfXYVcYZflock
ldYZXaZZVlock*
lXZZYZZaXlocker
iYZaZZaZZlocker $
iXZaYbaaXlocksmith
YiYgXYaaWlodg*
YgYfXYaaXlodger
XgZcYaaaYlodgers
iWeUVWfaelog
maYbZYYZVlog $
YZdYZZXZhlog in
YaZaaYaXklog me
ZaabZYafYlog that
YYfYYdeYXlog the
gXaaYZbaZlogitech
ZgYZXZZaelogo
cgYeXYZZXlogs
WganSVZXdloi
egXVWXYZhloi $
ZhYgXYZaWloi .
ecahXYYaUloi @asking
XeXgaZabWloi @receiving money
YbYgaaabWloi duoc
YYZjaaZaYloi hay
YYXiZYfbWloi lo
XWdjZZbbVloi may
aZXiZaaaWloi nhieu
WieYYYabWloi ra
YdYdadZUdlol
YYeXhbUfXlon
gaZacYaZXlon #
bcZalXZXUlon $
YZcYhWYYdlon .
cXcZcYXYflon ban
eYZZYYZgXlon cho
YZfeWYaZZlon nhat
YZaafYYgXlon roi
WZaaheZZXlon so
fYaYfYZZYlon tien
fZYaYabWdlong
lWaZYZaaXlong $
ZgcZXZaaXlong xuyen
agZZbZaaXlong*
aUjZVYeaalook
XYiZZZaaZlook @repairs and services
YYiZZZaaZlook up
aaVfdbWbYlook*
aaXhZaXdXlooking
aaYgZaYdXlooking .
fXaaYcaaYlooks .
jbaZXZaaWlop $
cdYYXXXhblop .
YZZgZaZaZlop @asking
iWaaYabaXlop cap
jXbaXabZXlop sau
hWaaYabaXlop xe
VXYbXoabWlose
XYZZYlaaXlose the
gcTYTbeYflost
YYZYaZabilost #
jRXYYcbbelost $
fcZYXYgZWlost .
cgZZYbabVlost the
hZXXVgYXdlot
hWaaZZaaYlot #
fgWYXYZaalottery
dfZZZZaaXlottery $
XgaaZaaaYlottery .
WgZaaaabYlottery win
ZZdZYfaZXlotto
hXZaZaaaYloun*
gXaaZaaaZlounge
WaXYXYXfmlove
ceXXYZYYhlove*
beXYYZYYhlovely
YXZZfZZZflower
YYZZfYZZflower the
ZcYXXigYWloại
gaZZYYbbXlu
YiVdXdZXblua
XgaaZaZbYlua #
ehaZXYaaVlua $
YfZaZaabXlua @giving money
gXZdZZabWluan
fXZdaZabWluan van
jVZZZeZZXluat
aYZWebeVcluc
haWWVfWYhluc #
lVZaXZabYluc $
ZaYYaagbYluc duoc
VXYYlaZacluc nay
fYaaZaaaZlugg*
fYaaZaaaZluggage
aZXZjYabYlui
fYaZYaabZluis
YiYYYfZZXlun
faaUcdaYZlunch
jXXZccYYXlunch $
cZaUYeYaelunch .
XgaZZZbbYlunch and
gXaaZZabYlunch for
hWaaYabbYlunch on
YYabgZaaYlunch to
gVZZZeaaXlunch was
iWaaYaabXlunch with
gXZZYeZaXluoc
kaYZbcZYUluoi
YjZZZZZaXluom
YhaZZaZaXluom duoc
YcUTZfZefluon
gbaaXZbbVluon #
gZaaeXaaTluon $
VfWWXfWdhluon .
YfYabaaXcluon*
YfYabZaXcluong
WlaZZXXZdluong $
UdWjYXWXkluong .
VibaXabbZluong bao
hVYZdYabZluong be
fVcYXYaagluong cho
hbaaXZaaWluong co
XgaZXeaaYluong cty
ZoaYSZacXluong cua
WgacZZaaYluong cung
jZaaVZaaYluong giup
TgYdeYdaWluong huu
qUaZWZZbXluong kho
fXZZfZZZXluong lai
WVaXWbccmluong len
iUYdZZabYluong nhan
WhaaYaaaYluong part
VeYYhZabXluong t
dedReaXZZluong thang
UeaZeaZaZluong thu
VkZZYabbXluong tuan
bgcdbWZZUluong ve
YXagZbZaZluong voi
jVYYYddaWluot
hXaaZaaaYluot $
jWaZYZaaYlut
hWaaZZaaYlut $
ZYdUSTdraluu
ZaXZYYXpYluu .
ZaZaYZagZluu @feelings and greetings
ZaeYZXYgZluu cai
aaaaZYagZluu nha
iXZaZaaaYluye*
iXaaZaaaXluyen
gYaaZaaaYluyện
fXaaYbaaZluật
fYaZZaaaZluộc
acZZWYaagly #
jdZaUZabVly $
YiaaXZbbWly ban
gSYZUeaZhly ca
ZXZZdYaagly qua
YgaaZaaaYlyft
bWbXjWdXalà
adZaWXfablàm
gcYYUaZablá
YXZZXYZkdlát
cfVfXXYYdlãi
TjZaXZaaclãnh
cWZYZaabglê
ZaVYdXcXhlên
XeaZYYZaflô
ZZYagZabZlùi
XfYaYabZclúa
adcaUYbZdlý
YZcXVValclưu
ZgXZaaZYblương
gZaaYZaaYlưới
fXaaYbaZYlưỡi
ZfZZZaZaYlượm
XXbaZaaaglượng
gXZYZbcaXlượt
bacadYacUlại
agbXZabWalấy
cXlUUgcXWlần
ZgaZaZabWlầu
UWYajcaZclận
cXYXZZeYhlắm
fbYbYbZaXlặn
ZXbYZfaablẹ
caYgXZYaalệ
ZZYYYafgXlệnh
ZbeUbcaYclịch
gVfZXZZbalọc
ZdYiaYYZWlố
hVbadYaaWlốp
gXaaZZabYlồng
fYWgWXdYZlỗ
bbbXXYYZilỗi
XYYYhdWdalộn
dacbTWadclớn
XfVkYYbaWlời
dYZYYdecVlỡ
fZbaXZbaXlợn
fXaaaabaXlợp
aafZZZaaYlục
hZXXTVebhm
gYZYXYYZhm #
pSZaWZZeWm $
UfZZXYYehm .
gWaaWZaacma #
gdXYhaXbQma $
YYeXjgXWUma .
YZaZYaaZjma @wishing and planning
ZZfcaaYaXma bay
XhZZWZaadma cho
XXbXXeYZkma chua
XXZahcYZbma co
dZZYYYZZhma con
VYaaeYabfma doi
bgZaXaaaYma dua
XYYZhhZZWma ghi
WkabXaaaWma gui
YXcgXYYaema het
dWaaXZZZima minh
XXYaXabbjma mua
VdYZXYjYdma no
ZZZciaXaXma sao
XYZZVYZkfma thoi
ZZfZYZZeXma toi
daWbZVcWhmac
fcZaXZaaXmac #
XZZaXZaZjmac qua
gaaaYZaaXmacb*
iaaaYZaZXmacbook
gaaaZZaZYmacbook $
ZUZagZZZemach
eeWbUeXXdmach*
eeWbUeXWdmachine
gdYYYeZZWmachine $
gXaaZaaaYmachine @repairs and services
WgaaZZbbYmachine at
aYZaaZYagmad
RlYddYXZamade
TmWWdZZcamade $
gYcYbYYZbmaga*
gYcYbYYZbmagazine
YWaaaZaagmagi*
iWZZdZZZXmagn*
aaTUTaXjpmai
iUYZYZaZgmai #
ffZZXZaZVmai $
XZYYYZZiemai .
acaZeaaZUmai con
ZaZaZZYjYmai ghi
TWZaZabbkmai minh
mXbbTaaYXmai nha
SWaaXabbmmai phai
ZYYXaaZZlmai thi
TeZaZZaagmai tra
fWZZdaaaXmaid
iVaaYaaaZmaids salary
XhaaZZaaYmailed
gXYZXYZZhmain
PYXgpUdXcmake
ZYYYYagadmake a
bZWgaaZbYmake from
WVebkXbYZmake it
YYaZmYZaXmake that
UaWakWbYfmake the
XXXggYYacmakes
XWZZgZaadmakes $
geYYaZaaXmakeup
iWZaZabbYmakeup $
gaZaZaaaXmakeup .
iWXgXYYaamaki*
YZYhYZYadmaking
hdcaUdWYWmam
gcZaYZZbXmam $
gYZZZaabYmama $
gXZaYaabYmama*
faYYfZUWfman
hWYZWYaagman $
gWZdaZaaWman @receiving money
fXaaaaaaYman came
eaYXVcXZiman hinh
cWYZcZZZgmana*
ZYZaZaZahmanager
hWaZZabbXmang #
eaXXhYZaZmang $
dXZZXZZafmani*
gYaaYaabYmanicure
eYYYXchZXmanu*
caYZYZiZYmanual
VWaegXYYgmany
abXgZaaaYmany coffees
gcaaYZaaWmap
iWaaYaaaXmap of
gYabYYaaZmarathon entry
XdedacVVcmarc*
XbecbdVWcmarch
hWYZYabbZmarch #
WhXYXYabgmarch $
TahccbWWcmarch .
hWYbYZZacmarg*
gWYcZaabZmargin
chYYWaZZbmari*
biYZWYZZbmaria
ZhYZXZZZdmaria .
WiZaZZaaYmaria @giving money
XgaaZZaaZmaria gave
dbXZhXcYWmark
ZYZahZZbYmark the
dffaTWXYcmark*
bgecVXYYXmarket
fZZZZabbYmarket $
ahdXZZaaUmarket .
gVZZYZaaemarketplace
gWZaZabbXmarketplace $
XgaaZaaaXmarking
bXZZYaaagmarr*
gXaaYaaaZmars*
gYaaYaaaZmasc*
gXaaYaaaZmascara
gYaaYZaaZmask*
hcYZWbZZZmass*
haYaWcZZZmassage
iZaaXZabXmast*
hZZZZWcWdmat
oWYZbaYaTmat $
VegWaXXXimat .
YYYgbaabXmat bao
cgZZZYZbYmat chuoc
YYaZXaabhmat dien
XYZZXYgXkmat khau
WeaZhZZaWmat ong
iVZaWZhZVmat phi
beYYYZgaWmat tien
lWaaYZaaWmat toi
bfWdZWYZdmatc*
fXceXYZZXmaterials
XgZaZabaYmaternity
XgZaZabaYmaternity pay
edYYXYYYfmath*
edYYXYYYfmaths
hXaaXaaaYmati*
gXaaZaaaZmatinee
gXaaYaaaYmats
hWaaYaaaZmattress $
XgZaZaaaZmatu*
XgZaZaaaZmatured
gcWaSfbXbmau
iVacXZabXmau #
nUaZZZaaXmau $
acYYXYZZhmax
bWZYYZabhmax $
aZhgVZZWamay
XlZZXZbaXmay #
jXVjVXgZTmay $
WSajacYXfmay .
YjYYYYYacmay anh
hZYWdYYYdmay bay
fVfeYYZZVmay bua
dZgYWfbXUmay cai
agZZYZabZmay cay
WhXbXZZbemay chi
VhYZYdZaamay cho
VicXYZYZdmay con
jXbfWYYaXmay cu
ZYhYZbZbXmay cuoc
WXciYXYaemay dong
ZYhaaZaaYmay dot
YfXcZaeaVmay duoc
YZWWaZZYomay gio
ZYfYaaZbZmay hom
fWXZddYaamay hut
lVZaYZabXmay in
YYpUaeZZUmay khoan
XWsUaYZcVmay lan
ZcZZYYaafmay lanh
YagXZaabXmay mon
YcXXZYiabmay nay
YZfWZaYaemay ngay
cYcYYZgbWmay nguoi
gdYXZaabWmay ong
XYXkZaabXmay phan
ZYVkaaabXmay roi
hXaaXaaaYmay say
WWaiYYWaimay tien
haXXXYbZfmay tinh
XZWkaZbbWmay tram
XYWkYZYbcmay trieu
agYYXYZafmbb
YhYYhYZZWmc
dXZYYYZZime #
dkWWXWYZfme $
YYXYZZfZhme ?
WWZcbZgacme @asking
YYZbZcaYfme @deleting
acWeVgYZame @family
adWYXcgYZme @feelings and greetings
WjWWcbXYfme @giving money
gYacXcZZXme @groceries
XhYYWcZZfme @repairs and services
acedYVVXfme @times and dates
TeXiZXWZime a
ZZjbYYYbXme all
YZYdYYiaYme an
jXZdXYbaWme and
cecaVZaaYme back
hZbaYaZbWme ban
ZZZYaZbafme before
RsZbZZabUme cho
WgaaaaabWme chong
fYbZZaZaYme chua
VmZbWZbbVme chuyen
jVZfXZabWme con
ZZhYaZYbYme everything
TjeYXXabcme for
TlfYXYYZame gui
ZZVbaajaWme how
YZZYZaZbhme if
VXZaheZaZme la
fYZbZeZYXme lo
ZZZZZaaafme luck
bVZbYYabhme mua
WghYYcYaWme my
hVaZXZZZfme no
YYZahZaaZme not
ZZZaZgaZYme off
YXecYYZZfme on
bbcZWUWgfme out
ZaiaaZZZYme see
aZWgaaZbZme since
YYYXaabZhme spend
hVaaaZaaZme split
TZcdbbZcbme the
ZXhdaaYbWme this
aZYcXXbZime to
TiYagcYZWme tra
XgYYWcZZgme up
iWaZZaabXme vay
YgaaYZaaYme w
YZgbaZaaWme what
ZZYfaaYbZme yesterday
fTYeecZYZmeal
gXaaYdaaYmeal deal
fXaaZabbYmeal*
gXaaZabaYmeals
eZVWVdgbbmean
ZZXYYZiZdmean .
TWYYoYegUmean*
UWZaoYYgVmeant
UXaapaZYWmeant $
XZbbgaZZZmeant to
iZXabbYYYmeat
kWaZYaaaXmeat $
gcYZXdZZYmeat .
iWaaYZbbYmech*
gXaaXZbbYmechanic
gcVcbaXXamedi*
iZXXcbZYZmedicine
jWZaYYaabmedicine $
fXaaZaaaZmedicine for
fXaaZaaaXmeds $
dWYZXYZZkmeet*
fXYZXYaZhmeeting
YYaaZZaahmeeting at
bZYeXYZZfmei
jXaZYaaaXmem
hXaaXdaaYmembership
gYaZYaabYmembership $
ebXfeXYZUmen
fYaZZaaaZmen vi
bbYYYZgYbmenu
ecYaXaWXfmeo
fXaaZaabXmeo #
iVeXXYZZemeo .
YfaZZaZbYmeo con
gZaYYbabZmeo la
fYZcXabbYmeo thang
ceYYXYYYhmerc*
XgaZZabbYmerch
eXYZZZaZfmerr*
gWXXYfYZemess
ccWYXcgbWmess*
ZaXYZdfcXmessage
fZVWVYWbpmet
jWabYZbaXmet $
YZZZZaaZjmet qua
aYbYdYYZfmete*
hYZaYaaaYmeter $
kVZZZaZZbmetr*
jWZZaaaaXmetro
gYaZYaaaZmetro pass
hdYYabZYXmi $
iWaaXYbbYmi cay
eVZYYaabgmi goi
iWbaXaaaYmi khong
hXZZeZaaWmi ly
jWaaYaaaXmia $
ZZaZZaaafmia @asking
ZZaZZaaafmia has
cXfZcZZaYmias
gWceXaaaWmich*
iXZZXYYYfmicr*
gZZaYZaaYmid
eYYYYYaagmidnight .
iVYYXZZafmien
hXaaZaabWmien $
gXaaZaabXmieng dan
UfaaaZZacmieng dat
VZYZYWZfkmigh*
VYYaXXZflmight
VYZaZZaakmight buy
aZaaZYaafmight get
aXZgYZZacmile
YhXXWYiYcmile*
VjYYYZhZYmileage
XfaaZaaaYmileage claim
WhaaZaaaYmilestone
XhZaZaaaYmilestone #
faYbcZXXbmilk
lTaZbaaaVmilk $
gYaZYaaaYmilk tea
cWZZZYZcgmilk*
hXaaaZaaYmilker
gXaaYaaaXminc*
gXaaYaaaXmince
gYaaZaaaYmince $
WWcYXbWnbmind
XXcZYcYlWmind .
jYWXWhXeWmine
jWaaYZabXmine $
gXZZYeZaYmine @asking
XcabXaZYhminh
eWYYYYZajminh #
YhWWZXZYkminh $
OhcVXhabdminh .
bScfbYccYminh @asking
mTiWbYdaPminh @buying
UVYYfXXglminh @correcting
dYYaYfaZZminh @deleting
fdadcZXYUminh @giving money
gYcedYYZSminh @groceries
ZYdWcXYahminh @loans and debts
jWaXYZacXminh @meals and snacks
WYdZfcYZbminh @receiving money
WhaZZaabaminh @selling and takings
dbebcYZaUminh @times and dates
jWaXYZabaminh an
fZZbZZZbYminh ao
SlZZYZabaminh ban
aZYZZajYYminh cach
eTeYhYbbTminh chi
WlZYZabbVminh cho
WXdgcZdXXminh co
UaYYUaZbrminh con
XeXhZZaaXminh da
YdXhaaYaXminh du
chZYXZaaXminh dua
hVZZYYZaeminh gui
aaZZeYhXWminh khong
UmZabYXZaminh la
nVhXYZabRminh mua
WaeYfZaaXminh nhan
WYgYbXdeWminh nhap
STaaXaaZsminh no
WfaYgZYbYminh phat
TWaaZabbkminh se
XXZZYZabkminh so
kVbfYZZaUminh tieu
VZXXeeZXiminh tra
pUaZYZabVminh va
iWfYZaZbVminh vay
fYaaZZZaaminh ve
ZYdXeYhYXminh voi
haZaYcaaUminh vua
aZcfaZXaYminh xem
aZXZXjZZZminh xoa
ffZZWZaaWmini
aYUjeUWXiminu*
aYUkfVXYeminus
YbZYYYZajminus #
aZXfZaabZminus @giving money
ccYXWZZZjminutes
adYYXZZZhminutes .
bfYYXYYYfmiss
caeXfYXXbmiss*
cWYZhYZYcmissed
YefXYYZabmissing
VbXYffdaVmist*
fbabWZabXmit
gXaaYaaaYmix
gVaZWZaafml
kWbaWbaaWml $
ebXYUYfZemm
hbaaWaabVmm $
fbjXUUcVdmo
ciZZYYZaWmo $
gWWcYYeYcmo .
bXlXYYXabmo @asking
ZZgZaZabXmo @school and books
eYgYaaYbXmo coi
ZfYZYZZbdmo cua
ZagaYYZaZmo lai
YZkYZZabWmo so
jcZZWYaZYmoc
gXaaYabaYmoc $
gWZZZZaacmoc chau
ZZZZZZYZjmode
ZZZZZZYZjmode .
gXZaeZZaYmodu*
fXZaeZZaYmodule
fUXXcZZahmoi #
oZYYYXYZZmoi $
kXacXZZaVmoi @family
ViWYeYdaZmoi @giving money
YaaagYbbXmoi @groceries
VbgYfeXaVmoi @receiving money
ZaXcYZXbhmoi @times and dates
afZbXYbbYmoi cai
UnbbWbbbUmoi chuyen
dgZZZYYZYmoi co
fXadZaaaWmoi con
fdZacZZaUmoi dua
RVbcsaZYWmoi dung
gYaaZZaaXmoi em
XgaaYabbYmoi lanh
gaYaWYZfZmoi mua
bVVjWXcZgmoi ngay
edaZTYdbamoi nguoi
XYjZYdYbYmoi nhat
gbaZXaabXmoi ong
XYZakYaaZmoi phai
cYXbVYbZjmoi thang
XiZYWYYagmoi vo
dfbZUZXXdmom
eYYZXZaZfmom $
WjYZYYZZdmom .
WhZaZaaaXmom gave
WiaaZaaaXmom sent
TjYYVgZYfmomo
iWacYZaaXmoms
cadTdWeXdmon
hWaaYZaaZmon bai
aaZYaagaXmon mot
YahYZaabXmon mua
YYZZZaaahmonday #
XZYYbdZYimondays
ZaZZZZZZimondays .
YedeaaVXYmone*
cqXWVZaaVmoney $
XSchVbVehmoney .
ZWcciYWWdmoney @asking
YeZZXfcYYmoney @refunds and paybacks
YbXhZZaaZmoney @times and dates
ZdYZYfcYYmoney back
lWZZYabbXmoney for
VkhYXYaaXmoney from
aZgeZZWaYmoney go
XcWWhbYYemoney is
ZYXhaZaaZmoney this
gWZZZadaYmoney to
ZYXYjZabZmoney was
hdZZWYZZamong
WfabZaaaYmong #
hXaaYaaaXmonitor $
hXZZYeZZYmons*
fYZZYeZaYmonster
ccagVYbWamont*
cbafWZaXamonth
bjWXYYeaWmonth $
dYceUYcYbmonth .
aaXgbaZZYmonth looking
egUhVacYVmonthly
fWZZZdaaYmonthly .
XjZYXbabZmonthly income
XgZYaabbYmonthly pay
YZYjaaZZYmonthly summary
YQZjdYYYhmore
cWgbbWWccmore .
YYXZYaaajmore @times and dates
aYZYZaabfmore @work done for others
ZaXgaaabYmore on
aYZYZaabfmore shifts
VXUiaYdZemore than
dgaVUcWWimorn*
efWWVdXXimorning
YiZZaZbbWmorning $
dbYXVcXYimorning .
gbYZZabbXmorning i
gTcecXXXbmort*
gUcecXXXbmortgage
kXaZXaaaXmortgage $
eXZZYZaZgmosq*
gXZaYaaaZmosque
YYTmaZYacmost
aZXhaaXbYmost .
XYSYdadbhmot
iWaadZZZVmot $
hWZYXhaaWmot .
YXaYXZZdimot @health and units
aVaaXfZaemot cai
YYZYZaZajmot co
XWaYYZaammot ky
gbXZfWfYTmot lan
WXbZWaabkmot lit
XXbaYaabgmot luong
fXabZaZbYmot nam
YcYgVYXafmot ngay
cWYgYZXbbmot thang
ZgaZWYZZemot to
bgaaYZaZXmoul*
iWZcYZaaXmoun*
gXZcZaaaYmountain
iXaaZZaaYmous*
fYaaZaaaYmouse
XfUYpVaXZmove
YZZZiYaZYmove it
ZZZahZZZYmove that
cXYYkYYaYmove the
cWYZbaXYimove*
dXYabbXYgmoved
hYaZYaaaXmoved $
WXcbaYZZimoved to
gZbaZZYYamovi*
fZaaYaYYamovie
iXZaYaaaYmovie $
XgaaZaaaYmowed
hWaaYcaaXmower
gXaaYaaaYmower $
ZjXXWdYYcmr
WjbWcaWWfmrs
gYZZXcaZbmu bao
fXfXaYWXgmua
bXWZhVZZgmua #
TZbYdYZZkmua .
cWaaXYaaimua an
dhcXWWYZamua ao
ZWZbYYbaimua banh
fVZYZeYacmua bao
eWZaYYZagmua bia
dWcZXZYagmua bim
jWZaYZabXmua bo
gYZaYZaaamua boi
eUYZYdZafmua ca
abhYUVYZimua cai
eYgWZaabWmua cam
jVaaZaabWmua cap
gXabZaaaXmua cay
gTbWdbZZcmua cho
bWaZhaZbXmua chung
gVeaYaZaYmua co
iXZaZZaaYmua coc
haXZWZZbdmua con
fWYafYZaYmua cua
ZYYfbbabXmua cuoi
cYZYZZaZgmua da
kWZaaaaaWmua dat
aXYaYgYZfmua dau
ZgabZaaaWmua dep
XYabZZZahmua dien
hWjXWZXZZmua do
hYaaZZabYmua doi
cXdgYZZbVmua dong
gWaaZabbXmua ga
XZpXYZYcVmua gi
ZhdaYYZbWmua gium
XXaZaaabhmua gui
cfXaYbabWmua ho
fTXZXgaaemua hoa
aXaaYYbagmua hoc
YZdafYaaXmua hom
jXabZabbUmua iphone
hXabYZaaYmua karaoke
fXZaZaabYmua keo
YXZaaZZbimua kham
dWZbYYaafmua khoa
ZaYYZaZagmua khong
fiYZVZabUmua lai
dfXaYZabXmua lan
ZXaaYaZahmua lau
XfZZYZaacmua ma
fXabVYZbdmua moi
XYdYaZZZgmua my
VhZgZaZbVmua nay
ZaiYZaYbXmua nhung
dVZbYZaahmua noi
fYaaYhaWXmua nua
eUcagYWYbmua o
hXaaYaabXmua phi
cXZaXaabfmua pho
faYZWcaZamua qua
XXZdYZaaimua quan
iVXaYdaaamua rau
mWaaXZbbTmua sale
VXiXbZaZemua sam
hWaaZZabYmua sim
gdXZVcXWemua sua
YXaaaZZbgmua tai
kUZbYabbVmua tang
fbabXZaaWmua them
hWYaXXaZfmua tien
XYYaZaaaimua to
aWZbYYbagmua tra
fVZaYXaafmua trai
eUeZcdZZVmua vang
aXXZXfYZimua ve
gXaaZaaaXmua vit
gXaaZabaXmua xang
ZbYcWaZZfmua xe
eWYZYcZYgmua xoi
VVZakYcXemuc
jWaaWZabXmuc #
ZZYXcZXZlmuc $
bWVgeXeVcmuc .
YaZajYZZYmuc @giving money
YZZYgeZaXmuc @meals and snacks
YaaZhZYaZmuc @savings and investments
YZZYgaZbamuc an
WYaZZaabhmuc ca
XXeYfYfZXmuc cho
XZeZgYZZYmuc choi
YYgYgZYaXmuc giao
YZZZhaZbZmuc huong
XhbaWbabXmuc kho
jWaaYZbbXmuc may
ZZXgXZgaXmuc nao
aaZagZZZZmuc thiet
VYZYYbZbkmuc tieu
ZVVoZZUagmuch
cZXeYZXZgmuch .
aYXgaaZbZmuch came
YYTobbWcXmuch did
aaYiaaXbWmuch do
YaYYXbYbjmuch for
aaYgaaYbYmuch has
YZUfbbYbdmuch have
ZZWjaabbWmuch i
YZYbWaZaimuch is
baYgaaXaYmuch money
baXhZaYaamuch on
ZaYgaaZbYmuch went
fXXWfWXYjmui
hWZaXZaabmui #
aeZWaabVfmum
haZZWZaaamum $
ZhWYaXXYhmum .
WhaaZaaaXmum sent
fYaaXaaaYmum was
hZZZXeaaWmums
deXYcVfXXmun
WhaaZZabZmun cua
VceadXYYdmung #
VdcbfdZZTmung $
haXdeXZaSmung cuoi
hVaaZZbbZmung dam
YZaZZaaahmung nam
hVaZYcaaYmung nha
XiaZYYbaZmung qua
YkaaXZabVmung tuoi
eYYXfXYZdmuoi
eVaagZaaWmuoi $
afZbYZabXmuon #
rVXXbYYeTmuon $
WfaZbcYZYmuon .
ViabaaZaXmuon ban
XZaYaaXbimuon de
ZZYbaZiZXmuon ghi
dfaaZZYaVmuon me
QUabZZabqmuon mua
XfhYZZYaXmuon tien
faaZZaabWmuon xe
YZbXZbibWmuon xem
YYZaZaZahmuon xiu
fZZZXfZZXmuong
gbXYVcYZdmuse*
hbXYVcYZdmuseum
gWXYcXYYimusi*
gWXYdYYYhmusic
YZZZYZZZjmusic .
YYYYbXfZfmust
jVaaZaaaYmut
SVcZXYfckmuốn
bdcbUYZYemy
ZiXcXbYYbmy $
gXZZdaYaXmy .
UbagXecXamy @asking
YfXdXXZadmy @car fuel and parts
WgYYXYZahmy @clothes and shoes
YZZZhcZYbmy @correcting
YZgYZaiXWmy @deleting
XdhXYXZadmy @drinks
dcWXVdbaemy @family
cbVYVcbebmy @friends and flatmates
TiZZYaaaemy @games music and films
ViYXacYZemy @gifts and occasions
aedhWcaXSmy @giving money
ZXZZYaaajmy @health and units
YcZZXZZZimy @household things
VVbecWdXhmy @insurance taxes and fees
iXYeaZYaWmy @loans and debts
aceaUbYWemy @people and firms that pay
bWXXbYeZhmy @people one pays
acZaYZZZfmy @pets
bYhbWaaVcmy @refunds and paybacks
cfXYYZeaXmy @rent and housing
gcccYXYYYmy @savings and investments
YafcUdYbZmy @times and dates
WhZaZaaaZmy @tools and materials
WidYWXZacmy @transport
VjeaYXaXZmy @wages and income
eedXXWXXfmy account
XaYYaZcbfmy accountant
gWZaZaeaXmy assistant
ZaYfaaZbZmy average
ccXZYYZYhmy back
XXYZiZafXmy bad
aZYgaaYaYmy balance
YYXgaaYadmy best
UicYcXaZbmy birthday
YZYZYbZbhmy calendar
VdZaaZaaemy camera
gXYZYZZbdmy car
XiaaXaabXmy cut
ViaaZaaaXmy deposit
ZaYYYacafmy email
ZaaaYaZZgmy english
ZaaYaZhZYmy entries
aWaaZaaagmy essay
YWaaZaaahmy exam
XXhcZacZWmy expenses
YYZZaaaaimy feet
fWdXccZZXmy hair
haYZYZabXmy half
WgaaaaaaXmy hand
YhaZaZabXmy laptop
bWhUWfYdamy last
gYXdZZaaXmy little
hXaYaZabZmy loan
YZZaZZZjXmy mind
XfXdZZdYXmy month
baYYYYfYemy mum
ZZZaXZcYimy name
VkZdZZaaVmy old
jZYcaXZaWmy own
kVZZbZaaYmy part
ZZZaZZYYhmy password
biUdYYabWmy pay
gZadVbYZamy pham
gWaZXccZZmy phone
YZaaYaZZhmy pin
jWZZZbabXmy room
gZZZbZaaYmy round
PkWbZZcaemy salary
ahXeUaZZbmy savings
hbaYYaabXmy share
WfZZZaaadmy shift
YYZiZdbZWmy spending
YWdfYZYadmy tax
ZgZaYZbbXmy ticket
ZWgWYcbZcmy tips
XgZaYZaabmy train
ZZgaaZZZZmy transactions
dhZZYZZaWmy turn
XlZZaaZaUmy wage
aVZZZZZajmy wallet
YZXgaZZadmy week
eYaZZfaYYmyki
fWXbVbZebmyse*
gXXaVcZebmyself
aUaWdcbbdmà
gXaaaabaXmài
efaZUZZYbmái
feVWZZbYfmáy
bVYZeXZZhmã
gbYYaZZYamì
YZZcYaZagmình
fYaaYaaaYmía
YZaaaZaafmù
caXhXYYaamùa
gXaacaZaXmăng
adWYZZZZgmưa
fbYdWaYZZmướn
gdYXcbZZVmượn
YhYbXZdbWmạ
lSbbYYcYYmất
UUghWZZZgmấy
WcYYcYdWgmật
ZYYcbZYafmắc
gVYYbYYahmắt
cgaZWYYbamặt
fXZdZdZYXmẻ
fYaZZaaaZmềm
WYZZYZZckmệt
XWZaeZaafmốt
ebXdTXbafmỗi
fXaaYaabamộc
ZbVZbacbdmột
ZcbXgXaZZmới
bXiXWXcZdmở
iYZaYZbaYmỡ
SWcbkYcWdmục
fXZbdYZZZmụn
VhabbaZaWmủ
WWZeWZeZhmức
jdbYaXYXYn
iaZaXaaaWn #
YYaafZabZn @alcohol and going out
gXaaYZaaXn @drinks
gXaaYZbaYn @meals and snacks
jXaaXaaaXn a
jXZYeYaZVna $
WYYecXYlWnah
ZZYeXZYhYnah .
aaaaYZafYnah dont
ZaaaYZafZnah leave
gaYgWaZaVnail
fbXYfZaaWnail*
fbXXfZaaWnails
hXaaXabbXnails $
bZdhVWXWhnam
cbUeVWXWpnam #
lfXWWYZaYnam $
YddcUcYYbnam @giving money
ehYZZaaaUnam @loans and debts
gWdXZZaabnam @wishing and planning
aYYfZaaaanam cong
ZgZaZZbbXnam di
aYXgaaabZnam hoc
YXZZYZZaknam moi
fVaZZaaaanam muon
UWglYXXabnam nay
VZggZZYaYnam ngoai
XaYcaaZagnam ni
iXZZYZbbXnam tien
VideXXZZYnam tra
kVZZZaaaWnam vay
iVZcYaabXnam vien
XfaaaaaaXnam vua
eWXYZcaXiname
XYXYecYZhname .
XgaaZaaaYnan slipped
XgeZZZYaXnana
fcVZUacXhnang
ZWaZYZfZgnang #
heZZYZaaTnang $
gYaaXaaaZnanh
jWabXZaaYnann*
jWabXZaaYnanny
kUabYZaaYnanny salary
SPliSWkYfnao
UUddXVmXgnao .
ZahZZZZaYnao ay
ZahWaaZaYnao chua
YYgYXYWfdnao co
YYXgYYeZcnao cung
ZZZYZalZYnao de
YbiXaZZaYnao di
ZajXaZabWnao dong
aahZYeXYYnao ghi
YZdgYZWYcnao minh
bbgZZaXaXnao ten
bZgYaaYaYnao thang
aYgXYYhaWnao the
YYZeYZYZgnao tra
YYlYZaYaYnao tren
YZhWYZhaXnao vay
aaXfaaZaYnao xai
nVdeSbYWXnap
mWaaYaaaVnap #
jWaaXZaaYnap $
dTYfXeYYdnap game
fXaaaabaYnap lien
hXZaZZabYnap the
gXbaXaaaYnap them
gYaaYZaaYnappies $
jYZZYZaaYnasi
hYZaZZaaZnasi lemak
afaaYaZaXnat
akbaXWVXenau
WfZcZaaaZnau @gifts and occasions
VgdZYZaaZnau @meals and snacks
WgYeYZaaYnau co
ZaZabYagYnaw
UkVXcXXZhnay #
jjSPYYaafnay $
YVjhWdUZZnay .
bYYbYVeddnay @asking
YaaYaZaafnay @family
ZdfeWXdZUnay @giving money
ZYhVYfbZWnay @groceries
eYagXaZZXnay @meals and snacks
XYWaYYebhnay @times and dates
XgYeZZaaXnay @wages and income
ZXaZaaZahnay @weather and sport results
WXXbYYfainay @wishing and planning
ZgYaaaabYnay @work done for others
ZaUbaaaafnay am
kdWfTYZZXnay an
ThedXZVZcnay ban
YaWdaaYagnay bao
YhXfYZabVnay ca
XYZaZZZZknay chac
VeWgZZaabnay chay
TTbdeZXajnay chi
ViZZZaabYnay chia
WYhWfXYadnay chua
WWhhaXcWXnay co
ZaXhZaYaanay con
YYYiZbabZnay cong
YdZhZaZaWnay dc
dWbcYWZgYnay di
cXYbYaaZgnay do
YZXbaZabgnay dong
WWhWefeXVnay ghi
ZZdYYdXhXnay gio
YZcdYZZfYnay giup
YZWjaZbbXnay het
eaWWYYdYhnay khong
WjXgZaZbTnay kiem
hdbcdWXZSnay la
YXYlaaabWnay loi
YZWcZYgbanay may
iYddXYYaUnay minh
VfXbgZabVnay moi
baXfZgXWYnay nhap
fYWcZZZacnay nhieu
YYZZgafZWnay noi
ZYaZZaaafnay nong
jXZXaabbXnay nuoc
iXYYZabbYnay o
aXZcZXcZfnay ra
fYdaYYZbXnay roi
YZYXdZYbhnay sang
ZaVgaaYbanay so
fXZZabbbYnay thay
aZgbaaWbXnay the
TfVbfYYaenay thu
WgYeZaabXnay tien
gWgfWaaaRnay tieu
aYWkaZZbXnay ton
XeYgZaabWnay tong
hWYYbZZZdnay tra
fXXhYZZbXnay tru
YYbmZZaaUnay xai
XYZZhaabYnd .
iWabYabbXnd hand
WgaaYaabXnd place
WdXXVdcXine
WdYYYXeYjne .
bXZaYZaZgnear*
bXZaZZaZgnearly
VYadnWfYTnece*
VYaelWeXUnecessities
XZbWjYfZWnecessities .
YaZZhZbaXnecessity
gYaaZaaaYneck
gXaaZaaaYneck*
fXaaZaaaYnecklace
YVXYaagedneed
XYaZYaZajneed #
VYZZYaaZmneed $
ZbZZZZjXWneed help
gYWYZcWbdneed*
hcYZbWYdWneeded
gVacYZaZdneedles
hXaaZZaaYneedles $
WYZZYfZZjneeds
bhYaWcXZbneig*
WfaaaaaaXneighbour gave
WgaaaZaaZneighbour returned
ZhZZXaZaZneighbours
hYZXgdYYTnem
hXaaYZaaZnem $
aRWXiiYXgnen
YXaakYabVnen $
WXaaaYaainen @asking
YYabZgbaYnen @deleting
XXaaZgbbZnen bo
VaabXYabinen khong
YaZbXZWbknen mua
XXabgZbbXnen thanh
XfaaXcaaYnen tra
YYZbYibaXnen xoa
hXaaYZabYnep
hXZaZbaaXneph*
fWaaaaaaYnephews
ddZhbdWXRnet
YZYhZaaaZnet for
hXabZZaaYnetflix $
gXZaYaZYenetflix .
VVZZZZebkneu
XaaWaaZbhneu mua
bZVVUiVmaneve*
caVVVjWhanever
hYaaaYbZXnever again
YfZZZeaYXnever happened
YZZZZXZmXnever mind
ZZaaafaZZnever showed
jYaXYXbXdnew
fXaaZaaaYnew $
jWaaYaaaXnew @clothes and shoes
kVZaXYZabnew @household things
fYaaZaabYnew @medicine and doctors
VhYZYZaadnew @people and firms that pay
hVZZXZZbenew @rent and housing
WbecYYXZgnew @times and dates
hWaaYabbYnew flat
iVaaXdaaXnew one
hXaaYZabYnew ones
hWdZYbYZbnew phone
VddaZYYZfnew year
fbaaYZaaYnews*
gbaaYZaaYnewspaper
YWYTXYcfnnext
ZiaaYZabVnext door
VXYXcZabknext month
aUWYYdabmnext week
YYZYZabahnext year
geZaWYeZUnga
kVZZWYZafngam
ZeYaWWfWfngan
hXZZeYZZXngan $
UiZaZbabWngan @giving money
decYTXeYbngan hang
ZYZXZaabhngan mot
TVWgYZgYkngan sach
gWYXaYZYhngan*
gWYYZYZYingang
VXdZhbaVcngay
WYeYegUYcngay #
cedTYcbZYngay $
XdTdidXUcngay .
ZXYYfZfbYngay ban
ZaWWZaabingay bao
VhZZXZbbbngay cong
gWYcbYabXngay cua
ZfZYXZfZXngay duoc
XXfWhcZaXngay hom
gYdcVZYbXngay le
YZXbYZZZjngay mai
XYZaiabbXngay mua
VecYddaaVngay mung
YXhcXXaYengay nao
YXZYXaZalngay nua
VUjkTYYZengay qua
ZZYhaaYbYngay thuong
cVcUebXZgnghe
WWbWebXcfnghe .
hWaaYaabYnghe littmann
ZYWYeedUdnghe*
TbZWggeWbnghen
TbaWgdfWYnghen .
gXXdWXZZhngheo
dZTWVgUhgnghi
gYbaYaaaXnghi $
agVWbajYUnghi*
dbXYWaiaXnghia
bfZYXdZaXnghiem
fWaaZZaaanghiem mau
bgZWdYYZanghiep
jZaZYZZaXnghiep $
gYXcVYYZgngo
bcecUaVZengoa*
bdecVbWZangoai
gVZaZZaacngoai #
cfXYWXaafngoai $
XcicZZYaWngoai .
ahZZZZabWngoai cho
hVZZYfaXangoai con
WiaaZabaXngoai dua
XgZZZZaaYngoai dui
XhYdaaYaWngoai duoc
VdYfZZaabngoai tra
XbYYYZYZmngoan
jYXYWYZafngoi
caUkUWWWlngon
dXZYYZZZjngon .
ZaYhaZabWngon @asking
abZgaZZaWngon bao
YYaZYaZZingon ngu
hWZXWYZahngot
jVaZYYaabngot $
ebaaTWWVongu
YgaaYabbWngu #
XYcbYZZZjngu .
XYaZYZaYkngu ngon
hXaaZabaXngu nha
iWaaZZabXngua dai
YYYZZYYoYngun*
YZYZZYYoYngung
UbXZlWYZfnguoc
WWablZZaXnguoc .
cdYVbbcZZnguoi
fabaXaabVnguoi #
gbabeZZbQnguoi $
iZYZZWXeYnguoi .
XfaaZaabYnguoi duoc
gXabXaaaYnguoi lon
UmYbbZZaWnguoi mua
gYaaYZabYnguoi ngheo
acWZTfcZenguoi ta
XiZbYYbbXnguoi thue
XaaagaabWnguoi x
aeYYXYYahnguoi yeu
fXdZZZaaZnguyen lieu
WaYZhYZadngược
fVaYYaabengọt
bbXgaaZbXngốn
hWZZZaabbngồi
gWZYYZZZhngủ
acXYdbVdanha
XgZbWYaadnha #
jbXWZWZXgnha $
aYVYeeViYnha .
XfaaYdaZYnha bac
jdaaUbaaUnha ban
XiaaXaabWnha cho
XZgfZYZZXnha chua
UhcYeXYYcnha co
WgaaYaaaZnha dua
fWYYXYYgenha em
XgaaXcbaYnha gai
VhaaYabaZnha khach
ZfaaXZbaYnha khoa
daZahYZXWnha khong
YZabfZaaZnha la
bZYdWYaagnha minh
gWZaZdbZWnha mua
deabYZaaVnha nghi
fYZbXZZgXnha noi
ZZaaZZaZgnha qua
dWZaYZaafnha si
VaaaWZaalnha so
hXYUbaaabnha thang
XYaagaaaYnha thanh
VjZaYaabYnha thu
bZZgYcaYXnha toi
TiYdWeaaXnha tra
gYdYZZbaYnha tre
hcZYXaaaXnha tro
fXaaZZdaXnha voi
aXVXVZeWrnhac
XYaaZYaainhac #
gXaaZaabYnhac $
XXYZaaabhnhac anh
XZZZaZabgnhac dong
UUYaZaabnnhac minh
ZZZYZaabgnhac ngay
ZZZZZZZZinhac nho
WYZaZaabhnhac nop
XaaaYZaagnhac t
YaaZZZYahnhac toi
YYYYaaaainhac tui
QUXYofbiUnham
ZZablYYXXnham $
cZZZlbWUYnham .
abZaiYYYYnham ngay
ZZaakYaXYnham roi
YYaafgYXYnham so
bbaaXYgYZnham thi
aabbXhYWanham xoa
UjXWfYZZenhan $
VhXZWcaaenhan .
UiaaZaabZnhan coc
iUbaXbabYnhan cong
TlaaXZbaYnhan cua
kTZZeZaZXnhan cuoi
YYaaZiZbYnhan doi
UefcWXXZgnhan duoc
oTYaXYZZbnhan hang
WhaZYdaZanhan lai
QoVfcYaaVnhan luong
oSaaYZaaXnhan phong
WjaZXZbbXnhan roi
gUZYfabbWnhan tho
VkiXXZYaXnhan tien
mRYZWcdaXnhan vien
fYWaaaeXZnhan*
hWaZYcaaYnhang
eaWaaWfYbnhanh
XbcZadgcQnhap
fTcfUjYaVnhap #
cmfWSdUYXnhap $
WTaYdbciZnhap .
ZYZagaaaYnhap ao
bZXYZYeYfnhap duoc
lYYaXXXZdnhap giup
fTeebXbYWnhap hang
gXZZYaabZnhap hoc
baXZaYgaZnhap khoan
ZXeXYcfZYnhap luong
ZZaaZjXbYnhap nham
aaXZaZgbYnhap nhieu
YYcZZZhZZnhap o
XYYZcdgYYnhap sai
XfgaaWXaXnhap thang
aZYZhYZZbnhap thu
ZadXYZhaXnhap tien
WdeVdbcZZnhap tu
bbcibYWWYnhat
ZdZYXZYbfnhat #
ZYcjZZZXYnhat .
ZbZfZaXaZnhat @asking
VpaXYaZbWnhat duoc
gXdjVZUaXnhat la
VgeaYZbaXnhat nha
XhZZYabbYnhat nhan
gXabYZaaYnhat quen
ZWbhWYYZfnhat thang
VXaajaaaXnhat tien
gXXdYbabXnhat tieu
ZaXiZaYaZnhat vao
hWYfYaYaYnhat vo
eWYbYhdVZnhau
lZZYWWZYenhau $
dUYYfedZWnhau .
XdZXZZgbZnhau cho
hWgYZZZaYnhau voi
eXaYWZZahnhay
bUTUhcZjanhe
cSUUgcaicnhe .
VXaaheaaXnhen
YZkcYYZXYnhi
dfZZXZaaXnhi $
TUkfWWdZdnhi .
aZhZaZYaZnhi xem
XTZmXZbaenhie*
YYZZZeYZfnhien
jWaZXZZabnhiet
iYbZYZaaXnhiet $
UUamXZbaenhieu
TVVmYbZbgnhieu .
aZXfabZbXnhieu ?
aZZfZaabXnhieu a
aaXiaaYbXnhieu hon
bbcWaXibVnhieu khoan
aaZYaafaYnhieu mon
ZaZYZaZagnhieu mot
aZTmabXbXnhieu nhat
ZZVjaZaaanhieu roi
WXdjXZWadnhieu tien
YZYhababYnhieu trong
YZYfaaZbYnhieu tu
ZYggZZWaXnhieu vay
XVXcgfWWfnhin
bXZZXcZZhnhin .
XWVpYYYZdnhiu
XWXmYYZZenhiu .
VVaiYZZbenhiêu
cXWhYYdYbnhiều
gXbaZaaaYnhiệt
jVaaYabbXnho #
hZYafYaZUnho $
YWgXfcXYcnho .
hXZaYaabXnho mat
ccXZXYZbgnho mua
YZZZZZaYinho nha
hWZaYbaaXnho rang
faZaZZbaXnho trong
WXXgXYeYgnhom .
gWZZXfaaXnhon
gWbaaYXeYnhot
kUYZVcaZcnhot $
hYZaYabbXnhot .
ZaVVaaeWlnhu
gYaYZaZbXnhu moi
ZaYZaagaYnhu the
lVZZeXaZWnhua
fWabfXbZXnhua #
hXabXZaaYnhua $
SfWcccZZcnhua*
SfWcccZZdnhuan
ThYbddZZVnhuan but
ZYYYYfYYinhuc
VXmWaZfYZnhun*
VXlWZafYZnhung
ZXfbbZbaWnhung @asking
ZZhaYcXZYnhung @deleting
YdfZYZZaZnhung @giving money
ZZfZZZZbanhung chi
XYkWYceaVnhung gi
ZZgZaZZaZnhung hom
ZZjXYdXaYnhung khoan
aYkYaYYaYnhung lan
ZahZZaYbYnhung mon
cheYXYZaVnhuo*
fdfYXYYZWnhuom
WhaaZabbXnhuong
UeYbbbaZbnhuận
gWXXadYZdnhân
gVXYfbXfXnhé
XhZZYcaaYnhì
ZZYdZZZZfnhìu
ZYXXZbbZinhư
fcaaYZabWnhạc
YcdmYZVZVnhất
UUYZmebeUnhầm
kZZaWZaaXnhẫn
ZcaaabdbVnhập
UVXYZaeZonhắc
XkaYZaZbXnhặt
XXhcYYbabnhỉ
XWeXcXZYjnhớ
hVaYaXZdanhớt
cfYaYaabVnhờ
YYjWZZebWnhững
hWaacYaaXnhựa
ahXdYZaaXni $
YdXfZadaVni @receiving money
XeYZXYYYlnice
YZZZZZZZjnice .
ZZZaZZZZhnice one
gXZaaaaaXniem
gXYdYaaaYnien*
gXYdYaaaYnieng
gXZZYaabZnieng rang
eXgZXZaaZnieu
eeaZcZUXbnigh*
feZZaZVXcnight
hgXZWYbbWnight $
cfWaTbXZinight .
fXZaaabbXnight bus
WgaaZbabXnight shift
gXYZbabbXnight was
deXZeZaaTnights $
hWaaZabbYnit
jXaaYZaZYnitr*
YaZWWZbgfno
cgfWWaYVdno #
YmYYgXXTcno $
XeUVWcZifno .
WgaaadaYXno @giving money
dUZaZaaagno anh
aWXgYZYaeno ba
mVZZWYZXdno binh
jcZaXaYZWno cho
XiaZZZfYWno cu
YaabXYZlXno dont
XjaacZaZXno dua
YgaaYadaVno duoc
dUZaZaaagno em
WYZaWfYiYno ghi
iVZbaaaaYno hung
XZabgaaYZno it
gYYaYYfZYno k
ZaaaYYZiXno leave
hYZbbYaZXno lop
SRZbXZeYuno minh
lUZaaaaaWno nam
abZaYYYjXno need
hZZaYaaaXno ngan
XXZaZXXkdno no
eVfZYaZabno ong
fZaaZZaaYno quan
cWZaZZZZgno sep
XgZbXfaYYno show
ZaaaYZZiXno stop
ZaaaXZZgbno thanks
bUcXdZXddno the
XdXXWcfYfno tu
aeYZXaYYgnobo*
adYZXaYYgnobody
beZZhZYYVnoi #
eZXYZXdWhnoi $
UaXWWbdfknoi .
YZZZiZdYXnoi @correcting
ZYZZYadafnoi @times and dates
ZZaaZahaXnoi bang
gZaaZaZaXnoi chien
SlaabZcaVnoi cho
aZabXaYhYnoi choi
WiaaXZabYnoi dien
WcZagZaaXnoi mi
jVbbYbaaWnoi muon
iWabWYaZbnoi that
dWZgZZZaYnoi tien
XYaaZaaagnoi tra
ddXXWXXegnon
hXbaYaaaXnon $
efWdVXWYgnong
XWaYaZaaknong #
XhaaZaaaXnong $
gZYYbaZZZnood*
gZYYbaZZZnoodles
jWaaYZaaYnoodles $
WhYYYZaadnoon
XgYYZZaadnoon .
iWcWaWYZfnop
dcXYWYaagnop $
hWZZYabbZnop lai
hVZaeZaaWnop phat
iTYZXZabenop tien
XYZZddXjWnope
baYfaaYbYnorm*
aaZgaaYbYnormal
hYaaZZaZYnose
UYXTkZajZnot
TYZZpYaYZnot #
QcaaoYaXZnot $
cWeWWWffZnot .
aaaafZZYYnot dollars
ZZaagaZZYnot euros
ZaZaXZYjYnot now
ZaaafaZZYnot play
ZaaZZZZgZnot save
YaZagZaaZnot shopping
aaaaYZfaYnot sure
ZaabXYZhYnot that
aaZYcZYgYnot this
YZZakYbaXnot today
bZYabZYgYnot what
aaZZYZZgYnot yet
kXZWhXYXYnote
lYZaXYbaWnote $
mVYZdYZZXnote lai
fZZZYZdaYnote*
cZdWVZWidnoth*
cYdWVaWidnothing
aYaXXcXhdnothing .
bYYYXYZYnnoti*
YZZZYZZYknotifications
ZZaaZZZYinotifications .
eagadYXXVnove*
afhaXYYYWnovember
dYYYgaaaXnovembers
aXXWdXYienow
XZaWWacienow .
YYaagaZcXnow i
gYYYYZYZhnow on
fYaZgYbYXnow so
hXaaWbbaYnow was
ZfZaYZbbYnowaks
gXZaXagZWntn
gbYXWZZZfnu
ZgZZZZaaYnu $
dXSVbfVjdnua
uVbYWYbYTnua $
XTVZWfXkinua .
ZaabZhZZXnua @deleting
ZaaaZYaiXnua @feelings and greetings
cVYYcdXcenua @giving money
YkXdYYZaXnua @times and dates
ZXZYXfZecnua @wages and income
ZZZaYgZeYnua bo
aaaaZaZfXnua cam
lWbaXaaZWnua can
YdZeYXWjWnua dau
iWbaYZbaXnua ky
YYZZXabainua la
ZjXZYYbaYnua thang
XYbagZbaYnua thanh
VjaaYYbbXnua tien
ZZaaZjaWYnua xoa
ZZYZZZZbgnudg*
ZZYZZaabgnudge
YZYaZaZbgnudge me
ZUUebbWdhnumb*
bVXWVdXfknumber
iZZYYYZZcnumber #
VXZZYeZZknumber $
ZaZYZZYfdnumber .
YZaaYaaafnumber @asking
WaWhfXaZanumbers
YYYfdZaaYnumbers .
fdWZcbZZXnuoc $
ThZaXZaaenuoc cho
aebZebYYVnuoc da
XhaZYaZabnuoc ho
iWaaYaaaXnuoc hoa
gXaaYZaaanuoc leo
XZZZXYagfnuoc lon
iWaaYZbaXnuoc mam
jWaaXZaaXnuoc mia
gXZYWYZafnuoc ngot
YaZgZZabXnuoc phong
hXaaZaaaYnuoc suoi
gXZZaabbYnuoc thang
bdcjVWWYcnuoi
VgYeYZYacnuoi con
iaZYWYZZdnuon*
iaZYWXZZdnuong
iXaaYZaaXnuong $
gadYWYZZbnursery
fXZaZaaaYnursery $
hWYZWXYffnut
dWZZXZaZhnuts
fYaaYaaaYnuts $
caXgYYXZcnuôi
ZZZaYXZkZnvm
ZaZaZYZhZnvm .
YhaZXYZZcny
XTgeVZeZdnào
gXaaZaaaXnâng
UWfXjeXbWnãy
WbZZZYcZhnè
baVXYdeeZnó
ZWdfVZYYhnăm
jXbcWaZYYnạp
XgZaaaabYnậu
baYcYYZYgnắng
gVZacZaaZnằm
WXaaZZeagnặng
gXaaaaaaXnệm
ehZZVYZZanốt
WYZeYYYffnổi
fYcXZYZadnộp
ZadZZWbXgnợ
gWaaZbaaYnụ
cfZceXZZUnửa
cUVYYcYifnữa
dbaSZWhbco
hTXZjYYYbo $
ecYZWZXXjo .
YYaafYYfYo @correcting
cfgZWZYaVo @meals and snacks
bifYcXXZTo @places
UXiYUZXamo @shops and brands
jWbZXZeZWo cho
acYZYZZago cong
WYbXXZrWZo dau
fXaaZaZaYo khoa
fWaaYZZaco lai
WkaaYaZaXo my
gaZaWZZYco nha
UUZbWZabqo tiem
jVabXaaaYo to
iXZbXZaaYo tram
ZadWcXYYhoak
gcYYbYYZZoc
gdZZYZaaWoc $
bbgedWUXXocto*
bbfedWUXYoctober
gXVZcaVXiof #
YhXbUYXZiof $
lVaaXZaaXof @alcohol and going out
hZaaXZaaXof @clothes and shoes
lVcYZYcaUof @family
ZgaaYZabYof @games music and films
ZWdbdfUcYof @times and dates
cccWbfXXZof @wishing and planning
deYZUWfZcof a
ZZYhaZZaYof all
fYaaYaaaZof beer
eVgbabWVcof it
hWajXWVZZof my
fXaaaaabYof rice
lWZZaYcaVof us
caSYbjWbaoff
kbZYYYabWoff $
WXWcbkWacoff .
hWaaZZbaXoff @selling and takings
WfaZZYaZdoff after
YaaaYhaZYoff it
eeXdcWZZVoff me
dYaaYYahYoff on
ZfUYdebXZoff the
ZYaaZgaaZoff there
ZbXXbXZYloffe*
XWYZeZaagoffer
YWbaXZZZloffered
YVbaYZZajoffered me
gYaaZaaaYoffering $
agaXXcYZaoffi*
agaYYbYYboffice
iVaaZaaaYoffice chair
eYYZZZgaXoffl*
eYYZZagaXoffline
VWYYfZYkcoh
YYZaeYZgYoh @correcting
aaaaZYafZoh never
aXZUZadfeoi
eUWabZUghoi .
nVZaUbZZcoil
nXbaVZaaVoil $
iXTaVWcdeok
WYYgYYXXmok .
XaZaYaWbiok for
iXZZYceZTok so
cZZZZZZYgokay
ZZZaZZZYjoke
XkVaYbYYdold
YYaZYZabgold .
ViaZZZaabold @clothes and shoes
ViaaZdZaXold @electronics
ZgaaZZaZXold @friends and flatmates
VhaaYZaadold @household things
gWZadYZaXold one
hXZaYZabZold ones
WhaaZdZaXold phone
YYgYYagYXolde*
ZZeYZYfZYolder
hXaaXZabYoliv*
fcaZYdXXZom
cgaZYYaaXom $
fXZdZZaaXom tu
ZccZVWWgfon .
ZZaiZabZWon @asking
dSXbfYaZeon @buying
iXWeZaaaXon @car fuel and parts
gXYZZaaacon @clothes and shoes
aaaaYaagYon @correcting
ceWgYYZaYon @games music and films
iWYdYZZaYon @household things
eVVjXYZZeon @meals and snacks
XfZcZaaaYon @people and firms that pay
aWXhZZYadon @rent and housing
hWZcZZaaZon @school and books
ZbZabXZYgon @selling and takings
XYYdZaZagon @transport
dgWdUXZadon a
bhZZYaaaWon call
gYZaaaabXon candles
ZZZZYabZhon con
ZZaaYZZhYon dont
YZaaZaZagon em
caWhaaYbWon food
gYbXacYYaon friday
bYaWZZbagon lunch
gXZaYabbYon march
hgaXUXZaZon monday
XbbZadYWgon my
XYaaZaaYion nha
fXYhZZZaWon rent
dSYZdZaafon sale
dYcWXdYXgon sunday
dYZZbWahXon that
ZahXacYbWon there
VgXZcYaZeon thursday
bgZZZZabWon top
WXgXfXYadon tuesday
acYXZZgaZonce
WeWXaagYbonce .
aWXUgiaaZone
YfaaZZaaYone #
fcXYbdYYYone $
ZZcXbiTbaone .
YWdWhgaaUone @asking
YfZaYhYXYone @deleting
WYZZXbZZlone @drinks
bXeZgXZaXone @family
gXXZYYebZone @receiving money
bbdcVYXYfone @times and dates
gWZaZZabaone at
ZZfXZZfaYone by
XYZZXaaZlone coffee
bbYZYYaagone day
aZaaZgZYZone delete
XXYaheaaXone from
YYYafdZZYone in
bXZagYabYone kid
bWXZciYZZone of
ZYZaYfadZone off
ZZZZZfaaZone they
YaZafXcaZone to
XYXZicZdXone was
ZZZZgZabYone zero
dXmUahZWSones
fVZZfZaaYones $
adkXXaYZXones .
cZfXYcYaYones @asking
gYYYgYaaWong $
jXYYYZaabong ban
YgaaYabaXong cho
WgabZZbbYong chu
gWdZZZaaXong dong
iZbaYYaZXong heo
jWaaYZaaYong hut
dbZZXZYYfong noi
fcfaTZaaWong nuoc
YbYgXZZZdong thau
ffbcVWcYWonli*
lZYYYYYaaonline $
VYfXiZZUfonly
ZVXXfZZaionly #
XfWXfXdZbonly $
daibcXWYVonly .
YgXcVdYaconly @asking
YVaWhaaZgonly @giving money
YXZZfaebYonly @receiving money
YXYafZYZeonly @refunds and paybacks
YYiXYZaZdonly @times and dates
ZgZZXdaaXonly had
XZWYYbZckonly spend
WUZYmhYeToops
YZaahZaYYoops $
hYaaYZaZYoops .
gcYZXYYZdop
gXaaZaaaYop lung
defWWWWXgopen
XdbZYZZZfopen*
faYZaZaZaoper*
gXZabaaaYopera
UWdgZWkVbor
aaZcZZfZWor @asking
YZedXYhXXor @correcting
aaXfaaZaZor down
ZZfYXZhXXor not
fdZZYYaaYorch*
ebdYVaWXforde*
cYcaVbYXhorder
XYZZZYaajorder #
gZZaYZbaXorder $
ieYaYZZbUordered
hXZaZabbYorganist
fdVbccYZUot
baTZdbbeYothe*
aYUZebbdZother
fWaadYaaYother half
kXZaYaaaXouch
jXZaYaaaXouch .
gbbbTXXZfour
kVaaVbbbYour half
ZYZYYlUdZout
WfXYdXZYgout #
fhWYdbZYUout $
YVSgchVdcout .
fVeYcaaYXout @asking
ZYZZZhaaZout @feelings and greetings
kTZaZYbbYout @games music and films
iWaaZZabYout and
bfZZZZbbXout at
jUaaaYbaYout concert
cZaVTZagfout of
gWZaZZabaout show
UcXYVoadXout the
cZYYfYaZaout to
gVZZYZbbdout today
YceYXgaZWout with
afYXXYYYiouts*
aeYYXYZZgoutside
YYZZZZaaioutside .
XZgdUaUdeover
XUhfXYYXgover $
bbYgbbXZXover @wishing and planning
abYfbbYZXover budget
bhaiUVZXYover*
WiaaZZbaYovercharged
gWaaaaaaZoverdraft
UiXfXZZZbovertime
WjaZZaaaYovertime $
XYehZZaZXoverview
YYefaZYaYoverview of
ZVXYWcYZqowe
gXZaZZabZowe her
hXZaaaabXowe him
VWaaaaaajowe my
ZYZaaZZbfowe tom
keWYbWcZUowed
iZXaXXebYowed .
VkZaaYabWowed me
SWYZYZeZqowes
SUZaYZfZpowes me
hXWZYcdXbown
aaaYXYXfeox
gWaaYaaaboz
fcXXYXYZhp
bfYZVZZadp #
gVZZXZaaep $
gXZZZZZYfpa
jVeZbYZaVpack
jWZaXabaYpack $
ieXYaZZZXpack*
kVZaYaaaYpackage
jVZaYaaaZpackage $
gaZaYZaaZpacks
jVZZcZaZXpad
hXZZcZaaXpad thai
gYZaZZaaYpads $
XYhZYZdYdpage
gfUYZXabapaid $
beaXUgcbUpaid .
gXaaZaaaZpaid a
fXZaZZaaZpaid anna
bgcUUcaaapaid for
WhZadYaaYpaid her
cXYZfcZYYpaid him
VhaaaZaaYpaid his
gYZaZZaaZpaid huy
RigYcbbZVpaid me
kWZaZYbbWpaid my
iWZbZYabZpaid off
SkeZXcaZYpaid out
gXZZZaaaZpaid priya
iXYZZaabYpaid sam
XhaZYabbZpaid their
ZgYZYZbbYpaid today
hWZaZZaaZpaid tom
WiaaXabaYpaid up
aZZaYZbZgpaid yet
fXZZYYYZfpain
hZXabbXXapain*
jTXZccYZbpaint
hWaaXYaabpaint $
XgaaZaaaYpainted
gdZXZcYZVpair
fXaaYaaaZpair $
gXaaZZaaYpair of
gXaaZaaaYpairs $
kXZbXcaaVpan
hXaaZaabXpan $
iXaaYZbaYpanc*
heZZXZZaXpane*
bfZZYZaaYpanel
gaZZZaaaYpanels
hXZaYZabYpant*
gXZaZZabZpants
hcaWabXYZpape*
gcXXabYYbpaper
iZYZXYYacpaper $
WhaaYaaaZpaper @weather and sport results
WiaaYaaaZpaper round
gaZZYZaaYpapers
gYaaZaaaYpara*
gYaaZaaaYparacetamol
gYaaZaaaYparacetamol $
bZWYaeYZfparc*
bWZaYaaafparcels
fgYYXYaaXpark
bfaZZZaaXpark $
gaabceXWUpark*
gaZbceXWVparking
hXaaYabbXparking #
fZYXcbZZaparking $
hYYZYeZaWparking .
gWaaZabbYparking at
gXZaZabbYparking on
WgaaYZbaaparking space
bXZZfYbbYparking was
fhXYbbYZUpart
ieZZXYaZXpart $
VkZaYaabYpart time
fYaaZaaaYparts $
gbYZbZaaXparty $
YYaaXcZagparty is
hfVXffYZRpass
oTYYcZaaWpass $
VjaaYZaaZpass lai
aacVYWeVjpass*
bbYZWYZZipassed
hXaaZaaaWpassed $
YYZaZaaagpassed my
aZXYeahZXpassive
dUfZcbXYcpassport
gXZaZaabXpassport $
YZZaYZYZkpassword
ZZZaZZZYipassword .
XYaaYaZahpassword @asking
YYaaYaZagpassword is
ZWhYXYZagpast
gbZZXZcaXpast*
jVaaYabbWpate
bfYeXcYZXpatr*
VhYeYcZaYpatreon
WhaZZZaaZpatreon $
dfZZYZaaXpatt*
XgiUZXYYepay $
eVbbZcccVpay .
WlXYZabbXpay came
WhYYYZbbepay day
eXfZYXYZdpay me
YZaaaaZYhpay my
ZXbcXaZZgpay the
UkZXZfaaWpay this
UoZZbZaZWpayc*
UnZZcZaZWpaycheck
VnZZYZaZYpaycheck $
XgZdVXXYhpayd*
YgadWXXYgpayday
UnaaZabaUpayday $
jXaaVZbbYpaying $
YYaaYfZdYpaying .
eZlTWcbXXpaym*
gbbWYedYTpayment
lZXaXYabXpayment $
XgYZaZcaZpayment in
WVpWXXbZcpayments
ZZiaZZYZZpayments .
ZYjZZYZaZpayments from
YZhZZZZaZpayments to
XegWhYXYXpayo*
dbZZgYZZXpayoneer
ZiZaVZbaZpayout $
YciYYZZaYpayouts
bgYZYYeZXpayp*
XcbWadXWipays
dZZXZYYZipdf
fXaaZaaaYpeas
jYZaYZaZYpell*
iYZaYZaZYpellets
iYZaYZaZYpellets $
iXYZZZdbXpenn*
iWaaYaaaXpens
hXaaZaaaYpens $
cfYccXYYYpens*
cfXdbXYYYpension
XiaZYaaaYpension $
VjaZYaabZpension came
gVaaZaaaZpension contribution
aecZUVcYfpeop*
hcZaYaabTpeople $
XfaaZaabYpeople @giving money
cjVmXXYYTper
ZjYgYYYZUper @health and units
ebWiYZYZWper @times and dates
VlaYaaaaWper diem
aYYfaaaaZper year
cWWhXZYZeperc*
YZYaaaaagpercent .
eXYZZZYYiperf*
YZZZZZZYjperfect
gXaaZaaaXperfume
fVcZXZaaeperm*
gVcYXZaaepermit
hXZaZaaaYpermit $
baXXebWXgpers*
YdYYcYXZhperson
fXaaYdaZXpersons
bYfYcXYdXpet
fbZaYaZbXpete
jTYYdXaZbpetrol $
fXZaZaaaZpetrol for
YYaZZaaagph
YYaZYaaahph #
gdYYXXZZcpha
XLWXocaegphai
WYZYheYYcphai #
RVbbuZaYUphai $
XYZakYaaZphai .
dUYZXYdajphai @asking
dTZZWXfZkphai @giving money
jWabWcaZWphai @refunds and paybacks
WYYYkXaZephai @times and dates
aaZZgXYZcphai chi
ZZabWiZZYphai cua
XYZaeZZYgphai do
VYaagXZYhphai dong
abZZYZiZYphai go
ZaYZiYbaXphai hom
XZZbjZaZYphai la
YYYYhabbZphai thang
eSZZSYhakphai tra
gaZfUbXYZpham
iWZZZaabYpham .
bbcgeYWXVphan
fXaaYcbaXphan $
YXYcZaaZgphan .
iVZZcZaaXphan bon
YVaaiZbbYphan ga
hWZaYaabZphan lan
gZZYhZZaUphan minh
XiZaXZaaYphan no
mUZYYZabXphan t
YZiYZZabYphan thuoc
fYXgZZYaZphan tich
XZYkYbbbXphan tram
jVaaXcaaXphan*
iWaaYcaaXphanh
iWZZYcaaXphao
gXaaZZbbXphao $
iXYaZZaaYpharmacy $
geZWcfWWWphat
gdYYcbZYWphat $
WgaaZabbZphat @gifts and occasions
hWaaXZbbZphat luong
gXbaYabbYphat nguoi
YiZadXaaWphat qua
YZZaYgbZZphat roi
ViaaYaabYphat to
fZaZZZaaZphau
jZcXVXaZcphe $
XafWTcYYmphe .
YfaaZabbYphe nhan
YYaahZaaXphe thanh
hXaZZaabXphe voi
egdZXYZZWphep
hXabdZaXXphi
lVZZXZbbXphi #
hbXXcYYZbphi $
bhYXVdZZcphi .
aYaaZfaZZphi cau
iVZaWZbbdphi cho
fTaZfaXacphi chung
mUZbWYabaphi chuyen
pTZYXaabXphi gui
YgZaYaabYphi moi
kSfZZZYaXphi ngan
jVZaZZaaZphi rut
dWaagZZZYphi ship
gXZZZbbbXphi thang
jbaZXaZbUphi thi
deaZeXdYTphie*
gdYZXZabYphien
cdaZeXeYTphieu
geYZXZYaXphieu $
XfaaYbaaZphieu lai
haVYbaXYephim
gWZaZaabYphim #
kcWZYYbbUphim $
jVbbWaabWphim co
iWaaYabbWphin
iWXXdbYZcpho
jYZZcXZZYpho $
gXbaXZbaZpho bo
gYaaYabbYpho ga
fXZaYaabYpho la
hZaaWaaaYphone case
gYaaZaaaXphone plan
hXabYaaaXphone screen
ZceYXZgZWphones
hbWWUaZZiphong $
WhZaaaabYphong @giving money
XfZdZaaaWphong ben
ajcZVcaaUphong bi
dVZaeYZZephong khach
bbXhYZabWphong kham
dWZZXZabgphong minh
gYZZYaabYphong moi
jWaZZaaaXphong sanh
YfYYZabbYphong thang
VjaaZabbXphong tra
ZfZgWYaaVphong tro
ecXcZZfYUphoto
hWaaXbabYphoto #
YaZaZafaZphoto of
WgaaZaZbZphoto shoot
gVaaZaaaZphoto tai
fbaZXZaaaphotos $
icbXcaYZSphu
fWZZbabaYphu #
iWZZYaaaZphu $
QkYbgYaaXphu cap
gXZaYaabZphu ho
gZaaYZabYphu nu
haZZYaZbXphu quan
gWaaZaabXphu yen
dcfWfWcYTphuc
gWabYZbbZphuc #
gbZZXaaaYphuc $
fWYYgXbbYphuc vu
gdeZVYZZWphun*
gddaWYZZWphung
ffYYVfYXZphuo*
egZZVZYaZphuong
WhaaZZaaYphuong @giving money
WhaaZZaaYphuong cho
hWaaZZaaZphuot
YXZYZaabiphut .
gVYYdcYZbphys*
gYaaZZbaYphà
afYXadYZaphát
eTeacXYZephân
gYaaYYYZdphím
jTcZebZZVphạt
YQYZjabcephải
dcaedZYZSphần
bgaYccYYVpian*
bgXYcdZZVpiano
aaZZaZfaZpic
egXYUZZZfpick*
bgYZWYaadpicked
cWaZWcaagpickleball
hXaaYaaaYpicks
hXaaYaaaYpicks $
fYaaZZaaZpickup
abXXXcfYcpict*
cUYhedYYWpie
hXaaYZaaZpie $
hWaaYaabYpie and
YbZiYZZaZpie chart
agYZcYZZYpiec*
agZaXYaZapiece
iXZaZZaaYpier*
gVaacaaaXpila*
gWaacaaaXpilates
jabYXYZaYpill*
hXaaZaaaYpillows
fXaaZaaaYpillows $
fXVXbbUehpin
iVbbXgaZUpin $
eWYaXZYaipin .
gYaaZaaaXpin den
YZZZYZYbiping
YYZZYZZbiping me
gWaacZaaXpints $
daYeVaZYdpitc*
dWaZYZaZfpitch $
hWaaZabbXpitch at
ddXZfWZZZpizza $
gWXZXeZZbpizza .
hWaaYabbYpizza for
fYaZXaabZpizza was
iWaZYaabYpizzas
iWaaYaabXpizzas $
gYaaYZaaYpk
gYaaZZaaYpk $
cgXcUXZZcplac*
chXcVXZZbplace
gWZcZZabYplace .
fcaaYaZZXplan
edXcUaYYeplan*
gXaaYaaaYplant
gXaaZZaaYplantain
iWaaYabaXplants $
dgYYccZYVplas*
XjaaYZaaYplasma
iXaaYZaaYplasters
gYaaZZaaZplasters $
fVZZWYaZiplat*
kWZaXZaaZplate
hXaaZZaaXplate $
YVaZYabbiplatform
XWaaZabahplatform #
cWaXkYdVaplay
iXaaYZabYplay $
aXcXmXdYVplay .
eYXZYafaZplay and
YZaZYZZZjplay some
befdWYZaVplay*
WffYYZabXplayed
XbfZZaabYplayed at
YUdbacccXplea*
ZQecbdccXplease
WRfebZecYplease .
kZaaXZaZVplease add
YZabgYaZZplease correct
ZbZaZgZZYplease delete
ZZfYaZZbZplease list
kZZaXYbaWplease note
YaYaZgaZZplease remove
aagYaZZaZplease show
fXZZZabbZplot
USjcdgeaPpls
UVkdaagaSpls .
ZaZaZfaZZpls delete
YZZaZgaZZpls remove
gXZaZZaaZplug
iXaaYZaaYplugs
hYZaZaaaZplugs $
fWfYbWXbbplumber
jVZaYabaXplumber $
aZhZYZaZYplumber .
bYYZYaZagplumber for
iYXXaWYZgplus
fXaaZaaaYplus @alcohol and going out
gXaaYabbYplus @insurance taxes and fees
hXaaYaaaXplus @repairs and services
hXaaYaaaXplus delivery
bYXXXbZZlpm
cXYZYaabgpm .
egZZWZbaWpocket money
ZZaaYgaaYpodc*
ZaaaYgaaXpodcast
cfWabeYZUpoke*
cfWbcdYZUpoker
hYaaYaaaYpole
fVbYbXYYfpolish
WhaZXeZaXpony
fYaaZaaaZpoo
fYaaZaaaZpoo @clothes and shoes
fXaaZaaaZpoo bags
XfZZdbZZWpood*
XgZZccZZXpoodle
WjaaYaaaYpoodle $
ZfYYcXZZcpool
hXZaZaaaYpop
hYZaYZabZpopcorn $
bgfWXXXXfport*
dXgYeZYZXporto
aaZZZagaXposs*
aaZZYagaXpossible
aaZZYagaXpossible to
fZYYYYaaepost
iXaZZZaaYpost $
iUcWdaXYcpost*
fVdZdbZZWpostage
iWaaYaaaXpota*
hXbaYaaaXpotatoes
cdWVfYfVbpoun*
abZZZbfZYpound sign
XhZYeYcZWpounds .
YWaafaaadppl $
XddXXZZZhpram
fXaaZZaaZpraxis
YYZYZZZfgpray
YYaYabZagpray for
hdZZXZaaWprem*
heZZXZaaWpremium
fXaaZaaaYprep
gWbXaYbdZpres*
hWZaeYaZXprescription
iXaaYaaaYprescription $
hXXZcdYXapresent
hWaaXZaacpresent $
hVaabaaaXpresent for
ZaYYXYffYpress
WZZZaaaaipressure #
gXZaYdaZYpret
kVZacaZZVprice $
kXabUZabWprice of
icXYVbdYYprin*
jXaZYaZaYprinted
hXaaZZaaXprinter
lVaaYaaaXprinting
fYaaZaaaZprinting $
XgZaYdaaXprints
UiafXXYZbpriv*
VhaeYYYZbprivate
afWacWYYepriya
gbZZYZaaYpriya $
XhaaZaaaXpriya .
TgYddYYabpriya @giving money
XgaaZZbbYpriya sent
afWddXeXUpriz*
agXXfZeYVprize
bjaZWZZaXprize $
fWYXeZYZepro
dXZYZaZagpro #
acWmXYYaWprof*
WdXmYZYaWprofit
XhaYZaaaZprofit $
ZYYgaaaaZprofit for
YaZjZZZaXprofit on
WgZaZaaaZproject .
ZfYZdaZZYproo*
XfYZdbZZYproofreading
jYWbUcZabprop*
gcYZXcZYapropane
iYaaZZaZYpropane $
fYZZYeZaYproper
gYZZYacaYproperty
gYaaZaaaZproperty @insurance taxes and fees
gYaaZaaaZproperty tax
fcaaYZaaXpros*
gXaaZaaaZprosecco
jXaaYaaaYprot*
gXaaYaaaYprotein
XheZYZZZYprs
adXgXZZdXpt
ZiWeXXZZcpub
ZgaZYZaaYpub $
hXZZYZZacpublic
gXaaZaaaZpublic liability
WfZabZaaapublisher
YXjcXZYZbpull
ZZkYYZaaXpull @repairs and services
ZYlXYZaaYpull up
dbdXgXYYXpump
fYaaZabbXpump #
XiaaYZbaYpump*
fXaZXZaadpure
aXZUiYdcXput
jaWYkXXYWput $
WhYYVZeZfput a
eYgZZYZbXput down
ZagYdYYaZput for
dbdaUfgXSput in
aaXgZaYbaput into
aYXZhcXYcput it
ZYYYZegZYput my
XYYYgYdhWput that
TVaVlXeddput the
abgXYaYaZput under
YcfkTWWYbq
ZdfkTWWYbq #
bYaZdXVbhqua
fYZYgZaaVqua #
agTfaWYWfqua $
WXbYcZWakqua .
caYYWdYYgqua @family
jUeaZZbZUqua @giving money
iWZZXZbadqua @groceries
VYVXncZZcqua @times and dates
fYaaZaaaYqua @transport
fcWebYaaUqua an
WkaaXZbbWqua ban
ZaaaZaZYgqua bot
kTdaeYYaUqua cho
ZaYZgZbaYqua chu
gXfYYaZaXqua co
aefZXZZZYqua con
iVfYcYZZWqua cuoi
ZYbYZZaafqua da
dXcZXWZgaqua di
fYaZcbYYYqua ghi
WZYZiYaacqua hom
YgXfZbZaVqua kiem
cXjYZYYbYqua la
eZbdYfZYUqua minh
dcjXXZXaVqua mua
YYZYlZZZYqua muc
VZabXYaZjqua nen
XZYZjYbbZqua ngay
gcYZWXaYequa quen
hZXYYeaYZqua sinh
jXaaYZbaXqua tai
ViaaZabbXqua tet
bYYZiYabXqua thang
fYZgYaabUqua tieu
cWaZWYaZkqua troi
faabXZbbWqua trung
bfXdXYYYdquan
YgadYaabVquan #
caXdZXYZfquan $
VfZadbaaXquan @giving money
iVaZZaaaYquan @selling and takings
WgXeZaabYquan @times and dates
dUdbcXYZequan ao
kUaZYabbXquan ban
YfaaaaabWquan cu
XfaYaaYadquan duoc
XgaZYabbYquan hom
VfYfZaabXquan thang
hXYZhYZZVquan*
hYZZhYZZWquang
YXabgZbaZquang #
bXaafYbaYquang $
YgaZYaZbZquang @giving money
jVZaYaaaYquang cao
YgaZYaZbZquang cho
fZaaXaaaZquang ech
dedcYVaWZquar*
ccddbXaYUquarter
cagZYZZaYquarter .
hdZZXaaaXquarterly
iXZZZaaaYquarterly $
gWcZZaaaXquarters .
gbaXZcXXcquat
hXaaYZbaYquat #
chYZbXZZYquat $
hVZaYZaacquat .
dbZdZWVgYquay
gaaaXZbaYquay $
YcZYXaYjZquay lai
hbbXUdXXcque
ZXZZZZbahque #
fcZaYZbbWque $
gXZaaaabXque cho
gbYaZaaaWque han
gYZZYfZaXque thu
hXZZYcZZbquee*
fXZYYdZZdqueen
dacUZYWbfquen
WhYZZcYXequen .
YaZaYYakXquen di
qXZcUYbXWquen ghi
YZhZcYWXfquen mat
nYbcXaaXSquen mua
SbZcWYZWqquen tra
fXYYYYeeXques*
fdWcVdeYUquet
lbZaXVabWquet the
gWXeXXcXequic*
dXYfYYYYgquick
YaaZZZZZiquick .
cgYYXZZacquid
XYYYYdXgequit
ddddeaWVTquoc
gaaZXZaaYquoc $
kVeYWZabXquoc te
kXZaYZZZYquol*
kXZaYZZZYquolo
kYZaYZZZYquolo $
WXaaXZaamquot*
XYZaYaaahquote
WXaZYaaajquoted
YZaaYZbagquoted #
ebYkWZbXUquy
bfaiaWYYUquy #
ZacmUbYZVquy $
iVaZaaaaZquy @benefits and allowances
fYYXdYfaWquy doi
afaYaaZaXquy hoi
gYaZZaaaZquy khuyen
XfYhZaYaXquy nay
XgacXZabZquy ra
geYYXeZZUquye*
iZZYYeZaVquyen
hWaZZaabYquyen $
gWaZZZaaZquyen gop
XjZZZZbaXquyet
WjYaZZbaXquyet toan
dfZZYZaaXquyn*
XgZaaZbaYquyết
aYUdSaaanquá
cWcZbXWcfquên
ZbaiZdXZUquý
hYaaZZaZYquơlơ
haXbUacZaquỹ
YZccZgSdZr
egZYbYaYVr #
fdXXfWYWdr $
UYfgTfVbdr .
YZZaZhZZar @deleting
XgZZYYaZer @feelings and greetings
XYZaZlaZYr xoa
XYbYdhXYbra
ZgZZXYYaera #
ggWYjUYWXra $
TVgWapWeVra .
VWgbWfbdWra @asking
eVcXWcZddra @giving money
XYZahdaZWra @groceries
XcXhZZWadra @receiving money
YYXYYdbaira @school and books
fWaaaaaaYra @shops and brands
eXXgWYeaZra @times and dates
gXaaZZaaXra @travel
XfYfYdZYXra @wishing and planning
fUaYWcYecra cho
ZZZZdfZYYra co
ZZhWZeYcWra coi
XYZdfZabZra con
XdYfZZWacra duoc
ZYZaZYbagra file
ZaZZZgaaZra gium
YYYYYjZYera khoi
ZZbbhZZYXra la
YYhfYYYZYra may
kSafWZZbXra moi
WZaaYjaZZra nhe
YXaZZaZbhra quan
cXYXfXZYira roi
XhXdaWeZXra tien
ZZYZWYiYfra vnd
ZZfdYYWfXra xem
iWaZYabbXrac $
ibZaXbaZWrach
gXaaZZaaZrach $
faZbbYZaWradio
fYaaZaabXradio $
hbXYedYZUraff*
hcXYdcYZUraffle
jYZZZZaaXraffle $
gYaaYZaaYrailcard
ZfYYWcZZdrained
YcZZYZaZgraining
WbYYeYZZhrais*
XXZZeYZZgraise
ccedUWXYeram
lVaaZZaaVram $
ZYhYYYZacram .
hZYYYcZdWrame*
iaYYYcZcWramen
iXaaYZaaYramen $
fcWYZaXYfran
gVaaXZaadran $
iVbXUbfZZrang
gbXXXgYaYrang $
aWXZXcgYfrang .
hXaaXbaaYrang dot
YXYZXZhZgranh
YbZYYZaairank
YbZXZZaagrank cao
ZbZfZZZcYrank*
hXZZXZZZdrao $
iWZaYabbYrap
lYaaZYZZXrat
ZeVddXVXhrate
XhYXcYZZdrate $
aaYYaaYbgrate for
iXaaYaaaYrate*
iXaaYaaaYrates
YZYbYaaZhrati*
icaZVcXXZrau
hcXZXYaaZrau $
gWXZdZbcYrau hom
WgaaaaaaXraw
deYfVeZYVray
gZaaZZaaZray $
VhaaZaabZray @giving money
YZYafZbbYrd @correcting
egZWVbXYfre
gWYZYYaZfre .
XZZZZaYajreac*
YZZaaaYagreach
VdeVhVhWYread
WeZZiZZaXread $
aaYaZafaYread @buying
ZahYaZYZaread me
aaYaZafaYread receipts
dVYdgYZZareal*
aXYegYZZbreally
fYYeXZaaYreally .
XfaaZaaaZreba*
XfaaZaaaZrebate
YfaaZaaaZrebate $
YZaZiZaZZreca*
bihVZVcbTrece*
XXiXXZgeVreceipts
YYeZYZhZYreceipts .
aldYXZZZTreceived
SrXaYaabWreceived $
VjZaZaabYreceived .
jVZaYaaaZreceived package
ZZjZZZZZZrecent
jXYaYaaaZrecert
jXYaYaaaZrecert $
hXZZYcaZYrech*
hXZZYcZZYrecharge
cbYYYZYahreci*
ZgZaZaaaXrecieved
ZgZaZaaaXrecieved $
XaaZZaZagrecipe
XaaZZaZagrecipe for
eYhUaaXgVreco*
dVhWXbZhWrecord
ZgYZXeaaXrecy*
ZgYZXeaaXrecycling
geWfWWXYbred
fXaaZabbYred @weather and sport results
hYaZZZaaZred cross
ZZZZXfaZdredo
iccYXYaZWredu*
kXYZYabaXreduced
iXYaYabaXreduced from
bXXXXXZekref
ZgeYbYZZWrefe*
XfeYbZZaYreferral
hWaaYZaaYrefi*
jXZaYZaZYrefr*
kXZaYZaZYrefresher
jXZaZZaZYrefresher $
VicYYeaVarefu*
TjcWaeaVbrefund
TqZbWYbaWrefund $
UkYbYZbbYrefund for
WkaaZZZbXrefund of
ZYZaZiaaXrefund roi
cgYZZeZZVrefunded
VhaZdXaaYrefunded $
jUaaZZaaYrefunded a
UfaaYgabWrefunded me
XgaaZZabZrefunded my
VhZZfZaZXregister
hWZadYabXregistration
jWabYZabYregistration $
lWZZYaaaXrego
fdYZXZdZWregu*
gWaaYcaaXrehe*
gWaaYcaaXrehearsal
ehfYVcYXVreim*
dhdYVcYYWreimbursed
WgZaaaaaZreimbursed my
VjabYYbbYreimbursed the
hXZaZZaZZreimbursed tom
XgaaYaaaareimbursement
gaaZaZaaXreli*
fbZZaZaaXrelief
gXaaZZaaYrelief milker
WdfXXXfYareme*
YZgXXYfYcremember
WXcXWXhXmremi*
VWYZYYgajremind
VWYZYZgajremind me
YYYZZaZbireminder
ZaYYZZeXgreminders
ZZYYZZeXfreminders .
XcWZUwbVUremo*
efYZXYabYremote
aiZZYYaaXremoval
TWXbWycWWremove
XYZbYiaZZremove $
ZYZaYkZYYremove .
YZZaagaaYremove a
ZZaaYlZWYremove it
ZZabYiaXYremove that
XXYaYnaZYremove the
YaZaiYZZYrena*
YaZaiYZZYrename
gbXYZXXZfrene*
gbZZWYYZerenewal
ibaaYZZaWrenewal $
gWZaYZYadrenewed
leXXYYaaVrent $
RjXcebYZZrent from
YYYYXbbbhrent goes
hWaaYaaaYrent half
WfffXYYaWrent in
TmZaXabbYrent received
bWaaiaaaWrent to
fWaZdZaaXrent went
YZZZYabbfrent will
iUZZYZaadrental $
XfZaYaabarental income
WiZaYZbbYrented
WhaaYZbaZrented out
bbfYXcZZarents
ZeZYXYZZgrep
jdeaWXYYXrepa*
geYZYYabVrepaid
jYXZYZZZbrepair
kWZaYaaaXrepair $
fYZaYaaaZrepair man
fagaVYYZYrepairs
iVYZYaaacrepairs $
gXaaZaaaZrepayment
YfZYYcfZXrepe*
XfZZXcfYXrepeat
fVYZgZYZbrepl*
dXaahZZZXreplace
XdTlWXfXarepo*
YdUmWXfXZreport
XeXjZZdYVreport .
ZZYgZaZbZreport for
ebYZXYZgYrequ*
ccYZYYZgYrequest
abYZXbZYhrese*
geZZXZaZXresi*
cgZaWZbbXreso*
hXaaZaaaZresoled
hXaaZaaaYresoled $
ahhYaXYYVrest*
WiaaYZbaYrestaurant
hWeZYZZZYrestock
iXZaYaaaZrestock $
ZYXYZaYakret
WgZZbZaaYreta*
gZZaZZaaYreti*
fZZaZZaaZretirement
bkZZWbXaYretu*
gYZaYabaYreturn $
gUdbcWXeWreturn .
bmXaVdZYVreturned
egaaXYaYVreturned $
XhaaYYbaYreturned my
bjXaVcaZWreturned the
XgaaZaaaZreturns
YfaaZaaaZreturns $
ZdYfXfYZWreve*
XfafYZZaYrevenue
XhaaZaZaYrevenue $
beWeWXYYhrevi*
afXfXYYYcreview
XkaaYaaZXrewa*
ZeZYXYYfcri
hWZZcdZZXribb*
iVZZcdZZXribbon
gYaaYZaaYribbon $
jXbYYYYZcrice
iUYZXaZaerice $
WZYZYkeZXrid
XZXZYjfZXrid of
XXfYZYabfrides .
XbccZYfXZrieng
egZZXaZaWrieng $
YgaaXZaaYrieu $
dXXYbXXegrigh*
dXXYbXXdgright
ZaZZZaZZhright @times and dates
cfXXXaXYhring
bWZZXaaairing*
dWZaZZaZfrive*
bYaaZZaZfriver
iaZZXYZZbro
fXaaZaaaZroad tax
iVZYYYZagrobb*
gVZZYYaagrobbed
hXaZZaaaYrobbery
hXaZZaaaYrobbery .
ZZZZZaYairobo*
ZZZYYaYajrobot
aaZZZZYafrobot .
ZZaZYZYahrobot @asking
cfYYXgYaWrobu*
hXYYZgYaYrobux
gXaaaZaaZrobux $
UXcdcfVbdroi
bhZaXaabWroi #
fiXYkVZYRroi $
SYdfYeSbhroi .
VdgZWaWccroi @asking
aXZeYZZYgroi @buying
ZZaagaZaXroi @correcting
hXaZYZbbYroi @cosmetics and hair
WXYaYjZeYroi @deleting
UYZdababeroi @family
WbYbZhdYXroi @giving money
hWfYbXYYcroi @times and dates
XXZcYiaaZroi @wages and income
YYYhYZaZeroi bay
WWZaXjadaroi bo
XYZeYZZYgroi bot
aabbYZhYXroi chi
aZhXZaabYroi cho
YcZYZYZZiroi do
XZZfZZZZfroi em
XXZZYkaaZroi go
ZYgaaZabYroi he
ZZZahXbaZroi la
ZahXaZZbYroi liet
XgaZYYbaaroi mung
YXbbYhbaXroi nen
gaZZcXaZYroi nha
YaZhaZYaYroi nhi
YYbZkZZZXroi sua
YZZagZZbYroi tien
YfYfYZaaWroi tong
XXaeYZbafroi troi
mWbaVZbbTroi vua
XWYaYmYXfroi xoa
iZYYcdYYWroll
lWaaXZaaXroll $
gYZZZZaaYrollers
gYZZZaaaYrollers $
fZaaZZaaXrom
gYaaYdZaXron
cVfhUYYXfrong
YYfeYZZaZrong .
gWZZYaaacroof .
gWaaYaaabroof fund
faWacWYZgroom
eWZZWZaairoom $
hWYYYabbcroom in
iYZaYZaaYroot
iYZaZZZZYroot canal
faZZYZaaZrope
gYaaZZaaZrope $
fZYdbbZZWroses
gXbaYaaaYroses $
kWZYWYYYhrot
hXaaZaZaXrot $
gXaaZaaaYrot mat
dhXXjWZYTroun*
dgXYiXZZTround
cgZZWZbaXround $
gYaaYaaaZround for
YXaagabbZrounded @repairs and services
YXaagabbYrounded up
hWYZXZaZerout*
gXYZYZaaeroute
fWYZYYaagrow
XlYfXYZZWroya*
fWaaZaaaYroyal canin
UlYfXZZZXroyalties
WlaZYZaaYroyalties $
fXZZeZYZYrrsp
WYgeZZZaYrua .
fSXZcdaXfrua xe
fWYYXeYZerubb*
XgaaZaaaYrug
WaYYXiYYhrui
fgYXYXYYdrun
mXaaXaaaWrun $
bhXYWXZZhrung
cfXgWaYZWrunn*
ahZZYZaaZrunner
fXYgZbZaWrunning
XZYZYcaagruns
YYYaZZbbhruns out
gbaaXbZaXruoc
hZXWlXXYZruoi
fbZaeYZZVruoi $
XcZZXZaairuon*
XcZZXZaairuong
chYYWYZYeruot
fcZZcYZZWruou
bfaaXZaaYruou $
hWaZZaabYruou ngo
WgZeYZaaZrush
dhaWTcXdZrut
gZaaZYaZYrut @insurance taxes and fees
WiaaZaaaYrut @savings and investments
iUeZZYaaZrut tien
WjZaZZaaYrut ve
gZaaYZaaXrán
ZZYYZaZahrét
XaZZZfYZerùi
hWbYWaeYarăng
XYZZiaZaarưỡi
hXZZYZZZdrớt
dYZZZZaZfrời
afZaYZaaXrừng
ZdeVVdbWes
kYZYaXYZasa
gYaaaZaaYsa @groceries
fXaacYaaYsa ot
jVaaYaaaXsac #
jXaZYZbaXsac $
cZhXXdaWZsach
gaWYcXYZesach $
edWYefXZUsach .
ZaiYYZYbYsach chi
VfZaZZZaesach cu
fXdaZZZaYsach giao
gXaYWdeYWsach la
fYaaZaaaYsach luyen
XXeXZaYbisach thang
acfXYZabYsach thu
gXabaaZbXsach tieng
gYYZYYYZfsafe
gcaaYZaZWsafe*
hcaaYZaZXsafety
WaaWnbhTVsai
XffZYZZaXsai gon
YZaZhabZYsai muc
WXZaleYWXsai roi
ZZaZkXXaZsai so
abZZXagZYsai thi
UfWWeXWeisaid
ZXaaiZZZasaid $
XibbXZaaXsaid keep
chbWbYaXZsala*
lWaaXZaaXsalad
jXaaYZZaYsalad $
dXgZZYaaYsalaries
aiYXcYbXasalary
diXZeYZZUsalary $
XcXbeYhZXsalary .
XiYZZbabXsalary came
YfZaZaaaZsalary credited
XmYYbaXZXsalary is
YhZZYabbYsalary march
XgZZaaZbYsalary of
VmWXbabbWsalary was
ZWXZWabcksalary will
hYXXadZYcsale
kTaaXYbbasale #
gUaacZaaXsale con
UjicXYYZWsale*
YgZZZaaaZsalery
XgZZZaaaZsalery came
UjhcXYYaVsales
YiZaZaZaYsales $
YZfbaZaaZsales .
aZgWZaaaZsales since
XjXYZabbXsales today
gXZaYdaaYsali*
gXZaYdaaYsalik
XiaaZZaZZsall*
XiaZYZaZZsallary
XiaZZZaaZsallary $
fXcaZZabZsalo*
WnZZYZZYXsalr*
XnZZYZZZXsalry
WnZZYZZZXsalry $
eXYfZZaaYsalt
fXaaZaaaYsalt $
ZfdabUVYgsam
ccXYXZZZisam $
faYZeYaYXsam .
VkccYYZaWsam @giving money
ZYYZaZacfsam @wishing and planning
XgaaZZaaYsam gave
XcVXZgfXcsame
ZdfYXfYYXsams
ZgaaYdaZXsams*
ZfaaYdaZXsamsung
gbXXfYaWasan
hWZafZabUsan #
kaZaUXaYcsan $
ahaaXZaaWsan bay
iWaZXabbZsan bong
aWbbXaabgsan cho
XfaaYabbZsan luong
XhaaYaaaZsan ve
jXZYcbYYZsand*
fYaYYaZZdsandwich
gbZaZZabVsandwich .
hWaaYabbYsandwiches
gXaaZaaaYsandwiches $
acaUhZYXdsang
ViZaZabbXsang ban
XfaZaabbXsang ca
YZYagZbbZsang chi
cXaaXZaafsang cho
cYYfYZaaZsang day
YZaZXZcZgsang do
XgaaYaabXsang duoc
VkgZYZZaUsang gio
WYXZkcaaXsang hom
YYaZiZYbZsang huong
hXabYabbWsang mua
YYYZlZZaYsang muc
XXZYWbaclsang nam
fddWXdWYZsang nay
XYYaiZbbXsang ngay
YcYYiYYYdsang thu
YXZZXZXansang tieng
XXaZhaaaYsang tiet
gYZaZZabYsang voi
gaWhdXZZTsanh
hXaaYaaaYsanh $
XTbbZWpTesao
UWdcUcjVesao .
ZaZaXakYXsao cho
aaYZYZibYsao con
ZYYWhZjZVsao de
ZZYaeZhXYsao ghi
bacXZZZYfsao hong
YXghZaXaXsao ke
aZYXYZgYfsao no
ZYYgZYYaesao roi
aaYaZagZZsao t
YaWXZanaXsao vay
ZTWbWXYfpsap
XRaYYaZaqsap duoc
bfaXbXVbcsat
VgdYZaZaasat for
ZgaaZbZaXsat vun
decXcbUXZsatu*
cebXbcVXasaturday
diXZYYbbWsaturday $
bgZZXaaaYsaturday i
YYTbZaVfmsau
ahYVXeZZcsau #
qVaZVYbYZsau $
eUXXceZYfsau .
WgaeZZZaWsau @gifts and occasions
TkaZXfZYasau @giving money
chaaZZbZVsau @loans and debts
WjbaZZbaWsau cho
YWZYababhsau co
XXZYZYajesau di
TTYYaYdcpsau dong
WkaaZabZWsau dua
acYhdYYaVsau khi
WUaYWbccmsau luong
SVWZZaccpsau mua
UgZZZZbaesau tra
gXaaZZaaZsauc*
gXaaZZaaZsauce
fYaaZaaaZsauce $
fYaaZabaYsaun*
fYaaZaaaYsauna
gYaaZaaaYsauna $
hXaaZaaaYsaus*
gXaaZaaaYsausage
eVXgVVZlXsave
kXYYYabZZsave $
XYdcYYYiXsave .
ZaaaZZZhYsave it
ZaaaZYZhXsave that
kTWeXYaeZsave*
hTWfXYaeasaved
lVZZZabbUsaved $
gXZZZZaaasaver
baVeXXaZhsavi*
WTYeXaZdksaving
VVaaZabbjsaving up
dgaZYaaaVsavings $
iWZddZYYYsavings .
UWYZXYaassaw
VXZaZZbbksaw a
cUTThafecsay
gWZZaZZacsay #
aVYZlYfZVsay $
aaZZYagZZsay it
aYZaYZaZgsay song
WcVWgZXWmsays
YYYYhYZZgsays #
XcZZgXZYdsays $
YYZZcZZbgsays the
kXaaYZaZYscal*
iXaaYZaaYscale
fbaZYZaaYsche*
hXaZZaaaYscheme $
cgZbcZXYXscho*
WkZZYaaZYscholarship
WlaaYaaZYscholarship $
gVaaZabbYschool club
gVZZdZaaYschool fees
hVaYaZaaaschool supplies
gVZaYaaacschool trip
fbZZcaZZWscoo*
iWaaYaaaYscooter $
WbZYYZaakscor*
WdZZXZaagscore
YYZZZaaaiscored
YYZZaaaahscored #
gZZZZZaaYscou*
ajVaXhXcTscra*
VfYZWiacWscrap
ZWZaZibZZscrap the
dfaaYXbYZscratch card
YYabXibYZscratch the
XhZZaabZYscratchcard
gXYdZZaaYscratchcards
bbZccVcWcscre*
YfXYWXeZfscreen
dVYdfaZaWscreens
haaZYZaaYscri*
hWZZYgaZXscru*
eYZZYgaZYscrub
gWaaZZbbYscrubs
dYZZZZfaYsd
SbYcWZYapse
TWaaZabbkse mua
aYZZZZZafsea
XZjXZYeZXsear*
XZjXYYfZXsearch
eUfccWWYcseason
XYgdYZZaaseason .
fYYYeZZbXseason pass
gUYZafZYcseat
hYabYZaaXseat #
aXaaYaaafseat $
hUaaYbbbZseats for
ZbaZYaZgYsec
ebTZedWaaseco*
dbUaedWcXsecond
jVaaXZaabsecond hand
iVaaYabaXsecondhand
XcZZYZaagseconds
fXaaYdaaYsecret @gifts and occasions
gaZYYZbbYsecu*
gaZYYZbbYsecurity
ZXlUVbhUdsee
YZfZZagZVsee @asking
YYYZZZdZhsee @feelings and greetings
bXfVWcdXbsee @times and dates
ZZjZZZZZYsee all
ZZcXZZhbXsee last
aYhXZYdZXsee my
ZahYaZaaYsee what
ZZYaZZZaisee you
gWaZZdaaYseed*
ZYaaZgaZYsees
XggYYZaZWsell
aYZZYfaacseller
ViZZXYaadselling
XgaaaaaaXselling a
YgaZaZaaYselling some
kYZacYZZVsen
aWZZZaacgsend
YaYZaagaYsend a
YcdYYYYZisend me
aYZYaaYagsend my
ZYeYYZYbfsend the
gaYZYZYYdsend*
iVaacZaaXsens*
blYYXbXYZsent
blYZcXZZUsent $
jWYYZaabYsent .
fXaaZabbXsent anna
WfaaZZabZsent her
WjaaZZaaYsent his
SrZaZZaaUsent me
gXaaZaaaYsent mum
jWaaaZbbVsent my
ahYaWXaabsent the
aXdZYZYagsent to
eeWYTcYZfsep
gVYZYYZZisep $
VkZZZaabWsep cho
UnaZZabbUsep thuong
VgZZZZbbcsep tra
ZcZYZZhaXsepa*
aZYYZahaYseparate
XWefcYXZcseptember .
gdXYdXZZaservice
geYZaZaaVservice $
fXaaZaaaZservo
YgZZdcZZWsess*
dYTZiVbXgset
ghZZWZZaVset $
WiaaYaabXset @times and dates
VVaZXZeakset a
XYaaiZaaXset it
mTYfXZZZYset me
hXaaYaabXset of
XYYYjYZbbset the
gaZZYaaaYsets $
akXYbYdYVsett*
amZZWZaaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
dfZZXZZZash
hWZZYaaacsh $
eWZZYZaZfshak*
hXXadYYZdsham*
iXXbcYYZashampoo
gXZZYZZbcshampoo $
ffUbcWcXYshar*
cfaZXaaaWshare $
gaYfVZZbXshare of
gWaZZbabYshare phong
YcaZgZZZXshares $
fYaaZZaaZshaw*
fYaaZZaaYshawarma
WeZVcfVccshe
UjdYbdZZUshe @giving money
YhZZZZbbYshe @loans and debts
WgYaYeaaYshe paid
YgaaYZbaYshe sent
WbYYcbaZgshed
hXaaYaaaXsheet
hXaaYaaaYsheets $
fXaaZaaaYshelf
faZaYYbbXshell
gWZZdZZaYshelter
ccYYXYYgbshes
ZfUadXYZfshift
ahaaWZbaWshift $
WfaaZaaaYshift x
aYYXZaabgshifts till
gZYXeaYXbship
haZYeYZZVship $
bWXXeeXYfship .
haYYWYZZdship*
gXZZYZaacshipping
fWaaZaaaYshirt for
hYaaZZbZYshoe
gZYYbbYXbshoe*
gZYYbbYYashoes
iaYZUXaZeshoes $
fYZaZaabYshoes for
XgYaYdaZYshoes i
gXaaZZbbYshoes were
gXaZXabbZshooter for
geYXbXaaWshop $
XYbfUacYgshop .
jTaaZZbbZshop for
TjZaYcaaZshop hoan
WfaaZabbYshop on
gWaaZZabZshop rent
cbfcYaWWashop*
fdgWWdYYVshopee
gbXZYdaZXshopee $
TlYaYbaaZshopee hoan
WcfYfYaZWshopping .
dYZZYhZZYshot
ZYZZZhaaZshot of
SVXVpecXeshou*
STYWqZdZfshould
UXZasYabUshould be
eWYaWYZbhshould get
ZaZaiaZZWshould have
WaWXTZgaoshould i
YYZZjZaaYshould read
XYaalZZaXshould say
ZZZbXhabYshouldnt
YYZbXhabYshouldnt be
YhZZYcaaXshov*
ZcmaYabYPshow
gceXVYabWshow $
ZahWaZYbZshow .
gWZaZZabashow but
WjWYabacZshow dam
ZZfYaaabZshow everything
WWheYYfbUshow me
ZZfYYZbbZshow only
ZYkXZYZaashow the
ZYhWbaZbZshow what
dZXXagYYbshow*
XhZaZaaaXsick pay
ZiWgVYYYcside
XWYfZZaafside .
VjYgYZZaWside @work done for others
WjZZZaaaYside gig
YgaZZaaaYside job
iXbXdYXYbsieu
iWYYdcZZWsieu am
hYbYeWWYdsieu thi
abYYcXfYbsign
YfZZXZfaXsign in
YYZYZZfadsignal
aZZYaagaZsignal .
WiXYeaYZZsigning
jXaZZaaaYsili*
kdYZWbZaUsim
gZZaYaabXsim #
fXaaZZaaZsim card
iVZaZZabZsim du
UZlkXWWYasinc*
UYlkXWWYasince
YYfZaaabYsince christmas
ZZZiaaYaXsince i
ZZfZZaabYsince last
YZiaYZabYsince monday
ZZgaZaabYsince spring
YbgcYZZaWsince the
fcaZXcZaXsing*
gaaZWYaabsinh .
iWaaYaZbXsinh cho
gbaZZaabUsinh gioi
WXYYZaaansinh nam
iVaadZaZWsinh to
iXZaZaaaYsink
jXZZYZaaYsip
iYZZZaaaYsip $
gaZabYaaXsis
deZXVaWddsister
hXaaXabaXsister was
fWaaaaaaYsister with
dWaafZaaXsisters
XfaaZZabZsite @wages and income
ahbbacYYUsitt*
jVYZaeZZXsitter
hWZaYZbbYsitter $
VkdbZYZaWsitting
XgZaZaaaZsitting $
agZZYcaZXsiu
kbYYXZZXasize
jZYYYaZZbsize #
fdaaYYZZYsize $
hWaaZaaaYsize l
gdaaYZaZWsize m
gYaYbYYZbsiêu
haYYYdaaWski
gWaaaZaaYski pass
fZXXgeYYVskin
iYZaYZaaYskin $
fXZZYZZZfskin*
edXZVWXlXskip
YaZaYXZiZskip it
gXZZaabbYsky
gXZZaabbYsky sports
dfXYZXXXhslee*
WdZZZZYZisleep
XYaaZaZahsleep .
WhZZdZZaXsleeve
iXaaYaaaYsleeves
YbZZXYaZjslep*
YbZZYYaZjslept
XaZZZaaafslept #
hXaaYaaaYslid*
geYbXeYXWslim*
gaZcZYZZYslimming
gZZZdZaZXslip
gfZaXZaaWslip*
chZaXZaaVslipped
VjaaYaaaXslipped me
gWaaaaabZslippers
XgYZXZYZgslow
YZZZYZcZhslow*
gXaaZdZZXslus*
faYYYYYZgsmas*
YYZZaZYZjsmel*
ZYZZaZYZjsmell
XZXhZXYYjsml
gXaaYdaaXsmoke
hYaaYaaaYsmoothie $
dXZaZZfaZsms
gZXaZXZZesnac*
gVXaaYZZesnacks
gWZZYZaacsnacks $
dgZZYYaaXsnow
XVaefeZUcso
gbYbgUWYbso #
bYZTmaXXcso $
VYZZgfXXeso .
gYaYYYbXfso @asking
dVYZdccYbso @correcting
XaZZWmaZYso @deleting
UcXdgacZVso @receiving money
VXebeYcYbso @times and dates
XYbahZaaYso change
XfYXeYgaVso cuoi
ZZaZYhaZZso delete
cXZYWZYbkso dien
XedkWWWYbso du
VZgkWXWabso far
ZajZZZZbWso hom
ibdXUUaZeso i
aYaafZaaYso its
WXaZjZabZso make
hWaaYZbbYso mi
XXaZXYcZlso nha
XXZZYfYahso ra
YZaaZgaZZso remove
XYeahXaaXso roi
ZZXiZaZbYso sanh
hXeYXXZfVso sinh
YYZaYhbbYso take
cWfkXYXaVso thu
TXWckdiXUso tien
YjZXWbbbYso tiet
XjaZXYbbYso trung
ZZdhZaVcWso voi
gcYZWcZYbsoap
hVaaYYaabsoap $
UjgYWXZZesoat
WibaXaaaXsoat ve
biZZYZaZYsoci*
XiaZYZaaYsocial
gYXYacYZdsock*
iTYYbbZZbsocks
jWaaYZaaXsocks $
fYaaZaaaYsoda $
bhZaXYaaXsofa $
bZZZYZZbgsofa .
afZacZZaWsoft
gVZadaZaXsoft play
bWZYfXYYisoi
agZZcZZZXsola*
bgYZcZZZYsolar
RsbZZYabVsold
UkaaYaabXsold #
RpZZXaabXsold $
UkaaYaabXsold a
XgaaZaaaZsold eggs
TnZZZaabWsold my
WfaaaaaaYsold old
XgaaYZaaZsold one
iZZZYYbbXsold out
WhaaZaaaZsold some
UnZaYYbbXsold the
fYZZdaZZYsoldering
WdaafaZZYsom .
WiUaUacddsome
WfZZaZaacsome @baby things
XgaaaZaaYsome @buying
XgaaaZaaYsome @school and books
XgaaaZaaYsome books
YZaZYZZZjsome music
WfZZZZaacsome toys
YdWUZZibcsome*
UdYYYZeZgsomeone
VkabaaabUsomeone bought
ecXWWXjcYsomething
aaZZaZgZYsomething .
aaYYZafaYsomething @asking
dfXWcbYYZson
ZiYZeYaZUson $
YhaaZZabWson .
YYaaZabbfson is
iVaaYaaaZson lai
abVaUVghdsong
aaZZaagZXsong thi
XYYbZaaagsong toi
YXZaYZabjsoon
YXZaYZabisoon .
VbXXhcWdbsorr*
VaXXgcXdcsorry
ZfaaWYaXgsorry for
YZbbfabZXsorry it
bVYYgYYZisot
bXZYXaZajsot #
aXaaYZaahsot $
gXaaZabbXsot mua
abWXdXcXhsoun*
XgZZXZaadsoát
ieYYeWYYVspa
gXaaeYZZYspa $
WhaaYZbaaspace @rent and housing
WgaaYZbaZspace rented
XYgeYaaaYspai*
ebYYXZiZWspan*
dbYYYZjZWspanish
ZaZZZafaZspanish .
cgXdXdYYWspar*
agYdXcZZXspare
hXaaZZaaZspark
aXXXYXhdfspea*
YaYYYYhYfspeak
WXYZiYZYfspel*
YZZZgYZZdspelling
fQcjXXXYespen*
TVcjXYWYkspend
YXWaWbZbnspend $
VYWhZZbafspend more
YaZiaaYaWspend on
XZXYaabYkspend over
VWbmdbbXTspending
YZWhaZeZYspending .
YaWhZaaaZspending this
kRbfXYXabspent
lSWXYabbespent $
kYZYaaaaVspent about
kZWXbZcbVspent my
bXehYZZaVspent on
YaahaaYaXspent today
gWaaZaaaYspf
eYVeZZfXaspli*
WhZZXZYagsplit #
hcZZYZaaXspon*
iXaaZYaaYsponges
gXaaZZaaZsponges $
iWaaZZbbYsponsored
bffYXZZaXspoo*
YffXYZZaYspoons
bdYfYZZaWspot
dhYYeXYZWspot*
kVabYZaaYspotify $
XgaaYaaaZspotify royalties
gYaaaZaaYspra*
gYaabZaaYspray
fWaaZaaaZsquad
gXZZYYZZesque*
hYaaZZaaYsqueegee
eUbcWXaahst .
nUZaXZaaYstaf*
mUZaXZaaYstaff
jVZaYZaaZstaff @wages and income
hWaaZaaaZstaff wages
cfXXVcYYfstag*
cdYYWYZZgstage
bfYYYabbXstall .
XfdYZaaaZstall takings
iTYdVYZafstam*
hWaaZaaaYstamp
hTYdWYabfstamps
fYaZZaaaYstamps .
geZYWaZZZstan*
cgZZXaZZXstand
hXaaZZaaYstanding
YZYZZZZZkstar
VWZaTZcekstar*
VWbVVddfistart
YYYYYYddgstart .
YYZZZcZagstart @times and dates
dabfYZYaWstarted
ZYagZaZaYstarted .
XWXYYZealstarts
YZZZZaYbhstarts @times and dates
afUjUWWcestat*
ZhaZYZaZYstate
WhaZZaaaZstate @savings and investments
VhaZZaaaYstate @wages and income
WhaZZaaaYstate pension
ZbXcXYYahstation
edXiYZYXWstats
ZgWiWYZaWstay
YaXbfYYYestay*
YdZZgZaaXstayed
YYZZYaaaistaying
YYZZYaaahstaying in
gadZWeZYVstea*
hWZaYdaaXsteak
hXaaYaaaYstee*
hXaaYaaaYsteel
ZWYZZaabistep*
bXYZZaaagsteps
iXaaYZaaYster*
iYaaYZaaYstet*
hXaaZZaaYstethoscope
dgYYdYZaVstev*
kVZZeYaZWstic*
gXaaZaaaYsticker
hXaaYZaaYstickers
gXaaYZaaZstickers $
hXaaZaaaZsticks
VVYbVVbhnstil*
VWYbVVbgnstill
UXZaZaaamstill @loans and debts
VXZaZYbehstill @wishing and planning
ZXZZZaaZhstill has
YXabZYaahstill hasnt
VXaaaabahstill need
WXaaZaaZjstill owe
VZZaZaaahstill owes
WkZaYZaaYstip*
XmZaYZaaYstipend
XkZaYZaZYstipend $
XfaaZaaaZstock photos
gXaaZaaaYstocks $
gbZZYZaZYstok*
hbZaYZaZYstokvel
abWWWVVtdstop
ZYYYaYYpWstop .
ZbZaYaZZgstop @buying
aaaZYZZgYstop @correcting
aYZZZZZjXstop @feelings and greetings
ZbZaYaZZgstop buying
ZZZZZZZiYstop stop
ZZZYZZZdhstop the
dVfXXXYfdstop*
fVaaZZaadstopped
YZgYaaaaZstops
eddVWbcWbstor*
hcZZYZaZXstorage
fdYaYZaaYstorage unit
gWaaZaaaYstore $
daYZXZZZgstory
igYYaaYYUstra*
hXaaZaaaYstrap
dfceUWYYbstre*
ciYZYZaaXstream
afXYYZZZfstreet .
haVXahXWbstri*
ZbYaXiaYYstrike
YZaaYgaZastrike the
iXaaYZaaXstring
iWZZeYZZWstrings
gYaaYZaaYstrings $
iXaaYZaaYstrips
hYaaYZaaYstrips $
hXZaYcaaXstro*
dcYZZYgZWstuc*
dcYZZYgZWstuck
ZZaaaZgZYstuck .
adYagaZaUstudent
XfaaYaabYstudent $
VhaaZaaaYstudent finance
WhaYXYYafstudents
jXZaWcaaZstudio
gVaaaaaaZstudio #
bSiZcbdVastuf*
bSiYdacVbstuff
kWXZWgZaXstuff $
XZhdYZZaXstuff @asking
YYbYaYgacstuff from
XagZZaabZstuff i
YaZahaZaYstuff to
gWZaaZabYstun*
gXZaaZabYstung
gXZaaZabYstung $
begTaZdWYsu
ehYZXZZbWsu $
dXfZYYXZesu .
WeXcXYZbgsu @health and units
WgXZXZZbfsu kien
WgdYZaabXsu thang
eYXalXcWVsua
lYXZgZXXXsua $
cYbWbVeWhsua .
YZXZhadZYsua @deleting
aaXegYZaWsua @giving money
YXaafaaaZsua @rent and housing
haVWfXfZVsua @times and dates
ZfaZbYaaYsua ao
UfZefYZaXsua bo
jYaZZYXZbsua bot
XXaaiZbbXsua ca
baZZgZabWsua cho
dWZgXaabYsua chua
VWaakabbYsua con
hXaaXaaaZsua dau
WXaZkfZYWsua di
cgaaVZZbYsua dien
YXZagaZaasua ghi
YZYaiYbaYsua gium
XYZaiYbaZsua ho
YZXaiWgZYsua khoan
dUaajYZYZsua lai
WVaZlaaaZsua luong
afbaXaaaYsua mai
naYXVYXZdsua may
WYXYkYgaWsua ngay
gbeZWZZaXsua ong
YYZYgYgaXsua so
XZaagZabYsua ten
eVhZWZabYsua thang
VWZamZabXsua thanh
VVaalaabZsua tien
WXaaiaabZsua tra
eddbTaXYcsua xe
aaVafWXYjsuat
eeaaVabbWsuat $
fYgYVWXXisub
gdZaXZaaXsub $
jcZZXZaaXsubs
hcZZXZaaXsubs $
gXiYXXXYcsubs*
mWZaYZZaXsubscription
lWZaYZZaXsubscription $
ZZiZaZYaXsubscriptions
jXaZZaaaWsuc
iXaZZaaaWsuc khoe
fXaaZaaaYsugar for
hYaZYZaaYsui
gbZaaYaaWsuit
iWaaZaaaYsuit $
fXaaZaaaYsuit for
XeWkaZYZXsum
aZXhaZZaZsum of
ZbdlVWbVZsumm*
XYWoZZXXdsummary
YYYmaaYZXsummary .
XXfeZYYacsummer .
eafXYZZaXsun
hXZZYeZZYsunb*
XfcWgaUaasund*
XfbWebUabsunday
agYZeYbaVsunday $
bUdVebXbcsunday .
hXaaZaaaYsung*
hXaaZaaaYsunglasses
dXZaYfaaYsunnies
jWaZXabaYsuoi
fYaaZZaaYsuon $
cdZYXXZYhsuon*
beYYXYZYhsuong
gXaZZZbbYsuong $
XYZaZaabgsuong mu
fbfYYZZZWsupe*
gUfabZZaWsupplies
hVbYYZabbsupplies $
XYYYYYfahsure
agXdXXZYcsurv*
XgaaZaaaZsurveys
gYaaZZaZZsurvival
hWaZYaaabsushi $
ZaXacYYZgsuất
laZaXYZZXsv
jZZaXZaaXsv $
adZZXYZZfswar*
ZZaZaaYZfswea*
fdYcXbZYWswee*
gXaaYbbZYsweets
agZaYZaaYswep*
agZaYZaaYswept
gXbeYZZaXswig*
gXcdXZZaXswiggy
gYaWZcZZcswim*
hYaWZbZZcswimming
hWZaYZaacswimming $
fYaZZabaYswimming was
ZeXYbXbXgswit*
adXYbXbXgswitch
ZaYahZaaYswitch the
YZaaYaZZhswitch to
XgaaZaaaYsyndicate @receiving money
YdafYaaaXsyru*
YdafXaaaXsyrup
aWagYabbYsyrup $
bYaZZZaZgsâu
gWabYaaaYsên
gXaZaZabYsăn
hVaYbXYcbsơ
bfYZYabbWsư
hVYadXZXdsạn
ZUZZXaZdjsắp
hYaaYZabXsắt
WYaaZaaagsẽ
XYYadbaVhsố
bXaZYaaagsốt
WegUTgdWcsổ
gXaZZaabYsở
fYaZaaaaXsức
YXfWZZdaesử
iaacXaXXasữa
WcggZZaUXt
ZfZidUVYYt #
YeidXVYZZt $
dWWfZZZbdt .
eVgedWXaVt @giving money
ZZgcZZZaYt @groceries
aXYgaZbbYt @health and units
aYhXaZZaZt da
YYgcZZZbYt tieu
gWYYcdZaXt tra
YZfYaaabat xem
WbgcaYZVdta
kaZeWXaaVta $
TTkfUZZagta .
UiaaZabbXta @buying
UdZacdZZbta @giving money
XfaaZbaaYta @refunds and paybacks
XfZaZaabYta duoc
ZfXYaWaYhtabl*
YgYYbYZZftable
XgaaZZabXtable .
XUabZaabitable for
XZZcYZZaftables
gVaaXZaadtablets
jWaaYaaaWtablets $
gXabYaaaYtabs
ZgZaYZbaZtac $
VXXdhYjZWtach
WXYgiZYaZtach ra
ZZZXaagaZtach tien
dWfWeXeZWtag
efTgTVcVitai
heaYXYaaXtai $
YYYgYgYYatai .
gVWXVVfXmtai @deleting
VgaaaZaaYtai @rent and housing
ZZYjXacZVtai chinh
cfVXTVeWntai khoan
gbaZZaZbXtai lieu
iSZYbdXYdtai nghe
UjaYYZZZdtai nha
YdaZYYaaftai xe
gYaaYZbaYtail
hXaaYaaaYtail*
RXVdXsZZbtake
YZXdXkZaXtake away
YVcYUkYbetake it
YYabYiaaYtake off
ZaZaYgZaYtake one
XWZaXqaZXtake out
ZZaaYkaYYtake that
ZWYdWpZZWtake the
hVcYbaYZbtakeaway
hWZZYaZactakeaway $
afYeYZaaXtaken
VfbebdYXXtaki*
VfceadYXXtakings
XhZZZabbYtakings $
XdXXXXjXftalk
ZZZZaafZbtalk to
bXXYbXdiZtalk*
fYYYXYefXtalking
ZaYYZZefYtalking to
XaYgYZZaftall*
edbYWcUcbtam
iVabZabaXtam #
jcYZbXZZXtam $
YkYZXZbaXtam ung
hXaaZaaaYtampons
XabWdaXXktan
VgXZbaYbdtan #
VaYZVYbbntan $
gcdZVeZYUtan gia
YbYYfaWYgtang
bfZYVYabdtang #
XiZZVXZagtang $
SmZYeZabVtang ca
iVaaYZbbXtang co
UdaZeZZZctang gia
XYYgYaZbetang hay
dTaYdWbahtang len
gbYZaYZZatank
fYWZVdeVgtao
gcZZZZaaWtao $
hXZZYeZZXtaob*
hWZaYeZZYtaobao
gcaWbYVYftap
jUZaYabbXtap #
ghYZVYbbVtap $
ZfcYeZZZVtap .
eTcXcbYZetap gym
kXZZXZaaYtape
iXZZYZaaZtape $
fYfYZaZaXtarg*
gYfYZaZaXtarget
gaZZYZaZZtast*
fbZaXaaZZtasting
cbbbSbeUetat
feZZYZaaVtat $
YagdXgXZUtat ca
bgaaYYaaZtat nien
gXWYabYdctau
hdXYcXaZXtau $
gXZaYdaaWtau .
gYaaZaaaXtau cao
ZiZaYZZbXtaug*
ZiZaYZZbXtaught
bYYZZZYZktavi
YZZZZZZZitavi .
ebcdcUVWdtax
iVaaYbbbXtax #
pUYZWaabYtax $
VfXYdYZZgtax .
VkfaXZZaXtax refund
hXZaZabaYtaxes $
gYdYddWXVtaxi
hcaXcZZYWtaxi $
gXaaYZbbYtaxi home
gYZaZZaaZtaxi la
bWZagZabYtaxi to
gXaaZaaaYtaxi ve
fXabZYbaYtaxi was
cdWZVdYeZtay
eiYZZYaZWtay $
bgZaYZaaZtay cho
aeZZZXXYgtay di
XgZaZZaaZtay tip
hXZaZZaaYtay trang
iXaZZZaaYtay voi
fYaaYaabXtb $
eZYSZcabcte
jTbaZabaYte #
dfbZeWbaTte .
dXZYXYdZhte @times and dates
jWYYdXZZctea
kUaaXZaabtea $
afVeYXgYXteac*
YcZYZZhZXteach
gWaaZaabZteacher $
WgXgYZZaYteaching
XhaZZaabYteaching .
hVaaZZbbYteam $
YZaaZgaZZtek
eaXcWWfWetell
XYacYYdYgtell me
gYacaZZZYtell my
baaYZZgaXtell you
ZcYZXZZZitemp*
hXaaZZaaYtemple
hXcUeZUUlten
iXaZZaZaXten $
YZaagZabYten .
ZZbZaaXaften @asking
ZZYZhcaaWten @deleting
aZXZZZXZlten gi
ZZYZhcaaWten khoan
gYaaZaaaWten mien
afaXbWZactenant
gZaaXZbbYtenant $
XgZaZabbXtenant in
TmZbXZbbYtenant paid
cXZdfYZZXtenn*
iVZZYYaadteo $
dUhfdXaYUterm .
afZZXdaaXterr*
gYYYeYYYctesc*
gYZYeYYYdtesco
hYaaYaaaYtesco $
eZTbVkWWgtest
lWaaYYaaXtest $
WaXZZfZZgtest .
bhafXVUXftet
ejZXWZbbUtet $
WgdWcWYZdtet .
ZXYZZabbhtet nam
WcYaYZZYktet nay
ZZZfZZYZctet toi
WgaZYZZactexa*
WgZZYZZactexas
aZYYXZYZltext
iYZYdZZZWtext*
kWZZbZZaXtextbook
fYaaYaaaZtextbook $
bZfecXUXbth
cXaiVZYZbth #
ccXZVZbbdth $
bUeYhXXYdth .
aahXZaZbXth ?
bXiZYaaaXth nay
ZZYafZaZath not
fWeXVgeYWtha
hWYZdaaaXthac
gVZZeaaaXthac si
ebbhXXYZWthag
XecgZYZZWthag nay
geVcYcXWathai
faZXWXaYgthai $
UkZYdYaaYthai san
ffcYVWYZctham
fWdaZZaaYtham khach
iVaaZaaaYtham quan
hWWhZaZVbthan
XYcgXYaYdthan $
iVViYaabWthan @times and dates
ZaWgaaabYthan last
YYcefYXYathan*
baegVZYYathang
bRljbcWaQthang $
eTafTXdafthang .
WjZYZabbXthang bai
kWYXYXZeathang chau
ZeXYYYaZgthang chua
habWWYZbcthang co
WhZcZabbWthang con
afXXYZhaXthang cu
WaYhYabbYthang cuoi
WVXieaabYthang dau
WlYXcaaaVthang do
VeZYhZabXthang hai
WhZYaaabYthang keo
gXZZYabbZthang lon
XhZYZabbYthang luong
dhWUWZbbethang minh
baWjaaXaXthang nao
febgVaUZVthang nay
ZYYYZaabhthang nhac
faceYYZaUthang ni
XYZcZaZafthang nua
iUYYcabbYthang phu
XYegYYXZdthang roi
SSYXWaddtthang sau
heZYYaaaVthang ti
XYXhZaaacthang toi
XWdYbaYbgthang tra
SdgcecaYTthang truoc
WhYYYeadWthang ut
TZXVsZYZcthanh
SWZZmYabdthanh #
MQabzZccVthanh $
YZZbhYabYthanh @gifts and occasions
YYaahZZbZthanh @giving money
YZaaiZaaXthanh @meals and snacks
aaZagZaZYthanh @times and dates
ZZZagZZbZthanh chi
jXaaWZbbXthanh hoa
XmaZUZbbWthanh ly
YYaahZaZYthanh tien
jibXQfZaSthanh toan
edXWVXXblthank
ccWXVVXhithanks
XYYZXYYigthanks .
hcXYcWYhTthao
gbaaXZaaXthao $
iWZdYZZaXthap
gYaaZaabZthap huong
SSYWhkVkbthat
WYeWhjXbSthat $
UTUVciYjgthat .
eVcUbZVffthat @asking
WXZZafZYhthat @buying
YYZabYbZgthat @clothes and shoes
ZaZbZhZYYthat @deleting
aYYZggZZXthat @meals and snacks
XYZZaYaajthat @shops and brands
YXfYYXbhXthat i
YYXefYYgWthat in
XgaaYaaaZthat nghiep
XXYYdcYkWthat one
YZabhYbZYthat ra
XYaaWZbbjthat shop
aaZahYaZXthat should
ZZaahZZZYthat to
eVVWccWefthat was
eZUUadadethat*
cYUUbdadfthats
kbaaXYaZUthats $
YYYZZfdeWthats not
WgYgVYZZdthau
WgaZZaaaZthau @giving money
XVZgYZaafthau con
bZXZeZWYgthay
TkXYmXZZVthay $
cWYgYgZZWthay .
hXaZYabbXthay binh
hXaaZabaXthay bo
iWbbXZbbWthay bong
iXabYZabXthay cai
hXaZYaabYthay day
bWbbZZaYgthay doi
ZUaaXaabithay khoa
iWaaYabaXthay lop
deaaWbaaUthay man
lUdYXYZZbthay nhot
VcYZXcaahthay tra
fYeaYZZaYthay xich
YafVclUXZthe $
WafcTSechthe .
ZdbbVafUcthe @asking
UaddZZVbfthe @baby things
cbWdddZcSthe @buying
ZbdcfbVWYthe @car fuel and parts
bZbZfgVWYthe @clothes and shoes
VfWYbdcZbthe @correcting
YgXXfdXdUthe @cosmetics and hair
YcadffXYTthe @drinks
VgUXeYdeZthe @electronics
fbXXacYYcthe @feelings and greetings
ibYaXcZZWthe @friends and flatmates
abdXZceYVthe @giving money
XaWagdWdYthe @groceries
bZdaUeeWZthe @health and units
UgbbYbVbethe @insurance taxes and fees
hVZdcYZaXthe @loans and debts
WgaXhgWbRthe @meals and snacks
gUXdabcYcthe @refunds and paybacks
aYdefWZXZthe @rent and housing
dZXcdfZZUthe @repairs and services
bZadfZWYZthe @selling and takings
bdZfbaZYVthe @shops and brands
UfYdgfYYTthe @sports
VfYXaZdXgthe @subscriptions
badbddXYUthe @times and dates
bddWfXbYWthe @tools and materials
aaZaffVWbthe @transport
bcZZfZaXYthe @travel
bTeWheaXXthe @wages and income
gdVVWeXZfthe @weather and sport results
ZfaaZZZZbthe account
YZYZhZacXthe amount
XdWYbWeYithe app
abbcVXYdethe baby
ThZZXbYcgthe bank
YfZZYZabathe bbq
ZYYcZZXaithe best
bgYZXaeaVthe bet
gXYYZZddXthe bill
dYXZgYaaathe boiler
WdZZWeZZfthe boss
gXZXbcYZcthe bus
WgZaZZabYthe candles
fbYXccXYathe cao
eZcbbUYZbthe car
aaXXaahaYthe categories
WgZcZZaaYthe chair
cfbbWYaaXthe change
gXZaZZabathe charity
bXYZgcZaXthe chemist
gXaaZbaaXthe cinema
gYbbYVZbdthe cleaner
XgZaYYYZfthe co
ZYYYehaaWthe coffee
XgYZYdbaYthe company
YefYWZYacthe council
ZbZZYahZXthe currency
XdXhZYabYthe damage
YZXYiZgZXthe date
acYZbXZZgthe deposit
jXbaXZabWthe dien
ZdXXZagbYthe difference
gWYZZbaaathe doctor
ZXdgYZaaYthe duplex
XZWciiZYUthe end
XZZacgaZYthe entry
aaYXaaXaithe exchange
fXaaZaaaYthe farm
gbXacbYZVthe flight
WdYahYaaXthe flowers
gVddXbYZXthe food
ZZaafZaaZthe fuel
bgaaYZaZYthe gate
hVaaYaabZthe gig
gWaaZabbYthe girl
gWaaYaaaZthe girls
gWaaZZaabthe grandson
WXbYiabbYthe groceries
hZZaYZabXthe guy
ebdbbcXXVthe gym
gWaaYbaaZthe hospital
eTYdZbYZethe house
gZYaYaZaathe internet
YYXYfYiZYthe jars
eXYbXYYahthe job
bfYaXabbXthe lady
YaaZXZcZfthe language
WUhbegUaYthe last
WfaaaaaaZthe leftover
YYgXYhcZWthe list
agZaXZdaXthe little
hVZdZZZaYthe loan
WgaaZaabZthe logo
gaaZYYabXthe machine
ZfcdWXYZZthe market
WXaagZbbZthe meal
aUfXZfYZcthe money
cfdXbbYaUthe month
aZVjaaYbXthe most
XXZfXYpYTthe nao
WhZZYbZabthe neighbours
gWfaWaaaWthe nho
YZZZhcZZXthe note
ZaZaYZZYithe notifications
YYXfdYYabthe numbers
WZccfdXXZthe one
XgaaYaabXthe open
YaYYfdYZbthe other
agZaYZaaYthe pair
UeWYdZdfXthe phone
gXZaXZbabthe plate
cVfZdWXccthe plumber
eYZZYagZXthe pound
YaeYXYaahthe pram
iXaaYZadWthe price
ddXfaYZaVthe pub
fZXeYaYbXthe quarter
WgZZYebaXthe rain
aaYgaaYbYthe red
YbfVgbWZYthe rent
ZXgXdZabZthe salary
VeWYWefZcthe same
YhYddXZaVthe school
eaYfWbbaVthe shop
gXYaZabbZthe shopping
egZZYabbTthe street
gXaZYabbYthe tap
YagZcZYaXthe tax
ZebWfeYYVthe taxi
gWacZZaaYthe team
aeZYgYaaWthe till
bXYZibZaYthe tip
YZbZfYabZthe tips
kXYeTYcbWthe total
XgZZdZaaXthe twins
iYaaYZaaXthe viettel
WgYcZaabZthe village
gWaabcaaXthe way
aaXXbaYbithe weather
iabZVXZaathe weekend
YYdZZfZaZthe wreath
hYViYZZbWthe year
abdYgZYZYthe zoo
cfYYhYZZVthem
bfXXbdYZYthem #
ciWUhVWdXthem $
cWdUbfUdethem .
fXaaZaabYthem @clothes and shoes
gXaaYabbYthem @drinks
aZbaYZYZhthem @family
iZYYWYeaYthem @giving money
iWZaYZbbYthem @meals and snacks
VlXaUXgbZthem @receiving money
UiYZWZfaathem @wages and income
XcZaZYZafthem a
jXYaaYbaXthem an
YWZaYfaZethem back
gZZcZZaZXthem bao
gWZZeYaaXthem ca
nWYXYaeaVthem chi
afZaYZabZthem cho
ZWYhfZZaXthem co
XhXdYadaWthem duoc
imTYQahYTthem khoan
fVZZdaabYthem ly
fYaaZaaaYthem nuoc
ToYYVZgZXthem thu
VhZZdZZaZthem tien
fWZZdZaaYthem toan
eXZafYaZYthem ve
dUXXcYZhethen
XYXYfYYiathen .
gXaaZaaaYthen a
ZbUhaXhWYtheo
iWaZXZabZtheo $
baYgXXeaXtheo @times and dates
aYYgaZdaXtheo tuan
YYWkZZcaXtheo tung
cYZZYYaaftheo*
gXYZXaabethep
cTeUaffVdther*
gYYZbYYadtherapy
hYZaZZaaXtherapy $
aUeTYggVethere
hbZbYZZaXthere $
bVdYcaaZcthere @asking
cYbZXhZaXthere @times and dates
ZaXZZYkaZthere a
hYZbYZabYthere are
VZZYYZabkthere too
aZYaZhZbYthere twice
XYZafYabcthere were
ZWYYYZfahthes*
gXZaYaabYtheu
VgYZdeWWdthey
aZgZYZZbYthey .
WhaaZZbbYthey @buying
bgXadcZaTthey @giving money
lVaaYYbbXthey @insurance taxes and fees
beaZbbZZVthey @receiving money
XgZabeaYVthey @refunds and paybacks
ViZZYfaaXthey @wages and income
WaXYXeaYjthey @wishing and planning
lUaaYYbbWthey charged
TgZZfbabWthey gave
gZaaYZbaYthey got
aYaZgYabXthey only
VhZaYcabYthey paid
VfZadcaaWthey refunded
cXZaYZaafthey said
WXZaYYbZkthey want
UcWadcXecthey*
YhdiWXYZUthg
XgeaYaZbWthg #
WgZfYZZaXthg nay
baYUVUnYgthi
XhXYZaYadthi #
geWZUYXZgthi $
gXeYdYXZXthi .
YZaaZafbXthi app
abZZYahZYthi bam
iWabZaZbWthi bang
hXaaaaZbXthi chung
ZbZZYaiaWthi co
WaaVbaYbjthi con
hXaaZaZaXthi dau
YaZYaaXahthi duoc
ZYXZZYnaXthi ghi
ZZXZZZjaYthi go
hXaaZaZaXthi lai
YZaZaaiaWthi lam
ZagWaadaXthi sao
XXZbXYbbithic*
YYWbiYbWethie*
jXZZYaaaYthien $
bXaafZabXthiep
bXaafYabYthiep #
WfVejWcYVthiet
XjZYXaZbZthiet ke
YXWdkXeZXthiet yeu
XWYZfbcWgthieu
VaXYhdYacthieu #
YWYXgXYakthieu $
XZaaiZZaXthieu so
WjZZXcaaWthin
WZdUabgZcthin*
jceYWXYZWthing $
WfccgXWcVthing @asking
XZYZiaaaZthing was
aWjVaWlXWthings
YZgYYYgZathings .
XZhYZYfaXthings @asking
aaZZaZgaXthings from
YZhYZYeaXthings i
bYYZcbVZgthink
YaaaZaXbgthink $
UWZaXYZdmthinking
VXabYZaYmthinking about
gaYYXYZZfthir*
YZddUYceYthis
VXUUXcjmbthis .
icWYWbZaZthis afternoon
ZZYYaZhYcthis app
aaXXabhaXthis for
feefQcTYZthis month
edYXVdYZdthis morning
YXfcaaYbYthis quarter
aYbgaaYaXthis summer
XXggZZZaXthis term
ZaYZaahaYthis thing
bWXbgcYYcthis time
ZaYYaaaagthis to
ZaYZaZaafthis too
bcecbbUWathis week
XYehZZZZXthis winter
YZZYZZbahthis with
ZaZYabgaYthis work
aZZYZaiZYthis works
XYhiXYWZathis year
hWZcXYZYethit
gYYZcYZZbthit $
gYaaZaaaYthit ba
hXaaZZbaXthit bo
bUaaXabbgthit heo
XdXbgYbZXthiết
aUYcdbaXgthiếu
haWZdYWXftho
cZaaVZaaftho #
kaaZWZabWtho $
hWYZXeZYbtho .
XfadZaZaXtho cam
dfaZWZbbWtho ho
gYdZbYaZXtho phu
gVZZYaabdtho sua
bbVXZabhZthoa*
fZaZeYYaXthoai .
UgaaYZZafthoai cu
YYZZYYYoYthoat
VSUWlaUrbthoi
gXabYaaaYthoi #
UWaarZbYWthoi $
XZUZhYVjcthoi .
YYaagZacXthoi @correcting
YZZaYdZgXthoi @deleting
XZZZbXYjbthoi @family
YcaaXZZgbthoi @feelings and greetings
ZZZaZaagXthoi @household things
YaZZdZZgXthoi @times and dates
XXZaYbakYthoi bo
ZZaZYZZiYthoi chi
XYZZdZZiYthoi co
WYZZeYYjZthoi con
WXaafYZjWthoi de
feaaWZaYYthoi du
ZZabWhYcYthoi dung
YZabdZYhXthoi em
YYaaXXZiethoi khoi
ZaaaYYXibthoi khong
gYZZaYYfXthoi ko
XXaZaYZhdthoi nha
YYaZXYZiethoi nhe
kZaaWZbYXthoi noi
XXbaiZbaYthoi sua
ZZaaXYajXthoi thoi
aZaaYhZbXthoi xoa
bYThbZaVfthon*
bYTibZbVfthong
fXaZXdabYthong gia
XYWnXafYWthong ke
cWeWbgWeWthos*
cVeXagWeVthose
ZZZZZZZjYthoát
dicXeWYYTthre*
lVaZXZaaYthread
fXaaYaabZthread $
dicYcXYYUthree
faZaYaaaZthree .
ZafaYZZaZthree things
WgZZeZabXthrew
gcZaYYaaXthri*
fXaaYZabZthrift
bdZeYhWVXthro*
fYaaZZaaZthroat
agZZYZabYthrough $
YZXgfYYaXthrough on
XhZZZZbbZthrough the
dXYYYjaZYthrow
YYZZZhaaathrow out
fcaZWaaaYthru $
XfZaZaaaZthru .
XddfcbYWVthu
cVfVacWcethu #
ehYUceVZXthu $
aVdbiZZXYthu .
gXYZcZaaYthu am
aZXgaaadXthu bao
XVgnWYaaVthu chi
XgaZeXZZYthu chu
YXfeZYZbZthu cua
XfYeZbZbXthu dc
UgefXaZbVthu duoc
iZcdWVYaYthu hai
VhZZcZabYthu hom
ViZYZZbbZthu lao
ZYabZZZZhthu may
YZYfZaaabthu nam
bZgWaaYbZthu nao
WgdeeWbVUthu nhap
VkaaZaaaXthu no
gWhXXZabYthu phi
WgaZZdaZYthu quy
fXZZYfZaYthu thai
WXdgYdYaYthu thang
UoZYVYZbcthu tien
cUggbXXaWthu tu
aZYYhabbXthu vay
XgYfXaabWthu ve
YZYgYZdaYthu voi
jWaZYZbaYthu y
ecUZeeWWbthua
WeYYWZbbithua #
cbXXgeaZUthua $
XaZZegYYYthua .
gWaZYeZaYthua bai
lVaaXdaZWthua do
ffbYWZZaWthua*
fXdaYZaaYthuan
dhXYXZabYthuat
aiXYYZaaZthuat $
YfaZaaaaZthuat duoc
cYZZgVWccthuc
XgZZcZaaYthuc @tools and materials
iYdXaYYZZthuc an
bbZfYZaaXthuc pham
YZaaiYbYYthuc ra
efaYcdXZSthue
XjYZcYbbVthue #
gXfYZZaaXthue cau
UYbZjabbXthue con
WhZbYZbbYthue dong
hWaaaZbbXthue ghe
gVaaZaabYthue mau
hWaaYZaaZthue mon
jUabXaabZthue nguoi
chYaZYaaWthue nha
mSYaYYabbthue thu
SmZbYZbbYthue tra
gXaYZaabYthue tro
XgYaYeZaYthue vay
egXdXYaaWthue xe
VbWWgVWncthui
WeZZfXYfWthui .
gYYXbYbWethun*
gZYXbYcWdthung
eUaadZaabthung #
iWbaYZbaXthung $
hYaaZYaZZthung cong
cfaaaXWYcthuo*
gZdXcYXZZthuoc
hWZaYabaYthuoc cam
aVgZfYZbYthuoc cua
hWYaZabaXthuoc da
fXaaZaaaYthuoc dau
fWZZXYbbethuoc ho
gXZYZabbYthuoc huyet
lVZZTaabcthuoc la
hXZYaZbaXthuoc nam
hXZaYaabXthuoc nho
fWeZZaZaYthuoc nhuom
hWaaYaaaZthuoc tay
gYbZXabbYthuoc tru
YhWcZYXXfthuong
YgZaYdbaWthuong #
YhYbYXYYfthuong $
WicZXaaaXthuong .
XgaaYabaYthuong chuyen
XhZbXZabYthuong doanh
WiaaYaabXthuong du
XXaZZYZYlthuong ghe
VdaaXaaafthuong lai
WiaaYabbYthuong le
WiYZZabbXthuong nong
TiZXgZabXthuong quy
WhaaXaaaYthuong them
XbbUiaWXgthur*
bfZaXaabXthurs $
XZYYfYaafthurs .
XabWhaXYfthursday
VeYaXabagthursday $
YXbZgZaaathursday .
fgcbWaYaSthuê
dYXXfbZYcthuế
gZbYaZYZbthuốc
RTZamaaagthành
VVaZXbkYfthì
XgaaZbabXthìn
WUVWjbWoYthôi
dcZWdXXYgthông
XfZZZaabathù
gaZZZXcYZthùng
kWZYYcaaXthú
bdZZWYZYgthương
WhYcbZZZathưởng
gbZaZZaaXthảo
RYZYVebcnthấy
agXVbZaacthắng
dfVUacYbbthằng
haVZXbcYathẻ
XXceWWiXdthế
dXYYXYfdathể
aYXiYadZXthống
YcZaZZZZgthời
YZaaYZaZhthở
WYXdhYeZYthụ
dXcVbbXbcthứ
VfaZgcaYWthừa
fXeeVdWXZthử
XbYdgXYdWthực
caUbVaUhfti
ZaYhZaabXti le
YhaaYZabYtia
gaXgXYYaXtich
fZbWcaXYctick*
iXaWacYYcticket
lVYaWYbacticket $
fWZZYYaadticket for
fYabYaaaYticket to
hXaaZabaWtickets #
gcYaVYaaatickets $
iWaaYaabXtickets for
iVaaZaaaYtie
gXaaZaaaZtie $
YbcfUZVYjtiem
hWaaZabbYtiem #
hWaaZZabXtiem $
RVaaWbabqtiem do
VhYfYZZbXtien #
fhXcaaYZTtien $
VTfcaZcbctien .
XZZabefYWtien @asking
hbbbRebZUtien @buying
gbYWaYaactien @car fuel and parts
gYdZWXYZftien @cosmetics and hair
bcfWcaZZWtien @drinks
WdahYXYZatien @games music and films
gaWWccZZatien @gifts and occasions
bdZdcbaXTtien @giving money
eZVeaZaXdtien @groceries
eVYYXcZZhtien @insurance taxes and fees
dYXXWeZZgtien @meals and snacks
iVZYWabbctien @pets
cXYfbYbaXtien @places
ZhdYXZaaXtien @repairs and services
dVZYdegYVtien @savings and investments
fWeXXZdaatien @shops and brands
YdWaefdZTtien @times and dates
dRdWedYZdtien @transport
WeZfZYbaYtien @wages and income
WmYYbZYaXtien @work done for others
deYgUVZZctien an
gWYZXYabftien ba
WfeVfWhYUtien ban
hVYXXdZZftien bao
eVcYXbZZetien bia
bgZZZYaaYtien bim
iWaZYabbZtien bong
hbYXVcYabtien bot
hWZZYeaaYtien cat
cfZaWYaZatien chan
ViZeYZZaYtien chay
fUhfZcbWStien cho
ViaaZZZaZtien chup
QkZZbddXYtien coc
bfXZgWabUtien com
VfXbeeZYYtien da
VfYjXYabYtien day
ViZZZaaaZtien dich
ZZcUcaddXtien do
VeYYfYZfXtien dung
WceYZgYaYtien ga
gZdfWXYaWtien gas
XhZZZZabZtien giao
hbXYZZbbXtien giu
XdVdhdXZXtien gui
cgYbYYaaXtien hang
jWZZZaaaYtien hoi
ZYgZZcZaZtien hom
XXZXfffXXtien hui
WgaZYaabZtien huu
YfZYYZabctien karaoke
hWYaYYaactien khach
YiYZYXZadtien kham
ZgZZZZabXtien khoa
gWaZbZaaZtien ky
WlZhSeZXWtien lai
VodYWZZaXtien lam
gZZcZYZbYtien loi
daeceXYZTtien mang
YjcZWcZbVtien mat
VebbYYfaWtien may
YYfVYYdZftien minh
fUYdYYabdtien mu
dldZSYZbUtien mua
VlYdVeZaVtien mung
YgYcaaaaXtien my
hSbcdVaWetien nha
ZZVicYaaYtien nhat
YdZaXfXXetien nuoc
YZhXZabbZtien phan
fWaZXZZbetien phi
hbXXgXZaXtien phong
VgZdZaaaYtien phu
fXZaYaaactien pin
geYYWYaaZtien qua
fXZaYZbbbtien quat
YZYfZdaaYtien r
faZZYZaaZtien rac
fdXdWZZYbtien rau
TcYhbeYXatien roi
gWZZfZZbXtien sach
YdbYgZZaWtien san
dhWeXXXZZtien sua
XjaZXZabYtien tang
YZaZXZeYgtien te
WiaZXaaaZtien thai
UjaXfZabVtien thang
UeZYdXdZctien the
ZYYageZZXtien thu
XcZZdfZYXtien thua
ceYeUZaaZtien thuc
XffbZcYZVtien thue
daecXcYZUtien thuoc
WeXgdbZZUtien thuong
agZYWZaactien tien
UeYagfYZYtien tip
WgaaYcaaZtien tour
ZehWaWXZdtien tra
UfZZZZabdtien trai
aZgZaZYaXtien tuan
hZYdXcZZWtien tui
ZYfXcacaXtien vao
XYbdYZZZgtien vat
eVWgXcYabtien vay
cfcaUWZZdtien ve
fWdcdXYaXtien vien
ZgYaYYZactien vitamin
eZecVXYadtien vo
ZeeadbaXStien xang
ZZZZYiaaYtien xoa
dcVVbVgWhtien*
ccVUbWgXgtieng
fhZZaaYbRtieng $
WZYYbZcZhtieng .
eYYYWXhYgtieng anh
fWXXYadadtieng nhat
VaaagbabXtieng ruoi
fadXUWeXftiep
hVeZYZaaYtiep @people and firms that pay
hVeZYYaaYtiep khach
deWcgXXXXtiet kiem
cWfjVWXYctieu
kQUaVaZbktieu $
iVecUYbWctieu .
ZaUlbbbbTtieu bao
YaWhbbabWtieu cho
iZYeWaZZXtieu co
YXaaZaaahtieu de
XZmVabYbWtieu gi
gZaZXYZaatieu go
aaWfaabbXtieu het
XZjYZZabXtieu hom
YZXhababXtieu khoang
YZaiaZbbVtieu may
ZbWhZaYaZtieu nhieu
YZfYabZbZtieu nhung
XWXjWaaYgtieu qua
UbdgZZaaYtieu thang
ZYfdZaYaXtieu tu
bhXXYabbXtieu vat
fWYYaYYagtigh*
aYYYYZZahtight
gXZacZaaXtights
WhaaZZaaZtiki
ZgYZeYZaXtikt*
ZgYZdYZaXtiktok
ZgVgUbXbctil
XYYcZZZahtil #
cgZZZZaaXtile*
cgZZZZaaXtiles
WjZaXabbXtill $
XXYZYeaagtill friday
ZYgdZZZZYtill now
aYpVXZZWbtim
ZZhaZYZbYtim ho
XYobXWZaZtim khoan
ZZgZZYabYtim may
acdUZWYedtime
feZaXZaaXtime $
ZWWcaWZhftime .
fZcYZYWXftime @asking
dafYZZZaXtime @times and dates
dYcYVeWYftime*
cYdaVeWYetimes
cZZaYfZaYtimes .
aaWgbaZbXtimes did
ccZZgYZZXtims
cacYUbhVbtin
iVZZXhZZXtin $
YYXYZYibctin nhan
YfYZYYXYjting
YfYZYYXYjting ting
VZThddZabtinh
dfZYXfZYVtinh $
YZYYXiYeZtinh .
eYZYhZWXctinh bang
gYaZbaYaXtinh dau
WXZhWZbagtinh gium
ZZYlZZYaWtinh hinh
XYagZaaaatinh ho
baZaYhZWZtinh khoan
YZYgYXagXtinh lai
UWbZYZbantinh mua
ZaaZZhaXZtinh nua
fXZeeXZZVtinh ra
XXaahZbaZtinh them
XfYgXacYWtinh tien
YaZhZaZaYtinh tong
YaaZkaYYYtinh vao
gZZaYZaaYtins
eeZYfaaVUtip
hUXYfdYaZtip .
hWZZZZbbZtip for
XhdZYYabXtip from
bjZZWZZaYtip jar
XiabYaaaWtipped $
XfeYZZabWtipped me
hXaaYZbbZtipped the
UicfcYaUYtips
TrYZWZaaXtips $
UldZVbZYatips .
XhZZYaabYtips tonight
gdZZXZaaWtire
eXYYWYYeitire*
bXYYXYYejtired
YYZZZZaahtired today
hYaaYaaaXtires
gXZeYZaaXtith*
gXaaZaaaYtithe
gXaaZaaaYtithe $
cXefVYZZbtiêu
fXbYXYcYdtiếp
bYaYgaZaYtiếu
YcZdVZYZhtiệm
fXZZZZaabtiện
UhXhXeaYWtk
ZZZYZZZZjtks
YZYYZaZajtmrw
UYfdfVWWhto #
cYVWoWYYcto $
XgWgUWaecto .
daZbUWefXto @asking
YWXZeYZZjto @buying
jbXYXXgWZto @deleting
jTbdcXYYZto @family
dfYYeYZYWto @feelings and greetings
bVXbbXWckto @giving money
YfZZXZZYeto @health and units
gWYZdfYaVto @meals and snacks
fYaaYaabYto @people one pays
iWeXVYYadto @places
hUcXZacZcto @receiving money
fXZZYaZYeto @savings and investments
WXfikUYVYto @times and dates
YZZZfZYZeto @tools and materials
bUXbaZXcjto @wages and income
diYZVZgaSto a
hXXWVYjdYto add
fXfZYZaZYto anna
ZZaZaaXgZto ask
YXZaXZaakto buy
gXaaYaaaZto dad
YZXjYaaaZto date
ZbZYaZhZZto delete
fYdYXZeYYto do
YZaaYaZahto dollars
ZYaafZZaZto education
ZaZYaaWajto excel
fXYbYYaacto get
cYXZcfaXZto go
gYaaYaaZZto huy
fZaZXYdZato khong
XYcZkYZbXto last
YYaZXZdagto len
gXZaYaaaZto linh
kZZaYXaYYto log
XhaZZaabXto loi
fXZaZaaaZto maria
TiXdaXYdbto me
gYaaXZaYdto mi
kRcbUWXdgto my
YaZZhZZaZto necessities
aZhXZaZbato nhat
fXaaZaaaZto office
hWbbYbaZXto ong
bUXcXaXdjto pay
cVZaffZaVto pho
YYZaiaZaYto play
YZXYaZhYdto put
jYaaWaYaYto replace
dgZaWaaaWto roi
YaZYabaZgto save
gYacYaaaXto savings
bbdaVagYXto see
VaaXaabaito spend
YaaZfZaYbto that
hdYYcXVabto the
XYXdYYeYito this
ZaaaaZgYYto type
gdZZXZabWto ve
YZWYcaiYbto write
YaYYYZggXto you
abYZWZaahtoa
decYRfXWetoan
WYZaXYZbmtoan #
ceZZXgaaUtoan $
gUXeZaZactoan .
ZZgYZZaaZtoan bo
WiabXZbbZtoan lai
dgaaUZbaXtoan not
gWaaXZbbZtoan pho
VgZZYebZYtoan tien
bXZZZZaagtoan*
bWZZZZaagtoang
gXaacZZZXtoast
hebWTZZZdtoc
fWYZYZaaetoc #
mRdZXZaaatoc $
hVaaaabaXtoc .
SkaaZaaaYtoc cho
jWaaYaabXtoc do
dfZYaaUWftoda*
cfYYaaUWgtoday
emWYVYbbWtoday $
gcbZaYUXetoday .
iWhXWdZZUtodays
gYaaYabbWtodays a
gVZZYZYaftoei*
gVZZXZYahtoeic
iXaaYaaaYtofu
eZUgXYddWtoge*
eZUgXYddWtogether
gZXdYYeZXtogether .
VjeVVXfYdtoi #
hYeVbbWWdtoi $
WbYUceVdhtoi .
iVdYXYdaYtoi @buying
WXaYeXdZgtoi @groceries
XeafUZYactoi @times and dates
YYcXYYeagtoi @wishing and planning
XXZeYaZagtoi cuoi
fUccWbZYetoi da
YYfYcbXbatoi ghi
XYelaaXZTtoi gio
TjdeWXXYdtoi nay
XYZZYadaftoi nghe
jdeZabWYQtoi qua
UlWeUbacXtoi thang
XYaZcaaZgtoi thanh
ZgccWZZaYtoi thu
jXaYYabbXtoi vs
jWZaYaaaXtoi vua
jYYYYcYZbtoil*
jYYYXbYZctoilet
gYYYYcYZctoilet paper
XcYaXYZZjtold
YcZZZZZZftold me
hZZZadZZWtoll
hbZaYZaaXtoll $
gXaaZZaaYtolls $
fbXcVYYXgtom
lYYYWXZZetom $
YfZZYZZZetom .
XgYZYaaadtom @giving money
gWaaZZaaZtom back
gXaaZaaaYtomato
WWXXZaZgmtomo*
VWXXZaZgmtomorrow
UXXXaaaaotomorrow .
bZZZbgZZXtoms
lTXoXcXaOton
qUbYYabbSton $
XYYjaaabXton bao
YZZhaZaaYton het
XaYiaabbXton may
ZaZhZaXaZton nhat
YaZgZabaXton nhieu
gXaabZaaYtone*
gXaabZaZYtoner
faQpdXXXVtong
bhaVhYZaTtong $
XZYiYZXXhtong .
aZXgbaabXtong bao
XZWoYbYaXtong chi
nSYdbaZZUtong cong
jYaYZaZaYtong do
YZZhaaZbZtong hop
XYYoYaZZXtong ket
WZaZiaaZYtong la
YYXjaaZbXtong may
ZZYgbbabXtong nhieu
WeVnXaXbXtong thu
mVWiTaYcXtong tien
XjWXYXZZhtoni*
XjWXYXZZitonight
ZjYZYabbWtonight $
XfWXbYaZhtonight .
YXYVcacbhtoo
YhZZYZaaZtoo $
aWeYXZgXdtoo .
bXWaiYWZftoo @asking
VZZZYZabktoo expensive
YZZZiZaaXtoo many
cYWacZXahtoo much
cicWbaXWYtook
blVXcXZZZtook $
gXaaaaaaYtook @family
XgZaaabbXtook all
jVZaYZbaYtook out
hbXYbaYYbtool*
iaXYbZYYbtools
fYZZYZaadtools $
geXXWcYXctoot*
dfZYZbaaWtooth fairy
ibbgTZWXZtop
WfbgYZYaYtop #
oUZZXabaWtop @repairs and services
oUZZXabaWtop up
gYcZXaaaXtopped
hYbZXaabXtopped up
cXZZfdZZXtorc*
cYZZfdYYYtorch
fXYYdYZYetorq*
eXZZYZZagtorque
ZbXeWYXZjtot
dZPnbabYWtota*
eaQnabZXUtotal
daZhWZabWtotal $
ecVbdVcWbtotal .
fWWlYZYbWtotal for
ZaYhYaZbYtotal from
ZZYgZbabYtotal since
YZZgaaZaZtotal this
WYVfdZcZdtotals
YZYgZaabZtotals for
XiYfXhYXTtour
WgZaYeaaXtour #
cgYZcXZaWtour*
bhZZYYaZYtournament
agZZYYaaYtournament $
ffZdXXZaVtowa*
XgdYZZabYtoward
hdXeXYZaWtowards
gdZaXYaaXtowe*
jWaaYaaaXtowels
hXaaZaaaYtowels $
fXaaZaaaYtoy
ibYYWZaZbtoys
haZaYaaaXtoys $
ddZXUeYYdtoán
fZXYaYcZctr
gVYZcZZabtr #
gXbaYaabXtr @selling and takings
hYbaWbbbWtr giam
gXbaYaabXtr sale
dgbVZdXWatra
addZcZZaUtra #
anWWYYYZdtra $
aabVbiWWdtra .
hXZZYZZZctra anh
abZbXZZZgtra ba
iYXYcYdaWtra bang
WYZaYdaZhtra bo
jXZbYaZbXtra bot
gVfWXZZaetra chi
icYYYYacWtra cho
dVaaXZaZhtra chu
aWYZhYZadtra co
haabYXZaZtra coc
WlZaXZbaXtra con
dfdXbYZaVtra cong
dQXaddaZftra da
fXcaYYaaZtra dai
bWYahcaaXtra dau
gTbbaXdYZtra gop
XhZaWfZYYtra hang
fVXbXcYagtra het
eeYbcdZYRtra lai
XiZaYabbWtra luon
kXbXTXabetra luong
aYiZZZaaYtra may
VeaZZaaZftra me
SfXXeYZaitra minh
gWZeZYZbXtra ngan
gifZaXaXPtra no
biYZWYYYetra not
XYaZZeaYgtra ong
gXYZYZeaYtra phi
WbYZYlaYXtra roi
hXYXYdZactra thang
UbaahZbbXtra them
iWdbWZZaXtra tho
agfZSaabXtra tien
cgYZYZZbXtra trc
gbYZfYZaVtra truoc
YXZaYkaaYtra xoa
gWZaYZeaXtrack
hdZZbYZZXtrad*
fXZZZZZZftraf*
fXZZZZZZftraffic
dgZZUaXZdtrai
icZZbYZaUtrai $
hWaaZabbXtrai @groceries
UjaYaabbYtrai bieu
TkaaZaaaXtrai cho
hWabaZaaXtrai di
WhaaYZbaYtrai li
WgaaYcaaXtrai moi
ZgaZYaaaYtrai phieu
YjaZXYaaZtrai tra
WgaZZaaaYtrai ut
gXaaZaaaYtrailer
ffZaWYbaWtrain $
hWaZZabbXtrain cost
XXaaZabagtrain leaves
gaZZXZZaatrain to
gXaadZaZXtrainers
cfaaXZaaWtraining
dabhZZVVatram
eiZYXZaaWtram $
aVXjXYZYhtram .
YZZiXbaaYtram tien
hXaaZYaaYtram xa
bdXXYWYfgtran
hWZZYaabbtran $
dehWcVYUatran*
dVZZdZaactrang #
hcZZWaabWtrang $
fZZbYZabYtrang diem
YZpYZXYYYtransactions
ZZmZYZYYYtransactions .
gYaaYaabXtransfer to
djXcXZZbStransferred
ehYaXZabUtransferred $
VkZaaabbVtransferred me
XYYYYZZamtranslate
ZgZaXaabXtranslation
iWYZfZZZXtransport
fYYZfYZZYtrap
dZZaZfZYZtras*
dZZaYfZYZtrash
cXXYhXYhWtrat
aYYYhYXhXtrat .
faZaYfaZVtrau
bgXdZXcYXtrav*
ZgWeaXcYXtravel
WhZZcaZaYtravel .
gWaaZaaaZtravel insurance
cgYZXfZZWtray
cdccVWhYVtrc
bhYaZZZaXtrc $
hicYVXZaTtre
dgZaWYabWtre #
dfYaYYZbYtre .
YgZZaaaaYtre duoc
dcdYXgYZVtrea*
gXZaZcaaXtreat
cYZZZfZaYtreated
fXaaZaaaZtreats
cfXYcdZZVtree
WdjdSYeXZtren
WTmfXXWZetren $
jUYZaWXYjtreo
gXZdebYYTtri
hXaZXZabYtri $
dfYZXbYYatria*
cfYZXcYYbtrial
jWcYXZdZXtric*
iXcZXaaaYtrich
cVVibWYYgtrie*
iWZZXZZaftriet
iXaZYaaaXtriet san
VZVheYYaetrieu
XYXiZaZbbtrieu .
aheZYZYZWtrim*
eebeXYYZVtrinh
fafbTWZXctrip
fVZZZaaaetrip $
cWdYYZYagtrip .
ZgfZXYaaXtrip*
ZffZXXaaXtrips
caZgWaabWtro #
eiaYXaaaWtro $
UlaZXaYZdtro cap
bdVYfZVWjtroi
acXcfWWXgtroi .
cYaZYZYZftroi dat
ecYXVZaZgtroi mua
XXaZaaaaitroi nong
caXffYXWZtron
ZbZbgYZWdtron .
gWaaZaaaYtron @health and units
hWaZZYbaZtron bo
iVabYaaaXtron goi
XbdcTaZaetrong
fdZZXZZaYtrong doi
VbYaXXZamtrong tai
XZgcaZZbXtrong thang
cfYZZaZaYtrong tre
YYefbZYbVtrong tuan
XkZaXZbbWtrong tui
UYXgWYZamtrong vi
bgZZXZabYtrousers $
gXaaYaaaYtrow*
gXaaYaaaYtrowel
gWVhkbaXOtru
nWaZWYaaXtru $
aZZfZaabYtru chi
ZZZhZZZbXtru het
mTaYVfaaXtru luong
gXZZYabbZtru thang
UbZdiYZbXtru thue
WXYehcYaYtru tien
ZfXcZZbbYtru xang
fbZYacXXatrua
efWXZbZYatrua $
bbYXVfXXitrua .
gWaaZabbYtrua com
kbeXWZZaUtrua nay
iWZaYZbbXtrua thu
bcbWaYXYhtruc
eYcZWZZZftruc dem
jVZaZZaaYtruck payment
WgZZYZZZdtrue
iXaaYaZaYtrun
iYaaYaZaYtrun chi
cfZaYdXVbtrun*
cfZaYeXVbtrung
gYZaWYaadtrung #
ibXYcUZZctrung $
ZUWXihXWftrung .
YZXlZZZcVtrung binh
XgfZZYZYYtrung de
VkaZZYbaYtrung lo
ZZYaZhaYZtrung roi
WfZZXYabftrung so
cgZZWXbbYtrung thu
UmaZYZbbWtrung thuong
ViaaYYbbYtrung ve
egWXcXYactruoc $
ZYcdgcbWTtruoc .
hWZZZaabZtruoc @giving money
WZcXYZeagtruoc @times and dates
iYgYUZYbXtruoc co
kWhZWdXZUtruoc do
faYZYZZZctruoc gio
YZiXaaabWtruoc mua
aafXaaZbYtruoc thi
bfVWXdWebtruong
fdaZWZaaXtruong $
afZZYZZactruong .
VjaaYabbWtruong thuong
WiZaYZaaZtruong tra
gWZZXZabdtruot
gYaaYaaaXtrám
cbaWbXXXjtrâm
XdfbVYdYatrên
fWaYZcaaZtrì
XZZbZjaYYtrùng
iXZYdZaZYtrú
RkbXbXZaetrúng
WeXicYZaXtrăm
cWZZYZabgtrần
fZaZYZabZtrị
fbXeVabZatrọ
fYaaZZaaYtrọn
bcYYdXXYgtrời
YZbZZaZfatrở
WkYZXZgYXtrợ
hRcXabZZdtrứng
cWWeiabZUtrừ
cXkZYYbXZtu #
fdbWbXXXctu $
XbXXeYXhdtu .
ZaYZYdgZYtu @asking
hWaaZabbXtu @buying
UlccXZaZWtu @family
fbaaYaZaXtu @friends and flatmates
acYZicXZVtu @giving money
abiZXYZaYtu @people and firms that pay
RafhYaZZatu @times and dates
gWYbcbZZYtu @wages and income
XkYYYaZbZtu @work done for others
VfZadYaZZtu bep
WZfcYZYfYtu cong
XdeXZZYhXtu da
WUjgYXiYUtu dau
YYZZZZYZktu day
YgYZZaabatu dich
abZYYafaZtu do
ZYZZYZhZctu doi
VWciYZYZetu hoi
fZeXbWYXctu lanh
YZchZaYaXtu luc
jVabYbaaXtu muon
XgaYaZdaXtu nam
baWhaaZaXtu ngay
iVZYZaaaZtu nguyen
YYZZZeYZftu nhien
YYbhaaZaXtu tet
UbegWZaaZtu thang
XhZeZYZZYtu tho
XYXgZeaaYtu thu
UkZaYdZaXtu tra
ZZWXXYgmVtu tu
fZZZYaabYtu van
iWaaZbabWtu vay
faeXYZaaXtua
XahhTWYXetuan
kfVWXZZaZtuan $
dcahWWXYbtuan .
WkZZaabbVtuan @giving money
YgZaaaaaXtuan @loans and debts
XhaZYaaZYtuan @refunds and paybacks
WjZYZabbXtuan cho
XkZYYbbZXtuan ck
XiZZZbaaXtuan gui
YZkgYWVYatuan nay
YchfYYYaUtuan roi
TQXXZaccutuan sau
YjWXZZbbctuan tra
bcbeWdcYTtuan truoc
fWaacZaaXtube
fXaaYaaaZtube $
ahVYeZWYetuc
YoZaVYZbXtuc $
XbbXXdYZhtues
ZYZZZZaZgtues #
YXeVgbWXgtues*
XZeVfcWXftuesday
XcdWgcXYZtuesday .
aYZZYaaagtui #
XfZYWZaahtui $
VfYceXXZetui .
ZZiYYaZZYtui coi
YZfYZcXXetui ghi
XYdZXgYZdtui nhap
aVYZfYafbtui nho
YgZZaaabWtui quan
iXYXacZZZtui xach
faXeWYZZctuition
hWaaZZaaYtuition fee
XgaaZaaaYtuned the
ZXgeaZbdRtung
dYhcYZYaXtung @times and dates
ccVUZYgXgtuoi
gbabXYabXtuoi #
ZmaaWZZaUtuoi $
UdZYXZYZntuoi .
YXZXZZgagtuoi roi
gdZaXZaaXtuon*
gcZaXZaaXtuong
gWaaZaaaZtuong #
hXZaYZaZZtuong $
ebVUcUeahturn
YYZYYYeZiturn off
adVcXYWcgturn*
VfXYZZYdfturned
WgaaaaacXturned @repairs and services
agaaZaZaWturned into
WgaaaaacWturned up
ZiWbVXiXZtuto*
gWZaYZaadtutor
fYaaZaaaYtutor for
WgaaZaabYtutored
ZZYZZZlZYtutorial
WjYdYZZaXtutoring
YgZZZaabZtutoring .
bgYXYYXXituye*
cfZYYZaaZtuyen
YZZZZaXYltuyet
iXaaYZaaYtuyp
iXaaYZaaYtuyp $
fYaaZaaaYtuýp
ciXXXZZZbtuấn
YXgdXYZZetuần
ZdYWWYfZftuổi
jVZaVcZZctv
hVaaWZaadtv $
WdbWVnXYctwic*
WbcXVnXXctwice
YdcYXjYYWtwice .
ZYZaZfabYtwice delete
YXZaaYabgtwice today
dgZZZYaaXtwin*
bgZZaYaaXtwins
jWaaYaaaYtwo $
fVZZYaZaetwo .
XgaaYaabYtwo @clothes and shoes
dWaZfZabYtwo @drinks
faZaYZabXtwo @transport
WgZaZZbbZtwo @work done for others
aYaZfZaaZtwo coffees
fdVaYcYaZtwo days
ZZZaaafaYtwo people
YYZYabZbfty #
eXXXebYXgty .
YYXYYZgagty gia
YZXkZaYbYty le
UnZaXabcUty tra
ZaYYZXkeWtype
aaZYaZiYYtype .
WWeYhgYcVtype*
WWdYhgYcVtyped
YYabgYbbXtyped $
WWaamcZXXtypo
XYabkZaYYtypo $
hZZYadZZWtyre
gXaaZaaaZtyre $
beVeTWbXitài
dadZcbZYVtân
gXaaYaaaYtét
eUcXbbVWitên
WeiXWaaaZtìm
cbYhXYYZatình
XYUeaebZctính
egYaXaZZYtúi
ZaXbcWYZhtăng
gXZaXdabXtơ
hXabYaZaZtưới
gUZZXZZagtấm
cbebXdZaUtất
WVZaZZbbltận
hYbXbYXYdtập
gXabYaaZYtắm
YXXdYYeYitắt
fadZYZaaXtế
bbZVacbYetệ
YhbZYZabXtỉnh
gYabYaaaXtố
iYaZYZaaXtốc
cfZWabVbatối
iUVkZaYbUtốn
abYYZaYagtốt
cfYcWZaaWtổ
daTkbZZZVtổng
YWefTXXdhtới
YgXYbaYZctức
WaeeaVdcUtừ
eXYVVcecetự
WXWgYZcZgtỷ
bZZWbYcWgu
cfZaYZabWu #
YZZZYZYYmu .
ZZZYYZcZgu do
VVVajVaciua
YZaakZZZXua $
deccYdYYTuber
ecYfYZaaVuber*
dXYgZZaaXubers
YgZZaYdYZuc
hXaaYaaaYudem*
hXaaYaaaYudemy
eXYYXYZgdugh
dYaaZXagZuh
bVYeeaabYui #
ZcYYZZZYjuk
gXZaXZabbumbrella $
fYaaZaaaXumbrella for
agYZXbZZbuncl*
agZaZZaaXuncle .
XfaaaZaaYuncle gave
XfaaZZaaZuncle ray
WXeaiZfTYunde*
UYgbjaVWbunder
XdcYXXYaiunder #
VWhhVYYaeunder $
ZaeYgZWZYunder @buying
ZaZZhYZaZunder @giving money
YZcZhYYZYunder education
ZaeYhZWaYunder necessities
YZcYgcXaYunder play
YaYZYZnYXunderstand
XXWYWogbWundo
YZYYZjgVYundo .
ZbaaYkZVZundo that
YZYaYiaZaundo the
XgaaYaaaZunem*
XgaaZaaaZunemployment
ghcYaWZZTung
fdYZdYZZWung $
jYYcXYaaXung ho
WleZWYZaWung luong
afaZYZabYung truoc
gaZcXZZaXuni
gcZZYZaaXunif*
gfYZXZZZXunio*
heYZXYZZYunion
gZaaZZaZZunion @wishing and planning
gYaaZZaZZunion dues
jVZaYaaaYunit $
fYaaZaaaZunit*
fYaaZaaaYunits
gYaaZaaaYunits .
bfaaYaaaYuniv*
XgaaZaaaYuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
hVcbZXZZbunti*
gVcbZXZYcuntil
XWYbXaZanuoc
XXYbYaYZmuoc gi
agXYZXYYfuon
VbcfdUWXhuong
cWaWXabchuong $
VVdahXYYguong .
XfXZYYYbhuong thuoc
XccWaZZZgup #
ahXWZYZYgup $
gZaaZaaaVup a
XgaaZZaaZup and
bWYZZaaagup at
VgZZXZaaeup for
aaXfaaZaZup or
hXaaVdbaYup paying
bZghUWZZaup the
bYVfbYYZgup to
hYZaYaaaYup with
VaZZiXYYgupda*
WWaajYZZeupdate
YYabiZaaWupdate the
agabXZaaXupgr*
UhYYdZZacupst*
UiYYeZZabupstairs
XgaaZabbYupstairs $
YZZYZZZZlur
gWaacaaaXure
aeZdTaYYfus
dhZaYZaaUus $
iXaaYZaaYusb
XbbYlXVXdusd
XaZZWbjXcuse
ZZYYaZiZause @times and dates
YZYYaaiZause this
idXXUdYZbused
nWZZZZbaVused $
VhaaXeaaXused my
XhcXdbZcSut
WhaaYaaaZut cho
hYaaYZaaYute
YgZZZZZZduốn
XbbcbWXZfuống
gYZcVacWcv
iebcWZZaSva
UjZZZZabZva #
fbaZXbaaYva $
fdaZZZaaVva @family
gVaaZaaaZva @meals and snacks
iWZaYZaaZva @tools and materials
VgaaaZaaZva cai
fXZaZaaaZva lop
jVZaYZaaZva luoi
fXaaZaaaYva sam
egcXZcWXXvai
fYbaYaabXvai #
hcZaXZaaVvai $
ZfYdYZaaYvalentines
fYZZZabbYvali*
gaZaZZZaYvalo*
gaZaYZZaYvalorant
bbZbXXcYfvan
lUaaYZbbWvan $
WWcaaZaaivan @wishing and planning
TWdZYYbbmvan chua
gXZaZabbYvan hire
ZfaaYabbXvan nghe
cfZaXcaaVvan phong
XZYZZYgYfvan tay
cZXXbdaVgvang
fcZaUZZabvang $
XYaXYbaajvang gio
gXaadYaaWvang ma
faZaYaaaYvanguard
aTXYkXecZvao
VWXYgXWihvao .
ZaWgYaeYYvao @asking
XZZakYaZZvao @deleting
XYZYgZYagvao @friends and flatmates
YYYZdafaavao @receiving money
hVfXeZYZWvao @savings and investments
gYZZYfaYXvao @school and books
XYZZkYYZdvao @tools and materials
YZYffZYaZvao cai
YZYbdZjXXvao dau
YZYahZaaavao giao
YaaZiZYZZvao huong
XZYekYZYYvao khoan
XZXYjXiYXvao muc
XYZYgZYafvao nhom
jXZYXabbYvao quy
YjYaXZZbYvao tai
ZZZagYZaavao thiet
XXYZgZaaevao thu
gXaaYdZZYvape
iVaaYabbZvat cho
haYZXZZbYvat so
cVecYZdZXvat tu
mSXXVXYZmvay $
XWfgXXhUavay .
ShXdWccYcvay ban
dYfaYZdZVvay con
eVYhYaabYvay cong
fVZaYcZgXvay di
XgYaZZfbWvay em
UoaaZaZbUvay me
VlYYYZXafvay ngan
ZaYaYgZaZvay xoa
gXZaZdaaYvbuc*
gXZaZcaaYvbucks
gWYXXYYZjvcb
flYXeXaaQve $
gaaXVbYZdve .
dadgVbYZVve @asking
YZaZYabagve @drinks
ZiZdXYaZXve @feelings and greetings
kWaaYaaaXve @games music and films
hZYabZZaYve @giving money
fZZbYZaaZve @people and firms that pay
jVadXcaaVve @places
iVaaZabbYve @selling and takings
hWaaXabbYve @sports
bWZZgeaZWve @transport
aUaagdaaWve @travel
caaaXYZfZve @wishing and planning
jVaaYaabXve ban
ZWaahZbbXve bao
XYYjYbabZve bieu
ZgbZYaaaWve ca
TjZZYZaafve chai
gYXaeYZaYve cho
iVZZYabbZve cua
iWabYaaaYve dai
hZXXdYYYcve may
hVaiXZbaUve nha
YZaZYabagve nuoc
gXdZYZabYve phep
bbdZWXYYgve que
VnaYTcbbXve roi
hfXYSeZZave so
gXYZbbZYbve tau
hWaZZaabXve tet
gVaaZaaaYve tham
ZgZZYaaaYve thang
iXbaWaabYve vao
gWadYaabXve vn
fVdXdgZZUve xe
haWZWaZZdve xem
gYXdbbYYYvege*
gYZaZZbbXvegetable
hWaaYaaaXvegetables $
egYZbYZZWvenm*
bhZZYZaaYvenmoed
WjaaZaaaYvenmoed me
iWYhXcYZXvenu*
iVYhXcYZXvenue
YYYdYYdZfvers*
ZZZYYZeZfversion
ZZaZZZZahversion #
adYXaYYYivery
ZZZYZaZZhvery @asking
ZZZYZaZZhvery much
feYZXfZYWvest
fXaaZaabYvet for
gXaaZabbXvet out
ZZgZaaaaZvet visits
ZaWXcegTcvi
gWabYaabYvi #
XVYgWYYamvi .
ZYaaYfaaZvi @people and firms that pay
VeaagXaaYvi @people one pays
fXaaYcaaYvi @religion and donations
YXabhYabXvi co
VgZZXZZbfvi con
fgYaYYZbVvi cu
YYZYYYpZYvi du
hcbZXYYaYvi lam
fXaaZaaaZvi sinh
YfbaZZaaYvi tai
aaYafZZbYvi tra
jYZZYZabXvia
gaZaYZaaXvia he
YZaaYZaafvicarage
kXfYcXYZVviec
lXaaVYabYviec $
fcXaYZbbWvien #
pUYaWYbbWvien $
XgYaYYZYfvien .
YdecfWYYWvien phi
kUYZZfaZWvien*
iUYZbeZZXvieng
iWaaZYbaZvieng dam
ZfVVeUfXfviet
acXXbZWZjviet .
VkaaYaZbXviet bai
XgaaZaZbYviet kieu
gXXYXXfYfviet*
YZYZYZfYgvietnamese
iXaaYZaaXviettel
iXaaYZaaYviettel $
XYgYXYZZjview
iXcaXZZaYvinc*
dcYbTYZecvinh
YeZYgZaaXvint*
ZeZYfZZaXvinted
YgaaYZabYvios
WiaaWZbYbvip
haeYWXYZbvisa
bgiXbYYYTvisi*
UfhXeYZZXvisits
hZdXcWXYavit
ZZZafabaWvit #
iZaaXabaWvit $
hWaaYZbbYvit lon
gXaaZaaaYvit quay
iaaYacYYYvita*
gbaXccYYVvitamin
hcYZYZaaWvitamin $
hYbbXYZaavitamins
gXaaZZaaYvitamins $
hWeYcYZaXviệc
ZdXXbZZZfviệt
WhXYYZYZlvl
WhXYYZaZevl .
iTZdXZabbvn
YYYYfXhWfvnd
XhaaYZabZvnm
kWaaXaabXvo #
kdWcaWXXZvo $
ZYZXYXXejvo .
XdVhXdWYdvo @asking
XZXagXddZvo @deleting
dXZafZZZZvo @savings and investments
VhbaZZbaXvo ban
gXXgZZXaYvo cai
XiYYdbZaXvo cho
dYZfXXiZUvo chong
WhaaYaabXvo chuyen
YYZZhZZYevo co
ZZXhYZgYXvo dau
gWaabbaZYvo di
UnaaXaaaXvo dua
XZXagYdaZvo khoan
WiaZYaabYvo lon
YaYYlYaaYvo muc
WjZZYabbZvo phat
hUYfWaabZvo tien
VkZZYabbXvo tra
XYZYafYZgvo vao
hWXfVWgbXvoi
hafYXZYaWvoi #
VkYWYbeYbvoi $
TUXSbVrggvoi .
lSZYZbYZdvoi @family
fVZgdWcZVvoi @giving money
kUZcYeZZWvoi @groceries
hXdZYaZaXvoi @health and units
gXabYaaaYvoi @meals and snacks
kUZaZYabZvoi @people and firms that pay
fXWgYZaeWvoi @receiving money
dWbhVXYcbvoi @times and dates
fVZfYYfZWvoi @wages and income
iWaaZaabXvoi anh
gWaaaaaaYvoi ba
lUYdYYeZVvoi ban
hXaaZYaaZvoi bo
gXaaYaaaYvoi but
fWVgcYcaWvoi chi
hWabZaaaXvoi con
hVaaZaaaZvoi khach
eYYgZZZaXvoi ky
fYeYYZYbZvoi ly
hXZZZabbXvoi may
hXaaZaaaXvoi nuoc
ZcdhXZVeUvoi thang
jYZZZZZaYvoi voi
eaYZYYhYXvoic*
fYYZYYiYYvoice
ZZaaXfaZavoided
ecXdcdXYUvon
eZYYVeYZevong
eXaaYfZZYvong co
hWaaaZabXvong hoa
fXZZhaZaWvot
iXZaXZaaYvot $
eeYZXfYXXvps
iWaaZZZaYvps $
hXSsZcWZRvs
jXaYYabbXvs ban
gYaZYZabZvs con
YaWiZZabZvs last
gXYcaaZbXvs may
bWaechTYavu
jUXYWeZZevu $
aabiZZXaWvu nay
eeaYfdXbOvua
gaaZcZeYSvua @giving money
mUaaXYbaYvua an
iWZaXYgaVvua chi
UjZaZZbbXvua chuyen
mWbaVZcbUvua dong
XYdadjXUZvua ghi
UpZaXdaaTvua gui
lVZaYZabWvua mua
ZZZahYaZavua nay
YYaZclXVZvua nhap
VVbdkbWgUvua roi
kRbZecZZWvua tra
gUWYbXaajvui
eWYYYZaagvui .
YXZZaZaahvui ghe
dXYZYaaafvui ve
aiaZYZZbWvun
YaZYeXaZgvung
fcaZXaYaavuon*
bcVjWYdYYvuot
fYYaWhaXYvut
ceecUbXXYvy
ecacYaZaUvà
aXYYgXcbbvào
fZaXabYXcváy
haWXecZYZvé
bYYYgeXYavì
YcaaUZhYdví
ZdUdfUcdYvô
gYaZaZZaZvôi
fXaaZZaaYvõng
abXgZaYZavượt
bdcaabZaVvải
XbZZYZaahvẫn
UVddbXfbcvậy
hWaaYaabYvỉ
fcaZXaaaXvỏ
caYaZZXhYvội
gVaacbZaXvỡ
aXaafZabXvợt
gcYZdbbcOvừa
iaaWeVbWZw
fXZaZabbYw #
cbZZWZZZfw $
gXaaZaaaZw @friends and flatmates
ccYZgYZaWw the
UoYYdZZaUwage
XjZZYZaaYwage $
XlZZZaZaUwage is
cfcVcZbVZwage*
cfcVcZbVZwages
fkXaUYaaWwages $
bfYZXZdZYwages .
fYYZZaabZwages for
WgfZYaYaYwages in
YXaafaaaZwages were
dWXXaZbnTwait
gYaabaaYYwait $
aZZaZZZfZwait dont
ZaaaZYYhYwait no
YZaafaaZZwait the
dUWaXXYdnwait*
YTXbXXZenwaiting
XUZaZZaZowaiting $
YZaaZgaZawaiv*
YZaaZgaZawaived
YXZZYZaakwake
XYZaZaaahwake me
WgaZYZZadwalk
YhcYcWYYbwalk*
ZgZZWXZZfwalked
XfaaZaaaYwalked the
hWaaXabbYwalker $
ZiXcYZaaXwalking
YfZZZaaaZwalking .
dYYYXdYZiwall*
cXYYXdYZhwallet
iWaaZZaaWwallet $
WaZZYZaaiwallet .
UUccUfVfjwant
XYaaYZbZjwant #
XXZaYZbaiwant $
YZZaaZZagwant a
YZZZYgaZcwant the
XYecWXWfhwant to
dXXWZZXdjwant*
idYYZZYXbwanted
hWZZbYaZawanted $
YRbXaaYdmwants
YWZZdZaZiwants #
VVabaZbakwants $
WYaaYdaagwants a
YYZaZcZZgwants his
iWaZYaaaXwarm
YYZZZZaaiwarn
YYZZZZaaiwarn me
cYZVnbUaXwas
ZTXXnYaadwas #
iXXVoYaZSwas $
UfXYafWcdwas a
XZaagZaaZwas actually
YZZahZbZZwas cash
YZaahZZaYwas euros
gWVWkXZhUwas for
edZYYgZYVwas free
XgZaYabbYwas good
YaZaiZaaYwas in
XYadjdXZVwas last
ZaYZgabbXwas monday
YWWajfbZVwas on
aXZajZabWwas only
UmXZbcZbXwas paid
caYagXaZZwas sunday
aaZaZZYfZwas talking
YZhdYZZZYwas that
VXmfdZVdTwas the
YXaafZaaawas three
XaYYjXeaYwas yesterday
hZXYbbYYbwash
jVZZXZaaewash $
gWaaZaaaYwash for
efXYXXZZdwash*
egYZYZaaVwashed
XgZZZaaaYwashed @family
XgZaZaaaYwashed dads
YXXYfhXgVwasn*
ZXXXfhXgUwasnt
bYaahXaZYwasnt $
YZabZhaYYwasnt me
jVaaXZaabwatch $
WYaaaaaafwatch crazy
gaXZaZYYewate*
gYXZbZYYewater
fVZZWZaahwater $
iaaZYZaaWwave
hXbZYaaaYwave $
fXaaYaaaZwax #
gXaaZaaaZwax $
dXVXdXgYdway
dYZaWZZagway .
gXaaZaabXway @places
gXaaZaabYway @rent and housing
gXaaZaabYway home
bZXYYZhaaway to
bfaZXZabYways so
cXccUbYXhwe
iUcYXYZaewe @asking
hVcdYcZaWwe @giving money
VabbadXYfwe @receiving money
WjZZZabbVwe @selling and takings
gWcdZYabVwe @wages and income
YXZZZeZagwe @weather and sport results
jVZZaZbcWwe had
hWeaZYabVwe paid
WjZZZabbWwe sold
jYZcaZbbTwe spent
VXaaaabahwe still
XcZZYYaagwe won
YfXXZZYaiweat*
YfXXZZYaiweather
UdXYYffYbweb
fYZaYaaaZwebsite
XaZZbaaafwedding #
gbZZYZbbXwedding $
YfZYZabbZwedding balance
hVaaZaaaZwedding envelope
fYYZdZZaYwedding gift
XfZZaaaaZwedding money
YXfeZZZbZweddings
bgYdXYaaWwee
lhUVWYbbXweek $
aVfdZbWXfweek .
eXcgYZZaWweek in
ZYYZhZaaYweek not
beedYXUYcweek*
edfXbVWYbweekend
egYZXabbWweekend $
gZfXVXXZeweekend .
YeXhZYZaXweekends
deUgVbXYcweekly
gWZdZZZaYweekly shop
XcebVZYaeweeks
VafWYcZZfweeks .
VcYZbZaYjweig*
YYZaZaaagweigh
cXXXbXfWiwell
WbXYcYfYewell .
gXaaZcaaXwellies
UlYYdXZZcwent $
fTYWhabbawent @repairs and services
mVZaUabcXwent from
efYcWcaZVwent on
gUeadXYZZwent out
bfXeXZYZZwent to
eUYWhabbawent up
XUdZndUXYwere
cUXZkYaaZwere #
bXYYmYaaWwere $
aZgYYZZbYwere they
chZZWeZZWwest*
YgZaXcZZZwestie
UWhfSYiZawhat
ccWVYYYYnwhat a
aZYgaaYbYwhat am
ZadbYZgZVwhat are
YYiaZaYbXwhat came
abXXaakZWwhat can
YXhiaaUbVwhat did
ZZUjZYhYWwhat do
YZVfZZfZcwhat does
bbYaZYgaYwhat happens
bZVgaaZbZwhat has
YZghZZVaWwhat have
XbhZXcXeVwhat i
YZVcXZjYdwhat is
aaYZYafZbwhat should
ZaYYaZYYjwhat time
ZaaZZZiXYwhat to
XZpdXZWbVwhat was
ZZfdZZYaYwhat were
XSegWZeWgwhat*
jYZZZaZaYwhataburger
SUehVWgYiwhats
YZYXZbYbkwhats #
WZWjaaXbcwhats left
ZZVlbaWaawhats my
WXcdWWhYfwhats the
aaYYaaYahwhats your
gYaaZaaaYwheels
YXhWXWcYiwhen
aaiXaYZaWwhen did
ZaXbYZbZgwhen i
aZYZaZZbgwhen the
cWddWViWbwher*
cWbdXViWbwhere
ZZfdaZXZYwhere did
abWVaakaZwhere do
dZUfZYbYewhere does
ZaXWZafadwhere is
fXeZbYZZXwhey
hXaaXaabYwhey #
XahdVWfYZwhic*
XaheVWfYYwhich
aZViZaYbZwhich month
hXaaYaaaZwhip
hXaaYaaaYwhip @weather and sport results
hXaaYaaaYwhip round
gbaaZZaaWwhip*
jWZdXZaaXwhis*
gXaaYaaaYwhisky
iTcdZXXYdwhit*
iUZYaYYZfwhite
fXfVbWZXgwho
YXiXfZZaXwho paid
YWYZaZabjwho won
ddbdUeWXawhol*
afbdUdXYawhole
WgZeZYabYwhole @times and dates
gYZZZZbbYwholesale
kXYXYdYaYwhy
gaZZYdYaXwhy is
eWZafZaaXwi
hWaaYZaaawife $
faZZZZabYwife*
bYbUabeXewifi
cYYZXYZaiwifi $
YYaaYaZagwifi password
cSVbTWcgmwill
XWXZUabcowill be
abaaZZYfXwill do
bXZYaaaagwill give
bWXZZZbahwill pay
ajXZVaYZcwin
YjYYXYZadwin $
bXZZYZaagwind
iaZXaZYYcwine
iVcZXZZZdwine $
fXaaZZaaYwine and
gYaaYabaXwine cost
eVdZfZZaXwinm*
eWdZfYZZXwinmart
hXZaXaaaZwinmart $
WhaaZaaaZwinnings $
aeagVaYYZwint*
afbgWXYYYwinter
bXegZZZZXwinter .
WiZYZabbYwinter fuel
YZXZYmaYZwipe
YZabZgaYZwipe it
ZZXaYiaZZwipe the
iXYaeYaZWwipe*
gYZaZaabYwiper
fYYaeYaZYwipes
gZZaYZaaZwipes $
iWaaYabbXwire
TUXXeeZZmwish
UWZZWaabowish @asking
UWZZWaabowish i
ZZZZZaaafwish me
bcZYWZaafwith #
cZaZfYaaXwith @drinks
gXeaYZaaXwith @family
fZYZXYZafwith a
XgZZZZZZcwith me
ibdXVXfYWwith my
ZYbUedVebwith the
YebecWdXVwith*
XZYgeZZaYwithout the
cgYcXZaaWwk
ZfZaYaaaYwk #
WlTVbcaYfwon
WaZZZZaaiwon #
VoXXeXYaZwon $
ZgaaYZabXwon a
afYXVaYagwon the
cXYYYcYYjwont
gYaaYaaaZwood
fWaaeYaZYwool*
ZZYZZZgZaword
ViZZWZdZbword*
WgZZYZdZbwords
YfaaaaabWwords at
ZbXVbdhWbwork
cgZZYZZbXwork $
gWaaZZabZwork lunch
YYZaaZabfwork today
fbWXXcgWbwork*
fXaZdZZaYworkbook
eZYZXdiXWworks
ZZZaZZiZXworks .
cgaaXZabWworkshop
jWaaYaaaXworm*
gbaZXaaaXworth .
ZiZZZabbVworth @times and dates
fWZdXYZZdworth it
WjZZZabbVworth today
TbbZSdeWlwoul*
RbbZTeeWkwould
XZaaXeZZgwould be
UXaaVZbbowould cost
aeYZYYZYgwow
gXaaZaaaYwrap
ZedYWgYZWwrea*
cbeXXgYZWwreath
cYYZfaabXwris*
aTbUeWjeawrit*
bUZUdWjeawrite
YZZaZZaZhwrite a
jXfYVZbYXwrite down
ZaXZZahcXwrite in
YabYYZfdXwrite the
aYfYgaYaXwritten
SZWWieafawron*
RZWWiebfawrong
bbZZhZXYZwrong category
ZaaagZYZYwrong currency
YZbbgZaZYwrong it
ZZaahZZZYwrong its
YYbbgZaaZwrong way
UZXYkdcdVwrot*
UZXYkdcdVwrote
YYabgaaaXwrote #
WXaakZabYwrote $
gfWWabXYcx
heYXZWYYcx #
djZYTYaabx $
XZYYddYZhx .
hXaaYZbbXx @drinks
hXaaYZbbXx coffee
ZWabgZaaZx quang
hXaaZZaaYx ray
egZaYdZYTxa
kYaZXZaaYxa $
iXYYabZYaxach
gaaZWZaZcxach $
iWaaZabbWxach .
ZVakWYjTZxai
hXYcXZYZexai $
ZZiVZZVagxai gi
aaXgaaYbYxai het
aaXhaaYZZxai lo
abYiaaYaXxai nhieu
XXXgZZZYhxai qua
YZWdZZjaXxai sao
aaZiaZYZXxai toi
kiYYZRWXdxam
qXbbZTYYYxam $
hVaeWaabWxang #
hbWXadYYaxang $
fjdZVWZaVxang .
ZahYZcZYZxang chua
hWYYYebaYxang cua
gYZZaaabYxang day
hZZYYYeaXxang di
cWaZVZbbhxang len
gXeYYaabWxang may
adYjXYaaVxang xe
hZaXfWbXaxanh
lVZaXaabXxanh $
fbZZXaXZcxe
eebXTYYZfxe #
jbYXXZZYcxe $
hWaaZaaaYxe @family
WfYYYdaYdxe @giving money
gYZZZaZZbxe @wishing and planning
hWaaYZbbYxe ba
gXaaYcaZYxe bi
hYYZWYaaexe buyt
XZZiZaaaXxe ca
UhYYdYZafxe cho
VhaZYZZaexe cu
jWYZZabaXxe day
aYZZZZaZgxe het
gYaaZaaaXxe hut
gZbaXbaaWxe khach
ZafZcYaZXxe la
egXbYZaaWxe may
dgZaVfZaVxe om
gbZYYaabXxe tai
iXaaYZbaXxe tap
XWabhZbbYxe thanh
aYYfaaabYxe thu
YZZZeYZgYxe vo
fZaaYaaaYxe wave
bVnZUYgZWxem
dXfZYZabXxem $
YYkbXYWacxem .
ZZVebaiZVxem bao
YZXiaacZXxem bieu
YZkYaYZaZxem cac
ZajWZaYbYxem chi
baXXaagbYxem duoc
aagYZYZbaxem giao
ZagaZZYaZxem giup
ZYhZZYZbbxem het
ZaiYZZYbYxem hom
aZjXYZXbZxem khoan
gWaaYaaaYxem kich
WViabYgZXxem lai
aagXaaXbZxem lich
ZYkVZfWbYxem may
ZahaZYXZZxem nhung
haVZXaaadxem phim
XYhVYagbXxem thang
aZhWZaZbYxem thu
ZYgXaaZbaxem tien
ZaWgZaeZXxem tong
XfYZZYbaexen
cVaahZaaXxeo
gYaaYZaaZxeo $
fYaaYaaaYxeo tom
lXYYeYZZWxep
fcaaYaaaXxep $
ccXfYYZaXxet
QmZZYfaaVxi $
fYYgXYaaXxi .
fZaaXZaaYxi chau
jSdZYZaaZxi cho
XiZZaaabWxi duoc
iWZZdZZaXxi mang
gVZaZZbbaxi may
WhaZYabbYxi tet
jVeZXZaaXxich
cXYYYeZZfxiec
jYabWZVVjxin
lUZZYYbaZxin $
kWZaYZbaWxit
eYXXVWcXoxiu
aaYYXYYYnxiu .
hXaaYZbbXxl
gXaaZaaaXxl $
XZcaYZaafxmas .
ebYXXYYahxo
hVaaZaaaYxo dua
XYYYaaZbjxo so
URUYSziZWxoa
WYWaXlfaXxoa #
TVabWuaZXxoa $
VWZYWlgdVxoa .
YZZZZkZaYxoa @bills phone and internet
WYWaWpZaZxoa @deleting
YYaaYlaZXxoa @feelings and greetings
YYZZYkYeXxoa @groceries
XXXYYlfYYxoa @times and dates
YYXaXnZZZxoa @tools and materials
WYaaZmZaXxoa an
ZaZbXjYZYxoa bot
YZZaZiaZYxoa bua
ZZZYYkaaYxoa ca
VXYaYuZXWxoa cai
YZYaXqeUWxoa di
XZYZahbbZxoa dong
YZaaYiZYZxoa dum
YYXaXkabYxoa giao
YaZZZlaYXxoa gium
YaZaXqYYUxoa giup
ZZVXZjhWYxoa het
YZYaYkZYZxoa ho
WYabZjZaYxoa kem
YXVaWrZZZxoa khoan
ZZYaafaaZxoa khoi
ZYZaXiYeXxoa luon
aYYZZgaaZxoa luong
YZZZahZZZxoa may
YYabYdZfYxoa mot
ZaaZYiZZZxoa muc
YZaaYlaXYxoa nha
baaaZXgZZxoa nham
ZZbaXhaYZxoa nhe
hXaaadYYXxoa no
YZYZZiaaZxoa sach
ZaZaaXWYlxoa tai
ZaWZZiZbZxoa tat
aaZaaZfaYxoa thi
VXYZYqZaYxoa tien
WYaaZkaZYxoa ve
rXaaZTYYYxoa xam
hdaZXZaZWxoai
kWaaYZaZXxoay
lWaaYZaZXxoay $
ieYXTdYXcxoi
gdWXVdYXdxoi $
hXZaZYbbZxoi mo
gYaaYZaaZxoi xeo
ffXXVbZZdxom
jWZaZYbaXxom $
gWZYZZaaexom .
ekVYSbcVexong
WhaaYabbXxong #
bfZZYZbbXxong $
nVaaUbbbTxong .
XcaZZZZYgxong @people and firms that pay
bibaWZZZXxong @receiving money
jWaaYZaaXxop
gaaZZZaaYxoài
ZVWaVpfXYxoá
cgZaYaZaWxr
WgWbVWhXhxuat
aZZgaaZbXxuat @asking
WgbaYbabXxuat @pets
XgbaYbabXxuat chuong
YYXXZZgagxuat file
kXZaXaaaXxuc
babWfcXXbxuon*
aZYakXaaXxuong $
afdZXYaaXxuye*
YeXaXYeYfxuất
bWYgYahXYxài
gYZYZbZZaxách
ZgabYcaZWxã
gXdaYZaaYxích
WYXaXoeYXxóa
gYaaYaaaZxúc
hgZZZTXXcxăm
gWeYbYZaXxương
gXZZdZZaYxếp
cYZYYZYZjxỉu
gYaaYaaaYxịt
gXaaZZaaYxốp
cWVUdeYiby
hXaaYZbaYy $
ZZaZYYalXy roi
gbaZZZaaXy te
ZZYZYZeYfya
hWYdbZZaXyarn
ZXfkUXZYbyear
fXYXZaabdyear $
aZgiWXWZayear .
ZaXhYaZabyear to
fVZeVXdYeyear*
gVXhYZdZWyearly
fXaZZabbYyearly fee
bXaaWYdZfyears
ZZaZYaabfyears old
fYaaYabaYyellow
ccZUgUhVbyen
YYYZYZaakyen @times and dates
ZZaaZZZYiyep
dXXYbaYXjyes
YYZaYZZYkyes .
bWfagdZUXyest*
dYcbeaaUXyesterday
gaZaYZabYyesterday $
bacddZZUZyesterday .
iYXZXabbZyesterday i
WYiVghXYWyesterdays
WYYahdZaYyesterdays lunch
XYdcTbVjcyet
VbbdVVXifyet .
UcTahbdVfyeu
ZZZajYZaZyeu .
YfaaYaabYyoga #
hVaadZaaXyoga $
ZTXVccgZhyou
aeVVVVaelyou .
WXedWVibbyou @asking
ZaYaiXWadyou @correcting
aaYZXjXdXyou @deleting
abfYYYcbXyou @games music and films
YZdZYYXahyou @giving money
YYZaZZYbhyou @school and books
abYZZZYZhyou @times and dates
YaXZYYhZeyou @wishing and planning
YYZZZZhabyou @work done for others
YaZZZZcagyou a
nXYfUXcaUyou add
ZZZZYZYZkyou are
YZYaZZZahyou at
abZaZfYaZyou delete
acXXZZlZWyou do
XYfZYYeXcyou got
YYYYgYaadyou make
aaYaaZfaXyou need
dZYZfXcaWyou put
YZYaYZjaYyou read
abfXYYdaXyou show
aaZaYiYaXyou take
abWfaZbbYyou tell
abYZZZYahyou there
YaZaYaWbgyou think
YaZZYZjaXyou understand
hWaaYZaacyoun*
YZXXYZXekyour
cWXXWWebkyour*
XYYYYYXdmyoure
ZZZZZZZYiyoure a
XiccbYYZWyout*
WjXecYYZXyoutube
XgZaZaabYyoutube tra
XefaZZZaXyr .
XhYfYZZZXyt
ZYYkZZaaYytd
ZYYkZZaaYytd .
YdZaYZYZgyêu
XaXbgbcZXyếu
bUhbVVicYz
VWhcYXgYbz .
aVYZlYZYczero
YYbbfaaZZzero its
YZZZgZabXzero too
YfZYXYaafzip
fXZYeaaaYzips
eYcYgbYYWzoo
iYZaYZaZYzorb*
jYZaYZaZYzorblax
jYZaYZaZYzorblax $
SaZWmZcgUà
jbXYYZYZcô
gXaZZaaaYôn
XaZZbcXgaý
gXaacZaaXđ
QVYcZWahnđang
ShZeVXiYZđc
eZYbXYYZgđiểm
gXZZYadaXđo
hYcXXYZabđào
UZYabbgfVđâu
VWeaXbdXiđây
YahcXYXhVđã
hWaaXaaaYđãi
hVZYcaaZađèn
fYaaZZaaYđò
cZYcWaYYhđòi
SRXXjhWdiđó
eZcXUYZZgđóng
UZdYlYdUbđúng
iYYYYcXWfđăng
fXaYZZZZcđơ
YZeUcbbWeđơn
bgdYcYZbTđưa
ShYdWYgYdđược
faXabbXXcđất
fbYYYZYZcđẩy
bXcZWZWakđắt
daYZYYaZfđẹp
VbbXdYZddđếm
gYbbWdXWeđề
XZTYdachađể
XWZZXZdZlđịnh
WWgYcacXdđọc
gWYYZZdZcđỏ
fYZeZZZaXđốt
eabgaXVaWđồ
gbgYVXXYcđổ
bZWXbXbbhđổi
bbYYVZZYlđộ
ebZYYabeVđội
XfZYYdfXXđỡ
VfeWdYZaZđủ
dcYbUYYZgđứa
ZVXZXdVjhđừng
fVWXaZedcơi
UdXXccXcgơn
YYYaYaZakước
gXdZYaZaZắc
facZdYZZVống
cfZZXZZaaổ
bbcWYVgYcở
hXZaaZaaXủng
bhcYZXZaWứng`
