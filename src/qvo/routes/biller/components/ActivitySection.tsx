export function ActivitySection() {
  return null;
}
