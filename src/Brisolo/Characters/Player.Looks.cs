using Brisolo.Content;

namespace Brisolo;

/// <summary>The cook's clothes, and what flies around him.</summary>
public sealed partial class Player
{
    /// <summary>Dust that flies up where the cook runs.</summary>
    public ParticleSystem? FootFx { get; set; }

    public ParticleSystem? ClothChangeFx { get; set; }

    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
        ThisAnimator = People.Add(ModelTransform!, Outfits.Of(skinIndex));
        ModelTransform!.Get<PersonView>()!.StaysInSight = true;
        if (isPlayDoorOpenFx)
            ClothChangeFx?.Play();
    }
}
