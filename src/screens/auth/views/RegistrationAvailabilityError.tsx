import { InformationView } from '@/components/rows/InformationView';

/** Why nobody can register from here. */
export function RegistrationAvailabilityError({ message }: { message: string }) {
  return <InformationView type="warning" icon="ic_warning" text={message} />;
}
