import { Hono } from 'hono';
import type { World } from './world.ts';

export type Env = { Variables: { world: World } };

/** A new family of paths: a Hono app whose paths begin after "/api". */
export const family = () => new Hono<Env>();

export { families } from './paths/index.ts';
