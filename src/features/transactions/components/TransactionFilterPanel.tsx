import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { spokenErrorText } from '@/components/fields/spokenTexts';
import { AbovePages } from '@/components/overlays/AbovePages';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { AppText } from '@/design-system/text/AppText';
import { announce } from '@/platform/announce';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { TransactionsController } from '../controllers/TransactionsController';
import { trackTransactionsAction } from '../controllers/trackTransactionsAction';
import { isBillingCycle, type TransactionFilters } from '../controllers/transactionFilters';
import { transactionFilterTexts as texts } from '../texts/transactionFilterTexts';
import { AmountFilterSection } from './AmountFilterSection';
import { CustomDateSection } from './CustomDateSection';
import { FilterSection } from './FilterSection';
import { PeriodOfTimeSection } from './PeriodOfTimeSection';
import { TransactionSearch } from './TransactionSearch';

const sections = [
  { icon: 'clock', name: 'periodOfTime', Content: PeriodOfTimeSection },
  { icon: 'calendar', name: 'customDate', Content: CustomDateSection },
  { icon: 'amount', name: 'amount', Content: AmountFilterSection },
] as const;

interface TransactionFilterPanelProps {
  /** Those in force when the panel is opened. */
  filters: TransactionFilters;
  onShow(chosen: TransactionFilters): void;
  /** Somebody leaves it without its button: nothing of what was chosen counts. */
  onClose(): void;
}

/** Search and filters in a sheet above the page, which tells with every key how much they find. */
export const TransactionFilterPanel = observer(function TransactionFilterPanel(props: TransactionFilterPanelProps) {
  const { filters, onShow, onClose } = props;
  const [list] = useState(() => new TransactionsController(filters));
  const [openSection, setOpenSection] = useState<string>();
  const toggle = (name: string) => {
    const opens = name !== openSection;
    if (!opens) trackTransactionsAction('Transaction Filter Uses');
    Keyboard.dismiss();
    announce(opens ? 'Expanded' : 'Collapsed');
    setOpenSection(opens ? name : undefined);
  };
  const show = () => {
    if (isBillingCycle(list.filters.period)) trackTransactionsAction('Transaction filter - Statement Period CTA');
    onShow(list.filters);
  };
  return (
    <AbovePages entry="sheet" durationMs={250} onClose={onClose}>
      <BaseDialog
        type="wideSheet"
        title={texts.title}
        onClose={onClose}
        closeTestID="transactionSearchMainCloseButton"
        buttons={<PanelButtons list={list} onShow={show} />}
      >
        <TransactionSearch list={list} />
        {sections.map(({ icon, name, Content }) => (
          <FilterSection
            key={name}
            icon={icon}
            title={texts[name]}
            hint={texts[`${name}Accessibility`]}
            isOpen={name === openSection}
            onToggle={() => toggle(name)}
          >
            <Content list={list} />
          </FilterSection>
        ))}
      </BaseDialog>
    </AbovePages>
  );
});

/** The way to the list, once there is something in it. */
const PanelButtons = observer(function PanelButtons(props: { list: TransactionsController; onShow(): void }) {
  const { list, onShow } = props;
  const { length: count } = list.found;
  useAnnouncement(count > 0 ? undefined : texts.noResults);
  const show = `${texts.show} ${count} ${count === 1 ? texts.result : texts.results}`;
  return (
    <>
      {count > 0 ? (
        <PrimaryButton
          testID="transactionSearchPrimaryButton"
          aria-label={`${show}, Continue to review search results`}
          onPress={onShow}
        >
          {show}
        </PrimaryButton>
      ) : (
        <AppText
          role="alert"
          aria-label={spokenErrorText(texts.noResults)}
          token="bodyText1"
          style={{ textAlign: 'center' }}
        >
          {texts.noResults}
        </AppText>
      )}
      {list.appliedFilters.length > 0 ? (
        <SecondaryButton aria-label={texts.clearFiltersAccessibility} onPress={list.clearFilters}>
          {texts.clearFilters}
        </SecondaryButton>
      ) : null}
    </>
  );
});
