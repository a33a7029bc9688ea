import { InformationView } from '@/components/rows/InformationView';

/** What the gateway wants its customers to know first. */
export const AdditionalClientInfo = ({ text }: { text?: string }) =>
  text ? <InformationView icon="ic_info_circle_filled" text={text} type="info" /> : null;
