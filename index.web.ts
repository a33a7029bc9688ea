import { openProtectedStore } from '@/platform/protectedStore';

// Stores read their secrets when they are created, so the protected store opens before any loads.
openProtectedStore().then(() =>
  location.pathname === '/gallery' ? import('@/screens/gallery/main') : import('@/app/main'),
);
