using Brisolo.Content;
using Game.StaffRoom;

namespace Brisolo;

/// <summary>A model of one of the staff, to be seen from close by.</summary>
public sealed class StaffSkin : Component
{
    public void Change(int id)
    {
        if (StaffSkinStorage.GetStaffSkinData(id) is { } skin)
            Wear(skin);
        else
            Log.Error($"Not found Staff Skin Data. id : {id}");
    }

    public void ChangeStageSkin(StaffRoomInst? staff) => Wear(StaffSkinStorage.Of(staff));

    void Wear(StaffSkinSrc skin) => People.Add(Object, skin.Look, isCloseUp: true);
}
