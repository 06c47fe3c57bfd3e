namespace Rv;

/// <summary>The three kinds of timer. They differ only in when they are due.</summary>
public sealed partial class GameTimer
{
    public abstract class TimerInfo(int loops, Action action)
    {
        SceneObject? bound;

        public Action action { get; } = action;

        public bool isBinded => bound != null;

        public bool isValidForBind => !isBinded || bound.Exists();

        internal bool IsOver => loops == 0 || !isValidForBind;

        /// <summary>The timer ends with this object.</summary>
        public void Bind(SceneObject obj) => bound = obj;

        internal void Finish() => loops = 0;

        internal void Advance()
        {
            if (IsOver || !CountFrame())
                return;

            // Counted first: an action that fails must not be due again in every frame.
            if (loops > 0)
                loops--;
            action();
        }

        /// <summary>True when the timer is due. Time beyond that is dropped.</summary>
        protected abstract bool CountFrame();
    }

    public sealed class SecondsTimerInfo(float seconds, int loops, bool unscale, Action action) : TimerInfo(loops, action)
    {
        float secondsPassed;

        protected override bool CountFrame()
        {
            secondsPassed += unscale ? Clock.UnscaledDelta : Clock.Delta;
            if (secondsPassed < seconds)
                return false;
            secondsPassed = 0;
            return true;
        }
    }

    public sealed class FrameTimerInfo(int frames, int loops, Action action) : TimerInfo(loops, action)
    {
        int framesPassed;

        protected override bool CountFrame() => (framesPassed = (framesPassed + 1) % frames) == 0;
    }

    public sealed class WaitConditionInfo(Func<bool> condition, Action action) : TimerInfo(loops: 1, action)
    {
        protected override bool CountFrame() => condition();
    }
}
