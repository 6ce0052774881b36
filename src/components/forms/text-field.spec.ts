/*
 * Types into a rendered TextField and checks what arrives in its control, so that the accessor
 * which trims is tested together with the template that switches it on.
 */
import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { TextField } from './text-field';

describe('TextField', () => {
  // Marks go first, then blanks are unified and the ends trimmed: "Ladestation" loses its last
  // mark, which bares the blank before it for trimming. Joiners stay, and a password stays exactly
  // as typed.
  it.each([
    ['email', 'ada@example.com ', 'ada@example.com'],
    ['text', ' 4711\t', '4711'],
    ['text', 'L AB 123', 'L AB 123'],
    ['text', ' ', ''],
    // From a bank's page, an iPhone's contacts and a word processor.
    ['text', 'DE89\u00a03704\u202f0044\u200b 0532\u2060 0130 00\ufeff', 'DE89 3704 0044 0532 0130 00'],
    ['tel', '\u202a+49\u00a0341\u00a01234567\u202c', '+49 341 1234567'],
    ['text', 'Lade\u00adstation \u200e', 'Ladestation'],
    ['text', 'می\u200cروم 👩\u200d🔧', 'می\u200cروم 👩\u200d🔧'],
    ['password', ' sec\u00a0ret\u200b ', ' sec\u00a0ret\u200b '],
  ] as const)('takes what can be seen of "%s" text: "%s"', async (type, typed, value) => {
    TestBed.configureTestingModule({ providers: [provideHttpClient()] });
    const control = new FormControl('', { nonNullable: true });
    const fixture = TestBed.createComponent(TextField);
    fixture.componentRef.setInput('control', control);
    fixture.componentRef.setInput('type', type);
    // The input element and its bindings exist only after rendering.
    await fixture.whenStable();
    const input = (fixture.nativeElement as HTMLElement).querySelector('input')!;
    input.value = typed;
    // Setting `value` from code fires no event, and the control listens for one.
    input.dispatchEvent(new Event('input', { bubbles: true }));
    expect(control.value).toBe(value);
  });
});
