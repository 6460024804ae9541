import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { DeviceScale, type Language, SUPPORTED_LANGUAGE, toLanguage } from '@/core/constants'
import { requestPermission } from '@/core/platform/permissions'
import {
  listenSpeech,
  type SpeechLocale,
  SpeechRefusedError,
  startSpeech,
  stopSpeech,
} from '@/core/platform/speech/speech'
import { askSpeechDialog } from '@/core/platform/speech/speechDialog'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getMicroOnChat } from '@/core/store/selectors/app'
import { updateSelectedMicro } from '@/core/store/slices/app'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useOnChange } from '@/core/utils/useOnChange'
import { useTimeout } from '@/core/utils/useTimeout'
import { tellOfRefusal } from './tellOfRefusal'

/** What can be spoken, and what it is called. */
const SPEECH = {
  en: { locale: 'en-US', name: 'chat.english' },
  vi: { locale: 'vi-VN', name: 'chat.vietnamese' },
} as const satisfies Record<Language, { locale: SpeechLocale; name: TranslationKey }>

/** A device without a recogniser, or with a lame one: the countdown ends the listening. */
const ignore = () => undefined

const join = (before: string, heard: string) => [before, heard].filter(Boolean).join(' ')

/**
 * The text of the composer, which can be typed and spoken. Nothing of it is sent by itself, and nobody is
 * listened to who does not see the composer.
 */
export function useChat(isSeen: boolean) {
  const { t, i18n } = useTranslate()
  const dispatch = useAppDispatch()
  const isNormalMic = useAppSelector(getMicroOnChat)
  const [value, setValue] = useState('')
  /** What the composer holds beside the words that are being heard. */
  const before = useRef('')
  const [isVisibleWave, setIsVisibleWave] = useState(false)
  const [spoken, setSpoken] = useState(() => toLanguage(i18n.language))
  const [isVisibleChangeMic, setIsVisibleChangeMic] = useState(false)
  const { timeoutStop, onSetTimeout } = useTimeout({ isValue: isVisibleWave })

  const listen = (language: Language, text: string) => {
    setValue(text)
    before.current = text
    setIsVisibleWave(true)
    onSetTimeout()
    startSpeech(SPEECH[language].locale).catch((error) => {
      if (error instanceof SpeechRefusedError) refuse()
    })
  }
  const refuse = () => {
    onDestroyValue()
    tellOfRefusal()
  }
  /** Nobody is heard who does not see it. */
  const onDestroyValue = () => {
    setIsVisibleWave(false)
    stopSpeech().catch(ignore)
  }

  const hear = useEffectEvent((heard: string, { isFinal = false } = {}) => {
    if (!isVisibleWave) return
    onSetTimeout()
    const text = join(before.current, heard.trim())
    if (isFinal) before.current = text
    setValue(text)
  })
  /** Android's recognisers hear one sentence at a time: the next one goes on after it. */
  const goOn = useEffectEvent(() => {
    if (!isVisibleWave) return
    if (!DeviceScale.isAndroid()) return onDestroyValue()
    before.current = value
    startSpeech(SPEECH[spoken].locale).catch(ignore)
  })
  const fail = useEffectEvent((code: string) => {
    if (code === 'not-allowed' && isVisibleWave) refuse()
  })
  useEffect(() => {
    const stop = listenSpeech({
      onPartial: (text) => hear(text),
      onFinal: (text) => hear(text, { isFinal: true }),
      onError: (code) => fail(code),
      onEnd: () => goOn(),
    })
    return () => {
      stop()
      stopSpeech().catch(ignore)
    }
  }, [])

  const isSilent = isVisibleWave && timeoutStop === 0
  const stopInSilence = useEffectEvent(onDestroyValue)
  useEffect(() => {
    if (isSilent) stopInSilence()
  }, [isSilent])
  useOnChange(isSeen, () => {
    if (!isSeen) onDestroyValue()
  })

  return {
    value,
    isVisibleWave,
    isVisibleChangeMic,
    isNormalMic,
    currentLanguageRecognition: t(SPEECH[spoken].name),
    onChangeText: setValue,
    onDestroyValue,

    async handleRecognition() {
      Keyboard.dismiss()
      if (DeviceScale.isAndroid() && (await requestPermission('microphone')) !== 'granted') {
        tellOfRefusal()
      } else if (isVisibleWave) {
        onDestroyValue()
      } else {
        listen(spoken, value)
      }
    },

    onSwitchLanguageRecognition() {
      const next = SUPPORTED_LANGUAGE.indexOf(spoken) + 1
      const other = SUPPORTED_LANGUAGE[next] ?? SUPPORTED_LANGUAGE[0]
      setSpoken(other)
      listen(other, '')
    },

    onClearState() {
      setValue('')
      onDestroyValue()
    },

    /** Android's own dialog for one sentence. */
    onStartGoogleMicro() {
      Keyboard.dismiss()
      askSpeechDialog().then((heard) => setValue((present) => `${present} ${heard} `), ignore)
    },
    onShowMicroOptions: () => setIsVisibleChangeMic(!isVisibleChangeMic),
    onChangeMicro(isInApp: boolean) {
      dispatch(updateSelectedMicro(isInApp))
      setIsVisibleChangeMic(false)
    },
  }
}
