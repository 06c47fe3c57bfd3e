namespace Brisolo;

/// <summary>The animation with which something that was just built appears.</summary>
public static class CreateAnimations
{
    /// <summary>Off while a stage is being set up: what was built long ago just stands there.</summary>
    public static bool AreOn { get; set; }

    public static void Set(Animator? animator, bool isCreate)
    {
        if (!animator.Exists())
            return;
        animator.SetBool("Create", isCreate);
        animator.Refresh();
    }

    internal static void Reset() => AreOn = false;
}
