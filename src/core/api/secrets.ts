import type { AxiosRequestConfig } from 'axios';

const secretName = /token|password|secret|otp|pin$|code$/i;
const hidden = '***';

/** Shorter texts are no secrets yet, and would be found everywhere. */
const minLength = 4;

function parse(data: unknown) {
  if (typeof data !== 'string') return data;
  try {
    return JSON.parse(data);
  } catch {
    return undefined;
  }
}

/** The passwords, tokens and codes that a request carries. */
function secretsOf(config: AxiosRequestConfig) {
  const found = [...(config.secrets ?? [])];
  const collect = (value: unknown, name: string) => {
    if (value && typeof value === 'object') {
      for (const [key, item] of Object.entries(value)) collect(item, key);
    } else if (secretName.test(name)) {
      found.push(String(value ?? ''));
    }
  };
  collect(parse(config.data), '');
  collect(config.params, '');
  return found.filter((text) => text.length >= minLength);
}

/** JSON text for the device log, without what the request kept secret and without named secrets. */
export function toLogText(value: unknown, config: AxiosRequestConfig = {}) {
  const secrets = secretsOf(config);
  return JSON.stringify(value, (name, item) => {
    if (typeof item !== 'string') return secrets.includes(String(item)) ? hidden : item;
    if (secretName.test(name)) return hidden;
    return secrets.reduce((text, secret) => text.replaceAll(secret, hidden), item);
  });
}

/** An address for the device log: the values of secret query parameters are left out. */
export function toLogUrl(url: string) {
  return url.replace(/([?&])([^=&#]*)=([^&#]*)/g, (parameter, mark, name) =>
    secretName.test(name) ? `${mark}${name}=${hidden}` : parameter,
  );
}
