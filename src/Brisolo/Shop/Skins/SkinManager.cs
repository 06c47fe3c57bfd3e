using Vantrel.Statics;

namespace Brisolo;

/// <summary>The cook's outfits: which one he wears, and what it is good for.</summary>
public sealed class SkinManager : Singleton<SkinManager>
{
    /// <summary>The outfit that he wears; 0 is what every cook starts in.</summary>
    public int SelectedSkinIndex { get; set; }

    /// <summary>What all outfits that he owns add to the price of a meal.</summary>
    public float UnlockAbilityPriceUp { get; private set; }

    /// <summary>What the outfit adds to an ability.</summary>
    public float ApplySkinStats(ESkinAbilityType abilityType) =>
        Skin.Data.ElementAtOrDefault(SelectedSkinIndex)?.AbilityData.GetValueOrDefault(abilityType) ?? 0;

    /// <summary>Gives the player an outfit for good, by its id.</summary>
    public void Unlock(int id, bool isNeedSave)
    {
        if (!Singletons.gameManager.SkinUnlockId.Contains(id))
            Singletons.gameManager.SkinUnlockId.Add(id);
        if (isNeedSave)
            Singletons.gameManager.SaveInstanceData();
    }

    /// <summary>Whoever wears what his last restaurant gave him changes into what the next one has for him.</summary>
    public void ChangeSkinOnStageChange(int selectedSkinIndex, bool isPlayDoorOpenFx)
    {
        if (selectedSkinIndex == SelectedSkinIndex)
            return;
        SelectedSkinIndex = selectedSkinIndex;
        Singletons.gameManager.CurStage.Player.ChangeSkin(selectedSkinIndex, isPlayDoorOpenFx);
    }

    protected override void OnWake()
    {
        Singletons.skinManager = this;
        SelectedSkinIndex = Preferences.GetInt("PlayerSkinIndex");
    }
}
