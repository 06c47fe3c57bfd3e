/*
 * Takes icons from a pool and moves them frame by frame, first outwards and then to their goal.
 * Calc_PlayInfos picks them and fixes their whole way before CoroutinePlay starts; that routine
 * then drives Spread and Absorb and calls back between the halves and at the end. Flights may
 * overlap: they share the particles and the index of the search, but each has a list of its own,
 * which goes to spareLists once it is empty.
 */
using Vantrel.Util;

namespace Vantrel.UI;

/// <summary>
/// A flight in its two halves: the icons spring out until the slowest has settled, then all set off for the box, and
/// those that are nearer arrive first. They fly on while the game stands still behind a film.
/// </summary>
public partial class CurrencyEffector
{
    const float _spread_MinDistance = 30;       // canvas units
    const float _spread_MaxDistance = 130;
    const float _spread_MinTimeLength = 0.2f;   // seconds
    const float _spread_MaxTimeLength = 0.45f;
    const float _spread_Scale = 0.7f;
    const float _absorb_MinTimeLength = 0.3f;
    const float _absorb_MaxTimeLength = 0.7f;
    const float _absorb_EndScale = 1;

    const float LeastTurn = MathF.PI / 10;      // from one icon to the next, so that they don't lie on each other
    const float MostTurn = MathF.PI * 9 / 40;

    static readonly Curve _spread_MoveCurve = new(new CurveKey(0, 0, 0, 2.6f), new CurveKey(1, 1));
    static readonly Curve _absorb_MoveCurve = new(new CurveKey(0, 0), new CurveKey(1, 1, 2.4f));

    /// <summary>The empty lists of flights that have landed.</summary>
    readonly Stack<List<SpreadInfo>> spareLists = [];

    /// <summary>Extra seconds between the two halves.</summary>
    public float SpreadFinishWaitTime { get; set; }

    async Steps CoroutinePlay(List<SpreadInfo> icons, OnPlayAbsorb? onPlayAbsorb, Action? onFinishAbsorb)
    {
        // A flight is empty when no particle was free. Both callbacks still come, so that nobody
        // waits for icons that never set out.
        if (icons.Count == 0)
        {
            onPlayAbsorb?.Invoke(0, 0);
            onFinishAbsorb?.Invoke();
            return;
        }

        float longestSpread = RangeOf(icons, static icon => icon.SpraedTimeLength).Most;
        for (float passed = 0; passed < longestSpread; passed += Clock.UnscaledDelta)
        {
            Spread(icons, passed);
            await Wait.NextFrame;
        }

        // The loop stops before it draws the full time, so this step brings the slowest icon to
        // its end point, where Absorb takes over.
        Spread(icons, longestSpread);
        if (SpreadFinishWaitTime > 0)
            await Wait.RealSeconds(SpreadFinishWaitTime);

        (float nearest, float farthest) = RangeOf(icons, static icon => icon.AbsorbDist);
        onPlayAbsorb?.Invoke(AbsorbSeconds(nearest, nearest, farthest), _absorb_MaxTimeLength);
        // Lasts the full 0.7 seconds even if all icons land sooner, so onFinishAbsorb never comes
        // before the time that onPlayAbsorb was told.
        for (float passed = 0; icons.Count > 0 || passed < _absorb_MaxTimeLength; passed += Clock.UnscaledDelta)
        {
            // Runs backwards because RemoveAt moves later icons down: forwards, the one after each
            // landed icon would miss a frame.
            for (int i = icons.Count - 1; i >= 0; i--)
            {
                float seconds = AbsorbSeconds(icons[i].AbsorbDist, nearest, farthest);
                if (Absorb(icons[i], passed / seconds))
                    icons.RemoveAt(i);
            }

            await Wait.NextFrame;
        }

        // Put back before the callback, so that a flight started from there can already use the
        // list.
        spareLists.Push(icons);
        onFinishAbsorb?.Invoke();
    }

    static float SpreadSeconds(float distance) =>
        MathUtil.Lerp_Percent_Between_A_and_B(_spread_MinDistance, _spread_MaxDistance, distance, _spread_MinTimeLength, _spread_MaxTimeLength);

    static float AbsorbSeconds(float distance, float nearest, float farthest) =>
        MathUtil.Lerp_Percent_Between_A_and_B(nearest, farthest, distance, _absorb_MinTimeLength, _absorb_MaxTimeLength);

    /// <summary>
    /// Needs at least one icon: an empty list would give back the two extreme start values.
    /// </summary>
    static (float Least, float Most) RangeOf(List<SpreadInfo> icons, Func<SpreadInfo, float> measure)
    {
        (float least, float most) = (float.MaxValue, float.MinValue);
        foreach (SpreadInfo icon in icons)
            (least, most) = (Math.Min(least, measure(icon)), Math.Max(most, measure(icon)));
        return (least, most);
    }

    List<SpreadInfo> Calc_PlayInfos(Picture? picture, Vector2 size, int count)
    {
        List<SpreadInfo> icons = spareLists.TryPop(out List<SpreadInfo>? spare) ? spare : new(ParticleCount);
        Vector2 from = Calc_WorldToAnchoredPos(spreadCenter), to = Calc_WorldToAnchoredPos(absorbCenter);
        float angle = Dice.Range(0f, MathF.Tau);
        MakeReady(count);
        // Ends early when the pool is used up, so a flight can have fewer icons than were asked
        // for.
        while (icons.Count < count && NextFree() is { } particle)
        {
            // Each icon is turned 18 to 40.5 degrees on from the last, so nine turns or more can
            // lead past the first one.
            angle += Dice.Range(LeastTurn, MostTurn);
            float distance = Dice.Range(_spread_MinDistance, _spread_MaxDistance);
            Vector2 end = from + (distance * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
            particle.Use(picture, size, from);
            icons.Add(new SpreadInfo(particle, from, end, SpreadSeconds(distance), Vector2.Distance(end, to), to));
        }

        return icons;
    }

    /// <summary>
    /// Adds particles in whole steps of 50, up to 300 in all. With 60 wanted and 5 free, 55 are
    /// missing: (55 + 49) / 50 gives 2 steps, so 100 are made. With enough free ones it is 0 steps.
    /// </summary>
    void MakeReady(int count)
    {
        foreach (CurrencyParticle particle in _particleList)
            count -= particle.IsUsed ? 0 : 1;
        int steps = (Math.Max(count, 0) + _autoGenerateCount - 1) / _autoGenerateCount;
        GeneratePartial(Math.Min(steps * _autoGenerateCount, _autoGenerateMaxCount - _particleList.Count));
    }

    /// <summary>The one that has rested longest.</summary>
    CurrencyParticle? NextFree()
    {
        // Starts behind the particle found last and looks at each one once, going round at the end
        // of the list; null means that all are in use.
        for (int looked = 0; looked < _particleList.Count; looked++)
        {
            _lastUsedPartialIndex = (_lastUsedPartialIndex + 1) % _particleList.Count;
            if (!_particleList[_lastUsedPartialIndex].IsUsed)
                return _particleList[_lastUsedPartialIndex];
        }

        return null;
    }

    static void Spread(List<SpreadInfo> icons, float passed)
    {
        foreach (SpreadInfo icon in icons)
        {
            icon.Partial.AnchoredPosition = Vector2.Lerp(icon.Start, icon.SpreadEndPoint, _spread_MoveCurve.At(passed / icon.SpraedTimeLength));
            icon.Partial.LocalScale = _spread_Scale;
        }
    }

    /// <summary>True when the icon has arrived.</summary>
    bool Absorb(SpreadInfo icon, float share)
    {
        icon.Partial.AnchoredPosition = Vector2.Lerp(icon.SpreadEndPoint, icon.AbosrbEndPoint, _absorb_MoveCurve.At(share));
        // A long frame can push the share past 1, and float.Lerp would go on growing the icon
        // beyond its end size.
        icon.Partial.LocalScale = float.Lerp(_spread_Scale, _absorb_EndScale, Math.Min(share, 1));
        if (share < 1)
            return false;
        // Reset before the event is raised, so that a listener finds this icon already down.
        icon.Partial.Init();
        OnAbsorbParticle?.Invoke();
        return true;
    }

    /// <summary>The way of one icon: where it springs from and to, how long that takes, and how far it is from there to the box.</summary>
    readonly record struct SpreadInfo(
        CurrencyParticle Partial, Vector2 Start, Vector2 SpreadEndPoint, float SpraedTimeLength, float AbsorbDist, Vector2 AbosrbEndPoint);
}
