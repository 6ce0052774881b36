/*
 * Turns the coupon code of a session into a QR code and draws it as a single SVG path in the
 * colour of the edition. The title and text around it come from the edition's promotion, and the
 * session's id stands below. Both inputs are handed over by whoever opens the page; nothing is
 * loaded here.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { encode } from 'uqr';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { ColonPipe } from '@core/texts/colon-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** The coupon that came with a session, to be scanned at the partner's counter. */
@Component({
  selector: 'qr-coupon',
  imports: [ColonPipe, IonContent, PageHeader, TranslatePipe],
  template: `
    <page-header [heading]="promotion?.title" [hasMenu]="false" [isClosable]="true" />
    <ion-content>
      <div class="page-text centered">
        <svg
          role="img"
          attr.aria-label="{{ 'QR-Code des Gutscheins' | translate | colon }} {{ qrCode() }}"
          [attr.viewBox]="drawing().viewBox"
        >
          <path [attr.d]="drawing().path" [attr.fill]="color" />
        </svg>
        <div class="rich-text" [innerHTML]="promotion?.body | translate"></div>
        <p class="hint">{{ transactionId() }}</p>
      </div>
    </ion-content>
  `,
  styles: `
    /* A scanner needs a light margin of four modules. */
    svg {
      box-sizing: content-box;
      width: 200px;
      height: 200px;
      padding: var(--space-xl);
      border-radius: var(--radius-l);
      background: #f9f9f9;
      shape-rendering: crispEdges;
    }
  `,
})
export default class QrCouponComponent {
  readonly transactionId = input.required<string>();
  readonly qrCode = input.required<string>();

  private readonly clientResource = inject(ClientResource);

  /**
   * May be missing, which is why the template reads it with ?. and the code is drawn all the same.
   */
  protected readonly promotion = this.clientResource.getQrcodePromotion();
  protected readonly color = this.clientResource.getPrimaryColor();

  protected readonly drawing = computed(() => {
    // With border 0 the drawing starts at 0 0 and fills the view box exactly; the light margin
    // comes from the padding in the styles. Level M lets a scanner recover from slight damage.
    const { size, data } = encode(String(this.qrCode()), { ecc: 'M', border: 0 });
    // Each dark module becomes a closed square of one unit: the one in column 3 of row 2 gives M3
    // 2h1v1h-1z. Light modules give empty strings, which leave no trace in the joined path.
    const modules = data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
    return { viewBox: `0 0 ${size} ${size}`, path: modules.join('') };
  });
}
