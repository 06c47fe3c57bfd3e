namespace Brisolo;

/// <summary>A guest of honour who is placed by hand and stays there, with whatever is put into his hands.</summary>
public sealed class CustomerVVIP : Component, ICarrier
{
    public Animator? ThisAnimator => Object.Get<Animator>();

    public Hands Hands => field ??= new Hands(this);

    public List<Item> GetItems => Hands.Items;

    int ICarrier.MaxCount => int.MaxValue;

    public void ItemReposition() => Hands.Arrange();

    protected override void OnDisable() => Hands.Empty();
}
