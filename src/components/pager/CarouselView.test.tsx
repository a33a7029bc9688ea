import { View, type ViewProps } from 'react-native';
import { beforeAll, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { setDefaultLanguage } from '@/localization/i18n';
import { render } from '@/testing/render';
import { AppText } from '@/theme';
import { CarouselView } from './CarouselView';

const width = 300;
const items = Array.from({ length: 50 }, (_, index) => `Account ${index + 1}`);

beforeAll(setDefaultLanguage);

const drawn = () =>
  page
    .getByText(/^Account \d+$|^Open new account$/)
    .elements()
    .map((element) => element.textContent);

async function renderRow(dir: string) {
  const directed = { dir } as ViewProps;
  render(
    <View {...directed}>
      <CarouselView
        items={items}
        renderItem={({ item }) => <AppText>{item}</AppText>}
        type="accounts"
        onCreatePress={() => {}}
        width={width}
      />
    </View>,
  );
  await expect.poll(drawn).toEqual(['Account 1', 'Account 2']);
  return [...document.querySelectorAll('div')].find(
    ({ scrollWidth, clientWidth }) => clientWidth === width && scrollWidth > clientWidth,
  ) as HTMLElement;
}

test.each([
  ['ltr', 1],
  ['rtl', -1],
])('%s: of many cards only the first and those near the shown one are drawn', async (dir, sign) => {
  const row = await renderRow(dir);
  const scrollTo = (place: number) => row.scroll({ left: sign * place * width });
  scrollTo(20);
  await expect.poll(drawn).toEqual(['Account 1', 'Account 20', 'Account 21', 'Account 22']);
  scrollTo(50);
  await expect.poll(drawn).toEqual(['Account 1', 'Account 50', 'Open new account']);
});

test.each([
  ['ltr', 20],
  ['ltr', 19.8],
  ['rtl', -19.8],
])('%s: a row that is covered %s pages on shows its card on return', async (dir, place) => {
  const row = await renderRow(dir);
  const screen = row.parentElement as HTMLElement;
  row.style.scrollSnapType = 'none';
  const moved = new Promise((next) => row.addEventListener('scroll', next, { once: true }));
  row.scroll({ left: place * width });
  await moved;
  screen.style.display = 'none';
  // The row would tell after 100 ms where it has come to rest.
  await new Promise((next) => setTimeout(next, 150));
  screen.style.display = '';
  await expect.poll(() => row.scrollLeft).toBe(Math.round(place) * width);
  await expect.poll(drawn).toEqual(['Account 1', 'Account 20', 'Account 21', 'Account 22']);
});
