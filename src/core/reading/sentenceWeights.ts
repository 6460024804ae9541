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
fbcYPUbYl# #
kfXUYXZZb# $
WTedhbTUj# .
WWXiXbZag# ?
hZYYbXYZc# @alcohol and going out
fccaaaRVf# @asking
cdYYdcZaU# @bills phone and internet
dacYbUXcf# @buying
YVXYldZXd# @correcting
YchaYcbVX# @deleting
gcXXcaYYZ# @drinks
ceXYWYfZb# @electronics
lZVYXgZZW# @games music and films
YhaYZYaab# @gifts and occasions
ccWbaWYYg# @groceries
fbWWcXaYf# @health and units
bhYZdXZaY# @hobbies and garden
XcbXfYXZd# @loans and debts
gfbdaVYYV# @meals and snacks
WkXXdXYZc# @people and firms that pay
ShXYcXZah# @rent and housing
fdXVeZXZa# @savings and investments
feXYaXZYd# @school and books
dbbcYWYXf# @times and dates
ebYahZWWY# @travel
dbeabVYYa# @wages and income
YZYWeYaag# @wishing and planning
acWYcXXZj# a
XYZaZaaag# again
cVcebXXZe# an
bYfZUeXYe# and
gbYZWZZba# ao
iWaaYaaaY# balls
fbXfdYYZT# ban
gaYYfYZZZ# bao
ZgYZVYabd# be
gXaZYaabY# beers
eXZaXXaYi# bi
iWaaYabbW# bich
ibZZWWbaZ# bo
bWZaYZbbg# bong
XdZaYZaYg# bottles
YYZZZabbh# bring
ZZZYZZZZj# bugs
dhWYcYabV# buoi
XXZZiXYZg# but
aYYYbZYai# by
ZiZZeYYaU# ca
eedVccZWU# cai
jdYZadYZS# can
fbaaXaaaW# cap
hdXYbWYZa# cay
fdZYcbZaT# chai
bXfYZaZab# chay
icgTZYXZX# chi
hXaaYaZbY# chia
ZgaZYabbX# chiec
hXaZYbbbV# chieu
UgYYfYZaa# chu
deaZXZfaU# chuc
YjZZVeabU# chuyen
cbYYdYYYg# cm
hUeWcZUYg# co
bgYaZYaaW# coc
gYaaYZbbX# coffee
iWZaYabbX# coffees
YZgZXZabc# coi
XZZZZaabg# comes
fgeXXYYZV# con
dcZWVZaag# cong
haaaZaaaV# cp
hYbXfZWXZ# cu
XcbWXaYaj# cua
VjZafYabU# cuoc
hYaaYaabW# cuon
iVZZgZaaV# d
WdcYWZbag# da
UhZaZZaab# dat
UiYYeZYab# dau
eYVaeVWcg# days
ccYYWYZZi# degrees
ecYZjZZaS# dem
WYjeYdXaV# den
dXZYYZYZk# diem
hWaaYabbX# dinner
aYYYaaYag# divided
egYTXWWYn# do
WgZZZZaad# dogs
faZahXZZU# doi
dgYYYZZaZ# dollar
giYaXYZbU# don
ZcZZYZZZg# done
afWXVecab# dong
fXXZXZaae# due
VkZXYaXbc# duoc
bWYicabaW# duong
YeWXhYYZd# each
gTZZdZZZc# eggs
gdZaXaaZX# eleven
TeYdfYYYc# em
ZagYaaaZY# entries
gYYWdZYad# euro
YZahaZZaY# expenses
gXZbYZaZb# feb
ZZaZZaaaf# fever
hWZbYZbbY# film
YcXXVYZao# from
eVZZXZaah# ft
iYZZVZaad# g
fXaZZaaaY# gal
hdaaXZaaU# gb
bVaaYYbag# ghe
YYdYdZgZW# ghi
hZbaVbbbX# giam
ZXfhXWabX# giao
VfZaeYbbY# girls
XZXhZfZbX# giup
hcaaXZabV# goi
bfYZYaaaX# got
ZYYZaaZbg# gui
gXaaYaaaY# guys
bbWVZbaYk# h
XXYXZfaag# hang
YcZZZYaZh# has
VfZZaaaac# heads
XXaaYaaah# hip
WfWZdXZZg# ho
XgZaYYaad# hom
dfXXVYZZg# hours
chXYYYZZd# hrs
bXZZhYZaY# i
ZaZaZYaaf# if
dacVbXYYg# in
aeWZcaXYf# is
YYabhZaaX# its
WUddcYZZf# june
ebYZhZWXZ# k
hWbaYbbaX# ket
SkZafYbbU# khach
YXkUbedXV# khoan
hVZYeXXXg# khoi
ZZfefXYYV# khong
beXXVZdZh# kids
baYYYZaZh# kilos
gUYYYaaZi# km
iVaZYabbX# kwh
dfXWYYXai# ky
nUZaWZdaW# l
bZYWYmbWa# lan
fYgaZZYaV# last
fXYZXZZaf# le
XZZZZaaag# lemons
gXaaYaabY# lengths
ieXWeXeaR# lit
hcaZYZZaX# lo
hXaaXabbY# loc
mTaaSZbbc# lon
ZeYYfZaaW# lop
hTYYVXhag# luc
iWZaXeZaX# luot
aeXYYVaai# ly
jYYXXXYYi# m
ZWYdgXbYc# ma
hZZZXaabW# mam
ZWfXXZabg# march
jUbbYaabW# mat
VhaZbZeYX# may
gVZeXZbbX# me
jaZZWYaZZ# met
dcYYXZZZf# min
dcgfWYXaU# minh
YdYYXZZZi# minutes
gVaZWZaaf# ml
fbYZVZYaf# mm
hXXXXXYgf# moi
faWZXZfZb# mon
ddafUYYZZ# months
ZXXXdZZak# more
dYZYYZZag# mot
gWabZabbY# movie
eVgYeZZbV# mua
jWZaYbbaX# n
gVdbWXXZh# nam
YcWgYZYad# nay
ZZZYZbabg# next
ZfaaXZabY# ng
cbYYgWbYb# nguoi
TgWdebYYa# nha
YYZaZaaaf# nhac
YcZWfYZad# nhan
YYYYgYaYf# nhe
cbXYfYZaZ# nights
XXZZYfaYi# no
cbYXWZabg# nop
YZaZjYaYa# not
dXYYXZZZj# now
bfYZWZYad# o
YXZaZaabg# oak
YYbYfaabY# october
kcWVVcXZd# of
eTZZgWaZe# off
fWVeaXZYh# on
XXabhZaaY# one
aWZafabbX# ong
WYYYYdZZm# out
bXYYZaaZi# over
jWZbXZabX# pack
ViYadZbaW# paid
adXYYYYai# people
gbaYYaaaX# per
dWYXYaaah# percent
ZdZXXZaaf# phong
gVaaYaabY# piece
hYaaYaaaY# pk
YYgeYYZaY# pls
YXZaYaaaj# plus
bZXXXbZYl# pm
edXYWZYZh# pounds
fbZYhXbZT# qua
hVaaZaabY# quyen
fVZYaYaZf# r
ZXfZZXZZg# refund
aUYXhdYYg# roi
YYZZYabbg# room
XgeWWfXYa# s
fcXeVYXad# sao
YYZYZaaah# seconds
XfaabaaaX# sessions
mTZaWZccX# show
dWWcfcYZZ# so
WfaaZaaaZ# sold
fZeZYZZaX# something
ZXYZZbabh# steps
YYaaZaZYh# still
XWYalZbbY# sua
XgZZfZaaV# suat
VadcXYZag# t
XjaaWabbW# ta
YYaaYaabg# tables
YZaaZZhaY# tai
gUZYeYYZe# tam
VbYdVdZag# tang
YZgadXaZY# tay
VjeZXZabW# tet
dYafZXYab# thang
WYaakaaaX# thanh
YdZZYYaaf# the
YZZaaYZag# there
YYYXYagbe# thi
ZZgYYZeaX# things
YYfXZaZZf# this
gWaZXbbbZ# tho
WZaagfaXX# thoi
fYaZZYZab# thung
XZaagZabY# tien
beXXeZUae# tieng
cWXYXfZZh# times
YWYYYfgWe# tin
eafZeWWWa# to
gZXYXZbae# today
afhdWZXaU# toi
fXabXaabY# tong
YYZZZaabg# tonight
hWaaZaaaY# took
dUZahZbYZ# tr
bfZaWYbaa# tra
gaZZbZaZW# trai
hWaZYabbY# train
aagYaZaaZ# transactions
VddaYYcYd# trieu
fUZaWZbbf# trung
dYfeVXWYd# tuan
bWYXWYiYh# tuoi
iXaaYZaaY# tuyp
iVYYXYaag# ty
fYaaZaaaY# units
gcZYXZZab# up
fbZZXaabX# v
eWfWfZXZY# vay
efWXYYaab# ve
iTZZXedaW# vi
hVWZdYaad# vien
ceZaVZgZW# vo
eTcjWYYab# voi
gXZaYaaaY# w
ZYWXgdZYe# was
WgZaYaaab# words
fcXXVbXZg# x
fWZZYZaad# yr
liVUeYVVb$
idWXaXZZb$ #
mjVVcWVVZ$ .
lZaaWXaaY$ @alcohol and going out
fcYQgeaUb$ @asking
hbaaWZaaX$ @baby things
bhYYYaabX$ @benefits and allowances
hZWYVaYZh$ @bills phone and internet
gfWYYdYXZ$ @buying
gcYZWaZYd$ @clothes and shoes
WWZYpZZYa$ @correcting
jaZZVeaZV$ @cosmetics and hair
hYXZbcYWb$ @deleting
gaYYacZZY$ @drinks
hTZadXZYd$ @electronics
bcWXfaXYf$ @family
ebaWkZXWW$ @feelings and greetings
bdZZgYZaV$ @friends and flatmates
agdVZaYYc$ @games music and films
ffYZVcabV$ @gifts and occasions
icXUcbXWc$ @giving money
kaXXXaYZc$ @groceries
caYXbbYYf$ @health and units
ecYZVaZZd$ @hobbies and garden
bfcYdWZYX$ @household things
iYZZVfZYY$ @insurance taxes and fees
ZgbXaeYaV$ @loans and debts
heaYXaaXX$ @meals and snacks
lUZZZYaab$ @medicine and doctors
bdXYUfYZd$ @people one pays
gUZYXZaah$ @places
eiaVVbXYc$ @receiving money
bfWWkZYTb$ @refunds and paybacks
eUXeXfZYc$ @religion and donations
ldWWWbZYY$ @rent and housing
ceXYfXZZZ$ @repairs and services
jbZYaYaZV$ @savings and investments
fcYYYcXYb$ @school and books
diXYVbYZb$ @selling and takings
dkYZXYZZW$ @shops and brands
eVZaWZaag$ @sports
kXaaYZZaX$ @subscriptions
ihVTcaWYc$ @times and dates
gbWXaaZYd$ @tools and materials
gaWXZfYYb$ @transport
fbYZaYYab$ @travel
dhWWaaXYd$ @wages and income
eeXXVeZZc$ @weather and sport results
cbUfYcXVg$ @wishing and planning
hdYYcXYZX$ @work done for others
giXWgVWXZ$ a
XXaaiaaZZ$ actually
XhYXeXaZb$ after
daWXgXZZd$ all
dgZYYYZaY$ altogether
ffXXTgXYc$ an
ibaaXYabV$ ao
fZaaZZaaZ$ apiece
XhaaZZabY$ arrived
baYafYZaY$ as
jcWWUWZah$ at
gXZadcaYW$ ba
eiXaXYZYZ$ back
UkZaeYZaW$ ban
fYaaZaaaY$ bananas
YZYXiZXZg$ bang
geaZXbaaU$ bao
gWZaaaabY$ bap
iXaaXZbaX$ bay
fXaZcZabX$ bc
icaaWYaaW$ because
gWZZXZaae$ bob
hWaaZaaaX$ bong
bfabXZZbX$ bot
gWaaZaaaZ$ breakfast
iWaaXYaaZ$ bun
ZiZaXZabY$ buoi
gVabbZabY$ but
YhYZYYaac$ by
faZYdeZZU$ ca
jXaaXYaaY$ cafe
gbZaXYbbX$ cai
bfaaYaZaX$ cam
ciYZXYabW$ came
heZZYYaZW$ canh
hWaabaaaY$ cap
gXZaZZbaY$ car
fjXYWZaaW$ cash
gWaaZcaaX$ cat
bdYZhXaaU$ chan
lfWWVZYaa$ chi
bcaXWZYah$ chia
jbWYXYaba$ chieu
cYUXiaYWh$ cho
RVZasdYaV$ chu
cWVhXeZYb$ chua
gVaaaaaaa$ chup
XbVXmaVWf$ co
chYYeYaaT$ con
dWYaYfbZZ$ cty
gYYZeZZaX$ da
cXZZXYaZi$ dang
cXZaWbaXi$ dat
hVZZddZaV$ dau
hYaZXZaZc$ de
jWaaYYbaY$ den
gbXXaiYVY$ di
lTbbYabbV$ dien
fYaaYabaY$ diesel
dgVUbhTVg$ do
cZYXdYXag$ doi
iYYZaaZZY$ done
hcZaWYbbU$ dong
jdZZZYZXX$ dont
kWZaXabbW$ down
haZZSbZZd$ dua
hkWZVXZaW$ each
gYabWYaaZ$ entry
VlZaZaaaX$ etsy
hXZZcZaaY$ even
jdXZYZYaW$ every
kZaZVZZaY$ expense
egZZXYaaW$ extra
hWaaYaabY$ fitted
hiWUZZXYc$ for
XZbbgZaaY$ forgot
YldTbdVXZ$ from
gXaaYaaaZ$ fuel
hXaaZZaaX$ gao
gZaaZZaaX$ gas
WXYbhgaZX$ ghi
iXaaXbabW$ giam
afZaYaZaY$ giu
WWaZgfYXe$ giup
YVYZheYYd$ go
gaZZdYZZW$ gone
hVXYWeaad$ got
jXaZXaaaY$ groceries
fYZZcXYZd$ gui
WcYZdYhaX$ ha
XjaaXZabW$ haha
mUaabXZaW$ hai
hYZbYZaaY$ haircut
gXZZZdZaX$ hang
gWaaZZbaZ$ hanh
YgaaYZabY$ hat
efXXhZYYW$ he
WhYZYZbac$ hen
YhaaZZaZZ$ hes
ZYaahZbaX$ hi
jWZbYZabY$ hic
gXZaYZabZ$ hoa
WbZZYdZZf$ hoan
dYZaWiZaX$ hoi
bdjZTeXaW$ hom
gXaaZaabX$ home
XgZZYbabY$ houses
dYaWkaVXb$ i
fjTTbVaYf$ in
XgaaZZabY$ interest
fXaaaaaaY$ internet
jVZYeZZaW$ into
XjZaZYaaX$ invoice
UeYYcdXYh$ is
hcYZXcZZX$ its
XfaaZaaaY$ jars
gXaaXaaaZ$ keo
gWaaXZaZe$ kg
UkYaYdaaX$ khach
YiaaWeaXY$ khoi
ZYaaYabZg$ khu
WVZbigaZV$ kia
XTcdcdZWf$ ko
XVgYgadXZ$ la
jaXZWZYad$ lai
ZUXakWZZg$ lan
aWaZYYabh$ le
ahZaXYaaa$ lol
ZfYZedZaT$ luc
gdYaUUeZc$ lunch
VkZZVZZae$ luong
aXXYiVXZj$ ma
XYaaXZaZj$ mac
YdZZfaabW$ mat
XgZaXYZbd$ may
ffabXYZaV$ me
fYaaZaaaX$ milk
jWZYbYaaX$ minh
bcYZXZZZg$ mo
bVYYoXXZa$ moi
hWaZZabbX$ month
fXaZaabbZ$ monthly
baYWeVYZj$ mot
gWbaYabbY$ mu
fhXZUdZZX$ mua
lWaaXaabW$ muc
VgaZXZabc$ mung
aiYYdYZaW$ my
hZaaYZaaX$ n
jdYXYZabU$ nam
gYaaZZaaZ$ nasi
gXaaYZaaZ$ nem
XZZZYaaah$ next
WiYZWeaaZ$ ngay
cXYagaabX$ nghe
YYabhZaaY$ nghen
iXbZZaabW$ ngoi
geZZXYaaX$ ngon
gdaaWZabV$ nguoi
WZXZmfaYT$ nha
aYaafYaaY$ nhap
cYZZidZWX$ nhe
XhaaYaabW$ nho
dgXYYfXXY$ no
ZfaaYabaX$ noi
QSaapZbZd$ not
gUZZgXZYc$ now
baYZWXaZk$ nua
icZaXaZaX$ o
mXYVaZXVh$ of 1 digits
ecYYVXXYl$ of 10 digits
jXZZXYYYf$ of 11 digits
lhVUeXVVa$ of 2 digits
jjUUfXWWa$ of 3 digits
gjWbcXWWY$ of 4 digits
nbWVfbXVX$ of 5 digits
ljWVaZWWZ$ of 6 digits
ijWUdXWWa$ of 7 digits
dlVVcWWXe$ of 8 digits
WdXcXYYZk$ of 9 digits
mfWVeXWVc$ of cents
cgXXedZZT$ off
ffdWSXZXg$ on
dXXaWcZZh$ one
fXaaYZaaZ$ ong
jXZaYaaaX$ ouch
faZaXdaaW$ out
hbZaXYabW$ paid
fWaaXebaX$ petrol
iWaaYZaaZ$ phan
aeYZchYYW$ phi
gXaaYZbaZ$ pho
iYZZXYbbZ$ q
YXYYfXabg$ qua
iVaaaaaaX$ quan
gVaaYZYad$ quay
dXYaXjZZY$ ra
fXaaYZaaZ$ raffle
kWaaXZbaX$ rau
WkYaZaabY$ received
hWZaZabbX$ reduced
WbZaYgZZc$ refund
hbYYXYaaa$ rent
fXabbZaaX$ return
YkVVeaXWf$ roi
gYaaZYaaY$ sandwich
ZiZYdYaaU$ sau
WhaaYaabZ$ service
gbYYhXZaV$ she
iVabXaabX$ ship
YhaaYZaaY$ sinh
fYaaZZaaY$ size
YfaaZaaaY$ sold
bXZXZbaag$ song
YXabiabYX$ sorry
abZZiYZaV$ sua
iWYZcYabY$ t
fgUUUdaac$ thang
kcVWfWYZZ$ the
faZZiWZZW$ they
aVYYXeZal$ thi
fhWXeWYYZ$ this
fXaaZZaaZ$ thit
ZWYYsWbTc$ thoi
hVaaYaabZ$ thue
XdaaiYZZW$ thui
hWaaZabbX$ thuoc
kgTUbWYYf$ tien
ZiYYZabbY$ tieu
kZaaVYabX$ tip
WmZaXZaaX$ tips
oVcWeUXXb$ to
ihVXaWaaX$ today
ZhaZXabbX$ tonight
ZbaZXZZag$ too
gYaaZaaaY$ top
cfaVgYYbV$ total
XgZbYZbbY$ toward
ffZZYZaaW$ towards
fXaaZZaaY$ train
hZbbYZaaV$ troi
VieXXYYZf$ trong
XjaYVabbY$ tru
jVZbXabbY$ trua
kWXYVZabd$ truoc
YiZXVdYYd$ tu
fbYWXYZYi$ tuan
ahYZeZZZV$ two
hYabXZbaY$ ty
fYaaYabaY$ ugh
YhaaYZabX$ up
hYbaWabbX$ used
hWaaZaaaY$ va
ibXXaYYZb$ vao
dgZYVXaac$ ve
bgYYjdVYT$ vi
ZhZZeYZZW$ vo
bfYWWfebU$ voi
eVZZiYaaX$ w
XiaaYaZaY$ wages
lVYZbYbbW$ was
hXYaVebcW$ were
hYaaZaZbY$ why
dZXZjVZYc$ with
hiZZUYaaW$ x
iaZZWeZaV$ xang
kVaaYZaaY$ xe
hWaaYZaaZ$ xoi
USfhXXiWf?
STfiVWjWf? .
fgZZVYZZa@alcohol and going out #
jcXXdbYWW@alcohol and going out $
cbVbgfYUX@alcohol and going out .
gUaZdZaaY@alcohol and going out @clothes and shoes
gXaaZZZZc@alcohol and going out @family
bWZYgYZZf@alcohol and going out @games music and films
cceXVceZV@alcohol and going out @giving money
XhZcYZZaY@alcohol and going out @receiving money
gXcacYZZX@alcohol and going out @wishing and planning
WhaaYabaY@alcohol and going out @work done for others
gWaaZZaaZ@alcohol and going out and
iVaaZaaaY@alcohol and going out for
fWaaZaaaZ@alcohol and going out n
hWaZZaabY@alcohol and going out ngo
eXZZYhaZX@alcohol and going out of
iWgZYYYZX@alcohol and going out voi
ZZWciZUXi@asking #
dfWYlUVVd@asking $
TUdhVXhad@asking .
YbUiYYgZX@asking ?
WWfhTWhba@asking @asking
cafYUXceZ@asking @bills phone and internet
XWiYZdfYX@asking @deleting
YXbcZZfaZ@asking @family
XZafXZdXc@asking @feelings and greetings
jUYXYcbZb@asking @friends and flatmates
gVajWWZXd@asking @games music and films
TigdWadYU@asking @gifts and occasions
eWhfZZZYV@asking @giving money
XZfcadTXd@asking @health and units
bdccUZZWe@asking @insurance taxes and fees
cafbVYeVc@asking @loans and debts
gXfeaWWYX@asking @meals and snacks
cbhXXcWYa@asking @medicine and doctors
eWgaaYeZT@asking @people and firms that pay
YXceYdgYU@asking @pets
dVZfcYcZY@asking @places
XdhgZWVYY@asking @rent and housing
fWbgWYdZW@asking @repairs and services
acahaYYXX@asking @savings and investments
bbccUYaYd@asking @school and books
YchXaYaYa@asking @selling and takings
bVecWZZYf@asking @subscriptions
WUegeYeXX@asking @times and dates
YdfcZWfbS@asking @tools and materials
cYiZZYZZY@asking @transport
XcgcZaabU@asking @travel
eVheabZXS@asking @wages and income
cUZebaYXd@asking @weather and sport results
ZVbbVdddb@asking @wishing and planning
dZgaVXaZb@asking @work done for others
aeUWbccXf@asking a
ZafVZaiZX@asking add
ZZeYcgXYX@asking added
YXkcYbWcW@asking all
aaXZYajZY@asking as
XZXdWbaZi@asking at
abYhZaYaY@asking bad
gYWZbYYZe@asking bang
XXdYhYYYd@asking been
ZYWhZaZbb@asking better
cYYWXbiXe@asking biet
aYidZZZaW@asking bua
gVZaaZaba@asking but
ZZahYaZaZ@asking by
gXYeZYZbX@asking ca
YYmYZYYaZ@asking cac
YZZahZbZZ@asking cash
YVdVagXce@asking co
YYZZffZZX@asking counted
aXYhabZaX@asking cu
XYZZZaabj@asking dai
eTdWdeYeU@asking dau
gZZaYZdZX@asking day
WdWYfWjWc@asking de
aZacUfeYY@asking di
gYebXYZZX@asking don
XWbfYaYbg@asking dong
XdaWVdgdY@asking dont
YfZaXfZaY@asking double
gWdZbbYZX@asking e
ZahYZZabZ@asking everything
ZYYXZZfag@asking excel
aaZYZafaY@asking financial
TXahiUedU@asking for
faXYVgbYa@asking free
VddefcWYU@asking from
WZbWadalT@asking ghi
YZicYbZaW@asking gium
WXUcWidXf@asking go
ZaXfYaeaX@asking goes
ZZgZaaZbY@asking goi
bbYaaYgaX@asking happens
ZcdfXXcaV@asking he
dgXYXYhYW@asking here
aZbgZZYaX@asking hien
YaZYYejXX@asking hieu
YgZZafZYX@asking hit
aagYaZYbZ@asking ho
ZZYgZaabZ@asking hoc
aZiYYaYbY@asking hom
aaehZZWaW@asking hon
YeYgZZYaY@asking hop
VYbcdbacZ@asking in
bXYaVYgbd@asking it
XcYeVadeZ@asking ko
XZhagZXZX@asking la
aZXgeWabY@asking lai
YbZZWgYZe@asking lay
dVWkZXXZd@asking left
WhZabZaaY@asking let
ZaYYYZXlX@asking luu
WWfcYVhXd@asking me
ZWehfYYZV@asking money
YYdhVZbcX@asking my
bXcgWYdYZ@asking nam
fZYaZdZZY@asking nhu
ZZkZZYXaZ@asking nhung
dYXXXbaiZ@asking nua
VaejbUZYa@asking of
YTbdieWXZ@asking on
ZZcaXdfZW@asking one
ZagXaaZbY@asking ones
YUdWhcaZb@asking only
cXYgYXZYg@asking out
ZagcaaYZW@asking over
aaYgaaZaY@asking per
XXZZheYeW@asking phai
ZZdbYafZW@asking play
aTeaffgXR@asking put
YdZhYaZZY@asking quy
YYhWXeWYh@asking ra
XZaafaabZ@asking read
WXejVeXYa@asking roi
aXYZiYYdb@asking said
eZYZYZkYV@asking say
YZgUYcfYa@asking see
dUaZdaaXd@asking so
aaZYaafZY@asking start
XXchXYcYd@asking ta
ZaYYZZefY@asking talking
ZgYZYacaX@asking tay
bbhZZZWaY@asking ten
WZefVdWfX@asking that
VXheXXeaZ@asking the
ZZYfYahZW@asking theo
adaaVZkXV@asking there
cWZafYaaY@asking three
aZfabZZaX@asking thu
VWgiYZWZd@asking tien
ZaYYaaXZi@asking time
fYSaSanYd@asking to
WZfcVXWfg@asking toi
YZZZZZZah@asking too
ZZXgaaabX@asking tram
YYjXYZdaX@asking tren
YYXgaaZbc@asking trieu
aYehYZWaa@asking tu
XXXYcZhZd@asking two
ZbYYZaiZY@asking type
XYeYfeYaW@asking typed
YefYaZZaY@asking under
ZZbcYZhZW@asking use
YYfcWYhYX@asking vay
YgZXXZZae@asking ve
ZeZWeYjWW@asking voi
hXZZZaaaY@asking washed
XXfgYdaaU@asking we
YZegZZZaX@asking went
YXYYfdZab@asking wish
YZcWeajYU@asking write
YZdYfaZaY@asking written
WXYZjddaX@asking wrote
XTZXffgUf@asking you
aaYXaaXZj@asking your
YZfaZWgZX@asking z
gaaZcXUab@baby things
hVYfaYZZZ@baby things #
jdXXdWZYX@baby things $
dbdfUaXXb@baby things .
WVZdgYYed@baby things @asking
jWZaYabaX@baby things @baby things
fZZZXdbZX@baby things @family
iVaaZaaaY@baby things @games music and films
YfdcXbZaW@baby things @giving money
hWdXWYZdc@baby things @times and dates
XYZaiaaaY@baby things to
WfaadZaaX@baby things went
XnaZXWZYc@benefits and allowances
YnZYbZZZU@benefits and allowances $
fZfdXYYZW@benefits and allowances .
ViaaYaaaY@benefits and allowances @benefits and allowances
XjaZYaabY@benefits and allowances @giving money
WgbaZaaaX@benefits and allowances @health and units
cgZZXaabY@benefits and allowances @receiving money
UiWcXYfZa@benefits and allowances @times and dates
WhZaZaaaZ@benefits and allowances @wages and income
XgaaZaaaZ@benefits and allowances first
WgaaZabaX@benefits and allowances ki
hbYUcaXYd@bills phone and internet $
ZUedgaXYZ@bills phone and internet @asking
hSdbYcXYc@bills phone and internet @bills phone and internet
gWaabaaaX@bills phone and internet @car fuel and parts
aWYabaYcg@bills phone and internet @correcting
YaYZYfeYZ@bills phone and internet @deleting
ZgeaVafZU@bills phone and internet @giving money
hWXdWZgaV@bills phone and internet @health and units
UjZaZYbbZ@bills phone and internet @people and firms that pay
hbZWXceaV@bills phone and internet @receiving money
VjaZYZabY@bills phone and internet @refunds and paybacks
cUagYaabY@bills phone and internet @rent and housing
fXdYYZZab@bills phone and internet @shops and brands
dXUdYedYa@bills phone and internet @times and dates
jUXYcabbX@bills phone and internet @tools and materials
UeYZXZfZg@bills phone and internet @travel
WidZYcYZX@bills phone and internet @wages and income
jXYYcZbbW@bills phone and internet @weather and sport results
XWiVfcXYb@bills phone and internet @wishing and planning
iWaZZaabY@bills phone and internet and
ZXaZZaabg@bills phone and internet ca
dUbgXYYZd@bills phone and internet for
fVccXdbZV@bills phone and internet in
XYaahaabX@bills phone and internet la
XgZaZZaaY@bills phone and internet money
XYaaYaZag@bills phone and internet password
kVZYXabbY@bills phone and internet t
XYaagaabY@bills phone and internet thanh
fXZYXZYag@bills phone and internet thoai
gYaaYaaaY@bills phone and internet token
cbVWgcXYd@buying #
heYXdXXYZ@buying $
fZZaYYaac@buying @alcohol and going out
aZgWZZeYY@buying @asking
kVfYYYaaW@buying @bills phone and internet
dScdWdYYf@buying @car fuel and parts
bVbYibdYV@buying @correcting
hXfYYaYbX@buying @cosmetics and hair
aZXYcffYW@buying @deleting
cWcZWcYZg@buying @electronics
fWYXfaaYa@buying @family
gXabZaaaY@buying @friends and flatmates
ddcaWeZaT@buying @gifts and occasions
iZeWabYZV@buying @groceries
iTYYddXZa@buying @hobbies and garden
ZgZadXaaW@buying @insurance taxes and fees
hecZWXaaW@buying @meals and snacks
eZdYbccZT@buying @medicine and doctors
hWaaZaabY@buying @people one pays
acXeUdbVe@buying @receiving money
UlZZXdcZV@buying @refunds and paybacks
gXcXYcaYZ@buying @savings and investments
bddXeYZaV@buying @school and books
hWaaZaabY@buying @shops and brands
dWYcaZYZf@buying @sports
gWabaZaaX@buying @subscriptions
YbhaVcYZb@buying @times and dates
ebbcbXaZU@buying @tools and materials
gXYaZaYYe@buying @travel
UebZXVece@buying @weather and sport results
ZZYVacbed@buying @wishing and planning
eSYZdYYZj@buying a
iWYYZYecW@buying and
dcWZUVXfj@buying cai
gXaaZaaaY@buying cap
aWZZgZeaX@buying chung
cXZYYZdaf@buying co
hWaabaaaW@buying con
bZgWdXYZb@buying for
YdiXXYdaV@buying from
dXXaXfgYX@buying ghi
ZZaaYaiaW@buying hieu
fYZaYaaaZ@buying hoc
XZaagYabY@buying hom
eZfcWXYZa@buying in
ZZiZYaYaZ@buying j
fUabZeZZY@buying mau
ZgXZbYZaa@buying my
hYZaZaaaY@buying myself
ZZjYZaYbX@buying nhung
bcZZXhYcV@buying nua
eWfadYXZX@buying o
bdhXbXZZV@buying on
cfZaYYabX@buying one
YXabgZaYb@buying says
fdXYUYeWe@buying sua
YZaabXaYh@buying thanh
bWXYdZhaZ@buying tien
gWZZdZaaY@buying ung
hWaaZZabY@buying ve
YZYaYZegY@buying voi
ZcZYXaZZh@buying xe
ldWXXaYYZ@car fuel and parts $
fdeYWdXVa@car fuel and parts .
TbdagYUXh@car fuel and parts @asking
YefYaeYYW@car fuel and parts @buying
haYeVcZZV@car fuel and parts @car fuel and parts
YcYbVeZYg@car fuel and parts @family
cbVfaZXdZ@car fuel and parts @giving money
dVaZWZbbg@car fuel and parts @hobbies and garden
hXYZcZcaW@car fuel and parts @loans and debts
gcZZYdaaV@car fuel and parts @places
dbXfVWYad@car fuel and parts @receiving money
WgZabcZaX@car fuel and parts @refunds and paybacks
gUfYZYZab@car fuel and parts @repairs and services
fWYZgYaaY@car fuel and parts @transport
aUgUfcbZZ@car fuel and parts @wishing and planning
fYZbZaabX@car fuel and parts a
hXaaYZbbY@car fuel and parts again
gdbZXXZbW@car fuel and parts and
eVZZYabbe@car fuel and parts at
fWaaZaaaZ@car fuel and parts cho
gZaaYaaaX@car fuel and parts cu
gWaaZaabY@car fuel and parts dap
fYYZXgaYZ@car fuel and parts di
haYgWYZaV@car fuel and parts for
gXaaZaaaY@car fuel and parts hut
YZhYecXZW@car fuel and parts la
gXZaYabbY@car fuel and parts man
XgaaZZbbZ@car fuel and parts moi
WgZZdZaaZ@car fuel and parts n
ZZXgZcaaY@car fuel and parts of
ZZZacfaYZ@car fuel and parts one
gYYZXcafW@car fuel and parts roi
gbaZWZbYa@car fuel and parts sau
WgaaZZbaa@car fuel and parts space
ZZfYaaZaZ@car fuel and parts stops
XYZafZabZ@car fuel and parts thanh
hXaaYZbbX@car fuel and parts ve
iWZaYbaZY@car fuel and parts wash
kVZZYZaaZ@car fuel and parts xe
geYYaaXWc@clothes and shoes
mdXYVXZYb@clothes and shoes $
bebZYaVWg@clothes and shoes .
bacZbYVWh@clothes and shoes @asking
haYbaZYZW@clothes and shoes @clothes and shoes
ccZZZbZdV@clothes and shoes @correcting
gXabZZbaY@clothes and shoes @cosmetics and hair
cXYZYfZZb@clothes and shoes @deleting
cfZZbZaaV@clothes and shoes @feelings and greetings
ZfaZZZaaY@clothes and shoes @games music and films
ceXbVbYad@clothes and shoes @giving money
YgZZfYZaW@clothes and shoes @groceries
fVZXbaYaf@clothes and shoes @health and units
ZcXYYZaag@clothes and shoes @meals and snacks
gYccXaZaW@clothes and shoes @wages and income
hadXXaZYZ@clothes and shoes @wishing and planning
bfaaYZZbW@clothes and shoes at
iUbaYabbY@clothes and shoes cong
ZfYaaaabY@clothes and shoes cu
ccZZYgaYX@clothes and shoes di
WZaabZZah@clothes and shoes do
abZYXYiaY@clothes and shoes du
gYYZWYZZg@clothes and shoes for
WhabYZabY@clothes and shoes lay
fYaaZZaaZ@clothes and shoes n
ZfZZXYZad@clothes and shoes of
iUaaaaaaY@clothes and shoes phong
gXaaZaaaZ@clothes and shoes resoled
XgZZYdabX@clothes and shoes roi
XbdZdcaaV@clothes and shoes so
YbYYfZZab@clothes and shoes to
hXabZYaZZ@clothes and shoes two
WWWWjbaga@correcting
WdXYnaYVZ@correcting #
YaZcrTXSc@correcting $
UWaagYeea@correcting .
WYaafZZeY@correcting @alcohol and going out
YdZVeccYa@correcting @asking
ZWZahYZYe@correcting @bills phone and internet
jVXZccacT@correcting @buying
fWaaeeYYV@correcting @car fuel and parts
VVbWebZmY@correcting @correcting
VXZXagXhb@correcting @deleting
WcaahYaaW@correcting @drinks
VaZajdZYX@correcting @family
dfZacWaXX@correcting @gifts and occasions
YVXccfYbc@correcting @groceries
dWYYZdYgZ@correcting @health and units
hcaaWbZYY@correcting @household things
YVXYkdaWc@correcting @meals and snacks
bYZbhYZZX@correcting @medicine and doctors
ZVdYgWXce@correcting @people and firms that pay
VfXaabZWh@correcting @receiving money
fWaZfacYU@correcting @rent and housing
XYYYfYdgW@correcting @savings and investments
WaYZddXWi@correcting @school and books
ZabbXYYjX@correcting @subscriptions
WWWYjXfhW@correcting @times and dates
fXdZdXcYW@correcting @travel
ZXabecUcb@correcting @wages and income
adccgWbWU@correcting @weather and sport results
YVbVddZhY@correcting @wishing and planning
VbYXfagdU@correcting a
YYZafaeYY@correcting amount
aaZZfYcZY@correcting an
VZYZfZaZf@correcting ca
fWYZYXbde@correcting cai
aZZZcYhYW@correcting co
XYaafaabZ@correcting con
XXZZgZZiW@correcting di
aaaafZaZX@correcting dollars
YZaaWaYmW@correcting dont
YZablZYYX@correcting gia
YZaafZaaY@correcting he
YZabfZaaY@correcting ho
ZaaaXYagZ@correcting hold
YcYZhYbaW@correcting hom
UVZanYdaY@correcting it
XXaaiYZeW@correcting its
WYaalZdYW@correcting la
WXZakYaYd@correcting lai
YaaaXacZf@correcting language
ZZaaXYZkX@correcting leave
iZaaVaZaY@correcting may
YYYZcbbWg@correcting minh
fYZZXZceX@correcting money
YZaZkZaYX@correcting muc
bXWXYZbfg@correcting my
VdaaceZaX@correcting nen
eYZZfXcaV@correcting of
WYaaidZaX@correcting phai
ZaaafaZZX@correcting play
ZZZahZaaX@correcting qua
ZZfaiYWXX@correcting roi
ZWZYnebXU@correcting so
ZaaaXZZkW@correcting stop
YaZahaZZY@correcting stuff
fWZaaXZYg@correcting ten
ZYaafYaaZ@correcting thanh
aXYZgaYfZ@correcting that
ZZZaagZbX@correcting thats
ZRXXldcbZ@correcting the
aaaaWZagZ@correcting thoi
ZbaWgcbWa@correcting tien
acXYcaaWh@correcting to
XXabcZZZg@correcting way
ZZaaXdZgW@correcting y
hcZXdbVWY@cosmetics and hair
gfYYVYZab@cosmetics and hair #
obYZcWZZS@cosmetics and hair $
ZadXZXVbh@cosmetics and hair .
cXcZgXXZd@cosmetics and hair @asking
WiaaYZaaY@cosmetics and hair @correcting
hYaaWaaaY@cosmetics and hair @cosmetics and hair
XhXYfXXYd@cosmetics and hair @giving money
jVaaXabaY@cosmetics and hair @household things
ZWfaWZaae@cosmetics and hair @medicine and doctors
dXfaXYaaY@cosmetics and hair @school and books
gYdaYZabW@cosmetics and hair @shops and brands
gZcZXZaaY@cosmetics and hair and
hXZacZaaX@cosmetics and hair thai
VUcWakbhW@deleting
bYeaZfbUZ@deleting #
aWhYYlXTa@deleting $
RScZWgcma@deleting .
ZYaZXjYbY@deleting @alcohol and going out
ZZacbbahS@deleting @asking
bWbZchYYX@deleting @bills phone and internet
ZVbYgdYYd@deleting @buying
ZYeXffYXY@deleting @car fuel and parts
UZUbUqZgY@deleting @deleting
WXdZekYXX@deleting @drinks
XXcZWiXcb@deleting @family
WXbYUgciX@deleting @feelings and greetings
aXacbjXYW@deleting @games music and films
dZeXgfXWV@deleting @gifts and occasions
XbaXcebeU@deleting @giving money
cabZYfZYY@deleting @household things
dVZZcbfXX@deleting @loans and debts
WVYZfkYWc@deleting @meals and snacks
bZYZfbYZZ@deleting @medicine and doctors
ZbcXacdcV@deleting @receiving money
cYYZggZXW@deleting @school and books
WZeagYZaZ@deleting @shops and brands
ZZeYYgZYZ@deleting @sports
XWcYcjcaV@deleting @times and dates
ZbbXVhbbX@deleting @tools and materials
dWaagbYaW@deleting @transport
aYXYgZYcb@deleting @travel
hYdWZeaaT@deleting @wishing and planning
YYaaZdZfX@deleting about
aaXZZiaZZ@deleting all
aaZbYgZZa@deleting bot
YZZaZiZZZ@deleting both
VbYaWkYhW@deleting cai
ZZhaWbdZY@deleting co
dYYZWdhYY@deleting cu
YYgZdfXXX@deleting cuoi
XdaZWbYhY@deleting da
ZbYaYhZZZ@deleting dau
XebZWYYhZ@deleting de
YYYZcfYfX@deleting di
YZXahcYcX@deleting do
ZaZaZfaYZ@deleting dum
ZZWZajaZZ@deleting everything
YWgWcbcdV@deleting for
YZiZYcZZY@deleting from
ZZYaXhXeZ@deleting ghi
gYZbaYaYZ@deleting gieng
aYWZWlXjT@deleting it
ZaaaZYYhZ@deleting lenh
XYYYXaYfj@deleting me
YZZaZgaaa@deleting mine
aaZaZgZYZ@deleting minh
cYhZXbYZY@deleting moi
XYWYYbZbm@deleting my
YZWZibYYd@deleting nay
WaeXXieYW@deleting of
XfdZZaZaX@deleting on
WeYaWicaW@deleting one
ZZZaZfaZZ@deleting out
ZZZbYkaXY@deleting ra
dagWXecXV@deleting roi
aYXadfZaZ@deleting so
bbZYaZgZY@deleting something
ZWaZXkWjT@deleting that
VUaaUvbZX@deleting the
YYeaafYYX@deleting tien
YYgZZdZZZ@deleting tren
YdgYZaaZY@deleting tu
YZXZigZVZ@deleting vua
kYabaUZYZ@deleting xam
fbYYdcWXa@drinks
lZYYYZZZZ@drinks $
bbZdbdUUg@drinks .
WaZdfcWXc@drinks @asking
VcYddYZcb@drinks @correcting
egZcVYaaV@drinks @drinks
YeZZfZaZW@drinks @groceries
YfZYdYZYc@drinks @health and units
gWaaZaaaZ@drinks @meals and snacks
ZdWZWaZbh@drinks @medicine and doctors
VgaabZaaZ@drinks @wages and income
XYabYhaZa@drinks di
iVaaYZbbY@drinks for
fXaaYZaaa@drinks leo
gYaaYaaaY@drinks n
WgZZYZaae@drinks on
ZZaZYZbag@drinks roi
WXaalZabY@drinks thanh
XZaahaaaX@drinks to
lTaaYaaaX@drinks voi
gYaaYZaaY@drinks w
gbXWYcaYc@electronics
jdZaTbYaX@electronics #
mYWYaWYYe@electronics $
badXgWYWe@electronics @asking
cbZZWYhdV@electronics @receiving money
WfZaYdaaZ@electronics @refunds and paybacks
feaYUfWYZ@electronics @times and dates
hZbaWZaaX@electronics case
UiaaZYZZc@electronics cu
gXaaaZaaY@electronics ki
ZZaafZaaY@electronics la
ccXWbWeXf@family #
hfXWfWYZY@family $
VWcbbabbc@family .
gZdZWeZZV@family @baby things
fbZaXZdaX@family @bills phone and internet
daZYWbYZf@family @clothes and shoes
SebXfdebS@family @correcting
baXXahadU@family @deleting
XfZcfYZaT@family @drinks
UfbXYeXea@family @electronics
aVZUbdYgf@family @feelings and greetings
deadXbZYU@family @gifts and occasions
WlcbWbbXW@family @giving money
faYZWYaZg@family @meals and snacks
fXbZaaXZb@family @medicine and doctors
fZZZXeaaX@family @people one pays
fWbWcaZZb@family @places
XcWXaWegc@family @refunds and paybacks
eZaWVeXZg@family @religion and donations
fbfZXYaaV@family @school and books
faaZXabaX@family @sports
bWcfYZYXe@family @times and dates
gYdYXcaaX@family @tools and materials
cUZYebZae@family @transport
ZYXbWYcdf@family @travel
ddXZVgdZT@family @wages and income
dZaUZbada@family @weather and sport results
YYaaddbVd@family @wishing and planning
fZaaZZZaY@family @work done for others
ZaYbaWXch@family a
gXZZYZabb@family at
XgdaYYYZc@family bay
fbYYbbYZZ@family be
fWZYZdaaZ@family biet
ZfZZXZdaY@family ca
aZZZaagZZ@family cach
dWZYZgaZb@family cai
VcZZdYaaf@family don
ViYZfaaZV@family dua
VkaaZZaaY@family dui
XfaaZZbbZ@family finally
VVeXdcaea@family ghi
fXaZYYaad@family giu
UkaaYZbaY@family goi
aleYWYZZU@family gui
gehZWXZZT@family in
gVYddZZaX@family lai
hUZcdYeYV@family lam
agZaYZbbX@family ly
eVZdXZYYg@family minh
dagYYYaaX@family mo
YgZeZYZZZ@family moi
aicXWZZZb@family nam
XdYZYZYZj@family ngoan
XhaZYdZcW@family no
ZibaXZZaX@family o
fWYZccaaW@family on
gXabYZbaY@family out
cXZcWYaaf@family phai
YjYZXZebW@family put
YZZaagaaY@family sees
VjaaZaaaX@family slipped
WYXagcdYa@family so
XgdZaXaZZ@family tam
XVfcWZYZi@family thieu
WhaaYdaaW@family thin
baYhaXYYa@family tien
fVYYecWXg@family to
dYYYXZYYk@family tram
cbbddaWcT@family tu
ZaZZaZgaX@family use
bXZZWgXXi@family vao
ZWWefWfYc@family voi
WhaZZaabY@family x
iVaZYZbac@family xin
YZZYaZYbh@feelings and greetings
eZafZWWXd@feelings and greetings #
egZWdbXXX@feelings and greetings $
VWbZcZYbj@feelings and greetings .
ZZgZXYaZe@feelings and greetings ?
YZfbVbeWb@feelings and greetings @asking
baXXZVWfj@feelings and greetings @buying
YgZZXbZeX@feelings and greetings @car fuel and parts
VTYZlWciY@feelings and greetings @correcting
bXVXVjXjZ@feelings and greetings @deleting
acYUbaXbh@feelings and greetings @family
cZWVXdeUm@feelings and greetings @feelings and greetings
dWZZZaZZg@feelings and greetings @friends and flatmates
YXZaYgZad@feelings and greetings @hobbies and garden
gXaaYZabY@feelings and greetings @insurance taxes and fees
faaaYZaaX@feelings and greetings @meals and snacks
dbXeaWZfV@feelings and greetings @tools and materials
ebXYVchXZ@feelings and greetings @travel
ibYZWZaaZ@feelings and greetings @wages and income
ZcYYcaYZf@feelings and greetings @wishing and planning
fXZZZZZYg@feelings and greetings a
hZaaYZaaX@feelings and greetings add
XYdYZaaag@feelings and greetings and
bbYYWcYWj@feelings and greetings for
ZbYYXYaYl@feelings and greetings ghe
fWZbeYYcX@feelings and greetings ghi
WWZaYZfZj@feelings and greetings han
XYZZgddZW@feelings and greetings la
YZZZZZZcg@feelings and greetings lam
YYZZdZZag@feelings and greetings nam
aWhYdYZZa@feelings and greetings nay
dYYYZZZag@feelings and greetings new
ZZaYaaaYg@feelings and greetings nhieu
ZZaaZYZZi@feelings and greetings one
WgaaZZaaZ@feelings and greetings part
aaXXWZYWq@feelings and greetings qua
aaYZYhaaZ@feelings and greetings take
YZYaZZYZj@feelings and greetings tavi
XZZYWbZci@feelings and greetings that
aYZaYYZYj@feelings and greetings thats
ZaYaaZYZh@feelings and greetings there
ZaaaYaagX@feelings and greetings thoi
dfVXXbaZe@friends and flatmates
leZYUYZaX@friends and flatmates $
WbUcWbbbi@friends and flatmates .
dUcZababa@friends and flatmates @asking
WgZaYYZac@friends and flatmates @buying
ZfaZYYdaX@friends and flatmates @car fuel and parts
WfZZZZXcc@friends and flatmates @electronics
ShZZdebXY@friends and flatmates @giving money
WfYYcXbdZ@friends and flatmates @health and units
hXYbbbbZV@friends and flatmates @loans and debts
gZdYcYZaW@friends and flatmates @meals and snacks
bZZbXYaZf@friends and flatmates @receiving money
TmaaXYbbX@friends and flatmates @refunds and paybacks
ViaaZaabW@friends and flatmates @rent and housing
hTXdXfWXe@friends and flatmates @wishing and planning
ZaaZYZaZg@friends and flatmates co
gaaaYZabX@friends and flatmates for
XfabZaabX@friends and flatmates ha
ZZaZZaYah@friends and flatmates la
hXaaYZaaZ@friends and flatmates my
aZYZaaXag@friends and flatmates ten
gWaabaaaX@friends and flatmates to
gcaXYXYZc@games music and films #
mgXWWaZYW@games music and films $
gWaaZabbY@games music and films @alcohol and going out
VadZcfXXb@games music and films @asking
afZYbgZXW@games music and films @deleting
dZeYYgYZW@games music and films @family
iaZZXZabX@games music and films @games music and films
ZiXZZaabY@games music and films @gifts and occasions
eacZVaYZd@games music and films @giving money
YafYYZZae@games music and films @health and units
ZWYYeZZbg@games music and films @places
XfcdXbYZZ@games music and films @receiving money
fZYZXdaaX@games music and films @selling and takings
gXaaZaaaY@games music and films @subscriptions
YbgdUbbXZ@games music and films @times and dates
bYfbZYZbX@games music and films @tools and materials
UhdbacYZW@games music and films @wages and income
WfeccXXZY@games music and films @wishing and planning
YYgcZZYbY@games music and films all
gWZaaZaba@games music and films but
ZZaZZiZZY@games music and films di
iVaaaZabY@games music and films elixir
ZafXaaabZ@games music and films everything
eWXhYZaaY@games music and films for
XVgeXdfaU@games music and films me
aZcfVbZZb@games music and films on
gXaaYabaY@games music and films set
WdiVfYYdV@games music and films the
YeYZcYYZf@games music and films to
XZXjaaaaY@games music and films tu
eYXXgYYad@gifts and occasions #
jgWXUaaZZ@gifts and occasions $
bZdZaaWVg@gifts and occasions .
gXaaXabaY@gifts and occasions @baby things
bbfcXYZaX@gifts and occasions @buying
fdcXWdZZV@gifts and occasions @clothes and shoes
cZYZgZZXc@gifts and occasions @correcting
hbdXcaZZS@gifts and occasions @family
geYXYecZT@gifts and occasions @gifts and occasions
fabebWXaV@gifts and occasions @giving money
VjcaaYaaW@gifts and occasions @health and units
bUdZceaaY@gifts and occasions @insurance taxes and fees
hXZaZZabY@gifts and occasions @loans and debts
iYZaZYbbW@gifts and occasions @meals and snacks
YhXcWWaac@gifts and occasions @receiving money
UcccfZaaW@gifts and occasions @selling and takings
cTZYfYabd@gifts and occasions @tools and materials
VgYcXdZaY@gifts and occasions @work done for others
VhaaYZbbZ@gifts and occasions at
YfZabZbaX@gifts and occasions ben
jXXZZXaZc@gifts and occasions for
XhZabYaaX@gifts and occasions from
YZZagZabY@gifts and occasions la
dWYYcYZag@gifts and occasions me
XeYYYZbbf@gifts and occasions minh
bgdXaYaaW@gifts and occasions money
YZXeYaZZf@gifts and occasions nay
YXeZgYabX@gifts and occasions so
XYZaiYbbY@gifts and occasions thanh
XfaabZaaX@gifts and occasions they
aYYYfddaV@gifts and occasions to
WfZeZZZaZ@gifts and occasions toi
djVVaZYYc@giving money $
cVbbbcccV@giving money .
XYWhYZfZa@giving money ?
adYdVeYXc@giving money @alcohol and going out
XbgfaZYaV@giving money @asking
ecYcVcaZY@giving money @baby things
cYbaXZYYh@giving money @bills phone and internet
hcXaXYZbZ@giving money @correcting
ZeYfYYaaY@giving money @cosmetics and hair
VWYVjhXdZ@giving money @deleting
ZfcXbeZZT@giving money @drinks
cVXcXcbZf@giving money @electronics
gZbbaYWYa@giving money @family
adbWSbacf@giving money @feelings and greetings
fbXfXaXZZ@giving money @friends and flatmates
ZhYZXbZZd@giving money @gifts and occasions
cVaXgXbZb@giving money @insurance taxes and fees
WeWgXYaad@giving money @medicine and doctors
gdabaWZaV@giving money @people and firms that pay
gZXZaXaac@giving money @people one pays
cXXhYbaZZ@giving money @places
aVaffcbXU@giving money @religion and donations
cZbaaXWZf@giving money @rent and housing
beaeVbZaV@giving money @repairs and services
YiZaXcZaX@giving money @shops and brands
ccgZXbYaW@giving money @sports
aYYYXdcYg@giving money @subscriptions
YaegccUZV@giving money @times and dates
eYabdgXYT@giving money @tools and materials
YbeWaZaXg@giving money @travel
gaYcUdZZZ@giving money @wages and income
fZZaWbYdY@giving money @weather and sport results
dYacUaaYf@giving money @work done for others
fXdaaabWX@giving money a
hWZaZZaab@giving money anna
hWaZYdZaY@giving money bai
gYYYYYebX@giving money bang
eXXfZZabY@giving money ben
gXaaZaaaZ@giving money both
ZZVVfjaeU@giving money cai
YdaYUecXe@giving money chu
gbaaYYaaY@giving money cu
WfYcYZabc@giving money cua
YaXXdWbdf@giving money de
VhXdeYeXV@giving money di
ZfaaYabbY@giving money dot
WgccYYbaW@giving money du
VfkWXZeZW@giving money from
YZnWZaXaY@giving money gi
fhZYXYZZY@giving money gui
fdXYdcYZW@giving money him
gYcaYYaaZ@giving money ho
XXeXefYaY@giving money hom
kVZaXZZZc@giving money hung
VcgcUccXa@giving money in
haXYcgZXV@giving money it
dYYXYZgbZ@giving money khac
WgaaZZZbZ@giving money kho
XYXhZaaac@giving money khoang
afWaaeeXU@giving money lai
gTYZUXfak@giving money lan
XgaaYZdaW@giving money len
XgZeZZYaY@giving money lo
fZfZXYaaW@giving money lop
aaaaWYbbg@giving money ly
YhecZZZWW@giving money me
UheaVcdVa@giving money minh
VYVhcYZZg@giving money more
WdgYWhYZX@giving money muc
iZcWXaXZe@giving money my
hWbaYZbaY@giving money na
fcYZYZabY@giving money nam
XXXbXXlYd@giving money nao
abWhZaYaa@giving money nhat
ZZXkZaYbY@giving money nhiu
gXaaaaaaY@giving money nho
aZjXaaXbY@giving money nhung
jVZaZZcbW@giving money no
XYZZaabZh@giving money nothing
hdZbYYZbW@giving money nua
WfYhYZaaX@giving money nuoi
aYWiXZZae@giving money of
gaZaZYabY@giving money off
acbiaaWYW@giving money on
XYZacgabX@giving money one
ZaZZaZfaY@giving money or
TgfXfcZYW@giving money out
YabXZZaYk@giving money over
YZYjZaZaY@giving money per
faXYYYZbd@giving money phong
TdVgkXXXd@giving money qua
jWYdZYabX@giving money quy
ZbZYehZYW@giving money r
XZdabiXYW@giving money ra
acfUYfXcY@giving money roi
bVbaebfYU@giving money so
UicfWdYZV@giving money t
cccYXXXZg@giving money tam
jXZYaaaaW@giving money thang
WhaaYabaZ@giving money their
beZadZaZV@giving money them
WeZaagZbV@giving money thieu
XdbfVaXZc@giving money tien
VZaedXbXf@giving money toi
iWaaZZaaY@giving money tom
YcaZgZaXa@giving money tron
baeXkXXZV@giving money vao
fabZWZZaa@giving money ve
dWadfYVYc@giving money vo
bYZYZZkZX@giving money voi
gVZZZZaae@giving money vy
WYdeXYYZf@giving money xin
gbWZbWZZd@groceries #
jdXWcWYYa@groceries $
ZZaYeaWXg@groceries .
aaYfaaYbY@groceries ?
adZcUWcZe@groceries @buying
hWaaYaaaY@groceries @cosmetics and hair
hVZZdZaaX@groceries @drinks
gXaaYZbbY@groceries @electronics
cXddaeUWa@groceries @family
WicZXabbX@groceries @gifts and occasions
YgbXUcbZc@groceries @health and units
ZfZeYZZaX@groceries @hobbies and garden
gWdbWXZZd@groceries @household things
hUZZWbbZg@groceries @meals and snacks
YfZZcZaaX@groceries @school and books
aaachYYZW@groceries @tools and materials
aUYfXZdae@groceries @travel
UcacYdbYb@groceries @wages and income
gYYacWZad@groceries @weather and sport results
ZiaaXZabW@groceries at
afZeXYZbX@groceries ca
fYaaYaaaZ@groceries feed
iXaZYabbX@groceries for
hWaaYZbbY@groceries from
YZXiaaabW@groceries khoang
XacYgYYZb@groceries la
hWaaYaabZ@groceries littmann
ZafYZaZbZ@groceries nhung
WbaZXaaai@groceries noi
gYbaZZaZY@groceries nua
YVWfZYdXi@groceries qua
WdYXgXcYc@groceries ra
bgYYZYbaa@groceries roi
gYaaZaaaZ@groceries roll
ZfbaWbabX@groceries rung
gXaZXdZdX@groceries thoi
ViZZeZZaW@groceries to
ZgZaYabbW@groceries ve
XfYeYeXZX@groceries vo
cebdXbYZV@groceries voi
YYaaagaaZ@groceries xoa
deVbUXaYi@health and units #
gcYYdXZYa@health and units $
bZbaXaUZj@health and units .
hXbaYZabY@health and units @alcohol and going out
aYXXhZcZb@health and units @buying
bgZZXYeYY@health and units @clothes and shoes
eVccbcZcU@health and units @deleting
cVYXfccXe@health and units @feelings and greetings
aadYXYZag@health and units @friends and flatmates
ceadXaabT@health and units @giving money
ecabUdaYZ@health and units @health and units
hYZYdZZZY@health and units @medicine and doctors
ceaZWeaaV@health and units @people and firms that pay
aZVdWXeZg@health and units @pets
YgbfYZYaV@health and units @places
VfbeYXcYZ@health and units @receiving money
UeYfdZZZZ@health and units @rent and housing
UhZZdYZZc@health and units @selling and takings
gXaaZZZab@health and units @subscriptions
ZXZcbVcaf@health and units @times and dates
VidbXYdaV@health and units @wages and income
YZYgaYXbd@health and units @wishing and planning
baZaYZZaf@health and units and
WgZZYaaad@health and units at
YYZZaaaag@health and units by
hWZZdXZZc@health and units cai
adZXYZZaf@health and units cao
fWZZXZafZ@health and units ghe
VXbahZaab@health and units gia
UeeXWYYZk@health and units in
XYaagZdaW@health and units la
abaZWcZYg@health and units moi
XfcaZaZaX@health and units mu
ZYaagaaaW@health and units nem
gXbaYZaaY@health and units off
VYYcfYZha@health and units on
XcYZYZbag@health and units out
fYZaXZaad@health and units qua
XYaZgfZYZ@health and units r
YUWVVfgff@health and units roi
eVcbdcXYY@health and units so
adXZUfbYe@health and units ta
XYaafabaY@health and units thoi
ZXehZYZbW@health and units tien
WbaZaZZag@health and units toan
gXabZZaaY@health and units xop
iXYXZbYZb@hobbies and garden #
gbWVeYXXf@hobbies and garden $
aZcVZbbca@hobbies and garden .
UbWfhcXYb@hobbies and garden @asking
iYXfWYYba@hobbies and garden @giving money
WjbaXaabX@hobbies and garden @household things
XdZhYZaaY@hobbies and garden @insurance taxes and fees
gXaaZaaaY@hobbies and garden @religion and donations
iWaaYaaaZ@hobbies and garden @repairs and services
UlZZYaaaY@hobbies and garden @selling and takings
ViYacYYac@hobbies and garden @times and dates
gWaYYZZad@hobbies and garden @wishing and planning
faYdXdZZW@hobbies and garden and
YhZZYaaaW@hobbies and garden at
fdYYXZeaW@hobbies and garden for
VfcYYcZZb@hobbies and garden in
WgaaZZaaY@hobbies and garden on
fcYXZaYYd@household things
mdXYWZYZZ@household things $
acZbZaXYg@household things .
bcYaeYcVb@household things @asking
fUZbfcZZW@household things @buying
YaaZfZaaY@household things @car fuel and parts
cjaaVbZZU@household things @correcting
hWZaZabbX@household things @drinks
hWaaaZaaW@household things @electronics
YcYdaXYYg@household things @family
XfZagXaaW@household things @people and firms that pay
bcYfeXbZU@household things @receiving money
gWZadbaaW@household things @rent and housing
fXZZbYZac@household things @repairs and services
WhZaYcaaY@household things @selling and takings
gaaaZZaaX@household things @tools and materials
cWYcgeXYX@household things @wishing and planning
YefXXXYZd@household things @work done for others
aXaZZaaZg@household things again
afZaYdZaW@household things and
bbZZXYaZf@household things at
dXZaZaZfY@household things di
gZYZXZaZe@household things from
fXaaZZaaY@household things hoc
gXdaYZaaX@household things hoi
iWaaZZaaZ@household things lady
fYaaYaaaX@household things music
iWabYZbaY@household things nhua
YZZaZcZgY@household things no
cfZaYaZZX@household things one
XZZdfYabY@household things so
bXZaXkaZX@household things the
hXaaZYZaY@household things voi
gdZXcbXWZ@insurance taxes and fees
ldWXbXZYY@insurance taxes and fees $
VcacddZXa@insurance taxes and fees @asking
ViaaZaabY@insurance taxes and fees @benefits and allowances
gXaaZZaaY@insurance taxes and fees @car fuel and parts
aaYZXhZcX@insurance taxes and fees @deleting
ZZZZhcZaV@insurance taxes and fees @family
YjaaWdZaW@insurance taxes and fees @giving money
bbXZXbZaf@insurance taxes and fees @health and units
gZfYfWYYW@insurance taxes and fees @insurance taxes and fees
hWabYYabY@insurance taxes and fees @people one pays
gdbXVbfZT@insurance taxes and fees @receiving money
SkfadYXYX@insurance taxes and fees @refunds and paybacks
XiaaYaaaY@insurance taxes and fees @savings and investments
XbecUbaXf@insurance taxes and fees @times and dates
VabZgabbY@insurance taxes and fees con
fXaaZaaaZ@insurance taxes and fees first
YgdZXZabY@insurance taxes and fees from
jWZaXbabX@insurance taxes and fees me
gXaZaabbX@insurance taxes and fees nhan
gYZYYZYad@insurance taxes and fees on
VYaaiZabZ@insurance taxes and fees ve
gbbZZZaaW@insurance taxes and fees y
igWWZWWZe@loans and debts $
WafecYeUY@loans and debts .
aSXbfbYaf@loans and debts @buying
UgadZWcXb@loans and debts @family
XhaaZcZaX@loans and debts @friends and flatmates
iQcccYXZc@loans and debts @insurance taxes and fees
gXZZfYbaV@loans and debts @loans and debts
WhbdaYbYW@loans and debts @receiving money
hYXZWcZab@loans and debts @wages and income
XcWfdXbYa@loans and debts @wishing and planning
cYYbZZYag@loans and debts ben
iWaaaaaaX@loans and debts binh
dfZaYYZbX@loans and debts him
afXZWYZaf@loans and debts lan
XeWXVbeYi@loans and debts me
bYZaWYZaj@loans and debts minh
ibYaYYbbW@loans and debts the
XgfWZaYbX@loans and debts tu
gcYabcWXY@meals and snacks
kbYWbcYZV@meals and snacks $
dcaWbeUVf@meals and snacks .
dVXhedWXY@meals and snacks @asking
WcYaheZYW@meals and snacks @correcting
agaaXZbaY@meals and snacks @drinks
aZYYadYYg@meals and snacks @family
YfZbYYbbY@meals and snacks @gifts and occasions
gZXfbXaaU@meals and snacks @giving money
gYaZYZaaY@meals and snacks @household things
gYZaXcabY@meals and snacks @insurance taxes and fees
hbXXYZZYf@meals and snacks @meals and snacks
YfZaYabbZ@meals and snacks @medicine and doctors
gXaaYaabY@meals and snacks @pets
dfYcWYabX@meals and snacks @receiving money
cYgYZZZaY@meals and snacks @religion and donations
fXYXWbabe@meals and snacks @school and books
fWaaYdaaY@meals and snacks a
gcZYaYcaV@meals and snacks and
kUZZXYabd@meals and snacks at
fXaaZZaaZ@meals and snacks can
gXaaYZbba@meals and snacks cay
bXYfcYZYd@meals and snacks co
hWaaXZbbZ@meals and snacks cong
fXaaYaaaZ@meals and snacks da
nXYaWYbbW@meals and snacks for
jZZZcXYaY@meals and snacks go
gYaaZZaaZ@meals and snacks lemak
fXaaZaaaZ@meals and snacks long
kVaaXaabX@meals and snacks o
kUYdaZaaW@meals and snacks on
fZaaYZabZ@meals and snacks sa
hXZaYaabZ@meals and snacks stuff
hXaaYZaaY@meals and snacks tai
WWZahYaZe@meals and snacks thanh
gXaaYZbaZ@meals and snacks thuong
WbaajYaaW@meals and snacks to
kVdZZYZaX@meals and snacks voi
iWeaWYaaY@meals and snacks w
iVZZWcZac@meals and snacks with
fWaaZaaaY@meals and snacks x
gXaaZZbbZ@meals and snacks xoi
ecZdTbYZd@medicine and doctors #
ndYYUXZZZ@medicine and doctors $
bbcZbTcWg@medicine and doctors .
fTabaeWYe@medicine and doctors @asking
gWaaZZbaZ@medicine and doctors @drinks
iXZZYZdaW@medicine and doctors @feelings and greetings
gXZaXYabd@medicine and doctors @medicine and doctors
XccbVddZY@medicine and doctors @receiving money
UjZaYbaaY@medicine and doctors @refunds and paybacks
ZcchZXXYZ@medicine and doctors @times and dates
fYaaZaaaY@medicine and doctors again
gcZZYZabW@medicine and doctors for
XfYZXZaae@medicine and doctors from
aYhYXYcZc@medicine and doctors lai
gXYbZaabY@medicine and doctors o
YXYZdZabf@medicine and doctors on
gWYaeZZaX@medicine and doctors tim
YZfbZZabY@medicine and doctors tu
dYaYZaXag@medicine and doctors voi
feWeWXYZZ@people and firms that pay #
igWYbXZZV@people and firms that pay $
XYeXXbXai@people and firms that pay .
UlabYaabW@people and firms that pay @benefits and allowances
XdgYYdaaX@people and firms that pay @bills phone and internet
UeaXccbXd@people and firms that pay @buying
WfZaZcaaY@people and firms that pay @car fuel and parts
YfYZdcZZX@people and firms that pay @gifts and occasions
SkeYbdXXY@people and firms that pay @giving money
baWXabbYg@people and firms that pay @loans and debts
fbZaXYaeW@people and firms that pay @meals and snacks
YhfdVXZaW@people and firms that pay @places
WeaeadeYS@people and firms that pay @receiving money
ZgXYcdYdU@people and firms that pay @refunds and paybacks
dWYZZZZag@people and firms that pay @school and books
fbZaZZaaY@people and firms that pay @shops and brands
VceZgYZbX@people and firms that pay @travel
QjgadaYYW@people and firms that pay @wages and income
ZTdWcZWej@people and firms that pay @wishing and planning
fYaaYYabY@people and firms that pay an
YYaaZgaaZ@people and firms that pay bom
iWaacZaZW@people and firms that pay che
XhaaXZabY@people and firms that pay cu
VgdYYbZeW@people and firms that pay da
WgabYcbbW@people and firms that pay doan
VjeZYZaaX@people and firms that pay from
XhddXYZaW@people and firms that pay in
VgZZYaZae@people and firms that pay lam
VjabYZabY@people and firms that pay lay
XgYZYcaaZ@people and firms that pay money
WYabgaabY@people and firms that pay o
gVZZYYZZh@people and firms that pay say
ZXYaZZabi@people and firms that pay says
XWZaZZabi@people and firms that pay still
iWYZaZeaX@people and firms that pay to
ZZZZeYZhX@people and firms that pay vo
faaXbcXXb@people one pays
jeXZdXZZT@people one pays $
cXfbbfYVX@people one pays .
kYgZWYYZW@people one pays @car fuel and parts
gWaaXaaaY@people one pays @electronics
SjbaTfYYf@people one pays @giving money
hZaaWZbaW@people one pays @household things
iWaaXZbbY@people one pays @insurance taxes and fees
TkabWfaZW@people one pays @refunds and paybacks
fWaaXaaac@people one pays @repairs and services
hUebWYXad@people one pays @times and dates
gVdaaZZaX@people one pays @tools and materials
kZeZVYaaW@people one pays @wages and income
bUXdbbZYg@people one pays @wishing and planning
fYebYZZaW@people one pays and
VXabYabbi@people one pays appt
ZgaaYaaaX@people one pays ca
iXabXZabX@people one pays cai
jVYZXZZad@people one pays for
hXaaZabbX@people one pays out
YYZafaaaZ@people one pays to
hVZacYabX@people one pays took
ZZfYaaaaZ@people one pays visits
jdcXUZYZa@pets $
adcTXfWbe@pets .
babdcaaZU@pets @bills phone and internet
YYZZbcYYh@pets @correcting
gYViWXYac@pets @giving money
YaYgYdYaZ@pets @groceries
hZYYWagaV@pets @health and units
cSXdgdYZb@pets @meals and snacks
WiYcYZdaW@pets @receiving money
fYgXbXXYc@pets @wishing and planning
ZaagaaZZY@pets duong
YYZjaZZaY@pets lo
gXaaZabbX@pets out
YZYYZaZZj@pets qua
XgeYYZZaY@pets sitting
YYjYZZaaZ@pets visits
ieXXYXZab@places $
bVcbbVbXh@places .
cccbbWUYd@places @asking
hUZYcZYac@places @clothes and shoes
WcfYZXdYc@places @feelings and greetings
UgcccdXZY@places @giving money
gVeYYYYae@places @groceries
jUaaZaaaX@places @household things
iXZZcZaaW@places @insurance taxes and fees
faXYXZZaf@places @meals and snacks
afYYWYZaf@places @places
UhYaXdYZd@places @receiving money
XfcZYYadY@places @refunds and paybacks
fYaZZZaaY@places @selling and takings
hWdaVcXZb@places @travel
ShdadcZaV@places @wages and income
eWZZXZaag@places @wishing and planning
hVZdZZabY@places and
gWZZYZdab@places for
fYZcYaabY@places from
iXaaYaabV@places khu
VhaaZaabZ@places lay
iVaaZabbW@places phong
iXZaYZbbX@places to
fXccXaZaY@places tu
ZbYdfZaaV@places ve
XmXWeXXZb@receiving money $
YZabebdTa@receiving money .
YcYZWhZeX@receiving money @alcohol and going out
TZciUWhYd@receiving money @asking
ViaYZZYad@receiving money @benefits and allowances
cdVXXbfZb@receiving money @bills phone and internet
XZYabkcWW@receiving money @deleting
baTZcdYbc@receiving money @family
WgaZZbaaY@receiving money @friends and flatmates
XccgYXXab@receiving money @giving money
YcbbgWYZb@receiving money @groceries
hTcVaaeZb@receiving money @insurance taxes and fees
hUZabXZad@receiving money @meals and snacks
TgZaZeYeX@receiving money @people and firms that pay
agcbXdYZU@receiving money @receiving money
XgWcVgWWe@receiving money @refunds and paybacks
SmYZcYZab@receiving money @rent and housing
WfYcbZdZV@receiving money @savings and investments
VjZYYafaW@receiving money @school and books
VgbZXfcYX@receiving money @tools and materials
gXYYdXiZW@receiving money @travel
PgdbUcfYc@receiving money @wages and income
ZfaccaXZX@receiving money @weather and sport results
ZbcfTYWde@receiving money @wishing and planning
WgaZaaaaZ@receiving money boi
YbWfZZcbZ@receiving money by
hUZeZYZaa@receiving money cai
WhaaZaZbX@receiving money chia
adaaZYgaV@receiving money chu
haXdYZYbW@receiving money co
cfaZXaabW@receiving money cong
WhdZYZaaY@receiving money cua
XgYfYaYbX@receiving money dc
dXYZfXYYg@receiving money di
adZZXfZaX@receiving money doi
VhdYYZabX@receiving money du
VffeYcWYW@receiving money for
ZcbiXaXbW@receiving money from
XiaZYZabY@receiving money giai
iVZZZZaab@receiving money hang
WgZZcbZaY@receiving money ho
ZYXgZZYbe@receiving money hon
VhgeVXVZb@receiving money in
ZYXWYYmYd@receiving money ko
WfaZZdZZa@receiving money lai
WkaYZZbaY@receiving money lo
eeWdVXbZc@receiving money money
aZXhaaYbY@receiving money more
aYZZaZhaY@receiving money nhung
XaYjaYYZb@receiving money on
hWZaZZabZ@receiving money one
hVddcVZZY@receiving money out
gcZYXdZaV@receiving money phong
gVYYcabbY@receiving money phu
VgcYWeXYf@receiving money roi
gXZaaZabY@receiving money stung
XWXZjdZYc@receiving money that
WiZYYcabY@receiving money through
XgZaZZaaZ@receiving money thru
dcgceXWZS@receiving money to
iWZaZZaZY@receiving money tom
XdgeXYYaX@receiving money tu
YeXfdYYaX@receiving money vo
ZYYYZabag@receiving money you
ddgWYZWXc@refunds and paybacks #
ZmXYfWYWZ@refunds and paybacks $
XiZZYYfaX@refunds and paybacks @bills phone and internet
RlZafXaaW@refunds and paybacks @buying
XhaZZYbbZ@refunds and paybacks @car fuel and parts
WgabaYaaZ@refunds and paybacks @clothes and shoes
XXaZgaZeY@refunds and paybacks @correcting
ZXZaYeZjX@refunds and paybacks @deleting
cXWXdbWhb@refunds and paybacks @family
WZcYccXhY@refunds and paybacks @feelings and greetings
eWZYYcfZY@refunds and paybacks @friends and flatmates
gVWWcecfU@refunds and paybacks @giving money
dTYYdbYde@refunds and paybacks @health and units
bgZaXZabY@refunds and paybacks @meals and snacks
YfaZYYaeX@refunds and paybacks @medicine and doctors
fXZaYdaZY@refunds and paybacks @people and firms that pay
SiacVYfXc@refunds and paybacks @receiving money
acXYgWYfX@refunds and paybacks @refunds and paybacks
WjaaZYaaZ@refunds and paybacks @shops and brands
ahZaWYaaZ@refunds and paybacks @transport
kTZYYddZY@refunds and paybacks @work done for others
hTZYeYfYX@refunds and paybacks a
jVZZYZdZZ@refunds and paybacks an
XhYdYdZYX@refunds and paybacks by
WhaZcXaaZ@refunds and paybacks cai
bhaaXYaYY@refunds and paybacks du
XfabZZaaZ@refunds and paybacks finally
WgddbaXZW@refunds and paybacks for
VgYabWdZc@refunds and paybacks from
ahYZXgZaV@refunds and paybacks me
XjZaYaaaX@refunds and paybacks my
ViZZXZaZd@refunds and paybacks on
WWZacmZYW@refunds and paybacks roi
dYZaYfaZY@refunds and paybacks so
ZYaaYiaZY@refunds and paybacks take
cjVYYbYYc@refunds and paybacks the
YiYZVeaaY@refunds and paybacks tien
eZdabbWcU@refunds and paybacks to
iWaaZZaZZ@refunds and paybacks tom
VgaaYaaaa@refunds and paybacks ve
iWaZYZcaY@refunds and paybacks voi
aeaZYYafW@refunds and paybacks with
jVaZXYbab@religion and donations #
mZXXaXZYb@religion and donations $
aVfiZXcTa@religion and donations .
ZWeYYhUZg@religion and donations @asking
jVaaXZbaZ@religion and donations @gifts and occasions
TcdWUcced@religion and donations @giving money
hXaaZZaaY@religion and donations @household things
kcdYVaYYV@religion and donations @religion and donations
hWaaZZabY@religion and donations @school and books
WfacTcbYc@religion and donations @times and dates
aXYYZgaac@religion and donations @weather and sport results
gaWZWYZdc@religion and donations @wishing and planning
ZZYZahZZZ@religion and donations di
gXaaZZbbX@religion and donations guy
YYXgZaZad@religion and donations in
gWaZaaaaa@religion and donations quy
YgYZdZZaY@religion and donations to
hXaaYaaaY@religion and donations xay
keWZUZZZb@rent and housing $
gXcdaYVVe@rent and housing .
hWaaYaabY@rent and housing @car fuel and parts
XXYYgeZYd@rent and housing @correcting
YfYZbcaZY@rent and housing @gifts and occasions
adebUZYab@rent and housing @giving money
UhZaYZaad@rent and housing @people and firms that pay
ZfZaZaaaW@rent and housing @people one pays
bffbaXYaT@rent and housing @receiving money
ZfZZbYaaa@rent and housing @refunds and paybacks
hVaaZaaaY@rent and housing @savings and investments
cYaahYaZX@rent and housing @selling and takings
fVZaaYcYb@rent and housing @times and dates
gYYWfZabV@rent and housing @tools and materials
iUaZZaabY@rent and housing chia
WfbbZaaaY@rent and housing cua
iVZbZaabX@rent and housing dot
TlWccbYaY@rent and housing from
gXaaYaaab@rent and housing fund
XYYYeZaag@rent and housing goes
hXaaYaaaY@rent and housing half
ZffeVWXYZ@rent and housing in
WhZYeZaaX@rent and housing money
hbZZWZaaa@rent and housing on
VhZfXYbaX@rent and housing out
hVZaadaZX@rent and housing phong
XZYdWYdah@rent and housing so
gWZZbaabY@rent and housing t
XYaafaaaZ@rent and housing thanh
hSZZiZaaV@rent and housing to
gWaacaaaX@rent and housing white
ldWXcXYYY@repairs and services $
UbdbcbcXa@repairs and services @asking
cfaaVbZaY@repairs and services @electronics
YgaZbZaaW@repairs and services @feelings and greetings
bbZZgcZaW@repairs and services @giving money
haccWYZZW@repairs and services @health and units
hbZZWZZaa@repairs and services @household things
ccZfXZZaW@repairs and services @rent and housing
SgeaZaaaZ@repairs and services @times and dates
cXaafZaZY@repairs and services di
fWZaeZaaY@repairs and services gium
fYZaZaaaZ@repairs and services man
hZaaWaZaY@repairs and services may
cVdZecZZX@repairs and services my
aaXfaaZaY@repairs and services or
dXdgcWXXZ@repairs and services the
VcVfcYYZg@repairs and services to
hXaaYaaaY@repairs and services with
gaYZVZYZf@savings and investments #
iiWXYXYXa@savings and investments $
dXcaebVdX@savings and investments .
UbZecXcWg@savings and investments @asking
afYedYZYV@savings and investments @buying
fYaaZaaaY@savings and investments @family
WdYbgaYaY@savings and investments @feelings and greetings
fWcYaadYY@savings and investments @giving money
hWbaZYbZZ@savings and investments @groceries
UjZadZZZX@savings and investments @loans and debts
ViXedYbYW@savings and investments @receiving money
XXZZZbbah@savings and investments @repairs and services
kcaYXaZaV@savings and investments @savings and investments
eVUabaZce@savings and investments @times and dates
XjYYdZZaX@savings and investments @wages and income
XYaZgbabY@savings and investments dai
XiaaYaaaY@savings and investments distribution
XgYbZaabY@savings and investments from
XgZYYcdaY@savings and investments in
ZaaaZZZgY@savings and investments it
iVaZZabbY@savings and investments phong
aZYbafZYZ@savings and investments ra
ZaaaZYZhY@savings and investments that
dXYXfYYad@savings and investments tien
dbVgcWXZb@school and books #
lfXXYXYZZ@school and books $
XdeUfXfXa@school and books @asking
afZZXZbbX@school and books @baby things
cahXeXZaU@school and books @buying
hYaZZaabX@school and books @clothes and shoes
bZYaagYYY@school and books @deleting
fXZeZYabY@school and books @games music and films
iVdaYZabX@school and books @gifts and occasions
abgZcXZaW@school and books @groceries
bfaaYZbbW@school and books @meals and snacks
YbXaVZeag@school and books @receiving money
UjZaXeaZX@school and books @refunds and paybacks
kZcZaYYaU@school and books @school and books
hVcZZaZbY@school and books @sports
fYaaZaaaY@school and books @subscriptions
iXaXYadbW@school and books @tools and materials
fUZZXebac@school and books @travel
WidfVbYaU@school and books @wages and income
YhZaYaabX@school and books @work done for others
fbZZXYeaX@school and books and
gXaaYaZbY@school and books chung
bgaaYZZaX@school and books cu
hbYYadZaU@school and books for
YfdZYZabX@school and books from
YYaYaaabg@school and books khi
hWaaYabbX@school and books ki
iWaaYaabX@school and books ky
bgZZWabbW@school and books lop
gYZaZaaaY@school and books luyen
gWZaZZaaa@school and books my
jVaaZaabX@school and books online
fYaYYYZea@school and books roi
XXaafabaY@school and books so
XcYYabbZf@school and books to
gWaYYZYae@school and books voi
YhbdYbXXa@selling and takings
YiWaXbZXe@selling and takings #
djaVbWYZY@selling and takings $
bZbaWYZaf@selling and takings .
XacgcaWYZ@selling and takings @asking
WgaaZaaaZ@selling and takings @baby things
WhaaZabbX@selling and takings @drinks
YfaaZaaaX@selling and takings @electronics
ZgZZZYaZa@selling and takings @family
aeaYfXZZW@selling and takings @games music and films
YieaVdZZU@selling and takings @groceries
aiaaXaaaW@selling and takings @household things
fUeYeZaaX@selling and takings @insurance taxes and fees
beXccaZaU@selling and takings @receiving money
hWXccYZaa@selling and takings @rent and housing
WiaaZZaaY@selling and takings @savings and investments
cgcYXZaaX@selling and takings @selling and takings
WcgcXacXZ@selling and takings @times and dates
YfcZZZZaZ@selling and takings @travel
WVafYdZYf@selling and takings @wishing and planning
WiaaZZaaY@selling and takings a
UdZZeYaac@selling and takings at
VhaaYaaaZ@selling and takings ban
UlaaYYabY@selling and takings cai
WhaaZaaaY@selling and takings cu
XdYZgeYXY@selling and takings it
UiYYYZaad@selling and takings my
XgZZdZZaZ@selling and takings one
haZYaYbbX@selling and takings out
WgaaZaaaZ@selling and takings some
aYZZZfZdY@selling and takings that
XhWXVgZZe@selling and takings the
WiaZYaaaZ@selling and takings ve
YaZZaZgaZ@selling and takings vo
kWYZcZabV@shops and brands #
meWYZaZZU@shops and brands $
cbdaXYYVf@shops and brands .
UgdaeXXZb@shops and brands @asking
bdbZeZZaV@shops and brands @buying
YeXgXcZaX@shops and brands @giving money
hWaaZaaaY@shops and brands @groceries
fYZaYZabY@shops and brands @meals and snacks
YfWgXaXab@shops and brands @receiving money
SnYZXeaaY@shops and brands @refunds and paybacks
XhaYYeZaX@shops and brands @selling and takings
dbgWcXYZY@shops and brands @times and dates
gZaXYYbaa@shops and brands and
YYaagZbbY@shops and brands la
XfeXYaabY@shops and brands on
ZZZZhbZZY@shops and brands one
ebZacbUXb@sports
hYYYdYZZa@sports #
hgXXYWYXd@sports $
iSeeYWXXd@sports .
VgaaZdXYc@sports @asking
hWaZcZaaX@sports @clothes and shoes
gXaaYabaY@sports @cosmetics and hair
hXabYabaY@sports @deleting
hWaZXdaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
gWaaaZaaZ@sports @selling and takings
hVaaYabaY@sports @sports
eXZadYZfW@sports @times and dates
hXaaYabaY@sports @tools and materials
WgZaYcaZY@sports @travel
YWaagcaaY@sports @wages and income
hVZdZaabW@sports at
YXeZZZZaf@sports in
ZZaagaZaZ@sports to
jUZfYZYbZ@subscriptions #
ndYYXcVXW@subscriptions $
fXZaXZYfa@subscriptions @feelings and greetings
YhaaYaZbX@subscriptions @giving money
hWbaZaZbX@subscriptions @insurance taxes and fees
lWaaYZZaW@subscriptions @subscriptions
VgdddYXaW@subscriptions @wages and income
cYZZYZhYa@subscriptions co
YZZZYalaV@subscriptions nay
ZYZafaYZc@subscriptions to
ijVTYYZZb@times and dates $
YVeeaaYZd@times and dates .
ZUffaZbYZ@times and dates ?
ehYcWYaaV@times and dates @alcohol and going out
ZVbgaZZZc@times and dates @asking
agbdYWWYc@times and dates @bills phone and internet
aZgZZdaVZ@times and dates @buying
XaTVjgcVd@times and dates @correcting
bVdfdYYZZ@times and dates @cosmetics and hair
XcadahXUZ@times and dates @deleting
dTZfVeZZd@times and dates @drinks
WdfaWaXZd@times and dates @games music and films
UbedaaWYe@times and dates @gifts and occasions
cbdhYVXYa@times and dates @groceries
ZZafYbZWd@times and dates @health and units
abeYXYYZg@times and dates @hobbies and garden
YfXXadZYd@times and dates @household things
gXWdWacZd@times and dates @loans and debts
gYXdcYYZa@times and dates @meals and snacks
hTaaXcZac@times and dates @medicine and doctors
eWefXYXYc@times and dates @pets
UdYccXeaa@times and dates @receiving money
TccdcdbVZ@times and dates @refunds and paybacks
cUYbdbYYd@times and dates @rent and housing
YeYfdaZZU@times and dates @savings and investments
ebdaaaUXb@times and dates @school and books
YcafYcaWZ@times and dates @selling and takings
beWhcZYaU@times and dates @shops and brands
WiZaXdaaW@times and dates @sports
cZYXZZiYa@times and dates @subscriptions
cZedVaWba@times and dates @travel
bebbdaXdR@times and dates @wages and income
UYbZcYadf@times and dates @wishing and planning
acdbaVfWY@times and dates @work done for others
aUdYdbXYg@times and dates a
aaYaZhYYa@times and dates added
ZZXiZZabY@times and dates against
ZYYeYfXdY@times and dates all
gadcVXdZV@times and dates an
XgaaYaeaV@times and dates as
ahWYbXYad@times and dates at
UhXcdYZZb@times and dates ban
gYZeXaZbW@times and dates be
YXWXefeZb@times and dates bi
hWaaZaabX@times and dates binh
YZZYZabbg@times and dates bring
aYYZhZaaZ@times and dates btw
XXfddYZZX@times and dates bua
cYYfZcabW@times and dates ca
bdcZbdbWU@times and dates cai
YgaZZaabX@times and dates chia
gXZZZZdbX@times and dates chung
aXhebVcXY@times and dates co
WgYfWZaaa@times and dates cong
YZZZZaaag@times and dates crazy
ccZYYYfaX@times and dates cu
YXebXYaZh@times and dates da
fTeXbdWZb@times and dates di
fXaZXYcYe@times and dates do
YeYYXZYbg@times and dates doi
ZiZaYZabW@times and dates door
WgYgZZZbX@times and dates du
YYYfYZZYg@times and dates e
ZeZbaVfWa@times and dates for
YgZZXYaad@times and dates ghe
aXdUbdheS@times and dates ghi
agbXWYYXh@times and dates gio
ZZYYYcaaf@times and dates gium
XYWfXYffY@times and dates go
XfdbYaYbY@times and dates gom
jVaaXZaab@times and dates hand
WfebXXZaa@times and dates he
XYXjZZZab@times and dates het
WZZbZaaag@times and dates hoi
XfZXfcYaX@times and dates hom
YYaZhaYbZ@times and dates huong
ZZZZZaYah@times and dates im
aaedVcaWa@times and dates in
YZZaYZZZj@times and dates keu
ZZWhZZXae@times and dates ko
TbadjWXaa@times and dates la
edVgdYXZU@times and dates lai
abVdYdgXY@times and dates lam
gdXZYYbcW@times and dates lay
cYZYZZaag@times and dates left
fUdeXXbZZ@times and dates me
eadgWXXaW@times and dates minh
YaWWfddXc@times and dates moi
XYZZkZaaY@times and dates muc
WXXZVZfbm@times and dates nam
addfXYYaV@times and dates ni
WVXZWZecm@times and dates nua
eXZZZaYaf@times and dates o
bbZYXZZah@times and dates old
acTdZVgbc@times and dates on
WbcYjhbUS@times and dates one
YXeYefZYX@times and dates ones
aagWdWYZb@times and dates out
ZWZZXabaj@times and dates phai
VWfYZZaai@times and dates phong
gWZYcabbY@times and dates phu
YYgYecYZY@times and dates put
UYikTXYYf@times and dates qua
dWbWYYXeh@times and dates ra
WiZeYaZaW@times and dates rate
bZZccYVaf@times and dates roi
ZfZYYaZac@times and dates sau
ZVcekcYYS@times and dates so
XXYYaadbg@times and dates starts
cWgeeYWZW@times and dates t
YYZYbabaf@times and dates tang
fXXeYZYZb@times and dates than
XXZZiZZac@times and dates thanh
YYhXXcZYf@times and dates that
YeXXYbZZg@times and dates thu
ZZXfbZdaX@times and dates tien
fUeXdbaWa@times and dates time
aUehcVXbZ@times and dates to
YXXjZZZbb@times and dates trieu
YZZYYZbag@times and dates viet
cYZjXZbZX@times and dates voi
gWaaYaabZ@times and dates w
adWdbXYYf@times and dates with
gadWbeXWY@tools and materials $
bWYdYXcZf@tools and materials .
WgcYYcYaZ@tools and materials @alcohol and going out
gWcZeYZYX@tools and materials @correcting
dbVaWbXiZ@tools and materials @deleting
VYcbgeXXa@tools and materials @gifts and occasions
aebaUbbYb@tools and materials @health and units
cVaZcdZYd@tools and materials @household things
YWXYfcbYf@tools and materials @insurance taxes and fees
XbaZfcZZY@tools and materials @meals and snacks
YfcZYdZZX@tools and materials @repairs and services
ZcabfZYYY@tools and materials @savings and investments
bWZcefYYX@tools and materials @school and books
UfaaYXaaf@tools and materials a
afaaWabbY@tools and materials be
bbbZWZYhY@tools and materials da
dZYZXYZga@tools and materials de
cXYYXhZYd@tools and materials di
aaYaYcYfa@tools and materials ghi
fYZbcYaZZ@tools and materials gieng
gWZZbZdZY@tools and materials lai
dXYbfZZaX@tools and materials lao
fYaaYaaaZ@tools and materials n
XeZYYYaaf@tools and materials nua
hVYYcZbbY@tools and materials phu
ZYfaZZaaa@tools and materials tren
faaZbdWVa@transport
gQYYfXaag@transport #
keXYXaZWa@transport $
ZadgXfUUc@transport .
gVZdZZabX@transport @car fuel and parts
gYabYZaaY@transport @feelings and greetings
eacbVcYaY@transport @giving money
YhZZYZbbX@transport @meals and snacks
jYZZWfaaV@transport @places
jVaaYZbbX@transport @rent and housing
hXgYZZaaV@transport @transport
hWabYaabY@transport @travel
hZaZXdaYX@transport di
fVYZeXaac@transport for
XXaaZabah@transport leaves
hYaaXcabX@transport so
gWabZZabY@transport there
hWYYdXYZe@transport to
dWbgYZZbY@transport tu
iWaaYabbX@transport ve
jZdXSbZZc@travel #
kgWXYZYYX@travel $
aYeabVgUc@travel .
YUafeZXeZ@travel @asking
ZbeVafZWa@travel @buying
aWYegYXYd@travel @correcting
hXabXdaaW@travel @electronics
cVZZfeXXb@travel @family
ZZfXcXdXa@travel @feelings and greetings
YgaaZZbbX@travel @gifts and occasions
XcYfaZdXZ@travel @giving money
YbfcbZZZW@travel @groceries
gXaaYZaaY@travel @meals and snacks
gaaYcYZaX@travel @places
ZgfcWZbZV@travel @receiving money
ajZaWcZYX@travel @refunds and paybacks
bYeeVcXXc@travel @travel
VhfaXZaaX@travel @wages and income
VcZdYdYZd@travel @weather and sport results
ZaYbddZdV@travel @wishing and planning
YgZZZZfZX@travel biet
YZYcYgZeW@travel co
dZYWbgZWc@travel di
iUYZYaaad@travel for
XZeYXaWgd@travel ghi
hYZaYZaaY@travel in
jWbbXabbV@travel ly
fZbZcZZYY@travel ma
jWZaYabaW@travel on
YYaafYabZ@travel one
WXZZhfYdW@travel phai
eXZZYaYZf@travel qua
VXaakZbaX@travel thanh
gZZZYZabZ@travel ve
cZYgZYWZe@travel voi
XfbbacYYX@wages and income
bfeYVgXYW@wages and income #
cmWWaaXYa@wages and income $
eYYdZZfZW@wages and income ?
SYbfhVcbY@wages and income @asking
gVZZdZaaZ@wages and income @baby things
YhYZZZabZ@wages and income @buying
UcYaccZZd@wages and income @car fuel and parts
ZaYYgdeYW@wages and income @correcting
XXbaWmZYZ@wages and income @deleting
jTdaVeYYZ@wages and income @family
ViZaXbafW@wages and income @feelings and greetings
cfeYWcZYV@wages and income @giving money
faXaVcbZa@wages and income @groceries
gbYdWcYYY@wages and income @health and units
XbYfeYbaW@wages and income @hobbies and garden
ViaaYZbaZ@wages and income @household things
gaYYWZZaf@wages and income @insurance taxes and fees
TkaZXZbba@wages and income @meals and snacks
WgZZcdZaX@wages and income @people and firms that pay
jaZZZYaaW@wages and income @people one pays
ViaaYabaY@wages and income @repairs and services
YgZZZZZaZ@wages and income @savings and investments
eZYgWdZaW@wages and income @school and books
WgZaZZbaZ@wages and income @shops and brands
RgdaZcaXc@wages and income @times and dates
UdZcXjcYX@wages and income @tools and materials
UcdXddeYW@wages and income @wages and income
UaZbacccZ@wages and income @weather and sport results
afcWdXcaW@wages and income @work done for others
WabgYYdaY@wages and income and
WhZZYabaa@wages and income binh
YYaaafaZa@wages and income bounced
WWZZWlZfY@wages and income cai
WaaZgZabY@wages and income cong
bbXgWeYZX@wages and income di
cefaTaXZZ@wages and income for
TggaYdbYW@wages and income from
XibZXabbY@wages and income giai
WhZadYaaY@wages and income her
TggbUbcYa@wages and income in
gbXabaaYW@wages and income it
ajZZWZZaY@wages and income jar
pTaZWZZbY@wages and income kho
YVaZjZZbY@wages and income la
VfhXbaaXY@wages and income me
ZZXgZZabZ@wages and income minus
gYYZYYYad@wages and income my
UfcXgYaaX@wages and income nay
iWaaYZabZ@wages and income nhan
fXZbZYaba@wages and income off
YXhdXadZY@wages and income only
XhdYWcaZX@wages and income out
YcagWabbX@wages and income q
XgfYYZZaZ@wages and income r
aYYZYkbZY@wages and income ra
fXZaZaaba@wages and income sam
UedYfZabW@wages and income t
caZbaaXXf@wages and income the
WgaaYabaZ@wages and income their
WfZZdZZaY@wages and income thuc
bfYaYcZaY@wages and income tien
gWaaZZaaa@wages and income tom
YegabXYYX@wages and income tu
ZXZYgYbZd@wages and income vao
VjaaYZabY@wages and income ve
XgaaYZabZ@wages and income vien
ZXZeZagaW@wages and income voi
ZYZcfZZaZ@wages and income went
VhYeZZaaZ@wages and income xe
hcWVYbYYe@weather and sport results $
dVYYeYYYh@weather and sport results @feelings and greetings
fVYdYeaaX@weather and sport results @gifts and occasions
gZXYWXdad@weather and sport results @groceries
cbYcWXaZg@weather and sport results @health and units
hWZZYaZab@weather and sport results @household things
iXZbXZdaW@weather and sport results @medicine and doctors
fVaZZZaZd@weather and sport results @pets
adYYYZZaf@weather and sport results @places
ccdYZccZU@weather and sport results @receiving money
fbaZYZbaX@weather and sport results @school and books
dcZdTYaXf@weather and sport results @times and dates
dgYbXXZZa@weather and sport results @weather and sport results
hWaZYdZaX@weather and sport results bai
gbYXZYeaX@weather and sport results co
XhaZZabbW@weather and sport results do
hWZZYZZad@weather and sport results for
YZaaZZaag@weather and sport results hoai
ZYdWWeYah@weather and sport results la
XYaYaZZaj@weather and sport results nhu
YYZaYgaac@weather and sport results one
gWYYcabbY@weather and sport results phu
ccfWXbZXa@weather and sport results roi
XeVWbiYZb@weather and sport results the
VUabZacdg@wishing and planning
bfXZaYWWh@wishing and planning #
idVXdUWXi@wishing and planning $
UVehVaXgc@wishing and planning .
ZZfaYZaZb@wishing and planning ?
XRdaXbeee@wishing and planning @asking
PbYVYebao@wishing and planning @buying
YfcXWcYZc@wishing and planning @clothes and shoes
bXaaXZabg@wishing and planning @drinks
aehUVZVbe@wishing and planning @family
dYVeUafca@wishing and planning @feelings and greetings
WXfaYYZai@wishing and planning @gifts and occasions
UWbaUdbdi@wishing and planning @giving money
aZbcaZVcc@wishing and planning @groceries
fYVgcWaXb@wishing and planning @health and units
ZdYYVgYZd@wishing and planning @insurance taxes and fees
bbYYXZabf@wishing and planning @meals and snacks
aaaXYYgZb@wishing and planning @people and firms that pay
ZZdaVcdUg@wishing and planning @receiving money
YYaafZfYX@wishing and planning @repairs and services
VXZZYaZej@wishing and planning @savings and investments
YaZYYaaah@wishing and planning @school and books
XRbeVadcg@wishing and planning @times and dates
ZeWiYXabY@wishing and planning @transport
XYZcZZZah@wishing and planning @travel
bWTaYadZj@wishing and planning @wages and income
UZZfcbbYc@wishing and planning @weather and sport results
ZbWfdUYgY@wishing and planning @wishing and planning
TbYYWaeYm@wishing and planning a
YYabZZaZh@wishing and planning about
gXaaaZbaX@wishing and planning again
aaabZYZgX@wishing and planning anymore
WTXXobZYf@wishing and planning be
eadaWgbWU@wishing and planning cai
ZZYWUeadh@wishing and planning co
WXYXXcYhh@wishing and planning di
fXaZZZZdY@wishing and planning do
YeYYfYbeV@wishing and planning dung
WWaaXZaal@wishing and planning for
ccaVbWehU@wishing and planning ghi
WXZhWZbaf@wishing and planning gium
fYadYYabX@wishing and planning ho
bZcXaZfZX@wishing and planning ky
cVcYYhYYc@wishing and planning lay
YdXYYXfZf@wishing and planning me
ZaZZZXZmW@wishing and planning mind
cXdYXZYag@wishing and planning on
XXbaYaaai@wishing and planning phai
aXZaiZZaX@wishing and planning read
WYaalYZaX@wishing and planning say
XaZbYaaaf@wishing and planning t
ZYmYZYZaX@wishing and planning ta
YYZZaZZbg@wishing and planning thay
cXaUceaXc@wishing and planning the
XTbZaaZge@wishing and planning to
YXXjZZZbb@wishing and planning trieu
YaaYkZYYY@wishing and planning vao
YYZaZaZag@wishing and planning xiu
afabZZaWZ@work done for others
ajXXZYYba@work done for others #
ekVVbbXYY@work done for others $
ZcaXcXfVd@work done for others .
WXeedcUXd@work done for others @asking
eXZZYZfaY@work done for others @bills phone and internet
aYaaagZaX@work done for others @correcting
ZgYcZZZaX@work done for others @games music and films
UgbdXbdZW@work done for others @receiving money
XficTWXZc@work done for others @times and dates
bZeYgXYZZ@work done for others @wishing and planning
XhgWaeXZT@work done for others @work done for others
WiaaZaabY@work done for others a
XjdXVXbZb@work done for others for
aagZZZZaY@work done for others from
WdfbYZbaW@work done for others in
YYXYZZiZf@work done for others me
YdagcYYZW@work done for others money
XgcXWZZae@work done for others on
fXaaZaabX@work done for others size
YXZgdaabY@work done for others so
gXaaZaaaZ@work done for others subs
beaXfYZaV@work done for others the
WgaaZaaaZ@work done for others two
gebUcTYVi^ #
vfWUYWVUc^ $
YYYYYYYYq^ .
icYacXVaY^ @alcohol and going out
VUhhVWgZa^ @asking
fbZXcaWXc^ @baby things
XoYbZZZZT^ @benefits and allowances
jYcaYZWXc^ @bills phone and internet
jaXaVWdYc^ @buying
jYbbaWWXb^ @car fuel and parts
jaZZbVZZZ^ @clothes and shoes
WUUWlZYid^ @correcting
laXXdaYXX^ @cosmetics and hair
WWYVblYkU^ @deleting
kaaWcWYZY^ @drinks
kZaXcaWXZ^ @electronics
aiXXZXZbc^ @family
YWXYaZXap^ @feelings and greetings
XiXXVYcYi^ @friends and flatmates
gagcaTYVa^ @games music and films
icaZaZXXY^ @gifts and occasions
jSZcacYYZ^ @giving money
hcYcaWXXa^ @groceries
caVYdVXci^ @health and units
idXeaXWXX^ @hobbies and garden
jaYXXbXYc^ @household things
kfYUZZYZY^ @insurance taxes and fees
ggZaSYaWe^ @loans and debts
kXYbdYYYX^ @meals and snacks
jZbdYYXXZ^ @medicine and doctors
YidXYXYWf^ @people and firms that pay
hYZXeXZXd^ @people one pays
gbbaaYVWd^ @pets
dfXaYWaWg^ @places
ZhadYZWZZ^ @receiving money
fdYYWZVkX^ @refunds and paybacks
kcXaaVYcX^ @religion and donations
jaXXaXYXd^ @rent and housing
hgZVdWaYX^ @repairs and services
gdaaWVXVh^ @savings and investments
haZYaYXYd^ @school and books
UkXfVcYXc^ @selling and takings
hhbZaVYYV^ @shops and brands
kXWZdYYXb^ @sports
ibXYaZeUX^ @subscriptions
acffYVVWe^ @times and dates
kYaaWVYYe^ @transport
hYZYVacac^ @travel
YjabZdWYW^ @wages and income
beWbYaVYi^ @weather and sport results
UTXaZVdhl^ @wishing and planning
XiccZZaXX^ @work done for others
abVVjUUjd^ a
YZZZZZZlY^ abort
hWaaYaabY^ accountant
XXZYiXZiW^ actually
eUWgiUVVi^ add
hYaaZZZaY^ adobe
XgZaZZaaZ^ affiliate
cdYbeZaaU^ after
bXYZfXZiW^ ah
dXhVXXeYb^ ai
bgaaYYZZY^ airport
caYZfZZaX^ album
hWaaZaaaY^ aldi
XbZaZZaag^ alert
XZqaWcXYU^ all
hWZZZabbY^ allotment
ZaZZZaYZi^ alo
ZYYhXZeYb^ am
ZZaafaZZZ^ amount
XfaaZcaaZ^ amy
lWaZZWabY^ an
dgZZYZaaX^ ang
ajXYVfXYb^ anh
YZiZYZdaW^ any
aZmVZaYaX^ anything
lUYZcVZYe^ ao
bbcVVVkWf^ app
XYZhWXeYf^ are
WhaaZabbX^ aunt
iVYZdYfYW^ auto
ZZYjZaZaY^ average
ZaYgaaZaY^ avg
XYXZgXYef^ ay
agXYYYZZf^ b
WhbYaTXdf^ ba
cadbVYYda^ baby
ViaaZaabY^ babysat
jWaaXZaaX^ babysitter
XgZdYaZaY^ babysitting
VgYWbegWZ^ bac
jXZaYaaaY^ bach
cYXXXXYig^ back
gXaaYaaaY^ bacon
gYaaYaaaY^ bagel
XgYhYZXYa^ balance
YZYXcWkdW^ bam
UpUcVYbYd^ ban
jbYYdWaZV^ banh
dceXcaYZU^ bank
dfTlTWaYd^ bao
ZbVVeWgWi^ bat
hXaaYaaaY^ bath
fUYdeXXYf^ bay
XYWmZZaaY^ bc
ZgaaYZaaY^ bday
afYXTfYYh^ be
XeYYYZaag^ been
gYaaZZaaZ^ beer
WgXXcdXXf^ ben
XYaaZaaZh^ bench
YfaaZaaaZ^ benefits
hVaaeYaZZ^ bep
hdXXXZaaa^ bet
gbZYYaaaX^ bh
mSYZTdXYj^ bi
lTaaZYaaY^ bia
ZZaZWYabj^ bien
nSXkXZXZW^ bieu
ZaagaZZaX^ biggest
gYYZdcZZV^ bike
gYaaXaabY^ bill
XYhYZZYZe^ bills
dfYaWgaXW^ bin
hbZaYZaaX^ bingo
ZUZeWeZaf^ binh
bgZaXZbbX^ birthday
YYYYcZbaf^ biscuit
hWZZXZZad^ black
ZZZZaZZZh^ bless
WgYhXZZaZ^ bn
YeTXXnYiS^ bo
hYaaYaaaY^ boba
hcZZWYabX^ boc
iXYYXZZac^ boi
iWaaXabbX^ boiler
jWZaZZabX^ bom
WhaaYaaaY^ bond
dUZZfeaZW^ bong
VfYXdYZZh^ bonus
hXaaZaabW^ booked
WiYYXZabd^ booking
iVZdYZbbX^ booth
UlZaZZabW^ borrowed
fVWVdUjWg^ bot
ZhaaYZaaX^ bottle
sQYbXYbcW^ bought
gbYXcYZZZ^ bread
cXXgYeZaX^ breakdown
gYaaZZaaY^ breakfast
WfYYdZaZa^ brewery
YWgXeYZZb^ bring
aYaafaaaY^ brisket
hXaaZaaaY^ broadband
gWaaZaaaY^ brunch
bXYXbYZZj^ btc
nUaZXZabX^ bu
bZdcbcVWb^ bua
gYaaYZaaZ^ bubble
XfaaaaaaY^ bucket
oSZaeXZaV^ bun
gVaadZaaX^ buoi
XeYYZYZYi^ buon
fVaadYaaY^ burger
YfaaZaaaZ^ bursary
gYXYbXZaf^ bus
ZgaZZaaaY^ busking
XXaaYaaah^ bust
jUaZWfZbX^ but
gWaaaaaaX^ butter
XfZaZcaaY^ buyer
YZYZYfYYh^ bye
jZZcaXYYY^ ca
VgqXWXXaX^ cac
YZXXXYvXX^ cach
dfZZfXZYV^ cafe
PYbXjibSg^ cai
VVXYiYXXo^ call
hdcWTWXVk^ cam
gYaaYaaaY^ campsite
VaYUdckTf^ can
WXWZWdXmd^ cancel
hVaaZZaaZ^ candles
iVZZXZaZe^ canh
gYaaZaZaY^ canva
bZXXiYZZb^ cap
bhXgVYZZX^ cash
UkYZbeZXX^ cashback
ggYYYZZZX^ cat
YagXYeaaY^ catering
ceZYWYYYh^ cau
ccXWeWXYh^ cay
lVaaXZaaY^ cf
gWaaZaaaZ^ chai
XjaaYaZaX^ cham
aWZajXVVi^ change
fYZZXZYgX^ changed
gWaaYaaaZ^ chanh
eUXYcdYXj^ chao
dXaZYgZaX^ chatgpt
bdcXVZWah^ chau
ggXWcXYXa^ chay
ieaZWZaaW^ che
YZZZZZZYk^ cheers
bgZaXZaaX^ chess
SeagYUgZb^ chi
mWYXVYbZe^ chia
gWaZcZaaX^ chicken
ZdcXWZYZh^ chieu
dfYaXaaaX^ child
bcYXiXXXd^ chinh
jVaZZaaaZ^ chipped
gWaaZZbbZ^ chips
faZZYZaaY^ choir
YkaaYZaaW^ chong
XcZZYZZah^ chopper
YjZYYYZYd^ chot
YgYcVZdXd^ chu
UVUWhZahi^ chua
eWYYXYZZk^ chuc
cbWXXZfad^ chung
jWZbYYaaY^ chuoc
hXaaZZaZY^ chuot
agXYVWhZc^ chup
hYZaZaaaW^ church
gXUehTWYg^ chuyen
iWZaYZabY^ cinema
iZeYaWaaV^ ck
XeaaXZZZf^ class
UkaaYZabY^ cleaned
iVaaYZabZ^ cleaners
ZYWYZnaZY^ clear
bgXaWXZZe^ client
gYaaYZaaZ^ climbing
YYZYZZZjc^ close
ZheWUXlUY^ co
fZaaYZaaY^ coach
XgZaYaabZ^ coached
hXZeYZaZX^ coal
iWZaYabbX^ coat
gbYZZdZZV^ coc
XfZZdZZaZ^ cockapoo
hdYYZWZZd^ coffee
ZenZWWVZa^ coi
WhaZZaaaX^ coin
gYaaYaaaY^ cold
fXaaZaZbZ^ collection
mRZbceaZT^ com
fXZaZabbY^ comedy
hXaZZaaaZ^ commissary
WhYhbYYZW^ commission
ZZWjZaZbY^ compare
WbXfZZXbe^ con
gaYabZZaW^ concert
hYabZZaZY^ conference
bZVieWXXd^ cong
gYaaYZaaZ^ congestion
ZZZZZaYZi^ connect
XYaaYaZai^ convert
fYZaYaaaZ^ copay
ZZZahYZZZ^ correct
WXaakaaZX^ correction
gWYhXYaaX^ cost
gXaaYabbX^ costa
fXaaZaaaY^ cough
fcZaXZaaY^ council
hWaaZaaaY^ county
XgaaZZbbY^ covered
gXaaYZaaZ^ coworking
YXaaiaaaY^ creatine
hZZZYZaaY^ credit
iWaaYaaaX^ crew
gXaaYaaaZ^ cricket
fYaaYZaaZ^ croissant
YYZaZgaZZ^ cross
XjYadXabV^ cty
ZeaaZYYfX^ cu
oUaZYZaaW^ cung
ZcZYfeZZU^ cuoc
cbVeVWZah^ cuoi
gWaaZaabZ^ curry
ZgaaYZaaY^ curtains
YdYZXbZZg^ customer
VgZYXdZZd^ cut
aXYYYYiYd^ cuu
fbfdRbWTe^ da
WhZacYZZa^ dad
WceXaXWgc^ dai
jUZeWVZZf^ dam
aiYYaaXZb^ dan
fVYWVWbhg^ dang
ZhlaUVbZU^ danh
hUffWXYYb^ dao
dZXYUYXao^ dat
gXaaYZbbZ^ date
iZbbRbWXg^ dau
WhZZXYZae^ dave
bkUbTafZX^ day
gXaZXaaac^ daycare
WjaaXZZaY^ dc
hXaZaaZbX^ dca
bYUZcbZiY^ de
YZYYYZZZm^ deadline
YYXaXpZXY^ del
WXWZXrYVf^ delete
WbZZYabbg^ delivered
YgaaYabaY^ deliveries
ZaXZXjaaZ^ delte
UZgVebYYf^ dem
jUYcfdYYT^ den
cXYZZYaag^ dentist
gVXYVjYiU^ dep
cgZaVabbX^ deposit
igWfTWWWe^ di
aWaZYZabh^ dia
YjXZVXYbh^ dich
SkjhTVUYc^ did
YZYYZeaZg^ didnt
VcaaXaaah^ diem
iaYcVYZba^ dien
hcYZZZaZW^ diesel
cWYXgZYXh^ dinh
hZYZaYaaa^ dinner
XfaaZaaaZ^ disability
ZZhXZZZaZ^ display
ZaZaZYZiZ^ disregard
WjZaYaaaY^ dividend
UdheXZaaW^ dividends
XgaaYaaaZ^ dj
jZYZWTgbZ^ do
ZbYYWeZZf^ doan
WeXkXYbbX^ doanh
ZakZVWZac^ doc
XZWcYYoYY^ does
cfXceXYZV^ dog
abTWiTabh^ doi
gXZaYZaZc^ dollar
ZeaWZhVUg^ don
XkWecXZZW^ donate
fYaaYaaaZ^ donated
nWdXdXZYV^ dong
XVVVVdZmi^ dont
gWaaYaaaZ^ dorm
adYZfcYYX^ double
XgaZYZaac^ drew
iVabXaabZ^ driver
XdXZWgZgW^ drop
haaaYZaaW^ dropped
hZZaYZaaX^ dry
YYmYYYZbY^ ds
VeYeZYYhX^ dt
caYXUXfZj^ du
nThWaZWdS^ dua
XfaaZaaaY^ dude
XZSSVbapj^ dung
bjYWVWZYi^ duoc
acZYXYZYj^ duong
bbTaYYZdi^ e
gXaaYaaaZ^ ear
XhYdYaaaX^ earned
XYaapYYYX^ edit
iWeZYZaaX^ editor
ZeYXZZZZg^ eggs
ZZZZcYZhY^ eh
kWYZWZaac^ electricity
ZcaZUbebb^ em
iXaaYZaaY^ emergency
YZZdYYYjY^ end
iXaaZabbW^ english
YZkZYYZaY^ entries
lYabVWaYZ^ entry
XYYaYoZXY^ erase
cfaZYaaaX^ etf
cfZZXZaaY^ etsy
XYkXaZZbZ^ every
ZXrWYZZZW^ everything
UfZaZZZaf^ ex
YcYZXZZai^ exam
gXXfXZZaZ^ expense
VhefXYYZX^ expenses
ZaXXZZlYY^ explain
ZZYaZZaYi^ export
VkZdXYaaY^ extra
hYZaZZZaY^ eye
hWdZYaaaY^ farrier
XfaaZaaaY^ fd
fXaaZaaaZ^ felt
fWaadZaaX^ filled
aXiZYaaaZ^ filter
hXYZYZZZe^ finally
YYlYYZYab^ find
fYabZaaaX^ fine
jXaaYZaaY^ firewood
dfXYdXZYa^ first
haZZYYabX^ fish
XdZakXZYW^ fix
dfaaXaaZW^ fixed
fXaaZaaaY^ flask
WgaaZaaaY^ flatmate
XfaaZaaaY^ flatmates
cWZaXZaai^ flight
bXYZZaZbg^ flights
XhaaZaaaX^ focus
XdfcZVYZb^ food
iWZaYabbY^ football
YZYaXcYlX^ forget
cXaafZaaX^ formula
VkZZWcZZc^ found
XcYZYYabg^ free
WjZeXZZaY^ freelance
afYcdYaaV^ friday
fXaaZaaaY^ frozen
eUedcYZYX^ fuel
bhaZYZZaX^ full
agYZVYaae^ funeral
jXZZVYbad^ ga
eXZZYjZYX^ gach
hXaaYZbaY^ game
YYiYZaaaZ^ games
hWaaZaaaY^ gang
fVaaXZaae^ gao
YgeYbYZZW^ garage
fbdcYXYZX^ gas
YWaaYaaai^ gate
oWYZVWaac^ gave
gXaaYaaaY^ gel
UaXYXmXfb^ get
mZZaWcaZU^ ghe
bVZUjenUR^ ghi
ahWWYXWYm^ gia
ToYYWYZaf^ giai
fTXXgZZaf^ giam
ddoVVVYXa^ giao
fiYaVYaaV^ giat
iQYZfbZab^ giay
WgZbcZaaX^ gieng
cgZaWZabX^ gift
ZZiZYYaaZ^ gimme
nSWbWWfYd^ gio
XWaaYZZZn^ gioi
dXZaYZZag^ giong
YjZZYaaaW^ giu
caYWYYrWV^ giup
XUfhVegYU^ give
bZbSaiicP^ go
ZZZaZZZZg^ god
jXVVZWdXk^ goi
hZZZXZaaY^ golf
YYZaZZbag^ gonna
cdXYYYYXk^ good
lPWWgdWZd^ gop
hfVXTVcYg^ got
dgYgWXZaU^ grab
fXaaZaaaY^ grabbed
WfaaYYaae^ gran
fWaaZaaaY^ grandsons
ZZYgaaZaY^ graph
iWZeWZaZX^ groceries
VaZZdYZag^ group
tLXcaZgaS^ gui
bYZZZZkYY^ guide
iWZaZZabY^ guitar
YXaaZaaag^ guy
gYYYZYaZe^ gym
gXaaZYZfX^ h
jcYaWXYaa^ had
YXaZZZZYm^ haha
XgaWdfYXY^ hai
kWaaYZaaY^ hair
fVYZdYZZe^ haircut
gdYZVYZad^ half
gWaaZbbbX^ hall
afZYUYXZk^ han
SkXYeVYga^ hang
eXYYZZZZh^ happy
hXaaZaaaZ^ hard
ZYYeYYZZi^ has
WXhfXXYac^ have
daXXgYXYe^ hay
WYXZYcYYn^ he
gaZaYaaaY^ headshots
gXaaYaaaZ^ hearing
gXeYYaaaY^ heating
XgaaYaaaX^ hedge
YYYZYYdYk^ hello
ZaXXZZpYX^ help
cWZYXYZak^ hen
hVWcXWYXl^ het
YXddXXcXg^ hey
fZYZXYbYf^ hi
ZflXWYYaW^ hien
ZZZYZZZZj^ hihi
ZajYZZYZZ^ history
aaZaYYZZg^ hit
YZZZZaaah^ hive
ZZZZYZZfd^ hmm
eiXZWhZVV^ hoan
hdWZcYYZY^ hoc
YYZZZYanW^ hold
fXfdWXTYf^ hom
ZgZaZcZaW^ homestay
XgaZYaabZ^ honey
eVWVefXlT^ hong
fcZYVWYZk^ hop
agZaYZaaY^ hospital
jWaaYaaaY^ hostel
ciZZXZaaV^ hot
cdXeWXYZf^ house
WWUkUWlZe^ how
YZXfZYdXe^ hows
VdZYXZZaj^ hpg
YZmYZaYaX^ hqua
fTWfbcgYU^ hu
iXWdWXYZf^ hui
TmZZXYZYg^ hung
cYYYXZoZX^ huong
dXZZXYZah^ hut
WYUXUmWsU^ huy
YYZaYaaai^ huyet
cXRQggWch^ i
kUaZYcaaW^ ice
gXaaZZaaZ^ icloud
XXXYXagaj^ if
ZaZaZXZiY^ ignore
WWXXWYmWo^ im
oVccSWbZa^ in
gfceTXWaX^ income
gYaaYaaaY^ inner
YaYZYZlYY^ instructions
fXaaaaaaZ^ insulin
YhYYWcZZc^ insurance
iWZaYZabY^ internet
aWZaYZaah^ interview
SfYZcYaZh^ invoice
fVaaYZaae^ iphone
UWheUUlXc^ is
bWXYlWXWi^ it
UUWWmfVag^ its
hXaaYaaaY^ jars
gaZabZaaW^ jeans
ZgZaXbaaX^ jo
VVWfeeYZe^ job
XhaaYaaaY^ jury
gUdWgbXXa^ just
WYXXafbiY^ k
WdhVWVXjd^ ke
gXaaYaaaZ^ kebab
ZYYZXYYgh^ keep
iUZaeZaZX^ kem
hcZaXZaaW^ keo
aVYXWZfZl^ ket
gXaaZaaaY^ kettle
iXaaYZaaX^ key
YhbYYaYVg^ khach
jUYYYYaae^ kham
iZYZbWXXf^ khan
iWZaYaabX^ khau
fYYZYZZZf^ kho
lRYcXfVYc^ khoa
YSccjaafT^ khoan
YYZZYWYsX^ khoi
UXUTheWoa^ khong
iWYYbXYda^ kids
YZjdYZZaW^ kiem
XcZZXkZZY^ kill
YXZYfZZgX^ kindly
hVYbfZZaW^ kinh
gYaaZZaaY^ knee
SVUUjeemW^ ko
gXaaZaaaZ^ kota
bXZalYYZW^ la
iXZaYZaaZ^ ladder
XgZaZZabY^ lady
blVfSXVXg^ lai
dgTZXYkWX^ lam
bjgXSUcYa^ lan
WkYXWXZfc^ lanh
WiaZXXaZe^ lap
lTaabbaaU^ laptop
hXaaYaaaY^ laser
gXaaYaaaZ^ lashes
YYdZdbVVh^ last
WYeYWWXkg^ lat
fZZaYYbba^ latte
jbZYVXYYf^ lau
hXaaYaaaY^ lawyer
kXcXdbXYT^ lay
jcaZXYYaV^ le
YZZZYYZnX^ leave
WgaaZaaaZ^ lee
gXaaZaaaY^ lens
mZYZXYabW^ lent
YeYZXbZZg^ leo
XgZZXZaad^ lesson
eWiWWVXkY^ let
XYYYeYXgd^ lets
eZXYedaaU^ li
ZhZaYZaaY^ library
YYmXaZZaX^ lich
hXaaYaaaZ^ lidl
XYlbZZZZW^ liet
gXaacZaaX^ light
WXZaXZYZp^ limit
VhaZYfZZX^ linh
XWuUXYcaX^ list
YhZaYaaaY^ livery
cTVeVgbcd^ lo
XfZagYaZX^ loa
XYZaYmZYY^ loai
fXhYYYZaX^ loc
gXaaZZbaY^ locksmith
WhZZZaabZ^ lodger
eYdYYWYWh^ log
XgaaZaaaZ^ logo
UfghWWXYc^ loi
YXYYYdZZk^ lol
ZUXYmfYcU^ lon
cdYZXYZaf^ long
YZjYZZaaY^ look
gdXYVXZYh^ lop
YYZZYkbaY^ lose
jXXWXWZah^ lost
iWaaYZbbY^ lot
dhYZYZaaX^ lottery
YdZZZZYYh^ love
bVgYhcXZU^ luc
jeYYaYZZU^ lunch
iWaaYaaaX^ luoi
YiaZYZZaY^ luom
ZlXYeVbZW^ luong
XgaaZaaaY^ lyft
gXZaZZgYW^ m
ZgcXTWXdi^ ma
iWaaZaaaX^ macbook
XkYYYabbW^ made
fXaaZaaaZ^ magazine
XfUVXXYdo^ mai
iVaaXaaaZ^ maids
TYYXpXYYg^ make
dVZZgZdaV^ mang
hWaaYaaaY^ map
cbgYXZaZX^ march
ZYZaiZYaZ^ mark
WifYZZaaW^ market
gWaaZaaaY^ massage
bcWWcYcYh^ mat
gXecXZZZX^ materials
bZZZZYZZi^ maths
aaYZYYZah^ max
eejVXYdXS^ may
dlWXSceZX^ me
fYaZXYaad^ meal
WYbbiaaZY^ meant
fXaZZaaaY^ medicine
ZYZaYYaaj^ meeting
eVaafaaaX^ men
gXYYYfaaY^ mess
aYZZYZYYm^ met
iXaaZZaaX^ metro
kRZXfaZYc^ mi
WeZZYZaZg^ mia
fcZZdYYZW^ mic
ZZZaZYaag^ might
ViaaYaaaY^ mileage
UUYgbbeZd^ minh
WhaaYabbX^ miss
dUkVZVcWg^ mo
eZXeSYgVg^ moi
gXaaZZaaY^ moms
ZdXcXXXYj^ money
ecWjYZXZW^ monthly
YeXZZZZZh^ morning
hXeYbZZZW^ mortgage
aeWfVXXZi^ mot
WcXYoYYZX^ move
gYZZXZaac^ moved
fYaaZaaaZ^ movie
XgaaZZaaY^ mowed
gXaaZaaaZ^ mpesa
VhZZYZaad^ mr
ThdXaWYYh^ mrs
cXYYdYZZf^ mu
pTZcUXYac^ mua
cfYZbYYZZ^ muc
XiZaYZZbZ^ mum
gZaaYYabY^ mums
XgYZYZgZY^ mun
iYYYaXZac^ mung
ZjVXYXfYc^ muon
hWaaZZaaY^ museum
ccgWdVTWh^ my
YYZZdXZlW^ nah
iWaaZabaY^ nail
acWeUWXXn^ nam
WgaaYaaaY^ nana
aVZZYdYYk^ nang
hXabXZaaY^ nanny
qYZbWYaaT^ nap
gYaaYaaaZ^ nasi
WgYdcZZaX^ nau
ZZZacYagY^ naw
dciVSbTZh^ nay
XXXXeYhWh^ need
jUdZfXZZV^ nem
cZWlXYaaX^ net
iWZZXYZad^ netflix
XWYdYXdah^ neu
XZYYYbYhd^ never
oUXYaXYZd^ new
XYgYXZZZh^ next
ViWYWafZd^ ngan
fUafcWVZd^ ngay
adXXcVXib^ nghi
WiZaZZdZX^ ngoai
fVaaYaaZe^ ngoi
eXZZXZZYi^ ngu
YYYYZYYnY^ ngung
TmZbWYaab^ nguoi
ZgXXZWZYi^ nha
TVYYYZabs^ nhac
UXZZnUXfc^ nham
eiWcYXZeT^ nhan
hYaaYZaaY^ nhang
gYXWdekVS^ nhap
VmZYYaabX^ nhat
lUZgXYZZX^ nhau
VhbWVcXYi^ nho
VgYdZZabY^ nhom
UiZceXaaW^ nhuan
aXldZYXaX^ nhung
hWaaZaaaZ^ nhuom
ZZZaZYZZi^ nice
gXYdYaaaY^ nieng
ZgdXWXZZe^ night
ZUVUebZie^ no
bdXXgWcWd^ noi
iWaaZZaaY^ non
YXaYaZZaj^ nong
qSaZWabbV^ nop
XXZZedXjV^ nope
bWXXeadlS^ not
YZZaaZajY^ nothing
XhYdYZZaY^ nua
iaZWaVYdc^ nuoc
gVZhaaYbV^ nuoi
ZZZaYXZkZ^ nvm
dYWWfUXgf^ o
hWaZWZZZe^ oc
iWaaYaaaX^ offering
WWXYfZYjb^ oh
WfZZYcZYc^ oi
iXaaYaabW^ oil
YWWWbYcfh^ ok
ZZaZZZZYi^ oke
UnZZWeZZX^ old
fYYYXcYbd^ omg
ZbWWfaXXi^ one
YgWdeUbYa^ ong
WiaaYaabX^ online
UcdWdXZah^ only
WXYYjgXeV^ oops
hWaaZZaaZ^ op
cahXXYYZc^ open
gXZaZaaaY^ opera
XaZYYYaal^ order
gXaaZaaaY^ ordered
bcYYXYaag^ our
fWaaaaaaZ^ overdraft
VjYeYZaaX^ overtime
jVaaYZaaY^ owed
WgaaXZZae^ p
fXZadZaaY^ pad
vSXZVVcdV^ paid
fXaaYZaaZ^ paint
XgaaZaaaZ^ painted
edXYfZaZU^ parking
TpaaXYabX^ pass
ZXaaYaaah^ passed
XfZZZcaaY^ patreon
YiXXZYaae^ pay
XhaaYZaaZ^ paycheck
VgYXYZZai^ payday
YYlZZZZaZ^ payments
VlaYYaaaX^ per
YaZZZZZYi^ perfect
aagZYZZZZ^ pet
fVYYZYaah^ petrol
WYYZbYfYh^ phai
hbWhdWYZT^ phan
fXfZYZZaY^ pharmacy
jcZZUbaaV^ phat
pYYYaZYaU^ phi
YWZZgZbad^ phim
jTZZbXZad^ pho
kTaZZYZad^ phone
cdcWbVXYh^ phong
iaaaWaZbX^ photo
ZicYdYYaV^ phu
ZfaaZZaaY^ phuong
iTZZccaaX^ piano
ZXYheYZZX^ pie
gWaacaaaX^ pilates
iWZZXZZZe^ pin
YZZaYaZah^ ping
iVaZYZaaa^ pitch
XjaaYZaaY^ plasma
gXaaZaaaY^ plasters
cYZZYZZZi^ play
XgaaZaaaY^ played
cVaZafUcb^ please
YXdYehYYW^ pls
dgYYXZbbX^ poker
WhaaZaaaY^ pony
hXaaYaaaY^ postage
fXaaZZaaZ^ praxis
gXZZeYaaY^ prescription
jWaaYaaaX^ printing
XhaaYaabY^ private
WgZaWYaaf^ priya
YXXlZaZaY^ profit
hdZZXYZZa^ propane
gXaaZaaaY^ property
fYaaYaaaY^ protein
aXaYZZZah^ ps
XhZZXYaZe^ pub
hXaaZaaaY^ public
ZYlXYaaaX^ pull
iaTWmUUWh^ put
qTeZVYaaV^ qua
bhddZXYaS^ quan
gVZaYgZZW^ quat
deYYXXZhX^ quay
kVaaYZbbX^ que
faZaYZabY^ quiz
kXZaYZZZY^ quolo
faVgbYdYT^ quy
gXaaYabaZ^ r
ebYZXYYZg^ ra
cfaaXZaaY^ raffle
fWZZYZaZh^ rain
XfZZYYbad^ rained
XeZYZZZag^ ram
fXZZZdaZZ^ ramen
YZZXYZaaj^ rank
gcYeWYZaV^ rau
XdhXXZXZd^ read
gXaaYaaaY^ reading
fXZZYZaZe^ real
iaYaXaaaX^ received
ZZjZZZZZZ^ recent
ZgZaZaaaX^ recieved
fYZaZYbaZ^ record
afZaYZaaY^ recycling
ibaZXYaaX^ red
XgeYYZaaZ^ referral
ajZbXXaZW^ refund
kTbbYZaaY^ refunded
iXZZZaaaY^ rego
jWZaZZaZY^ reimbursed
jVabZZbbV^ rem
XXZaZZYal^ remind
VXXaXsaXY^ remove
YZZajYZZY^ rename
iaVbaXYYb^ rent
WjZZXaabZ^ rental
YfaaZZbbY^ rented
jVZaZaabY^ repaid
XYbbhZaaX^ replace
ZYYlZaYaX^ report
YgZaZaaaY^ retreat
cXZaZZagZ^ return
hbZaWcaYX^ returned
gXaaZaaaX^ rings
gWYdaZaaY^ roses
iXZZYZZZd^ rot
WhZfYZaZY^ royalties
gXZZeZYZY^ rrsp
ifZZXYaaV^ rua
kUbaXaaaY^ ruou
ajXYUeYeV^ rut
feZZXYaaX^ sac
mShYXYZbV^ sach
ZZZZpYYYX^ sai
jXaZYZZaZ^ salad
VlWXcXYZe^ salary
YgZZZaaaZ^ salery
XiaaYZaZZ^ sallary
XnZZYZZYX^ salry
ecXYYYZYf^ sam
gUZYdcabW^ san
gffYTWXZa^ sang
WWddXXlWc^ sao
WcYbWXYfj^ sap
bWXhYYYZh^ sau
aWaZZaZai^ saving
ZfZfYaZZW^ savings
WXZZYYaZo^ saw
YgaaYaaaZ^ scholarship
cfXdUcZaZ^ school
jWaaYZaaY^ scooter
WeYZXiZcX^ scrap
gXaaZaaaY^ screws
dYZZZafaY^ sd
YakYZZZaY^ search
fXXYXZbbg^ season
ddXWgcZZV^ second
WXmXcXWXg^ see
gXaaYaaaY^ self
dVeXXYYZk^ send
mTZZWXaaf^ sent
ZhWWWcaag^ sep
gWaaYaaaZ^ service
ZTXWjXXZm^ set
jUaaZaaaZ^ settled
WhaaZaaaY^ settlement
gWZZYZZae^ share
WYZZYcZYk^ she
fYaaYaaaY^ sheet
cYWXgYZad^ shift
feYYUZZad^ ship
nVZaXZbaV^ shoes
XkZZYZabX^ shop
YYXYiYcYe^ should
ReldbWcZT^ show
gXaaYZbbZ^ shower
WhaZYZZZd^ sick
XeZgYZaZY^ side
iXZaYZabY^ sieu
lZZaXYaaW^ sim
gcXWVYZYk^ sinh
kYZZYZaaY^ sip
fZZabYaZX^ sis
gXaaYabbY^ sitter
gVZaYYaYg^ size
jXZaYZaaZ^ skin
hXYZXWYkY^ skip
fXZZZaabZ^ sky
iXaaYZaaY^ slime
hWaaZZbbY^ slipped
gXaaZaaaY^ smoke
hXaaYabbX^ snow
WUamWYbWh^ so
XiaaYZaaY^ social
bgZZYZaaY^ solar
VqZZXYbbU^ sold
YeaZZZZgX^ some
VbZaYYbai^ someone
fbZZdYZZV^ son
YYYYZZgZf^ song
XWYYfcYce^ sorry
jXaaXabaX^ spa
fXaaZaaaY^ speeding
XZejZYZZX^ spending
kWVhXYZZY^ spent
gXXYcXcYd^ split
hVaaZabaY^ sponsored
cfZZcYYZX^ spotify
gYaaZZaaY^ squeegee
jVaaYZaaY^ staff
XdZZZZZZg^ stage
gbeYXYaaX^ stall
fXaaZaaaY^ stamps
YZYYZZYgg^ start
agaZYaaaX^ state
dYYjZaYYX^ stats
hWaaYabbY^ steak
XYaaZaaah^ still
XiZaYZaaZ^ stipend
gbZaYZaZY^ stokvel
XYXXXXXqf^ stop
YcZaYhZYZ^ strike
gYaaZZaaY^ strings
hWZaYaaaa^ studio
eZhYXZZaX^ stuff
gbVZnWbYR^ sua
fXaaZaaaY^ subway
fWaabaaaY^ suit
ZZWlYZZaY^ sum
ZaXkZaYYY^ summary
fZZYZabbY^ summer
XiYZcZbbW^ sunday
hYaaXaaaY^ swimming
XYYaeZYYi^ switch
XgaaYaaaX^ syndicate
eZbiZaaXS^ t
ddWYcXXXg^ ta
bUaaYaaai^ table
WYaagZfaX^ tach
cdZYXYYZg^ tai
VVXYesZYW^ take
bgYZZXYhV^ tam
gZYXiWZZX^ tang
hYaaYaaaY^ tank
iWZYXaZZe^ tap
eaeWVXVXl^ tat
eVaZWZaag^ tau
VjaaYZabY^ taught
ZkYZWZaaZ^ tax
nUYfZYaaV^ taxi
aVYYXdXgg^ tay
YdYgZZZaY^ teaching
WgaaZZaaa^ team
YZWWZaeYj^ tell
hXaaZaaaY^ temple
fYZabYabY^ ten
YfXZXZaaf^ tenant
fXaaZaaaY^ tent
iWaaYaaaZ^ tesco
aaWeXYYYk^ tet
gWZadZZaY^ textbook
hYaaZZZbX^ tha
haaaXZaaX^ thai
iYbZZZbZY^ than
VfdhVaVZa^ thang
ehZZYYaaU^ thanh
eXZYYZZYi^ thank
dYZYYZZWj^ thanks
UaVXnjXTd^ that
WXXXhZXdh^ thats
ebXYiVZXb^ thay
aXYVleWUf^ the
hXZaYabbX^ theatre
lSUVgbbUf^ them
iYZabZaaX^ therapy
YYabYZZbh^ there
VgXYaaYYj^ they
XgYfYZZaY^ thg
hdXXWXVYj^ thi
eWaZgYabW^ thieu
bfYZYYaZb^ thim
YYaaYaZah^ thinking
ZWcgdadXU^ this
gTaZWZbag^ thit
eZYbZVYYi^ tho
YYYZYYYoY^ thoat
WZWWXaWrd^ thoi
acVmgZVYU^ thong
hWaZYaaaZ^ thread
YZZZZiaZZ^ throw
ZibhWYbXS^ thu
faZYeVZZb^ thua
kTZZfZaZW^ thuc
pQYXccZaY^ thue
aYZZXYYoW^ thui
gWaaYbaaY^ thung
nQbYbZabY^ thuoc
WjXVfXZZd^ thuong
XYXfXZZah^ ti
YhaaYZaaY^ tia
eVZaWaabf^ tickets
dhXfWYaaU^ tiem
gcbhcXUXS^ tien
bUZdXaaag^ tiet
eYWiZaYaX^ tieu
XjZaYZaaY^ tiktok
WiZZbaabW^ till
TcqWUZWYf^ tim
bYWoZVVYe^ tinh
fgaeYUWYa^ tip
affdbYXYT^ tips
ZZZYZZZZi^ tks
heZZUYeaV^ to
WVaaZaabj^ toan
ZjYYXZbbY^ today
hXaaYaaZY^ toll
hXaaZZaaY^ tolls
YfbdXXWXg^ tom
ZYZZZaZfc^ tomorrow
jWYhXZYaW^ ton
gbTqWaWZT^ tong
efXYVXZZf^ took
geZZXXaaX^ tooth
eWchXYYZY^ top
gXZaZaabY^ topped
dXZaXZaaf^ torque
eXTpaZYZW^ total
hWaaZaaaY^ towels
vOcWYbYaV^ tra
fXZZYZZZf^ traffic
gXZZZXaZg^ train
gWaacaaaX^ trainers
kUZZXZaad^ tram
ZajZZYZZZ^ transactions
kVZaYaabX^ transferred
YYYZYZYam^ translate
gYcZXZaZZ^ trich
hXaZYaaaY^ triet
ffXVVXhgU^ tro
UaYWfXYZn^ troi
oTZZYabbW^ trua
aZYYcZZZg^ truc
iXaaYZZaY^ trun
ajdcYWYXW^ trung
hWaaZYaaY^ truyen
dVceZWTha^ tu
TdbjVYWZg^ tuan
gXXdXZZac^ tuition
WhaaZaaaY^ tuned
WYYXhXXYm^ turn
XaZZYZaai^ turned
WgaaZaabY^ tutored
WjaZYaZaY^ tutoring
iXaaWcaaX^ tv
ieXYUaYab^ two
YYXjXYYZg^ ty
XYbbkZaYW^ typo
WWVakVZbi^ ua
gcdYYZaaU^ uber
cYYYYYZgb^ ugh
gYaaZaaaY^ umbrella
WgaaZaaaZ^ uncle
YZXZXpWbX^ undo
XhaaZaaZZ^ unemployment
geYcWYaaW^ ung
gbZaYZaZY^ union
XgZZXZZae^ unit
XgaaZaaaZ^ universal
YXYaXaYZm^ uoc
eVXZYYbbh^ uong
XWZahYZZg^ update
hYaaYaaaY^ usb
eWZZYYaaf^ used
ieZZXYaaW^ va
ZhaaXaaaW^ vai
ZfZdYZaaX^ valentines
bXaaZfZaY^ vali
fZYYWZaaf^ van
eUZYWZZZm^ vang
hXaaYZaaZ^ vape
XlcWbZVXc^ vay
jXWbfVXVe^ ve
fYafXZZZX^ venue
ZZaZZZZah^ version
bgYYWXjYX^ vi
cVgceXYZW^ vien
fWZaYdaaY^ vieng
UgYYWXhZf^ viet
kWaaYaaaW^ visa
gYaaYaaaZ^ vitamin
ekYdaXYYS^ vo
jXaZZZZaX^ voi
jVaZXfZZW^ vong
YWaahaabY^ vot
dfXZZfYZV^ vua
YhaZYZbaZ^ wage
XYZZbXcnV^ wait
XYZZYZaak^ wake
WgaaYZaab^ walked
YZZYYabZi^ want
XYZZZZaaj^ warn
VlaaYaaaX^ washed
hXaaZaaaW^ washing
hWaaZZaaZ^ watch
kWaaXabbW^ water
fXaaZaaaZ^ wax
bZWXXeYYk^ we
ZgcbYWZZb^ wedding
deXiXYYZV^ weekly
hUZZYZabd^ went
fXaaZaaaZ^ western
YThgTVjWd^ what
UUehVVgXi^ whats
ZajXZYYZc^ when
YZbfYXkYU^ where
hXaabZZaY^ whey
XWhcWXeZc^ which
YWhVZZXal^ who
iZYYZeYaX^ why
hVYZXeZab^ wifi
hXaaYYbaY^ window
hXaaYZaaZ^ wine
fWYZfZaaY^ winmart
cgYXYabbX^ winter
ZaXZYkaZZ^ wipe
YYZZYaZak^ wish
YnaZXYbaU^ won
gYaaYaaaZ^ wood
gWeZYZaaY^ wreath
YZZZkgXWW^ wrong
iWZZXfZZX^ x
eXViXXhYV^ xai
agaZcZZaW^ xam
iPXgaWZZg^ xang
kWXbVWZYi^ xe
bZnaXUaYY^ xem
hWaaZZaaZ^ xet
gYaZdZZaW^ xi
aRRWUxhbX^ xoa
jWaaXaaaY^ xoai
jZZaXZaaY^ xoi
XgWZYYeZd^ xuat
XgeYadYYV^ xuong
VXZahYcXg^ y
dYXiYaZaX^ year
YaYiaaYaY^ yearly
ZZZaZZZYi^ yep
ZaZaYZZZi^ yes
gYiaXYXZX^ yesterday
ZZZbYZYZj^ yeu
hWaaYaaaY^ yoga
WWWWhcbWk^ you
YZZZZZYYl^ youre
fYZYdaaaY^ zips
gXaaYaaaY^ zoo
jYaaYZZZY^ zorblax
bdTWbXcaga
hbYXXbXYfa #
debWfVVVga $
NWZdjbebZa .
ZcZZiYXXba @alcohol and going out
aacdcXeaSa @asking
fUdZbbdYYa @buying
YdZZWYZZia @car fuel and parts
bcZZWYZZga @clothes and shoes
ZcdWeYdcTa @correcting
caZXXZYaga @cosmetics and hair
dZXYVefUea @deleting
hZZZXYZaca @drinks
ZeYYXZgZba @electronics
abYXZZYhca @family
ZiZZWYdZYa @friends and flatmates
dgYYWXZada @games music and films
bdXXUXedda @health and units
ceYZXXXZha @household things
gcZZWYZada @meals and snacks
WgaaYZZaca @people one pays
dbZZYXZZga @pets
fZZYXYYaga @rent and housing
bdXaabgXUa @school and books
gYZaYZdaXa @selling and takings
ebSdcVXcfa @times and dates
gbZaXYZaZa @transport
YdYXYZcZga @travel
aaXXWehXba @wages and income
XYXXYcfafa @wishing and planning
gZaZYZYZda beer
aXaaZZaZga bike
ZZZYZafaaa budget
gYaaYaaaYa cab
WcaZZZZaga car
aZfXeaaYYa category
gWaZYYabca coffee
gWaaZZcZYa customer
ZYabZZaZfa dog
ZaaaYiZYYa duplicate
fXYYZYZbda game
TeZYcdcZZa gift
YeYZZZYafa good
aiZZaZZaWa head
fXYYYdXbda joke
XXaYXZeaha limit
ZYdWaZgaXa list
XfaaZacaXa loan
XZaZZaZaha lot
ZZaZXaZjXa ma
gWXdUZXaia month
ceZYWYYZga new
VXbbnaZYXa nham
adZYfZaaWa night
aaYgaaYaYa normal
XdZZXZhaYa photo
YdZYgYYZca pound
YZYaZaZbga reminder
aaZZZZYZga robot
fXaaYdZZYa roll
hWbaYaaaYa side
VeaZZaZafa table
iWaaZZabWa taxi
ZZbaYXZiYa thoi
YgZaYaabYa wedding
bXWfcYWYha week
XYbbjaZZXa zero
fXZZdZZaYabat*
YZZZZZZlYabor*
YZZZZZZlYabort
YZZZZZZkYabort .
XdVWWcaehabou*
XdVWVcafhabout
ZdZZYZaZfabout $
XYZaYbYgcabout it
ZYZZZZcYfabout my
cXZZXeYYfabout the
WdjZYZZZYabov*
WdjZXZZZYabove
XhZZZbaaXacc
WhaaZaaaYacc @games music and films
iaYZZaZaWacca
beYYWZaXgacco*
agbWUZZZhaccount
edWXWVabfaccount .
dVWcaZcZeaccountant
gXaaZaaaYaccountant $
fZYaeYbZWacti*
gWZcZaabYacting
UYWdkcXhUactu*
UYXdjbXhUactually
ZYaZkZaXYactually #
YYaagaaZZactually .
aaaaWZZhZactually no
YgYYcYfYXad
bQWbdWhiYadd
iYYYiWZZVadd $
ZaaZYZdgXadd .
aaZYZafaZadd @receiving money
YZXkYYcaXadd @repairs and services
ZagWZaXfYadd @times and dates
aaZYZagaZadd @wages and income
XZYYdYgZcadd a
YZZZYYdiXadd it
XYYYZZeXjadd my
ZaaaYYZiYadd that
YZXkYYcaXadd up
YdfXbiWWVadde*
XdgXbiWXWadded
ZXfXdgYXYadded .
aZYaZgaaZadded it
XdZZXZaagaddr*
ZXaaYZaagaddress
hXaaZZZaYadob*
hXaaZZaaYadobe
gYaaZZZaZadobe $
kVWgddWYTads
jYaZXZaaYads $
YZZfdZZaYads @asking
hWabYaabXadul*
hWabYaabYadults
fXaaZaabYadults #
XfaaZaaaZadvance from
daZYWYZZiae
bfYZYdaYYaff
WgYeZZaaXaffi*
XfYeZZaaYaffiliate
beSeYcWbcafte*
bdSeZcWcbafter
hWaaYZbaYafter $
XcYYZgZdXafter all
XhbaXabbXafter tax
XiZZZZaaaafternoon
dWWfcYUZiagai*
fXZTcaVajagain
hcZYgXaZTagain $
dYaUYZWckagain .
YYaZZZaagagain @feelings and greetings
YZWlZZabXagainst
YaXhZaabXagainst @times and dates
adZdUbXbcagency
fZZaYaaaYagent $
dWXbeZXiVah
ZUlTWbaXkai
cYcXYZYZgai .
aZiXaZZbWai tra
kWaaXZaZYaid
haYZXcZZXair
dafYcaYYVairb*
dbgYcYYZVairbnb
WeZZZZZZfairline
fXZaZaabYairport .
WfaacZZaXairport run
fbZaYZaaYairt*
gbZaYZaaYairtime
YXZZXZZZlalar*
ZXZZXZZZlalarm
ZXaaYZaZhalarm $
YZZZYaabhalarm for
dVaagaZbWalbum #
jWaZYaaaYaldi
XaZaZZaahaler*
XaZaZZaagalert
WYmfXdSYYall
gYYXYZaadall #
ZcfZYYaaXall $
cagZWcWdVall .
ZZfXadZZZall @asking
XXgZZfaZYall @deleting
bZfXYeZaYall @giving money
ZYfZaaaaZall @rent and housing
ZgVfWXYZgall @times and dates
YZfdZZZaYall @transport
YYbfYeYZYall @wages and income
XfYYYZaagall day
WhaaZZabZall gone
hVbhcYWZWall in
WbhfaYVXball my
ZcgZdeXWUall of
ZZgZZaaaZall repairs
ZZhbVdWaaall the
aZWfbaZaZall together
bcZZYZZYfalle*
cfcaVXWbcallo*
gYcaYZZbXallotment
fXaZZabbZallotment rent
ZZZYZZYdgallowed
ZZZYZaYegallowed to
WZaaaZaagalmo*
WYaaZZbahalmost
ZZYYZZYZlalo
ZbeYUfabXalre*
aceYUfabXalready
XfecYXXZbalready .
hXYYXdeZWalso
YffZXZZaXaltered
cfWfXfXYWaltogether
dfXdYYYaXaltogether .
haZZXabbVam $
cZSZYebZfam .
ZaagaaZZYam @pets
YZYaaaZbgam bao
YaZiaaZZXam hay
XYXiaZbYdam i
bbccccYXVamaz*
bbdbccYXVamazon
fXaaZaaaZamma .
VVgXkXdZZamou*
XXdYkYeZVamount
XWgZfYYZcamounts
iVYZYhYZXampl*
XgaaZaaaZamy @giving money
ejYYdWZZTan $
ebZWVWYakan .
ZZYgZacbWan @asking
ZbaZfXdYYan @deleting
ibYZVbZaaan @meals and snacks
ZhZZbZZaXan @receiving money
XbYYgXfZZan @refunds and paybacks
gYaaaaZaYan @subscriptions
bdXXZbYZfan @times and dates
ZfZZZaabYan @tools and materials
YgZZZaabYan @weather and sport results
gYaaaaZaYan app
iYaYXaabYan ban
WibaYZbbXan banh
hWbZYZbbXan bun
iWaZZaabXan ca
lUaaYaaaXan cho
eYWVZYZZlan com
kTaaYYaaaan cuoi
hXaaXaabYan dam
VeaZYZZagan dc
XgZZZZeaXan duoc
YYZYaZjaZan example
YZYYgYeZZan expense
YWaZgabbZan hai
YYYhaaZbYan het
caYYbXYagan hour
gWZdYcZaXan kem
jWbbWZbaXan lau
cWZYZaabgan may
hWYXWZbagan mi
WehcYYYaXan ngoai
lWZaXZbbXan pho
gfYbUeYaTan sang
afaZZZZbYan tet
ZfWfYZabXan thang
jSYYfhZYTan toi
gXbaYbbbXan tom
VjaZYZbbYan ui
XTffhWXYcan uong
fWYfYZaaYan vat
hWZZdZZaYan voi
hccZXYYaXana
gdaaUZaWband
dYhYVWYYhand #
gWaaZaaaZand @alcohol and going out
jVZaZaabXand @bills phone and internet
hXaaZZbaYand @clothes and shoes
iWaaYZbbXand @drinks
fUaaZZaaeand @household things
gbZZXcaaWand @meals and snacks
gXeYZZaaXand @medicine and doctors
fXeYZZaaYand @pets
gWYdXbZYcand @refunds and paybacks
XeefYbXZVand @times and dates
WXZZYafagand @weather and sport results
ggZYVYdbSand a
kUaaYaaaXand back
fYaaZZbbXand coffee
aaZZYafaYand euros
XfZZZeZaXand gave
gWZZYZeaaand my
XfaaZaaZband she
ceeYYZcXVand the
aeYYWfYZbang
cfYYTccZcanh
agaaZaZbXanh #
YTacVbcfeanh .
ViaZaZbZZanh dua
YZaZaaiaWanh duoc
fdZYXWYYganh em
ZfZaXdZaYanh hai
YiZaaaabVanh nam
gUYZYhXYdanh the
YgaaZaabXanh trai
YhZcYZZaXanh tu
nSabYZaaXanh vua
facXZWXYganna
fYYZXZZZganna $
gXaaYZaaZanni*
gXaaZaaaZanniversary
caWXcYcfYanot*
baWWdYbgYanother
gaZZXZZZcanother $
ZZaaZZbhXanother time
iVZZYYaadanti*
WXgYWbbdcany
XeWXWeWgdanym*
WeXXWeXgdanymore
XbXXWfXgeanymore .
WXibWZYgZanyt*
WXibVYZgZanything
ZZXcZYXgdanything .
aZgYaaZaYanything from
ZagXaaZaXanything over
ZfaaYZabXanyw*
ZfaaZZabYanyway
afaaYYabYanyway .
YeZZTeaXgao #
iaWYTcXYiao $
diYYWdZaWao .
fWZaYeaaXao blouse
YfZaaaaaYao cho
fcYZcbZZUao dai
gVaabZabXao len
gbdYWYZaXao mua
gWaaYcaaXao phao
kUabYZbbWao sale
gXZgYZZbXao so
fUYYeYZZfap
YYaZZaaagap #
YfZXZZfaXapar*
afaaYZaaYapiece
XYWUWYkdjapp
lWabZaYaWapp $
aZXYdVcgbapp .
YYYZZZgYeapp co
ZZZZYalaVapp nay
gXaaZaabYapples
gWaaZaabXapples $
WWZaZabbhappo*
WWZaZabbhappointment
fdYZWXZZeappr*
VXZbYabbjappt
VXZbYabbiappt @times and dates
UWffdcWXdapri*
UYefdbWXdapril
VagebcXXXapril .
aZXgYaabYapril to
haYYXeZZWapro*
gbaaYZaaXaqua*
fbaaYZaaYaquarium
ZVYZZabYlare
bXYYeYZagare #
ZXZaaZZahare $
YZaagZYZcare a
eYcXXfbZXare the
ZaXWYYaZnare you
XYaaYaaagarou*
XZaaYaaagaround
bdXXWcZZharri*
XhZZZaabYarrived $
WhaaZZabYarrived .
XXZaZZbbharrives
ZgXeYYabXart
fXZZXZZaearti*
UcXRiWeddas
aZZZhYbaYas @giving money
ZYcXdYfZYas @wages and income
XddYWYcYfas a
aaaaXZYhYas it
YbYZdZgZWas well
gXZZXaZacasid*
gXZZXaZacaside
dWWWXXfgdask
YZYXYZfZfask for
ZaaZaZYgXask my
WWZYcYZeiaske*
WWZZcYYeiasked
XVZdYYYdhaski*
XWZcYYZdhasking
YWaZZaabiasking $
hXZZYZZZcasse*
hXZZYZZabassessment
hWZZYZeaXassi*
gXZZYadaYassistant
iXaaYaaaZasso*
iXZaYaaaYassociation
dhaYVXYWhat
ZhUUWcXZnat #
dYYfaaZaXat .
YgaaYaaaXat @correcting
fZaaZabbXat @household things
fXZaZdaaXat @meals and snacks
YYfXYZYahat @places
XfcYZaabXat @school and books
cVYcZZYahat @work done for others
VhaaYZaZbat a
eXYZYZZagat half
XgaaYaaaXat no
aaXZZZhaXat once
WdYZYZabgat st
fiabXXWZWat the
cVYZZZZbiat work
gZYdXbaaXate
gaZZYZaaYatla*
gaZZZZaaYatlas
hbaaXZaaYatm
jWaaYZaaZatm $
gWaaYZaaZatm fee
gZaaYZaaXauct*
fZaaZZaaXauction
YZbXYbYZjaud
iWcYXYZZdaudi*
ZYhfXXXZbaugu*
ZXifYXXZcaugust
WWhfZXYZdaugust .
ZfYdWYZZcaunt
iVYZdYfYWauto
kYaaXZZZYauto $
eXXYeZfZXauto*
YYXnaaYbWaver*
YYXnZZYbWaverage
ZaYfaaZaZavg
YYZZZaZaiawak*
YYZZZaZaiawake
gTZcUkWYcaway
cVcXXfYYfaway .
ZaaZZfZaZaway @asking
ZZZZYiaaYaway the
gYZZZdZZXaws
WXfXfaUfZay
ZZgZYZZdYay .
ZaiaZZZaYay nhi
aabUYcXchb
iUdaYaaaWb $
hfZZXYabUba $
cUZcgYXYeba .
hWaaZaZbYba ba
UjaaYaabYba cho
hZYZVbZadba chu
YbZacfZXYba cu
XhaaZaZbXba duoc
gWaaYabbZba gac
VhaaZZaaZba li
dgaaWZaaWba ma
ahZcVYYabba me
XYeZXYYbhba nghe
gaYZXfaaWba ngoai
gdYZVYceVba noi
WgdZbYaaYba tam
WhaaYcaaXba thin
ZfeYXbZbXba tra
XYZYZaZZlba tram
cbecTVWdebaby
ZjWeaZYYYbaby*
ViZaYaabYbabysat
XfaaZaaaZbabysat for
gVZZaaZYcbabysitter
VhYecZYaXbabysitting
XeZbZeaVbbac
ZYabgYYYdbac ghi
VadZXZZbhbac si
iWcZYZZaYbach
hWcaYZZaZbach hoa
fgYaUWaZbback $
ceXVYdYccback .
VhZZYYaZeback on
YZZZZdafYback out
aYaaZfaaYback take
XcdcZcWdVback to
YeZZZZafXback with
beXXbcfZUback*
gXaaZaaaZbackground @asking
gXaaZZaaZbackground check
fXaaZaaaZbackpack
iWaaYbaaYbaco*
gWaaZbaaYbacon
XYVffXWddbad
abYhZaYaYbad @asking
abYgYaZaYbad was
fYaaZaaaYbadg*
fYaaZaaaYbadge
gaZZYYZZebag
eVaaYZabdbag $
gYaaYaaaYbage*
hYaaYaaaYbagel
gYaaYaaaYbagel $
haYYdaYYYbags
lTaabZaaWbags $
afZZYYabbbags of
bZZZgYgYVbaht
dgUaYcVWfbai
ffYXZeZYUbai $
agZZYZZaXbai @times and dates
XgaZaaaaYbai duoc
eYZZYZYafbai tap
hUaadZaaXbai xe
bfaaYZaaYbake*
agWiZXWXabala*
ZhWiZXWYabalance
ZZYkaaYZXbalance .
jZYZWeaZWball*
gWZaZcaaYballoons
fWaaZaaaZballoons $
kUZaXdaaYballs
kVZaYZaaYballs $
XTUUdbkkYbam
ZZaZdafZXbam @asking
aZZZZahZYbam cho
ZaZZZZiYYbam dau
YjZZYYaYaban
UidWfXXdYban #
ggbVbWXYZban $
bTVZbZeajban .
VfbYXXfeZban @asking
ViaaXdaaYban @car fuel and parts
WjZdYZZbWban @clothes and shoes
faaZXZYZdban @electronics
UhaZYZcZdban @family
VkbeVcZZUban @groceries
ZicXXYYZcban @times and dates
WhaZZaaaYban acc
VhaaaaaaZban ao
TjcfYZYaXban banh
XdYZfYYZdban bao
aiZdWZabVban ca
agaaZYaaXban cai
WiZZYabbXban cap
ZecWVebYbban cho
XcYXWYcYmban co
UhaZWZdZcban con
VfaaXYdadban cung
VjhYYZaaVban dc
WiaaZaaaYban do
VibaZaZbXban dong
TiejYZYbRban duoc
WfZaXfaaYban ga
iWaaYabbXban gia
VjZbZaZbWban ha
WgaZZaabZban hai
TeaZcWidVban hang
ViaaYaaaXban heo
UmaYZaabWban het
YiZaZaaaXban hoa
jXaaYZabWban hoc
jUaaZaaaXban iphone
ZfZaYYgYXban khong
hWYYXZXZkban la
chaZXZaaWban lai
XcZZZZiaWban lam
YbXXhXaaeban le
WiZYcZdZWban lua
WgcXZYXYhban may
WgaZaaabXban mo
nSaaZaabVban muon
hXaaZaZbXban nhac
ZhbZXaZbYban o
YYaafYZeXban oi
XgaZZaabZban phan
gZZYaXXZeban phim
jVaZYZabZban pho
dgZZWZabXban rau
UhaaZaabZban sach
ZYXZZZXZlban ten
fWadYdYZXban than
WkZaceZYTban tra
VhZaYdaaXban trai
kUbWeYZaYban tru
WhZaXeaYYban trung
ViaaZaabXban vang
fdaZXZabWban ve
WjZaYZaaYban vo
UiZZZZaZeban xe
YgcZYZaaYban xoi
hVaaXZaacbana*
gWaaZZbbZband $
iXZaeYZZXband*
hUYXdUgYdbang
XbZZkZZaWbang $
kcYYXZYaYbang .
WYXdXaXalbang @asking
YZYXYZgZfbang @times and dates
XZZXYbYajbang bao
YaZaZaiZXbang giong
fXaaZaaaZbang keo
hWZZXaYafbang lai
XZYXYaZblbang may
jZYZbYaaWbang the
ZaZbZagZXbang tieng
aagZdZXYYbang yen
geYaaYYZXbanh
gTaZebaaYbanh $
WfZZYYaaebanh .
jWaaXZaaYbanh can
jWbaXZabYbanh canh
gXaaYZaaabanh cuon
gXaaYaaaZbanh da
gYaaXZbaXbanh kem
iWaaYZaaYbanh tet
jYaZWYbbZbanh trung
bVaagZbaYbanh xeo
WhaTbaYafbank
YjaaXZaaWbank $
YhaaYaaaYbank*
ZaZhXYZYebao
fbZYaYaaZbao $
VdRmYYeYabao cao
iWZYfYbZXbao duong
WXiWZYYZibao gio
jWaaZZbbWbao ho
WWaYZaabkbao khi
TVbjYYaagbao nhieu
ZZYYaeafXbao roi
XYZYdYZahbao thuc
WaeiYYZbWbao tien
hVZXZebaYbao tri
bhaZWZbbXbao ve
hdZZXYZaabap
gfZZXYaaXbap $
dgYYYXaabbar
fXZacZaaYbarb*
cfaaYYaZYbarr*
hXaaZaaaYbask*
fWabZaaaYbasket
hVYUYbhVgbat
iWaaXaabXbat $
YXaaZZYZibat @benefits and allowances
bWZaZZYZibat che
YZYZZakZXbat dau
kVaaYaZaXbath
faXYccYXbbatt*
iWaaZZaaYbatteries
fYaaZaaaYbatteries $
fdabXZaZWbattery $
kZZZZZZaWbau
cdYXVYaagbay #
dgeYWYZZYbay $
XXXahYZZhbay .
ZaYiZZZaYbay @asking
YYXbXXfgcbay gio
hWZZXfaaXbay mau
aaaaZgZZYbay xoa
eWWlbYZZWbc
YZXiZZaaYbc thang
cfZaXZaaXbday
dbWXhcUXcbe
ZeXXbWbYgbe #
dXXYjWZYebe $
aeYeXYZfWbe .
gXXXdYZadbe @times and dates
ZZZafZabYbe dated
hWaaYaabZbe phu
XXYaXgZahbe there
gYaXXYZYgbe tong
ZaYafZZbZbe under
gWZZXZaafbean*
gWaZXZaafbeans
iYYYdYYZZbeca*
kYYZbZZZYbecause
fYaaYaaaYbecause @asking
fZZaYaaaYbecause i
YfZaZaaaZbech*
YgZaZZabZbechstein
dZYZYYZZfbed
bfaaWZaaXbedr*
hXZZeZZYXbeds*
fYaZZaaaYbee
hWaaYaaaYbeef
aYeWgaWWdbeen
XYYaiZZabbeen $
jZYcVbXYbbeer
gZaaaaZaYbeer #
jVaaYZaaYbeer $
jVYYXdYZcbeer*
iVZYXdZacbeers
hXaaYaabYbeers $
ZYcaaZWafbefo*
aYbbZaWZgbefore
YZZYZZfZfbegin
YZZYZZeYgbegin .
eZYYWZYcgbell
ZXXYkZYZcbelo*
YZYZlbYZXbelongs
ZaYZfbaZYbelongs to
YZZafZaaZbelongs under
hXaaZaaaYbelt
hXaaZaaaYbelt $
YcXZacWafben
iZZZYXZadben $
UgZZXZbbeben @buying
ZcZZgbZYXben @giving money
fZXdYZabWben @places
fXaZYfZZXben @times and dates
ZZYfZaeaWben nao
WgfZYZaaYben noi
ZXaaYaaZibenc*
aXaaYaaZhbench
XYaaZaaZgbench #
XkZaYZaZXbene*
VjaaYaaaYbenefit
WjaaYaaaYbenefit $
ddfVabWYZbenh
iWZaZZaaYbenh $
YghXXdYYWbens
dbXXcYYYgbeo
feXebeWWTbep
gWZaZdaZYbep tu
gYaaZaabXberl*
gYaaZaabXberlin
ZeUgVWaYjbest
XXYcYYdZibest .
aZXiaaZbXbest @times and dates
egaVVbdYXbet
ZgaaZZabYbet $
iWZaZabbXbet on
aadgaVVWfbett*
cZfWeXYXcbetta
aXbiWXXYgbetter
YYedXYYZfbetter .
eVgWWXhZbbetw*
fUgWWXhYcbetween
YYgZYZZadbetween #
hWZYcaaaYbhnt
fWcSchZTfbi
bgaaXYbbWbi $
aYabYgbZYbi @insurance taxes and fees
YYZaZeZXhbi huy
iXabYYbbXbi phat
kTaahWZZXbi tru
YaZaZhaYYbi trung
dbbVafXWcbia
afabXaaaXbia #
iSZaZfaaWbia $
VhYYXgZXebia .
gWaaZaaaYbia hoi
gXaaZabaYbib
jVaaYabbWbich $
haZZWeaZWbida
caXdTdYYhbien
bbXYTbkShbiet
XYYcZaWakbiet @asking
ZaaZZaYahbiet @wishing and planning
beWlZYYXXbieu
TmaZZZbbXbieu $
WYVpYZbYbbieu do
gddYWXZZbbig
hWeYZZaaYbig @buying
gYabYZaaYbig one
iVZaZaabYbig shop
XXdeVXcXibigg*
ZZYXWZdZjbigger
ZZZYWZdZibigger .
YYdfZZXabbiggest
mYZZVYZaabill $
iWaaXaabYbill came
ZYZagZaaYbill was
XYhcVWdXebill*
XXicVWdYdbills
hWaaZaabXbills $
hUbedYZZVbim
hXaaWaababim $
dfXYUgYWebin
hXabZYaZZbin $
XYaaYjaZYbin the
feXaZcXcUbing*
feXaabXbUbingo
hWabZZaZZbingo $
gcahXZWVZbinh
gWZcXYababinh #
jeYYVXYWebinh $
gVaaeaaaVbinh ga
ZYZhZaabWbinh moi
cYZhZZabWbinh mot
YYZgaaabXbinh quan
gYaaXZbbZbinh sua
gWaacYaaXbird
fcaWZbXXdbirthday
hVaaZZbbYbirthday $
iXZaYZabZbirthday card
XgbYcYaaXbirthday money
fXaaZabaZbiscuit $
gaaaYZaaXbiscuits
ZgZYYcaaYbisi
cfYYWXXYkbit
dZZaXZZZfbitc*
dYZaXZZZgbitcoin
cbZZWZfVebiết
XaXlZaZaYbiểu
hYcaVYYYdblac*
hVcaXYZZfblack
hXaaZaaaXblack @clothes and shoes
kWaaYZaaXblad*
jWaaZZaaYblades
gXaaYaaaZblades $
jWZaYaaaYblan*
gWaaYaaaZblanks
XdYYYdYYhbles*
XdYYYcYXibless
ZZZZZYZYjbless you
YfYYbYZZeblock
WgZZYaaadblock #
ccXYWYZZibloo*
bfXYXYZZgblood
dXYZZaaZfblood @health and units
hXaaZaaaXblood @school and books
dXYZZaaZfblood pressure
hXaaZaaaXblood test
gVZZXeaabblou*
gVZZXeaabblouse
cZZZZZZZgblow*
iXaaZZaaXblue*
ZcUpWXXZabn
YXXmZaZbXbn .
ZZXkaZZbXbn tien
YYXjZaabXbnhi*
aXVZUlXmWbo
dXXZUkZYebo #
iWZXVjZWbbo $
baXYWbXoWbo .
bcZaXhZYXbo bot
VWZaWmZeYbo cai
UkZaYcaZYbo cho
WibbZWcaYbo chuyen
aXXaWhYkWbo di
YYZYZjbYZbo dong
SqaaZVbYZbo gui
jWbaZYbZXbo heo
ZZYZZhbZZbo het
hWaaYbbaXbo hoa
gXaaZYaaZbo kho
WXbbVmbWabo khoan
afeZYXaZXbo me
iWbaZYbZYbo ong
ZaZZbUYoWbo qua
aXYaYmaXYbo ra
iVaaZZbaYbo thang
hYaaaYbZZbo thung
eVYaXggXXbo tien
YhZeYYZZYbo tu
gXZacYaYabo vao
WgcbeXZaUboa
WkabYZabWboa $
iVaaZaabXboard game
acfZYZaaXboats
gWZZXZZafbob
gXaaYaaaYbob .
fZbYWaYZcboba
keZZVXZaWboc
gbaaWZaaYboc xep
ehbYabWWVboi
ZfaaXaabYboi #
lWZaYaaZXboi $
gZZaYaabYboi cho
UlZcXZaaXboi duong
hZbYVjYYVbom
hXZaYZbbZbom $
dYdYYgYYYbom hang
eaYXfXYYbbon
UkaaYaaaYbond
YgZZcZZaYbond*
ZfZZcZaaYbonds
ceUaZdWXdbong
hWbaYZbbYbong #
icaZWYbaVbong $
ZfaZXdbaXbong da
bTZageaaWbong den
WgaaZabaXbong ki
XkXWcYYYfbonu*
WkXWcYYYfbonus
bkaaWZaaVbonus $
fdaaXYaaWbook $
fXaaZaabYbook and
WgaaaaabYbook royalties
gaZaaYaaWbooked
hXaaZaaaWbooked a
fVYaXcZZfboom
fZcccZXXXboot*
hUadaXZZcbooth
gadWbbYXYboots
hcYZYYbbWboots $
aYfZYdZZYboots .
kXaaYXZaYbop
aXZbZZZZfborn
fdXYWeXYdborr*
heYaYXaaVborrowed
gdZaYYaaUborrowed $
ZbVXahWZgboss
YiYaYZbbXboss give
YXYYYeZdgboss is
WUTYfdgXibot
SeXZkjYYTbot #
ebYafWZZXbot $
UbVeUcfVkbot .
YWaajZabWbot cho
WXaciYaaYbot con
gXbbYaZaYbot giat
YZaaYaiaWbot hieu
fXbaZaabYbot mi
XXZZWhYagbot mot
WYYXWXifgbot oi
ebUZZgdWWboth
aeYZXYfaYboth .
gXaaZaaaYboth @family
gXaaZaaaZboth kids
cWXYdfYYcboth of
ZZZZZZZiaboth*
ZaaZZZZiYbother
ZZaZZZZhYbother .
cgWYbaYXcbott*
efZZXcZZWbottle
iWabYZabYbottle $
WgaaZaaaZbottle deposit
gWaaZaaaYbottle of
XgaaZaaaZbottle returns
XgXZcYZYebottles
XgaaZaaaYbottles back
echZZZWXWboug*
fcgZaZWXWbought
hUZaXZaadbought a
YZhYZaabZbought for
aYgXaaabYbought in
WiZbZZabXbought my
dcYZWjZYWboun*
cWZaYkZYYbounced
hWaaZaaaZbow
gaaaYZaZXbowl
gaaaYZaZYbowl $
fgXYbbZZUbox
fcYZWYZZeboxe*
fbYZWYZZeboxes
hbZaYZaaXboxes $
iYZYWbaaZboy
fZaZZZbbYboy $
aaYZYaaafbp
gWYYdbYZcbrac*
adaYfYZZWbrai*
gWaacZaZYbras*
gWUeZcWZebrea*
ebYXbXZYgbread
cXXgYeZaWbreakdown
YbXgZZabZbreakdown of
hUYYWeZZebreakfast
jWaaYZaaXbreakfast $
bZZZYZZagbreakfast .
agcXVaZZcbrid*
gXaaZZaaYbridge
VYdfbaWXebrin*
WUdfbbYYfbring
aakXYZabXbring @repairs and services
aaVhaaZbYbring in
aajXYZabXbring up
bXaafaaaYbris*
bXaagaaaYbrisket
fbZaYZaaYbroa*
iaWeXbVXbbrok*
iZXfZWXYbbroke
cdbYZeabTbrot*
cdaZWeYcUbrother
hVaaaZaaZbrother $
XgZaZZaaZbrother in
XfZaaZaaZbrother returned
SiZaaeYYbbrou*
SiYaaeYYbbrought
fWaaZaaaZbrunch $
hWaaYbaaYbrus*
gXaaZaaaYbrushes $
cZWWdeXXhbtc
dUZZdZaaebtc $
eXYZhYaaYbtw
dXYZgYaaYbtw .
fbWeTeaXbbu
fXaaZZaaZbu @giving money
hYaaYZabYbu cho
VhaZaaaaYbu dat
fXbZaYbaYbu them
ZZjZYdTZabua
VihXdYXaVbua #
bXYZYhbaYbua com
YZgZaYaaYbua di
degWXYabVbua hom
XXjXXYYahbua nao
deUcYbYYcbua nay
YYYYZYZalbua ni
aafZZZZaZbua thu
aWYZgeaaXbua trua
gXZZYdaaYbubb*
fYaZYdaaYbubble
fYaaYYaaZbubble tea
hdZZYbZZVbuck*
hXZZZdZaYbucks
XXWfWZgZfbudg*
XXXfWZfZgbudget
YYbZXaabgbudget for
eVZaXdaZdbuff*
VhZaXYXYibug
iXbbXYaaYbugi
ZZZYZZZZjbugs
ZZZYZZZZjbugs .
bbXYdXYZhbui
gXaaYZaaYbui $
ebXdWWYZfbuil*
fXaaaaabYbulbs for
XcaYhZaaWbump
icXWcZXYZbun
cgaaVZaaXbun $
eVXZiWYZdbun bo
gWaZXeaaYbun ca
jWbaWZabYbun cha
gXaaYZaaZbun mam
gXaaYaaaZbun nuoc
hYaaYYaaZbun thang
dcXYVcZYgbung
ZfZZXYZZebung qua
gXZZYeZZYbung*
aVZYYYgZhbuoc
cgbWdaXXZbuoi
ejYZUaacTbuoi $
WeZZYZbafbuoi chieu
WgYZYYaafbuoi sang
cZWcVbXXkbuon
XXZZZZaZkbuon ngu
YZZZaaaZfbuon qua
gWaacaaaWbup
gWaacaaaWbup be
gcZZcXZaWburg*
bfaaYaaaXburger .
eYXgZZZaXburn
fXZZYfaZYburr*
fXZZYgaZYburrito
YfaaZaaaZburs*
YgaaZaaaZbursary
YfaaYaaaZbursary $
hYXXabXYfbus
cWZaXabagbus #
hUZZWXabhbus $
ccXYWcZZfbus .
gXaaaZabYbus day
fWZZeZZaXbus pass
jWaaXaabXbus to
dYYYkYbZWbusi*
dYXYlYbZWbusiness
fXaaZdaaYbusker
XXaaYaaahbust
XXaaZaaagbust #
gdXXecVVbbut
dhZYZWZXcbut $
fXaaYZabZbut @drinks
gYaaZZabZbut @receiving money
gYZaZYabZbut got
XZaagZaaYbut it
hYaaXYabYbut the
hXaaYaaaXbutc*
gXaaYbaaYbutcher
hWaaYabaYbutter $
fXaabZaaYbuu
eRhaYbXXfbuy
YYaaYZZaibuy a
hWeZZZYaXbuy in
abgVaaZaZbuy last
aZgYaZZZYbuy on
gZZaYZbbYbuy one
XYZcXZZZjbuyi*
XYZcXZZZjbuying
gVZZfZabWbuyt
bXaZgZaaYbuyt $
cWZZYcYYibuồn
fXaaYfZZYbvs
XbbcUaaYgby
XdYYXYYZmby #
hXZZZZbbYby $
aaYjYaYZZby @asking
YYWiXeYcaby @correcting
YcgdVWWYeby @times and dates
ZZZjYaYaYby category
aYgbZZZaXby day
ZZZZYZfZdby default
aYXhZaZbZby month
XhZYZZabZby noon
ZZgXZZabZby one
cZYYYfYXgbye
hYYYYZccZbàn
VhccZZaZXbán
UaUgVabcibáo
fZYZXZcabbát
ZgbaYbaaWbì
ebZgXZXYYbình
daZdeVXaZbò
hVaaYYaZcbó
ebYccaZaUbóng
ebYeWebZUbù
haYYcZYZZbún
ccZadcZYVbút
iXaaZZZbYbăng
gWbaZZbaYbơ
gZcZaZZaXbơi
fbZdYYZaXbạc
daVVbabYgbạn
hZYZVcbYbbản
gbWdWZaZabảng
YWXXdZfhZbấm
hZaZXZaaXbầu
XYZZZZeahbật
iYaZYZabXbắn
faZaZZaaXbắp
cVZUeXfaebằng
gWZZYYaadbến
hYZZWYaacbể
fRZWdebVfbị
hXaaYZabZbọc
cTVZVkZjYbỏ
YkcZXWaZZbố
fXbaaYaaYbồ
ZhZaYYaaYbồi
WhYYYaZaebổng
habaXZaaXbột
XZYaigYYVbớt
aYZZZaaafbụng
ZZfaZbWabbữa
fWaaYZaacc #
gXaaZaaaYc $
ZfXYXdZacca #
ejZYTXaabca $
TiXdVcXdbca .
daXgXYYZcca @asking
abUeVedYaca @times and dates
hXaaZZabXca ban
bWaaZZaagca buoi
WgaaYaaaYca cho
WheZYaYaYca gui
XXaZYdbagca hoi
XgaafZZYWca loc
aZYfaaabXca may
dVXmYZabVca nam
WcYYXeYaica ngay
hVYeXZaaZca nha
gZaZZZbbYca phong
aZZfZaaaXca thay
nUaZWZbbXca thu
VdZaiabaWca toi
ZgYeXXfaTca tuan
gZZaXdaZXcab
iWaaYZaaYcab $
ccYZgYaaWcabi*
cdYZgYaaWcabin
iXaaYZaaXcabl*
hYaaYZaaYcable
gXaaZaaaYcables
TaofUaYZYcac
XXlYXbbZYcac @deleting
YfcXXZZadcac @family
aZhYZZZbZcac @giving money
ZYfcYYabacac @receiving money
XWjcWcbYYcac @tools and materials
ZZfZaZabZcac giao
XYmXXbbZYcac khoan
XXnYZYZaYcac lan
ZZWWWXzWWcach
ZZXWabjaZcach @asking
aaZaXZgZZcach @correcting
aaaaYafZZcach @repairs and services
ZZZZYamXXcach dung
ZaYZYYmXYcach ghi
aaZZYahaYcach nao
ZZZZYZjZYcach sua
aaXWaahaZcach xem
ZaZZaWjYZcach xoa
gdWafUYXacafe
jaZaWZaaYcafe $
gcZZZYaaXcafe .
VgZZYZaaecafe on
YYaWbkYaYcai
fWZabeZZWcai #
gacYYlWVUcai $
bTdZaiWYbcai .
ZWYbcfWdZcai @asking
ZXgaeYZZYcai @bills phone and internet
bfZZXgZZWcai @car fuel and parts
YYfaehYVWcai @deleting
XYZaegaZYcai @drinks
XYdXfgYYYcai @games music and films
XXYZdjZXccai @gifts and occasions
baXYcfYYbcai @giving money
bcVYXZeXhcai @household things
XXaafdaaZcai @insurance taxes and fees
YaYZgcaaYcai @medicine and doctors
UjYZZdeaVcai @receiving money
VZYXfebbbcai @times and dates
YYZaehZXYcai @transport
ZZZZYiZZZcai @wages and income
WgZaXfZaXcai @weather and sport results
ZZWXdgYWhcai ao
YhaaYYaaYcai ban
hYZdXYabYcai banh
gXYZebZZYcai com
XYYZekZYWcai cuoi
VgXZabaZdcai dam
ababZVZjYcai dang
XYXXgfVeacai do
VgZaXhZZXcai dong
ZZldXYYaVcai gi
ZZgaaYaZYcai hoa
ZZbXZYiaYcai hu
gWZbXebaWcai khac
YZgaeeYVXcai khoan
XfaZeYaaXcai laptop
eXZXZcYZgcai lo
dVWZWiZaecai luong
dVYaXdeZbcai mat
YdWXWWgZjcai may
gXhZXYaaWcai moi
YZZYafaaacai nap
XWWWddigUcai nay
UfZZadZZccai noi
XWaafeaaZcai phat
jXbaXZaaXcai quan
ZaaZYiZYYcai sau
YZZaZiaZZcai taxi
WgYaadaZYcai thu
YYYYeiZZYcai tien
WiYaXYZafcai tu
ZbZbWYaahcai tui
WXfXegWcWcai vua
XhaaXYabZcai win
gXaaZbaaYcalculator
abbXXZYagcale*
XdaXYaYahcalendar
XdbUfVYZicall
ZYaaiZZZXcall it
aVYYddYZfcalled
YYaaZYaZgcalled me
aXZaYZbbfcalls
fYaaZZaaZcalpol
cgZZbZaZVcam $
VkYbYYabYcam cai
WheZZZaZYcam hoa
UhXWVXXdncam on
fWaeZaZaXcam trai
ZhdYcbVWacame
eiYZVZabWcame $
VdZZaeZYecame back
SjfaWYYZdcame in
iUdebXZZVcame out
WiZZYcabXcame through
WhZaZZabZcame thru
ddXYfYaaVcame to
hUZZaYaZfcame*
hUZZZYaZfcamera
heZZXZaaWcamp
haZaYZaaXcamp $
hVgXgXYYWcamp*
fXYYeZaaYcampsite
bZWTZaigacan
egYYUXYZgcan #
heZYSYYZfcan $
dXXXXbWmYcan .
abZZZZXiZcan dau
ZZYZYkcZXcan go
YZdUXWpXccan i
ZaZaZZiZXcan it
ZYZZgaabYcan lai
WjdZYaYaWcan mu
YYXZaYgaecan my
YXZZZXXlccan nua
ZZZaaZgbXcan two
YVYcdcaWfcan u
aUZZfefVacan you
gfXYeWcXWcana*
YdYZgYdZYcanadian
jYZaYZZZYcanal
bZVXTeVoccanc*
ZXWYVdWnccancel
ZaZaYXYlYcancel .
ZaZaYZahYcancel that
XYZbYiaWecancel the
eZYZWgZWdcancelled
eeXaabZZVcand*
fXaaZZaaZcandles for
iZdaWZYaWcang
eeWWZVXdgcanh
hdZaXZaaVcanh $
VdZYYaZaicanh @giving money
hZaaYZaaXcanh @groceries
fZZZZZZaccanh @religion and donations
YYaZZaabfcanh @school and books
WXaZYbabkcanh bao
ZfaaZaaaXcanh cho
fZZZZZZabcanh chua
gVaaZaaaYcani*
gWaaZaaaYcanin
gVaaZaaaYcanin #
ZYaaXaZagcann*
aYaaYaZafcannot
WhYedYZZWcans
ZgZaYZaaZcans $
hdcXWYaWbcant
ZaYZaZYZhcant log
gXZZYcaaXcant*
gXaaYcaaXcanteen
iWaaZaaaYcanv*
gXaaZaZaYcanva
eaSjTWdXfcao
bVZgYZaZecao #
dVaYYZZZkcao $
WdWfZZbYfcao .
hWaZaaZaYcao dan
jVbZYZabXcao lau
ZYZhZbZaYcao quy
gdaaXaZaWcao su
ZZWkabZbVcao thang
fVaYYZaafcao toc
fXXgaaYaXcao tuan
fXaYZadaYcao voi
bfaXfWWYccap
dVZZYZZaicap #
XcfXcZaaXcap betta
WhZZYabaacap binh
dUaZkaaZVcap nhat
ZfYYWYaafcar $
XfZdYZabYcar boot
XfZZXZaadcar is
iZZZYZabVcar park
iWZaYcaZYcar wash
hbbZYZaaXcara*
gbaZYZaaXcaravan
afaZYZaaXcarb*
jcWXYeWbYcard
kbaaXXaZWcard $
heYZbZZZUcard .
gWaaZaaaZcard bill
hXYZcXeaVcard*
gXYZdXeaWcards
iVaaYZaaZcards $
gVaaeZaaYcarl*
gWaaeZaaYcarlos
ibZZXYaaXcarr*
gXaaYaaaYcarrier
WiaaZaaaYcars
XfaaZaaaZcars $
hXaaYZaaYcarton
iWdYZZZaYcarv*
hcZZcYZaVcase
icaaWYaaXcase $
ZjccbTaWYcash
YjZZYaaaXcash $
ZgcXaXZYccash .
XicebdXVTcash*
UkYZbeZXXcashback
WlaaXZaZZcashback $
geWaYcWaYcat
egaaWZbbVcat #
iVaaZaaaXcat kinh
iVbZaaaaYcat lo
hWaZYcaaXcat mi
fWaaZaaaZcat sitter
ahaaXYaaYcat toc
fVaZaeaaYcat ve
VcdfcagUScate*
ZZWdZZjaXcategories
ZZXeZZgaYcategories .
YYchfXdVVcategory
WfgXXeYaXcatering
ZaXfZYcZccats
dbXTcZZddcau
jbaaVZaZWcau $
hXaaZZaaXcau @groceries
eVbaZgaZXcau duong
ZZZaYXbiZcau vua
WgZZXYZeccaug*
WgZZXYZedcaught
XhaaYabaXcaught @repairs and services
XhaaYabaXcaught up
eeZUbcVXdcay
jVaaYZbbXcay #
kZYadYaaTcay $
VjZaYZbbZcay thue
afYcWYYYfcent*
baYcXYZafcentre
cXZaYZaafcere*
iXaaYaaZYcert
fbZaYZaaYcertificate
jaXbUgZYWcf
jWZaYZaaYcf $
hYXXacXXecha
hXaaXZaaZcha $
gWaaYabaYcha ca
gXaaYaaaZcha con
aUYXXXZdochac
ggZYbaZaSchai
hfZZXZZaVchai .
WgaaZaaaZchai ban
hdXbWbZZXchai*
faaaYZaaXchain
gXaaZaaaYchain $
fYZaZZabZchainsaw
edYbXcaaVchair
gbaZZYaaXchair $
fXZZYZaZechal*
fXaaYaaaZchalk
fXaaYaaaZchalk $
efWXVXbYicham
hWaaYZbbWchan #
hVaaZZaaYchan ga
YYZZZZbbgchan qua
bXXUgYcbdchan*
eXYZWeXYgchang
ZZXViWfXechange
ZaZYeafZXchange date
XXaajXceUchange it
YZZZWZdXjchange my
kYbbVZaZWchange oil
YaZaiZZaXchange that
VYYZhXgYcchange the
XYaabZaYgchange to
cdYYWcZhUchanged
ZZZaZZZjXchanged my
fXeYZaZaYchannel
cYbWZdWWkchao
YYZaYZbaichao buoi
fXaaXeaaWchao long
ZcYcXZZZfchap*
YXaaYaaahchapter
dZZecdXUZchar*
gbZYWYZZecharge $
fWcXfcbZUcharged
eWaahYaaWcharged $
iXZaYbaaYcharged me
fYaaZaaaYcharger $
YgYZXcZZccharging
haeZXYZaWcharity
YZWlXYaYdchart
YaYiYZcZXchart .
ZaXgZaZbZchart of
YWYZVWYkkchat
YYaaXZZhechat .
VYaaYZbZjchat qua
fXaZYgYaXchat*
fXaZYgZaXchatgpt
hXaaZYZaYchatgpt $
gYYaZZbZachau
hbZZaYZaWchau $
VVbfWcgZachau .
YeYfYZaaXchau bieu
ZYeaYXYZgchau ghi
iVaaZaabXchau noi
ceXcXYUgachay
WiYYWZaZfchay #
ZeYagZYZWchay $
ZWXXYfXgechay .
XXbaYZbZichay bo
WkZYZZbaYchay grab
iVaYZbaaYchay quang
WiaZYaaaZchay ship
VkZdXYYfVchay xe
fdWbaXWXgche
gaaZcYZZWche $
WgYZYYYZjche do
cZXabXYZhchea*
fcYZWYZZecheap
XYZcaaZagcheaper
aebWXbZfXchec*
afZZXdUfZcheck
eiZaWZaZWcheck $
ZXYYZYZghcheck in
gbYYWYYXichee*
cYZZYYZXkcheers
hXaaZaaaXcheese
gXaaZaaaYcheese $
fXaaZaaaZchem @school and books
fWXdeaYZXchem*
gXYZfaZZXchemist
gXaaZZaaZchemist $
hXaaYaaaXchen $
YdYfZaYaYchen*
YdYgZZZaYchenh
agYZYXeYbchep
ahYYWdaaWcheq*
bgYYWeaaXcheque
XgZaZYabacheque from
cgZZXZZaaches*
bfZZXZaabchess
fXZaeZaZXchet $
VaeebWdXachi
YdbgVZYabchi #
ibWXZcXZcchi $
TUcffXeVechi .
aaYZZafZZchi @family
aaXiaaabWchi bao
UeajacUYZchi cho
WfZZadZZZchi chu
WWYeWdcXhchi co
caaXXaXbhchi duoc
fYYaYZgZZchi em
aamXZaXZXchi gi
WgZZdZabXchi hang
iXZZYaabYchi hanh
YfcaYZabYchi hoa
ZYahXfXaXchi hom
ZZZXaagbachi khac
aahWYaZbZchi lon
XXYYgZYagchi ma
iVYcYaabYchi may
aZYZZZkYYchi minh
ZZgYXdYaZchi muc
aZhYaaXbYchi nhung
gSZkdXXaWchi phi
hXZdXaYbXchi quy
aYYfYeZaYchi t
YYYjYaZbYchi thang
iUWWefZbXchi thu
fWhWdYYaXchi tiet
gSjiSWcXYchi tieu
VgZYXZaaechi tinh
VjaZZaabYchi tra
ZYWdWYhfXchi tu
aYYgaZaaZchi tuan
ZaaXZcgaYchi tui
eeXXZYgXZchia
fYaaaaabXchia @feelings and greetings
hYaaYZabXchia @giving money
XfeYZaYbXchia @receiving money
hZaaYZabXchia cho
bZZcdXgYWchia doi
iWabXZZaZchia khoa
ZgaaXaabYchia lai
XhZZZaabYchia moi
hbaaXZZbXchia ra
jWYYXYhZXchia tien
iaXYccYZXchic*
jVaZcZaaWchicken
gXaaYaaaYchicken $
edWgXWWYfchie*
afaaYaabWchiec
WYXjYaabbchiem
ZZXgaaabYchiem @asking
XZYiZaabXchiem may
hcaZXZZaWchien
fXaZYZaaZchien $
fbWbZWXYhchieu
XXZZZZbbhchieu #
iZaaZaZbVchieu $
fXZYZZaacchieu .
hVYWeXYafchieu nay
cebcdYYZTchil*
cgdZXZZZXchild
WhaaZaaaZchild benefit
ZWdbfZaaXchildminder
iWZaZaaaXchim $
bZVghUeUachin*
bYWfiVcVbchinh
cWaaiaZZXchinh lai
YZYZgaabYchinh ngay
WXbaiaabXchinh tien
geYYWfZaVchip*
fXaaYZabachipotle
iUZZYeaaYchips
gWaaZZaaZchips $
jYYaXdZZYchir*
iYYaXcaZYchiropodist
cYWYcgXXgchiu
aXYZXcYYkchiu .
YZYfZaabachiếm
hYXYXZaaechiều
coYYYXZaVcho $
YYbXebgZWcho @asking
gVZeXZZadcho an
ecddWXdYUcho anh
ZYZZYYdZicho app
YeacgXVYacho ba
iYZdXcYaVcho ban
ffbXTYbaacho be
fbZZYYaaZcho bo
fZYZccZZXcho cai
gbZZXZabYcho chau
aceUabYYecho chi
gXaaaaabYcho chong
dbbXUbcYdcho chu
cddXeVYdVcho co
XYmYYZZbYcho coi
iZdfRXbZXcho con
jVaaZYaZZcho cu
hXaaYaaaYcho cun
iWZaaaabYcho dai
YcZZdYXYgcho de
aXXYhgYZYcho do
ZZYZXYggYcho dung
afeZXZaaXcho e
eYYbcdVWccho em
WhaaYaabYcho hang
gXaaaaabXcho hoa
gVXfdZZaWcho hoc
YXaagaaaXcho hong
jVZaXZZZccho hung
ggZcUXZaWcho khach
YZXZlVeZZcho khoan
bWZZffaYYcho lai
cVZbWYaajcho lan
XhaZZZabYcho lo
YefYZZaaXcho lop
XgaZXdabXcho luon
eaedUcXZYcho ma
faZXXXeZccho may
lUccTbXYbcho me
hTYfXYaadcho meo
TicbUdYYccho minh
VhaaZaaaZcho moi
gWdZYZabYcho mua
TlYYWeebVcho muon
gXbaYZbaYcho na
iWZaZaabXcho nam
YZaXYZnZXcho nao
hVZZZabbYcho ngoai
hWXZZabbZcho ngoi
VhZbXZaZccho nha
iYZZZZaaXcho nho
gWaaZadaWcho no
dZZYZZYZgcho noi
bdXYXYZagcho ong
jWZZYabbYcho phien
gZZZYZXbdcho phong
XdZZfaaaXcho qua
WhbfYYYaWcho t
YZeXfaZbYcho tang
jZbYaYZbVcho thang
RlZYdXZZdcho them
dXZaYfabXcho thieu
iVaaYabaYcho tho
kUZaYZbbZcho thu
RpddWXaaVcho thue
VmdZXYaaWcho tien
WWbadYcYgcho toi
YfaaZZabYcho truong
bXgaYaabYcho tuan
bVgYbYWXicho tui
XYXZnZZbYcho vao
UgbfdXWYbcho vay
hScXgXYZccho vo
ZXmbXYZZXcho xem
WYdeXYYZgcho xin
jVaaYaaaYchoc*
gWaaZaaaYchocolate
fXaaZaaaZchocolate $
icaaWZaaWchoi $
hbZZYZZbYchoi*
gbZZYZabYchoir
gXaaZaaaZchoir subs
deWaSabZfchon*
cdWbSabaechong
lTaaZaaaXchong $
WgaaaaaaYchong cho
VjaaZaaaYchong dua
WgaaYdaaXchong tra
XbZZYZaZjchop*
XZZZYZaZjchopper
YmXXVaYccchot
ViabXZbaYchot $
WcbaaZZYfchot duoc
VkaZZaaaWchot loi
XgYZYYaZgchot so
befeUVXXcchri*
ZfaaaZaaXchristening
cbffVWWXcchristmas
VccbYYZYhchristmas .
WfaaZaaaZchristmas bonus
XcZVjbaXachu
fWYahaYaXchu #
chZZYZZaXchu $
STbXkagYcchu .
XXZZjcaaYchu @travel
VkZZcaYaWchu cho
VgaaXdZacchu hang
YYZZhdZZXchu hong
XXZZjcaaYchu k
ZaYbgXZZachu khoan
XZaamXZZWchu khong
WZaaiZZaYchu ko
YYZbiZZZachu lai
ajYZUhaZUchu nha
XhdVbbaYZchu nhat
WfYZcbZaYchu tra
iUZZXZZaechu tro
VOhgWdXcfchua
icZZXZaaWchua $
VXkpWUUVdchua .
VXdXZfZYgchua dong
YeZZfZXeVchua dung
eafXYXViWchua ghi
XZdZajYYXchua lay
ZWYYYeYZjchua nhan
YakWaYabYchua nhi
YZnXZYZaXchua ta
XSbWVhXcmchua tra
ZaiYaZYaYchua vay
XceXYYZZhchua*
XbeYYYZZhchuan
hVaaZaabYchuc $
YZaZZZZbhchuc bot
YYZZZZaahchuc mung
iWbaYZbbWchuc trung
ZfXYXgdZXchuc*
eXXYYgdZYchuck
XWYYXeZZmchui
dbXZbagWXchun*
ebWZbagWXchung
hVaZXZjZXchung #
ZYYfZebaWchung @asking
iVZYXcYbcchung @giving money
mVZZWZXbbchung chi
WlZaXZZbZchung khoan
gdWXZeVdXchuo*
jZYZWfYZWchuoc
bfaaYZZaXchuoi $
ahaZXYYZcchuong
XhbZYaabWchuong #
fXaaYabaZchuot logitech
beXXTdgZachup
YcaaYfZaYchup ky
XYaaZaaagchurch $
agZZeZVWcchuy*
ahZZfZVWcchuyen
aiYYSWaahchuyen $
XhbaYaaaYchuyen @wishing and planning
UmaZXbaaXchuyen can
jdYYVabbUchuyen cho
YYcZfZbaXchuyen da
hgUYfVZaVchuyen khoan
XgaaXaaaZchuyen lai
XgaaYaabYchuyen luong
YhZeXaZbXchuyen nay
XbYYkZZcXchuyen qua
WdYZgYZZdchuyen sang
XgbaYaaaYchuyên
XfeeTcXZachuyến
aaYZZZaZgchuyện
hWZbYdaZYchuộc
caYZYYYYkchào
eXZZXYZZgchán
gWZZcZZaachâu
gWZaYYZZechùa
YYYZZaZajchúc
UQhgWcXdfchưa
beZcUXYfbchạy
bYZZZaYZgchậm
iZZaXZaaXchậu
bXZZYZaZichắc
VfZZYZZagchế
dVXVdYiWechỉ
bZYYgYbYbchỉnh
gWaaZaaaYchống
ZiZZXXZbbchốt
gYXZWXecachỗ
XWaagdbZYchớ
iXbaaXbZXchợ
UVYZnacZZchứ
YfaZYaabYchức
hcXXZYbaYchứng
YYZZZbaZhchửi
iZYZZaaaWcine*
jYZZZaaaWcinema
iWZaYZaaZcinema $
fbZZXZZZbcirc*
fbZZXZZZbcircle
cjaZVbZZWck
XmZaXZaaVck $
mTYaYabbYck cho
UeeYdbZZXck dua
bkYZWZaZYck lai
ZhZZYZbbYck tien
bfYYWbbXdclai*
icZaXZbaVclass $
eeYdYiUVXclea*
bdXXVfYZfclean
YgaaYZbbXclean #
cgaZXYabXcleaned
eVdYdeZaUcleaner
iWaaYZbbYcleaner $
kVaaYZbbYcleaners
hWaaYZaaZcleaners wages
gbdeWXZZWcleaning
gXaaZZaaZcleaning $
deVgVjWWWclear
ZaYZZhZaZclear the
VlaYYZabYcleared
XgaZZaaaYcleared $
XiYbZZbbWclient paid
XXabZZbbgclient still
gXaaYaaaZclim*
gYaaYZaaZclimbing
gXZaZZaaaclin*
bcXfVYYaeclip
iXZaZbaZXclip*
gXaaYcaZYclippers
fVYdbXYYecloc*
gXaaZaaaYclock $
bgVbUVWgfclos*
ccWcWXWhdclose
afaZZaaZYclose $
YiZYYYZZdclosed
fXZfZZaaXcloud
fdbbWaXYaclub
haaZXZaaXclub $
XgYcZZaaZclub*
cbYYdYXYgcm
ecaacZZaTcm $
eYZgcXZYWcn
XSVWleZYico #
fdUVlVWWeco $
VVWYmeXWgco .
VaigTYbWdco @asking
aaYZaZZafco @bills phone and internet
VfXdfYbcUco @family
dbhVVceXWco @giving money
dcfaXYZaVco @insurance taxes and fees
VhZbWYZhYco @people and firms that pay
YffWYYdZZco @receiving money
bdXcXXgZYco @times and dates
XgXWWddYdco @wages and income
dZYXZZYZhco @weather and sport results
bcdWXXkYWco @wishing and planning
YZcYZZXajco ai
cacWVWcdfco ban
eXfYabYaXco bao
aaYZZaiZXco cach
aaYZZZkYXco can
ddXZWgbYXco cho
cghZVWcZVco chu
bWYZYYfafco dat
fccYdWWZaco dau
ZZYYZZkcWco doc
XYmWUZaebco ghi
YZhWYfWfWco gi
XfXZUfZZeco giao
fXZZXakZVco hieu
hXaaYabbWco hon
WfZbXYZiYco khach
bboUXeTaWco khoan
XgZadZaaWco lien
ZZYjZaZaXco lo
XfXWWdeYdco luong
ZaZaZZgdWco luu
ZYYZZZiaZco mat
ZYXcZYfbbco may
YabXYgXYfco mua
aZXjZaYbXco nao
XZZbYZXaico nen
VhYXbcXZdco nguoi
YZhXYYhaWco nhap
ZaYgaaabWco nhieu
aZdXZZgaXco nhung
WhZaXfaaXco ong
iabcVaYaWco phieu
chYZWdaaXco quan
aZYYZaaZico sao
ZZZaZYchWco song
ZXYXYYjZeco the
agYeXYaaXco thue
VdfYYXZbfco tra
dbcZXXiYUco tu
SnYZdcYaVco tuc
hWZaZaZbYco voi
aYaYaahaYco xem
baZYaaiaUco xuat
haZZYcaZXcoach
XgZaYaabZcoached
hXYfZZZZXcoal
icYYZaZaXcoat
hWZZeZabXcoat $
dgdXWcZcScoc
chXaVdYXbcoc $
UhaaZZbbYcoc banh
kSabaXaaacoc cho
iUaaZcaaXcoc nha
UlYaXabcYcoc truoc
WgZabXaeYcoc vuon
bgYZdYYZXcock*
XfZZdZZaYcockapoo
fXaaZaaaYcoco*
adZZXXZahcod
WcXXbZXYncode
YYZZYZaakcode #
aWaZYZaahcode $
dYccbcVWbcoff*
hbYZbcaZTcoffee $
dVXbUgYYicoffee .
gWaaZZbbYcoffee and
XZaaXZaaicoffee is
YZaahaaaXcoffee to
bZZZfYabXcoffee was
gXaadZaaXcoffee with
fUgecbYYScoffees
jWZaYabbWcoffees $
cYahXcZZWcoffees .
ZWpZXZWaZcoi
YYncYWVZccoi .
abiXZZZaWcoi bua
fXeYXYaabcoi cai
YaiXZaZbYcoi chi
YahaZYYbXcoi gium
aZgWaZbbXcoi het
aahXaaYaXcoi hom
YXkZXYdeVcoi lai
ZaiZZZYaYcoi may
ZYiaZZYbYcoi thu
XZlXYaabYcoi tien
chYYXfZYWcoin
gXaaYaaaZcoke $
hWZZbYaZacold
hXaaZZabYcole*
hXaZZZabYcoles
hXaaZZabYcoles $
idXcVaXYZcoll*
chZZYYaaXcollected
iZZaYZZbXcollection
gYaaZZZaZcollection for
beXYWYdYgcolo*
bdYZXZYZgcolour
haWVddXXbcom
dfWYceZZUcom $
gWaZYeaZXcom chay
hWZaZZabYcom cho
XbWWaZZZncom chua
dUeXddaaXcom ga
ZXZfXgaZYcom hop
dYYZfYaaYcom khach
gXaaYZaaZcom nieu
gYaaYZaaYcom suon
hVZabbaaXcom tam
lUaaWZbbYcom thuong
efZaXXabXcom trua
hYaZYaabYcom tu
mVZbXZaaXcomb*
gXaZYaaaZcombs
acecUcVWfcome
YYZZZeYagcome .
bWXYXYcalcome*
fXZaZaabYcomedy
YXXYXZcamcomes
eVXXbcXdecomi*
WWXXcdYegcoming
cdYeVWiUZcomm*
ZZYYZZkZZcommands
gXaZZaaaZcommissary
hWaZYaaaZcommissary @rent and housing
gXaZZaaaZcommissary kitchen
bhYhZYXZUcommission
TnaYdZYaXcommission $
feZiTYZbUcomp*
ZZWmZaYaXcompare
ZaXfZaZbZcompare this
ZaXjZaYbYcompared
ZaXiZaYbYcompared to
WhaaZZaaZcompensation
WfaaZZaaZcompensation for
gXZYZafZYcomputer
XaWTeXgYjcon #
dZXVlVZZbcon $
UWdbaabZfcon .
YZXiYadaXcon @asking
WfacYaabXcon @giving money
aaYhZZgZRcon bao
aZYhZaZaXcon bn
aXagZabbYcon chau
WdZcYYZZgcon cho
ZiZYYeZaXcon dau
hYdZXZbaWcon di
YZeZXZYbgcon doc
bgZZYaZbYcon dream
YeYjYZZaVcon du
ZXZbXZZchcon dung
bgdaVXYZacon gai
YZcafZZaZcon ghi
ZZaaXZagbcon khoc
bdehYZXYTcon lai
aaZgZZZaYcon loi
cXhZZYabYcon mua
ZZXnYaXaXcon nhieu
cbYgZZZaWcon nho
RSegeaWXkcon no
XbacgZZaVcon nuoc
ZXZdWZaagcon phai
XXYchZeZWcon so
TUfeWZZalcon thieu
hXYiYZYZXcon tien
gZaaXabaXcon xe
aaZZYfaZYcon xoa
jWaaZYbaWconcert ticket
hVXYWbiXaconf*
kXabYZaZXconference
bcWgeWWYbcong
dfYXXYaadcong #
gkZXYYaaScong $
bTYdbYYZicong .
acZgYZaaYcong @giving money
WhcYYabbYcong @times and dates
VeZYgYZYccong @wishing and planning
aaZgaaZaXcong bao
ZbZgYZabYcong cho
gdaYXaabXcong doan
kXbZXZbZYcong duc
jUaaYabbYcong hai
eWXkXbZbWcong lai
XhabYYbaXcong may
YZZgaaZaYcong nhieu
bZfXdYYZbcong no
hVbaYabbYcong so
XYaaiZZZZcong them
cgZZWaabWcong tho
ZXXjYaabZcong tien
VeeUadXZdcong ty
YYYYYZdZiconn*
YYYYYZcZiconnect
ZgZaZaaaYconservatory
haWYabXYecont*
fYaaZaaaYcontact @medicine and doctors
kZaZXZaaXcontribution
lVaaYZaaYcontribution $
hXaaZZaaYcontroller
dbYYWYcYgconv*
iVaZYaaaZconvention
XYZZXadZiconvert
faYYXbYZecook*
gaZZYbaaXcookies
hXaaZZaaYcool*
kWeZXZZaWcopa*
kWeZXZZaWcopay
iXZaYZaaYcopay $
jYZaYZaaWcopi*
gdZaXYaZYcopp*
haaaYZaaYcopy
fXaaZZabZcorner @buying
fXaaZZabZcorner @shops and brands
fXaaZZabZcorner shop
XhYZcYZdXcorp*
VbZZnXeYVcorr*
XYZZlYeYWcorrect
YZaafZaaYcorrect it
ZaaagZZZZcorrect the
VcaajZaZWcorrection
YYabfaaZZcorrection $
hWeZZYZZYcos
iQXlbXVZacost
kUZYZYaaccost $
lUYjYZWbUcost me
cZXiYZabWcost of
ZZXhaaZbYcost us
bXciVVaXecost*
gXaaYabbXcosta
iWeYYaaaXcostco
fXaaZaaaZcostco $
TVdjZWcYgcosts
XaZYYZZbjcosts #
WYZZcaaagcosts $
ZZcfZZZaYcosts for
agaaYZaaXcoug*
fXaaZaaaYcough
gWaaZaaaYcough syrup
XhaaYZbbYcoughed
XgaaYZbaYcoughed @repairs and services
XhaaYZbaYcoughed up
bgaaXYabXcouldnt
YcYSeddaYcoun*
cgfYUYYZacouncil
hYcZXZaaXcouncil @insurance taxes and fees
hZcZXZaaXcouncil tax
ZYWWdgdXdcount
YYZafgZZXcount the
VdYZjeZZVcounted
dgYYaXZZbcoup*
agZZWZaaccouple
bfZaaZZZWcoupon
WhaaYaaaYcoupon $
gXZaZaaaYcoupons
kdXYZXYZZcour*
kcYZbYYZVcourse
kYaaXZaaWcourse $
dfWdThWXbcove*
dcYdWgYYVcover
agWcVeYYbcovered
YYaaZgaaZcovered it
WhaaaZabXcovered my
XfZeZYabXcovered the
gXaaZaabYcow
jYZZYaabXcowo*
gaaaZaaaWcp
gWZYYdZdXcpa
fXZZYeaZYcpd
bdgYZYZZXcraf*
begYZYZZXcraft
ddYZXXYZgcras*
gaZZZZaaXcrat*
dYZYYaaafcraz*
dYZYYZZafcrazy
baWZfYbYbcrea*
iVZbYZdaWcream
iWbaYaaaYcream $
ZWaaiaaaXcreatine
gfYZWYZZacred*
gdZZXYZZacredit
kTaaZZaaZcredit card
WkZZYZabYcredited
XfaaYaaaZcredited $
hWaaZaaaYcredits
gZaaXZaaXcrew
fYaaZaaaZcric*
gYaaYaaaZcricket
fXaaYaaaZcrisps $
gXaaZZaaYcroissant
gYaaYZaaYcroissant $
fWYdXgZZXcross
gXZdYZZaYcross $
fcZaXZaaXcrow*
bbgZYZZZYcrui*
cbgZYZZZYcruise
hVYZYYZZhcrus*
iVYYYYZZhcrush
faaaZaaaYcrypto $
ZZYXZZjZbcsv
fXZeYZaaXctru*
fYZeYZaaXctruong
gXZZdZZaXctv
XjWYffZaTcty
WfabZYbaacty hoan
biYZWZbbXcty tra
ehVaaadXUcu
gYaYXZZbdcu #
iiZYVYYaVcu $
bcafXXeYUcu .
YXZZfZgZYcu @asking
gWaaZcaZYcu @deleting
YfabYaaaYcu ban
UjaaYZabZcu cho
jWaaXaabYcu hanh
WgZZZZeaZcu voi
ceWXXZXahcua #
iYZYWYZaecua $
ccdbccXZScua @family
eXXYgYeZXcua @times and dates
bbgXbcYZWcua ba
iVaaXdZaYcua chu
XXfZcgYZYcua co
ZebfVeZZVcua con
hWaZYZabYcua hang
abXaiWaZZcua hom
ebbZWXfYYcua khach
WcYYahYXfcua minh
VidYWdZbXcua phong
dVYZgXfaXcua thang
XVahZaZaecua tui
jXaZYaaaYcub
faYYXXZZjcuc
gXaaZaabYcuc $
kYZcXZZZXcui
hXaaYaaaYcun
hXaaYaabYcun $
deWaYbbVdcung
gcaaXZaaWcung $
ZZZaagZaZcung .
iXZaZabbXcung chua
gXaaYabbXcung co
gYaaZZaaYcung dinh
hXaZZZaaYcung duong
YZYYiYZaccung qua
hXaaZaaaYcung ram
WfeVecXXbcuoc
dXfXZaZaacuoc .
bbbabdXUccuoi
gbWWbdYYbcuoi $
UdeVefWWdcuoi .
nSaaXZbbXcuoi ban
kTfaYYaaXcuoi con
WgYZXgZYbcuoi cung
dYXYdYZXgcuoi di
YZeahXYaYcuoi la
WYXhYaZbfcuoi nam
bVVdWXfZicuoi thang
XYZaiYbbYcuoi thanh
jYeYWdYaUcuon
jZaaXZaaWcuon $
WgYZeYaaacup
TjYddZZaWcupc*
WhZadYaaXcupcake
VgZdbbZaXcupcakes
WfZZbZaaYcupcakes $
XgaZZabbYcups
fYaaYaabYcuro*
gYaaYaabYcuroa
cXWXcXiXdcurr*
ZZYZaaiZXcurrencies
XYYZdYgXecurrency
ZaZZcagZWcurrency .
YZaaYbZahcurrency to
fYaaYZaaYcurry
hWaaZaaaYcurtains $
eYaVUadcdcust*
fXabZaaaZcustomer $
ZfUcdfWWbcut
iWZZXYZZfcut $
WfZdcZaaWcut @asking
YhYZYZebXcuts
hWaaYaaaZcutt*
fZdWVVhWecuu
XbeZbdZUbcuối
gWaaZaabYcuộn
eYWZabXagcá
WZjeWYZZacác
ZZYYYYqXXcách
cZUiYZdYZcáo
fZZcYcZaWcát
fVYXaXaeecâu
hWaaYaabXcò
XUZhfVZXicòn
SWeacZeadcó
jYYZccYZVcúng
egYXVceZVcũ
caYZhZYYZcơ
fXaaYaaaZcương
ZZZZaZZZgcười
YhYZbYXYecấp
ZcXXZVcibcần
iWaaZaaaXcận
bWaagaaaXcập
hbeYXZaaVcặp
hYZbYaabYcọ
fcZZYcZZXcỏ
fWZYXZZahcổng
YWVigYXcZcộng
YYXgZaYbccỡ
hXaaYZaaZcủi
YfZZXZYZgcứng
cZXYYYfYecứu
gaYZZaZZacửa
hYYYfXaZYd
kVZaXabaWd $
cZfYYZUebda
lVabXZaaXda #
kXXYZaZYcda $
VWVWWcXllda .
ZflXYYYZVda @buying
gYdiWYYXXda @giving money
cbWgbbaYVda @groceries
WfhWXdZaWda @receiving money
jVaaXZbbYda banh
hWZaXgaZWda cay
ZZfaaZZaYda chi
gXaaYaaaZda cua
hWZaZabaXda day
hXXfYZbaWda dong
YZjWdeYYXda ghi
cXaZdYYWfda lat
gXYaZZadXda mai
WehYZZZaXda mua
XfgXYZabYda nhan
ZZiXaZZaZda nhap
dbggYXYXUda tra
WiZaYabbZda ve
fVZaeaaaXda vien
fXaaZaaaZda voi
bbYZXZYaidac
ahZWdaYYZdad
XgaaZbaaYdad put
XgaaZZbaXdad sent
XfaaZaaaYdad transferred
YgdadaYYUdads
WhZaZaaaXdads car
daZTcZZbedai
bdZZWZZafdai #
lYZaWZaaXdai $
bWYYXZabldai .
VdaaeZaaZdai co
WYZYhaeaXdai han
hXZYXZaZcdai hoc
ViabYZabZdai loan
hVeYaZaXYdai ly
hXYcYYZYddail*
gXYbYYZYedaily
hdZZYZaZWdam $
eZedYaYZUdam gio
hWaaZZbaYdam ma
gcZZYYbbXdam tang
dbchXXYZVdama*
cbchXXYZVdamage
dgUYYZhVbdan
fdZZcYZZWdan $
YgaaYaabXdan @health and units
VjaaXaabXdan @travel
WhaaZaabYdan tour
bVUaVWZkkdang
aYaaYZbZgdang $
aaZZYYXcgdang @buying
gWYYZaaZddang kiem
kWbaZaaaUdang ky
XZZYXZgfadang lai
aaYYYWWhidang nhap
hXaaZaaaXdang phi
dYhZbaaSadanh
dWaaXaaZfdanh $
YWYgXZabedanh cho
VWediXfYUdanh muc
XXnVWgcYWdanh sach
ddfXaZUXbdao
XgaaZabbXdao #
cgZaWZbbWdao $
WiaZYbabYdao han
ZZWeZaWaidao nay
cdYXUeYYhdap
bYYYXYeYidark
ZZZZZZZYjdark mode
cdZVTYeVkdat
XjZaWZaacdat #
lYYYXdYYadat $
hXYZWZaafdat .
WgaaZZbbXdat banh
cffZYcYZSdat coc
WXaYXagafdat han
VWaZXaabldat muc
XYabYYbZidat qua
hWaaYaabXdat sach
fXYYYaZYhdata
eZcdhUfVRdate
WfbdeYdWUdate .
YZZZgaabYdate of
aaZYbafZYdate on
ZZZZhaaaXdate to
aXeYYZfaYdates
aZZbZZfbXdau
ghYYdXYZUdau $
VXZWWakiZdau .
ZXhXcWeYYdau @asking
eVZZYZcagdau @buying
iWaaYaaaYdau @health and units
ZbZZZYgaYdau @receiving money
fWYcYaZacdau an
YaYaZfZdYdau bo
cXXYbceeVdau co
abZYZYhaYdau duoc
fXaaZaaaYdau duong
hWZZefYYVdau ghe
ZfZZZdZaWdau gio
cUZaXeZZgdau goi
YXXlYYXZfdau het
YcZagYZaYdau lay
abZZZZZZfdau long
bWZaZaZahdau lung
iWeZYZZaYdau may
gVZYYZZagdau mua
YcfiYZWZUdau nam
fYaaXaaaadau nanh
XYYZkdZZWdau phai
YYefZeYYXdau roi
cbfeYZXZVdau thang
YfYYYfZaZdau tien
aaXdYagaYdau tru
bVYegYgXVdau tu
aagXbaZaXdau tuan
gYXZWcYcbdaug*
gWZaYZaacdaughters
XgabYZabYdave @giving money
cdWaXbYZfday #
hfcXWXZZXday $
ZYgVXYcVjday .
WhZZYaZabday at
gbZZYZabXday binh
gYaaYaabXday curoa
gWaaZZaaYday dien
aYYbaZhaXday duoc
YhZeWZZaXday kem
hWZaZdZaWday khang
YYfYeZZbXday nhat
gWZZYdaaYday pass
XjaZYabbWday rate
gWaaaaaaYday sac
YZZagZabYday so
YdYjXZZbXday them
bbZfYaabWday tro
ZaYZgabaXday was
hWZZZZaabdayc*
hWZZYZaacdaycare
gXaaYabaYdaycare $
iYZZfaaaTdays $
gcYdSXYYidays .
bYgXZdZaXdays in
YYZZgZbbXdays so
OoWeVUkWcdc
XgXcXYYaedc #
TvZYWYZbUdc $
WdWhXYfZZdc @asking
ZZYgaaabXdc bao
aYaXZZhabdc hong
YXXZYYkYfdc k
ZYZYbZfZbdc ko
aYZfabYaYdc nhieu
WhaaZaabXdc tra
hXaZaaabXdca
YZRVdZdjcde
faYZhYZXWde $
dYXVWYifZde @asking
XfaZZiYXXde @games music and films
ZfZaYZeZXde @giving money
eWYYcaXkVde @times and dates
aZZZZaYYhde @travel
aaYYZZcfZde @wishing and planning
ZgaaZaYaYde cho
eUXbaZZZhde danh
aaaZYagZZde doi
WjZZceYWXde lai
aaYZaagZZde lam
YZaaYZZjXde lat
YZaaYZYlXde mai
aYXZZZXffde minh
bZagaaYaWde ra
eYaYYYZkUde sau
XaaZYZZYlde thuong
ZYYcYXdhXde toi
XfZZZiYXXde trong
aZZZZaYYhde tui
YZbZjaZYYde vao
ZaZdYZfaVde xai
ZZYWZahZdde xem
XeYYXcZagdead
YYYYYZZZmdead*
YZYYYZZZmdeadline
ZYZYYaabhdeadline #
hZZZXdaaXdeal
hXaaYZaaZdeal $
TiYfVaYZgdeal*
WgaaXZZaedealer
XYcXcXXegdear
ZXfYYZZacdec
XYfZZaZaddec .
abehYVXXcdece*
UbehaWXYcdecember
WWfdbXYZedecember .
gaZZYZaaYdeck*
ZZZZYZfZddefa*
ZZZZYZfZddefault
ZZZZYZgZddefault .
bbYYWZZZjdegr*
bcYYXYYZidegrees
XXZaZaabgdegrees in
YYYaXqZXYdel
ZZZaZhaYZdel cai
YZZaZgaZZdel the
VfZZXeZZedela*
WgZZXdZZbdelay
UVVYUtgYbdele*
UVVYUsgYbdelete
XYZbZiaZYdelete $
YZXYXhiaVdelete .
aaYZagZZZdelete all
ZZaZafZZZdelete both
ZaYaafZaZdelete everything
YYZaWiZdXdelete it
aZYZbXYYkdelete my
ZZZaZfcaYdelete one
ZZabZkZWYdelete that
XYYbXncZXdelete the
abZZafZYZdelete this
cZZZXZZbgdelivered
XhcbYZZaXdeliveries
XiZZYabbXdeliveries $
fXaaZaaaYdelivery $
ZZYZWjaaZdelt*
ZZYZXjaaZdelte
ZaYZXjaaZdelte the
SjYZdZZZcdem #
igZaUZaaTdem $
fbYZVYZZgdem .
XiaZYaabXdem duoc
WXbbiaaaXdem nen
ZfYYWZaaedem qua
iWZYYZabcdemo
gdcdaaUXUden
dbheXYWaVden #
hfYYYeYZUden $
ViaZaaabXden bu
hWaaXZbbZden cho
jWaZYZaaYden do
ZYagaZabXden gio
iWaaYZbaZden khach
YYfZWYabgden ngay
hWZaXZZacdeo
gYZaZaaaYdeod*
hYZaZaaaYdeodorant
cbTUWhUiedep
fWZaZdaaYdep #
ZZYaXjaYadep @deleting
ZZYaYjZYadep khoan
hXbbYbaZXdep to
dhcWbYYYXdepo*
dhWXdZZYYdeposit
diZaWYaaVdeposit $
WhaaYabbYdeposit from
gVaaZabbYdeposit on
hVaaYabaZdeposit to
XfaaZaaaZdeposited
WfaaZaaaZdeposited $
YegYZZaaYdeposits
gWaaZaaaZdepot
cfZaYbaaWdesk
agZZdYZZXdete*
XgZZeYaZYdetention
ZWYZZhWfbdi
hcZZdXbaTdi #
iVaaeXbaWdi $
MSWadjakfdi .
hWbeXYdYWdi @asking
ZVYdWeaXgdi @buying
VbeYdhXWZdi @family
bVbbXcbdZdi @feelings and greetings
kVaaYYbaYdi @gifts and occasions
adaZXhaYXdi @giving money
ccfYVWZXgdi @places
WbYZXfaZfdi @refunds and paybacks
XhaaYaabYdi @repairs and services
gXaaZabaYdi @school and books
iWdZXcaYXdi @transport
aZYgYYXZedi @work done for others
ZZZdZhZYXdi a
gXaZXdaZZdi an
eXZZfXYgWdi ban
gXacZZaaXdi bien
YaZYZaaXkdi bo
XYZeXdXZgdi bot
ZaaZYhZZZdi chi
nXeaVZcYSdi cho
acaafWeXXdi choi
XfZZYeZaYdi chu
eXbYZgZZXdi chua
eUYYXfaXidi da
fSdYZXbagdi dam
YdYlYYZZYdi dau
eYZfZYZbYdi dien
XgaaZZZaYdi duoc
WgZcZZaaYdi hat
lUeZXZbaWdi hoc
ZdZeXVUefdi lam
XbZaYZaagdi lay
gWZdZYaaYdi le
YZZaagZZZdi me
fWgXaZZaYdi nhau
YZYbdgaXYdi nhe
hWaaZZaaYdi phuot
iYaaZZZaXdi sieu
VgaZdZaaYdi sua
fXdaYYbaYdi taxi
XYafYYaYgdi thai
eXZYaZYZgdi truc
YZaaZgZZadi vo
gaYYUdYZedia
gWaaZZabYdia #
agaaYZbbWdia $
gXaaZZaaYdia com
fXZZeZZZYdiap*
VflbXeVUYdich
WhkWXaaZVdich #
aajZZYZYZdich .
YXiYXeaaYdich cuoi
aaahZYZaYdich gan
ZZfZYcaaYdich hom
hWXcYbabYdich vu
aaWYfeaYadich vua
iWZacZaaXdict*
YhjjYZQYTdid
WkXXWZaaedid $
WjeZZZZaXdid a
aXliZYTbSdid i
gWeZYdXZXdid my
gYaaYcaZYdid not
WgdjXXWaWdid the
YbWXdiYWedidn*
YbWXdhYXddidnt
cdWcWXXYjdiem
XiaZYaaaYdiem $
XWaYaaYakdiem .
iWbaZabbWdiem cho
WbaZaZZafdiem toan
iVacYZabXdien #
kSfWbaXYbdien .
aXZZZaabgdien ca
hYWgWZbbUdien nuoc
jVZYYabbYdien t
jTVXXfabddien thang
aYgYaaZaYdien tu
cgZaXZZbXdiep
gbdbbYYYVdies*
gZdbcYYZVdiesel
kVZZYabaYdiesel $
dgYZgYZZUdieu
kUaaYaaaYdieu $
XYaagZabZdieu chinh
cgaaXZaaWdieu hoa
XdXXbZfeWdiff*
YeXYZagbYdifference
aaXYaagbYdifference between
gXaaZaaaYdine*
fXaaZaaaYdiner
eWXaaUddddinh
jXaaYaZaXdinh $
caYYaZgZYdinh ky
VYZaZabajdinh mua
hZYaeXaaVdinner $
WeXZfZZXedinner .
iVabYabbWdinner at
hWaaYaabYdinner for
gWaaZabbZdinners $
YgYYXdZZcdirect
XfaaZaaaZdirect @rent and housing
XgaaZaaaZdirect deposit
XgaaZaaaZdisability
daYZjXZYWdisc*
XWabkYbbXdiscount
WXabiYbbYdiscount .
ZYiXYeYZYdisp*
ZZiXZZZaadisplay
ZZgYZZaaadisplay all
ZaYZZXYkZdisr*
ZaYaZXYkZdisregard
ZaZaZYZhZdisregard .
ZaaaZXagZdisregard that
aiYcWXYXcdist*
XjaaYaaaYdistribution
WjaaYaaaXdistribution $
ZfZdYZaaXdistrict
XgaaZZaaYdistrict direct
ShgbZXXYddivi*
aZYYaaYagdivided
aYYYaaYbhdivided by
UlaaYaaaXdividend
VjaaYaaaXdividend $
UeidWZZZWdividends
VkZaZabaXdividends $
ZaaaXZYYhdiện
XhZaYZabYdj
mbWWdVXYbdo $
bcTaWdZbgdo .
YZdXXgZYedo @asking
hZZYaZYabdo an
abZYaaYgYdo anything
YXeiYYYaYdo chi
acadfYXZWdo cho
hWZaXeaaXdo choi
WhaaZaaaZdo cu
aZYahZaZYdo cua
cZcYgYYaWdo cung
iWaZZaabXdo dai
hWgXVhWaWdo dau
aYZaWkZbXdo di
XXgZYYZagdo dien
cVdbXZYZgdo dung
ZYWfWWoYYdo i
fYXgZaZaYdo in
ZaaZZZYhYdo it
ZaYZXhYYfdo khong
aaYZZegYXdo ko
XXdXkVdWbdo la
YYZZdZZZhdo len
hXabXaabWdo mat
YXXbeXcYgdo my
fXaaZZabZdo nghe
bZYYXYXifdo not
aZYbYhZYado ra
XfaaZaaaYdo si
cWdXWXYffdo so
ZaZZYXcgYdo that
fXXeYZfZWdo the
eXZZYZdfWdo thi
abZaYbZfYdo thoi
ZgZZcYZZYdo tien
XXYaXZZZodo toi
ZbYYaahaYdo u
fbgcUVXYbdo xang
XYcWXYkYfdo you
VcaafXaaddoan #
gaZaYYaaYdoan $
XgdaZZZaYdoan @religion and donations
WgaZZaabZdoan cho
mUaZXZbbYdoan phi
YeViccYaUdoan*
YeVicbYaUdoanh
WiabXZbbYdoanh so
XdWjZcZaWdoanh thu
XWhYcadVbdoc
YaWYXgeabdoc duoc
ZajZWYcZXdoc lai
YWaZXaZajdock
XYRfWZmWfdoes
aaXhbZXaYdoes all
cYWbXXhXedoes it
ZZYYbZgZcdoes my
ZZYYaahbYdoes this
cXSVgZbbgdoi
kVabYZabWdoi .
gbZZWYaabdoi @clothes and shoes
aZYZgabZYdoi @deleting
YYYYgZgZXdoi @savings and investments
ddXbhXZZTdoi @times and dates
kVbaVaaZbdoi binh
XYYYhZhZWdoi danh
fdaaXZYZYdoi dau
WjYYXaWagdoi duoc
fZaaVYZYgdoi giay
aZYZhXdZYdoi khoan
aWaahfZXXdoi lai
YYZZgZYaddoi len
YZZZhaabXdoi muc
XXZZlZbbXdoi ngay
YZaZZaZZhdoi ngon
dWYYgZXWgdoi qua
YXYZhYeYbdoi sang
VjZZWYaafdoi soat
YYYacXZZkdoi ten
XYbbjYbZWdoi thanh
YUYYiYgYcdoi tien
ZZZYfZgZWdoi tu
hWaZYZcaZdoi voi
WdZYWfYlUdoi y
WcWfXaWdedoin*
cdaXeVbUfdoll*
ieYXWaYYadollar
XZbYfVcVhdollars
YXfahXXXcdollars .
YYZYZbYbhdollars ?
ZYZZYZZZidolp*
aZZZZZZZhdolphins
ZgYZWaZXgdon #
YdgYTcXXhdon $
XZXafYYdcdon .
YedYXiXYXdon @asking
WZYZYgZYgdon hang
aYhXbYZbYdon nao
chZaXYabVdon nha
hXYbZZabYdon nuoc
iYabZYbaXdon phong
cYYZgXaXedon vi
aiecccVWRdona*
VjbcdcWWUdonate
fYaaYaaaZdonated
fcYYbcZZWdonation
iWaZYZaaYdonation $
YYgdZZZaXdonations
fdYWVXXffdone
dcYYYZYYgdone .
dgXdWXaaWdong #
daWXUeZZidong $
bVUjhbWWbdong .
gWZcaabbXdong dien
gXYZZYfbXdong gop
bbYYZXaagdong hoc
kTdfXYXaZdong hui
WgbaYaabYdong huong
ZZWcZZXbidong nao
YgbaYaaaYdong nat
jXZaYaaaYdong phi
gYbYeYYaXdong phuc
fbZZZYbaYdong quy
ebhYXcaaTdong roi
mTYZWeabYdong thue
eYhTSdZZgdong tien
XZZXaabbhdong viet
WhZdYcZZXdono*
bWVWRacrddont
YZZZZYYkadont .
fcXaWeVhWdont @asking
fXYZXXYhcdont @deleting
ZaaaaXahYdont @games music and films
WYZXZdaYkdont @giving money
YZZZYYZmXdont @savings and investments
YdcXXgYfUdont @wishing and planning
ZaaZZXYmXdont add
iXaaaaZZXdont ask
ZZaZZZZiYdont bother
aabbaWYgYdont delete
abZYaYYkXdont do
gYabYYaVedont forget
iYaaZZZYYdont judge
XYYYaZbZjdont let
ZdZaYgYaXdont need
ZZZaXZZkYdont put
ZaZaaXagYdont record
YZZZZYZmXdont save
WYaXaZbZkdont spend
gdZdZYYYWdont tell
ZaYZaeXhWdont want
abZbYZZfZdont write
cgXYYXZYfdoor
bgYaYZZaYdoor*
XiZaZZZaYdoors
iVaaYabbYdorm
hegaVWWYXdot
fgWYYZZaZdot #
gXaZZaaaZdot lo
beWXdiaXUdoub*
bdXXdiZXUdouble
YYZaXlZZYdouble .
YaaaYfZZadouble @correcting
ZaaaYfZZadouble @deleting
bXgZdWUbddown
kWZaYZZbXdown $
ZagWaaYbYdown for
iaYZXabbXdown from
ZZfZdYYbYdown the
WVYZgYaZjdown to
agZZYZaaYdown*
hXaaYaaaYdren*
hXaaYaaaYdrench
fWaaZaaaYdress for
YdgYZZZaYdresses
XgaZYZaacdrew
cWZaXaaagdrill $
hZYdbYaaVdrinks
iXaaXZbbYdrinks $
dcaVcXcXbdriv*
cdXXdafYVdrive
gaZaXZabYdriver
gWZaZZabZdriver $
iVabXaabZdriver salary
WiaaYZaaYdriveway
ZYYZZaZbgdriving me
fWZaYZaaddrone
XfWYUhXgadrop
ZZaaXaZhYdrop it
ZZabYfaaYdrop one
YXZaYkaYYdrop the
efWZcYcXYdrop*
hZZaZabaWdropped $
gXaaYZabYdropped a
hXZZXYZafdry
gXaaZZaaZdry cleaning
fXaaaaaaXdryer $
YXnYYZZbYds
ZZiXaaZaYds chi
ZYiYYZZbZds thu
hcXcVbWgTdt
kWaaYZaaXdt $
hWaZYeZZYdt .
WfYhabdSZdu
YnaZWYaaWdu $
VbZfcYfVadu .
XhZYYZfaXdu an
aaYhaaYaVdu bao
aeYgYaXaXdu duoc
ceYcfYYaTdu lich
YYXYZffYbdu lieu
ZXZZbffYXdu mot
dicWZXWbYdua
gYgYTYZacdua #
clYYcYaZTdua $
eXXYXfZYfdua .
gXaaZXbaadua bo
aVXeeYYZedua con
ZhaaYZZaYdua em
ZiZZaZaaWdua lai
fXaaZabaYdua leo
UlfbXZZZUdua minh
hXZaYaabXdua nho
ViZZYabbZdua t
dWaagZaaWdua them
TbeWbZXfddua tien
hVaaXaaaadua to
jUYZecZYYdua vo
caabiUcWWduc
jWaaYaaaZduc $
ZWeajXXYbduc .
XfaZZdaZXdude
cUWYWZfaldue
WYaaYabbhdue friday
cYYZXZaahdue on
lVdYXcZZWdues
mXZZYZaaXdues $
ZjZZeXZZVdui
ZjaaXZZaXdui $
bhaaYYaaXdui @giving money
bhaaYYaaXdui cho
WRZchiUdZdum
UUXXjfXfddum .
YZaaZfaaZdum cai
VXUTeYhmbdung
hXXYiYWXcdung $
TUbXiWliSdung .
faeWVXibVdung @asking
YZYZdYXgcdung @buying
kXabWYYeWdung @correcting
XXYXdddWhdung @giving money
XXbYXaaYkdung @groceries
ZaaaZaiYXdung @subscriptions
YbeYdXYWfdung @wishing and planning
YXaagaZaadung a
ZaaaZahYXdung app
eZZaYYhYWdung cai
YZaZXZfYfdung chung
aaZbXZYhYdung co
ZYYZdjbYWdung de
ZaZaYZXkYdung dung
ZaXbaUXoWdung ghi
ZZZZXYZnXdung lai
aaYbYXYlYdung luu
ZbaaYZXjYdung nhap
kYabaZZXXdung quen
YZZbhaZZYdung ra
ZaZZaahZXdung sao
aaYYaaiYYdung the
XXbYXaaYkdung tieu
ZZabYjZWZdung tinh
dgabXZZZWdung tra
YYYXZaaZldung xai
QjXeUYkXdduoc
ajXVWYaagduoc #
PrZZXZYbbduoc $
XWgUXeeXgduoc .
ZUbjaZZaZduoc bao
WhaZaaabYduoc boi
gXZdZYYabduoc cai
WiaaZaZbXduoc chia
aYYYZZdZhduoc do
aYYYbajaXduoc gi
ZcXZZZgaYduoc hoa
TnabZYaYYduoc hoan
aWYWZZkabduoc hong
XXYZeZjaXduoc k
ZXXTXYlZkduoc khong
ZYXWYYmYeduoc ko
VjaaaZabXduoc li
XSdmaZXbYduoc may
ViaaaZaaXduoc mung
aWUlabWbbduoc nhieu
aXcXaZgaYduoc nhung
aXYYZeYYiduoc roi
XiaaYaabWduoc tang
YfaZXZXYhduoc thoi
XiaZZaabWduoc thuong
ZdZYaafbWduoc tip
UfZaYgdaWduoc tra
XfZZYfYbXduoc vi
ZdgYaeWXXduoi
ZcgZXdYYYduoi $
ebVeWbWbcduong
faacXaaaWduong #
dgaYXYaaWduong $
fbYiYXaZUduong .
XWaaZZbaiduong huyet
fXaaZaaaYduong sinh
WeZaYgZZZdup
aWcgWjYXWdupl*
YXdgYZaaYduplex
ZaZaYkZYYduplicate
ZaZaYiZYYduplicate .
fYaaZaaaZdust
gXaaZaaaZdust @household things
kZZaYYaaXdut
XgZacZaaYdutc*
YfZaZZaaYdutch
cgYYeYYZXduty
iXaaXZaaYdyna*
iXaaXZaaYdynamic
XYaahaabXdysl*
XYaagaabXdyslexic
WhaaYaabYdân
cedYabYZVdâu
mUaaXcYZYdây
XYdZZZaagdò
YZYZejZXYdòng
gYZaYcZZXdù
WWaafdXccdùm
caZYXZmWXdùng
XhaaZZaaYdúi
ZdZiZdUXYdư
gZaaYZbaYdưa
cZYiZZZZWdương
fYYZZZaYgdạ
SfafVadZbdạy
ddYYXYiZWdẫn
XYaaZaabfdậy
YZZZXfYgXdẹp
XaZZcZYYhdễ
YehbYbXWYdịch
aYZZZZjaYdụ
YYbbfYcZXdục
cYYZXYXpWdừng
cWWWddVcie .
YfZYYZZYge qua
aZfYYZabZe xem
eicXaVZXYeach
elbXUYYZZeach .
YaXefZZaXeach @times and dates
iWZZWaZbdeach way
hZZaYZaaYear
ZZZaXdaXgearlier
aaaaXZaYhearlier .
ZZUlZaWbcearn
aaWfaaZaYearn in
aZYgaaZbZearn more
YedjVXXZZearn*
agbfVYXZYearned
agZZYabaXearned $
XbdfYYaaXearnings
hXaaZaaaYearp*
hWaabZaaXeasy*
ZeXfZZZaXeats
WfaaZaaaZebay sale
gYaaXZaaZech
hXZaYdaaXed
bWYZpWeXWedit
ZZZYgZeYXedit .
ZaYbhXZZZedit the
kUdYXYZZdedit*
gXZaYaabYedition
jVeZYZZaXeditor
hXZZZaaaYeditor #
VYcbnWcYVeduc*
WYcbnWcYVeducation
XXdXmXdYWeducation .
gXaaYaaaYegg $
cdXWaaYYheggs
hdZZcZZZSeggs $
YYZaZaaageggs .
aXaZXaabgeggs are
ZZZZcYZhYeh
fZdYYZaaYeid
aeYYgXYYaeigh*
faaaYZaaYelde*
hYcZaWXYdelec*
YZfYYZYZgelectric bill
hXaaYaaaXelectrician
gYaaYaaaYelectrician $
iUXbcYZZdelectricity
gYaaYaaaYelectricity token
hdZZXZZZWelev*
hcZaXZaZWeleven
jVaaYaaaXeleven $
hWaaaaaaYelix*
hWaaaaaaYelixir
aXgXYdcYXelse
fWaZYZabdem #
jdZZWZZbWem $
RWdacbgcZem .
YYaZYZYchem a
ZbYeYYYZgem be
fWXcZZeZWem lam
XfaZXZZZeem moi
hWdYYZabXem mua
iVaaZaaaYem muon
UWYXfZeagem oi
dfZZYcaaVem tra
aiZaYYZaWem trai
ZYZXYZaZmemai*
ZZYYYZZZmemail
ZfYZXhZZXemba*
XgYaZdaaYembassy
jXaaYaaaYemer*
jXaaYZaaYemergency
gYaaYaaaZemergency fund
gWZaZcaZZemma
WjaaYZaaXempt*
WhaaZZabYemptied
WhaaZZabYemptied the
ZXTbggUfYend
aZXbdeXfUend .
ZYaaZgaZZend @deleting
aWcYgdaaXende*
aVcYgdaZWended
aWZZfdaaXended @repairs and services
aWZZgdaaXended up
XXZZYabbiends
gVYZXYZYjengl*
kVYYXYYYhenglish
hXaaZabbWenglish @school and books
XYYeYYYicenou*
XYYeYYYibenough
YZZYYZZicenough .
YcbXYXfgWenter
YZeYYfYaYentered
kTjaXgcSSentr*
WYnWXcgXWentries
ZZjYZdXYYentries .
ZaiYZZaaYentries for
YZiZYaZaZentries from
mVVdZibTUentry
mXZbVYaaYentry $
aZYYehbWXentry .
gYaaXaaZaentry fee
gaYZZZaZZentry was
fcZZXYaaaenvelope
fWZZaZaacenvelope .
hVaaZaaaZenvelope for
XgaZZaabZenvelopes
XhaaYZabYep
WcXZXoZXXeras*
XYYaYpaXXerase
ZZZaZhaZZerase the
hWaaYZbbYespr*
gWaaYZaaYespresso
ZbZZYZZZhessa*
YbZZYZZZhessay
hWaaXabbYetf $
ZkYYWYbZbetsy
VlaaZaaaXetsy .
VgaaZaaaZetsy deposit
ZYZYZaYajeur
ZcYaeVdXceuro
WXYgeYYZdeuro .
cVbXiWeXaeuro*
ZWbXiXeXaeuros
XXXYjYgYbeuros .
hVVaZcdXceven
fYaacZaaXeven .
cfbXVXXbfeven*
faYXXYYbgevening
XdZYZZZbfevening .
gbZZYZaaWevening class
ZZhXXbXYfever
bWmYSfbVaever*
eZgVVVgYcevery
YYgYaaZbZevery gig
ZfWWXYgbcevery month
fZcZZZcZWevery time
bVncVgWXWeverything
YZjWZdZbXeverything @asking
dYgZZYaaYeverything for
XXgdYfYZWeverything from
YZhXZdYbYeverything i
ZZgYaZaaYeverything over
YZhaaYZZYeverything with
ZfcYWXaZeex
WgaaaZaaZex paid
cdXYWYYZjexam
iWaaYaaaXexam $
gWbbZaabXexam fee
XeZWWXmYbexam*
ZZYYZZlZYexample
eVYVWfeXgexce*
bXWVXfeYhexcel
ZZZZaZWZlexcel .
gXYYYZXahexch*
gXYXYZXaiexchange
ZaYXaaXahexchange rate
cZYYYZYjYexit
ZVjfaZdSYexpe*
gVacdcdVTexpense
iXWbaddXWexpense .
jYYZYZaaZexpense list
UakgUWfWYexpenses
XYjcXXfYXexpenses .
eXWhXYYZfexpensive
bYYfXYYZeexpensive .
fZXXYZlYWexpl*
ZbXXZZmYXexplain
YZXZYYfYiexpo*
YZXZYYfYiexport
ZaZYaZZagexport to
fXaaYcaaZexte*
ZkWaYeYYXextr*
ZkXaZeYZUextra
XiYYYeaaXextra $
cfYZXeZZWextra .
XjZZZZaaXextra @times and dates
jYaaYZaaYeye
gZZaZaZaYeye @deleting
gZZaZZZaZeye drops
fXZaXaZeYeyeb*
hWaabZaaXeyes
gcYYYYYZdf
jWaaYaabWface*
jWaaYaabXfacebook
hXaaZaaaXfair $
dgXeWZZaVfami*
gaaZYZaaYfamily $
UafjWWbZbfar
XXefYYXZefar .
aaYYbafZYfar @refunds and paybacks
aaYXbafZYfar back
fYaabZaaXfare
hbdYXZZbWfarm
hWZZZabbXfarm $
hVfYYaaaYfarr*
gWfYYaaaYfarrier
fYYZXYYYjfast
cYZZZZYZgfavo*
jaZZYZaaXfb
XfaaaaaaZfd
eWafXXYYffeb
fXZZYaaabfeb $
YZgdZZYaXfebr*
YZgdZZYaXfebruary
YZgdZZZaXfebruary .
gfZXdcYXTfee
fYaaZabbYfee #
heYZabZZTfee $
abYZfcZZWfee .
hVaaYabbZfee at
gWaaYZbbZfee for
WgZaZaabZfee from
iWaaYaaaYfeed $
hXcfeWXYTfees
gcZZWZaaXfees $
gYdeWYYaXfees .
gXaaYaaaZfees for
YYZZZaaahfeet
dWZZYcZYhfell
eXaZYXaahfell off
iXaaYZaaYfelt
bVcYdcYZdferr*
cVbYddYZdferry
gYaaXZbaYferry $
YXZZYaaajfeve*
aYZZYaaaifever
YYaZZaaahfever .
fXaaZcaaYfield trip
YXWWfWgZhfile
YYYXZYfahfile excel
jUYZddZZVfill*
gVZaceZZWfilled
fYaaYaaaYfilled the
fWcYaXZZdfilm
hZZaXZbbXfilm $
hdhYWYYZVfilt*
hZhYWZZZWfilter
hVhZWZaaXfilter $
ciUaYUdbafina*
dkXYVWYYefinally
aiYZYYabXfinally @giving money
YYYYfagZXfinancial
YYYXgagZXfinancial freedom
XWkWVXhbbfind
XXfZYbZaefind $
YYhXXYgcXfind the
lVabXZbaWfine $
ZXZafYaeXfine .
eXfdYYZaXfine*
fXaaZaabYfined
YZfdZZZbYfines
eVYYcYZYhfing*
bWYZbZZZhfingers
WgXYXYZfffinished
jWZZYdZZXfire*
iXZZYdZZYfirewood
VaeXYaYgcfirst .
agZaXZaaXfirst @wages and income
kWaaXaaaYfirst aid
hWYeZaaaYfirst half
gXZZZabaYfirst one
fZXYadZZcfish
gXaaZaabYfitted .
fYeXeXZZWfive
WbdYkZdXUfix
YYaagZaaZfix it
aYZZhYaaYfix the
chZZVZZZbfixe*
biZaVZZZafixed
XfbbYaaaYfixed a
gVaaYZaZcfixed the
cgXeWYZZbflas*
WhXeXZaZaflash
UdbZacYZfflat #
fWaacaaaXflat white
bhYZXXccVflat*
bfaaZYZdWflatmate
gWaaaaaaYflatmate $
caWYcZXYiflig*
abXYbaYYhflight
ddYYWYZaffloo*
XgaZYZaacfloor .
gYYZYbbbYflor*
fZYYZcbbYflorist
WdXheZZZXflow
fXXYgdYYZflow*
fYXYgeZYVflowers
fVaaXeaaYflowers $
jWaaYZabYflowers for
fYZZeZZaXflye*
gXZZeZZaXflyers
hZaaXZaaYflyers $
hXZZdYaaXfoam
XhZZYaaaafocu*
XiZZYaaaafocus
XhaaZaaaXfocus group
fYZZYZXZgfont
cUZYbdaacfood $
UdcbZaaYdfood .
hXYZZZbbZfood for
gWZaYZZadfoot
icYYaaaaVfoot*
gbYYbYaaXfootball
feZaXXYYcfor
hecXSVYYffor #
YYeVZZmZWfor .
ccacUdWZdfor @car fuel and parts
UfcXXbZaffor @clothes and shoes
gZfXeaYYTfor @family
dZdbUdWXdfor @meals and snacks
gYbdYZZaXfor @travel
iZbbbXZZWfor @work done for others
feWXSVddffor a
hWZaaYaZcfor all
gXaaYaaaZfor being
feYZYYabXfor both
gVeZYaabXfor dad
ZZYaYaaagfor dinner
VdcdaWYZefor food
fXZdZZabXfor going
XjZaaaaaVfor her
aZfXaaabYfor in
VhZZYaZZffor it
eYXfYaaaYfor july
WfVcfXgZWfor last
fXeYWgYYZfor lunch
XeZdfYYYWfor march
efUdXVdWdfor me
ZiaaXaabXfor mrs
dWZahYaZYfor mum
eZbcUYYdZfor my
XYXYYeZicfor now
gbZdWZZaWfor october
iWZZXZfaYfor one
gWYYXdaadfor parking
YaXiZZZbYfor q
hVbXYZZadfor saturday
VhcYXcZacfor shoes
bYYdcWYYgfor that
gWaaZaabYfor tom
gWbabZaZYfor work
cZUWaYZldforg*
dWXYWZWmeforget
YZZaZYZbgforget .
YYabZbafYforget about
YaaaaWZjXforget it
jZabZYbWXforget taxi
ZaZaYYZkXforget that
YYbbgaZZYforgot a
eXYfYaaaYform
dVXXeYhZaform*
dWaahZaaXformula
hYaaXaaaYformula $
gdYZYZaaXfort*
UfWXcfXfZfound
XlaaYZbaVfound $
gbaaXZaaXfoundation
ffXXaWZZbfour
ffZZXZabVfpt
gXaaZZabYfram*
aZZcfZZaYfrancs
dcWUWheVcfree
ecWXVfdWcfree .
iXaaWYabYfree but
YZYXfagZXfreedom
YYZYgaeZYfreedom .
VkZeXZYaXfreelance
XiaaYaZaZfreelance $
cXYYcZYZgfren*
cXYZaZZZhfrench
WgaaZaaaZfri $
VccbgbUVefrid*
XccYfbUWefriday
cUdUddWXhfriday .
WhfbYbYVZfrom
bZdacUbWefrom #
UkdXdbXYWfrom @family
bgYYXcZaZfrom @places
YdXgZaYbZfrom @school and books
YTdZcgbVcfrom @times and dates
XggXYYZaZfrom @wishing and planning
WgZgYcYaWfrom @work done for others
YYfXXYabffrom april
WgZaZaaaZfrom aunt
WfXZfZaaYfrom dad
aYYgaaZbZfrom lessons
iVXYbWdacfrom me
XhcZZZaaWfrom mom
YYdZbfaaXfrom monday
VjXZbYZacfrom mum
VmaYYcdZTfrom my
eXYXdYYYgfrom now
WjZaZaabYfrom side
YXXZheaaYfrom sunday
WgdZYaaaYfrom tenant
XgecYZbXWfrom the
YgZaYZbbYfrom them
YXYfcfaaWfrom today
WhZZYcaaYfrom work
biYYXZcaXfron*
bgZZYacaWfront
fYZZZaaaZfront $
eVZZXaaahft
cebgdWXXUfuel
jWaZYaaaYfuel $
hWaaZaaaYfuel for
VhZZaaabZfuel payment
ZZgYaaZaZfuel stops
ajWcYWbXafull
XgZaZZabZfull $
XhaaZaZaYfull set
aWZghWaXXfun
YYXghYaXZfun .
maYYaXZZXfund
kWaaYZaaXfund $
lXaaXZaaXfund .
ZZZZbZZYgfunn*
ZZZZcZZYgfunny
ZZZZbZZYgfunny .
jXYZWZaadg
fXaaZaaaYg #
kZaaWZaaVg $
ecaYdeYXUga
dbfYdXaaUga #
edXYeaaZVga $
XXZZgZaaega doi
fWaaYbaaZga giuong
gWaaZZabYga nuong
gVaadYabXga ran
gXaaZZbaZga xoi
geYYWYYZcgac
ZfYZWlYXVgach
dhcaTbXYYgai
WhZZYeZaYgai tra
fXaZZaabYgal
gaWfYaWYcgame
iaYXXYZacgame $
bdgbXYZZWgame*
bdgbXYYYXgames
YWfcaZbWcgan
WXgadXXZfgan day
kVaaYZaaXgang
hVaaZaaaYgang tay
haZaYYabXganh
dcZXVdYYfgao
jWbaXZbbWgao #
VbYZWdYZlgao .
dbXXdVXYigap
bheYZYZaUgara*
cffYZYZaVgarage
ZfZaYaaaYgarage $
gYaaYaaaZgardener
fXaaYaaaZgardener $
ebbfYZWXYgas
fXZZaaaaZgas and
ZfZYWYYZigate
cWaaYZaaggate #
bXaaYZaafgate $
ZhZYXfZZXgau
gWaZYfaaYgau bong
dfdUdZYYVgave
bdYahXaZVgave $
bgabWYabXgave back
iXZaXZbbYgave her
iVZaXcaaYgave him
RmdXbbZZXgave me
hWaaYaaaYgave mom
iVaaYbaaXgave my
TmaaXYbbXgave us
ehZZWaaaVgay
icaaXZaaUgb
gdaaXZaaVgb $
ZZpXZZZZWgd
kXZZWYZZdgel
kWaaYZaaZgel $
hcYZWcaZWgene*
ZWcTRidbgget
dYYYaYZZhget #
ZbabZZfZYget it
ZXbXZZabhget paid
YWYZYkeZXget rid
YYZaahaaZget shot
aYYZXfZZgget the
hWXcYYaacgets
YZYbYdZafgett*
YZYaYdZZfgetting
faXTaaVZkghe
kVaaXaabXghe #
caaWUbXWoghe .
gXabYYbaZghe nhua
ZgaaXaaaYghep
UOeRghjlQghi
XWWZdlfYVghi #
ZVWWYadpZghi .
fXiVUUibYghi @asking
abhYZZYaZghi @bills phone and internet
abWaXWieYghi @deleting
WXaegYadWghi @family
YXXYXcdcgghi @feelings and greetings
fVaXUafdaghi @giving money
bYYYYXgYfghi @receiving money
ZbhXYYdZYghi @rent and housing
aaYaYYiYaghi @tools and materials
ZYaYYefZYghi @wages and income
gYiYbXYYXghi @wishing and planning
ZaZaZaiZXghi bang
ZagYcVWgXghi cai
YZXYYdfYdghi chi
gWcaWWfdXghi cho
XYfanWWYYghi chu
ZbgXZYZdYghi chua
YXgYchYYXghi du
bYZYZYfYfghi duoc
aZjYYYXhVghi gi
hYXaZbeYYghi hom
aacZWWgdYghi khoan
ZaYZZZjZYghi kieu
YZebiYXYXghi la
WXZakcYYZghi lai
WXZbifXbYghi lon
YZeYZdfYWghi luc
aZdZZfXaYghi luong
aZkZZXZaXghi may
XYabiYaaYghi nguoc
WXZahgeVXghi nham
aafZZZYaZghi nhung
cZXYaZhaWghi no
YaZaYYXnXghi nua
XYeXWhdaVghi roi
XaZaiXdYZghi sai
ZbXZYZmXYghi sao
ZaZaZZaiXghi sau
hYYbcXZaZghi them
YYdahYZaXghi thieu
aaYYZZgZaghi thu
WXlTZekVUghi tien
YaYaZjZZZghi trung
YXYYgXfdYghi vo
ZaYZZZdgXghi voi
cfZYXaaaYghtk
cZYYWYZYlghê
QRoWWZlccgi
STkWbYnWbgi .
YYgXaaeaXgi cho
ZahXaZYYbgi chua
ZZYbYaYZigi co
YYWaYegaYgi het
ZZkXZaZbWgi ma
ZZhYZZabYgi nhi
XZiaZaZbXgi o
aakYZZYaXgi roi
ZahfWXXaYgi the
YYhdWYcaWgi vay
bbXVfXbWhgia
ddcZiYWXVgia .
YXZbdZaafgia @car fuel and parts
dWZZYZZaigia @feelings and greetings
gXZZdaZaYgia cai
VgYfdZYZWgia dinh
nUaaXZYbYgia han
YYYYeYhXcgia roi
YjYZYabcVgia su
VlYfdVWXZgiai
ZgbaYabaWgiai #
YgaaZaaaYgiai khuyen
XkZZYaaaXgiai nhi
gZaZYZaaZgiai phau
WWagiYaZXgiai tri
eVbbfVWYfgiam
lUZYTbbbcgiam #
XXaagbbaXgiam $
VeYYeZYYggiam can
gVaZSabbggiam con
XZZbiYaaYgiam khoan
hYZaXbabYgiam tu
jYYZWaZYcgian
ddfYaZYZWgian*
XZiacdXSbgiao
cWXZXbZZjgiao .
VUnfagYWTgiao dich
ZZZZXZZakgiao dien
VWcelWeYVgiao duc
WhabXZbbYgiat #
kVZaYZaaYgiat $
faZZYXaabgiat @clothes and shoes
YgZaVYZafgiat do
diXZYZZZZgiau
gbVWbbZYdgiay
hTaagZabUgiay #
fbZZUcZXegiay $
gXaaZabbXgiay bao
gXabXaabYgiay nham
iWaaYYaaZgie
geXeYWXXbgien*
geXfYWYXbgieng
ggYaXYZYXgieng #
gZZZYYZZcgift $
fWZZZdZaYgift .
agaaYYaaYgift card
jUaabZaaXgift for
VhZacYaaYgift from
fZZZYZabZgift money
dhfYWYYaWgig
WiZaZaabYgig .
ZZiYaaZaYgigs
ZZiZYZaaZgimm*
YZjZYZaaZgimme
cZacUWaahgio
cfYXXZZabgio #
ZfXYVXZZlgio $
XXaeUcdeZgio .
YeYfYZYaagio @receiving money
YZZYaZaaigio cap
aZaXaaYbfgio doi
hWYdYZbbWgio gui
XYXcZYiXegio lam
agXYXZYaegio moi
jWaaZZaaYgio ong
YYdZXZaahgio sang
ZgYXTWfXjgioi
WhaaZabbXgioi $
VVZZXZhakgioi han
dfaaWaacVgioi thieu
hSbWUehYbgion*
iSbWUdhYbgiong
iXabYaaaXgiong #
jXZaZZZbXgiong $
YZaaZagaXgiong duoc
XZZbZgZbZgiong nhau
ZaZaaahZXgiong noi
YgYYcXZaagirl*
ZgYZcXZaagirls
gXaaZaZaZgiu @family
gWaaZaaaZgiu chau
UTeddgSZhgium
bUaXcZaZigium #
VbYYXgZZggium $
RXacfhTZggium .
fWcdWcZZWgium @family
YZZbYZaahgium @times and dates
ZYfZWZZdcgium cai
aabWZYZaggium may
fXaaZaaaYgiuong nam
bQTbdefcZgiup
SVUdffeZdgiup .
XZXeZcYhYgiup anh
YZXbgcYaZgiup chi
aVUZcadedgiup minh
lXYZdXZaYgiup viec
YbZdfZfUXgive
dfaZXYZaXgive $
XYYYlYeaXgive .
VcefUYfYagive me
bYZYYgZZegive the
XdZYgYZZbgivi*
XcZYgYZZbgiving
iZYZVcYYdgiày
bYWVdYbaigiá
XVcdbdVaggiùm
cUWbbcfbZgiúp
gZZdXZZaXgiả
XhYebXYZagiải
hXWbcYYZegiảm
faXYcYbZZgiấy
dfcaUZYZagiặt
hWbZXdYaZgiống
gZcaZaZaWgiỗ
YaacVWcchgiờ
jcZZYbaZUglas*
hWaaYZaaYglass
hXaaZaaaYglasses $
gWZcbaZaXglaz*
fYZdYYaaZglaze
gUZZedZZWglov*
fUZZedaZWgloves
jXaaYZaaYgloves $
hWYdcZZZXglue
gXaaYaaaZglue $
XTXYYjheYgo
aYaZWZkaYgo #
dWZZciYYXgo $
cUWcVdafbgo .
ZaYbaZkYWgo @asking
YZfYYXZhYgo @refunds and paybacks
YZfYYXahYgo back
XYYZXkfXYgo cai
aaZYZYiZXgo dau
ZabYZYkYXgo gi
ZYfWdYfZXgo in
YZXbXlYZago khoan
XYZZhXZfYgo lon
XXbbhZZaZgo nguoc
ZZXfaZZacgo over
YYZaYmYYYgo ra
aaaXaZhZYgo sao
gbYYXZYYegoat
fahXZWYXbgoc
iXaabZZaWgoc #
XXZZYZYdkgod
XYaaZaZbhgod .
ZZZaZZZZggod bless
TSTehfbWjgoes
ZZZYYgZZcgoes .
YYYYXabbjgoes @repairs and services
ZZZZiZaaYgoes in
ZaYiaaZbWgoes on
XYXccZYaggoes to
YZYYhZeaYgoes under
YYYYXabbjgoes up
gXabYZbbYgogg*
fXabYZbbYgoggles
fdYVYZZYfgoi
chXXUXXYlgoi #
gcXZdYfaRgoi $
YXaZZaaahgoi .
kUaaXZadXgoi @family
UgYabYWZigoi @giving money
UhYbYYXZjgoi cho
gWaaZaaaYgoi con
iWaaYaabWgoi tho
bcfYZYZbWgoi tien
hZYeWYaZZgoi ve
eVVfWdXXigoin*
eVVfWdXXigoing
XYYdZaZafgoing @repairs and services
YaZYZcaZggoing to
eVZaYZaafgold*
YddagVgYRgom
ZabZYZhbXgom nhung
WgZYcaabYgom tien
VgaaZaabZgon lay
agUebeWVZgone
XjaaYZaaYgone $
YYZcZZaaggonn*
YYZdYZaaggonna
bhZUVaYYjgood
YZZaaaaYhgood evening
YYZZaZaahgood night
eWXdaYfYagoog*
XcZZXZaZigooo
XXZaZaaZjgooo .
fYWddaZXZgop
iUYXcYZadgop $
gWaaaaabXgop dien
VhYgYYaaZgop lai
hVaaZabbYgop mua
gYaZZZaaZgop quy
YkaZXZabXgop tien
iVZZZcabYgop xe
fdcUWaZYcgot
gWYZYXaahgot #
UlXZfYZYZgot $
ZZbYZZgaXgot .
hWZaaaZaYgot gas
edXYVgXWegot it
kVaaYZabXgot lunch
gWZaaZaaagot one
UjeXZYcaXgot paid
fWaaaZaaYgot robbed
gXZaaZabYgot stung
YjccbdXWRgrab
gVabcZabWgrab #
YfaZYabbYgrab food
agaaXZabYgrab*
gWZYXeXYegram*
dhWdZZXXZgran*
XhbZZZabYgrandad
gYZbYZabYgrandchildren
WhaaYaaZcgrandpa
hWaaYZaaZgrandson
fWaaZaaaYgrandsons
UlZfXYZZXgrant
XgaaZaaaZgrant $
XgaaZaaaZgrant first
YdYfXZeZWgrap*
ZZYgaaZaYgraph
YZZgaaZaYgraph of
XcfZdYZZYgrat*
XcgZdYYZYgratuities
gXaaYZaaZgrave
gXaaYZaaZgrave $
iWYZXYZYhgrea*
gXYZYYZYigreat
XaZZZZZZigreat .
fYaaXaabZgreyhound
gZaaZYaZYgrip*
gWWhgaXXVgroc*
hXVhhXYXVgroceries
hWaYdaaaXgroceries $
feXhWYZZWgroceries .
ahdZYYaZWgroo*
XgdZZZaaXgroom
ZecWaWaXggroup
YYZYYadZhgroup .
gXZaYaaaZguard
XfYaYebYZguest paid
acYZXaZZgguests
egaWYacXXgui
VcZXZhYYfgui #
apYXVWZYbgui $
gXYXcWcYdgui @family
VhZaWYeabgui @hobbies and garden
fVYZfXYaegui ba
gWaaZaabZgui ban
hWaaYaaaYgui do
fXaaZZaaZgui em
XgaaYabbYgui gop
iWZaXYZfYgui hang
gfXZUadZXgui lai
UhZaWYgaagui len
gQaXiXdYagui me
VkiWXXYaagui tien
nSaZWbbbXgui tiet
ecYhaYYZTgui ve
jaZcWZZZXgui vo
fVZYfdZaVgui xe
fcYYXYjYWguid*
ecXYXYkYWguide
YZZZZaiZYguide .
gXYdYZZZYgulp
gXYdYZZZYgulp .
gVaZYeaaYgum
gXZaYaaaZgun
gXZaYaaaZgun $
cUZYhYaZeguon*
cUZYgYaZeguong
fcZaYZaaXguy $
fYaaZZbbYguy .
WibbYZbbXguy @giving money
YfabZZabYguy gave
jWaaYaaaYguys $
bbcZbcVWdgym
iVaaYbbbWgym #
gYZZWZaadgym $
ZZZagaaaYgym to
fYbZebZZVgà
fZaaZZabYgánh
UVjWYYhccgì
fcZYWYdaZgói
ZXWWcWigbgõ
hXaaYaaaYgăng
ZdZZYhZYXgạch
acZZVcZaegạo
eYYYXYZZjgặp
bWZYYZYZmgọi
cfbZbaXaVgởi
beYaWkYWYgỡ
ZbVYZaZajh
baXXUbZZnh #
fdaZdYZaUh $
XVbeWXYYnh .
VhZZYZabdh @receiving money
gXXYUddZeh @times and dates
WhbaZaabXh duoc
hZYZTcYaeh sang
cbVcdZdWbha
aVXdXXfXjha .
VfaaYZaadha @loans and debts
fWZaZbaaYha giang
iYadWYZaYha noi
UmdZYaYbVha tra
geXTdcWbZhad
ZgXYcXZYdhad $
dcYbcbYZUhad a
hYZaZaaaXhad lunch
XgaaZabZXhad my
laZaXYZbVhad to
TgVZYbcUkhaha
UgVaXbeVihaha .
bdbYgdXVWhai
ZaeZWfYZZhai @deleting
gcXXacXYchai @health and units
baXXbcYZghai @times and dates
XgZdYaabXhai bao
YgeZYZYaYhai dau
VecYeZZaYhai gui
ZYZZgZabahai la
YZYbXjZaZhai lan
heaaVYaaWhai nguoi
gWabZZaaZhai ong
ViYZYeabXhai phong
aYZZgZabYhai san
hYaaXaabYhai to
aXZeaafaWhai vo
jWcdbbXYThair
haZZYZaaYhair $
fXaaZaaaZhair @cosmetics and hair
fYaaZaaaYhair trial
fVdXcbYXchaircut
hWYafYaaWhaircut $
ZYZaYaZbhhairdresser
fgZXbUcWbhalf
cgaaXZaaWhalf $
agXbXbYYchalf @times and dates
hZaabZZaWhalf a
XgZZccZZWhalf day
diccUXZbVhalf of
gWaabZZZahalf price
hZXdXYZaahall
fcgYXYZZWhall*
eXgYYZabYhalloween
kaZaXZZbWham
fXaaZaaaZham cau
gXaaZZaaZhammer
adXaZUeVjhan
faYXWaZafhan #
dgYYWYXZehan $
abYXiYXYdhan .
gWeZZZZaWhan bao
bgaaYZaaWhan cai
gcaZXZaaXhan lai
UVYgVZgYjhan muc
hfZZYXZaVhand
ibZZXZaaWhand $
ahaZYaaaWhand .
eeXXVXfYdhand*
XfaaaaabYhanded me
XhaaZaabYhands $
edYXUddbXhang
iWeYXWYZehang #
igYYWYWZahang $
gTfaVbWeahang .
gWZaaZaaahang @shops and brands
gaZaXZZbZhang cho
UjZbZZdZWhang duoc
gXYdaYaaYhang het
XWaZfZZhWhang on
ZZaaZhZYZhang roi
kUZaZZaaZhang shopee
dZYXXXfZfhang thang
WhbaXZbbYhang thanh
XYYYaYhaehang thi
ZiZaYZZaWhang tra
ZdYZZXaZfhang ve
ZjZaXcZaUhang xom
hbaYYZXYdhanh
nVZZWZbbWhanh $
fXaaeZZYYhann*
gYaaZaabXhao
gXaaZaabXhao hao
hVaaZaaaZhap
bbVWWefVghapp*
YfYZYfdXXhappened
bbYaZZfaYhappens
gXYYYYYZhhappy
YZYZaaZahhappy new
gWZYYdYZdhard
YdXeTcUajhas
YYYXYZZdkhas #
ZXWfaZYbehas the
XWXZYeaZkhasn*
XWXZYebZkhasnt
XWYaZYbbjhasnt @giving money
YWXaZYbbjhasnt @wages and income
XWXaZYbbjhasnt paid
ZhVdZeVYahat
gVaYeZbaXhat $
UiZZYgaaWhat dam
dZYYYZYZihate
ZbYZZZZaghate mondays
hZfaWYZaWhau
YZffZWWXehave
YZYXZaZakhave #
WfZYXaZafhave $
YYcZhZZZahave been
XYhiYYVaahave i
XYXXYafdfhave to
ZYdXYXYeghave*
ZYdXYXYeghavent
ZYZZZYbaghavent paid
WSYgWZiaehay
gbYYVZdZbhay #
WXfZZaYaghay $
ZaZiaaZZXhay duong
YYXfYaZbdhay giam
YYYiaaZaXhay lo
YZYZZaZZjhay qua
XZaagaaaXhay was
hYZaZYabYhe $
UXgcYcfWbhe .
ahXbWgZaVhe @giving money
WgZZYYZaehe @loans and debts
YfZaYbaaYhe @refunds and paybacks
WfZaYeaaYhe gave
gWdZZZabXhe moved
YZYXZZaalhe nam
YfZaZZabZhe owed
bYZZaZZafhe was
ciYZaYZaVhead
VkaaXaaaXhead .
WfdYaZZZbheads
fZZabZaaXheadshots
iWZaYaaaYheadshots $
gaZZYZaaYhealth @insurance taxes and fees
faZZYZaaZhealth insurance
gaaaXZaaYhearing
iXZaZZaaYheat
gccbYXYYYheat*
iWaaYaaaXheater
ZfZZZZZYdhehe .
gYZaYYZZdheif*
fXYZYZaaehell
YYYZYYcYlhell*
YYYZYYcYlhello
ZZZaZaZZghello .
ecUVWWrUchelp
YaXXYZnXbhelp .
YYXXYZjZehelp me
dfaaXZaaWhelped
bfZaYZabXhelping
agZZXYZachem
WfZafZZaXhems
ZbVVgbWXkhen
VWZZfZaahhen #
gXaaXZbbYhen $
XfXYXeYYghen .
ZfZaYZaaZhendricks
fcZYWXaYfheo $
hWZdeYZZVheo dat
cgVWdcWZbher
ibYZVdZaXher $
fXZaZZaZcher @gifts and occasions
UiaacYaaXher half
ZacVRYhdfhere
XcZZXZaaghere $
bZcXUUhcehere .
cYYYYZfcbhere @asking
gXaaYaaaYherr*
hXaaYaaaYherring
VbYkQdZadhet
XdYcXZZZghet #
bddWWdgZUhet .
XXZnZZYaYhet @asking
XWafXdYeahet @times and dates
YZWjZcaaXhet @wishing and planning
ZZVnbaabShet bao
YZXjaaZaYhet bn
YWZZZaaaihet han
aZaZYgaZZhet khoan
VYZkcgXZUhet may
YZWlaaabUhet nhieu
adZYYYYYhhet no
faYeYcZXWhet roi
YYhVZYZaghet thang
ZcZgZYZaXhet thay
fWedXWWYghet tien
ZaZZahYZZhet xoa
YXcdXXcXghey
ZaZZZZZZihey .
ZXXYfcXXhhi .
jWabXZabYhic
iXZbYZaaYhic .
XfaaaZabYhiem #
iSZYaZaaehiem $
UjaZZaabYhiem chi
jVaZaabbWhiem nhan
VhaYZeaaXhiem tra
dUbYZZbbfhiem xe
gbbZZZaaWhiem y
WbiXZTacehien
bbhYZXXbZhien ra
YYiXYaYadhien thi
fYWWXcoUYhieu
ZaZZZYkYYhieu .
YZYYXegXdhieu @asking
ZbaZYajYWhieu khong
bZWedgXYVhigh*
aWZZegZZXhighland
fXaaYaaaZhighlands
YeYYYbYXihihi
YeZZYbZYghihi .
hbWYdbXYYhim
jZZaXYabWhim $
TjXafbYZXhim .
YYYaXfaZehims*
ZYYaYfaZfhimself
gXZaYaaaZhing*
bbYfVYcWehinh
jUaZXYZachinh $
XXaaYaaahhip
gYhXadYXUhire
hWaaZabaYhire #
jWZaYZaZYhire $
dfVWZfcXYhis
gWabXabbYhis #
fdYZWfZZVhis $
XgaaZZaaYhis part
WfaaaaaaZhis share
ZZmWZZcYXhist*
ZZlWZZcYXhistory
YiWWYbWbghit
WhZaYZZZdhit #
VfZZXZaZghit $
ccYYXZZZghive
YZZZZaaZghive #
YZYYZckXahiểu
YYZZXZZgfhmm
aaaaZaZfXhmm no
jXaaYaZaXhn
fageYWWXZhnay
dfZZVZZbaho #
hdYZYdZZUho $
YadbagVWaho .
YdYbZfZZYho anh
WYabiXbbYho bot
ZXZZYZaajho ca
XYYZfaZYeho cai
gUZZZZZafho chieu
YYYYjcZZXho e
VfZZXZabeho hang
fadaYYaaXho khach
fWaaaaaaaho quy
gWXZcXYZgho so
WgaaaZabXho thanh
bfaaYYabXho tra
UkaaXZgaVho tro
gZYYXaZadhoa #
iXYZWZaadhoa $
dTfYWYYajhoa .
hVaaZaabZhoa cho
gWaaZZaaYhoa cuc
ZRjWgVhdVhoa don
YkXfbcYYShoa hong
gXaaZaabYhoa qua
hWcZYZZaYhoa xanh
gYZZYeaZXhoach nho
XWYYXXgYnhoai
ZXZZZaZakhoai .
ZkaYShYXahoan
blabWWaZXhoan $
jUZZccZYZhoan lai
VhaaZaaaZhoan phi
TlZZXdaYYhoan thue
XjXYVdYYehoan tien
TlabYYbZZhoan ve
gaacbXWXchoc
gXZdYaaaWhoc #
ccYYWYZaihoc $
YhgfVXYZUhoc .
gXbaZZbZZhoc @giving money
eVaZXaaaghoc @school and books
iVadYaZaWhoc @times and dates
gWdYeYYZYhoc boi
UkXXWZYahhoc bong
iWbaYZbZYhoc cho
hVZZcaaaXhoc dan
YZadgYZZXhoc hanh
ZWZiZaabYhoc ky
aWYYceZYfhoc lai
dVXYdcXZfhoc phi
ZhZcWZZaZhoc sinh
fWZZeaaaXhoc thac
lTZZfYaaVhoc them
gZaaYaZbWhoc tieng
hUZZeZabXhoc ve
fXZZZabbahoc viec
RkgXWcYYbhoc vien
hXhaXYaaWhoi #
hXZZaXZZfhoi $
fXaaZaaaYhoi @drinks
XgbaYaabYhoi @friends and flatmates
fcZYXaabXhoi cho
WiaZYaabYhoi dong
YZYYYYfhYhoi lai
VWbXihYdWhoi nay
gXaaZaaaYhoi nuoc
WegcYYZaWhoi tet
eXfYXYbbYhoi thang
hcZaWZaaXhoi thao
egZaVZZbYhoi truoc
ZdXXWWYnahold
dYZZZYafYhold @repairs and services
ZaaaYYahZhold off
ZZZZZZZkXhold on
ZdaZaZWYfholiday
cXcaYZYZfholiday .
WhaaZaabXholiday pay
acgXccVVahom
bZhWgdXZShom #
YYhZbbZaXhom @receiving money
gVaedcXXVhom @times and dates
XdiYYdZZWhom bua
gZhWbbXYUhom kia
XXigXXVYfhom nao
ddaWcbTVhhom nay
ZadZfebWThom qua
XZhYedYYWhom thu
cdhXYZZbWhom truoc
gXaaZaabXhome to
gdXYWcZZbhome*
gXaaZZbbXhomeless
gXaaZZbbXhomeless guy
edYZYccaVhomestay
hVaaYdaaXhomestay $
aWZldWUYfhon
ZWVieXXYfhon .
aaYhaaYaYhon @asking
bXWhZaYabhon @times and dates
bgZecYXZVhone*
XgaaZZaaYhonesty
XgaaZZaaYhonesty box
XaWWcaagdhong
abZZhYabVhong #
afYXgWYXdhong $
XVcZWXjWjhong .
UkaaYaaaZhong ban
YfYYYZXjXhong can
gWZYYeaaZhong cho
aaZaYYZiZhong ghi
XXZZjgZYWhong phai
gWZZZdaZXhoodie
gXaaZaaaYhoodie $
iXaaYZaaYhoof
gZVbbaWYghop
eTaZXZaahhop #
gYZYafaaUhop $
bcXaXaYZghop @times and dates
gWabZZbbXhop giay
XYZZZZZajhop luc
dWYZbYZaghop sua
jWaaYZaaXhose
gbYaXaaaXhosp*
fcZZXbaaXhospital
XfZZcZaaZhost @family
jVYZeeYZVhost*
iWYZceZZWhostel
hXaaYaaaYhostel $
hWaadZZaXhosting
fWaadZZaYhosting $
ghYYVXYZbhot
gXaaaaaaYhot dog
UmZZZaaaXhot hui
gXaaYabbYhot vit
iVZbYbbbXhotel #
haZaXbaZWhotel $
iWZbZaaaWhotel on
ceWXZXYZhhour
dXZYXZaahhour .
ahWWaXYZghour*
bhWWaWYZghours
cgZZWaabYhours $
bcYYXZZZihours .
VgcYeZaaWhouses
XfaaZZbbYhouses $
VXTkUWmZehow
ZaYXaaiaYhow .
ZaXcaaVZhhow are
abYhZaYaYhow bad
abXXZZkaYhow can
aaYgabXbYhow did
aaWSXXrZbhow do
aaZWaahaXhow does
abZYZZiZXhow i
YYafXYWZhhow many
XXWoYaUbchow much
aaZYZaiZYhow this
YeXWYZqZUhow to
XZWfYYdYghows
aaYgaaYZZhows my
ZgZZXZZZdhoà
YYZYZZeZhhoài
aiaZUfYVbhoàn
bSfXbXdcchoá
ceXXVfXXghpg
ffZaXZZaWhpg $
iWabXaabXhpg gia
aXlWddWZWhqua
cgYYYYZZchrs
XfZZYaaabhrs .
XhaadZZZXhsg
eYUecdiVThu
hbaZXYZaYhu $
ZiYhWYYaXhu .
abYgYaYbYhu giao
ZaXYZakbXhu la
YfZZWdYZdhu mam
dWeXhcYZVhu tieu
YWYZZeZZihua
jYZaYZaZYhuc
fZYXXXYZjhuhu
hVZZYYaZfhuhu .
cgaaabaUXhui
clZZXYZaWhui $
kVcYZZabWhui thang
XhfZYYYZYhull
afaaYZaaYhund*
djXYWZXXehung
ibZaYZaaWhung $
bfaaYZaaXhung @giving money
dWZZXZZahhung con
WjaaYabaWhung tra
eYZZZZYZghung*
dbUZhViWWhuon*
dbUahViWWhuong
hcbZWaZZXhuong #
YZZYYanZYhuong dan
gWbaYaZbZhuong duong
WWWdmYeaWhuong thu
hbWXZbYYehut
gXZaeZZaWhut bui
fXaaYaaaYhut ham
bhWbbXdZVhuu
WjaZXaaaZhuu $
XiaZXaabZhuu cua
XhZYYabbZhuu thang
XWTWXmVsXhuy
WbXXWWXpfhuy .
XXXZWlabchuy @deleting
XYYbWkacZhuy @tools and materials
YYZaYaZjYhuy bo
XYYaXjZeXhuy cai
ZaZaYVZlYhuy di
ZZXaZjbXZhuy giao
XXXbWnaaZhuy khoan
ZaZZYXYlZhuy lenh
ZZaaZfaYZhuy roi
aZXYWbaZkhuye*
fXaaZaaaYhuyen $
ZVZZXZbalhuyet
cXYYYZaaihuyet ap
YXZZYabahhuyết
bYWZUgXgchuỷ
cfabWZaZYhv
fXaaZaaaYhygi*
UhYdXeYZbhát
WgZaXcaZchãng
YVcWcXdcfhông
hWZZbbZZYhút
ZcVfcZhYVhũ
gVZZXYZafhơi
YYaibYXabhơn
gXZaXbZabhư
ZfYcbZZaXhưu
fcaaWZYaahương
bYZYYaiZYhướng
WaXcgZdZXhưởng
aXZbZXeXghạn
iVaZaZabXhạt
XYXdcYfZahả
cYYZWbZZghẹn
YZZfUcabdhết
aWZZZZaahhọp
hXabYcaZWhỏng
WjaaZaZbXhốt
UiaaYZeaXhỗ
ffaZWaaaWhội
bYXZacYjWhủy
bbYfZaZaYi actually
ZZfVYZiZXi add
ZZeYbfXYYi added
ZZgWZZcaZi already
abYXZaiaYi ask
aZZfaaXaZi average
YZZaaZabfi book
ccibdVXZTi bought
dYiaVXXZci buy
XefaYYfYVi can
gZWZYacYci cant
abcYXaiYWi change
ZbXibYXaZi clear
aZZYZZabgi could
YZbdZZgXYi do
aaZfaaYaYi doing
XdaWVdfdYi dont
aZVkabXbXi earn
aaXXaagaZi find
iTgWcaYaWi gave
XddXXWbZii get
gYYeYZZaYi give
YZXfYYYahi go
eZYYYZYZhi hate
caacUaZZei have
YZbXWfcfXi just
aXZYZYabii left
UieYdaXZYi lent
aZgWaXfZXi log
YdYfZZfaUi make
gaXaXdZdWi mean
ZaYYkYWfWi meant
ZYabWYhdZi need
ZaZaagaYYi never
abXfbbZZXi over
eVZZXYZbji owe
jZYZZZZbYi owed
iXdbabYYUi paid
kWcdXYZbVi pay
ZTebgegXSi put
XZZaZaabgi ran
YgZaZaZbZi receive
XfZaYfZZYi returned
YXYYjYYdbi said
aaWgabXaai save
ZbZZYZjZXi say
ZahVYYgaYi see
YffWZacaXi sell
eWXddYfZTi send
cZdfaZVaYi spend
ZbYgaaYbXi spending
eYegYZYaUi spent
bZaZZZgaXi tell
abYYZaiZYi type
YYeYffYaWi typed
bbZZaYgZZi undo
ZZbcYZgZWi use
YdbYXdUedi was
ZbZaZZYgai will
YYZaZZYbgi win
ZYYYgdZaZi wish
YZcXdajYVi write
WXYZjcdaXi wrote
eeZZWdcZUice
jXaZZZaaXice $
cXZaYiZXYiclo*
cXZaYiZXYicloud
cYabYfZYZicloud $
gVYbbdZdVid
ZTdcTVhXkif
ZWbcWXgYgif @asking
fYZZZZabYif @giving money
aWbcWWgYgif i
ZZZZYWZnXigno*
ZaZaYWZnXignore
aaZaZYZiZignore .
ZZZaZYZiYignore me
aaZaYWaiZignore that
hWaaZaabXikea
fXaaaaaaYikea .
WYXXWcYkgill
ZaZaZZZgYill do
UaSUYZicmim
XfZZYaYafim #
WdZZXYdafim $
ZZZZYafdXim @correcting
bcZZYYXXjim @feelings and greetings
ZaZZaaiZWim new
ZZZZZZZagim so
aaaaaZZfWim still
bbceTVbXhin #
alafWUWYcin $
aaaeeWdYUin @asking
ZZYYfYYadin @buying
YYYZZdZahin @deleting
ZheYXZaaWin @games music and films
gXZcXZabYin @gifts and occasions
XYXcgYYaein @giving money
afaaYZaaXin @hobbies and garden
YTjeWcZXbin @times and dates
WiYdYZZaXin @wages and income
dWaVgXcZdin @weather and sport results
YgVdbXaYdin a
iWaaZZaaXin anh
ZYgYZbYacin april
ZXdYZZaafin at
ZYgdZZZaXin august
iWaaYbaaYin de
XYYcbaYagin dollars
ZYcXgYYZdin euros
hWZaYabbZin fees
bffWbZaZUin for
YXfVYdcYfin here
affZWWZYain it
XZfbYZZacin june
WhZaZaaaZin law
XfaaZaaaYin lottery
XXhcXXZaein march
aZXYaafbain money
ZiWaVYYcein my
ZaZZgZZaZin necessities
YYgbaZaaYin november
YXgdYZYabin october
eYdYXagYXin one
YYjYYiXZVin there
XhZcYaZaYin tips
aaYZZfaaZin twice
XZYjZZaaZin vs
eVZZdYZZginch
iXaaWaaZZinch $
YXdfhbeVRinco*
YXcfhYfWRincome
VgZYeZZbYincome $
WUZdjbgXVincome .
aYXgZaZbaincome by
YYcfZZZbZincome for
XkfWWZXbZincome list
ZYZZgYcaZincome not
jVZZXaabaincome tax
YYhXXfYZZincomes
gXYdZaZaXindi*
fYZaZaaaYinha*
gYZaZaaaYinhaler
YhaaZZaaZinhe*
hXadYZZaXink
fYaaYaaaZink $
YiZZXcZZYinsi*
XiaaXcaZXinsisted
fXfZYZZaYinsp*
gYZaYZbbYinspection
iWVVgchVWinst*
kUZaXeZaWinstalment
gXaaZaabYinstalment #
iWaaYZabXinstalment $
cYXYhbbYYinstead
XZXYhcaYcinstead .
eZZZeYdaVinstead of
YaZZZZkZYinstructions
fbZaYZaaYinsulin
oUZZXZbbWinsurance $
TjaaaYbbZinsurance paid
cgaXTabYdinte*
biZbYZabVinterest
XjaaYaaaWinterest $
XgZaZZabZinterest .
iYcXXdbZUinternet
kVZaYZabXinternet $
aaZaXYZaiinterview
hXUecVeVbinto
jXYeXZZaXinto the
hWZbeZZZXinve*
bYYYYZcYhinvi*
YZZYZZbZiinvite
TfcVYZZbhinvo*
TgUWZbabiinvoice
TgWYdcZZdinvoice #
XZZaYZbaiinvoice $
XjZaZYaaYinvoice paid
ZYgZaZZaZinvoices
agaaXaaaXip
aWZaYaaahipad
daYYcYXZgipho*
dZYYcYXZgiphone
gbZaWZYaciphone #
hXaaYbaaXiron
UVTWfafbmis
acWVaYWZpis #
VWYWmWXZkis $
YYZZfZYhXis .
gVWXcZeYeis a
YXZZYZabjis at
YZYZYaZbiis due
XYXYgZfZais for
VfXXZedZais in
YZVdXbfWhis it
adXfZaXaais my
ZZaZZZaafis out
XZcbXajYXis there
aaWdZZhYXis this
ZZaZZZZbgis too
YZaahdZYYis wrong
hcZZXZZaXisa
WWWXejXccisnt
YUWVegaiZit
fbYZkWYYVit $
YXaVYgWhcit .
bbXXhXcdWit @asking
YYZacVbfcit @correcting
aZaZaZgaYit @places
YYXfcfXYbit @receiving money
ccVZZgZeVit @times and dates
WYXYacdfbit @wishing and planning
YZYYZehZXit @work done for others
aZZZdZXhYit as
YZYdYZcfYit be
XYdZfbZaXit from
ZZZZcYZhYit go
YYZZfZXhXit is
abaaaZZfYit later
WdZZXlaZWit off
YaZZgaaaZit on
YbYYWkZfVit out
abZZYagaXit possible
gXZeZZYaYit this
XYXajabXbit to
ZZZaZiaZYit twice
ZbZYZagZYit understand
cbXXiaaXZit was
aZaZaZgaYit work
fWfYZYZaYitem*
fWfYZZZaYitems
XXSXmdYbeits
XXZafZZZfits #
WYZZoXZXcits $
YZZYWeZgcits @feelings and greetings
eYYfWYYgXits @insurance taxes and fees
ZZZZYZZZiits @weather and sport results
dZaZfYYaZits an
ZZZZYZaZhits only
ZZZZZZbagits raining
WYhWeWXddive
YXnXXXgZXj
YYiYZYeZYj .
gXaaZaaaYjab
ccbXWdXXgjack*
dbcXVdXXfjacket
geZaYZabUjacket $
YYabaZaafjacket for
aYaaWYabgjacket was
ZgZZcZaaWjam
bXfiWYYZZjan
YZdfXaaaYjan to
VafebaaVZjanu*
VafecZaWZjanuary
YXiddXXXajanuary .
ggXXXXhZUjar
ahZZYZaaYjar $
hYZYXZgaWjar .
beWWdXiYXjars
ZaYZZZhZZjars .
WgaaZaabYjars at
gZaaYZaaYjen $
hXZaYcaaYjio
dbWXccXXgjo
WgaaZZabYjo sent
TecadcUYejob
ajYYVXZadjob $
ZaWXfXXchjob .
XgZaZZbbZjob paid
aYlZYYcZWjobs
ZYiXaZaaZjobs this
eXYXYdXbfjoke
gVaabZaaYjord*
iYaaZZZZYjudg*
iYaaZZZZYjudge
gYaaaaaZYjudge .
gWZaYYaZejuic*
hXaaYZaaajuice
hXaaYaaaYjuice $
fXfhZWWXYjuly
dVdgaXYYbjuly .
WaghZWWYcjune
bYhfbYYYUjune .
fcZaYZaaYjuni*
XhaaYaaaYjury
XhZaYaaaZjury duty
fVaUddcdWjust
aaXZZhYYajust added
hXZZZZbbYjust paid
YYfZfbZYYjust the
dedaUYaaYk #
fVYadYhWZk .
XgZZZZfZXk biet
ZaaaZYYiYk can
YZYYZgbeXk co
XXbbgabbYk con
YYabjZYZYk dau
YZaachaXXk di
ZaZaZXZhYk ghi
jWbbUabbXk khuyen
iWbbXabbVk ly
gZbafYYYWk ma
ZZZabYhYYk nhe
WXYZhfYdWk phai
hVaaXaaZbk run
VYbakZbaXk thanh
gXabXZbaYk thoi
gXabYaaaXk tv
gbZZXfZZWkara*
fVaaXfaZYkaraoke $
bYkdRXXiWke
gYZZYZbbZke $
aYfYaaaaZke cac
ZZYZZZbYjke chuyen
aahXbZZaYke coi
ZaYZYYakYke di
ZajWZZZaZke het
fXYZXeaZbke hoach
XgaaYaaaZke logo
ZZeZZYYjWke no
ZakVaYaaYke ra
XYchaaYbWke thang
ZZYeYafZYke theo
ZZiVZaabZke tien
fXaaZaaaZkebab $
adUUZdgeYkeep
YhaaXZYgXkeep it
YYZYXcYYlkeep*
ZYZZYYZZlkeeps
WhaaXZbbYkem #
ddZYfXZaWkem $
WgaaZaaaZkem be
WaZcXXYfhkenh
gecbTeZYSkeo
ieZZXXaaXkeo $
WfaaZYaaZkeo @giving money
ceZZeYZaVkep
bYYgaUYaeket
geaYXYbaXket $
ZaZhaaZZXket nam
cXaVYXVfkkeu
YZYZYaaaikeu @travel
YYXZZaZaikeu tui
gVecWWYYfkev
gbeXYYXYakey
fXaaaZabYkey $
feZZXaaaXkeys
gXaaZZaaYkeys $
eWZYXaaafkg #
jXaaeaabPkg $
WibbXbbbWkg ban
TXaaXaaamkg gao
YZaZZZbZgkg roi
egdYWYaZWkh
afaadYfXTkhac
ffYaXYabWkhac $
YYXcZZhbZkhac @alcohol and going out
ZYXcZZhbZkhac nhau
hfZaUYbaVkhach $
XegYZZaaXkhach .
XiZbZXaaYkhach bo
YYaaZgaaZkhach bom
iWaacZaaXkhach che
XWeZXaYffkhach chua
WiZbXZbbYkhach chuyen
ViZbZZaaYkhach ck
WhZbZZaaYkhach coc
agZbYXaaYkhach den
UhabeYbZXkhach di
VgbbYdbbWkhach doan
VhbbZaabXkhach du
VjabYZbaXkhach dua
ZcXYZahaYkhach duoc
XUabZabajkhach hen
dTZaegZbVkhach huy
UhZZYaZZgkhach lam
UlabYZabXkhach lay
WYabgaabXkhach o
cjYXWXhZWkhach quen
hXbYfWYXckhach san
VieeXYZaVkhach tay
afZaXZbbXkhach thue
VeZbgZaaXkhach tip
XfbZddbZTkhach tra
fWaaYaaaYkhach ve
aaaaYZZhYkhach vo
gXaaZZabYkham $
fXaaZZaaYkham mat
hVYeYeZaWkham thai
gbXYZYWXikhan
hWZaZdZaXkhang luc
VVZafZbbgkhat
cYXXbWfXhkhau
gWZZYZaadkhau #
iXZaYaabXkhau trang
ZWcbZVXbjkhi
XXZaYaZbikhi @giving money
XYaYZabbhkhi @groceries
XZgWYZVefkhi nao
XYaYZbbbhkhi tieu
XhaaZaaaYkhic*
XgaaZaaaYkhich
haVXVZeWgkho
ZhaaWabbWkho #
pSaZbXZaXkho $
fWaaYXZagkho .
jZZZSceXYkhoa
iWaaZaabYkhoa #
lVZaYZabXkhoa $
XgZaadZaXkhoa .
jWZZZZdaWkhoa @school and books
WZaZZYeZgkhoa @subscriptions
WZaZZYeYhkhoa app
VgaaaZaaakhoa duoi
iWbbZaZbWkhoa tieng
VWhWffbaVkhoa*
hWabZYbbakhoac cho
icZZWYaaYkhoai
gXaaYZaaZkhoai lang
TXhWgfbaUkhoan
bXVXdaeXfkhoan #
TggaaiWVWkhoan $
VdWXXXecjkhoan .
YYaZfdZYYkhoan an
ZZfYdYaaYkhoan ca
dWhTUggZWkhoan chi
fWdZXdbYYkhoan cho
ZZjaWWdZYkhoan co
aaYZXdhYYkhoan cu
XXeZieWXXkhoan cuoi
YabaXaYhakhoan da
ZYaZahZZZkhoan dau
aaYaXYZgakhoan de
YYgZYbaaZkhoan di
XYZYmfVaVkhoan do
abYbYWYiakhoan dung
ZZhbYXYabkhoan duoi
ZZhWcdXZYkhoan gan
abYaYbYfakhoan ghi
aagbYXYaakhoan gi
gYZbaZaYZkhoan gieng
YZZbXhaZakhoan hoa
XZbZgcZYYkhoan hoc
ZaafZfYWYkhoan hoi
ZZeXZcfZXkhoan hom
ZahZYcYZYkhoan moi
ZanhVYSaVkhoan nao
ZaWZicYYakhoan nay
aZfYabaZYkhoan no
WZZbgaaZakhoan sieu
YZgaYdYYakhoan sua
XWlTbfeZWkhoan thu
cagYZbYZXkhoan tien
VbfZcaeWYkhoan tra
ZYhZZZZaakhoan tren
YfgYXbYZYkhoan tu
YgZaYfZZYkhoan vay
YZdYfbZYakhoan ve
YZZZkeZUYkhoan vua
fWWhXWYZfkhoang
eXZZYYaafkhoang $
ZaYgaaabXkhoang may
aWYYVYajhkhoc
hbXWYYXXkkhoe
ZZTTVhYqZkhoi
lXbbXZZZYkhoi $
XYZYZZYrWkhoi .
YZWYYgbcdkhoi @asking
XjbbWZbYYkhoi @refunds and paybacks
WXZZegYfXkhoi @wishing and planning
aaXZagZYakhoi danh
YZZZYXZhekhoi di
YaZaXcYhZkhoi ghi
aaZaZYZgZkhoi luu
ZXaaYjaZZkhoi so
WjbbWZcYYkhoi thoi
XYaZffaYYkhoi tinh
aZaZZfbZYkhoi ton
afaaYaaaXkhom
WSWYcbfgdkhon*
XSWYbcfgckhong
dXaZlYYYWkhong $
VVagSVjbhkhong .
baYYZZiaWkhong ?
aYaZaaiZWkhong a
bYZYZYcZfkhong ban
abZZZZWkWkhong can
aaaaZZhZWkhong chau
XZZZbZYZikhong cho
aaYZXhXXgkhong co
jYaaYaYZYkhong day
ZZZaZZXZikhong de
aYXfZYjYVkhong em
abYaYXXlYkhong ghi
ZaZZYejWXkhong hieu
aaZYZZYkYkhong luu
VYYaajYWgkhong mua
WZZamaWhRkhong phai
XYdfXYbXdkhong ta
jWZaZZabXkhong tra
fWYfceXYWkhop
hYXZWdcYakhoá
bfYaYYZaZkhoán
WYhYffbUXkhoản
fXZYZZYYfkhoẻ
eVaZaYaZgkhu
fdaXbXdZUkhuy*
geaZUaaaWkhuyen
gYZZZaaaZkhuyen hoc
XhaaYaaaYkhuyen khich
gcabUaaaXkhuyen mai
YYZZXZagekhóc
gaZbXYZaakhô
XVYZacdedkhông
fbaacYaZWkhăn
dXZZXZdYfkhẩu
aZXYVeYmXkhỏi
bfaaXabbWki #
aYXecXYZfki nay
XVeTfhVcbkia
YZeZXgaaXkia di
fWZYYZaZfkick*
fWZZYZaaekicked
gZaaYVZadkids
ceZYVaaadkids $
XgWebXXYekids .
cXfZZZaaYkids in
cdefdXUWXkiem
heXXTYaZekiem $
aXYXiaZZdkiem .
XYaZgaabYkiem dai
abYfabYaXkiem dc
YcXjZaZbVkiem duoc
gVeVXcYZekiem tra
fcYXVYZagkien
iVZeXZaaXkien*
iVZeXaaaWkieng
XdVXXboXakieu
aaYaZagaXkieu @asking
XfaZZYhZXkieu @giving money
ZZXaYYnZXkieu gi
XbXYalYYbkill
YXZZYkaaYkill the
fXaZZaabZkiln
baYYYZaZhkilo*
baYYYZaZhkilos
XYaaZaaafkilos .
hbZXfcYYTkim
heZaWYZaXkim $
ZZdZgXZaYkim .
hWaaYaabZkim chi
WheXYYZZbkin
gXYYYYcZekind
YXZYfaZfXkindly
ZaZaYaagZkindly @deleting
ceZYcVbXckinh
iWaaZaaaYkinh can
XaaZfaabYkinh doanh
XfdZbYaaXkiot
kWaaYZaaXkit
hXaaYaaaYkit $
ZfXddYYZYkitchen
XbdfYYYaZkiếm
gXcWYaZZdkiểm
ZZYZZZiZbkiểu
ddYcfYYYVkiệm
XZZZYeZYhkkk
XZZZYeZYhkkk .
hTYbXZZZhkm
fXaaaabaXkm $
fWZZYZaZgkm .
XYZaaaaafkm today
eWZZYZaafknee
eYYZYZZZhknee*
dWZZZZaafknif*
dWZZZZaafknife
aeYYhWZdVknoc*
YXaahZbbYknock
QQXcdahheko
XYaZiYYYfko $
RSejVVmVhko .
XYYaXfXdfko @buying
YeZZYbXiWko @wishing and planning
eaZZYYjWXko biet
ZaaZYYYkYko can
ZZXYWfcebko co
aaaaYYYiYko ghi
XgabWdaZYko lay
ZZZZYaXmXko luu
XYZaXgZZfko mua
VYZYmeWfTko phai
XgZZYabbZkoi
jXZaYZZaYkopi
gXZZZeZZYkota
YiaaXaaaYkowa*
WcYYfZZZdkpi
lVaZYZbbXktx
hXaZZZaaZktx $
iWbZXbbbYkwh
ecYaVabXeky
cgYhWYZbTky #
ifZZWZaaSky $
WcYZYZYakky .
VWfYYZZalky roi
dVaaXZaafky thit
aVYeXZZahky truoc
hVYbfYZZXky tuc
XcZeYfYaWky yeu
cWieYZbYVkê
bYbXYYXdgkêu
aXZYZaZZhkẹt
acYfXZcYYkết
ZZZaZZZjXkệ
cZcdVaaZckỳ
kYZZUYcZbl
fWaaZaabYl #
nVaaXaaaWl $
UTdYnYeWala
VbdXkYcZUla #
ZXVXrWfZUla $
ZZfZXgYZYla .
WWfbWWgZhla @asking
XZeafWZbYla @buying
ZYYZfZaadla @gifts and occasions
YYZXhfZZYla @groceries
YWbehaXYZla @times and dates
cZXZkXYZZla @wages and income
ZaVbXaWblla bao
aagXXYcbYla cai
aaaafZaZYla chi
XXbXifZaWla cua
bbaagZYZXla do
gXbaXabaYla e
XYjfSWjZUla gi
YZZfiWZaWla hom
abhXXYZbala khoan
ZYVjWZYbgla may
XZdafXZbYla mua
ZZYZdZZafla mung
ZYgYfXaaXla ngay
YgabZXaaYla qua
ZaYXXalbXla sao
aZXZmWYZZla thu
ZYYZibZaXla tien
dVYahZZdWlabe*
XgaZZaaaYlabor
XgaZZaaaYlabor $
gbYdYZZZXlabour
iWaabZaaXlac $
VbZYfYYaflac .
gWaaZZaaYlad $
gYaaYZaaYladder $
WfaadZaaXladi*
WgaaeZaaWladies
jWaaYZabYlads
chYZacZZVlady
fXZZdaaaXlaho*
fXZZdaaaXlahore
ZcabeXZdVlai
cZaVecWWglai #
bkXWkVXXXlai $
aRefcZYkRlai .
fcZZYZbaYlai @buying
YYdahYYZYlai @deleting
eZgZYZYZYlai @groceries
gaZdYZZaXlai @places
XiXgYbXZWlai @receiving money
ZaWjabZaWlai bao
faagYYZYYlai bo
jVZaXZaaZlai chi
gacYcXZZXlai cho
aahYaaXaYlai coi
XdZZgYZZblai con
ZaYZZZZhZlai da
ZYYfbXYfYlai di
hWYZfZZaYlai dong
WgWgYZgYVlai duoc
YYdZhZbZXlai giup
VjaZYaaaZlai gui
ZZfYZcZZZlai hoi
ZaiXdZYZXlai hom
XXdZheYXYlai khoan
YYaajZYZXlai la
ZYXiZZcZYlai lo
mWbbUbaYXlai mai
VfhgWYWZXlai may
fVdYeYZZYlai ngay
YZaagaaaXlai nha
YXYZfkZYYlai roi
fWZdXXafXlai sau
ViYXfYYZclai so
XXYWabZbllai suat
WhcZZZaaZlai t
iUZZXahaXlai thang
hYZYYZfYXlai the
SleWfbYZVlai tien
UlaYWabbYlai tiet
VhaaZaaaZlai trai
aaZYaYgYalai tu
iXWdabXXblai vay
WkaZXaaaYlai ve
iWXXcaeeUlai xe
cdXYTWiaclam
bgYXaZWZelam #
gfZZXZZaWlam $
cVWcdXYXllam .
VeXWWXpcZlam @asking
cYWeZZhZVlam @receiving money
YfbaZaZaYlam do
YaWeaZiZVlam duoc
XXWXZYmfZlam gi
ZiaaZZZaWlam ho
kYXXWXffWlam lai
fXddZZYaXlam nha
ZZaZZYYkXlam nua
WWZagfYZalam on
hXaaZaaaYlam qua
gWZaZZdaYlam rang
hWZZYYYXilam roi
YYXXXYoZdlam sao
aZYXYakZXlam the
QljfVZXaWlam them
hVaaZdZZYlam toc
mUbaYZZbYlam vo
XfZZZdaaYlambs
XZlQdgZValan
fdUYfUXYflan $
ZSfWkdWXdlan .
YZYaYhabalan @bills phone and internet
fYfZWYZaYlan @buying
TifZXfYZWlan @giving money
aYfZZZdaYlan @receiving money
YYZbYhaaZlan bo
XefYZZZaYlan cho
ZakYZZYbXlan cuoi
eYXZYYiZalan dau
WXhYYXaaglan di
YYhZYXZaflan do
YZabXhaaZlan kia
YZgaZZaaYlan mua
aagYaZYaYlan nao
ZYgYZcaaZlan r
YWkXYeYbXlan roi
YZYaYhZaalan tien
VkcaXYabYlan tra
aaZbYgYZZlan xoa
ahXXXZYZgland*
WkaZYaabXlanded
XgaZZaabYlanded $
gXaaYaabYlandlord $
XfaaZaaaYlandlord gave
fYXZbbXZclang
gWabYZbbYlang #
gabaWZabWlang $
hXXYWYdXhlang*
dXZYWZdYilanguage
YaabXaXZjlanguage to
ZfaXYZWcglanh
haZYXYaZclanh #
eYWXZeZZflanh $
WgbaYabaYlanh cho
TkXgWYZZblanh luong
ViaZZaaaYlanh tien
gaZWZdXYclao
eXZagYaZXlao $
UdXYcebXelap
VgaaXZaaclap may
hYbaWabbXlaptop #
jVaaWabbXlaptop cho
hXZaaZaaYlase*
hXaaaZaaYlaser
fYZaaaaaZlaser tag
fWaaYaaaalashes $
WVfcefYXXlast
SYkeTcXXglast #
abbbaiVVYlast .
ZbYZffYYYlast entry
ZaZYjYZaXlast friday
cZceeVfZSlast month
dbaaVcWYelast night
YXdXliXVVlast one
aafXaZabYlast pay
ZafaXcYZZlast three
ZYgYXYZaflast time
YYcdXfYaXlast two
dVedebbWSlast week
aYiXZZbaYlast weekend
XfWeacZaYlast weeks
ZXbXaVVlelat
kVaaXbbaWlat #
XYdYXYYielat .
ZZZZYYZkXlat nua
bcTadYXbflate
ZbXYeYZYhlate .
aWfVWYbiblate*
dXVWXadjalater
dXWWXaciblater .
iVaZcYaaXlatt*
hWZZdYaaYlatte
fYaaZaaaZlatte $
jfWWXbbWYlau
cgaaXYabXlau #
maaZXYZZWlau $
gXbaXabaYlau ga
gcYYYYZZdlaun*
gXZaZaaaYlaundry $
dhZZXYaaXlaw
WgaaZaaaZlawns
hXdZXZaaYlawy*
gXdZXZaaYlawyer
cicVYeZTZlay
coXZaWYbSlay $
WeaaXgaZYlay .
ccfYYdXYWlay @asking
WhabYaaaYlay cong
ZZYZZgYYelay dau
TfeXbWfWdlay lai
aYfXfZZbXlay rau
ZYYZYgZaelay tien
ZgZaYYZbYlay ve
fYeYZaZaYlaya*
fYfXZaZaYlayaway
gXdZXZaaXlayo*
afaaYZaaZlaza*
afZaYZaaZlazada
hWaaXaaaYlb $
fXaaYaaaYlbs $
cZWebeZVble
afebWYcaVle #
eYYYfYdaWle $
WbdaXfXXele .
ZaYgZabbWle @savings and investments
ZaZgZabbXle tiet
fXaaZaaaZlead $
YfZYXZZaelease
abUYXVWqeleav*
abVaYWXqXleave
XYZaXYZqWleave it
ZZaaYXajYleave that
VgZZWYaYkleaves
UfZZXZaYjleaves $
kWaaYaaaYleaving
jXaZYaZaYleaving do
fcaaYZaaXled
gXaaYYabZled #
ahZZYZaaYlee
bfTkZYVWdleft
bgaaYZaaXleft $
XXXjXYYZileft .
fZYfZZZbWleft @times and dates
acaZgZZaWleft a
XlaZYZaaWleft me
jWaZZabbWleft my
WhaaZZabZleft*
XhaaZZabZleftover
faaaZZaaYlega*
gXaaYZabZlegg*
gXaaZaaaYlegi*
gXaaZZaaYlegion
hYaaZZaaZlema*
hYaaZZaaZlemak
gYaaZZaaZlemak .
WhaacZaaWlemonade
dXZZYZaaglemons
TaUagYdWklen
dWZYWeYaflen #
QWYXmWYaolen $
XdXYXdgYalen .
aaYYaZYaglen @asking
WgbaZaabYlen ban
abaYZaWZglen duoc
WhZeXeZZVlen lai
kXXVXUZgglength 0
gcYYXWYZflength 1
gXaaZaabYlengths
YYXXWbimVlenh
ZZaaZXYjZlenh .
ZaYYYYfgXlenh @asking
gWYZebZZWlens
fXaaZaaaYlens #
fYaaZaaaYlens*
fYaaZaaaYlenses
hdcaabWYTlent
WhZaZYabalent him
fXaaaaaaYlent tom
dbbXXaXYfleo
hXaaYZaaYleo $
cgWXbbYZalesson
iZZaXaabXlesson $
ZcfUXZVhdlet
YZYZbYZjYlet it
UahVXdXdflet me
WZXXdWWhjlets
ZaaaYaZiXlets @correcting
XbZZXZaZjlets gooo
ZaaaYaYiYlets not
bbXXWbcZflett*
bYYZYbaahletter
hVZZYaZZeleve*
hWaZYaZZdlevel
hWZZYaZZdlevel #
ZfZWacZZali
ZfbWabZZali xi
egZZWYaaXlibr*
dgZZXZaaXlibrary
hWaaYabbZlibrary $
hXabYZbaXlibrary fine
mVZdYZZaWlice*
lWZdXZZaWlicence
kXaaXZaaXlicence $
gWaaZaaaYlicense
YchSbebWblich
ZgZbZaZbXlich #
eaZZXfZZXlich $
fXZaYaaablich da
WWkUYaeZclich su
eUbfgYYZVlidl
jWZZYaaaZlidl $
hWaaYaaaYlids $
ZfdZYZaaWlien quan
YYnaZYYaXliet
YYnaaYYaWliet ke
dgZaYYYbXlieu $
baZZXYZZilife
icYYXYYZclife*
jXWXbbXadligh*
hYXXcbXaalight
fXaacZaaXlight @bills phone and internet
iXaaZaaaXlightroom
dWXcaaZXhlike
WYaaZaaahlike $
UVZcVYfYolimi*
UVZcVYfYplimit
WXaZYZYZolimit $
YYbZYaZailimit of
dcYZXYYZgline*
dVZafZbZZlinh $
jXZaYZaaYlini*
iXaaYZaaYlining
eXYZYZfZclink
iYZaZZaaYlip
gdZZXZZaYlisa
gaZaYZaaZlisa $
aYhYYZZaclisb*
ZYhYYZZadlisbon
ZbrPSfdXYlist
hjVXWZYbYlist $
XXiVYifYVlist .
ZahYaZZZZlist all
ZafZZZZbZlist everything
ZZhXYZcbXlist for
ZYkXaaYbZlist my
ZZfWaZgaXlist of
ZXiZaZYbZlist the
ZafYaaYaZlist what
gcVdaVcXalit
haYZgZYaTlit $
bdYgVYXZdlit .
geWcUXcZalitt*
fXaaZZaaYlitter $
dfXcVXcZalittle
hWZbYaZbYlittle ones
hWaaYaabZlittmann
XiWcVXXZilive
YYZZaaaaglive at
XfZZYZaadlive toi
ZgYYeZZZXlivery
YZiZaZZaXliệt
ebRjQdbablo
jbYeWXYZWlo $
UdXeYdcYblo .
aXXlZaXZalo @asking
ZaaZXfeXZlo @correcting
WhXeZZYaYlo @times and dates
bbXlbYYYWlo @wishing and planning
ZbXjaZZZXlo chua
ZaZZXgeYYlo ghi
gXZZZiYYXlo tay
bcXYdceYUloa
dWaafZaaYloa $
dfWWZaXWhload
gaZaYZaaYload*
YbXYVliXUloai
aaXaYgaZaloai @deleting
aaYaYgZZaloai khoan
jWaaXZaaXloan $
XgaaZaabZloan came
WgZZZcabXloan from
XgacZaZaXloan in
iVaaZZabZloan payment
fXaaZaaaZloan repayment
cZZZYZYaflobs*
fdhWXaWXZloc
ZZgaZYaaaloc cac
fUZaYZabeloc nuoc
aagZZYZaZloc ra
gZZYYZeaYloca*
kdYZWbZZVlock*
lWZaYZZaXlocker
hXaaZZaaYlocker $
hWZaYcaaYlocksmith
XiYgXYaaWlodg*
YhYfXYaaXlodger
XgYcYaaaYlodgers
eWfUUXfaglog
hZZbZXaaYlog $
ZaeYZZYYhlog in
ZaZaaYZXklog me
YXgYZedYXlog the
gXaaYabaZlogitech
agYZXZZadlogo
cgYeYYZZXlogs
YgYmSUZXeloi
dgXXWXYZiloi $
YgZgXYZaXloi .
ecZhXYYaVloi @asking
YeXfaZabWloi @receiving money
ZcYfaaabWloi duoc
YYZiaaZaYloi hay
YYXhZZgbVloi lo
YXciZZaaWloi may
ZZXiZaabXloi nhieu
XheYYYaaWloi ra
ZdXeZdZUclol
ZXcWicUfXlon
gaZacYaZWlon #
ccZakXZXTlon $
YZdYhWZYdlon .
cXdZdYXYflon ban
eZZZYYZgYlon cho
YZaafXYgXlon roi
XZaageZZWlon so
eXaZfYZZYlon tien
fZYZYbaWdlong
lWaZXZabXlong $
ZgZZbZaaXlong*
cVjZVYdYalook
YZiYZZaaZlook @repairs and services
cXfaYZeaVlook at
YZiZZZaaZlook up
caVfcbWbYlook*
aaXhaaXdXlooking
aaYfaaXdYlooking .
fXaaYcaaYlooks .
jcZZWZaaWlop $
bdYYXXXhclop .
YaZgZaZaZlop @asking
iXaaYabaXlop cap
iWbaXabZXlop sau
gWaaZabaYlop xe
WXYbXmabXlose
YYZaYgbbYlose one
XYZZYlbaXlose the
fcUYTbeXflost
ZXXZZZabjlost #
gSaZYcaadlost $
fcZYXYgZWlost .
iaXYVfYYblot
hWaaZZaaYlot #
fgXYXYaaalottery
cfZaYZaaXlottery $
XgaaZaabYlottery .
XfaaaaaaYlottery win
aZdZYfaZXlotto
hXaaZaaaYloun*
gXaaZaaaZlounge
XbXXXYXemlove
ddXXXYZYhlove*
beXYYZYYhlovely
YYZZfZZZflower
ZcYXXhgYWloại
gbZaYYabYlu
YiUeXcYXblua
WgaaZaabYlua #
fgaZXYaaVlua $
YfZaZaabXlua @giving money
hWZdYZabXluan
fXadZZabWluan van
kVZZZeZZXluat
bYaXcafVcluc
haWWUfXZhluc #
lVZaYYabYluc $
ZaYYaZgbZluc duoc
XXYYkYZacluc nay
fYaaZaaaZlugg*
fYaaZaaaZluggage
aYXZiYbbYlui
gXbZYZabZluis
XeZZXYYdglum
XiZYYfZZXlun
faaUcdZYZlunch
jXYZddZZUlunch $
XgaZZZbbYlunch and
hXZaYZabZlunch for
hWZaYabbYlunch on
XYabhZaaYlunch to
hVZZZeaaXlunch was
jXZaYZabXlunch with
fcdXVWXfblung
gXZZYfZaYluoc
jaYZccZYUluoi
XjaZYZZaYluom
YhaZZaZaYluom duoc
ZbUUYfZffluon
hZabcYaaUluon $
VfWWWfWehluon .
ZlXXbWXZeluong $
UdXiZXXXjluong .
VhaaXaabZluong bao
hVYZdYabZluong be
fVcYXYaagluong cho
hbabXZaaWluong co
XgaZXeaaYluong cty
VgacZaabYluong cung
iZaaVZabYluong giup
UhYdcXdaWluong huu
pTaZWYZbYluong kho
eWZZfZZZYluong lai
iVZdYYabYluong nhan
WhaaYaaaYluong part
VfYZfabbXluong t
dddSdaXZZluong thang
VeaZeZZaZluong thu
WgZZcZZaYluong thuc
VkZZYZabYluong tuan
cccdcXYZUluong ve
jVYYXdeaWluot
hXaZZaaaYluot $
kVaaYZaaXlut
hWaaZZaaYlut $
ZYdUTTcrbluu
ZaXZYYXpXluu .
aaZaZZagZluu @feelings and greetings
ZaeYZXYgYluu cai
aaaaZYagZluu nha
iXZaZZaaYluye*
hXZaZZaaYluyen
YcXXYcXefluôn
gXaaYbaaYluật
fYaZZaaaZluộc
ZaaaWYaahly #
jeZaUZabWly $
bfXeWcZZWly @asking
eWXXbdZYfly @drinks
XiaaXabbWly ban
gSYZUdaaily ca
bdcZbdZYVly tra
YgaaZaaaYlyft
WVbZkXeXclà
bdYZVXgablàm
gbYZVaZablá
ZXZZXYZjdlát
ddWgXXYYdlãi
TiYbWZaaelãnh
dWZYZaabglê
YbWaeXcWhlên
ZZYagZabZlùi
XfYaYaaZclúa
adcaUYaZdlý
ZZcWWWalclưu
bfYZaaZYalương
gZaaYZaaYlưới
fXaaYbaaYlưỡi
XXaaZaabglượng
gXZYYccaXlượt
aacZeYbdUlại
bhaXaaaWalấy
cYlUUfbYXlần
ZgZZbYabXlầu
hbaaZYaZXlẩu
UWYajdZZclận
cXYXZZeYhlắm
gaYaXbZaXlặn
ZXbYZfaablẹ
daYgXZYaalệ
YaYYYZfgYlệnh
ZbeVcbaYblịch
hVfYXZZaalọc
ZdXiaZZZWlố
hVbadZaZWlốp
gXaaZZabYlồng
gZWgWXdYZlỗ
bbbXXZYZjlỗi
XYYYhdWdblộn
dadaUWZddlớn
YfVjYYbaXlời
haXXVVdaim
fYYXXYYchm #
pTaaWYaZYm $
UeZZXYYeim .
XWZZebZZfma
fXaahYXYZma #
gdYYdaYcTma $
YVfYkgXXUma .
YZbYXaaZima @wishing and planning
ZZfcaaYbWma bay
YfZZWYaafma cho
XXcXXdYZkma chua
XXZZgcYZdma co
dZZZXZZagma con
XZZZhhZZVma ghi
WkabYaaaWma gui
YXcgXYYaema het
aaaafZZYYma la
cWZaYZaZhma minh
WgYZYZiYXma no
ZZYciaXaXma sao
XXaZVZZkema thoi
ZZfZYYZeYma toi
cfaZXaZaXma van
dZWbZVdWimac
fcZaYZabXmac #
XYZbXYaZjmac qua
haaaYZaZXmacb*
haaaYaaaXmacbook
gbaaYZaZYmacbook $
ZVZagZZZemach
eeWbUdYXdmach*
edWcUeYXdmachine
gdZZYYaaXmachine $
gXaZZaaaYmachine @repairs and services
XgaaZZabZmachine at
aYZaaZYagmad
TjZdcXWYdmade
UjXXeYYbbmade $
fbZaYZaaYmaga*
gaaaYZaaYmagazine
YWaabZaagmagi*
iWZadZZZYmagn*
bcTTUZVjomai
hUYYYZaZhmai #
XYZZXYZifmai .
ZZZaZZYjXmai ghi
lWbbUaaYYmai nha
ZYYYaZZZlmai thi
TdZaZZaaimai tra
fWZZcaabYmaid
iVaaXaaaZmaids salary
XhaaZZbbYmailed
eWZaWYZZimain
PYYgoUcXcmake
ZZYYYagaemake a
aZWgabZbYmake from
VUfbkXbYZmake it
YYZZlYaaXmake that
UZXajWbZfmake the
XXXfgYYacmakes
iWXgXYZZamaki*
ZZYhYZYacmaking
gdbaVdXYXmam
hcZZYZZbXmam $
gXZZZaabZmama $
gYZZYaabZmama*
faYYeZUWfman
gUZZXYaagman $
gXZdZZaaXman @receiving money
gXaaZabbYman came
eaYXVcXZhman hinh
cXYZcZZZgmana*
ZZZZZaZahmanager
hWaZZabbXmang #
eZXYhYaaYmang $
dYZZYZZafmani*
gXaaYaabYmanicure
fXYYXchZXmanu*
caYZYZiZYmanual
WWYfhXXYfmany
abWgaaaaYmany coffees
gbaaYZaaXmap
iWaaYaaaXmap of
fYabYZaaZmarathon entry
XdecacVVbmarc*
YbedadVVcmarch
hXYZYabbamarch #
WgYYXYabgmarch $
TZiccbWXcmarch .
hWYaYZZadmarg*
gXYbYaabZmargin
cbYZhYcZWmark
YYaahZZaZmark the
ddfbUWXYdmark*
cfdcVXYZamarket
hXcYZaabXmarket .
gVYZZZaaemarketplace
hWZaZabbYmarketplace $
XgaaZaaaYmarking
cXYZYaaagmarr*
gXaaYaaaZmars*
fXaaYaaaZmascara
gYaaYaaaZmask*
haZZXcZZWmass*
jVZaXdaaXmassage
gYaaZZaaYmassage .
iYaaXZabXmast*
gYaYZWdVemat
mWYZdbYaVmat $
WdfXbXWYimat .
ZZYgaaabXmat bao
ZYaZYaabgmat dien
XXZaXYgXjmat khau
WeaahZZaVmat ong
iWZaVZhZVmat phi
bdYYYZgaXmat tien
mWaaYZaaWmat toi
agWdYXZZcmatc*
gXceXZZaXmaterials
XfaaZabaYmaternity
XgaaZaaaYmaternity pay
ddYYXYYYgmath*
deYYXYYYgmaths
hXaaYaaaYmati*
gWaaYaaaZmatinee
gXaaYaabYmats
ccYYfbcYVmatt*
hWaaYaaaZmattress $
YgZaZaaaYmatu*
YfZaZaaaZmatured
gcWZSfcXcmau
iVadXaabXmau #
nUaaYZaaXmau $
cbYYXYZZimax
bWZZYZabhmax $
bahgUZYVamay
YkZYXZbbYmay #
kZXeWYZaXmay $
YSajbbYXemay .
bgZZZZZbXmay anh
gVfeYYZaVmay bua
dZgZWgaXUmay cai
agZZYZabYmay cay
XhXbXZZbdmay chi
UhYZYdZabmay cho
ZZXiaaabWmay chuc
VicXYZYadmay con
iWbfYYYaXmay cu
aZgXZbZbYmay cuoc
XWciYXYafmay dong
ZYhaaZaaYmay dot
YfXcZaebVmay duoc
gWcYWcYZdmay giat
ZZWWaaZYomay gio
kWaaXZbbXmay in
ZaoTZdZYVmay khoan
XWsUaZYcWmay lan
YahXababXmay mon
YeWXZYhaamay nay
YagWZaXaemay ngay
dYbYZZgbWmay nguoi
fdYYYaabXmay ong
XYXjZaabXmay phan
ZYVkaZabXmay roi
gXaaYaaaZmay say
XWZiYYWaimay tien
gaYXXYaZfmay tinh
YYWkaZbcWmay tram
XXWjZZYbdmay trieu
XZZYZZZffmaybe
afYYXYZafmbb
YiYZhYZYWmc
cYYYcYYZhme #
flWWXVXadme $
YYYYZZfZime ?
XXYcaZfbcme @asking
hWYZdeYZWme @correcting
YYabZcaYfme @deleting
acWeVgYZame @family
adWXXcgYZme @feelings and greetings
XiVWbbYYgme @giving money
gYacXcZZYme @groceries
XgYXWcZZgme @repairs and services
adedYVVYfme @times and dates
UdYiYYVYime a
YZjcYYYbXme all
XaYcYYiaYme an
gYYdYYcaYme and
YebbVaabZme back
gaaaXaZbWme ban
YZZYaZbagme before
QrZbZYabVme cho
WhaaZaabXme chong
fYcZZaZaYme chua
UnZbWZbbWme chuyen
jVYfXZabWme con
eaYZXYZZfme di
aZgYaZYbYme everything
TjdYXXabdme for
TkfYXYYZcme gui
aaWaaZjaWme how
YZZYZaabhme if
WXZahfYaYme la
fYZbZdZYXme lo
YZZZZaaafme luck
XdgXYdYaXme my
ZZZagZaaYme not
ZZZaZgaZYme off
babZXUWfgme out
ZahaZZZaYme see
aZVgaaZbZme since
YYYYaabaime spend
UabfaaYcbme the
aXgdaaYbVme this
bbXcXYaZgme to
XdXafbYaZme tra
XgYYWcZZfme up
YfaaYZaaYme w
ZZfbaZbaWme what
fTXdccYYbmeal
fXaaYdaaYmeal deal
fXaaZaaaYmeal*
fXaaZaaaYmeals
eYVWVchbcmean
ZZYYYZhZemean .
XYXXmXefUmean*
XYYZmYXfWmeant
ZaZZlZYYXmeant #
XYbbhaaYYmeant $
XZbbgaZZZmeant to
gWaaZaabYmeat $
iXaaYZbbYmech*
gXaaYZbbZmechanic
gdXeVYYYamedi*
jWaZYaaaXmedicine
fXaaZaaaZmedicine for
fXaaZaaaYmeds $
cWZZXYaZkmeet*
eXZZXYaZhmeeting
YYZaZZaahmeeting at
ZZYeYYZagmei
fXaabaaaXmeiji
iXaZYaabYmem
hXaaXdaaXmembership
fYaaYZabYmembership $
eaXfeXZZUmen
daYYXZgYbmenu
ccacXbVWgmeo
gXaaYabbXmeo #
YgaZaaZbYmeo con
ddYYXYYYhmerc*
YfaZZabbYmerch
eXYZYZZZfmerr*
fXXYYeYZemess
ccWYXbfbXmess*
eZVWVYXcpmet
jXabXZbZWmet $
YZZZYaaZjmet qua
hXZaYaabXmeter $
kVZYYaZZdmetr*
jWaZYaaaXmetro
gYaZZaaaYmetro pass
gfZYcbZYTmi $
gXaaXZbbZmi cay
fVYXYaabgmi goi
iWbaXaaaZmi khong
hXZZeZaaWmi ly
iWaaYaaaXmia $
ZZaZZaaafmia @asking
ZZaZZaaafmia has
cXgZcZZaYmias
fWdeWaaaWmich*
hWZaXZZYemicr*
gaZZYZaaYmid
dYYYYYaagmidnight .
jVYYWYZbfmien
hXaaZaabXmien $
YYZaYXZfhmigh*
YYZaYXZfhmight
ZZZaZYaagmight get
aXYfYZZadmile
YhXXWXhYcmile*
ViYYYZgZYmileage
XfaaZaaaZmileage claim
XhZaYaaaYmilestone
XhaaYaaaYmilestone #
jUaaeZaaVmilk $
hYaaYaaaXmilk tea
bXZZZYZcgmilk*
gXaaaZaaYmilker
dcYYXZZZfmin
gXaaYaaaXminc*
gXaaZaaaXmince
gYaaZaaaYmince $
WWaYWcXnbmind
XYdZYcYkWmind .
jYWXWhXdVmine
jWaaYYabXmine $
gXZZYdZaYmine @asking
WYbcZZaZhminh
eXYYYYYajminh #
chVVdWYXgminh $
TadVXdbbhminh .
cUcfaXbcXminh @asking
YZkXbZcaVminh @buying
ZaZYgXYgXminh @correcting
cZYaYgaZZminh @deleting
gVbgebYYTminh @giving money
fYZbZaaaYminh @health and units
kXZYYYacYminh @meals and snacks
WZcYfcYZcminh @receiving money
gVZaYeaYZminh @refunds and paybacks
YZXYYbfYhminh @wishing and planning
jXaXXYZcbminh an
aZYYZZjYYminh cach
VYeagZbaXminh chi
XYdgbZdXXminh co
XfYgZZZaXminh da
YeXgaaXaWminh du
iWaaYYabZminh gui
aaZZdYhYXminh khong
XYaagZYZdminh la
ZZjYYaZbWminh mua
YZfYaXceWminh nhap
VgaZeZYbYminh phat
XYZZXZabkminh so
ZacgZZZaXminh tieu
dVXYeeYXeminh tra
bfYZYZbbYminh ung
aYcXeYgXXminh voi
ZZbgaZXaYminh xem
aaXZXjZaYminh xoa
efaaWZaaWmini
aZTjeUWXiminu*
ZYVkfUXYeminus
ZbZYYYZajminus #
aZXfaaabYminus @giving money
dcYXWZZZiminutes
ccYXXZZZhminutes .
bgYYWYYYfmiss
bZeXfYXXbmiss*
bWYZhYZYdmissed
VcYYffdbUmist*
XdYYdfcbUmistake
gXaaYaaaYmix
gVaZWZZafml
kXbaWbaaWml $
ebXYUYfZdmm
gcaaWaabUmm $
fcjWVUbVemo
bhZaYZZaWmo $
fVXcYYeYdmo .
aXlXYZXaamo @asking
ZZgZaZabXmo @school and books
dXgYZaZbYmo coi
agYZXZZbdmo cua
ZahaYYZaZmo lai
YZkYZZabWmo so
jbZZWYaaZmoc
gXaaYaaaYmoc $
gWZYaaZadmoc chau
ZZZZZZZZjmode
ZZZZYZZZjmode .
fXZZdZZaYmodu*
fXZadZZaYmodule
fUYXdYZahmoi #
oZYYTYZaamoi $
gYacXaaaXmoi @family
ZbZagXbbXmoi @groceries
VbgYedXaVmoi @receiving money
ZaYdYZYahmoi @times and dates
afZbXYbbYmoi cai
XiZaaZZZZmoi co
edYacZYaUmoi dua
VVbboaYZXmoi dung
WgaaZabbYmoi lanh
ZbYaYYZfcmoi mua
cVWjWXcZfmoi ngay
deaYUYdbamoi nguoi
YYkYXdYbYmoi nhat
XYaajZaaYmoi phai
dXXbVYaZjmoi thang
WiZZWZYagmoi vo
efcXVaYYbmom
hYZaYaaaYmom $
XhYZYZZZfmom .
WhZaZaaaYmom gave
ViaaZaaaYmom sent
TjYYVeZYfmomo
iWacYYaaYmoms
cbdTcWeXemon
cbYYXZZafmon .
hVabZZaaZmon bai
bbZYZZfaYmon mot
YahXZaabXmon mua
aUdXfcWWgmond*
aUdXfcXXfmonday
YZZZZaaagmonday #
YaYYadZYimondays
ZaYYZZZZjmondays .
YddeaZVYZmoney
doYXVZaaUmoney $
XTbgWcVdgmoney .
aWbciZWWcmoney @asking
YfYYXfdYXmoney @refunds and paybacks
YbXhZZaaZmoney @times and dates
YeYZXfcYYmoney back
kXZZXZabXmoney for
UlgXXYaaXmoney from
aZffZZWaYmoney go
YcXXhaXYemoney is
ZYXhaZaaZmoney this
gXZZZadaYmoney to
ZZXYjZabZmoney was
icZZXYYZZmong
WfabZaaaYmong #
hXaaYaaaXmonitor $
gXZZYeZaYmons*
fYZZYdZaYmonster
cbagWYbWamont*
ciYYYZabXmonth $
aaYhaaYZYmonth looking
eeViVacXWmonthly
fWZZZdaaYmonthly .
WhaYaabbYmonthly pay
YZYjaaYaYmonthly summary
ZQYhdXYZimore
YYYaYaaaimore @times and dates
aYZYZaabgmore @work done for others
ZaXgaaabXmore on
aYZYZaabgmore shifts
WXVhbXdZfmore than
bgbUVbWWkmorn*
bgYWVbXXjmorning
XhZaaaabWmorning $
dZbXWZYYkmorning .
gUcecXYYbmort*
gUcedXXXbmortgage
jXaZXaaaXmortgage $
eXZZYZZZgmosq*
hYZaZZaaYmosque
ZZTmaZXabmost
aaXhaaXbYmost .
abXgaaYaYmost on
XXTYdbcbhmot
iVaaeZZZWmot $
iXYYWiZZWmot .
YXaYXZZdimot @health and units
ZVaaXgZaemot cai
YYZZZaZZjmot co
XXZYYZablmot ky
fbYZfXeYUmot lan
WXbZWabbkmot lit
YXbaYaabfmot luong
fXabaaZbXmot nam
YbYfWYXbgmot ngay
cWZgZZXbbmot thang
ZgaZWYZYemot to
gYXdXaZZbmother
bgaaYZaaXmoul*
hWZcYaabYmoun*
fXYcZaaaYmountain
hXaaYZaaYmous*
gYaaZaaaYmouse
XeVYpVaXZmove
ZaZZiYaZYmove it
YZZZhZZZZmove that
cXYYkYYaXmove the
cWZaaaXYimove*
dWYZbaXYhmoved
hYaaYaaaXmoved $
WWcbaYZaimoved to
XfaaZaaaZmowed
gWaaYcaaYmower
gWaaYaaaZmower $
ZiYXWdYYcmr
UjcWbZXWfmrs
eaZZfZYZXms
ZhZdYWVYgmu
fXgXbYVWdmua
cWXZhVZahmua #
ZeXYgXZZbmua $
UYbYeXZYlmua .
egdYWXYaZmua ao
gXaaZaabYmua bia
jWZbYZabYmua bo
gWaaZaabXmua ca
cTiZVWZZjmua cai
dYgXZaabXmua cam
jVaaZaabWmua cap
aVeXeYZadmua chi
hTaWcbZZcmua cho
bXaZhaZbXmua chung
hVdZYaZaYmua co
jXZaYZaaYmua coc
iUYaXZZbemua con
fWYaeYZaZmua cua
aZXfbaabXmua cuoi
bYZYZZaZhmua da
lXZaaaaaVmua dat
ZXZaYgZZdmua dau
ZgabZZaaXmua dep
XXabaaZagmua dien
iVjYWZZaVmua do
gXaaZZabXmua doi
cXchYZZbVmua dong
XZoXZZYcVmua gi
YhdaXYabWmua gium
iUYZYfabVmua hoa
XZcagYaaXmua hom
iWabZabbUmua iphone
aaYZZaYagmua khong
fhYaWZabUmua lai
YYaaZaaafmua laptop
XfZZYYaacmua ma
VhZgYaZbVmua nay
eXYZYZZagmua nha
ZZiYZaYbXmua nhung
fYaaYiZVXmua nua
fWabZZaaZmua nuoc
eWdafZXZXmua o
gcZaXaaaWmua qua
kVYbZZbbXmua rau
WXhYaZaZemua sam
hWaaZZabYmua sim
gbabXZaaXmua them
XYYaZaaaimua to
iVaaZaaaYmua trai
XVeXcaZagmua tu
fWaaZaaaamua tui
fVeabdZZUmua vang
fXZZcaaaYmua vot
WbYdXZZYimua xe
WWZakYcWemuc
jVabXaabYmuc #
ZZYYcYXZkmuc $
bWWgeXeVcmuc .
YZZZjZaaYmuc @giving money
YZZYgeZaWmuc @meals and snacks
XaaZgaZaZmuc @savings and investments
YZZYhZZbamuc an
WXaaZZabhmuc ca
XZdXfYfZXmuc cho
YZfZgYZZYmuc choi
YYgYgYYZXmuc giao
YZZZgaZbZmuc huong
YgbbWbabWmuc kho
jXaaYZbaYmuc may
aZXgXafaXmuc nao
aaZafZZZZmuc thiet
VXZYYbaclmuc tieu
aVVoZZUagmuch
cZXeYZXZgmuch .
aYWgaaZbYmuch came
ZaTlbbYbXmuch did
abZiaaXbVmuch do
YZZbYbZbfmuch for
aaYgaaYbYmuch has
ZZUgbaXbdmuch have
ZaVkaaZbVmuch i
YZYbXaZaimuch is
aaXgaaYbYmuch money
cZWgZaYaamuch on
aaYgaaZaXmuch went
fWXWfXWYjmui
hWZaXZaacmui #
aeaVbbcVdmum
hbZaWZaaXmum $
ZiWYaWXYhmum .
XgaaZaaaYmum sent
gaZZXdaZWmums
deXYdWfXXmun
WhaaYZabZmun cua
UbdbfbXYbmung #
agaZYZbbWmung $
haXcdXZaUmung cuoi
hVaaZZbbZmung dam
ZZZZZaaagmung nam
hVaaZcaaYmung nha
XiaaYYbbYmung qua
YjaaXZabWmung tuoi
eXYYhXYZdmuoi
eVaagZaZXmuoi $
cgaXYXdYZmuon
bhZZYaabWmuon #
nVXYcYXaZmuon $
WgaZccZZYmuon .
UiabaaZaXmuon ban
XZaYaaYbimuon de
aaYbZZiZXmuon ghi
VWaaZaabkmuon mua
XfgYZZYbYmuon tien
gaaaZZabWmuon xe
ZaaXZaiaWmuon xem
YYZaaaZagmuon xiu
gYaaZaaaYmuseum $
fWXYdXYYimusi*
fWXYcXYYimusic
YZZZZZZZimusic .
jWaaZaaaYmut
VVcZXYfchmuốn
bdcbVYZXfmy
YhYYWbZYemy $
gXZadZZaXmy .
UbagXdcXZmy @asking
WhZZYYZafmy @clothes and shoes
YZZZhaZYamy @correcting
YZgXYahXWmy @deleting
XdhWYXYadmy @drinks
WhZaYbaaYmy @games music and films
WfZWbdXYfmy @gifts and occasions
cXeiWcbXTmy @giving money
ZXZZYaaajmy @health and units
ZcYZYZYZjmy @household things
WWadcWcXhmy @insurance taxes and fees
fYYfaaYaWmy @loans and debts
cWXXaYeZhmy @people one pays
bYhbVaaVdmy @refunds and paybacks
gZccbYXYZmy @savings and investments
WbgcUdYbZmy @times and dates
WgaaZaaaZmy @tools and materials
WidYWXZacmy @transport
ZahcdWbVXmy @wages and income
eYXdXXYagmy @work done for others
dedXXXXXfmy account
YaYYaZcbfmy accountant
gXZZZadaXmy assistant
ZZYfaaabZmy average
bcYZYYZYhmy back
XXYZiaafWmy bad
aZXgbaYaYmy balance
YYXhaaYacmy best
faaaYZabXmy bit
cdbZYfZYVmy brother
YZYZYbZbhmy calendar
gWZZYZZbdmy car
XiaaWZbbXmy cut
gYXaYXZddmy daughter
XgaaaaaaYmy deposit
ZaYYYZcZgmy email
aaaaYaZYgmy english
YabZZZhZYmy entries
ZWaaZaaagmy essay
YXZaaaaagmy exam
XYhdZacYXmy expenses
fXYeZaZaXmy family
YYZZZaaaimy feet
gWdXbcZZWmy hair
hbYZXZabXmy half
WhaaZaaaYmy hand
XfYZZYcZcmy hands
VcXXXddedmy husband
XWiWWgYeamy last
gZXdZZaaXmy little
ZaZaZYZjYmy mind
YZZZXZcYimy name
VkZdZZaaVmy old
jYYcbXZZXmy own
kVaaZZaaYmy part
ZZZaYZZYimy password
WgaaZaaaZmy paycheck
ZZaaYaZZgmy pin
jWZZZaabXmy room
UdYddYcYamy salary
YYZhZdbZWmy spending
aXcgYYXacmy tax
YgaaYZbbXmy ticket
XfZaYZaabmy train
ZagaaZZZYmy transactions
bgZZYZaaYmy turn
cWZaZYZagmy wallet
YYXgaZZadmy week
bXXXYdfXgmy wife
fWXbVcZebmyse*
ZUaXdcabemà
gWaaZabaXmài
efaaUaZXbmái
bVZaeYZZgmã
hcYZaZZYZmì
gWaaZZaaYmóc
XYaaaaabfmù
baWgXYYacmùa
fWaadaZaXmăng
bdWXYaZZgmưa
YgYcXZdcWmạ
kTbbYYbYZmất
VWfgWaZZgmấy
XcYYdYcXgmật
YYZcaZYagmắc
gVYYcYYahmắt
dgZYWYYbbmặt
gYaZZaaaYmềm
XYYZZZZcjmệt
WWZaeZaagmốt
ecXdTXaafmỗi
fWZZYaaabmộc
YaUZbbbcemột
bXiZWXcZcmở
hYZaYZbaYmỡ
SWcbjZcWdmục
WhbbbaZaWmủ
XWYfWZeZfmức
jcbXbXYYYn
haZaXaaaWn #
gXaaYZaaYn @drinks
fXaZZaaaan @groceries
hWaaYabbYn @meals and snacks
jWaaXaaaXn a
jXZYeZaZVna $
XYYedXYlVnah
ZaYeXZYhYnah .
aaaaZZafZnah dont
gaYfWbZaWnail
ebXYfZaaWnails
gYaaXaaaYnails $
aYciUWYWinam
acUdUWXXrnam #
mhYXXYZaRnam $
aXdiXWcYanam .
ZfZbYaabXnam @asking
cZccUdYYbnam @giving money
egZZYaaaUnam @loans and debts
gWcWZZaacnam @wishing and planning
XXYdYaZbgnam con
aYYfZaaaanam cong
aYXgaaabZnam hoc
YXZZZZZajnam moi
fVaaZaaaanam muon
VXgkXXXabnam nay
VafgZYYaZnam ngoai
WaYcaaZafnam ni
WkcfXYZaSnam tra
jVZZZaabYnam vay
iVZcYabbWnam vien
eWXXZcZXiname
YZXYdcYYhname .
XfaaZabbYnan gave
XgaaZaaaYnan slipped
XgfZYZYbXnana
fbWZUacXhnang
aWZZYZfZhnang #
hdZZXYZaYnang $
fYaaXaaaZnanh
fYaaXaaaananh $
iXabXZabYnann*
iXabXZabYnanny
jUabYaaaZnanny salary
SPlhSXjYfnao
UUdcXVmXfnao .
aahYZZZaYnao ay
aahXaaZaXnao chua
YXgYYYWfdnao co
YYXgYYeZcnao cung
aZZYZalZXnao de
YahYaZZaYnao di
ZajXaZabWnao dong
aahYYfXYXnao ghi
YZcgYZWYdnao minh
bbhZZZWaYnao ten
bZfYaaYaYnao thang
aYgYYYhaWnao the
YXZdYZZagnao tra
ZZkYYZYaYnao tren
YYgWYZiaXnao vay
aaXgaaYaYnao xai
mUddTbYWYnap
mVaaYZaaVnap #
jXaaXZaaYnap $
cUYgYdYYdnap game
gWaaaaaaZnap lien
hXZaYYabYnap the
gYbaYaaaXnap them
gYaaYZaaYnappies $
jXZZYZaaYnasi
gYaaZZaaZnasi lemak
ZjbbWWVXfnau
WhdZXZaaZnau @meals and snacks
WgYeYaaaYnau co
ZZZabYZgYnaw
WjUXcYXahnay #
iiUSZXaZenay $
YWigXeUYZnay .
bcZXXUddenay @asking
ZabYZZaZfnay @family
cdfdVXdZTnay @giving money
ZYhWYfbZWnay @groceries
eYZgXaZaWnay @meals and snacks
YYXaYYebgnay @times and dates
XgYeZaabWnay @wages and income
YYaZZZZahnay @weather and sport results
WXXaYYfajnay @wishing and planning
ZgZbaZZaXnay @work done for others
ZaUcaaaaenay am
kcXfUYZZXnay an
UcfeXYWYfnay ban
ZaWdZaYagnay bao
ZgXfXZbbVnay ca
YYZZZZZZjnay chac
WfWgZZaZbnay chay
XYdfgZXaVnay chi
WhZaZaabYnay chia
XZgWfXYadnay chua
WXghbXcWYnay co
aZWhZZYabnay con
ZYYhYaabZnay cong
XeYgZaZaXnay dc
ZZXbaZabgnay dong
XXgWdfeXVnay ghi
ZZdYYeXgXnay gio
YZbdYYZfYnay giup
ZaWiaZbbXnay het
eZXVYZcZhnay khong
WhXeYaabWnay kiem
WdZfjWYaUnay la
ZYXkaZaaWnay loi
YYWcZYgbbnay may
iXecXYZaWnay minh
VfYbhYabVnay moi
dVbXXcZagnay mua
aaXfZhXXYnay nhap
gYWbYZZadnay nhieu
ZXZZgafZWnay noi
ZYaZZaaagnay nong
bYYbZXcZfnay ra
gYdbYYabWnay roi
ZYXYdZYbhnay sang
ZaVhaaYbZnay so
aagbZaWbWnay the
TfVdeYYadnay thu
WgYeZaabXnay tien
gYheWZaaRnay tieu
bYXjZZZbXnay ton
XeYhZZabWnay tong
hWYYcZZZcnay tra
fWXhYZabXnay tru
YYclZZaaTnay xai
XYZZhbabYnd .
iVabYabbXnd hand
WgaaYaabYnd place
WeXXVecXine
WdYXXXeYkne .
bXZaYYaZhnear*
aXZaYZaZgnearly
VXadmXeYUnece*
VYZelXfXUnecessities
XZcWkYdZWnecessities .
ZZZYhZbaXnecessity
gXaaYaaaYneck
gXaaZaaaZneck*
gXaaZaaaZnecklace
WVYYZagedneed
XZaZYaZaineed #
WYZaZaabhneed $
abZZaajXWneed help
fdYZbWYeWneeded
gVZcYZZZcneedles
gXaaZZaaYneedles $
WYZZYfZYjneeds
ahZYWcYZbneig*
ZhZZXaZaaneighbours
gZZYgdYYTnem
faZaeZaaVnem #
hXaaYZaaZnem $
bTWWiiYWenen
ZWaakZZbWnen $
YYabYgaaZnen @deleting
VeZZVeeYdnen @refunds and paybacks
XXaaYgbbZnen bo
XXabgZbbXnen thanh
WhaaXbaaZnen tra
YYZbZhbaXnen xoa
iWaaXZabYnep
gZaaYaaaXneph*
gWaaZbaaYnephews
ddZhadWXRnet
YZXhZaaaZnet for
hXabYZaaYnetflix $
fXZaYaZXfnetflix .
XVYdYYdajneu
caUVUiVmaneve*
daVVVjWhbnever
gXaaaZbaXnever again
YfZZYfaYXnever happened
ZZZZZXZmXnever mind
kYaXVXdXenew
fXaaZaaaYnew $
gaZZXZZacnew @car fuel and parts
iWaaYaaaXnew @clothes and shoes
kVZaXYZbbnew @household things
VgZaYZaacnew @people and firms that pay
iUZZXaZbdnew @rent and housing
WaebYYXZgnew @times and dates
hWaaYabbYnew flat
iVaaXcaaYnew one
gXaaZZabYnew ones
gVaaYZaadnew phone
fbaaYZZaYnews*
gbaaYZZaYnewspaper
ZYZSWYdelnext
YiaaYZbbWnext door
XXYXdaZbinext month
bWXYXdZainext week
ZYZYZabagnext year
iVYZWYZagngam
hYZafYYZXngan $
WhZaZbaaXngan @giving money
becYUXeYbngan hang
ZZZYZaabhngan mot
UVWfXZgZjngan sach
gWYXaYYYingan*
gWYXbYYYhngang
XYcZgbaVcngay
fgXYSeabXngay $
XcTcidYUdngay .
ZXYYfYfbYngay ban
ZaXWZaabingay bao
WhZZXZbbangay cong
gVYdbYabXngay cua
ZfZYXZfaXngay duoc
XYeWgdZaXngay hom
gYdbWaZbXngay le
YYYbYZaZjngay mai
YZYZiaaaYngay mua
WfZYdeaaVngay mung
YXhcWXaYdngay nao
YXZYXaZalngay nua
VVjjUYYZengay qua
ZYZagaaaYngay thanh
ZZYiaaYbYngay thuong
ZaXfaaabXngay tieu
aUdUeaZagnghe
TWcXfbYdfnghe .
hWaaYaabYnghe littmann
aXWZeedVcnghe*
TbaVffeWanghen
UbaWgefWYnghen .
gYXdWXZZgngheo
dYUXVgUghnghi
fWYaYZaadnghi #
fZaaYaaaXnghi $
bfVWcaiYVnghi*
cdXYVajaXnghia
bfZYXdZaXnghiem
gWaaZZaaZnghiem mau
bgZXcYYZbnghiep
jZaZYZZaXnghiep $
ZXZcgYfZWnghin
gYXcVYZZhngo
bcecUbVZdngoa*
gVZaYZaadngoai #
ZfYYXXaaengoai $
YbibYYZaXngoai .
agZZZZaaXngoai cho
hVZZYeaYYngoai con
XhZZZZaaZngoai dui
YfaYaabaYngoai duong
gWYaZdbaYngoai mua
WbYYZZYZmngoan
iZYYWYZadngoi
dZUkUWWXkngon
gXYXYZZYingon .
YaYhaaabWngon @asking
aaZgaaaaWngon bao
YYaZYaZaingon ngu
fYZYWYZahngot
iWaaYZaaYngot $
fcZaUWWWnngu
YgbaYabbWngu #
XXeaYZYZjngu .
XZaZZZaYjngu ngon
gXaaZabaXngu nha
iWaaZZabXngua dai
YZYZZYYoYngun*
YZYYYZYoYngung
bcXUeacZbnguo*
TbXZlXZZenguoc
WWabkZZaYnguoc .
ccZVcacZanguoi
gabaXaabVnguoi #
ddaafYZbRnguoi $
ibYZZWXeYnguoi .
XfaaYbabYnguoi duoc
fXabYaaaYnguoi lon
fXaZYZeaYnguoi mot
hXaaYZabYnguoi ngheo
bdWZUfbYdnguoi ta
ZfZbYZbaYnguoi thue
YaaagaabWnguoi x
beZYXYYagnguoi yeu
fdZZZaZaXnguyen $
WaYZgYZaengược
bbXgaaYbXngốn
hVYZZaabbngồi
gXZYYZZYhngủ
acXYdbVdanha
XgZcWYaabnha #
ibWWYWZYhnha $
bXVZdeViYnha .
XgaaYdaZYnha bac
WfaaYcaaYnha ban
YhaaYaabWnha cho
YaggYYYZXnha chua
UhcYfYYYanha co
VfaafZZaWnha con
WgaaYabaZnha dua
eXYYXXYgenha em
WhaaXdbaYnha gai
WhaaYabaZnha khach
caZaiZZYWnha khong
baYcWYZagnha minh
gWZaYdbZXnha mua
fYZbXZZfXnha noi
dVZaYZaafnha si
VZaaVZbalnha so
iXYUbbaabnha thang
XXaagaaaZnha thanh
eYYgYbaYXnha toi
TiYeWeaaWnha tra
fXeZZYaaYnha tre
gbaYXaaaXnha tro
bXVWVYeWrnhac
XZZaZYaahnhac #
gWaaZaabYnhac $
YYYYaaabhnhac anh
XZZZaaabgnhac dong
XYXZZaZbknhac minh
ZZZYYaZbhnhac ngay
ZaYZZZZZinhac nho
XYZaZaabhnhac nop
XaaaYaaagnhac t
YaZZZaZahnhac toi
YYYYZaaahnhac tui
WVWXlfbgUnham
ZdaahZYYXnham #
YbbbkYZXWnham $
cZZZlbWUYnham .
abZZiYZYYnham ngay
ZZaakYaXXnham roi
YZaafgXXXnham so
baaZYYgYanham thi
abbbXhYWanham xoa
VhYXfYZZenhan $
VhXZWcaaenhan .
UiaaZaabZnhan coc
jUbaXbbbXnhan cong
TlaaXZbaYnhan cua
jTaaeZaaWnhan cuoi
YZZaZiYbYnhan doi
YVfcYYXZinhan duoc
oUYaYYZZanhan hang
ViaZXdaZZnhan lai
TjWfeYZZXnhan luong
oRaaYaaaXnhan phong
XiaZXZbbXnhan roi
iUZYfaabVnhan tho
UliXXZYaXnhan tien
mSYYWdeaXnhan vien
fZVaZZfXZnhan*
gXaZYcZaYnhang
eaWaaWfYbnhanh
ZUcZbdhdSnhap
iTceUiXaVnhap #
fZfXUeYZYnhap $
VWaZdbZiYnhap .
aYZafaaaYnhap ao
baYXZYeYgnhap duoc
gUdebWaYXnhap hang
gYZaYaaaZnhap hoc
baXZZYgaZnhap khoan
ZYcXYdgZYnhap luong
YaaZZjWbYnhap nham
abXZZZgbZnhap nhieu
YacZZYgZanhap o
YZYZdcgYYnhap sai
dVhccXXbXnhap thang
YZaagYabYnhap thanh
aaYYhYZZbnhap thu
ZaeXZZhZWnhap tien
ZacjcXWWZnhat
fdYYdYaaVnhat $
UVckabaYanhat .
WmaYYaZbXnhat duoc
aacjYaUbYnhat la
WheZYZaaXnhat nha
aWbhVYYZfnhat thang
VXaajaabXnhat tien
abXhZaYaZnhat vao
fWYcXfdVanhau
kZZYWWZYfnhau $
dVYYfdcZXnhau .
XdZXZZgbZnhau cho
gVgYaZZaYnhau voi
eXZYWYaahnhay
XUTTidZkdnhe
WTUUhcajenhe .
VWaahdaaXnhen
YajcXYaXYnhi
UVkfWWdZdnhi .
aZhZaZZaYnhi xem
YTZlWYbaenhie*
YYZZZeYZgnhien
jVaZXYZabnhiet
iXbZZZaaXnhiet $
VUalXYbaenhieu
UVWlYaZbgnhieu .
ZZZgZaabWnhieu a
aZXgaaaaXnhieu chi
aaXiaaYbWnhieu hon
bbcWZXibWnhieu khoan
aaTmabWbXnhieu nhat
ZZVjaZaaZnhieu roi
XXciXaWaenhieu tien
aZXfababYnhieu trong
ZaYfbaZbXnhieu tu
ZXgfZZWaYnhieu vay
XVXcgfXWenhin
bXaZXcZZgnhin .
YWWoYYYZdnhiu
XWXmYYZZenhiu .
VUbiYZZbfnhiêu
bYWhYYdYbnhiều
hXbaZZabXnhiệt
bdcVXaYZfnho
jUabXabbXnho #
gZYafYaZVnho $
ZWfXecXYcnho .
hXZaZaabXnho mat
daYZXYZahnho mua
YZZZZZaYhnho nha
hWZaZcaaXnho rang
YebccVbWcnhom
XXXgXZeYfnhom .
cYcccaXeUnhot
kVZaWeaZYnhot $
ZbUVZbeWlnhu
hZaYZaZbXnhu moi
aaYZaagaYnhu the
lUZadXaaWnhua
gWaaeXaaXnhua #
hYaaXZaaYnhua $
SfWbccZZdnhua*
SfWcccZZdnhuan
TiZbdcZZVnhuan but
ZYZYYfYXinhuc
UWmWaafYZnhun*
VXlXZaeYZnhung
ZZgaYdXZZnhung @deleting
ZafZZZZbZnhung chi
XXkWYdeaVnhung gi
aZgZaZZbYnhung hom
ZZjXYcXaZnhung khoan
ZYkZaYYbYnhung lan
ZZhZZaYbYnhung mon
cheZXYZaVnhuo*
gdfZXYYZWnhuom
WhaaZabbXnhuong
VeYbbaaacnhuận
hVYXadYZdnhân
cVXYgbXgYnhé
XiYZYdZaXnhì
ZXXXaacYinhư
acclWZVZVnhất
ZVXYkeadTnhầm
kZZaXZaaWnhẫn
UVXYZbfYonhắc
XiaZZaZbYnhặt
XXhcYYbZbnhỉ
ZWdXbYYYjnhớ
fVcZbYZdXnhớt
ZajWZYeaWnhững
hWaabYaaYnhựa
ZbccYabVcni
ahYYYZabXni $
aZWgaaabYni @giving money
YeYZXYYYknice
ZZZZZZYZinice .
ZZZaZYZZinice one
gXaaaaaaXniem
gXYdYaaaYnien*
gXXdYaaaYnieng
gXZZYaabZnieng rang
eXgZXZaaZnieu
eebZcYUWcnigh*
eeaZabVWcnight
gfXZXYbbVnight $
ZeYbTaXYjnight .
fXZaZabbYnight bus
WhZaZbbbXnight shift
ddXZeZaaTnights $
gXaaYZaaZnit
jXaaYZaYYnitr*
abZVUZbgeno
bgeWYbXVcno #
YjZXhVWUgno $
WeUVWcZifno .
WgZabdZYXno @giving money
VbaaeaaZano @refunds and paybacks
lUaaXYZXeno binh
jbYaXaZZWno cho
gXYZYZfaYno co
XhaZYZfYXno cu
YaabYYZlWno dont
XjaabZaYWno dua
XgaZZadaWno duoc
YZZaXfYgYno ghi
iVZaaaaaYno hung
YZaagaaYYno it
gZYaXYfZYno k
ZZabYYZiXno leave
gXZbcYaZXno lop
XXYaXYcYmno minh
lUZaaaaaXno nam
abZaYYZjWno need
hZZaYaaaXno ngan
XXZaaWXjfno no
WgZbXfaYYno show
ZaaaYZZjWno stop
ZZaaXZZgcno thanks
cTcXeZXceno the
WeXXWceYfno tu
cYZaZdYfXno wait
ZdYaXbYYhnobo*
acYZXaYYgnobody
ZaXXdUdednoi
beYZgZXZWnoi #
eaYYbXYYhnoi $
VVXWWcdfknoi .
YYZZiZdYYnoi @correcting
ZaaaZagaXnoi bang
gZbaYaZaXnoi chien
TkaabZcZWnoi cho
aaZbXaYhYnoi choi
WiaaYaaaYnoi dien
ZaZYYZdYfnoi duoc
WcZagaaaXnoi mi
iWaaXZaZbnoi that
ddXXWXXdgnon
hWbaZabaXnon $
cgXdUWWYinong
XWaZZZaajnong #
XhaaZabaXnong $
gXaaYaaaYnood*
gXaaYaaaZnoodles
fYaaZaaaZnoodles $
WgZYYZaaenoon
WfZZYZaaenoon .
iXcWaWXZfnop
bdYYWYaahnop $
hWZZYabbYnop lai
iVaadZaaWnop phat
lTZZXZabbnop tien
YZZZZaaafnop to
XYZZddXjWnope
cZYgZaYaYnorm*
baYgaaYaYnormal
hYaaZZaZYnose
WYWSkZaiZnot
SZaapYaYYnot #
XiZZZYZYdnot $
cWdWXWgeZnot .
ZaaagZaZXnot dollars
ZZaagaZZYnot euros
ZaaaXZYjYnot now
ZYeYXZaZfnot paid
ZaaagaZZXnot play
ZaaZZZZgZnot save
YaZagZaaYnot shopping
aaaaYZfbYnot sure
aaabXYahZnot that
ZaZYcZYfZnot this
YZYajYbaXnot today
aZZabZYfZnot what
aaZZYZahYnot yet
fZZWjYYXZnote
iXZaXZbbYnote $
faZZYZdaXnote*
bYdWVaWidnoth*
bYdWVaWidnothing
aYaXWcXhdnothing .
cXYZXYZYmnoti*
YZZZYZZYknotifications
ZZaZZZZYinotifications .
fagadXXXUnove*
behbXYYYWnovember
dYYYgZaaXnovembers
aXYXbXZienow
YZbVVabidnow .
XXaagaZcYnow i
gXZYYYYZhnow on
iYaaVabbWnow was
fXZaXZgZWntn
gbYYWZZZfnu
ZgZaZaaaYnu $
ZXSWagWlenua
kXbZYZbZXnua $
ZSVaUfYnenua .
fWXYdYdfVnua @asking
ZaaaZiZYYnua @deleting
ZaaaYYZiXnua @feelings and greetings
cUYYcdXbfnua @giving money
gWaadZaZXnua @health and units
YjZfYYZaVnua @times and dates
YXZYXfZednua @wages and income
YYZaYgZeYnua bo
aaaaaaZfWnua cam
kWbaYaaaXnua can
YdYeYYWiXnua dau
jXbaYZaZXnua ky
ZZZYXaaainua la
abaaYXZfZnua nhe
YiZbYYbaXnua thang
WjZaYYbbYnua tien
YZaaZkZWYnua xoa
ZZYaaaabfnudg*
ZZZZZaaagnudge
ZZYZZaaafnudge me
aVTebaXdinumb*
dWXWVcXfknumber
hYYYWdZYenumber #
WXaaZZaajnumber $
ZaZYZZYfdnumber .
YZZZZaaafnumber is
WaWhfXZZanumbers
YYYfdZaaYnumbers .
eeZdWaaaUnuoc #
gcXWcbaaXnuoc $
ThZaYZaaenuoc cho
XhaaXaZabnuoc ho
iWaaYaaaYnuoc hoa
fXaaYZaabnuoc leo
XZZYXYagenuoc lon
iXaaYZbaXnuoc mam
jWaaXZaaYnuoc mia
XbZgZZabXnuoc phong
hWaaZaaaZnuoc suoi
hWYYaabbYnuoc thang
bcbiWWWYcnuoi
UhYeYZYacnuoi con
iaZYVXZZenuon*
iZZYWXZZenuong
hXaaZZaaYnuong $
gacYWYZZbnursery
gWaaZaaaZnursery $
hWYZWXXffnut
dXZZXZaZhnuts
gXaaYaaaYnuts $
caYfYYYZdnuôi
ZZZaYYYkZnvm
ZaZaZYZhZnvm .
YhaZXYZZdny
WUgeUZeZdnào
gXaaZaaaXnâng
VWfXieYbWnãy
XcZYZYdZgnè
aYYYfdZYbnên
aaUXXcedbnó
YVdgXYZXhnăm
jXbdWZZYYnạp
XgZaaaabYnậu
abYcZYZYfnắng
gVZZcZaaZnằm
WXaaZaeagnặng
gWaabaaaXnệm
egZaVYYZbnốt
XXZeYYYfenổi
hWaaZaaaXnụ
beZceXZZUnửa
aVVYYeYhfnữa
ddbSaWhbYo
ZVZaiYYYeo $
eXZZXZYYjo .
YYaagYZeYo @correcting
begaWZYaXo @meals and snacks
ahfYcYXZUo @places
cbiYXZYaXo @shops and brands
hWbZXZeaYo cho
acYYYZZago cong
WYbWWZqWbo dau
gXabZaZaYo khoa
WjaaYZZaXo my
kVaaXaaaYo to
iXZbXZaaYo tram
ZZdWdXYYhoak
fXaaYcaaZoat
gdYYaYYZaoc
gdZZYZaaWoc $
bbgedWVXYocto*
bbgedWVXYoctober
iZUaaaVXiof #
VdZZWcYZkof $
jWaaZZaaYof @alcohol and going out
gXaaYZaaZof @clothes and shoes
fXaaXZaZdof @drinks
kWcYaXcaVof @family
ZWcbcgUcYof @times and dates
aeYZWWfZeof a
ZZZhaZZaYof all
fWfcZbWVbof it
gYbjWWWZZof my
fXaZXeaaYof that
abYaaZfaXof things
kXZZaXcaWof us
caSYbjWbboff
jcZZXYaaVoff $
XXWcbkWZcoff .
hXaaZZbaXoff @selling and takings
YZaaYhaaYoff it
eYaaYXagYoff on
aeUYedcXYoff the
YYaaZfaaZoff there
ZbXXbXYYloffe*
XWYZfZabgoffer
YWbaYZZZkoffered
XWaaYaZajoffered me
afbYYaYZboffi*
afaYYcYZboffice
hVaaaaaaYoffice chair
eYZZZagaXoffl*
eYYZZafaXoffline
WWXYgYYjboh
YZZadZZfYoh @correcting
bXZUYadeeoi
eUWZbaVggoi .
lUZaUcZZboil
mXabVZaZWoil $
ZYTbZXeegok
XZYgXYXWlok .
ZZZaZZZYioke
YlVaYaYXbold
ZYaZZZabgold .
XhaaZZaaXold @clothes and shoes
WhaaYdZaXold @electronics
ZgaaZZaZXold @friends and flatmates
WiaaZZaaYold @household things
XfaaZaabYold @school and books
fVaadaZaYold one
gXaaYZabZold ones
WgaaYdZaXold phone
XYgYYbgYXolde*
YZeYZYfZYolder
iYaaXZabYoliv*
gdaYYeXXYom
cgaZYXaaXom $
fWZeZZabXom tu
adbZVWVgfon .
ZZZiZabZVon @asking
aUXbgYaZfon @buying
gYXfZZaaXon @car fuel and parts
aZaaZZafYon @correcting
gYYcaaZaXon @household things
bWWkXYZYfon @meals and snacks
XfZcZaaaYon @people and firms that pay
YYXhZaZacon @rent and housing
WfXdZaaaZon @savings and investments
hXYcYZZaaon @school and books
WcZacXYZhon @selling and takings
ZYhYcYUZfon @times and dates
XYYdZZZagon @transport
gaZbYZaaXon @weather and sport results
ehXcUXYabon a
fYYbZZaaaon books
ahZZYabaWon call
fYYaZaabYon candles
ZYZZYabYhon con
ZZaaZZZhYon dont
ZYZZZaZbgon em
baWhaaYbXon food
WVfZcbYZfon friday
bYaYZZbafon lunch
gXZaYabbYon march
ZZbZadYWfon my
YYaaZZaYion nha
ZaYhaaZbXon rent
WWZaeZbagon sale
WdgWeXYYbon saturday
fZcWXbYXfon sunday
dYZZaWahXon that
ZahXadXbWon there
VgXZcYaZdon thursday
bgZaZZaaWon top
WXhXfYYacon tuesday
WeWXabgYbonce .
ZWYUgiaaZone
ZfaaYYabYone #
YXcWbiXaaone .
ZWcXhgZaUone @asking
YfaaXgZXYone @deleting
XYZZXbaZlone @drinks
bXeZgXZaXone @family
ZfaaZZaaXone @household things
gXYaXZebZone @receiving money
gVZaaZaaaone at
ZZgXZYeaYone by
XZZZXaaZlone coffee
bbYZYYZagone day
aaaaYgZYZone delete
XXZageaaWone from
XYZafdZZYone in
bXZagYabYone kid
bWYZciYZZone of
ZZZZZgaaYone they
abZZZZfaYone thing
ZZZafXbaYone to
XYXZjbadXone was
YaZZhZaaXone zero
eXlVagYWSones
fWZZeYaaYones $
ackXXaYYXones .
dYfYYdYaYones @asking
fZZZgYaaVong $
jXZYXZaacong ban
XhaaYZaaYong cho
WgaaYZbbYong chu
aZaaYZZafong cu
gWdZYZabXong dong
iZbaXYaYYong heo
iWaaYZaaYong hut
fVaaeaaaXong nghe
YfaaYabaYong nha
gbfZTZZaYong nuoc
YbYgXZZZcong thau
bgccVWcXZonli*
bgccVWdXZonline
gaYYYYYaeonline $
VZgYiYZTdonly
YWXXgZabhonly #
YfXZgXZZbonly $
dZjbcWXYVonly .
YgXcVdYZdonly @asking
aVdXiacZXonly @giving money
YXZZgZebYonly @receiving money
ZXYafZYZfonly @refunds and paybacks
YYiXYZaZdonly @times and dates
ZgZaXcZaXonly had
cWYYjgXcUoops
ZZaajYaYXoops #
hYaaYZaaYoops .
gcYZWYYZdop
gXaaZaaaYop lung
cffWVWXXgopen
XdbZYYaafopen*
fZZZZZaaaoper*
gXZaaaaaXopera
UVdgYWjVdor
YYfdXYhXXor @correcting
aaWfaaZaYor down
YZfYXZiYXor not
badZVaXXhorde*
cYcbVbXXhorder
YYZZaYaaiorder #
gZZaYabbXorder $
hXZaYabbYorganist
fdVbbcYZVot
cZUZebbdYothe*
bYUYdbbeaother
fWaaeZaaXother half
kXZaYZaaYouch
jWZaYaaaYouch .
ebacUXXZgour
ZYZZXlUdZout
XfYYZYZZhout #
egWYebZYVout $
ZWRgchVddout .
fVfYcbaYWout @asking
ZYZZZhaaZout @feelings and greetings
kSZaaYbbZout @games music and films
fXdcWXZZbout @times and dates
cdZZXfZZXout again
jTaaaYbaZout concert
eZaWTYZgfout of
gWZaaZabaout show
VcXYVoZeWout the
hVZZYZbbcout today
YceYWgaZWout with
afYXXYYZiouts*
aeYYXYZZgoutside
YYZaZaaaioutside .
YafdTaUceover
ZWibXYYYfover #
cVafYYZXgover $
abYgbaYZXover @wishing and planning
abYgbaYZXover budget
biahUWYXZover*
WiaaZZbbXovercharged
gWaaaaaaYoverdraft
efZZZZaZXoverpaid
UjXfXZZZaovertime
WjaZYaaaYovertime $
XYehZZbZXoverview
YYffZZYaYoverview of
bWXYXbYZoowe
fXZZZZabbowe her
gXZaaaabXowe him
XXaaZdZZgowe me
heWYcWcZVowed
WjaaZYabXowed me
UZXYXYeZnowes
VXYYYYeZmowes me
hYWZYbcYbown
abbXXYYfeox
fXaaZaaaZoyster
gVaaYaaaboz
hbXXUXZZip
bgYZWZZadp #
gVZZYZaaep $
gWaZYZZYgpa
iVeZcYZaVpack
iWZaYZbaYpack $
heXYaZZZXpack*
jVZaYaaaYpackage
iVZaYaaaZpackage $
gZZaXaaaapacks
jWZZcZaaXpad
gWaacZaaYpad thai
XXhZXZdYcpage
efdWXcZWXpaid
YfZaZZabYpaid #
fgWYbWaaYpaid $
bfbWUgcbUpaid .
WfZaZdabYpaid by
ZfdVVcZabpaid for
XgZadYaaYpaid her
VhaaaZaaYpaid his
TggYbbbYVpaid me
hYZaZYabXpaid my
fXZcZYabapaid off
TjdZXcaYYpaid out
fXZaZaabZpaid sam
WgaaYabaZpaid their
hWaaZZaaZpaid tom
WiaaXabaYpaid up
ZYZbYZbZhpaid yet
fYaZYYZZfpain
fbYbcdYYVpain*
iUZZddZZXpaint
gXaaYaaaZpaint $
XgaaZaaaZpainted
hcaYZbZZVpair
fXaaZaaaYpairs $
iXaaYZbbXpanc*
geZZXZZaXpane*
afZaYaaaYpanel
faZZZZaaZpanels
hXaaYZaaYpant*
gXaaZZaaZpants
gddYZYYZWpape*
feYZaYZZXpaper
jZZZYZaaYpaper $
WhaaYaaaZpaper @weather and sport results
WhaaYaaaZpaper round
gXaaZaaaYpara*
gXaaZaaaYparacetamol
gYaaZaaaYparacetamol $
bZWYZeYZgparc*
cWZZXaaagparcels
egZYWZZaYpark
bfaaZZaaXpark $
gaabceXWUpark*
gaabceXWVparking
hWaaYZbbYparking #
gZZZcYaaWparking $
iXYZXeaaXparking .
gWaaZaabYparking at
WhaaYZbaaparking space
bXZafZbbYparking was
fgXYbbYZUpart
hdaZXYaaXpart $
VkZaYaabYpart time
fYaaZaaaYparts $
haYZbYaaXparty $
YYaaXdZagparty is
hfVXdeYZRpass
oTZYaZbbWpass $
WiaaYZaaZpass lai
babVZWeVipass*
bbZZWYZahpassed
iXaaYaaaXpassed $
YYaaZaaagpassed my
aZYYeahZXpassive
dTfZccXZbpassport
gXaaZaabXpassport $
XZZaYZZYkpassword
ZZZaZZZYipassword .
XYaaYaaagpassword @asking
XZaaZaZagpassword is
ZVhYXYZagpast
gaZZXZdaXpast*
iWaZYabbXpate
bgXdXbYZWpatr*
VhYeYcZaXpatreon
WiaZZZabYpatreon $
cfZZYZaaXpatt*
VjXXaXZYhpay $
WgYYYZbbepay day
dXfZYYZYdpay me
bXcbWZZZfpay the
UmZacZaZWpayc*
VlZabZaZWpaycheck
WiaaYaaaYpaycheck $
acadWXWZhpayd*
adZcXXWZhpayday
ViaaZaaaWpayday $
eZlTWcbXXpaym*
gbaWZecYTpayment
kZYaXYabWpayment $
XgYZZZcaZpayment in
WWpVYXaZcpayments
ZZiZZZZZZpayments .
ZXjZZYZaZpayments from
YZhZZZZaZpayments to
XegWgZXXXpayo*
dbZZfYZaXpayoneer
XfXYfbZZapayout
YjZaVZbaYpayout $
XciYYZZaZpayouts
cgYYYYeZXpayp*
WdcVadXXhpays
XbZZcYaZfpays #
eZYXZZYZhpdf
gWaaZaaaYpeas
jYZZYZaZYpell*
kYZZYZaaYpellets
gYZZZZcbXpenn*
hXaaZaaaYpens
fXaaZaaaZpens $
dfYdbXYYYpension
XiaZXaaaXpension $
gWaaZaaaZpension contribution
afcZWVcYepeop*
afdXVVdYfpeople
bjUmYXXZTper
ZkYgZYYZUper @health and units
daXiYZZaWper @times and dates
VkaYbaaaXper diem
cXWgYZYZfperc*
cWXeYZZafpercent
YYYaaaaagpercent .
fXYZYZYYiperf*
YZZZZZZYjperfect
gXaaZaaaYperfume
gVcZXZZadperm*
gVcZXZZadpermit
hXaaZaaaYpermit $
bZYXdcWYhpers*
YdYXcZXZhperson
fYaaYcaZXpersons
kUZZfYbaVpetrol $
fXZaZaaaZpetrol for
aaZZfZZaYpg
YYaaYaaagph
YYaaYaaagph #
gdYYWYZZdpha
XMVXncaegphai
TWaaqdYYYphai #
XXaajZaaYphai .
WXYZaZdajphai @asking
ZUZZXXfYmphai @giving money
jWabWcaaXphai @refunds and paybacks
WXXYkXbZfphai @times and dates
baZZgXYZbphai chi
ZaabWiZZYphai cua
XXZafZZYgphai do
UXaagXZXiphai dong
abYaYZiZXphai go
aaXZiYbaXphai hom
YZZaiZaZYphai la
ZYYZhZbbYphai thang
VXZZVZhZkphai tra
ebagVcYZVpham
hWZZZabaZpham $
ccbfdYVXXphan
ZYYcZaaZhphan .
hWZZcZaaXphan bon
YWaahZbbYphan ga
hXZaYaabZphan lan
eaZYgZaaUphan minh
WiaaXZabZphan no
mUaZYaabYphan t
YZhYZZabYphan thuoc
eYYgZZYaYphan tich
XZYkYbabXphan tram
iWZaYbaaYphan*
iWZaYbaaYphanh
hXaZYcaaXphao
gXaaZZabYphao $
hXZaZZaaZpharmacy $
gdZVcfWWWphat
WgaaZaabZphat @gifts and occasions
gXaaXZbbZphat luong
gWbaYabbZphat nguoi
YiZacXaaWphat qua
YZaaYgbZZphat roi
ViaaYaabYphat to
iYYYWaaacphe $
YafWTdXYlphe .
fXaaYabbYphe goi
ZYYYefaaXphe sang
YYaahZaaYphe thanh
gXaaZaabYphe voi
dgdZXYZZXphep
hXbbdZaWWphi
kWaaXabbXphi #
bfZZWYaacphi .
ZYbaZfaZZphi cau
hVZZWZbbdphi cho
lUZbVZabaphi chuyen
pTZYXaZbYphi gui
ZgZaZaZbXphi moi
jVaaZZaaZphi rut
dVaahZZZYphi ship
hWZZZbbbXphi thang
jbaaXaYbVphi thi
deZadWdYTphie*
cdZaeXdYUphieu
geZZWZZaXphieu $
XgaaYaZaZphieu lai
iaVXdaXYdphim
hWYaZaabZphim #
laXZYZbbVphim $
jVbbXaabWphim co
iWaaYabbVphin
hVYXdcXZdpho
jYZZdXZaVpho $
cYZabgZZXpho .
gYbaYZaaZpho bo
gYabXZbbYpho ga
aYYYXfafZphone .
ZbZZgdYZWphone bill
hZbaWZaaXphone case
fYaaZaaaYphone plan
hWabZaaaYphone screen
abeYXZgZWphones
bfWWaeYYcphong #
haXWVWZakphong $
WhZaaaabYphong @giving money
XgadZZaaWphong ben
aicZVcaaUphong bi
eUZadXZZephong khach
bcXgYZabWphong kham
cWaaXZabgphong minh
gYaaZaaaXphong moi
iWaaZaaaXphong sanh
ZfYYZabbYphong thang
fYZYXfabXphong thu
VjZaZZbbWphong tra
ZfZgXZabVphong tro
faXcaYfYUphoto
iWaaXaabYphoto #
ZaZaZZfaZphoto of
gVaaaaZaZphoto tai
idcYbYYZSphu
fWZZcaaaYphu #
iWZZYaaaZphu $
QkYagYaaXphu cap
gXZaYaabZphu ho
gZZaYZaaYphu nu
iUaaYaabZphu quan
hWaaZaabYphu yen
eceWfWcZTphuc
gWabYZabZphuc #
gbZaXaaaYphuc $
fXYYfXbbXphuc vu
gceaWYZZWphun*
gddaWYZaWphung
efYYVfYXZphuo*
egZZVaYaaphuong
VhaaZZaaYphuong @giving money
WhaaZZaaYphuong cho
hWaaZZbaYphuot
ZXZYZaaaiphut .
fVYYdcZZbphys*
eVYZdbZZdphysio
gXaaYZbaYphà
eTdacYYZephân
fZaaYZYZdphím
jTcYdbZZVphạt
YRXYjaacephải
ddaedYYZSphần
cgaYcdYYUpian*
agYYccZZVpiano
aaZZaZfaZpic
cgYYTZZZfpick*
ZgYZWYZaepicked
bVaZWcaagpickleball
gXaaZaaaYpicks
gXaaZaaaYpicks $
cUYhecYZWpie
gXaaYZaaZpie $
gWaaZaabZpie and
YaZiYZZZZpie chart
bgYZcYZZYpiec*
bgZaWYaZapiece
iXZaZZaaYpier*
gWaacaaaXpila*
gVaabaaaXpilates
iabZWYZaZpill*
faWXZVVfjpin
iXbbYaaZXpin $
YYZaZaXajpin .
fYaaZaaaYpin den
YZZZYaZaiping
YZZZYaYaiping me
eVaaddaaWpint*
eVaaecaaWpints
fVaacZaaYpints $
cWaaYZaZfpitch $
gWaaZabbXpitch at
ddZZfXaaVpizza $
hVaaYabbYpizza for
gXaaYaaaYpk
gYaaYaaaYpk $
dhYcVXZZbplac*
dhXcVXaaaplace
gWZcZaZbXplace .
gbaaYaZZXplan
fcXbUbYYfplan*
gWbaYaaaYplant
hWaaZZaaYplantain
dgYYbbZZVplas*
XiaaYZaaYplasma
hXaaZaaaYplasters
gVZZWYaaiplat*
jVZaXZaaaplate
gXaaZaaaXplate $
YWaZYabbjplatform
XXaaYaaaiplatform #
cXaXjXcVbplay
iXaaYZabYplay $
aXcXmXcYUplay .
dZXZYagaZplay and
YZZZZZZZiplay some
cfecWXZaVplay*
WifYYZabWplayed
WVebadccXplea*
WQfcbeccYplease
TSgfaadcZplease .
YZabfYaZYplease correct
abZaZgZYYplease delete
abZaZYZfYplease disregard
aafYaZZaZplease list
ZaYaZgaYZplease remove
aafYZZZZZplease show
VSjbefebPpls
VVjdZagbSpls .
ZaZaZfaZYpls delete
YZZaZgaZZpls remove
gXaaZZaaYplug
jXaaYZaaYplugs
hYaaZaaaZplugs $
jWZbYabaXplumber $
aZiZYZaaYplumber .
bYZZYaZagplumber for
hYXXbWYZhplus
gYaaYZbbZplus #
gXaaYabbXplus @insurance taxes and fees
cZXXWbZZlpm
dXYYYZaagpm .
fdZaWZbaWpocket money
baZaYfZaYpodc*
cZZaYgZZYpodcast
cfWbcdYZUpoke*
bfXbbdZZUpoker
hXaaYaaaYpole
dbcXZXXXgpoli*
gVcZbXYZepolish
WhaZYeZaXpony
fXaaZaaaZpoo bags
XgZZdcZZXpood*
XgZZdcZZXpoodle
WjZaYZaaYpoodle $
YfYYbYZZcpool
gXZaZaaaYpop
hYZaYZabZpopcorn $
bfeWYXXXgport*
eXgYdZYZXporto
abZZYagaXposs*
abZZYagaXpossible
abZZYagaXpossible to
hYaZZZaaYpost $
gUcXeaXXcpost*
dXZZfZZaYposter
gcZZbaZaWpot
iXaaYaaaXpota*
hXaaYaabXpotatoes
gXaaYaabXpotatoes #
ecUUgXdVepoun*
hXZYYZZadpound .
abZZYbfaXpound sign
dcVWfWbWfpounds
XhYbeZcZVpounds .
YcdXWZZZgpram
ZbZZXZbafpram $
YYZYZZZfgpray
YYaYabZbgpray for
hdZZXZZaXprem*
hdZaXZaaWpremium
fYaaZaaaYprep
hUcWaYbeZpres*
jWZadYZZWprescription
iWaaYaaaXprescription $
hTYZecZXbpresent
gXaaZZaaZpresent $
hVaabZaaXpresent for
aaYYYYffYpress
dXYZZaaZfpressure
WZZZaaaaipressure #
gXZaYdaZYpret
ZZZWdWdafpric*
ibXYVbcZZprin*
jWaaYaZaYprinted
hXaaZaaaYprinter
kVaaYaaaXprinting
fXaaZaaaZprinting $
YfZaYcaaXprints
UiafXYYZbpriv*
VgbfYXYZbprivate
WfZZeYabYpriya @giving money
agXddYdXUpriz*
agXXeZeYUprize
ajaaWZaaXprize $
acWmXZYaWprof*
WdXmYZZaWprofit
WgaZZaaaZprofit $
ZYYfaaaaZprofit for
YaZiZZZbYprofit on
YcZZbXaZgprom*
YfZZcaaZYproo*
XgZZcaZZYproofreading
iYVbVcZbbprop*
hbZZWcZYZpropane
hYaaZZaZYpropane $
fXZZYeZaYproper
gXZZZacaYproperty
gXaaZaaaYproperty @insurance taxes and fees
gXaaZaaaZproperty tax
gcaaYZaaXpros*
hWaaZaaaZprosecco
jXaaXaaaXprot*
fYaaYaaaYprotein
XgeZYZZZYprs
adXfXZZdXpt
ahXeXXZZbpub
ZfaZYYaaZpub $
fXaZaabbXpub .
hXZZYZZZcpublic
gXaaZaaaZpublic liability
YXjcXYYZbpull
ZYkXYaaaXpull @repairs and services
ZYkXYZaaXpull up
eadYgXYYXpump
fXaaZabbXpump #
XiaZYZbaYpump*
fWaaXZaacpure
bXaViYddXput
XXZZlZaaXput #
kcWYeXXYXput $
WhYYVZeZeput a
fZgZYYYbXput down
YagXdYYaZput for
dadaUfgXTput in
aaWhZZYaaput into
aXXZhcXZcput it
ZZXYZegZYput my
XYYYgYdiWput that
TVaVlWfdcput the
abgXYaYaZput under
ZdekTWWYbq
adejSWWYcq #
aXaYdXVbiqua
eXWgfYaaVqua #
ZfVbbWYWiqua $
VXcYdZXZkqua .
fXaaYZYYfqua @buying
cbZYWdZYgqua @family
jVdaZYbZVqua @giving money
WZVWmcZZbqua @times and dates
gbWfaYaaUqua an
WkaaXZbbXqua ban
YaaaZaZYgqua bot
kUdaeXYaVqua cho
aaYZgZbaXqua chu
fXeZYaZbYqua co
iWfYbYZZWqua cuoi
aYbXYZaafqua da
eXbZXVahaqua di
fYaZbbYZYqua ghi
XZYZiYaabqua hom
YZhabYYbYqua la
dciXYZXbVqua mua
YYZYlYZZYqua muc
XaYZjYabZqua ngay
gWZZbfaZWqua sinh
YYaafZbaZqua tang
ViaaZaaaYqua tet
cYYYiYabXqua thang
dXZZWYaZjqua troi
bgWdWYZYcquan
hZYYXYaadquan .
VfZZdcaaXquan @giving money
iVaZYZaaZquan @selling and takings
XfYeYaabXquan @times and dates
cYccfYYaVquan ao
kUaZYZabZquan ban
YgaYYabbYquan hom
WfYfZaabXquan thang
hYZZgYZaVquan*
hYZZgYZaWquang
YXabgZbaZquang #
ZgaZYaZbZquang @giving money
iVZaZaaaYquang cao
ZgaZYaZbZquang cho
fZaaXaaaaquang ech
ccddaXaYUquarter
cagZYZZaYquarter .
hcZZXZaaXquarterly
hWaaYaaaYquarterly $
gWcZZaaaYquarters .
hbcXUdYYZquat
hWaaYZbaYquat #
dbZcYWVgZquay
gZaaXZbaZquay $
YdYZYaYjYquay lai
gabYUeXXdque
gXZaaaabYque cho
fYZZYeaaXque thu
hWZZYcZZbquee*
fXZYYcZZdqueen
cceTbZXcbquen
WhYZZbYYequen .
ZaZaYYakXquen di
YZhZaYVYfquen mat
kXbcXaZXXquen mua
XhZbYabbYquen tra
fXYZYYedXques*
ceXdWdeZTquet
dXYfYYYYgquick
YaaZZZZZhquick .
XYYYYdYgequit
YfaaYabbYquiz $
eedddYWVTquoc
gaaZYZaaYquoc $
jVeYXZabXquoc te
kXaaYZZZYquol*
kXaaYZZZYquolo
kYZaYZZZYquolo $
WXZaXZaamquot*
XXaaYaaahquote
XYaZYZaajquoted
XYaZYabahquoted #
fcXjWZaXVquy
afbmZWXYTquy #
geZYWcZaXquy $
hWaZZaaaZquy @benefits and allowances
eYYYdYfaWquy doi
gYaZZaaaZquy khuyen
YfYhZaYaWquy nay
XgacXZabYquy ra
feYYXeZZUquye*
haZYXeZZWquyen
hWaZZaabYquyen $
fXaZZZabZquyen gop
YiZaZZbaWquyet
WjZaZZbaXquyet toan
XfZaaabaYquyết
fccYbbZZTquà
bXVdSbaamquá
bcYgYdYZUquý
hYaaZZaZZquơlơ
gdbbZYZaUquần
ibXZUadZZquỹ
YaccZgScZr
geWWgVZWcr $
UZfgSfVcdr .
YZaaZgaZZr @deleting
XgZZYYaZer @feelings and greetings
WYaaYlaYYr xoa
UYcYcjXYcra
ZgZZXYYaera #
WhXYjaXXZra $
UVhWZpWeVra .
WWgbWebdWra @asking
fUcXWcZccra @giving money
YYZahcaZWra @groceries
YdXhZZWacra @receiving money
YXXXYcbaira @school and books
hWXfWYeaYra @times and dates
gYaaZYaaYra @travel
hUaYXcYdcra cho
YZZadgaYYra co
ZZhWZfYbXra coi
XYZdfZabYra con
YdYgZYWZcra duoc
ZYZaZYcafra file
ZaZZZfaaZra gium
YYXYYiZZera khoi
YZbbhZZYYra la
YZhfZYYZYra may
gVZfYZZbWra moi
YZZaYiaZZra nhe
YXaYZaZbhra quan
eXYXdXZYhra roi
fXaaZZabYra san
ZYceZYfaVra sao
XgWdbXdZXra tien
ZZZZXYhYdra vnd
ZZfdYYWfYra xem
hWaaYZabYrac $
hbZaXaaZXrach
gXaaZZaaYrach $
faYacZZaWradio
fXaaZaabXradio $
hcYYdcYZUraff*
hcYYdcYZUraffle
iXZaZZaaXraffle $
gYaaYZaaYrailcard
YgYYWcZZerained
YdYYZZaZgraining
WcYYeYZZhrais*
XXZZfZZZgraise
dcfdUVWYeram
kVaaZaabWram $
YYiYYYZadram .
iZYYXbZdWrame*
hZYYYbZdXramen
iXaaYZaaZramen $
ecWYZbXYfran
gVaaXZaacran $
lXdYUVgZYrang
jbZYYZZbWrang $
hWaaYbaaYrang dot
YYYZXZgZgranh
YbZXYZaairank
YbZXZZaagrank cao
hXaZXZZZerao $
iWZaYaabYrap
kYabYYYZXrat
ZeUedXVXhrate
WhYXdYZZcrate $
ZaYYaaXbgrate for
iXaaYaaaYrate*
iXaaYaaaYrates
YYZbYaaZhrati*
hcbZVbXXbrau
ibYaXZabWrau $
WhaaaaaaXraw
edYfVeZYVray
fZaaZZaaZray $
VhaaZZabZray @giving money
ZYYagZbbYrd @correcting
dfaWUbXYfre
hWYZYYaZfre .
XZZZZaZajreac*
YYZaZaZahreach
VdeVhVhWYread
XeZahZYaXread $
aaYaZafaYread @buying
aaiYZZYZaread me
aaYaZafaYread receipts
bZYYcaZYgread*
deWVVeWcfreal
cVYegYYYbreal*
aXYegYZYcreally
fYYeYZaaYreally .
XgaaZaaaZreba*
XgaaYaaaZrebate
XfaaZaaaZrebate $
YZaZiZaZZreca*
bfiVZUcbTrece*
XYhXXZgeWreceipts
YYfZYZhZXreceipts .
YgZaZaZbZreceive
bifZXYYYWreceived
VlYaYaaaYreceived $
WkYaYaabXreceived .
iVZaYaaaZreceived package
YZjZZaZZZrecent
jXZaYaaaYrecert
jXZaYaaaYrecert $
hXZZYcZZYrech*
hXZZYcZZYrecharge
dbYYYYXZhreci*
ZgZaYaaaXrecieved
YgZaZaaaXrecieved $
YZaZaaZagrecipe
YZaZaaZagrecipe for
dZcWbbXgVreco*
dXYZXcahXrecord
ZgYZXeZaXrecy*
ZgYaXeZaXrecycling
gdXfWXXYbred
fXaaZabbYred @weather and sport results
gXaaZabbYred bull
hXaZYZaaZred cross
ZYZZYgaZdredo
icbZXZaaWredu*
kXYaYabbWreduced
kXYaYabbWreduced from
aYYYXXZfjref
XfdYbZaaYreferral
hWaaZaaaYrefi*
jXZaYZaaYrefr*
jWaaYZaZYrefresher
iXZaZZaaYrefresher $
WhcZYeZTbrefu*
UibVbeaVcrefund
UoabXYaaWrefund $
UjYbYZbbYrefund for
YYaaZiZZXrefund roi
bgYZZfZZVrefunded
WfabdXaaYrefunded $
iUabZaaaZrefunded a
WbaaZhaaZrefunded me
XfaaZZabZrefunded my
dccZeXZZVregi*
VhZZfZaZXregister
hUZadYabXregistration
iVabYZabYregistration $
kXZZYaaaXrego
gWaaYcaaXrehe*
hWaaYcaaXrehearsal
dhfYVcYYVreim*
dhdYWcYYWreimbursed
WiabYYbbZreimbursed the
hXaaZZaZZreimbursed tom
WgaaYaaZZreimbursement
gaaaZZaaXreli*
gbaaYZaaXrelief
gXaaaZaaYrelief milker
gaZaYeZZVrem
hWaaZeZZWrem cua
XegXYXfYZreme*
YZfXYYfZaremember
XXbXWXhXmremi*
WXYZXYgajremind
WXYZXYgajremind me
YYYZZaZaireminder
ZaYYYZeXhreminders
YcWZUvbVUremo*
ZhZaYYabXremoval
VWXaWxbWXremove
XYabZgaaZremove $
ZZZaYlZYYremove .
ZYabYlaWYremove it
YZabXjbXYremove that
XXZaYoaZXremove the
fYZaYbaaZremoved
YZZajYZZYrena*
YZZajZZZYrename
gaYYZYXZgrene*
gaZZXYYZerenewal
haZZXYZZcrenewal $
lfXXXYabTrent $
bacebZVWbrent .
RkXbdcYZarent from
ZZYYXabbgrent goes
hXaaYaaaYrent half
WffeXYYaWrent in
WgaaZaabZrent received
aVaajaaaWrent to
hUZZYZaaerental $
XgaaXaabarental income
XiaZYYbbYrented
WhaZYZbaZrented out
ZeZYXYZZgrep
ibeaXWYYYrepa*
ffZaXYabWrepaid
iZXYaZZZcrepair
lVaaXaaaXrepair $
gXaaZaaaYrepair .
fYZaZaaaZrepair man
aahbZZZaWrepairs
gXaaZaaaYrepayment
YfZZXdgZWrepe*
YfZZXcfZXrepeat
dVYZgaYYcrepl*
aXaahZaZYreplace
fXaaYbaaZreplaced
XdTlVYfXarepo*
XdUmWYeXZreport
YeWjZYdXVreport .
ZZYgZaZbZreport for
ecZZXYZfXrequ*
ccZaXXZfYrequest
abYZXbZYhrese*
geZZXZaZWresi*
bgZaXZaaXreso*
hXaaYaaaYresoled
gXaaZaaaZresoled $
aghXbXYYVrest*
ViaaXaaaZrestaurant
hXeZYZZaYrestock
iXZaZaaaZrestock $
ZZXXZaYakret
XgZZbZaaYreta*
fZZaYZaaYreti*
biZYWbXbYretu*
gZZaYabaYreturn $
gUdbdWYeVreturn .
blYaVeaYUreturned
XhabZYaaYreturned my
aiZaWdaYVreturned the
XfaaZaaaZreturns
XfaaZaaaZreturns $
XfZfYZZaYrevenue
XhaaZaZaZrevenue $
beWeWXXYhrevi*
ZeYfXYYYdreview
WkaaYaaaXrewa*
WfaYYZaaeri #
iWZZcdYZXribb*
iWZZbdYZXribbon
gXaaYaaaYribbon $
jaZZZZaaVrice
fWaacaaaXrice $
WaYZYkeZXrid
ZaZaafZZYrid .
WaYZYjeZXrid of
YcccWZfXZrien*
YccbXZfXZrieng
dfaZXaZaXrieng $
YgaaXaaaYrieu $
eXXYbXXdfrigh*
dXXXbXXegright
ZaZZZaZZhright @times and dates
cfXXYaXYgring
cWZZYaZahring*
iZZZXYaZbro
fXaaYaaaYroad tax
iVZYYYZafrobb*
fWZZYYZagrobbed
gXaaZaaaYrobbery
gXaaZaaaYrobbery .
ZZaZZZXairobo*
ZZZZZaXajrobot
aaZZZZYagrobot .
ZZaZZaYahrobot @asking
cfYYXgYaWrobu*
hXYYZgYaYrobux
gXaaZZaaZrobux $
UXbdcfUbdroi
bhZacZYYWroi #
gfXYlVZYRroi $
UYceYeSbhroi .
VbhZWbWccroi @asking
bXZdYZZYfroi @buying
aZaafaZaXroi @correcting
YXYaYjZeYroi @deleting
TZZeaabaeroi @family
XbYbZgeXXroi @giving money
YXZcYiaZZroi @wages and income
YXYhXZaZeroi bay
YXZZWjZdZroi bo
XZaeYZZYgroi bot
aabcXYgYXroi chi
aZhWZaabYroi cho
fXbZXdaaYroi di
ZcZYZYZZiroi do
YZZfZZZZeroi em
XXZaZjaaZroi go
ZYfaaZabYroi he
ZaYahXbaZroi la
ZagYaZZbYroi liet
YgaaZYbaZroi mung
YXabYhbaXroi nen
gbZZdXaZXroi nha
YaZhaZYaYroi nhi
ZYbZkZYZXroi sua
ZZZbgZZaYroi tien
XfZfZZaaWroi tong
XXaeXZbafroi troi
XWYaYmYXfroi xoa
iZYYbdYYWroll
lWaaXZaaXroll $
gYaaZZaaYrollers
gYaZYdZaYron
aWfgUYYXgrong
hWZZYaaacroof .
gXaaYaaabroof fund
ebWabWXYhroom
dVZZWZaajroom $
hWYYYabbbroom in
jYZaZZZZYroot
jYZaYZZZYroot canal
gZYdZaZZXroses
gXbaYaaaZroses $
jWZYWYYZirot
hXaaZaZaYrot $
hXaaZaaaYrot mat
cgYYjXYZTroun*
dfYYiXYYVround
cfaaWZaaXround $
fXaaYaaaZround for
YWaagabbYrounded @repairs and services
YXaagabbYrounded up
hWZZYZaadrout*
fWYZYZaafroute
fVZZYYaagrow
WlYfWYZZWroya*
gVaaZaaaYroyal canin
UlYfXYZZXroyalties
WkaZYZaaYroyalties $
eccdScXXbrua
XXgeZZZaYrua .
iVYaXfaZXrua xe
fWYYXfYZerubb*
XfaaZaaaYrug
WbYYXiXYgrui
fgYXXXYZerun
mWaaWaaaWrun $
bgXYVXZZhrung
ceXgWbYZWrunn*
ZhZZYZaaZrunner
fXYgZbZaWrunning
XaYZYbaagruns
YYYaZZbbhruns out
gbZZYcZaXruoc
gYXWjWcXZruoi
faaaeYYZVruoi $
jZYXaYXZeruoi .
XdZYYZaahruon*
XdYYYZaairuong
chZYWXZYeruot
gbZZcYZZXruou
hWaZZaabYruou ngo
XgZeYZaaZrush
dhaWUcXdYrut
gZaaZZaaYrut @insurance taxes and fees
ViaaYaaaYrut @savings and investments
iUeYYYaaZrut tien
WiZaZZaaYrut ve
faaaYZaaYrán
dYZZZYaZfrã
ZZYYaaZahrét
XaZZYgYYfrùi
kWcZWXeYWrăng
XXZZhacZarưỡi
hXaZYZZZdrớt
dYZZZYaZfrời
aceUUebWes
geZaYYaaWs $
kXZYaYYZbsa
fXaaaZaaYsa @groceries
fXaabZaaYsa ot
jdYbXYZaVsac
iVaaZaaaXsac #
jXaZZZaaXsac $
cahYXdaVZsach
WfYZfcYaXsach .
ZaiYYZYbZsach chi
fYZaZaaaYsach luyen
XWeXZaYbisach thang
gXabaaZbXsach tieng
hYYZYZYZgsafe
fbaaYZaZYsafe*
gcaaYZaZYsafety
XaaWmbhTUsai
XffZYZZaXsai gon
YZaZhZaZYsai muc
XXZaleYWXsai roi
ZZZZjYYaZsai so
aaZZYZgaZsai thi
UfWXfYWdhsaid
ZYZZhZZaasaid #
ZWZahYZZdsaid $
ZfaaXYZbbsaid @correcting
XibbXZaaXsaid keep
dfbXdYbWXsala*
kWaaXZZaYsalad
iXaaXZZaZsalad $
eYfYZZaaYsalaries
bgaXeYbWYsalary
egXYeXYZVsalary $
XeXbcYgZWsalary .
YgZZYaabZsalary credited
YgXYcaYZcsalary is
XhZaYZbbYsalary march
fYXWadZXfsale
lTaaWZbbZsale #
gVaabZaaYsale con
UihdWYYZWsale*
XgZZYaaaZsalery
YgZZYaaaZsalery came
VghcXYZaWsales
XhZaZaZaYsales $
aZhWZaaaZsales since
gXZaYdaaYsali*
gXZaYdaaYsalik
XiaaYZaZZsall*
XiaaYZaZZsallary
XiaaYZaZZsallary $
fXcaZZaaZsalo*
WnZZYZZZXsalr*
XnZZYZZZYsalry
WnZZYZZZYsalry $
eXYgYZaaYsalt
fXaaZaaaYsalt $
YddacUVZgsam
aXZZYaaaisam $
WhccYZZbXsam @giving money
XcVXagfXcsame
ZdgYXfYYWsams
YfaaYdaZXsams*
YfaaXdaZXsamsung
gcYYfWZWZsan
hWZadZaaVsan #
kcaZVZaaWsan $
bgZaXZaaXsan bay
gXaZXabbYsan bong
WfaaYabbZsan luong
XhaaYaaaYsan ve
jTYYdbZZbsand*
gVZZYbaacsandwich
gYaaaZabXsandwich .
gXaaYabbYsandwiches
ZcaUiZYXesang
dVZZcYabesang #
ddXYgdZaRsang $
WhZaYabbYsang ban
XgaZaabbYsang ca
YYZZhYbbZsang chi
cWZaYZabfsang cho
cXYfZaabYsang day
YZaZXZcZgsang do
XgaaZaabWsang duoc
VkgZXZZaUsang gio
YYXZjdaaWsang hom
YXaZiZZbZsang huong
XYYZlZaaYsang muc
YXYYWaacksang nam
beeUYeWXcsang nay
YYYahZbbXsang ngay
ZdYXhYYZcsang thu
YXZaYZXamsang tieng
YXaZgaaaZsang tiet
eZfZYZZZYsang tui
gbWgdXZZTsanh
hXaaYaaaYsanh $
YUabZWoTfsao
VWdcUbjVesao .
ZaZaXZkYXsao cho
aaYZYZibYsao con
ZZZWgZiYWsao de
ZaXaeZgYXsao ghi
aXfgZaXaWsao ke
ZZYYYZfYfsao no
ZZYgZYYadsao roi
aaYaZagZZsao t
ZaWWZanaXsao vay
aZWaWXYelsap
VgdYYaZaasat for
YhaaZaZbXsat vun
aedXfbUWasatu*
aedYccVWasaturday
ajYaXYbaWsaturday $
fWdYfYYaXsaturdays
aXSbYcTjisau
ZfYWXdZYdsau #
nYaZVZbZWsau $
aUVVceWkdsau .
XXZYZYZifsau di
acYhdXZZVsau khi
gXaaZZaaZsauc*
gXaaZZaaZsauce
gXZaZabaYsaun*
gYZaZabaYsauna
hXaaZaaaYsaus*
gXaaZaaaYsausage
ZWYgWWalZsave
YYdcZYXiXsave .
ZaaaZZZgYsave it
ZaaaZYZhYsave that
iUWfWXZeasave*
gXaaZaaaXsaved $
hXZZZZaaZsaver
daUeZWaafsavi*
YVYdYZYdhsaving
gcaZYaZaWsavings $
XWZZYYaZnsaw
XYaaZZaagsaw a
bTTThaffcsay
fWZaXaaadsay #
aVZZlYeZVsay $
ZZYZYZfZdsay .
aaZZZagZYsay it
bYZaZZaZfsay song
VbWXgZXXmsays
XYYYfYaahsays #
XbZZhXZYcsays $
YYZZcZZbgsays the
kWaaZZaaYscal*
iXaaYZaaYscale
hXaaYaaaYscheme $
YgaaYaaaZscholarship
XXeXcZZZfschool .
gWaaZabbYschool club
gVZZdZaaYschool fees
iWaaYaaaZscooter $
WcZYXZaajscor*
WcaaXZaagscore
YYZZaZaahscored
YYZZZZaahscored #
gZZaYZaaYscou*
YjWbXhYcSscra*
WfYZXiZcWscrap
aYZZZfZdYscrap that
ZWZaZibZZscrap the
bfbbYXbYZscratch card
YYbbXhbYZscratch the
XhaZZabaYscratchcard
gXYeZZZaYscratchcards
bcZccVcWcscre*
ZgXXWXeZfscreen
gbaaYZaaXscri*
hWYZYgaZYscru*
eYYZYgaZYscrub
gWaaZZabZscrubs
dYZZZZgZYsd
VbYdWYYZmse
YZjXYYeZYsear*
YZjXYYeZXsearch
dUfccWWYdseason
XYhdXZZabseason .
fYYYeZZbYseason pass
gUYZafZYcseat
hXabYZaaXseat #
hVaaYabbZseats for
ZcaZYaZfZsec
eaUZddWbaseco*
dbUaedXcWsecond
kVaaXZaaasecond hand
iWaaYaaaYsecondhand
XbZYYZaahseconds
gaZZYZbbYsecu*
gaZZYZbbYsecurity
ZWlTWbgUesee
ZafZZafZVsee @asking
YZYZZZeZgsee @feelings and greetings
YZkZZZZZYsee all
ZacXZZhbXsee last
aZhXaYdZXsee my
YdfWYXcZbsee the
aagYaZaaXsee what
ZZXaZZZaisee you
gWaZZdaaYseed*
YYaaahaZYsees
XgfZYZaaWsell
ZZZZYfaacseller
XdZZYYaagselling
fXaabZabYsem #
kYZabYZZWsen
aWZZZbabgsend
YaYZaagaYsend a
XcdYYYXZisend me
bYZYaZYagsend my
fbYZYZYYesend*
iWaacZaaXsens*
bkYYXbWXbsent
blYZcXZaTsent $
jWZZZaabYsent .
gXaaZabbXsent anna
WfaaaaaaZsent back
WgaaZZaaZsent her
VkaaZZaaXsent his
TnZaZZabVsent me
hXaaYaaaYsent mum
YjYbXXaZbsent the
aXdZZYYagsent to
fcXZTdYYesep
iVZZXYaaesep $
XgaaZabbXsep thuong
ViZaZYbbZsep tra
ZdYXZZhaXsepa*
aZYYZahbYseparate
fcXYdXZZbservice
fdYZaZaaWservice $
YhYZccZZVsess*
XfaabaaaYsessions
caTaiUbXgset
ghZZWZZaVset $
WiaaYaabXset @times and dates
XWaYXZdajset a
XZaaiZaaXset it
fXXfYaaaYset me
gXbaYaabXset of
YYYYjZYbbset the
gZZaYaaaZsets $
alXYbYdYVsett*
alaZWZZaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
WXYZfYeYdseve*
dfZZXZaZash
gWaaYaaabsh $
fWZZYZaZfshak*
iVYbYZZZdsham*
iWZdYZaaXshampoo
feVbcWcXZshar*
dfaZXaaaWshare $
hWaZZaabYshare phong
cbYYfZYZbshares
YcZZgZZZXshares $
fWabYaaaZshares of
WeYVcfVcdshe
WidXbcZZUshe @giving money
YhZZZZbbYshe @loans and debts
WfeYZdaaWshe @wages and income
WfZabZaaYshe gave
WgYaZdaaYshe paid
XgbbYZbaYshe sent
WbYYbbaZgshed
gXabYaaaXsheet
hWaaYaaaYsheets $
gWZZdZZaYshelter
ccYYXYYgbshes
agUZdXYZeshift
ahaaXZabWshift $
XfZaababYshift x
aYZYZaabgshifts till
fbaYfWaYYship
gbYZcZZZXship $
hZZZWYZZdship*
gXZZYZZadshipping
cdZZdbZZVshir*
gWaaZaaaYshirt for
gXaaZZaaYshoe
gaYXacXXcshoe*
gbZXZbXXcshoes
iaZZVYaabshoes $
bZYZXbZZfshoes .
WhYaYdaaYshoes i
gXaaZZbbYshoes were
gYaZXabbZshooter for
fdZYbXabXshop $
XgaaZabbYshop on
gVaaZZabZshop rent
cbfcYZWWashop*
dehXWdYYVshopee
TkZaZaaaZshopee hoan
WceYgYZZXshopping .
eXZZXhZZYshot
YYZaahaaZshot of
UXXVoebWcshou*
VTYWqacYdshould
VWZaqYaaWshould be
ZaZaiaZaWshould have
YaWXVYfZlshould i
YYZaiZZbYshould read
XYaalZZZXshould say
ZZZbXhabYshouldnt
ZZZbXhabYshouldnt be
YgZaYcaaXshov*
ZcmaYabYQshow
hccYVYacWshow $
aahWaYYbZshow .
ZYgbZZZbYshow all
gVZaaZabashow but
WjXYaaacYshow dam
XWgeYYgbUshow me
ZYkXZYZaashow the
ZafYaaZaashow us
ZZhWaaZbZshow what
eaXXagYYashow*
XhaaZaaaXsick pay
ZiXhVXYYcside
XXYeZZaagside .
WjYgYZZZWside @work done for others
WjZZZaabYside gig
iXcXgZXZVsieu
iWYYddZZXsieu am
gYdYgXXZVsieu thi
ZfZZYZfaXsign in
ZfccaWdWXsign*
ZZYYZZfadsignal
aZZZZagaYsignal .
ViXYeaYZasigning
ZfaaZbZaXsigning @wages and income
iWaaYZaaYsili*
kcYZWbZaUsim
fZZaYaabXsim #
iVZaZZabZsim du
VZkjXWWYasinc*
VZkjXWWYZsince
aZYiaaYaXsince i
ZafZZaabYsince last
YahZYZaaYsince monday
YZgZZaabYsince spring
YbgcYZaaWsince the
fbbZXbZaXsing*
kWaaZZabWsinh $
iWaaZaZbXsinh cho
fbaaZaabVsinh gioi
XXYXZZaZosinh nam
jVaacZaZXsinh to
iXaaYaaaYsink
kYZZYZaaYsip
jYZZYZaaYsip $
gaZabYaZXsis
WfaaaaaaYsister sent
cWabfZaaXsisters
bhbaacYYUsitt*
jUZZadZZXsitter
iWaaYZbbZsitter $
UjdbaYZaWsitting
XgZaZaaaZsitting $
cgYZXcaZXsiu
fbYdYZZaWsix
jbYZXaZYasize
iZYYYaZZbsize #
gcaaXYZaYsize $
gWaaZaaaYsize l
gcaaYYaZXsize m
gYbYcZZaXsiêu
haYZXdaZXski
gWaaaZaaZski pass
cbZZYYZZfskim*
fZXXgeYYVskin
hXZaZZaaZskin $
fcXZXVXlWskip
fYabYbaYZskip hire
ZaZaYXZjZskip it
fXZZZabbZsky
gXZZZabbYsky sports
eeXXZWYXislee*
WdZZZZYZisleep
XYZaZaZahsleep .
WhZZcZaaYsleeve
hYaaYaaaYsleeves
ZcYYYYaZislep*
ZcYYYYaZjslept
XaZZZaaafslept #
hXaaYaaaYslid*
feYbXeYYWslim*
ffZaXZaaVslip*
cgaaXZaaWslipped
VjaaZaaaXslipped me
fWaaaaaaZslippers
YgYZXYYZgslow
ZZZZYZbZislow*
gXaaZdZZXslus*
faYYYYZZfsmas*
YYZZaZZZjsmel*
ZZZZaZZZjsmell
bfZaZYaaYsmit*
YZXgZXYYjsml
gWaaZdaaXsmoke
gYaaYaaaYsmoothie $
dfaaXZaaXsnow
XVadfeZUdso
dbZagXWXbso #
dYVUlbXYcso $
VYZZgeYXdso .
faaZXXbWgso @asking
dVYZcccXcso @correcting
XaZZWlaZYso @deleting
UcYchacaVso @receiving money
XYbbiZaaXso change
XeYYfYgaVso cuoi
aZZZZgaZZso delete
cXZYXZYbkso dien
XedjWXVYbso du
VZgkWXWaaso far
ZakZYZZbWso hom
hbdWUUaYgso i
bYaafYZaYso its
WWaajZabZso make
hVaaYZbbYso mi
XXbZXZbZlso nha
XXZZZfYahso ra
YYaaYgaaZso remove
YYdahYaZWso roi
ZZXiaaZbYso sanh
gXeZXXZfVso sinh
YXaaYhbbZso take
fbaaaYaaVso thats
eXekXYXaVso thu
UXVdkdiXUso tien
YiaYWbbbXso tiet
WjaZXYbbYso trung
ZZciZaVcWso voi
UifYWXZZesoat
ViaaXaaaYsoat ve
bhZZXZaaXsoci*
YiaaYZaaYsocial
hVZZcdZaWsocks
hXaaZZaaYsocks $
fXaaZabaYsoda $
cfZaXZaaXsofa $
cfYZbZZaWsoft
gWZacaZaXsoft play
cWZZeXYZhsoi
agZZcZZZXsolar
SrcZYXZaWsold
UlaZXaabZsold #
SpaaXaaaWsold $
XhaaZZaaXsold a
UlaaZaaaWsold my
XgaaYZaaZsold one
iZZZYYbbYsold out
XfaaZZaaZsold some
VmaaYYbbXsold the
cfaZXZaaXsom $
WdZZfaZaXsom .
XhUaTabddsome
YZaZZaZZisome music
ZdWUYZibdsome*
VaYYYZeZhsomeone
dcXVWWjcasomething
abYZaZgZYsomething .
baYYZafaYsomething @asking
dgXXccYYYson
ZhZadYaZWson $
YZZZZabbfson is
iWaaYaaaYson lai
bbVaUVggdsong
baZZaagZWsong thi
XXZcZaaagsong toi
YZbbgabZWsorry $
ZfaaXXaXgsorry for
YZbbfabZXsorry it
aVYYgYZZjsot
bXZYYaaaisot #
aXaaXZZaisot $
gXZaZabbXsot mua
ZcXWeXcXhsoun*
cXYZYYdZfsound
fWYYdYZadsoup
dfZaYZaZXsour*
WgZZYZaadsoát
idYZfXYYVspa
gXaaeXYZZspa $
WhaaYZbaZspace @rent and housing
WgaaYZbaaspace rented
ebYYXZiZVspan*
dbYZYZiZWspanish
bfXdXeYYWspar*
YgXeXdZZXspare
gXZaZZaaZspark
bXXXXXhcfspea*
YaXYYZhYfspeak
XXZZiYZYfspel*
YYZZhYZZcspelling
cQelZXXWespen*
WWciYXWYjspend
XYXdZZaZhspend more
ZaahaaXaWspend on
XYYYaabZlspend over
VXaldbcYUspending
YZXhZZdZYspending .
ZaXhZaaaZspending this
jTdhXXYZZspent
lVYWYZabcspent $
WadhZZYaXspent on
YaahaaZbXspent today
gWaaZaaaYspf
fXaaZaaaYspf #
dZVeYafWbspli*
daVbZaeXbsplit
WgYZYZZagsplit #
hbZaYYaaXspon*
hXabZYaaYsponges
gXaaZZaaZsponges $
WfaaZbaaZsponsor
hVaaZZbaYsponsored
YffXYZZaYspoons
egYZeXYZWspot*
kVabYZZaYspotify $
WgaaYaaaZspotify royalties
gXaabZaaYspra*
fWaaZaaaYsquad
fXZZYZZZfsque*
gYaaZZaaYsqueegee
dVbbXXaahst .
mUZaXZaaYstaf*
mUZaXZaaYstaff
jVaaYZaaZstaff @wages and income
gWaaZaaaZstaff wages
cfXYVaYYgstag*
ddYYWYZZgstage
ZfYZZYZZdstai*
afZZZabbXstall .
hVYdWYaacstam*
hWaaZaaaYstamp
gVYdXYaacstamps
gXaaZaaaXstamps $
geZZWaZYYstan*
cgZZXaaZXstand
iWaaZaaaYstanding
YYYZZZZZkstar
WWYbTbcejstar*
VWaVVddfhstart
XYYYYYddhstart .
YYZZZcaagstart @times and dates
dbbfYYYaWstarted
ZYagZaZaYstarted .
YWXYYZealstarts
XYZZZaabistarts #
YYZZZaZbhstarts @times and dates
afUjUWWcestat*
ZhaZYZaaXstate
WgaZZaaaZstate @savings and investments
WhaZZaaaZstate @wages and income
WhaZZaaaZstate pension
YcYdXYYahstation
fcXiYZYYWstats
ZhWiXYZaWstay
YaYcfYYYestay*
YdZZfZaaXstayed
YXaZYZaaistaying
YYaZYaaahstaying in
fbdZWdYYVstea*
hWZaYdaaXsteak
gXaaZaaaYstee*
gXaaZaaaYsteel
ZXZZZaabhstep*
cXYYZaaagsteps
iXaaYZaaYster*
hXaaZZaaYstet*
hXaaZZaaYstethoscope
kVZZdYZaWstic*
gXaaZaaaYsticker
hXaaYaaaYstickers
fYaaZZaaZstickers $
gXaaZaaaYsticks
WWYbUVbgmstil*
WWYbVVbgnstill
WYZaZZZakstill @loans and debts
ZYZZZZaZhstill has
XXabZYbahstill hasnt
XYZaZaaagstill owe
XZZaZaZaistill owes
WlZaYZaaYstip*
WlZaYZaaYstipend
XkZaYZaaYstipend $
XfaaZaabYstock photos
hWaaZaaaYstocks $
haZaYYaZYstok*
hbZaYZaZYstokvel
abVVWVWsestop
aYYYaYYoWstop .
abZaYZZZgstop @buying
aaaaZZZgYstop @correcting
aYZaZZZjYstop @feelings and greetings
ZbZZYZZZgstop buying
ZZaZZZZiYstop stop
ZZZYZZZdgstop the
cWfXXYXfdstop*
ZZfYaaZaZstops
hbZZYZaaYstorage
gXaaZaaaYstore $
WefYYdZaWstorm
eaYZXZZZfstory
ieYYYbYYVstra*
hWaaZaaaYstrap
YgZaYabbYstrawberries
eeceUWYYbstre*
biYZYZaaXstream
fadXXYYYdstreet
bcXYYZZagstreet .
hZWXahXWcstri*
ZbYaXjaYYstrike
YZZaYgaZZstrike the
hWaaZaaaXstring
iWZaeYZaWstrings
gYaaYaaaYstrings $
iXaaYZaaYstrips
gXaaZZaaYstrips $
iXZZYcaaYstro*
gYZaZcaZYstroller
dcYZaYgZWstuc*
cdYZZYgZWstuck
ZZaabagZYstuck .
adZagZZaUstudent
VhaaZaaaYstudent finance
XhbYXYYafstudents
jWZaWbaaZstudio
gWaaZaaaZstudio #
cTiYcacVastuf*
cThZcacVastuff
kWXZWfZaYstuff $
XZgdYZZaXstuff @asking
XXaYbYgadstuff from
YagZZaabZstuff i
YaZagaZaYstuff to
fXZaaZabYstun*
gXZaaZabYstung
gXZaaZabYstung $
begTYadWasu
ehYaXYabWsu $
eWfZZXXZesu .
WfXcXYZbgsu @health and units
XgXZXZZbesu kien
WgeYZaaaXsu thang
cYYZmXeWUsua
cUZfgYZaYsua #
iZYZhaYXUsua $
RacZdWfXhsua .
abYefYZaWsua @giving money
UfZeeYZaYsua bo
YWaahZbbYsua ca
cYZZgZZbXsua cho
fWZgWaabYsua chua
VVaakaabYsua con
iXaaXaZaZsua dau
XXaZkeZYXsua di
cgaaWaZaYsua dien
YYaagaZaasua ghi
YYYbiYbaYsua gium
ZZXfdaZaXsua het
XYZaiYaaZsua ho
YZWaiWgZZsua khoan
dTaajZZYZsua lai
VVaakaabZsua luong
mbYYUYXacsua may
XYXXkZhaXsua ngay
gceYVZZaYsua ong
YYZYgYgaYsua so
WXaakYZbYsua ten
VWZamZabXsua thanh
VWaZkaabZsua tien
WXaahaabasua tra
feedRbXZVsua xe
ZbVaeWXYjsuat
eeaaVabbWsuat $
fYfXVWYYisub
hcZaYZaaXsub $
icZZWZaaXsubs
gdZZXZaaXsubs $
fXiZXXXYdsubs*
kWZaYZaaXsubscription
hXZaZaaaYsubscription $
YZiaaZYaXsubscriptions
jXaZZaabWsuc
iXaZZaabWsuc khoe
gXaaZaaaXsugar $
fXaaYaaaXsugars $
hYaZYZaaZsui
iWaaZaaaYsuit $
gWaaZaaaYsuit for
XeWkZZYZXsum
aZXhaZaaZsum of
abclVVbVasumm*
XYWoZZXXcsummary
YZYlaaYZXsummary .
eafXYZZaXsun
gXZZYeZZXsunb*
YecWfbUaasund*
YfcWdbVZbsunday
cUdVfbXbcsunday .
ZcYeWXZZfsung
gXaaZaaaYsung*
gXaaZaaaYsunglasses
cXZZXfZacsunn*
dXZaYfaaYsunnies
jVaaXZbaYsuoi
fYaaZZaaYsuon $
cdYYXYZYhsuon*
ccZYXYZYhsuong
gXaZaYbbXsuong $
XYZaZaabgsuong mu
fbfYYZZZWsupe*
cddZbVcXYsupp*
dWfcYZYaXsupplies
XYYYYYfagsure
agYcWXZZcsurv*
XgaZYaabYsurveys
fZaaZZaZZsurvival
abXZbYYZhsuất
jbZaXYZaXsv
iaZaYZaaXsv $
adZZXYZZfswar*
ZZZZabYZfswea*
fdYdXaZZVswee*
gXaaYbbZYsweets
agZaZZaaYswep*
agZaZZaaYswept
gXbdXZZaYswig*
gXbeXZZaYswiggy
gVYYabZZdswimming
hYaaYaaaXswimming $
ZeXYcXbXgswit*
adXYcXbXgswitch
ZaYagZaaYswitch the
ZZaaYaZZhswitch to
XgaaYaaaYsyndicate @receiving money
YdafYaaaXsyru*
cYgZYbbWasách
bZZZaZaZfsâu
gXabYaaaYsên
gWaaaaabYsăn
gVbYaYYcbsơ
bgZaYabbWsư
hVZaeYZYbsạn
gYaaZZaaYsả
YXZZYZZdhsắp
gYaaZZaaYsắt
faXYXcaZcsếp
YYXbdbaVhsố
aXaaXZaahsốt
WegUTgdWcsổ
gXaZYaabYsở
fXaZaaaaXsức
fabbYaXWasữa
XcfgZZbVXt
YfeicTVYXt #
ciXYUXabct $
dXWfZZZadt .
fVgedWXZUt @giving money
YZgdYZZbYt @groceries
aZhXaZZaZt da
YZgcYZZbYt tieu
fWZYcdZaYt tra
ZYgYaaZbat xem
VbgbaZZXeta
kaZaXXabVta $
TTjgUaZZita .
UiaaZabbXta @buying
UdYacdZZcta @giving money
XfZaZbaaYta @refunds and paybacks
WfaaYdaaXta cho
XgZaZaabYta duoc
afXYaXZYgtabl*
YfYYbXYZftable
XgaaZZbaYtable .
YUabZaabitable for
fZYYZZbaatablet
fVaaYZaadtablets
iWaaZaaaWtablets $
gXabYaaaYtabs
ZgaaYZbaZtac $
VWXdhXjaWtach
WXYfhZYaYtach ra
ZZZYZagaZtach tien
ehSgRWcUhtai
hdaYXYaaXtai $
YYYhYgYYatai .
iWWXWVeXltai @deleting
VgaaaZabYtai @rent and housing
ZZZjYacZWtai chinh
ghVWTVdWktai khoan
fbaZZZZbXtai lieu
jVZZXeZZZtai nghe
UjZZYYZaetai nha
YcaZYYaagtai xe
gYaaYZbaYtail
gXaaYaaaYtail*
RXVdXsZZbtake
YYYdXkZaXtake away
YVcYUkXcetake it
YXZbYiaaZtake off
YaZaYhZaYtake one
WWZaXqaZXtake out
ZZZZYjaYYtake that
ZWYdWoZZWtake the
fWZbdaaaXtakeaway
VfcdadYXXtaki*
VfcdbcYXXtakings
XhZZZabbYtakings $
YcXXXXjXftalk
bXXXaXdhatalk*
eYYYXZefXtalking
ZaYYZZefYtalking to
XaYgYZZaetall*
edbYWcUcatam
iVabZabaWtam #
hbYYeXZZYtam $
YjZaXZbaYtam ung
gYaaYaaaZtampons
VgYZbaZbdtan #
XbYYgbVXgtang
bgZYVYabdtang #
XjZZVXZaftang $
TmZZeZabUtang ca
iVaaYabbXtang co
VdaZdZZZdtang gia
YYYfYaZbdtang hay
VVaYgYbagtang len
hbYZZYZZatank
fYVaVceWgtao
gcZaYZaaWtao $
hWZZYeZaYtaob*
hWZZYeZaYtaobao
gdYWcWVYftap
jVaaYabbXtap #
fgZaVZbbWtap $
ZecYeZZZVtap .
YYZYfZYagtap gym
kWZaXZaaYtape
iXaaYZaaZtape $
gYeYZaZaXtarg*
gYfYZaZaXtarget
faZaYZaZZtast*
gaZaYaaaZtasting
cbcbRaeUftat
YbgdXfXZTtat ca
bgZaYZaaYtat nien
gWXWbbYdctau
gYaaZaaaXtau cao
YiZaYZZbYtaug*
ZiZaYZZbYtaught
dYYYZZYZjtavi
YZZZaZZZitavi .
ebddbUVXdtax
iVZaYbabYtax #
pUZZWaabXtax $
VfYYcYZZftax .
WifaXYZZXtax refund
hXZZYabaYtaxes $
faeYfeWXStaxi
aYZbgYbaYtaxi #
hgXZacZWUtaxi $
hXaaXZbbYtaxi home
ZYaaZfaaZtaxi ra
bWaagZabYtaxi to
gXaaZZaaYtaxi ve
dcXZUdZeatay
eiYZZYaZVtay $
ZfYZYeZZYtay @giving money
aeZZZYXYgtay di
XgabZZaaYtay tip
gXaaZZaaZtay trang
iXaZZaaaYtay voi
fXaaYaabXtb $
eaYTZcacdte
jTbaZaaaYte #
efZZdWbaTte .
eWZYXYdZgte @times and dates
kTaaeYaaVtea
mVaaXZaaXtea $
ZeWfYWgYYteac*
YcZYZZhZYteach
gWaaZaaaZteacher $
XdYgZZZaYteaching
gWaaZZbbYteam $
YZaaZfaZZtek
WXacYZcYhtell me
fYZcaZZZYtell my
bZaYZZgaXtell you
ZbZZXZZZitemp*
iXaaZZaaXtemple
fWcUgaTUkten
hYaZYaZaYten $
YZZahYabZten .
aZaZaaXagten @asking
YZYZhcaaWten @deleting
aYXZZZXZlten gi
ZZYahbaaWten khoan
gYaaZaabWten mien
XfZaZabbYtenant in
VhZaZabbZtenant paid
dXZchYZYWtenn*
YZaZhZaZYtenner
jVZYYYabdteo $
eUhedXZYUterm .
bgYYXdaZXterr*
gYYYdYYYctesco
hXaaYaaaYtesco $
eaUbTkWWgtest
lVaaYYaaXtest $
VcXZYeZZgtest .
bhafXVUXftet
eiZXWZbbUtet $
WgdXcXYYdtet .
ZXYaZabbgtet nam
XdYZYZYYktet nay
ZZZgZZYZctet toi
fYaaYZabZteta*
fYaaYZaaZtetanus
WgZZYZZadtexa*
WgZZYZZactexas
aZYZXZZZktext
iaZYcYZZXtext*
kWZZaZZaXtextbook
gYaaYaaaYtextbook $
bafdcWVWbth
dXaiWZXZath #
ccXZUabbeth $
bVdYhYXYdth .
aahWZbZbYth ?
cXiZYaaaXth nay
gWdXWfeYVtha
hVZZdaaaXthac
fVZZeaaaXthac si
fcahXXXZWthag
YebgZYZZXthag nay
geVcYcXWathai
faZXWXaYhthai $
VkZYdYaaYthai san
efcZUXYZctham
hVaaZaaaYtham quan
iWXgZaZUbthan
XaebXYaYgthan $
iVViYaabXthan @times and dates
aaWhaaabYthan last
abXfYaabZthan this
badfWZYYathang
cagfVaXZVthang #
laYWcZbbRthang $
fSafTWeafthang .
WjaZZabbXthang bai
jWYXYXZebthang chau
ZeXXYYaZgthang chua
gbcWWYZbcthang co
VhZcZabbXthang con
afXXYZhaXthang cu
XbXgZbbbXthang cuoi
XXWhdaabZthang dau
WlZYbaabWthang do
WeYZhYabWthang hai
WhZZaZbbYthang keo
gXZaYabbYthang lon
YhZXZabbZthang luong
baWjaaXaXthang nao
bbeiYaTYXthang nay
YYYZaaabhthang nhac
eacfYYZaUthang ni
YYZcZaZafthang nua
iUYYcabbYthang phu
XYegYYXZdthang roi
VWYYVacbothang sau
fVeZZcaaXthang tam
gdaYYaaaVthang ti
XYXhZaaaethang toi
XXdZaaYbfthang tra
TegcebaYSthang truoc
VhZZXeadWthang ut
UZXVrZYZdthanh
SWZaoXaacthanh #
OQabxZccVthanh $
YYZagZabYthanh @gifts and occasions
ZZZZhYZbZthanh @giving money
YZaahZaaXthanh @meals and snacks
aaZagZaZXthanh @times and dates
ZZZagYYbZthanh chi
jXaaWabbXthanh hoa
YmaZVZbbWthanh ly
ZYaahZaZXthanh tien
fidYRfZaSthanh toan
edXXWXXbkthank
ccWWVVXhithanks
XYYYYYYjgthanks .
ibXYaWYhUthao
fcZaXZaaXthao $
iWZdYZZaXthap
fXaaZaabZthap huong
USYVhjUkathat
YZfYiiXVTthat $
UUVVdiXjfthat .
fVcTbZVfethat @asking
YYZaaYbZgthat @clothes and shoes
ZaZbZiZXYthat @deleting
aYYZfgZZXthat @meals and snacks
YYfYYXchXthat i
XYYdfYYhWthat in
WhaaYaaaZthat nghiep
XXYYcgYkVthat one
ZZabgYbZXthat ra
ZaaahYaZXthat should
ZZaahZZZYthat to
gVVWdcWdethat was
baUUadZefthat*
bZUUbdadfthats
fcaaaYaZWthats $
YYZZZgceVthats not
XgYgVXZZdthau
WgaZZaaaZthau @giving money
XVZgYZaafthau con
ZUZZgZaaethay #
UkYZjXZZUthay $
cXYfYfZZXthay .
hWaaYabbYthay binh
gWaaZabaZthay bo
iVbbXZbbXthay bong
iXabXZabXthay cai
gXaZYaabathay day
ZWbbZZaXhthay doi
hWaaYabaYthay lop
kUeZZYZZZthay nhot
fXeaYZZaYthay xich
XbeTamVVdthe $
WbfbTSecgthe .
SdcbZbgUcthe @asking
VadcZYWbgthe @baby things
abWdddYcTthe @buying
aadceaVXYthe @car fuel and parts
cZbZfgVWYthe @clothes and shoes
VfWYbdcZcthe @correcting
YfXXfeYdVthe @cosmetics and hair
YcacgeXYSthe @drinks
gbXXabYZbthe @feelings and greetings
hbYaXcZYWthe @friends and flatmates
abeXZceYVthe @giving money
aaVagdWdXthe @groceries
cZdaTeeWathe @health and units
acbYbdVabthe @household things
VgaaYcUbethe @insurance taxes and fees
hVZdbYZaXthe @loans and debts
XgaWggWbRthe @meals and snacks
gUXdaacYathe @refunds and paybacks
eYXcdeYZUthe @repairs and services
aZadfaWYathe @selling and takings
cbZfaaaXWthe @shops and brands
UfXdgfYYTthe @sports
WgYXaYdXgthe @subscriptions
badbddWYVthe @times and dates
abZbffVVbthe @transport
bcaZfYaXZthe @travel
bTfWgfZXXthe @wages and income
gdVWWeXZethe @weather and sport results
XYXdYbacfthe agency
ZZYZhZZcXthe amount
XdWYbWeXhthe app
abbbVXYddthe baby
UfZZWbYdfthe bank
ZYYcZZXZjthe best
agZZXaeaUthe bet
dYYZfYaaZthe boiler
WdZZWeZZfthe boss
gbXYebZZUthe bus
XgaaaZaaYthe candles
fYccbVYZathe car
aaYXaahaYthe categories
WgYdaZaaYthe chair
cfbbWYaaXthe change
gXZaZYabZthe charity
gXZaabaaXthe cinema
XhZaYYYZethe co
ZYYYdhaZXthe coffee
YefYWYYacthe council
abZaXahZXthe currency
XeXhZYZbXthe damage
YZXYjZgZWthe date
YeaabbcYVthe dentist
ZcYZbXZagthe deposit
iXbaYZabWthe dien
YeXYZagbYthe difference
fZYZcYaZathe door
ZWdgYZaaYthe duplex
XYXbiiZYUthe end
XZZadgaZYthe entry
ZaYXaaXahthe exchange
fXaaZaabYthe farm
XfZaebZaWthe flight
WdYahYaaYthe flowers
hUecWbZaYthe food
agaaYYaZZthe gate
gWaaYaaaYthe gig
gWabZZbbYthe girl
gXaaYaaaZthe girls
fWaaZZaabthe grandson
XYbZhabbYthe groceries
iYZaXZbbXthe guy
fWZaYbaaZthe hospital
eTZcabYZethe house
YZXYfYiZXthe jars
eXYcXYZagthe job
fYddZWXZathe kids
gWaZZdaaXthe kitty
agZaXabbXthe lady
YaaZWZcZgthe language
ZWgaefTaXthe last
ZYgXYhcZWthe list
agZaXZdaWthe little
gWZdZZZaYthe loan
bbZfYYaaYthe lodger
WfaaZZabZthe logo
fbaZYYabYthe machine
XXaagabbZthe meal
aUfXZfYZdthe money
dfdXaaYaUthe month
aaVjaaZbXthe most
YYZfXXqYSthe nao
XgZZYaZZcthe neighbours
gVfaWbaaWthe nho
ZZaZhcZZXthe note
ZaZZYZZYhthe notifications
YYXgdYZacthe numbers
deYacbYaUthe old
XgaaYaabYthe open
agaaYZaaYthe pair
gXZaXZbacthe plate
cVfYdWXccthe plumber
eZZYYagZXthe pound
YaeYXXaagthe pram
gYYeYaYbYthe quarter
WgaZYdaaXthe rain
aaYgaaYaYthe red
YbfVfcXZYthe rent
ZXgYdZZbZthe salary
WeXYWefZbthe same
WgaaaaaaYthe savings
XgYdcXZaWthe school
bbYfZbbZVthe shop
gYYaZZbbYthe shopping
fXZZZaabZthe staff
fXaaYabbYthe tap
ZbgYcZZZXthe tax
adaWfeXYWthe taxi
gWacZZaaYthe team
hVZafYZaXthe tenant
adZZgYabVthe till
cXYZhbZaYthe tip
aaXfZacbYthe total
WgaZcZaaYthe twins
fWZZcaabYthe tyre
eXZfYZZaYthe venue
dbdYdeWYVthe vet
iXaaYZaaXthe viettel
WfYcZaabZthe village
aaXXbaYahthe weather
fYdaWXYacthe weekend
YYdYYfZaZthe wreath
iXUjYYZbWthe year
adYYhZZaXthem
bdXYgcYZWthem #
elWVfWWYYthem $
cWeTafUddthem .
aaaZXZYZhthem @family
ddYZYYfZYthem @giving money
ZdYZYafaYthem @receiving money
XXZaYfaYethem back
ZWYgfZZaXthem co
gXVYWeiYXthem khoan
fVaZdabbXthem ly
aZZYYZhZathem thu
VhaZdYZaZthem tien
gVZZdZaaXthem toan
cUWXcZYiethen
bWaaXZaagthen $
XYXYgYYiathen .
ZbVhaXhWZtheo
jWaaXZabZtheo $
baZgXXdaWtheo @times and dates
ZYYfaZdaXtheo tuan
ZYXkYZcaXtheo tung
cYZZYYaagtheo*
gWYZXaabethep
cUeUafeVcther*
gXYZbYYZdtherapy
gYZaZZaaYtherapy $
bUeUYgfVdthere
gbZbZYZaXthere $
YaeUXeaXgthere .
bVcYdaaZcthere @asking
dYaZXhZaXthere @times and dates
YaXYZYlaYthere a
hYZbYZabYthere are
ZZYaYhZbYthere twice
XYZafYabbthere were
aXYYXZfZgthes*
hXZaYaabYtheu
VfZZeeWWcthey
aZgZYZZbZthey .
WhaaZZbbYthey @buying
YgXadcZaUthey @giving money
hXabYYaaYthey @insurance taxes and fees
WhZZXeaaXthey @wages and income
XbYYYfaZfthey @wishing and planning
hXabYYaaYthey charged
TgZafbabWthey gave
gZaaYZbaYthey got
aYaZgZabYthey only
ViZaYcabYthey paid
VcWaccXedthey*
YhciVXYZVthg
XgeZYZZbYthg #
WgZfYZZaXthg nay
aZYVUUoYhthi
XgXYZZYafthi #
edXZWZXZgthi $
YZZYaaZafthi @wishing and planning
ZaaZZafbXthi app
aaZZYahZYthi bam
jWabYaZaWthi bang
hXaaaaZbXthi chung
ZbZZZaiaVthi co
gXaaZaaaXthi dau
YaZYaaYahthi duoc
aYXZZYnaXthi ghi
ZZXZZajaYthi go
hXaaZaaaXthi lai
YZaZaaiaWthi lam
ZahWaacaWthi sao
XXZbYZbbhthic*
YXWbiYcWfthie*
kXaZXaaaYthien $
bXaafZabXthiep
bWaafZabYthiep #
VdWfjWdYUthiet
XhaZXaaaathiet ke
XXWdkXeZXthiet yeu
WWYafbbWhthieu
VaXYhdZZcthieu #
YVZXfYYalthieu $
XYbaiZaaXthieu so
XiZaYcaaVthin
ZadUZbgYathin*
hdfYVYYZWthing $
WecbfXWdVthing @asking
YZYZhZaaZthing was
bWiVaWkXXthings
YYfXYYfYbthings .
YZgXZYfaXthings @asking
aaZZaZfaYthings from
YZgZZZeaYthings i
cYYZbaXZgthink
bZaaXZYbgthink .
XYZaYZYeithinking
YYabZZaZgthinking about
fbYYXYZZethir*
WYeeUYcfZthis
VXUUXbjmbthis .
ZaYXaZhYcthis app
aaYYbbgaYthis for
cbegTdSXathis month
bdaXWcXZgthis morning
YZfeYZZaXthis season
aYbgaZYaXthis summer
XXggYZZaXthis term
aaYYZahaYthis thing
eWXbfcYYathis time
ZaYYaaZagthis to
ZaYZaZZagthis too
bbfcbbUWYthis week
XYehZZZZXthis winter
YZYZZZbagthis with
ZaZYaagbYthis work
aaZYZaiYYthis works
XZgiXYWZZthis year
hVZdXXZZethit
iUaaYZabbthit $
fYaaZZaaYthit ba
gXaaZZaaXthit bo
bUaZXabbgthit heo
XcXcgYcZXthiết
aUXcdbZYgthiếu
gaWZdXWXgtho
iaYYVYZaetho $
hWZYXeZYctho .
dfaZWaabWtho ho
gYdZbYZZXtho phu
gVZZXaabdtho sua
ccVVXZciathoa*
gSaaXaZbfthoai $
hWaafZYaVthoai .
YYZZYYYoYthoat
VSUWkaUqbthoi
gXabXZbaYthoi #
UWaarZbYVthoi $
XaUYfYVkdthoi .
YYaagZacXthoi @correcting
YZZaXeZhXthoi @deleting
XZZZcXYjbthoi @family
XcaaXZagathoi @feelings and greetings
ZZZaZaagYthoi @household things
YaZZdZZgXthoi @times and dates
XXZaYbakXthoi bo
ZZaZYZZiYthoi chi
XYZZeYZiYthoi co
WXZZeXZjathoi con
XXaagYYiWthoi de
ffaaWYaYYthoi du
ZZabXgZcYthoi dung
YYaadZYgXthoi em
YZaaXWZiethoi khoi
ZaZZYYXidthoi khong
hZZZZYZeXthoi ko
WXaZbXZhdthoi nha
ZYaZXZahcthoi nhe
kYbbWZbYXthoi noi
XXbbiYbaYthoi sua
ZZaaYYaiYthoi thoi
aZaaYhYbXthoi xoa
cZThbZaUfthon*
cZThcZaVfthong
fXaZXeZbYthong gia
XZWmYaeYWthong ke
bVfXbgXdWthos*
bVeXbgXdWthose
eYZZWXZfdthou*
ZZZZZZZjYthoát
dhcXdaXYTthre*
kVaaYZaaYthread
fXaaYaabYthread $
bhdXcaXYUthree
agYZcZaaXthree @times and dates
aagaYYZaZthree things
WfZZeZaaXthrew
fWaaZaaaYthrifted
cdYdYhWVYthro*
fYaaZZaaZthroat
bfZZYZabXthrough $
ZZXgeZZaXthrough on
XgZZZZabZthrough the
eXZYYiZYYthrow
YZZZZhaaathrow out
gbaaWZaaYthru $
XfaaZaaaZthru .
dVeVacVddthu #
geWVcbYZathu $
bWdbiZYXXthu .
gYZYcZabYthu am
gWXYdfYaXthu ba
aZWgaaZdWthu bao
XfdXgXZZXthu bay
YWgnWXaaVthu chi
XfZZeYZZZthu chu
XfZeZaYbXthu dc
WgZZcZabXthu hom
UiaYZZbbZthu lao
ZXZbZZZZithu may
YZYfZaaabthu nam
bagXZaYbZthu nao
aYeegWeVTthu nhap
VkaaYaaaXthu no
fWhWXZabZthu phi
VgaZZdaZZthu quy
YXcgXdYbYthu thang
TpYYWYZbcthu tien
cVffcXXaXthu tu
aYZfaaaaZthu tuan
aZYYgZcaXthu vay
WgYgXaabWthu ve
YZYgYZdaYthu voi
iXaaYZbaYthu y
ecUZeeXWbthua
UdXXdXaaithua #
ebYYdeaYVthua $
YbZZefYYYthua .
hWaZYdZaXthua bai
kWbaXbaZWthua do
hbdZWYZaXthua*
aXaahUWddthuc
XgZZbZaaZthuc @tools and materials
jTeYbZaaVthuc an
YYaaiYaYYthuc ra
YfZZdZZaYthuc tap
efaYccXZTthue
XjYacYbbVthue #
XXZaeZaZfthue .
gXfYZZaaXthue cau
UZbZjabbXthue con
WiZbYZbbXthue dong
hVaaZaabYthue ghe
hVabZaabYthue mau
hVabYZabYthue mon
jUabXaabZthue nguoi
dgYbaYaZWthue nha
beXeWeZaVthue phong
jVZaXYabathue thu
ViabXabbZthue tra
gYaYZaabYthue tro
XfYaYeZaYthue vay
dgXeXXaaWthue xe
VaWWgVWndthui
XdZZfXYfWthui .
gZYXaYcWfthun*
hZYXaYcWdthung
hTbaXaaabthung #
fWbadZbaWthung $
YcZZYbZZfthung bia
hYaaYYbYZthung cong
dfaabXWXbthuo*
gZdYbYXYbthuoc
gXZaYabbYthuoc cam
aWfZeXZbYthuoc cua
hWYaaabaXthuoc da
gXaaZaaaYthuoc dau
gYZZZabbXthuoc huyet
jWaaVaabZthuoc la
hWaZaZbaXthuoc nam
hXZaYaabXthuoc nho
hWaaYaaaZthuoc tay
gXaZYabbYthuoc tru
ZhWcaZWXethuong
YgZaYdaaWthuong #
egYWbXZZathuong $
WidZXZaaXthuong .
XgaaYaaaYthuong chuyen
WiacXZabYthuong doanh
WiaaYaabXthuong du
YYaZYZaZkthuong ghe
VeaaXaaafthuong lai
WhaaYZbbYthuong le
ViaaZabbXthuong nong
SiaXgZbbXthuong quy
aeYWXZaafthuong tet
XgaaYaabYthuong them
YcbUiaWXfthur*
XZYYfZaafthurs .
XaaWhZXYgthursday
VeYaWZbagthursday $
YXbZgZaaathursday .
fWaaZeZaZthuy*
fWZaZfYZZthuyen
ffccWaYaSthuê
fZbYaZXYcthuốc
STZalaaagthành
WVaaWajZfthì
XfaaZbabXthìn
XUWXjbWoYthôi
dbZWcXXZgthông
WgaZZaabZthù
gbZYYXcYathùng
iWZZXdaaYthú
adZZWYZZhthương
YhYbbaZZYthưởng
fYdZZZZaXthả
gbYaaZaaXthảo
UeYXVdachthấy
ZXZddXZYfthật
ZgYWbZaacthắng
ddWVadYbathằng
hbVaWbbYathẻ
YXddWViXethế
fTYdZZaadthịt
bZWiYacZXthống
YbZZYZaZhthời
YZaaYYaZithở
XYYchYdZYthụ
bYdUbbWbethứ
UfaZgcZYWthừa
YbYdfXZdWthực
daUbWaVhfti
ZaZgZZabXti le
YhaaYZaaYtia
gaYgXZYaXtich
gZbVbaXYdtick*
iYYWacYYcticket
nVZaXYbbWticket $
cbdWcVYZetickets
iXabZabaVtickets #
hdZaWZbbVtickets $
hWabYabbXtickets for
iVaaZaaaYtie
fXaaZaaaZtie $
bdceUZVYdtiem
hVaaZabbYtiem #
hWaaZZaaZtiem $
ViZfXZZbXtien #
fiXXabYZUtien $
WUecZYdbdtien .
YcYZaegYWtien @asking
WfgWcaaaWtien @drinks
WfaiZYZZWtien @games music and films
gZWWcbZZbtien @gifts and occasions
bdYdcbaYUtien @giving money
WgdXebYZVtien @household things
ZWZYYeaahtien @insurance taxes and fees
hVedXaZaVtien @medicine and doctors
cXYfaYcaXtien @places
ZbVbfddYVtien @receiving money
eUYXeefYWtien @savings and investments
caccdcWZUtien @school and books
afZaYZaaYtien @sports
YfVacfdZUtien @times and dates
YVeXffYZYtien @transport
WgYfYYaaYtien @wages and income
cfahVUZZYtien an
gWYYXYabftien ba
XdeWfWhYUtien ban
iRheacbWStien cho
cfXZeWabVtien com
bdVZZVcZgtien cong
VfZdeZZZXtien dau
WfYjXYabXtien day
WhXfcXdYWtien di
bYdVdaedUtien do
WdYZfYZfXtien dung
XdeYXfYaXtien ga
gYdgXWYaWtien gas
gbYYYZbbYtien giu
WdWfgdXZVtien gui
chYcYYZaXtien hang
iWZaYaaaZtien hoi
ZYgYZdZaZtien hom
XYZXeggXXtien hui
XgZZYaabZtien huu
iWZaZZaaZtien khach
gWaZZZabZtien ky
ZfXiTfZXXtien lai
XldYVZZaYtien lam
fZZcZYZbYtien loi
eaebdXZZTtien mang
ZjbZWbZbVtien mat
WhbaZYfaWtien may
XafVYXdZftien minh
RneZYXbbWtien mua
WlYaVeZaWtien mung
faeVbdYZWtien net
hSbbcXaWetien nha
aaVibYaaYtien nhat
ZeYYYeXXftien nhau
YZgXZabbZtien phan
jZXYgWZZXtien phong
hdZYXZaaZtien qua
XZXgZdaaYtien r
faaZYZaaZtien rac
UdXdceYXctien roi
ZeYYfYdZXtien ship
ZgXeZXYZatien sua
YZaZXZeYgtien te
WiaZXaaaZtien thai
TjaXeZabWtien thang
ZaXfeZYbXtien thit
aZXbgeYZXtien thu
XegbZcXZUtien thue
dZddXdZaVtien thuoc
VfXgebZYVtien thuong
fWYYeaZbYtien tieu
UfYafeYZYtien tip
WhaaYcZaZtien tour
SghXbWXaftien tra
fWddYZXaYtien tu
aZgaaZZaXtien tuan
fXYeZcZZWtien tui
fXYZXffYXtien vang
XYccXZZZgtien vat
ZZXgadZbWtien vay
egcaVWZZatien ve
adWXeWbYftien viet
VgfcXYZbXtien vo
ZdeaebaXStien xang
YZaaYiaaYtien xoa
ZZbfaaZaYtien z
dcVVaVgXhtien*
dcVVaWgXgtieng
egZacaYbQtieng $
XaXYaZcZitieng .
eYYYWXhXftieng anh
XfZZYaebWtieng duoc
WaaagbZbXtieng ruoi
ZZaaZaXaftieng viet
fadWVWdXftiep
hVeZYZaaYtiep @people and firms that pay
gWeZYZaaYtiep khach
ccdafVVVdtiet
deWegYXXVtiet kiem
aXhjVWYXctieu
ZZafZaZbXtieu #
eVYXWZaaltieu $
kVebUXbXatieu .
aaXgaabbWtieu bao
iZZdWaaZWtieu co
YXaZZaabhtieu de
YZmWaaYbVtieu gi
hZaZXYZaatieu go
aaWfaabbYtieu het
YZjXZZabWtieu hom
YZYiaaabWtieu khoang
YZaiaZbbVtieu may
abWhZbYaZtieu nhieu
ZafYaaZbYtieu nhung
XXYiWaaYgtieu qua
fWYYbYZZgtigh*
cYYYYZZahtight
fXZacaaaXtights
WhaaZZaaZtiki
ZhYZdYZaXtikt*
YhZZdYZaXtiktok
ZfVfVbWbdtil
XYYcZZZaitil #
agZaZZaaXtile*
bfZZZZaaXtiles
WjZaXabbXtill $
YXYZYeaagtill friday
ZXgdZZaaXtill now
aXoUWZaWdtim
ZZhaZYZbYtim ho
YYobXWYZZtim khoan
ZZhZZYabYtim may
acdVYXYeetime
XfZZXYaaftime #
ffZaXZaaXtime $
aXVbZWahftime .
fZbXZYWXhtime @asking
dYdZVeWYftime*
cYcbUeXYetimes
eZXfZZZbXtimes @asking
aaWgbaZbYtimes did
dbcZUbhUbtin
lWaaYZZaXtin $
YYXYaYibctin nhan
YfYZYYXYjting
YgYZYZXYiting ting
XZThddZaatinh
edaYXgaYVtinh $
YZYYXiZdatinh .
eZZYhZXXctinh bang
gYaZbaYaXtinh dau
WXZhWZbaftinh gium
ZZYlZZZZWtinh hinh
bbZaZhZWatinh khoan
YZYgYXbfYtinh lai
WXbZYZbaktinh mua
ZYZZdafaWtinh ngay
ZaaZZhaXZtinh nua
XYaZhZbaZtinh them
WfYgXbdYWtinh tien
ZaZhZaZZYtinh tong
YaZZkaYYYtinh vao
gaaaYZaaYtins
cfWXcZXYdtip $
hUYYfdYZZtip .
hWZaZZbbZtip for
XgdZYYabYtip from
ajZZWZZaYtip jar
ZfdYbXZZZtipped
YiaaYaaaVtipped $
XfeYZaabWtipped me
gXaaYZabZtipped the
UicfcYaUYtips
VmZZXZaaYtips $
UkeZVbZXctips .
YhZaYaabXtips tonight
hdZZXZaaWtire
eXYYWZYditire*
aXYYXZYdjtired
YYZZZZbahtired today
hYaaYaaaXtires
hXZeYZaaXtith*
gYaaZaaaYtithe
gYaaZaaaYtithe $
bYffVXYYdtiêu
cbXXaXdYftiếng
fXbYXYcYdtiếp
ViXhWeZYWtk
ZZZYZZZYjtks
YZYYZaZajtmrw
WbfbaVXXito #
YXVboVXYeto $
YfVgUWaecto .
caYbUXefZto @asking
eaYYXXgXcto @deleting
jTbdbXYYato @family
cfYZeYZYXto @feelings and greetings
aWWbcXWdjto @giving money
gXZZdfZaVto @meals and snacks
fXaaYaabYto @people one pays
iWfXVYZZdto @places
gTbXZacZeto @receiving money
hYYZYaZYeto @savings and investments
WXehkUZVYto @times and dates
ZZZZfZYZeto @tools and materials
gXZaZaabYto @travel
aVWcaZWeito @wages and income
dWfXWZYagto @weather and sport results
diYZVZhZTto a
YZXXYZjeZto add
fXZaZaabYto airport
fXaaZaaaZto amma
ZZaZaaYgZto ask
dXZaXZaagto buy
YaZZcZgYato change
gXaaYaaaZto dad
YZXjYaaaZto date
abZYaZgZYto delete
YZZaXaZahto dollars
ZaZZaaWaito excel
fXYbYYaadto get
cZZYeXYYfto give
cZXabgaYZto go
XYcajYZbXto last
ZYZZXZdafto len
WhaZZaabXto loi
fYdZYaZaYto mama
TiXdaXYdbto me
fYaaWZaYdto mi
hTccUVYdhto my
ZaZZgaZaZto necessities
aagXZaYbato nhat
fXaaZaaaZto office
hWbbXcaZXto ong
aWXbWZXfito pay
YYaaiaZaYto play
XZYYbZgYeto put
dgZaWaabWto roi
ZZZYabaYgto save
fYabYaaaXto savings
ZYYXecfcVto say
dbcaVafXXto see
hdYZaWWabto the
XYXdYYdYito this
aaZZZZgYYto type
fdaaWZabWto ve
ZZWYcaiXbto write
YaYYYZfgYto you
abZZWZaahtoa
bfcXRfYWgtoan
XZZaXYZbltoan #
gTYcZaYadtoan .
aZgXZZaaZtoan bo
WiabWYbbZtoan lai
deaaVZbaXtoan not
VhZZYebZYtoan tien
bWZZZZaagtoan*
bWZZZZaagtoang
gXaacZZaXtoast
ifYXUZZZctoc
oSaaXZaaXtoc $
SkaaZaaaatoc cho
jWaZYZabXtoc do
cgbYaaTVgtoda*
cgYYabTWgtoday
WnYZWYbbYtoday $
icaZaXUXetoday .
YgYZYeabXtoday i
ZZiYZdZZYtodays
gVZZYZYagtoei*
fUZZYZZahtoeic
jXaaYaaaYtofu
acVgXXdcWtoge*
bbUgZXddWtogether
WZceWXacftoi
WifUVXeYdtoi #
fYfVcVXXftoi $
YaXUdfUdgtoi .
WXZYeXdYhtoi @groceries
YbbgWaYZdtoi @times and dates
YXbXZYeagtoi @wishing and planning
YXYeYaZagtoi cuoi
XYdaXdZYftoi da
YYfYcaWbbtoi ghi
XYelaaXZTtoi gio
WYZbYcaZftoi gui
UkddVXXYctoi nay
XYaZXadaftoi nghe
iceWdcWXTtoi qua
ZhccWYZaYtoi thu
fXYdYeZZWtoi tra
iXaYYaabZtoi vs
iXaaYaaaYtoil*
jXaaYZaaYtoilet
WcYbXYZZktold
YcZZZZZZftold me
haZZYdZZWtoll
gbaaYZaaXtoll $
fWZaZeaaXtolls
gaXdWZYXftom
fWaYbaZabtom #
kXYYWYZZetom $
YfYZYaaactom @giving money
fYaaZZaaYtom @refunds and paybacks
gWaaZZaaZtom back
fXaaZaaaYtomato
ZXXXYYYgktomo*
ZXXXYYYgktomorrow
YZYYZZZYltomorrow .
baZZagZZXtoms
iVXpWdWaRton
kVaYYabbYton $
YYYjaaabWton bao
YZZhbZaaYton het
XaYhaabbXton may
aaYhZaYaYton nhat
YaZgZabaXton nhieu
gXaabZaZYtone*
fXaabZaZYtoner
dbQqdWZXWtong
egaVeYZaUtong $
XZYiYZXXhtong .
aYXgbaabXtong bao
YZWoYaYaWtong chi
fVYfeZZaVtong cong
kXaXZaZaXtong do
YZZhZaZbYtong hop
YZYmZaZZXtong ket
XZaZhaaZYtong la
ZYXjaaYbXtong may
ZaYfbaabXtong nhieu
XfVnXaXaWtong thu
YYWlZaZbYtong tien
XjWXYXZZitoni*
XjWXYXZZhtonight
ZiZaYaabWtonight $
WgXYZYZZitonight .
XhZaYZabZtoo $
cXdXXZgXetoo .
bXWbiYXZdtoo @asking
YYZZjaaaXtoo many
bicWaaXWZtook
WgZZXZaZgtook #
eiYZcXaaTtook $
XfZaaZbbYtook all
jVZaZZbaYtook out
bfYZXYZZetook the
gdXYWdYYbtoot*
icafTaWXZtop
VechXYXZctop #
fbZZYZaaYtop $
nTZZYabaXtop @repairs and services
nUZZXabaXtop up
bXZZgdZYXtorc*
cXZZfdZYXtorch
dXZaXZaaftorque
acXdXXXZjtot
bZPndaaXXtota*
baQnccaXVtotal
faZhVZaaWtotal $
cbVbgVdWbtotal .
YXWldZYaXtotal for
ZcYhYZZbYtotal from
ZZXfZaabZtotal since
ZZYgaaZaZtotal this
WXWgbZdadtotals
ZZXgZaabZtotals for
YhZfXhYYTtour
WgZaYeaaXtour #
cfZacYZZWtour*
agaaYYaaXtournament
ZgaaYYaaYtournament $
bXaZYfabYtow
egZdWYZaVtowa*
WgdYYZabYtoward
gdXeXYZaWtowards
gdZaXZaaWtowe*
jWaaZaaaXtowels
hWaaZaaaYtowels $
fXaaZaaaYtoy
bdaXUeYYetoán
eUYagZcYZtr
gVYYgZaaXtr #
fYbaYaabXtr @buying
gYbaYaabXtr @selling and takings
YZXgcZaZatr @wishing and planning
YZXgdZaZZtr chua
iYbaVabbWtr giam
fYbaXaabXtr sale
egbVadWWZtra
addZcZZaVtra #
YoWVaYYYdtra $
YadVajWWdtra .
hXZZZZZZctra anh
jYXYcYdaVtra bang
jXaaYaZbXtra bot
hVeWYYZaetra chi
ZWYZhZZZetra co
gaabYXaaZtra coc
WlaaXYbaXtra con
dfdXaYZaUtra cong
cTYZfbaZdtra da
fWdaYZaaZtra dai
bWZagcaaYtra dau
ZdZaWgZYYtra hang
fVYYXdYagtra het
WfZaZdaYZtra khach
ddYbceYYTtra lai
XhabXZabXtra luon
kXbXTWabftra luong
ZYiZZZaaYtra may
XhZZdYZaXtra minh
gXYeZYZbXtra ngan
ehfYaXZXUtra no
ahYZXYYYftra not
fXYZZZeaYtra phi
XbZaYlaYXtra roi
cbdbacYZUtra sua
hXYYZdZbYtra thang
UcaagYbbXtra them
iVdcXZZZYtra tho
afeZRaabatra tien
bfZaYaZbYtra trc
fbXZfYYaWtra truoc
YXZaYjaaYtra xoa
gWZaYZeaYtrack
hcZZbYZZYtrad*
fXZZYZZZftraf*
fXZZYZZZftraffic
egbZVXWZetrai
gdZabZZZVtrai $
hWaaZabaYtrai @groceries
WhaYaabbYtrai bieu
WgaaaaaaYtrai gui
ZgaZYaaaXtrai phieu
VhaaZaaaZtrai ut
ddUaccXXctrai*
gXaaZaaaYtrailer
hWaZZabbYtrain cost
XXaaZabahtrain leaves
gaZZXZZabtrain to
gXaacaZaXtrainers
cfaaXZaaWtraining
eaagYYYVatram
diZZXZaaWtram $
aVXjZYYYgtram .
YZZhYbaaYtram tien
hWaaZZaaZtram xa
acXXZWYeftran
iWaaXZabatran $
ddiXcVYUbtran*
cUZZeZaactrang #
gcYZWaabWtrang $
ZZpYZXYYXtransactions
ZZmZZYYYYtransactions .
fYaaYaabYtransfer to
eiYbWZZaUtransferred
cjYaXZaaVtransferred $
XYYZYaYamtranslate
ZgZaYaabYtranslation
jVYZfZZZXtransport
gXYZgYYZYtrap
dYZaYgZXZtras*
cXYYgYYhWtrat
aXYYgYYiWtrat .
fZZaXfZZWtrau
bgXdZXcYXtrav*
agXdYXcYYtravel
VhZabaZaYtravel .
gWaaZaaaZtravel insurance
bgZZXeaYWtray
cdccWWgYVtrc
agZaZZZaXtrc $
hidYUXZaUtre
efZaWXabXtre #
dceYXgYZVtrea*
gXZaZcaaXtreat
cYZZZfZZYtreated
gXZaZaaaZtreats
cfXYcdZZVtree
YdjcSYdXatren
YYhXYZXaftren #
ZUjgXYXZbtren $
kUYZZXXYitreo
hYYceaYZTtri
hXaZXZabZtri $
cfZZXbYYatria*
cfZZXbYYatrial
iWcZWZeZXtric*
hXcZXZaZYtrich
cXbgXVaXetrie*
iVYZYZZZgtriet
hXaZZaaaXtriet san
VacgZWbZctrieu
XfWhYZYabtrieu .
ZaYhaaabWtrieu @wishing and planning
bgeYYYYZXtrim*
fafbTYYXctrip
hVaaYZaaatrip $
dWdYXZYagtrip .
affZXYaaXtrip*
caZgXaabWtro #
ehaYXZZaWtro $
TlaYXaYZdtro cap
bcVYfaUWjtroi
ZcXceWWXgtroi .
cZZZZZYZgtroi dat
dcYYVYaZgtroi mua
YXaZZaaahtroi nong
gYYYXeZZctroi oi
YaZbgYZWctron .
fWaaZaaaZtron @health and units
hWaaZYbaZtron bo
iVabYaaaYtron goi
YcdaUbaadtrong
aVcYZaaagtrong #
fbZZYZaaZtrong doi
YZfcaZZbXtrong thang
WiZZYZbaatrong tui
WcXfXYYagtrong vi
cfZaXZaaYtrousers $
hXaaYaaaYtrow*
gXaaYaaaYtrowel
fXWhkaaXPtru
oWaYWYaaZtru $
aZZfYaabYtru chi
YaZiZZZaXtru het
lUaZVeaaXtru luong
gXZZYabbYtru thang
UaYdjYZbXtru thue
XXYdgdYaXtru tien
ZfXcZZaaXtru xang
fbaZadWWatrua
fgXXVdZZbtrua $
XdYYWgXXhtrua .
gWaaYabbYtrua com
jaZZXZabWtrua nay
kVZaYZbbYtrua thu
acbWaXXYitruc
eXcYWZZZftruc dem
jVZaZZaaYtruck payment
XhZZYZaactrue
jXaaXZZaYtrun
jXaaYZZaYtrun chi
afZbYeWVbtrun*
afZbYeWVbtrung
iYYZVZaactrung #
edYYdUZZbtrung $
XVXXihYXgtrung .
YaXlZZacUtrung binh
XgfZYZZZYtrung de
WjaYZYbaYtrung lo
ZZZaZhaYZtrung roi
WeaZWYabftrung so
dgaZWXbbYtrung thu
VibaYYbbYtrung ve
gaaaXZbbXtrung vit
fgWXbXYabtruoc $
ZXcefbcXStruoc .
hVZZZaabZtruoc @giving money
iYgXVZYbYtruoc co
kXgYVeXZUtruoc do
YZhYaaabXtruoc mua
aagXaaZbXtruoc thi
afVWYeWebtruong
gdaZWZaaXtruong $
ZfZZXZZadtruong .
VjaaYabbWtruong thuong
WiZaYZbbYtruong tra
fWZZYZabdtruot
gYaaYaaaXtrám
bbbWcXXXitrâm
YcfaWYcYatrên
gWaZZcaaZtrì
YaZbYjaYZtrùng
hWZYcZaaYtrú
TkcXaWYaetrúng
WdWhcZcaVtrăm
cWZaYZabftrần
fXaaYaabYtrắng
fcYeVZaZZtrọ
fYaaZaaaYtrọn
bcYZdXXYgtrời
YZcZZaYgatrở
VkYaXYfYYtrợ
fTdXbbaYctrứng
cWWehabZUtrừ
cWjZbXbXYtu #
hedYXYYZWtu $
YfXXdZXhXtu .
ZaXaYdgZYtu @asking
hWaaZaabXtu @buying
VgddYXZZYtu @family
bcZZhcXYVtu @giving money
fXbeYYZaXtu @household things
ZehZXYYaYtu @people and firms that pay
SafhXaYZctu @times and dates
gWYacbZZYtu @wages and income
WfZaeYaZZtu bep
gYYaZbaZZtu bo
XbfaXZYfYtu cong
XeeXZZYgXtu da
WWifYZhYUtu dau
XYZZZZZaltu day
aaZZZZhZXtu doi
YZciZaYaVtu hoi
ZYbgZZZbXtu hom
ZYciZaYaXtu luc
XgaXaadaYtu nam
baWiaaYaXtu ngay
iVZZZaaaZtu nguyen
YYZZZeYZgtu nhien
ZZbfaaYaXtu tet
XhZeZYZZXtu tho
YYXgZeZaZtu thu
WhYaZeZaYtu tra
ZZWWXYhlWtu tu
faeXYZaaXtua
ZbhhTWYXbtuan
igXXXZabVtuan $
cbahWWXYctuan .
XgZaaabbXtuan @giving money
XhZZYaaZZtuan @refunds and paybacks
XjZZYabaYtuan ck
bbjhXWVYXtuan nay
YbhfYYYaUtuan roi
XVZYYZbaotuan sau
acdeWdbYTtuan truoc
gXaaYaaaZtube $
agVXeaVYetuc
akZaWYZbXtuc $
XbdXXcZZhtues
ZYZZZZaZgtues #
ZXeVfbWXgtues*
YZeVecWXftuesday
ZbdWfbXYatuesday .
WadbYXYcftui
XeZYWZaaitui $
UfXcdXXZftui .
ZZiYYaZZYtui coi
XZdZXgYZctui nhap
bUYZfXafbtui nho
ZgZZaaabXtui quan
fZXeWYZZctuition
hWaaZZaaYtuition fee
WhaaZaaaYtuned the
aYfdZZbeRtung
eYgbYZYaYtung @times and dates
ccVUYZhXgtuoi
haabXZabXtuoi #
ZlaaWZZbVtuoi $
UeYXYZXZntuoi .
ZYYXZYgZftuoi roi
gdZaXYaaXtuon*
gdZaXZaaXtuong
gWaaZaaaZtuong #
iXZaYZaZZtuong $
ebVUbUdbhturn
YYZZXYeYjturn off
ZdWcYYWchturn*
WgXXZZYdfturned
WgaZaaacXturned @repairs and services
bfaaZaZaWturned into
WgZZbaacXturned up
ahWcVWiXYtuto*
gVaaYZZactutor
WgaaZaaaZtutored
ZZZYZZkZYtutorial
WhZeYZZaYtutoring
bgYXXYWXjtuye*
bfaZXZaaatuyen
ZZZZZaXXltuyet
iXaaYZaaYtuyp
iXaaYZaaYtuyp $
gYaaYaaaYtuýp
chYZYaaaWtuấn
aagcWYZYbtuần
ZdYWWYfZftuổi
iVZaVdZZctv
hVaaWZaadtv $
XeeYfYYYXtwen*
ZZfZgZYYYtwenty
YdbWUmXXctwic*
YdbWUmXXctwice
YdcYXjYYWtwice .
ZXZaZYabgtwice today
cfZZZYaaXtwin*
bgZZZZaaXtwins
hWfZXZZaXtwo $
eUWddbYYdtwo .
XfaaZaabYtwo @clothes and shoes
WgZaZZbbZtwo @work done for others
ZZZaaafaYtwo people
eXXXdaYYfty .
ZYYYYYfagty gia
YZXkaZYaYty le
WjZaYabbVty tra
ZaXYZXkeWtype
abZYaZiYYtype .
XWdYgfXcVtype*
XWdYgfXcVtyped
ZYZahYbbXtyped #
WXaaldZYWtypo
XYabjZaYYtypo $
hZYYbcZZXtyre
gXaaZaaaZtyre $
fVeZXYZaetyre*
hXaaZaaaXtyres $
ceVeUXbXgtài
fUcXbbVWhtên
XciXWZaZctìm
ebYgXYYZatình
ZZUeaebZbtính
faaYXYZYetông
WaXcdXYZhtăng
gXZaXdabXtơ
eYbceZZZVtư
hXabXbZaZtưới
gVaZYZZadtấm
ccdcXcYaUtất
hZZYbYXZetập
gWabYaaaYtắm
XXXcYYfYitắt
fadYYZaaXtế
XhbZYZabXtỉnh
gXabYaaZYtố
iYaaYZaaXtốc
afZWbaVbctối
gWVkYaYbWtốn
ZcYYZaZagtốt
cfYcWZaaXtổ
abTkdZZZWtổng
YWefTXXdhtới
ZfYYbZYZdtức
eWYVUbebftự
XYXfYYcZftỷ
bZYWcYcXhu
cfaaXZabWu #
YZZZYZYYlu .
ZZZYZZbZgu do
WWVajVZciua
cfccXdYYSuber
ZcZZZfaZYuber .
ebYfXZaaWuber*
cYYgZZaaYubers
ZgZabYcZYuc
iXZaYZaaYudem*
iXZaZZaaYudemy
fXYYXYZgcugh
dYZaZXagZuh
bUYfeaabYui #
gcaZXZaaXui $
YcYYZZZZjuk
ZiZZXcZaWuncl*
ahZZXcaaWuncle
YXfYiZeTYunde*
VafZjbVVaunder
WaffVWXZhunder #
ZaeZgZXZYunder @buying
ZZZZhYZaZunder @giving money
YZcZhYYaYunder education
ZaeYgZWZYunder necessities
YZdYfdXaYunder play
YaYZYYnYXunderstand
XYWYWogaVundo
ZaYYZjgVXundo .
ZaZaYkZVZundo that
YZZaYiaZZundo the
XhaaYaaZZunem*
XgaaYaaaZunemployment
hhcYaWZaTung
haYcYYaaXung ho
afeZXYZaXung luong
fWeYZaYaZung tien
haZcXZZaXuni
fcaZYZZaXunif*
gfZaXYaZYunio*
gfZaXYZZXunion
gYaaZZaZZunion @wishing and planning
gYaaZZaZZunion dues
jVZaYaaaYunit $
fYaaZaaaYunit*
fYaaZaaaZunits
fYaaYaaaYunits .
agaaYaaaXuniv*
XgaaZaaaZuniversal
XgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
gWcbZXZYbunti*
gWcbZXZYbuntil
fZYaXZbbbuntil the
YXYaXaYZmuoc
ZXYaYaYZluoc gi
ZgYYYYZZfuon
WabfdUWXhuong
bWaXWabchuong $
WVdahYYYfuong .
YeXZXYZbhuong thuoc
VdcfaWVbeup
XbcXaZZZgup #
ciXXaYZYcup $
gaaaYaaaWup a
YfaaZZaaYup and
bWYZZaaagup at
UgZZXZaafup for
aaXfaaZaYup or
bafhUWYZaup the
VaVfcYYZhup to
iYZaYZaaYup with
WZZZjXYYgupda*
XWaaiYZYeupdate
YYabhZaaXupdate the
bgZaXZaaYupgr*
UhYYdZZacupst*
UhYZdZZacupstairs
YZZZZZZZlur
gWaacaaaXure
aeZeTZZYfus
chZaXZaaXus $
WfadXZZZdus a
hYaaYaaaYusb
WcZXlXVYfusd
ZfaZZaaaYusdt .
YbZYWZjXcuse
ZZYXaZiZause @times and dates
ZaYYaZhZbuse this
hcYZUdYYbused
VhaaXeaaXused my
fYaaZaaaZusual
YgcXccZdSut
WhaaYZaaZut cho
hXaaYaaaYute
XgZZZZZaduốn
YabcbXXYfuống
fXacUacWdv
XZceZZXYgv .
gebeVbYYTva
UkZZZZabZva #
jUaaYZaaZva @tools and materials
jUaaYZaaZva luoi
iUeZZZaaYva xe
gYbaYaabXvai #
hcZaXZabVvai $
ZfYeYZaaXvalentines
gYZZZbbbYvali*
gbZaYZZaYvalo*
gaaaZZZaYvalorant
gUZZYZabevan $
gXZaZabbYvan hire
ZfaZYaabXvan nghe
YZYZaYfYfvan tay
cZYXbdZUhvang
fcZaUZZacvang $
XYZXZbaajvang gio
gaZaYaaaYvang*
bUXYjWfcZvao
VXXYgXWigvao .
aaWgYafYYvao @asking
YaYajYZZYvao @deleting
XYZYgZYafvao @friends and flatmates
iVfXeYZZWvao @savings and investments
XYZYjYYZdvao @tools and materials
YZXfeZYaZvao cai
YZYccZjXXvao dau
YZYZhZaaavao giao
YaaZhZYZZvao huong
YZXejYZZYvao khoan
XYWYjYiYXvao muc
XYZYhZYafvao nhom
kWZYXabbXvao quy
YiYbXZZbZvao tai
ZZZahZYaZvao thiet
XYYZfZaaevao thu
gXaaYdZZZvape
cabYeVcXavat
iVaaYaabYvat cho
gbZZXZZbYvat so
eVddYZcZXvat tu
lZXXWWZZfvay $
UWfgYXhVcvay .
ZabYaZfaZvay ?
UjXdXcdZVvay ban
fWYcZZbaZvay co
fVYgYaabXvay cong
hVZaYbYfXvay di
XfXaYZfaXvay em
UnaaYaZbVvay me
WjYYYZXafvay ngan
aaZaYgYZZvay xoa
gXZaZcaaYvbuc*
gXZaZcaaYvbucks
gWYXXZYZjvcb
ffWacZWXave
elYXdXaaRve $
fbbXWaYYdve .
eabgWbYYVve @asking
XYaZYabahve @drinks
ZhZdXYaZYve @feelings and greetings
jWZaYaaaYve @games music and films
fZYbcYZZYve @giving money
fZZbYaaaYve @people and firms that pay
jVadXcaaWve @places
iVaaYaabZve @selling and takings
iVbbXabbYve @sports
bWZZgeZZXve @transport
bUZagdaaWve @travel
cZaaXYZfYve @wishing and planning
jUaaYaabZve ban
aVaagZbbXve bao
YYYiYaabYve bieu
afaaYaaaXve ca
UmaZYZaaYve chai
iVaaYabbYve cua
iWabYaaaYve dai
gUahYZaaVve nha
YYaZYabahve nuoc
aadZXXYYhve que
WiaZWcbaYve roi
hfWZReZZbve so
iUaZdcaZWve tau
hWaZZaabXve tet
gWaaZaaaYve tham
ZgZZYabaYve thang
iWbaXaabXve vao
cbaZWYaafve vinh
gWadYaabXve vn
fUdYcgZZUve xe
kZYZXZaaXve xem
gXZaYaabYvegetable
dfYZcYZZWvenm*
ahZZYZaaYvenmoed
VjaaZaaaYvenmoed me
iWYgWcYZWvenu*
iWYhWcYZWvenue
YYYdYYcZgvers*
ZZZYYYeZgversion
ZZaZZZZZhversion #
aeYYZYYYivery
ZaZYZaZZgvery @asking
ZZZYZaZZgvery much
dZcZXfYZYvet .
gXaaZaabXvet for
hWaaZabbXvet out
ZZfYaaaaZvet visits
acWWcehTZvi
hWaaXaabYvi #
ZZaaZfaaZvi @people and firms that pay
VeaagXaaYvi @people one pays
YXabhZabXvi co
VfYZXZZbhvi con
YYZYYZpZYvi du
hcaZWYYaYvi lam
fXaaZaaaZvi sinh
YfaaZYaaYvi tai
jYZZYYabXvia
gaZaYZabYvia he
lYfXbXYZVviec
afZZXabbYviec #
kYaaVZabYviec $
fdYZXZbbWvien #
pVYZWYbbWvien $
WgYaYYZZfvien .
YddcfXYYWvien phi
kUYZaeaZWvien*
jTYZaeaaXvieng
iWaaZYbaZvieng dam
ZfVVdUfXfviet
bbXXbZWZiviet .
VjaaYaabYviet bai
XhbaZaZbXviet kieu
hXYYWXeYfviet*
YZYZYZfYhvietnamese
hXaaYZbaXviettel
iXaaXZaaXviettel $
YYhYXYYZjview
iXcaYZZaYvinc*
ebYbTYYecvinh
fXaaZaabYviolin
YgaaYZabYvios
WhaaWZbYdvip
gaeYXXYZbvisa
bgiWbYYYUvisi*
VfiXeYYZWvisits
hYdXcWXYbvit
ZZZZgabaWvit #
iYaaXaaaWvit $
gXaaYZbbYvit lon
fXbZeYZaXvita*
gWZaadaaYviếng
acYYaYgYbviết
iYdYaYZaXviệc
YdYXbZaZfviệt
WhXYYYYZkvl
WhYZYZaZevl .
jTacXZabZvn
XYYYeXhWfvnd
XhaaYZabZvnm
jVZfXZZaYvo #
jgYYTYZZavo $
XZaYYYXeivo .
XeViXeWYcvo @asking
VibaZZaaYvo ban
fXXhZZXaYvo cai
XhYYdbZZXvo cho
dYZfYYhYUvo chong
aZXhXZgZXvo dau
gWaabbaYYvo di
VkaaXaaaYvo dua
YZYafYeaZvo khoan
ViaaYaaaZvo lon
YaYYlYZaXvo muc
WjZZYaabZvo phat
iUYeXZaaYvo tien
XiZZYabbYvo tra
XYZYafYZgvo vao
gWXfVXgbXvoi
fZfXXYeaWvoi #
VkYXYcXZcvoi $
UUWSaVrgfvoi .
kSYXacXZfvoi @family
eWZgcWcZWvoi @giving money
kUZcXeZZWvoi @groceries
gWeZZaZaXvoi @health and units
gWacYaaaZvoi @meals and snacks
kUZbZYaaZvoi @people and firms that pay
fXWhYYZdXvoi @receiving money
dXaiWXYcavoi @times and dates
gWaaaaaaYvoi anh
lUYdXYeZWvoi ban
fYaaZYaaZvoi bo
hXaaYaaaZvoi but
gXVgcYbaWvoi chi
YZaXadXafvoi chong
fYacZaaaXvoi con
hVaaYaaaZvoi khach
dYYgZZZaXvoi ky
gZeXXZYbavoi ly
gXZZZaabYvoi may
gXaaZaaaYvoi nuoc
YddgXZVeVvoi thang
faaaYaZaXvoi tui
iXaZZZZaYvoi voi
dbYZYYiYYvoic*
fZYYYZiYXvoice
aZaaXfaZZvoid*
aZaaXfaZZvoided
ebXdcdXZUvon
daZYVeYZfvong
fXZaYfZZYvong co
gXaaaZabYvong hoa
eXZZgaZaWvot
hXaaYaaaYvot $
iWaaZZZaXvps $
gXSracWZSvs
iXaYYaabYvs ban
fYaZZZabZvs con
ZaWhZZabZvs last
gYYbaaZbYvs may
bXaebgTYavu
iTXZXeZZfvu $
ZaciZZYaWvu nay
cZbYfeXcUvua
YZdadjXUZvua ghi
ZZZahXaaavua nay
YZbZblXVZvua nhap
VWcckaWfUvua roi
lSaZdbZZVvua tra
fUWXaYaakvui
eWYZYYaahvui .
YXZZaZaahvui ghe
dXYZYaaafvui ve
ZiaaYZZbWvun
YaZYdXZZgvung
acVjWYcYavuot
gYXaWhaXYvut
ceecUbYXYvy
aXYZgXcbavào
hbWXecZXYvé
bZYYgdWYbvì
YdaaUahYaví
adUcfUbdYvô
gYaZZaZaYvôi
fYaaYZaaYvõng
baXgZaYZavượt
UUcdbXfbcvậy
hWaaYaabYvỉ
fcaZXaaaXvỏ
daYaZZXhXvội
gWZZdbZaXvỡ
fZYZdbbcSvừa
jaZWeVcXZw
gXaaZaaaYw @friends and flatmates
cbZZgYZaWw the
UmYYeZaaWwage
WjZZYaaaYwage $
cebVcabVZwage*
cecVcacVZwages
fhYbVYaaWwages $
bgZZXZdaXwages .
fYYaZaabZwages for
WheZYZYaYwages in
XbaaYaaafwaist
dVYYbZcnTwait
fYaacaaYXwait $
ZaZaZZZfZwait dont
ZaaaYZZhYwait no
YZaafaaZZwait the
dWXbWYZeiwait*
fYaZZaaaZwaiter
aVYbXYZejwaiting
bWYZYZadgwaiting for
YZaaZgaZZwaiv*
YZaaZgaZZwaived
YXZZYZaajwake
XYaaZaaahwake me
VgaZYZZadwalk
ZgdZcVYXbwalk*
ZgZZWXZZfwalked
XgaaZaaaXwalked the
hXaaXabbYwalker $
ZgYdYZZaXwalking
dYYYXdYYgwall*
hWaaZZaaXwallet $
XVccUeUghwant
YYaaZZaZhwant #
XZZaaaZahwant a
YZZZYgZZdwant the
eYYWZZXbiwant*
hdYYZYYYcwanted
hVZZcYaabwanted $
aTaXaaYdjwants
YXZZXabaiwants #
WYaaYdaZfwants a
YYZaZbaZfwants his
iWaaYabaYwarm
XYZZZZaaiwarn
YYZZZZaaiwarn me
ZYYXocUaYwas
cUXWmaaYcwas #
dVYXoWaZXwas $
YYaZhZaaZwas actually
YZZahYbZZwas cash
ZaaZhZZaYwas euros
XYWWlYZiWwas for
ecYZYhZZVwas free
XgZaYabbYwas good
YZZZiZZaYwas in
XZacjdYZUwas last
ZaYZhZbaXwas monday
aXWZjebZVwas on
ZWZajZbbWwas only
caYagXaZYwas sunday
ZZhdYZZZXwas that
XXhfdZVdUwas the
XaXYiXeaYwas yesterday
kYYZYaaZXwash
iXZaYZaaYwash $
dfYYXYZZewash*
dhZZXZaaVwashed
XgaaZaaaYwashed @family
XgZaZaaaYwashed dads
ZXYYfgYfUwasn*
ZXXXfhYgUwasnt
YZabZgaZYwasnt me
fWadXYZZdwast*
fWacXYZZdwaste
gdZZWeZZWwatc*
gbZZXcZZWwatch
iWaaYaaaYwatch $
gaXYbXYZewate*
gYYZbXYYfwater
eUaaWZaagwater $
iaaZYZaZXwave
hXbZYaaaYwave $
fXaaYaaaZwax #
eYVXcXgXeway
dXZaWZZahway .
cZXYYZhaaway to
aWdeVbXXhwe
WabaacXYgwe @receiving money
ZXZZZdZagwe @weather and sport results
XcZZYYaagwe won
YfXXYZYaiweat*
YfXXYZYZiweather
UeXYYefYbweb
fYZaYaabZwebsite
WcYZeYZafwed
XbZZaZaafwedding #
gbZZXZbbXwedding $
gVaaZaaaZwedding envelope
gZYYdZZaYwedding gift
XfZZZabaZwedding money
cfXeXYaaXwee
hdYYWXabZweek $
dYfcYaWWdweek .
YXYZacabfweek i
dXbgYZZaWweek in
ZZYZhaaaYweek not
aefdXXUYdweek*
ddhYaVWXbweekend
dfYaXaaaWweekend $
fXfZWYXZfweekend .
YeYgZYZaXweekends
ceVgVaXYdweekly
gWZdZaaaYweekly shop
YccbVaZadweeks
VdYYcYaYiweig*
YYZZZaaagweigh
dXXXaWfWiwell
gWZZYcZacwell*
gWaaZcaaXwellies
agYcdZVVbwent
TlYYdXZZbwent $
bVYYgZbacwent @repairs and services
fUdbcXZZZwent out
aUYYgZbbdwent up
XVdZndUXYwere
bUYZjYabawere #
bWYZmYabUwere $
aZgZYZZbYwere they
chZZWeZZXwest*
YgaaXcZaZwestie
fYaaYaaaYwets*
WWhfSYhZbwhat
ccWUYYYYmwhat a
aaYgaaYbYwhat am
ZadbYagZWwhat are
YYiaZZZbXwhat came
abXXaakZWwhat can
YXhiaaUbVwhat did
YZUjZZgYYwhat do
YaVfZafZbwhat does
bbYaZZfaYwhat happens
aZWgaaZbZwhat has
ZZghaZVaWwhat have
abgYXcWeVwhat i
YZUcYZjYdwhat is
ZaYYaaXZiwhat time
ZbaZaZiXXwhat to
YZmdXYXaWwhat was
ZZgdYZYbXwhat were
ZSdgVZeWfwhat*
iYZaZaZaYwhataburger
TUehVWgXiwhats
YZXWZaYbkwhats #
ZZYjaaYaWwhats left
ZZVlbaWaawhats my
WXcdWWhYfwhats the
aaYYaaYZhwhats your
XfaaZaaaYwheel
gYaaYaaaYwheels
ZYgXYWbXhwhen
ZaiXaZZbXwhen did
ZaXbYZaZhwhen i
ZZZZZZZbgwhen the
dWddWViWbwher*
cXbdWWiWcwhere
abVVaZlaZwhere do
dZVfZYaZewhere does
ZaYWZafadwhere is
fXdZbZZZYwhey
hXaaXaaaYwhey #
XahdVWfYZwhic*
XahdUWfYZwhich
aaWiZaXbZwhich month
bffYXYYaXwhile @asking
gXaaYaaaYwhip
gXaaYaaaZwhip @weather and sport results
hXabYaaaYwhip round
faaaZZZaXwhip*
jWZdXZaaYwhis*
fXaaZaaaZwhisky
iTbdaXXYdwhit*
jVYYbYYZfwhite
eXfVaXZXgwho
YYhWfYZaXwho paid
ZXYYaZabiwho won
ddbcUdXXawhol*
ZfbdUeXXawhole
WfZeZYabYwhole @times and dates
kYYYYdYaYwhy
gZZZYdYZXwhy is
cYbVYbeXewifi
cYYaXYZahwifi $
YYaaYaaagwifi password
cUVcUVcgjwill
YYYZWZbbjwill be
YiYbVaXZdwin
YiZZXYZZdwin $
bXaaYZaagwind
gbYZcaZYXwine
iWaaYZaaYwine $
iXZaXaaaZwinmart $
WhaaYaaaZwinnings $
bebfWaXYZwint*
beagWXYYZwinter
cWdgZZZZXwinter .
WhZYZabbZwinter fuel
YZXZYmaYZwipe
ZZabZgaYZwipe it
ZZYaYiaZZwipe the
iWZadYaZXwipe*
gYZaZaabYwiper
fYaaYZaaZwipes $
iWaaYaaaYwire
WWXXeeYZjwish
YYZZXaaakwish @asking
YYZYXaaakwish i
YZZZZaaagwish me
ccZYWYaagwith #
ZfYZfXYYcwith $
dYaZfYaaWwith @drinks
gZYZXYZZewith a
XhZZZZZZdwith me
fbeXXXfYXwith my
aYbVddVebwith the
XfbecWdYVwith*
XZYheZZaYwithout the
cgYcXZaaWwk
fZZaYcaZYwoma*
fZZZYcZZYwoman
XiUWabaXgwon
WaZZZZaaiwon #
YiYYeWZZawon $
ahaaYZaaWwon a
agXXVbZafwon the
cYYZYaYYjwont
gXaaYaaaZwood
gWZaeYaZYwool*
ZYZaZZgZbword
WhZZXZdZbword*
VgZZYZdZbwords
ZaYWbdhWbwork
bgZaYZabWwork $
bZWVfXfYework .
gWaaZZabZwork lunch
ecVYXcgVbwork*
daXZXdiXWworks
ZZZbZZiYXworks .
cgaaXZabWworkshop
jWaaYaaaXworm*
fYaaZaaaYwormer
aaaaZZafYworry
gcZZXaaaXworth .
YbbYSdeWhwoul*
UbbZUeeXgwould
XZZaXdZZgwould be
cbYZXbZYfwouldnt
bfYZYYZYfwow
gXaaZZaaYwrap
aeeXXgYZWwrea*
cbdXXgYZWwreath
XTbTfWjfbwrit*
VVaVeWjfbwrite
ZYZaZZaZhwrite a
aafYZabaYwrite down
aaXZZahcWwrite in
SZWWiebeawron*
SZVWiebeawrong
YYZafXbeYwrong .
baZZhYYYZwrong category
ZaabhZYYYwrong currency
ZZaagZaZYwrong its
YYbbgZaaYwrong way
UaXYjdbcVwrot*
VaXYjdccVwrote
XXabkZabXwrote #
ggWWZaXYcx
ifXXYWZZcx #
ciZYTXZZdx $
XZYYbdYZix .
gXaaZabbXx @drinks
gXaaZabbXx coffee
ZXabgZaaZx quang
hXaaZZaaYx ray
fgYbWdZZUxa
jYaZXZaaYxa $
ZValWYjTYxai
iYZXXZYZexai $
aaXfaaaaWxai bao
ZZiVZZWahxai gi
aaWhaZZbYxai het
ZaYgaaYZZxai lo
abYhaaYaXxai nhieu
XXWgYZZYixai qua
YZWcZaiaXxai sao
aaYiaZYZXxai toi
jiYYaSWXcxam
aWaaYaaafxam #
qXbbZUXYYxam $
hVZeWaabXxang #
gcWXaeYYaxang $
fidZVWZaVxang .
ZbiXYcYZYxang chua
hWZYYdbaYxang cua
gXZZaaabYxang day
gaYYYYfaXxang di
cWaZVYbbhxang len
cdXhXZaaVxang xe
hZYXeWbXcxanh
lWZaXZaaYxanh $
gbaYWbXacxe
ddbYUYYZfxe #
kbYYVaYZcxe $
eafXZcXYYxe .
gWaaZZaaYxe @family
WgYZYbaYdxe @giving money
fZZZZaZZcxe @wishing and planning
iWaaYZbbYxe ba
gYaaYbaZZxe bi
kVaZXabbXxe buyt
ZaYhZaaaXxe ca
UgXYeYZZfxe cho
YgaZZZaaYxe cu
ccZZWXaZgxe dap
iWZZZabaXxe day
aYZZZZaZgxe het
fXaaZaaaYxe hut
hYbaXbaaWxe khach
fXZadbZZXxe lan
dgXcXYaaWxe may
cgZaVfZaVxe om
iWaaYabaXxe tap
gZfWYZabXxe thang
XXaagZbbYxe thanh
aYYgaaZbYxe thu
YZZZdYZfZxe vo
bUnZVYgZVxem
aagYYYZbZxem #
YYkcXYVacxem .
ZZVfbaiZVxem bao
YZXiaacZXxem bieu
ZYkYaYZaZxem cac
ZZkWZaZbYxem chi
baXXaagbYxem duoc
aagXYYabaxem giao
aagaZZXaZxem giup
aZgYZYZaaxem het
ZaiXZaYbYxem hom
aajXYZXbZxem khoan
hXZaYaaaZxem kich
XWjZaYfZXxem lai
aagXaaYbZxem lich
ZZkUZfWbXxem may
aaiZZZXZaxem nhung
jaWZZaabWxem phim
YZhVZagaXxem thang
aaiWZZZbZxem thu
aZgXaaYbZxem tien
ZZWgZafZYxem tong
dUaagZaaYxeo
gXaaYZaaaxeo $
lXYYfYYZVxep
gcaaXZZaXxep $
cbYfZYZaXxet
SkaaYeaaXxi $
fYZfXYaaXxi .
jTeZXZaaZxi cho
WjZZZabbWxi duoc
hWZZdaZaXxi mang
gVZaZabbZxi may
WgaZYaabYxi tet
jUeZYZZaXxich
bWYYYdZagxiec
jYaaVYVWjxin
kVZZYYbaaxin $
jXZaXaaaXxit
eYYXVWbXoxiu
ZZYYXYYYoxiu .
hXaaYZbbXxl
gXaaYaaaXxl $
XZcaYZZafxmas .
ebYYWYYagxo
gVaaZaaaYxo dua
XYYYZZabixo so
YRTXSziZXxoa
WYWaXneaXxoa #
UVabWtaYWxoa $
VWZYWlgdVxoa .
YZZYZhZbZxoa @bills phone and internet
WXWaWqZZZxoa @deleting
YYaaYlaYXxoa @feelings and greetings
YYYZYjYeXxoa @groceries
YYXYZjfZYxoa @times and dates
YYXbXnZZZxoa @tools and materials
XYZZZiabYxoa an
ZaZbXjYaYxoa bot
XZZaZjaZYxoa bua
YZZZZkaaXxoa ca
VXZaXvYXVxoa cai
XZYaXpeUVxoa di
YZYZZhabYxoa dong
YZaaYjZYZxoa dum
YZXaXkabZxoa giao
ZZZZZlaYXxoa gium
XZZaXnYYZxoa giup
ZZVYZjgXYxoa het
XZYbYlZYZxoa ho
XXVaWrZZZxoa khoan
YZZaYiYeXxoa luon
aYYZZgaaZxoa luong
ZZYaahZZZxoa may
YaaZYjZZZxoa muc
YZaaXlaXXxoa nha
bZaaZXgZZxoa nham
aZaaXhaZZxoa nhe
gYZaaeXYXxoa no
YZaaaXWYlxoa tai
ZaWZZjZbYxoa tat
aaZaaZfZYxoa thi
VXYZYrZaYxoa tien
WYaaZkaYYxoa ve
pXbbZUXYYxoa xam
gdaZXZaZWxoai
lWaaYYaZXxoay
kWaaYYaZXxoay $
ifcZVYZZVxoi
egZZXZZZXxoi $
fXaaYZaaaxoi ga
gXaaYZbbZxoi mo
gXaaYZaaaxoi xeo
fdXXVbYZexom
jVZaZZbaYxom $
gWZZZYaaexom .
ZkUZTbcVhxong
WhaaZabbYxong #
gXYaZdaaYxong .
YjbaWaaaXxong @receiving money
jWaaYZaaXxop
fbaaYZaaXxoài
cVWZUmgXZxoá
bgZaYaZaWxr
WgWbVWgWgxuat
aZZgaaZbXxuat @asking
WgbaYbabXxuat @pets
WgbaYbabXxuat chuong
ZYXXZZfagxuat file
jXaaXZaaYxuc
bZcWfbXXcxuong
YYXajWZZexuong $
YeXZXYeYgxuất
XYXYecZZfxuống
cWYgYZhXXxài
ZfabYbaaXxã
hWcaYZaaYxích
XYWaXoeYWxóa
gYaaYaaaZxúc
ggZZYUYYcxăm
gWeZbYZaWxương
fYZZdZaaYxếp
cYZYYZYZjxỉu
fYaaYaaaZxịt
dVVUddXiby
gXaaYZbaYy $
ZZaZYXalWy roi
gaaZYZaaWy te
ZZYZZZeYfya
hWZdbZZaXyarn
ZYekUXZYbyear
bagiWXWZZyear .
YZXhYaZabyear to
fVZfWXdXeyear*
fXXgYZdZWyearly
bXaaXYdZgyears
ZZaZYaabfyears old
dXZZYZZagyell*
gYaaYabaYyellow
ccZUfVhVbyen
YYYYYZabjyen @times and dates
ZZZaZZZYhyep
eXXYbaYXiyes
ZYaaYZZYjyes .
ZTgbhdaUVyest*
cUecfbaUXyesterday
bVddeaaUZyesterday .
WXiWggXYWyesterdays
WYZahdZaYyesterdays lunch
XXebTbVjdyet
VbbdVUXigyet .
VdUbgadVeyeu
YYZZkYYaZyeu .
YVXVdbgZhyou
ceUVVWYelyou .
WYecVViabyou @asking
ZZYaiYWadyou @correcting
abYZXjXdXyou @deleting
abfXYYcbYyou @games music and films
YZdaYYXahyou @giving money
YYZaaZYbgyou @school and books
aaYZZaYZhyou @times and dates
ZZXZYYjZdyou @wishing and planning
ZYZZZZgabyou @work done for others
ZZZZZZcZgyou a
gZXfWXeaWyou add
ZZZZZZYZkyou are
ZZYaZZZahyou at
aaZaYfYaZyou delete
abXYZZlZWyou do
YYYYfYaaeyou make
aaYaaZfaXyou need
eZYafXcaWyou put
ZaYaYZiaXyou read
abgYYYcaYyou show
abZaYiYaXyou take
abWfaZbaXyou tell
ZaYZZZYahyou there
YaaaYaYbfyou think
ZaZZYZjaXyou understand
hWZaYZaabyoun*
fXaaYZZabyoung
YZXXYZXfkyour
cWXXWXeblyour*
XYYYZYYdmyoure
YZaaZaZZiyoure a
XiccaYYZVyout*
fXeYZaaaYyouth
WiYebYYaXyoutube
XgZaZaabYyoutube tra
XhYfYZZaXyt
YYYkZZaaYytd
YYYkZZaaYytd .
adZaYYXZfyêu
WaXbfbdZXyếu
aUhbVVicYz
WWhcYXgYaz .
ZVZZlXZZczero
YYbbgaZZZzero its
ZZZZgZaaYzero too
YfZZXYZaezip
gXZZdZaaYzips
jYaaYZZZYzorb*
iXaaYZaZYzorblax
jYaaYZZZYzorblax $
UaYWjabgVà
dWcfaXWYcâm
gXaaZaaaYôn
XZZZacXgbý
gWaacZaaXđ
TVXdaWZhkđang
SiZdVYiYađc
dZYbXYYZgđiểm
gXZZZadaXđo
gWaaaaaaYđong
hYdYXYZabđào
VaZaZbffWđâu
VWeaXadXiđây
ZbfcXZWgWđã
iWaaXaaaYđãi
gVZZccZZađèn
URXXjhWdgđó
ebdYUXZZfđóng
WYdYiZdTcđúng
fYZYXeXWgđăng
fXaZZZZabđơ
TgYdWYhYdđược
cZZZXbZZgđạp
gaXaaaXXcđất
bXdZYYXahđắt
XeaXVYfZfđặt
daYZYYaZfđẹp
VccXdYZccđếm
XbTYdbchZđể
aXZYXZdZiđịnh
WWgXdbbXeđọc
fWYZZZdZcđỏ
fXZdZZZaYđốt
ebcfbXWaVđồ
gcgYVWXYcđổ
baWXbXbagđổi
bbYYUaZZmđộ
cfeaXZZaUđợt
VgfWcYZaZđủ
ddYaVYYafđứa
cXWYXcVjfđừng
fVWXaaedcơi
VdXXccXbhơn
ZYYaYaYZjước
fXdZYaZaZắc
gadZdXZZVống
fYaabZaZYớt
ebcVZWgZYở
fZZaaZaaXủng
cfcYZYZaWứng`
