/*
 * Starts a pause through GamePause when enabled and ends it when disabled. Both calls pass this
 * component, so that they name the same holder.
 */
namespace Rv;

/// <summary>The game stands still while this panel shows.</summary>
public sealed class SetMyScale : Component
{
    protected override void OnEnable()
    {
        GamePause.Set(this, isPaused: true);
        Log.Info("开启暂停，缓存当前的游戏速度=cacheTimeScale=>" + GamePause.cacheTimeScale);
    }

    protected override void OnDisable()
    {
        GamePause.Set(this, isPaused: false);
        Log.Info("暂停结束，恢复游戏的速度==Time.timeScale=>" + Clock.Scale);
    }
}
