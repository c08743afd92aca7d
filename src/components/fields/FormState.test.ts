import { FormState } from './FormState';

const isEmpty = (text: string) => (text ? undefined : '');

it('lets nothing through whose error text has been emptied, and all that has none', () => {
  const form = new FormState({ name: '', city: 'Ohio' });

  expect(form.accept({ name: isEmpty(''), city: isEmpty('Ohio') })).toBe(false);
  expect([form.errors, form.refusals]).toStrictEqual([{ name: '' }, 1]);

  form.change({ name: 'Jane' });
  expect(form.accept({ name: isEmpty('Jane'), city: isEmpty('Ohio') })).toBe(true);
});

it('checks a field by itself once something stands in it, and keeps what the bank has refused', () => {
  const form = new FormState(
    { code: '', name: 'Jane' },
    { findErrors: ({ code }) => ({ code: code.length < 4 ? '' : undefined }) },
  );
  form.checkField('code');
  expect(form.errors).toEqual({});

  form.change({ code: '12' });
  form.checkField('code');
  expect(form.errors).toEqual({ code: '' });

  form.change({ code: '1234' });
  form.warn({ code: 'It is taken.' });
  form.checkField('code');
  expect(form.errors).toEqual({ code: 'It is taken.' });
});
