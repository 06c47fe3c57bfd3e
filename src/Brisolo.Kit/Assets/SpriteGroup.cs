namespace Vantrel;

/// <summary>Pictures that belong together.</summary>
public sealed class SpriteGroup : AssetGroupBase<Picture>
{
    protected override void Unload(Picture item) => Assets.Unload(item);
}
