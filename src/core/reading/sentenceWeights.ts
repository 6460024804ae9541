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
gcZYQVaYm# #
lgXVXXZZZ# $
ZWbaeZUVn# .
XXWjYbXaf# ?
hZZYbXZaa# @alcohol and going out
fbbaaYSWg# @asking
dZcXZVYcf# @buying
UTZZpbaXc# @correcting
agXXeYZZb# @cosmetics and hair
aehVcbYVX# @deleting
gcYXbaZYZ# @drinks
kaWYafZaU# @games music and films
YhaYZXaad# @gifts and occasions
fbXXbXaYg# @health and units
bgYZdWZZZ# @hobbies and garden
bdXWdWaZf# @household things
XcXXfZZad# @loans and debts
ggdfSVZZV# @meals and snacks
WkXXdXZZc# @people and firms that pay
aeXWbYZZg# @pets
YcWdgcYXY# @refunds and paybacks
SjXYcXZag# @rent and housing
hVYYbcZab# @repairs and services
fdXVeZYZb# @savings and investments
dbacaVXXf# @times and dates
hcXZdYXYY# @travel
ebdbbVYZY# @wages and income
aZZXdZcWg# @wishing and planning
ZfXZaXZag# @work done for others
acWZdXXYg# a
fXaaZaaaY# adults
XZZaZaaah# again
bddcUbXYb# am
dUbeZWYYf# an
XYfZYeWWg# and
YVdZaaabf# anh
gcZZWZabZ# ao
XcWfcZZaZ# april
jVZaZaaaY# balls
gbXfcYZZS# ban
gaYXfYYZY# bao
gdaaWZaaV# bat
VeaYYZZai# battery
YhZZWYabc# be
iXaaYZabX# beers
jWaaYabbV# bich
jbZZWWbaZ# bo
hWabYabbW# books
ZdZaYZaZf# bottles
XYZZYabbh# bring
fXabYaaaY# btc
ZZZYZaZZj# bugs
ehWYbYabU# buoi
XXZaiXYZe# but
ZYZYZZZaj# by
hXaaYaaaY# c
ZjZYfYZaU# ca
fdcWbdZWU# cai
idYYbeXYS# can
gbaaXaaaW# cap
YXZZZaaaj# cats
gcWXbWZZf# cay
fdZYcbZaS# chai
cXfXZaZab# chay
gdgUbYXZV# chi
hXaaYaabY# chia
ZgaZYabbW# chiec
cWZXYaaah# chieu
bcddfXZZT# cho
VfYZlZYZX# chu
deaZWZfaU# chuc
XkZaVeabU# chuyen
gUbWdbVYg# co
feYaZYaaV# coc
gYaaZZaaX# coffee
lWZaWZbbX# coffees
XZgZYZabb# coi
ffeWYWXYa# con
dbZXWYaah# cong
fZaabaaaW# cp
kZYWfXXYa# cu
XccWWZYaj# cua
VjZagXabT# cuoc
jXaaYaabW# cuon
lVZZeZaZV# d
XccYWZbag# da
UiZaZaaab# dat
TjYYdZYab# dau
eXWbeVWbg# days
bbZZVZZZj# degrees
ecXZjYZZS# dem
WWkfYdXaV# den
cWZYYZYZk# diem
iWabYabbV# dinner
aYYYabZag# divided
gcZUUXXZn# do
WgZZZaaab# dogs
gcZZgYZZS# doi
fiYaXXZbU# don
YdZZYZZZf# done
bfVYVbcbb# dong
dcWdaWXYf# dua
eYXZXZabf# due
WkZXYaYac# duoc
aVYicabaW# duong
ZbfYaaYaY# e
XfWXhYYZd# each
gSZZcYZZf# eggs
gdZaXZaZW# eleven
TeYdgZZYa# em
YYZZZaYZj# emails
gXabYZaZa# feb
YZaZZaaaf# fever
hWZbYZbbY# film
dbWacWYXh# for
YZWXVYabp# from
eVZZXZZah# ft
jXZYWZaac# g
fXaZZaaaY# gal
idaaWZaaU# gb
cVaaXZbag# ghe
hYbaWbbbW# giam
ZeaVYYYYk# gio
VgZadYabX# girls
gXaaXaabX# glasses
icaaXZabU# goi
ZYYaaaZbg# gui
hXaaYaaaY# guys
bbXVZbZYj# h
XXYYafaah# hang
XbZYYZaaj# has
VgZZaaaaa# heads
XXaaYaaah# hip
VeWYccZZf# ho
XgZaYYaac# hom
dfXXUZZah# hours
chXXYYZZb# hrs
cfYYVdfZV# hu
WZZahZabY# i
ZZZaYYabg# if
eZXXaWaah# in
XcXXddWXi# is
YYabhZaZY# its
hbYXdYXYa# k
hWbZYabbY# ket
SkaagYbaV# khach
ZXkXddWZW# khoan
hVZYeWXWg# khoi
deWVUZcYi# kids
ZaYXYZZaj# kilos
fUYYYZbZj# km
iWbZYabbX# kwh
cfXVYXXaj# ky
mUZaWZdaW# l
baaVZkaVZ# lan
XfZaaZbbY# lay
gdZZVZZab# lb
fWYZXZZbg# le
VcYWeZYZj# left
XZZZZaaag# lemons
gYaZYZabY# lengths
ieYXdXeZR# lit
ibZbYYZaW# lo
iXaaXZbbY# loc
mUabSZbbb# lon
XgYYfZabX# lop
kTYXVYhZd# luc
jWZZYeaaX# luot
bfXYXUaah# ly
iZYWYXYYj# m
aWYdgXdXa# ma
iZZZXaabX# mam
ZWgXXZabf# march
kUbbYaabW# mat
VibZZYfYX# may
hVafXZbbW# me
iaZZXZaZZ# met
cbZZXZYZg# miles
dbheWYYaT# minh
VcZYXaaal# minutes
gVaZWZaaf# ml
fbYZVZYaf# mm
fWWWdXXfd# moi
cecfVYYZX# months
ZWXWdZZal# more
dYZYYaZbg# mot
gXabZabbX# movie
eVhYYaZaa# mua
fbZaYZabX# mui
jWZaYabaX# n
fUccWWYZi# nam
YdWgZYYbb# nay
XZYXZabbi# next
afaZXZabY# ng
TgWdebYYa# nha
YYZaZaaag# nhac
ZcaXgYZaZ# nhan
XYYYgZaZg# nhe
dcXXgYZaZ# nights
XXaZZaaaj# nil
WWZZeZbZh# no
ccYXVZabg# nop
VVaZnZaYa# not
fVWXkYXVh# now
hcZZWYYab# o
kdXVVbXZc# of
eUZYgWaad# off
ZXXdZYZYk# on
ZWWZgcYYg# one
ZWZagabbX# ong
abYXWbYYl# out
bYYYYaaZi# over
fWZaYaaab# oz
kWabXZbaX# pack
fZZaYaaaa# packs
acXZWZZai# pages
UiYaeZbaV# paid
ccXYWYZaj# people
gcZYYaaaX# per
dWYXZaZah# percent
ZcZYYZaag# phong
bbYXWZZZl# phut
hVaaYaabY# piece
XVZZdZYal# pin
iWaZYaabY# pizzas
hYaaZZaaY# pk
fXaaZaaaY# plants
YXaaYaaaj# plus
baXXWcZZk# pm
beXXWZYai# pounds
VZZZfZaad# ppl
eaXYgWYZc# qua
cgYYXZZab# quid
iVabYZbbX# quyen
ZVYXhdYYf# roi
YYZaYabbg# room
YggWWeXYa# s
gXaaYaaaY# sandwiches
gcXeVYXac# sao
aYZagZbZY# second
YYZZZaaah# seconds
nTYaWZccX# show
gZdZXZZaY# something
hXaaYabbW# stamps
ZYZZZbbbf# steps
ZYaaZaZYh# still
XYZahZbbZ# sua
XgaZgYaaV# suat
gXaaYaaaX# sugars
XkaZWabbX# ta
eUZYfYYZe# tam
bhYYdZZaW# tan
VbYdUcZZj# tang
VjeZYaabX# tet
dZafZXYaZ# thang
VZaajaaaX# thanh
bWZZgcZaX# they
ZZgYYZdaY# things
dVaWhZZZb# this
hWaZYabbY# tho
UdYZigZXW# thoi
WbaafZabY# thue
fXaZbYZaa# thung
fdYacYZaU# tickets
beXXeZUae# tieng
cWXYXfZZh# times
XXZZaggYX# tin
eWXYWabbh# today
ZehfWYXZV# toi
fXabXbbbY# tong
YbYXXbYbj# too
hWaaYaaaY# took
gaYYbZZZb# tr
agZaWZbaa# tra
gaZZcYaaV# trai
jWaaYabbW# train
adVZbZWag# trang
ZZgYZZaaZ# transactions
VXZZXaaam# tre
VaaXdZZah# trieu
gVZaXZbbd# trung
dZefVUYXg# tuan
YUZYXZhZk# tuoi
jXaaXZaaX# tuyp
kVYZXZZaf# ty
fYaaZaaaY# units
gVZZXaaad# up
kUZaXZebX# vi
hVXZdYaad# vien
cTdjVXYac# voi
ZaXYfXZYf# was
bYacWaWXj# weeks
WhaaYaaaa# words
fbYXVbXZh# x
eXWYXZdZi# years
XWdYYZabi# yesterday
gWZZYabab# yr
jhWVdYVVb$
idWaaWZZZ$ #
bffWhUXWZ$ $
kiWWcYVWa$ .
UbfXdXWZj$ ?
nYaaWXabX$ @alcohol and going out
ddZSgeYVa$ @asking
eZZZbeaZV$ @baby things
chYYYZbbX$ @benefits and allowances
haWXZbYZd$ @bills phone and internet
feXYcWVXg$ @buying
hbYYbYZYa$ @clothes and shoes
VXZYqbZYX$ @correcting
hYdZVgaZT$ @cosmetics and hair
aVhcZbeUZ$ @deleting
hbZZbZaZW$ @drinks
gZYYdVdXc$ @electronics
bcVZeZfWZ$ @family
gccWjXXVV$ @feelings and greetings
bdZZgZZaV$ @friends and flatmates
afbVUcYYh$ @games music and films
edZZacaaT$ @gifts and occasions
ibXXcZXXc$ @giving money
jaXXYYaZd$ @groceries
gcYZcaZZU$ @hobbies and garden
kYYZVfaYW$ @insurance taxes and fees
cgcVadWZX$ @loans and debts
fbZXdcaYW$ @meals and snacks
jaYZYXZaa$ @medicine and doctors
cbUXcebWc$ @people and firms that pay
adXYTfXZj$ @people one pays
gcbYVWdYb$ @pets
iTZZaYaad$ @places
dhbbSaXZb$ @receiving money
ZfZZjYXTb$ @refunds and paybacks
aWfeWdYXa$ @religion and donations
jdWWYbZYY$ @rent and housing
bdWXfbYYb$ @repairs and services
hbZYeYZZV$ @savings and investments
gcXXZcYYZ$ @school and books
cjYYVaYZa$ @selling and takings
fjXYXXZYY$ @shops and brands
iVZaWXbae$ @sports
kXaaYZZaX$ @subscriptions
ghYUZZXYb$ @times and dates
dbWXbgZYZ$ @transport
gadbZWYZY$ @travel
egaWYZYZa$ @wages and income
edadUcYYY$ @weather and sport results
ZaffYZWXb$ @wishing and planning
hcdYcWYZV$ @work done for others
geXVdZXYb$ a
XXaaiaaZZ$ actually
XhYXfWaZb$ after
fcZZWYZZd$ again
baWXfXZZf$ all
fYaaYZaaY$ also
ggZXYYabV$ altogether
efYZRfZZZ$ an
beXYZhZYY$ and
jbaaWYbbV$ ao
fYaaZaaaZ$ apiece
WhaZZZbbY$ arrived
dZYagYZaY$ as
heVWVXaag$ at
gZYadcaYV$ ba
akXaYWZZb$ back
VkZZfYZaV$ ban
aYWViZXZj$ bang
eYZZZfaaV$ banh
ifZYWYZZZ$ bao
hWaaaabbX$ bap
iXaaYZbbX$ bay
hYaZXZbbY$ bc
jdZaWXaaX$ because
fYaaYYaaZ$ beer
ZefZYZaZX$ ben
aWYafYaYg$ bi
fYaaYYbaZ$ bia
gYaaXZbbZ$ bim
fZaaYcaZY$ bo
hWYZYZaae$ bob
fbZaYXaaY$ boi
UgaaXZaae$ bonus
hWaaXcaaX$ breakfast
eVaafXaaY$ bun
YiZaXZabY$ buoi
ZhYZcYZaY$ by
faYYddaZU$ ca
gYaaYYaaZ$ cab
eWZagYaaX$ cafe
gbZaXYbbX$ cai
bgaaXaaaW$ cam
blXZYYbbV$ came
bYabYfaaY$ can
heZZYXaZW$ canh
hWaaZaaaY$ cap
hXaaYYbaY$ car
fYaaZaaaZ$ carrots
ijXZVYZaW$ cash
hVaaYbbbW$ cat
hXabZZaaX$ cay
fYaaXYaaa$ cf
adZZhWbaU$ chan
fXaaYaaaZ$ che
gYaaYZaaX$ cheese
keXWcXYaX$ chi
adZXWZYbh$ chia
ibdXWYZaX$ chieu
iZYXeXWXd$ cho
VUcZpdZaU$ chu
WWihZaYWZ$ chua
fVaaaaaaZ$ chup
jUYadXabW$ chuyen
VacXlYTWj$ co
gYaaXdbaX$ coffee
YdeYgVaaX$ com
fhZYcXZaT$ con
dXYaYgbZY$ cty
XgZYbfZZW$ cua
gYaaYaaaY$ curtains
gYYZfYZaW$ da
dXZZXZaZi$ dang
ZXabWaaYl$ dat
fUZZjdZYV$ dau
eXZZWZYZj$ de
jWZcYXbaY$ den
fYaaZZbbY$ detergent
fZXcbiYVW$ di
gYaaYZbaY$ diapers
gdaaYXaaX$ didnt
mUaZYZebU$ dien
diUUbiTVd$ do
bZXWfXYag$ doi
iYYYaaZZY$ done
hdYaWabbU$ dong
jeZZYYZYX$ dont
nWYaVZbbV$ down
fcaaXYaaY$ drinks
gbYZUcZZd$ dua
aeZZfZYZX$ dung
fXaaYaaaZ$ duong
hlXZTYZaW$ each
hZabWYaaZ$ entry
VlZaZaaaX$ etsy
hXZZbZZaX$ even
keWZZZYaW$ every
jXaZWaaaZ$ expense
dgZZXXaaX$ extra
hXaaZaaaY$ fitted
fYaaYZaaZ$ foam
hXaaYZbbY$ food
ggaVZZWYa$ for
XZbbgZaaZ$ forgot
YlbUabXXc$ from
gXaaZZaaY$ fruit
hXaaYZbaY$ fuel
iXabYYaaX$ gao
iZaaYYaaW$ gas
TWdZjgZXX$ ghi
hXaaXbabX$ giam
WWhhXXbbX$ giao
XWYZgebaY$ gium
VWZYghYYd$ giup
WVWdgddXc$ go
dXXefXZaX$ gom
kXYYeYaaV$ gone
gVXYXeaZe$ got
ZUaadfbbX$ grab
kXaZXZbaX$ groceries
VdZZcYhaX$ ha
XjaaXaabX$ haha
mUZacYaZW$ hai
gYZaZZaaY$ haircut
hWaaZZbbY$ hanh
YgaaYYbbY$ hat
deXXibYXV$ he
XgZYZZaac$ hen
YhaaZYaZZ$ hes
ZXabgZbbX$ hi
jXZbXZaaY$ hic
iWZbXZabY$ hoa
WYZZYeaZg$ hoan
fXYaeiYZR$ hoi
fcidRcXZT$ hom
gWaaZaaaY$ home
XgZZZbabY$ houses
fbZZXXaZb$ huhu
eaXWlZWXZ$ i
fYYaYYabc$ if
fjWRaVaYf$ in
YfaYZaaba$ income
fXZZYfaZX$ insurance
WhZaZZabZ$ interest
jXaaZYabX$ internet
mVZXdZZZW$ into
XjYbZYaaX$ invoice
XgaaXbXac$ is
idYYXbaZX$ its
XfaaZaabY$ jars
fXaaZZaaZ$ karaoke
feaZXXbaX$ kem
gXaaYZabZ$ keo
gWaaXaaZd$ kg
XiXaYdcZV$ khach
gYaaZZabX$ kham
TXiVfdfYW$ khoan
YiaaWeaXY$ khoi
YadZaVbXh$ khong
ZYZaYabZg$ khu
WVZbigaZW$ kia
WSeccdaWf$ ko
WWhZiaeXT$ la
jZXYWZYae$ lai
YTUZiiXYf$ lan
fheWWYabT$ last
YWaZYYabi$ le
XaZXYZZal$ left
UhZbcYaaY$ len
bfbZXYbbX$ lo
bhYZYXaaZ$ lol
YfYZfeZaU$ luc
hdXaUUfZb$ lunch
VjZZWZaad$ luong
fYaaYYbbZ$ ly
bYXYjUWYi$ ma
XYaaXZaZj$ mac
fYaaZZaaZ$ massage
YdZZgaabV$ mat
WeXXbXZah$ may
gfaaXXZaW$ me
gYaaZZaaY$ meat
fYaaZZaaZ$ metro
gYaaYZbaX$ milk
hWeYcYaaX$ minh
bcYZXZZYg$ mo
UTYXqYYZi$ moi
iWZZaaabX$ month
fXZZaZbbZ$ monthly
gYZaZaaaY$ mortgage
cZYVfUYak$ mot
hXbaXYbbY$ mu
geXZYTVYj$ mua
lWaaWaaaW$ muc
UfZZXZabg$ mung
bgYZZaaaY$ muon
ajYYdaZaT$ my
gbZaYYaaX$ n
jcYXYZabU$ nam
gYZaYZaaZ$ nasi
gXaaYZaaZ$ nem
ZXbbfYbaZ$ nen
bfZZXYbaY$ net
WUXZZaacn$ next
ViYZWeaaY$ ngay
aXZagZabX$ nghe
XYabiZZbY$ nghen
iYaZZZabW$ ngoi
geZZYYaaX$ ngon
gdaaVabbV$ nguoi
bYXZmeZXR$ nha
ZXaafZaaZ$ nhap
kXYagYYbS$ nhe
XiZaYaabX$ nho
eiYYWhYYT$ no
QRbbqZbZd$ not
XbYYdUaVn$ nua
ddZZcXbbU$ nuoc
ghYaXZZaU$ o
ahYXdVaaZ$ of
fdXYWXYXj$ of 10 digits
jXZZYYYYe$ of 11 digits
jgYVdYVVb$ of 2 digits
jjUUfXWWa$ of 3 digits
fhWbbYWWZ$ of 4 digits
kdWUebWWa$ of 5 digits
kiWUbZWWa$ of 6 digits
ijVUeYWWZ$ of 7 digits
dkWXcWWXc$ of 8 digits
WeXdVYYZk$ of 9 digits
kfWVdXWYb$ of cents
cgXWedYYX$ off
gfXYWXXZf$ on
fXaaZZaaZ$ ong
bbYafYZaX$ only
kXZaXZaaY$ ouch
fWaaYfaaX$ out
gcYaYYaaX$ paid
hWZZXebaX$ petrol
hWaaYZaaZ$ phan
cdYYciYYU$ phi
aXabhXbbY$ pho
bXaaYZZaf$ phone
dbZZXfaaW$ phong
gXaaYZbbY$ pin
lYbZZYZYW$ please
gYZaYZabY$ popcorn
fXZaYabaZ$ postage
iYZZXYbbY$ q
ZWYYeXabg$ qua
jTZadYbbW$ quan
hWbbYZbbY$ quat
hVaaZZYad$ quay
WXabhZbaY$ quen
gVZYaZaac$ quy
bWZfXiZYX$ ra
fXaaYZaaa$ raffle
lWaZXYbbX$ rau
gabaYZZaX$ re
VkZZZaabY$ received
hXZaYabbX$ reduced
WXfZXfZZe$ refund
fXaabZbaX$ return
gYaaYaaaY$ rice
ffVYbYYWe$ roi
iXaaZWbbX$ rua
fYabYYabY$ sac
fWYZZfabW$ sach
hYaaYYbbY$ sandwich
ZiZYeZaaU$ sau
gXaaZZbaY$ second
YgaaaaabW$ selling
eVYYdZZae$ sent
XgaaYZabZ$ service
fbXXhbZZV$ she
cVabWgbbX$ ship
fXZaZYaac$ shoes
gYZaZZabY$ sieu
ZhbaYYaaX$ sinh
hYaaYZaaX$ snacks
YaYYgaYZd$ so
hYZaYZbbY$ soap
YgaaZaaaX$ sold
XXabiaaZX$ sorry
jXZXZabbW$ spent
ZaYZjeZaT$ sua
iWYYdYZbZ$ t
dYZYdXhaW$ tai
fcaaYYbbV$ tap
dXZbXfbaY$ taxi
cebeTbYZY$ thang
TUaaqZbbW$ thanh
mYabWZbZV$ thanks
ZeYZbfaZV$ thay
kaUWfWadX$ the
ebaaUXbad$ them
fWYacXaZd$ then
aWYadWYaj$ there
fZYYiZZZV$ they
YWYVYedaj$ thi
hlWUYYZaY$ this
iXaaZZaaX$ thit
cWaafZbbW$ tho
eTZYsWbSa$ thoi
iVaaYaabY$ thue
XdaaiYZZW$ thui
fcaaXYbbW$ thuoc
ahaaWebbS$ thuong
ieVVaVYZg$ tien
YiYXZZbbY$ tieu
WgZZXZZZg$ tin
nYZaUYbbW$ tip
VnZaXZaaX$ tips
nZcVgVXXX$ to
gjVWaWaaY$ today
hZaYaYZaZ$ together
XXZYbaaai$ tomorrow
XfZZXaaac$ tonight
bgZVhYYbV$ total
XfaaZabbY$ toward
ffYZYZaaW$ towards
fYaaYZaaY$ toys
hXabZYbbY$ trai
haabYZaaV$ troi
SfdWVdYZj$ trong
YiaYWabbX$ tru
lUeaVZbbX$ trua
bXaaXWbbg$ trung
kWYZWZaac$ truoc
WldVWcYZa$ tu
edcVXYYYe$ tuan
bjXYeXZZW$ two
hYaaWYbac$ ty
fYaaYaaaY$ ugh
bfaaWabbW$ uong
ZiaaYYabW$ up
ZfaZZaaaY$ usdt
kYbaWabbT$ used
VcaaVmabW$ va
lbWWcXZaZ$ vao
dbgXgXXZV$ vay
ggYYVWaba$ ve
bfYXkeVYS$ vi
cfYdaWhXT$ vo
ceZWXeeaU$ voi
fWaaYZbaZ$ vong
ZfaaXZbbY$ voucher
bdZfWXabX$ vs
eVZahYaaY$ w
XhaaYaZaY$ wages
jTWXdfZZZ$ was
kVaZcYaaW$ went
gXYbUfbbX$ were
afZaZZZaZ$ what
XaYXaZZbh$ whats
iYZaYZZaX$ why
gYaaZZaaY$ wine
eYXZlWZZY$ with
chYYdYaZV$ worth
hjZaUZbaS$ x
kaZZVcabV$ xang
lWaaYYaaX$ xe
lWaaXYaaX$ xoi
jXaaYYbbX$ xong
giWXUYaba$ yesterday
QRihWWiXh?
OShiWWjXi? .
bcWfdcXaV? ?
dfXXUcZZf@alcohol and going out #
ibZXcdYXW@alcohol and going out $
baVafdYUe@alcohol and going out .
eVaagYbaX@alcohol and going out @clothes and shoes
cYYaXgZeX@alcohol and going out @deleting
hXaaZZZZa@alcohol and going out @family
cWZYgYZZd@alcohol and going out @games music and films
edeWUcfYU@alcohol and going out @giving money
XgZaXZaeY@alcohol and going out @refunds and paybacks
XfZaXfZaY@alcohol and going out @wages and income
WhaaYabaY@alcohol and going out @work done for others
hWaaYZaaZ@alcohol and going out and
kVaaYZbbX@alcohol and going out for
hWaZZbabY@alcohol and going out ngo
dXZZYhaZX@alcohol and going out of
hWaaaaaaX@alcohol and going out online
YfZZYZaac@alcohol and going out quiz
iYfZYYYZW@alcohol and going out voi
fWaaZZaaZ@alcohol and going out w
YYXalXUXi@asking #
efWZiUVWd@asking $
STeiVXhbd@asking .
YaTjYYhZX@asking ?
VVfhTWhba@asking @asking
fYdZYZaaX@asking @baby things
aZeZbVbca@asking @bills phone and internet
cYfecUbWZ@asking @car fuel and parts
aXeafWXZc@asking @clothes and shoes
WUjYYdgZX@asking @deleting
YWbcZafaY@asking @family
VaagXYcYd@asking @feelings and greetings
jVYXYdbZZ@asking @friends and flatmates
eVeiXWZXb@asking @games music and films
WgfdXacYU@asking @gifts and occasions
fVheZZYYV@asking @giving money
WYfcadTXg@asking @health and units
gdXXcdYaU@asking @household things
bdccTaaWe@asking @insurance taxes and fees
ZWffUXdWg@asking @loans and debts
jWffZVWZW@asking @meals and snacks
dbhXWcWYb@asking @medicine and doctors
eVgaaZeZT@asking @people and firms that pay
ZedaVWcdZ@asking @people one pays
bXbeXcgYV@asking @pets
dWZfcXdYX@asking @places
ZgccYZZXX@asking @receiving money
ZbigYXVYY@asking @rent and housing
gVbhWYdZV@asking @repairs and services
abaiZYZXX@asking @savings and investments
dbccUYbYc@asking @school and books
UfiXbYbYZ@asking @selling and takings
hWecYYYaY@asking @sports
bVecWaZYf@asking @subscriptions
WTehfYeXX@asking @times and dates
RZfdWVfag@asking @tools and materials
cYiYcXYYX@asking @transport
WcfbaaabU@asking @travel
fTiebbZYR@asking @wages and income
aTafbaZXf@asking @weather and sport results
USccVeeef@asking @wishing and planning
acUWbccYf@asking a
YZfVZajZX@asking add
ZZeYbgXZY@asking added
XZWeYZVbk@asking afford
YWkdYbWcW@asking all
aZXYYajaZ@asking as
WZXcXaaZk@asking at
aZZaaZfaZ@asking attach
ZaYhZaYaY@asking bad
gXXZcYYZe@asking bang
WVcXhZZZf@asking been
ZYWhZaabb@asking better
dZYWXbiXc@asking biet
ZYhcZZZaW@asking bua
fYZZZdZaY@asking bucks
gWZaaZaaa@asking but
ZZZgYaZaZ@asking by
gXYfZYZcW@asking ca
YYmXZYYbZ@asking cac
YZZahZaZZ@asking cash
ZZbZZZZZf@asking chuyen
YVdVagXce@asking co
YXZZffZZY@asking counted
bYZhabZaW@asking cu
XXYZZaabj@asking dai
eUdWdeYeU@asking dau
gZZaYZdZY@asking day
WcVYgWjWb@asking de
ZYacUfeYa@asking di
YZYdfYfZW@asking dollars
gYebXYYaX@asking don
WXbfYZYag@asking dong
WcaWVegeY@asking dont
YeZaXgZaY@asking double
gWcZbbZZY@asking e
ZZhYZZabZ@asking everything
ZYYYZZfaf@asking excel
aWagfUccW@asking for
ebXXXgcYa@asking free
VbdffcWZV@asking from
WZcWbcblU@asking ghi
YZhcYaZaX@asking gium
WXVcXjeXe@asking go
ZaYfYadaX@asking goes
ZZfZaaabY@asking goi
bbYZZZgZX@asking happens
ZccfYYbaV@asking he
mUaaYaaaW@asking helped
XcaafZaaY@asking her
cgXXXZhYW@asking here
aZbgZZZaX@asking hien
aaZYYejWX@asking hieu
aafZaZYbZ@asking ho
XZYgaaabZ@asking hoc
ZZiYZaYbZ@asking hom
aZdgZaXaW@asking hon
XdZgZZZaY@asking hop
WYeWZZZbj@asking if
bYYaWYgcc@asking it
WYhZiZXZX@asking la
YZXggWabX@asking lai
ZcZZWfYZd@asking lay
cWWkZXXad@asking left
WhZacZaaY@asking let
aYZZZZYai@asking live
ZaYYYZYmX@asking luu
YXeZWdYfZ@asking ma
UTfdYViXh@asking me
ThcccVZXe@asking minh
ZWehfYYZV@asking money
YXdiVacbX@asking my
dYZgYZZaZ@asking nam
fWZcZaZaa@asking ngan
gZXaacZZX@asking nhu
YakZZYXaZ@asking nhung
cZYXXbaiY@asking nua
XZZZZaaai@asking number
UYfkbVbYa@asking of
WTcdieWYa@asking on
YYcaXdfZX@asking one
ZagYaaZbZ@asking ones
eTaVfcZYe@asking only
bXYgXXZYg@asking out
YZhcaaYZX@asking over
ZaYfZaZbY@asking per
WXZZidYeW@asking phai
XSebhfhWR@asking put
YcZhZaZZY@asking quy
YYhVXeWYi@asking ra
ZZYZZZfZf@asking ranh
XYabfaabZ@asking read
WXfjVfWYa@asking roi
YXYZhZYdb@asking said
eZYZYYkZV@asking say
XYhUYbgZa@asking see
aaZXabfaX@asking set
eUbZeZbXd@asking so
aaZYbafZY@asking start
XXdhWYbYc@asking ta
ZgYaYacaY@asking tay
bbgZZaXaX@asking ten
feZYXZZZa@asking than
WZefVdXgW@asking that
TWifXYeaY@asking the
YZXfYahZW@asking theo
adZbVZkYW@asking there
ZZaYYZfZd@asking things
aaaaYYZfZ@asking thoi
bXZagZaaY@asking three
UVgjYYWae@asking tien
ZaYYaZXZi@asking time
jYSZTZmYZ@asking to
VYgcVXWfg@asking toi
YZZZZaZah@asking too
eZfaWbZZV@asking took
ZZYfaaabY@asking tram
YYjXYadaY@asking tren
YYXgaaZbb@asking trieu
YYfhYZWaZ@asking tu
WXXYeYhZd@asking two
abYYZaiZY@asking type
WYeYgeYaW@asking typed
YefXaZYaY@asking under
aZbcYZgZW@asking use
XYfbXYhYY@asking vay
YgZXXZZaf@asking ve
ZdaWeXiWX@asking voi
hXZZaaaaY@asking washed
VWggYdaaV@asking we
hVdfYXYaW@asking went
TVXYfeZaj@asking wish
XYdWeajYU@asking write
YZdYfaZaY@asking written
WXYZkddZX@asking wrote
bRZWeegVe@asking you
ZaYXaaXZk@asking your
YZgaZWgZX@asking z
fZaYbbWZb@baby things
hWYfbYaZX@baby things #
hbZXafXXX@baby things $
ecddVYXXb@baby things .
YUZdfXXec@baby things @asking
jXZaYZbaX@baby things @baby things
gZZZXcbZX@baby things @family
iWaaZZbaX@baby things @games music and films
ZecccaYYU@baby things @giving money
fVXabcaZc@baby things @meals and snacks
gVcYWXZde@baby things @times and dates
WgeZZZaaY@baby things @wages and income
gaZZXabaX@baby things for
gZabYZaZY@baby things la
WXaaZaaah@baby things nang
WYaakaaZY@baby things to
WgZadZaaY@baby things went
XnaZYWaYb@benefits and allowances
WpZZaZZZV@benefits and allowances $
fZfdXYYZW@benefits and allowances .
WiaaYaaaY@benefits and allowances @benefits and allowances
YiZZYaabY@benefits and allowances @giving money
WhaaZaaaX@benefits and allowances @health and units
bgZZXaabY@benefits and allowances @receiving money
UhWcXZgaa@benefits and allowances @times and dates
ViZaZaaaZ@benefits and allowances @wages and income
XgaaZaaaZ@benefits and allowances first
WgaaZaaaY@benefits and allowances ki
gZXWbdXYd@bills phone and internet $
gSfdcZXZY@bills phone and internet @asking
hSbbabXZc@bills phone and internet @bills phone and internet
YgfYdXZZW@bills phone and internet @buying
gVaabaaaX@bills phone and internet @car fuel and parts
YWZabaYcg@bills phone and internet @correcting
YaYZYgeZZ@bills phone and internet @deleting
ZfdYTZfYa@bills phone and internet @giving money
dVYdVZfac@bills phone and internet @health and units
YfeZWdaZW@bills phone and internet @household things
UkYaZYbbY@bills phone and internet @people and firms that pay
hYaXWccZZ@bills phone and internet @receiving money
WiZZYZabY@bills phone and internet @refunds and paybacks
cUagYabbY@bills phone and internet @rent and housing
fYeZYZYaZ@bills phone and internet @shops and brands
jVXYcabbX@bills phone and internet @tools and materials
VdZZWYeZg@bills phone and internet @travel
WidZYdYZW@bills phone and internet @wages and income
jXYYbZbbW@bills phone and internet @weather and sport results
YViWfcXYb@bills phone and internet @wishing and planning
hXaaZZabY@bills phone and internet and
ZXZZZZabh@bills phone and internet ca
ZXZakZXXd@bills phone and internet co
gUcgVYYZc@bills phone and internet for
XZZZXabbh@bills phone and internet goes
eWdcXccZV@bills phone and internet in
YXaahZZaY@bills phone and internet la
XgZaZZabY@bills phone and internet money
ZYaZZZabg@bills phone and internet ngot
XYaaYaaag@bills phone and internet password
YfZaXcbaY@bills phone and internet r
kVZYXabbY@bills phone and internet t
YXZbXaabg@bills phone and internet tang
VYbbjZabW@bills phone and internet thanh
eXaZWZZbf@bills phone and internet thoai
fYaaYaaaZ@bills phone and internet token
iWaaYabbX@bills phone and internet went
fcWWgdXZW@buying $
fYXZUdZZh@buying @alcohol and going out
aZhWZXeYa@buying @asking
fVYaVaaah@buying @baby things
dTcZWbXaj@buying @bills phone and internet
dXZZVcZah@buying @buying
eQadWZYaj@buying @car fuel and parts
aWbYibeYV@buying @correcting
eTcYbYXZg@buying @cosmetics and hair
aYXYcgfYW@buying @deleting
hWXbVaZZf@buying @drinks
dUcZVeYah@buying @electronics
fXYXgZbYZ@buying @family
hXabZaaaX@buying @friends and flatmates
bZbXWcXZg@buying @games music and films
bZeafZZYU@buying @giving money
iXdXYYXZd@buying @groceries
iTZYcdXZb@buying @hobbies and garden
eXdXaWYYh@buying @household things
ahZZdXaZX@buying @insurance taxes and fees
fbYZSZZZi@buying @meals and snacks
hWZaZaabY@buying @people one pays
haZZXbZYZ@buying @pets
ZfZaYZaaa@buying @places
adYeVdbVd@buying @receiving money
SmZZXdbaW@buying @refunds and paybacks
fZdXYcaYY@buying @savings and investments
gWZZYeYaa@buying @shops and brands
fVYcZXYZg@buying @sports
hXaaaZaaX@buying @subscriptions
XbibWcXYb@buying @times and dates
ebbcbXbZV@buying @tools and materials
eVZZWZaai@buying @transport
eVYaYdYYf@buying @travel
TiXcZabXc@buying @wages and income
UebYaUecd@buying @weather and sport results
YYZVacced@buying @wishing and planning
eVXZbbYag@buying a
fXYZYZcab@buying an
jWYYZYedW@buying and
daWZVVYfj@buying cai
gXaaZaaaX@buying cap
hXZaXZaYc@buying choi
aWZZhZeaW@buying chung
cXYYYZcaf@buying co
gWaadaaaV@buying con
XXaaZaaag@buying cu
dYgWdXYZZ@buying for
YdiWXYeaV@buying from
bYYaXfgXX@buying ghi
YZaaYaiaX@buying hieu
gXZaZaaaZ@buying hoc
XZcafZaaX@buying hom
eZgcWWYZa@buying in
XfYaXbYXg@buying it
YZjZZaYaZ@buying j
YaYcbZgaX@buying la
gUabZfZYY@buying mau
cYaZZYZaf@buying mot
bgYZbXZaY@buying my
gYYaZaaaZ@buying myself
YajYZaYbX@buying nhung
cdZZXgYaV@buying nua
cVfacZWYc@buying o
gbZZXYZZb@buying of
XcgWbYYZd@buying on
dgYaYXaaX@buying one
YXaagZaYb@buying says
ieYZTYeWb@buying sua
ZZaabXaYh@buying thanh
WZZaYdaZf@buying that
bWYYeZhaX@buying tien
iXZaZZabY@buying ve
YZYbYZegX@buying voi
jbWXYfYXZ@car fuel and parts $
UZdagYVYh@car fuel and parts @asking
cUdecYZaZ@car fuel and parts @bills phone and internet
YefXbeYYV@car fuel and parts @buying
jbYeVbZZU@car fuel and parts @car fuel and parts
WXaadZaaf@car fuel and parts @cosmetics and hair
bcWagcYXY@car fuel and parts @feelings and greetings
daUfYcYdZ@car fuel and parts @giving money
dWaZWZbbg@car fuel and parts @hobbies and garden
bfZaXcaaV@car fuel and parts @household things
hYYZdZcaV@car fuel and parts @loans and debts
daXfVXZbf@car fuel and parts @receiving money
XgZZbbZZX@car fuel and parts @refunds and paybacks
hTgYbXZaa@car fuel and parts @repairs and services
dUZeYdYYf@car fuel and parts @times and dates
fUXeWXeae@car fuel and parts @tools and materials
XUfUfbbZe@car fuel and parts @wishing and planning
fYZbYaabY@car fuel and parts a
gXaaYabaY@car fuel and parts again
gebaXXZaW@car fuel and parts and
dUZaYZbbf@car fuel and parts at
dUZZiYZZc@car fuel and parts co
gZaaYZabX@car fuel and parts cu
hWZZYabbZ@car fuel and parts cua
fZaaYZabX@car fuel and parts dap
fXZZXgaYa@car fuel and parts di
haYgVYaaV@car fuel and parts for
fXhYdbXZV@car fuel and parts la
gXaaZaabY@car fuel and parts man
bgaaYZaZY@car fuel and parts moi
VgZZdZaaZ@car fuel and parts n
ZZXgZdaaY@car fuel and parts of
iWaaaaabX@car fuel and parts online
fYYZXcZfW@car fuel and parts roi
ibaZXZaYW@car fuel and parts sau
fXYeZaaaY@car fuel and parts set
WhaaYZbaZ@car fuel and parts space
ZafYaaZaZ@car fuel and parts stops
bZfYYaabY@car fuel and parts stuff
WYabiZbbY@car fuel and parts thanh
hXaaYZbbX@car fuel and parts ve
gXWYdbYZb@car fuel and parts wash
lVZZXZaaY@car fuel and parts xe
fdYYabYXc@clothes and shoes
jbYXXbYYb@clothes and shoes $
ddaZXZXXf@clothes and shoes .
cZcZdXVWh@clothes and shoes @asking
hcYbZZYZW@clothes and shoes @clothes and shoes
cYZZZhZZY@clothes and shoes @deleting
cfZZcZaZU@clothes and shoes @feelings and greetings
ZgZaYZaaY@clothes and shoes @games music and films
dfXcTbYad@clothes and shoes @giving money
ZgZZfYZaW@clothes and shoes @groceries
fUZXbbYae@clothes and shoes @health and units
acXYXYabh@clothes and shoes @meals and snacks
ZgYdXdaZV@clothes and shoes @selling and takings
gYccXaZaX@clothes and shoes @wages and income
gXaaYZaZb@clothes and shoes again
gaZabYaaX@clothes and shoes and
fWZdgZXaV@clothes and shoes co
iUbaXabbY@clothes and shoes cong
VhZZYYabd@clothes and shoes cu
cbZZYhaYX@clothes and shoes di
XZaabZZag@clothes and shoes do
ZcZYXZiaY@clothes and shoes du
hZYZWYaaf@clothes and shoes for
gXacXdYYZ@clothes and shoes in
ZXZahZabY@clothes and shoes la
WhabYZabY@clothes and shoes lay
fcZaXZaaY@clothes and shoes nhung
hUaaaaaaZ@clothes and shoes phong
gXaaZaaaY@clothes and shoes resoled
WgZZYdabY@clothes and shoes roi
XYaahZbbX@clothes and shoes thanh
XbYYhZZab@clothes and shoes to
hYabZYaZZ@clothes and shoes two
hWaaYaaaY@clothes and shoes with
WVWYjaafa@correcting
XfWXjaYWb@correcting #
YZYasVZUZ@correcting $
RWbZhYefa@correcting .
TWaalYaeX@correcting @alcohol and going out
UbYZdcbYe@correcting @asking
YXaajXadV@correcting @baby things
ZXZbiXZYd@correcting @bills phone and internet
iVYZfcadQ@correcting @buying
eWaaicZXU@correcting @car fuel and parts
XWbVcbamW@correcting @correcting
cYafgYaYU@correcting @cosmetics and hair
TXZXcgYha@correcting @deleting
SabboXbZV@correcting @drinks
fcZZZXcWb@correcting @electronics
cXXhZaXVg@correcting @family
YeXZeeZbU@correcting @games music and films
ZgZZiWaXX@correcting @gifts and occasions
XcZaYaWbh@correcting @giving money
TTYblfaaa@correcting @groceries
dWZYYdYgZ@correcting @health and units
XZaahZaaZ@correcting @hobbies and garden
gbaZdZZWW@correcting @household things
STZaqdbXZ@correcting @meals and snacks
XYabmYaZV@correcting @medicine and doctors
ZVdYhXXbe@correcting @people and firms that pay
WdaZgXadX@correcting @pets
VdXacbZWi@correcting @receiving money
fYaafadXU@correcting @rent and housing
dWfaeXZYY@correcting @repairs and services
WYYYfZegW@correcting @savings and investments
UbYZfcXWi@correcting @school and books
ZYaahZaaX@correcting @shops and brands
YYaahZaaY@correcting @sports
lYaaSYYhX@correcting @subscriptions
TVWZjXghZ@correcting @times and dates
TWadmYZYb@correcting @transport
fXdYeXbXW@correcting @travel
XSbbecVbh@correcting @wages and income
WccbiWbWY@correcting @weather and sport results
XWaVeeZiW@correcting @wishing and planning
OaZYoZhcT@correcting a
XaaZhZcYY@correcting an
nXbZSZYYd@correcting anh
VaZZfZaZf@correcting ca
gWYZXWbde@correcting cai
ZZZZeYhYW@correcting co
XYaagaabY@correcting con
XXYdfZYiV@correcting di
ZaaafZZZX@correcting dollars
YYZaWbYnW@correcting dont
mWYbUcZeU@correcting ghi
XZaalZYYX@correcting gia
YZZafZaaZ@correcting gium
XZabfZaaZ@correcting ho
aaaaXYagZ@correcting hold
XbZahZbaW@correcting hom
TVYZoZebY@correcting it
YYaaiYZdW@correcting its
iYbbWaaZZ@correcting khoa
VYaalZdYW@correcting la
WXZZjZaZc@correcting lai
XaaZYacZf@correcting language
YZaaXYakX@correcting leave
jbaaVaZZX@correcting may
VSWkbbaWj@correcting minh
ZZaZkZaYX@correcting muc
WUXXeYbgh@correcting my
eZYZgYcaW@correcting of
WXaakdZZX@correcting phai
ZaabfaZZX@correcting play
ZZZagZaaX@correcting qua
jXbbWbZZY@correcting rang
XZgajYXYX@correcting roi
WVZYnecXW@correcting so
ZaaaXYZlX@correcting stop
YaZahaZaY@correcting stuff
fWZaZXZZg@correcting ten
ZYaagYaaa@correcting thanh
ZXYZhaYgY@correcting that
ZZaabgZbX@correcting thats
cRYYjdbaX@correcting the
ZaaaWZahZ@correcting thoi
VaYchbcVY@correcting tien
ecXYaZaVg@correcting to
XZabgaaaY@correcting toilet
XYaadYZZf@correcting way
ZZaaWdagW@correcting y
gaZXdbWXb@cosmetics and hair
ggYZXYZaX@cosmetics and hair #
iWZXbbXYc@cosmetics and hair $
ccbZYXWag@cosmetics and hair .
eUdYfWYZc@cosmetics and hair @asking
ebeYXeYaV@cosmetics and hair @buying
XhaaYZaaY@cosmetics and hair @correcting
gYZaWZaac@cosmetics and hair @cosmetics and hair
ZhWafXXZb@cosmetics and hair @giving money
jVaaXZbbX@cosmetics and hair @household things
bXfaXYaac@cosmetics and hair @medicine and doctors
dXfaXYaaY@cosmetics and hair @school and books
aWZaZabbf@cosmetics and hair @selling and takings
gXdaYZabW@cosmetics and hair @shops and brands
aaZgYZaaY@cosmetics and hair @wages and income
XZYZdZaag@cosmetics and hair @wishing and planning
gbcZXYaaX@cosmetics and hair and
gbaaXZabX@cosmetics and hair for
gYbbXaaaX@cosmetics and hair moi
fdYYcYaaX@cosmetics and hair on
hXZZcZaaY@cosmetics and hair thai
WZZahdZZX@cosmetics and hair to
WWZZZZbbj@cosmetics and hair turned
gXaaZaabY@cosmetics and hair voi
VTcWakbhW@deleting
bZfaZebVW@deleting #
eXeXYjWWa@deleting $
RSdZWgcmZ@deleting .
ZWcZWlYcY@deleting @alcohol and going out
WYbdbbaiR@deleting @asking
VYZackaZY@deleting @baby things
XWbaejYYW@deleting @bills phone and internet
YVcYgfYXb@deleting @buying
VWeYiiYXW@deleting @car fuel and parts
aXZZdhYWb@deleting @clothes and shoes
YYZaeiYXX@deleting @cosmetics and hair
UXUcTragX@deleting @deleting
WXdZbmZXW@deleting @drinks
XYZaegcYX@deleting @electronics
VUbZViYci@deleting @family
UXZYYfciY@deleting @feelings and greetings
bWccYiXXX@deleting @games music and films
aXfYhgXWW@deleting @gifts and occasions
UbaXdibdT@deleting @giving money
ZTcXZhbbb@deleting @groceries
YYbZagaZZ@deleting @hobbies and garden
XZbabkZWW@deleting @household things
dWaZbcfXW@deleting @loans and debts
YVXZdlYWd@deleting @meals and snacks
aXXXdeYUi@deleting @medicine and doctors
XZcZfcZZY@deleting @people one pays
VYYZegYeY@deleting @pets
abcXabdcV@deleting @receiving money
WXYZfgZdY@deleting @rent and housing
eWdaWgZXZ@deleting @repairs and services
YcaZffYXY@deleting @savings and investments
cXXZgiZXV@deleting @school and books
ZYeagaYYY@deleting @shops and brands
WYfZXjZYa@deleting @sports
XWbYdjbaV@deleting @times and dates
YbaXUjbdW@deleting @tools and materials
dWZageZaU@deleting @transport
YYWYhbXdb@deleting @travel
iYcWZdbbT@deleting @wishing and planning
SWeYZkdcV@deleting a
YZaaZcZgX@deleting about
aaXZZhaZZ@deleting all
ZZZbXhaYZ@deleting bot
ZZZaZgZZZ@deleting both
UcYaWjYhW@deleting cai
ZYhaWbdZX@deleting co
YXYaYZabj@deleting con
bYYZXdhYY@deleting cu
XXhZdfYXX@deleting cuoi
WdaZXcYhY@deleting da
ZbYaYhZZZ@deleting dau
XfbZXXYhZ@deleting de
YYYZcfYfX@deleting di
YZYahdYcW@deleting do
ZaWZajaZZ@deleting everything
YWgWbccdV@deleting for
YZjYYcZZY@deleting from
YYYaYiYeZ@deleting ghi
XYgZcbZZY@deleting hom
aYWZWmXjS@deleting it
ZaaaZXZhZ@deleting lenh
WYYXYaYfj@deleting me
YZZaZhaaZ@deleting mine
ZcZaZnYXU@deleting minh
cYhZXbYaY@deleting moi
YcdZbfZXX@deleting muc
WVXZXfYbl@deleting my
XZWZjbZYd@deleting nay
WaeXXjdYX@deleting of
XfdZZaZaY@deleting on
WfYaWicZW@deleting one
jYZbXfaVV@deleting ra
dZfWXedXV@deleting roi
maabZSYYa@deleting seo
abZYaYhZY@deleting something
fYYaXgZYZ@deleting sua
ZXZYYkWjT@deleting that
UUZaUvcZY@deleting the
YYebafYYX@deleting tien
XddYXXcVj@deleting to
ZYgZZcZaZ@deleting tren
YcfYZbaZY@deleting tu
ZZWZjfZWZ@deleting vua
ZaYaZfZaa@deleting with
oYabZSYYZ@deleting xam
egZZTYaab@drinks #
iXYXceYYZ@drinks $
daYcadVVf@drinks .
YZYdgbWXc@drinks @asking
UcYdeYYda@drinks @correcting
deYbfXaZT@drinks @drinks
YWadiZabV@drinks @family
eaYfcYaZU@drinks @giving money
ZgZYcYZZc@drinks @health and units
fXaaZaaaZ@drinks @meals and snacks
ZeWZXaZbg@drinks @medicine and doctors
XaaaYZbbf@drinks @selling and takings
ZXfaebXXa@drinks @times and dates
WgZZbZbaZ@drinks @wages and income
bYaahZaZW@drinks co
YZabYgbZZ@drinks di
iWaaYZbbX@drinks for
iYZYcZZZY@drinks la
fXaaYZaaa@drinks leo
gXaaYZbaY@drinks n
YfYZXZabd@drinks on
XaaZYZbag@drinks roi
WXaakYabX@drinks thanh
XZaahaZaX@drinks to
lVaaYZaaX@drinks voi
gYaaYZaaY@drinks w
gbXWZdaYb@electronics
icZZaYXaX@electronics #
kZXXYcXYb@electronics $
cadWfWYWe@electronics @asking
ZcaZWYZag@electronics @family
fYaaZaaaX@electronics @medicine and doctors
cXaaYfbaX@electronics @people one pays
dbYZWYgdV@electronics @receiving money
XfYddZZaX@electronics @selling and takings
eeaZTfWYb@electronics @times and dates
hZaaWZaaY@electronics case
gYaaYZeaW@electronics co
VZbaYaaai@electronics con
UjbaYYZac@electronics cu
gXaaaZaaY@electronics ki
XZaagZaaY@electronics la
fWaaXZaac@electronics moi
XZabfaaaX@electronics to
gXaaYabbY@electronics with
bcYWZXeYf@family #
hdXVeWYYd@family $
UZcbbabbc@family .
haZacXaZW@family @alcohol and going out
XVbhYaabc@family @asking
hadZVdZZV@family @baby things
fVfXYaZZc@family @buying
ceccVXZaa@family @car fuel and parts
faZXXbYZe@family @clothes and shoes
QbbcdccaZ@family @correcting
aaYXbhadV@family @deleting
cdZcfXZZU@family @drinks
VecXXeXfZ@family @electronics
aUZUddYff@family @feelings and greetings
efZdXbZZT@family @gifts and occasions
TmbbXaaYY@family @giving money
hYaZZYaba@family @insurance taxes and fees
jaZZUXaad@family @meals and snacks
hXaZaaXZa@family @medicine and doctors
gWcWcaYZa@family @places
aYZWdWbZj@family @receiving money
WgWXYXffZ@family @refunds and paybacks
eZaWVeXZf@family @religion and donations
hbfZXXaaU@family @school and books
iZaZXYbbX@family @sports
gYcYXcaaW@family @tools and materials
eTZYeaZad@family @transport
ZXXcXYcdf@family @travel
bbXXUfdZe@family @wages and income
dabUZZbda@family @weather and sport results
gYaaZZZbY@family @work done for others
aaYabWXcg@family a
haZZYYaaZ@family and
gXZZYZaac@family at
XgdaXYYZb@family bay
YZeYYYZag@family by
ZgZZXZeaY@family ca
YZZZaagZZ@family cach
dWZZbgaZY@family cai
YWaYZaZZk@family cao
UjaaaZbbW@family chipped
YReWcbdXj@family co
gZcXVcZYc@family di
ZSZZbYeZj@family doi
VcZYeYZae@family don
VkYYfbZYU@family dua
WkaaZZaaW@family dui
fcYZYYabZ@family for
UUeWeebea@family ghi
gXaZYYaad@family giu
UlbaXZbbX@family goi
ZjeYWXZYb@family gui
fWaaZZaba@family hoc
gdhZWYYZU@family in
fVYdeZZaX@family lai
iUYcZZfZW@family lam
fZVYcYZad@family lan
ZgZaYZbbX@family ly
eVabXZYZi@family minh
eZgYYYZaY@family mo
WiZeZYZZX@family moi
cfbWWYZZe@family nam
XcZZYZZZj@family ngoan
XhaYXeZcW@family no
chcZXYZaW@family o
fWYZdbaaW@family on
jWaaZYbbX@family out
dXZcXYaZg@family phai
XjYZXZebW@family put
ZZZaafaaY@family sees
WjaaZaaaX@family slipped
WYWbgcdYb@family so
WhdZZYaaZ@family tam
XVfcWZZai@family thieu
WhaaYdaaW@family thin
eZYhYYYZa@family tien
eTYYedXXf@family to
aUeXcZYaf@family toi
dZYXXZYYk@family tram
cfYaYZZbX@family truoc
bacdeaWcS@family tu
WVYZcZbal@family turned
ZaaZaZgaX@family use
aWZYWhXYi@family vao
YWWefXfYb@family voi
gaaaZZaaX@family with
XgaaZaabY@family x
iWZZYZaab@family xin
ZZZYaZYbg@feelings and greetings
eaYgbWWXc@feelings and greetings #
egaWdcXWX@feelings and greetings $
WWbZbZYbj@feelings and greetings .
ZZfZXZaZd@feelings and greetings ?
ZYYYaWWfk@feelings and greetings @buying
ZfZZZaZeV@feelings and greetings @car fuel and parts
UUWdkWciX@feelings and greetings @correcting
bYVYXjXiY@feelings and greetings @deleting
ZbYUcaYbh@feelings and greetings @family
ZXWVXeeUn@feelings and greetings @feelings and greetings
iVaZXZZZf@feelings and greetings @friends and flatmates
XgfWXXdYb@feelings and greetings @games music and films
acVaZaYYh@feelings and greetings @giving money
YfZZdYZZa@feelings and greetings @health and units
XXZabfYZd@feelings and greetings @hobbies and garden
gYaeXaZZX@feelings and greetings @household things
gYaaYZabY@feelings and greetings @insurance taxes and fees
jbbbZXaYV@feelings and greetings @meals and snacks
UcZeYZaZg@feelings and greetings @savings and investments
YfaaXYaZc@feelings and greetings @school and books
WaddZZWZf@feelings and greetings @times and dates
dbXeZWZgV@feelings and greetings @tools and materials
dbXYWdhXY@feelings and greetings @travel
jcYZXYaaY@feelings and greetings @wages and income
WbYZdZYYh@feelings and greetings @wishing and planning
lZaaXYaZW@feelings and greetings add
YYdYZaZag@feelings and greetings and
dZZZZaYgX@feelings and greetings dont
ZcYZWcXXl@feelings and greetings for
ZaYYXYaYm@feelings and greetings ghe
VWZZYZfZk@feelings and greetings han
XYZZgddZW@feelings and greetings la
YZZZaZabg@feelings and greetings lam
hVZbYYaab@feelings and greetings minh
YWhYdZZZa@feelings and greetings nay
eXYYZZZag@feelings and greetings new
ZZaYZaaYh@feelings and greetings nhieu
jZYaXYbaW@feelings and greetings note
jVXZbYZba@feelings and greetings of
ZZZaZYZZi@feelings and greetings one
XfaaZZaaZ@feelings and greetings part
ZZYXWZYWr@feelings and greetings qua
gYXXXbdXe@feelings and greetings so
aZZZYhaaZ@feelings and greetings take
YZZZZZYZj@feelings and greetings tavi
WZZYXcZci@feelings and greetings that
YYaaYYaYk@feelings and greetings thats
XaYaaZYZi@feelings and greetings there
ZaaaYaagY@feelings and greetings thoi
YWXXcceYh@feelings and greetings to
keYXVXZaZ@friends and flatmates $
ZbUcVabbg@friends and flatmates .
cTcZbbaac@friends and flatmates @asking
WiZaYYZab@friends and flatmates @buying
WfZZZaXdc@friends and flatmates @electronics
QiZacebXZ@friends and flatmates @giving money
hXXbbbbYW@friends and flatmates @loans and debts
fadYcYZZW@friends and flatmates @meals and snacks
aYYaYYbZi@friends and flatmates @receiving money
WlZaYYbbX@friends and flatmates @refunds and paybacks
ViaaZaabX@friends and flatmates @rent and housing
hTXdXgXXe@friends and flatmates @wishing and planning
aZZYYabZg@friends and flatmates co
gaaaYZaaW@friends and flatmates for
XgaaaaaaX@friends and flatmates ha
YYZZZaYbh@friends and flatmates la
gXaaYZaaZ@friends and flatmates my
aZYZaaXag@friends and flatmates ten
gWaabZaaY@friends and flatmates to
gdZYXYZaa@games music and films #
lfXWYaYXX@games music and films $
fWeZZZaaX@games music and films @alcohol and going out
facYYYaaZ@games music and films @buying
ZdfXZZaaY@games music and films @car fuel and parts
XdXdXYZag@games music and films @clothes and shoes
agZYchYXV@games music and films @deleting
daeXXgYZW@games music and films @family
iacZWZZaW@games music and films @games music and films
ZiXYZZabY@games music and films @gifts and occasions
ebcaUbXZd@games music and films @giving money
WdbeVdYZb@games music and films @groceries
YbfXXYZae@games music and films @health and units
XhbZYZaaZ@games music and films @insurance taxes and fees
aWXXfZZbh@games music and films @places
XgccXbXZZ@games music and films @receiving money
ZgZdZcYYX@games music and films @school and books
gXZaZaaaY@games music and films @subscriptions
ZagdUbaXa@games music and films @times and dates
UgeabbYZW@games music and films @wages and income
bdeaXaZaV@games music and films @weather and sport results
VfdbeXXZZ@games music and films @wishing and planning
YagYaZZaZ@games music and films a
ZYgcZZYaY@games music and films all
gWZaaZaaa@games music and films but
ZaaZahZYY@games music and films di
fcZZXYZaZ@games music and films doi
iVaaaaabY@games music and films elixir
gVXhYZaaX@games music and films for
YUgdXdfaU@games music and films me
aZcfUbZZb@games music and films on
gXaaYabaX@games music and films set
XXYaYZZbj@games music and films tai
WciVfYYeW@games music and films the
VfYZdYYZg@games music and films to
XZXjbaaaY@games music and films tu
fYXXgYYZc@gifts and occasions #
geWYZdYYX@gifts and occasions $
badZZZXXg@gifts and occasions .
ZbcWXXZaj@gifts and occasions @alcohol and going out
hZaZYZbaX@gifts and occasions @baby things
cbgbWYaaX@gifts and occasions @buying
efcXWdZZV@gifts and occasions @clothes and shoes
cZYZgZZXb@gifts and occasions @correcting
ibcXcaZaQ@gifts and occasions @family
ebZZeYaaV@gifts and occasions @friends and flatmates
hdYWYddZT@gifts and occasions @gifts and occasions
fZbebVXaY@gifts and occasions @giving money
UicaZYZZa@gifts and occasions @health and units
cVdYddaaY@gifts and occasions @insurance taxes and fees
hXZaZZabY@gifts and occasions @loans and debts
iZZaZYbbV@gifts and occasions @meals and snacks
afaaYZbbW@gifts and occasions @places
agXdVWaac@gifts and occasions @receiving money
afZZYZabY@gifts and occasions @rent and housing
gZZaZZbbY@gifts and occasions @school and books
UbcdfZaaW@gifts and occasions @selling and takings
gXaaZabbY@gifts and occasions @shops and brands
dbbbVeXXb@gifts and occasions @times and dates
cUZYfYabd@gifts and occasions @tools and materials
VgYcXdZaZ@gifts and occasions @work done for others
ViaaYZbbY@gifts and occasions at
YgZZcZbaX@gifts and occasions ben
hWaaaaabX@gifts and occasions chia
jXYZZXaac@gifts and occasions for
UmZabYaaV@gifts and occasions from
fWYYfZZaY@gifts and occasions la
eVZYdYZZf@gifts and occasions me
UcZYYZabj@gifts and occasions minh
ajcWaXZaW@gifts and occasions money
XYXfZaZag@gifts and occasions nay
VhYZYaabe@gifts and occasions o
WiaaYbaaW@gifts and occasions of
ZXeYgYaaX@gifts and occasions so
YhYZZZbbY@gifts and occasions tam
YYZahYbbY@gifts and occasions thanh
aXYYfddaV@gifts and occasions to
fWZdZZabY@gifts and occasions voi
eiWVaaYYc@giving money $
bVcbbbccU@giving money .
YYXhZZeZZ@giving money ?
eeWcUeXYa@giving money @alcohol and going out
VZhgbZYaV@giving money @asking
gdZcUZZZZ@giving money @baby things
cYbaVZYZh@giving money @bills phone and internet
acVYbcYZe@giving money @car fuel and parts
edVcaXeZW@giving money @clothes and shoes
gdXcXXZbY@giving money @correcting
fcXfWWYab@giving money @cosmetics and hair
YVXUjiXdY@giving money @deleting
fbbYYYZZb@giving money @drinks
bTXdXdbZg@giving money @electronics
hYbbZYXYb@giving money @family
bdbWRabdf@giving money @feelings and greetings
fbXfXbXZX@giving money @friends and flatmates
aiXYVdZZb@giving money @gifts and occasions
bbcbYgYYV@giving money @giving money
bbZZZfWYc@giving money @groceries
ZZYXcYacf@giving money @hobbies and garden
dTaXgbcZZ@giving money @insurance taxes and fees
YfVfWVaag@giving money @medicine and doctors
gcZbbXZZW@giving money @people and firms that pay
fbXZbXaab@giving money @people one pays
cXYhaXbZa@giving money @places
YgaaabYXb@giving money @refunds and paybacks
ZVbffdbXU@giving money @religion and donations
adafVeZZV@giving money @repairs and services
beUbbYZYe@giving money @school and books
akYZWcZaW@giving money @shops and brands
cdfZWYYaZ@giving money @sports
ZXYZXdcYh@giving money @subscriptions
XafgdbUZV@giving money @times and dates
eYacdgXYS@giving money @tools and materials
gbXYbYZab@giving money @transport
YdeWYYaXf@giving money @travel
hcZcSdaZW@giving money @wages and income
WfZfaabVZ@giving money @wishing and planning
dWacUaaYg@giving money @work done for others
hWeZaZcXW@giving money a
kYZYaaaaV@giving money about
jWYZZZabZ@giving money anna
gWaZYeZaX@giving money bai
hcYaWZZZb@giving money ban
gZYYYZebY@giving money bang
eXXgZZabY@giving money ben
iZcYYXabZ@giving money bi
gWaaaaaaZ@giving money both
XYVVgjbeU@giving money cai
XeaXVecXf@giving money chu
gYbaYXaaZ@giving money co
gbaaYYaaY@giving money cu
XaXXcWbdg@giving money de
YfXefXfWU@giving money di
ZhZZYabbX@giving money dot
XfdbYZbaW@giving money du
ZfZZcaaYX@giving money dua
VekWXZeZW@giving money from
XZoWZZXaZ@giving money gi
djZYXXaZX@giving money gui
efYZbWaaW@giving money her
gXdaYYaaZ@giving money ho
cXVbcXZZg@giving money hoc
XWgXefYaY@giving money hom
XZXeZZaZf@giving money hon
jVZaXZZZc@giving money hung
jYZaZYaZZ@giving money huy
YcfbUbcXa@giving money in
hbYZbgZXT@giving money it
iWZZYZZac@giving money kevin
cYZWZZgbZ@giving money khac
WfaaaZaaa@giving money kho
WYXiZaabc@giving money khoang
afWZbeeXU@giving money lai
dcVXSVeam@giving money lan
XgaaYZdaW@giving money len
XgZeZZYaY@giving money lo
eafaWYaaW@giving money lop
aaZaWYbbg@giving money ly
ZidcZYZXV@giving money me
OjeYWadYd@giving money minh
VYUjcZaae@giving money more
WegYWgYZW@giving money muc
kVaVXZYaf@giving money my
gXbaYZbaY@giving money na
cbYYXYaag@giving money nam
WYXcYXlYd@giving money nao
ZbWhZaYaa@giving money nhat
YZXkZaZbX@giving money nhiu
hXaaZaaaY@giving money nho
YZkXaaXbY@giving money nhung
iVZaZacbW@giving money no
XYZZaabZg@giving money nothing
gdZbXZZbV@giving money nua
WfYiYZZaX@giving money nuoi
bXgYYZZac@giving money o
ccWhVZYZc@giving money of
haZZZXabY@giving money off
ZcckaaWZT@giving money on
XYZabgabZ@giving money one
ZaZZaYfaZ@giving money or
RifXebZYW@giving money out
YZbXZZaYj@giving money over
YZYiZaZaY@giving money per
hWZZYZaZc@giving money priya
TeVhkWXXc@giving money qua
iVZeYYabX@giving money quy
ZbZYegZYW@giving money r
dYcbbhXYT@giving money ra
YdfTZgXcX@giving money roi
hWYZcYZYd@giving money sam
aVbbecfYU@giving money so
TicgWdYZV@giving money t
jXYYbYaZa@giving money thang
WiZZYabaZ@giving money their
XdZZbgaaW@giving money thieu
WdcgWZYZa@giving money tien
bYfaYabXa@giving money to
YeZdbVZXf@giving money toi
iVZZYZaZc@giving money tom
YbaZhZaWa@giving money tron
XcefWWWda@giving money tu
gXZZZZaac@giving money tuan
aYeYkYXYV@giving money vao
fbcZWZaaY@giving money ve
fVacfXVYc@giving money vo
aYZZZZjZY@giving money voi
gVZZZZaae@giving money vy
VZddYYYZg@giving money xin
jeaaVYbaU@giving money xong
gcXWdXZab@groceries #
jaWVcbYYa@groceries $
bZaacZWXg@groceries .
dWfZXeYaX@groceries @bills phone and internet
aeabUWdZc@groceries @buying
VfZZeaYdW@groceries @correcting
jWaaYabbW@groceries @cosmetics and hair
jXZZcYaaW@groceries @drinks
gXaaYZbbZ@groceries @electronics
dXcdceUXX@groceries @family
WicZWZbbX@groceries @gifts and occasions
ZhbXTbaZc@groceries @health and units
afYeYZaaX@groceries @hobbies and garden
hVZZVbbYf@groceries @meals and snacks
bZYcYYZag@groceries @places
aZZYcgZdW@groceries @refunds and paybacks
YfZZcZaaX@groceries @school and books
XfeZcYZZW@groceries @selling and takings
ZabdhZZZV@groceries @tools and materials
aUYgXZdaf@groceries @travel
UcbcZdcXZ@groceries @wages and income
fYaabWYZd@groceries @weather and sport results
fbYXZcZZb@groceries and
aiaaXZabV@groceries at
agZeXYZaX@groceries ca
gZaaYaaaY@groceries chi
hVbaXabbY@groceries cong
bdZYXgXZa@groceries doi
fYaaYaaaZ@groceries feed
gXZYWYaaf@groceries for
iVaZYZbbZ@groceries from
bZXfZabaY@groceries hon
cXYjYZaaW@groceries khoang
dacVgYXYc@groceries la
hWaaYaabY@groceries littmann
dYgZYZZaY@groceries nhung
WbaZXZabh@groceries noi
gYbaZZbaY@groceries nua
aVZZWfZaf@groceries o
gXYeYZaaY@groceries on
XVVgaXeXj@groceries qua
ZhZYZZbaZ@groceries roi
fYaaYaaaZ@groceries roll
YfbaXaabX@groceries rung
feaZWYbaW@groceries so
hXaaZZbaY@groceries tam
TiZZhYZaW@groceries to
fXaaZZbaZ@groceries va
ZgZaYabbW@groceries ve
cebeXbYZV@groceries voi
fXaaYZaba@groceries x
cdWaYXZYi@health and units #
heYYcXZZX@health and units $
aYbYYaVZk@health and units .
iXbaXZaaX@health and units @alcohol and going out
ZYXXhbcYa@health and units @buying
cgZZWaeYX@health and units @clothes and shoes
aWZYcfZYc@health and units @correcting
bVcbcdZcU@health and units @deleting
cVXXfbcXe@health and units @feelings and greetings
abdXXYZZg@health and units @friends and flatmates
XfaZeYbbV@health and units @gifts and occasions
beadXaaaU@health and units @giving money
fcabUcaYY@health and units @health and units
bUbYdXZag@health and units @hobbies and garden
bfaaXdaaV@health and units @insurance taxes and fees
hZZYdYZaX@health and units @medicine and doctors
ZXWeWXeZg@health and units @pets
YhafYZYaV@health and units @places
UfYfdZZZX@health and units @rent and housing
UiYZeYZZb@health and units @selling and takings
gXaaZZZab@health and units @subscriptions
YXZbbWcag@health and units @times and dates
VidbXYdZW@health and units @wages and income
ZaXfbYXad@health and units @wishing and planning
aaZZYYZah@health and units and
VgYZYaaaf@health and units at
YYZaaaaag@health and units by
iVZZeXZYc@health and units cai
fXZZXYafa@health and units ghe
VXbahZZac@health and units gia
UdfXWYYYl@health and units in
XZaZhZeaV@health and units la
abaYWdZYg@health and units moi
XgcaZaZaX@health and units mu
aYaafaaaW@health and units nem
eYYaVXeZf@health and units of
hYbaYZaaY@health and units off
SXWceXYhg@health and units on
YdYZYYaag@health and units out
YYaaXaaZi@health and units outside
eXZZXZaaf@health and units qua
YXaZgfZYY@health and units r
WUXVWefgg@health and units roi
fUdbebXYX@health and units so
adWYUfcYd@health and units ta
YfaaZYbbX@health and units tho
XYabfabaY@health and units thoi
XXejaZZbW@health and units tien
VZaZaaZai@health and units toan
gXabYZaaY@health and units xop
iYYXXcYac@hobbies and garden #
fdXVdZXXf@hobbies and garden $
babVZbbca@hobbies and garden .
WZVfhbXYb@hobbies and garden @asking
hZXfWYYaZ@hobbies and garden @giving money
VkaaXZabX@hobbies and garden @household things
WaaiYYbbY@hobbies and garden @insurance taxes and fees
VaZZeeaZZ@hobbies and garden @people and firms that pay
gXaZZaaaY@hobbies and garden @religion and donations
iXaaYZaaY@hobbies and garden @repairs and services
VkaZZabbX@hobbies and garden @selling and takings
XjYZaYZaa@hobbies and garden @times and dates
hXaYYZZad@hobbies and garden @wishing and planning
fbYeXcZZW@hobbies and garden and
ZhZZZabbW@hobbies and garden at
gdYYXYfaW@hobbies and garden for
VfdXYbZZc@hobbies and garden in
agaaYZaaX@hobbies and garden on
fbYXabYYc@household things
fbcaYVYbZ@household things #
jbXYZeYYX@household things $
dbYZZaWXg@household things .
XZfWYcXbe@household things ?
gUZbgbZaU@household things @buying
WbaZgZaaY@household things @car fuel and parts
cjaaVZaZV@household things @correcting
hWaaZZbbY@household things @drinks
hWaaZZabX@household things @electronics
YdXeYXYYg@household things @family
cbYYZYaZf@household things @games music and films
ccbZYXXYg@household things @giving money
WfZahXaaV@household things @people and firms that pay
gYZZbYZZb@household things @repairs and services
UhZaXcaab@household things @selling and takings
gbaZZZaaX@household things @tools and materials
XfZaXYZae@household things @travel
aVXdidYYY@household things @wishing and planning
bXaZYZaZf@household things again
bfZaXcaaW@household things and
iZbbWaaZW@household things chi
YXZZiYaYd@household things co
fYaaYaaaY@household things cu
cXZZZcZfX@household things di
gYaaZZaaX@household things hoc
gXeaYYbaX@household things hoi
eXYZbbfZW@household things la
iWaaZZaaZ@household things lady
VfZYXZZai@household things left
iaaaXaaaW@household things moi
ZWaaZZabg@household things nam
iWabXYbaY@household things nhua
ZYZZZcZgY@household things no
cWaZfdZXZ@household things nua
cfZaYaZZY@household things one
YYZdgYabY@household things so
aXZaXkaZX@household things the
VcaahZaaX@household things to
WYbaYaaah@household things used
hXaaZZaaX@household things voi
fcZXcbYXZ@insurance taxes and fees
fdXYbXZab@insurance taxes and fees #
kcYXabYYV@insurance taxes and fees $
UgZbdcYXZ@insurance taxes and fees @asking
ViaaZabbX@insurance taxes and fees @benefits and allowances
gXaaZYabY@insurance taxes and fees @car fuel and parts
aaYZYgZdY@insurance taxes and fees @deleting
ZaZZhcZaU@insurance taxes and fees @family
WlZaabZaU@insurance taxes and fees @giving money
bZYZXbZag@insurance taxes and fees @health and units
iZeYeWYYV@insurance taxes and fees @insurance taxes and fees
afZaYdYaX@insurance taxes and fees @loans and debts
hXaaZYabX@insurance taxes and fees @people one pays
gdbXVbfZT@insurance taxes and fees @receiving money
SlfacXXYY@insurance taxes and fees @refunds and paybacks
XiaaYaaaY@insurance taxes and fees @savings and investments
fWaaZcaaY@insurance taxes and fees @school and books
cYebSaaYe@insurance taxes and fees @times and dates
ZgYZXZaab@insurance taxes and fees @weather and sport results
fZXXcZZZe@insurance taxes and fees @wishing and planning
fYeZYZZbY@insurance taxes and fees at
WaaZgabbY@insurance taxes and fees con
fWaZbaabY@insurance taxes and fees cua
fXaaZaaaZ@insurance taxes and fees first
fcYYWebbV@insurance taxes and fees for
ZgdYXZabY@insurance taxes and fees from
kVaaXabbW@insurance taxes and fees me
fXaZaaabX@insurance taxes and fees nhan
kVbaYaaZW@insurance taxes and fees of
gYZYYZYae@insurance taxes and fees on
VZaZiZabZ@insurance taxes and fees ve
gWaaaabaY@insurance taxes and fees went
fbbZZZaaX@insurance taxes and fees y
bdgZZXXYa@loans and debts #
jfWVYXXad@loans and debts $
YbedcYdUX@loans and debts .
VSYcfaYak@loans and debts @buying
YgZZZcZZa@loans and debts @friends and flatmates
fcbWdZaZU@loans and debts @giving money
jQccbYXZc@loans and debts @insurance taxes and fees
gXYZfYcaV@loans and debts @loans and debts
fXaaZZaaZ@loans and debts @medicine and doctors
gUYZWaZaj@loans and debts @wages and income
XeWfdXbYY@loans and debts @wishing and planning
bYXaZaYah@loans and debts ben
jXaZaaaaW@loans and debts binh
gYaaYaZaZ@loans and debts for
ZfXXYcYae@loans and debts from
gYZYZaabZ@loans and debts her
agXZWYZae@loans and debts lan
UcViVZbXi@loans and debts me
VWYjWYZZl@loans and debts minh
ZYYgYXXZh@loans and debts my
gdYZZaZaW@loans and debts nam
icYZYYabX@loans and debts the
VhYeXdZaX@loans and debts tien
fWcZYZZab@loans and debts toi
fXZYZZZbd@loans and debts tom
XhfWZaYbX@loans and debts tu
faYZdcWXZ@meals and snacks
dfWbcaZZV@meals and snacks #
iZXXdeYYW@meals and snacks $
YZgWZaXbe@meals and snacks ?
eUXgecWXZ@meals and snacks @asking
hXaaYZbbX@meals and snacks @bills phone and internet
faXfYdYYW@meals and snacks @buying
beXdVeaaW@meals and snacks @car fuel and parts
WcYageZYW@meals and snacks @correcting
cWZaXZbbh@meals and snacks @cosmetics and hair
bZaaZiZZW@meals and snacks @deleting
ahaaWYbbX@meals and snacks @drinks
YZYXgcYYe@meals and snacks @family
YfZcXYbaa@meals and snacks @gifts and occasions
afYdTeZYZ@meals and snacks @health and units
iZaZYYaaX@meals and snacks @household things
hYZZWdabX@meals and snacks @insurance taxes and fees
idXYWXaYe@meals and snacks @meals and snacks
YfYaYZbbZ@meals and snacks @medicine and doctors
fXaaYcaaY@meals and snacks @people one pays
gXbaXZbbY@meals and snacks @pets
ffZdUZabV@meals and snacks @receiving money
dYfYYZZaY@meals and snacks @religion and donations
fYZYWaabe@meals and snacks @school and books
fYaaZaaaZ@meals and snacks @weather and sport results
UVebdWdXg@meals and snacks @wishing and planning
hXaaXZbaX@meals and snacks again
gcZZZWdbV@meals and snacks and
kUZcWYabb@meals and snacks at
gXbbYZaaY@meals and snacks can
hXabXYbbY@meals and snacks cay
fZaaYaaaY@meals and snacks chi
cWYfdXZYc@meals and snacks co
iWaaXZbbZ@meals and snacks cong
gXaaYZbaZ@meals and snacks da
nXZaWYbbV@meals and snacks for
jZaZbXYZY@meals and snacks go
iWaZdZaaY@meals and snacks la
hYZaYZaaZ@meals and snacks lemak
gXaaYZabY@meals and snacks long
fXaaYabbY@meals and snacks nam
fVaaXYabe@meals and snacks o
kTXdcZabW@meals and snacks on
ZgaZZZaaY@meals and snacks online
fZbaYZabY@meals and snacks sa
fXaaXYaad@meals and snacks so
hYZaXZabY@meals and snacks stuff
gYaaYZaaY@meals and snacks tai
hYaaYZbaY@meals and snacks tam
ZWaaYabaf@meals and snacks tan
VWaaiXaae@meals and snacks thanh
fYaaYZbaZ@meals and snacks thu
hXaaYZbbX@meals and snacks thuong
TcaamYaaV@meals and snacks to
fXaZYaabZ@meals and snacks vat
kVdYZYZbW@meals and snacks voi
iVeaXYaaY@meals and snacks w
gXaaXabbX@meals and snacks went
jUZaWbaaa@meals and snacks with
fWaaZaaaY@meals and snacks x
gYZaYYbbZ@meals and snacks xoi
gcVWVYaYi@medicine and doctors #
jaYYZdYYW@medicine and doctors $
fUbacdWYb@medicine and doctors @asking
gWaaYcaaY@medicine and doctors @car fuel and parts
hWaaYZbbY@medicine and doctors @drinks
fbZbXcaaV@medicine and doctors @family
iXZZYZeaX@medicine and doctors @feelings and greetings
eZaZfaZZW@medicine and doctors @giving money
cWebcbZaV@medicine and doctors @groceries
ZfZaYaabY@medicine and doctors @loans and debts
hYYaWYabc@medicine and doctors @medicine and doctors
XZdcUcdYc@medicine and doctors @receiving money
UkZaYbaaX@medicine and doctors @refunds and paybacks
fYaaYaaaY@medicine and doctors @repairs and services
YbdiYWXYb@medicine and doctors @times and dates
gYaaYZaaY@medicine and doctors again
WYZaYaabi@medicine and doctors appt
WcZaYZaaf@medicine and doctors at
XXdafaabX@medicine and doctors epo
hcZaXZabV@medicine and doctors for
ZfZZXZaac@medicine and doctors from
gWeaZYaaX@medicine and doctors in
ZYhZXYcZa@medicine and doctors lai
fXaaaabaY@medicine and doctors nhi
hXZbZaabX@medicine and doctors o
aVWZdZabg@medicine and doctors on
XYabhabaW@medicine and doctors thanh
gWXafZaaX@medicine and doctors tim
YZfaZZabY@medicine and doctors tu
XWZaZdaaf@medicine and doctors two
WZabXZbbh@medicine and doctors used
feXeVYZZZ@people and firms that pay #
jfWbbWYZV@people and firms that pay $
XZdWYcXah@people and firms that pay .
UlaaXZbbW@people and firms that pay @benefits and allowances
WdgYYdaaX@people and firms that pay @bills phone and internet
UebXccbXb@people and firms that pay @buying
WgZaZcaaY@people and firms that pay @car fuel and parts
bTcWacYZj@people and firms that pay @correcting
ZfYZccZZX@people and firms that pay @gifts and occasions
QkeYacYYZ@people and firms that pay @giving money
cWXXZabZj@people and firms that pay @loans and debts
gbYaXYaeW@people and firms that pay @meals and snacks
ZfabZZbbX@people and firms that pay @medicine and doctors
YhfeVXZaW@people and firms that pay @places
UcZdaceXZ@people and firms that pay @receiving money
ZgWYceYdU@people and firms that pay @refunds and paybacks
bgZaYZaaY@people and firms that pay @rent and housing
daYaYYYaf@people and firms that pay @school and books
YgZaXZZad@people and firms that pay @selling and takings
gaYaZZaaY@people and firms that pay @shops and brands
UeeYbbbXb@people and firms that pay @times and dates
VcfafYZaX@people and firms that pay @travel
PkhacaaYV@people and firms that pay @wages and income
aScWcaWeh@people and firms that pay @wishing and planning
fZaaYYaaZ@people and firms that pay an
YYaaZgaaZ@people and firms that pay bom
aiZbXYaaX@people and firms that pay cai
hWaacYaZX@people and firms that pay che
YhaaXZabY@people and firms that pay cu
VgcYYbZeX@people and firms that pay da
VfabYdbbX@people and firms that pay doan
VjeZYYaaX@people and firms that pay from
XfZZYaaad@people and firms that pay goi
XhcdXYZaW@people and firms that pay in
VfZaYaZaf@people and firms that pay lam
VkZbYZabX@people and firms that pay lay
YhYZZcaaY@people and firms that pay money
XYZbgaabY@people and firms that pay o
fVZaYYZZh@people and firms that pay say
ZXYZZZabh@people and firms that pay says
YXZaZYbbi@people and firms that pay still
iWYZaZeaX@people and firms that pay to
YZZZdYZhX@people and firms that pay vo
fZaXbbXXd@people one pays
geZbTYZaZ@people one pays #
icYYfaYYU@people one pays $
ZYXbcZWbg@people one pays @asking
jZgYUXYZa@people one pays @car fuel and parts
gWaafYbbU@people one pays @clothes and shoes
dXZZfXZZb@people one pays @correcting
ZWabXabbg@people one pays @cosmetics and hair
kWbbWZbbV@people one pays @electronics
gXZZYZabc@people one pays @games music and films
SibaWeXYe@people one pays @giving money
gYaaVYbac@people one pays @household things
YXZaZabbf@people one pays @medicine and doctors
gZYZVffaV@people one pays @receiving money
TkabWfaZW@people one pays @refunds and paybacks
gTccVYYag@people one pays @times and dates
hWdaaZZaW@people one pays @tools and materials
lYeaVXaaV@people one pays @wages and income
aUXdccZYf@people one pays @wishing and planning
VYYaYaabj@people one pays appt
YhaaXZabW@people one pays ca
iXabXZabW@people one pays cai
jWYZWZZad@people one pays for
fXZaZaabY@people one pays half
gWaaZabbX@people one pays out
WYaahZabY@people one pays to
hWZadYabX@people one pays took
YXZaZZbbg@people one pays two
ZZgYaaaaZ@people one pays visits
ibaWabXYZ@pets $
bdcTVdWbf@pets .
VcXddccWZ@pets @asking
ZbaddZcZU@pets @bills phone and internet
YYZZbcYZg@pets @correcting
gYWiVXYab@pets @giving money
XaYgYdYaZ@pets @groceries
iXYYXbgaV@pets @health and units
eVZaebXYb@pets @meals and snacks
VjYbYZfaW@pets @receiving money
WYYbaXdcf@pets @times and dates
fYgWcXXYb@pets @wishing and planning
YaafaaZaY@pets duong
YYYiaaZaY@pets lo
gXaaZabbX@pets out
aaaZYafaX@pets phai
YZYYZaZZj@pets qua
XgeYYZZaY@pets sitting
YYjYZZaaZ@pets visits
WiYdYaZaY@pets walking
dfXcWWZab@places #
ieXXXYZaa@places $
aWcbcWaXg@places .
dccbdWVYc@places @asking
dfaZXYdaV@places @buying
gUZZcYYad@places @clothes and shoes
bXZZYdZYf@places @deleting
UbfXbYdYd@places @feelings and greetings
TgccadXZY@places @giving money
gVeYYYYad@places @groceries
kUaaZZaaX@places @household things
iXZZcYaaW@places @insurance taxes and fees
faXYWaZaf@places @meals and snacks
afYYWYZaf@places @places
ViYcYYZad@places @receiving money
gYaZZZabY@places @selling and takings
UcceXabXc@places @times and dates
hVdbVcXZa@places @travel
ShcacdZaU@places @wages and income
WbYcZcZYf@places @weather and sport results
fWZZXZaag@places @wishing and planning
hWZdYZZaY@places and
bVZZZabbg@places at
gWZZYZcab@places for
abWfYcXZc@places in
jXaaYabbW@places khu
VhaaZaabZ@places lay
iWaaZabbW@places phong
iXaaYZbbX@places to
gWdcXaZaY@places tu
YaYdgZaaV@places ve
VmZYbWXYe@receiving money $
XaabebdUa@receiving money .
aaYYWiZfX@receiving money @alcohol and going out
SVdiVWiYe@receiving money @asking
VhZYZZYad@receiving money @benefits and allowances
dcWXWcfZa@receiving money @bills phone and internet
YbYcXYaah@receiving money @buying
WZYackcWW@receiving money @deleting
ccUXceZbZ@receiving money @family
XgaZZbaaY@receiving money @friends and flatmates
TcbfYYYaf@receiving money @giving money
ZZbXfWYZh@receiving money @groceries
jRdVZaeZb@receiving money @insurance taxes and fees
jUZZbXZZd@receiving money @meals and snacks
UfZaaeYeW@receiving money @people and firms that pay
ZfWdWgXWe@receiving money @refunds and paybacks
SmYZcZZaa@receiving money @rent and housing
ZhYZXZfaV@receiving money @school and books
fXXYeXiZW@receiving money @travel
OgcbUceZf@receiving money @wages and income
ZabgTYWed@receiving money @wishing and planning
bfYdWXZab@receiving money an
aUbbXcYZi@receiving money at
XgaZaaabY@receiving money boi
YaXgZZcbZ@receiving money by
jUZeZXZaY@receiving money cai
WhaaZaZbX@receiving money chia
acaaZYgaV@receiving money chu
haXdYaZbW@receiving money co
bfaZXaaaX@receiving money cong
VgeaYZaaZ@receiving money cua
WgYfYaZbX@receiving money dc
fdfZWYZYX@receiving money de
fWYYfXYYg@receiving money di
YaZaWgZad@receiving money doi
XYfYeaZbY@receiving money down
WgdXYaabY@receiving money du
VdgfYcWZW@receiving money for
XbbiXcXaX@receiving money from
XjaZYZbbW@receiving money giai
iUZZZZaab@receiving money hang
ZXXgaZZbe@receiving money hon
TjgdWXWaZ@receiving money in
YXXXXYnYd@receiving money ko
UlaZXdZZY@receiving money lai
VkbZZYbaY@receiving money lo
WgWbWeYeZ@receiving money me
dfWdVXbZb@receiving money money
aZWhaaZbY@receiving money more
efXYWZdaZ@receiving money my
jWaaZZaaX@receiving money myself
aZZZaZgaY@receiving money nhung
XYZkaYYab@receiving money on
hWZaYZabZ@receiving money one
hWcccWYYZ@receiving money out
iaZXXeaaW@receiving money phong
gVYYcabbY@receiving money phu
UfcYXfXXf@receiving money roi
gXZaaZabY@receiving money stung
WWXZkdYYc@receiving money that
WjZYZbbbX@receiving money through
XgZZZZaaZ@receiving money thru
gZfbbWVYZ@receiving money to
jXZZZZaaY@receiving money tom
XcgeYZXaY@receiving money tu
XdXfdZYaX@receiving money vo
ZYYYZacag@receiving money you
edgXTbXXb@refunds and paybacks #
alXYeXZXX@refunds and paybacks $
WkZZXXfaW@refunds and paybacks @bills phone and internet
TlZZfXaZX@refunds and paybacks @buying
YiaaYXbbY@refunds and paybacks @car fuel and parts
ZfaaZYaaY@refunds and paybacks @clothes and shoes
WXZZhaZfX@refunds and paybacks @correcting
YXZaXeZkX@refunds and paybacks @deleting
WjaaXWadY@refunds and paybacks @drinks
gVXXdaWga@refunds and paybacks @family
WadYcbWgY@refunds and paybacks @feelings and greetings
fVZYZcfZX@refunds and paybacks @friends and flatmates
jSXWdecfU@refunds and paybacks @giving money
ZfaacYaZY@refunds and paybacks @groceries
dUYYcbYce@refunds and paybacks @health and units
YkaaXWbaY@refunds and paybacks @meals and snacks
afZZYYaeX@refunds and paybacks @medicine and doctors
hWZaYeaZY@refunds and paybacks @people and firms that pay
YfabVXfXb@refunds and paybacks @receiving money
WfYZgWYgX@refunds and paybacks @refunds and paybacks
YjYZXaaZY@refunds and paybacks @rent and housing
YiaaZYaaY@refunds and paybacks @shops and brands
bhaaWYbaY@refunds and paybacks @transport
VcXeXfZfY@refunds and paybacks @wages and income
lSZYXceZY@refunds and paybacks @work done for others
gUZYfXgYX@refunds and paybacks a
jVaaYZdZZ@refunds and paybacks an
fXaaaZaZZ@refunds and paybacks anna
XhYdYdZZY@refunds and paybacks by
XgaabXaaZ@refunds and paybacks cai
bhaaXYaYY@refunds and paybacks du
XfaaZZaaZ@refunds and paybacks finally
UgccZZXYc@refunds and paybacks for
RlYabWdZb@refunds and paybacks from
XkYZXgaaU@refunds and paybacks me
UmbZYYadU@refunds and paybacks minh
bgZaYZaaX@refunds and paybacks my
bhXdXbYaV@refunds and paybacks of
VhZaXaaZd@refunds and paybacks on
YZZZZeZfY@refunds and paybacks out
WWZacmaYX@refunds and paybacks roi
dZZaXfaZY@refunds and paybacks so
YYaaZiaZY@refunds and paybacks take
bkVYXbZYb@refunds and paybacks the
VmYaWcaaX@refunds and paybacks tien
eXdcbcWcU@refunds and paybacks to
jWaaZZaZZ@refunds and paybacks tom
WgaaYaaaa@refunds and paybacks ve
iWaZXZcaZ@refunds and paybacks voi
aeZZYYafX@refunds and paybacks with
jWZZXYaac@religion and donations #
pYYYbXaZU@religion and donations $
ZWhiZVcUa@religion and donations .
WWdYYgVaj@religion and donations @asking
bWfYXeZYb@religion and donations @family
jWaaYYbaY@religion and donations @gifts and occasions
RcdVUccef@religion and donations @giving money
hXaaZZaaY@religion and donations @household things
jdcYVbYYV@religion and donations @religion and donations
gXaaYZabY@religion and donations @school and books
YfYcUbbYd@religion and donations @times and dates
YXYXafaaf@religion and donations @weather and sport results
hZWaXXZeb@religion and donations @wishing and planning
ZZZaagZZZ@religion and donations di
XXYYcfaZe@religion and donations dua
gXaaZZbbX@religion and donations guy
XXYgZaZae@religion and donations in
gVaZaaaaZ@religion and donations quy
YgYZcZZbY@religion and donations to
hXaZYabaY@religion and donations xay
eYUbbabYd@rent and housing #
jdXZWYYYb@rent and housing $
fZcdZYWVd@rent and housing .
gXaaZZabY@rent and housing @car fuel and parts
XXYYgeZYd@rent and housing @correcting
YfYZbdaZX@rent and housing @gifts and occasions
bcfcTZZaa@rent and housing @giving money
VfZYfYadY@rent and housing @hobbies and garden
UiZaYZaac@rent and housing @people and firms that pay
ZfZaZabbW@rent and housing @people one pays
ZgfaaYYaU@rent and housing @receiving money
YgZZdYaZZ@rent and housing @refunds and paybacks
hVaaZaaaY@rent and housing @savings and investments
cZaZhYZZW@rent and housing @selling and takings
hVZZabbbY@rent and housing @shops and brands
fUZcZZcZb@rent and housing @times and dates
gXZXfZabV@rent and housing @tools and materials
iUaZZaabY@rent and housing chia
TdYgTZYak@rent and housing co
iVZbZaabY@rent and housing dot
dccVbXZZb@rent and housing for
SkXdbbYaY@rent and housing from
gXaaYaaab@rent and housing fund
XYYYeZZag@rent and housing goes
hXaaYaaaY@rent and housing half
affeUWXYZ@rent and housing in
gXZZdZZaZ@rent and housing la
WhZYeZaaX@rent and housing money
ZVZaYbbbg@rent and housing o
gbZZXZaaa@rent and housing on
ViZfXYbaX@rent and housing out
hVaaZeaZX@rent and housing phong
XYYdUYdZk@rent and housing so
gWZZaaabZ@rent and housing t
XYaagaaaY@rent and housing thanh
iTZZhZaaW@rent and housing to
fWaZZacaZ@rent and housing voi
hXaZcZaaW@rent and housing white
ibWWbdYYa@repairs and services $
UYYahaddX@repairs and services @deleting
UYaaiaaaZ@repairs and services @drinks
efaaVaZZY@repairs and services @electronics
YgaZbZaaW@repairs and services @feelings and greetings
fUaadZaaY@repairs and services @games music and films
gZdcVYZZZ@repairs and services @health and units
jcZZUYZZa@repairs and services @household things
YVaalZbaX@repairs and services @meals and snacks
ZcZgZZaaW@repairs and services @rent and housing
RheaYbaaa@repairs and services @times and dates
YXaafaaaZ@repairs and services @transport
dVZZidZZV@repairs and services @wages and income
ceaZXaeZV@repairs and services a
agaaYYaaX@repairs and services and
ZZYZZabbf@repairs and services by
XgdYVbZZc@repairs and services for
gWZadYaaY@repairs and services gium
gYZaYZaaZ@repairs and services man
iaaZVaZZY@repairs and services may
dVdZebZZX@repairs and services my
YfbXWceZX@repairs and services on
aaXfaaZaY@repairs and services or
TXbakaabZ@repairs and services tien
abUeaYYZg@repairs and services to
iXZaYZaaY@repairs and services with
gaWabXXYe@savings and investments #
jiXXXXYXb@savings and investments $
TaZedYdWe@savings and investments @asking
agYddYZYU@savings and investments @buying
gXaaYaabY@savings and investments @family
WdYcgZYaY@savings and investments @feelings and greetings
gVdYZbeXX@savings and investments @giving money
hWbaZYbZY@savings and investments @groceries
UjZadZZZY@savings and investments @loans and debts
TkXdcYbZW@savings and investments @receiving money
VVaZXbbbl@savings and investments @repairs and services
kcZZXZZaV@savings and investments @savings and investments
XkYYdZZaX@savings and investments @wages and income
gWYYcYcdW@savings and investments @wishing and planning
YYaZgaabY@savings and investments dai
XiaaZaaaY@savings and investments distribution
XgZbZZaaY@savings and investments from
XgZZYcdaX@savings and investments in
ZaaaYZZhY@savings and investments it
hZZfVZZbW@savings and investments of
iVaZZabbX@savings and investments phong
ZZYcagZYZ@savings and investments ra
ZaaaYYZiX@savings and investments that
bXYYfZZad@savings and investments tien
icWaYdXYZ@school and books $
YdeUeXeXa@school and books @asking
afZZXZbbW@school and books @baby things
XfaaZaaaY@school and books @benefits and allowances
baiXeXaaU@school and books @buying
hYaaYaabX@school and books @clothes and shoes
iWYYYdeZW@school and books @correcting
aZYaaiZYY@school and books @deleting
gXZeZYabY@school and books @games music and films
iVcaYZabX@school and books @gifts and occasions
abgZcWZaW@school and books @groceries
fbaaYZabW@school and books @household things
ZgaaYZbbX@school and books @meals and snacks
abXbVZeZe@school and books @receiving money
UiZaYfaZX@school and books @refunds and paybacks
kacZaXYaU@school and books @school and books
VeeZXZaac@school and books @selling and takings
hVcZZaZbY@school and books @sports
fYaaZaaaY@school and books @subscriptions
beZVacbYb@school and books @times and dates
gVZWZacab@school and books @tools and materials
fUZZYebab@school and books @travel
XhdfVbZZU@school and books @wages and income
chaaWZZaX@school and books @work done for others
gYaaXabaX@school and books again
fcZZXXeaW@school and books and
gXbaYZZbY@school and books chung
bhZZXXZac@school and books cu
gZYaXZdbX@school and books cua
hbYYacZaU@school and books for
YfcZYZabY@school and books from
XYaYaaabg@school and books khi
gWaaZabbX@school and books ki
hWaaYabbX@school and books ky
cgaaWZbbW@school and books lop
gXZaZZaaa@school and books my
fYcaZZZaX@school and books nhung
cXaafbaZW@school and books nua
aYYXdYfZb@school and books of
hWaaZaaaY@school and books online
XXabfbbaY@school and books so
hWaYYZYad@school and books voi
XhbcYaYXa@selling and takings
YhWaYbZXd@selling and takings #
cjYWZWYZd@selling and takings $
bYbaXYYbh@selling and takings .
XacgdaWXY@selling and takings @asking
YgaaZZaaY@selling and takings @baby things
ZfaZZZabY@selling and takings @car fuel and parts
ahaZYZbbW@selling and takings @drinks
XiaaZZabX@selling and takings @electronics
YiZZbZZZX@selling and takings @family
aeZYgXaZW@selling and takings @games music and films
ZfdYXccaV@selling and takings @giving money
ZidaVeZZT@selling and takings @groceries
ZiaaXZaaX@selling and takings @household things
fUeYeYaaX@selling and takings @insurance taxes and fees
dcadVdaaU@selling and takings @meals and snacks
VjaaYZaaZ@selling and takings @people and firms that pay
beYdcaYaU@selling and takings @receiving money
hVXccYZaa@selling and takings @rent and housing
WiaaZZaaX@selling and takings @savings and investments
chbYXZaaW@selling and takings @selling and takings
VdhdXbcXY@selling and takings @times and dates
UmaaYZabW@selling and takings a
UfZZdYaaa@selling and takings at
VhaaZaaaY@selling and takings ban
TnbaYXbbW@selling and takings cai
WjaaZZaaX@selling and takings cu
WiaaaaabW@selling and takings dap
XdXYgeYYY@selling and takings it
SlZZYZabb@selling and takings my
XhaaZaabX@selling and takings old
XfZZeYZaY@selling and takings one
hZZYcXaaW@selling and takings out
WiZaZZaaY@selling and takings some
aYZZZgacY@selling and takings that
VgWXUfZZi@selling and takings the
WiaZZaaaY@selling and takings ve
ZaZZaZgaY@selling and takings vo
jZYZdZaaU@shops and brands #
leWXaZZZV@shops and brands $
QbdbeXWZk@shops and brands @asking
bfaYfYZZU@shops and brands @buying
ZaZaZgZZY@shops and brands @deleting
YeXhXdZaX@shops and brands @giving money
hWaaZZabY@shops and brands @groceries
fWaaaaaaY@shops and brands @household things
gXaaZaabY@shops and brands @meals and snacks
YfXfWbXaa@shops and brands @receiving money
PnZaXdaaY@shops and brands @refunds and paybacks
XjaYXdZaW@shops and brands @selling and takings
fWZaeZaaX@shops and brands @shops and brands
dagXcXYZY@shops and brands @times and dates
caYYYfaZZ@shops and brands @wishing and planning
gZaXYYbab@shops and brands and
bXZaYZbag@shops and brands at
UXaaYaabl@shops and brands do
jTaaZZabZ@shops and brands for
XYaahZabY@shops and brands la
ZYZZfcZaY@shops and brands one
fXaaZaabZ@shops and brands phien
iaYXeYaZY@sports #
hcZWXdYXa@sports $
hSccWaXXg@sports .
afaYZdXXb@sports @asking
hXaZbYaaX@sports @clothes and shoes
gXaaYabaY@sports @cosmetics and hair
gYabYaaZY@sports @deleting
hWaZXcaaY@sports @insurance taxes and fees
gXdYYcZaX@sports @rent and housing
iVaaYabbY@sports @sports
hWZaYZabb@sports @subscriptions
gWYZdXZfX@sports @times and dates
iXZaYZbaY@sports @tools and materials
WgaaYcaZY@sports @travel
XWaagcaaY@sports @wages and income
iVadYZabW@sports at
gWYdXcbaX@sports on
XZaZgabbY@sports thanh
WYaaiZaaY@sports to
gcXWUbfXc@subscriptions
iUYfYZYaa@subscriptions #
qeZZVcXYS@subscriptions $
jXZZUcZfW@subscriptions @correcting
eXZZYZYga@subscriptions @feelings and greetings
YhaaYaZbX@subscriptions @giving money
hWaZaaabX@subscriptions @insurance taxes and fees
WdYYdfdYW@subscriptions @refunds and paybacks
fYaaZZabX@subscriptions @sports
lWaaZaZaV@subscriptions @subscriptions
VfeedYXaW@subscriptions @wages and income
dYZZZZiYZ@subscriptions co
YaYZYamaW@subscriptions nay
egcZZXXXX@times and dates $
YUegaZcYZ@times and dates ?
fhXcWYaaU@times and dates @alcohol and going out
aVbgaZZZb@times and dates @asking
iWYZYebbW@times and dates @baby things
acbcXWWZf@times and dates @bills phone and internet
ZXhYacaWb@times and dates @buying
ZaTVkfbVc@times and dates @correcting
fTcecXZZZ@times and dates @cosmetics and hair
VabdaiXUc@times and dates @deleting
fUYgUbZad@times and dates @drinks
dXWXdbYZg@times and dates @friends and flatmates
iYchYUYZW@times and dates @groceries
caeYWYYZg@times and dates @hobbies and garden
hZVcVbcYa@times and dates @loans and debts
iWYdaYYZa@times and dates @meals and snacks
jTaZXcZaa@times and dates @medicine and doctors
fVeeXXYZb@times and dates @pets
VfYdcWdZY@times and dates @receiving money
SccdbebVa@times and dates @refunds and paybacks
hUXadaYYc@times and dates @rent and housing
XeXfeaZZV@times and dates @savings and investments
ebdaaZVXb@times and dates @school and books
beWhdaYZT@times and dates @shops and brands
YgXYWcaad@times and dates @sports
aZYYZZiYa@times and dates @subscriptions
eYedVaWbZ@times and dates @travel
gSdYcZYZe@times and dates a
aaYZZgYYb@times and dates added
XZdYXaaag@times and dates again
YZXjZZabY@times and dates against
XYYfXfXda@times and dates all
gadcUWdYW@times and dates an
XgaaYaeaW@times and dates as
YhWXaXZaf@times and dates at
TfYddYZYd@times and dates ban
hYZfXaZbW@times and dates be
ZVWXefdYd@times and dates bi
hWaZZaabY@times and dates binh
YZZYZabbh@times and dates bring
ZYYZiZaaZ@times and dates btw
XXfdeYZZX@times and dates bua
aecZbdbXU@times and dates cai
VXaWeZabi@times and dates chi
YgaZZaabX@times and dates chia
fXZZZZdbW@times and dates chung
bXhebVbXW@times and dates co
VgYeXZaab@times and dates cong
XZaZWbaai@times and dates crazy
ccZYYYgaX@times and dates cu
YWdbYYZZh@times and dates da
XgYcYYZac@times and dates dc
fSdYcdXZc@times and dates di
gXaZXYbYd@times and dates do
YeZXXZYbi@times and dates doi
ZjZaXZaaW@times and dates door
XfYfZZZbX@times and dates du
YYYfYZZYg@times and dates e
XYaZWZbbi@times and dates floor
XeZcaVfXb@times and dates for
XgZZXYaad@times and dates ghe
WWeVddheS@times and dates ghi
agbWXYYXg@times and dates gio
ZZXYYdaaf@times and dates gium
XYWgXYgfX@times and dates go
XgdaYaYbY@times and dates gom
jVaaXYaaa@times and dates hand
VfecXXZZb@times and dates he
XYXjZZZab@times and dates het
XYYcYZaai@times and dates hoi
WVZYZbaal@times and dates hop
YYaZgaZbZ@times and dates huong
YZaZZaYah@times and dates im
bbedUdZWa@times and dates in
YZZaYZZZi@times and dates keu
ZZWhZZWag@times and dates ko
ddVgdZYZU@times and dates lai
aaVeYdgXY@times and dates lam
fUcfYXbZa@times and dates me
ZbWWfddXa@times and dates moi
XYZZkZaaY@times and dates muc
WWXaWZeal@times and dates nam
UbebXYeZb@times and dates nay
cXYZfcXaa@times and dates nen
XZZgZZZad@times and dates ngon
bedfXXYaV@times and dates ni
WTWZXaeap@times and dates nua
iXYZXZZad@times and dates o
acYWXZYak@times and dates old
adTeaVeba@times and dates on
VbcZjiaUS@times and dates one
ZZhWeXYZb@times and dates out
VUaZXabbn@times and dates phai
VWfXYZabi@times and dates phong
fWYYcabbZ@times and dates phu
YYgXdcYZZ@times and dates put
UZjjTXXYe@times and dates qua
aWbXYYXfi@times and dates ra
WjZeYaZaW@times and dates rate
ZZZcbZWag@times and dates roi
aXbekdXXS@times and dates so
XXYYaaeag@times and dates starts
gXYXdYgZX@times and dates sua
bWhefYVYW@times and dates t
gWXeYZZZc@times and dates than
XXZYiZaad@times and dates thanh
YYhXXcZYf@times and dates that
ZcaagXZaX@times and dates the
ZfXXYbZZh@times and dates thu
ZZXfbZdaX@times and dates tien
cVgYebZWa@times and dates time
ZUehcUXad@times and dates to
dYXZZZZag@times and dates too
XYXiZZZbb@times and dates trieu
ZeXYVXdai@times and dates truoc
YZZYYZbah@times and dates viet
cYajXYbZW@times and dates voi
gXaaYZabZ@times and dates w
eXgeZeWWU@tools and materials $
agcZXcYZY@tools and materials @alcohol and going out
VcfZddWZY@tools and materials @asking
XXaadcXYf@tools and materials @buying
ZVeYhaYdX@tools and materials @car fuel and parts
gXdZfYYZX@tools and materials @correcting
fcVZVaXiY@tools and materials @deleting
TXdehdXWc@tools and materials @gifts and occasions
aeaaUdbYa@tools and materials @health and units
bUaZddZXf@tools and materials @household things
YWXYgcbYg@tools and materials @insurance taxes and fees
cacXbXfXX@tools and materials @loans and debts
XYaYebYXg@tools and materials @meals and snacks
ZfcZXcZZY@tools and materials @repairs and services
YbZbgZYYZ@tools and materials @savings and investments
ZVadeeYXb@tools and materials @school and books
ZdbZZebVZ@tools and materials @times and dates
feaWVbcbW@tools and materials @tools and materials
UfZaXXaai@tools and materials a
bgaaWabbW@tools and materials be
acbZWZYhY@tools and materials da
dZZZXYZga@tools and materials de
dXYZYgZYc@tools and materials di
ZaXaZcYga@tools and materials ghi
gWZZbZdZY@tools and materials lai
hXfZWbYZX@tools and materials moi
XeYYYYaaf@tools and materials nua
hVYZcabbZ@tools and materials phu
aYZaYZbaf@tools and materials the
ZYgaZZaaZ@tools and materials tren
iTYYVYbbi@transport #
iaWXedZXX@transport $
cbcfWdUVb@transport .
gWZeYZaaX@transport @car fuel and parts
fXZaYeZZY@transport @deleting
gYaaXZbaY@transport @feelings and greetings
YiZZXZbbW@transport @meals and snacks
iZZZWfaaU@transport @places
jWaZYabbW@transport @rent and housing
fYYXeXZaa@transport @selling and takings
hWabYaabX@transport @travel
iZaZXdaYW@transport di
fUYZeYaZd@transport for
WXaaXYbZm@transport leaves
fXbbYZbaY@transport set
bWZZVbaai@transport so
hWabZYabY@transport there
hWYYeXYZd@transport to
cWcfYZZaY@transport tu
iWaaXabbX@transport ve
fYaaXabbX@transport went
iXabXZbbY@transport with
iZbXTcZZc@travel #
jeZXWbYYZ@travel $
bZebYUhVa@travel .
aTafdaWfY@travel @asking
YceVbgZWY@travel @buying
YWYehYXYe@travel @correcting
YYfXeXdXa@travel @feelings and greetings
ZgaaZZbbW@travel @gifts and occasions
YchcXZZaW@travel @groceries
gYaaYZaaY@travel @meals and snacks
XfYaYYZZf@travel @people and firms that pay
gaaYbYZaX@travel @places
ZfecWZbZV@travel @receiving money
ajZaWcZYX@travel @refunds and paybacks
cXYaZaZaf@travel @subscriptions
bXeeUdXXd@travel @travel
VhgaXZaaX@travel @wages and income
ZcZWedadV@travel @wishing and planning
gYaaZaaaX@travel a
YhZZZYeZX@travel biet
XZXcZgaeW@travel co
jVZZZabbX@travel for
XZfYXbWgc@travel ghi
iYZaYZaaY@travel in
WYZaZZZZk@travel lands
iWbbYZbbV@travel ly
fVZabZZac@travel moi
jWZaZabaX@travel on
YZaagYaaZ@travel one
WWZZifYdW@travel phai
hZaZYYabY@travel ve
cZYfYYWZd@travel voi
XfbaZcYYY@wages and income
cgdZXeYZS@wages and income #
akYWZZXYc@wages and income $
VbbacZbbZ@wages and income .
SdbeeVbaa@wages and income @asking
hVZZcYaaZ@wages and income @baby things
WfZZcXZZc@wages and income @bills phone and internet
UdYbccZZc@wages and income @car fuel and parts
ZZXXhdeXW@wages and income @correcting
XXbaWmZYZ@wages and income @deleting
kTdbVeYXa@wages and income @family
YhZZXbaeW@wages and income @feelings and greetings
WddXXmZYT@wages and income @giving money
dgXZTbdaY@wages and income @groceries
hbYeWbZYW@wages and income @health and units
VYXfdXaaf@wages and income @hobbies and garden
bgaaYXbaY@wages and income @household things
bgYXWYZae@wages and income @insurance taxes and fees
UkaaWYbbZ@wages and income @meals and snacks
lZZZYXaaW@wages and income @people one pays
ZedcacYYV@wages and income @refunds and paybacks
ViaaYZbaY@wages and income @repairs and services
ZgZZaZaaZ@wages and income @savings and investments
bWXfVbZZg@wages and income @school and books
WdaZYZfbY@wages and income @selling and takings
WgZaaZaaZ@wages and income @shops and brands
PidaabaYb@wages and income @times and dates
UaadXjdYW@wages and income @tools and materials
TddXcddZW@wages and income @wages and income
UYacbccdZ@wages and income @weather and sport results
XZbbdYXXh@wages and income @wishing and planning
XZdfYYcaY@wages and income and
fXZZZZZad@wages and income anna
XhZZYabaa@wages and income binh
YYZaZgaaa@wages and income bounced
WVZZXlZgX@wages and income cai
XabZfZabY@wages and income cong
ToZZUaacX@wages and income cua
cZYgWfYYY@wages and income di
dgecTZYaW@wages and income for
SggZYdbYV@wages and income from
XibYYabbX@wages and income giai
WhZadYaaY@wages and income her
gYZaZZaaZ@wages and income huy
WffbUacYZ@wages and income in
gcYbbYaYW@wages and income it
ajZZWZZaY@wages and income jar
qTaZWYZbX@wages and income kho
YVaZkZabY@wages and income la
YXaYYbZbj@wages and income len
ThhXbaaYX@wages and income me
YZXhZaabZ@wages and income minus
hTZZXYZai@wages and income my
RlaWgYaaW@wages and income nay
jVaaYZbbY@wages and income nhan
ZgXYbZYbb@wages and income of
iWZaZYabZ@wages and income off
YWhdXZdZY@wages and income only
VieZWcaYX@wages and income out
hWYZXjbYW@wages and income ra
TlYYacZZZ@wages and income roi
hWYZYZaZe@wages and income sam
UdeYgZabW@wages and income t
cZZbaaXXg@wages and income the
XhZZYabaZ@wages and income their
bfZZYcZaX@wages and income tien
bYfdjWXYT@wages and income to
fWZaZZaZd@wages and income tom
WfgbbXXZY@wages and income tu
ZWZYgYbZe@wages and income vao
WjaaXZabY@wages and income ve
ZWZgZagaW@wages and income voi
VhYeZZaaZ@wages and income xe
abccWWYZg@weather and sport results #
aaYaXZZZi@weather and sport results @deleting
gWaadZbaV@weather and sport results @drinks
dVZYeYYXh@weather and sport results @feelings and greetings
XfXcccZZZ@weather and sport results @games music and films
cVYgXdbaY@weather and sport results @gifts and occasions
hWZZXaZac@weather and sport results @household things
fVaZZZaZd@weather and sport results @pets
bdYXYZZag@weather and sport results @places
bceYZbcYU@weather and sport results @receiving money
gcaZYYbaW@weather and sport results @school and books
ddadTZZWe@weather and sport results @times and dates
dhYbXXZZZ@weather and sport results @weather and sport results
ZaaaYZaZf@weather and sport results again
gWaZYeZaY@weather and sport results bai
gcYXYYfaW@weather and sport results co
XhaZZabbW@weather and sport results do
fXYZYaZaf@weather and sport results for
YZaaZZaag@weather and sport results hoai
XYdWXeYai@weather and sport results la
XYaYaZZak@weather and sport results nhu
fZaaYZabY@weather and sport results of
YYZaYgaac@weather and sport results one
gWYYcabbY@weather and sport results phu
ccgVXbZXa@weather and sport results roi
YeVXbjYZb@weather and sport results the
VUabZacdg@wishing and planning
ZeYYbZWXi@wishing and planning #
faUccTVai@wishing and planning $
SUgiVZXgc@wishing and planning .
ZZfZZZbZZ@wishing and planning ?
TRdZXbfeg@wishing and planning @asking
gXdXXYfaW@wishing and planning @bills phone and internet
KZYYXfaas@wishing and planning @buying
afcXWbYZc@wishing and planning @clothes and shoes
aXbfeaYYW@wishing and planning @cosmetics and hair
bTXfbYacc@wishing and planning @deleting
eXaZWYabg@wishing and planning @drinks
ZggVVZWcd@wishing and planning @family
eYVcUagcZ@wishing and planning @feelings and greetings
YVfaXYaah@wishing and planning @gifts and occasions
TVbbVcbbm@wishing and planning @giving money
aYbcZaVcc@wishing and planning @groceries
fYWecWbXb@wishing and planning @health and units
jWaaYZaaZ@wishing and planning @household things
aeYYVgYZc@wishing and planning @insurance taxes and fees
gXZZXdZaZ@wishing and planning @medicine and doctors
aacXXYgZb@wishing and planning @people and firms that pay
XbcbUcdUh@wishing and planning @receiving money
XYaafYfZX@wishing and planning @repairs and services
WYZYYZZej@wishing and planning @savings and investments
baYYYYaaf@wishing and planning @school and books
YQbfVadbg@wishing and planning @times and dates
YfXiXXaaY@wishing and planning @transport
cWadYYYZg@wishing and planning @travel
ZbSZYbdah@wishing and planning @wages and income
TaYgbcbYc@wishing and planning @weather and sport results
ZaWfdUZgY@wishing and planning @wishing and planning
ScZXWbfYl@wishing and planning a
VXbbYYaZm@wishing and planning about
hYaaaYbZX@wishing and planning again
aaaaZYZhY@wishing and planning anymore
VSWXqbZZf@wishing and planning be
eadaWgbWU@wishing and planning cai
YZXXUeadh@wishing and planning co
WXZWYcYhh@wishing and planning di
fXaZZZZeY@wishing and planning do
YdYXeYceV@wishing and planning dung
VXaaYYabl@wishing and planning for
bcaWbVfhU@wishing and planning ghi
WXZhWZbaf@wishing and planning gium
YfZZZeaYY@wishing and planning happened
cZcXaZgZW@wishing and planning ky
ZXZcfYeZX@wishing and planning la
bWcYZiXXc@wishing and planning lay
XcXYZXfZg@wishing and planning me
YZZaZXZmX@wishing and planning mind
YcXYXcgYd@wishing and planning my
XWdZXZZaj@wishing and planning on
WXbaYaaaj@wishing and planning phai
bXZaiYZaX@wishing and planning read
XZablYZaX@wishing and planning say
YaZbYZaag@wishing and planning t
ZZlYZZZaX@wishing and planning ta
ZZYZaaaag@wishing and planning thay
dYaUcdZZc@wishing and planning the
YUbZaZZgf@wishing and planning to
XYXjZZZab@wishing and planning trieu
YaaZkZYYY@wishing and planning vao
YYZaZaZag@wishing and planning xiu
ZgabZZaXZ@work done for others
bjXXaYYbZ@work done for others #
elVWZbXZY@work done for others $
XgaXbXdWd@work done for others .
VWffdcUXd@work done for others @asking
aZZaafZaY@work done for others @correcting
ZgZcZYaaX@work done for others @games music and films
YgabZaaZX@work done for others @gifts and occasions
agaZYaabW@work done for others @places
TjbdXbbZV@work done for others @receiving money
WfaaZaaaZ@work done for others @sports
WficUXXZd@work done for others @times and dates
VgdeVdYaV@work done for others @wages and income
baeXgXYZa@work done for others @wishing and planning
WhgWaeXZU@work done for others @work done for others
WiaaYZabY@work done for others a
XjdXVXbZc@work done for others for
YegYZaZaX@work done for others from
YeYZaafaX@work done for others here
XcgbYZcaW@work done for others in
YXYXZZiZf@work done for others me
ZcagdYYZW@work done for others money
XgbXWZZbe@work done for others on
YWZgdaaaY@work done for others so
gXZaZaaaZ@work done for others subs
bdbXgYZaV@work done for others the
XhaaZaabY@work done for others two
gdYVbTYWj^ #
tfbSYUUUc^ $
YYYYYYYYp^ .
hcYaeWWbX^ @alcohol and going out
XWggVWfZa^ @asking
icYYZXXYd^ @baby things
WpZbZZZZU^ @benefits and allowances
kXcbYYXYa^ @bills phone and internet
kaXZVWdYb^ @buying
kYbbYVXYb^ @car fuel and parts
kbZZbUZZZ^ @clothes and shoes
XUWXmYYhb^ @correcting
maWXdZYYX^ @cosmetics and hair
WUYWamZkV^ @deleting
mbaXZUYZa^ @drinks
kZaXbYWXb^ @electronics
ZiXYYXZae^ @family
bWXYaYXZp^ @feelings and greetings
YjXXWXcXg^ @friends and flatmates
gafcZTZVb^ @games music and films
icaXaZYXZ^ @gifts and occasions
kTZcZcYYY^ @giving money
icYcaVXXa^ @groceries
daVYdVYbh^ @health and units
ieXfaXWWW^ @hobbies and garden
kaXYXaYYc^ @household things
kfZUYYZZY^ @insurance taxes and fees
hfaZTXaWc^ @loans and debts
lYYbbXYYY^ @meals and snacks
jZbcXXXXb^ @medicine and doctors
YidXXXYXf^ @people and firms that pay
gYYXdXZXg^ @people one pays
hbbaZYVWd^ @pets
dfWaYWaXg^ @places
ZjadXZXZY^ @receiving money
feXYWXWjW^ @refunds and paybacks
jaXaZUXcb^ @religion and donations
kbXXaYYYd^ @rent and housing
hfZVeVaYW^ @repairs and services
jeZZVWYWf^ @savings and investments
iaZYaXYYc^ @school and books
UlXeWbZXa^ @selling and takings
hhaZaVYYV^ @shops and brands
kXWZeXYYZ^ @sports
kcXYZZeVW^ @subscriptions
bbefXVWXf^ @times and dates
lZaaVUZYe^ @transport
hXZYWabac^ @travel
XjZbYdXYZ^ @wages and income
cfWbXZWXh^ @weather and sport results
WWXZXUcgm^ @wishing and planning
XiccYZZXX^ @work done for others
fZWXgUWfb^ a
YZZZZZZlY^ abort
iWaaYabbX^ accountant
UWZZkXZjX^ actually
efUedUUWg^ add
hXaaZZZaY^ adobe
XgZZZZaaZ^ affiliate
bcYceYaaU^ after
aXZZfXYiX^ ah
cWhfXWdXX^ ai
bgaaYYaZX^ airport
WWaaXZZZo^ alarm
daYZfYZaX^ album
hWaaYZaaY^ aldi
WaqaVdYYU^ all
iWZZZabbY^ allotment
ZaZYZaZZj^ alo
lXaaXYaaX^ also
ZYZhWZdYa^ am
ZZaafaZZZ^ amount
XfZZYcaaY^ amy
oWaZWXacW^ an
jUffXbYYU^ and
dgYZYZaaX^ ang
ajXYVdYZb^ anh
afYYXYZah^ anna
ZYhaYacaX^ any
ZZmVZaZaY^ anything
kTYccUZYf^ ao
abbVWVkVg^ app
XXZhWXeYf^ are
XfZdZZaaY^ army
hWYZdYbaX^ at
WhZZZabbX^ aunt
iVYYeYfYX^ auto
ZYYjZaZbY^ average
ZaYfaaZaY^ avg
XYXZgXYee^ ay
ahXYXXaZe^ b
ViaXaVXdg^ ba
eaebUXYdZ^ baby
WiZaYabbY^ babysat
jWaaXZbaX^ babysitter
WhZdYaZaY^ babysitting
WgYVbegWY^ bac
kWYaYZaaY^ bach
cYXXXXXig^ back
gXaaZaaaZ^ backpack
gXaaYZaaY^ bacon
hYaaZaaaX^ bagel
YgYiYZXYZ^ balance
ZZYXcXkdX^ bam
VqUcWXcYb^ ban
fWZZYZZaf^ bang
jbYYdUZZZ^ banh
fceYbaYZU^ bank
dgUlSVaYb^ bao
gXaaZZaaY^ bap
YdWWcWgWi^ bat
hXaaYaaaY^ bath
fVYdbXXXg^ bay
fYaaYZaaZ^ bbq
XYWlZZaaY^ bc
ZgaaYZaaY^ bday
beXXTeYYi^ be
fYaaZaaaY^ beans
kXZaaYaZX^ beer
XgWXccYXf^ ben
XYaaYaaZh^ bench
XkaaYZZZY^ benefits
hVZaeYaZY^ bep
gdXXXYaab^ bet
fcZYYaaaX^ bh
oSYZSbYYi^ bi
jSZZYXaag^ bia
faaaXZaaX^ bida
YZaYWYabk^ bien
oQXkXYYaV^ bieu
YaahaZYaX^ biggest
gZYYccZZW^ bike
iYaaXZabX^ bill
WZhYZZYZe^ bills
kVYceWaZW^ bim
dgYaWfaXW^ bin
ibZZYYaZX^ bingo
aVZeWeZaf^ binh
cjYZWYbbX^ birthday
YYYZbZbag^ biscuit
iXYZYZZZd^ black
ZZZaaZZZg^ bless
WgYhXZZaZ^ bn
XeTVWkYha^ bo
hYaaYZaaY^ boba
icZZWZabX^ boc
kWYZVXaaf^ boi
iWaaWabbX^ boiler
jWZaYYabY^ bom
WhaaYaaaY^ bond
hTaZceaaV^ bong
UhYYdXZYg^ bonus
hXabZZabX^ booked
XiYYWZaae^ booking
hWZcYZabY^ booth
SnZaZZaaW^ borrowed
hUWWcTjWh^ bot
agaaYZaaX^ bottle
sQZbXYbbV^ bought
iaZXdYaaW^ bread
cYXgYeZaX^ breakdown
fYaZXYaac^ breakfast
WgYYcZaZa^ brewery
YXgXeZZZa^ bring
ZXaagaaaY^ brisket
hXaaZZaaY^ broadband
hWaaZaaaY^ brunch
bXYWdYYZk^ btc
nUaZXYabX^ bu
bZecacVWb^ bua
hYaaYYaaZ^ bubble
XgaaaZaaY^ bucket
qSYacVaaW^ bun
fVaaeZaaX^ buoi
XeYZZYZYi^ buon
fXaadZaaX^ burger
YfaaZaaZZ^ bursary
iYXXbXZZe^ bus
afZZZZaaY^ busking
XXaaYaaah^ bust
iVaZWgZbX^ but
gWaabaaaX^ butter
jXYaXXabb^ buy
kXaaYZabV^ buying
iXaaZYbaY^ by
XZYZYfZYh^ bye
maZcXWYYY^ ca
VfqXWYYaX^ cac
XYXYXYvXX^ cach
egZZeWZYV^ cafe
OXaWkibSh^ cai
WWXYiYXXo^ call
hdbWTWXVl^ cam
gYZaYaaaY^ campsite
VZYUdakUh^ can
VYXZXdYnb^ cancel
hVaacYbbX^ candles
iVZZXZaZe^ canh
gYaaYaaaX^ canteen
gXaaZaZaY^ canva
fgYXWXfZY^ cao
ZXYYnXaYa^ cap
fbZZZaaaY^ caravan
gfXfVXZZW^ cash
TmYZceZWX^ cashback
hgXYXYZZY^ cat
YZgXYeZaY^ catering
deZYWYYYg^ cau
cdXXeWYYg^ cay
mWaaWYaaY^ cf
gWaaZZaaZ^ chai
fYZaZaaaZ^ chainsaw
XjaaYaZaX^ cham
ffZaVWZYc^ chan
eUZajXVWg^ change
lXZZVYYgW^ changed
fUXYbdYXh^ chao
YYaZZaaah^ chapter
aYaafZaaY^ charger
gYaaZZbaY^ charity
dXZZZhZaX^ chatgpt
ZebbUZWZh^ chau
hhXWdYXXX^ chay
heaZWZaaV^ che
XZZZZZZYl^ cheers
hXaaZZaaX^ cheese
gYaZYZaaZ^ chemist
bgZZYZaaX^ chess
ZfagYQfYZ^ chi
nVYXVYcZd^ chia
afZaXeaaV^ chich
hWaZbZaaX^ chicken
dgYaXZaaX^ child
mWaaWZbaX^ childcare
bZZYkXXYb^ chinh
jUaaYaaaY^ chipped
hWaaYZbbZ^ chips
gaZZYZaaY^ choir
WjZcXXYZd^ chong
XcZZYZZZh^ chopper
ZkZYXYZYd^ chot
cddgXXZZV^ christmas
ahXbTXdYe^ chu
PTVXgXcho^ chua
cWZYXZaaj^ chuc
cdWXWYgac^ chung
kWZbYYaaX^ chuoc
jXaaYZaZY^ chuot
agXXWViZc^ chup
hYZaZaaaX^ church
hTUdiUXYf^ chuyen
eWYaWZabf^ cinema
jZdYbWZaW^ ck
XeaaXZZZf^ class
VkaaYZabY^ cleaned
jVZaYZabY^ cleaners
ZZXYZmaZY^ clear
cfXaWXZZf^ client
gYaaYZaaZ^ climbing
YXZZZZZic^ close
cgaZYZaZX^ closed
fWZaYZaad^ clothes
XjdWUXlVY^ co
gZaaYZaaY^ coach
XgZaZZabZ^ coached
hXZfYZaZX^ coal
iXZaYabaX^ coat
kcYZYbZZV^ coc
hdYYZVZZc^ coffee
YdnZVWWZa^ coi
WiaaZaaaX^ coin
gYaaYZbbY^ cold
fYaaZZZbZ^ collection
mQYbadZYZ^ com
gWaZZaaaZ^ commissary
VkYgcYXYV^ commission
ZZWjZaZbZ^ compare
gaYZbaaaW^ concert
hYabYZaZY^ conference
YeVgcWXYe^ cong
fYaaYZaaZ^ congestion
ZZZZZaYZi^ connect
XYaaXaZaj^ convert
gYZaYaaaZ^ copay
TXabpYaZX^ correct
WWaalaaZY^ correction
jWYhXYabW^ cost
hXZaYabbW^ costa
gXaaZaaaY^ costco
fXaaZaaaZ^ cough
WXbbfeZYX^ could
gdYaXZaaX^ council
hWaaYZaaZ^ county
XfaaZZbbY^ covered
hXaaYZaaZ^ coworking
YXaahZaaY^ creatine
hZZZYZaaX^ credit
iWaaYZaaX^ crew
gYaaZZaaZ^ cricket
gYaaYZaaY^ croissant
ZYaaYhaZZ^ cross
WjYZdXabX^ cty
aeaaZYXfX^ cu
oUZZYZaaW^ cung
ZcZYfeZZV^ cuoc
abVfVVZaj^ cuoi
gXaaZaabY^ curry
bgaaXZbaW^ curtains
ZcYYXbZZg^ customer
WgZYXdZZd^ cut
aXYZYZjYd^ cuu
daldRaXTb^ da
ViZadYaZY^ dad
haeXXUXgY^ dai
kVZeXVYZd^ dam
ghYYaYXYa^ dan
bXYWVWbgj^ dang
ifkaSUcXS^ danh
gVefWYXZa^ dao
gYXYVXXal^ dat
hXaaYZbbZ^ date
hYbaXbVWf^ dau
XhZZXYZaf^ dave
ckVbTZfZW^ day
gXZZYabab^ daycare
XjaaXZZbY^ dc
hXZZaaZbX^ dca
hXVYcaYjV^ de
YYYYYZZZm^ deadline
XYXaXqaXY^ del
PUXaXwaXd^ delete
WaZaYabbg^ delivered
XgZaYabaY^ deliveries
ZaYZWjaaa^ delte
UZgWebYXf^ dem
jUYbfdYYU^ den
ZYXZZYaak^ dentist
gUXYVjYiV^ dep
dfZaVZbbY^ deposit
hiXeTUWWe^ di
ZWaZZZaah^ dia
YiXYVYYah^ dich
PjmiUVVaZ^ did
VeZZXaaaf^ diem
gZYdTXZag^ dien
hcYZZZaZW^ diesel
WUZYeZYZn^ dinh
fZYYbXaae^ dinner
XfaaZaaaZ^ disability
ZZiYZZZaZ^ display
ZaYaZYZiZ^ disregard
UmZaYabaW^ dividend
UdheXZaaW^ dividends
XgaaYaaaY^ dj
jXYZWTgcZ^ do
ZbZZWdZZf^ doan
WeXkXYbbY^ doanh
XWjYVXWak^ doc
XYXcYYoYY^ does
gfWabWYZa^ dog
caUVjTZah^ doi
gYZaXZZZc^ dollar
dXaagZYaY^ domain
ZeaVZhVUg^ don
XlXedXZYV^ donate
kWZZYZaaY^ donated
pVeXcWaYU^ dong
YVVUUdamj^ dont
gWaaYaaaZ^ dorm
ZcYZfdYZX^ double
XgaaYZaac^ drew
jVabXZabZ^ driver
WdXZWgZgX^ drop
iZaaYZaaW^ dropped
iaaaYYaaX^ dry
YWnYZYabZ^ ds
WeXeZYYhX^ dt
cbYXUWfZi^ du
pShXYZYdS^ dua
YfbaYaaaX^ dude
XYSSUaapl^ dung
YnZXWYYZc^ duoc
acaYWYaYj^ duong
bbTaYYZeh^ e
gYaaYaaaZ^ ear
PWbbwXaYW^ edit
iWdZYZaaX^ editor
ZfYXYZZZf^ eggs
ZZZacYZhY^ eh
kWYYWZaad^ electricity
iXaaYZaaY^ emergency
YYZdYYYjY^ end
jYaaWYbbY^ ended
iXaaYZbbX^ english
lXZbYYaZY^ enter
YakZYYZZY^ entries
mZabVXaYZ^ entry
UXYbYraXY^ erase
cfaZYaaaX^ etf
dfZZXZaaX^ etsy
XZlXaZZbY^ every
YXrXYaZZW^ everything
VgZaZZZae^ ex
ZdYZWZZZi^ exam
mWXfWYZZY^ expense
UgfgXYYZX^ expenses
ZaYXZZlYY^ explain
YZYaZZbYj^ export
VkZcXZaaY^ extra
hYZaZYaaY^ eye
gYaaYZaaZ^ eyebrows
gWeZYaaaY^ farrier
gXaaZZaaZ^ felt
bYXafXZad^ ferry
dYfZaYbaY^ festival
fWaadZaaX^ filled
ZXhZYaaaZ^ filter
gXZZYZZZe^ finally
XXmZXYYab^ find
fXabZZaaY^ fine
jYZaYZaaY^ firewood
ffXYdWaYY^ first
hbZZYYabY^ fish
WeZajXZYX^ fix
cgaaWZaZW^ fixed
fYaaZZaaY^ flask
XgaaaaaaY^ flatmate
XfaaZaabY^ flatmates
cXYZXZZZk^ flight
bXYZZaZbf^ flights
iVaaWfbaW^ flowers
YhaaZaaaX^ focus
abfeXVYYd^ food
iXaaYZbaY^ football
YaYZYbYlX^ forget
cXaagZaZY^ formula
VjZZXbaZc^ found
afZZYaabY^ four
XcYZYYabg^ free
WiYeYZZaY^ freelance
YhYbeXaaV^ friday
fUedcYZZW^ fuel
ciaZXZZaX^ full
bfYZVYaae^ funeral
kXZZVYbac^ ga
eWZZXkaYX^ gach
iXZaYZbaY^ game
gUhYZZaaX^ games
iXaaYZaaY^ gang
lTYcVXaae^ gao
XheYcYZZW^ garage
XgaZZaaaZ^ gardening
hbdbXXZZX^ gas
ZXaaYZaah^ gate
qUYZVWaab^ gave
hXaaYZaaX^ gel
UaXYXnXfa^ get
mYZZWdaZU^ ghe
mdWVcajTR^ ghi
YhWVWXXZo^ gia
SeYXUYaar^ giai
fSXXeYYai^ giam
ccpVVVYXb^ giao
fjZZTYaaV^ giat
iQYZgZaab^ giay
akZaWYaaW^ gift
fbZZYZabY^ gig
ZZjZYYaaZ^ gimme
nTWaWWfYc^ gio
XWaaYZZZn^ gioi
dXZaYYYag^ giong
XkZZZaaaX^ giu
aaYWYYsWW^ giup
WVggVdgYU^ give
hWaaYZbbY^ glasses
bZbSaiicP^ go
ZZZaZZZZg^ god
jVVXbVdXi^ goi
iaZaWZbaY^ golf
YYaZZZbag^ gonna
ZeYYYYYXk^ good
oNXWfdWZd^ gop
ggWYTVbZe^ got
egYgXWaaU^ grab
kVaaYZaaY^ grabbed
XgZZYYaac^ gran
WfZXXZaai^ grandma
XfaZYaaaa^ grandpa
gWaaZaaaY^ grandsons
YaYgaaZaY^ graph
gVYeZXZZd^ groceries
YXYfeZZaZ^ gross
VbZZeYZZg^ group
uLYaaZfaT^ gui
aYZZZZkZY^ guide
jWZaZZabX^ guitar
YXaaZaaag^ guy
fZYYaXaZe^ gym
gXaZZYafX^ h
kdYaVXYaY^ had
YXaZZZYYm^ haha
XgaWdfZXY^ hai
oVZZYXaaX^ hair
iVXZdXZZc^ haircut
feYZVXZad^ half
gWaaZbbbY^ hall
bfZYUYXZk^ han
TkXYfVYgY^ hang
dXYYZZZag^ happy
gWaaZZaaZ^ hard
YYYeYYZZi^ has
ZfWbbeXYa^ hat
VXihXXYab^ have
eaXWfXXYe^ hay
WYXaXcYYn^ he
faZZUZaae^ headphones
fZZaYaaaY^ headshots
hXaaYZaaZ^ hearing
fXfYYaaaY^ heating
XgaaYabaX^ hedge
gXXZYXdYh^ hello
YZXXZZpYX^ help
ZgaaYZaaX^ helped
dVZZXYZak^ hen
gWWcYWYXl^ het
iVccVWcWe^ hey
hYYYXYcYf^ hi
YfmXXYYZW^ hien
ZYZZZZZYj^ hihi
ZZjYZaYZZ^ history
bZZaYZZZg^ hit
YZZZZZaZh^ hive
ZZZZYZZfd^ hmm
cdffWXXXZ^ hnay
ZgddcZWVW^ hoa
blYZVgZWV^ hoan
ifXYcWYZX^ hoc
WfaZgbZbT^ hoi
YYZZZYZnX^ hold
bgYaYabbW^ holiday
gaecVWVZc^ hom
agYZZdZaX^ homestay
XgaZYaabZ^ honey
fVVVeeXlT^ hong
fbYXVWYZm^ hop
agZaYZaaY^ hospital
iXaaYZaaZ^ hostel
diZZXZaaV^ hot
ddXdVXYZe^ house
VVUlVXlae^ how
VeZYXZZaj^ hpg
YZmYZZYaX^ hqua
gUWfbcgXU^ hu
iYWdWYZZe^ hui
TmZZWYZYh^ hung
bXYXXZnZY^ huong
dYZZXYZah^ hut
QdUWSmWra^ huy
XYZaYaaai^ huyet
ffQRddWah^ i
mVZZYcaaW^ ice
gXaaZYZaZ^ icloud
YXYaWdYdh^ id
WWXXXagal^ if
ZZZZZXZiZ^ ignore
TUXXWZlWq^ im
pUccSVcYZ^ in
gfceSXXaX^ income
hYaaYaaaY^ inner
ZaYZZZkZY^ instructions
bgXYXaZZd^ insurance
ZjaZZZaaV^ interest
iVYZbWZZe^ internet
bWZaXZaah^ interview
TgXZdYZZh^ invoice
fVaaXZaae^ iphone
TWhdTUmYe^ is
eVXZjVXWi^ it
TUXWmfWai^ its
jVYadZbbU^ ive
hXaaYaaaZ^ jars
gaZZbZaZW^ jeans
agZZXcaaX^ jo
VVWfefXZf^ job
XhZaYaaaZ^ jury
mQeXebYYX^ just
WYXXbechY^ k
faZZceZYU^ karaoke
VdhWWUWje^ ke
gXaaYZaaZ^ kebab
YXYZXYYgi^ keep
kTYZeWaZb^ kem
jdYZXXaaW^ keo
aVXWXZfZn^ ket
fXaaZZaaZ^ kettle
XgZYXYZag^ kevin
jXZaYZaaY^ key
ZibXYZZVf^ khach
jUYYXXabe^ kham
haYZbWXXf^ khan
jXZaYaabX^ khau
eYZZYZZag^ kho
nRYbYeWYb^ khoa
icYceVYdS^ khoan
YYYZYYXsX^ khoi
OVUUigVog^ khong
jWXXdXZeX^ kids
ViidWZYaT^ kiem
XcZZXkZZY^ kill
YYZYfZZgY^ kindly
iWYaeZZaW^ kinh
hYaaYZaaY^ knee
RTUUjefnW^ ko
hXaaYZaaY^ kota
eVdZZZYad^ ky
ZXZamYYZX^ la
iXZaYZbaZ^ ladder
YfZaYZbbZ^ lady
bmVeSXWYf^ lai
dgTYYYjXX^ lam
ckhXTUdYX^ lan
WmYXVXZgZ^ lanh
XjZZXXaZd^ lap
lSaacbaaU^ laptop
iXZaYZaaY^ laser
hXaaYZaaZ^ lashes
ZYfZdbUVf^ last
VXeYVXXlh^ lat
lbYYVWYYe^ lau
hXaaXZaaY^ lawyer
jbbYdbXYS^ lay
keaZWYZaV^ le
YYZZYYZoX^ leave
WhaaZZaaY^ lee
fZYfYZZaX^ left
fYZaZabaZ^ lego
efaaWZabV^ len
gWaaZaaaY^ lens
nYYYXZabV^ lent
ZdYZXaZZh^ leo
XgZZXZaae^ lesson
eWiWWVXkX^ let
XYYYdYXgf^ lets
dXaZYaZZf^ level
eaXZedaaT^ li
ZgZaYZaaY^ library
YYmXaZYaX^ lich
iXaaYaaaZ^ lidl
XXmbZYZaX^ liet
WXZZYZYZp^ limit
UhXXUeZYl^ linh
XVuUYYcaX^ list
YhZaXaabY^ livery
eUVeUfbcc^ lo
WfYafYZZY^ loa
UXabXraYY^ loai
fdZaYZabX^ loan
kXaaZZaaW^ loaned
fXhZYYZaX^ loc
hXaaZZaaY^ locksmith
WiZZZaabZ^ lodger
eYdYYXYWh^ log
XgaaZaaaZ^ logo
UgggWWXYc^ loi
XXYYYdZZk^ lol
ZTYYmgYcU^ lon
ddXYXYZag^ long
XYkYZZaaZ^ look
ebXXVWZYl^ lop
YZZZYkbaX^ lose
kWWWYXabg^ lost
iWaaZZabY^ lot
ehXYYZaaX^ lottery
YdZZZZYZh^ love
ZWgZibXZU^ luc
jcYYbXZZW^ lunch
iWaaYZaaY^ luoi
YjaZYZZaY^ luom
ZnXadWbZS^ luong
mTXYWXYdg^ luu
YgaaYaaaY^ lyft
hYZZZYhXW^ m
WkbXTXWdj^ ma
iXaaZZaaY^ macbook
VnYYYacbV^ made
SYWWXZadt^ mai
fXZZdaaaY^ maid
jWabYYabZ^ maids
UZXXpWYYg^ make
geZZVZabX^ makeup
dWZZgZdaV^ mang
fXaaZaaaY^ mango
iXaaYaaaX^ map
dbgYXYaZX^ march
UgZYYZZah^ maria
ZYZaiZYaZ^ mark
WieYYaaaW^ market
WZYYaaZaj^ married
hWaaYZbbX^ massage
fbXWbYaYf^ mat
gXecXZZZY^ materials
XfZaZabaY^ maternity
bZZZYYZYh^ maths
YcZYYYaah^ max
eejVYXeXS^ may
ZlWaSbcYd^ me
fXaZXYaad^ meal
WYbbhaaZZ^ meant
iXZdXYaaY^ meat
kXaZYYaaX^ medicine
aWZZYYZZl^ meeting
dUaafaaaX^ men
fXYYYeaaY^ mess
ZXZZYZZYm^ met
hXZaaZaaY^ metro
lRYYfYZYc^ mi
WeZZYYZZg^ mia
gcZZdYYZW^ mic
aZaaZYaZg^ might
WiaaZaaaY^ mileage
gdYYaXZZa^ milk
aUXhWXdYi^ minh
WiaZZaaaY^ miss
cUlVZVcXg^ mo
laXdQWfXc^ moi
YeYZXYZah^ mom
gYaaZZbaY^ moms
WkXcWWYXj^ money
dZYfaaZZX^ month
dgWjWZXZV^ monthly
XeYYZYZZi^ morning
iWeYbYZZW^ mortgage
bdXeUXXZh^ mot
WcXYoYYZX^ move
hYZZXZaac^ moved
gYZaZZabY^ movie
XgaaZaaaY^ mowed
hXaaZZaaZ^ mpesa
WgZZYYaad^ mr
TidXZXYYg^ mrs
iXZYbWZZd^ mu
pUZbVXZaa^ mua
YhYYXZZaf^ mum
gZaaYYaaY^ mums
XgYZZYgZY^ mun
jYXXbXZac^ mung
VkVXYWgYf^ muon
hYaaZZaaY^ museum
bgdVXWXYh^ my
XYZZdXZkX^ nah
iWaaYZbaX^ nail
bbWfVWXXn^ nam
XgaaZaaaY^ nana
bVZZYdZYk^ nang
jXabYYabX^ nanny
qXZbWYaaU^ nap
gYaaYZaaZ^ nasi
WgYddYZaW^ nau
ZaZabYagY^ naw
ddiVSaTag^ nay
UXXYeXhWj^ need
mdaZUYaZW^ needed
WgaaZYaab^ neighbour
kUdZeXZZU^ nem
dYXlXYZaX^ net
hWZZYZZad^ netflix
TWYaYZccm^ neu
XYYYYcYhd^ never
oXXYaVYZb^ new
fXaaZZaaZ^ newspaper
WYgYXZZag^ next
VhWXXZfZe^ ngan
fUbgeXVYb^ ngay
ZcYXcVXjb^ nghi
WhZZZZdZX^ ngoai
gVZaXZZZf^ ngoi
dVZYYaYYm^ ngu
YYYYYYYoY^ ngung
SoZbWYaba^ nguoi
YhXWYWZYl^ nha
STYZYZact^ nhac
QVaaqUYhb^ nham
ejWbYYZdR^ nhan
hYaaYZabY^ nhang
idVWbcjWR^ nhap
VoZYYaZbW^ nhat
mUZfXXZZX^ nhau
UhcWXbXYh^ nho
VgYdZZaaZ^ nhom
ViZbeWaaV^ nhuan
ZWldZYXaX^ nhung
hWZaZaaaZ^ nhuom
ZZZaZYZZi^ nice
gXYdYaaaY^ nieng
YgeXWXZZe^ night
YVVSgcZje^ no
ecXafTcVb^ noi
iXaZZZaaY^ non
WWaYaZZZn^ nong
iXaaYZaaY^ noodles
rTaZWZbbV^ nop
WYYZddXjX^ nope
aWWXeZelT^ not
mVYZcXZZY^ note
YZZaaZZjY^ nothing
XhZdZZZaX^ nua
iZYYYUYdd^ nuoc
gWZiZaYbU^ nuoi
ZZZaZXZkZ^ nvm
iYVYeTWgc^ o
iVaZWZZZe^ oc
iXaaZabaX^ offering
gdZaYYaaX^ office
WWXYfZYjc^ oh
WgZZYdZYc^ oi
hXaaZaaaX^ oil
lVXXVWced^ ok
cZZZZZZYg^ okay
YZaaZZZYi^ oke
UmZZXeZZX^ old
icWYUXZeb^ on
acWWfaXXj^ one
WfXcdVaYe^ ong
WiZaZaaaY^ online
TaeXcXZZj^ only
SVZYnhYeU^ oops
hWaaZZaaZ^ op
dbhXXYYZa^ open
hXZaZaaaY^ opera
XZYYZYaZm^ order
jVaaZaabY^ ordered
gbYYVYaaf^ our
gWaaaaaaZ^ overdraft
WjXeYZaaX^ overtime
lUabYYaaY^ owed
VfaaXaaae^ p
fXZacZaaY^ pad
sWYZWWccU^ paid
iVZZZYaac^ paint
XgaaZaaaY^ painted
fXaaZZaaZ^ pair
VdYZcYaag^ parcel
fdXYfYaZU^ parking
TpaaXXbbX^ pass
ZXaaYaaah^ passed
fVYZdcYZb^ passport
dhVWaWaac^ pay
WmZaXZaaX^ paycheck
TkYXYYZZh^ payday
jWaZYZbbX^ paying
gaYaZXabZ^ payment
YXlZZYZaZ^ payments
WlaYXabaX^ per
YZZZZZZYi^ perfect
bafZYZZZZ^ pet
gVZYbWaaf^ petrol
kTXZZXfYa^ phai
faWgfWYZU^ phan
gXfYYZZaY^ pharmacy
jcYZUcaaV^ phat
pWXXZYYab^ phi
YWZZgZbad^ phim
lTZZbWZab^ pho
kUZZaYZac^ phone
bdbWcUXXi^ phong
jaaaWZZaX^ photo
aicXcXZaV^ phu
YgZaZYaaY^ phuong
fXZaWYbbd^ physio
iUZZdbaaX^ piano
ZXZhfYZZX^ pie
gWaacZaaX^ pilates
mVZZWXaac^ pin
YYZaZZZah^ ping
iWaZYZaaZ^ pitch
XjaaYZaaY^ plasma
gXaaZZaaY^ plasters
bYZZYZZZj^ play
XgaaZaaaY^ played
fUZYbeWcb^ please
YXdYdhZYW^ pls
fdYZWZaZa^ plumber
dhYWdYZZW^ pocket
dhYYXZbbX^ poker
ViaZZaabX^ pony
hWabYabaY^ postage
YfZaYcaZX^ pram
fXaaZZaaZ^ praxis
jWaaYZaaX^ printing
XhaaYaaaY^ private
UhYZVXaak^ priya
YXXmZaZbY^ profit
hcZZYYZZa^ propane
gYaaZaaaY^ property
aYaZZZZah^ ps
XiZZWYaZd^ pub
hXaaZaaaY^ public
ZYkXYZaaY^ pull
iXaaYZaaX^ purchase
hXaaYZaaX^ purchased
fYaaZaaaY^ pure
lZTWjUVWg^ put
qSdZUXaaZ^ qua
fhddXVYaT^ quan
hSYcdfYYX^ quat
cfYYYXYhX^ quay
kWaaXYbbX^ que
jWXZZZWcd^ quen
oUaaXWbbX^ quet
XXXYYdYgf^ quit
gaaaZZaaX^ quiz
kYaaYZZZY^ quolo
gaVfaXdZV^ quy
kUaZZZaaZ^ quyen
hXaZYabaZ^ r
ccYYXYZZg^ ra
eWZZYZaZi^ rain
XgZZYYaac^ rained
XfZYYZZaf^ ram
gWZZadaYY^ ramen
bbYZXXaZi^ ran
cWcbWVfZd^ rang
YYZYYZaaj^ rank
kbXeZXZZU^ rau
VchXWYXZi^ read
hXaaYZabY^ reading
geXZYaaaW^ received
YYjaZaZZZ^ recent
YgZaZaaaX^ recieved
jYYbZWcZZ^ record
agZaYZaaY^ recycling
idaZXYaaX^ red
XgeYYZaaZ^ referral
YmYbXXbaW^ refund
kaaaWZaYX^ refunded
jXZZYaaaY^ rego
jWZaZZaZY^ reimbursed
jVabZZbaW^ rem
WWZaZZYam^ remind
SWXaXvbYX^ remove
YaZaiZZZY^ rename
hXabZZabW^ renewed
hdVbbXYYa^ rent
WhaaXaabZ^ rental
YgZaZZbbY^ rented
jVZZZaabX^ repaid
iXZaYZbbZ^ repaired
gWfYXZaaY^ repairs
WYaahZaZY^ replace
ZYYmYaYZY^ report
YgZaZaaaZ^ retreat
dXZZYZagZ^ return
gbaaWcaYX^ returned
jXaaXabbX^ rice
fXZabcaZX^ ring
gXaaYaaaY^ rings
eaXXcXZZg^ room
gWYdcYaaY^ roses
hXZZYYZZe^ rot
WiYfYYaZY^ royalties
fXZZeZYZY^ rrsp
leYZYWaaV^ rua
kVbbXZaaZ^ ruou
bjXYUdYfW^ rut
ieaaUVabX^ sac
pSgZXXabU^ sach
gcaaYZaZX^ safety
YZZZoYYYX^ sai
kXaaXZaaY^ salad
UoXYcWZZb^ salary
YgZZZaaaZ^ salery
XjYZZabbX^ sales
XjaZYZaaY^ sallary
WnZZYZZZX^ salry
cfWYWXZYi^ sam
hTZYddabW^ san
hfeZRWYac^ sang
VWddWXmWb^ sao
RRZdVYZfs^ sap
ZgYZdZZaW^ saturday
dWXhYYXZg^ sau
lXZaYabZV^ save
hUXeYaZZb^ saved
ZWaZZaaah^ saving
WXZZYYaZn^ saw
WlaZYaaZY^ scholarship
kVaaYZaaY^ scooter
WeYZXiacW^ scrap
dYZZZZfZY^ sd
YZkYZZZaY^ search
hXXYXZaae^ season
deXWgcZYU^ second
XXmXbXWXg^ see
gXabYZabY^ self
dVdXXYXZk^ send
qQZZWXaad^ sent
VmVWVbaaf^ sep
gWaaXaaaZ^ service
YTYXjYXZm^ set
jVaaZaaaY^ settled
XgaaZaaaY^ settlement
hXaaWZaab^ shampoo
fWZZZZZaf^ share
WZZZYcZZk^ she
fYaaZaaaX^ sheet
dXWXgYZad^ shift
heYZTWYZf^ ship
fXZZYZZad^ shipping
mVZaXYaaZ^ shoes
WmZZXYabX^ shop
geXZXbaaX^ shopee
XXYfYaabf^ shopping
VZWYhXcZj^ should
QcmdcWdZT^ show
gXaaYYbbZ^ shower
WgZZYZZZd^ sick
XeZfZZaZY^ side
jVYaXZZad^ sieu
lZZaXYaaW^ sim
eaYXWXZYm^ sinh
jYZZYZaaY^ sip
hXaaYabbY^ sitter
gWZaYZaYf^ size
jXZaYZaaY^ skin
hXYZYWYkY^ skip
fWZZaaabZ^ sky
iXaaZZaaZ^ slime
hVaaZZbbY^ slipped
hXaaZZaaX^ smoke
gWZaXZaac^ snacks
hXaaYZabX^ snow
VTbmXYbVh^ so
aWZZdYaag^ soap
XiaZYZaaY^ social
jXZZWZaab^ socks
lYaaVaZaY^ software
bgZZYZaaY^ solar
VqZZXYbbT^ sold
gYZaXZaaZ^ soldering
XgZZYYZgX^ some
TdZaZYbah^ someone
fbZZeYZZV^ son
YYYYYZgZg^ song
TWYYhcYce^ sorry
jXZaXZbaX^ spa
gXaaZaaaZ^ speeding
XZejYYYZX^ spending
kVUhYYbaW^ spent
fXXYdYcYd^ split
hWaaZZbaX^ sponsored
bfZZdYYZX^ spotify
gYaaZZaaY^ squeegee
jVaaYZaaY^ staff
XeZZYZaZg^ stage
gbeXXZaaX^ stall
hWaaXZbaa^ stamps
YZYZZZYgf^ start
ZgaZYaaaY^ state
cYYjZaYYY^ stats
gXaaZZbbY^ steak
YYaZZaaag^ still
YhZZZZaaY^ stipend
haZZYZaZY^ stokvel
WXXWYXXqg^ stop
fXaaZaaaY^ stopped
fcZaYZaaY^ storage
YcYaYhaYZ^ strike
hYaaaZaaY^ strings
cfabXZabW^ student
iWZaYZaaa^ studio
bZiZXZZaY^ stuff
eWXZqUbZU^ sua
kWZaZZZaY^ subscription
fXaaZaaaY^ subway
ZZWlYaZaY^ sum
ZaXkZaYZY^ summary
fZZYZabbY^ summer
XiYZdYaaW^ sunday
fXZabZabX^ sunscreen
ZfbbYZaaY^ swapped
lXaZWZabY^ swimming
XYYZeZYZi^ switch
XfaaZaaaY^ syndicate
eZciYZaXS^ t
ddWXcXYXg^ ta
aTaaYZaai^ table
WYaagYfaY^ tach
gcZZVWZaf^ tai
VVXYetZYW^ take
cgYZXXYhW^ tam
faYXiXZZX^ tang
hXaaYaaaY^ tank
mWZYWYZac^ tap
fafWVWWXk^ tat
eWaZWYaag^ tau
VkaaYZabY^ taught
ZmYZVZaaY^ tax
mTXfXWZZb^ taxi
bVYYWcXgg^ tay
gWZZcZaZb^ tea
YdXgZaZaY^ teaching
WgaaYZaba^ team
YYXXZafYj^ tell
gXaaZaaaY^ temple
ZgXZXZaad^ tenant
gXaaZZaaY^ tent
iXaaXaaaY^ tesco
abWdXYYYj^ tet
hWZadZZaX^ textbook
hYaaZZZaY^ tha
hbZZXZaaX^ thai
hYbZZZaZY^ than
XfcgUZWZc^ thang
jhZZWVbbT^ thanh
eYZYYZYYi^ thank
cZZYYZZXk^ thanks
TaVXojXTc^ that
gUXXfXWdf^ thats
bWXYkUZXi^ thay
eZWVicWWf^ the
hXZaYZaaX^ theatre
qjSWaWYWX^ them
fXZaZdaZX^ therapist
hYZabZZaX^ therapy
YYZbYZZbi^ there
WcXXaYYZm^ they
XfYgYZZaY^ thg
geXYWXWYj^ thi
eWaZgYabX^ thieu
VWabYYaZn^ thinking
jWbeYZdYS^ this
hTaZWYbah^ thit
eZYbZVYYh^ tho
YYYZZYYoY^ thoat
TYWWYbWse^ thoi
YaWnfYWYU^ thong
hWaZYaaaZ^ thread
YYZZZjaZZ^ throw
XiciVYaYT^ thu
gaZYeVZYb^ thua
mTZZdXaZX^ thuc
qQYXbcZaX^ thue
ZYYZXYZpW^ thui
hXaaYbaaY^ thung
oRbYbYabV^ thuoc
WnXVfXaZZ^ thuong
XYXfXZZah^ ti
YhaaYZaaY^ tia
YeYZWaaZg^ ticket
eVZaWaabf^ tickets
eVYefaaaW^ tiec
ehXfWYaaT^ tiem
ieahbXWYR^ tien
bUZdXaaag^ tiet
hYWiZZYbU^ tieu
WjZaXZaaY^ tiktok
WhZZbaaaX^ till
TdqWUZWYe^ tim
bYWoaVVZd^ tinh
egaeYUWXa^ tip
ZifdaZWXS^ tips
ZZZYZZZZj^ tks
heZZVXeaV^ to
WVaaZaabk^ toan
diXYWZbcW^ today
jWhZWZZaU^ todays
gbYZWVfba^ toi
kWZaZZaaX^ toilet
hYaaYaaZY^ toll
hXaaYZaaY^ tolls
YfacXXWXi^ tom
fXaaYaaaZ^ tomato
ZYZZZaZfb^ tomorrow
mXYhXaYaS^ ton
jaTrSaWaT^ tong
cjXYVXaad^ took
gWZaXYaae^ tools
hdZZXXaaX^ tooth
dWdiXYYZX^ top
jWZaYabbY^ topped
eYZZYZZZg^ torque
hUTobZXaV^ total
hWaaZZaaY^ towels
lWZaXZbaX^ toys
wNcXZaZaU^ tra
lXaaXYaaX^ track
fXZZYZZZe^ traffic
hcYcaVZZY^ trai
hWZZZXaZf^ train
fXaadZaZX^ trainers
lVZYWYaad^ tram
XfZadZaaW^ trang
YZjZZYZZZ^ transactions
mSZaYaabX^ transferred
XXZZYaZZm^ translate
gYaaZZaaY^ treated
hYdZXZaZY^ trich
hWaaYaabX^ triet
ffWUUXhgU^ tro
UZYWfYYZo^ troi
VabeVXYZk^ trong
dWXgfYXaX^ tru
maXbWZabU^ trua
bZYYcZYZg^ truc
jYaaYZaaX^ trun
bjccXVYXY^ trung
hWabZYbbZ^ truyen
cTdddVTiZ^ tu
QcaiWYXZl^ tuan
fVbZZZddW^ tui
gWYdXYZac^ tuition
WhaaZZaaY^ tuned
WXYXhXWYn^ turn
YbZZYZaag^ turned
XfaaZaaaY^ tutored
WjaZZaZaY^ tutoring
iXZaWcaaY^ tv
ifXZUZYaa^ two
YYXjXYYZf^ ty
XXbblZaYX^ typo
VVVbjVaci^ ua
gbeYYaZaU^ uber
cYYYYYZgc^ ugh
gYaaZZaaX^ umbrella
WhaaZaaaY^ uncle
YZXZXoWcX^ undo
YgaaZaaaZ^ unemployment
gjYbVXaaV^ ung
haZZYZaZY^ union
XgZaXZaae^ unit
YgaaZaaaY^ universal
WWYbYaZam^ uoc
fVXZXZabg^ uong
RVaanXaYf^ update
hYaaYZaaY^ usb
lVZZYXaac^ used
jgZZXVaaW^ va
ZhaaXZaaW^ vai
ZgZdYZaaY^ valentines
bXXZVXabl^ van
eUZZVZZZn^ vang
hYaaYZaZZ^ vape
YncWZZVXb^ vay
lWWbfVYWc^ ve
hXaaYZbaY^ vegetables
gYZeXZZZX^ venue
ZZaZZZZZh^ version
bfYYWXkYW^ vi
cVgdeXZZW^ vien
VfYYWXhYg^ viet
kWZaYZaaX^ visa
jYaaWZbaX^ vitamin
dkWdXWXXb^ vo
iYZZZZZaY^ voi
jVZZYfZZX^ vong
YXaahZabY^ vot
ehXYZeYZU^ vua
XhaaYZbaY^ wage
YicXfVXXb^ wages
WYYZbXcnW^ wait
WYaYZZbbi^ waited
XUZZYZaZp^ waiting
XYZZYZaak^ wake
WgaaYaaaa^ walked
YZZYYabai^ want
YYZYZZaah^ warn
VlZaYZaaX^ washed
hVaaaZaaX^ washing
iXaaYZaaY^ watch
mVaaWabbW^ water
fYWWWcZZi^ we
ZgdcYVYZb^ wedding
deXjXYZZV^ weekly
hUaZYZbbd^ went
gXaaZaaaZ^ western
VSihTVjWf^ what
TUehVWhXh^ whats
YbjWaZYZa^ when
YYcfYXkYV^ where
gXaabZZaY^ whey
XVicXYeZb^ which
WVieXYWZh^ who
iZYYYfZaW^ why
iWXZXeZab^ wifi
iXaaYYbaY^ window
kWaZWZaaZ^ wine
fWYZgZaaX^ winmart
bhYXYabbX^ winter
ZZXZYkaZZ^ wipe
ZXZZYaaaj^ wish
ZnaZXYbaU^ won
gYaaYZaaZ^ wood
dgZaXYacW^ work
aeYZYYZYg^ wow
gWeZYYaaY^ wreath
kXYbVZYYe^ write
YYZZlfXWX^ wrong
iWZZXfaZX^ x
eXWiXYhYV^ xai
YiaZbZZaW^ xam
iQXiYVaZf^ xang
kWXaWVYYk^ xe
bZnaXUbYX^ xem
gWaaZZabZ^ xet
gYZZdZZaW^ xi
XQTYUzgbW^ xoa
iVaaYaaaY^ xoai
mXZaVXZZd^ xoi
WgXZYYeZd^ xuat
XgeYadZYW^ xuong
VWZZiXdWg^ y
cYYjYaZaX^ year
cXZiZZZaX^ yearly
YaaaZZZYh^ yep
YZZaYYZZi^ yes
hYjbWXYZW^ yesterday
YZZbYZXZj^ yeu
jWZaaYaaY^ yoga
WWVWgdbWl^ you
YYZYZZYYm^ youre
hYZaYZaaY^ zoo
jYZaYZaZY^ zorblax
ccVWcYbZea
hcYYXXYZea #
cfaVgWWVfa $
NXZcibfcaa .
acZZhXYYaa @alcohol and going out
YadddXfZSa @asking
WYaZiZeYWa @bills phone and internet
dUcYcbdXZa @buying
cZXZaaYYha @car fuel and parts
XceWdYddUa @correcting
eZXYVdgVea @deleting
fZZZaXZZca @drinks
abYYYYYhca @family
ahYbVXbYda @friends and flatmates
fbaWaaYZba @games music and films
ThXYXeeYca @giving money
beXXVXedda @health and units
ebZXdaVXda @household things
gYZZXbZZca @meals and snacks
aXaaZZZafa @medicine and doctors
WgaaYZZaca @people one pays
dbZZXXZZga @pets
TiYZcXdfVa @refunds and paybacks
faZXXYYaga @rent and housing
ZgZaYaabXa @repairs and services
hZYaYZdZWa @selling and takings
cYSecVZdga @times and dates
gZWZVcaZfa @travel
deXXVdgYXa @wages and income
XXYXXcfaga @wishing and planning
XfXZeZZZba @work done for others
gZZZZcZZZa bag
gXaaYaaaZa beggar
hXYZXcZZca bike
hWaaXZYada bit
ZiaaZZZbVa bonus
YZZYZafaba budget
UYabYYabka car
haaaaYaaVa card
faaYbYYZba chair
eUZZacZada charger
hWaaXYabca coffee
gYYaZadZXa customer
dgWYcYcYYa day
ZYaaZZaafa dog
gXYaaXaaca donation
hXZZZYaZca dress
ZaZaYiZYYa duplicate
jWbbYaaZWa fine
TiZYcccZXa gift
XdYZYaZaha good
YjZZbZZaWa head
gYYaWdYZca hotel
gWYZcdZZXa lamp
XXaYXZeaha limit
aYcWZZhbXa list
XfaaZadaYa loan
XYaaYZZaia lot
ZZaZXaZjXa ma
gUZccZZaZa magazine
fVXdUZXaja month
gXYZbdZZXa movie
hYZbXZZaaa museum
VXbbmZZYXa nham
ZaZgaaYbYa normal
UhYZZbeaYa payment
UhZZYZhaXa photo
aaZZZafaYa pic
gWZYZcZZda pizza
ZdZZgXYZaa pound
ViYZZbfZWa refund
YYZaZaZbga reminder
aaZZZZYaga robot
fXaaYdZZYa roll
TiZZYZZada table
hYbXbbYYZa taxi
ZabaYXZiYa thoi
lSZZWXebba tip
WgZaZaabZa translation
eVbbabZaZa watch
YgZaYZabYa wedding
aYZZZafYba word
WWZcXaZaka year
XYaaiaZZYa zero
YZZZZZZlYabor*
YZZZZZZlYabort
YZZZZZZjYabort .
WdWVVcafiabou*
WdWVVcaejabout
XYZaYcYhaabout it
YZaZZZcYgabout my
WdjZXZZZYabov*
WejZXZZaYabove
YYkaYZaaYabove $
XhZZZcaaXacc
XgaaaaaaYacc @games music and films
hbZZYaZaWacca
fcZaYZaaXacce*
bdZZVXaYgacco*
bgbWUYaZhaccount
edXXWVcbfaccount .
fXaaZaaaYaccountant $
gWZcYaabYacting
aXZZgZcaYactive
SYXdkcYiUactu*
SYXekbXiUactually
XYaakZaYYactually $
YXaagZaZZactually .
aaaZXZZhZactually no
XfaaWebYYactually paid
YhYYcYfZWad
fbVZZVfgWadd
jjWWgWXZSadd $
ZZZZYZdhXadd .
iXaaYZaaYadd @car fuel and parts
hXYYXZfaZadd @giving money
gXbbYZaaYadd @household things
XiZYWafaZadd @receiving money
iXYYXZfaYadd @refunds and paybacks
YYXkYYdaYadd @repairs and services
ZZhXZaWfYadd @times and dates
XiZXWZgaYadd @wages and income
fWYYbXgYcadd a
hWaZZacbYadd an
iXaaXZaaZadd expense
XiYYWZfaYadd income
YZZZZYciYadd it
YWaYZZeXjadd my
ZaaaZYZiYadd that
YYXkYYdaYadd up
XcgXbiWXWadde*
XcgXbiWXWadded
ZYfXcfYXYadded .
ZZZaZgaZZadded it
XeZZXYZagaddr*
ZXaaYaaahaddress
hXaaZZZaYadob*
hXaaZZZaYadobe
gYaaZZZaYadobe $
fYaaXbaaZadop*
lVWfedWXTads
jXaZYZaaZads $
YZZfdZZaYads @asking
iWabYaabXadul*
hWabYaabYadults
fXaaZaabYadults #
XgaaZaaaZadvance from
ebZYVYZZiae
bfZaXdaYYaff
WeYfZZbbYaffi*
WeYfZZbbYaffiliate
YZWeYZVbkaffo*
XZWeYZVbkafford
YZZaabYbfafford a
deRdabXbbafte*
ZdSfacXbbafter
iXaZYZbaYafter $
YcYXYgZeXafter all
YYZZZdaafafter midnight
XiaZXabbXafter tax
hfWXVaZZbafternoon
bgZYZZabXafternoon $
geXYXaZZbafternoon .
gZZZYaabYafternoon i
eVWfcYUahagai*
fYZTdZVaiagain
jcZYgWaZRagain $
dYaUZZWbkagain .
YYaZZZaagagain @feelings and greetings
XZWlZZabXagainst
YaYgaaabYagainst @times and dates
bdYdUcXbbagency
dcUXYbdYeago
aVZaZZabgago $
cdVYZZdYdago .
fYaaYaabYago i
dWYcdZYhVah
YSleVbZVfai
cYbgYYWYcai .
ZaWiaZXZaai no
ZZiXbaZbXai tra
kWaaXZaZYaid
iaYZYcZZXair
cbfYcaYYVairb*
dafYdaYYVairbnb
XfZaZaaaaairbnb payout
cgZabXaaWairp*
WgaacZZaXairport run
gbZZYZaaYairt*
fbZZYZaaYairtime
YVZZWZZZpalar*
XVZZWZZZpalarm
XYZaYaabgalarm for
WWaaXZaZnalarm set
dVaafaZbXalbum #
jWaZZaaaYaldi
fXaaaaaaYaldi run
faZaYZZZZalim*
VYlfYdSYZall
adfZYYaaXall $
cYiZWdWeVall .
ZZgXZeZZYall @asking
YXgZYeaYZall @deleting
bZfXZeZZXall @giving money
ZYgZaaaaZall @rent and housing
YafYeYaaXall @repairs and services
ZhVfVXYYgall @times and dates
YZfdYZZaYall @transport
YXbgYeZZYall @wages and income
XfYYYZaagall day
WhaaZYabZall gone
iVahcXXYVall in
aYfXaaabZall money
WahfbXVXball my
ZagZdeYWUall of
ZZgZZZabZall repairs
YYicVeVaaall the
aYXfbaZbaall together
bdZZXYZZfalle*
gXbbYZZbYallotment
gXZZZabbZallotment rent
YYZYZaYegallowed
ZYZYZaYdgallowed to
UYZaYYaamalmo*
UYYaYYaanalmost
UYZaYYaamalmost bought
ZZYYYZYZlalo
YceYUfacXalre*
YceYVfZbYalready
XfebYXXZcalready .
lWYYVdfZValso
gXaaYZaaYalso a
YgfYXZZZXaltered
ffVeWeXZUalto*
feWeXeXZUaltogether
fgXdYXYbValtogether .
dXYXYaYajam #
hbZZXabbVam $
caSZYecZeam .
YaafaaZaYam @pets
YZYZaZZbham bao
XZZhaaZaYam hay
WXXibZcYcam i
bcdbbcYYUamaz*
acdbbcYYVamazon
VVfXjXdZZamou*
WXdYjYeaVamount
XXfZfYZZcamounts
iVYZZhYYYampl*
XgaaZaaaZamy @giving money
dcZfXZabVan #
ejZZcVZaTan $
bcbWWXYZjan .
YYYgZadbXan @asking
gWXbeWeYWan @giving money
jcYZTaZaZan @meals and snacks
XhZZcZZbXan @receiving money
gYabaaYaYan @subscriptions
ZgZZZaabYan @tools and materials
gXabaaZaYan app
iYaYXaabXan ban
WibaYYbbXan banh
jWaZYZbbXan bun
jWaZYZbbXan ca
lUaaXZabXan cho
fYWVZYZZman com
kUaZYXaacan cuoi
hXaaYZabXan dam
VeaZYaZafan dc
WhZZZZfaXan duoc
ZZYXaZiaZan example
fWYXfYfZXan expense
YaYdaZXafan gi
YWbZgabbYan hai
YYYhaaZbYan het
cbYYbXYZgan hour
gWYdYdZaXan kem
jWabXZbaXan lau
cXYXZaabhan may
fbXWceYZXan meo
hWYYXZbafan mi
VegdYYYaWan ngoai
mWaaVXbbXan pho
gbWYadYZYan sang
ZgaZZZabYan tet
YgXgZZabWan thang
gSYXggZYYan toi
fXbaYabbXan tom
VjZZYZabYan ui
XTeggWXYdan uong
gSYdUgZadan vat
mVaYcZZaWan voi
iccYXYYaWana
gcZaVcaXZand
eXgZVXYYgand #
gZacaYaXYand @asking
gWZaZcabXand @bills phone and internet
iXZaZYbaYand @clothes and shoes
jXaaXYbbXand @drinks
ZfZaZZabYand @family
aUZZcfZacand @household things
fXeYYYaaYand @pets
ciXYXeaZVand @receiving money
hWYeWaZYcand @refunds and paybacks
WeefZbXZVand @times and dates
cfZZXYaaYand @tools and materials
ddYdYZdaUand @wages and income
WXZZYZfaiand @weather and sport results
feYYYdcaSand a
kVaaYZaaXand back
fWaaYcaaZand chips
gYaaYYbbYand coffee
WiaZZeZaWand gave
bjXYXdaaVand got
hYXbbbXYband i
ZaaaXZaZhand im
iVZYZZebXand me
fYaaXZaaZand milk
fZcYYZZaYand new
fbYaXXaacand one
XfaaZaaZaand she
hWaZaaabXand spent
XYaaZaZahand sunny
YfaYZaabYand tom
bYZaYYZafand two
fgYZNbcZdanh
afaaZaYbXanh #
liZYPYXZcanh $
TXbbVbbffanh .
ViaZZabaZanh dua
dgaaYZZZXanh dung
XeZYaaiZVanh duoc
feZYXXYYganh em
oTabZYbbTanh mua
bfYXZYZafanh nam
gUYZYiXYdanh the
YgaaZaabXanh trai
XhZcYZZaXanh tu
mRaaZZaaXanh vua
ecbXYVXYganna
gaYZWYZZfanna $
aiYbYZaaWanna @giving money
WhZaZZbaYanna gave
WgaaZabbYanna sent
gXaaZZaaYanni*
hXaaYZbaYanniversary
cbXWdXcfWanot*
caXWdXcgXanother
gbZZWYaZbanother $
YZaZYZchYanother time
XdYYXZdYhansw*
XdYYXYdYhanswer
YYYZYZdZianswer .
iVZaYYaacanti*
WVhYWbbcdany
WfXXWeXgcanym*
XfXXWfXgcanymore
XbXXWfXgdanymore .
WWicVaYhYanyt*
WWjcWZZgYanything
ZZXcaZXgcanything .
aYgZaaYaYanything from
ZZhXaaaaYanything over
afaaZYabYanyway
fbYZccWWbao
ZfZZVYaafao #
iYaWYeXWdao $
giYYWaZaVao .
XZgbbaabWao bao
WeaZXYabgao cu
gcYZccZZUao dai
gWaacZabXao len
fddYXXaaXao mua
gWaaYcaaXao phao
kVaaYZbbWao sale
hXZgXYYbWao so
fUYXeYZZfap
XYaZZaaagap #
aXZaYaaagap $
fXaabaaaVap suat
YfZYZZfaXapar*
WYWUWYkdjapp
lWaaZZYaXapp $
YaXYcVcgbapp .
XZYZZZhYeapp co
YZZZYalaVapp nay
fcZZYbaaWappl*
gWaaZaabYapples
gXaaZaabYapples $
YXZaZabbhappo*
YXZaYabbhappointment
gcYZWXZZeappr*
VYZaYabbjappt
WYYaYabbkappt @times and dates
XZYZZaaahappt tues
UXfgcbWXcapri*
UXfgdcWXbapril
VbgfacXXXapril .
aZXgYbabYapril to
haYYXfZZXapro*
fYaaZZabZapron $
fXaaYdaZYaprons
fcZaYZaaYaqua*
gbaaYZaaYaquarium
YVYZaabYkare
VYZZbZabjare $
YZZagZXZdare a
eYcXXfbZWare the
aaYfaaZaXare we
YaXVYYbZoare you
fXfZYYaaYarm
XZaaYaaafarou*
XZaaYaaafaround
adWXVcZaiarri*
XiZZZabbXarrived $
WgaaaZabYarrived .
XXZaZZbbiarrives
ZgXdYYaaXart
WfXdaaaaYart @school and books
hYZZYZZZdarti*
UcXRiXfddas
ZZZZhYbZZas @giving money
ZXcXdYgZYas @wages and income
WcdYXYcYgas a
ZXcXdYfZZas income
aaaaXaYhZas it
XbYZeZfZWas well
gYZZXaaacasid*
gYZZXaZacaside
eWWWXXggcask
YZYYZagaeask for
ZaaZaZYhYask my
abZYbafaXask you
UTYYdYYfnaske*
UUYYdYYfnasked
WVZZZaZanasked me
WVZbXZYdmaski*
WVZcXZYdlasking
XWaZYaaZnasking $
hXZaYZaabasse*
gXZZYZaZcassessment
iWYZYZeaXassi*
gXZZYaeaXassistant
iXZZYaaaYasso*
iXZZYZaaYassociation
cgZYVXYXiat
ZhVVWaYZnat #
XgaaYaaaXat @correcting
YZfXYZYahat @places
XfdYZaabXat @school and books
dVYcZZYahat @work done for others
WiaaYZZabat a
cXZZYZZZhat half
XgaaZaaaXat no
WcZYZZZZiat number
ZaYZZahbXat once
XdYZYZaafat st
XYaaWZbbjat that
fiYaYXXaWat the
dVZZZZZahat work
hZYcXaaaXate
faaZYYbaZate my
gbZZYZaaYatla*
hbZZYZaaXatlas
hbZaYYaZYatm
jWaaYZaZZatm $
fXaaZZaaaatm fee
aZZZaafaZatta*
aZZZaZfaYattach
gZaaYZabXauction
YcdYXcXYfaud
hWcZYYZZdaudi*
YYhfZXXZaaugu*
aWhfZXXYbaugust
WVieaYYZdaugust .
beXcWYZZfaunt
XgZaaabbXaunt gave
iVYYfYfYWauto
kYaaXZZZYauto $
fXXYeYgZXauto*
XYXoZaYbWaver*
YYXnZaYbWaverage
ZaYgaaZaYavg
YYZaYZZZkawak*
YYZaYZZZkawake
YZZaYZZZjawake .
gTZcUkXXbaway
dVdXXfYYfaway .
YZZZYjabYaway the
gYZZYdZaYaws
WWgXgbVfYay
ZZgZZYYeYay .
ZaiZZZZaXay nhi
bbbUYcWcgb
jUeZXcaaVb $
ieYYUXaaZba $
dUXdfaXYdba .
hWaaZaZbYba ba
fZZZccZYXba ban
UlaaYZabWba cho
gZYZVbZacba chu
XgaaYabbYba chuyen
YcZacgZWXba cu
VXaahabbZba dua
XhabZaZaXba duoc
fXaaYZbbZba gac
VhaaZaaaZba li
dfaaXZaaWba ma
ZhZdWYYabba me
eTZagacaVba muon
WYeZXYYbhba nghe
daWXWcaZhba ngoai
gdYZUYdfTba noi
VgeZbYZaYba tam
WhZaYdaaXba thin
XYZYZaZZlba tram
dVXbccaZcbaby food
diWcaYYYYbaby*
VjZaYabbXbabysat
XfaaZaaaYbabysat for
iVYZaZaZbbabysitter
hbZaXZaaXbabysitter .
UiYedZZaWbabysitting
XfZdYaZaZbabysitting .
XeabZdbVabac
YYaafYZYdbac ghi
VaeYXZYbhbac si
aVZafdZaZbac xe
jWdZYZZZYbach
iWdZYZZaYbach hoa
hgZaVWaZZback $
TjYabXaacback from
VgZaYYaZeback on
YYZZZeZfYback out
ZYaaZgaZYback take
bgXaWYaacback the
YeaZZZafXback with
cfXXbbeZUback*
hXaaZZaZZbackground @asking
hXaaZZaaZbackground check
gXaaZZaaZbackpack
iWaZYcaaXbaco*
hXaaZbaaXbacon
YZVffWWddbad
ZaYhZaYaYbad @asking
aaYgZaZaZbad was
gYaaZZaaYbadg*
gYaaZZaaYbadge
hZYZYcYYcbag
gTZabcZZbbag $
hYaaZaaaXbage*
hYaaYaaaXbagel
hYaaZaaaXbagel $
ibYYcZYYYbags
mTZabYaaVbags $
bYZZgYgYVbaht
dhVbXcVXdbai
gfYXZeYYUbai $
WhaaZaZbYbai .
bgZaYZZaXbai @times and dates
YfaZaaaaYbai duoc
daZZYYYagbai tap
hVaadYbaXbai xe
agZaXZaaYbake*
ahWiZXWYZbala*
ZhWiaXWYZbalance
ZYYkaaYZYbalance .
gaZZeZZZWbale*
fWaZeaZaXbales $
kZYZWeZZWball*
gWaaYcaaYballoons
gXaaZZabYballoons $
kUZZXdaaYballs
kVaaYZaaYballs $
dXaafaaZWbalo
VTUUdbkmXbam
ZaZZeZfYWbam @asking
aZZZZaiZYbam cho
ZaZZaZhYZbam dau
XjZZYYaYcban
UhXXgXYeaban #
adfVUVXXnban $
hQWZWZeaiban .
WebZWWfeYban @asking
VjaaWdaaXban @car fuel and parts
VjaeYZZbWban @clothes and shoes
fcaZXYYZcban @electronics
UjaZXYdabban @family
VlceVcYZUban @groceries
ZgaZYZaaYban @selling and takings
YicXXYYZcban @times and dates
WiaZZZaaYban acc
VhaaZaaaYban ao
TkcfXYZaWban banh
XdYafZYZcban bao
biZeWYabUban ca
VoaaZXabUban cai
WiaaYabbXban cap
ZfcWVebYbban cho
XcYXWYdYlban co
TkaZWZdabban con
VfaaXZdacban cung
VkgYXZaaVban dc
VibaZZabXban dien
WjaaZZaaXban do
WhaaaaabXban dong
RldiYZZbQban duoc
WgaaXfaaXban ga
iWaaYabbXban gia
WkZaZaZbWban ha
WgaZZaabZban hai
SfaZcXidVban hang
WjaaYaaaYban heo
VmaYZZabXban het
ZhZaYZabXban hoa
kWaaZYabWban hoc
haZYWZZWgban huy
jUbbYaaaXban iphone
aeZZZYgYXban khong
gWYXXZXalban la
dgaZXZaaXban lai
XcYZaZiZXban lam
YbXXhXaadban le
WiZYcZdZWban lua
UicXZXXZgban may
iYaaaabbTban minh
WhaaaaabXban mo
mTaaZaaaVban muon
hXaaZaabXban nhac
YhbZYaZbXban o
YYaafZZeWban oi
XgaZZaaaZban phan
hZZYZYXYeban phim
jVaaXYbbYban pho
dhYZWYabXban rau
UjaaZZabYban sach
aYXZZZXZlban ten
gXadYdYZXban than
VkZZbfZYTban tra
ViaaYcaaXban trai
jUcXfYZaWban tru
ViZaXfaYXban trung
ViaaZaabWban vang
efaZXZbbVban ve
VjZaYabaYban vo
SjaZZYaadban xe
XidZYYaaXban xoi
iVZZXZaadbana*
gWZZYZaadbananas
jXaaYaabWbananas $
hWaaZZbbZband $
iXZZeYZZXband*
gUYXdTgZdbang
WbYYjYfZVbang $
jcZZXaZaXbang .
VYXcXaXanbang @asking
YYYXYZgZgbang @times and dates
YZZWYbZakbang bao
YaZaZaiZXbang giong
gWZZXaYZgbang lai
XYXXYaZblbang may
jYXZdZaaWbang the
aaZbZagZXbang tieng
jTaZdZaaXbanh $
YgZZXYaadbanh .
hWaZdYaZXbanh bao
kWbbWYaaXbanh can
jWbaXZabXbanh canh
gXaaYZaaZbanh cuon
gXaaYZbaZbanh da
iWaaYZbbYbanh tet
bcbcbaYaVbanh trang
jXaZXYbbYbanh trung
bWaahZbaXbanh xeo
XgZTcZYafbank
XkZaWdZaWbank $
YgXZWXfZdbank .
kSZadYaaYbank fee
WgZaZaabZbank gave
YhaaYZaaYbank*
ZZZiXZZYdbao
gcZXZXaaabao $
fWZXdXYZfbao .
UaRnXYgZbbao cao
hWZYeYbZXbao duong
YWiWYZYaibao gio
jWaZZZbbXbao ho
WXaYZaabkbao khi
jWbYZabbWbao me
TVbkYZZaebao nhieu
YfaaZZbbXbao tho
WXZYdYZajbao thuc
VbejZYZaWbao tien
hVZXZebbYbao tri
chaZWZbbXbao ve
idZZXXZaZbap
gfZaYYZaWbap $
dhYYZXaaZbar
fXZadZaaXbarb*
gXaaYZbaZbarber $
bgaaYYaZYbarr*
iXaaYZaaYbask*
fXabZZaaZbasket
gcaaXYaaYbass
hXYTXahWfbat
iXabXZabYbat $
YXaaZaYakbat @benefits and allowances
cWZZZZYZibat che
ZZYYZakZYbat dau
hYbbXYabZbat pho
kXaaXZaaXbath
gXaaZZaaYbath @household things
haXXYcXXfbatt*
iWZZWdZZbbatteries
gXaaYeaaWbatteries $
hZZaZYaaZbatteries .
edXXZZYXhbattery
jdabWYaaVbattery $
WVaZYaaambattery left
jaZZaYZaWbau
cdZYWYaagbay #
YaXYhXZYgbay .
ZZYjZZZaYbay @asking
YYXbXXggbbay gio
iWZZXeaaXbay mau
ZaaaZgZZYbay xoa
dXVlcXZZXbc
XZXjZZaaYbc thang
dgZaXYaaYbday
baXYhaWYebe
ZUWYjVbYkbe $
aeXeXYYfWbe .
cYZZXfaZabe @feelings and greetings
VWaZZZZambe nang
iVaaYaabYbe phu
XYYaXgZagbe there
gXaYXZZYgbe tong
ZaZafZYbZbe under
gWZZXYaaebean*
gWaZWYaafbeans
gYaaYaaaXbeans $
faaaXZaaXbear*
dWaaafZZYbeat
jYYYeYYZYbeca*
kZYYbZYZYbecause
fZZaYaaaYbecause @asking
YgZaZZaaZbech*
YfZaZZaaYbechstein
dZZZYYaZgbed
cgaaXZaaXbedr*
hXZafZZYXbeds*
fYaZZaabYbee
iWaaYaabYbeef
aXfWgZWXebeen
YYYajZZaZbeen $
YXZZZaabhbeen @selling and takings
YXZYZaabhbeen sold
iWaZbcWXabeer
gZaaZaZaYbeer #
iTYZcdZYabeer $
fWZZccaaXbeer .
fZaaXaaaZbeer was
iVYYXdZZcbeer*
iVZYXdZZcbeers
iXaaYZabXbeers $
fZYfYZZaYbees
ZZcaaaWZfbefo*
ZZbaaaWafbefore
hXaaYaaaZbegg*
gXaaYaaaZbeggar
hXaaYaaaZbeggar .
YYZYZZfYfbegin
YYZYZZeYfbegin .
aXZaaXZaibeli*
bXZaZYZahbelieve
WVabZZabjbelieve it
eZYYWYYdgbell
YXXYkZYZdbelo*
YZYZkbYaXbelongs
ZaZZgbaZYbelongs to
YZZafZaaZbelongs under
hXaaZZaaYbelt
hXaaZZaaYbelt $
iXZYXYZaeben $
ViYYXZbbdben @buying
ZcZZfcZYXben @giving money
gZYdYZabWben @places
gXZZYfaZYben @times and dates
ZYYfZaeaWben nao
ZfZacZbaWben ngoai
WegZYZabXben noi
aXaaYaaZibenc*
aXaaYZaZhbench
XYaaYaaZhbench #
XmZZXZZZXbene*
VjaaYaaaYbenefit
WjaaYaaaYbenefit $
akZZYZZZYbenefits
WkaaYZaZYbenefits $
eTXZdbaZebenh $
iWYaYZbbabenh .
YfhYXdXYXbens
dbXXcYYZgbeo
eeWddeXWSbep
WfZYdeYZXbep .
gXZaYdaZYbep tu
gYaaZaabWberl*
gXaaZaabWberlin
ZfTgVWbYhbest
XYYbYYdZibest .
aYXiaaYbYbest @times and dates
egaWVbcYXbet
fdZZYYabVbet $
iWZZZabbXbet on
XXdZYfZZcbets
aadgbVVWebett*
dZfWeXYYabetta
aWbiWXXYgbetter
XYfdYYYYfbetter .
eVgWVXhZcbetw*
eVgWVXhYcbetween
WYhaXZZaebetween #
iWZYcaaaYbhnt
gVbTdhYTebi
bhaaXYbbWbi $
ZZabYgbZYbi @insurance taxes and fees
hbWYcfYXXbi da
XYZbYeZYgbi huy
YaZaYfaaZbi lap
XZeZYYcYgbi mat
mVabWXbbXbi phat
lTZZiVZZWbi tru
YaZaZiaYYbi trung
eZcVafXWcbia
iWbYcdZYWbia $
YgYYWgZXcbia .
cXZaYZaafbia hoi
hXaaZZbaXbib
kVaaXabbVbich $
iaZZXdaZVbida
cZXeTeXXgbien
bcXXTbjSibiet
XYYdYZWakbiet @asking
ZaaYYaYahbiet @wishing and planning
beXlZXYXVbieu
QogXYYbbWbieu $
gXaZZabbYbieu con
VYVpXYbYcbieu do
gceYWXZYbbig
gWeZZZaaXbig @buying
gYabYYaaZbig one
hXZaZaabYbig shop
WXdeVXcYhbigg*
ZZYXWZdZkbigger
YZYYXZdZibigger .
XYdgZZXZcbiggest
gcYYWbaZbbike $
XZZbZZabgbike on
gXaaXabbXbike was
gVXbcYeZZbill
jYYZbXZZabill $
cWXYVdfccbill .
mUaaWZabWbill came
hXZfVZbbXbill for
fZaaWaaaZbill it
gXZYaaabYbill this
iWZadZabWbill was
XYicVWeXebill*
XXidVWeXdbills
hXaaZaabXbills $
hQXebeXXcbim
kVZaVhZZWbim $
dhXZUfYWcbin
hXabZYbaZbin $
XYZaYkaZZbin the
feXaabYbVbing*
feXaabYbUbingo
iXaaZZaZYbingo $
icahWYWVYbinh
gWZcYYababinh #
kfYWVXYXebinh $
gXaZYabbYbinh ac
gVaadZaaXbinh ga
nWbaWZaZUbinh gas
ZYZhZaabWbinh moi
bYZhZZZbXbinh mot
YYagaaabXbinh quan
fYaaYYbaZbinh sua
gWZadZaaXbird
dgaYYZWXcbirt*
dfaWZZXYcbirthday
hVaaZZbbYbirthday $
cbaYWYZZgbirthday .
hVabYZabZbirthday card
WiZbZZbbWbirthday from
VkaYcYaaWbirthday money
fXZaZabaZbiscuit $
haaaYYbaXbiscuits
ZgZYYbabYbisi
dfYYVXXYibit
iXaaXaabWbit expensive
afabYYbbXbit of
cZZaYZZZgbitc*
dYZaYZZZfbitcoin
cbYZWafVebiết
cfbbZZaaUbiếu
XZWlZaaaYbiểu
hYcaVXYYeblac*
hUcaWYZYfblack
hXaaZaaaXblack @clothes and shoes
lWaaYZaaXblad*
gYaaZZaaYblade
kWaaYZaaYblades
hXaaYaaaYblades $
jXZZYZaaYblan*
hXaaYaaaZblanks
fYaaZZaaZblea*
gXaaZZaaZbleach
XdYZYcYYibles*
XdYYYcYYibless
ZYZaZZZYjbless you
YfYXcXZZfblock
adYZWXZZjbloo*
afYYXYZZhblood
hXaaZZaaXblood @school and books
hXaaZZaaXblood test
gVZZWeaacblou*
gVYZXdaacblouse
cZZZZZZZgblow*
iXaaYZaaXblue*
ZcabYfZZXbmt
abUqXYXZZbn
YYWmZaZbXbn .
YZXkaZZbWbn tien
YZXiZaabXbnhi*
ZWVYWlXlXbo
cTYZUhaXlbo #
gWaWdiYVYbo $
gZXXUZWoXbo .
bbZaXiZYXbo bot
YZZaZibZZbo ca
WVZaWmZfXbo cai
QVaZZtcYYbo chi
VkaaXabZYbo cho
VkbbZVcaXbo chuyen
aWXaVhYlWbo di
dcZZYYYgYbo do
YYZZZjbYZbo dong
XiaaZYbZYbo dua
TqbaZWbZXbo gui
jWbaZYbZWbo heo
YZZZZgbZabo het
hWaaXbbbYbo hoa
hXbaYYaaYbo kho
WXbbVnbWabo khoan
ageZYXaZWbo me
iWbaZYbZYbo ong
XZZZaWYpWbo qua
mWYaWhbWUbo ra
jWaaYZbbXbo thang
hYaZZYbZYbo thung
dXXWaVcYmbo thuoc
eUXcXggYXbo tien
UjZZYWbZfbo tra
XhZeYYZaZbo tu
gYaadXaYZbo vao
WjbaZYbZYbo vua
XgbbeXZaUboa
WjZabZaaVboa $
geYbWYZaaboard
jUaaYaabXboard game
cdcbVZXYdboat
bfZaYYbaYboat $
ZdfZYZaaXboat*
YdfaYZaaXboats
hWYZXZZafbob
gXaaYaaaYbob .
fZcXWaYYdboba
fcZaXbZZYbobb*
keZZVYZaWboc
gbaaWZaaXboc xep
febVceVVXboi
gVbXfhXXWboi $
fVfZWcZZcboi .
gZZbYaabXboi cho
TmZcXYaaXboi duong
fYdXcbXXbboiler
iZabWaaZYboiler $
jYbXVjYZVbom
iXZZYYbbZbom $
eYcZYgYYXbom hang
UkaaYZaaYbond
YgZZcZZaYbond*
YgZZdZZaYbonds
dfUZZbXYfbong
gWbaZZbbYbong #
ekaZVYbaUbong $
eUXWYabajbong .
fYaaZabbXbong @giving money
ZgaZXcaaXbong da
iRZYecaaYbong den
WgaaZaaaYbong ki
UlXXcYYZebonu*
UlXXcYYZdbonus
anaaVYaaUbonus $
ViaaYZZZcbonus .
UhZZYZZbdbonus of
hdaaWXaaVbook $
fYaaZaabXbook and
WgaaaaabYbook royalties
gYaaZaaaXbooked a
gUYZXcZZfboom
gabcbZXXXboot*
hTadbXYZcbooth
faeWbbYYYboots
hcYZYXbbWboots $
ZYgZZdZZYboots .
tXbaZRYZXbop
sXbaZRYZYbop $
ZZaZZaaafbori*
ZZaZZaaafboring
aXZaYaaagborn
kbXXWeYYZborr*
mbZZZYaaTborrowed
maZZZYabTborrowed $
bcUWZgXZgboss
XfaaaaaaXboss gave
YhZaYZbbXboss give
YWYYYfZdgboss is
XfaaaZbbYboss sent
YUUXeefXgbot
UgZaciZYWbot #
YWXZjgYYZbot $
ZaVeTbfVkbot .
YXZakZbaXbot cho
ZZYYZZdafbot co
WYaciYaaYbot con
gYYZebXYZbot giat
YZaaYajaWbot hieu
gXbaZZabYbot mi
XYZYXgYahbot mot
WYYXWWhfhbot oi
dbUZagdWXboth
YfZZYZfaYboth .
gWaaaaaaZboth @family
gWaaaaaaZboth kids
YZZZYZZhbboth*
ZZaZZZZiYbother
ZZaaZZZhYbother .
bhWXcZYYcbott*
egZZXaZZWbottle
iWabYYabYbottle $
XfaaZaaaZbottle deposit
gWaaaaaaYbottle of
XgaaZZaaZbottle returns
ZgXZdXZYdbottles
WgabZaaaYbottles back
faZbXZbbWbought #
XeWahYaaYbought $
iYXaWYabcbought a
YZhYZaabZbought for
aYhXaaabYbought in
aiZbYZabWbought my
cdYZWkZYWboun*
cXZaYjZZYbounced
iWaaYZaaYbow
hbaaYYaZXbowl
gbaaYZaZYbowl $
fhXXbcYZUbox
fcYYWYZZdboxe*
gcYYWYZZdboxes
icZZXZaaWboxes $
hZZZWaaaaboy
fZZZZZbbYboy $
gaZdXYaaXboys
gXaaZaaaYboys $
gWXYdbYZcbrac*
aeaZgXZZWbrai*
fXaacYaaYbras*
gWUdbcXYdbrea*
gbYXdXYYdbread
hZZYcYZZZbread $
cXWgYeZaXbreakdown
YbXgaZabZbreakdown of
eUXYceYYfbreakfast
eUZYccZZdbreakfast $
adZYWbZZfbreakfast .
bgcYVZZZcbrid*
XgaaZabbYbride $
WfcYZcaaYbrides
gXaaZZaaYbridge
VZefaaXXebrin*
VUefcbWYebring
ZajXYZaaXbring @repairs and services
aaVhaaZbYbring in
aZjXYZZaXbring up
bWaagaaaXbris*
bXaagZaaYbrisket
YXYYXdYefbro .
gbaaYZaaXbroa*
iaWeYaWXbbrok*
iZXfaWXYabroke
gUaZZZaaebrother $
ZhYcZXZdVbrother .
gWaaaZabXbrother borrowed
WfaaaZaaYbrother covered
XfaaaZaaXbrother for
WgZaZZaaZbrother in
WfaaaZaaZbrother returned
WgaaaZaaYbrother sent
SiZaZfYYbbrou*
SjYaafYYabrought
XgaaYZaaZbrought $
XfaaYcaaXbrought the
gWaaZZaaZbrunch $
gXaaYbaaYbrus*
fYaaZZaaZbrushes $
bbWVedXXfbtc
dUZZeZaaebtc $
dXYZhZaaZbtw
dXYZgZZaYbtw .
gbWeSeaXcbu
fYaaYZaaZbu @giving money
hYaaYZabXbu cho
WhaZaaabXbu dat
gXbZZYbaYbu them
YZjaYcTbZbua
VhfXcZYaVbua #
bcdYXXZgXbua $
cXZZYhbaYbua com
XZhZaYaZYbua di
degWXYabVbua hom
XXkYXYXahbua nao
ceVdXbYYdbua nay
YYYYaZZZlbua ni
ZagZZZaaZbua thu
aWYZgeaaXbua trua
hXZZXdaaYbubb*
gYZaXdaaYbubble
fYZZYcaaYbubble @drinks
gYaaYYaaZbubble tea
ieYZXaYZWbuck*
egZaYYZaXbucket
gYaaZZaaZbucket $
gXZZZcaaYbucks
YXXfWZfYfbudg*
gVZaXdaZbbuff*
fVYaYdaZbbuffet
VhZaXYXYjbug
jXbbXZZZYbugi
ZZZYZaZZibugs
ZZZYZaZZibugs .
bbXYdXYZgbui
hXaaYZaaYbui $
fXaaZZaaZbulb $
gaaaXZaaYbulb*
gaaaYZaaXbulbs
fXZaaaabYbulbs for
XcaZhZaaWbump
gbYWgYYXZbun
egaaVZaaWbun $
dZZYkVYXbbun bo
fWaaWfaaYbun ca
lWbaVZabYbun cha
gYaaXabbYbun hen
hXaaYZaaZbun mam
gYaaYZaaYbun nuoc
iYZZXZaaZbun thang
edXYWbZYfbung
afZZXYZYfbung qua
gXZZYeZZYbung*
dWYZYYfZfbuoc
bgbWcaXXabuoi
fjYaUZacTbuoi $
WgYZYYaagbuoi sang
bZXcVbXXkbuon
WYZZZZaZlbuon ngu
YZZYabaZgbuon qua
hWaacaZbXbup
hWaabaZbWbup be
gaaYcXZZaburg*
fbaYcXZZZburger
cfZZXZaaYburger .
gWaabZaaYburgers
eYYgZZYaXburn
XfYcYYZZeburn*
fYZZXfaZYburr*
gYZZXfaZYburrito
YfaaZaaZZburs*
YfaaZaaZZbursary
YgaaZaaZZbursary $
iXWYZbYYgbus
dWZYXaaahbus #
kUZZbVaacbus $
bbXWYcZZhbus .
gXaaZZbbYbus day
WYaaXYbalbus leaves
hXaabZaaVbus to
cXXYlYbZWbusi*
dXXYkYcZWbusiness
gYZZYcaaZbusker
ZgYdZZZaYbusking
XXaaYaaahbust
XXaaYaaahbust #
gcXXfdVVbbut
hgZYYUZXbbut $
daYafXXYcbut @asking
gYaaYYbbZbut @drinks
gYaaYYabZbut @receiving money
gYZaZYabZbut got
WYabhZaaYbut it
gXaaYYbbZbut the
hXaaYbaaWbutc*
gXaaYbaaYbutcher
hWaaYabaYbutter $
fXaaaZaaYbuu
ZRhaVeYYjbuy
XYZaXeZahbuy a
hWeaZZZaXbuy in
XZabWaaahbuy it
abgVaaZaYbuy last
aZgYaZZaYbuy on
iZZaYYbbXbuy one
XaZbYZZafbuy wine
eWZcWYZZibuyi*
eWZcWYZZhbuying
fYXXdXZZfbuyt
gUZZgYaaabuyt $
ZWZZWZaakbuyt so
bWZZYcZYibuồn
bfaaXZabYbv
gXaaYeaZXbvs
YZcdUaaYfby
dZXYYYYakby #
ZZYjXaYaZby @asking
XXWiWeYcbby @correcting
jVZaYYaeXby @gifts and occasions
XdYZaZZafby @places
XbhdWXWYfby @times and dates
XfZZaZaaaby @work done for others
iVaaYYaeXby card
ZZYjYaYaZby category
aXhbaZZaXby day
YZZZYZfZeby default
WYZaaaabiby friday
aYXhaaZbZby month
WhZYZZababy noon
ZZgYZZabZby one
XfZZaZaaaby work
cYYYXeYXhbye
cgXaWbXYdbài
gZYYXYccabàn
ThccYYZZcbán
TbUhVZbbibáo
gZYaWYcabbát
fXaacZaaYbãi
ZhbaXZaaWbì
fbagXYXYXbình
ebaceUXZYbò
iVaZYZbaabó
fXaZbaaaYbón
kYbaZUZaZbóp
faYdWdbYVbù
gaZYdYZYZbún
ddZZdcZYUbút
jWaaYZZbXbăng
gXbbYZbaYbơ
gcZdYYZaWbạc
hZXZVdbYabản
gaXdWYbZabảng
YWXXdZfhZbấm
faaZYZaaXbầu
XYZZZZdahbật
iYaZYZaaXbắn
fbZaZZaaXbắp
bVZUeXfafbằng
hWZZYYaacbến
iYZZWYaabbể
eUZdbbZYcbỉm
fRaXceaWfbị
gXaaYaaaYbọc
cTUZVjZjabỏ
YkcYXVaXdbố
fYbaZYaaYbồ
ZhZaYZaaYbồi
ViZYXZZafbổng
bcbbYVaZcbộ
VZYakgYYVbớt
YZgaZaWbbbữa
fWZaYZaacc #
fXaaZaaaYc $
afYZWdZaaca #
ffXiRbYXZca $
bdXcUaXdcca .
dbXgXYYZaca @asking
cYdcbcXZVca @receiving money
acTfVedYaca @times and dates
hXaZZZaaYca ban
aZYfaZabYca bao
bXZZYZaagca buoi
WgaaYaaaYca cho
feZZYYbaWca chua
YiaZYaZbXca duoc
XheZXZZaYca gui
eWZagabZWca linh
YfZaeYZZXca loc
gWXgZZZbVca nam
WcYYXdZZjca ngay
hVZfXYaaYca nha
gYaZZZbbYca phong
nUZYXZbbYca thu
VcZZiabaWca toi
ZhXdXXfaTca tuan
hZZaXcaZXcab
iXaaYYbbYcab $
cdXYgYaaWcabi*
cdYYgYZaWcabin
jXaaYYaaYcabl*
gYaaYZaaYcable
gYaaZZaaYcables
UZoeUZYZYcac
XXlYXbcZYcac @deleting
ZfcXXYZaccac @family
ZYhYZZZbacac @giving money
ZXfdYYaaacac @receiving money
XWjcWccYYcac @tools and materials
ZZgZaZZbZcac giao
XXmXXbbaYcac khoan
XXnYZYZaZcac lan
XYXXXXzWVcach
ZaWXaakaYcach @asking
ZaZaXZgaZcach @correcting
ZaaaYZfaZcach @repairs and services
ZZZZYamXYcach dung
YZYZYYmXZcach ghi
ZaZZYagaYcach nao
ZZZZYZjZYcach sua
aaXWaahaZcach xem
ZaZZaWjYZcach xoa
dcXZjVYXZcafe
eYZahYaZWcafe $
idZZWYaaXcafe .
VfZaXZaaecafe on
YZaXbjYbXcai
gWaZYfaZYcai #
habYalXVScai $
ZTeZajWYbcai .
ZWXccfWeYcai @asking
ZXgaeYZZXcai @bills phone and internet
ceYZWgaaWcai @car fuel and parts
XYfadiYVWcai @deleting
XYZaefaZYcai @drinks
adYZbWYZgcai @electronics
XYcXfgZYYcai @games music and films
XXYZcjZXbcai @gifts and occasions
afVYWXeYgcai @household things
XXaafdaZZcai @insurance taxes and fees
YZYZgdaaXcai @medicine and doctors
UiXZadeZWcai @receiving money
VaWXfdcbccai @times and dates
XZYaehZYYcai @transport
YZZZYjaZYcai @wages and income
WhZZYfZaXcai @weather and sport results
cYWXcgYWfcai ao
WhZZYXaaecai ban
iYZcXXabZcai banh
kUabWcaaXcai but
gXYZebZZXcai com
YYYZdkZYXcai cuoi
bYbaXbafXcai da
VgYYaaaZdcai dam
aaaaZWZjYcai dang
WYXYggVfZcai do
VhZaYhZZXcai dong
aiZaWWZZdcai ghe
YZmdXYYbVcai gi
ZZgaaYaaYcai hoa
YZbXYYiaYcai hu
hWZbXeaaWcai khac
YZfadfYWWcai khoan
WfaaeYaaXcai laptop
dXZXZcYZhcai lo
bVWZXiZaecai luong
YdWYWVgYkcai may
eXhZYYaaXcai moi
WXbfYddZWcai nao
WWWWecjiVcai nay
VfZZbcZZccai noi
WXZafdaZZcai phat
jXaaXZaaXcai quan
ZkZaXXZbYcai quat
YZZaYhaYacai taxi
YYYYfiZYXcai tien
ViXaXXZZicai tu
YdZaWYaagcai tui
YZYZfeZZYcai vu
WXfXfgWcWcai vua
WhaaYZabZcai win
gbXXbaZYbcake
faZZWXZZfcake .
YfaaZabbYcake stall
gYaZYZbbZcake was
gYaZZaaaYcalculator
ZbbYYZYahcale*
WdbYYaYahcalendar
YdbUfUYZicall
aYaaiZZZXcall it
ZVYYdeYZgcalled
YZaaZYaagcalled me
aXZaZZbbfcalls
gYZaZZaaZcalp*
gXaaZZaaZcalpol
edbVdVYZdcam
cgZZbYaaUcam $
WkYbYYbbYcam cai
WheZZZaaYcam hoa
ThXWVXYeocam on
gWaeZaZaXcam trai
bicXbaWXacame
giYZVZabVcame $
UdZZbeZYdcame back
RmfZXYYabcame in
hVdedWYZVcame out
WjZYZcabXcame through
XgZZZaaaZcame thru
haWXcXZaccame to
gfYYXYaaYcamp
ibYZYZaaYcamp $
hWhXfWYYWcamp*
fXYZeZaaYcampsite
ZZWTZaigbcan
ggYZTXYZdcan #
efYZRXXYlcan $
fXYYXaWlYcan .
abZZZZXiYcan dau
YZYZYkdZXcan go
UYdSWWqYhcan i
aaZZZZiZYcan it
XYZahZZbYcan lai
WkdZYZYaXcan mu
XaZaWYZalcan mua
YYXZaYgZecan my
XYaaZafaacan nang
YYZZZYXlccan nua
WXWYZbaclcan only
ZZYZeZfaWcan the
ZZZaaagbXcan two
dRYZfefVbcan you
geYYeWcYVcana*
XdZZfYdYXcanadian
iYZaZZaZYcanal
aaUXUeVoccanc*
aXWYVdWnccancel
ZaZaYXYlYcancel .
aaaaZXZfZcancel cancel
ZaZaYZagYcancel that
XYZaZhZWecancel the
daYZWgZWdcancelled
fXaaZaaaZcandle
jZdaWZYaWcang
eeWWZUXegcanh
hdaaWYaaVcanh $
UcaZYaaaicanh @giving money
gbaaYZaaXcanh @groceries
fZYZZZZabcanh @religion and donations
YYaZZaabgcanh @school and books
WWaZYaablcanh bao
ZfaaZaaaXcanh cho
gZYZZZZaccanh chua
fWaaZaaaYcani*
fWaaZaaaZcanin
fWaaZaaaYcanin #
aYaaYaZagcann*
ZYaaYaZafcannot
WhYedYZZWcans
YiZaXZaaYcans $
iebXWYaWacant
YaZaaZYZicant log
gYaZXcaaYcant*
gYaZXdaaXcanteen
iWaaZZaaYcanv*
gXaaZaZaYcanva
gXZadYZaYcanx*
fXZadYZaYcanxi
dZSjVYcXfcao
XTZgYZYZkcao #
hYZYVeZZacao $
abVeYYbYfcao .
iWaZZaZbYcao dan
YZXfbbabYcao diem
jWbaXZabXcao lau
YYahaaZaYcao quy
gfaaXZZaWcao su
XXWlabZcWcao thang
YZXfZZYafcao thu
gXXgaaYaXcao tuan
gXaYZadaYcao voi
ZfaXjVWXccap
eUaZXZZajcap #
fdZZZYZZacap $
XbgYbaaaYcap betta
WhZZYabaacap binh
fXaaZaaaYcap cho
aTaaoYbZVcap nhat
cfYYWXaaecar $
WVbbZZabjcar can
XgZZXZaadcar is
hbZZXZabWcar park
iUYZYabbccar payment
aZfYYaabYcar stuff
gYWYccYZccar wash
gbbYYZZZXcara*
hcaYYZaaXcaravan
bfaZYZaaXcarb*
jbXYXcXbYcard
kZZZabZYVcard $
heYZaZaaTcard .
gWaaZZaaYcard and
eVaZZaaaecard bill
iXYZcXeaVcard*
hXYZdXeaWcards
jWaaYZaaZcards $
bfcYXdZZXcare*
gVaaeZaaXcarl*
gVZaeZZaXcarlos
iaZaXZaaXcarr*
hXaaYabaYcarrier
fYaaZaaaZcarrots $
WiaaZZaaYcars
XfaaZZaaZcars $
hXaaYZaaYcarton
fXaaZaaaZcartridges
hWdYZZabYcarv*
hdZZbXZZWcase
icaaWZaaXcase $
diccaTaWWcash
ZjZZYZaaXcash $
bhbXZWbYacash .
WfaaZaaaacash @refunds and paybacks
WfaaZaaaacash back
iYXZdYaaXcash for
mTZaZYbbXcash out
XkbebdWUTcash*
TmYZceZXXcashback
VoaaWYaYZcashback $
dgZaVabbWcat #
fcZYWfZaWcat co
eUcXcdaaacat food
iWaaZaaaXcat kinh
iVbZZZaaYcat lo
hWaZYcaaXcat mi
fXaaZZbaZcat sitter
gVaZadaaXcat ve
VdcfdagUScate*
ZZWdZZiaXcategories
ZZXeZZfaYcategories .
YYdheXdWVcategory
aZefeXYWWcategory .
WfgXXeYaXcatering
YZXfZXbYhcats
XXZYZZdZicats .
ebWTcZaeccau
laaaVYZZWcau $
gWbaZZaaYcau @groceries
eWbaYfaZXcau duong
YZZaXXaiacau vua
WgZZXYZedcaug*
WgZZXYZeccaught
XhZaZabaXcaught @repairs and services
XhaaYabaXcaught up
fdYUcdWXccay
jWZaYYbbXcay #
hWXZeeYZXcay $
gVYYWeZZfcay .
WUaZXacbmcay so
VjZaXZbbYcay thue
caYcXYZafcentre
bXZaZZaafcere*
iXaaYZaaYcert
fbdZYYZZYcert*
kaXbThZYWcf
kXZaXYbaYcf $
hZXXaaXXfcha
iXaaWZbbYcha $
hWbaYZbbYcha ca
gXaaYabbYcha con
cVYYWXZdmchac
ggZYaZZaTchai
dgaaWYabVchai $
feZZXZZaZchai .
XgaaZaaaXchai ban
VhaZaaaaYchai cho
iVbbXabbYchai nuoc
idZYXZYZachai*
jaaaWYaaXchain
iXabXZaaYchain $
gYZaZaabZchainsaw
hbcZWXZaYchair $
XfaaZaaaYchair sold
gXZZYZaaechal*
gYaaYaaaZchalk
gXaaYaaaZchalk $
ffWWVXcYhcham
iWaaYabbWchan #
aVYZeeZYdchan $
gWabYZbbZchan ga
YYZZZZbagchan qua
cXYVgZcacchan*
cXZZXfXYgchang
bYYWiVeXdchange
TYaaiagZWchange a
YbaZgZbZYchange an
WYZZjXddWchange it
XaaZYacZfchange language
WZabhZaaYchange lunch
WWZZdYdXkchange my
kZbbVZaZXchange oil
YZaahZZaYchange that
gWYZdWeXachange the
WZaabZaZhchange to
gcYYUcahUchanged
YaaaYZZiYchanged my
lYbbWYaYXchanged the
dYaWYdXWjchao
gVaaZZaZdchao ban
XYZaYZbaichao buoi
fXaaXeabWchao long
ZcYcXZZYgchap*
YYaZZaaahchapter
XXaZYaaaichapter #
hbZYVXZZecharge $
gVdXfcbZScharged
eWZaiXabWcharged $
kWZaXbabWcharged me
fTZYdcZZccharger
fWaaceaaUcharger $
fZaaXaabYcharger was
gbZaXaaaYcharges
YgYZYdZZacharging
iZeYXXZbWcharity
XYWlXXbYechart
YaYiYZcZXchart .
aYYhZaZbZchart of
ZWYXWWYkkchat
XYZaYZahechat .
VYaaZZaYjchat qua
eXZZYhZaXchat*
eWZZYhZaXchatgpt
hXaaZYaaYchatgpt $
fZXbYZbZbchau
haYXYYZadchau $
UZbdWcgZachau .
ZdZgYZaaXchau bieu
UiZcZZabYchau cho
YYfaZXYZgchau ghi
iWbaZaabXchau noi
WhaaaaaaXchau tra
cfWcXXUgbchay
WhWXfZYYfchay #
afaaYZbaXchay $
aWYXYeYfechay .
XfaaaaaaWchay ban
ZXbbYZbYhchay bo
VmZYYZbbYchay grab
VYZZaaaZlchay luc
jVaYZaaaZchay quang
WiaaYZaaZchay ship
WjZdXYYfVchay xe
gdWcZWWXfche
jZZZbYZZWche $
VgYYYZYZkche do
dYXbcXYYgchea*
fbYZWXZZecheap
XYYcbaZafcheaper
afaVYcYfWchec*
afaZYdTeZcheck
ehXYXfYXXcheck $
abXYfcZZXcheck .
YXYYYZZhgcheck in
gZXZXbYWgchee*
bXZZZYZYkcheers
hXYZZdZZZcheese
fVZZXdaabcheese $
gbZaYdaZWcheese .
gXaaZZaaYchem
gXaaZZaaYchem @school and books
dXYdfaYZXchem*
dWZZgbZZYchemist
iYaaYZaaXchen $
YcZgZaYaYchen*
YcZgZaYaYchenh
bgYZXXeYachep
ahYZWdbaWcheq*
agYZWdcaXcheque
ZfaZZZaaZcheque $
XgZaZYabacheque from
chYZXYaaaches*
bgYZXZaaachess
fXZadZaZXchet $
kXYaWYWaechi $
SUdfgWfVechi .
ZZZZaagZZchi @family
VdZYeYaaechi @giving money
XXYWdaabhchi @receiving money
eYXhZZabWchi bao
TeakacVYZchi cho
WfZZadZZZchi chu
qVXdOdbVbchi co
QUYeZZXaschi con
YZXUZaYcmchi duoc
eYYaYZgZZchi em
aamXZaXZXchi gi
hXZaZXabachi giay
ZgYYXZZadchi hai
VgZYeZabYchi hang
iXZZZaabXchi hanh
YhcZXYabYchi hoa
ZYahYfXaXchi hom
ZZZWaagbachi khac
ffUYUXYbichi lan
XZiXYaabZchi lon
XXYYhZYagchi ma
hWYcZaabYchi may
ZZYZZZkYYchi minh
YahYYdZaYchi muc
aahYaaXbYchi nhung
YZaafYcdWchi noi
hRaldWXaTchi phi
fXZfYaZbXchi quy
hXZaYaabZchi sieu
iYZacXZaZchi sua
ZYYfYfZaYchi t
YYZkZaZbXchi thang
hUWXfgZbWchi thu
dXiXdYYaWchi tiet
aOihSlbXWchi tieu
ViZXXZaadchi tinh
WkaZYYbbYchi tra
YZXdXYhgWchi tu
ZZZgaaaaYchi tuan
fYZXYbhZXchi tui
oTZaWabcWchi vua
hYZbXYZbZchi xang
eeYXZYgXYchia
fcZXWaYbdchia #
fYaaaaabXchia @feelings and greetings
gYaaZZabXchia @giving money
XfeYZaZbXchia @receiving money
gYaaZZabXchia cho
aaZbcYgYWchia doi
iWabXZaaZchia khoa
YhaZXaabYchia lai
XhZZZaabYchia moi
kZaaWZZbWchia ra
jWYYXYiZXchia tien
haYYcbZYWchic*
kVaZbZaaWchicken
gXaaYaaaYchicken $
afacXZbbVchiec
WYXjZaabbchiem
ZZXhaaabYchiem @asking
YZXfaaabZchiem bao
XZYiZaabYchiem may
hbaZXZZaWchien
gXaaYZbaZchien $
fbZaXXYYgchieu
WXZaZabbhchieu #
iaaZZaabVchieu $
gabWZXXYechieu nay
dfdZXZZZWchild
ViaaZaaaYchild benefit
hYaXcbZYYchildcare
gUYZbcZZcchildcare $
gYZZXabbYchildcare was
ZXcbfZaaXchildminder
ZfaZZaabYchildren
jWaaZaaaXchim $
agYZWXabdchin
aYWejVdVachin*
aYXejVcWachinh
WWaaoZaZXchinh lai
XYZZgaabZchinh ngay
gVcagZZaUchinh sua
WYbaiaaaYchinh tien
cjXYVgaZTchip*
fYaaYZabachipotle
ZkZZYYbaVchipped
akZZYYbaVchipped in
jUZZXdaaYchips
iWaaYYabZchips $
iYYaYcZZYchir*
iYYZYcZZYchiropodist
cZWXcgWWfchiu
bXYZXbYYkchiu .
fYaaZZaaYchiên
YYYgZaabachiếm
gZZYWZZaechiều
gZXYaYdaccho #
apXYaXbZTcho $
YYbXfbgYWcho @asking
XcZaZZZZfcho @family
iUZdWYaaccho an
ecedWXcYTcho anh
YYZZYYdZicho app
aeZcgXWZXcho ba
kZZcYbZaUcho ban
gXeYYZabXcho bao
gfcYVYbaXcho be
ibZZYXaaYcho bo
gcaYbYaaVcho ca
fZYZdbZYXcho cai
gcZaXZbbVcho chau
daeVaZYZdcho chi
dcZZYfXZXcho cho
hZaaZZabWcho chong
gZaWVccYccho chu
dcdXfVYeUcho co
WYmaYYZbXcho coi
jYdeWXZZUcho con
jWaaZYaZYcho cu
hXaaZaaaYcho cun
iVZaZaabYcho dai
XdYZdYYYhcho de
eZdbcbYXVcho di
aWXXhhYZYcho do
YZXZXYhhYcho dung
gXZbcdVWacho em
jXaaYZbbWcho gao
XhaaYaabYcho hang
hXZaZabbWcho hoa
XXaahaaaXcho hong
iVZaYZZZbcho hung
hgZcUXZaWcho khach
XZXYlVdZZcho khoan
aWZZffaYYcho lai
ZVZbWYaakcho lan
iaZaXZabWcho linh
XhaZZZaaYcho lo
XgaZYcabXcho luon
eYedUdXZYcho ma
gZZXYXeZbcho may
lUccUbXYbcho me
fUYgXXaadcho meo
OpdaWcZaXcho minh
VhaaZaaaZcho moi
hVcaYZabXcho mua
TmXYVefbVcho muon
XeYgZZZaYcho my
gXbaYZbaYcho na
jWZaZaabXcho nam
YZZXZZoZWcho nao
hVZZaaabYcho ngoai
hXXYZbbbYcho ngoi
VhZbXZaZccho nha
iYZaZZZaXcho nho
hWaaZacaVcho no
eZZYYYYZhcho noi
gYacYZabWcho nuoc
dcXYYXZagcho ong
jVZaYZabZcho phien
fZZYYZYbdcho phong
ecZYeYaaUcho qua
YXZadgaYZcho roi
hXZcZZabWcho rua
gXYeZZabWcho sach
WXaakaabXcho sang
lVYZYabbXcho sep
WhcfYZYaWcho t
kabXZYabUcho thang
gYZcYZabXcho thay
RkZYdYZZdcho them
eXZaXgaaXcho thieu
iWaaXabbYcho tho
kTZZYabbYcho thu
gYaaYZZbacho thuc
RpcdVWaaWcho thue
TsdZXYbbScho tien
hYabYXabYcho trung
XgaaZYabYcho truong
gXgaXZZaWcho tuan
aVgXbYXYicho tui
XXXZnZZaYcho vao
YfaecXVYccho vay
hWYaZZYbccho ve
hScXfYYZccho vo
fYZcYaaaWcho xe
XWncXYaZXcho xem
VYeeXYYZgcho xin
hVZZZXaafchoc*
fWZZYYaafchocolate
hWaaXYaacchocolate $
fbcYfaYXUchoi .
gcYZXZabYchoi*
gbZZYZabYchoir
gXZaZaaaZchoir subs
bdXbTZbZfchon*
bdXbTabZfchong
jVaXYZZZechong $
VjaaaaabXchong cho
gXaaaZaaYchong di
fWaaZcZaYchong dia
ViaaZaaaXchong dua
WhaaaZaaXchong tang
SiZZYeZaachong tra
kVaZaaaaVchong vay
XbZZZZZZichop*
XaZZZZaZjchopper
YnXXUbYcbchot
WiabXZbaYchot $
VkaZZaaaWchot loi
XgYZXYaZgchot so
YgaaaZaaYchristening
dbffVWXXcchristmas
VbdbYYZZhchristmas .
XfaaZabaYchristmas bonus
YcYWjaaXZchu
gWYZhaYZWchu #
ahZaZYZaYchu $
RTcXkbgYdchu .
afZYWddaXchu @health and units
WXZZjcZZYchu @travel
VlZYcaYaXchu cho
VhaaWcZacchu hang
YXaZidZZXchu hong
XXZZidaZYchu k
YaYbhYaZachu khoan
WZablXaZXchu khong
WYaajZaaXchu ko
XYZbjZZaachu lai
YkYYUhaZVchu nha
jedXWYZZVchu nhat
WfYZccZaYchu tra
hVZZXZaaechu tro
ddXcTYYahchu tu
TNigVeYdgchua
fXaaYZbbZchua #
idZZWYaaWchua $
SXnpWTVWcchua .
TXdWZfaZichua dong
ZVVXcfYffchua dua
ZeYYfZXfWchua dung
daeXYYViWchua ghi
YZcZajYYXchua lay
YaZZZZaahchua ngu
ZVYYZfZZjchua nhan
XakWaYZbYchua nhi
YZmXZYZaWchua ta
RRaVWhZeqchua tra
fZZZaYZcZchua tu
YaiYaZYaYchua vay
YceYYYZZgchua*
XbeYYYZZgchuan
cgVZaVbXechuc
hVaaYaabYchuc $
YYaZZZZahchuc bot
YYaZZaaahchuc mung
ZaZefZYZXchuc trieu
iVbbYZbbXchuc trung
ZeXZXgcZXchuc*
eXYZXgdZYchuck
XXYZXdZZmchui
caWYcbgWZchun*
caVYcbgXZchung
iVaZXaebWchung #
ccZYbXiZUchung $
iWZZXcYbachung @giving money
nVZYXZXcachung chi
cYYXdcVZfchung cu
WlZaXYZbYchung khoan
gdWXZfVdWchuo*
jaYZWfYZVchuoc
cgaaYZZaXchuoi $
ahaZXYYZcchuong
XibaYbbbWchuong #
eVYZcdYfWchuot
gXaaYZbaYchuot logitech
bfXXTdgZZchup
efZaYXbbWchup anh
YcaaXgZbYchup ky
bhZYeYWXbchuy*
bgZYeYWXbchuyen
ahXbVZZZcchuyen $
XhbaYaaZXchuyen @wishing and planning
VnaZXaaaWchuyen can
keZZUZccRchuyen cho
ifVYgUabUchuyen khoan
XfaaYaaaZchuyen lai
XgaaYaabXchuyen luong
YhYeXaYbXchuyen nay
fdbbVYaaYchuyen nham
XbYYkaYbXchuyen qua
VcYYgZZZechuyen sang
ZhfWaZabUchuyen tien
XibaYaaZXchuyên
WeeeTcXZbchuyến
ZaYZZZaZgchuyện
XfaaZaabYchuồng
hWZaZcZZYchuộc
fZYZYYYYichào
dXZZXYZZhchán
gWaZbZaaZchâu
hXZaYZZZdchùa
YYYYZaZakchúc
RQigXcYdgchưa
aeZbUXYfbchạy
bYZaZaYZgchậm
iZZaYYaaYchậu
bXZZYZaahchắc
VfZZZZZagchế
gWWTYYiWichỉ
aXZYiXbYbchỉnh
acaUeXYcdchị
gWaaZaaaXchống
ZjZYXXZcbchốt
fXaaZaaaZchổi
gWXaWYecbchỗ
XWaagdbZYchớ
gWbZdYaYYchợ
UVYaobbZZchứ
ZfaZYaabYchức
hcYYaYbaWchứng
YYZZZbaZhchửi
gWZYbZZZdcine*
fWaYbZZZdcinema
jXZaXZbbXcinema $
hcYaXZYZZcirc*
hcYaXZYZZcircle
ckaZXaZZTck
XmZaXZaaUck $
nTZZYZabYck cho
UdeYebZZXck dua
bkYZWZaZXck lai
ZgZZYZbbYck tien
bgXYVacYcclai*
idZZWYbaWclass $
dfWcahUVXclea*
bdXXUfYZfclean
XgaaYZbbYclean #
chaZXYabXcleaned
gUZaWbbaccleaner $
kVZaYZbbYcleaners
iWZaYZabYcleaners wages
cfddWWZZVcleaning
ZhZZYYaaYcleaning $
deUgVjXWWclear
ZaYZZiZaaclear the
VlaZXYbbYcleared
YgaZYaaaYcleared $
gXZaZaaaZclient $
VlZbYZbaWclient paid
XXabaYbagclient still
gYaaYZaaZclim*
gYaaYZaaZclimbing
gXZaYZabaclin*
adXgVYYZdclip
hXZaYcZZYclip*
hXZaYbaZYclippers
gbaaXYaZYcloa*
fcaaXYaZZcloakroom
gXaaYaaaYclock $
ahVbUVVhfclos*
cbWcWXXhcclose
agaZYaaZYclose $
YjZYXYZZdclosed
daZabeZZVclothes $
fXZfZZaaXclou*
gecaYZWYXclub
iaZZXZabXclub $
XgYcZZaaZclub*
bbYYdYYYfcm
ecaacZZaUcm $
eZZgcXZYWcn
YQUXmdZYkco #
gbVViWWUjco $
UUWYmgXXgco .
VahhUZcVcco @asking
aaYZaZZafco @bills phone and internet
UbdXYdeWfco @buying
abbZYfYZZco @deleting
VeXdfYccVco @family
cbiWUdeYUco @giving money
bgWXbcXYbco @health and units
ecfaXYZaVco @insurance taxes and fees
SnYcWYYiVco @people and firms that pay
YffWYYdZYco @receiving money
bdWdXXgZYco @times and dates
YhYXWddYaco @wages and income
dZZXZZYZfco @weather and sport results
ccdWXXkYUco @wishing and planning
YZcXZZXbjco ai
dadWVWcddco ban
ZaYZaaiZXco cach
abYZZZjYXco can
ddYZWhbYWco cho
dghYVXbZVco chu
XWYaVXeamco dat
aZXZZZlbVco doc
XXcZedeYVco dung
XXlVUaafaco ghi
YZhWXfWfWco gi
WgXZUfaZeco giao
bgWdUYXZgco hanh
eXZZYakZVco hieu
gXaaZabbWco hon
WeZbXYZiYco khach
bZoUXfTaWco khoan
WgZadZaaWco lien
ZZYjZaZaXco lo
YgYXWeeYaco luong
ZaYZZagdWco luu
YYYZZZiaaco mat
ZYXdaYgbYco may
YadXYhXZcco mua
aZXkaaYbWco nao
XaZbXXWblco nen
SoXYbbXabco nguoi
YYhXYYhaWco nhap
ZaYfaaabXco nhieu
ZZdXZZgaXco nhung
WhZaYfZaWco ong
iZdcVaXaVco phieu
dgYZWdaaXco quan
aZXYZZaZico sao
ZaZZZZciWco song
aYXXYYjZdco the
ZYaafZabYco them
ZgYeXYaaXco thue
fadZWYiYUco tu
SoYadcYaUco tuc
iWZZZaZbYco voi
ZYbYaahaYco xem
baZYaaiaUco xuat
efYZXbaaWcoac*
hbZZXbZZXcoach
XgZaZZabZcoached
gWYfaZZZXcoal
icXYZaZaWcoat
hWZZeYabXcoat $
fhcXWbZbScoc
diXaVdZYYcoc $
VhaaZZbbYcoc banh
hZaaXZaaXcoc che
kSabZXaaacoc cho
hVaaZcaaXcoc nha
UkYaYabbZcoc truoc
VgZacXaeYcoc vuon
ahYZdYZZXcock*
gXaaYaaaYcoco*
aeYYXXZZhcod
UaYYbYYYncode
ZYZZZZaZicode #
ZWaZYZaajcode $
YYaaYcaafcode @asking
hZYYddZZUcoffee $
cYXbTfYYicoffee .
gXaaZZbbYcoffee and
fXaaZZabYcoffee for
XZaaXZaaicoffee is
XZaagZaaYcoffee to
bXaZhYbaXcoffee was
eUhgdZXYScoffees
iWZZdYaaXcoffees $
bXahXcZZXcoffees .
YVpZYaWZZcoi
XXnbYWVZdcoi .
gcXZeYZYWcoi boi
aaiXZZZaXcoi bua
YajXaZZbZcoi chi
ZahaZYYbXcoi gium
ZYhXaZbbZcoi het
aahXaaYaYcoi hom
XXkYXZdeVcoi lai
ZaiZZYZbYcoi may
aYhaZZYbYcoi thu
XZlWYZabYcoi tien
chYYXgZYWcoin
hXaaYZaaYcoke $
gWZZdYaZacold
hXaZZZabYcole*
hXaZZZabYcoles
hXaZZZabYcoles $
idXcUbXYZcoll*
chZZYYaaXcollected
iaZZYZabXcollection
gYaaYaZaZcollection for
ceYXWXdYgcolo*
bdYZXYZZhcolour
hYWWfeXXacom
feWYWgYYXcom $
hWaZYeaZXcom chay
hWaaYabbYcom cho
YbXVaZZYocom chua
eUdYcdaaWcom ga
cXaagYabWcom hen
aXZfWfaZXcom hop
dXZZgYaaYcom khach
hYaaXYaaZcom nieu
hYaaXZbaYcom suon
eTYYbcaZfcom tam
nVaaWYbbVcom thuong
ZeZZjVaaVcom trua
iYaZYaabYcom tu
lWZbXZaZXcomb*
fYaaZaaaZcombs
YYZZYeYagcome .
eVXYWYcalcome*
fXZaaabbYcomedy
XWXYXZcbncomes
WXZaaaaaicomes at
cVXXbdYdfcomi*
WWYYcdYegcoming
ceYeXWiUYcomm*
YZYZZZkZZcommands
gXaZYaaaZcommissary
hXaZZaaaZcommissary @rent and housing
gXaZZaaaZcommissary kitchen
bjXgaYXYVcommission
SpZXdZYZXcommission $
feYiTYZbVcomp*
afbXWbXcacompany
WiYaYZbbZcompany paid
YZWmaaYaYcompare
ZaXgZaZbZcompare this
ZaXjZaXbYcompared
ZaXjZaXbYcompared to
WhaaZZabYcompensation
WfaaZZbbZcompensation for
fXZYZZfZYcomputer
VYXVdYfZkcon #
aYXVmVZZgcon $
UUeccbbZecon .
ZZXhYadZZcon @asking
gYbaYabZYcon @drinks
WfacZaZbYcon @giving money
gZbaYZbaYcon @household things
gZbaYZbaXcon @meals and snacks
XYYfYZfaacon bao
aaYhZaZaXcon bn
gaaZYcaZVcon bo
aXagZaabYcon chau
XUgXTZYaocon co
ZjZYXeZaVcon dau
hYeZXYbaWcon di
YZfZWZYagcon doc
ahZZYaZaYcon dream
YeYjYZZaUcon du
YYZbXZZdgcon dung
agZZWZabbcon ga
cgbaUXZZccon gai
YZcagZZaYcon ghi
gWaaYZbabcon hoc
YabZXZagbcon khoc
ZeehZZWYTcon lai
aaZgZZZaYcon loi
VdWdVdYYjcon meo
cXaYZZZZgcon minh
lVhZXYabScon mua
ZZXnYaXaWcon nhieu
cbZgYZZaWcon nho
QRfaeZYZncon no
eZacfYZYUcon nuoc
hXcYYZYYdcon o
YYZcXZaagcon phai
XXYegYfZWcon so
UUfeWYZakcon thieu
hXYiYZYZYcon tien
bfYaUYYZhcon trai
cWZdfaaZXcon tu
hZaaXabbXcon xe
aaZZXgaZZcon xoa
jXabYXbbWconcert ticket
fcZaZZaaXcone*
iVXXWbiYaconf*
kXabYZZZYconference
bcXgdVXYbcong
dfYXYYZZdcong #
iiZVYYabTcong $
bTYdcYXZhcong .
ZbZgXZabYcong @giving money
dgZYbXaaXcong @repairs and services
XhaYYabbYcong @times and dates
VdZYhYZZccong @wishing and planning
UmaYWaaaXcong @work done for others
bZaYfZaaXcong cat
ZbZgYZabYcong cho
gbZZcZZaVcong chung
VjZZYabaYcong dich
hbaYWaabXcong doan
lXaZWZbZYcong duc
iUaaYabbYcong hai
cVXlXbZbXcong lai
SsZYVcacUcong lam
XhabYZbaYcong may
YZYhaaZaYcong nhieu
bZfXdYYZacong no
VhaZYaaaYcong phu
iUaZcYbbXcong ship
hVbaYabbYcong so
XYaajZZZZcong them
cfZZWabbWcong tho
ZXXjZaabYcong tien
fdaZXZaaWcong truong
VceUYdYZgcong ty
YYYZYZdZhconn*
YYYZYZdZhconnect
ZYYZYZfZeconnect my
gcYZWYZZecons*
ZgZaZaaaYconservatory
iaWYaaXYecont*
fZaaZZaaYcontact lenses
jZZZXYaaXcontribution
lVaaYZaaYcontribution $
hXaaZaaaYcontroller
daYYVYdYgconv*
iVaZZaaaZconvention
XXZZXadaiconvert
faYYXZYZgcook*
fbZZYaaaXcookies
hXaaYZaaYcool*
kXdZYYZaWcopa*
kXdZYZZaWcopay
iYZaYZaaYcopay $
jZYZYZaaWcopi*
geZaXYaZXcopp*
haZaYYaaYcopy
afZZXdaaXcorn*
gXaaZZabYcorner @buying
gXaaZZabZcorner @shops and brands
gXaaZZabZcorner shop
XhYZcYZdXcorp*
SaZZqXeYUcorr*
TXaapXfYWcorrect
ZYaafZaaZcorrect it
YZaagZaaZcorrect the
WcaajZZZXcorrection
YXaagaaZZcorrection $
hWfaYYZZYcos
hNWkhWWZdcost
dQYXjWaZicost $
qSYjWZXbScost me
fYYiXYabWcost of
jWXhXZabVcost us
VUdiVVbYlcost*
hYZaYbbbVcosta
jWeYYZZZWcostco
hXZaZaaaYcostco $
OSdjYWcYocosts
RVZXbYabscosts $
ZZbfZaZaXcosts for
bgZZYZaaXcoug*
gXaaZaaaYcough
gXaaZaaaZcough syrup
XhZaYZbaYcoughed
XhZaYZbaYcoughed @repairs and services
XhZaYabbYcoughed up
WWaefeXYacould
cgZZYYabXcouldnt
ZcYSeddaZcoun*
dfeYVXYZbcouncil
iXbYXZZabcouncil @insurance taxes and fees
iXbYWZZabcouncil tax
XXWWegeXdcount
XZYZfgZZYcount the
VeYZieZYVcounted
chYYbXZYacoup*
agYZWZaaccouple
bfZabYZZWcoupon
WhaaYaaaZcoupon $
gXZaZaaaYcoupons
icXXaaXZacour*
fXabYabbYcourier
jaYYbaXZacourse
YfaaZaaaXcourse #
iYYYZcYYacourse $
hXaaYZZaacourse .
dfZYXYaaacourt
dcZeZYZaVcousin .
bhVdThWXbcove*
YkXbVeYZZcovered
ZiaZaXbbVcovered $
YYaaZgaZZcovered it
WgaaaZbbXcovered my
XfZeaYabXcovered the
gXaaZaabXcow
jXZZXZabXcowo*
faZZYZaaYcoworking
gaaaaaaaWcp
gXZYYdZeXcpa
gXZZYeaZYcpd
cdgYaYZZXcraf*
bdgYaYZZXcraft
gbZZYZaaXcrat*
UVaZXZbaocraz*
VVaZXZbaocrazy
UWaZXZbaocrazy .
caWXgbbYZcrea*
cUaafdaZXcream $
fXaaYZabZcreams $
YWaaiZaaXcreatine
geYYWYZZccred*
gcZYWYZZccredit
cfZaYaaaXcredit $
kSZZYZaadcredit card
WjZZYZabYcredited
XgaaZaaaYcredited $
hWaaYaaaYcredits
hZaaXZabXcrew
gYaaZZaaZcric*
gYaaZZaaZcricket
fcaaXYaaXcrisps
gXaaYZaaZcrisps $
fcaaYYaaYcroi*
gYaaYZaaYcroissant
gYaaYZaaYcroissant $
daWbbfYXYcros*
gWYdXgYYYcross
hXZeYYZaZcross $
cbgZYZZZYcruise
hVYZYYYZhcrus*
hVYZYYZahcrush
gZaZZaaaYcrypto $
aZYXZZjZbcsv
gXZZdZZaYctv
WkWXffZaScty
chYZWZbbXcty tra
dhUaZbcXYcu
gZaZXYZaccu #
fgYXZcXZWcu $
baWfUVdZgcu .
YYZZfZhZYcu @asking
fXaaabaZYcu @deleting
YgZZbeYZVcu @giving money
YgabZaaaXcu ban
UjaaZZabYcu cho
kVaaXaabWcu hanh
XfZZZZeZZcu voi
beXXWZYajcua #
jYeYUXZZbcua $
dbcbdcXZScua @family
bXXZiYeZXcua @times and dates
dbfXbcYZUcua ba
afaaYYbaYcua bo
hWaaWdZaYcua chu
WXfYegXZYcua co
aeafVeZZVcua con
YaXajWbZacua hom
dabZWXfZYcua khach
gfWWUfXYccua minh
gZaaYZabXcua ong
VidYWdabYcua phong
bVXahYfaXcua thang
TnbZUYdZacua toi
XWZhZaYaecua tui
iXaZYaaaYcub
eaYXXWZZjcuc
gXaaZaaaYcuc $
kYZcXYZZXcui
iXaaYZaaYcun
hXaaYZaaYcun $
eeWaYbbUccung
icaaXZaaVcung $
iXZaZabaXcung chua
gYaaZabbWcung co
hYaaZZaaXcung dinh
gXaZaZaaYcung duong
VfaZYYdaccung phong
XYYYiYZadcung qua
hXaaZaaaYcung ram
VgeVgcYYYcuoc
cXgXYaZabcuoc .
bbbbadXUccuoi
faUebcXYZcuoi $
SbfUdfXWhcuoi .
oTZaYZbbVcuoi ban
kTeaXYaaXcuoi con
WhYZYgZYacuoi cung
cXYYfYZXhcuoi di
WYeaiXYaXcuoi la
TiXeYYabbcuoi nam
VXYYaYbbmcuoi nhau
cWVeWXfZhcuoi thang
YYZaiYbbYcuoi thanh
kXeYVdYaUcuon
jYaaXZaaXcuon $
edZYbeYYVcuon*
VhYZeYaaacup
TjYdeaZZVcupc*
ViZaeXaaYcupcake
VgYdbcZaWcupcakes
XfaZbZaaYcupcakes $
XgaZZZbbXcups
gYaaYaabXcuro*
gYaaYaabXcuroa
cYWXcXiXdcurr*
ZZYZaahaYcurrencies
XYYYcYgXfcurrency
ZaZZdZfZXcurrency .
YZaaYaZahcurrency to
gZaaYZaaYcurry
fTZafYZZbcurtains $
fYaVTZecdcust*
hVabZaZaZcustomer $
VjZbZaaaYcustomer paid
ZfUddeVWbcut
iXZZWXZZfcut $
VfZdeZZaWcut @asking
XhYZZZeaYcuts
gWaaZaaaZcutt*
fWaaZZaaZcutting
eYeWVVhWgcuu
WeeaadZVZcuối
fZdZYaZaXcuốn
hWaaZaaaYcuộn
gaWYZbXZdcá
WYkeWYZZacác
YZYYYYqYXcách
bZUiYZdZacáo
afabcXaXXcân
hWaaYaabXcò
ZTYfeWZXjcòn
jZYabbYZUcúng
gYdZXYYYdcăn
cgYXVaeZZcũ
dZYZhaYYYcơ
fXaaZaaaYcương
ZZZZZaaZgcười
YYagaYaYccả
ZhXZbYXZdcấp
XcXXYWciecần
iWaaZaaaXcận
ZVaajZaaXcập
gbeYYZZaVcặp
hXZbYaabYcọ
gbZZXdYaXcỏ
gXZZZaYaccố
dgbYXaXXccổ
fWZYWZaahcổng
cVVifYYcXcộng
YYXhZaYbccỡ
hXZbYZaaZcủi
YeZYXZZZgcứng
cXYYYYfYfcứu
hcYZXZZZacửa
iZYYeXZYXd
kVZaXabaXd $
dYgXYaVdada
lVaaXZaaXda #
iVVZagZXada $
cXTWUbXlkda .
ZglXXYYZWda @buying
jXchVXZYWda @giving money
ccVgbbaZVda @groceries
XfhVYeZaXda @receiving money
gYZaZZbaXda @school and books
jVabXZbbXda banh
YfZbZZbbYda bao
aWWcYZaZida bong
gXYaXhaZXda cay
jWebYYaaUda chi
gXaaYZbaZda cua
iWYaZabaXda day
dYfZZZaZYda di
nVWfYYbaVda dong
UaqUccaXVda ghi
gXZaZZadXda mai
WeiYZZZaXda mua
WfgXYaabYda nhan
aZiYaZZaZda nhap
efZYZZZaXda tay
cagfYXYYVda tra
WiZZYabbZda ve
hVYaeaaaWda vien
fYaaZZaaYda voi
bbYZXYYZidac
XgaaZbabXdad put
YgaaYZbaXdad sent
YgdbeaYYTdads
WiZaZaaaYdads car
eaZSbZZbfdai
lZZaWYaaXdai $
ZWZYXYabndai .
UeaafZaaZdai co
iXbaYZbaXdai di
XYZZiadaXdai han
hXaYYZaabdai hoc
ViabYZabYdai loan
hVeYaabXZdai ly
hXYcYYZYedail*
gXYcYYZYedaily
feXbVcWXddam
heZZYZaZWdam $
eaedYaYZUdam gio
iWaaZZbaYdam ma
gcaZYXbbXdam tang
cachXXYZWdama*
cachXXYZWdamage
fgUZYXhVZdan
gdZYcYZaVdan $
dXZYfYfYXdan .
jaaaYXaaXdan @family
gXbbZZaaYdan @friends and flatmates
YgaaYaabWdan @health and units
VjZaXaabXdan @travel
iYbaZYaZYdan ban
XfaaYcZaZdan cuong
eXZZYZgaYdan me
WhZaYaabYdan tour
YXUdVVZjjdang
aXaaYabZgdang $
ZaZZZYXdhdang @buying
gXaaaaaaWdang @health and units
TZaaZaaZjdang @savings and investments
VZbaYZaajdang @wishing and planning
RYaadZaYkdang de
iXZYZZbZadang kiem
lWbaZaaaTdang ky
YZZYXZgfZdang lai
ZZZYZWXhidang nhap
iYZZZabaXdang phi
UZbaXYbaldang tinh
eWgaZaaTcdanh
hTbaVaZXidanh $
ZgZbYZabXdanh @clothes and shoes
XXYgXabbddanh cho
ZgZbYZbbXdanh giay
VXfciYgYUdanh muc
bYcYVcZagdanh rang
tUXZWYaaXdanh roi
WXoVWgdYVdanh sach
edgXaZUXbdao
YgaaZabaXdao #
cgabWYbbVdao $
gXaaZaaaYdao cao
WhaYYabbYdao han
ZYWdZaWaidao nay
ceYXUdYYedap
agZZYXaabdap $
bYYYXYfYidark
YZZZYZZZjdark mode
ddZVTXdWldat
WkZaWZaaadat #
oXYZXcYZXdat $
gXYZWZZafdat .
WhabZZbbWdat banh
dffZXcZaRdat coc
gXaaZaaaXdat do
WYZYXZhafdat han
VaYaWYXbpdat khong
VXaZXaabldat muc
ZXabWXaZldat qua
hWaaYaabXdat sach
UXaaXXcZodat that
gXYYYZZYgdata
dZddgVfVRdate
VfdceZdWVdate .
YZZZgaabYdate of
ZaZYaafZYdate on
YaZZgaabYdate to
aYfYYZfaYdates
gfaZUfYZVdau #
cdbgaZVWYdau $
XZYWVZkhZdau .
aXhXcWeYYdau @asking
iXaaYaaaXdau @health and units
ZcZYZYhZYdau @receiving money
fWYbYZZaddau an
YaYaZgZdXdau bo
ZcZYZYiaYdau duoc
fYaaZZaaYdau duong
hWZZefYYVdau ghe
agYZZeZaWdau gio
eRcXddXYfdau goi
XXYlZXYZfdau het
ZdZZgYZaXdau lay
abZZYZaafdau long
ZWZaZaZajdau lung
iXeYXZZaYdau may
gWZYYZZagdau mua
XagiYZWZVdau nam
gYaaXaaaZdau nanh
WYYZleZZWdau phai
fXaaZZaaZdau phu
cbgeYZYaUdau thang
YgYYYfZaYdau tien
aaYdYafaYdau tru
aVYfgXgXVdau tu
aZgWbaZbYdau tuan
WgaaaaaaXdaughter transferred
hXZZZaaaadaughters
YgabYYbaYdave @giving money
jgbVVYYYZday $
ZYfVXZcVjday .
XgZZYZZabday at
gbaZYaZbXday binh
gYaaYaabXday curoa
hXabZZaaXday dien
aXZbaZhaXday duoc
YjYeWYZaXday kem
iWZaZdZaXday khang
YYfYeZZbYday nhat
hWZZXeaaYday pass
XjaYYaabXday rate
hWaaZaaaXday sac
YZZagZabYday so
fcYZYZbbXday thang
WfZjWaZbWday them
ZaZgZaabXday tro
ZZYZhabaYday was
hWZZZZaabdayc*
iWZZaZaaadaycare
gXaaZabaYdaycare $
dYbXbYXafdays
iZYYeZaaUdays $
fbZdSXYYhdays .
bXhXZdaaXdays in
XYZZhabbYdays so
ZXXXZabbjdays till
WXYaZbbbjdays until
OoWeWUkWcdc
XfXcaYYafdc #
TwYYWYabUdc $
XdXgYYeZZdc @asking
ZYYgababYdc bao
ZYZXZZhacdc hong
YWXZYYkYfdc k
YYZZbZgZadc ko
ZWffZYXabdc may
aYZgabYbYdc nhieu
WhaaZaabXdc tra
iYZYaaZbXdca
YYRWdZdkcde
cZYYgXZgWde $
eYXWXYifYde @asking
bWZaXZYZjde @buying
WdYYacfbWde @correcting
XfZZZiYYXde @games music and films
YgZbYZeZXde @giving money
dXZYcaXkVde @times and dates
aaZZZaYZhde @travel
ZaYYZZcfZde @wishing and planning
ZhaZZZZaYde cho
gSZcZZZXide danh
aaaZYZhZYde doi
aZZaaafYade ghi
VhYacfYXWde lai
aaYZaagZZde lam
YZaaZZZjYde lat
YaaaYZZlXde mai
aYYZZaWgede minh
cXZaXZYZjde mua
bZagaaYaWde ra
fYaYYYYkVde sau
XbaZYZZYkde thuong
ZYYdYXdiXde toi
XfaZZiYXXde trong
aZZZZaYZhde tui
YZaZjaZYYde vao
ZaZdZZfaVde xai
ZZZWZahZcde xem
WeYYXdZafdead
YYYXZZZZmdead*
YYYXYZZZmdeadline
ZYZYYaZbhdeadline #
iZZZXcaaXdeal
hXaaXZaaZdeal $
ThXeVbYZgdeal*
WgaaXZaaedealer
XZbYcXXefdear
bXfYYZZaddec
YYfYZaaaddec .
ZZehZWXXcdece*
UaehaWYYddecember
WWfecXYZedecember .
gaZZYZaaYdeck*
bbZZYYZZfdeep
ZZYZYZfZddefault .
bcZYVZZZkdegr*
bbZZVZZZjdegrees
aYaZZZZagdegrees and
XYZaZaabgdegrees in
YYaaXaaaidegrees outside
XYXaXqZXYdel
ZZZaZgaYZdel cai
YZZaZgaZZdel the
VfZZXeZZedela*
WgZZXeZZbdelay
PTWZUwhZadele*
OTWaVwgZadelete
YYabZgaaYdelete #
WXZbYlaZYdelete $
YZXYXhjaWdelete .
VYbbYjaaZdelete a
aaYZafZZZdelete all
XZabYfaaZdelete coffee
YZZaXkZeUdelete it
YVZaYeZYkdelete my
aZabYkZWXdelete that
WXYbXndZXdelete the
ZbZZafZZZdelete this
aZZZXZabhdelivered
XgdaYaZaXdeliveries
XhZaYabaYdeliveries $
YhYZZZbbYdelivering
WhYZZabbYdelivering food
gaYZaZZZadelivery
jWaaYaaaXdelivery $
ZaXZWjaaadelt*
ZZYZXjaaadelte
ZaXZWjaaadelte the
SiYZeZZZcdem #
ihZaUZaaUdem $
fbYZVYZZgdem .
XiZZYaabWdem duoc
XXbbiZaaXdem nen
afYYWZaaddem qua
iWZYYZabcdemo
hcdeaZVXUden
daieXYWaVden #
heXXacYZWden $
XWdgWXabfden @times and dates
WiaZaaabXden bu
hXaaYabbYden cho
jWaZYZabYden do
YYbhaYabXden gio
gXXeYZabYden hom
iWaaYZbaZden khach
XXgbWXabgden ngay
fXZZXYaafden pin
gWWfZZbbYden thang
ZadYYaaXfdentist
ddeZZeYZSdentist $
YZYZZaaagdentist appt
YXYaZabbgdentist on
hWZaXZaacdeo
gYZaZZaaZdeod*
gYZaZZaaYdeodorant
cbUUWhUiedep
fXZaZdaaXdep #
YZYaYkaXadep @deleting
YZYaXkaXadep khoan
hWbbYbaZXdep to
dhcWcYYYXdepo*
ehWYcZZZYdeposit
eiZaWYaaVdeposit $
ZgaaXZaaXdeposit back
WhaaYabbZdeposit from
gWaaZabaYdeposit on
hUaaYabaZdeposit to
WgaaZaaaYdeposited
WgaaZaaaYdeposited $
XefXZZaaYdeposits
gWaaYaaaYdepot
WgZaZaaaZdesign
cfZaYaaaWdesk
WhZZdYaZYdetention
fTYaZeZZcdetergent
dXaaYgaaXdetergent $
aXYZZgXfadi
icZYdXbaTdi #
iWaadXaaWdi $
LSVZdjakgdi .
hWaeXYdYXdi @asking
ZVYeVeaXhdi @buying
YYaaYfadYdi @correcting
VbeYdgXWZdi @family
kVaaYYbaYdi @gifts and occasions
ZeaYXiaYWdi @giving money
ccfaVWZXgdi @places
WfZZYbZaddi @receiving money
WbYZYeaZgdi @refunds and paybacks
ZhaaYZaaXdi @repairs and services
iXaaZZbaXdi @school and books
iWdaWcaYXdi @transport
acYgYYXZddi @work done for others
YZZeZgZYXdi a
gYaZXcaZYdi an
aXaadfaYXdi ba
dYYYgXXgWdi ban
gXaaXdbaXdi bao
gXadZZaaXdi bien
WZZZYaaWndi bo
hWabZYbbYdi boi
YWZeXdXZhdi bot
YaaaZgaZZdi chi
hScZfbZWYdi cho
ZcaagXdXWdi choi
fYaYZgZZXdi chua
ZZaaZfbZZdi con
dUZYXeaXidi da
hSdYZXaaedi dam
XbYlYYZZYdi dau
WgZYZZeaYdi day
YhaaZZZaYdi duoc
XfZcZaaaYdi hat
lUeZXYbaWdi hoc
dcYYXXfdWdi hoi
YcZeYVUfgdi lam
XaZaYZaahdi lay
gWZdZZaaYdi le
ZaZaafZZZdi me
hcabXXbbUdi mua
gWfXaYZaYdi nhau
ZZYbcgaYYdi nhe
ZZZaZfbZZdi no
hWaaaZaaZdi phuot
ajYcUXZWedi sau
nWbaXYaaVdi sieu
YfaZdYZaXdi sua
XXafYZaYgdi thai
eXZYZZYZfdi truc
YfdZbYaZXdi ut
fZYYUeYZedia
hWbaZZabZdia #
ahaaYZbbWdia $
gXaaYZaaYdia com
hWZZWcaZcdiapers $
YaZagaaaZdiapers to
ZglbVbWUXdich
WhkWXaaZVdich #
WcgaZYabZdich $
ZaiZaYZYZdich .
XWjZYebaXdich cuoi
YZbhZYaaZdich gan
YZgZYcaZYdich hom
biYZXZabYdich thuat
fWYcYcaaYdich vu
YZWXgfaYadich vua
iWZZcZaaXdict*
fYZZcZaaYdictionary
WglkXZSZSdid
WkWXXZaafdid $
WjdbYZYaWdid a
WVnkaZVcQdid i
gWeaZdWZXdid my
hYaaYbaYZdid not
XgckXXVaWdid the
YYffZZZbXdid we
XaWXbiYXgdidn*
WaWYbiYXgdidnt
UZZaWhZZhdidnt buy
beXbVXXZidiem
WjaZYaaaYdiem $
WWaZZaZakdiem .
iWbaZabbWdiem cho
VZaZaZZaidiem toan
fWaaZabbadiem truong
hVaabZaaXdien #
gXVXcbZZedien $
kSgWbaXYadien .
ZXZZZZabhdien ca
ahaZWaabYdien cua
gYWhYZbbUdien nuoc
jWZYYabbYdien t
jUVYYfabadien thang
WYaahaabYdien thanh
ZYgYaaZaYdien tu
dgYaXYabXdiep
gacbcXYYVdies*
hZdcbXYZVdiesel
lVZaXZbaYdiesel $
cgXZfYZZUdieu
jUaaYZaaZdieu $
XZaZfZabadieu chinh
chZaXZaaXdieu hoa
XeXYbYfeWdiff*
YdXYaagbYdifference
aaXYaagbYdifference between
gXaaZaaaXdine*
gXaaZaaaXdiner
aWYaZVecidinh
fZaaYaaaXdinh #
jXaZYaaaXdinh $
RXaaYaaamdinh chi
cZYZaZgZXdinh ky
SXabXZbandinh mua
iYXYdZZZZdinner $
VgXYfaZYddinner .
iWabYabbWdinner at
hWaaYaaaXdinner for
hXZaYabbXdinner last
XYabfZaaYdinner to
fWaaZabbbdinners
gWaaZabbYdinners $
ZgYZXdZZcdirect
XgaaZaaaZdirect @rent and housing
WgaaZaaaZdirect deposit
XgaaZaaaYdisability
daYZkXZYWdisc*
XWaakYabYdiscount
XXaaiYabYdiscount .
ZYiXYeZZYdisp*
ZZiYZZZaZdisplay
ZYgXaZaaadisplay all
ZaYZZXYkYdisr*
ZaYZZXYkYdisregard
ZaZaZYZhZdisregard .
ZaaaZXZgYdisregard that
ajYcWXYXddist*
XjaZYaaaXdistribution
XkaZYaaaYdistribution $
YgZdYZaaXdistrict
XgaaZZaaYdistrict direct
RihbbXXYbdivi*
aZYYabZagdivided
aZYYabYagdivided by
ToZaYabaWdividend
UmZaYaaaXdividend $
UeidWZZaXdividends
WkYaZabaXdividends $
ZbaZXZYZhdiện
XhZaYZabYdj
haWWdVXYjdo $
cbTZWdZbgdo .
ZafYXfYZYdo @asking
abYYaZYhYdo anything
XZejZXYaWdo chi
ZcbdfXXZWdo cho
gVXYdeXXcdo choi
TgaaYZZafdo cu
YZYaiaaZZdo cua
dZdYgYYaXdo cung
jVaYaabbWdo dai
gXgXVhWZWdo dau
aYZZWjZcXdo di
YYgZXYZafdo dien
dVdbWaXZfdo dung
YXWiXWpYWdo i
eZXgZaZaYdo in
ZaaZZZYiYdo it
aaYZZefYYdo ko
WXeWkVeWbdo la
XYZZeZZagdo len
WWaZaZaZkdo luon
hXabYaabWdo mat
XYXbdYcYgdo my
gXZaZZabYdo nghe
aYZYWYXjfdo not
aaYbYhZZado ra
cXdXWXYffdo so
abZYYafaZdo tai
ZaaZZXbhYdo that
fYXdYZfZWdo the
eXYZYYefWdo thi
ZbaaYbZfYdo thoi
ahZZcYZZXdo tien
XWYaXZZaodo toi
ZbYYaahZZdo u
hchcSUXYbdo xang
VZbWXYkYfdo you
VdaafXZacdoan #
gaZaYYbaZdoan $
WfdaZZZaXdoan @religion and donations
WhaZZaaaZdoan cho
lVaZXZaaYdoan phi
YdVicbYZVdoan*
YdVibcYaUdoanh
XiaaXZbbYdoanh so
YcWjYcZaWdoanh thu
WWgZcaeVddoc
VXUYXgfahdoc duoc
YakZXYdZXdoc lai
YXaaXaZajdock
WYSgWYmXedoes
aaXhbZXaYdoes all
bYXcYYhXddoes it
YZXfZbeaWdoes the
ZZZYZagbZdoes this
WiYdYaaaYdog walking
aWTVjZbbgdoi
gbYYXYZYhdoi #
ZbXXfVYYkdoi $
kWabYZabWdoi .
hbZaXYaaZdoi @clothes and shoes
ZZYZhabZYdoi @deleting
dZYdceYZUdoi @giving money
efXaWZXZcdoi @receiving money
YZXYhZgZXdoi @savings and investments
dbXciXZZUdoi @times and dates
XXbbhZbbXdoi an
oVbaTYaZadoi binh
WfaaeYaaXdoi ca
aaYfcdYZWdoi cho
XZXZgahZWdoi danh
WXabjZbaXdoi di
XiYZXaWagdoi duoc
gaaaVXZYgdoi giay
aZYZhXcZZdoi khoan
aXaageaXWdoi lai
YZZZgZYaddoi len
hdaZXZZZWdoi may
dZXXWaaaidoi minh
YZaahaabXdoi muc
YXZZlZbbWdoi ngay
ZZaZYaZZgdoi ngon
VXbbkZbaXdoi pho
dWYYfYXXhdoi qua
XXZagYeXcdoi sang
VkYZWYaafdoi soat
XYbbfaaaYdoi sua
iWaaYaabXdoi tat
YZYaaXZZldoi ten
XZbaiYaZXdoi thanh
YVZYhYgYcdoi tien
hXbbXaaaXdoi toc
eVaaedZZWdoi tra
aZYYeZhZWdoi tu
gXaaYZcaZdoi voi
WdZZVfYlUdoi y
WcWfYbWdddoin*
cbVYfVcVgdoll*
fdZZXaZZZdollar
aWVZgWdWidollars
YZYaiXYYedollars .
ZZZYZbYbhdollars ?
aYZZZZZZidolp*
aYZZZZZZidolphins
eXaagZYaXdoma*
ZgZaWdaaXdon #
ZdgXTaXXjdon $
XedYXjXYXdon @asking
WdXYcbZZfdon @groceries
XeYcZZfaWdon duoc
WYYZYhZYhdon hang
aYiXbZZbYdon nao
diZaWYabVdon nha
hXZaaYabYdon nuoc
iYZbYYabXdon phong
cdfaXYZaXdon tu
dXYZfXaWddon vi
cgdbcaVWUdona*
VjbcedWWTdonate
kWZZYZaaYdonated
jWZZYZaaYdonated $
hbWYbbYZadonation
gVZZeYaacdonation $
gXaaXabbYdonation was
XXgdaaZaYdonations
edZWVXXfedone
fbZZYZaaadone $
dhWeWXaaWdong #
ZcVWUdaZmdong $
cWUjhZXXZdong .
afXdYXZZcdong chi
gXZcaaabWdong dien
gXYZZYfaXdong gop
jTdfXYXZZdong hui
XgbaYaabXdong huong
ZaVdaZXahdong nao
YfbaZaaaXdong nat
iVZaWZabddong phi
gZbYeYZaWdong phuc
gcZYZYbaYdong quy
ebgYXbZZUdong roi
ZgYZZcbZYdong thang
nRYZWeabZdong thue
dWhUTbZZidong tien
XZZXaabbhdong viet
jeaaVXbaTdong xong
XhZdYcZZXdono*
bWWVQbcqedont
YZZZZYYjadont .
gbWZWdVhWdont @asking
cXYZWVYghdont @deleting
ZaaaZZafYdont @feelings and greetings
ZaZbaXahYdont @games music and films
WYZWZcbYkdont @giving money
YZZZYYZmYdont @savings and investments
WcdXYgZeUdont @wishing and planning
YZZZZYYmXdont add
iYaaaZZZXdont ask
ZZaaZZZiYdont bother
abbbaWYgYdont delete
ZbZZaXZjXdont do
eZabXXaUjdont forget
iXaaZZaZYdont judge
XYYYaZcZkdont let
YdZaYfYaXdont need
ZZZaWZZlYdont put
ZaZbaXahYdont record
XZZZYYZmYdont save
XZaXaZbYkdont spend
gdZdYYYYWdont tell
aZYZaeXhWdont want
aaZaYZYgYdont write
dgXYYWZZfdoor
bgZaYZaaXdoor*
XhZaZaZaYdoors
iVaaYabbXdorm
gegZYVWYYdot
egWYbYZaZdot #
gXaZZaaaZdot lo
aeWXeiaXUdoub*
bdWXeibXUdouble
YYZaXkZaYdouble .
ZaaaYgZZadouble entry
dYfadVWbbdown
lWZaXZabYdown $
jXhXVaZaWdown for
gaZaYabbWdown from
ZagZdYZaYdown the
XWXZhYaZhdown to
bgZYZZaaYdown*
dgXXebXYZdrea*
dgYYdbYYVdream
hXaaYaaaYdren*
hXaaYaaaYdrench
hbaaXYaaWdress $
hXbaYabaWdress cost
gXZZaabbZdress for
XegZZZZaYdresses
XfaZYZaacdrew
dXYaYZaagdrill $
gZXabaZYadrinks
iUZZWdaaadrinks $
ffZcWYaaVdrinks .
gXZaZabbYdrinks this
deaVcXcXadriv*
ddYXcZfYVdrive
hbZZYZZaZdrive $
iZZaXYabYdriver
gXZaZZbbZdriver $
iVabYZabZdriver salary
WjZaYZaaYdriveway
XiZZYaabYdriving .
ZYYZaaZbhdriving me
YfVYUgYgZdrop
ZZZaXaZiZdrop it
ZZabYfaaYdrop one
YXZbYkaYZdrop the
dfWYcYdXYdrop*
gaaaZabaWdropped $
gXaaYZabZdropped a
ffYZXXeYXdrops
iXZZXXZafdry
hWaaZZaaZdry cleaning
fWZaYYaafdryer
gXaaZZaaXdryer $
YWoYYYZbYds
ZZiYaYZaZds chi
YVjZZaabads thu
icXdUaXhUdt
jXaaYZaaXdt $
hWaZYdZZZdt .
WfYhbbdSYdu
ecYXcfZZVdu #
XnaZWYaZYdu $
VbafcWgVadu .
WiZYYZfaWdu an
aaYhaaYaWdu bao
ZcYgYaYbXdu duoc
ceYcfXYaUdu lich
YYXXZgfYcdu lieu
XYZYcdgZYdu mot
ejcWaXXaWdua
fbfYUXZZcdua #
cmYYdXaZRdua $
dWXYXfZZgdua .
iaaZXbaaWdua @giving money
hYabYXbaZdua bo
nTYaXZbaYdua cho
aVXfdYYZedua con
ZhaZYZaaYdua em
ZjYZaYaaWdua lai
gXaaZabaYdua leo
TpfaYYaZSdua minh
hYZaYZabYdua nho
dfaYYZbaWdua roi
WiYZYabbZdua t
eVaagZaaWdua them
QhdXbZXfcdua tien
hWaaXaabYdua to
jTYZecZYYdua vo
caabjUcWWduc
kVaaXZaaYduc $
ZWdbjWWYbduc .
eTWYVZealdue
WYZaYabbhdue friday
YWYaXZbbkdue on
kVZaZabbVdue today
mWdYXcZYWdues
nXZZXaaZXdues $
ZkYZeYZZVdui
ajaaXZZaWdui $
aiaaYZaaWdui @giving money
bhaZYZaaXdui cho
WSZchiUcZdum
UVXWjeXfddum .
ZZaaZfaaZdum cai
SWVTgXhnbdung
iYXXhWcWZdung $
QUaXmWliSdung .
fadWVXibUdung @asking
YYYZfYXhadung @buying
eUabUXXdldung @correcting
VXYWfddVhdung @giving money
YYbYXZaZldung @groceries
ZaaaZahYXdung @subscriptions
YXbafaZaZdung a
aaaaZahYXdung app
fZaaYYiXWdung cai
YYaZXagYedung chung
ZaZbXaYhZdung co
ZXYYdjbYWdung de
ZZZaYZXkYdung dung
YaYbaUXqWdung ghi
ZZZZXYYoXdung lai
ZaYbYWYlYdung luu
aaaaYZXjXdung nhap
eVacYYZUldung quen
YZZbhaZYYdung ra
ZaYZaaiZXdung sao
aaYYaaiYYdung the
YYbYXZaZldung tieu
ZZabYkZWYdung tinh
egabXZZYWdung tra
YYYXZaaZkdung xai
PjXdVYjYdduoc
YgWWWZZbkduoc #
QtYZXZZbZduoc $
XWgVXefXeduoc .
XfaaaaaaYduoc ba
ZTbjbZYaaduoc bao
WhaZaaabXduoc boi
hZZeZXZaXduoc cai
ViaaZaZbXduoc chia
VlaaYeYaWduoc cho
ZdaaXZgbVduoc chu
aYYYZZdYhduoc do
aYYYbajaXduoc gi
ZcXZZZgaYduoc hoa
QqaaZYaYYduoc hoan
ZXYWZZlacduoc hong
WXYZfaiZXduoc k
VXXUXYlZlduoc khong
ZXXWYZnYeduoc ko
WiaaZZabXduoc li
WSdnZZXbZduoc may
VjaaZZaaXduoc mung
aWUlbbWbaduoc nhieu
ZYcXaZhaYduoc nhung
ZXYYZeYYjduoc roi
WnaZYZZbVduoc tang
YfaZXZYYhduoc thoi
UeaYXaZaiduoc thuong
YeZYZZfaWduoc tien
WVXVaabdnduoc tieu
YbaYaagbWduoc tip
TkZZXebaWduoc tra
XfYaYfZbXduoc vi
aegYaeVXXduoi
adhZXcXYXduoi $
ebVfVaWcbduon*
ebVfWaWcaduong
gaacYZaaWduong #
diaZXXbaVduong $
ebYiYXaZVduong .
WWbaZZbajduong huyet
gXaaZZaaYduong sinh
WdZaYgZaZdup
aXcgWjYXWdupl*
ZXdgYZaaYduplex
ZaZaYjZYYduplicate
ZaZaYiZYYduplicate .
gXaaZZaaZdust
gXaaYZaaZdust @household things
kaZZXYaaXdut
XgZZdYaaXdutc*
cgYZeXYZWduty
iYaaXZaaZdyna*
iYaaXZaaYdynamic
XYaahaabXdysl*
WYaahaabYdyslexic
fUZfWZZXfdành
WhaaYaabYdân
cedYbaYZVdâu
nUaaXbZaYdây
YYdZZZaagdò
XZYZfjZXYdòng
gZaaZcZZYdù
WWaZgdXdbdùm
daZYXZmWWdùng
XiaaYZaaXdúi
fYaaZZaaYdĩa
ZdZibcUXXdư
gZaaYZbaYdưa
cZYiZaZZWdương
cfZYdYaZWdưỡng
eYYZZYaYgdạ
ReagVadZbdạy
aaZYZZfZbdấu
fYcYddVYYdầu
fdZYWXiZVdẫn
XYaaZaZbgdậy
YZZZXgYhXdẹp
XaZacZYYhdễ
ZegbYaXWZdịch
fcYZXfYZWdọn
ZYZYZZjaYdụ
XYabfYcZYdục
dYYZWYWpXdừng
aYZYaZYdfe
fWaZXabace #
bXWWecVbie .
XfZZYZZYge qua
ZYfZZZabae xem
eidXZVZXYeach
dmbXUYYZYeach .
iWYZWZZaeeach way
gZZaYZaaYear
ZZZaWdaXgearlier
aaaaXZaYhearlier .
eZXYfYYcYearly
ceYYVZYdeearly .
XXUlYaXahearn
XYaaYaaZiearn $
aaWfaaZbYearn in
aaXfaaZaYearn on
UfbgUXXYiearn*
ZnaeWYXaTearned
XrVVYaacWearned $
XZegZZaaWearnings
VTaYZZbZrearns
VTaYZZbZqearns $
hYaaZZaaYearp*
XdfdYYZaXeaster
gXaacZZaYeasy*
gcdbXYYZVeat
WgaaZaaaZebay sale
fYaaXZaaZech
hXZZXdaaXed
bfaaYZaaYedge
QVZawXeYVedit
ZaZYfZeXXedit .
UXbblZaaXedit a
WZaagZaaZedit coffee
VZZbkXaZZedit the
nTdYWYYZcedit*
iWaaXaZaZediting
iWaaXaZaZediting $
gYZaYaaaYedition
jVeZXZZaYeditor
hXZZZaaaYeditor #
VYcbnWcYWeduc*
WXdbnWcYVeducation
XXdXlXdYXeducation .
hXaaYZaaYegg $
cdXWZYYYieggs
ieZYcYZZSeggs $
XYaaZaaageggs .
bYZZWbabfeggs are
ZXaaXZaaieggs for
YYZacYZgYeh
iYdYbWXYcelec*
YZfYYZYZgelectric bill
hXaaYaaaXelectrician
gXaaYaaaYelectrician $
iVXZdYZZcelectricity
eWYZfYZZbelectricity $
fZZZZaaaZelectricity .
hYZaXaabZelectricity bill
fYaaYaaaZelectricity token
hdaaXZaZWelev*
hdZZXZaZWeleven
jVaaYaaaXeleven $
hWaaaaabYelix*
hWaaaaaaYelixir
aXgXYdcYYelse
gWaZYZabcem #
jdZZXYZaWem $
QUfabcgdZem .
YYaZZZZcgem a
YbYfYYYZgem be
bdXcWaXYfem gai
XfaZXZZaeem moi
pUeZXYabTem mua
hXaaZaaaXem muon
UVXXeaebhem oi
cfZYYdaaVem tra
agYeWVYZeem trai
XXYZXYbYoemai*
YYYYYZbZlemail
YYZZYaYZkemails
YYZaZaYajemails to
YgYZYhZZXemba*
YgZaYdZaYembassy
jXaaYZaaYemer*
jXaaYZaaYemergency
gYaaYaaaZemergency fund
gWZaZcaZZemma
WjaaZYaaYempt*
WiaaZZabYemptied
WhaaZZabYemptied the
YYUbggUfXend
ZZWbdeXfVend .
YfYdYYYZdend @asking
ZZaaZgaZZend @deleting
dVcYfdaZWende*
cVcYfdaZWended
cWZZgdaaWended @repairs and services
cVZZgdaaWended up
XXZZZaabiends
afZZXeaaXenergy
gXbaYZbbYenergy drinks
hVZZXYZZjengl*
kWYYXXYYhenglish
XaZaXZdYfenglish .
hXaaZabbXenglish @school and books
XXYfYYYibenou*
XYYfYYYibenough
YYZYZZZicenough .
fZdWVceeTente*
hZaXXVegVenter
hXZaYZdZYenter a
YZeYYfZZYentered
jUkaWgdSRentr*
WXnWWcgXVentries
YZkYZcXYYentries .
YaiZZZaZYentries for
YZiZYaZaZentries from
mWVdXhbUUentry
nXZaVYaaZentry $
bZXYdhbWXentry .
gYaaYaaZaentry fee
gaZZZZaZZentry was
efZYXYaaZenve*
gcZZXYaaZenvelope
bfZaZZaaXenvelope $
hVaaZaaaZenvelope for
YgaZZaabZenvelopes
XhaaZZabYep
XXdagaabXepo
TbYaXraXXeras*
UXYbXsaXYerase
YZZbYiaZZerase the
YYZabaZaferro*
hXaaYZbaYespr*
hXaaYYaaZespresso
ZaZaXZZZhessa*
ZaZaXZZZhessay
hWaaXabaZetf $
ZkXYWYaZcetsy
VkZaZaaaXetsy .
VgaaZaaaZetsy deposit
VdZaeWcXfeuro
WXXgfYYZdeuro .
bVbXiWeXbeuro*
VXcXiXfYbeuros
XYXXjXfYbeuros .
iVVaYbdXdeven
gYZZcZaaYeven .
cecXVXXafeven*
faXXXXYchevening
gbZZYZaaWevening class
afeYYZaaWevenings
YZhXXbXYgever
bVmYSfcVaever*
eZhUWWgYbevery
YZgYaaZbZevery gig
XeVXYYgbcevery month
aUocVhWXWeverything
YZjWZdYbYeverything @asking
eXgYZYaaYeverything for
XXheYeYZWeverything from
XZhYZdYbYeverything i
YYhZZZaaZeverything over
YahaaYZZZeverything with
WgaaaZaaYex paid
dcXYVXZZkexam
iXaaYZaaXexam $
gWabZZabYexam fee
YeZWWXmXcexam*
YZYXZZlZYexample
eWYVVfeXgexce*
bYVVXgeYgexcel
ZZZZZZWZlexcel .
gXYXYZXahexch*
gXYXYZXahexchange
ZaYXaaXaiexchange rate
bYZZZZYjYexit
bRigZYdTbexpe*
kTZbebdXTexpense
gWWbbedXWexpense .
jZXZYaaaaexpense list
gWaZYdabYexpense of
SZlhVXfWXexpenses
WXkdXXfXXexpenses .
dVWhVYYaiexpensive
YYYfXYYaiexpensive .
iXaaXaabXexpensive but
fYXXZZmYXexpl*
ZaXXaZmZYexplain
YZXZYYgYiexpo*
YZXZYYfYiexport
YaZYaZaahexport to
gXaaYbaaYexte*
ZlXaXdYZVextr*
ZmXaYdZZUextra
XhZYYeaaXextra $
YgaZYZaaZextra @receiving money
WkZZaZabWextra @times and dates
YgaZYZaaZextra @wages and income
XhZZaaabXextra hours
YgaZXZaaaextra income
jYZaYYZaYeye
gZZaZZZaZeye @deleting
gZZaZZZZYeye drops
gXZZXbZeYeyeb*
gYaaYZaaYeyebrows $
hWaacZaaXeyes
jWaaYZabXface*
jWaaYZabXfacebook
iYaaYZaaWfair $
hWaaaYaaZfairy $
dgYeWaZZVfami*
gaaZYZaaYfamily $
feZZYZaaWfan
VafjWWaYcfar
XXegXYXZefar .
baYYbafaYfar @refunds and paybacks
ZYdfZZYbXfar @times and dates
baYYbafZYfar back
gYaabZaaYfare
fZaaZZaaYfare $
hadYXZaaWfarm
hWZZZaabYfarm $
gVgXYaaaYfarr*
gVfYYaaaYfarrier
fYXZXXZYjfast
dYZZZZZZgfavo*
jaZZXYaaXfb
YfaaZaaaYfd
eWbfWYXZffeb
hXZZYaaaafeb $
YZgdZZYaXfebr*
YZgdZZYaXfebruary
YZgdZZYaXfebruary .
ieYXebYXTfee
jeXZaaZZTfee $
ZbYZfdZZXfee .
gWaaYabbZfee at
jWZZYZbbYfee for
WgZaYabbZfee from
aXZagYbbYfee was
hWaaYaaaYfeed $
fXZZZadZXfeed*
hWdgeVWYTfees
hbZZWZaaYfees $
gXdeWZYaXfees .
fXaaYaaaZfees for
YYZZaaaaifeet
cWZZYcZYifell
dXaZXXaZhfell off
jXaaYZaaYfelt
fYaaZaaaZfelt $
hYabXZbaYferry $
WZYagdaaYferry was
ZXZZYaaaifeve*
ZXZZYaaajfever
YYaZZaaahfever .
YXWXfXgZhfile
YYXYZZfahfile excel
iUYZedZZVfill*
hVZaceZZWfilled
gXaaYZaaZfilled the
gWcYbXZZcfilm
gZZaYZbbXfilm $
idgXWYYYVfilt*
iZhYWYYZWfilter
hViYXZZZXfilter $
cjUZZUdbafina*
clXXVWZYefinally
aiZYYYbbWfinally @giving money
cgYYZZabXfinally @wages and income
YZYYfagZYfinancial
YZYXfagZYfinancial freedom
WVkWXXgcbfind
XXgZYbZadfind $
YYhXYYgcXfind the
haWXZdXdZfine
kVabXYbaXfine $
kVbbYaaZWfine of
eXfcYYZaWfine*
gXaaZaaaXfined
YZfcZZZaZfines
dVYYcYZYifing*
cWYYcYZZhfingers
WfXZXYZeffinished
kXZZXcZZXfire*
jXZZXcZZYfirewood
WafYXYYgdfirst .
agZaXZbaYfirst @wages and income
jWaaXZaZYfirst aid
hWYdYaaaYfirst half
gYZZZZbbXfirst one
hYXYZcZZafish
faaaYaabYfitted
gXaaZaabYfitted .
gaYYfXZaWfive
fYZaZaaaYfive of
WccYjZdXVfix
YZZagZaaZfix it
ZYYZhYaaZfix the
bjZZVYZZbfixe*
bjZZUYZZbfixed
WfbbYaaaZfixed a
gWZaYZaadfixed the
cgXdWXZZcflas*
WhYeXZaZaflash
WeXXacZZfflat #
XYZZZaaaiflat is
gXZZcZaaXflat white
ZgXbWXbacflat*
WhaaaaaaWflatmate gave
WYaZaaaafflatmate spent
gaWXbYXYhflig*
faXYZYXZhflight
jXZaXZaaZflight $
cfZZYaZaYflight .
WYZaZZaZkflight lands
fYaaZZabXflight was
cdZYVXZahfloo*
bdZYVYZaifloor
WfaZWYaahfloor .
gXaaYabbYfloor @rent and housing
fYYYZcbbYflor*
fZYYZcbbXflorist
fYaaYaaaYflour $
WeXgeZZZWflow
gWWWgcYYbflow*
fXWWgdYYbflowers
gTYYddZZcflowers $
jWaaYZbbXflowers for
gXZZeZaaXflye*
gXZZeZZaXflyers
gZaaYZaaYflyers $
hXZZdZaaXfoam
XiZZYaaaZfocu*
XiZZYaaaZfocus
XhaaZaaaXfocus group
fYZZYZXZgfont
fRXYbgaadfood $
jWYaZZbbYfood for
YafcZZZaXfood this
iXaYXZbbYfood was
gWZZYZZadfoot
hdYYZbZaVfoot*
hbZYbYaaXfootball
feaaXXYYcfor
hdbXWVYYffor #
YYeUZZlZWfor .
dbcbUbWZefor @car fuel and parts
addZVaYZdfor @clothes and shoes
fYdYWbZZafor @cosmetics and hair
hcYZUbZaZfor @drinks
gZeXfaYYUfor @family
afZaXdZaWfor @friends and flatmates
gYXZXeZabfor @games music and films
fbacVZXYdfor @groceries
gadXWcYZafor @medicine and doctors
fZbXZYZacfor @rent and housing
fcbXdWYYafor @school and books
gaYaVYZaffor @sports
fcZZXYZZcfor @tools and materials
fYbdYZZZXfor @travel
cgabaYYZVfor @work done for others
fdaYTWaaffor a
gWYaaZaZcfor all
fWXccaaaXfor august
XfZaZaabZfor babysitting
fYZaZZaabfor batteries
gYaaYZaaYfor being
fXeZYaYaYfor biscuit
fbYbYYZbZfor breakfast
hXZZXZaabfor cake
bfYZZabaYfor christmas
hYYaYZbaZfor cinema
WfaaZaaaZfor cleaning
bYYZZZaagfor clothes
gVdZYaabXfor dad
WhZaZaabYfor driving
YXZaZfZZffor free
gaYZZZZabfor games
gXaZZaaaZfor gen
fXZdZaaaYfor going
cdYfXYZaYfor groceries
YjYZbaaaVfor her
fYaZYZabafor ice
aZfXaaabYfor in
fXdZYaZbYfor insurance
WhYZYaZZefor it
eXXfYaaaYfor july
bbdfXZZZWfor june
VfVcgXgZWfor last
aWaaZaaaffor leo
fXeZVgZYXfor lunch
VhZdfXZZWfor march
feUcXVdXdfor me
gbaYYaaaXfor milk
ahZaXZabXfor mrs
dWZahYaZXfor mum
dabcVXadZfor my
XYXYZeZiafor now
gcadWZZaWfor october
iWZZXZfaXfor one
eVeXYcZacfor parking
YZXiZaZbYfor q
fbYZWZaadfor rent
hWcXYZYacfor saturday
YadfYaYZYfor september
ZgdaWbYZYfor shoes
hXaaYZaaZfor soap
gZaaYYbbYfor socks
WgaaaaaaZfor teaching
hWZaZZabYfor tom
gYZZYZZacfor tools
heYZUYZacfor two
ZYZZfabaYfor unit
jXZZXZaaZfor water
gXaZZaZbafor yoga
dZUWZXYkfforg*
cWWYVYWlhforget
ZZZaZYZcfforget .
YZaaZcZfXforget about
YaaaaXZjXforget it
labbYXbWVforget taxi
YaZaYZZkWforget that
UZbbZabWkforget to
gXYaVcaYcforgot to
dWZgYabaXform
dVXXgXhYaform*
dXaagZaZXformula
hZaaYZaaYformula $
geYZYZaaXfort*
WhVWeeWfYfoun*
TiVWdfWfZfound
VoYYeYZZTfound $
WcZZXdZZgfound a
hZaaXYaaXfoundation
gfXXZWZZbfour
fXaaZZaaYfour of
ggZZXZaaVfpt
bgZZYZaaXfpt $
hXaaYZaaZfram*
aZZcgZYaYfrancs
cdVVXheVcfree
ecWYTgdWcfree .
jXaaWXbbYfree but
YZYXfahZYfreedom
YYZYgZfZYfreedom .
UkYfYZYaXfreelance
XhaZZaZaZfreelance $
WgZaZaabZfreelance work
cXYYcZYZgfren*
cXYYbZYZgfrench
WgZaaaaaZfri $
ZcbafaUWefrid*
ZbbYfbUXdfriday
XeXYVYbbjfriday $
dcXYUaaebfrie*
ccXZUbbccfriend
gYaaYZaaZfries
WieaYaYWZfrom
eZdbaUbWdfrom #
UkdXfbYZVfrom @family
biYZWbZaZfrom @places
YbXgZaZbZfrom @school and books
bfXcYXaabfrom @selling and takings
VfdcWYZZdfrom @shops and brands
XQeacgbWefrom @times and dates
YggXYYZaZfrom @wishing and planning
TjYgYcYaVfrom @work done for others
TnabYZabVfrom a
WgdbXZZZZfrom amazon
WkYaYaabXfrom anna
XZfXYYabffrom april
XgaaZaaaYfrom aunt
WdXZhaaaXfrom dad
XhZaZaabYfrom driving
eWdXecZaVfrom friday
WhZaZaabYfrom grandma
XiaaZZbZXfrom huy
aWaZVYbckfrom june
aYYgaaZbZfrom lessons
YfaaaaaaXfrom maria
lWXYbXdaYfrom me
WidYYZaaXfrom mom
VkXZbYZaafrom mum
QpZYYabaZfrom my
XZZYXaabjfrom next
eXYXdZYYgfrom now
WiabYabbWfrom priya
WiYZYZaZdfrom sam
WlZaaZbbUfrom selling
WiZaZaaaYfrom side
YXXZhdaaYfrom sunday
XffcYZbXUfrom the
YgYaZabbYfrom them
ViYZYZaaefrom tom
VkZZZcZaXfrom work
biYZXZcaXfron*
bgYYYZdZYfront
eVZZXZZahft
dcaffUXXXfuel
iUYYeXaZbfuel $
iWaZYaaaYfuel for
VhZZaaaaZfuel payment
ZafYaaZaZfuel stops
akWcYWbXZfull
XgZaZZaaZfull $
YhaaZaZaXfull set
aXZihXZXWfun
XYXggYbYYfun .
lbYYZXZZYfund
lWaaYZaaXfund $
lWaaXZaaXfund .
ZZZZbZZYgfunn*
ZZZZcZZYgfunny
ZZZZbZZYgfunny .
jXZYVZaacg
gYZaZaabYg #
kZaaWZaaWg $
cdaXefYXUga
ccfYcXaaUga #
efYYdYaZUga $
XXZZgZaaega doi
gWaaYbaaYga giuong
bXaagaaaXga la
gXaaZZaaYga nuong
ZfaaYabbYga r
hWZaeYabWga ran
gYZaYYbbZga xoi
geYZWYZZbgac
ZfYYWmYYWgach
cgZaUYYZdgai
gbZVWZZZfgai $
VkaZaaabWgai cho
WhaaZaabYgai chuyen
YXZZZaZbhgai co
WhaaYabaYgai dua
UhaZYaaadgai gui
VWaaaaaaigai hoi
XXaZZbbbggai kiem
WfaaaZaaYgai li
jVbaaaaaVgai muon
XWafZaZZegai no
WiaaZaaaWgai tang
UmZZYfZaUgai tra
XhaaaaaaWgai vua
fXaZZaaaYgal
gaWfZbVXdgame
jbXXXYZacgame $
gaeaWXYZagame*
gadaWXYZagames
fcWZXZZacgames $
eUfcZYaWbgan
pWZZXYaaWgan $
VVhbdXXafgan day
WYffcdWYXgan nhat
lVaaYZaaXgang
iVaaZZaaYgang tay
hbZZYYabXganh
faZWZeXXdgao
iWbaXZbbXgao #
fadWcdXXWgao $
ZaXYVfYYkgao .
ecXXdVXXigap
bheXbYZaVgara*
bgeYbXZaVgarage
ahZdcXYZVgard*
gXaaYaaaZgardener
gXaaYZbaYgardener $
VkZZYaabYgardening
gaadXaWYagas
gaYYTeaZcgas $
fecXXYYZZgas .
YaYfaaZbYgas this
ZfZZWYZZhgate
aXaaZZaafgate $
ahaYXfZZWgau
gWaYYfaZXgau bong
ehcVdZZYTgave
icXZgXZZTgave $
aiabXXbbXgave back
iXZaYYbbYgave her
iVaaXbaaYgave him
gXaaaaaaYgave kevin
PncXcbaZWgave me
hXaaYaaaXgave mom
lUZaZbaaWgave my
TmaaXZbbXgave us
eiZZVaaaVgay
idaaWZaaUgb
gXaaZaaaXgb #
fdaaWaaaVgb $
YYoXZZZZWgd
lXZZWYZZcgel
lXaZXZaZYgel $
hcYZXdaZXgene*
fXaZYdaZYgenerator
faaaYZaaXgeor*
aTbURidchget
dZYYaYZZfget #
XZZaXYabiget $
ZbabZZgZXget it
XUbXZZZblget paid
XWYZYkfZXget rid
YYZaZhaaZget shot
aYYZXgYZfget the
hWYdYYaaagets
YYZaYcaaggett*
YYZaYcaaggetting
fcXTZbVZkghe
kVaaYaabXghe #
dfYYcUYXdghe $
babWUaXWpghe .
ZgaaYZbbWghe @giving money
XhaaYZbbWghe cho
gXabYYbaZghe nhua
YgaaXaaaYghep
ZSfRcfhkPghi
YXXZXjhYYghi #
eUUYdhUnSghi $
YUVWZbdpYghi .
hWhVUUibYghi @asking
aagYaZYaZghi @bills phone and internet
bZiYYYcZXghi @cosmetics and hair
ZbWaXWifYghi @deleting
WWZehZadWghi @family
XXXZXcdbhghi @feelings and greetings
oSaXUXfcYghi @giving money
fUbXbceXZghi @groceries
fXZaWceZXghi @health and units
eZjYXXbYYghi @meals and snacks
geXYVVfXdghi @receiving money
bZiWYYdZYghi @rent and housing
aaYaZYhZZghi @tools and materials
TmaZUdeXZghi @wages and income
eYiXcYYYXghi @wishing and planning
YaZaZajZXghi bang
cagZXYaYZghi bun
ZZfZcVWgYghi cai
mWWXWYfYcghi chi
mSbZVXeeVghi cho
VXfapXXYYghi chu
ZafYaYZcYghi chua
ZaeZYYXhZghi dau
WXgXehXYXghi du
ZYZYaYhYeghi duoc
ZZiYYYXhWghi gi
mYabXXXaZghi giup
mWZaWVdaXghi ho
ZagYaZbaYghi kem
YadZWWhfXghi khoan
ZaYZZZjZZghi kieu
XZdaiXXYYghi la
oWZbaaXVYghi lai
VXZajfXbYghi lon
YYeYacfYVghi luc
aajZZYZaXghi may
WYabjYaaYghi nguoc
VXZZhheVWghi nham
nVacXXYbYghi nhan
ZZfZaZZaZghi nhung
cZXXaajaXghi no
YaZaXaXlYghi nua
XYeXXhebVghi roi
XZYajXdYZghi sai
YaYZYZmXYghi sao
gZabYYaaYghi tai
XYcahYZaZghi thieu
SqXaWWeZbghi thu
XWlUYekWUghi tien
XZYaZjZZaghi trung
XWXYhXfdZghi vo
ZaYZZZegXghi voi
cgZZXaaaXghtk
bYYYXYZYmghê
NRpWWZmcbgi
PSlWaZnXbgi .
ZafaYZaaZgi ay
XYgWaaeaXgi cho
ZbgXaZYYbgi chua
WZYbYaZajgi co
ZZWaXehbXgi het
ZZkXZZZbXgi ma
YZgYaaaaZgi nhi
XZjZaaZbXgi o
ZakYaZYaXgi roi
YZhfXYXaZgi the
YYhdXYcbXgi vay
bcXVfXaXhgia
ecdZhYWXVgia .
WWYccYaahgia @car fuel and parts
dWZZYZZaigia @feelings and greetings
YYbaVabbggia @meals and snacks
gWZZeaZaXgia cai
WgYfdZYZWgia dinh
mUaaYZYbYgia han
YYYYeYhXdgia roi
ZkZZXZbcUgia su
TeYfcUWXkgiai
ZjbZXabaUgiai #
XhaaZaaaXgiai khuyen
WmZZZaaaVgiai nhi
faaZYaaaXgiai phau
VRaYWZbbtgiai thuong
WXbfiYaZWgiai tri
fTbcfVWYfgiam
mVZZTbbbZgiam #
XYaagabaXgiam $
VWYfgZZacgiam .
YZZbfYaaZgiam @deleting
XXaZabZahgiam @receiving money
VeYYfZYYfgiam can
gVaZTabbfgiam con
VVaYZbZbngiam duoc
WZYbiYbaZgiam khoan
gYZaYaabYgiam tu
kYYYWbZYcgian
ZaiabbXSagiao
cWXYYcZZjgiao .
eRneYeYVSgiao dich
YaZZXZZakgiao dien
UWbdlWeYVgiao duc
VjYZZZabZgiao hang
ZYaaYfaaagiao thieu
feaabZWXXgiat
WiabXZbbYgiat #
fXYZfbYZXgiat $
gbZZXXZacgiat @clothes and shoes
ahYaVXZaegiat do
fXeZaZZaYgiat la
diYZYYaZYgiau
hUZagZabUgiay #
gbcYTcZXcgiay $
fXaaZZbbXgiay bao
YZYYbYcbhgiay duoc
iXabWZabYgiay nham
cSZbWgaadgiay ve
iWaaYZbaYgie
ddWfcXYXagien*
ffYaaYZYXgieng #
efWXebdYTgift
gZZZXXZacgift $
gVZZbcZaYgift .
bfaaXYaaYgift card
jTaabZaaXgift for
TlZadYaaWgift from
gYZZZZaaagift money
XiabYZaaWgift of
egfYVXZaWgig
fcZZYZabXgig $
WiZaZaaaYgig .
ZYiYaZZaZgigs
YZjZYZaaZgimm*
ZZjZYZaaZgimme
aYbdTWaaigio
cfYXYZZabgio #
YfXYUWaZogio $
VWbeTaddfgio .
ZZZYaZZaigio cap
UUXdaabajgio da
bZaXabYbfgio doi
gVYeZZabXgio gui
XZXbZYhXfgio lam
agXYYaYadgio moi
jWZaZZaaXgio ong
ZhYXTWgWigioi
XiaaYabbWgioi $
VVZZXZhZlgioi han
cfaaWaacWgioi thieu
hTbWUehYbgion*
hSaWUeiXbgiong
jXabYZaaWgiong #
jXZaZZZbXgiong $
YaaaaafaYgiong duoc
XZZbZgZbZgiong nhau
YaZaaahZWgiong noi
YgYZcXZacgirl*
YgYZcXZacgirls
gXaaZaaaYgiu @family
gXaaZaZaYgiu chau
dfXYZZbbXgiu xe
TTeddgSZhgium
cVaXbYaZigium #
VcYYXfZZggium $
RXacghTZfgium .
XYdZfYaaYgium @deleting
YZZbYZabhgium @times and dates
YYgZWYZddgium cai
XZdZfXaaYgium khoan
YYbfYdaaXgium tien
dQUaegfcYgiup
SVUdffeZdgiup .
XYXfZcYhXgiup anh
WfaagYYaXgiup bac
XaYagcZaZgiup chi
jTUXafadZgiup minh
XYZZYcZfdgiup toi
kXYZdXZaXgiup viec
XaZffYeVYgive
dfaZXZaaYgive $
XYYYlYeaXgive .
TaehUYdYcgive me
aYYYYgZZegive the
XcZZgYZZcgivi*
WcZZgYZZcgiving
hZbYVbYYdgiày
bYWWbYbajgiá
WVcdbdVZfgiùm
dTWacdebYgiúp
hZYdXaZaXgiả
VdYeaWYYigiải
hWXccYYZcgiảm
fZZabZaaXgiỏ
hWbZXdYaZgiống
hZbZZaZaWgiỗ
YZbbVXcbhgiờ
haaXbbXXaglas*
iWaaXZbaYglass
fUXZbcZZdglasses $
hWZcbZZZYglaz*
hUZZecaZWglov*
gVZZecaaWgloves
jWaaXYaaYgloves $
hXYddYZZWglue
hYaaYZaaZglue $
XSWXZiheZgo
ZYaaXZjaYgo #
dVZZeiYYWgo $
aTWbVeagfgo .
ZaXbZZkYXgo @asking
YZfYYXbhYgo @refunds and paybacks
YZfYYYahYgo back
YYYZXkfXYgo cai
aaZYZYiZYgo dau
ZabYZYkYYgo gi
ZYfWdYfYXgo in
YZXbXmYZago khoan
XZZYhYZgYgo lon
XXbbiZZaZgo nguoc
ZaaaeXXgYgo nham
ZYXfaZZadgo over
YYZZYnYYZgo ra
abZXZZhZYgo sao
eahXaWXYbgoc
hYaaYaZaXgoc #
XXZZYZYdkgod
XYaaZaZbhgod .
ZZZaZZZZggod bless
STTdhfbXjgoes
ZZZYYgZZcgoes .
XYYXWbbckgoes @repairs and services
ZaZZiZZaYgoes in
YZYiaaZbXgoes on
XZXdbYZahgoes to
YZYYhZfaXgoes under
XYYXXbbckgoes up
gXaaYYbbZgogg*
gXaaYYbbZgoggles
gcZVZaXXegoi
chXXUXYYkgoi #
daZYfadYTgoi $
dWZaXYabhgoi .
lVZaXZaeWgoi @family
TgXabXXZjgoi @giving money
UgYbXYXZkgoi cho
hXaaZaaaXgoi con
gZaZXcXXbgoi dau
fXaaYZaeXgoi ma
iXaaYabbWgoi tho
cbfYZZZbXgoi tien
gZYdWYaZagoi ve
afaaYZbaXgoi xe
eVVgWdXYigoin*
eVVgWcXYigoing
XZZZYbaahgoing to
dWZZYZaafgold*
XccbiUgYSgom
YXYgdZZaZgom lai
ZacZYZhaWgom nhung
VgYYdaabYgom tien
XffZXcZaXgon
VhaaZaabZgon lay
cfUebeWWZgone
YiaaYZaaYgone $
kXXWcdYXagone .
aiZUWZXYjgood
YZZaaaaZggood evening
cXZZZZaZggood morning
YXZZaZaZigood night
eWXcbXfXbgoog*
cXXcbXfYbgoogle
XcZZYZZZjgooo
YXZZZZaZjgooo .
eiYWYWcaYgop $
gWaaaZabXgop dien
iYZZYZbbXgop gao
VfYgZZaaZgop lai
gWaaZabbYgop mua
hYaYZZaaZgop quy
YjaZXYaaXgop tien
bXZaYfaaYgop xang
hVZaZcaaYgop xe
gfbUXaZZagot
jTXYcWaafgot #
PoXZeYaZagot $
ZZaZZagaYgot .
hWZaaZaaYgot gas
gXaaYabbYgot groceries
dbXYVgXWggot it
kVaaXZabYgot lunch
hXaaYabbXgot milk
feYZXbZaVgot my
jWaaZZaaXgot myself
gWZaaZaaagot one
SlfZZXdaUgot paid
gWaaaZabYgot robbed
gXZaaZabYgot stung
gZfXbXXYagot the
agabdfXXQgrab
hXabZZbbWgrab #
cYXXfhZZXgrab $
fbgYVbZZWgrab .
XgaZYZbbYgrab food
gcZaXYaaXgrabbed
gXZXYeYZdgram*
chWcYYWXdgran*
XhaYaaZbYgrandad
XfaaZaaaYgrandads
gYZbYZabYgrandchildren
ccXcVYYZhgrandma
bfZcYZZaWgrandma .
YXaZabaafgrandma earns
WgaaaZaaXgrandma gave
XiaaYaaaZgrandpa
hWaaZaaaYgrandson
fWaaZaaaYgrandsons
UlZfXZZZXgrant
XgaaZaaaYgrant $
XgaaZZaaZgrant first
ZdYfXYeZWgrap*
YZZgaaZaYgraph
YZZgaaZaYgraph of
XcgYeYYZXgrat*
XcfZeYYZYgratuities
hXaaYZaaZgrave
hXaaYZaaYgrave $
iWYYXYZYigrea*
fYaaZaaaZgrease
fYaaZaaaYgrease $
fXYZXZZYigreat
XaZZYaaZigreat .
dfZZXYadXgreen
fcZZYZaaYgrin*
hZaaZZaZYgrip*
fVXffbWWZgroc*
fVXfgaWXagroceries
gVcWccZZZgroceries $
edXhVYZZagroceries .
bheZXYaZWgroo*
XgdZYZaaYgroom
WcXfeYZZagros*
ceXbYVZaegrou*
aebWaWaXggroup
YYZZYadZhgroup .
hXZaYZaaZguard
XgYaYeaZYguest paid
adXZWaZZgguests
egZVZabYYgui
VcYWYiYaggui #
aqYYVWZYagui $
jWYYcWdYbgui @family
ViaaWYeaZgui @hobbies and garden
gWaaZaabZgui ban
cjYZZZabTgui cho
gbaZXZZZbgui con
iWbbXaaaYgui do
gWaaZaaaYgui em
XfaaYabbZgui gop
hWZaYYZfYgui hang
cjZZUZdZVgui lai
UkaaWYfaYgui len
hRbXjXdYYgui me
TfYYXYaalgui minh
VmjWYWZaXgui tien
qQaZWbbbWgui tiet
fbYibXYZTgui ve
jaZeWZZZWgui vo
eTXXffZZcgui xe
fcXYXXkYWguid*
edYYXXjYWguide
YZZZaaiZZguide .
gXZdYZZZZgulp
gXZdYZZZYgulp .
gWaZXfaZYgum
gXZaYZaaZgun
hXZaYaaaZgun $
gXaaZZabYgung
bUZYhXaaeguon*
bUZYhXaZfguong
fYaaZZabZguy .
WibbYZabXguy @giving money
XgaaZaaaZguy in
efYYWXZadguys
jWaaYZaaYguys $
iWYYYbbbXgym #
hWYYYeZZZgym $
hWaaYZabagym membership
XZaahZaaZgym to
fZbYcbZYXgà
SUjXZZhcbgì
fcZYWYeaYgói
ZXVWcWjgbgõ
gXaaYaaaYgăng
adZZYhZYXgạch
gVddXZXZbgần
eYZZXYZZigặp
aWZYXZZZngọi
ZXcYfZeaXgồm
fZbYbbXYagội
cfcZabXaUgởi
aeXaWkYWYgỡ
bbWZYaYZih
bcXXTbYYmh #
fcZZdXZaUh $
XUbfWXYYoh .
WgZZYZabch @receiving money
fXXYUddZeh @times and dates
XgaaZaabXh duoc
hZYZUcYadh sang
dbUcdYeWZha
bVXcYXfWjha .
WgZaYZaabha @loans and debts
iaZdWYZaXha noi
VmdZXaYaWha tra
jcXUcbWaahad
VhYYaWZZihad $
gbYaccYaUhad a
gXZaZaabYhad lunch
agaaXZaaXhad my
fYaadYZZYhad no
paZaXYZbRhad to
TgVZZbeUjhaha
UgVZabdVhhaha .
jWXfWYaaXhai .
ZaeZWgYZZhai @deleting
deZcWXeaVhai @family
fdXXacXXbhai @health and units
fYaaXZaaZhai @household things
cZWXccXZghai @times and dates
XgZcYaabYhai bao
fZaZeYYZXhai chuc
ZfeZYZYaYhai dau
aYfXaaZbZhai dua
UfZZfZabZhai gui
YgXcZaabXhai kiem
YZYbXjZaZhai lan
gfaaVYaaWhai nguoi
gVabZZaaZhai ong
VjYaZcbbWhai phong
aZZZgZabXhai san
hYaaWZbbYhai to
mWcdbZXYUhair
gaYZYZaaYhair $
gYaaYZaaZhair @cosmetics and hair
kWaaZXaaZhair @rent and housing
kWaaZXaaZhair removal
fXaaZaaaYhair trial
hWcXdcYXYhaircut
jVYaecaZUhaircut $
gWdZXbZZahaircut .
YYZaYaZbhhairdresser
fXaaZZaaZhalal
hgZXaUbXahalf
cgaaXZaaXhalf $
bYYZfYaabhalf .
ahWaZbYYchalf @times and dates
iZZZaZYaXhalf a
XgZZccZZWhalf day
eicbTWabVhalf of
iVZacZZZbhalf price
hZYeWYZZbhall
fdgYXYZZWhall*
eYgYYZZbXhalloween
fYaaZaaaYhalls
fcZaXZaaYhalves
kaZaXYZbVham
gXaaYaaaZham cau
gYaaZZaaZhammer
gYZaZZaaZhammer $
adWZZUeVjhan
faYXXaZafhan #
dhYYWYXZehan $
abXXjYWYehan .
hWeZZaZbVhan bao
bgaaYZaaWhan cai
gcaZXaaaXhan lai
UVYhUYhYkhan muc
igYYYXaaVhand
hcaaXZaaWhand $
ahZZYaaaXhand .
eeXYVXfYdhand*
afXZYYbYehands
XhZaZabbYhands $
edZXUddbWhang
iXYZYWYZghang #
hgcXWXWZahang $
gVebVaWeahang .
gWZaaZaaZhang @shops and brands
faZaXZabZhang cho
RnZcZYcZXhang duoc
gXZdaZaaXhang het
UjaaZZaaZhang hoan
UfaaYdaaZhang khach
XXaZgZZiWhang on
aZZaZiZYYhang roi
kUZaaZaaZhang shopee
cYZYXYfZfhang thang
VhaaXZbbYhang thanh
YYYYaZiachang thi
fWZbaaZaahang thu
aiaaYZZaWhang tra
ZdYaZXaZfhang ve
aiZaXcZaVhang xom
pSYZWZaabhanh $
YWZbZaabhhanh @buying
XgaaZaabYhanh @gifts and occasions
TlZaZZabZhanh @giving money
XgaaZaabYhanh bieu
XWZbZaabhhanh mua
gWaaeYZZXhann*
gYaaZaabXhao
gXaaZaabXhao hao
hVaaZaaaYhap
cbWVWefVhhapp*
bbYZZZgaYhappens
fXYYYZZZhhappy
YZYYaaZahhappy new
fVZYXeYZehard
XcXdUcVZlhas
XXYXYZZelhas #
XXZZZaaajhas been
YYWgaZYbdhas the
XWXYXfaZkhasn*
XWXYYfaZlhasnt
YWYaZYbbjhasnt @giving money
YWYaZYbbjhasnt @wages and income
YWYZZYbbjhasnt paid
agUdbdVYZhat
gVaYdZbbXhat $
ViYYYgaaWhat dam
dYZYYZYZihate
ZZZZZaZaghate mondays
gafZXZZaWhau
XWYWYbYarhave #
WfZXYaZahhave $
YYcZhZZaYhave been
VXijZYVaahave i
WmXYabZaXhave received
kYZXbbabUhave spent
WXXWZagdghave to
YXdYZXYehhave*
XXdYYXZehhavent
YYYaaYbahhavent paid
VTYhWZibehay
fbZYVZdZbhay #
YXfZYZYaghay $
YZZhaaZaYhay duong
XYYgYaZbdhay giam
YYZiaaZaYhay lo
aaaZYafaXhay phai
YZZYZaZZjhay qua
XYaagaabYhay was
haZaYYabYhe $
UXfcZcfWZhe .
ahXbWgYaWhe @giving money
WhZZYYZbdhe @loans and debts
XhZaZbaaYhe @refunds and paybacks
eXZZYfaZYhe did
gWeZZZabXhe moved
YYYXZZaalhe nam
XhZaZZabYhe owed
eYXcYfZZXhe paid
cjYZaYZaWhead
VkaaXaaaXhead .
WhdYaZZZZheads
iWZaYaaaYheadshots $
gZZZYZaaZhealth @insurance taxes and fees
fZZZYZaaZhealth insurance
iYZaYZaaYheat
iWaaYabaXheater
ZfaZXcZZbhedge
XeYYYXYefhehe
fXZaXZaaeheif*
gXXZXYbYjhell*
fXXYXXcXjhello
YZaaZaZZhhello .
jYYbZaabUhello i
fcUVWXqVbhelp
YZXXZZnXbhelp .
YYXXYZjZfhelp me
hgXYVaYYbhelp*
ifZZWZZaUhelped
iVaaaaaaXhelped my
bgZaYZabXhelping
ahYYXYZachem
ZcUVgbVXlhen
VXZZgYZaihen #
iXbaWZbbXhen $
WgXYXeYYghen .
XfdXfVXXdhend*
aZeYgXXXdhenderson
ZgZaYZaaZhendricks
faaeeaXVVheo
gdZZVXaYcheo $
hVZcfZZZUheo dat
dgVVccWaaher
iaYYXdaaXher $
faaaYbaZXher @family
fXZaZZaZbher @gifts and occasions
UiZadYaaYher half
ZZcVSYidfhere
XcZZXZaaghere $
bXeXTUhcfhere .
cYYXZZfcahere @asking
hXaaYZaaYherr*
hXaaYZaaZherring
SaakReaachet
XeaYXZZaghet #
bbeVWegZUhet .
XYZnZZZaXhet @asking
XWbgWdXeZhet @times and dates
YZWjZcaaXhet @wishing and planning
YaWoaZabShet bao
YZXjaaaaXhet bn
ZWaZZaaaihet han
ZYbYZhaZZhet khoan
VXakcgXZUhet may
YZWlaaabVhet nhieu
bdZYYXZYhhet no
WgbcZYZaYhet sach
XYhVZYZahhet thang
ZdZgYYaaXhet thay
eWedYWWYfhet tien
YaZZaiYZZhet xoa
iVcdVWcWdhey
XaZZaaZZjhey .
YXYYgcXXhhi .
hZZYaaabVhi i
jXZbYZaaYhic
jXZbXZaaYhic .
XhaaZYbbYhiem #
gOZWdgaachiem $
iTZbXaaaehiem .
VgaaaaaaYhiem boi
UkaZZZbbYhiem chi
jXbaYZbbWhiem co
kVaaXZabYhiem la
jVaZaabbVhiem nhan
jUaXaabbXhiem thang
QqaYXcbbVhiem tra
dVbYYYbbghiem xe
fbbZZZaaWhiem y
WajYYSadehien
aZdXYaXbfhien @asking
bbhYYYXbZhien ra
YYiYYaZachien thi
gZWWXbpUXhieu
aaZZZYkYYhieu .
YYYYXegXehieu @asking
ZbaaXajYWhieu khong
daXedeXYUhigh*
aXZZfgZZXhighland
fXaaYaabYhighlands
YeYYZaZYhhihi
YeZZZaZYghihi .
ibWXeaYYXhim
kaZZXZabWhim $
UhYZfdYZXhim .
YYYaYfZZfhims*
gYZZYZaaZhing*
cbYfUYcWdhinh
mVaaYZaaWhinh $
XXaaYaaaghip
gZgXadYYUhire
hWaaZabaYhire #
jVZaYcaZYhire $
efVWZfcXXhis
gWabYabbYhis #
gcYZWfZZVhis $
XgaaZZaaZhis part
WfaaaaaaYhis share
ZZmXZZcYXhist*
ZYlXZZbYYhistory
YjWWYbWbghit
WgZaYZZZdhit #
WgaZXZaadhit $
ddYYXYZZghive
YZaZZaaZghive #
ZZYYZbkXahiểu
YYZZXZZffhmm
jXZaYaabXhn
ebheYWWWYhnay
dfZZVZabZho #
icYZYdZZUho $
XbeaahVWaho .
fYaaYZbaZho bo
VWabjYbbZho bot
ZXZZYZaajho ca
XYZYgaZZeho cai
fVZaZZZafho chieu
YYYYjdZZYho e
mWbbWZYaXho minh
gVaaaaaaaho quy
gVXZcXZZfho so
WhbaZZabYho thanh
eVZZYdaZeho thu
VlZZXYgaVho tro
hZYYXZaabhoa #
hVWXecZZbhoa $
fSeYWYZajhoa .
gWaaaaabXhoa chia
hVaaZaabYhoa cho
gWaaZZaaZhoa cuc
YQjWgVhdUhoa don
WlXgacYYRhoa hong
jXZZWaabZhoa la
gYaaZaabXhoa qua
iWdZYZZaYhoa xanh
gXZZZeaZXhoach nho
XWYXXXgYnhoai
ZXZZZZZakhoai .
XmaZTgZXZhoan
alabWWaZXhoan $
gYZZcbZYYhoan lai
VgaaZZaaZhoan phi
TlZZXdaYZhoan thue
TmYZVdZZchoan tien
UkabYYbZZhoan ve
dfXfWXXZbhoan*
dgXeWXXZbhoang
hXZdYaaaXhoc #
dZWWVfZZhhoc $
YigfWWYZThoc .
fYbaYZbaZhoc @giving money
fWZZXZZaghoc @school and books
iWadYaZaWhoc @times and dates
gVdZeYYZYhoc boi
TmYXWYYaihoc bong
iWbaYZbaXhoc cho
hVZZcaaaYhoc dan
XZcchXZZXhoc hanh
YWZjZZabZhoc ky
ZWYYceZYfhoc lai
fVXYZdZZghoc phi
ahZcWYZaXhoc sinh
kSZZgYaaVhoc them
gaaaYaZbWhoc tieng
gUZZfZabXhoc ve
gXZZZabbZhoc viec
RjiXWcYYbhoc vien
WUbZYZaejhoi
iXgaWYaaWhoi #
iYYYbXZZchoi $
WZYfWYZZjhoi @buying
hXaaZZaaXhoi @drinks
XhaaXaZbYhoi @friends and flatmates
ibZYXaabWhoi cho
oWabYZaaShoi dat
WjbZXaabXhoi dong
YZYYYYghYhoi lai
RTbaYaaZshoi muon
UWbXjiYcVhoi nay
hXaaZZaaXhoi nuoc
YYdaffYYVhoi sang
XfhbYYaaVhoi tet
dXhXYZbbXhoi thang
hdZaWZaZXhoi thao
XbXZTXYbphoi truoc
RSZZYaZfshoi vay
adXXXWYnYhold
dYZZZYafYhold @repairs and services
ZaaaYYagZhold off
ZYZZaZZkYhold on
ZWdbZaYagholiday .
XhZaZabbXholiday pay
ccfXccWWZhom
aYhWfcYZUhom #
VafYheXYVhom $
XXhZccZaYhom @receiving money
WdiYZcZZWhom bua
gdgZZaXZShom kia
WXhgXXVYhhom nao
eeaVcaUWghom nay
cadZedbWShom qua
iZeZZcYYUhom thu
cchXYZZbVhom truoc
fXaaaaabYhome insurance
YZfaabZbYhome this
gXaaZaabYhome to
hcXYWbZZbhome*
gXaaZZbbYhomeless
gXaaZZbbXhomeless guy
hWZaYdaaXhomestay $
fUXkcVUXehon
nVdfVXZZVhon $
YVWieXXZfhon .
aaYgaaXaYhon @asking
aZYgbaabXhon @pets
bXXiZZYbbhon @times and dates
aZXgbaabXhon hay
XYYfaaYaehon thang
bgZedXXZVhone*
YgaaZZaaYhonesty
YgaaZZaaYhonesty box
VcWXcaagchong
ZdZZgYZbWhong #
XmYWfVYXchong $
XVdZWWkWjhong .
VjaZYaaaZhong ban
YfYYYZYjYhong can
gWZYYeaaZhong cho
aaYaXYZiZhong ghi
WXZakgZYWhong phai
hXZZYdaZXhoodie
gXZaZaaaYhoodie $
jYZaYZaaYhoof
fYVbbZWYhhop
gUZZXZbbfhop #
hYZYZgaaThop $
WWYdZZaaihop .
abXbXaYZhhop @times and dates
hWbbZZbbXhop giay
VYZYZZZZohop luc
dYYYbYZafhop sua
kWaaYZaaXhose
gdYZXbaaXhosp*
XfZZcZaaZhost @family
jUXYedYZWhost*
hWYYdeZZWhostel
hXaaYaaaXhostel $
gWaadYZaYhosting
fWaadZZaYhosting $
ghYXVXZabhot
fWaaaaaaYhot chocolate
fXaaaaaaYhot dog
VmZZYaaaXhot hui
gXabZabbWhot vit
iVZaYbbbXhotel #
jaYaXZaZYhotel $
iWZaZaaaXhotel on
cfWWaXYZhhour
eZYYXZaaghour .
bhWWaXZZfhour*
bhWWZXZZghours
cgZZWZabXhours $
acYYXZZZjhours .
bWZZYaaaghours of
aaYdWaaXghouse
YXZYZaabhhouse #
aYZYWYabjhouse $
UgdYeYaaXhouses
TWUlVWnZehow
aaYXaaiaXhow .
ZaXdaaVZihow are
aaYhZaYaYhow bad
baXXYZkaYhow can
aaYfabXbYhow did
aZWSXXrachow do
aaZXabiaXhow does
aaZYZZiZXhow i
YXafXZWZihow many
WXVqYbUcbhow much
aaZYZaiZYhow this
XdXWYZqZVhow to
XZXfZYdXghows
aaYgaaYZZhows my
agZYYZZachoà
YYZYZZeZhhoài
YkaZVeZWbhoàn
bUfXaWdbchoá
efaZXZaZXhp
ddXYVeXXghpg
feaZXZaaXhpg $
hWaaXaabXhpg gia
aXlWddWYWhqua
dhXXYYZZahrs
XgaZZaaaZhrs .
XhaacZZZXhsg
eZTecciVThu
jZaZXYZaYhu $
aiXhWYXaXhu .
abYgZaYbYhu giao
YaYZYakbYhu la
eWeWgbXZWhu tieu
abZYYafaZhu tu
ZWYZYeZZihua
jXaaYYaZYhuc
fZYXYXYZjhuhu
hVZZYXaZfhuhu .
bfaaabbUXhui
blZZXYZaWhui $
kUcYZaabWhui thang
YhfZYYYZYhull
djXYVZXXehung
hcZaYZaaWhung $
afaaYZaaXhung @giving money
ZgaaZaaaXhung @loans and debts
dXZZWZZahhung con
WjZZZZbaXhung tra
dYZZYZYZhhung*
cbUZiVjWVhuon*
dcUZiViWWhuong
hbbZWZYZYhuong #
YZZYXanZYhuong dan
gWbaYaZbZhuong duong
VWVdmYeZXhuong thu
WfaaaaaaXhusband gave
hdWWabXYdhut
fXZaeYZaXhut bui
gXaaYaaaYhut ham
WjaZXaaaYhuu $
XgaZYaabZhuu cua
WhZYYbbbZhuu thang
YYTVUkUpchuy
fZYXWgZVehuy $
ZcVaVVWodhuy .
bXZYXbYgehuy @asking
VVWaVoacchuy @deleting
SjZZYbaWghuy @giving money
gbbaZZaZVhuy @loans and debts
ZYaZaZbYhhuy @receiving money
XibbZYbYYhuy @refunds and paybacks
WWYbWnacXhuy @tools and materials
XZZaZaajYhuy bo
ZYYZXjZfXhuy cai
WhbaaZaaXhuy cho
fXZaYUZlXhuy di
YYaZaZaYhhuy earns
YgaaaYbYYhuy gave
ZZWaZkbXZhuy giao
UWYcVqbaYhuy khoan
ZZZZZXYmZhuy lenh
XgabaYbZYhuy sent
VfaaZYaZdhuy tra
aaXYWaaZkhuye*
gWaaZaabYhuyen $
YVZYYZbamhuyet
bXYYYaaaihuyet ap
YXZZZaaaihuyết
ZYXZUiYhbhuỷ
gYaaZZbbYhygi*
dcZYUbdaahàng
VhYcXdYZbhát
XgZZXbaZchãng
YUcWdYddehông
iWZZaaZaYhút
ZcVecZhYVhũ
kVZZXYaaahơi
gVZhZXWZbhơn
fXZZXcZachư
gcaZWZYZahương
bYZZYZiZYhướng
WZXchZdZYhưởng
jVaYbZabWhạt
XYXdcYfaahả
cYZZWbZZghẹn
XZZgUbabchết
ZVZYZaaakhọp
TXXaWYeelhỏi
hXaaYcaZXhỏng
WjaaZaZbXhốt
XgXdabYYbhồng
UiaaYZeaWhỗ
gfbZWZaaUhội
fYZZcaaZXhộp
aYXZbcYkWhủy
bbYfZaZaYi actually
YZgVZZjYXi add
ZZeYcgXYYi added
YaXYZaWbmi afford
UYZaYYabmi almost
ZZgXZZbaZi already
bYWVeZbZgi am
abYXaaiaXi ask
aZZZaZfaZi attach
aZZfaaYaYi average
haibcWYaOi bought
XYjbTWZagi buy
UcdaXXfYei can
hZXZZabXbi cant
ZbcYWaiZWi change
ZaXhbYXaai clear
ZYZYaaZbgi could
XXZZfeaaYi counted
VZZaWiZZgi didnt
YZccZZgYXi do
WcaWVdgdYi dont
bZUlbbXbXi earn
YmcdVYXZVi earned
aaXWaagaai find
hcYabYaYVi forgot
WlYYVfYdWi found
oRfWcbYaTi gave
WXeXYWdali get
fYYeYZZaYi give
YYXfZYYahi go
gfbVdaXZTi got
jTbWbXZaei had
dYZYYZYZhi hate
cdYZTaYZhi have
mVaaYZaaXi helped
ZYZacfZZZi hit
iXaWVebeVi just
bXZYaXaagi left
djcXbZXZUi lent
bYZYZZYZii live
ZZgWaXfZYi log
WYXdaaZagi lost
TkZdcbYZVi made
XcXgaZfZVi make
gaXaWcZcWi mean
UWZanYYgVi meant
VZZaYYaaki might
XYYYaZeafi must
dYZbWWgcai need
aaZaagaYYi never
lXYaYZabVi ordered
aSWkYYWali owe
oWXYZYZbXi owed
oTcaaaZZSi paid
eShfYZacUi pay
abZYZagZYi press
jXYaZZbcWi purchased
WSfahehXSi put
XYZaaaabgi ran
XYaagaabZi read
XfaaZaabZi receive
WhccbYYZWi received
YajXaZZaYi record
XfZaYfZZYi returned
WXYZjYZebi said
aaXgabXaYi save
TWYaWZbcoi saw
ZbYZYZkZXi say
ZZiVZYgaWi see
YdgWZabaXi sell
dVYeeYfZUi send
dVbcdcYZWi sent
YYeZWYZaii should
ZdYYZZZagi slept
XheWcYYaYi sold
WYcgYaTahi spend
ZbYgaaYbXi spending
mVdfYZZbPi spent
abZYbagYXi start
XXaYaaaaii still
YeVfXVedXi take
baaYZagaXi tell
fZfaWbZZVi took
ZbYYZaiZYi type
WYeYgeYaWi typed
bbZYaXhYYi undo
aZbbYZhaWi use
XVZZabZaji walked
WXeeVdXXhi want
YbaaXWZZji wanted
VhaYYdUebi was
jVZaZYabYi went
YYYaaZYgdi will
ZZZaZZYbgi win
TVYZeeZaii wish
XmWYeeXZSi won
XYcXeakYVi write
WXYYjcdaXi wrote
kXaZYZaaYice $
fZaaYZaaZiced
dXZaYiZXYiclo*
cXZaYiZXYicloud
cYaaZfZYZicloud $
cTXZbcXcfid
XYaaYaaZiid @feelings and greetings
XYaaYaaZiid love
YTccTWhYmif
XVbbWWgZiif @asking
XWabWWhZiif i
ZZYZXXYoYigno*
ZZYZYXZoYignore
aaZaYYZiZignore .
ZZaZYZZjYignore me
aaZaYWZiZignore that
hWaaZZaaYikea
gXaaZaaaYikea .
VYXXXdYkeill
ZaZaZZZgYill do
SaUUYZicoim
WhYZWaXXkim #
WcZZXXcaiim $
bcYZZYXXjim @feelings and greetings
VWaaYabbjim @savings and investments
WYabYYaaiim @wishing and planning
ZaZZaajZXim new
XYZaZaZajim on
WZabYZaahim planning
VWaaYabbjim saving
ZZZZZZaagim so
ZZZZXYZgdim still
ccbZUWcXhin #
YlbfWUVYcin $
gZaebWdYTin @asking
YaYZgYYacin @buying
YYYZZdZahin @deleting
ZhdYXYabXin @games music and films
fYZcXZabZin @gifts and occasions
XYXcgYYaein @giving money
YRjfXcZXbin @times and dates
XkXdXaZbXin @wages and income
bWaWfXcZfin @weather and sport results
XgVebWcYbin a
hWaaZZaaXin anh
YXhXYbZadin april
YXdYaaZagin at
ZYgdZZZaXin august
iWaaYcaaXin de
YYYcbaYagin dollars
ZYcXfZYZdin euros
hWZaYaaaZin fees
VibcZZabWin from
YXfVYdcYfin here
ZggZWXZYain it
XZfcYYZabin june
WgZaZaaaZin law
WXhcXXZaein march
aZYYZafaZin money
YgWaVYYcgin my
ZaZagZZaYin necessities
YZgbaZaaYin november
XYhdYZYaain october
fYcXXafYXin one
ZZjYXiXZWin there
WkYcYaZbXin tips
jYXabZYbXin total
XYZZabaahin traffic
ZaYaZgaaZin twice
XZYjZZZaZin vs
iYaaWaaaYinch $
WddegZdWRinco*
WdbegYdXSincome
SnZWdaZbYincome $
ReZdiafWUincome .
aYXhaaZbZincome by
YXcfZaZbZincome for
XjfWXZYbYincome list
ZXZZgZcZZincome not
WjZaXZZbZincome salary
lUZZXZabaincome tax
aZfXaaYbZincome this
WjYYYaabZincome today
ZXiXYgYZYincomes
gXZcZaaaXindi*
gYZaZZaaYinha*
hYZaZZaaYinhaler
YgaaZZaaYinhe*
hXadYZaaXink
gYaaZZaaZink $
fXZacZaaYinner
YiaZXcaZXinsi*
XiaaYcaZYinsisted
fXeZYZZaYinsp*
gXZaYabbYinspection
iWUVgdiVVinst*
kUZaXfZaWinstalment
gXaaZaabYinstalment #
jWaaYZabYinstalment $
cYWYhbcXYinstead
XZXYgcbYcinstead .
YaZZZZlYYinstructions
fcZZYYaaYinsulin
mSbYWeaaYinsurance $
gWaaaaaaXinsurance due
TmZbZWbbZinsurance paid
cgYWZcYXcinte*
YkZaYZabUinterest
WmaaYZaaVinterest $
WiZaZZabZinterest .
gWaXbdZXbinternet
gVXZceYYbinternet $
hdYbXWZaYinternet .
gXZaYabbYinternet was
ZcYaWYZaiinterview
jXUdcVdWainto
jaaZVaaaXinto my
iXYeXYZaYinto the
hWZaeZZZXinve*
bYYXYZcYhinvi*
YZZYZZcZhinvite
SfdWYZZbhinvo*
SgUXabaciinvoice
TfXZeYZZginvoice #
WaYaXcaZhinvoice $
XjZbZYaaXinvoice paid
aYgZaZZaYinvoices
agaaXaaaWip
bXZaYZZahipad
dZYXdYXZgipho*
eZYXdYXYgiphone
fbZaVZYZeiphone #
iXZaYaaaYiron
VXUVfaealis
YZWUkXWZmis #
bdWVgWWZjis $
YZZZgYXgXis .
gUXWbZeYeis a
XWZcYZZYlis asking
WWZZYZabmis at
ZZaZZaaafis boring
UYYZYaabmis due
XYXYhbfZYis for
YZVdXafWiis it
UaZZYaaaiis late
XZZZZZaahis number
XYaZXZbbkis on
ZZaZZYaagis out
XZbbXbjZWis there
ZaXdaZiZXis this
ZZaZZaZbgis too
YZaahcZYYis wrong
icZZXZZZWisa
WWWXeiXcdisnt
YUWVegaiZit
eadXkVXXVit $
YWaWYgWicit .
dZXXgYbcWit @asking
aZaZZafaYit @places
dZZZZebbUit @refunds and paybacks
bcVZZgaeVit @times and dates
cYZZYYbafit @weather and sport results
XXWYacdgbit @wishing and planning
ZZZXZdiZXit @work done for others
aZZZdZWhYit as
eaZaaeZbVit back
YZYdYZdfYit be
YadYgbZZWit from
YZZacYZgYit go
YZZYgaYhWit is
abaaaZZfYit later
WeaZXkZYXit off
YZZagZaaZit on
XbZYWkZfVit out
aaZZYagaXit possible
gXZeZZYaYit this
WbXaiaaXbit to
aZZaZhZZZit twice
abZYZagZYit understand
eaWYhaZXZit was
aZaZaagaYit work
fWfYYZZaYitem*
fWfYYZZaYitems
XYSXmcYbeits
ZWZZjXYYfits #
WaZZoWZXbits $
YYYYXeZfdits @feelings and greetings
cYZfXYZgXits @insurance taxes and fees
ZZZZYZZZjits @weather and sport results
ZZZZYZaZhits only
ZZZZYZbahits raining
cUgWeVXdbive
fUfZXZaaaive @giving money
iUdZYZbbWive @wages and income
iVdZYZbbWive paid
XWnXYXgYXj
XYiYZYeZYj .
gYaaYZaaYjab
edXZccZaTjacket $
YYbbZYaZfjacket for
agZZcYZaWjam
cXeiWYYYZjan
YZdfXaaaYjan to
UZgecabWZjanu*
VafecaaWZjanuary
XWidfXXXZjanuary .
ggXXXXhZUjar
bgZZYZaaYjar $
hYZYXZfaWjar .
ceWWcXiYXjars
ZZZZZZhZZjars .
WgaaZaaaYjars at
bgaaXZaaYjean $
gaaaXZaaXjeans $
hYZaYZaaYjen $
cXaZfaaaWjets*
dXaZfaaaXjetstar
iXZaYcaZYjio
dcVWdcXXfjo
ZfZZdYaaXjo @giving money
WgaaYZbbZjo sent
UecadcUYdjob
aiXYVYaadjob $
ZcWXfXXbhjob .
XhZaZZbbYjob paid
ZZlZYYbZWjobs
YYiXaZaaYjobs this
fYZaZbaZYjoe
gVaabZabYjord*
iYaaZZZZYjudg*
iYaaZZZZYjudge
gYaaaZaZZjudge .
gXZaXYaZfjuic*
iWaaXZaaajuice
iXaaYZaaXjuice $
fXfhZVWXXjuly
eVegbWXYZjuly .
YYfhXWWYejune
aVgfZWXYdjune .
XhZaYaaaYjury
YgZaYaaaZjury duty
iXYVcdccTjust
jVYZYdabWjust $
aaXZZhYYbjust added
iYYbWZbbYjust bought
lWZaXZbbXjust got
jWaaXZbbXjust paid
VlaZaZbaWjust sent
jZZYZaabWjust spent
XZfYfaZZYjust the
ZWWXbcfgXk
cfabUZaaYk #
ZfgaWZaaVk $
hWZaYViYYk .
YgZZZZfZYk biet
ZaaaZYYiYk can
XZYYZhbeXk co
ZaZaZXYiZk ghi
jWbbVbbbWk khuyen
iWbbYZbbVk ly
gVaacaaaYk moi
WXZZifYcXk phai
gWaaYaaZak run
gYabXYbaZk thoi
hXabYZaaXk tv
hbYXZdYYZkara*
gcYXZcZYZkaraoke
fWZZadZZbkaraoke $
fdZaYYaaYkate
ZakdRXXiVke
aeWlVZZZXke $
dccdWYWeVke .
aYfYaaaaZke cac
ZafaZZZaZke chi
ZYYZZZaYjke chuyen
aZgXaZZaZke coi
ZZYYZYZkYke di
YgZZZaaaZke duoc
YZiXaZZaZke het
fXYZYfaYake hoach
ZYeYZYYjXke no
ZZkVaYaaYke ra
VXejZaYbXke thang
YYjVZbabZke tien
YdUUZdgdZkeep
YhaaXYYgXkeep it
YYZZXbZZlkeep*
YYZaYZaZlkeeps
WjaaYZbbXkem #
lVaaWXbbakem .
WgaaZaabZkem be
bZcYVcZagkem danh
aWZaZZbahkem tan
fXaZZZaaZkem ton
WaYcXYYfgkenh
hfcbTeZYSkeo
igYYXXaaXkeo $
bYabZfaYYkeo .
WgaaZYbaakeo @giving money
ZYYhaTZbfket
fcZgVYaZWket $
VYYYaaZanket xe
bXcVYYVfkkeu
YYXaYaaaikeu @travel
YYXaYaaaikeu tui
gUfcWXYYekev
beXcWXYYhkevi*
ceXbVXYYhkevin
fcYYYZZZckevin $
VfZZZZaadkevin @giving money
WgaaaZaaZkevin @refunds and paybacks
gbfXYZXXakey
fXaaaZabYkey $
fXZacZaaYkeyboard
feZZXaaZXkeys
iXaZZZaaZkeys $
fWZYWaaafkg #
kXaaeaaaQkg $
WiabXbbbWkg ban
XfaaZaaaWkg duoc
WVabWabblkg gao
XZaaYabZgkg roi
afZabZfXSkhac
gfYaXYZaWkhac $
ZZYbYagbYkhac @alcohol and going out
YZXcYZgbZkhac nhau
ifZbUXbaVkhach $
XegZYZaaYkhach .
XiZbZXbaYkhach bo
ZYaaZfaaZkhach bom
hWaacYaZXkhach che
XVeZXbXgekhach chua
WiZbXZbbZkhach chuyen
WhZbZZaaYkhach ck
WhZbZZaaYkhach coc
bhZbXYaaYkhach den
UhZbeYbZXkhach di
VgabYdabWkhach doan
VhbbZaabXkhach du
VjaaYZbaYkhach dua
YcYYaZhaYkhach duoc
WUabYabbjkhach hen
cTZaegZcVkhach huy
VgZaYZYZgkhach lam
UlabXZabXkhach lay
XZZbgaabXkhach o
bjYXXXhZUkhach quen
jWZYdZXXckhach san
UjdeXYYaWkhach tay
agZbXZbaXkhach thue
VfYbgZaaXkhach tip
WiaZcdbZSkhach tra
ZaaaYZZhYkhach vo
hWaaZZbbYkham $
gXaaZZabXkham mat
fXaaaaabYkham nhi
faYZYXZZekham rang
hVYeXfZZWkham thai
fdXYZYWXikhan
eccYVcYYbkhan*
iWZaZcaaWkhang luc
VVZagZbbgkhat
dZWXbWeXikhau
hWZZYaaadkhau #
iXZaYaabWkhau trang
ZXcbYVYbjkhi
WXZbZZZaikhi @giving money
XYaYZZbbhkhi @groceries
XZgXYZVefkhi nao
WYaYZZbbhkhi tieu
YdZfYaaaXkhi tru
XiaaZaaaXkhic*
XiaaZaaaXkhich
hZVXVZeWgkho
YhaaXabbWkho #
qSaZcXZaWkho $
eXZaYYZagkho .
iaZXSfdXYkhoa
iWaaYaabXkhoa #
lVZaZYabXkhoa $
YgYZacZaXkhoa .
iWZZZZdaXkhoa @school and books
WZaZZYeZgkhoa @subscriptions
WZaaZYeZfkhoa app
lVbbWZaaXkhoa cua
VhaaaZaaZkhoa duoi
iWbbZZZbWkhoa tieng
XYgWedbZVkhoa*
bbYZffaZTkhoac $
gWZZXYaaekhoac .
hWabYYbbZkhoac cho
icZZXYaaYkhoai
gXaaYZaaZkhoai lang
WZhVfebaUkhoan
SfgZdjWVWkhoan $
hZVXTXechkhoan .
XYaZgfaYYkhoan an
YZfYcaZaYkhoan ca
pRfVQdgaUkhoan chi
bfcZXcbYWkhoan cho
YYjaXXdZYkhoan co
WUZbXYabnkhoan con
ZZYZXehZYkhoan cu
WXeZifWXXkhoan cuoi
YacaXZYiakhoan da
YYZZbjZYZkhoan dau
aaZaXYZgbkhoan de
XYgZXdaaZkhoan di
XYZYngWZWkhoan do
abYbYWYiakhoan dung
YZhbZYYaakhoan duoi
XZhWcdXZZkhoan gan
ZaYaYcYgZkhoan ghi
UYocVYYbZkhoan gi
XZZbZgbZakhoan giay
WXbaiYbaYkhoan gui
WYYbbhaZakhoan hoa
WZbZgeZYYkhoan hoc
YacfafYWXkhoan hoi
ZadfXYaYakhoan lon
ZahZYcYZZkhoan moi
WacYgdZZXkhoan mua
XZpiWZSaVkhoan nao
YZXZjbZZakhoan nay
ZZfYZcaZYkhoan no
gXYbWcbZZkhoan quan
ZZYbgcZZZkhoan sieu
XYhaXgZYZkhoan sua
OnjTXeeYUkhoan thu
gYeaWWbZZkhoan thuoc
aagYacYZXkhoan tien
UafZcceWYkhoan tra
YYgaZZaaZkhoan tren
gYZbYaaZakhoan trung
XffXXcZZYkhoan tu
YhYaYfZZVkhoan vay
bYdZfbYXZkhoan ve
XYZakeZUZkhoan vua
kUWhUWYZfkhoang
mVYZWXaaekhoang $
XaYgaaabYkhoang may
YWZYWYajikhoc
hbXXXYXXjkhoe
ZZTTVhZrZkhoi
lXbbYYYYYkhoi $
XYZZZYYqXkhoi .
YYWYYgbcdkhoi @asking
WjbbWYbYZkhoi @refunds and paybacks
WYZYefYeXkhoi @wishing and planning
aZYaahaYZkhoi danh
YZZZYXZhekhoi di
YaZaXcYiZkhoi ghi
ZaZaZYZgZkhoi luu
YYaaYkaZZkhoi so
WkbbWZcYZkhoi thoi
WYaZfgZXYkhoi tinh
ZZaZZfbZZkhoi ton
ZgaaXaaaXkhom
TSXYbdghekhon*
TSXZbdggekhong
fXaZlYYXWkhong $
QVcgSVjcjkhong .
baYXZZiaXkhong ?
aYaZaajZVkhong a
dZYXXbfXdkhong biet
bbZZZZWlWkhong can
aaaaZZhYXkhong chau
YaZZbZYZhkhong cho
ZaXZXhYWgkhong co
lYZaYZYZXkhong day
aZZZZaXZikhong de
aYXgZYjYVkhong em
abZaXXXmYkhong ghi
aaZZYdjWXkhong hieu
aaZYZZYlXkhong luu
QYYaXmXUnkhong mua
ZZgYZaYackhong nhi
UYaaoaXhRkhong phai
XZdfWYbYdkhong ta
jXZaaZaaXkhong tra
ZaZZYefZXkhong vay
gWXfbeXYVkhop
hZXZVdcYakhoá
ZbgXddbTXkhoản
hWYcXYZZdkhoảng
gXZYZZYYfkhoẻ
fWZYbYaZgkhu
gWZZbYaYdkhu hoi
XfdaZaaaXkhuong
feaXcXdZUkhuy*
ggaZVZaaVkhuyen
gYZZZaaaZkhuyen hoc
XiaaZaaaXkhuyen khich
fdabUaaaWkhuyen mai
XYZZXZaffkhóc
gaZbWYZaakhô
VUYabcdedkhông
gaZabYaZWkhăn
dXZZXZdYfkhẩu
bZXXVeYmWkhỏi
aXXecXYYgki nay
XXcWehVbZkia
WaYZbZaafkia ban
YZZaYdafYkia roi
fZXdZYbbXkia tieu
eVZZYZaagkick*
fWZZYZaaekicked
gZbZYWYaekids
ddYYVZaadkids $
XfVdaYWXjkids .
hYZaYZbbXkids for
bXgZZZaaYkids in
WgaaZabbYkids sent
fXaaaaaaXkids shoes
fdXVRYaZlkiem $
YXZXiaZYekiem .
XYaZgaabYkiem dai
ZbZfaaYaYkiem dc
UlVkYaYbSkiem duoc
XjZYYaabYkiem them
gVgVWcYZdkiem tra
fcYXVYZagkien
iWaeXZaaXkien*
iWZeXZaaXkieng
WdVXYaoXakieu
aZXaZahaYkieu @asking
YfZZZXhZXkieu @giving money
ZYXaYYnZXkieu gi
XaXYalYYbkill
YXZaYkaZZkill the
aZYYYZZajkilo*
aZYYYZZajkilos
VXZZZaaakkilos .
hbaXgbXYTkim
ieYZWYZaXkim $
ZacYgYZaYkim .
hWaaYaabYkim chi
WhdXZYZZbkin
fXYYYYdZekind
YYZYfbZfYkindly
ZaZaZaagZkindly @deleting
deZYcUcXakinh
iWaaYaaaXkinh can
YbaYfaaaYkinh doanh
XfeZbYaaXkiot
lXaaXZaaXkit
hYaaYZaaYkit $
afXddYYZWkitc*
afXddYYZXkitchen
TdcgWZXaekiếm
fXeWYaZZckiểm
YYYZZZjabkiểu
edYceZZYTkiệm
XZZZXeZYhkkk
YYZZXeZYhkkk .
fTYcXZaYikm
gXaaZabaXkm $
fXaZYYaXhkm .
VXYaYabbjkm on
eYYZYZZZgknee*
dWZZYZaafknife
ZdYYhWZdVknoc*
XYaahZbbYknock
WcYYbZaZgknot*
OQXceaiidko
WXaZiYYYgko $
RSeiUWnVhko .
WXZaWgYedko @buying
XfZZWdYiVko @wishing and planning
eaZZXYkWYko biet
ZaZZYYYkYko can
ZZXXWfbecko co
YZaaXYZkZko ghi
WgabWfZZZko lay
YZZZYZXmYko luu
XYZaXgYYfko mua
UXZYodYeTko phai
XgaaYZbbZkoi
jYaaYZZaYkopi
gXZaYeZZYkota
ZiZaXZaaXkowa*
WbZZgZZZckpi
lWZZXZbbYktx
hXaaYZaaYktx $
hWbZYabbYkwh
chYeWZZbTky #
heZiVYZaRky $
TZYaXZYapky .
XfaaaaaaXky duoc
afabYaabWky gao
UXfYYYZalky roi
eUabYZabdky thit
bWYeXZZagky truoc
iVYbfXZZXky tuc
ZVigXZcZVkê
bYcXXXXehkêu
aXZYZaZZjkẹt
bhXYXdaaXkế
YdYhXZdYZkết
YZZZZZZjYkệ
bZbeVabYbkỳ
kZZZVYcZal
gWaaZaaaYl #
mVaaXaaaWl $
aUdWmYdWZla
UcdYlZZaVla #
hYVToYeZTla $
UVdcXWgZila @asking
WZeahWZaYla @buying
WXnbWYYbYla @deleting
YYYZgZaacla @gifts and occasions
dXYZgXYZela @giving money
WYaYieZZYla @groceries
XYZZheZZZla @receiving money
XWbfhaYXZla @times and dates
cYXakXYZZla @wages and income
YZVaXaXbmla bao
ZagXYYcbYla cai
gYZaeYZZXla chi
VXbXjeZaXla cua
bbaagZYYXla do
VYifTWkZVla gi
XZZgjXYZXla hom
VYoZWZZbZla khoan
YZUjWZYbgla may
WZdagXZbYla mua
XZYZdZZafla mung
YYgYfYaaXla ngay
YfabbYaaYla qua
ZaYXYalbXla sao
ZYXZnXYZala thu
ZYYZjbZaXla tien
dVYZgYZdXlabe*
WgaaZaaaZlabor
XgaaZaaaYlabor $
fbXeYZZZYlabour
fbYXfWYZclac
iWaaXaaaXlac $
VbZYfYZaflac .
gWaaZZaaYlad $
gYZaZZaaYladder $
WgZZdZaaYladi*
WgZZeZaaXladies
jXaaYZabXlads
chXYacZZUlady
adabdXZdUlai
eaZVddVXdlai #
YkWViVXbZlai $
ZQffdaYkRlai .
aXeahXZZXlai @deleting
gYgaXZYZYlai @groceries
gaYdYZZaWlai @places
ahXgXbXZWlai @receiving money
fWaaeYZZZlai an
fWcaZZaZZlai ba
YaWjabZbWlai bao
eaahXXZYXlai bo
VYaahaaaalai bun
UYbajYbaZlai ca
kVZaYZaaZlai chi
iXcZcXZZXlai cho
aahYaaYaYlai coi
XdZYgYZablai con
ZaYZZZZiYlai da
fWYZgZZaYlai dong
WgXgYYgYVlai duoc
VYdZiYcZYlai giup
ZiaaXYaZZlai gui
ZYfYacZaZlai hoi
ZZjXdZYZXlai hom
WWeZheYXYlai khoan
XYZakZYZZlai la
YYXiaadZXlai lo
nXbbTbaYWlai mai
bfggVXVYXlai may
VmbaZZbaVlai minh
aiYeZZYaVlai ngan
YZbbfaaaXlai nha
hZZaWYYeYlai o
gXbaYaaZYlai ong
WWZZgkZYXlai roi
ViYXfYYaclai so
XXZWabZbllai suat
WhcZYZabZlai t
VdaafZaaZlai taxi
kUYZXZhZXlai thang
iYZYXYfYXlai the
fYZZYgaaXlai tiem
PoeWdaZZWlai tien
SqaYVacbWlai tiet
cfYYUcZYelai tra
bhaaXYaZZlai trai
gZZYXYgYZlai tu
iYWdYbXXclai vay
WkZZXZaaYlai ve
gVXWeZeeVlai xe
YgbaZYaaYlaid
bfXZTVicblam
YnXWZZXaclam #
eeYZWYYjVlam $
dUXcYXZYmlam .
VdXWWXpcZlam @asking
cfaaYYZaXlam @household things
cYWeaZhZUlam @receiving money
fZbaXYaYclam @times and dates
WhaaZaYaYlam @work done for others
YgbaZZZbYlam do
YZWdaaiZVlam duoc
XXWXZYmfZlam gi
ahaaZZZaWlam ho
jXXWWWghWlam lai
XfaaaaZaYlam lam
dfaaYYYaYlam mat
WkYcaaZaWlam ngoai
ZZaZaZYiYlam nua
WXZZffYZblam on
hXaaZaaaYlam qua
gWZaZZdaZlam rang
gWZZYYYXilam roi
YXXXXYpZblam sao
ZZYYZakZYlam the
PkieWZWaXlam them
iVaaZdZZWlam toc
mUbaZZZbXlam vo
XZlQdgYValan
gdUYhUXZelan $
ZSfWjdWYclan .
YYYaYhabalan @bills phone and internet
gXfaWZaaYlan @buying
RkfZVeYZalan @giving money
YYZbXiaaalan bo
VifYYZZaXlan cho
YakYZZYbWlan cuoi
fYXZYYiZYlan dau
aVgZXXaaglan di
XZhYXXZaglan do
VfeZYYYaclan gui
XYabXhaaalan kia
aYgaYZaaYlan mua
aagYaaYaYlan nao
YYgYacaaZlan r
XWkXYeZaYlan roi
aXYaYiabZlan tien
TmcZXXZbalan tra
iWdZZaZbVlan vay
ZZabYiZZZlan xoa
aiXXYYYYiland*
WkaZZaabWlanded
XhaZZaabYlanded $
gXaaYaabYlandlord $
WYZaZZZZklands
WYZaZZZZjlands #
gYXZbcXZblang
gXbbYabbYlang #
gabaXZaaWlang $
gXXYWYeXhlang*
bXZYWZdYjlanguage
XbaaXaXZjlanguage to
agaXWZWcelanh
iaZZXZaZalanh #
iaWWWeZZclanh $
VceXccYZclanh .
VgaaYabaYlanh cho
fYaaYaaaZlanh cu
TlXfUYZZdlanh luong
ViaZZaaaYlanh tien
gaZWYdXYdlao
eXZagYaaXlao $
VdXXcfbWdlap
VhaaYZaZdlap may
feXXXdYYalapt*
feXXYdXYblaptop
hYbaXabbXlaptop #
hdZZVWZYelaptop $
kUaaWabbWlaptop cho
gXbbYaaaXlaptop moi
hXZacZZaYlase*
gXZacZZaYlaser
fYZabZZaYlaser tag
fZZabYaaYlash*
gXaaYZaaZlashes $
WVgdefYXWlast
TYhgUYYYilast #
WUmcUeYYclast $
acbbaiVVYlast .
YbYZfgYYYlast entry
ZaaYiYZaXlast friday
ZZdfeVgZRlast month
fdZZUaXZelast night
YXdWkiXVWlast one
aagXaZabXlast pay
ZafaYZZaalast three
YYgYXYaaflast time
dVedebbWSlast week
ZYiYZZaaYlast weekend
WfWebbYaYlast weeks
ZYaYaUVmdlat
jVZaXbbaXlat #
WYcYXYYielat .
ZZZaZYZkXlat nua
bcTadZYaflate
VZZZYaaajlate again
aWgVWXbiblate*
dXWXXacjZlater
dXWXXZciblater .
jWZZaZaaXlatt*
jXZZbYaaYlatte
fYaaZZaaZlatte $
jeaVVdZWXlau
bgabXYabXlau #
kadYUfYYUlau $
jVZZYYZaclau .
gUZaXeaablaundry $
ciZZXYaaYlaw
WfaaaaaaZlaw @giving money
XgaaZaaaZlawns
YfaaZaaaZlawns $
hXdZXZaaYlawy*
hXdZXZaaYlawyer
bjcVXdZUZlay
cpWZaWYbTlay $
WfaaWhaYYlay .
ebfYXdXYWlay @asking
XhaaYZaZYlay cong
ZZYZYgYYelay dau
QjcXbXgVelay lai
fXZaZZabZlay thuoc
aXYYYgZaelay tien
ZhZaYYZbYlay ve
fYeYZZZaYlaya*
gYeYZZZaYlayaway
gYeZXZaaYlayo*
cYXfceaUZle
bffbXZXaVle #
fWXYfXgaVle $
WacbWfXYele .
ZZYgZabbXle @savings and investments
fYYdZZaaXle chua
VcaafZabYle tan
ZZYgZabbXle tiet
feZaYYaZXlead
fYaaZaaaZlead $
cfaZYZaaXleag*
cfZZYZaaXleague
fYaaZYabZleap
bbUYXUWpeleav*
ZbVaZWXqWleave
XYaZYYZqWleave it
ZZaZYYajYleave that
VhYYVXaXmleaves
WbZZXYaZlleaves #
VfZZYZaZgleaves $
lWaZXZZaYleaving
jXaZYaZaYleaving do
fXabYZabZled #
ahZZYZaaYlee
ZeTjZWUXileft
cfaZXZaaXleft $
VUXjWZYZoleft .
fYYfZYYbXleft @times and dates
acaYgZZaWleft a
YWZZZaabileft in
XlaZYYabVleft me
jWaZZabbVleft my
aZZfaaZaYleft of
WhaaZZabYleft*
WhaaZZaaZleftover
gaZaYZaaYlega*
gXaaYZabZlegg*
hWaaZZaaZlegi*
gXaaZZabYlegion
hYZaYZaaZlema*
hYZaYZaaZlemak
gYZaZZaaZlemak .
ZgYYcYYZdlemo*
WhaZdZaaWlemonade
cXZZYZaaglemons
VZUYgYdXklen
bVZYXeZahlen #
UUYXlWZanlen $
XdXYXdgXblen .
aaYZaaYaglen @asking
WhbaZaabYlen ban
abaYZaWZglen duoc
XgZeXdYZVlen lai
kaWVWUZfflength 0
hcYXYWXZflength 1
WeZbcfbXTlength 4
hXaaYZabYlengths
XYXXWaimVlenh
ZZaaZYYjZlenh .
aaYXYYfhXlenh @asking
fWYaecZaXlens
gWaaZaabYlens #
fYaaZZaaYlens*
gYaaZZaaYlenses
jfaZZaXZRlent
mUYZZbabWlent $
UlbZYXacZlent .
WgaaZZabalent him
hWaaaabbWlent my
gXaaZaaaYlent tom
dcbXXZYYfleo
hXaaYZaaXleo $
VgZaZYZZeleo @giving money
XXeefYaYXless than
dgWXaaYZblesson
jZZaXZbbXlesson $
YbfceVaYXlessons
ZbfUXZVhdlet
YZZZbYZjYlet it
UbhVWcXdglet me
XZWXdWWijlets
ZaZaYaYiXlets @correcting
XcZZYZaZilets gooo
ZaZaYaZiXlets not
bcXXWbcZflett*
cYYYXcZZhletter
hVaZYaaZdleve*
hWaZXaZZdlevel
gWaZYaaZclevel #
ZgaXacZZYli
agaWacZZYli xi
dhZZXYaaXlibr*
dgZZXYaaXlibrary
hWaZZZbbYlibrary $
hWabYZaaYlibrary fine
lVZcZZZaWlice*
kWZcZZZaWlicence
kWaaYZaaXlicence $
gXaaZaaaYlicense
XbhTbdbWclich
ZfZbZaZbXlich #
fZYaXfZZXlich $
WWkVYbeZblich su
gVbffYYYVlidl
kXaZXaaaYlidl $
hXaaYaabYlids $
XXoaaYZaXliet
XXoaZYZaXliet ke
dgZaYZZbWlieu $
bbYZXYZZilife
jcYYXYYZblife*
jXXXbaYZcligh*
hXXXcbYablight
gYaaYaaaYlight @household things
gYaaYZaaYlight bulbs
iXaZZaaaXlightroom
dWYbabZWflike
XYZYfYaZglike $
UVZcVYfYplimi*
UUZcVYfYplimit
WXaZYZYZolimit $
XYbZYaZbilimit of
ecYYXYYZgline*
gXZZYZZadlinen
dbbWaaUbelinh
kVXYeYZYZlinh $
WhaaZZaaYlinh cho
WjZaYabbWlinh chuyen
UjaaaZbbWlinh gop
XhZaZaabXlinh gui
iXaaYZaaYlini*
iXaaYZaaYlining
eWYZYZgZblink
iYaaZZaaYlip
hdZZYZZZYlisa
gaZaYZaaYlisa $
aXhYYZZaelisb*
aXgYYZZaelisbon
YYsOTgeXYlist
jjVWWZYaYlist $
XXiVYifXVlist .
ZZhYaZaaYlist all
ZafZZZZbZlist everything
ZZhXYZdbYlist for
aXkXaZYbZlist my
ZZfXaZfaXlist of
ZXiZaZYbZlist the
ZafYbaZaZlist what
gcVdbVdXZlit
gbZYfZYaUlit $
bdYgVYYZclit .
ffXcUWcZalitt*
gXaaZZaaYlitter $
egXcVXcZZlittle
hXZbZZZbYlittle ones
hWaaYaabYlittmann
WiWcWXXZjlive
WXZZaaZaklive at
XgZYYZaadlive toi
fcYYeYZZXlive*
ZgYYeZZZXlivery
YYiaaZZaYliệt
dbRjQdcbZlo
daZfYZabVlo #
jcZfWXYYWlo $
VcXeYddYblo .
aXXlYbXYblo @asking
ZaaZXfeWZlo @correcting
WhYeZZYaYlo @times and dates
baXlbYYYWlo @wishing and planning
YZaZZfXfYlo bam
ZbXjaZYYYlo chua
ZaZZWgfYYlo ghi
kbaZZWabUlo mua
dWZZZjYZXlo tay
bcXYeceYVloa
dfWWaaXWgload
haZaYZaaYload*
UaYXVqjXUloai
ZaYaYgaZaloai @deleting
TXbcWpaYYloai bo
ZaYaYgaZaloai khoan
kVaaXZaaXloan $
hXaYZZabZloan .
WhaZZaabZloan came
WgZZZdabYloan from
XgacZaZaXloan in
iVabZZabYloan payment
fXaaZaaaZloan repayment
iVeYbXdZVloan*
kXaaZZaaWloaned
hXaaaZaaXloaned my
dYZZYZYaglobs*
geiXVaXXXloc
fcZZZZaaWloc $
YZhaZYaaZloc cac
aZhaYYZaZloc ra
gZZZYZeaXloca*
bfXYWbYZelock
mdYYXaZYVlock*
lWZaYZZaXlocker
iYZaYZaZZlocker $
iYZaYZaZZlocks
hZaaXZaZZlocks $
iWZaYcaaYlocksmith
YiYgXYaaWlodg*
ZgYfXYaaXlodger
XgZcYaaaYlodgers
iVeUVWeadlog
nbZbZYYYVlog $
YadYZZXYhlog in
YaYaaYZXklog me
ZaaaaYZfYlog that
YYgYZddYYlog the
gXaaYZbaYlogitech
ZgYZXZZadlogo
dhYdXXZYXlogs
XgZnSVYXdloi
egXWWXYZiloi $
ZhYgYYZaWloi .
ecagXYYaUloi @asking
YdYgZZabWloi @receiving money
YbYgaaabWloi duoc
YYZiaaZaYloi hay
YYXhZYgbWloi lo
XWejZZbbVloi may
aZWiaaaaWloi nhieu
XieYYYabWloi ra
XdXeadZUelol
ZYdWhcUfWlon
gbZacYZaVlon #
ccZalXZXUlon $
WZdYhXZYdlon .
bYcZcYXYglon ban
gdZaWZbaXlon bia
eYZYYYagXlon cho
YZgeXYaZalon nhat
WfdXYZaaclon nhom
XZaagXYgYlon roi
WYaaheZZWlon so
fXaYfYaZYlon tien
gZYaYbbWclong
mWaZXZabWlong $
agZZaYaaXlong*
bVkZVXeaalook
XYiZZZaaZlook @repairs and services
cYgaYadZVlook at
XYiZZZaaZlook up
aaVfdbWbYlook*
ZaXhZaYdXlooking
aZYgZaYdXlooking .
YfYWZZaZglop #
jcaZWYaaWlop $
ceYYXXXhalop .
YaZgaaZbZlop @asking
jVaaXabaXlop cap
jXaaYabZWlop sau
kVabXZbaWlop xe
WXYcXnaaXlose
YYZaYgbbZlose one
XYZZYmaaYlose the
gcUYUZdYglost
aWXXZZabllost #
jRYaYcaablost $
fcZYXYgZWlost .
iVaaZaabWlost a
bgZZXcabVlost the
gbXYVfYYdlot
hXaaZZaaYlot #
fhXYXYZaZlottery
XgaaZaaaYlottery .
XgZaaaabYlottery win
aZdZYfaZXlotto
iXaaZaaaYloun*
hXaaZZaaZlounge
WZYXYYXenlove
XYaaYZaajlove to
ceXYXYYYhlove*
beYYYYYYhlovely
WaYXXkgYXloại
gaZZYYbbXlu
YjVeYcZXalua
WgaaZaabYlua #
egZdWXZaVlua $
XgaaZaabXlua @giving money
gWadYZabWluan
jVZZZeZZXluat
bXZXdadVeluc
gZWWUeXYkluc #
lVaaYYabXluc $
YaYYaahbZluc duoc
VXYZlZZbcluc nay
aXYZjYabYlui
fYbZYZabZluis
XeZZXYYeflum
XjZYXeaZXlun
fabUccZYZlunch
lWXZbaYZYlunch $
cZaUYfYaelunch .
XgaZZZbbYlunch and
hXZaYZaaYlunch for
hWZaXabbYlunch on
VXabjZaaYlunch to
fVZZaeaaXlunch was
kWabYZabXlunch with
hWZZXfZaXluoc
kaYZbbYYVluoi
fXaaYeZZYluoi lam
XiaZZaZaYluom
XhaZZaZaYluom duoc
YbVTYfZefluon
gbaZYZbbWluon #
hZabdWaaUluon $
VfXWWeWdiluon .
XfYacZaXcluon*
XfYacZaXcluong
TiZYfWXYgluong $
UcXhYXXYkluong .
VibaXabbZluong bao
hVYZeYabYluong be
gVcYXXaafluong cho
hbZaXZaaWluong co
XfaZXeaaYluong cty
VraZSZacXluong cua
WhacZZabXluong cung
kZaaVYaaZluong giup
UgYddXdZXluong huu
qUaZWYZbXluong kho
XUaXVbcbmluong len
jUZdYZabYluong nhan
XgaaYZaaZluong part
VfYZgZbbXluong t
bhcSdaYZXluong thang
WkZZYabbXluong tuan
ahceaWZZUluong ve
ZXZhZbZaYluong voi
jVYZXddaWluot
hXaaYaabXluot $
jWaZYZaaYlut
hWaaZZaaYlut $
fWdURScqZluu
YaXYYYXqYluu .
ZaaaZZagZluu @feelings and greetings
hXabZaaYYluu @groceries
ZaeYZXYgZluu cai
ZaaaZYagYluu nha
hXaaZZaaYluye*
hXaaZZaaXluyen
fYaaZaaaYluyện
XcXXYdYdfluôn
gXaaYcaaYluật
gYaaZZaaYluộc
abZZWYaagly #
jdYaVZaaXly $
fXXXabZYgly @drinks
YiaaYZbbXly ban
iSYZScbaily ca
cecYacZYVly tra
YgaaYaaaYlyft
bVaXjWdXblà
aeZaVXfaalàm
gaYZVcZZblá
YXYZXYZldlát
cgVfXXYYdlãi
TiZbWZaaelãnh
cWZZZaabflê
ZaWZdYcXhlên
ZfZYZZZablòi
fXaaZaaaYlót
YYYagZabZlùi
XfZZYabZblúa
adcZUZaZdlý
eYbXVVakalưu
ZgYZaZZYclương
gZZaZYaaYlưới
gXaaYbaZYlưỡi
XXaaZaabglượng
gWZYZcdaXlượt
bbcZdYbcUlại
ahbYZabWZlấy
cXlUUgcYWlần
ZgZZbYabWlầu
fabZYbZZZlẩu
UVXakdZZclận
bWYXZYdYilắm
fcYbYaZaXlặn
ZXbYZfaaalẹ
cbXgXYXaalệ
ZaYYZZfgXlệnh
YbeUbbbYblịch
hVfYXZZbZlọc
ZeYiaZYYWlố
iVbacZaaWlốp
hXaaZZabYlồng
faWgWXdYZlỗ
bbbXYZXZilỗi
XYYXheWcblộn
caebUWZdblớn
WeWjYYbaWlời
gXaaaabaXlợp
haXVWVcaim
gXZXXYYYlm #
pTaaWZadVm $
UhZYWYYefm .
gVZaWZZafma #
fcXVgZXbYma $
YVfXkgXXUma .
XYaYYaaZjma @wishing and planning
aZfbaaYbXma bay
YhZZWYaaema cho
XYcWXdYZkma chua
XXYZgdYZcma co
dYZYYZZahma con
WXaadYabgma doi
ahZaXaaaXma dua
XYZZhhZZWma ghi
WkabYaaaVma gui
YXcfXYYaema het
WXcaZaZahma hoi
aaaafZZYYma la
cVaZYZZZima minh
WfYXYZiYbma no
ZZZcjaXaWma sao
XYaZVYZkfma thoi
ZZgZYZZdYma toi
ZjaaXZaaWma tra
dfaZXZZaYma van
XhaaZaaaXma vua
daWZaVcXimac
fcZaXZaaXmac #
XYZaXZaZkmac qua
haaaYZaZXmacb*
haaaYZaZXmacbook
gaaaYZaZYmacbook $
aUZahZZZdmach
efWbTeYXcmach*
eeWcUdYWdmachine
gdZYYeZZUmachine $
gXaZZaaaZmachine @repairs and services
XgaaZYbbZmachine at
fXaaZaaaZmachine service
aYZaaaYagmad
RlYddYXZamade
SoWWeZZbYmade $
hXZcbXZZZmaga*
hXYccXZZZmagazine
YWaaaZaagmagi*
iWZZdYZZXmagn*
YZUVSZXjqmai
iUYYYZaZfmai #
gfZZYZaZVmai $
XZYYYZYjemai .
adaZeaaZUmai con
PUZZZZccsmai dong
YaZbYZYjYmai ghi
TXaaZZbbkmai minh
nXbbTaaYWmai nha
SVabXabbmmai phai
ZYYYaZYZkmai thi
UeZaZZaagmai tra
gWZZdaaaXmaid
iWabYZaaZmaids salary
XhaaZZaaXmailed
fXYaXYZZhmain
PYXgoUdXcmake
ZYYXYafaemake a
bZWgabZbYmake from
WVebkXbYZmake it
YYZZmYaaXmake that
UZWakWcYemake the
VUXegYYaimakes
WVZWgZbbimakes $
eVXZddaZamakeup $
fYaZXbabZmakeup was
iWXhXYZaamaki*
YZYhYZZacmaking
hWaYaaabXmall .
hecZVdXYVmam
gdZaXZZbWmam $
gXZZZaabYmama $
gYZZYaabZmama*
faZZfZUWeman
hVZZWYaagman $
fWZcbZaaXman @receiving money
fbYWVcWZiman hinh
bWZZcYZZgmana*
ZYZaZaZagmanager
hWaZZabbXmang #
dZWXgWZaemang $
gXZYZabbZmang thang
YfaZZZaaYmanh
dXZZYZaafmani*
gYaaYaabYmanicure
fXYYXchZWmanu*
cZYZYYiZZmanual
VXZehXYYfmany
abXfZaaaYmany coffees
hbaZYZaaWmap
iXaaYaaaXmap of
fYabYYaaZmarathon entry
iWYZYabbZmarch #
VjXYWYabgmarch $
UYidcbWXcmarch .
hWYbYZZacmarg*
gXYbZaabYmargin
agXcVZYZgmari*
ZgXdVXYZgmaria
UjZbZZaaamaria @giving money
XgaaaaabXmaria sent
cbYYhYcZWmark
YYZahZZbZmark the
dffbUWXYcmark*
bhedVXYZXmarket
fZZZZZbbYmarket $
ahdXZZaaVmarket .
hVYZYYaaemarketplace
hWZaZabbXmarketplace $
XgaaaaaaYmarking
aXYYYaZakmarr*
VYYYaaaakmarried
VYYYaaaakmarried for
gXaaYaaaYmars*
fXaaYaaaZmasc*
gXaaYaaaZmascara
hYaaYZaaZmask*
gaXZadYYYmass*
hYYZadYZYmassage
hWaaWeaaXmassage $
iZaaXZabXmast*
faaaXaabXmasterclass
hZZYYWcWdmat
oWZZbaZaUmat $
abfWaWWYimat .
YYYgaaabYmat bao
bgZZZYZbXmat chuoc
XYaZYaabgmat dien
WYYZYYgXkmat khau
VfaZhZZaWmat ong
hWZbWZhZVmat phi
aeYZYZgbWmat tien
mVaaYZaaWmat toi
pWbbUZYcUmat vi
bgWcYWZZdmatc*
fXceXZZZYmaterials
XgZaZabaYmaternity
XgZaZabaYmaternity pay
edYYXYYYgmath*
hXaaXaaaYmati*
gXaaYaaaYmatinee
gXaaYaabYmats
gWaaYZaaZmattress $
YgZaZZaaZmatu*
YfaaZaaaZmatured
hcWZTebXbmau
iWacXZabXmau #
nUaaYYaaXmau $
cXcYYYZafmau .
ccYYXXZZimax
bWZYYZabhmax $
aZhhUaZWZmay
YlYZYYbaXmay #
jYVjVXeZVmay $
WSajacXXgmay .
YjYYYYZbcmay anh
bfXZXdaaXmay ao
dfYYYYabYmay bom
fVfeZYZaWmay bua
dYgZWfbXVmay cai
agZZYZabYmay cay
WhXbXZZbdmay chi
VhYZZdZabmay cho
ZaZfaaaaXmay chuc
UicYYZYacmay con
jWcfXXYZXmay cu
ZYgXababYmay cuoc
VYciYXYaemay dong
YZhaaZZaYmay dot
XfXdZaeaUmay duoc
iXdXUcYZcmay giat
YZWWaaZYomay gio
gWXZecYaYmay hut
lWZaYYabYmay in
YYpUaeaZUmay khoan
WWsUaZZcWmay lan
YahWababXmay mon
XdXXZZiabmay nay
YZgWZaYbdmay ngay
dYbYYZgbWmay nguoi
gdYXYZabXmay ong
XZXjZaabXmay phan
ZYWkaZaaYmay roi
hXaaYZZaYmay say
XVZhYYXajmay tien
haXXYXaZfmay tinh
WZWkaZbcWmay tram
XYWkZZZbcmay trieu
agYYXYZafmbb
YiYZgYZZWmc
dXZXYZZajme #
dlWWWWYZeme $
bZWgYZdYbme .
XYXXZZgZhme ?
VbZcaYfabme @asking
gWYdceYYWme @correcting
YYZbZcaYgme @deleting
acXeVgXYame @family
acXXXdgYame @feelings and greetings
WjVWbbYYfme @giving money
hYacXcZZXme @groceries
XgYXXcZZfme @repairs and services
adfdYVVXfme @times and dates
gWcWYYdYdme @wishing and planning
TdXiZXVZime a
ZZjbYYYbXme all
YZYdYYiaYme an
jWZdYYcaXme and
WXYfdYYZgme at
cdbaUabbYme back
gZbaYaZbWme ban
ZZZYZZbagme before
QsZaYZabUme cho
WhaaaaabXme chong
VnZbWZbbWme chuyen
WgYYXZcaeme co
iUYeWYabbme con
fbYZWXZZfme di
ZZgYaZZbZme everything
TjeXXXabcme for
SjeYWYYaeme gui
ZZVbaZjaXme how
YZaYZaaagme if
WXZahfZaYme la
fYZaZeaYXme lo
ZZZZZaaagme luck
cVZbYYabgme mua
WfhXYdYZXme my
iWafYZZZWme no
YYYahZaaZme not
ZZZaZgaaZme off
XXecXYZZgme on
cacYXUWfgme out
ZZhaaZZZYme see
aZWgbaZbZme since
cVbcafYZXme so
YYXXbabZime spend
iVaaZZabYme split
UZbebbYcbme the
aWgdaaYbVme this
baYcXXaZhme to
UjYZfcYaVme tra
XgYYWcZZfme up
hWZaZaabXme vay
YgaaYZaaYme w
WdgbZZaaWme what
eTYeecYYZmeal
fXaZYdaaYmeal deal
fXaaZabaYmeal*
fYWVVdgbbmean
ZZXXYZiYemean .
TWYYoYegUmean*
UWZaoYYhVmeant
VXaapaaYWmeant $
XZbbgaZZZmeant to
hWaabfXXXmeat
eUYZbhZZZmeat $
jXYbXcaZVmeat .
iWaaYZbbYmech*
gXaaYZbbYmechanic
hbWcVeYYYmedi*
kVYYXgZaXmedicine
hWZZYfaaXmedicine $
gYaZaaaaXmedicine .
gXaaZZbbYmeds $
eVYYXYZZmmeet*
gWYYXYZZjmeeting
WXZZZZZZmmeeting at
aZYdYYZafmei
gXaabaaaWmeij*
gYaabaaaWmeiji
nXaZTaaZYmem
lYaaTaaZZmem $
iVZZXcaaamembership
hYaaZZaaYmembership $
ebXfeXYZUmen
gXaaZaaaZmen vi
bbYYYZgYbmenu
caYbZcVWgmeo
fXaaYabbYmeo #
cZdVVaYYkmeo .
agaZZaZbXmeo con
ddYYXYYYhmerc*
YgaZZZbbYmerch
fXXXYfYZemess
bcXYXbfbXmess*
fYVWVZWbpmet
jWabYabaWmet $
XZZZZaaZjmet qua
hXZaYaabYmeter $
kVZYZaZZbmetr*
jWZZaZaaXmetro
gYaaYZaaZmetro pass
hXbbXYbbYmi cay
eWZYYZbbfmi goi
iXbaXZaaYmi khong
gXZZeYaaWmi ly
iXaaYZaaXmia $
ZZaZZaaafmia @asking
YZaZZaaafmia has
eXfYcYYZYmias
fWceXaaaXmich*
iXZZXYZYfmicr*
gaZZYZaaYmid
dYYYYYaagmidnight .
iWYYXYZafmien
hXabZaabWmien $
gYaaZaabWmieng dan
UfaaaaZacmieng dat
VZYaXWZgkmigh*
UYYaXWZglmight
VZZaYYaalmight buy
aZZaZYaZgmight get
bXZgYZZacmile
YhXXVYhYdmile*
ViZYYZgZXmileage
XgaaZaaaZmileage claim
caYYWYdZgmiles
XdZZZaYagmiles .
WhaaZaaaYmilestone
WhaaZaaaYmilestone #
gaYabbXXamilk
jSZZcdaaXmilk $
hZaZXZaaYmilk tea
bWZZaYZcgmilk*
gXaaaZaaYmilker
gXaaYaaaXminc*
gXaaYaaaXmince
gXaaYaaaYmince $
WXcYWaWncmind
XYdYXcXlWmind .
jYWXWhXeWmine
iXaaYZabYmine $
gXZZYdaaYmine @asking
YcZdWZZYgminh
aVZYZYYanminh #
XiWUaWZYlminh $
NgcbWhZcbminh .
bTdkaXcbTminh @asking
lUiWaXdbQminh @buying
TUXkeWWehminh @correcting
bZYaYgaZYminh @deleting
hZcedWZZSminh @groceries
fYZaZabbYminh @health and units
YacfaXWYdminh @loans and debts
lWaYXYacYminh @meals and snacks
TYbWfdYZiminh @receiving money
gUZaZfaYZminh @refunds and paybacks
XhZZZZabZminh @selling and takings
ZWXXcaZakminh @weather and sport results
aYZVYcfZfminh @wishing and planning
jXaYXYZbcminh an
RlZYZYbbbminh ban
eYZmZaYZQminh bao
ZZZYZZjZYminh cach
bQdXdXbZkminh chi
ZiZYZabbWminh cho
WXdfcaeXWminh co
TbXWVaabrminh con
XeXhZZaaYminh da
YdYgaaYbXminh du
dZeXfXXYZminh ghi
XhaYZabbWminh gop
gUZYYZaafminh gui
aZZYeYgYXminh khong
ihYYYWYaXminh la
mVjXXYabRminh mua
hWdZZaYbWminh muon
WbeXgZaaXminh nhan
WYgYdXdeXminh nhap
RTZpWZZXlminh no
VgaYgZYbYminh phat
TXaaZZbbkminh se
XXZZYZablminh so
VbWYcaaaiminh thang
kWbfZXZaTminh tieu
XaWWdeZXhminh tra
pUaYZWbbVminh va
kVeeYZYaTminh vay
ZYcXfYgXXminh voi
oWZYYabbTminh vua
aYcfaZXaYminh xem
ZZXZYjZZZminh xoa
fgZZWZaaWmini
ZZUidVXXiminu*
aYUkgVXYdminus
YaZYYYZajminus #
aZXfaaabYminus @giving money
bbYXWZZZjminutes
adYYXZZZiminutes .
XYaYZZbbiminutes for
bgYYXYYYfmiss
daeWfXXXbmiss*
cXYZhYZYcmissed
YefXYYZabmissing
VbYYfecbVmist*
gXaaYaaaYmix
fVbZWZaafml
kWbaWbaaWml $
ebXYVYfZemm
ibaaWaabVmm $
fcjWUUbVdmo
chZaYYaaXmo $
fWXcXYeYdmo .
bXlXYYXZbmo @asking
dfYZXYZabmo @groceries
YZgZaZabXmo @school and books
eXhYaaYbWmo coi
ZfXZYZZbdmo cua
YahaYYaaZmo lai
YZkYZZabWmo so
kcZZXYZZYmoc
hXaaYabaZmoc $
gVZZaaaacmoc chau
YZZZZZZZimode
YZZZZZYZjmode .
fXZadZZaYmodu*
fXZZeZZaYmodule
fUXXcZZahmoi #
tZaZVZaZRmoi $
lYabWYabUmoi @family
ahXYeWdaXmoi @giving money
XaaahYbbXmoi @groceries
VchYfdXaUmoi @receiving money
gVaZYaZadmoi @school and books
baYcXYYahmoi @times and dates
ZkaaWYabWmoi @wages and income
hWbaYabbXmoi ba
bWbaYfbaZmoi bo
afabXYbbYmoi cai
gXbaaZabXmoi chong
TnbaXabbUmoi chuyen
WiZaaZZaZmoi co
gWadYaZaXmoi con
eeZacZYaUmoi dua
SVbcsaZYVmoi dung
fXYadacZWmoi ghi
WhaaZabbXmoi lanh
eaXaXYZfamoi mua
bUVjWXcagmoi ngay
eeaYUYcbZmoi nguoi
UnaaWaabWmoi nhan
XXkYYdYbYmoi nhat
XXZakYZaZmoi phai
bUWaVYbapmoi thang
agZYWYYZfmoi vo
debYUaXYfmom
WjYZYYZZdmom .
WiaaZaaaXmom gave
VjaaZZbaXmom sent
TjYYVgYYfmomo
iVacYYaaYmoms
aadUdWeXdmon
fZYZXZZbdmon $
hWabYZaaZmon bai
aaZYaafaYmon mot
YagXZaabXmon mua
YYZZZaaahmonday #
XYYYccZYimondays
YZZZZZZZimondays .
YedfZZVYYmoney
dqXWUYbaVmoney $
XSbiWcVefmoney .
aVcciZXWcmoney @asking
WiYYXfcYXmoney @refunds and paybacks
YbXhZZaaZmoney @times and dates
WjZZXfcYWmoney back
lWYYYZbbXmoney for
VjhXXYaaXmoney from
XbWXhbYYemoney is
ZYXhaZaaZmoney this
gXZZZZdaYmoney to
ZYXYjZabZmoney was
icZZXYYYamong
WfabZaabYmong #
hXaaYZaaXmonitor $
hXZZYdaaYmons*
fYZZYdZaYmonster
cbagWYbWamont*
caafVZbXamonth
eiWWYYfbWmonth $
dYceVXcYcmonth .
bYXfaaZbZmonth i
aaYgbaYZYmonth looking
dgUhVacYWmonthly
fXZZZdaaYmonthly .
XjZXYbabZmonthly income
XgZYaabbYmonthly pay
YZYiaaYZYmonthly summary
fYYZXdaaZmooring
YPZjdYYZhmore
cWgbcVVcbmore .
YWYYYaablmore @times and dates
ZWYXZaabjmore days
ZaXfaaabYmore on
VXUjbYdZdmore than
dgaWUbWWimorn*
efWWUbXXhmorning
XhZZaZbbWmorning $
dcYYWbXYhmorning .
iTbedXXYamort*
iScddXXYbmortgage
jYaZYZbaXmortgage $
fYYYZaYaemortgage .
gYZaYaaaYmosque
YZUmaZYaamost
aZXhaaXbYmost .
abXfbaYaYmost on
XXSZdadZhmot
iWaacYZaWmot $
iWZYXhaaXmot .
ZYZYWZZdimot @health and units
cVXeVYcagmot @times and dates
aWaaXfYaemot cai
YYZYZaZajmot co
XXaYZZablmot ky
fcXZeXeYUmot lan
WYbZWaabkmot lit
YYbaYaabfmot luong
gYabaaZbWmot nam
YcYgVYXbemot ngay
dRYfXZYbhmot thang
agaZWYZZdmot to
cfaaYZaaXmoul*
hWZcYZaaYmoun*
gXZcZZaaYmountain
iXaaZYaaYmous*
fYaaZZaaYmouse
WfVYpVaXYmove
ZZZZiYaZZmove it
ZZZZhZZZZmove that
dXYYkYYaXmove the
dVZZabXYimove*
cXYabbXYgmoved
hYaZYaaaXmoved $
VXccaYZZjmoved to
gaZYZbYZamovi*
gaXZZcZZamovie
haZaYZbaWmovie .
XgaaZaaaYmowed
hWaZYcaaYmower
gXaaZZaaYmower $
ZiYYVdYYcmr
WjbWcZWWemrs
faZZfZYYXms
hZZXVdaaamu bao
fXfXaXWXgmua
bXWZhVYZhmua #
TZaYcXZZmmua .
dWZaWbaahmua an
ehdYVXYaZmua ao
bUaaXaaaimua banh
iVZYYZaabmua bao
cVZaYcZagmua bia
jWZaYZbbXmua bo
gXZZYXbadmua boi
iYabYYbaXmua bot
hWZYXYaZgmua ca
abhYVVYZimua cai
eYgXZaabWmua cam
jVabYaabWmua cap
cWYaYabbfmua cat
YYabYYZajmua chan
iTaWcaaZbmua cho
bWaZhaZbXmua chung
gVeZYaZaYmua co
jWZaZZaaXmua coc
hTYaWZabgmua con
ZYXfbbbbYmua cuoi
cYZYZZaZgmua da
kXZaaaaaVmua dat
bXYaXgYZdmua dau
ZgabZaaaWmua dep
YYaaZZaafmua dien
jWjYVXXYbmua do
gYZaZZabYmua doi
bXdgYZZbWmua dong
gXabZaabXmua ga
gVYbYZabdmua gao
WZpXYaYbVmua gi
aaYZZbYafmua giay
YhdaYYZbWmua gium
bfXaXcabXmua ho
hUXYYfabamua hoa
XZdafZaaYmua hom
aYYaYeYafmua internet
iWabZabbVmua iphone
YcdZWXZYhmua kem
fXZaZaabYmua keo
eXYaYYaafmua kham
cXaaZXaafmua khoa
ZaXYZaYagmua khong
eiYaWZabUmua lai
YXaaaZaafmua laptop
WgZaYZaabmua ma
VhZgYaZbVmua nay
ZaiYaaYbXmua nhung
aXZaYaabgmua noi
fYZaYhZWXmua nua
bVZaXcZZhmua nuoc
bVeagZWYcmua o
iYaaYYaaYmua pho
gYaaZaYaamua pin
hcYaXabaVmua qua
dWZdXYaafmua quan
jVYaYZYbbmua rau
bXZaaZZbfmua rua
mWaaWabbTmua sale
VXiXbaZZemua sam
hXaaYabaXmua ship
iXaaZZabXmua sim
ifYaUXYXdmua sua
lUabYZbbVmua tang
cXZaXYbahmua taxi
dXaaZXaZgmua thay
hVXaYZaaemua tien
XYYZZaaaimua to
kXZbXZbbVmua tra
hUYaYYabemua trai
fXZaZYabamua trung
fVeZcdZZUmua vang
afZZZaZaamua vay
bWXZXcZakmua ve
fXaaZaaaYmua vit
eWYZXZZZimua vo
fWZaXYbbdmua xang
VWZakXcXemuc
jWaaWZabYmuc #
ZZYXdYXZlmuc $
ZWWgeXeVdmuc .
YZZZjZZaYmuc @giving money
YZZYgeZaXmuc @meals and snacks
YaaZhaYaZmuc @savings and investments
YaZZgZabZmuc an
XZaZYYacimuc ca
WYeXfYgZXmuc cho
XZfZgYZZYmuc choi
YYgYgYYaYmuc giao
YYZZgaZbZmuc huong
XhbaWbabXmuc kho
jWaaXYbbYmuc may
aZXfXagaXmuc nao
ZZZagZZZZmuc thiet
VYZZYaZbkmuc tieu
ZUVpaaTafmuch
bZWeYZYZgmuch .
aXXhbaZbZmuch came
XYSocbXcXmuch did
aaZmbaVaSmuch do
ZZafaaVabmuch does
YaYYWbYbkmuch for
aZYgaaYbYmuch has
XZUfbbYbemuch have
ZZWjbaabVmuch i
YZYaWaZajmuch is
baYfaaYbYmuch money
baXhZaYaYmuch on
ZaYgaaZbYmuch went
fXYWfXXYjmui
iWZaXZaabmui #
adaYabaVemum
gcZZVYaabmum $
ahWcZWXXfmum .
VheaZZabWmum gave
cZZaZfaZYmum paid
XgaaZaaaYmum sent
XfaaZaabYmum transferred
gaZZXdaZXmums
eeXYcVfXXmun
WhaaYZabZmun cua
UceaeXYZcmung #
WdcbecZZUmung $
haXeeXZaSmung cuoi
hVaaZYbbZmung dam
WXaaZaaaimung nam
hVaaZcaaYmung nha
XiaZYYbaYmung qua
YkaaXZabVmung tuoi
fYYYeXYZemuoi
eVaagZaaXmuoi $
bfZbYZabWmuon #
nTXWaXXfcmuon $
XfaZadZaYmuon .
VjabaaZaWmuon ban
XZaZaaYbhmuon de
ZaYbZZiZXmuon ghi
cgaaZZYaWmuon me
QVabYZabqmuon mua
XfgYZZXaXmuon tien
fbaaYZabXmuon xe
YZbWabibWmuon xem
YYZaZaZahmuon xiu
fZZZXeaZXmuon*
faZZXeaZXmuong
gaYbUcYZbmuse*
gaXbVcYZcmuseum
hXaaZZaaZmuseum $
gWXYdXYYhmusi*
gWXYdXYYhmusic
YZZZYZZZjmusic .
WYYZbXfZhmust
jWaZYZaaYmut
SVcZXZfckmuốn
ZhXbWcYYbmy $
gYZZdZYaXmy .
UbZgXdcXamy @asking
fXXbWYdZdmy @bills phone and internet
WgYYXYZahmy @clothes and shoes
YYZZhcZYbmy @correcting
XZgXZaiYXmy @deleting
achWXXZabmy @drinks
cbWaVcadcmy @friends and flatmates
UjZaYbabWmy @games music and films
UhZWacYZgmy @gifts and occasions
ZdehWcbWSmy @giving money
ZWZZYaZajmy @health and units
YcZZXYZZjmy @household things
XUbebWcYhmy @insurance taxes and fees
iXYeZYYaWmy @loans and debts
ZdeaVaYXemy @people and firms that pay
bWXXaZeZhmy @people one pays
ahcdVYVaZmy @receiving money
bXgbWaaVdmy @refunds and paybacks
feWWVZeacmy @rent and housing
fcbcYXYYZmy @savings and investments
YZgdUcYbZmy @times and dates
WgaaZZaaZmy @tools and materials
WieYVXZaemy @transport
SjeaYeaXWmy @wages and income
YgXcXYYaemy @work done for others
XgaaaabbWmy a
eecXXWXXfmy account
XaYYaZcbgmy accountant
gXZZYaeaYmy assistant
ZaYfaaZbYmy average
bcYZYYZYhmy back
XXYZiZafXmy bad
aZYgaaYaZmy balance
YYWhaaYadmy best
VfZZZZaaemy bike
ShcXcXaZemy birthday
XZYZZbZbhmy calendar
iUYZYZabemy car
XiaaXZabYmy cut
dYYYXbZZhmy dad
TjaaaaaaXmy deposit
ZZYYYacafmy email
ZaaaYaZZgmy english
ZabYaYhZYmy entries
ZWaaZZaahmy essay
XWaaZaaahmy exam
WXhcZacYXmy expenses
YYZZaaZaimy feet
XZZZZZaahmy flat
ibYZYYabWmy half
WgaaaaaaXmy hand
XfYZZYdZcmy hands
UkeeXYWZXmy income
YhaZaZabXmy laptop
bWiUWeXeamy last
gYYdZZaaXmy little
hXaYZZabZmy loan
YaZaYZZjYmy mind
fXYYYaabcmy mortgage
ZfXYXYfYemy mum
WhaaaZaaXmy my
ZZaaWZbYimy name
VkadZZaaVmy old
jYYbaXZZYmy own
kVaZbYaaYmy part
ZaZaYZZYimy password
aiVeYYabWmy pay
WlZaVaabYmy paycheck
iVZcZbYYamy pham
eVYZdccZamy phone
YYaaYaZZhmy pin
gWYZWafbamy rent
jVZZZaabXmy room
fZZZcZaaYmy round
NgVadhbZamy salary
ZhXeUaZZbmy savings
haaYZZabWmy share
RjYYZaaaemy shift
acabVbVcemy sister
XfaaaaaaYmy some
YYZhZdbZWmy spending
ZWdgYYYZdmy tax
UjaaZabbYmy tenant
XgaaZZbbXmy the
agZaYZbbXmy ticket
aWfXYbcZdmy tips
XgZaXYaafmy train
ZZhaaZZYYmy transactions
dhZZYZZaXmy turn
XmZZZZZaVmy wage
aVZZZZaajmy wallet
YZXgaZZacmy week
eYZZYfaZYmyki
hWXbVbZebmyse*
hWXbVbZebmyself
fYaaZZaaYmyself to
aUaWecbbdmà
hXabZZbaXmài
ffaZUZZYamái
cVYaeXZZfmã
fYaaYZaaYmía
YYaaaZZbfmù
baXhXYYabmùa
gXaadZZaXmăng
fYZbXbZaamũ
aeWYZaZZgmưa
gbYcWbYaZmướn
fcXWbaZYcmượn
XhYbWZdcWmạ
fWbXdXaZcmạng
lScbYYcZYmất
TUghWaZZgmấy
WcYYcXdXhmật
ZYYbaZZagmắc
fVYYcXYahmắt
egaZWYYbZmặt
fWZdZdZYXmẻ
kYaZVaaaZmềm
WYYZYZZdkmệt
XWZaeZaafmốt
caXdUYaahmỗi
gWaaYaabamộc
ZYVZbacafmột
aYiXWXcZdmở
hYZaYZbaYmỡ
SVcbjYcWemục
fYZbdXZZZmụn
VhbbbaZaWmủ
XWZeWZeZhmức
jdbXbWYXYn
haZaXaaaXn #
gYaaYZaaYn @drinks
fXaaYZaaan @groceries
hWaaYZbbYn @meals and snacks
jWaaXZaaXn a
jXZYeYaZVna $
XYYecXYlWnah
ZZYeYZYhYnah .
aaaaYZafZnah dont
faYfWbZaVnail
gaXYfYaaWnail*
gaXXfYaaWnails
hYaaXZabYnails $
aachUWYXhnam
daVeVWWWonam #
liYWXYaaUnam $
XddcUcYYcnam @giving money
dhYYYaZaXnam @loans and debts
XgZaaabbXnam @medicine and doctors
WgaaZaaaYnam @refunds and paybacks
hWdXZZaaanam @wishing and planning
ZiZYZZbbWnam cho
ZWaYaaabhnam co
YWabaaZafnam duoc
VhaaZaabXnam gui
aYXfaaabZnam hoc
XWZZYZaalnam moi
XWZdaaZbgnam mua
fWaZaaaaZnam muon
UVglYXXabnam nay
VZggaZYaYnam ngoai
XZYcaaZahnam ni
VXYYaYbbmnam roi
XYebYaYZfnam toi
WheeWXZZZnam tra
jVZaZaabWnam vay
iVZcYabbWnam vien
cXXXZcaXjname
WYXYedYZgname .
XfaaZaaaYnan slipped
WgeZYZZaXnana
ecWXUZcXinang
YUZZYZfZjnang #
ieaZYYaaTnang $
gYaaXaaaZnanh
fYaaXaaaZnanh $
jXabYYabXnann*
jXabYYabXnanny
lUabYYabYnanny salary
RPmiTXjYenao
TTddXVmXgnao .
aZhYaZZaYnao ay
ZahXaaZaYnao chua
YYhZXYWfdnao co
ZYXfYYeZcnao cung
ZZZYYalZXnao de
YbiYaZZaYnao di
ZZjYaZabWnao dong
aahZYeXYYnao ghi
ZZdgYZWYdnao minh
bbfZZaXaYnao ten
aZgYaaZaYnao thang
aYgXYZhZWnao the
ZYZeYZYZgnao tra
XYkYZaYaZnao tren
YZhWYZhaXnao vay
aaXfaaYaYnao xai
nVdeTbYWYnap
mVaaYaaaVnap #
jWaaXZaaYnap $
dUZgXdYYdnap game
fXaaaabaYnap lien
iXZaZYabYnap the
gXbaXaaaYnap them
hYaaYZaaYnappies $
jXZaYZaaZnasi
hYZaYZaaZnasi lemak
akbaXWVYenau
VidZXYbbYnau @meals and snacks
WgZeYZaaYnau co
ZfZZYYaabnau com
ZaZabYagYnaw
UjVXcZXZinay #
jkSQXYbadnay $
YWjhWeUYYnay .
aZYaYVddenay @asking
ZZbYZZbZfnay @family
ZcgeVXdZUnay @giving money
ZYhVYfcZWnay @groceries
eYagXaaZXnay @meals and snacks
YYWaYYeahnay @times and dates
XhYeZZaaXnay @wages and income
YYaZaaaahnay @weather and sport results
WXYaYYeajnay @wishing and planning
ZgYaaaZbYnay @work done for others
ZaVcaaaaenay am
jdWfTYZZZnay an
SgeeXZWZdnay ban
ZaWbZaYahnay bao
YZZYXfZbenay bi
cgYcXYbbVnay ca
XYaZZZaZjnay chac
TdWgXZbagnay chay
TTcdgYXaknay chi
ViZZZaabYnay chia
WZgWfYYZdnay chua
VWhhbXdWXnay co
ZaWiZaYaanay con
YYYiZaZbZnay cong
YeYgZaZaWnay dc
bWbdYWZhanay di
dXYbYZaZfnay do
YZYaaZabgnay dong
WXhWdfeXVnay ghi
ZZdYYeWgXnay gio
YZbeYYZfYnay giup
YaXjaaabWnay het
TXZYabbalnay hop
eaXWYYdYhnay khong
WkXeZbZbSnay kiem
fdcdeWXZSnay la
WZWfZebYbnay lam
YXXlaaabXnay loi
YZWdZYgbanay may
haedXYZaTnay minh
VfYaiZbbVnay moi
cVcXXdZafnay mua
UjYeXeZbUnay nhan
baXfZhXWYnay nhap
gYWbYYZadnay nhieu
dWZYgZeZVnay noi
hXaYZabbXnay phi
ZXZcZYdZfnay ra
YYYYdaYahnay sang
ZZWhaaYbanay so
XYZffabbWnay tang
aZgbaaWbXnay the
UfVcfYYaenay thu
YgXeYaabWnay tien
lTgfWYbbPnay tieu
cYXkXZZbXnay ton
XeYgZaaaWnay tong
oRXYbYabZnay tra
fXXhYZZbXnay tru
hWaaZabbWnay ve
XYbmZZaaUnay xai
XYZZgaaaYnd .
iVabYZbbXnd hand
WgaaZaabXnd place
XdXXWdcXine
WdYYYXdYkne .
bXZaYZaZhnear*
aXZaZZaZhnearly
VXZdnXfYTnece*
VYaelWfXUnecessities
XZcXjYeZWnecessities .
YaZZhZbaXnecessity
hYaaYZaaZneck
gXaaZZaaZneck*
gXaaZZaaZnecklace
YUYXZagedneed
UYaaXZZamneed #
WZYYZaaalneed $
ZbZZaajXWneed help
jZXZXbWbbneed*
ldYYZVYdUneeded
fYaaYaaaYneeded the
fVZcYZZZdneedles
gXaaZZaaYneedles $
VYZZYfYZjneeds
agYaWbYZbneig*
WfaaaaaaXneighbour gave
XgaaaYabZneighbour returned
WfaaaaaaYneighbour sent
ZhZZYaZZaneighbours
hZZYgdYYTnem
iXaaYZaaZnem $
ZRWWiiYXgnen
aWaakXabVnen $
XYaaaYaahnen @asking
YZabYgbZYnen @deleting
VcZZVfeYenen @refunds and paybacks
XXaaZgbbZnen bo
VaabXYabjnen khong
YaZbXXWbknen mua
XXabgZbbYnen thanh
YfaaXcaaYnen tra
YYabYibaYnen xoa
hXabXZbbXnep
gYZaZaaaXneph*
fWaaabaaYnephews
deZgbdWXRnet
YZYhZaaaZnet for
hXaaZZaaYnetflix $
gXZaYaZYfnetflix .
TVYaYZdbnneu
VYYZZaVcnneu chi
XaaUaaZbineu mua
baUVUiVmaneve*
caVWUkVhanever
gYaaaYbZXnever again
cYaaZfaYZnever came
YZZZZXYmXnever mind
jYZXYYbXcnew
gXaaZaaaYnew $
kVabYZabXnew @clothes and shoes
gYaaYZaaZnew @giving money
lVaaWYZaanew @household things
gYaaYZabZnew @medicine and doctors
VgZZYZaadnew @people and firms that pay
XjZaXZZbZnew @receiving money
gYaaYZaaZnew @refunds and paybacks
hUZYXZZbenew @rent and housing
XaebYYXZgnew @times and dates
WhZZdYZbYnew @wages and income
gYaaYZaaZnew expense
hWaaYabbYnew flat
fYaaYZabZnew glasses
WjZaXZZbZnew income
iVaaXcaaYnew one
hXaaZZabYnew ones
fXdZbaXYZnew phone
gaaaYZaaYnews*
gaaaYZaaXnewspaper
YXYTXYcfnnext
ZjZaYZaaWnext door
VXYXcaablnext month
aTWYYdablnext week
YZZYZabagnext year
gfZaWXeZUnga
jWYZXYZafngam
hXZZeYZZXngan $
ViZaZaabXngan @giving money
cfcYUWeYbngan hang
ZZZXaaZbgngan mot
UVWfYYgZkngan sach
fWYYaYZYingan*
gWZYYZZZingang
VYdZhbaVbngay
WXeYegUYdngay #
chdTabaZUngay $
YcTcidZUbngay .
ZXXYfZfbYngay ban
ZaWWZaabjngay bao
VhZZYabbbngay cong
gVYcbYabXngay cua
ZfZYXZgZYngay duoc
YXeWhdYaXngay hom
gYebWZZbYngay le
ZZYbYZZZingay mai
XYYaiabbXngay mua
VecYddaaVngay mung
YXhdXXaYdngay nao
YUaYXaaaongay nua
UVkkTYYYengay qua
ZZYiaaXbYngay thuong
cVcUfdXZdnghe
XWbWecXcfnghe .
gXZbYabbXnghe cho
hWaaYaabYnghe littmann
ZYWZeeeUcnghe*
TbZWgfeWbnghen
TbaWhefWYnghen .
gYXdWXYZhngheo
dZUXVgUggnghi
gYbaYZbaXnghi $
bhVXbajYUnghi*
dcXYWZiaXnghia
agZYXeZaXnghiem
gWaaZZaaanghiem mau
bhZXcYYZanghiep
jZaZYZZaXnghiep $
gaXcVYYZgngo
acecUaVZengoa*
bcfcVbWYbngoai
gUZaZZaadngoai #
XahcaZZaWngoai .
aiZZZZabVngoai cho
iWZaZfaYXngoai con
YgZZZZaaYngoai dui
YhYdaaYaWngoai duoc
ZWYaZcbagngoai mua
WcXfaZaaangoai tra
WcYYXZYZmngoan
jYYYWYZaengoi
bZVkUWXXlngon
dXZYYZZZjngon .
ZaYhaaaaWngon @asking
aaYgaaZaWngon bao
YZaZXaZZingon ngu
fWYaYbYZfngot
dVZZdcZYcngot $
ebZZUXWVongu
ZgbaYabbVngu #
WYcaYZZZjngu .
XVZZZbYblngu duoc
WYaZYZaZkngu ngon
hXaaZabaWngu nha
hXaaZZabXngua dai
YZYZYYYoYngun*
YYYYYZYnYngung
bdXVfabZanguo*
TaXZlWYZfnguoc
VWabmZZaYnguoc .
gabaXaabVnguoi #
gbabfYZbQnguoi $
iZYZYWXddnguoi .
WgaaZaabYnguoi duoc
gXabXaabXnguoi lon
UnYcbYZbVnguoi mua
hXaaYZabYnguoi ngheo
adWYUfcYdnguoi ta
XiZbYZbbXnguoi thue
YaaagaaaWnguoi x
afYYXYYahnguoi yeu
fdZZZaZaXnguyen $
VaYZhYZadngược
fVZZZaZZengọt
aaXgaaZbYngốn
hWZYYaabbngồi
gVZYZZYZhngủ
WgZcWYaadnha #
jaZWYWaYenha $
ZYVZeeUiYnha .
XgaaYdaZYnha bac
jdbaTaaaUnha ban
YhaaYaabVnha cho
WfaaXeaaXnha chu
XafgZYZZXnha chua
SgbYcYXYhnha co
VfaafZZaWnha con
XgaaYaaaYnha dua
eWYZXYYgenha em
WgaaYdbaYnha gai
VhaaYabaZnha khach
ZfaaXZbaYnha khoa
daaaiYZYWnha khong
aZYcXYaagnha minh
gWZaYebZXnha mua
eeabYZbaVnha nghi
fXZbYZZgYnha noi
WgZZYYaadnha nuoc
ZYaaZZaZgnha qua
VbZYUYaaqnha so
iXYVbbaaanha thang
XYaahaaaXnha thanh
VjZaYaabYnha thu
bZZgYcaYXnha toi
TjXeWeaaXnha tra
gYdZZYbaYnha tre
hcaYYaaaWnha tro
fXaaZZdaYnha voi
ZXVXVZdWsnhac
XZaaZYaahnhac #
gXaaZaabYnhac $
XYYZaaabhnhac anh
YZZZaaaafnhac dong
TUZaYZabonhac minh
ZaZYZaaagnhac ngay
ZaYZZZZZjnhac nho
WYZaZaabinhac nop
YaaaZZaagnhac t
XaaZZaZahnhac toi
XYYYaaaainhac tui
RUWXnfbhVnham
ZZablYZXXnham $
caZZlbWUXnham .
abZZiYZYYnham ngay
YZaakYaXYnham roi
XYaafhYXYnham so
bbaZXYgYanham thi
WYbbjZaYYnham vo
aabaYhYWanham xoa
ShXWeXZZlnhan $
VhXZXdaadnhan .
UiZaaabbYnhan coc
iUbaXbabYnhan cong
TlaaXabaYnhan cua
kSaZeZaaXnhan cuoi
YZZaZhZbYnhan doi
TgebXYXZfnhan duoc
oTYaYYaZanhan hang
WgZZYdaZZnhan lai
QqXfcYaaSnhan luong
oRaZZZaaXnhan phong
VjaZYabbXnhan roi
gUZYgaabVnhan tho
VkiXXZYaXnhan tien
mRYZXceaWnhan vien
fYVZaafXZnhan*
hYZZYcaaYnhang
fYaaaZabYnhang tram
daWabWfYbnhanh
YccZZcgcQnhap
hSdgUhYaUnhap #
bndXSfUZXnhap $
UUaYdcciYnhap .
ZXZagbaaZnhap ao
mXZZXWWZenhap giup
gSefbXbYWnhap hang
hXZaYaabYnhap hoc
UmWYWdabZnhap hom
bZYYaYhaZnhap khoan
ZXdXZcfZYnhap luong
YZaaZjXbXnhap nham
aaXZaZgbZnhap nhieu
YYcZZZhYZnhap o
XYYZddhYYnhap sai
YegbbWXaXnhap thang
VnZZUZabbnhap them
TnYYgXWZZnhap thu
ZZeXZZhZWnhap tien
WceUdccZZnhap tu
ZacieYWWXnhat
aeZZWZYbfnhat #
bYbjXaaXXnhat .
aXdZfaZZYnhat co
VpaYXaZbWnhat duoc
gXcjUZUaXnhat la
ZYYZYZabinhat minh
VheaXZbaXnhat nha
mYaaTaaZZnhat phan
YWbiWYZZfnhat thang
WYaaiaaaYnhat tien
iXaYYZbbYnhat tieu
ZbXhZaYaZnhat vao
cWXaYgdVdnhau
VZYYaYbblnhau #
kZZYWWZYdnhau $
cUYYgeeZWnhau .
YdZXZZgbZnhau cho
hWgYaZZaXnhau voi
eXZYWYZahnhay
bUTUhcZjbnhe
cSUUgcaicnhe .
UXaahdbaXnhen
YbkcYXaXWnhi
egYZXZaaWnhi $
TUlfXXdZcnhi .
ZYhZaZZaZnhi xem
XTamXYaaenhie*
YZZZZeYZfnhien
jWaYYYZabnhiet
iYbZZZaaXnhiet $
UUamXZbadnhieu
UVVnYaZbfnhieu .
ZZZgaaabXnhieu a
aaXiabYbWnhieu hon
bbcWZXiaWnhieu khoan
aaUmZaWbXnhieu nhat
ZaZfZaaaYnhieu r
YZUjaZabanhieu roi
WWdjXZWaenhieu tien
ZZXgababYnhieu trong
YZYgaaZbYnhieu tu
YZgeZZXaYnhieu vay
XVXcfgXWgnhin
aXZZXdZZhnhin .
XWVpYYZZdnhiu
XXXnXYZZenhiu .
UVajYaZbenhiêu
bXVhYYdYbnhiều
gXbaZZaaXnhiệt
jUabYabbXnho #
hZYZfXaZVnho $
XWgYfcXYcnho .
gYaaYaabXnho mat
dbXZXYZbfnho mua
YYZZZZaYinho nha
hWZaZcaaXnho rang
faZaZZbaXnho trong
YebcbVbWcnhom
WXXgXYeYgnhom .
gWaYXfaaXnhon
gZaaZZXdYnhot
hXYZaeZYYnhot $
ffZaXXbZXnhot .
YaUVabeWlnhu
gYaZZaZbWnhu moi
ZaYZaahaYnhu the
mUaZeXaaVnhua
fWabfXaaXnhua #
hXabXZaaYnhua $
SgWcccZZcnhua*
TgWbccZZcnhuan
UhZbddZZUnhuan but
ZYYYYfYYinhuc
bVlWYZeYYnhun*
bVlWYZeXZnhung
nVWaWYYaenhung $
YYgabZbaXnhung @asking
YZgaYdXZZnhung @deleting
XdgZYZZaZnhung @giving money
aZfYaZaaZnhung ai
YZgZZZZbZnhung chi
WYkWYdeaVnhung gi
ZZgYaaZbZnhung hom
YZjXYdXaZnhung khoan
YYkYaZYaYnhung lan
ZahZZaYbYnhung mon
cheZWYZZWnhuo*
fdfYXYZZWnhuom
VhabYZbbYnhuong
VeYbbbaabnhuận
hWXXbdZZbnhân
fVXYfbXfXnhé
XkZZYcZaWnhì
ZZYeZZYZfnhìu
aXYXZacYinhư
fcaaYZabWnhạc
YddmYZVZVnhất
VVYYmdbeTnhầm
kZZaXZaaWnhẫn
ZdaaabdaVnhập
fZacbbXXZnhậu
TUXYZbeZpnhắc
XkaZYaZbWnhặt
WXicZYbaanhỉ
XWeXcXYYknhớ
gZaYYZYcZnhớt
eXiWYYeaVnhững
hWaacYaaXnhựa
ZbddYbbVani
bgXdYZabXni $
aZWgaaabYni @giving money
YeXfZadaVni @receiving money
XfYZYYYYknice
YZZZZZZZinice .
ZZZaZZZZinice one
gXaaaaaaXniem
fYYdYaaaYnien*
fXYdYaaaZnieng
gXZaYaabZnieng rang
eXgZXYaaYnieu
eeaYbZVXcnigh*
feZZaZVXdnight
ffWYVXbbcnight $
dfXbSZYZhnight .
fZaaZZaaYnight prize
WgaaZabbYnight shift
deXZeZaaUnights $
XXaZZaaajnil
XXaZZZaajnil .
hXaaYZbbYnit
jYaaXZaZYnitr*
XYZdVYbffno
cggVWbYVcno #
YmZVgYXUbno $
WfUUXcZjeno .
WgaZbdZYXno @giving money
eVZXaaaafno anh
fVXhZZZaano ba
dXaYaYaZfno ban
mVaYXYZXdno binh
bXZXYXafgno bo
cWaXZabagno chau
giZZXaZaTno cho
gXYZZZfaXno co
XiaYYZgYWno cu
YaaaYYZlXno dont
XjaZcZaZWno dua
XhaZYaeaVno duoc
eUZgZaZZano em
WYZaXgYiYno ghi
iVZaaaaaYno hung
XZaagaaYZno it
gZYZYYfZYno k
ZaaaYYZiXno leave
gYZacYaZXno lop
WRaZWacbpno luong
WXagXaaZeno ma
RPXoXZbYono minh
lUZZaaaaXno nam
abaZZYZiXno need
iYZZYaaaXno ngan
XYZYaXXkeno no
fZaaYZaaYno quan
XgZaXfaZXno show
ZaaaZZZjXno stop
YaaaXZZgbno thanks
ZUcWgZXdeno the
cbYYfdZYVno tra
bVYeYaZYgno tuan
adYaXZYYhnobo*
ZdYaYaYYgnobody
bfYYiYYYWnoi #
fYYXYXdXgnoi $
UXXWWbegjnoi .
YYaaiZdYXnoi @correcting
gXaabaaaVnoi ap
YaaaZagaXnoi bang
gZaaZaZaXnoi chien
SmaacZcaUnoi cho
aaZbXZYiYnoi choi
WiaaYYbbYnoi dien
VWbaZbaainoi hoi
WgaaZaaaYnoi li
WdZagZaaXnoi mi
WWabYabbhnoi mua
WZbeYZZZgnoi no
iXaaWYaZbnoi that
dWZhZZZaYnoi tien
YXaZZaaagnoi toi
VgaZYaaacnoi tra
edXXVXXegnon
hWbaZZbaXnon $
dfWdVXWYhnong
WWaZaZaamnong #
XhaaZabaXnong $
faXaabYZanood*
gaXZZbYZanoodles
hWaaXdaaYnoodles $
WhYYZZaadnoon
WgYYZZaadnoon .
jXcWaWYZenop
hWZZYabbZnop lai
iVZadZaaWnop phat
iTZZXZabdnop tien
YaZZZaaafnop to
WXZZddYjWnope
baZfZaYbYnorm*
baYfZZYbYnormal
iYZaZZaZYnose
VYXSkZajZnot
TZZZoZaYZnot #
QdaaoYaXZnot $
cWdWXWgfZnot .
ZaaagZZZYnot dollars
ZZaagaZZYnot euros
ZaZaXZYkXnot now
ZaaafaZaYnot play
ZYbbfYabYnot salary
ZaaZYZagZnot save
YaZafZaaYnot shopping
aaabXYZgYnot that
ZaZYcZYfZnot this
XZZakYbZXnot today
baYZaZYgYnot what
aaZZZZagYnot yet
jXZXhXZXYnote
lXZaWZbaWnote $
mVYacXZZYnote lai
gZZZYZeaXnote*
bZdWVZWienoth*
bYdWUZWidnothing
aYbXWbXhenothing .
cYYZWYZYnnoti*
YZZZYZZYlnotifications
YZaZZZZZinotifications .
fagadXXXVnove*
aehbXYYYXnovember
cZYYgaaaYnovembers
bXYWbWZienow
YZZaZaaZfnow #
YZZVXabienow .
WZaaWbaainow crazy
YYaagaacXnow i
gXZYYZYZhnow on
hYZYfYaZWnow so
gXaaWbbbZnow was
ZfZaYZbbYnowaks
fXZaXagZWntn
hbYYWZZZdnu
agZaZaZaYnu $
bWSVbfWkenua
uUbZVYbYUnua $
XSVZUeZlinua .
eWXZeXdfVnua @asking
ZaaaYhZZXnua @deleting
ZaaaZXZiXnua @feelings and greetings
WXXYYabblnua @gifts and occasions
cUYXcdXcenua @giving money
YkXdYYaaWnua @times and dates
YVZXWfZdinua @wages and income
YaZaXgZeXnua bo
aaaaaaZfWnua cam
kWbaXaaaWnua can
WXXcZZaaknua cuoi
YdYeYXWjXnua dau
jXbaYZbZXnua ky
YZaZXabahnua la
aUaYYaaaknua lanh
YWZYXbaaknua tet
ZjYaYYbaXnua thang
XYbagZbaYnua thanh
WjaaYYbbXnua tien
YaaaZjZWYnua xoa
ZZYZZaabgnudg*
YZYZZaabgnudge
YYYaZbabfnudge me
bVTdaaWdhnumb*
eWXVVcXejnumber
gYYXXcYXhnumber #
YZaaZaaafnumber @asking
VZWhgYZZanumbers
YZYfdZaaYnumbers .
ffaZWaabVnuoc #
gbWaYdZZanuoc $
ThZaYZaaenuoc cho
XhaZYZZabnuoc ho
iXaaYZbaXnuoc hoa
gXaaYZaaanuoc leo
XZZYYYagfnuoc lon
iXaaYZbaXnuoc mam
kWaaXZbaXnuoc mia
gYabYaaaYnuoc moi
YaZgZZabYnuoc phong
hWaaYZaaYnuoc suoi
jVZYZabbYnuoc thang
bdbjVWWYbnuoi
VgYeYZYabnuoi con
iaZYWWZZenuon*
iaZYWXZZenuong
iXaaYZaaYnuong $
XfZaZabbYnurse
gadYWYZZbnursery
gXZaZabaZnursery $
gWYYXXXffnut
dXZZYZaZhnuts
fYaaYaaaYnuts $
cbYgYYYZcnuôi
ZZZaZXYlZnvm
ZaZaZYZhZnvm .
XiaZYYZZcny
WUgeVaeZdnào
gXaaZaaaXnâng
UWfXjfXbWnãy
WcZYZYdZgnè
caVVYcfeZnó
ZYdfUZYYhnăm
iYbdWaZYXnạp
afbaXYaZanấu
WgZaaZabYnậu
gWZZcZaaZnằm
VXaaYadahnặng
gXaaZZaaXnệm
ehZZVYZYbnốt
YYbhZWaWfnợ
gWaaZbaaXnụ
bfZceXZZUnửa
cTVYYcYhgnữa
ebaTZWgabo
lSXZhcWWbo $
gVZZWYYYko .
XYaagZYfYo @correcting
fdYZXZfYWo @health and units
cggZWYYaWo @meals and snacks
aifYcYXZTo @places
WXiYUYXamo @shops and brands
ecbaVZaaYo ban
dgaaWYaaXo banh
jWbYXZfZWo cho
adYYYZZafo cong
XYbWWarWZo dau
gXaaZZaaZo khoa
VjbaYaZaXo my
gaaaXZZYco nha
jYZaaZabUo sieu
UUZbWZabqo tiem
jWabWaabYo to
iXabXZaaYo tram
aZdXcXYYgoak
gdYYaYYZaoc
geZZXZaaWoc $
bbgedWVXXocto*
cbgedWVXXoctober
gWVZbaWYjof #
ZhYbUXXZiof $
lVaaYYaaXof @alcohol and going out
iWaaYZbaYof @clothes and shoes
lVcYaXdaVof @family
XXYdZaaahof @health and units
YWdbdfUcYof @times and dates
edYYUWfZcof a
ZZYhaZZaZof all
eVgbabXVbof it
hWbkWWVZZof my
fXaaZaaaYof rice
YWaaZaaahof sleep
lWZZaYdaVof us
caSYcjWaaoff
kbZYXYabWoff $
XXWbbkWacoff .
XfaZZdaaYoff @family
hXaaZZbaXoff @selling and takings
YZaaYhaZZoff it
fdYdcWZZVoff me
dYaZXXagYoff on
ZfUZedcWZoff the
YYaaZgaaZoff there
abXXbWYYmoffe*
XWYZfZaagoffer
YWbaYZaYkoffered
YWaaZZaajoffered me
gXaaZaaaXoffering $
agaXYbYYboffi*
agbXXbYYaoffice
hVaaZZaaYoffice chair
fYYZYafaXoffl*
eYYZYagaXoffline
WWYYgZYjboh
ZZZaeYZgYoh @correcting
aXZUZbcfeoi
cVWZbaUhgoi .
nVZaTbZZcoil
nXabUYaaWoil $
iXUaVWcdeok
WYYgYZXXmok .
XaZaZaWbiok for
iYZZYceZTok so
cZZZZZZZgokay
YZaaZZZYioke
XlVZZbYYdold
YYZYYaZbkold .
VkaaZZabXold @clothes and shoes
ViaaYdaaXold @electronics
ZgaaZZaZXold @friends and flatmates
WiZaXYaaaold @household things
WiaaaZabXold clothes
gVZadbZaXold one
hXZaYZabZold ones
VhaaYdaaXold phone
YYgYYbfYXolde*
ZZeZZYgZYolder
ZYfZZcaZZoldest
hXaaXZabYoliv*
gdaZYdXXYom
dfaZYXbaXom $
gXZeYZabYom tu
adcZVWVffon .
ZZaiZZcZWon @asking
dSYcfYaZdon @buying
fXYZZZZaeon @clothes and shoes
aZaZYaagYon @correcting
YYZZZaZaion @health and units
gWYdZZZabon @household things
aZYZZaZbgon @insurance taxes and fees
cVVjYYYZfon @meals and snacks
XfZcZaaaYon @people and firms that pay
aXXhYZZadon @rent and housing
fWYcYZaacon @school and books
ZbZbcWZYgon @selling and takings
YYYcZZZagon @transport
egWcUXYbdon a
bhZZYaaaWon call
YYZaYZbZhon con
ZZaZZZZhYon dont
fZZZaaaaXon electricity
YYaaYaZagon em
dZWgaaYaXon food
ZfZaZZaaYon gumtree
bYaXZZaagon lunch
gWZaYabbYon march
hfaYUXZaaon monday
XYaaZaaYion nha
YYZZZaZZion page
eYXhZZYaXon rent
dTZZdYaafon sale
cXZZbXahXon that
ZagXadYaXon there
WgYZcZaZaon thursday
bgZZZZabXon top
WXhXgYYacon tuesday
acYYZZfaZonce
WeWXbcgYaonce .
aWXThiabXone
ZgaaYZaaZone #
fbXYbcXYZone $
ZZcWbiVcZone .
YWcXifbZUone @asking
YfaaYgYXYone @deleting
XYZZXbZZlone @drinks
aWeZgYZaYone @family
ZfaaZZaaXone @household things
gXYaYYebZone @receiving money
badcVZXYfone @times and dates
gWZaaZaaaone at
ZZgXZZeaYone by
XYZZXZaZlone coffee
acYYYYaahone day
aaaaZfZYZone delete
XYYaheaZXone from
YYYafdaZYone in
aXZagYabYone kid
bWXZciYZaone of
ZYZaXfadZone off
XYXZkZadXone was
ZZZZgZabYone zero
eYlVZhYVSones
jXaZYZabYones $
ZdkYXaYZXones .
dYgXYcYaYones @asking
ZZfYaZZbZones from
eZYZhXaaVong $
jXYYYZaabong ban
YgaaYabaXong cho
WgaaZZbbYong chu
gWeZYZabXong dong
iZbaXYaZYong heo
jWaaYZaaXong hut
fVaaeZaaXong nghe
jcfZSYZaWong nuoc
YcYgXZZacong thau
fbZZXZaabonio*
fgbcVWcYVonli*
fgbcVWcYVonline
naZZYZZaTonline $
YYfXgZZUeonly
YVXYfZabionly #
deVXcWdYconly $
dZjbdWWYVonly .
XgXcVdYabonly @asking
XUaWhZbZhonly @giving money
YXZZgZebYonly @receiving money
YXYagZYZfonly @refunds and paybacks
YYiXYZaZdonly @times and dates
YgZZXdabXonly had
WaZafZcaYonly one
XXWYZbaclonly spend
cXfYZZdZXonly the
WVZYmgYeToops
YYaaiZaYYoops $
hYaaYZaZZoops .
WZbagZbaYoops a
hdYZWYYZcop
gXaaZZaaZop lung
defWVWXXgopen
gaYZaZaZZoper*
gXZaaaaaYopera
UVdhZWjVbor
aaZcZZfZXor @asking
YYfeXYhXXor @correcting
abZZaafaXor do
aaXfaaZaYor down
YZgYXZiYXor not
fbdZUaWXeorde*
cYbaVbYXhorder
eXXYZZaahorder #
faZaYZbaXorder $
ieYaXZabUordered
hXZaZabbYorganist
fdVbccYZVot
bZTYdaceZothe*
aYUZebbeZother
fWZaeZaaYother half
kXZaYZaZYouch
jXZaYZaaYouch .
gbacTXXZfour
kUaaWbbbYour half
ZYZYYlVdZout
WeXYdYZZgout #
fhWYdZZYVout $
YWShbhVdcout .
fVeYcbbYWout @asking
ZYZaZgaaZout @feelings and greetings
lTZaZYbbYout @games music and films
fWdcWXZZcout @times and dates
iWaaZYabYout and
jUaaZYbbYout concert
WfZZZcaaZout my
cYaWTZZggout of
hVZaaZabaout show
UcXYVpaeWout the
jUYZYYbbcout today
XceYWhaZWout with
aeYXWYYZkouts*
beYYWYZZhoutside
XYZaXaaZkoutside .
YZgeTaUceover
ZXebYYZYgover #
aUggXXYXfover $
abYgbbYZXover @wishing and planning
abYfbaYZYover budget
biaiUVZXYover*
WiaaZZbaYovercharged
fXaaaaaaZoverdraft
cfaZZZaZXoverpaid
UiXfYZZabovertime
WjaZZaaaYovertime $
YfZZZaaaZovertime pay
XZdhZZbZXoverview
ZZdfZZYaYoverview of
XUWlXaUYnowe
gXZYZaabZowe her
iXZZaaabWowe him
XXZiZcWZcowe me
TVZhaaXaiowe my
keWXbVcaUowed
hYXYeaZaXowed $
jZXZXXebYowed .
TnaaaXbbXowed me
gVaaaZaaZowed my
RUXgWYeZoowes
RSYgYZeZnowes me
hXWaXcdXbown
aZaYXYXgeox
fXaaZaaaYoyster
fWaaYaaaboz
ecWXaXYYhp
agYZVZZadp #
hVZZXZaafp $
fXZZZYYYhpa
jVeYcYZaVpack
jWabXZbaXpack $
ieXXbYZZWpack*
kVZaYaaaZpackage
jVZaYaaaapackage $
fZZaXaaaapacks
jWZZcYaaXpad
gXZZdZaaYpad thai
gYaaYZaaYpads $
WWiYXZcYgpage
YYZZZaZaipage #
bdXZWZZahpage*
adXZWZZahpages
YYZaZaaagpages on
YXaaaaaagpages this
YXZaZaaafpages today
ffbWYcZYXpaid
geUYZXabbpaid $
becXUgcbUpaid .
gWaaZaaaZpaid a
gXZaZZaaZpaid anna
YjdVUbaaapaid for
WgZadYaaYpaid her
ViabaZaaXpaid his
gYZaZZaaZpaid huy
abfXXbZaapaid in
iXYZZaabZpaid linh
RihXcabZUpaid me
mVaaYZbbVpaid my
iWZbZYabZpaid off
SjdZXdaZYpaid out
gXZaZaaaYpaid priya
iWZZZaabYpaid sam
XhaaXabbYpaid their
hWaaZZaaZpaid tom
WiaaYabaYpaid up
aYZaYZbZgpaid yet
fYZZYYYZgpain
hZaYbdXXYpain*
iVaXddYYYpaint
jVZaXdaaYpaint $
XgaaZaabYpainted
WfaaZaaaYpainting $
geZYZcYZVpair
fXaaZaaaZpair $
gXaaZZaaYpair of
gWaaZaaaYpairs $
gVcYcdYYZpan
iWaaYZaaYpanc*
hfYZXYZaXpane*
bfZZYZaaYpanel
gaZZZZaaYpanels
hXaaYZabYpant*
hXaaYYabZpants
gcbWcZXYapape*
hZYZcYZaYpaper $
WhaaXaaaZpaper @weather and sport results
WiaaXaaaZpaper round
gaZaYZaaYpapers
gYaaZZaaYpara*
gYaaZZaaZparacetamol
gYaaZZaaYparacetamol $
cZWYaeYYgparc*
ZfZabZaaXparcel to
bWZaYZaagparcels
bdeZaZaaVparents .
fgYYXYaaXpark
fZbadeWWUpark*
fabadeXWUparking
fWZZdZaaXparking #
hYXZXfZZZparking .
hWaaZabbYparking at
gXaZYabbYparking cost
gWZaYabbYparking on
WhaaYZbaaparking space
bXZZgYbbYparking was
fhXYcaYZUpart
ieZZWYaaXpart $
VkZaYaabYpart time
gYZZYaaaYparts $
gbYZbYaaWparty $
VWZeYaZbkparty .
YYaaXcZagparty is
hfVXefXZSpass
pTZYbYaaWpass $
WjaaYZaaZpass lai
aabVZWeWjpass*
bbYZWYZahpassed
iXaaZaaaXpassed $
YXZaZaabgpassed my
aZXXeahZXpassive
dUeZbbXZcpassport
gXZaZaabXpassport $
YZZaYZYYkpassword
ZaZaYZZYipassword .
XYaaYaabgpassword @asking
XZaaYaZagpassword is
ZWhYXYZafpast
gbZZWZdaXpast*
jVaaXZbbYpate
ZYZZZZZefpatient
bgYeXcYZXpatr*
ViYeZcZaYpatreon
WhaZaZaaZpatreon $
dfZZYZaaXpatt*
cfYZYZaaYpay #
XhiUZWZYcpay $
WlYYYabbWpay came
WhXYYZbbepay day
fYagYZYaWpay for
UYZZaaZakpay my
ZXbbXbZZgpay the
UjaXZeaaXpay this
TqZZYZaaWpayc*
UpZZZZaaWpaycheck
WmaaYZaZYpaycheck $
YfZZZaaaZpaycheck came
XlZZVaabYpaycheck was
XgZcWXXZhpayd*
YgZcWXXZgpayday
UnaZZabaTpayday $
mWabVYbbXpaying $
fZlTWbbXXpaym*
hbbWXdcYWpayment
kaXbXYabVpayment $
fWZYYddZYpayment .
hVeZZXZbYpayment for
XgXZaZdaZpayment in
ViaaaZZbYpayment of
WWqWYXbabpayments
ZZiZZZZZZpayments .
ZYiZaYZaZpayments from
YZhZZZZaZpayments to
XfgWhZXYWpayo*
dbZZgYZZXpayoneer
XeXYfbZZapayout
aiZaUYbaZpayout $
YciYYZZaYpayouts
ahYZYYdaXpayp*
XdcVadXWhpays
dZZXZZXZipdf
gWaaZaaaYpeas
jYZaYZaZYpell*
jYZZYZaZYpellets
iYZZYZaZYpellets $
iXYZZZdbXpenn*
jWaaYZaaXpens
iXaaYZaaYpens $
dgYdcXYYXpens*
dgYdbXYYYpension
YiaZYaaaXpension $
VjaZYabbYpension came
gWaaZZaaZpension contribution
aecZUVcYgpeop*
addXVVcYgpeople
idZaYZabSpeople $
XfaaZaabYpeople @giving money
VWZaYaabkpeople @receiving money
VWZaYabblpeople came
bjUmYXXYTper
ZjYgYYYZVper @health and units
dbWiYZZZWper @times and dates
VkaYaaaaXper diem
aYYfaaaaZper year
cWXgYZYZeperc*
XYYaaaZaipercent .
fXYZYYYYiperf*
YZZZZZZYjperfect
gYaaZaaaXperfume
gVbZXYZaeperm*
gVcZXZZadpermit
iXZaYaaaYpermit $
bZXXdbXXipers*
YcYXcYXZiperson
fXaaYdaZXpersons
cYfYbWYdXpet
gaZaYaZbXpete
iTYYdeaZWpetrol $
gXaaZaabZpetrol for
bYZZgZbaXpetrol was
abZZfZZaXpg
aYZZYaZagph
ZYaZYaZagph #
heYYWXZZbpha
WLWXocafgphai
VYZYheYYcphai #
RVbbuZaYUphai $
XYZakYZaZphai .
eTYZWYdaiphai @asking
bSZaUXfZlphai @giving money
jWabWcaZYphai @refunds and paybacks
XZaaXZaZjphai @school and books
XYXYkYaZdphai @times and dates
ZaZZgXYZcphai chi
ZZabWiZYZphai cua
YYZaeYZXhphai do
SXaafWaYlphai dong
abYZYZiZYphai go
ZaXZiYaaYphai hom
XZZaiZaZYphai la
ZYZZgabbYphai thang
fSZZRYhajphai tra
hXZeYaYYZpham
jVZZYYaacpham $
cccgcXWXUphan
ZYYcZaaZfphan .
iVaZaaaaXphan bon
YVaaiZbbZphan ga
hXZaZZaaZphan lan
nXaZTaaZZphan mem
fZZYhZZaUphan minh
XiaaXZaaYphan no
mUZYYZacXphan t
YZiZZZabYphan thuoc
fYYgZYYaZphan tich
WZYkYbabYphan tram
jWaaXcaaXphan*
jWaaXbaaXphanh
iWaaYcbaXphao
gXaaYZbbYphao $
befYZYZZXpharmacy
iXZaZZaaZpharmacy $
geaWceWWWphat
hdYYcaZYVphat $
WgaaZaaaZphat @gifts and occasions
hWaaYYbbZphat luong
gXaaYaabYphat nguoi
ZiZadXaaWphat qua
YZabYgbZZphat roi
ViaaYaabYphat to
gaaZYZaaXphau
dVbWfgYZYphe $
ZYgWSbYYmphe .
ZYaafabbXphe con
fXaaYZbbYphe goi
YfaaYZbbYphe nhan
ZZaagZaaYphe thanh
hXaZZZbbXphe voi
gWabcaZXaphi
lVaZXZbbXphi #
gbXWabYZcphi $
iVZaXYbbcphi cho
cUZYddWagphi chung
lUZbWYabaphi chuyen
cWZZgZabYphi cong
oUaYYZabXphi gui
YhZaZaabXphi moi
lSfZZZYaXphi ngan
jVaaZZaaZphi rut
dWaaiXZaXphi ship
jVZZZbbbWphi thang
jcZZXZYbVphi thi
deaZdXeYTphie*
gcYZXZabYphien
bebZdXdYUphieu
heYZXZYaXphieu $
XgaaYaZaZphieu lai
haUYcZWZfphim
hWZaYbabYphim #
hYUZdaZaZphim $
kWabWaabWphim co
iXaaXabbWphin
fVXXffXYapho
gYYZggYZPpho $
fYbaYZaaYpho bo
hXabXZbbXpho ga
WXZbkYbbYpho sang
ZbYXWfZfaphone .
eYYZgbXYYphone bill
iYaaWZaaYphone case
gYaaZaaaYphone plan
gXaaZaaaYphone screen
XddZYZgZWphones
aeWWcbYYfphong #
hbWWUbZZiphong $
WhZaaaabYphong @giving money
WgadZaaaWphong ben
akcZVaaaUphong bi
XdZZXYabfphong gym
dUZaeXZZfphong khach
acYhYZabVphong kham
cWaZXZabhphong minh
gYZZZaaaYphong moi
jWaZYabaXphong sanh
ZfYYZbbbYphong thang
dWZZYgbbXphong thu
VjZaZZbbWphong tra
ZfZhWYaaVphong tro
gcXcYYgZUphoto
hWaaXbabYphoto #
jWaaXaZaZphoto editing
YaZaZagaZphoto of
UhaaZaaaZphoto shoot
hVaaaaZaYphoto tai
gbaZXYaaaphotos $
iebYaYZaSphu
fVYZcabaYphu #
iWZZYZaaZphu $
QkYbgYaaWphu cap
gWZaYaabZphu ho
gaaaYZabXphu nu
gWaaZaabXphu yen
eceWfWcYSphuc
hWabYZabZphuc #
fWYZfXbbYphuc vu
gdeZWYZaWphun*
gdeZVYZaWphung
ffYZUfYYXphuo*
ehZZWaYaZphuong
feaaYZZaVphuong $
WhaaZZaaYphuong @giving money
WhaaZZaaYphuong cho
hWaaaZaaZphuot
baYXWZaZlphut
edaaYZaaVphut $
XXYXZaaamphut .
WYZZXabZlphut roi
gVYYebYZbphys*
fYaaZaaaYphysio for
hXaaYZbaYphà
agXXadYYaphát
eTeacXYZephân
hZaZXYYZdphím
bbZYYZaZgphút
kTcZdaZZVphạt
ZQYZkaacephải
ecaebZYZTphần
fXZeZXZZbphẩm
fWYYecZZZphở
edZZbZaaVphụ
bhZXdcZYVpian*
bgXYcdZZVpiano
aaZZZafaZpic
egXYTYZZfpick*
bgYZVYZaepicked
hXaaYZaaYpicks
hXaaYZaaYpicks $
fYaaZYaaZpickup
abXXWdfYcpict*
cVYhecYZWpie
hXaaYZaaZpie $
hWaaYZabZpie and
YaZiYZZaYpie chart
agYZbYZZZpiec*
agZaXYaZbpiece
jXZaYZaaYpier*
fYZaZaaaZpierogi
gVaacaaaXpila*
hVaacZaaXpilates
jZbYXYZaYpill*
hXaaZaaaXpillows
gXaaZaaaYpillows $
dYWWcYUdipin
gbZZcdZYSpin $
XWaaXZYampin .
fYaaYaaaXpin den
YZZZYZZbiping
YZZZYZZbiping me
dVaaecaaWpint*
dbYeVZZYdpitc*
dWaaYZaafpitch $
gXaaZZbbXpitch at
hVaaZabbYpizza for
iWaZYaabYpizzas
iWaaYZabYpizzas $
iYaaYZaaYpk
gYaaZaaaYpk $
dhYdUXZZbplac*
dhXcVXZZbplace
gWZcZaZbYplace .
gbaZYaZZXplan
dcXbUaYYhplan*
YaZZYZaaiplanning
WZaaYZaahplanning to
gXaaYaaaYplant
hXaaZZaaYplantain
hWaaYaabXplants $
dgYYbdZZUplas*
XjaaYZaaYplasma
jXaaYZaaYplasters
gYaaZZaaZplasters $
fWZZWYaaiplat*
jWZaXZaaaplate
hXaaZZaaYplate $
XWaaYabajplatform
XXaaZaaahplatform #
cWaXkYdVaplay
hXaaYZabYplay $
aXcXmXdYVplay .
dZXZYagaZplay and
YZZZYZZZjplay some
WggYXZabXplayed
XbfZZaabYplayed at
ZUecacbcXplea*
aQecbdccXplease
ZQfeaZebYplease .
kZaaXYaZXplease add
YZaafYaZZplease correct
ZaZaZgaYZplease delete
abZaZYZfZplease disregard
ZZgYaZZbZplease list
kZZaXYbaWplease note
YaYaZgaZZplease remove
abfYZZZaaplease show
fYZZZabbYplot
UTjbdgfaPpls
TUkeZbgbSpls .
ZZZaZfaZZpls remove
gXaaZZaaZplug
jXaaYZaaYplugs
hXaaZZaaZplugs $
fWfYcVXcaplumber
jWZbYabaXplumber $
aZiaYZaZYplumber .
aYZZYaZagplumber for
iYXXbWYZgplus
gWaaYabbZplus #
fXaaYZbbYplus @insurance taxes and fees
iXaaYaaaXplus @repairs and services
iXaaYaaaXplus delivery
bZXXWcZZlpm
cXYYYaabgpm .
faZbYZabXpocket .
fgZYWZaaWpocket money
baZaYfZZYpodc*
bbZZYgZZYpodcast
cfWacdZZUpoke*
bgWbbdZZUpoker
bfZZYabbXpoker night
iXaaYZaaYpole
ebdXZWXXfpoli*
gUcYcXYYepolish
VhaZYeZaWpony
fYaaZZaaZpoo @clothes and shoes
fYaaZZaaZpoo bags
XhZZbcZZXpood*
XfZZdcZZXpoodle
WjaaYZaaYpoodle $
hYZaZaaaYpop
hYZaXZabYpopcorn $
bgeWYWXXfport*
eXgYdZZZXporto
abZZYagaXposs*
abZZYahaXpossible
abZZYagaXpossible to
gZYYYYZaepost
hYaZZZaaYpost $
hUcWeaXXcpost*
fWdZdaaZWpostage
dYZZfZZaYposter
fdZYbZZaWpot
iXaaYaaaXpota*
gXaaYaaaXpotatoes
bdVUfYeVepoun*
ZdWVfXcXhpounds
YgZYfZcZVpounds .
VXZYaabbjpounds @times and dates
fWaacaaaXpounds of
VXZYaabbjpounds this
WaZZfZZadppl
YWaafaaadppl $
YedXVZZZgpram
fXaaZZaaZprax*
fYaaZZaaZpraxis
YYZYZZZfgpray
XYaYabZahpray for
ieZZXYZaXprem*
heZZXZaaWpremium
hXaaZaaaYprep
gTcWZbadZpres*
iWZaeYaZXprescription
jXaaYZaaYprescription $
gVYZcfYXbpresent
cUZZagZZcpresent $
hVaabZaaWpresent for
fZaaXaaaZpresent was
abYYXYgfXpress
WZZZaaaaipressure #
fXZaYdaZYpret
kVaacaZZVprice $
jXabWZabWprice of
jcXXVbdZYprin*
jXaaYZZaYprinted
hXaaZZaaXprinter
kVaaYZaaXprinting
fXaaZZaaZprinting $
YgZaYcaaXprints
UjafYYYZapriv*
VhafYXYZbprivate
XfcZZaaaYprivate @school and books
YfZdYaZaYprivates
ceWXbWYYgpriy*
afWXbWYZhpriya
iWZZYZaacpriya $
agZaYaaaWpriya .
UiYZeXaabpriya @giving money
bXZZYZaafpriya @receiving money
XiZaYabbWpriya gave
XgZaZaaaZpriya returned
YdVcaWeXgpriz*
XeXWaXeYhprize
ckaaWZZaVprize $
XWaaUZZcnprize is
fWZXeZYZepro
dXZYZZZagpro #
efYaWYaaZproc*
acWmXZYaWprof*
WdWmYZYaWprofit
XgaYZaaaZprofit $
ZYYgaaaaZprofit for
YZZiZZZbXprofit on
bfZZYZabYproj*
XgZaZaabZproject .
YgYZdaZZYproo*
XgZZdaaZYproofreading
iYWbUcZZcprop*
hcYYXbYYapropane
iYaaZZaZYpropane $
fXZZYeZaYproper
gYZZZacaYproperty
gYaaZaaaZproperty @insurance taxes and fees
gYaaZaaaZproperty tax
fdaZYZaZXpros*
gXaaZZaaZprosecco
jXaaYZaaYprot*
gYaaYaaaYprotein
XheZYYZZYprs
acXfXZZdYpt
ZiXeYXZZapub
agaZYYbbYpub $
fYaaaZaaXpub .
hXZZYZZZcpublic
gYaaZZaaZpublic liability
XfZabZaaZpublisher
YXjcXYZZcpull
ZYlXYZaaXpull @repairs and services
ZZkXYZaaYpull up
iXaaXaaaYpump $
YiaaXZbaYpump*
mUeYXYabXpurc*
iWZaXYaacpurchase
lXYaYZbbWpurchased
YafXaaabZpurchases
gXaZXZaadpure
bXZViYdcXput
ibWYlWXZVput $
WhYYVYeZfput a
eYfZZYZbXput down
ZafXeYYaZput for
dcdZUefXSput in
aaXhZaYbZput into
ZXXZhdXYbput it
cZXZYdgZYput my
XYYXgYdiVput that
WUaVkVfdcput the
abgXYaYaZput under
ZdfkSWWZaq
adfkSWWZaq #
bXaZdXVbhqua
daZZgYaaVqua #
cfTfaVYWfqua $
VXbYcZWakqua .
fYaaYZYYfqua @buying
daYYWdYYgqua @family
jVeaZYbZVqua @giving money
hWYZVYZajqua @groceries
WZVWmdZZcqua @times and dates
gXaaZabaYqua @transport
hcWeZYaaVqua an
WmZZXZbbWqua ban
YZaaZaZYgqua bot
jTdaeYYaVqua cho
ZaYZhZaaYqua chu
fXfZYaZaXqua co
aegZWZZZYqua con
hWgZbXZZWqua cuoi
ZYbYZZaagqua da
fWcZWWahaqua di
WYYZiYaZcqua hom
cXiZaYYbYqua la
dciYYZXaVqua mua
YYZYlZZZXqua muc
WaabXYaZjqua nen
XZYZiYabZqua ngay
fcXZVYaYequa quen
hYXYbfaYVqua sinh
YbaafZbaXqua tang
ViaaZabbYqua tet
bYYYiYabXqua thang
gXafYZabVqua tieu
cWaZWYaZkqua troi
fbYaUXZagqua trung
cgWdYYYYbquan
YgYfYZabVquan #
ccYXYXZahquan $
iWaaYYbbZquan @selling and takings
kVaaXYbbYquan ban
YfaaaaabXquan cu
WgaZYabbYquan hom
VfXgZaabXquan thang
hYZZgYZaVquan*
hYZZhYZaVquang
YXabgZbaYquang #
YgaZYaZbZquang @giving money
jVZaYaaaYquang cao
YgaZYaZbZquang cho
fYaaXZaaZquang ech
bbedbXaYUquarter
cahZXZZaYquarter .
hcZZYaaaXquarterly
hWaZYaaaYquarterly $
cfdZXZaaVquarters
gWdZYZaaYquarters .
faaYXdXXbquat
iWaaYZbaYquat #
YXZaZfZZfquat .
ebZdYXVhYquay
gaaaWZbaYquay $
XcYZYbYjYquay lai
hbbYUdXYbque
aXZZYZbagque #
fdZaXZbaWque $
gXZZaaabXque cho
gXZZYeaaXque thu
iXZYYcZZbquee*
gWZYYdZZcqueen
dbcUZZWafquen
XhYZZbYXdquen .
YaZZYYalXquen di
rYZcUXaXWquen ghi
XZhYbZWXgquen mat
nZbcXZZXTquen mua
ScabWZZWpquen tra
hcXcVcdZTquet
mbZaWVabWquet the
gWXeXXcXfquic*
dXYeYYYYgquick
YZaZZZZZiquick .
cgYYWZZabquid
WXXXYdYghquit
YYYYaZaajquit smoking
YgaaYabbXquiz $
edddeYWVTquoc
gaaZXZaaYquoc $
jWeYXZabXquoc te
kXaaYZZZYquol*
kXaaYZZZYquolo
kYZaYZZZYquolo $
WXZZXZaamquot*
YYaaYaaahquote
XYaaXZbajquoted
YZaaYabagquoted #
ebYlXaaWUquy
bfaiaXYYUquy #
ZadmUaYZVquy $
hWaZZZaaaquy @benefits and allowances
eYYYdYfaWquy doi
cfaYZaZbWquy hoi
gYZZZZaaZquy khuyen
faZbXbZYZquy lop
XfYhZaYaXquy nay
WgacXZabZquy ra
fXaaYaabYquy vi
hdYYXdZaUquye*
iZZYXeZaVquyen
hXaZZaabYquyen $
jVaaZZaaZquyen gop
hXabZZbbXquyen sach
YiYaZYbaXquyet
WiZaaZbaYquyet toan
hWaaZZaaZquyên
XfZaaZbaYquyết
fccYacZYTquà
aYUdSbZanquá
cXdYbWWcfquên
YbaiadXZUquý
hYaaZZaZYquơlơ
fbcaZYZYZquần
ibXaUacZZquỹ
ZaccYfScZr
egZYcXaYWr #
gdWWfVZWdr $
VYfgSfVbdr .
YZZaagZYar @deleting
XgZZYYaZer @feelings and greetings
WYZaYmaZZr xoa
XYbYcgXZbra
ZgYZXYYaera #
igWYjTYVXra $
SVgWapWeVra .
VWgbWfbdWra @asking
dVcWXcadcra @giving money
XYZagdbZXra @groceries
XcXhZZXacra @receiving money
YXXYYebahra @school and books
fXXgWXeaYra @times and dates
gYaaZYaaZra @travel
fUaYWdYecra cho
YZZZdgaYXra co
ZZhVZeYcXra coi
XYZdfZabYra con
ZYZaZYcafra file
ZaYZZgaaYra gium
XYYZYiZYfra khoi
YZbbhZZYYra la
YYhfZYYZZra may
lTafXZZbWra moi
XZaaYjaZZra nhe
YXaYZaZbhra quan
bWYYfXZYira roi
YZcdZXfaWra sao
XgXdaXdZXra tien
ZZYZWYiYfra vnd
YZfdYYWfYra xem
iWaZZZbbYrac $
icZaXaaZWrach
gXaaZZaaZrach $
hbXYecYYUraff*
ibXYecYYVraffle
jYZZZZaaXraffle $
hYaaYZaaYrailcard
YgYYWcZZerained
YcZZYZaZhraining
ZaaaYZaZfraining again
WcYYeYZZhrais*
XXZZfZZZgraise
ccedUWWYeram
lVaaYZbbWram $
YYhYZYZbcram .
iaYYYbZcXrame*
hbYYYbZdWramen
jXaaYZaaZramen $
ebWXZaXYgran
WYZaYaabjran #
gWaaXYaadran $
fXaaYcaaYran .
jWcXTXfZerang
jcaYUbYZZrang $
abXZXYgZdrang .
XWZbYaabirang ban
gXaaXaaaYrang dot
gYabZaabWrang mua
YXXZYZhZhranh
YaZYYZaajrank
YbZXZZaahrank cao
YaYgZZZcYrank*
hXZZWZZZerao $
iWZaYZbbYrap
kYaaYZZZXrat
ZfVddXVXhrate
YgYXcYZZcrate $
ZaYYaaYbhrate for
iXaaYaaaYrate*
iXaaYaaaYrates
YYZbYaaZhrati*
ibaaXdWWZrau
gZYZceZZUrau $
WgaaaaaaXraw
ceYfVeZYVray
gZaaZZaaYray $
VhaaZaabZray @giving money
YZYafabbYrd @correcting
egZWVcXYere
hWYZYYaZfre .
XZZZZaZajreac*
YZZaZaYahreach
TcdVgVhWdread
WVXZdaaakread #
WfZZiYYaYread $
aaYaZafaYread @buying
ZahYaZYZZread me
cZYZcZZZfread*
eeVVVdWcgreal
dVYdgXZYbreal*
aXYegYZZareally
fYYeXZaaYreally .
XgaaZaaaZreba*
XgaaYaaaZrebate
XfaaZaaaZrebate $
XYaZiZaZZreca*
ajhWYVcbSrece*
XXiXXYgeWreceipts
YYfZYZhZYreceipts .
aldYXZYaTreceived
RsXZYbZbVreceived $
WjZaZaabYreceived .
jUZaYaaaareceived package
YZjZZaYZZrecent
jXZaYaaaYrecert
kXZaYaaaZrecert $
hXZZYcaZYrech*
iXZZYcaaYrecharge
caYYYZYahreci*
ZgaaZaaaXrecieved
ZgZaZaaaXrecieved $
XZaZaaZagrecipe
XZaZaaZahrecipe for
eZhVaaWgTreco*
fWgWXaYhVrecord
hYXcYdZZXrecord $
YagYaZaaZrecord a
ZgZZYeaaXrecy*
ZhYZXeaZXrecycling
geXgWWXYbred
fXaaZZbbYred @weather and sport results
hYaZZZaaZred cross
ZZZZYgaZcredo
iccZXYaZWredu*
kXYaYabaXreduced
jXYaYabaXreduced from
aYYYXXZejref
ageYbYZZWrefe*
hWaaYZbbYrefi*
kXaaYZaaYrefr*
jXZaYZaZYrefresher
iXaaZZaZYrefresher $
UicZYeZVarefu*
TjcWZeaVbrefund
TqZbWYbaXrefund $
UkYbYYbbYrefund for
XiZaXZaaZrefund from
WjaaZZZbXrefund of
YYaaZiaZXrefund roi
bhYZaeZYUrefunded
SkaaeXaZXrefunded $
jUaaZaaaYrefunded a
UfaaYgabXrefunded me
WgaaZYabZrefunded my
VhZZeZaZYregister
hVZadYabXregistration
jWabYYabYregistration $
mWZZYZaaXrego
gcZZWYeZXregu*
hWaaYcaaXrehe*
gWaaYcaaXrehearsal
ehfYVcYXVreim*
dhdYWcYYVreimbursed
WgaaaaaaZreimbursed my
WjZbXYbbYreimbursed the
iWaaZZaZZreimbursed tom
WhaaYZaaZreimbursement
gaaZZZaaXreli*
gaaZZZaaXrelief
hXaaaZaaXrelief milker
fZaaYeZaVrem
WegXXXfYareme*
YYgYYYfZbremember
ZaYZbafbXremember my
WXcXWYhXlremi*
VWYZYYhajremind
VWYZYYhajremind me
XZYZZaZajreminder
ZaYYZZeXgreminders
WbWZUxbWUremo*
dfYZXYabYremote
fhZZYWaaXremoval
gdZZYXaaYremoval $
RWXbWzbWWremove
XZZaYhbZZremove $
YZZaYkaYYremove .
XYZaZibaYremove a
YYaaYlZWZremove it
YZaaZgaaZremove meat
ZZabXjbXYremove that
WXYaXoaZYremove the
YaZaiZZZYrena*
YaZaiZZZYrename
gbYZZXXZfrene*
gbZZWYYZerenewal
icZaXYZZXrenewal $
gWZaYZZadrenewed
keXWaXZaWrent $
PkWcdcYaarent from
YZZYXabbhrent goes
hXaaYaaaYrent half
WfffXYYaWrent in
TmZaXabbYrent received
gWeXZaaaYrent this
bWaaiaaaWrent to
bfdZZYXXarent*
hUZZXZaaerental $
XiZaYYbbYrented
WiaaYZbaZrented out
bbgXXcZZZrents
ZeZZXYZagrep
iadYZbXYWrepa*
geZZYYabVrepaid
jZXYZYZZbrepair
kVaaXZaaXrepair $
fYZaYaaaZrepair man
iXZaYZabZrepaired
iXZaYZbbZrepaired the
fUXZeeZZarepairs $
gYaaXaabYrepairs was
gXaaZaaaZrepayment
fXaaZaaaZrepayment $
XfZZXcgYXrepe*
hVYZeZYZbrepl*
eYaafZZZXreplace
XYaagaaZZreplace $
jWaaWaaaYreplaced
jWabXZbaYreplaced $
gYaaYZaaYreplacement
XdTlWYfXbrepo*
XdUmWYfXZreport
XeXjZZdXWreport .
ZZYgZaZbYreport for
ecYZXYZgYrequ*
ccYZXYZgYrequest
abYZYbZYhrese*
gfZZXZaZWresi*
cgZZWZbbXreso*
hXaaZaaaYresoled
gXaaZaaaYresoled $
ahhXbWYYVrest*
ViaaXZbbYrestaurant
hWeYYZZaYrestock
iXZaYZaaZrestock $
ZZXXZaYakret
XgZZbZaaYreta*
gZZaZZaaYreti*
gZZaZZaaYretirement
akZYXbXbYretu*
gYZaYabaXreturn $
fVdbcWYfVreturn .
bmYaUdaXVreturned
fgaaXYaYWreturned $
WiaaYZaaYreturned my
ajXaWdaZWreturned the
XfaaZaaaZreturns
XfaaZZaaZreturns $
ZcYfXfYZWreve*
XfZgYZZaYrevenue
XiaaYZaaYrevenue $
beWeWXYYgrevi*
ZfXgXXYYdreview
WlaaYZZaXrewa*
aeZYXYYgbri
WfaZYaaacri #
iWZZccYZXribb*
iWZZbcZZXribbon
gYaaYZaaZribbon $
jYYYbZZZZrice
fUZZeYaabrice $
feZZVbZZZrice .
WaYYYkeZXrid
WaYYYjfZXrid of
YXfYZYaberides .
XbcbYYfXZrien*
XadcYYfXbrieng
egaZXZYaWrieng $
ZZZZaafbYrieng tien
aeZZfYZZWrieu
dXYYbXXegrigh*
dXYYbXXdgright
ZaZZZaYZhright @times and dates
cfXYYZXYgring
bWZZYaZahring*
dWZaZZaagrive*
aYaaZaaZfriver
haZZXYZZbro
fYaaYaaaZroad tax
iUZYYYZagrobb*
fWZZZYZagrobbed
hXaZZaaaYrobbery
hXaaZaaaYrobbery .
ZZZZZaYajrobo*
ZZZZZaYajrobot
aaZZZZYafrobot .
ZYaZZaYahrobot @asking
bgYYXgZaWrobu*
iWYXZgYaYrobux
gXaaZZaaZrobux $
WWbcbeVadroi
ahaaXaabXroi #
khVYjVYXRroi $
WYceXcTbhroi .
VcgZWbWdcroi @asking
YXZdXYaZiroi @buying
ZZaagaZaXroi @correcting
YWYaXkadYroi @deleting
UZZdabbaeroi @family
VbZbaheYWroi @giving money
hWeYcXYYbroi @times and dates
XWZcYiaaZroi @wages and income
XZZZZZaairoi @wishing and planning
YXYhYZaZdroi bay
XWZaXjZeZroi bo
ZaccYYhYXroi chi
aZgWZaabZroi cho
YaYYYZbahroi chua
UXaaWXcZoroi dat
fXbZXdaaYroi di
YbZYZYZZiroi do
XYZaYkaZZroi go
ZYfaaZabYroi he
ZaYahXbaZroi la
ZZgXbZZbZroi liet
YgaZZYbaaroi mung
XYabYibaXroi nen
faZZdYaZXroi nha
YaahaZYaYroi nhi
XYbZlZZaWroi sua
YZZbgZZbZroi tien
YfYfYZaaXroi tong
WXaeXZbagroi troi
lWbbWZbbTroi vua
WWYaXmYXfroi xoa
iZYYbcYYXroll
kXaaXZaaYroll $
hYZZZZbaYrollers
gYZaZZaaYrollers $
fZaaZZaaXrom
gYaZYdZaXron
cWfgUXXXgrong
ffYXWYYZeroof
gWZZYaaacroof .
fXaaYaaabroof fund
faWabWYZgroom
cbYXbYZZgroom #
fXZZXZaafroom $
hWYYYabbcroom in
iYZaYZaZYroot
jYZaYZaZYroot canal
faZZYZaaZrope
gYaaYZaaZrope $
gYYdbaZZXroses
gXbaYaaaYroses $
kWZYWYYYhrot
iXaaZaZaXrot $
gXaaZaaaYrot mat
dgYYjWYZUroun*
ehYYhWYZUround
dgZZWZbaYround $
gXaaYaaaZround for
YXaagabbZrounded @repairs and services
YXaagabbYrounded up
hWYZXZaZerout*
gXYZYZaaeroute
fWYZYYZahrow
XlYfXXZZWroya*
gWaaZaaaYroyal canin
UmYfXYZZXroyalties
WlaZYZaaYroyalties $
gXZZfZYZYrrsp
ecbbTeXYarua
WYheZZZaXrua .
gZXZWfZZarua xe
gWYYXeYYerubb*
XgaaZZaaYrug
WbYYYiYYgrui
fgYXYXYYdrun
mXaaXZaaWrun $
bhXYWYZYgrung
cfXfXaYZWrunn*
ahZZYZaaYrunner
fXYgZcZaWrunning
XaYZYbaahruns
YYYaZZbbgruns out
gbZZXcZaWruoc
gZXWlXWYaruoi
fbZaeYZYVruoi $
XcZYYZaahruon*
XcZYYZaahruong
dhYYWXZYeruot
gcZZcXZZXruou
hWaZZbabYruou ngo
XfZeYZaaZrush
dhaWTbXeYrut
gaaaZYaaYrut @insurance taxes and fees
WiaaZaaaYrut @savings and investments
iVeYYYaaYrut tien
WjaaYZaaYrut ve
gZaaYZaaYrán
ZZYYaaZbhrét
XbZZZgYYerùi
hXcYUXdYdrăng
kbXZWYZZbrơi
XXaaiaZaZrưỡi
hXaZYZZZdrớt
afZaYZaaXrừng
gcXZWdZZarửa
ZdeUUebWds
kYZYaXZZasa
fYaabZaaYsa @groceries
fXaacYaaYsa ot
eaYafdYZVsac
jVaaYaaaXsac #
jXaZXYbaYsac $
aTaaheZaXsac dien
cYhXWfZWZsach
eaUYchYZYsach $
feWXfaYaUsach .
eaiYXYYaXsach chi
fWZaYZabdsach cho
WhZaYYZadsach cu
fXZZWdfZXsach la
YVeXZZYbisach thang
ZcfYYZabYsach thu
hXabaaZbWsach tieng
hYYZXYYZfsafe
hcaaYZaZWsafe*
gcaaYZaZXsafety
XZaWnchTUsai
aaaZaZgZYsai chinh
XgfZXZZaXsai gon
YZaYhZaZYsai muc
WYaameYWXsai roi
ZaaZjXXaZsai so
abZZXagaZsai thi
UfWWfXWehsaid
YWZZiYZZdsaid $
ZfaaXYZbbsaid @correcting
YibbXZaaXsaid keep
bhZWccaXXsala*
lWaaXZaaXsalad
kXaaXZZaYsalad $
dXgZYYaaYsalaries
ZhYWdcaXYsalary
dgXYbgYZSsalary $
XdXbdWgYXsalary .
YhYaZZabXsalary came
YgaaZZaaYsalary credited
XnYYcYYaXsalary is
YgZaYZbbYsalary march
YgZZZZZbZsalary of
XhZaYaaaZsalary received
XWbblaaaVsalary to
VnWXcZabXsalary was
aWXaWYbcksalary will
hYYXadZXcsale
kTaaWZabbsale #
gVaadZaaXsale con
UjicWXYZWsale*
YgZZZZaaZsalery
YgZZZZaaZsalery came
UihcXYZaVsales
XiZaZaaaYsales $
aZgWZaaaZsales since
XjYZZabbXsales today
gXZaYcaaYsali*
gXZaYcaaYsalik
XiaaZZaZYsall*
YiaaZZaaYsallary
XjaaYZaZYsallary $
WnZZYZZZXsalr*
WnZZYZZZXsalry
WnZZYZZZXsalry $
eXYgYZaaYsalt
gYaaZZaaZsalt $
YfdabUVYhsam
eZYYXYaZisam $
VicbYZZaXsam @giving money
WdVXbgfXbsame
adfYXfYYXsams
YgaaYdaZXsams*
ZgaaYcaZXsamsung
hbXXfXaWZsan
gXZafZaaVsan #
kbZaVWaZasan $
gZZZWZYZesan .
bhaaXYabXsan bay
iWaZXabbYsan bong
XgaaYabbYsan luong
XhaaYaaaZsan ve
iSXaccZZbsand*
fUYbYcZZcsandwich
iXZdYaZaVsandwich .
iXaaXZbbYsandwiches
gXaaYaaaYsandwiches $
ZbZUjZYXdsang
aaWXmdYZVsang $
WjZaYabbWsang ban
XgaYZabbYsang ca
XYZahZbbZsang chi
bXZaYZaafsang cho
cXYfYaabZsang day
YZaZXZcZhsang do
YgaaYaabWsang duoc
VkgZYZZaVsang gio
cYXYhbaaXsang hom
YYaZhZZbZsang huong
XYYZkaZaYsang muc
XWZZWbaclsang nam
XYYahabbXsang ngay
YaZZZZaagsang roi
YcXYhYYZcsang thu
XXZZYZYansang tieng
XXaZhaaaZsang tiet
gbWhdWZZTsanh
hXaaYaaaYsanh $
VTabaWpUfsao
SWdcUbjWhsao .
ZaZaYakYXsao cho
aaYZYZibYsao con
ZYZWgZiZWsao de
ZZXaeZgYXsao ghi
XXhhZaXaXsao ke
aZYXZZgYesao no
ZYYgZYZaesao roi
aaYZZagZZsao t
ZZXXZanZXsao vay
WTXcUXZfrsap
XSaZZaZaosap duoc
UTaaXZaaqsap nhan
TYaaWZbbmsap phai
VgdYYaaaZsat for
ZgaaZbZaXsat vun
decXdbVWbsatu*
cjYZXYbbVsaturday $
YYTcXZWgmsau
bgZWXdZZbsau #
nYZYVYaXcsau $
VhaeZYZaWsau @gifts and occasions
SmaYWeaYZsau @giving money
XgbaZaaaXsau @refunds and paybacks
bYagZaaaWsau bao
iXbaYYbaXsau ca
VjbaZZbaXsau cho
WhaaZabbXsau chuyen
YXZYZaaaisau co
cWaZYaaafsau con
XXaYZYaiesau di
TUXXaZdcpsau dong
VkaaZabZXsau dua
bcYhdYYZUsau khi
XfbaaZbaYsau li
XUaXVbcbmsau luong
RWXZYZccqsau mua
WfZZXabbesau phi
WcaYXabafsau tang
YWaYWabcisau tien
VgZZZYbacsau tra
gXaaZZaaZsauc*
gXaaZZaaZsauce
gYaaYZbaYsaun*
gYaaYZaaYsauna
gYaaYZaaYsauna $
hXaaYZaaYsaus*
gXaaZaaaYsausage
eVYgVValWsave
jYYZYZaZZsave $
XYdcYYYiYsave .
ZaaaYZZhYsave it
ZaaaYYahYsave that
jTVeXYadasave*
hTWeYYadasaved
lUZZZabbVsaved $
gXZZZZaaasaver
baVeYXaZhsavi*
WUZdYZZdksaving
UVaaYabbksaving up
chaZYaaaVsavings $
iVZddZYYYsavings .
UWZZWYbatsaw
WYaaZZabisaw a
XZZaZZaagsaw the
bUTTiafecsay
fXZaXaaacsay #
bVZZmXeZVsay $
ZZYZYafZcsay .
aaZZZafZYsay it
aYaaZaaZfsay song
abZZaYfaYsay to
WcVXgZXWmsays
XYYYgYaafsays #
XbZahXZYcsays $
YXZZbYZbgsays the
lXaaYYaZXscal*
iXaaYZaaXscale
fbaZYZaaYsche*
hXaZZZaaZscheme $
WlaZYaaZYscholarship
WlaaYaaZYscholarship $
gWaaZabbYschool club
gWaaZabbYschool dinners
gVZZdZaaYschool fees
jWaaYZaaYscooter $
XbZYXZaakscor*
WcaZXZaagscore
YYZZaaaahscored
YYZZZaaahscored #
hZZZYZaaYscou*
ajVbXgXcTscra*
WfXZXiZcWscrap
aYZZZfZcYscrap that
ZWZaZibZZscrap the
XYabXiaYascratch the
XhZZaabZYscratchcard
hXYeZZZZYscratchcards
ecZcZUcWbscre*
cWYdfaaaWscreens
gbaZYZaaYscri*
hVZZYgaZXscru*
eXZZYgaZYscrub
hWaaZYbbYscrubs
eYZZZZfZYsd
TbYcWYYaose
TXaaZZbbjse mua
bYZZZZZafsea
XZjXYZfZXsear*
XZjYYYfZXsearch
eUfcdWWYcseason
XYgdYZZaaseason .
fYYZeZZbXseason pass
gUYZbeZYbseat
hYaaYZbaYseat #
gVaaYbbbZseats for
ZcaZYaZgYsec
eaUadcWbbseco*
dbUadcWbZsecond
XYaZWZbbisecond floor
jVaaXZaabsecond hand
iWaaYabaYsecondhand
XcZZYZaagseconds
gaZYYZbbYsecu*
gaZYYZbbYsecurity
ZWmUWbhUcsee
ZZeaZagZVsee @asking
YZYZZZdZgsee @feelings and greetings
bXfVXdeXbsee @times and dates
ZZkZZZZZYsee all
aaYdaYfZXsee how
YZbXZZhbYsee last
ZZhXZZdZXsee my
ZagYaZbaXsee what
ZZYaZZZZisee you
gWaZZdZaYseed*
YZaaahaZYsees
ZYaaZfaZZsees it
XgfZYZbZWsell
WfXcWeZZcsell*
aYZZYfaacseller
ViZZXYaadselling
YhZaaZbbWselling the
kYZadYZZWsen
aWZYZbbcgsend
YaYZaagaYsend a
YbdYYYXZisend me
aYZYaZYagsend my
gaYZYZYYesend*
iWaabZaaXsens*
bmYYXcXXYsent
cnYZcXaaQsent $
jWYYZaabYsent .
fXaaZabbYsent anna
XfaaYZbbYsent her
VjabZYaaYsent his
SrZaZZaaUsent me
gXaaZaabYsent mum
iXaaaZbbVsent my
aiYaWYaacsent the
aXdZYZYagsent to
sYaaZRYYYseo
sYaaZRXYYseo $
chWYUbZZfsep
kTYYXYaZgsep $
SpZZZZbbUsep cho
VoaZZabbSsep thuong
UkZaZYbbXsep tra
gXaaaaabXsep vay
ZcaYZZhaXsepa*
bZYYZahaYseparate
ZXgbdbYZWsept .
XWefbYXZdseptember .
fdfWcVXYZserv*
gdXYeWZYaservice
feYZbYZaWservice $
YgYZccZZWsess*
ZfZZcdZZWsession
XfaabaaaYsessions
dYTZhUbWiset
cfYYVYYYjset $
XiaaYabbWset @times and dates
VWaZWZeakset a
XYaaiZaaXset it
nTZfWZaZWset me
gXbaYaabXset of
XYYYjZZbaset the
fZZZYaaaZsets $
akXYcXdYVsett*
bmZZWZZaWsettled
XiaaYaaaXsettled $
WgaaYabbZsettled for
dfZZXZaZash
hWZaYZaacsh $
gWWZcdXYdsham*
gXWabdXYbshampoo
feVbcVcXZshar*
gaZfUZZbWshare of
gWaZZbbbYshare phong
cbYYgZYYashares
fXabYaaaZshares of
gYaaYZaaZshaw*
fYaaZZaaZshawarma
WeZUcfVcdshe
UjdXbdZZUshe @giving money
YgZZZYbbYshe @loans and debts
WfZacZaaYshe gave
WgYaZdaaYshe paid
YgaaYZbaYshe sent
WaYXcbaZgshed
gXaaZaaaXsheet
fYaaZaaaYsheet music
gXaaYZaaYsheets $
fWZZdZaaYshelter
bdYYXZYfbshes
YfZbbWXZeshif*
YgUadXYZeshift
WkaZXZbbWshift $
aYZYZaabfshifts till
fbZaYZaaYshin*
gZZXceYWZship
hWYYdhYYVship $
iZYYWYZZdship*
hXZZYZZZcshipping
gcZZXcaZXshirt
hYaaZZaZYshoe
hZaYabXYashoe*
gZaYabXXbshoes
iZYZTbaZcshoes $
XYgXaaYbcshoes ?
XgXaYdbaZshoes i
gXaZXabbZshooter for
geZYaWabWshop $
WXbfUacYgshop .
gXZYZZebYshop and
jUaaZZabYshop for
UiZaYdaaZshop hoan
WfaaZabbYshop on
gWaaZZabZshop rent
cbfcYZWWashop*
edgXWcYYVshopee
gaXZYdaZYshopee $
TkYaYbaaZshopee hoan
WcfYfZaZWshopping .
eXZZXhaZYshot
ZYZZahaZYshot of
SVXVpdcXdshou*
STYWqacZeshould
UWZarZabUshould be
eXYaWXZahshould get
ZZZahaaaWshould have
WaWYTYganshould i
YYZZiZaaYshould read
XYaalYZaXshould say
YZZbXhabYshouldnt
YZZbXhabYshouldnt be
ZhZZYcaaXshov*
YcnbYacYPshow
hcfXUYacWshow $
ZahXaZYbYshow .
ZYgbZaZbYshow all
gWZaaZaaashow but
WjXYZaacYshow dam
YZgYaaabZshow everything
WWieYYfbVshow me
ZZfYYacbZshow only
aYkWYYZaZshow the
YafYaaZbashow us
ZZhWbaZbZshow what
eaXXbgYYZshow*
fXaaYcabYsick .
XgaaZaaaXsick pay
ZiXgVYYYbside
XXZeZaaafside .
UkYgYZZaWside @work done for others
WjZaZaaaYside gig
WiaZZaabXside job
jTaYfbWZZsieu
iXYYccaZXsieu am
iUbYebWZasieu thi
ZcYYcYfYZsign
ZgZZXZgaWsign in
aZZZZafaYsignal .
WgXYeaYZcsigning
jXZZYZaaZsili*
kdYaWbZZVsim
gaZaYaabXsim #
gXaaZZaaZsim card
iVZaZZabZsim du
UZlkXXWYZsinc*
UZlkWWWYZsince
YZZiaaZaYsince i
ZYbfYaYabsince january
ZZfZZaabYsince last
XZhbYZabYsince monday
ZaXfZaaaasince october
YZgaZaabYsince spring
YbgbYZZaXsince the
fcbZXbZaXsing*
dSZZWhaadsinh $
fcaaZXbbWsinh .
jWaaYaZbXsinh cho
fcaaZaZbUsinh gioi
WXYYZZaZosinh nam
kWabbYaZWsinh to
iXZaZZaaYsink
jYZZYZaaYsip
iYZZYZaaYsip $
faZabYaZXsis
cdZaVaWbesister
hXaaYabaXsister was
fWaaaaaaYsister with
dWaafZaaXsisters
ahbaacXYUsitt*
iVYZbeZZXsitter
hWZaYZbbYsitter $
VkccZYZaWsitting
XgZaZaaaZsitting $
agYZYcaZXsiu
fbYeZZZaWsix
lbYZYZZXZsize
jZYYZZZZbsize #
fcaaYYZZYsize $
gXaaZaaaYsize l
gWaZdaYZasiêu
hbYYZdZZWski
gWaabZaaYski pass
gZXXgeYYVskin
hXZaYZaaYskin $
fXZZYZaZfskin*
edXYWWXlXskip
ZaZaZXZiZskip it
gXZZaaabZsky
fXZZaaabYsky sports
cfXXaWXXislee*
WdZZZZYZjsleep
WXZaZbZajsleep .
WhaZcZZaXsleeve
hYaaYaaaYsleeves
YbYYXYZZkslep*
YcYYXZZZkslept
WaZYZaaaislept #
hXaaYZaaYslid*
gdYbXeYXWslim*
gbZcZYZZYslimming
gZZZdYaaXslip
ggZZXYaaVslip*
chZaYZaaWslipped
WjaaYaaaXslipped me
fXaaZaaaZslippers
YgYZXYYZgslow
YZZZYZcZhslow*
hWaZZdZZXslus*
gZYYYYZZgsmas*
ZYZZaZZZjsmel*
YYZZaZYZjsmell
afZaZYaaYsmit*
XZXgZXYYjsml
bdYXVbZYismok*
gXaaZdaaXsmoke
YYZZaZaaismoking
YYYYaZaaismoking #
hYaaYZaaYsmoothie $
gaaXbWZZdsnac*
gVbYcXZZdsnacks
fVZaeYaaasnacks $
gYaaWaaaZsnacks was
chZZYZaaXsnow
YVZdfeZUcso
daaZgUWXgso #
gbVVnbXYUso $
UVZYgeYYjso .
gYaZXYbXgso @asking
XaZZWlaZYso @deleting
TcXdgacZWso @receiving money
VXeceYbZbso @times and dates
XYbaiZaaXso change
XeZYfYfaWso cuoi
aZZZZhaZZso delete
bXaYXYYbkso dien
XecjWWXYbso du
VZgkWXWabso far
YajZYZZbXso hom
ibdWTUaZgso i
aYaafYabYso its
WWaZjZabZso make
hWaaXYbbYso mi
fZZYYYZadso much
XXaZXZcZkso nha
YYaafYZbZso put
XXYZZeZahso ra
ZZaaYgaaZso remove
XZdahXaaXso roi
ZZXiZZZbYso sanh
hXeZYXZfVso sinh
YYaaYhbbZso take
dWekXYXaWso thu
TWVckeiXUso tien
YjaXWbbbYso tiet
WjbaXYbbXso trung
ZZdiaaVcWso voi
dUZacdZZasoap $
fbZZXYZaasoap .
TjfYWXZZesoat
WjbaXaaaXsoat ve
ciZZXYaaXsoci*
XiaZYZaaYsocial
gXXYaeYZbsock*
iUYYbeZZYsocks
gVZaceaaVsocks $
gXaaZZbaYsoda $
cgaaXYaaXsofa $
bbZYYYZagsofa .
bgZZcYZaWsoft
gWZadZaaXsoft play
kcaaVZZZXsoft*
lYaaVaZaYsoftware
lYaaVaZaYsoftware update
bWZYfWYYisoi
bfZZcYZZXsola*
agZZcZZZYsolar
QqaYXXZacsold
UlaaYZabXsold #
RrZaXabbVsold $
XbZdYZYZgsold .
UlaaYZabWsold a
XfaaZaaaZsold eggs
SnaaZZbbWsold my
WgaaZaabXsold old
XgaaYZaaZsold one
iZZZYXbbXsold out
WiZaZZaaYsold some
ShZZWWabjsold the
dfaZXZaaWsom $
WeaZfaZZYsom .
XiUaUZcdcsome
WhaaZZaaYsome @baby things
XhaaZZabYsome @buying
XhaaZZabYsome @school and books
XhaaZZabYsome books
YZZZYZZZisome music
WhaaZaaaYsome toys
YdXUXZiadsome*
TcYYYZeagsomeone
VjabaaabVsomeone bought
edXWVWjdXsomething
aaZZaZgZYsomething .
aaYYZafaZsomething @asking
cfYZbaYYZson
ZjYZdXaaUson $
YgZdZZZbWson .
iVaaYaaaYson lai
XWZZZZbbjson turned
abVaUVfgdsong
abZZaagZXsong thi
YYZaXYabjsoon
YYZaXZabisoon .
VbXXgbXdcsorr*
VbXXgcWdcsorry
ZfaaWYaXhsorry for
bUYYgXYZisot
cXZYXaZajsot #
aXaaYZaahsot $
hXabZabbWsot mua
abWXdXcXhsoun*
dXYYYYdZfsound
XgYZXZaadsoát
idXZfWYYVspa
gXaaeXZZYspa $
WhaaYZbaZspace @rent and housing
WgaaYZbaaspace rented
ebYZXZiZWspan*
dbYZYZiZWspanish
ZaZaZafaZspanish .
cfXdXdYYWspar*
ZgYdYcZZWspare
gXaaZZaaZspark
bXXXWXhcfspea*
YaXYYZhYfspeak
XYYZiYZYfspel*
XZZZhYZZcspelling
fQbjXYWYfspen*
TVciYZVZmspend
XXTYYbXcqspend $
WYWhZZbZfspend more
ZaaiaaYaVspend on
XYYYaabYjspend over
VWbmdbcXTspending
YZXhZZeZYspending .
ZaWhZaaaYspending this
kRbfYYXaaspent
mSWXZabbcspent $
jYZYaaaaVspent about
kZWXbYcbWspent my
aXeiXZZaVspent on
XaahaaYaXspent today
gXaaZZaaYspf
fXaaZaaaYspf #
eXVeZZgXaspli*
eYVcZZfXasplit
WgYZYZYagsplit #
hcZaYYaaXspon*
iXaaZYaaYsponges
gXaaZZaaZsponges $
WfZaZbaaYsponsor
iWaaZZbaYsponsored
YgfXYZZaYspoons
bdYfXYZaXspot
dgYYeXYZXspot*
cfZZeYYZXspotify
kVaaYZaaZspotify $
XgaaYaaaZspotify royalties
hXZaaZaaYspra*
dgZaXZZaXsquared
gYZZYYZZesque*
hYaaZZaaYsqueegee
dUbcXXaagst .
mUZaXZaaYstaf*
nUZaXZaaYstaff
kVaaYZaaZstaff @wages and income
hWaaZZaaZstaff wages
dfXXVbYZfstag*
cdYYWYZZgstage
bfYYYabbXstall .
gVXcYaZadstam*
hXaaYZaaYstamp
fVXcYaZadstamps
dUZZccZabstamps $
heYYWZZZZstan*
dgZZYaaZXstand
hXaaZZaaYstanding
YYYYZZZZkstar
WWZaTacfkstar*
VWaVVddfistart
XYYYYYecgstart .
YYZZZcaagstart @times and dates
dabfYYYZWstarted
ZYagZaZaYstarted .
XWXYYZfalstarts
YYZZZaZahstarts @times and dates
bgUjTWWcdstat*
ZhaZYZaaYstate
WhaZZaaaZstate @savings and investments
VhaZZaaaZstate @wages and income
WhaZZaaaZstate pension
ZbYdXYYagstation
fdXiXYYYVstats
ZgWiXZZaWstay
YaXbgXYYestay*
YdZZfYaaXstayed
YYZZZaaahstaying
YYZZYaaahstaying in
gbdZWeYYVstea*
iWZZYcaaXsteak
gXaaYZaaZstee*
hXZaYZaaZsteel
aXYYZaabhstep*
cWYYZaaagsteps
iXaaYZaaYster*
hXaaZZaaYstet*
iXaaZZaaXstethoscope
efYYdYZaWstev*
lUZZeYZaXstic*
gXaaYZabZsticker
hXaaXZaaYstickers
fYaaYZaaZstickers $
hXaaYZaaZsticks
VXYbUVcgnstil*
VWYcUVbgnstill
VYZYZaaalstill @loans and debts
VYZaZZaehstill @wishing and planning
ZaaaYZaZhstill awake
ZYZZZaaZhstill has
XXabZYaahstill hasnt
VXaaaabahstill need
XXaYZaaajstill owe
WZZZZaaajstill owes
fXaaYZaaasting $
XlZZYZaaYstip*
WlZaYZaaYstipend
XkZaYZaaYstipend $
fZZZYZZabstocks
gXaaZaaaYstocks $
gbZZYZaZYstok*
haZZYZaZYstokvel
ZbVWWWWtdstop
ZXYYbYYpWstop .
ZbZaYaZZfstop @buying
aaaZZZZgYstop @correcting
ZYZZaZZjYstop @feelings and greetings
ZbZaYaZZgstop buying
ZZaZZZZiYstop stop
ZZZYYZZchstop the
aaaaZZafYstop wrong
dVeXXYYfcstop*
fVZaYZZaestopped
fYaaZaaaYstopped for
ZafYaaZaZstops
gdcVWacWastor*
gdZZXYaZXstorage
fdZaYZaaYstorage unit
hdYYbaZZWstore
gXaaZaaaZstore $
kVZaYZabYstore .
WffYYdZaWstorm
ifXYbbYYVstra*
hXaaYZaaYstrap
ZfZaYabbXstrawberries
dgcdUWYYbstre*
diYZXZaaWstream
agXYYZZZestreet .
haWXZhXVcstri*
ZcYaXjaYYstrike
ZaZaZfaZZstrike out
YZaaZgaZastrike the
hXaaZZaaYstring
jWZaeYZZWstrings
hYaaYZaZYstrings $
iXaaYZaaYstrips
hYaaYZaaYstrips $
iXZaYcaaXstro*
cbYXYYfYdstuc*
cbXXYYgYcstuck
ZZaabagZYstuck .
WbZZZaZagstuck in
ZdYZgbZaUstudent
XfbaYaabYstudent $
WgaaZaaaYstudent finance
WgbYXYZafstudents
iXZaVcaaZstudio
gWaaaaaaYstudio #
bSjZcZcWastuf*
bSiZcacVastuff
lWXZWfZaXstuff $
XZhdYZZaYstuff @asking
YYaYaYgadstuff from
XafZZaaaZstuff i
YaZahaZaYstuff to
gXZaaZabYstun*
hXZaaZabYstung
gXZaaZabYstung $
bdhTZZdWZsu
ehYZXYZbWsu $
dXfZYXXZesu .
VeXcXYZbhsu @health and units
XfYZYZZbfsu kien
WgdYZaaaXsu thang
cWXZmZcWWsua
eVZffYZZWsua #
hZWXhfXWVsua $
XabYcVeXhsua .
abXegXZaWsua @giving money
feZZYXYZcsua @household things
SWbanZbbXsua an
sWcaQbYaVsua anh
YfaZcYaaYsua ao
WWZbWcabisua ban
UfYeeYZaYsua bo
SXbblXbaasua bun
TWaaoXbbXsua ca
VXbajaaaYsua cafe
gWZZcYeZXsua cai
caZYgZZaWsua cho
eXZgVaabYsua chua
VXbbiZabZsua com
UWablZbbXsua con
iXaaXZaaZsua dau
VWaamdZZWsua di
cgaZZZYaXsua dien
YXZagaaaasua ghi
YZYbiZbaYsua gium
VXabiYabasua grab
aaXfdaZaXsua het
XYZaiYbZZsua ho
SYXbqTgZZsua khoan
gXZYbZabZsua la
iTabgYZYYsua lai
TRaauZabVsua luong
cfaaXZaaYsua mai
ocXXUXXZdsua may
XYWYkYhaWsua ngay
hceZVXZaXsua ong
YYYYgYgaYsua so
cXhaXZbbXsua thang
WVaamZbbXsua thanh
PUaauXabXsua tien
UWablZbbYsua tra
SXbalZabYsua xang
dccaTeWXdsua xe
acVbeWWYisuat
feaaUZabWsuat $
fYfXVWXYisub
gdZaXZaaWsub $
jcZZXYaaXsubs
hdZZXZaaXsubs $
gYiYXXXYcsubs*
mWZZZZZaXsubscription
kWZZZZZaXsubscription $
YZjZbZYaXsubscriptions
fXaaZaaaYsubw*
jXaZZZabWsuc
iXaZZaabWsuc khoe
fYaaYaaaYsugars
fYaaYaaaXsugars $
hYaZYZaaZsui
gcZaaYaaWsuit
iXaaYZaaYsuit $
fXaaZaaaYsuit for
XeWkZZYZXsum
aZXgaZaaZsum of
ZadlVWbVZsumm*
YYWoZZXXcsummary
YZYlaaYZXsummary .
XXfeZZZacsummer .
fagXYZZaXsun
iXYYYeZZYsunb*
XecVgbVZbsund*
YgbWebVaasunday
afYZeYbaWsunday $
bUdVfcXbbsunday .
gXaaZaaaYsung*
gXaaZZaaYsunglasses
aWZZXfZafsunn*
eXZaYfZaYsunnies
XYaaZaZahsunny
XYaaZaZahsunny .
jWaZYZbaYsuoi
gYaaYZaaYsuon $
ceZYXXZYhsuon*
ceYYXXZYgsuong
gXaZZZbbXsuong $
YYZaZaaagsuong mu
jZeYXYZaVsupe*
hVfZYZaaXsupermarket
hXYaYabbYsupermarket on
bfXYfYZaXsupper
eUdaaaYZasupplies
kVZaYZbbXsupplies $
XYYYYZfahsure
agYdXXZZcsurv*
WfYdYYZaesurvey
XgaaZaaaZsurveys
fYaaZZaZZsurvival
eUZYdbZZcsushi $
aaXZdYYZhsuất
lZZaWZZaXsv
iZaaXZaaXsv $
adZZXYZZfswar*
ZZaaaaYZfswea*
gdYcYaZZWswee*
gXbaYbbZYsweets
bgZZYZaaYswep*
agZaZYaaZswept
gXcdXZZZYswig*
gXceXZZZXswiggy
gUXZbdZZeswim*
gUXZbdZZdswimming
fYaZaabaYswimming was
fZaZYbbbXswimming went
YfWYbXbYgswit*
ZeXYbXbXgswitch
YaYahZaaYswitch the
YZaaYaZZhswitch to
XgaaZaaaYsyndicate @receiving money
ZdafXZaaXsyru*
YdafXZaaXsyrup
aXagYabbYsyrup $
gXabYZaaZsên
gXZZaZabYsăn
hVbYaXYdcsơ
bgZZYabbWsư
hVYZcZZYdsạn
fYaaaZaaYsả
XUZZXaZdlsắp
hYaaYZabYsắt
mZabZTYYasẹo
WZaaaaaafsẽ
YYXadbZWisố
bXaaYZaagsốt
XegUTgdWasổ
hXaZYZbbYsở
fYaZaaaaXsức
hZZcWcXXbsữa
WcggaZbUWt
afaidUVZWt #
ZeidTWYZZt $
dWWgZZZbct .
eVgedXYZVt @giving money
YZgcZZZbYt @groceries
ZYhYaZZaZt da
YZgcYZZbYt tieu
gWZYcdZaYt tra
YZgYaaabat xem
WbgcaYZWdta
jZYfWXZaWta $
TTkfTZZahta .
UiabZZbbYta @buying
VdYacdZZbta @giving money
YgZaZaabXta duoc
afWZaWaYgtabl*
XgYYcXZZftable
XgaaZabbXtable .
XUbbYaabitable for
hVaaXZaadtablets
jXaaYZaaWtablets $
gXabYZaaYtabs
ZgZaXYbaZtac $
VWXdhYjZWtach
WYYghYYaYtach ra
ZZZYaahaZtach tien
cWfWeYeZWtag
deTfUYcVgtai
heaYXYaaWtai $
YYYhYgYYatai .
fVWYVVfXntai @deleting
VgaaaZaaYtai @rent and housing
ZZYjXacZWtai chinh
bfUXTVeXotai khoan
fbaZZZZaXtai lieu
iRYYchXYZtai nghe
UjZZYYZZetai nha
XdaZYYaagtai xe
gYaaYZaaYtail
hXaaYaaaYtail*
SXVdXtaZatake
XZYeXkaZXtake away
YVcYUlYaftake it
YYaaYiaaYtake off
ZaZaYgZaYtake one
XXZZWpaZXtake out
ZZaaYkZYXtake that
ZWYcWpZZWtake the
gWXadcYZatakeaway
hVZYbeZZZtakeaway $
dYZYXZaaftakes
UeceadYXXtaki*
VeceacYXXtakings
WhZZZabaYtakings $
YbXYXXkXftalk
aXXXbXdhatalk*
fYYYXYefXtalking
ZaYYYZefYtalking to
XaYfYZZaetall*
fdaYXbVcZtam
iVabZabaXtam #
kZYYdbZYVtam $
YkYZYabaXtam ung
hXaaYZaaYtampons
bZbWcZXXitan
WgYZbaYactan #
caYZTXaamtan $
fcdZVeZYUtan gia
YdYYeaXYftang
aeYYUYZajtang #
WqaZVXaaXtang $
bVaaYZbagtang ban
SmZYfZabUtang ca
jVaaYZbbXtang co
gWZacZbaXtang di
VdaZfZYZctang gia
XYYgYaZbdtang hay
aSaXeXbbitang len
gcYZbYYZatank
dYVZVdeVhtao
fdZZYZaaWtao $
iWZZYeZZYtaob*
hXZZYeZaYtaobao
gbYVbbVYetap
jVaaYZbbXtap #
ghZZUYbbVtap $
YfcYfYZZVtap .
fSYXceYaftap gym
kXZZYYaaYtape
jXZZYYaaZtape $
fXfXZaZaYtarg*
fXfYZaZaXtarget
cbYZXYaaftash*
gbZZXaaaYtast*
gbZZXaaaYtasting
cbcbRafUdtat
hdZZXZaaWtat $
XahdYfXZUtat ca
agaaYZaaYtat nien
caYXdYYZftattoo
gUXWacYedtau
fYaaZaaaXtau cao
ZiZaYZZbYtaug*
ZiZaYZZbYtaught
bYYZZZYZktavi
XZZZaZZZitavi .
gacdcVUXdtax
hWaaYaabXtax #
pTZZWZabXtax $
WdYYdYZZftax .
UkfaXZZaXtax refund
iXZaYabaYtaxes $
fXdYgdVXWtaxi
gYaaYZbbXtaxi home
fZaaZZaaZtaxi la
aYaaYfaaYtaxi ra
cXZafZabYtaxi to
gXaaYaabYtaxi ve
ddWZUdYeatay
ejYYZXaZVtay $
cfYaYZaaYtay cho
aeaaZXXYgtay di
YgZaZZaaZtay tip
hXZaZZbaXtay trang
iXaZZZaaYtay voi
eaYSZdacdte
jTbaZZbaYte #
faZZeYZaWte $
dfbZdVbaTte .
dWZYXYeZhte @times and dates
jUZaeYZYatea
iUbYcXZZbtea $
ZfWfYWgYXteac*
YcZYZZhZXteach
gWaaYZabZteacher $
WhXgYZZaYteaching
YfaZZaaaZteaching .
hWaaYZbbYteam $
YZaaZgaZZtek
daXdWVfWftell
XXacYYdYhtell me
gZabaZZZYtell my
baaYZagaXtell you
YcYZXZZZitemp*
hXaaZZaaYtemple
hVbVeZTVkten
hYaZZaZaXten $
YZaagZaaYten .
ZZbZaaXaften @asking
ZZYagaaaXten @deleting
aZXZZZXZlten gi
YZYahaaaXten khoan
gYaaZaabWten mien
ZfbaZaYYatena*
ZgZYbXZabtenant
WgZaZabbYtenant in
TmZbWZbbXtenant paid
cWZdgYZZXtenn*
kXZZYZabYteo $
ZYeeeVcXYterm
dUgedXaZUterm .
agZZXdaZYterr*
fYYYeYYYctesc*
fYYYeYYYctesco
gXaaYaaaYtesco $
dYUbUjXWjtest
mVaaYXbbXtest $
UaXZZdZZjtest .
ahafYVUXetet
ejZYWYbbUtet $
ZWYbZabbgtet nam
WcYZYZZYltet nay
ZZZgZZYZatet toi
fYaaXZabZteta*
fYaaYZaaZtetanus
WgaZYZZactexa*
WgaZYZZactexas
aaYYXZYZltext
jZZZcYZZWtext*
kWZZcYZaWtextbook
gYaaYZaaYtextbook $
bagdcWUXbth
dXaiWZXZcth #
ccXZUZbbeth $
bUeYhYXYdth .
aahWZbZbYth ?
bXiZYaaaYth nay
fWdXWgeYWtha
hVZZeaaaXthac
gWYZeaaaXthac si
ecbhXXYZWthag
XebgZYZZWthag nay
geVcYcXWathai
gbZXWXaYgthai $
UjZYdYaaYthai san
fecZVWYactham
fXdaZZaaYtham khach
hVaaaaaaYtham quan
hWXiYZaVathan
XYchXYaZdthan $
iVViYaabXthan @times and dates
aaWgaaabYthan last
bZdgVZYYathang
bSmkabYaMthang $
fPafSXdajthang .
WjZYZZbbXthang bai
iYZXYYZeathang chau
ZdXYYYaZgthang chua
hacWXYZbbthang co
WhZcZaabWthang con
ZgWXYZhaXthang cu
WaYhYbbbYthang cuoi
XWXieaabZthang dau
WlYXcaabVthang do
VeYYiZabWthang hai
WhZYaaabYthang keo
gXZZYabbYthang lon
YhZYZabbYthang luong
ggVVWZaadthang minh
aaVjaaXaXthang nao
hdbgVaUZVthang nay
YYYYaaabhthang nhac
faceYYZaVthang ni
XYZcZaZafthang nua
iUXYcabbZthang phu
YZegYYXacthang roi
SSYXWadduthang sau
fVdYZcaaXthang tam
heaYYaaaUthang ti
XYXhZaaadthang toi
XXdZbaXbfthang tra
TefcecbYQthang truoc
VhYYXfadXthang ut
UZXVrZYZbthanh
TWZZmYabcthanh #
MQabzZccVthanh $
XYZagZabZthanh @gifts and occasions
YYZahZZbathanh @giving money
YZaahYaaXthanh @meals and snacks
aaZagaaZYthanh @times and dates
YZZahYZbZthanh chi
kWaaWZbbYthanh hoa
YfZYWZZbethanh long
XnaZVYbbWthanh ly
YYaaiZaZYthanh tien
jicXQeZaSthanh toan
deXWWXWbkthank
hbWXUVXhhthanks
hWXYVXYiethanks .
icXYbWYiTthao
gbaaXZaaXthao $
iWZdXaZaXthap
fXaaZaabYthap huong
SSZVhjUkcthat
XZfXjiYVTthat $
STVVciXkjthat .
eVcTbaVffthat @asking
VXZZaeZYithat @buying
YYZaaYaZhthat @clothes and shoes
aaaaahZXYthat @deleting
ZYYZfgZYXthat @meals and snacks
WYaaZYaajthat @shops and brands
XcYYfbYdYthat @wishing and planning
ZYfYYXbhXthat i
YYXdfYYgXthat in
XgaaZaaaYthat nghiep
XXYYeeYjWthat one
YYabhZbZYthat ra
ZYaaafaYZthat sale
WYaaWZbbjthat shop
ZaaahYaZXthat should
ZZaahaZZYthat to
eVVWdcWefthat was
dZUUbdacethat*
cYUUaeaeethats
jcaaYXaZUthats $
YYYZYfdfWthats not
WgXgVYZZdthau
XfaZZaaaZthau @giving money
XVZgYZaafthau con
bZXZgZWYfthay
VlXZlWZZRthay $
bXYfYgaZWthay .
iXaZYabbXthay binh
hXaaYZbaXthay bo
iWbbXZbbWthay bong
iXabYZabWthay cai
hYaZYaabYthay day
QVbbnXbYdthay doi
iWabXaabXthay khoa
kWaaWabaWthay lop
eeaaWbaaUthay man
gZbYabYXbthay nhot
bfYdZWZZathay pin
jXabXabbVthay toc
VaYZVdabjthay tra
fXeaYZZaXthay xich
aZcWhdWXcthe #
XafUdlUXathe $
WbfcSSebhthe .
ZdbbUbfUbthe @asking
UbddaYVbfthe @baby things
fbaZWbZaathe @bills phone and internet
bbWcddZcSthe @buying
bZaZgfVWYthe @clothes and shoes
VgWXbdcYcthe @correcting
XgVXcYdeYthe @electronics
gaXYbcYYbthe @feelings and greetings
hcYaYcZYWthe @friends and flatmates
ZceXZceYVthe @giving money
YaVagcWdZthe @groceries
cadZTeeWZthe @health and units
UgabYcVbcthe @insurance taxes and fees
hVZdbYZaXthe @loans and debts
WgaWffWaXthe @meals and snacks
gUWdZadYbthe @refunds and paybacks
eZXdeeYZUthe @repairs and services
bZZdgYWYZthe @selling and takings
edYeaaZYUthe @shops and brands
TfYegfYYTthe @sports
VfYWaZdXgthe @subscriptions
aadbddXZVthe @times and dates
ZReWeeYXithe @wages and income
gdVVWeXZethe @weather and sport results
ecaaUXaadthe a
YZZZhZabXthe amount
WdXXbWeYhthe app
abbdVWYdethe baby
gXYZbaZZcthe babysitter
ThYZXaYdgthe bank
hYbbWZaaYthe battery
YfZZYZabathe bbq
ZYYcZZXZjthe best
bgYYXaeaVthe bet
YZdWaaZZfthe bike
lXYZVYddWthe bill
dYXZfYaZathe boiler
gXWZabZYfthe bus
aYZZXbZZhthe cake
WgaaZYbbZthe candles
dbcccUYZZthe car
aaYXaahaYthe categories
gZabWZaaYthe chain
WgZcZZaaYthe chair
bgbbWYZaYthe change
gXZaZYabathe charity
bXZafbZaYthe chemist
iXZaYcbaWthe cinema
YhYaYYYZethe co
ZYYYdhZZZthe coffee
WgYaYdaaYthe company
XffYXZYabthe council
ZbZZYbhZWthe currency
XdXhZYabYthe damage
XZXYiZgZXthe date
adaZbccZVthe dentist
jXbaXZabWthe dien
YdXXaafbYthe difference
YVddbYafYthe dog
fZYZdYaZathe door
fYZaYZabZthe driver
ZXdgYYaaYthe duplex
YffXYYYZbthe electric
WYXciiZXUthe end
XZZadgZZYthe entry
ZaYXaaXaithe exchange
fXaaZaabYthe farm
haYYbZYaathe flight
WdZahZaaXthe flowers
iUdcWbZZXthe food
YZaafZbaYthe fuel
agaZZYaZYthe gate
hVbaYabbYthe gig
gWabZZbbYthe girl
gXaaYZaaZthe girls
gWaaZaaaathe grandson
WYbYhZbbathe groceries
iZZaXZabXthe guy
cXYafcaZXthe haircut
XfZZeZaZXthe half
fXZdZZaaXthe hall
gWaaYaabZthe hospital
cRYcbbYZjthe house
iZYaVbZabthe internet
YYXYfYiZYthe jars
eXXbXYYahthe job
fWZaYdaaYthe kitty
agZaXabbXthe lady
XbaZXacZgthe language
XUhbegUZYthe last
YYgWYhcZWthe list
ZgZaXZdaWthe little
hVZdZZaaYthe loan
XfaaZZabZthe logo
gaaaZYabYthe machine
ZfcdWXYZathe market
dbYXXYaafthe match
WYaahabbZthe meal
bUfXafYZcthe money
cfdXacXZUthe month
aZVjaaabXthe most
XXZfXYpYTthe nao
XgZZYaaabthe neighbours
gWfaWaaaXthe nho
YZaZhcZZYthe note
ZZZZZaZYhthe notifications
YYXgdZYabthe numbers
gZbbXZaaYthe oil
WZdcfdXXYthe one
XhaaYaabYthe open
XbYYfdYYbthe other
agaaXZaaZthe pair
YfYZdYaaYthe paper
ZUXdXZaalthe party
gXZaXZbabthe plate
cVfZdWXdcthe plumber
eYZYYagZXthe pound
YaeYXXaahthe pram
hXaaYZZeVthe price
XWaaTaacothe prize
gZXeXaZbXthe quarter
ZcYZfdZZXthe raffle
WgZZYdbbXthe rain
aaYgaaZaYthe red
YcfVgcXZYthe rent
gcYZXZZZbthe roof
ZXhXeYZaYthe salary
VfXYWffZathe same
YhYdeXZaVthe school
fYZZXZbZdthe screen
UdXbaeZYethe second
dbXeZabaVthe shop
gYYaYabbYthe shopping
fXaaZaaaZthe staff
iaZZXaaaYthe store
efZZYabaUthe street
kWXaYabbYthe supermarket
gXaaYabbZthe tap
ZagZdZYZXthe tax
ZebWfeYYVthe taxi
gWacZZaaYthe team
YWZaYaaajthe test
hXaaVYabcthe the
ZeZYgYaaWthe till
bXYZibZaXthe tip
ZZbZgYabXthe tips
kXYfTZcbXthe total
XgZZcZaaXthe twins
dbXcaacaVthe two
jZdaVYaZXthe tyres
dYZfZZZaZthe venue
YYaaZaaafthe vicarage
iXaaYYaaXthe viettel
WgZcZaabZthe village
aaaaYYaZfthe washing
fWaabbaaWthe way
ZaXXbaYaithe weather
iaaaVbYZathe weekend
YZdYYfZaZthe wreath
iYUiYZZbWthe year
bbdYfZXZXthe zoo
dfYYhXZZVthem
bfYXbeYZXthem #
dkXViWXYXthem $
bXeTafUddthem .
jWXaWcZbZthem @deleting
gXbaXZbbZthem @drinks
aZbaXaYZithem @family
haYZXWfaYthem @giving money
fXaaYZaaZthem @meals and snacks
UkYaVYgbZthem @receiving money
ViZZWZfaathem @wages and income
iXaaZZaaXthem an
YXZaYfaYethem back
hXZdZZZZXthem bao
pXYYYVeaVthem chi
ZfZaYZZbZthem cho
YWYggYZaXthem co
WjXdYacaVthem duoc
qWWaWWbbYthem giao
gWZaZabbZthem hoa
glUYRbiYTthem khoan
hWbaXZaaYthem nuoc
TnYZVZhZXthem thu
UhaZdZaaZthem tien
bYbZaZYYhthem vo
eUXYbXZhethen
dXaZXZbafthen $
WYXYfYYiathen .
gXaaYabaYthen a
aaUiaWhWZtheo
hXZZXZdaZtheo $
caYgXXeaXtheo @times and dates
YYXkZZcaYtheo tung
dYZZYYaaftheo*
fXYZXaabfthep
cUeTagfVcther*
hYYZaYYadtherapy
hYZaYZaaYtherapy $
ZUfUXffVethere
ibZbYYZbXthere $
XbdVXfaXfthere .
bUcYdaaZcthere @asking
cYbZXhZaXthere @times and dates
YaXYZYlaYthere a
fYabZZabYthere and
hYZbYZabYthere are
WZZZYZabjthere too
ZZXaYhZbZthere twice
fYaaYYaaZthermal
fZaaYYaaZthermal @clothes and shoes
fXYZeYabYthermometer
ZWYYYZfahthes*
gXZaZaabYtheu
VfXZdeWWfthey
aahZYZZbYthey .
VcYXcfYZdthey @asking
WhaaZZbbYthey @buying
ZgWZdbYZZthey @giving money
lUaaYYbbWthey @insurance taxes and fees
bfaYcbZZVthey @receiving money
XgZacdaZVthey @refunds and paybacks
XUaZYZbblthey @selling and takings
VjZZXfabVthey @wages and income
cWaYYZZahthey @weather and sport results
VbXYXfaYithey @wishing and planning
lVaaYYbbWthey charged
TgZafaabWthey gave
gZaaYZaZYthey got
cWaZYZaahthey lost
aYaZgYbbXthey only
ViZaYcbbWthey paid
VeZaddaaWthey refunded
XfaaXYbbathey returned
aXZaYZbbgthey said
XTaZYZbblthey sold
WYZaYZbZkthey want
VcWadcWedthey*
XhdiWXYZVthg
bWefYZaaYthg $
WgZfYZZaXthg nay
aaZTWVnYgthi
YhXYYaZadthi #
gcWYbbWYbthi $
ZZaZZafbXthi app
abZZYahZYthi bam
iWabZaZbWthi bang
gYaaaZZbXthi chung
ZbZZZaiaWthi co
XaaUbaYbjthi con
hYaaZaZaXthi dau
YbZYaaXagthi duoc
ZYXYZZnaXthi ghi
ZZXZZZjaYthi go
hXaaZaZaXthi lai
ZYaZaaiaWthi lam
UXgVYZcbjthi sao
XYabXYbbithic*
YZVajYbWethie*
kXaYXaaaYthien $
bXaafZabYthiep
UiVdjXcYUthiet
WlZYWaabZthiet ke
XXXdlXdZXthiet yeu
XWYZgbcWgthieu
VaYYhdYabthieu #
YWYXfXYajthieu $
XYbaiZabXthieu so
bfdYXYZZathim
WjZZXcaaXthin
WaeUabgXcthin*
jcfYWXYZWthing $
adVbbVdcathing .
VecbgYWdVthing @asking
YYYaiZaaZthing was
aWiVaWlXVthings
YZfYYYgYathings .
YZgYZYfaXthings @asking
ZZZZaagaYthings from
XZgZZYeaYthings i
bYYZcaWZhthink
YaaaZaYbgthink $
UWZaXYZenthinking
UXbcXYaZnthinking about
gbYYXYZZethir*
ZZddUYcdYthis
VWUUXajmcthis .
jcWXWaZacthis afternoon
ZZYYaZhYcthis app
aaXYabgaXthis for
gdefQcUZYthis month
YYfcaaYaZthis quarter
XZgeZZZaYthis season
aXbgaZYaYthis summer
XXggYZZaYthis term
ZaYYaagaZthis thing
aVXbgdYYcthis time
ZaYYaaaafthis to
ZaYZaZaafthis too
beeabbTWathis week
XYdhZZZZXthis winter
YZZYZZbahthis with
ZZZYaagbYthis work
aaZYZahZZthis works
XZhjXYWZZthis year
hXYcUbYYfthit
gZZZWcZZbthit $
gYbaZZaaXthit ba
iXbaYYbaXthit bo
bUaaYabbgthit heo
WfXagYbZXthiết
aUYbebZXgthiếu
hZWYdYWXftho
cZaaVZaaftho #
kaZZVZabWtho $
iWYYXeZYatho .
dfaZWZbbWtho ho
gXdZbYZZXtho phu
fVZZYZabetho sua
cbWWYabhbthoa*
gSZZbeYZbthoai $
hWaaeYZaVthoai .
TYbaYaaakthoai con
VjbaZZZbXthoai cu
YYYZYYYoYthoat
WSUWkaUqbthoi
gXabXYbaZthoi #
UWaarYbYWthoi $
bZUYgXVjbthoi .
XYaahYacXthoi @correcting
YZZaXdZgXthoi @deleting
WZZZcXXkbthoi @family
XcaaXZafbthoi @feelings and greetings
ZZaaZaagYthoi @household things
XaZZeZZgXthoi @times and dates
XXZaXcakYthoi bo
YZaZYZZiZthoi chi
XYZZdYZiYthoi co
XXZZdYZjathoi con
WXaafYZkWthoi de
ZZabWhZcYthoi dung
YYaadZZhXthoi em
YYaaXXZiethoi khoi
ZaaZXYXhcthoi khong
WWZZcXZidthoi nha
YYaZXYZidthoi nhe
kaaaWZbYXthoi noi
XXbaiYbZYthoi sua
ZZaaXYakYthoi thoi
ZaaaYhZbXthoi xoa
bZThbZaVfthon*
bZThbYaVfthong
gWaZXeabYthong gia
XYWnXafZWthong ke
bWfXagWdWthos*
cWeXbgWdWthose
dXYZZXZfdthou*
ZZZZZZZjZthoát
eicXeWYZTthre*
lVaZXZaaYthread
cidXdXYZVthree
fZZaYaaaYthree .
ZafaYZZaathree things
WfZZfYabXthrew
fcZaXZaaYthri*
fXaaYZabZthrift
bdZdYhWWXthro*
hYaaYZaaZthroat
XfafZeWWYthrough
agZZYZabYthrough $
ZZXgeYYaXthrough on
YhZZZZabYthrough the
dWYYYjaZZthrow
YYZZZhaaathrow out
gbZZXZaaYthru $
YfZaZaaaZthru .
XedfcaYXUthu
dVgVacVccthu #
fjWWbbWZYthu $
ZUdbiZZXYthu .
hXYYcZaaZthu am
XecXfXaZYthu bay
YVgnWXaaVthu chi
XgZZfYZZZthu chu
YWgeaYZbZthu cua
XfYeYaZbXthu dc
TfdfXaZbWthu duoc
jZbdWWYaYthu hai
WhZZcZabYthu hom
VjZYZZbbZthu lao
XmZYXZabWthu luong
ZYZbZZZZhthu may
XZZfaaaaathu nam
bZgWaaXbZthu nao
UieedVcWUthu nhap
aZYfaaaaWthu nhieu
WkaZZaaaXthu no
gWhXXZabYthu phi
WgaZZdaZYthu quy
fYZZYeaaYthu thai
WWegYcZaYthu thang
UoZYWYZacthu tien
aVggcXXaXthu tu
aYYYhacaYthu vay
XgYfWaabXthu ve
XaYgZZdaYthu voi
jXaaYYbaYthu y
ecUaffWWZthua
WfYYWYabithua #
bcXYgeaYUthua $
XaZZegYYYthua .
hWaZYeZaXthua bai
lVaaXcaZVthua do
dgcYXZZaWthua*
chYYXZabYthuat
ZjZYYZaaYthuat $
YfaaaaaaZthuat duoc
bYYYgaVcathuc
YgZZbYaaYthuc @tools and materials
gYcWceXZWthuc an
YZaafabaXthuc nhan
ZdZgXYbaXthuc pham
YZaaiZbYZthuc ra
YfZZdYaaYthuc tap
efaYbdXZSthue
XjXZcZbbVthue #
ZfXZfbZYWthue $
XXZafYaZfthue .
gXeYZZaZYthue cau
UZbZjabbXthue con
WiZbYZbbXthue dong
hWaaaZbbYthue ghe
gVaaaaabYthue mau
hVabYZaaZthue mon
iUabXabbZthue nguoi
chXbaYaZWthue nha
mSYaYYabathue thu
SlZbYZbbYthue tra
gYaYZaabXthue tro
XgYaXeZaZthue vay
efXeXWaaWthue xe
VaWWhVWndthui
WdZZgXYfWthui .
gZYXbYcWdthun*
hZYXbYcWdthung
fTaacZaabthung #
iWaaYZbaYthung $
hYaaYYaZZthung cong
fZcXbaXXbthuoc
ZXXXbWcYnthuoc #
daXYVfaacthuoc $
dgXbXZaZZthuoc .
hWZbYabbXthuoc cam
ZWgafXZaYthuoc cua
hWYaZabaXthuoc da
gWZaXYabethuoc ho
gYZZZabbXthuoc huyet
fXZadYaaXthuoc khop
jUYaVfZacthuoc la
ZaXgbabbXthuoc men
iXaZaZbbWthuoc nam
iXZaYaabWthuoc nho
fWeZZZZaYthuoc nhuom
hXaaYZaaYthuoc tay
fYbaXabbYthuoc tru
YhWcZXXYgthuong
ZgZaYdaaVthuong #
YfYaXWZYjthuong $
WidZXaaaXthuong .
XgaaYabaYthuong chuyen
VmZYYabcVthuong cuoi
XiacXZabXthuong doanh
WiaaYaabXthuong du
XYaZZZZYkthuong ghe
VdaZXaaafthuong lai
ViaaYabbYthuong le
XiZZZabbXthuong nong
TiZXgZabWthuong quy
WhaaXaaaYthuong them
YcbUiaWWfthur*
dfZZXaaaXthurs $
XYYZgZaaethurs .
XbbWiZYYethursday
YYaZgZbaZthursday .
fWZaZeZZZthuy*
fWaaZeZZZthuyen
fgdbVaZaSthuê
haaYZYYXdthuốc
RTZalaaafthành
bcXaeVbabthêm
VVaZXakZgthì
XgaaYbabYthìn
YUWXjbVoWthôi
ccZVdYXZgthông
XgaYZaabZthù
gaZZZXcYZthùng
jWZZXdaaXthú
bdZZWZZYgthương
WgYbbYZZdthưởng
gcYaYZaaXthảo
RXZYUfbdothấy
YXZddXZYhthật
ZgXVbaZZethắng
dfVVbcYabthằng
hbWZXcbYZthẻ
YXcdWWjXcthế
cXYYXYfeathể
fXYcXaZZethịt
ZYXiYaeZXthống
XcZZYZZZhthời
YYaaYZaZithở
WYXchYdZYthụ
dXcVbbXbdthứ
UfaZgcaYWthừa
XbYdgXZeVthực
dbVcVZVheti
ZaYhZZabXti le
YhaaYZaaYtia
gaYgXXYaXtich
fZbWbaYYdtick*
iXYXbdYYbticket
lUYZYcaaYticket $
cbcWcVYZftickets
iWabZabaVtickets #
hcbaUYaaYtickets $
hXaaYaabYtickets for
jVaaYZaaYtie
YcceVZVXjtiem
hWaaZabbXtiem #
hWaaZZabXtiem $
RVaaWaabqtiem do
VhYgYZZbXtien #
cmXbZaZaRtien $
VTfcZadbdtien .
XZZabegYWtien @asking
eZYXdWZfatien @baby things
hbbbRecaTtien @buying
fgYXaWZZatien @car fuel and parts
ZdaiYYZZWtien @games music and films
faWWbbZZctien @gifts and occasions
bdXedcaXUtien @giving money
gWWdbZaXdtien @groceries
ZUYYdcZZhtien @insurance taxes and fees
fXWWacZZftien @meals and snacks
hYdcWYYZYtien @medicine and doctors
baZfYZaaYtien @people and firms that pay
cXYfbZcaXtien @places
dUYXeegYVtien @savings and investments
cdcdcaWZStien @school and books
YeWaeedYTtien @times and dates
fSeXedYZZtien @transport
WeZgYYbaYtien @wages and income
VmZYaZYaYtien @work done for others
eeYiTUaZatien an
gWYYXZabftien ba
UgeWfXiYUtien ban
aVYYdbZaftien bao
ahYYgXZaWtien boi
ceZYVdZYbtien bun
gaXYWdYYetien ca
WhZeYZaaXtien chay
fWheYbbXRtien cho
XgaaaaYaZtien chup
QkZZcddXXtien coc
dfYYfWabVtien com
ZdYafYYaYtien dau
WeYjXXabYtien day
XfZZaaaaatien dich
aYdVdbdeTtien do
VdYZgYZfYtien dung
WbfYYgZaYtien ga
hcXYVXZaetien gao
fVdeWWYZdtien gas
WhZaZZabZtien giao
hbYYZZbbXtien giu
WcVdhcXYatien gui
cgYcYYaaXtien hang
fbXXaXZaetien hoa
dVecbZWYctien hoc
jWZZZZaaYtien hoi
ZYgZZcZaZtien hom
XXZXfgfXXtien hui
WhaZZaaaZtien huu
XdZafXZZbtien internet
gYZaXYZZdtien khach
bfXYXZaactien kham
ZgZZZYbbXtien khoa
gXaZbZaaZtien ky
SnYhTeZYWtien lai
WldYWZZaYtien lam
agYYXXaaetien lau
gZZbZYabYtien loi
cibZVcZbTtien mat
WfbaZYfaWtien may
VhfcXWbYatien minh
dldYSXZbVtien mua
VkXdVeZaVtien mung
fZeVcdYZVtien net
iSccdWaWctien nha
ZZWicZZaYtien nhat
bbYZXdXYgtien nuoc
ZZgXZabbZtien phan
fdYZVXabdtien pho
hbXXgXZZWtien phong
UiZdYaZaZtien phu
fgZYWYaaZtien qua
XZXgadaaXtien r
fZaZYZaaZtien rac
UcYgbeYXatien roi
YdaYgZZaXtien san
bdXXeVdYctien ship
ZYYaZaabftien sieu
ahXddVXYatien sua
jXbaXYbbWtien tai
WjaZXZbbYtien tang
YZaZXZeYgtien te
WiaZXaaaZtien thai
TibXfZabVtien thang
egYZVZbbXtien thay
WiZdXaZaZtien thiet
bYXbgfYYWtien thu
VfgbacYZVtien thue
WfXgebZYUtien thuong
YgYYfZaaWtien tien
UeYagfYZXtien tip
WgZaYcaaZtien tour
aggVXUXZetien tra
gYZaZXZYetien tro
gZZYWXabetien trung
aZgZaaZbWtien tuan
iWYfXcZZWtien tui
fWYZYffYXtien vang
ZZfXcacaXtien vao
XYcdYZZZgtien vat
bdWfYbXaZtien vay
cfcaVWZZctien ve
XfWWeXbYftien viet
iXZaYZabYtien vitamin
edgbVYYaUtien vo
YYaZYiaaYtien xoa
gZYYYYZZetien xoi
ccVVbWgXhtien*
dcVVaWgXgtieng
fhZaaaYbQtieng $
XXYYbabZjtieng .
dZYYWXhYftieng anh
VbaahbabXtieng ruoi
ZZaaZaXaftieng viet
gadXUWeXetiep
gWeZYYaaYtiep @people and firms that pay
gWeZYYaaYtiep khach
cddZfVWVctiet
egWdgXXXUtiet kiem
bTehWgXXatieu
jOTZWkaagtieu $
jWecUUbXctieu .
XaTkaebbVtieu bao
WaWibaabXtieu cho
gZaeXZZZXtieu co
YXaZZZaahtieu de
XZnWaaZbWtieu gi
hZaZXXZbatieu go
aaWfaZbbXtieu het
YajYZXabXtieu hom
gZZZZYabZtieu kem
XaYhaaabXtieu khoang
XZbjaZbbVtieu may
ZbWiZaXaZtieu nhieu
XZgYaaZbZtieu nhung
VWWjWeaYgtieu qua
VbdgZXabYtieu thang
ZYgcaZYaYtieu tu
biYYYZbbXtieu vat
fWYYbYYZgtigh*
bYYYYZZahtight
gXZacZaaXtights
XgaaZZaaZtiki
agYZeYZaXtikt*
ZgYZeYZaXtiktok
ZgVfVaXcctil
XXYcZZaaitil #
bgZZZYaaYtile*
bgZZZYaaYtiles
VdbbbaWbctill
WhZaWYbbctill $
YYYYYfaagtill friday
ZYgdZZaZXtill now
ZZoUXZaWctim
ZZhaZYZbYtim ho
YYobXWZaZtim khoan
ZZgZZYabZtim may
ZbdVZYXeetime
XfZZXYaaftime #
geZZYYaaXtime $
XXVcbWZiftime .
fZcXZYWXgtime @asking
gadaaZXZXtime i
dYcYVeWYftime*
cYdbUeXYdtimes
gYaaZZabXtimes $
aaWfbaZbYtimes did
ccZZgYZZXtims
cadZTchUbtin
iWZZYiYZWtin $
bdgYWYXZdtin .
YXXYaZibbtin nhan
YfYZYYXYiting
XfYZYZYYiting ting
VZUhddZaatinh
dgaXXfaYUtinh $
YZYYXiZeatinh .
fYZYgZXXctinh bang
gYaZbaZaYtinh dau
XXZhWZbaftinh gium
ZZYlZZYZXtinh hinh
XYafZaaaatinh ho
baZaYhZWZtinh khoan
YZYgZXbgXtinh lai
TXbZXYbantinh mua
ZZZZdafaWtinh ngay
ZaaZZhaXZtinh nua
eXZfeXZZVtinh ra
XXaahZbbZtinh them
XeYgXadYWtinh tien
YaZhZaZZYtinh tong
YaZZkaYYYtinh vao
gaZaYZabYtins
fdZZeYbWUtip
heaWaYWYbtip $
gUYYgcYZZtip .
iWZZZZbbZtip for
XgdZZYabYtip from
ajZZWZZaYtip jar
jUbbZYabYtip of
XiabYaaaWtipped $
YfeYZZabXtipped me
gXaaYZbbZtipped the
UicfdXaUXtips
TrZZWYbaXtips $
UldYVaZYbtips .
YhZZYabbXtips tonight
hdZZXZaaXtire
fWXYWYYditire*
aXYYXZYeitired
XYZZZZaaitired today
iXZaZZaaXtires
gXZeYZaaYtith*
gYaaZaaaYtithe
gYaaZaaaYtithe $
cbXWaXeYftiếng
fXbYWYcYdtiếp
YcZdVYYahtiệm
VhXiXdaYWtk
ZZZYZZZZjtks
YZZYZaZajtmrw
dXYYfVcYeto
WYecgVWXgto #
aWWXqWZZato $
YgVfUWaebto .
caZbUXefXto @asking
XWYZeXZakto @buying
kbXYXXgWYto @deleting
kSbdcXYYZto @family
dfYYeYZYWto @feelings and greetings
bVXbbXXckto @giving money
YfZZXYZZeto @health and units
hXZZbeZaUto @meals and snacks
gYaaYaabYto @people one pays
jWeXVYZadto @places
gSbXZZcaeto @receiving money
gYcZYZaaYto @religion and donations
fYZaYaZYeto @savings and investments
VXeikUZVXto @times and dates
ZZZZfZXZdto @tools and materials
bUXcaZXcito @wages and income
gYZcYZZbYto @work done for others
fhYZUZgaSto a
hWXWWYjdYto add
fWeaYZaaYto anna
YYZZYaYZkto answer
ZZaZaaYgZto ask
WUZZbYaamto be
faaaXZaaYto bun
YXZaXYablto buy
gXaaYaaaZto dad
YaXjYaaaYto date
ZbZZaZgZZto delete
gYdYWYeYYto do
YZaaXaZahto dollars
XYaaYaaZito earn
ZaZZaaWaito excel
iYYbYZZaato get
aXVXbgZXito go
fXaZZaaaZto grandma
hXZaYaaZYto huy
fZaZXYdZZto khong
XYcZkYYbWto last
YYaZXZeagto len
gYZaYaaaZto linh
laYaYYaYXto log
XgaZZaabXto loi
fYaaZZaaZto lunch
fYdZYaZaYto mama
hXZaYbabYto maria
QnYcbXYdZto me
gYaaWZaYdto mi
jZcaQWWdeto my
ZaZagaZaYto necessities
aYhXZaZbZto nhat
fXaaYaaaZto office
hWbbXbaZYto ong
bUXcXaXcjto pay
fWaaceZaUto pho
YYaajaYaYto play
YZXYaahYeto put
iZaaWaZaYto replace
dhZZWaaaWto roi
gXaaYaabYto sam
YaZYabaZgto save
gXacYaaaXto savings
dadaVbfYWto see
WaaYaabahto spend
YYaagZaYbto that
hcYZaWWadto the
XYXdYZeYhto this
ZaaaaZgYYto type
XZXYcajYbto write
YaYYYYghXto you
abZZXYaagtoa
efbXQeXWftoan
VZYaYYZbmtoan #
deZZXgaaUtoan $
fRXdZbYaftoan .
ZZhXZZaaYtoan bo
WiabXZbbZtoan lai
dfaaUZbaYtoan not
VhZZYebZYtoan tien
bXZZZZaaftoan*
bWZZZZaagtoang
gXaadZZaXtoast
hdaWVYYYdtoc
fWYZYZaaetoc #
nVcZVYaaXtoc $
SkaaZaaaZtoc cho
jWaaYZabXtoc do
kXabXaaaVtoc moi
dfaXaaUWftoda*
dfYYaZVXftoday
emWYUYbbWtoday $
fdbZaXUXetoday .
gcXYXdabVtoday i
kVZaZabbVtoday paid
iWhYWdZZUtodays
gYaaYabbXtodays a
hVZZYZYagtoei*
gVZZYZYagtoeic
iXaaYZaaYtofu
ebUgXXdcWtoge*
eaVgXXdcWtogether
gZXdYXdZXtogether .
UjfVVXfYctoi #
XaYUdeUdgtoi .
lVcYWYebVtoi @buying
WXaZeXcZhtoi @groceries
VdbgVaYadtoi @times and dates
XYcWYXeahtoi @wishing and planning
XXYeYaZagtoi cuoi
fUcaWcZYdtoi da
XYgYcaWbbtoi ghi
XYflaaXZTtoi gio
WVZYZYaantoi luc
kWcaXYabVtoi mua
RiceWXYYhtoi nay
WYaZYadaftoi nghe
lddZbaWYQtoi qua
VkWeVaacXtoi thang
ZgccWYZZYtoi thu
iXaYZaabXtoi vs
jXabXZaaXtoi vua
gYbXcaXYatoil*
gYaXcaYYbtoilet
WcYaXYZZjtold
iZZZacZZWtoll
gbaaYZaaXtoll $
fXZZYeaaXtoll*
fXZZYeaaYtolls
fYaaYZaaYtolls $
fbXcVYYYgtom
lYYXWYaZdtom $
XgYZYYZZetom .
dXYYXZdZgtom @asking
WhYYYaaadtom @giving money
gWaaZZaaZtom back
fXaaYaaaYtomato
VWXXZZZfmtomo*
VWXXZaZfmtomorrow
VZZaaaaahtomorrow $
VYXXaaaZotomorrow .
bZZZbgZZXtoms
lUYoVcXaPton
qTbYYabbSton $
XYYiaaabWton bao
YZZhbZaaYton het
WaYhaabbXton may
ZZZhZaXbZton nhat
YaagZaaaXton nhieu
fXaabZaaYtone*
gXaabZaaYtoner
faRpcWYXVtong
bgZVhYZaTtong $
XZYiYZWYgtong .
aZXhbaZbXtong bao
XZXoYaYaWtong chi
lTYebZZaVtong cong
kYaXZaZaYtong do
YZZhaaZbYtong hop
XYYnZaZZXtong ket
WZaZjaaZYtong la
YYXjaaZbYtong may
YZYgbbabXtong nhieu
WdVnYaYbXtong thu
nVWiTZYbXtong tien
WiWXZXZZitoni*
WjWXZXZZhtonight
YjYZYZbbWtonight $
WfXYZYaZitonight .
ZWYVcacbhtoo
YgZaYZabZtoo $
aXfXXagXctoo .
cXVaiXWZftoo @asking
WZZZYZabjtoo expensive
YZZZiZaaXtoo many
cYWadYXZhtoo much
cjcWbaXWYtook
WfZZXZaZgtook #
clXYbYaaTtook $
gYZaaZabYtook @family
XgaaaZbbXtook all
fXaaYabaYtook it
jVZaYZaaZtook out
hXXXbdYYctool*
gXXXbdYYdtools
fWYZXfaZbtools $
gbZZdYYZXtools .
gdXXWdYYctoot*
ibbfTaWXYtop
WfXhXZYZctop #
oUZZYZbaXtop @repairs and services
oUZZYabaXtop up
hYcZXZabXtopped
hYcZXZabXtopped up
cXZZgcZYYtorc*
cYZZgdZYYtorch
fXYZdYZYetorq*
eYZZYZZaftorque
ZdWeXYXZhtot
eaPmbbbXVtota*
faPmbaaYVtotal
jZZgVYZbVtotal $
eWXlZZYbWtotal for
YcYhYaZbYtotal from
ZZXgZbabZtotal since
YZZhaaZaZtotal this
WXVgdZcZctotals
ZZXgYaabYtotals for
XiZeXhXYTtour
VhZaYeaaXtour #
cgYZdYZZWtour*
bgZZYYbaXtournament
agZZYZaaYtournament $
cYaZYfabYtow
efadWYZaVtowa*
XfdYYaabYtoward
gdYeXYZaWtowards
hdZaXYaaXtowe*
kWaaYZaaXtowels
hXaaZZaaYtowels $
fXaaZZaaYtoy
gYZWcbYXctoys
hZXYacYYbtoys $
ddZXUeYZetoán
gYXZaYcZatr
fbYZdZaZXtr #
gYbbYaabXtr @buying
gXbbYaabXtr @selling and takings
iXbaWbbbWtr giam
gXbbYaabWtr sale
egaVZdXXatra
aecZcZZaVtra #
anWWZXYYctra $
bbcTZjWWdtra .
hXZaZZYZctra anh
acZbXZZZftra ba
iYWYcYdaWtra bang
hWccYYZbXtra bao
jXabYaZbXtra bot
hXZZZbabXtra chau
fVfWYYZaetra chi
icXYYZbcWtra cho
iWaaYZabYtra chu
YWYZiYZZgtra co
gaabYXZaZtra coc
XkZaWYaZbtra con
dedXcYYaVtra cong
fSWaeeaYatra da
bWYagcZaXtra dau
aXabZZaYhtra di
gUcbbWcYatra gop
XhZaXgZYYtra hang
eUXbXcYagtra het
ZYaaZYbagtra hoc
WgZaZdaYZtra khach
feYbcdZYStra lai
gXYZZeaaYtra linh
XiZaYabbWtra luon
mYbYTXabatra luong
ZYiYaZaaYtra may
TgXXcXZajtra minh
gXYeaYZbXtra ngan
gjfWaXaYOtra no
ciYZWYYYdtra not
dWYaWWfagtra phi
WcYZYmaYWtra roi
YZZZZaaZgtra sep
gWXYYdZZetra thang
UbaahZbbXtra them
iVccXZZaYtra tho
aheZTZabYtra tien
dfYaXZZaYtra trc
fbYZgYYaVtra truoc
YYZaYkZaYtra xoa
iVYZWXfZetrac*
kWZaXYfaWtrack
gXaaZZaaYtrack a
hdYZbYZZYtrad*
eWYYYZZZitraf*
eWYYYZZZjtraffic
XYZZababitraffic for
jZZYbYZZZtrai $
XgaZZaaaXtrai .
iWaaYabbXtrai @groceries
cZahaaZZUtrai bao
UkaYZabbXtrai bieu
UlaaaYbbWtrai cho
WhaaZaabXtrai chuyen
bjaZXaaaVtrai dua
WhaaZaaaXtrai gui
hWaaaZabYtrai hoc
VWbaZbaaktrai hoi
WhbaYZbbYtrai li
XXbYabbbgtrai luong
VgaaZcaaYtrai moi
VWZbZabbjtrai mua
ZhaZYaaaYtrai phieu
ZkaZYYbbUtrai tra
VhaaZaaaYtrai ut
dcUacdYXbtrai*
gXaaZZabYtrailer
ffaaWXbaWtrain $
hWaZYabbXtrain cost
YWZaZZabitrain is
XYaaZabaftrain leaves
gaaZWZZaatrain to
fXaadZaZXtrainers
cfaaXYabWtraining
dabhbZVVatram
ehZYXYaaWtram $
bVXkXYZYgtram .
YZZhYbaaZtram tien
hXaaZYaaYtram xa
cfXXXXYfetran
hWZZYZabctran $
dehWcWXUctran*
eUZadZaabtrang #
hcYaWaabVtrang $
bUcYYZXaltrang .
ZZpYYXYYYtransactions
ZZmZZYYYYtransactions .
gXaaYaabXtransfer to
dkYcWZaaStransferred
dkYaWaabTtransferred $
VkaaaabaWtransferred me
XYYYYaYamtranslate
YhZaXaabXtranslation
iWYZfZZZXtransport
gXYZgYYZYtrap
eZZaYfZYZtras*
dZZaYfZYZtrash
cXYYhXYhWtrat
ZXYZhYYhXtrat .
ahXdaWcYXtrav*
agXdaXbYYtravel
VhZacZZaZtravel .
gWaaZaaaZtravel insurance
cgZZWeZZWtray
cdccWWhXVtrc
bgZaYZZaYtrc $
ehbXUVYZftre
egZaWYabWtre #
ffaZYZaaWtre $
XdYYWYZaltre .
YgaZaaaaXtre duoc
ecdYWeYZVtrea*
hXZaYcaaXtreat
gXaaZaaaZtreats
bfXXceZZWtree
XdjdSXdXZtren
WUmfXXWZftren $
jVYYaXXYitreo
gYYdecZYTtri
hYaZXZabZtri $
cgZZXcYYatria*
cfYZXcYYbtrial
iXcZXYdZXtric*
hYdZXZaZYtrich
cVVhcWYYgtrie*
iVYYYZZZftriet
iXbZYaabXtriet san
VYVheYZZetrieu
XYXiZaYbbtrieu .
aheZYYYZXtrim*
eeceXYYZVtrinh
fbfbTXZYctrip
gWZZZZaadtrip $
cWdYYZYagtrip .
ZfgYXYaaXtrip*
ZffZXYaaYtrips
caZfXaaaXtro #
fgYXWYZZdtro $
iVYYYaZaetro .
TlaYXaZZdtro cap
ZdVXfaUXjtroi
WWaYZaZamtroi #
acXcfWWXgtroi .
dYZZYZYZgtroi dat
ecYYWYaZgtroi mua
YYaZZaaahtroi nong
faaaYYaaYtrol*
daXfeZXWYtron
YbZcgYZWctron .
gWaaZaaaZtron @health and units
iWaaZYbaZtron bo
hVaaYaabYtron goi
XcdcTaZaftrong
fdZZXYaaYtrong doi
VcYaXYZZltrong tai
YafcaZZbXtrong thang
YYefaZYbWtrong tuan
WkZaXZbbXtrong tui
UYXgWYZamtrong vi
cgZZXZaaYtrousers $
hXaaYaaaYtrow*
hXaaYaaaYtrowel
fXVgkbaXOtru
XZaafZabZtru #
oWaZWYaaXtru $
aZZfZaabXtru chi
ZaZhZZZaXtru het
mUaZTfaaWtru luong
gXZZYbbbYtru thang
UaZeiYZbXtru thue
WXYchcZaYtru tien
YfWcZZbbXtru xang
bdYYTfXYitrua .
gWaaYZbbZtrua com
VXbaiabbXtrua con
lbcaUYaaUtrua nay
XYbahZabYtrua thanh
kVZaXZbbYtrua thu
bcbWbYXYitruc
eXcYWZZaftruc dem
jVZaZZaaYtruck payment
XhZZYZaactrue
jXaaYZZaXtrun
jXaaYZaaXtrun chi
cfYaYdXVbtrun*
iXaaWYabatrung #
jbXZdWZYYtrung $
YUWXhfXWjtrung .
XaXlZaZcWtrung binh
XgfZZYZYYtrung de
VkaZZYbaYtrung lo
YZZaZiaYZtrung roi
WfaZWYabftrung so
dgaZWXbcYtrung thu
UoaZYZbbUtrung thuong
VjbaXYbbYtrung ve
fgWXdXYaZtruoc $
aYcdgccXStruoc .
hVZZZaabZtruoc @giving money
XUgZTXYbptruoc co
kWhZWcXZUtruoc do
fbYZYZZabtruoc gio
YZiYaaabWtruoc mua
cgWWYdWeatruong
gdaZWYabWtruong $
bfZZXZZabtruong .
VkaaYabbWtruong thuong
WiZaZZabYtruong tra
hWZZXYabbtruot
hXaaYaabXtrám
bbaWcXXXitrâm
XcgcVYdYatrên
gWaYYcaaZtrì
XZZbYkaYYtrùng
iWZYdZaZYtrú
RlcXbXYactrúng
WdXhcZZaXtrăm
cWZaXZabftrần
ZfZZZYZdZtrận
fXaaYaabYtrắng
febZYZZaUtrẻ
YdZZXYaahtrễ
gZZZYZabZtrị
fbXeVZZZatrọ
adYYdXWYgtrời
YZbZZaYgatrở
WkYaWYgYYtrợ
fTcXcbZZctrứng
cXXfiZbZTtrừ
cWkZZXaXatu #
hddXbXXZWtu $
WfWWdYXgdtu .
ZaYZYdgZYtu @asking
gXaaZaabYtu @buying
UlddXZaaVtu @family
ZdXZidXYVtu @giving money
afZaZaZaYtu @loans and debts
ZciYYZZaYtu @people and firms that pay
bccdXcYaVtu @receiving money
RbghYaZZatu @times and dates
gWXacbaZYtu @wages and income
XkYYYaZbZtu @work done for others
VgZaeYaZZtu bep
XjYcXcZaWtu cho
XfZZdaaZYtu chu
XgdcZYaZXtu con
WYfbYZYfYtu cong
XdeXZZYgXtu da
UVihYZhYUtu dau
XdYYYZYZktu day
XXZZYZhZftu doi
XiZaYaaaYtu dua
WXciYaYabtu hoi
fZeYZWYXctu lanh
YYciZZYaYtu luc
iVaaYbaaWtu muon
XgbXaZdaXtu nam
baWiaaZaXtu ngay
iVZZZaaaZtu nguyen
YYZZZeZZftu nhien
YfZZZaaaatu phu
YYbgZaYaYtu tet
VaefXZabZtu thang
WhZeZYZZZtu tho
YYXgZeZaZtu thu
TgYZYdZaetu tra
ZZWWXYhmVtu tu
fZZZYaabYtu van
gaeXYZaaXtua
YbhhUVYXetuan
jfWUWZZadtuan $
dcbhWWXYZtuan .
ViYYZZabbtuan @giving money
XiZZYaaZZtuan @refunds and paybacks
WkYYZabbWtuan cho
XkZYYabaYtuan ck
WgYYZaaactuan gui
WXaZZbaahtuan hoi
hXZZZabbXtuan muon
YZkhWXVYatuan nay
WXXYZabamtuan nua
TahgYUZXgtuan roi
TRYXYaccutuan sau
YjXXYYabctuan tra
bcceWebYStuan truoc
YggYZZYaXtuan vua
fYaaYZaaZtube $
ZhWYeaWYdtuc
ZpZaVXZbVtuc $
WbcXXcZZhtues
YYYZZZaajtues #
YYfVgbWXftues*
XafVfbWXetuesday
WddXgcXXZtuesday .
WgYYWYaahtui $
TfXbeXXZftui .
ZZiYZaZZYtui coi
XYdaXgYZdtui nhap
aUYZfYafbtui nho
YgZZaabbWtui quan
gSXacfZZbtui xach
YZabYffXWtui xai
faXdWYZZbtuition
gWaaZZaaZtuition fee
afaaYZaaYtuned
WhaaZZaaYtuned the
YXfdbZceQtung
dXgcYZYaXtung @times and dates
bcXUXYgYituoi
hbabXYaaXtuoi #
amaaWZZaUtuoi $
SaZXYZXZrtuoi .
XXZXZZgZhtuoi roi
gdZaXZaaXtuon*
fdZaXZaaXtuong
hWaaYaaaZtuong #
hXZaYZaaYtuong $
ebVUcUeagturn
YYZYXYeZjturn off
ZcVbYXXcjturn*
VeWXZZYdjturned
WUYZYZbboturned #
WgaaaaacWturned @repairs and services
bgaaZaZaWturned into
WgZZabacWturned up
ZhWcVWiXZtuto*
gWaaYZaadtutor
fXaaZaaaXtutor for
WgaaZaaaZtutored
ZZZYZZkZYtutorial
VjYdYZZaYtutoring
YfaaZaaaZtutoring $
XgZZZaabZtutoring .
cgYXXYWXituye*
dfaYXZaaZtuyen
YZZZZaXXltuyet
iXZaYZaaYtuyp
iXZaYZaaYtuyp $
fYaaYaaaYtuýp
cgWbXYZZdtuấn
YXheXVZYftuần
ZcYWXYfZhtuổi
jVZaVcZZctv
hVaaWYaadtv $
XdbXVmXXbtwic*
XdbWVnXXctwice
YddYXjYYWtwice .
ZXZaaYabgtwice today
cgZZaYaaXtwin*
bgZZZYaaXtwins
iXaaYaaaYtwo $
kVZZVZZaftwo .
XgaaYZabZtwo @clothes and shoes
dWaZfYabYtwo @drinks
WgZaZZbbZtwo @work done for others
bYaZfZabZtwo coffees
ZZYaaagaYtwo people
YYZZZbZbgty #
YYYYYZfagty gia
ZZXjaaYbYty le
XRaZWacbpty no
WoZZXabbRty thuong
VoZaXabcSty tra
YZXXZXkeWtype
aaZYaZiYYtype .
XWdYhfYcVtype*
WWdYhfYcVtyped
YYabgYbbXtyped $
WXZaldZYXtypo
XYabjZaYYtypo $
gZYYcdZZWtyre
hXaaYZaaYtyre $
gVcYXdYYdtyre*
gWbYYdYYctyres
hWaaXeaZXtyres $
aeVeUXcXitài
XYYdeZfZWtách
fXaaYaabYtét
eVdXbbVWitên
WdjWXaaabtìm
daYhXYYYbtình
cdYYXXYfbtí
XXUeaebZctính
faaZZZaaYtôn
cfXbabYYYtúi
YaXccWZahtăng
gXZaYdZbXtơ
hXabXbZaZtưới
fUZYaaZaftấm
dbebXcYaUtất
iVZZXdZZbtầm
YdZZWbZZgtầng
dTZaXYaajtận
hXZXbbXZdtập
hXabYZaaYtắm
XXXcYYfYitắt
bgcWaZXYatặng
fadZYYaaXtế
YibZYZabWtỉnh
gYbbXZaaYtố
jYaaYZaaWtốc
iVWkXaYbUtốn
ZdYYZaZaftốt
cfYdWZaaXtổ
dbTkbZaZVtổng
YWffTWXdhtới
geZZWYZaZtờ
YgYZbaYZbtức
XaeeaWddUtừ
XXXgYZcZgtỷ
bZZXbZcWgu
dfZaYZabVu #
YYZZYZZYmu .
ZZZYZZcZgu do
UVVajVacjua
ZZaakZZZWua $
deccYeYYTuber
ZbZaZfaZYuber .
ZfZaZZbaYuber eats
ecYgXYaaWuber*
cXYgZZaaYubers
XhZZaYcYZuc
hXZaYZabYudem*
hXaaYZabYudemy
eXYYXYZgdugh
dYZZYYagYuh
ceXedXZZVui
aVYfeaabYui #
gcZZXYabYui $
ZcZYZZZZiuk
fVYaddaaXumbrella $
fYaaZaaaYumbrella for
cgYYXbZZauncl*
cfYYXaZabuncle
WWeaiZfTZunde*
TZfbjbWWaunder
XceXXYYahunder #
VWgiVYYaeunder $
ZaeZgZWZXunder @buying
ZaZZhYZaZunder @giving money
YZcZhZYZYunder education
ZaeZgYXZYunder necessities
YZcYfdXaYunder play
YaYZYZnYXunderstand
WZWXWogaWundo
YZXYZjgVYundo .
ZbaaYkZVYundo that
XYYaYjaZZundo the
YgaaZaaaZunem*
YhaaZaaaZunemployment
hicYaWZaSung
fcYZeYZZVung $
jYYcXXaaXung ho
YmfZUYZaVung luong
fWeYaaYaZung tien
bfaZXZabXung truoc
haZcXZZaXuni
fYaZcZaaYunicef
fcZaYZaaXuniform
hfZZXYZZXunio*
gfZZXYZZXunion
gYaaZZaZZunion @wishing and planning
gZaaZZaZZunion dues
jWZaYaaaYunit $
gYaaZaaaYunit*
fYaaZaaaYunits
bfaaYaaaXuniv*
YgaaZaaaYuniversal
YgaaZaaaYuniversal @receiving money
XgaaZaaaYuniversal credit
gVcaZYZZeunti*
gVcaZXZYeuntil
WXYaZabbjuntil my
WXYbYaZanuoc
XXYbYaZamuoc gi
ahYYZXYZfuon
VacegVWXguong
dWaXWabcguong $
UVeahYYYhuong .
WZaaiZbaWuong nuoc
XeXaXZZbguong thuoc
VdcfaVWaeup
WbdWZZZZgup #
bhXWZXZYgup $
UdbefbWVbup .
gaaaYaaaVup a
YfaaZZaaYup and
bXYZZaaagup at
WgZZXZaaeup for
hXaaUdbaYup paying
aaggUXYZaup the
bYVeZYYZhup to
hYZaZZaaYup with
XZYZlWYXeupda*
YUZamXZYdupdate
kYaaVaZaYupdate $
WZabiZaaXupdate the
cgaaXZaaXupgr*
UhYZeZZaaupst*
ThYZdZZabupstairs
XgaaZaabYupstairs $
YZZZZZZZlur
gWaZcaaaXure
ceYdTaYYeus
ehZZXZbaUus $
WfacXZZZcus a
iXaaYZaaXusb
XcaYkXVYeusd
ZfaZZaaaYusdt .
XbYZVajXcuse
YYYYaZiZbuse @times and dates
ZZYXaaiZbuse this
ebXZRcYYkused
nWZZZZaaVused $
VhaaXfaaWused my
XWacTYabnused to
fYZdYaZaYusua*
XhcXdcZbSut
WgaaYaaaZut cho
hYaaYZaaYute
XgZZZZZacuốn
XabccXXYguống
fZZcVacWdv
cbbbVlZaRva
UkZZZYbbZva #
hbaZXXbbWva $
WXabZhbbZva @clothes and shoes
jdaYZVbbUva @family
YWabYgbbZva @groceries
aWbbXgbbZva @meals and snacks
VXbbZhbbYva @school and books
kVZaZYaaZva @tools and materials
hXaaZWbbZva an
gaaZaXbbXva ba
WhaaaXaaYva cai
WYaaZfaaava giay
gXaaZYbaZva lop
jVZaYYaaZva luoi
gXaaZZaaYva sam
XXbbXgbbZva sua
gaeZYXaaXva xe
eWYZYZabfvacc*
dfdYZcWXXvai
gZbaXaabWvai #
gcZaXZaaVvai $
ZgZdXZaaYvalentines
cbZaYfZZXvali
gbZaYZZaYvalo*
gaZaYZaaYvalorant
hUaaXYabdvan $
VWdaaYaahvan @wishing and planning
TWeaYXablvan chua
hXZaYabbYvan hire
YiaaYabbWvan nghe
cfZaWcaaVvan phong
XZYZaYfYgvan tay
cYYXbdaVgvang
fXZZXZaadvang #
fdZaUZaabvang $
XYZXZbaajvang gio
gYaadYaaWvang ma
gaZaYaaaYvang*
faZaYaaaYvanguard
aTXYkWfcZvao
VWXYgXWigvao .
cZaZfYaZXvao @alcohol and going out
aaWgYafYYvao @asking
WZZakYaZZvao @deleting
XYZYgZYZgvao @friends and flatmates
hVeXeZYYWvao @savings and investments
WYZZjZYZevao @tools and materials
YZYffZYaYvao cai
XZYccZjXXvao dau
XZXahYaaavao giao
YaaZiZYZZvao huong
WZYdkYZZZvao khoan
YYWYjYiYXvao muc
XYZYgZYafvao nhom
jXZYXabbYvao quy
XiYaXaZbZvao tai
ZZZahZZaZvao thiet
XXYZgZaaevao thu
hYaaYdZZYvape
fZYYVgdZWvat $
gbYYYZeaYvat .
iVaaYabbYvat cho
hbZZYZZbXvat so
YaYfaaaaZvat thang
lUWVZaYZivay $
ZVffWZhUavay .
ZabYZZfZYvay ?
UjXdXddZUvay ban
ZZfaZadaVvay con
eVYhZaabYvay cong
hVZZYcYfXvay di
WgXaZZgaWvay em
UoaZZaZbVvay me
VkXYYYXbgvay ngan
ZaYaZgZZZvay xoa
gXZaZcaaYvbuc*
gXZaZcaaYvbucks
gXYWXZYZjvcb
daXXfXZZdve #
flYXdWaaQve $
gbbXVaZZcve .
eachVbYZVve @asking
YZaZYabagve @drinks
ZiZdXXaZYve @feelings and greetings
jWZaXaaaXve @games music and films
gZYabYZaYve @giving money
fZZaYZaaZve @people and firms that pay
iVadXcaaWve @places
iVaaZabbXve @selling and takings
iWabWZbbYve @sports
bWZZgeZZWve @transport
bUZagdaaWve @travel
caaaYYZfYve @wishing and planning
jUaaZabbXve ban
aVaahYbbXve bao
XYYjYaabZve bieu
agbZYaaaXve ca
SlZZXYaadve chai
gXXaeYZZave cho
iVaaYabbZve cua
iVabYaaaYve dai
hVbhXYaaUve nha
YZaZYabagve nuoc
gWdZYZabYve phep
bbdZWXYZgve que
UnaZTbbbXve roi
cdZZUfYZave sinh
hfXaRdZZYve so
hSZYbcaYcve tau
hXaaZaabXve tet
hWaaZaaaYve tham
ZhZZYaaaYve thang
hXbaWaabYve vao
gWadYZabXve vn
gVcYdfZZTve xe
fZVYbaXZfve xem
hXXdbdYYWvege*
gYZaZabbXvegetable
gXXdcdYYWvegetables
fbZZYcaZXvegetables .
efYZcYZZWvenm*
bhZZYZaaXvenmoed
WjZaYaaaYvenmoed me
iWYgWcYZWvenu*
iXXgWdYZWvenue
YZZYYYfZfversion
ZZaZZZZZhversion #
aeYXZYYYivery
ZaZYZaZZhvery @asking
ZaZYZaZZhvery much
gXaaZabbYvet for
gXaaZabbXvet out
ZZgYaaaaYvet visits
baWXcdgUbvi
hWaaXaabYvi #
XVZgVYYamvi .
VfZZXfZacvi @family
ZYaaZfaZZvi @people and firms that pay
VeaagXaaYvi @people one pays
fXaaYcaaXvi @religion and donations
jVaahYXbUvi co
VgZZXZZbevi con
fgYaYYZbVvi cu
YYZXYZpZYvi du
hdaZXYYaYvi lam
gYaZZaaaZvi sinh
YgbaZYaaYvi tai
aaZafYZbYvi tra
kYZZXYabXvia
haZaYYabYvia he
ZcZZYYZafvica*
XZaaZaaafvicarage
kWfYdXYZVviec
lYaaUYabYviec $
eagZbYYWWvien
gdYaXZbbWvien #
rTYaWYbbWvien $
XgYZYYZYfvien .
XeecfWYYVvien phi
kUYZZeaZXvien*
iUYZbeZaXvieng
iWaaZYbbZvieng dam
YfVVdVgXgviet
abXXbZWZkviet .
VkbaYaZbXviet bai
XhaaZaYbYviet kieu
gXYYXXfYfviet*
YZYZYZfYgvietnamese
iXaaYYaaXviettel
iXaaYYbaXviettel $
XYhYXYYZjview
hXcaYZZaXvinc*
edXaUYYfcvinh
ZdYYgZZaXvint*
ZeZYgZZaXvinted
fXaaZabbXviol*
fXaaZabbXviolin
YgaaYZabYvios
WiaaWZaYcvip
gaeYWXYZcvisa
bgiXbXYYUvisi*
UfiXeYYYWvisits
hZdXbWXYavit
YaaagabaWvit #
iZaaXZaaWvit $
fXaaYZbbZvit lon
fXaaYabaYvit quay
hUZYdcYYcvita*
hTaYdbZYavitamin
iVYZddZZXvitamin $
gWZaadaaYviếng
hWeYdXYaXviệc
YdXYbZaZgviệt
VhXYYZYZkvl
WhYYYZaZevl .
jUZdWZabbvn
YYYYdXhWfvnd
YgaaYZabYvnm
jVaaXaabXvo #
jcWbcVYWavo $
gYYWYWXehvo .
XeVhXeWYcvo @asking
XZXagXdeYvo @deleting
dfaZWZaaXvo @health and units
XbYfZZZadvo @receiving money
cXZZgZZaZvo @savings and investments
VibaZZbaXvo ban
fXXgZZXaZvo cai
VkZYdbZZVvo cho
dYZfXYhZUvo chong
WhaaYaaaYvo chuyen
ZYXhYYgYYvo dau
gWaabcaYXvo di
VlaaXZaaYvo dua
UkabYaabWvo gui
XZXagYdaZvo khoan
cfaYaZZZYvo la
WiaZYaabYvo lon
YZYYlYZbYvo muc
WjZZYZbbYvo phat
jTYfWZaaYvo tien
WXZYhZZZgvo toi
VnZaXZbbWvo tra
YYZYbeYZgvo vao
hWYfUWgbWvoi
gagXXZYaXvoi #
VkXWZadYcvoi $
TUWSbVrgfvoi .
ZfYcXYeaXvoi @car fuel and parts
fYaaZZaaZvoi @cosmetics and hair
gXbaYZabXvoi @electronics
mSZYabXZbvoi @family
eWZgdWcZVvoi @giving money
jVZcYdZZWvoi @groceries
gXeZYaZaXvoi @health and units
hXacXZabYvoi @meals and snacks
kUZaZYabYvoi @people and firms that pay
gWWgYZadWvoi @receiving money
cWaiVXYcbvoi @times and dates
gVZfYYfZWvoi @wages and income
hWaaaaaaXvoi anh
gWaaaZaaYvoi ba
mUXdXYeZWvoi ban
hYaaZYaaZvoi bo
hXaaYaaaYvoi but
fXWgcXbaWvoi chi
iXaaaZZaXvoi co
gXacYaaaXvoi con
gYbaYZZaZvoi do
hXaaZaaaXvoi em
gWaaYaaaZvoi khach
eYYfZZZaXvoi ky
hXZZZabbYvoi may
hWaaZaaaYvoi me
jXbaWZaaXvoi nuoc
hYbaYaZaXvoi ong
addhXZUeUvoi thang
iYaZZZZaYvoi voi
eaYYYYiYYvoic*
eZYZYYiYYvoice
ecXebdXYUvon
daZYUeYZfvong
fWaaZfZZYvong co
gXaaaYabYvong hoa
eYZZgbZZWvot
iXaaYZaaYvot $
iWaaZZZaYvps $
gXSsZcWZRvs
jXaYYaabXvs ban
gYaYYZabZvs con
YZWiZZabZvs last
gXYcaaZbYvs may
bWaechTYavu
jUYYXeYZdvu $
ZZbiZYYaXvu nay
gdaYfcXbOvua
iaaYdYdYSvua @giving money
mUbaWXbbYvua an
hXaaYYgaUvua chi
UlaaYZbbWvua chuyen
mWbbVZbbTvua dong
WZcafiYUZvua ghi
UpZZXdaZTvua gui
nVZaYYbbVvua mua
YZZagYaZavua nay
WmZZXZaaXvua nhan
YXbZcmXVavua nhap
TVcdkbWfVvua roi
mWaYZXbbWvua tieu
oPaYecZaUvua tra
gUXYaYaajvui
dWZZYYaahvui .
YXZZaZaahvui ghe
dXYYYaaagvui ve
aiaaYZZbWvun
XbZYdXaZgvung
bcViWYdYZvuot
fYYaWhaXYvut
cdecVaXXavy
bbacXgZaUvà
aXYYgXdbavào
gdcYYXZaXvá
hZWXecYYZvé
aZYYgeXYavì
acaaSZhYdví
gZbaXaaaYvòi
ZdUdgUbdXvô
fYaaZZZaZvôi
fXaaYZaaYvõng
bbXhZaYZZvượt
bdcaacYZVvải
YbYaYYbagvẫn
TUddbXfbcvậy
gWaaYaabYvỉ
fdaZXZaaXvỏ
daYZZZXhXvội
fYdXeXXYbvở
gVZZdaZaYvỡ
ibYZdcacOvừa
iaaWeVbXZw
gXaaZabbYw #
ccZZWZZZfw $
gXaaZaaaZw @friends and flatmates
ccZZhYZaVw the
UpYYdYZaUwage
XkZZYZaaYwage $
XlZZbaZaUwage is
cfcVcZbVYwage*
cgcVcZbVYwages
flYaUXaaWwages $
bfZZXZeZXwages .
fYZZZaabZwages for
XgfZZZYaYwages in
YXZafaabZwages were
ZbZZYZaafwais*
WbaaYaaafwaist
cVXYZabnUwait
gYaabZaYYwait $
aZZaZZZfawait dont
aaaaYZYhYwait no
XZaafZaYZwait the
cTXZWXZeowait*
XYaYYZbbiwaited
WYaYZabbiwaited #
fYaaZZbaYwaiter
ZTXbXXZeowaiting
XVZZZZaZpwaiting $
YZaaZgaZawaiv*
YZaaZgaZawaived
YXZZYZaajwake
XXaaZaaahwake me
WhaZYZZadwalk
YhcYcVXXdwalk*
YgZYWXYZhwalked
XdZZYaYagwalked #
XgaaZaaaYwalked the
hXaaXabbXwalker $
YiXdYZaaWwalking
XhZZZaabZwalking .
dXYYXdZZiwall*
cXYYXdZZhwallet
iXaaZYaaWwallet $
WbZZYZaaiwallet .
TUccUeVgjwant
XZZaYZaZiwant #
XYaaZZbahwant $
XZZaaZZahwant a
YZZZYhaZcwant the
WYecWWXfhwant to
dXaWYYXcjwant*
idXYYWZYdwanted
iWZZcZaZYwanted $
YbabXWbbhwanted was
YRbXabYelwants
YWZZcZaZiwants #
TVabaabbkwants $
WYaaYdaZgwants a
YYZaZcZZgwants his
jWaZYaaaYwarm
YZZYZZaahwarn
YYZYZaaahwarn me
eZZVmbVaWwas
aUXXnYaZbwas #
iYXVmWaZUwas $
UeYYaeWcdwas a
XZaagZaaZwas actually
YZZagZaZZwas cash
YZaahZaaYwas euros
fWVWkXZhVwas for
dcYYZgZZVwas free
XgZaYabbYwas good
YaZaiZZaXwas in
XYadjcYYWwas last
ZaYZgabaYwas monday
YXWZjfbZVwas on
hWYahYaaUwas only
UlXZacZbXwas paid
caYahXaYYwas sunday
aaZaZZZfZwas talking
YZhdYZZZYwas that
VWledZVdTwas the
XXaagaaaawas three
YZaafaaaZwas two
XaXYjXeaYwas yesterday
hZWYcbYYbwash
kVYZbYZZawash $
egXYWXZZdwash*
ehYZYZaaWwashed
XgZaZaaaYwashed @family
XgZaZaaaYwashed dads
faaZXYaZcwashing machine
YWYYghXfVwasn*
YXYYghXgVwasnt
cYaahXaZYwasnt $
YZabZhaYYwasnt me
gaZbZdYYWwatc*
fZabZbZZWwatch
gUcZWdaaawatch $
hZXYcXYYdwate*
hXYYcXYZdwater
gTZaYYaagwater $
fXYaeYZYawater .
ibaZYZaaWwave
hXbZYaaaYwave $
fYaaYZaaZwax $
dXWXdXgYdway
eXaZWZZagway .
gXaaZaabYway @places
gXaaZaabXway @rent and housing
gXaaZaabYway home
cYXZYYhaaway to
cYbcUbYXhwe
jUcYXYZacwe @asking
hVbdYcZaWwe @giving money
VabaYdXYjwe @receiving money
WiZZZabbWwe @selling and takings
gWddZYabVwe @wages and income
YXZZZdZagwe @weather and sport results
jVZZaZbcWwe had
gXeaZYabVwe paid
WiZaZabbWwe sold
iYZcaZbbTwe spent
VYaaaabahwe still
WcYYXZaalwe won
YfXXZZYaiweat*
YfXXZZYZiweather
UdYYYffYbweb
gYZaYaabZwebsite
gcZZXZbbXwedding $
hVaaZaaaZwedding envelope
gYYYdYZaZwedding gift
YfYZZabaZwedding money
bgYdXYaaXwee
lgUWWXbbXweek $
aYfcZbVXfweek .
dXcgYZZaWweek in
ZZYZhaaaYweek not
beedWXVXeweek*
edfXZYWYZweekend
efXZXZbbWweekend $
ebdYVbWZdweekend .
YfXgZYZaXweekends
dfVgVbXYbweekly
gWYdZZZaYweekly shop
XcdbUZYahweeks
VbfXYbZZeweeks .
XXYYZcdZhweeks ago
WZYYYZZZnweeks to
UcZZcZZYiweig*
YYZaZbaagweigh
XXaaZaaahweighs
XXaaZaaaiweighs #
bWXXcXfWiwell
XbYYbYfYewell .
gXaaZcaaXwellies
TlYYdXZZcwent $
eUYWhabbZwent @repairs and services
mWZbUabcWwent from
feZbWcaZVwent on
iSdbcXZaZwent out
cfYeXZZZXwent to
eUYWgabbbwent up
XVdYodUXYwere
bUYZlYabYwere #
aXYZnYaaVwere $
aagZYZZbYwere they
dhYZWdZZWwest*
YgZaXcZZZwestie
VWhgSYiZawhat
ccVVYYYYnwhat a
aZYgaaYbYwhat am
ZadaYZgZWwhat are
YYibZaYbYwhat came
abXXaakZVwhat can
YXhiaaUbVwhat did
YZUkZZgYVwhat do
YZVeZafYcwhat does
bbYaaYgaYwhat happens
aZWgaaZbZwhat has
YYghaaVaWwhat have
XgZZaaabYwhat he
bahZXcXfTwhat i
XaWVbaabjwhat if
YZUcXZkYdwhat is
aaYZYagZbwhat should
ZaYYaaYYiwhat time
ZaaZaZiXYwhat to
XZpdXYWbVwhat was
ZZgcZZYaYwhat were
XSehVZeWfwhat*
jYZaYaZaYwhataburger
TUehVWgYiwhats
YZYWZaYbkwhats #
XZXjaZXacwhats left
ZZVlbaWaZwhats my
WXddWWhYfwhats the
aaYYaaYZhwhats your
YfaaZZbaYwheel
gXaaYaaaYwheels
XXhWYWcYiwhen
abiXbZaaWwhen did
ZaXcZZaZgwhen i
aZYZZZZbgwhen the
cWcdWViWbwher*
dWbdWViWbwhere
abWVaZlaYwhere do
gWdZbYZZYwhey
hXbaXaabZwhey #
WaheUWfYZwhic*
XaidUWfYZwhich
aaViZbXbZwhich month
hXaaYaaaYwhip
hXaaYaaaZwhip @weather and sport results
gXaaYaaaZwhip round
gZaaaZZaXwhip*
jWZdXYaaXwhis*
gXaaYZbaYwhisky
iUddZXWYdwhit*
iVZYaYYZfwhite
dXfbbWYWewho
XXiWfZaaXwho paid
YWYYaaabjwho won
ddbdUdXXZwhol*
afbdVeWYawhole
WgZeYYabYwhole @times and dates
YafYZeaZXwhole of
gYZZZZbbYwholesale
lYYXYeYaWwhy
gZZZYeYaXwhy is
cWZagYaaYwi
eYYaYdeZVwife .
WgaaaaaaXwife transferred
fZZZZZaaYwife*
faZZZZabYwifes
cYbUZbeXewifi
dYYZXYZaiwifi $
XYaaYaabgwifi password
cSVbTWcgmwill
YWXYUZbcowill be
abaaaZYfYwill do
bXZYaaaZgwill give
bXXZaZbagwill pay
ajXbVaYZbwin
XjYYXZZZdwin $
bXZZYZaahwind
gYaYXcYXewind*
gZaaXZaaYwindscreen
gZaaXZaZZwindscreen wipers
iZZXZcYYawine
gVbZWdZZcwine $
fYaaYaaaYwine cost
hYaZXZabYwine was
eVdZfYZZXwinm*
eVdZfYZZXwinmart
hXaaXZaaZwinmart $
ZfYdYXdaXwinnings
XhaaZZaaZwinnings $
afagVaXYYwint*
afbgWXXYZwinter
bWfhYZZZXwinter .
VjZYZabbYwinter fuel
ZYXZXnaYZwipe
ZZabZgaYZwipe it
aZYaYiaZZwipe the
kXZabXaZXwipe*
gYZaZZabYwiper
gZaaXZaZYwipers
gZaaXZaZYwipers $
fYZaeXaZYwipes
gZZaYYaaZwipes $
iWaaYZabYwire
TUXYfeYZlwish
UWZZXaabowish @asking
VWZZWaabowish i
YZZYZaaagwish me
bcZYWZaafwith #
cZZZfZaaXwith @drinks
hXeaXZaaXwith @family
gZYZXYZafwith a
fbZaYZZaZwith ana
WgZZZZZZdwith me
jadXVXfYWwith my
ZZbVfcVeawith the
XZYheYZaYwithout the
chYbXZaaWwk
WlTVabaYgwon
WZYZXZaamwon #
VoXXeYYaXwon $
agaaYYabXwon a
agXXWaZagwon the
cYYZYbYYjwont
gYaaYZaaZwood
gZaaYZaaYwool $
fWaaeYaZYwool*
ZYZaaZgZbword
VhZZYZdZaword*
WgZZYZdZawords
ZfaaZaaaWwords at
ZbXWbdhXbwork
bhZaYZZbXwork $
gWaaZZabZwork lunch
YZZZaZabfwork today
fbVYXbgWbwork*
fXaaeYZaYworkbook
dXZZYZYZfworking
eYXZXdiXXworks
ZZZbZZiZXworks .
bhaaXZabWworkshop
jWaaYZaaXworm*
fXaaYaaaYwormer
ZaaaZZafYworr*
gbaZXaaaXworth .
ZhZZZabbVworth @times and dates
gXZdXYZZcworth it
WiZZZabbWworth today
TbbYTdfWkwoul*
RbbZTeeXkwould
TXaZWZbbnwould cost
aeYZYYZYfwow
gXaaYZbaYwrap
afdYWgYZWwrea*
dbeXWgYZWwreath
aTbTfVjfZwrit*
bUZUdWjeawrite
YXZafafZXwrite $
YZaaZZaZgwrite a
jYgYVYbYWwrite down
ZaXYZahcWwrite in
ZabYYZfdXwrite the
aYeYfZYaYwritten
SZVWiebfawron*
SZWWidbebwrong
bbZZhZYYZwrong category
ZaaahZYZYwrong currency
XabbgYaZZwrong it
ZZaahZaZYwrong its
XYbbgZaaZwrong way
UZXYkdbdVwrot*
UZXYkdbdVwrote
YXabhZaaXwrote #
WXaajZabYwrote $
gfWWabXYcx
hfYXZWYZcx #
fjZYTXZaax $
WYYYddZZix .
hXaaYZbbXx @drinks
hYaaYZbbXx coffee
ZXabgZaaZx quang
hXaaZZaaYx ray
fgYbYdYYTxa
kYaZXZaaYxa $
hSXaceYZbxach
fUZZefZZWxach $
YUakXYkTZxai
hXXdXZYZcxai $
aaYfaaaaWxai bao
ZZiVZZVZgxai gi
aaXgaaYbYxai het
abYhaaYZYxai lo
abXiaaYaWxai nhieu
XXWgZaZYixai qua
YaWdZZiaWxai sao
ZaZiaZZZXxai toi
ojZYZOVXcxam
aVaaYaabfxam #
uXbaZQXYYxam $
hVaeWaabXxang #
eYVWhbYYdxang $
ficYUVZZZxang .
ZbiXZcYZYxang chua
kUYYXebaXxang cua
fYZZaaabYxang day
gZZYYYeaXxang di
bWaZVZbbixang len
iUebXZabWxang thang
bdYjXYaaVxang xe
gZaXeWbXaxanh
lVZaXZaaYxanh $
fbZYWcXZcxe
eeaWUYYZhxe #
haXYWgYYZxe $
gZfXYaXYbxe .
hWaaZZabYxe @family
VYaZaaaZlxe @health and units
hZZZZZZZaxe @wishing and planning
iWaaYYbbYxe ba
gYaaYbaZZxe bi
fZYXZXZZgxe buyt
YZZiZZbbXxe ca
VYaZaaaZlxe chay
UgYYeXZaexe cho
WhaZYYZacxe cu
jWZZaabaXxe day
bfaaYZbaYxe di
aYZZaZaZhxe het
fYaaZZaaYxe hut
hZcaWaaaWxe khach
egXcXYabVxe may
fdaaXZaaWxe moi
dgZaVeaaUxe om
fbaZYaabXxe tai
jXaaXZbaXxe tap
faeWZZabWxe thang
WXbbiZbbYxe thanh
aYYgaaabYxe thu
YZaZdYZgYxe vo
gZaaYaaaXxe wave
aUnYWYgYXxem
dXgZXZabXxem $
XYlcXYWacxem .
ZZVebaiZVxem bao
YZXiaacZYxem bieu
YYkYaYZaZxem cac
ZZkWZZZbYxem chi
baXYaagbYxem duoc
aagXYYabaxem giao
ZagaZZYaZxem giup
ZXhZaYZbaxem het
ZaiYZaYbYxem hom
aZjXZZXbZxem khoan
gXZaYaaaYxem kich
WVjabYgZXxem lai
aafXaaXbZxem lich
ZYkVZfWbXxem may
ZahaZZYZZxem nhung
gZTYcZYaexem phim
XYhVYagbXxem thang
aZiWaaZbZxem thu
ZZgXabYbaxem tien
ZaVgZaeZYxem tong
WgYZZYbaexen
cVaahYaaXxeo
gYaaXZaaZxeo $
lXYYfXZZWxep
cbXgYYZaXxet
bfYabbYZXxi
RmaaXfbaVxi $
fYZgXYaaXxi .
fZaaXZbbYxi chau
kTdYXYabZxi cho
XiZZaabbXxi duoc
iWZZdZZaWxi mang
hVZaZZbbaxi may
WgaaYabbYxi tet
jWfZWZaaXxich
cWYYYeZafxiec
iXacVZVVjxin
mVZZYZbaYxin $
kXZaYZaaWxit
eYXXVWcXnxiu
aZYYXYYYoxiu .
hYaaYZabYxl
hXaaYaaaXxl $
XZdZYZaZgxmas .
fcXXXYYagxo
hVaaYaaaYxo dua
XXYYaaabjxo so
XRUYSzhZWxoa
WXYbYmZbYxoa #
TVXaWufYWxoa $
UWZYWlhdWxoa .
WYZZZkabZxoa @bills phone and internet
gXaaZbYaYxoa @clothes and shoes
VYWaWraaZxoa @deleting
XYaaYmZYYxoa @feelings and greetings
WYZaYnYdXxoa @groceries
XYXYYjfZYxoa @times and dates
WYXbWpZZZxoa @tools and materials
UYaaXmabYxoa an
VYbbYhabZxoa banh
WYaaYkZaZxoa boi
sXbaZRYZYxoa bop
YaZbXlYZYxoa bot
YZZaZjaZYxoa bua
TXaaWqbbYxoa ca
WXYaXuZXWxoa cai
WZabZiaZYxoa chan
YZYaWqeTWxoa di
XZYZahbbZxoa dong
YZaaYjZYZxoa dum
YZWaYkabZxoa giao
YZZZZlaYXxoa gium
XaZaYqYXUxoa giup
ZZWXZihWZxoa het
YZYbYkZYZxoa ho
VWWbWtaaZxoa khoan
ZZYaafaaZxoa khoi
YZZaYiXeXxoa luon
aYZZZfaaZxoa luong
ZZYZahZZZxoa may
YYabYcagYxoa mot
ZZZZYjZZZxoa muc
YYaaYlaXYxoa nha
baaZZXhYZxoa nham
ZYbaXhaYZxoa nhe
hYaZacYYYxoa no
UYaaZmaaYxoa nuoc
VYbbXiaaaxoa pho
VYbbZiaaZxoa rau
WZZZZjabZxoa sach
sYaaZRXYYxoa seo
XZZaZbWYlxoa tai
ZaWZZjZbZxoa tat
ZZZaaZfaZxoa thi
WXYZYqZaYxoa tien
VZabYiaaZxoa tra
UXaaYmaZXxoa ve
uXbaZQXYYxoa xam
hdaZXZaZWxoai
kWaaYYaZXxoay
kWaaYYaZXxoay $
kcXXXaXXcxoi
gcXYabXXcxoi $
iVbYXXZZfxoi .
gXaaYZabZxoi ga
gYZaYYbbZxoi mo
gYaaYZaaYxoi xeo
jWZaZZbaXxom $
gWZZZZaaexom .
ekVZTabVexong
WhaaYabbYxong #
mVZaVcbbTxong .
gWaaZZabYxong @bills phone and internet
XcaZaZZYgxong @people and firms that pay
ZibaWaZaXxong @receiving money
jWabYYaaXxop
faaaYZaaYxoài
cWWaUneXXxoá
cgZaYaZaWxr
XhWbVXgWgxuat
aZZgaaZaXxuat @asking
WgbaYbabXxuat @pets
WgbaYbabYxuat chuong
ZYYYZZfZgxuat file
kXZaXZaaXxuc
bacWfbXXbxuon*
WeYZYZaafxuong #
ZZYakXaaXxuong $
afdZXYaaYxuye*
afdZXYaaYxuyen
YeXaXYdYfxuất
bWZhXZhXXxài
fXaaZZaaZxá
fUYabbZZcxách
ZfZbYcaZWxã
hXdaYZaaXxích
TXXaXreYXxóa
gYZaYZaaZxúc
khZZYRXXcxăm
gWfZbYZaXxương
fYZZdZZaYxếp
cZZYYYZZjxỉu
gYaaZaaaYxịt
fYaaZZaaYxốp
cXVVddYiay
hYaaYZbaYy $
ZZaZXXamXy roi
gbbZYYaaWy te
ZZYZYZeYfya
hWYdbZZaXyarn
YWfkTXZYdyear
gWYYYaabdyear $
ZYfiVXWZdyear .
ZaXgYaZabyear to
fVYdWXdYgyear*
gVXhYZdZVyearly
gXaZZabbYyearly fee
cYZZWYcZiyears
cXbbYZYZfyears .
XZZYYbZbjyears old
eXZZYZZafyell*
gYaaYZbaYyellow
dbZUfVhVcyen
ZbaafZaYYyen @correcting
YYYYYZaajyen @times and dates
bfaaYZaaXyen xe
YZaaZZZYiyep
dXXYcaYXiyes
YYaaYZZYjyes .
bZeZfdYUXyest*
dZcaeaZVYyesterday
fbZaYZabXyesterday $
bbcbcbYUayesterday .
gbXZXZbbYyesterday i
YaZafZbbYyesterday not
WYiVggXYXyesterdays
WZZahcZaYyesterdays lunch
YYdcUbVjbyet
VcbdVUXieyet .
UcTahbdVeyeu
YYZajYZZZyeu .
fdaYbcYZVyoga
YgaaXaabYyoga #
iTbZcdZZWyoga $
fYaZZZZabyoga .
aSWVccgZhyou
afVVVWadlyou .
VYecWVibayou @asking
YaYZiYWadyou @correcting
iaXZWhWcWyou @deleting
iafYXVbaWyou @games music and films
YZdZYYXahyou @giving money
ZbZZfZZbZyou @repairs and services
YYZaZaYbgyou @school and books
aaYYZaYZhyou @times and dates
YaXYYYiZdyou @wishing and planning
YYZZZZhabyou @work done for others
YZZYZZcagyou a
nWYfVXcaUyou add
ZZZZYZXZkyou are
YZYaZZZagyou at
YXbbYYZbiyou believe
abXYZZlZWyou do
YbZZfZZbZyou fix
YZZYgYaacyou make
cZYZfXcaWyou put
YaYaYZjaXyou read
iaYbZXYbYyou record
ZbfXYYdaXyou show
abZaYiZaXyou take
ZbXfaZbbYyou tell
ZbYZZZXahyou there
XbaaZaWbhyou think
YbYZYZjaXyou understand
hWaaYZaabyoun*
fXaaYZaabyoung
YZXWZZWfkyour
cWXXWXfbkyour*
XYYYZZXdmyoure
YZaaZZZYiyoure a
XiccbYYZWyout*
fXdYYZaaYyouth
VjYebYYZXyoutube
WgZaZaabYyoutube tra
XefaZZZaYyr .
XgYfYZZZXyt
YYYkZZaaYytd
YYYkZZaaYytd .
ZdZaYZXZgyêu
XaXbgbcZXyếu
bUhbWUicXz
VWhcYXgYaz .
XedZYfZYXzell*
aVZZlXZZbzero
YYbbfaaZZzero its
ZZZZgZabYzero too
bXZZfZdZXzero*
ZgZYXXaaezip
gXZZdZaaYzips
eYdXgbXYVzoo
fZaaYZaaYzoo $
jYZaYZaZYzorb*
jXZaYZaZYzorblax
iYZaYZaZYzorblax $
RbXWnYdgUà
kYYabbXWZô
gXaaZaaaYôn
WbZYcdXfaý
fXZZdZaaXđ
QUXfaVZhmđang
SiZdWXiYZđc
dZYbXZYZfđiểm
gXZZYaeaXđo
fWaaZaaaYđong
dcZYYYZfXđt
gZdXXYZabđào
fcaZZYXXcđánh
UaZaabffVđâu
UWfaXadXiđây
YahcXYXhVđã
kVaaXZbbXđãi
iVZZcbZaYđèn
caYcWbXYgđòi
SQYXkhVdhđó
eZcXUYaagđóng
UYcZlZdUbđúng
iYYXYdYWeđăng
fYaYZZZZbđơ
bgdXcYZbTđưa
ShYcWYgYcđược
bXcZWYWakđắt
daYZYYaZfđẹp
VccXcYZccđếm
bXegWXXabđến
fYbbWcXWdđề
YaUYcachađể
VWZZXZdanđịnh
VUgXdbcXfđọc
fWZYZZdZcđỏ
gYZdZZZaYđốt
eZbgbXWZYđồ
gcgZUWXYbđổ
bZXXdXbafđổi
abYYUYZZmđộ
XfZYYefXXđỡ
bfeZYZZaVđợt
VfeXdYZaZđủ
ddYbVYYZfđứa
ZVXYWdVkhđừng
XYaafZZeYơ
eUWXaZdecơi
UdXXcbXcgơn
YXYbYaZajước
hfYXRdcXaảnh
gXdZYaZaZắc
hadZcXZZVống
cfZaXYZaaổ
WYZZfZYecờ
bacVZWgYcở
hXYbaZaaXủng
bibYZYZaVứng`
