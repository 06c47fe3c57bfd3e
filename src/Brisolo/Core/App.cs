using Vantrel.BuildTools;
using Vantrel.Core.Audio;
using Vantrel.Statics;
using Vantrel.Util;

namespace Vantrel.Core;

/// <summary>
/// The program itself: it loads what every scene needs, then lives on to carry the routines of code that has no
/// place in a scene. Those are in App.Routines.cs, the language in App.Language.cs.
/// </summary>
public sealed partial class App : Component
{
    static readonly FuncLogPrinter StartLog = new LogClassPrinter(nameof(App), "#FFFFFF").GetFuncPrinter("Start");

    static App? singleton;

    bool isInitialized;

    /// <summary>True once tables and sounds are there.</summary>
    public static bool IsInitialized => singleton.Exists() && singleton.isInitialized;

    public string AppFootTail => BuildSetting.VERSION;

    public static void RegistDontDestroy()
    {
        singleton!.Object.Active = true;
        singleton.Object.KeepAcrossScenes();
    }

    protected override void OnWake()
    {
        User.Init(dataClear: true);
        if (!BuildSetting.IS_DEV && !BuildSetting.IS_ON_DEBUGLOG_AT_RELEASEMODE)
            Log.Filter = LogLevel.Error;
        Clock.TargetFrameRate = Clock.FramesPerSecond;

        if (singleton.Exists())
            Object.Destroy();
        else
            singleton = this;
    }

    protected override void OnStart() => StartRoutine(LoadEverything());

    async Steps LoadEverything()
    {
        MarkStep(0);
        StartLog.Log("Begin");
        RegistDontDestroy();
        MarkStep(1);
        await Wait.NextFrame;
        MarkStep(2);
        await LoadTables();
        MarkStep(3);
        StartLog.Log("Proc AudioManager. Begin");
        AudioManager.Init();
        StartLog.Log("Proc AudioManager. End");
        MarkStep(4);
        await Wait.NextFrame;
        await Wait.NextFrame;
        isInitialized = true;
        StartLog.Log("End");
    }

    static async Steps LoadTables()
    {
        StartLog.Log("Proc Statics. Begin");
        bool isLoading = true;
        Helper.Init(new Parser());
        Helper.Load(isSuccess =>
        {
            isLoading = false;
            if (isSuccess)
                DataBase.SetInitialized();
        });
        while (isLoading)
            await Wait.NextFrame;
        StartLog.Log("Proc Statics. End");
    }

    // These stand in the log of every build: they show how far a start got.
    static void MarkStep(int step) => Log.Trace($"App=>Start=={step}");
}
