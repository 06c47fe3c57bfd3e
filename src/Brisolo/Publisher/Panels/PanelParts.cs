/*
 * Gives each object of an array the same Active state; an empty array changes nothing.
 */
namespace Rv;

static class PanelParts
{
    public static void ShowAll(this SceneObject[] parts, bool isShown)
    {
        foreach (SceneObject part in parts)
            part.Active = isShown;
    }
}
