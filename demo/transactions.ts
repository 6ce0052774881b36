import { operation, page } from './rest.ts';

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

operation('getEmobilityTransactions', ({ user, query }) => {
  const isCharging = user.email === 'unterwegs@demo.example';
  return page(
    isCharging
      ? [
          {
            id: '4711',
            transactionId: '900004711',
            evseId: 'DE*ORV*E1001*1',
            startedAt: minutesAgo(25),
            meterValueStart: 120_000,
            consumption: 4.2,
            remoteStopEnabled: '1',
          },
        ]
      : [],
    query,
  );
});
