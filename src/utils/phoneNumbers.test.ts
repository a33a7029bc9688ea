import { describe } from 'vitest';
import { testCalls } from '@/testing/functions';
import { toE164 } from './phoneNumbers';

describe('a telephone number', () =>
  testCalls([
    [toE164, ['+62 812-3456-7890'], '+6281234567890'],
    [toE164, ['+1 (202) 555-0123'], '+12025550123'],
    // Too short, of no country, of no plan, without a country, and nothing.
    [toE164, ['+62812'], undefined],
    [toE164, ['+99912345678'], undefined],
    [toE164, ['+331234567890'], undefined],
    [toE164, ['081234567890'], undefined],
    [toE164, ['call +6281234567890'], undefined],
    [toE164, ['+'], undefined],
  ]));
