using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The cook's outfits: which one he wears, which he owns, and what they are good for.</summary>
public sealed class SkinManager : Singleton<SkinManager>, ITellsState
{
    const string WornKey = "PlayerSkinIndex";
    const int AllOwnedCount = 2;        // of the publisher's switch; with any other value only the one he wears does

    public event Action? ChangeSkinEvent;

    /// <summary>The outfit that he wears; 0 is what every cook starts in.</summary>
    public int SelectedSkinIndex { get; set; }

    static GameManager Game => Singletons.gameManager;

    /// <summary>What the cook's outfits add to an ability.</summary>
    public float ApplySkinStats(ESkinAbilityType abilityType) =>
        Game.ABSkinRoom == AllOwnedCount ? OwnedStats(abilityType) : Row(SelectedSkinIndex)?.AbilityData.GetValueOrDefault(abilityType) ?? 0;

    public bool HasSkin(int skinId) => Game.SkinUnlockId.Contains(skinId);

    /// <summary>Gives the player an outfit for good, by its id.</summary>
    public void Unlock(int id, bool isNeedSave)
    {
        if (!HasSkin(id))
            Game.SkinUnlockId.Add(id);
        if (!isNeedSave)
            return;
        Game.SkinRvCount.Remove(id);
        Game.SaveInstanceData();
    }

    /// <summary>Takes an outfit away, and off the cook if he wears it.</summary>
    public void Lock(int id)
    {
        if (Game.SkinUnlockId.Remove(id) && Row(SelectedSkinIndex)?.id == id)
            ChangeSkin(0);
    }

    /// <summary>Changes clothes, with a burst of effects if asked to.</summary>
    public void ChangeSkin(int selectedSkinIndex, bool isPlayDoorOpenFx = false)
    {
        Preferences.SetInt(WornKey, SelectedSkinIndex = selectedSkinIndex);
        Game.CurStage.Player.ChangeSkin(selectedSkinIndex, isPlayDoorOpenFx);
        ChangeSkinEvent?.Invoke();
    }

    /// <summary>Whoever wears what a restaurant gave him changes into what the next one has for him. Anything else he keeps on.</summary>
    public void ChangeSkinOnStageChange(int stageIndex, bool isPlayDoorOpenFx)
    {
        int own = Skin.Data.Find(skin => skin.cost_stage == stageIndex)?.Index ?? stageIndex;
        if (own != SelectedSkinIndex && IsFromRestaurant(Row(SelectedSkinIndex)))
            ChangeSkin(own, isPlayDoorOpenFx);
    }

    protected override void OnWake()
    {
        Singletons.skinManager = this;
        SelectedSkinIndex = Preferences.GetIntWithin(WornKey, 0, Save.StoredRange.Count.Most);
    }

    void ITellsState.TellState(JsonObject state) => state["skin"] = SelectedSkinIndex;

    static bool IsFromRestaurant(Skin? outfit) => outfit is { cost_stage: >= 0 } && !Game.IsEventStage(outfit.cost_stage);

    static Skin? Row(int index) => Skin.Data.ElementAtOrDefault(index);

    static float OwnedStats(ESkinAbilityType abilityType) =>
        Game.SkinUnlockId.Sum(id => Row(id - 1)?.UnlockAbilityData.GetValueOrDefault(abilityType) ?? 0);
}
