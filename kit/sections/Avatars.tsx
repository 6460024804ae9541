/*
 * Shows avatars, the two picture pickers, the app bar and an amount that animates. The picture and
 * the amount are local state, while the selected profile lives in the sample store.
 * `SelectedProfile` reads that store next to the row of avatars, which makes the effect of a
 * scroll visible as a name.
 */
import { useState } from 'react'
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { AvatarProfile } from '@/components/AvatarProfile/AvatarProfile'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { normalize } from '@/core/constants/deviceScale'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import {
  AnimatedCounter,
  AppBar,
  Avatar,
  AvatarDefault,
  AvatarPicker,
  ImagePicker,
} from '@/shell/sharedComponents'
import { SampleStoreProvider } from '../SampleStoreProvider'
import { Specimen } from '../Specimen'

export default function Avatars() {
  // Both pickers read and write this one value, so a picture chosen in one is passed to the other
  // too. It is undefined until the first choice, and only the thumbnail is kept.
  const [picture, setPicture] = useState<string>()
  // Each press on the button doubles it, from 1,250,000 to 2,500,000 and then 5,000,000, which
  // gives the counter a new value to move to.
  const [amount, setAmount] = useState(1_250_000)

  // The two providers hand out the same store, because it is created once in their module.
  return (
    <>
      <Specimen
        row
        name="avatar: without a picture, with a default avatar, with a picture that fails to load"
      >
        <Avatar />
        <Avatar defaultAvatar={{ icon: 'owl', color: 'WARNING50' }} />
        <Avatar avatarUri="/missing.png" defaultAvatar={{ icon: 'lion', color: 'ACCENT2' }} />
      </Specimen>
      <Specimen row name="default avatars">
        <AvatarDefault size={normalize(32)} />
        <AvatarDefault icon="monkey" color="INFO50" size={normalize(32)} />
      </Specimen>
      <Specimen row name="a member without a picture">
        <MemberAvatar size={normalize(32)} />
      </Specimen>
      <SampleStoreProvider>
        <Specimen row name="avatars of the profiles: scroll to select a profile">
          <AvatarProfile />
          <SelectedProfile />
        </Specimen>
        <Specimen name="app bar with the menu and the avatars of the profiles">
          <AppBar />
        </Specimen>
      </SampleStoreProvider>
      <Specimen row name="avatar picker, and its button alone">
        <AvatarPicker
          imageUri={{ thumbnail: picture }}
          onSetImageUri={({ thumbnailUri }) => setPicture(thumbnailUri)}
        />
        <ImagePicker
          imageUri={picture}
          onSetImageUri={({ thumbnailUri }) => setPicture(thumbnailUri)}
        />
      </Specimen>
      <Specimen name="amount that counts up to its value">
        <SampleStoreProvider>
          <AnimatedCounter number={amount} />
        </SampleStoreProvider>
        <Button secondary textType="h6" label="× 2" onPress={() => setAmount(amount * 2)} />
      </Specimen>
    </>
  )
}

/**
 * Has to be a component of its own: the selector needs a provider above it, and `Avatars` renders
 * that provider itself. Without a selected profile the text is empty.
 */
const SelectedProfile = () => (
  <Text type="body1">{useAppSelector(getSelectedAccountProfile)?.name}</Text>
)
