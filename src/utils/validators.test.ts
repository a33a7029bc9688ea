import { inTimeZones, testCalls } from '@/testing/functions';
import { emailMask } from './emailMask';
import {
  addressSanitize,
  handlePasswordValidateCharacters,
  handlePasswordValidateLetters,
  handlePasswordValidateLowerCase,
  handlePasswordValidateNumbers,
  handlePasswordValidateUpperCase,
  isValidatesValid,
  nameSanitize,
  passwordRules,
  stripAllExceptNumbers,
  validateName,
} from './validators';

const isAcceptable = (password: string) => isValidatesValid(passwordRules(password));

inTimeZones(() => {
  testCalls([
    [nameSanitize, ['John1 Smith!'], 'John Smith'],
    [nameSanitize, ["Anne-Marie O'Neil"], "Anne-Marie O'Neil"],
    [nameSanitize, ['  John'], ' John'],
    [nameSanitize, [' -John'], 'John'],
    [nameSanitize, ['- John'], ' John'],
    [nameSanitize, ['José'], 'Jos'],
    [validateName, ['John'], true],
    [validateName, ["'"], false],
    [validateName, ["''"], true],
    [validateName, ['123'], false],
    [validateName, [' '], true],

    [handlePasswordValidateLetters, ['Abc_12!(x)$%#@'], true],
    [handlePasswordValidateLetters, ['Abc 12'], false],
    [handlePasswordValidateLetters, ['Abc12\n'], false],
    [handlePasswordValidateLetters, ['Abc-12'], false],
    [handlePasswordValidateLetters, ['Abç12'], false],
    [handlePasswordValidateLetters, [''], true],
    [handlePasswordValidateNumbers, ['abc'], false],
    [handlePasswordValidateNumbers, ['a1c'], true],
    [handlePasswordValidateUpperCase, ['abc'], false],
    [handlePasswordValidateUpperCase, ['aBc'], true],
    [handlePasswordValidateLowerCase, ['ÄÖäö'], false],
    [handlePasswordValidateLowerCase, ['AbC'], true],
    [handlePasswordValidateCharacters, ['Abc12'], false],
    [handlePasswordValidateCharacters, ['Abc_12'], true],
    [isAcceptable, [' Abcdefg1 '], true],
    [isAcceptable, ['Abcdef1'], false],
    [isAcceptable, ['abcdefg1'], false],
    [isAcceptable, ['ABCDEFG1'], false],
    [isAcceptable, ['Abcdefgh'], false],
    [isAcceptable, ['Abc defg1'], false],
    [isValidatesValid, [{}], true],
    [isValidatesValid, [{ first: true, second: undefined, third: false }], true],
    [isValidatesValid, [{ first: true, second: false, third: undefined }], false],

    [addressSanitize, ['Main St <5>, a@b'], 'Main St 5, ab'],
    [stripAllExceptNumbers, ['1 2,5 kg'], '125'],

    [emailMask, ['ab@x.test'], 'a*@x.test'],
    [emailMask, ['abcd@x.test'], 'a***@x.test'],
    [emailMask, ['abcde@x.test'], 'ab*de@x.test'],
    [emailMask, ['johnsmith@x.test'], 'jo*****th@x.test'],
    [emailMask, ['@x.test'], '@x.test'],
    [emailMask, ['john'], 'john'],
    [emailMask, [''], ''],
  ]);
});
