import { openProtectedStore } from '@/platform/protectedStore';

// Stores read their secrets when they are created, so the protected store opens before any loads.
openProtectedStore().then(() => import('@/core/app/main'));
