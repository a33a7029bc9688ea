import { PrimaryInput, type PrimaryInputProps } from './PrimaryInput';

/** Takes one of the codes that a customer keeps for the day without the authenticator app. */
export const BackupCodeInput = (props: Omit<PrimaryInputProps, 'textContentType'>) => (
  <PrimaryInput {...props} textContentType="oneTimeCode" />
);
