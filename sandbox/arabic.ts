/** What customers read of the backend, in Arabic. Texts that the app compares are left out. */
const texts: Record<string, string> = {
  // Sign-in, registration and recovery
  'The email or the password is wrong.': 'البريد الإلكتروني أو كلمة المرور غير صحيحة.',
  'Your account is blocked.': 'حسابك محظور.',
  'Your account is blocked. Our support team will help you to restore it.':
    'حسابك محظور. سيساعدك فريق الدعم على استعادته.',
  'Please enter your first name': 'يرجى إدخال اسمك الأول',
  'Please enter your last name': 'يرجى إدخال اسم العائلة',
  'This is not a valid email address': 'عنوان البريد الإلكتروني غير صالح',
  'This email is already in use.': 'هذا البريد الإلكتروني مستخدم بالفعل.',
  'There is no account with this email.': 'لا يوجد حساب بهذا البريد الإلكتروني.',
  'Registration is not available in your country.': 'التسجيل غير متاح في بلدك.',
  'Registration is disallowed for residents of this country.':
    'التسجيل غير مسموح للمقيمين في هذا البلد.',
  'The sign-in was not confirmed. Please try again.': 'لم يتم تأكيد تسجيل الدخول. حاول مرة أخرى.',
  'The sign-in has expired. Please start again.': 'انتهت صلاحية تسجيل الدخول. ابدأ من جديد.',
  'The password must have at least 8 symbols': 'يجب أن تتكون كلمة المرور من 8 أحرف على الأقل',
  'The password holds characters that are not allowed': 'تحتوي كلمة المرور على رموز غير مسموح بها',
  'The password needs a digit, a lowercase and an uppercase letter':
    'يجب أن تحتوي كلمة المرور على رقم وحرف صغير وحرف كبير',
  'The password does not meet the rules': 'كلمة المرور لا تستوفي الشروط',
  'From 8 to 15 symbols': 'من 8 إلى 15 رمزًا',
  'From 8 to 32 symbols': 'من 8 إلى 32 رمزًا',
  'A lowercase letter': 'حرف صغير',
  'An uppercase letter': 'حرف كبير',
  'A number': 'رقم',
  'A sign such as # or !': 'علامة مثل # أو !',
  'Use Latin letters, numbers and signs, without spaces':
    'استخدم أحرفًا لاتينية وأرقامًا وعلامات بدون مسافات',
  // Codes
  'The code is wrong or has expired.': 'الرمز غير صحيح أو انتهت صلاحيته.',
  'A code was sent a moment ago. Please wait before you ask for another one.':
    'أُرسل رمز قبل قليل. يرجى الانتظار قبل طلب رمز آخر.',
  'Two-factor authentication is already on.': 'المصادقة الثنائية مفعّلة بالفعل.',
  'Two-factor authentication is off.': 'المصادقة الثنائية غير مفعّلة.',
  // Accounts and money
  'This account is not available.': 'هذا الحساب غير متاح.',
  'This currency is not available.': 'هذه العملة غير متاحة.',
  'This leverage is not available.': 'هذه الرافعة المالية غير متاحة.',
  'This rate is not available.': 'هذا السعر غير متاح.',
  'This account can no longer be restored.': 'لم يعد بالإمكان استعادة هذا الحساب.',
  'You can change the leverage once every 6 hours.':
    'يمكنك تغيير الرافعة المالية مرة واحدة كل 6 ساعات.',
  'For equity up to $1,000': 'لرصيد حتى 1,000$',
  'For equity up to $5,000': 'لرصيد حتى 5,000$',
  'For equity up to $20,000': 'لرصيد حتى 20,000$',
  'Limit from 1 to 1,000,000': 'الحد من 1 إلى 1,000,000',
  'This account does not exist.': 'هذا الحساب غير موجود.',
  'Swap free is not available on demo accounts.':
    'الحسابات الخالية من السواب غير متاحة في الحسابات التجريبية.',
  'The daily limit is reached.': 'تم بلوغ الحد اليومي.',
  'This account still has funds and open positions.': 'لا يزال في هذا الحساب رصيد وصفقات مفتوحة.',
  'Limit from 1 to 100,000': 'الحد من 1 إلى 100,000',
  'This operation can no longer be cancelled.': 'لم يعد بالإمكان إلغاء هذه العملية.',
  // Money history
  Deposit: 'إيداع',
  Withdrawal: 'سحب',
  Transfer: 'تحويل',
  Completed: 'مكتملة',
  Pending: 'قيد الانتظار',
  Rejected: 'مرفوضة',
  Cancelled: 'ملغاة',
  'Action needed': 'مطلوب إجراء',
  Instant: 'فوري',
  Bonus: 'مكافأة',
  'Internal transfer': 'تحويل داخلي',
  'Local bank transfer': 'تحويل بنكي محلي',
  'The payment provider declined this operation. The money stayed where it was.':
    'رفض مزود الدفع هذه العملية. بقيت الأموال في مكانها.',
  'We need one more document to finish this operation. Please contact support.':
    'نحتاج إلى مستند إضافي لإتمام هذه العملية. يرجى التواصل مع الدعم.',
  // Files
  'Please choose a picture.': 'يرجى اختيار صورة.',
  // Deposits
  'Bank card': 'بطاقة بنكية',
  'Saved bank card': 'بطاقة بنكية محفوظة',
  'QR payment': 'الدفع برمز QR',
  'Phone wallet': 'محفظة الهاتف',
  Voucher: 'قسيمة',
  'Cash at a partner shop': 'نقدًا في متجر شريك',
  'Trusted exchanger': 'مكتب صرافة موثوق',
  'Wire transfer': 'حوالة دولية',
  'Prepaid card': 'بطاقة مسبقة الدفع',
  'Save this card': 'حفظ هذه البطاقة',
  'Your bank': 'البنك الذي تتعامل معه',
  'Account holder': 'اسم صاحب الحساب',
  'Account number': 'رقم الحساب',
  'Date of birth': 'تاريخ الميلاد',
  'Phone number': 'رقم الهاتف',
  'Voucher code': 'رمز القسيمة',
  'Please fill in this field': 'يرجى ملء هذا الحقل',
  'Please enter an amount': 'يرجى إدخال المبلغ',
  'Please choose your bank': 'يرجى اختيار البنك',
  'Enter the name as your bank writes it': 'أدخل الاسم كما يكتبه البنك',
  'An account number has 8 to 16 digits': 'يتكون رقم الحساب من 8 إلى 16 رقمًا',
  'Enter the number with its country code': 'أدخل الرقم مع رمز الدولة',
  'Transfer from an account in your own name.': 'حوّل من حساب باسمك.',
  'Vouchers of this sandbox begin with VELMORA.': 'تبدأ قسائم هذه البيئة التجريبية بـ VELMORA.',
  'Have your Velmora email address at hand.': 'جهّز بريدك الإلكتروني المسجّل في Velmora.',
  'The exchanger takes your cash or a local transfer and sends the same sum to your wallet.':
    'يستلم مكتب الصرافة نقودك أو تحويلًا محليًا ويرسل المبلغ نفسه إلى محفظتك.',
  'Pay only on the page that this button opens.': 'ادفع فقط في الصفحة التي يفتحها هذا الزر.',
  'Go to the exchanger': 'الانتقال إلى مكتب الصرافة',
  'This method is being serviced. Please use another one today.':
    'هذه الطريقة قيد الصيانة. يرجى استخدام طريقة أخرى اليوم.',
  '0% commission': 'بدون عمولة',
  '5 minutes': '5 دقائق',
  '10 minutes': '10 دقائق',
  '15 minutes': '15 دقيقة',
  '30 minutes': '30 دقيقة',
  '1 hour': 'ساعة واحدة',
  '2 business days': 'يوما عمل',
  'This payment method is not available.': 'طريقة الدفع هذه غير متاحة.',
  'There is no wallet with this number.': 'لا توجد محفظة بهذا الرقم.',
  'This voucher does not exist or is used up.': 'هذه القسيمة غير موجودة أو مستخدمة.',
  'Your bank does not answer. Please try again later.': 'البنك لا يستجيب. يرجى المحاولة لاحقًا.',
  'This promo code does not exist.': 'هذا الرمز الترويجي غير موجود.',
  // Withdrawals and transfers
  'Online wallet': 'محفظة إلكترونية',
  'Wallet address': 'عنوان المحفظة',
  'This is not the address of a wallet': 'هذا ليس عنوان محفظة',
  'The account must be in your own name.': 'يجب أن يكون الحساب باسمك.',
  'There is not enough money for this.': 'الرصيد غير كافٍ.',
  'This card is not available.': 'هذه البطاقة غير متاحة.',
  'This card takes no such amount.': 'لا تقبل هذه البطاقة مثل هذا المبلغ.',
  'Please upload the photos of the card.': 'يرجى رفع صور البطاقة.',
  // Profile
  'This phone number is not valid.': 'رقم الهاتف هذا غير صالح.',
  'This phone number belongs to another profile.': 'رقم الهاتف هذا مرتبط بملف شخصي آخر.',
  'Please enter your address.': 'يرجى إدخال عنوانك.',
  'This is not the number of a document.': 'هذا ليس رقم مستند.',
  'Please upload your document again.': 'يرجى رفع مستندك مرة أخرى.',
  'Please choose a picture or a PDF file.': 'يرجى اختيار صورة أو ملف PDF.',
  'The file is larger than 10 MB.': 'حجم الملف أكبر من 10 ميغابايت.',
  'This social account is linked to another profile.':
    'حساب التواصل الاجتماعي هذا مرتبط بملف شخصي آخر.',
  // Copy trading
  'This week': 'هذا الأسبوع',
  'Best gain': 'أعلى عائد',
  'Most copied': 'الأكثر نسخًا',
  'Steady hand': 'أداء ثابت',
  'Closed trades': 'الصفقات المغلقة',
  'With open': 'مع المفتوحة',
  Gain: 'العائد',
  Likes: 'الإعجابات',
  Investors: 'المستثمرون',
  'This strategy is no longer published.': 'لم تعد هذه الاستراتيجية منشورة.',
  'This copy has ended already.': 'انتهى هذا النسخ بالفعل.',
  'This account can’t copy the strategy.': 'لا يمكن لهذا الحساب نسخ الاستراتيجية.',
  'There is not enough money on the account.': 'لا يوجد رصيد كافٍ في الحساب.',
  'This account can’t be copied.': 'لا يمكن نسخ هذا الحساب.',
  'From 3 to 40 characters': 'من 3 إلى 40 حرفًا',
  'From $1 to $1,000': 'من 1$ إلى 1,000$',
  'From 1% to 99%': 'من 1% إلى 99%',
  '24 hours': '24 ساعة',
  'The photo is blurry': 'الصورة غير واضحة',
  'Please take it again in daylight, with all four corners in view.':
    'يرجى التقاطها مرة أخرى في ضوء النهار بحيث تظهر الزوايا الأربع.',
  'Account and security': 'الحساب والأمان',
  'Sign-ins, passwords, deposits and withdrawals. You always get these.':
    'عمليات تسجيل الدخول وكلمات المرور والإيداع والسحب. تصلك دائمًا.',
  'Market news': 'أخبار السوق',
  'What moves gold, oil and currencies this week.': 'ما يحرّك الذهب والنفط والعملات هذا الأسبوع.',
  'Lessons and webinars': 'الدروس والندوات',
  'Invitations to free lessons for beginners and professionals.':
    'دعوات إلى دروس مجانية للمبتدئين والمحترفين.',
  'Bonuses and contests': 'المكافآت والمسابقات',
  'New bonuses, contests and gifts for traders.': 'مكافآت ومسابقات وهدايا جديدة للمتداولين.',
  'I get too many emails': 'أتلقى رسائل كثيرة جدًا',
  'They are not about what I trade': 'لا تتعلق بما أتداوله',
  'I don’t trade any more': 'لم أعد أتداول',
  Other: 'سبب آخر',
};

/** An answer in the language of the app that asked. */
export async function translated(answer: Response, language?: string) {
  // The header may go on after the type, as in "application/json; charset=UTF-8", so only its
  // beginning is compared. An answer without the header gives undefined here and is treated like a
  // picture or a file: it is passed on as it is. The refusals built in answers.ts come from
  // Response.json, which sets this type, so their messages can be translated. The maintenance
  // refusal and a status scripted for a path are returned in app.ts before this function is
  // called, and stay as they were written.
  const isText = answer.headers.get('content-type')?.startsWith('application/json');
  // Only the exact value "ar" asks for Arabic; "ar-EG" or a call without the header keeps the
  // English texts. This check has to come before the body is read, because a body can be read only
  // once: the answer returned here must still have its own unread. It also spares the English app,
  // and downloads of other types, the work of loading the whole body into memory.
  if (language !== 'ar' || !isText) return answer;
  // From here on the body of the given answer is used up, and just its status and headers still
  // serve. The JSON is kept as text and not parsed. That way texts are found at any depth, in
  // lists as well as in nested details such as validationErrors, without this function knowing the
  // shape of a single answer. Numbers, spacing and the order of the fields stay exactly as the
  // backend wrote them.
  const json = await answer.text();
  // Matches one JSON string at a time, with its quotes. A backslash is taken together with the
  // character after it, so an escaped quote does not end the string early. In {"msg":"This rate is
  // not available."} the match "msg" has no entry and is put back, while the second one is
  // replaced. A string must equal an entry as a whole: "Deposit" within a longer sentence stays
  // English. Field names are matched too, so no entry may be spelled like a field that the app
  // reads.
  const translation = json.replace(/"((?:[^"\\]|\\.)*)"/g, (quoted, text) =>
    texts[text] ? JSON.stringify(texts[text]) : quoted,
  );
  // The old answer serves as the options of the new one, which takes over its status, status text
  // and headers. A refusal with 400 therefore remains a 400 in Arabic, and the status that app.ts
  // recorded just before this call stays right. Without the second argument the answer would turn
  // into a 200 with a plain text type, and the app would take a refusal for a success.
  return new Response(translation, answer);
}
