using Brisolo.Content;

namespace Brisolo;

/// <summary>Finds models by what they mean.</summary>
public static class MeshStorage
{
    /// <summary>A bundle of a purse's notes.</summary>
    public static Mesh? GetMoney(int moneyIndex) => Assets.Get<Mesh>(MoneyLook.Of(moneyIndex).NotePath);
}
