/*
 * Steps that several partner tests share, each built on the names a user can read instead of on
 * the structure of the page. They return as soon as their last click or entry is done, so the
 * caller has to wait for the result.
 */
import type { Locator, Page } from '@playwright/test';
import { type App, button } from './app.ts';

export const edition = 'standortpartner-lumaro';

export async function fill(within: Locator, values: Record<string, string>): Promise<void> {
  for (const [name, value] of Object.entries(values))
    await within.getByRole('textbox', { name, exact: true }).fill(value);
}

/** Taps an entry of the button that floats over the page. */
export async function act({ current }: App, name: string): Promise<void> {
  await button(current, 'Aktionen').click();
  await button(current.locator('floating-actions'), name).click();
}

export async function chooseProduct(app: App, page: Page, kind: string, product: string): Promise<void> {
  await page.getByRole('button', { name: kind }).click();
  await app.current.getByRole('button', { name: product }).click();
  await button(page.locator('product-terms'), 'Ja').click();
}

export async function addDevice(app: App, material: string, serial: string, PIN = 'A1B2'): Promise<void> {
  // PIN is both the label of the field and the parameter.
  await fill(app.current, { 'Material-Nummer (MATNR)': material, 'Seriennummer (SERNR)': serial, PIN });
  await button(app.current, 'Hinzufügen').click();
}
