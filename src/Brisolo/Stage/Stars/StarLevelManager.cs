namespace Brisolo;

/// <summary>
/// The stars of all restaurants. What is built or made better brings some; enough of them raise the restaurant's level,
/// and a level brings presents.
/// </summary>
public static partial class StarLevelManager
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>Listens to whoever gives stars.</summary>
    public static void Init()
    {
        UnInit();
        StarLevelHelper.Register(AcquireExp);
        StarLevelHelper.RegisterValue(AcquireExp);
    }

    public static void UnInit()
    {
        StarLevelHelper.UnRegister(AcquireExp);
        StarLevelHelper.UnRegisterValue(AcquireExp);
    }
}
