import { accounts } from './accounts.ts';
import { operation, page } from './rest.ts';

for (const [name, context] of [
  ['getContractAuthorizationToken', 'contract'],
  ['getEmployeeAuthorizationToken', 'employee'],
]) {
  operation(name, ({ world, user }) => ({ success: true, data: world.use(accounts).createToken(user) }), {
    contexts: [context],
  });
}

operation('getMyContract', ({ user }) => ({
  success: true,
  data: { id: user.email, data: user.contract },
}));

operation('getEmployees', ({ user, query }) => page([{ id: user.email, ...user.contract }], query), {
  contexts: ['employee'],
});

operation('ping', () => ({ success: true }), { needsLogin: false });
