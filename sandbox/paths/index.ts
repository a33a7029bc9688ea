import type { Hono } from 'hono';
import type { Env } from '../families.ts';

/** One file a family of paths; add yours here. */
export const families: Hono<Env>[] = [];
