/*
 * Turns the current filter values into sections of switches and a range of power, and writes each
 * change back to FilterService. Reading goes through the getter `values`, writing through
 * `change`, which merges the changed keys into what is there. Traffic takes another way: its
 * switch publishes an event, and the local signal follows the event bus. The range counts in
 * places of `powerSteps`, which are turned into kW when stored, shown or read out.
 */
import { afterNextRender, Component, computed, ElementRef, inject, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { IonRange } from '@ionic/angular/ion-range';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { EventBus } from '@core/events';
import { FilterService, maxPower } from '@core/stations/filter-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import { CurrentType } from '@models/connector-enums';
import type { ConnectorEntry, LocationFilterValues } from '@models/location-filter';

/** kW at which the range of power can begin and end. The last one stands for everything above, too. */
const powerSteps = [0, 3.7, 11, 22, 43, 150, 350];
const lastStep = powerSteps.length - 1;

/**
 * The keys are part of the names by which `describeKnobs` finds the handles in the shadow root,
 * `knob-handle-lower` and `knob-handle-upper`.
 */
const knobs = { lower: text('Ladeleistung ab'), upper: text('Ladeleistung bis') };

/** One switch. */
interface Option {
  readonly label: string;
  readonly image?: string;
  readonly checked: boolean;
  /**
   * Gets the new state of the switch. The functions given here work on the values that were read
   * when their section was built.
   */
  readonly change: (checked: boolean) => void;
}

/**
 * One heading with its switches. A section without switches is left out by `sections`.
 */
interface Section {
  readonly heading: string;
  readonly options: readonly Option[];
}

/** The list with some of its entries switched on or off. */
const check = <Entry extends { readonly checked: boolean }>(
  entries: readonly Entry[],
  changed: readonly Entry[],
  checked: boolean,
) => entries.map((entry) => (changed.includes(entry) ? { ...entry, checked } : entry));

/** The panel in which users say which locations they want to see. Every change takes effect at once. */
@Component({
  selector: 'location-filter',
  imports: [
    ClientTextPipe,
    IonButton,
    IonButtons,
    IonContent,
    IonHeader,
    IonMenuToggle,
    IonRange,
    IonTitle,
    IonToggle,
    IonToolbar,
    TranslatePipe,
  ],
  templateUrl: './location-filter.html',
  styleUrl: './location-filter.css',
})
export class LocationFilterComponent {
  private readonly events = inject(EventBus);
  private readonly filterService = inject(FilterService);
  private readonly translator = inject(Translator);
  /**
   * Read as an element and not as the component, because `describeKnobs` needs its shadow root.
   */
  private readonly range = viewChild.required<unknown, ElementRef<HTMLElement>>('range', {
    read: ElementRef,
  });

  /** Shown by the map alone, and no part of the filter. */
  private readonly traffic = signal(false);

  /**
   * Only tariffs and operators can drop out here. The other three bring switches of their own,
   * whatever the filter holds.
   */
  protected readonly sections = computed(() =>
    [this.general(), this.plugs('AC'), this.plugs('DC'), this.tariffZones(), this.operators()].filter(
      ({ options }) => options.length,
    ),
  );

  protected readonly lastStep = lastStep;
  /** Where the knobs stand: places in the list of steps. */
  protected readonly power = computed(
    () => {
      // The lower value is rounded down to a step, so 30 gives place 3, which is 22 kW. The upper
      // one has to match a step exactly and otherwise goes to the last place. Each run makes a new
      // object; the comparison below keeps dependents still while the places are the same.
      const { lower, upper } = this.values.power;
      return {
        lower: powerSteps.findLastIndex((step) => step <= lower),
        upper: powerSteps.includes(upper) ? powerSteps.indexOf(upper) : lastStep,
      };
    },
    { equal: (a, b) => a.lower === b.lower && a.upper === b.upper },
  );
  /**
   * The set merges equal ends: places 3 and 3 give "22 kW", 3 and 6 give "22 - 350+ kW", 6 and 6
   * give "350+ kW".
   */
  protected readonly powerText = computed(() => {
    const { lower, upper } = this.power();
    const range = [...new Set([powerSteps[lower], powerSteps[upper]])].join(' - ');
    return `${range}${upper === lastStep ? '+' : ''} kW`;
  });

  constructor() {
    // Also hears what is published elsewhere, so the switch shows the state of the map and not
    // just its own clicks.
    this.events.subscribe('map:traffic', (isShown) => this.traffic.set(isShown));
    // The shadow root can only be read once the range has been rendered in the browser.
    afterNextRender(() => {
      const root = this.range().nativeElement.shadowRoot!;
      const attributeFilter = ['aria-valuenow', 'part'];
      // The filter names only attributes that `describeKnobs` does not write. If it covered
      // `aria-label` or `aria-valuetext` as well, each run would set off the next one without end.
      // Watching the child list catches handles that are rendered later.
      new MutationObserver(() => this.describeKnobs(root)).observe(root, {
        subtree: true,
        childList: true,
        attributeFilter,
      });
    });
  }

  /** Ionic gives both the name of the range, and reads out their places in the list of steps. */
  private describeKnobs(root: ShadowRoot): void {
    for (const [position, name] of Object.entries(knobs)) {
      // `~=` matches one word of the list in `part`, so the handle is found whatever other part
      // names it carries.
      const knob = root.querySelector(`[part~="knob-handle-${position}"]`);
      // This is a place and not a power: "4" is read out as "43 kW", "6" as "350+ kW". Without a
      // handle it is NaN, but then the optional calls below do nothing.
      const step = Number(knob?.getAttribute('aria-valuenow'));
      knob?.setAttribute('aria-label', this.translator.translate(name));
      knob?.setAttribute('aria-valuetext', `${powerSteps[step]}${step === lastStep ? '+' : ''} kW`);
    }
  }

  /**
   * With two knobs the value is an object, hence the cast. Places 2 and 4 are stored as 11 to 43
   * kW, while an upper knob at the last place is stored as `maxPower`, so that it has no limit at
   * 350.
   */
  protected changePower(value: HTMLIonRangeElement['value']): void {
    const { lower, upper } = value as { lower: number; upper: number };
    this.change({
      power: { lower: powerSteps[lower], upper: upper === lastStep ? maxPower : powerSteps[upper] },
    });
  }

  protected resetFilters(): void {
    this.filterService.resetFilters();
    // Traffic is not among the filter values, so the service cannot reset it. The event is sent
    // only if there is something to switch off.
    if (this.traffic()) this.events.publish('map:traffic', false);
  }

  private get values(): LocationFilterValues {
    return this.filterService.currentFilterValues;
  }

  /**
   * Assigns a new object instead of changing the current one. The merge is shallow: a nested value
   * such as `power` has to be passed whole.
   */
  private change(values: Partial<LocationFilterValues>): void {
    this.filterService.currentFilterValues = { ...this.values, ...values };
  }

  private general(): Section {
    const { twentyFourSeven, availableNow, roaming } = this.values;
    return {
      heading: text('Allgemein'),
      options: [
        {
          label: text('Durchgehend geöffnet'),
          checked: twentyFourSeven,
          change: (checked) => this.change({ twentyFourSeven: checked }),
        },
        {
          label: text('Ladepunkt verfügbar'),
          checked: availableNow,
          change: (checked) => this.change({ availableNow: checked }),
        },
        {
          label: text('Verkehrssituation beachten'),
          checked: this.traffic(),
          // Does not set the signal itself; that happens in the subscription made in the
          // constructor.
          change: (checked) => this.events.publish('map:traffic', checked),
        },
        { label: 'Roaming', checked: roaming, change: (checked) => this.change({ roaming: checked }) },
      ],
    };
  }

  /** A switch for each plug, above them one for all. */
  private plugs(heading: 'AC' | 'DC'): Section {
    const { connectors } = this.values;
    // Whatever is not AC counts as DC, so each connector lands in exactly one of the two sections.
    const ofCurrent = connectors.filter(
      ({ currentType }) => (currentType === CurrentType.AC) === (heading === 'AC'),
    );
    // `check` compares by identity, so `changed` has to hold entries of this very `connectors`
    // array. The whole array is stored, with the other current's entries as they were.
    const change = (changed: readonly ConnectorEntry[]) => (checked: boolean) =>
      this.change({ connectors: check(connectors, changed, checked) });
    return {
      heading,
      options: [
        {
          label: text('Alle an-/abwählen'),
          checked: ofCurrent.every(({ checked }) => checked),
          change: change(ofCurrent),
        },
        ...ofCurrent.map((connector) => ({
          label: connector.standard,
          image: `assets/icon/connector/grau/${connector.standard}.png`,
          checked: connector.checked,
          change: change([connector]),
        })),
      ],
    };
  }

  /**
   * If the service does not filter by tariff zone, there are no options and the section
   * disappears, while the zones in the filter stay as they are.
   */
  private tariffZones(): Section {
    const { tariffZones } = this.values;
    return {
      heading: text('Tarife'),
      options: (this.filterService.filtersByTariffZone ? tariffZones : []).map((zone) => ({
        label: zone.tariff.name,
        checked: zone.checked,
        change: (checked) => this.change({ tariffZones: check(tariffZones, [zone], checked) }),
      })),
    };
  }

  private operators(): Section {
    const { operators } = this.values;
    return {
      heading: text('Betreiber'),
      options: operators.map((group) => ({
        label: group.operator.label,
        checked: group.checked,
        // The group itself is looked up in the list, so operators with equal labels are still
        // switched separately.
        change: (checked) => this.change({ operators: check(operators, [group], checked) }),
      })),
    };
  }
}
