using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Finds models by what they mean.</summary>
public static class MeshStorage
{
    /// <summary>The main money is that of the last restaurant that is no event.</summary>
    public static Mesh? Get(MeshId id) => id switch
    {
        MeshId.MainMoney => GetMoney(MoneySprites.IndexHere(isForceMainMoney: true)),
        MeshId.EventMoney => GetMoney(StageManager.EVENT_STAGE_START_ID),
        >= MeshId.NormalResume and <= MeshId.LegendResume => DrawProps.SheetOf(EStaffGradeType.Normal + (id - MeshId.NormalResume)),
        _ => null,
    };

    /// <summary>A bundle of a purse's notes, or another model that is made of them.</summary>
    public static Mesh? GetMoney(int moneyIndex, string? model = null) =>
        Assets.Get<Mesh>(model == null ? MoneyLook.Of(moneyIndex).NotePath : Models.Folder + model + MoneyLook.Of(moneyIndex).Suffix);
}
