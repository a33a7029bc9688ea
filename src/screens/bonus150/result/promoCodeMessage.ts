const marker = '%bonus150_promocode%';

/** In place of the code within a translated sentence. */
export const promoCodeMarker = { promocode: marker };

/**
 * Takes a translated sentence apart around the promo code. Its link is only the label of the button
 * that copies the code.
 */
export function formatPromoCodeMessage(sentence: string) {
  const plain = sentence
    .replace(`\u2066${marker}\u2069`, marker)
    .replace(`_(fw:600)[${marker}]`, marker)
    .replace(`_(fw:600)${marker}`, marker);
  const link = /\[([^\]]+)\]\([^)]+\)/.exec(plain);
  const [beforePromoCode = '', afterPromoCode = ''] = plain
    .replace(link?.[0] ?? '', '')
    .split(marker);
  return { beforePromoCode, afterPromoCode, linkText: link?.[1] };
}
