/*
 * Holds the fixed list of letter categories and the reasons offered for leaving them. Nothing here
 * belongs to one customer: the profile paths work out isActive from the customer's endedLetters
 * when they answer.
 */
import type {
  EmailSubscription,
  UnsubscribeReason,
} from '../../src/screens/profile/emails/emailsApi.ts';

/**
 * A letter carries no isActive of its own, since that differs from customer to customer.
 */
type Letters = Omit<EmailSubscription, 'isActive'>;

/** The kinds of letters that the broker writes. */
export const letters: Letters[] = [
  {
    category: 'ACCOUNT',
    title: 'Account and security',
    description: 'Sign-ins, passwords, deposits and withdrawals. You always get these.',
    canBeSwitched: false,
  },
  {
    category: 'MARKET',
    title: 'Market news',
    description: 'What moves gold, oil and currencies this week.',
    canBeSwitched: true,
  },
  {
    category: 'EDUCATION',
    title: 'Lessons and webinars',
    description: 'Invitations to free lessons for beginners and professionals.',
    canBeSwitched: true,
  },
  {
    category: 'PROMOTIONS',
    title: 'Bonuses and contests',
    description: 'New bonuses, contests and gifts for traders.',
    canBeSwitched: true,
  },
];

/**
 * Each reason goes out with isActive false, so the list arrives with nothing chosen.
 */
const reason = (name: string, title: string): UnsubscribeReason => ({
  name,
  title,
  isActive: false,
});

export const unsubscribeReasons = [
  reason('too_many', 'I get too many emails'),
  reason('not_relevant', 'They are not about what I trade'),
  reason('not_trading', 'I don’t trade any more'),
  reason('other', 'Other'),
];
