import { create } from 'zustand';

import { localBackend } from '@qvo/config/localBackend';

const { sandbox } = localBackend;

/** Sends the sandbox what the outside service would report; false if it was rejected. */
export async function reportToSandbox(token: string): Promise<boolean> {
  if (!sandbox) return true;
  try {
    const response = await fetch(`${sandbox}/v3/orchestration/admin/vendor-report`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ token }),
    });
    return response.ok;
  } catch {
    return false;
  }
}

/** Runs the button's action, and returns what to call once the page has closed. */
type Choice = () => Promise<() => void>;

interface VendorPage {
  title: string;
  choices: Readonly<Record<string, Choice>>;
}

export const useVendorPageStore = create<{ page?: VendorPage; isBusy: boolean }>(() => ({
  isBusy: false,
}));

/** Covers the app with a stand-in for a vendor's page, with one button for each outcome. */
export function openVendorPage(title: string, choices: VendorPage['choices']) {
  useVendorPageStore.setState({ page: { title, choices } });
}

export async function choose(choice: Choice) {
  useVendorPageStore.setState({ isBusy: true });
  const finish = await choice();
  useVendorPageStore.setState({ page: undefined, isBusy: false });
  finish();
}

const SLOW_MS = 8_000;

export const takeLong = () => new Promise((resolve) => setTimeout(resolve, SLOW_MS));
