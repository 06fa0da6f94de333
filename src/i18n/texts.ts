import { createContext, useContext, useMemo } from 'react';
import type { MessageId, Messages } from './messages';

/**
 * Texts of the app in the current language, by message id. Some ids don't exist in all languages.
 */
export const MessagesContext = createContext<Partial<Record<string, string>>>({});
export const useMessages = () => useContext(MessagesContext);

/**
 * Returns the text with this id, including placeholders and markup. If the id doesn't exist, the
 * function returns the id itself.
 */
export type Text = (id: MessageId) => string;

export function useText(): Text {
  const messages = useMessages();
  return useMemo(() => id => messages[id] ?? id, [messages]);
}

export type { MessageId, Messages };

/**
 * Replaces the placeholders "{0}", "{1}" and so on with the values. All are replaced in one step,
 * because a value can itself contain a text like "{1}". A placeholder without a value stays
 * unchanged.
 */
export const format = (text: string, ...values: (string | number)[]) =>
  text.replace(/\{(\d)\}/g, (place, index) => String(values[index] ?? place));

export const capitalizedFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';
