import { fileForm } from '@/platform/formFile';
import { type mayRepeat, onlyReads } from './httpClient';
import { httpV1 } from './httpV1';
import type { UploadFile } from './types';

/**
 * Sends a file of the device at once, whatever the network is like. Until a call names it, it changes
 * nothing.
 */
export const upload = async <Answer>(
  path: string,
  file: UploadFile,
  kind: typeof mayRepeat = onlyReads,
) =>
  httpV1.post<Answer>(path, await fileForm(file), {
    headers: { 'Content-Type': 'multipart/form-data' },
    isImmediate: true,
    ...kind,
  });
