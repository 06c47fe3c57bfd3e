using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The cook's skins: which one he wears, which he owns, and what they are good for. A skin is owned by its id, which
/// counts from 1, and worn by its index, which counts from 0. SkinManager.Abilities.cs has the bonuses.
/// </summary>
public sealed partial class SkinManager : Singleton<SkinManager>, IFeature, ITellsState
{
    public const int BASIC_SKIN_ID = 0;     // an index

    const string WornKey = "PlayerSkinIndex";
    const string AlarmKey = "PlayerSkinIsNew";
    const string STAGE_CHECK_CLOTH = "Stage_Check_Cloth";

    int chosen;

    public event Action? ChangeSkinEvent;

    /// <summary>A skin has become the player's, or he has looked at his new ones.</summary>
    public event Action? UnlockSkinEvent;

    /// <summary>What the player has chosen to wear. Only <see cref="ChangeSkin"/>, or the next start, puts it on.</summary>
    public int SelectedSkinIndex
    {
        get => chosen;
        set => Preferences.SetInt(WornKey, chosen = value);
    }

    /// <summary>There is a new skin that the player has not looked at.</summary>
    public bool IsUnlockedForAlarm { get; private set; }

    bool ChangesWithStage => IsCurrentEquipStageSkin() && !gameManager.IsEventStage();

    public static Skin? GetSkinData(int skinIndex) => skinIndex >= 0 && skinIndex < Skin.Data.Count ? Skin.Data[skinIndex] : null;

    /// <summary>The skin index of what a restaurant gives its cook.</summary>
    public static int ApplyIndex(int stageIndex) => stageIndex >= gameManager.StageCount || GetSkinData(stageIndex) is { cost_stage: >= 0 }
        ? stageIndex
        : Skin.Data.Find(skin => skin.cost_stage == stageIndex)?.Index ?? stageIndex;

    public bool HasSkin(int skinId) => gameManager.SkinUnlockId.Contains(skinId);

    /// <summary>"1;0;1": for each skin, whether it is owned.</summary>
    public string GetHasSkinList() => string.Join(';', Skin.Data.Select(skin => HasSkin(skin.id) ? 1 : 0));

    public void Unlock(int id, bool isNeedSave)
    {
        bool isNew = !HasSkin(id);
        if (isNew)
            gameManager.SkinUnlockId.Add(id);
        if (isNeedSave)
        {
            gameManager.SkinRvCount.Remove(id);
            gameManager.SaveInstanceData();
        }

        AbilityCheck();
        if (isNew && id > BASIC_SKIN_ID + 1)
            SetAlarm(true);
    }

    /// <summary>Gives the player the skins that come with a restaurant.</summary>
    public void UnlockSkinsOf(int stageIndex) => Skin.ByStage.GetValueOrDefault(stageIndex)?.ForEach(skin => Unlock(skin.id, isNeedSave: false));

    /// <summary>Takes a skin away, and with <paramref name="isChangeSkin"/> off the cook who wears it.</summary>
    public void Lock(int id, bool isChangeSkin = true)
    {
        bool wasOwned = gameManager.SkinUnlockId.Remove(id);
        AbilityCheck();
        if (wasOwned && isChangeSkin && id == SelectedSkinIndex + 1)
            ChangeSkin(BASIC_SKIN_ID);
    }

    public void SetAlarm(bool isOn)
    {
        Preferences.SetBool(AlarmKey, IsUnlockedForAlarm = isOn);
        UnlockSkinEvent?.Invoke();
    }

    /// <summary>Changes clothes, with a burst of effects if asked to.</summary>
    public void ChangeSkin(int selectedSkinIndex, bool isPlayDoorOpenFx = false)
    {
        SelectedSkinIndex = selectedSkinIndex;
        _currentSkin = GetSkinData(selectedSkinIndex);
        if (_currentSkin != null)
            gameManager.CurStage.Player.ChangeSkin(selectedSkinIndex, isPlayDoorOpenFx);
        ChangeSkinEvent?.Invoke();
    }

    public bool IsCurrentEquipStageSkin() => GetSkinData(SelectedSkinIndex) is { cost_stage: >= 0, IsFromEvent: false };

    /// <summary>Whoever wears what a restaurant gave him changes into what the next one has for him. Anything else he keeps on.</summary>
    public void ChangeSkinOnStageChange(int stageIndex, bool isPlayDoorOpenFx)
    {
        int index = ApplyIndex(stageIndex);
        if (ChangesWithStage)
            ChangeSkin(index, isPlayDoorOpenFx && index != SelectedSkinIndex);
    }

    /// <summary>The same, but only from the next start on: for a change that comes with a show, which may be cut off.</summary>
    public void StoreSkinOfStage(int stageIndex)
    {
        if (ChangesWithStage)
            Preferences.SetInt(WornKey, ApplyIndex(stageIndex));
    }

    void IFeature.Load()
    {
        Preferences.SetInt(STAGE_CHECK_CLOTH, 0);
        _currentSkin = GetSkinData(Preferences.GetIntWithin(WornKey, 0, Save.StoredRange.Count.Most)) ?? GetSkinData(BASIC_SKIN_ID);
        chosen = _currentSkin?.Index ?? BASIC_SKIN_ID;
        IsUnlockedForAlarm = Preferences.GetBool(AlarmKey);
        AbilityCheck();
    }

    /// <summary>Whoever has never changed wears the skin of his restaurant, or of the one before while its door is shut.</summary>
    void IFeature.EnterStage()
    {
        if (Preferences.Has(WornKey))
            return;
        int stageIndex = gameManager.GetStageIndex();
        ChangeSkinOnStageChange(stageIndex > 0 && gameManager.StageProgress <= 0 ? stageIndex - 1 : stageIndex, isPlayDoorOpenFx: false);
    }

    protected override void OnWake() => Singletons.skinManager = this;

    void ITellsState.TellState(JsonObject state) => (state["skin"], state["skinsOwned"]) = (SelectedSkinIndex, gameManager.SkinUnlockId.Count);
}
