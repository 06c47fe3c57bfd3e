using Brisolo.Scripting;
using Game.RollingOffer;

namespace Brisolo.Tests.Shop;

/// <summary>A player in front of the store and its offers.</summary>
static class Shopper
{
    static GameManager Game => Singletons.gameManager;

    public static bool Sees(string control) => Controls.Shown().Exists(shown => shown.Name == control);

    public static void Press(string control)
    {
        Restaurant.RunUntil(() => Sees(control));
        Controls.Shown().Find(shown => shown.Name == control)!.Get<Button>()!.Click();
        Restaurant.RunFrames(2);
    }

    /// <summary>What is written on the thing of that name.</summary>
    public static string[] TextsOn(string name) =>
        [.. Scenes.FindAll<Label>().Where(label => label.IsLive && IsOn(label.Object, name)).Select(static label => label.PlainText)];

    public static void ReachRollingOffer(int goals = 2)
    {
        Game.StageFlowIndex[6] = goals;
        Game.ActiveButtons();
    }

    /// <summary>Takes one box after the other, whatever it costs.</summary>
    public static void TakeBoxesWhile(Func<bool> holds) =>
        Restaurant.RepeatWhile(holds, static () => RollingOfferManager.Claim(RollingOfferManager.Cards.First()));

    /// <summary>Leaves the game, and starts it again from the same folder, <paramref name="hours"/> after the very first start.</summary>
    public static void ComeBack(string folder, double hours, params string[] switches)
    {
        GameLoop.RunFrame();
        Storage.Flush();
        Restaurant.Launch(Restaurant.FirstDay.AddHours(hours), folder, switches);
        Restaurant.RunUntil(static () => Singletons.gameManager.OrNull() is { IsEndRestore: true }, seconds: 20);
    }

    static bool IsOn(SceneObject? thing, string name) => thing != null && (thing.Name == name || IsOn(thing.Parent, name));
}
