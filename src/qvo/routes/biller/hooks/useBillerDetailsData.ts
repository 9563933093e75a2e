export function useBillerDetailsData() {
  return {};
}
