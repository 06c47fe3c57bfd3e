/*
 * Holds the texts from which LocalPushMsg.In makes its messages, one shared instance for each
 * language. In puts each restaurant's name, between clapping hands, in place of {0} in Yours, sets
 * Manage under it, and appends News as it stands. Five restaurants and seven pieces of news thus
 * give twelve messages. They are copied into a new list, so shuffling that leaves the arrays here
 * in order.
 */
namespace Brisolo;

/// <summary>The notifications of one language.</summary>
/// <param name="Yours">A title round the name of a restaurant.</param>
/// <param name="Manage">What stands under such a title.</param>
sealed record PushTexts(string Yours, string Manage, (string Title, string Contents)[] News)
{
    /// <summary>
    /// Also stands in for each language that In has no case for, so it has to be complete. A title
    /// made from it reads "It's your 👏Snow Lodge👏".
    /// </summary>
    internal static PushTexts English { get; } = new("It's your {0}", "Manage your own burger shop!",
    [
        ("Be the owner of burger empire💛", "Start running your own burger shop"),
        ("I love burger 😎", "I love to sell it in my burger shop!!"),
        ("💔Customers are angry💔", "boss! please help."),
        ("😒Customers leave because there is not enough seat😒", "Try adding more tables."),
        ("The employee is sleeping while working", "Is it because the boss isn't here?🤔"),
        ("😍Your restaurant became famous😍", "Let's Greet the guests now."),
        ("Don't you smell something delicious ?", "Let's Sell delicious burgers to guests😋"),
    ]);

    /// <summary>
    /// The name comes last, with no particle after it: many Korean particles change with the sound
    /// before them, and the names vary.
    /// </summary>
    internal static PushTexts Korean { get; } = new("사장님의 {0}", "나만의 버거 가게를 운영해 보세요!",
    [
        ("버거 왕국의 주인이 되어 보세요💛", "나만의 버거 가게를 시작해요"),
        ("버거가 좋아요 😎", "내 가게에서 파는 건 더 좋아요!!"),
        ("💔손님들이 화가 났어요💔", "사장님! 도와주세요."),
        ("😒자리가 없어서 손님이 떠나요😒", "테이블을 더 놓아 보세요."),
        ("직원이 일하다가 졸고 있어요", "사장님이 안 계셔서 그럴까요?🤔"),
        ("😍가게가 유명해졌어요😍", "지금 손님을 맞이해요."),
        ("맛있는 냄새가 나지 않나요?", "손님에게 맛있는 버거를 팔아요😋"),
    ]);

    /// <summary>
    /// Here the name stands inside the sentence, as in "あなたの👏Snow Lodge👏です". The mark may be
    /// anywhere in Yours, since it is replaced as plain text.
    /// </summary>
    internal static PushTexts Japanese { get; } = new("あなたの{0}です", "自分のバーガー店を経営しよう！",
    [
        ("バーガー王国のオーナーになろう💛", "自分のバーガー店を始めよう"),
        ("バーガーが大好き😎", "自分のお店で売るのはもっと好き！！"),
        ("💔お客さんが怒っています💔", "店長！助けてください。"),
        ("😒席が足りなくてお客さんが帰っています😒", "テーブルを増やしてみましょう。"),
        ("スタッフが仕事中に寝ています", "店長がいないからかな？🤔"),
        ("😍お店が有名になりました😍", "さあ、お客さんを迎えましょう。"),
        ("おいしそうな匂いがしませんか？", "おいしいバーガーを売りましょう😋"),
    ]);

    /// <summary>
    /// Written in traditional characters and chosen only for SystemLanguage.ChineseTraditional; any
    /// other value for Chinese ends in the English texts.
    /// </summary>
    internal static PushTexts Chinese { get; } = new("這是你的{0}", "經營你自己的漢堡店！",
    [
        ("成為漢堡王國的主人💛", "開一家自己的漢堡店吧"),
        ("我愛漢堡😎", "更愛在自己的店裡賣漢堡！！"),
        ("💔客人生氣了💔", "老闆！快來幫忙。"),
        ("😒座位不夠，客人走掉了😒", "多擺幾張桌子吧。"),
        ("員工上班時睡著了", "是因為老闆不在嗎？🤔"),
        ("😍你的餐廳出名了😍", "快來迎接客人吧。"),
        ("有沒有聞到香味？", "把好吃的漢堡賣給客人吧😋"),
    ]);

    /// <summary>
    /// "Votre" suits masculine and feminine names alike, so one title fits each restaurant. The
    /// space before "!" and "?" is French usage.
    /// </summary>
    internal static PushTexts French { get; } = new("Voici votre {0}", "Gérez votre propre restaurant de burgers !",
    [
        ("Régnez sur un empire du burger💛", "Ouvrez votre propre restaurant"),
        ("J'adore les burgers 😎", "Et j'adore les vendre chez moi !!"),
        ("💔Les clients sont fâchés💔", "Chef ! À l'aide."),
        ("😒Les clients partent, faute de places😒", "Ajoutez donc des tables."),
        ("Un employé dort au travail", "Serait-ce parce que le chef est absent ?🤔"),
        ("😍Votre restaurant est célèbre😍", "Venez accueillir vos clients."),
        ("Vous sentez cette bonne odeur ?", "Servons de délicieux burgers😋"),
    ]);

    /// <summary>
    /// Title and contents are shuffled as a pair, so the second may answer the first, as with the
    /// sleeping employee and the absent boss.
    /// </summary>
    internal static PushTexts German { get; } = new("Das ist dein {0}", "Führe deinen eigenen Burgerladen!",
    [
        ("Bau dir ein Burger-Imperium💛", "Eröffne deinen eigenen Burgerladen"),
        ("Ich liebe Burger 😎", "Am liebsten verkaufe ich sie selbst!!"),
        ("💔Die Gäste sind sauer💔", "Chef! Bitte hilf uns."),
        ("😒Die Gäste gehen, weil Plätze fehlen😒", "Stell doch mehr Tische auf."),
        ("Ein Mitarbeiter schläft bei der Arbeit", "Etwa weil der Chef nicht da ist?🤔"),
        ("😍Dein Restaurant ist berühmt😍", "Begrüße jetzt deine Gäste."),
        ("Riecht es hier nicht lecker?", "Verkaufen wir leckere Burger😋"),
    ]);

    /// <summary>
    /// In chooses by language and not by region, so these texts serve all readers of Portuguese,
    /// "pt-BR" among them.
    /// </summary>
    internal static PushTexts Portuguese { get; } = new("Este é o seu {0}", "Gerencie sua própria hamburgueria!",
    [
        ("Seja dono de um império do hambúrguer💛", "Abra sua própria hamburgueria"),
        ("Eu amo hambúrguer 😎", "E amo vender na minha loja!!"),
        ("💔Os clientes estão bravos💔", "Chefe! Ajude, por favor."),
        ("😒Os clientes vão embora por falta de lugar😒", "Que tal colocar mais mesas?"),
        ("Um funcionário dorme no trabalho", "Será porque o chefe não está?🤔"),
        ("😍Seu restaurante ficou famoso😍", "Venha receber os clientes."),
        ("Sentiu esse cheirinho bom?", "Vamos vender hambúrgueres deliciosos😋"),
    ]);
}
