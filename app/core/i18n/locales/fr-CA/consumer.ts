/*
 * Holds the Canadian French text for account management: profile menu, privacy choices,
 * verification codes, sign-in settings, preferred payment day, closing and reopening an account,
 * addresses, communication choices and promotions. It is a single constant with no logic, and its
 * nesting mirrors screens and their steps, so a caller walks from area to step to label. The
 * reducer branch differs, being keyed by a failure name and then an error code, which turns a
 * failed operation into a sentence for the user. Some sentences are split into fragments whose
 * edge spaces and line breaks matter when they are joined.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Keys under reducer contain a slash and those like body-1 a hyphen, so they need quotes here and
 * bracket access in code. Codes ending in _GB, _US or _CA hold country wording beside the plain
 * code: address_state_invalid asks for a province, its _GB form for a county. Fragments keep their
 * outer spaces: prefix, fingerprint and suffix join as "Se connecter par empreinte digitale sur
 * cet appareil". Headlines 0 to 4 differ in slots: 1 adds the merchant, 2 the channel, 3 both,
 * while 4 words the channel itself. With discount 10, currency $ and an empty percentage, they
 * open with "10 $ de rabais".
 */
export const consumer: LocaleTable = {
  profileTab: {
    settings: 'Réglages',
    details: 'Renseignements du profil',
    loyalty: 'Nuvra Rewards',
    notifications: 'Notifications',
    loyaltyMember: 'Membre Nuvra',
    favs: 'Favoris',
    payments: 'Modes de paiement',
    paymentSettings: 'Réglages de paiement',
    privacyPolicy: 'Renseignements importants',
    manageMembership: 'Gérer la carte {{appName}} {{membershipName}}',
    lmcard: 'Carte {{appName}}',
    referral: 'Invitez un ami, obtenez {{advocatePromo}} de rabais',
    promoWallet: 'Promotions',
    help: 'Assistance',
    communicationSettings: 'Réglages de communication',
    hiw: 'Comment ça fonctionne',
    loginSettings: 'Réglages de connexion',
    privacySettings: 'Confidentialité',
    legal: 'Avis juridiques',
    shipmentTracking: 'Suivre mes colis',
    logout: 'Fermer la session',
    share: 'Partager',
    terms:
      "Soumis à des <a href='{{tcsLink}}'>conditions</a> et à des critères d'admissibilité. {{appName}} est une forme de crédit et des frais de retard peuvent s'appliquer. Les <a href='{{nuvraLink}}'>conditions de Nuvra Rewards</a> s'appliquent. <a href='{{privacyPolicyLink}}'>Politique de confidentialité.</a>",
    creditBuilder: 'Bâtir mon crédit',
    inStoreOffersSettings: 'Réglages des offres {{appName}} en magasin',
    pinSet: 'Créer ou changer le NIP de la carte {{activeLMCardName}}',
  },
  privacyPolicy: {
    title: 'Renseignements importants',
    subtitle:
      'Trouvez les renseignements juridiques et les conditions des produits et services {{appName}}.',
    terms: 'Conditions',
    privacyPolicy: 'Politique de confidentialité',
    licenses: 'Licences',
  },
  legal: {
    header: 'Avis juridiques',
    termsAndConditions: 'Conditions générales',
    privacyPolicy: 'Politique de confidentialité',
  },
  privacy: {
    header: 'Suivi et témoins',
    info: "Nous utilisons des technologies de suivi pour faire fonctionner l'application, améliorer nos services et vous proposer du marketing pertinent. Vous choisissez celles que vous acceptez.",
    necessary: {
      title: 'Strictement nécessaires',
      label:
        '{{appName}} a besoin de ces données pour fonctionner, par exemple pour ouvrir votre session et protéger votre compte. Elles ne peuvent pas être désactivées.',
    },
    analytics: {
      title: 'Analyse',
      label: "Ces données nous montrent comment l'application est utilisée, pour l'améliorer.",
    },
    cookies:
      "Pour en savoir plus, lisez notre <a href='{{cookiesLink}}'>avis sur les technologies de suivi</a>",
    savePreferences: 'Enregistrer mes choix',
  },
  privacyPrompt: {
    info: 'Pour vous offrir la meilleure expérience, nous utilisons des données de votre appareil afin de\u00a0:',
    headerIntro: 'Bienvenue chez \n',
    headerTail: ' 👋',
    detail1: "Faire fonctionner l'application et offrir nos services",
    detail2: "Améliorer nos services grâce à l'analyse",
    detail3: "Vous proposer du marketing pertinent en dehors de l'application {{appName}}",
    customise: 'Personnaliser',
    cookies:
      "En appuyant sur «\u00a0Tout accepter\u00a0», vous autorisez {{appName}} à utiliser ces technologies sur cet appareil. «\u00a0Personnaliser\u00a0» vous permet de régler vos choix. <a href='{{cookiesLink}}'>Avis sur les technologies de suivi</a>",
    allowAll: 'Tout accepter',
  },
  reducer: {
    'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE': {
      invalid_object: 'Entrez un nom, un téléphone et une adresse',
    },
    'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
      invalid_object: 'Désolé, il y a un problème avec votre adresse.',
      address_state_invalid: 'Entrez une province valide.',
      address_state_invalid_GB: 'Entrez un comté valide.',
      address_suburb_required: 'Entrez une ville valide.',
      address_suburb_required_GB: 'Entrez une ville valide.',
      address_suburb_required_US: 'Entrez une ville valide.',
      address_suburb_required_CA: 'Entrez une ville valide.',
      address_po_box_not_allowed: "Désolé, nous n'acceptons pas les cases postales.",
      postcode_invalid: 'Entrez un code postal valide.',
    },
    'consumer/CREATE_PROFILE_FAILURE': {
      invalid_object: 'Désolé, il y a un problème avec votre adresse.',
      under_age:
        "Vous devez avoir au moins 18\u00a0ans et avoir atteint l'âge de la majorité dans votre province.",
      under_age_GB: 'Vous devez avoir plus de 18\u00a0ans et résider au Royaume-Uni.',
      over_age: 'Désolé, vous devez avoir 110\u00a0ans ou moins pour utiliser {{appName}}.',
      invalid_registration: "L'inscription n'a pas fonctionné. Veuillez réessayer plus tard.",
      address_state_ineligible:
        "Désolé, {{appName}} n'est pas encore offert aux résidents de cette province\u00a0: {{invalidState}}.",
      address_state_invalid: 'Entrez une province valide.',
      address_state_invalid_GB: 'Entrez un comté valide.',
      address_suburb_required: 'Entrez une ville valide.',
      address_suburb_required_GB: 'Entrez une ville valide.',
      address_suburb_required_US: 'Entrez une ville valide.',
      address_suburb_required_CA: 'Entrez une ville valide.',
      postcode_invalid: 'Entrez une adresse complète avec le code postal.',
      address_po_box_not_allowed: "Désolé, nous n'acceptons pas les cases postales.",
      duplicate_identity:
        'Oups, vous avez déjà un compte {{appName}}. Revenez en arrière et connectez-vous avec le courriel utilisé pour le créer.',
    },
    'consumer/START_UPDATE_EMAIL_FAILURE': {
      verified_mobile_missing:
        "Pour changer d'adresse courriel, vous devez d'abord avoir un numéro de cellulaire vérifié.",
      sms_messaging_not_enabled:
        'Désolé, les textos ne sont pas activés et votre courriel ne peut pas être changé en ce moment.',
    },
    'consumer/VERIFICATION_STEP_FAILURE': {
      not_found: 'Désolé, le délai est dépassé. Revenez en arrière et recommencez.',
      max_attempts_reached:
        'Vous avez atteint le nombre maximal de tentatives. Revenez en arrière et recommencez.',
      invalid_code: 'Désolé, ce code est incorrect. Veuillez réessayer.',
      failed_to_send_code: "L'envoi du code par texto n'a pas fonctionné. Veuillez réessayer.",
      invalid_phone_number:
        "Ce numéro de cellulaire n'est pas valide. Entrez un numéro valide et réessayez.",
      existing_phone_number: 'Ce numéro de cellulaire est déjà utilisé.',
      declined_due_to_country_origin:
        "Désolé, vous ne pouvez pas passer à un numéro de cellulaire d'un autre pays.",
      duplicate_email: 'Ce courriel est déjà utilisé.',
      email_exists_in_another_region: 'Utilisez un autre courriel, celui-ci est déjà pris.',
      invalid_email_address: "Cette adresse courriel n'est pas valide.",
    },
    'consumer/TOGGLE_SUBSCRIPTION_FAILURE': {
      consumer_subscription_failure:
        'Désolé, nous ne pouvons pas changer vos abonnements en ce moment. Veuillez réessayer plus tard.',
    },
  },
  selectors: {
    resendCode: 'Renvoyer le code par texto',
    resendingCode: 'Envoi du code par texto...',
    resendEmailCode: 'Renvoyer le code par courriel',
    resendingEmailCode: 'Envoi du code par courriel...',
    verificationStepLabels: {
      changeEmail: {
        header: 'Vérifiez le code reçu par texto',
        subHeader:
          'Avant de changer votre courriel, nous devons vérifier votre numéro de cellulaire. Entrez le code envoyé au numéro de votre compte.',
      },
      changeEmailV2: {
        header: "Vérifions d'abord votre numéro de cellulaire",
        subHeader: 'Entrez le code envoyé au numéro de votre compte.',
      },
      changeMobile: {
        header: 'Vérifiez le code reçu par courriel',
        subHeader:
          "Avant de changer votre numéro de cellulaire, nous devons vérifier votre courriel. Entrez le code envoyé à l'adresse de votre compte.",
      },
      changeMobileV2: {
        header: "Vérifions d'abord votre adresse courriel",
        subHeader: "Entrez le code envoyé à l'adresse de votre compte.",
      },
      verifyEmail: {
        subHeader: 'Entrez maintenant le code envoyé à votre nouvelle adresse courriel.',
      },
      verifyEmailV2: {
        header: 'Vérifiez votre nouvelle adresse courriel',
        subHeader: 'Entrez maintenant le code envoyé à votre nouvelle adresse courriel.',
      },
      verifySms: {
        subHeader: 'Entrez maintenant le code envoyé à votre nouveau numéro de cellulaire.',
      },
      verifySmsV2: {
        header: 'Vérifiez votre nouveau numéro de cellulaire',
        subHeader: 'Entrez maintenant le code envoyé à votre nouveau numéro de cellulaire.',
      },
      resendEmailCode: {
        success: 'Vous recevrez un nouveau code par courriel',
      },
    },
  },
  settings: {
    session: {
      header: 'Gérer les connexions',
      manageBrowsers: 'Gérez les navigateurs où vous avez choisi de garder votre session ouverte.',
      active: 'Actif maintenant',
      logout: 'Fermer la session',
    },
    header: 'Réglages de connexion',
    featureToggle:
      "N'activez pas cette option si d'autres personnes déverrouillent votre appareil avec {{biometricType}}.",
    iPhoneX: {
      otherFingerprints:
        "N'activez pas cette option si les empreintes d'autres personnes sont enregistrées sur votre appareil.",
      faceId: 'Face ID',
      fingerprint: 'empreinte digitale',
      registeredFingerprint: 'empreinte enregistrée',
      prefix: 'Se connecter par ',
      suffix: ' sur cet appareil',
    },
    usePinCode: 'Se connecter avec un NIP',
  },
  alignPayDay: {
    picker: {
      title: 'Choisissez le jour qui vous convient',
      note: 'Seuls les paiements de vos prochaines commandes tomberont ce jour-là.',
      cta: 'Continuer',
    },
    confirm: {
      title: 'Comment ça fonctionne',
      info: {
        recurrence: 'Fréquence\u00a0:',
        recurrenceDetail: 'Aux 2\u00a0semaines',
        preferredDay: 'Jour de paiement préféré\u00a0:',
        installmentCount: 'Nombre de versements\u00a0:',
      },
      description1:
        'Seuls les paiements de vos prochaines commandes tomberont ce jour-là. Les commandes en cours ne changent pas.',
      description2:
        "Si vous passez aujourd'hui une commande avec un premier paiement immédiat, votre calendrier de paiements ressemblera à celui-ci. Il peut varier un peu selon le type de commande.",
      today: "Aujourd'hui",
      cta: "J'ai compris",
    },
    done: {
      title: "C'est fait!",
      subTitle: 'Votre jour de paiement préféré est désormais le',
      note: 'Vous pouvez modifier votre jour de paiement préféré à tout moment dans vos réglages.',
      cta: 'OK',
    },
    drawer: {
      title: 'Bonne nouvelle! Choisissez le jour de paiement qui vous convient.',
      content:
        'Avec le niveau Platinum, vous pouvez choisir un jour de la semaine (du lundi au vendredi) pour payer vos prochaines commandes. Les commandes en cours ne changent pas.',
      warning: 'Vous pouvez le désactiver à tout moment dans vos réglages.',
      cta: 'Essayer maintenant',
    },
    deleteDrawer: {
      title: 'Jour de paiement préféré',
      content:
        'Nous allons désactiver votre jour de paiement préféré. Les paiements de vos prochaines commandes ne tomberont plus ce jour-là.',
      cta: 'Désactiver',
    },
    error: {
      title: 'Oups!',
      descriptionGoneWrong:
        'Désolé, un problème est survenu. Veuillez fermer cette fenêtre et réessayer plus tard.',
      ctaClose: 'Fermer',
    },
    paymentSelect: {
      cta: 'Choisir un jour de la semaine',
      preferredPaymentDay: 'Jour de paiement préféré',
      tag: 'Nouveau',
    },
    success: "C'est fait, vous n'avez plus de jour de paiement préféré.",
  },
  deactivateAccount: {
    mainPage: {
      toast:
        'Les achats sont bloqués sur votre compte. Pour en effectuer un nouveau, vous devez réactiver votre compte.',
      articleTitle: "centre d'assistance",
      header: 'Fermer le compte {{appName}}',
      'body-1':
        'Une fois votre compte {{appName}} fermé, vous ne pourrez plus effectuer de nouveaux achats.',
      'body-2':
        "Vous pourrez toujours vous connecter pour consulter vos renseignements et l'historique de vos commandes. Fermer votre compte ne le supprime pas.",
      'body-3':
        "Si vous changez d'avis, vous pouvez réactiver votre compte à tout moment dans l'application {{appName}}.",
      note: 'Vous préférez simplement dépenser moins? Découvrez comment réduire votre montant disponible {{appName}} ',
      link: 'ici',
      'cta-1': 'Continuer',
      'cta-2': 'Oui, fermer mon compte',
      'cta-cancel': 'Annuler',
      picker: {
        label: 'Choisissez un motif de désactivation',
        'option-1': 'Je ne veux plus utiliser {{appName}}',
        'option-2': "J'ai besoin de faire une pause avec {{appName}}",
        'option-3': 'Je fais une demande de prêt hypothécaire',
        'option-4': "Je ne peux pas faire d'achats en ce moment",
      },
      'body-4': 'Voulez-vous vraiment désactiver votre compte {{appName}}?',
    },
    cta: 'Fermer mon compte',
    errorPage: {
      header: 'Impossible de désactiver le compte',
      outstandingBalance: {
        'body-1':
          'Pour fermer votre compte {{appName}}, votre solde doit être nul et vos derniers paiements doivent avoir été encaissés.',
        'body-2':
          "Vous pouvez régler votre solde dans l'onglet Commandes de l'application {{appName}}.",
        'body-3': "Si vous avez besoin d'aide, communiquez avec notre service à la clientèle.",
      },
      upcomingOrder: {
        'body-1':
          'Vous avez une commande à venir. Elle doit être entièrement réglée avant que vous puissiez fermer votre compte {{appName}}.',
        'body-2': "Si vous avez besoin d'aide, communiquez avec notre service à la clientèle.",
      },
      cta: 'Fermer',
    },
  },
  reactivateAccount: {
    cta: 'Réactiver le compte',
    mainPage: {
      header: 'Réactiver le compte {{appName}}',
      'body-1':
        'Envie de reprendre vos achats? Réactivez votre compte pour payer de nouveau avec {{appName}}.',
      'cta-1': 'Réactiver mon compte',
    },
    successPage: {
      header: "C'est fait!",
      'body-1': 'Votre compte {{appName}} est de nouveau actif.',
      'body-2': 'Vérifiez que vos renseignements sont toujours à jour.',
      'cta-1': 'Modifier le nom',
      'cta-2': "Modifier l'adresse",
      'cta-3': 'Fermer',
    },
  },
  deliveryAddress: {
    updateAddress: {
      finished: 'Votre adresse a été mise à jour',
      header: 'Adresse',
      headerV2: 'Quelle est votre nouvelle adresse?',
      submitButton: "Mettre à jour l'adresse",
    },
    addDeliveryAddress: {
      header: 'Ajouter une adresse de livraison',
      name: 'Nom du destinataire',
      phoneNumber: 'Numéro de téléphone',
      setAsPreferred: 'Définir comme adresse préférée',
      successToast: 'Vous avez ajouté une adresse de livraison',
      navigateToSearch: 'Rechercher plutôt une adresse',
      cta: {
        save: "Enregistrer l'adresse",
      },
    },
    updating: 'Mise à jour...',
    mainPage: {
      header: 'Adresse de livraison',
      subheader: 'Enregistrez vos adresses de livraison pour commander plus vite avec {{appName}}.',
      cta: {
        edit: 'MODIFIER',
        done: 'TERMINÉ',
        delete: 'Supprimer',
        add: 'Ajouter une adresse',
      },
      preferredLabel: 'Adresse préférée',
    },
    updateEmail: {
      headerV2: 'Quelle est votre nouvelle adresse courriel?',
      finished: 'Votre adresse courriel a été mise à jour.',
    },
    updateMobile: {
      header: 'Téléphone cellulaire',
      headerV2: 'Quel est votre nouveau numéro de cellulaire?',
      updated: 'Votre numéro de cellulaire a été mis à jour.',
    },
    updateProfile: {
      name: 'Nom',
      verified: 'Vérifié',
      verifyHint: 'Vérifiez votre compte pour utiliser {{appName}}.',
      subsHeader: 'Abonnements',
      subsDescV1: 'Recevoir nos offres et actualités',
    },
    verifying: 'Vérification…',
    update: 'Mettre à jour',
  },
  cta: {
    submitting: 'Vérification…',
  },
  deactivationContactUs: {
    title: 'Fermer le compte {{appName}}',
    subtitle: 'Nous sommes désolés de vous voir partir!',
    message:
      "Si votre solde est nul, vous pouvez fermer votre compte en nous envoyant un message. Notre équipe vérifiera votre solde, fermera votre compte et vous le confirmera par courriel.\n\nUne fois votre compte fermé, vous ne pourrez plus passer de commande avec {{appName}} ni consulter votre compte. Nous pouvons conserver certaines de vos données personnelles, comme l'explique notre Politique de confidentialité.",
    continueButtonText: 'Continuer',
  },
  communicationSettings: {
    desc: 'Choisissez comment vous souhaitez recevoir de nos nouvelles. Nous continuerons de vous envoyer des avis sur votre compte, vos commandes et les changements importants à nos services.',
    disclaimer: 'Nouveautés, offres et annonces spéciales de {{appName}} ou de ses partenaires',
    pushNotification: {
      pushNotification: 'Notifications poussées',
      desc: 'Vous ne recevrez pas de notifications poussées si elles sont désactivées dans les réglages de votre téléphone.',
    },
    email: 'Courriels promotionnels',
    inbox: "Notifications promotionnelles dans l'application",
    personalizedAds: {
      desc: 'Si vous désactivez les publicités personnalisées, vous en verrez toujours autant dans {{appName}}, mais elles pourraient être moins pertinentes.',
      personalizedAds: 'Publicités personnalisées',
    },
  },
  preferences: {
    notLoaded: "Nous n'avons pas pu charger vos préférences.",
    notSaved: "Nous n'avons pas pu enregistrer votre choix. Veuillez réessayer.",
  },
  promoWallet: {
    descEmpty:
      "Vous n'avez aucune promotion active pour le moment. Les nouvelles promotions s'afficheront ici dès qu'elles seront disponibles.",
    desc: 'Voici les promotions actives de votre compte. Celles qui conviennent seront ajoutées automatiquement à votre commande au moment de payer.',
    tryAgain: 'Réessayer',
    headlines: {
      0: "{{discount}}\u00a0{{currency}}{{percentage}} de rabais sur votre commande d'au moins {{minimumAmount}}\u00a0{{amountCurrency}}",
      1: "{{discount}}\u00a0{{currency}}{{percentage}} de rabais sur votre commande chez {{merchant}} d'au moins {{minimumAmount}}\u00a0{{amountCurrency}}",
      2: "{{discount}}\u00a0{{currency}}{{percentage}} de rabais sur votre commande{{onlineOrInstore}} d'au moins {{minimumAmount}}\u00a0{{amountCurrency}}",
      3: "{{discount}}\u00a0{{currency}}{{percentage}} de rabais sur votre commande{{onlineOrInstore}} chez {{merchant}} d'au moins {{minimumAmount}}\u00a0{{amountCurrency}}",
      4: "{{discount}}\u00a0{{currency}}{{percentage}} de rabais sur votre prochaine commande, en magasin ou en ligne, d'au moins {{minimumAmount}}\u00a0{{amountCurrency}}",
    },
    inStoreOfferHeadline:
      '{{discount}}\u00a0{{currency}}{{percentage}} de rabais sur votre commande, en magasin ou en ligne',
    online: 'en ligne',
    instore: 'en magasin',
    useBy: 'À utiliser avant le {{date}} {{month}} {{year}} à {{time}} ({{timezone}})',
    dateFormat: '{{date}} {{month}} {{year}} à {{time}} ({{timezone}})',
    termsAndConditions:
      "Ce bon donne droit à {{discount}}\u00a0{{currency}}{{percentage}} de rabais sur une commande{{onlineOrInstore}} {{appName}} d'au moins {{minimumAmount}}\u00a0{{amountCurrency}}. Il est valide jusqu'au {{endDate}}, pour une seule transaction. Le montant est déduit automatiquement au moment de payer et réparti à parts égales sur vos quatre versements. {{appName}} peut annuler ou modifier cette promotion à tout moment.",
    link: " Consultez <a href='{{termsAndConditionsLink}}'>ici</a> les conditions complètes.",
    nolink: ' Les conditions complètes figurent dans le courriel de la promotion.',
    enterPromoCode: 'Entrer un code promo',
  },
  promoAdding: {
    header: 'Ajoutez une promotion',
    placeholder: 'Entrez le code promo',
    addSuccess: 'Promotion ajoutée!',
    addFail: "Le code promo n'est pas valide",
    submitPromoCode: 'Envoyer',
  },
};
