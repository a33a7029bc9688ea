import { page } from 'vitest/browser';

type Name = string | RegExp;

/** What a customer reads on a control or hears of it finds it; a part of its name does not. */
export const button = (name: Name) => page.getByRole('button', { name, exact: true });
export const field = (name: Name) => page.getByRole('textbox', { name, exact: true });
export const heading = (name: Name) => page.getByRole('heading', { name, exact: true });
export const tab = (name: Name) => page.getByRole('tab', { name, exact: true });
export const text = (words: Name) => page.getByText(words, { exact: true });
