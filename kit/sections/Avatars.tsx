import { useState } from 'react'
import { AnimatedCounter } from '@/components/AnimatedCounter/AnimatedCounter'
import { Avatar } from '@/components/Avatar/Avatar'
import { MemberPicture } from '@/components/Avatar/MemberPicture'
import { AvatarPicker } from '@/components/AvatarPicker/AvatarPicker'
import { Button } from '@/components/Button/Button'
import { normalize } from '@/core/constants/deviceScale'
import { SampleSession } from '../SampleSession'
import { Specimen } from '../Specimen'

export default function Avatars() {
  const [picture, setPicture] = useState<string>()
  const [amount, setAmount] = useState(1_250_000)

  return (
    <>
      <Specimen row name="avatars: none, a profile's own, one that fails to load">
        <Avatar />
        <Avatar defaultAvatar={{ icon: 'owl', color: 'WARNING50' }} />
        <Avatar avatarUri="/missing.png" defaultAvatar={{ icon: 'lion', color: 'ACCENT2' }} />
      </Specimen>
      <Specimen row name="a member without a picture">
        <MemberPicture size={normalize(32)} />
      </Specimen>
      <Specimen row name="avatar picker">
        <AvatarPicker
          imageUri={{ thumbnail: picture }}
          onSetImageUri={({ thumbnailUri }) => setPicture(thumbnailUri)}
        />
      </Specimen>
      <Specimen row name="amount that counts up">
        <SampleSession>
          <AnimatedCounter number={amount} />
        </SampleSession>
        <Button secondary textType="h6" label="× 2" onPress={() => setAmount(amount * 2)} />
      </Specimen>
    </>
  )
}
