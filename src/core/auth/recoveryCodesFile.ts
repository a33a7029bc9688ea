import { customerFiles } from '@/core/files/customerFiles';
import { files } from '@/platform/files';
import { warn } from '@/platform/log';
import { shareFile } from '@/platform/share';

const path = customerFiles.recoveryCodes;

/** Hands the backup codes to another app, or to the device's files, as a text of numbered lines. */
export async function saveRecoveryCodes(recoveryCodes: string[]) {
  try {
    await files.write(path, recoveryCodes.map((code, index) => `${index + 1}. ${code}`).join('\n'));
    await shareFile(path, { title: 'Recovery Codes', mimeType: 'text/plain' });
  } catch (error) {
    warn('saveAsFile error:', error);
  }
}
