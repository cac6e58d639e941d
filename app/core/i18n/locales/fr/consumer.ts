import type { LocaleTable } from '../LocaleTable';

export const consumer: LocaleTable = {
  profileTab: {
    settings: 'Réglages',
    details: 'Informations personnelles',
    loyalty: 'Nuvra Rewards',
    notifications: 'Notifications',
    loyaltyMember: 'Membre Nuvra',
    favs: 'Favoris',
    payments: 'Moyens de paiement',
    paymentSettings: 'Réglages de paiement',
    privacyPolicy: 'Informations importantes',
    manageMembership: 'Gérer la carte {{appName}} {{membershipName}}',
    lmcard: 'Carte {{appName}}',
    referral: 'Invitez un proche et recevez {{advocatePromo}} de réduction',
    promoWallet: 'Promotions',
    help: 'Aide',
    communicationSettings: 'Réglages de communication',
    hiw: 'Comment ça marche',
    loginSettings: 'Réglages de connexion',
    privacySettings: 'Confidentialité',
    legal: 'Mentions légales',
    shipmentTracking: 'Suivre mes colis',
    logout: 'Se déconnecter',
    share: 'Partager',
    terms:
      "Soumis à des <a href='{{tcsLink}}'>conditions</a> et à des critères d’éligibilité. {{appName}} est une forme de crédit et des frais de retard peuvent s’appliquer. Les <a href='{{nuvraLink}}'>conditions de Nuvra Rewards</a> s’appliquent. <a href='{{privacyPolicyLink}}'>Politique de confidentialité.</a>",
    creditBuilder: 'Améliorer mon score de crédit',
    inStoreOffersSettings: 'Réglages des offres {{appName}} en magasin',
    pinSet: 'Créer ou modifier le code PIN de la carte {{activeLMCardName}}',
  },
  privacyPolicy: {
    title: 'Informations importantes',
    subtitle: 'Retrouvez les informations légales et les conditions des services {{appName}}.',
    terms: 'Conditions',
    privacyPolicy: 'Politique de confidentialité',
    licenses: 'Licences',
  },
  legal: {
    header: 'Mentions légales',
    termsAndConditions: 'Conditions générales',
    privacyPolicy: 'Politique de confidentialité',
  },
  privacy: {
    header: 'Traceurs et cookies',
    info: 'Nous utilisons des traceurs pour faire fonctionner l’appli, améliorer nos services et vous proposer des communications pertinentes. Vous choisissez ceux que vous acceptez.',
    necessary: {
      title: 'Strictement nécessaires',
      label:
        '{{appName}} a besoin de ces données pour fonctionner, par exemple pour vous connecter et protéger votre compte. Elles ne peuvent pas être désactivées.',
    },
    analytics: {
      title: 'Mesure d’audience',
      label: 'Ces données nous montrent comment l’appli est utilisée, pour l’améliorer.',
    },
    cookies:
      "Pour en savoir plus, lisez notre <a href='{{cookiesLink}}'>politique sur les traceurs</a>",
    savePreferences: 'Enregistrer mes choix',
  },
  privacyPrompt: {
    info: 'Pour vous offrir la meilleure expérience, nous utilisons des données de votre appareil afin de\u00a0:',
    headerIntro: 'Bienvenue chez \n',
    headerTail: ' 👋',
    detail1: 'Faire fonctionner l’appli et fournir nos services',
    detail2: 'Améliorer nos services grâce à la mesure d’audience',
    detail3: 'Vous proposer des communications pertinentes en dehors de l’appli {{appName}}',
    customise: 'Personnaliser',
    cookies:
      "En appuyant sur «\u00a0Tout accepter\u00a0», vous autorisez {{appName}} à utiliser ces technologies sur cet appareil. «\u00a0Personnaliser\u00a0» vous permet de régler vos choix. <a href='{{cookiesLink}}'>Politique sur les traceurs</a>",
    allowAll: 'Tout accepter',
  },
  reducer: {
    'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE': {
      invalid_object: 'Indiquez un nom, un téléphone et une adresse',
    },
    'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
      invalid_object: 'Désolés, il y a un problème avec votre adresse.',
      address_state_invalid: 'Saisissez une région valide.',
      address_state_invalid_GB: 'Saisissez un comté valide.',
      address_suburb_required: 'Saisissez une ville valide.',
      address_suburb_required_GB: 'Saisissez une ville valide.',
      address_suburb_required_US: 'Saisissez une ville valide.',
      address_suburb_required_CA: 'Saisissez une ville valide.',
      address_po_box_not_allowed: 'Désolés, nous n’acceptons pas les boîtes postales.',
      postcode_invalid: 'Saisissez un code postal valide.',
    },
    'consumer/CREATE_PROFILE_FAILURE': {
      invalid_object: 'Désolés, il y a un problème avec votre adresse.',
      under_age:
        'Vous devez avoir au moins 18\u00a0ans et avoir atteint la majorité là où vous résidez.',
      under_age_GB: 'Vous devez avoir plus de 18\u00a0ans et résider au Royaume-Uni.',
      over_age: 'Désolés, vous devez avoir 110\u00a0ans au plus pour utiliser {{appName}}.',
      invalid_registration: 'L’inscription n’a pas abouti. Veuillez réessayer plus tard.',
      address_state_ineligible:
        'Désolés, {{appName}} n’est pas encore disponible pour les résidents de cette région\u00a0: {{invalidState}}.',
      address_state_invalid: 'Saisissez une région valide.',
      address_state_invalid_GB: 'Saisissez un comté valide.',
      address_suburb_required: 'Saisissez une ville valide.',
      address_suburb_required_GB: 'Saisissez une ville valide.',
      address_suburb_required_US: 'Saisissez une ville valide.',
      address_suburb_required_CA: 'Saisissez une ville valide.',
      postcode_invalid: 'Saisissez une adresse complète avec le code postal.',
      address_po_box_not_allowed: 'Désolés, nous n’acceptons pas les boîtes postales.',
      duplicate_identity:
        'Oups, vous avez déjà un compte {{appName}}. Revenez en arrière et connectez-vous avec l’e-mail utilisé pour le créer.',
    },
    'consumer/START_UPDATE_EMAIL_FAILURE': {
      verified_mobile_missing:
        'Pour changer d’adresse e-mail, vous devez d’abord avoir un numéro de mobile vérifié.',
      sms_messaging_not_enabled:
        'Désolés, les SMS ne sont pas activés et votre e-mail ne peut pas être changé pour le moment.',
    },
    'consumer/VERIFICATION_STEP_FAILURE': {
      not_found: 'Désolés, le délai est dépassé. Revenez en arrière et recommencez.',
      max_attempts_reached:
        'Vous avez atteint le nombre maximal de tentatives. Revenez en arrière et recommencez.',
      invalid_code: 'Désolés, ce code est incorrect. Veuillez réessayer.',
      failed_to_send_code: 'L’envoi du code par SMS a échoué. Veuillez réessayer.',
      invalid_phone_number:
        'Ce numéro de mobile n’est pas valide. Saisissez un numéro valide et réessayez.',
      existing_phone_number: 'Ce numéro de mobile est déjà utilisé.',
      declined_due_to_country_origin:
        'Désolés, vous ne pouvez pas passer à un numéro de mobile d’un autre pays.',
      duplicate_email: 'Cet e-mail est déjà utilisé.',
      email_exists_in_another_region: 'Utilisez un autre e-mail, celui-ci est déjà pris.',
      invalid_email_address: 'Cette adresse e-mail n’est pas valide.',
    },
    'consumer/TOGGLE_SUBSCRIPTION_FAILURE': {
      consumer_subscription_failure:
        'Désolés, nous ne pouvons pas modifier vos abonnements pour le moment. Veuillez réessayer plus tard.',
    },
  },
  selectors: {
    resendCode: 'Renvoyer le code par SMS',
    resendingCode: 'Envoi du code par SMS...',
    resendEmailCode: 'Renvoyer le code par e-mail',
    resendingEmailCode: 'Envoi du code par e-mail...',
    verificationStepLabels: {
      changeEmail: {
        header: 'Vérifiez le code reçu par SMS',
        subHeader:
          'Avant de changer votre e-mail, nous devons vérifier votre numéro de mobile. Saisissez le code envoyé au numéro de votre compte.',
      },
      changeEmailV2: {
        header: 'Vérifions d’abord votre numéro de mobile',
        subHeader: 'Saisissez le code envoyé au numéro de votre compte.',
      },
      changeMobile: {
        header: 'Vérifiez le code reçu par e-mail',
        subHeader:
          'Avant de changer votre numéro de mobile, nous devons vérifier votre e-mail. Saisissez le code envoyé à l’adresse de votre compte.',
      },
      changeMobileV2: {
        header: 'Vérifions d’abord votre adresse e-mail',
        subHeader: 'Saisissez le code envoyé à l’adresse de votre compte.',
      },
      verifyEmail: {
        subHeader: 'Saisissez maintenant le code envoyé à votre nouvelle adresse e-mail.',
      },
      verifyEmailV2: {
        header: 'Vérifiez votre nouvelle adresse e-mail',
        subHeader: 'Saisissez maintenant le code envoyé à votre nouvelle adresse e-mail.',
      },
      verifySms: {
        subHeader: 'Saisissez maintenant le code envoyé à votre nouveau numéro de mobile.',
      },
      verifySmsV2: {
        header: 'Vérifiez votre nouveau numéro de mobile',
        subHeader: 'Saisissez maintenant le code envoyé à votre nouveau numéro de mobile.',
      },
      resendEmailCode: {
        success: 'Vous allez recevoir un nouveau code par e-mail',
      },
    },
  },
  settings: {
    session: {
      header: 'Gérer les connexions',
      manageBrowsers: 'Gérez les navigateurs sur lesquels vous avez choisi de rester connecté(e).',
      active: 'Actif maintenant',
      logout: 'Se déconnecter',
    },
    header: 'Réglages de connexion',
    featureToggle:
      'N’activez pas cette option si d’autres personnes déverrouillent votre appareil avec {{biometricType}}.',
    iPhoneX: {
      otherFingerprints:
        'N’activez pas cette option si les empreintes d’autres personnes sont enregistrées sur votre appareil.',
      faceId: 'Face ID',
      fingerprint: 'empreinte digitale',
      registeredFingerprint: 'empreinte enregistrée',
      prefix: 'Se connecter par ',
      suffix: ' sur cet appareil',
    },
    usePinCode: 'Se connecter avec un code PIN',
  },
  alignPayDay: {
    picker: {
      title: 'Choisissez le jour qui vous convient',
      note: 'Seuls les paiements de vos prochaines commandes tomberont ce jour-là.',
      cta: 'Continuer',
    },
    confirm: {
      title: 'Comment ça marche',
      info: {
        recurrence: 'Fréquence\u00a0:',
        recurrenceDetail: 'Toutes les 2\u00a0semaines',
        preferredDay: 'Jour de paiement préféré\u00a0:',
        installmentCount: 'Nombre d’échéances\u00a0:',
      },
      description1:
        'Seuls les paiements de vos prochaines commandes tomberont ce jour-là. Les commandes en cours ne changent pas.',
      description2:
        'Si vous passez aujourd’hui une commande avec un premier paiement immédiat, votre échéancier ressemblera à celui-ci. Il peut varier un peu selon le type de commande.',
      today: 'Aujourd’hui',
      cta: 'J’ai compris',
    },
    done: {
      title: 'C’est fait\u00a0!',
      subTitle: 'Votre jour de paiement préféré est désormais le',
      note: 'Vous pouvez modifier votre jour de paiement préféré à tout moment dans vos réglages.',
      cta: 'OK',
    },
    drawer: {
      title: 'Bonne nouvelle\u00a0! Choisissez le jour de paiement qui vous convient.',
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
      title: 'Oups\u00a0!',
      descriptionGoneWrong:
        'Désolés, un problème est survenu. Veuillez fermer cette fenêtre et réessayer plus tard.',
      ctaClose: 'Fermer',
    },
    paymentSelect: {
      cta: 'Choisir un jour de la semaine',
      preferredPaymentDay: 'Jour de paiement préféré',
      tag: 'Nouveau',
    },
    success: 'C’est fait, vous n’avez plus de jour de paiement préféré.',
  },
  deactivateAccount: {
    mainPage: {
      toast:
        'Les achats sont bloqués sur votre compte. Pour en effectuer un nouveau, vous devez réactiver votre compte.',
      articleTitle: 'centre d’aide',
      header: 'Fermer le compte {{appName}}',
      'body-1':
        'Une fois votre compte {{appName}} fermé, vous ne pourrez plus effectuer de nouveaux achats.',
      'body-2':
        'Vous pourrez toujours vous connecter pour consulter vos informations et l’historique de vos commandes. Fermer votre compte ne le supprime pas.',
      'body-3':
        'Si vous changez d’avis, vous pouvez réactiver votre compte à tout moment dans l’appli {{appName}}.',
      note: 'Vous préférez simplement dépenser moins\u00a0? Découvrez comment réduire votre montant disponible {{appName}} ',
      link: 'ici',
      'cta-1': 'Continuer',
      'cta-2': 'Oui, fermer mon compte',
      'cta-cancel': 'Annuler',
      picker: {
        label: 'Choisissez un motif de désactivation',
        'option-1': 'Je ne veux plus utiliser {{appName}}',
        'option-2': 'J’ai besoin de faire une pause avec {{appName}}',
        'option-3': 'Je fais une demande de prêt immobilier',
        'option-4': 'Je ne peux pas faire d’achats en ce moment',
      },
      'body-4': 'Voulez-vous vraiment désactiver votre compte {{appName}}\u00a0?',
    },
    cta: 'Fermer mon compte',
    errorPage: {
      header: 'Impossible de désactiver le compte',
      outstandingBalance: {
        'body-1':
          'Pour fermer votre compte {{appName}}, votre solde doit être nul et vos derniers paiements doivent avoir été encaissés.',
        'body-2': 'Vous pouvez régler votre solde dans l’onglet Commandes de l’appli {{appName}}.',
        'body-3': 'Si vous avez besoin d’aide, contactez notre service client.',
      },
      upcomingOrder: {
        'body-1':
          'Vous avez une commande à venir. Elle doit être entièrement réglée avant que vous puissiez fermer votre compte {{appName}}.',
        'body-2': 'Si vous avez besoin d’aide, contactez notre service client.',
      },
      cta: 'Fermer',
    },
  },
  reactivateAccount: {
    cta: 'Réactiver le compte',
    mainPage: {
      header: 'Réactiver le compte {{appName}}',
      'body-1':
        'Envie de reprendre vos achats\u00a0? Réactivez votre compte pour payer de nouveau avec {{appName}}.',
      'cta-1': 'Réactiver mon compte',
    },
    successPage: {
      header: 'C’est fait\u00a0!',
      'body-1': 'Votre compte {{appName}} est de nouveau actif.',
      'body-2': 'Vérifiez que vos informations sont toujours à jour.',
      'cta-1': 'Modifier le nom',
      'cta-2': 'Modifier l’adresse',
      'cta-3': 'Fermer',
    },
  },
  deliveryAddress: {
    updateAddress: {
      finished: 'Votre adresse a été mise à jour',
      header: 'Adresse',
      headerV2: 'Quelle est votre nouvelle adresse\u00a0?',
      submitButton: 'Mettre à jour l’adresse',
    },
    addDeliveryAddress: {
      header: 'Ajouter une adresse de livraison',
      name: 'Nom du destinataire',
      phoneNumber: 'Numéro de téléphone',
      setAsPreferred: 'Définir comme adresse préférée',
      successToast: 'Vous avez ajouté une adresse de livraison',
      navigateToSearch: 'Rechercher plutôt une adresse',
      cta: {
        save: 'Enregistrer l’adresse',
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
      headerV2: 'Quel est votre nouvel e-mail\u00a0?',
      finished: 'Votre adresse e-mail a été mise à jour.',
    },
    updateMobile: {
      header: 'Téléphone mobile',
      headerV2: 'Quel est votre nouveau numéro de mobile\u00a0?',
      updated: 'Votre numéro de mobile a été mis à jour.',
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
    subtitle: 'Nous sommes désolés de vous voir partir\u00a0!',
    message:
      'Si votre solde est nul, vous pouvez fermer votre compte en nous envoyant un message. Notre équipe vérifiera votre solde, fermera votre compte et vous le confirmera par e-mail.\n\nUne fois votre compte fermé, vous ne pourrez plus passer de commande avec {{appName}} ni consulter votre compte. Nous pouvons conserver certaines de vos données personnelles, comme l’explique notre Politique de confidentialité.',
    continueButtonText: 'Continuer',
  },
  communicationSettings: {
    desc: 'Choisissez comment recevoir de nos nouvelles. Nous continuerons à vous envoyer des notifications sur votre compte, vos commandes et les changements importants de nos services.',
    disclaimer: 'Nouveautés, offres et annonces spéciales de {{appName}} ou de ses partenaires',
    pushNotification: {
      pushNotification: 'Notifications push',
      desc: 'Vous ne recevrez pas de notifications push si elles sont désactivées dans les réglages de votre téléphone.',
    },
    email: 'E-mails promotionnels',
    inbox: 'Notifications promotionnelles dans l’appli',
    personalizedAds: {
      desc: 'Si vous désactivez les publicités personnalisées, vous en verrez toujours autant dans {{appName}}, mais elles pourraient être moins pertinentes.',
      personalizedAds: 'Publicités personnalisées',
    },
  },
  preferences: {
    notLoaded: 'Nous n’avons pas pu charger vos préférences.',
    notSaved: 'Nous n’avons pas pu enregistrer votre choix. Veuillez réessayer.',
  },
  promoWallet: {
    descEmpty:
      'Vous n’avez aucune promotion active pour le moment. Les nouvelles promotions s’afficheront ici dès qu’elles seront disponibles.',
    desc: 'Voici les promotions actives de votre compte. Celles qui conviennent seront ajoutées automatiquement à votre commande au moment de payer.',
    tryAgain: 'Réessayer',
    headlines: {
      0: '{{discount}}\u00a0{{currency}}{{percentage}} de réduction sur votre commande d’au moins {{minimumAmount}}\u00a0{{amountCurrency}}',
      1: '{{discount}}\u00a0{{currency}}{{percentage}} de réduction sur votre commande chez {{merchant}} d’au moins {{minimumAmount}}\u00a0{{amountCurrency}}',
      2: '{{discount}}\u00a0{{currency}}{{percentage}} de réduction sur votre commande{{onlineOrInstore}} d’au moins {{minimumAmount}}\u00a0{{amountCurrency}}',
      3: '{{discount}}\u00a0{{currency}}{{percentage}} de réduction sur votre commande{{onlineOrInstore}} chez {{merchant}} d’au moins {{minimumAmount}}\u00a0{{amountCurrency}}',
      4: '{{discount}}\u00a0{{currency}}{{percentage}} de réduction sur votre prochaine commande, en magasin ou en ligne, d’au moins {{minimumAmount}}\u00a0{{amountCurrency}}',
    },
    inStoreOfferHeadline:
      '{{discount}}\u00a0{{currency}}{{percentage}} de réduction sur votre commande, en magasin ou en ligne',
    online: 'en ligne',
    instore: 'en magasin',
    useBy: 'À utiliser avant le {{date}} {{month}} {{year}} à {{time}} ({{timezone}})',
    dateFormat: '{{date}} {{month}} {{year}} à {{time}} ({{timezone}})',
    termsAndConditions:
      'Ce bon donne droit à {{discount}}\u00a0{{currency}}{{percentage}} de réduction sur une commande{{onlineOrInstore}} {{appName}} d’au moins {{minimumAmount}}\u00a0{{amountCurrency}}. Il est valable jusqu’au {{endDate}}, pour une seule transaction. Il ne peut être ni cumulé avec une autre offre, ni cédé, ni échangé contre de l’argent, et il n’est pas réémis si la commande est remboursée.',
    link: " Consultez <a href='{{termsAndConditionsLink}}'>ici</a> les conditions complètes.",
    nolink: ' Les conditions complètes figurent dans l’e-mail de la promotion.',
    enterPromoCode: 'Saisir un code promo',
  },
  promoAdding: {
    header: 'Ajoutez une promotion',
    placeholder: 'Saisissez le code promo',
    addSuccess: 'Promotion ajoutée\u00a0!',
    addFail: 'Le code promo n’est pas valide',
    submitPromoCode: 'Envoyer',
  },
};
