namespace Brisolo;

/// <summary>For notes in the restaurant: a bundle, or a gift.</summary>
public sealed class MoneyChangerForModel : MoneyChanger
{
    /// <summary>As it is called for the first purse; without one, a bundle.</summary>
    public string? Model { get; set; }

    protected override bool OutlivesStage => false;

    protected override void OnChangeStageEvent() => Object.Get<ModelView>()?.Mesh = MeshStorage.GetMoney(MoneyIndex, Model);
}
