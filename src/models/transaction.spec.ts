/*
 * Checks what a `Transaction` works out from a server row: energy, status, standing time, and the
 * power between two meter readings. The cases spread their own fields over one small row, which
 * has neither an end nor meter values.
 */
import { toMeterValue, toReadings, Transaction, TransactionStatus } from './transaction';

const row = { transactionId: '1', evseId: 'DE*ABC*E1', startedAt: '2024-03-03 10:00:00' };

describe('Transaction', () => {
  // Status and `isRunning` come from different fields and may disagree: a stop value makes the
  // status Finished, while the missing `completedAt` keeps `isRunning` true.
  it('works out energy and status from the meter, and whether it runs from its end', () => {
    const finished = new Transaction('1', { ...row, meterValueStart: '10000', meterValueStop: 12000 });
    expect([finished.consumption, finished.status, finished.isRunning()]).toEqual([
      2000,
      TransactionStatus.Finished,
      true,
    ]);
    const running = new Transaction('1', { ...row, consumption: '1.5', completedAt: '2024-03-03T11:00:00' });
    expect([running.consumption, running.status, running.isRunning()]).toEqual([
      1500,
      TransactionStatus.Running,
      false,
    ]);
    expect([running.month, running.year]).toEqual(['märz', '2024']);
  });

  // 59.5 is cut to 59 whole minutes, plus the begun one makes 60, hence "1h 0min". A negative span
  // counts as 0 and gives 1.
  it.each([
    [0, '0h 1min'],
    [59.5, '1h 0min'],
    [125, '2h 6min'],
    [26 * 60 + 10, '26h 11min'],
    [-3, '0h 1min'],
  ])('counts the begun minute after %s minutes', (minutes, expected) => {
    const transaction = new Transaction('1', row);
    expect(transaction.getStandingTime(new Date(transaction.startedAt!.getTime() + minutes * 60_000))).toBe(
      expected,
    );
  });

  it.each([null, '-1'])(
    'takes what the server does not know for unknown: a consumption of %s',
    (consumption) => {
      const unknown = new Transaction('1', {
        ...row,
        consumption,
        meterValueStart: null,
        meterValueStop: 12000,
      });
      expect([unknown.consumption, unknown.meterValueStart, unknown.price]).toEqual([null, null, null]);
    },
  );

  // 1 kWh in half an hour makes 2 kW. The third reading has the second's time, so its power is 0
  // and nothing is divided by zero.
  it('tells power and energy between readings', () => {
    const transaction = new Transaction('1', { ...row, meterValueStart: 10000 });
    const readings = toReadings(
      transaction,
      [
        { createdAt: '2024-03-03 10:00:00', value: 10000 },
        { createdAt: '2024-03-03 10:30:00', value: '11000' },
        { createdAt: '2024-03-03 10:30:00', value: 11000 },
      ].map(toMeterValue),
    );
    expect(readings.map(({ leistung }) => leistung)).toEqual([0, 2, 0]);
    expect(readings[1]).toMatchObject({ value: 11, energiemenge: 1 });
  });
});
