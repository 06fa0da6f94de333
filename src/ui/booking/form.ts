import type { ReactNode } from 'react';
import type { Change } from '@/core/useFields';
import type { TableItem } from '../content/Table';
import type { IconName } from '../icons/CustomIcon';
import type { PictureSource } from '../images/ImageCacheProvider';
import type { SubmissionOptions } from './useSubmission';

/** What the guest fills in. Each form adds what is its own. */
export interface BookingFormValues {
  /** A day at the park, "yyyy-MM-dd". */
  day?: string;
  /** Unix seconds at which the chosen time begins. */
  timeslot?: number;
  name: string;
  phone: string;
  email: string;
  remarks: string;
  /** Only where a park asks for them. */
  hasNoSymptoms?: boolean;
  households?: number;
}

/** What a step gets to work with. */
export interface FormState<Values> {
  values: Values;
  change(changed: Change<Values>): void;
  isValid(field: keyof Values): boolean;
}

export interface Step<Values> {
  id: string;
  /** Have to be right before the guest can go on. */
  fields?: (keyof Values)[];
  /** The guest can go on without them, as far as the order. */
  mayWait?: boolean;
  draw(form: FormState<Values>): ReactNode;
}

/** Leads to a step from the bar at the top, and tells what was filled in there. */
export interface Tab<Values> {
  step: string;
  icon: IconName;
  title: string;
  value?(values: Values): string;
  /** Have to be right for the tick. Without any there is none. */
  fields: (keyof Values)[];
  /** Fields that have to be right before the guest can press the tab. */
  needs?: (keyof Values)[];
  /** Tells nothing before the guest has been at its step and left it. */
  onceLeft?: boolean;
}

/** A booking form is this record. */
export interface BookingRecord<Values extends BookingFormValues> {
  title: string;
  initial: Values;
  /** The fields that are not right yet. */
  judge(values: Values): (keyof Values)[];
  steps: Step<Values>[];
  tabs: Tab<Values>[];
  /** The step that ends in the order: the last one, unless given. */
  submitStep?: string;
  submitLabel: string;
  order(values: Values): SubmissionOptions;
  /** What is confirmed. */
  summary(values: Values): TableItem[];
  picture?: PictureSource | null;
  /** The survey's event for a form that was begun and then closed. */
  abandoned: string;
}
