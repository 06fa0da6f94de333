import { createContext, useContext, useMemo } from 'react';
import type { MessageId, Messages } from './messages';

/** The current language's texts by id. A few places test here whether an id exists at all. */
export const MessagesContext = createContext<Partial<Record<string, string>>>({});
export const useMessages = () => useContext(MessagesContext);

/**
 * text('app.tabs.start') is the text as it is stored, placeholders and markup included. An id that
 * is put together at run time may be missing: it then shows as the id.
 */
export type Text = (id: MessageId) => string;

export function useText(): Text {
  const messages = useMessages();
  return useMemo(() => id => messages[id] ?? id, [messages]);
}

export type { MessageId, Messages };

/**
 * Puts the values in the places of "{0}", "{1}" and so on, in one pass: a guest's name may itself
 * look like a place. A place without a value stays.
 */
export const format = (text: string, ...values: (string | number)[]) =>
  text.replace(/\{(\d)\}/g, (place, index) => String(values[index] ?? place));

export const capitalizedFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
