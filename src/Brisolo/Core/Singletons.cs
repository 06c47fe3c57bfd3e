using System.Diagnostics.CodeAnalysis;

namespace Brisolo;

/// <summary>
/// The managers of the game scene, each entered by itself when it wakes. In the game scene all of them stand;
/// code that may also run elsewhere asks <see cref="Existence.Exists(Component?)"/> first.
/// </summary>
public static class Singletons
{
    [AllowNull]
    public static AppInfomation appInfomation { get => field.OrNull()!; set; }

    [AllowNull]
    public static CustomerSpawner customerSpawner { get => field.OrNull()!; set; }

    [AllowNull]
    public static DecorationManager decorationManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static DirectionManager directionManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static DriveCarSpawner driveCarSpawner { get => field.OrNull()!; set; }

    [AllowNull]
    public static FollowCamera followCamera { get => field.OrNull()!; set; }

    [AllowNull]
    public static GameManager gameManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static GuideManager guideManager { get => field.OrNull()!; set; }

    /// <summary>The control that walks the player, whatever it is moved with.</summary>
    [AllowNull]
    public static Joystick Joystick { get => field.OrNull()!; set; }

    [AllowNull]
    public static ObjectPoolManager objectPoolManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static OrderBalloonManager orderBalloonManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static PhoneOrderManager phoneOrderManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static SkinManager skinManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static SoundManager soundManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static StringManager stringManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static TouchManager touchManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static TransitionManager transitionManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static TroubleManager troubleManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static UIManager uiManager { get => field.OrNull()!; set; }

    [AllowNull]
    public static WorldMapManager worldMapManager { get => field.OrNull()!; set; }
}
