import { revealApp } from '@core/platform/device-shell';
import { text } from '@core/texts/translator';

/** Takes the place of an app that did not get to its first page, and so relies on nothing of it. */
export function showStartFailure(error: unknown, translate = (key: string) => key): void {
  const notice = Object.assign(document.createElement('main'), { className: 'nothing' });
  notice.append(
    Object.assign(document.createElement('p'), {
      role: 'alert',
      textContent: translate(text('Die App konnte nicht gestartet werden.')),
    }),
    Object.assign(document.createElement('button'), {
      className: 'plain-button',
      textContent: translate(text('Erneut versuchen')),
      onclick: () => location.reload(),
    }),
  );
  document.body.replaceChildren(notice);
  void revealApp();
  reportError(error);
}
