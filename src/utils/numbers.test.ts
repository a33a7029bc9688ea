import { inTimeZones, testCalls } from '@/testing/functions';
import { formatNumber } from './numbers';

inTimeZones(() => {
  testCalls([
    [formatNumber, [987.654], '988'],
    [formatNumber, [0.5], '1'],
    [formatNumber, [-0.5], '-1'],
    [formatNumber, [-0.4], '0'],
    [formatNumber, [1000000], '1,000,000'],
    [formatNumber, [1.005, 2], '1.01'],
    [formatNumber, [5, 3], '5'],
    [formatNumber, ['7.25', 10], '7.25'],
    [formatNumber, ['12.5 units', 2], '12.5'],
    [formatNumber, [12.3456, 2, '%'], '12.35%'],
    [formatNumber, ['soon', 2, '%'], 'soon'],
    [formatNumber, [undefined], '0'],
  ]);
});
