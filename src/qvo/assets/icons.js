// Written by `npm run generate` from the artwork; change that instead.

module.exports = {
  // A getter rather than a plain property, so building this object loads no drawing at all. The
  // first read of a name evaluates its module, and the drawings whose names are never read are
  // never evaluated. Reading HomeIcon, for instance, runs HomeIcon.generated and leaves
  // HomeSelectedIcon.generated untouched.
  get HomeIcon() {
    // The path has to stay a literal string: bundlers such as Metro find modules by reading the
    // argument of require in the source, so a path built at run time would not be resolved. The
    // same literal puts the drawing in the bundle even if nobody reads the name; the getter delays
    // evaluation, not inclusion.
    return require('./icons/drawings/HomeIcon.generated').default;
  },
  // The selected look is a module of its own, not a prop of HomeIcon. It is evaluated when
  // something first reads this name, which may be well after HomeIcon has been loaded.
  get HomeSelectedIcon() {
    // The getter body runs again on each read, but require keeps evaluated modules in its cache,
    // so later reads return the very same value. That matters for components: React compares
    // element types by identity, and a new value on each read would unmount and remount the
    // drawing at every render.
    return require('./icons/drawings/HomeSelectedIcon.generated').default;
  },
  // The part .generated belongs to the file name and is not an extension. The resolver still adds
  // a source extension after it, so the lookup is for ActivityIcon.generated followed by one of
  // the extensions that the bundler is set up to try.
  get ActivityIcon() {
    return require('./icons/drawings/ActivityIcon.generated').default;
  },
  get ActivitySelectedIcon() {
    return require('./icons/drawings/ActivitySelectedIcon.generated').default;
  },
  // Only the default export is handed out. If a drawing module had no default export, the getter
  // would return undefined without an error, and the failure would appear later, where React is
  // asked to render an undefined element type.
  get BillsIcon() {
    return require('./icons/drawings/BillsIcon.generated').default;
  },
  get BillsSelectedIcon() {
    return require('./icons/drawings/BillsSelectedIcon.generated').default;
  },
  // Code that names this in an ES import and is compiled by Babel to CommonJS reads the property
  // where the name is used, so the drawing loads at first use. Destructuring the result of a
  // require call reads it at once and loads the drawing there and then.
  get SettingsIcon() {
    return require('./icons/drawings/SettingsIcon.generated').default;
  },
  get SettingsSelectedIcon() {
    return require('./icons/drawings/SettingsSelectedIcon.generated').default;
  },
  get SettingsCenterFillIcon() {
    return require('./icons/drawings/SettingsCenterFillIcon.generated').default;
  },
  // If a drawing throws while it is evaluated, the error comes out of the property read, often in
  // the middle of a render, and not when this index is first required.
  get CheckmarkIcon() {
    return require('./icons/drawings/CheckmarkIcon.generated').default;
  },
  get ChevronUpIcon() {
    return require('./icons/drawings/ChevronUpIcon.generated').default;
  },
  get ChevronDownIcon() {
    return require('./icons/drawings/ChevronDownIcon.generated').default;
  },
  get ChevronLeftIcon() {
    return require('./icons/drawings/ChevronLeftIcon.generated').default;
  },
  get ChevronRightIcon() {
    return require('./icons/drawings/ChevronRightIcon.generated').default;
  },
  // The month navigation chevrons have their own modules, apart from ChevronLeftIcon and
  // ChevronRightIcon. A change to the general chevrons does not reach these two.
  get MonthNavChevronLeftIcon() {
    return require('./icons/drawings/MonthNavChevronLeftIcon.generated').default;
  },
  get MonthNavChevronRightIcon() {
    return require('./icons/drawings/MonthNavChevronRightIcon.generated').default;
  },
  get ChevronUpDownIcon() {
    return require('./icons/drawings/ChevronUpDownIcon.generated').default;
  },
  get SelectedRadioCircleIcon() {
    return require('./icons/drawings/SelectedRadioCircleIcon.generated').default;
  },
  get StatusDotIcon() {
    return require('./icons/drawings/StatusDotIcon.generated').default;
  },
  // Keys follow the drawing's file name exactly and do not all end in Icon. Asking for LoadingIcon
  // finds no property and gives undefined, without an exception.
  get Loading() {
    return require('./icons/drawings/Loading.generated').default;
  },
  get SearchIcon() {
    return require('./icons/drawings/SearchIcon.generated').default;
  },
  get BackIcon() {
    return require('./icons/drawings/BackIcon.generated').default;
  },
  get CloseIcon() {
    return require('./icons/drawings/CloseIcon.generated').default;
  },
  get PlusIcon() {
    return require('./icons/drawings/PlusIcon.generated').default;
  },
  get MinusIcon() {
    return require('./icons/drawings/MinusIcon.generated').default;
  },
  get PlusCircleIcon() {
    return require('./icons/drawings/PlusCircleIcon.generated').default;
  },
  get EllipsisIcon() {
    return require('./icons/drawings/EllipsisIcon.generated').default;
  },
  get ArrowRightIcon() {
    return require('./icons/drawings/ArrowRightIcon.generated').default;
  },
  get ArrowRightCircleIcon() {
    return require('./icons/drawings/ArrowRightCircleIcon.generated').default;
  },
  get ArrowTopRightOnSquareIcon() {
    return require('./icons/drawings/ArrowTopRightOnSquareIcon.generated').default;
  },
  get ArrowUpOnSquareIcon() {
    return require('./icons/drawings/ArrowUpOnSquareIcon.generated').default;
  },
  get ArrowUpOnSquareWhiteIcon() {
    return require('./icons/drawings/ArrowUpOnSquareWhiteIcon.generated').default;
  },
  get ArrowRightStartOnRectangleIcon() {
    return require('./icons/drawings/ArrowRightStartOnRectangleIcon.generated').default;
  },
  get ArrowPathIcon() {
    return require('./icons/drawings/ArrowPathIcon.generated').default;
  },
  get ArrowPathRoundedSquareIcon() {
    return require('./icons/drawings/ArrowPathRoundedSquareIcon.generated').default;
  },
  get ArrowUTurnLeftIcon() {
    return require('./icons/drawings/ArrowUTurnLeftIcon.generated').default;
  },
  get ArrowUTurnRightIcon() {
    return require('./icons/drawings/ArrowUTurnRightIcon.generated').default;
  },
  // Another key without the Icon ending, unlike the arrow entries before it.
  get ArrowsRightLeft() {
    return require('./icons/drawings/ArrowsRightLeft.generated').default;
  },
  get ArrowLocationIcon() {
    return require('./icons/drawings/ArrowLocationIcon.generated').default;
  },
  get RepeatIcon() {
    return require('./icons/drawings/RepeatIcon.generated').default;
  },
  get CopyIcon() {
    return require('./icons/drawings/CopyIcon.generated').default;
  },
  get ContentCopyIcon() {
    return require('./icons/drawings/ContentCopyIcon.generated').default;
  },
  // Here the variant comes after the word Icon, as it does in LinkIconDark, while others such as
  // CurrencyDollarDarkIcon put it before. A key put together from a base name and a variant would
  // therefore miss some entries.
  get CopyIconDusk() {
    return require('./icons/drawings/CopyIconDusk.generated').default;
  },
  get ShareIcon() {
    return require('./icons/drawings/ShareIcon.generated').default;
  },
  get LinkIconDark() {
    return require('./icons/drawings/LinkIconDark.generated').default;
  },
  get EyeIcon() {
    return require('./icons/drawings/EyeIcon.generated').default;
  },
  get EyeSlashIcon() {
    return require('./icons/drawings/EyeSlashIcon.generated').default;
  },
  // On and off are two modules, so a control that swaps them changes the element type. React then
  // unmounts one drawing and mounts the other instead of updating a prop, and state held inside
  // the drawing is not carried over.
  get ToggleOnIcon() {
    return require('./icons/drawings/ToggleOnIcon.generated').default;
  },
  get ToggleOffIcon() {
    return require('./icons/drawings/ToggleOffIcon.generated').default;
  },
  get SlashIcon() {
    return require('./icons/drawings/SlashIcon.generated').default;
  },
  get HashtagIcon() {
    return require('./icons/drawings/HashtagIcon.generated').default;
  },
  get QueueListIcon() {
    return require('./icons/drawings/QueueListIcon.generated').default;
  },
  get EmbedSettingsIcon() {
    return require('./icons/drawings/EmbedSettingsIcon.generated').default;
  },
  get PowerOutlineIcon() {
    return require('./icons/drawings/PowerOutlineIcon.generated').default;
  },
  get ScissorsIcon() {
    return require('./icons/drawings/ScissorsIcon.generated').default;
  },
  get ArchiveBoxIcon() {
    return require('./icons/drawings/ArchiveBoxIcon.generated').default;
  },
  get CheckListCheckCircleSolid() {
    return require('./icons/drawings/CheckListCheckCircleSolid.generated').default;
  },
  // This module is served under a second name too, CheckCircleOutlineWhiteIcon near the end of the
  // list. Removing or redrawing it affects readers of both names.
  get CheckListCheckCircleOutline() {
    return require('./icons/drawings/CheckListCheckCircleOutline.generated').default;
  },
  get CheckCircleIcon() {
    return require('./icons/drawings/CheckCircleIcon.generated').default;
  },
  // CheckCircle, CheckCircleIcon and CheckCircleIconV2 are three separate modules with nearly the
  // same name. None stands in for another here, so a caller gets exactly the one it spells out.
  get CheckCircle() {
    return require('./icons/drawings/CheckCircle.generated').default;
  },
  get CheckCircleIconV2() {
    return require('./icons/drawings/CheckCircleIconV2.generated').default;
  },
  get CheckCircleOutlineIcon() {
    return require('./icons/drawings/CheckCircleOutlineIcon.generated').default;
  },
  get CheckCircleOutlineCurrentIcon() {
    return require('./icons/drawings/CheckCircleOutlineCurrentIcon.generated').default;
  },
  get GreenCheckCircleOutlineIcon() {
    return require('./icons/drawings/GreenCheckCircleOutlineIcon.generated').default;
  },
  get CheckCircleGreenIcon() {
    return require('./icons/drawings/CheckCircleGreenIcon.generated').default;
  },
  get CheckBadgeIcon() {
    return require('./icons/drawings/CheckBadgeIcon.generated').default;
  },
  // The l is lower case here but upper case in the two CheckList entries above. Property names are
  // case sensitive, so ChecklistIcon and a mistyped CheckListIcon are not the same: the second
  // gives undefined.
  get ChecklistIcon() {
    return require('./icons/drawings/ChecklistIcon.generated').default;
  },
  get CompletedIcon() {
    return require('./icons/drawings/CompletedIcon.generated').default;
  },
  get ProcessingIcon() {
    return require('./icons/drawings/ProcessingIcon.generated').default;
  },
  get OutlineProcessingIcon() {
    return require('./icons/drawings/OutlineProcessingIcon.generated').default;
  },
  get ExclamationCircleIcon() {
    return require('./icons/drawings/ExclamationCircleIcon.generated').default;
  },
  get ExclamationCircleCriticalIcon() {
    return require('./icons/drawings/ExclamationCircleCriticalIcon.generated').default;
  },
  get ExclamationSquareCriticalIcon() {
    return require('./icons/drawings/ExclamationSquareCriticalIcon.generated').default;
  },
  get XCircleIcon() {
    return require('./icons/drawings/XCircleIcon.generated').default;
  },
  get WarningIcon() {
    return require('./icons/drawings/WarningIcon.generated').default;
  },
  get OutlineDangerIcon() {
    return require('./icons/drawings/OutlineDangerIcon.generated').default;
  },
  get OutlineExclamationTriangleIcon() {
    return require('./icons/drawings/OutlineExclamationTriangleIcon.generated').default;
  },
  get OutlineExclamationWarningTriangleIcon() {
    return require('./icons/drawings/OutlineExclamationWarningTriangleIcon.generated').default;
  },
  get OutlineExclamationTriangleBrandIcon() {
    return require('./icons/drawings/OutlineExclamationTriangleBrandIcon.generated').default;
  },
  get SolidExclamationTriangleIcon() {
    return require('./icons/drawings/SolidExclamationTriangleIcon.generated').default;
  },
  // InfoCircleIcon and InformationCircleIcon load different modules; the short form is not an
  // alias of the long one.
  get InfoCircleIcon() {
    return require('./icons/drawings/InfoCircleIcon.generated').default;
  },
  get InformationCircleIcon() {
    return require('./icons/drawings/InformationCircleIcon.generated').default;
  },
  get InformationCircleOutlineIcon() {
    return require('./icons/drawings/InformationCircleOutlineIcon.generated').default;
  },
  get InformationCircleFilledIcon() {
    return require('./icons/drawings/InformationCircleFilledIcon.generated').default;
  },
  get QuestionMarkCircleIcon() {
    return require('./icons/drawings/QuestionMarkCircleIcon.generated').default;
  },
  get QuestionMarkCircleOutlineIcon() {
    return require('./icons/drawings/QuestionMarkCircleOutlineIcon.generated').default;
  },
  get QuestionMarkCircleSmallIcon() {
    return require('./icons/drawings/QuestionMarkCircleSmallIcon.generated').default;
  },
  get QuestionMarkCircleWhiteOutlineIcon() {
    return require('./icons/drawings/QuestionMarkCircleWhiteOutlineIcon.generated').default;
  },
  get HourglassBottomIcon() {
    return require('./icons/drawings/HourglassBottomIcon.generated').default;
  },
  get HourglassEmptyIcon() {
    return require('./icons/drawings/HourglassEmptyIcon.generated').default;
  },
  get HourglassSecondaryIcon() {
    return require('./icons/drawings/HourglassSecondaryIcon.generated').default;
  },
  get ShieldCheckIcon() {
    return require('./icons/drawings/ShieldCheckIcon.generated').default;
  },
  get ShieldCheckNoGradientIcon() {
    return require('./icons/drawings/ShieldCheckNoGradientIcon.generated').default;
  },
  get ShieldCheckOutlineIcon() {
    return require('./icons/drawings/ShieldCheckOutlineIcon.generated').default;
  },
  // ShieldOutlineIcon and OutlineShieldIcon, the next entry, hold the same words in another order
  // and load two different modules. Replacing one by the other changes which drawing is shown.
  get ShieldOutlineIcon() {
    return require('./icons/drawings/ShieldOutlineIcon.generated').default;
  },
  get OutlineShieldIcon() {
    return require('./icons/drawings/OutlineShieldIcon.generated').default;
  },
  get LockClosedIcon() {
    return require('./icons/drawings/LockClosedIcon.generated').default;
  },
  get LockClosedFilledIcon() {
    return require('./icons/drawings/LockClosedFilledIcon.generated').default;
  },
  get OutlineLockIcon() {
    return require('./icons/drawings/OutlineLockIcon.generated').default;
  },
  get FirstPaymentStatusIcon() {
    return require('./icons/drawings/FirstPaymentStatusIcon.generated').default;
  },
  get SecondPaymentStatusIcon() {
    return require('./icons/drawings/SecondPaymentStatusIcon.generated').default;
  },
  // The star entries are independent of one another: StarTwoIcon adds a module and does not take
  // over the name StarIcon, so existing readers of StarIcon keep what they had.
  get StarIcon() {
    return require('./icons/drawings/StarIcon.generated').default;
  },
  get StarSolidIcon() {
    return require('./icons/drawings/StarSolidIcon.generated').default;
  },
  get StarTwoIcon() {
    return require('./icons/drawings/StarTwoIcon.generated').default;
  },
  get OutlineLightBulbIcon() {
    return require('./icons/drawings/OutlineLightBulbIcon.generated').default;
  },
  get OutlineLightBulbYellowIcon() {
    return require('./icons/drawings/OutlineLightBulbYellowIcon.generated').default;
  },
  get LightBulbIcon() {
    return require('./icons/drawings/LightBulbIcon.generated').default;
  },
  get OutlineMegaphoneIcon() {
    return require('./icons/drawings/OutlineMegaphoneIcon.generated').default;
  },
  get SolidMegaphoneIcon() {
    return require('./icons/drawings/SolidMegaphoneIcon.generated').default;
  },
  get HandRaisedIcon() {
    return require('./icons/drawings/HandRaisedIcon.generated').default;
  },
  get HandWaveIcon() {
    return require('./icons/drawings/HandWaveIcon.generated').default;
  },
  get OutlineFaceFrownIcon() {
    return require('./icons/drawings/OutlineFaceFrownIcon.generated').default;
  },
  get RocketLaunchIcon() {
    return require('./icons/drawings/RocketLaunchIcon.generated').default;
  },
  // The calendar drawings form the largest group of lookalike names, and their variants are found
  // by name, not by a size or colour argument to one shared calendar. Each variant is loaded
  // separately, so using CalendarIcon does not evaluate the others.
  get CalendarIcon() {
    return require('./icons/drawings/CalendarIcon.generated').default;
  },
  get CalendarUpdatedIcon() {
    return require('./icons/drawings/CalendarUpdatedIcon.generated').default;
  },
  get CalendarSolidIcon() {
    return require('./icons/drawings/CalendarSolidIcon.generated').default;
  },
  // The variant is written after Icon here, so the key is CalendarIconMicro and not
  // CalendarMicroIcon.
  get CalendarIconMicro() {
    return require('./icons/drawings/CalendarIconMicro.generated').default;
  },
  get CalendarSolidBlackIcon() {
    return require('./icons/drawings/CalendarSolidBlackIcon.generated').default;
  },
  get CalendarSolidGrayIcon() {
    return require('./icons/drawings/CalendarSolidGrayIcon.generated').default;
  },
  get CalendarDaysIcon() {
    return require('./icons/drawings/CalendarDaysIcon.generated').default;
  },
  get CalendarRoundedIcon() {
    return require('./icons/drawings/CalendarRoundedIcon.generated').default;
  },
  get CalendarCheckIcon() {
    return require('./icons/drawings/CalendarCheckIcon.generated').default;
  },
  get ClockOutlineIcon() {
    return require('./icons/drawings/ClockOutlineIcon.generated').default;
  },
  get CalendarRectangle() {
    return require('./icons/drawings/CalendarRectangle.generated').default;
  },
  // The N is a capital here and a small letter in BanknotesIcon below. On a case-sensitive file
  // system the path has to match this spelling as well, or the module is not found when bundling.
  get OutlineBankNotesIcon() {
    return require('./icons/drawings/OutlineBankNotesIcon.generated').default;
  },
  // Plural, while the solid drawing that follows is the singular BanknoteSolidIcon. Swapping Solid
  // in or out of a name is therefore not enough to get from one to the other.
  get BanknotesIcon() {
    return require('./icons/drawings/BanknotesIcon.generated').default;
  },
  get BanknoteSolidIcon() {
    return require('./icons/drawings/BanknoteSolidIcon.generated').default;
  },
  get CurrencyDollarIcon() {
    return require('./icons/drawings/CurrencyDollarIcon.generated').default;
  },
  get CurrencyDollarDarkIcon() {
    return require('./icons/drawings/CurrencyDollarDarkIcon.generated').default;
  },
  get CoinStackIcon() {
    return require('./icons/drawings/CoinStackIcon.generated').default;
  },
  get WalletIcon() {
    return require('./icons/drawings/WalletIcon.generated').default;
  },
  get PigIcon() {
    return require('./icons/drawings/PigIcon.generated').default;
  },
  get FullBillIcon() {
    return require('./icons/drawings/FullBillIcon.generated').default;
  },
  get BillSplitIcon() {
    return require('./icons/drawings/BillSplitIcon.generated').default;
  },
  get PaymentSingleIcon() {
    return require('./icons/drawings/PaymentSingleIcon.generated').default;
  },
  get ReceiptRefundIcon() {
    return require('./icons/drawings/ReceiptRefundIcon.generated').default;
  },
  get TransactionOutlineIcon() {
    return require('./icons/drawings/TransactionOutlineIcon.generated').default;
  },
  get ChartPieIcon() {
    return require('./icons/drawings/ChartPieIcon.generated').default;
  },
  get ScaleIcon() {
    return require('./icons/drawings/ScaleIcon.generated').default;
  },
  get DocumentIcon() {
    return require('./icons/drawings/DocumentIcon.generated').default;
  },
  get DocumentChartBarIcon() {
    return require('./icons/drawings/DocumentChartBarIcon.generated').default;
  },
  get DollarPaper() {
    return require('./icons/drawings/DollarPaper.generated').default;
  },
  get OutlineCreditCardIcon() {
    return require('./icons/drawings/OutlineCreditCardIcon.generated').default;
  },
  get CreditCardIcon() {
    return require('./icons/drawings/CreditCardIcon.generated').default;
  },
  get CreditCardSettingsIcon() {
    return require('./icons/drawings/CreditCardSettingsIcon.generated').default;
  },
  get PaymentCardIcon() {
    return require('./icons/drawings/PaymentCardIcon.generated').default;
  },
  get CardGreenCheckIcon() {
    return require('./icons/drawings/CardGreenCheckIcon.generated').default;
  },
  get CardCalendarIcon() {
    return require('./icons/drawings/CardCalendarIcon.generated').default;
  },
  // Uturn has a small t here, while ArrowUTurnLeftIcon and ArrowUTurnRightIcon have a capital one.
  // Both spellings have to be kept as they stand, in the key and in the path.
  get CardArrowUturnRightIcon() {
    return require('./icons/drawings/CardArrowUturnRightIcon.generated').default;
  },
  get CardHourglassIcon() {
    return require('./icons/drawings/CardHourglassIcon.generated').default;
  },
  get AddFundsIcon() {
    return require('./icons/drawings/AddFundsIcon.generated').default;
  },
  get WithdrawFundsIcon() {
    return require('./icons/drawings/WithdrawFundsIcon.generated').default;
  },
  get RentIcon() {
    return require('./icons/drawings/RentIcon.generated').default;
  },
  get MembershipFeeIcon() {
    return require('./icons/drawings/MembershipFeeIcon.generated').default;
  },
  get RefundIcon() {
    return require('./icons/drawings/RefundIcon.generated').default;
  },
  get OrvaPaymentIcon() {
    return require('./icons/drawings/OrvaPaymentIcon.generated').default;
  },
  get MoveInIcon() {
    return require('./icons/drawings/MoveInIcon.generated').default;
  },
  get MoveInCircleIcon() {
    return require('./icons/drawings/MoveInCircleIcon.generated').default;
  },
  get HeartActivityIcon() {
    return require('./icons/drawings/HeartActivityIcon.generated').default;
  },
  get HeartShareIcon() {
    return require('./icons/drawings/HeartShareIcon.generated').default;
  },
  // HeartIcon is not the same entry as Heart, which comes much further down and loads its own
  // module.
  get HeartIcon() {
    return require('./icons/drawings/HeartIcon.generated').default;
  },
  get HeartOutlineIcon() {
    return require('./icons/drawings/HeartOutlineIcon.generated').default;
  },
  get RentTransactionDetails() {
    return require('./icons/drawings/RentTransactionDetails.generated').default;
  },
  get HouseIcon() {
    return require('./icons/drawings/HouseIcon.generated').default;
  },
  get HouseWithDollarSignIcon() {
    return require('./icons/drawings/HouseWithDollarSignIcon.generated').default;
  },
  get HomeWorkIcon() {
    return require('./icons/drawings/HomeWorkIcon.generated').default;
  },
  get PropertyIcon() {
    return require('./icons/drawings/PropertyIcon.generated').default;
  },
  get PropertyGrayIcon() {
    return require('./icons/drawings/PropertyGrayIcon.generated').default;
  },
  get PropertyHomePurpleIcon() {
    return require('./icons/drawings/PropertyHomePurpleIcon.generated').default;
  },
  get BuildingIcon() {
    return require('./icons/drawings/BuildingIcon.generated').default;
  },
  get BuildingPurpleIcon() {
    return require('./icons/drawings/BuildingPurpleIcon.generated').default;
  },
  get BuildingOfficeInCircleIcon() {
    return require('./icons/drawings/BuildingOfficeInCircleIcon.generated').default;
  },
  // Outline and Solid close the name after Icon in this pair, where the other outline entries
  // carry the word in front of Icon.
  get BuildingLibraryIconOutline() {
    return require('./icons/drawings/BuildingLibraryIconOutline.generated').default;
  },
  get BuildingLibraryIconSolid() {
    return require('./icons/drawings/BuildingLibraryIconSolid.generated').default;
  },
  get MapPinIcon() {
    return require('./icons/drawings/MapPinIcon.generated').default;
  },
  get OutlineMapPinIcon() {
    return require('./icons/drawings/OutlineMapPinIcon.generated').default;
  },
  get UserIcon() {
    return require('./icons/drawings/UserIcon.generated').default;
  },
  get OutlineUserIcon() {
    return require('./icons/drawings/OutlineUserIcon.generated').default;
  },
  get IdentificationIcon() {
    return require('./icons/drawings/IdentificationIcon.generated').default;
  },
  get IdentificationOutlineIcon() {
    return require('./icons/drawings/IdentificationOutlineIcon.generated').default;
  },
  get IdentificationSolidIcon() {
    return require('./icons/drawings/IdentificationSolidIcon.generated').default;
  },
  get OutlineKeyIcon() {
    return require('./icons/drawings/OutlineKeyIcon.generated').default;
  },
  get BellIcon() {
    return require('./icons/drawings/BellIcon.generated').default;
  },
  get MailIcon() {
    return require('./icons/drawings/MailIcon.generated').default;
  },
  get EnvelopeSolidIcon() {
    return require('./icons/drawings/EnvelopeSolidIcon.generated').default;
  },
  get OutlineEnvelopeIcon() {
    return require('./icons/drawings/OutlineEnvelopeIcon.generated').default;
  },
  get ChatIcon() {
    return require('./icons/drawings/ChatIcon.generated').default;
  },
  get OutlineChatBubbleLeftIcon() {
    return require('./icons/drawings/OutlineChatBubbleLeftIcon.generated').default;
  },
  get OutlinePhoneIcon() {
    return require('./icons/drawings/OutlinePhoneIcon.generated').default;
  },
  get PhoneSolidIcon() {
    return require('./icons/drawings/PhoneSolidIcon.generated').default;
  },
  get SolidPhoneArrowDownLeftIcon() {
    return require('./icons/drawings/SolidPhoneArrowDownLeftIcon.generated').default;
  },
  get Sun() {
    return require('./icons/drawings/Sun.generated').default;
  },
  // The number is spelled out and the list stops at three. A name made up for a fourth step,
  // FourCircleIcon, has no getter and gives undefined, so code that picks by step has to handle
  // steps past 3 itself.
  get OneCircleIcon() {
    return require('./icons/drawings/OneCircleIcon.generated').default;
  },
  get TwoCircleIcon() {
    return require('./icons/drawings/TwoCircleIcon.generated').default;
  },
  get ThreeCircleIcon() {
    return require('./icons/drawings/ThreeCircleIcon.generated').default;
  },
  get BillsMobileIcon() {
    return require('./icons/drawings/BillsMobileIcon.generated').default;
  },
  get BillsElectricIcon() {
    return require('./icons/drawings/BillsElectricIcon.generated').default;
  },
  get BillsGasIcon() {
    return require('./icons/drawings/BillsGasIcon.generated').default;
  },
  get BillsInternetIcon() {
    return require('./icons/drawings/BillsInternetIcon.generated').default;
  },
  get BillsWaterIcon() {
    return require('./icons/drawings/BillsWaterIcon.generated').default;
  },
  get BillsGenericUtilityIcon() {
    return require('./icons/drawings/BillsGenericUtilityIcon.generated').default;
  },
  get BillsGenericLandingIcon() {
    return require('./icons/drawings/BillsGenericLandingIcon.generated').default;
  },
  get InternetIcon() {
    return require('./icons/drawings/InternetIcon.generated').default;
  },
  get MobileIcon() {
    return require('./icons/drawings/MobileIcon.generated').default;
  },
  get UtilityIcon() {
    return require('./icons/drawings/UtilityIcon.generated').default;
  },
  // The Multibill names here have a small b, unlike MultiBillModalHero and MultiBillModalHeroPNG
  // below. A search for one spelling that respects case will miss the other group.
  get MultibillAllIcon() {
    return require('./icons/drawings/MultibillAllIcon.generated').default;
  },
  get MultibillUtilitiesIcon() {
    return require('./icons/drawings/MultibillUtilitiesIcon.generated').default;
  },
  get MultibillInternetIcon() {
    return require('./icons/drawings/MultibillInternetIcon.generated').default;
  },
  get MultibillAutoIcon() {
    return require('./icons/drawings/MultibillAutoIcon.generated').default;
  },
  get MultibillChildcareIcon() {
    return require('./icons/drawings/MultibillChildcareIcon.generated').default;
  },
  get MultibillIncomeTaxIcon() {
    return require('./icons/drawings/MultibillIncomeTaxIcon.generated').default;
  },
  get MultibillMortgageIcon() {
    return require('./icons/drawings/MultibillMortgageIcon.generated').default;
  },
  get OACardLockedIcon() {
    return require('./icons/drawings/OACardLockedIcon.generated').default;
  },
  get OACardUnlockedIcon() {
    return require('./icons/drawings/OACardUnlockedIcon.generated').default;
  },
  // The digit and the small letters nd are part of the key and of the file name, so both have to
  // change together in a rename.
  get OACardNeed2ndPaymentIcon() {
    return require('./icons/drawings/OACardNeed2ndPaymentIcon.generated').default;
  },
  get OACardAllPaidIcon() {
    return require('./icons/drawings/OACardAllPaidIcon.generated').default;
  },
  get OADDALockedIcon() {
    return require('./icons/drawings/OADDALockedIcon.generated').default;
  },
  get OADDAUnlockedIcon() {
    return require('./icons/drawings/OADDAUnlockedIcon.generated').default;
  },
  get OADDACCIcon() {
    return require('./icons/drawings/OADDACCIcon.generated').default;
  },
  get OADDARentPaidIcon() {
    return require('./icons/drawings/OADDARentPaidIcon.generated').default;
  },
  get OADDAAllPaidIcon() {
    return require('./icons/drawings/OADDAAllPaidIcon.generated').default;
  },
  get VisaIcon() {
    return require('./icons/drawings/VisaIcon.generated').default;
  },
  get MastercardLogo() {
    return require('./icons/drawings/MastercardLogo.generated').default;
  },
  get MastercardSimple() {
    return require('./icons/drawings/MastercardSimple.generated').default;
  },
  get AmexIcon() {
    return require('./icons/drawings/AmexIcon.generated').default;
  },
  // The Orva logo variants are separate modules. A change to the shape in one of them leaves the
  // others as they were, so they have to be updated one by one.
  get OrvaLogo() {
    return require('./icons/drawings/OrvaLogo.generated').default;
  },
  get OrvaLogoWhite() {
    return require('./icons/drawings/OrvaLogoWhite.generated').default;
  },
  get OrvaLogoWithCircle() {
    return require('./icons/drawings/OrvaLogoWithCircle.generated').default;
  },
  get OrvaLogoPurple() {
    return require('./icons/drawings/OrvaLogoPurple.generated').default;
  },
  get DarvelPoweredByOrvaLogo() {
    return require('./icons/drawings/DarvelPoweredByOrvaLogo.generated').default;
  },
  get TransUnionLogo() {
    return require('./icons/drawings/TransUnionLogo.generated').default;
  },
  get PlaidLogo() {
    return require('./icons/drawings/PlaidLogo.generated').default;
  },
  get SocureLogoImage() {
    return require('./icons/drawings/SocureLogoImage.generated').default;
  },
  get GoogleLogoIcon() {
    return require('./icons/drawings/GoogleLogoIcon.generated').default;
  },
  get RentCafeLogoIcon() {
    return require('./icons/drawings/RentCafeLogoIcon.generated').default;
  },
  get KelvoLogoIcon() {
    return require('./icons/drawings/KelvoLogoIcon.generated').default;
  },
  get LoftLogoIcon() {
    return require('./icons/drawings/LoftLogoIcon.generated').default;
  },
  get AppfolioLogoIcon() {
    return require('./icons/drawings/AppfolioLogoIcon.generated').default;
  },
  get ClickPayLogoIcon() {
    return require('./icons/drawings/ClickPayLogoIcon.generated').default;
  },
  get ExperimentationProviderLaunchDarklyLogo() {
    return require('./icons/drawings/ExperimentationProviderLaunchDarklyLogo.generated').default;
  },
  get ExperimentationProviderAmplitudeLogo() {
    return require('./icons/drawings/ExperimentationProviderAmplitudeLogo.generated').default;
  },
  get AppleAppStoreImage() {
    return require('./icons/drawings/AppleAppStoreImage.generated').default;
  },
  get AndroidGooglePlayImage() {
    return require('./icons/drawings/AndroidGooglePlayImage.generated').default;
  },
  get BBBAccreditedImage() {
    return require('./icons/drawings/BBBAccreditedImage.generated').default;
  },
  get SpotOrvaCardImage() {
    return require('./icons/drawings/SpotOrvaCardImage.generated').default;
  },
  // SpotPaperplane and SpotPaperplaneV2 are both live entries, and V2 does not redirect the older
  // name. PaperPlaneImage, with a capital second P, is a third module.
  get SpotPaperplane() {
    return require('./icons/drawings/SpotPaperplane.generated').default;
  },
  get SpotPaperplaneV2() {
    return require('./icons/drawings/SpotPaperplaneV2.generated').default;
  },
  get SpotRocket() {
    return require('./icons/drawings/SpotRocket.generated').default;
  },
  // In this name Spot comes after the subject, as in CalendarSpotImage and BellSpotImage, while
  // many others start with it. Filtering keys by the prefix Spot would leave these out.
  get RocketSpot2Image() {
    return require('./icons/drawings/RocketSpot2Image.generated').default;
  },
  get SpotNotificationImage() {
    return require('./icons/drawings/SpotNotificationImage.generated').default;
  },
  get SpotWarningImage() {
    return require('./icons/drawings/SpotWarningImage.generated').default;
  },
  get SpotKeysImage() {
    return require('./icons/drawings/SpotKeysImage.generated').default;
  },
  get SpotClockImage() {
    return require('./icons/drawings/SpotClockImage.generated').default;
  },
  get SpotMoneybagImage() {
    return require('./icons/drawings/SpotMoneybagImage.generated').default;
  },
  get CalendarSpotImage() {
    return require('./icons/drawings/CalendarSpotImage.generated').default;
  },
  get SpotMegaphoneImage() {
    return require('./icons/drawings/SpotMegaphoneImage.generated').default;
  },
  get SpotMegaphoneImageTwo() {
    return require('./icons/drawings/SpotMegaphoneImageTwo.generated').default;
  },
  get SpotCatSleepingImage() {
    return require('./icons/drawings/SpotCatSleepingImage.generated').default;
  },
  get BellSpotImage() {
    return require('./icons/drawings/BellSpotImage.generated').default;
  },
  get BankSpotImage() {
    return require('./icons/drawings/BankSpotImage.generated').default;
  },
  get GovernmentBuildingSpotImage() {
    return require('./icons/drawings/GovernmentBuildingSpotImage.generated').default;
  },
  get SpotReferralImage() {
    return require('./icons/drawings/SpotReferralImage.generated').default;
  },
  get SpotBillerPending() {
    return require('./icons/drawings/SpotBillerPending.generated').default;
  },
  get SpotBillFullImage() {
    return require('./icons/drawings/SpotBillFullImage.generated').default;
  },
  // Waiting comes after Image here, but Check and Clean come before Image in the two entries that
  // follow. The state cannot be put in the same place of the name for all three.
  get SpotBillFullImageWaiting() {
    return require('./icons/drawings/SpotBillFullImageWaiting.generated').default;
  },
  get SpotBillFullCheckImage() {
    return require('./icons/drawings/SpotBillFullCheckImage.generated').default;
  },
  get SpotBillFullCleanImage() {
    return require('./icons/drawings/SpotBillFullCleanImage.generated').default;
  },
  get SpotCalendarWithCheckMiddle() {
    return require('./icons/drawings/SpotCalendarWithCheckMiddle.generated').default;
  },
  get SpotControlFinancesImage() {
    return require('./icons/drawings/SpotControlFinancesImage.generated').default;
  },
  // SparkleImage and Sparkle, further down, are two modules and not two names for one.
  get SparkleImage() {
    return require('./icons/drawings/SparkleImage.generated').default;
  },
  get SparkleBillImage() {
    return require('./icons/drawings/SparkleBillImage.generated').default;
  },
  get SpotRenterNewspaperImage() {
    return require('./icons/drawings/SpotRenterNewspaperImage.generated').default;
  },
  get SpotFinalizingRentImage() {
    return require('./icons/drawings/SpotFinalizingRentImage.generated').default;
  },
  get SpotRentDueImage() {
    return require('./icons/drawings/SpotRentDueImage.generated').default;
  },
  get SpotRentSentImage() {
    return require('./icons/drawings/SpotRentSentImage.generated').default;
  },
  get SpotRentReceivedImage() {
    return require('./icons/drawings/SpotRentReceivedImage.generated').default;
  },
  get SpotRepaymentDueImage() {
    return require('./icons/drawings/SpotRepaymentDueImage.generated').default;
  },
  get SpotDoneImage() {
    return require('./icons/drawings/SpotDoneImage.generated').default;
  },
  get SpotSmKeysV2Image() {
    return require('./icons/drawings/SpotSmKeysV2Image.generated').default;
  },
  get SpotSmBillsplitImage() {
    return require('./icons/drawings/SpotSmBillsplitImage.generated').default;
  },
  get SpotSmAwardV2Image() {
    return require('./icons/drawings/SpotSmAwardV2Image.generated').default;
  },
  get HeroUpdateImage() {
    return require('./icons/drawings/HeroUpdateImage.generated').default;
  },
  get HeroCalendarImage() {
    return require('./icons/drawings/HeroCalendarImage.generated').default;
  },
  get HeroPhoneImage() {
    return require('./icons/drawings/HeroPhoneImage.generated').default;
  },
  get HeroWarningImage() {
    return require('./icons/drawings/HeroWarningImage.generated').default;
  },
  get HeroMoveInImage() {
    return require('./icons/drawings/HeroMoveInImage.generated').default;
  },
  get HeroMoveInBoxesImage() {
    return require('./icons/drawings/HeroMoveInBoxesImage.generated').default;
  },
  get ClockImage() {
    return require('./icons/drawings/ClockImage.generated').default;
  },
  // The BillHero drawings can be loaded one at a time by these names. BillHeroIllustration near
  // the end shares the prefix but comes from a different folder.
  get BillHeroPhone() {
    return require('./icons/drawings/BillHeroPhone.generated').default;
  },
  get BillHeroCard() {
    return require('./icons/drawings/BillHeroCard.generated').default;
  },
  get BillHeroCheckmark() {
    return require('./icons/drawings/BillHeroCheckmark.generated').default;
  },
  get BillHeroGrayBar() {
    return require('./icons/drawings/BillHeroGrayBar.generated').default;
  },
  get BillHeroPaid() {
    return require('./icons/drawings/BillHeroPaid.generated').default;
  },
  // Only the numbers 28 to 31 have a Nudge entry. A key built from a number works inside that
  // range, as 30 gives Nudge30Image, but 27 or 32 gives undefined, so the caller must check the
  // range before it renders the result.
  get Nudge28Image() {
    return require('./icons/drawings/Nudge28Image.generated').default;
  },
  get Nudge29Image() {
    return require('./icons/drawings/Nudge29Image.generated').default;
  },
  get Nudge30Image() {
    return require('./icons/drawings/Nudge30Image.generated').default;
  },
  get Nudge31Image() {
    return require('./icons/drawings/Nudge31Image.generated').default;
  },
  get ScissorsImage() {
    return require('./icons/drawings/ScissorsImage.generated').default;
  },
  get Sparkle() {
    return require('./icons/drawings/Sparkle.generated').default;
  },
  // PigImage and PigIcon are different modules; the ending is what tells them apart, as with
  // ScissorsImage and ScissorsIcon.
  get PigImage() {
    return require('./icons/drawings/PigImage.generated').default;
  },
  get WalletWithCoinsImage() {
    return require('./icons/drawings/WalletWithCoinsImage.generated').default;
  },
  get MoneyTree() {
    return require('./icons/drawings/MoneyTree.generated').default;
  },
  get HandHoldingMoneyBag() {
    return require('./icons/drawings/HandHoldingMoneyBag.generated').default;
  },
  get PaperPlaneImage() {
    return require('./icons/drawings/PaperPlaneImage.generated').default;
  },
  get WeightliftImage() {
    return require('./icons/drawings/WeightliftImage.generated').default;
  },
  get UsersImage() {
    return require('./icons/drawings/UsersImage.generated').default;
  },
  get HeartMailImage() {
    return require('./icons/drawings/HeartMailImage.generated').default;
  },
  get RentBillRippedImage() {
    return require('./icons/drawings/RentBillRippedImage.generated').default;
  },
  // BellCheck and BellWithCheckImage below are separate modules despite the similar names, and a
  // change to one does not show in the other.
  get BellCheck() {
    return require('./icons/drawings/BellCheck.generated').default;
  },
  get Heart() {
    return require('./icons/drawings/Heart.generated').default;
  },
  get BellWithWarning() {
    return require('./icons/drawings/BellWithWarning.generated').default;
  },
  get BellWithCheckImage() {
    return require('./icons/drawings/BellWithCheckImage.generated').default;
  },
  get HomeImage() {
    return require('./icons/drawings/HomeImage.generated').default;
  },
  get BlankActivityImage() {
    return require('./icons/drawings/BlankActivityImage.generated').default;
  },
  get BillHubImage() {
    return require('./icons/drawings/BillHubImage.generated').default;
  },
  get PropertyCheckImage() {
    return require('./icons/drawings/PropertyCheckImage.generated').default;
  },
  get PortalQuestionPropertyImage() {
    return require('./icons/drawings/PortalQuestionPropertyImage.generated').default;
  },
  // The digit stands before Image, so this key is PortalQuestionProperty2Image. It exists beside
  // PortalQuestionPropertyImage and does not replace it.
  get PortalQuestionProperty2Image() {
    return require('./icons/drawings/PortalQuestionProperty2Image.generated').default;
  },
  get MoneyJarImage() {
    return require('./icons/drawings/MoneyJarImage.generated').default;
  },
  get WelcomeCalendarImage() {
    return require('./icons/drawings/WelcomeCalendarImage.generated').default;
  },
  get CreditMeterImage() {
    return require('./icons/drawings/CreditMeterImage.generated').default;
  },
  get EmptyStatePaper() {
    return require('./icons/drawings/EmptyStatePaper.generated').default;
  },
  // This returns the default export of a drawing module. The picture with almost the same name,
  // MultiBillModalHeroPNG, returns an image asset, so the two cannot be swapped in a caller
  // without changing how they are rendered.
  get MultiBillModalHero() {
    return require('./icons/drawings/MultiBillModalHero.generated').default;
  },
  // Despite the plural, this yields a single value, the module's default export, and not a
  // collection of the Multibill entries above.
  get MultibillIcons() {
    return require('./icons/drawings/MultibillIcons.generated').default;
  },
  get BillsHomeEmptyHeader() {
    return require('./icons/drawings/BillsHomeEmptyHeader.generated').default;
  },
  get SaveTimeImage() {
    return require('./icons/drawings/SaveTimeImage.generated').default;
  },
  get MapPlaceholderImage() {
    return require('./icons/drawings/MapPlaceholderImage.generated').default;
  },
  // The one entry whose key differs from the file it loads. It is a second name for
  // CheckListCheckCircleOutline, kept as a getter of its own so that readers of either name work.
  get CheckCircleOutlineWhiteIcon() {
    // Both names reach the same cached module, so CheckCircleOutlineWhiteIcon ===
    // CheckListCheckCircleOutline holds. Whichever is read first evaluates the drawing, and the
    // other read then costs a cache lookup. No colour is applied here: the drawing looks the same
    // under both names unless the caller passes something different.
    return require('./icons/drawings/CheckListCheckCircleOutline.generated').default;
  },
  // From here to the end the entries leave the drawings folder, and their file names have no
  // .generated part. A tool that cleans or rebuilds the drawings folder by that pattern would not
  // touch their sources.
  get SpotPhoneWithHandOrvaImage() {
    // The module sits directly in icons, but the contract is the same as for the drawings: it must
    // have a default export, and it is evaluated at the first read.
    return require('./icons/SpotPhoneWithHandOrvaImage').default;
  },
  get HeroMoveInSampleBreakdownImage() {
    return require('./icons/HeroMoveInSampleBreakdownImage').default;
  },
  // Since no require runs while the exported object is being built, the object is complete before
  // any module it points to starts. A module loaded from here may thus import this index in turn
  // and still find every getter in place, provided the cycle does not read back a module that is
  // still being evaluated.
  get BillHeroIllustration() {
    return require('./icons/BillHeroIllustration').default;
  },
  // Unlike every other entry, this yields an image asset and not the default export of a module.
  // It belongs in the source of an Image and cannot be used as a JSX element type.
  get MultiBillModalHeroPNG() {
    return require('./images/multibill-modal-hero.png');
  },
};
// Marks the CommonJS object as an ES module for the interop helpers of Babel and similar tools,
// which then use the object as it is instead of wrapping it. Named imports go straight to the
// getters; a default import gives undefined, as there is no default key. defineProperty leaves the
// flag non-enumerable, so Object.keys lists just the drawings. Spreading the object or walking
// over its values still reads every getter and loads everything at once.
Object.defineProperty(module.exports, '__esModule', { value: true });
