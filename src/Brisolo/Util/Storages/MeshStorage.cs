using Brisolo.Content;

namespace Brisolo;

/// <summary>Finds models by what they mean.</summary>
public static class MeshStorage
{
    /// <summary>A bundle of a purse's notes, or another model that is made of them.</summary>
    public static Mesh? GetMoney(int moneyIndex, string? model = null) =>
        Assets.Get<Mesh>(model == null ? MoneyLook.Of(moneyIndex).NotePath : Models.Folder + model + MoneyLook.Of(moneyIndex).Suffix);
}
