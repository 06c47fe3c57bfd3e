/*
 * Gives callers one static place to ask about stages, food, money looks, texts, effects and
 * popups, and passes the calls on to the types that do the work. It keeps no state of its own.
 * Questions about the running game go through gm and CurStage, and end in a fallback such as None,
 * Total, 0 or null when there is no manager or stage. EFoodType here means Brisolo's enumeration,
 * while Dish is the one of the same name in Vantrel.Statics.
 */
using Vantrel.Statics;
using Vantrel.UI;
using Vantrel.Util;
using Dish = Vantrel.Statics.EFoodType;
using EFoodType = Brisolo.EFoodType;

namespace Common;

/// <summary>A front like <see cref="GameManager"/>: each name forwards to the type that owns it, where it is also explained.</summary>
public static partial class Helper
{
    /// <summary>
    /// Looked up on each use and never stored, so a manager that has gone is not held on to.
    /// </summary>
    static GameManager? gm => gameManager.OrNull();
    /// <summary>
    /// Null without a manager as well as without a stage, so one fallback in each lookup below
    /// covers both.
    /// </summary>
    static Stage? CurStage => gm?.CurStage.OrNull();

    public static bool IsStageOpend(int stageId) => StageManager.IsOpened(stageId);
    public static int GetMaxMoneyIndex() => gm?.MaxMoneyIndex ?? 0;

    public static EFoodType GetEFoodType(ItemType item) => CurStage?.GetEFoodType(item) ?? EFoodType.None;
    public static EFoodTypeFlag GetEFoodTypeFlag(ItemType item) => CurStage?.GetEFoodTypeFlag(item) ?? EFoodTypeFlag.None;
    /// <summary>
    /// Without a stage this gives Total rather than null, so check for it before using the result
    /// as an item.
    /// </summary>
    public static ItemType GetItemType(EFoodType place) => CurStage?.GetItemType(place) ?? ItemType.Total;

    /// <summary>
    /// Takes the stage from the caller, not from CurStage: ObjectPoolManager.StageItemInit asks
    /// this for each distinct dish of the stage it is given.
    /// </summary>
    public static ItemType GetStageItemType(int stageId, Dish dish) => StageItemTypes.Food(stageId, dish);
    public static ItemType GetStagePackageType(int stageId) => StageItemTypes.Package(stageId);
    public static ItemType GetStageExpandStagePackageType(int stageId) => StageItemTypes.PackageOfSecondZone(stageId);
    public static ItemType GetItemTypeOffset(ItemType item) => StageItemTypes.ModelOf(item);

    public static float[] InitData(IReadOnlyList<StageObjectAbilityData> rows, RawDataType column, float[] defaults, string variableName) =>
        AbilityRows.Values(rows, column, defaults, variableName);

    public static int[] InitData(IReadOnlyList<StageObjectAbilityData> rows, RawDataType column, int[] defaults) =>
        AbilityRows.WholeValues(rows, column, defaults);

    public static Dish[] InitDataForTryParseFoodType(IReadOnlyList<StageObjectAbilityData> rows, Dish[] defaults, string variableName) =>
        AbilityRows.Dishes(rows, defaults, variableName);

    /// <summary>
    /// Only whether each count is above zero matters, place by place: an order of 2, 0, 1 matches a
    /// table with 1, 0, 3, but not one with 1, 1, 3. An order of three zeros matches nothing, not
    /// even an empty table.
    /// </summary>
    public static bool GetSameMenuKind(int burger, int drink, int potato, int tableBurger, int tableDrink, int tablePotato) =>
        MenuKinds.AreSame([burger, drink, potato], [tableBurger, tableDrink, tablePotato]);

    /// <summary>
    /// Looser than the overload above: one kind that is ordered and also lies on the table is
    /// enough, whatever else differs. A kind missing from the table counts as none.
    /// </summary>
    public static bool GetSameMenuKind(IReadOnlyDictionary<ItemType, int> counts, IReadOnlyDictionary<ItemType, FoodStack> onTable) =>
        MenuKinds.Overlap(counts, onTable);

    public static string GetCountText(double value, string? prefix = "") => CountText.Of(value, prefix);
    public static void SetCountText(double value, Label? text, string? prefix = "") => CountText.Write(value, text, prefix);
    public static string GetTimer(TimeSpan left) => TimerText.Of(left);
    public static string GetTimerShowDigit(TimeSpan left) => TimerText.Short(left);
    public static string GetTimerShowMinute(TimeSpan left) => TimerText.InMinutes(left);

    public static string GetNumberSuffix(int number) => Wording.Ordinal(number);

    /// <summary>
    /// LocaleIn is an extension method, so a null key reaches it instead of throwing here.
    /// </summary>
    public static string GetLanguageLocale(string? key, SystemLanguage language, params object[] args) => key.LocaleIn(language, args);

    public static bool TMPSquareExist(Label text) => Wording.LacksLetter(text);

    public static float GetOffsetSkinData(ESkinAbilityType type) => SkinAbilityText.FactorOf(type);
    public static string GetOffsetSkinData(float value, ESkinAbilityType type) => SkinAbilityText.Of(value, type);

    /// <summary>
    /// The id is used as a position in MoneyLook.All, so Money_1000 asks for the entry at 10, not
    /// 1000. A position outside the list gives null.
    /// </summary>
    public static Brisolo.Content.MoneyLook? GetMaterial(MaterialId id) => MaterialStorage.Get(id);
    public static Mesh? GetMesh(MeshId id) => MeshStorage.Get(id);
    public static Picture? GetSprite(SpriteId id) => SpriteStorage.Get(id);
    public static Picture? GetOfferRewardSprite(OfferRewardId id) => SpriteStorage.Get(id);
    public static Picture? GetMoneySprite(EMoneyType type, int kind = 0, bool isForceMainMoney = false, int stageMoneyIndex = -1) =>
        MoneySprites.Get(type, kind, isForceMainMoney, stageMoneyIndex);

    /// <summary>
    /// Goes by the wallet's newest stage, not the one the player is in.
    /// </summary>
    public static Picture? GetMaxMoneySprite(EMoneyType type, int kind = 0) => gm == null ? null : MoneySprites.OfStage(gm.Wallet.NewestStage, type, kind);

    public static bool ShowEnable(bool isForceOpen, bool isTutorial) => PopupMoment.IsNow(isForceOpen, isTutorial);
    public static Steps ShowEnableWait() => PopupMoment.WaitFor();

    /// <summary>
    /// The switch lives in CreateAnimations, so setting it here changes it for all who read it.
    /// </summary>
    public static bool IsPlayCreateAnimation { get => CreateAnimations.AreOn; set => CreateAnimations.AreOn = value; }
    public static void CreateAnimation(Animator? animator, bool isCreate) => CreateAnimations.Set(animator, isCreate);
    public static void CheckPlayTime(float time, Action action) => Delayed.Call(time, action);

    public static void ParticlePlay(ParticleType kind, Vector3 position, SceneObject? parent = null, float scaleOffset = 1) =>
        OneShotEffects.Play(kind, position, parent, scaleOffset);

    /// <summary>
    /// Uses the effector's own icon and size; the overload below lets the caller choose both.
    /// </summary>
    public static void CurrencyEffectorPlay(
        CustomeCurrencyEffector effector, int count, OnPlayAbsorb? onPlayAbsorb = null, Action? onFinishAbsorb = null, SceneObject? spreadPoint = null) =>
        CurrencyFlights.Play(effector, effector.Icon, effector.IconSize, count, onPlayAbsorb, onFinishAbsorb, spreadPoint);

    public static void CurrencyEffectorPlay(
        CustomeCurrencyEffector effector, Picture? iconSprite, Vector2 iconSize, int count,
        OnPlayAbsorb? onPlayAbsorb = null, Action? onFinishAbsorb = null, SceneObject? spreadPoint = null) =>
        CurrencyFlights.Play(effector, iconSprite, iconSize, count, onPlayAbsorb, onFinishAbsorb, spreadPoint);
}
