export function BillerHeader() {
  return null;
}
