/*
 * Gives each ItemType that has a mesh a picture of its model and a grey twin, so the meshes have
 * to be known before Define runs.
 */
namespace Brisolo.Content;

/// <summary>Everything that can be carried, photographed.</summary>
static class ItemPictures
{
    internal static void Define()
    {
        foreach (ItemType item in Enum.GetValues<ItemType>())
        {
            if (!Assets.Has<Mesh>(Models.Folder + item))
                continue;
            Pictures.Add(item.ToString(), () => Picture.OfModel(Models.Folder + item));
            Pictures.AddGreyTwin(item.ToString());
        }
    }
}
