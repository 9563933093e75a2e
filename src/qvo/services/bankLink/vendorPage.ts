import { device } from '@qvo/services/device/device';

const { sandbox } = (device.manifest.extra.local ?? {}) as { sandbox?: string };

/** Tells the local backend what the outside service would report; false when it was refused. */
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

/** Does what the button stands for, and gives what to call once the page has closed. */
type Choice = () => Promise<() => void>;

/** Covers the app with a page of an outside service, with one button for each way out of it. */
export function openVendorPage(title: string, choices: Readonly<Record<string, Choice>>) {
  const page = document.createElement('dialog');
  const heading = document.createElement('h1');
  heading.textContent = title;
  page.append(heading);

  for (const [label, choose] of Object.entries(choices)) {
    const button = document.createElement('button');
    button.textContent = label;
    button.style.cssText = 'display: block; width: 100%; margin: 12px 0; padding: 12px';
    button.onclick = async () => {
      page.querySelectorAll('button').forEach((each) => (each.disabled = true));
      const callBack = await choose();
      page.remove();
      callBack();
    };
    page.append(button);
  }
  // Only the buttons lead out.
  page.oncancel = (event) => event.preventDefault();
  document.body.append(page);
  page.showModal();
}

const SLOW_MS = 8_000;

export const takeLong = () => new Promise((resolve) => setTimeout(resolve, SLOW_MS));
