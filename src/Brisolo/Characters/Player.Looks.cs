using Brisolo.Content;

namespace Brisolo;

/// <summary>The cook's clothes, and what flies around him.</summary>
public sealed partial class Player
{
    static readonly PersonLook[] Outfits = [Wardrobe.Cook];

    /// <summary>Dust that flies up where the cook runs.</summary>
    public ParticleSystem? FootFx { get; set; }

    public ParticleSystem? ClothChangeFx { get; set; }

    public static PersonLook OutfitOf(int skinIndex) => Outfits[Math.Clamp(skinIndex, 0, Outfits.Length - 1)];

    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
        ThisAnimator = People.Add(ModelTransform!, OutfitOf(skinIndex));
        ModelTransform!.Get<PersonView>()!.StaysInSight = true;
        if (isPlayDoorOpenFx)
            ClothChangeFx?.Play();
    }
}
