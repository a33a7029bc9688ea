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

test.each([
  ['ltr', 1],
  ['rtl', -1],
])('%s: of many cards only those near the shown one are drawn', async (dir, sign) => {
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
  const scroller = [...document.querySelectorAll('div')].find(
    ({ scrollWidth, clientWidth }) => clientWidth === width && scrollWidth > clientWidth,
  );
  const scrollTo = (place: number) => scroller?.scroll({ left: sign * place * width });
  scrollTo(20);
  await expect.poll(drawn).toEqual(['Account 20', 'Account 21', 'Account 22']);
  scrollTo(50);
  await expect.poll(drawn).toEqual(['Account 50', 'Open new account']);
});
