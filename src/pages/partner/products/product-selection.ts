/*
 * Lets a partner pick a product and keeps the choice in the two-way `selectedProduct`. While that
 * is undefined, the template shows the products as cards; a card's `productSelected`, sent after
 * its terms were accepted, leads to `selectProduct`. Once it is set, the cards give way to the
 * product's name and the projected content, until the change button sets it back to undefined. A
 * lone product's button reads 'Weiter' instead of 'Auswählen', as there is nothing to choose
 * between.
 */
import { Component, inject, input, model } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Utilities } from '@core/overlays/utilities';
import { text, TranslatePipe } from '@core/texts/translator';
import type { NonCommodityProduct } from '@models/product';
import { ProductCardComponent } from './product-card';

/** The first step of adding a device. Once a product is chosen it shows that, and below it its content. */
@Component({
  selector: 'product-selection',
  imports: [IonButton, ProductCardComponent, TranslatePipe],
  template: `
    @if (selectedProduct(); as product) {
      <div class="page-form">
        <div class="chosen">
          <p>
            <strong>{{ 'Ausgewähltes Produkt:' | translate }}</strong> {{ product.name }}
          </p>
          <ion-button fill="clear" (click)="selectedProduct.set(undefined)">
            <span slot="start" class="icon icon-lm-pencil" aria-hidden="true"></span>
            {{ 'Ändern' | translate }}
          </ion-button>
        </div>
        <ng-content />
      </div>
    } @else {
      <div class="cards">
        @for (product of products(); track product.id) {
          <product-card
            class="card"
            [productData]="product"
            [labelSelectButton]="$count < 2 ? 'Weiter' : 'Auswählen'"
            (productSelected)="selectProduct(product)"
          />
        } @empty {
          <p class="nothing">{{ 'Derzeit stehen keine Produkte zur Auswahl.' | translate }}</p>
        }
      </div>
    }
  `,
  styles: `
    .cards {
      grid-template-columns: repeat(auto-fit, minmax(min(100%, 300px), 400px));
      justify-content: center;
      padding: var(--space-m);
    }
    .chosen {
      display: grid;
      grid-template-columns: 1fr auto;
      align-items: center;
      padding: var(--space-s) 0 var(--space-s) var(--space-m);
      border-radius: var(--radius-m);
      background: var(--brand-tint);
    }
    .chosen p {
      margin: 0;
    }
    strong {
      display: block;
      font-size: var(--text-s);
    }
  `,
})
export class ProductSelectionComponent {
  readonly products = input.required<readonly NonCommodityProduct[]>();
  /**
   * Undefined means that nothing is chosen. As a model it can also be set by the parent, which
   * then skips the cards.
   */
  readonly selectedProduct = model<NonCommodityProduct>();

  private readonly utilities = inject(Utilities);

  /**
   * A product without a name or product code is refused with a message. The selection stays as it
   * was, so the cards remain and another one can be tried.
   */
  protected selectProduct(product: NonCommodityProduct): void {
    if (product.name && product.productCode) this.selectedProduct.set(product);
    else this.utilities.displayOutcome(text('Beim Auswählen des Produkts ist ein Fehler aufgetreten'));
  }
}
