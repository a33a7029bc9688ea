import { Hono } from 'hono';
import type { Env } from '../families.ts';
import { auth, passwordChange } from './auth.ts';
import { dictionary } from './dictionary.ts';
import { user } from './user.ts';

/** The backend's paths after "/api", one file a family; add yours here. */
export const backend = new Hono<Env>()
  .route('/', auth)
  .route('/', passwordChange)
  .route('/', dictionary)
  .route('/', user);
