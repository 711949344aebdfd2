import { Button } from '@/components/buttons/Button';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** What it remembers between two renders shows faults that the bare source doesn't have. */
test.each([Button, useReskinStyle])(
  'tests run %p as the React Compiler makes it for the bundles',
  (compiled) => {
    expect(String(compiled)).toContain('compilerRuntime');
  },
);
