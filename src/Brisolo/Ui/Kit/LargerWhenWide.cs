namespace Brisolo;

/// <summary>For what is as wide as a portrait screen, and would look lost on a wide one.</summary>
sealed class LargerWhenWide : LayoutBox
{
    internal const float WideScale = 1.35f;

    public override void Arrange() => Object.LocalScale = new Vector3(PanelFit.IsWide ? WideScale : 1);
}
