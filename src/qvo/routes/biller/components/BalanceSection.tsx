export function BalanceSection() {
  return null;
}
