/** Mail programs and link services each encode the address of a link once more. */
export function decodeUserEmail<Email extends string | null>(email: Email): string | Email {
  if (email === null) return email;
  let current: string = email;
  try {
    for (let next = decodeURIComponent(current); next !== current; next = decodeURIComponent(current))
      current = next;
  } catch {
    // A percent sign that belongs to the address itself.
  }
  return current;
}
