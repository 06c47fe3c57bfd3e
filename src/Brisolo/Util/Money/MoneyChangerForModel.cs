namespace Brisolo;

/// <summary>For a bundle of notes in the restaurant.</summary>
public sealed class MoneyChangerForModel : MoneyChanger
{
    protected override void OnChangeStageEvent() => Object.Get<ModelView>()?.Mesh = MeshStorage.GetMoney(MoneyIndex);
}
