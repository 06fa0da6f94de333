/*
 * Turns a short description and its slides into a complete guide. The caller's values are spread
 * over the defaults and win, except for `slides`, which comes last and holds the extra arguments.
 */
import type { Text } from '../texts.ts';

interface Slide {
  id: string;
  superTitle: Text;
  title: Text;
  image: string;
  text: Text;
  link: { url: string; text: Text } | null;
}

export interface Guide {
  id: string;
  superTitle: Text;
  title: Text;
  image: string;
  sortOrder: number;
  unitTypes: string[];
  /**
   * First day on which the app shows the guide, as a number of days after the arrival. "-3" is
   * three days before the arrival.
   */
  fromArrivalDay: string | null;
  fromDepartureDay: string | null;
  /**
   * By default true when either day is set. "0" counts as set, because it is a non-empty string.
   */
  isRelatedToBooking: boolean;
  slides: Slide[];
}

export const stepByStep: Text = {
  nl: 'Stap voor stap',
  de: 'Schritt für Schritt',
  fr: 'Pas à pas',
  da: 'Trin for trin',
  en: 'Step by step',
};
export const tip: Text = { nl: 'Tip', de: 'Tipp', fr: 'Bon plan', da: 'Tip', en: 'Tip' };

const step = (number: number): Text => ({
  nl: `Stap ${number}`,
  de: `Schritt ${number}`,
  fr: `Étape ${number}`,
  da: `Trin ${number}`,
  en: `Step ${number}`,
});

/**
 * Compares `superTitle` by identity, so only `stepByStep` itself, not a copy of its texts, numbers
 * the slides: the second gets "Step 2". Slides of other guides are labelled as a tip unless they
 * bring their own `superTitle`.
 */
export function guide(
  own: Pick<Guide, 'id' | 'superTitle' | 'title' | 'image' | 'unitTypes'> & Partial<Guide>,
  ...slides: (Pick<Slide, 'title' | 'image' | 'text'> & Partial<Slide>)[]
): Guide {
  return {
    sortOrder: 0,
    fromArrivalDay: null,
    fromDepartureDay: null,
    isRelatedToBooking: Boolean(own.fromArrivalDay || own.fromDepartureDay),
    ...own,
    slides: slides.map((slide, index) => ({
      id: `${own.id}-${index + 1}`,
      superTitle: own.superTitle === stepByStep ? step(index + 1) : tip,
      link: null,
      ...slide,
    })),
  };
}
