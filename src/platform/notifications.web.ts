export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

const statuses = { granted: 'granted', denied: 'blocked', default: 'denied' } as const;

export const notifications = {
  status: async (): Promise<PermissionStatus> =>
    'Notification' in window ? statuses[Notification.permission] : 'unavailable',
  request: async (): Promise<PermissionStatus> =>
    'Notification' in window ? statuses[await Notification.requestPermission()] : 'unavailable',
  /** A browser keeps its permissions to itself: no page can open them. */
  async openSettings(_page: 'notifications' | 'application') {
    throw new Error('The browser opens no settings for a page');
  },
};
