import { endOfDay, format, isValid, startOfDay, startOfSecond } from 'date-fns';
import { formatDate as formatCalendarDate } from './birthDates';

const MT_OFFSET = 3 * 60 * 60 * 1000;
const MINUTE = 60 * 1000;

/** Unix seconds as the backend sends them. */
type Seconds = number | string | null | undefined;

const readInteger = (value: Seconds) =>
  typeof value === 'number' ? Math.trunc(value) : Number.parseInt(value ?? '0', 10);

/** Shows its UTC fields to date-fns, so no clock change of the device's zone can shift them. */
class UtcDate extends Date {
  override getFullYear = this.getUTCFullYear;
  override getMonth = this.getUTCMonth;
  override getDate = this.getUTCDate;
  override getHours = this.getUTCHours;
  override getMinutes = this.getUTCMinutes;
  override getSeconds = this.getUTCSeconds;
}

const utc = (value: Date | number | string) => new UtcDate(value);

/** A time in milliseconds as text in the device's zone; anything but a number comes back as it is. */
export function formatDate(value: number | string, pattern?: string): string;
export function formatDate(value?: number | string, pattern?: string): string | undefined;
export function formatDate(value?: number | string, pattern = 'dd MMMM yyyy') {
  return typeof value === 'number' ? formatCalendarDate(new Date(value), pattern) : value;
}

/** Unix seconds as text in the device's zone; empty where there are none. */
export const formatSeconds = (value: Seconds, pattern: string) =>
  formatCalendarDate(new Date(readInteger(value ?? '') * 1000), pattern);

/** Unix seconds as the trading servers' clock shows them (UTC+3, whole minutes). */
export function formatMtTimestamp(value: number | string, pattern?: string): string;
export function formatMtTimestamp(value?: number | string, pattern?: string): string | undefined;
export function formatMtTimestamp(value?: number | string, pattern = 'MMMM dd, HH:mm') {
  const seconds = readInteger(value ?? '');
  if (Number.isNaN(seconds)) return typeof value === 'number' ? '' : value;
  const minutes = Math.floor((seconds * 1000 + MT_OFFSET) / MINUTE);
  const date = new Date(minutes * MINUTE);
  return isValid(date) ? format(date, pattern, { in: utc }) : '';
}

/** 1 January of this year, or of the year that many years from now. */
export const getDate = (years = 0) => new Date(new Date().getFullYear() + years, 0, 1);

export const addBankCardMinYear = () => new Date();

/** The form in which requests carry a date. */
export const toContestBackDate = (date: Date) => formatCalendarDate(date, 'dd/MM/yyyy');

export const toStartOfDay = (date: Date) => startOfDay(date);

/** 23:59:59.000 of the same day. */
export const toEndOfDay = (date: Date) => startOfSecond(endOfDay(date));

export function toUnixTimeString(date: Date) {
  const seconds = date.getTime() / 1000;
  return Number.isNaN(seconds) ? '' : String(seconds);
}

/** Whole seconds until a deadline in Unix seconds; negative once it has passed. */
export const processResendAfter = (deadline: Seconds) =>
  Math.trunc((readInteger(deadline) * 1000 - Date.now()) / 1000) || 0;

export const processResendAfterSec = (seconds: Seconds) => Math.max(readInteger(seconds) || 0, 0);

/** Where the backend says when a code may be sent again: a wait, or a deadline in Unix seconds. */
export type ResendRecord = { resendAfterSec?: Seconds; resendAfter?: Seconds };

export function resolveResendSeconds(record?: ResendRecord | null) {
  if (record?.resendAfterSec !== undefined) return processResendAfterSec(record.resendAfterSec);
  return record?.resendAfter == null ? undefined : processResendAfter(record.resendAfter);
}
