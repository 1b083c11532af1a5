import { developmentSettings } from '../developmentSettings';
import { mailAddress } from './mailAddress';
import type { Opening, OtherApp } from './opening';

async function address(url: string): Promise<boolean> {
  const scheme = URL.canParse(url) && new URL(url).protocol;
  if (scheme === 'https:' || scheme === 'http:') {
    window.open(url, '_blank', 'noopener');
    return true;
  }
  if (scheme === 'mailto:' || scheme === 'tel:') {
    window.location.assign(url);
    return true;
  }
  return false;
}

const nothingToOpen = async () => false;

const isInstalled = async ({ androidPackage }: OtherApp) =>
  developmentSettings().installedApps?.includes(androidPackage) ?? false;

export const opening: Opening = {
  address,
  dial: phoneNumber => address(`tel:${phoneNumber.replace(/[^\d+]/g, '')}`),
  composeMail: mail => address(mailAddress(mail)),
  mailInbox: nothingToOpen,
  appSettings: nothingToOpen,
  lockSettings: nothingToOpen,
  otherApp: async app => (await isInstalled(app)) || address(app.storeAddress.android),
  isInstalled,
};
