const localPart = /^[\w!#$%&'*+\-/=?^{|}~](\.?[\w!#$%&'*+\-/=?^{|}~`])*$/;
const domain = /^[a-z\d](-*\.?[a-z\d])*\.[a-z](-?[a-z\d])+$/i;

export function isValidEmail(email: string) {
  const at = email.lastIndexOf('@');
  const host = email.slice(at + 1);
  return (
    email.length <= 254 &&
    at > 0 &&
    at <= 64 &&
    localPart.test(email.slice(0, at)) &&
    domain.test(host) &&
    host.split('.').every((label) => label.length <= 63)
  );
}
