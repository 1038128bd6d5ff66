/** Goes on with the point under the pin. */
export function CustomStopFooter() {
  return null;
}
