import { openProtectedStore } from '@/platform/protectedStore';

// Stores read their secrets when they are created, so the protected store opens before any loads.
// It opens within the call on a phone; `require` keeps the order that `import` would turn round.
openProtectedStore();
require('@/app/main');
