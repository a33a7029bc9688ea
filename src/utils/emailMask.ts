/** "johnsmith@example.com" as "jo*****th@example.com". */
export function emailMask(email = '') {
  const at = email.lastIndexOf('@');
  if (at < 0) return email;
  const shown = at > 4 ? 2 : Math.min(at, 1);
  const end = at > 4 ? at - 2 : at;
  return email.slice(0, shown) + '*'.repeat(end - shown) + email.slice(end);
}
