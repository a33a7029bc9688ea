import { format, isValid, parse, parseISO } from 'date-fns';

const ADULT_AGE = 18;
const API_PATTERN = 'dd/MM/yyyy';
const UI_PATTERN = 'dd.MM.yyyy';

const parseApiDate = (text: string) => parse(text, API_PATTERN, new Date());

/** A calendar date as text; empty for an impossible one. */
export const formatDate = (date: Date, pattern = 'yyyy') =>
  isValid(date) ? format(date, pattern) : '';

/** The calendar day of "1990-05-12", in every time zone; a time after it counts for nothing. */
export function parseDay(text = '') {
  const day = parseISO(text.slice(0, 10));
  return isValid(day) ? day : undefined;
}

/** The day of "1990-05-12" as text; empty where the backend names none. */
export function formatDay(text: string | undefined, pattern: string) {
  const day = parseDay(text);
  return day ? format(day, pattern) : '';
}

export const formatUIDateOfBirth = (date?: Date) => (date ? formatDate(date, UI_PATTERN) : '');

export const formatDateOfBirthForApi = (date: Date) => formatDate(date, API_PATTERN);

/** "31/12/1990" as "31.12.1990". */
export const uiBirthdayFormat = (text?: string) =>
  text ? formatDate(parseApiDate(text), UI_PATTERN) : '';

/** The date of "31/12/1990"; the latest birth date of an adult when the text holds none. */
export function parseDateOrBirthday(text?: string) {
  const date = parseApiDate(text ?? '');
  return isValid(date) ? date : datePickerInitialDate();
}

/** Today 18 years back; 29 February gives 1 March where that year has none. */
export function datePickerInitialDate() {
  const today = new Date();
  return new Date(today.getFullYear() - ADULT_AGE, today.getMonth(), today.getDate());
}

export const datePickerMaximumDate = datePickerInitialDate;
