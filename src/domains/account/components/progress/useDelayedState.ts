import { useEffect, useRef, useState } from 'react';

/**
 * Returns `value`, but delays its changes. There are at least `delayTime` milliseconds between two
 * changes.
 */
export function useDelayedState<Value>({ value, delayTime }: { value: Value; delayTime: number }) {
  const [shown, setShown] = useState(value);
  const last = useRef(value);
  const waiting = useRef<Value[]>([]);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  useEffect(() => {
    if (value === last.current) return;
    last.current = value;
    waiting.current.push(value);
    timer.current ??= setInterval(() => {
      const [next, ...rest] = waiting.current as [Value, ...Value[]];
      setShown(() => next);
      waiting.current = rest;
      if (rest.length > 0) return;
      clearInterval(timer.current);
      timer.current = undefined;
    }, delayTime);
  }, [value, delayTime]);

  useEffect(() => () => clearInterval(timer.current), []);
  return shown;
}
