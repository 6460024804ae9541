/*
 * Combines speech events, a countdown and the user's presses into one text and one recording flag,
 * `isVisibleWave`. `startRecording` raises the flag, and each result rebuilds the text from
 * `precedingText` and restarts the countdown. A second press, silence, a refusal and closing the
 * chat all end the recording through `onDestroyValue`. Events that arrive after that are dropped,
 * because the handlers check the flag first. Android's own dialog bypasses this cycle and only
 * adds to the text.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import {
  DeviceScale,
  type Language,
  SUPPORTED_LANGUAGE,
  toSupportedLanguage,
} from '@/core/constants'
import { requestPermission } from '@/core/platform/permissions'
import { openSpeechDialog } from '@/core/platform/speech/openSpeechDialog'
import {
  type SpeechLocale,
  SpeechPermissionError,
  startSpeech,
  stopSpeech,
  subscribeToSpeech,
} from '@/core/platform/speech/speech'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getMicroOnChat } from '@/core/store/selectors/app'
import { updateSelectedMicro } from '@/core/store/slices/app'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useOnChange } from '@/core/utils/useOnChange'
import { useTimeout } from '@/core/utils/useTimeout'
import { showMicrophoneDeniedDialog } from './showMicrophoneDeniedDialog'

/** The languages of the speech recognition, with the translation keys of their names. */
const SPEECH_LANGUAGES = {
  en: { locale: 'en-US', name: 'chat.english' },
  vi: { locale: 'vi-VN', name: 'chat.vietnamese' },
} as const satisfies Record<Language, { locale: SpeechLocale; name: TranslationKey }>

/**
 * Ignores errors, for example on a device without speech recognition. The recording then ends after
 * a countdown.
 */
const ignoreError = () => undefined

/**
 * Empty parts are dropped, so no stray space appears: "" and "coffee" give "coffee", while "Today"
 * and "coffee" give "Today coffee".
 */
const joinTexts = (precedingText: string, recognisedText: string) =>
  [precedingText, recognisedText].filter(Boolean).join(' ')

/**
 * Manages the text of the composer, which the user can type or speak. Spoken text is never sent
 * automatically, and the recording stops when the chat closes.
 */
export function useChat(isVisible: boolean) {
  const { t, i18n } = useTranslate()
  const dispatch = useAppDispatch()
  const isNormalMic = useAppSelector(getMicroOnChat)
  const [value, setValue] = useState('')
  /** The text that precedes the words that are being recognised. */
  const precedingText = useRef('')
  // More than a display flag: it is the hook's record of whether a recording is running.
  const [isVisibleWave, setIsVisibleWave] = useState(false)
  // Read from the app's language once. After that, only `onSwitchLanguageRecognition` changes it.
  const [speechLanguage, setSpeechLanguage] = useState(() => toSupportedLanguage(i18n.language))
  const [isVisibleChangeMic, setIsVisibleChangeMic] = useState(false)
  const { timeoutStop, onSetTimeout } = useTimeout({ isValue: isVisibleWave })

  // Takes the language and text as arguments, because state set in the same handler is not
  // readable until the next render.
  const startRecording = (language: Language, text: string) => {
    setValue(text)
    precedingText.current = text
    setIsVisibleWave(true)
    onSetTimeout()
    // Only a refusal is handled here. After any other failure the flag stays up until the
    // countdown ends.
    startSpeech(SPEECH_LANGUAGES[language].locale).catch((error) => {
      if (error instanceof SpeechPermissionError) handlePermissionDenied()
    })
  }
  const handlePermissionDenied = () => {
    onDestroyValue()
    showMicrophoneDeniedDialog()
  }
  /** Stops the recording and keeps the text. */
  const onDestroyValue = () => {
    setIsVisibleWave(false)
    stopSpeech().catch(ignoreError)
  }

  // Partial results replace each other. With "Today" as the preceding text, "coffee" and then
  // "coffee 30k" give "Today coffee 30k", because the base moves only on a final result.
  const handleResult = useEffectEvent((recognisedText: string, { isFinal = false } = {}) => {
    if (!isVisibleWave) return
    onSetTimeout()
    const text = joinTexts(precedingText.current, recognisedText.trim())
    if (isFinal) precedingText.current = text
    setValue(text)
  })
  /**
   * On Android, speech recognition stops after each sentence, so start it again for the next one.
   */
  const handleEnd = useEffectEvent(() => {
    // The end is also reported after a deliberate stop. Without this check, Android would start
    // recording again.
    if (!isVisibleWave) return
    if (!DeviceScale.isAndroid()) return onDestroyValue()
    // The last result may have been partial, so the shown text becomes the base. Otherwise the
    // next sentence would overwrite it.
    precedingText.current = value
    // The countdown is not restarted here, so silence still ends the recording across these
    // restarts.
    startSpeech(SPEECH_LANGUAGES[speechLanguage].locale).catch(ignoreError)
  })
  const handleError = useEffectEvent((code: string) => {
    // A refusal reported when no recording is running opens no dialog.
    if (code === 'not-allowed' && isVisibleWave) handlePermissionDenied()
  })
  // Subscribes once per mount. The effect events still read the latest state, so the empty
  // dependency list does not make them stale.
  useEffect(() => {
    const removeListeners = subscribeToSpeech({
      onPartial: (text) => handleResult(text),
      onFinal: (text) => handleResult(text, { isFinal: true }),
      onError: (code) => handleError(code),
      onEnd: () => handleEnd(),
    })
    return () => {
      removeListeners()
      stopSpeech().catch(ignoreError)
    }
  }, [])

  // Combined with the flag, so that a countdown at 0 stops nothing while no recording is running.
  const isSilent = isVisibleWave && timeoutStop === 0
  const stopInSilence = useEffectEvent(onDestroyValue)
  useEffect(() => {
    if (isSilent) stopInSilence()
  }, [isSilent])
  useOnChange(isVisible, () => {
    if (!isVisible) onDestroyValue()
  })

  return {
    value,
    isVisibleWave,
    isVisibleChangeMic,
    isNormalMic,
    currentLanguageRecognition: t(SPEECH_LANGUAGES[speechLanguage].name),
    onChangeText: setValue,
    onDestroyValue,

    async handleRecognition() {
      Keyboard.dismiss()
      // Android is asked before anything starts. Elsewhere, a refusal shows up through
      // `startSpeech` or the error event.
      if (DeviceScale.isAndroid() && (await requestPermission('microphone')) !== 'granted') {
        showMicrophoneDeniedDialog()
      } else if (isVisibleWave) {
        onDestroyValue()
      } else {
        // Passes the current text, so that speech is added to what was typed.
        startRecording(speechLanguage, value)
      }
    },

    onSwitchLanguageRecognition() {
      const nextIndex = SUPPORTED_LANGUAGE.indexOf(speechLanguage) + 1
      // For the last language, the index is past the end of the list, so the choice wraps round to
      // the first.
      const nextLanguage = SUPPORTED_LANGUAGE[nextIndex] ?? SUPPORTED_LANGUAGE[0]
      setSpeechLanguage(nextLanguage)
      // Typed text is discarded too, not only the spoken words.
      startRecording(nextLanguage, '')
    },

    onClearState() {
      setValue('')
      onDestroyValue()
    },

    /** Opens Android's own dialog, which recognises one sentence. */
    onStartGoogleMicro() {
      Keyboard.dismiss()
      // Adds to the text as it is when the dialog returns, not when it opened: "tea" and "coffee"
      // give "tea coffee " with a trailing space.
      openSpeechDialog().then(
        (recognisedText) => setValue((currentText) => `${currentText} ${recognisedText} `),
        ignoreError,
      )
    },
    // Toggles, so the same handler opens the menu and closes it on a backdrop press.
    onShowMicroOptions: () => setIsVisibleChangeMic(!isVisibleChangeMic),
    onChangeMicro(isInApp: boolean) {
      dispatch(updateSelectedMicro(isInApp))
      setIsVisibleChangeMic(false)
    },
  }
}
