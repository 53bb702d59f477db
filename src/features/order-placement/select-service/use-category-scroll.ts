import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { findCategoryAt } from './category-rules';

/** So long after a press the pressed category stays the active one, wherever the list is. */
const HIGHLIGHT_MS = 400;

/** Leads a list of sections to a category, and tells which one is being looked at. */
export function useCategoryScroll(names: string[], initialName: string | undefined) {
  const list = useRef<ScrollView>(null);
  const [tops] = useState(() => new Map<string, number>());
  const [initialTop, setInitialTop] = useState<number>();
  const [placed, setPlaced] = useState(false);
  const [lastName, setLastName] = useState<string>();
  const offset = useRef(0);
  /** Where the list was sent, until it moves away from there. */
  const target = useRef(Number.NaN);
  const highlightedUntil = useRef(0);

  function scrollTo(top: number, animated: boolean) {
    target.current = top;
    list.current?.scrollTo({ y: top, animated });
  }

  const placeAt = useEffectEvent((top: number) => {
    scrollTo(top, false);
    setPlaced(true);
  });
  useEffect(() => {
    if (initialTop === undefined) return;
    // The section's place is known before the list can scroll as far.
    const frame = requestAnimationFrame(() => placeAt(initialTop));
    return () => cancelAnimationFrame(frame);
  }, [initialTop]);

  function recordTop(name: string, top: number) {
    if (tops.has(name)) return;
    tops.set(name, top);
    if (name === initialName) setInitialTop(top);
  }

  function goTo(name: string) {
    const top = tops.get(name);
    if (top === undefined) return;
    highlightedUntil.current = Date.now() + HIGHLIGHT_MS;
    setLastName(name);
    scrollTo(top, true);
  }

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const distanceBefore = Math.abs(target.current - offset.current);
    offset.current = nativeEvent.contentOffset.y;
    // A browser may take longer than the highlight lasts, and a last, short section never gets there.
    if (Math.abs(target.current - offset.current) <= distanceBefore) return;
    target.current = Number.NaN;
    if (Date.now() < highlightedUntil.current) return;
    setLastName(findCategoryAt(offset.current, names, tops));
  }

  return { list, placed, activeName: lastName ?? initialName, recordTop, goTo, followScroll };
}
