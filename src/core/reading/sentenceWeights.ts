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
export const SENTENCE_WEIGHTS = `hYdZRXbZh# #
gdYVZYaac# $
WTddgaWWh# .
WXTicbXaf# ?
jSZZcZaab# @alcohol and going out
bbZYYZZZf# @baby things
bcZacdabS# @bills phone and internet
ZSYZfdaYg# @correcting
ZfcXcYYYb# @cosmetics and hair
ZcgbWbaXY# @deleting
icYZYaZZX# @drinks
hVZZYaeZZ# @electronics
afYcVYeZa# @family
lYWaXhYaU# @games music and films
VhXYaZbbd# @gifts and occasions
cbWbZXZZf# @groceries
WfZZdYZaa# @hobbies and garden
jRaaeaabV# @insurance taxes and fees
VdYYiZZaZ# @loans and debts
hhadWWaZS# @meals and snacks
gbaZYYXYc# @medicine and doctors
XkWZWZZZf# @people and firms that pay
ahXWbZbZb# @pets
dWbfaaXWc# @refunds and paybacks
fVYYXdaae# @religion and donations
RgYZeYZaf# @rent and housing
eTXZdaaad# @repairs and services
gcXUdaYaa# @savings and investments
gcWYZXZZc# @school and books
bXbYVeZaf# @shops and brands
bgXZYYYYf# @sports
bZaYgZXZZ# @travel
ZYZYeaZWh# @wishing and planning
cZXZYZYZi# a
fXaaZaaaX# adults
ThZaYabad# again
ZebaVbZab# am
dTaecXYad# an
XWgXUfZZh# and
XeVgdZZaW# april
eUXYfaabc# at
UfWcZZabf# aud
jUaYZaaaa# ba
hYaYXZbbZ# bai
iUaaZaaaZ# balls
gWaadZZaX# ban
WhaZZZbaZ# banh
eaZZfaaZU# bao
efaaWaaaV# bat
hYaZXaaaZ# beers
gXaYaaaaY# ben
dXZbaWaWj# bi
jVaaYabbW# bich
iXaaZXbaY# bo
XWZaWabbj# bong
ZVaaaaaZh# bonus
fXaaaaaaY# books
WfYaYaaXg# bottles
XXYaXabbi# bring
eVaafbbaV# btc
ceXZbaabV# buoi
aWaaZYabh# bus
YYaZhXZZc# but
ZYZXaZYaj# by
agbaYaZbW# ca
ddeYcaZZU# cai
ieZaTfZZS# can
WgYZgYaaX# cans
hVbbXbbbX# cap
gVabZaaaY# case
idaZYbZaS# chai
jbgTZZYZW# chi
hXbaYbabV# chieu
WfXYfZabZ# chu
YacYaXaag# chua
ecaZYZeZU# chuc
WjabUebbT# chuyen
baYYcYYYg# cm
jScWcZUYi# co
agYbYZabY# coc
iVaaYaaaY# coffees
XZiZXZabb# coi
VZZaZaabh# comes
efaZWaaaW# con
caaWWZaah# cong
iVabXbabW# cp
gZaWfbWWb# cu
XfXWVbYbl# cua
gXaaZaaaW# cuc
WhaaeZbbR# cuoc
gYaaZaaaV# cuon
eVZaicaaT# d
TcbaVaabj# dai
RlYbYaaab# dat
SiZYdZXZe# dau
bSZcZZabh# day
cZVbeXYbd# days
bcZaVZZZh# degrees
eWZaiaaaT# dem
WYkaYeXaY# den
bWfZedZaU# di
VYaZaZZak# diem
aYYYaaZaf# divided
cfWSWZXan# do
VhZZZaaac# dogs
dcYbiYaZS# doi
chXXaaYaZ# dollar
WagXWbZbf# dollars
bmZbWYabS# don
WdZZYaaYg# done
YiVZVcbab# dong
cZVcaYXYi# dua
fYXZWabbd# due
ViaaaaaaV# duoc
bUXjcabbU# duong
fQZadaaad# eggs
TZZdZaZah# em
XZZiaZZaY# expenses
WcZZaaZZg# finally
eTWgcXYYg# for
XbaXUbZam# from
fUaaXaaad# ft
hbaaYaaaU# gb
YUbbYYbai# ghe
YZZYeaiZU# ghi
ZWeiYVbcX# giao
VgZaaaaaZ# girls
dXchaZWZW# go
ZbXafYbZb# goc
kUaaYabbV# goi
gdaaWaaaV# got
gVabZaabY# guys
ZaYXZaaZi# h
YdfZXabaX# haircuts
iYZXaZaYb# has
UgZZZaaZc# heads
eUXeaZaab# het
YXaaZaaag# hip
ddYZVaaad# hours
UbbbgZbbX# houses
ddabYabbU# hr
WhYZWceaW# hu
cUZahYaaZ# i
gYXaXYabc# if
daaVYYaag# in
eTaaaZZZe# inch
WXbbhabaX# its
cZZYgZXZb# k
iTbaabbaX# ket
SmabYabbW# khach
aZlUZfaYU# khoan
gVbYgWWWg# khoi
aagZdYXaX# khong
ZdYWXaeZf# kids
bZZZYZaZg# kilos
cTYZaabah# km
jWbYXbbbV# kwh
ZdYXXZYai# ky
lUaaXabaX# l
dZZXXZgXc# la
cXaYUmWXe# lan
fYaaaaaaW# lang
adjUaaZbV# last
hbaaUaaaY# lb
eWWZYaabg# le
UZZYfYaag# left
WaZZZaabg# lemons
gXaaZZbbX# lengths
jfaZWZcbQ# lit
ZgZZXaaaa# litres
lTabYaZbX# lo
kVaaWabbZ# loc
mVaaQabad# lon
XdYYgaabX# lop
iUXXXYdah# luc
jWaaYaaaX# luot
WhYabWaae# ly
hYYYWZZZh# m
jXabYbabU# mam
YXaXgaYZf# man
YWfXYZbbh# march
jTaaaaaaW# mat
WgcZbaaaW# may
gVZeXabbX# me
icZaXZaZW# met
ddaaZaabU# mieng
dbXYYaZZg# min
afhfWZXaR# minh
UgaadaabW# minus
WcZXXaaZk# minutes
fUbZWaZbf# ml
fRZbWbabh# mm
hXYXXZZbg# moi
gbWaYZeaX# mon
afZfVZaaY# months
VWVXjZZZl# more
dYaWXaZah# mot
dVfadaZbV# mua
iYabWabbW# mui
gWaaYaaaZ# n
iVbaYZXac# nam
XfUiYZYba# nay
XZZXZbabi# next
VfZZWabag# ngan
ZcbfaXYZY# ngay
bYeZWaWZf# nghin
bYZYfYcZa# nguoi
RiVeecZYa# nha
XYZbaaabf# nhac
YZYZfXaYg# nhe
VXaZXiaYf# no
dTaYWaabi# nop
ZVaaaZaYk# not
dXYYYaZXj# now
ZhZaWaXba# o
YUYaabZbk# oak
XYaYgbbbY# october
kcYVVbYac# of
hSaaaXaae# off
gWUaWZaaj# on
bUZbfbbbX# ong
WYZXZXaYq# out
TZYYZbbal# over
jUbbYaabW# oz
gbZYWaaab# p
jWaaYaaaX# pack
gXZaZaaaZ# packs
SjZaeabaV# paid
baXZXZZai# people
iZbYYabbU# per
fXXWZaaag# percent
kSaaZaaaY# piece
ZXabfbbbW# pints
iXaaZaaaX# pk
ZZifXYZZW# pls
YWZaXZaak# plus
caXXXbaag# pm
dfXZUZXaf# pounds
VWaagaaac# ppl
ccaaiXbaR# qua
hYaaYaabV# quan
fXaaZaaaY# quyen
fWaZaXaZf# r
ZWgYYWZZh# refund
gXaaXZaaa# rl
XVZYibZZd# roi
ZYYaXabbg# room
VhiWVfWZZ# s
fYZXaabbY# sang
faZYWaZad# sao
VfZbWaaZf# sau
WXaXaaabi# seconds
dUZaYabbf# sent
XfaaaaaaX# sessions
XgZaYaabY# set
XZaafaaaZ# should
lSZbWZbbZ# show
bVXedZZad# so
cgaaXYbbW# split
eVdZVcZad# st
ZXXYabaah# steps
YYabYaZYi# still
VXYakZbbZ# sua
WeaagaaaV# suat
abcZTYaag# t
UkaaZaabX# ta
eTaYgYYZd# tam
SWZfWeaaj# tang
ZZgbYYZaZ# tay
gXaaZaaaX# tb
UidaYZaaX# tet
WYZajaaaY# thanh
gWXYXabaf# that
WfYaXYabg# the
XaZbYYZah# there
ZVXYabgbd# thi
aagXZZeaW# things
YXbaZaaZf# this
fWcdWaZaa# thu
TdabfabbX# thue
fVaaZaaaa# thung
bcZafaaaT# tickets
eWWXYeZah# times
WXZYWhhWf# tin
mUWZYabbb# today
WjibVaZaS# toi
gWabXabbZ# tong
WXaaaabah# tonight
WWgZhZaXb# tr
cfabVZbaX# tra
jWaaZaaaW# trai
hVaaZabbY# train
jWaZYabbX# tram
dZWaZfaZZ# trong
WgZeVaabZ# tru
fRZaWZbbj# trung
bUZZYaZaj# tuoi
hWaaYaabX# tuyp
hUaabaaaY# two
cWZYZZaag# ty
gXaaYaaaY# units
gUZZXbbad# up
gaaaWabbW# v
cgXYXaabZ# ve
kRZaXecaW# vi
ciabSZiZS# vo
dUWkVZbbc# voi
gYaaZaaaX# w
WXXXgdaZe# was
WVYdXbbbi# week
VeaagZaZY# with
XfZaZaaaZ# words
cZZYXaYai# x
cXWXYafag# years
gUaZXabae# yr
jhWWcYXWZ$
khXWbXXXY$ .
kZaaWYabW$ @alcohol and going out
edXVfdYXa$ @asking
kaaaTaaaX$ @baby things
eWYaWaZah$ @bills phone and internet
hcYZXcZYX$ @buying
XYaYmaZZX$ @correcting
gaYaXdaaV$ @cosmetics and hair
hdYaaZaZV$ @deleting
gQZbcYaaf$ @electronics
ccYZfZYWb$ @family
gaYYiZZYU$ @feelings and greetings
YeaZhYZbV$ @friends and flatmates
ZhbVabZZZ$ @games music and films
iaXWbaZXc$ @giving money
iZZYXZYad$ @groceries
aYZYcbZYf$ @health and units
YicZbWaYZ$ @household things
iVZbUfbYZ$ @insurance taxes and fees
VjdYXcYbX$ @loans and debts
mWaZYZabV$ @medicine and doctors
daUZcdZYb$ @people and firms that pay
YeYZUgXZe$ @people one pays
dTaYYaabi$ @places
ahcWVcZab$ @receiving money
aeYXjYZVb$ @refunds and paybacks
idYYUbbZX$ @rent and housing
fbaZbZaaV$ @savings and investments
ciYZWZaaZ$ @selling and takings
dlZZXXaXW$ @shops and brands
hWaaZaaaZ$ @sports
kWaaYaaaX$ @subscriptions
hgVVbZYZa$ @times and dates
fXXYdZaZb$ @tools and materials
gbXZXdZaX$ @transport
jdaaVYZaW$ @work done for others
XXaahaaZa$ actually
ViZYdYaZa$ after
dWaZXaaZh$ again
YbUXhYaaf$ all
YVbahbbbX$ am
cdZZVgYXc$ an
jZbaXabbU$ ao
WhaZZaabY$ arrived
cbXbhXYbX$ as
iaYWVYaaf$ at
iVZacbaYW$ ba
dgYbXYaZZ$ back
QlaadZaaW$ ban
daZWXaYah$ bang
fhaZXYaaT$ bao
hUabaabbX$ bap
jXaaWabbW$ bay
hYbYXabbY$ bc
hcaaVZaaX$ because
agaaXabbW$ before
kWaZYaaaX$ bob
hXaaZaaaX$ bong
WgabYaaaZ$ bonus
dUaaYabad$ bread
VfZZYfaaZ$ bu
jXaaXYaaZ$ bun
ZiabVYZaZ$ buoi
gUabaaabY$ but
XjZZZabaV$ by
iXZaXZaaZ$ cafe
gbaaXXbbW$ cai
cfaaWaZaY$ cam
biYaZZbbU$ came
iYaaXaaaX$ canh
hVaaaaaaY$ cap
iWZbZZbaY$ car
fhXaVaaaW$ cash
iVaaZaaaX$ cat
hVbbZYbaZ$ cay
afZZgZaZT$ chan
kfWXYaZbV$ chi
aaaXWZYbj$ chia
eVVZhZZWh$ cho
RTaaqcaaX$ chu
hTaaaaaaa$ chup
eUaYfZabY$ chuyen
WfaaabbbW$ ck
VbWXnZUXi$ co
iYaaZbaZW$ coffee
efZWcaabS$ con
YfaaXaaaZ$ cong
cVZaZhaZZ$ cty
kTYZfaYaX$ da
WXZbXXban$ dang
dWbbWZbWi$ dat
iUYaddaaV$ dau
jZabZZaaS$ de
gYYZZgZWZ$ di
kVbaZbbbT$ dien
ceXXXfUYe$ do
aaYVfXYbg$ doi
kWYYabaaX$ done
hfaZZZZWX$ dont
mTZbYabbU$ down
gcaZXbaaU$ dua
ZeaZhZYZV$ dung
ehXbWYaaV$ each
YfaZYaabY$ earned
fZaaWZaaa$ entry
ldYYZaXaU$ every
dhZaWXabY$ extra
hhYWYaYZY$ for
VXbbiaZaZ$ forgot
YkfUcaWZW$ from
gYabZaaaV$ ghe
VWYbhfaZY$ ghi
kWbaXbbbU$ giam
YiZaZaZaY$ giu
XWbYhfXWd$ giup
VUZakfXXe$ go
jUaaZabbW$ goi
jXaYeZaZU$ gone
fTVXXgbag$ got
hXbZXaaaZ$ groceries
fXZYcXXaf$ gui
WjbaXaabV$ haha
mTabWabbW$ hai
hYYbZabaX$ haircut
hUaaaZaaa$ hanh
deYZhZXYU$ he
UjZYYZbbZ$ hen
WjabYYaZZ$ hes
XXabhabbX$ hi
ahaaYZabW$ his
WXaadgaaY$ ho
jUZaYaaaZ$ hoa
UbaZabaah$ hoan
cZZbUgaaZ$ hoi
ZfiZSeWaW$ hom
fXaaZabbX$ home
ZfaaYabaY$ honey
iebaZWaaS$ huhu
cXXZkaYYZ$ i
YbYZfaYaZ$ im
egVUbXaZe$ in
gXaaZaaaZ$ incl
kTZYeaZbV$ into
XiZbYZaaY$ invoice
TgaZZcXZg$ is
dZbacZbaV$ it
kbYYWbaZY$ its
gXaaWaaaa$ keo
jTaZXZaZe$ kg
SkYcZcabW$ khach
TaZbjXaba$ khoan
ahbaYabWX$ khoi
dZYabXXYh$ khong
XZaaYabZg$ khu
YYbbXibZY$ kia
UXaaZgXZj$ ko
eeZXaabbV$ ky
ZYhagaYYV$ la
ibZYTaZad$ lai
XVWbhWaai$ lan
ZVbXZXbcj$ le
ZibZXZbbV$ lo
aiZZXZaaZ$ lol
bgYacbaZT$ luc
cYZbWVfaf$ lunch
TmaYUaZZe$ luong
XZYajWYVj$ ma
VYbbXZbZl$ mac
fYaaZaaaZ$ massage
bhaZXaabU$ mat
UhaaWXabf$ may
cjbbVYZaU$ me
hYaaZaaaV$ milk
kXZXdYbaV$ minh
fcZbZaZbV$ mo
WVaaqaZZW$ moi
kUZYaaabY$ month
gVaaaZaaZ$ monthly
hYXZXZbbb$ more
WaZXfWZai$ mot
hXbaXabbW$ mu
mUbaVaabW$ muc
UdaaYYabg$ mung
ThZaZaaba$ muon
XlYXeYaaW$ my
iYaaXaaaX$ n
kbZWYaabT$ nam
iWaaYZaaZ$ nem
efbaaXbZV$ never
hVaaaaaaa$ new
VkZaTfbaX$ ngay
eXXZgaabW$ nghe
XYabhaZaY$ nghen
lVbaXbbbU$ nguoi
TdYakeaYT$ nha
ZYZaibZXY$ nhe
WhabZbabV$ nho
ggYZWfXXV$ no
QTaapabaa$ not
eSaahWaYd$ now
baYYXXaZk$ nua
heZbWaZYW$ o
kVaXaYYWg$ of 1 digits
afZZWYYYi$ of 10 digits
jgXWdXXXY$ of 2 digits
ihWWdXXXZ$ of 3 digits
fiXZbYYYW$ of 4 digits
laXXeaYWX$ of 5 digits
jhYXZYXXY$ of 6 digits
hiXWcYXYZ$ of 7 digits
ajXWbYXYd$ of 8 digits
WdYZWZZak$ of 9 digits
kcYXdYXXZ$ of cents
biYYiWZZT$ off
feeUVYaYd$ on
hVXbVZZZi$ one
baYagYabW$ only
jWaaXabaX$ ouch
fcaaYZabU$ paid
gVaaXebaX$ petrol
hVaaZaaaZ$ phan
ZdYadhXXW$ phi
hXaaZZaaZ$ pho
XUbabaabh$ phone
YVYYgXbbf$ qua
hUabaaaaX$ quan
fVaaaaZab$ quay
eWYbXiZZY$ ra
fXaaYZaaa$ raffle
iXbaZZaZX$ rau
fbbaYZZaX$ re
UiYaaaabZ$ received
UcZaZiaaX$ refund
kVZZYabaX$ rent
jVabYabaX$ return
YpWXdUYYc$ roi
fWaZZaaaa$ ruou
fXaaYaaaY$ sale
YjaYXabbV$ sau
bUabhZbaX$ second
iVZYaaabY$ sent
eZYZiXabU$ she
hWaaYaaaX$ ship
YibaYYbaX$ sinh
fZaaZZbaX$ size
gZaaaaaaW$ snacks
gWZZfcZaU$ so
XgaaaaaaW$ sold
XWbbhabZY$ sorry
XcaZgZZaX$ sua
iUYXdaZba$ t
bWbafaabV$ tang
ckWVVbbbb$ thang
maXZdXabS$ the
XWXahYbZf$ then
daaagWaZV$ they
ZUYaYcXbk$ thi
egTTeZaZb$ this
eTaahYabW$ tho
XUZXsXcUc$ thoi
jRaaaaaaa$ thue
iWaaZabaW$ thuoc
gUaaYeaaY$ thuong
kdWWXXaZc$ tien
UkXXabbbY$ tieu
lXbaUaabX$ tip
WkaaYaaaW$ tips
nSaYdXZYa$ to
gjYZaZcbN$ today
leXWYXZaZ$ toi
YiaaWabbX$ tonight
gXaaZaaaZ$ top
cebUfYYbY$ total
YgZbYZbbX$ toward
efZXYZaaX$ towards
afZZaZbaW$ tram
gZabYaaaW$ troi
UidYYYZZd$ trong
gVaaZaaaZ$ trua
gWaaZZaaZ$ trung
iTYYWYabi$ truoc
YhZYWZaYg$ tu
ddYWYZZYf$ tuan
cjXZeaZZS$ two
gYaaYaaaY$ ugh
fWaaaZaaZ$ ung
ZjbaYYabT$ up
fXaaZaaaZ$ va
hcYXZYZaa$ vao
faZYWYaae$ ve
ZhZZieVYR$ vi
ZfaYfXaZX$ vo
iSaaaaaaZ$ vong
VgaaZaaaZ$ voucher
hRaahYabY$ w
TmabYaZaY$ wages
hWZZdZabW$ was
aYaaVaaag$ water
bXaZfabbW$ went
iVaaaaZbX$ why
ggaaUaabS$ x
iYZaYdZaW$ xang
nRaaZZabX$ xe
kUaaZZZaZ$ xoi
UVefXXhYe?
TVcgXYhYf? .
WgXecdXaW? ?
dhaaVZZaW@alcohol and going out #
gcZZabZYW@alcohol and going out $
ccWbicYWV@alcohol and going out .
hUYZYZaae@alcohol and going out @buying
jRaacaaaZ@alcohol and going out @clothes and shoes
bXZaUfagZ@alcohol and going out @deleting
gVaaaaaaZ@alcohol and going out @electronics
iXaaXYZab@alcohol and going out @family
aVaZgYaZd@alcohol and going out @games music and films
ZdfUYdeaV@alcohol and going out @giving money
WhZdYaYaY@alcohol and going out @receiving money
XfaaXaaeX@alcohol and going out @refunds and paybacks
YdYaXfZaZ@alcohol and going out @wages and income
hVcacZaZW@alcohol and going out @wishing and planning
SjaaZaaaY@alcohol and going out @work done for others
kSaaZZaaY@alcohol and going out and
iUaaZabaY@alcohol and going out for
bYgZaZaZY@alcohol and going out from
gZaaXcZaX@alcohol and going out my
gVaaaaaaa@alcohol and going out n
gWZYaaabZ@alcohol and going out ngo
eWZaYhaZX@alcohol and going out of
VgZZZYaae@alcohol and going out quiz
WfbaafZYX@alcohol and going out so
gXfZZZZaX@alcohol and going out voi
hUaaaaaaa@alcohol and going out w
ZYVdfYWYh@asking #
beWWkWXXc@asking $
WVbgWYfac@asking .
aaSiaZfaX@asking ?
VgbZYcdZW@asking @alcohol and going out
XXcfWYgaZ@asking @asking
fYhbZWXYY@asking @car fuel and parts
VgbZdZaaX@asking @cosmetics and hair
XZgZZacZY@asking @deleting
ZZZdXYfcX@asking @family
ZbZhUZdWc@asking @feelings and greetings
mTaYZaabY@asking @friends and flatmates
jUXjWVZWe@asking @games music and films
RjgdWadZT@asking @gifts and occasions
gXgcYZZZU@asking @giving money
UfYbXYdZe@asking @hobbies and garden
gcdbVYWXc@asking @insurance taxes and fees
aZfZVYeXd@asking @loans and debts
dVegdXYZU@asking @meals and snacks
ecjYYZXZU@asking @medicine and doctors
bUhXdceZU@asking @people and firms that pay
afdaVXaYd@asking @people one pays
eUcaeYdYW@asking @places
bWccXXgZZ@asking @religion and donations
YefhYYWZV@asking @rent and housing
hWaeVadaV@asking @repairs and services
YdZhcZZYW@asking @savings and investments
XgbbWYbab@asking @school and books
YciUZXaZb@asking @selling and takings
fUfbaYYaZ@asking @sports
fVeXZcUYg@asking @subscriptions
YfgYaXdbS@asking @tools and materials
cZiYaYYZY@asking @transport
gVhebaYZR@asking @wages and income
gTXbZaYZg@asking @weather and sport results
gTeZXZZac@asking @work done for others
bfVUabcWf@asking a
ZaeVZahZX@asking add
XXZfYZXbg@asking afford
ZYjcZcVcU@asking all
baXYWakaY@asking as
XbXcXaZZi@asking at
abXjXbYaW@asking bad
VYaYhZZZf@asking been
aXUhaaabb@asking better
YZZWXdiXd@asking biet
aahYZaZbW@asking bua
ZYahWbYaa@asking by
aYiYaYZaZ@asking cac
VXdXdddZa@asking cai
XYZaiYbZY@asking cash
aZaaaZZYf@asking chuyen
VUdXZhUdi@asking co
edeYaZZaU@asking cong
WXaZgfZZY@asking counted
bXZiabZaV@asking cu
XagaacZbV@asking da
gSeWedVfU@asking dau
gXYaYZeZX@asking day
VfXYfWgXb@asking de
eYYdVheXT@asking di
YZXdgXgYU@asking dollars
kXccVZYZX@asking don
WUcdZbabf@asking dong
XdaXWcfcX@asking dont
WeabWgYbY@asking double
fWacWcaaZ@asking dum
jTZacbaZX@asking e
aafWaacaY@asking each
eXWXacWah@asking even
YdgZZYabW@asking ever
ZbgXYaabZ@asking everything
ZZXXZZdaf@asking excel
hWWfZaZbY@asking expensive
TZagiVddS@asking for
fbXYVebYa@asking free
WddcebXZV@asking from
WfaZZaeaX@asking full
XabYccZiU@asking ghi
VYTdYjdXf@asking go
ZbXgWafbV@asking goes
aYfZaaabX@asking goi
bbXaaYgaX@asking happens
aacgZYaaU@asking he
UbbagaaaY@asking her
dhYYXZhXU@asking here
aZahaaZaW@asking hien
YbZYYdkWX@asking hieu
YgZZZhaYV@asking hit
aafYZZYaa@asking ho
ZaYgaaaaY@asking hoc
aajYWbYbX@asking hom
WfYhZaYbX@asking hop
WXaedcVfY@asking in
daVaTXfcf@asking it
ZYYXgdfZW@asking keep
WbkXfYVaX@asking la
dYYffZUcW@asking lai
WbaZWgYae@asking lay
fWWkZYWaZ@asking left
UkZbaYbaY@asking let
acYZZXYkX@asking luu
aZeaWeZeV@asking ma
XVcdZYfZc@asking me
VhbfdXXaW@asking minh
aVcigXYaU@asking money
aZcgWbZbW@asking my
fXdfWYeZT@asking nam
fUZbaaaab@asking ngan
gZWaadZYX@asking nhu
ZalZZWXZa@asking nhung
bcaYZbZiU@asking nua
gVcYXadbX@asking o
WbdhaWaZZ@asking of
ddXfaYYZX@asking off
aSdajdXZX@asking on
ZZabYcgaX@asking one
aagWaaZbY@asking ones
ZUeWgbZZb@asking only
bYYgXWaYg@asking out
abhbbbYYU@asking over
XaZZheZYX@asking phai
YafbVagZV@asking play
YTdZfdfZT@asking put
WfagZaZaX@asking quy
YYbfYZXZg@asking r
YagVXdWZg@asking ra
VZaiXdZZb@asking roi
bXZYiZZcX@asking said
fVcbcZYaY@asking sam
eZZaYZjaS@asking say
ZZeUZbeZb@asking see
fUcXaZcYf@asking so
aaaYbahYW@asking start
XgZdVYeaY@asking t
WZbgWZdZb@asking ta
YcWhXXddW@asking take
agZaXabaY@asking tay
bbjYZaVaX@asking ten
ibZYWaaZa@asking than
WZehWcWdX@asking that
VXidYYcaY@asking the
ZaYeWagaX@asking theo
afYbWXkZU@asking there
XYdgeXZbW@asking they
fUZbgYaaY@asking three
YXdhYaXab@asking tien
YbYYbaYYj@asking time
dXUaTZnYc@asking to
VbeZWYYaj@asking toi
VaaZYaaai@asking too
adhZVdaZV@asking took
aZhWZadZX@asking tren
YYXfaaZbb@asking trieu
WWXZaZiae@asking two
ZbYXabhZX@asking type
aaYcZagaW@asking use
YZeZXZfZZ@asking vay
ZdZWeZiWW@asking voi
fWaaaaaaZ@asking washed
YXfeZdZbU@asking we
ZWYXgeZaZ@asking wish
aZcXabhaV@asking write
XXXZicdaX@asking wrote
ZWZVedfXe@asking you
abXXaaWZk@asking your
ZagZaTjZU@asking z
hUZfYZaaX@baby things #
icZZcYaZU@baby things $
aZegVaXXb@baby things .
TVZbiYZed@baby things @asking
iXaaYbbaW@baby things @baby things
kSaaZabaX@baby things @games music and films
VgcbYcZaW@baby things @giving money
WfaZZaaaa@baby things @rent and housing
fUaadcaZX@baby things @selling and takings
iUcXVYafa@baby things @times and dates
WfdYZaaaY@baby things @wages and income
WYZakbaaW@baby things to
VmaYXZZZb@benefits and allowances
XlaaYaZZX@benefits and allowances $
gXgaXZaZW@benefits and allowances .
UhaaaaaaZ@benefits and allowances @benefits and allowances
gXaaYaaaZ@benefits and allowances @family
UkaaZabbX@benefits and allowances @giving money
VgbaaaaaX@benefits and allowances @health and units
haZZWaabZ@benefits and allowances @receiving money
UiWbZZgaW@benefits and allowances @times and dates
WgZaaaaaa@benefits and allowances @wages and income
WfaaZaaaa@benefits and allowances first
VhaaaabaX@benefits and allowances ki
fZZWbaZZc@bills phone and internet $
ZUedebWaZ@bills phone and internet @asking
fTdaabXZc@bills phone and internet @bills phone and internet
XhfYdYXYW@bills phone and internet @buying
gVaabaaaX@bills phone and internet @car fuel and parts
WWabdZZah@bills phone and internet @correcting
YaYZYfeYY@bills phone and internet @deleting
fZYZXYZaf@bills phone and internet @feelings and greetings
WgeYWagaV@bills phone and internet @giving money
iXWdWZgaU@bills phone and internet @health and units
WgeaWdaaW@bills phone and internet @household things
RmYZaYbcY@bills phone and internet @people and firms that pay
faXXXdeaW@bills phone and internet @receiving money
UkaaZZbbX@bills phone and internet @refunds and paybacks
dSahZaabY@bills phone and internet @rent and housing
RhYYXZfZh@bills phone and internet @travel
iVYXcZbbY@bills phone and internet @weather and sport results
ZViVfdWZZ@bills phone and internet @wishing and planning
fXZZaaaaZ@bills phone and internet and
agZaYdaaU@bills phone and internet dep
aVWjYaaZe@bills phone and internet for
WXaaibabW@bills phone and internet la
VhZaaaaaY@bills phone and internet money
WZaaZaabg@bills phone and internet password
lUZXYbbbY@bills phone and internet t
WXaajaZbX@bills phone and internet thanh
hXaaXaaaZ@bills phone and internet token
aZXZgbYZb@buying #
hZabYZbbW@buying @alcohol and going out
fUaaYaaae@buying @baby things
gWeXZaaaZ@buying @bills phone and internet
ePdaWdZah@buying @car fuel and parts
aVYZmbeYU@buying @correcting
fWeXZaaaY@buying @cosmetics and hair
aYYZbffZV@buying @deleting
dXXZgaZaZ@buying @family
fbYbZeaaT@buying @gifts and occasions
aafafYYaU@buying @giving money
gZeYaaZaU@buying @groceries
XieYbaYaV@buying @health and units
iTaZcdYaX@buying @hobbies and garden
WjabcXbZV@buying @insurance taxes and fees
dZcZccaZU@buying @medicine and doctors
jUZbaZbbW@buying @people one pays
WhaaZaaaY@buying @places
TkaaYcbaV@buying @refunds and paybacks
dZeXYfZaW@buying @rent and housing
YZZYcZaaf@buying @repairs and services
bdbaeYZaU@buying @school and books
fWZbbaaaY@buying @sports
gWaaaaaaX@buying @subscriptions
ZagbWcXZb@buying @times and dates
gWabaaaaX@buying @travel
SgaYXXeZh@buying @weather and sport results
cSYadYZai@buying a
fWZaaZYbc@buying an
iUYYZZecX@buying and
ZVfWaaaae@buying at
dbXbUWYbk@buying cai
ZVZaiZebW@buying chung
eWZYYZZah@buying co
eXaaeaaaV@buying con
fVZabZaaa@buying cua
afZaaaZaW@buying dat
dUaZecaYZ@buying di
eZgWbYZaW@buying for
UejWYZebU@buying from
cZXaWgeZX@buying ghi
YaaaXaiaW@buying hieu
gYZaYaaaa@buying hoc
gWebYZWZb@buying in
WfYZYdZYe@buying it
YajZYbWaY@buying j
YgabYZZbZ@buying kho
ZbYdYZfaW@buying la
fUaaafaYY@buying mau
VgZZabYab@buying me
bYaaZYYah@buying mot
XhXacZaaZ@buying my
fYYaZaaaa@buying myself
ZajZZaYaX@buying nhung
bZZaYfYdW@buying nua
dagYdYZZU@buying on
aiYbYWbbX@buying one
YVbbhaaXb@buying says
gWXaVaeXf@buying sua
YZabfYaaZ@buying thanh
dcYbVbYZe@buying the
VgaaYaaaZ@buying they
cVXZfahbU@buying tien
WffZXXdaX@buying to
YeYZgYZZZ@buying two
fWYZeaaaZ@buying ung
iUaaZZaaa@buying ve
YbZZXachX@buying voi
aVaZYbZZh@buying xe
jbYZXaZZZ@car fuel and parts $
gbdYWeWYY@car fuel and parts .
ZXdcZZfaV@car fuel and parts ?
TecXdaWXi@car fuel and parts @asking
aefYZeXYV@car fuel and parts @buying
hbYeWaaaV@car fuel and parts @car fuel and parts
XaZZWfaXh@car fuel and parts @family
edXahbYYS@car fuel and parts @feelings and greetings
UfaZZeaaY@car fuel and parts @games music and films
jVXZdZaaX@car fuel and parts @loans and debts
UicaYaaaY@car fuel and parts @people and firms that pay
hbZZYcaaU@car fuel and parts @places
UiZaabaaX@car fuel and parts @refunds and paybacks
dUiYaZZaZ@car fuel and parts @repairs and services
dUYfYZdaa@car fuel and parts @tools and materials
fUZahYaaX@car fuel and parts @transport
cTiUdcbYZ@car fuel and parts @wishing and planning
fZYaYbbbX@car fuel and parts a
bTZaZabbg@car fuel and parts at
hXaaYZaaX@car fuel and parts cu
gUaaXfbZX@car fuel and parts di
gZZfVaabW@car fuel and parts for
aahYgaXaS@car fuel and parts la
gWaaZaaaZ@car fuel and parts man
ViabYZbbY@car fuel and parts moi
TiZZdZaaa@car fuel and parts n
cXYZfaZbZ@car fuel and parts note
ZaXgaaaaY@car fuel and parts of
ZeWYYZabf@car fuel and parts on
ZaZabfaWZ@car fuel and parts one
fZaZZZbaY@car fuel and parts place
iWZaYcbbV@car fuel and parts roi
jWaaYaaZX@car fuel and parts sau
WbZYaYdaf@car fuel and parts so
VhaaZZbaa@car fuel and parts space
WZZagaaba@car fuel and parts thanh
jUZaZaaZZ@car fuel and parts wash
ZTZYcabbg@car fuel and parts went
kUaaZaaaY@car fuel and parts xe
jbZZVYaZa@clothes and shoes $
fZdXWZVXi@clothes and shoes @asking
iVZbbYaaY@clothes and shoes @clothes and shoes
ddaZUcadU@clothes and shoes @correcting
gXZbZZbbY@clothes and shoes @cosmetics and hair
XgZadZaaX@clothes and shoes @groceries
fUZXZaZag@clothes and shoes @health and units
XcWYZZbai@clothes and shoes @meals and snacks
fUaadaaaZ@clothes and shoes @people and firms that pay
XcYYZhXZe@clothes and shoes @receiving money
XgZdWbaaX@clothes and shoes @selling and takings
jVZdYZZaX@clothes and shoes @wages and income
gZeXXXaaX@clothes and shoes @wishing and planning
hTaaZcaaX@clothes and shoes a
chaaYYZbW@clothes and shoes at
VZZYeaYbg@clothes and shoes con
jTbaXbbbY@clothes and shoes cong
ccaZXgaWX@clothes and shoes di
WaabXZaah@clothes and shoes do
WcaYYZiaY@clothes and shoes du
eVZaZeaaZ@clothes and shoes from
fXabWdYYb@clothes and shoes in
gXaaYaaaa@clothes and shoes n
hWaaZaaaZ@clothes and shoes resoled
VgaXacbbX@clothes and shoes roi
UeaZecaaV@clothes and shoes so
aYYXgaZbb@clothes and shoes to
ZYYgaaaaZ@clothes and shoes tu
XWXYiaaeZ@correcting
XdZZkZZWY@correcting #
XYZcqWZTZ@correcting $
VXaZeXfeZ@correcting .
jUYaddabT@correcting @buying
YWaYeYZmW@correcting @correcting
YaaZZgYcZ@correcting @deleting
TcYbkZbZX@correcting @family
baZZZbefS@correcting @feelings and greetings
caZabdZaV@correcting @games music and films
ehaaaVaWY@correcting @gifts and occasions
efZbTYWbc@correcting @giving money
XWYcbfbcY@correcting @groceries
fUZZYdZgX@correcting @health and units
hdaaVcaYW@correcting @household things
ehWfVYaYW@correcting @insurance taxes and fees
ZTZZkdaVc@correcting @meals and snacks
bXZbjYZaX@correcting @medicine and doctors
ZTdahXXbd@correcting @people and firms that pay
WfZZZcWVk@correcting @receiving money
ajZaVXZfW@correcting @refunds and paybacks
YYYYgZafX@correcting @savings and investments
ScZaecYVi@correcting @school and books
eWaagZaZW@correcting @shops and brands
ZbbbWYYiY@correcting @subscriptions
aVWZhVfiW@correcting @times and dates
iYZadXbYW@correcting @travel
cXaceZVbb@correcting @wages and income
caddiWXWW@correcting @weather and sport results
YYaWceZiW@correcting @wishing and planning
VbZXeaheT@correcting a
abaYgZbYY@correcting an
UYZYcfaYg@correcting be
fXYaVWbbf@correcting cai
baZZeWiYV@correcting co
gXaaVeZZa@correcting cua
YZaacZagX@correcting di
aaabfZaZW@correcting dollars
aaaaXYZkV@correcting dont
XhYcYbZZa@correcting for
XabblZXXW@correcting gia
WZabgZaaZ@correcting ho
YZZbhZbbW@correcting hom
UWabkYdaZ@correcting it
XYaaiYafU@correcting its
VaaakacYW@correcting la
XXZaiZaXc@correcting lai
aaaaYZagV@correcting leave
fZaaWbaaY@correcting may
XYYbbcaVi@correcting minh
aaaYlZaWW@correcting muc
cUXXZacff@correcting my
UdbabeaaY@correcting nen
bZZafXbaW@correcting of
WZaaXcaZh@correcting one
YYaafcZZY@correcting phai
XeaaebeXT@correcting price
aaaafZaaV@correcting qua
VYbbdZagX@correcting r
ZafahZWYX@correcting roi
aWaZmeaXS@correcting so
aabaYaZjU@correcting stop
YbZagaaZX@correcting stuff
ZaaaYZaYf@correcting ten
aYaafYZaa@correcting thanh
bWZaeXZhY@correcting that
aZabZgaYY@correcting thats
ZUXalcbZY@correcting the
WZaafcaZY@correcting they
aUZadbcWf@correcting to
WXbbaYZZh@correcting way
aZaaXdagV@correcting y
fcZXdbYYY@cosmetics and hair
gcYZWZZaa@cosmetics and hair #
nXZaaXaaV@cosmetics and hair $
cafXZYXWg@cosmetics and hair .
cXZYfYYZd@cosmetics and hair @asking
dbcaWgYaV@cosmetics and hair @buying
agaYYZbbX@cosmetics and hair @car fuel and parts
WjbbWZaaY@cosmetics and hair @correcting
gWaaZaaaZ@cosmetics and hair @cosmetics and hair
dVaafaaaX@cosmetics and hair @feelings and greetings
VfXWhYWZh@cosmetics and hair @giving money
XVfaWZbbh@cosmetics and hair @medicine and doctors
iYcaZaaaU@cosmetics and hair @shops and brands
iWcZYZaaY@cosmetics and hair and
XgYaXbbbY@cosmetics and hair from
UgbYYZYae@cosmetics and hair in
gXaabZaaX@cosmetics and hair thai
XWbYaiaeW@deleting
dXcXYgZWb@deleting #
ZWhZYjYUZ@deleting $
TWcZXeaka@deleting .
aYaZXfZda@deleting @alcohol and going out
bcXcZYdhS@deleting @asking
dXbYaiZZV@deleting @bills phone and internet
WZaZfeZZY@deleting @buying
VZVaWoacZ@deleting @deleting
WZdabiZXY@deleting @drinks
WXdbWjZaa@deleting @family
WaYZUhbjX@deleting @feelings and greetings
aWYbbiYZW@deleting @games music and films
dZdYedYXV@deleting @gifts and occasions
XgbXddabT@deleting @giving money
fZbabYaXY@deleting @health and units
XVUffadXe@deleting @insurance taxes and fees
eUWbcbgXZ@deleting @loans and debts
YXWafhZWa@deleting @meals and snacks
YaXZbeXgZ@deleting @pets
UeaVacgfV@deleting @receiving money
WaWZffabY@deleting @religion and donations
eWVagfaXX@deleting @school and books
VZdagZZaZ@deleting @shops and brands
YZdaYhZYZ@deleting @sports
ZYbWbicaW@deleting @times and dates
WcZZWibaZ@deleting @tools and materials
cWabicaTY@deleting @transport
XYXahaaeX@deleting @travel
ZXaabfbZX@deleting @wages and income
iYeWZeaaQ@deleting @wishing and planning
XYaaadagW@deleting about
abWYajaZY@deleting all
dbYXYYhZZ@deleting an
YZZaafaZZ@deleting both
VbZbYiYcZ@deleting cai
aZfaWbdZX@deleting co
bbYaUchZY@deleting cu
ZYfabdYXX@deleting cuoi
ZbaaYYYhX@deleting da
abYbXhZZZ@deleting dau
VhaZUYZia@deleting de
ZbWZajaZZ@deleting everything
XXiWdcbdU@deleting for
ZZjYXaZaZ@deleting from
ZZXaXhXda@deleting ghi
WdcWdaXXf@deleting in
ZYYbVkZgU@deleting it
aaaaZXYga@deleting lenh
XYXZYZYel@deleting me
XYZaaiaaa@deleting mine
ZaYaahYYZ@deleting minh
dXgZYaZaY@deleting moi
XbeaZgaWX@deleting muc
YYWZZZYbn@deleting my
XaWZhbZYc@deleting nay
VbeYYgcZX@deleting of
VgbbZZbbY@deleting on
UhZbWgcaV@deleting one
ZYabYjZYY@deleting ra
bbYXaYhaY@deleting something
bXZbZhXiS@deleting that
XUZaWsbYX@deleting the
bbZYbafaW@deleting thi
ahfYXXaZY@deleting to
YWgZZbaaa@deleting tren
XdfZZbaYY@deleting tu
YaWZhgaVa@deleting vua
YaXaZhaaa@deleting with
iZaaaUZZa@deleting xam
deZaTZaab@drinks #
jXZZYZaaZ@drinks $
UcXdfdXXb@drinks @asking
hZYaXZXae@drinks @bills phone and internet
VZZeeZaeW@drinks @correcting
cdYdcZaaT@drinks @giving money
XdaafZaaW@drinks @groceries
gVaaZaaaZ@drinks @meals and snacks
ZdWZYZZbg@drinks @medicine and doctors
aXgYbbZZa@drinks @times and dates
bVaZZdaad@drinks at
jTaaZaaaZ@drinks for
fYaaXaaaY@drinks n
XgaaZaabX@drinks on
ZZaaiYabW@drinks thanh
WaaahaaaX@drinks to
hVaaZaaaZ@drinks voi
gWaacYaaY@drinks with
gcaaUaYaY@electronics #
mVYaVZZac@electronics $
VYabcaZce@electronics .
WbeWjXXYd@electronics @asking
YdZagbYaV@electronics @bills phone and internet
iUbbZaabX@electronics @family
UgaaYZaZe@electronics @household things
hVaaZaaaY@electronics @medicine and doctors
eaaaXZhYV@electronics @receiving money
UhZaXdaaa@electronics @refunds and paybacks
cfbZVgWaX@electronics @times and dates
XXaYdaaaf@electronics @work done for others
WgadZZZaW@electronics and
SjaaaZZaa@electronics cu
dbbbYabaV@electronics ip
ZZaafZaaY@electronics la
adYYYYZag@family #
fdYYeYYZX@family $
gYaYYabbZ@family @benefits and allowances
PhdZfcdcR@family @correcting
cVZaZYaag@family @cosmetics and hair
ZfabgYZaS@family @drinks
UcdWafYac@family @electronics
cTYYbcZbf@family @feelings and greetings
beadYbaaU@family @gifts and occasions
VjcaXbaZY@family @giving money
hYYcVbZaa@family @health and units
beaccZZZV@family @loans and debts
eWZYXYaah@family @meals and snacks
fYaaYcaaX@family @people one pays
hTcXdaZaY@family @places
dYWWWeZbh@family @religion and donations
fZaaYaaaX@family @sports
dWZfZXYZd@family @times and dates
hWcZYcabV@family @tools and materials
bSaYfZZbf@family @transport
aZZbWXZdg@family @travel
fZZaWgeYT@family @wages and income
ZcZYZYXZj@family a
hWZZXaabb@family at
dbYeZaYeU@family ban
XhbaZYZaZ@family bay
gdXZaZZaY@family be
hUaZbdbaV@family biet
YYfYZZXaf@family by
ZZZZaafZZ@family cach
gUZZZfaaX@family cai
UhaaaYaYe@family canh
fTfWdbcYW@family co
ThaZYZaae@family cong
cUaacZeZb@family doi
WhZZdaaZW@family dua
UiaaaZbaZ@family dui
gVZeYaZaY@family from
VWeYddbcZ@family ghi
fTaZYaaag@family giu
RobbYZbbU@family goi
akeZXYaZT@family gui
iSabaZbbZ@family hoc
gbiYXYaaS@family in
WbZffYVZd@family la
hVZdcYZaX@family lai
iRZcdZcYX@family lam
eUZaeabbY@family lan
faaZXXZYg@family lay
VaZeZaZZf@family mei
eUadYZYZg@family minh
chcXVWZac@family nam
afbbXaabW@family nhan
gVaaaaaaa@family nho
YgaZYdabV@family no
fXaaZaaaZ@family nuoi
XkZaXZZbY@family o
gVZaddbaU@family on
jUabYZbaX@family out
bXZbWZaag@family phai
VlYYWaebX@family put
Vfaaaaaaa@family ray
YaaaagaaW@family sees
SlaaZaaaW@family slipped
VaYZlbYYZ@family so
XgdabZaZW@family tam
adeZWgXYX@family the
VWaYXabbm@family thieu
WhabYbbbW@family thin
bbZjaZXZX@family tien
ZXaaYabaf@family tinh
fTZZecWXg@family to
dZYYYZYZi@family tram
bfYaYaabY@family truoc
aXZZViWWj@family vao
gabYYaaaW@family wave
gXabZZbaX@family with
hVaZYZbab@family xin
YZZZaZZbg@feelings and greetings
dZagXaXZZ@feelings and greetings #
bfYYgZZYW@feelings and greetings $
WWaacZXaj@feelings and greetings .
aagXWaZZc@feelings and greetings ?
ZcdbTZfVc@feelings and greetings @asking
ZgaYZZbbY@feelings and greetings @bills phone and internet
cYZZYVVfj@feelings and greetings @buying
VgaaXcacY@feelings and greetings @car fuel and parts
TUZakYahY@feelings and greetings @correcting
dYXZVhZhV@feelings and greetings @deleting
adXWbYaZg@feelings and greetings @family
cWYWYedUk@feelings and greetings @feelings and greetings
fTaZZaZZg@feelings and greetings @friends and flatmates
WfdXXVgYe@feelings and greetings @games music and films
ThaaXaaad@feelings and greetings @health and units
ZXZaZgYab@feelings and greetings @hobbies and garden
fVadYaabY@feelings and greetings @household things
gYbbXZbbX@feelings and greetings @meals and snacks
YdYVfaZYe@feelings and greetings @medicine and doctors
agaaZaaaV@feelings and greetings @places
ZZegZXXZa@feelings and greetings @times and dates
fYWZXbfZa@feelings and greetings @travel
idYaVZaaX@feelings and greetings @wages and income
WfWhbYZYZ@feelings and greetings @weather and sport results
ZZaZZZaag@feelings and greetings @wishing and planning
hWZZZZZYf@feelings and greetings a
hYbbXZaaY@feelings and greetings add
VZdXZaaai@feelings and greetings and
ZfWgVXbZc@feelings and greetings co
bbbaZXZhW@feelings and greetings dont
deZZWXYWi@feelings and greetings for
aZYZYYaZk@feelings and greetings ghe
hVabbYZbX@feelings and greetings ghi
WZZagdeZU@feelings and greetings la
ZaaaaXWbi@feelings and greetings lam
eWjXXaaaY@feelings and greetings nay
aXZZaZaag@feelings and greetings new
aZaXaaaYg@feelings and greetings nhieu
ZZZaYXZYk@feelings and greetings one
VgaaaaaaZ@feelings and greetings part
XbYVXbYYq@feelings and greetings qua
baYYYiaaX@feelings and greetings take
YaYZaaYZi@feelings and greetings tavi
WaaXVcabl@feelings and greetings that
XZaaYXaYl@feelings and greetings thats
YUYXdcgZc@feelings and greetings to
ZaaXbaZZf@feelings and greetings very
jbaZXaabU@friends and flatmates $
VcVbVbbch@friends and flatmates .
eSdYdcaZZ@friends and flatmates @asking
WgZZaaYZc@friends and flatmates @electronics
deZZYcaaV@friends and flatmates @family
UfZaecaZX@friends and flatmates @giving money
UfYZcXbea@friends and flatmates @health and units
kTabbacaS@friends and flatmates @loans and debts
gZbYeYYaW@friends and flatmates @meals and snacks
cVZcYZYaf@friends and flatmates @receiving money
SkaaZZaaZ@friends and flatmates @refunds and paybacks
TjbaZaaaW@friends and flatmates @rent and housing
Vfaaaaaaa@friends and flatmates @savings and investments
hSYdYeXXe@friends and flatmates @wishing and planning
bVaZaaaaf@friends and flatmates co
gZaaaZabV@friends and flatmates for
XfaaaaaaX@friends and flatmates ha
jUaaXZaaa@friends and flatmates my
hVbbZaabX@friends and flatmates to
jZZYWZaaa@games music and films #
ieYXYbZaV@games music and films $
hVaaZaaaY@games music and films @alcohol and going out
TbbZdfYYc@games music and films @asking
gWZaWaaad@games music and films @correcting
hUdZaaaaY@games music and films @drinks
eWgWZgZYX@games music and films @family
haaaWabbW@games music and films @games music and films
XjWXaabcY@games music and films @gifts and occasions
XYiXZYZag@games music and films @health and units
fVZcYZabb@games music and films @household things
chfXXWaYY@games music and films @meals and snacks
aWXXgZbbe@games music and films @places
XgZaZabbY@games music and films @rent and housing
ZfZZYdaZY@games music and films @school and books
hYZXXdbaX@games music and films @selling and takings
SjcbYdYaY@games music and films @wages and income
cceZZaabU@games music and films @weather and sport results
VfbgcWZaV@games music and films @wishing and planning
ZaaZahZZW@games music and films di
gUWhZaaaX@games music and films for
aWedZacbU@games music and films me
VdgWaaaaZ@games music and films money
VabhTaaZe@games music and films on
YYfYYfaaY@games music and films one
aagXXabaZ@games music and films only
ZWeXXcZag@games music and films ra
iWaaXbbaW@games music and films set
WfaYWcYZg@games music and films so
VffWhWZaW@games music and films the
XZWjbaaaX@games music and films tu
hdYZWZaaY@gifts and occasions $
aYdYZaXYi@gifts and occasions .
cZfYgYbYV@gifts and occasions @asking
hUbaXbbbY@gifts and occasions @baby things
YdibYZaZV@gifts and occasions @buying
gaYWYfaaX@gifts and occasions @clothes and shoes
cYXahYZXc@gifts and occasions @correcting
fabYcaaaT@gifts and occasions @family
edZZYbcaU@gifts and occasions @gifts and occasions
VihYWabaX@gifts and occasions @groceries
WhcabYaaX@gifts and occasions @health and units
aSabefbaY@gifts and occasions @insurance taxes and fees
gXZaaaabY@gifts and occasions @loans and debts
hXZaZabbX@gifts and occasions @meals and snacks
ZfaaYbaaW@gifts and occasions @people and firms that pay
XjXcWYaaa@gifts and occasions @receiving money
eXVhYaYZd@gifts and occasions @repairs and services
iUZaaaaaZ@gifts and occasions @school and books
VgdaZaaaW@gifts and occasions @selling and takings
jSaaaaaaZ@gifts and occasions @shops and brands
hUZYbZaab@gifts and occasions @tools and materials
cdYdUZbbY@gifts and occasions @wages and income
TiYdZaZaZ@gifts and occasions @work done for others
SjaaZaaaZ@gifts and occasions at
TjZabZbaY@gifts and occasions ben
dVYZdYZXh@gifts and occasions di
jVYaXZaab@gifts and occasions for
ViZacZaaY@gifts and occasions from
XZZahYaaZ@gifts and occasions la
iUYZbZaac@gifts and occasions me
VgYYZZbbd@gifts and occasions minh
XXdafZbbW@gifts and occasions so
ZYZbgZbbX@gifts and occasions thanh
XgaaaabaW@gifts and occasions they
VgZeZaaaX@gifts and occasions toi
biXYZZZZb@giving money $
eWbaabcdT@giving money .
YXUhZaeac@giving money ?
YeXdVdYZc@giving money @alcohol and going out
dcZbVcaaY@giving money @baby things
cWbaYZXZh@giving money @bills phone and internet
icYaTbYab@giving money @correcting
YgZfYXaaX@giving money @cosmetics and hair
VYYWhfZab@giving money @deleting
dVZcZcWae@giving money @electronics
gXacZYYZa@giving money @family
YbdXSaacf@giving money @feelings and greetings
hRYgZZZaa@giving money @friends and flatmates
SedfXbZdW@giving money @games music and films
YfXZWbaYg@giving money @gifts and occasions
bWaYgZZab@giving money @insurance taxes and fees
UdVhWZaaf@giving money @medicine and doctors
dVXhacZZY@giving money @places
aVZhfcbYS@giving money @religion and donations
fVacYdaYZ@giving money @savings and investments
agWdaWaZb@giving money @school and books
dbfXXbZaX@giving money @sports
ZXZXafXZi@giving money @subscriptions
eXZbceZZU@giving money @tools and materials
YafWaZaWg@giving money @travel
gXYaWbada@giving money @weather and sport results
YdZfZZbXZ@giving money @wishing and planning
bbaaVbaYf@giving money @work done for others
iVaaZaaaZ@giving money anna
eUcbYcbaX@giving money at
aaXfaaXaa@giving money away
gaZbWYZac@giving money ban
eXWfZaaaZ@giving money ben
hVaaaaaaY@giving money both
WYWWghbcX@giving money cai
YdaXUecXe@giving money chu
hYaaZYaZZ@giving money cu
UgacXabbZ@giving money cua
gWaZdZZaY@giving money dau
VgYdeXeXV@giving money di
UhYdZZcaX@giving money du
ZfbaYZZZa@giving money e
XgbbUaeXZ@giving money for
TgjWYZeZW@giving money from
ZamWZbXZX@giving money gi
WZbafaabY@giving money gia
YXZZfZZYf@giving money han
gbYaZXaaX@giving money her
hWbaYZaaY@giving money ho
TbWcdZaag@giving money hoc
XWfYefZZX@giving money hom
kUZbXaaZa@giving money hung
UchYWbbYc@giving money in
gaXZafaXV@giving money it
eZZWYZgbZ@giving money khac
VYXhabbbb@giving money khoang
bdWacbeYU@giving money lai
hQYaUYbbl@giving money lan
caXfZaXaY@giving money le
WiaaZacaV@giving money len
ecfZVZaaW@giving money lop
XZaaWYbbh@giving money ly
XgebaYaYW@giving money me
TheaUcdWa@giving money minh
cZXaYcgZX@giving money mo
UZUhcZaag@giving money more
UfhYUjZYW@giving money muc
iXcWZYWad@giving money my
gWbaYabaY@giving money na
bgYZXYbbY@giving money nam
XaWbYXlZb@giving money nao
abUhaaXaa@giving money nhat
ZZWmaaYaW@giving money nhiu
gWaaaaaaY@giving money nho
ZZhXaaXbZ@giving money nhung
kTZbaabbX@giving money no
VfXkYZZZZ@giving money nuoi
ZXUjYZaaf@giving money of
ZbbfbaXaW@giving money on
aaZZaXgaZ@giving money or
RegXfdaYX@giving money out
XcaVaabXi@giving money over
XaZiaaYaY@giving money per
gYXYaZXbe@giving money phong
UfXfjZXXY@giving money qua
hXaZZZaaY@giving money quy
YcZYegZYV@giving money r
ZWcbaiYZX@giving money ra
YedRYgZba@giving money roi
fXYacZaaa@giving money sam
aWeXgZgZT@giving money so
SkceWcZaU@giving money t
bfbZWVYZg@giving money tam
iYaZZaaaW@giving money thang
VYYcWfdWh@giving money that
UhaaZaaaZ@giving money their
cfabYabZU@giving money them
WhbbVgabT@giving money thieu
ZcXfWXaac@giving money tien
ebaZWfZYY@giving money tin
XZfaVbdZa@giving money to
VXaecYaZf@giving money toi
hVaaZaaaZ@giving money tom
WcbaiaaVX@giving money tron
bVdYlYYaW@giving money vao
eVZceXWZe@giving money vo
aZZYZakYW@giving money voi
hTZZZaaad@giving money vy
hYeaYZbbT@giving money xe
icYYaYZZX@groceries $
abYhaaYbW@groceries ?
fWfXXfYbW@groceries @bills phone and internet
bXWYgaXdc@groceries @deleting
gWaaeaaaV@groceries @drinks
dYcZafWYZ@groceries @family
UjcaXabbX@groceries @gifts and occasions
ZeZYUccac@groceries @health and units
XhaaYaaaX@groceries @hobbies and garden
kWeZVZaZZ@groceries @household things
kUaZWbaZa@groceries @meals and snacks
cVaaWZbbg@groceries @places
TieXaZeYX@groceries @receiving money
bYaZfgYXV@groceries @refunds and paybacks
gYaaYcabY@groceries @religion and donations
XgfXYaaaY@groceries @selling and takings
WcZdgYZaX@groceries @tools and materials
XTXgYaeag@groceries @travel
UeaYacZZd@groceries @wages and income
hYXZbWaae@groceries @weather and sport results
fXZZYbaZb@groceries and
ZiabXabbU@groceries at
YcfWgYZaV@groceries ban
ZVaafaaba@groceries bi
XgZgYYZaW@groceries ca
jebcRbWXY@groceries co
gXaZZaaaY@groceries for
jTaaZabbZ@groceries from
WaWibbbbW@groceries khoang
VbcYgWYae@groceries la
TYaaWbbbk@groceries noi
iXbaZYaYY@groceries nua
ZUWdaZeYh@groceries qua
TeYXiWbZe@groceries ra
XgbaaaabV@groceries rung
hXaaXdaYY@groceries thoi
SkaaeZabU@groceries to
acWhWaabY@groceries tu
VjZbZbbbV@groceries ve
ZcZfZbZZW@groceries voi
VXaaajaaY@groceries xoa
ZadaWaXYh@health and units .
kXbaXZabW@health and units @alcohol and going out
WVYYdgaZf@health and units @correcting
hUZdabYcV@health and units @deleting
cYZaVfZZd@health and units @family
dVYXhZaYc@health and units @feelings and greetings
cebdWbaaT@health and units @giving money
hYaZWbaZb@health and units @health and units
aWaZfYaac@health and units @hobbies and garden
XgaaZZaaZ@health and units @household things
bfaaWeaaU@health and units @insurance taxes and fees
ZgZaYcbaV@health and units @people and firms that pay
WZWcWZeah@health and units @pets
WibeYaXaT@health and units @places
VdbcZYdZa@health and units @receiving money
dXaZXXZcg@health and units @religion and donations
ZfbcaaZZU@health and units @school and books
VjZZeXaYa@health and units @selling and takings
UYaceaZad@health and units @sports
hVaaaZYZb@health and units @subscriptions
bVYcbXdZe@health and units @times and dates
WgdZYYcaY@health and units @wages and income
ZYYgYZYad@health and units @wishing and planning
gVaaWcaaa@health and units a
dZaZXaYZf@health and units but
YWZaaaaag@health and units by
VibaYabZY@health and units ca
VfaaYaaac@health and units cua
hXaaWYbgV@health and units ghe
TbgXXXaZk@health and units in
YZaafZcaW@health and units la
XZaZYaaag@health and units ma
XfcaaaZaX@health and units mu
bVbafbbbW@health and units n
aWaaiaaaV@health and units nem
UWXegYZgZ@health and units on
WeXaYXbbg@health and units out
hXZaUabab@health and units qua
YYaafeaYX@health and units r
YUZXYgbai@health and units roi
baYaUebZe@health and units ta
XZZibabbW@health and units tien
gXZYXcZac@hobbies and garden #
faYXbYYYd@hobbies and garden $
TaVfiZZZc@hobbies and garden @asking
eVYfYaabZ@hobbies and garden @bills phone and internet
gWbabaaaV@hobbies and garden @family
eVadXYaad@hobbies and garden @games music and films
mSYfXaZbW@hobbies and garden @giving money
hVaaZaaaY@hobbies and garden @groceries
SlbbYabbV@hobbies and garden @household things
UeZaddaZZ@hobbies and garden @people and firms that pay
iWaaZaaaW@hobbies and garden @religion and donations
hWaaYaaaZ@hobbies and garden @repairs and services
SlZaaabaY@hobbies and garden @selling and takings
UiZXcaaab@hobbies and garden @times and dates
fXaWZZaaf@hobbies and garden @wishing and planning
XiaaZbbbV@hobbies and garden at
iZYYXaeaW@hobbies and garden for
UgcXZbZab@hobbies and garden in
UiaaZaaaY@hobbies and garden on
kaYaWZZaY@household things $
aaZbcYVaf@household things .
dWZbgaZZW@household things @buying
eiaaVbaZT@household things @correcting
iUaaZabbY@household things @drinks
jVaaaaaaV@household things @electronics
WdZZbYZZh@household things @family
dWYYZYaah@household things @games music and films
YYaaZZaag@household things @gifts and occasions
gYaaYdaaW@household things @groceries
gbaaYaaaV@household things @meals and snacks
agabWZbbV@household things @people and firms that pay
fSbafZbaX@household things @people one pays
ZbYfeYcaT@household things @receiving money
ZZaafZZdV@household things @refunds and paybacks
hWaacZbaV@household things @rent and housing
TjaaZbaaY@household things @selling and takings
gVYdfeWYW@household things @wishing and planning
VifXZYaZY@household things @work done for others
bVaaZabZg@household things again
aaZaYZaZg@household things at
fWZaZZafW@household things di
gZYZVZaZf@household things from
gWfZXYbaY@household things hoi
mRaaZZaaZ@household things lady
fYabXZaaZ@household things nhua
ZZZabZahX@household things no
WYaagcZYc@household things nua
dcaZZabbU@household things of
XiZbYbaaX@household things one
bTZbZkaaY@household things the
hYbaZXaaX@household things voi
hbbYZYZaY@insurance taxes and fees #
jcYZZZaZV@insurance taxes and fees $
ZWdafYWZe@insurance taxes and fees .
VhaaZaaaY@insurance taxes and fees @benefits and allowances
ccaaaaaaV@insurance taxes and fees @buying
iTbaaabbX@insurance taxes and fees @clothes and shoes
aaYaXhZcX@insurance taxes and fees @deleting
bVaahcaaW@insurance taxes and fees @family
YkaaWcZbV@insurance taxes and fees @giving money
ZcWZZbZaf@insurance taxes and fees @health and units
eYfXdYYZX@insurance taxes and fees @insurance taxes and fees
iVbbZXbbX@insurance taxes and fees @people one pays
dccZbaaaU@insurance taxes and fees @places
egbYVZfZS@insurance taxes and fees @receiving money
RmfZYZZZY@insurance taxes and fees @refunds and paybacks
UjaaYaaaZ@insurance taxes and fees @savings and investments
fVaaZcaaZ@insurance taxes and fees @school and books
ZWYaZbbbg@insurance taxes and fees @subscriptions
YbhbVZYZe@insurance taxes and fees @times and dates
ZhYZXbabW@insurance taxes and fees @weather and sport results
daWXbZXZh@insurance taxes and fees @wishing and planning
fWgYWaZbZ@insurance taxes and fees at
YgaaXaYYe@insurance taxes and fees di
bdaaYdbbU@insurance taxes and fees for
YgYaZabbZ@insurance taxes and fees from
jVaaYZabY@insurance taxes and fees me
hWaaaaaaW@insurance taxes and fees nhan
hYYYZaXae@insurance taxes and fees on
eTZbdZbbZ@insurance taxes and fees the
UWaajabbZ@insurance taxes and fees ve
ZefZXcaXX@loans and debts @asking
aQZdgaYae@loans and debts @buying
dUaaZfaaZ@loans and debts @car fuel and parts
hWaaadaaU@loans and debts @electronics
UfabZYcYd@loans and debts @family
TiaaabaaY@loans and debts @friends and flatmates
gZdXcbYaU@loans and debts @giving money
WhiXXaZbV@loans and debts @groceries
XZZaZbaaf@loans and debts @household things
iPYcdaZac@loans and debts @insurance taxes and fees
gVaafZbaV@loans and debts @loans and debts
TjcbbZfZR@loans and debts @receiving money
YjZbWZZeV@loans and debts @refunds and paybacks
dbaaaabbV@loans and debts @school and books
fZcgcYaZR@loans and debts @times and dates
gXYYYcaaa@loans and debts @wages and income
XZVheXbZb@loans and debts @wishing and planning
aVXaaaYaj@loans and debts ben
WWZabaabg@loans and debts con
hYZZYaZbZ@loans and debts for
hXZaZaabX@loans and debts her
fXZZXaaYe@loans and debts jo
WgeYaaaaW@loans and debts ky
WjXaWYZae@loans and debts lan
YgXXYadZd@loans and debts me
cXaaWZaZi@loans and debts minh
agZabbZaU@loans and debts nam
dZaaVZaaf@loans and debts on
fbYbYYbbW@loans and debts the
ZfZaZacaW@loans and debts to
fVcZZaZZb@loans and debts toi
cUaaaZZbg@loans and debts tom
iaZYZcZZW@meals and snacks $
bUWidcYZZ@meals and snacks @asking
dbYgWbZaX@meals and snacks @buying
beWdWfabU@meals and snacks @car fuel and parts
WaXajdZYX@meals and snacks @correcting
bYaaZgaYZ@meals and snacks @deleting
ZYZYbdYZg@meals and snacks @family
VhabYZaaZ@meals and snacks @gifts and occasions
iVWgbXaaW@meals and snacks @giving money
XfZfXeZZV@meals and snacks @health and units
jUaaZaaaW@meals and snacks @household things
hXZaXcabZ@meals and snacks @insurance taxes and fees
iYYYaYaZb@meals and snacks @meals and snacks
daXYZfbbW@meals and snacks @people and firms that pay
fXaaYaaaZ@meals and snacks @places
bfaaVZbbY@meals and snacks @receiving money
aYgZZZZaZ@meals and snacks @religion and donations
bcYgZaYaW@meals and snacks @repairs and services
dZXYWabbg@meals and snacks @school and books
ZffZVcYZY@meals and snacks @times and dates
VadZZYeYe@meals and snacks @wishing and planning
gUaaYbabY@meals and snacks a
mPZaYZabc@meals and snacks at
cbafWZZaX@meals and snacks ca
jTaaXZbba@meals and snacks cong
lWXaYZbbX@meals and snacks for
gZZZeXZaX@meals and snacks go
gUaaaaaaa@meals and snacks hang
bdedZYXaV@meals and snacks in
XgbaXZaaa@meals and snacks lam
fXaaZaaaZ@meals and snacks lemak
fZWhYbYZW@meals and snacks my
ZWaZgZbbY@meals and snacks n
lUaaWaabX@meals and snacks o
mSZdZaaaV@meals and snacks on
VfXaYaabf@meals and snacks place
bWabXYbbg@meals and snacks so
hYZaYZabY@meals and snacks stuff
XYaaiZbbW@meals and snacks thanh
UcaakZaaV@meals and snacks to
gXaaYaaaZ@meals and snacks voi
kWabWXabZ@meals and snacks w
kTaaVcaaa@meals and snacks with
jbYZWZZZZ@medicine and doctors $
aZaZbWdWh@medicine and doctors .
hTZYYeYZe@medicine and doctors @asking
VhcXdYcZX@medicine and doctors @buying
VXdZedZYe@medicine and doctors @correcting
gWaaZaaaY@medicine and doctors @drinks
gYaaYacaW@medicine and doctors @feelings and greetings
dYYagbaaU@medicine and doctors @giving money
VfdbYafaU@medicine and doctors @receiving money
UkabXabbX@medicine and doctors @refunds and paybacks
cVdgaWYYb@medicine and doctors @times and dates
bWacdYagU@medicine and doctors @weather and sport results
VgZbcYcZX@medicine and doctors @wishing and planning
UiXZXZabf@medicine and doctors from
iUfbZYbaV@medicine and doctors in
gXXaeaaaY@medicine and doctors tim
cZaYaaWag@medicine and doctors voi
gfYaZYaaU@people and firms that pay $
ZYeXTbYZk@people and firms that pay .
TkaaaaaaV@people and firms that pay @benefits and allowances
VdgXZcbbX@people and firms that pay @bills phone and internet
TfbZbcXZc@people and firms that pay @buying
VgZaZcaaZ@people and firms that pay @car fuel and parts
eWcUdbZWf@people and firms that pay @correcting
gWYZYZZae@people and firms that pay @feelings and greetings
SjaafbZaW@people and firms that pay @gifts and occasions
RicZacZaY@people and firms that pay @giving money
cXYYWYdai@people and firms that pay @loans and debts
gZabYZbbX@people and firms that pay @meals and snacks
YgaaZabbV@people and firms that pay @medicine and doctors
VkeZZYaaV@people and firms that pay @places
XedaWfZaW@people and firms that pay @receiving money
afZaYabaX@people and firms that pay @rent and housing
eVYaaZYag@people and firms that pay @school and books
WfcaWcbYZ@people and firms that pay @times and dates
ShiZbYZaX@people and firms that pay @wages and income
bPbXbaYfi@people and firms that pay @wishing and planning
XYaaZgabY@people and firms that pay bom
WfaaYaaaZ@people and firms that pay cu
TidZZZadW@people and firms that pay da
VgabacaaV@people and firms that pay doan
RkeZZZaaY@people and firms that pay from
XjbZYZaaW@people and firms that pay in
TiaaZaaaa@people and firms that pay lay
fYZaZaaaX@people and firms that pay moi
VgaaZaaaZ@people and firms that pay money
ZWXaZaabi@people and firms that pay says
YWYaaZbbh@people and firms that pay still
kWZZYYfaW@people and firms that pay to
jeZbWZaaT@people one pays $
bWeccfZWU@people one pays .
VYYdcYcae@people one pays @bills phone and internet
haeaVaZaV@people one pays @car fuel and parts
gVZahWaZY@people one pays @correcting
SkcYTdaac@people one pays @giving money
iVabVabbZ@people one pays @insurance taxes and fees
gYZaVeeZV@people one pays @receiving money
QjbbWfbZX@people one pays @refunds and paybacks
bgXZZabbW@people one pays @rent and housing
gVaaXaaba@people one pays @repairs and services
nSdXXXYbc@people one pays @times and dates
hVdaZZZaW@people one pays @tools and materials
iVdaWZabY@people one pays @wages and income
cTYZccaZg@people one pays @wishing and planning
fWfbYZabV@people one pays and
SWZbXbbbl@people one pays appt
hXabYabbX@people one pays cai
jUYZWaaad@people one pays for
hXgXWZaaY@people one pays on
gWaaaabbW@people one pays out
WYaaiabbX@people one pays to
jTZacYabW@people one pays took
hbZZVZaaa@pets $
bcdTVgUae@pets .
XcXeeXhXV@pets @asking
baYecacaT@pets @bills phone and internet
YZZaaYYYk@pets @correcting
jUThXYZad@pets @giving money
kWYZWZgbV@pets @health and units
cSYchdZaX@pets @meals and snacks
fTbeZZaaZ@pets @people one pays
TlYcXZfaU@pets @receiving money
VdaZZfaaY@pets @shops and brands
VWXccYdcg@pets @times and dates
gXgYaWWYc@pets @wishing and planning
ZaagaaZZW@pets duong
agaaWabbW@pets for
ZYZhbaaaX@pets lo
gWhWWYdaX@pets on
gXaaaabbW@pets out
YaYXZaZZk@pets qua
VheXZaaaZ@pets sitting
YXlYaaaZX@pets visits
aUccaXbYh@places .
ddXbbZVZc@places @asking
WgabZacaW@places @car fuel and parts
jQaZcaYac@places @clothes and shoes
dVaaacaZb@places @deleting
WcZYhZaYa@places @family
WdgXYYeYa@places @feelings and greetings
gXZaZcaaW@places @games music and films
SgcbcdZaV@places @giving money
iTdYYYYad@places @groceries
VhaZacZaY@places @health and units
hUaaaaaaZ@places @household things
gYZZcaaaW@places @insurance taxes and fees
gaXfZaYbV@places @loans and debts
gZVYYZaae@places @meals and snacks
ZiZYVYabc@places @places
TiZcXeYbZ@places @receiving money
gXaaaZabZ@places @selling and takings
gWdYWbZab@places @travel
OgeadeaaW@places @wages and income
VeZcaYaab@places @weather and sport results
cXYaXZbag@places @wishing and planning
hVaaaaaaY@places and
ZRbbaabbh@places at
fWZZZacab@places for
fWabZaaaZ@places from
YgaaVaaba@places on
ZZagZZZaZ@places roi
iWbbYZbbW@places to
aWZdhaabU@places ve
aYcbXaYZf@receiving money #
VkZYdYYZa@receiving money $
UfYYXgaeY@receiving money @alcohol and going out
VZcfWYfZa@receiving money @asking
UhaXaaXae@receiving money @benefits and allowances
faUXYbfZb@receiving money @bills phone and internet
faYZeYbaV@receiving money @car fuel and parts
XgZZYcZbY@receiving money @clothes and shoes
XYYbchdWX@receiving money @deleting
daWZceVac@receiving money @family
agdaXWVZe@receiving money @feelings and greetings
XbdfaYXZb@receiving money @giving money
XcbXcYZZf@receiving money @groceries
aZXWfbZae@receiving money @health and units
iQcVaadac@receiving money @insurance taxes and fees
gUZaeZaaY@receiving money @meals and snacks
UeaaYeZfW@receiving money @people and firms that pay
ZhcaXaZaV@receiving money @receiving money
RoYYcaZbX@receiving money @rent and housing
YaXegZaaX@receiving money @repairs and services
UhZbaafZV@receiving money @savings and investments
SjYZZbgaW@receiving money @school and books
TiaZXecZY@receiving money @tools and materials
caWZdXiZV@receiving money @travel
QicWXbeZe@receiving money @wages and income
afadYZXaY@receiving money @weather and sport results
dZZdUVYef@receiving money @wishing and planning
WgZbZZaaZ@receiving money @work done for others
WiWgYYZba@receiving money an
bWVgaacbZ@receiving money by
iVZeZYZbW@receiving money cai
WiaaaaabU@receiving money chia
UjdZYZaaY@receiving money cua
UgZeZaZaY@receiving money dc
iZfaVYZZY@receiving money de
TjfXaaabW@receiving money du
ThgdXbVZZ@receiving money for
YcaiYaWbW@receiving money from
XgaaZZaaZ@receiving money giai
jTaZaaaaa@receiving money hang
UiaYcaZaZ@receiving money ho
UgfaXZXab@receiving money in
bZYVYXlZd@receiving money ko
TkaZaYbaZ@receiving money lo
VcUbYeYhc@receiving money me
ddVeVXaac@receiving money money
aZXfabYbZ@receiving money more
bZXaaZhZY@receiving money nhung
XZXjZaWac@receiving money on
iTbebVZZZ@receiving money out
ZfVgZaZbX@receiving money over
VfaVZdYYg@receiving money roi
ZfbaXZebV@receiving money so
gVaaaZabZ@receiving money stung
WWXYjeYZd@receiving money that
UjZZaabbW@receiving money through
UiaaZaabZ@receiving money thru
edhbbYWZR@receiving money to
YdYgdYZaV@receiving money vo
eehWYWWZa@refunds and paybacks #
WkYZdXZYa@refunds and paybacks $
UcccdXcaY@refunds and paybacks @asking
WhZaYYfaW@refunds and paybacks @bills phone and internet
OmZahZaZW@refunds and paybacks @buying
XZaacbZgX@refunds and paybacks @correcting
ZXabYbaiW@refunds and paybacks @deleting
bWYYabWhd@refunds and paybacks @family
VccZbbWhW@refunds and paybacks @feelings and greetings
gUaYZcfZX@refunds and paybacks @friends and flatmates
aYfXbeaZX@refunds and paybacks @games music and films
hQZYeeZdW@refunds and paybacks @giving money
iQYXbXZge@refunds and paybacks @health and units
YfZaZabaX@refunds and paybacks @meals and snacks
WhaZZZafX@refunds and paybacks @medicine and doctors
QlZbXXfXc@refunds and paybacks @receiving money
cZXZgXZdZ@refunds and paybacks @refunds and paybacks
VhaaZaaZZ@refunds and paybacks @rent and housing
TlaZaYaaa@refunds and paybacks @shops and brands
ZgZZYYbaa@refunds and paybacks @transport
QcXeZfaeY@refunds and paybacks @wages and income
oPaYYdeYX@refunds and paybacks @work done for others
gSaZfWgYX@refunds and paybacks a
XjYdYcaXV@refunds and paybacks by
UiaabWaaa@refunds and paybacks cai
YaZaYZbZh@refunds and paybacks di
bjbaXZaWX@refunds and paybacks du
VhabZZaaY@refunds and paybacks finally
TgdbdaXZX@refunds and paybacks for
beYZXfaaV@refunds and paybacks me
XiaaYYbbY@refunds and paybacks my
SlbbXZbaY@refunds and paybacks on
XWabYnaaV@refunds and paybacks roi
YYaaZhaZY@refunds and paybacks take
bjWYXYaab@refunds and paybacks the
YhYaVdbaZ@refunds and paybacks tien
fXfbYbXcU@refunds and paybacks to
jTaaaZaaZ@refunds and paybacks tom
UhaaZaaaa@refunds and paybacks ve
jUaZYacaZ@refunds and paybacks voi
ZeaaXYbfW@refunds and paybacks with
iTaZYZaae@religion and donations #
lYZZZZaZY@religion and donations $
bXehaVeVY@religion and donations .
XXfYXgVXh@religion and donations @asking
aXiYYfZYX@religion and donations @family
gUaaaabaZ@religion and donations @gifts and occasions
RcdXWcddc@religion and donations @giving money
bXXdXbbYg@religion and donations @receiving money
hdcXXbaaU@religion and donations @religion and donations
cdaaZabbV@religion and donations @rent and housing
hVaaYZaaZ@religion and donations @school and books
VjXcTdbab@religion and donations @times and dates
XaXZaZbbg@religion and donations @wages and income
aXYXagaab@religion and donations @weather and sport results
gSZaYYaah@religion and donations at
aVYcafaaa@religion and donations den
ZZXabjZYY@religion and donations di
gWaaaZbbY@religion and donations guy
XXXiabZac@religion and donations in
XgYYdZZbY@religion and donations to
VfeZYZaaY@religion and donations toi
gXaaZaaaZ@religion and donations xay
hdXaUZZZb@rent and housing $
hWdcYYUXe@rent and housing .
eVabXaaac@rent and housing @bills phone and internet
ZfZaZabbW@rent and housing @buying
hVaaZaabY@rent and housing @car fuel and parts
hXaaXbaaX@rent and housing @clothes and shoes
WXYZfdaXf@rent and housing @correcting
VhZabcaaX@rent and housing @gifts and occasions
acecUYaab@rent and housing @giving money
kRabaaaaX@rent and housing @groceries
VhbabZaaX@rent and housing @health and units
RgaYgZacY@rent and housing @hobbies and garden
SjZaYaaac@rent and housing @people and firms that pay
fXaZZaaaZ@rent and housing @places
ZffZaZabT@rent and housing @receiving money
YgZadZaZX@rent and housing @refunds and paybacks
bgZYaZaaW@rent and housing @rent and housing
iTaaZaaaZ@rent and housing @savings and investments
gXaafYZYW@rent and housing @selling and takings
fcXXcabbV@rent and housing @tools and materials
YcZZWcZag@rent and housing @travel
hXfXYabbV@rent and housing @wages and income
ZdXWZabbf@rent and housing @weather and sport results
UedcdWWXe@rent and housing @wishing and planning
aeVgXaYbY@rent and housing at
TjZZXZZaf@rent and housing co
mQabZZabX@rent and housing dot
PmYcdbYaW@rent and housing from
gWaaYaaab@rent and housing fund
WfaaZaaaZ@rent and housing gai
XZYXdaaaf@rent and housing goes
hWaaYaaaZ@rent and housing half
ZdffVXYZZ@rent and housing in
UiZZbaaaY@rent and housing money
TjZgYYbaW@rent and housing out
jUaabaaaW@rent and housing phong
XXZeVZbai@rent and housing so
gVaYbaaaZ@rent and housing t
cXZafYaaZ@rent and housing them
jPaaiZaaV@rent and housing to
aaWhXabaZ@rent and housing tu
dVaZgZbaX@rent and housing went
eaabZbabV@rent and housing with
iaYZcYZZW@repairs and services $
gWaaaYZXd@repairs and services .
cfbbUaaaY@repairs and services @electronics
YgbaaabbV@repairs and services @feelings and greetings
YcZZgbaaV@repairs and services @giving money
eaaaaaabU@repairs and services @groceries
jWddXYaYW@repairs and services @health and units
jXaaXaaaX@repairs and services @household things
iTZafZaaW@repairs and services @meals and snacks
ZZXfZbacX@repairs and services @receiving money
gYeWXaabY@repairs and services @repairs and services
PjeaYYbZb@repairs and services @times and dates
hUZacaaaZ@repairs and services @wages and income
VYZacZaee@repairs and services @wishing and planning
ZfabZaabV@repairs and services and
cTgWaaZZf@repairs and services at
YYbafaaZZ@repairs and services di
WfcYWbaZb@repairs and services for
cVYdZaZad@repairs and services from
UefUecZaX@repairs and services in
fUabbaaZa@repairs and services lai
gZbaWbaaX@repairs and services may
eTcZfbaZX@repairs and services my
dadVZZfaX@repairs and services on
VYaYgcdbX@repairs and services so
fVcgcVZZX@repairs and services the
VdVhaZYZe@repairs and services to
hXaaZaaaY@repairs and services with
fbYbWaYac@savings and investments #
ggYYXYZZZ@savings and investments $
gVeaeYVdV@savings and investments .
UbYfZZaXg@savings and investments @asking
ViZadZaZW@savings and investments @buying
VdZbhaWaZ@savings and investments @feelings and greetings
hUdZbbYZY@savings and investments @giving money
iWaaaYaZZ@savings and investments @groceries
TjZadZaZZ@savings and investments @loans and debts
UiYebZcZV@savings and investments @receiving money
YWYZabbah@savings and investments @repairs and services
idaXWaaaW@savings and investments @savings and investments
eXVXcbbcc@savings and investments @times and dates
XjYZcZZaX@savings and investments @wages and income
hVaYcZZcY@savings and investments @wishing and planning
UeZXZaaag@savings and investments account
WYaZhaabX@savings and investments dai
XjVaaabbY@savings and investments from
aaaaYZafY@savings and investments it
hVZfWaZbZ@savings and investments of
jTaZZaaaY@savings and investments phong
aaXcagZXa@savings and investments ra
fYXgXbabX@savings and investments so
aaaaYYagX@savings and investments that
eVXWgZZae@savings and investments tien
dYWgcYZZZ@school and books #
hdYZYZZZY@school and books $
VecTfYfZa@school and books @asking
jTaaZbbbW@school and books @baby things
WfaaZaaaZ@school and books @benefits and allowances
ZcjVeYbaR@school and books @buying
YfabXabbY@school and books @car fuel and parts
hWaaaaaaX@school and books @clothes and shoes
cYYaZgYaX@school and books @deleting
iUZeZYbbY@school and books @games music and films
kScaYZbbX@school and books @gifts and occasions
acZdZcaaV@school and books @giving money
achYZXabX@school and books @groceries
gWaaaabbX@school and books @hobbies and garden
jWaaXZbbX@school and books @meals and snacks
XWXbVaeal@school and books @receiving money
TjZaYebYX@school and books @refunds and paybacks
jWdaYaZbU@school and books @school and books
iTaaaaaaY@school and books @sports
fXaaaaaaY@school and books @subscriptions
agXYbcZZZ@school and books @times and dates
hYbYXadbU@school and books @tools and materials
fTZZYccac@school and books @travel
SkbgXYZbW@school and books @wages and income
gXZXcYaac@school and books @weather and sport results
WiaaZaabW@school and books @work done for others
XVaaZdaaf@school and books a
fabaYYabX@school and books and
VfgWZaaaZ@school and books cac
gZZZYcaaW@school and books for
YYZabYaaf@school and books it
VjZaXabbX@school and books lop
cWaaafaYZ@school and books mau
jVaaZZaaX@school and books my
kTaZaabbX@school and books online
WaaZbdWag@school and books to
XgabYbYYZ@selling and takings
XiYZYaaYc@selling and takings #
bhaYYYZaY@selling and takings $
dadXVZabe@selling and takings .
UhaaZaaaZ@selling and takings @baby things
caYfaaaaV@selling and takings @clothes and shoes
XgaabZZaX@selling and takings @family
XeaZgXaZY@selling and takings @games music and films
YidZUeZZW@selling and takings @groceries
YjabXaabV@selling and takings @household things
dTdXgaaaY@selling and takings @insurance taxes and fees
agZcYbabU@selling and takings @receiving money
kTWdcYaaZ@selling and takings @rent and housing
TiaaaaaaY@selling and takings @savings and investments
TfaaZZaad@selling and takings @school and books
WdhZYabZX@selling and takings @times and dates
XWcaXeaZf@selling and takings @wishing and planning
WfaaZaaaZ@selling and takings a
UaaafZaac@selling and takings at
UhaaZaaaZ@selling and takings ban
RlbbXZbbZ@selling and takings cai
UgWfXZcZc@selling and takings for
WcgYaaaaY@selling and takings from
UhaaaaaaY@selling and takings ho
bbdbZZaaV@selling and takings in
WbXYhhYWZ@selling and takings it
UdaaZZabf@selling and takings me
UhYZZaaac@selling and takings my
UhaZdZZbZ@selling and takings one
gZZYaXbbY@selling and takings out
YeWZWgaac@selling and takings the
aeYYfXYaY@selling and takings to
Vgaaaaaaa@selling and takings two
WiaaYaaZZ@selling and takings ve
ZYZYbYgaZ@selling and takings vo
hWZadaaaV@shops and brands #
lbYZXYaaW@shops and brands $
SgabeYXZd@shops and brands @asking
gWaaZaabY@shops and brands @gifts and occasions
WeXgYcaaW@shops and brands @giving money
gWaaaZaaZ@shops and brands @groceries
WfaaaaaaZ@shops and brands @loans and debts
fcaZabbbS@shops and brands @places
UhXfXbYab@shops and brands @receiving money
QmZaYdaaY@shops and brands @refunds and paybacks
WjZZYdaaW@shops and brands @selling and takings
fVaaaaaaa@shops and brands @shops and brands
cdhWcZZaS@shops and brands @times and dates
ebZZZfaXW@shops and brands @wishing and planning
gYbXZYcaZ@shops and brands and
fWgXaZaaY@shops and brands in
XYaZhZbbY@shops and brands la
YZZZiZZaZ@shops and brands one
UgZadaaaY@shops and brands took
fRaaeZaab@sports #
geZYXYZXd@sports $
mSfdVXXYa@sports .
SjZZYeYYc@sports @asking
gYaZXaaaa@sports @car fuel and parts
hVaabaaaX@sports @clothes and shoes
gWaaZaaaY@sports @cosmetics and hair
hWaaXbbZZ@sports @deleting
hWaZWcaaZ@sports @insurance taxes and fees
agaaWYaZa@sports @refunds and paybacks
iWZaaaaaX@sports @rent and housing
iUaaZaaaY@sports @sports
gXZaYYZgW@sports @times and dates
gXaaZaaaZ@sports @tools and materials
TjaaZcaZX@sports @travel
YUabhcaaX@sports @wages and income
YYZaZgaZc@sports @wishing and planning
lSacZabbU@sports at
YYaahaaaY@sports to
mWZZZZZbW@subscriptions #
mbaaXbXYT@subscriptions $
ZbfYYabZZ@subscriptions @asking
gWZaXaYgZ@subscriptions @feelings and greetings
YgabWbZbY@subscriptions @giving money
iXabZaZaV@subscriptions @subscriptions
VheYbZXaY@subscriptions @wages and income
WZYZZbfbd@subscriptions @wishing and planning
baaaZahXW@subscriptions co
aZZZZaiaV@subscriptions nay
fiXWYYZaY@times and dates $
ajWcXYbbW@times and dates @alcohol and going out
YgacXXWZe@times and dates @bills phone and internet
aafYZbbYY@times and dates @buying
ZcbZYXfZZ@times and dates @car fuel and parts
YbUWgdbXf@times and dates @correcting
UebdagXXY@times and dates @deleting
fTWgUcaaf@times and dates @drinks
WacgYZXcb@times and dates @feelings and greetings
hVXVdbYaf@times and dates @friends and flatmates
UefaXZYac@times and dates @games music and films
UccbXbZZe@times and dates @gifts and occasions
cWbeUaZbd@times and dates @giving money
ccZhZVYZY@times and dates @groceries
YiWXWeaZc@times and dates @household things
iUWcYbaZc@times and dates @loans and debts
iUWddZZaY@times and dates @meals and snacks
hScaXZaZd@times and dates @medicine and doctors
XfaaVaaad@times and dates @people one pays
fXafVZYab@times and dates @pets
TaeebeYWa@times and dates @refunds and paybacks
abXabVeYe@times and dates @religion and donations
gUYZdbZYc@times and dates @rent and housing
UeXdhZaaX@times and dates @repairs and services
ZeYfdaZZT@times and dates @savings and investments
YcZhaeWYX@times and dates @selling and takings
ZhUicYZaS@times and dates @shops and brands
TkZaXdbaW@times and dates @sports
bZYXaaiYZ@times and dates @subscriptions
ZfZaeZZeQ@times and dates @wages and income
UbbYaXbee@times and dates @wishing and planning
aSdZcaYYh@times and dates a
aaXZZhYXb@times and dates added
bZhXYbZZZ@times and dates again
ZaWjZZabW@times and dates against
hYhbUXaZX@times and dates an
UiZbYbgaT@times and dates as
SiXcdZWad@times and dates ban
ZWTYggfYa@times and dates bi
hWaZaaabX@times and dates binh
XYYYaZbbi@times and dates bring
bXYZhZabX@times and dates btw
XYgYeYbaY@times and dates bua
XgdWcbbZV@times and dates cai
WiaZZbbbW@times and dates chia
hVabaaabW@times and dates chung
YahcaXbYX@times and dates co
VhZhVZaZZ@times and dates cong
XaaYZaaag@times and dates crazy
aaZZaafaX@times and dates cu
YZdYYaaag@times and dates da
fUcXacYac@times and dates di
YaYfaaZXd@times and dates dont
VkaaYaabV@times and dates door
XfXhZaYbX@times and dates du
WZYhZZbab@times and dates e
ZYZdYZZZh@times and dates end
YgYaYWhXa@times and dates for
cYdXZdeeS@times and dates ghi
YaWeXbhaX@times and dates go
WfcbZaXaZ@times and dates gom
WcaaWcYag@times and dates half
jTaaYaaaa@times and dates hand
WigXXYabW@times and dates he
VYXiaaaab@times and dates het
cWWgaaaaa@times and dates hoc
TYZdZZaah@times and dates hoi
VhYYfdZbV@times and dates hom
XYaZiaYbZ@times and dates huong
YaaYZbXZi@times and dates im
aaceUcbXZ@times and dates in
bbUfZaTah@times and dates ko
SccYgYYac@times and dates la
gVVjeaXaV@times and dates lai
gdWaYZbcW@times and dates lay
cXZXZaaah@times and dates left
aVZaaabaf@times and dates lets
gSedYXYZd@times and dates me
dZdgYZYaU@times and dates minh
YWWYhdeXc@times and dates moi
gaWfXaZaX@times and dates money
XZZZjaZaY@times and dates muc
WfaYVbcYe@times and dates my
VVYaVZfbm@times and dates nam
UddZXYfaa@times and dates nay
dUZZedXaa@times and dates nen
VdYZYeaad@times and dates nghi
ZfddZZabS@times and dates ni
aUZXdVahe@times and dates noi
XVVWYaham@times and dates nua
gVZaZaYad@times and dates o
fYZdYYYZe@times and dates off
abZXXZaah@times and dates old
adUdYWeab@times and dates on
VdaYhgaVU@times and dates one
WWfZfgZXX@times and dates ones
feYaXfaYT@times and dates only
UfjWYYYZd@times and dates out
YWaZYabaj@times and dates phai
UVgYaZabi@times and dates phong
YWhXfdXYZ@times and dates put
VWjlTZZaY@times and dates qua
dWZXZZXef@times and dates ra
XiaZZbabV@times and dates rate
VeZafcaZV@times and dates she
gUZcdZaaY@times and dates shooter
ZVbemaZYR@times and dates so
cYgdfYUYW@times and dates t
XfZZZcaaY@times and dates take
YZaWabbaf@times and dates tang
gVXeYaZZc@times and dates than
YWZahaaba@times and dates thanh
XXkWXdZZd@times and dates that
acbZhUZZY@times and dates the
aZcYbUfeX@times and dates thing
fWfZXaZZZ@times and dates three
WhWXYabag@times and dates thu
aaVgZZdaX@times and dates tien
fTgZdZZWZ@times and dates time
aTdhcXYbZ@times and dates to
dYWZaYZah@times and dates too
YZXhZZaab@times and dates trieu
ZdcbWfYaV@times and dates two
ZaZiXZaaX@times and dates voi
hVaaYaaaa@times and dates w
debaWbbbT@times and dates x
dYddbaYZV@tools and materials #
facYadZYW@tools and materials $
bUXdYWdbh@tools and materials .
UhdYYbZaZ@tools and materials @alcohol and going out
WegZccVWZ@tools and materials @asking
bUaZdbZZd@tools and materials @buying
XXZabcZag@tools and materials @clothes and shoes
gTdZgZZZW@tools and materials @correcting
cYWbXbZha@tools and materials @deleting
TYdbgdYYa@tools and materials @gifts and occasions
fVabXYcZd@tools and materials @groceries
aUZbadaXe@tools and materials @household things
YUYYgbbYg@tools and materials @insurance taxes and fees
VaXageaZZ@tools and materials @meals and snacks
XgXYZecaX@tools and materials @receiving money
eYYeUXcdZ@tools and materials @refunds and paybacks
UaeYdcbYb@tools and materials @religion and donations
aaYdfZZYY@tools and materials @savings and investments
bVYdeeZYY@tools and materials @school and books
efaXVccYW@tools and materials @tools and materials
VeeXeaZaX@tools and materials @transport
eceaZXcYV@tools and materials @wishing and planning
XgZaadYaW@tools and materials @work done for others
ShaaYYaae@tools and materials a
afaaWabbY@tools and materials be
fXYaXXZiZ@tools and materials da
abVaXcXia@tools and materials ghi
YaZZYYcag@tools and materials it
YVeXVagae@tools and materials la
gVaZZaeZY@tools and materials lai
WfbaZaaaZ@tools and materials to
dOYaeYbbi@transport #
ibYaXbaYX@transport $
aabiVfVWa@transport .
cZfVacYYb@transport @asking
iVZcZaaaW@transport @car fuel and parts
gVaZYebaX@transport @deleting
cbdYUeZaY@transport @giving money
eUaaeaaaY@transport @insurance taxes and fees
TkZaaabbX@transport @meals and snacks
hYaaWeaaV@transport @places
ZefWYaaaY@transport @receiving money
mSaaXZbbY@transport @rent and housing
dZXXiYYaZ@transport @selling and takings
ecZcYYcaU@transport @times and dates
aVZYZabbh@transport @tools and materials
jUgYZXabV@transport @transport
jVZbXaabX@transport @travel
dVZbXhbbX@transport @weather and sport results
fWacacZZW@transport @wishing and planning
kUaZYbbZX@transport di
dVYZhXaYd@transport for
WVabZbbai@transport leaves
VgZaWfZaZ@transport om
WffWeXYaZ@transport on
cUabZfabY@transport ra
hYaaVbbbX@transport so
jTabaZaaY@transport there
gVZZcZZac@transport to
eVagYZZbY@transport tu
fWaaZaaaY@transport ve
kWdYTaZaa@travel #
jeXZYZZZW@travel $
WVfXehYZa@travel @buying
WaZbfaaaY@travel @car fuel and parts
aWXffYXac@travel @correcting
hXabXdaaV@travel @electronics
ZXhXdYdXZ@travel @feelings and greetings
XcYgaZaYZ@travel @giving money
ZZfbaZaaY@travel @groceries
gVaacaaaX@travel @household things
gXaaZabbX@travel @meals and snacks
UhXaYZaZf@travel @people and firms that pay
iWaZcaZaV@travel @places
bdeaXZcZV@travel @receiving money
UmZbYcZZX@travel @refunds and paybacks
WcZZZaZah@travel @rent and housing
iVaaZcaaX@travel @school and books
bYXaZaZag@travel @subscriptions
XWZbbaaag@travel @transport
cZfeUcWXb@travel @travel
UghbXaaZX@travel @wages and income
TbZeZcYZf@travel @weather and sport results
YcXYfeZcT@travel @wishing and planning
ZaYdahXZW@travel co
lSYYZaaac@travel for
ZbeaZWXhY@travel ghi
hXZaZZabX@travel in
ZaXYXaabh@travel ko
hZbYaaZaX@travel ma
YfebXaaaV@travel money
gXabZaaaW@travel on
dXZYZaXZi@travel qua
WZaahaaaY@travel thanh
fXaZZaaaZ@travel ve
ZaZgcZTac@travel voi
WfbbacYZY@wages and income
ZlXYYbYZZ@wages and income $
baZXaagbX@wages and income ?
WXZeiWbaY@wages and income @asking
hVZZbYaaa@wages and income @baby things
WfYacWZad@wages and income @bills phone and internet
UbZZdcaZe@wages and income @car fuel and parts
ceZaYcbaU@wages and income @clothes and shoes
YbYYdcfYW@wages and income @correcting
XYcaYjZYZ@wages and income @deleting
lRbaXdYZZ@wages and income @family
UiZaYabfU@wages and income @feelings and greetings
gaZaVcYab@wages and income @groceries
WYYifYbbU@wages and income @hobbies and garden
VjbaYZbaY@wages and income @household things
fbYZWZYaf@wages and income @insurance taxes and fees
RlaZYZbba@wages and income @meals and snacks
VdaZcfZaX@wages and income @people and firms that pay
lWaaXZabV@wages and income @people one pays
bdgWYZaaY@wages and income @rent and housing
TjaaXabbZ@wages and income @repairs and services
gVZhXYaaX@wages and income @school and books
Vgaaaaaaa@wages and income @shops and brands
SgdaabZYb@wages and income @times and dates
TeWeXgbZZ@wages and income @tools and materials
ShdXUffaX@wages and income @wages and income
ReacdYYXg@wages and income @wishing and planning
YjcWcXcaV@wages and income @work done for others
YXWhZaeaY@wages and income and
YXZaagaZa@wages and income bounced
TgfbYdYZW@wages and income by
WWaaYiZeZ@wages and income cai
UcbZfZbbY@wages and income cong
XhaYWaaba@wages and income cua
cddaUbZaY@wages and income for
SheYXgZZZ@wages and income from
VgaaZaaaa@wages and income giai
UiZacZaaZ@wages and income her
ZeXZhcYYW@wages and income him
XfZafaaZV@wages and income hit
SfgYWccaa@wages and income in
hcXacXbYX@wages and income it
ZkabVZYaX@wages and income jar
mUbaWZabY@wages and income kho
ZSaalZabY@wages and income la
SYaafZZZh@wages and income lai
WhXcaZeaV@wages and income lo
TehXbZbZZ@wages and income me
YZWhZZbba@wages and income minus
gWYaZYXaf@wages and income my
VdbYfaaaX@wages and income nay
hVaaZZaaZ@wages and income nhan
gWabZYaaa@wages and income off
YVjdWYdZY@wages and income only
XgeZXcaZX@wages and income out
ecZaWdbbV@wages and income phe
ZaZhXabbW@wages and income q
UhfZYZZaZ@wages and income r
bXYaYjbZZ@wages and income ra
XiYZcXZaZ@wages and income roi
hVZaZaaaa@wages and income sam
UddYfZZaX@wages and income t
aaYgZeZYX@wages and income that
aZWbaZZYh@wages and income the
WgaaZabbZ@wages and income their
VgZabZaaZ@wages and income thuc
hTceeXXaW@wages and income to
WfdeYZYZX@wages and income truoc
XcjUfYYaY@wages and income tu
YWaYiZZZd@wages and income vao
VjaaYaaaY@wages and income ve
bVadZbgaW@wages and income voi
aWZahaZaZ@wages and income went
UgZdZZZaa@wages and income xe
XcWbfZaaa@weather and sport results .
YcVecZaXc@weather and sport results @asking
iUYZZabbb@weather and sport results @bills phone and internet
hYabXZbbX@weather and sport results @car fuel and parts
dVaaedbaU@weather and sport results @drinks
eTZZfYYYf@weather and sport results @feelings and greetings
UgXcccZZZ@weather and sport results @games music and films
fWYZZZcZd@weather and sport results @groceries
baZbWYaaf@weather and sport results @health and units
gSaaZbbac@weather and sport results @household things
hXZbYacbW@weather and sport results @medicine and doctors
gSaaZaaad@weather and sport results @pets
bcfWZbcZV@weather and sport results @receiving money
kXaaYYbbU@weather and sport results @school and books
fcYeVWYWg@weather and sport results @times and dates
ZhaZYYaaZ@weather and sport results @weather and sport results
XhbaaabbU@weather and sport results do
gZaaYZaaY@weather and sport results my
hXbaXaabY@weather and sport results of
VfaaZeaaX@weather and sport results off
XXZaYfbbc@weather and sport results one
ccgVYcaaU@weather and sport results roi
abaZgYaaW@weather and sport results so
WdWXbhYad@weather and sport results the
WUabaZbcg@wishing and planning
beZXWaZYg@wishing and planning #
gbXXcWXYf@wishing and planning $
VXehVaYea@wishing and planning .
bagZYaXaY@wishing and planning ?
YTdbWbded@wishing and planning @asking
gZbVaZfaW@wishing and planning @bills phone and internet
MaZXadcZn@wishing and planning @buying
WiYZXdYac@wishing and planning @clothes and shoes
beZYVgbUc@wishing and planning @correcting
beiWVYXba@wishing and planning @family
abWdUZgca@wishing and planning @feelings and greetings
UVeaZZabi@wishing and planning @gifts and occasions
ZVaZWccai@wishing and planning @giving money
ZeYZVgZZb@wishing and planning @insurance taxes and fees
ebhWXXcYY@wishing and planning @loans and debts
acZYVZabf@wishing and planning @meals and snacks
dUaXaYfab@wishing and planning @people and firms that pay
dcaZYcdaU@wishing and planning @places
bYcYTceWf@wishing and planning @receiving money
fVZYZbYag@wishing and planning @rent and housing
WXaYZZZfi@wishing and planning @savings and investments
XXZZZbbai@wishing and planning @school and books
bZYZZdZgX@wishing and planning @sports
ZRacXZccg@wishing and planning @times and dates
XdWhZZbbY@wishing and planning @transport
cTUbYaeak@wishing and planning @wages and income
TcZebbZZb@wishing and planning @weather and sport results
adVhcVYgU@wishing and planning @wishing and planning
ScaYXaeXj@wishing and planning a
YYabZZaYh@wishing and planning about
iVbaaZbZW@wishing and planning again
aabbYXZiW@wishing and planning anymore
ZRYYmbaZb@wishing and planning be
fYYaZaaZb@wishing and planning believe
fZdXYfbXW@wishing and planning cai
bTYXVdbei@wishing and planning co
VaYXZYYih@wishing and planning di
gXaaYZZeX@wishing and planning do
ZeYZhZWfT@wishing and planning dung
UXbbXYaan@wishing and planning for
ddVYaVciW@wishing and planning ghi
VWZgXabag@wishing and planning gium
UXaaZdace@wishing and planning goi
XgaaYeaYX@wishing and planning happened
eZgYXYZdX@wishing and planning he
gYadZYaaX@wishing and planning ho
gYbcWXaYa@wishing and planning it
UeZZZYfad@wishing and planning me
aaaaZXZkW@wishing and planning mind
VgYYZdfYX@wishing and planning my
ZaaZYaXfd@wishing and planning nua
bcXaXfaaY@wishing and planning one
YVaaYaaaj@wishing and planning phai
eVZfhWZYX@wishing and planning ra
aXZaiZabW@wishing and planning read
WXbbkZZaX@wishing and planning say
XaaaYaaaf@wishing and planning t
aZlXZZZbW@wishing and planning ta
XYZZaZabg@wishing and planning thay
eYbVafbXa@wishing and planning the
gVbadZZbV@wishing and planning thieu
VVbZcZYhe@wishing and planning to
YYXhZZaba@wishing and planning trieu
ZXaaaaZaf@wishing and planning xiu
ZiYYYZZba@work done for others #
ajXYbbYZX@work done for others $
cWgdZYVZc@work done for others @asking
gXaacaZaW@work done for others @clothes and shoes
ViYcZZZbZ@work done for others @games music and films
WibbYabZX@work done for others @gifts and occasions
UhaaabbbX@work done for others @people and firms that pay
dbbaYaabU@work done for others @places
UgedZaZaV@work done for others @receiving money
iVccaYYZZ@work done for others @school and books
WfaaZaaaa@work done for others @sports
WcjaVZXad@work done for others @times and dates
hVaaaaaaZ@work done for others @travel
aabgVcZaX@work done for others @wages and income
dagXXabbW@work done for others @weather and sport results
fXaagYaaS@work done for others @wishing and planning
WifWZeYaU@work done for others @work done for others
TiaaZaabZ@work done for others a
WgXZXaaae@work done for others at
XjeYXYYZc@work done for others for
aafZZaZaY@work done for others from
VcgYZadaW@work done for others in
XWYXYZmZf@work done for others me
VjZYVaZbe@work done for others on
gYaaZaaaX@work done for others size
YXYhdaabW@work done for others so
gWaaZaaaZ@work done for others subs
dcWYhZabW@work done for others the
VhaaZaaaZ@work done for others two
bdZaXZfbV@work done for others with
eeVaYbbbX@work done for others x
gfcSZVYXg^ #
qfXWYWWWa^ $
XYXYXYXXw^ .
gdZaaXYaX^ @alcohol and going out
XWggXXeZZ^ @asking
XoabWaZZV^ @benefits and allowances
jYcbVYXZc^ @bills phone and internet
iZYaWXbZb^ @buying
hWccYYYZb^ @car fuel and parts
hYaabXZZY^ @clothes and shoes
VUXYlYYgc^ @correcting
iZYZaaZZY^ @cosmetics and hair
XXZXZjZhW^ @deleting
iacXaXZZY^ @drinks
jWbZbZYZY^ @electronics
ZgYYaYZZc^ @family
YWYZbZYYo^ @feelings and greetings
XgYZXYbZf^ @friends and flatmates
hZcZaZZZW^ @gifts and occasions
jRZcacZZZ^ @giving money
gbZcYYYZY^ @groceries
aZXZeXXbh^ @health and units
jaYdXZYYX^ @hobbies and garden
iYZZXaZZc^ @household things
jbaWZYaaZ^ @insurance taxes and fees
efZZUZZXe^ @loans and debts
hXaacZZZY^ @meals and snacks
iXccYYZYY^ @medicine and doctors
XibYYYZYd^ @people and firms that pay
YgZdZZXZZ^ @receiving money
fbYaWZXiW^ @refunds and paybacks
iaYcbXXcV^ @religion and donations
jYZXXZZZd^ @rent and housing
fZbbVXYXh^ @savings and investments
gYZYaZYZc^ @school and books
UjYbXbZZb^ @selling and takings
gfcXZYaZV^ @shops and brands
jVYZaZZZc^ @sports
iYZXbadXX^ @subscriptions
jWaaWXZZd^ @transport
gWbZVZdZc^ @travel
WjbaYcYZW^ @wages and income
YeWbYbYXh^ @weather and sport results
UVXZZXcgk^ @wishing and planning
WhcbYabYY^ @work done for others
ZYWXkWWja^ a
YZZZYYYmY^ abort
dTYagbabZ^ ac
iVZaZabaY^ accountant
VWbafXaiY^ actually
bVWhjUVUi^ add
gYaaZaZaX^ adobe
ZhYYhYZZV^ ads
UhZaaaaaa^ affiliate
dcbYcabbT^ after
faZaZabbU^ agency
YWZZiYZhW^ ah
bYZZhZZaX^ album
gXaaZaaaY^ aldi
WZoaXdZZS^ all
gWaYZabbZ^ allotment
gWZaaaaZZ^ allowance
ZbZYZaYYj^ alo
ZZWhWagZY^ am
ZYabgaZZZ^ amount
VgaaZbaaZ^ amy
kVaZZXaaa^ an
cXhgYbXYU^ and
XhYYWiXYb^ anh
gVaaZaaaa^ anniversary
YahZYacaW^ any
aZmVZbZaW^ anything
jSZaaXZZe^ ao
YcbWXXiXf^ app
UhaaZZaaZ^ apprentice
YXalWXbYc^ are
XgaaYaaaZ^ atm
VhaaaabaX^ aunt
hWaafaZZW^ auto
ZZYkYaYbW^ average
YbWgaaZaZ^ avg
UYWZhXYfg^ ay
dbXXZYaZg^ b
WfaZbXYZe^ ba
TjaaZaaaY^ babysat
kUabZabbV^ babysitter
XhaZYaaaZ^ babysitting
UiZXadeXZ^ bac
hXaaZaaaY^ bach
abXYaWYmZ^ back
gXaaZaaaY^ bagel
XhaZbYaaY^ bai
eUYfYabbZ^ bait
YhWjYZWXY^ balance
ZZZYdXlVY^ bam
SpWaWZbZc^ ban
bXaYYaZag^ bang
fbYZeYaaV^ banh
fbfXaaZaU^ bank
ceUkUXaYb^ bao
YZWWfWfXh^ bat
hXaaZaaaY^ bath
gRYeeXYYe^ bay
VaUoaaaaX^ bc
WiaaYZaaZ^ bday
XfZZScZZj^ be
gYaaaaaaX^ beans
VfXYYaaah^ been
XjWWbdZYa^ ben
XfaaZaaaa^ benefits
WcWdYZYbh^ best
geWXYZaaZ^ bet
gTYaTeWYl^ bi
lTaaYYaZZ^ bia
TXbaWabbl^ bien
pPXkYaXZW^ bieu
abZgbaYaW^ biggest
hWaaXaabY^ bill
UZkYaZWZf^ bills
bXaafaaZY^ bim
biZaVeaXV^ bin
gbaaXZaZX^ bingo
XTaeXdaag^ binh
YhYaWabbY^ birthday
XXXYcZbbi^ biscuit
hVZZYaaad^ black
cZYYZXaZh^ block
YgYXfXaaZ^ blue
ViWjZZYaX^ bn
YcVYVlZjU^ bo
bVZYZabbg^ boat
gbaZXZabX^ boc
jVZZYaYae^ boi
iVabYbbbW^ boiler
kUZaZaaaX^ bom
VhaaZaaaZ^ bond
bTZageaaW^ bong
UeXWeZZZj^ bonus
gWaaaaaaY^ booked
UgYYXZZbh^ booking
iUZbYabaZ^ booth
cUZacaaad^ boots
OoaaaaaaX^ borrowed
XZaagZZab^ boss
gVXWdVhYe^ bot
YhaaZaaaX^ bottle
uOZbXYbbW^ bought
gaaaXZaaZ^ box
gVaaYaaaZ^ brake
YZWhZeabX^ breakdown
gZaaZaaaX^ breakfast
ViYXdZbZa^ brewery
XVhXfYaaZ^ bring
ZXZagaaaX^ brisket
hWabZaaaY^ broadband
fYaaZaaaX^ broke
hUaaaaaaa^ brunch
XYZUcZbak^ btc
pRbZXZbaX^ bu
cUccbbXYd^ bua
fYaaYYaaZ^ bubble
XZaaZZaag^ buffet
mTaaeYZaU^ bun
gTaaeYaaZ^ burger
XgaaZaaZZ^ bursary
gRYZcZZae^ bus
YXaaYaaag^ bust
gUaaUhabY^ but
iVaaZaaaX^ butter
XaYZXgYXh^ bye
iZbbZWZZX^ ca
UgrXVYYaW^ cac
YaXYXWvXX^ cach
QXaahgYUi^ cai
UUVZjYYYp^ call
gbXXVYZXk^ cam
gYaaYaaaY^ campsite
UbYWcbjVf^ can
WZWaXcYlc^ cancel
gTabaZaaa^ candles
kUYaVZbZe^ canh
faWaYZZXf^ cant
cRaYiZaZc^ cap
bdhWeXZZV^ car
faYZaaabX^ caravan
ZWZaXdaaf^ card
bfWhVZZaX^ cash
TjZZbfaXY^ cashback
aXhWababZ^ catering
fbZZVZYYh^ cau
eZZXcYXXh^ cay
mUaaVZaaZ^ cf
gWZaaaaaX^ cgv
bgaaXaZaX^ cha
hWZaZaaaY^ chainsaw
fbXaYaabY^ chama
WiaaWXaZe^ chan
WXabhZWYh^ change
iVaZXYYhX^ changed
cXYZVcZYk^ chao
ZWbbhabbU^ charger
hWaaZaaaZ^ charity
dYaaZgZZX^ chatgpt
XfYYWaWZk^ chau
gebZXaaZU^ che
dcgbVcVVa^ check
XaZZZZZYk^ cheers
fYaaZZaaZ^ chemist
RfZgbUgYb^ chi
mUZYWZZZd^ chia
XfZZYdaaY^ chich
VebYWaZZj^ chieu
cVYXhYYZe^ chinh
lSaaYaaaY^ chipped
hTaaaZaaa^ chips
dVZbZZZZf^ choi
VkaaZZabV^ chong
VaZZZZaaj^ chopper
ZjaZZaaaU^ chot
bddgXYYYV^ christmas
beYZUZfYc^ chu
TVVXiYahi^ chua
eVaXYZaai^ chuc
dZVXXZfZh^ chung
hWaaZZaaY^ chuot
YgYYXVhZc^ chup
lTaaaaaaW^ church
fWUdhUYYf^ chuyen
ZXZdgaaaW^ cigarettes
iWaaYaaaY^ cinema
hZeZaXaaU^ ck
UdaaYZaZh^ class
SlaaYZabY^ cleaned
ZZVWZqbZW^ clear
cgYaWYaab^ client
gXaaZaaaY^ climbing
YgcVVYmXV^ co
gWaaYaaaZ^ coach
jVYfXZaZY^ coal
gbYZXXaZd^ coffee
XgibWYXaX^ coi
UkbZaabbV^ coin
iYaZYZabX^ cold
hXZZYaZbZ^ collection
kRaaccaaW^ com
ZgXgaZXZX^ commission
ZZTlaaZbZ^ compare
jYZaaZaaW^ concert
abVhYYZZe^ cong
hXaaXaaaZ^ congestion
aZZZZaaZg^ connect
bUaaZaaag^ contact
VYaaWbaal^ convert
hXZaXaaaZ^ copay
dVaaZdabZ^ corner
ZaZahYZZa^ correct
VTbambaZY^ correction
hWXhWYbaY^ cost
gXZaZaaaZ^ costco
fVaaZaaaZ^ cough
YZaZgdYZX^ could
iVbbYaaaY^ county
VibaZZbbX^ covered
hWaaZZaaZ^ coworking
hXZaYaaaZ^ credit
jUaaZaaaW^ crew
fXaaZaaaZ^ cricket
fXaaYaaaZ^ croissant
YXZaYibaZ^ cross
ZiabXYabX^ cty
WgbbZZXgV^ cu
fZaZcZaZX^ cua
lTaaYaabX^ cung
ZeZaddaZU^ cuoc
VdVfWXabi^ cuoi
hVaaZaaaZ^ curry
acZZXaZaf^ customer
afbbYYbYX^ customs
UiaZYYaad^ cut
ZYXZYZoYa^ cuu
fZedVaXTf^ da
XfYacZaZZ^ dad
XfaagZaaV^ dads
WbZXdZXib^ dai
kSadWXaac^ dam
XjZYaZYZb^ dan
iTZXVYaff^ dang
YgjZWWcaT^ danh
gUfhXZVZa^ dao
bXYZWZXbn^ dat
hWaaWabbZ^ date
gXabTaXYh^ dau
UhaaWYZaf^ dave
ZkVbXYhaU^ day
hWZaXbbaZ^ daycare
UmcbWZZbX^ dc
bZWYcWakY^ de
YaXZYZaZm^ deadline
VYXbXqaWZ^ del
VYWaZnZWe^ delete
TaaaXbbbi^ delivered
XhaaYabbX^ deliveries
UWfXjebYV^ dem
oTaaYZaaW^ den
dVYaZaaag^ dentist
fUXZUmXlS^ dep
afZbXbbbX^ deposit
geYfVWYXb^ di
ZVbXYabbi^ dia
fYZZeaZZX^ diapers
WjYWVYYbi^ dich
QiigTWVae^ did
ZXXXaebZg^ didnt
TeZZXaaai^ diem
jXZYWZabb^ dien
dUYXhaXYf^ dinh
fZZaYabaZ^ dinner
ZYkWYaZbZ^ display
abYaaWYiZ^ disregard
WiZaZaaaY^ dividend
SZkhWabaW^ dividends
WiaaXaabX^ dj
jaWZTWgeY^ do
XcZYWeZZg^ doan
YcXjYYbaY^ doanh
YXiaXWZbc^ doc
YaWbYZqZT^ does
aiXbeXZaU^ dog
ZbWXiVYaf^ doi
gWaaXaaZc^ dollar
ZdZXYiXVg^ don
XhXecYaZW^ donate
mVdXdZaZT^ dong
UWWVWfYmi^ dont
iUaaZaaaY^ dorm
WfYZhbYYY^ double
VgaZYZaad^ drew
fecaVaZZV^ drill
hSdZeZaaV^ driving
YXXaYfahY^ drop
habaXabZU^ dropped
ZXmWZZaaY^ ds
ThWeaYYjV^ dt
bWZYVYcal^ du
nPgXaZXeU^ dua
WhbaZaaaW^ dude
XWUUVaZpk^ dung
cfZXWYVZi^ duoc
bdZWVaYYk^ duong
VdbYXdaYg^ duy
cZVaWYbaj^ e
VgXeZbbaX^ earned
VWabqZYXY^ edit
hVaaYbaaX^ editor
VhYXaaaZe^ eggs
YZaabXahZ^ eh
bVYadaaZe^ electric
iWXXYaabe^ electricity
baXaVZfcb^ em
iWaaZaaaY^ emergency
XZYdXXXnX^ end
iVaaaabbV^ english
YakaYXaaX^ entries
nXbbTVbZa^ entry
WYYbYnaXY^ erase
bfYaYabaX^ etsy
haXYYZZZd^ evening
ZYiVbZbbZ^ every
YXsVaXaaW^ everything
SfZaZYZbg^ ex
acYYWZZai^ exam
UjfeWYYZW^ expenses
abXXZalXX^ explain
ZbZcaZWag^ export
RkZeYZaaZ^ extra
jYabYZZbX^ eye
gVdZXbaaX^ farrier
WfaaaaaaZ^ fd
YfZZYZZZd^ fed
cZYbfZbbW^ ferry
fZgXaWbZX^ festival
gUaadaaaX^ filled
aXZZZaZah^ film
jWXYYZZYh^ finally
WWoZXaYaa^ find
gXaaZaaaY^ fine
jWaaYaaaY^ firewood
gYaZZZaaY^ fish
WcZbjYaYX^ fix
cgbbWbaaU^ fixed
WhaaaaaaY^ flatmate
bUabWaaaj^ flight
dWYZZbZbg^ flights
gVXeeZZZW^ flour
jUaaYaaaY^ flyers
WiaaaaaaW^ focus
WghcUVZZb^ food
gWaaaaaaY^ football
bVYagZabZ^ for
abYaYaYkX^ forget
hZYZXYbZc^ forgot
aVbbgZabX^ formula
VhZaaaaaY^ fostering
WkaaVZaZb^ found
VcXZZXabk^ free
TjXgYaZaY^ freelance
ZfXbdZbbU^ friday
gVbfYZZYY^ fuel
cgaaXZZaW^ full
bcYZWYaag^ funeral
kWaaWabbX^ ga
cXaaZjaYV^ gach
lUaaWZbaY^ game
XYlYZaZZZ^ games
hVaaZaaaZ^ gang
hUaaXaaad^ gao
ZfeXaZZaW^ garage
WUaaXaaam^ gate
nVZaXYbbX^ gave
TcXYZlXfZ^ get
nXaaXcaaQ^ ghe
cXZVgcjWU^ ghi
ZiXVWXYZl^ gia
RoXXVZZah^ giai
bWXWfYaah^ giam
ceoUVUZXb^ giao
fiZaTYbbU^ giat
aRZahaaad^ giay
bfZaXaabW^ gift
aakZWWbbZ^ gimme
nSWcYXfZY^ gio
WVbbXbYYn^ gioi
VkaZZbaZV^ giu
acYVYZuWT^ giup
VUfhVhgZT^ give
fYaaZaaaY^ gloves
cabTagjcP^ go
ZYaaaZZZg^ god
hYYXaZWYh^ goi
gVaaaaaaY^ gold
hXaaYZbaY^ golf
XWaaZZbai^ gonna
bfXYYZXXi^ good
oNZYddWab^ gop
fdVZUWdYi^ got
bgXhXXaaU^ grab
UgaaXXabf^ gran
XdaZWbaZf^ grandma
VhaaZaaaZ^ grandpa
YZYhaaZaY^ graph
fXZaZaaYd^ great
jVYeXaaZY^ groceries
XUXhhZZaZ^ gross
tJZbbZfaU^ gui
cWYZZZmYX^ guide
jSabZabbY^ guitar
fXZYYZaae^ gym
gVaadYabX^ ha
kaZYWYZbZ^ had
YYaZZZYYl^ haha
kVaaYZaaX^ hair
bUYbcZZah^ haircut
gdZaWZabW^ half
bfaXUYYZi^ han
QjXZfVZfb^ hang
lXZdYZZYW^ has
SWjfYYabb^ have
cbYXfZXYc^ hay
VZaaXbZYk^ he
iVaaYaaaY^ headshots
hWaaYaaaZ^ hearing
gXfWZaaaY^ heating
YZYZZZaYj^ hello
ZbVVZaqYW^ help
cXZYXaYaj^ hen
XdgaYaZZY^ henderson
WZZggaabU^ heo
YgabXYbYc^ her
kTWbXVZYm^ het
YZddYXXXh^ hey
fbZZUYZYh^ hi
XhmWUZabV^ hien
jVaaYZbaY^ highland
ZaZXZZZYk^ hihi
ZakYZaXZY^ history
aZZaYZaZh^ hit
cageYYXXZ^ hnay
dZaaVYZag^ ho
dgYaXiZUW^ hoan
gaYZcZZaX^ hoc
TdaYgbbcV^ hoi
YYZZZYanV^ hold
afZaabbbU^ holiday
cWebZYWZg^ hom
XkYaacZbT^ homestay
gUVWffUmU^ hong
acZZWWaZj^ hop
WiYaZaabZ^ hospital
XfZZaZabZ^ host
gUaaaaaaZ^ hostel
cfaaYaaaU^ hot
aaXZYaZah^ hotel
cdXdWXXZg^ house
YYThWYiad^ how
WaXdYYeXh^ hows
UgYYXZZai^ hpg
WZlYZaYaY^ hqua
fTWeccfYW^ hu
jWVeVXZag^ hui
QnaaVaaYf^ hung
bYXXWZnZZ^ huong
cXaaVYZZj^ hut
VWVYXlXsT^ huy
UZZaYabai^ huyet
ddbbVZbZY^ hv
dYRRfgXbi^ i
nSbaZcaaT^ ice
hYaaZXZaZ^ icloud
XVXYYYfbk^ if
aaaaZXZhY^ ignore
UUYYWYpTn^ im
rSddRXYaY^ in
ffebSYXbZ^ income
hXaaXaaaY^ inner
YbYYXYoYY^ instructions
hUaaaaaaZ^ insulin
XgYZXaaZd^ insurance
hXZaZZaaY^ internet
RfYadYZag^ invoice
eVaaZaaac^ iphone
WZieUVjZX^ is
dTWajXXWk^ it
SUXXnhVZg^ its
faaabaaaU^ jeans
UeZZcZZae^ jen
ZhZbXZbbX^ jo
UUXdheYZe^ job
faaaYaaaY^ jump
WiaaYaaaX^ jury
hRdYhcXWZ^ just
VZXYZecjX^ k
VdhVWVXid^ ke
gWaaZaaaZ^ kebab
YXWYWYZil^ keep
dTabgaaZX^ kem
gbYbYYbaX^ keo
aWYXXafai^ ket
iVaaZaaaY^ kettle
YfXaYYaXg^ khach
kSXYZYaaf^ kham
haZZbXWXe^ khan
jWZaZaabW^ khau
kRZcZfTYe^ khoa
ZUZdhYafW^ khoan
YZZZYWXsV^ khoi
RZXUkdTpZ^ khong
hUYYdXZeY^ kids
ZcjaXYabU^ kiem
XYZaXkaaZ^ kill
YdWZhdZaU^ kim
YYZZfYagX^ kindly
kTabZbbbV^ kinh
gXZaZZaaZ^ knee
RVWVmddlW^ ko
iVaaYaaaZ^ kota
cTfbXZZbe^ ky
XZaamZYZX^ la
iUZbYabaZ^ ladder
XfaaYaaaZ^ lady
YkXeTZXYf^ lai
ceVZYZiYW^ lam
gXaaadaYY^ lamp
akfZSVcYY^ lan
VjaYVYaae^ lanh
VhaZXXaae^ lap
kTabcbaZU^ laptop
iWaaYaaaY^ laser
hWaaYaaaZ^ lashes
TWfYVWYlj^ lat
gZaaXabbY^ late
gaZZVZXYh^ lau
jVabXaaaY^ lawyer
kXcYbcYZU^ lay
ibaaYYabV^ le
XYaZYYanW^ leave
UiaaaaaaZ^ lee
gYYhWaaaV^ left
kYbaXZaaV^ len
hVaaZaaaX^ lens
mYYZYabbT^ lent
XcXZXcYZk^ leo
UiZZVZbbd^ lesson
ZXgXdZaaZ^ lessons
eViXWUXnV^ let
VXYZeZWeh^ lets
dXZZYZaZg^ level
XiZaXabaY^ library
YZlWbZZbX^ lich
gXaaYaaZa^ lidl
YaicZXaZY^ liet
WXaZXaYZo^ limit
ThabYgaXY^ linh
aWqUYZaaX^ list
cQWeVgace^ lo
cfYYeWYYb^ load
WYYbYmZZY^ loai
gWhYZXZaX^ loc
hVabZaaaX^ locksmith
UiZZaaaaZ^ lodger
eYdXZWZVk^ log
VhaaZaaaZ^ logo
QjdeXYYYc^ loi
XXYWYdZZn^ lol
ZSYZmfZdS^ lon
WZlXYaaaY^ look
jUXYWYZZj^ lop
YXaaYkbbX^ lose
fUZXYXZbj^ lost
bjXZYZaaW^ lottery
XeZZZZYZg^ love
bVfYhaZaU^ luc
hdYZYXaaX^ lunch
hVaaZaaaY^ luoi
XhaaZaZaZ^ luom
WjWZeXbZX^ luong
hWZaZZiXV^ m
ZcYYTXYel^ ma
fXaaZaaaY^ macbook
WjZZZabbW^ made
WdVYXYZdl^ mai
fTZadaaaa^ maid
TWYXqXXag^ make
eaYZccabU^ mam
Tdaaaaaaf^ mama
hWaaaabbW^ mang
gWaaZaaaY^ mango
gZiWXYaZW^ march
ZXZajZWaa^ mark
TkgVZaaaX^ market
hUaaaabaY^ massage
fVWfbaaaX^ match
hVgXWaaaY^ materials
ZYaYZYaah^ maths
aYYYZYaaj^ max
egiUYXbZS^ may
fhZYUZaaX^ me
VYbbhaaYZ^ meant
gXaZZaaaZ^ medicine
bXZaYYaai^ meeting
bTbagbabX^ men
WXaaYZZXo^ met
mTbaWbaZY^ mi
TdaaZYaah^ mia
hcZaYYZaW^ mic
YZabZXaah^ might
TjaaZaaaZ^ mileage
TUWfcafaf^ minh
WXaYfZaZe^ minus
TlaaYabbX^ miss
aWabgZaaX^ missed
bTjWaVdXg^ mo
gYZcRYdXg^ moi
gWaaZZaaY^ moms
YeXcYWXXj^ money
dZYgaaZZW^ month
fZVgZZZaY^ monthly
XeWYZYaZj^ morning
gXdXdZaZW^ mortgage
dbXdTYXZj^ mot
VcVgaYaae^ mother
VeYYoYZZW^ move
iYaZXbaaV^ moved
VhaaZaaaZ^ mowed
XgaaaZabX^ mr
SieXZYZYf^ mrs
eVYXdaaae^ mu
nUZaWZZaa^ mua
bhZZZaYaW^ muc
XgZaZaabY^ mum
hWaaZZbbY^ mums
ViYaZXgZY^ mun
fWZaXYaaf^ mung
UlXZaYdZY^ muon
gXaaZaaaY^ museum
aafWfWWWg^ my
XZaZdYZkW^ nah
hXaaaaaaV^ nail
YcXcVYZZk^ nam
haaaWZabX^ nan
ViaaYaaaX^ nana
ZUZZadYYk^ nang
iUabYaaaZ^ nanny
oWaaXZaaU^ nap
gYZcZaaaX^ nappies
hXaaWaaaZ^ nasi
YZZaaZaiX^ naw
edkSQaVYh^ nay
WZXZfXhUf^ need
VhaaZZaac^ neighbour
iSdaeYaZW^ nem
aVXmXZbbZ^ net
iVZZYZZad^ netflix
mTXZZYZad^ new
WWiYXZZah^ next
VjVYWZgZc^ ngan
iVXeaYWZc^ ngay
WhYYbWXia^ nghi
UjaaaaaaX^ ngoai
cUaaYaZZh^ ngoi
fXZZWZaXi^ ngu
YZYYZYYpX^ ngung
SnabWZaaZ^ nguoi
XeZZVYaZk^ nha
TVXaZZabp^ nhac
UYZZmVXeb^ nham
aiXbYZadV^ nhan
gYaaZZaaZ^ nhang
dZWYccjXT^ nhap
WkaYZaabX^ nhat
jTZfXZaaZ^ nhau
PlaYWbYah^ nho
SiXfaZaaY^ nhom
VkaZaZbbX^ nhuan
bXieZXWbX^ nhung
jUaaaaaaY^ nhuom
ZaZaZYZZh^ nice
UkfVWYZZd^ night
WXVWgaagd^ no
YdZZhYeWW^ noi
iVbaZaaaY^ non
WWaXcYYan^ nong
gWaaZaaaZ^ noodles
qPaaXaabW^ nop
WYZZdfWjV^ nope
aYXYeZclR^ not
XaYaZaZkW^ nothing
iTafaaaaV^ nuoi
ZaYaZVYnY^ nvm
aYWYgXVdi^ o
fXaaZaZaa^ oat
kVaaYaZZY^ oc
jUZbZbbaX^ offering
VWYYhYZhc^ oh
VhZZYbZYd^ oi
kWabYbbbT^ oil
YWXVcXdfh^ ok
eaZZXZZYf^ okay
YZZZYZZYk^ oke
RmaaXdaZX^ old
hVaWXaZag^ omg
ZaXYbaYYk^ one
ViYZbWcZb^ ong
VkaaYabbW^ online
RbcXeXZaj^ only
TWaaihYdW^ oops
iVaaZZaaZ^ op
cZkXYYZYa^ open
fXaaZaaaZ^ opera
SaYaZZaan^ order
gWaaZaaaY^ ordered
TgUfeaYbZ^ ot
ZcYYXZaag^ our
ZUaadaaaf^ oven
iTaaaaaaZ^ overdraft
WkaZZaaZX^ overtime
ZYfaaZZaY^ overview
lTaaZZabW^ owed
UgaaXaZZf^ p
gWaacZaaZ^ pad
vPYaWXccV^ paid
WgaaZaaaX^ painted
gXaaaaaaY^ pair
UfXZcZaaf^ parcel
gcYZeYaaT^ parking
ZTYadZbbh^ party
NqbaXZabZ^ pass
WVabXaabk^ passed
gVYZdcZZZ^ passport
WlXYYZaac^ pay
XgaaZZaaY^ paycheck
SiYXWZaaj^ payday
YXlZZYZaZ^ payments
VcYafaaYc^ payout
YgZeYaaaW^ pension
UkbYZabaX^ per
YaYZYZZYk^ perfect
ZZhZaZZZZ^ pet
dTZYXZbbi^ petrol
VZXaZZgZg^ phai
nQXhaZZbV^ phan
jaZbUZbbV^ phat
nWZZaYZaV^ phi
YUZahabab^ phim
gRZacYaag^ pho
kRaZYZabc^ phone
ceXZaUZZh^ phong
XgbYeYZaW^ phu
kQZadcaaW^ piano
YWZigZYZX^ pie
eUZaYaaZf^ pin
mTaaZaaaX^ pitch
VdZZeYZZf^ pizza
UmaaYZaZY^ plasma
hWaaZaaaY^ plasters
aXaZYZZZj^ play
WhaaYaaaY^ played
gWYYZcWdc^ please
YXcXfiZZV^ pls
fXaaZaaaZ^ pokemon
chYXXbbbW^ poker
gXabYbaaX^ postage
WhaaXdbaW^ pram
kVaaZaaaW^ printing
WhaaYaaaY^ private
UhYbVYaah^ priya
ZXWlaaYaX^ profit
XfZaZZabZ^ prom
geZZWZZYZ^ propane
ZWaZZaYaj^ ps
UkZZXYaZe^ pub
fWaaaabaY^ public
Veaabaaab^ publisher
ZakWZZbaX^ pull
jYUXlWUXf^ put
aZZfZaZaZ^ q
pRdaWaabU^ qua
ciedTZYbT^ quan
fVabagZZV^ quat
ceYZWWZiZ^ quay
kWaaZXbaX^ que
bWXZdbVfd^ quen
gaaaZZabW^ quiz
eaWfaYeZU^ quy
iWaaXabaZ^ r
bdYYXYYZi^ ra
ZhaaWZaaZ^ raffle
gWZZYYZaf^ rain
bXbaYUfZe^ rang
YZZXYaabk^ rank
hYYeZYaaW^ rau
WdjXWaXYf^ read
kUaaZaaaX^ reading
hZXbYaaaY^ received
XZmZYaXYY^ recent
hZZaZWbaa^ record
agZaYZaaX^ recycling
hcbYXYaaW^ red
VgeXZaaaZ^ referral
aiZbXXbZY^ refund
lSabYaaaZ^ refunded
jVaaYaaaX^ rego
jUZaaabZZ^ reimbursed
lTabaabbT^ rem
YYZaaZWaj^ remind
VXXZZpaYZ^ remove
YbZahZaZY^ rename
hYWcaYZZa^ rent
UjaaXaaaZ^ rental
WYbbiZbaY^ replace
aZXmZbVZX^ report
WhZaYaaaZ^ retreat
iXaaYcaXY^ returned
gWaaZaaaZ^ road
VgaaaaaaZ^ roomies
iVaaZaaaZ^ roses
fWZZZZZae^ rot
cTbafabbY^ round
WeYfZZaZZ^ royalties
fWaZgZXZY^ rrsp
nVYaXZbcW^ rua
jUbbYaZZZ^ ruou
XkYZWfZZX^ rut
jVaaZaaaY^ sac
nRiXZYabT^ sach
aaaZnYYXW^ sai
iYZZXZZaZ^ salad
VkWYaZZZd^ salary
WlZaYaZZY^ salry
faXZZYaYf^ sam
eVaZfcbbU^ san
fdfYTYXaZ^ sang
WWcdYZhYc^ sao
UfXbYWYeh^ sap
dcZaZbbbV^ sat
bfZaZaabW^ saturday
cVYbZZaYi^ sau
fXVgabZaW^ saved
XUaYababj^ saving
ZeYiYaZaV^ savings
TWZZYZaap^ saw
VhaaZaaZZ^ scholarship
kTaaZaaaY^ scooter
UfZaYhaaW^ scrap
fYaaYaaaZ^ screws
XalYZZYaY^ search
gWWWYabbe^ season
bfYWfdaZU^ second
WYnXbXWXf^ see
fWaaaaaaZ^ seeds
cTZYYYYao^ send
lQZZVYaag^ sent
ZgVWXcbZg^ sep
jTaaYaaaZ^ service
bRYXjZYZh^ set
SjbaabaZY^ settlement
jTYaZZYae^ share
WXZZYcaYk^ she
gVWWhYZac^ shift
ebYXVaZaf^ ship
fXZaYaZad^ shipping
lWabWabaW^ shoes
XjaaXYabY^ shop
jWWaYcaaX^ shopee
WYZaZbabh^ shopping
XaXYiYbYd^ should
SdjcbYbaU^ show
gWaaYZbba^ shower
TiaZZaZZd^ sick
jWaaYZaaY^ sieu
jZZaYZbaV^ sim
dTaYWaaZm^ sinh
kXZZXaaaY^ sip
XdaZYcfaV^ sir
fYZaXZbbZ^ sis
dhaaYYbYW^ sister
iWabXabbY^ sitter
hWaaYZaYc^ size
kVZaXaaaZ^ skin
hWYaXWXlY^ skip
hWaaYZaaZ^ slime
jTabZZbbY^ slipped
kWaaZaaaV^ smoke
jWbbWabbW^ snow
WUbnXWWYj^ so
VlaaYaaZY^ social
gYaaZaaaY^ socks
aWabZZbaf^ sofa
TnaaZZaaW^ sold
XeaYYYYjX^ some
RiZaXdZZc^ somebody
TZaaZZcai^ someone
fZaadZaaV^ son
XYZZYYiZd^ song
hWabYabaX^ spa
gWaaZaaaZ^ speeding
WagkZYZaU^ spending
gVTiYZaZb^ spent
fXXZcYWZg^ split
hUaaZaaaZ^ sponsored
WgabYabaY^ spoons
ZfZacYZaY^ spotify
iUaaZaaaZ^ staff
iYfXVZbbX^ stall
XZXZZYWig^ start
agbaXabZX^ state
dZYlaaXXW^ stats
hWaaZabbW^ steak
VXaaZbaaj^ still
WhaaZaaZZ^ stipend
haZaXYaZY^ stokvel
VYXXZXWqf^ stop
YcYaYfaZa^ strike
iXaaYZaaY^ strings
WgbZYabbY^ students
jUaaaaaaX^ studio
eZjZWYZaW^ stuff
daWZmXbZU^ sua
gVaaaaaaZ^ suit
ZZVmYaZaY^ sum
abWmZaWXZ^ summary
iXZYZbbbY^ summer
WjZacYbbV^ sunday
hWafWaaZZ^ sushi
ZfbbXZaZY^ swapped
iWaaXaaaY^ swim
gYaaZaaaX^ swimming
WZYZeZZYi^ switch
gYahaaXYT^ t
feVXbYXWh^ ta
cSaaZaaag^ table
VXaagZfaX^ tach
agZZYZXad^ tai
VVYZgoaYW^ take
bhYbTYYjU^ tam
gXYYlXZaV^ tang
lUaZZaabW^ tap
iZeWWWUWl^ tat
aVbbVaabh^ tau
TlaaZaZbY^ taught
XjYaWabaY^ tax
lVZbZZbaV^ taxi
YWabYeafY^ tay
XdWhZaZaZ^ teaching
UhaaZaaaa^ team
YYXVaaeZi^ tell
VhaZXabab^ temp
iWaaZZaaY^ temple
gXZbaZbbX^ ten
gXaaaaaZY^ tent
gXaaYaaaY^ tesco
dYWfZcYaX^ test
abWbWZZYj^ tet
gVZaeZZaY^ textbook
iXZaXabbX^ thai
VfdfWaXZa^ thang
ciaaZYbaT^ thanh
eXZXYaZXj^ thank
eYZXYZZVl^ thanks
VbWXlhZUa^ that
VXYXjVVfi^ thats
bXZZiYZYb^ thay
aYXWjdXXe^ the
hWaaYaaaY^ theatre
lTUWdccUf^ them
gXYZaeaZW^ therapist
gZZaaaaaX^ therapy
XWZbWZabk^ there
UgYYXaZYk^ they
hbVZWWXYl^ thi
YeYZWafaZ^ thiet
cgXaZYaaY^ thim
XZaaXaYaj^ thinking
aXcgcZdYT^ this
dUaaYZaaf^ thit
bZZbYWYZj^ tho
XYYZYZXqX^ thoat
UaYYYZYob^ thoi
aaVlgaYYS^ thong
hWaZZaaaZ^ thread
hYWaZabba^ three
XYaYZkbZY^ throw
XjajXYbZR^ thu
jVaaeZaaU^ thuc
rJaYcaabZ^ thue
bZYZXXZrV^ thui
hXabYaaaX^ thung
nSbZZaaaW^ thuoc
ZgYXbYaZc^ thuong
WYXgWZaaj^ ti
XiaaYYabY^ tia
XfYZWaaZh^ ticket
eVYbUbbbg^ tickets
eVYdeZaaW^ tiec
bjZdXZaaS^ tiem
eabibYWYU^ tien
cRZdWbabh^ tiet
gYXiaaYaU^ tieu
WjabYZabX^ tiktok
TkaaYabbW^ till
RaqWWZYaf^ tim
dUaahZZaY^ tims
bUZnZXXWe^ tinh
hgcZXXZaV^ tip
beieaXYZR^ tips
YaZXZZZYk^ tks
gdYZVZfbV^ to
WUZaaaabk^ toan
YlWYXabcY^ today
eTbYaXfdb^ toi
hXabXaaZZ^ toll
hXaaZZaaX^ tolls
WhbcVYXYf^ tom
ZXZZZbZhZ^ tomorrow
jXViXbXaV^ ton
haTmYaWaU^ tong
deXYWXaag^ took
fcaaYXabX^ tooth
fXWlZaXZX^ top
fYaaZaaaY^ topped
fWSoZaWaX^ total
hZYaYbabW^ tour
hWaaaaaaX^ towels
wKeYXbZaU^ tra
fWZZXZZZh^ traffic
gSaaXZbaf^ train
iVaZWaaac^ tram
ZbkYZWZYZ^ transactions
bWaaWaabg^ transfer
mSaaYaaaX^ transferred
WYYYYaYap^ translate
iWbaXbbbW^ triet
gbWVWYhhV^ tro
RbZXfYYam^ troi
WadYWaZai^ trong
gVbZcYZbZ^ tru
lSaaZabbX^ trua
WZZZcaZZh^ truc
bTeYYaaae^ truck
ZkddZVaaT^ trung
WfZZZdbaW^ truong
hWaaYaaaY^ truyen
dTcbbYWiY^ tu
RdXjXZYZg^ tuan
aXcbZcgcQ^ tui
gUXeXZaad^ tuition
VWYYiYWZm^ turn
UgaaaaabZ^ tutored
TlaZYaYaY^ tutoring
gYaaXbaaX^ tv
hbYZUZZac^ two
XYYiZZZZe^ ty
XYbbjaaYX^ typo
XbYZfYYYg^ u
UXWYjWZbj^ ua
faeZYZaaV^ uber
cZYYXYYka^ ugh
TiaaZaaaZ^ uncle
ZaXaYtWTY^ undo
WgaaZaaZZ^ unemployment
gYZaYaaaZ^ uniform
WfaaWZaae^ unit
ZVYbZaYZl^ uoc
fUXZZYabi^ uong
WWaagWaZg^ update
gZaaZaaaY^ usb
gUaaYYZaf^ used
YfYeYZaaY^ valentines
aWabagZbX^ vali
eQZaYbbbg^ van
fRaXWZZZo^ vang
WmXYbXXYe^ vay
iRZbfYZWd^ ve
ZZaYZZZai^ version
bfZYVWjZX^ vi
bTgdfYYZX^ vien
gVaaYcaaZ^ vieng
UgZYWYfZf^ viet
kUZaZaaaW^ visa
gXaaYaaaZ^ vitamin
cjYdZYZZT^ vo
jUaaYfZZV^ vong
WVbbjaZbY^ vot
deXZbdZaV^ vua
XhZaYZaaZ^ wage
WaZZYZboV^ wait
XYZYYaaZm^ wake
VgaaYaaab^ walked
YaZXXZbZk^ want
WWZZZaaal^ warn
hWgeYYXaU^ was
TlZaZaaaX^ washed
gWaaaabbW^ washing
hVaaZaaaZ^ watch
kWaaVbbaW^ water
aZWYVdZZl^ we
YgfYXZZZZ^ wedding
ZfXgZZaaV^ week
gaWZZbbbX^ weekend
gZWhYaZZW^ weekly
iRaZYaabd^ went
gVaaZaaaZ^ western
ZVedVXgXd^ what
UWdeXWfYh^ whats
YbjWaYYZb^ when
ZaZfZYkZS^ where
hXaaYaaaY^ whey
ZWgaXZeZa^ which
YVgVaaXak^ who
jaYYYeYaW^ why
nUXZYdabW^ wifi
hYabYXbbX^ window
gWaaYaaaa^ wine
fUXagaaaZ^ winmart
aZVZYkaZa^ wipe
YaYXYaaZk^ wish
akaaWZbaU^ won
gYaaYaaaZ^ wood
VdYYZaabg^ worked
bdXYZZaZf^ wow
iUeZZYaaY^ wreath
XZaZnfVWW^ wrong
mVYYXhZYW^ x
gXVhYYhYT^ xai
afaadZZaV^ xam
iOYgVZaag^ xang
jUYaUYZai^ xe
ZZlZZWYZa^ xem
hWaaZZaaZ^ xet
dgYYXcZaY^ xin
cgaZZaaaU^ xo
ZUTYXufZX^ xoa
kUaaXaaaZ^ xoai
kZaaVZaZY^ xoi
agaaXZabX^ xong
WhfYWeZZW^ xuong
UXZahZcVi^ y
cXYkXaZbW^ year
WbXkbaYaX^ yearly
YaZaYYZYj^ yes
fYoZVYXZW^ yesterday
YZaZWZXZm^ yeu
iVaaZaaaY^ yoga
XXXYhbVWl^ you
XZaYaaYXm^ youre
WfZYYZaaf^ zip
gXZXeaaZX^ zips
hXZaZaaaY^ zoo
ZdWXbXbaga
dbZYhYWVea $
NWacmbfZYa .
aaaaiZYXYa @alcohol and going out
bbdbZZeZSa @asking
hSdaYbcYYa @buying
WfZaWYZZia @car fuel and parts
aZaZYZZZga @clothes and shoes
dZaXYaYaga @cosmetics and hair
gWXYWchUda @deleting
fZaaXZaaba @drinks
afYXXahZXa @electronics
eWaaYYZhWa @family
WjaaWZeaVa @friends and flatmates
ZjZXWYaada @games music and films
VbZZXfdYca @giving money
afYYTZafca @health and units
ccZZWaWaha @household things
VhaZXacaba @loans and debts
fbaaWYaaaa @meals and snacks
bVZbaZZaga @medicine and doctors
jSYZYXZYja @pets
hVZaZaYZea @places
WZaafWfeVa @refunds and paybacks
VgYaZaXZfa @religion and donations
fXaZYYWaga @rent and housing
adYZabfZUa @school and books
gYZaYZdaVa @selling and takings
cbTdbYXdda @times and dates
XeXWZZbZga @travel
bZYYVehXaa @wages and income
ZZYXYafada @wishing and planning
hYYZaaZaYa @work done for others
aXbZgbabWa bale
iYbbWaYZba beer
fZaaaaaaVa bet
ZWabYaaZha bike
ZaZXaagaZa budget
ZhaaXaabXa burger
UcZaZaZaha car
gXabaabaWa card
aaZaaagaWa chart
gVaaZZaaca coffee
hVaaaadaXa customer
dhWZZaZaYa day
aXZbZYaZga dog
dWYaWdfaYa double
abZaXjZZXa duplicate
VYaaaaaaga fence
QiZZdacZYa gift
XeZaZZXaga good
gVaaYacaYa half
ahZaaZaaVa head
WibbVbaaYa lady
gWaaaaaaXa lamp
aYbWaagbXa list
fWaaaaaaZa little
VgaaZacaXa loan
VZZZaaZZja lot
aabaWaaiUa ma
dVaabZYZfa minh
YfaZYadZYa mistake
hWZbUaZafa month
gYbaZaaaWa neighbours
afaYXZXZfa new
UWbblbaYZa nham
YdaZgabaTa night
abYhabXbXa normal
VdZZZZhaYa photo
aZZaaZgZZa pic
gWaaXaaZca pint
cVaaYZaafa pizza
WZaYgYYaea pound
XbZabbfZWa refund
gWaaZaaaZa roll
VaaZaaaaha second
VdaadYaaaa student
gVZaYbabba sunday
TeaZYaaaga table
jTabaZabXa taxi
aaaaYXagZa thoi
XgZaaaabXa wedding
aYUfeaWZfa week
VWbblbZZXa zero
YZZZYZYmYabor*
YZZZYZYnXabort
YZZZZZYkYabort .
WeWXXbaegabou*
YeXXVbaefabout
dXXZYZbagabout #
WXabZcahZabout it
VflYWYYaYabov*
WfkZXZYaYabove
ZaiZXaYaYabove #
YbdYfZYaXac quy
VhaaaaaaYacc
VhaaaaaaYacc @games music and films
ZgZZXccYYacci*
bdZaWYaYgacco*
cgcWVXZZgaccount
hcXXWUdZfaccount .
eVWcbYdacaccountant
gYYadZbZVacti*
TXYchdZhUactu*
UXYdicZgUactually
VZaaiaaXZactually $
YXaagaaZaactually .
abaaUaZhZactually no
WfbaXgbYXactually paid
ZeXXeYiYVad
bUWbdYfhVadd
fWZYlYYZWadd $
ZaaYWadhWadd .
aaZXZafaZadd @receiving money
YaXlXYcaXadd @repairs and services
ZbiTZaVhXadd @times and dates
aaYXZagaZadd @wages and income
aaYYZafaZadd income
YaZaZXciXadd it
WZaYYabWladd my
aaaaYXZiWadd that
XbdWaiXaYadd the
YaXlYXcaWadd up
XdgXbiWXWadde*
XdfXciVXWadded
aVfWdfYXYadded .
VgYaVZaaiaddr*
aVbaWaaaiaddress
WiabYbabWadey*
gXaaZaZaXadob*
gXaaZaaaXadobe
gYaaZaZaYadobe $
kWYgdXYYTads
lVaaXaaZYads $
iUabYaabXadul*
hWabXaaaYadults
fWaaZaaaYadults #
WgZaaaaaZadvance from
dZZYVZZZkae
agZaWdaYYaff
Vgaaaaaaaaffi*
Uhaaaaaaaaffiliate
XXZgZZXbfaffo*
XXZgZZXbeafford
bcUeXbYbbafte*
abUeXbYbdafter
iVbaaZbZYafter $
XjbaWabaVafter tax
VkaYaZbaYafternoon
cWWfdXWYgagai*
eXaVcXXaiagain
dYXZYaaafagain #
fcZYhXaaSagain $
fYbVXYXbhagain .
WXaaaZabhagain @feelings and greetings
ZaVmZYabWagainst
ZaXgaabbWagainst @times and dates
fXaaaaaaXage #
adbbVbXbbagen*
ZdZeUbXbcagency
fYZaZaaaZagent $
cTYbhZZhUah
aTjSWcZYlai
eWcZXZXZhai .
bakWaaabTai tra
gXaaYaaaYaid
hWdYdZabUaide
iZZaXcaZXair
cZgacZZZWairbnb
bfabaXaaWairp*
afabbXaaWairport
haZZYZaaYairt*
iZZaYZaaYairtime
XWaaXZZYoalar*
YWaaWZZZnalarm
YXZaXZZYmalarm $
WZaZYaabhalarm for
dTaahaZbWalbum #
jXaWYaabXaldi
gZaaZaZZZalim*
faaaZaZZZalimony
gZaaZaZZZalimony $
WZkgXbVZYall
iWaZYabbVall #
XcjXYYbbXall $
eZkVXcWeTall .
aWdYahaZYall @refunds and paybacks
YZgWfZaaWall @repairs and services
YgShUYZZhall @times and dates
YagcZZYbXall @transport
XaZkYYZbYall @wages and income
WgYXXaabfall day
UjZaZYbbaall gone
hTZicZWaVall in
aXgWaaaaZall money
WXifZYXYball my
VdfUfhaXTall of
aYhbUbWcball the
YaYafabbXall up
becZVZWbdallo*
fYcZZaZaYallotment
hUaaaaaaZallowance for
aYZYXbXeiallowed
ZYZYXaXeiallowed to
WaaaaZaYialmo*
VaZaaaaZialmost
XZYYYaYYnalo
ZbdZUfabXalre*
acdZUebaYalready
VgdcZXXZcalready .
hZYYUdhaValso
XgfWcZZZXalte*
XhgYYaaZWaltered
aYaYZaaafam #
ecaaYbbbSam $
dYSYXdcaham .
ZaagaaZZWam @pets
YaahbaYZWam hay
YZUgZacZcam i
WgZVaaaafam lich
bbdZdcZYUamaz*
bccZccZYVamazon
iZaaYaaaXamma
UViYlZaYXamou*
WXdYjadYVamount
XXhZgYXZaamounts
VgaaZaaaZamy @giving money
YeYgZaaaWan #
YkYZdYaaTan $
ecXWWWYakan .
ZZWgaZdbXan @asking
cXZZdUacfan @correcting
acaZgUcYYan @deleting
gVZYgWeYYan @giving money
haZbWbZaWan @meals and snacks
XiaZbZZbXan @receiving money
XcYYfXeZaan @refunds and paybacks
iXZaabYZYan @subscriptions
XhaZZaabYan @tools and materials
XhaZZaabYan @weather and sport results
hYaaaaZZYan app
fYaYXabbaan ban
WibaZZbbWan banh
hWaaZaaaYan bun
lUaYZbbbWan ca
kSaaZaaaXan cho
fZWUZYZYnan com
hUaaZZaaaan cuoi
hVaaXaabZan dam
UiaaaaaaYan duoc
abaZgWbYYan entry
ZXZXbaibZan example
ZZYYgYeZZan expense
YVbZgabbZan hai
gVYdZcZaYan kem
jXabXXcZXan lau
dVYXaabbfan may
VfgdYYXaXan ngoai
jWaaXaaaYan pho
hdZaTdZbUan sang
UjaaaaZaZan tet
YfVgZZabXan thang
iRaZfjbXRan toi
YUfefXYYban uong
hVZZcZZaYan voi
jceXWYZbUana
gcaaVZZYband
cXiXWXZYgand #
kSaaZaaaZand @alcohol and going out
kUZaaaaaXand @bills phone and internet
hYaaaaaZXand @clothes and shoes
iWaaZYabXand @drinks
YgZZZaabZand @family
VhZYYaaadand @feelings and greetings
gSaaZZaaeand @household things
cYfYZaabYand @insurance taxes and fees
fXeYZaaaXand @medicine and doctors
eeZaXcaaTand @receiving money
XdeeZbYaUand @times and dates
ZgaaYZaaYand @tools and materials
XXaZYZfagand @weather and sport results
dfZaXacaVand a
YgXZYYaafand all
gVaaaaaaaand an
kUbaZbaaWand back
gXaaZaaaWand bread
gXaaZYabYand coffee
gWZaaaaaZand electric
VhaZaeZaXand gave
cfZZYcbaUand got
eXaXaafbWand me
hVaaWacaband my
fZcXZaZaYand new
gYYaYXaacand one
WgaaZaaaYand she
XhbbZZZaXand some
cffWZYdZTand the
bVZbVbbbgand then
dcZZVXaadand they
ZZZaZYZafand two
VjZWYaabcang
bdXZVdbaaanh
YfaYZZYadanh #
gbabYZZaVanh $
aTWcWXbjfanh .
agabZYYbXanh cuoi
UjaYbZbZaanh dua
cfaaaZZZWanh dung
XZaYbalZTanh duoc
dbaYYXZYganh em
XgaaXcZaZanh hai
ZhZaaaaaVanh nam
iPXZXlXXcanh the
WgaaZaaaYanh trai
XhZcYZZaYanh tu
gWYaYZZZeanna $
gWaaZaaaZanni*
gWaaYaaaZanniversary
bbXWcXaiYanot*
cZXXbbahYanother
gZaaVZaYdanother $
hUZaYZaadanti*
XZfXWbcdaany
VdXXVfYgdanymore
XYXXVeYifanymore .
YhYZZZfYZanyo*
YgYZZZeYZanyone
YgYZZZeYZanyone .
ZZgcXZVfZanyt*
YYhcXZVfYanything
ZZWaaZXfdanything .
aYgYaaZaZanything from
aaiUaaaaXanything over
YfaaZZabYanyw*
YgaaYZabYanyway
YfaaZZabYanyway .
WhXaWXXbjao #
iVYZUcZYgao $
dkYZWcYbSao .
gYZaeaaZUao dai
dTXaZbaagao khoac
jVaaaaaaVao len
aaZagaaaXao lop
fbdYXYZbXao mua
gVYXbZaaeap
XaaXZaaaiap #
dYbbcaaaVap suat
YfYXZZfaZapar*
ZiZbYYbbXapie*
YiZbYYbbXapiece
XYYVWVjdjapp
kVabZaXaXapp $
baZZdWXhZapp .
aZZZZaiaVapp nay
eVZZXeaadappeal
cfaaYbbbVappl*
cdaZZbaaVapple
gWaaZaabYapples
gWaaZabbXapples $
VXYbZabbjappo*
VXYbZabbiappointment
SWZbYabbmappt
TWZbXabblappt @times and dates
VYcfdcXXbapril
WageacXXXapril .
bZWhYaabYapril to
hZaaXaaaYaqua*
hYaaXaaaYaquarium
WXYZabaYlare
bWYZbZaahare #
VVYbcaabiare $
XXabgZXadare a
aafebbWaUare my
aZdXWhaaXare the
aaYgaaZaWare we
ZZWUZYcZnare you
hWgaWYaaYarm
VZabXaaaharou*
WZaaYaaagaround
cbWYXZaaharri*
UkYYabbbYarrived $
SkabaaabXarrived .
UhWfaaaaXart
UhXeaaaaXart @school and books
jUZZWZZZfarti*
SeYUjVgdZas
aYaZiXaaYas @giving money
ZXdXcZfaZas @wages and income
UcdYWZeYgas a
baaaYaXhYas it
VbZaeahaUas well
bWabYYbagasda
iXabWaaaYasid*
iXabVaaaYaside
dXXUXYffdask
WaYWYZhZhask for
abZYbagZYask you
UVaYcZYfjaske*
UVZYdZYfjasked
ZVacYYYefaski*
ZWZcYYYegasking
aWaYaaaagasking #
hYZZYaZZbasse*
hYaZYaaaaassessment
lUYaXaeaWassi*
iVYaXaebXassistant
iXZaYaaaYasso*
iXZaYaaaYassociation
biZYUXYZfat
WjWXWZZakat #
cVWgaZYZfat @asking
WgbbYbbaXat @correcting
ddbaZZbbUat @games music and films
iYaaZabbUat @household things
gWZaZcaaYat @meals and snacks
aXfWZZYagat @places
XgaaabbbWat @school and books
eTYbZZYaiat @work done for others
UjabXaaZbat a
dWYZXZaZjat half
WgbbZbbaXat no
XcZYZaaafat number
abXZZaibXat once
XgaaabbbWat school
WYYZbbaaiat this
dUYaZZYaiat work
gYaZYYbbZate
gaaZYYbbZate my
hYaaXZaaZatm
kTaaYZaaZatm $
iUaaZaaaaatm fee
UeZaYcXbeaud
jVcZYYZZcaudi*
bXhYaaZaXaug
WbhfXYYZYaugu*
WZhgYXZaaaugust
XWieYYZabaugust .
WZZeZaZZgaunt mei
gWaafaZZWauto
fWaaaaaaZauto to
ZcgWZaZaZautumn
YZWnabWbWaver*
YZXnaaXbVaverage
aZZfaaZaYaveraging
XXYaZbZaiawak*
WWYaZbZakawake
eSYdVkXZcaway
XWeWYfZZhaway .
aaZZYhYaYaway @asking
ZaZZYiZaYaway the
aTgXgaWcaay
aaiYXYZfWay .
abgbYYZaYay nhi
aXaWWbYcjb
kUaaaaaaVb $
bWdagaaaUb .
dTXffWYYeba .
gZaZacaXXba ban
WfZaXZabdba chin
SlaaXabbYba cho
hUZYWbbaeba chu
WbabcgZWZba cu
WbaaYYaahba di
gWaaYaaaZba gac
ebabYbbbUba gui
Uhaaaaaaaba li
ciaaWaabTba ma
cVaagaaaXba muon
febcVWaaWba nam
VYcaYXZciba nghe
hWZZZeabWba ngoai
iYZaWZceUba noi
WfdZbZaZXba tam
ViabYbbbVba thin
ZgdZXbYaWba tra
adcbUXYdcbaby
XgZaaabaXbaby $
ahZcZZZXZbaby*
UjaaZaaaYbabysat
WfaaaaaaZbabysat for
hUaaYaaYcbabysitter
cXbaXaaXgbabysitter $
WhZdbaYaVbabysitting
VhYYdeZZXbac .
ZYaagYZYcbac ghi
UbeZUZZbjbac si
cUaafcYaZbac xe
hWbaZaaaYbach
cbYYVaZedback
deYWVbXddback .
SlbbWZbbZback on
aZaaafaZXback take
XcfbZcXdUback to
YdaaaYagWback with
dfYYbYfYVback*
gbZaWZaZXbackground
gXaaZaaaZbackpack
kUbaYaaaXbaco*
gWaaYaaaYbacon
VYUfiWXcfbad
bYXYaaaYhbad .
abXjXbYaXbad @asking
abXgXaZbYbad was
gXaaZaaaXbag #
dVaaZZaadbag $
gXaaZaaaYbage*
gXaaZaaaYbagel
fYaaZaaaYbagel $
nSbbaYbbVbags $
XaZagYfZVbaht
dfWZXbVYfbai
icaYZfZYRbai $
YkaaZaZbTbai @times and dates
VfaZYaZafbai moi
cVaaZaVaibai tap
jRaafZaaWbai xe
afaaYaaaXbake*
XiWjZZVXabala*
UkWjaZWYabalance
aXWmabZYWbalance .
cWaZfaaaWbale
hZZaaaZaWbale*
iWaaXbaaXbales $
hUaaZcaZYballoons
gVaaaaaaYballoons $
hUaaXdaaYballs
jVaaZZaaYballs $
fWaagYaZWbalo
YWWWeZkhUbam
aZYZZagaYbam cho
aaZaZZgXZbam dau
XjZZYZZZaban
QfdZhYZZZban #
efcXWZaaXban $
bRXbaYeajban .
TjZaWfZaXban @car fuel and parts
ViZdZaZbWban @clothes and shoes
hYaaXZZZcban @electronics
RebaYZdafban @family
VkdeUdZYVban @groceries
ZhbYYYZZaban @times and dates
UiaaaaaaYban acc
SjaaaaaaZban ao
QhdgZZYaYban banh
XcaXfYZacban bao
WeYgYXaeXban bo
ZjbaUabbWban ca
XhaaZZaaYban cai
ViZYabbbXban cap
XaaXXZZYoban co
ShaaWadacban con
Udaaaaaadban cung
Vgaaaaaaaban dau
TnbaXbbaVban dc
UiaaaaaaZban do
VfZZeaaaYban dua
UkcfaaZbQban duoc
WeaaXgaaXban ga
cebbYabbUban ghe
jUaaYaabXban gia
XgaaaaaaWban ha
TdaadYgcVban hang
UiaaZaabXban heo
RpaYaaabVban het
XgZaaaaaXban hoa
oRabaZabUban hoc
lUXXVaXakban la
ZhaaYaaaWban lai
bVXabajaXban lam
fWaaZZaaZban le
VhaZbacaXban lua
VgcYZZWYiban may
nQaaabaaVban muon
hWaaaaabWban nhac
YYaagYaeWban oi
WgaaZaaaZban phan
iWaZYYXZfban phim
ciZaUZabXban rau
Sjaaaaaaaban sach
aYWZZaWZnban ten
iXaaaaaaVban toi
QjZafeaZVban tra
VhaaZcaaXban trai
hWbVfYZaZban tru
ViabWebYXban trung
UiaaaaabWban vang
UcaaaZaagban xe
TkaaZabbYban xoi
hUaaYaaadbana*
eTaaYaaaebanana
iUaaaZaaZband $
iWZaeZYZWband*
eSYXdXfafbang
WaaalaaaTbang $
kbZZYbZaUbang .
UYYaYbXbnbang @asking
UZaVYbYbnbang bao
aagagaXXUbang do
XaaaaagaXbang giong
kTaZWbXZgbang lai
VZXXZbZbnbang may
haYZbYaaWbang the
fSaafZaaZbanh $
VfZZYYaaebanh .
fWaadZaZYbanh bao
jWbaXZaaXbanh can
gWaaYaaaYbanh canh
gXaaYZaaabanh cuon
gYabZabbWbanh kem
iWaaXYbbabanh trung
aTbahabaYbanh xeo
VhYWcaWZibank
YkabWaaaWbank $
ZdYaWYbafbank .
fVZacZaaYbank fee
UiZaZaaaabank shift
VjaaYaaaYbank*
YZZfXZaZfbao
hUaXdYZZebao .
WdRmZaeZVbao cao
jVbXbabbWbao duong
VYkXYZYZfbao gio
bfZYYaZaabao hiem
iVbaZabbWbao ho
UWbYabbbkbao khi
WYbfZZZadbao nhieu
dTYZhYZaebao tang
XZZYcZZaibao thuc
VbYjaZbbWbao tien
dgbZTabbWbao ve
gdYaXYZaZbap
gfYaYYabUbap $
bfYZXZababar
hXZaaZaaYbarb*
ZibbXXbZYbarr*
WgaaaaaaXbase pay
iTYWZZhXebat
gYaaYaabYbat $
XWaaaaYaibat @benefits and allowances
XaYZabkYYbat dau
gYaaWZaaabat pho
lVabXaZaXbath
aacfXZXZcbath*
bacfWYXYcbathroom
VhYdYaaaZbathroom .
kUaaZaaaXbatteries
debbYZaaUbattery $
oRabXZbbWbau
bcUdXaabcbay
bcZYVYaagbay #
XYXZeZaagbay .
ZaXmZaYaWbay @asking
ZYYbVXhiYbay gio
gWZZWhbaWbay mau
bZaaafZaXbay xoa
afZZWYababbq
fYUmXZZZWbc
XaWjaabaYbc thang
XiZaXZaaYbday
dZWYgbYZcbe
VhXXdWaYhbe #
cUYaiYZZcbe $
aeXdXYZfWbe .
dYZZYhaaYbe @feelings and greetings
fXXYdYZadbe @times and dates
ZaZfaaYaYbe honest
hWZXYbbacbe nha
ZaZaddaaVbe on
iUaaYaaaZbe phu
iWZaXeabVbe su
VUYbXhZbibe there
iXbYWXaWibe tong
YaYagZYbZbe under
fWaZXZaafbean*
cWaZXZaagbeans
kWZZbYZZYbeca*
jXZZbZZZYbecause
gZZaZaaaYbecause @asking
gZZaZaaaYbecause i
cVZaZZaZhbed
ahaaWYbaXbedr*
iUaaZaabXbeef
dWeVhZWWdbeen
YaabhaaaVbeen $
cbgXXYaaYbeen @giving money
XdgXZaaaZbeen @wages and income
XdgXZaaaZbeen paid
kYYcXbYZYbeer
gaaaZaYaXbeer #
lSaaZaaaZbeer $
kTZYXeZZbbeer*
jTZYXeZZcbeers
hXaaYaaaYbeers $
gWYeYaZaYbees
bZbZbZXYgbefo*
aZZabZXYgbefore
aeVdbVaZcbefore .
fWZZXdZacbefore my
YdZafaaaVbefore tax
VhXZXYeXgbegi*
YYZXZZdYjbegin
YYYaYZfYibegin .
gWaZWaZafbehi*
fXaZWaZaebehind
caZZYZYafbeli*
gbZaYYZaabelieve
cWZZVWZdlbell
SeZYhaaZbbell*
aXWZkZYZcbelo*
YZZambYaVbelongs
aaYZgaaZYbelongs to
hWaaZaaaXbelt
gXaaZaaaYbelt $
ZcXZacWXhben
gXYZYYZagben $
TeaZXZbbgben @buying
UgaZXbaacben @car fuel and parts
ZcZZgcaXWben @giving money
iYXeZabbSben @places
iSaZYgaaXben @times and dates
UhaZXZbacben kia
WhZacZbaWben ngoai
WZaaYaaYkbenc*
VkaaZaaaXbene*
TjaaZaaaZbenefit
UjaaZaaaZbenefit $
afaaZaaZXbenefits
lTZaZabaWbenh $
WdfYeZaaVbenh vien
VjjXWeXXWbens
hVYWaZXZjbeo
fcXebfWXSbep
hUaaZcaaYbep tu
gXaaaaaaWberl*
aeVhUXZZgbest
YXYcXYcZjbest .
aXXiabYbXbest @times and dates
ggbWWacaUbet
gZaaaaaaTbet .
WXeYZgYYdbets
bXbfbWWVhbett*
dZXWhYYYebetta
WXdhVYYXibetter
YXhaXZYYfbetter .
fUfVWZgZbbetw*
fUgVWZgZabetween
XYiYZZZadbetween #
gVZWgbabWbh
cUabhYbZYbhyt
cVdUdfaUdbi
ZibaYYbbVbi $
YbZbaYaXfbi @deleting
fWeaaYaaXbi cuoi
ZYZbZcZWhbi huy
XaaaZfaZZbi lap
jVbbZXbbWbi phat
lUbbfWZXYbi tru
YbYbZkaXWbi trung
ZgaaXaabYbia #
iSabXgbaXbia $
TjZZYcYZebia .
fZaaZZaaYbib
YhaaXaabVbich
iVaaYaaaXbich $
fdZZYdaZVbida
cSZeVcZYjbien
UbaZYaabgbien #
kWZbZabbUbien $
YZagZZZaZbien roi
bYWXValSjbiet
dhZYXbXbYbiet .
WYYbYaXblbiet @asking
ZbaYYZXahbiet @wishing and planning
YfWmZZXZWbieu
RmbZaabbXbieu $
UZTsabYYabieu do
fedYWWZZabig
iTdZaaaaYbig @buying
bUZbXabbgbig @shops and brands
iWabaYabXbig one
iUZaaaaaZbig shop
XYbeTYbYkbigg*
ZaYWUZeZkbigger
ZaYXUZcZlbigger .
ZXbfbZWacbiggest
aagXbaYbYbiggest expenses
hXYZXZaacbike $
TgeXYYaaebike .
lYZaTZabZbill $
SXYZZcecgbill .
jUabXZabYbill came
XYaafabaZbill was
VXjbXWfYdbill*
WVjaXXfYdbills
iWZaZbabVbills $
hTafdZaZUbim
jWaaUaababim $
biYaTeaXZbin
jVabaXaZZbin $
bYaaaWaZfbin bags
VWZbZkaaZbin the
eeYaacZYUbing*
eeYaZcZYUbingo
iVabZZaZZbingo $
ebYhXZZXZbinh
gVaaZXabdbinh #
gfXWWZZXgbinh $
gWaaZaaaabinh ac
iUbbcaaaUbinh ga
aYZhaaabVbinh moi
aXZjYZacVbinh mot
ZXagbaabXbinh quan
gVabcYabXbird
agZaYWZaebirds
fbbYaXWYcbirthday
kSaaZaaaYbirthday $
bbbYVYaZhbirthday .
gUaaYaababirthday card
UgcYbaaaZbirthday money
XgXXaZaaebiscuit
gXaaZaaaXbiscuits
ZhYYYZbbYbisi
ceZbZaaaUbit $
bVZaXaaZjbitc*
aWZaXaZZjbitcoin
iZaaZaaaUbitcoin $
gZbYYaaaYbits
cXZYYahWdbiết
YXacYaZagbiển
YaXkabYZWbiểu
gaYbVZZZdblac*
gVbbXZZZdblack
gXaaZaaaXblack @clothes and shoes
lTabZaaaWblad*
gYaaaaaaWblade
kTaaZaaaYblades
hVaaZaaaZblades $
lUZaYaabXblan*
UgYZZbYXibles*
XeYYZcXXibless
ZZZabYZYkbless you
efYYWXYYgbloc*
VhYYYYaagblock
UhZZZaaacblock #
ZcYaWZaZibloo*
ZhYZXZaZcblood
iWabYabbWblood @school and books
iWabYabbVblood test
iXaaWaaaYblou*
iXaaWaaaYblouse
VbYeZZYagblow
dWYZabXXiblow*
ccXXYcYYgblue
jUaaYaaaYblue*
YbbbZfaXZbmt
bdSpXYYZWbn
ZXXmZbZbWbn .
YZYjaaabVbn tien
ZYVmZabbVbnhi*
aVXZVjYlXbo
bSWaVkaZhbo #
fWZZWjaWbbo $
aaYXXbWoWbo .
afabZabaVbo ao
ccZbWhaWWbo bot
XXZaYjZcZbo cai
OoZaaZbZabo cho
bUXbWgYkYbo di
aYYZahbYZbo dong
TpbbYVbYYbo gui
nUbbZYbYVbo heo
aZXZZibZYbo het
iWaaZaaaVbo hoa
fXaaZYbaZbo kho
WYcbVkbWabo khoan
YaaaafaaWbo mot
hWbaaYaZZbo ong
acaZZQYrVbo qua
bXYaYkaYYbo ra
WVaaaebafbo rau
lTaaZabaYbo thang
gYaZaYbYabo thung
eUYZXigXXbo tien
jVaabYaXabo vao
hVadaXbZYbo vo
WgdXdZaaWboa
VjaaZaaaWboa $
YgYaXYZZgboar*
jSaaaaaaYboard game
ZgZaZYbaXboat $
ZbVgZbXbaboat .
YcgaYYaaXboat*
YcfaYZaaXboats
jVXYWZZagbob
hZYZXZaZdboba
iaZbWbZaWbobb*
kbaaVYZbXboc
iVbbYaabYboc xep
dhaYZcYYUboi
YgbaWaabZboi #
mTZbYaaZWboi $
hVZaZaaaZboi cho
RnZZZaabYboi duong
fXfXYaXZcboiler .
XfZbYabbZboiler service
mRZZXiaZUbom
hXaaYZaaZbom $
afZYcZYZabon
SlaaYaaaZbond
WhZZcZaaYbond*
XgZZcZaaZbonds
iUbaZabbXbong #
hbaZXZbaUbong $
bTZagdbaXbong den
WgaaaaaaXbong ki
WkXXaZYZebonu*
XkXXbZZZcbonus
bgaaXaaaWbonus $
WfaaYaZYdbonus .
bbXZbcXYfbook
ecbbYZbbUbook $
WfaaaaaaYbook royalties
fbaaZYabVbooked
YgaaYZaaZbookies
WdXYbcZafbooking
UfaadYaaZbooking fee
ZUZaXeaZgboom
YdXefaaaTbootcamp
hTadbXZZbbooth
ZYgZZdaZYboots .
oWbbZTYbXbop
gbYaWZYZdborr*
ZaaaXaZagborrow
hcYaYZaaUborrowed
gcZbaaabRborrowed $
XZWXaiYYgboss
XkXaYZbcVboss give
YWYYWfachboss is
WUWYfefXgbot
QdYbikZYTbot #
cXZbgWZbZbot $
SdUgTbhWjbot .
YWaakZbbVbot cho
YaZYZZZahbot co
UYaciZabYbot con
gXbbZaZaXbot giat
YaaaXajaWbot hieu
WYaaWgYZgbot mot
UaZZXYhZhbot oi
dbUZZhcYWboth
ZgZaWYfaYboth .
gWaaaaaaYboth @family
iVaaaaaaYboth kids
bVWYggYYcboth of
ZaaaaZZhXboth*
ZaaaaZZiXbother
ZaaaZZZiXbother .
ZgXZcXZXdbott*
dgaaXZZaWbottle
kUabYZabYbottle $
UhaaaaaaZbottle deposit
jTaaaaaaXbottle of
VhabZaaaYbottles back
cbfZZZZZWbought
hUdaYbaZYbought .
jUZaXZaZdbought a
XZgXZaababought for
cYhUaaaaZbought in
VjZbaabbVbought my
XeYZgYZZZbought two
bdYaWjaYVboun*
ZWZaZkaYYbounced
hYaaZaaZYbowl
gfYZZaZZUbox
XgaaZZabYbox $
gYZZXZaacboxe*
jVaaZaaaXboxes $
jVaZWbabZboy
bXYYYaaahbp
hVXZdaXacbrac*
beZYgYZZXbrai*
gVaaZaaaZbrake
UiXXfZYYebram*
hUaacYaZYbras*
fWVfYaXaebrea*
YfaZaZbaYbread and
hVXgXZZZabreak
YZXgZeabXbreakdown
YbXhaYabYbreakdown of
eXaZWZYbgbreakfast
ZaaZXZYbibreakfast .
afZaXZaaabrid*
gWaaZaaaYbridge
VWceccWYebrin*
WTgcbcYZebring
bbmWYZYcVbring @repairs and services
aaUhaaZaYbring in
balWXZabVbring up
aWaagaaaXbris*
bVaagaaaXbrisket
bUXZadYdfbro
WWYaYeZegbro .
hYYeXaWZcbrok*
hZYgYXXZZbroke
ZfZWYYYagbroken
cbaZYebbUbrot*
gVaaaZaaabrother $
WgZaaZaaZbrother for
VhZaZaaaZbrother in
VgaaaZaaabrother returned
QjZZZeZZbbrou*
QjZZZeZZbbrought
XgbbXbbbXbrought the
VgZYYaaZfbrow*
iTaaZaaaabrunch $
hWaaZbaaYbrus*
gWaaZbaaYbrushes
hWaaZaaaYbrushes $
ZZYUfZaZhbtc
aVaafZaabbtc $
eWYZgZaaXbtw
fWYZgZaaXbtw .
gcWeSbYZcbu
gWaaZaaaXbu @giving money
iWaaZaaaXbu cho
TjaaaaaaYbu dat
gYbYZabaZbu them
bfbYYZbaYbu tien
abiXXeWYZbua
aZgYeYXaYbua #
ZXYaZhbaZbua com
ZfgWXaabWbua hom
XVhYWZYbibua nao
dcWfTbaaabua nay
eXXafZaaXbua sang
aUXagfbaXbua trua
YgcYZZabZbua truoc
fXaaYcaaYbubb*
gXaaYcaaYbubble
gYaaXZaaZbubble tea
hbZaXbaaUbuck*
hXZZZdZaYbucks
WXXeUagYgbudg*
XXXfUaeZgbudget
daYeaadZUbudget .
eUZaXdaZebuff*
eUZaXdaadbuffet
TkZaXXXXkbug
eWYXdYYagbui
gXaaYaaaZbui $
ecWcVXZZgbuil*
WbbYiZbbUbump
haVYdYZZbbun
iXaaXaaaYbun $
bXWYkYZZcbun bo
gWaaYaaaabun ca
jWaaXZaaZbun cha
fYaaZZZaZbun mam
dZZYTbaZjbung
ecZZUYZYhbung qua
jWaaWeZZWbung*
XWaZaXgZgbuoc
gXaaYaaaYbuoi #
cjXbTbbcVbuoi $
VeZZZZaagbuoi chieu
aYYdXbYYfbuon
WXZZaZZakbuon ngu
hVaabaaaWbup
gVaabaaaXbup be
gVaaZaaaZburger $
ZhaaXaabXburger .
dZWibaYbUburn
eXZaXiaZXburr*
fYZZXiaZWburrito
XgaaZaaZZburs*
WhaaZaaZZbursary
WgaaZaaZZbursary $
gXVYaZYZgbus
YYaaVbbbibus #
hUZaYYabebus $
cdWXUcZZhbus .
hVaababbXbus day
fWYZgaYaXbus pass
jYaaXaaaUbus to
cVXYnYbZWbusi*
cWXYnYbZWbusiness
ZhZdWcZZWbusk*
hVaZZdaaYbusker
ViZdYaZZYbusking
XXaaZaaagbust
XXaaYaaagbust #
gaYZdaYWabut
gdaaWZaYXbut $
iWaaXZaaabut @drinks
VaaagZaaZbut it
hYbbWZbbYbut the
iWabYaaaXbutc*
gWabYaaaYbutcher
hWaaYaaaYbutter $
gQgYXbYZfbuy
ZZZaXZZagbuy a
aagWaaZaZbuy from
kTgXZaYaWbuy in
aagVaaaaZbuy last
bZhZaaZZXbuy on
gXYbZZbbYbuy one
WXZcVaZYnbuyi*
XYZcWaZYmbuying
fUZZgZabXbuyt
aWaZhZabYbuyt $
bVaaZcZYgbuồn
hVaaYfZYYbvs
XbdaWaZYgby
XdYZYXYYlby #
aZZjWaYaZby @asking
ZXXiUeZbbby @correcting
VfXYaZZagby @places
abhcWXWYdby @times and dates
WgZZaZabZby @work done for others
WcZagZZZZby a
ZZYiXbYaZby category
bWjZaZaaWby day
bYVgbaZbZby month
UjZYaabbZby noon
aXhYaZabZby one
XfZaaZaaaby work
eXYYWfYXibye
jWaaXZZZbbàn
XgcbYaaaXbán
TYWfXcbYibáo
jSaadZaaXbãi
hXaaZaaaVbão
eaYgWZZZZbình
bcXdgXYZZbò
iTaaZZaabbó
fZZaZeaZWbói
eTZaXbaagbông
fcZdVaaaWbù
gbXZbZZZabún
gWbbaZZaYbăng
fYaaYaaaYbơ
hVaaZaaaZbơm
gZZdZYZaWbạc
kVZZXcWZcbản
ZYXYcXegYbấm
jUaaZaaaYbầu
WZYYZaeafbật
haZaZZabVbắp
cUZVfYdbcbằng
iWaZWZabcbể
dRYYfccWebị
gVabYaabZbọc
WfaaZaaaabọn
cWWaWgZiYbỏ
ZicaYXbZWbố
ZgZZaYaZZbồi
UhYYaaYaebổng
iWbaXZaaYbột
VaZbhfZZUbớt
gUaaZZaadc #
hWaaZaaaYc $
acYYVdaaeca #
biaZVZaaYca $
TkZdUYaacca .
fYXgWYWZeca @asking
ZddVZeZbYca @giving money
jUaaaaabVca ban
YeaafYZZYca loc
aZZfaaaaXca may
cUYlaaabTca nam
YaZYXdYahca ngay
iWZdWZaaZca nha
gYaZZabaXca phong
aZYgZaaaWca thay
kUaYYabbYca thu
RcZakbbaWca toi
YgYdYYgaTca tuan
iXaaXaaaYcab
hYaaXaaaYcab $
abYZhZaaVcabi*
bbYZgZaaVcabin
kUaaZaaaXcabl*
gWabZaaaZcable
UbkdWZYZYcac
ZZiYYabaYcac @deleting
aZfZaZZbZcac @giving money
YXhcYbaZYcac @tools and materials
VgdYZaaaZcac con
ZZjXYaaaYcac khoan
XVmZZZaaYcac lan
bbXXWVzVTcach
aaVVabiaacach @asking
ZaaaZbkVYcach dung
aaYZYYmWZcach ghi
aaZaXagaYcach nao
ZaZZWZkaYcach sua
aaXUabiaZcach xem
abZZbUlXZcach xoa
ebYagXaZWcafe
iaZaVZaaZcafe $
VgaaaaaaZcafe on
YZbYbjYZYcai
gUZaceZaVcai #
fabZWkZVVcai $
dTcZXhYaccai .
ZYgacYaaYcai @bills phone and internet
XgZaYdaaVcai @car fuel and parts
XZdadhZWXcai @deleting
WXYaehaZYcai @drinks
XYcYegZZYcai @games music and films
YXZZckaWZcai @gifts and occasions
eVXZceaZbcai @giving money
dYWZWadZgcai @household things
afYZYeaXZcai @loans and debts
XbYafcaaXcai @medicine and doctors
SkYaYcfaWcai @receiving money
UaYYhfdVZcai @times and dates
WZYaegZYacai @transport
aYZaXiXaacai @wages and income
VaXYcfZXicai ao
UjaaZZaaYcai ban
iWaaXYabacai banh
YZZadlZWWcai cuoi
YaaaWcagXcai da
UiZZZZbaccai dam
bbabZTZjXcai dang
XZYYgeXcZcai do
SjYaXhaaXcai dong
fbaaXVYXhcai ghe
aalaXYXbVcai gi
aZhbYYaaYcai hoa
ZaaXYZjaYcai hu
VgaaeZaaXcai laptop
eWVZVjYbecai luong
fTYaZfZZccai mat
adUYUWfZkcai may
hWiZWYbbVcai moi
ZXWWedgiScai nay
ThaZZcZabcai noi
jXbaVabbXcai quan
ZbaaWjYYZcai sau
XZZaZiZYbcai taxi
ThYbZdbaZcai thu
XYZZchaZZcai tien
TjXbYXabfcai tu
ZbXbWZabhcai tui
aaXagZaZYcai vu
WZhZejZSVcai vua
dcZadYaaVcake
aUbbeZbaacake $
VgaZZaaaZcake stall
gbYZYaZcXcalc*
hWZaZbabYcalculator
ccYXYaYbfcale*
XdYXZaYbfcalendar
WfdUhVWYhcall
XXaalZaZWcall it
ZUZZWeZcjcall*
XZaaZZbZhcalled me
fYZaZZaaZcalp*
gYZaZZaaZcalpol
bcXfcaZaUcalv*
afXZgZZaVcam #
YjaaZZaaUcam $
SnXcXYccYcam cai
eVaaeaaaVcam heo
ThYWVZZZncam on
hUZdaaZaXcam trai
ZhcXYbYYbcame
iWaaXYbabcame #
egZbUZbbWcame $
QdZZbeaYgcame back
TjfXYZZabcame in
jSeecXZZUcame out
VkZYbabbVcame through
ViZaZaaaZcame thru
dfVYeaabUcame to
jSaaYYaadcame*
jSaZZXaadcamera
hcYYYaabWcamp
gbYaXaabXcamp $
gUjXhXYYVcamp*
fYWXgZaaXcampsite
cZVVYbhfYcan
beZZWXYYican #
dcaaSXYZhcan $
cZYXXbUnZcan .
YZXaYldZWcan go
ZaZVYXoZZcan i
aaZaXaiaWcan it
YXaahaabZcan lai
UleZaaXaVcan mu
YYXZbXgZecan my
ZbaaZZXlUcan nua
aZYaeafaVcan the
ZZYaaZhbXcan two
XUZdfcbXdcan u
UhaaaaaaYcanada
YZXZgYfZYcanadian
jVabYZZaYcanal
bWVYVbWoccanc*
TZXaXaYmdcancel
abZaZWZjVcancel .
ZaaaXaagYcancel that
WYYbZjaVecancel the
fZYaXeaVdcancelled
ZYZbaZbYfcancelled .
cgYYaZaaWcand*
XfaaZaaaZcandles $
gYYYaabbXcandles .
fWaaZZaaacandles for
lVYcWbbbVcang
daXYYXYdgcanh
iaabYZbaTcanh $
faabYabaWcanh @groceries
gaYYaZYadcanh @religion and donations
UWbZYbabkcanh bao
gaYYaYYadcanh chua
hUaaZaaaYcani*
gVaaZaaaZcanin
hUaaZaaaZcanin #
aYaaXaYahcann*
bXaaXaYagcannot
UjXfeYYZWcans
XhZaXabbYcans $
gecYXXaWZcant
iVaaZaaaXcanv*
fWZacZaaZcanx*
abTiWYbYfcao
bUagZZaaccao #
YUbXXaXZrcao $
VdViaaWYecao .
aeXfZbZaVcao @health and units
TjZeZYZbZcao @receiving money
hVaaaaZaZcao dan
mTbZYaabWcao lau
aYagabZaXcao quy
aaXhaaaaVcao thang
fUbXXZZbicao toc
ZZVgaaeaXcao tu
fXXgaaYaXcao tuan
jVbYaabaWcao voi
dVaZYZYajcap #
ZgaaZaZZZcap $
fWaaaaaaYcap cho
dTaZjabZWcap nhat
gXaaaaaaWcap treo
XeYZXZaahcar $
WfZdYZaaZcar boot
fYfXZaaaXcar insurance
ViZZWYbaecar is
cXYZgaZbXcar note
ibZZZaaaVcar park
jUYaYbaZZcar wash
agbaYabaUcarb*
iZYZWcYbZcard
ibaaYXaZYcard $
hbZabZaaScard .
gWaaaaaaYcard and
gVZadYeaVcard*
hUaaZZaaacards $
iSZaeZaaXcarl*
jTZaeZaaXcarlos
afYaXZbaZcarol
VhYaYaaZdcarp*
VeZaZaaZfcarpet
jXZaYaaaXcarr*
VjaaZaaaYcars
WgaaZaaaYcars $
adZagZaaVcart*
iWaaYZaaYcarton
fXaaZaaaZcartridges
fXaaZaaaZcartridges #
kTdYZZZaYcarv*
hdaaVYZaXcase $
YkcdZVaXYcash
WkZZYaaaXcash $
WfaaaaaaZcash @refunds and paybacks
WgaaaaaaZcash back
XiaiZeWVTcash*
TkZZbeaXYcashback
VmbaWZaZZcashback $
efbaVZbbTcat #
ZgaaYbaaWcat $
acZaZZYYfcat .
XhaZXdaaYcat co
iVaaaaaaYcat kinh
lSbZaaaaYcat lo
ViaaYZaaZcat toc
iSaaaeaaYcat ve
WdbecXgWUcate*
ZYWdaZiaXcategories
YYYeaagaXcategories .
ZYcgcYdVXcategory
aafcfYXWXcategory .
UiiWXaYaZcatering
abVgXYcZccats
fXXVdWZeecau
hcbbVaZZVcau $
jUbaaaaaWcau duong
XfaagZaZUcau long
UhaaYaZadcaug*
UgaaYaZadcaught
ViaaZbbbVcaught @repairs and services
WhaaZabbWcaught up
dgZXYaXYccay
lTZbZabbWcay #
mSabcaZaUcay $
dTYZYebZgcay .
RlaaYabaZcay thue
agZaWZZXecent*
aWZaYabagcere*
iaXcThZYWcf
hXYaZaaZacf $
gWZaaabaYcgv
haZZWaYYdcha
ZTYXXXadqchac
hgaZXaaaRchai
VgaaZaaaZchai ban
hbXcYZaaVchai*
gZaaZaaaXchain
hTaaaaaaachair rent
jUZZXaZaechal*
VlXYWWbYicham
XgbbXabaXcham @health and units
gZZYbaYYbchan
hVaaaZbbXchan #
cfZZcZbbUchan .
hVaaaZaaZchan ga
dXaZWeXXichang
YZYXhXeYbchange
WZbbhbaaVchange #
aeZaVZYZfchange $
bbZZXagXachange a
abaYfaaYXchange an
ZaZWdagZXchange date
VYabkWdfTchange it
ZbZYVZeXjchange my
kYbbUaaaWchange oil
YbaagaZZXchange that
UZZadZdadchange the
VXaaeadZbchange to
ccYZYcYhTchanged
ZbZaYaZiXchanged my
fVeWaaabZchannel
dUbYVdZYkchao
VZZZZZbakchao buoi
eYaaZeaaUchao luon
XcXdXZZYhchap*
XWaaYaaaichapter
ibaZVYbaYcharge $
eVeYgaZaVcharged
dUabhXbbXcharged $
jVZaYZaaZcharged me
aVaafcaZacharger
WhYZXdaZbcharging
ibeWWZZbWcharity
YZUnWXYYfchart
YbXkYZcZVchart .
aaXgZaZbZchart of
WUZZVWZmkchat
WWbbVZajdchat .
SZbbYabYlchat qua
cYaaZhYaWchat*
dYaaZhYaWchatgpt
iXbbaXZaYchatgpt $
gXZbaZbZZchau
YaaagYaYZchau a
lTaaZaaaWchau noi
cdVdVYZeachay
WiYYXabadchay #
YXZYaeZZgchay .
XfaaaaaaXchay ban
YZYhaaZaachay duoc
TlZYaabbYchay grab
kUaYabaaYchay quang
SkaaZaaaYchay ship
VkaeYZaYVchay xe
hYYeTYXYhche
gZaacYaYXche $
ThXZZZXZjche do
fZYaVYYZichea*
WWYabaZaicheaper
YecXYbUfachec*
adcXWeUebcheck
gcYZXfbZVcheck #
ekYaUZbYXcheck $
baWYhbbaWcheck .
ZUXXaYbihcheck in
gaYZXYZYfchee*
dWZZZZZYjcheers
iWaaZaaZXcheese
gXaaZaaaYcheese $
gVXefXYZYchem*
gVYYfbZaYchemist
iWaaZZaaYchemist $
lRbaaabaWchen $
YdZgZaZaYchen*
YdZgZZZaYchenh
YiYaXWeYcchep
ZhZaXcbaWcheq*
ZfYZYcbaYcheque
UhaaZaaaacheque $
baWXdfXVfchet
gVZahZaZWchet $
eWZaYgabYchet .
UbecbXdYachi
YedeUaZaYchi #
hdXXZcXaZchi $
UXaheWfXbchi .
WeZYYbbZfchi @giving money
aaWkaaaaUchi bao
UfZhYbWZbchi cho
VgaZZeZYachi chu
WWYeXccWichi co
dWaXWbXbichi duoc
hWXaWZhZZchi em
bbmXZbXYVchi gi
hWZZZaabZchi hanh
WhbaXaabYchi hoa
ZZZiXgWbWchi hom
ZajVYaZbZchi lon
gVZdXbabYchi may
baYYaZkYWchi minh
YagZXcZaZchi muc
aahXaaXaZchi nhung
iSXkYZYaXchi phi
iWaaaaZbXchi quy
YaWjZaabXchi thang
jSWWeeabYchi thu
hWhVcZYaVchi tiet
bUjhVYZZYchi tieu
TfbXWaaahchi tinh
TjaaZaaaZchi tra
aaXaVaigWchi tu
aYUiaaaaZchi tuan
abXXaaiaXchi tui
ceXXaWfZbchia
WWWeZacbfchia @asking
iXaaZZabXchia @giving money
WgaZZabaZchia @wages and income
iWaaZZabXchia cho
YaZadYgYXchia doi
lSbbVaaaZchia khoa
WgYZaaaaZchia moi
haaaYZYaXchia ra
mSYYXZhZXchia tien
gaaZaaaaVchic*
afZaXdaaVchich ngua
jUaabZaaXchicken
fXaaZaaaZchicken $
WaWjZaabachiem
ZaXfaaaaZchiem @asking
aaWgZaaaZchiem bao
XaYhZaabYchiem may
chbbVZYbVchiet
dgbbVZYbWchiet khau
cZXabYYZfchieu
VYZaZabbhchieu #
hZbbaaabSchieu $
gYaZYaabachieu .
cVaXgZYZechieu nay
aeYcdZZaVchil*
VgaaaaaaZchild benefit
kVaaZaaaVchim
jVaaZaaaWchim $
UfYddYYZdchin
ZZWehWdWachin*
aWXfiXaYachinh
YaZZfaaaYchinh ngay
TYbajbbbXchinh tien
VgZaZdaaZchippy
iTaaYcaaZchips
gWaaaZaaZchips $
jXYaWcaZYchir*
jXYaWcaZYchiropodist
hXYZSgXYhchiu
cWZZXaYZkchiu .
gWXZYabaechiều
YoZZXYZaVcho $
ZZaXdbgZWcho @asking
ZaaXaYZZicho app
gUbaXgZaXcho bac
iUacZbYaWcho ban
dfbXRabbacho be
hYZZaYZaacho bo
iUYaccaZXcho cai
gYZZYaaaZcho chau
fWbXUcdYdcho chu
YZkWZZabYcho coi
iabeTZZaXcho con
kVaaZXbZZcho cu
hWaaXaaaZcho cun
kUZaaaabXcho dai
ZWYYhfZaYcho do
WfdadXaaWcho dong
XaXaVZgiYcho dung
eaZaYfXWbcho em
UjaaZaaaYcho hang
hVaaaaaaXcho hoa
jUZbWaaZbcho hung
geabVXabWcho khach
YaWajUcaacho khoan
bUZbWZbajcho lan
XgaZXdbbXcho luon
adfaVbXaYcho ma
iUZYYaaadcho may
kScgVbXZZcho me
jPYfYYaadcho meo
RjdaVcXZbcho minh
hVdZYaaaZcho mua
TmYZVdfbUcho muon
UgZeaaaaYcho my
gXbaYZbaYcho na
iUaaaaaaYcho nam
YaZWaZoaUcho nao
iUZZaaaaacho ngoai
gXXZaabbZcho ngoi
UgaaYXaafcho nguoi
VfabWaaZecho nha
gYZZaZaaYcho nho
fYYXZZZZfcho noi
cYXaWZaaicho ong
jVaaYaabYcho phien
hXaZXaXbdcho phong
gWZdYZbaXcho quan
TibfZZZbUcho t
XYfWfaZbZcho tang
hYaZZZabXcho thang
QhaaaZaZecho them
eWaaYgaaWcho thieu
hVaaYabaYcho tho
RoYeYXaaYcho thue
TneXYZabUcho tien
VZZXeZcafcho toi
YWjZYaabXcho tuan
cTiXbZUXicho tui
XYWZmaYbZcho vao
VcbedXXYdcho vay
gSbXdYYafcho vo
aXldYZWaXcho xem
iWaaYaaaXchoc*
hWaaZaaaYchocolate
hWaaZaaaYchocolate $
iWabYabbWchoi $
ZcbYfbYXYchoi .
aaZbXaZgXchoi thoi
gWaaZaaaZchoir subs
cbZaVabXgchon*
mRaaZaaaXchong $
fVaaabaaZchong dia
TiaaaaaaYchong dua
TjaaYdaaWchong tra
VcYZYZZZjchop*
VcZZYZaZichopper
WnXYXaZbYchot
UkbZabbaVchot loi
VhXZYXaZhchot so
YfaaaaaaXchristening
TdcWZaZZjchristmas .
Sjaaaaaaachristmas bonus
WbaYhaZZachu
gYaZbZaaYchu $
RTcYmacZechu .
agZZWcdaUchu @health and units
YWYZiabaZchu @travel
UhZfZaZaXchu cap
VkZZdYXaYchu cho
VhaaWcaaZchu hang
ZYaZhcaZXchu hong
ZXYZhabZZchu k
abYbgWaZachu khoan
UaaanYZZXchu khong
YaaafZZaZchu ko
YYZbiZZZZchu lai
VkZaTibZVchu nha
WkdWZaYZYchu nhat
ZZWaZZgbcchu nho
XgXZcbaaYchu tra
kRaaWZYagchu tro
eZfYYdYZVchu tung
WOhfXdYbfchua
UahnYWVYachua .
XYcZXcfZachua cho
TZWXagbaichua dong
XWUYddZgechua dua
ZeZZhaVfTchua dung
ebbZXXUkVchua ghi
XZZaahaZZchua lay
ZUXYZfYZlchua nhan
WblVbYabXchua nhi
YanVaZZbWchua ta
XfaZXZbadchua tinh
XTcYWgaWmchua tra
YbiYbaXaXchua vay
XecWZZYZfchua*
aadWZYYZfchuan bi
iUaaZaaaYchuc $
WaaZaaZbgchuc bot
YYZYZaaaichuc mung
iVbbZYbbXchuc trung
XhVYYhdZWchuc*
gWWYXhcZXchuck
WXZYYeYYlchui
gVaaYZhZXchung #
XhaaXZabYchung $
ZYYgZebaUchung @asking
iVZaXcZbXchung @giving money
oUaZWbYcWchung chi
UpZaXZZbWchung khoan
fdYZYgXYXchuo*
jWXaYdaaWchuoc
cfaaYZZaWchuoi
XhaaZYXZdchuong
YhbaYbbbTchuong #
dWaabfZZWchuot
YeZYVbfaZchup
XcbaXgZbYchup ky
ZgZXcaYYachuy*
ZhZXdaYYachuyen
XhZZTWbaichuyen $
aZZfZcaaWchuyen @places
WhbbZaaZXchuyen @wishing and planning
RpbaWbaaWchuyen can
jcZZWbbbSchuyen cho
XYcYfabaYchuyen da
jbWZdWZbWchuyen khoan
WgaaYaaaachuyen lai
XeZZhaYbVchuyen qua
UfXaeYZZdchuyen sang
hYeZYaaaVchuyen tien
WgbbZbaZXchuyên
WfedVbZZYchuyến
aaYZZZaYgchuyện
WgaaZaaaYchuồng
hVZbZZbaachuộc
gVXeZbaaYchành
bZZZZZYYjchào
dXZZXYZahchán
fYbZZbaaWcháo
eVZZZXZgbcháy
gWabYaaaZchân
VfaaaZdaWchép
fWaaYaaaachìa
YXZdgaZaYchính
hYaaZZZZachùa
YZXYabXbichúc
UQggZbYbechưa
aYaaaaWagchậm
kVaaZabaVchậu
aWZZZaaZichắc
VeZYaaZagchế
fVWVZZhXfchỉ
aWZZgYbYdchỉnh
XbZYfYYccchị
fWaaaaaaYchống
ZiZZYYZcYchốt
gVZaaaaaachổi
gVXaXZdcbchỗ
VUaakaaacchứ
XgaZZaaaZchức
haZZZZcaVchứng
ZYaZZbZZhchửi
fWaadaaaYcide*
dUZcgaaaVciga*
eVZceaaaXcigarettes
iYZaYabaWcine*
iYZaZaaaWcinema
hXZaZaaaZcinema $
iWaaWZZabcirc*
iWaaWaZaccircle
dcXYgbZaTcity
aiaZVbaaXck
WkabZZaaUck $
qOaaYabbXck cho
SggYebZZWck dua
ehYZWabZXck lai
TjZZZZbback tien
deaaYZbbUclass $
ddWcZiUXYclea*
abWWTgZZjclean
XhbbXZbbXclean #
dSdYdeaaWcleaner
kSaaZYbaZcleaner $
WWfYiaabWcleaner .
kTaaYZbbZcleaners
hZddXXZaWcleaning
gWaaZaaaZcleaning $
efShWkVWVclear
SobXYZbbYcleared
WgaaaaaaYcleared $
ZjYbYYbbVclient paid
eYdYZafZUclients
gXaaZaaaYclim*
hXaaYaaaYclimbing
fXZaZaaaaclin*
bdXZUZZahclip
jWaaYaaaYclip*
iWaaYaaaYclippers
hbbbWYaZZcloa*
habbWYaZZcloakroom
fTYebZXZecloc*
agUbVWVkcclos*
dbVcWXVlaclose
YiaYZbbYXclose $
UkYYYYaZfclosed
YbZXZZaagclot*
YcZYZZaagclothes
fdZdWZYaWclub
gVaaaaaaYclub #
hZaaXaabYclub $
WhaZaZbaaclub*
UfZaeZaaYclut*
dfbbaaaaPcm $
hTXjdYaYWcn
YVVXjeYZgco #
edWWjYYWZco $
TVXWngYXfco .
VbhgVYbYaco @asking
aaZYaZYafco @bills phone and internet
WZdXYcfYdco @buying
TfYffZYcUco @family
cbiWWceZTco @giving money
abbZXbXYfco @groceries
egYaWZYbYco @health and units
XaXaYYfagco @household things
UiZbZYaeYco @people and firms that pay
XgeVZZdaYco @receiving money
agVeWXfaXco @times and dates
YgYWXceYcco @wages and income
ZdcWZZjZTco @wishing and planning
XabYXbVbjco ai
YaYZfdZdVco ba
daYYYZVegco ban
aaYZaahaWco cach
aZeYcZeaVco cai
abXZaZmWXco can
ceXaWhZZXco cho
VnhaWWYbVco chu
cSZaYZgbeco dat
eeaaeYXaUco dau
aXXYbakcVco doc
YXcafddYUco dung
ZalWVZYbbco ghi
ZajTWfUhWco gi
XfYaVcaZeco giao
cYaZXagaXco hieu
jXbaYabbUco hon
UfaaeaXZaco huong
UiZbZYaeXco khach
ccoTXdRbYco khoan
cVdZfZZbWco lan
aZXiaaZaWco lo
XgYWXceYbco luong
ZaYaZahdVco luu
ZaYZbYjbUco mat
YbaXZgXZdco mua
aaWjbaXbUco nao
WZabZYXakco nen
VkYXYZYbfco nguoi
YZhXYZibUco nhap
ZaZfaaaaWco nhieu
aabXaagZXco nhung
UiaaYdaaWco ong
bbaaWYgWcco phai
hacaXaYaWco phieu
aWZWWZiahco the
YgZeXYaaXco thue
bcbYXZiZUco tu
RkZaebYbXco tuc
aaUZaajaYco xem
baaXaakaRco xuat
jYaaXYaaYcoach
iWXfZZZZXcoal
gcZZYZaaWcoat
gVZZeaaaXcoat $
ffcZXbZbScoc
lQaaaZaaacoc cho
kTaaabaaVcoc nha
VhaaaXaeXcoc vuon
geZaWaZZYcocktails
XdYZZWaahcod
WfXXaYYYlcode
YVYYYZaancode #
dbaadbaaScoffee $
bUYaUiZYicoffee .
iVaaZaaaYcoffee and
WZaZXZaajcoffee is
WaaahaaaXcoffee to
hVaacYaaXcoffee with
dVhgbYYaTcoffees
fVZYdabbYcoffees $
dWaiXaYaYcoffees .
ZYoXZbVZYcoi
ZYnXZXXaZcoi .
gYYafZaYXcoi boi
abgWaaabXcoi bua
gWcaWXbbccoi cai
YbjUaaZaZcoi chi
XbiaaZXbYcoi gium
aaiVaZbbXcoi het
YXgcYZdcVcoi lai
YYlWZbZbYcoi tien
cfYZYgZYVcoin
hWaaYaaaZcoke $
gWaZbYaaZcold
hfXeWaYZVcoll*
hVaZYdaZZcollect
chZZZXZaXcollected
kYYZYaZbYcollection
hYZZYaZbZcollection for
dcYZWZZafcolo*
cUaaXaZagcolour $
gaXVbcZZbcom
XhYaeYaZXcom #
gVaaZaaaZcom cho
WbWUbZZYpcom chua
aWbbgaabWcom hen
XZbbWhbYacom hop
gYaaYZaaacom nieu
iVaaYZaaZcom tam
gaaZZaabWcom thang
cfaaZXabWcom trua
hXaZXaabYcom tu
pSacWaZZWcomb*
acedVcUVfcome
XXYZYfYaicome .
aSXZXZdbmcome*
WWXZXZdbmcomes
gTXXcdXdbcomi*
UWYXddZfgcoming
fbYfVXnWQcomm*
XZWYaapYYcommands
dgXgYaWZWcommission
OqaXbaXaZcommission $
fdYiWZXYVcomp*
ZZUmaaYbXcompare
ZbWiZaXbZcompared
ZbWiZaXbZcompared to
WgaaZaaaZcompensation
hVZWaagZYcomputer
XbYVZZaalcon #
bXZWmXaZacon $
TXdbZacafcon .
baZfZbeaScon @asking
YgaXZebZWcon ban
baahYahaNcon bao
iZbZaZaaVcon bo
ScacZXaZicon cho
XiaYXeYaWcon dau
gZdYXYbaXcon di
dfaaXaabUcon do
XeZiZaZaUcon du
YWZbWZZdhcon dung
WcZXaaabgcon duoc
cfYbWZZaacon gai
hUaaYZbbbcon hoc
cfXhXZZaUcon lai
XhYaXZbaacon lan
aaagZZZaXcon loi
aZafYaaaWcon may
UiZdZeYZUcon meo
dWjYaXabWcon mua
bZXoXaXaVcon nhieu
QQZYhaaaqcon no
WbachZaaUcon nuoc
aXZcWaabgcon phai
gXdZXabZZcon thang
hXaZZaabWcon thi
TVbYVacbocon thieu
jWYlXZWZVcon tien
baaXZaYagcon trai
iWaaXaaaXcon xe
cbaaYgaaWconcert $
iYaaaXaaVconcert ticket
dVaZfaaZZcondo fees
dfZaXaaaVcone*
iVXYTYlWdconf*
jYabZZZaVconference
YhZYVZabccong #
eibYYZbbRcong $
eTZXbZaajcong .
XcahYZaaXcong @giving money
UhcZZaaaZcong @times and dates
XXZZhYaZfcong @wishing and planning
aaahaaZaVcong bao
eWbZgZaaWcong cat
XcagYZabXcong cho
haaYXaabXcong doan
mVbZXYbZZcong duc
lRaaXabbZcong hai
hYXZYbccXcong hom
gUXjWbaaWcong lai
ZfabZZbZXcong may
agbYVbbbXcong nhat
ZaZgaaZZXcong nhieu
eUeZeZYZZcong no
kSbaYbbbWcong so
UhcZZaaaZcong thang
VZaaiaaZZcong them
ZiaaWbbbUcong tho
cfaZXaaaXcong truong
ZdgTVcZaecong ty
aZYZZaYaiconn*
aZYZYaYaiconnect
aZZZYaaZgconnect my
hcYZXZZZYcons*
VjZZZaaaYconservatory
iXWZZaYZecont*
XaZaZaaagcontact
ThZbZaYaecontract
iZaaWZaaXcontribution
mTaaYaaaXcontribution $
fUZZVbaagconv*
jUaaZabaYconvention
VYZaWbaalconvert
jWYYXZXZgcook*
gbZaZaaaXcookies
gaZaZZaaXcookies .
iWaaYaaaYcool*
kVdZXaaaWcopa*
jVdZXaaaWcopay
hXZaZaaaYcopay $
jXZbZaaaWcopi*
hcaaYYaaXcopp*
YWaZgabaacorn
VjYaeaZaVcorp*
TdaalYdZUcorr*
XZZajYdZWcorrect
YZaafZaaZcorrect it
ZaZZfZZZacorrect the
VcaajaZZVcorrection
daXfbYZZXcors*
iUdaZYZZZcos
kQVjZZWabcost
mUaZZabaVcost $
ZaVcabWagcost .
lTXhYaXbVcost me
dYXhZZbbWcost of
aZVhbaabYcost us
aXcgWXZZfcost*
jVfWZaaZXcostco
hXZaZaaaZcostco $
SXbiYYZaicosts
XbZXXZabkcosts #
bjYXXZbbXcoug*
gVaaZaaaZcough
gWaaZaaaZcough syrup
XkYYYabbXcoughed
YkYYYabbXcoughed @repairs and services
XkZYYabbXcoughed up
XYZegcWYbcould
abdfZZZZWcould i
bhZaXZabWcouldnt
abXUggeaTcoun*
ZhfXVZZaacouncil
hWcYYaaaZcouncil @insurance taxes and fees
gYcZYaaaZcouncil tax
XZXXdgcYccount
TbZZleaZUcounted
aiYZYYZYbcoup*
bgabaZaaUcoupon
iUZaaaaaYcoupons
hcYYXYaaacour*
gVaaZaaaZcourier
jaZaaYaaUcourse
WhaaabbbWcourse #
gaaaYaaaWcourse $
ddZaYfaYVcousin
ddVcTgXXccove*
daZfWfZZUcover
agWaWbYZdcovered
XZaaZgbaYcovered it
hWaaZaabWcow
iWZZYabbXcowo*
iVabYbabWcp
iUZZYdabYcpa
cbhYWYaZZcraf*
bcgYWYaZZcraft
bdYaXXXZhcras*
jYaZXabaXcrat*
gaaZYZaZXcrate
hXabXacbWcream
hXaaYaaaYcream $
aYaagaaaWcreatine
ffYZWZaaYcred*
bgabYaZaWcredit $
nPaaZZaaZcredit card
VlZZYaabXcredited
jWaaYaaaWcrew
faZaXfZYXcrib
gaaaXaaZYcrib $
hXaaZaaaYcric*
fXaaZaaaZcricket
gXaaYaaaacrisps $
hWaaYabaYcroissant
gXaaYabaZcroissant $
acXcbgYYVcros*
hUYdXhZZXcross
iWZdZZZaYcross $
bgaaXaaZXcrown
XciZYZZZYcrui*
XegZYZZZZcruise
kSWYZZZaicrus*
lQYZYZZahcrush
iVaaZaaZYcrypto $
fXZeZaaaXctru*
gXZeZaaaXctruong
fXaaZaZaZctv
YiYZWgaaWcty
WgaaaZaaacty hoan
bhXbaabYVcu
fXaYYYabccu #
gfaaXZaaTcu $
WdZgZYeZWcu .
TUYYhYgafcu @asking
RhaacaabZcu @giving money
TjaaYaabZcu cho
ceXVWaYbicua #
kXaZUaZaacua $
ccccabZaTcua @family
eXYYfXfZXcua @times and dates
cahXabYaVcua ba
cZZZeeZaUcua chi
jUaaWcaaZcua chu
WXfZZhZZZcua co
YgafTdZaVcua con
jTaZZZabZcua hang
bbWajVaZZcua hom
TeYXafZYgcua minh
TgbdfaaZVcua rao
fVXYgWgaXcua thang
ZgZcVWYZfcua toi
WTaiZaZaecua tui
lWaZaaZaWcub
dZZZXYZafcuc
jaaaVaZaXcui
hWaaXaaaZcun
iWaaXaaaZcun $
iYaaWabbWcung $
ZYZaafZZacung .
kWYaZabbVcung chua
hXaaYabbVcung co
XZXZkYZaccung qua
gXaaZaaaZcung ram
TecXfbZZbcuoc
ZbYZUeaaecuoc $
SfdWecXXdcuoi .
nQaaZYbbXcuoi ban
lRfbYYabWcuoi con
TjYaXgZYacuoi cung
fVXZeXZWicuoi di
WZdahYZaWcuoi la
WXWhZaZbfcuoi nam
cUWdWYaakcuoi thang
ZYZbhYbbWcuoi thanh
VfeZYYVagcuoi tuan
hZdZWcZaTcuon
iXaaYaaaXcuon $
QmYcdYaaVcupc*
UjZadYabXcupcake
ThZcbaZaYcupcakes
VgaabaaaZcupcakes $
WgbZYabbZcups
hYaaYaabXcuro*
gYaaYaabXcuroa
bWWXbYjYecurr*
aaXZbbiaWcurrencies
XaaaXbYaicurrency to
gVaaZaaaZcurry
iUaaZaaaYcurtains $
eWZYVbdbdcust*
fXaaaaZaZcustomer $
VgaaaaaaZcustomer paid
hUZZXYaagcut $
VgXXagbbYcut .
WhadYabbVcut @asking
WiXYZaebXcuts
bUeWXWkWgcuu
gWaaaaaaYcuộn
dYZaYaXafcá
XZgcYZaaacác
aaYYYXpYWcách
cZWgaadaVcáo
gYZcYbZaXcát
hWZXYVZefcâu
hVaaZaabZcò
WUXgdYaZicòn
gZYadcZZVcúng
iTcaZZZabcăn
bVZahcZZYcơ
ZZZZaZaYhcười
VdbaecaaWcấy
VdZYYYbhacần
iUaaaaaaXcận
bWaafbaaXcập
gbaaXaaaWcặp
hbaZVbWYdcổ
fRaXXaaakcổng
ZZVgeaZcWcộng
WgaZYZYaecờ
YYYhaaXbccỡ
aYXXZYhYfcứu
fdabXbaZUcửa
gWZZhaaZUd
iWaaYaaaYd $
UWZajcaZdd .
iVaaZaaaYda #
jSXaZbaZdda $
UXTWWbXloda .
fXgYYZZXbda @asking
XgkXYZYaWda @buying
iXaiVYZZWda @giving money
baXfcaaaUda @groceries
WehVYfaaWda @receiving money
cXWXXeaafda @weather and sport results
kVaaXaaaXda banh
fVZfZZabXda bong
iUZaYfbaVda cay
aahXaZZZZda chi
iUZaaaaaYda day
YeZXfdZaVda ga
ZaiUbcZZYda ghi
VaZYfZZbcda khong
gWZaaabcWda mai
VggZZZZaYda mua
YegWYaabYda nhan
aYiWbZZZada nhap
ceeZWbZbUda thue
fadhZYZYSda tra
TiZaZaabZda ve
XhZYdaZZXdad
bgZaVabbYdad $
cfZaWcaaXdad .
UaabfbaaYdad gave
WgaZZbabYdad put
YfaaZYbaXdad sent
WhdaeZXZUdads
UjYbZaabXdads car
dVYWcaXcgdai
dbZaUZaaddai #
naZaSZZaXdai $
XXYYYZaaodai .
kRcacabYZdai ly
beUbXbYZgdam
idZaXZbZUdam $
eYbeaaaZTdam gio
hWaaZZaaYdam ma
XYdlZYZbWdama*
XZdkZYZaWdamage
deVaYZfWadan
eWZYjXeWXdan .
UjaaZaabYdan @travel
YgaaYaZaZdan cuong
UiaaZaabYdan tour
aUYaZebafdanc*
bVZaYabbfdance
ZWXaVVZildang
YZZaYabZgdang $
abaZYZWbgdang @buying
gYaaaaaaVdang @health and units
hXYWaaaZcdang kiem
mWbbaaaaRdang ky
XaaXXaggYdang lai
abZZZUVfjdang nhap
gYhaYYYUbdanh
gWaaXbaZcdanh $
WgWgYdZaXdanh bai
XWXhWabbedanh cho
UYebiYgYTdanh muc
ZWoWXfXYXdanh sach
befYZaUZadao
WiaaZabbVdao #
YhabYabbVdao $
VjaYYbbbYdao han
ZXUgZaVajdao nay
ZdYYVeYYgdap
bYYYXZcYkdark
YZZZZZYYkdark mode
aZaagaaZXdart*
ZZaagaaZXdarts
aeaVVYdWjdat
ZhaaWaaaWdat #
kWZZYbYYadat $
iXaZXaaaYdat .
UjabaabbWdat banh
dddaZaaaSdat coc
VXaXYbhafdat han
WXaZYbabjdat muc
XZbbXZbWidat qua
gWZYZaYYhdata
eYbcfXfWSdate
UhdbdZcWVdate .
ZZZahaabWdate of
abZWabhaXdate on
ZaYYiaabXdate to
aWeYZafaYdates
aaZcYYfdUdau
faaaUfXZadau #
diZYbZYZWdau $
ZXZZTZmlSdau .
YYiWeWeZXdau @asking
cVZZZZbagdau @buying
jWbaYbaZWdau @health and units
acZZZYhZYdau @receiving money
gVZdaaaaWdau an
dWaafaabVdau cho
dYXZcYagXdau co
acYYZZiaXdau duoc
gVZagfYYSdau ghe
WiZZadZaWdau gio
YTabXeaaidau goi
YWYnaZYZadau het
YgXagZZaWdau lay
ZWZaabYbhdau lung
fXfXaZaZXdau may
dUaadaaaadau moi
fUZZZaYaidau mua
WddiaaXZUdau nam
fYaaXaaaadau nanh
YYYZldZaVdau phai
YYabZaXZgdau ra
XZfhZeXYVdau roi
ccdeZaYZTdau thang
aeXYYgYaZdau tien
dUYYhZhXWdau tu
aagWbaYaYdau tuan
gXXZXcYccdaug*
WbYcZYZchdaughter .
gWaaYaaabdaughters
WgYZcYZYddave
WhbbXZbaYdave @giving money
fYaaZaaaXdavi*
ZdYZWZaZgday
YgbZYYYYdday #
hfYZZYabTday $
ZZfWXXdUkday .
fbaYaaZbWday binh
gYaaYaabWday curoa
ccWfYfWaVday dan
bXZabYjaUday duoc
RlZeZZZaXday kem
jVZaacaaVday khang
YXhYeaZbWday nhat
hVZZYcaaZday pass
XiaZZbbbVday rate
WdZjYaZbWday them
iWZZXabbZdayc*
iVaaXabbZdaycare
hVaaZaaaYdaycare $
hYZacbbaSdays $
haXdTYZYfdays .
cVhWadaaXdays in
WYZZhabbYdays so
OoUeWWkZadc
TiXcZZZbcdc #
SuaZWXabVdc $
XcYgZYgaVdc @asking
aZZfaaaaWdc bao
cWWbYYlaZdc k
bXafabXbYdc nhieu
XbTVeYdhbde
gXYaiYaWWde $
dVeafZZZWde .
aYXUYZjgZde @asking
WeaaaiYXXde @games music and films
TkZaZbbaXde @giving money
eWaZbcXiVde @times and dates
aaYZZabgXde @wishing and planning
aZZaVcXfede chu
gSYaYabZfde danh
aabZWZhZZde doi
SlabbfZVXde lai
aaXZaafZZde lam
ZZaaYaZkWde lat
YaaaWZZlWde mai
aZXaaZWgede minh
abbaXZZlTde sau
WZbaYaYYlde thuong
XeaaajYXXde trong
YZbZjaYYZde vao
aYZVZaiZdde xem
ViXYXYabgdead
YaXYYYaZmdead*
YZXYZZaZmdeadline
aaaXYaZafdeadline #
iWZZXdaaYdeal
hWaaYZaaZdeal $
QkXfVYYaideal*
cadgYVXXbdece*
TcdhaWYZbdecember
ZaaaXZaagdeep
acZaVZaahdegr*
adYZWZZZhdegrees
ZfaaXabbXdegrees .
XXZaaabbhdegrees in
WZXbXqaWZdel
aZZaZgaYZdel cai
RhYZXeZZfdela*
TkZZXfaaYdelay
UXWZVrdXcdele*
VXXZWocXcdelete
VXZcakaZYdelete $
ZaWZWgjYWdelete .
aaXZahZYYdelete all
aZaZafZZZdelete both
aaXaafZZZdelete everything
aYZbXhacWdelete it
ZZYZcWXYldelete my
aZbbYjZVYdelete that
YZXaYjbaXdelete the
bbYZaiYXYdelete this
bXZaXaZbgdelivered
WidaYaaaVdeliveries
XjZaYbbbWdeliveries $
WgedXYaaXdeliveroo
gXYZbZaZadelivery
gXaaZaaaYdelivery $
RgZaeZZZddem #
gfaaVaaaUdem $
jVaaVZZaddem .
fedbYZYZTden
eXgfYYXaWden #
ghZaUcZaUden $
TjaaaaaaYden bu
jTaaZaaaZden do
ZYYgaaabZden gio
dXZaXZZahden pin
fWUhaaaaZden thang
ZacZYYaYfdentist
hZXadXbcUdentist was
bVUWVjWifdep
cWbaWYaZidep $
hXbbYaaZXdep to
bgcXbYaZXdepo*
ahZaXaaaVdeposit $
SkaaZaaaZdeposit from
hUaaZaaaYdeposit on
kRaaYaaaadeposit to
UhaaZaaaadeposited
TiaaZaaaadeposited $
ZZiWZabbXdeposits
ZgZaZZabWdesk
XhZZfYaZWdete*
VhZZfZaaXdetention
mWZYfYbbRdi #
hVaaeXaaXdi $
MWWYdhajedi .
jWafXZZZXdi @asking
ZVZfYfYXedi @buying
XYZaXeagYdi @correcting
VeeZdfZXVdi @family
bTcbXeZeadi @feelings and greetings
kTaaaZbaWdi @gifts and occasions
YfaYXhaXYdi @giving money
bbdYWXaXgdi @places
WhaaYabaYdi @repairs and services
hUbbcaaaWdi @times and dates
kVbaYbbZYdi @transport
UgaaZeZbYdi @travel
cYZiYaZbXdi @work done for others
ZaaeYgYYXdi a
jUaaYcaZYdi an
fWYZfVZgXdi ban
jSbaZdbaWdi bao
VaZZZZbXldi bo
VYZfZeXZfdi bot
ZaaZZiZXZdi chi
oVeaXYaZTdi cho
ZebYhVeWWdi choi
fYaXafaaWdi chua
bWZXYeaXidi da
hPcYaXbZhdi dam
XeZkZYYZXdi dau
eYXgZZYbYdi dien
YZfXdcYdVdi em
gZfYXbYZYdi hai
UhYcaaaaZdi hat
oReYYZbaVdi hoc
iWaaYXadYdi hoi
YhdYZXaaYdi kham
WeVgYUUfhdi lam
ZZZaahZZYdi me
aacaUdZdZdi nha
gWgXaZZaXdi nhau
aZXbbgaXYdi nhe
gWaaaaaaZdi phuot
iYZaZZZaXdi sieu
TgaZfZaaYdi sua
fYbaYYbaZdi taxi
VXbgYZaXhdi thai
bfaaXWbbZdi tre
YgeYYZaaXdi ut
gYaXVcZZfdia
afabYZbbVdia $
gWZZeaZZXdiap*
XdXabaZXfdiaz
QikaWdYWYdich
TkhXWaaaVdich #
WagaaYabZdich $
baiaaVZYZdich .
ZXhZYebaWdich cuoi
baaiZYZaVdich gan
aagZXaaaXdich hom
jUXbZaaaZdich vu
baWWgeaXadich vua
fXaZbaaaZdict*
gWaZbaaaYdictionary
YgifXYUZVdid
aeVUfZaacdid #
WkUVVYcbjdid $
UjeZaaZZYdid a
aZifaZUbTdid i
fXgXZcXZYdid my
jXbaXbbYWdid not
WfbkYXVbWdid the
ZaXXahZYddidn*
XbXWahZYedidnt
XdXbWZZajdiem
UjbZZabaYdiem $
XVaZaaZajdiem .
jUaaaabaXdiem truong
jTYZXaZbfdien #
dUYYhaaaadien $
jSiVbYXaZdien .
hTYhYabcUdien nuoc
kUZXYbbbYdien t
jUTWZebbedien thang
bhYaXZZcWdiep
nTYZYabaYdiesel $
gVaaZaaaZdiesel to
WhYafZZaWdieu
mPaaZaaaZdieu $
UkabVaabadieu hoa
VfXYZZfgVdiff*
aZbbZZagWdifferent
bVaagZaaYdigi*
eRYacXcbddinh
jXaaYaZaXdinh $
VaZaZaaaidinh mua
gYYafXbbTdinner $
WdXahXZXfdinner .
iVaaYabaXdinner at
hWaaZaaaXdinner for
hVaaaaaaZdinners $
hVZdZZYaZdip
UiaaaaaaZdirect @rent and housing
UhaaaaaaZdirect deposit
WgaaYaaaZdisa*
WgaaYaaaZdisability
aaZaiYZaWdisc*
XWbbiYbbYdiscount
WWabiZbbZdiscount .
ZYjWXeYaYdisp*
ZZjWYaZbZdisplay
aXgXaaabZdisplay all
abYaYXYkYdisr*
abYaYXYlYdisregard
abYaaXZiYdisregard .
abaaYWahZdisregard that
biZdWZZZVdist*
UmaaYaaaXdistribution
UmaaYaaaXdistribution $
ZfaaYaZbYdive
QdicaYYZbdivi*
aXYYababgdivided by
TlZaZaaaYdividend
TlZaZaaaYdividend $
RalgWaaaWdividends
UmWZabbaYdividends $
hUYdZaZaZdiễn
abbZVaYZhdiện
WhaaXaaaYdj
gXdZYaaaXdm
XUXaiYcYgdo #
nZXXbWYZado $
bcVZVbaahdo .
ZZdXVhXYedo @asking
YaaafaZYado @feelings and greetings
jYbXaaabVdo an
abYYbaYiWdo anything
XWgZXeYXfdo ban
agabZbaWXdo bo
ZWdhZZYbZdo chi
UgYeeZXaYdo cho
gYaaYcaaWdo choi
iSabWZZbedo co
Vgaaaaaaado cu
bbYaiWaZYdo cua
baaYhZXaXdo cung
iVhYWgWYXdo dau
bWabVmZXYdo di
WahZXYYZgdo dien
YWabYbZagdo dung
ZaVdYXmYXdo i
abaaaaZfVdo it
baZZZchZVdo ko
ZZfWiWaWado la
fWYgZaWXddo lai
XXZZfYXahdo len
iWabZbbbUdo mat
YXXacYaZjdo my
ZaYaWZWjcdo not
fYZYfXZZbdo qua
YbYbXhZZado ra
bUYdVfZaedo roi
VgaaaaaaZdo si
XYYYXXYgkdo so
abaaZXbfXdo that
gXXdYadaVdo the
abaaVdYgWdo thoi
ZgaacYaaXdo tien
VXYbVaZbpdo toi
YbWYbajaXdo u
XZbWYYjYedo you
hdbYTcZaXdoan
WfeaaYZaXdoan @religion and donations
nQaZZaaaYdoan phi
TeWibbZaXdoan*
UeXiabZaXdoanh
ViZaYaabZdoanh so
WcVjYcaaYdoanh thu
XbhZUYeYcdoc
aaXaacgaXdoc @receiving money
WfgaZaZaVdoc cho
aZVZaejaVdoc duoc
ZajZYZbZXdoc lai
XWaaUaZbmdock
XZPeYYkXidoes
baTibaYbYdoes all
YaXfZafaWdoes the
aZYYabgbYdoes this
WfZZaZXZgdoes*
VfZZbZXZgdoesnt
ZfgWXXYdbdog .
fWdYaaZaZdog groomer
WgfXZaaaZdog sitting
dVaZeabbYdog walker
bdVfYZZabdogs
bWWWfaabfdoi
iWZbXZabbdoi #
XhYZgWZYbdoi $
hVbbZaaaWdoi .
ZXaaXZabgdoi @buying
hbbaXZabUdoi @clothes and shoes
aZYagYZaZdoi @deleting
eZZebcZaTdoi @giving money
aiXaXaYaZdoi @receiving money
XZWZiagaWdoi @savings and investments
cfYbfYZZSdoi @times and dates
nVbaTaaZZdoi binh
bZZfdcYYVdoi cho
WZYYjZgZVdoi danh
dXbbVcaZedoi dep
WjYYXbXagdoi duoc
hXaaVYaXfdoi giay
aaYagXZaZdoi khoan
dUaafeaXXdoi lai
XaZZgYYacdoi len
aXaaXZabfdoi mua
YaZagaabWdoi muc
XWZakabbXdoi ngay
YZbZZaZZgdoi ngon
fZabcZZZWdoi no
dXZZfYYWgdoi qua
ZZYagWeWbdoi sang
YYaYYYgZfdoi so
TjYZXXaahdoi soat
YZYbYXaZldoi ten
WYbbkYbaXdoi thanh
VSZZjZhZadoi tien
iUabYdaaVdoi tra
aZZYeZgZVdoi tu
hWaaYZcaZdoi voi
UgZYVeZnSdoi y
XdXfXbVdddoin*
XdWgWbVdddoing
jfXXXYZZadollar
YVcYfWcXhdollars
WZgZiWWXcdollars .
XYZZYcWcjdollars ?
faZbZaZZXdollars @correcting
YYZaYZZZjdolp*
YZZaYZZZidolphins
ZYeXZfZWddon
XhYaYXZWidon #
XZiZTaYZidon $
XgdXXjWaWdon @asking
VeXgdZaaWdon @times and dates
TVYaZjaXidon hang
chaaYYabTdon nha
iYXbYZabYdon nuoc
lVZbZXbaWdon phong
aaaZhYXXddon vi
XgedddWXSdona*
WhYcedXYVdonate
kUZaXaaaZdonation $
WZhdaaZaWdonations
fcaaZabaUdone $
ddYYYZZYfdone .
chYZYYbaWdong #
caXWWfaYgdong $
ZUVkfaZYZdong .
aaUccaXafdong @asking
gVZZZYaacdong bao
hXYbbabbVdong dien
UjabYZbbXdong goi
YdaZWYbagdong hoc
lPegXZWaWdong hui
ZaSeaaXaidong nao
jXZaYaaaXdong phi
adiVYbaaUdong roi
mRXZWfabYdong thue
eWgVTdaYfdong tien
YXXXTZcqcdont
ZaaaYZYjZdont .
dcXaWfWgWdont @asking
eYZaYUYhcdont @deleting
aaaaaXafYdont @games music and films
ZaZZYYakYdont @savings and investments
ZcdXZfYfTdont @wishing and planning
ZbaaZXYmVdont add
jXaaaaaXXdont ask
ZaaaaZZhXdont bother
bbbbaVYhXdont delete
bbZYaXYjVdont do
hYbbZYbTedont forget
hXaaZaaYYdont judge
YZaYbYcWidont let
ZbZaaXaiXdont log
ZdZbZhZWXdont need
bZZaXaZjXdont put
aaaaaXafYdont record
YaZZYZZkXdont save
ffZdZYYXWdont tell
abXZbbYiUdont want
cfYaWYaYcdoor
WbabaaaXgdoor .
lSaaZabbWdorm
ffeaUXYaXdot
chXZWZZaadot #
aeWYckbWTdoub*
adWYejbWVdouble
YYabVoYaXdouble .
ZbaaXfZZadouble @deleting
ZbaaYfZYbdouble entry
ZbfZcWUZfdown
oTZbWZZcXdown $
hVVfaaWcZdown .
YafXZacaYdown @asking
YYgYcaabZdown as
aajUabYbYdown for
hZYaXabbWdown from
YZiYdYYbYdown the
XVVYgabYkdown to
ZgaaZabaWdown*
WhZbYZbbYdrai*
WhZbYabbYdrain
bdbbZZbbUdraw
ahaaZZaaWdraw*
jVaaYaaaXdren*
kWaaYaaaWdrench
ViaZYZaabdrew
becUaYbYedril*
becUZYbXedrill
iUZbcZbbWdrinks
kVaaVabbYdrinks $
bfZbXZaaXdrinks .
ccYXfafYUdrive
hcZaWaZaXdrive $
gVaaZaaaadriver
gWaaaaaaadriver $
TkabYaaaYdriveway
eUdZfZaaXdriving lessons
XXYZZaZbidriving me
dUaaaZaaddron*
WfWZVfZhZdrop
aZaaYWZkYdrop it
YWZbZkbYZdrop the
lUaaabbZUdropped $
hUbaYabbYdropped a
kbYZXYeYVdrops
ZgZaYcaaWdrummer
fVZaYYZahdry
fWaaZaaaZdry cleaning
cVaaZZabedrye*
dUaaZZabedryer
iWaaaaaaVdryer $
YVpWZZabYds
aYiWaaZaYds chi
aXiYXZabads thu
fcXcVZXiTdt
kVaaYabZXdt $
jUaZYdZYZdt .
VgWgabdVYdu
eaYXagaaUdu #
ZnbZVZbZUdu $
VZWgdWiWadu .
ViaZaaabYdu an
aaZhaaZaVdu bao
bfXhXaXaWdu duoc
fcZeZYZaTdu lich
YYYXageZadu lieu
YYZZafgYXdu mot
chcYYYYcWdua
aWgXXYZZhdua #
XkZZbZaZWdua $
aZXdbbWXgdua @family
iVbaZYaaYdua @giving money
iVaaZXbaadua bo
ZUXffYXZgdua con
YgaaYZbZYdua em
bhZaYZaaWdua lai
WgaaZaaaZdua luong
RneaZaaaTdua minh
fYaaYaZbYdua nho
fcaZYYbbVdua roi
TiZaZabbZdua t
iVZabZaaWdua them
TZdYeZXgcdua tien
hZYbZXbaYdua truoc
iUXZecZZYdua vo
YdaaiWcYWduc
kSaaZZaZaduc $
ZWcbhWYZaduc .
ScZZeaZafduck
VgbZZeaaXdude
bUWXUafbmdue
gYYXabbbadue #
VXaaXbbbidue friday
eWYaXZaagdue on
mVbYXbaaVdues
oXYYYZbaVdues $
ZjaaYYaaVdui
UkabZaabWdui $
agaaZYaaYdui @giving money
agaaZYaaYdui cho
XgaaYaaaXduke*
XgaaYaaaYdukes
XPZbijWcZdum
UUYXjfXgcdum .
WaaaZhaaadum cai
VWWWeWelcdung
iaaZWaeZVdung #
hTZZlYZWYdung $
TWbYeYkkQdung .
ebeYXYlVTdung @asking
WZYZeaWfddung @buying
iaabVZYeWdung @correcting
bbZbXZZfZdung @deleting
RXZYedfXgdung @giving money
ZaabZajWVdung @subscriptions
ZeeaYXXTidung @wishing and planning
ZaabZaiXWdung app
gaaaYXfYWdung cai
ZZbZXZcXhdung chung
aaZbXaYgYdung co
bYZabibXVdung de
bbYbaTYnVdung ghi
YbaaVYYoWdung lai
bbYbZUZjZdung luu
jZabXaaXYdung quen
ZZYbhbZZZdung ra
aaYaaajYUdung sao
bbXZbbjXWdung the
XaabZlZUYdung tinh
afaaXYaaYdung tra
RiYbWZhYbduoc
RmWYZZZagduoc #
RnaZXZZacduoc $
XViWYabXiduoc .
aSbkbaZaXduoc bao
jUadaYabVduoc cai
WiaaaaZbVduoc chia
bWYYZZbYkduoc do
aYXZbajaWduoc gi
hWaZdaaaWduoc giam
QoaaZZaZZduoc hoan
aVZXaYhadduoc hong
XXYZfajZWduoc k
aaZSYZjZeduoc khong
aYYWYXlZdduoc ko
WgaaaaaaYduoc li
ZTckbaZbVduoc may
SkbaaaaaXduoc mung
bVVkabXbcduoc nhieu
bYdVaZgaYduoc nhung
bWYXZdYYkduoc roi
VlbbZZabUduoc tang
ViaZWZXYiduoc thoi
UibaaaaaWduoc thuong
YeaZZagbTduoc tip
SeZbZfdbWduoc tra
XgYaXhYbWduoc vi
dcXfTaYabduon*
dcXeTZYadduong
gWaaaaZaZduong #
eaXiaYaaUduong .
WUaaaZbbjduong huyet
ZYaaaaYafduong ve
XVdhXjZYVdupl*
YVeiZZbbXduplex
ZaZaXkZYWduplicate
abZaYjZYXduplicate .
nUaaYZaaXdut
WiZZbZabWdutc*
YfaaYabbYdutch
XiZYgYYZWduty
gVYdXabZbdành
mTbbYaZaWdây
hVabcZaZXdép
WaZadjaWZdòng
bbZZXamVXdùng
XgaaZaaaZdúi
hVaaaaaaYdĩa
YdajYbUZYdư
eVXjbaZaUdương
cYYZaZaWhdạ
XWaZiaaaadại
QeXfXbeacdạy
eacXccYZVdầu
YfZZYZfaXdẫn
XXaabaZbgdậy
YaYaWfZiWdẹp
YaaabZZYgdễ
gcZaXeYaUdọn
aYaYYZjaYdụ
hVaaaabaYdừa
cZYaWYVrWdừng
bYXZZaYbie
fWaYYababe #
bVXVfaVdke .
WfZXYZbage qua
egfVXXZZXeach
iWabYaabVeach $
alaXUZaaXeach .
VaYbgabbYeach @times and dates
gaZcXZabXeach of
jVYZVaZbdeach way
aaZaVeaWhearlier
efYXTZZcdearly .
XZSlaaWbdearn
aaUhaaaaYearn in
aYYfaaYaaearn more
XcbkUYXZbearn*
ZhZfUZYZYearned
WkZYZabaXearned $
VgaZaaaaZearned .
XZdhZZaaWearnings
lWaaXaaaWearp*
gXbbYYabYeasy*
lUfYYZZaVeat
dYYfZZYaaeating
VhWhaZZaYeats
SiaaaaaaZebay sale
gWaaZcaaXed
UWZZrYdXYedit
aaZYgadXXedit .
abWaiXZaZedit the
mTaaWbZbYedit*
iVabYbZbYedition
iVaaYbaaYeditor
WYcbnXYZWeduc*
WZdamXYZWeducation
WXfXmXYZYeducation .
XcXXbZZZheggs
efaadaabNeggs $
VZZaZaaaieggs .
WYZaYbabieggs are
YZZabXahZeh
gYeWXZaaZeid
YXYahYZZfeigh*
haZfVabaUekip
iXaaYaaaXelde*
hZbYbYXZaelec*
cgXaXabbWelectric $
YafXXZYZhelectric bill
hXabYabaWelectrician
iUWbbZaabelectricity
iXaaXaaaZelectricity token
jTabYaabYeleven $
icZaWZZbWem $
SYfcZddbYem .
YYaZZZYbhem a
XcYeYXXYiem be
iSXdaadZXem lam
kWYYYabbYem mua
jTaaaaaaYem muon
SYZXeXdehem oi
bfZaababTem tra
YjabZYaaVem trai
aYXXXZcZlemai*
aYXYYZaZlemail
WiXZXhaZYemba*
VhXaZdaaXembassy
jWaaXaaaYemer*
jWaaWaaaYemergency
fYaaXaaaZemergency fund
UkaaZZbbXempt*
UjaaZZabYemptied
aYUZgfVgWend
aZXbcdXhUend .
XgYcYYYYfend @asking
VZbbgZaaZend @correcting
aXaaZhaYZend @deleting
fVZeZbZZZend of
bVcXhcaaWende*
bWbYgcaaXended
bWZZgcaaWended @repairs and services
bWZZhcaaXended up
gYaaYaaaXenergy drinks
fZaaZZZaZengagement
eTZZYZYZmengl*
lVZYXZXZgenglish
hVaaaabbXenglish @school and books
XYXgXYXoWenou*
XYXhXYYlWenough
WdcVXdeeWente*
XeaXYYffWenter
jViaXgaTTentr*
WYnWYbeYWentries
ZbjYabVZYentries .
XbkYZYbaWentries for
YZiZYaZaZentries from
mWWdYgZUVentry
lXZbTYaaaentry $
ZbYZfhZWWentry .
hXbbWZbaaentry fee
iaZZXYaZaentry was
faZaYZaaaenvelope
ZfaaZaaaXenvelope $
hTZZaaaacenvelope .
hUZaaaaaZenvelope for
UiaYZaabZenvelopes
UiaaZYabYep
VeYaYnaVXeras*
WYYbYqaWXerase
ZYaaagaXaerase it
YYabZgaZZerase the
XYaabaZbferro*
VdaaVaaaiessa*
WdaaVaaaiessay
XjWZXZaZdetsy
Sjaaaaaaaetsy deposit
SeYbfYYZfeuro
VXYhcZaZdeuro .
aWbYgYeYZeuro*
VWdYgYfZbeuros
YXWXjYgZZeuros .
hVWcYdWYgeven
dccWWZYYgeven*
faXXYZYZievening
VeZYZZZYjevening .
edaaZaabTevening class
YgfXXaabUevenings
dYiXYbWXdever
YeYaZaXafever @receiving money
dUjYVdbXZever*
eZeUXYeZdevery
WfWXYYgbdevery month
eacaaZbZVevery time
dVlcWfXYSeverything
VaXgafYZZeverything .
ZaiWZdXbYeverything @asking
ZagXYdYbZeverything i
VffZZbZZYeverything in
XagYaZaaYeverything over
VfdYWXaafex
fZZaYZcaXex .
TiaaaZaaZex paid
YhYYZZebWexac*
cdXYVYZZiexam
mUaaYaaaVexam $
jUbbYaabWexam fee
WgZWVWqWaexam*
ZZZXZZmYXexample
UhdYXZXafexams
hSXUXfcZhexce*
ZXWWYhbZiexcel
ZaZZaYUZmexcel .
hXYXYaWahexch*
hWYXYaWahexchange
ZbYWabWaiexchange rate
cZXYXYWpXexit
YSlgYZcVZexpe*
fUabdeeXTexpense
iYWbYddYVexpense .
SYkfWXeXZexpenses
WZjbZXgYWexpenses .
eVTkXZWagexpensive
ZZXgYYYagexpensive .
acXXZamXWexpl*
abYYZamXWexplain
ZZYYZZdZhexpo*
aaZZaaYZfexport this
YbYYaZZagexport to
iWaaYaaaZexte*
YkXaXdZZWextr*
XlXbYdZaTextra
WhZYZeaaXextra $
UkZababbWextra @times and dates
hXabYYZbZeye
fZabZZZaYeye @deleting
hXaaWbaaZeyeb*
gYadXaZaXfabr*
fYadXaZaXfabric
fWaaZbaaZface paint
hXZaZaaaYface*
hWZaZaaaXfacebook
kVaaZaaaVfair $
eTaafaaaXfair table
dfZZYcaaUfairy
kSaaaZaaYfairy $
bgYdYZZaXfami*
gXaaYaaaZfamily $
gdZbZaaZUfan
UcefVXaZdfar
WXgdYZWZffar .
ZZafaaZbWfar @times and dates
acgWaaabVfare*
iVaZYabbYfarm
hUgXYbaaXfarr*
hVgXXaaaXfarrier
gZWaUXYYnfast
afaaYZZbYfather
kYZZYZZaXfb
ZfaZZYaaZfb $
WgaaaaaaZfd
eVafYYYXgfeb
YYcgaZZZYfeb .
YZgdZZXaXfebr*
ZZgcZaXbXfebruary
ZZgeZZXaXfebruary .
XgZZYZZZdfed
hXaaXabbXfee #
ebZadaaZUfee $
YbZagbaaWfee .
iUaaXabbafee at
UhZaZaabZfee from
jUaaYaaaZfeed $
hVeecYXYVfees
iUcfWZYaXfees .
XXYaaaaaifeet
fUaZWXaYlfell
fWaZWVaZlfell off
WgaadYaaYfella
hWaaZaaaYfelt
bZZaXZZaffenc*
bZZaXZaaffence
cVdYcbZZcferr*
iYZaXZaaYferry $
WZYafcaaZferry was
bdeaYcaYVfest*
YXaZYaaahfeve*
YWaZYaaaifever
VYaZaaaaifever .
XZaagaaZZfift*
WZabgaaZZfifty
WZabgaaZZfifty .
YWZYYZbdifigu*
XWZYYZbehfigure
YZVXfVhaffile
ZZXXZYfagfile excel
kTZabfaZUfill*
iUZacfZZUfilled
gWaaZaaaYfilled the
hUZZZYaaefilm
fXaaYabbYfilm $
ggiXUZZaUfilt*
lUhXWaZaWfilter
kUZaXbabZfilter $
ZiVZZWcbcfina*
bjWYWXaZefinally
YgaaZaaaWfinally $
ZjYZYXbcWfinally @giving money
YZYZgafZXfinancial
YZYXgagZXfinancial freedom
VVnWWYhZafind
VXjaWcYaefind $
nRbbWabaWfine $
YWZbgYbfVfine .
eVgcYZZaXfine*
YZgbZZZaXfines
hVWZcYZYhfing*
eVYZdYZZefingers
ZXeZfZaZXfinish
VhWYXXZfgfinished
kVaaXdaZXfire*
jWZaXdaZXfirewood
UadYXZZgefirst .
ZhaaXabbWfirst @wages and income
hWaaYaaaYfirst aid
iUXeZaaaYfirst half
fWaaZZbbZfirst one
gYZZacaaWfish
ZfaaZaaaXfish $
fXaaaaaaYfitted .
eUaacaaaafitting
WadZkZbYVfix
aZaZYafZYfix a
aZZafYabZfix the
bjaaUaZaXfixe*
chaaUaZZZfixed
WgbbZaaaZfixed a
jUaaXaaacfixed the
XiWeWYaZdflas*
ViWfXZbaZflash
UeYYZcZZgflat #
YjZaXZcaVflat*
XiaaZaaZXflatmate
aZWZdaYZgflig*
YaYYcaZZhflight
gYXYdbZZYflight to
UgaacYaaZflip*
cbZZWZZZffloo*
UhaaYaaacfloor .
gZYXabbbXflor*
gZYXabbbYflorist
fVXdeYZZaflou*
fUXedYZZaflour
gXaaYaaaZflour $
SfWjgZZZVflow
eXZZfdZYWflow*
dXZZgdZYWflowers
eVaaYeaaYflowers $
ZbZafZaaYflowers .
gWaaYZaaZflowers for
jWaaYaaaXflye*
hYaaYaaaXflyers
fZZaZaaaYflyers $
gXYZfYaaXfoam
WjZZZabaYfocu*
WjZZZabaYfocus
WhaaZaaaWfocus group
bYfdYbXXYfood
cUaabdbaZfood $
WbbbZZaZffood .
jWWaaZbbZfood for
fWYaZZZaefoot
hcZaYaaaUfoot*
fdZaXYZZbfor
fbbbTXZZffor #
XYeTZaoaVfor .
hVZaYaaaafor @alcohol and going out
fZYaZZYYffor @asking
ZcadUbWaffor @car fuel and parts
UddVYcYahfor @clothes and shoes
dZeYfZYZVfor @family
XgaaYdaaXfor @friends and flatmates
YWZaagbbafor @games music and films
fZdaTeWZcfor @meals and snacks
UiZaZYaadfor @people and firms that pay
bYYadXZXgfor @places
ZdYagWaYcfor @school and books
gXZcaaaZXfor @travel
aXWgaafaWfor @wages and income
gWgYdaXYXfor @wishing and planning
iWabbYZaVfor @work done for others
edVYTYedcfor a
kTYaYZbXefor all
fdYaXZabYfor both
fYZaaaaaYfor bus
hUdYZaabYfor dad
XZXaYYbaifor dinner
fVbXXaabdfor flat
WbbdbVYaffor food
YWaaadYZhfor free
hVaZZaaaZfor gen
UkaaaaaaVfor her
aZgXaaabXfor in
UiYZZYYYjfor it
fVXgYaaaZfor july
dXcfYaZZXfor june
TgSbgZgZXfor last
gXfYUhZZVfor lunch
VgZdfYYZWfor march
fWfZdaXZWfor may
cgUdXXaYdfor me
UlaaWbbbWfor mrs
eVZaiXaaYfor mum
cYedTXZeafor my
WfYXaabbbfor new
YbZbXabWgfor nothing
VYWZZfZibfor now
haZdWbabVfor october
jVZZYZebXfor one
eaYfXaYaWfor petrol
YaXhZaabYfor q
WeYZXaaagfor rent
iUbVZaZbdfor saturday
VgcWYcYacfor shoes
aZYcdWYXifor that
hVaaaaaaYfor tom
YYaagbbaWfor unit
hUabaZaaafor work
cbVXYWXmcforg*
bXXZWXXmdforget
YaaaYXZahforget .
ZaabZWajVforget it
ZbZaYXakVforget that
YYZbYfbUfforget the
XfbaYZeZXforgot .
WYbbgbZZZforgot a
fVXhYabaXform
aUXYeYhacform*
bVabgaaaXformula
fYaaYaaaZformula $
feYZYaZaWfort*
VgZaaabaZfostering
VfaaaabaZfostering @benefits and allowances
WfaaaaaaZfostering @wages and income
WfZaaaaaZfostering allowance
UfXYcdYfXfoun*
UeXYdcYfYfound
XkZaZabaVfound $
VcZZfYZYefound a
geXYXYaaZfour
cfaZXaabWfpt $
bYYchYaaWfrancs
cdUWUgeWffree
fcWYUddWefree .
gXbbXYbbZfree but
YZYXgagZXfreedom
YZZYfafZXfreedom .
RmYfYaYaYfreelance
TlbaYbXaZfreelance $
WfYaaaZYffri
VccdgaUYbfrid*
UddYfbUYefriday
UdYYdZaaffriday $
aVfVbeUYjfriday .
VgccYabbVfriday night
YeVgecZZSfridays
faYZVcbdXfrie*
dXYZXZbfbfriend .
gXaaZZaaafries
VgfbYaYYZfrom
WhdXdbXZXfrom @family
cfZZXaabYfrom @places
XgZcYaabYfrom @rent and housing
YcWfaaYbZfrom @school and books
UedbYYZZefrom @shops and brands
ZTbacgcXZfrom @times and dates
XhgWYYZaZfrom @wishing and planning
WgYfaaYaXfrom @work done for others
YZhVYYabefrom april
UiZaZaaaZfrom aunt
VeWahZabYfrom dad
VdXdZZaadfrom ebay
VgYcZaaaYfrom flat
YYfXbZaabfrom may
jTXZaXdacfrom me
WhcXaaaaXfrom mom
XYbZbfZaYfrom monday
UgYabZaacfrom mum
UnZZYcdaSfrom my
gVZXcZXYhfrom now
aZYZXaaagfrom september
WgZaaaaaZfrom side
XWWaidbbZfrom sunday
WfeYYaaaZfrom tenant
YegcYYZZXfrom the
YhXbZabbYfrom them
YZWgceaaUfrom today
UjYaaaaaYfrom work
bgZZYaaaXfron*
afZZYaaaXfront
hWZZabaaYfront $
gXaZcZabVfry
fVaaYaaadft
bdagbYYYUfuel
lUZZYaaaYfuel $
iVaZZaaaYfuel for
TjaZaaaaafuel payment
ZmYYWYcZXfull
WjbaZaZaXfull set
bZXjgXYXWfun
YZXghZZYXfun .
icYZYXaaXfund
jUaaZaaaXfund $
kWaZWaaaXfund .
eZWcXYZaffune*
dbYZXYaagfuneral
ZaZaaaZYgfunn*
ZaZaZaZYgfunny
WYXffZZZbfurn*
UZXgfZaZbfurniture
gXZZXZaacg
jZaaXaaaUg $
eaaZdeZaSga
ccfYcXaZVga #
gaZZWbaaYga $
TXaYhZaafga doi
gWaaZbaaaga giuong
cUaafZbbYga ran
aiYYVZYadgac
XgZZWnZXUgach
chYaVbZaYgai
XgaZZaaaYgai $
VjZZYeZaYgai tra
fVaaYbaaagallon
faVgYZYZbgame
gZZYXZZadgame $
gWdbaYYaYgame .
aeiYYZZYXgame*
ZekXYZYYXgames
WXfbdWYadgan day
XZhdcdWZVgan nhat
kSaaZaaaZgang
jTaaZaaaZgang tay
gbaaXaabWganh
cbZZWYZZfgao
jXbbXZbaVgao #
aYabfaaaVgao st
gYWXcWYYkgap
agfYXZaaVgara*
bgeXYZaaVgarage
YfYbYbaaZgarage $
gWaaZaaaYgardener
hWaaZaaaZgardener $
eYbfXYXZagas
gWZaaaaaagas and
VhZZWYZYjgate
eTaaXaabfgate #
YVabYaaZkgate $
VlbYVfZaXgau
jSbYYgaaXgau bong
acYagXaZXgave $
bgYaXZaaYgave back
lUZbXZbbYgave her
jUaaXcaaYgave him
OlcYcbaaYgave me
hVaaZbaaZgave my
QobbXYbbYgave us
eiZYXYabVgay
gcaaYaaaSgb
gdaaXaaaUgb $
YZuUZZZZSgd
XYcdfZabVgear
iUZZXYaZfgel
mUaaYaaZXgel $
bVaagbaaXgen
gaZZXdaaWgene*
YVbUUgccgget
YZabZZYZiget $
ZbaVbbYafget a
ababaZhYVget it
aVaYZZabiget paid
ZWYaZifZWget rid
ZXZaaibZYget shot
bYZYXfZZdget the
kTWdYYabbgets
YZZaXcaafgett*
YYZaXcaaggetting
fVYXZbXZkghe
lTaaYbabWghe #
dbZZdVZXfghe $
aaZXTbZXoghe .
VZZaffXWeghe nua
WRdVeghhQghi
XXXbelcYUghi #
ibZaZZZYXghi $
ZXWYYZaoaghi .
gZgXVVhbUghi @asking
bbhXZZXaZghi @bills phone and internet
abVbXTigZghi @deleting
WXcbhYZbZghi @family
ZXZaYYeYhghi @feelings and greetings
hVbYWafZZghi @giving money
bckTZYbZYghi @rent and housing
aaeacVWfZghi cai
iVdbXWcaYghi cho
WVdanYXZZghi chu
WXgYfgXYWghi du
bahYZYYfVghi gi
bbcZXXfYZghi khoan
ZbXYaaiYXghi kieu
YadbiXXYYghi la
WYabkYZYaghi lai
VWabhfWbZghi lon
ZZeZYdfZUghi luc
aZdaZgYaXghi luong
aYjYZYZaXghi may
VWablYbaYghi nguoc
WZaaegbWZghi nham
ZbZaXXVnXghi nua
YaeYWgdbUghi roi
VaZbiXcZaghi sai
acVaXamXXghi sao
abZaZYZjWghi sau
iWYbcXZZaghi them
XYbbhYaaYghi thieu
aaYYZafZaghi thu
XZlSYejWVghi tien
YaYaZiZZZghi trung
iVZZaYfYYghi vao
YXXXiWeeYghi vo
ZbZZZZbhWghi voi
VgfXXgZZXghos*
cgZXWbbbXghtk
cZZYXYZZjghê
ceaabZaaUghẹ
UUmVWZkbagi
VWhVZYmYagi .
XZgVbbeaXgi cho
abfXbZXZbgi chua
ZaZbZaYZfgi co
aaXbXghVXgi het
aZiWaaYbXgi ma
XZhZaaZbYgi o
aanYaZVaWgi roi
aahfWVXbZgi the
XYieWaabXgi vay
ZYYXgXaXggia
ZZZYcYZZggia $
fWcalYWXVgia .
XZfXZadaYgia @asking
WWYadZbbggia @car fuel and parts
jVZZdZaaXgia cai
VhXfdaXaXgia dinh
pRbbZaabRgia han
YYYXeYiWcgia roi
UmZZZbbbUgia su
eTfZZZYacgia vo
TmYbeWYYbgiai
XgbbZbbaVgiai #
WgaaZaaaYgiai khuyen
VmZaZaaaWgiai nhi
WXagiXbYWgiai tri
eRcbeXZZdgiam
hWYXabaabgiam #
SeaaeZaacgiam can
jVZYVZabegiam con
VZZbiXbaagiam khoan
iYZaWWZZegian
YVhbcaYWdgiao
gbZaXZbbXgiao $
VVmebeZWUgiao dich
YbaYUaXblgiao dien
UXbckXeZWgiao duc
VjabYYbbXgiat #
lUaaYaaaYgiat $
hZaZYWabbgiat @clothes and shoes
WiYaUYZbggiat do
ZgZaWbabYgiat say
XcXegZZZWgiat ui
dkYYYZYZXgiau
dUaajZbcSgiay #
ccZaTcaXfgiay $
fYaaZaaaYgiay da
YgaaXabaYgiay vun
jWbaXXaaZgie
haXbZYaYbgien*
haXbZYZYbgieng
jZZcWYbZYgieng #
gYaaXYZacgift $
gVaabZaaZgift .
WhabZaaaXgift card
lQaaZaaaYgift for
VhZabZaaZgift from
hXZaYaaaagift money
VgcWcdZaZgifts
cfcYWaaaXgig
aXhVbaabZgigs
ZakZWWbaZgimm*
YZkZXXbaYgimme
cVacWXbaggio
afZXZaaaZgio #
YdVYVZZamgio $
XWaeUbeeagio .
XgYgYaZbXgio @receiving money
bXaVabYbigio doi
ZdahaZYaTgio duoc
dUZaZaaafgio heo
WYWYaZkWggio lam
jVaaaZaaXgio ong
XgXYTXgYigioi
WhaaZabbWgioi $
UVYZWajZkgioi han
bgbaWaabUgioi thieu
jScWWefaWgion*
jSdXWeeZXgiong
iWabZZaaXgiong #
iWabZZabWgiong $
VaYaZhaaagiong nhau
YZZaaZiZXgiong noi
XhZZZZabYgirl*
XgZZaZabZgirls
bcWWUWdffgiu
hVaaaaZaZgiu @family
iUaaaaaaZgiu chau
cgYYaaaaWgiu xe
cZcbXafZUgiua
USedefVZfgium
VWbVcabZkgium #
UWYYYgYalgium $
SbXcgfVadgium .
hVdeWaaaWgium @family
YaYbXabbfgium @times and dates
aaafZcaaVgium tien
cQTcddhbZgiup
RYVcffgWdgiup .
cWYiYaZaZgiup ba
XaWbhcYaZgiup chi
YZfUeYcXbgiup em
hXXZeXZaYgiup viec
XbWcfafVYgive
egaaXYaaWgive $
WVZZmYeaXgive .
RfdgVXfaZgive me
bYZXXkXXfgive the
ZfeYcZYaWgive*
VfZaeZabXgives
VaZZgZaabgivi*
VbZZeaaacgiving
fWYbWYeYegià
gXZZYcZYbgiày
dVYWbZcYigiá
XTbdacYafgiùm
dUWccbfaYgiúp
hZZdYZZbWgiả
WiYbaYZYcgiải
gYXcbYZaZgiảm
gXaZcZYaZgiấy
cebZUZaaagiặt
gWbYXdZabgiống
gYZaaaaaXgiỗ
ZaZbWXbaggiờ
hcaaWYbaWglas*
iTabZabbYglass
gVaaZaaaZglasses $
iVaaaXbaYglaz*
kUaaZaaaXglov*
iVaaZaaaYgloves
iVaaZaaaYgloves $
jVZacZaaXglue
ZSZWYkgcZgo
XaaaWZlaXgo #
fVZaWjZYYgo $
eVYaWhWcbgo .
ZaYbaYiZWgo @asking
YZhYYVWkYgo @refunds and paybacks
YahYYWWkYgo back
YZYZUleZZgo cai
aaYYaXjZYgo dau
ZaaYaXnXXgo gi
aYjUeXdZWgo in
VXXbWnZabgo khoan
WYaahWZgYgo lon
acbbgVUfWgo nham
ZaVfbZaZdgo over
YaZaYnXXYgo ra
abaXaagZXgo sao
XdgXYYWZhgo to
iaYZXXYZfgoat
eZiXbWYYYgoc
UWabYaXcmgod
WXbbZbXbigod .
ZZaaaZZZggod bless
RSTdfhcXjgoes
ZYaYYiaZbgoes .
YZZXWbbcjgoes @repairs and services
YaaYiYaaYgoes in
ZbXibaYbVgoes on
WZXbbYZbigoes to
YZYYgXgaXgoes under
XYYYWbbbigoes up
gWaaYZaaZgogg*
gWabYZbaZgoggles
edYZVYaYfgoi #
deYaeZaaRgoi $
XYaYZaaaigoi .
nRaaXZbdXgoi @family
UgZXcZWZjgoi @giving money
UhYYYZWZjgoi cho
gXaaZZacXgoi ma
XehYaZabVgoi tien
lSZeXZaaWgoi ve
hSUeYdXYigoin*
hSUfXbXYigoing
XbZYZbaYggoing to
cWWbXabbhgold*
YecXfWfaTgom
fUZacaaZagom ca
aaaaYZhbVgom nhung
UhaZbaabYgom tien
YfTecfXWagone
WlaaXYaaXgone $
gYYWbfYXbgone .
XWacYZaaigonn*
XWZcYYbaigonna
aiaVWbXXhgood
XYZaaaaahgood evening
YXYZaaaZjgood night
dXYeYZgaXgoog*
aXYfYZfaYgoogle
XbZZYZaZigooo
XWZZZaaajgooo .
iUZZcZaaZgop $
gXaaaaaaWgop dien
TiXgYYaaagop lai
fYaZZaaaagop quy
UlaZXZbaZgop tien
UhaZeaZaWgop von
iUZaaaaaZgop xe
fccWWaaYbgot
hUYZYYaafgot #
QkYaeYaZcgot $
aaaZZagbWgot .
hWabaZbbXgot his
eeWZTfXVfgot it
kUaaXZabZgot lunch
YdWXaWbbhgot me
ebaaXdZaVgot my
UjeZaXbZWgot paid
gUaaaZbbZgot robbed
gVaaaZabZgot stung
eafXcWYZYgot the
WkdeacYXQgrab
kUabZZbbVgrab #
fWaaaaaaZgrab bike
XjaaWZabXgrab*
jVaYXeXYbgram*
cZgXWYXZfgran
WeXaZaXbfgran $
dgYYXaZZagran*
TkbXaaabYgrandad
cbaZVaaZfgrandma
ZgaaZaaaVgrandma $
UkaaZaaaXgrandpa
iVaaaabbVgrandson
RmaaZaaaYgrant
WgaaaaaaZgrant $
WgaaZaaaZgrant first
VgXgWZgaVgrap*
YZYgaaZaYgraph
YZYgaaZaYgraph of
XbiZdZYZXgrat*
XbhZdZYZXgratuities
iVaaZaaaZgrave
hWaaZaaaZgrave $
kUZZXZZYfgrea*
hWZZXZZYggreat
VbZZYaaZlgreat .
bfaZXZadWgreen
hWXffbYYUgroc*
hWWggZYYUgroceries
iUZYeabZXgroceries $
gdXgVaZZUgroceries .
fVbdYcZaXgrocery
ageYYZZaVgroo*
VhcaZaaaYgroom
XcWhdYZZZgros*
XdWgbYZZagross
ceUgVXZZfgrou*
afYWWZbZggroup
XXaYYadaigroup .
bfaaZaaaWgst
XbbZWaZbggues*
XgXaZcaaaguest paid
VcYaXbaahguests
cfaWZabYYgui
TcZXaiYYggui #
VoYYWXZZegui $
ZUcaXbYbigui .
jWaYWXbZfgui @family
VgaaWZeZagui @hobbies and garden
fWZdaaZaYgui @transport
hVbZWZWaggui ba
WhZZaabbZgui cho
fWaaaaaaZgui em
kcZZVXbaYgui lai
TiaaWYfZagui len
dQbZjYYZegui me
VkiWYYYaXgui tien
nRaZXbbbXgui tiet
dbYiaZYZTgui ve
jZZbXaZaWgui vo
dWaYfbaaXgui xe
cdXYYYlXVguid*
aeXYYZlXVguide
WZYZaajYZguide .
bZYYWeZZgguit*
cZYYVfZZfguitar
UhaaaZaaZguitar $
iUaaZaaaYgum
hWZaYaaaagun
iVZbXaaaZgun $
WfdZZaaaYgupp*
gbZZYYZZaguy
WibbWZbbXguy @giving money
VYaaebaZdguy @wishing and planning
XgaaZZaaYguy gave
VhaaZaaaZguy in
jUaaYaaaYguys $
jUaaZbbbWgym #
hWZZWaaacgym $
YYaagaaaYgym to
fWbZcaaaWgà
XhaZaaZbXgác
YYgWZZebagì
XZYXcYhcZgõ
YeZaYgaZVgạch
hXaabYaaXgấp
XhbZVcaaZgấu
bYYYYZZZjgặp
ZXZYYaZZlgọi
YXVhbaYZdgộp
agbYbbYaWgởi
aeYaXhYXZgỡ
YbXZZaaZhh
aaYYUaZalh #
hZaadYZaTh $
XWaeWWYZoh .
UhYZYYabfh @receiving money
fVZZWdcabh @times and dates
VgaaZaabYh duoc
hVZaWdZabh sang
gZaZcZYbXha $
aWXeVWhXiha .
VcaaYZbbfha @loans and debts
gUaaaaaaZha giang
jXaaYZZaXha noi
VkaaYaabWha tra
gfZUebWZWhad
cXYYXaaahhad #
ZjZadXaaThad $
WhaaYabaXhad my
fXaaeZZZYhad no
lYbbWZZaVhad to
TgXYXbeWjhaha
UeXZXbeXjhaha .
abbYgdYYVhai
hVaacaZaXhai #
XgXXbYZafhai $
bcZeYXebUhai @family
VgZYbeZaXhai @giving money
VgaeYaaaVhai bao
iVaaYaabZhai ca
iXaabXZaXhai chuc
TgbYeZaaZhai gui
YXaYhYabbhai la
ZZYbVjZaZhai lan
agaZXabbWhai nguoi
XWaZhabbZhai san
bWaeaagbVhai vo
mWWfZaZaThair
iXXaYabbXhair $
fYaaZaaaZhair @cosmetics and hair
gWbaZZaaZhair trial
dSeYcbYZdhaircut
jWXbdaZbUhaircut $
iWfZWaaZYhaircut .
fWcZZaaaahaircut and
aVZaYaZbhhairdresser
aVYZgXcachalf .
XYfWgbYbYhalf @school and books
XgWbUaZaghalf @times and dates
fabbaaZaUhalf a
XgaaZeaaVhalf day
biccUXbbVhalf of
eUaaeaZZahalf price
XYeWgbYbYhalf term
kVZdZabaThall
hWbZYaaaYhall*
hbZaXZbbXhalves
iZaaYaZaVham
gXaaZaaaYham cau
gVaaZaaaahammer
ZaWaXXfYjhan
gYYWXaZafhan #
cXZXiYXZdhan .
cgbaYZabUhan cai
ibaYXaabWhan lai
TVYiWagZghan muc
gfZaYZbaThand
jYZaXZbaXhand $
YiaZZaaaWhand .
edXYUYfYdhand*
gYZZYaabahanded
WgaaaaaaXhanded me
ViYZZYbYfhands
ViZaaabbWhands $
kSeYXWZaehang #
hcZYYYXachang $
jRgcYZYZXhang .
gXaaYaaaZhang @groceries
fXZaZaaaahang cho
RkZcaZdZWhang duoc
XVaagZagXhang on
aaZaZhZZXhang roi
dUYYZZeafhang thang
SlbbXYbbZhang thanh
XkabXaabVhang tra
UlaaYaabVhang xom
gcYZWYZZdhanh
nSZZYaabXhanh $
XhabeXaaVhanh @groceries
hVaaeZaYWhann*
daWVXfcWhhapp*
XfaaYfdXVhappened
bbXaaXhaXhappens
iVYZZZZaehappy
WZZZaaZaihappy new
iVZYXcYZfhard
YaZZYaaaghard*
bbXdUcWZghas
jZYWYZZeZhas #
ZXWibaabZhas the
WXXZXebYkhasn*
WXXZYdbYlhasnt
XXaaYgaZdhasnt @correcting
YWXaaYbbihasnt @giving money
YWXaaYbbihasnt @wages and income
YWYaaYbbihasnt paid
YgZYceWaXhat
hTaWeabaZhat $
SlZaYhaaThat dam
WbYYZaZakhate
abYYZaZaghate mondays
kUfaXZZaVhau
cfYaVdaaYhaul
YYfgZXVZdhave
YZXUaaYaohave #
VfZYWbabfhave $
XaaYhaaaZhave been
XZfjaZWbVhave i
cXgWaaaaZhave paid
WZXXZagcehave to
ZXdYZXYeghave*
YWdYZWYeihavent
ZYXaaXbZihavent paid
YVYfUXibehay
WWaaaaaaihay $
YaahbaYaWhay duong
ZYZhbaaaXhay lo
YaXXZaZZlhay qua
VXfcZVfYfhe .
YfbbYcaYXhe @correcting
ZhXaYgZaUhe @giving money
TkZZYZZadhe @loans and debts
XfZaZaaaZhe @refunds and paybacks
gXXbafaZWhe @wages and income
fXZZYeaaXhe did
XhZaZZaaZhe owed
gWXbaeaZXhe paid
chZZYZabVhead
TlbbWaaaYhead .
ThfXYaZZcheads
XgZZabbaXheads $
hVaacaaZYheadshots
iVaaYaaaYheadshots $
fVZZfYZYbheadstone
hXaaYZaaZhealth @insurance taxes and fees
fYZZZZaaZhealth insurance
bWZZdYZZfhear*
gZaaYYaaYhearing
jWZaYaaaYheat
hcbbXZYZXheat*
kUabZabaVheater
eVZZaZZZghed
cZZZWaZZghedg*
VfYXYYYfihehe
XgZYYZZYghehe .
fWYZZZaaehell
ZYXYYZcYlhell*
YZYZZZbYkhello
ZaaaZaZYghello .
ccUUXYtVahelp
YZXXZZoXahelp .
XXYYZajZfhelp me
dfbbXZbaUhelped
YgZaZaaaYhelping
WiZZYZZaehem
VgaafaaaVhems
YaXWhYWYkhen
TXZafaaafhen #
jXbaWaaaXhen $
VhXZVdXXjhen .
VhdYdXYXchend*
XgZaYZaaahendricks
daaZWXaYgheo $
gVeaWaabXheo con
gVaaeaaaWheo dat
hbYaVcaaYher $
hXaaYaaZYher @family
gYaaXaaaZher @rent and housing
SjaabYaaYher half
fUaaaeaZZher money
YabVSXgfghere
aZcXUThedhere .
gWaaZaaaYherr*
gWaaZaaaYherring
ffYZUaZeXhes
VcYiTcZadhet
WdZcXYZYhhet #
aefVWdgVVhet .
YYYmaZZaWhet @asking
YaViacaaXhet @wishing and planning
aaXmaaZaRhet bao
XYXjaaaaXhet bn
WVaYZbabkhet han
aZaYYhaZYhet khoan
VaYkbfXaVhet may
ZZWmbaaaShet nhieu
gdYdXZaXVhet roi
XYiSaZaahhet thang
eVdaZVXZjhet tien
ZaZZagYZZhet xoa
YZedYXXXghey
ZaYYYaZYkhey .
WXYZgbYXhhi .
afZYYaZaahiem
XgaaaYbbYhiem #
jRZZZZaaehiem $
UhaaaaaaZhiem boi
TjaaZaabYhiem chi
kSbaaabbVhiem nhan
aSbZaabbhhiem xe
WblYZVYXfhien
bbiZZWXbZhien ra
ZZjWWbYbbhien thi
kUXYXbrWQhieu
ZbZZZYkXYhieu .
YbZZZdfZXhieu @asking
YbaZYagaYhieu khong
gXYfYZWabhigh
bXVgehXYWhigh*
YUaZgiZZXhighland
ZZZYYbZYjhihi
ZZZZYcZYhhihi .
jYXZdaZYXhim
jYZbXZabVhim $
QjYagaZZYhim .
XYYaXgaYfhims*
XYYaYgaYfhimself
aaWhWXeYdhinh
mSbaZZaaWhinh $
YXaaYaaaghip
YXaaZaaaghip #
eXkYXdZYVhire
hVabZabaZhire #
hXabZZbYZhire $
efXZZdbYWhis
iUaZXcbbYhis #
fcZZXdZaVhis $
VhaaZaaaZhis part
ZZnWaaXZXhist*
ZZqVZaWYXhistory
YkWWWZWahhit
UiZaYZaZehit #
UfZZYZaaghit $
cdbbYabbVhit me
beYZWYZZhhive
aaYZZckYThiểu
hVaaYaaaYhiệu
XVYeZahbZhk
YYZYVZZgihmm
kVaaXbZbWhn
gZjcWWXXYhnay
eebXUaabZho #
ZcdbchXXUho .
ZXYYfYaafho cai
iRaaZaYagho chieu
XZZYkcaZWho e
ThZYZaZafho hang
jUbaZXaaaho khach
fWXabWZahho so
bfabWYbbXho tra
WhaaZZfaUho tro
hXYYWZZaghoa #
iWZaZZaaYhoa $
bUaaWZaajhoa .
gWaaaaaaZhoa cho
aQjWgXgdThoa don
WlZdZbZZThoa hong
fXaaZaaaahoa qua
fZZaYdaaVhoach nho
VTZYYYgYphoai
ZUaYaaYZmhoai .
XlaaSgZWZhoan
XkaaZXaaXhoan $
cVaacbaaahoan lai
Tiaaaaaaahoan phi
QmaaXdaYahoan thue
YhYZVcZZehoan tien
QmbaZZaaZhoan ve
bgZfWZWbXhoan*
bgZfWZWbXhoang
kTadXbabWhoc #
ZZYYXZZalhoc $
UjheWYZaThoc .
fXaaZZaZahoc @giving money
YWaaZaaaihoc @school and books
mTacYbabUhoc @times and dates
gVYafXZaZhoc boi
QlXYYZXajhoc bong
hWbbZZbZYhoc cho
jSaZbaaaYhoc dan
ZZZdhXaZXhoc hanh
cUZYbfYYfhoc lai
cTYZecaZehoc phi
ZhacYaaaShoc sinh
gWYZeaaaWhoc thac
kRZZgZbaWhoc them
gZaaaaZbVhoc tieng
hUZZdaaaYhoc ve
OlfYZcYYahoc vien
aVYZfeabZhoc vo
hWgaYXaaWhoi #
lVaacYZZWhoi $
cXaaYYaZghoi .
gWaaaaaaYhoi @drinks
VWaYhiZbWhoi nay
hWaaaaaaYhoi nuoc
XWeZgfYZWhoi sang
WefaZZaaXhoi tet
iWZbXbbaXhoi thao
YeYYXWamXhold
ZaaaYXaiYhold off
YYYaaaajXhold on
eXZZZXafYhold up
YfYaZZWZgholi*
YeaYZZWZgholiday
bVbbYaXahholiday .
WgaaaaaaXholiday pay
aZiXfcXaShom #
XaWfbdVZehom @asking
XagabaZaYhom @receiving money
eZbZbfYXXhom @times and dates
XdhYZcZZXhom bua
kUjWcYYaThom kia
XZfWZZVakhom nao
cbaWbaWXhhom nay
XegZabZaVhom no
YccaeecXRhom qua
eZhYYZZbWhom truoc
XgcYcZaaWhome .
gVaaaaaaXhome for
gVabYaabZhome from
hVaaaaaaXhome insurance
XZgZbbZaYhome this
gWaaaaaaYhome to
gdXYXaXachome*
gWaaaZbbYhomeless
fWaaaZbbYhomeless guy
bgYaZbeaThomestay
hUaaZdaaXhomestay $
YaXjeYVZbhon
UWYgfXZZfhon .
bbXgaaXaYhon @asking
YYZbaaZbfhon thang
ZaZfaaYaYhonest
ZaZfaaYaYhonest .
WgabYabaZhonesty
WhabXabaZhonesty box
YaXVbbafchong
YgYZkZYYUhong $
YVaaXXhYjhong .
UiaaZaaaYhong ban
ZbYYaZWkXhong can
YYaahfZXWhong phai
gVaZZdaaXhoodie
gXaaZaaaYhoodie $
kVaaXaaaYhoof
cRaZYabbihop #
hXaaShbaVhop $
ccWaXYZahhop @times and dates
ddbaaaaaThop com
VYZZaZZalhop luc
gSZaXaabghop sua
fbXbWaZeXhors*
fcZdXaaaVhorse
lTaaYaabWhose
WgZZaZaaZhost
WhZZaZabZhost @family
kTZabdZaWhost*
iUYaYfaaXhostel
fXaaZaaaYhostel $
fWaadZZaYhosting
fWaadZZaZhosting $
efaYVXaaahot
iUaaaaaaXhot dog
TmaYZaabWhot hui
fXaaZaaaYhot vit
iVZbaabbWhotel #
kZZbZaaaThotel $
beVYbYZafhour
gWXYWZaaihour .
SfaaYbaaehour shift
YhXYYYZaehour*
ZgXYYYaaehours
bfbaZbbbRhours $
bZYYYZZZihours .
cdYcUaaZdhouse
fZaaZaaaXhouse $
bXaYaaYaghouse in
UddYgZaaWhouses
UgaZgaZZYhousing
XZSgWYkachow
bbWWbbjaWhow .
aaXbaaUZihow are
abXjYbYaXhow bad
bbUXZYlaYhow can
baYfabXbYhow did
baWTXYpbahow do
aaaWabjaThow does
bbaXZYkZVhow i
YYbdWaUakhow many
YYVoZbVbahow much
ZZYgbacaXhow the
abZYYbhYXhow this
YfXWYZqaShow to
aafWZaWZfhow was
bYZabagZXhow would
WaWdYYdXjhows
aaXgbaYZYhows my
WhaZYZaabhoà
XWaZZZfYhhoài
ZiaaUeZWahoàn
bVeYcZdaYhoá
hcYYSfXWehpg
iWbbXbabXhpg gia
YWkXecXaWhqua
cfYYXZaZchrs
UgZZhYaZYhs
dYTfediYPhu
iZaZXZYaYhu $
bbZfXaXbYhu giao
XYYfbZdbZhu huong
ZbWYYalaXhu la
WiaaWeXaYhu mam
cWeWiaXaWhu tieu
XUXZadZalhua
lXaaYZaZXhuc
iVaaZaZaYhue $
hZYXZWWZihuhu
kSZZZXaaehuhu .
cfYbYccWWhui
blZYYZabUhui $
nSZZbZbbVhui thang
VgaaaaaaZhull
eWcgZYYZXhum
iVaYcfYYWhun
ZgaaYZZaZhund*
bjYZUaZYbhung
gbZaaZaaWhung $
fWYbVaZZfhung con
VkaaZabbVhung tra
dbVZfXiXUhuon*
cbVagXhXVhuong
YaZXXZmZZhuong dan
gVaaaaZaZhuong duong
VWVdkYeaYhuong thu
gUaeVZZaehurt
fVZXXXcfbhusband .
ddaaUZaachut $
fXaaZaaaZhut ham
eUZaWdaZdhut sua
ZgXbaYcaWhuu
WiaZYaaaZhuu $
XiaYWaabahuu cua
WiZXZaabZhuu thang
SaVYVkXqXhuy
WbYYWVXpfhuy .
ZXVaXlbbahuy @deleting
YYYbXibbYhuy @tools and materials
YYabaWbjZhuy bo
XYYaYjafVhuy cai
aaZaaSakYhuy di
aYVaZmcVahuy giao
ZYYbXjbaXhuy khoan
ZaaYYWWnYhuy lenh
ZZYXYbaajhuye*
jUaaaaaaXhuyen $
ZUZXZabbkhuyet
eXYXYaaaghuyet ap
YXaZaabaghuyết
bfbbVZbZYhv
dbaaVbbaahàng
UhZaYdZaahát
fWaaaaaaZhùn
gVZaaaZaahút
XcUfbZhZWhũ
hTaZYZaaehơi
ZYagZaXabhơn
fYaZXaaabhư
hZbaXaYaYhương
bZZZZZgZZhướng
iVaXZabbZhạt
VaZeZagbWhả
aVaaaaaaghọp
jWabYcbZVhỏng
TjaaaaabYhốt
fXaYYYaadhồn
XfYaYbZYehồng
adfWaaaaWhổm
TjaaaadaWhỗ
eYXaXZZiXhủy
ZafVZahYXi add
aZfXaYbaai already
caXWfaZZci am
abYVZakaXi ask
aZZgbbYaYi average
cZiaeWYaTi bought
fahZUXZZbi buy
XbiaZWgZVi can
faYaZYbYai cant
abaYWbkYWi change
YeZaZZZgXi changed
ZbXjbWVbai clear
aYZaZZabgi could
WXaZgfZZYi counted
bbYabTcafi delete
YaYeZagXYi do
aaZfaaXaXi doing
XdaXWdgbWi dont
bZTmbbWbYi earn
ZYcXaafaZi enter
YcgZZYabXi ever
aaZXaaYagi export
aaYVaafaai find
aaaZWagaai fix
fdYaXZdYWi forgot
gShVbbZbYi gave
XdcXWVbaki get
iXWgXaZaYi give
XZWhYYYZii go
aegXfbYZQi got
ZZeVgYXZdi had
XbYXYZZali hate
dXcdVaXZei have
YYaYWgbfYi just
ZYYXfdfZXi keep
YYZXaWbbki left
SieYcbYZYi lent
WhZacYaZZi let
aagVbXfaXi log
ZeVhWahaSi make
fZYaZbXdYi mean
YZaaiYXeWi meant
aaabXYgbXi need
aaYabiaXXi never
dXXYWeZagi only
bbXjbbXZVi over
fUYZZXZbii owe
mXXaZZYbYi owed
jXbbbYZZVi paid
lUdaYZYbWi pay
XTeafdgZTi put
XgZaZaZbYi receive
VgZaaeZZYi returned
XYZZjaZdYi said
abWhbbYaXi save
abZZYZjaUi say
aahVZZeaWi see
YfgUaaaaXi sell
gVWeaafaUi send
gTbcdcYaWi sent
ZcdZWZZYgi should
gaceZaWaTi spent
VgaZaZdaZi split
abaYbahYWi start
ZeUhYUeeXi take
bZaZZahaWi tell
bdgZUcaaWi took
abYXabhZXi type
aaZYaXhZZi undo
aZYcZagaXi use
VYdeXgXXdi want
WgaVXfUdei was
abaaaZYfXi will
ZWYYgeZbZi wish
YYZZgeZaYi won
aZdXZahZVi write
WXXZicdaXi wrote
ceaaYccaSice
jXbaYZaaWice $
gYaaYaaaZiced
fYaaYaaaZiced @drinks
bYabYiZXYiclo*
bYZbYjZXYicloud
bYabZhZVaicloud $
gUYaccZdWid
cWaaYaaafielt*
ZUdcVVfZkif
YWebXXfZdif @asking
hXZaZaabXif @giving money
fYZaZabbXif @wages and income
YWdbXXgZeif i
aaZaXVZoWigno*
aaYaXWZoWignore
abZaYYZhYignore .
aaaaYZZjWignore me
aaZaYVahZignore that
jVaZZabaXikea
hXaZZabaXikea .
VVXYXbZkhill
RYUTbXkcnim
WgaZXbWbfim #
VcaaWYbZjim $
ZbaaYbhcTim @correcting
XeZZYZUXlim @feelings and greetings
ZZYaZbbXhim @refunds and paybacks
ZbZaabjYTim new
ZaZZZaZagim so
aaaaaZZgVim still
dVYiSXaYjin #
WpYaYXZaYin $
WbeXWWaefin .
aZaefXaZWin @asking
XXXZYdaakin @deleting
YiaZZaabXin @games music and films
hWabXabbYin @gifts and occasions
gWZbYadaXin @health and units
ZgaaYZbbWin @hobbies and garden
kUYeXaaaXin @insurance taxes and fees
YbUgZZZZein @places
UdbbXabbdin @rent and housing
gWZcdaZXYin @savings and investments
aTheXaZZain @times and dates
VhYdYaaaXin @wages and income
dTdWfYXafin @weather and sport results
gXdbacYZVin @wishing and planning
YhVdVZbZcin a
cdTfZYcaYin all
hVaaaaaaYin anh
ZXfVZabadin april
ZWcYZaaafin at
aXdgbZZaWin august
VgaaaaaaZin canada
iVaaXcaaXin de
YWbfYZaaein december
XYZZZcXcjin dollars
aWdWgZXacin euros
kUZaYabaZin fees
afgWbaaZUin for
ZWfUYeaYfin here
YfgaWWaYbin it
gWacdYZaWin july
WahXZaaacin june
VhZaZaaaain law
XWicXWabein march
gXbdbZZaVin may
YhXZVbabdin my
bbYagYYaYin necessities
XXhcYaZaZin october
WfXeYZZabin on
aYWaachaXin one
aajYYgXaUin there
WbWfYaZaein this
SkZdYaZaYin tips
cWXZgaZaain total
XaXkaYaZXin vs
eTaZcZZZfinch
lVbbVaaaWinch $
hWaaYaaaYincl
XWdegcdWTinco*
YXbehZcYUincome
RhXZgaacYincome $
YTXekZhXVincome .
XihUWZYbZincome list
bXZYhZcaZincome not
jVZZXabbaincome tax
aahUaaYaaincome this
YXkYViXYZincomes
gXZbZaabXindi*
VjaaYZaZZinhe*
gXacZaaaXink
WkaaYaaaXinsi*
VhbbZaaaXinsisted
gWaaZabbYinsp*
hWaaYZbbYinspection
fUWXhckWSinst*
lSaaXeaaVinstalment
kTaaYaabYinstalment $
aaYZhbcYUinstead
WaYZhccZWinstead .
YaYYYZoXXinstructions
hXZaZZaaYinsulin
pSZZZabbWinsurance $
ZZaaefZZVinsurance is
SjaaaYaaainsurance paid
agaaZZaaVinterest
WiaaZaaaXinterest $
WgaaZZabZinterest .
hYbXYccaVinternet
kUZbZZaaXinternet $
ZZXbWabaiinterview
iXTdcWfXZinto
fZacVaZaZinto @savings and investments
kXXgXZYbVinto the
iWYafZZZWinve*
bYYXZZdYhinvi*
XZZYZZdYiinvite
UdbWbaaafinvo*
UfVXbbbaginvoice
RhWZedZYcinvoice #
bfbbXaaaUip
YVZaaaaaiipad
ZaZXdZXZhipho*
bYZXcZXahiphone
jVZaYaaaXiron
TiZaacaaZironing for
VVUVgadanis
YbYUYZWZqis #
UVZYlXYajis $
YZaZfZYgWis .
eVWXdXhZcis a
XXZZYaabjis at
YZZYYbXbkis due
YYXXgZgaYis for
TgYXaddabis in
YaWcWadWiis it
ZgYfabWbUis my
ZaaYZYaahis out
gZZaWYbcZis paid
YacbXbjZTis there
aaWbaZjYWis this
ZaaZYaZbfis too
XaaagcZZXis wrong
gYZWZaaacish
XUXYckZdcisnt
XUYWdgZhZit
gYYZmWaZSit $
ZYbXXfWedit .
ZXZabUafeit @correcting
YaZaadgYVit @feelings and greetings
YWZZfafZYit @games music and films
YZXhddYYVit @receiving money
eaUZafadVit @times and dates
gVYYYZbafit @weather and sport results
ZZZXadhZWit @work done for others
XdZYXdagYit after
YZaaeWagWit again
YaYaadWYgit all
WgZaZcaaYit and
aaZZcZWhYit as
YZXdZZcgXit be
YVdahaaaXit from
ZZYacYaiXit go
XaaaZgaZait got
YXYZhYZeait i
eWgXXfbYUit in
XZaZfZYhVit is
WeaaWkaZUit off
XaYZjabaWit on
aaZZVladSit out
bbaaXagaWit possible
XZaZfZadYit the
gWZfaZYaWit this
UbYakXcXait to
aZYZZhaZYit twice
abZYZafaYit understand
ccZagXaWYit was
ZZabXXacfit wrong
ZZYYgaXbbital*
aZYXgaXabitalian
WWUYmeYZdits
XXaadYYahits #
XUbaoYaXZits $
ZZaaXdagXits @feelings and greetings
fXYhVXYhWits @insurance taxes and fees
ZZZaXYYYlits @weather and sport results
hWaaYdZZXits a
dZZZgYXZaits an
aaZZWZaYiits only
aZYZYabafits raining
UVjXgXXbeive
XZgWZZaadive spent
ZXmYYYdaXj
YZhYaXeZYj .
hWaaZaaaYjab
eeabZZabTjacket $
ZgaZcaZaWjam
cWejVZZYYjan
WZfdbacVYjanuary
ZVhdfYXXZjanuary .
hdWXUZiaUjar
SkZaYaaaajar $
kUZYWahaVjar .
agXXYZkZVjars
TjaaZaZaZjars $
aaZYaZhZYjars .
VgaaaaaaYjars at
lVabVabZYjean
iXabYaaaWjeans $
YgaaZaaaWjeans .
iXZaZaaaYjen $
VeZacZabZjen @giving money
iVaaXaaaYjio
faVYebYXdjo
WgaaZZabZjo sent
UdcYecXYdjob
ZkYaUZbbXjob $
TbWZfYYakjob .
aWZaZaaafjob at
VjYaZZabZjob paid
ZXnYZZbZVjobs
ZXjWbZaaZjobs this
hVaaZbaZZjoe
gabbWZabWjoin*
dWZXYeYZgjoke
iTaaaZaaYjord*
iWaaZaaYYjudg*
iXaaZaaYYjudge
gXaaaaaZYjudge .
fXZaYYaXgjuic*
hXaaYaaaYjuice
kXaaYaaaWjuice $
fXehZXYZVjuly
gVcdaYZZYjuly .
WYhdZZYZcjune
bYgfcZYZSjune .
WiaaXaaaXjury
WhaaYaaaZjury duty
hTaVedbbVjust
aaXaYiZXbjust added
VZYZfcdaZjust one
hWaZaabbXjust paid
WZgYiYaYYjust the
YUYYdbedak
ZieaVZZaXk #
cZaagYbYWk $
eXbdZZgXUk .
ZbaaaZXhXk can
ZaZZahZZYk co
VYbbgabbYk con
VZaajaaZZk dau
ZbZbZWYiZk ghi
iVabaYadWk hang
aaXYYaZbgk ko
hYbYaaZZWk ma
faZaVdaZYk mua
XXZZffZeWk phai
WZaagaaaXk thanh
fWbaabbbVk tong
gaaZWfZZVkara*
gXZZZdaaXkarak
fTabYgaZYkaraoke $
ecZaeYZZVkare*
gbZaYYZaYkate
VhZaZaaaakate @giving money
fcaZYaZYYkath*
cXhdUYWhVke
iZRkWZZZZke #
ZagWZaZaake chi
ZYYaZZbXkke chuyen
aaiXbZZaXke coi
abYZYXalWke di
YakVaZZaZke het
XgaaYaaaake logo
ZZdXZZYlUke no
aajUaYabZke ra
WZchabYbWke thang
aaiSZbabake tien
fXaaZaaaZkebab $
WeTUaegfYkeep
XjbaVWZiWkeep it
YYZZXaZZnkeep*
ZYZaYZZYlkeeps
YfaaYaaaXkem #
Vfaaaaaaakem be
eTaaZgaaZken
WcXaWWXgkkenh
hdYaWdaaUkeo
gdaaYXaaWkeo $
XZaaagaYakeo .
UiaaaYaaakeo @giving money
edZZgXZXVkept
cVZecWZcdket
dgaYWZbaWket $
YbZiaaZZXket nam
hVcXUXXeikeu
YYXZZabahkeu @travel
YYXaaabahkeu tui
hTfcWWYYgkev
kZgYWYWZZkey
ffaaXYaaVkeys
jVaZZZaaYkeys $
hWZaYeaZYkfc
fVZXXaZaikg #
kXaabaaaQkg $
UibbZbbbVkg ban
WhaaaaaaVkg duoc
XZaZYZbZhkg roi
gfcXXZbbTkh
aXaZhYeZWkhac
hYZbYZabXkhac $
ZaYbXZfbakhac @alcohol and going out
ZaYbXZfbZkhac nhau
geZbUZbbWkhach $
VkabaXbaWkhach bo
YYaaZgaaZkhach bom
XjabYabYXkhach cho
VVfZYbYgckhach chua
VjZbYZbaZkhach chuyen
WhaaaaaaZkhach ck
TjZbaZaaYkhach coc
SdacgYbbXkhach di
UhbbacbbVkhach doan
SjbbZabbWkhach du
RmabZYbbXkhach dua
WSabYbbbkkhach hen
YVabZhbcXkhach huy
ShZZZaaaekhach lam
RkaaZaaaakhach lay
djZbVWbbVkhach quen
gWXafYZYakhach san
VjabYabbWkhach tay
SdYbhabaYkhach tip
WfbadbaaTkhach tra
YfYaYYZaekhai
WgaaZZaaYkhai truong
iUaaaZaaYkham $
XfeWYZWZekham benh
gWaaaZaaYkham mat
hYYeXfYZVkham thai
gaYZZZVXfkhan
iWaaacaaVkhang luc
TjaZaaZbZkhao sat
TTaagabbhkhat
ZXXYdXdXkkhau
kTYXXZaaekhau #
iXZaZaabXkhau trang
bYccSXWcjkhi
WYabZaaagkhi @giving money
WYbWabbbhkhi @groceries
YbgXYaWfZkhi nao
WYbXabbbgkhi tieu
XgYfZZbaWkhi tru
WgaaZaaaYkhic*
WgaaZaaaXkhich
hYXUXaZZikho
nSaaZXaaYkho $
hSZaZWaagkho .
gabZUdbYXkhoa
hVaaZaaaZkhoa #
jVZbZaaaYkhoa $
TjZZacabWkhoa .
iWaaaaZaWkhoa @school and books
UaaaZWfYhkhoa @subscriptions
VaaaZWfYhkhoa app
YgaaaaaaWkhoa hoc
iWbaaaZaWkhoa tieng
WXgYedaaXkhoa*
dTYZbZaagkhoac
UYgXfeaZWkhoan
VYcYdWdZhkhoan #
RffaZhYXZkhoan $
WbVYXXcdlkhoan .
XZaZgdZYZkhoan an
bXdaXfbXakhoan ban
ZZgYcWabYkhoan ca
fWeSVheaWkhoan chi
hTdaXdaYZkhoan cho
bZhbVWeZXkhoan co
bbYaVdgZYkhoan cu
YYdahcXYXkhoan cuoi
ZbbaYVYhakhoan da
ZZYZahZZZkhoan dau
WZZbefZZYkhoan dien
WaXZmfXZVkhoan do
bbXbZVZjYkhoan dung
YahUcfYZYkhoan gan
abXaXcXhakhoan ghi
aagbXXYaakhoan gi
ZXZbYhaaZkhoan hoa
ZbcaXiaUZkhoan hoi
YaeXXafaYkhoan hom
bbahWWbXakhoan lon
ZaiaXaZZYkhoan moi
bcmeUZRaXkhoan nao
ZbVaibaYZkhoan nay
aZhXabaZXkhoan no
UZaagbaZakhoan sieu
YagaYdZYakhoan sua
UaaahaZaakhoan taxi
ZYkRZfdaVkhoan thu
fWgaVcZaXkhoan tien
UedabYfWZkhoan tra
ZXgZZZaaakhoan tren
XaYaidaUZkhoan vua
hWVhYWZackhoang
gXZZYWbbekhoang $
cXaZUYaegkhoc
haYVYYWWnkhoe
XaVWXdZpZkhoi
nWbcWZYYYkhoi $
XYZZXYYrWkhoi .
ZZUZafccakhoi @asking
WjabYabVZkhoi @refunds and paybacks
WYaZgdYgWkhoi @wishing and planning
aZVZaiaYakhoi danh
ZaaaYaZfZkhoi ghi
aaZaZWahakhoi luu
ZXaaXiaaakhoi so
VjabYabVakhoi thoi
ZfabWabbWkhom
YTXZbbeeckhon*
ZUWZbbefckhong
bXaZoZXVWkhong $
XYYdTWeegkhong .
aXbZaajZVkhong a
bbZZaaTkWkhong can
WaaZZaXZkkhong cho
baYZViYWgkhong co
aZZaYaVYkkhong de
aZYfaYhZVkhong em
acZaVXWlZkhong ghi
YbYZYdjXXkhong hieu
abZZZXYjYkhong luu
VZZabhYWfkhong mua
XbaaiZXgRkhong phai
acYaWacYgkhong thay
ZaaaZegZWkhong vay
hUYbXdcYakhoá
hVaYaaXYfkhoẻ
eUaacYaZekhu
dUaacYaYekhu hoi
cfdZXZZaXkhuo*
XgdbXZaaXkhuong
gVbZZZdaXkhuya
hWaZaaaaakhuyen hoc
WhaaZaaaXkhuyen khich
ZaZZfXdaYkhác
hWaaZaaaYkhô
hVabcZaZYkhăn
cXZaYacYfkhẩu
aZYZXcZlVkhỏi
bYaZYaZZfkhối
dfYZVYZZdki
ceaaXabbVki #
cXXcYYZZhki nay
YVeVfgYZbkia
XZeZXfbZYkia di
jSZYXZaZgkick*
iSZZXZaafkicked
gWbZZXaadkids
dUZaZbaagkids #
WiWeZYXYfkids .
aXhYaZaaZkids in
gWaaaaaaXkids shoes
geXYSZaadkiem $
aXZWibYYdkiem .
WZaZhaabYkiem dai
VgUlaaZbVkiem duoc
aaYfaaaaXkiem nhieu
kRgVXbaaYkiem tra
gaWYTZaaikien
iUZeYaaaXkien*
hVZdYaaaXkieng
YeWZXZoYWkieu
aaXaYahaXkieu @asking
VhaZZXgZXkieu @giving money
aaVbYZlaWkieu gi
aVYaXlaYbkill
XXZZYkaaYkill the
aZYZYaaZhkilo*
bZYZYZaZfkilos
XZZaaaaafkilos .
cZZZjcYZTkim
ZiaaWaZbXkim $
ZZdZgXZaYkim .
kTaaXaaaakim chi
hVYYYXcZgkind
hVZZZYfaWkind of
afVYdabeWkind*
YYZZeaafXkindly
ZaYZZaagZkindly @deleting
iWaaaaaaWkinh can
XZaYhZaaYkinh doanh
XfeZbYaaWkiot
iWaaYaaaYkit
hXaaYaaaXkit $
gaZXZbabYkitchen $
WebgYZYaYkiếm
VgaaacaaYkiều
iUeWYaaaakiểm
YaXaYYhabkiểu
dcZbeZZZUkiệm
ZgYaXaabakiện
YaZYXgZYgkkk
XaZZXgZYfkkk .
gSYaZaaaekm
fWaaZaaaakm #
cXZZZZZZhkm .
XYZaaaaafkm today
gWadYZZaYkmar*
fWaeZZZaZkmart
iWZaYZaaYknee
dWZZZZaagknif*
cWZZZZaafknife
acYYjWadUknoc*
afaYeXaZWknocked
eeaZUZbaZknocked $
XbYYbZaZhknot*
OSVdfaggfko
RUdiUXlXfko .
XXZaWfXedko @buying
ZeaaYZXjUko @wishing and planning
gbaaVYmTWko biet
abaZYYVlXko can
aaXWVfafako co
bbaaYXWiZko ghi
aaZZYZUnYko luu
XYZaYhYYeko mua
YaaZjdXdSko phai
WhZYZabbZkoi
nVZbXZZaXkopi
hVZaYeZZYkota
YjZbVaaaWkowa*
WbYYhZaZbkpi
kUaZYaaaZktx
mTbYYbbbVkwh
beZiXZZbTky #
ggaaZaabOky $
WbZZYaYajky .
TWgVZZZalky roi
YYaaZZaafky thit
hWZagXaZXky tuc
WdZgXfYaUky yeu
WhaaZaabXkèm
hZaaZZaaWkéo
WcZZZYYdfkênh
cYbYYYZcfkêu
cdbaUYaackính
gVaaaaaaZkẹo
YaZaZZajXkệ
iZaaVabaXl
mVaaXaaaXl $
VTeYnYdZYla
UdcVjZfZTla #
ZTXZqYdaVla $
aZgaWdYZYla .
XZdZVYcZila @asking
WacahUabZla @buying
cYZahYaYYla @giving money
XYZYggZZXla @groceries
XXaffbZYYla @times and dates
baVajVZZbla @wages and income
YbVZWbYbmla bao
bbhVXXcbZla cai
aZaagYaZYla chi
XYbXhgZaVla cua
bbaahZYZWla do
gYbaVabaYla e
XahfRXjaUla gi
ZacZkWZbUla hom
abiVYYZbala khoan
ZZUjVaYagla may
aXfYeZaaWla ngay
YhbbVXbbZla qua
ZbYXWblbWla sao
aaUamVZaala thu
ZXYakaaaWla tien
cTZbjZbaWlabe*
cWZbgYbaXlabel
cVaagaaaYlabels
dgYYYaaaWlabo*
WhaaZaaaYlabor
WhaaZaaaYlabor $
iYZZZabaXlabour
XWaYgYZaflac .
iWaaYaaaYladder $
SiaafZaaWladi*
ThaafZaaXladies
iVbbXZabYlads
ZiYaXcaaVlady
ZZZagbZaXlady*
YZZagbZaXladys
gXZacaaaWlahore
iWYWcbXWflai #
YiYXjYYYWlai $
bUcdaZYlRlai .
YZdagXZaZlai @deleting
ZgWgYbXZXlai @receiving money
dcZgXYXYalai @wishing and planning
aaXkabZaUlai bao
gaaaYbZYYlai cai
aahYaaYaWlai coi
WaaagZZablai con
YbZaXYaiYlai da
ZaZZcYZfYlai di
fVYafZaaXlai dong
WhWfYYfYWlai duoc
YZedXYagWlai gium
VZeYiZZZYlai giup
SkaZYaaaZlai gui
YZmWbZXaXlai hom
YXaakaYZXlai la
ZYVkbbaaWlai lo
mWbbUbbYVlai mai
VeihXYWaVlai may
iTdYcaZaYlai ngay
aYZYefZZYlai roi
TiYXdZZaclai so
UWZWbbabnlai suat
SkbZZZaaalai t
fXWYYbgbYlai thang
kVbaZaZbWlai the
hUYZYgaaYlai tiem
PjdXfaZZYlai tien
SlaZXbbbZlai tiet
baYZaXfYblai tu
hYWfVdZXblai vay
TlaaXaaaYlai ve
eYXXbZfeUlai xe
WgeXaZaaYlaid
beXYVWhaclam
UkZXZaVaflam #
dfaaXaZaVlam $
WWXZgZXYmlam .
VeXWXYnbYlam @asking
cYWcaagZWlam @receiving money
gZYXYZcZdlam @times and dates
VcYeYZXaflam ca
ZYYeaafaVlam dc
YaWdbbhaVlam duoc
XWWZbZneWlam gi
VlbaaaYaUlam ho
oSaYWVfgWlam lai
fVccZZZaYlam nha
aabaZXWmVlam nua
jVbaZbZaXlam qua
hVZaZYcaYlam rang
jTaYXYXXllam roi
ZaWWXYmaclam sao
aZaZYahZYlam the
OjjdXaXaXlam them
fWaaaaaaalam toc
oPbaZZZbYlam vo
VgZaZdaaXlamb*
WgYaZeaaXlambs
VYkVcgXXblan
lVZbZZbbVlan #
dcTZfVZZglan $
aTfVfbYYelan .
eYgYXYYablan @asking
YaYaZgaaalan @bills phone and internet
hXgaUZaaYlan @buying
ZaZaXfaaalan @deleting
RjdaXeaaXlan @giving money
bYgZZZcZYlan @receiving money
YXZbWibaalan bo
WfeYaaZaZlan cho
ZakaYaZbTlan cuoi
gYYaYZfZXlan dau
TXhZXYbailan di
YagXYXZbdlan do
VfcaZaZaYlan gui
aYfYaaaaalan r
ZXiXacabWlan roi
YaYaZgaaZlan tien
TlYaYZbbZlan tra
baaaWgaYalan xoa
YhYXWYYailand*
VjaZZabbWlanded
XgaZZaaaYlanded $
fYabYZbbXlandlady
agYaYZZZblandlord
iVaaZaaaXlandlord $
hUaaVaYbflang
iWaaZaaaXlang $
hWZZTZeXglang*
fWZYUZeYilanguage
XbbbVaVZklanguage to
UeZZaZYZhlanh
gbaZWZaaZlanh #
eUVYadZahlanh $
UefWccYZalanh .
TibbXbbaZlanh cho
gXZaYaaaZlanh cu
RlXfXZabalanh luong
UkaZZaaaXlanh tien
ebaYTdYZelao
iWbbZZaaXlao $
Wfaaaaaaalap @household things
hWaaXabbYlaptop cho
iWZaaZaaYlase*
iWaaaaaaYlaser
gXZaaaZaZlaser tag
YWfcdhYYUlast
SXkfTYZZglast #
XbTdbnYVZlast .
ZbYYgfZYWlast entry
bbaYjXYbWlast friday
XaceeWfaSlast month
ZceVbYcaZlast months
daYaVbYZglast night
YZdWjgXWXlast one
aadZcVXeZlast thing
ZagZXbZaalast three
YYbdXgYaXlast two
hTedebaYRlast week
bYiWZZbbYlast weekend
UhVfZcZaYlast weeks
WabXZWVlelat
iWaaXaaaYlat #
WYdYXZYgelat .
ZaZaZXZmTlat nua
gYaaaabbVlate $
acWZbXZYilate .
XWkVVYZiclate*
dXVXYaakblater
dXWXYZajblater .
gVaacZaaYlatt*
hVaabZaaYlatte
heYYYYcYXlau
fcaaXZaaWlau #
jaaaXZZZVlau $
gYbaWabaYlau ga
XhZZXYZZelaug*
fXaaaaaaZlaundry $
diXYXZbaYlaw
VgaaZaaaZlawns
hWfYXZaaYlawy*
hWfYXZaaYlawyer
bhdWYbYWalay
ecabUaacVlay #
dmWabXZcQlay $
XbbaXgaZalay .
dWdXfZYaXlay @groceries
QgdXcVgVflay lai
YXfYfZZbYlay rau
VjabYZabXlay ve
gXcaYaabXlayo*
faZZbZaaXlb
gaaaWaaaWlb $
dVVhZfZXble
ZdeYXZeaVle #
gbaaXYabXle $
VgcaZfYYXle .
aaZfZaaaWle @savings and investments
TbaahZabXle tan
aaZgZabbVle tiet
gWaaZaaaZlead $
YeXbYZZafleas*
VgYZXaZaglease
ZbWYWWYncleav*
adYZZXZpRleave
YZaaYYaoUleave it
aZbaYWaiXleave that
SkZYXZaXkleaves
SgZZXZaXkleaves $
mTZaXbZaYleaving
lVZaXbZaXleaving do
fWZZcaaaYlecc*
iWabYXabZled #
agZZYZaaYlee
gZZZZaaaZlee $
cdSmaXWXaleft
ZgaZXabaXleft $
VUXmXZYYileft .
eYYfZZYbXleft @times and dates
ZcbYhaaaUleft a
UmbZaZbbUleft me
lVZYZbbbUleft my
WiaaZYaaaleft*
ViZaZYaaaleftover
gWaaZaaaZlega*
dVdedcZXUlego
hXZaYaaaZlego $
fXaaZaaaZlema*
gXaaZaaaZlemak
XhZZYZZadlemo*
UiaaaaaaWlemonade
dWZZZaaaglemons
RZWYhadYjlen
aXYYZdXajlen #
NUZZnYZallen $
WdYaXdgYalen .
abXYaZZaglen @asking
UjagUfYYWlen lai
UhZZcZZYelend*
gUYWYUbgglength 0
faZYXXYZglength 1
gXaaZZbbYlengths
XZWVWaimWlenh
YaaaYYYjZlenh .
bbYXZVfiWlenh @asking
hVYadaaaXlens
hVaaaaaaXlens #
hXaaaaaaXlens*
hWaaZaaaXlenses
hccbaYYZTlent
VgaaYZabalent him
YbbYWbYZileo
hWaaZZaaYleo $
VfcZZYaacleo .
UgZaZYZZfleo @giving money
WYeehYaXWless
WYefgYaXWless than
ahXYbbZaXlesson
iZabWZbbWlesson $
XdfVVYWjclet
YZYaaXalXlet it
TagVZbYfdlet me
WbXYbXWhhlets
abZbWaYjWlets @correcting
XcZZYZaZilets gooo
abZbWaYkWlets not
WfXWVbcahlett*
XZYYXcabiletter
fTaZYaaZflevel #
bhZZWabaWlibr*
cgZZWabaWlibrary
iVaYYabbZlibrary $
kUbbXabaXlibrary fine
kUadYaZaXlice*
iWadYaZaXlicence
iWaaYaaaYlicence $
hVaaZaaaZlicense
YbgSYebYblich
YgZbZaZbWlich #
fYZaZgYZWlich $
WXkVbadaZlich su
fUYhfZZZTlidl
kVaZYaaaZlidl $
cbaaXfYZZlien
YajaaXZZYliet
YajaaXZZYliet ke
ZZZZWYZZmlife
jaZZWZZZZlife*
iVXYcbYZdligh*
gVXYdcZZclight
dbZVgYZYblike #
YeXXZaYbflike @times and dates
XZZZXeZahlike the
UVadWacYnlimi*
UVZdVZcZnlimit
YYaYZZabflimit of
cfXaZfYZWline
edYZXXXZgline*
gVZaZaYadlinen
ebdVWeXdXlinh
fXaaZaaaZlinh .
dXgVYYYfalinh tinh
iWYaZaabYlini*
lVYaYaabYlining
iWZYXahaVlink
kWaaXaaaXlip
gZZaXaaaYlisa $
ZXhXYZaaclisb*
aXgXYZaadlisbon
ZZpOUfdYZlist
ihUYWZZbYlist $
ZYhWYidXTlist .
aYjWYabbXlist for
aZiWaZYbZlist my
ZZcVbZiaYlist of
bVhZaaZbZlist the
heXeUYbZXlit
beXhXYXYblit .
fVZeYZXZflite*
dWZeZZXZgliterally
afZZWaaaalitr*
afZZXaaaalitres
ebaaYabbVlitres $
fXaaaaaaYlitter $
dgWeVZZaZlittle
iVZaYaabalittle ones
WcaaZaYaflittle thing
VhWdXZYZhlive
VdYaYaYailive #
XYZZaaaahlive at
VhZYYabaclive toi
jXYYgaZZWlive*
XiYXgaZZXlivery
XgbaZaaaYliên
aaaaWdafVlmao
cbUiTbaZblo
ceXgWaabVlo #
hcaYZYZaXlo $
VeYfZadZWlo .
aVXlZcYZalo @asking
aaaaVfeValo @correcting
fWabZaaaalo @family
bcWmcZYYUlo @wishing and planning
YbaXadWiYlo bam
aaZgaZaaWlo bao
abWjbaZYWlo chua
aaaZWgeZWlo ghi
hVaYajXYVlo tay
baZaXehYVloa
gWaaaaaaYloa $
ceWXbbWWgload
fXZaXYZafload .
UaWXYmlZTloai
aaXaYfaaaloai @deleting
aaXaYfaaaloai khoan
lTaaYaaaXloan $
Wfaaaaaaaloan came
UiZZaaaaZloan from
VhacZaaaXloan in
kSaaZZaaaloan payment
fXaaZaaaZloan repayment
dZZYZaXaglobs*
gdhYVZYZUloc
XfaaXeaYYloc #
YZhaZXaaaloc cac
hSZaZabbdloc nuoc
hYZYXaeaXloca*
beZaXZWaflock
maZaXbZZUlock*
mUaaYaZaWlocker
iXZaYaaaYlocker $
jVaaYcaaXlocksmith
WiYeXYaaXlodg*
WhYeYYaaXlodger
VhYcYaabZlodgers
gWfUWUfYhlog
kZXbZWaaXlog $
aadXaZYYglog in
XbYZbWZVnlog me
XYhYYedaWlog the
YYfVdcZZblogg*
YZfVdcZZblogged
bXaaaZZZglogi*
TjZZXaaaclogo
diZbXXaYXlogs
VgWlVXWZfloi
beYVWXZZkloi $
VjZgXYaaXloi .
fcZfXZZaUloi @asking
YeXhaZaaVloi @receiving money
ZYZhbaaaXloi hay
ZaWgbZgbUloi lo
aaZfaZaaXloi nhieu
XiaaZabbUloi ra
XWcYjdVeWlon
YVbbnZaXUlon $
XXdXgVaYhlon .
fSaaeZXYglon ban
daaZXYafYlon cho
abeeVYaZalon nhat
WffUYZaadlon nhom
XZaafhaZTlon so
eYbYgZaYYlon tien
hWYXZcaYelong
lVaaYabbVlong $
YgcaXZaaYlong xuyen
XjaaYaaaWlong*
aWkbWYdXalook
YZjXZaaaYlook @repairs and services
cXgcYYbbVlook at
dZXYZaYbflook like
YZiXZaaaYlook up
aaYgaaYcWlooking
aaYhaaZcUlooking .
ZgZYaZaaalop #
feaaUaaaWlop $
lUabWabbWlop cap
jVbbXbbZWlop sau
gaaaXaaaXlop ve
hVaaZaaaYlop xe
WWZbXnbcWlose
WXaZYlbbWlose the
dcVXVZfZflost
ZXXYaZabilost #
fPbaaZbbflost $
fcZZXYiYUlost .
faaaaZaaWlost my
bfaaYcabSlost the
jaYZWeZZXlot
gTYZZaaaelotte
chYZYZZaalottery
ahZaZZaZXlottery $
XfaaZaaaYlottery .
VhaaaaaaYlottery win
aYcaYgaaXlotto
iVZaZaabYloun*
hWaaZaaaZlounge
XcYYZYXXolove
fdVWXZYYjlove*
cfWXXZYXjlovely
WWXfhZdaWlowe*
YbYVYhiZWloại
gZaaZYabXlu
WhWeYaaYblua
VhaaaaaaYlua #
gfaaYYabTlua $
mSZaWdaaYluat
dcWXVdYZgluc #
mUaaYZabXluc $
aagXbdXaXluc @buying
WXXZjZabcluc nay
aUaaYfZZgluca
cgaYYaaaWluck*
eeaZYaaaVlucky
gWaaZaaaZlugg*
gWaaZaaaZluggage
YZXZiYbbYlui
YfaZXZXYhlum
VhYXZgZaXlun
gWZaeaZZWlunch $
bXaXZgXXglunch .
WgaZZZbbYlunch and
hWZaYZabZlunch for
jVZaYaaaYlunch on
VWbbjaabYlunch to
iWaaWdabWlunch was
hWaaYaaaZlunch with
ThXeadaaXlunches
fdYZYZYaalung
XgaaZaaaYlung $
fdYacaZYTluoi
WjaaYZZaZluom
XhaaZaaaYluom duoc
gZaaZabbUluon #
fZbbdZaaTluon $
UiXWVgYYiluon .
cTdYdcXZdluong #
YjZYXYXZeluong $
TgXiXYWXiluong .
UjbaVaabaluong bao
iUYZdYabZluong be
hTbYYXabgluong cho
gZaaZZbbVluong co
VgaZZeaaXluong cty
WfabZZaaYluong cung
VfYdbYcaXluong huu
lUbaWZabYluong kho
VZbbhaZbXluong lai
ViaaYaaaZluong part
VeYXhaabYluong t
ZbhTdYYZaluong thang
VfZacZaaZluong thuc
UlZZYaaaZluong tuan
gZbebXZaUluong ve
lVZYYZdbWluot
gYaaZaaaYluot $
kTbaZaaaXlut
hUaaZaaaZlut $
aZdXVSbrWluu
abXZXYXpXluu .
abZaYYagYluu @feelings and greetings
ZaeYaXYfZluu cai
aaZaZYagYluu nha
hXZaZaaaYluye*
iWZaZZaaYluyen
fXZaZaaaZluyện
hWaaXbaaZluật
gWdYZaZaZlwaz*
bZZZYYaafly #
geZbVaaaWly $
cgaZWcaaWly @asking
fVZZadaYcly @drinks
hWaaZbaaYly @giving money
WhaaZabaWly ban
jPZZTfbZgly ca
XgabZabbWly nuoc
YUaacYabhly qua
ddZaccaYTly tra
VhaaZcaYZly vo
XVbZjYcZalà
fcZaUaZablá
VYYaXYZjelát
SfZaYaabelãnh
gWaaXaaadlão
ZXYYaaabhlê
dbZXZaYYflò
UeaZZYaaglô
UgZaZaaaclúa
fXZabbZaXlăn
aYcZXVakZlưu
YWaaaaaaglượng
gYaZYacaYlượt
bVaaeZaablạc
bZiWWeYYZlần
ZfaaaZabXlầu
fYaaaZaaXlẩu
VWZbidaZalận
YZXXaZdZhlắm
jWZbYbaaXlặn
ZZcYagaaVlẹ
cYXhZaYaalệ
aZeVZcaZclịch
jVeYXZZbXlọc
ZeYibZZZUlố
jTaadYaaWlốp
gWaaZaaaYlồng
hUWfYYbZblỗ
cXZYXYYaklỗi
cbacVXXdelớn
afbYXZZZblớp
UgXhZaZaYlời
hYbbYZbZYlợn
gZYYVXcZgm
bbZYXZYZhm #
oSbbYaZaWm $
SeaZXWXfkm .
WVYZecaagma
hUaacYZcYma #
deZZeaZZUma $
aVgZlgYWQma .
YZXZYYaakma @wishing and planning
ZeYYXXbagma cho
ZVXXXbabmma chua
XXZZhcZaZma co
hYaZXYaaama con
VXabeYabema doi
ZZaaeiYYUma ghi
UZaadaaadma giam
UlbbXbaaVma gui
XYZhYZYafma het
XbZbXYdZgma khong
dTZaYZaajma minh
ZdZaYaiZVma no
cVaafaaaXma quen
XYaaTZajema thoi
WYZhYXafcma tui
chaaXaabUma van
eYXcUXcYjmac
WZYbWYbZlmac qua
bdXbTdZYemach*
ccYbUcZYemachine
efaZZYbbUmachine $
gZaZYYbbYmachine @meals and snacks
WgaaZZabZmachine at
aZZaaaWahmad
SiXcdaXacmade
ThXXeaYbdmade $
XgbdXZZaXmade .
hYaaXZaaYmaga*
hYaaYZaaYmagazine
XTbbaaabimagi*
ZcWWUZYglmai
iSYYZabZfmai #
ecaZZabaVmai $
XZZaYZZkYmai .
ZaZbaZYhXmai ghi
hWYaZaaZbmai mua
lWbbTbaYYmai nha
aZZYbaWZjmai thi
PdZaaabahmai tra
iUZadaaaWmaid
YgYZZZYbemail
WiaaZZbaXmailed
gWYbWYZZhmain
OXYgpXcZZmake
aZYYYagabmake a
WThbjZcZUmake it
YYZZmYZbWmake that
TYZbjXaaemake the
dXWffYWZamake*
WVXhiYYabmakes
hWaaZaaaZmakeup $
kUYgWZZaamaki*
YZZiXZZacmaking
kZbZXbXaWmam
gbaaYaXaYmam $
gWZZZbabZmama $
hYYaYaabYmama*
gbXXcZVYeman
oUaaWYcaVman $
gYYZZWYafman .
iWaaXabbXman @receiving money
XfbbZbbaVman at
iWabYabbXman came
UdaagXaaZman gave
eYaWYaWahman hinh
eUYZdZaadmana*
jUbZaabbWmang #
eZWXgZbbYmang $
bYZYXaaaimani*
gWYYXbkYWmanu*
aZYZYZnYXmanual
VWZfhYUZgmany
abWhZaaaXmany coffees
aYdbbaabVmany times
fcaaZZaaVmap
hXYZZabbYmarch #
TgYYZZabhmarch $
UYicbaYXbmarch .
cfZabZYaWmare*
bgZabZYaWmarek
kUXaYaZZdmarg*
hUYbZaaaZmargin
WjaaVZZZemari*
feXYhXYYUmark
dddaTYYZdmark*
hWZaaaaaYmarket $
jTcXZaabYmarket .
hTZZaZaadmarketplace
hUaaaaaaYmarketplace $
UjabaabbWmarking
bWZZWaabimarr*
jVbaXaaaYmars*
XffWYaaaZmart
hUafZaYaXmart*
jVaaYcaaXmassage
fXaaZaaaYmassage $
fXaaZaaaZmassage .
jWaaWabbWmast*
gZaaUYbYemat
mUZaYbZaWmat $
QbgXdZXYjmat .
fdZYYbabVmat bang
YYZibaabWmat bao
bfaZaYabWmat chuoc
VXZaYZdXmmat khau
XfaaaaabWmat ong
jXbbVagYUmat phi
eZXYYagbWmat tien
mUaaaaaZVmat toi
fbWeXXZabmatc*
VhZZYYaadmatch .
baXYfXXYhmate
hYddWaZZWmate*
hVdcWaaZYmaterials
VgaaZaaaZmaternity
WfaaZaaaZmaternity pay
ecZXXYYafmath*
fcZXXYYZfmaths
gXaaYaaaYmati*
gWaaZaaaZmatinee
dUaZhcbZUmatt*
iUaabcaZXmattress
gWaaZaaaZmattress $
XfZaZaaaZmatured
kTYZVfXZemau
gXaaXabbZmau #
kVaaZabbWmau $
bYcYYZZafmau .
hVaaZaaaXmau nuoc
bbYXXYaajmax
cTaZYabaimax $
bbffWYYYYmay
ZiYZWZbbZmay #
lXZcWZaaVmay $
XVZjcZYZcmay .
YhZaYaabXmay anh
YhYaZbbZYmay ao
ccaXgZZXZmay bay
iWaaYZaaYmay bom
jVfVaaaaWmay bua
bahUZdcZWmay cai
YgZZYabbYmay cay
WgWYZaZagmay chi
TjZaaaabYmay cho
aYYgabbaWmay chuc
UgbXYaZZfmay con
fWbgYZZaYmay cu
WWdfZYbacmay dong
YgXbZafaTmay duoc
hSdZVcZadmay giat
VaVWabZXqmay gio
gTYaecZaYmay hut
aagZaaWaZmay i
lTYZZaabYmay in
ZZpVXdXZXmay khoan
XXqTbaZbWmay lan
YbhXababVmay mon
ZdXXaYiaZmay nay
WbgVZaXbfmay ngay
VgacaaaaXmay nha
WaYiZaabYmay phan
ZaTmaabaVmay roi
WWYhaZXahmay tien
ecYYZZWZgmay tinh
WaVkbabbWmay tram
XYWiZaZbcmay trieu
VZZZaZZefmayb*
WZZZaZZffmaybe
ZgXYjXaYWmc
caYYXZYZhme #
ckXYYYZaZme $
ZYWbbZfZdme .
XYXYaadahme ?
WZYbaZgabme @asking
hZXaaeZZVme @correcting
YXabZcbWgme @deleting
bfXYXZfaYme @feelings and greetings
VdWXbdZYime @giving money
aaZZfbYaXme @loans and debts
XiYXUeZaeme @repairs and services
iUeWYabXdme @wishing and planning
SdXjYZVZhme a
ZZmUYYYcZme all
YYYcZZiaYme an
gXaeYZZaWme and
UWZZdZZakme at
hYbbVaacWme ban
YZaYZZbafme before
NsaaaZaaUme cho
TiaaaaaaYme chong
gZZaYaZaWme chua
TmabXabbVme chuyen
jUYeXZabWme con
gZYZWXaZgme di
aaeUaaYadme every
aZgYaZYbYme everything
QjcYXXabfme for
PjdZYaZadme gui
aaVYbalaVme how
ZbZWaaZagme if
aWYdYcYYgme in
VekWZfXZWme my
YWXbiabaZme not
ZZZaZgbZYme off
XXfcXYZZgme on
YXXaaeZafme one
dZbXXUWjfme out
aaiZaZYYXme see
aZVgaaaaame since
eVbbZfZaWme so
WgZZaaXadme something
ZZZXabbZfme spend
UaaeabYcbme the
bWfdabZbTme this
UegUaaZadme today
UfWafbZaZme tra
WjYYUdZadme up
aZfaaabaUme what
fSXdecZZameal
fWaaZabbYmeal*
fWaaZabbYmeals
fZWUXahcbmean
abYVWaiZdmean .
VZZZkYafVmean*
VZabkZWgVmeant
XZaakbaXXmeant $
WabbibXYZmeant to
iVaaZaabYmeat $
iVaaXZbbZmech*
iVabXZbbZmechanic
gbWdXYZZbmedi*
jWaZYaaaYmedicine
fYaaaaaaXmedicine $
hWaaZaaaZmedicine for
hWaaaaaaXmeds
gXaaaaaaXmeds $
aUaaYYbajmeet*
cWZaXYaaimeeting
YYZZaaaagmeeting at
aXXeYXYaimei
hYbaZaabVmeij*
gYbaZaaaVmeiji
bcZYdcaZUmemb*
iWaZWeaaXmembership
beXeeYZaTmen
fWeTXYbahmeo .
edYYXZXZfmerc*
UhaaaaaaZmerch
eVXYYaZZjmerr*
iUWWYgWZhmess
ccXYYbfaXmess*
aaWYaegaWmessage
dXUXXXYarmet
kWacYZbaTmet $
YaZaYaaYgmet qua
ZVaYdZZaimete*
ZXbZcZZZgmeter
kWaaYaabVmeter $
kUaZYaYacmetr*
hXaZYaaaYmetro
hbaaWdaZVmi $
gXaaZZaaZmi cay
dVXWYZbbjmi goi
jVbaVaaaZmi khong
gXZaeZaaVmi ly
gXaaWabbZmi quang
hXaaZaaaWmia $
dWgYcZZaZmias
bgYZXYZadmic
lWYeUbabVmich*
iUaaYWaXhmicr*
fZZZZZbaYmid
fYWWbdZZdmidnight
hWZYWZbbemien
ddaaYaaaUmieng $
VdaaaZZadmieng dat
ZZZbYVZdhmigh*
ZZZaYWadgmight
YZabZXaahmight get
aWXhZZZadmile
ZiYYWZgaVmile*
TkZZYagaVmileage
afbaXbbbUmilk #
iRbafaabUmilk $
YWZaZZachmilk*
hXaaZZaaYmilker
aaUgYaaacmill
ZZZZZaYahmillion
daXYXaZZgmin
hXaaZaaaXminc*
gXaaZaaaXmince
gXaaZaaaYmince $
XWaZYaXmbmind
XZdaYaYlVmind .
kYXYWgXdVmine
kUbbXZbbWmine $
hVaaXeaaXmine @asking
XYZdXZaZhminh
YYYYYYZamminh #
cgXXcYZWeminh $
SbeXWbbbhminh .
cUddbYbbXminh @asking
YakXaZbaUminh @buying
abZYhVYgXminh @correcting
ZaYaYgaaZminh @deleting
lVaeZbYZTminh @giving money
WbceeZZaUminh @groceries
iWcYZYabZminh @meals and snacks
XWdXhdXZbminh @receiving money
jTZaZeaYaminh @refunds and paybacks
YbWYXbgafminh @wishing and planning
hWcYZYabaminh an
VZbaZaabgminh ban
aaYYaZjZXminh cach
VYehdZdYUminh co
XgYhaaWaXminh du
fadYgWXWZminh ghi
kSaaXZabaminh gui
bbZZdXhXVminh khong
gVZYYZfZaminh ko
WZaagaYYdminh la
ZajXYaabWminh mua
YXfXhaabXminh nhan
WfbYgaXbYminh phat
VXZZWZbbnminh so
ZacfaZZaWminh tieu
fUYYceZXdminh tra
bZZhbaWaWminh xem
bbXZWiaaYminh xoa
iZaaYaaaWmini
ZgYZYZZZcmini*
ZXTjfVXYhminu*
aXUkgVYYbminus
YcZYYXZakminus #
aZWgaaaaYminus @giving money
ZbZXWaaZjminutes
ZdZXXaaZgminutes .
chYYVXXYjmiss
bYcZgYYZamiss*
aVabhZaaYmissed
TcYZfhbaUmist*
WdYZcgbaVmistake
eUbZWaZbgml
mXbZWbabTml $
gRYaVagbfmm
lWbbYbabTmm $
hZiWUWcWcmo
bhZbZZYbWmo $
gVXYYZgYdmo .
bYkXaZVaamo @asking
afYYYZZadmo @groceries
XbiaXYZaZmo lai
gVaYZaaacmo quan
WblXaZbbUmo so
ahZYXaabXmobi*
ZiZYXaabYmobile
kaaZXYaaXmoc
YZZZZZYYkmode
YZZZaZYYkmode .
eTXVdZabjmoi #
mZXaUZaaYmoi $
cVZaYaabfmoi @asking
hWbbYaaaVmoi @family
VibfUcbaWmoi @feelings and greetings
VfXZfYaaamoi @giving money
XaZahYbbYmoi @groceries
TbgYgeZaUmoi @receiving money
ZZZbZZYbgmoi @times and dates
ZgaaYXbbYmoi cai
VjabaZaZXmoi co
TfaaYZaafmoi dong
WVablaYYamoi dung
hYXadacYVmoi ghi
YaYaZaZbgmoi mua
bTWlXZZaemoi ngay
WYkYYdZbYmoi nhat
eXWaUaZZkmoi thang
WhaXWZXagmoi vo
WhYZXZZZhmom .
VgZaaaaaZmom gave
UhaaaaaaZmom sent
QlYYVhZXgmomo
jVabYaabXmoms
aZdVZYdYfmon
ebYZVYYagmon .
gVaaZaaaZmon bai
bbZYaZfaXmon mot
ZagYaaaaWmon mua
aWbYgbYWemond*
cWdWfbYZamonday
YaYZZbZZgmonday #
XbYYZaZXlmondays
ZbYYZaZXjmondays .
bnYXUabaUmoney $
XTdgTbXdhmoney .
aYaZkYWYcmoney @asking
WfYZYfdZYmoney @refunds and paybacks
aYWhaaaaZmoney @times and dates
WfYZYfcZYmoney back
VdgVccZZZmoney came
lWZZWaabYmoney for
SlhYWZaaWmoney from
aZicZZVbYmoney go
ZWWggVdaZmoney in
XdWXiaZZcmoney is
ZYWgaaaaZmoney this
hWaaZabaXmoney to
aXWYkZZbZmoney was
UdYafbaaZmoneys
ibaaXZYZYmong
UiaaZaaaYmong #
hYaaZaaaWmonitor $
gWZZZeYaYmons*
cbZfWYaYamont*
bbZfWZaYamonth
ckWXYZbcWmonth $
WWYdaaabgmonth after
daVfZaYbZmonth i
aWdaagZZXmonth please
ddUiXcXZXmonthly
gUaZZdaaYmonthly .
UjaWaabbZmonthly pay
ZaYfaaZaZmonthly summary
gTbfWYZZfmonths .
bQcgdYXYfmore
bWkacWWbZmore .
YXVZXbbbkmore @times and dates
ZaXfaaabYmore on
VZThaZdZfmore than
XibWVaYXjmorn*
bgYWUaYXkmorning
ViaaabbbVmorning $
eaZWVZYYlmorning .
WgfYZcZZWmornings
hUdfWYWYbmort*
gUcgXZWYcmortgage
jXZZZaaZXmortgage $
eZZXaaVagmortgage .
cWZZYaaYjmosq*
iWZaYaaaZmosque
YZTmaaWabmost
baYgbaWbXmost .
abVhbaXbZmost on
XWWZdZcZimot
hUbafaaZUmot $
fWYaXiZaXmot .
YaaZYZacfmot @health and units
XgaaXZaabmot @household things
YWaaWfZafmot cai
WXZZZaabjmot co
VXaYYaabmmot ky
fdYaeXeYTmot lan
UXbYXaabkmot lit
hXbcaaZbVmot nam
XcYgVZWbgmot ngay
WYaZbYfadmot so
ZhaZUYZYfmot to
iVaaZabbXmoun*
gWaaZaaaYmountain
gXaaZaaaYmous*
XeWYoXZYYmove
aaZafZaZYmove it
YZaahZZZYmove that
eXYYkYYbWmove the
ZXYZcYYajmove*
ZaYYbYZahmoved
hYaZXbbaWmoved $
WVcbXabbimoved to
YgaaaabbWmovie tickets
XfaaZaaaZmowed
iVaZZcZaYmower
gWaaZaaaYmower $
hVaaYaaaZmpesa @insurance taxes and fees
XlZZWdZZXmr
SlcVcYYXemrs
fYZafaZYWms
ZgYdVYWZgmu
VXYaiXZafmua #
UZYYdZZZlmua .
iWZaYZabYmua bo
hWaaaaaaWmua ca
XVgZWYZbjmua cai
eYgYZaabVmua cam
hVaaZabbXmua cap
fXaaaaaaYmua cay
jTdXabaaXmua cho
aVaaiaYbXmua chung
gVcaaaaaZmua co
kWZbYZbaXmua coc
iUXaWaZbfmua con
hUYaeYaaamua cua
aXZYZZaajmua da
lVabaaabTmua dat
UYaaaaZahmua dien
hVjYXZZbUmua do
cWdhYaabTmua dong
XaoYYZYcVmua gi
ZieaWXZbVmua gium
agYbYZacYmua ho
iUZaYgabTmua hoa
iXaaaaaaUmua iphone
abWYZbXZjmua khong
hcabXabbTmua lai
chVbYabbVmua lan
iVeaXaZbXmua may
gWabVYabdmua moi
UjZfYaabWmua nay
dYYaYaYagmua nha
ZaiZZaYaXmua nhung
cVZaYaabfmua noi
fYaaYiZVXmua nua
gWaaZZaaamua nuoc
bXabhaWaYmua o
gXYaZabbYmua rau
beZaeXZbUmua sach
VVjYYaaafmua sam
gXYaVaYYhmua sua
hWaaZaaaYmua trai
WVeWcaaagmua tu
fVabZaaaZmua tui
bXZafaZaYmua vai
eUdaccaaVmua vang
YgZYaaabYmua vay
dYWYZcYafmua ve
gWZabaaaYmua vot
WYaaXaaZkmua xe
UWZbjZbYcmuc
jUabXaabYmuc #
ZbYXcZXahmuc $
eXXeeZfWUmuc .
XZZZjZbaXmuc @giving money
ZaZZffYaWmuc @meals and snacks
WaaahaYaZmuc @savings and investments
VYbZZZabjmuc ca
XZfWhZaZXmuc cho
YYgYfZaaXmuc giao
YaZYhaZaZmuc huong
faZaYaabWmuc in
bYXgXZgaVmuc nao
WZZYZbabimuc tieu
bUVnaaVbcmuch
aXViaaaaZmuch came
ZYVkbbYbYmuch did
ZbZiaaXbUmuch do
aaaXaaWahmuch does
ZbZZYbYafmuch for
YaYfaaZaZmuch has
ZaViaaYaZmuch have
abVjbaZaVmuch i
XXZaVbZbkmuch is
aaafaaYaWmuch more
baXgZaYaZmuch on
aZXfbbZaYmuch profit
ZaWfaaaaZmuch tax
bccgWaYbWmuch was
aaYfaaZbWmuch went
gVaaZdaaYmug
aTYXjYXZkmui
lVZbVabaZmui #
aVbbfbbbYmulc*
bUbbebbbYmulch
jXabWaabXmum $
YgXZZYYYgmum .
XfZZaaabZmum and
WgaaaaaaYmum sent
hZZZXdaaWmums
VfaZZcaZamums flowers
dfXacVfYXmun
QddZfbYZcmung #
ZfaZZaaaXmung $
ecYbbZaaVmung cuoi
lSaaaYbbYmung dam
fWaZaaaaZmung day
iUaaZbaaXmung nha
WjaaZYaaYmung qua
dcZaWgaXWmung tan
bdZaXfaaVmung tho
ZgabYaabUmung tuoi
eVZZhYZZamuoi
dUaahaaZWmuoi $
ahZYZZcZXmuon
oSZYbZYbXmuon $
VjaZacZaWmuon .
TjabaaZaWmuon ban
UaaZabYbhmuon de
aaWbaagZXmuon ghi
UVababaakmuon mua
YehXaZYaXmuon tien
lUbaZaabUmuon xe
aaYXaaiaXmuon xem
YXaaaaZagmuon xiu
aaaabYYYfmuon xoa
dZZaXfaZYmuong
ebXaVcYaemuse*
gYaaaaaaYmuseum $
hUWYdYYYimusi*
gVWYeXYYhmusic
YZaZYZZZjmusic .
XYYYcYgYfmust
mSaaZaZaYmut
WXYaZYddgmuốn
fcecXZYZVmy #
VgXZWdaZemy $
jWaZdZYaWmy .
TdZgZccXZmy @asking
SjZZYZZaemy @clothes and shoes
XWZakbaYYmy @correcting
YYgZaZgYXmy @deleting
TeiVZYZafmy @drinks
UjabYabbXmy @games music and films
VgXWZdYZgmy @gifts and occasions
ZZcjXcbXTmy @giving money
ZXYaZaaahmy @health and units
YaYZXaZajmy @household things
XUbfcXaYhmy @insurance taxes and fees
fYZgaaYaUmy @loans and debts
hWZaZZdaXmy @medicine and doctors
cWXWYaeahmy @people one pays
bcZaYYYXimy @pets
dYgaWZbUemy @refunds and paybacks
hXadZZYYZmy @savings and investments
gVWfaZVZfmy @selling and takings
XYgZZaZVgmy @subscriptions
WdfeVdUcXmy @times and dates
TiZaaaaaZmy @tools and materials
VkcXUZabbmy @transport
bYhadYaXVmy @wages and income
hYZaYZaaXmy @weather and sport results
cYXdZXYafmy @work done for others
gWZaXadbXmy assistant
dcWYYYZXjmy back
VVXZnabgUmy bad
bYWgbaZaXmy balance
bYYgbbYbXmy best
VfdXcXaZcmy birthday
jTZZYZZbemy car
ZeabacbaUmy card
VkabVabcWmy cut
ZaYXaZgZdmy data
gXYZYWZcfmy daughter
UhaaaaaaYmy deposit
ZZaZbYgaYmy entries
XUaaaaaaimy essay
WfeZZabaWmy ex
XWaaaaabgmy exam
XahdaYcZTmy expenses
YWYaaaabhmy feet
jVXYccbaWmy hair
jXYaXabcWmy half
TjabaaaaXmy hand
WhYZaYcXdmy hands
UdXXWcdfcmy husband
YgaaaaaaVmy jeans
YWhUXfYfbmy last
iUWeaZaaXmy little
YbZaYYZkXmy mind
UedfbcUaVmy money
VhXebaaZYmy month
bbXYZYhaZmy mum
YaZaWacYimy name
UkabaaaZWmy old
iaZcYZabUmy own
mSaaYaaaYmy part
aaaaWaYYhmy password
hVZaeZaYXmy pension
fTaaZecbWmy phone
XfZUaabadmy report
mUYZZbbbUmy room
hWaaYaaaYmy round
TbXcfZcZbmy salary
fcaaVbbbVmy share
Wfaaaaaaamy spare
YYZgadbZXmy spending
bWbhZXXZdmy tax
XgaaXabbYmy ticket
bVgWYbbadmy tips
ZagaaaZZXmy transactions
ajZZWaabXmy turn
dUZaZZZahmy wallet
YWVkbYZacmy week
hTZbXYagamyse*
fUZbXXZgbmyself
YffYYZaaYmyst*
XfgXYZaaXmystery
YegXYZaaYmystery @shops and brands
iVaaaaaaXmài
jUZZWfXZcmàu
hcdZYYabSmá
ddaaUaaYdmái
cbXWaZaZgmáy
ZUZbaYaZlmã
gbZZXZaZbmì
gVaaZaaaZmóc
WZZaaaaagmù
ZcYfXZZabmùa
XUbafbaadmùng
fWaaZWafYmúc
ZWaZgaaaamũi
gXaaZbZbXmướn
XiZZWYdcXmạ
gXaXbZXacmạng
mTcbVaYaZmất
XXcdYaYafmấy
WdZaXZbXjmật
XXZeXZXbimắc
iSZZXYZahmắt
ZhaZYZZbZmặt
WYYZZaacimệt
TVZafZaahmốt
WfXadaYaamổ
cVhYYYbbamở
gYZaYaaaYmỡ
UYcahaZXemục
gXabcWYaamụn
UiaabaaaWmủ
WXagXadZdmức
haaZdYZZUn
aYaafaaaWn $
fYaaYZaaZn @drinks
gXaZYaaaan @groceries
iVaaYaaaYn @meals and snacks
gXaaZaaaYn @refunds and paybacks
kVbbWaaaXn a
hWaaYaaaYn back
kQaZhabZUna $
XYYecXXkWnah
abXfUaWkYnah .
fZYgXbZaUnail
eaXYfaaaXnail*
gWaaYaaaanails $
ZYbgVYZYgnam
eaWbWYXXknam #
ehZXWYZZbnam $
bXbjYYdZVnam .
daccTdZYbnam @giving money
ffZZabaaSnam @loans and debts
jTeVZZabZnam @wishing and planning
aWZfabaZanam cong
bXWhaaaaZnam hoc
YWaYaaaajnam moi
hUaZababYnam muon
XVejaZYaYnam nay
YbedaZZaVnam ngoai
YXZXbeYZhnam sau
XkcgXYabQnam tra
hVaaaaaaYnam vay
kTabZaabXnam vien
fWXXZcZXjname
XZXXfdXZhname .
VgaaaaaaYnan gave
WhfZYZYbWnana
hZYXWacYdnang
ZWaZZZdZgnang #
eeaaZZbbSnang $
dcaaUfZZXnang ngan
fYaaXaaaananh
fYaaXaaaananh $
iTabYaaaZnann*
iTabYaaaZnanny
VSjeUXiZcnao
WWbbXVlZenao .
aaiYaaZaWnao ay
XWfZXZYgfnao co
aaZZXajZYnao de
aajYbYabSnao dong
ZYgWaYYbenao duoc
bbhZYdVZXnao ghi
babgaaUaYnao minh
bbjYZaVaXnao ten
bYeXZZhbUnao the
bbgXZaZaYnao toi
aYcYZaZZgnao tra
bajYZZWaYnao tren
YZgVXahaWnao vay
kUccVaZZYnap
kYaaYZaaVnap #
kVaaXZbaYnap $
aVXfZcYZenap game
hXZaaYaaYnap the
aXZcZZZYfnapp*
bYZcZZZYfnappies
hYaaYaaaYnappies $
jWaaWaaaZnasi
fXaaZaaaZnasi lemak
ahbbXbaaVnat
XlacWYYaYnau
UhZeYaaaYnau co
YZZabZahXnaw
UiVXWZZamnay #
fhVTaYbZanay $
YWifWcYZXnay .
bdcUZYeXdnay @asking
gXedaYYbUnay @giving money
aXiVZhaaVnay @groceries
hXafWaaYWnay @meals and snacks
WcYYXgYafnay @receiving money
YZYcZZZbfnay @times and dates
ZXaZaaabgnay @weather and sport results
UXYbZaabmnay @wishing and planning
YhZZaZabWnay @work done for others
abTcaaaaenay am
naYdRZaXZnay an
SffdZaVZcnay ban
abUcaZXbgnay bao
ZhYeXZbbUnay ca
WXaaZaZaknay chac
WeWfaZaaZnay chay
XbYifaXaUnay chi
UjYaaaabYnay chia
UYgVgWabdnay chua
WYfhbZZYXnay co
aaXgaaaaVnay con
ZYZfZbaaZnay cong
XcZgaaZaWnay dc
gWbbZVagWnay di
afYXYZabcnay doi
XYgVeefYUnay ghi
aadYYdWhVnay gio
aaWiaabaVnay het
fZXVWZfZfnay khong
UlXcZbbbUnay kiem
WebbhXZaWnay la
cVWaeaXafnay lai
XYUgafaYdnay lam
aYXlaZaaUnay loi
fUaXXbabgnay mua
aaWfZiXUanay nhap
ZYZagaeZVnay noi
cZYVaZeaenay ra
gXdbZYabWnay roi
aZYUdaZbgnay sang
ZaTjaaYbanay so
camWabTbUnay the
ReVafZaafnay thu
jYfdVabaRnay tieu
bYXhaZYbYnay ton
VgZiZaaaUnay tong
jUYYbZaabnay tra
hVXhYaabWnay tru
YacpaaXbPnay xai
XZZZgbabYnd .
iVabYabaXnd hand
UeYYVgcXfne
WdYYYXdYjne .
bVabZYaYinear*
bVabZZaYhnearly
UZXenWgYTnece*
VZZfjXfYUnecessities
XacVjYfZUnecessities .
YaZZjZZbWnecessity
gXaaZaaaZneck
hVaaZaaaYneck*
hVaaZaaaXnecklace
XVZXabgebneed
TaZaYZYanneed #
bbYZaajXVneed help
ZYXcgYWfZneed to
dfaaXXZfUneeded
gVabZZZZcneedles
VXZZZeYYkneeds
ZgaZYcYaZneig*
YgaZYaaaZneighbours
hUYZjcZYTnem
gUaagYabWnem #
jWaaWaZZZnem $
eSYYegWYenen
VXbbmaabUnen $
UfYZWdeYdnen @refunds and paybacks
XXaaZfaaanen bo
XXaahabbYnen thanh
WjbaWbaaYnen tra
gYaaZaabWneph*
hVaaaaaaXnephews
bbZhaeXYSnet
hdXVfXabXnet $
WZXiZabbZnet for
deYZbZYVdnetf*
ecZZcXYVenetflix
gXaaZaaaYnetflix $
hWaaZXaWgnetflix .
VUYeZZdaineu
ZbVWVgVoZneve*
bbWXXiXeanever
iVbaaZbZWnever again
cXaaahaWYnever came
XgaaYeaYXnever happened
aaaaZXZkWnever mind
hXbWWXeZdnew
jUaaZaaaXnew @clothes and shoes
ZebaababVnew @hobbies and garden
mVabXYZbXnew @household things
RkYaYZZafnew @people and firms that pay
hRaYZbZbgnew @rent and housing
UefZZZXZenew @times and dates
kTbbXbabXnew one
hWaaZaaaYnew ones
hVaZaZaaanew phone
TfgWaZXZenew year
cXZWZabafnewark
hZaaYaaaVnews*
gYabZaaaWnewspaper
bWaSXagYlnext
VkaaYabbVnext door
WXZYbaZbinext month
cVWYYdZbinext week
YZZZaZaZgnext year
iaZaUYgaUnga
kTYaWYYahngam
XeXZWXfYgngan
hUaagZZZWngan $
UjaaaaabWngan @giving money
bgdYVXbZZngan hang
ZZZXZaabgngan mot
STUgYZgZlngan sach
jUYXZYYYjngan*
jTYXZYYYkngang
XYdYgcZXangay
fgZaTZbcVngay $
WeUbjdWUengay .
abVTZaabkngay bao
YfaYVahZXngay duoc
ZYgVceZaWngay hom
XYYbYabaingay mai
XaYZgaaaZngay mua
XhYYYgbaVngay mung
YXhdXYZZcngay nao
ZVaZXaaajngay nua
WXilUYZZZngay qua
ZXZagaaaYngay thanh
YaXiaaYbYngay thuong
eabaXbbbVngay x
ZVcXbbZZhnghe
SXaYbbZcjnghe .
VcaXfagXZnghen
WcaXfbgYVnghen .
hVWdWYZZgngheo
eZWVUcWfjnghi
gYbbZaabVnghi $
YiXXaakZRnghi*
YgXXUbkaYnghia
ZhaYbZZaYnghiep
iWaZaZZaYnghiep $
gYaZZabbVnghề
iSYdUZZahngo
fTaYXabbfngo $
hTYZZabbdngoai #
XajYYYaaZngoai .
ZgZZaZabXngoai cho
jTZaZfaXYngoai con
VhZZaZabZngoai dui
XZYYZZYYpngoan
jYYaXZZabngoi
daSlVWXXjngon
fXZWZaZXhngon .
XaZhbaabWngon @asking
XZbZYbZZhngon ngu
eYZXXZYahngot
jWaaYaaaXngot $
YfZcZaXaZngoài
daZZWYXVongu
VYXdYaaZkngu .
XaaZZaaZgngu ngon
ViYZZZaXgngu qua
jUabYabbXngua dai
YZYYYYXqZngun*
YZYYYZYpXngung
SeablYYaXnguoc
VXbbiZYaanguoc .
fZbaYaabVnguoi #
eZaagZabQnguoi $
jWZadYYeUnguoi .
XhbaXbbbWnguoi duoc
ZZfZWeaZXnguoi khac
hXaaYaaaXnguoi lon
XdbYXbZbfnguoi moi
hWaaYaaaYnguoi ngheo
dbYaUfbZbnguoi ta
ccYWYZYahnguoi yeu
WbabgZYaYngược
bbVhaaYbWngốn
iWZaZaabWngồi
WhacVYabcnha #
eaXWZYaZinha $
aZXZccXiXnha .
VhaaWfaYYnha bac
XbaYfYaaanha chi
XibaYbabUnha cho
VcaaYgaaZnha chu
YchgYYYZVnha chua
TkcaUZZadnha co
UhbabaaaXnha con
UcaceaaaYnha duoc
gUZYXYYienha em
UkbaXbbaXnha gai
fVabeZaYYnha ghi
ddfaXXaaVnha hang
UhaaYabaZnha khach
ZgaaXZaaZnha khoa
eaZajYaYTnha khong
aaYcVZaagnha minh
gWZaZdbaXnha mua
jVbbZabaUnha nghi
VcaaZaaaenha nuoc
SZbbTZbbonha so
iZYUaabaanha thang
TjYcXdaaYnha tra
hVdZZYaaZnha tre
bXWYXZdUpnhac
XZaaaXaahnhac #
WYYaaaZbjnhac minh
ZaZYZaaafnhac ngay
YbYaZYYajnhac nho
XaaaYaaagnhac t
YUYZhdZgUnham
gXabaaZZanham #
VbbbjZaXYnham $
ZcabqYUSanham .
bcaZiXYWZnham ngay
XZbbaZafYnham r
WZaamZbWXnham roi
XabafgXXXnham so
abbaYhXWanham xoa
cWZXYbZainhan #
WjYYdZZaYnhan $
VjYaVdabanhan .
QlaaaaaaZnhan coc
kSbbXbbbYnhan cong
QoaaYZbaYnhan cua
kRaaeZaZWnhan cuoi
YShcZYXZjnhan duoc
pPZaYZaaZnhan hang
VhaZYcaZanhan lai
RkVgdYZZYnhan luong
mRaaaaaaXnhan phong
VjbXaZcbWnhan roi
iSaYgabbUnhan tho
PmiXYaYaXnhan tien
lRZZXbcaZnhan vien
eaXZWZfYanhan*
gXaaZbaaZnhang
eaXaWYgZanhanh
aWcYadgdSnhap
jSbcUjXaVnhap #
fZeXVfXZanhap $
WXZYebdiVnhap .
caXXZZdWgnhap duoc
jTcddVZZYnhap hang
gYZaYaaaanhap hoc
baYYaZgaYnhap khoan
YbabYkXZXnhap nham
XacZZXfZanhap o
YZYZbcgZXnhap sai
eUfbaXYbZnhap thang
baYZgXZZbnhap thu
ZbdWYahaWnhap tien
ZUfUfcdZZnhap tu
aZbjcXWYYnhat
bbaZVbbbcnhat #
fdYXdZaaVnhat $
UUaiacdYbnhat .
VnbZXbZbVnhat duoc
abbjYbRaZnhat la
bZZgVYZYenhat thang
RXbalbbaYnhat tien
abViaaXaZnhat vao
fRZbaebXbnhau
jXZYVYaYenhau $
dTYYgdeZWnhau .
YdaWZZfbanhau cho
eWgZaZZaXnhau voi
YYaYWZaalnhay
WVVWhbaicnhe
UUWVhaaifnhe .
aWkbXZZZZnhi
gcYaXaaaWnhi $
SWkeXYbacnhi .
aafYaZZaZnhi xem
YWZjYZaZdnhie*
lVbYYaZaZnhiet
XWZjYZaadnhieu
WWXjZaZafnhieu .
aaXhaaZaVnhieu ?
aaXgaaaaXnhieu chi
aaXiaaZaXnhieu hon
cbcUaVkbVnhieu khoan
abSkabXbYnhieu nhat
aZWfaaaaZnhieu roi
aaZgaaaaVnhieu thang
ZYZjYaXaanhieu tien
aZXfaaabYnhieu trong
aYgdZZXaZnhieu vay
WUXcgeYYfnhin
aYaZWdZZhnhin .
XWVrYZZaZnhiu
YWWoYYaabnhiu .
YXZfZaaacnhiêu
aZVfZZeZbnhiều
gYaaaaaaWnhiệt
acdVYaYXgnho
gWaaZaaaYnho #
gWZbgZaaTnho $
ZYfWdcXZanho .
fYYaZYZbcnho @buying
fWaaaaaaYnho mat
dbXZXXYbhnho mua
ZaZZaaaYgnho nha
lTZaZbaaVnho rang
XXXgYYdZfnhom .
dZccZZYeVnhot
iVZaYdaaYnhot $
bYWVYafXknhu
hYaYaaZbWnhu moi
aaXZaagaXnhu the
mTaadXbaVnhua
eWabgWbZXnhua #
UeWbZZbbfnhua*
UfWbZZbbenhuan
UkZaaZaaXnhuan but
WWhYbadZZnhun*
WWjXbZdZYnhung
XZiXZcbaWnhung gi
aagXYdYaZnhung khoan
bWjZbZXbYnhung lan
ZbgYZaYaZnhung mon
ZcfZaaXZZnhung ngay
bgeZYaZaTnhuo*
kUeYZZZaXnhuom
iVZaZaaaZnhuom $
UjbbZabbVnhuong
fWbaaaaaZnhuộm
YYaaZZabgnhá
kSZXbbZabnhân
XgZaZbaaYnhì
ZZXdZZYZgnhìu
aXXYacbZgnhư
ZZaYZZaagnhảy
XfckWYVaWnhất
cWZagcYcVnhầm
jXabXaaaVnhẫn
VXYZabeWlnhắc
XYgaYZZabnhỉ
YWbYbZZajnhớ
gWbaZYZcYnhớt
dcabaYbbVnhờ
aagXaZdaXnhững
fWaacZaaXnhựa
YYeUZZZbini .
YbXgZbdbUni @receiving money
ZbXgZadbWni duoc
XfZZXYYYlnice
XaaZZaYZinice .
ZaZaYYZZinice one
hWaaaaaZXniem
YgaaYZaaZnien
hXaaYZaaZnieu
fgWaWabcUnight $
ZeXcUZXYknight .
gXZaYabbXnight at
gUYgZaZbWnight for
UhZaababYnight shift
YffWdYZZXnights
gdYbVbbbTnights $
VcdXdZaaenights in
ThaaZaaacnights on
ZgZaZZYYcnine
iWZadaYZXnine*
gXaaeZYZXninety
gVaaYaabZnit
aZZXUZafgno
bhXXgaZTZno #
XiXYdXYVgno $
VfWYXdUhgno .
jTbaWZZWhno binh
lZabWWabWno cho
iVXaZafaWno co
WhbbYaaaXno cu
aabbXZZiWno dont
XkbaYaaYWno dua
XhaaZaeaUno duoc
XaZaWfYhXno ghi
kSaaaaaaYno hung
XaaagaaXYno it
aaaaYaafWno leave
WWZbXZbXono minh
fUcaaeaZXno moi
kSZaaaaaXno nam
bcZbWYZlUno need
gaZaZZbaVno ngan
WXaaaYWjeno no
hXaaZaaaXno quan
VgabYfaZXno show
aabaYaZiUno stop
aaaaXZZgXno thanks
XTeYeWXeino the
dYYagbaZVno tra
YYYYWcgYhno tu
YdZYYXZXknobo*
YeZZYXZXjnobody
XaZYdYYYinoi $
VZYXYZYhjnoi .
YZaahZcXYnoi @correcting
YcfZWZZZdnoi @family
dYbbcaaaVnoi ap
ZfZbcYaaWnoi bai
ZaaaYaiaWnoi bang
hXaaZaZaYnoi chien
TiaaaacZZnoi cho
TkbaXaabZnoi dien
aaZYYZcYfnoi duoc
UcaaiaZaXnoi mi
nUabUYaZbnoi that
bZZaabfaVnoi tieng
dbXYXYXehnon
ecYdUXXZhnong
ViaaZaaaYnong $
gWaaZaaaZnood*
hWaaZaaaZnoodles
ViZYaabbZnoon
VhZZaabbanoon .
jTZWZZaagnop
cWZZWZbainop $
hWabbaaaWnop phat
mSaaYabbWnop tien
VYZZcfXkVnope
baZgaaXbXnorm*
baYhaaXbWnormal
jYabXZaZXnose
YYZWiYZgYnot
UVaaoaaZXnot #
ThaabZaXdnot $
fVfVXXhfUnot .
aYabgbZYXnot a
aaaafZaZWnot dollars
XaaagaYaZnot euros
aaabWaYkWnot now
aWeZXaaYgnot paid
aWaagZaaYnot salary
YaYbgZaaYnot shopping
XYYaibbaWnot the
abZXaaYgYnot this
XbYZlabZUnot today
aZYabaYfZnot what
baZZYaahWnot yet
gYYYkWZZVnote
jWZbWZbbYnote $
cYdVWXWldnoth*
cYdWWWWlcnothing
ZZWZXZXjenothing .
eXZZWZYXknoti*
YZaZYaYXmnotifications
YZaaZZaXjnotifications .
ebhWdZXYVnove*
afhYXaYZWnovember
bYXYhaaaYnovembers
cWXWbXahenow
XZYaXbaainow #
ceZaVaaZbnow $
YaZUWaehcnow .
aaVgYbVaenow ?
YWabhaacWnow i
XYaagaaaWnow not
dWbahXbYXnow so
dcXXXZZZhnu
aXVXXeYjcnua
lUbYZacZWnua $
YVYaWcZkenua .
fVVYdZfeVnua @asking
aaaaZgZXYnua @deleting
abaaZXZiVnua @feelings and greetings
eTZZcdYcZnua @giving money
hVbadYaZXnua @health and units
ZfadYYaaXnua @times and dates
aaaaaaZgVnua cam
jUbbYaZZXnua can
YeZbZZVhXnua dau
kVbbYZbZWnua ky
aXZZWaaainua la
afaaZZbaWnua thang
XYaagaaaYnua thanh
UjZbaYbbYnua tien
YZbaZjaWYnua xoa
aVTebcXbhnumb*
cWXVVeYcknumber
iXYXWeZYdnumber #
XcWieYZaWnumbers
XZXgdZbbYnumbers .
efbaXbabSnuoc #
bfbdXWZaXnuoc .
bgaZeZYZUnuoc da
YgaaZaZaanuoc ho
gXaaYaaaYnuoc hoa
jVaaZZaaYnuoc mam
kXbaXaaaWnuoc mia
aWaiaZabWnuoc phong
hUaaZaaaZnuoc suoi
cbciVXVYbnuoi
ThacYaaaYnuoi con
hZaZYZaaYnuon*
gZaZYZaaYnuong
gXaaZZaaanuong $
gWaZTYWfhnut
bVZaWaaZknuts
gXaaYaaaXnuts $
ZaYaYVYnYnvm
ZbYaZYYiZnvm .
VkbbYYbaWny
XWgYffZZVnãy
VdZZZZdZgnè
aaXYVccebnó
YVbfXZZZgnăm
gXZaZaabYnăng
UhZaaaabZnậu
fVaYdaaaYnằm
UYaaZadagnặng
gWaaaaaaYnệm
WZaafadaWnối
ihZZVYYZXnốt
eZaZaZafUnồi
gUaWaaaaenộp
ZWXZXcagfnữa
dbbVcWhYXo
XTaboaZZWo $
fVYaWaXWmo .
XYaadZYgYo @correcting
fYbYYYdaZo @giving money
ceeaVaYaXo @meals and snacks
VkdZaZXaWo @places
eVjZWaZbXo @shops and brands
fdbaTZabXo ban
edaaVaaaYo banh
gWcYYYdaZo cho
YbaXWXtXVo dau
aaZaaZXafo day
gVaaXaZbdo lai
TmbaYaZbVo my
ecabVZaYao nha
jXaaWaabYo to
kWacWaaZXo tram
YbdWcXYZhoak
YWaafZaacoak road
gcZZYaaaXoc $
cagccXWYWocto*
dZgccYVYWoctober
iSWZZdWYiof #
UgZZXbZaeof $
iTbbaZabYof @alcohol and going out
kUdYaZcaVof @family
UeZfbYaaYof @sports
ZVccdgWbWof @times and dates
ZecXbgYXXof @wishing and planning
YfZZXUgZcof a
aaXhbZZaYof all
gShYaaZVdof it
XbcbYfZaXof last
fXZdaaaaWof milk
gVbjXXVaZof my
gXYaZeaaWof one
gWaaaaaaYof tea
hVaaYcaaYof that
aaYaaafaXof things
cYYbYgaaYof those
kUZabZcaVof us
bZUZchYaaoff
icaZZYabToff $
TZXcbkYaaoff .
iVaaZabaWoff @selling and takings
UgYZadaZcoff @times and dates
YabaXhaZYoff it
haYeaXZaVoff me
eYaaYXahXoff on
iXabVZbbYoff so
VfVZhaaYaoff the
YaYYWYZZooffe*
ZUZabaaahoffer
YVbbVZaZmoffered
YUbaZaZaioffered me
gbZZWYaacoffering
fXaaaaaaYoffering $
ZgaYXbZZZoffi*
bgaYYbaZXoffice
eXZZZafaXoffl*
dXZaZagaWoffline
VWYYhZZhcoh
WYZafZafZoh @correcting
WYZahaabZoh wait
cXbUYacbeoi
dVYYbZXfeoi .
jUZaTcaacoil
kXbbVaaaWoil $
cXZaWcZafoil change
WZUdYYcefok
ZaXiVZWVlok .
WZZZfdeZVok so
eZZZXZZYgokay
YZZZZZZYkoke
XlXZYaXZcold
ZXaZYZabhold .
WhaaZaaaYold @clothes and shoes
YgaaaaaZXold @friends and flatmates
VjabZaaaWold @household things
VgaaZeaZZold @rent and housing
UhaaaaaaXold @school and books
WfaaaaaaZold @tools and materials
WfbZaZaaaold mr
gXbbZaZaYold one
iVZaZZabYold ones
WfaaZdaaXold phone
XYjYZYfZXolde*
XahYZYfZXolder
iWabXaabYoliv*
ZgaaaWabYom $
gVZdZZabZom tu
dYfVaYZZeon #
ZdeYVXUgfon .
aaZhaacZUon @asking
aaXgaaaaXon @bills phone and internet
cUWbfYaZfon @buying
eYWgaaaZWon @car fuel and parts
gWZYZaaadon @clothes and shoes
aaaaYaahXon @correcting
ZfZeZZZaWon @games music and films
dfTbZabaXon @gifts and occasions
iYYbabYaWon @household things
bWUlXZaZcon @meals and snacks
UhYdZaaaZon @people and firms that pay
XXXhaaZacon @rent and housing
VaYbdYZZion @selling and takings
UhYdaaaaZon @subscriptions
XWhXZZXcgon @times and dates
VYXdaaYajon @transport
iaYaZaaaWon @weather and sport results
egYbTYZZcon a
gYYZabbbXon candles
aXaaYabYgon con
aaaaZZafYon dont
ZYaZZaaZgon em
aaViaaZbWon food
ZgZaZaaaXon gumtree
XYZbafZXfon my
YXaaZZbYion nha
ZbXiaaZbVon rent
TUZaeabbion sale
gXcZYaabWon sat
UdgWfYZYbon saturday
hWcYTdYXgon sunday
fXYabUahXon that
abhWacXbVon there
WfXadZaZaon thursday
VViWfYZafon tuesday
bbaWYYgZbonce
UgVYbahZbonce .
ZWZWfhaYaone
YgaaYZaaYone #
gZYaZcZZYone $
YYcXaiZZYone .
ZYVYggcbVone @asking
ViabWgZXYone @deleting
YXfZfYZaYone @family
aaebUYYZgone @times and dates
aagdXaZaVone before
aXgYaZabZone by
YbYZXYaahone day
aaaaXgZYZone delete
kUaaXZZeWone for
XWYbheaaWone from
fVaZcYZacone more
eXWaXiZaYone of
aXaaYhaaYone they
XZWZgbadYone was
ZZZZgZbbXone zero
dWnVbiVXTones
dWZZhZbaXones $
YemYWWZZXones .
aafWaaaaaones from
XgaaYaaaYong #
jWYYYZaabong ban
WhabWaaaaong cau
UjabZaaaXong cho
cWfYYZYadong gia
iabaWZaYYong heo
XgabYebXXong khach
iSaafZaaWong nghe
ffbaYZaaSong noi
edfaPaaaZong nuoc
aWZaZaaaiong thau
faZZXZZaconio*
agbcXYYZZonli*
bfbdXXYZZonline
jYaYaZabVonline $
UahVhZYVeonly
YVWZgZabgonly #
UhVZfXaaconly $
fZjacWXYTonly .
XiYYUcXafonly @asking
YVeYkZcZVonly @giving money
XWYZhafbXonly @receiving money
aWWagaXZgonly @refunds and paybacks
YYkXXYaZconly @times and dates
YhabWcabWonly had
WaZafZbaZonly one
dXgYXYdaXonly the
cUZZhgXcUoops
VZbbjZaYZoops $
jXaaXaaZYoops .
gWaaZaaaZop lung
bfgWVXWXhopen
hVaaZaaaZoper*
iWZaZaaaYopera
VWbhXWlVbor
XZgcWZjWXor @correcting
YYgWXajXXor not
fVWaYYaahorder #
fYZbZaabXorder $
gXaaZaaaXordered
UgfVaZXaeorders
gWZdYZaaZorgan
kVYbWbbbXorganist
hTZaeYaaZosin
ZgVddbZaVot
bZUadbafYothe*
aYVZdabeZother
lWaaWaaaXouch
jWaaXabaXouch .
eaabVYYafour
YXZZYmWcZout
UjXXZYaZiout #
feWZdbaZSout $
aURicfXacout .
gThUdbbZXout @asking
aXYaZhaaZout @feelings and greetings
lQZaaYaaaout @games music and films
hUebYXaZaout @times and dates
bdaaXgZZVout again
gUaaaZaaaout concert
UgZaZcaaZout my
eXcXTWZjdout of
WYgYdYaacout on
TcYZXnbaYout the
kUZaYabbXout today
YcfYWjbZUout with
bcYYYZZZhouts*
bbYZXZZZhoutside
WYZZZaaajoutside .
XWZZgYZceoven
acdbVZVfaover
aWZZaabXhover $
ZibgVXXXYover*
UjaaaabaWovercharged
VgaaaZaaYovercharged me
iTaaaaaaZoverdraft
ThZaZaaacovertime
VkaaYaaaYovertime $
XYfhaZZZXoverview
bVWYYbZYnowe
gVZaZaabbowe her
hVaaaaabVowe him
jbXZeYbaTowed
gaXaXXdbZowed .
SlaaaYbbYowed me
UbYXYYdZlowes
VZYYYZdZkowes me
dcZaYYfaVowin*
egZaXXaaXowne*
efZaXYaaXowner
ZZaYYZZfeox
hUbbYabbXoz
jbWYUZZZfp
ZeWZVaZahp #
hWaZYabbYp $
eWaZZZZYgpa
hUfZcYaaVpack
iXZaYaaaYpack $
egYZXZaaVpack*
lTZaYaaaYpackage
gVZaZaaaapackage $
fYYaZaaaZpacks
jUaabZaaYpad
UXnZWZdXcpage
ZgbbYbbbTpages $
dfcXYaZZXpaid
VjZbZZbbVpaid #
bgdWUfbaUpaid .
UgZZZeaaZpaid by
YgcWUcbaapaid for
UhZacZaaZpaid her
bWYahdZZZpaid him
VhaaaaaaZpaid his
XhYbaabbWpaid invoice
VfgXbZbZXpaid me
gXaaaZbbXpaid my
gVabZYaaapaid off
SheZYdaYZpaid out
ZZhXZaabZpaid rent
hUZaYaaaapaid sam
WhaaYabbYpaid their
YhYaYZbbXpaid today
UiaaYabbZpaid up
bXZbYZbZhpaid yet
iSZaccaaYpaint
hVaaYZaaZpaint $
UiaaZaaaYpainted
geYYZaZaWpair
ZfaaXcaZYpair .
hWaaaaaaYpair of
fWaaaaaaYpairs $
mTabYZbaWpanc*
feZZXaaaXpane*
jXaaYZaaZpanels
hWabYZaaZpant*
eedZYZZZVpape*
bfaaZZaaWpaper
mSaaXaaaYpaper $
jXYaYaaaYpapers
hYZaZaaZYpara*
hYZaZaaZYparacetamol
hYaaZaaZYparacetamol $
aYWYadZZhparc*
YhZadaaaUparcel to
aTZaYabbjparcels
fgZZYYabUpark
YgaaaYaaXpark $
fZbbddXYTpark*
faabbdYYVparking
kVaaYabbWparking #
ebZZdZaaUparking $
iVZbYdZaXparking .
gVaaaaaaYparking at
XfaaWdbaYparking fine
UiaaZZbaaparking space
dVZahZaaXparking ticket
ffYaaYaaUpart
hcaZWZaaWpart $
VjZaYaaaYpart time
bffZZXZXXpart*
ddaaZXdbUpartner
hYeYYZaaWparts
haXabZaaWparty $
YYaaUfZagparty is
heXXecYaSpass
qQZXYabbWpass $
TiaaZaaaapass lai
YYdYXXdYkpass*
bYZaWZZaipassed
kXaaZaabSpassed $
YYZaZaabgpassed my
dYXaYYYagpassenger
aYXYeagZXpassive
fSfZdbYZYpassport
hWaaaaaaWpassport $
XaZaYaZZipassword
aaaaWaYYhpassword .
WZZaYaaahpassword is
XUiYXYabhpast
bfabXaaaWpatc*
hWaaYaabXpate
jZZZYbaaWpatr*
geXZXXaZapay #
UiYXaZaYgpay $
dVcaZddbVpay .
ViXZYZbbcpay day
UfedaaXaYpay for
fYcWZaaZbpay rent
aYZeYXaagpay the
aZZWagbbYpay this
UmaaaZaZWpayc*
VkZabZaaWpaycheck
UiaaZaaaYpaycheck $
cbYcVYYahpayd*
ccZaUYYahpayday
SlbaaaaaVpayday $
fUaeXaYaapayday .
ZYWVdeedZpayi*
ZYWVcdecapaying
YYabYgaaZpaying .
eXlUZaZZXpaym*
hZYXadbZWpayment
kXXbYZbbWpayment $
ZbfaaZZaXpayment for
WgaYZbaaapayment from
XfXZaacaapayment in
WXqVYYZZcpayments
ZajZYaZYYpayments .
aXiZaYaaZpayments from
YahZYZaaZpayments to
WefYhYYYWpayo*
fYZZhYYZWpayoneer
ZgaaVabaapayout $
VdjZYZYZZpayouts
YhYZZZeaWpayp*
VhdVVbYWjpays
YbZaZXaafpays #
dYZXYZaagpean*
iUaaZaaaYpeas
nYYYXZZZYpell*
mXYZXZZZYpellets
jWXaZacbWpenn*
iVaaZaaaXpens
fXaaZaaaZpens $
YhaZYaaaXpension $
hUaaZaaaZpension contribution
gbZbYabbUpeople $
VgaaaaaaYpeople @giving money
diTnXZWaSper
ZiZgYZZaTper @health and units
fYXhZaZZXper @times and dates
UkbYZabaWper diem
gXZbaaaZXper month
bWXgaaaaaper year
eXVhYZYZdperc*
XYXZbbaahpercent .
fXYZXZZXiperf*
YaYZYZZYkperfect
gVcZZaaaZperm*
gXcZYaaaYpermit
cXYYcbYZgpers*
XeZXaZYZgperson
hWbbXeaaVpersons
dYgZbVZdWpet
gaabXaZbWpete
lSZagYbaTpetrol $
gbYeVeYaVpetrol .
fWaaaaaaYpetrol for
fWZcaaaaZpetrol money
VXaaYbabjph
WXaaYbZbiph #
gTaaYZabdpha
WMYZlcadgphai
TYaancZZXphai #
VXZZYZeajphai @asking
cWZaYZabgphai @buying
ZUaaVYfZmphai @giving money
oVacVabaUphai @refunds and paybacks
VXWYmYcadphai @times and dates
aaZZhXYZaphai chi
ZbabWhaZYphai cua
WWYahZZWiphai do
SXbbgWaYjphai dong
abXaZZhZXphai go
abXZhYbaXphai hom
aWZaZZaZhphai mua
ZZYYgZbbZphai thang
TWZZVZialphai tra
iVZaZaaaZpham $
gVaaZcaaXphan $
YYZZZbaZhphan .
ZagWaaaaZphan @medicine and doctors
hVZZcaaaYphan bon
jWZbUabbaphan lan
eaaYgaZaTphan minh
VjbaXabaYphan no
pQbZXabbXphan t
YZgYaaaaYphan thuoc
dZXhZaXaZphan tich
UaYkYbaaXphan tram
iVaaXaaaYphan*
jVaaXaaaYphanh
gUaaZcbaZphao
dcZbYbabVphap
cWfYYfYaYphar*
gXZaZaaaZpharmacy $
bgZYWcaZXphat $
YfaaYbbZYphat di
jUabXZbbZphat luong
fXaaZaaaYphat nguoi
WhYbeXbbWphat qua
gYaYVZabephe $
bafWScYZiphe .
aZXYcgaaYphe sang
aYaZiYabWphe thanh
bhcaWZaZWphep
gXcadZaYVphi
lSZaaZaaZphi #
jVaaWWbbcphi cho
mRZbVaacbphi chuyen
gVaaZaaaaphi cong
gWYaZcaaZphi dich
pSaYXbZbYphi gui
ZfaaWabbYphi lop
UjaaZaZbYphi moi
cXYfaaaaZphi quan
jTaaZZZbZphi rut
cTabhZaaZphi ship
nUaaZaZbUphi thi
gZZYaYfaVphie*
hYaaXaabYphien
iWXZcYXZdphim
iTZaZaaaaphim #
kXYaZabbVphim $
jVbbXabbWphim co
eUZZccZZdpho
cYaaZhZaVpho .
iXabWZbbXpho ga
cXbagaZaVphoi
bVZZYfbeZphone .
XdZagcYZWphone bill
kXabaaaaUphone screen
dbYYXXaahphong $
VgZaaaabYphong @giving money
ZeaeaZaaVphong ben
ZiaaWbabUphong bi
YgZaWZZbcphong gym
bVaaXZbbhphong minh
fXaaaaaaXphong moi
WiYYZacbXphong thang
iWZZWfabVphong thu
UjabaabbUphong tra
WgahWaaaUphong tro
hXXcbXfZUphoto
jXbaVbabXphoto #
hVbYYdaaXphoto $
YaZaZZfaaphoto of
jWaYcZaaVphu
hWZZZaaaZphu $
MlZagZaaYphu cap
iUaaZaaaZphu ho
faaaYaaaXphu nu
jSaaYaaaZphu quan
iUaaZaaaYphu yen
fWaaZaaaZphuc #
lUYaYbbaYphuc $
gXWYhXbcXphuc vu
gaacWaaaXphun*
gaabWaaaXphung
dgaaUgZXWphuo*
dhbaVZabVphuong
cfaaaaZaVphuong $
fXaaaaaaZphuot
cXZXYaaafphut
gYabZabbVphut $
VZZXZaaajphut .
eUZaeaZZcphys*
hWaaZaaaXphysio for
dUcbYZZZfphân
fZaaWZYZephím
gWaaaaZaaphóng
jTcYccZZXphạt
aRZafZbbcphải
beYdcZZaTphần
YgYZdcaaVpiano
aZYZaZhZYpic
cfYYUZaacpick*
ZfYZXZaacpicked
fUZXVbaaipickleball
YaXYXcgYdpict*
bWZZZYdZgpicture
XVZhhbZZXpie
jVaaYaaaZpie and
YbZiXZZaYpie chart
beabYabbUpiece .
adaaeaaaUpieces
jWaaXZaaZpier*
kacZXZaaTpill*
hcaaWYbbWpillow
dbXXWXVgipin
kWbbYbbZUpin $
XYZaZbXajpin .
YZZZYaWbjping
YZZZYaXbiping me
eUaZeaaZZpint
YWbZhbbaYpint $
fUaaebaaVpint*
cUaafcaaVpints
bcYdVaZYepitc*
bUbaYaaZhpitch $
kTbaaabbVpitch at
baaaiWaaVpizza $
iVXaWhZZYpizza .
iTaaZaaaZpizza for
hXaaZaaaXpk
dgYbVYaaZplac*
bgYaUYaadplace
cgZYYZaZYplace $
hUacaaabXplace .
eUYdXZaafplace @asking
iWbZZaaaXplan
ceWaUbZZfplan*
hWbbYaaaYplant
jUaaaaaaYplantain
bdZdZaabVplants
cgZZacZZTplas*
VlaaYZaZYplasma
fUaaecaaVplaster
hWaaZaaaYplasters
eSZaWZbaiplat*
kWZbWabaXplate
hXaaZaaaXplate $
YVaZYbbbiplatform
VWaaYbbakplatform #
eVZWjZcWaplay
jVbbXYabYplay $
aWfWmXcZTplay .
XZaZYaZZjplay some
bffcWZaaTplay*
UihXYaabUplayed
WdgXZaabXplayed at
XUbcbdecWplease
RUffaaecZplease .
abZaZgaYYplease delete
ZaZaZgaaXplease erase
YbYaZgaZaplease remove
TVjZfeebQpls
UXkeXYgcRpls .
ZaZaZgaZYpls delete
XaZbZgaZapls remove
afaaXaaaXplug*
jVaaYaaaYplugs
iWaaYaaaZplugs $
bafYbXYbaplum*
eVgYbXYbaplumber
kVabYabZXplumber $
ZZiZYZaaYplumber .
aYYZXbaahplumber for
hSYXcXZaiplus
gaZZWZZacplus $
hXbbWabbWplus @insurance taxes and fees
caXXXbaagpm
fXYXYaaafpm .
gXadYaabWpocket .
cfXZccaaUpoke*
beXZceaaTpoker
fZacaZaaVpoker .
agaXXbbbXpoker night
fXYaeaaaVpola*
dacWZXYYgpoli*
fUaZcXZYfpolish
SjaZXeZaZpony
fXaaZaaaZpoo bags
WhZadbZaVpood*
WgZaccaaVpoodle
VkaaYaaaXpoodle $
YhZabZaaWpool
ZWaagZaaapopc*
ZWaagZaaapopcorn
iVZaXaaaapopcorn $
ZfaaYaaaXport
ZhiUXXVXgport*
aYjVeZZZWporto
bbaZWagaWposs*
bbaZXafaWpossible
bbZZXagaWpossible to
gYaaZaaaYpost
jQcZcbZZapost*
eUdZebaaWpostage
gcZYYabbVpot
YhYXaaaaZpot $
jWaaZaaaWpota*
iXaaZaaaVpotatoes
bcVUfYfWepoun*
cVYXebdZcpound
hWaYYaYaepound .
bdWVfYbXepounds
YiZbdZcZSpounds .
gUaabaaaXpounds of
VXaagaaadppl
VVaahaaadppl $
VdeYUYbZjpram
agaaXYbaYpram $
fVaabaaaZpraw*
hbZaXaaaXprem*
hbZaXaaaWpremium
WgaaZaaaapremium bond
gXaaZabaXprep
ZhZaWaaaXprep*
iTgVbVbeXpres*
jUZaeZaaWprescription
hWaaZaaaXprescription $
hUZaeXaYbpresent
gVaaZaaaapresent $
gVaaZaaaZpresent for
bbYYWYfgXpress
UZYZaaaZkpressure #
WZZZdXdZgpric*
ZXZZcXcafprice
jWbacbaYTprice $
iaYYWbbaYprin*
XaXYaYdagprint this
lTbaYaZbXprinted
gXaaaaaaXprinter
lUaaZaaaWprinting
TmacWZYZapriv*
UjZaYZZadprivate
WiZdYaaaWprivates
UgaaeYabXpriya @giving money
WeZafYabXpriya @wages and income
YfWfeWfYTpriz*
XgZYgXeZUprize
YkbaWaZaWprize $
jUaWZaZZepro
bWZZaaZagpro #
ViZaXYZZfproc*
YfZaYaaaYprof
acVkZaXaWprof*
WeWkZaYaWprofit
WhbXZaaaZprofit $
ZWYhbbaaYprofit for
XaajaaYaXprofit on
fbYaYaabYproject
XfaaZaaaYproo*
iaWcUdZaXprop*
geZZVbZYZpropane
gWaZXfaaYproper
fbaaXaaaXpros*
kVaaYaaaXprot*
baZXYabYhprou*
caZXYZbXgproud
cgYXXXbZcps
gUYeXZaeZpt
YhWfXXaZapub
WfaaZZaaapub $
VgZZZYaadpub quiz
gWXaZaYadpublic
UgZabaaaapublisher
XZgeYYXabpull
aajWZZaaXpull @repairs and services
aakVZZbbXpull up
gXaaZabbWpump #
SnaaXZbaYpump*
gWaaYcaZXpunc*
ZXZYZaabhpupp*
hUgWZaaaYpurc*
ZahVaaaaZpurchases
bXaViWdbYput
YUXZlaZbbput #
jbXafZYaRput $
ViYZUZeZdput a
gZiZVXXcXput down
YahXdWYaaput for
bcbaTgfYVput in
aYXZhbYZbput it
baWYYahbaput my
WZYXhYdhVput that
SWbWjaeYeput the
XcekTYYaXq
WcejUXYaZq #
aXZZdXWbjqua
baYegZaaTqua #
YfXbaXZXgqua $
WYbYcaYZjqua .
ccZYVcZZfqua @family
iUeZZZaaVqua @giving money
YXWYnaaZZqua @times and dates
aaYeaeZZVqua @wishing and planning
fdVhaZaaRqua an
fVZaZYaadqua anh
TmbbVYbbYqua ban
lSeZZaaaVqua cho
abXYhZbaXqua chu
hWdZXaabXqua co
afeZWZZaZqua con
gXhZZXaYWqua cuoi
aYXZZabagqua da
cZcYYVZgbqua di
hYWbbaaaXqua ghi
UaXZlYbaaqua hom
XZjaYYXcaqua la
dafaZaXaWqua mua
XZaZkZaZYqua muc
YaaafaaaXqua tang
SjaaZaaaZqua tet
dWYZjXbbVqua thang
eWaZWZbZhqua troi
hVeYWdZaYquad
bfWdWYZZdquan
ZUYfZaaaequan #
baaZVaaafquan $
fYaaYZaaaquan .
VhaaabaaYquan @giving money
gVaZZaaaaquan @selling and takings
WhXeZaaaWquan @times and dates
eVdagYZaVquan ao
iTaZZaaaZquan ban
WiaZZabbWquan hom
kUaaVaaaaquan jean
VgXeaaabWquan thang
XaZZfebaWquan thanh
RjaaZeaaYquan tra
gWaYfZZaXquan*
fXZYgZZaWquang
VXabhZbaaquang #
XjaZYaZbZquang @giving money
kTaYaaaaYquang cao
YhaaXaZbYquang cho
dbdcaYaZUquarter
abiWYaYaZquarter .
hbZZXaaaWquarterly
jVaaZbaaXquarterly $
cfZZYaabWquarters
jTZaZbbbYquarters .
iXdYUeZZYquat
YYXZYbZkaquay lai
hXbWYbZZdque
YYZZYabahque #
iWZaaaabXque cho
gYZZYfaaWque thu
gVZaYYZZgquee*
bXZZZZZZhqueen
bcfYbaSbZquen
WgYZYcXXhquen .
XaiZaZVYequen mat
jZbbVaaXYquen mua
VjYbYabbWquen tra
hVZZYYeeWques*
ZgYdXeaZUquet
hVWgXYcXcquic*
cWXgZZYYfquick
XaaYZaZYjquick .
ddYYhZZYVquid .
XYXYYdXlaquit
XhaaXabbWquiz $
afefeXXVTquoc
fbaaXZaaYquoc $
lThVVZabYquoc te
VXZaXabamquot*
XXabYaaahquote
WZZZXZbajquoted
WZZZXZbajquoted #
daXhZabYVquy
YbZmbYZaTquy #
geaYWZaaXquy $
fWaaXaZacquy .
hVaZaaaaaquy @benefits and allowances
gXXXdYhaVquy doi
hVaZaaaaaquy khuyen
YfYgZaYaVquy nay
ViadWaabYquy ra
jSaYZgaZXquyen
iWbYYZabZquyen $
ViYbaZbaXquyet
WiYbaZbaXquyet toan
efZaXZaaWquyn*
dgZaXZaaWquynh
ebcZaZaaUquà
bVYcVZbYmquá
gcVaVZcabquán
hVaZZaaaYquảng
eecaXZaaUquần
gaZYWadaZquỹ
iXbbXbbaVr #
dgXXfVaVcr $
TYedWeWafr .
YZaaafZYar @deleting
VYaaZkaYZr xoa
UabYdiXYbra
bcZZYXYbgra #
SiYakVYYcra $
UWeWaoWdWra .
ZZgaYfbYVra @asking
eTbXYcabdra @giving money
YXaakaaZVra @groceries
YcXgZZVaera @receiving money
aYZXaZXbira @school and books
jXWfWYbaYra @times and dates
gVaaaaaaZra @travel
VhYfXdZZWra @wishing and planning
hUYZYcXddra cho
VZadfZabara con
ZaZZZfaaZra gium
YYWZXjaYgra khoi
XZffZYYZZra may
iTaeYaaaXra moi
ZZabXjaZXra nhe
hVaaZZaaZra san
YZcbaYgbUra sao
WiZaZWdaZra tien
bbYaYahaWra vnd
aageXZWaZra xem
cgXYXZfbVrac
jVaZZaabXrac $
iYabYZaZXrach
hVaaaZaaZrach $
fYaaZaaaXradio $
gbYZdcZZTraff*
fcYZdcZZSraffle
hZabYZbbUraffle $
fVZaeYaaYraffle @transport
fVZaeYaaYraffle tickets
jXaZXZbbYrailcard
chYYVcaYbrain*
YhZZWbaaarained
VfaaZeaaXrained off
YcYZYZaafraining
UbXYfXZairais*
WWaZgYZagraise
gWaaYaaaYram #
jVaaaaaaVram $
YXiYYYabbram .
iYZZYdaZXrame*
haYZXbaaXramen
hXZaZZaaZramen $
daVZZaYafran
jWaaYZbbXran $
gXaaYbaaYran .
mVcZVWfZYrang
fcZYZZZbWrang $
jVabWbaaXrang dot
XXXaWZjZgranh
YaZXXaZbjrank
ZbZXZaaafrank cao
cgZaTeZXZrao
iYbaUaZYcrao $
iVZbYabbZrap
mXbbXZYZWrat
WZWgcYVYlrate
UdZXdZZZgrate $
gbabUaZYbrau
SkbbZbbbVraw
hZaZXfaYWray
hXaaZZaaXray $
ZXXbgabbYrd @correcting
gcWWVbXahre
UZZaZaYakreac*
WZZaabXbireach
WafVhWgXXread
WYaaiaabYread $
aaWaZagaYread @buying
aaWaaagaYread receipts
YZZabYZZhread*
XZZadYZZhreading
chWUUeWcfreal
YWWfjYZYareal*
ZWXdjYaYareally
hYWgXZaaXreally .
XZZZjYaZZreca*
adjVYXdaUrece*
VYhYXahdVreceipts
YYgZYZiYWreceipts .
XgZaZaZbYreceive
ZieXYaZZXreceived
TmXaYbaaZreceived $
UjYaaaabYreceived .
iUZaYaaaareceived package
YZlZZaYYYrecent
kWYaYaaaYrecert
jXZaYaaaXrecert $
iXaaYaaaYrech*
iXaaYaaaXrecharge
hXYXXZWaireci*
XaaZaZZahrecipe
XaaaaaZafrecipe for
cYeWbbXfWreco*
bWYaXdagYrecord
XhYaXfaaWrecy*
YgYaXfaaWrecycling
edWgWWWYgred
gXaaXcaaYredb*
gXaaYcaaXredbull
ZYYZXgbZdredo
hgXZXZaZVredu*
jYYaYabbVreduced
jYYaYabbWreduced from
YZYYWXaaoref
affXXZaaXrefe*
WgfWZZaaZreferral
iUaaZaaaYrefi*
jVaaYaaaYrefr*
jVaaYaaaYrefresher
hXZaZaaaYrefresher $
TgcZZeYXbrefu*
TgdXbeZWbrefund
TpabXZaaWrefund $
TkYbZZbbYrefund for
YYabajZZVrefund roi
UfabeYbaYrefunded $
iUaaaaaZZrefunded a
TaaaZhbbZrefunded me
WgaaZZaaZrefunded my
ZfbZfXZZWregi*
SjZZgZaYXregister
hRabeYabXregistration
lTabXYabYregistration $
kVaaYaaaXrego
lTbbYbbbUrehe*
jTbaZbaaXrehearsal
chfYVaYZWreim*
dffYVcYZVreimbursed
WgYaZaaaareimbursed $
UkZbXXbbZreimbursed the
WhaaYaaZareimbursement
gaaaYaaaWreli*
hZaaXaaaWrelief
iWaaYZaaYrelief milker
UiXZWZaagrelo*
gbaaZeZZRrem
gWaaafZZWrem cua
VffXYXfYZreme*
ZZfXYZgYZremember
VYaXYYgWkremi*
XXZZZYgagremind
XXZZZYfahremind me
WbYZaaYbhreminder
ZZYZZZeWhreminders
XcXaWraWWremo*
geZZYXabXremote
YiZaZXabXremoval
UXXaXtbXYremove
WXabZiaaZremove $
YZZbYjaXYremove .
aXabXjaWaremove it
ZZbbXibXYremove that
YXZZZjaaYremove the
iWZaZZaaZremoved
YbZahZaZYrena*
YbZaiZaZXrename
gWXYaaaacrenew
gaabZaZaVrenewal $
gVZbZZZadrenewed
eVZZYaabdrent #
hfXZYabaTrent $
bWcfcZWXcrent .
PkYcecYaXrent from
XZYYXbbbhrent goes
hWaaYaaaZrent half
fZcYVeZaYrent i
VfffYXZaWrent in
eXZaVbabdrent is
WgaaaaaaYrent received
aUaajaaaVrent to
gTXZabaafrental #
kTaaZaaaYrental $
UjZaXaaaarental income
ViZaZZbbZrented
UhaaZZbaarented out
dZgWZZaZZrents
XfZZXYaagrep
hagYYYZZVrepa*
agZaZabbVrepaid
jVYaZaaabrepair
jVZaYaaaYrepair $
gVaaaaaaYrepair .
dYiYZZaaWrepairs
fXaaZaaaZrepayment
gWaaZaaaZrepayment $
cVabhZaaXrepl*
ZXbbhZaaXreplace
WXbbhbbaXreplace #
YdTlWZfYYrepo*
WdUnWZdYYreport
YgYhZZdXUreport .
aZZgZbYbYreport for
ddYZWYZgYrequ*
beYaYXagYrequest
ZcYZZZZYgrese*
geaaXaaZVresi*
YjYZXabbWreso*
hWaaZaaaZresoled
gWaaZaaaZresoled $
dbZafYabVrest
ZkkXVZZXVrest*
kUfWZZZaYrestock
lUXbZaaaZrestock $
VkYZZZbbYreta*
gWaaZaaaZreti*
gXaaZaaaZretirement
YkZZXaYcYretu*
hXZaZabaWreturn $
hRdafVYhUreturn .
ZjZaWcaYWreturned
WhbbYZbaYreturned my
ZiaaWbbZXreturned the
WfaaZaaaZreturns
XgZaYeZaXreve*
ViaaZaZaYrevenue
WiaaZaZaZrevenue $
bWXhWXYYjrevi*
WYYhZZZadreview
WgaaYaaaari
hWZacZYaYribb*
hVZacZYaZribbon
iZaZYZaaVrice
fUabdabbXrice $
agaaXZZaYrice .
gUaaaaaaarice for
WbYaYieYWrid
WbYaYheaXrid of
UkgWYbabWride*
WfgWYbZaYrides
XgaaXaaaYrieu $
WhZdYaaaXrig
bYXYZYXeirigh*
dXYYZXYdhright
YbYZZZYYjright @times and dates
ddXZXZXagring
cWZYYbZairing*
gXaaXZaaZrl
jXaaYZaaXro
gWaaZaaaZroad tax
kSaZZZabarobb*
iTaZZYaacrobbed
fWaaZaaaZrobbery
gWaaZaaaZrobbery .
hTZaadZaYrobl*
hTZaacZaZroblox
bgZZWbbaXrobu*
jVZaZaaaYrobux
biZZWaaaWroi #
gfYZkWZaNroi $
UZbdXcVahroi .
bafabZabVroi ?
VehZYXYcZroi @asking
aZaafaYaXroi @correcting
YZZaZgZcZroi @deleting
TcbcXYabgroi @family
YZYbZgeZXroi @giving money
eVfZbYYXeroi @times and dates
YXacYhaaZroi @wages and income
YXaaXiZcaroi bo
XYZeYZZagroi bot
aZgWaaaaZroi cho
gXaYXdaaZroi di
WYZbZiaaZroi go
ZaXaiWbbZroi la
YahXbZZbXroi liet
abVZXYgdcroi ma
WgaaZYbaaroi mung
XXaaZfaaaroi nen
iaaZbYaZWroi nha
chabYYbZWroi nhe
ZaYgaaZaYroi nhi
YXbZkaXaWroi sua
YYZahaZaYroi tien
WYadXYbagroi troi
WWZbZkYWhroi xoa
hZaaYaaaWroll
lUaaYaaaWroll $
fXaaaZaaYrom
gXaaZdXaXron
XVdiTZZYirong
gVaaYaaabroof .
hVaaXaaabroof fund
baVZcYZahroom
dUYaXZaairoom $
kVXXXbbbZroom in
dbeWYcdaUroom*
Vfaaaaaaaroomies
fYgWZXfaVrooms
gbZZXbaZYrose*
hWaaYbaZYroses
lTaZXZYaerot
kVbaZaXaYrot $
hWaaaaaaZrot mat
bhYYiYZaRroun*
bgYYiYZaTround
cgabTZbbWround $
YWaafaaaarounded @repairs and services
YVaagaaaarounded up
lVaaXaaaXrout*
iVaaYaaaZroute
iTYZYXabgrow
VkYfXYaaXroya*
gVaaZaaaYroyal canin
UkXgXZaaXroyalties
WhaZZaaaYroyalties $
fWaZgZXZYrrsp
eacaUdZYcrua
UZgbaaabZrua .
gXXaZgaYXrua xe
iUXYWfZZfrubb*
YYYZYfaafrubbish
UfYZbaaadrufu*
WfaaaaaaYrug
dgZYWZYZcrun
nTaaXabbVrun $
YeaYVZabgrun .
agXYXYZZgrung
cfXgWZZaWrunn*
ahYZWZbaZrunner
gUYhabZaVrunning
WaXaZaabgruns
XZXaaZbbhruns out
YfaaYYaaYruoc $
gbXXgWbYZruoi
iaabfYYYTruoi $
haYXZYXaeruoi .
XbZYXZaairuon*
XbZYYZaairuong
ahZYXYYYfruot
gYaZcaZaXruou
gWZYaaabZruou ngo
ViZfWZaaZrush
dgaYUeZaWrut
jXZaZYaaYrut @insurance taxes and fees
SjaaZaaaZrut @savings and investments
kSdYZYaaarut tien
UjZaZZaaZrut ve
fWaZZaaZdruột
fcabWbaYXrào
gYaaZZaaYrán
lVbZXYeZXrăng
WYaZgabaarưỡi
gXZbZZaaZrể
hWaZYaYZcrớt
ZgabZaaaWrừng
fbXZWcZabrửa
ZehTVdcXas
dUaaZZaafs #
hdYbYYaaVs $
oTaZYYZaZsa
hWaabZaaXsa ot
lUaaZaaaXsac
gXaaZaaaYsac #
gXaaZaaaZsac $
ZahXWfaYZsach
UhXZgcYaWsach .
YaiYYZZbZsach chi
fWWaZYaafsach cho
gVeaZYZaZsach giao
aaiXZXYaasach khoan
bZZZZdgZWsach la
WVfXZaXaksach thang
YfdYXaabYsach thu
iWYZYaYZesafe
TbXZobhVUsai
ZabYgabYXsai muc
YYaajdYWXsai roi
ZaaZjXXbZsai so
SfXYeWXdisaid
WXZZjabaZsaid #
bVabhaaaWsaid $
YgaaYZaZZsaid @feelings and greetings
WkbbVaaaXsaid keep
agdVdYbYXsala*
mVaaYaZbWsalad
iYZZXaZaZsalad $
YgaYdZbYYsalary
YhXaeZZaWsalary $
WeWbcZiYWsalary .
YhYZYaabXsalary credited
ZjWYbbXaasalary is
kbaZUZaaVsale #
eXaZVcaafsale .
VihbYXYaXsale*
UjgbYYYaWsales
WiZbZbYbYsales $
ZYgZaXaaZsales .
bYiUaaaaZsales since
hVZaYcaaXsali*
iVZaYcaaXsalik
gWbaaYaaasalo*
WlaaYaZZYsalr*
WlaaYaZZYsalry
fWWhZaaaXsalt
WedZdXWXfsam
SkdYYZaZbsam #
YUZaZaabisam $
gWYZfYaYZsam .
VgccZZYaYsam @giving money
aZXZbZabfsam @wishing and planning
XeUXWigYasame
VfiZWgXYVsams
YhaaXdaZWsams*
YgaaYdaZWsamsung
ebYYgXaYYsan
iVZadaabUsan #
hbaaWYaZXsan $
WjaaYZaaYsan bay
hYaYWabbZsan bong
gRZZfaZZcsand*
fZaaaaaaWsandwich .
gWaaZaaaYsandwiches
ZbYWiYYZdsang
jRYacXbacsang #
ZdZYhbaaTsang $
WgaYaaabZsang ca
cVZaXZaaisang cho
eWYhZaaaVsang day
ZZaaVaaahsang do
UkgbXaZbTsang gio
YaVZjbabXsang hom
XYaZhaZbasang huong
XZZZkZZaZsang muc
WVaYVcZcnsang nam
cdcVYdXZbsang nay
XWbXWaYaosang tieng
XXaZgaabYsang tiet
dZhYZZZaXsang tui
nRXhYZaaTsanh
hYaaYabbWsanh $
aVbXZUoXdsao
XYdXTcgWhsao .
aaZbXakWWsao cho
aYZWiahaUsao de
abXadafYWsao ghi
XXfgbbXbWsao ke
aZYhZYYaasao roi
YbWXabmaWsao vay
XYXaUXZeosap
bbgZZYaZXsapa
gYYZZabbYsat $
XbbahZYZXsat .
SicXaaZabsat for
XiaaabYaWsat vun
YlXbXYbbVsaturday $
dZWaYgZbYsaturday night
gTeXgZYaXsaturdays
bWUZUaYkjsau
YgaXWcaZcsau #
oVbbWZbYWsau $
VTWXdfYkesau .
WiadVabaXsau @insurance taxes and fees
WWaYaYaifsau di
bfZgYZZZTsau khi
cfZaZdZZUsau rieng
iVaaZZaaZsauc*
hWaaZZaaZsauce
fXaaZaaaZsaun*
gXaaZaaaZsauna
fYaaZaaaZsauna $
ZWXhXXajYsave
YYdcYZYiXsave .
aaaaYYahXsave that
jSWgZZaeVsave*
gWWfZZZeWsaved
gWaaaaaaYsaved $
ZZVjbYZWfsavi*
WTZeabZajsaving
dcWhaYbXXsavings
lVbYXaabXsavings $
cZaYgaZYXsavings .
VgaaaaaaZsavings interest
UXZZXZaZqsaw
bTWWiafZdsay
gVaaYaaacsay #
ZUZZmZgaSsay $
aaZZXZiaYsay it
QbWYfZZYosays
XYYXgYaahsays #
WcaZiWaYcsays $
XXaZbZZbgsays the
kVabXaaaXscal*
iXabXaaaWscale
ViaaZaaZZscholarship
ZfbbaaZZXschool
WYeYdYZXgschool .
gVaaaaaaYschool club
fVZZdZaaZschool fees
dVaaYaaadschool trip
jVaaZaaaXscooter $
UcaZVZaalscor*
UdbaUabbhscore
YXZZaZaaiscored
YWZZaaaaiscored #
jXZaYZaaYscou*
YlWcYdZaTscra*
UgYaYhabVscrap
ZUZaaiaaascrap the
ZXbbWibXascratch the
WhaaaYbZYscratchcard
iWXfZaZaXscratchcards
YhYYWYcZcscreen
gTXdhaZaUscreens
iUYZXgbZYscru*
gXXZXgbZZscrub
hVaaaZaaYscrubs
VdXcXYXZnse
WXaaWabbise #
XakYZZcZXsear*
XakXZZdZXsearch
eTedbXWZdseason
VZhcZZZZaseason .
gSYZafaZbseat
hWbbYabaWseat #
ZWabWbbbhseat $
ccXadbYbVsecond
VgaZZaaabsecond half
iUaaYaaabsecond hand
fUZceZaaXsecond shooter
lTZbYabbWsecondhand
WaaXZaabiseconds
faaaYcaZXsecr*
gVaaZdaaYsecret
gVaaYdaaYsecret @gifts and occasions
iXZZYZbbYsecu*
iXZZZZbbYsecurity
YWlVWZfWfsee
XaiVXcaYcsee @times and dates
YalYaaZZWsee all
ZbcWZYibWsee last
bZfVaZeZXsee my
aaWaZafaZsee only
ZaVYacZZhsee this
ZaiYaaXbYsee what
ZZVaaaZZjsee you
iTaaYdaaYseed*
ZYaaZhaaXsees
aXaaZfbaZsees it
VggZZaZaVsell
XaYdVfZYfsell*
cVZZZgaaZseller
VhZZXYaZgselling
gXaaZaabXsem #
gWabZZaaZseme*
fWabZaaaZsemester
oXYbTZaZXsen
cXWXVcbcisend
dfZZaaabTsend $
XbZZbagaYsend a
WddYaZYZfsend me
bWaaYZZbfsend the
aaZdYgZaVsend to
ecYZYZYWgsend*
lUbaZZaaVsens*
YlYZXaZZZsent
ZjZaaYaZWsent $
hWaaaaaaWsent anna
VfaaaaaaZsent back
VgaaZZaaasent her
UlabZZaaXsent his
QpZbaaZaVsent me
gWaaZaaaZsent mum
fXaaaZaaZsent my
XjZaXWaaasent the
aUebZZZaesent to
faVZVdaZfsep
hTaaWXabgsep $
ViaaaaaaXsep thuong
baYXZaiaYsepa*
baYYYahaYseparate
WaeeebYZTsept
bWfbdbYaUsept .
ecfVZXYYbserv*
gaXZaYaZbservice
hZYaaaaaWservice $
gWaaZaaaaservo
XiaaYbaaWsess*
ZfaaXcaaXsession
WgaaaaaaXsessions
dXUZiXYZeset
fiaZWaZaUset $
gYZaXbbbXset .
WYaYYZeahset a
WaabkZaaVset it
iVXgXbaaWset me
WdbZWaZagset my
hXbaYabbWset of
XYYYlYZcYset the
gYZaYaaaYsets $
ZjZYcZdZTsett*
XmaaXaaaWsettled
VkabYaaaWsettled $
UiaaYaaaasettled for
WYYafYeYeseve*
hWfZZaXaWsewe*
eeaaXaaaVsg
dgZZWaaZYsh
iTaaYaabash $
hWXcYaZZesham*
jWZdZaZaWshampoo
cfVaaYcZZshar*
YfaaYaaaXshare $
gWZfWaZbZshare of
hVaZZaabYshare phong
UdaVdfXccshe
UigYbcaaTshe @giving money
XhYZaYbbXshe @loans and debts
gWabYYaabshe @receiving money
UfeXaeaaWshe @wages and income
YWaaYbafbshe @wishing and planning
UfYaZeaaZshe paid
WgbbYZbaYshe sent
WYZZYdaaished
edZaUZZYeshee*
caZaWZZZgsheep
hYbbYabaVsheet
hVaaZaaaYsheets $
bgaZbXZaWshel*
hVaZdZZaYshelter
bdYZYYYgZshes
ZfUZdYZadshift
ahbbVZbbVshift $
gaZZbZZZYship $
iZYZWYZZeship*
ZgYZXYaaeshipped
hVZaYaaacshipping
hUaaaaaaZshirt for
aYaagZaaXshirts
dbaaUZaadshoes $
caZZXYZZhshoes .
UhaaaZaaZshoes got
bdYbfYZZWshoo*
eUZceZaaXshooter
gWaaXabbashooter for
fcZXYYbbYshop $
VcafXYbYdshop .
iTaaZZaaashop rent
abgbYYXYcshop*
bcgYYaYZXshopee
SjZaaaaaashopee hoan
dVcXaXaZishopping
VagYhZaZWshopping .
eXZZgYaaXshor*
UdZZfYaacshort
gWZaXgaZYshot
ZYZaahbZYshot of
WUXYodaZashou*
VUXYnZbZdshould
TXaamZbbXshould be
YaabhaaaVshould have
ZcVXTYfZmshould i
XYZaiaabXshould read
WXbbjZZaXshould say
XZZbYhabXshouldnt
XZZbWiabXshouldnt be
fabaXbaaXshouted
VjaaXbaaWshov*
XckZYabaTshow
fafXVZbbXshow $
aaXgaaYbZshow last
YYceZadbVshow me
aYfZaaZaZshow my
aagXXabaZshow only
bXkXZXZbashow the
ZagXaaYaashow us
aZgWaZaaZshow what
hXbaYbabWsick .
ViaaaaaaWsick pay
agYZWZZZeside
ViabYaaaXside @work done for others
VhaaZaaaYside gig
jWaYfZYaUsieu
iVYZbbaaYsieu am
fYcYgYXaWsieu thi
aeXYbXhYYsign
XgddaWdWWsign*
aZZYZagaYsignal .
TmXYfaXZZsigning
ZgaaZbYaWsigning @wages and income
ZgaaZbYaWsigning bonus
icZbWaaaUsim
fYaaZaaaXsim #
agabWZabXsim $
kSaaaaaaasim du
WZihYYXZXsinc*
WZjgYYXZYsince
YZhVXbbbasince #
ZUddababZsince easter
aYXibaZaYsince i
aYYfZaYabsince january
YagYZaaaYsince last
ZdUgZYabcsince march
XaiaXaabXsince monday
aYafZZaaZsince sept
YaiWZaabYsince spring
YbhYZZabWsince the
jVZbYZaaYsing*
baYXYXZcisinh
lRbaZaaaXsinh $
hYbaZbbbTsinh gioi
cXYXbZaagsinh nhat
lUbbdYaZUsinh to
kSaaZaaaYsinh vien
kVZbYaaaXsink
kYZZXaaaXsip
jYaZXaaaYsip $
bYYZZaZafsipho
WcZZebfZUsir
gYZaXZbbZsis
fXaaaaaaYsister $
VgaaaaaaYsister sent
bXabfaaaWsisters
fZYaYYaabsite
VgZbZYbbasite @wages and income
YhcaYbZZVsitt*
kUZaZcaaXsitter
iUaaZaaaZsitter $
RldaZZaaWsitting
WgZaZaaaZsitting $
bhZaXbaaVsiu
hbXeWaaZWsix
kbYZWYaZXsize
jaYYYYaZZsize #
haaaXZaaYsize $
gVaaaaaaZsize l
gXZZcaZaXsiêu
WfaaaaaaYskates
lVZZYcaaWski
dbYXfcYZWskin
kWabYYaaXskin $
hVZaXZZZfskin*
gbYaVTYnXskip
fYZbZbaXZskip hire
ZbZaYXahaskip it
gXaaaeZYXslab*
gXaaZdZZXslabs
XgZadYZZYslat*
fcYYYXWYjslee*
UfZaaYWZjsleep
WZZaabXahsleep .
VhaZbZaaZsleeve
XYaaYYbbjslep*
XYaaXYbajslept
WaaZZaaafslept #
gWaZXeaZYslic*
iZZbWfXYXslim*
hXaZXgYYYslime
hWaZcZaaWslip
eeabYZaaTslip*
bfabYZbaVslipped
SlabZabaWslipped me
faZaXbbbVslots
WiZaUZXaislow
iXbaYcaZWslus*
dgXeWYZZYsmal*
biZZXZaZasmall
cZYfZaZaXsmallest
gWaaZZaaYsmas*
ZYYZaZYZksmel*
ZYYZaZYZksmell
XeZZVcZZgsmok*
kVaaZdaaTsmoke
fXaaZaaaYsmoo*
gXaaZaaaYsmoothie
gXaaZaaaYsmoothie $
dVaaYaaafsnacks
hWaaZaaaYsnacks $
fYZZVaZYhsnak*
aYZZXaaZhsnake
ZiaaWZaaXsnow
WhXYZcaZdsnow*
WVadeeYWeso
dbVWgYZZbso #
cXXWkbZYZso $
eZaXXWcXhso @asking
XaaYXjbaZso @deleting
TaZchadaXso @receiving money
VYfbgVXacso @times and dates
WXbbjZabXso change
aZaYZfaaYso delete
VaYYWaYcnso dien
XhdmWYSZWso du
UceiWYXbZso far
ZakZXZabUso hom
hbeXTVbZeso i
WWaaiabbaso make
fVabYabbZso mi
WXbYWZcYnso nha
dZYaVXdagso no
XZdahYbaWso roi
YaVkabZaXso sanh
fYbaZXafUso sinh
YXaaafaaaso take
ZaZaafaZZso that
fZbaZXbbWso thats
ecZYacaaUso the
gYbaWabZYso they
gWejWYWaVso thu
UXWcjehYVso tien
SnaXWbccXso tiet
VjbaXYbbYso trung
ZadhabUcUso voi
QjjYVWYZfsoat
diZaWZaZXsoci*
WkaaYaaZYsocial
gaaaYZaaYsociety
iVZacdZaVsocks
jWZaZaaaXsocks $
fXaaZaaaYsoda $
ZiZbWZbaWsofa $
dYYXZYabfsofa .
aiYaaZaaWsoft
hTYaeaaaYsoft play
dUZbgVZYfsoi
OqcYZZaaWsold
RkaaZaabZsold #
QoaaYaabWsold $
WfaaZaaaZsold a
ZaaagYabWsold at
WgaaZaaaZsold eggs
UjaaaaaaXsold my
UiaaYZaaZsold one
hYZZXYbbZsold out
UkaaZYbbYsold the
Wfaaaaaaasold two
TgaagaZZXsom .
UjUcTbbeasome
XZaZYZZZjsome music
YdXXZYhadsome*
UYZZZZfahsomeone
XgabaaabWsomeone bought
fdWXVYhcXsomething
XfZadZaaYson $
WZaZYaaaison is
jTabYaaaYson lai
XfWXVWhfcsong
YZbbgabZWsorry $
XXabbZZafsorry .
YhaaVZaWfsorry for
aabbaaaeVsorry wrong
fVXXeZYgYsort
cUYYgZZafsot
aYYYXaZalsot #
WcVWfYdYgsoun*
eVZZeZZadsoup
haaaWYaZYsour*
jYaaYYaZYsourdough
XfYZYZaadsoát
idYZfWYZUspa
eWaafXYaaspa $
UhaaZZbaaspace @rent and housing
VhaaZZaaaspace rented
eaZaXahZVspan*
dZYZYahZWspanish
YhXdYdZZWspare
bXXYVZgbfspea*
YbXYYYhXgspeak
VgaaZaaaZspecial
XXZajXaYdspel*
XXZaiYaYespelling
dSbkZYXYcspen*
XYbgYYWYispend
WZWcaabZhspend more
YYZWbabXkspend over
aaWfaaZaaspend this
UZZldbbYUspending
YaViaYdZYspending .
ZbUjYabaYspending this
jRZhYZYaZspent
ibWZaZaaXspent #
kTZWZabbbspent $
VbchZaZbVspent on
WbZjaaWbXspent today
gVaaZaaaZspf
gWaaZaaaZspf #
dXVeYadXcspli*
TiXZYZXajsplit #
fUbabYbbZsplit it
fXaaeZYaWsplit the
iYaaZXaaYspon*
gXabaYaaYsponges
jTaaZabaZsponsored
XhgWXaZaXspoo*
VhgWYaZaYspoons
haeXXZZaXspor*
fbXaYaabYsports
daZfXZZbWspot
bgZZdZYZVspot*
afZaeYYaXspotify
lTabXaaaZspotify $
gcaaWaaaWspotted
gWaaaZaaYspra*
iVddXaZaWspri*
gUaaaaaaZsquad
iWZZXYZZesque*
bYaafaaaVst #
fTbcXWaafst .
lSZaYaabZstaf*
mSZaYZabZstaff
jTaaZaaaZstaff @wages and income
hVaaZaaaZstaff wages
ebXXUcZYhstag*
jTYYVYaajstage
XgZZYZZadstai*
bWabgaabVstak*
cWabgaabVstake
ZhYYZbbbWstall .
cUZZgabaYstall fee
gUXdXYaadstam*
hWaaYaaaYstamp
XjaZYYbZYstand
ZXYaZaZZkstar
XYXaVaZejstar*
VWZVWdcghstart
XYYYZXdcjstart .
gZafZaaaSstarted
ZXZfZaaaZstarted .
XWYZaZabkstarts
ccTmUYVbestat*
ZgbaXabaXstate
UhaZZaaaZstate @savings and investments
VhaZaaaaZstate @wages and income
UhaZaaaaZstate pension
VeXgYZafWstatement
XcXbYZZahstation
iZXkZaWXUstats
WjTjYZZbVstay
ZbXZgYZYestay*
VgaagZaaWstayed
fWZcdaaaWstays
dcdZXcaaUstea*
iVZaZcaaWsteak
gVZaaaaaZsteam sale
YWYZZabbistep*
cWXXZaaagsteps
bhZYdYZaVstev*
jUZadZaaWstic*
hXbbXabbXstickers
gWaaZaaaYsticks
YXXYVWcfmstil*
YXXYVWcfmstill
UaZaZaZajstill @loans and debts
XXZZaZbZjstill has
XXabaZaahstill hasnt
VWabaaaaistill owe
gWaaZaaaZstin*
VkZaYZaZZstip*
VlZaYaaZYstipend
VkZaYZaZZstipend $
gZaaZaaaXstit*
jUaaZaaaXstocks $
iZZaXZaZYstok*
iZZaXZaZYstokvel
WfaaaZaaZstolen
abWXTWWtcstop
ZYZZYZYrUstop .
aYYZZZalWstop @feelings and greetings
ZZZZaaahXstop stop
cVeVWYWkestop*
eUaaZaZafstopped
edfXVbXYbstor*
hbZaYZaaWstorage
UfhYYeZaUstorm
cZYZXZaZistory
gfZaXaaZVstra*
jTaaZaaaYstrap
ffeXUXZZastre*
bhYaXZbbXstream
gYeXYYYZcstreet
ccWYbfYXbstri*
YbZaYhaZYstrike
YYaaZfaZastrike the
kUaaaaaaWstring
jVaafYaaUstrings
iWaaXaaaYstrings $
kVaaYZaaYstrips
iWaaYZaaYstrips $
jVaaYbaaWstro*
ebYZZZhYWstuc*
dcYZYZhYVstuck
ZYaaaahZXstuck .
XcabhZaaUstudent
WgabZaaaYstudent $
WhZYXZYagstudents
kWabVZbaYstudio
fZZaYaabWstudy
cSiXccbXZstuf*
cThXcdcXYstuff
iWVbWhabWstuff $
XafdYaZaYstuff @asking
XbZahaZZXstuff to
hVaaaZabYstun*
gVaaaZabYstung
fWaaaZabZstung $
degVTadYZsu
ehZZXaZbVsu $
XXhabZWadsu .
UgXaVZZbisu @health and units
WiWaVZZbfsu kien
VgeYaaaaXsu thang
bXYZlYdYUsua
dYYaiaZYXsua $
SZbZZYeYksua .
XbYeiYZaVsua @giving money
gdZaTZZZcsua @household things
UiaaZZabZsua ao
TdZehXZZYsua bo
YWaahZbbXsua ca
eVZaeYdaXsua cai
jXaaVaaaasua chua
TUabkaabasua con
iXaaWaZaasua dau
YVaalbaZWsua di
debaVbYaYsua dien
ZYZagZZaZsua ghi
YYXbiXbaYsua gium
aaWgdaZaXsua het
WZYajXbaZsua ho
WaWajVhZZsua khoan
aWaagaaZasua lai
XTaZkbabZsua luong
kbZYUaZaZsua may
WXWYkZiaWsua ngay
hTadeaaaVsua nha
fbeZTZZaYsua ong
XZYWhYhaXsua so
WYaajZZaYsua ten
YVaajaabYsua thanh
SVaalaabasua tien
ahdcSaZaXsua xe
ZXVZdYYZlsuat
dfabTbbbWsuat $
gWfXWYXXisub
fdZaXZaaWsub $
hdZbXZZZWsubb*
kYZaXaaaXsubs
haZaXaaaXsubs $
fViYYYXYdsubs*
kVZaYaabXsubscription
gXZZaaaaYsubscription $
YajZbaYaWsubscriptions
jXbaZbabTsuc
hXaaaaaaWsugar $
jTaaZaaaYsuit $
XgUmXZZaXsum
aaWgbZaaYsum of
bcalWYbXWsumm*
YaVpZaXYXsummary
YbYkaaYYXsummary .
hYeZYZaaVsun
jWaaXeaZWsunb*
YfaXgZWbZsund*
YgaYdZWYasunday
aeZafXbaUsunday $
bVZaXhaacsunn*
kUaYYabaZsuoi
hXaaZZaaYsuon
gYaaZaaaXsuon $
bcZYWZaYhsuon*
acZYWZaYhsuong
eYjWYZaZXsupe*
UgaaZaaacsupplier
fUgbZaZaVsupplies
TgdYaaaaasupport @receiving money
ZYZZZZfabsupposed
ZZYZZagabsupposed to
XZXYWZeZksure
WiXcWZZadsurv*
TeXeZZZaesurvey
YfaaYaaaZsurveys
fcXbdYZZXsushi
cWXYbZZahsuất
mXabWZZbXsv
gaZaYaabWsv $
aZZaaaWZhswea*
icZaYZaZWswee*
fXbbZabYZsweets
ZhZaZYaaYswep*
ahZaZYaaYswept
hXbfXaYaWswig*
hWbfXZZaWswiggy
hWaaXabaYswim
hXaaZaaaXswimming $
afWYaYbXgswit*
aeWYaYbXgswitch
geYZWaabVsynd*
gfYZXaabVsyndicate
XdZhXabaWsyru*
XdZhXabaWsyrup
YaZfaaZZYsánh
gUYaaXZcdsơ
gbZcXZabWsạch
gVZacZaZasạn
gWYcaaaaYsạp
deZaUaabYsấy
XgaaZaaZZsầu
WYdbYZZafsắm
XXZZZaZdgsắp
jWYaYaabYsắt
gZXZZbaaZsếp
WYYadcZXgsố
UdgWTfcYdsổ
gXaZZabbYsở
XdehZXaYWt
XeeibVYZVt #
dgYXXZbbZt $
fVWfYZZact .
eTedeZYaVt @giving money
bYiWbZYaZt da
aZfYYZcaYt go
VbdZWYbbft mua
jTaZaaaaZt tra
WhZcYaaaYta #
pRabYZbaVta $
TWifUXZZjta .
VXZageZaZta @giving money
XfZaaaaaZta duoc
VhabYfabTta tra
hYaagYZZVtab
VgYYcZZZftable
ViabZabbXtable .
ZTaaababftable for
dTaaWabbgtablets
lUabZaaaVtablets $
afZXXiYYYtac
WgaaZZaaatac $
UVXdhZjaWtach
VYXghZXbatach ra
ZaYXYajaZtach tien
efVhTUbWftai
ffaXYaaaVtai $
WYXhaiZYXtai .
jWXXWTdXmtai @deleting
abYlXbZZVtai chinh
hfUXUSbXmtai khoan
lRaZXfaaWtai nghe
TjZYZYZZgtai nha
hWaaZaaaXtail
jWaaYaaZYtail*
RWVdZqZZctake
WUZZjUbbhtake $
XfXZYceZZtake @refunds and paybacks
YZXdXkaaWtake away
XfXZYbfZZtake back
XUcZUkZaetake it
YaaaYgabZtake off
YaZaYgabYtake one
WVZaYoaaXtake out
ZaaZYmYXXtake that
bXYZVnaaWtake the
ZebeYUYZdtake*
iVZcdXbaVtakeaway
gUZYYaabetakes
fUZYYabbetakes #
UfbdbdZYYtakings
UhaaZabbZtakings $
VdYZYZkWctalk
YZaZaahYZtalk to
bXYYYXcjatalk*
WWabgZaZdtalked
ZbYWZaffYtalking to
YcXiZaZbWtall*
gZZZfXZYXtam $
ZZYaagaYatam .
TlaaZZbaYtam ung
iWaaYaaaZtampons
UhXZYaYbftan #
cfbaWbbbTtan $
iacaTeaYVtan gia
WaZYgbYZftang
cgaYVYbbZtang #
UlaaUXaagtang $
hWZZcdZaVtang .
RmaZcZbbUtang ca
lSaaYabbXtang co
VVbYfYbbhtang len
hcZaXaZZYtank
fYXXWcbXgtao
hcZaYaaZVtao $
hWZaYdaaYtaob*
hWZaYdZaXtaobao
jUaaYabbXtap #
ffaaUabbVtap $
WWbahbbbYtap gym
mWYaYaaaVtape
hXaaYZaaZtape $
gXgWZbZaWtarg*
hWgWZbZaXtarget
abXaWYabitash*
ZaXaWYbbitasha
gXaaYZaaZtast*
hXaaYZaaZtasting
YZgaYfYaVtat ca
cZZWdZXZftattoo
fUYZYdaadtau
keWYYZbbTtau $
hXaaaaaaWtau cao
ahaaYZYbYtaug*
agaaYZYbYtaught
dYXZZZYZhtavi
XZZZaaaZitavi .
cbccbXVYctax
iTabZbbbXtax #
oSYaXabbYtax $
TcYZcZaZitax .
XffaZZYaXtax refund
kUZaYabZZtaxes $
ebdXdeYWUtaxi
ZZZbgYbaYtaxi #
fgXaZbaVWtaxi $
iWaaXZbbZtaxi home
YXabZgaaataxi ra
YWZbhaabYtaxi to
iWabVZbbataxi was
WWfZeYdZctaxi*
bhaZZYaZWtay $
bgZaYYabYtay cho
iWZaYaaaZtay trang
eYWhZbbbVtb
gXaaYaaaXtb $
daZTadcYcte
ceaadXaaUte .
YYaYVadaite @times and dates
iUaadYaaXtea
kVaaYZaaXtea $
YdVgXYjXYteac*
hUaaaaaaateacher $
WgaaZabbVteachers
XdWhZaZaZteaching
iUaaZZabYteam $
aYaYZeXafteas
XYaaZhaZZtek
dbXZYXeWftell
WYZbZZbahtell me
bZaYZafaXtell you
WeaagZaaVtell*
WeaagZaaVtelly
VgaZXaaactemp
XdYYZZZZitemp*
jVaaZZaaYtemple
cXaXhYSXkten
hZbaYbZaVten $
YZaagYbbYten .
ZZZbiYbbVten @deleting
aXVaZaWZoten gi
ZZZbjXbaVten khoan
VhZaaaabYtenant in
VgZaaaaaatenant paid
bYaZiYaYYtenn*
XZaZiZaYZtenner
afaaYaaaYtent
iRaaZYabeteo $
cThedYYZVterm .
ahYZXdbZXterr*
gXaaYaaaZtesco $
baTaUkYWhtest
pSbbYYbbVtest $
UcWZZfZZhtest .
bfaaVYZZdtet
feaZYZabTtet $
ThcYdXZZctet .
ZWXaaabbhtet nam
TcZZYaaYktet nay
jXZYbZaaXtext*
lWZYaaaaXtextbook
gZaaXaaaYtextbook $
eWaiXaXZYth #
bbXaSabbgth $
bSeXiYaaath .
bbiWZbYbWth ?
eXiXXaaaXth nay
ZYYagabZath not
fWfWWggYStha
jWYZcaZaVthac
hUYZebaaWthac si
fcbgWZYaUthag
gbXbXcYYZthai
eVbXXZbYjthai $
TiaZcYaaZthai san
bgXaXYYactham
kUYfaZZWYthan
VchVXZbZfthan $
VgZccaabVthan @asking
kSTjYaabWthan @times and dates
aaUhaaaaZthan last
ZbVjXaabathan this
bZcfWaZZZthang
aaffWaYaVthang #
kXZYeZbbRthang $
eUYdWZdadthang .
SmaYaabbXthang bai
iWZXYZadathang chau
aeWYYZaZgthang chua
eddUWZZbZthang co
SkZbZabbWthang con
ZXVgeaabZthang dau
VoZVabcbTthang do
aZbeaaabVthang gan
VhYbXZaadthang gieng
WdYYiZabVthang hai
TjZYaabbYthang keo
gcXbabZbVthang loi
YgZXYabbZthang luong
TgZcaaabZthang may
bbWjabVaXthang nao
bbbgYaXZWthang nay
iVZaZabbYthang nho
gVddZZZaVthang ni
mSXZYbccZthang phu
YacjYXWaathang roi
TWWYUcdbqthang sau
hUdZZbaaWthang tam
dgZXXeaaVthang teo
ibaYYabaUthang ti
VYVjZbbacthang toi
YUdZbbZbfthang tra
UdfbfaaaSthang truoc
bZWgZacaXthang tu
TXYXpZZacthanh
QVaalZabdthanh #
PRabuabbXthanh $
XZaafaaaZthanh @gifts and occasions
YaaaiYaaVthanh @meals and snacks
aZZZgYXaathanh chi
kXaaVZabYthanh hoa
WhZYVZabgthanh long
VmaaVZbbXthanh ly
ZWaaiaaZXthanh tien
ehaZTebaSthanh toan
feXWWYWZjthank
ffZWXYXcbthank you
deXWVWXifthanks
WaYZZYZkdthanks .
kXYaaVagVthao
iWZcYaZaXthap
UTaXgiWhZthat
XbfZigXTTthat $
RWWXchXigthat .
gWdTYYVfgthat @asking
ZbaaZfZWathat @correcting
ZaZbZhZWZthat @deleting
cXfaZbaZXthat @giving money
XYYZgjZYWthat @meals and snacks
ZXeWfYeaXthat @receiving money
fWZaZgaXYthat @refunds and paybacks
XYgXZYcgWthat i
WYWefZYhWthat in
XXZZbeZiVthat one
YaabgZbYXthat ra
ZaaagaaZXthat to
gUWXdbXcfthat was
aaVVcdZdethat*
aaVVadadfthats
ZYZZYgceVthats not
XYbbdYaYfthats wrong
UfYZXZaaithau
WgaaaaaaXthau @giving money
acXZfYXYdthay
XSaZjaZbdthay #
UpXaYZbbUthay $
fVYeXgaZWthay .
fWaaZaaaathay binh
hXaaYaaaYthay bo
hXaaXaaaZthay bong
hXabYabbWthay cai
hXaaYaabXthay day
XYbbZabWithay doi
jUaaYaaaYthay lop
ddaaXbbaUthay man
jUfZZZZaXthay nhot
YfacVYaZcthay pin
XZbYfcXYcthe #
WYfVanXXathe $
RagbUVeXmthe .
RdbbaaeVgthe @asking
TYedaYXbhthe @baby things
ecTeccbcSthe @buying
dZaYefXYXthe @clothes and shoes
UfYYZccYethe @correcting
YabbegXZTthe @drinks
TiXYfYceUthe @electronics
ibXYYXaZcthe @feelings and greetings
iYZbXbaaWthe @friends and flatmates
bdeYXafZUthe @giving money
bYSageZaathe @groceries
hWeaTefYUthe @health and units
WhabVaXZfthe @insurance taxes and fees
iUacZaaaYthe @loans and debts
WfaXgeZZUthe @meals and snacks
YfaaXbabXthe @receiving money
iRXcaadZbthe @refunds and paybacks
cfXabbaZVthe @religion and donations
bXcfeWYZYthe @rent and housing
gWXdbdaaTthe @repairs and services
gbZYbaYaXthe @savings and investments
dbXfbZaZVthe @shops and brands
RfXdgeaZUthe @sports
XdYYZYcYgthe @subscriptions
ZddXgZaZUthe @tools and materials
aaZagYZZathe @travel
bSdXgfZZYthe @wages and income
iaXWXbZbbthe @weather and sport results
WWYaZcachthe agency
YaZZgZaaZthe amount
XdWYaXdYhthe app
XZbaaaaXfthe babysitter
gXZYaZabZthe band
TfVaXcaaithe bank
UgcgXYXZathe bathroom
XgZZXZbbbthe bbq
YYYeYYXZithe best
biaaYWebSthe bet
aaZaWYabgthe big
dWXYhXbaathe boiler
bfZXcbZZWthe boots
VdZaVdaagthe boss
eabaaZbaVthe bread
gdXZeZaZTthe bus
WgaaaaabZthe candles
fVbccWZaathe car
baXWbagbYthe categories
VgXdaaaaYthe chair
eWYZfbZaYthe chemist
WfaaaabaYthe christening
YfYZccZZYthe church
gXaaZabaXthe cinema
iUdZYYabathe cleaner
VjYaXXXZhthe co
gXaaYaabYthe coat
ZYZYciaaWthe coffee
VhgWVZYadthe council
bbZaXbgZXthe currency
YaWkZYbcXthe damage
ZaWXhaeaXthe date
eVaadZaaZthe delivery
agZaabdaRthe dentist
ZaYZdWaafthe deposit
WXaafcaaZthe dinner
gVZZfYaYathe door
YVehYZaaXthe duplex
WheWXYYZdthe electric
XXYbjhaYTthe end
WYaadfaZZthe entry
ZbYXabWbithe exchange
fYaaaZaaXthe extra
fWbYdYaaYthe flat
VgZaebaaVthe flight
WaZaiZaaYthe flowers
jTecWbZaXthe food
ZhbbXZbaXthe gate
WgYZeXaaZthe gift
jVYbZabbXthe girl
hUaaaaaaathe girls
UfaabeaZYthe golf
VYbXibbbYthe groceries
kVaaXabbXthe guy
WgaZZaabZthe half
aXXadZYafthe henderson
eTZceZZaYthe honey
ccfZaaYbTthe hotel
gTXcXaZagthe house
UeYaZdYadthe insurance
ZgWYWahbXthe jar
aaWYaZjZYthe jars
eXXZXZYaithe job
fXebaXYZZthe kids
fWYeXZabYthe kitchen
cgYbXZcbVthe lady
YbaZVadZgthe language
aXiYYhYZVthe list
WiaaXaabYthe little
jTacaaaaYthe loan
WgaaaaaaZthe logo
hYZZZYbbYthe machine
VeZaccaaZthe man
VXaagabbathe meal
dccaYaabVthe meter
UeaabaaaZthe millers
ZSfXZfZadthe money
bfiVYaZaUthe month
aaVjaaYbWthe most
aaZdYXoZSthe nao
gXaaZYaaYthe neighbour
UiaaYaaacthe neighbours
fWeaWbaaXthe nho
aaaZgaZZYthe note
ZaZaYaYXjthe notifications
ZYXgbZZbZthe numbers
fcZbZZZbUthe old
UYfbgbYZYthe one
UjbbXabbWthe open
XaZYfdYYbthe other
SdaahZadVthe oven
WiaaXZaaZthe pair
dWVdWaabgthe party
fUYfZcaaXthe pitch
gYZbXabaZthe plate
bUgZcXYcbthe plumber
eYZZXbgaWthe pound
WbeYWXbahthe pram
hZVfZZabUthe pub
iWWgYbXbXthe quarter
hVaaZcaaWthe quilt
abYiaaYaWthe red
XbfTfcYaZthe rent
YaZUaagacthe report
bViWcYabZthe salary
TeVYWghZbthe same
WgZeXaabYthe school
Ufaabaaaathe scooter
cbZabdaZVthe shoes
gWZZZaaaathe staff
gaaaZabbUthe street
hVaaXaaaZthe tap
aZgZcZZaXthe tax
WhaaZabbVthe teachers
fVadaZaaZthe team
hVZZeYZaZthe tenant
baYZhZXaZthe theatre
XaYaXZabhthe tickets
YcaZgYabWthe till
ZWYahbZaZthe tip
bXaeXZYZfthe trip
UgaZdaaaYthe twins
iVZZaaabYthe tyre
eXYgZZZaZthe venue
cbeVcfWZVthe vet
hYabYZaaXthe viettel
VgdYaZZaathe visa
fXaaWeaaXthe voucher
iVaaZcaaWthe way
aaWXbbYahthe weather
fXdeYZZYWthe wedding
iVcXXZZadthe weekend
YcYYeceZVthe wifi
YXeYYgZaZthe wreath
jVSkYZZbWthe year
ZcdYgXYaXthe zoo
hXYZfZYaYthea*
hXYZgYYaXtheatre
ZbaYhYabWthem
aeYZdcZaUthem #
cjYXcXXYZthem $
eVgUYfVadthem .
XcbaXZXZhthem @family
gYYZZZeZYthem @giving money
XVZbZeaYgthem back
YeZbfZYZXthem chu
ZWYieYZbYthem co
ZdXYZahaWthem duoc
iXVYWeiZWthem khoan
iTaZcaaaYthem ly
hVZadaaaXthem toan
ZUWZdXZjethen
aVaaXabahthen $
WZWZhYZkVthen .
YeUhbXeYXtheo
jUaaXaaaatheo $
ZdXgZZdbUtheo @times and dates
aZYfaZdbUtheo thang
ZZYkZbYbVtheo tung
gWXZWaaagthep
dTeUZfdYcther*
ZgYaYdaZWtherapist
gYZaaZaaXtherapy
iYZaZaaaXtherapy $
aVfVWfdYdthere
fcYbaYZbXthere $
YdcUVddYfthere .
bUeaZZaadthere @asking
eZYZXgZaYthere @times and dates
abWZaXjaYthere a
fWaaaZaaZthere and
baYaZfZbYthere twice
XZZbgYabathere were
fWYadZabXthermometer
dXYYYaaagthes*
dXYYZaaagthese
UgYadcYYcthey
ViaaZZbbXthey @buying
YfZbcbaaVthey @giving money
hWbbYXaaZthey @insurance taxes and fees
gYaacaaZUthey @receiving money
UhaaYeaaXthey @wages and income
VcYZZeaZfthey @wishing and planning
hWbbZYaaYthey charged
SgZaeaabYthey gave
iWbbXabZXthey got
XXaahZbbYthey only
VgaaZcaaYthey paid
cWZaXZbbgthey said
VfZZZaaadthey wanted
XfZZdeabUthey were
UcXbdaXcdthey*
YjZkVXYZVthg
VhcjWYYZVthg #
VhafZaZaWthg nay
ZaaTVWnYhthi
VjVZabXaethi #
aeYZXaXahthi $
adeafWYZVthi .
bVababaacthi @times and dates
aaYaXZgZathi bam
jWabZaaaUthi bang
abZaZajaTthi co
ZaZYbbWagthi duoc
bZWZaZlaWthi ghi
aaWbYYlbXthi go
aZaaaagaVthi lam
abiUaabaWthi sao
ZVfXabZbdthi thang
XZbZaZZbfthi tot
VYZbYZbbithic*
WXVbiYZZithie*
jVaZXbaZZthien $
cVaagZbbXthiep
cVaagZbbWthiep #
XdWehXdZVthiet
XjaYWaaaathiet ke
YYVdjXdZXthiet yeu
XVYWgcYZjthieu
TaYagdZabthieu #
XUaZcYZakthieu $
UYbbkZbbVthieu so
ZfdXYXZZcthim
UadXaZaagthim nam
VjaaYbbbVthin
ibhYVXXaXthing $
WfUbZWfccthing .
UfddgVWdVthing @asking
XfbeaWXdWthing i
XYYahaZaathing was
XYjVbWiZWthings
YZfXZYfaZthings @asking
dWZZaZXahthink
WYZaWZYekthinking
YYabZaaZgthinking about
WXfdWYbfYthis
UYTUXakoZthis .
YaYYaahYbthis app
aaWXbbiaVthis for
cYdgWdVYZthis month
gbaXUbYadthis morning
YfXgYYZbYthis one
XacgaZaaXthis season
WWhhZZZaXthis term
aaXYaaiaYthis thing
eWWafdZXbthis time
ZbWaaZaagthis too
VYeiaaZZXthis winter
XZZZZZaaithis with
baZYZaiYXthis works
ZYffYZXZYthis year
WgdbYaZaYthis yr
gTbaYYaaethit
jWaaZaaaWthit $
gYaaaZaaXthit bo
ZTaaYbbbithit heo
bVZXdaaZgthiếu
dYXYcZZZgtho
jTaYWaaaetho $
iTaZYfaaWtho .
bhbaVabcUtho ho
jUbZaZaaWtho phu
iTZaYaabbtho sua
aeVWWXckathoa*
kPbbXbYaethoai $
eXaagZYaWthoai .
XYYZYYXqXthoat
XQWXiZWocthoi
RTabsbcZUthoi $
YbVVcXYldthoi .
YYaafYadXthoi @correcting
YZZaZcafXthoi @deleting
ZZaaYYYhbthoi @family
WUaaZdbjXthoi bo
aaaZXaZhYthoi chi
dWXgYeZZYthoi cho
WYaafZafZthoi co
ZYaaWYakZthoi con
VYaahaZfVthoi de
fgbaXZbWXthoi du
ZaabWgZaZthoi dung
XYabdZYiVthoi em
ZZaaVWaffthoi khoi
aaaaWZXhcthoi khong
biabWabYVthoi lai
UXaaaZahcthoi nha
lYbbTabWXthoi noi
WYbagabZZthoi sua
aaaaZXagYthoi thoi
aaaaZhZaVthoi xoa
VgYZZZZadthom
bZVfcaVXgthon*
bYUhdaVWgthong
gWaYYeZaZthong gia
YcVnXbZYXthong ke
dWeXegWZWthos*
cWeXegWZWthose
fYZaVWZfdthou*
ZZZaZZYjYthoát
bbaZVacYdthoại
chbYbYZZUthre*
nSZaYabaYthread
cgbYbZZZVthree
hWXaXdaaZthree .
UfZadaaaZthree nights
aagaXYZaathree things
UgZafZabXthrew
UgZZeZabYthrew in
faZaZZaaYthri*
dcZdVgXWZthro*
gVaaZaabZthroat
ZeYfWdYXZthrough
afZZZZaaXthrough $
UafbXcZYethrough @times and dates
aaVibaYbWthrough on
VjZZZZbbYthrough the
fUZYYkaYXthrow
YXZZahabathrow out
faaaVaaaZthru $
dSdbjZZZXthu .
aaWgaaZcXthu bao
bXdnWZWaVthu chi
VgaaeXZaathu chu
VaefaaZbWthu duoc
VhZYdZaaZthu hom
baVYZZaahthu may
ZaXgZaZabthu nam
aagWaaYaathu nao
eVaZfaZaYthu ngan
ZZebgXcWWthu nhap
iTiWXZYbathu phi
WfaaYdaaZthu phong
UhaZZdaZZthu quy
TpaYWaabXthu tien
eUcgbYZaXthu tu
bXXgaaaaZthu tuan
aXWakaZbWthu vay
XeYhYaabVthu ve
iVZZXaabbthu vien
XdZfdZaaVthu vo
YaZgYZcaWthu voi
mTbZYYbZZthu y
QfXYdYaaithua #
haZZWfbYUthua $
XaZZeiXYXthua .
mVbbYaaaTthua do
kVaZXabbXthua*
jWaaYabbXthuat
aWaXhXZZethuc
iTeZbaaaVthuc an
ZZbagYbZXthuc ra
WgaaaZaaZthuc tap
cfZZacZaUthue
VkYabYbaXthue #
XeZafaaZXthue $
gXaaYabbXthue cho
TYbajabbXthue con
UkabZZbbWthue dong
gaaZYaabYthue may
gWaaZaaaZthue mon
hTaaZaaaathue nguoi
WhaaZaaaYthue tra
gYaYababWthue tro
VfZaYeZaZthue vay
ZhZdZYZaVthue xe
VXXXhVXqZthui
gZZZZYbXethun*
hTbaXbbbathung #
jXbaZXaYathung cong
jUZaZaaaZthuoc cam
bVfZfXZaYthuoc cua
iUZaaabaYthuoc da
gXaaZaaaZthuoc dau
mWaaSaaaathuoc la
hVaaaaaaYthuoc nho
iVaaZZaaathuoc tay
fYaZYabbZthuoc tru
ZfYbaZYZcthuong
WiZaYdbaVthuong #
SkcaXaaaXthuong .
WiaaYaabZthuong doanh
UiaaZaabXthuong du
XYbaZYaYkthuong ghe
VbaaYabZgthuong lai
SkaaZZbbYthuong le
UjaaaaaaXthuong nong
QhaYgaabXthuong quy
VdaVlZXYdthur*
WiWYiZabVthurs
XXaWhYYYithursday
XXaagabbZthursday .
ZWaaZabbgthursday at
XWYZecaZfthursdays
fdbcVaXaYthuy
hUZaZfYZZthuy*
gVZaZfYZZthuyen
debaYaZaUthuê
gXaaZaaaYthuật
fVaaZcZaZthuỳ
TVaaiaaadthành
XWcYYagZdthì
XfaaZaaaYthìn
UfZaaaaabthím
WXYYebXmYthôi
ccaUdXYZethông
gZZZZYbZZthùng
jXaYYabaYthú
XfbaXYaYethương
XhZabZaaXthưởng
hXaaWYYZethất
UfYZVdZWkthấy
VfYWcZbaethắng
gZXaXdaZathẻ
YWbdXYgZdthế
eVYYYYfadthể
cUabZaaadthịt
gYabYabXZthối
ZbXhYbZZYthống
YdYZYaZZgthời
ZYYZbZZafthợ
XZXcgYdaZthụ
fUZZbaaacthức
UfbafcaXVthừa
fYVbWaXhdti
WiaaYZabXtia
faXgYZXaYtich
hXXYacZZaticket
mVaaXZbaWticket $
hXabVbbbYticket was
icZbWZbbUtickets $
UecZXYaaftickets .
iVaaYaaaYtickets for
abafTZYZetiem
iUaaaaaaXtiem #
egZYaaZbStien $
aUdbYYbcdtien .
XcYZafgZVtien @asking
iTaZaXaeZtien @baby things
WccbXgbaXtien @buying
cgXXbZabXtien @car fuel and parts
XfiVaZaZXtien @drinks
VXdeYYaaftien @family
VfZiaYZaUtien @games music and films
hYXWabaabtien @gifts and occasions
beXdcaaYUtien @giving money
ZdZZcccZUtien @health and units
WhcZgYZaUtien @household things
YWXaYeaahtien @insurance taxes and fees
YabbfaYaWtien @loans and debts
dWYZXbaaftien @meals and snacks
hUecZaZaWtien @medicine and doctors
eXXfaZcaWtien @places
aVVafdfZYtien @receiving money
ZYYefcYYYtien @religion and donations
fZZZcYbaWtien @rent and housing
cdgVWaaaXtien @repairs and services
fUXXddhYXtien @savings and investments
dYbbebXaUtien @school and books
YWgWcfZaZtien @transport
YgZbZaZaYtien @travel
cdZiWWZaXtien an
iUYXYYabgtien ba
UeeWfWhZWtien ban
TkeZYXaaatien bo
VdcWfaaaZtien boa
eeXWXcWYgtien ca
lMicZdbXUtien cho
afXaeYbbUtien com
dbXWZXaahtien cong
dYfXcZZaWtien cua
WaZafcZZatien da
ShaafZZZYtien dau
UfYhYYbbYtien day
XdYfbYdYXtien di
cafVcaccUtien do
XcdXYgZbYtien ga
iUbhZYYbUtien gas
iZXYaabaXtien giu
WcXehbYaUtien gui
jWZZZaaaYtien hoi
ZWgZacZaYtien hom
YZWWfgiVWtien hui
VhZZZaaaatien huu
kTZaaZaaZtien khach
hVaZZZaaatien ky
bdWjWeaXWtien lai
ZieWVaZaXtien lam
YXVfaZcbctien le
hWacaYZbYtien loi
hVeaWZabYtien lop
dYdbgYaaRtien mang
YibaXaZbWtien mat
UiaWaZgaWtien may
WegUYYdZdtien minh
RmeZYYabXtien mua
WkYaVfZaWtien mung
cffTaeYaWtien net
fPbceXaYetien nha
bbUiZZZaZtien nhat
YfYZVfXXgtien nhau
YaYbXfYYftien nuoc
ZZjUaabaZtien phan
VfYbadaaXtien phat
hZYXeYZZZtien phong
kbaYWaaaUtien qua
gVdYZZabZtien quy
ZaWgZbbaYtien r
fcXgWYYXbtien rau
TgXbadZZctien roi
UgaZfaZaXtien san
bhYYYYdaWtien ship
agYdaYYZXtien sua
ZZaZUahZctien te
WhaZXaabZtien thai
VeXZfaabZtien thang
TgYZfWfaYtien the
ZXXbhdZaXtien thu
WaaaefYXYtien thua
WgfWacaaVtien thue
PlZXecbaVtien thuong
QhYZgeYZYtien tip
UiaaXbaaatien tour
RgiVXYXaitien tra
gXdaZZZaXtien trong
iUYgZZZaVtien tui
hVYaYdfYXtien vang
ZagXcaaaXtien vao
WZccYaaYgtien vat
aZYhaaZbVtien vay
aibaXWaaYtien ve
VgfcXZZbWtien vo
ZYgZgcZYUtien xang
YhYYcdZaVtien xe
ZZaaXgaaZtien xoa
abXXYYeYftien*
bbXXYYfYetieng
egbbXbZcPtieng $
UaYZbacagtieng .
eZaZUYfYetieng anh
XgZZZaeaVtieng duoc
fWYWZaaaftieng nhat
TcabhbZbXtieng ruoi
gbYXUXfXftiep
bdYdfYYYWtiet kiem
XXfjWYYZbtieu
ZbYhZbabVtieu #
dXYUTaabptieu $
jXeaWYZYatieu .
bbXgbabbTtieu bao
kZXeVbbZVtieu co
ZXaZaaaaftieu de
ZalVbbYbUtieu gi
gZaZYYZabtieu go
aaWgaaaaXtieu het
aakTZaabVtieu hom
XaWibbbbWtieu khoang
ZZbhaYbbUtieu may
abWgaaXaZtieu nhieu
WXahWbbYetieu qua
aWgdabYaXtieu tu
fXXYYZZagtigh*
bZXYYZZahtight
gXaabaaaXtights
VhaaZZaaatiki
WiZacZZaWtikt*
XiZacYZaWtiktok
aiVfUYXcbtil
XXYaaZZZktil #
gdYZYabbVtil @times and dates
ZhZaYZaaXtile*
ZhZaYZaaXtiles
bYaaXXaagtill #
VlYZXaccWtill $
YXXZXeaagtill friday
YXhdZZaZXtill now
UfaacabbYtill was
YYqWWYXYdtim
WXocXVaaZtim khoan
aZgZZYaaYtim may
hUabbYabYtimb*
aZcXYXXgetime
WfZZYZaZftime #
fcZaYZaaWtime $
YWVcaWYketime .
eacXaZVXgtime @asking
dYaXWfVZhtime*
gYabYZabXtimes $
gYVhYZabVtimes @asking
aeYZgYZaWtims
bdaZRciVbtin
mSaaYaZbXtin $
cfeZVYXYctin .
dZeeWWWXftin dung
XXXYbZkbatin nhan
YhXZZZWXjting
YgYZZYWXiting ting
YZWfbdZaZtinh
hYabYbaYYtinh #
fbaZZfaXTtinh $
ZaYYYhYdZtinh .
fYZYiYXWbtinh bang
TWZhXbbbgtinh gium
abYnYaXZTtinh hinh
VZafaaaaatinh ho
bbabYjYUZtinh khoan
ZaZiWYZgVtinh lai
VXbZXaaaktinh mua
fVZfhXZYVtinh ra
XZaZgZaaZtinh them
gWbacZeaTtinh thieu
WhbZYZdaYtinh tien
ZbZiaaYZWtinh tong
iXZaYaaaXtins
edYVgZcZUtip
cfVYcYYactip $
fRZZecZactip .
hUZaZaaaZtip for
VifYYXaaYtip from
ZiaaWZYaYtip jar
dfeYaZaaStipp*
aeeYbZaaUtipped
XgabZaaaWtipped $
XfeYaaaaWtipped me
fWaaZZaaatipped the
SgagcZZWbtips
TnZZYaaaXtips $
VjfXWcXYbtips .
YdXYgabbXtips today
XgaaZabbWtips tonight
ZfaaZaaaXtire $
dVYYWZYeitire*
VYYXXaYfltired
VYYZaabajtired today
hWaaYabaXtires
hWZcYaZZYtith*
fXZZZaaaatiêm
gXZZXZdZdtiếp
aYaYgZabZtiếu
gWaZaZaaatiện
WiUlXZbaUtk
ZaZXYZZYktks
TdeYZYZZhto #
VXWcmXZYfto $
ZfWjUWUfbto .
baXbVYffXto @asking
gaYYYVgWcto @deleting
iUYecYZZXto @family
ViaZgZaZWto @feelings and greetings
bUYZbYWdlto @giving money
XhZZYZaYeto @health and units
YXbaZaZagto @loans and debts
fYZZafZaVto @meals and snacks
gXZbZaabXto @people one pays
kWeXXZZaato @places
jRcXWaeZbto @receiving money
gWZYXbaYeto @savings and investments
hWaaYadaWto @school and books
dWYZfZXZdto @shops and brands
ScfhkVYVWto @times and dates
XZZagZWZdto @tools and materials
aWYZYaXeito @wages and income
fUaZVaZahto @weather and sport results
ehZYUagaRto a
ZbXWaajcWto add
gUfZYaaZYto anna
ZaaaaaWhYto ask
aXaaXaaagto buy
hWaaYaaaZto dad
XaXjWaabZto date
bbZZaZfZXto delete
hYaYXZgYYto do
ZbZYaaUajto excel
dYfaVaZbZto fix
aXaahXXYfto give
caYaafZZYto go
iWabeZZZUto her
gZaYXdaaWto hu
YYdYkYZbVto last
faZbYXbaZto log
WhbaabbbVto loi
aaYZZbgaWto make
ZagbWaabXto march
QnYZZZYdcto me
hXaaWZaYdto mi
hUYcXXWefto my
ZbZagaYaYto necessities
hWaaZaaZXto ong
ZWYZYaYejto pay
eWaabgZaUto pho
YYaahaZaYto play
XaXYabgZdto put
diYZWabbVto roi
ZZaXabaYgto save
iYabXbaaVto savings
ZXYYecfcVto say
dbcaWZgXVto see
XabahZaXZto that
XZWdXYcXjto this
abaaaZgXYto type
gdaaWZbbUto ve
ZaXYcbjXXto write
XbZZXYejXto you
YaZYXaaahtoa
cfdXScXZetoan
YQZaaaabntoan #
ceZaWfaaVtoan $
iTZdaWabbtoan .
fXfXZYaaYtoan @health and units
aajVZYbaZtoan bo
dfaaTZbaZtoan not
TjaZZdbYZtoan tien
ZWZZaaaagtoan*
aVZZaabagtoang
iVabZaabXtoast
YfaaZaaaZtoaster $
ffZXWYaabtoc
oQaaYaaaYtoc $
Plaaaaaaatoc cho
kUbbYaabWtoc do
bgYYaaWYetoday
VhZaZZaabtoday #
VmZaXZbbXtoday $
jZaZYXVZftoday .
ZgYYWebbXtoday i
UfZaadaZbtoday my
gUXZdcbbXtoday was
ZYjZadYZWtodays
gSaZYZXajtoei*
gRaaXZXaktoeic
mVZaXbaaWtofu
acShYZdcWtoge*
ZcThYZdcXtogether
XXceXXaZitoi
XjhSWZZactoi #
aWeWeXYXhtoi $
WcVXdhXXgtoi .
hWWcVcbZctoi @asking
dXcaVcZZdtoi @giving money
WWaYfXdZgtoi @groceries
YaZgWaZabtoi @times and dates
ZZaXaXabgtoi @wishing and planning
WXYdYbabgtoi cuoi
XaeYZaaXgtoi da
eaYZZYagVtoi di
XackaaYaTtoi gio
cXfaZaYaYtoi mua
UieeYWXYctoi nay
kZfXcbWZRtoi qua
ZieWWZabXtoi thu
gXXdYfaaVtoi tra
jVabXaabYtoil*
jUabXaabYtoilet
ZeZZfdaYTtoke*
ZdaagZaZUtoken
VeXZWaaajtold
hZZZZeaZVtoll
fZWgWYXYgtom
hYaabYabXtom #
hVZXXaaZgtom $
VfZZZZaaetom @giving money
UhZZZaaactom @loans and debts
fWaaaaaaZtom @refunds and paybacks
XYZaaabaftom @wages and income
YYZaaaaaftom paid
ZWXXZaZhhtomo*
ZWXXYZZhhtomorrow
YaXYaaZXltomorrow .
aYaabhaZWtoms
iUYnYbXaQton
lSaYZabaYton $
YZYhaabbXton bao
WZZhbZbaZton het
WbZhbabbVton may
aaZgZbWaZton nhat
XaaiYaaaWton nhieu
gVaabZaaZtone*
hVaabZaaZtoner
daTncYYZWtong
bfbWgZabStong $
WaXlXaVXhtong .
aZYgaaaaXtong bao
ZaWmZaXaXtong chi
gVaeYbZaVtong cong
ZZZhZaYbXtong hop
YaXmZaZaVtong ket
UZaajbaZYtong la
ZXYlbaZbVtong may
ZaWfabZaYtong nhieu
ZaTnZbXbWtong thu
XZWlZaabXtong tien
XiWYXYZahtoni*
XiWYWYZaitonight
YgaaZabbWtonight $
VgWXZYaaitonight .
bVZUdaabgtoo
WhZaYaabZtoo $
dXgYXVfWctoo .
dUVbkZYZbtoo @asking
WYaZlZaaWtoo many
fVWbeaYZetoo much
ZjbWZbZXYtook
VfZZXZaZgtook #
ckXZaZbbStook $
UiaaaaabXtook all
hWabXabaYtook it
mTZbZZbbWtook out
aeZZWWaagtook the
feYZWbYXbtoot*
bhZaXcaaUtooth @household things
cfZZYcaaUtooth fairy
hbViVaXZYtop
TiWlYZWaatop #
hVaaYabaZtop $
mSaYYbbaYtop @repairs and services
mSaYZabaYtop up
fXcaaaabVtopp*
cWYYeZZYhtorq*
gWaaZaaaYtort*
XcUgXYXZktot
ZZRmdbbZVtota*
bZRldbaZWtotal
jZZeVZabVtotal $
caVbhWcXbtotal .
WYXncaXbWtotal for
ZcXhWbabYtotal from
YYZhZaZaatotal this
WXVhdbdbXtotals
ZZWhYbabZtotals for
ZhYfYgZYStour
WgZaZdaaXtour #
bhaaXYaaWtour*
ZgaaYYbaXtournament
XhaaYYbaZtournament $
dVaYZfaaZtow
fdXeXZZbVtowa*
XhdYYZbbXtoward
haWfYZZaWtowards
gXWgXaZaZtowards the
iYaaYaaaWtowe*
iWaaZaaaXtowels
gXaaZaaaYtowels $
YVfZiYbXatr
ZUcZeZaaetr #
aYVgeZaYYtr @wishing and planning
aZVhdZaZYtr chua
ZgaabaabUtra #
WmWYYYZadtra $
YcbWaiXXctra .
iWYZZaYZdtra anh
haYZbYaaXtra bang
lVZbXaZcVtra bot
eWfUZZZaftra chi
cfZaYYbcVtra cho
WWXbiaXbftra co
gZabYXZaatra coc
dedYaZZaUtra cong
dVdaaYdYatra gop
XdZaXgZZZtra hang
hVZZXaZaetra het
mUZXUXabgtra luong
WiZZdXabXtra minh
gVZeaXabXtra ngan
dfdabYYZStra no
VcZaZkbXXtra roi
bdfaXbaZVtra sua
hXZXZdabYtra thang
WWabiZbbZtra them
lSdaWZaaYtra tho
ZefbVZaYatra tien
ZhYaXaabYtra trc
jWXZfYaaVtra truoc
XXaaXkabYtra xoa
haXYZZZbYtra xong
aVaaXZaZjtrac*
hVaaZaaaYtrack
jaZaYZZZWtrad*
WfaaaaaaZtraded
eWZZXZZZitraf*
fWZZZZYZhtraffic
ZgZZXYYZftrai
ecaaaaaaVtrai $
gXaZZabbXtrai @groceries
XgaXaabbYtrai bieu
hYaaZabaWtrai dua
UjaaaaaaXtrai phieu
UhaaZaaaZtrai ut
ZeVccaYYctrai*
iUaaZaaaYtrailer
efabXZbaUtrain $
WVabZbbaitrain leaves
gYaaZaaaXtrain tickets
gaaZXaZaZtrain to
eVabdabbXtrain was
WiabXabbXtraining
ZdVhaZaaZtrains
fZbfXaZXXtram
YgZZZabaXtram $
eTXhZZZZdtram .
VbYiXbbZZtram tien
gVaaaZaaatram xa
YhXYYVYfdtran
jUaaYaabXtran $
dbgXcWYVbtran*
ccZaeZcZVtrang
gSaafaaaXtrang #
gaYaXbabXtrang $
fVgXYaZaatrang .
gYZbYaabYtrang diem
YgaaVZabatrang tron
ZbqXZWZYWtransactions
ZbnbZYYWXtransactions .
aVYaZabbgtransfer $
VgaaYdaZatransfer .
ciYbXaabStransferred
ajZaXaabTtransferred $
WYYYYaYaptranslate
WfaaaaaaZtranslation #
mSWafZaaWtransport
iXXafYZZYtrap
bZZaahZWZtras*
cZZaahZWZtrash
bXYZeXXlVtrat
cYYZdXXkVtrat .
hTabZfaaVtrau
ZfXcaYcZYtrav*
VgXacaZaatravel .
fWaaaaaaZtravel insurance
ahZaYdaYUtray
adaacaaaVtray*
acaacaaaVtrays
dcecXXdYUtrc
ZjYaZaZbXtrc $
eicZXXaaTtre
icaaWVabWtre #
dgaYYaaZWtre $
agZZYfZaUtrea*
hVaaZeaaVtreat
bZaZZfZaYtreated
iUaaZaaaZtreats
hUaaZaaaZtreats $
dfXYbdYaVtree
WigZVYaZYtren
XZhXYaXaetren #
ZVjZZZaaZtren $
jXZaXWWYjtreo
jVZedXaZUtri
iXaZVaabZtri $
hXcZXZdaXtric*
ZUZgbYaYftrie*
hXZZWaYYgtriet
VXafdZbZbtrieu
XbXgXaZactrieu .
fbZaaZaZYtrim
aifYXXYaWtrim*
gZfcUXYYbtrip
iSaaYaabbtrip $
eUcXXaXaitrip .
affZXXaaXtrip*
aegZXXaaXtrips
ccZaVXfeWtro
eXagXbabUtro #
dhaYXaZaWtro $
QkaZaaYZetro cap
beXXeaUYetroi
ccXcfYVXctroi .
fYZZYZXaetroi dat
ecZZSZbaftroi mua
fVZXYeZactroi oi
eaYefaYWUtron
YWbdjabWYtron .
jTaaZYbaatron bo
kUabXbabWtron goi
YWbYaaaagtrong #
aXeaZgaYWtrong so
aZhYaaaaWtrong thang
XZefbZZcUtrong tuan
XiZaXabbYtrong tui
VZViWZZbitrong vi
YhZaYaabXtrousers $
hUYfkaYZQtru
qTaYXYaYatru $
aZZgYaaaYtru chi
YaahZaaaXtru het
kUaZWeaaYtru luong
TaabiYbbYtru thue
XWacgdZaXtru tien
ZfXbaZbbXtru xang
fXYaWXaZhtrua #
gfZYVeaaUtrua $
VaYaXdXYltrua .
gVaaYaaaZtrua com
jWZaZZbbXtrua thu
aZZZbZZZgtruc
bYZaWaZahtruc dem
iUZaZaaaZtruck payment
mVaaXZZbXtrun
kVaaUXbbctrung #
fbYZeTaaatrung $
ZTXYhfYXgtrung .
ZZXmZaabUtrung binh
UjfaZYZYZtrung de
UkbZaXbaZtrung lo
aaYaZgZYatrung roi
WfZZWYabgtrung so
XfaaZbaaYtrung tam
TkbaXXbbZtrung ve
ZYaffcaYTtruoc .
haiVUZYaYtruoc co
iWfaXcWZWtruoc do
WbhYababXtruoc mua
bbhWabYbVtruoc thi
afXYTeXfatruong
gZaaZaaaVtruong $
VhZaZabbZtruong tra
fWaaZaaaZtruyện
iXbbXaabVtrám
cabXcXXYgtrâm
WhdXXZcZZtrên
fWaaZaaaZtrì
XbZbZiaYYtrùng
kQZYdaaaZtrú
QkbZZYZaetrúng
XdYgbZaaWtrăm
TiaaaZaaZtrương
fYZZZaaaatrường
gXaZaZaaYtrượt
fWeXYeaYYtrạm
eUZaWabbetrần
fWZaZdaYatrầy
XgaZZYZeYtrận
hVaaYaabZtrị
XZaZYaXibtrở
TkaYZZfXZtrợ
gSdXbcaZZtrứng
bVZchaaZWtrừ
cYjWaZbYYtu #
hdaZYaZaWtu $
jbWWcYViVtu .
aaYZYcfZZtu @asking
UhZeZZaaYtu @family
ccYZiYYaVtu @giving money
eYYgZaaaWtu @household things
ZegXYYZbZtu @people and firms that pay
UZdgZbXabtu @times and dates
iVYacYaaZtu @wages and income
bcfXZaZaXtu ban
VhZaeXaZatu bep
YWfbXaYfatu cong
YddXaZYiVtu da
XVheaYgYVtu dau
XZZYZaXZmtu day
aaZaYafaYtu doi
XadgZaZaVtu hoi
ZZZgaaZaYtu hom
aYbiaaXaWtu luc
aaYgZaaaXtu mung
WicYaaXaZtu nam
aaafaaYaXtu tet
XYViZfZaatu thu
UjYbacYaYtu tra
XaWWXZinTtu tu
fYZZZaabZtu van
gYaZYabaYtua
XZhgWYYZatuan
XjVYYabbatuan #
ifWYYabbUtuan $
aeagXYYYatuan .
ViaZYaaaatuan @refunds and paybacks
eWigYYYZStuan nay
UgddZaabVtuan ni
ZYidaZaaStuan roi
UUYWaacartuan sau
XZfWaaaadtuan toi
WfXXYabbgtuan tra
YfagXcbZTtuan truoc
bcXYeYXYftuc
WjabXZZbYtuc $
XXeVfaXYhtues*
YYeUfbXXftuesday
XdcVhcYYXtuesday .
VceaYXaaetui
UeZYXaabhtui $
TgXacYYaftui .
cUXbhabbXtui nho
ZaZbZefWVtui xai
agaaWZaaYtune*
ZbggZbWZStung
fagYYYYbWtung @loans and debts
fWdYYbYaatuni*
dZYVZYaZituoi
jYabXXbbVtuoi #
TmaaZabbUtuoi $
SfYWYZaamtuoi .
aXYXaZbbituoi roi
iVabYZbaYtuon*
jVaaYZbaZtuong
gVaaZaaaZtuong #
ebVUbWeafturn
XXaYXYdZkturn off
beVdYYVYjturn*
RjXWZZacgturned
WWYXYabbnturned #
WgaaabaZXturned @repairs and services
XfaabbaZXturned up
YhVdWYnVVtuto*
jUaaaaaaXtutor
UhaaaaaaZtutored
YZYYYZoYYtutorial
UjYeYaYaYtutoring
WkaZXZVVjtuye*
YbaZZaVWmtuyet
hXaaYaabXtuyp
gXaaYaaaXtuyp $
cgYZYbabUtuấn
abZXYZaagtuổi
fWaaWbaactv
WdZahZZZYtwen*
VeaYVlXYatwic*
XeXXWmYYatwice
YbdZYjXZWtwice .
ZWZaaXabhtwice today
bgaaYZaaWtwin*
ZgaaZZaaXtwins
iVaaZaaaYtwo $
fSWedaZZctwo .
VhaaZaaaZtwo @clothes and shoes
dVaYeaabYtwo @drinks
fUbbdYbbXtwo @health and units
VhaaZZbbYtwo @work done for others
ZgZaZaabWtwo nights
faYgUZYYdty
XYZZaaabgty #
caZXYaZYhty .
YaVnbaXbVty le
ZaYXZVkfWtype
abZYaZgYYtype .
YVeZhdaZVtype*
YVdZheaZWtyped
YXabhZbbXtyped #
YYZZdXdgWtypi*
ZXZadXdgWtyping
WVablcaZXtypo
VVbbmaaYYtypo $
gXZZabaaXtyre
gVcZWZaadtyre*
fVcYYZZaetyres
gXabZaaaWtyres $
bfWdWUaYgtài
eWbZZaVYhtên
XcgWYaYactìm
ZhZaWaabZtìn
ebZfWYYaZtình
dbaYZZZfWtí
YgaaYaaaXtóc
hYbXYYaYftông
UbYbdXZahtăng
gXaaYcaaWtơ
gXaZXaaactạp
fVaZZZZaetấm
kXZYbZYZZtập
iUabYabZZtắm
YWXdaZeYgtắt
ZfbXZZZZctặng
YfbZZaabXtỉnh
WZaaZabaftịnh
jYabXaaZXtố
iVaaaaaaXtốc
gVUkaaYbYtốn
acXYZaZaftốt
agZaYaabXtổ
acVhaaZZYtổng
XVedUZZbitới
VfZabZZactức
aacbbYccVtừ
dWXXWadcftự
YYWfZZaaftỷ
cZYXdZcUgu
ZiabXabbVu #
XZYYXZXZqu .
ZZZXYZbaju do
VXWZjWZbiua
aaaZgaYaXua #
bfbbYeZYSuber
jUZaaZaaZuber $
ZaYabgaYXuber .
UhaaaaaaZuber eats
gUaaZaaaauber to
beYhXZaaUuber*
fTYiZZbaXubers
XhZZaZcaYuc
hTadZaaaYuc ga
iXZaYaabXudem*
iWZaYZabYudemy
dXYXXZZkbugh
aUXffaabXui #
jYZYYaabYui $
YaYXZYYYouk
deabaZZaUumbr*
cgbbXZZaUumbrella
VkZaYcaaXuncl*
afZaYbaaWuncle
VgaaZaaaauncle ray
ZYdZhaeUXunde*
WbeZibUYZunder
VdggTVXagunder #
ZafZgYVaYunder @buying
ZagZgYUaYunder necessities
acWYefZaUunder the
YbXZYYqXVunderstand
YaWZYreSVundo
ZaXYZjgVWundo .
XYYaZhaaaundo the
XgaaZaaZZunem*
WhaaZaaZZunemployment
ffZZZZaaUung
deaaYaaaUung $
jVZbZYaaZung ho
bfaZYZaaXung luong
fVdZaaaaZung tien
hZaZYaZbXuni
ebYZWgaZWunic*
dcYZWhaZXunicorn
efZaXYaZYunio*
egZaXYaZXunion
gYabZYaZZunion @wishing and planning
gYaaZYaZZunion dues
kTZaYabbZunit $
gXaaZaaaYunit*
fXaaZaaaYunits
gXaaYaaaYunits .
XjaaXaaaWuniv*
hTcaZYZZdunti*
iTcbYXZZcuntil
ZVZbZaYZkuoc
ZWYbZaYZkuoc gi
XhXYZYZZguon
UbbdcWYZguong
bWbVXbaciuong $
TXfWiYZYguong .
ZcWaZZYbfuong thuoc
hWaaYabaXuot
TebgZWWadup
ZedUYaaadup #
ZgYXZZaacup $
cWXZaaaagup at
UgZZYZaaeup for
VfXYfdaaXup in
cafhSXYZaup the
VZWhZZZahup to
iWZaZaaaYup with
VaZagWZYhupda*
WWaahWaZfupdate
ZYabgabaVupdate the
ZiabXYabXupgr*
ShYZdaZadupst*
RiYYdaZadupstairs
WgaaZaaaYupstairs $
VgaaYaaaZupstairs paid
XZYYXZYYpur
hWaacaaaWure
ZdYdVYZZhus
ZgZaaabaWus $
WfaaXaaacus a
hYaaZaaaYusb
WdZWlXVYfusd
XbXaXZjXduse
ZaYYaaiYYuse @times and dates
ZaYXaaiYZuse this
edZZUdYZdused
TkbaVfbbVused my
ZXacXaZbgused to
gXaaZaaaZusual
fXaaZaaaZusual $
XhbYdbaZSut
gUeZZZaaYut vay
VfaZaaaacuốn
XbbbaYYafuống
fXYbUafXdv
WacdaZWYgv .
edaeXaZZUva
iUaaZaaaava @tools and materials
fWaaaaaaava lop
jTaaZaaaava luoi
gTYZYZabgvacc*
hbcWacXXXvai
gbaaYaaaUvai $
cfYXYZYXfvai .
aaaaZfZaYvali
hXYYZbbbYvali*
hXabZZaaYvalo*
hYabZYaaYvalorant
nSaaYabbWvan $
iWYaZabbXvan hire
WaYaaXfYhvan tay
aZZYadaXgvang
cXZYZZZafvang #
bcZaVaaacvang $
WYZWZbZblvang gio
bTXYjYfbYvao
TXWYhVWmgvao .
abWgXaeZXvao @asking
YaZajXZZZvao @deleting
YYXZdagaavao @receiving money
iUfXdYZYXvao @savings and investments
gabaYeaXVvao @school and books
XZYYjYYZevao @tools and materials
XZXffZYbZvao cai
WaYZcakWYvao dau
YaZZfYaaavao giao
YaYciXZZZvao khoan
YZXYiZjYVvao muc
mUaYWbbbWvao quy
XhZbXaZbZvao tai
YaZagYZaZvao thiet
gXaaYcZZYvape
jTaaYaaaZvat cho
fUdbZaZZZvat tu
kYZYUXaafvay $
VVdeXZgXdvay .
SkZdWceZUvay ban
hTYcZaaaZvay co
aZfaZacaVvay con
caYaebaaUvay cuoi
kTaaZcXeVvay di
TjbaababWvay me
VlZYZYXacvay ngan
gWaaZdaaXvbuc*
hTZWWaZalvcb
SeWXgYaaive #
cjZZcZabQve $
dgaYWaZaZve .
eZecXcYZUve @asking
hWabZaaaXve @games music and films
bdbaZbbbTve @gifts and occasions
kUbbXbbbVve @places
bdabYaabVve @rent and housing
lQaaYaaaZve @selling and takings
iVbbVabbZve @sports
cUaagdZZXve @transport
cVZagebaTve @travel
mQaaYaabZve ban
bWaahZbcVve bao
ZYYhYbabYve bieu
UlbZXbabVve ca
QnaaYZaaave chai
jTaaXabbZve cua
ccaWgZYXave may
fWYjYZaaUve nha
gWcZZZaaZve phep
ZacYZYYZhve que
UkaZWbaaZve roi
ddbZXdabVve sinh
jfWZPcaaave so
fXaacbaaWve tau
hVbaXaabYve tet
hVaaZaaaXve tham
YgaaXabaYve thang
baaaUXaahve vinh
fWacYaabYve vn
dUdYbgaaWve xe
gaZaYaabXve xem
fZYfZaYbVvege*
iVZaZaabYvegetable
ZcZfaaYbWvegetables
ZhZZYaaaYvenmoed
SkaaZaaaZvenmoed me
kVYgWbZaWvenu*
iWYgWcYaXvenue
gWaaYaaaZvenue $
ZZaYZZZaiversion #
bdZXXZZZfvery
cabaWgXaYvet .
gWaaaaaaXvet for
gXaaaabbWvet out
ZcVXcchWZvi
bgYgVZYaVvi .
UdaagYaZZvi @people one pays
YVbcjZabVvi co
SeYZWbZbkvi con
ZXZWXXsaYvi du
iccZVZXaYvi lam
dfaaVYacWvi thieu
gTabZabbZvia
gUaaZaabZvia he
kXgWcYZZUviec
YiaZXabbXviec #
hZaaWZZbYviec $
oQZaYabbXvien $
WhYaZZZYfvien .
WeebgXYYWvien phi
kTabYdbaWvien*
iSZabcaaZvieng
jUaaaYaaZvieng dam
YgXUdWeZdviet
cdYWbZWZhviet .
SjbaZaabYviet bai
aYYYaabafviet nam
gYXYWYdXhviet*
YaYYYZfXgvietnamese
hYabYZabWviettel
hYabYZbaXviettel $
VWjXWWYYoview
WfaaaaaaYvillage
hYZbTXZagvinh
XfaaYaaaZvinted $
gVaaaaaaYviol*
fWaaaaaaZviolin
UiaaZZaaYvios
TjbbXabWdvip
hYbYYZZaavisa
dhjWUYZZUvisi*
VgjYZZZZXvisits
iWeZcZaaSvit
ZaZagabaWvit #
jXaaXabbWvit $
gXaaXZaaZvit lon
gWaaZaaaZvit quay
gWaadYaaXvita*
WfZZZZgZZviết
hWeXcZZaXviệc
eUYdYbZZdvk
VfWXZZYZmvl
jSabXaabavn
WZZXhYgWbvnd
WjaaYaZaZvnm
kTYfWZaaYvo #
ghaZVaaaTvo $
WWZaXZZelvo .
XdWhXfUXdvo @asking
WaXagYdaavo @deleting
fcbZWZaaYvo @health and units
hWWhaZWbYvo cai
WiZZcbZaWvo cho
eXZfYYiYTvo chong
aZYgXZfYYvo dau
hUaabbaYYvo di
TlaZYaaaZvo dua
WaXagYeaavo khoan
ViaaXabaZvo lon
XaXXlYZbZvo muc
UkYYaabbZvo phat
WjYaYbbbXvo tra
XZZXbgXZhvo vao
iTXeWZfbXvoi
jUaYXYebXvoi #
SiaYbbXaevoi $
SVWSaXtfdvoi .
hTaXbbXZfvoi @family
daWhaYaaWvoi @giving money
hXZcYdZYWvoi @groceries
hXaaYaaaXvoi @health and units
lSZbZYabZvoi @people and firms that pay
gXWgYYadWvoi @receiving money
fWXjXZWcavoi @times and dates
bVadZagaWvoi @wages and income
kUaaZZcaZvoi ban
gWaaZaaaavoi but
eZWhbXaaWvoi chi
fYaaZaaaYvoi con
hUaaZaaaZvoi khach
eYYjZZaaVvoi ky
hVaaZaaaZvoi nuoc
YfefZaUdUvoi thang
faZYYZiXWvoic*
hXZYYZhYYvoice
aaaaWfaaZvoid*
ceYaaeZaTvon
ahZXXZcbYvon $
bXaZWdZZgvong
gWaaYgZZWvong co
hXaaaZabWvong hoa
dTZajaZaWvot
UeZZdabaZvoucher
jVbbZZZaYvps $
fWPsacXaSvs
ZaUjZZabZvs last
aXdZbgXXbvu
iTWZXdYagvu $
fWaZcYgYXvua @giving money
WacackYSZvua ghi
XYYajYbaavua nay
YaXaZlYWavua nhap
UXbdjYYgUvua roi
mPaZdbaaVvua tra
gTYZYYaahvui
gWYaZZaadvui .
XZYabZbagvui ghe
eVYYYabagvui ve
YiaaYaYbWvun
fYYZXYaafvung
caYgXWZeYvuon
cYUmYZYZavuot
bdecVaYYZvy
WiabVaabZvy $
VZcZbXcYgvân
gaYYdbaZWvé
YbZZfcYYYvì
YeXcWZgZaví
XeVbgVcbZvô
gYaZZaZaYvôi
ZbWhaaZZYvượt
gWaaZaaaZvỉ
fXaaaaaaZvỉa
WgaacZYYbvị
jXaaWaaaXvỏ
cbZaZZWiWvội
ZcfXZaaaXvở
hUaaZcZaZvỡ
YYaagZaaZvợt
ebXadabaUvừa
lYWYaWcYaw
aYZZZaaYiw #
gWaaYaaaZw @friends and flatmates
fWaaXfaaYwaff*
TlYZdZaaWwage
VkZZYabaZwage $
akYbVZbaWwages $
bhYZWZeZWwages .
hWYaZabbYwages for
WheZZaZaXwages in
cXYZYZbnUwait
fYaabbaXYwait $
eSXaXYadkwait*
fXaaZaaaYwaiter
YUXbYYadlwaiting
aWYZZYaegwaiting for
YXYYYaaZlwake
VhaaXaZZewalk
WgZaXYaafwalked
XbZZZaaafwalked #
XgabZaaaXwalked the
cUaaeabbYwalker
kVaaUabbYwalker $
ZgXcYaaaWwalking
bbYYYaZafwall
bYZYYdZZfwall*
lUbbZZbbUwallet $
TXbcTfWhfwant
WZabYabYjwant #
WZZabaZahwant a
abYYWjaZYwant the
WaebYYXfcwant to
fYYYVZYchwant*
gdYZZYZXcwanted
hTZZcZaZbwanted $
dTZYWaZdkwants
WXaaYabZjwants #
VYZaabaZiwants his
XZcaZYafZwants to
WWZZZaaalwarn
WVZZZaaamwarn me
YZXXnbXaYwas
bSZYiYaadwas #
dUaZkZbaVwas $
VgZaaeYXbwas a
WZaZhZaaawas actually
YYZaiZbZYwas cash
ZaaajZYaWwas euros
XYWWlXakWwas for
edZZZfaZUwas free
VhaaYabbYwas good
YaZajYaaXwas in
WZeZidYaUwas last
ZbWahabbVwas monday
YWceYfYaawas my
bWWbjebaTwas on
ZWZbjZbbVwas only
abXahWbZYwas sunday
YahdYZYZYwas that
XWiieYVbTwas the
WWaahaaaawas three
XbYYiXfaXwas yesterday
jXZaYbaZXwash
gXZaZaaaZwash $
cfZaYaabVwashed
ZXXYggXhTwasn*
YXYYhgXhTwasnt
gYbbYWaZawasnt $
YZbbYhbXYwasnt me
hWYdXZaZbwast*
hVZdXZaZcwaste
gXZaaYYYewater
hUaaaaaaXwater #
fTaaVabagwater $
ZWaagZbXbwater .
iYaZZaaaXwave
cXabUYaaiway .
dYXZZZgaZway to
ahaaWZbbWways so
YWccUbZZjwe
fWeWXZZadwe @asking
XXZZZcaahwe @weather and sport results
YhWXYaYahweat*
XiXXYaYagweather
SgZZagZYbweb
hXZaXaabZwebsite
VcYYfYYagwed
UcYZZaaaiwedding #
gYZaZabbXwedding $
cYhWYYeaVwedding .
YgZZaabbXwedding balance
iTZaaaaaZwedding envelope
hWXZdZZaZwedding gift
VgZaaaaaawedding gig
VhYaaaaaZwedding money
ahVhWYbbVwee
ZhYYZbbbWweek #
hcXYYYbbZweek $
cXfaYbVYdweek .
YWXZacabgweek i
fXWkWZbaWweek in
aZZYgbaaXweek not
behVbWXZaweekend
ahWbYbbbVweekend $
jTdXWZYafweekend .
YfWiZZZbWweekends
cdVhVZXZdweekly
WhZZZaaaaweekly payout
iTZcaaaaZweekly shop
dcZZabbbTweeks $
WafXZaZZgweeks .
VeYZbYaYhweig*
eVXXXXfXkwell
VcYYbZfWfwell .
YgYccXXYbwent
QmXYcYZZdwent $
cTZWfZbaewent @repairs and services
dUWefaaZXwent in
jTdacYZaVwent out
dfXeVZZaXwent to
bSZXfZbbewent up
YWcalcVZXwere
aUZajabbXwere #
dWYaiZbaVwere $
ajaZVcZaVwest*
XXfdVZhYZwhat
fXVTaZWapwhat a
aaXgaaXbZwhat am
abeaWagaUwhat are
XYkaZaZbWwhat came
abXXbblZSwhat can
YYegbbUbWwhat did
YaTkZZeaXwhat do
ZaUiZabZawhat does
bbXaaYgaXwhat happens
aZVhaaZaZwhat has
YafgaaVaXwhat have
ZdgXYdVeVwhat i
YaUcXakZawhat is
ZaXYYafZdwhat should
YbYYbaYYjwhat time
ZbbaZaiXVwhat to
WandXZVbWwhat was
bZffYXXcWwhat were
aUdeWXcYfwhat*
kXZaYbZaXwhataburger
ZafYZdaaWwhatever i
UWceXXfYgwhats
XbWUZbYbmwhats #
abWjbbXaVwhats left
ZaSkbaXaawhats my
iYZaYaaaWwhee*
ZZfXYYbYgwhen
abiXbYaaWwhen did
ZaXdZZYZgwhen i
dXbdYVgXbwher*
dXYbYViXdwhere
abUTabmbZwhere do
eZTeZXZZgwhere does
aaYUZahacwhere is
fXeaYZZaYwhey
hXaaYaaaYwhey #
WcgdWYfZVwhic*
WcgdWYfZVwhich
bZSlZbWbawhich month
debeVZbYUwhil*
cebeWZcYUwhile
affYXZYaXwhile @asking
cefYWZYaYwhile i
hVabXbaaZwhip
hWabXbaaZwhip @weather and sport results
iVabXbaaZwhip round
haaaYaaaVwhip*
jUaaYaaaYwhis*
iUaaZaaaYwhisky
gUcdZYYZcwhit*
gUaZbZYadwhite
aafVZXYZgwho
ZYhVfaaaWwho paid
ZWYYaaabiwho won
XgbeWfXYWwhole
WfZfZXabZwhole @times and dates
XafXafaZYwhole of
gWZaaaaaZwholesale
mWYYaeXaVwhy
iaZZYcXaXwhy is
bWZahYbaXwi
fZVYXbabewife
gYaZaZeZUwife .
cWXbZZZaiwifi $
WZaaYaabfwifi password
fTVWWVeflwill
XZXYWabbkwill be
YiaaWZYacwin
YhaaXYaaZwin $
iVabZZaaYwine $
eUbafZaaYwinm*
fUbZfZZaYwinmart
hYaaWaaZawinmart $
WgXdVXdZewinn*
ZgYdYXdZXwinnings
VhaaZaaaZwinnings $
bdZgXaYZXwint*
adagYZYZXwinter
dWdgZZZZWwinter .
Tgaaaabbawinter coat
UjZYaaaaZwinter fuel
ZZVZYnbXZwipe
YZabZgbYZwipe it
aZWaXjaZawipe the
hWYafZaZWwipe*
hZYaXabbWwiper
bXaafZaZZwipes
gUaaYabbZwire
XWXVgdZZhwish
YZZXXZZakwish @asking
ZZZXXZaakwish i
abZXYZaagwith #
dXfaZXaZYwith @family
gWYaacaaZwith @school and books
iYYaVZYaewith a
WhZZaaYZdwith me
dcdVYYhYWwith my
WgafcVcYWwith*
VeafcXcYXwithout
WZYhfXYbZwithout the
gcYbYbaaVwk
cXYYYZZefwoke
iXYaYeZZXwoma*
iXZaYeZZXwoman
WiWVcaZZgwon
VYZaZabbiwon #
UiaagYaaUwon $
TlbbYabbWwon a
cdXXVbZagwon the
bWYZYZZYmwont
hUaaeYaZZwool*
WhZaXadaYword*
YbXVafhYYwork
iUaaZZZaawork lunch
VbZaaeaaawork paid
fVaadaZaXwork shoes
eZVWYcgWdwork*
gVaadYaaYworkbook
fXXYXeYaeworked
eWZZYaZagworking
fZYYWdjXVworks
aaYZZajYWworks .
TjaaYaaaZworkshop
kUaaZaaaVworm*
gbZaWbabXworth .
acaYUcdWgwoul*
TdbYWeeXewould
WZabXeZYhwould be
aYZaaagZXwould i
ddZZVYZYfwouldnt
bdXXZYaYgwow
gXaaYaaaYwrap
XhcXXhZZVwrea*
cbdXXhYZWwreath
TUcVgYjdZwrit*
YWaWdYicawrite
ZXZbZZYYlwrite a
aahXZaaaYwrite down
abZZabfaWwrite in
VXfXhaYbZwritten
SZYYhdZcbwron*
SZXZgeZcbwrong
ZYaadXafYwrong .
bbaZhZXXZwrong category
abbbhaWZXwrong currency
ZaaagZaZWwrong its
YYbbfZaaZwrong way
UbXYjbbdWwrot*
UbXYkbadWwrote
WWabjaabXwrote #
ifYYTYZabx #
chaYVZZaax $
XYYYbcZZjx .
WXaaiZaaax quang
cgaZWbaaXxa
kVaaWaaaZxa $
dXgWdWWXgxac
ZWXjYZiWYxai
kWZXXaXZexai $
abiQaaSajxai gi
aaXhaaYaYxai het
abXfaaYaZxai lo
ZadfaZZaWxai may
aaYhaaYaWxai nhieu
XYWfabaYhxai qua
YbVcaakaUxai sao
aaYkaZXaVxai toi
ieaZbRXZcxam
aUaaZaaagxam #
nWbbaTYZZxam $
gUadaaabWxang #
ggcYWWaaVxang .
kVYYZebYXxang cua
hWaZaaabXxang day
jTZYZZfaYxang di
WcXYYdabgxang hom
eUaYTacbixang len
acYjZZaaUxang xe
iTXZeXcYcxanh
hWaaYaaaYxanh $
eaXWdYXZgxay
deZZUaYadxe #
hZZZXaZaaxe $
ThZXZcaYexe @giving money
iVaaZZaaZxe ba
iXbbXZaYZxe bi
kWaaXaabXxe buyt
ZZXjaaaaWxe ca
RlZZeZZaYxe cho
lUXZaabbWxe day
hWZbfaZZWxe lan
bhXYZabbWxe may
fZaZaaabXxe tai
lVaaXabaWxe tap
iTfWZaaaXxe thang
WYaafaabZxe thanh
YYkXXYeZZxem
aagXZZaaZxem #
ZZkaYYVabxem .
bZUebbhaTxem bao
aYWjbbdYUxem bieu
aXiZaYaaZxem cac
aYkVZaZbXxem chi
aagXYYaaaxem giao
abkWZaXbWxem hom
ZalVYZXbaxem khoan
ZYiUZZfaYxem lai
aZjUaaYaZxem may
abjaZXXYaxem nhung
haXaYbbbWxem phim
ZaiSZaebWxem thang
aaTiaceYVxem tong
WgXZZYbbdxen
bUaahZaaYxeo
gXaaYaaaaxeo $
mTZYgYYZYxep
cXWgaaaaZxet
iXabWabbXxi #
OnZaYeaaYxi $
gXYgXZaaXxi .
iTdZYaaaZxi cho
WjaZaaabWxi duoc
hVaaZaaaYxi mang
iTZaaaaaaxi may
kTaaZaaaYxich
bVYYXeZaixiec
iZaWVYWWnxin
kTZZYZbbaxin $
jXaaXaaaWxit
fZXYVXZXnxiu
YZYZXZXXpxiu .
hWaaZabbWxl
iXaaZaaaVxl $
WYcZYaaahxmas .
fYYXXYabgxo
WVVZUxgXWxoa
UaTaXnebYxoa #
RTbbYuaaWxoa $
VWZaWmfdVxoa .
XaYXaiZbZxoa @bills phone and internet
WXWaYnabZxoa @deleting
ZabbXlZXWxoa @feelings and greetings
XZYaYjYeXxoa @groceries
aZXYXidZXxoa @times and dates
ZXYaXkZZaxoa @tools and materials
UYZaakabYxoa an
ababWhYaXxoa bot
YXYaZjaaYxoa bua
YZZYYkaaXxoa ca
UYZaXsZaVxoa cai
XZZbXmgTUxoa di
WaYYahbbYxoa dong
WaaaYkZYZxoa dum
ZZUaYkacZxoa giao
YYZZamaXXxoa gium
WaaaXmXZZxoa giup
baSYbifWZxoa het
WaZbZiZYaxoa ho
YXWaWmZaaxoa khoan
ZZZbYhXeXxoa luon
ZaYaZfZaZxoa may
ZaaYYlYZYxoa muc
ZabbXmZVXxoa nha
bZbaWhaZYxoa nhe
iWaaahXXWxoa no
YaaabUVXoxoa tai
ZaWYZjZbYxoa tat
aaZabYfaXxoa thi
XXYYXpabYxoa tien
VYbbajbZXxoa ve
nWbbaTYZZxoa xam
gdaaXaaZUxoai
gfaaWZaaWxoi
dhZaXZZZWxoi $
fXaaYZaaaxoi ga
iSaYZYbafxom .
chWYUabVhxong
cfZZYabbVxong $
gVZaZcaaYxong .
YjbbTbaaXxong @receiving money
gZaaZaaZYxoài
dXXaXgdXaxoá
ajYbXaZbVxr
XhaaXZaaaxu
XgXXXYhWhxuat
WgbaYbabXxuat @pets
VhbaYbabXxuat chuong
ZZXXZZdagxuat file
mVZbWaabWxuc
VfZaXaaafxuong #
aXZbkWaaYxuong $
XhcaXZaaYxuyen
WdXbYZdXgxuất
dYWdYafYZxài
dVcYcZYZexác
iRZYcaYafxây
gWaaaaaaZxích
XZXaZidZYxóa
hXaaYaaaZxúc
fdaaaUZZcxăm
hXdbWZZaYxương
iUaZdZaaYxếp
bYZZYZYYixỉu
dWXXacYjZy
ZZaZYXboUy roi
XZWZYaeXjya
dgacWZaZVyard
gabbWZadVyeah
ZXdhWZZZbyear
gTYZYbbbeyear $
XbdfYZYaZyear .
YaVgaZaadyear and
ZaWiXbZabyear to
gUZfWYdYcyear*
hVWiZacZVyearly
dVYYYZZaiyell*
aeYUgViWayen
gVYYeZYadyen .
gYZZWYZXjyes
YZZaZaZYjyes .
bWdefcXWWyest*
cXdceXaVZyesterday .
VYjUhfXZXyesterdays
TYaajcXbZyesterdays lunch
XZcaVcXhbyet
UcbdVVYhfyet .
WZVbfbcWfyeu
ZaZahXZZZyeu .
ceZabZaaUyoga
XgaaXaabZyoga #
feZZZabaUyogu*
feZZZabaUyogurt
aWXVcbfafyou
dgWWTWVhkyou .
XYdcWWhbZyou @asking
ZaXbkZXbYyou @correcting
bbZZXiWcYyou @deleting
bbfYXYbbXyou @games music and films
WadZZYXahyou @giving money
WXgYcXeXdyou @receiving money
YaZZfaZaZyou @repairs and services
abYYZaZZgyou @times and dates
aaXaYXiZcyou @wishing and planning
ZXYZZZiaayou @work done for others
YaZYYZaahyou a
jaWeVVeaVyou add
YZZZYZXZmyou are
ZYWaZaZbhyou at
aaZagaVbYyou change
aaaaZgXaYyou delete
bcXYaalZTyou do
YaZZfZZaZyou fix
WZhaWYfXcyou got
YYZYgYYbeyou make
ZbXaZZiaWyou read
abZaXiYaWyou take
bbXgaaYbXyou tell
abXZZYXaiyou there
YbZZYajaWyou understand
gWabYZabayoung
YaXXZZWelyour
bVXYWXdbkyour*
WZYYZZXcnyoure
YYaaZaZYiyoure a
gVZaXZdacyourself
UjZabZZaYyout*
UkaaaZZaYyoutube
WhdZYaZaYyr .
UiYgYZaaXyt
fWaaeZaYXyến
bVhZWTidYz
WYiZZYcZbz .
XgbZYhZYVzell*
ZUaanZZZXzero
ZZZZfZbbYzero too
ZWaaiadaWzero*
WiYYYZaaezip
SYZYlaagVà
gTcfYZXaaâm
YaZbYZYbgê
TUZdYWZgmđang
UgWdYZhaXđc
YgaaXaaaYđem
gXaZZadaXđo
iYYcUZZacđàn
hWdWZYaabđào
ffXcUXYYdđánh
XaZbYZggUđâu
VXeaYbaXiđây
abecYYZfUđã
hWbbWabbYđãi
eVaaeZaaZđèn
fUZafaaaXđính
gXaaZZaaXđò
haZbUaZZbđòi
STYZjhWagđó
bYaXaZdYfđô
fXadYZaaYđông
XXbZiZcVbđúng
gYZYZcWVhđăng
YYdWdaZXgđơn
afcZZZaaWđưa
cZZZYYZZhđạp
dUZZbaWfdđấy
aXdYYaWbiđắt
WdYZXZfZdđặt
SdZaeabdYđếm
eYcZXaXXgđề
WdWXdaagZđể
YXZZXbbaiđịnh
ZafZXYbXfđọc
dbafbXYaUđồ
WhaaaaaaWđỗ
ZZZZWYZalđộ
gXaZYcaeVđội
WgaZYcgYVđỡ
agdZXaaaWđợt
UfcXdZZaađủ
bYYZWbUieđừng
fUZXbacZcơi
TdZYdbYadơn
ZYZaZaZagước
dcYYWgaXaảnh
iWcZXaZaZắc
hYaabZZZWống
fbcWbUfYYở
hVaaaaaaYủng`
