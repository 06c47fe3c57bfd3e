namespace Brisolo;

/// <summary>Keeps a button that costs jewels grey while the player has too few. It can still be pressed, and then says so.</summary>
sealed class JewelColor : Component
{
    int price;

    static GameManager Game => Singletons.gameManager;

    internal static void AddTo(Button button, int jewels) => button.Object.Add<JewelColor>(color => color.price = jewels);

    protected override void OnEnable()
    {
        Game.JewelChange += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game?.JewelChange -= Refresh;

    void Refresh() => Object.Get<Button>()!.Colored(Game.Jewel >= price ? ButtonColor.Yellow : ButtonColor.Gray);
}
