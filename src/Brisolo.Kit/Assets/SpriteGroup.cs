namespace Vantrel;

/// <summary>Pictures that belong together.</summary>
public sealed class SpriteGroup : AssetGroupBase<Picture>;
