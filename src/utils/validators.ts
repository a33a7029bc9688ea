export const handlePasswordValidateNumbers = (text: string) => /[0-9]/.test(text);
export const handlePasswordValidateUpperCase = (text: string) => /[A-Z]/.test(text);
export const handlePasswordValidateLowerCase = (text: string) => /[a-z]/.test(text);

/** Only characters that a password may hold. */
export const handlePasswordValidateLetters = (text: string) => /^[A-Za-z0-9_!$%#()@]*$/.test(text);

/** Some character besides letters and digits. */
export const handlePasswordValidateCharacters = (text: string) => /[^A-Za-z0-9]/.test(text);

/** The rules of a new password. Each name is also the key of the rule's text. */
export type PasswordRules = {
  passwordLength: boolean;
  passwordNumber: boolean;
  passwordLowerCase: boolean;
  passwordSpecialCharacters: boolean;
  passwordUpperCase: boolean;
};

export function passwordRules(typed: string): PasswordRules {
  const password = typed.trim();
  return {
    passwordLength: password.length >= 8,
    passwordNumber: handlePasswordValidateNumbers(password),
    passwordLowerCase: handlePasswordValidateLowerCase(password),
    passwordSpecialCharacters: handlePasswordValidateLetters(password),
    passwordUpperCase: handlePasswordValidateUpperCase(password),
  };
}

/** Before anything was typed. */
export const noRulesMet: PasswordRules = { ...passwordRules(''), passwordSpecialCharacters: false };

/** False at the first broken rule, true at the first unset one or at the end. */
export function isValidatesValid(rules: Readonly<Record<string, boolean | undefined>>) {
  return Object.values(rules).find((rule) => !rule) !== false;
}

const keepNameCharacters = (text: string) => text.replace(/[^A-Za-z\-'\s]/g, '');

export const nameSanitize = (text: string) =>
  keepNameCharacters(text).replace(/^ /, '').replace(/^-/, '');

export const validateName = (text: string) => !['', "'"].includes(keepNameCharacters(text));

export const addressSanitize = (text: string) => text.replace(/[<>@]/g, '');

export const stripAllExceptNumbers = (text: string) => text.replace(/[^0-9]/g, '');
