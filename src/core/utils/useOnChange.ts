import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls back when a value has changed; the first one is no change. */
export function useOnChange<Value>(value: Value, onChange: (value: Value) => void) {
  const known = useRef(value)
  const tell = useEffectEvent(onChange)

  useEffect(() => {
    if (known.current === value) return
    known.current = value
    tell(value)
  }, [value])
}
