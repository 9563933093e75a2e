// Preloaded by scripts that import packages.
import { ensureInstalled } from './install.mjs';

await ensureInstalled();
