import { Hono } from 'hono';
import type { Env } from './families.ts';
import { translations } from './translations.ts';

/** The services beside the backend that the app talks to. */
export const outside = new Hono<Env>();

outside.get('/success.html', (context) =>
  context.html('<html><head><title>Success</title></head><body>Success</body></html>'),
);

outside.route('/texts', translations);
