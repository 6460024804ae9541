import { StyleSheet } from 'react-native'
import { VectorAnimation } from '@/components/VectorAnimation/VectorAnimation'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'

/** An animated sound wave, which consists of moving bars. */
export const Wave = () => <VectorAnimation source={RESOURCES.JSON.WAVE} style={styles.box} />

const styles = StyleSheet.create({ box: { width: SCALEWIDTH(40), height: SCALEWIDTH(30) } })
