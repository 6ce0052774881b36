import { html } from 'hono/html';

/** A page that stands for somebody else's site, such as a payment provider's. */
export const hostedPage = (site: string, heading: string, body: unknown) =>
  html`<!doctype html>
    <html lang="de">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <meta name="referrer" content="no-referrer" />
      <title>${heading} – ${site}</title>
      <style>
        body {
          margin: 0;
          background: #eef1f6;
          color: #1a2233;
          font:
            16px/1.5 system-ui,
            sans-serif;
        }
        header {
          padding: 16px;
          background: #1d3461;
          color: #fff;
          font-weight: 700;
        }
        main {
          max-width: 400px;
          margin: 0 auto;
          padding: 0 16px;
        }
        input,
        button {
          display: block;
          box-sizing: border-box;
          width: 100%;
          margin: 4px 0 16px;
          padding: 12px;
          border: 1px solid #69738a;
          border-radius: 8px;
          font: inherit;
        }
        button {
          background: #1d3461;
          color: #fff;
          font-weight: 700;
        }
        [role='alert'] {
          color: #b3261e;
          font-weight: 600;
        }
      </style>
      <header>${site}</header>
      <main>
        <h1>${heading}</h1>
        ${body}
      </main>
    </html>`;

/** The last page of a visit. */
export const farewell = (site: string, heading: string) =>
  hostedPage(
    site,
    heading,
    html`<p>Sie können dieses Fenster jetzt schließen.</p>
      <button onclick="window.close()">Zurück zur App</button>`,
  );
