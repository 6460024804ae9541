import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls `onChange` when the value changes, but not for the initial value. */
export function useOnChange<Value>(value: Value, onChange: (value: Value) => void) {
  const previous = useRef(value)
  const handleChange = useEffectEvent(onChange)

  useEffect(() => {
    if (previous.current === value) return
    previous.current = value
    handleChange(value)
  }, [value])
}
