using System.Collections;

namespace Brisolo;

/// <summary>
/// The carried things lean back while the cook walks and swing into place when he stops. Each hangs on the one below,
/// so small turns add up toward the top.
/// </summary>
public sealed partial class PlayerMove
{
    const float Lean = -2;      // degrees for each thing, at full speed
    static readonly (float Degrees, float Seconds)[] Swings = [(1, 0.1f), (-0.3f, 0.05f), (0, 0.1f)];

    void GetItemsMove(float speed)
    {
        player.isStackItemsMove = true;
        foreach (Item item in player.GetItems)
        {
            Tweens.Kill(item.Object);
            item.Object.TweenLocalAngles(new Vector3(Lean * speed, 0, 0), 0.1f);
            item.Object.LocalScale = Vector3.One;
        }
    }

    IEnumerator GetItemsMoveStop()
    {
        foreach (Item item in player.GetItems)
        {
            Tweens.Kill(item.Object);
            float delay = 0;
            foreach ((float degrees, float seconds) in Swings)
            {
                item.Object.TweenLocalAngles(new Vector3(degrees, 0, 0), seconds).Delay(delay);
                delay += seconds;
            }
        }

        yield return null;
        player.isStackItemsMove = false;
    }
}
