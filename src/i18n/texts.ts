import { createContext, useContext, useMemo } from 'react';
import type { MessageId, Messages } from './messages';

/** The texts of the current language, by their id. Some ids don't exist in all languages. */
export const MessagesContext = createContext<Partial<Record<string, string>>>({});
export const useMessages = () => useContext(MessagesContext);

/**
 * Returns the text with this id, including placeholders and markup. If an id doesn't exist, it
 * returns the id.
 */
export type Text = (id: MessageId) => string;

export function useText(): Text {
  const messages = useMessages();
  return useMemo(() => id => messages[id] ?? id, [messages]);
}

export type { MessageId, Messages };

/**
 * Replaces the placeholders "{0}", "{1}" and so on by the values. It does this in one step, because
 * a value can contain such a text itself. A placeholder without a value stays.
 */
export const format = (text: string, ...values: (string | number)[]) =>
  text.replace(/\{(\d)\}/g, (place, index) => String(values[index] ?? place));

export const capitalizedFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
