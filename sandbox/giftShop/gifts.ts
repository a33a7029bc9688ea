/*
 * Holds a fixed catalogue of gifts and turns it into the list of categories that one member sees.
 * The catalogue is the same for everybody; what differs between customers, such as the target, the
 * Crowns or the history, sits in a member object that the factories build anew at each call.
 * giftsFor lays an offer over a set of defaults and then puts the member's state and the server's
 * origin on top. Nothing is cached, so a changed member shows in the next call.
 */
import type {
  Gift,
  GiftCategory,
  GiftHistoryOperation,
} from '../../src/screens/giftShop/giftsApi.ts';

/**
 * Title, description and price must be given. Whatever else an offer leaves out is filled in by
 * giftsFor, so a new offer without orderAvailability comes out as NOT_AVAILABLE.
 */
type Offer = Pick<Gift, 'title' | 'description' | 'price'> & Partial<Gift>;

/**
 * Outer keys go out as category titles, inner keys as gift ids. An id also ends the picture's path
 * and is compared with a member's target, so it should be unique across categories: the same id in
 * two of them would be marked as the target in both.
 */
const offers: Record<string, Record<string, Offer>> = {
  'Velmora style': {
    shirt: {
      title: 'Velmora T-shirt',
      description: 'Soft organic cotton with the broker’s mark on the chest.',
      price: 15,
      orderAvailability: 'AVAILABLE_WITH_FORM',
      formAdditionalFields: ['SIZE'],
    },
    mug: {
      title: 'Morning session mug',
      description: 'Keeps coffee warm until the markets open.',
      price: 8,
      orderAvailability: 'AVAILABLE_WITH_FORM',
    },
  },
  Devices: {
    phone: {
      title: 'Smartphone',
      description: 'The newest one, in the color that you like.',
      price: 450,
      orderAvailability: 'AVAILABLE_WITH_FORM',
    },
    watch: {
      title: 'Smart watch',
      description: 'Prices on your wrist.',
      price: 180,
      orderAvailability: 'NOT_AVAILABLE',
    },
  },
  'Digital gifts': {
    topUp: {
      title: 'Phone top-up, $5',
      description: 'Sent to your number within a day.',
      price: 5,
      label: 'Digital',
      giftType: 'GIFT_TYPE_NON_MATERIAL_DELIVERY_PHONE',
      orderAvailability: 'AVAILABLE_WITHOUT_FORM',
    },
    cash: {
      title: 'Crowns for cash',
      description: 'Turn your Crowns into dollars in your wallet.',
      price: 4,
      label: 'Cash',
      canBeTarget: false,
      orderAvailability: 'AVAILABLE_WITHOUT_FORM',
      conversion: { crownsAmount: '10', targetAmount: '5.00', minCrownsAmount: '4' },
    },
    course: {
      title: 'Trading course',
      description: 'Twelve short lessons by email.',
      price: 3,
      label: 'Digital',
      orderAvailability: 'AVAILABLE_WITHOUT_FORM',
    },
    review: {
      title: '2 Crowns for a review',
      description: 'Tell others what you think of the app.',
      price: 0,
      canBeTarget: false,
      giftType: 'GIFT_TYPE_BONUS_CROWNS_REVIEW_SCREENSHOT',
      orderAvailability: 'NOT_AVAILABLE',
      bonusReview: {
        status: 'STATUS_NOT_SET',
        platformTitle: 'the app store',
        platformLink: 'https://store.velmora.test/',
      },
    },
    wallpaper: {
      title: 'Wallpapers',
      description: 'For your phone and your desk.',
      price: 0,
      canBeTarget: false,
      giftType: 'GIFT_TYPE_MERCH_TEMPLATES',
      orderAvailability: 'NOT_AVAILABLE',
      downloadURL: '/api/gift-pictures/wallpaper',
    },
  },
};

/** The shop as one customer sees it. */
export interface GiftMember {
  isRegistered: boolean;
  crowns: string;
  /**
   * An inner key of the catalogue, such as 'watch'. An id that no offer has marks nothing.
   */
  target?: string;
  /**
   * Once set, it takes the place of the status in an offer's bonusReview.
   */
  reviewStatus?: 'STATUS_IN_REVIEW';
  history: (GiftHistoryOperation & { kind: 'DEBITED' | 'CREDITED' })[];
}

/**
 * A function rather than a shared object, so that no two members write into the same history
 * array.
 */
export const newMember = (): GiftMember => ({ isRegistered: false, crowns: '0.00', history: [] });

/**
 * Newest first. The sign of the amount alone decides the kind, and a row without a status becomes
 * CREDITED, so a debit has to name its own: '-3.00' with 'CANCELED' stays a DEBITED entry.
 */
const past: [date: string, crowns: string, title?: string, status?: string][] = [
  ['12.12.2026', '+6.40'],
  ['28.11.2026', '-8.00', 'Morning session mug', 'SENT'],
  ['19.11.2026', '+5.10'],
  ['02.11.2026', '-3.00', 'Trading course', 'CANCELED'],
  ['21.10.2026', '+4.75'],
  ['03.10.2026', '+2.00', undefined, 'BONUS'],
];

/** The demo customer has traded for some Crowns already. */
export const demoMember = (): GiftMember => ({
  isRegistered: true,
  crowns: '24.50',
  target: 'watch',
  history: past.map(([date, crowns, title, status = 'CREDITED']) => ({
    date,
    crowns,
    gift: title ? { title } : undefined,
    status,
    kind: crowns.startsWith('-') ? 'DEBITED' : 'CREDITED',
  })),
});

export function giftsFor(member: GiftMember, origin: string): GiftCategory[] {
  // The order of the spread matters: an offer overrides the defaults before it, but not the fields
  // after it. The two fields pulled out of the offer are rebuilt from the origin and the member,
  // and stay undefined where the offer has none.
  return Object.entries(offers).map(([title, items]) => ({
    title,
    items: Object.entries(items).map(([id, { bonusReview, downloadURL, ...offer }]) => ({
      id,
      giftType: 'GIFT_TYPE_MATERIAL',
      orderAvailability: 'NOT_AVAILABLE',
      formAdditionalFields: [],
      canBeTarget: true,
      ...offer,
      imageURL: `${origin}/api/gift-pictures/${id}`,
      isTarget: member.target === id,
      downloadURL: downloadURL && origin + downloadURL,
      bonusReview: bonusReview && {
        ...bonusReview,
        status: member.reviewStatus ?? bonusReview.status,
      },
    })),
  }));
}
