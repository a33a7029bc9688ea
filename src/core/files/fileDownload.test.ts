import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { files } from '@/platform/files';
import { downloadFileToDevice } from './fileDownload';

const web = 'https://files.velmora.test';

/** What the native part was asked to save; the phone's folders are its own affair. */
async function saved(request: { url: string; fileName?: string }, type?: string) {
  const save = vi.spyOn(AppModuleManager, 'saveDownloadedFile').mockResolvedValue('saved');
  vi.spyOn(files, 'move').mockResolvedValue();
  vi.spyOn(files, 'download').mockResolvedValue({
    status: 200,
    headers: type ? { 'Content-Type': type } : {},
  });
  await downloadFileToDevice(request);
  const { path = '', fileName = '', mimeType, destination } = save.mock.lastCall?.[0] ?? {};
  expect(path.endsWith(`/${fileName}`)).toBe(true);
  return [fileName, mimeType, destination];
}

const pdf = 'application/pdf';

test.each([
  ['Report Q1.pdf', '/x', undefined, 'Report Q1.pdf', pdf, 'downloads'],
  ['Report Q1.pdf', '/x', 'application/octet-stream', 'Report Q1.pdf', pdf, 'downloads'],
  ['docs/a.pdf', '/x', undefined, 'a.pdf', pdf, 'downloads'],
  ['..%2F..%2Fetc%2Fpasswd.zip', '/x', undefined, 'passwd.zip', 'application/zip', 'downloads'],
  ['100%.pdf', '/x', undefined, '100_.pdf', pdf, 'downloads'],
  ['###', '/x.pdf', undefined, '_.pdf', pdf, 'downloads'],
  ['..', '/x.PDF', undefined, 'velmora-file.pdf', pdf, 'downloads'],
  ['a', '/x.%2F%2E%2E%2Fb', pdf, 'a._2f_2e_2e_2fb', pdf, 'downloads'],
  [undefined, '/photo%20one.JPG', undefined, 'photo one.JPG', 'image/jpeg', 'gallery'],
  [undefined, '/report.pdf?v=2', undefined, 'report.pdf', pdf, 'downloads'],
  [undefined, '/report.pdf#page=2', undefined, 'report.pdf', pdf, 'downloads'],
  ['report', '/x', 'application/pdf; charset=utf-8', 'report.pdf', pdf, 'downloads'],
  ['clip', '/x', 'video/mp4', 'clip.mp4', 'video/mp4', 'gallery'],
  ['scan', '/x', undefined, 'scan', 'application/octet-stream', 'downloads'],
])('%s at %s of type %s is saved as %s', async (fileName, path, type, ...expected) => {
  expect(await saved({ url: web + path, fileName }, type)).toEqual(expected);
});

it('hands the browser the file under its right name', async () => {
  const links: HTMLAnchorElement[] = [];
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    links.push(this);
  });
  await downloadFileToDevice({ url: `${location.origin}/favicon.svg`, fileName: 'docs/Sign.svg' });
  expect(links.map((link) => link.download)).toEqual(['Sign.svg']);
  const content = await (await fetch(links[0]?.href ?? '')).text();
  expect(content).toContain('<svg');
});

describe('refuses', () => {
  beforeEach(() => {
    vi.spyOn(AppModuleManager, 'saveDownloadedFile');
    vi.spyOn(files, 'makeDirectory');
  });

  it.each([
    [undefined, 'DOWNLOAD_FILE payload.url is required'],
    ['', 'DOWNLOAD_FILE payload.url is required'],
    ['file:///data/data/app/passwords', 'Only web addresses can be downloaded'],
    ['javascript:alert(1)', 'Only web addresses can be downloaded'],
  ])('the address %s before it touches a file', async (url, message) => {
    await expect(downloadFileToDevice({ url })).rejects.toThrow(message);
    expect(files.makeDirectory).not.toHaveBeenCalled();
  });

  it('an answer that is none', async () => {
    const url = `${location.origin}/api/sandbox/no-such-file`;
    await expect(downloadFileToDevice({ url })).rejects.toThrow('Download failed with status 404');
    expect(AppModuleManager.saveDownloadedFile).not.toHaveBeenCalled();
  });

  it('to save without the permission of an old phone', async () => {
    vi.spyOn(files, 'requestSavePermission').mockResolvedValue(false);
    const url = `${location.origin}/favicon.svg`;
    await expect(downloadFileToDevice({ url })).rejects.toThrow('Storage permission denied');
    expect(AppModuleManager.saveDownloadedFile).not.toHaveBeenCalled();
  });
});
