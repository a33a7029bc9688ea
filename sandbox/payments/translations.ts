const languages = ['es', 'fr', 'id', 'ja', 'ms', 'pt', 'sw', 'th', 'vi', 'uz'];

/** What customers read of every payment, in the order of the languages. */
const texts: Record<string, string> = {
  // Ways to pay
  'Bank card':
    'Tarjeta bancaria|Carte bancaire|Kartu bank|銀行カード|Kad bank|Cartão bancário|Kadi ya benki|บัตรธนาคาร|Thẻ ngân hàng|Bank kartasi',
  'Saved bank card':
    'Tarjeta guardada|Carte enregistrée|Kartu tersimpan|保存済みのカード|Kad yang disimpan|Cartão guardado|Kadi iliyohifadhiwa|บัตรที่บันทึกไว้|Thẻ đã lưu|Saqlangan karta',
  'Local bank transfer':
    'Transferencia local|Virement local|Transfer bank lokal|国内銀行振込|Pindahan bank tempatan|Transferência local|Uhamisho wa benki|โอนผ่านธนาคาร|Chuyển khoản nội địa|Mahalliy bank o‘tkazmasi',
  'QR payment':
    'Pago con QR|Paiement par QR|Pembayaran QR|QR決済|Bayaran QR|Pagamento por QR|Malipo kwa QR|ชำระด้วย QR|Thanh toán QR|QR orqali to‘lov',
  'Phone wallet':
    'Billetera móvil|Portefeuille mobile|Dompet ponsel|モバイルウォレット|Dompet telefon|Carteira móvel|Pochi ya simu|กระเป๋าเงินมือถือ|Ví điện thoại|Mobil hamyon',
  'Online wallet':
    'Billetera en línea|Portefeuille en ligne|Dompet online|オンラインウォレット|Dompet dalam talian|Carteira online|Pochi ya mtandaoni|กระเป๋าเงินออนไลน์|Ví trực tuyến|Onlayn hamyon',
  Voucher: 'Vale|Bon prépayé|Voucher|バウチャー|Baucar|Vale|Vocha|บัตรกำนัล|Phiếu nạp tiền|Vaucher',
  'Cash at a partner shop':
    'Efectivo en una tienda asociada|Espèces chez un partenaire|Tunai di toko mitra|提携店での現金払い|Tunai di kedai rakan niaga|Numerário numa loja parceira|Taslimu kwa mshirika|เงินสดที่ร้านพันธมิตร|Tiền mặt tại cửa hàng đối tác|Hamkor do‘konda naqd pul',
  'Trusted exchanger':
    'Agente de pagos de confianza|Agent local de confiance|Agen lokal tepercaya|信頼できる現地代理店|Ejen tempatan dipercayai|Agente local de confiança|Wakala anayeaminika|ตัวแทนแลกเงินที่เชื่อถือได้|Đại lý địa phương uy tín|Ishonchli to‘lov agenti',
  'Wire transfer':
    'Transferencia internacional|Virement international|Transfer internasional|海外送金|Pindahan antarabangsa|Transferência internacional|Uhamisho wa kimataifa|โอนเงินระหว่างประเทศ|Chuyển khoản quốc tế|Xalqaro o‘tkazma',
  'Prepaid card':
    'Tarjeta prepago|Carte prépayée|Kartu prabayar|プリペイドカード|Kad prabayar|Cartão pré-pago|Kadi ya malipo ya awali|บัตรเติมเงิน|Thẻ trả trước|Oldindan to‘langan karta',
  // Wallets
  'Wallet USD':
    'Billetera USD|Portefeuille USD|Dompet USD|USDウォレット|Dompet USD|Carteira USD|Pochi ya USD|กระเป๋าเงิน USD|Ví USD|USD hamyon',
  // Forms
  'Transfer from an account in your own name.':
    'Transfiere desde una cuenta a tu nombre.|Effectuez le virement depuis un compte à votre nom.|Transfer dari rekening atas nama Anda sendiri.|ご本人名義の口座からお振り込みください。|Pindahkan dari akaun atas nama anda sendiri.|Transfira de uma conta em seu nome.|Tuma kutoka akaunti yenye jina lako.|โปรดโอนจากบัญชีที่เป็นชื่อของคุณ|Hãy chuyển từ tài khoản đứng tên bạn.|O‘z nomingizdagi hisobdan o‘tkazing.',
  'The account must be in your own name.':
    'La cuenta debe estar a tu nombre.|Le compte doit être à votre nom.|Rekening harus atas nama Anda sendiri.|ご本人名義の口座に限ります。|Akaun mestilah atas nama anda sendiri.|A conta tem de estar em seu nome.|Akaunti lazima iwe na jina lako.|บัญชีต้องเป็นชื่อของคุณ|Tài khoản phải đứng tên bạn.|Hisob o‘z nomingizda bo‘lishi kerak.',
  'Your bank':
    'Tu banco|Votre banque|Bank Anda|ご利用の銀行|Bank anda|O seu banco|Benki yako|ธนาคารของคุณ|Ngân hàng của bạn|Bankingiz',
  'Account holder':
    'Titular de la cuenta|Titulaire du compte|Nama pemilik rekening|口座名義人|Pemegang akaun|Titular da conta|Mwenye akaunti|ชื่อบัญชี|Chủ tài khoản|Hisob egasi',
  'Account number':
    'Número de cuenta|Numéro de compte|Nomor rekening|口座番号|Nombor akaun|Número da conta|Namba ya akaunti|หมายเลขบัญชี|Số tài khoản|Hisob raqami',
  'Date of birth':
    'Fecha de nacimiento|Date de naissance|Tanggal lahir|生年月日|Tarikh lahir|Data de nascimento|Tarehe ya kuzaliwa|วันเกิด|Ngày sinh|Tug‘ilgan sana',
  'Phone number':
    'Número de teléfono|Numéro de téléphone|Nomor telepon|電話番号|Nombor telefon|Número de telefone|Namba ya simu|หมายเลขโทรศัพท์|Số điện thoại|Telefon raqami',
  'Please fill in this field':
    'Completa este campo|Veuillez remplir ce champ|Harap isi kolom ini|この項目を入力してください|Sila isi medan ini|Preencha este campo|Jaza sehemu hii|โปรดกรอกช่องนี้|Vui lòng điền vào ô này|Bu maydonni to‘ldiring',
  'Please enter an amount':
    'Ingresa un monto|Veuillez saisir un montant|Harap masukkan jumlah|金額を入力してください|Sila masukkan jumlah|Introduza um valor|Weka kiasi|โปรดระบุจำนวนเงิน|Vui lòng nhập số tiền|Summani kiriting',
  'Please choose your bank':
    'Elige tu banco|Veuillez choisir votre banque|Harap pilih bank Anda|銀行を選択してください|Sila pilih bank anda|Escolha o seu banco|Chagua benki yako|โปรดเลือกธนาคารของคุณ|Vui lòng chọn ngân hàng|Bankingizni tanlang',
  '0% commission':
    '0% de comisión|0 % de commission|Komisi 0%|手数料0%|Komisen 0%|0% de comissão|Kamisheni 0%|ค่าคอมมิชชัน 0%|Phí 0%|0% komissiya',
  '5 minutes': '5 minutos|5 minutes|5 menit|5分|5 minit|5 minutos|dakika 5|5 นาที|5 phút|5 daqiqa',
  '10 minutes':
    '10 minutos|10 minutes|10 menit|10分|10 minit|10 minutos|dakika 10|10 นาที|10 phút|10 daqiqa',
  '15 minutes':
    '15 minutos|15 minutes|15 menit|15分|15 minit|15 minutos|dakika 15|15 นาที|15 phút|15 daqiqa',
  '30 minutes':
    '30 minutos|30 minutes|30 menit|30分|30 minit|30 minutos|dakika 30|30 นาที|30 phút|30 daqiqa',
  '1 hour': '1 hora|1 heure|1 jam|1時間|1 jam|1 hora|saa 1|1 ชั่วโมง|1 giờ|1 soat',
  '2 business days':
    '2 días hábiles|2 jours ouvrés|2 hari kerja|2営業日|2 hari bekerja|2 dias úteis|siku 2 za kazi|2 วันทำการ|2 ngày làm việc|2 ish kuni',
  // History
  Deposit: 'Depósito|Dépôt|Deposit|入金|Deposit|Depósito|Kuweka pesa|ฝากเงิน|Nạp tiền|To‘ldirish',
  Withdrawal:
    'Retiro|Retrait|Penarikan dana|出金|Pengeluaran|Levantamento|Kutoa pesa|ถอนเงิน|Rút tiền|Pul yechish',
  Transfer:
    'Transferencia|Transfert|Transfer|振替|Pindahan|Transferência|Uhamisho|โอนเงิน|Chuyển tiền|O‘tkazma',
  'Internal transfer':
    'Transferencia interna|Transfert interne|Transfer internal|資金の振替|Pindahan dalaman|Transferência interna|Uhamisho wa ndani|โอนเงินภายใน|Chuyển tiền nội bộ|Ichki o‘tkazma',
  Bonus: 'Bono|Bonus|Bonus|ボーナス|Bonus|Bónus|Bonasi|โบนัส|Tiền thưởng|Bonus',
  Instant: 'Al instante|Immédiat|Instan|即時|Segera|Imediato|Papo hapo|ทันที|Tức thì|Darhol',
  Completed:
    'Completada|Effectuée|Selesai|完了|Selesai|Concluída|Imekamilika|สำเร็จ|Hoàn tất|Bajarildi',
  Pending:
    'Pendiente|En attente|Menunggu|処理待ち|Menunggu|Pendente|Inasubiri|รอดำเนินการ|Đang chờ|Kutilmoqda',
  Rejected:
    'Rechazada|Refusée|Ditolak|却下|Ditolak|Rejeitada|Imekataliwa|ถูกปฏิเสธ|Bị từ chối|Rad etildi',
  Cancelled:
    'Cancelada|Annulée|Dibatalkan|キャンセル|Dibatalkan|Cancelada|Imeghairiwa|ยกเลิกแล้ว|Đã hủy|Bekor qilindi',
  'Action needed':
    'Requiere acción|Action requise|Perlu tindakan|要対応|Perlu tindakan|Ação necessária|Hatua inahitajika|ต้องดำเนินการ|Cần xử lý|Amal talab etiladi',
  'The payment provider declined this operation. The money stayed where it was.':
    'El proveedor de pagos rechazó esta operación. El dinero no se movió.|Le prestataire de paiement a refusé cette opération. L’argent n’a pas bougé.|Penyedia pembayaran menolak transaksi ini. Dana tetap di tempatnya.|決済会社がこの取引を承認しませんでした。資金は動いていません。|Penyedia bayaran menolak transaksi ini. Wang kekal di tempatnya.|O prestador de pagamentos recusou esta operação. O dinheiro não saiu de onde estava.|Mtoa huduma ya malipo amekataa muamala huu. Pesa zimebaki zilipokuwa.|ผู้ให้บริการชำระเงินปฏิเสธรายการนี้ เงินยังอยู่ที่เดิม|Nhà cung cấp thanh toán đã từ chối giao dịch này. Tiền vẫn ở nguyên chỗ cũ.|To‘lov xizmati bu amalni rad etdi. Pul joyida qoldi.',
  'We need one more document to finish this operation. Please contact support.':
    'Necesitamos un documento más para terminar esta operación. Contacta con Atención al Cliente.|Il nous faut un document de plus pour terminer cette opération. Contactez le service client.|Kami perlu satu dokumen lagi untuk menyelesaikan transaksi ini. Hubungi Layanan Pelanggan.|この取引を完了するには、書類がもう1点必要です。カスタマーサポートへご連絡ください。|Kami memerlukan satu lagi dokumen untuk menyelesaikan transaksi ini. Hubungi Khidmat Pelanggan.|Precisamos de mais um documento para concluir esta operação. Contacte o Apoio ao Cliente.|Tunahitaji hati moja zaidi ili kukamilisha muamala huu. Wasiliana na Huduma kwa wateja.|เราต้องการเอกสารอีกหนึ่งฉบับเพื่อดำเนินรายการนี้ให้เสร็จ โปรดติดต่อฝ่ายดูแลลูกค้า|Chúng tôi cần thêm một giấy tờ để hoàn tất giao dịch này. Vui lòng liên hệ Chăm sóc khách hàng.|Bu amalni yakunlash uchun yana bitta hujjat kerak. Mijozlar xizmatiga yozing.',
};

/** The text in one of these languages, where it is known. */
export const paymentText = (text: string, language: string) =>
  texts[text]?.split('|')[languages.indexOf(language)];
