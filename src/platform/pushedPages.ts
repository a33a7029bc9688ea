/** A phone's push service hands its pages to the native part. */
export function onPushedPage(_show: (html: string) => void) {}
